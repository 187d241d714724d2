// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06559,
  lines: `!	J?Ia
! !	:B0q
! _ #	eH7D
! _ wessl	WHS@
! _ ¤	;HS[
! dachdeckerei	WHS@
! dachdeckerei wessl	WHS@
! ¤	a?2T
! ¤ #	gI7A
! è	DEj8
#	PDCg
# !	<KEf
# # #	Z@<Y
# # %	?H;k
# # :	I;TW
# # ;	?J7m
# # ?	IM6k
# # account	Cd;G
# # acompte	AFf>
# # al	HI4k
# # am	<MLd
# # amount	BLAc
# # apr	?LOb
# # april	bB>A
# # au	?BSZ
# # b	BGKa
# # balance	*CZa
# # betaalwijze	jLH6
# # betalen	AOIa
# # by	C^<H
# # cash	_D7E
# # chq	SFd0
# # con	HM7e
# # cover	aM;H
# # cuota	8?>l
# # da	EMa=
# # days	4CBl
# # debe	HGd9
# # dec	9KBi
# # del	@?7o
# # dernier	HM?c
# # do	_I;U
# # du	>:;n
# # e	>K@f
# # el	GH?_
# # en	XC?N
# # ersetzt	Fa?F
# # est	DP8a
# # eur	0?g@
# # f	>DAf
# # feb	.LEq
# # february	bBI@
# # forma	iKG7
# # gracia	JEaB
# # grazie	6Haa
# # h	=JFh
# # importo	;FEg
# # instalment	<LHh
# # is	QC7^
# # jan	0LFr
# # june	9JAf
# # kr	3JNn
# # kwh	FJGd
# # la	WA<V
# # las	ZL<K
# # last	ZJ>J
# # m	CMEc
# # maart	MGe@
# # mandate	mK66
# # march	jC?7
# # mars	4Fh@
# # marzo	QBb>
# # may	<NIe
# # merci	@LN]
# # mode	jFD7
# # month	9NDg
# # no	Ka>F
# # non	a?4^
# # not	:JNX
# # op	^I=E
# # openstaand	6aX<
# # or	@J>e
# # pagare	@GaL
# # pague	H@aC
# # patient	YJX@
# # pay	=K]M
# # per	HI@c
# # periodo	@LIe
# # por	dMK8
# # pour	Q[>Q
# # prima	>DO]
# # prime	@<eB
# # principal	HNFa
# # prélèvement	TH3R
# # quote	IMa>
# # rata	;NIf
# # saldo	aA8T
# # se	aA7W
# # second	CMIa
# # solde	?YAa
# # t	<H@l
# # te	VL;W
# # this	JaB>
# # ticket	?L^L
# # tot	EKHa
# # total	DGDa
# # u	=H@i
# # uhr	+AWS
# # und	<NDh
# # uur	H8XQ
# # van	IF5l
# # vervaldag	AJAa
# # vom	C?3k
# # we	DJCc
# # wordt	aF8D
# # zahlbar	=L@e
# # zero	-H;w
# # ¤	f>%N
# # è	AbY/
# % #	DJ?h
# % :	=CCe
# % a	<>_R
# % by	FNJa
# % d'escompte	DJ@b
# % de	9C[Q
# % del	ALi7
# % den	:Mf=
# % der	KEg7
# % des	CCh6
# % la	9Fj7
# % mehrwertsteuer	FB@f
# % mwst	DGCf
# % of	E@k7
# % on	;G^P
# % over	KL>a
# % p	LL>a
# % par	gF2J
# % penalty	@H?l
# % per	@@US
# % por	^BZ2
# % receiv	@OJa
# % resto	8@m5
# % skonto	>DUQ
# % totale	EXP7
# % van	GEa<
# % you	UKZ/
# % zu	GGi8
# % à	EMBa
# :	_;HS
# : #	d='Y
# : :	BNBe
# : a	;OKd
# : addebito	aNBB
# : al	aFI=
# : balance	MIc0
# : cambio	sF1.
# : change	hF6<
# : da	?Hn/
# : declin	BL;f
# : entregado	@Ak3
# : gracia	:Of?
# : le	AM?b
# : less	YKO<
# : n	>MMe
# : nog	OMZ4
# : nous	AKaF
# : office	FKCa
# : online	aNa2
# : open	[JQ,
# : pagato	SGV:
# : paiement	UGQ=
# : payment	]JX9
# : please	BLe<
# : recibido	OD]2
# : rendu	hD<9
# : residuo	aGM>
# : resta	aKQ7
# : resteert	aFI=
# : resto	rH%7
# : rückgeld	aJDA
# : saldo	dMF;
# : solde	mK0B
# : somme	aLN<
# : su	8OdK
# : this	@NaQ
# : versamento	9cQ5
# : you	LOc=
# : ¤	PE>]
# ;	@L9m
# ; le	fO?A
# ; please	H[@Q
# ; the	;JRX
# ?	EIBe
# _ #	aB8d
# _ %	?H;k
# _ :	E@Fg
# _ ?	XH>P
# _ a	T6VO
# _ ab	GC4e
# _ abgebucht	aGP<
# _ abgelehnt	9GTS
# _ abona	fJ8?
# _ abonnement	AJGc
# _ about	[M;N
# _ abril	X;AR
# _ abzug	>G9l
# _ acconto	3@jD
# _ account	:aIM
# _ acompt	9LTa
# _ acompte	9EaG
# _ actual	ALKa
# _ addebito	eF3D
# _ af	iIK8
# _ afgeschreven	UK@Q
# _ after	4IR]
# _ agosto	]<PE
# _ al	>AU]
# _ alla	]?KC
# _ alle	BHEa
# _ alleen	BKaF
# _ als	DXe8
# _ am	Y30a
# _ amount	8OZV
# _ annullata	I^Q6
# _ annulé	M>^S
# _ ante	E=UV
# _ anterior	BLEa
# _ anual	HM=c
# _ aplicado	<MZS
# _ appel	7IFn
# _ appli	>DcM
# _ apr	>IAi
# _ april	aA6G
# _ aprè	aC1d
# _ arbeid	HBCd
# _ as	Pc:@
# _ at	>J7r
# _ au	E:TZ
# _ aucun	EaGA
# _ auf	=;aO
# _ aufgehoben	DdJ3
# _ auto	9N@i
# _ automatico	dMG=
# _ automatique	HL:[
# _ automatische	[N<[
# _ automático	FN=]
# _ autorizzata	_:L;
# _ avant	?;YT
# _ avec	DKAa
# _ avril	dHE?
# _ b	;B@o
# _ balance	Bfd*
# _ bankgebühr	JJb>
# _ bar	<K_I
# _ base	@IHc
# _ be	bJ9N
# _ bedrag	@IAc
# _ been	TL^=
# _ begleichen	DFk3
# _ bei	3AcG
# _ beitrag	;IAe
# _ bekommen	TE9[
# _ belast	aN@I
# _ belastet	hA9=
# _ belastung	XJ[?
# _ bereit	>BGa
# _ betaald	;<Se
# _ betaalt	aL8]
# _ betaalwijze	jLH6
# _ betalen	D?Ma
# _ between	FMAb
# _ bij	;BRY
# _ bill	X<FO
# _ bin	>KL_
# _ binnen	<D]T
# _ bis	^<V@
# _ blijft	HLd<
# _ boete	IJd:
# _ brutto	AIbA
# _ btw	LG>^
# _ buchen	qF;2
# _ by	NT[?
# _ c	?>;o
# _ cada	gLB=
# _ cambio	nB19
# _ cargo	XJ/Z
# _ carta	_L>F
# _ cash	^D3H
# _ celle	7=eE
# _ cet	H7dB
# _ cfa	FJEa
# _ change	hF6<
# _ chaque	QK]9
# _ charg	WB^?
# _ charge	LV5X
# _ che	FaGG
# _ chf	N@)g
# _ chq	SFd0
# _ chèque	HL3j
# _ claim	c=<?
# _ client	@KaG
# _ cliente	HK?c
# _ clos	<ZEP
# _ collect	aKEC
# _ come	fFR;
# _ compresa	6DBn
# _ compte	>NGc
# _ consommation	AHAe
# _ conto	aH=E
# _ contributie	<IYa
# _ cool	GZQ@
# _ cost	ALHa
# _ cotisation	=AZR
# _ cottag	DHGa
# _ courant	8F@i
# _ court	AK@a
# _ couvert	UA;U
# _ credit	aR@A
# _ cuota	,_CT
# _ d	c?5Q
# _ d'escompte	DJ@b
# _ da	,MlI
# _ daarna	EL9h
# _ damit	aGAE
# _ dan	GK@b
# _ das	PH<Z
# _ date	OI9_
# _ days	1??u
# _ dd	RL_=
# _ debit	U[8L
# _ dec	GF>c
# _ december	<HBf
# _ declin	+@n?
# _ del	85Og
# _ della	=KUS
# _ deposit	AI3m
# _ der	?4P^
# _ dernier	CM:i
# _ dernière	>G^J
# _ des	6=Sa
# _ desde	YI[@
# _ detratta	DEaL
# _ deuda	?Y;]
# _ di	XN@O
# _ diciembre	;C?j
# _ die	7JP]
# _ diferencia	:LdI
# _ differenza	8Mh<
# _ direct	kL:;
# _ discount	:j0=
# _ do	aH:]
# _ domiciliër	bMG>
# _ door	;EBf
# _ dopo	A@ZL
# _ dovuto	QW7R
# _ du	:5Lf
# _ due	J;[L
# _ durch	U;aE
# _ dès	<IaG
# _ débit	c?Q<
# _ débité	hJ<=
# _ déduit	<=QZ
# _ día	EGAc
# _ e	MT(l
# _ each	GJ?d
# _ een	CE=c
# _ ein	c?;H
# _ ella's	XL]>
# _ emisora	FKa?
# _ emitida	EHGa
# _ en	J>J_
# _ ending	xI4*
# _ enero	YI7U
# _ enfant	<cI>
# _ ensuite	HLAa
# _ enthalten	<@9i
# _ entregado	?Ai>
# _ entro	;FM]
# _ erhalten	P>h5
# _ ersetzt	:Y8^
# _ es	]AX@
# _ est	:;aV
# _ esta	6iP2
# _ este	FY=[
# _ estg	HJ>b
# _ et	Z]7K
# _ eur	&/dM
# _ euro	_A>J
# _ every	?KfB
# _ exigible	TB<T
# _ f	C=Jd
# _ faccia	lF5<
# _ factura	TW7Y
# _ facture	2GHi
# _ factuur	^1SE
# _ factuurdatum	@LEb
# _ falta	7GcM
# _ fattura	@=;g
# _ febrero	aF/S
# _ february	e?B@
# _ fecha	UK7X
# _ fehlt	DFCa
# _ fin	=JaH
# _ fine	4De@
# _ first	VC>S
# _ for	I8Y[
# _ forfait	=LAf
# _ forma	iKB8
# _ fr	CC<e
# _ frai	<C9l
# _ frau	EIGa
# _ from	_D<J
# _ full	UTV:
# _ fund	BIIa
# _ further	lC;;
# _ fällig	a;DL
# _ février	VH8V
# _ für	_G+_
# _ gaat	UL;]
# _ gas	CGDg
# _ gasto	28XR
# _ geen	TA:]
# _ gelöscht	KbG9
# _ genoeg	bNB@
# _ gesamt	?HEe
# _ gestorneerd	AKBa
# _ geweigerd	6IXX
# _ geïncasseerd	dK;D
# _ già	.cBY
# _ gracia	AEk>
# _ grazie	7GbO
# _ h	TF8]
# _ ha	:CYZ
# _ haben	6WaB
# _ haga	eGE:
# _ hard	cLJ>
# _ has	<^KL
# _ hasta	BKEf
# _ have	6DQi
# _ heathrow	@LHa
# _ hebt	TL:V
# _ het	UD4]
# _ hiermit	HIb7
# _ hold	GNFb
# _ holen	bMD>
# _ house	GD>c
# _ hábil	BK>c
# _ i	?F5l
# _ ich	Q@;_
# _ id	bI7D
# _ ihnen	aE:J
# _ ihr	NE=^
# _ ihre	CI;f
# _ ihrem	XI9R
# _ il	Q6;c
# _ ils	EBh8
# _ im	P>b?
# _ impayé	?Jb?
# _ importe	=H>i
# _ importo	@8Ta
# _ in	O5Ha
# _ incasso	_A4Q
# _ includ	FM<f
# _ incluido	IK?b
# _ ingetrokken	6ac4
# _ ingresso	@J>c
# _ inkl	FECa
# _ insoluto	3DHh
# _ instalment	/a4X
# _ insurance	>OEe
# _ invoice	aXL;
# _ is	3TaN
# _ isapre	aK=K
# _ issu	>TIZ
# _ ist	<KN^
# _ iva	aA5M
# _ jan	7JBq
# _ january	HD>b
# _ je	2CJl
# _ jour	DLBd
# _ juillet	DKEa
# _ july	>L=h
# _ june	SI<Z
# _ juni	>MaO
# _ junio	UWS@
# _ jusqu'au	BL>f
# _ karte	a>T3
# _ keine	HfE:
# _ komt	H[N?
# _ kosten	1QWR
# _ kr	3JNn
# _ ksh	@LKa
# _ kwartaal	?HaF
# _ kwh	@E>j
# _ l	GBCe
# _ l'importo	BAf=
# _ la	>GCg
# _ lane	?HCi
# _ las	XJ;O
# _ laste	;JGf
# _ lastschrift	NE9Z
# _ late	ILBa
# _ le	]-HS
# _ leave	cIAC
# _ lectura	>J?j
# _ livré	ALEc
# _ los	7BeO
# _ m	<EaL
# _ maak	@N_F
# _ maaltijden	7JcD
# _ maart	MGe@
# _ mag	@GJa
# _ mahnkosten	?I?e
# _ mai	7IZS
# _ mandate	nDK1
# _ mandato	eJA@
# _ march	p@:5
# _ mars	;@bQ
# _ may	RJ>X
# _ mayo	X[F@
# _ mededel	EMJa
# _ mehr	8CP]
# _ mehrwertsteuer	FB@f
# _ mei	7HeC
# _ mese	^IP>
# _ met	4IKc
# _ miete	:LRa
# _ mill	CJKa
# _ mislukt	<HBb
# _ mode	jFB7
# _ moet	CKk4
# _ mois	aHK8
# _ monatlich	6H^P
# _ money	@ZFN
# _ montage	CJKa
# _ montant	OE:a
# _ muss	DMAb
# _ mwst	CG@h
# _ möglich	YKd7
# _ n	Z<@T
# _ n'a	;H_Q
# _ na	@J0r
# _ nach	ZH5Z
# _ nachzahlung	6FFe
# _ namur	CKHa
# _ ne	;Rd5
# _ nebst	II>c
# _ neu	I<dA
# _ new	9Cq7
# _ niet	;aNM
# _ no	Dk5E
# _ noch	L8Ka
# _ nog	;BU[
# _ non	OV4_
# _ none	FJIa
# _ nostro	CNi6
# _ nota	Db7K
# _ noth	B_?J
# _ nov	@FGa
# _ novembre	GKGa
# _ now	0<jC
# _ o	CI3k
# _ octubre	aIG>
# _ oder	WE3O
# _ off	aE<M
# _ office	?HCc
# _ ohne	IH+q
# _ oltre	NN=d
# _ om	AH>g
# _ on	[?GQ
# _ onderhoud	dMG;
# _ one	Ha?E
# _ online	]Ma3
# _ ons	CN@d
# _ op	R5%i
# _ openstaand	-eY:
# _ opnieuw	^J>L
# _ order	jL4@
# _ ore	NI@a
# _ otherwise	ENFa
# _ ou	[N:Q
# _ our	@DIa
# _ out	SS7Q
# _ outstand	=E^F
# _ overmaken	@I]J
# _ owing	VE>S
# _ p	GI=e
# _ pagabile	DFh;
# _ pagado	7MAj
# _ pagamento	lHF4
# _ pagar	5FUd
# _ pagare	1OZW
# _ pagata	ZMU7
# _ pagati	.MmA
# _ pagato	RGU?
# _ pago	_A1K
# _ pagopa	CK=c
# _ pague	GDaB
# _ paid	>HMe
# _ par	[:=U
# _ para	9;?j
# _ park	DMHa
# _ part	^D6Z
# _ past	EI;f
# _ pay	?<dN
# _ payable	3:WZ
# _ paypal	gJC8
# _ penalty	>I?n
# _ pendient	,@i@
# _ per	?7Ki
# _ plan	RJ?T
# _ plazo	@KCg
# _ please	EObA
# _ plus	WI<[
# _ poi	CJ<c
# _ por	a4X<
# _ pour	PF8g
# _ preleveremo	eL;B
# _ premium	ADaG
# _ price	cKF>
# _ prima	6>SY
# _ prime	@<eC
# _ principal	HNFa
# _ pro	>a;S
# _ property	@IFc
# _ prossima	4LhA
# _ provision	=F@k
# _ prélevé	fLC;
# _ prélevée	dM??
# _ prélèvement	AC.f
# _ prévu	SC9T
# _ próxima	5KeB
# _ purchas	MNaB
# _ quarter	SL6_
# _ que	<ZE_
# _ queda	E9ZQ
# _ questa	OYP=
# _ quota	1X^G
# _ quote	ILa?
# _ r	<FFg
# _ rata	PF9U
# _ rate	>JAh
# _ read	6GLl
# _ rechnung	;AFb
# _ recibido	ODa4
# _ recibo	XGd9
# _ ref	fJ<>
# _ refus	>MUW
# _ rejeté	<FGb
# _ reken	8GcQ
# _ remain	Cf9<
# _ rendu	hC<:
# _ rent	:NEj
# _ residuo	U?QK
# _ rest	AAdD
# _ resta	WGV:
# _ restano	7Hj<
# _ restant	mL/P
# _ restbetrag	aEH>
# _ resteert	YDN;
# _ restent	@GTU
# _ resto	a?^0
# _ retenue	aLF=
# _ rise	CJLa
# _ risico	?M^J
# _ risulta	DMAa
# _ row	?DIh
# _ rs	8@h<
# _ règlement	cL@B
# _ rückgeld	aJDA
# _ s	EE6h
# _ saldo	U:UB
# _ sans	?FUX
# _ sarà	bI=N
# _ scadenza	9HXa
# _ schadevergoed	=59j
# _ schriftelijk	MH<d
# _ schrijven	aJ?A
# _ sdd	?L_T
# _ se	Y;7]
# _ seconda	@NHa
# _ segunda	EDCd
# _ segundo	AJDa
# _ semestre	;H?k
# _ senza	HIAa
# _ septiembre	dL7I
# _ sera	oJ:8
# _ seront	fM>@
# _ si	SI-a
# _ sich	Ob9H
# _ since	@MaC
# _ sind	BJ;f
# _ skonto	>DUQ
# _ so	AOGa
# _ solde	V9LT
# _ sont	II>a
# _ sous	GKCa
# _ spätesten	CMEb
# _ st	AKJc
# _ staan	GCe<
# _ staat	CIBc
# _ stand	<IFd
# _ stato	XFV8
# _ still	:FBi
# _ storten	GL=b
# _ street	?DCg
# _ student	(HpE
# _ su	J?6h
# _ sulla	bKA?
# _ suma	:JaK
# _ summe	CFGb
# _ suo	SFb;
# _ t	:G@f
# _ ta	@MJb
# _ take	CN>f
# _ tarjeta	=K<g
# _ taxe	aE@E
# _ te	"OaS
# _ telt	GN@a
# _ ten	;JDh
# _ term	DMIa
# _ terug	[E@O
# _ teruggeleverd	FJaB
# _ that	FMEd
# _ the	SH?^
# _ then	OE?Y
# _ there	S4XH
# _ through	UN=W
# _ ticket	7AN_
# _ tier	<HAe
# _ today	DEaE
# _ top	iJ=6
# _ tornato	;KdB
# _ total	.T8t
# _ totale	:AaT
# _ toujour	MHi6
# _ tps	AGEb
# _ transfer	?L[U
# _ trimestre	BJ@c
# _ ttc	QE8a
# _ tva	BJEa
# _ tvq	CHFa
# _ tweede	TL>Q
# _ u	0=fP
# _ uhr	&?VX
# _ uitgevoerd	:@bG
# _ un	HL6j
# _ und	BG9g
# _ unpaid	4>eD
# _ ust	CGCc
# _ uur	H8XQ
# _ uw	P<NQ
# _ v	5ULU
# _ van	h<EK
# _ vanzelf	iNI4
# _ vehicle	DNJa
# _ vence	>FbF
# _ vencimiento	(G7u
# _ verbleibende	AEl5
# _ verrechnet	NCb8
# _ verrekend	>Fh:
# _ versamento	4bOA
# _ versare	25bQ
# _ versato	hO6H
# _ verschuldigd	?ZKM
# _ versement	0C9v
# _ vertrag	IK@]
# _ vervaldag	>H?e
# _ vervaldatum	[L:M
# _ vervallen	eD9G
# _ via	]C2R
# _ vidange	=KCa
# _ vielen	9K_K
# _ visa	mJ38
# _ visit	@IJb
# _ visita	:IGe
# _ voldoen	:KIa
# _ volgende	6KgC
# _ vom	F9d>
# _ von	BBk;
# _ voor	O=aA
# _ vorauszahlungen	GKDa
# _ vorher	IEa?
# _ vos	>G>f
# _ votre	]?DK
# _ vto	0H>n
# _ vóór	JL9h
# _ waarvoor	BKa7
# _ was	G>]T
# _ water	@LHe
# _ we'll	EIBd
# _ week	aHX<
# _ weer	SD8a
# _ were	:I]M
# _ which	3=cP
# _ wij	Z]6M
# _ wir	Zg&G
# _ wird	T_-O
# _ wordt	X>aC
# _ x	HH>d
# _ xx	:HGh
# _ y	J<?a
# _ yard	IIGa
# _ year	:JUY
# _ zahlbar	1HYU
# _ zahlen	<HSV
# _ zahlender	BLEa
# _ zahlung	6J<k
# _ zelf	@Ic?
# _ zero	a,FN
# _ ziehen	eU?8
# _ zijn	8=XV
# _ zu	,4Rc
# _ zum	pC54
# _ ¤	d?<R
# _ º	Y??L
# _ à	A?Q^
# _ è	7YNV
# _ échue	?GGc
# _ échéance	I;XR
# _ último	?LGc
# _ über	?PE^
# _ überweisen	^H?U
# _ überweisung	bG=A
# a #	/AbK
# a cuenta	9KV[
# a estg	HJ>b
# a m	BL@f
# a month	]JY7
# a pagar	=HEd
# a saldo	M@_/
# a suo	OJe<
# a week	aHY:
# aan	>M<f
# aanmaningskosten	GJ>b
# abgebucht	bLAB
# abgelaufen	3>XR
# abgelehnt	/Di@
# abgelesen	EHLa
# abr	DJ?e
# acconto	;K7k
# account	;a9V
# account #	CGBi
# acompte	7EbJ
# actual	@NJc
# addebito	YH=L
# addebito automatico	aMH>
# admin	BLGc
# administratiekosten	>E]K
# af	nC96
# afgeschreven	aKBK
# afschrijv	oIA2
# after	5GaH
# afvalstoffenheff	CKHc
# al	6GBt
# al #	:G;w
# al betaald	:NTX
# alla	@Ib@
# alle	?IDd
# alle #	BIFb
# already	@AZU
# altdorf	FFJa
# altrimenti	KLAa
# am	JH?b
# am #	eI>B
# amount	KG3h
# amount due	NK<c
# an	K@9e
# and	RO=X
# and #	<HGj
# and is	DKDc
# and it	>Ec@
# and the	ZF?P
# and we'll	@LKb
# and you	>a?L
# annual	CMHc
# annulé	LQU=
# ans	=A6m
# ante	DE9j
# ante del	GKAc
# août	U=a=
# août #	-F?s
# aplicada	G8h9
# appel	LJDa
# appli	86ZX
# apr	aT-H
# apr #	VT?H
# apr :	eK4J
# april #	Y>4U
# aprile	^MR?
# aprile #	EF6i
# are	8CZW
# as	OF@Z
# assessment	@LAd
# at	=L@j
# at #	CNKb
# au	;BaV
# au #	A@XU
# au plus	FLGa
# auf	SW7U
# auf das	KJAa
# aufgehoben	CaA@
# aug	XG@K
# aug #	XG@K
# august #	RD0]
# augustu	B=O]
# aus	9@6j
# ausgeglichen	aCE;
# autr	CLaC
# autr client	DNc=
# avril	R>9Z
# avril #	BE<d
# avviso	ZA@O
# año	@LEb
# b #	CJLa
# back	HLAa
# bags	;EBh
# bajo	EGIa
# bal	*Ch=
# balance	K:SQ
# balance due	WF?Y
# balance ¤	aMX+
# bank	?KCf
# bar	h>4=
# base	>ILf
# bedrag	4B<n
# behind	CLEa
# bei	9A0q
# beitrag	>?Gc
# belast	hA+@
# belastet	_F@D
# bereit	;EbC
# besten	dLB9
# besten dank	dLB9
# betaald	;M^_
# betaalwijze	qKH/
# betalen	<FOX
# betrag	8ERa
# bezahlt	^G<U
# bij	"BaU
# bij ons	DOCa
# bill	Y?AL
# binnen	DJ@b
# bis	9VEZ
# bis #	9XGW
# bitte	S=VQ
# bitte nicht	dA@C
# blijft	B8j;
# blijft staan	GCe<
# bonifico	6IRb
# bridge	;KFh
# btw	@HCe
# bus	DIMa
# bus #	DIMa
# busines	JN@a
# by #	6JPa
# by card	BKbN
# by direct	aMEA
# c	9:7s
# c c	LKAa
# call	>U>^
# canone	;MMf
# card	hJA:
# card ending	fLE;
# cargo	QG?X
# carta	cE<?
# cash	eBK<
# cash or	CNAe
# charg	eI1E
# charg courant	CNJa
# charge	5aNO
# charge is	DbCC
# check	dJ7C
# chf	T>5W
# chf #	X@:O
# chq	SFd0
# chq #	SFd0
# clos	=CLg
# cobrado	e>:G
# collection	_L@C
# come	lF6:
# comme	bH?C
# como	bG8P
# con	MA:a
# con addebito	eMF:
# consumo	<KKi
# contanti	gD=;
# copay	ULU?
# cost	>MIc
# could	>IcA
# could not	>Ic?
# cover	eE8E
# cover by	cM<C
# cr	;BQa
# credit	?K^Q
# cuota	7?=n
# cuota #	>FFf
# current	6H^O
# current charg	8J_M
# cvf	DCJa
# d	=>Ih
# da	'+jP
# da pagare	8@aS
# da versare	25bQ
# dagen	ACJa
# dagen :	INAa
# dagen na	EK8i
# dagen over	_JN@
# dan	FK>c
# dankend	,BhF
# dankend erhalten	/FiC
# dat	?M]Q
# dated	Ag5>
# dated #	Ag5>
# day	@VFW
# day cool	GZQ@
# days	/VQY
# days #	FKCc
# days after	MK;f
# days and	C^U@
# days for	HK?a
# days in	LH:f
# days net	FM>b
# days to	LM?a
# de	_H:T
# de #	43Pl
# de abril	X;AR
# de agosto	]<PE
# de cada	bMCA
# de chaque	QK]9
# de diciembre	AC?f
# de enero	YI7U
# de febrero	aG0Q
# de junio	UWS@
# de mayo	X[F@
# de octubre	aIG>
# de rest	=JZO
# de septiembre	dL7I
# debit	mD>3
# debit #	eE?;
# dec	JE=a
# dec #	TF=S
# dec thank	INf7
# december	IJ3f
# december #	KE:d
# december and	@BHh
# declin	6>q.
# del	PR5W
# del #	MV9R
# del mese	aIQ?
# den	=HDd
# denegada	<?j0
# deposit	=H@f
# dernier	GM?d
# dernière	WGa=
# des	aDHB
# devuelto	EJd>
# dgn	dJI;
# dh	<D?h
# di	V;6_
# di #	WC7V
# dic	0G4y
# dic #	6I;q
# dicembre	BM=f
# dicembre #	JF@a
# dicembre quota	H]R6
# die	N4UU
# disdetta	;><f
# dm	=Xd:
# do	NV6a
# do not	aZ8<
# door	=DVS
# door u	DJj5
# dopo	6KbO
# du	MN9d
# du #	5?3u
# du mois	_IN6
# due #	PI4^
# due by	LN:h
# durch	eF<>
# débitée	n>08
# débitée de	dH<?
# déc	5IMm
# décembre	>EAl
# décembre #	=I7s
# décembre nous	Hd8B
# déduit	@<Fa
# días	2=Pd
# días a	GN>c
# días de	JM>a
# días fecha	KN:f
# días hábil	BK>c
# días para	JL<b
# días y	LIb@
# e #	BFJb
# e appel	AKId
# e del	IJCa
# e genoeg	bNB@
# e geïncasseerd	cL<E
# e mensualité	ZNV?
# e semestre	BIBc
# e termijn	2LEp
# e versement	AE>h
# e échéance	b@X4
# each	?@XS
# each and	?L_I
# each month	XN@O
# each on	APEa
# eigen	?M^J
# eigen risico	?M^J
# ein	aB3T
# eingegangen	aEDC
# eingezogen	gHC=
# einheit	FGJa
# einheit #	FGJa
# einzug	lD>1
# el	Gd>H
# el #	BfD9
# emessa	ACFa
# emessa il	ACFa
# en	N98g
# en #	FGDa
# en moet	CKj3
# en ¤	=NcC
# encaissée	VFe4
# ene	PA6V
# ene #	RB;R
# enero	FJ@b
# entro	EI7k
# entro il	IJ=d
# er	H@Ja
# er avril	dHE?
# er février	VH8V
# er janvier	@JFd
# er juillet	DKEa
# er karte	a>T3
# er mai	CL=e
# er mars	NF?[
# er trimestre	>LAe
# er versement	;LKf
# erlassen	DcB9
# ersetzt	@c2Y
# es	=LAe
# eseguito	cF7N
# est	<OH]
# estimat	=GFi
# et	M>MW
# et #	@IDe
# eur	8NHc
# eur #	a7(F
# eur :	aN@B
# eur au	IKi6
# eur fällig	:K6l
# eur le	aJBB
# eur tag	XJQ=
# eur zahlbar	JO6j
# eur zum	mG;4
# euro bitte	EMd>
# euro che	MbH8
# euro da	AF8g
# euro non	@c>F
# euro voor	XL_6
# exces	;IQ[
# exces which	@OaN
# expirée	7Aj9
# extra	GLBb
# f	6aLJ
# f #	Ge=<
# f cfa	FJEa
# factura	V?;a
# facture	;K>e
# factuur	:?Ah
# factuurdatum	BKEa
# fail	HNFa
# fail which	HNFa
# fattura	>a3Y
# favor	FDc@
# favor de	FDc@
# feb	QB3Z
# feb #	LI/a
# febbraio	aL)J
# febbraio #	Y?1S
# februar	ZV?H
# februar von	bJB@
# februari	^@3R
# februari #	U@(Y
# februari en	=LAd
# february	ZI8R
# february #	]H8N
# february and	8]DO
# fee	HDbB
# final	=BW^
# fine	EMDa
# first	KH8e
# folio	BKIa
# folio #	BKIa
# for #	^H[:
# for each	DMHa
# for ella's	XL]>
# for you	8JZT
# for your	?XDW
# for ¤	XJ>T
# forfait	ANDb
# forma	nIB2
# forma de	nIB2
# fr	VE:X
# fr #	VE:X
# frai	CE?g
# frai de	DEAd
# from #	9N_L
# full	?UCa
# fällig	UC0Y
# fällig am	YM9J
# février	ZK)W
# février #	L@0c
# février et	Z^;:
# für	aC?L
# gaat	eKA?
# gaat op	dLB@
# gal	:GJh
# gb	?C?g
# gebühr	<AcA
# gen	CJCb
# gen #	CKGa
# gennaio	_>2S
# gennaio #	PE.]
# gesamt	<IKf
# geschlossen	GC<c
# geweigerd	6Dg?
# gewähren	NO?a
# gewähren wir	NO?a
# geïncasseerd	iJQ0
# gg	:EFc
# giorni	:?YT
# giorni :	FN?a
# giorni al	IHb?
# giorni dalla	?EI[
# giorni data	FKaA
# giorni di	XJ9^
# giorni prima	LK=c
# giorni può	OO@a
# giugno	_a?7
# giugno #	]99I
# già	W?U:
# già detratta	DEaL
# go	ZI>L
# goes	iI<?
# graag zelf	CLaD
# gracia	ZDT>
# gracia !	PGZ@
# grazie	6Haa
# grazie !	;NFg
# h	;AaX
# h #	<JTe
# h avant	J=o0
# ha	:C<m
# haben	7APa
# haben wir	7CS]
# has been	PMa>
# hasta	IKGa
# hat	Aa<E
# have	eH?=
# hebben	5a9b
# hebben wij	8b<a
# heur	6_JD
# heur à	JFa>
# hier	Da?I
# hkm	AHKa
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	JEHa
# honorair	=DH_
# hora	G@aI
# hora a	ML>b
# hour	<=cI
# hour :	OHc>
# hrs	I7YT
# hst	DHGb
# i	WE<]
# iban	cKE@
# if	JLDb
# ihre	BE=c
# il	XB-a
# il #	aOKA
# impasse	DKKa
# importe	9GBk
# importo	M[6P
# importo dovuto	9a<U
# in	PQ=]
# in #	<MCg
# in credit	f:E=
# in full	Z[G;
# in the	YJ@O
# incassata	gGX/
# incasseren	jC<;
# incasseren we	dFG=
# incasso	bB4F
# incassokosten	=GRR
# instalment	4IeB
# instalment #	;LJi
# insurance	CNGa
# interessi	@KHa
# interest	ALDg
# invoice	DH?g
# is	<?S_
# is due	8DWU
# is for	E=o1
# is geweigerd	6IXX
# is nog	JK9f
# is now	=BXP
# is open	>Ld=
# is paid	NO<d
# is still	EFDb
# is ¤	CMEa
# issu	Ea?L
# ist	:KUS
# ist noch	G?VN
# iva	_A:L
# iva #	@KKg
# j	_H?F
# jaar	;H:m
# jahre	H?;f
# jan	T=QP
# jan #	Z@b?
# jan :	8A8n
# januar	DbX3
# januari	UE,a
# januari #	SA;X
# januari de	>MIa
# januari van	cLD?
# january	SI>Y
# january #	YG<Y
# january please	@HYO
# janv	]H=G
# janvier	c?7P
# janvier #	UC*Z
# janvier et	gME:
# janvier pour	P@a=
# jour	)F2{
# jour :	=Md?
# jour aprè	IM:f
# jour de	JA>i
# juillet #	=MEd
# juin #	KE8^
# jul	6CYa
# jul #	;ECg
# juli	V0SI
# juli :	;H9i
# july	@DVY
# july #	=H9r
# jun	oB:5
# june #	=Q1q
# june and	QK];
# juni	YU[1
# juni #	P96^
# juni :	@3_I
# juni tot	GFa@
# juni ¤	IG@a
# k	9>@k
# kassenzeichen	@^GK
# kd	CFFb
# kg	5A@i
# kl	=GEi
# klm	@JDd
# km	=E?l
# km h	EHDc
# komt	@cJ<
# konden	?KPX
# kontant	aB[1
# kort	>CaG
# kort per	?LdA
# kosten	@DBd
# kr	R?:Z
# kr #	aJ>B
# kr by	AMOa
# ksh	=OOc
# ksh #	=OOc
# kva	E>Ec
# kw	BFBe
# kwh	<EIh
# kwh :	HJDa
# kwh teruggeleverd	FJaB
# kwijt	Cf8;
# kč	9FKk
# l	3a.k
# l #	>c2R
# la	WB;Z
# labour	BGHc
# las	WI9R
# las #	ZL<K
# last	TJ?S
# late	=FSV
# le	Sa=C
# le #	Dc;?
# leav	bIR=
# leav your	aMED
# lectura	EKJa
# left to	MD]<
# less your	S@U6
# lesson	9IAk
# letter	AGFc
# liter	@CCg
# litr	:G@m
# loopt	cNF=
# luglio	?E^P
# m	GBIb
# m #	3J@v
# m :	?Ie>
# maanden ;	BMb@
# maart #	T=BU
# maart is	C:bD
# maggio #	TA@P
# mahngebühr	AI?c
# mahnspesen	@JBa
# mahnung	6Aw)
# mai #	C30h
# mai bezahlt	aFN>
# mai merci	aK>K
# mai solde	U7XC
# mandat	dIF=
# mandate	mK66
# mar	V=JP
# mar #	V>OM
# march	X@NM
# march :	RM4a
# mars	;QOZ
# mars #	N>0f
# mars à	6Fi<
# marzo	a0QB
# marzo #	Y@5N
# matrícula	KM=d
# may	aZF;
# may #	N>%l
# may please	_MP7
# mc	ADBi
# mei	_T=A
# mei #	6>>r
# mei betaald	X<S7
# mei is	?KcF
# member	CNMa
# mensualidad	8FaN
# mese	DB:c
# mesi	B?-o
# met	^L@H
# method	qKF/
# mg	CEBd
# mg l	EHCb
# mile	g:<@
# mileage	BIJa
# min	0EAt
# minimum	AJ>g
# minimum payment	IM?b
# mit	WJ9Z
# mit #	SN?]
# ml	@GJa
# mm	@?Df
# mode	oEC1
# mois	0?Pb
# mois :	@F]I
# month	4BUa
# month ¤	5L8n
# mwst	ELLa
# mxn	hH:<
# märz	CEj@
# n	[D@I
# n #	aKEB
# n'a	BGc@
# n'a pas	BGc@
# nacht	F?d>
# nd installment	YLT?
# nd part	=NNe
# net	:KCj
# net à	?OIa
# netto	5HNb
# new	2>aT
# new balance	;AaJ
# new charg	>OWP
# next	e?>A
# next charge	aMDA
# nicht	29cX
# nicht mehr	9EaQ
# nicht von	BKh/
# niet van	<CYQ
# night	Z7QJ
# no	da%A
# no balance	[b:6
# no haga	eGE:
# noch	N@<f
# noch zu	>HT[
# nog	5=Jd
# nog niet	KC7h
# nog open	KN?b
# nog te	7FaL
# non faccia	lF5<
# non è	EC<d
# not	:FQW
# not cover	9Kn4
# nota	@a:N
# noth	h_;2
# noth further	cECB
# notice	II4m
# notice of	KK6j
# nov	2S.i
# nov #	.U1d
# november	BC0t
# november #	?I:q
# novembre	?WGX
# novembre #	<=3s
# nr	@ABf
# nr #	@ABf
# o	GF@c
# occupanti	EJIa
# oct	EH@e
# october #	9HDk
# octobre #	RC4Y
# octobre :	]I@I
# of	:@aa
# of #	A@YT
# of this	CNg9
# of which	FO>b
# of ¤	CLGa
# offen	U>VC
# ohne	>G<k
# ohne abzug	GI=f
# oktober	AAMa
# oktober #	>FFb
# om	CJBb
# omstreek	eFI<
# on	gVA;
# on account	:IbK
# on or	kJ@:
# on the	WD4[
# on we	aOLA
# ontvangen	G;k1
# op	a7TD
# op #	a=W<
# open ¤	TIX9
# openstaand	6aX<
# openstaand ¤	6aX<
# operación	W?P:
# oppure	JM?c
# or	CJ5o
# ore	<:Pd
# ore #	HIAb
# ottobre	?DaP
# ottobre #	BF?b
# outstand	8BO[
# over	H<cB
# over te	ENBa
# owner	VLU>
# owner to	VMU=
# p	>GIc
# paga	eFa5
# pagamento	eCW5
# pagamento a	6FeB
# pagare	@GaL
# pagare con	AHj3
# pago	ZF6T
# pague	=@fA
# pague ante	I@d;
# paid	7LNd
# par	K@OU
# par chèque	TM?Z
# para	BD=d
# part	FM@a
# patient	N=XJ
# patient balance	8EZY
# pay	9KQ^
# pay by	HNFa
# payable by	aJV:
# payable jusqu'au	EM?b
# payment	YF,T
# payment due	8I:t
# payment of	:OCg
# payment plan	BM@b
# penalty	CH>d
# per	9>Bm
# per il	@EcA
# periodo	8J>q
# pers	BEEd
# personen	EEGa
# personn	EHFa
# please pay	C?[R
# plus	GF<c
# pm	<IFm
# point	>JEc
# por	OT^;
# por pagar	AMaC
# pour	UY<P
# previou	CKIb
# previou balance	CKIb
# prima	;DO^
# prime	?=eC
# principal	HNFa
# prélèvement	[G3K
# prélèvement automatique	HL<a
# prélèvement le	hKF6
# qm	>@Ed
# que	L@F[
# quota	5CUa
# r	:GAk
# r #	=JDf
# rang	BHEc
# rata	2MEo
# rate	5I_J
# rd part	;NNf
# re	3@aT
# recargo	DFIa
# receiv #	PJb=
# receiv in	hH;<
# rechazada	:Fi:
# rechnung	HFCa
# rechnungsbetrag	0FBm
# recibo	+<fF
# referencia	CKMa
# refund	[LO7
# refusée	;>h:
# rejeté	;II^
# rejeté par	CLg6
# remain	[ZH?
# remain balance	dMAD
# remainder	AJh:
# remit	LKa?
# rent	=NBi
# repa	CFDb
# residuo ¤	ZJR;
# rest	U8RH
# rest :	8MZT
# rest ¤	bHD<
# resta	aBM@
# resta ¤	bIW2
# restant	B@aD
# restant ¤	DFa<
# restbetrag	I9[S
# restbetrag #	0=o>
# restbetrag zero	oJ0D
# resteert	2GeR
# resteert ¤	2GnB
# return	0BdG
# return unpaid	6Hj8
# revenu	?Jb?
# revenu impayé	?Jb?
# reçu	tB+6
# ricevuto	_?M3
# rioolheff	@KLd
# rp	HKGa
# rue	BG?f
# s	>GBe
# saldo	U:+p
# samen	@IEa
# sarà	aMCF
# scadenza	U?FV
# scadenza #	=Ha^
# scaduta	/@aK
# scaduta il	5HR]
# schrijven	gK><
# schrijven wij	aM@F
# schuldig	9D=i
# se	V=RN
# second	@LHd
# seconda	BNDb
# seconda rata	BNDb
# send	aJB?
# sepa	YH5V
# sepa direct	dM<?
# sept	Ue<7
# september #	O;7]
# septembre	?UHZ
# sera	XK@T
# session	>H@i
# settembre	aB1F
# sgb	>[QF
# sgb v	>[QF
# short	;Ji7
# si	EK@b
# sig	FDFb
# sind	CC-r
# smc	CGJb
# so	@[HZ
# so there	V3Z<
# so your	J]O<
# solde	5W2l
# spese	.6_M
# spese di	DF@c
# st #	<Nf?
# st february	?MLd
# st half	9LLi
# st payment	=MGd
# staat	=HEb
# staat nog	>JEa
# stand	90Wc
# start	>LYU
# std	>S=Y
# std à	DU>S
# still	.?aV
# still to	0LaR
# still unpaid	OAb?
# storniert	E<Ta
# strom	BJMa
# stunden	2aa>
# stunden vorher	IEd:
# stück	D@Gb
# su #	QKW:
# subscription	2ECo
# sul	RJ=a
# summe	6h<?
# summe #	Bj?6
# sur	CX5c
# sur #	;GGh
# sur facture	JbH<
# sur votre	_M@Q
# t	99aL
# t m	1CfA
# tage	R@/j
# tage nach	cMH;
# tage netto	3IN]
# tage à	EKDa
# tagen	<AP[
# tagen #	MNe:
# tagen ab	JN@a
# tagen nach	KN@a
# tagen netto	MNi8
# tagen ohne	KK-n
# tanner's	EJLa
# te	<>Wa
# te betalen	H>P[
# te storten	GL=b
# te voldoen	;KL_
# ten	9IFh
# ten laste	;JGf
# ter	8f<>
# termijnen	<Gd=
# terug	aI>B
# th #	<Nf?
# th and	MOb>
# th as	aNM>
# th instalment	CMKa
# th january	?IFi
# th or	<Nf?
# thank	VK<R
# thank you	@OBg
# the	JH;_
# then	CMKb
# this	S_;I
# through	^Ka:
# through your	VMa:
# thru	?HJ_
# ticket	>IZR
# tischlerei	jFA6
# tl	@ILc
# to #	8KFs
# to be	WM7U
# to hold	GNFb
# to pay	<;eK
# today	cJ7K
# toll	COGa
# tornato	?Hc@
# tornato insoluto	?Hc@
# tot	<AIg
# totaal	5FAp
# total	H=Ee
# total #	GGCa
# total a	;IaR
# total ¤	UJ@Q
# totale	''C}
# totale da	=ITZ
# transazione	Z>P=
# u	H<+n
# u hebt	]M@K
# uhr im	EJEb
# uiterlijk	:LCe
# um	CIHa
# um #	CIIa
# und	IA?a
# und #	MD3_
# unles	9LDi
# unpaid	V]J?
# up	@MKc
# up to	@NMb
# ustg	15aV
# uur	0TVQ
# uur van	IDa@
# uur à	KG=d
# uw voorschotten	WEP;
# v	=>Cj
# va	IMAa
# valor	DCMb
# van	[71a
# van #	M8G^
# van uw	]E9K
# van ¤	lI2:
# vat	FIFd
# vehicle	CKIa
# vencimiento	SF/X
# verbrauch	@JIb
# verbruik	;LLg
# verrechnet	HA4b
# verschuldigd	A=L[
# vervaldag	@IAb
# vervaldatum	UG.a
# vervaldatum :	WK0X
# vervallen	73gG
# vervallen op	DGDa
# verzichten	E^?K
# verzichten wir	E^?K
# via	]G@H
# vielen	@M]Q
# vielen dank	@M]Q
# visa	NH[;
# visit	AKHc
# vom	CP1h
# vom #	9Q1i
# von	TA-_
# von #	G>Ec
# von ihnen	dKBA
# von ihrem	TI8U
# voor	YA>U
# voor de	aJIC
# voor deze	SJS@
# votre	K@Fa
# votre avoir	OE[:
# vous	aG;G
# vto	7J=l
# vto #	7J=l
# vvg	DF?b
# w	e<6B
# war	MNaC
# warme	7JcD
# warme maaltijden	7JcD
# was	:CgF
# was declin	:Fn0
# was paid	UG>[
# was refus	>MUW
# was return	GIaA
# water	DLJb
# wattle	DJJa
# we'll	aLCD
# we'll collect	bNH?
# week	>IBc
# week ¤	?MKc
# weken	KL@a
# went	aHBC
# werkdagen	BF?b
# werkelijke	>BaE
# werkelijke kosten	>BaE
# which	P5cE
# wieder	=EdB
# wien	;EHb
# will	cG5M
# will be	fJ;D
# will leave	hJC;
# wird	fQK9
# wird am	aMIF
# wird aufgehoben	DdJ3
# wirksam	>_Z3
# with thank	UI1R
# with your	aLb3
# without	dJD>
# without further	eLE;
# wordt	aF3F
# wurde	O;F]
# wurde belastet	bB:B
# wurde von	9IgC
# x	CBCg
# x ¤	:F8n
# xxx	?EEg
# y	h>4L
# year	^G9M
# you pay	SLT<
# your	EG7h
# your new	>Mf?
# zahlung	ZJT>
# zelf	RHd8
# zelf overmaken	@Id<
# zero	"9eh
# zero #	1JKp
# zero :	@N;g
# zero ¤	.@jD
# ziehen	fD==
# ziehen wir	fD?:
# zu	/:Mi
# zu #	ADKe
# zu zahlen	?JaL
# zu zahlender	BLEa
# zzz	P?a>
# zzz #	P?a>
# zł	8FKh
# ¤	FIIa
# ¤ #	cG9J
# ¤ :	MM[@
# ¤ ;	R>g5
# ¤ a	]=BU
# ¤ ab	KH<Z
# ¤ acompte	?MEb
# ¤ al	FGk/
# ¤ am	6DSa
# ¤ an	HNk3
# ¤ au	bKCA
# ¤ aucun	EaGA
# ¤ auf	DCh8
# ¤ bankgebühr	JJb>
# ¤ bei	9EcC
# ¤ bis	DL6m
# ¤ brutto	CKc?
# ¤ buchen	pMA6
# ¤ consommation	AGAe
# ¤ cotisation	ADf>
# ¤ débité	dM=@
# ¤ en	R>e4
# ¤ erhalten	hDH4
# ¤ est	VJ:Y
# ¤ frai	=C=h
# ¤ fällig	SC"a
# ¤ für	QR>Y
# ¤ gasto	AGAb
# ¤ ihre	>L@c
# ¤ ils	EBh8
# ¤ im	IDn4
# ¤ in	T;FY
# ¤ ist	3ATa
# ¤ iva	]E<O
# ¤ la	MLk5
# ¤ mahnkosten	DJ@a
# ¤ monatlich	>KaC
# ¤ montant	HHBa
# ¤ nachzahlung	6FFe
# ¤ ne	<Ta7
# ¤ nicht	=Fc?
# ¤ no	K]R=
# ¤ non	=S]G
# ¤ paiement	AMEb
# ¤ par	^A:R
# ¤ pendient	?IJ]
# ¤ pour	ZB7]
# ¤ provision	CLEa
# ¤ prélevé	fLC;
# ¤ restano	FNf8
# ¤ restbetrag	YFO?
# ¤ resto	=Kk6
# ¤ sarà	bMDA
# ¤ se	]J7S
# ¤ sera	oL>3
# ¤ seront	aNEA
# ¤ si	ZM9Q
# ¤ sin	=Yb3
# ¤ su	XL=V
# ¤ sulla	aKAA
# ¤ summe	EJIb
# ¤ sur	aF@G
# ¤ total	<BHd
# ¤ totale	FDJd
# ¤ tps	AGEb
# ¤ ttc	TF8^
# ¤ tva	CJEa
# ¤ tvq	CHFa
# ¤ von	aJ;W
# ¤ vous	;CGb
# ¤ wir	eF>D
# ¤ wird	_Y;@
# ¤ ya	UCa8
# ¤ zero	,@x'
# ¤ ziehen	aJDC
# ¤ zu	8CS^
# ¤ à	0BhR
# ¤ échéance	,K=t
# ¤ überweisen	bIEB
# ª	9GDj
# ª rata	@LFa
# º	N@:]
# º b	DIIc
# à #	AICh
# à votre	]Ga5
# è	@S[J
# è annullata	I^Q6
# è già	=KbG
# è stato	XFV8
# échéance	OF9Z
# échéance du	[I9I
# émis	;VC_
# último	;KBg
# über #	=CXX
# über den	aM><
%	>M^O
% #	DJ?h
% :	=CCe
% : #	JH6j
% : ¤	LM:f
% : à	ELAa
% _ #	;<3|
% _ a	8@bN
% _ appli	<l36
% _ appliquée	NM?a
% _ descuento	3HXP
% _ documento	EXP7
% _ l'assurance	iI=4
% _ la	^AV9
% _ le	8E_F
% _ month	BJ:i
% _ owe	UKZ/
% _ su	QGZ?
% _ to	H@aB
% _ with	@OJa
% _ your	>JdA
% _ zero	4fBB
% _ ¤	CFDd
% _ à	==bI
% a	<>_R
% a month	DLCa
% by	FNJa
% by #	FNJa
% d'escompte	DJ@b
% de	9C[Q
% de descuento	3HXP
% de la	:Jj;
% del	ALi7
% den	:Mf=
% der	KEg7
% des	CCh6
% la	9Fj7
% mehrwertsteuer	FB@f
% mwst	DGCf
% of	E@k7
% on	8GU^
% over	KL>a
% p	LL>a
% p a	LL>a
% par	gF2J
% par l'assurance	iI=4
% penalty	@H?l
% per	@@US
% per month	IL?b
% por	^BZ2
% receiv	@OJa
% receiv with	@OJa
% resto	8@m5
% resto a	8@m5
% skonto	>DUQ
% totale	EXP7
% totale documento	EXP7
% van	GEa<
% van de	GEa<
% you	UKZ/
% you owe	UKZ/
% zero	24l=
% zu	GGi8
% ¤	:;jH
% à	EMBa
: #	I@gK
: # #	P>WO
: # %	S=LO
: # :	LF-g
: # a	4HY]
: # am	@OMa
: # apr	<JIh
: # aug	cJA@
: # dagen	CL6j
: # days	=FMZ
: # de	8A.w
: # dec	aJ<D
: # december	BL8m
: # días	EM*u
: # ene	BL?d
: # eur	Z2Z@
: # euro	9>TT
: # f	JHCb
: # feb	SL<S
: # februari	KH?]
: # february	*IC{
: # février	YF0Q
: # gennaio	9L<j
: # gg	EI?f
: # h	IM:h
: # jan	"E|)
: # januari	^I3J
: # janvier	OG9V
: # jour	?I/q
: # june	IM<f
: # kw	FLEa
: # l	DJDa
: # m	?K5p
: # maart	eH3F
: # mars	GM?c
: # may	9F>m
: # mc	EKGa
: # mese	7J@l
: # on	<MFe
: # pm	COKa
: # rp	HKGa
: # sep	<OGe
: # st	]NU8
: # tage	1HXT
: # to	8LJk
: # uhr	YJ2M
: # x	OJ7a
: # zero	@N;g
: :	14aO
: : #	>Ch9
: _ #	L@XT
: _ %	S=LO
: _ :	=:Pb
: _ a	S5]D
: _ abgeschlossen	oK0A
: _ actual	9IVa
: _ adherido	.ESa
: _ al	W>V>
: _ am	Ga6a
: _ amount	?cT6
: _ and	@JcD
: _ ante	IIb=
: _ apr	<JIh
: _ at	XC[>
: _ attente	4?k@
: _ attiva	/FP[
: _ au	8GW[
: _ auf	:e3O
: _ aug	cJA@
: _ automatico	bOAD
: _ automatique	gN8C
: _ automático	nM4:
: _ avant	EHl6
: _ año	>IaK
: _ balance	D]a7
: _ bancaria	[KV)
: _ banco	P@WL
: _ be	BODc
: _ bereit	lN2E
: _ betaald	M4[,
: _ betrag	WUM9
: _ bij	3Dl9
: _ bis	KKAa
: _ bolletta	:HfB
: _ brandt	CDCc
: _ c	<C<j
: _ caisse	aF:W
: _ cancelada	;U/a
: _ card	<KH_
: _ carta	cA/a
: _ carte	[M@X
: _ charge	U:UP
: _ cheque	2MgM
: _ chf	hN4Q
: _ cobrado	bO>C
: _ code	GKa@
: _ come	99bN
: _ complet	nI->
: _ compte	;DdE
: _ con	CC5g
: _ county	aJ@A
: _ cuota	9Kl6
: _ da	=AaJ
: _ dagen	CL6j
: _ dal	F_4O
: _ datum	CJj5
: _ days	=FMZ
: _ de	>]LS
: _ debit	fKH3
: _ debita	^MJ>
: _ dec	aJ<D
: _ december	BL8m
: _ dei	@B_I
: _ demande	JFbA
: _ der	2>_N
: _ des	>_I<
: _ deve	aF9X
: _ direct	mK84
: _ diretto	jN7D
: _ domiciliación	<Hi7
: _ domiciliado	hO7D
: _ door	bH;A
: _ dr	@Bd@
: _ du	[5^8
: _ déjà	fN>?
: _ démarche	UKV6
: _ días	EM*u
: _ dû	PM]9
: _ el	9XZN
: _ en	EEkA
: _ ending	[J8O
: _ ene	BL?d
: _ engineer	fJ:;
: _ enroll	6GUR
: _ entro	BCaA
: _ erhalten	SK<[
: _ est	a?JB
: _ et	aF7X
: _ eur	Z2Z@
: _ euro	9>TT
: _ f	EE@e
: _ fattura	>Ff?
: _ feb	RK<U
: _ februari	KH?]
: _ february	*IC{
: _ for	@B=i
: _ fr	CL>c
: _ from	6IgE
: _ full	@HSZ
: _ février	YF0Q
: _ für	CB?c
: _ geen	>Hf>
: _ geht	9IaT
: _ gennaio	7KDi
: _ gg	EI?f
: _ h	IM:h
: _ have	AMb?
: _ het	CLh8
: _ huésp	UCW>
: _ i	LMa@
: _ il	:DaS
: _ im	aHL=
: _ in	LKc4
: _ incasso	aGT2
: _ ingresar	3IXT
: _ interessi	DI<c
: _ is	=j;8
: _ j	@HEa
: _ jan	"Cx0
: _ januari	^I3J
: _ janvier	OG9V
: _ jour	<H/r
: _ july	LOAa
: _ june	GL=c
: _ kein	6FhD
: _ konto	]K7Y
: _ kosten	KJc=
: _ krankenkasse	jN6@
: _ kw	FLEa
: _ la	Y^9C
: _ lastschrift	O@HV
: _ le	F9WU
: _ left	;NIf
: _ lesen	D_B@
: _ life	=j@7
: _ m	XG1Y
: _ maart	eH3F
: _ mandato	LGY7
: _ mars	GM?c
: _ mastercard	4Aq)
: _ may	8DNa
: _ mc	EKGa
: _ mese	5CTa
: _ metálico	ZGT3
: _ mit	V@ON
: _ mois	AM9i
: _ mokoena	DECc
: _ n	4DbV
: _ naar	^CX1
: _ nicht	0DcL
: _ no	1CaW
: _ noch	5EbO
: _ non	6dV.
: _ not	eLF=
: _ nov	BGCc
: _ now	@LbH
: _ o	7EId
: _ oder	<LPV
: _ of	EZ^@
: _ ons	BKaA
: _ ontoereikend	E;cC
: _ ontvangen	_N:Q
: _ op	F=k=
: _ open	<[ZD
: _ or	ALaC
: _ ou	5Hw+
: _ overmaken	@Lc<
: _ padre	NEa@
: _ paga	PJa8
: _ pagar	l?76
: _ pagare	OXS>
: _ paghi	:_PF
: _ paiement	X=HP
: _ par	W^"m
: _ para	BHm/
: _ payer	>MN^
: _ payment	I?_C
: _ pays	kFU*
: _ penalty	I9c@
: _ pendiente	/@r9
: _ penney	JKKa
: _ pm	COKa
: _ por	a]=7
: _ postale	8HaI
: _ preghiamo	HXY@
: _ prélèvement	;Gh7
: _ póliza	dH@=
: _ questa	7Ve6
: _ rata	2Ko5
: _ receipt	@BRZ
: _ receiv	dJ-R
: _ recibo	5EYX
: _ regularización	XIN@
: _ rejeté	8CZW
: _ reken	dD:H
: _ return	@HZQ
: _ reçu	cEF6
: _ reçue	aL;U
: _ risico	@FVN
: _ rp	HKGa
: _ sans	Gc?C
: _ sep	<OGe
: _ sepa	mK2T
: _ sie	ALe=
: _ sin	AhN5
: _ sort	JMa>
: _ st	]NU8
: _ t	XA@N
: _ tage	1HXT
: _ tarjeta	WBO@
: _ tassa	B[M<
: _ termijn	CKa8
: _ the	AD3l
: _ titulaire	eH@;
: _ to	hO6G
: _ total	aG?G
: _ totale	Ga?N
: _ uhr	YJ2M
: _ una	9Sc7
: _ unpaid	D8n2
: _ untersuchung	@NNa
: _ up	]C<Y
: _ uw	9Hj7
: _ van	?@=f
: _ ven	DH;c
: _ ventanilla	?MYM
: _ verde	AGAd
: _ versamento	^X;A
: _ versare	;Ml4
: _ versati	7Af=
: _ versé	QH^>
: _ visa	6Gl9
: _ visit	FKCa
: _ volta	?MQQ
: _ vom	ZH@U
: _ voorschotten	UFV9
: _ votre	BKk4
: _ vous	7AW]
: _ wird	S<WK
: _ wordt	SL[?
: _ x	OJ7a
: _ you	4hB9
: _ zahlung	b?W6
: _ zero	p0D&
: _ ziekenfond	dL:E
: _ zu	H=K_
: _ ¤	YUQ>
: _ à	WCR?
: a	R3?_
: a #	:NAi
: a ingresar	3IXT
: abbuchung	aMD=
: acceptgiro	2@o2
: account	BX?[
: activo	gJ6J
: addebito	qLA/
: addebito diretto	jN7D
: addebito in	iO;>
: adeudo	hN7D
: al	aFI=
: al betaald	aFI=
: am	<LHf
: amex	PMaB
: annullata	Gd6G
: annulliert	IaAJ
: annulé	@f<C
: annulée	Dh:G
: anulada	Ae<J
: au	AJCb
: aucun	B:aA
: aucune démarche	UKV6
: automatische	lN6C
: automatische incasso	lN6C
: avant	BL=f
: avant le	BL=f
: balance	]GW0
: balance ¤	YKO<
: bankeinzug	}D".
: bar	XLU5
: bedrag	FJ?a
: betaald	p=@-
: betaald ¤	JL^3
: betaalde	UFV9
: betaalde voorschotten	UFV9
: betal	WCS8
: betrag	?B=f
: bezahlt	^I%]
: bezahlt #	<O@e
: biscuit	@DBb
: bitte	16s:
: bollettino	*ER]
: bollettino postale	8HaI
: bonifico	#E[[
: bonifico bancario	4I[N
: by	WKn-
: by #	]Li/
: c	V?7b
: call	<NeK
: cambio	sF1.
: cambio #	iH2;
: cambio :	gLC7
: cancelada	^S56
: cancelado	%x10
: card	HHaF
: cargo	QIX4
: carte	SHR?
: cash	XJa*
: cash cheque	<Mi5
: cero	vE);
: change	hF6<
: change :	eJ=;
: chf	U6a;
: chf #	I7g=
: chf zero	hA>@
: chq	jG3:
: chq #	jG3:
: chèque	3Gn=
: chèque ou	=Jh<
: chèque prélèvement	BMb=
: claim	a8a1
: cobro	@2h9
: contant	SLW8
: contanti	aFO9
: current	IL;d
: d	@CDc
: da	@Di;
: da pagare	OGW?
: da versare	AMj4
: dal	>G9j
: das	FIa?
: dd	sA>,
: dd #	eM<<
: de	P?;g
: dec	DKIa
: dec #	DKIa
: declin	BL;f
: declin jan	BL;f
: deduct	aH?A
: deduct at	aH?A
: del	;LAg
: del #	;LAg
: der	4]>^
: deze	8[[A
: die	C?[P
: direct	fKI3
: direct debit	fKI3
: do	fLF;
: domiciliación	jN6@
: domiciliación bancaria	hN7B
: domiciliazione	fN:C
: domiciliazione bancaria	fN:C
: domiciliër	aLBB
: dott	aB7F
: dr	@CCb
: du	aL1Q
: du #	^M2M
: due	9FXS
: débit le	8MWc
: eigen	<DYM
: eigen risico	@FVN
: el	O9e>
: el banco	P@WL
: el huésp	UCW>
: eliminata	9h8>
: elle	CIcA
: elle vous	BIdA
: en	C<aG
: en attente	4?k@
: en metálico	ZGT3
: en ventanilla	?MYM
: encaissé	ZB2c
: enero	6B9j
: enero #	>KCd
: entregado	@Ak3
: entregado #	iH2;
: entro	FOBc
: eredi	EF>b
: es	N=[D
: es #	aMA@
: espèc	XHa-
: este	=DcN
: este año	>Jf;
: eur	?;aN
: eur #	BH6i
: eur zero	@=f.
: euro	V+[6
: f	=B9h
: f #	=B9h
: facture	YVM5
: factuur	]=T<
: factuur naar	^CX1
: feb	:JCh
: feb #	:JCg
: february	>NLd
: february #	>NLd
: fr	VF3R
: fr #	VF3R
: frau	BHAa
: full	>bL8
: fällig	6F]L
: garage	CCBa
: geannuleerd	<h6?
: geef	AMaB
: geen	o3.>
: gegen	GG@_
: gezahlt	[KS6
: gezahlt #	[KS6
: giro	fN;@
: giulia	dLC<
: gracia	aNH;
: gracia por	bNH9
: grazie	8Mg;
: hasta	INAa
: het	bED@
: het ziekenfond	dL:E
: iban	4Em6
: iban :	8Hn3
: ihre	PD?a
: ihre krankenkasse	jN6@
: impayée	9Dj9
: importo	TY?U
: in	:DTe
: incasso	]9J>
: ingetrokken	G_:E
: insoluta	7?h=
: j	7@;j
: ja	vB01
: jan	:MDg
: jan #	:MDg
: january	@LEf
: january #	@LEf
: k	GHCb
: k #	GHDa
: keine	c?D4
: keiner	i>69
: l'addebito	aJ9W
: l'importo è	ZFK@
: la	aX:H
: la caisse	aF:W
: la fattura	>Ff?
: la preghiamo	HXY@
: la regularización	XIN@
: la tassa	B[M<
: lastschrift	tL,>
: le	B>TW
: lectura	JL8h
: leistung	BI?b
: les #	V[@G
: less	YKO<
: less payment	YKO<
: liegt nicht	?HXN
: loyer	^G:Q
: ls	h6S.
: lun	DH;c
: lun ven	DH;c
: lune	ELIa
: m	i<9;
: m #	8MJj
: machtig	iJ<6
: maestro	T@g-
: maestro #	oE13
: mai	aLN<
: mai #	aLN<
: march	?LEd
: march #	?LEd
: mastercard	SM^5
: merci	>IJa
: merci de	FKe<
: mit	4@<j
: mme	7@>j
: mo	GJ<e
: montant	Z?;R
: monthly	_L@I
: monthly direct	dNB8
: mp	TLV:
: mp #	TLV:
: mr	AEDc
: mrs	CEEb
: ms	=F=f
: muebl	>@=e
: mw	@ECb
: n	,@kL
: n a	?MOc
: nach	FIe;
: nada	o:?*
: ne	CO?a
: nee	+DqD
: nein	+<t7
: nessun	_Y9I
: nessuno	f]D0
: net	BMHa
: net #	BMHa
: neu	9<n2
: new	BMe?
: next	aII?
: nicht	o=60
: niet	~5-*
: nihil	s%C'
: nil	b#g"
: ninguno	aZ*'
: no	1UcM
: no adherido	.ESa
: noch	RLa3
: noch zu	RLa3
: nog te	UMT6
: non	-@_U
: non attiva	/FP[
: non deve	aF@F
: none	T6X7
: none #	>D0o
: not	1;Ge
: not enroll	8GSS
: noth	fH1R
: nov	6Jg@
: nulla	m:43
: nuria	BBCa
: néant	[GT1
: obermoser	:IBg
: off	-An7
: offen	29aS
: offen #	-LaR
: office	FKCa
: office visit	FKCa
: on	f?7D
: online	WGa5
: open	[JQ,
: open ¤	[JQ,
: oui	jH;=
: overboek	8ILZ
: overboek geen	BKcC
: overschrijv	+AYS
: paga	cM@E
: pagada	NC*f
: pagamento	PFY<
: pagata	r?:,
: pagato #	BLa<
: paghi	I=j9
: pago	iI:;
: pague	7Fk8
: paid	f:H=
: paid #	YJT;
: paid by	CMbJ
: paiement reçu	UGQ=
: part	NJZ<
: pay	7J;j
: pay #	=LCb
: payable	:He@
: payment	NG;a
: paypal	Q9a5
: paypal abgeschlossen	oK0A
: paypal complet	nI->
: paypal in	.Hq8
: payé	iK<;
: payé par	kKB4
: payée	kC8=
: pendiente	HFc4
: per	RSa1
: per questa	;aQA
: please	9DZL
: premium unpaid	LJa?
: preventivo	G><d
: provision	IGc:
: provision versé	QH^>
: prélèvement	kG@B
: prélèvement automatique	gN8C
: prélèvement rejeté	8CZW
: prélèvement sepa	oM0B
: questa	1EHa
: questa bolletta	:HfB
: quota	29W_
: r	H@D_
: r ¤	CIJa
: rata	FLbB
: rechnung	@:R[
: rechnung #	@FZM
: recibido	OD]2
: recibido ¤	OD]2
: recibo	dD(a
: recibo domiciliado	bO?G
: rellene	HMaA
: remplissez	MJh8
: remplissez le	MJh8
: rendu	hD<9
: residuo	aGM>
: residuo ¤	aGM>
: resta	[DX/
: resta #	&Dv1
: resta zero	tN+H
: reste	aJU2
: reste dû	PM]9
: resteert	aFI=
: resto	rH%7
: resto :	aKA@
: resto zero	nN1E
: revers	9m.:
: reçu	]AV+
: reçu :	]AV+
: rid	tB*6
: rien	]B;P
: rose	JKKa
: rose penney	JKKa
: rs	>J<h
: rs #	>J<h
: réglé	TIZ1
: réglé #	TIZ1
: réglée	fEF+
: rückgeld	aJDA
: rückgeld :	aJDA
: s	X6RF
: s #	I9[L
: s ¤	ELAa
: saldo	O6i*
: saldo ontoereikend	E;cC
: scan	ILd;
: scan de	ILe8
: sdd	aEF4
: se	R]Q6
: se debita	^MJ>
: see	37Ni
: selbstzahler	3Bs*
: sepa	lJ3>
: sepa lastschrift	iK5@
: sie	?FAf
: sin	b31f
: so	5aX?
: so lesen	D_B@
: solde	[DT.
: solde à	SHT=
: somme	aLN<
: storniert	De=?
: strictly	CEb>
: strictly #	CEb>
: su	J;:e
: sì	lJ75
: taken	jJ?7
: taken #	jJ?7
: tarjeta	eO8R
: tenga	7[^5
: this	7Sd@
: ticket	B>g:
: to	BOIa
: transaction	W?M:
: transazione	^:^8
: transferencia	"AfS
: transferencia domiciliación	<Hi7
: transferencia recibo	<Mk4
: transferencia sin	CKaA
: tutte	[F^-
: u	LABd
: un	;BP[
: una	HLa?
: uw	aJ:Q
: vale	;bW4
: ventanilla	;Jh9
: versamento	9cQ5
: versare	@Cj3
: via	CIEd
: virement	9HTV
: visa	YA]5
: visa #	iF7G
: visa ending	_M=G
: visa mastercard	4Aq)
: void	=j6:
: void #	=e>=
: vom	gA7<
: voor	[CN<
: vorkasse	]LO:
: votre	CI:g
: votre compte	aO@N
: we'll	cK^4
: wird	]D;Q
: wohnfläche	@BAc
: yes	aG0]
: you	8HiA
: your	XB1b
: your bank	PMW@
: zelf	1HRX
: zelf overmaken	@Kc<
: ¤	CDaL
: ¤ #	CDaK
: ¤ :	@L<g
: à	"CfR
: à payer	>MN^
: überweisung	.AaN
: überweisung kein	ELf6
;	HCgG
; _ #	%ErJ
; _ account	^HM=
; _ are	]E^2
; _ balance	DNaB
; _ caso	[M>U
; _ de	+Iv8
; _ debe	DNaC
; _ demá	9NgG
; _ deuda	EBcB
; _ el	4Gl8
; _ else	BNd=
; _ esta	?BhC
; _ it	<NdI
; _ la	E:^S
; _ marzo	7JeK
; _ mese	IJa@
; _ premium	Na@R
; _ recibo	6NjF
; _ reste	VMc3
; _ se	@U]D
; _ zahlen	aDL3
; _ ¤	;LfF
; _ überweisen	KOf:
; a	]F@Q
; bitte	GMd=
; copia	bF@@
; de	[^:>
; el	ZAa*
; er	ZI:[
; everyone	BNd=
; everyone else	BNd=
; het	;CeI
; if	XOa;
; il	V?VI
; in	X??[
; in caso	[M>U
; l'importo	>Kd?
; la	?<S[
; la deuda	EBcB
; le reste	VMc3
; los	9NeK
; los demá	9NgG
; no	U]7S
; noth	ZW>M
; noth is	ZW>M
; pague	?BiC
; pague esta	?BhC
; pay	<NeA
; per	=IaG
; queda	2Fr5
; the	MUa<
; the balance	DNaB
; this	UAW@
; u	4Sg6
; votre	fIB@
; vous	Z=TH
; you	?NaL
; zu	aDI5
; zu zahlen	aDI5
; ¤	+Ht8
; ¤ #	+Ht8
?	%;lc
? _ #	GH@e
? _ auf	FCaD
? _ dan	GLm-
? _ de	EJd@
? _ el	:Hh<
? _ het	@Hl9
? _ hoeft	@Iq3
? _ in	<Il5
? _ kunt	KFi?
? _ la	DCs(
? bel	ECAb
? betaal	NOa@
? chieda	FKd:
? dan	@Fw/
? dan hoeft	AKdB
? dan kunt	KFi?
? dann	9Hv+
? demandez	JKd;
? demandez la	KLb>
? geef	=JeD
? regel	HLa>
? regel het	HLa>
? transmettez	6Bm@
? u	JLp/
? votre	8IbM
? vraag	JKf8
? vul	FKc:
? vul de	GNa?
? you	KNa;
a # #	W;WM
a # :	>MDg
a # de	WG?X
a # días	IGh6
a # euro	Nc6D
a # giorni	;IaJ
a :	2;PY
a : ¤	DO?c
a _ #	H-dO
a _ a	?Bi8
a _ account	_CW>
a _ al	>e1R
a _ and	[7UL
a _ annulée	AcAE
a _ aplicado	<Ni7
a _ arriva	cJ?B
a _ aseguradora	R?b0
a _ automático	ZBR<
a _ avvenuto	1ElC
a _ banco	b<U#
a _ bill	?[S<
a _ by	[G5^
a _ card	EM<e
a _ cargo	-5Tb
a _ carico	C:TW
a _ carta	ZO?R
a _ cette	aE=V
a _ charge	GK?c
a _ check	FFaD
a _ cheque	HBd?
a _ clínica	dL;D
a _ compañía	=Hl4
a _ cost	FLb@
a _ così	W^A7
a _ credito	8k,G
a _ cubre	cH@C
a _ cuenta	bDBF
a _ data	VGa?
a _ date	CKo0
a _ de	_C@R
a _ debit	@HbG
a _ debito	gF8=
a _ del	JBaA
a _ dell'assicurato	6D^M
a _ dell'assistito	DCf9
a _ dell'azienda	cB@=
a _ dell'ente	jF<1
a _ dell'inquilino	7Ef<
a _ dell'ospite	3Dl9
a _ della	[;QD
a _ dello	VEX<
a _ dependencia	>HSW
a _ di	O<YF
a _ débité	dJC@
a _ débitée	dJ=E
a _ déduit	AHg:
a _ días	IGh6
a _ e	9=aC
a _ el	>/Om
a _ en	08lE
a _ entrega	VHP?
a _ entro	KL;d
a _ esta	Af=4
a _ este	XTR5
a _ euro	Nc6D
a _ factura	>0n=
a _ fattura	B]7a
a _ favore	<?_I
a _ fin	FHc>
a _ for	VVT.
a _ form	GMcA
a _ gesture	BZT;
a _ giorni	;IaJ
a _ giorno	FJf:
a _ il	G@Cb
a _ informativo	AaDD
a _ invoice	=Jc*
a _ keep	Ff;J
a _ l'intero	=JZM
a _ la	V8UF
a _ les	]JO<
a _ letter	JOb=
a _ los	8^LC
a _ mese	bJB?
a _ n	C@aF
a _ no	a8QH
a _ non	XT0^
a _ notice	GK?c
a _ nous	YLR:
a _ o	FEg:
a _ of	6DaS
a _ on	?F_H
a _ one	@f9H
a _ or	KH@a
a _ order	@IaE
a _ paga	CIc:
a _ payée	O8Z<
a _ poi	?L]M
a _ por	K=g8
a _ quedan	<Cg@
a _ refusé	<NH_
a _ refusée	5DZV
a _ rejeté	<HcM
a _ ricevuto	ABf:
a _ sa	@M[O
a _ seguro	?Ff<
a _ so	<HZW
a _ suspensión	JHa>
a _ tardar	WF:Q
a _ tarjeta	na&"
a _ terminación	E:a6
a _ to	>?0s
a _ totale	NaBL
a _ tras	TGS<
a _ until	]N<L
a _ vencimiento	gH?>
a _ was	JEaB
a _ will	GX]=
a _ y	II?a
a _ ya	DLe=
a _ your	]FR0
a _ zero	~5"%
a _ ¤	=1^S
a _ à	Ta58
a _ été	BF@b
a abonar	BMe?
a abonar :	1MpA
a balance	CHHa
a bien	dE3R
a bill	>w;K
a bill :	?Gh8
a bill keep	Ff;J
a bill your	YFU2
a c	RA:]
a c #	HJEa
a cancelar	;Ak0
a cancelar en	=Bg6
a card	>FP[
a card for	OIe<
a cargo	a-MC
a cargo de	m;?9
a cargo del	D/^L
a carico	p,Z#
a carico del	]8Q<
a carico dell'assicurato	7EaO
a carico dell'assistito	DCf9
a carico dell'azienda	cB@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	3Dl9
a carico della	X9JO
a cero	8m:2
a charge	?Gi>
a charge of	@HdC
a check for	;Fg;
a cheque	jEC6
a chi	7K]a
a cobrar	:^[4
a complaint	A7aX
a copy of	EGg<
a correct	Hd8C
a courtesy	EdO8
a couvert	d@H8
a couvert la	h@7<
a credit	=Qe<
a credit of	BCg<
a credito	RBi.
a credito non	[S@E
a cubrir	BCf:
a cuenta	66mD
a cuenta #	UDa%
a cuenta :	>;Ma
a cuenta del	;Ht(
a cuenta el	-L[i
a cuenta ya	DLe=
a cuenta ¤	2EYN
a cura	a9FP
a debito	T>^2
a debt	FE;e
a demand	CfJ7
a demand for	DYS<
a devolver	mc+&
a direct	@HbG
a direct debit	@HbG
a due	@Ji<
a due date	CKo0
a duplicate	DBh8
a duplicate of	FEb@
a débito	ZBR<
a débito automático	ZBR<
a déjà	TK=S
a efecto	>l=2
a estg	HJ>b
a estg :	HJ>b
a expiré	@Ll6
a favor	R>c/
a favor aplicado	<Ni7
a favor cubre	cH@C
a favor no	4GkF
a favor quedan	>LdC
a febbraio	ZD=Q
a fine	P:>c
a fine mese	bJB?
a fresh	HaE>
a fresh one	J_F@
a further	XL?V
a garanzia	KFaD
a gennaio	YD>X
a girar	XDQ?
a giugno	E@aF
a goodwill	BZT;
a goodwill gesture	BZT;
a house	HF?c
a ingresar	41]V
a ingresar #	=9VS
a la clínica	dL;D
a la compañía	JKa7
a la cuenta	aI8V
a la dependencia	>HSW
a la entrega	VHP?
a la factura	F:bF
a la n	C@aF
a la suspensión	JHa>
a la tarjeta	fM>?
a las	WA1i
a las #	8J:l
a late	IHBb
a late fee	LI;i
a lei	T9XB
a los	=;>l
a m	AK@g
a mano	;IUW
a marzo	BBaE
a member	<I[V
a miss	MKa@
a mistake	FCd@
a month	aGOC
a month when	FNc>
a más	WF;Q
a más tardar	WF;Q
a new	9k4K
a new one	Cc>H
a noi	>EdH
a nombre	=YQI
a nombre de	@9aP
a nostro	99TU
a nostro favore	<?_I
a nuestro	6@PZ
a nuestro favor	:CWQ
a otro	Ia=K
a pac	i=J0
a pac no	aBT9
a pagamento	.=t5
a pagamento avvenuto	1ElC
a pagamento ricevuto	ABf:
a pagar #	;5[T
a pagar :	Fa8M
a pagar en	6IdG
a pagar por	]GI9
a pagar tras	TGS<
a pagar zero	uE2+
a pagar ¤	b>IB
a pagare	^;DR
a pagare con	INbA
a pagare zero	lH65
a pagarlo	;DdD
a parte	6CeH
a pasar	SC;a
a pasar el	UD=a
a payment plan	LN;f
a payé	eLH>
a penalty	GF>d
a petición	;Gg8
a petición del	<Gg9
a place	DFAa
a posto	]]=6
a posto così	W^A7
a pris	WHa:
a pris en	[NK@
a pris fin	FHc>
a quella	EAi5
a rata :	2OCo
a ravenna	XS@L
a real	M_@D
a real invoice	M_@D
a receipt	_6c.
a receipt and	a=W;
a receipt will	@Kc>
a reclamar	?UX8
a reclamar este	?UX8
a reduc	INEa
a refund	HJm4
a refusé	?HXW
a refusé la	<K^T
a request	fS.=
a request for	fS.=
a review	KI;d
a rischio	>>9h
a réglé	_GX"
a réglé la	aIQ6
a s	GICa
a saldo	i8T/
a saldo della	YDZ4
a saldo zero	n=7;
a saldo ¤	AKj5
a seguito	PEa8
a seguito di	PEa8
a servi	dB=@
a servi à	dB=@
a spese	VEX<
a spese dello	VEX<
a sponsor	IOb>
a stand	@Jc>
a stand order	@Jc>
a statement	F^@W
a storno	Mf6K
a storno totale	NaBL
a su	^NK@
a su aseguradora	bCK5
a su banco	b;U"
a su cargo	-5Tb
a su compañía	:KfF
a su cuenta	^EO4
a su favor	QYH6
a su seguro	?Ff<
a su tarjeta	aa.%
a su vencimiento	iHA3
a suo	F7TT
a suo carico	E:TT
a tarjeta	O3_)
a tarjeta #	fJ<>
a tarjeta :	NDZ:
a tarjeta terminación	E:a6
a tax	CCb<
a tax invoice	DCc3
a te	aJ?P
a tu	_F<L
a tu tarjeta	jK=9
a uso	Hh8B
a usted	6Cs8
a vat	A=f8
a vat invoice	A=f8
a versare	;DOZ
a versare l'intero	=JZM
a viern	IMEa
a viern de	JMFa
a vista	7DZT
a void	CFe>
a void check	GFb@
a vs	Oi26
a warrant	GJBa
a week	YHe2
a zero	0o1:
a ¤	Y;DV
a ¤ #	Y;DV
a été annulée	AcAE
a été débité	dJC@
a été débitée	dJ=E
a été déduit	AHg:
a été payée	O8Z<
a été refusé	<NH_
a été refusée	5DZV
a été rejeté	<HcM
aalst	A?Ae
aan	I8_N
aan :	:B8m
aan _ #	.=bL
aan _ balie	Z<UA
aan _ de	EKaA
aan _ en	@MbE
aan _ het	>EWR
aan _ kantoor	UHW>
aan _ kas	<HIa
aan _ kassa	c@T3
aan _ monteur	AJh6
aan _ over	^M^4
aan _ passen	DKe<
aan _ penningmeester	<Me<
aan _ vergo	__68
aan _ ziekenhui	;Ng:
aan bij	BGaE
aan bij de	EKaA
aan de balie	Z<UA
aan de kas	<HIa
aan de kassa	c@T3
aan de monteur	AJh6
aan de penningmeester	<Me<
aan een	GJ?a
aan hen	I?o3
aan het	5EkE
aan het ziekenhui	;Ng:
aan huis	:34m
aan maak	[IR=
aan ons	U?^6
aan ons en	@MbE
aan ons kantoor	UHW>
aan ons over	_M?G
aan te	DKe<
aan te passen	DKe<
aan u	4^WC
aan uw	=JVS
aanbetal	F"w%
aanbetal :	MAe5
aanbetal : nihil	cE5I
aanbetal : ¤	*Hs5
aanbetal _ het	VHW<
aanbetal _ nihil	cE5I
aanbetal _ zero	I?YD
aanbetal _ ¤	"E}3
aanbetal ontvangen	%GuT
aanbetal ontvangen het	DMb?
aanbetal ontvangen ¤	/Kn=
aanbetal ¤	]:T-
aanbetal ¤ #	fBM.
aanbetal ¤ zero	I?YD
aandeel	8;;k
aangeboden	Ga>?
aangerekende	;AaK
aangetekend	@=Be
aangetekende	EEEa
aangifte	5C9o
aankomst	DD=j
aankomst #	DD=j
aankoop	_Ef.
aankopen	E;?b
aanman	0STO
aanmaningskosten	"YWL
aanmaningskosten _ hoofdsom	GCd9
aanmaningskosten _ we	G<e?
aanmaningskosten geschrapt	HaW9
aanmaningskosten vervallen	FEa>
aanmaningskosten zijn	EaA>
aanslag	2fX@
aanslag :	aFI=
aanslag : ¤	aFI=
aanslag ?	LI?a
aanslag _ #	C3Pa
aanslag _ geheel	i3DJ
aanslag _ heffingen	G?Bb
aanslag _ te	0q4L
aanslag _ volledig	=aBH
aanslag betalen	KFc?
aanslag gemeentelijke	D:?h
aanslag gemeentelijke heffingen	G?Bb
aanslag inkomstenbelast	DBCc
aanslag inkomstenbelast #	DBCc
aanslag is	HaFD
aanslag is geheel	i3DJ
aanslag is volledig	=aBH
aanslag niet	9aU.
aanslag niet te	@f:K
aanslag verminderd	>Ml.
aanslag vernietigd	1r26
aanslagbiljet	)*j;
aanslagbiljet #	=?+t
aanslagbiljet _ belastingen	HB?e
aanslagbiljet gemeentelijke	HB?e
aanslagbiljet gemeentelijke belastingen	HB?e
aanslagjaar	CGHa
aanslagnummer	<@Dn
aanslagnummer #	=DHj
aansluit	9MNa
aantal	<@;g
aantal _ :	>G?j
aanvaard	fG4G
aanvraag	9=aQ
aanvraag _ #	>?]O
aanvrager	j63M
aanvullend	=>P]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IIBb
ab	C<^W
ab #	0>Kj
ab # uhr	DK=c
ab _ #	O@MS
ab _ buchen	DMb6
ab _ nächsten	@Md=
ab _ rechnung	?E[O
ab _ sie	YJ[:
ab _ uhr	DK=c
ab _ zweiten	KL?a
ab bitte	QJh1
ab dem	:FO]
ab die	JFc6
ab diesen	LObA
ab märz	:=Pa
ab märz buchen	EM]@
ab sie	bJAA
abajo	DI=b
abandon	.rF/
abandon _ frai	?k:5
abandon de	3s90
abandon de frai	?k:5
abandonnée	6v8*
abbiamo _ #	T=WI
abbiamo _ il	lH6B
abbiamo _ la	:4kK
abbiamo _ ricevuto	DLaA
abbiamo _ una	JWU=
abbiamo ancora	DLaA
abbiamo ancora ricevuto	DLaA
abbiamo ricevuto	lH6=
abbiamo ricevuto il	lH6=
abbiamo stornato	?7k@
abbiamo stornato la	?7k@
abbonamento regalo	f8N(
abbonato	<^AS
abbuchen	->bU
abbucher	q77,
abbuchung	^6EF
abbuchung #	wA8%
abbuchung :	LJ?W
abbuchung _ #	eA7@
abbuchung _ ihrem	9LTd
abbuchung _ ihrer	PES=
abbuchung _ konto	fJB7
abbuchung _ möglich	HKa@
abbuchung _ nicht	BGm3
abbuchung _ taken	aLD>
abbuchung am	pE7/
abbuchung am #	oF81
abbuchung hat	FKbB
abbuchung hat nicht	FKbB
abbuchung nicht	HKa@
abbuchung nicht möglich	HKa@
abbuchung vom	fJB7
abbuchung vom konto	fJB7
abbuchung von	;AZ_
abbuchung von ihrem	9LTd
abbuchung von ihrer	PES=
abbuchungsauftrag	Y6b"
abbuchungsauftrag _ vor	fH8>
abbuchungsauftrag liegt	bBb%
abbuchungsauftrag liegt vor	fH8>
abbuchungsverfahren	@KdA
abbuonato	6xK'
abbuono	*tO*
abbuono totale	8p1:
abend	A?@e
aber	53Cp
aber auf	J<eA
abfallwirtschaft	?;?h
abgaben	D@i>
abgabenbescheid	BFFc
abgebrochen	-Dt1
abgebucht	~,S"
abgebucht _ #	fC8<
abgebucht am	fC8<
abgebucht am #	fC8<
abgebucht werden	9=l:
abgeholt	7CAl
abgelaufen	,5jG
abgelaufen _ nicht	GJa>
abgelehnt	"+~"
abgelehnt _ #	:Dq3
abgelehnt bitte	=Jn5
abgelehnt der	DHf7
abgelesen	4K=k
abgelesen #	DGIa
abgerechnet	]8BO
abgerufen	a=]6
abgesagt	6Qd<
abgesagte	CAg8
abgesagten	E>h:
abgesagten termin	E>h:
abgesagter	92~#
abgesagter _ ausfallhonorar	J@c=
abgeschlossen	h7R1
abgesetzt	6pO0
abgetreten	>:o/
abgetreten _ befreiender	IIa?
abgetreten mit	IIa?
abgetreten mit befreiender	IIa?
abgewiesen	A;d?
abgezogen	l.I;
abholung	Y4a9
ablage	?e=?
ablage _ nicht	DaCL
ablage bitte	DaCL
ablage bitte nicht	DaCL
ablageexemplar	7p80
ablauf	ABBc
ablauf des	GG:f
able	CEEa
able to	CEEa
ablesung	.<6r
ablesung durch	6?;k
abmahnung	ED?a
abmeldung	D=aI
abmeldung nach	D>cB
abn	>GBj
abn #	>GBj
abn # #	>GBj
abn _ #	>GBj
abo	EY@Z
abo _ sich	NF@X
abogada	?D=f
abogado	A/]Y
abona	z2T"
abona #	;HdC
abona # ¤	;HdC
abona _ en	UCW>
abona _ licencia	WEP>
abona _ paciente	7Eh;
abona _ ¤	;HdC
abona directamente	gG:A
abona el	PB^7
abona el paciente	7Eh;
abona en	<Kf?
abona la	v;B%
abona la licencia	WEP>
abona nada	jF3A
abonada	mY53
abonada _ bizum	gB:@
abonada _ su	Jd96
abonada en	Sc5.
abonada en su	Jd96
abonada por	jD<;
abonado	c82Q
abonado #	7JCj
abonado # #	7JCj
abonado :	5JMf
abonado : #	5JMf
abonado _ #	<CCe
abonado _ parte	5NiJ
abonado el	bIA@
abonado el #	bIA@
abonado en	hLA2
abonan	QCX>
abonar #	6FaF
abonar # ¤	6FaF
abonar :	0JZ[
abonar : #	0JZ[
abonar _ #	.H[a
abonar _ cuota	@DPU
abonar _ factura	>Cf:
abonar _ ventanilla	SFS@
abonar en ventanilla	MHX@
abonar esta	@Ec>
abonar esta factura	@Ec>
abonar la	=DF^
abonar nada	eCA?
abonar por	XHe8
abonar ¤	cF>P
abonarla	+gAa
abonarlo	=Sa?
abonarlo en	DKcB
abonarse	DDh9
abonarse en	DDh9
abonará	0Fr3
abone	0JcJ
abone en	@Ah<
abone por	AGaC
abonen	2Ne?
abonnement	W1NU
abonnement #	>JJc
abonnement :	@M6k
abonnement _ #	PG1e
abonnement _ :	aOa;
abonnement _ door	MFa9
abonnement _ à	BLg=
abonnement du	DM=f
abonnement du #	DM=f
abonnement offert	^>R1
abonnement renouvelé	aN?Q
abonné #	=GHb
abonné # #	=GHb
abono	8pY(
abono #	<67p
abono _ #	*lT%
abono _ de	4]T7
abono _ el	?b<M
abono _ la	BhE1
abono _ ¤	/.r=
abono a	=Eg7
abono a #	=Eg7
abono aplicado	KJe:
abono de	=jJ/
abono de #	DGb?
abono de la	Cl54
abono parcial	E2s*
abono por	4V^C
abono por el	?c=G
abono total	<o.9
abono total de	<o.9
abono zero	V-Z:
abono zero ¤	/.r=
abono íntegro	Fg99
about	:C;q
about _ #	CL>f
about our	LECb
about your	QD=Z
above _ be	_Ja3
above must	<Mc@
above sum	ZGU:
abr	DJ?e
abrechnung _ dem	Y?S7
abrechnung _ die	JEj6
abrechnung _ direkt	HG];
abrechnung _ wir	Eb?B
abrechnung erfolgt	aLAE
abrechnung erfolgt direkt	aLAE
abrechnung mit	d;M-
abrechnung mit dem	Y?S7
abrechnungszeitraum	ILFa
abreise	:@]a
abril	UZT@
abril de	=II_
abril de #	=II_
absage	FCj4
abschaltung	DE6j
abschlag	H??c
abschlag :	LL=a
abschlag : #	LL=a
abschlag _ #	PF8^
abschlagszahlungen	4;y&
abschläge	J2ZQ
abschläge #	8Dk9
abschläge # ¤	AFd>
abschläge :	;DVO
abschläge : #	;DVO
abschläge _ den	TBS=
abschläge _ wir	@Go1
abschläge _ ¤	AFd>
abschläge haben	TBS=
abschläge haben den	TBS=
abschnitt	D?f:
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	=>YW
abteilung	29aT
abteilung turnen	CEDa
abtrennen	C:VP
abtrennen _ aufbewahren	JD_@
abtrennen und	FAe:
abtrennen und aufbewahren	JD_@
abtretungserklärung	FH_>
abuela	OD@[
abuela lupe	AFGa
abui	Ge=A
abui _ u	Hf>>
abwasser	ADGb
abwassergebühr	DDCa
abwassergebühr vorauszahlung	DDCa
abzgl	I9^L
abzgl _ #	YEQ<
abzgl anzahlung	YFO?
abzgl anzahlung #	YFO?
abzgl gutschrift	G?b?
abzug	M=UM
abzug _ guthaben	aIBC
abzug ihre	aIBC
abzug ihre guthaben	aIBC
abzüglich	F8s-
abzüglich _ #	WE[>
abzüglich _ abschläge	>CUQ
abzüglich _ vom	8Cm2
abzüglich anzahlung	2Dh:
abzüglich anzahlung #	8Gb@
abzüglich geleisteter	ADi8
abzüglich geleisteter abschläge	GGe:
abzüglich gutschrift	HGaB
academia	B<@f
academy	@=@e
académico	?GGd
académico #	?GGd
acc	@FHe
acc #	@FHe
acc # #	CJJa
acc _ #	CJJa
accept #	88o3
accept _ #	a:<U
accept _ payment	JBaF
accept _ thank	MLd8
accept _ the	1H_P
accept and	AaV5
accept as	H=XW
accept at	1H_P
accept at the	1H_P
accept our	LRa9
accept our thank	MLd8
accept ¤	AMMa
accept ¤ #	AMMa
acceptgiro	+:x3
acceptgiro niet	DNaF
accepté	g-VA
accepté :	eI2[
accepté : #	nL/D
accepté _ #	z9B*
accepté _ comptoir	9@WU
accepté au	9@WU
accepté au comptoir	9@WU
accepté le	>>bB
accepté le #	>>bB
acceptée	UU[*
acceptée _ #	<7l6
accertamento	;FEa
accettano	K9l5
accettano assegni	KFc8
accettati	;;TX
accettato	=Ya8
accettato _ #	?1l8
accident	RG:]
accidente	ZJQ<
accise	=>Cf
accolta	F>TR
accolto	?u+8
accolto la	Kc;J
accompagné	BGj8
accompagné _ talon	BHh9
accompagné du	BHh9
accompagné du talon	BHh9
acconti	<3]Q
acconti _ versati	7CTU
acconti già	6C[P
acconti già versati	7CTU
acconti versati	6>cC
acconto	8,lE
acconto #	S7WF
acconto # :	ZMP=
acconto _ #	=DYS
acconto _ il	:G8j
acconto _ saldo	eBI-
acconto _ versato	:IaK
acconto _ zero	,Bs:
acconto _ ¤	GHb9
acconto già	:IaK
acconto già versato	:IaK
acconto ricevuto	,HR_
acconto ricevuto #	@MOX
acconto ricevuto ¤	<Kg@
acconto versato	1DdF
acconto versato ¤	YLQ@
acconto ¤	GAe.
acconto ¤ #	aKQ5
acconto ¤ zero	,Bs:
accordé	9Wa?
accordé _ #	>CWW
accordé le	>CWW
accordé le #	>CWW
accordé pour	Gaa9
accordée	7p</
account #	;K9q
account # #	1U@e
account :	X90Y
account ;	7Ik8
account _ #	DFKb
account _ and	IKg8
account _ at	PcI>
account _ be	jD8E
account _ clear	fG?:
account _ full	QW:S
account _ gave	aOEB
account _ in	VQU0
account _ made	FJf:
account _ month	@NaJ
account _ not	0;t*
account _ of	5Kh>
account _ only	<FbJ
account _ the	dGCH
account _ ¤	/I0q
account already	FJf:
account already made	FJf:
account and	JSi2
account are	aK<Y
account as	;EW[
account balance	%O/s
account balance ¤	%O*u
account by #	HMDc
account clos	0ja(
account ending	G?:c
account ending #	G?:c
account for	29Kk
account for #	ANIa
account from	KEb?
account from #	KEb?
account has	DNaC
account holder	?@Fa
account in	PU<U
account in full	QW:S
account is	n4M3
account is clear	fG?:
account is in	QSW2
account is not	1;s,
account is paid	jK97
account is ¤	Z<AT
account j	]?AG
account no	HC=a
account not	fFE8
account number	;VaB
account number and	IKg8
account of #	KYU@
account office	AgB9
account on	kG@<
account on #	cDQ:
account on the	kK@:
account or	@KbD
account stand	YHS8
account stand at	YHS8
account statu	ON^2
account statu :	ON^2
account up	:IUR
account up to	:IUR
account will	kD9?
account will be	kD9?
account with us	[IR=
account you	aOEB
account you gave	aOEB
account ¤	BM@b
account ¤ #	BM@b
accountant	@M=c
accreditato	@Ld:
accrediti	^;G;
accredito	2uL"
accru	KL>a
acct	I=;b
acct #	6><o
acct # #	:FIh
aceite	8@@j
aceptación	AaMC
aceptada	d6R/
aceptado :	j@2V
aceptado : #	j@2V
aceptado _ #	b8-g
aceptado no	@i9;
aceptamo	:GQa
aceptamo efectivo	AK;d
acequia	C>Ac
ach	_Jc3
achat	d91N
achter	D63l
achter de	N?=^
achteraf	/<[S
achteraf betalen	2=QY
achterhaald	@[Y7
achterstand	T.[M
achterstand _ zero	1@p<
achterstand _ ¤	>LeA
achterstand van	;JXO
achterstand van ¤	>LeA
achterstand ¤	1@p<
achterstand ¤ zero	1@p<
acknowledgement	DZ?O
acompt	D3bM
acompt _ :	=Hg;
acompt _ versé	BHg9
acompt déjà	4HWZ
acompt déjà versé	BHg9
acompt réglé	=Hg;
acompt réglé :	=Hg;
acompte	N6QR
acompte # ¤	[Lc%
acompte _ #	:D]P
acompte _ :	0DUY
acompte _ le	8I?i
acompte _ solde	c:B7
acompte _ zero	aFL"
acompte _ ¤	[Lc%
acompte _ à	>KIa
acompte de	8Ej>
acompte de #	<Ek7
acompte du	EJNa
acompte du #	EJNa
acompte payé	AMf:
acompte payé #	FNc<
acompte reçu	8G9m
acompte versé	0=a]
acompte versé #	_M=X
acompte versé :	2Ft3
acorn	@AAd
acqua	:@Bh
acque	ED@b
acque del	ED@b
acquedotto	@BBb
acqui	LK_@
acqui à	LK_@
acquit	c5a*
acquit _ #	gG7<
acquit _ caissier	g@-A
acquit le	Z7d,
acquit le #	gG7<
acquit le caissier	g@-A
acquitte	y53*
acquitter	6@aM
acquitter #	GLd>
acquitter # ¤	GLd>
acquitter _ le	BNc>
acquitter _ montant	?JRY
acquitter _ ¤	GLd>
acquitter avant	BNc>
acquitter avant le	BNc>
acquitté	qX)0
acquitté par	jH8:
acquittée	l(F:
acquittée _ #	j;W&
acquittée _ ce	II^?
acquittée le	j;W&
acquittée le #	j;W&
acquittée par	u<2/
acquittée à	II^?
acquittée à ce	II^?
acreedor	9CdN
act	292v
act #	;@:k
act _ #	@GCb
actief	THU<
actif	9F^U
acting	:_<[
action	hHP3
action _ be	5aV<
action _ follow	>FXW
action _ votre	QMZ@
action de votre	QMZ@
action may	>FXW
action may follow	>FXW
action need	f@9>
action requir	c<AA
action will	5aV<
action will be	5aV<
activado	tC*5
active	l7-M
active :	kF9=
active _ #	VH:R
active _ next	YC>W
activity	CE@f
activo	r?-7
activé	Ad8X
acto	=;Fi
actual	X*LJ
actual :	h:5;
actual _ #	7HW[
actual _ :	?@l5
actual read	>@k6
actual ¤	aLG6
actualización	G=F_
acuda	FBbC
acuda a	FBbC
acudir	<L^V
acuerdo	?a9U
ad	0^]=
ad adempiere	HBEa
ad oggi	FBaB
ad uso	>i7>
add	;BDi
add _ #	GJ;g
add ¤	GJ<f
add ¤ #	GJ<f
addebitare	ADd@
addebitata	u8L"
addebitate	b>[*
addebitati	l@J*
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	m?N(
addebitato _ #	bM>J
addebitato _ carta	lA6E
addebitato _ conto	QAX?
addebitato il	bM>J
addebitato il #	bM>J
addebitato in	aDP:
addebitato in conto	VEU@
addebitato su	mB0H
addebitato su carta	mB0H
addebiteremo	gGO5
addebiteremo il	aL=F
addebiti	I9<^
addebitiamo	fLC7
addebito	iYC,
addebito #	nA?1
addebito # #	aJCD
addebito :	y?4&
addebito : #	dLG<
addebito _ #	p?,>
addebito _ :	RBa.
addebito _ a	AFg1
addebito _ banca	aLAA
addebito _ c	RIV5
addebito _ carta	T=S6
addebito _ conto	W8OJ
addebito _ dalla	;Il8
addebito _ del	PLW@
addebito _ il	QF[@
addebito _ in	gH=8
addebito _ insoluto	8Eh;
addebito _ lsv	VH8W
addebito _ riuscito	<@gC
addebito _ sdd	aLBE
addebito _ sepa	SGZ9
addebito _ su	qI0I
addebito _ sul	jL?;
addebito al	cJ9B
addebito al #	cJ9B
addebito automatico :	EDb/
addebito automatico su	nI3I
addebito diretto	a:?O
addebito diretto lsv	VH8W
addebito diretto non	9IPW
addebito diretto sdd	aLBE
addebito diretto sepa	SGZ9
addebito diretto sul	hM?>
addebito il	aJO7
addebito il #	aJO7
addebito in	[9IK
addebito in banca	aLAA
addebito in c	OIV=
addebito in conto	Z8EP
addebito lsv	aJBE
addebito non	<@gC
addebito non riuscito	<@gC
addebito respinto	>Ai4
addebito respinto dalla	FMe:
addebito sdd	T<OM
addebito sdd del	PLW@
addebito sdd il	^H@E
addebito sdd insoluto	8Eh;
addebito sepa	@I>d
addebito su	L:a1
addebito su carta	S=T7
addebito su conto	HEa=
addebito sul	dEK6
addebito sul conto	WIS>
added	];DN
added _ your	n=E'
added to	m=?4
added to your	n=E'
additional	CI@b
adempiere	HBEa
adeudado	dEIJ
adeudado en	gM@<
adeudará	dK@<
adeudará _ la	_LD@
adeudará en	dK@<
adeudará en la	_LD@
adeudo	oT@0
adeudo _ ref	aKED
adeudo _ sepa	aFM?
adeudo anterior	;@7j
adeudo directo	TEY8
adeudo directo sepa	aFM?
adeudo domiciliado	cM=H
adeudo en	dBL7
adeudo sepa	]Aa2
adeudo sepa ref	aKED
adeyemi	D@Ec
adherido	a?BK
adherido _ débito	cCG;
adherido a	ZBR<
adherido a débito	ZBR<
adherido al	jL6G
adherido al débito	jL6G
adherite	?JcA
adherite _ débito	?JcA
adherite al	?JcA
adherite al débito	?JcA
adhiérase	7IjA
adhiérase _ débito	8IiB
adhiérase al	8IiB
adhiérase al débito	8IiB
adhérent	:?Ta
adhérer	DBb@
adhérer au	DBb@
adhérez	7Ck7
adhérez _ retrait	AHa@
adhérez au	<Gd>
adhérez aux	AHa@
adhérez aux retrait	AHa@
adicional	=?Ic
adjunta	GNdA
adjuntamo	PGa?
adjunto	>7eG
adjustment	%Xj?
adjustment :	Fa@J
adjustment _ zero	84iC
adjustment and	F:q-
adjustment note	FaK=
adjustment ¤	84iC
adjustment ¤ zero	84iC
admin	8<Dj
admin fund	EFEa
administración	P=3f
administración :	?FHd
administración _ finca	@FEb
administrador	?>>e
administratie	.TYL
administratiekosten	78XW
administratiekosten :	EE9g
administratiekosten : ¤	EE9g
administratiekosten _ #	GDAa
administratiekosten ¤	GDAa
administratiekosten ¤ #	GDAa
administration	:SRQ
administration charge	?ZRI
administrative	bCT<
admise	BcS6
admission _ #	aJS:
admission ¤	aJS:
admission ¤ #	aJS:
admite	7AfG
admiten	F9XS
adre	LL4c
adresse	?5T^
adressera	HCaC
adressez	?<SY
adressez vous	?>QZ
adressée	dDG1
adressée au	aAJ9
adressée à	cB=B
adult	>CBd
advance	6GHd
advance _ #	?NJa
adverse	f9F<
advice	=>:g
advocaat	S?CZ
aeroportuali	H>[Q
af	jKQ+
af _ #	dA6B
af _ de	;aKI
af _ rekenen	>E]K
af _ schrijven	MG_6
af _ u	[D]7
af _ uw	lA87
af op #	[G;I
af op de	:GWW
af te	L5k9
af te rekenen	>E]K
af te schrijven	MG_6
af van	Nh1.
af van de	Hd89
afbetal	?H@b
afbetalingsplan	GF=b
afdel	?:Bb
affitto	L:YJ
affitto di	_?M3
afgeboekt	yv""
afgeboekt _ #	s6<.
afgeboekt _ de	cG@A
afgeboekt van	p:45
afgeboekt van de	cG@A
afgebroken	,=jF
afgehaald	aF>K
afgelast	A_K8
afgelopen	+An=
afgerekend	~*:"
afgerekend _ de	hA9:
afgerekend _ uw	fFB8
afgerekend aan	aI>C
afgerekend aan de	aI>C
afgerekend bij	iD;8
afgerekend met	bE9B
afgerekend via	fFB8
afgerekend via uw	fFB8
afgeschreven	pFG,
afgeschreven _ #	cKC?
afgeschreven _ creditcard	aH@D
afgeschreven _ nl	bHF@
afgeschreven _ uw	gC<:
afgeschreven van	v<3,
afgeschreven van creditcard	aH@D
afgeschreven van nl	bHF@
afgeschreven van uw	gC<:
afgesloten	579p
afgesproken	XC?O
afgetrokken	;Gg<
afgevoerd	FEIa
afgewezen	(%x8
afgezegd	9Pp*
afgezegd :	HFi8
afgezegd : ¤	IGh9
afgezegd _ in	@=bB
afgezegd _ ¤	IGh9
afgezegde	D;s*
afgezegde afspraak	FAk1
afhal	7>WO
afhalen	cHJ8
afhoud	b<I;
afhoud _ het	b<I;
afhoud van	b<I;
afhoud van het	b<I;
afiliado	_@K5
aflever	Z?U5
afloss	9A8j
afreken	A=bQ
afrekenen	6?x*
afrekenen bij	>Ah9
afschrijv	~:P"
afschrijv #	jKK3
afschrijv :	aJ@@
afschrijv : #	aJ@@
afschrijv _ #	xB@&
afschrijv _ uw	gK9F
afschrijv in	bLE=
afschrijv op	aI?D
afschrijv op #	aI?D
afschrijv van	Q;RJ
afschrijv van uw	gK9F
afschrijv ¤	gN=;
afschrijv ¤ #	gN=;
afschrijven	9AjM
afschrijven _ het	GNh7
afschrijven is	FLp/
afsluit	>>^H
afspraak	;5t8
after # #	;J4r
after # april	OIa;
after # days	KEc>
after # february	PL9]
after # march	]M=N
after # th	eMM;
after _ #	>BHh
after _ :	<<cM
after _ april	OIa;
after _ complaint	>QZ7
after _ date	GL<h
after _ days	E>aI
after _ february	PL9]
after _ march	]M=N
after _ payment	ZHW+
after _ th	eMM;
after _ the	DIBa
after _ ¤	nH8Q
after credit :	H@a;
after due	FNDa
after due date	FNDa
after each	gJ?8
after it	WL^@
after payment	hN9C
after payment ¤	hN9C
after that	BD-q
after the	>DPa
after this	UD;Y
after week	INb?
after your	JYU3
after your complaint	>QZ7
after your payment	SIT9
aftrek	a>U4
aftrek _ uw	:NcH
aftrek van	8Gj>
aftrek van uw	:NcH
afvalstoffenheff	B5U_
afvalstoffenheff #	?@@i
ag	587q
ag #	FEIa
again	S@@]
again #	@ICb
again _ #	eF7I
again _ the	GFaG
again on	hG7B
again on #	jI8?
against	oa3%
against _ credit	aG@E
against _ invoice	[SC=
against _ on	c?>F
against invoice	Am63
against the	e=F;
against the credit	aG@E
against this	<Z[7
against your	o395
agb	CAb=
agence	<8Eh
agencia	D8Ci
agencia :	UCW>
agencia : el	UCW>
agency	f93W
agent	J=Aa
agente	HJAa
agenzia	M=.h
agevolata	A<5j
aggiornamento	JG<f
aggiungono	IHa@
aggiuntivo	EFCb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	<JEg
agm _ #	?KJd
agosto	a^=>
agotado	2=p/
agre	C83k
agre _ pay	aL;R
agre to	bK9O
agre to pay	aL;R
agreement	C==i
agreement _ #	@ECc
agréé	>HMY
agua	26Tl
agua de	BCCa
ah	>CGg
ahead	<aEK
ahead so	FcC9
ahora	8;^X
ahorre	@B^N
ahorre _ #	IHa>
ahorre un	IHa>
ahorre un #	IHa>
ai	=RQV
ai _ del	Jh6N
ai _ di	DE=c
ai _ fiscali	J1lC
ai fini del	Lh6H
ai fini fiscali	J1lC
ai genitori	a@@T
aid	M]-R
aid _ :	2e1O
aide	[QQ;
aide _ partielle	AHf;
aide _ totale	b@<C
aide juridictionnelle	_>a5
aide juridictionnelle partielle	AHf;
aide juridictionnelle totale	b@<C
aide sociale	aDL;
akela	A>>g
akkoord	i%O<
aktenzeichen	>CDg
aktiv	p672
al # #	?<eG
al # %	IiB9
al # aprile	BI@b
al # de	.C<u
al # gennaio	GK@_
al _ #	8<bP
al _ %	IiB9
al _ :	<dV5
al _ ?	HGp2
al _ a	U?[B
al _ aprile	BI@b
al _ automático	KHe4
al _ con	;Lg;
al _ crediti	CBb=
al _ credito	@b?D
al _ dan	EHbA
al _ de	MFDb
al _ del	4?Qa
al _ della	N9OT
al _ delle	ILd;
al _ di	<cR3
al _ e	I>]J
al _ el	P>a@
al _ gennaio	GK@_
al _ in	=D=e
al _ la	Q9UM
al _ legale	JJ=_
al _ no	-_JT
al _ o	=KTV
al _ per	XYO2
al _ por	ZKQ?
al _ sin	c@<J
al _ u	]?KA
al aan	SMW>
al banco el	VG?R
al betaald	a>EM
al betaald :	ZFO2
al betaald ?	KHbE
al betaald dan	EHbA
al cliente	@f7E
al cobro	dT6L
al cobro en	dNG<
al contado	gBO/
al corriente	_5MB
al credito	FaAI
al dar	>Ff?
al dar de	>Ff?
al de	@DLa
al destinatario	gK?5
al débito	LHa<
al débito automático	LHa<
al día en	ME[7
al final	>f@=
al final no	>fA:
al fondo	CLaA
al hospital	lL86
al ingreso	?LRT
al massimo	@K>d
al mes	OKa9
al mese	JIc:
al momento	aVE2
al momento della	XFW9
al museo	=ETW
al netto	kC<6
al paciente	>DVX
al pagamento	hBL&
al pagamento la	DEd?
al pago	h6CJ
al pago de	SLY@
al patrocinio a	VEX<
al prefetto	I?XN
al recoger	CEf9
al recoger el	HE_;
al recupero	@X[7
al recupero crediti	CBb=
al reservar	VER:
al ricevimento	;Eh<
al ricevimento del	;Eh<
al ritiro	TJV=
al sistema	?@WW
al solito	aHBA
al taller	aHD?
al tasso	FE9d
al tesoriere	3En9
al van	J?a6
al vencimiento	kG68
al verrekend	.Cs7
al versamento	:JjA
al voldaan	dD=H
alarm	AE@d
albergo	i:4N
albert	CABc
alcantarillado	<CAd
alcanza	0;s3
alcanzó	7Jj@
alcun	nQ4%
alcun pagamento	QWM8
alcun versamento	qC..
alcuna	KKe;
alegacion	=YFT
algemene	C;Bd
algemene voorwaarden	F?C_
alguna	a^:H
alicante	DILa
aliquota	:CeA
all	hM"a
all _ are	aa7=
all _ for	TMZ@
all _ it	ELCa
all _ kindly	JMaA
all _ this	dK@A
all _ to	iN4A
all _ up	cLI8
all fees	TNZ@
all fees for	TNZ@
all of it	ELCa
all of this	dK@A
all paid	cLI8
all paid up	cLI8
all right	aMK=
all the	@II_
all'affitto	kC7:
all'agenzia	d9E*
all'incasso	Y^>8
all'incasso _ la	cM?B
all'incasso di	@_H=
all'incasso presso	cM?B
all'incasso presso la	cM?B
all'inquilino	dBH5
all'isee	>e8=
all'ufficio tributi	FIa>
alla	c7W:
alla _ automatica	WL]6
alla _ banca	aLD=
alla _ del	?DdG
alla _ della	<YX?
alla _ il	FId=
alla _ rata	<L[N
alla _ sociale	XHS=
alla _ ¤	bLI9
alla banca	@Fi9
alla banca il	FId=
alla cassa	]GP8
alla cassa automatica	WL]6
alla cena	XHS=
alla cena sociale	XHS=
alla compagnia	aLW<
alla consegna	Z@]%
alla data	9IGa
alla famiglia	PGa:
alla fonte	NLZ>
alla porta	19XV
alla prenotazione	OEY?
alla riscossione della	HZK=
alla scadenza	lEC)
alla società	dH:=
alla sua banca	aLD=
allacciamento	?YPG
alle	a-IO
alle #	<HBh
alle _ betaald	CLg9
alle _ in	>EV^
alle _ is	EJ>_
alle _ sind	i?@;
alle _ zahlen	CJd=
alle _ zijn	cFG:
alle _ überweisen	:MeF
alle anderen	7KjB
alle anderen überweisen	:MeF
alle beiträge	aCa0
alle beiträge sind	aCa0
alle betaald	?GaF
alle ineen	:F_E
alle poste	@MPX
alle scadenze	KIa>
alle übrigen	CJd=
alle übrigen zahlen	CJd=
alleen	A=eJ
alleen _ automatische	?NNV
alleen _ de	G@ZO
alleen _ informatie	Lh::
alleen als	>.]a
alleen de	;?cL
alleen ter	Ud9:
alleen ter informatie	Lh::
allegata	3:9p
allegati	O?3g
allegato	Q<6l
allen	DA3h
allgemeine	5:aP
allgemeine haftpflichtversicherung	EEBa
allo	a%WB
allo _ :	fJ<;
allo _ del	?9ZR
allo sportello	]>^&
allo sportello :	fJ<;
allo studio	V26a
allotment	?<<l
allow	4_FU
allow #	GL?a
allow three	KMa>
allowance	7K=e
almansa	<AEe
almendro	EEDc
almeno	A?VN
almeno #	JG@b
almería	DEAd
aloi	9<Al
alor	4_QM
alquiler	M:TR
alquiler _ abril	5Hj<
alquiler _ contador	AG;g
alquiler _ mayo	gG8<
alquiler de	]CS2
alquiler de abril	5Hj<
alquiler de mayo	gG8<
alquiler del	?H;h
alquiler del contador	AG;g
already _ :	@J_G
already _ balance	C@_L
already _ by	>MeE
already _ for	dLD5
already _ in	bK<W
already _ please	FJo/
already _ thank	;OE_
already _ your	LNg8
already been	b?N7
already made	EDi8
already made :	FJf:
already paid for	dLD5
already paid please	FJo/
already paid thank	;OE_
already pay	>MeE
already pay by	>MeE
als	;^VD
als #	A>M[
als # stunden	IEa?
als _ in	GFh5
als _ stunden	IEa?
als _ verzonden	CeAD
als de	?1k?
als gegenstandslo	?WIU
als het	6>XZ
als hinfällig	G[Q=
als niet	Bd=M
als niet verzonden	CeAD
als privatperson	HFb@
als u	::ZR
als uw	7AeV
alsnog	AFaE
also	O:+m
alt	BEDb
alt #	DFHa
alta	07aT
altdorf	DEHa
alte	5;Z[
alte rechnung	BJaE
alter	8AaS
alter _ zero	:BhA
alter saldo	:BhA
alter saldo zero	:BhA
altijd	^<AU
alto	CB<e
altre	>DaS
altri	Q8QT
altri _ entro	?JZQ
altri canali	<CaG
altri eredi	ZCS:
altrimenti	FI=e
alumna	=BAf
alumna :	CIFb
alumno	U;8i
alumno :	?GWZ
alunna	BGCb
alvast	:D_K
alway	O>f7
am #	aTK<
am # #	KF7]
am # :	YI@N
am # ab	ZIW@
am # bezahlt	:IAg
am # bitte	FDaE
am # des	aD>C
am # ein	VG;T
am # eingegangen	aEDC
am # eingezogen	bHG@
am # februar	dFA?
am # mai	cDG:
am # nicht	?Di;
am # september	kFB5
am # und	7L=k
am # vielen	XNd2
am # von	_I7L
am # zahlung	ZJT>
am :	9BhB
am : #	bE8D
am _ #	X>'f
am _ ab	ZIW@
am _ bar	_K=G
am _ beglichen	fJ4P
am _ bezahlt	:IAg
am _ bitte	FDaE
am _ des	aD>C
am _ ein	UE;U
am _ eingegangen	aEDC
am _ eingezogen	bHG@
am _ februar	dFA?
am _ für	fGB9
am _ in	aOFA
am _ mai	cDG:
am _ mit	PMb:
am _ nicht	>Dk:
am _ september	kFB5
am _ tag	KEc5
am _ teil	]?T/
am _ und	7L=k
am _ vielen	XNd2
am _ von	dH7F
am _ zahlung	ZJT>
am abbuchungsverfahren	@KdA
am besten	EFDa
am empfang	?Kb=
am fälligkeitstag	pD82
am lastschriftverfahren	N?]@
am lastschriftverfahren teil	^@Q0
am monatsersten	eNJ9
am none	<F=n
am none #	=G=m
am pay	8G:n
am pay #	8G:n
am schalter	YDf4
am taken	tA:,
am taken #	tA:,
amalgamat	EGFb
ambulatorio	?>Hb
ambulatorio veterinario	EDBa
amend	:hI6
amende	?:dA
amende _ :	EH>d
amende forfaitaire	@@9m
amende forfaitaire :	FH@b
amende majorée	EE>d
amende minorée	DB1n
amis	P;TK
amis _ le	UFX4
amis randonneur	UFX4
amis randonneur le	UFX4
amm	EAFa
amount #	1;?u
amount # #	BKKb
amount :	<B7k
amount : ¤	?D9h
amount _ #	1=<v
amount _ :	GbDT
amount _ after	]@L6
amount _ be	pG:7
amount _ by	UF?X
amount _ due	@:Df
amount _ in	EY?Q
amount _ must	;Mc@
amount _ or	?NaG
amount _ owe	;IaH
amount _ owed	XH;W
amount _ pay	=J5i
amount _ refund	e==H
amount _ to	cIT"
amount _ was	aIN>
amount _ your	aEQ9
amount _ ¤	M9KZ
amount and	DaN8
amount below	?Bf<
amount credit	=p1/
amount due	N+TM
amount due #	;NEh
amount due :	0?J^
amount due after	^?K:
amount has	X>UC
amount leav	^LJ?
amount leav your	^LJ?
amount now	@F4k
amount of	;e7@
amount on	>NaK
amount on or	?NaG
amount overdue	:@,p
amount owing	X3JP
amount owing :	Q<WB
amount owing ¤	lC84
amount paid	5:Wa
amount paid ¤	8:VY
amount payable	[;._
amount shown	a@QA
amount still	n>O"
amount still to	cIT"
amount to	eB6N
amount to be	pJ?2
amount to pay	>J:f
amount to your	cD@F
amount to ¤	@L_F
amount was	e==H
amount was refund	e==H
amount will	ZG>T
amount will be	YG>U
amount you owe	;IaH
amount you owed	XH;W
amount ¤	DCAb
amount ¤ #	DCAb
ampa	^4TD
amrani	A@?c
amt	Q7>[
amtsgericht	>=;k
an _ abgetreten	G?d>
an _ bitte	Ka?C
an _ kasse	a;a/
an _ kassenwart	9Ji7
an _ of	5PaF
an _ praxi	QG^:
an _ rezeption	iLB5
an alle	@K<d
an das	aB@V
an den	T6PM
an den kassenwart	9Ji7
an der	e1>M
an der kasse	a;J;
an der rezeption	iLB5
an die	K3aN
an einem	IE<c
an estimate	HbT3
an ihre	SBb8
an invoice	?s45
an patient	3Fi=
an sie	3Wj2
an sie bitte	Ka?C
an unsere praxi	QG^:
anbei	;=Af
anche	'3Za
anche se	E=aG
ancien	3;hP
ancien _ zero	4=m=
ancien solde	4=m=
ancien solde zero	4=m=
ancora	O%cJ
ancora _ #	=FaS
ancora _ il	<Hm/
ancora _ pagare	9?l8
ancora da	^>K7
ancora da pagare	9?l8
ancora dovuto	]1a,
ancora ricevuto	DLaA
ancora ricevuto il	DLaA
and	HLGa
and #	?A=q
and # #	BMIb
and # april	@GEc
and # december	MDMa
and _ :	44XS
and _ a	[H:W
and _ any	LFc?
and _ april	@GEc
and _ are	6@aO
and _ be	M[Y6
and _ been	G^J?
and _ bill	NVV?
and _ by	>RBW
and _ case	j=I4
and _ charge	O?_>
and _ deposit	DKFa
and _ fee	fX<6
and _ fees	I>Na
and _ first	bNM>
and _ for	Pa7E
and _ fresh	J^F?
and _ full	H^N<
and _ have	Ya9:
and _ is	>LJd
and _ it	aHf4
and _ letter	M^@G
and _ may	HD=d
and _ miss	>@PX
and _ month	WO>V
and _ never	JKf8
and _ not	?J_K
and _ on	P@BY
and _ owe	RMZ:
and _ pay	aM@T
and _ payable	FIe>
and _ refund	CEl5
and _ run	aLCA
and _ supplement	gA?9
and _ this	K<h=
and _ to	bJ7H
and _ us	=^V?
and _ was	?Fj5
and _ with	EH;h
and _ write	JHf:
and _ yet	KJc:
and _ your	GZa=
and _ ¤	6EWa
and a	AX>a
and a fresh	J^F?
and allow	JKa@
and are	EZa:
and bank	@I=d
and can't	BHa?
and can't be	BHb=
and claim	CIf:
and claim the	IMa?
and cover	aKH?
and credit	@7ZQ
and credit :	F;SQ
and do	CMc<
and has	@]HL
and has been	G^J?
and have	Ae??
and includ	CN@d
and includ #	CN@d
and interest	HL<f
and is	P9Cd
and it	;?i@
and it was	@Fj4
and keep	JKd>
and mail	IK8f
and never	>@WQ
and never miss	>@PX
and no	>^IK
and not	aG0Z
and not a	cM69
and owe	DaD?
and pack	4:XS
and paid	^K>W
and pay	U>MS
and pay this	F=VR
and payment	ILe;
and pays	ZM<X
and remov	GAFb
and return	@DRU
and return it	FKg:
and return this	EGaB
and return with	HJ8g
and save	@Lk7
and save ¤	FNc?
and send	QDl2
and should	Ia?E
and should be	Ia?E
and the account	YHS8
and the case	j=I4
and the first	bNM>
and the full	H^N<
and the penalty	GWZ9
and then	XF?Q
and this	>e:I
and was	@LVX
and we	S]>J
and we'll	LB9c
and we've had	_NJ?
and will	iOQ4
and will be	XJ_<
and win	DHEa
and win a	DHEa
and you	FaX=
and you are	=Hi7
and you have	[^<:
and you owe	RMZ:
and you'll	KKd;
and your supplement	gA?9
and ¤	ZH[>
and ¤ #	ZH[>
ander	J9Bb
ander _ de	@J?c
ander _ u	FNbB
ander _ we	XF^?
ander _ wij	FKAa
andere	=@aI
anderen	L?e>
anderen _ bitte	9LhF
anderen überweisen	:MeF
anderen überweisen bitte	;MeG
anderkonto	[9TC
andernfall	CB7i
androhung	D@I^
androhung der	F@RV
andré	AC@c
anfahrt	9a9W
anfahrt _ #	F?Bc
anfahrt und	F@Hd
anfrage	F>=d
angabe	GF>e
angabe der	II:g
angaben	DC=d
angeben	=6N_
angekommen	A>K_
angelastet	YI?Y
angenommen	5,o6
angeordnet	LK@_
angeordnet werden	LK@_
angerechnet	;>n0
anhang	EH7f
anil	BBEc
animal	?=?i
anke	<GFf
ankündigung	JKAa
anlage	:>:j
anmeldung	EA<f
anmietung vorgelegten	aF@H
annahmestelle	B?Ea
anne	DCCa
anneli	G;=d
annexe	A?Bd
anni	13R[
annick	CADa
annika	9?@j
anno	88_S
anno #	2DaO
anno _ #	IKAb
anno _ :	EEg8
anno a	XJ<X
annual	AA?m
annual _ :	DJ<g
annual _ instruction	[MY:
annual _ is	GIaB
annual assessment	GL@f
annual debit	[MY:
annual debit instruction	[MY:
annual fee	FH@a
annuale	MG<a
annuelle	J5H^
annuelle _ :	OH:Z
annuelle _ apparaître	[ER9
annuelle est	8KaN
annuelle fait	[ER9
annuelle fait apparaître	[ER9
annulation	C=h8
annule	=XT?
annule _ remplace	F2v:
annule et	F2v:
annule et remplace	F2v:
annuler	G8^S
annuler _ niet	J;fI
annuler wegen	J;fI
annuler wegen niet	J;fI
annuleren	H<aF
annuleren _ tot	MJe:
annuleren kan tot	MJe:
annuleringskosten	4-lJ
annuleringskosten #	?2jB
annuleringskosten # %	A3w"
annuleringskosten _ #	H?f;
annuleringskosten _ %	A3w"
annuleringskosten ¤	H?f;
annuleringskosten ¤ #	H?f;
annulla	DGb4
annulla _ sostituisce	EI^:
annulla e	EI^:
annulla e sostituisce	EI^:
annullamento	</|(
annullamento _ #	JGaF
annullamento _ autotutela	NGaB
annullamento _ morosità	DDa>
annullamento della	IDaA
annullamento in	NGaB
annullamento in autotutela	NGaB
annullamento per	DDa>
annullamento per morosità	DDa>
annullata	"_V8
annullata _ effettuare	=dAM
annullata non	;h<L
annullata non effettuare	=dAM
annullati	LEe9
annullato	3|7/
annullato _ autotutela	Ei@:
annullato dal	Gb>E
annullato e	DaCF
annullato in	Ei@:
annullato in autotutela	Ei@:
annulliert	8v2(
annulliert #	>h?1
annulé	=aO9
annulé _ de	H9gC
annulé _ frai	=aT:
annulé _ mandat	HaEB
annulé _ non	CRY4
annulé et	Ji8>
annulé la	NAaD
annulé le	W;n(
annulé par	C]P;
annulé par mandat	HaEB
annulée	4pE@
annulée _ ne	Cf?B
annulée _ pas	@fCN
annulée avant	Hb@?
annulée et	GW;a
annulée le	J<g<
annulée ne	@fCN
annulée ne pas	@fCN
année	YY#]
another	BFdG
another #	aKFH
another _ month	aOMA
another method	EOc>
another way	@Il8
anpassen	?Hj5
anrufen	CC;f
ans	ZT4R
anschlus	CK?e
anschluss	D<[J
anschluss _ #	D<aI
ansonsten _ sie	MPe;
ansonsten überweisen	MPe;
ansonsten überweisen sie	MPe;
ansprechpartnerin	CBCa
answer	E?L]
ante	%FcW
ante _ #	*:Ya
ante _ día	CIf=
ante _ envío	Ki9@
ante _ vencimiento	NMa?
ante de	.:aP
ante del	,E[Y
ante del #	*:W_
ante del día	CIf=
ante del envío	Ki9@
ante del vencimiento	NMa?
ante la	<L[T
anteil	D6SY
anteil :	?ELY
anteil : #	?ELY
anteil _ #	?ELY
anteil _ den	=EaJ
anteil an	=EaJ
anteil an den	=EaJ
anteilig	77j:
anteilig _ #	77i;
antelación	DCaF
anterior	""ra
anterior #	?K=e
anterior :	0?n8
anterior _ anulada	HAaF
anterior _ zero	4EgG
anterior _ ¤	4?aR
anterior gracia	4IkA
anterior queda	HAaF
anterior queda anulada	HAaF
anterior zero	09u0
anterior zero ¤	7?n5
anterior ¤	4EgG
anterior ¤ zero	4EgG
anticipada	H@g<
anticipada :	JBc?
anticipato	a:OD
anticipo	X+^=
anticipo _ #	fE=A
anticipo _ ¤	H6]F
anticipo cubrió	_:U4
anticipo recibido	6CJ_
anticipo zero	K8^/
anticipo zero ¤	K8^/
anticipé	??J]
anticipée	JHm5
antigua	;NfE
antiguo	;CfC
antiguo _ zero	;CfC
antiguo saldo	;CfC
antiguo saldo zero	;CfC
antrag	<6gB
antrag _ der	D@i6
antrag auf	H?[J
antragstellung	eD;>
antwoord	:@@f
antérieur	%,iO
antérieur :	*:|,
antérieur : zero	9>fG
antérieur _ zero	9>fG
anual	F=>f
anual de	[F?R
anula	G:l=
anula _ anterior	IBe9
anula _ sustituye	E<hA
anula el	WGT?
anula la	A=aQ
anula la anterior	IBe9
anula y	E<hA
anula y sustituye	E<hA
anulación	AN_.
anulación de	B>l-
anulada	CxA'
anulada _ #	JDk9
anulada _ aviso	A@K[
anulada _ duplicidad	IaAJ
anulada _ la	KR^;
anulada _ meno	FGb@
anulada _ oficio	Ee@F
anulada con	EFf=
anulada con meno	FGb@
anulada de	Ee@F
anulada de oficio	Ee@F
anulada el	HDk7
anulada la	La@E
anulada no	aP7@
anulada por	Hl6A
anulada por duplicidad	IaAJ
anulada sin	?9XV
anulada sin aviso	A@K[
anulada y	MUa=
anulado	9WY'
anulado por	>cE>
any	4>Y[
any _ by	KNCa
any _ or	JM>a
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ to	IMaB
any _ with	>M=i
any branch	?L=g
any paypoint or	JN@^
any time	?B;h
anyth	i@=A
anzahlung	E"l?
anzahlung #	B*g@
anzahlung _ #	(=fT
anzahlung _ erhalten	7Jm3
anzahlung _ wir	?Bc?
anzahlung _ ¤	E;_J
anzahlung dankend	5Im2
anzahlung dankend erhalten	7Jm3
anzahlung erhalten	1E4p
anzahlung erhalten #	8H6j
anzahlung eur	WBU9
anzahlung haben	?Bc?
anzahlung haben wir	?Bc?
anzahlung ist	bEJ;
anzahlung vom	TG[:
anzahlung vom #	TG[:
anzahlung zero	+8t0
anzahlung zero ¤	2>o5
aoife	CAEb
aov	aHR9
août	T>ZB
août #	-F?s
aparecerán	GNf9
aparecerán _ el	GNf9
aparecerán en	GNf9
aparecerán en el	GNf9
apart	13j@
apartment	@ACe
aperta	=?6k
apertura	D@Fa
apl	OG]:
apl est	PH[=
aplazada	BH1p
aplicada	9&~&
aplicada :	<Bm3
aplicada : #	?Ge=
aplicada _ #	?Ge=
aplicada _ a	K9i@
aplicada _ ¤	HAj9
aplicado	D?RX
aplicado : #	GLd=
aplicado _ pagar	]IK;
aplicado a	<F]I
aplicado por	aH2g
aplicará	EJFb
aplicará _ recargo	MK<b
aplicará un	MK<b
aplicará un recargo	MK<b
aportación	ML_@
apotheek	B?Bd
apoyo	?Dd>
app	]8KP
app #	CFFa
app _ online	BKg;
app or	AKf;
app scannen	DH7g
apparaître	[ER9
apparaître _ solde	[ER9
apparaître un	[ER9
apparaître un solde	[ER9
apparecchio	^Y>@
appartement	@>;m
appartement #	BDFg
appartient de	KIe;
appeal	3gR7
appeal _ been	IZU7
appeal _ the	KDd@
appeal has	HZU8
appeal has been	IZU7
appeal was	GWZ9
appear	>IUV
appel	+6cQ
appel #	8HEk
appel _ #	<;cE
appel _ cotisation	=N^@
appel _ fond	?E^F
appel _ surtaxé	KB>a
appel de	7Ic?
appel de cotisation	=N^@
appel de fond	?E^F
appel du	D>d?
appel non	KB>a
appel non surtaxé	KB>a
appelé	A>Bd
apple	x3K%
apple pay	g>O5
appli	>]SF
appli :	EEbE
appli : ¤	EEbE
appli _ #	=BFc
appli _ your	?IcC
appli _ ¤	ECg?
appli after	JN>c
appli to	<GfC
appli to your	?IcC
applicano	ML@^
applicata	;Dk8
applicati	LL?^
application	-@aP
application for	:NI]
applicato	X>a5
appliquée	NM?a
apply	J<5k
apply _ you	=HaI
apply for	HG<d
apply to you	=HaI
appointment	68kF
appointment #	IMe;
appointment _ #	CLl4
appointment _ charg	<>e@
appointment are	<>e@
appointment are charg	<>e@
approv	oV46
approv #	iJ;7
approv # :	iJ;7
approv :	dB;R
approv : ¤	gJ>,
approv _ #	CZ>J
approv _ :	iJ;7
approv _ ¤	gJ>,
approv and	@a@T
approv at	E[>J
approv at #	E[>J
approval	ec64
approvare	;dP8
approvare in	G]O=
approvata	p:,3
approvata _ #	p:,3
approvato	79VZ
appuntamento	A?aG
appuntamento _ in	HAb=
appuntamento disdetto	HAb=
appuntamento disdetto in	HAb=
apr	UJ&a
apr #	TQ9O
apr # #	<H@j
apr :	eK4J
apr : #	AMNa
apr _ #	7F@o
apr jun	4@Gg
apremio	?=UT
april #	P=NT
april # #	8@6q
april # :	0MDq
april # erhalten	7Jf>
april # to	ANGd
april # ¤	5MGm
april _ #	,=Ya
april _ :	0MDq
april _ erhalten	7Jf>
april _ to	<_>S
april _ ¤	DL?i
april's	KPe<
aprile	^DR?
aprile #	6CY]
aprile _ #	0>9o
aprobada	q<#>
aprobada en	?HHb
aprobado	_GG@
aprobar	6ab4
aprè	J;^J
aprè _ #	=B]Q
aprè _ :	c;O,
aprè _ date	=IaN
aprè _ de	*EiF
aprè _ du	=De>
aprè _ paiement	hJ9H
aprè _ payant	>Md=
aprè ce	cH>K
aprè déduction	>Me>
aprè déduction de	>Me>
aprè encaissement	5An9
aprè le	6=eJ
aprè le #	=FdA
aprè mutuelle	2Kk<
aprè mutuelle :	2Kk<
aprè paiement	ZA[)
aprè paiement :	jF1C
aprè paiement de	4Jo3
aprè règlement	W>NF
aprè règlement :	XAR3
aprè réception	>D^H
aprè réception du	@Dh4
aprè tier	>Md=
aprè tier payant	>Md=
arbeid	C@Ad
arbeid #	HBHa
arbeid # uur	HBHa
arbeid _ uur	HBHa
arbeidsloon	I@>f
arbeidsloon #	KFBa
arbeidsloon # uur	KFBa
arbeidsloon _ uur	KFBa
arbeidsongeval	V?_5
arbeit	=@Bd
arbeitgeber	v9F"
arbeitgeber _ den	YIY5
arbeitgeber _ die	PDa6
arbeitszeit	>S:Z
arbeitszeit #	C6@k
arbeitszeit # std	E:Fg
arbeitszeit _ std	E:Fg
arbitrio	CBFd
arch	BCDa
archiv	>n68
archiv ne	Ea@F
archiva	EcA>
archiva _ expediente	EcA>
archiva el	EcA>
archiva el expediente	EcA>
archivado	<i?8
archiviato	7|1%
archiviato nessuna	@fA6
archivio	@o?7
archivio non	Gh8C
archivo	=w36
archivo no	He;B
are	@9Ng
are _ #	?Z=Z
are _ a	<^Y;
are _ at	JMAa
are _ be	@LaL
are _ due	B:i:
are _ enroll	>G^G
are _ for	YM:[
are _ from	;=l6
are _ in	]:UD
are _ liable	@FbC
are _ on	CHAb
are _ up	?aT=
are accept	CNc<
are charg	4<eQ
are charg in	:>k7
are enroll	gI9<
are enroll in	gI9<
are exempt	??c@
are in	CJCb
are includ	@LaE
are made	E[T:
are not	U9OQ
are not enroll	>G^G
are now	4DcE
are on	FJ@a
are payable	?IYN
are payable by	GMe;
are payable in	GKAb
are paying	^GL;
are paying the	^GL;
are requir	AOJa
are requir to	AOJa
are shown	YRR9
are shown for	aV?@
are still	B7]O
are still due	K<cA
are to	@LaL
are to be	@LaL
are up	_FP:
are up to	_IQ8
are ¤	@HCe
are ¤ #	@HCe
area	BEIa
aren't	?ANa
around	UF=[
arrangement	aI:V
arrear	%9Qb
arrear ¤	HIc=
arrear ¤ #	HIc=
arreglo	:BAg
arreglo de	CGHa
arrendador	bE5L
arretrati	'8w=
arretrati _ zero	0=r8
arretrati ¤	9BiB
arretrati ¤ zero	9BiB
arrh	5D[^
arrh versé	5D[^
arriba	R@LU
arriba _ j	VBV?
arriba indicada j	VBV?
arriendo	>;YY
arriv	9=Pb
arriv _ #	BNKa
arriva	eC8K
arriva solo	cJ?B
arrivata	=[8_
arrive	8V,_
arrivo	5bBH
art	>8?o
art #	4<:s
art # :	=I<i
art _ :	=I<i
articl	MM=c
article	<V6]
article #	=V7[
article # #	KBNa
article _ #	KBLa
artikel	=TXG
arts	XER:
as _ :	?CBe
as _ as	D@VU
as _ by	JKg8
as _ courtesy	EdO8
as _ from	@NZP
as _ goodwill	BZT;
as _ is	dK>B
as _ payment	DFe8
as a	5fQ;
as a courtesy	EdO8
as a goodwill	BZT;
as alway	[E?K
as bill	I<j5
as it	cKA@
as it is	eLB9
as of	6IXZ
as of #	@JHc
as payment	CBeE
as soon	:C]P
as soon as	:C]P
as the	9bGL
as usual	_G:J
as you	SN9a
as your	BEbA
as your payment	DFe8
asbl	B@Ba
ascenseur	>DCc
ascensor	I5?f
ascensor #	;K>f
ascensor no	BBbO
asegurado	4:p6
asegurado :	7FaQ
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lg9
aseguradora	W5KP
aseguradora :	.GNf
aseguradora _ abonado	]EH@
aseguradora _ otro	KFa=
aseguradora del	TFX8
aseguradora del otro	KFa=
aseguradora el	hIF9
aseguradora ha	]EH@
aseguradora ha abonado	]EH@
aseguradora no	@DcA
ash	BDEa
asiento	2_?O
asilo	V<<Q
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<L;l
ask _ bank	^LJ>
ask _ for	HhB>
ask _ to	DG9i
ask for	?:Fe
ask us	IBAb
ask you	Ag;L
ask you for	IiE2
ask you to	CG=e
ask your bank	^LJ>
asked	P<9a
asked _ to	?MDc
asked for	WD:R
asked us to	?MDc
asociación	:h;B
asociación de	@=?d
assegni	KFc8
assegno	E7~"
assegno _ ¤	QCa4
assegno di	QCa4
assegno di ¤	QCa4
assegno tornato	BEb?
assemblea	=V:b
assemblée générale	CECa
assenza	FCe?
assenza _ riscontro	JLb@
assenza di	FCe?
assenza di riscontro	JLb@
assess	W.<_
assess value	96Dn
assessment	;BQX
assessment #	=<=p
assessment # #	GFKa
assessment _ #	CBGf
assessment _ your	QGT@
assessment from	QGT<
assessment from your	QGT<
assessment is	AbBH
assessment statement	GEEa
assicurata	@BEc
assicurazione	^:T@
assicurazione _ #	DHe;
assicurazione _ pagato	dL<=
assicurazione ha	dL<=
assicurazione ha pagato	dL<=
assicurazione ¤	DHe;
assicurazione ¤ #	DHe;
assicurazioni	<=Af
assistance	JbED
association	97Bj
associativa	aIBC
associazione	?B@e
assolta	@EUS
assunta	FBDb
assuranc	??>c
assurance	77Pg
assurance _ :	@KaC
assurance nous	RKZ=
assurantiebelast	CDBe
assurantiebelast #	EEDb
assurantiebelast # %	EEDb
assurantiebelast _ %	EEDb
assureur _ juridique	]JJ?
assureur protection	]JJ?
assureur protection juridique	]JJ?
assuré	a^'N
asume	^9LF
asume _ coste	bC?@
asume el	bC?@
asume el coste	bC?@
asume la	]?U5
asunto	7>4m
asunto :	;?5j
así _ la	EFb?
así que	>]VA
así que la	EFb?
at #	BL3l
at # #	EKAd
at # :	>NFf
at _ #	>@Na
at _ %	?T@Z
at _ :	>NFf
at _ bank	IO;f
at _ branch	GM>c
at _ by	aH?A
at _ counter	_DX5
at _ desk	T>TG
at _ end	aMAE
at _ gate	HK=a
at _ in	QFc9
at _ moment	CNd>
at _ of	eAE:
at _ on	@IGb
at _ post	DGo4
at _ request	CQ]<
at _ the	<aa7
at _ three	IMc>
at _ time	?JXO
at a	BI7h
at and	CDd<
at any	?HQX
at any branch	GM>b
at any post	IIp0
at check	VLV?
at check in	VLV?
at checkout	nG;4
at least three	IMc>
at our	JNaB
at reception	C?c?
at source	f?^-
at source by	aH?A
at the	U@PQ
at the counter	aEX3
at the desk	T>TG
at the end	aMAD
at the gate	HK=a
at the moment	CNd>
at the time	CNbD
at time	eAE:
at time of	eAE:
at your	9<Q^
at zero	dH7Y
at ¤	E?QX
at ¤ #	E?QX
atelier	7:>m
atención	<BBh
atención al	>C7i
atender	?BTV
atenderá	mE1@
atenderá _ recibo	hG6B
atenderá el	cH;E
atenderá el recibo	cH;E
atendió	>6Va
atentamente	?;@h
atla	>@8h
atraso	6Dk7
att	BEAa
attach	4LSZ
attach _ void	GFb@
attach a	GFe=
attach a void	GFb@
attachment	PLa:
attachment _ earning	PLa:
attachment of	PLa:
attachment of earning	PLa:
attend	1BcN
attendiamo	1@eW
attendiamo _ suo	4CeP
attendiamo il	2@aZ
attendiamo il suo	4CeP
attendu	Gi0L
attendu _ #	BFDa
attendu le	BFDa
attendu le #	BFDa
attente	#[k'
attente _ paiement	B4eC
attente de	:aP0
attente de paiement	B4eC
attesa	.>v-
attesa di	BHf9
attestation	FHaA
attestato	HG@b
atti	Hj4:
attiva	_7EP
attiva :	VM9a
attiva _ domiciliazione	HJd:
attiva _ utilizzare	fF>4
attiva dalla	@Gc@
attiva la	GJc>
attiva la domiciliazione	HJd:
attiva non	UEN?
attivata	?C_U
attivato	VXM1
attivato _ domiciliazione	cBB3
attivato _ in	BNaI
attivato l'addebito	<LcG
attivato l'addebito in	BNaI
attivato la	cBB3
attivato la domiciliazione	cBB3
attivazione	I?aN
attivazione _ #	2DeF
attivi	1DdL
attivi _ diretto	<JeD
attivi _ domiciliazione	DGbA
attivi l'addebito	3G]S
attivi l'addebito diretto	<JeD
attivi la	DGbA
attivi la domiciliazione	DGbA
attivo	a5IH
attivo _ #	NI?T
attivo dal	>K@c
atto	9B7n
attorney	@CCd
attract	HH9h
attract _ at	MM?a
attract interest	MM?a
attract interest at	MM?a
au # er	aLFB
au # février	BHIa
au # janvier	_D8G
au _ automatique	6HfF
au _ avant	EI?c
au _ de	=f>N
au _ des	@aM<
au _ er	aLFB
au _ février	BHIa
au _ janvier	_D8G
au _ le	EK?a
au _ montant	WGa5
au _ par	hB2N
au _ préautorisé	;DcA
au _ tard	BJEe
au bailleur	WAU?
au bailleur :	BCc@
au cabinet	aBQ8
au capital	BKJa
au capital de	BKJa
au client	HA^=
au comptoir	R=RI
au comptoir #	cL=E
au comptoir par	UL>[
au delà	7=Je
au delà de	ILl5
au débit	XBU9
au débit de	dJ<D
au débit du	bJ@B
au débit préautorisé	;DcA
au gardien	B9<h
au guichet	V@b6
au lieu	UJ]?
au lieu de	UJ]?
au livreur	^CP8
au locataire	U@[9
au logement	=ESX
au loyer	C]J@
au loyer de	C]J@
au moin	KL>b
au nouveau	WGa5
au nouveau montant	WGa5
au plus	BJEe
au plus tard	BJEe
au prélèvement	DEe=
au prélèvement automatique	6HfF
au recouvrement	5Sj-
au recouvrement de	EZS>
au solde	Bb=A
au titre	Oc<>
au titre des	BcB=
au trésorier	9Gi>
au verso	3@[a
au zoo	J_@D
aubry	b@?D
auch	%.Mk
auch _ die	IEi5
auch _ im	=Hs*
auch bar	EI6i
auch für	GCa@
auch mit	;Hj3
auch wenn	CKd?
aucun	:kZ0
aucun _ attendu	c_48
aucun _ de	[IT2
aucun _ enregistré	@>h8
aucun _ n'est	AkK.
aucun _ ne	14Al
aucun _ à	h@6=
aucun avoir	ECcA
aucun escompte	JEf:
aucun escompte n'est	JEf:
aucun frai	GM?[
aucun mandat	BKc<
aucun paiement	aa:-
aucun paiement n'est	V_7>
aucun règlement	bc14
aucun règlement attendu	GaH>
aucun règlement à	h@6=
aucun versement	Va3P
aucun versement de	gK9<
aucun virement	S?T?
aucune	ZP6R
aucune _ n'est	dX6F
aucune _ à	UB<S
aucune démarche n'est	iI:7
aucune somme	cH?B
aucune somme à	cH?B
auf	,fEW
auf #	C7[S
auf # ¤	E:bH
auf _ #	Yc;9
auf _ forderung	EUW6
auf _ freigabe	<Bd?
auf _ ist	8WB^
auf _ konto	5=Od
auf _ mahngebühr	I1o>
auf _ rechnung	[?Z8
auf _ rückseite	O>XK
auf _ vom	LFd;
auf _ wunsch	FEb>
auf _ ¤	9aIA
auf antrag	D>bB
auf das	>Y7Y
auf dem	O<TP
auf dem konto	;DUU
auf den	(aC[
auf der	K3bF
auf der rückseite	O>XK
auf die	2a_4
auf die forderung	EUW6
auf die mahngebühr	I1o>
auf diesem	BEBa
auf einmal	GB:h
auf es	9X@Z
auf es ist	9X@Z
auf firma	SE[9
auf ihre	89V_
auf ihre freigabe	<Bd?
auf ihrem	[HX?
auf ihren	ACdA
auf ihren wunsch	FEb>
auf rechnung	<ADa
auf sie	c?8T
auf unser	<=:i
auf unser konto	EGBb
auf unsere	HC=e
auf unserem	@DAe
auf unserem konto	FFBa
auf wunsch	7Es(
auf zero	<h7<
auf zero ¤	<h7<
aufbewahren	?4fF
aufforderung	BE:g
aufgehoben	+}M"
aufgehoben die	Id<A
aufgehoben eine	Ha?H
aufgehoben und	E6n6
aufgerechnet	o793
aufgrund	eA=;
aufnahme	ABGf
aufnahme #	DIJa
aufs	5j9;
aufs haus	<kB5
aufschiebende	=<WQ
aufschiebende wirkung	=<WQ
aufsichtsrat	D@Bf
auftrag	1ZLX
auftrag _ ausgeführt	JcA;
auftrag nicht	JcA;
auftrag nicht ausgeführt	JcA;
auftraggeber	49]Y
auftraggeber :	C@9i
auftraggeber bitte	JDa=
auftragssumme	F?]P
aug	UB?P
aug #	UB?P
aug # :	?NIa
aug _ :	?NIa
august #	OB1a
august # #	CHJb
august _ #	AGEc
augustu	5QcI
aunque	@>aI
auprè	<>RZ
auprè du	FE:c
aus	aJS:
aus _ #	B.fF
aus _ abrechnung	0]^:
aus _ erlassen	Ic=D
aus _ jahresabrechnung	V=IR
aus _ letzten	DBeA
aus _ nicht	Ag>=
aus _ rechnung	h;:H
aus _ vorjahr	4@i<
aus _ zero	):u<
aus dem	a4V8
aus dem vorjahr	4@i<
aus der	LV@V
aus der jahresabrechnung	V=IR
aus dieser	eP5<
aus dieser abrechnung	Eb?@
aus dieser rechnung	h;:H
aus es	aFH@
aus früheren	5Fm=
aus kulanz	+lP(
aus kulanz erlassen	Ic=D
aus unseren	BE<c
aus vorjahr	f;F)
aus wird	C;ZQ
ausdruck	=l=1
ausfallhonorar	1-t5
ausfallhonorar _ #	=DG]
ausfallhonorar für	FBe;
ausfertigung	c@E:
ausfüllen	>Hh9
ausfüllen und	?Hh8
ausgebucht	-y=)
ausgebucht _ #	7hU3
ausgebucht _ machen	Cc?<
ausgebucht am	6j48
ausgebucht am #	6j48
ausgebucht und	@k6;
ausgebucht und machen	Cc?<
ausgeführt	IR@_
ausgeführt _ #	@CFb
ausgeführt am	7@Bh
ausgeführt am #	@CFb
ausgefüllt	;Ao2
ausgefüllt _ an	CJaA
ausgefüllt zurück	CJaA
ausgefüllt zurück an	CJaA
ausgeglichen	~:K"
ausgeschlossen	@JTR
ausgestellt	5j[/
ausgestellt bitte	GaCA
ausgleich	NSc@
auslagen	a1;F
ausscheiden	=Ef>
aussi	?B5n
austritt	=_V9
auswei	@C@g
auswei #	@CAf
ausweis	B?d?
auszug	?BZX
auszug aus	BCAb
auszugleichen	4:aZ
authorisation	YCY<
authority	X4*X
authority :	EMCa
authority : ¤	EMCa
authority _ ¤	EMCa
authoriz	[;[<
authoriz _ :	RFX9
authoriz _ of	eLD<
authoriz debit	SDc4
authoriz debit :	HG_<
authoriz payment	dJI;
authorize	9Lh?
auto	<3Ki
auto #	XE<P
auto # #	aGFC
auto _ :	O=XA
auto _ on	gNC;
auto collect	RDa)
auto collect :	RDa)
auto pay	^;]"
auto pay :	_CN2
autobú	R<NS
autolettura	F]@R
automatic	gBCI
automatic _ on	fNDA
automatic payment	aKR6
automatic payment on	fNDA
automatically	V?SH
automatically _ the	bMAB
automatically _ ¤	dOAC
automatico	a:W2
automatico :	SDa0
automatico : no	8Fj2
automatico _ #	pH;-
automatico _ carta	hK8F
automatico _ conto	lJ5E
automatico _ no	8Fj2
automatico con	PG;[
automatico dalla	fI=;
automatico il	aMFB
automatico il #	aMFB
automatico non	8Il6
automatico per	7CeD
automatico su	nI3I
automatico su conto	kJ6J
automatique	a?BF
automatique !	@Le:
automatique : #	ON[=
automatique : non	5CV[
automatique _ #	ZMV7
automatique _ gagnez	@LQU
automatique _ non	5CV[
automatique _ pas	eE<B
automatique c'est	HJa;
automatique et gagnez	@LQU
automatique ne	eE<B
automatique ne pas	eE<B
automatiquement	gD@E
automatisch	R@QK
automatisch _ ?	GJd8
automatisch _ van	UK_<
automatisch afschrijven	=KcE
automatisch betalen ?	GJd8
automatisch bezahlt	aN@D
automatische _ :	7Fn1
automatische _ ?	BOd@
automatische _ is	6Jn6
automatische _ krijgt	CMbA
automatische _ ¤	TK[8
automatische incasso :	7Fn1
automatische incasso ?	BOd@
automatische incasso is	6Jn6
automatische incasso krijgt	CMbA
automatische incasso ¤	TK[8
automobilistica	A=Ce
automática	]E;T
automáticamente	vK+9
automáticamente _ su	hM7B
automáticamente de	aNE@
automáticamente de su	aNGB
automático	j+b"
automático !	@MaF
automático :	a8IH
automático : no	H;US
automático _ #	mH-=
automático _ abonar	eL:M
automático _ de	@<i;
automático _ no	H;US
automático _ su	aEEE
automático _ tarjeta	MCY:
automático a	U=T4
automático a su	qH1I
automático a tarjeta	KB[;
automático con	iM7B
automático con tarjeta	aP?M
automático dado	@<i;
automático dado de	@<i;
automático no	g>8B
automático no abonar	eL:M
automático vto	aM9I
automático vto #	aM9I
automático y	<Hl6
autopay	k,w"
autopay :	J@c=
autopay : not	8GSS
autopay : off	5Dh:
autopay : on	cI<?
autopay _ #	TAd3
autopay _ begin	GMaA
autopay _ for	eG:>
autopay _ not	b9IM
autopay _ of	jL@8
autopay _ off	"6eI
autopay _ on	s@-2
autopay _ your	@ObA
autopay and	:FdB
autopay do	k<;/
autopay do not	k<;/
autopay is	T6NO
autopay is off	+9[R
autopay is on	nB37
autopay off	.6p5
autopay on	o?I.
autopay payment	eKL7
autopay payment of	jL@8
autopay schedul	lD18
autopay schedul #	bH;@
autopay schedul for	eG:>
autopay will	VL^<
autopay will begin	GMaA
autor	]@W4
autorisation	aA:K
autorisation _ #	dD<>
autorisez	EKf<
autorización	[^L-
autorización #	k@D*
autorizza	<Bp0
autorizza il	FGh9
autorizzata	_:L;
autorizzato	V?d<
autorizzo	CHa?
autorizzo _ banca	CHa?
autorizzo la	CHa?
autorizzo la banca	CHa?
autotutela	@UZC
autotutela respinta	GBa@
autr	O<WP
autr _ :	<Mk5
autr client	DNc=
autr client :	DNc=
autre avis	GC<c
autumn	;=<l
autumn term	FIDa
autónomo	@?7i
aux _ de	>WUK
aux _ préautorisé	BHa@
aux dépen	I3i2
aux frai	>XTF
aux frai de	>XTF
aux retrait	AHa@
aux retrait préautorisé	AHa@
außerordentlich	=DAa
av	:QGa
av # #	KPV@
av _ #	KPV@
available	52;p
available in	FB?c
available to	B8;g
avance	T@]4
avance _ refusée	DEaA
avance immédiate	VDU=
avance immédiate refusée	DEaA
avancer	aHCE
avant	>COa
avant _ #	;BV[
avant _ :	^N=F
avant _ aucun	Hb@?
avant _ date	:Ko8
avant cette	9=gL
avant l'échéance	J[?P
avant la	:FeG
avant la date	?No4
avant le	?@VW
avant le #	;AXX
ave	BIFa
avec _ de	CD5l
avec _ document	E=aF
avec ce	HCp,
avec la	DKaB
avec le	U>;a
avec vos	]8Z;
avec vos document	E=aF
avec votre	j=O0
avenu	FcA;
avenue	Gc@G
aver	bK@B
averci	@H@a
averci scelto	@H@a
avería	D<TZ
avería _ #	<K;k
avesse	?AH^
avesse già	?AI^
avez _ entre	MBaG
avez _ le	N;TO
avez _ réglé	BDcK
avez choisi	O@MS
avez déjà	Z=RB
avez déjà réglé	BDcK
avez enregistrée	O>Z@
avez une	_GL;
avez vous	<>k6
avis	<JLX
avis _ :	MM^=
avis _ contravention	?P?[
avis _ cotisation	Ha@P
avis _ est	W@=[
avis _ il	8h<?
avis _ prélèvement	u>2#
avis _ résiliation	JCa@
avis _ somm	?BPT
avis d'échéance	)FTT
avis de	aQ%^
avis de contravention	?P?[
avis de cotisation	Ha@P
avis de prélèvement	u>2#
avis de résiliation	JCa@
avis des	?BPT
avis des somm	?BPT
avis ne	?W7U
aviso _ #	?B:f
aviso _ cobro	=84k
aviso _ corte	HJ@a
aviso _ de	n=25
aviso _ pago	7;n4
aviso de	8,Qc
aviso de cobro	=84k
aviso de corte	HJ@a
aviso de pago	7;n4
aviso previo	m;2:
avoid	NB3e
avoir	MkJ&
avoir #	OE[:
avoir # à	OE[:
avoir _ #	8MJ[
avoir _ a	9l:=
avoir _ av	Ic@<
avoir _ de	FaB=
avoir _ facture	@Ga<
avoir _ reste	KDaJ
avoir _ sur	:iC:
avoir _ ¤	<%sK
avoir _ à	X@W9
avoir a	F?Ha
avoir du	;R5e
avoir déduit	G<kB
avoir déduit reste	KDaJ
avoir n	<q<*
avoir n #	=cI7
avoir n a	Le?>
avoir n av	Ic@<
avoir partiel	LCb>
avoir pour	C?g=
avoir sur	=GaF
avoir sur facture	@Ga<
avoir total	-t61
avoir total sur	:iC:
avoir zero	a%W6
avoir zero ¤	<%sK
avon	S9A_
avon _ le	W@?W
avon _ reçu	aHI+
avon annulé	[>Z9
avon bien reçu	aHI+
avril	V=7W
avril #	BE<d
avv	@?Be
avvenuto	L@_8
avviene _ #	[IT9
avviene in	LKb=
avvisi	ID9g
avviso	8_JR
avviso _ #	;BCm
avviso _ e	H5p6
avviso _ in	FdD=
avviso _ pagamento	50[Q
avviso _ scadenza	SU9M
avviso annulla	J9i=
avviso annulla e	J9i=
avviso annullato	Fg<<
avviso annullato in	FdD=
avviso del	?@Dc
avviso di	E5Qa
avviso di pagamento	50[Q
avviso di scadenza	SU9M
avviso pagopa	W=V<
avviso pagopa #	DHHa
avviso risultano	V@T:
avviso ritirato	;q8.
await	?Ad?
away	GQ6b
ax	mB=3
axle	EBDb
axs	DL?b
ayant	?aaB
ayuda	4>TZ
ayuda _ la	>HSW
ayuda a	>HSW
ayuda a la	>HSW
ayuntamiento	fE0W
ayuntamiento _ el	fB=>
ayuntamiento _ esta	dF<C
ayuntamiento _ la	Q@a<
ayuntamiento asume	];U5
ayuntamiento asume el	bC?@
ayuntamiento asume la	Q@a<
ayuntamiento de	U.:g
az	R57_
az #	YB?L
azienda	>MEZ
aziendale	Q>YM
azul	@GVX
año	>EHd
año _ #	?K?f
años	D?8h
aún	-9w2
aún _ ha	FAf8
aún no	=<l:
aún no ha	FAf8
b	BFHe
b #	YD9V
b :	>H;j
b : #	DI?d
b _ #	HB7j
b _ :	0<n6
b _ withheld	KJ[?
b _ ¤	CODa
b f	AGcB
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ:;
ba	M;_A
ba insoluta	BJc=
baan	D];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	F=O^
back _ #	;W<a
back _ the	?GTT
back _ your	aE^7
back by	HJEa
back from	cGP<
back from your	cGP<
back on	@DEe
back the	bJ>F
back to	;IaN
bacs	o'77
bad	A<;k
badge	O@aD
badge _ désactivé	CKaC
bags	;EBh
bailleur	MeC7
bailleur :	BCc@
bailleur : #	BCc@
bailleur _ #	BCc@
bailleur et	cK=D
bailleur renonce	?f<:
bain	>EHd
baja	-hFJ
baja _ #	5w53
baja _ :	C>>f
baja _ el	@DNZ
baja _ impago	K<c@
baja _ la	>i<C
baja _ última	IFcA
baja a	D^?T
baja comunicada	JDg6
baja de	K_:a
baja el	<aKG
baja el #	Gf6K
baja en	<fR,
baja en la	AaO:
baja no	NaL=
baja por	HUT:
baja por impago	K<c@
baja tramitada	A=XV
baja tramitada última	IFcA
bajío	DDBa
bakker	@<Eb
bal	b.X=
bal _ f	aAR:
balanc	7B?m
balanc _ #	CMFa
balanc _ for	AKCa
balanc payment	:G<i
balanc payment #	DNGa
balanc payment for	AKCa
balance #	0Ii@
balance :	=:b@
balance : ¤	B@:k
balance _ #	"Caa
balance _ :	o>X"
balance _ after	ZNU>
balance _ by	?d;A
balance _ due	E?KZ
balance _ forward	S=WE
balance _ from	EKcB
balance _ last	<HWS
balance _ low	?Hk5
balance _ nil	fa,<
balance _ now	DKg9
balance _ on	QLa6
balance _ pay	f9G8
balance _ payable	[>Y3
balance _ to	5@l6
balance _ you	hK?3
balance _ zero	W<>_
balance _ ¤	OEAa
balance after this	WI8V
balance after your	SIT9
balance before	>E^I
balance brought	3@dH
balance brought forward	3@dH
balance by	AJ;k
balance by #	BLAh
balance clear	@d@<
balance clear by	@d@<
balance due	b,S=
balance due #	6N=n
balance due :	nBZ"
balance due after	ZNU>
balance due ¤	fE6W
balance for	CM?c
balance forgiven	=h79
balance forward	3?m<
balance forward ¤	3?m<
balance from	<JNX
balance in	<Cd?
balance is now	DKg9
balance is your	IMd5
balance nil	IOb-
balance now	XaT-
balance now payable	[>Z1
balance on	OO>Y
balance outstand	h7J-
balance outstand :	^HO3
balance outstand nil	h?5?
balance owing	0?5o
balance remain from	EKcB
balance to	e9C@
balance to pay	f9G8
balance too	?Hk5
balance too low	?Hk5
balance zero	M;a+
balance ¤	B:Le
balance ¤ #	"BfZ
balance ¤ zero	R>A_
balie	a<T>
balie _ #	pG,>
balie te	4Jp3
banca	X=YD
banca _ #	_@:I
banca _ ha	CKg:
banca _ la	gH?5
banca _ non	eK>C
banca a	RGY9
banca ci	?JaC
banca con	SNR;
banca e	>Kl4
banca il	X>RH
banca il #	Z@9L
banca l'addebito	cL>C
bancair	=;S[
bancair _ changé	ECb>
bancair ont	ECb>
bancair ont changé	ECb>
bancaire	a?X4
bancaire #	GIb2
bancaire :	W?M:
bancaire : transaction	W?M:
bancaire _ #	aKFA
bancaire _ le	aM8O
bancaire _ par	BMj4
bancaire _ transaction	W?M:
bancaire _ été	CJa>
bancaire a	CJa>
bancaire a été	CJa>
bancaire le	aKFB
bancaire le #	aKFB
bancaire ou	>JXP
bancaire ou par	BMj4
bancaire refusée	>Gd<
bancaria	i=P;
bancaria #	9Gm3
bancaria :	P?KU
bancaria : no	4G[M
bancaria : non	/FP[
bancaria _ no	4G[M
bancaria _ non	/FP[
bancaria attiva	gK9@
bancaria en	_NF?
bancaria non	0GTW
bancaria non attiva	1HSW
bancaria è	VHZ@
bancarie	?>Pa
bancario	^1WB
bancario finanziario	?C@b
banco	a2SJ
banco :	cBW1
banco ;	@LbF
banco _ #	T8PM
banco _ :	DId:
banco _ devolvió	:HXY
banco _ devuelto	8HZS
banco _ día	bKCA
banco _ el	Eb4S
banco _ enero	_DT<
banco _ este	aH@H
banco _ ha	6<XV
banco _ no	D@_I
banco _ siempre	bCCA
banco a	iJ8=
banco atenderá	aK?H
banco como	gB=?
banco como siempre	bCCA
banco el #	C>RZ
banco el día	bKCA
banco en	hAH2
banco ha	8HZS
banco ha devuelto	8HZS
banco junto	dL?>
banco junto con	dL?>
banco me	?Eg=
banco no	Y;]5
banco nos	2=T[
banco nos ha	7>VW
bancomat	b<LF
bancomat _ reception	UJf8
bancomat in	SIe9
bancomat in reception	UJf8
bancontact	x1=7
bancontact :	WCS8
bancontact : betal	WCS8
bancontact _ #	qCC/
bancontact _ betal	WCS8
band	=<Kf
band d	DCHd
banda	Y<W6
bank	P<UW
bank #	^@4K
bank # #	XC;M
bank :	DDdE
bank _ #	N<aH
bank _ :	@NAa
bank _ build	@Mj?
bank _ customer	iB<7
bank _ de	K>UP
bank _ die	=JRV
bank _ dit	mJ=3
bank _ do	f=B;
bank _ einbehalten	cCG5
bank _ no	?LO^
bank _ on	iK?;
bank _ or	DL<b
bank _ our	AGe@
bank _ pay	]NM>
bank _ scannen	DH7g
bank _ to	:IVZ
bank _ within	HLi7
bank _ ¤	HOf<
bank a ¤	HOf<
bank account on	bLG@
bank again	^K<L
bank and	INb>
bank app	CG6h
bank app scannen	DH7g
bank detail	?DGb
bank draft	k7Y,
bank draft customer	iB<7
bank draft do	f=B;
bank gelieve	KN^?
bank gestorneerd	@KeB
bank has	BLAc
bank hat	<IL[
bank hat die	=JQW
bank heeft	3>fN
bank heeft de	=HUW
bank mandate	U>a.
bank nicht	<Eh<
bank on #	@H]R
bank on or	HN<a
bank op	RI^@
bank op #	RI^@
bank or	@MXS
bank or build	BNdG
bank refus	<HaG
bank refus our	DIh9
bank regelt	aJD>
bank said	?LP]
bank said no	?LP]
bank sent	DL<d
bank tell	FIeC
bank tell us	FIeC
bank teruggeboekt	?Lg?
bank to	@NcE
bank transfer #	WG8U
bank transfer :	@OAa
bank transfer to	COEa
bank transfer within	HLi7
bank turn	VIe3
bank voert	fD>9
bank voert de	dF@:
bank will	HI=c
bank will pay	bNBB
bank zurückgegeben	=Ii;
bank zurückgewiesen	9MgF
bankeinzug	~.a"
bankeinzug #	aEU5
bankeinzug :	8Be>
bankeinzug : nein	;CbA
bankeinzug _ #	j=C4
bankeinzug _ nein	;CbA
bankeinzug _ sie	FIa@
bankeinzug _ wir	JMd;
banker	]JR@
banker _ ¤	WKX@
banker for	]JR@
banker for ¤	WKX@
banker's	aIN8
banker's order	aIN8
bankgebühr	E@RW
bankomat	j@4D
banksia	FDIa
bankspesen	JEb<
bankverbindung	::WW
banque	L@QR
banque _ a	ZIR<
banque _ le	VHT;
banque _ refusé	LM;^
banque _ versera	eK?=
banque a	LL;_
banque a refusé	LM;^
banque du	ZF;N
banque le	:HEb
banque le #	:HEb
banque nous	^>W.
banque nous a	ZIR<
banque nous versera	eK?=
baobab	EBFa
bar	V0XG
bar #	aL=H
bar :	aJDA
bar : #	aJDA
bar _ #	aAN=
bar _ am	lMD4
bar _ danke	WHS@
bar _ kassa	NAa8
bar _ mit	:GWR
bar bezahlen	<KPX
bar bezahlt	|D?"
bar bezahlt #	_ER/
bar bezahlt am	lMD4
bar erhalten	tB4&
bar oder	1GcI
bar oder mit	:GWR
barn	@@>f
barra	@FMY
barzahlung	9@dA
base	-V7a
base #	@FKg
base all'isee	>e8=
base imponible	D@Fb
basislastschrift	kB<7
basislastschrift _ #	bHE>
basislastschrift mandat	_GF?
basisschool	>>@g
basisschool de	>>@g
basisverzeker	><Fb
basso	9>j=
basta	H7K]
batteri	JF?a
battery	AEFb
bau	[DU<
bay	I6aX
baz	C?@a
baño	:V<X
be #	@D?j
be # #	<FAm
be _ #	MB5e
be _ :	gK;?
be _ against	?FaD
be _ at	/JNb
be _ automatically	G<[L
be _ away	KI?_
be _ before	<LXQ
be _ by	UG;a
be _ debit	_MV<
be _ first	KNa>
be _ for	-O]X
be _ from	XH_:
be _ if	DJcC
be _ in	V7.f
be _ off	IB7d
be _ on	kHH;
be _ our	?HBe
be _ please	JL_@
be _ the	JJAb
be _ this	FbB<
be added	EG8c
be added to	aN?L
be cancell	CBn:
be cancell if	NLm2
be charg	u^B)
be charg for	D_[6
be charg on	iND:
be charg to	aOEA
be claim	hKR6
be clos	>Gf?
be collect	_FY3
be collect #	WM@X
be collect by	cM<L
be collect from	?H_H
be collect on	eOQ8
be collect through	YN[=
be credit	@K^L
be credit to	@K^L
be debit	{H3-
be debit :	bM@@
be debit automatically	dJ=I
be debit on	gNJ:
be deduct	RHa4
be deduct from	RHa4
be draft	oG=5
be draft from	aMBD
be draft on	eMH;
be given	AEFa
be in	=ICh
be oblig	LNCa
be paid	4GmF
be paid before	ENa@
be paid by	OH8i
be paid first	KNa>
be paid in	;KDg
be paid on	4MXa
be put	LLAa
be sent	6=Je
be set	@He:
be settl	<JaF
be settl by	IMe<
be taken automatically	9AaW
be taken on	kJ5<
be used	?Bj9
be used for	>Bi:
be waiv	DDb@
be withdrawn	cKJ9
beachten	A_8N
beanstandungen	FAo/
beantragen	HG:f
beat	>@>g
beatriz	B8<i
beca	W3c2
beca _ #	Z;d0
beca _ :	aKK:
beca _ comedor	NFY:
beca de	NFY:
beca de comedor	NFY:
beca denegada	@Db>
beca no	JLh8
because	7:Eg
bed	SD[@
bed :	XG]5
bed _ #	6Jg;
bedankt	^1a2
bedankt !	;Bt)
bedankt _ de	DH?d
bedankt _ uw	S>PP
bedankt uw	>LFa
bedankt voor	D8TV
bedankt voor de	DH?d
bedankt voor uw	S>PP
bedenktijd	9fY.
bedenktijd opgezegd	E]J?
bedrag	CDeG
bedrag :	6DQX
bedrag : ¤	9EXO
bedrag _ #	04Ub
bedrag _ de	RKX<
bedrag _ geïncasseerd	aLDF
bedrag _ niet	7CQa
bedrag _ nog	HEa<
bedrag _ nu	BDb>
bedrag _ onder	@@k:
bedrag _ ontvangen	cK3Q
bedrag _ op	^I7S
bedrag _ open	;HTR
bedrag _ te	bK=I
bedrag _ u	NBa7
bedrag _ uw	HEbD
bedrag _ van	dAJ:
bedrag _ verschuldigd	<>l1
bedrag _ via	UH^;
bedrag _ we	TL[@
bedrag _ zero	rH.:
bedrag _ ¤	3<ZR
bedrag af	lH87
bedrag automatisch afgeschreven	BNaG
bedrag blijft	DKc>
bedrag er	8IeA
bedrag gaat	^C0[
bedrag graag	2GdO
bedrag in	_M=P
bedrag is	[;T@
bedrag is nu	BDb>
bedrag niet	:CQZ
bedrag niet van	CLaD
bedrag nog	CN@a
bedrag op	aL@D
bedrag over	7>Jc
bedrag rond	;L_Z
bedrag rond de	@MaG
bedrag staat	,<v0
bedrag staat nog	HEa<
bedrag te	=@O]
bedrag van	:V]I
bedrag van uw	FGi3
bedrag voor	OJ<^
bedrag vóór	@KUU
bedrag wordt	bIK@
bedrag wordt geïncasseerd	aLDF
bedrag wordt niet	>Gg<
bedrag wordt van	aN?L
bedrag zelf	>K^L
bedrag ¤	g0IH
bedrag ¤ #	81_K
bedrag ¤ zero	rH.:
bedragen	/dDL
been	UT?S
been _ ;	U?a;
been _ against	aFBL
been _ and	[c@9
been _ by	G^S=
been _ for	C8V^
been _ from	j>M.
been _ in	7[Ka
been _ off	*_UJ
been _ out	VB?Z
been _ please	ENi2
been _ the	=ScB
been _ this	HGc=
been _ to	h2:N
been _ with	DOaD
been accept	Ca@I
been added	]GK:
been approv	<?Bg
been cancell	8bW5
been charg	a[I,
been charg to	aJF?
been credit	;ZZD
been credit in	>aFN
been debit	cIA@
been deduct	SF^8
been deduct from	SF^8
been invoic	aHB>
been made	@J;c
been paid	S9GU
been paid and	aC=E
been paid please	QJg6
been receiv	I:]N
been replac by	CU]=
been set	aFBL
been set against	aFBL
been settl	_?Q?
been settl ;	X@WG
been supersed	BaAE
been supersed by	BaAE
been taken	NQa.
been taken from	aDAL
been taken off	2Ti0
been waiv	Ja@7
been withdrawn	CaO?
been written	@ZBR
been written off	@ZBR
bees	CCDa
before	;JKb
before #	>YRO
before # #	CGBm
before # april	GbB=
before # february	RH?W
before # january	EY:X
before # march	<Kk5
before _ #	OG>a
before _ april	GbB=
before _ february	RH?W
before _ first	GOa?
before _ invoice	@SZ?
before _ is	KOb?
before _ january	EY:X
before _ march	<Kk5
before dispatch	LaAD
before the	>ScA
before the first	GOa?
before then	HE?b
before this	7@k5
before you	>EAc
befreiender	IIa?
befreiender wirkung	IIa?
befreit	?]Z?
befreit _ von	GEc=
befreit nicht	GEc=
befreit nicht von	GEc=
befreiung	<Wi*
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	EDj4
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	9]OD
begin	8BEh
begin #	AEBg
beginn	O?<a
beginsaldo	@7aI
beginstand	HG@a
beginstand _ eindstand	HG@a
begint	@B7i
begleichen	L>SS
begleichen _ die	HLd>
begleichen _ direkt	_FR.
begleichen sie	:DZO
begleichen sie die	HLd>
begleicht	gJ8G
beglichen	dX>0
beglichen _ #	?fR(
beglichen _ dank	RIR@
beglichen _ überweisen	cF@=
beglichen am	Af30
beglichen am #	Af30
beglichen bitte	eF>=
beglichen bitte überweisen	cF@=
beglichen vielen	RIR@
beglichen vielen dank	RIR@
begrot	6bU6
begrot _ #	B9d?
begunstigde	?EIa
behalf	GGc<
behalve	5FjB
behandel	2;cZ
behandel _ #	A@Hb
behandel _ bij	]JN>
behandel niet	DFe8
behandelaar	BCEa
behandeldatum	?=i6
behandlung	=6Ph
behandlung _ #	>GCf
behandlung am	@LJa
behandlung wurde	QCa?
behandlungskosten	1CU]
beheer	Y?LI
beheerder	Z>>K
behind	LA3h
bei	17nP
bei _ abholung	aGZ5
bei _ am	3CbX
bei _ antragstellung	eD;>
bei _ bank	YM@W
bei _ berechnen	EK?a
bei _ bis	FM8i
bei _ bitte	KI=d
bei _ buchung	^@P:
bei _ des	BAaB
bei _ durch	dFU/
bei _ eingegangen	JG@^
bei _ innerhalb	MNe:
bei _ ist	T@d+
bei _ mit	_KI9
bei _ nicht	4IhB
bei _ stet	LKb?
bei _ vorgelegten	aF@H
bei _ zahlung	CL:f
bei _ überweisung	HL=b
bei abholung	U=g0
bei allen	JD9a
bei anmietung vorgelegten	aF@H
bei bankeinzug	GHg5
bei den	Y^B:
bei der abholung	aGZ5
bei der antragstellung	eD;>
bei der buchung	^@P:
bei der überweisung	IM?a
bei entlassung	XJQ=
bei erteiltem	;JI]
bei ihrer	_?ML
bei lieferung	bG9A
bei mir	EK:e
bei rückfragen	GB7i
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	Q6QR
bei uns ist	UAa5
bei verspäteter	DF;d
bei zahlung	>JYM
bei zahlung bis	MN<d
bei zahlungsverzug	AFAc
bei zahlungsverzug berechnen	EK?a
bei überweisung	GIm5
beihilfe	8<[R
beihilfe und	<GMY
beihilfestelle	LaR4
beiliegend	e>0_
beiliegendem	;?<j
beiliegenden	?AMY
beiliegender	6?^N
beim	a<PA
beim zusteller	W@Z1
being	WB4Z
beitrag	OT4_
beitrag #	3OZN
beitrag :	AJ>e
beitrag _ #	JR4c
beitrag _ :	NH<a
beitrag _ bis	LKe>
beitrag _ dem	@LI_
beitrag _ ist	F?ZK
beitrag _ nicht	B[a0
beitrag _ sie	aG?Y
beitrag _ von	iA>4
beitrag _ wir	K@YN
beitrag für	TQ6W
beitrag für #	@ZHN
beitrag nicht	:BPZ
beitrag von	EE:g
beitrag von #	WF=a
beitrag von dem	@LI_
beitrag wird	c[:5
beitrag wird von	eD@D
beitragsbescheid	30k8
beitragseinzug	Z?;Z
beitragsforderung	>h99
beitragsfrei	-~/"
beitragsnummer	:@=i
beitragsnummer #	AEGc
beitragsnummer # #	AEGc
beitragsnummer _ #	AEGc
beitragsrechnung	-K]C
beitragsrechnung _ #	DZ9Q
beitragsrechnung vom	DZ9Q
beitragsrechnung vom #	DZ9Q
beitragsrechnung zur	C>7g
beitragsrückerstattung	LAb5
beitragssatz	<@:i
beitragsservice	A<=d
beiträge	=1]V
beiträge ab	<J]R
beiträge sind	ZA[6
bekannte	=CSY
bekannte konto	=ETW
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bC0I
bel	77<m
bel ons	>@Ae
belast	x.21
belast _ de	NLa>
belast _ leidingwater	>H>g
belast _ ¤	eJ9A
belast met	ZN@T
belast op	FH<f
belast op leidingwater	>H>g
belast voor	k866
belasten	}A&.
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	cK?E
belastet	~67+
belastet _ #	o?15
belastet am	i>3<
belastet am #	i>3<
belastet werden	@HMX
belastingaangifte	=f:@
belastingdienst	6ORV
belastingen #	GADc
belastingkantoor	A>?f
belastung	r.Y3
belastung _ #	a;6T
belastung _ bitte	>Ek4
belastung _ konto	bMAA
belastung _ lsv	aC@F
belastung erfolgt	bKBD
belastung ihre	kG>4
belastung ihre konto	bMAA
belastung per	dF8@
belastung per #	cH7@
belastung via	aDAF
belastung via lsv	aDAF
belastungsdatum	bDE;
belastungsermächtigung	=Ds+
beleg	,j=L
beleg _ #	=fA<
beleg _ den	JDa=
beleg _ ihre	@ASW
beleg für	=<aK
beleg für den	JDa=
beleg für ihre	@ASW
beleg gs	?bC@
beleg gs #	?bC@
belegart	6o82
belegart :	6o82
belege	IG=a
belege können	JH?_
belkosten	YJT3
bell	?;:k
bellen	0=Fm
bellinzona	9GGf
belmarez	XIR?
below	:5pB
below _ #	?LCb
below _ return	JNa@
below and return	JNa@
below are	aBY?
below was	=Ke?
belt	;;cJ
ben	;::j
benali	CBCb
beneficio	aEO?
benefit	Q6]H
benefit _ straight	_LE@
benefit _ ¤	YMb4
benefit each	cJC?
beni	eL^8
bent	TKV>
bent _ niet	hR.<
bent _ ons	]@T7
bent _ ¤	8]8a
bent met	6Fj9
bent ons	[OP<
bent ons niet	jS5)
bent ons ¤	:G?f
bent u	N<Ca
bent u ons	]@T7
bequem	/A^Y
bequem per	;H>d
bequem von	<Gk,
bequeme	DGa>
bequeme _ !	DGa>
bequeme lastschriftverfahren	DGa>
bequeme lastschriftverfahren !	DGa>
bequemer	;Df>
berechnen	74Q_
berechnen _ #	@>RV
berechnen wir	96UZ
berechnen wir #	@>RV
berechnet	(YUM
berechnet _ zurückgenommen	G]D@
berechnung	Ba:I
berechtigt	@9g@
bereikbaar	JG8h
bereikbaar _ werkdagen	KJ>b
bereikbaar op	KJ>b
bereikbaar op werkdagen	KJ>b
bereit	Y/f7
bereit _ :	HEd/
bereit _ abschläge	:Fv,
bereit _ am	_E:D
bereit _ haben	D;]K
bereit _ zero	8EhD
bereit abgezogen	,7dU
bereit beglichen	g?D7
bereit bezahlt	[=S6
bereit bezahlt :	MMZ7
bereit geleistete	7CUP
bereit getilgt	:B;g
bereit gezahlt	/@XX
bereit gezahlt zero	8EhD
bereit gezahlte	>Er.
bereit gezahlte abschläge	CGl3
bereit im	DRY9
berekend	<a^)
bericht	;>2n
bernasconi	;9Ga
beroep	9QXK
beroep gegrond	GYX9
beroep is	C[S6
berth	5=:q
berth #	DIIa
berufsgenossenschaft	^;O@
berücksichtigt	8<l6
berücksichtigt werden	HLh6
bescheid	*[MV
bescheid #	KE>c
bescheid _ #	=NTP
bescheid _ aufgehoben	Gh:7
bescheid _ den	G;d>
bescheid ersetzt	G;d>
bescheid ersetzt den	G;d>
bescheid gilt	H?VO
bescheid ist	B^8S
bescheid ist aufgehoben	JbC:
bescheid vom	=OUN
bescheid vom #	>QVJ
bescheid wird	KR[:
bescheid über	5a9a
beschikk	3UHU
beschikk _ #	Ba<B
beschlossen	CC?a
beschouwen	CeAD
besprochen	dA6J
besso	?IIc
best	9>=i
bestaan	G;^G
bestattungskosten	aIO:
beste	>7/x
beste _ de	OI>[
bestehen	W.i(
besteht	9KaB
besteht weiter	F<g:
bestell	Ne5K
bestell !	>F8f
bestell _ niet	7Fm8
bestell is	]Z:B
bestell niet	>DWT
bestell nog	7Fm8
bestell nog niet	7Fm8
bestellt	<?;j
bestellung	?J[N
bestellung #	?D@b
bestemd	Ei<;
besten	=?-o
besten dank	?D1i
bestimmt	XU9M
bestuur	5MaN
bestuur _ je	DWX9
bestuur scheldt	Be=:
bestuurder	ZDP<
bestuurder betaalt	[DR4
bestätigt	HEl2
besuch	:b>H
betaal	"CtD
betaal _ de	<HJ^
betaal _ factuur	GK_@
betaal _ gemakkelijk	AMaF
betaal _ het	E;eC
betaal _ ideal	IMh7
betaal _ met	GKi2
betaal _ via	?HbA
betaal aan	<HJ^
betaal aan de	<HJ^
betaal deze	;WQM
betaal deze factuur	GK_@
betaal je	:HQV
betaal met	<:x)
betaal met ideal	IMh7
betaal uiterlijk	HM@b
betaal voortaan	?MbF
betaal voortaan gemakkelijk	AMaF
betaald	V5UK
betaald # #	aM8W
betaald # van	II]9
betaald :	]FO.
betaald : ¤	UGS2
betaald ? dan	KGfB
betaald _ #	R@-i
betaald _ bancontact	aMD?
betaald _ creditcard	bM8F
betaald _ dan	KGfB
betaald _ dank	RL>T
betaald _ het	[GL>
betaald _ ideal	mH:8
betaald _ je	eN><
betaald _ kunt	EEe?
betaald _ pin	gI@;
betaald _ van	II]9
betaald _ voor	PJZ;
betaald _ zero	'HxH
betaald _ ¤	UGS2
betaald bancontact	^>O@
betaald bij	rB0.
betaald dan	EEcD
betaald dan kunt	EEe?
betaald de	EJd8
betaald door	dH@=
betaald heeft	;FYU
betaald met	rI17
betaald met creditcard	bM8F
betaald met ideal	fJ??
betaald op	*?ah
betaald op #	3I<o
betaald per	cJCA
betaald per pin	cJCA
betaald via	dI=A
betaald via ideal	eJA?
betaald waarvoor	NN>W
betaald waarvoor dank	NN>W
betaald zijn	@LYW
betaald ¤	KD_8
betaald ¤ #	lG<9
betaald ¤ zero	'HxH
betaaldag	<H@f
betaaldatum	3@>j
betaaldatum #	CLGa
betaaldatum _ #	?L?g
betaalde	U<TC
betaalde _ #	=HaB
betaalde termijnbedragen	2JXO
betaalde termijnbedragen :	2JXO
betaalde voorschotten	]?HF
betaalde voorschotten :	PHW:
betaalmethode	^CP6
betaalmethode :	^CP6
betaalstatu	QAa4
betaalstatu :	QAa4
betaalt	a>QF
betaalt _ #	EFk4
betaalt _ arts	XER:
betaalt _ automatische	hM;A
betaalt _ bij	MJY:
betaalt _ cursu	ZFL<
betaalt _ de	GHv"
betaalt _ dus	>Je>
betaalt _ een	?JBb
betaalt _ garage	RHW<
betaalt _ het	9Iq-
betaalt _ niet	0DId
betaalt _ nog	JOa@
betaalt _ rechtstreek	aECF
betaalt _ reken	eE>?
betaalt _ te	JN?a
betaalt _ via	,LbP
betaalt _ voor	dKK8
betaalt _ werkgever	=Nk6
betaalt _ zelf	DMb>
betaalt _ ¤	:IK[
betaalt alleen	@Kd>
betaalt de	c<a"
betaalt de arts	XER:
betaalt de cursu	ZFL<
betaalt de garage	RHW<
betaalt deze	k8A8
betaalt deze reken	eE>?
betaalt dit	YHR:
betaalt eerst	EMh5
betaalt het	BFf8
betaalt niet	fG@G
betaalt niet via	/L_P
betaalt nog ¤	IKi2
betaalt ons	mC?1
betaalt u	.GV_
betaalt u de	LLj2
betaalt u het	CKo3
betaalt u niet	?F8g
betaalt u nog	JOa@
betaalt u te	JN?a
betaalt uw	TM_5
betaalt uw werkgever	=Nk6
betaalt via	oM4;
betaalt via automatische	hM;A
betaalt zelf	/BWX
betaalt ¤	CKf<
betaalt ¤ #	4Ln<
betaaltermijn	.8Qh
betaalverzoek	?Y[1
betaalwijze	_=KH
betaalwijze :	cBT:
betaalwijze : automatische	lN6C
betaalwijze : domiciliër	aLBB
betaalwijze : incasso	mM62
betaalwijze : machtig	iJ<6
betaalwijze : overboek	AKaD
betaalwijze : overschrijv	+AYS
betaalwijze : paypal	^EJ4
betaalwijze : zelf	@Kc<
betaalwijze _ automatische	lN6C
betaalwijze _ domiciliër	aLBB
betaalwijze _ incasso	mM62
betaalwijze _ machtig	iJ<6
betaalwijze _ overboek	AKaD
betaalwijze _ overschrijv	+AYS
betaalwijze _ paypal	^EJ4
betaalwijze _ zelf	@Kc<
betal	U>MR
betal :	QDa8
betal : #	CJeJ
betal : contant	SLW8
betal : ¤	0Ms6
betal _ #	L<]G
betal _ :	gGH,
betal _ contant	SLW8
betal _ de	6AlG
betal _ deze	c6KA
betal _ domiciliër	dK@?
betal _ hartelijk	SMR;
betal _ incasso	hKD-
betal _ niet	=Kf>
betal _ op	HAAa
betal _ probeer	?JaC
betal _ wij	<JUR
betal _ zero	mN4C
betal _ ¤	=Hn+
betal afgebroken	4Cl8
betal brengen	GL3j
betal brengen wij	GL3j
betal gelukt	pF4-
betal graag	?HQX
betal het	@JAa
betal in	=Ji9
betal is	82;m
betal met	<HJZ
betal mislukt	;Jh:
betal nodig	G^G@
betal nog	<KUS
betal nog niet	@Ld@
betal ontvangen	]KF@
betal ontvangen hartelijk	SMR;
betal op	KJ:b
betal rekenen	GLf;
betal rekenen wij	GLf;
betal uit	aF=M
betal van	S6b7
betal van #	cEH6
betal van de	6Jn=
betal van deze	T:MT
betal van ¤	OHY5
betal verwacht	=a@R
betal via	WI5X
betal via domiciliër	dK@?
betal voor	bBJ2
betal voor deze	eBE5
betal zero	^@U1
betal ¤	uL)B
betal ¤ zero	mN4C
betala	?D@b
betalen :	R<PM
betalen : #	;MaH
betalen : ¤	U@UD
betalen ?	<EcF
betalen ? regel	HLa>
betalen ? vul	FKc:
betalen _ #	"%qO
betalen _ :	?N@d
betalen _ de	@CKZ
betalen _ het	DHk0
betalen _ op	@CJ]
betalen _ patiënt	cBQ%
betalen _ regel	HLa>
betalen _ u	5JQ[
betalen _ uw	;DfC
betalen _ verreken	RFX:
betalen _ vul	FKc:
betalen _ zero	oj"6
betalen _ ¤	^?S?
betalen als	>DZM
betalen bedrag	a>KI
betalen bij	8=n6
betalen domiciliër	f?=D
betalen door	Z?KJ
betalen door patiënt	cBQ%
betalen dus	>FcO
betalen in	AL?c
betalen kan	AJEa
betalen met	;Mn3
betalen na	dDE6
betalen na verreken	RFX:
betalen tegen	=H=f
betalen voor	@G6l
betalen vóór	AF8m
betalen vóór #	DI@e
betalen zero	ga,6
betalen ¤	SaJ9
betalen ¤ #	""|>
betalen ¤ zero	oj"6
betalingen	>;]L
betalingsachterstand	;9UW
betalingsfrist	@I@b
betalingsfrist :	@I@b
betalingsfrist : #	@I@b
betalingsfrist _ #	@I@b
betalingskenmerk	1>Ie
betalingskort	@Hf:
betalingsregel	1<jB
betalingstermijn	6,eI
betalingstermijn #	IM=a
betalingstermijn # dagen	IM=a
betalingstermijn _ dagen	IM=a
betalingsverplicht	IHg:
betalingsverplicht _ op	IHg:
betalingsverplicht niet	IHg:
betalingsverplicht niet op	IHg:
betekent	B=UT
betekent _ dat	A>XP
betekent niet	A>XP
betekent niet dat	A>XP
betrachten	=_IN
betrachten _ dies	A6UU
betrachten _ diese	LJb@
betrachten _ unsere	Jf:A
betrachten sie	>aML
betrachten sie dies	A6UU
betrachten sie diese	LJb@
betrachten sie unsere	Jf:A
betrag	[9NP
betrag #	/=Gh
betrag # ¤	=IOW
betrag :	&;cS
betrag : #	)Bp:
betrag _ #	:MaI
betrag _ ab	cKE=
betrag _ abgebucht	eG?A
betrag _ an	_ML<
betrag _ bei	X@Y6
betrag _ bis	EJ;f
betrag _ den	DAe:
betrag _ der	ELb>
betrag _ dieser	aL?L
betrag _ durch	T;S=
betrag _ eingezogen	hI7=
betrag _ erhalten	[@DK
betrag _ eur	_C5V
betrag _ in	XAT6
betrag _ konto	aK>M
betrag _ liegt	JNw)
betrag _ mit	pE.>
betrag _ nicht	/cK]
betrag _ offen	:Gj8
betrag _ per	aKB>
betrag _ sie	mH1E
betrag _ von	YG],
betrag _ weiterhin	D>dA
betrag _ wir	KZ2Y
betrag _ zum	SJ6g
betrag _ ¤	hC2V
betrag abgebucht	@Ld;
betrag am	aLAE
betrag auf	FL=d
betrag bei	ADe=
betrag bereit	dJ=?
betrag bis zum	FL8j
betrag bitte	8GXV
betrag dankend	a@?G
betrag dankend erhalten	[@DK
betrag eur	79/n
betrag für	O>e-
betrag haben	T^=;
betrag haben wir	G_C?
betrag in	_HQ6
betrag in den	XKX?
betrag ist durch	T;S=
betrag ist nicht	Bi89
betrag nach	OH[<
betrag nicht	+]b:
betrag nicht von	HLj0
betrag sind	FE@a
betrag von	XX;O
betrag von #	VZ6R
betrag von ihrem	UNW?
betrag wird abgebucht	eG?A
betrag wird eingezogen	aK<H
betrag wird mit	eK=H
betrag wird nicht	3LcR
betrag wurde	iC7C
betrag zahlen	CCaC
betrag zero	zB'/
betrag zero ¤	pF09
betrag ziehen	NI?X
betrag ziehen wir	NI?X
betrag zu	_G<S
betrag zwischenzeitlich	KDbD
betreff	:C9k
betreff :	:C9k
betreft	;=8n
betreft :	=C:i
betreibung	3Z[;
betreibung wird	99l0
betreibung zurückgezogen	Bd;=
betrieb	A@Cc
betriebskosten	:?aM
betriebskostenabrechnung	8?^c
beträge	6LaM
beträge aus	9HeP
beträgt	M;Bb
beträgt #	I?J]
beträgt _ ¤	T@IV
between	?D<i
between #	CIJa
between _ and	CJLa
beugel	a^G+
beugel _ sem	]EW=
beugel van	]EW=
beugel van sem	]EW=
beurt	4ECi
bewaar	3CS[
bewaar _ bon	@@Aa
bewaar _ deel	J;bA
bewaar _ gedeelte	G7f?
bewaar deze	:89i
bewaar deze bon	@@Aa
bewaar dit	?Q_+
bewaar dit deel	J;bA
bewaar dit gedeelte	G7f?
bewahren	ICBa
bewahren sie	ICBa
bewaren	=5l2
bewindvoerder	r:5*
bewohner	a><B
bewoner	>ALa
bez	g@A8
bez #	g@A8
bez # bar	g@A8
bez _ bar	g@A8
bezahlen	/TfC
bezahlen :	=IaB
bezahlen sie	<Gq3
bezahlt	b9=N
bezahlt # :	<O@e
bezahlt # ¤	VJT:
bezahlt :	PJ[?
bezahlt : #	DLf3
bezahlt _ :	<O@e
bezahlt _ direkt	cE>I
bezahlt _ ec	eHC9
bezahlt _ freuen	aIAC
bezahlt _ girocard	dM@A
bezahlt _ twint	fJA:
bezahlt _ visa	iNA6
bezahlt am	EC+b
bezahlt am #	CC.b
bezahlt haben	:@hA
bezahlt mit	tH1/
bezahlt mit girocard	dM@A
bezahlt per	hFB5
bezahlt sind	@EaM
bezahlt und	=KPX
bezahlt wir	aIAC
bezahlt wir freuen	aIAC
bezahlt über	jJI3
bezahlte	>Fo/
bezahlung	P;[H
bezahlung bei	BHk7
bezeichnung	5A9k
bezirk	Y9Y;
bezirksgericht	?DDa
bezirksschornsteinfeger	@=<g
bezoek	D]?S
bezorgd	HLCa
bezorger	a9^(
bezwaar	1a]:
bezwaar _ betekent	A>XP
bezwaar _ de	=Ef;
bezwaar _ geeft	HDaA
bezwaar _ kan	HL@b
bezwaar _ moet	KKd4
bezwaar _ ongegrond	C>MY
bezwaar is	@[CP
bezwaar is ongegrond	C>MY
bezwaar maakt moet	KKd4
bezwaar maken	=:YV
bezwaar maken betekent	A>XP
bezwaar maken geeft	HDaA
bezwaar ongegrond	F<i6
bezwaar schort	C@MY
bezwaar schort de	C@MY
bezwaar tegen	IIh3
bezwaar tegen de	IIh3
bezwaarschrift	ADj?
bezwaarschrift _ de	FEm1
beëindig	H>e<
beëindig _ betalingsachterstand	H>e<
beëindig wegen	H>e<
beëindig wegen betalingsachterstand	H>e<
beëindigd	E<PZ
beëindigen	JFf>
bg	W@PG
bg bau	[DU<
biasca	?BDb
biblioteca	AAEa
bic	:?<i
bici	?C9j
bieden	[IR=
bieden we	[IR=
bien	X,:j
bien _ la	cK=A
bien _ le	aIJ;
bien _ votre	fD4M
bien parvenu	aHI9
bien reçu	dDH)
bien reçu le	aIJ;
bien reçu votre	_FJ1
bientôt	?G=c
big	DAAa
biglietto	_c5>
bij _ #	7a4M
bij _ betal	7F1q
bij _ betalen	Z.JR
bij _ binnen	M?aE
bij _ boeken	aCL5
bij _ brief	>CBb
bij _ factuur	EBaD
bij _ in	<^a?
bij _ incasso	<Mg>
bij _ op	f:Y2
bij _ ophalen	OG[7
bij _ oud	Be>9
bij _ penningmeester	<EQV
bij _ per	?FXT
bij _ receptie	[F^2
bij _ uw	;=cF
bij _ van	9b<H
bij _ verzekeraar	UKU6
bij _ volgende	HLb@
bij _ zorgverzekeraar	V9HR
bij afhal	7>WO
bij afhalen	cHJ8
bij aflever	Z?U5
bij automatische	<Mg>
bij automatische incasso	<Mg>
bij betal	<GMa
bij de	_+NJ
bij de penningmeester	<EQV
bij de receptie	[F^2
bij de volgende	HLb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Hf=8
bij factuur #	Hf=8
bij het boeken	aCL5
bij het ophalen	OG[7
bij het oud	Be>9
bij lever	_G5J
bij met	b5S,
bij met betalen	b5S,
bij niet	<3<h
bij ons	c69T
bij oplever	?KaB
bij opname	BGf3
bij te	;<Gc
bij te betalen	A;Af
bij u	8YO[
bij u in	?_FR
bij uw	Q-XL
bij uw betal	;G;g
bij uw verzekeraar	UKS9
bij uw zorgverzekeraar	V9HR
bijbetal	fD@9
bijbetal _ ¤	eFA;
bijbetal van	eFA;
bijbetal van ¤	eFA;
bijbetalen	[CQ-
bijbetalen :	DDd8
bijbetalen : ¤	DDd8
bijbetalen _ ¤	DDd8
bijdrage	D+RZ
bijdrage _ #	<KAg
bijdrage _ dit	XCU7
bijdrage _ ingehouden	bM@K
bijdrage _ ¤	ZH9]
bijdrage voor	TAa3
bijdrage voor dit	XCU7
bijdrage wlz	^L@H
bijgevoegd	V9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<DEa
bill :	P6a@
bill : nil	QBY:
bill _ #	"aAY
bill _ :	/B=q
bill _ a	:;bN
bill _ and	NS^3
bill _ are	BbB>
bill _ at	K@^I
bill _ been	_Y8>
bill _ bill	G7aN
bill _ for	Gb>J
bill _ from	2dEU
bill _ full	aGAE
bill _ hold	FAe9
bill _ insurance	L;]L
bill _ is	aE@W
bill _ issu	Jc?;
bill _ it	@]V:
bill _ medicare	aG@C
bill _ nil	QBY:
bill _ not	G@K[
bill _ now	BHaF
bill _ on	HSa>
bill _ our	CIf;
bill _ paid	a?L8
bill _ pay	I@VR
bill _ the	@SVL
bill _ this	Z1ZA
bill _ to	8WUN
bill _ twice	FaE?
bill _ visa	;Ik5
bill _ you	AKe5
bill _ zero	;bF7
bill _ ¤	N9TM
bill as	GLc=
bill but	>?i7
bill come	>JaH
bill date	/;;r
bill date #	CGLc
bill date :	7KGn
bill for	d^'I
bill for #	A?Fg
bill for the	:[@U
bill for this	h==8
bill from	>NaE
bill has	Od;N
bill has been	Tf7>
bill in	e;Q3
bill in full	aGAE
bill is not	G@K[
bill is now	BHaF
bill it	]]:A
bill keep	Ff;J
bill look	F^?K
bill medicare	WAR?
bill no	aP5R
bill no #	@^:J
bill not	BWT4
bill number	=N<a
bill number #	DR>Z
bill of	?J=f
bill on	=@hF
bill on hold	FAe9
bill paid	<Nf?
bill patient	9Be<
bill pay	EIa?
bill payment	=HUa
bill period	EFEa
bill please	RVM:
bill please pay	LHf?
bill replac	G=i<
bill replac the	J>e@
bill the	VXW<
bill to	v9<2
bill to :	>GGa
bill to medicare	aG@C
bill to the	aLAB
bill total	S@U6
bill total ¤	S@U6
bill until	DLaC
bill was	QMZ8
bill was paid	a@Q8
bill was ¤	>F^H
bill withdrawn	1d[&
bill you	=h3O
bill you twice	FaE?
bill your	X8c-
bill your insurance	X=a.
bill yourself	@EQT
bill zero	JJc=
bill ¤	:]KK
bill ¤ zero	;bF7
bill's	=GKa
biller	;CDi
biller #	@GHc
billete	[l12
bimestre	G2Io
bin	8R?c
bin clean	WLa:
binnen # uur	B@^E
binnen _ #	<GWU
binnen _ bedenktijd	Fa?F
binnen _ maanden	GH9f
binnen _ monat	JK=c
binnen _ tagen	ECe>
binnen _ uur	B@^E
binnen _ weken	FH@f
binnen _ werkdagen	AG@b
binnen _ wochen	IN;d
binnen de	8[QL
binnen de #	CMaA
binnen de bedenktijd	Fa?F
binnen drie	GJ<d
binnen eine	JK=c
binnen eine monat	JK=c
binnen en	aF;S
binnen is	6CcL
binnen vier	HM<c
binnen vier wochen	JN@_
binnen vierzehn	HEg9
binnen vierzehn tagen	HEg9
binnen zijn	?FaO
bins	?A=i
biotonne	=99g
birba	Ca=K
bird	EABa
bis	?;Gl
bis # auf	KKCa
bis # bei	KKAa
bis # eur	B=h:
bis # gewähren	NO?a
bis # mit	LO@a
bis # märz	HLh6
bis # ohne	LM?b
bis # zu	FDcA
bis :	@L4m
bis : #	@L4m
bis _ #	;BJg
bis _ auf	KKCa
bis _ bei	KKAa
bis _ ende	;DaI
bis _ eur	B=h:
bis _ gewähren	NO?a
bis _ januar	MM@_
bis _ mit	LO@a
bis _ märz	HLh6
bis _ nicht	IE=c
bis _ ohne	LM?b
bis _ pay	GK7i
bis _ zahlung	LMi6
bis _ zu	FDcA
bis ende januar	MM@_
bis freitag #	ML?b
bis heute	@?TS
bis pay	CK3q
bis pay #	EL5n
bis spätesten	JI<c
bis spätesten #	LN@a
bis zum	5BR[
bis zum #	8CTW
bis zum ende	;DaI
bis zum pay	KN;d
biscuit	6B>l
bise	>=Ae
bisher	"6Y_
bisher nicht	7Al7
bisherig	8?i=
bisogno	dL=C
bit	TD:^
bite	9F?k
bite _ :	AIDb
bitte	8Q]P
bitte _ #	7=Ia
bitte _ angeben	G=;f
bitte _ anpassen	?Hj5
bitte _ bar	)3v,
bitte _ betrag	DDaE
bitte _ bezahlen	GaN;
bitte _ der	CIh8
bitte _ die	GaY3
bitte _ diese	K@^F
bitte _ einzahlen	aHM9
bitte _ gegenstandslo	F:XQ
bitte _ ihre	E?aD
bitte _ kopie	JFd:
bitte _ mehr	Bb=G
bitte _ mit	CA@c
bitte _ qr	?If;
bitte _ und	B@f>
bitte _ uns	JNc=
bitte _ wir	BHb?
bitte _ zahlen	X<UK
bitte _ zum	=INZ
bitte _ überweisen	u?6;
bitte _ überweisung	C>k:
bitte abtrennen	FAe:
bitte abtrennen und	FAe:
bitte als gegenstandslo	F:XQ
bitte an	GLf<
bitte an die	IMi6
bitte angeben	JG?a
bitte ausgefüllt	@Ci7
bitte bar	:HcE
bitte bei	HGaC
bitte betrachten	Kf9@
bitte betrachten sie	Kf9@
bitte bis	?HSW
bitte bis zum	>KOX
bitte den	:9K_
bitte die	9>UT
bitte diesen	DDaE
bitte diesen betrag	DDaE
bitte eine	JFd:
bitte eine kopie	JFd:
bitte für	V=a=
bitte für ihre	E?aD
bitte gleichen	>Be>
bitte gleichen sie	>Be>
bitte in	8Fi:
bitte mit	?FNY
bitte nicht	jV=*
bitte nicht bezahlen	Qc.A
bitte nicht einzahlen	bN8F
bitte nicht mehr	Bb=G
bitte nicht überweisen	y>.<
bitte noch	BKaF
bitte nur diese	LAaG
bitte selber	CBg:
bitte selbst	7GMa
bitte selbst zahlen	CJg:
bitte sorgen	aB;L
bitte sorgen sie	aB;L
bitte stet	IF>b
bitte stet angeben	IF>b
bitte vernichten	;iF.
bitte vernichten sie	Ic@>
bitte wegwerfen	DbL4
bitte zahlen	@V?c
bitte zahlen sie	@W=e
bitte zum	?E8i
bitte zum #	?E8i
bitte überweisen der	EIc?
bitte überweisen wir	BHb?
bitte überweist	LNaC
bitten	7ERZ
bitten um	HL=b
bitten wir	HKb=
bizum	Q3k6
bizum _ #	L9e7
bizum _ completado	<@e;
bizum _ del	KJ?b
bizum _ el	jI=5
bizum _ este	INg7
bizum _ me	KGf7
bizum _ transferencia	EL>a
bizum al	.Aj<
bizum al #	.Aj<
bizum ante	HG=f
bizum ante del	KJ?b
bizum de	HId;
bizum el	lF97
bizum el #	lF97
bizum gracia	dMA=
bizum no	<=n/
bizum no completado	<@e;
bizum no me	KGf7
bizum recibido	uG..
black	@@Db
blad	?AFh
blad #	BHKb
blad # van	BHKb
blad _ van	BHKb
blanc	DCGa
blatt	<[BY
blatt #	>@Jg
bleiben	+)mC
bleiben #	9Cm6
bleiben # ¤	9Cm6
bleiben _ #	91hB
bleiben _ ¤	9Cm6
bleibt	A%hH
bleibt _ #	IJ?a
bleibt _ offen	dG9J
bleibt _ zu	eF:N
bleibt bestehen	B;h8
bleibt der	FIn2
bleibt die	?;dC
bleibt ein	=FQX
bleibt fällig	;8~"
bleibt nicht	mB0I
bleibt nicht offen	dG9J
bleibt nicht zu	eF:N
bleue	GJJa
blijft	P"cG
blijft _ over	hH3D
blijft bestaan	G;^G
blijft niet	hH3D
blijft niet over	hH3D
blijft staan	75aL
blijft u	BIj4
blijft verschuldigd	9#~)
blijft voor	;ET]
blijven	4>bK
blk	AIKb
blk #	AIKb
blk # #	AIKb
blk _ #	AIKb
block	U;MP
block _ ten	]DX5
block of	]DX5
block of ten	]DX5
blue	==9l
bluey	EDCa
board	296x
boat	:GAi
body	CB?d
body corporate	DCCa
boedel	Z?[6
boek	aC7Q
boeken	V<PH
boekhoud	<b?A
boete	9cO@
boete _ administratiekosten	HG@b
boete _ ingetrokken	Eb@B
boete _ staan	HCf8
boete blijft	HCf8
boete blijft staan	HCf8
boete ingetrokken	Ga=@
boete is	@f><
boete is ingetrokken	Eb@B
bogotá	B@Da
boiler	c;AK
boiler service	aDBB
bois	M28d
boleta	BaIA
boleta _ #	4^MG
boleta _ fue	cF<C
boleta del	=cO5
boleta del #	=cO5
boleta ya	cF<C
boleta ya fue	cF<C
bolletta #	A@@d
bolletta :	g?8W
bolletta _ #	0O5h
bolletta _ :	VAZ@
bolletta _ a	^>IH
bolletta _ chiusura	IIg9
bolletta _ da	JD^<
bolletta _ di	AKaC
bolletta _ domiciliata	S?Z;
bolletta _ e	C>eF
bolletta _ il	@CGe
bolletta _ luce	cI<B
bolletta _ non	cP<E
bolletta _ pagata	^?V6
bolletta _ va	^AG<
bolletta _ ¤	<DP[
bolletta _ è	+:{3
bolletta ancora	<Ee?
bolletta annulla	DBaJ
bolletta annulla e	DBaJ
bolletta da	?@h4
bolletta della	cI<B
bolletta della luce	cI<B
bolletta di	9ZXD
bolletta di chiusura	IIg9
bolletta domiciliata	v:1.
bolletta già	dKC7
bolletta già pagata	dKC7
bolletta n	2O9a
bolletta n #	6U=]
bolletta non	G8k+
bolletta non domiciliata	=De?
bolletta non pagata	HCaE
bolletta non è	2Br8
bolletta precedente	Q3[4
bolletta questa	BLcF
bolletta questa va	BLcF
bolletta resta	EKaE
bolletta resta da	EKaE
bolletta stimata	HYN@
bolletta va	?KaG
bolletta va pagata	?KaG
bolletta è	mP1:
bollette	(:gN
bollette _ :	5BaM
bollette _ sono	JMb<
bollette precedenti	-=gD
bollette precedenti :	5BaM
bollette precedenti sono	JMb<
bollettini	O?RP
bollettino	IGd=
bollettino _ :	XL?X
bollettino _ c	=<aJ
bollettino _ non	bEC2
bollettino _ più	La@B
bollettino _ è	]FJ>
bollettino allegato	XB6e
bollettino di	;;TW
bollettino non	ZaF4
bollettino non più	La@B
bollettino non è	]FJ>
bollettino postale	5G]N
bollo	/TXM
bollo _ #	;g1H
bollo _ zero	24u-
bollo auto	aC:Q
bollo ¤	14p<
bollo ¤ zero	24u-
bolzano	?A@e
bomba	hB4D
bon	V9OP
bon #	2A=r
bon _ #	8IeD
bon _ déduit	ELe3
bon cadeau	Z=a0
bon d'achat	b9[.
bon d'achat déduit	LNZ;
bond	N=JY
bond _ je	RI[?
bonifica	9?P]
bonificación	)lCE
bonificación #	<k@1
bonificación # %	<k@1
bonificación _ #	GcK7
bonificación _ %	<k@1
bonificación del	GcK7
bonificación del #	GcK7
bonificación por	BAg:
bonificado	:l:2
bonificado _ #	:l:2
bonificado al	:l:2
bonificado al #	:l:2
bonificamo	KNh5
bonificamo el	KNh5
bonifici	jB;7
bonifico	-;a]
bonifico _ entro	DMd<
bonifico _ il	:G6o
bonifico _ la	0MoF
bonifico _ non	?Ke:
bonifico _ rid	ALk2
bonifico _ saldo	dN<L
bonifico _ è	QL]5
bonifico a saldo	dN<L
bonifico bancario	4I[N
bonifico del	_GP1
bonifico del #	_GP1
bonifico entro	DK5n
bonifico entro il	DK=g
bonifico per il	>J@c
bonifico per la	0MoF
bonifico ricorrente	UMY6
bonifico sdd	>Kh6
bonifico sdd non	?Ke:
bonjour	G:Ci
bonne	A^S>
bonne année	EF>c
bonne arrive	?h>8
bono	[WZ5
bono _ #	h<I5
bono _ :	8Fp0
bono de	a@S;
bono de #	a@S;
bono social	3BTU
bons	4:bX
bonu	A7QX
bonu _ :	=B<f
bonu _ applicato	^NJ9
bonu sociale	F=YL
bonu sociale applicato	^NJ9
book _ #	3ACt
book _ on	IgG8
book for	AGHa
bookkeep	E?Da
booster	?J>e
booster due	BL>c
boot	BCAc
bordereau	Ac>B
borehole	GECa
borg	c4CG
borg _ niet	KJk5
borg terug	C@j5
borgo	?ACc
borne	Y8?P
borough	98Ld
borrador	2|(+
borrow	@@Ab
borrower	=D@h
borrower :	=D@h
borsa	EIm1
borsa regionale	GKj4
borsellino	]7[8
both	9?6t
bought	9=7n
bounc	H@m5
bounc _ will	VMY?
bounc we	VMY?
bounc we will	VMY?
boursier	>_M<
bovenstaand	QGY8
bovenstaand bedrag	QGY8
bovenstaande	D?=f
bowl	9=aQ
bowl club	<>]O
box	W41e
box #	:A>k
box _ #	=N>e
boyd	FHEa
bozen	?>Bc
bozza	5w.+
brace	J]5N
braille	EAAb
brake	DCAb
brake pads	DCAb
bramble	EaAD
branch	3:V]
branch #	CEDe
brandl	^:8_
brandstof	?;]Q
brandt	=<An
brauchen	_=FK
brauchen _ nicht	XG@U
brauchen _ zu	aDJ?
brauchen nicht	eDD=
brauchen nicht zu	aDJ?
brave	BT?[
breakfast	EKGb
bremsbeläge	==Cg
brendan	>GGa
brengen	48eH
brengen we	:;r.
brengen wij	DE=h
brengen wij ¤	IL3j
brest	7KLi
bridge	7C@i
brief	4K1p
brief _ u	Hg>H
brief is	Fa;F
briefje	M^>L
bright	CBCa
bring	-:Ra
bring _ account	8EWQ
bring a	EF9f
bring it	ELGa
bring the	?GaC
bring your	:EYO
bring your account	:E[L
bringen	<CAd
bris _ glace	aKR;
bris de	aKR;
bris de glace	aKR;
british	DIIa
broadband	8:Ka
broadband :	LDc?
broken	DE@c
broker	DCAb
bronze	DFGa
brother	>>@k
brought	%7Y]
brought _ :	7Fl7
brought _ ¤	BGd;
brought forward	'9]V
brought forward :	7Fl7
brought forward ¤	BGd;
brouillon	;z-.
brutto	15R[
brändli	BBEc
brömmelkamp	WC@U
bso	CB:e
btw	0.Kx
btw #	GF6l
btw # %	GF6l
btw _ ¤	8>cG
btw verlegd	8:eK
btw vrijgesteld	H>;g
buchen	ZBb0
buchen _ betrag	gID<
buchen _ die	;KdA
buchen _ wie	fL<<
buchen _ wieder	<Ld@
buchen den	jIB9
buchen den betrag	gID<
buchen nicht	=EVO
buchen nicht ab	=EVO
buchen wir	MCf7
buchen wir die	;KdA
buchen wir wie	fL<<
buchen wir wieder	<Ld@
buchhaltung	3lC5
buchung	DaAB
budget	RaB?
buen	A@[O
buena	BAAb
build	=IWX
build _ to	DOaI
build society	?IXV
build society to	DOaI
building	ZB@S
buiten	-;hU
buiten _ bundel	<MOY
buiten de	2<lF
buiten de bundel	<MOY
buitenland	9;S[
bulb	HKDa
bulk	i5B9
bulk _ no	f;;>
bulk _ to	aG@C
bulk bill	j7C1
bulk bill no	f;;>
bulk bill to	aG@C
bulletin _ dessou	aGN=
bulletin ci dessou	aGN=
bulletin qr	GD>a
bundel	<MOY
buon anno	DJ9g
buona	4<]T
buone	?FF_
buone feste	?FF_
buongiorno	?BCd
buoni	V=_F
buono	d1T9
buono _ copre	]BQ;
buono _ differenza	U>a9
buono regalo	]@T2
buono usato	U>a9
buono usato differenza	U>a9
buraliste	=GI]
buraliste agréé	>HMY
bureau	3BS_
bureau _ poste	?Ai6
bureau de	<<dC
bureau de poste	?Ai6
buren	9]9V
burial	EABc
bursar	AADe
bursary	ZA:U
bus	N=4c
bus #	<DGb
busines	R8EZ
busines _ before	IMc>
busines day	@MYQ
busines days before	IMc>
busse	Da;D
busta	^?AP
busta _ la	;IeL
busta paga	_AN2
busta paga la	;IeL
busy	CCDa
busy bees	CCDa
but	*2gV
but _ still	KLc;
but _ the	D?aE
but not	D@aF
but not the	E@aD
but the	;J]N
but your	?MVW
butti	,mL<
butti pure	6h??
butti via	DbC=
button	DAFb
bußgeld	?Q_?
bußgeldstelle	;<[Z
bv	98<m
by #	9HKm
by # april	=J4w
by # august	GM8i
by # dec	FH>c
by # feb	@J<n
by # february	7I9}
by # jan	>M.z
by # january	>KFm
by # june	;@p4
by # march	=I6r
by :	ID-n
by : #	3K8u
by _ :	KFa?
by _ april	=J4w
by _ at	eJZ.
by _ august	GM8i
by _ bank	.EhJ
by _ before	>Lk4
by _ card	aL>M
by _ committee	GaU7
by _ credit	aGK9
by _ date	?I_J
by _ debit	eGO;
by _ dec	FH>c
by _ denplan	YJU:
by _ direct	fNF8
by _ employer	fMB:
by _ ending	jKH4
by _ feb	@J;n
by _ february	7I9}
by _ invoice	EaEG
by _ jan	>M.z
by _ january	>KEn
by _ june	;@p4
by _ landlord	dK:D
by _ march	=I6r
by _ method	EOc>
by _ mortgage	gH:>
by _ no	^j8.
by _ on	aa9B
by _ or	<HbG
by _ order	iGR*
by _ owner	GKn2
by _ to	=KYQ
by _ under	^8^6
by _ with	SG]@
by _ ¤	I?1i
by adjustment	?h?7
by another	EOc>
by another method	EOc>
by banker's	aIN8
by banker's order	aIN8
by bpay	aL>Q
by card :	<Nq+
by card at	hK<9
by card on	EK;f
by card ¤	*K;s
by cash	MOd=
by cash or	MOd=
by check	;KTZ
by cheque	8KeC
by council	@eC=
by credit	Z[H<
by credit card	[OQ=
by customer	GEc=
by direct	eGO;
by direct debit	eGO;
by february	3H?s
by february #	3H?s
by fri	LL?b
by fri #	LL?b
by friday	@EPa
by friday #	FI3q
by insurance :	_NJ:
by invoice	Es+3
by invoice #	Gf;=
by itself on	aNI?
by jan	BK7l
by jan #	BK7l
by january	<G=l
by january #	<G=l
by mail	?GRT
by march	FNGa
by march #	FNGa
by medicare	eE=E
by medicare no	eHD7
by mistake	8k<>
by mistake please	DaEA
by patient	XM]9
by payer	J;gA
by phone	QBb>
by phone #	aMC?
by policyholder	HMe;
by policyholder :	HMe;
by post	@B5n
by stand	aJV4
by stand order	aJV4
by telephone	FJbA
by the #	9DEk
by the committee	GaU7
by the date	DIaF
by then	>D5n
by us	AM?b
by vhi	aEBA
by visa	dKB<
by you	E=Ga
by your	]AX=
by your bank	.EhJ
by your denplan	YJU:
by your employer	fMB:
by your landlord	dK:D
by your mortgage	gH:>
bénéficiaire	W@<a
bénéficiez	>Xa@
bücher	2KfQ
büro	@?<h
c	CJCc
c #	6UMT
c # #	=DVY
c # is	FBg8
c _ #	M;Gd
c _ :	d@0E
c _ d	DJc>
c _ is	D@aJ
c c	Q8[D
c c #	YD9W
c f	b@3H
c o d	DJc>
c'est	BQBa
c'est _ simple	=Fg:
c'est la	:E:f
c'est le	]F<Q
c'est plus	@Ic>
c'est plus simple	@Ic>
c'est votre	bKD<
c'è	a37a
c'è _ da	g7>G
cabin	;I>h
cabinet	R6WN
cabinet votre	HNb>
cada	S?@]
cada mes	mJ89
cada vecino	>JaH
cadastrale	@FCa
cadeau	bXM.
cadeau abonnement	h=E3
cadeaubon	V2b9
cadeaubon _ het	e@=>
cadeaubon _ nog	XCQ;
cadeaubon dekt	YDV>
cadeaubon verzilverd	XCQ;
cadeaubon verzilverd nog	XCQ;
caducada	;Ag8
caducado	=Jk=
caducado y	JMaC
caf	R8^C
cahier	;EOa
cahier de	?HQW
caisse #	eG??
caisse _ nous	HH>a
caisse d'allocation	=DL]
caisse maladie	bH?I
caisse ne	<CR[
caissier	g@-A
caja	c-IO
caja #	hD49
caja _ #	bKD>
caja _ ahorro	SKX?
caja de ahorro	SKX?
caja el	bKD>
caja el #	bKD>
cajero	3CbM
cajero o	<KXX
cak	?aa9
cak _ de	DaZ5
cake	CCFa
calculée	CJ?b
calendario	:A=m
call	8GUa
call #	DDm7
call # #	5Eo:
call _ #	2=q;
call _ automat	NOd<
call _ charge	EU]:
call _ with	KOaA
call _ you	JG=e
call _ your	ZW=I
call _ ¤	?D?b
call from	aJ?G
call off	IgB7
call our	NOd<
call our automat	NOd<
call out	:PIX
call out charge	EU]:
call the	KJ?^
call to	@DQ[
call us	;J^L
call us with	KOaA
calle	@DFc
calle _ #	BFIc
calloway	AA@g
callum	CADe
cambia	76eZ
cambiar	=RDZ
cambiar la	HOaA
cambie	EFk5
cambio	Z'YI
cambio #	iH2;
cambio :	gLC7
cambio : #	gLC7
cambio _ #	aIA@
cambio de	6=5p
came	=<Hf
came _ ¤	FI?d
came to	HJAa
came to ¤	HJAa
camera	<;@h
camp	N93g
camp _ ¤	GMCa
camp cost	GMCa
camp cost ¤	GMCa
camper	>C?f
campo	<B=i
campu	=C6i
campu _ #	DH?c
can	@CU[
can _ cancell	OOi7
can _ drop	LMd;
can _ it	YG8[
can _ made	JO;d
can _ this	ILk5
can _ to	GNe=
can be	1FSa
can be cancell	OOi7
can be made	JO;d
can ignore	GMn0
can ignore the	KOg:
can ignore this	JNe:
can see	aG@A
can you drop	LMd;
can't	/9Gk
can't _ it	JIAa
can't _ the	AJBa
can't _ this	FLh8
can't be	@FUR
canada	?EGd
canal	FGIa
canali	<CaG
cancel	U:WO
cancel _ order	LLd=
cancel _ penalty	I>j7
cancel any	JNk5
cancel it	YNZ?
cancel the	I[X?
cancel this	C?l5
cancel your order	MLd<
cancelación	<3bK
cancelación : #	IKbA
cancelación _ #	IKbA
cancelada	cS=B
cancelada _ factura	X@Y4
cancelada _ rede	WDV=
cancelada _ se	L?g:
cancelada con	d;D5
cancelada en	_@S8
cancelada en rede	WDV=
cancelada esta	XHO>
cancelada esta factura	XHO>
cancelada no	L?g:
cancelada no se	L?g:
cancelada por	4lG5
cancelada sin	Bi;?
cancelado	mI%@
cancelado _ #	;eHF
cancelado _ del	LaBG
cancelado _ el	8gEA
cancelado ante	Ge>B
cancelado ante del	LaBG
cancelado el	<g<L
cancelado el #	<g<L
cancelado en	j:64
cancelado por	9h=J
cancelar	21z3
cancelar el	8AbG
cancelar en	=Bg6
cancelar la	L<l/
cancelaremo	MF>c
cancell	4iS<
cancell #	Ae[&
cancell # #	AgN.
cancell :	Ii87
cancell _ #	;Uc:
cancell _ are	8:k8
cancell _ customer	GEc=
cancell _ despatch	KQZ@
cancell _ dispatch	LaAD
cancell _ do	Bg>D
cancell _ is	G=o1
cancell _ no	Ka@D
cancell _ not	:h?=
cancell _ payer	J;gA
cancell _ the	DMaA
cancell _ you	CX>W
cancell after	I=h<
cancell and the	N@XL
cancell and you	Na@H
cancell appointment	<>e@
cancell appointment are	<>e@
cancell before	Kb@D
cancell before dispatch	LaAD
cancell by	?9_N
cancell by customer	GEc=
cancell by payer	J;gA
cancell by your	KLe;
cancell do	:h?=
cancell do not	:h?=
cancell from	L[Z:
cancell if	NLm2
cancell if the	ONe:
cancell please	?aM9
cancell see	Lj;4
cancell so	Ea@X
cancell within	H^I@
cancell your	B@aJ
cancellata	@h::
cancellati	7i?4
cancellation	3-bU
cancellation _ non	G8aN
cancellation charge	@6WO
cancellation fee	H=cC
cancellation for	G8ZV
cancellation for non	G8aN
cancellazione	ICaA
cane	CC?a
canna	@CDd
canna fumaria	CDGa
cannot	)1}/
cannot _ used	BGdA
cannot be	3Fr;
cannot be used	BGdA
canone #	?EJk
canone _ #	5DDg
canone _ già	VHQ<
canone _ locazione	DHCa
canone _ non	B:l8
canone _ è	WIT9
canone d'affitto	VHQ<
canone d'affitto già	VHQ<
canone di	>YAY
canone di locazione	DHCa
canone tv	P?UP
canone tv non	HEc>
canone tv è	WIT9
canone è	P>MV
canoni	5DgF
cantidad _ indicada	VBV?
cantidad arriba	VBV?
cantidad arriba indicada	VBV?
cantidad que	?CWX
cantine	Y5GU
cantine _ :	O>Z=
cantine _ fermée	AIGa
cantine _ mars	XLV>
cantine _ mois	YKM>
cantine d'octobre	UGV2
cantine d'octobre :	UGV2
cantine de	OG^3
cantine de mars	XLV>
cantine du	YKM>
cantine du mois	YKM>
cantine est	bE>I
cantine et	DId@
cantine octobre	JF_2
cantine octobre :	JF_2
cap	VC@S
capaciteitstarief	ABBf
caparra	[0a6
caparra _ #	EF>f
caparra _ il	WJ@U
caparra _ saldo	U<Z:
caparra ricevuta	:Jd=
capital	68<n
capital _ #	<FDg
capital de	BKJa
capital de #	BKJa
capital pendiente	MH?_
capitale	Q+bH
captain's	DDBd
car	?KKZ
car insurance	FJDa
card	C<Fi
card #	FC:_
card :	:CZX
card : visa	3KWY
card : ¤	<LQW
card ;	9MTW
card _ :	LIbD
card _ be	aL?J
card _ been	AbAB
card _ can	5JfB
card _ charg	jK;6
card _ declin	;Lj8
card _ file	_8a1
card _ hand	ANb@
card _ have	aHT<
card _ in	]Ka5
card _ keep	_GR5
card _ not	:JaP
card _ reception	ECj3
card _ that	_IT8
card _ the	ND3e
card _ visa	3KWY
card _ you	lIN1
card _ ¤	_K@R
card at	PB_;
card at reception	FCa=
card before	<Kk5
card before #	<Kk5
card by	?I_G
card cheque	-Lad
card detail	LDo.
card ending in	aKW6
card has	>LdD
card have	@aDB
card issuer	ENd;
card machine	pJD4
card no	=CaK
card on	W:YC
card on file	_8a1
card or	=K?f
card payment	kDO%
card payment :	LMn8
card payment can	5LaN
card payment ¤	uO+J
card saved	MHb8
card saved in	SN];
card so	FCj-
card so that	_IT8
card statement	D7>e
card to	@MOW
card to hand	ANb@
card was	_HO<
card was charg	jK;6
card was declin	?Me=
card we	bGV2
card we have	aHT<
card we keep	YKR?
card you	]FT?
card you keep	]JP;
card ¤	*K;s
card ¤ #	*K;s
cardiologica	<A9f
care	fD[3
care #	eI=<
care _ the	aHD?
care approv	@a?A
care of	bA/O
care of the	aHD?
carencia	DFh7
carer	ADEa
caretaker	BB=e
carga	k81I
carga _ mes	aL@A
carga cada	aL@A
carga cada mes	aL@A
cargada	mE9:
cargada _ #	gI9C
cargada con	gI9C
cargada con #	gI9C
cargado	o<+L
cargado _ cuenta	dF@<
cargado _ su	iF4F
cargado en	m@78
cargado en cuenta	dF@<
cargado en su	jG;F
cargamo	hL><
cargan	PJ^9
cargar	*Fu@
cargar _ recibo	=Li8
cargar _ su	@KaI
cargar en	@KaI
cargar en su	@KaI
cargaremo	aEO0
cargaremo #	jM6E
cargaremo # ¤	jM6E
cargaremo _ cuenta	ALaF
cargaremo _ recibo	eK<F
cargaremo _ su	dL>A
cargaremo _ ¤	jM6E
cargaremo el	dL=E
cargaremo en	ZJR7
cargaremo en cuenta	ALaF
cargaremo en su	dL>A
cargará _ la	oNA5
cargará en la	oNA5
cargo #	eEB>
cargo # #	eEB>
cargo :	jKQ5
cargo : #	jKQ5
cargo _ #	kEV0
cargo _ :	hK5G
cargo _ a	e<C4
cargo _ asegurado	<Ll6
cargo _ cliente	=Dl1
cargo _ cuenta	m@P,
cargo _ en	<Dg@
cargo _ huésp	BMaD
cargo _ la	g=B?
cargo _ paciente	5DCe
cargo _ pago	6CX[
cargo _ quien	aK@C
cargo _ su	eGL+
cargo _ tarjeta	L=c3
cargo a	a=V"
cargo a la	nJ4>
cargo a su	[HW.
cargo a tarjeta	J=c4
cargo automático	U<W.
cargo automático a	T@Q:
cargo de	f9M5
cargo de la	];LC
cargo de quien	aK@C
cargo del	A/bM
cargo del asegurado	<Ll6
cargo del cliente	=Dl1
cargo del huésp	BMaD
cargo del paciente	5DCe
cargo el	?Ne9
cargo en	~?@"
cargo en cuenta	m@P,
cargo en su	dM>E
cargo fijo	880n
cargo por	&jER
cargo por pago	6CX[
cargo rechazado	:JgH
cargo rechazado en	:JgH
cargo recurrente	_6L.
cargo recurrente a	|B"=
cari	;E8i
carico	i/[0
carico :	=L^K
carico _ #	5Bo4
carico _ :	4Kh=
carico _ cliente	<GBc
carico _ comune	o?;,
carico _ dipendente	<LeA
carico _ ditta	ZHS=
carico _ famiglia	8MdD
carico _ paziente	QIY?
carico _ servizio	PEV@
carico _ ssn	hG9;
carico _ zero	nJ2D
carico del	]8Q<
carico del cliente	<GBc
carico del comune	o?;,
carico del dipendente	<LeA
carico del paziente	QIY?
carico del servizio	PEV@
carico del ssn	hG9;
carico dell'assicurato	7EaO
carico dell'assistito	DCf9
carico dell'azienda	cB@=
carico dell'inquilino	7Ef<
carico dell'ospite	3Dl9
carico della	X9JO
carico della ditta	ZHS=
carico della famiglia	8MdD
carico ¤	]?S7
carico ¤ #	7Bk9
carmen :	YMS=
carnet	dEP3
carnet _ #	dFS0
carnet de	dFS0
carnet de #	dFS0
carnevale	>FAd
caro	Q@HZ
caro socio	XHS=
carpet	GFCa
carpintería	CADb
carretera	>1Eg
carri	^>-a
carriage	>C@c
carrossier	_FF=
carrozzeria	ZBQ>
carrozzeria _ paghiamo	TJX<
carrozzeria la	TJX<
carrozzeria la paghiamo	TJX<
carrozziere	FGd8
carry	LJ8d
carry on	OL=^
cart	SC>[
carta	k5b%
carta #	_Ma"
carta # scaduta	?Ac?
carta # transazione	Z>P=
carta _ #	sA-6
carta _ addebito	?Ke=
carta _ al	aEJ;
carta _ alla	BLd:
carta _ credito	X5[7
carta _ il	V=k/
carta _ pago	.SRR
carta _ scaduta	9>j:
carta _ termina	WJW<
carta _ transazione	Z>P=
carta _ è	GDg9
carta a	XC=U
carta che	cIQ:
carta che termina	WJW<
carta come	dID:
carta de	-SQS
carta de pago	.SRR
carta di	_2Y/
carta di credito	X5[7
carta non	>?s*
carta non è	JDd:
carta o	;KLa
carta registrata	d5U7
carta riuscito	kL4D
carta è	DEc?
carte #	Maa"
carte # débitée	gE=9
carte _ #	V?X>
carte _ :	^>H6
carte _ a	HHe4
carte _ au	QFa;
carte _ crédit	?7^P
carte _ débitée	oD37
carte _ en	9:XX
carte _ enregistrée	QJX=
carte _ est	;Fh<
carte _ expirée	:<gC
carte _ le	Ja1I
carte _ non	EFc=
carte _ ou	=KVR
carte _ pas	ILn1
carte _ refusée	5;Y[
carte _ se	dM=G
carte _ terminant	MJY?
carte _ vous	O>Z@
carte _ à	bNAC
carte bancaire	W?[7
carte bancaire #	GIb2
carte bancaire :	W?M:
carte bancaire a	CJa>
carte bancaire le	aKFB
carte bancaire ou	>JXP
carte bancaire refusée	>Gd<
carte de	86XY
carte de crédit	?7^P
carte enregistrée	e7S,
carte enregistrée a	RLa:
carte enregistrée expirée	:@hD
carte enregistrée le	fB@?
carte expirée	AGf;
carte le	qK;1
carte le #	qK;1
carte merci	JEa6
carte n'a	JOg8
carte n'a pas	JOg8
carte n'est	MMe=
carte n'est pas	MMe=
carte o	ABBe
carte ou	@K8g
carte présentée	cK>?
carte présentée au	cK>?
carte que	O>Z@
carte que vous	O>Z@
carte se	MJY?
carte se terminant	MJY?
carte visa	>ALa
carte vitale	EGc=
carte vitale non	EFc=
cartella	8mV.
cartella _ pagamento	?9dA
cartella di	?9dA
cartella di pagamento	?9dA
cas	96^O
cas _ paiement	JJi5
cas _ retard	FH9e
cas de	><YP
cas de paiement	JJi5
cas de retard	FH9e
casa	Bg%Q
casa #	@A>g
casa _ #	BBGb
casa de	B>@d
case #	ADHb
case _ be	?Gf=
case _ clos	aY8?
case is	eT1G
case is clos	aY8?
case will	?Gf=
case will be	?Gf=
casero	^Z8'
casero _ perdona	>iA0
cash	a(ZA
cash #	eJ>;
cash # #	eJ>;
cash :	eJ=;
cash : ¤	eJ=;
cash _ #	^IX6
cash _ by	fL9<
cash _ card	@Kd=
cash _ cheque	7IGf
cash _ delivery	XH[5
cash _ or	;KOZ
cash _ this	QDe3
cash _ transfer	FJ@a
cash _ ¤	eJ=;
cash at	aN@A
cash at the	aN@A
cash cheque	7LUV
cash cheque or	<LPW
cash in	<EDc
cash on	XH[5
cash on delivery	XH[5
cash or	-?S^
cash or card	@Kd=
cash or cheque	=KSS
cash or transfer	FJ@a
cash please	=AXN
cash recd	b@_3
cash receiv	nK32
cash through	BMe9
cash through the	BMe9
casilla	<=W^
caso _ de	A]P:
caso _ ritardo	KJ6g
caso di	>>ZQ
caso di ritardo	KJ6g
caso omiso	@_EJ
caso omiso de	A]P:
cassa	S97h
cassa _ #	fG4P
cassa automatica	WL]6
cassa malati	NB?d
casse	:IBh
cat	;7;k
catastral	:<@i
catastral #	BGFe
categoría	@GSY
categoría especial	FLa<
causale	@A=e
causale :	DFBa
caution	F;VU
cauzionale	Q<g3
cauzionale :	aJN?
cauzionale _ ¤	GBaB
cauzionale non	EFaF
cauzione	f=K6
cauzione non	HFb>
cave	??Bf
cb	i/k"
cb #	n=K4
cb # débitée	eD8@
cb _ débitée	eD8@
cb effectué	bG?B
cb à	aKAE
cbu	eI;@
cbu _ en	_K;H
cbu terminada	_K;H
cbu terminada en	_K;H
cc	CCAc
cdmx	?;?h
ce #	9?Cl
ce _ :	U>JM
ce _ ci	LaM7
ce _ de	Yk6:
ce _ est	KWa4
ce _ il	7Z[5
ce _ je	aHE?
ce _ la	YF6_
ce _ le	MC4g
ce _ merci	XLV<
ce _ ne	B=_Q
ce _ nous	MNo6
ce _ par	=GVY
ce _ sera	dJBE
ce _ vous	LAaB
ce compte	=Kh;
ce contrat	BaAC
ce courrier	<QQT
ce document	_H5Y
ce délai	DCDb
ce dépannage	U@[9
ce formulaire	KMb>
ce jour	Y:XD
ce jour :	V>FN
ce loyer	[BN7
ce mois	ObE3
ce mois ci	LaM7
ce montant par	=GVY
ce montant sera	dJBE
ce que	V?SI
ce que vous	>G]H
ce rappel	A>l6
ce titre	C[2f
ce titre de	Jc?J
ce trimestre	c:S5
ceci est	GZT7
cedar	:DCa
cedolino	[CV@
ceduto	DDa@
celle	1cPE
celle _ #	9Fh;
celle ci	>nM'
celle de	9Gg<
cello	d=AF
celui	5VUK
celui _ #	F_L>
celui du	F_L>
celui du #	F_L>
cemetery	E>Dd
cena sociale	XHS=
center	@BBa
centraal	Z<LJ
centraal beheer	[AO9
centre	L7+i
centre #	bKA>
centre _ du	HKDa
centre de	BFEa
centre hospitalier	EI=e
centrepay	^DV4
centrepay deduction	RD_;
centro	]E6[
ceramic	@BCd
cero	Vp"9
cerrada	BKLa
certifi	FC?a
certificado	:n>.
certificado _ donativo	BcA:
certificado de	;n61
certificado de donativo	BcA:
certificat	EF<d
certificate	G<Ba
certificato	EF<d
ces	XE?V
cessata	>NaX
cessato	GAf:
cession	WFd7
cestinare	;iB7
cestini	AdD<
cestini pure	AdD<
cet _ d'échéance	KaCB
cet _ de	DWZ9
cet _ ne	?W7U
cet appel	DWZ9
cet appel de	DWZ9
cet avis	>a9P
cet avis d'échéance	KaCB
cet avis ne	?W7U
cette	iQA;
cette _ :	cI7S
cette _ ?	<@[P
cette _ a	jY(J
cette _ annule	ICbG
cette _ comme	b@K7
cette _ directement	c??A
cette _ en	fK?8
cette _ est	Q[;R
cette _ la	6fN:
cette _ merci	VaI3
cette _ n'est	JDf5
cette _ ne	<Dk5
cette _ pour	]L@Q
cette _ sera	aJFB
cette _ sous	LM<c
cette _ votre	1=q:
cette _ vous	ZX>A
cette _ à	ZB<Z
cette année	[c1D
cette cotisation	f>=<
cette date	F>RT
cette dernière	WXH@
cette dette	@aG?
cette facture	hPL(
cette facture ?	=GaF
cette facture a	]_1@
cette facture annule	ICbG
cette facture est	Zd;9
cette facture merci	]<MA
cette facture n'est	JDf5
cette intervention	KQZ7
cette lettre	F<Ea
cette licence	QE[=
cette note	Ma@K
cette relance	D8o5
cette réparation	YGa5
cette somme a	cEEA
cette somme est	H@9h
cette somme sera	fKF@
cette somme sous	LM<c
cette échéance	f=L0
cfa	FJEa
cfdi	#za)
cfdi cancelado	6t:1
cfdi que	LEaB
ch	>ECf
ch #	>GDd
ch # #	>GDd
ch _ #	>GDd
chair	5ACf
chambre	98La
chambre particulière	>:PY
chang	:UKT
chang _ #	DJIa
chang _ mind	BX@N
chang on	CIDa
chang on #	DJIa
chang your	AV@R
chang your mind	BX@N
change	i.L?
change :	cI;B
change : ¤	eJ=;
change _ :	n?41
change _ amount	;Ng;
change _ ¤	eJ=;
change given	j>I(
change the	;Mg=
change the amount	;Ng;
change to	>MKa
changé	=A_G
chantier	9g;K
chapa	6?fB
chapel	EEFc
chaque	X57a
chaque mois	dGT/
charg	a=U?
charg #	N_8P
charg : #	4K;l
charg : ¤	eLE4
charg _ #	]B;V
charg _ :	N:n2
charg _ card	j?X2
charg _ full	a9[7
charg _ on	ZI_8
charg _ the	cW?<
charg _ this	d9DM
charg _ visa	cLA@
charg _ you	5Eg=
charg _ your	a^:4
charg _ ¤	XCU?
charg are	IMj6
charg at	@Fd<
charg at ¤	5JaF
charg by	FLe<
charg courant	5CMe
charg for	7QGY
charg for the	K_>E
charg from	?L_G
charg from #	?LaG
charg in	W:ZE
charg in full	a9Y9
charg on	QY8M
charg on #	gKB<
charg revers	@Rd8
charg the	iK>:
charg to	~5>"
charg to card	gCA;
charg to the	f@A?
charg to visa	cLA@
charg to your	fG==
charg ¤	X@NI
charg ¤ #	eB9L
charge	;a;a
charge #	;4_R
charge # #	@IGc
charge # night	B=[H
charge # ¤	3No7
charge : #	#KjI
charge : zero	oM0?
charge : ¤	DA3i
charge _ #	E9TX
charge _ :	8aEP
charge _ after	;[R3
charge _ as	CUX>
charge _ been	Fg;>
charge _ cancell	FZQ@
charge _ de	WL?S
charge _ has	Jd<A
charge _ hw	G@@c
charge _ l'assurance	3HeQ
charge _ la	R=g9
charge _ le	mE85
charge _ licence	[MN?
charge _ night	B=[H
charge _ not	IAe?
charge _ paid	aEO@
charge _ par	BKl.
charge _ patient	^9IF
charge _ somme	BMc=
charge _ stand	ICe;
charge _ the	6fD?
charge _ this	bB>P
charge _ time	Dc>F
charge _ totalité	iF6C
charge _ tw	W@W:
charge _ votre	_F1X
charge _ wk	@][9
charge _ you	a?P.
charge _ your	9GbP
charge _ zero	W?O5
charge _ ¤	P74l
charge and	PGb6
charge and you	RMZ8
charge cpas	TGW4
charge de la	aHY(
charge du	Z@JH
charge en	bF;H
charge en totalité	bF;H
charge for the	8aHI
charge for this	bB>P
charge has	FcC>
charge has been	Fg;>
charge is	5cCO
charge is ¤	>A=h
charge it	YIZ?
charge la	XKR6
charge la licence	[MN?
charge my	IHd6
charge notice has	Ka@E
charge notice hw	G@@c
charge notice tw	W@W:
charge notice wk	@][9
charge of	HDCa
charge par	H:TS
charge par l'assurance	3HeQ
charge par la	F?^R
charge par le	mE85
charge par votre	_F2W
charge refusée	AJDa
charge stand	ACc?
charge still	ICe;
charge still stand	ICe;
charge the	TI_8
charge the card	UI]:
charge this	Dc>F
charge this time	Dc>F
charge to	gL:7
charge to you	bBD>
charge waiv	>p26
charge waiv as	CUX>
charge was	aaL0
charge withdrawn	@h85
charge zero	qL27
charge zero ¤	qL27
charge ¤	;4X_
charge ¤ #	M6Da
charge ¤ zero	3?n=
charge à	oI;,
charge à #	oI;,
chargeback	;Jc>
charity	9Se4
charity _ approv	@a?A
charity care	:Uf0
charity care approv	@a?A
chat	>>:l
chauffage	<<Cj
che	QJ.j
che _ a	<KFa
che _ con	dIJ;
che _ ha	UBZ=
che _ versa	aC>M
che _ è	DC9g
che ci	bH?E
che ha	aI9[
che il	CEEa
che la	X@CY
che le	aMG>
che lo	<H]T
che non	FEAa
che resta	5GXV
che resta a	<KFa
che termina	]IN>
che termina con	]IN>
check	K;N^
check # on	aON?
check _ #	P?CX
check _ :	YN?T
check _ agreement	WMW=
check _ ending	YLU;
check _ on	oJ<4
check _ the	:?ZT
check _ to	=II^
check account	]LX6
check account on	cNBC
check by	KKBa
check for	;Fg;
check in ending	VLV?
check is	>BaK
check need	aG?=
check off	WMW=
check off agreement	WMW=
check or	<G]M
check out	BX@V
check payable	CJ:d
check payable to	CJ:d
check to	?BUY
check up	WE;W
check up on	aID@
checkout	d@I=
cheer	[:;W
chemin	@DEa
chequ	G)hC
chequ _ not	B>k:
chequ _ to	;Bc@
chequ are	=7YO
chequ payable	>I_D
chequ payable to	>I_D
chequ to	BF9h
cheque	A-y<
cheque #	nIC+
cheque _ #	^H@G
cheque _ card	BNd8
cheque _ debit	@OaF
cheque _ it	PIa?
cheque _ the	=KQX
cheque _ transfer	=KVP
cheque _ ¤	S>Z@
cheque _ º	^=a5
cheque for	P;b9
cheque for ¤	S>Z@
cheque has	YHS9
cheque n	^=a5
cheque n º	^=a5
cheque no	aIE:
cheque no #	aIE:
cheque or	5GaM
cheque or card	BNd8
cheque or transfer	=KXM
cheque to	4B_O
cheque with	=LaD
cher	K:Lb
cher _ randonneur	UFX4
cher amis	SAV@
cher amis randonneur	UFX4
cher parent	;G9j
chez	5P4j
chez _ buraliste	CK>c
chez un	BK>c
chez un buraliste	CK>c
chf	H?UV
chf #	;HdM
chf # #	6BAj
chf # :	aDo"
chf # payable	TL8V
chf # zahlbar	*K^I
chf :	PD<Y
chf : #	QE>V
chf _ #	BA:j
chf _ :	cDn"
chf _ payable	RK5Z
chf _ zahlbar	*K^I
chf zero	};*=
chi	:3Ir
chi _ l'addebito	@Kk4
chi _ la	;FXS
chi _ pagato	>L]I
chi ha	.DlL
chi ha l'addebito	BMb>
chi ha la	>Lg=
chi ha pagato	>L]I
chi non	CD2m
chi paga	6IWc
chi è	7GQa
chiamata	DB9e
chiamate	;CBi
chiami	=;q0
chiami il	EDg<
chiara	A?Be
chiavi	?FYZ
chieda	4>UW
chieda _ rimborso	BIg>
chieda il	;Im:
chieda il rimborso	BIg>
chiede	7>Ra
chiede _ rimborso	CNaC
chiede il	>JWS
chiede il rimborso	CNaC
chiedere	8APV
chiedere la	?HaI
chiediamo	^a5G
chiediamo di	HL?^
chiedo	AfA9
chiedo niente	AfA9
chien	9O@a
chiesto	V_E?
child	2F@j
child's	9_@S
childcare	PEa@
childcare voucher	SH_9
chimney	CCEa
chipguthaben	^Cb.
chiropody	;@9k
chitarra	Y4DW
chiusa	ad*>
chiusa con	BdA=
chiuso	=X4a
chiuso il	J@C^
chiusura	>>cF
chiusura _ pagare	LJ_@
chiusura da	LJ_@
chiusura da pagare	LJ_@
choir	BADd
choisi	F=OZ
choisi le	J>JZ
choisissez	EIc@
choos	?B=e
choose	>MVP
chose	<FQd
chq	{?U"
chq #	rAW"
christma	:ECg
church	EFAc
chèqu	T:PN
chèqu sont	;Gd=
chèque	N8dE
chèque _ #	e>X1
chèque _ déduit	eA>?
chèque _ en	?M@b
chèque _ est	9Li<
chèque _ impayé	GIa=
chèque _ l'ordre	/AQY
chèque _ mars	UHZ8
chèque _ par	LLd=
chèque _ tip	AKj0
chèque _ virement	6JVT
chèque de	QDm*
chèque de #	BJn1
chèque de mars	UHZ8
chèque encaissé	WB^2
chèque n	f@HB
chèque n #	f@HB
chèque ou	1HYW
chèque ou tip	AKj0
chèque ou virement	6JVT
chèque prélèvement	BMb=
chèque retourné	GEk4
chèque revenu	GIa=
chèque revenu impayé	GIa=
chèque à	=@La
chèque à l'ordre	/AQY
chèque énergie	UAa-
chèque énergie déduit	eA>?
chère	HG@a
ci _ #	-Dl<
ci _ en	YKP>
ci _ la	^7PF
ci _ le	@KCa
ci _ per	BaN:
ci _ à	IFaE
ci dessou	>4ZY
ci dessu	NBBa
ci dessu en	YKP>
ci deve	aO6O
ci ha	WHa?
ci joint	6Gj@
ci pensa	eCF4
ci pensa la	eCF4
ci risulta	18dP
ci risulta il	EKe;
ci scusiamo	BaN:
ci scusiamo per	BaN:
ci sono	U8UD
ci è	V@FY
ci è pervenuto	ZBP;
ciao	K:>d
ciclo	GI@a
cierra	0ABn
cierra _ #	?FKa
cierra el	?FKa
cierra el #	?FKa
cierre	6CBh
cimitero	FDFa
cinco	?CI^
cinq	9<Fb
cinq ans	:>Ka
cinque	H>^H
cinque anni	9=^K
circolare	@@@i
circolazione	DDDa
circolo	>@]G
circolo tenni	BAc=
circulación	EF@c
circular	A=:g
cita	B<_R
cita _ sin	KDd;
cita anulada	LJd;
cita cancelada	KFa@
citation	3g6<
city	W34]
city of	8BEh
civic	>K@f
civile	C@Bd
cjib	@6_R
cl	AHJa
clabe	@D@i
clabe #	BDIe
clae	?>Bf
claim	NDaD
claim #	8=<l
claim :	eM7X
claim _ #	P=OS
claim _ back	=Kj8
claim _ been	@AXV
claim _ full	bD6K
claim _ medicare	@IPW
claim _ pay	HNa>
claim from medicare	@IPW
claim has	?AeM
claim has been	@AXV
claim in	bD6K
claim in full	bD6K
claim it	=Kj8
claim it back	=Kj8
claim please	HNa>
claim please pay	HNa>
claim the	AMf<
claim was	X^@@
claim wc	XHR?
claim wc #	XHR?
claim your	IO^@
claimant	?JBa
clas	'ZJY
clas :	DKGa
clas _ all	:f@:
clas de	B]?J
clas n	:f@:
clas n all	:f@:
clase	[5[>
class	U>?d
class vert	aIC?
classe	9>6q
classé	GdA:
classé _ suite	GdA:
classé sans	GdA:
classé sans suite	GdA:
classée	Gj;8
classée _ suite	Gj;8
classée sans	Gj;8
classée sans suite	Gj;8
clause	?E;i
clean	G7Dd
clean _ #	CHDc
cleaner	>F?e
clear	xBI,
clear _ #	k65:
clear _ by	<EGd
clear _ five	GGh8
clear _ the	lG-I
clear by	<c;D
clear by #	JNDa
clear the	@D=f
clear this	WM=V
clear this by	>FHa
clearance	IGBa
clerk	;@=i
clerk _ the	?EDa
cliché	LI?a
cliché _ être	LI?a
cliché peut	LI?a
cliché peut être	LI?a
client	37[g
client #	AFEg
client # #	DIJb
client :	:EJe
client _ #	=G;m
client _ :	CMc@
cliente	9BaR
cliente #	>=Aq
cliente # #	EDIe
cliente :	2]2c
cliente : #	4fA9
cliente _ #	4c>N
cliente _ con	6IN]
cliente a	IJc>
cliente no	8U[0
cliente non	aCN;
clienti	1:aa
clientèle	CGDb
clinic	Y4BV
clinic : ¤	TLU9
clinic _ ¤	TLU9
clinica	bG>F
clinique	@;>i
clinique vétérinaire	EDFa
clio	@>?f
cliënt	B@>d
cliënte	>>;j
clock	CKFa
clos	DaDN
clos #	<@Gm
clos # #	DFIc
clos _ #	6:Bt
clos _ account	Dg@6
clos at	AbA?
clos balance	aY2I
clos february	CJMa
clos february #	CJMa
clos for	@ALd
clos the	A]@J
close	M?;g
close of	GLHa
club	?:Ck
club de	EE?a
club member	WLU9
club's	VAW9
club's account	XAY3
clínica	R;9e
clínica dental	CBGa
clôturé	C=[N
cm	<FIh
cn	>dW3
cn #	>dW3
cnesst	e9R+
co	879p
coach	?;;n
coal	CEEb
cobertura	V3[C
cobertura _ en	@LXT
cobra	XgF1
cobra el	ADhA
cobra igual	FAd:
cobra nada	IdE<
cobrada	e9P0
cobrado	~&E"
cobrado #	lDN4
cobrado _ #	UA4O
cobrado _ banco	aGC?
cobrado _ caja	aJ>D
cobrado _ cuenta	4Ej;
cobrado _ el	j98D
cobrado _ tarjeta	jJ2E
cobrado a	4Ej;
cobrado a cuenta	4Ej;
cobrado con	fJ8E
cobrado con tarjeta	fJ8E
cobrado en	oB*9
cobrado en caja	aJ>D
cobrado por	q63:
cobrado por banco	aGC?
cobrado por el	j98D
cobramo	s<01
cobramo _ su	jA67
cobramo por	jC79
cobranza	D=@h
cobrar	IBl"
cobrar en	8@f=
cobrar esta	Aa?J
cobrar la	;>f@
cobraremo	lE/F
cobraremo #	dN;D
cobraremo # ¤	dN;D
cobraremo _ ¤	dN;D
cobraremo el	]H9T
cobrarle	@aK9
cobrará	ZcH*
cobrará _ domiciliación	aLBL
cobrará _ la	Q@Z5
cobrará en	Q@Z5
cobrará en la	Q@Z5
cobrará nada	FbF;
cobrará por	dJ?E
cobrará por domiciliación	aLBL
cobro	SmP%
cobro #	]<=L
cobro # #	fEC;
cobro :	H3g4
cobro _ #	Do02
cobro _ a	Wa::
cobro _ automático	aEQ<
cobro _ de	VE@U
cobro _ domiciliación	k3;6
cobro _ el	H8UY
cobro _ su	jB5D
cobro automático	eEC<
cobro de	?a9S
cobro en	jJ@7
cobro en su	dJC>
cobro no	57Za
cobro por	o3=0
cobro por domiciliación	k3;6
cochera	@7Uc
cod	BBAb
coda	CBaG
code	,?[a
code #	:QSV
code _ #	=CKa
code _ pay	AFd=
code _ the	WG?X
code om	JH;c
code scannen	;En1
code so	VL^:
code to pay	AFd=
codice	AJ>d
codice _ #	?DEk
codice avviso	A=Ah
codice cliente	CD:g
coefficient	;A=k
coeficiente	GFEa
col	=:Aj
colaboradora	99YR
cold	FCEa
colectivo	^JN:
colegiatura	P9VM
colegiatura _ cubre	]I:Q
colegio	S?3i
coli	C,V[
colin	BAEa
colle	<@>f
collect	v:]"
collect #	MG>Z
collect # #	AJAf
collect :	UDZ)
collect _ #	aDQA
collect _ amount	EJa@
collect _ direct	UKT@
collect _ from	PLa>
collect _ on	]E@M
collect _ payment	9OaT
collect _ the	INaD
collect _ your	QHc4
collect by	rE.7
collect by direct	eM;I
collect from	^@M?
collect from your	AJa?
collect on	]JV9
collect on #	iO@:
collect on the	INaD
collect rent	@H^K
collect this	PI^@
collect through	WFa3
collect through your	YN[=
collect your	GLd;
collect your direct	>Me>
collect ¤	bFW:
collect ¤ #	bFW:
collectif	YB@N
collection	^4OI
collection #	E>d@
collection # #	K>e9
collection _ #	a<c3
collection date	fH7=
collection date #	bHA@
collection order	>F<e
collector	CA@g
collegato	fH?<
college	=7<j
collegegeld	H7aO
collegegeld _ in	aM@G
collegegeld wordt	aM@G
collegegeld wordt in	aM@G
colli	A8?f
collège	CDAb
color	IMe;
colour	aHY7
combustibl	@@Dc
combustible	R?Fa
come	i:,V
come _ :	EK7g
come _ e	a<DJ
come _ la	=b?I
come _ mese	cL<C
come _ of	pIA2
come _ on	<LMe
come _ solito	aHBA
come _ you	?K^L
come _ your	cA3H
come _ ¤	AJ=h
come al	aHBA
come al solito	aHBA
come back	@DCd
come da	VI>^
come in	@GEc
come off	d:/O
come off your	cA3H
come ogni	]I7V
come ogni mese	cL<C
come out	qG?2
come out of	pIA2
come out on	=LMc
come sempre	^B=L
come to	5FOe
come to ¤	AJ=g
comedor	X3PN
comedor _ octubre	WHW2
comedor de	bAW"
comedor de octubre	WHW2
comercializadora	C=?f
comercializadora de	DC@b
coming	N?5c
comision	>C]K
comisión _ mantenimiento	fFB:
comisión de	cE?E
comisión de mantenimiento	fFB:
comitato	VEY4
comitato genitori	VEY4
comité	C>Bb
commande _ #	@A?i
commande _ avant	Hb@?
commande _ été	Z]A@
commande a	Z]A@
commande a été	Z]A@
commande annulée	Bg<<
commande annulée avant	Hb@?
commande du	Ee8O
commande et	@]OB
comme	~G(9
comme _ ne	cJF?
comme _ à	dH>>
comme convenu	[I=N
comme d'habitude	pE=-
commencera	GLf=
comment	9IWX
commercial	+kW4
commercial :	9h9B
commercialista	D@Hb
commission	A^<Q
commissione	)T^K
commissione per	;Fe@
commissioner	EEAa
commissioni	ILe<
committee	5WUI
communale	A<>e
commune _ le	=Cf@
commune de	?:@f
communication	4BFn
communication :	EMBd
communication : #	EMBd
communication _ #	>H?l
communication _ :	FMGa
communication structurée	>G]U
communication structurée :	FMGa
community	=?Ah
como _ el	DHEa
como _ los	bL@C
como _ no	HbAE
como _ para	VAT7
como _ sin	F>e<
como _ tarde	?GDb
como _ una	7AcM
como _ y	EKh8
como comprobante	FFj5
como garantía	BD:f
como justificante	45r:
como justificante sin	F>e<
como muy	?GDb
como muy tarde	?GDb
como máximo	BLDa
como recibo	?Q;]
como siempre	mD;7
como todo	bL@C
como todo los	bL@C
comp	NEX@
comp carrier	NEX@
compagnia	f>N-
compagnia _ tutela	VFW:
compagnia di	VFW:
compagnia di tutela	VFW:
compagnie	FS?Y
compani	JJc=
company	p@=:
company _ pays	aJM>
company account	cL@>
company directly	aEAC
company to	o<D+
compare	=I:i
compañía	b=K>
compañía _ seguro	ZG<S
compañía de	Q@MS
compañía de seguro	ZG<S
compensa	fI;@
compensación	pAJ)
compensación _ seguro	=IUT
compensación de	=IUT
compensación de seguro	=IUT
compensada	gB9>
compensado	u6<+
compensado _ el	fB=?
compensado _ su	cL>I
compensado con	{?,.
compensado con el	fB=?
compensado con su	cL>I
compensar	98l6
compensata	fD?;
compensata con	fD?;
compensation	_7OD
compensato	v89+
compensato _ il	kH4G
compensato _ la	_GE@
compensato con	~9&,
compensato con il	kH4G
compensato con la	_GE@
compensazione	W<X7
compensazione _ il	eE7M
compensazione con	aDR1
compenso	Q_F6
compensé	p;=1
compensé _ votre	n=@4
compensé avec	p;=1
compensé avec votre	n=@4
compensée	gB@:
compensée _ vos	cBD=
compensée avec	gB@:
compensée avec vos	cBD=
competente	=AAd
compilare	?Gf@
compilare e	@JcC
compili	CKf;
compili il	CKf;
complaint	4K_H
complementare	BAgA
complet	jA,P
completa	aDAC
completado	i?N5
completato	sC./
complete	<BcE
completion	EDg?
completo	O7K^
completo de	ZIV;
compliance	CGBa
complément	:;WQ
complément _ #	7?K^
complémentaire	IGa?
complémentaire _ solidaire	IGa?
complémentaire santé	IGa?
complémentaire santé solidaire	IGa?
compléter	@Fq-
compléter _ à	CKe<
compléter et	CKe<
compléter et à	CKe<
componenti	FDDb
comporta	<?aJ
composition	>H@c
compra	L<;f
comprador	;CK]
comprar	HH>a
compraventa	aF>D
comprendre	8^5Y
comprensivo	CCEa
compresa	g<+M
compreso	a9P;
compreso _ bolletta	VEa5
compreso _ canone	VHQ<
compreso nel	bCAC
compreso nel canone	VHQ<
compreso nella	TJW;
compression	@FAf
compri dans	LLc;
comprise	eD2S
comprise dans	iK9@
comprobante	UQR=
comprobante _ pago	c6J*
comprobante de	^3I>
comprobante de pago	c6J*
compromiso	@N9^
compt	?a2J
comptabilité	<j?6
comptable	F];S
comptant	^:W8
compte	aJT;
compte #	6?Bl
compte :	SC0i
compte : #	YH7a
compte _ :	_D8J
compte _ au	cECA
compte _ ce	ETY=
compte _ créditeur	SZ6@
compte _ de	^F@J
compte _ débiteur	9Ej7
compte _ débité	a@L<
compte _ jour	QE];
compte _ le	jCE:
compte _ notre	_Y<<
compte _ par	fO>B
compte _ pas	=@j4
compte _ pour	>gC8
compte _ prélèvement	:Ah:
compte _ soldé	YG_4
compte _ taxe	Z?:V
compte _ à	X:<W
compte avant	aGAB
compte clôturé	8EXY
compte de	B_@[
compte de ce	=TZB
compte de la	8YLY
compte de taxe	Z?:V
compte des	bEBG
compte débité	jD<7
compte est	b7T*
compte est créditeur	i;9F
compte est débiteur	9Ej7
compte est à	iJ88
compte fr	YIV>
compte fr #	YIV>
compte le	kJ7F
compte le #	kJ7F
compte n'est	=@j4
compte n'est pas	=@j4
compte par	aM@F
compte postal le	fM>>
compte rien	KeC7
compte rien pour	>gC8
compte soldé	{>-'
compte à	>?r&
compte à jour	QE];
compte à la	fL;J
compte étant	UY:;
compte étant débité	e?<?
compter	@DLb
compter _ #	RK>[
compter _ la	9IU]
compter de	9HXZ
compter de la	9IU]
compter du	PI;a
compter du #	RK>[
compteur	6^ML
compteur :	IH?c
compteur : #	IH?c
compteur _ #	IH?c
comptoir	P8PN
comptoir #	cL=E
comptoir # ¤	cL=E
comptoir _ ¤	cL=E
comptoir par	UL>[
compté	dN<=
compulsory	9B<h
comunale	OH>b
comune	XK?R
comune _ famiglia	gC:@
comune _ metà	?Kc=
comune _ vicenza	TIY=
comune copre	;Kh;
comune di	Q6Ad
comune di vicenza	TIY=
comuni	HHCa
comunicada	JDg6
comunicazione	;Y>[
comunichi	>E8k
comunidad	MBDb
comunidad _ consta	VAT7
comunidad _ de	Cb>H
comunidad _ propietario	a@:R
comunidad _ regant	GAEa
comunidad de	a96]
comunidad de propietario	a@:R
comunidad de regant	GAEa
comunidad ya	cHD;
comunque	%1~5
común	L<UM
con	c?OD
con #	l>3F
con # días	FN=c
con # il	dMH=
con # ¤	gI9C
con _ !	<I<f
con _ #	a;IJ
con _ :	1BT^
con _ a	bD<P
con _ al	gI8@
con _ automático	iM6>
con _ bancaria	:Lj6
con _ bollettino	*D]Y
con _ che	aF>V
con _ cupón	?HbH
con _ código	FH4j
con _ de	F9I]
con _ del	TaBB
con _ deposito	gK8H
con _ depósito	dJ@:
con _ devolución	bCA@
con _ di	:gSF
con _ diretto	:LfI
con _ documento	;@aV
con _ domiciliado	;LeD
con _ domiciliazione	/LpD
con _ día	JGb>
con _ días	CK8h
con _ e	BOc>
con _ en	T=JU
con _ entro	;=i9
con _ fattura	]@J:
con _ il	XG[5
con _ ingiuntivo	KLe;
con _ io	=JeA
con _ n	df3*
con _ o	3HgH
con _ pagamento	WGR6
con _ pago	aK:Y
con _ permanente	cG;@
con _ por	EMc=
con _ próxima	@MaK
con _ que	fBB?
con _ recargo	HK<d
con _ riuscito	kL4D
con _ saldo	qF1B
con _ spese	_>;Q
con _ sul	PHX?
con _ suo	lE4?
con _ terminada	bN;H
con _ ¤	jI6C
con _ è	<HdF
con addebito	KCc4
con addebito diretto	=LcI
con addebito in	jI=5
con addebito sul	PHX?
con assegno	ZJV;
con bancomat	cJAB
con bollettino	5Ij=
con bonifico del	_GP1
con cargo	aHN,
con cargo a	]HQ-
con carta	N;k.
con carta #	^N@H
con carta di	C>d@
con carta o	;KLa
con carta riuscito	kL4D
con cheque	_IS9
con cita	KM@_
con decreto	KLe;
con decreto ingiuntivo	KLe;
con domiciliación	:Lj6
con domiciliación bancaria	:Lj6
con domiciliazione	MJa7
con el código	FI5j
con el depósito	dJ@:
con el que	XHO>
con el saldo	bFAG
con este	29Lc
con este cupón	?HbH
con este documento	=@aT
con f	8BdL
con f #	8BdL
con fecha	aC9N
con fecha #	aC9N
con il	S6TQ
con il bollettino	*D]Y
con il deposito	gK8H
con il pagamento	WGR6
con il suo	lE4?
con l'addebito	DIh1
con l'addebito in	>Jk5
con l'app	8CZQ
con l'app io	=JeA
con la	fME;
con la cuota	MLa6
con la domiciliazione	/LpD
con la fattura	]@J:
con la próxima	@MaK
con la que	aMAC
con le	;?aO
con lectura	CBl4
con lo	RCb6
con meno	;>n2
con meno de	DFc>
con nota	Zj+2
con nota di	Bq+:
con pago	aN?@
con questo	Ja<Z
con recibo	<LdD
con recibo domiciliado	<LdD
con reducción	=BJ_
con reducción :	AG>d
con reducción del	MK;e
con satispay	LIa=
con su	mA1X
con su factura	DG@_
con su saldo	kK6E
con tarjeta	PCb8
con tarjeta o	HLs/
con tarjeta por	EMc=
con tarjeta terminada	bN;H
con un	@@aI
con un día	JGb>
concept	6r6.
concepto	:<?l
concepto :	CHAc
concepto de	JJ@_
concerne	H=9g
concert	>E?e
concession	8<:j
concesso	9q%5
condicion	39aR
condition	67aR
condition de	F?d=
condition général	=B<h
condition of	EIEa
condizioni	M>5g
condizioni economiche	CBIb
condominiale	kI8A
condominiali	T6OP
condominiali #	[KU;
condominiali # :	[KU;
condominiali _ :	[KU;
condominiali _ questo	V@T:
condominiali di	V@T:
condominiali di questo	V@T:
condominio	Z58^
condominio le	ACFc
condominio non	?Fk7
condominio via	?JKc
condominium	ADDb
condomino	>C9d
condonación	A;l5
condonación de	E>c?
condonada	*t10
condonada por	=e<@
condonado	"~D"
condonado _ cuota	@WS>
condonado el	9l59
condonado la	>^N;
condonado la cuota	@WS>
condonamo	?TX?
condonan	KLa@
condonan los	KLa@
condonato	2x0&
condono	/Yo&
conducteur	AFBd
conductor	Z:UD
conductor _ #	FM>b
conductor _ paga	kC4A
conductor adicional	AE<d
confermata	D0s-
confiance	O=GZ
confianza	BE4d
confirm	>AG_
confirma	C;e=
confirma _ sanción	C;e=
confirma la	C;e=
confirma la sanción	C;e=
confirmée	:6XP
conforme	O)VV
conformément	8HQ_
conformément au	;KAd
conguaglio _ suo	QHW>
conguaglio _ trattenuto	^J@H
conguaglio spese	F_X1
congé	<FCd
conoscenza	kU/:
consegna	V>X<
consegnato	?J4l
conseil	@VB_
conseiller	AE7g
consejería	a:P7
consejería _ la	QEZ=
consejería abona	ZGP<
conservancy	>FAc
conservancy charg	>FAc
conservare	/[Ca
conservare _ cura	@If9
conservare _ il	E=aB
conservare a	@If9
conservare a cura	@If9
conservare per	::P^
conservare per il	E=aB
conservatory	EG?c
conserve	'+eZ
conserve _ factura	5=Q]
conserve _ parte	D5n3
conserve el	>@O^
conserve esta	21cS
conserve esta factura	5=Q]
conserve esta parte	F8d@
conserve su	<HUW
conserver	RZ[-
conserver _ limitation	IAaA
conserver _ pas	@f=E
conserver _ vos	E=aF
conserver avec	E=aF
conserver avec vos	E=aF
conserver ne	@f;E
conserver ne pas	@f=E
conserver par	E>]G
conserver sans	IAaA
conserver sans limitation	IAaA
conservez	:?QX
conservi	X<a7
conservi _ ricevuta	aFP4
conservi la	ZCT2
conservi la ricevuta	aFP4
consideri	9[XB
consideri _ il	GJe:
consideri _ la	@]Q;
consideri _ questo	HMa@
consideri nulla	@]Q;
consideri nulla la	@]Q;
consideri nullo	@QXJ
consideri nullo il	GJe:
consideri nullo questo	HMa@
considérer	K^@V
consignation	bBJ8
consommation	IGCa
consommation _ m	DHAa
consommation hors	:?aL
consorcio	<>Be
consorcio _ compensación	=IUT
consorcio de	=GUU
consorcio de compensación	=IUT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	58gP
consta como	R>a,
consta que	EIb@
constat	2]^5
constat d'infraction	;]_2
constituye	Fk76
consult	O;aG
consulta	TXV'
consulta _ el	PKa<
consultar	YG@W
consultation	M6XR
consultation _ #	>C5k
consulte	<CKa
consumati	=DYW
consumatore	HJaD
consumer	<BGb
consumi	H7WR
consumi stimati	9:i:
consumida	HBaM
consumido	<>XY
consumo	KCGc
consumo #	DJIa
consumo :	PC^6
consumo : la	XIN@
consumo _ #	?KLd
consumo _ :	H@aJ
consumo _ de	GO>b
consumo _ ¤	68q4
consumo de	Z<7a
consumo medio	BD>d
consumption	:GCh
contabile	aA9Q
contabilidad	Bl28
contabilità	>o/3
contable	6o:2
contact	:CYV
contactles	n0V"
contactles _ #	f@<=
contactles _ accept	ZDV8
contactles payment	f7P+
contactles payment accept	ZDV8
contactpersoon	>?@c
contactpersoon is	>?@c
contado	^?[*
contado _ en	aJ>D
contado cobrado	aJ>D
contado cobrado en	aJ>D
contador	:a3c
container	D?=f
contant	s,h"
contant :	fD;<
contant : #	fD;<
contant _ #	jC98
contant _ bedankt	pM-D
contant _ de	9LgA
contant _ overmaken	=KQV
contant betalen	=Eu+
contant of	+?kB
contant ontvangen	yC.(
contant voldaan	|J+7
contanti	k,W1
contanti :	aKA@
contanti : #	aKA@
contanti _ #	eHF;
contanti _ bonifico	@I^H
contanti _ carta	KGe8
contanti _ motta	YIQ>
contanti con	ANc>
contanti g	YIQ>
contanti g motta	YIQ>
contanti grazie	bMA=
contanti o	9CbL
contanti o bonifico	@I^H
contatore	<@8m
contatore _ #	FHFa
conteggio	?B<h
content	=DGe
contestation	7Qp*
contestation _ acceptée	G_<F
contestation est	BYY:
contestation est acceptée	G_<F
contestato	9Gi9
contester	FB=b
contestuale	aJ?B
contestuale _ contanti	aJ?B
contestuale in	aJ?B
contestuale in contanti	aJ?B
conti	<U9Z
continu	Fa;O
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	bCCA
conto	^TQ6
conto :	R;EW
conto : la	:JfG
conto : non	,=[]
conto _ #	pB,F
conto _ :	^K7U
conto _ a	J?I[
conto _ addebito	=?e?
conto _ al	ME?^
conto _ ancora	CEb:
conto _ dalla	;Lg=
conto _ deve	BNaH
conto _ il	SE6a
conto _ la	7Bs/
conto _ non	89aX
conto _ previsto	aHC@
conto _ questa	A_9a
conto _ scadenza	dK?=
conto _ è	AMfE
conto che	VC^8
conto collegato	cIC=
conto come	hI:;
conto corrente	QFa*
conto corrente il	gLE@
conto corrente non	=LeH
conto del	*BHj
conto della	A@I_
conto dello	aI=E
conto di	@PLX
conto e	7JcJ
conto estinto	;?g?
conto estinto addebito	=?e?
conto iban	AHb?
conto il	jGK1
conto il #	oI<4
conto it	bJH=
conto it #	bJH=
conto la	:NdQ
conto non	:Cq,
conto non deve	BNaH
conto non è	AMfE
conto per	@IQ[
conto risparmia	CJh5
conto si	ICg;
conto solo	Ff>7
conto va	?If?
conto è	XUL4
conto è a	P@W@
conto è previsto	aHC@
contra	h1O6
contra _ :	HBa?
contra la	C@VT
contra reembolso	P=^9
contra reembolso :	HBa?
contract	G1Ke
contract :	IHaD
contract _ #	==aM
contract _ betaalt	[DR4
contract _ ¤	IGaD
contract bestuurder	[DR4
contract bestuurder betaalt	[DR4
contract cancell	J@j6
contract cancell #	J@j6
contractor	=F>f
contractual	HGh8
contraente	<?@e
contrario	k=-Q
contrassegno	W4d0
contrassegno :	H=f8
contrassegno _ dal	g?4@
contrat	If=N
contrat #	@DDb
contrat # #	@DDb
contrat _ #	_7/S
contrat _ du	RGZ>
contrat _ le	G>WR
contrat _ n	Y?DM
contrat _ résilié	D?[N
contrat de	7FPg
contrat prévoyance	RGZ>
contrat prévoyance du	RGZ>
contrat résilié	HdK7
contrat sera	D@UT
contrat sera résilié	D@ZO
contrato	16Bp
contrato #	CHDa
contrato _ #	?G=f
contrato de	ED=c
contrato se	IH?b
contratto :	ACAb
contratto _ #	[95R
contratto _ attivato	Fa?B
contratto mai	Fa?B
contratto mai attivato	Fa?B
contravention	<Z?W
contravention est	Ck>-
contre	RWN@
contre #	bFB?
contre _ #	ZC_<
contre _ :	W:T9
contre _ le	;e?<
contre passée	;e?<
contre passée le	;e?<
contre remboursement	U8Z3
contre remboursement :	W:T9
contribucion	[KS6
contribuente	;@ZZ
contribuente :	CECb
contributi	9A;j
contributie	]EX9
contributie #	B9RZ
contributie # geïncasseerd	XMV@
contributie _ #	=]T>
contributie _ dit	V[?>
contributie _ geïncasseerd	XMV@
contributie _ we	UHa7
contributie _ ¤	4AcM
contributie bieden	[IR=
contributie bieden we	[IR=
contributie van	PY4Y
contributie van dit	V[?>
contribution	Q36f
contributo	93_Y
contributo _ #	HGAa
contribuyente	:7[U
contribuyente :	CE=c
controle	41YW
controllo	R97Y
controparte	k2H1
contrôle	@=Fl
contrôle de	@K^Q
convenience	FKc?
conveniencia	<KQ[
convenio	=MVR
convenu	YD8V
convenu au	ZG@R
convenzionato	fD=@
convenzione	X8c.
convenzione _ salda	aKCB
convenzione diretta	fD<<
convenzione diretta salda	aKCB
cool _ period	FYW=
cool off	FYW=
cool off period	FYW=
coolabah	BA?c
cooperativa	AAAc
coopérative	HGAb
coordinate	?>Ua
coordonné	89_P
coordonné _ ont	ECb>
coordonné bancair	=;S[
coordonné bancair ont	ECb>
cop	KCa=
cop #	KCa=
cop # #	FC_>
cop _ #	FC_>
copago	J2w*
copago _ #	L;e5
copago a	CI>c
copago del	>Ak3
copago ¤	SA_8
copago ¤ #	SA_8
copay	?8k7
copay _ zero	49kC
copay ¤	49kC
copay ¤ zero	49kC
coperta	l9G)
coperta _ sua	RJS=
coperta dal	nD28
coperta dalla	LC]7
coperta dalla sua	RJS=
coperto	[5X)
coperto _ dal	dE9E
coperto interamente	dE9E
coperto interamente dal	dE9E
copi	8Cq5
copia	/]d7
copia _ archivio	Gi5>
copia _ archivo	Ja;B
copia _ cortesia	F9UU
copia _ el	>QZ.
copia _ factura	H=d?
copia _ fattura	CNd1
copia _ il	2Ta.
copia _ la	3ZAa
copia _ per	Xa@?
copia _ ricevuta	BG?e
copia _ su	Ja;G
copia cliente	@+x'
copia conforme	D<F^
copia de	E8p1
copia de factura	H=d?
copia de la	GDb>
copia del	69l9
copia della	>NJa
copia della fattura	DR^6
copia della ricevuta	BG?e
copia di	F7YR
copia di cortesia	F9UU
copia di fattura	KHa?
copia fattura	GBaA
copia informativa	bZ>4
copia para	7kF-
copia para archivo	Ja;B
copia para el	>QZ.
copia para su	Ja;G
copia per	,qE4
copia per archivio	Gi5>
copia per il	2Ta.
copia per la	BA=c
copie	7od"
copie _ au	@aI>
copie _ cette	>AfA
copie _ information	UX?B
copie _ notre	E=g7
copie _ vos	@^RA
copie _ à	IKa<
copie de	5/kK
copie de cette	>AfA
copie de notre	E=g7
copie envoyée	IKa<
copie envoyée à	IKa<
copie pour	Ng-;
copie pour information	UX?B
copie pour vos	Ea=A
copre	a6[.
copre _ #	:Kj6
copre _ la	dL>G
copre _ una	CLaB
copre i	GMaB
copre il	8Gj:
copre il #	CLb>
copre l'intero	iE8>
copre questa	ECa<
copre solo	6K^Y
copre solo una	CLaB
copropriétair	FI>c
copropriétaire	QD@[
copropriétaire :	BEFa
copropriété	9?@k
copropriété les	GGEa
copy	;rN.
copy _ a	CbBJ
copy _ as	EFk4
copy _ for	W^<=
copy _ not	@g?:
copy _ original	KH^?
copy _ payment	FJbB
copy _ your	2aX<
copy bill	GLc=
copy bill as	GLc=
copy for	<aDA
copy for your	<aDA
copy invoice	D6UQ
copy invoice as	IGc=
copy invoice original	KH^?
copy invoice payment	FJbB
copy not	<g=<
copy not a	CbBJ
copy not for	BbA=
copy of	74v/
cordiali	?AFd
cordiali saluti	@CGb
cork	BA@b
corn	:JKg
corner	>AEg
corona	6>>l
corp	EEFa
corporation	AFDe
corre	&VfJ
corre _ cuenta	9Li>
corre _ su	0Eq?
corre de	0Er=
corre de su	1FoA
corre por	:LbN
corre por cuenta	<MeB
correct	:Pe,
correct _ please	KWS?
correct bill	HaL>
correct invoice	=He0
correctie	8?n5
correction	BH>a
corrente	QFa*
corrente _ #	hKAA
corrente _ è	=LeH
corrente il	gLE@
corrente il #	gLE@
corrente non	=LeH
corrente non è	=LeH
correo	:9Sa
correspondant	LK_@
corresponde	,aQS
corresponde _ #	CGaI
corretto	=Gf3
corriente	a7KD
corriente _ adeudo	M>[8
corriente el	aOAI
corriere	a5_-
corrispettivo	UD_0
corrispondere	FI?a
corrisposto	SB?Z
corsa	]DK?
corso	aN'P
corso _ nuoto	Ud?8
corso di	[^6C
corso di nuoto	Ud?8
corte	G=RX
corte _ partir	ELEa
corte _ suministro	HHbB
corte a	ELEa
corte a partir	ELEa
corte de suministro	HHbB
cortesia	F9TU
cortesia _ #	LD?a
cortesia _ di	J>c?
cortesia _ fattura	HFbB
cortesia della	HFbB
cortesia della fattura	HFbB
cortesia priva	J>c?
cortesia priva di	J>c?
cortile	CCBa
cosa	8=Fh
cost	L*M^
cost _ #	J?TP
cost _ be	d>D>
cost _ the	XM=W
cost _ ¤	aE8I
cost of	[@UB
cost of this	VKW>
cost ¤	-@VW
cost ¤ #	-@VW
costa	RF<a
coste	]UL1
coste _ la	eD<:
coste _ servicio	5]Y?
coste de	?_AR
coste del	5]Y?
coste del servicio	5]Y?
costituisce	Io2A
costituisce _ di	Je<F
costituisce fattura	Lh9E
costituisce richiesta	Je<F
costituisce richiesta di	Je<F
costo	iDU1
costo _ gestione	J?cA
costo _ il	e7A>
costo di	J?cA
costo di gestione	J?cA
costo per	aS=<
costo per il	e7A>
costume	C@>g
così	Oa5H
cotisation	HaCN
cotisation #	R,TQ
cotisation # encaissée	VFe4
cotisation # ¤	ZD_9
cotisation _ #	A;Jd
cotisation _ :	@D:h
cotisation _ des	AF<d
cotisation _ encaissée	VFe4
cotisation _ plus	:Y^>
cotisation _ prélevée	dHA?
cotisation _ sur	cH;C
cotisation _ un	@_=Y
cotisation _ ¤	ZD_9
cotisation _ à	fDC6
cotisation annuelle	-<Pi
cotisation de	V@JS
cotisation du	aGCJ
cotisation est	ZIY;
cotisation est prélevée	cKBD
cotisation impayée	JCa@
cotisation n'est	:Y^>
cotisation n'est plus	:Y^>
cotisation précomptée	cH;C
cotisation précomptée sur	cH;C
cottag	DHGa
cottage	==<l
coucou	C@Aa
cough	BFCa
cough up	BFCa
coulance	:q-6
coulance _ in	Db?C
coulance niet	Db?C
coulance niet in	Db?C
could	/ErE
could _ be	<Hf<
could _ charge	HLb?
could _ drop	GLc<
could _ take	=NeJ
could _ transfer	IIaC
could not	0Fu4
could not be	<Hg<
could not charge	HLb?
could not take	=NeJ
could you drop	GLc<
could you transfer	IIaC
couldn't	8CSY
couldn't _ the	ALd>
couldn't _ your	GJBb
couldn't charge	=HSS
couldn't charge the	ALd>
couleur	[?OD
council _ #	7b:E
council _ :	@^9S
council _ bill	<Dd@
council _ the	]I<O
council _ this	_M>N
council meet	VKW>
council on	?eF<
council on #	?eF<
council pays	aJ_/
council tax	;DWS
council tax #	D@?i
council tax :	@^9S
council tax bill	<Dd@
count	;Z:c
counter	aDU=
counter #	bL@@
counter _ #	jI7B
counter _ fri	@Kf:
county	W2@^
county _ service	aFW4
county council	Z>@R
county music	aFW4
county music service	aFW4
county tax	GGDa
county treasurer	BB=f
coupe	aAQ=
coupe la	:H_K
coupon	<A=k
coupon à	>JEa
coupure	AG=f
cour :	ALEa
cour _ #	=F?h
cour _ :	?=f<
cour _ de	d@5C
cour _ la	>Ad?
cour _ à	@Jh7
cour annulé	K>k7
cour d'année	<<[L
cour d'année :	?=f<
courant	F3Ah
courant #	DICa
couronne	>B?f
courrier	3MXW
course	5Q@f
course _ week	INb?
course _ ¤	FG>b
course after	INb?
course after week	INb?
course fee	EG=a
court _ #	5fDC
court at	@HD_
court book	B<bD
court may	=LXP
court on	7fL@
court on #	8gM>
courtesy	AhD6
couvert	Y7LM
couvert _ totalité	eB<A
couvert _ votre	cFH6
couvert la	h@7<
couvert la totalité	aFAF
couvert que	:Gi9
couverte	f=;;
couverture	=C=f
couvre	k.T%
couvre _ ce	@Hb@
couvre _ la	[DO:
couvre _ totalité	i:=H
couvre cette	gG9C
couvre la	i:=H
couvre la totalité	i:=H
couvrent	f;U,
cover	e6IJ
cover _ #	ELhC
cover _ invoice	aDEA
cover _ service	FLa>
cover _ the	eE<T
cover _ whole	lF83
cover _ your	]@Z.
cover by	k=J;
cover by the	fE=R
cover by your	_@Z)
cover for	CKHa
cover has	GMaA
cover is	AHCa
cover the whole	lF83
cover this	l:E;
cover this invoice	aDEA
cover this service	FLa>
cover ¤	AMj6
cover ¤ #	AMj6
coverage	@HRX
coût	??J]
cpam	bBJ8
cpam _ rhône	bBJ8
cpam du	bBJ8
cpam du rhône	bBJ8
cpas	c'Z&
cpas de	iB99
cpas n'intervient	AAd;
cpas prend	eF@;
cr	.=bT
cream	CDBc
credit #	BO<Z
credit :	BeP9
credit : ¤	%kGH
credit ?	LJj5
credit _ #	F,gF
credit _ :	DEdE
credit _ account	^U>;
credit _ and	KLe:
credit _ cn	?X]6
credit _ for	IL_1
credit _ full	9q0;
credit _ statement	F8?c
credit _ you	[HY<
credit _ your	Q;j%
credit _ zero	Q%b?
credit _ ¤	:gLF
credit appli	DEdE
credit appli :	DEdE
credit balance	aBQ>
credit by	PW<T
credit by ¤	VY?=
credit card	L/H^
credit card statement	F8?c
credit in	9m8;
credit in full	9q0;
credit limit	@;:i
credit memo	5o;,
credit note	;wD#
credit note cn	?X]6
credit note for	Kb?A
credit of	=<u0
credit of ¤	=<u0
credit on	e7J2
credit on your	[?S6
credit request	L=a>
credit since	JJc=
credit so	b=BJ
credit this	CaAE
credit to	;Dl;
credit to your	;Ep/
credit union	?:=f
credit you	aF:X
credit ¤	N"g)
credit ¤ #	O@],
credit ¤ zero	Q%b?
creditcard	f,p"
creditcard #	a=[2
creditcard # belast	fC5=
creditcard # geweigerd	@F_B
creditcard _ #	FIi1
creditcard _ belast	kA/;
creditcard _ geweigerd	;Be?
creditcard _ op	]EQ=
creditcard _ verlopen	9EeA
creditcard die	YCP?
creditcard eindigend	]EQ=
creditcard eindigend op	]EQ=
creditcard is	N@c0
creditcard is verlopen	;IgB
creditcard op	aMAD
crediter	8hi%
crediter van	<iR,
creditfactuur	+{/%
crediti	2.hA
creditnota	&ua&
creditnota #	6ZUB
creditnota # #	<o(4
creditnota _ #	5gU6
creditnota _ factuur	Hf=8
creditnota _ het	FaAC
creditnota _ ¤	ICc>
creditnota bij	Hf=8
creditnota bij factuur	Hf=8
creditnota voor	FaAC
creditnota voor het	FaAC
creditnota's	/3u5
credito	Pj^"
credito #	U>X?
credito :	&"kE
credito : #	5/aF
credito _ #	+^a2
credito _ a	AAm3
credito _ al	D>Pa
credito _ bolletta	a?AB
credito _ esaurito	:=bC
credito _ il	?fO8
credito _ insufficiente	9:j=
credito _ o	@MaH
credito _ restano	G=aE
credito _ storno	Nb@K
credito _ zero	</l>
credito _ ¤	cRE;
credito _ è	7[YD
credito a	Mb=J
credito a storno	Nb@K
credito copre	cK=M
credito dell'app	]DK?
credito della	i;;=
credito della bolletta	a?AB
credito di	aSJ8
credito di ¤	fT>;
credito n	EFaF
credito n #	EFaF
credito non	MJ[8
credito parziale	G>dB
credito per	DK^8
credito prepagato	U:a?
credito prepagato esaurito	:=bC
credito residuo	Z<a8
credito restano	?EdB
credito stralciato	1r,2
creditor	ZC8R
creditore	4NV[
creditore :	CA>d
creek	@<Df
crete	@@=g
cristalli	]<W2
cristalli :	]<W2
croisé	D6Ka
croisé _ ce	HCp,
croisé avec	F@WO
croisé avec ce	HCp,
cros	@ADg
cross	=CEa
crou	E9g<
crown	4N3r
crown _ #	@FLe
crèche	c.HJ
crèche les	7C?i
crèche sont	VGZ;
créance	/|:,
créance _ le	Oe>:
créance abandonnée	>e@=
créance est	@_IE
créancier	Y>BU
créancier :	AFCa
créancier hypothécaire	aGN0
crédit	:ea9
crédit #	Hh>8
crédit _ #	HaDA
crédit de	dC?>
crédit partielle	D;eA
créditeur	RY==
créditeur de	d<DB
crédito	IdM9
crédito #	<[>O
crédito # #	<[>O
crédito _ #	_Z-F
crédito _ :	jCC-
crédito _ aplicada	I?cE
crédito _ el	>e>F
crédito _ su	59s0
crédito aplicada	E8n:
crédito parcial	I?cE
crédito parcial aplicada	I?cE
crédito por	:ZV?
crédito por el	>e>F
créditée	4i8<
cse	fFH1
ct	SD>_
cta	[=4X
cta _ #	jF5<
cualquier	17Rb
cualquier _ colaboradora	EIDa
cualquier duda	EC?a
cualquier entidad	EIDa
cualquier entidad colaboradora	EIDa
cualquier oficina	JNa@
cualquier oficina de	JNaA
cualquier oxxo	JK@a
cuando	%6pM
cuando _ la	MHa<
cuando presente	;KeE
cuando pueda	KFb8
cuanto	ADh6
cuanto recibamo	CHc;
cuatro	FI9c
cuatro años	GI;a
cubierta	B?f;
cubierta _ la	;@e=
cubierta por	;@e=
cubierta por la	;@e=
cubierto	a:M?
cubierto _ la	WBS<
cubierto _ su	XIN@
cubierto todo	XIN@
cubierto todo su	XIN@
cubre	a-a7
cubre #	4Dn8
cubre # ¤	4Dn8
cubre _ #	9K^O
cubre _ el	dM@>
cubre _ factura	eJ:K
cubre _ total	g8L6
cubre _ una	EGaC
cubre _ ¤	4Dn8
cubre el	l5I2
cubre el #	=NaE
cubre el importe	eH9J
cubre el total	g8L6
cubre esta	a=J9
cubre este	^>J0
cubre este importe	CIaC
cubre hasta	UN]?
cubre la	:@]R
cubre la factura	cN=L
cubre su	HG9^
cubren	EKg9
cubrir	@BbC
cubrió	_:U4
cuenta	_@RD
cuenta #	I@[J
cuenta # #	;C<n
cuenta # :	VMP@
cuenta # resta	YKS1
cuenta # ¤	3Fl9
cuenta :	P9VL
cuenta : #	aH2W
cuenta _ #	Y@CR
cuenta _ a	tB:,
cuenta _ abonado	DLe=
cuenta _ aviso	>Dp6
cuenta _ con	>AcM
cuenta _ corriente	M>[8
cuenta _ en	aKK=
cuenta _ factura	GaI>
cuenta _ no	ATc'
cuenta _ partir	aO@J
cuenta _ resta	YKS1
cuenta _ su	><j5
cuenta _ un	LLa<
cuenta _ usted	FNa>
cuenta _ ¤	3Fl9
cuenta a	aO@J
cuenta a partir	aO@J
cuenta al	P>Z4
cuenta al corriente	M>[8
cuenta bancaria	aN?E
cuenta cancelada	;4Pa
cuenta cancelada no	L?g:
cuenta corriente	XN>U
cuenta corriente el	aOAI
cuenta de	C7Na
cuenta de la	:DVY
cuenta del	RBe5
cuenta es	ZH9O
cuenta es #	ZH9O
cuenta esta	HY=]
cuenta este	;Cq6
cuenta este aviso	>Dp6
cuenta habitual	cIC=
cuenta la	aDL>
cuenta que	RI=W
cuenta se	SMT@
cuenta tiene un	LLa<
cuenta y	PD>^
cuenta ya	A]T3
cuenta ya abonado	DLe=
cuenta ya no	I^I:
cuenta ¤	2EYN
cuenta ¤ #	2EYN
cuesta	;C8k
cui _ in	YIQ>
cui sopra	YIQ>
cui sopra in	YIQ>
cuota #	P.KV
cuota # #	dCV,
cuota # de	T<PL
cuota # ¤	WKa;
cuota :	2U4f
cuota : #	3=<j
cuota _ #	dBDG
cuota _ abonada	RAX8
cuota _ al	^[78
cuota _ de	T/h1
cuota _ diciembre	CFaG
cuota _ el	>L[T
cuota _ en	cB@;
cuota _ este	[PN2
cuota _ la	SD^;
cuota _ no	1Dq;
cuota _ pagar	aC>S
cuota _ se	[a;A
cuota _ socio	aX?9
cuota _ ¤	b?M5
cuota a	FEaH
cuota de	]>FP
cuota de diciembre	CFaG
cuota de este	[PN2
cuota de socio	eCB<
cuota del	VD>]
cuota domiciliada	HKbA
cuota en	6Hl7
cuota están	a>R1
cuota están abonada	RAX8
cuota fija	T?QM
cuota fija de	cM>E
cuota fija no	2Gn=
cuota pagada	NL^;
cuota pagada #	NL^;
cuota pendiente	E:K]
cuota por	YCP7
cuota por pagar	dDC:
cuota resultante	U?Z4
cuota resultante de	U?Z4
cuota se	dL>@
cuota zero	Eg17
cups	AECa
cups _ #	AECa
cups es	AECa
cups es #	AECa
cupón	Q4SX
cura	V5UG
current	C9Hf
current _ :	;L^J
current account	bJF<
current charg	3EZY
currently	9E]Z
currently _ by	<FgB
currently pay	<FgB
currently pay by	<FgB
curso _ paga	IG]:
curso lo	IG]:
curso lo paga	IG]:
cursu	W;QH
custom	7N4h
customer #	@=Eh
customer # #	DDLc
customer :	A?ZQ
customer _ #	Ae7I
customer _ :	AIBd
customer _ be	>MaE
customer _ direct	;HQZ
customer on	9El4
customer will	>MaE
customer will be	>MaE
cut	U?FW
cut _ remov	GAFb
cut and	Y@BT
cut and remov	GAFb
cut off	CIBf
cv ketel	aKG@
cvf	DCJa
cycl	@BT[
cylinder	=@?e
cylindre	@=@e
código	3=UX
código #	?F_C
código _ barra	@FMY
código de	@FLZ
código de barra	@FMY
cómo	?EDe
d	YJ/Z
d #	@^:R
d # #	Ff=<
d _ #	A_:P
d d	Wa;=
d d #	Ca;I
d ª	CDIa
d'abord	6HPa
d'abord le	ANcG
d'achat	[2a=
d'achat déduit	LNZ;
d'acompte	?B?b
d'acqua	bE>D
d'affitto	VHQ<
d'affitto _ versato	VHQ<
d'affitto già	VHQ<
d'affitto già versato	VHQ<
d'aide	@IYQ
d'allocation	=DL]
d'annulation	=6u/
d'annulation :	HCbC
d'annulation : #	HCbC
d'annulation _ #	HCbC
d'année	8;[N
d'année :	?=f<
d'approvisionner	hD:=
d'approvisionner _ compte	hD:=
d'approvisionner votre	hD:=
d'approvisionner votre compte	hD:=
d'aprè	B5aP
d'assurance	?F:d
d'auteur	YI[:
d'autore	[C_9
d'avance	aJBM
d'avance _ de	aLHB
d'avance lors	aLHB
d'avance lors de	aLHB
d'avoir	5iJ%
d'avril	aHE<
d'eau	Ca>Q
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	@@H^
d'escompte _ paiement	JE;b
d'escompte pour	HF:c
d'escompte pour paiement	JE;b
d'essai	@jJ2
d'habitation	DEAd
d'habitude	lD7D
d'hiver	>B>h
d'honneur	;l64
d'ici	1F.x
d'ici _ #	1E/x
d'ici au	8K8l
d'ici au #	8K8l
d'ici le	<G:k
d'ici le #	<G;k
d'imposition	74l6
d'imposta	Q;d5
d'impôt	AZ;X
d'information	XZ@@
d'infraction	;]_2
d'inscription	bQP+
d'octobre	J:YN
d'octobre :	UGV2
d'office	hAH4
d'office _ le	IGaB
d'orthodontie	BX@Y
d'ouverture	0/oI
d'ufficio	:m<3
d'un	*MZX
d'un _ sans	HFc=
d'un _ total	>cDE
d'un _ à	FA6k
d'un avoir	;Mc4
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	;TYJ
d'une _ de	D_P:
d'échantillon	3=8l
d'échéance :	@Lh9
d'échéance _ #	XA?K
d'œuvre	FB>f
da :	cI@?
da _ #	<:Jf
da _ :	U>a0
da _ a	55cH
da _ al	ZAQ2
da _ alla	9Ck0
da _ allo	@Mc>
da _ con	?FJ]
da _ entro	;ESY
da _ erste	VA]8
da _ firmato	QHY?
da _ il	f:7C
da _ in	*Uk8
da _ la	:7aV
da _ non	F_;Q
da _ per	><_O
da _ su	a?5Z
da _ uns	hG8C
da _ zero	{E&2
da _ ¤	fCJ:
da approvare	;dP8
da approvare in	G]O=
da compilare	?Gf@
da compilare e	@JcC
da conservare	6cQ6
da conservare a	@If9
da conservare per	E=aB
da der	HGa@
da die	VA]8
da die erste	VA]8
da gennaio	>BcC
da incassare	EI]?
da incassare alla	EI]?
da inviare	ZNQ@
da lei	a?X1
da ottobre	9Kh>
da pagare #	7BQY
da pagare :	.Bv2
da pagare al	aDD;
da pagare entro	EGCb
da pagare in	7Jj;
da pagare zero	vF+6
da pagare ¤	gB@F
da parte	jC7F
da paypal	bI?@
da presentare	DDk3
da restituire	EJaD
da restituire firmato	EJaD
da saldare	C=g=
da sie	hG8C
da sie uns	hG8C
da sola	g98?
da solo	jG5J
da solo il	aL?J
da un	;ITX
da versare :	cFJ&
da versare a	8CiB
da versare con	?FJ]
da versare entro	?IK^
da versare in	<Ki6
da versare ¤	VFZ0
da ¤	DIAa
da ¤ #	DIAa
daan	[A@T
daar	>BAf
daarna	6<X[
daarna _ #	MN^@
daarna _ bij	BMaC
daarna _ het	DJ<b
daarna _ uw	;KXT
daarna _ wij	=FYK
daarna gaat	KK>^
daarom	0<[[
daarom _ u	;ASZ
daarom niet	<Eg9
daarom ontvangt	<Cj8
daarom ontvangt u	<Cj8
daarvan	><2p
daarvoor	>;WT
daarvoor een	B=]L
dach	AAAd
dachdeckerei	WHS@
dachdeckerei wessl	WHS@
dad	BJg:
dada	Dj:5
dada _ baja	Dj:5
dada de	Dj:5
dada de baja	Dj:5
dado	9[W8
dado _ baja	;]P>
dado de	;aR<
dado de baja	;]P>
dafür	H>*n
dag	L=KY
dag nadat	JM?a
dag van	YHY=
dagen	DCIb
dagen :	INAa
dagen _ #	FNEa
dagen _ de	<IZM
dagen na de	IKe:
dagen over	_JN@
daghospitaal	?FJf
daghospitaal #	?FJf
dagli	f>9>
dagopvang	AHbG
dagteken	:B=q
dagteken :	<LAl
dagteken : #	<LAl
dagteken _ #	;LAm
dagvaarden	IL@a
daher	:Mp&
daher _ sie	?FaB
daher an	?FaB
daher an sie	?FaB
daher direkt	;Ff;
dahin _ sie	LMl4
dai	h=2O
dai _ sociali	bEB=
dai servizi	bEB=
dai servizi sociali	bEB=
daily	OB3b
dak	@@S[
dal	dJD@
dal #	*B4~
dal # #	EL@c
dal # gennaio	AKAd
dal _ #	BK=g
dal _ :	&EpQ
dal _ al	:H[U
dal _ cauzionale	n>.=
dal _ che	eB:E
dal _ come	cJ<B
dal _ conto	lBF5
dal _ credito	O9Y=
dal _ da	]X;=
dal _ dei	fHP5
dal _ della	SE3b
dal _ di	iMG6
dal _ gennaio	AKAd
dal _ prepagato	aG?E
dal _ spese	fK8A
dal borsellino	fD@8
dal cliente	UFg:
dal comune	Jd76
dal conto	Y>a0
dal conto come	cJ<B
dal contributo	]Aa8
dal corriere	l=.=
dal credito	iB7;
dal credito prepagato	aG?E
dal datore	fH?<
dal datore di	fH?<
dal deposito	n>.=
dal deposito cauzionale	n>.=
dal giudice	B[T;
dal giudice di	B[T9
dal mese	2?cY
dal portale	ELaE
dal prossimo	5Kk;
dal ricevimento della	IL8e
dal suo	Z=R9
dal suo conto	kG7B
dal suo credito	L<[>
dal tabaccaio	@N[K
dal tesoriere	Ua/>
dal tuo	aGBB
dale	?ACf
dalen	]<=T
dall'addebito	7Gl0
dall'app	IDAa
dall'area	BIbA
dall'assicurazione	b@L6
dall'assicurazione _ controparte	dB@:
dall'azienda	Y>^2
dall'ente	H^<G
dall'inquilino	?Cf9
dall'ufficio	9fS6
dalla	dOO0
dalla _ #	9k?:
dalla _ :	DaO@
dalla _ bolletta	:GTW
dalla _ carta	XJX9
dalla _ del	bIKH
dalla _ fattura	2?m>
dalla _ il	BM@a
dalla _ n	;nA0
dalla _ pensione	aJAE
dalla _ per	bK=C
dalla _ polizza	RJS=
dalla _ rata	BMh9
dalla _ registrata	^F@G
dalla banca	=AOa
dalla bolletta	<aT7
dalla bolletta n	>eE;
dalla caparra	a?CE
dalla carta	u@/0
dalla carta di	aI<J
dalla carta registrata	^F@G
dalla cauzione	hC8@
dalla compagnia	QLV:
dalla data	EMBb
dalla fattura	Am?2
dalla fattura #	DcC<
dalla fattura n	FgE8
dalla n	@bG@
dalla n #	@bG@
dalla pensione	d<J7
dalla polizza	aCV6
dalla prossima	+DkJ
dalla prossima bolletta	:GTW
dalla prossima fattura	:IgD
dalla prossima rata	DMf:
dalla rata	BLaA
dalla scadenza	@FOV
dalla sua pensione	aJAE
dalla sua polizza	RJS=
dalla tua	XJX9
dalla tua carta	XJX9
dalle	AI>e
dallo	]jG%
dallo _ da	8WaA
dallo stipendio	f9N7
dallo studio	Fn:.
damage	8FXX
damit	S_G>
damit abgeschlossen	Z8]9
damit ist	VEU=
damo	:Jl*
dan	)4Qo
dan _ #	<HEd
dan _ de	:BCe
dan _ een	HL=c
dan _ het	:IVR
dan _ ik	CF@a
dan _ u	B6]Q
dan _ uw	DG9g
dan _ wij	E@RY
dan _ zelf	BH<e
dan bent	KN>b
dan bent u	KN>b
dan blijft	@Gf>
dan een	=LH]
dan hoeft	AIg<
dan hoeft u	AIk3
dan in	GMaA
dan is	@Mi=
dan kunt	F8ZS
dan kunt u	F8ZS
dan niet	AG=d
dan schrijven	HM_<
dan schrijven wij	IN]<
dan voor	ZGR?
dan wordt	<JDb
danach	L9>d
danach bei	IKa@
danach buchen	<Ld@
danach buchen wir	<Ld@
daniel	>CCh
dank	Y:OJ
dank !	;F7m
dank :	1Lm9
dank : #	1Lm9
dank _ #	+LiO
dank _ ihren	CF7g
dank für	=EM_
dank für ihren	CF7g
dank je	YN:P
dank je wel	YN:P
danke	O=<]
danke !	iFG6
danke ! dachdeckerei	WHS@
danke _ dachdeckerei	WHS@
danke für	OI@Y
danken	5;p:
danken _ die	CCb=
danken _ ihnen	@JbA
danken für	@AaL
danken für die	CCb=
danken wir	?Dn2
danken wir ihnen	@JbA
dankend	N=l;
dankend _ #	tJ;*
dankend _ :	1LVh
dankend _ am	AIl)
dankend _ bar	fIL0
dankend erhalten	J>l@
dankend erhalten #	tJ;*
dankend erhalten :	1LVh
dankend erhalten am	AIl)
dankend in	YJP>
dankend in bar	YJP>
dann	?/Ya
dann _ sie	PGh:
dann _ wir	?DfE
dann versäumen	EKaD
dann versäumen sie	EKaD
danno	a=3Y
dans _ #	@VA[
dans _ cahier	?HPX
dans _ mensualité	aNN9
dans _ mois	LHf;
dans _ à	[B^6
dans l'attente	@M[O
dans le	:@Oa
dans le cahier	?HPX
dans le mois	LHf;
dans les	>XFW
dans les #	@VA[
dans les délai	HYT6
dans un	LL=a
dans un délai	MM@^
dans vos	]MN>
dans votre	aKT@
dar	7BeG
dar _ baja	;B]N
dar de	;B]N
dar de baja	;B]N
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	GFd=
dará _ a	HFd:
dará lugar	HFd:
dará lugar a	HFd:
das _ #	<>8m
das _ bei	3Dp.
das _ bis	BK3l
das _ damit	<De=
das _ die	<GYU
das _ entfällt	Bg=7
das _ für	Pa9I
das _ geht	cJE<
das _ haben	f<B:
das _ hat	>De:
das _ ist	Ld-N
das _ jahr	7D^K
das _ lastschriftverfahren	DGa>
das _ mit	FOf;
das _ nicht	@K;g
das _ rechnet	gH@9
das _ von	KW>a
das _ wird	JZY5
das _ wurde	SaO-
das _ zahlt	QK[8
das _ übernimmt	VI^<
das _ überweist	aLS7
das bequeme	DGa>
das bequeme lastschriftverfahren	DGa>
das essensgeld	eGE=
das finanzamt	]TH;
das geld	a6DN
das geld nicht	CC6g
das jahr	FDBa
das jobcenter	d9V2
das jobcenter zahlt	QK[8
das jobcenter überweist	aLS7
das jugendamt	a>RB
das jugendamt übernimmt	VIY?
das konto	>D:i
das krankenhau	@FVQ
das lastschriftmandat	8Fp1
das original	<0eF
das sepa	FMj2
das startgeld	DbW0
das verfahren	LZZ6
das verfahren damit	<De=
das verfahren ist	[T7E
das verwarnungsgeld	TK_3
das war	I[?M
das wasser	NOb>
dass	96Ma
dass sie	ND2i
dat	K0:m
dat _ #	>G;f
dat _ de	9CXS
dat _ niet	B@aI
dat _ op	a@GF
dat _ zo	]E?I
dat er	dL>>
dat er op	dL>>
dat het	BMBb
dat is	YB<a
dat kan	@L;e
dat u	88aN
dat u de	>E]J
dat wij	aCK?
data :	:LBh
data : #	:LBh
data _ #	SS;Q
data _ emissione	7F^X
data addebito	cIG>
data addebito #	cIG>
data di emissione	7F^X
data fattura	>E]H
data scadenza	3MLm
data scadenza #	3MLm
datant	DWZ9
datant _ le	DWZ9
date	NCIc
date !	iM<9
date #	GHFc
date # #	EHGd
date : #	aH3J
date _ #	ZG4W
date _ :	<FAi
date _ agre	^LJ?
date _ facturation	ANCd
date _ facture	HK:d
date _ invoice	NMBa
date _ issue	CMMa
date _ jan	<MEe
date _ pay	IJaB
date _ payment	EH?d
date _ prélèvement	rL6/
date _ service	;C_J
date _ this	:K[P
date _ you	JN>b
date and	CN<h
date as	^LJ?
date as agre	^LJ?
date by	DN?f
date d'envoi	=EDg
date de	aA0Q
date de facturation	ANCd
date de facture	HK:d
date de prélèvement	rL6/
date du	cI8G
date for	BE?g
date for payment	FHAb
date limite	>JKb
date of	4EPe
date of invoice	NMBa
date of issue	CMMa
date of service	;C_J
date of this	KN>d
date on	BJ<h
date shown	PJf5
date until	:KcD
date with	;N_J
dated	4bFK
dated #	5hJ>
dated # june	H_?H
dated _ #	JFCa
dated _ june	H_?H
dated _ may	Ha;O
dater _ signer	ANe>
dater et	ANe>
dater et signer	ANe>
datez	JM_@
datez _ signez	ONa@
datez et	ONa@
datez et signez	ONa@
dati	:?:i
dato	(S8m
datore	^=ID
datore _ lavoro	^=ID
datore di	^=ID
datore di lavoro	^=ID
datum	4@V]
datum #	>GDg
datum :	ME1a
datum : #	PF3]
datum _ #	MB3b
datum _ :	:Gh:
datum splatnosti	FGFa
datum unterschrift	<Df<
datum van	?>aQ
dauer	HHBa
dauerauftrag	a/i*
dauerauftrag _ den	AIi7
dauerauftrag _ diesen	aAJ;
dauerauftrag _ noch	EGaC
dauerauftrag deckt	bAI9
dauerauftrag deckt diesen	cBB=
dauerauftrag läuft	FHe:
dauerauftrag läuft noch	FHe:
dauerfreigabe	dH6D
dauerfreigabe _ ebill	aNAE
dauerfreigabe aktiv	_H<E
daughter	P88f
daughter _ director	:DGe
daughter funeral	:DGe
daughter funeral director	:DGe
davanti	CA2l
davide	A@Dc
davon	8>K_
davon unberührt	LMg9
day	EHFc
day #	@KDb
day _ march	CMCd
day _ off	GZQ@
day _ receive	JKf<
day _ the	DJAe
day _ ¤	EJ@c
day before	aNX@
day charg	B@>e
day cool	GZQ@
day cool off	GZQ@
day for	DJBd
days	6MQa
days #	AECh
days :	FMHa
days _ #	@B>m
days _ :	HMFa
days _ date	NMBa
days _ grace	IJ?c
days _ on	>Kb@
days _ this	IM?c
days after	dD2J
days ahead	DADc
days and	C^T@
days before	FJe?
days from date	NMBa
days in	FD7h
days net	FM>b
days of	GFDd
days of grace	IJ?c
days of invoice	IMb?
days of the	MM.r
daño	?Qf;
dbc	?DHf
dbc zorgproduct	?DHf
dd	t;j"
dd #	oAT-
dd # #	iCY0
dd _ #	oAS+
dd _ date	hL<:
dd _ refer	@Ia@
dd _ unpaid	AKc?
dd collection	hL<:
dd collection date	hL<:
dd on	dHa3
dd ref	]JS@
dd ref #	]JS@
dd return	;Ih<
dd return unpaid	AKc?
de # #	b>5H
de # %	=>XS
de # :	<IO_
de # ab	fNE:
de # abgebucht	aNDH
de # de	YV3P
de # e	bEU1
de # en	HN?a
de # euro	[K?Q
de # f	AMaB
de # h	D<]L
de # mois	AMAc
de # recibido	WJT<
de # se	;MdC
de # y	aGBH
de # zzz	A@cB
de :	4=bH
de : #	INAa
de _ !	9UAa
de _ #	MJ5f
de _ %	=>XS
de _ :	OEe<
de _ ;	I=UT
de _ ?	BDBb
de _ ab	fNE:
de _ abgebucht	aNDH
de _ abonnement	GJf:
de _ af	L:cA
de _ al	V@0^
de _ annulé	Bw>'
de _ anterior	<Ch9
de _ anticipé	JJi5
de _ aplicada	E8n:
de _ art	dE9P
de _ aseguradora	MI0h
de _ así	:ZWB
de _ au	5[DT
de _ avant	AG?e
de _ avec	_D;S
de _ banque	EIi7
de _ belastingen	CaE?
de _ betaald	fBM)
de _ betaalt	c;X&
de _ betal	<MYY
de _ betalen	H9aJ
de _ bij	=Ah7
de _ binnen	@KVQ
de _ blijft	8-[Q
de _ box	SG@a
de _ caja	SKX?
de _ cargaremo	BHa?
de _ carte	c?S8
de _ casa	:aCD
de _ celle	M@aK
de _ cette	<_BZ
de _ ci	<M]G
de _ commande	bU=;
de _ commune	Cd:M
de _ compañía	YI<X
de _ compte	aCZ)
de _ con	X5IX
de _ confiance	O=GZ
de _ consommation	6<[]
de _ contributie	[IR=
de _ cotisation	K<Ca
de _ courrier	?WPO
de _ cuando	2FaU
de _ cubre	cGD=
de _ cuenta	SOY<
de _ cuota	;6]Y
de _ daarvan	@<7h
de _ dag	]LX8
de _ dan	9IaF
de _ de	LF?a
de _ declaración	U?KQ
de _ dekt	<Je?
de _ dekte	bC?@
de _ del	+2Zb
de _ derecho	aAAD
de _ dernier	aC>I
de _ des	?EN_
de _ descontado	fE>9
de _ dette	:bBL
de _ deuda	?=bO
de _ die	c;<O
de _ directo	=LfC
de _ domiciliación	IMj;
de _ dossier	>IQ[
de _ du	>TZH
de _ dus	<DUR
de _ détruire	IaA?
de _ días	?EVQ
de _ e	aEU3
de _ eerst	JLi8
de _ el	3YWS
de _ en	6];d
de _ es	:9ac
de _ especial	FLa<
de _ est	O]a#
de _ esta	B@dA
de _ estimado	I@eB
de _ está	LBf1
de _ et	a.GR
de _ euro	[K?Q
de _ exercice	DC@e
de _ f	<JaV
de _ factura	aPP.
de _ factuur	30vM
de _ familia	9Lj=
de _ famille	4Kl;
de _ fauvignac	PLW>
de _ fecha	;GYN
de _ fianza	r;48
de _ fidélité	FHBa
de _ frai	aIC?
de _ gaat	YDS@
de _ geen	;[Y<
de _ ging	Ib>C
de _ gracia	5MdP
de _ gracieuse	H?e:
de _ h	D<]L
de _ ha	@IP]
de _ hacerlo	GG?b
de _ halen	bKF@
de _ hebben	@>d=
de _ heeft	_=>T
de _ het	4@iB
de _ hora	IIe9
de _ incasso	AFfD
de _ int	kK@4
de _ joint	aC;V
de _ kan	ILaA
de _ komt	4X^D
de _ krijgt	e6W/
de _ kunt	M8dH
de _ la	P-SW
de _ laat	7g@@
de _ lacroix	UHW>
de _ le	V:LR
de _ les	DD<d
de _ línea	_G>D
de _ maanden	?LVQ
de _ mag	C;h8
de _ matrícula	_EP:
de _ mutuelle	ZB2V
de _ n	.IaV
de _ naar	YH8V
de _ nadat	JM?a
de _ ne	8_WB
de _ neemt	ZH@P
de _ ni	DAAa
de _ nota	W<]4
de _ note	?=S]
de _ notification	I?aI
de _ nómina	M8f(
de _ o	]H<N
de _ of	:KEb
de _ offert	;cU>
de _ om	EE8h
de _ onder	GFCa
de _ ou	GLc?
de _ over	6c?M
de _ paga	kF:7
de _ pago	QCV:
de _ paie	nG65
de _ para	8D4q
de _ parcial	I?cE
de _ part	c7EO
de _ partielle	D;eA
de _ pasada	bDB?
de _ pasado	LJ_@
de _ payant	;Gd?
de _ payer	>CM[
de _ pendiente	<_FD
de _ pensión	r?C*
de _ período	]L:U
de _ pinnen	AFj5
de _ plaza	<KaK
de _ por	>e?M
de _ pour	:EQ]
de _ prochaine	;Kh?
de _ précédente	;He>
de _ présentation	JRX7
de _ póliza	HOe2
de _ público	E>;e
de _ que	_4RA
de _ recibida	:H;g
de _ recibido	ZCW3
de _ recibo	;FgH
de _ regularizar	KKd:
de _ relance	G<_P
de _ rellenar	KM^?
de _ renta	9T:a
de _ restant	NFa4
de _ reste	5Bj<
de _ règlement	>BU]
de _ réservation	AHaJ
de _ saldo	hF?8
de _ sanción	P@A[
de _ sans	Gi8<
de _ schort	IIh3
de _ schrijft	SEa>
de _ schrijven	RHa4
de _ schuld	D^T:
de _ seguro	TI7a
de _ sera	>H_K
de _ servicekosten	Ja7@
de _ será	dNB<
de _ si	@,m9
de _ signée	SG?[
de _ sin	Gr31
de _ somme	?[@U
de _ sont	_B:Z
de _ sous	LLe?
de _ staan	@BVY
de _ su	FH?b
de _ succession	H>SW
de _ sur	->Z]
de _ tarjeta	I>MV
de _ tasa	EcE=
de _ te	LAk6
de _ termijn	Y:f8
de _ terug	?@g>
de _ teruggeboekt	=HUW
de _ terugvragen	HLd;
de _ tot	FEj6
de _ totalité	IWR=
de _ transferencia	:J^N
de _ trimestre	]9X3
de _ u	f@3U
de _ uit	dA<I
de _ un	_JI9
de _ une	HE8i
de _ va	lC63
de _ vergoedt	LBe4
de _ verser	BGc=
de _ vervaldag	EMl4
de _ vervalt	=fO/
de _ volledig	MB5b
de _ voor	aF1_
de _ voorheff	VIa5
de _ vos	?ERX
de _ vous	@aJM
de _ was	BDh>
de _ weer	FHb?
de _ werkdag	[I>U
de _ worden	cDQ7
de _ wordt	j<CC
de _ ya	:[>_
de _ zelf	D6l>
de _ zero	N0n"
de _ ziet	>a?E
de _ zijn	FkG+
de _ zit	eC;@
de _ zona	NM_>
de _ zonder	IIaC
de _ zzz	A@cB
de _ à	A@Q^
de _ última	CIe;
de aanbetal	H8b3
de aanmaningskosten	AaO7
de aanmaningskosten zijn	EaA>
de aanslag betalen	KFc?
de aanslag is	HbBA
de abono	6w/=
de abril	RZY>
de abril de	=II_
de achterzijde	DMa?
de adeudo	m<I,
de adeudo directo	=LfC
de administración	DGCa
de afreken	[H[7
de afschrijv	b>HE
de afvalstoffenheff	QCd1
de agua	7CWa
de alquiler	/=^Y
de antelación	DCaF
de app	6E^N
de apremio	?=UT
de arts	XER:
de automatische	6IeN
de automatische incasso	9JbP
de autor	]@W4
de avería	<K;k
de baja	6aBR
de baja a	D^?T
de baja el	<aKG
de balie	a<T>
de balie te	4Jp3
de banco	LJb:
de bank	]Ja8
de barra	@FMY
de bedenktijd	?aR9
de bedenktijd opgezegd	E]J?
de bedragen	?a8U
de begrot	B9d@
de behandel	KLAa
de belast	QMa:
de belastingdienst	<]VB
de beschikk	C_U<
de bestell	>Ai9
de betaaltermijn	6<eP
de betal	_4KH
de betal uit	dF@:
de betal van	H;f-
de beugel	]EW=
de beugel van	]EW=
de bewindvoerder	cG@>
de bezorger	a@Q7
de bijdrage voor	XCR>
de boedel	Z?[6
de boete	GcS3
de boete blijft	HCf8
de boete is	Db@=
de borg	]7Z8
de borg terug	C@j5
de bulletin	eB;?
de bulletin de	eB;?
de bundel	<MOY
de buren	9]9V
de cada	[L<Q
de cada mes	aMAF
de cadeaubon	aD^7
de caja	hJ:@
de cancelación	?:[N
de cancelación :	IKbA
de cargo	cIa(
de cargo :	hL?:
de cargo en	aNJ?
de carte	<1Cf
de carte de	C?7f
de categoría	FLa<
de categoría especial	FLa<
de ce	_RJ<
de ce courrier	?WPO
de ce mois	SaA>
de ce rappel	HEdH
de ce trimestre	^?V7
de ces	]H?J
de cette	bZD2
de cette dette	@aG?
de cette facture	TSR)
de cette relance	H<cF
de chaque	ZJZ5
de chaque mois	ZJZ5
de charg	bI=E
de chf	VBZ?
de chf #	VBZ?
de chèque	t=85
de circulación	EF@c
de client	@GP[
de cliente	?b?M
de cliente #	JDJa
de cobranza	O@H]
de cobro #	RC>T
de combustible	?@Jb
de comedor	J=H]
de commande	DK@a
de compensación	=IUT
de compensación de	=IUT
de compte	T=8]
de consumo	H?ZR
de contravention	=U<X
de contravention est	EhA.
de contributie	]SJ>
de contributie van	PY4Y
de conveniencia	<KQ[
de copropriété	>CEd
de corte	=HPa
de cotisation	4aY8
de cotisation #	C>6k
de cotisation est	GKa>
de creditcard	YCP?
de creditcard die	YCP?
de crèche	RA_7
de crèche sont	VGZ;
de créance	JeL:
de crédit	;nR=
de crédit #	Hh>8
de crédit partielle	D;eA
de crédito	/oN0
de crédito aplicada	E8n:
de crédito parcial	I?cE
de crédito por	=ZW8
de cuota	?^PA
de cursu	X<RD
de dag	;IMa
de dag nadat	JM?a
de dag van	GMc<
de dato	E;=e
de deceso	^JN@
de demora	9@NZ
de denuncia	D?:e
de derde	GJ>a
de descuento	3HXP
de desistimiento	KLg6
de deuda	94aI
de deurwaarder	HL@a
de deux	CE7j
de devolución	=JSQ
de devolución #	JEg7
de devolución del	HCk1
de diciembre	7=WW
de domiciliación	/GbQ
de domiciliación :	HMc<
de domiciliación de	=LfC
de domiciliación rellenar	KM^?
de domiciliation ?	KLb>
de donación	>a<D
de donativo	BcA:
de door	fG;A
de door u	fG;A
de dos	DCi8
de dos cuota	DDdE
de dossier	6Oc@
de dossier offert	D?h8
de douane	EbC?
de durée	IAaA
de décembre	<B:j
de déplacement	Va?;
de eerste	bBGD
de eerste op	jI><
de eindafreken	=HcA
de emisión	AKIb
de empresa	eM;A
de enero	[F3X
de enero a	@LKb
de enero de	OH:^
de enero el	JNe<
de enero se	dND>
de enero y	LH<b
de envío	6CdM
de envío zero	;Df@
de esta	kL;6
de esta factura	m@A,
de este	d[?>
de este año	UWM:
de este trimestre	TCU<
de expensa	I9Y_
de factura	2^a0
de factura anterior	>HbA
de factura en	KJ@^
de facturation	ANCd
de facture	4eR;
de factuur	L?VS
de factuur van	?:Qa
de factuur zelf	I>VV
de faire	aIP;
de faire un	aJG:
de familia	C8aS
de febrero ;	6IaT
de febrero de	_D2N
de fondo	Y@UC
de fondo recibida	:H;g
de formation	aIEA
de frai	2i?C
de frai de	?][1
de février	LAf?
de garage	MG^7
de garage rechtstreek	bJ=G
de garantie	O3WO
de garantie :	ABe?
de garantie ne	ABi9
de garantía	T?XD
de garantía a	@HaA
de gast	WCS7
de gasto	FEe;
de gemeente	g5R2
de gemeente betaalt	iA@6
de gemeentelijke	=ZZ7
de gestion	A@YQ
de gestorneerde	[IR=
de gestorneerde contributie	[IR=
de glace	aKR;
de glace :	aKR;
de goede	JaD=
de hacer	6KhA
de heer	;@;k
de hele	Y<TC
de helft	-Br:
de hogar	UM;]
de honor	FaB?
de hoy	A]<Z
de hugo	cF;E
de huur van	XF8X
de incasso	WCa4
de incasso gaat	DNd>
de incasso is	aKBH
de incasso loopt	NOa@
de incasso teruggeboekt	=HUW
de incasso van	cAP8
de iva	GACa
de janvier	?E6g
de juin	_KD@
de juiste	<d@?
de julio	U?>S
de julio de	SF=V
de junio	WTU<
de junio de	=DEe
de junio y	^XP/
de justice	BA>g
de kachel	F]@I
de kas	7HCf
de kassa	c@T3
de klant	+Ph7
de kliko	XL_6
de koper	@FTS
de kosten	,O^H
de kosten daarvan	@<7h
de kosten niet	J/dU
de kosten van	F@n/
de kosten zijn	7]X?
de kroon	aJFA
de l'aide	ABd=
de l'an	]F@F
de l'association	G_@C
de l'avis	?DK]
de l'avis :	CKCc
de l'eau	?<>i
de l'impôt	NFa4
de l'impôt restant	NFa4
de l'élève	AG?c
de l'étude	BJ?d
de la #	?Ga9
de la aseguradora	MI0h
de la carte	fF6V
de la casa	:aCD
de la commande	aHD@
de la compañía	YI<X
de la consommation	8@aJ
de la cuenta	8JaD
de la cuota	;>i<
de la declaración	U?Z4
de la entidad	FCc8
de la factura	GWW<
de la facture	E@^M
de la familia	9Lj=
de la famille	4Kl;
de la fecha	?K^E
de la fianza	m=8=
de la línea	_G>D
de la matrícula	aFQ7
de la mutuelle	hD3I
de la notification	I?aI
de la nómina	_EQ9
de la pensión	oB=/
de la prochaine	<NfA
de la póliza	<S]?
de la renta	9T:a
de la sanción	P@A[
de la tarjeta	REY>
de la tasa	EcE=
de la totalité	IWR=
de laatste	Iff+
de las	%LhR
de lectura	;:fF
de ledenvergader	=@Ae
de ledenvergader is	ADBb
de leverancier	;J:f
de linde	DCCa
de liquidación	FG<f
de llav	4@Ke
de los	?3aM
de los que	?KaF
de loyer	H@g0
de loyer :	EFa:
de léo	bIL7
de ma	JL@_
de maand	fF:G
de machtig	D2Ma
de machtig die	[J;V
de mai	NG[=
de main	CCCa
de mantenimiento	[=7W
de mars	f?W%
de mars :	^IP6
de marta	TGX?
de marzo cargaremo	BHa?
de marzo de	^C9K
de marzo y	aE<E
de mayo	^XI7
de mayo de	V;4T
de mayo y	CFg8
de mes	aJJ:
de mme fauvignac	PLW>
de mme lacroix	UHW>
de mois	XLY>
de monteur	AJh6
de multa	D>Ya
de mutualiteit	]IU<
de más	9<^Y
de naheff	<fQ2
de namur	f<<=
de nieuwe	]=CQ
de no	86Kb
de no hacerlo	GG?b
de no regularizar	KKd:
de non présentation	JRX7
de nota	a6FX
de nota is	_V;O
de nota van	Z4QR
de notariskosten	_AL=
de notaría	aEH:
de notre	<SWI
de notre facture	LYQ?
de notre note	C?d>
de nous	1NcL
de nous en	AZY8
de nous verser	BId9
de nouveau	D<o5
de novembre	RI5_
de noviembre	K?E^
de nuestra	DGDa
de nuevo	2<g>
de obra	8NMY
de obra #	EE@f
de officier	E[R<
de officier van	E[R<
de oficio	^^9=
de oficio con	bCA@
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?I_K
de opdrachtgever	D=aJ
de ortodoncia	;d;K
de oude	B<_G
de ouder	QEd4
de ouderbijdrage	bFM-
de ouderbijdrage voor	bFJ4
de overige	=Ai7
de pagar	5<kD
de pago :	]D[7
de pago de	A??c
de pago la	JIaB
de pago no	Z;DT
de pago que	BLf6
de pago y	Pa6I
de paiement :	fGF=
de paiement anticipé	JJi5
de paiement du	HaM>
de paiement et	a5W9
de participación	HGHa
de participación #	HGHa
de patiënt	0<dP
de patiënt :	CLd;
de payer	6>M]
de penningmeester	R@PP
de plaat van	ECa?
de plazo	<Ps*
de plazo :	JJc?
de plazo así	<[X>
de plus	>c>E
de port	:>WY
de port zero	;Ci6
de post	?DL]
de poste	?Ai6
de praktijk	L3;k
de premie	M<i8
de premie kan	KLk2
de premie wordt	hF?:
de proforma	KLaA
de propietario	X=8[
de proximité	AKg8
de prueba	Ha:L
de prélèvement	]?b/
de prélèvement #	SHb;
de prélèvement :	fJa-
de prélèvement à	6KXa
de punto	3BRZ
de quatorze	IIf9
de quatorze jour	IIf9
de que	<E6p
de quien	aK@C
de rappel	>9Cd
de receptie	aEZ1
de recett	Ed<B
de recett annulé	Ed<B
de recette	8Hb4
de recette annulé	Ir,E
de recette est	Jc?J
de rechter	B@UT
de recibo	3_?Q
de recibo pendiente	IEg9
de recibo sin	FcA?
de recouvrement	S@PO
de recouvrement :	GIBa
de regant	GAEa
de rejet	7SaJ
de rejet de	:AfD
de reken	a4AQ
de reken gaat	bMAC
de reken van	aD6O
de relance :	J]=N
de remise	GCaH
de remise gracieuse	H?e:
de rent	SDV=
de rent :	SDV=
de reserva	?5cS
de reserver	7Zh-
de reserver is	K]H@
de rest	/?aS
de rest komt	;@l5
de resterende	=ZJM
de resterende schuld	D^T:
de retard	-RXR
de retard :	89Id
de retard de	@IXO
de retard zero	AFf4
de retenue	9ESX
de retenue sur	9ESX
de rien	aEDC
de règlement	F<UR
de référence	HBCa
de régler	6?lH
de régler #	FNa<
de régler celle	M@aK
de régler la	9Ik<
de résiliation	B?QW
de résiliation pour	JCa@
de rôle	EGHa
de saldo	8HbJ
de sancion	EEfA
de sangre	C?Bd
de scolarité	?F@c
de seguro #	HH<e
de septembre	?If9
de servicekosten	ZDO@
de servicio	=>;i
de ski	cGA<
de socio	c@7I
de soin	A?Ad
de sortie	;DBe
de staat	^C<G
de su	_6SB
de su caja	SKX?
de su cuenta	eCR"
de su declaración	QN;a
de su factura	>NgB
de su fianza	cG@?
de su nómina	C;e0
de su pago	RCW3
de su pensión	aEO;
de su póliza	RAa7
de su seguro	TI7a
de sus	Y:ZC
de sus derecho	bAAA
de sustitución	XN=W
de séjour	SD9^
de tarifa	Aa<E
de taxe	VU5R
de tegenpartij	cH?@
de tegenpartij betaalt	aMAF
de termijnen	NL]?
de tier	:Ck4
de tier payant	;Gd?
de tout	b>2H
de travaux	9Ag;
de trop	DbBA
de tráfico	A:VX
de tu	nD70
de tva	^;BM
de tweede	R8i@
de universiteit	OMa<
de vecino	EIa@
de vencimiento	JJFa
de venta	DBBa
de verenig	c=E-
de vergoed	6Es'
de verhuurder	PYS1
de verhuurder betaalt	d==G
de verkoopopbrengst	_IM?
de versement	PM];
de verser	>CZS
de vervaldag	aIGF
de verzeker	9Cr3
de verzekeraar	i?D4
de verzekeraar heeft	aBL=
de verzekeraar van	eH:A
de viaje	aBI?
de virement	MD<a
de volledige	h?:9
de vorder is	dZ4>
de vorige	96r9
de vorige factuur	6KmA
de vos	C5Ff
de vos paiement	aIG;
de votre	d8KG
de votre abonnement	GJf:
de votre banque	EIi7
de votre carte	RAi%
de votre compte	aCZ)
de votre confiance	O=GZ
de votre part	g7FD
de votre règlement	DCa@
de waarborg	^I<S
de waarborgsom	V<[6
de website	?J?c
de wederpartij	MGZ<
de werkgever	bF>@
de winkel	a<>C
de woningcorporatie	aLQ9
de woningcorporatie betaalt	aLQ9
de zaak	4PZX
de ¤	Na;W
de ¤ #	Na;W
deadline	1IBm
deadline :	@NLc
deal	kCB3
dear	@??v
dear _ and	HGCb
dear customer	ICBa
dear member	HFJa
dear mr	GIIa
dear parent	EHHa
dear tenant	DJCa
debe _ usted	FId;
debe _ ¤	^E;X
debe abonar	MTe*
debe abonarlo	?Ie?
debe abonarlo en	DLaD
debe nada	fL6'
debe pagar	:Hq1
debe pagarla	IKa>
debe pagarla usted	IKa=
debeka	aGR;
deben	FMaB
deberá	:;aL
deberá _ ante	HGa?
deberán	FLh8
debit	uAP.
debit #	hE<9
debit :	dBS6
debit : #	nM53
debit : your	OMX@
debit : ¤	nL59
debit ?	WLU?
debit _ #	~C5%
debit _ :	UDg-
debit _ ask	@JMW
debit _ be	cO>D
debit _ bill	dH:P
debit _ cheque	2NmE
debit _ credit	INbA
debit _ do	]DT7
debit _ first	dOI;
debit _ for	VMa5
debit _ has	GJeC
debit _ held	OF^;
debit _ not	K9@_
debit _ on	aMe/
debit _ please	@GYQ
debit _ return	HLk4
debit _ save	FNaA
debit _ set	HJm0
debit _ the	hKa(
debit _ up	HIj2
debit _ us	=L_K
debit _ will	5MiC
debit _ with	VI]4
debit _ your	dFR8
debit account	dL?@
debit and	FNaA
debit and save	FNaA
debit automatically	dJ=I
debit bounc	VMY?
debit bounc we	VMY?
debit call	KNa?
debit call us	KNa?
debit cancell	EIj:
debit cancell by	MOa@
debit card	<KiD
debit card cheque	2NmE
debit customer	W:Y9
debit customer will	>MaE
debit date	hJ>:
debit date :	bJ?A
debit direct	_EN>
debit does	LIq3
debit does not	LIq3
debit for	eL?>
debit from	aLFD
debit from your	^MO?
debit guarantee	DNbB
debit held	?NaC
debit instruction	TEi,
debit instruction for	VMa5
debit instruction has	GJeC
debit instruction held	THW>
debit is	8JPW
debit is the	GNe;
debit of	bB4W
debit of #	]E9X
debit of ¤	QI@[
debit on	eJL:
debit on #	^IW9
debit on the	bOCC
debit or	INbA
debit or credit	INbA
debit order	nJC2
debit payer	TDT)
debit payer :	HJ]1
debit please	YGU;
debit please do	dH<C
debit return	>JRS
debit so you	KN]<
debit start with	VI]4
debit the	eL?D
debit to	jI=8
debit to your	fIC9
debit was return	HLk4
debit we	8LK_
debit we'll	9Om=
debit will	]LQ<
debit with	>NXU
debit with us	>NXU
debit you	ENbD
debit your	eNF@
debit ¤	aL=U
debit ¤ #	aL=U
debita	a>9Q
debita _ su	bLG;
debita de	S>;Z
debita de su	bLG;
debitada	eN@>
debitará	jK@;
debitará _ su	bNBE
debitará de	bNBE
debitará de su	bNBE
debito _ #	YAZ<
debito _ di	?GDa
debito _ ora	CFa=
debito di	;KaV
debito residuo	:<9g
debito zero	e>:I
debito è	R>LU
debito è di	?GDa
debito è ora	CFa=
debitore	9FKc
debt	9RZE
debt _ #	@ICe
debt _ off	]RA=
debt and	L^@I
debt off	F[X5
debt written	]RA=
debt written off	]RA=
dec	DB8i
dec #	M@:]
dec # #	=EDi
dec _ #	=ECk
dec _ you	IMe9
dec thank	INf7
dec thank you	INf7
decade	Gl3P
decaduto	@hN0
december	?C;q
december #	KD9h
december # #	KCCa
december # and	CKMa
december :	TE4Z
december : ¤	JE4b
december _ #	M?1k
december _ and	CKMa
december _ is	L<aG
december _ we	>L^U
december _ ¤	GE3g
december and	>?Fk
december is	??_E
december ¤	=I;i
december ¤ #	=I;i
deceso	^JN@
decid	ETZ>
decid _ to	IVT@
decid not	IVT@
decid not to	IVT@
deckt	s2D"
deckt _ betrag	cK;E
deckt _ rechnung	_=L2
deckt die	Z>S3
deckt diesen	cBB=
deckt diesen betrag	cK;E
deckt nur	>IaH
deckung	Y0b?
deckung zurückgegeben	IMe:
declan	D@@a
declar	F=Jc
declaración :	3IXT
declaración _ la	;a=W
declaración de	;a=W
declaración de la	;a=W
declaratie	P_S/
declaratie _ aan	UHW>
declareren	aAR.
declareren _ behandel	]JN>
declareren deze	]JN>
declareren deze behandel	]JN>
declin	"1}@
declin _ #	+@i@
declin _ pay	@Le>
declin for	BLd>
declin jan	BL;f
declin jan #	BL;f
declin so	EMf9
decorsi #	KKb>
decorsi # giorni	KKb>
decorsi _ giorni	KKb>
decreto	8dAE
decreto ingiuntivo	B>WP
dedotta	@@g=
dedotto	a8T7
dedotto dal	k:49
deducible	_B[4
deducido	_:S>
deduct	j>X+
deduct _ source	aH?A
deduct _ the	MGe7
deduct _ your	lEE/
deduct at	aH?A
deduct at source	aH?A
deduct from	iDT&
deduct from the	MGe7
deduct from your	lEE/
deductible	>IKc
deduction	e6]-
deduction :	eI7?
deduction _ #	.JLa
deduction _ source	:Di8
deduction at	:Di8
deduction at source	:Di8
deduction cover	ZD_7
deel	.*~;
deel _ #	9NfM
deel _ de	:KgC
deel _ het	?Hf8
deel _ u	AFd>
deel _ uw	J;bA
deel betaald	1<o4
deel gecrediteerd	;8m6
deel terug	FKd<
deel van	=Fi6
deel van het	?Hf8
deel voor	J;bA
deel voor uw	J;bA
default	@C<g
defaulter	AKJb
defendant	@ABd
defendant :	BCCc
definitieve	>7hB
definitiva	98hE
definitiva a	FLaA
defunto	R=PP
degenza	DAEa
degli	M.H[
dei _ #	8<En
dei _ :	BDbA
dei genitori	^=IH
dei lavori	A[^2
dein	U;;^
dein _ die	DLe9
dein lehrbetrieb	VHQ;
deine	=C?c
deinen	JK?^
deja	?bLC
deja _ efecto	DcH9
deja sin	DcH9
deja sin efecto	DcH9
dejada	GcA>
dejada _ efecto	GcA>
dejada sin	GcA>
dejada sin efecto	GcA>
dejó	ZAU6
dejó al	]HI@
dejó de	8Li;
dekken	gGC-
dekt	w4<"
dekt _ hele	n>53
dekt dit	nE22
dekt het	e@=<
dekt het hele	e@=<
dekte	bC?@
dekte _ hele	bC?@
dekte het	bC?@
dekte het hele	bC?@
dekten	ZCO6
dekten _ verbruik	WEP;
dekten het	aEG9
dekten het verbruik	WEP;
del #	=ULW
del # %	;SZG
del # al	AEOa
del # de	>OWQ
del # dicembre	FD?c
del # febbraio	Fd<H
del # gennaio	g?O8
del # giugno	8i?;
del # maggio	WPT7
del # marzo	7CcO
del # novembre	FC>c
del _ %	;SZG
del _ ;	YT@R
del _ al	AEOa
del _ conductor	WCT:
del _ copre	5MaU
del _ de	ePAD
del _ del	O=h.
del _ di	Y:BX
del _ dicembre	FD?c
del _ en	UG=a
del _ febbraio	Fd<H
del _ gennaio	g?O8
del _ giugno	8i?;
del _ importe	B?cD
del _ in	9GhA
del _ la	^D9Y
del _ le	Cf9?
del _ maggio	WPT7
del _ marzo	7CcO
del _ no	=Yd)
del _ non	;Cl9
del _ nos	bFB=
del _ novembre	FC>c
del _ pasado	<Hf9
del _ per	ZGR6
del _ por	MG@]
del _ que	aC>O
del _ regalo	OJW<
del _ s	GFDa
del _ salvo	CFj6
del _ sanitario	K]O<
del _ sin	HSV:
del _ social	AHBa
del _ totale	BEaD
del _ trimestre	D>ZQ
del _ va	PLc?
del _ voluntario	]L?J
del _ y	Ba4]
del _ ¤	,Hu7
del asegurado	8@i:
del asegurado :	=Mn6
del ayuntamiento	[EK>
del año	JOd=
del bajío	DDBa
del banco	B?Ma
del bono	c?;B
del bono social	AHBa
del buono	OJW<
del buono regalo	OJW<
del campo	@IGc
del canone	E@UZ
del cliente	/TSV
del cobro	aV@D
del comprador	;CK]
del comune	e5DA
del comune di	]F>L
del condominio	]@3V
del contador	AG;g
del contatore	DC>i
del conto	[Dg-
del contrario	cMD;
del contratto	=8m7
del coste	6[^>
del costo	BBd>
del credito	R8QV
del defunto	[IV5
del deposito	>Ie<
del deudor	FNbD
del dipendente	<LeA
del día	NGo&
del día #	OGm'
del envío	Ki9@
del estado	SCb>
del hogar	SGa6
del huésp	BMaD
del irpf	RY8U
del mandato	>Ge<
del mes	A:ZV
del mes de	WE=^
del mes pasado	<Hf9
del nido	OCW@
del otro	WCT:
del otro conductor	WCT:
del paciente	+?RZ
del pagamento	/[c-
del periodo	I;i6
del periodo voluntario	]L?J
del plan	fF@7
del precio	bAM3
del presente	HMCa
del primer	1HY[
del primer trimestre	1HY[
del propietario	5]VL
del próximo	6Kh>
del puerto	@EBc
del recibo	F0dK
del recibo #	@ESY
del recibo :	U=^"
del saldo	>Fi8
del segundo	aE6^
del segundo trimestre	aF9U
del seguro	e<0K
del semestre	cH?=
del servizio	YEU<
del servizio sanitario	PEV@
del ssn	hG9;
del sur	>@@e
del titular	^93U
del trabajo	a=V2
del tratamiento	CG>c
del tratamiento de	DH@a
del valle	FGEa
del vehículo	eF?;
del veicolo	=Dg8
del último	KCj2
delen	?>Ae
delet	>eD:
delinquent	@C=g
delinquent after	BDEa
deliver	:G>h
deliver #	@MHb
deliver # #	ANKa
deliver _ #	@KIb
delivery	H@G_
delivery :	aIN9
dell'addebito	@Dg>
dell'agenzia	FId;
dell'anno	YI;a
dell'app	]DK?
dell'art	D@VR
dell'art #	D@VR
dell'art # dpr	HCaA
dell'art _ dpr	HCaA
dell'assicurato	6D^M
dell'assicurazione	iH95
dell'assistito	DCf9
dell'assistito _ #	:JdB
dell'assistito ¤ #	:JdB
dell'autorità	<C<f
dell'avvenuto	I@b>
dell'avvenuto pagamento	I@b>
dell'avviso	B@MZ
dell'azienda	bB>A
dell'ente	jF<1
dell'idraulico	>Ci5
dell'inquilino	7Ef<
dell'intero	=gJ4
dell'ospite	3Dj>
dell'ufficio	>aT;
della	B@aP
della _ #	>LXM
della _ :	X?LQ
della _ banca	<LgC
della _ di	2GV^
della _ elettronica	HEe@
della _ n	Gb@E
della _ non	A@f?
della _ per	;K]U
della _ precedente	^8O2
della _ verrà	bM>K
della _ è	XBV@
della bolletta	Y5PK
della bolletta precedente	_;I:
della cartella	EaE@
della controparte	eJ?=
della famiglia	8MdD
della fattura elettronica	HEe@
della fattura n	NaEH
della luce	cI<B
della polizza	_A:I
della prestazione	EEm1
della rata	7IbG
della retta	<aXD
della ricevuta	:AM^
della spesa	>H[T
della sua	2CaO
della tari	JL_>
della tassa	HZK=
della visita	9Bk7
delle	9/mD
delle _ già	IKbA
delle _ precedenti	GLe8
delle bollette	AJm.
delle bollette precedenti	GLe8
delle entrate	9DaW
delle rate	EAf<
delle tasse	aJB=
dello	Z=HR
dello stato	VEX<
delma	i?+T
delta	T;[=
deltour	bCBH
delà	7=Je
delà _ #	JNr,
delà de	ILl5
delà de #	JNr,
dem	^4NN
dem #	=BWW
dem _ #	@D8i
dem _ :	;Fs0
dem _ am	hJ>>
dem _ der	8C^J
dem _ des	YXH8
dem _ die	JLc>
dem _ mai	LN^?
dem ihnen	aHCH
dem konto	;DUU
dem konto der	BJf9
dem nächsten	[CT5
dem uns bekannten	@LI_
dem vorjahr	4@i<
demand	#XRM
demand _ #	@A?d
demand _ money	BHa9
demand _ payment	CM^6
demand for	=Ib7
demand for money	BHa9
demand for payment	CM^6
demand notice	G>e<
demande	0Mj>
demande _ de	DNbE
demande _ la	EGb@
demande _ paiement	@c]%
demande _ remise	H?e:
demande de	3Za<
demande de paiement	@c]%
demande de remise	H?e:
demande écrite	JL@a
demander	>CaH
demandez	;BbL
demandez la	KLb>
demandé	Nc>D
demandé _ la	ML?_
demandé à	GZ;W
demeure	62VS
demeure de	FI9g
demora	//R_
demora _ #	>B3l
demora zero	74s.
demá	9NgG
den #	4<?q
den _ am	OA:a
den _ auf	8UOU
den _ bereit	cH<M
den _ betrag	iF?0
den _ bitte	;;N[
den _ buchen	PL@T
den _ der	@Dn4
den _ diesmal	INf8
den _ enthalten	TEZ8
den _ fristlo	JJ;d
den _ für	YST3
den _ haben	a[D3
den _ im	@FEa
den _ in	VH]7
den _ nicht	+XfC
den _ rechnungsbetrag	=cE?
den _ rechtzeitig	]HU;
den _ selbst	IMb>
den _ so	M@h7
den _ tagen	cS@C
den _ trägt	WGb/
den _ vollständig	m@2:
den _ vom	@WSE
den _ von	kR6A
den _ zahlen	3Km7
den _ zahlt	VHQ;
den _ ziehen	bMH?
den _ zur	<=J_
den _ zwischenzeitlich	KDbD
den auftraggeber	JDa=
den auftraggeber bitte	JDa=
den beitrag	aL@K
den beitrag für	ZX;C
den bescheid	CWa3
den bescheid vom	EWV;
den betrag am	aMF@
den betrag haben	T^=;
den betrag in	RIa7
den betrag nicht	=[_+
den betrag von	aIJH
den betrag zu	_G<S
den betrag zwischenzeitlich	KDbD
den eigenanteil	JNa@
den hund	X<=a
den jahresbeitrag	EGaB
den kassenwart	9Ji7
den kosten	8D;i
den kredit	JDgA
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	i?<8
den mindestbetrag	DFf;
den monatsbeitrag	ZJR?
den nebenkosten	TEZ8
den nebenkosten enthalten	TEZ8
den neuen	:AbT
den nächsten	eT<<
den nächsten tagen	dT=<
den rechnungsbetrag	e9M@
den rest	8FaI
den restbetrag	K^@B
den rundfunkbeitrag	fEB9
den selbstbehalt	WHR?
den strom	>IVY
den verbrauch	TBS=
den versicherer	[K:Y
den vertrag	G?Fa
den vollen	Q_E?
den vorgang	F_>N
den weg	GKb>
den weg zur	GKb>
den zoll	@a7P
denegada	*4~(
denegada por	?Dg4
denegado	+Aw6
deni	(7w3
deni claim	0Ek?
denise	CE<b
denplan	YJU:
denplan _ payment	YJU:
denplan monthly	YJU:
denplan monthly payment	YJU:
dent	A@Be
dentaire	AN;a
dental	<D?q
dentistico	EBFa
dentistry	EFFa
dentro	4VHX
dentro _ los	?E7j
dentro _ plazo	=_c4
dentro de	4[PN
dentro de los	?E7j
dentro de plazo	=_c4
denuncia	97Qa
departamento	M=<c
departamento de	N==a
department	[80b
department for	CIcI
department of	Z;6a
dependencia	>HSW
deportivo	=a;G
deposit	E:Y[
deposit #	=MGc
deposit # %	@OJa
deposit :	^G5a
deposit : ¤	^G5a
deposit _ #	2G^T
deposit _ %	@OJa
deposit _ :	DLl2
deposit _ balance	AJe8
deposit _ hold	WMa=
deposit _ not	GMf7
deposit _ with	<JcE
deposit _ ¤	:;aP
deposit held	P@a=
deposit held ¤	;Dg<
deposit is	BHb>
deposit paid	;JYR
deposit receiv	*BgU
deposit receiv ¤	5Cn5
deposit we hold	WMa=
deposit ¤	0IbG
deposit ¤ #	0IbG
depositar	BLHb
deposito	K8n7
deposito _ :	aJN?
deposito _ non	EFaF
deposito cauzionale	Q<g3
deposito cauzionale :	aJN?
deposito cauzionale non	EFaF
depositó	aK@A
depot	FM?a
dept	@<Bd
depto	@DDf
depto #	@DEe
depui	09Xg
depui _ #	>C?g
depui _ la	=DeC
depui le	>C=h
depui le #	>C?g
depósito	XD^-
depósito _ dejó	]HI@
depósito que	]HI@
depósito que dejó	]HI@
der #	_98R
der _ #	]U&]
der _ :	Tg/F
der _ ab	dHL9
der _ abgebucht	@Ld;
der _ abgezogen	eG=:
der _ am	KC4d
der _ auf	@ATV
der _ befreit	Ida1
der _ beginnt	INaB
der _ bei	@DWT
der _ beitrag	ZF<X
der _ betrag	NTU;
der _ bezahlt	]AQ@
der _ bleibt	;FZR
der _ der	:9Nb
der _ die	<9jA
der _ einbehalten	iB8:
der _ ergibt	ZCV;
der _ für	6?<m
der _ geht	dHO3
der _ hat	6[NK
der _ ihr	AKg:
der _ in	]A>N
der _ ist	PHc8
der _ konnte	AKGa
der _ liegt	fH>8
der _ läuft	JC=a
der _ möglich	/Ei<
der _ müssen	LMg7
der _ nicht	04Ma
der _ rechnung	B:y+
der _ verrechnet	P;[.
der _ vollständig	SCa8
der _ vom	=TSK
der _ von	Z:;a
der _ wegen	HBaD
der _ werden	?MaI
der _ wieder	;LaM
der _ wird	SaF<
der _ wurde	QWR=
der _ zahlung	IHaA
der _ zu	<>j>
der _ zur	cA>C
der _ zurück	>ANX
der _ zurückgegeben	?Lh=
der _ übernimmt	T6RL
der _ übernommen	bB>@
der abbuchung	KK^?
der abholung	aGZ5
der antrag	GEc@
der antragstellung	eD;>
der app	]DN9
der arbeitgeber	9En3
der bank	;=^S
der bank zurückgegeben	?Lh=
der bankeinzug	SI]>
der beitrag für	:BBh
der beitrag wird	W^A8
der bescheid	AZV:
der bescheid vom	CT[1
der bescheid wird	KR[:
der betrag abgebucht	@Ld;
der betrag bei	BDc?
der betrag wird	UEY1
der betrag wurde	iC7C
der bis	MKb?
der buchung	];X8
der einspruch	@9[P
der einzug	@Ki4
der erste	P@:c
der frist	JIe=
der fristgerechten	IHaA
der fristgerechten zahlung	IHaA
der förderverein	e;J9
der förderverein übernimmt	ZAV;
der förderverein übernommen	bB>@
der gebührenbescheid	@h99
der gebührenbescheid wird	Bc=>
der hinterlegten	cH<?
der jahresabrechnung	V=IR
der jahresabrechnung ergibt	ZCW9
der jahresbeitrag	aG<H
der kasse	i4H/
der kassier	a@@P
der kaution	V>c,
der kaution einbehalten	aG?B
der krankenkasse	:AN[
der krankenkasse nicht	;AKa
der kurs	N@ZI
der kurs ist	PJa:
der käufer	VEU=
der kündigung wegen	HCc<
der letzten	@HRW
der mandatsreferenz	aKFA
der miete	MJZ@
der mieter	1Gl8
der mitgliedsbeitrag	O_J3
der mitgliedsbeitrag wird	Ga@:
der neue	K@a?
der neue betrag	K@a?
der nächsten	G<n0
der nächsten rechnung	DCh;
der pension	VDa>
der posten	HZM?
der rechnung vom	I=OW
der rechnungsbetrag	YOO4
der rechnungsbetrag wurde	PVP7
der rente	bGB>
der rest	4EP_
der rest ist	8Mi<
der rezeption	iLB5
der rückseite	O>XK
der semesterbeitrag	@En/
der stadt	@F=c
der verein	W=T;
der verein übernimmt	W=T;
der vereinsbeitrag	XHT?
der vertrag	?<Gb
der volle	BZW8
der vorstand	;V<Y
der vorstand hat	CbB;
der wasserhahn	FI?a
der werkstatt	9ATV
der widerspruch	@8PV
der zahlung	8ARY
der zuzahlung	A^P<
der ögk	R>Z5
der überweisung	IM=b
derde	EC;e
derdebetaler	o?65
derdebetaler :	o?65
derdebetaler : het	bN@H
derdebetaler _ het	bN@H
derdebetalersregel	N.j&
derdebetalersregel toegepast	lE1A
derecho	F8Ia
derecho _ autor	]@W4
derecho de	G8I^
derecho de autor	]@W4
deren	:Ih<
dernier	J5aK
dernier _ reçu	>JCc
dernier avis	JF3l
dernier délai	GODa
dernier jour	^J;Q
dernier paiement	CH5l
dernier rappel	B9b@
dernière _ à	BHaA
dernière facture	7?n>
dernière échéance	>G^J
derrama	b4>L
derrama _ #	W@:N
derrama _ ascensor	YHa?
derrama _ el	AFDa
derrama _ la	VAT8
derrama ascensor	?LKa
derrama de	Q?OQ
derrama de la	VAT7
derrama del ascensor	YHa?
derrama para	AFBa
derrama para el	AFDa
derzeit	FEFa
des	>?Qb
des #	@B:h
des _ #	7Z?a
des _ :	-Q_D
des _ d'inscription	>_M<
des _ de	9@Lb
des _ der	E9i8
des _ du	EI@_
des _ haben	8Fi7
des _ ist	0Hq5
des _ vor	JFd:
des _ zahlt	LJ]@
des _ à	>CVR
des ausweis	B?d?
des charg	@Za3
des class	aIC?
des class vert	aIC?
des copropriétair	JM@a
des dons	BcB=
des droit	>_M<
des droit d'inscription	>_M<
des famill	BFCa
des financ	JA@a
des frai	O?G]
des frai de	>FSV
des parent	aKH=
des somm	>BTQ
des somm à	>BTQ
des unfallgegner	^FN9
des unfallgegner zahlt	LJ]@
des verfahren	V9NK
des widerruf	LDj6
des érabl	FHGa
desatasco	TG[7
descontada	m7I0
descontada _ ayuda	>Ko/
descontada de	jE1<
descontada la	1Hv,
descontada la ayuda	>Ko/
descontado	w9F#
descontado :	<KaF
descontado : #	<KaF
descontado _ #	<KaF
descontado _ la	kC89
descontado _ nómina	_E=D
descontado _ saldo	<NdI
descontado _ su	bK=B
descontado de	vB-1
descontado de la	kC89
descontado de su	bK=B
descontado en	_E=D
descontado en nómina	_E=D
descontado su	<NdI
descontado su saldo	<NdI
descontar	/Iq8
descontará	mG8=
descontará _ la	gJE9
descontará _ su	eJ>C
descontará de	nH<6
descontará de la	gJE9
descontará de su	eJ>C
description	;:<k
description _ price	BEBa
descrizione	A=>d
descuenta	e<K4
descuenta _ nómina	aAK?
descuenta _ su	ZGO>
descuenta de	aDK;
descuenta de su	ZGO>
descuento	a%CY
descuento _ #	C=SV
descuento _ la	<Li<
descuento _ nómina	nC8*
descuento _ pago	?HSS
descuento _ planilla	gAD-
descuento de	?HAa
descuento en	_HL9
descuento por	Z,aB
descuento por planilla	gAD-
descuento vía	hE;5
descuento vía nómina	hE;5
desde	7OEd
desde _ #	Ea7T
desde _ fecha	LOb=
desde el	DP1b
desde el #	G]8P
desde enero	9Ll4
desde la	<BVS
desde la fecha	LOb=
desea	>HSW
desestima	HCaE
desestima _ recurso	HCaE
desestima su	HCaE
desestima su recurso	HCaE
desestimada	DEk3
desestimado	F7g>
deshalb	6bU;
deshpande	DAFa
desistimiento	8jT+
desistimiento _ no	9n56
desistimiento aceptado	@i9;
desistimiento aceptado no	@i9;
desististe	<[X>
desististe _ de	<[X>
desk	S7MS
despacho	AF:f
despatch	KQZ@
desplazamiento	@>Be
despué	H-YV
despué _ #	C:bE
despué de	W3A[
despué del	=:i@
despué del #	C:g?
despué el	BIc<
dessou	>4ZY
dessu	NBBa
dessu _ espèc	YKP>
dessu en	YKP>
dessu en espèc	YKP>
destinatario	C3YS
destinatario :	>C;h
destinée	@h2=
destinée au	Dc8@
destroy	Bj>7
detach	=>QW
detach _ return	FE=e
detach and	FE=e
detach and return	FE=e
detail	67Pa
detail _ you	JAf=
detalle	V<4f
detratta	(>w8
detratto	1Br:
detratto _ questa	=KbG
detratto il	AHaD
detrazione	44bJ
dettaglio	A:;c
dette	MeE=
dette est	iC7:
deuda	YeB4
deuda :	+3XP
deuda : ¤	/6aJ
deuda _ :	q.K"
deuda _ de	IR/f
deuda _ en	=aJ3
deuda _ no	;VSK
deuda _ por	Ph63
deuda _ ¤	/6aJ
deuda anterior	*0hG
deuda condonada	*t10
deuda condonada por	=e<@
deuda es	>F=d
deuda extinguida	Va=8
deuda extinguida por	Va=8
deuda pendiente	[(b%
deuda pendiente :	c<E;
deudor	R6b7
deudor :	a6;N
deurwaarder	HL@a
deutsche	=DEg
deux	<AJm
deux _ :	DM;g
deux _ sur	iB2D
deux ans	HG=a
deux fois	8La<
deux fois :	IM<d
deux mois	EH7h
deux reçu	U=[1
deuxième	eE;E
devant	ACaD
devant _ tribunal	IDa@
devant le	CCaC
devant le tribunal	IDa@
deve _ entro	DNCb
deve _ niente	T]@E
deve _ nulla	[;IM
deve _ ¤	R<Z=
deve fare	T9_9
deve incassare	TIX>
deve versare	Y>HU
deve versare ¤	B@hI
devez	M]R:
devez _ #	4BdF
devez _ rien	Q^=?
devez encore	>HUP
devez encore #	>HUP
devez plus	XR@F
devez plus rien	XR@F
devez rien	P^=1
devi	3WMV
devi _ #	88g?
devi _ le	==aD
devi _ ne	Li=4
devi _ vaut	Lc??
devi accepté	<<aG
devi accepté le	>>bB
devi gratuit	IA7d
devi ne	Lc??
devi ne vaut	Lc??
devient	R4YN
devient exigible	?9SY
devolucion	C:J^
devolucion de	D@o-
devolución	H>RT
devolución #	@;aQ
devolución # ¤	JEg7
devolución _ #	77eD
devolución _ irpf	aAF=
devolución _ recibo	B<s-
devolución _ ¤	JEg7
devolución de	U:b/
devolución del	U>c.
devolución del recibo	FAn0
devolver	aa="
devolver el	9En:
devolverá	GDh8
devono	3Kr:
devono utilizzare	3Kr:
devuelta	7D0p
devuelto	"cr7
devuelto #	F@i5
devuelto _ #	F/l5
devuelto _ por	AEe;
devuelto _ recibo	2ChI
devuelto _ su	"cfU
devuelto el	@;aN
devuelto el #	W;@[
devuelto el recibo	2ChF
devuelto por	&6d_
devuelto por su	):jX
devuelto vto	6;m3
devuelto vto #	6;m3
deze	_ZH7
deze _ :	s>,I
deze _ ?	I>>d
deze _ al	^IO:
deze _ alleen	i9>@
deze _ betaalt	?MfA
deze _ binnen	dJF7
deze _ en	=J?f
deze _ in	Hi5@
deze _ is	Xp7,
deze _ komt	B@e=
deze _ maar	DaD<
deze _ niet	/PcF
deze _ nog	,Gs=
deze _ rechtstreek	lC4<
deze _ staat	o931
deze _ te	q74:
deze _ telt	Ed;G
deze _ u	aQC<
deze _ vervangt	8(|,
deze _ voor	V@?X
deze _ was	FYT;
deze _ zelf	5ASX
deze aanslag	;eV2
deze aanslag is	SO=V
deze aanslag niet	9aU.
deze afreken	JaS=
deze behandel	NDc0
deze behandel niet	DFe8
deze betal	dK<E
deze bon	@@Aa
deze brief	8V=a
deze brief is	Fa;F
deze declaratie	UHW>
deze eindafreken	cb:0
deze factuur	aIFI
deze factuur :	^A7Y
deze factuur als	BJ<a
deze factuur is	ZbB,
deze factuur rechtstreek	aDAB
deze factuur vervangt	<+w/
deze herinner	KEgA
deze herinner als	KEhA
deze keer	S=j-
deze keer niet	]>R:
deze les	b6Z/
deze licentie	TLW?
deze maand	WaL;
deze maand :	gH=>
deze maar	HcD9
deze mag	GaG>
deze niet	_S@E
deze nota	aVE@
deze nota betaalt	?Mf@
deze nota is	[a9A
deze nota niet	4AjE
deze nota zelf	9CSW
deze reken al	_LK;
deze telt	ECaA
deze termijn	?Id@
deze vorder	AaP>
dezember	734~
dezember #	;C7q
dezember :	XI<X
dezember : #	XI<X
dezember _ #	UC8a
dezember fehlt	CLb<
dezember ist	?LPY
dgn	dJI;
dh	<D?h
dhr	A>Ad
di	?MLa
di #	L;TV
di # euro	8==k
di # mesi	CI=f
di # ¤	aEY<
di _ :	a;OJ
di _ a	OW8_
di _ addebito	bG^0
di _ al	<T=a
di _ alla	@EXS
di _ avviso	V>MN
di _ bolletta	d=DB
di _ c	C=bA
di _ che	FBd=
di _ con	@LEb
di _ considerare	HaN5
di _ da	%ai2
di _ dal	:N[O
di _ del	EW=Y
di _ della	U<ZF
di _ di	89S]
di _ diretto	>KR]
di _ e	WA't
di _ euro	8==l
di _ fattura	ZN@W
di _ fiscale	G:i:
di _ giorni	NN8g
di _ già	YDR=
di _ ha	=GdA
di _ il	<?aV
di _ importo	^AN;
di _ in	I@aK
di _ l'importo	;G]M
di _ la	.@aW
di _ le	V]X2
di _ legale	VFW:
di _ liberale	@g99
di _ lo	^H;T
di _ mese	fF2Y
di _ mesi	AG<i
di _ n	7OUQ
di _ nessun	Fa6O
di _ pagamento	.5pK
di _ parziale	G>dB
di _ per	;E^O
di _ pratica	@@f@
di _ priva	J>c?
di _ rata	e;K?
di _ respinta	?7h;
di _ saldo	RJ@a
di _ sanzione	B4YS
di _ saranno	LL?^
di _ si	7KcH
di _ sollecito	FJc9
di _ somma	?aW2
di _ sono	ZX8F
di _ sopra	YIQ>
di _ tenerne	M^I>
di _ trimestre	V?V9
di _ versamento	]K9]
di _ zero	'*~'
di _ ¤	_8V=
di _ è	7HU^
di accertamento	@JNW
di accredito	?a_3
di addebito	aBEA
di addebito diretto	>KR]
di allacciamento	?YPG
di annullamento	@3v-
di annullamento in	NGaB
di annullamento per	DDa>
di aprile	FFg>
di attivazione	?MR]
di autotutela	GDa@
di autotutela respinta	GDa@
di bolletta	>gA5
di bollo	:>Q[
di bonifica	;BFa
di cancellazione	ICaA
di chf	@]=T
di chf #	@]=T
di chitarra	Y4DW
di chiusura	IIg9
di chiusura da	LJ_@
di cortesia	F9UU
di cortesia della	HFbB
di cortesia priva	J>c?
di credito	GW_+
di credito #	U>X?
di credito a	Mb=J
di credito n	EFaF
di credito parziale	G>dB
di cui sopra	YIQ>
di dicembre	TA6a
di diffida	7<^L
di effetto	?k96
di emissione	7F^X
di emissione :	FK>c
di erogazione	@g99
di erogazione liberale	@g99
di fattura	HCf9
di febbraio	<<q4
di fondi	BAeB
di gestione	;[OG
di gestione pratica	@@f@
di giulia	VEW8
di giustizia	Y?OA
di giustizia a	YAT5
di incasso	IHaC
di lavoro	a2PF
di lite	_7X=
di locazione	DHCa
di maggio	b?O,
di marzo	caF%
di marzo è	hD:?
di mora	6YQH
di non	BW;T
di non considerare	HaN5
di non tenerne	M^I>
di notifica	??=g
di novembre	EI9g
di nuoto	Ud?8
di nuovo	7X[D
di ottobre :	UIX1
di pace	?VVF
di pagamento	D<UV
di pagamento :	bEW6
di pagamento n	DE;d
di pagare	>GLa
di parcella	:T:X
di preavviso	>@^I
di prova	?n63
di provvedere	GFJa
di quest'anno	[X<8
di questa	hU?*
di questa bolletta	d=DB
di questa rata	WGR6
di questa somma	C^I=
di questo	_5O:
di questo avviso	V>MN
di questo sollecito	FJc9
di questo trimestre	V?V9
di richiamo	GH@a
di riscontro	JLb@
di ritardo	DB1k
di ritardo saranno	LL?^
di saldare	:CXS
di saldare entro	OO8g
di scadenza	eU7>
di scadenza rata	iBB9
di segreteria	bFO8
di settembre	0DfQ
di sgravio	F=f:
di sollecito	;AKa
di sospensione	JK@_
di stampa	;^?O
di tenuta	i@<X
di treviso	EHEa
di tutela legale	VFW:
di un	KM=d
di una	>@OY
di valenza	HCaA
di valenza fiscale	HCaA
di valore	FXa=
di valore fiscale	J>c?
di versamento	Z8<Z
di versamento da	D?d>
diallo	CCEa
diario	AB>d
dic	'ENr
dic #	5H7t
dic # :	>NCd
dic _ :	>NCd
dicembre	BE,u
dicembre #	GE<c
dicembre :	?@>g
dicembre : #	@D@f
dicembre _ #	<YKO
dicembre quota	H]R6
dicembre quota #	H]R6
dich	AJ;f
dichiarazione	3@Rh
diciembre	&9Gq
diciembre #	DG<f
diciembre : #	GMf:
diciembre _ #	;GI^
diciembre de	DI<d
diciembre de #	DI<d
did _ cover	INe:
did not	8aQK
did not cover	INe:
didn't	<YQJ
die #	Z=TD
die # euro	N@a@
die _ abbuchung	dJ@=
die _ abgelehnt	7GdD
die _ an	DG>c
die _ angeben	HJp-
die _ auf	b6IH
die _ aus	7aSE
die _ bei	aHS2
die _ bereit	ZDP>
die _ beträge	QHZ=
die _ bij	WER=
die _ bis	@HLY
die _ bitte	>7n3
die _ bleibt	:8_J
die _ buchen	UJZ?
die _ das	DIk5
die _ de	>G_M
die _ den	@KaG
die _ der	/RRW
die _ des	U6^6
die _ die	dI<D
die _ direkt	VIU5
die _ ein	EH@a
die _ eine	?Cg<
die _ entfällt	^h0-
die _ erfolgt	cI>?
die _ erstattet	D?d>
die _ euro	N@a@
die _ fassung	Ga?A
die _ forderung	^@W9
die _ für	^E<X
die _ fürs	cDDB
die _ gilt	:APZ
die _ haben	QfB/
die _ hat	cFM9
die _ hinfällig	JGbA
die _ ihr	>LaE
die _ ihrer	2;q3
die _ in	]B:X
die _ komen	K:SX
die _ lastschrift	XKY>
die _ leider	K6dN
die _ miete	WIT>
die _ mit	A>OY
die _ nach	GCf?
die _ nicht	0"wF
die _ noch	<BGa
die _ nr	@^U0
die _ nur	6>hN
die _ ons	>Bj1
die _ op	PC0a
die _ openstaat	IGa@
die _ rate	OCd;
die _ rechnung	6-lR
die _ schon	aMS1
die _ selbst	@CbE
die _ sind	19[W
die _ storniert	HCaI
die _ trägt	aDK3
die _ vom	6]OL
die _ von	:hY5
die _ ware	KK8d
die _ wird	?aMK
die _ wurde	Ya==
die _ wurden	^C9S
die _ zahlen	JMb=
die _ zahlt	fIB3
die _ ziehen	ZZ?C
die _ zu	9>XV
die _ zum	<FBd
die _ zur	?9VR
die _ übernimmt	i0X"
die aan	4Gl5
die abbuchung	IFi/
die abbuchung von	;Kh@
die abschläge	OGh0
die alte	:Bi@
die alte rechnung	BJaE
die behandlung wurde	QCa?
die beitragsforderung	>h99
die beitragsrechnung	HbF:
die beitragsrechnung vom	HbF:
die bestattungskosten	aIO:
die beträge	;JJa
die datum	=]NM
die erstattung	??UU
die erste abbuchung	dJ@=
die erste rechnung	IXP?
die folgenden	JEb>
die forderung	DcK9
die forderung ist	aXF2
die forderung wird	ZV?H
die forderung wurde	BUa;
die frist	DH=d
die frühere	E:eA
die fälligen	RJU=
die fälligen beträge	RJU=
die gebühr	VZK?
die gebühr bleibt	F?c?
die gebühr entfällt	?d@=
die gebühr für	aBIE
die gebühr ist	?RIU
die geldstrafe	YF>R
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XKY>
die geplatzte lastschrift	XKY>
die gerichtskosten	eF@9
die grundsteuer	Y;b9
die haftpflicht	bI>?
die haftpflicht des	bI>?
die hausverwaltung	aDCC
die heimkosten	^AY9
die hundesteuer	F7bU
die hälfte	5Gj>
die hälfte der	=Jf=
die is	D;g?
die karte	YD3e
die kaution	>?i<
die kaution wird	:BcH
die kosten	c0Y(
die kosten der	LFa8
die kosten des	^?S1
die kosten trägt	UIS:
die kosten werden	BAh0
die kosten übernimmt	e<I4
die krankenkasse	BAEa
die kursgebühr	UJ]:
die kündigung	=>9h
die lastschrift	;HZL
die lastschrift vom	GLo-
die letzte	ZJa;
die letzte rate	ZJc7
die mahngebühr	<Sa,
die mahngebühr haben	BTW8
die mahngebühr nicht	J3kD
die mahnung	9kA6
die mahnung ist	GbA;
die miete	[@JK
die miete direkt	TLS?
die na	GAb@
die na #	GAb@
die nachnahme	W@Z1
die nachzahlung	cY?5
die nachzahlung von	YIU>
die neue	aHK@
die neue miete	aKM;
die niet	GDaB
die nog	JGd;
die nog openstaat	IGa@
die notarkosten	VEU=
die nächsten	OK]?
die pflicht	B?PV
die pflicht zur	B?PV
die prämie	kND5
die prämie wird	T]?C
die raten	@C;f
die rechnung	JaME
die rechnung bereit	ZDP>
die rechnung des	CGb8
die rechnung ist	YNQ2
die rechnung nr	@^U0
die rechnung selbst	FDaA
die rechnung vom	D@N[
die rechnung wurde	ZY;A
die rechtsschutzversicherung	bBN6
die restlaufzeit	B?XR
die restlichen #	GMl2
die rohrreinigung	aHO<
die schlussrechnung	DEr.
die schule	OF@Y
die sicherheitsleistung	9DeG
die sie	W8TT
die steuer	>aFB
die stornierte	F<eD
die stornierte rechnung	F<eD
die u	a>JA
die u bij	WES:
die van	*3fN
die versicherung	DEm/
die ware	@?YM
die wir	EAq/
die zahlung	Q6]D
die zahlung ist	F@c@
die zuzahlung	R=YD
die ögk	b@J?
die übrigen	EEd:
dieci	:6VW
dieci _ dalla	NMc>
dieci anni	HF9g
dieci giorni dalla	NMc>
dien	>IUV
dienen	<X8b
dienst	34Mk
dienstag	@FAc
diensten	?DI^
dient	EjE0
dient _ nota	?Kd@
dient deze	>Mg@
dient nur	c@>G
dient u	ENaG
dies _ als	C=RU
dies _ bitte	IXV6
dies _ ist	f3H=
dies _ keine	Fd<B
dies _ wurde	KC6f
dies ist	AXY<
dies ist keine	Fd<B
dies jahr	Y@a<
dies schreiben als	C=RU
dies schreiben bitte	IXV6
dies schreiben gegenstandslo	CDaD
dies schreiben wurde	KC6f
diese	aKY7
diese _ begleichen	AGAa
diese _ bitte	6Hl:
diese _ ersetzt	>,x/
diese _ ist	Jo%J
diese _ nicht	.Yd6
diese _ schon	QJX?
diese _ weg	Fc>?
diese _ wurde	bd<3
diese _ zwei	FF=b
diese abrechnung	9bU8
diese hier	JMc4
diese mahnung	IG_@
diese rechnung	pRG3
diese rechnung begleichen	AGAa
diese rechnung ersetzt	?-t5
diese rechnung ist	Lj6=
diese rechnung schon	QJX?
diese rechnung weg	Fc>?
diese rechnung wurde	ag>5
diese rechnung zwei	FF=b
diesem	G<J[
diesem jahr	UKa;
diesem schreiben	=ANY
diesen	[NW7
diesen _ bitte	D?aC
diesen _ nicht	+Uh5
diesen _ zahlen	DCaA
diesen _ überweisen	FLaA
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag	WCS@
diesen beitrag nicht	<GfB
diesen betrag nicht	6Ya<
diesen betrag zahlen	DCaA
diesen betrag überweisen	FLaA
diesen vertrag	IHe<
dieser _ :	mA25
dieser _ ersetzt	G;d>
dieser _ gilt	H?VO
dieser _ ist	oO.8
dieser _ nicht	;GdD
dieser _ wurde	CaA@
dieser abrechnung	Eb?@
dieser bescheid ersetzt	G;d>
dieser bescheid gilt	H?VO
dieser betrag	ZB8a
dieser gebührenbescheid	Bb>?
dieser rechnung	b/W'
dieser rechnung :	hD5;
dieser rechnung ist	l;6B
dieser rechnung nicht	;GdD
dieser zahlung	dG??
diesmal _ sie	CMj6
diesmal müssten	BMg:
diesmal müssten sie	BMg:
diferencia	.>^Z
diferencia a	7FXY
difetto	AG?a
difference	O;NY
differenz	8B^a
differenza	H3c<
diffida	37P^
différence	4:eL
digitale	H=F_
digitale machtig	QDa6
dimissioni	H]R7
dimissioni ricevute	H]R6
dinero	N3I[
dinero _ más	G<f@
dinero de	B<iA
dinero en	>DAb
dinner	R;WK
dinner money	YB[:
dinsdag	PB=a
dipendente	c=I0
diputación	cD=M
dir	8_EP
dirección	>?9k
dirección de	AC<g
direct	k@N9
direct _ ?	WLU?
direct _ and	FNaA
direct _ call	KNa?
direct _ cancell	EIj:
direct _ card	3NkJ
direct _ customer	W:Y9
direct _ date	eNG:
direct _ does	LIq3
direct _ guarantee	DNbB
direct _ held	?NaC
direct _ instruction	OEg3
direct _ is	8JPW
direct _ of	TK<a
direct _ payer	TDT)
direct _ please	bDM8
direct _ votre	mK66
direct _ we	8LK_
direct _ we'll	9Om=
direct _ will	]LQ<
direct _ with	>NXU
direct _ you	?NbH
direct _ your	[NZ;
direct claim	dN>I
direct debit	a@SC
direct debit ?	WLU?
direct debit and	FNaA
direct debit call	KNa?
direct debit cancell	EIj:
direct debit card	3NkJ
direct debit customer	W:Y9
direct debit date	eNG:
direct debit does	LIq3
direct debit guarantee	DNbB
direct debit held	?NaC
direct debit instruction	OEg3
direct debit is	8JPW
direct debit of	TK<a
direct debit payer	TDT)
direct debit please	YGU;
direct debit the	^N?P
direct debit we	8LK_
direct debit we'll	9Om=
direct debit will	]LQ<
direct debit with	>NXU
direct debit you	?NbH
direct debit your	dOGD
direct lsv votre	eM?=
direct postfinance	g?;;
direct to	TOX?
directamente	~8.&
directamente _ la	aFAC
directamente a	l?86
directamente a la	aFAC
directamente al	iA@4
directamente la	bL?D
directamente su	aHED
directement	~99%
directement _ l'hôpital	QKY=
directement _ votre	hKB<
directement par	fB8B
directement sur	aNL?
directement sur votre	aNL?
directement à	k>>1
directement à l'hôpital	QKY=
direction	GA@b
directiva	;Wa5
directiva _ ha	@cB@
directiva le	Bf8B
directiva le ha	Bf8B
directiva no	H3jD
directly	r<=1
directo	m8E/
directo _ la	mL3:
directo sepa	aFM?
director	U@AU
direkt	n<H-
direkt _ dem	KC];
direkt _ ihrer	mI8;
direkt _ uns	TF@R
direkt ab	JJ^:
direkt an	h=/G
direkt in	@Io/
direkt mit	[CQ5
direkt mit dem	KC];
direkt mit ihrer	jK8@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	Z8S2
diretta :	eD<@
diretta _ il	Z@<W
diretta salda	aKCB
direttamente	~-6%
direttamente _ lei	OI]?
direttamente al	e@=@
direttamente dalla	fC=;
direttamente la	aGAF
direttivo	8YQH
direttivo _ ha	:eA>
direttivo le	;i5A
direttivo le ha	;i5A
direttivo non	J4kB
diretto	X:SF
diretto _ conto	aLS:
diretto _ non	^GL;
diretto da	eIA7
diretto lsv	VH8W
diretto non	4ITW
diretto non attivo	9IPW
diretto sdd	aLBE
diretto sepa	RGZ9
diretto sul	PI]9
diretto sul conto	aLa:
diritti	^4KJ
diritti _ segreteria	bFO8
diritti d'autore	[C_9
diritti di	[9FP
diritti di segreteria	bFO8
diritto	<=Ma
diritto allo	FE<e
diritto di	AAbI
disattivazione	FHf>
disc	GCDa
discapacidad	@Xd5
discharg	?ACg
discharg _ #	AEGe
discharge	^F7X
disconnect	:K]P
disconnection	D@>e
discount	"]VO
discount _ #	B>Da
discount of	HFb=
discount of #	HFb=
discount zero	/(w,
discount ¤	68Ma
disculpe	8aBX
disdetta	7:aT
disdetta _ dovuto	M?aH
disdetta _ mancato	K8hG
disdetta in	A;i?
disdetta per	J8l=
disdetta per mancato	K8hG
disdetta ricevuta	2:Ja
disdetto	6Y[;
disdetto _ ritardo	HEa?
disdetto in	FAe:
disdetto in ritardo	HEa?
disguido	An41
dismiss	2pW,
dispatch	LaAD
dispense	?KaD
dispense _ cotisation	CVV:
dispense _ de	F?n0
dispense de	BUY5
dispense de cotisation	CVV:
dispense pas	E;aM
dispense pas de	F?n0
dispiace	GY=T
disponibile	X=8h
disponibile #	<CIg
disponible	4?@q
disposal	DAFb
disposez	@FXQ
disposez _ quatorze	JKa>
disposez de quatorze	JKa>
dispositivo	L<d8
disregard	N^L=
disregard _ bill	7Dc9
disregard the	aGH8
disregard this	6BfE
disregard this bill	7Dc9
distacco	?I>g
distinti	Z==R
distinti saluti	Z==R
distribución	;CFi
distribution	F@Ca
district	7<<m
district council	FDEa
dit _ #	fHS3
dit _ ;	=IaP
dit _ aan	lE87
dit _ binnen	MO>a
dit _ de	T4]O
dit _ een	?F_H
dit _ gaat	gJ<G
dit _ geen	6dL,
dit _ is	aVM/
dit _ niet	2a2S
dit _ ons	IH@^
dit _ staat	7BgC
dit _ te	CG<f
dit _ u	eK6D
dit _ uw	V?@[
dit _ van	cF>E
dit _ voor	2/rA
dit _ vóór	EL@a
dit bedrag	V5H[
dit bedrag binnen	MO>a
dit bedrag gaat	gJ<G
dit bedrag niet	<FP[
dit bedrag staat	7BgC
dit binnen	aJU7
dit binnen #	aJU7
dit deel	J;bA
dit deel voor	J;bA
dit gedeelte	G7f?
dit gedeelte voor	G7f?
dit in	jA=7
dit in op	bGH>
dit is	*KbC
dit is een	?F_H
dit is geen	6dL,
dit is uw	;BH^
dit jaar	ha1=
dit kwartaal	TC[2
dit kwartaal is	XCU7
dit met de	aFX5
dit met ons	IH@^
dit niet	+7Sa
dit overzicht	AeK/
dit voor	aEO:
ditta	i<=B
ditta di	aHAG
ditta non	dD<A
dividendo	[KS6
dix	>BL]
dix ans	EE?a
dkv	UA^9
dlamini	BADb
dm	<Xc<
do	dD8W
do #	;E<n
do _ #	>DDe
do _ :	@JJb
do _ collect	aG<O
do _ currently	<FgB
do _ have	FXV;
do _ mail	_JB@
do _ pay	_a*G
do _ remit	bI82
do _ send	_@4R
do _ thing	bNI?
do a	aKW6
do not	iM9D
do not currently	<FgB
do not have	FXV;
do not mail	_JB@
do not pay	_a*G
do not remit	bI82
do not send	_@4R
do noth	PKb:
do so	EF?a
dob	>FJf
dob #	>FJf
dob # #	>FJf
dob _ #	>FJf
doble	<A:i
doc	@R=V
doce	PA<a
dochter	]K8V
docket	=EDf
doctor	Ca0b
document	7l<F
document _ conserver	IAaA
document non	KaD9
document pour	>W>_
document à	IAaA
document à conserver	IAaA
documento	Yd<A
documento :	6d=^
documento _ #	G"ia
documento _ cobro	Gk=1
documento _ di	B_T<
documento _ es	]a==
documento _ informativo	eG<8
documento _ no	BcBE
documento _ se	FMaJ
documento _ un	f9=>
documento _ valido	GZN:
documento _ válido	Hg<?
documento de	;b0S
documento de cobro	Gk=1
documento es	i5;<
documento es un	f9=>
documento informativo	;Pa5
documento informativo no	BcBE
documento no	SeC.
documento no es	]a==
documento no válido	Hg<?
documento non	G_J9
documento non valido	GZN:
documento privo	B_T<
documento privo di	B_T<
documento solo	e4G9
documento ¤	EXP7
doe	W?QM
doen	b:EN
doen het	aFS3
doen we	XA:U
does	(:aU
does _ cover	CIg9
does _ pay	:Gg?
does not	(;dP
does not cover	CIg9
does not pay	:Gg?
doesn't	2<a[
doesn't _ this	?AaR
doesn't _ to	@Gh7
doesn't put	FAe9
doet	@FQW
dog	@>Db
dogana	=d>=
doganale	IaB@
doganali	CaAD
doit	<<ZS
doit _ parvenir	FJCa
doit nous	FJCa
doit nous parvenir	FJCa
doit être	A=_H
dolor	DECa
domain	L=9e
domanda	87R^
domanda di	E>j3
domestic	?BBa
domestico	;<9j
domicile	=B;e
domicilia _ pago	OOi6
domicilia el pago	OOi6
domiciliación	N9TO
domiciliación :	HMc<
domiciliación _ #	pFS(
domiciliación _ a	=DI]
domiciliación _ adeudo	=LfC
domiciliación _ de	XCR9
domiciliación _ en	XMT=
domiciliación _ rellenar	EId;
domiciliación _ y	KM^?
domiciliación bancaria	o?7K
domiciliación de	=LfC
domiciliación de adeudo	=LfC
domiciliación ha	K>iA
domiciliación rellenar	KM^?
domiciliación rellenar y	KM^?
domiciliada	nFC.
domiciliado	i3Y)
domiciliado :	5Bw%
domiciliado : no	KBd4
domiciliado ;	KL3c
domiciliado _ cargo	KJa8
domiciliado _ es	c@FC
domiciliado _ la	gMM6
domiciliado _ no	KBd4
domiciliado _ pago	>Me@
domiciliado _ su	fM8F
domiciliado _ tienen	3KlB
domiciliado a	WN7^
domiciliado cargo	eFA>
domiciliado el	MJa:
domiciliado el pago	>Me@
domiciliado en	zB1.
domiciliado en es	cBGE
domiciliado en su	fM8F
domiciliado no tienen	3KlB
domiciliado se	@MSa
domiciliar	=7x*
domiciliar _ recibo	IId<
domiciliar el	FGl0
domiciliar el recibo	IId<
domiciliata	d1FG
domiciliation	c9T9
domiciliation :	Y@@U
domiciliation : oui	aIDC
domiciliation : votre	aO@N
domiciliation ?	KLb>
domiciliation ? demandez	KLb>
domiciliation _ #	oFX+
domiciliation _ :	UFT4
domiciliation _ active	jA8<
domiciliation _ demandez	KLb>
domiciliation _ le	8?i:
domiciliation _ nous	XJ?P
domiciliation _ oui	aIDC
domiciliation _ par	3Jx(
domiciliation _ votre	aO@N
domiciliation active	tB4+
domiciliation active :	dK>>
domiciliation européenne	eF>=
domiciliation européenne active	aHA@
domiciliation le	kK<:
domiciliation le #	kK<:
domiciliation refusée	6Gp+
domiciliation refusée par	AJo+
domiciliation révoquée	6?l6
domiciliation révoquée le	8?i:
domiciliato	l4<4
domiciliazione	S4h+
domiciliazione _ attiva	aBO'
domiciliazione _ dalla	=Hi@
domiciliazione _ non	J@WM
domiciliazione _ stata	@Ce@
domiciliazione attiva	i?>2
domiciliazione attiva non	UEN?
domiciliazione bancaria	a@HJ
domiciliazione bancaria attiva	gK9@
domiciliazione bancaria non	0GTW
domiciliazione e	DHk5
domiciliazione non	4Du(
domiciliazione non attiva	7Fm0
domiciliazione è	Z@R?
domiciliazione è stata	@Ce@
domicilie	>Fr1
domicilie _ cuota	BLc>
domicilie _ recibo	FIaC
domicilie su	AIf:
domicilie su cuota	BLc>
domicilie sus	FId>
domicilio	27-t
domicilié	V(bF
domiciliée	dHC?
domiciliër	k<V0
domiciliër :	iEC7
domiciliër _ #	t@I*
domiciliër _ de	aLE@
domiciliër _ door	?KcE
domiciliër _ geweigerd	HNk8
domiciliër _ het	PIa;
domiciliër _ niet	aKC>
domiciliër _ op	HA3e
domiciliër _ stopgezet	AGEa
domiciliër gelieve	ZKZ<
domiciliër geweigerd	?KcE
domiciliër geweigerd door	?KcE
domiciliër is	XO>]
domiciliër op	nD>7
domiciliër op #	iF??
domiciliër stopgezet	6<gS
domiciliër uitvoer	fF><
domiciliër werd	>HNY
domiciliër werd geweigerd	HNk8
domiciliër werd stopgezet	AGEa
domiciliër wordt	hF@@
dominio	BA=d
domizilierung	f7Y3
don	0N1j
don _ nature	CdD:
don _ no	GU>X
don en	CdD:
don en nature	CdD:
don julián	FaV7
don't	VG.h
don't _ a	YH>Z
don't _ by	<GVS
don't _ it	Db<O
don't _ this	EcA@
don't _ to	aBOC
don't pay	4j<N
don't pay by	<GVS
don't pay it	Dc>B
don't pay this	GcD8
don't send	^JR;
donación	;j5:
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	8q7/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	BcA:
donc	2HaU
donc facturé	H>f<
donc rien	7eCO
donc à	@LNY
donderdag	QD?W
donderdag #	QD?W
done	YT-J
done #	<DFk
done _ #	<EGi
donne _ à	JSX>
donne lieu	JSX>
donne lieu à	JSX>
donné	R7<Z
donné sont	9J@e
dons	BcB=
dont	f@)a
dont quittance	nL0:
door _ #	0t2?
door _ :	+Is1
door _ bank	4IkD
door _ bezorger	eC7A
door _ de	XV2X
door _ gemeente	aGCB
door _ te	L;Ga
door _ verhuurder	[JS;
door _ verzekeraar	LB<_
door _ we	MFa9
door _ werkgever	aG>B
door _ zorgverzekeraar	CHi3
door _ ¤	UHU:
door de	rI-?
door de bezorger	eC7A
door de gemeente	aGCB
door dus	GaGB
door en	YM]9
door factuur	FjB6
door factuur #	FjB6
door het	TWV/
door maar	MFa7
door nota	HcG>
door nota #	HcG>
door ons	;DPa
door patiënt	cBQ%
door patiënt ¤	SHU=
door u te	N<PQ
door uw bank	3IhG
door uw verzekeraar	?D>c
door uw werkgever	_G@C
door uw zorgverzekeraar	CHi3
door verzekeraar	P>QO
door ¤	@BBd
door ¤ #	@BBd
doorgehaald	3x3)
doorlopend	gA;5
doorlopende	J>b=
doorlopende _ :	UDT=
doorlopende _ sepa	3Fj@
doorlopende machtig	G@d5
doorlopende machtig :	UDT=
doorlopende machtig sepa	3Fj@
dopo	:Mh<
dopo _ #	@5j:
dopo _ consegna	IMc<
dopo _ del	OJW<
dopo _ pagamento	_;T-
dopo _ suo	OHT?
dopo il	KaU"
dopo il pagamento	V=]0
dopo il suo	OHT?
dopo l'utilizzo	OJW<
dopo l'utilizzo del	OJW<
dopo la	<PaI
dopo la consegna	IMc<
doppelt	;y-&
doppelt _ bitte	Dj96
doppelt ausgestellt	GaCA
doppelt ausgestellt bitte	GaCA
doppelt berechnet	Fb@;
doppelt verschickt	Id?;
doppia	7p27
doppione	5qO(
doreen	?FCe
dort	8GV]
dort ein	;Mh>
dorthin	>:_K
dos	-[Ea
dos cuota	DDdE
dos mese	AG;e
dos plazo	_CZ3
dos vece	8i5?
dossier	PfG;
dossier #	779q
dossier # #	ACFd
dossier :	=>8l
dossier _ #	7:=q
dossier _ au	==e<
dossier _ pas	H_@K
dossier _ recouvrement	WBY7
dossier clos	eO;6
dossier de	T;c0
dossier de recouvrement	WBY7
dossier en	_DF>
dossier est	bA<E
dossier gesloten	Ee?;
dossier ne pas	H_@K
dossier offert	D?h8
dossier transmi	>>d<
dossiernummer	FA?b
dott	Z83V
dott ssa	>@?g
douane	@i:?
double	8t35
double emploi	>fA:
douze	E<]L
douze mois	R=LS
dovuta	=NXJ
dovuta _ intero	?7kC
dovuta per	?7iK
dovuta per intero	?7kC
dovute	HAe:
dovuto	UYR6
dovuto : euro	X+a2
dovuto : ¤	)6Lg
dovuto _ #	,"z,
dovuto _ euro	X+a2
dovuto _ zero	Yh(G
dovuto _ ¤	)6Kg
dovuto dal	fEA=
dovuto per	>;]P
dovuto zero	qZ%=
dovuto ¤	F]a*
dovuto ¤ #	,"z,
dovuto ¤ zero	Yh(G
down	75X[
down _ #	?LCd
down _ the	::j>
down and	H@ZO
down as	INc@
down for	BLCb
download	FHaC
doña	C>Id
doña marta	QLa:
dpa	d=S5
dpto	=;=f
dr	K=G^
dr med	C@Db
dra	C@Ea
draft	g^X%
draft #	TH^<
draft # #	TH^<
draft _ #	dFd,
draft _ not	f=B;
draft customer	iB<7
draft do	f=B;
draft do not	f=B;
draft not	Bk>2
draft of	FGaD
draft on	iLF7
draft on #	eMH;
dragen	BUZ;
drauf	9j5>
draw	Y>JO
drawn	d?9F
drawn _ #	?J[S
drawn _ the	jLC6
drawn _ your	?ONa
drawn from	jF,?
drawn from the	jLC6
drawn from your	?ONa
drawn on	;G]V
drei	6?Kf
drei jahre	JL9f
drei monate	JM>b
drei raten	6GeA
drie	M;-n
drie _ ¤	@MGb
drie keer	;LCe
drie keer ¤	@MGb
drie maanden	?E7k
drie termijnen	fD:H
drinkwater	@<ZX
drip	BGEb
dritte	;DZO
drive	EE@d
driver	@4aS
driver :	9A7k
driver _ collect	9Hj8
driver to	07v*
driver to collect	9Hj8
driver's	bGAA
driver's _ has	bGB=
driver's insurer	bGB=
driver's insurer has	bGB=
droit _ à	7?eM
droit d'auteur	YI[:
droit d'inscription	cQO,
droit de	?E@c
drop	<8YY
drop _ the	THa>
drop in	EHbC
drop in the	FIc@
dropp	2PYY
dry	B9Ch
dt	?F?h
dt #	@HAh
dto	-3fU
du	?KQa
du #	LdQ?
du # #	7BaZ
du # :	C<ST
du # décembre	CG<j
du # e	Gc>@
du # février	4a<a
du # janvier	a4W=
du # juin	>Rb8
du # mars	T^S8
du # novembre	FZ4Z
du _ #	3?Ya
du _ :	I,g=
du _ a	8HdO
du _ au	?@[Q
du _ de	N;PU
du _ dernier	;IbA
du _ die	HNn4
du _ décembre	CG<j
du _ e	Gb=A
du _ février	4a<a
du _ janvier	a4W=
du _ juin	>Rb8
du _ mars	T^S8
du _ novembre	FZ4Z
du _ précédent	<NdE
du _ public	aBEM
du _ sera	]?d+
du _ vous	^H>M
du _ zero	lDY'
du _ à	<<h=
du bureau	?@aG
du chantier	BGGa
du client	1F|,
du compte	YEY7
du compteur	E=aL
du judo	aGGA
du loyer	OE^7
du matin	LDBa
du mois	V?b5
du mois :	CEe<
du mois de	YKL?
du mois précédent	<NdE
du moulin	DF@c
du musst	aKBC
du paiement	A@_H
du patient	Q?>_
du patient :	6Lw*
du port	CHBb
du présent	JH>a
du rhône	bBJ8
du service	KGa=
du solde	FId=
du talon	BHh9
du tier	cM<C
du total	=;h<
du trésor	aBEM
du trésor public	aBEM
du val	BB=d
du vieux	DCBa
du véhicule	CEg>
dubbel	3wE'
dubbel _ deze	Fc9G
dubbel gefactureerd	@j?7
dubbel verstuurd	EPW5
dubbele	>WSA
duches	CCAc
duda	A@:f
due # april	:L0y
due # february	5JAn
due # jan	bI0B
due # january	AL@p
due # july	HFe;
due # march	8L>o
due # september	INAb
due :	_:X>
due : #	M;d=
due : ¤	%AaV
due _ #	4E[[
due _ :	*ZK]
due _ april	:L0y
due _ as	^LJ?
due _ completion	FLa?
due _ credit	^?K:
due _ february	2F?r
due _ jan	aI/C
due _ january	?L?r
due _ july	HFe;
due _ march	8L>o
due _ may	H@aJ
due _ payment	[K:]
due _ september	INAb
due _ week	KOa?
due _ you	]4U@
due _ zero	|;8"
due _ ¤	"9Gl
due after	a?L?
due after credit	^?K:
due amount	FJ<c
due at	@Je@
due at the	CMaC
due by	@HCk
due by #	AHFf
due date	JHEc
due date #	6LIo
due date :	/LGw
due date as	^LJ?
due dt	FKBa
due for	WI=a
due from	Y:a8
due from you	Y:a8
due in	AI@b
due jan	aNBC
due jan #	aNBC
due january	9NGi
due january #	9NGi
due june	BMDa
due june #	BMDa
due may	FLd>
due may #	FLd>
due on	,JQb
due on #	2F?o
due on completion	FLa?
due on receipt	IFa>
due par	GJd9
due rate	;Ek:
due to	VdF2
due today	4:?e
due volte	8j=E
due within	MK9f
due within #	MK9f
due zero	v7+,
due ¤	W;IT
due ¤ #	"=Yd
due ¤ zero	|;8"
dues	YA6Y
dunmore	@CBc
duplicaat	,Xn"
duplicaat _ uw	=j4<
duplicaat _ verzoek	J6gF
duplicaat op	C2k=
duplicaat op verzoek	J6gF
duplicaat voor	;o-:
duplicaat voor uw	=j4<
duplicado	4gW/
duplicado :	AaE7
duplicado _ a	G;bA
duplicado _ factura	E:j5
duplicado _ recibo	=Ek5
duplicado a	FJa<
duplicado de	A3_Q
duplicado de factura	E:j5
duplicado de recibo	IEg9
duplicado del	?LaD
duplicado del recibo	?LaD
duplicata	+Ji>
duplicata _ facture	BAj3
duplicata _ impayée	JI_:
duplicata _ non	JCb=
duplicata _ pas	4Da0
duplicata _ vos	Bk58
duplicata de	BBh5
duplicata de facture	BBh5
duplicata facture	C=n*
duplicata facture impayée	JI_:
duplicata facture non	JCa?
duplicata l'original	@CTT
duplicata ne	4Da0
duplicata ne pas	4Da0
duplicata pour	>p16
duplicata pour vos	Bk58
duplicate	*ln"
duplicate _ your	?g5>
duplicate bill	9^Q9
duplicate for	<i3<
duplicate for your	?g5>
duplicate of	?hN1
duplicate original	D=_O
duplicato	&Ys%
duplicato _ bolletta	E@aB
duplicato _ il	4Fg4
duplicato _ non	D=e;
duplicato _ uso	=l1@
duplicato ad	?f:A
duplicato ad uso	?f:A
duplicato l'originale	A>g8
duplicato richiesto	3,q3
duplicidad	4t84
duplikat	9ed*
duplikat für	<j5@
dura	@=:j
durante	:B8l
durante #	CJ>b
durata	<A6m
durata _ contratto	GG@_
durata del	GG@_
durata del contratto	GG@_
durata di	CMBb
durch	nP<7
durch _ #	<q-9
durch _ guthaben	T;S=
durch _ mieter	aEC=
durch _ nr	Ed?=
durch _ rechnung	Eb>G
durch _ vom	Yg08
durch den	T+XL
durch den mieter	aEC=
durch die rechnung	Eb>G
durch ihr	a6M9
durch ihr guthaben	T;S=
durch ihre	[M5Y
durch rechnung	?r.4
durch rechnung #	Bl2;
durch rechnung nr	Ed?=
durch überweisung	Q9f*
durchgeführt	aBH7
durchschlag	?j;7
durchschlag für	?j;7
during	QJ9a
during the	RK9_
durée	:=Sb
dus	TWS=
dus _ #	3KV_
dus _ over	aC6W
dus _ u	AJk8
dus niet	wA.6
dus niet over	dI7G
dus nog	CFc@
dus zelf	;BTW
duty	Y8-c
duty _ #	]B=I
duty ¤	]B=I
duty ¤ #	]B=I
dwangbevel	984l
dà	GAi5
dès	H1K_
dès #	GE7f
dès _ de	B:f<
dès _ prochaine	<HaG
dès la	:HYX
dès la prochaine	<HaG
dès réception	A?UV
dès réception de	DCa@
débit	m>T-
débit _ #	cF2E
débit _ :	OBb:
débit _ compte	bJ@B
débit _ dpa	hK9=
débit _ le	kC99
débit _ votre	aIK?
débit a	PHa@
débit de	aIIA
débit de votre	aIK?
débit direct	Y<AM
débit du	bJ@B
débit du compte	bJ@B
débit préautorisé	S<f2
débit préautorisé :	CCc=
débit préautorisé dpa	hK9=
débit préautorisé le	aL=E
débit prévu	gC>;
débite	bJH@
débiter	6A_K
débiter _ compte	?I_J
débiter votre	?I_J
débiter votre compte	?I_J
débiteron	aJH@
débiteron _ compte	aJH@
débiteron votre	aJH@
débiteron votre compte	aJH@
débiteur	V;MM
débiteur :	^A:F
débiteur _ #	9Ei>
débiteur de	ECb<
débiteur de #	9Ei>
débito	u)a"
débito _ !	@MaF
débito _ :	W:LO
débito _ dado	C?bJ
débito _ no	g>8B
débito _ por	CGaG
débito _ rechazado	AEaC
débito _ vto	aM9I
débito _ y	>Ie?
débito automático	a1]2
débito automático !	@MaF
débito automático :	W:LO
débito automático dado	C?bJ
débito automático no	g>8B
débito automático vto	aM9I
débito automático y	>Ie?
débito en	eBS5
débito rechazado	CGaG
débito rechazado por	CGaG
débité	~?9"
débité :	o<<2
débité _ #	q;B-
débité _ de	dIAB
débité _ la	fI9C
débité _ votre	bFH>
débité de	oD;9
débité de #	eK<F
débité de la	fI;C
débité de votre	bFH>
débité le	cDO8
débité le #	cDO8
débité sur	bFF@
débitée	{4H"
débitée _ #	]DR4
débitée _ le	jJ::
débitée de	oF1:
débitée de #	mF1=
débitée le	>Jh:
débitée le #	>Jh:
débitée à	bF=C
débutera	GNd=
débutera à	HOaA
déc	4BFn
décembre	6@3{
décembre #	<H5u
décembre _ #	EKDa
décembre _ la	GHd=
décembre nous	Hd8B
décennale	BBCb
déchet	BEDa
décision	=aa0
décision de	CaA?
décision du	KYX?
déclarant	GGDa
déclarez	;K:g
décommandé	=8_N
décompte	:DDj
déduction	.9s6
déduction :	?J_C
déduction : #	?J_C
déduction _ #	?J_C
déduction _ votre	>Me>
déduction de	8Al<
déduction de votre	>Me>
déduire	8Cp0
déduire :	:Dk2
déduit	g(a"
déduit :	5Lo:
déduit : #	5Lo:
déduit _ #	,Jr5
déduit _ dû	ICbH
déduit _ la	6>n4
déduit _ reste	KCh>
déduit _ à	ICe1
déduit de	Y4g-
déduit de la	6>n4
déduit il	KCh>
déduit il reste	KCh>
déduit net	?Bq0
déduit net à	?Bq0
déduit reste	QC^8
déduit reste dû	ICbH
déduit solde	U?Y?
déduit solde à	;LcH
déduite	W2YE
déduite _ à	9Nj:
déduite de	h???
déduite reste	8Fm7
déduite reste à	9Nj:
défaut	84Tb
défaut _ paiement	F;s1
défaut de	D:p:
défaut de paiement	F;s1
définitif	88g?
définitive	IFaB
défunt _ #	7LYX
dégrèvement	-ri"
dégrèvement _ vous	5jEH
dégrèvement partiel	JJh8
dégrèvement total	/~"'
dégrèvement total vous	5jEH
déjà	F.cL
déjà _ #	BEaE
déjà _ :	0Jp2
déjà _ ?	>@ZU
déjà _ cette	Z=RB
déjà _ zero	5IjC
déjà déduite	_<X5
déjà encaissé	j?=6
déjà payé	78iJ
déjà payé ?	E@MZ
déjà prélevé	NHa<
déjà réglé cette	BDcK
déjà réglé zero	5IjC
déjà versé	AHi8
déjà versé #	BHg9
délai	6FFg
délai _ paiement	GI<c
délai cotisation	KWP?
délai de	BF=f
délai de paiement	GI<c
démarche _ nécessaire	jI:;
démarche n'est	nG63
démarche n'est nécessaire	jI:;
démission	DWZ9
démission datant	DWZ9
dépannage	U@[9
départ	1_MS
départ #	AG>d
département	h?A3
dépen	f,a"
dépen nous	[@V;
déplacement	?e8F
déposer	FL7i
déposer votre	HOBa
dépôt	R6VN
dépôt _ garantie	V:UG
dépôt de	U:RJ
dépôt de garantie	V:UG
désactivé	CKaD
désignation	F>Ba
désormai	7Bk?
détacher	BDp.
détruire	Fe?=
día #	fHW)
día # ;	ONW?
día # se	HNd>
día _ #	?KP]
día _ ;	ONW?
día _ la	>MXQ
día _ que	dIC;
día _ sus	MEa2
día de la	?N[N
día del	bL8L
día en	ME[7
día en sus	MEa2
día para	XJ@S
días	:<Pa
días _ #	EM<e
días _ de	MN@a
días _ factura	KN:f
días _ para	JEg<
días _ se	KHBa
días _ sin	J<l4
días a	GN>c
días de	AJ6j
días fecha	KN:f
días fecha factura	KN:f
días natural	@DG_
días natural para	JEg<
días natural se	NN9g
días para	JK;d
días se	GIg8
días sin	@Ek4
días y	LIb@
dû	M6TT
dû #	+<q=
dû # ¤	+<q=
dû :	YRW6
dû : #	"8kH
dû : chf	DDe4
dû : néant	l]+3
dû : zero	t?.9
dû _ #	"7qB
dû _ chf	DDe4
dû _ le	ABe<
dû _ néant	l]+3
dû _ zero	v?+>
dû _ ¤	i>J5
dû chf	RMd8
dû en	<F_G
dû le	:D<g
dû le #	BI>c
dû par	<Ak6
dû par le	ABe<
dû sur	OFZ5
dû zero	wG*6
dû zero ¤	wG*6
dürfen	@B8i
e	;DJk
e #	;D9r
e # jan	JO>c
e _ #	D=WR
e _ :	1S4m
e _ a	1FeE
e _ da	4Vf9
e _ dalla	FX>X
e _ de	ZI@P
e _ il	<aLJ
e _ jan	JO>c
e _ la	:?q?
e _ le	]SU4
e _ non	G>k2
e _ sanzione	GLc1
e _ scusiamo	DXW@
e _ sur	bC@G
e a	5Bm7
e a #	DDj6
e appel	AKId
e bank	@H^I
e ci scusiamo	DXW@
e del	IJBb
e del #	IJBb
e genoeg	bNB@
e geïncasseerd	cL<E
e i	[J=S
e i #	[J@O
e il	=A@g
e imposte	@C@e
e la	FUa;
e la sanzione	GLc1
e le	EGFa
e mail	9^BN
e mensualité	ZNV?
e onorari	aBV3
e poi	TFa=
e poi la	FGcC
e può	LFc=
e rate	LGf<
e saldo	u8*-
e se	MI>c
e semestre	BIBc
e sostituisce	EI^:
e sostituisce il	DaBF
e sostituisce la	H,r@
e spese	BC@d
e termijn	2LEp
e transfer	AMAb
e v	DCIf
e va	?FSW
e versement	AE>h
e échéance	b@X4
e échéance le	b@X4
each	[?QJ
each _ from	aOJ@
each _ the	AMGa
each _ to	EI>d
each _ you	_K@Q
each and	?L_I
each month	aIDE
each month from	aOJ@
each on	APEa
ean	C>=l
earlier	-4w0
earlier bill	<Bg<
early	=:fB
early _ charge	E@l3
early termination	E@f8
early termination charge	E@f8
earning	PL_<
earning order	ULY=
easiest	GNe;
easiest _ to	GNe;
easiest way	GNe;
easiest way to	GNe;
east	FEIa
easy	8?Ra
eau	H<6h
eaux	==Cf
eaux du	CBAa
ebill	e,m"
ebill :	J@h1
ebill : paiement	ZLM;
ebill _ aktiv	_H<E
ebill _ freigegeben	WFa9
ebill _ lsv	HOa?
ebill _ paiement	ZLM;
ebill _ sie	ELaA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	HOa?
ebill oder lsv	HOa?
ec _ bezahlt	mL2<
ec karte bezahlt	mL2<
ecco	@E8f
echte	INX4
echte factuur	KHa7
economiche	CBIb
ed	CDAb
edificio	9??l
education	a<K<
een	'@Ms
een _ die	MHa?
een _ en	FeEC
een _ factuur	EWQ1
een _ is	<CZT
een _ jaar	ZKa;
een _ kan	GKf>
een _ kunt	LIt'
een _ met	?W:a
een _ nota	IGc8
een _ op	FEBa
een _ overboek	VDb7
een _ reken	=_>O
een _ tot	F6h:
een _ van	G<Oa
een _ voor	@IQX
een _ wordt	=I^Q
een aanman	JL<d
een achterstand	@JZJ
een achterstand van	@JZJ
een afbetalingsplan	HF?a
een afschrijv	MN^@
een bedrag	@LdB
een besluit	NIa@
een bezwaarschrift	FEl3
een deel	7GRW
een deel van	=Fi6
een domiciliër	IMc>
een heel	ZKa;
een heel jaar	ZKa;
een incassobureau	KI=a
een jaar	PI=a
een kopie	>CQU
een kopie van	FGm0
een kwitantie	<Dh;
een machtig	3Bv2
een nieuwe	:n5A
een nieuwe reken	BeE8
een openstaande	EHe8
een overzicht	FTa6
een overzicht van	FTa6
een periodieke	VDb7
een periodieke overboek	VDb7
een reken	B3k;
een tego	h=:A
een tego van	h=:A
een tweede	M;eE
eenpersoonskamer	65Ta
eens	FA;i
eens met	HDCa
eenvoudig	@Gd<
eenvoudig _ ideal	@Gd<
eenvoudig via	@Gd<
eenvoudig via ideal	@Gd<
eerder	A;ZP
eerdere	08p5
eerst	IBe>
eerst _ #	XM]8
eerst _ de	SJY?
eerst af	JF^?
eerst de	LNc=
eerst zelf	>K]K
eerste	R.;e
eerste _ #	^B1S
eerste _ ontvangen	<Ij1
eerste afschrijv	dLA<
eerste halfjaar	ID<a
eerste herinner	>@=e
eerste op	jI><
eerste op #	lJ?8
eerste termijn	4EgF
eerste termijn ontvangen	<Ij1
eerstvolgende	fGX1
efectivo	W,WK
efectivo #	_KD@
efectivo _ #	dA@6
efectivo _ con	DJ_@
efectivo _ tarjeta	=M6g
efectivo el	aEBC
efectivo el #	bEE<
efectivo o	:IYX
efectivo o con	DJ_@
efecto	4y?2
efecto _ #	IEeC
efecto _ liquidación	HbF>
efecto _ sanción	JaAC
efecto del	AP9a
efecto la	Ei>7
efecto la liquidación	HbF>
efecto la sanción	JaAC
efecto no	Gd==
efectuado	fC]1
efectuar	EHj3
effectif	JL@a
effective	BMDc
effectuer	aDP?
effectué	]CO/
effet	>Xc:
effet _ #	DIb@
effet le	DJc?
effet le #	DJc?
effetto	<iC:
effettuare	Oa<Q
effettuare _ pagamento	=dAM
effettuato	mA5>
effettui	YY;F
eft	j56N
ehrenmitgli	?p9.
eigen	6Ng>
eigen _ #	;D^G
eigen _ door	8IL]
eigen _ wlz	^L@H
eigen administratie	=aM;
eigen bijdrage	M8]C
eigen bijdrage wlz	^L@H
eigen reken	1Co8
eigen risico	A7eF
eigen risico #	;D^G
eigen risico door	8IL]
eigen risico van	MI]=
eigenaar	98aa
eigenanteil	I4WR
eigenanteil #	=A9g
eigenanteil # ¤	?A:f
eigenanteil _ #	<Jj9
eigenanteil _ abzug	;Hk6
eigenanteil _ ¤	a>5]
eigenanteil beträgt	=Kf>
eigenanteil beträgt #	=Kf>
eigenanteil nach	;Hk6
eigenanteil nach abzug	;Hk6
eigenanteil von	>Dh8
eigendom	0FaQ
eigene	eD:=
eigentum	>BRS
eight	=;7m
ein	G7[V
ein _ auf	;aKC
ein _ befreit	GEc=
ein _ für	RMh3
ein _ gegen	LHh5
ein _ lastschriftmandat	WI4d
ein _ liegt	:CaH
ein _ mandat	QIa<
ein _ nicht	fJ:N
ein _ von	<ANa
ein bitte	dDT1
ein bitte nicht	fJ<@
ein die	ADl3
ein erlagschein	VHZ<
ein guthaben	6aWA
ein mandat	NOg9
ein sepa lastschriftmandat	WI4d
ein sepa mandat	QIa<
ein wird	GF<a
einbauschrank	@?@e
einbehalt	s5=2
einbehalt _ gehalt	?FOX
einbehalt vom	c>?I
einbehalt vom gehalt	?FOX
einbehalt über	l<@3
einbehalten	~&."
einbehalten :	eD=<
einbehalten : #	eD=<
einbehalten _ #	bAF8
eind	e@5N
eind _ de	eHB9
eind van	dHA?
eind van de	eHB9
eindafreken	TDe<
eindafreken _ #	@I]Q
einde	CC=f
eindigend	aCN<
eindigend _ #	aCN<
eindigend op	aCN<
eindigend op #	aCN<
eindigt	IH7c
eindigt _ #	XJ:V
eindigt op	XJ:V
eindigt op #	XJ:V
eindstand	HG@a
eine	:NTT
eine _ abrechnung	@XSD
eine _ der	>;w*
eine _ des	H?e?
eine _ für	B8eB
eine _ ist	SX=X
eine _ lastschriftmandat	DFa=
eine _ mit	DGaD
eine _ rechnung	W_:C
eine _ von	,;aP
eine eigene	eD:=
eine einzugsermächtigung	BLe?
eine kopie	?1w,
eine kündigung	BA>c
eine monat	HI7j
eine nachforderung	?DZT
eine nachzahlung	0A_M
eine nachzahlung von	0A_M
eine neue	Bf<B
eine neue rechnung	Hb>G
eine quittung	@LaE
eine sepa	DFa=
eine sepa lastschriftmandat	DFa=
eine verrechnung	@Gj6
eine verrechnung der	ELa?
eine verrechnung mit	EHc;
eine zahlung	VWT5
eine zahlung ist	^Y:J
einem	??WP
einen _ der	FIaB
einen _ erteilt	cH?=
einen _ von	CBg;
einen einziehungsauftrag	aHF=
einen einziehungsauftrag erteilt	bH@>
einen teil der	FIaB
einer	74R^
einer summe	DL>d
einfacher	7L_T
eingang	GS1g
eingang _ #	e:R6
eingang bei	DH:g
eingang von	^:U5
eingang von #	^:U5
eingegangen _ #	MG9X
eingegangen am	MG9X
eingegangen am #	MG9X
eingegangen die	D^]2
eingeht	<;aM
eingelangt	=8Ya
eingeleitet	67[T
eingelöst	c7Y(
eingelöst rest	O@[=
eingelöster	SLS=
eingelöster _ :	SLS=
eingelöster gutschein	SLS=
eingelöster gutschein :	SLS=
eingereicht	cB@@
eingestellt	7r34
eingestellt das	BaFC
eingezogen	jCF=
einhebung	_Z?8
einheit	=@Af
einheit #	?DIg
einkauf	DF@a
einkommensteuer	<9:m
einkünfte	<@Ae
einmal	ZH,e
einreichung	FGd@
einschließlich	bB+_
einschreiben	<<<j
einspruch	.KdB
einspruch _ abgewiesen	A;d?
einspruch _ die	B?QU
einspruch ist	KH<d
einspruch wird	;^FT
einspruch wurde	A;d?
einspruch wurde abgewiesen	A;d?
einzahlung	G:_F
einzahlungsschein	IL>d
einzahlungsschein _ bei	?GAd
einzahlungsschein liegt	?GAd
einzahlungsschein liegt bei	?GAd
einzel	A>Cg
einziehungsauftrag	u,_"
einziehungsauftrag _ haben	bH@>
einziehungsauftrag _ vor	h=9A
einziehungsauftrag erloschen	1:k8
einziehungsauftrag erteilt	bH@>
einziehungsauftrag erteilt haben	bH@>
einziehungsauftrag liegt	h=9A
einziehungsauftrag liegt vor	h=9A
einziehungsauftrag von	fL:<
einziehungsauftrag vorhanden	UJX@
einzug	p8F7
einzug _ #	VA7T
einzug am	rG;.
einzug am #	aJGA
einzug per	aJEA
einzug von	ELa@
einzug zum	gFC7
einzug zum #	bHF<
einzugsermächtigung	D9l.
einzugsermächtigung _ nicht	?Jl2
einzugsermächtigung _ vor	cI>=
einzugsermächtigung _ wir	QLW8
einzugsermächtigung liegt	aDAK
einzugsermächtigung liegt vor	cI>=
einzuzahlen	6VPO
einzuziehen	TH^3
ejecutivo	H5/s
ejemplar	KeV/
ejemplar _ el	<Ji0
ejemplar _ la	>6UR
ejemplar para	.Xa5
ejemplar para el	?1n4
ejemplar para la	>6UR
ejemplo	9r8(
ejemplo _ recibo	CfA4
ejemplo de	;s/+
ejemplo de recibo	CfA4
ejercicio	>G[U
el #	YN9V
el # %	19eI
el # de	eP)R
el # mar	aNGC
el _ #	aL:R
el _ %	19eI
el _ :	1DaK
el _ ;	BFcA
el _ a	k5I@
el _ abona	7EfA
el _ al	?FAc
el _ ante	==aN
el _ asume	];U5
el _ automático	BEh7
el _ cierra	5DDj
el _ como	bABJ
el _ completo	_BX8
el _ con	FHcE
el _ corre	6Kj@
el _ cuando	1Dm=
el _ cubrió	_:U4
el _ debe	GLe:
el _ deberá	FMaD
el _ del	^K@M
el _ devuelto	eAE3
el _ domiciliado	1Lp@
el _ durante	HJ8b
el _ día	XF[:
el _ el	jR5>
el _ en	F>SU
el _ es	WA4a
el _ está	=K[L
el _ ha	@e=>
el _ la	CJj3
el _ le	:fN5
el _ lo	LcZ*
el _ mar	aNGC
el _ mayo	5Hj<
el _ me	?CbH
el _ mes	:Fi;
el _ mínimo	EBp,
el _ no	cDGH
el _ nos	?>bM
el _ paga	_CN-
el _ para	6WUM
el _ pero	GCf9
el _ que	K;I]
el _ queda	a:Z?
el _ quedará	4HcR
el _ recibo	]RN5
el _ sale	dID4
el _ se	_?=Y
el _ será	S=VL
el _ sigue	CBh9
el _ su	IGgA
el _ tendrá	OOi6
el _ total	SId(
el _ una	A@j5
el _ ya	S9XK
el _ íntegro	[E:Y
el abono	V?YA
el abono a	GCaA
el administrador	@A?c
el agua	?>V]
el alquiler	]IQ@
el alumno	eFG8
el ampa	a8])
el anticipo	d:T1
el anticipo cubrió	_:U4
el archivo	J_@F
el ascensor	=?>f
el asegurado	GCf7
el ayuntamiento	dXC+
el ayuntamiento asume	];U5
el banco	L@]H
el banco a	aLBB
el banco como	gB=?
el banco el	mIA1
el banco en	ZJS;
el banco me	?Eg=
el banco nos	;>_P
el bizum	IEbA
el bizum no	KGf7
el bono	;GNX
el cargo	Ja["
el cargo de	HGe;
el cargo por	Df>4
el casero	>iA0
el cliente	;V]1
el cliente no	9]O:
el cobro	LTT@
el cobro de	G]>R
el comedor	XBX/
el comedor de	^FP5
el comprobante	.<nE
el concepto	FF;c
el conductor	SDV=
el consumo	aY=?
el contrato se	IH?b
el contribuyente	G>a@
el coste	bC?@
el curso lo	IG]:
el de	1Mq6
el de mayo	5Hj<
el depósito	XFU=
el depósito que	CLaB
el desatasco	TG[7
el descuento	T2p)
el descuento por	?9m5
el detalle	CD@c
el deudor	CJd>
el dinero	<GBe
el dispositivo	=<l:
el dividendo	[KS6
el documento	=GcA
el débito	@Hf9
el débito automático	@Jd:
el día	iG?@
el día #	jHB7
el día de	?N[N
el empleado	^DI<
el equipo	<D>e
el expediente	Q_@I
el expediente queda	aFa<
el huésp	UCW>
el impago	E?WM
el importe	Z:d-
el importe completo	ZIV;
el importe de	I>g)
el importe en	>JbF
el importe para	?=dE
el importe se	aFN<
el importe total	WSW*
el ingreso	@H:i
el justificante	<JYT
el justificante de	=Mg9
el juzgado	aFK>
el lune	_B7R
el mes	@HcC
el mismo	CEaF
el mismo día	FHb@
el mostrador	^HN7
el paciente	9;t)
el pago	G@YO
el pago ?	KMa<
el pago con	HJy&
el pago de	K>h9
el pago mínimo	EBp,
el pago no	>LcG
el pago por	a=@L
el pago tendrá	OOi6
el plazo	>CDd
el plazo se	HI9f
el portal	?DAd
el precio de	Da?F
el presente	Dc?B
el presupuesto	:7Ya
el principal	FCf8
el procedimiento	=?XN
el procedimiento de	EDaA
el propietario	Qa=;
el próximo	UBb5
el próximo recibo	YES<
el que	XHO>
el recargo	@JaI
el recargo pero	JEb=
el recibo a	hI6F
el recibo de	[[:P
el recibo del	TA_=
el recibo devuelto	eAE3
el recibo domiciliado	1Lp@
el recibo lo	hG=8
el recibo por	a?;V
el recibo se	>BaP
el recurso	B>o1
el reembolso	?DaM
el reembolso a	ELaB
el reglamento	DDCa
el repartidor	]>L=
el resto	<A[W
el resto del	SFT:
el resto lo	>MaN
el saldo	UPV/
el saldo de	@YMB
el seguro	N9e:
el seguro de	XE[3
el seguro del	aH;K
el seguro nos	CNaC
el sello	F@c<
el servicio	DD9f
el suministro	AGbI
el sábado	=F?f
el sábado #	=F?f
el taller	;]IL
el tesorero	iK2V
el titular	bCO3
el torneo	FSY;
el torneo se	FSY;
el total	jHE5
el trabajo	KaA?
el tránsito	G>o5
el usuario	HId9
el vencimiento	KL?a
el último	cDL9
el último día	aM>M
el último mes	EFb?
electric	;:<n
electricidad	9;6k
electricity	78Di
electricity bill	=?>e
electronic	BLg:
electrónica	9?8k
electrónica _ #	BL8a
electrónica n	GU;a
electrónica n #	GU;a
elektriciteit	@@=f
elektrizitätsabgabe	@>Be
elektro	??Bd
elemento	:>Cm
elena	8:;m
elettrica	<A_[
elettrico	>Co0
elettronica	GDaF
elettronica _ a	MKi4
elettronica _ saldare	MM]@
elettronica da	MM]@
elettronica da saldare	MM]@
elettronico	[@@S
eliminata	6p44
elk	;FBc
elkaar	:ESW
elke	e:DI
elke maand	mL=6
ella's	XL]>
ella's _ on	XL]>
ella's swimm	XL]>
ella's swimm on	XL]>
elle	83Ld
elle _ jamai	N?PT
elle _ prélevée	aPI?
elle _ à	=F^Q
elle est à	=F^Q
elle vous	?IeC
ello	aJ=N
elphin	ACDe
els	^GY6
else	7IgG
else _ pay	CMi8
else _ use	AMc@
else please	ALc@
eltern	P=aI
elternbeitrag	[8GQ
elvira	CDDa
eléctrica	ECGa
eléctrico	=FBa
em	BBBb
email	B?TU
embargo _ su	ZIT5
embargo de su	ZIT5
embrague	??Ae
emergency	==>k
emessa	2XRM
emessa _ #	?@Fc
emessa _ errore	Cl8<
emessa il	==Cg
emessa il #	?@Fc
emessa per	Cl8<
emessa per errore	Cl8<
emesso _ #	V?>W
emesso il	8BCk
emesso il #	:DEi
emesso in	=?d?
emil	;:=o
emisión	8B@m
emisión :	>MGg
emisión : #	>MGg
emisión _ #	>MGg
emisora	8<O_
emisora #	:=Pa
emissione	2aVA
emissione :	FK>c
emissione : #	FK>c
emissione _ #	CI=f
emitida	8]5V
emitida _ #	;Y;^
emitida _ error	Ie?:
emitida el	Ca<W
emitida el #	Ca<W
emitida por	Ie?:
emitida por error	Ie?:
emitido _ #	V=HM
emitido por	Ee<?
emitió	Cf?A
emitió _ error	Dd@A
emitió por	Dd@A
emitió por error	Dd@A
empaste	?AEg
empfang	?Kb=
empfangsschein	64ZS
empfänger	=UMO
emplacement	X?AV
empleado	^DI<
emploi	>fA:
employer	o;M,
employer _ longer	?GOY
employer _ this	eG>A
employer has	dGF7
employer no	?GOY
employer no longer	?GOY
employer pays	gH;>
employer pays this	dJ>D
employer settl	_J@J
employer settl this	_J@J
employer's	HLa<
employeur	]=Y%
employeur _ la	bJBA
employeur ne	BEbA
employeur vous	>MdI
empresa	h7S-
empresa _ de	:H_R
empresa _ la	]JN=
empresa _ no	=EfF
empresa le	W?QF
empresa no	8Hj@
empresa paga	ZKK@
empresa paga la	AOaI
empresa ya	ZAN=
empresa ya no	=EfF
en # #	IH7a
en # el	eM<F
en # rechazada	:Fi:
en _ #	q6"S
en _ :	T;OO
en _ ;	>L_P
en _ a	f1:R
en _ al	bFD9
en _ alquiler	ZJX6
en _ ante	=M_M
en _ app	BGAa
en _ avant	?Dk8
en _ brief	?aHE
en _ cajero	JMAa
en _ ce	UKZ:
en _ compte	Ge9R
en _ concepto	FF;c
en _ cpas	TGW4
en _ cuota	dFD9
en _ d'année	<<[L
en _ december	AKKb
en _ desde	<2Dh
en _ deze	[[<7
en _ días	CCaE
en _ een	E4aI
en _ el	mA;:
en _ empresa	CGaI
en _ es	gG=:
en _ esta	HY=]
en _ este	5Ds7
en _ factura	R7OT
en _ faveur	>8]M
en _ fecha	_M;W
en _ fois	V>:a
en _ gracia	dK<@
en _ hem	@LcA
en _ j	YKP>
en _ junta	AKAc
en _ juzgado	cK?C
en _ la	S<[E
en _ le	G>aL
en _ merci	DHj3
en _ met	V=n4
en _ mostrador	^HN7
en _ ne	H]_=
en _ niet	=I]Q
en _ no	8[RG
en _ nu	Gb@@
en _ o	/F^U
en _ oficina	4>aP
en _ op	cC=>
en _ ou	=LLZ
en _ oxxo	JK@a
en _ pague	;?h?
en _ par	N;UL
en _ plan	VIS?
en _ plazo	VDc:
en _ rechazada	:Fi:
en _ recibamo	CHc;
en _ recibo	S_E7
en _ refusée	AJDa
en _ siguiente	;Nm7
en _ sin	>c?A
en _ sur	4i8<
en _ tarjeta	U@NL
en _ tienda	DE<c
en _ totalidad	RZL.
en _ u	8[QN
en _ un	IJ?_
en _ uw	<6j8
en _ valeur	?i@5
en _ van	:;9l
en _ vece	;B<h
en _ voluntario	HLf:
en _ voor	4GeM
en _ worden	E<_S
en _ y	CK8h
en _ zijn	UE?Z
en _ ¤	B_U;
en _ à	fFP(
en attente	#[k'
en attente de	:aP0
en beneficio	aFH<
en betaal	@<m9
en betaal met	G=i:
en caja	d5Z0
en cas	;:YR
en cas de	><YP
en caso de	DGaF
en charge	X:RH
en charge cpas	TGW4
en charge en	bF;H
en charge la	XKR6
en charge par	H:TS
en charge refusée	AJDa
en charge à	oI;,
en cour	_5MH
en cour d'année	<<[L
en cualquier	?@SW
en cualquier oficina	JNa@
en cualquier oxxo	JK@a
en cuanto	CHc;
en cuanto recibamo	CHc;
en cuenta	rTH)
en cuenta #	iLD5
en cuenta :	gL?=
en cuenta el	eIQ6
en cuenta es	aIEA
en cuenta esta	HY=]
en cuenta este	5Ds7
en cuenta la	^DQ>
en dan	CM?c
en de	6U/n
en demeure	9:SR
en demeure de	FI9g
en deux	FH;e
en deux fois	IM<d
en deze	=Y_4
en deze brief	BaP4
en die	GG=c
en dient	AIbC
en dos	a<FK
en dos plazo	_CZ3
en décembre	?K;d
en déduction	:?g?
en efectivo	c3]/
en efectivo #	_KD@
en efectivo el	bEE<
en efectivo o	CJj+
en el	B5El
en el alquiler	ZJX6
en el banco	2DYT
en el concepto	FF;c
en el juzgado	cK?C
en el mostrador	^HN7
en enero	aD>H
en es	oBB6
en es #	oBB6
en especie	Gc@<
en espèc	c=U:
en espèc j	YKP>
en este	<<k=
en garantía	ZSO*
en garantía sin	>c?A
en geen	La1W
en het	AE>c
en hoeft	Wa=;
en hoeft deze	S]=<
en julio	;Mf?
en junta	<aAH
en kunt	HaG=
en la app	BGAa
en la factura	^<X7
en la fecha	_M;W
en la junta	AKAc
en la oficina	9AhC
en la tarjeta	jF<G
en la web	aK@R
en ligne	L>aC
en ligne de	dNB5
en ligne par	ENd;
en los próximo	XK>W
en línea	GD?b
en mano	RHZ<
en mayo	HH^?
en met	MC@^
en met #	,I9x
en metálico	l?J/
en moet	=;cD
en nature	CdD:
en notre	-8aO
en notre faveur	-8aO
en nuestra	8@_S
en nuestra cuenta	@JZV
en nuestra web	AIaE
en nómina	o:@-
en ordre	aD8E
en otro	@d?;
en pago	iC<4
en papel	@4Bj
en período	HLf:
en período voluntario	HLf:
en place merci	ZNU>
en prélèvement	K@d3
en quatre	XI>U
en recepción	R;PK
en recouvrement	Ac8I
en rede	WDV=
en rede de	WDV=
en règlement	W9Q;
en règlement de	W9Q;
en signant	EKf<
en signant ce	EKf<
en souffrance	:=SX
en su	VOY/
en su banco	]JL@
en su cuenta	^@X/
en su plan	VIS?
en su totalidad	RZL.
en sus	KBc-
en sus pago	MEa2
en suspenso	@LXT
en tenir	Ge9R
en tenir compte	Ge9R
en tienda	6JDg
en tienda de	<KRY
en totalité	PfL%
en totalité par	fG7C
en tres	SH5h
en troi	KC5k
en troi fois	OE:d
en tu	iK??
en u	2IkA
en un	>FJ_
en une	_I9U
en une fois	aI<R
en ventanilla	U9d2
en ventanilla o	@M]G
en vermeld	ILa?
en vermeld het	ILa?
en vervalt	@a>N
en voor	K>XP
en vraagt	GNe9
en worden	E_J9
en wordt	5IKf
en ¤	8M^U
en ¤ #	8M^U
encaissement	e9["
encaissement _ #	^KK<
encaissement le	^KK<
encaissement le #	^KK<
encaisseron	aI@L
encaisseron #	dI@=
encaissé	z"B*
encaissé _ #	b>8I
encaissé dossier	m636
encaissé le	b>8I
encaissé le #	b>8I
encaissé par	nA1<
encaissée	]%b-
enclos	C8>j
encore	*6[]
encore #	=BcB
encore # ¤	>Dj8
encore _ domiciliation	KLb>
encore _ place	NNa@
encore _ ¤	>Dj8
encore de	JKd;
encore de domiciliation	KLb>
encore en	NNa@
encore en place	NNa@
encore à	6HaQ
encuentra	nF-R
end	H@?f
end _ the	aJW@
end of the	aJW@
endbetrag	2c@J
endbetrag zero	>o/>
ende	Z<HS
ende der	a?DO
ende januar	MM@_
ended	2^k-
ended # april	FIFa
ended _ #	?IcA
ended _ april	FIFa
ended _ month	KFi5
endet	@B;g
endete	32o6
endete _ #	32o6
endete am	32o6
endete am #	32o6
ending # :	BL;f
ending # and	NI^?
ending # declin	ACl)
ending # on	S];C
ending # was	:IaR
ending _ #	]Ha3
ending _ :	BL;f
ending _ and	NI^?
ending _ declin	ACl)
ending _ on	S];C
ending _ was	:IaR
ending in	]J^/
ending in #	]J^/
ends	2?@q
ends #	?F<h
ends _ #	>IId
ends on	=FDg
ends on #	>IId
endziffern	SGZ?
endziffern #	SGZ?
ene	J?KW
ene #	RA:S
ene # #	>FHh
ene _ #	>FHh
energia	;;7n
energia _ #	FD@b
energie	:8Hi
energiebelast	77bH
energy	72Jk
energía	<>;h
enero	N>Da
enero #	7B8p
enero ;	UMY@
enero _ #	NC7]
enero _ el	SE@U
enero a	@LKb
enero de	OH:^
enero de #	OH:^
enero el	JNe<
enero se	dND>
enero y	KG9e
enfant	=V7a
enfant :	<;Bj
enforcement	=E<j
engineer	[8;V
engineer ltd	fJ:;
english	=@=g
enkel	JW=a
enough	G@TW
enough for	;HcB
enpav	FDBa
enpav #	FDBa
enpav # %	FDBa
enpav _ %	FDBa
enregistré	Q5a:
enregistré _ ce	RES>
enregistré aprè	JK]@
enregistré pour	RES>
enregistré pour ce	RES>
enregistrée	TkF"
enregistrée _ #	Z[<;
enregistrée _ expiré	@Nh<
enregistrée a	RLa:
enregistrée a expiré	@Nh<
enregistrée dans	]^;B
enregistrée expirée	:@hD
enregistrée le	Z[<;
enregistrée le #	Z[<;
enroll	L7_C
enroll _ autopay	RAb4
enroll in	V9[<
enroll in autopay	RAb4
enroll today	CKd<
enrollment	8HcK
ensuite	E7=i
entbindet	LGg7
ente	A99j
ente creditore	D?@d
enter	CJEe
entera	aCF@
entfallen	E<[P
entfällt	5m_1
enthalten	V0d;
enthalten _ an	WHS@
enthalten rechnung	WHS@
enthalten rechnung an	WHS@
enthaltene	7C7m
entidad	I2UW
entidad _ el	bI>F
entidad atenderá	bI>F
entidad atenderá el	bI>F
entidad colaboradora	;9[O
entire	G]=K
entire balance	H]>J
entitlement _ #	EHHa
entièrement	cD8N
entlassung	O>OX
entlassung #	BHIb
entnommen	r4,2
entonc	?<MZ
entonc no	BBBa
entrada	4?8p
entrada de	BEFa
entrance	EECa
entrant	GMBa
entrate	9B[X
entraîne	A?Cd
entre	7?_S
entre _ #	8LGj
entre el	8LGj
entre el #	8LGj
entre temp	MBaG
entrega :	:N=h
entrega _ cuenta	XGY:
entrega a	XGY:
entrega a cuenta	XGY:
entrega de	THZ8
entregada _ #	=L^P
entregado	F@cA
entregado #	ZD.O
entregado # :	iH2;
entregado :	[K>H
entregado : #	[K>H
entregado _ #	QG8U
entregado _ :	iH2;
entregar en	KM^?
entregue	cHB?
entreprise	QE[=
entreprise _ paie	QE[=
entretien	C@?d
entri	AGId
entrichten	2>bL
entrichten :	DJDa
entrichtet	i9O8
entro	0=Sh
entro #	>CPZ
entro _ #	-CZY
entro _ giorno	BLd=
entro _ scadenza	KHh8
entro il	(B]X
entro il #	(DbS
entro il giorno	BLd=
entro la	@Cn3
entro la scadenza	KHh8
entro venerdì #	GMBb
entry	<M@d
entry fee	Gb3b
entréguele	;MgA
entréguele _ factura	;MgA
entréguele esta	;MgA
entréguele esta factura	;MgA
entschieden	@AfK
entstehen	VZ-W
entstehen _ keine	JaE>
entstehen _ kosten	]U9;
entstehen ihnen keine	JaE>
entstehen keine	]U9;
entstehen keine kosten	]U9;
entwurf	6y1,
entwurf _ nicht	Ff;9
entwurf noch	Ek57
entwurf noch nicht	Ff;9
envelope	:@7l
enviado	>eQ4
enviado por	9n2@
enviamo	:Q[M
enviamo la	<=dH
enviaremo	7aO<
environmental	:;?d
envoi	3G9j
envoyer	iBJ2
envoyer _ chèque	cH=E
envoyer de	fF;B
envoyer de chèque	cH=E
envoyez	?Aq0
envoyez la	HGe;
envoyé	=Y8_
envoyé _ erreur	I_B@
envoyé par	I_B@
envoyé par erreur	I_B@
envoyée	>Uc,
envoyée _ erreur	A[S5
envoyée _ votre	FAg8
envoyée par	A[S5
envoyée par erreur	A[S5
envoyée à	FAg8
envoyée à votre	FAg8
envíeno	1Io9
envío	5^MW
envío _ ¤	;Df@
envío zero	;Df@
envío zero ¤	;Df@
equal	OJ6d
equipo	9C:i
equivoqué	EfB5
equivoqué _ cliente	EfB5
equivoqué de	EfB5
equivoqué de cliente	EfB5
er	ON6c
er _ #	OE9b
er _ :	<MCb
er _ au	DJEa
er _ de	cL>C
er _ einen	JEb>
er _ geen	]QI+
er _ niet	ja(;
er _ nog	FcJI
er _ ¤	.ApG
er avril	dHE?
er blijft	IEc5
er blijft niet	hH3D
er février	VH8V
er février #	XI6S
er geen	SI]=
er is	aDP?
er is niet	;WQ>
er janvier	@JFd
er juillet	DKEa
er karte	a>T3
er mai	CL=e
er mars	NF?[
er nog	?KaH
er op	aJ7P
er op de	dL>>
er staan	?KZK
er staat	eN.G
er staat niet	gQ05
er trimestre	>LAe
er trimestre #	CMDa
er versement	;LKf
er zijn	<[JU
er ¤	JL?a
er ¤ #	JL?a
era	#_Ca
era _ zero	2;pE
era di	<D]X
era per	=^=K
eredi	W>KS
erelid	Ea?@
erelid _ van	Ea?@
erelid vrijgesteld	Ea?@
erelid vrijgesteld van	Ea?@
erf	CCFd
erf #	CCFd
erfolgt	z,5<
erfolgt :	a7I3
erfolgt : #	a7I3
erfolgt _ #	b7D9
erfolgt _ mit	aLAE
erfolgt am	aMFB
erfolgt am #	aMFB
erfolgt automatisch	aL?F
erfolgt direkt	aLAE
erfolgt direkt mit	aLAE
erfolgt erst	BJa@
erfolgt per	_IC@
erforderlich	]QI0
ergeben	BDBa
ergeben sich	BDBa
ergibt	V;NQ
ergibt _ für	ZCW9
ergibt sich	V;NQ
ergibt sich für	ZCW9
erhalt	EG8g
erhalten	dFK<
erhalten #	ZC'W
erhalten :	LA6i
erhalten : #	b@;T
erhalten _ #	q=5D
erhalten _ :	*IjR
erhalten _ bitte	BMc?
erhalten _ nach	>Ik5
erhalten _ neue	La?E
erhalten am	AIl)
erhalten eine	La?E
erhalten eine neue	La?E
erhalten rest	@Jb>
erhalten sie nach	>Ik5
erheben	FA;d
erhoben werden	KKaB
erhält	UEc3
erhöht	7]DK
erhöht beförderungsentgelt	9]OD
erhöht sich	IL:d
erinnerung	=<.q
erlagschein	W?Z?
erlagschein _ bei	AHd8
erlagschein liegt	AHd8
erlagschein liegt bei	AHd8
erlassen	+{d"
erlassen die	I6l7
erlauben	K@;a
erlauben uns	QG@V
erledigt	lZ6&
erloschen	*Sr+
erloschen _ überweisen	KKh:
erloschen bitte	KKh:
erloschen bitte überweisen	KKh:
erläuterungen	@<Ce
ermächtige	CKb@
ermächtige die	ELaA
ermächtigung	XGW>
erneuert	::Ag
erneute	@j4C
erogazione	=j67
erogazione liberale	=j67
errato	GIb:
errato _ non	GIb:
erreichbar	F?;g
erreur	3w4A
erreur _ de	GaED
erreur _ le	FVV@
erreur _ notre	@ZIR
erreur _ votre	H8bI
erreur de	:b:Z
erreur de notre	@ZIR
erreur merci	GaED
erreur merci de	GaED
erreur à votre	H8bI
error	-v>7
error _ disregard	HaDA
error _ la	FcC>
error _ lectura	F>g6
error de	F>g6
error de lectura	F>g6
error en	DZQ;
error no	Ce?@
error please	Hf>:
error rogamo	K_D@
errore	8lP,
errore _ prega	N]J>
errore si	N]J>
errore si prega	N]J>
ersatz	52j:
ersetzt	*Sr+
ersetzt _ #	?3gB
ersetzt _ bescheid	G;d>
ersetzt _ rechnung	>^]/
ersetzt _ vom	FGa@
ersetzt den	G;d>
ersetzt den bescheid	G;d>
ersetzt die	C4p3
ersetzt die rechnung	F8g=
ersetzt durch	1|".
ersetzt durch rechnung	@p05
ersetzt rechnung	B6^K
ersetzt rechnung #	B6^K
ersetzt unsere	D<dC
ersetzt unsere rechnung	I>aF
erst	7;u8
erst _ #	DAc?
erst _ der	AGe=
erst _ wenn	CGe;
erst ab	@Hh=
erst ab der	EHh4
erst nach	AIaC
erstatten	A>PU
erstattet	CYU?
erstattet _ die	FGeA
erstattet ihnen	>;n8
erstattet ihnen die	FGeA
erstattet sie	bAE7
erstattung	8FcA
erstattung durch	ABCb
erstbeitrag	EKf5
erste	TE>[
erste _ :	:N:i
erste abbuchung	dJ@=
erste miete	:N:i
erste miete :	:N:i
erste rechnung	IXP?
erstellt	2RD_
ersten	BI?e
erstmal	cLH<
erstmal am	aMJ?
ersuchen	AKBa
erteilen	7HhD
erteilen _ uns	<Jh=
erteilen sie	<Jh=
erteilen sie uns	<Jh=
erteilt	]N>P
erteilt _ buchen	QMY<
erteilt haben	]HO:
erteilt haben buchen	?NdB
erteiltem	;JI]
erteilter	NJZ>
erteilung	DFa=
erteilung _ sepa	DFa=
erteilung eine	DFa=
erteilung eine sepa	DFa=
erwarten	ALCa
erzwingungshaft	LK@_
erzwingungshaft _ werden	LK@_
erzwingungshaft angeordnet	LK@_
erzwingungshaft angeordnet werden	LK@_
es	VH=]
es #	]<OD
es # #	aE3K
es _ #	P>SQ
es _ :	=LYV
es _ ab	EJAa
es _ als	I@MY
es _ cobro	=aW4
es _ como	D=OZ
es _ de	>f:S
es _ dem	FLd>
es _ der	?/aR
es _ ein	TJY>
es _ factura	;f:P
es _ ihnen	JaE>
es _ informativo	Ne8=
es _ justificante	f9=>
es _ keine	kH-=
es _ nicht	yM"7
es _ noch	%<x3
es _ nur	J@aE
es _ para	N:a3
es _ sie	AH?d
es _ ¤	@Dg>
es automático	Z;Y6
es bestehen	]9S2
es besteht	HJh4
es bitte	G?J[
es bitte als	I@MY
es bleiben	?Mc>
es bleiben #	?Mc>
es bleibt	g@A?
es bleibt nicht	mB0I
es de	L=Ab
es de #	/FRb
es el	K@YU
es entstehen	:k@6
es entstehen ihnen	JaE>
es fehlen	4<dF
es fehlen #	6?aN
es fehlen noch	FEaB
es gilt	9SVK
es gilt der	>0]U
es ihnen	aF>L
es ist	mE<<
es ist keine	^G=B
es ist nicht	mS-7
es liegt	MJ;c
es mit	FLd>
es mit dem	FLd>
es necesario	]b2>
es solo	[d/4
es solo informativo	Ig:@
es suya	AOaI
es suya :	AOaI
es un	Y[I9
es un cobro	JbA<
es un justificante	f9=>
es una	F_:M
es una factura	Fm=7
es verbleibt	WGX=
es válida	EZO:
es válido	]?6a
esa	EHAd
esa fecha	EHAd
esame	?Q]7
esaurito	6<k7
esclusa	9Fi7
escluso	9BcR
escolaridad	8@aa
escompte	(+oH
escompte _ accordé	JEf:
escompte n'est	JEf:
escompte n'est accordé	JEf:
escompte zero	,/t0
escrito	JL>d
escritura	==Bh
escritura de	==Bh
escrow	Y;RE
escrow account	XFN:
escuela	Z:8Y
escuela de	YA:V
ese	9?6n
ese _ se	ELbK
esecutivo	A@:k
esecutivo _ #	BGGa
esecuzione	?^9K
eseguita	d@8G
eseguito	5LCm
eseguito _ #	L;2j
eseguito il	Y<6a
eseguito il #	Y<6a
esempio	?h:7
esempio _ bolletta	?h:7
esempio di	?h:7
esempio di bolletta	?h:7
esente	Qkd"
esente _ art	HKGa
esente iva	HKGa
esente iva art	HKGa
esente ticket	m+G4
esente zero	45j<
esenti	BCi7
esenzione	P9]F
esigibile	5%~I
esonero	B[M<
esonero _ :	B[M<
espace particulier	XMS>
especial	?aM7
especie	Gc@<
espera	<CTX
esporre	AC<e
espèc	f:a1
espèc #	aG<E
espèc _ #	nA76
espèc _ comptoir	QJ_3
espèc _ guichet	DNAb
espèc _ mott	YKP>
espèc _ par	cJCH
espèc au comptoir	QJ_3
espèc au guichet	DNAb
espèc j	YKP>
espèc j mott	YKP>
espèc ou	=G^M
essen	RK@V
essensgeld	a:FR
essensgeld _ vom	bIC<
essensgeld september	SG]6
essere	49aQ
essere _ in	LKd;
essere pagato	HKh8
est _ #	>G9h
est _ au	M;4l
est _ dans	_L<R
est _ de	L7_?
est _ directement	hKB<
est _ en	?>Qa
est _ et	hF0R
est _ jour	iJ88
est _ jusqu'au	bJD@
est _ l'indemnité	CWZ;
est _ la	7W_E
est _ le	)3j^
est _ objet	Df?;
est _ par	SaK'
est _ parvenu	aHI9
est _ payer	Y@a(
est _ pour	S6TP
est _ régler	;Ij<
est _ sans	A]V7
est _ sur	dJF9
est _ votre	:BN^
est _ vous	FCd?
est _ à	<SVL
est acceptée	Ec8C
est annulé	BjD/
est annulée	2?aO
est bien parvenu	aHI9
est calculée	CJ?b
est couvert	hD9>
est créditeur	i;9F
est de #	EKAa
est donc	=Jk6
est débiteur	9Ej7
est débiteur de	9Ej7
est débitée	lF?0
est déjà	TH7V
est désormai	8EgE
est dû	?HWP
est dû en	?IUQ
est expirée	;Fh<
est facturée	G>k3
est le	>A^P
est maintenu	F5TV
est ouvert	HD=e
est parti	;[@Y
est passé	dJ==
est payé	<a>T
est pour	7Hg>
est pour vous	7Hg>
est prélevée	gI=?
est prélevée en	aLCE
est rejetée	C7h;
est resté	@Ie9
est revenu	BJb@
est réglée	eL@B
est résilié	LGaC
est sans	AaHB
est sans objet	Df?;
est soldé	h@9>
est soldée	a?5X
est suspendue	;FVR
est transmise	B?aD
est un	ag-C
est une	G3cO
est versé	DAd?
est à	?9_R
est à jour	iJ88
est à la	;Lf?
est à payer	7@s2
est à régler	;Ij<
est à votre	:CQZ
esta	Y]G;
esta _ :	bGL/
esta _ a	DFaK
esta _ anula	G@bF
esta _ aún	>>i9
esta _ como	DD=c
esta _ de	XTN5
esta _ directamente	cG>D
esta _ el	;>dK
esta _ en	>F/o
esta _ está	cJ>J
esta _ ha	GbCH
esta _ la	cGJ7
esta _ para	F8cE
esta _ su	9BaY
esta _ sustituye	>=h?
esta _ ya	dZ7:
esta boleta	W<a4
esta boleta ya	cF<C
esta carta	<T@c
esta carta de	AWW8
esta consulta	;aN5
esta cuenta	>eG8
esta cuota	VZ@B
esta deuda	EM[>
esta factura	dFGG
esta factura :	bGL/
esta factura anula	G@bF
esta factura está	cJ>J
esta factura ha	GbCH
esta factura no	H6La
esta factura se	fJ1P
esta factura sustituye	>=h?
esta parte	F8d@
esta parte para	F8d@
esta vez	;RaD
estacionar	CF=g
estacionar en	CF=g
estado	SRa0
estado :	UW]"
estado : anulada	Ae<J
estado : cancelada	^S56
estado _ anulada	Ae<J
estado _ cancelada	^S56
estado _ cuenta	58Bh
estado _ la	_@J8
estado _ recibo	[CN7
estado de	Q2Cb
estado de cuenta	58Bh
estado de la	_@J8
estado del	UfD0
estado del recibo	[CN7
estancia _ cargo	MK_2
estancia a	MK_2
estancia a cargo	MK_2
estar	<E8h
estar _ el	?G8j
estat	B?De
estate _ no	Ab@?
estate has	_AV<
estate of	EBBd
estatu	@WAZ
este	XaN2
este _ :	LA7e
este _ ;	kB;2
este _ a	D:WY
este _ anula	D@aE
este _ como	7AcM
este _ de	a?DL
este _ es	aa/6
este _ fue	Oa=?
este _ le	ABcA
este _ no	88fN
este _ por	8gI2
este _ se	kN:@
este _ usted	QIU=
este _ ya	@e8N
este _ zero	iE9<
este aviso	+Yn0
este comprobante	JaEC
este cupón	CGc@
este documento	l3;M
este documento es	i5;<
este documento no	ZSN3
este extracto	[MP@
este importe	KXV/
este impreso	>HJa
este mes	[T>M
este mes no	dHJ>
este mes zero	iE9<
este papel	>k4>
este periodo	CZ;S
este páguelo	:McL
este recibo	SZR"
este recibo a	HA]?
este recibo anula	D@aE
este recibo fue	Oa=?
este recibo no	C?]Q
este recibo se	dP@D
este trimestre	a>J4
esterilización	O>Dd
estero	>;cS
estg	HJ>b
estg :	HJ>b
estg : #	HJ>b
estg _ #	HJ>b
estima	IV_5
estimada	3L[J
estimada _ :	A@<l
estimada sra	G@Ca
estimado	5a4c
estimado :	J[R?
estimado _ #	9>a_
estimado _ :	E[;X
estimado cliente	F@Ba
estimado socio	ZBV;
estimado socio :	ZBV;
estimado vecino	HCJa
estimado vecino :	ICJa
estimat	1=]S
estimat bill	GQd6
estimat tax	G?;h
estimate	5lN7
estimate for	CS;^
estimate of	DNd:
estimate only	DeC<
estimée	;Xa2
estingue	5BVX
estinto	M^Q;
estinto addebito	=?e?
esto	[j90
esto _ es	KcE=
esto es	^a;7
esto no	KcE=
esto no es	KcE=
estrato	>D?h
estrato #	>D?h
estratto	7LAc
estratto conto	:VTR
estudiante	DCHa
estudio	@;<j
está	Y=YA
está _ corriente	^CP%
está _ el	1BZ^
está _ pagado	eO@<
está al	[BT%
está al corriente	^CP%
está cobrada	TCU<
está en	MH7a
está pagada	aIM8
está pagado	dDI/
están	S0^7
están abonada	RAX8
estándar	CIBb
esté	ZD=V
et #	EC9k
et _ #	XE<V
et _ avenu	FcA;
et _ avenue	Gc@G
et _ bientôt	CI?a
et _ celui	K?aH
et _ de	UV@Q
et _ dossier	aC:L
et _ la	U7h;
et _ le	8DZV
et _ les	BIi7
et _ par	Je;H
et _ pensez	CCk5
et _ reconnaissance	AAk:
et _ un	KLi0
et _ une	GZT7
et _ à	2NmH
et charg	bJ=B
et de	;8Am
et gagnez	?JUQ
et gagnez #	>KE_
et joignez	LLf9
et la	Z5JN
et le dossier	aC:L
et les	SG@[
et ne	HCh<
et non	<qA1
et non avenu	FcA;
et non avenue	Gc@G
et non une	GZT7
et nous	RD9a
et peinture	=E@f
et remplace	F2v:
et remplace celui	K?aH
et remplace la	H7r;
et sans	B>Ba
et se	>MYU
et signer	ANe>
et signez	ONa@
et votre	@IYR
et vous	Ya:D
et à bientôt	CI?a
eu	7f?J
eu lieu	8g@B
euch	LL=c
euer	DCBb
eur #	8It<
eur # by	EMKa
eur :	[K=N
eur : #	<LDg
eur _ #	c8,I
eur _ :	;MFf
eur _ am	>M9g
eur _ bei	XJQ=
eur _ bis	DL4m
eur _ by	EMKa
eur _ plus	IKi6
eur _ wir	dY<2
eur _ zum	FMDc
eur au	IKi6
eur au plus	IKi6
eur fällig	:K6l
eur fällig am	>M9g
eur le	aJBB
eur le #	aJBB
eur tag	XJQ=
eur tag bei	XJQ=
eur zahlbar	JO6j
eur zahlbar bis	KO7i
eur zero	Z<O.
eur zum	mG;4
eure	D@Bd
euren	aG?F
euro	ICFa
euro #	3@;u
euro :	=[BR
euro : #	CJDc
euro _ #	bD5K
euro _ il	@[BR
euro _ paga	AIaA
euro _ wir	aMG@
euro bij	EAd<
euro bitte	EMd>
euro che	MbH8
euro da	AF8g
euro in	XKV>
euro non	@c>F
euro voor	XL_6
européenne	eF>=
européenne active	aHA@
even	=4O_
even _ you	NOc=
even if	LJk5
even if the	MJc<
even if you	NOc=
evening	@ECe
event	EJGb
every	?CWa
everybody	BEFa
everyone	4EiF
everyone _ please	ALc@
everyone else	5Il=
everyone else please	ALc@
everyth	GJ;h
evita	J>^R
evita el	J>^R
evite	;CS]
exact	?Fh6
exam	6=Ij
examen	93XQ
examination	;?>i
example	274v
example _ :	EIBa
except	[F@S
exception	LF@a
exces	T;Aa
exces _ by	=JYK
exces payable	=JYK
exces payable by	=JYK
exces which	@OaN
excluido	7=n2
excluido de	7=n2
excursión	GV@T
excus	@l81
executor	6hI7
exemplaar	5t5,
exemplaire	Dp.6
exemplaire _ conserver	?c??
exemplaire pour	ZX>@
exemplaire à	:^:K
exemplaire à conserver	?c??
exemple	@i85
exemple _ facture	@i85
exemple de	@i85
exemple de facture	@i85
exempt	.aW<
exempt _ n	:f@:
exempt clas	:f@:
exempt clas n	:f@:
exempt from	:aa8
exemption	5<Ua
exención	?>h9
exención denegada	C?e<
exento	+tL*
exento _ cuota	FaB?
exento de	:iM3
exento de cuota	FaB?
exercice	===m
exercice #	FIBd
exhaust	0@q5
exige	:CQV
exige _ la	DAg;
exigibl	GcE=
exigible	8Jl:
exigible _ #	X;9P
exigible au	:ICg
exigible le	R3,[
exigible le #	Y=>L
exigirá	H^7W
exime	>:j8
exime del	FBc?
exit	2DU]
exonération	EVd6
exonéré	#xK&
exonéré _ droit	>_M<
exonéré des	>_M<
exonéré des droit	>_M<
expect	@KCd
expediente	Ai4C
expediente #	?<Gi
expediente # #	CDHb
expediente _ #	A@Dg
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?e?;
expens	a@LF
expens cover	]FR6
expensa	FALc
expir	":[k
expir #	:FfB
expir # #	;Fg>
expir _ #	2FaV
expir and	HIa?
expir on	>LBd
expir on #	>LBd
expire	?I:f
expiry	BIBa
expiré	@Ll6
expirée	'4~(
expirée _ #	<Hi<
explain	>[?Y
expte	=DGe
expte #	=DGe
expédition	>L[K
expédition _ réception	DCa@
expédition dès	B;f;
expédition dès réception	DCa@
expédié	:Ih6
extension	=B?d
extinguida	Va=8
extinguida por	Va=8
extornado	6r;1
extornado #	7m<3
extornado # #	7m<3
extornado _ #	7m<3
extourne	+~,"
extourné	.x4,
extournée	.~2"
extournée _ #	2p93
extournée le	2p93
extournée le #	2p93
extra	"5i]
extra _ op	HHd;
extra bijdrage	BDDb
extraction	FEJc
extrait	8C9n
extraordinaria	?A?c
exécutoire	:<P[
exécutoire _ #	?AIf
exécutoire le	AGKb
exécutoire le #	DGLa
f	<MPY
f #	9TUP
f # #	=PJ[
f # a	^e88
f # da	DFk3
f :	aAP<
f _ #	=OH]
f _ a	^e88
f _ da	>Do0
f cfa	FJEa
fa #	?VIV
fa # #	?VIV
fa _ #	?VIV
fabbri	DADc
fabio	A>Ce
fabrieksgarantie	W?V;
fabrieksgarantie _ gaat	W?V;
fabrieksgarantie reken	W?V;
fabrieksgarantie reken gaat	W?V;
fac	9r:1
fac simile	9r:1
faccia	Z:PC
faccia bonifici	lB5;
faccia il	RHT>
faccia il bonifico	RHT>
faccia un	AJaL
faccia un bonifico	AJaL
facciamo	KMd>
facciamo _ in	KMd>
facciamo addebiti	KMd>
facciamo addebiti in	KMd>
faccio	CeB:
face	?BGa
fach	DFCa
fachada	@DD^
facsimile	5t8.
factor	98cN
factur	/EnC
factura #	%ACq
factura # #	6HL_
factura :	d@GB
factura : #	a56_
factura _ #	8W(j
factura _ :	9=[R
factura _ a	GMc4
factura _ abono	6x3%
factura _ cargo	Q8Z3
factura _ con	o;13
factura _ de	O1l/
factura _ del	<[_?
factura _ domiciliada	bL?J
factura _ el	77hB
factura _ en	Ai8;
factura _ está	SG[@
factura _ gracia	]GI?
factura _ ha	eJ;G
factura _ la	TBa2
factura _ mediante	Zc4D
factura _ no	YX9;
factura _ paga	aN?K
factura _ pagó	Q>^:
factura _ por	]l17
factura _ que	>]S=
factura _ r	Li7H
factura _ saldada	9Hh>
factura _ se	?V[D
factura _ sido	GbCH
factura _ sigue	GDb>
factura _ sin	Gd<E
factura _ su	JIaF
factura _ total	DEh:
factura _ º	Ge<>
factura a	DfJ=
factura a #	5f0R
factura a cargo	Q8Z3
factura a su	JIaF
factura al	lA5>
factura anterior	"A~3
factura anterior :	>HbA
factura anterior gracia	8JgJ
factura anula	G@bF
factura anulada	To#5
factura anulada no	^K9C
factura cancelada	k884
factura de	Od*S
factura de abono	6x3%
factura definitiva	::n0
factura definitiva a	FLaA
factura del	Ba<L
factura del #	Ba<L
factura electrónica	=;:g
factura en	:CGa
factura en el	KJ@^
factura es	YCO>
factura está	eI=G
factura está domiciliada	bL?J
factura f	H^E?
factura f #	H^E?
factura ha	GbCH
factura ha sido	GbCH
factura la paga	aN?K
factura le	D^L;
factura n	AY9T
factura n º	Ge<>
factura no	E;VY
factura no está	GHaB
factura no se	8IiH
factura pagada	kEF*
factura pagadera	-<t-
factura pagadera el	-<t-
factura pendiente	HDa@
factura por	5Ag/
factura proforma	9|"0
factura proforma no	@d?E
factura proforma sin	Jc>H
factura que	>ZLK
factura que sigue	GDb>
factura rectificativa	0a_%
factura rectificativa :	HDe;
factura rectificativa por	5q6<
factura rectificativa r	Li7H
factura rectificativa total	DEh:
factura saldada	{=#0
factura se ha	eJ;G
factura se pagó	Q>^:
factura siguiente	C@VQ
factura sin	H^K>
factura sustituye	>=h?
factura sustituye a	>=h?
facturado	^C.Z
facturado a	hE::
facturatie	C[<R
facturation	7OD]
facture #	)C-y
facture # #	:TF[
facture # du	A@Ee
facture :	^64_
facture ?	;ATW
facture _ #	?L2n
facture _ :	?BJa
facture _ acquittée	1:m:
facture _ annulée	4n?C
facture _ de	<=iH
facture _ du	A?Df
facture _ due	BJl6
facture _ en	jJ5@
facture _ est	dG<H
facture _ et	EFp2
facture _ f	Bc7Q
facture _ forma	>n98
facture _ impayée	>Bk3
facture _ la	;@h9
facture _ le	JaR6
facture _ merci	4Jm?
facture _ ne	Va>I
facture _ nous	@L]O
facture _ nouveau	K>cI
facture _ objet	JaC=
facture _ par	fd6)
facture _ pas	INc5
facture _ payer	E9l8
facture _ payée	gC=:
facture _ prélevée	aIFB
facture _ réglée	aLIA
facture _ sans	FcH>
facture _ soldée	6;nG
facture _ votre	eCD7
facture _ vous	IE_=
facture _ zero	[3[K
facture _ à	P9aD
facture _ été	GYS=
facture a	F]Q<
facture a été	GYS=
facture acquittée	~:""
facture acquittée le	aG>E
facture adressée	k>63
facture annule	ICbG
facture annule et	ICbG
facture annulée	6w4-
facture annulée ne	@fCN
facture au	;?:h
facture ci	>DaP
facture d'acompte	?B?b
facture d'avoir	:n30
facture d'eau	Gd=>
facture de	15gV
facture de #	PJ8e
facture du	/V<c
facture du #	0W8d
facture définitive	IFaB
facture est	a[D@
facture est annulée	4n?C
facture est à	AIbF
facture estimée	;Xa2
facture fa	J[L>
facture fa #	J[L>
facture impayée	JI_:
facture merci	V:NS
facture merci de	<=iH
facture n'est	JDf5
facture n'est pas	JDf5
facture non	.7qD
facture non acquittée	1:m:
facture payable par	TFc6
facture payée par	aAAI
facture pro	>n98
facture pro forma	>n98
facture précédente	"-pX
facture précédente merci	4Jm?
facture précédente nous	AMaH
facture rectificative	<Bq,
facture rectificative à	DJa?
facture restant	KFc>
facture reste	7KOX
facture reste due	BMg<
facture reste à	>NHa
facture restée	KG^?
facture restée impayée	KG^?
facture réglée	rE,6
facture réglée par	_K?I
facture sans	HcB;
facture sans objet	JaC=
facture sera	dIA=
facture sera prélevée	aIFB
facture soldée	ac+?
facture soldée par	ac+?
facture supprimée	9p30
facture votre	<>gF
facture à	O3m"
facture à payer	E9l8
facturen	*5b^
facturé #	N@US
facturé _ #	?Ii:
facturé _ ¤	3g?Q
facturé à	c:2V
facturée	T=g)
facturée au	_4R8
factuur #	%U7k
factuur # #	<T:a
factuur :	]@3a
factuur _ #	2N>i
factuur _ al	a@DH
factuur _ betaald	bCDB
factuur _ betalen	IJe;
factuur _ bij	aII?
factuur _ de	G3gG
factuur _ factuur	D@e;
factuur _ geannuleerd	AcCJ
factuur _ gecrediteerd	=h8A
factuur _ niet	COc0
factuur _ nog	83Q]
factuur _ op	Q3PX
factuur _ per	XLM>
factuur _ te	KGa9
factuur _ u	7=m4
factuur _ uw	RCa@
factuur _ vervallen	3m9I
factuur _ ¤	RG8X
factuur al	JIe?
factuur als	BJ<a
factuur dan	?Mi;
factuur de	L7fD
factuur is	ZaE)
factuur is al	a@DH
factuur is betaald	aDCD
factuur is bij	aII?
factuur is geannuleerd	AcCJ
factuur is gecrediteerd	?b@J
factuur is niet	09oB
factuur is nog	:8r+
factuur is op	X<S7
factuur is vervallen	3m9I
factuur januari	TD<W
factuur naar	a9b+
factuur naar de	V?_5
factuur rechtstreek	aDAB
factuur staat	_?FQ
factuur te	EId;
factuur te betalen	IJe;
factuur van	7PBe
factuur van #	<RNU
factuur vervalt	=UFX
factuur vervangt	<+w/
factuur vervangt #	F8k8
factuur vervangt factuur	D?e:
factuur voldaan	XDO=
factuur voldaan per	XDO=
factuur zelf	D>[R
factuurbedrag	a=O5
factuurbedrag _ op	CGaG
factuurbedrag is	bL>J
factuurdatum	F@7f
factuurdatum #	<EJf
factuurdatum # #	?FKc
factuurdatum :	@J@d
factuurdatum : #	@J@d
factuurdatum _ #	7C>m
factuurnr	;>;e
factuurnummer	394r
factuurnummer vermelden	<G@c
factuurstatu	USS5
factuurstatu :	USS5
faellig	@ADb
fahrer	I8jC
fahrer kassiert	YA=S
fahrprei	Ph?(
fahrprei #	]DN9
fahrprei # ¤	]DN9
fahrprei _ ¤	]DN9
fahrt	B?5k
fahrten	TD[9
fahrtkosten	ZAV;
fail	5DZN
failure	AGAb
failure to	AGAb
faire	O@ZK
faire _ autr	BLaE
faire _ le	0EhE
faire _ virement	aJQ?
faire les	BLaE
faire les autr	BLaE
faire parvenir	FL@e
faire un	aIW9
faire un virement	aJP?
fait	?HTY
fait _ de	PU?T
fait _ un	XDW5
fait _ virement	EJaB
fait apparaître	[ER9
fait apparaître un	[ER9
fait le	=AFf
fait par	AI?c
fait pas	YG@W
fait pas de	YG@W
fait un	EJaB
fait un virement	EJaB
faite	AZQ?
faktor	D?Bd
faktura	;UC[
faktura #	<?Gj
fakturadatum	AHLc
fakturadatum #	AHLc
fakturadatum # #	AHLc
fakturadatum _ #	AHLc
falegnameria	89:l
fall	4EIk
fall _ #	BLLb
fall _ uns	?Nf=
fall _ you	<Gf=
fall away	JaCB
fall due	@E.w
fall on #	DNMa
fall sie	6B^N
fall sie uns	?Nf=
fall to	6DgF
fall to you	<Gf=
fallen	a?;L
falscher	@e:<
falta	1*pA
falta _ pago	G=OW
falta _ saldo	8HbJ
falta de	3:cM
falta de pago	G=OW
falta de saldo	8HbJ
falta enero	5@k6
falta la	49q.
falta que	gE;8
faltan	->]W
faltan #	2GmC
faltan # ¤	2GnB
faltan _ ¤	2GnB
fam	99>k
famiglia	_=V9
famiglia non	dA7R
famili	6?Hd
familia :	d2:X
familia _ #	19Z[
familia _ de	FLa<
familia no	gD;9
familia numerosa	8aGN
familia numerosa de	FLa<
familial	C^R?
familiar	[9QL
familiare	=Mo3
familiari	@Ld>
familie	9:7q
familienbeitrag	BCFc
famill	5CkI
famille	K8NX
famille :	_A<I
family	G4S[
far	:=UW
far :	DKc=
far _ #	;@f>
fare	Y>JQ
fare _ :	^J@S
fare _ bonifico	^N>Z
fare il	^N>Y
fare il bonifico	^N>Y
fare notice	<VOM
fare un	;@n/
farm	DEBb
farmacia	A:Ag
fascia	A=d@
fassung	8Li1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
fast	?LBa
father	BEBa
fatto	9bQB
fatto _ il	Bd<G
fattura #	(R-p
fattura # #	?FCa
fattura # del	9=Bh
fattura _ #	+L5o
fattura _ ancora	:<^T
fattura _ approvare	=<g>
fattura _ ci	2aa<
fattura _ con	_Z7I
fattura _ da	MM_>
fattura _ del	6:<l
fattura _ febbraio	:FeB
fattura _ già	]FI?
fattura _ il	Pk,,
fattura _ insoluta	<Ee>
fattura _ la	:;hB
fattura _ non	7gI:
fattura _ paga	fN:M
fattura _ pagata	n==/
fattura _ per	Ed<<
fattura _ quietanzata	4eK5
fattura _ risulta	DFg:
fattura _ saldata	;Fh@
fattura _ stata	VNQ4
fattura _ è	X=RJ
fattura a	<@aN
fattura al	5;k9
fattura alla	k?04
fattura ancora	KHb<
fattura annullata	?n57
fattura da	=<k9
fattura da approvare	=<g>
fattura del	=W7_
fattura del #	=W7_
fattura di	6BW^
fattura di febbraio	:FeB
fattura e	BHbF
fattura elettronica	GDaF
fattura elettronica da	MM]@
fattura emessa	EEb7
fattura già	Og6.
fattura già pagata	aIE<
fattura la	fN:M
fattura la paga	fN:M
fattura n	5OJa
fattura n #	5OJa
fattura non	-Pn-
fattura non ancora	8=k8
fattura precedente	'Dx7
fattura precedente saldata	5JiA
fattura proforma	;u(2
fattura quietanzata	z-,"
fattura risulta	b<K/
fattura risulta già	]FI?
fattura ritirata	.s8.
fattura saldata	hI5D
fattura stornata	>n8>
fattura è	ea;,
fattura è stata	VNQ4
fatturato	=E]T
fatture	4?'z
fatura	BIHb
faut	?DAc
fauvignac	PLW>
fauvignac _ somme	PLW>
fauvignac la	PLW>
fauvignac la somme	PLW>
faveur	:6ZS
favor	FJaB
favor :	0]J_
favor _ #	H<|"
favor _ la	V@6c
favor _ no	=dAF
favor _ pagar	GDc?
favor _ total	SMV9
favor _ zero	J:]I
favor aplicado	<Ni7
favor cubre	cH@C
favor de	C>dF
favor de la	=JJ]
favor de pagar	GDc?
favor no	4GkF
favor quedan	>LdC
favore	/=U[
favore _ #	DFl.
favore chf	DFl.
favore chf #	DFl.
favour	>@e?
fdo	aG>I
fdo :	aG>I
feb	V<CU
feb #	S@IR
feb # #	P<8X
feb # :	0Eh>
feb _ #	N;5a
feb _ :	0Eh>
febbraio #	X=1T
febbraio _ il	8FeH
febrero	Q>JY
febrero #	ANKa
febrero ;	6IaT
febrero _ #	]D2P
febrero de	_D2N
febrero de #	_D2N
februar	V8BX
februar #	R=/a
februar von	kH=6
februari	[?8T
februari #	U@(Y
februari _ #	9EaP
februari _ de	VMa?
februari _ door	JNa?
februari _ ¤	3LIm
februari en	=LAd
februari is	7Rf>
februari is door	JNa?
february	YE6X
february #	^D8Q
february # #	W?;R
february # :	6LMk
february # and	9IHo
february # to	=MLc
february # you	FP>d
february # ¤	GB<^
february _ #	S?;W
february _ :	6LMk
february _ and	8IHp
february _ for	GE?a
february _ to	<LKd
february _ you	GO>e
february _ ¤	KB;Z
february and	8]DP
february fees	=HCd
fecha	P?Ea
fecha :	*Gj@
fecha : #	2KVb
fecha _ cargo	mJA5
fecha _ corte	?KYR
fecha _ emisión	AKIb
fecha _ factura	FJaD
fecha _ vencimiento	KL<e
fecha de	cB6P
fecha de cargo	mJA5
fecha de corte	?KYR
fecha de emisión	AKIb
fecha de factura	FJaD
fecha de vencimiento	KL<e
fecha factura	KN:f
federación	WEP>
federal	=ICa
federazione	YFR9
fee #	976p
fee :	8;M[
fee : ¤	9;I^
fee _ #	ET4e
fee _ been	_JM9
fee _ due	L]T9
fee _ in	@^CG
fee _ out	aNH@
fee _ payable	LIb>
fee _ taken	cEE<
fee _ the	WF_<
fee _ this	UX^(
fee _ to	aAX5
fee _ total	Ga?@
fee appli	DFdA
fee appli to	FKf<
fee for	YXH?
fee for this	WZT+
fee has been	UNS@
fee is due	L]T9
fee is payable	LIb>
fee note	2=n2
fee notice	EC3k
fee of	K[@P
fee on	DDb@
fee on this	DDb@
fee rs	IKBa
fee rs #	IKBa
fee waiv	5gd%
fee ¤	H+XU
fee ¤ #	O6Ga
fees	L?OZ
fees #	=FGh
fees _ #	=G>i
fees _ be	?Jb@
fees _ still	I;]J
fees _ this	[WP7
fees _ zero	>=h9
fees are	6:hD
fees are still	I;]J
fees for	a@DH
fees for this	aET:
fees on	@aGN
fees ¤	9;^T
fees ¤ #	BH?e
fees ¤ zero	>=h9
fehlen	/0XW
fehlen #	6>TX
fehlen # ¤	7>L_
fehlen _ #	FEaB
fehlen _ ¤	7>L_
fehlen noch	FEaB
fehlen noch #	FEaB
fehler	GRg/
fehlgeschlagen	(;x6
fehlt	'4rG
fehlt noch	?D5m
fehlt uns	FNa@
fehlte	F@h5
feliz	@IAc
fence	ADAe
fenland	DCCa
fenna	>??f
fenster	IG@_
fera	kB5D
fera le	gG;8
ferme	?<Ai
fermo	:B[M
fermo _ o	KKb>
fermé	D?Bb
fermée	?FBe
fermée _ #	DLHa
fermín	EADa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	799p
ferrari	?@@e
ferreira	A=Bf
ferretería	J:Ea
ferri	_>6H
ferry	=HFf
fertig	:?Cf
feste	?FF_
festgesetzt	=*Pd
festgesetzt _ #	J7[O
festgesetzt werden	EE7h
festgestellt	<=eJ
festsetzung	>:?g
feststellen	7ATV
feuille	@TF[
feuille _ soin	B@I]
feuille de	B@I]
feuille de soin	B@I]
fianza	S+e0
fianza :	[EN;
fianza _ #	XF=X
fianza _ depositó	aK@A
fianza _ puede	IJbB
fianza no	IAj7
fianza no puede	IJbB
fianza que	aK@A
fianza que depositó	aK@A
fibra	+5?v
fibra _ #	GGDa
fibre	7;Gk
fibre #	AFDc
fibre # #	DLHa
fibre _ #	=IQa
fiducia	EF:a
fidélité	/.Vj
fidélité :	72dY
fidélité : #	FHBa
fidélité _ #	FHBa
field	DDCa
figli	HEBb
figlio	^k60
figur	Qa>=
figura	7aHM
figura en	<d:S
figure au	NLa?
figurent	?Fh:
figurent _ sur	@Fc@
figurent pas	?Fh:
figurent pas sur	@Fc@
fija	Q9[F
fija :	??dE
fija _ #	TA]9
fija de	cM>E
fija no	2Gn=
fijo	43,t
fila	E<K]
file	NfO9
file _ not	;aR>
file _ update	IMaA
file charg	pJ1=
file copy	5r65
file copy not	BaBG
file expir	9Di5
file for	YE^;
file has	VJV7
file please	IMaA
file please update	IMaA
file will	kN6B
filed	?D:g
filiale	==Tc
filing	@RJU
filing _ of	IZU7
filing penalty of	IZU7
fill	=F^R
fill _ the	DKg=
fill in	DLi<
fill in the	DKg=
fils	a<1Y
fin	0JV]
fin _ #	?D[M
fin _ la	?GaQ
fin _ mois	RK]>
fin _ plazo	IM:g
fin de	CCi;
fin de la	?GaQ
fin de mois	UL^:
fin del	EN<g
fin le	BIBa
fin le #	BIBa
final _ before	JH;d
final _ for	>G?i
final _ ¤	RN?a
final balance	^E5P
final balance ¤	INAb
final date	AJ@f
final de	]H?O
final demand	>:SQ
final invoice	F>e;
final no	>fA:
final notice	5:ZJ
final payment	KL8e
finale	Q>VK
finance	E2aa
finance _ ¤	3?n=
finance charge	3@mG
finance charge ¤	3?n=
financial	7WDX
financial assistance	?cI@
finanzamt	<a<V
finanzamt nicht	JUW>
finanziamento	9=X^
finanziario	?C@b
finca	V4.n
finden	O:OS
finden _ auf	T>WI
finden sie	O:OS
finden sie auf	T>WI
findet	;=:j
fine	<RBa
fine _ #	Y@>_
fine _ ¤	?E9j
fine and	J=Gc
fine if	HN@a
fine is	_L@H
fine of	HL@d
fine office	K=[O
fini	;UZ<
fini _ bulletin	BKb?
fini _ pagamento	Lh6H
fini del	Lh6H
fini del pagamento	Lh6H
fini doganali	CaAD
fini fiscali	J1lC
fini les	BKb?
fini les bulletin	BKb?
finisce	]M;S
finish	=GO^
fino	@EJb
fino _ #	GL>b
fino a	>RSN
fino a #	FX>[
fino al	F=?e
fino al #	I?D_
fioul	D>Bb
fire	>A:f
fire _ :	EMCa
fire authority	EMCa
fire authority :	EMCa
firm _ work	TLX?
firm you	TLX?
firm you work	TLX?
firma	45cI
firma y	:HaB
firmato	WHR>
firme	9Fm3
firmenfitnes	ZLN>
first	M;L[
first _ #	^?8L
first _ :	aM:J
first _ claim	<KaM
first _ due	@NEg
first _ each	AONa
first _ of	OK:_
first _ on	XH@N
first _ ¤	=CUV
first half	<ERW
first instalment	0Io7
first instalment ¤	CLHb
first lesson	>MZN
first month ¤	JFa?
first of	8MFk
first of each	AONa
first on	iNM7
first on #	iNM7
first payment	AJ5m
first payment :	7OBo
first payment due	COFd
first payment of	UN?W
first payment on	=LDd
first then	<JeC
first then claim	=LYP
first ¤	LM?Z
first ¤ #	LM?Z
first:#	~("R
first::	;=9j
first:a	I?3p
first:aan	U=FY
first:aanbetal	A=gB
first:aangetekend	@=Be
first:aangifte	?KEa
first:aanman	:6[I
first:aanmaningskosten	"OaO
first:aanslag	:[MM
first:aanslagbiljet	-+eA
first:aanslagnummer	@@Ei
first:aantal	<@=f
first:ab	:EYY
first:abandon	2jT3
first:abbonamento	^Z6C
first:abbucher	h7>8
first:abbuchung	X3DJ
first:abbuchungsauftrag	L;a1
first:abbuono	2mS/
first:abgerechnet	dGD=
first:ablageexemplar	7p80
first:ablesung	3=8o
first:abmeldung	D>cB
first:abn	DIKb
first:abo	T_L?
first:abonada	jD<;
first:abonado	Z;2Q
first:abonnement	V85a
first:abonné	=BAd
first:abono	#GfL
first:abrechnung	JA:b
first:abschlag	?G?a
first:abschläge	=B<f
first:abteilung	DA<d
first:abtretungserklärung	FH_>
first:abzgl	T;_3
first:abzüglich	H:z#
first:acconti	3>VT
first:acconto	G7]H
first:accord	EG>b
first:account	CJ7d
first:accredito	7s,-
first:acct	5=<o
first:aceptamo	:GQa
first:achteraf	=GF]
first:achterstand	1@p<
first:acompt	1AdN
first:acompte	?6VY
first:acque	EDAb
first:acquittée	O;.]
first:active	>CP^
first:actualización	G=F_
first:addebitato	t>*;
first:addebito	a-@Q
first:adeudo	aa7B
first:adherido	wF"C
first:adherite	?JcA
first:adhiérase	8IiB
first:adhérez	7Bi;
first:adjustment	,9sB
first:admin	==Ge
first:administración	@CDa
first:administration	EACa
first:afdel	?;@b
first:affitto	Q>HW
first:afgeboekt	Gm42
first:afgerekend	~-''
first:afgeschreven	eC@;
first:afreken	7=ZV
first:afschrijv	[GZ3
first:afspraak	GCm4
first:after	B;4m
first:afvalstoffenheff	9<:n
first:agence	D>:e
first:agenzia	E@8c
first:aggiornamento	JG<f
first:agua	?>>h
first:ai	@@=e
first:aide	Q6^E
first:akela	FDBa
first:al	8NN_
first:algemene	ECEa
first:all	q>-C
first:alla	>;TZ
first:alle	g</I
first:alleen	+kIU
first:allgemeine	B@<g
first:allotment	HEIa
first:almansa	<AEe
first:alquiler	Y?ES
first:already	>LCa
first:als	=:V[
first:alter	:BhA
first:alumno	>CDd
first:alvast	;EaG
first:am	T6aB
first:amalgamat	EGFb
first:ambulatorio	@>=e
first:amende	5A]J
first:amount	NB0l
first:amtsgericht	CADb
first:an	G42n
first:anbei	>?Ha
first:anche	>;aO
first:ancien	3;hP
first:and	;CMa
first:ander	8;:k
first:andernfall	DC3k
first:androhung	HCc<
first:anfahrt	@4>k
first:anno	BCAb
first:annual	?A2n
first:annulation	C?c>
first:annule	A_I&
first:annuler	J;fI
first:annuleren	KEc>
first:annuleringskosten	3-lJ
first:annulla	M1jC
first:annullata	H}%0
first:annullato	GcB6
first:annulliert	<n9-
first:annulé	Es8'
first:annulée	Fv1)
first:ante	;?^a
first:anticipo	"8bc
first:antiguo	;CfC
first:antrag	NDb>
first:anulación	I8i>
first:anulada	Cj1O
first:anulado	?u//
first:any	9?7j
first:anzahlung	%3ac
first:aperta	BC:f
first:aplicado	ANcC
first:apotheek	B?Bd
first:appartement	CEId
first:appeal	A0cK
first:appel	44_N
first:appointment	MIaA
first:appuntamento	FAe:
first:apr	4<Gh
first:april	/55t
first:aprè	L6?g
first:arbeidsloon	I@>f
first:arbeidsongeval	V?_5
first:arbeitszeit	DU;U
first:arrear	/;R]
first:arretrati	0=r8
first:arrh	<EaU
first:art	9B8o
first:article	A;Gi
first:as	GR)j
first:asilo	V<<Q
first:ask	89Dj
first:asociación	@=?d
first:assegno	9<n2
first:assess	[1?U
first:assessment	?E?a
first:assicurazioni	AEFa
first:associazione	?B@e
first:assurance	CB?d
first:assurantiebelast	EEDb
first:asunto	;>5k
first:at	BI=g
first:atelier	DDFa
first:atención	@C;f
first:atentamente	@=Af
first:attach	GFb@
first:attendiamo	7EZ]
first:attiva	>DVW
first:attivi	4Ep8
first:au	[=PF
first:auch	8BeH
first:aucun	7'nH
first:auf	0dLG
first:auftrag	;R@^
first:august	;?Dg
first:aunque	A>i;
first:aus	^aH-
first:ausfallhonorar	83l:
first:auslagen	1=Bo
first:auswei	BDIc
first:auszug	BCAb
first:auto	A<]T
first:automatische	f;8H
first:autopay	m(j%
first:autorisation	;EFa
first:autorizzo	CHa?
first:autumn	DCCb
first:avance	VDU=
first:avant	9:aa
first:avec	5BkC
first:avez	<>k6
first:avis	C;WR
first:aviso	bKDL
first:avoir	+kK4
first:avv	CADb
first:avviso	AgL@
first:ayuntamiento	3<<o
first:az	3?Dn
first:azienda	:O0_
first:aún	KKa@
first:b	CB7n
first:baja	<=SY
first:bal	[<MI
first:balanc	?F;g
first:balance	Z/8d
first:banco	9;6k
first:bancomat	_EE@
first:bancontact	j9T5
first:band	A?Df
first:bank	a/9[
first:bankeinzug	s2I+
first:bankomat	a@8O
first:bankverbindung	<?>f
first:baobab	EBFa
first:bar	g1Q2
first:barzahlung	;Ad?
first:base	<04r
first:baz	AAEb
first:be	BFIc
first:beanstandungen	FAo/
first:beca	P5h0
first:bedankt	+6o=
first:bedrag	3("~
first:before	FICa
first:beginsaldo	@7aI
first:beginstand	HG@a
first:beglichen	x+:2
first:begrot	;h::
first:behandelaar	BCEa
first:behandlung	BC@e
first:bei	D3TZ
first:beim	GLh:
first:beitrag	J-Ej
first:beitragsbescheid	52l6
first:beitragsfrei	6k:8
first:beitragsrechnung	1(gD
first:bel	;>Af
first:belast	EI?c
first:belastet	j<6=
first:belastung	qC:1
first:beleg	=0]X
first:belegart	6o82
first:bellen	5@Lb
first:bequemer	;Df>
first:bereit	O7_A
first:berth	@BCd
first:bescheid	<,1w
first:beschikk	?7=j
first:beste	A86p
first:bestell	:b6R
first:betaal	'AiK
first:betaald	c?E?
first:betaalde	7EG_
first:betaalmethode	^CP6
first:betaalstatu	QAa4
first:betaalt	?FDd
first:betaaltermijn	@E9f
first:betaalverzoek	G.g0
first:betaalwijze	N=KV
first:betal	Y;;U
first:betalen	<B:i
first:betalingen	GEe;
first:betalingsfrist	@I@b
first:betalingsregel	9@s-
first:betalingstermijn	GL7e
first:betrag	O*7d
first:betreff	:D;i
first:betreft	=A:i
first:betreibung	7aZ2
first:bewaar	3CS[
first:bez	g@A8
first:bezahlen	>Gg>
first:bezahlt	J;#^
first:bezirksschornsteinfeger	@=<g
first:bezwaar	9Oc?
first:beëindig	H>e<
first:biblioteca	AAEa
first:bien	P>D^
first:bij	%'Mi
first:bijbetalen	WEP;
first:bijdrage	<>6j
first:bill	WG#g
first:billete	[i53
first:bis	:8N^
first:bise	>=Ae
first:bitte	@Q>d
first:bizum	U=g1
first:blad	AEHe
first:bleibt	B;PW
first:blijft	>F:g
first:block	?Ib>
first:board	FCFa
first:boete	3Y.T
first:boleta	/a4L
first:bolletta	QM<a
first:bollette	9CUR
first:bollettino	AAk5
first:bollo	B/]Z
first:bon	U/GU
first:bonificación	.lAA
first:bonificado	;f@8
first:bonifico	1?M^
first:bonjour	I:Dg
first:bonne	@?<h
first:bono	24m>
first:bons	5:fL
first:bonu	D;ZM
first:book	4N;e
first:booster	BL>c
first:borough	GDCa
first:borrador	2|(+
first:borrower	AFDd
first:both	BH?g
first:bourse	9E^V
first:bovenstaand	QGY8
first:box	>?De
first:bozza	5w.+
first:bpay	@EKc
first:bright	CBCa
first:bring	>?>g
first:bris	aKR;
first:brother	A@Ed
first:brouillon	;z-.
first:brutto	B=4j
first:btw	34]a
first:buchung	,h9=
first:budget	>dG=
first:bulk	n937
first:bulletin	GZ=V
first:buone	?FF_
first:buongiorno	?BCd
first:buoni	<>aN
first:buono	a8TB
first:busy	CCDa
first:by	U34j
first:c	08Md
first:c'est	Z@0_
first:cabinet	498p
first:cadeaubon	]7MI
first:caisse	:>=h
first:call	9I%q
first:calloway	GHFa
first:cambio	?D>e
first:camera	A@Db
first:camp	W<:Y
first:can	LKBb
first:cancelada	2x8*
first:cancelado	z+0"
first:cancelar	I?aV
first:cancell	3c*X
first:cancellation	=4Q_
first:canone	a92_
first:cantine	U8IU
first:caparra	N;a;
first:capital	A<3m
first:capitale	ADBb
first:card	D/M[
first:care	aF[4
first:cargaremo	lJ7B
first:cargo	>PRZ
first:carpintería	CADb
first:carta	Q.e8
first:cartella	;Wa:
first:casa	@<Bd
first:case	@@Bc
first:cash	_3IN
first:cassa	=@Bd
first:cat	I;Cb
first:causale	CD@a
first:cb	N1t"
first:celle	G@d?
first:centraal	<A^W
first:centre	?A7m
first:centrepay	PDb8
first:cerrado	9BIi
first:certificado	<n7.
first:cet	ZV3O
first:cette	YR?O
first:cfdi	6rG.
first:ch	EHMa
first:chambre	?:PY
first:change	h8-K
first:charg	](:[
first:charge	"j8Y
first:chargeback	;Jc>
first:charity	AWY>
first:check	8=Eh
first:cheer	7<@i
first:chequ	34N_
first:cheque	U,aJ
first:cher	L:N]
first:chf	;6"~
first:chi	*<Lo
first:chiamate	CEEb
first:chiropody	EE=d
first:chiusa	6O=Z
first:chèque	[5]?
first:ci	2:dL
first:ciao	K:>d
first:cita	JEh8
first:citation	5h59
first:city	[67S
first:clabe	BDIe
first:claim	2;UX
first:clas	@X=S
first:clase	b;Q9
first:classe	<B=l
first:clear	i//@
first:client	<COa
first:cliente	[*?d
first:clinique	><?i
first:clos	B#-x
first:club	A:Cd
first:clínica	==?h
first:coach	CBFa
first:cobertura	a@H5
first:cobrado	q1:2
first:cobro	Wm21
first:code	EA:f
first:codice	Q63f
first:colegio	ACFa
first:coli	Z=9[
first:collect	b94D
first:collection	?EP]
first:combustibl	@@Dc
first:come	:=0r
first:comisión	a==N
first:commande	T[7S
first:comment	9IWX
first:commissione	;Fe@
first:commune	<6<j
first:communication	:B4r
first:como	^A0h
first:company	^GQ:
first:compensado	x>//
first:compensata	fD?;
first:compensato	g;N.
first:compensé	m@@6
first:comprobante	eV'D
first:compte	^*U>
first:comune	39=p
first:comunichi	>F;h
first:comunidad	/;@p
first:con	:3Xa
first:concept	6r6.
first:concepto	<?]W
first:condicion	@C3l
first:condition	?F3m
first:condizioni	EE:g
first:condominio	4=Bo
first:condono	/Yo&
first:conductor	AE<d
first:conforme	39fF
first:conguaglio	@0XM
first:consegna	AD@b
first:conservare	@<2k
first:conserve	-,Zb
first:conservez	:?QX
first:conservi	?Ap2
first:consommation	-2[h
first:consorcio	EA;g
first:consorzio	CE=b
first:constat	4]^4
first:consultation	;<De
first:consulte	@CBb
first:consumi	=@bA
first:consumo	<:5r
first:contactles	d5[#
first:contado	GFe8
first:contant	r9O"
first:contanti	e;MB
first:contestation	BAa?
first:conto	].OM
first:contra	X<FZ
first:contract	9@Oa
first:contraente	=?Ae
first:contrassegno	W4f-
first:contrat	ZY9G
first:contrato	A?9i
first:contratto	7O5c
first:contre	NaW0
first:contribuente	BAAe
first:contributi	?F>c
first:contributie	[%XG
first:contribution	O=7b
first:contributo	A8Bg
first:controllo	@FAf
first:convenzione	dE=?
first:cooperativa	CCCa
first:copago	O2w(
first:copay	88l>
first:coperto	E8a<
first:copia	-d^3
first:copie	2eh'
first:copropriété	GFEa
first:copy	0P]B
first:cordiali	@CGb
first:correct	@9k3
first:correctie	9@o3
first:corrispettivo	W:a2
first:corso	9:Fi
first:corte	4@YQ
first:cost	G5&i
first:costo	Y<PL
first:cotisation	LJ;]
first:coucou	C@Aa
first:could	IH6n
first:council	3?Qa
first:county	ABBc
first:coupon	DI;e
first:cour	XTO=
first:couronne	AEIb
first:course	=D;f
first:court	:<bH
first:courtesy	Ga@I
first:cover	y:#;
first:credit	&aDW
first:creditcard	Z)j0
first:crediter	8hi%
first:creditfactuur	+{/%
first:creditnota	.tT*
first:creditnota's	/3u5
first:credito	"gv#
first:crete	@@=g
first:cristalli	]<W2
first:cross	HOAa
first:crown	=?Bj
first:crèche	_>6J
first:créance	;k:6
first:créancier	AFCa
first:crédit	6AfS
first:crédito	W.OV
first:cubierto	gF4E
first:cuenta	^",]
first:cuota	P%6o
first:cups	AECa
first:cupón	W5KZ
first:current	<?<j
first:customer	1AIi
first:cut	FJDb
first:d	=E?g
first:da	>"Q]
first:daarna	D>@e
first:dag	:E;g
first:dagteken	9E?n
first:dal	==8h
first:dalla	;HdM
first:dan	J62m
first:danach	Q:Ca
first:dank	FF2h
first:danke	?A6g
first:dann	@;;j
first:dans	;CN^
first:das	[V0Q
first:dat	M=*i
first:data	K2Da
first:date	P<%g
first:datum	85"}
first:dauerauftrag	9>q-
first:dbc	?DHf
first:dd	Z?o-
first:de	XK@S
first:deadline	;JJd
first:dear	>@@w
first:debe	>B5i
first:debit	bD@J
first:debito	;R2e
first:debt	Hb2<
first:dec	9CJq
first:december	9=g;
first:declan	D@Dc
first:dedotto	a8T7
first:deducible	_B[4
first:deduct	nC3:
first:deel	b8e3
first:default	FE9e
first:defendant	AACc
first:dein	B?:d
first:del	W:5Y
first:delinquent	AC>e
first:delivery	;D>e
first:demand	3PYD
first:demande	A.j=
first:den	k2H?
first:denuncia	?BAd
first:department	>EFb
first:deposit	"<Ym
first:deposito	2Bo<
first:depui	>CaS
first:depósito	6Kk3
first:derdebetaler	o?65
first:derdebetalersregel	^0^.
first:derecho	>CV[
first:dernier	4:f?
first:derrama	U:7T
first:des	@FEa
first:descontado	i;C:
first:description	A=Bf
first:descrizione	C?@b
first:descuento	e/.^
first:desde	N?<c
first:desistimiento	9lD6
first:desististe	<[X>
first:desplazamiento	E?Eb
first:destinatario	A?@a
first:detach	=>QV
first:detratto	AHaD
first:dettaglio	<?>d
first:deuda	ifB"
first:deutsche	EDGa
first:deux	g=,S
first:deve	8>aE
first:devi	;UFX
first:devuelto	2aTP
first:dezember	98(}
first:di	NA9d
first:dic	FI>c
first:diciembre	?E8h
first:die	eK7M
first:dien	@KaI
first:dienst	?;=f
first:diese	JaT6
first:diesen	D=ZQ
first:dimissioni	H]R6
first:dinner	aFT5
first:dirección	B@=f
first:direct	_47R
first:direction	CADa
first:diritti	^:.T
first:discount	-%jN
first:disdetta	..a]
first:distinti	)?Ep
first:dit	HWV?
first:do	H<"s
first:dob	>FJf
first:document	/gBI
first:documento	0^[5
first:doet	JK<a
first:domanda	E>j3
first:domiciliación	b7,Q
first:domiciliado	n??A
first:domiciliation	Y8^2
first:domiciliazione	W(a0
first:domicilie	AFo2
first:domiciliër	L=cA
first:domizilierung	f7Y3
first:don	<L<a
first:don't	?U9Y
first:donación	Gc@<
first:done	/7Dn
first:door	FC2n
first:doorlopende	G@d5
first:dopo	YV5X
first:doppelt	Ch;6
first:doppione	6r01
first:dos	,8fV
first:dossier	.,_S
first:double	4r;0
first:dovuto	26/p
first:dpto	@==c
first:dr	1O:i
first:draft	6q5@
first:driver	D>@d
first:droit	^%HT
first:drop	CEFd
first:du	>G[Q
first:dubbel	5z)+
first:due	;3:t
first:duplicaat	,Xn"
first:duplicado	)@oA
first:duplicata	-Ji;
first:duplicate	,fg%
first:duplicato	&Ys%
first:duplikat	9ed*
first:durata	DD?a
first:durch	_7JJ
first:durchschlag	?j;7
first:débit	k6S/
first:débiteur	^A:F
first:débito	d0Z3
first:débité	fI:G
first:déduit	i=<;
first:dégrèvement	.mj"
first:déjà	E>dC
first:délai	HI@_
first:dépôt	-9]Y
first:désignation	BADb
first:early	B=aI
first:ebill	f1a&
first:ecco	@E8f
first:een	56Bl
first:eerste	>?VS
first:eigen	26q7
first:eigenanteil	O6]G
first:ein	@8aQ
first:einbauschrank	A?Ad
first:einbehalt	q7E-
first:eindafreken	J4cD
first:eine	4,V_
first:einfacher	8L_T
first:eingang	ABCa
first:eingelöster	SLS=
first:einkommensteuer	CB@d
first:einkünfte	A@Bb
first:einschreiben	DBEa
first:einspruch	?:bA
first:einzahlung	;KWR
first:einzahlungsschein	BI4i
first:einziehungsauftrag	V1g4
first:einzug	j<6D
first:einzugsermächtigung	M>h"
first:ejemplar	MeR2
first:ejemplo	;s/+
first:electricity	?@?e
first:elektro	AAEb
first:elle	ND4h
first:elternbeitrag	X=9U
first:emergency	C?@e
first:emessa	<W;U
first:emisora	@CFh
first:emitida	<V=W
first:empaste	@AEf
first:empfangsschein	65aN
first:empfänger	B;@f
first:en	)3Mi
first:encaissé	a<>H
first:ene	>C@h
first:energia	CA?e
first:energía	EB@d
first:enfant	:4@o
first:enroll	F>VP
first:ensuite	Q<>]
first:ente	C>;g
first:entrada	CHFb
first:entrega	/FfS
first:entro	@>5l
first:entwurf	6y1,
first:envoyée	AYT5
first:er	_16f
first:erelid	Ea?@
first:erf	DCGd
first:erhöht	;_9H
first:erinnerung	CC:h
first:erläuterungen	@<Ce
first:ersatz	;3k8
first:ersetzt	2kT%
first:erteilen	?KcA
first:erteilung	DFa=
first:es	U&Ah
first:esame	?Q]7
first:escompte	).jO
first:escritura	?CEe
first:escrow	@DTX
first:escuela	S<>^
first:esempio	?h:7
first:esente	^p+(
first:esenzione	R@a@
first:espèc	d?d1
first:essensgeld	S@RP
first:esta	aEZ8
first:estado	TUT3
first:estate	FBDc
first:estatu	@WAZ
first:este	<aLP
first:estimada	9W4W
first:estimado	Ba4[
first:estimat	<7^L
first:estimate	=Z8V
first:esto	Ih>:
first:estrato	>D?h
first:estratto	BD>d
first:está	wH'8
first:euer	DCCa
first:eur	,+"~
first:euro	5::v
first:even	@B@e
first:exam	=DBf
first:examination	CDAa
first:exces	/<@i
first:exemplaar	5t5,
first:exemplaire	9q37
first:exemple	@i85
first:exempt	>PDZ
first:exención	?>h9
first:exento	.s?3
first:exigible	V96R
first:exonéré	*v/:
first:expediente	=XDX
first:expte	@FJa
first:expédition	F<YT
first:extornado	7m<3
first:extourne	,~/"
first:extourné	/s<.
first:extournée	:fA;
first:extra	9@O]
first:extrait	ELAa
first:f	D<^I
first:fac	9r:1
first:facsimile	5t8.
first:factura	F@WP
first:facturado	kA2K
first:facturé	b<.X
first:factuur	S?G^
first:factuurdatum	5A?d
first:factuurnr	;>;e
first:factuurnummer	=><h
first:factuurstatu	USS5
first:fail	?GQW
first:failure	BGAa
first:fait	=DId
first:faktura	;7@p
first:fakturadatum	AHLc
first:falegnameria	EAFa
first:fall	1=El
first:fam	FCGa
first:familia	<a1U
first:family	A@=d
first:fatura	BIHb
first:feb	V7:N
first:februar	*70~
first:february	P2<W
first:fecha	SA-_
first:federal	>JCa
first:fee	:6Ta
first:fees	Q:+l
first:fenland	DCCa
first:fernhill	5GeG
first:festgesetzt	A=6k
first:fianza	.4kM
first:fibra	DDFc
first:fibre	AHEe
first:file	5o88
first:fin	6FDk
first:final	A(VT
first:finance	3?n=
first:financial	F=WR
first:finanzamt	9*;u
first:fine	/W-j
first:fino	DLKa
first:fire	BFAc
first:first	;<Dj
first:fixed	DD@e
first:flat	?@Ef
first:foglio	ADKf
first:fognatura	EFFa
first:follow	?FUV
first:fond	E=Ec
first:fondo	4FRX
first:for	9JXS
first:forderung	-j0B
first:forfait	^8<R
first:form	bB6E
first:forma	Q=A]
first:former	28p4
first:fourniture	GDDa
first:fr	->2~
first:fraccionamiento	=9j=
first:fragen	FECb
first:frai	8(iX
first:franchigia	W>a1
first:franchise	3:k<
first:franquicia	;:Bb
first:frau	@=Ci
first:free	C5YX
first:freundliche	CACa
first:from	99Fi
first:front	CDBd
first:fuel	WD=T
first:full	56Rc
first:fully	Y@PB
first:fund	<?Be
first:funeral	aJ=M
first:fällig	J.IZ
first:fälligkeit	V8%_
first:fälligkeiten	@D?a
first:für	0:Y^
first:ga	FKa@
first:gaat	R;3^
first:gap	T@k.
first:garage	6>>n
first:garantie	<b,a
first:garantieleistung	=j8;
first:garantía	BGCa
first:garanzia	7(u-
first:garden	DDFa
first:gas	7a:F
first:gasto	U"WR
first:geachte	A<=i
first:geannuleerd	/|&,
first:geben	IK@a
first:gebühr	2Q@a
first:gebührenbescheid	8%bL
first:gecorrigeerde	6<q-
first:gecrediteerd	-~>%
first:gedeeltelijk	/>r7
first:gedeeltelijke	?.s.
first:gedomicilieerd	z)8'
first:geef	;EGb
first:geen	6+Ql
first:gefahrene	EHEb
first:gegeben	aJDA
first:gegen	f;3I
first:geheel	Sa7>
first:geht	>_=M
first:geleverd	::<j
first:gelieve	3Z=h
first:gemeente	-81v
first:gemeinde	6<Ak
first:gemäß	_D;V
first:gentile	D:;i
first:gepind	~00)
first:gerechtsdeurwaarder	@AAc
first:gerichtsstand	AB<e
first:gesamt	E3Cf
first:gesamtbetrag	/;,v
first:geschatte	97N]
first:geschwisterrabatt	=@g<
first:gesetzliche	BAi:
first:geste	5eX2
first:gestión	:6h?
first:gestorneerd	2+s-
first:gestructureerde	@ICj
first:gezahlt	VCW7
first:geïnd	g<F;
first:gift	pT3"
first:gimnasio	@=9h
first:giraremo	bIA@
first:già	,?Ye
first:glasschaden	d?Y2
first:gli	C=WS
first:gläubiger	.@g?
first:gocardles	aMEB
first:good	2JVS
first:government	Z?a?
first:graag	;F5m
first:gracia	%0T_
first:gradska	DBEa
first:grazie	15An
first:green	BBBj
first:groet	C?Cd
first:groetj	8;;k
first:ground	LD;a
first:grundabgabenbescheid	ACEf
first:grundprei	=@;i
first:grundschule	BBCb
first:grundsteuer	>><l
first:grundsteuerbescheid	?2>k
first:gruß	?>Be
first:gst	==;l
first:guarde	XL@X
first:guten	BF@a
first:guthaben	Y2NM
first:gutschein	a;V2
first:gutschrift	,p?:
first:gutschriften	72p>
first:ha	Z;,e
first:haben	<5i@
first:half	:E3r
first:hallo	>>Ee
first:handschuhe	DFGa
first:harbour	=@Ag
first:hargreave	EDGa
first:hasta	EJMa
first:hat	_Ia6
first:hauptforderung	?>3l
first:hausverwaltung	98:m
first:hb	CDIc
first:he	BIHb
first:he's	BHGa
first:health	@HaI
first:hebesatz	HFFa
first:hecho	CF?d
first:hedge	F@Ec
first:heeft	9=cK
first:hello	@:=i
first:hemo	_k*7
first:herinner	=>cA
first:herr	C@Ed
first:herrn	@=@g
first:herroep	4h><
first:het	PJ?Z
first:hey	AA=i
first:hi	<::t
first:hinweise	DB>e
first:hire	:F7q
first:ho	>_;N
first:hochachtungsvoll	@=Af
first:hoekstra	DADd
first:hoi	J<Be
first:hoja	BIIb
first:hola	B<Hd
first:hold	DMFa
first:home	BF=c
first:hon	CAEb
first:hondenbelast	@DEd
first:honorair	e88B
first:honorar	_44L
first:honorario	N;9c
first:honorarnote	,(s/
first:hoofdsom	CB?b
first:hoogachtend	@=Af
first:horario	HLAb
first:hospital	T?CW
first:hotel	@@Cf
first:how	C6,p
first:hst	EBDd
first:huur	V;EP
first:huurachterstand	;?_G
first:i	L2De
first:i'd	GI>b
first:i'm	EDCa
first:i've	O?NV
first:iban	"<Kw
first:ibi	aC9V
first:ich	@@VZ
first:ideal	n9P&
first:idraulica	=<@g
first:if	9FMf
first:ignore	=C3h
first:ihre	2/^a
first:ihrem	?e?8
first:iii	:A@h
first:im	?>Af
first:imke	A>Af
first:impayé	<>w'
first:imponibile	EE>d
first:import	BEDc
first:important	A@Fa
first:importi	1aWS
first:imposta	F4Gf
first:imposte	U6KN
first:impuesto	C<:g
first:imputé	j?<8
first:in	N58l
first:incassata	K>3^
first:incassato	~6/)
first:incasso	F9TR
first:incassodatum	w@C*
first:incassokosten	0-n8
first:incluido	iK98
first:income	MK<e
first:indemnité	EF@d
first:indicare	GH@^
first:indique	GI<a
first:information	D>Bb
first:informationen	GB>d
first:infortunio	j;@2
first:infraction	@KKc
first:infringement	:Y.f
first:ingehouden	S-k'
first:ingeschreven	ECBa
first:ingetrokken	DU6O
first:ingreso	8M;m
first:inhoud	a?P9
first:inicio	HI@b
first:ins	>D=e
first:inscription	9S6e
first:insoluto	5AQX
first:instalment	J;"o
first:instruction	AOdG
first:insurance	:@Ib
first:int	CEIa
first:interes	;?f<
first:interessi	<8TZ
first:interest	%&fY
first:internet	AACh
first:intervention	&WaN
first:intervento	>V@]
first:intestatario	56aJ
first:intérêt	=?Na
first:inv	:W;_
first:invita	FcE:
first:invoice	4"4~
first:irrtümlich	<p71
first:is	9;dP
first:issu	3KCf
first:ist	G>Ja
first:istanza	C<g=
first:istituto	CCEa
first:it	48.{
first:it's	8?9n
first:item	<=>j
first:iv	@CBd
first:iva	/-aa
first:ivtm	aCBF
first:j'ai	9Y5]
first:jaarafreken	7)bA
first:jahresabrechnung	@G=e
first:jahresbeitrag	CF<f
first:jahresbetrag	BC<g
first:jahresrechnung	9;l6
first:jan	Q54Z
first:januar	@63w
first:january	V76S
first:jetzt	;DMZ
first:jeugdfond	UDd3
first:job	>9Bh
first:joignez	=DDa
first:judo	BBBa
first:juli	AE=e
first:july	EJIa
first:june	ACKd
first:juni	6?=f
first:jusqu'au	>IJd
first:jänner	:;7q
first:jörg	CAEa
first:kamer	P;^C
first:kan	>CM[
first:karim	EDFa
first:karte	:8Ma
first:kartenzahlung	n0E#
first:kassenzeichen	<:Ai
first:kaution	74^U
first:keep	)NZY
first:kehrung	?CDc
first:kein	C,j?
first:keine	4Fa2
first:kennzeichen	B@Bf
first:kenteken	AA<e
first:kind	:5Bl
first:kinderopvang	P=;]
first:kindly	9=Gf
first:kirchensteuer	;BZX
first:kita	>A?f
first:klant	AADe
first:klanten	@Hd?
first:klantnr	ABAf
first:klantnummer	>B?h
first:klarna	=Jp1
first:klein	??Cf
first:kleine	C@Cc
first:kleingartenverein	BADc
first:klinikum	DBCa
first:km	CBGf
first:knock	a@?L
first:konto	6@Gg
first:kontoauszug	;=YZ
first:kontoführungsentgelt	aLFB
first:kopie	>iK5
first:kopiefactuur	?2x+
first:korrekturrechnung	=*s2
first:korrigierte	:.o5
first:kort	.aa.
first:kosteloo	:n:/
first:kosten	TD+_
first:kostenrechnung	@<<d
first:kostenträger	p212
first:kostenvoranschlag	6pO1
first:kostenübernahme	P>^5
first:kredietkaart	a0f2
first:kreditkarte	K=i8
first:ksh	9:=l
first:kulanz	IbB;
first:kunde	@BCd
first:kundenkonto	;D?i
first:kundennummer	@@>j
first:kurtaxe	FGJa
first:kvk	=@Bh
first:kwijtgescholden	5n-6
first:kwijtscheld	&Ya>
first:kündigung	D=p2
first:l'abbonamento	aFN@
first:l'addebito	N@h*
first:l'addizionale	PIa?
first:l'agence	GDaC
first:l'amende	fD?;
first:l'assicurazione	I?d<
first:l'assurance	N@VO
first:l'assureur	gC?7
first:l'avoir	_4M^
first:l'avviso	FaD?
first:l'azienda	7Z[9
first:l'importo	iAD<
first:l'ufficio	BE@a
first:laatst	<KYR
first:laatste	Q'PQ
first:lab	c@;>
first:laboratorio	DCGa
first:labour	9V8W
first:landkrei	CAAd
first:large	FB?a
first:larkmobile	A>Bd
first:las	j/:T
first:last	.<Ne
first:lastschrift	b+N;
first:lastschriftkunden	=Gj:
first:lastschriftzahler	b1K&
first:late	"I_W
first:laut	^I?I
first:lavoro	0j6?
first:le	FMDa
first:leaseauto	[DR4
first:leasingfahrzeug	WHS@
first:leav	ANBb
first:leave	<E?e
first:lectura	6-R^
first:leden	@Iq0
first:left	F@.k
first:legal	aF<L
first:lege	P:EY
first:lei	_G:P
first:leistung	CAAd
first:leistungszeitraum	=AFf
first:les	EIDa
first:less	W3XF
first:lesson	i>=>
first:let	=?ZL
first:letter	IB=b
first:lettura	;U;l
first:letzte	@4PU
first:lever	8;bH
first:levy	?A>i
first:lezione	]8c=
first:lezioni	/a1H
first:library	;a:J
first:licence	@DCa
first:lid	ACDa
first:liebe	L:>h
first:lieferung	;AKa
first:lien	AE?b
first:lift	D>?e
first:liggeld	C@Ad
first:limpieza	B?@e
first:lindqvist	B@Dc
first:liquidación	4Le6
first:liquidada	x.6+
first:liquidado	t13-
first:little	?>@g
first:llamada	9>ZU
first:lleve	4<[]
first:lo	Q._G
first:loan	5?5o
first:local	E@UT
first:locataire	@JDa
first:location	?FAa
first:lockridge	C@Ca
first:logi	SE[9
first:los	Q7ZH
first:lost	DDEa
first:lot	BBCk
first:love	DEGa
first:loyer	V;#]
first:lpt	SHa=
first:lsv	n#o#
first:lukt	IH?a
first:lunch	HBDa
first:luz	CAAc
first:límite	A2:o
first:línea	WG9d
first:m	?DAg
first:maak	6=8n
first:maandag	?<Ig
first:machtig	Y-UB
first:machtigingsformulier	45w*
first:madame	<9Ei
first:mag	AY=R
first:mahngebühr	5FJ^
first:mahngebühren	4=o7
first:mahnkosten	8(He
first:mahnspesen	95TW
first:mahnung	5+@e
first:mai	+3<r
first:mail	>A>h
first:main	HGAc
first:maintenance	?A@c
first:mairie	ACEd
first:make	C?Cb
first:malerbetrieb	==Bg
first:malgré	A>8i
first:mancato	LLe7
first:mandat	9<q<
first:mandate	JGa?
first:mandato	P;k%
first:mandatsref	aGG?
first:mano	FS.c
first:manodopera	EDCd
first:mar	BG<j
first:march	*?Cw
first:margaret	?BBb
first:marktgemeinde	BBCa
first:material	@25q
first:math	CDGa
first:matricule	=FFe
first:matrícula	a(Gh
first:may	9?;m
first:me	>Z4a
first:mededel	FD@b
first:medical	I?F_
first:medicare	P=YH
first:meer	:Ag<
first:member	'2Vg
first:membership	<7Ob
first:membre	9aJL
first:meno	VI[4
first:mensa	R:JW
first:menuiserie	A?=f
first:merce	PZ?F
first:merci	70Cp
first:met	O3TQ
first:meter	<=Aq
first:meterstand	=N>_
first:metodo	UA9^
first:mevr	C>Cb
first:mevrouw	@?Cd
first:mi	AACa
first:middagtoezicht	DCDa
first:miete	TEa9
first:mieter	<MR]
first:mietrückstand	>F]M
first:mileage	>B@f
first:millesimi	B<<e
first:min	f@5P
first:minimum	8:?i
first:minuta	^4:N
first:mise	::c@
first:miss	???f
first:mit	X1RL
first:mitglieder	?Il4
first:mittagessen	]@:O
first:mme	R69Z
first:modalité	@?<d
first:mode	D9J^
first:modelo	IdB<
first:modo	7>5k
first:modulo	8Do9
first:moin	Y@LJ
first:monday	BKKa
first:monsieur	>:Ai
first:montage	<AEd
first:montant	PZ"c
first:monthly	3E7m
first:mora	8pK1
first:mot	CCAa
first:moved	JG<e
first:mp	iC86
first:mr	?<Dj
first:mrs	@=@l
first:ms	?=Be
first:muestra	5t8/
first:multa	8e>>
first:municipal	BDGa
first:municipalidad	ECEa
first:musikschule	;7S]
first:must	FJBa
first:muster	0}/)
first:musterrechnung	7u9+
first:mutuelle	7=8j
first:mwst	>9Na
first:my	BA>e
first:märz	4:2o
first:möbelhau	CACa
first:möchten	LN^?
first:müllabfuhr	DAEa
first:müllgebühr	7DU]
first:n	.V-a
first:n'envoyez	bF>D
first:na	98dL
first:naar	?AFa
first:nachnahme	]<W9
first:nachzahlung	':=t
first:nadie	Bh/P
first:naheffingsaanslag	:X:O
first:name	DADc
first:named	=E<e
first:namen	B@>d
first:namur	<HMe
first:ne	mB*R
first:nee	E>9f
first:need	@KH_
first:nessun	a(VD
first:nessuna	9Fm:
first:net	V=0m
first:netto	I8Eb
first:neue	@@>d
first:neuer	d?5T
first:new	.3"~
first:next	K8M]
first:nhs	c<:F
first:nicht	"^m5
first:nido	RA:Z
first:niederschlagswasser	BCEb
first:niet	E"hK
first:nil	(_&U
first:no	=6bZ
first:noch	_3FQ
first:nog	r"9I
first:noleggio	8C>f
first:nombre	D5Ch
first:non	Z)RS
first:none	CEAj
first:nonostante	KL@a
first:northern	A>Fa
first:nos	I6J_
first:not	"#lP
first:nota	#OWP
first:notaría	>ADd
first:note	*M:a
first:noth	W,>T
first:notice	4#Gi
first:notificato	CCEb
first:notre	7[5[
first:nouveau	?FCe
first:nov	>?>i
first:november	?C@c
first:nr	E7Gg
first:nuestra	^?@O
first:nueva	D@aU
first:nulfactuur	7p80
first:nulle	IdD8
first:number	7A<k
first:numero	C>Ac
first:numéro	;:_N
first:nur	-iZ6
first:nutzen	CGb=
first:nächste	T?9V
first:número	;E5l
first:obigen	MFY@
first:objection	GC>e
first:objekt	;CFi
first:objet	8(.|
first:objeto	FCGa
first:ocmw	,/m7
first:offen	a+-j
first:offence	8A>e
first:offene	J5SP
first:offener	R8ZA
first:offert	;s60
first:offerta	@X@V
first:offerte	5Zg)
first:office	;];J
first:offre	=a3P
first:offset	h::?
first:oficina	DE>e
first:og	AD=b
first:oggetto	;:5p
first:ohne	::4n
first:okafor	DACb
first:oktober	@EBb
first:ola	AHFa
first:old	;>i9
first:omaggio	:y5)
first:on	NY.S
first:once	;9gK
first:onder	S<f0
first:onderwerp	<B8j
first:one	<:If
first:oneri	C==h
first:ongeldig	4u4+
first:ons	J5@b
first:onze	:c8M
first:ook	?A_I
first:op	G0El
first:open	)0Tg
first:openstaand	d"N@
first:openstaande	U<JN
first:operación	T>a3
first:operazione	@4<o
first:opgezegd	=KNQ
first:opname	;G>k
first:optez	CFl6
first:opvang	JJ@b
first:opzeggen	Q@?^
first:opzegvergoed	E@N]
first:orari	BG;e
first:orden	<Fm;
first:order	.X<^
first:ordine	Hg3R
first:ordre	b==O
first:ore	9a>G
first:other	BAAa
first:otherwise	CFBa
first:oubliez	A=c@
first:our	6/Ds
first:out	=CCb
first:outstand	a<9Y
first:over	<AAh
first:overblijven	_8R-
first:overdue	57TQ
first:overschrijvingsopdracht	B@Cb
first:overzicht	94:l
first:owed	=B>f
first:owing	<>=e
first:owner	@@:j
first:pac	W8[:
first:pacht	SC@W
first:paciente	?;9k
first:pack	?C=g
first:pag	Z=<J
first:paga	a:R@
first:pagabile	1/m=
first:pagada	JA(]
first:pagado	aA"P
first:pagamenti	0A_a
first:pagamento	o64H
first:pagando	8FId
first:pagante	F<e7
first:pagar	@D3m
first:pagata	G40a
first:pagato	~84"
first:page	?DEj
first:paghi	;BP]
first:pagina	AIKd
first:pago	H5ZK
first:pagopa	a=HJ
first:pague	,=Sa
first:paid	Q;*_
first:paiement	T9a@
first:palestra	@?Dd
first:papieren	FIc<
first:par	>D+q
first:para	+4Wa
first:parcel	<AAk
first:parcella	G(k7
first:parent	;H[J
first:parish	DCDc
first:park	=?9g
first:parkeren	a?=S
first:part	G2cH
first:parte	b5_0
first:partial	9Cd@
first:participation	X?6a
first:partie	?4m6
first:partita	^@AJ
first:parzelle	CCHa
first:pas	:3W^
first:pasado	D<XQ
first:pass'sport	X@V@
first:passez	9Af@
first:passi	@FQ]
first:passé	D?4n
first:passée	:i;8
first:past	"8hF
first:pasti	V<=V
first:pat	XD>[
first:patente	CEGa
first:patient	P/9n
first:patiënt	44.u
first:patiëntenfactuur	DAEb
first:patron	ACDc
first:pauline	@CG_
first:pay	(BFq
first:payable	76O_
first:payez	2Ds6
first:payment	-9Zb
first:paypal	Q8TG
first:payroll	Y78V
first:payé	h57A
first:pd	r@4/
first:pdr	ADHd
first:pedaggi	gB;E
first:pedido	;S0b
first:penale	?7kH
first:penalización	I=o7
first:penalty	>VKO
first:pendiente	X'<d
first:pensez	8D^S
first:pensioner	FDBa
first:per	a?OF
first:period	@IGc
first:periode	>HDd
first:periodo	5B2v
first:permit	?B?b
first:período	<K9l
first:petit	AJ?d
first:piano	X=9V
first:pin	5E]X
first:pinbetal	r-a"
first:plan	6;Kd
first:plate	9?Ak
first:plaza	a>8]
first:plazo	>?3u
first:please	>>Gh
first:pls	BIBa
first:po	BEJc
first:poda	CCAb
first:poi	D>8i
first:poli	:bHL
first:police	=]7X
first:policy	>Y>[
first:polisnummer	CADa
first:polizza	.]SR
first:ponga	3FbV
first:por	)Ja;
first:porté	eM;G
first:pos	O4ZW
first:pose	DEFa
first:posizione	eJ5C
first:post	D?WP
first:postage	;>aE
first:potatura	DCGa
first:potencia	E@Dd
first:pour	M#hC
first:poursuite	<a[1
first:prairie	A@Aa
first:pratica	74_P
first:pre	O;KT
first:preavviso	a>Q:
first:precio	<9>h
first:preleveremo	eG:?
first:prelievo	^71V
first:premie	Y7?X
first:premier	NC>a
first:premio	S2+f
first:premium	N,Dc
first:prenotazione	9c=N
first:prepaid	p7N,
first:presente	5>p=
first:prestation	EAEb
first:prestazione	W4LU
first:presupuesto	0z75
first:preventivo	5sG,
first:previou	".cb
first:pric	A@?d
first:price	9;6i
first:prima	P52l
first:prime	g:3I
first:primer	[EO@
first:principal	>83s
first:pris	Y@%Y
first:prix	9<2o
first:pro	2vE0
first:prochain	X@5T
first:prochaine	'><t
first:proforma	+zE'
first:proformarechnung	-s;2
first:property	Q7Ba
first:propriétaire	A=Cg
first:prospetto	HW@U
first:prossima	9G;j
first:prot	?AHe
first:prova	F^U8
first:provision	@B9j
first:provisión	7FZR
first:prueba	A^T5
first:prämie	DGFa
first:prämienverbilligung	ABh9
first:prélevé	gA@:
first:prélèvement	R/=^
first:próxima	B@9d
first:próximo	i@*C
first:pued	BF=b
first:puede	6;UX
first:pulizia	B>>h
first:pupil	@BBc
first:purchas	DDEb
first:può	1BWS
first:págueno	3Dl8
first:páguese	IGBa
first:pénalité	@?UU
first:póliza	3^OO
first:qr	BD3i
first:qty	CAEa
first:qté	CADa
first:qualora	>?Ga
first:quartal	TC3_
first:quarter	4IFf
first:quayside	DAFa
first:queda	?a*a
first:questa	h;H@
first:question	IIDa
first:questo	8jBI
first:quien	D@L[
first:quietanzata	o:51
first:quietanzato	t25+
first:quittance	lI56
first:quittung	o4W&
first:quota	[(4a
first:quotation	Aj=6
first:quote	1aIO
first:qué	<AXV
first:r	O1IW
first:rabatt	I<cA
first:raccomandata	CCHa
first:radiator	D>aO
first:rais	?]W8
first:rappel	4KXH
first:rata	_7-X
first:rate	:T,l
first:rateizzazione	>@cB
first:ratenzahlung	B>UY
first:rauchfangkehrermeister	D@Ab
first:re	:=9p
first:read	>=?n
first:reason	DC>b
first:recargo	/QVQ
first:receipt	^>=R
first:receiv	:>Hi
first:recesso	/HC_
first:rechnung	V"Bo
first:rechnungsbetrag	79Ff
first:rechnungsdatum	M;-d
first:rechnungskopie	7:bK
first:rechnungskorrektur	2t=&
first:rechnungsstatu	YF^1
first:rechnungszeitraum	BHAb
first:rechtsanwältin	DBEa
first:rechtsbehelfsbelehrung	B?Bd
first:rechtstreek	bHC:
first:recibida	UGQ<
first:recibimo	ZGS/
first:recibí	t8D.
first:reclamación	;7aF
first:reclami	EI9g
first:reclamo	?J:i
first:recommandé	@>Af
first:reconexión	AF@b
first:reconnection	CGCb
first:recordatorio	9Ae>
first:recouvrement	e<CE
first:recover	dH=>
first:recuerde	ACaL
first:recupero	8a-Z
first:recurr	^HW8
first:redevance	T??Y
first:reed	U7^4
first:ref	3;<t
first:referencia	9D?i
first:refund	-mK*
first:refuse	EAAa
first:reg	?CEg
first:register	@ADc
first:registration	7a4V
first:rego	DGJa
first:regolata	hF78
first:regularización	=CfG
first:reissu	JaV?
first:reizen	PK[@
first:relance	6.l7
first:relevé	75bX
first:remain	F)XZ
first:rembour	ADh9
first:remboursement	>KJa
first:remgeld	#2u3
first:reminder	@B6k
first:remise	0_^(
first:remplacement	AABg
first:remplacée	Dm?0
first:rendez	I;p0
first:renewal	O37a
first:renonciation	KWP?
first:rent	ACCg
first:renta	<E7j
first:rente	?6cL
first:renunciamo	=k95
first:repa	CBDa
first:reparación	^P@K
first:reparatie	DRY@
first:replac	7Zc-
first:replacement	?A9h
first:report	4<cF
first:reprise	DEHa
first:requerimiento	:FZJ
first:reserver	@?:j
first:residencia	AFdH
first:residuo	W+k.
first:reso	GF=c
first:rest	><1n
first:resta	[A*o
first:restant	[)LP
first:restbetrag	Z'SJ
first:reste	d15a
first:restforderung	k5*C
first:resto	mB*Y
first:restsaldo	n83:
first:restschuld	N^8G
first:restzahlung	AB@d
first:resultado	k,8G
first:retainer	,<n;
first:retención	A>YW
first:retenido	gC@:
first:retenu	qD08
first:retenue	b@K1
first:retiramo	8t3(
first:retouren	F<RX
first:retrait	^9DJ
first:retta	L-1q
first:return	J;Da
first:revenu	G@Ad
first:revers	:n/5
first:reversal	1u/,
first:revis	81p5
first:revisión	C5@k
first:reçu	Ka=N
first:rg	B9Cj
first:rhône	<@?f
first:ri	8Dm5
first:ricevuta	)]^B
first:ricevuti	aKG:
first:ricevuto	nG34
first:richiesta	B:aL
first:ricorso	=TSG
first:rid	l._%
first:rien	aBBD
first:rimborso	ABCa
first:rimessa	eC:?
first:ring	BD6i
first:rinnovo	[DV2
first:rinunciamo	7v/-
first:rioolheff	9=Aj
first:riscaldamento	AGBc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	]@;O
first:roam	67a]
first:rogamo	"_^E
first:roll	@EI^
first:rompa	9k96
first:roof	CCBd
first:room	P?PQ
first:rozeboom	BBEd
first:rs	9:1~
first:ruitschade	c?L:
first:rum	jJ@6
first:rut	DEIa
first:ruth	@?De
first:règlement	R>JQ
first:réclamation	>?g<
first:récépissé	<<[O
first:réf	?EDa
first:référence	RD<]
first:régie	A6?h
first:régl	aFL0
first:réglez	?FdE
first:réglé	b>"P
first:régularisation	1:n8
first:réparation	Y1PQ
first:résidence	CDEe
first:résiliation	G@o5
first:rétractation	>iC8
first:rücklastschrift	62h=
first:rücklastschriftgebühr	-*}#
first:rückmeldung	EFCa
first:s	7DAl
first:sachspende	:h8:
first:sala	CFCa
first:saldata	lF29
first:saldato	uB1-
first:saldo	W*SK
first:sale	49eN
first:salida	=CEh
first:salut	EABb
first:same	CFc@
first:samen	E=?c
first:sample	.~'"
first:sans	/a6^
first:sanzione	7a:S
first:satispay	aD;L
first:save	8H^J
first:scad	/>=n
first:scade	5:bD
first:scadenza	O4%a
first:scalato	k=Q1
first:scan	<>SV
first:schade	a?Y5
first:scheck	V;^<
first:schildersbedrijf	A@Cd
first:schlussrechnung	1/k9
first:school	[<4R
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bg
first:sconto	/Ih=
first:scontrino	@V?V
first:scuola	A@Ae
first:sdd	e4c"
first:season	?a_.
first:seat	BHCa
first:second	@C6m
first:seconda	@=R]
first:secretary	B@Cb
first:section	CE>c
first:seen	CHJa
first:segundo	5A4p
first:seguro	593r
first:sehr	DC?g
first:seit	;Gi;
first:seite	BHLa
first:selbstbehalt	8@p1
first:self	FCBc
first:semester	@I?d
first:semesterbeitrag	^C9R
first:send	>F<f
first:sent	&[^B
first:senza	A;aS
first:sepa	u74A
first:september	<E:g
first:service	.61z
first:servicezeiten	LMAb
first:servicio	4RRa
first:servizi	=>[Q
first:servizio	=<5l
first:session	_>4O
first:settl	~8""
first:settle	?F@c
first:settlement	9EFf
first:severn	DEHa
first:sewer	@A>g
first:sezione	<=6j
first:señal	4EaR
first:señor	AFCa
first:sgravio	7sO*
first:shipp	6>_Y
first:shire	B>Cf
first:si	"7_i
first:sie	US6]
first:sig	?>Dh
first:sign	>Kj@
first:signora	U;PO
first:simple	=p04
first:simplifiez	AFf>
first:simulación	=n43
first:sin	%KbE
first:single	@BMa
first:siniestro	E<b9
first:sink	DDAc
first:sinon	GE9e
first:situazione	<AQU
first:skip	HD<f
first:skonto	;@k=
first:so	>A6k
first:socio	1j5N
first:sofern	ENbC
first:soggiorno	ZHS=
first:soin	Q?QN
first:soldée	s=3'
first:sollecito	7PGX
first:sollten	?8bJ
first:solo	>f><
first:sommatie	63j8
first:sommation	FCCa
first:somme	Y(IL
first:son	HC:c
first:sono	K>cD
first:sorry	<[PK
first:sort	CB>l
first:sostituita	9t>-
first:sostituzione	6a6c
first:soumission	=EaB
first:sous	a>-f
first:sparen	HMa@
first:spazzacamino	ACFa
first:specimen	0{3(
first:spedita	Cf;9
first:spesa	X<B[
first:spese	J%YU
first:spett	C?<e
first:sponsor	]8JK
first:sportello	BG=f
first:sprechzeiten	HJFb
first:spring	EBDf
first:spécimen	5~."
first:sr	EBCb
first:sra	CBDd
first:srd	L4SR
first:st	<=Al
first:staat	DB@e
first:stad	CB?c
first:stadt	B=Be
first:stadtbücherei	B?Cc
first:stadtwerke	?<Be
first:staff	bD?F
first:stamp	R@EV
first:stand	O0HX
first:state	=<Ee
first:statement	"R+q
first:statu	@YLJ
first:statut	WWY+
first:stay	FCFa
first:steueramt	EDGa
first:steuernummer	<?Fg
first:still	(@'|
first:stornata	;mA1
first:storneringskosten	67cU
first:storniert	0u*>
first:storno	6tE"
first:stornogebühr	8*}#
first:stornokosten	43bT
first:stornorechnung	@v4/
first:stort	FM@c
first:strata	_E;N
first:straßenreinigung	A@Ef
first:strippenkaart	1<t.
first:strom	GCFa
first:stroom	ECEa
first:student	/:Ua
first:studentnummer	A?Cd
first:studio	81=t
first:stuur	?ANW
first:stérilisation	YE@Z
first:su	T7MZ
first:sub	NB@]
first:subject	:;9l
first:subs	O>MW
first:subscription	<^1R
first:subtotaal	DBBd
first:suite	?<Bi
first:sujeto	BABc
first:sum	<;5j
first:suma	B@@b
first:suministro	9D<h
first:summe	9+4v
first:summer	CCDe
first:sunny	B@Cd
first:superficie	EEIa
first:supersed	9]e%
first:supplement	8?^P
first:supply	C?Bc
first:supplément	>C9h
first:surcharge	FEAa
first:sustituida	Ao:/
first:sustituye	C=k3
first:suva	YF]7
first:swimm	BCIa
first:syndic	@DCd
first:számla	CAEe
first:t	F6Di
first:ta	:>Ce
first:tagliando	[B>R
first:take	FM:j
first:taken	SG?S
first:taller	;4>m
first:talon	BAg@
first:tan	EFFa
first:tantièm	;D?k
first:targa	@BFg
first:tari	?>=e
first:tarief	8;6p
first:tarif	<40n
first:tarifa	828l
first:tariffa	CE=f
first:tarjeta	;'^S
first:tasa	E8'x
first:tassa	L;Da
first:tasse	T6[G
first:tatzeit	AEEa
first:taux	DBEa
first:tax	@'TZ
first:taxe	:C/r
first:taxpayer	8C@j
first:te	Q"Ag
first:team	B>=b
first:tegengeboekt	7n<2
first:tego	/6n>
first:teil	6J?j
first:teilbetrag	;CT_
first:teilnehmer	?ETX
first:telefonisch	HD_<
first:telefoon	Dc?=
first:telepeaje	bM^9
first:tell	AD?e
first:teléfono	:G:j
first:ten	IT.^
first:tenancy	;LCh
first:tender	bF@A
first:tenez	6e@B
first:tenga	a;4]
first:ter	:WPJ
first:term	P8HY
first:termijn	X<+T
first:termijnen	II]9
first:termin	7=R]
first:termine	6A=i
first:test	Gj?2
first:thank	55Go
first:that	SB6W
first:that's	UE@R
first:then	BI=d
first:there	P4UX
first:they	CC8h
first:they're	CIGa
first:third	S?RJ
first:those	>G<e
first:three	F[;O
first:ti	6@_U
first:tiene	A<QU
first:tier	XAa*
first:tikkie	gFP3
first:time	?c=C
first:tip	?BTT
first:tipo	57ZR
first:tischlerei	5::l
first:title	<I@b
first:titulaire	<E^J
first:titular	;:SZ
first:to	"<>{
first:toda	cF<@
first:toeristenbelast	A>Bf
first:toernooi	A_K8
first:toeslag	2?hJ
first:toll	a;,b
first:toma	9B@i
first:tomador	;9Ef
first:toneel	>CDf
first:top	DE>e
first:tot	65=m
first:totaal	S0>]
first:total	H5-z
first:totale	:"H~
first:tout	T0QR
first:toute	:;aP
first:tovaglie	DAGd
first:town	DDBd
first:tps	D?Ag
first:trabajo	3h5D
first:trade	FMdA
first:traffico	;:aU
first:train	4k;7
first:transacción	b?[/
first:transazione	e/W0
first:transcurrido	@=QW
first:transferencia	7B5m
first:transport	:>Ek
first:tras	aJH;
first:trascorsi	?Bh:
first:trasporto	F<S]
first:tratamiento	.<k9
first:trattenuta	pA94
first:trattenuto	w70/
first:treasurer	=76q
first:treatment	:a=I
first:treppenhau	EABd
first:trial	@NRP
first:tributo	>>8h
first:trip	:>Ai
first:troi	EA<h
first:trop	<<g<
first:tu	J@Ad
first:tuesday	EJMa
first:tuition	b53P
first:tussentijdse	BA;d
first:tutte	i<;9
first:tv	ACAb
first:tva	4;Ra
first:tvq	C?Ad
first:tweede	@E5i
first:twint	y3B%
first:two	@@6n
first:u	Z:C]
first:ufficio	B>:k
first:uit	2[YD
first:uiterlijk	>HEe
first:uiterste	6B9k
first:ultimo	47[K
first:umsatzsteuer	6?cE
first:un	"._[
first:under	HNBa
first:une	,MWX
first:ungültig	3~'"
first:unica	7E>j
first:unidad	FCAc
first:unit	ACDe
first:university	@ECb
first:universität	@AEb
first:unpaid	;<7k
first:unser	IY0T
first:unsere	5.Pe
first:urgence	DKFa
first:usage	>ADd
first:usaremo	fF:A
first:use	?>I^
first:ust	@BGe
first:usted	E@7g
first:utenza	=BEg
first:utr	@DGd
first:uw	W=LS
first:v	>=>h
first:vacuna	EBFa
first:valeur	=O=a
first:valor	E94m
first:valt	P>a1
first:valuation	@DAe
first:value	EaI>
first:valuta	P>=[
first:van	RJ1a
first:vanaf	5CWa
first:vastrecht	BC=c
first:vat	R6FZ
first:vecchio	.6r5
first:vehicle	@91r
first:vence	<=5j
first:vencimiento	?0]N
first:verbale	>_6L
first:verbeterde	B9i7
first:verbindungen	AHJb
first:verblijfkosten	FGEa
first:verbrauch	AB6m
first:verbruik	:@;j
first:vereinsbeitrag	^==K
first:vergeet	58YW
first:vergo	I<KZ
first:vermeld	;B;h
first:verminder	::cE
first:verrekend	k?F+
first:versamento	=I^K
first:versandkosten	:@i:
first:versehentlich	D[<M
first:versement	58a[
first:versicherungsschein	CDFb
first:verstreicht	DFBa
first:vertrag	GfF6
first:vervaldag	_6(X
first:vervaldatum	"6aK
first:vervallen	0~"-
first:vervangen	6v=*
first:vervangt	B?g7
first:verwarnung	CFAa
first:verwarnungsgeld	9=+s
first:verwendungszweck	;??j
first:verzendkosten	25gY
first:verzonden	:1Es
first:verzugszinsen	02fE
first:via	X80m
first:viaje	aJ=E
first:vidange	?>>f
first:vielen	"?uI
first:vigencia	@LLb
first:virement	R7KR
first:visa	D5aM
first:visit	8FQa
first:voce	9@eS
first:void	,~,#
first:vol	?Q>[
first:voldaan	v4"D
first:volgende	aE3L
first:volledig	So*/
first:vollständig	;k5<
first:von	k44I
first:voor	7bPK
first:vooraankondig	lC37
first:voorbeeld	4u5+
first:voorbeeldfactuur	5s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	:2/w
first:voorschot	8BMh
first:vooruitbetaald	p>-:
first:vorauszahlungen	><:k
first:vorder	FaB>
first:vorheriger	5:k:
first:vorig	.6sF
first:vorige	">ca
first:vorschreibung	6U7[
first:vos	W.TK
first:voucher	);eO
first:vous	U9J[
first:vraag	<GWV
first:vragen	EE;h
first:vrijgesteld	9m5;
first:vroom	=D;i
first:vve	<9>j
first:vóór	9BOb
first:waarborg	A@NY
first:waarborgsom	7;p1
first:want	@KJ_
first:warme	d8,D
first:was	5:Ob
first:wasser	DACd
first:wassergebühr	?WBM
first:wastewater	DCBb
first:wat	;EHa
first:water	C;:i
first:waterschap	B>>f
first:watersysteemheff	CC>f
first:ways	=BI]
first:we'd	FJBc
first:we'll	c>/M
first:we're	5BBm
first:we've	AU5b
first:weg	FBHb
first:wegen	CXW;
first:wenn	=H?f
first:wer	38P[
first:wert	7d5H
first:what	87S^
first:when	"5hi
first:where	?>Sa
first:why	AJcD
first:widerruf	4g8V
first:widerspruch	JD;d
first:wie	//Sa
first:will	WE<_
first:window	@CDc
first:winter	CADb
first:wird	m5=I
first:with	7E6k
first:withdrawn	IaCA
first:without	DE?_
first:wohnbau	C@Dc
first:woonsticht	@@Ad
first:wordt	oAD5
first:worker	0Ek?
first:woz	=@Af
first:write	C0n9
first:written	6p>2
first:währung	BDCa
first:x	<@3p
first:ya	b3HI
first:yann	@>@f
first:year	:A8m
first:you	RE(u
first:you're	GA6d
first:you've	5@Xh
first:your	N:Ch
first:zahlart	T=X8
first:zahlbar	@@;k
first:zahlbetrag	M"b3
first:zahlen	9CAd
first:zahlschein	=COY
first:zahlstatu	N?Y3
first:zahlt	;Mh>
first:zahlteil	?A=c
first:zahlung	_1AN
first:zahlungen	ADe>
first:zahlungsart	R@MP
first:zahlungsaufforderung	8&dD
first:zahlungsbedingungen	??:e
first:zahlungseingang	b;D<
first:zahlungserinnerung	67^H
first:zahlungsfrist	?D:e
first:zahlungsstatu	WFa3
first:zahlungsweise	F6E[
first:zahlungsziel	:A8j
first:zahlweg	VHS?
first:zahlweise	F=GZ
first:ze	C?:e
first:zeitraum	@ECa
first:zero	"2"~
first:ziekenhui	EC<c
first:ziff	CHEa
first:zinsen	BEBe
first:zit	aGP<
first:zlg	XG]5
first:zo	99@g
first:zonder	7:L_
first:zoomit	>@k4
first:zorg	PF^:
first:zorgverzekeraar	BBDa
first:zu	Y)LP
first:zuführung	63;i
first:zuiveringsheff	@?>i
first:zur	;1cT
first:zurückgezogen	5q6+
first:zuschlag	9?aX
first:zuwendungsbestätigung	;o83
first:zuzahlung	L7^F
first:zwei	5A_J
first:zweite	=GUW
first:zweitschrift	+_]@
first:zwemmen	FDHa
first:zwischensumme	A@?d
first:zähler	DGMa
first:zählerstand	DFEa
first:¤	R:"~
first:à	ML%y
first:änderungen	EB?a
first:è	Y=,h
first:échéance	20XX
first:échéancier	W8OR
first:éco	;CDh
first:école	DBEb
first:édité	<?<k
first:électricité	BBDc
first:élève	A@Cc
first:émis	?EKd
first:émise	;_AN
first:énergie	?==g
first:état	8e;>
first:étude	AABc
first:évacuation	DFFa
first:öffnungszeiten	JI2p
first:último	4/RW
first:übertrag	7=ba
first:überweisen	DJ9i
first:überweisung	AE2k
first:částka	>?Ce
first:ब	AEEb
fiscal	5f>I
fiscale	8SSR
fiscale _ sensi	HCaA
fiscale ai	HCaA
fiscale ai sensi	HCaA
fiscali	</nC
fissa	97:l
fissa #	FBEb
fisso	DA<g
fit	BCBf
fitt	<[9U
five	36ZS
five days	@?n5
fix	AC@b
fixe	=D@c
fixe de	>D@c
fixed	Z=3a
fixed penalty	EAAb
fixing	bIF?
fizetési	EHIa
fizetési határidő	EHIa
flat	>B4r
flat #	I@Cb
flat # #	ABGd
flat _ #	=ADi
fleet	@8f?
fleet account	D9i3
floor	>IBf
flue	BGJd
flue swept	BIJb
fly	;@Ed
foglio	0eIB
foglio #	?ABh
fognatura	@CCc
fois #	aD>U
fois :	:KYO
fois _ #	bG^0
fois _ taux	GKCa
fois le #	kJD6
fois le taux	GKCa
fois par	;D_K
fold	DIa>
folgebeitrag	CHHa
folgende	GF<f
folgerechnung	0Ko;
folgt	8_IN
folio	Uc=A
folio #	Y??W
follow	Jd<I
follow :	EJ>d
follow _ further	DIDb
follow once	Kc=?
follow without	DIDb
follow without further	DIDb
follow your	AZS>
foncière	5ULR
fond	<9RW
fond _ #	UD6b
fond de	BDAd
fond travaux	@:0s
fondi	Z=UC
fondo	U4ZG
fondo _ #	9H;g
fondo _ reserva	EG9e
fondo de	FF;c
fondo de reserva	EG9e
fondo recibida	:H;g
fondo recibida #	:H;g
fondo sanitario	VDT?
fontanería belmarez	XIR?
fonte	NLZ>
food	9=7j
for #	Q<SR
for # days	I?aK
for # has	aJb3
for # january	DJJa
for :	6::m
for _ #	VJ;Y
for _ :	aQ/P
for _ ;	;a;P
for _ above	G=UV
for _ account	<<_L
for _ and	Z:NS
for _ bill	CAk3
for _ bin	WLa:
for _ book	30,w
for _ busines	g9:@
for _ by	[G:Y
for _ custom	C;<d
for _ days	G=]L
for _ expir	CNc=
for _ february	<OOe
for _ file	Da??
for _ final	[E[:
for _ guarantee	<<g@
for _ half	cAN4
for _ has	hHa-
for _ house	D@Da
for _ information	cF9M
for _ invoice	aDM4
for _ is	=HBh
for _ january	DJJa
for _ last	5a_<
for _ march	8LeI
for _ money	FcW0
for _ muddle	<aAG
for _ new	=XYG
for _ on	>5gH
for _ one	eF=A
for _ only	Pg88
for _ payment	T5aA
for _ please	aLY7
for _ policy	@Ce9
for _ purpos	O^V8
for _ record	R[W%
for _ refund	NNd<
for _ remittance	GF_@
for _ return	@M_H
for _ second	AEDa
for _ service	cEP;
for _ swimm	XL]>
for _ tax	>eM9
for _ term	a>Y3
for _ the	M[6S
for _ this	cD9M
for _ to	H?RW
for _ train	>i;9
for _ two	INCa
for _ up	KJ>[
for _ visit	Ta:=
for _ when	EJeA
for _ with	CJ>d
for _ your	>LfD
for a refund	NNd<
for any	LLh5
for april	<CfD
for autopay	DLj9
for autopay and	LLg8
for choos	?B=e
for collection	e;6D
for each	:Hi;
for ella's	XL]>
for ella's swimm	XL]>
for february	?LDc
for financial	GX@W
for information	abN*
for information only	X_<>
for invoice	Kg7@
for invoice #	Kg7@
for it	Qb7O
for jan	?JJd
for may	aIP;
for mr	HHCa
for non	G8aP
for non payment	G8aP
for nov	bH;A
for nov #	bH;A
for one	GK@_
for paying your	=Mj6
for payment	IYX5
for payment remittance	GF_@
for taking	HKGa
for tax	V^A?
for tax purpos	W_A>
for the bin	WLa:
for the last	7]Z@
for the money	HIi7
for the muddle	<aAG
for this	rMA4
for this account	<<_L
for this bill	FBe9
for this half	aIS6
for this invoice	eDC?
for this month	VNW?
for this one	gK?;
for this order	aJO2
for this rent	WGO=
for this term	a>Y3
for this visit	Ta;;
for this year	BZ8Z
for train	DBEa
for warranty	DAaD
for warranty purpos	DAaD
for you	W?QK
for you expir	CNc=
for you please	aLY7
for your	CbW;
for your book	30,w
for your busines	g9:@
for your custom	C;<d
for your file	Da??
for your first	YL]<
for your guarantee	<<g@
for your information	fK>:
for your payment	X=Z9
for your record	R[W%
for your tax	?fJ8
for ¤	HL>e
for ¤ #	HL>e
fordern	Bd?B
fordern sie	KGAa
fordern wir	Gf>;
forderung	5w=8
forderung _ an	B<g:
forderung _ weiter	F<g:
forderung _ wir	]KU1
forderung aus	EN@Y
forderung ausgebucht	Af@:
forderung besteht	F<g:
forderung besteht weiter	F<g:
forderung erledigt	:W_:
forderung ist	[XG1
forderung ist an	CDb=
forderung wird	ZV?H
forderung wurde	BUa;
forderungen	[9V2
forderungsmanagement	?<@g
forfait	F.S]
forfait _ payé	[GQ>
forfait de	;C[N
forfaitaire	JM?b
forfaitaire :	FH@b
forfaitaire : #	FH@b
forfaitaire _ #	[D9Y
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forfettario	F8Eg
forge	BCAc
forgiven	<n66
form	L=MV
form #	;JBd
form _ #	?KGc
form below	HKb?
form of	hG:;
form overleaf	EMe<
forma	KaL?
forma #	+/rI
forma _ #	IBd@
forma _ a	am0H
forma _ dès	DCa@
forma _ is	Nd<N
forma _ pago	[=AS
forma _ pas	IaDM
forma _ we	JEd:
forma _ your	E_?K
forma de	[=AS
forma de pago	[=AS
forma destinée	Ga?F
forma diretta	gH9F
forma expédition	DCa@
forma expédition dès	DCa@
forma for	Da?G
forma for your	E_?K
forma geen	Jg8F
forma invoice	Af?J
forma invoice not	Af?J
forma ne	IaDM
forma ne pas	IaDM
forma niet	If:E
forma not	Mn2H
forma not a	Mn2H
forma this	Nd<N
forma this is	Nd<N
formafactuur	6oE4
formation	aIEA
former	18o=
former _ ¤	28p4
former balance	28p4
former balance ¤	28p4
formulaire	6AaN
formulaire _ verso	9Ki8
formulaire au	9Ki8
formulaire au verso	9Ki8
formular	6?ZN
formular umseitig	>Ee=
fornitura	5=Qh
foro	=AAd
forward	74_S
forward :	ZA[3
forward : nil	]BL;
forward _ bill	7FPY
forward _ nil	]BL;
forward _ zero	1=s6
forward this	6FVT
forward this bill	7FPY
forward ¤	1=s6
forward ¤ zero	1=s6
fosse	PC>a
foto	?A<g
fotografía	HHAb
found	:b;I
four	6A0x
four week	HNEa
fourniture	DC@c
fout	Ga@K
foutje _ ons	EaB@
foutje van	EaB@
foutje van ons	EaB@
foyer	?>.r
fr	E;O_
fr #	J;LZ
fr :	?H;k
fr : #	?H;k
fraccionado	>J^P
fraccionado en	bN>I
fraccionamiento	O9g2
fractionnement	B?o1
fragen	CC=g
fragen zur	FECb
frai _ #	=F[M
frai _ :	EVW@
frai _ ce	^?V7
frai _ copropriété	DFCa
frai _ crèche	RA_7
frai _ dossier	6Rg5
frai _ déplacement	Va?;
frai _ gestion	A@YQ
frai _ la	?>?f
frai _ le	h=88
frai _ ne	aN@L
frai _ non	JRX7
frai _ port	;?XW
frai _ rappel	>9Cd
frai _ recouvrement	GIBa
frai _ rejet	7T[L
frai _ retard	2_SD
frai _ séjour	XF:X
frai _ à	EKb?
frai au	Aa^5
frai d'annulation	?7t,
frai d'annulation :	HCbC
frai de #	>FaK
frai de ce	^?V7
frai de copropriété	DFCa
frai de crèche	RA_7
frai de dossier	6Rg5
frai de déplacement	Va?;
frai de gestion	A@YQ
frai de la	?>?f
frai de non	JRX7
frai de port	;?XW
frai de rappel	>9Cd
frai de recouvrement	GIBa
frai de rejet	7T[L
frai de retard	2_SD
frai de séjour	XF:X
frai du	;K=f
frai pour	_=T)
franchigia	S7j.
franchigia _ #	2Mn4
franchigia _ carico	8Fo/
franchigia a	0DRV
franchigia a carico	8Fo/
franchigia da	6JjA
franchigia di	AMc>
franchise	48fL
franchise _ #	0@Sa
franchise _ selbstbehalt	?KaD
franchise de	3Mu.
franchise de #	3Mu.
franchise und	?KaD
franchise und selbstbehalt	?KaD
franchise à	=Hs+
franquicia	1:Mb
franquicia _ #	9<Bg
franquicia _ cargo	BHl3
franquicia a	BHl3
franquicia a cargo	BHl3
franquicia de	=NeB
franquicia de #	=NeB
frau	598y
fraud	HCAa
free	=CGc
free trial	NJb>
freehold	BIFa
frei	>>L^
freigabe	KC]>
freigegeben	H@h3
freitag #	JK=f
freiwillig	@ADa
freiwilligen	B?]G
fremdgeld	aFO<
fresh _ is	HaE>
fresh one	J_F@
fresh one is	J_F@
freuen	aIAC
freuen _ auf	aIAC
freuen uns	aIAC
freuen uns auf	aIAC
freundliche	CACa
freundliche grüsse	DBDa
freundlichen	@EAb
freundlichen grüßen	@EAb
freya	??>h
fri	6AYR
fri #	6AYR
fri # #	?Ie;
fri # jan	HMDa
fri _ #	?Ie;
fri _ jan	HMDa
friday	@BU[
friday #	BF2u
friday # march	DLJa
friday _ #	CLEd
friday _ march	DLJa
friday _ to	JJ<b
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friday january	IMEa
friday january #	IMEa
friedhofsverwaltung	C@Ad
friend	CA?d
frist	6=Fd
frist _ #	EL@c
fristablauf	HE<f
fristgerecht	RM^8
fristgerecht gezahlt	X;XD
fristgerecht widerrufen	G^D@
fristlo	DC5j
from #	&QXi
from # #	=KCh
from # april	2[TP
from # january	9J>n
from # july	BLa?
from # october	?IbB
from # to	FMGb
from :	:?;h
from _ #	^E2M
from _ account	LaNB
from _ april	2[TP
from _ bank	_JU8
from _ benefit	LHe4
from _ bill	69L_
from _ check	RLa9
from _ course	B[Z;
from _ credit	dB?F
from _ deposit	{:).
from _ employer	?NcB
from _ escrow	XFN:
from _ estate	CFaB
from _ held	lH:5
from _ insurer	=Bj6
from _ invoice	8Gi?
from _ january	9J>n
from _ july	BLa?
from _ last	?IPW
from _ money	aL8I
from _ month	=J]L
from _ october	?IbB
from _ of	HK<f
from _ on	<GYa
from _ or	CMAa
from _ pay	Q<UM
from _ pension	iH9J
from _ salary	bIEC
from _ social	eL;B
from account	aGDB
from check	@GGb
from date	NMBa
from date of	NMBa
from escrow	bEG<
from last	9FaK
from medicare	@IPW
from mr	bI<A
from my	=EVU
from next	3BN]
from now	@OaF
from now on	@OaF
from pension	W@Y@
from retainer	iL7;
from the estate	CFaB
from the money	aL8I
from this	HXZ@
from us	ALDb
from you	L9XR
from your	gMO6
from your account	RbH:
from your bank	dJ['
from your benefit	LHe4
from your card	@KCc
from your check	VLY>
from your course	INb?
from your deposit	pF55
from your employer	?NcB
from your escrow	XFN:
from your insurer	=Bj6
from your last	?IPW
from your pension	fL=>
from your salary	bIEC
from your social	eL;B
front	P80e
front _ ¤	DAAb
front back	BHCb
front desk	_L@G
frühere	?NZ8
früheren	5Fm=
frühesten	aF;V
frühesten _ #	hKC=
frühesten am	hKC=
frühesten am #	hKC=
frühstück	UG@[
ft	9LDh
fue	R[=P
fue _ el	KB7^
fue _ en	dC>A
fue _ por	@]MH
fue cancelada	aHI?
fuel	P9=a
fuera	;/kE
fuera _ garantía	@HaA
fuera _ plazo	G7l6
fuera de	</mB
fuera de garantía	@HaA
fuera de plazo	G7l6
fuga	;[KN
fuga interior	@^S>
full	dbA0
full #	?cA@
full # #	?cA@
full :	AeC9
full : ¤	AdE9
full _ #	=cQJ
full _ appli	A:f>
full _ credit	J^?L
full _ enthalten	WHS@
full _ is	ACAa
full _ of	WjF,
full _ or	GDBa
full _ thank	aI7G
full _ the	Kka'
full _ you	gIB:
full _ your	cI;J
full _ ¤	?bJ=
full amount	PaE@
full balance	<a[1
full balance of	I_L7
full by	Ra>G
full by #	7FBm
full by the	MhV,
full days	BBGd
full on	OX@P
full or	JNb=
full rate	B<f=
full see	XQX:
full service	WHS@
full service enthalten	WHS@
full settlement	h:G6
full settlement of	a;P:
full thank	aKH?
full thank you	aKH?
full time	;<J^
full with	aI7G
full with thank	aI7G
full ¤	ZF=O
full ¤ #	ZF=O
fully	Y@PC
fully _ up	aCQ7
fully paid	aCQ8
fully paid up	aCQ7
fumaria	CDGa
fund _ with	FFe7
fund _ ¤	Ba>D
fund by	cH<>
fund hour	N<8f
funeral director	W@BR
fuori	/0jH
fuori _ a	;IdB
fuori garanzia	;IdB
fuori garanzia a	;IdB
fuori termine	FCaA
furniture	?JF_
further	cX7D
further _ pay	fHE:
further _ will	4[TD
further action will	6aV:
further due	c:FD
further fees	=a?H
further notice	aHFF
further to	fFP6
further to pay	fHE:
future	7CmA
future bill	=JgA
fußzeile	H@@a
fx	?C>e
fällig	M:LW
fällig #	S;@Z
fällig # wird	cJ??
fällig :	aH+J
fällig : #	bI-G
fällig _ #	K1]E
fällig _ am	@JE^
fällig _ wird	cJ??
fällig am	@4YO
fällig am #	E3eA
fällig in	;L@f
fälligen _ werden	cK>E
fälligen beträge	RJU=
fälligen beträge werden	cK>E
fälligkeit	_6/V
fälligkeit #	^@4L
fälligkeit :	RH;V
fälligkeit : #	TH;T
fälligkeit _ #	LF8a
fälligkeiten	:A8i
fälligkeiten :	DL>c
fälligkeitstag	q?58
fälligkeitstag _ dem	eIF8
fälligkeitstag von	gHC7
fälligkeitstag von dem	eIF8
fälligkeitstermin	NJZ@
fällt	We*O
fällt _ an	eG;=
fällt aus	7f;H
fällt nicht	eG;=
fällt nicht an	eG;=
février	VF>V
février #	OA(e
février _ #	^E=N
février _ vous	Z]=?
février et	Z^;:
förderverein	c]A1
förderverein _ die	ZAV;
förderverein übernimmt	ZAV;
förderverein übernimmt die	ZAV;
förderverein übernommen	bB>@
fünf	=D@f
für #	Ma(O
für # bis	Jg@9
für _ #	H-i;
für _ :	6;iG
für _ ab	@Df8
für _ ablage	Cb@?
für _ am	CBk4
für _ auftrag	EF;d
für _ auftraggeber	JDa=
für _ bis	Hf9=
für _ deckung	[B@N
für _ entstehen	e>=F
für _ ist	M:I]
für _ jahr	UC>X
für _ keine	_O8C
für _ krankenkasse	8=3m
für _ ohne	;>dO
für _ pünktliche	DJa=
für _ rechnung	_6OF
für _ restlaufzeit	B?XR
für _ sepa	@J_M
für _ steuer	DYX6
für _ und	AE;e
für _ unterlagen	McG2
für _ zeit	FC@c
für _ zoll	@a7P
für das	.?Za
für deckung	cJC>
für den	DaV<
für den auftraggeber	JDa=
für den zoll	@a7P
für die	AgD?
für die restlaufzeit	B?XR
für dies	]@M>
für diese	V-a6
für diese rechnung	a7S4
für diesen	bc>4
für februar	7Lh:
für ihr	ZD7V
für ihre	;hLA
für ihre ablage	Cb@?
für ihre steuer	DYX6
für ihre unterlagen	McG2
für ihren	:E1m
für ihren auftrag	EF;d
für januar	QU<V
für sie	gL@:
für sie ab	@Df8
für sie entstehen	e>=F
für sie ist	ZH9Z
für zollzwecke	Bb=@
fürs	>f.P
fürs finanzamt	;i88
g	O76h
g #	=DBf
g _ #	@CDd
g motta	YIQ>
ga	BBdC
gaan	2ATa
gaan _ om	AGBb
gaan we	@JBb
gaat	d=:T
gaat _ #	fJ=D
gaat _ de	f9EB
gaat _ door	FdB9
gaat _ het	bC=@
gaat _ niet	?F[R
gaat _ op	8>Je
gaat _ uw	jF9B
gaat _ van	kL8A
gaat _ vanzelf	R?TK
gaat _ verhuizen	HG=b
gaat de	.Daa
gaat het	FK>a
gaat in	9HdV
gaat in op	=ET]
gaat naar	f:G;
gaat naar de	U?RK
gaat niet	1^IY
gaat niet door	FdB9
gaat niet vanzelf	8?YW
gaat om	>HDb
gaat op	hK@<
gaat op #	dKF=
gaat u	HG8f
gaat u verhuizen	HG=b
gaat van	mC66
gaat van de	dG@<
gaat vanzelf	kL8A
gaat vanzelf van	kL8A
gaat via	j>;:
gagnez	?JUQ
gagnez #	>KE_
gagnez # ¤	>KE_
gagnez _ ¤	>KE_
gagnon	DDFa
gal	9CGk
ganz	0;_X
ganze	=D7l
gap	Z9e2
gap :	ZB]:
gap _ ¤	:Di:
garage	P4Gf
garage _ #	:FY^
garage directement	RJX?
garage rechtstreek	bJ=G
garant	/?u=
garant :	2FnA
garanti	L@KZ
garantie :	?9^U
garantie : #	dN@=
garantie _ #	jN?9
garantie _ au	_4R8
garantie _ kosten	FaA@
garantie _ peut	LK^=
garantie _ zero	)fS<
garantie est	LE@a
garantie facturée	_4R8
garantie facturée au	_4R8
garantie ne	ABi9
garantie ne peut	LK^=
garantie non	9]U1
garantiebewij	R;9b
garantiefall	Y?S7
garantiefall _ mit	Y?S7
garantiefall abrechnung	Y?S7
garantiefall abrechnung mit	Y?S7
garantieleistung	=j8;
garantía _ cargo	_Y?4
garantía _ se	><j<
garantía a	b5F9
garantía a cargo	b5F9
garantía no	><j<
garantía no se	><j<
garantía sin	>c?A
garantía sin cargo	>c?A
garanzia	7UaF
garanzia _ carico	^:L8
garanzia _ di	KKAa
garanzia a	^:L8
garanzia a carico	^:L8
garden	??Dn
garder	JD0n
garderie	:KLa
garderie du	GA@d
gardez	SV[>
gardien	C8;g
gare	D?Ea
gas	8J0j
gas _ #	:<@j
gas bill	A?Ad
gas naturale	GCGa
gast	]<Y(
gastherme	8?Bh
gasto _ cancelación	;:x"
gasto _ de	7Hi>
gasto _ devolución	0HTS
gasto _ envío	;Df@
gasto _ notaría	aEH:
gasto común	L<VK
gasto de	N9TS
gasto de cancelación	>>t(
gasto de devolución	1JRT
gasto de envío	;Df@
gasto de notaría	aEH:
gasto por	c>Q5
gasto por devolución	FAgC
gate	=<0n
gate code	EEAb
gave _ when	bMC?
gave us	dMB=
gave us when	bMC?
gaz	?>>i
gaz #	FHBa
gb	;@<l
gb #	EGFa
gb _ #	BH?f
geachte	@;<k
geachte mevrouw	EDEa
geannuleerd	%~:"
geannuleerd _ #	4Vj@
geannuleerd _ factuur	HlD2
geannuleerd de	JYS?
geannuleerd de factuur	K]H@
geannuleerd er	:i7A
geannuleerd op	:o0<
geb	7><t
geb #	9B>q
geben	<?7o
geben _ bei	HK<c
geben _ diese	DDf=
geben sie	BBAe
geben sie bei	HK<c
geben sie diese	DDf=
geben wir	CE:f
gebitsreinig	=FGe
geboekt	]j2-
gebruik	;?aN
gebruiken	UFc;
gebruikt	c<C-
gebucht	bI]0
gebäudeversicherung	aHJ;
gebäudeversicherung ab	cIAA
gebühr #	<6dB
gebühr # ¤	C?j5
gebühr _ #	::8k
gebühr _ erlassen	L6hB
gebühr _ ¤	C?j5
gebühr bleibt	F?c?
gebühr entfällt	?d@=
gebühr für	]7a1
gebühr ist	?RIU
gebühr kv	D=Bc
gebühr nach	<>K]
gebühr wird	C?^L
gebühr übernimmt	bD?>
gebühren	O57h
gebührenbescheid	.R]C
gebührenbescheid #	?90m
gebührenbescheid _ #	CM8c
gebührenbescheid _ aufgehoben	EaAA
gebührenbescheid vom	EU;Y
gebührenbescheid vom #	EU;Y
gebührenbescheid wird	Bc=>
gecorrigeerde	6<q-
gecorrigeerde _ te	EId<
gecorrigeerde factuur	EGe;
gecorrigeerde factuur te	EId<
gecrediteerd	"~Z"
gecrediteerd _ creditnota	Ga9C
gecrediteerd _ moet	E;eF
gecrediteerd _ ¤	@>l3
gecrediteerd en	=WUC
gecrediteerd met	<gP3
gedeckt	g,R7
gedeckt _ überweisen	KMd<
gedeckt bitte	KMd<
gedeckt bitte überweisen	KMd<
gedeclareerd	^g/-
gedeclareerd _ uw	bHC:
gedeclareerd bij	bHC:
gedeclareerd bij uw	bHC:
gedeelte	D6l3
gedeelte _ uw	G7f?
gedeelte voor	G7f?
gedeelte voor uw	G7f?
gedeeltelijk	/<y)
gedeeltelijk gecrediteerd	@>f;
gedeeltelijke	?.s.
gedeeltelijke kwijtscheld	A1o3
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{)8&
gedomicilieerd niet	i:76
gedrag	>@Cd
geef	/@^W
geeft	BCaK
geeft _ uitstel	HDaA
geeft geen	HDaA
geeft geen uitstel	HDaA
geehrte	FCDb
geehrter	EEAc
geehrter herr	EFBb
geel	>JId
geen	Vk6D
geen _ bekend	@Hf<
geen _ de	@;j5
geen _ gelieve	MMd<
geen _ in	7S:]
geen _ incasso	7IUV
geen _ meer	?DXQ
geen _ nodig	G^G@
geen _ om	<9m2
geen _ ontlenen	Ld@;
geen _ u	8a]@
geen _ van	,7}&
geen achterstand	n4<5
geen automatische	7IUV
geen automatische incasso	7IUV
geen betaalverzoek	Fj1E
geen betal	0jN+
geen betal nodig	G^G@
geen domiciliër	1:z+
geen domiciliër gelieve	MMd<
geen factuur	E~"1
geen geld	IC;d
geen incasso	;MdG
geen kosten	Nr6)
geen les	9;=h
geen machtig	1=R[
geen machtig bekend	@Hf<
geen premie	Dd<E
geen reken	Gx(-
geen reken u	9gJN
geen uitstel	HDaA
geen uitstel van	HDaA
gefactureerd	@j?7
gefahrene	EHEb
gefahrene _ :	EHEb
gefahrene kilometer	EHEb
gefahrene kilometer :	EHEb
gegeben	f=3K
gegeben _ :	aJDA
gegeben bar	aJDA
gegeben bar :	aJDA
gegen	c,FM
gegen den	C@aI
gegen die	>CSU
gegenstandslo	4|<8
gegenstandslo _ posten	HZM?
gegenstandslo der	HZM?
gegenstandslo der posten	HZM?
gegenstandslo die	GbCE
gegeven	2Wk6
gegrond	;iK2
gegrond de	Cf<7
gehaald	dAT2
gehalt	c;O>
gehalt einbehalten	bKEF
gehalt nicht	@Fb?
gehalt verrechnet	PEZ=
gehaltsabrechnung	cBD>
geheel	cKN#
geheel _ met	lF1E
geheel _ u	g4GK
geheel betaald	uJ.6
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG=H
geheel verrekend met	aG=H
geheel voldaan	O7Z:
geholt	aJH@
geht	a[7L
geht _ an	VEV=
geht _ den	aCE;
geht _ geld	GD:c
geht _ haus	<kB5
geht _ immer	gKC8
geht an	_@M7
geht an den	aCE;
geht aufs	<kB5
geht aufs haus	<kB5
geht das	A?NZ
geht das geld	GD:c
geht der	FG<c
geht direkt	_K@E
geht direkt an	_K@E
geht es mit	FLd>
geht vom	aKH?
geht wie	gKC8
geht wie immer	gKC8
geht's	UCa;
geklappt	FKbB
gekozen	>GCa
gekregen	9e0V
gekündigt	9:Hc
geld _ #	2>[]
geld _ niet	;Ah>
geld _ van	aE@A
geld _ wir	l<@3
geld bei	@IYN
geld bitte bis	KNf;
geld gaat	HAc,
geld nicht	CC6g
geld terug	;<q7
geldbuße	IG@a
geldeingang	n267
gelden	48Qa
geldig	<Q7^
geldt	V2@_
geldt _ vanaf	ILa?
geldt _ voor	h4H)
geldt pas	ILa?
geldt pas vanaf	ILa?
gelegenheid	EB>f
geleistete	4?SU
geleisteter	ADi8
geleisteter abschläge	GGe:
geleverd	8:<l
geleverd _ de	BGCa
geleverd aan	BGCa
geleverd aan de	BGCa
geleverde	8H_J
geleverde _ blijven	8H_J
geliefert	AKLa
geliefert am	AKLa
gelieferte	JK2j
gelieferte _ bleibt	JK2j
gelieferte ware	JK2j
gelieferte ware bleibt	JK2j
gelieve	<TTR
gelieve #	ELaD
gelieve _ over	ZKQ<
gelieve bij	GD;e
gelieve dit	?a?N
gelieve niet	bLAF
gelieve te	HI>f
gelieve zelf	KMo3
gelieve zelf over	LMe>
gelijke	;K=f
gelten	ACBa
geltend	;^FO
gelukt	w31H
gelukt :	jH5F
gelukt _ ¤	pF8+
gelöscht	Eg9I
gemaakt	Fc8F
gemachtigd	QH[9
gemachtigd _ schrijven	CNaH
gemachtigd dan	>OcI
gemachtigd dan schrijven	>OcI
gemakkelijk	=MeA
gemakkelijk _ automatische	AMaF
gemakkelijk via	AMaF
gemakkelijk via automatische	AMaF
gemeente	W.RO
gemeente _ de	gD8D
gemeente _ dit	aBM4
gemeente _ uw	XKb6
gemeente betaalt	iA@6
gemeente betaalt de	gD8D
gemeente betaalt dit	UHU;
gemeentelijke	7NRZ
gemeentelijke _ #	E?Bg
gemeentelijke belastingen	?Z7X
gemeentelijke belastingen #	GADc
gemeentelijke heffingen	G?Bb
gemeinde	X8;^
gemeindeabgaben	@BGf
gemeindesteuern	FH@a
gemeindesteuern #	FH@a
gemeld	LH=d
gemiddeld	>H>d
gemiddeld #	>H>d
gemäs	B9h8
gemäß	W=.c
gemäß #	?>4k
gemäß # ustg	EA8d
gemäß _ ustg	EA8d
gen	=ICg
gen #	CKGa
genannte _ zu	HJb?
genannten	@I_L
genehmigt	h?:;
genera	KVa5
general	=>8k
generali	AA=e
generar	A@SP
genitori	Z0OO
genitori _ il	@I_C
gennaio	X8.a
gennaio #	ND._
gennaio _ #	5HGj
gennaio _ la	9GQ_
gennaio _ n	eLI9
genoeg	dE9F
genoeg saldo	aE;J
genoegen	C?Ba
gent	=>9j
gentile	B::j
gentile _ rossi	YMN>
gentile cliente	EE8i
gentile signora rossi	YMN>
genutzt	0Bo@
genügt	FC<d
geom	;?Bg
gepast	<G_H
gepind	~/C#
gepind _ #	r4<0
gepind _ de	hF8<
gepind aan	bH>B
gepind aan de	bH>B
gepind bij	gG8?
geplaatst	8FDj
geplatzt	RA]:
geplatzte	XKY>
geplatzte _ reichen	XKY>
geplatzte lastschrift	XKY>
geplatzte lastschrift reichen	XKY>
geprüft	??SU
gerechtsdeurwaarder	>?7j
gerechtskosten	c9i'
gereserveerd	><XW
gerichtskosten	eF@9
gerichtsstand	AB<e
gerichtsstand ist	AB<e
gern	A[4S
gern auch	H?@a
geroyeerd	?Z^4
gesamt	?3=o
gesamt #	T>LT
gesamtbetrag	,30x
gesamtbetrag _ #	DCAa
gesamtkosten	89:j
geschat	17iH
geschatte	52TY
geschickt	ZW=I
geschillen	HE>b
geschillencommissie	FE>c
geschlossen	?8Qa
geschrapt	3x@"
geschrapt de	@>d=
geschuldet	;V];
geschwisterrabatt	<?g<
geschäftsbedingungen	A@Bb
geschäftsgebühr	8>Cf
geseponeerd	7w8,
gesetzliche	AAh;
gesetzliche _ :	DDc>
gesetzliche zuzahlung	AAh;
gesetzliche zuzahlung :	DDc>
gesine	BECa
geslaagd	uD61
gesloten	0o*D
gesloten _ #	>9Ch
gesloten op	>7Ci
gesloten op #	?9Cg
gesondert	8<W[
geste	5eX2
geste _ :	9h9B
geste commercial	5eX2
geste commercial :	9h9B
gesteld	C]@F
gestellt	4dS9
gestion	_9EN
gestion de	CE=a
gestione	?SI^
gestione pratica	@@f@
gestión	M2OX
gestión de	85k;
gestopt	6[PO
gestorneerd	"(z8
gestorneerd _ #	1,u,
gestorneerde	[IR=
gestorneerde _ bieden	[IR=
gestorneerde contributie	[IR=
gestorneerde contributie bieden	[IR=
gestrichen	7YQI
gestrichen die	C@c?
gestructureerde	>HXY
gestructureerde _ #	GJBf
gestructureerde mededel	>HXY
gestructureerde mededel #	GJBf
gesture	?^Q9
gestuurd	dF3>
get	8@;n
getekend	]I9L
getilgt	:B;g
gets	>=5l
gets _ on	FK?a
gett	@?J^
geven	14cP
gevraagd	Ea?D
geweigerd	"9~+
geweigerd _ de	9Lm8
geweigerd _ uw	>KeC
geweigerd door	>Ki:
geweigerd door uw	>KeC
gewend	9E^I
gewend bent	9E^I
gewesen	@F@b
gewohnt	gIM0
gewohnt ab	LKZ@
gewohnt von	hM@:
gewone	QC8_
gewoon	a9b9
gewoon _ van	bK>D
gewoon berekend	FEa?
gewoon door	ZLX;
gewoon weer	fG9D
gewoon weer van	bK>D
gewünscht	FJg6
gezahlt	Y(^?
gezahlt #	iG@3
gezahlt # ¤	[KS6
gezahlt _ betrachten	KFi5
gezahlt _ offen	VCW7
gezahlt _ ¤	NCa3
gezahlt haben	F@dB
gezahlt haben betrachten	KFi5
gezahlt ist	<E]K
gezahlt kann	LL<c
gezahlt zero	*@q8
gezahlt zero ¤	8EhD
gezahlte	1=aJ
gezahlte abschläge	=CMX
gezahlter	=G[H
gezahlter abschläge	=G[H
gezien	E@@c
geändert	G4aG
geïncasseerd	z/.;
geïncasseerd _ #	YMV?
geïncasseerd op	aLG@
geïnd	x6//
geïnd _ #	k<>9
geïnd op	k<>9
geïnd op #	k<>9
gg	:EFc
gibt	EC?d
gift	iu""
gift _ ¤	Ao22
gift card	UGR>
gift in	;dEA
gift voucher	h6N6
gill	ABEb
gilt	0EdK
gilt _ #	@Vb;
gilt _ für	P;b>
gilt _ neue	K@a?
gilt auch für	GCa@
gilt bis	CAe>
gilt bis #	CAe>
gilt der	>0]U
gilt der neue	K@a?
gilt die	Fc4K
gilt erst	AHaD
gilt nur	F<k5
gimnasio	=9YZ
ginestre	FFGa
ging	Za@@
ging _ an	Ka?C
ging _ door	Ib>C
ging irrtümlich	Ka?C
ging irrtümlich an	Ka?C
ging niet	Ib>C
ging niet door	Ib>C
giné	_=<D
giornata	G@c?
giorni	=>YW
giorni :	FN?a
giorni _ fattura	FKaA
giorni al	IHb?
giorni dalla	;CRU
giorni data	FKaA
giorni data fattura	FKaA
giorni di	^D5W
giorni prima	LK=c
giorni può	OO@a
giorno #	lHO5
giorno # #	=N:h
giorno _ #	:F^H
giorno utile	?JBb
giovedì	JH<b
gira	ZJ;U
girado	fF<>
girado _ su	fF<>
girado a	fF<>
girado a su	fF<>
girar	W<a5
girar el	a>O9
giraremo	kI7;
giraremo _ recibo	bIA@
giraremo el	bIA@
giraremo el recibo	bIA@
girará	ca>5
girl	?A9h
giro	M<<e
girocard	{2R"
girokonto	h98C
gita	RP;Y
gita _ ravenna	YS@J
gita a	YS@J
gita a ravenna	YS@J
giudice	?VVF
giudice _ pace	?VVF
giudice di	?VVF
giudice di pace	?VVF
giugno	_^G6
giugno #	a89K
giulia	Z5MN
giulia m	dMA=
giusta	;^T=
giustizia	Y?OA
giustizia _ carico	YAT5
giustizia a	YAT5
giustizia a carico	YAT5
give	;>UY
given _ ¤	n>42
già	_<GH
già _ :	>EeC
già _ al	CEi:
già _ con	fC?:
già _ consideri	<<u-
già _ da	7Jk>
già _ dal	aGH:
già _ il	o=,O
già _ in	aLK.
già _ nel	@Bj8
già _ nella	bK>E
già _ questa	_FH0
già _ suo	kM57
già _ ¤	4AnB
già detratta	9DhC
già detratto	;GeC
già incassata	bD3N
già pagata	W@9T
già pagate	?FEa
già pagati	6MaX
già pagato	M5DX
già pagato consideri	??l8
già pagato non	HLc@
già pagato questa	QJW1
già provveduto	U@KS
già provveduto al	CEi:
già scadute	JEcB
già versati	7CTU
già versati :	CHl2
già versato	>8aQ
già versato ¤	4AnB
gk	DCEa
glace :	aKR;
glaser	bG@>
glasschaden	c?W5
glasschaden _ #	=Fb@
gleichen	@CaB
gleichen _ ihr	>Cg9
gleichen sie	>Be>
gleichen sie ihr	>Cg9
gli	,L^V
gli _ non	/AhG
gli altri	9HhA
gliene	GaE<
glisser	JK>a
glycin	GFFa
gläubiger	?;aF
gläubiger _ de	A@cB
gläubigerin	FKCa
gmbh	H&7h
gmbh _ #	>IIe
go	DHBb
go _ #	AKLc
go _ but	I;_H
go _ on	E=?h
go _ the	FJ@d
go ahead	EcN5
go off	6HLk
go on	V@FT
go out	VF>V
go to	@IXT
gobierno	VE<W
gobierno _ estado	VE<W
gobierno del	VE<W
gobierno del estado	VE<W
gocardles	nK@2
godelieve	<BCe
goed	8:aO
goede	P_:K
goede _ ontvangen	VL@W
goede orde	VL@W
goede orde ontvangen	VL@W
goederen	:=s-
goes	w79>
goes _ on	aIDD
goes _ the	AIKd
goes _ your	b:R:
goes off	j:T.
goes off your	_;W/
goes on	SJ>Z
goes out	oH<4
goes to	;H>l
goes to the	AIKd
goff	?<@f
going	AH@c
going to	AKDa
gold	DBEa
golf	BA<f
gomme	9;[[
gone	FBBa
good	6Q[L
good _ the	EI6g
good remain	@@NX
good to	MKaB
goodwill	<r>(
goodwill gesture	BZT;
gooi	?c:B
gooi _ maar	EW@L
gooi _ weg	FbF=
gooi deze	Eh@3
gooi deze maar	HcD9
gooi maar	FbF=
gooi maar weg	FbF=
got	=O2h
gouv	ELa@
gouv fr	ELa@
government	R;VM
government _ ¤	aGV9
goz	?FDc
gr	L?=b
gr #	QG@Z
graag	J+W_
graag _ #	>H?g
graag _ betalen	h1Z.
graag _ overmaken	CKaC
graag _ zelf	KOf;
graag gepast	>HaI
graag nog	KOf;
graag nog zelf	KOf;
graag overmaken	CK>d
graag uiterlijk	BMGa
graag uiterlijk #	BMHa
graag zelf	@Ie?
graag zelf overmaken	CKaC
grab	?BHg
grabpflege	AG:i
grace	A@Ia
gracia	_*XA
gracia :	.Ht0
gracia : #	4Jm9
gracia _ #	4Jm9
gracia _ belmarez	XIR?
gracia _ la	6MbP
gracia _ su	D8]I
gracia a	DF>d
gracia a su	GG?b
gracia fontanería	XIR?
gracia fontanería belmarez	XIR?
gracia por	85VX
gracia por su	E:^G
gracia y	NNaA
graciela	B<Bb
gracieuse	B[Z-
gracieuse accordée	Fe<?
gracieuse totale	L_>C
grade	7>>m
grade #	>EAg
grado	7=Qc
gradska	DBEa
gradska plinara	DBEa
grand	CHAa
grant	+cLJ
grant :	<j=7
grappa	CFGb
grati	6h=A
grati _ de	LA;f
gratuit	A<Hc
gratuita	:]b+
gratuite	Ab<B
gratuitement	F?aF
gratuito	HF>a
grave	CF=c
gravel	?FD_
graz	9:?m
grazie	Z:DR
grazie !	^D/M
grazie :	3Hm6
grazie : #	3Hm6
grazie _ #	3Hm6
grazie _ averci	@H@a
grazie _ il	ZJR>
grazie _ la	B=bB
grazie di	aJ9T
grazie e	=G7g
grazie per	A:aJ
grazie per averci	@H@a
grazie per il	ZJR>
grazie per la	B=bB
great	=??g
green	I?<i
green _ garden	HGIa
green thumb	HGIa
green thumb garden	HGIa
green waste	CGHa
greift	=BaH
greta	:=Ae
griffierecht	W>c7
groene	=GAa
groep	<DBf
groep #	?GGc
groet	86>k
groetj	T8LX
groetj els	^GY6
groot	A<>h
gros	?G<f
grote	@DDa
ground	J@Ac
ground _ for	WLW9
ground rent for	WLW9
group	A:@f
groupe	CEEb
grund	88iB
grund :	:@U]
grundabgabenbescheid	>BDh
grundabgabenbescheid #	>BDh
grundbuchkosten	^@Z5
grundprei	-3fG
grundprei _ #	:9i:
grundschule	BBCb
grundschule am	BBCb
grundsteuer	F4^P
grundsteuer b	@A>k
grundsteuerbescheid	:[:L
grupo	EBDa
gruß	:<=i
grâce	EKb8
grâce à	ELb7
grün	DBEa
grüsse	DBDa
grüße	@?Bd
grüßen	<C>f
grüßt	?@Cc
gs	FeI6
gs #	FeI6
gsm	AIGc
gsm #	BIKa
gsm # #	CJLa
gsm _ #	CJLa
gst	D72s
gst #	DHFd
gst _ #	HIIa
guadual	?EA_
guarante	B@>g
guarante for	DFCc
guarantee	9V_:
guard	B=>h
guardada	V7Y+
guarde	QJb<
guarde el	FJe<
guardería	T@a5
guardería abonada	gA<>
guasto	:8]]
guest	^4U8
guest _ settle	1HgB
guest to	1HgB
guest to settle	1HgB
guichet	VAa:
guichet _ lundi	FMb>
guild	A>Ag
gunsten	3fJE
gunsten :	=l'W
gunsten _ #	:jO"
gunsten chf	B@m/
gunsten chf #	B@m/
gut	>?7m
gute	DAAa
guten	BF@a
guten tag	BF@a
gutgeschrieben	&v[#
gutgeschrieben :	6aN3
gutgeschrieben : #	6aN3
gutgeschrieben _ #	6aN3
guthaben	_,EV
guthaben _ #	A:SZ
guthaben _ dem	:LgD
guthaben _ der	]=>Q
guthaben _ es	I^>I
guthaben _ nicht	GIg:
guthaben _ verrechnet	@Jd@
guthaben _ wir	6BXa
guthaben aus	V29c
guthaben aus dem	:LgD
guthaben aus der	UC7_
guthaben bleiben	CKbB
guthaben bleiben #	CKbB
guthaben in	]DN9
guthaben in der	]DN9
guthaben ist	>DF^
guthaben nicht	3;t.
guthaben reicht	RDY;
guthaben verrechnet	]@NG
guthaben von	N>^2
guthaben von #	N>^2
guthaben wurde	@Jd@
guthaben wurde verrechnet	@Jd@
gutschein	c;W-
gutschein :	SLS=
gutschein : #	SLS=
gutschein _ #	UE]6
gutschein _ rest	O@[=
gutschein _ verrechnet	^JL?
gutschein eingelöst	a>O9
gutschein eingelöst rest	O@[=
gutschein nr	VF]<
gutschein nr #	VF]<
gutschrift	3jJ5
gutschrift #	HJaB
gutschrift # ¤	HJaB
gutschrift _ #	BYW,
gutschrift _ den	<dD@
gutschrift _ rechnung	Gg;;
gutschrift _ ¤	HJaB
gutschrift gs	K?cD
gutschrift gs #	K?cD
gutschrift neukundenbonu	G7n<
gutschrift zur	Fg:9
gutschrift zur rechnung	HaB=
gutschrift über	;k<2
gutschrift über #	Id?7
gutschrift über den	<dD@
gutschriften	/2w4
gutschriften _ ¤	E<aK
gutschriften zero	<3jG
gutschriften zero ¤	E<aK
gutter	>=?e
guy	CFCa
gwen	B@Db
gym	AB>i
gänze	Z]6@
général	S91Z
générale	?:;l
gérard	?=Df
gültig	=aFF
gültige	?>d6
gültiger	IaF?
h	G>Jf
h #	7FPm
h # au	AOc:
h _ #	AD2r
h _ au	AOc:
h avant	J=o0
ha	FEdH
ha #	<?<k
ha _ #	5;l:
ha _ al	FHaH
ha _ anulada	EaCG
ha _ cargada	gI9C
ha _ che	JKd>
ha _ con	fI=:
ha _ de	P>=^
ha _ domiciliazione	>Lg=
ha _ el	>^d5
ha _ esta	nF27
ha _ il	CCaG
ha _ in	ENcE
ha _ indietro	ELc?
ha _ la	KUX;
ha _ lo	=>O^
ha _ nada	8Hf6
ha _ pagato	F;WO
ha _ rechazada	?Dc<
ha _ sin	ES[@
ha _ su	ZBV;
ha _ todo	XIN@
ha abonado	cDC=
ha attivato	2InA
ha attivato l'addebito	=KbG
ha attivato la	:LjC
ha caducado	GMbB
ha caducado y	JMaC
ha cobrado	aNGC
ha condonado	6jB5
ha condonado el	;i8;
ha condonado la	@WS>
ha cubierto	XIN@
ha cubierto todo	XIN@
ha dado	BFo/
ha dado de	HIaB
ha dato	>FaK
ha devuelto	.?ZX
ha devuelto el	2ChF
ha già	S9KO
ha già pagato	F;WO
ha l'addebito	AMe9
ha l'addebito in	ENdB
ha la	>Lg=
ha la domiciliazione	>Lg=
ha pagado	U=XD
ha pagado la	cIB=
ha pagato	dBI3
ha pagato la	_DF:
ha potuto	A=g=
ha respinto l'addebito	]H7_
ha rimandato	ELc?
ha rimandato indietro	ELc?
ha rimborsato	WEV:
ha scelto	6HaU
ha sido anulada	EaCG
ha sido cargada	gI9C
ha sido rechazada	?Dc<
ha un	>IaD
ha valore	=E_K
haag	A?Cf
haar	UK4a
hab	6_7R
hab mich	EfA5
habe	>?@c
haben _ #	8FAe
haben _ am	8D9j
haben _ ausgebucht	@cA;
haben _ bei	^C6P
haben _ dankend	=Mf:
haben _ die	KKh9
haben _ dies	DFe:
haben _ erhalten	CHl0
haben _ ihnen	?XFR
haben _ ihrer	aDAA
haben _ kein	XB=Y
haben _ mit	dA<@
haben _ nicht	]H=Y
haben _ rechnung	k<6<
haben _ schon	C=cA
haben _ sie	T7Ia
haben _ verbrauch	TBS=
haben _ von	T?W=
haben _ wir	LI^9
haben betrachten	B6Na
haben betrachten sie	B6Na
haben buchen	?NdB
haben buchen wir	?NdB
haben danken	@JbA
haben danken wir	@JbA
haben das	I]Q;
haben den	RYK8
haben den verbrauch	TBS=
haben die	]NV0
haben die rechnung	f<;A
haben im	hIC6
haben ist	BDr+
haben ist dies	DFe:
haben sie	N/ZL
haben sie #	=HH^
haben sie bei	^C6P
haben sie nicht	eJ:S
haben sie schon	C=cA
haben uns	ZJ@U
haben wir ausgebucht	@cA;
haben wir dankend	=Mf:
haben wir erhalten	CHl0
haben wir ihnen	?XFR
haben wir ihrer	aDAA
haben wir mit	cA=@
haben wir von	T?W=
haben zu	>HAc
haber	VF9V
habitación	<A;g
habitation	CDBa
habitual	cDK9
hace	o<>6
hace _ de	IC]>
hace _ del	fK;>
hace _ que	gE;8
hace cargo	^AM2
hace cargo de	IC]>
hace cargo del	fK;>
hace el	fH=>
hace falta	gE;8
hace falta que	gE;8
hacer	Q;VN
hacer _ :	aIF>
hacer _ ;	?NcE
hacer el	BFe7
hacer nada	U=NP
hacer nada :	aIF>
hacer nada ;	?NcE
hacerlo	EG6k
had	?R8i
had _ #	CICa
had a	CKGa
had u	Fd?K
hafen	D>Db
haftpflicht	X?:Z
haftpflicht _ unfallgegner	bI>?
haftpflicht des	bI>?
haftpflicht des unfallgegner	bI>?
haftpflichtversicherung	VC=]
haga	[]J6
haga _ omiso	@_EJ
haga _ transferencia	TC]<
haga caso	>bCH
haga caso omiso	@_EJ
haga transferencia	i?D2
haga una	HCd>
haga una transferencia	HCd>
haie	CE?e
hairdresser	O@>]
hairdresser and	VH@U
halbjahr	T<HZ
halbprivat	6?eF
halen	wE21
halen _ ¤	fM=<
halen het	aLC=
halen we	jJ@6
half	J?L^
half _ has	aIS6
half _ is	CKg9
half _ ¤	CK@d
half year has	WLW9
half yearly	>G>e
halfjaar	ID<a
hall	=S4d
hallo	>>Ee
halloran	CC@c
halten	<HZR
halv	KG>a
hamburg	=ADd
hammer	=><k
hammer _ #	FGAb
han	eB7V
hand	+A>u
hand to	CIEa
handen	B=g9
handl	??9h
handl _ ¤	EK@a
handset	>a<K
handteken	4<fD
handwerkskammer	?<7h
hann	@@Ef
hanno	SDZ7
happy	X>CU
harbour	:=<k
hard	T@<[
hardship	:d6D
hargreave	C@Dd
harmonie	dD=G
hartelijk _ !	:K@f
hartelijk dank !	:K@f
hará	TIY;
has _ accept	Ca@I
has _ added	]GK:
has _ and	O<WK
has _ approv	<?Bg
has _ be	8ER[
has _ been	;3aT
has _ cancell	7lN7
has _ charg	iM8@
has _ credit	<aa7
has _ deduct	MJa?
has _ invoic	aHB>
has _ its	3I]N
has _ made	FL<a
has _ out	CJg9
has _ paid	[7KH
has _ please	CMaD
has _ receiv	O=UQ
has _ releas	EKd=
has _ replac	CU]=
has _ set	aFBL
has _ settl	jB<9
has _ supersed	BaAE
has _ taken	NQa.
has _ the	OBi/
has _ this	tD73
has _ to	C=VY
has _ up	eG==
has _ withdrawn	Cf>A
has _ your	:a?O
has agre	eK;C
has agre to	eK;C
has already	l<=@
has already been	Z?QC
has already paid	cL7J
has been	XX=N
has been accept	Ca@I
has been added	]GK:
has been approv	<?Bg
has been cancell	7lN7
has been charg	iM8@
has been credit	<]a<
has been deduct	MJa?
has been invoic	aHB>
has been made	FL<a
has been paid	U7QI
has been receiv	O=UQ
has been replac	CU]=
has been set	aFBL
has been settl	cCAC
has been supersed	BaAE
has been taken	NQa.
has been withdrawn	Cf>A
has chang	?J]P
has clear	lE86
has declin	8HdC
has ended	CKk6
has expir	8HcM
has expir and	HIa?
has finish	@JVS
has not	&5mM
has not been	)6cU
has paid its	5JXR
has paid the	eM<B
has paid this	lJ5H
has run	DJe<
has run out	CJg9
has settl	TH[?
has settl its	EMb?
has to	7EMa
has to be	8ER[
has waiv	4m:4
has waiv your	@d?<
hasn't	4@Md
hasn't _ up	HHAa
hast	aET9
hasta	5>>v
hasta #	@HZO
hasta _ #	?F?n
hasta el	4B6y
hasta el #	9ECp
hat _ aufschiebende	=<WQ
hat _ den	ab=.
hat _ die	?IQZ
hat _ förderverein	bB>@
hat _ geklappt	FKbB
hat _ ihre	IIj6
hat _ lastschrift	@KaL
hat _ rechnung	hM6C
hat den	bIJ:
hat der	bB>@
hat der förderverein	bB>@
hat die	R@a@
hat die lastschrift	@KaL
hat ihnen	?[CN
hat ihre	]CT0
hat keine	=<WQ
hat keine aufschiebende	=<WQ
hat nicht	BZW@
hat nicht geklappt	FKbB
hat nur	CMaA
hat sich	6]QN
hat sich ihre	KJg8
hat uns	aD<K
hat unsere	^?T5
hatch	>FDd
hatchback	DFEa
hatten	G[@R
határidő	EHIa
hauptforderung	<.o?
haus	Ia8F
haus !	BcE>
haushalt	=<Ak
hausrat	7<8n
hausratversicherung	A=8i
hausverwaltung	M0UU
hausverwaltung sie	dG?>
haut	=<>j
have _ #	2@Uf
have _ account	LMc:
have _ been	M_@L
have _ bill	9OfK
have _ by	EIAg
have _ card	aK8R
have _ debit	]JR;
have _ direct	4FYU
have _ file	aHT<
have _ not	CaO=
have _ off	Xd=1
have _ pay	@cK@
have _ payment	EH>c
have _ the	AaKF
have _ their	3MaU
have _ this	]Z<B
have _ to	ZN8W
have _ us	=MVU
have _ waiv	OU=P
have _ within	MMaA
have _ your	_SN=
have a	:DZS
have a direct	;LaL
have another	GIb>
have been	a[=9
have been waiv	Q[D8
have bill	aEAC
have bill your	aEAC
have cancell	<]KM
have come	aGEC
have credit	CaAE
have credit this	CaAE
have decid	ET[=
have decid not	IVT@
have had	YGW;
have had your	ZIR?
have it	HKAh
have it by	KLCc
have left	8FaL
have left the	;FaP
have no	JD9d
have not been	M_@L
have noth	_R>E
have noth to	aR?@
have on	aHT<
have on file	aHT<
have paid	O1NZ
have paid their	3MaU
have paid this	X6P?
have paid us	>NVS
have refund	cD@F
have refund this	cD@F
have settl	;FLa
have the	9AWW
have this	F@?d
have to	H[;Z
have to pay	@cK@
have waiv	?dC<
have waiv this	Da=C
have written	Ac?C
have written off	Be@;
have your account	LMc:
have your card	bK>H
have ¤	=DXX
have ¤ #	=DXX
haven	>@?f
haven't	;D@h
haven't _ up	?H@c
having	6EVb
hay	:QAb
hay _ pagarla	GI^>
hay que	;FRW
hay que pagarla	GI^>
haya	.Ce[
hb	ACGd
hb #	BCHc
hc	CEEb
he	<C=k
he's	AHFa
head	=@;i
health	c29W
health _ has	UMT@
health _ member	WLU9
health club	WLU9
health club member	WLU9
health fund	>FYO
health plan has	UMT@
hear	>C>j
hear from	DNHa
heat	>6<j
heathrow	@LHa
heb	::;m
heb ik	B?@e
hebben _ betal	_BQ1
hebben _ geschrapt	=]V1
hebben _ ontvangen	>KgC
hebben de	5[Ja
hebben je betal	^EN6
hebben uw	XFS;
hebben uw betal	XFS;
hebben we	58XX
hebben we geschrapt	@>d=
hebben wij	>ZEZ
heben	Tc8B
heben wir	Tc8B
hebesatz	HFFa
hebt	;@aP
hebt _ #	@I;g
hebt _ de	Pa>O
hebt _ geen	@ESV
hebt _ pflicht	JJd6
hebt betaald	6Cs,
hebt die pflicht	JJd6
hebt ons	LI@a
hecho	/3Ue
hecho :	BKFb
hecho despué	GNf9
hecho en	<Fk=
heden	?=bJ
hedge	E?Af
hedge _ and	GAFb
hedge cut	GAEb
hedge cut and	GAFb
heeft _ al	k@?2
heeft _ automatische	;MKa
heeft _ boete	Ja9V
heeft _ de	@4bF
heeft _ deel	:LhC
heeft _ incasso	=HUW
heeft _ nota	aGF@
heeft _ ons	;L_W
heeft _ openstaande	X8]/
heeft _ reken	kK5F
heeft _ tego	h=:A
heeft de	XaS4
heeft de boete	Ja9V
heeft de incasso	=HUW
heeft deze	gF??
heeft deze nota	aGF@
heeft dit	_N>H
heeft een	^=[1
heeft een deel	>MeF
heeft een tego	h=:A
heeft geen	f=1U
heeft het	iI6C
heeft ons	_?8X
heeft onze	G?b4
heeft op	A8aK
heeft u	O=aA
heeft u al	bAK7
heeft u ons	>OcI
heeft uw	=PF^
heeft zijn	:;n6
heel jaar	ZKa;
heer	9=8p
heffingen	G?Bb
heimkosten	Z>h+
heizkosten	<=<i
heizöl	<>Dh
held	K.gH
held _ #	BKCa
held _ admission	aJS:
held _ and	AHc=
held _ zero	;Dg<
held for	;@aS
held in	kH>6
held on	^L>H
held once	GHaE
held since admission	aJS:
held ¤	;Dg<
held ¤ zero	;Dg<
hele	dE@H
hele _ :	VLO@
hele _ is	6:hD
hele bedrag	eN9C
hele bedrag is	BDb>
hele verbruik	VLO@
hele verbruik :	VLO@
helemaal	]=U1
helemaal bij	a=T4
helft	&2dT
hello	@:=i
help	9A=l
hem	5OXW
hem zelf	ALd@
hemo	Zq/;
hemo _ #	sI0>
hemo _ cargar	DJaH
hemo _ esta	9g?<
hemo _ la	Zd69
hemo _ su	S?FV
hemo cargado	eIE9
hemo cobrado	qG/G
hemo condonado	Cc?>
hemo enviado	[F;a
hemo podido	;Dq2
hemo podido cargar	DJaH
hemo recibido	V<EU
hemo recibido su	S?FV
hemo retirado	;dC?
hemo retirado esta	;dC?
hen	=;US
henk	PJ4b
her	BW=a
her _ for	:bBC
her _ on	?ILe
here	)DSd
here's	R=OX
here's the	K@VS
herencia	aM<S
herencia _ el	aM<S
herinner	/,O^
herinner _ #	@I4o
herinner _ niet	K;QX
herinner als	K;QX
herinner als niet	K;QX
herr	9=:s
herr j	@JKa
herrn	=6=m
herroep	4h><
herroep verwerkt	4h><
hersteller	hC3I
het _ #	9B@g
het _ ?	GKj5
het _ af	O@?V
het _ altijd	aGE>
het _ bedrag	UPS?
het _ betaald	PJV2
het _ betaalt	]AV*
het _ bij	REa=
het _ blijft	9>bO
het _ dan	DI:e
het _ dat	aBQ<
het _ de	@HXV
het _ eerst	BLf7
het _ heeft	?_GA
het _ het	?LaJ
het _ kan	7@l9
het _ krijgt	V:]D
het _ mijn	HLa>
het _ naar	?H<g
het _ niet	=*bS
het _ om	:GT_
het _ ons	]N@U
het _ op	X@AX
het _ over	<F^R
het _ papier	?a<H
het _ rechtstreek	bI@?
het _ risico	>Mi:
het _ rond	=NcI
het _ scheldt	Be=:
het _ uw	A>ZS
het _ van	WX5U
het _ veel	CHh6
het _ verbruik	VLO@
het _ via	cG@@
het _ voor	?;P^
het _ wordt	aJ>M
het _ zit	bK@C
het aan	aOM@
het abonnement	@J_N
het bedrag blijft	DKc>
het bedrag gaat	UF5]
het bedrag in	_M=P
het bedrag rond	=NcI
het bedrag wordt	aKK@
het beroep	F?ZM
het bestuur	7N]J
het bestuur scheldt	Be=:
het betaalbewij	>Le>
het betalingskenmerk	?EKZ
het boeken	aCL5
het briefje	M^>L
het buitenland	:=TX
het cak	?aa9
het cjib	E<l4
het collegegeld	SF_3
het collegegeld wordt	aM@G
het consult	]Ka.
het eerst	gG?8
het eigen	>Mi:
het eigen risico	>Mi:
het factuurbedrag	ZAQ;
het factuurbedrag is	bL>J
het factuurnummer	:C:h
het gaat	UC<[
het gaat om	>HDb
het geld	A?l.
het geld gaat	HAc,
het hele	ZL@P
het hele bedrag	^P>H
het hele verbruik	VLO@
het huis	3q:.
het in	>IRV
het in mijn	HLa>
het kantoor	?EM]
het leerlingenvervoer	TL[;
het lesgeld	^@X,
het lidmaatschap	BGf;
het loon	b<I;
het niet	>@YR
het nieuwe	d>GE
het nieuwe bedrag	bHF;
het ocmw	o5I.
het ophalen	OG[7
het ophalen van	[IO:
het oud	?a<H
het oud papier	?a<H
het oude	9JaH
het reisbureau	eB@6
het restant	>Kj@
het restbedrag	;bT6
het saldo	:AW]
het saldo van	@DM^
het te	?>s+
het te veel	CHh6
het tego	hC:9
het verbruik	eAB4
het verbruik niet	LD[8
het verschil	BKaF
het volgende	?GBb
het werk	G=j5
het zelf	=KaI
het zelf over	BMaB
het ziekenfond betaalt	eL9D
het ziekenhui	J@a;
het ziekenhui betaald	;Ng:
het zoal	aGE>
het zoal altijd	aGE>
hetzelfde	B=j5
heuer	;^9U
heur	2[EM
heur _ l'avance	JFa>
heur de	@f@:
heur à	JFa>
heur à l'avance	JFa>
heute	><OY
hexham	B@>b
hey	AA=i
hi	B:4s
hi all	CFKa
hi sue	[LW:
hi tom	SN[>
hi tom your	SN];
hicap	ZB^:
hier	@4^W
hier _ mehr	GKa>
hier nicht	GJi0
hier nicht mehr	GKa>
hieraan	Ld@;
hieraan _ u	Ld@;
hieraan kunt	Ld@;
hieraan kunt u	Ld@;
hierbij	>CRZ
hiermit	7_Z;
hiermit _ und	?7k@
hiermit zurück	Fb>@
hieronder	?G:g
hierop	2Vb3
hierover	CGEa
high	<@M^
hij	DY<X
hija _ la	UFR=
hija pagó	UFR=
hija pagó la	UFR=
hilfe	b;:F
hilft	A=Bb
hill	>??h
him	:@:l
hin	EC=a
hinfällig	1z52
hinfällig bitte	<k7<
hinterlegt	MBq(
hinterlegte	PA:]
hinterlegten	g?@:
hinterlegten _ verrechnet	cH<?
hinweise	B?=h
hire	G@6o
hire _ #	DGFa
hire _ ¤	:G9n
hire charge	:G8n
hire charge ¤	:G9m
his	C6Dd
historia	CC<g
hiver	=BFa
hizo	Ia>K
hkm	AHKa
hm	CB?f
hm revenue	EE@b
hnos	@?Bd
ho	?b)a
ho _ le	Cf@6
ho sbagliato	GaE<
hochachtungsvoll	@=Af
hoeft	ea<3
hoeft _ aanslag	@f:K
hoeft _ meer	Qa>:
hoeft _ niet	]Q<I
hoeft _ over	hC@>
hoeft _ te	eQ67
hoeft deze	Zb19
hoeft deze aanslag	@f:K
hoeft dus	W@YA
hoeft niet	lX5/
hoeft niet meer	Qa>:
hoeft niet over	hC@>
hoeft niet te	dQ66
hoeft u	URT?
hoeft u niet	]VI0
hoekstra	=:>m
hoeven	@J]L
hof	@<<e
hogar	O=PW
hogar #	BGAc
hoi	J<Be
hoi marieke	[JM@
hoja	AADj
hoja #	CKKa
hoja # de	CKKa
hoja _ de	CKKa
hola	B<Hd
hola carmen	YMS=
hola carmen :	YMS=
hold	B2aS
hold _ back	aM=Y
hold _ card	LAp.
hold _ us	YGW8
hold a card	OIe<
hold for	ZMW>
hold no	7:WU
hold with	YGW8
hold with us	YGW8
hold your	DKGa
holder	::<k
holen	kI;E
holen _ uns	eKD;
holen wir	mJB1
holen wir uns	eKD;
holiday	;?Gd
holiday :	NPa@
holli	Z>=Q
hollin	GJi6
hollinshaw	DDCb
hollow	BBCg
home	I2?l
home #	:FBj
home insurance	BG=e
home on	AKLa
homeowner	9>@j
hon	?;?j
hond	=?Bi
hondenbelast	=;X^
hondenbelast #	FKDa
honor	C^@G
honorair	fA2I
honorar	aV6?
honorar #	iE:7
honorario	K;8e
honorario de	AEEa
honorarium	X?IR
honorarnote	-Mo+
honorarrechnung	<?Gj
honoré	IDb<
hoofdsom	>:]R
hoofdsom _ staan	HCb;
hoofdsom blijft	HCb;
hoofdsom blijft staan	HCb;
hoogachtend	@=Af
hoor	[D?U
hora	C6aT
hora :	AIeA
hora : #	AIeA
hora _ #	=FVT
hora a	ML>b
hora a #	ML>b
horario	HLAb
horario de	HLAb
hors	".xE
hors _ :	6>h@
hors _ automatique	5Lq1
hors délai	J<f=
hors forfait	5>aW
hors prélèvement	3It,
hors prélèvement automatique	5Lq1
horst	@>@e
hospice	BEIa
hospital	QO1_
hospitalisation	;HaI
host	@@@f
hostel	DBFc
hot	GDIa
hotel	;9Bg
houd	:>m0
houden	eBW4
houden _ de	HJaA
houden _ in	fDC:
houden dit	bGH>
houden dit in	bGH>
houdt	SF@Y
hour	8VG[
hour : ¤	OHc>
hour _ are	ELd>
hour _ charg	HIc=
hour notice charg	HIc=
hous	O>=a
house	/^&W
household	T?6^
hoveniersbedrijf	D?Fa
how	ZX@I
how _ pay	@6QX
how _ read	Cd?;
how to	0YPQ
how to pay	36Ua
how to read	Cd?;
how your	C]@U
hoy	A]<Z
hr	>@Q^
hrb	CCCc
hrb #	CCCc
hrs	H5YV
hst	?=Be
hst #	FEGc
ht	<1Bl
hu	9GBf
hu _ #	;JEd
huber	Y;8^
hubiera	D_L?
hugo	X=8a
huis	,j*H
huisdierplan	]GP:
huissier	C=aG
huitaine	:Fg@
hun	@A[M
hund	R:=_
hundesteuer	E7Oa
hut	;G=j
huur	IEAa
huur _ ontvangen	_GM:
huur _ op	GL=]
huur april	8Ej8
huur mei	eDF5
huur van	[F7W
huurachterstand	9=[N
huurder	?G^I
huurdersnummer	ANAb
huurverhog	AK=a
huésp	GBb:
hw	G@@c
hw #	G@@c
hydro	?<=h
hygienist _ #	YJU:
hygienist visit	XJT=
hygienist visit #	YJU:
hypothécaire	aGN0
hälfte	1AdP
hälfte der	=Jf=
hè	hA;=
héritier	;DaT
höchsten	AI@d
höhe	XS;Q
höhe _ #	;?9i
höhe gutgeschrieben	;dCB
höhe von	EMBa
i # euro	KaFK
i # ¤	SE^;
i _ #	@LJa
i _ :	VGT@
i _ con	6KjB
i _ delle	ILj3
i _ di	9Ft/
i _ euro	KaFK
i _ non	[a?=
i _ pagamenti	[FR4
i _ the	8YPT
i _ this	?FUX
i _ vanno	BL@c
i _ verranno	WJ>X
i _ you	_B@G
i _ ¤	SE^;
i consumi	VFT>
i conti	DZ<P
i d	g@U3
i diritti	YG];
i e	HL9c
i e #	GM9j
i know	IGCa
i nostri	EGaF
i pagamenti delle	JMb<
i pedaggi	[JO>
i suoi	Z?LI
i suoi pagamenti	[FR4
i termini	?=YQ
i'd _ the	GUZ>
i'd put	GUZ>
i'd put the	GUZ>
i'm	;=:m
i've	UT?S
i've _ you	IaV4
i've put	gFD6
iban	R5o7
iban :	9Gt,
iban _ #	UC1U
iban de	>IFc
iban de #	>IFc
iban errato	GIb:
iban es	8LKi
iban es #	8LKi
iban it	_F8F
iban it #	_F8F
ibarlucea	=?6m
ibarlucea otal	DFDa
ibi se	eK>=
ich	9a/e
ich _ mich	EfA5
ich ermächtige	ELaA
ich ermächtige die	ELaA
ich hab	?a<G
ich hab mich	EfA5
ich mir	bFF=
ich nicht	Ha@M
id	i+"L
id #	=LNd
id # #	=LNd
id _ #	TF'a
ideal	l>U(
ideal :	>JQT
ideal : scan	ILe8
ideal _ #	lLE5
ideal _ afgebroken	/AaQ
ideal _ betalen	JK;c
ideal _ scan	IKk2
ideal betaald	jM98
ideal betal	];S(
ideal betal afgebroken	4Cl8
ideal of	DLj8
ideal te	JK;c
ideal te betalen	JK;c
idraulica	O<Ja
idrico	>EJa
ie	eI;A
ie #	eI<A
ie # zzz	^L?G
ie _ zzz	^L?G
ieder	@@_H
iets	R4VO
if	8FTc
if _ #	JN?a
if _ already	=Ll7
if _ by	BKDd
if _ have	;E_K
if _ is	BGAf
if _ isn't	ELEa
if _ paid	FK7j
if _ pay	.JaR
if _ rather	HLa@
if a	LK@^
if it	?JGd
if not	LMAa
if this	;DR[
if this is	JHDa
if you	<D_Q
if you already	>MeE
if you had	MNa@
if you have	;DbG
if you pay	.JaR
if you'd	EIaD
if you'd rather	HLa@
if you've already	KNc:
if your	5GjD
ignore	9aPF
ignore _ bill	@k9/
ignore _ invoice	Ib;D
ignore _ one	JbD>
ignore if	CK9g
ignore the	QFa5
ignore this	5cKF
ignore this bill	@k9/
ignore this invoice	Ib;D
ignore this one	JbD>
igual	]0_;
ihn	Q<=^
ihnen	2eNL
ihnen _ #	;6Qa
ihnen _ betrag	DDeF
ihnen _ die	G7aS
ihnen _ gebühr	C]O6
ihnen _ uns	:@k9
ihnen alle	IIj6
ihnen am	@;XS
ihnen am #	@;XS
ihnen den	;WYG
ihnen die	?[_*
ihnen die gebühr	C]O6
ihnen erlassen	?eC3
ihnen in	Q^==
ihnen irrtümlich	Ia=F
ihnen keine	HO>[
ihnen keine kosten	JaE>
ihnen liegt	<IXX
ihnen nach	HCk4
ihnen nicht	G@XT
ihnen zu	aGM=
ihr	a;EV
ihr _ :	9@YQ
ihr _ abschlag	LM=[
ihr _ aus	G@QW
ihr _ de	aMW;
ihr _ deckt	a:N2
ihr _ gilt	LM^?
ihr _ hat	T@[G
ihr _ im	WF:S
ihr _ ist	XYQ9
ihr _ kam	MMa?
ihr _ läuft	FHe:
ihr _ nicht	K=Aa
ihr _ reicht	RDY;
ihr _ weist	8aUI
ihr _ wird	a>b1
ihr _ wurde	:1Lc
ihr _ zahlt	gJM;
ihr _ zum	gB<9
ihr abo	?HBc
ihr abschlag	aNI@
ihr anteil	L>G^
ihr anteil :	@GMX
ihr arbeitgeber	n>E+
ihr austritt	>_Z3
ihr bisherig	8?i=
ihr dauerauftrag	a=R7
ihr dauerauftrag deckt	bAI9
ihr dauerauftrag läuft	FHe:
ihr eigenanteil	5CR]
ihr eigenanteil beträgt	>Kg8
ihr einspruch	BAm0
ihr guthaben	[2RE
ihr guthaben reicht	RDY;
ihr guthaben von	ZHO6
ihr guthaben wurde	@Jd@
ihr kartenkonto	:aT9
ihr konto	b5S>
ihr konto de	aMW;
ihr konto ist	U9SH
ihr konto wird	eMF9
ihr kundenkonto	]AZ9
ihr kundenkonto ist	^Aa4
ihr lastschriftmandat	B@J[
ihr neuer	HK:a
ihr neuer abschlag	LM>[
ihr rückstand	FL@_
ihr rückstand beträgt	FL@_
ihr verbrauch	9F?f
ihr widerruf	GaQ9
ihre _ #	8@U[
ihre _ :	N;8e
ihre _ am	YG9V
ihre _ aufbewahren	E?aD
ihre _ bereit	]CT0
ihre _ bezahlt	KB^7
ihre _ bis	BNBc
ihre _ bitte	;e@F
ihre _ bleiben	CKbB
ihre _ die	]J9Y
ihre _ erstattet	EGg=
ihre _ haben	F8k6
ihre _ hat	aBII
ihre _ keine	Ap,E
ihre _ konnte	GKa<
ihre _ nicht	4Bm6
ihre _ rechnung	.H[Y
ihre _ sie	kE5;
ihre _ vom	[6b3
ihre _ von	:7aO
ihre _ zahlt	]MP6
ihre _ zahlung	>DWO
ihre _ zu	lJ4E
ihre _ zur	>LeA
ihre _ übernimmt	bDO0
ihre ablage	Cb@?
ihre abschläge	a<CF
ihre abschläge haben	TBS=
ihre anschluss	D<[J
ihre anzahlung	;Aq.
ihre anzahlung haben	?Bc?
ihre freigabe	<Bd?
ihre guthaben	aHDA
ihre guthaben bleiben	CKbB
ihre hausverwaltung	dG?>
ihre hausverwaltung sie	dG?>
ihre konto	iG=8
ihre konto am	bMAA
ihre kosten	GDAb
ihre krankenkasse	Y8Z;
ihre krankenkasse bezahlt	KB^7
ihre krankenkasse erstattet	GGcA
ihre krankenkasse hat	aLJ>
ihre krankenkasse zahlt	^ML8
ihre kreditkarte	]Ca-
ihre kreditkarte konnte	GKa=
ihre kündigung	>^RE
ihre letzte	7DLa
ihre letzte rechnung	<JL[
ihre miete	dL??
ihre neue	@BXM
ihre selbstbeteiligung	9GOZ
ihre steuer	DYX6
ihre unterlagen	McG2
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<cBG
ihre unterlagen keine	Ea=K
ihre versicherung	T5GY
ihre versicherung hat	XDV8
ihre versicherung übernimmt	cEI5
ihre vorauszahlungen	;CYT
ihre zahlung	Q7OS
ihre zahlung vom	];R8
ihre zahlung zu	cL=F
ihre zahlung zur	>LeA
ihrem	_EN?
ihrem _ abbuchen	;JkP
ihrem _ abgebucht	hGB9
ihrem _ at	hJI8
ihrem _ aus	VGO?
ihrem _ bank	GMb@
ihrem _ bei	hND>
ihrem _ belastet	aGF@
ihrem _ de	gKN/
ihrem _ eingezogen	VH>a
ihrem _ nicht	;:l2
ihrem _ per	aJGD
ihrem _ verrechnet	V@QD
ihrem _ war	HK^?
ihrem arbeitgeber	aJH?
ihrem ausscheiden	=Ef>
ihrem e	GMb@
ihrem e bank	GMb@
ihrem gehalt	GC^>
ihrem girokonto	hIA;
ihrem guthaben	jA<?
ihrem guthaben aus	VGO?
ihrem guthaben verrechnet	aECM
ihrem gutschein	^JL?
ihrem konto abbuchen	;JkP
ihrem konto abgebucht	aGJ:
ihrem konto at	hJI8
ihrem konto bei	hND>
ihrem konto de	dLO2
ihrem postkonto	aJDF
ihren _ !	FI=a
ihren _ :	7kE,
ihren _ an	@C_D
ihren _ die	UK^;
ihren auftrag	EF;d
ihren dauerauftrag	_?MA
ihren lasten	Q2QP
ihren lasten :	@Hb?
ihren vertrag	ONc>
ihren wunsch	FEb>
ihrer	]KP<
ihrer _ #	XC<S
ihrer _ ab	dCCD
ihrer _ abgerechnet	VBX>
ihrer _ abgezogen	fG:B
ihrer _ einbehalten	aG@N
ihrer _ ist	EaS8
ihrer _ nicht	<@j9
ihrer _ rechnung	EWR?
ihrer _ vom	a>Q7
ihrer _ von	Yc6E
ihrer _ wird	<BdC
ihrer _ zurückgewiesen	9MgF
ihrer bank nicht	>Gf=
ihrer bank zurückgewiesen	9MgF
ihrer bestellung	AFCa
ihrer bestellung #	AFCa
ihrer gebäudeversicherung	cIAA
ihrer gebäudeversicherung ab	cIAA
ihrer information	Ud:=
ihrer karte	9El/
ihrer kasse	fA>:
ihrer kaution	g=,N
ihrer kaution abgezogen	fI;B
ihrer krankenkasse	O@[E
ihrer krankenkasse abgerechnet	QCa?
ihrer krankenkasse ein	GKg8
ihrer kreditkarte	a@M9
ihrer kreditkarte ist	PES=
ihrer rente	aF?L
ihrer rente einbehalten	aG@N
ihrer versicherung	CIh1
ihrer zahlung	W;T2
ii	Q8>W
iii	S9:W
ik	0eBW
ik _ het	XZ:K
ik had	HcD9
ik heb	?EEc
ik niet	Df:<
ik nog	B9c?
il #	XP@Q
il # %	8CR[
il # agosto	_GJ<
il # con	cNGF
il # del	_JT7
il # dicembre	@SEa
il # febbraio	]?,a
il # gennaio	J@;f
il # giugno	hCE9
il # luglio	?J[R
il # maggio	f2GD
il # marzo	l<B:
il # novembre	T?NO
il # settembre	DI?c
il :	-8eA
il : #	-8f@
il _ %	8CR[
il _ :	e@-O
il _ a	6dBV
il _ addebito	ZIU<
il _ agosto	_GJ<
il _ al	@>aJ
il _ appartient	KIe;
il _ archivio	BaO@
il _ assegno	WET>
il _ cauzionale	FFaC
il _ cliente	GH@^
il _ con	?@i@
il _ conto	W@QF
il _ copre	AKd<
il _ credito	c9N7
il _ dal	eGA@
il _ datore	GKa?
il _ debito	>G?d
il _ del	O5fF
il _ della	T/OV
il _ di	a>MG
il _ dicembre	@SEa
il _ documento	aI<B
il _ e	BD=e
il _ entro	KM4m
il _ era	IBa?
il _ faut	ADCa
il _ febbraio	]?,a
il _ gennaio	J@;f
il _ giugno	hCE9
il _ gli	@JaA
il _ il	_J:R
il _ in	L;YL
il _ la	:EdJ
il _ le	:l3=
il _ lo	V>QE
il _ luglio	?J[R
il _ maggio	f2GD
il _ manque	BE:d
il _ marzo	l<B:
il _ nella	B?@b
il _ novembre	T?NO
il _ onorario	XC>Q
il _ ordine	FX<^
il _ paga	7HJ_
il _ per	<XAa
il _ premio	LKb?
il _ regalo	]BL9
il _ resta	O9Ga
il _ reste	VC[<
il _ rinuncia	<i;6
il _ saldo	;EbR
il _ sarà	8;k5
il _ settembre	DI?c
il _ si	4:Lf
il _ sollecito	E>f?
il _ sul	RK]<
il _ tv	YHT5
il _ va	-6]Y
il _ viene	MDb2
il _ ¤	bM=S
il bollettino	^<BW
il bollettino non	aEN8
il bonifico entro	NO@a
il buono	ZBR8
il buono regalo	]BL9
il canone	^9Z)
il canone di	MJ^=
il canone tv	YHT5
il canone è	XDT@
il capitale	J;_R
il certificato	EGAa
il cliente	K;aI
il codice	9D]L
il comune	V0LT
il comune copre	AKd<
il comune di	EM_@
il condominio	_CZ1
il condominio non	?Fk7
il conguaglio	Z=V:
il consumatore	HJaD
il conto	Fh<:
il contributo	6Dq;
il corriere	>=l4
il corso	acE3
il corso di	acE3
il credito	e3:[
il credito di	T;T<
il creditore	>F_N
il danno	e>?=
il datore	aBH<
il datore di	aBH<
il debito	M[=X
il debitore	GKDa
il deposito	HBf:
il deposito cauzionale	FFaC
il dipendente	fC;;
il direttivo	8YQH
il direttivo le	;i5A
il direttivo non	J4kB
il diritto	FHAa
il disguido	Hb?@
il finanziamento	AAaI
il giorno	mDV1
il giorno #	nHQ2
il mancato	BECa
il mandato	AIg6
il manque	2=[V
il manque #	=Jf<
il martedì	BH<d
il modulo	9IhC
il modulo allegato	JLe:
il ne	I=J^
il ne reste	aD@I
il nido	MCb=
il noleggio	_G>K
il nostro	T@8Z
il nous	2?Pc
il numero	>@K_
il numero cliente	GH@^
il pagamento con	@Jf;
il pagamento della	8Gm6
il pagamento di	e>S,
il pagamento non	GZ@Z
il pagamento è	8KMe
il paziente	a>Q>
il posto	?E?d
il precedente	@^J<
il prelievo	BLg4
il premio	_;UB
il premio viene	TM[<
il presente documento	aI<B
il presente sollecito	F>g<
il preventivo	JEc?
il proprietario	N]F9
il proprio	E=aB
il proprio archivio	E=aB
il prossimo	UH7^
il pullman	<CZS
il reclamo	IHi5
il reclamo non	IHi5
il reste	>@M_
il reste #	@AHb
il resto	1<iJ
il resto è	?CfB
il ricorso	;aR.
il ricorso al	I@ZK
il rid	CLg6
il rimborso	9=z+
il rimborso al	CLaA
il rimborso del	GAcB
il saldo	F3XY
il saldo della	Q8aA
il servizio	>FXR
il suo archivio	He:F
il suo assegno	WET>
il suo bonifico	XBX7
il suo conto	W@QA
il suo credito	c9N7
il suo datore	GKa?
il suo debito	>G?d
il suo ordine	GY>Z
il suo pagamento	YGV-
il suo versamento	OHT?
il tecnico	dDG:
il termine	>A=h
il ticket	9]QP
il totale	p(["
il veicolo	FCe;
il verbale	>aMC
il verbale è	Bd?C
il versamento	4VAa
il vous	COb>
il vous appartient	KIe;
ilaria	DDGa
illustration	:lB5
illustration only	:lB5
ils	?=n5
im	G?SX
im _ #	?E@f
im _ :	WF6]
im _ des	HH=d
im _ mit	ELl3
im _ nicht	AEh1
im _ service	WHS@
im _ sind	FE@a
im _ von	Sd6<
im _ zu	3>P_
im auftrag	GKc<
im betrag	CB9h
im betrag sind	FE@a
im februar	eC=E
im foyer	GK3l
im full	WHS@
im full service	WHS@
im rückstand	1DbI
im vereinsheim	EJ@b
im vorau	a@QD
im vorau zu	6BVU
imke	A>Af
immer	ZB;Y
immeuble	^J<X
immobile	CIHb
immobiliare	?@8j
immobilière	ED?a
immondic	FEHa
immédiate	VDU=
immédiate _ par	DEaA
immédiate refusée	DEaA
immédiate refusée par	DEaA
immédiatement	F>f=
impaga	8:Hb
impagada	';fQ
impagado	+ALa
impago	80fI
impago de	FFcE
impasse	DKKa
impayé	)4jH
impayé _ #	>J^M
impayé _ de	EKAa
impayé est	EKAa
impayé est de	EKAa
impayée	5<dQ
impfung	<DGe
impianti	a<5[
implante	PFAa
imponibile	:;Ta
imponible	D@Fb
import	?CQ_
import vat	DFEb
important	825q
important information	A<@d
importe #	LH@^
importe # #	aB8O
importe # ¤	=QJX
importe :	42,x
importe : #	750s
importe _ #	@-"}
importe _ :	1?aI
importe _ a	6bl(
importe _ abonar	M?a=
importe _ cargará	cOFC
importe _ de	R7Ac
importe _ el	kEZ0
importe _ en	o;+A
importe _ la	Q9UQ
importe _ no	E?j-
importe _ pagar	a'W3
importe _ reducción	CG?b
importe _ zero	iA7C
importe _ ¤	;PE]
importe a	X#c,
importe a abonar	SNU@
importe a pagar	a'W3
importe completo	ZIV;
importe completo de	ZIV;
importe con	CG?b
importe con reducción	CG?b
importe de	H3VW
importe de #	@N?g
importe de la	S9SQ
importe declaración	F1Ge
importe declaración de	F1Ge
importe en	>JbF
importe para	?=dE
importe pendiente	EXb2
importe pendiente :	2?bF
importe pendiente zero	iA7C
importe que	dU?6
importe se	^FL;
importe se cargará	cOFC
importe sin	B?cH
importe sin abonar	B?cH
importe total	WSW*
importe total de	]V;L
importe ya	X]?L
importi _ sospeso	Z>V3
importi in	Y<V8
importi in sospeso	Z>V3
importo	QcI<
importo #	a"'R
importo # #	68@l
importo :	V76b
importo _ #	/RUO
importo _ a	;[;Y
importo _ al	VL@Z
importo _ dovuto	c7H?
importo _ nuovo	<=fC
importo _ pagare	=>i9
importo _ più	Bb?B
importo _ sospeso	a7a7
importo _ versare	^?K?
importo _ zero	Gn(6
importo _ ¤	(YXN
importo chf	;d4@
importo da	W6a3
importo da pagare	=>i9
importo da versare	^?K?
importo di	<=fC
importo di nuovo	<=fC
importo dovuto	-[c1
importo dovuto ¤	-_d-
importo in	^6Z7
importo in sospeso	a7a7
importo intero	CJ@b
importo non	Bb?B
importo non più	Bb?B
importo residuo	c,Y/
importo residuo #	68o2
importo residuo zero	n72B
importo ¤	*a>d
importo ¤ #	>)P]
impos	HLBb
impossible	.9v*
imposta	F3Fg
imposta _ bollo	:>Q[
imposta _ debito	a@P<
imposta _ fonte	NLZ>
imposta a	a@P<
imposta a debito	a@P<
imposta alla	NLZ>
imposta alla fonte	NLZ>
imposta di	7=Kd
imposta di bollo	:>Q[
imposte	I0Ea
imposte :	>DBc
imposte _ onorari	aBV3
imposte e	[?U6
imposte e onorari	aBV3
impresa	=;<g
imprescindible	8?n/
impresión	AZS:
impresión mecánica	HH^?
impreso	8DM_
impuesto	=;6m
impuesto de	AFFe
impuesto predial	GHJa
impuesto sobre	BDAc
imputation	aES3
imputé	r9;5
imputé _ la	iD=9
imputé _ votre	i@<8
imputé sur	o=94
imputé sur la	_FH@
imputé sur votre	i@<8
impôt	La2P
impôt #	O<LZ
impôt # :	YLR?
impôt _ :	YLR?
in # giorni	@HXO
in # payment	APEa
in # termijnen	ZM@Q
in # was	>I]K
in # will	aODH
in _ !	GGBb
in _ ;	AEm3
in _ a	h62P
in _ account	RNZ?
in _ all'isee	>e8=
in _ alle	NN;d
in _ amount	aAEG
in _ and	=NK_
in _ app	_=a9
in _ at	_M<K
in _ automatico	FJAa
in _ bestuurder	[DR4
in _ bite	BLFa
in _ but	EGg5
in _ c	XAV)
in _ card	]OT?
in _ con	N<f6
in _ da	?EXR
in _ dal	1AoB
in _ dalla	eI?;
in _ del	>FI]
in _ della	?HaA
in _ di	4:dM
in _ diretta	iG8C
in _ en	KNc<
in _ entro	Y>^>
in _ er	>b<Q
in _ erhalten	aIG<
in _ favour	ACh9
in _ fino	?D@d
in _ for	aCJ7
in _ form	EMe<
in _ from	aK>M
in _ g	YIQ>
in _ gebracht	VSL/
in _ giorni	@HXO
in _ grazie	aL=I
in _ hall	?IId
in _ huisdierplan	]GP:
in _ höhe	aW=A
in _ il	]MQ?
in _ in	@JEa
in _ incasso	kF7;
in _ installment	DMAa
in _ insufficiente	BJd<
in _ j	JE^;
in _ jahr	UKa;
in _ keer	aD8X
in _ la	68mK
in _ le	>aN5
in _ nebenkosten	TEZ8
in _ nessun	Da@?
in _ no	a;:U
in _ non	/EkZ
in _ now	=?WS
in _ nächsten	dT=<
in _ o	EH3k
in _ of	4NQY
in _ or	JNb=
in _ orde	VL@W
in _ overzicht	I?c?
in _ paga	]AN:
in _ part	NM=^
in _ pay	?HaC
in _ payment	<LZV
in _ plaat	ECa?
in _ please	AdJ8
in _ rate	SD]>
in _ raten	ZM@O
in _ risparmia	CJh5
in _ school	aMJ@
in _ see	XQX:
in _ settlement	h:G5
in _ si	d@DH
in _ so	T<Z8
in _ summe	DL>d
in _ teilen	FKAa
in _ termijnen	lBK)
in _ thank	aKH?
in _ to	DICa
in _ uw	REa7
in _ via	BJaD
in _ voordeel	8@PY
in _ was	>I]K
in _ wird	aO=O
in _ with	FGd3
in _ within	JGbA
in _ your	RE>^
in _ ¤	U:d4
in a	?B:k
in acconto	.Jo@
in addebito	e<2H
in addebito automatico	FJAa
in advance	9HHb
in agenzia	aJ9Z
in and	[I=X
in anticipo	aAM8
in any	JKBa
in arrear	EH7h
in assemblea	Ea=X
in assenza	IKaA
in assenza di	IKaA
in attesa	.>v-
in attesa di	BHf9
in automatico	fFF@
in automatico dalla	eI?;
in autopay	RAb4
in autopay and	;ITT
in autotutela	EfL7
in banca il	dIG;
in bar	TEY7
in bar erhalten	aIG<
in base	=dE=
in base all'isee	>e8=
in bij	6Hs5
in bij de	HLc@
in bij uw	6Hm;
in bolletta	BFh4
in busta	]@CN
in busta paga	^AN3
in by	?HEd
in c	VEU,
in c c	VEU,
in cash	Q:e<
in cash at	aN@A
in caso	H>WR
in caso di	>>ZQ
in contanti	[>c'
in contanti con	ANc>
in contanti g	YIQ>
in contanti grazie	bMA=
in conto	R9RN
in conto :	N<Da
in conto e	@MVR
in conto il	YFX8
in conto non	3Jr7
in conto risparmia	CJh5
in contract	[DQ7
in contract bestuurder	[DR4
in corso	bJCB
in court	fH?<
in credit	gK9B
in credit by	PW<T
in credit so	b=BJ
in data	]UK>
in data #	_UL:
in de app	:EaN
in de incasso	kF7;
in de plaat	ECa?
in debit	-GlK
in december	2==o
in den	UH7a
in den nebenkosten	TEZ8
in den nächsten	dT=<
in der	J3Ka
in der app	]DN9
in dieci	@>]K
in diesem jahr	UKa;
in difetto	AG?a
in dit	E;NW
in dit overzicht	I?c?
in drei	QG>_
in drie	^G8M
in drie keer	?MDb
in each	NOa@
in ebill	T:a<
in einer	CL;f
in einer summe	DL>d
in ending	VLV?
in ending #	VLV?
in error	?s<2
in error please	Hf>:
in forma diretta	gH9F
in full	of:#
in full #	?cA@
in full :	AeC9
in full by	Ra>G
in full on	OX@P
in full or	JNb=
in full see	XQX:
in full settlement	h:G5
in full thank	aKH?
in full with	aI7G
in full ¤	[H?L
in garanzia	Cn)4
in giornata	G@c?
in goede	VL@W
in goede orde	VL@W
in het	P/[K
in höhe	C=]H
in ihrem	=D]P
in ihrem e	GMb@
in ihrer	[D9X
in its	bI>@
in january	:GAj
in je	CJAa
in mancanza	F>Cc
in march	<TKa
in march please	ANaE
in meno	XI9_
in misura	?>l3
in misura insufficiente	BJd<
in mora	HCBa
in natura	3l;5
in november	FD@a
in october	?C?e
in omaggio	<]]<
in one	GKAc
in ons	99aH
in ons voordeel	@EUQ
in op	[?BO
in op #	=ET]
in op uw	fJ;A
in our	I=aH
in our favour	ACh9
in part	79q2
in parte	-=rB
in più	a:a>
in place	P6b>
in place for	WGO=
in place of	?;]P
in question	GGa@
in questo	MNZ=
in reception	IGh:
in rechnung	<@o0
in regola	W-d.
in reken	TRS1
in reken gebracht	^Y<2
in ritardo	A=^J
in rosso	0;cF
in sachen	>=<d
in sede	>M^S
in segreteria	P>OS
in sospeso	a0])
in studio	_IU4
in tabaccheria	[H1d
in termijnen	?GYX
in the account	cH>B
in the form	EMe<
in the hall	?IId
in the post	HaO<
in the school	aMJ@
in the ¤	LLd;
in three	<I7m
in tien	bBED
in tien keer	TK>W
in tien termijnen	bDM6
in tre	5EVT
in tre rate	7H_I
in tutto	<HBh
in twee	OG3c
in twee keer	_MF@
in two	KJ:a
in undici	aICA
in undici rate	aICA
in unica	[GU?
in unica soluzione	[GU?
in unserem	EK4k
in uw	B8bA
in uw huisdierplan	]GP:
in via	A-eS
in vier	]G=S
in voller	aX@=
in voller höhe	aX@=
in with	UE@W
in your	U8MP
in your account	UF;V
in your app	SN];
in your card	]OU?
in zwei	^N=K
in ¤	B7aO
in ¤ #	B7aO
inactivo	+8v6
inail	aC?B
inbegrepen	GFBa
inc	;9=l
incassa	^FI>
incassant	cMM=
incassant id	cMM=
incassare	ECe3
incassare _ #	;He=
incassare _ consegna	EI]?
incassare alla	EI]?
incassare alla consegna	EI]?
incassare ¤	;He=
incassare ¤ #	;He=
incassata	r(17
incassata il	jI@7
incassata tramite	cK@A
incassato	{/K"
incassato _ corriere	aG:E
incassato con	h>:6
incassato dal	aG:E
incassato dal corriere	aG:E
incasseren	r1O.
incasseren _ #	hD8;
incasseren _ op	eGH9
incasseren _ weer	9E^I
incasseren deze	=Fe<
incasseren het	cDB@
incasseren wij	[B]1
incasseren ¤	hD8;
incasseren ¤ #	hD8;
incassi	f>9C
incassi del	gE>8
incasso	P6k;
incasso #	h=>=
incasso # #	VF]6
incasso :	ICo,
incasso : ja	nL::
incasso : nee	0GjK
incasso : ¤	:Ig>
incasso ?	BOd@
incasso ? dan	BOaJ
incasso _ #	a:N@
incasso _ :	5Em4
incasso _ dan	BOaJ
incasso _ de	=Ko2
incasso _ gelukt	^J9Z
incasso _ in	DNbA
incasso _ ja	nL::
incasso _ nee	0GjK
incasso _ niet	0Kq>
incasso _ nog	NOa@
incasso _ u	9GeB
incasso _ vóór	ZKf1
incasso _ zero	2IoH
incasso _ ¤	:Ig>
incasso deze	;IPa
incasso en	LLa:
incasso gaat	DNd@
incasso gaat in	DNbA
incasso gestorneerd	ALc>
incasso is	THU5
incasso krijgt	?JXM
incasso krijgt u	?JXM
incasso loopt	NOa@
incasso loopt nog	NOa@
incasso mislukt	8?k=
incasso niet	S>LR
incasso op	oJ@3
incasso op #	oJ@3
incasso stopgezet	;Mo/
incasso teruggeboekt	=HUW
incasso van	O=EX
incasso van #	/CMe
incasso vanaf	@Je9
incasso ¤	Y?T0
incasso ¤ #	iB=1
incasso ¤ zero	2IoH
incassobureau	48[Q
incassodatum	{>8'
incassodatum #	x>:*
incassodatum # #	n@95
incassodatum _ #	r@71
incassokosten	+-k=
incl	8@:p
includ	K6WS
includ #	CN@d
includ # #	FODa
includ _ #	FODa
includ _ your	ZIZ2
includ in	aE]0
includ in your	ZIZ2
incluida	q643
incluida en	q643
incluido	W9^;
incluido _ el	TGa-
incluido _ la	RIa2
incluido _ su	VIS?
incluido en	[>Y9
incluido en el	ZJX6
incluido en la	RIa2
incluido en su	VIS?
inclusief	7<YT
incluye	@>SV
incombe	@?^J
income	=89l
income tax	GK9h
indemnité	?@Gc
indemnité _ pour	GIBa
indemnité forfaitaire	AE>f
indemnité forfaitaire pour	GIBa
indennizzo	8CcD
indennizzo automatico	8CdB
index	DC>c
indicada	X@Y8
indicada _ mota	VBV?
indicada j	VBV?
indicada j mota	VBV?
indicando	9J:j
indicare	GG>_
indicata	:BbL
indicati	H9n7
indicato	V^6J
indien	HA9g
indienen	;AGa
indietro	ELc?
indietro l'addebito	ELc?
indique	GI<a
indique _ número	IK>a
indirizzo	DBBa
ineen	6>dD
ines	DCBc
infantil	P::c
inferior	E[S:
inferiore	@Y^7
inferiore a	@Y^7
info	Oa2?
infolge	Fh89
información	AA6h
informamo	>LBg
informatie	GaT?
informatie _ betalen	BT^<
informatie over	<;l1
information	Vc?@
information :	?X^1
information ;	Qa;B
information _ no	DcDH
information _ this	GX?R
information au	cC<A
information only	]]9:
information only no	DcDH
informationen	B><d
informativa	_[0H
informativo	Xo7"
informativo no	?i;@
informazione	Qa?>
informazioni	58Mb
informe	<B]U
infortunio	j;@2
infracción	ENDa
infraction	;@@i
infraction :	BKLa
infringement	9UOR
infringement notice	?]QG
inférieur	JeC9
inférieur _ #	JeC9
inférieur à	JeC9
inférieur à #	JeC9
ingebrekestell	>?Ha
ingediend	bL>M
ingehouden	b.h"
ingehouden _ de	gB6;
ingehouden _ pensioen	_>P;
ingehouden _ salari	eF7>
ingehouden _ uw	tE;2
ingehouden op	~=1.
ingehouden op pensioen	_>P;
ingehouden op salari	eF7>
ingehouden op uw	tE;2
ingeleverd	>cBC
ingeschreven	:>[X
ingeschreven _ de	ECBa
ingeschreven bij	ECBa
ingeschreven bij de	ECBa
ingetrokken	"~Y"
ingetrokken _ #	@Z_=
ingetrokken _ deze	CHf?
ingetrokken betaal	CHf?
ingetrokken betaal deze	CHf?
ingevolge	dC<H
ingevolge de	dB=B
ingezetenen	A>Af
ingiuntivo	B>WP
ingreep	FS=]
ingresada	JLg7
ingresado	AJh9
ingresar #	99aN
ingresar # ¤	99aN
ingresar : #	1F]N
ingresar _ #	1F]N
ingresar _ ¤	99aN
ingresarla	6G^L
ingrese	<=k@
ingrese _ importe	>@l9
ingrese el	>@l9
ingrese el importe	>@l9
ingreso	>8Pd
ingreso _ cuenta	<Jg8
ingreso _ la	0KPk
ingreso de	XHO>
ingreso de #	XHO>
ingreso en	/KIp
ingreso en la	0KPk
ingresso	@J>c
inh	:;>h
inhoud	[>X4
inhoud _ salari	]?N9
inhoud op	a?P9
inhoud op salari	]?N9
inhouden	GHbC
inicia	>I^Q
inicial	78]]
inicio	DGDd
inkasso	3;h;
inkl	2;:s
inkomen	=3;l
inkomstenbelast	L@7f
inkomstenbelast #	=A>g
inleveren	41R_
inmuebl	=E@d
innen	i8N+
innen _ aflever	X@T;
innen _ via	d>P6
innen bij	X@T;
innen bij aflever	X@T;
innerhalb	<@M^
innerhalb _ monat	LKAa
innerhalb eine	LKAa
innerhalb eine monat	LKAa
innert	=>Fa
innert #	?CLY
innert # tagen	?CLY
innert _ tagen	>AKZ
inning	^@S=
inoltre	BF=d
inps	I>YU
inquilino	R>MY
ins	7;Mh
inschrijfgeld	;Rb-
inschrijfgeld vervalt	@[W/
inscription	5Q5j
inscripto	DGIa
inscrit	C?]N
inside	CbG8
insieme	^6MN
insieme all'affitto	kC7:
insoluta	/9u/
insolute	<EN[
insoluti	9HaK
insoluto	"Mv=
insoluto #	9Ge>
insoluto _ #	+=w/
insoluto _ ¤	9?XN
insoluto sdd	3?l7
inspection	=EWV
installment	D@5q
installment due	-MiE
installment due #	-MiE
installment paid	]NU8
installment paid #	]NU8
installment ¤	EMGa
installment ¤ #	EMGa
instalment	FL?c
instalment #	JC/f
instalment # :	@MJa
instalment # may	ANLa
instalment # of	dF;A
instalment :	6NEm
instalment : #	6NFl
instalment _ #	/K;w
instalment _ :	=J@g
instalment _ be	aMGB
instalment _ may	ANLa
instalment _ of	dF;A
instalment _ out	gKD;
instalment _ ¤	JI;e
instalment is	GOCa
instalment of	GG<g
instalment of ¤	OI?^
instalment on	aN[?
instalment receiv	YJZ5
instalment will	aNJ@
instalment will be	aNJ@
instalment ¤	@KCf
instalment ¤ #	@KCf
instead	EaBI
institution	@?UX
instruct	;FEg
instruction	P<d@
instruction _ been	GJeC
instruction _ your	AOdG
instruction _ ¤	ZMY;
instruction for	VMa5
instruction for ¤	ZMY;
instruction has	GJeC
instruction has been	GJeC
instruction held	THW>
instruction to	AOdG
instruction to your	AOdG
insufficiente	14x-
insufficiente _ ¤	C@e<
insuffisant	3Bx%
insuffisante	0Bo;
insuficiente	64j=
insur	>BAd
insurance	58[^
insurance #	9KaJ
insurance :	N@f0
insurance : ¤	YM[/
insurance _ #	:M=j
insurance _ directly	aEAC
insurance _ finish	@JVS
insurance _ paid	?JL[
insurance _ ¤	VK[:
insurance company	eBI7
insurance company directly	aEAC
insurance has	8FTW
insurance has finish	@JVS
insurance has paid	?JQV
insurance on	BFcG
insurance paid	4JVW
insurance paid #	@N?d
insurance payment	:J9k
insurance premium	]E?L
insurance to	eL8R
insurer _ agre	eK;C
insurer _ declin	:Hl8
insurer _ settl	bIR6
insurer _ the	ENaG
insurer _ us	PI@V
insurer has	T>TI
insurer has agre	eK;C
insurer pays	LH5a
insurer pays us	PI@V
int	S9:i
int #	7BCn
intanto	@Df:
integralmente	Lh<G
interac	=IG_
interamente	w;/0
interamente _ carico	eG;?
interamente _ suo	dE9E
interamente a	eG;?
interamente a carico	eG;?
interamente dal	dE9E
interamente dal suo	dE9E
interes	,3Na
interes _ demora	9@NZ
interes de	9@NZ
interes de demora	9@NZ
interesado	H@aB
interessi	./Ya
interessi _ #	@MCe
interessi _ mora	@:WS
interessi di	>8UW
interessi di mora	@:WS
interest	&.^c
interest :	JJ=e
interest _ on	DL=d
interest free	LL9f
interest from	DL>a
interest of	aL>K
interest of #	LN?c
interest on	?A]K
interest rate	>J8k
interest rate on	EL=d
interest runs	IKAa
interest zero	)/z#
interior	@^S>
interne	/eCR
internet	/3Sf
internet en	JM?a
internetbankieren	HKb?
interno	<=a[
intero	adH%
intero _ da	>?bG
intero dal	YA:Y
interruption	@D]L
intervention	7R^B
intervention _ #	85[Y
intervention _ votre	ZIU1
intervention de votre	ZIU1
intervention du	25m7
intervento	;T?c
interé	IH9g
intestatario	)4fN
intestatario :	AB6i
intestatario : eredi	EF>b
intestatario _ eredi	EF>b
intestato	;@[K
intestato a	>?aH
intrekken	:El5
intrekken van	:El5
intussen	FD@c
intussen betaald	NHbE
intégral	pCA@
intégral :	aO?M
intégralement	Cr=,
intérêt	7:?p
intérêt _ #	@D5k
intérêt de	>DQa
inutile	mG49
inv	"bHU
inv #	&VP[
inv # please	N<bG
inv _ please	N<bG
invece	<JS]
inviarci	7EaG
inviata	<VTP
inviato al	W?Y=
invita	CeI6
invita _ casa	CeA5
invita la	CeA5
invita la casa	CeA5
invitiamo	DFBb
invitiamo a	CFEa
invoic	Y8b3
invoic _ this	VB^3
invoic _ your	aHB>
invoic for	gE;:
invoic to	MIa;
invoice #	:RRQ
invoice # #	/:cN
invoice # :	[JU:
invoice # in	Fb;C
invoice # which	G;e@
invoice :	aE;Y
invoice : #	IL?c
invoice : ¤	bNF:
invoice _ #	1GR^
invoice _ a	AW8a
invoice _ been	Wh98
invoice _ do	AeCH
invoice _ for	aCIN
invoice _ full	bX4?
invoice _ in	;eC@
invoice _ inv	E?a@
invoice _ invoice	B?f8
invoice _ issu	LVZ@
invoice _ nil	e>:A
invoice _ not	J9j3
invoice _ remain	KH^@
invoice _ the	aYL8
invoice _ void	<k<>
invoice _ warranty	DAaD
invoice _ which	G;e@
invoice _ you	aHK=
invoice _ your	Q:YK
invoice _ ¤	a[=N
invoice as	IGc=
invoice as the	NKa@
invoice date	2IKl
invoice date :	.JKx
invoice follow	F^Z5
invoice for	HbBF
invoice for :	=BCb
invoice for warranty	DAaD
invoice for your	Q:YK
invoice for ¤	K^:X
invoice has	WUM7
invoice has been	Yd;:
invoice has not	A:hA
invoice in	cT5@
invoice in full	cT5@
invoice inv	KcH9
invoice inv #	KcH9
invoice is for	c<GM
invoice is not	PCZ8
invoice is void	<l0B
invoice no	=?Gf
invoice no #	=>If
invoice not	Ca@D
invoice of	<NXL
invoice of #	<P[F
invoice on	ZaA6
invoice on #	VaB8
invoice original	KH^?
invoice payable	E<f?
invoice payment	FJbB
invoice replac	B=h6
invoice sent	D@e>
invoice sent to	FEb@
invoice so	BJaB
invoice stand	NAg7
invoice statu	a[O'
invoice statu :	a[O'
invoice supersed	B:f=
invoice thank	ZIS=
invoice thank you	ZIS=
invoice total	:Y<U
invoice was	9Kk;
invorder	]=XG
invullen	:<q2
invullen _ en	DHaA
invullen en	CFd;
invullen in	B?_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	:9Ak
io	5APa
iron	BBDb
irpf	SS?T
irpf #	=B5m
irpf _ %	A>YW
irrtümlich	7{+*
irrtümlich _ bitte	Bi89
irrtümlich _ sie	Ka?C
irrtümlich an	Ka?C
irrtümlich an sie	Ka?C
irrtümlich erstellt	Fc@>
is #	N:4_
is # #	=KHa
is _ !	?J@c
is _ #	>@Ci
is _ :	_M<G
is _ ;	;aa8
is _ afgeschreven	;WQ>
is _ an	Gk59
is _ as	CLIa
is _ be	?MGc
is _ before	EG?b
is _ betaal	@Fm5
is _ betaald	qC-F
is _ bij	q<26
is _ bill	-:z%
is _ but	OOc=
is _ by	E<l<
is _ credit	aV?4
is _ de	MR[<
is _ debit	AIh/
is _ december	7I>i
is _ demand	C>e:
is _ deze	6Af?
is _ die	0ag-
is _ due	9=TU
is _ duplicate	FEb@
is _ easiest	GNe;
is _ eigen	5Fl8
is _ enough	9EcI
is _ er	aR:8
is _ estimate	Jc>?
is _ factuur	Gh8@
is _ final	MKd?
is _ for	i85P
is _ from	aI6T
is _ gecrediteerd	;ZQE
is _ gelukt	)CfO
is _ helemaal	:Bg?
is _ het	YYE?
is _ in	H;M[
is _ its	MeD6
is _ kwijtgescholden	UYJ9
is _ laat	JEaB
is _ maak	CIl4
is _ meer	F^P?
is _ mogelijk	<@k9
is _ niet	R6QS
is _ no	89bT
is _ of	?Fd>
is _ once	ALh8
is _ ongeluk	=^JL
is _ op	];.X
is _ opeisbaar	>@XS
is _ or	DK@a
is _ our	aL@R
is _ outstand	b@;J
is _ paid	fB:Q
is _ pay	BLi8
is _ payable	DKaB
is _ payment	GMl3
is _ receipt	b;R3
is _ reken	/nN/
is _ responsibility	@GK[
is _ separately	@G]I
is _ te	>_P@
is _ to	KS_<
is _ u	"sNF
is _ until	>G?e
is _ up	^CV6
is _ uw	OaQ=
is _ verrekend	=JfH
is _ voldaan	a?BL
is _ voor	MAa3
is _ waarvoor	RG?X
is _ we	]@?O
is _ wij	DEdB
is _ your	f2CS
is _ ¤	T?QO
is a	I3ZX
is a bill	1@p6
is a credit	F[^9
is a demand	C>e:
is a duplicate	FEb@
is actief	fK=:
is added	CH@f
is afgewezen	I<bA
is al	U=QI
is al verrekend	4NjJ
is an estimate	Jc>?
is at	=D6l
is being	bIE=
is belast	^J=I
is betaald	K8e@
is bij	^<HF
is bij het	^HG=
is bij ons	aII?
is bill	Q;XC
is bill for	h==8
is bill to	@Kd<
is binnen	c4T<
is book	CGHb
is cancell	FR>Z
is clear	iF5=
is clos	Za1J
is dan	JN?a
is dat	CG>a
is de	D5fR
is done	@^HE
is door uw	9Hm9
is due	'hMI
is due #	DL>i
is due at	KNe<
is due by	@FYN
is due on	6V9h
is due within	MK9e
is een	<D^L
is enclos	LC@a
is fine	AG;d
is for	l,UC
is for you	DNi9
is for your	o36Q
is geannuleerd	7cCH
is gecrediteerd	?aDH
is geen factuur	Gi5A
is geen reken	0y*9
is gegrond	Cf<7
is gegrond de	Cf<7
is geheel	kH4C
is geheel kwijtgescholden	g4GK
is gelukt	lE5A
is gestopt	;EZS
is gestorneerd	?FdE
is geweigerd	+CjM
is given	FIa@
is held	?Gf>
is helemaal	gC:;
is helemaal bij	gC:;
is het	>7RZ
is in	ME8k
is in credit	cT1A
is in debit	3Lo5
is ingehouden	aIC@
is ingehouden op	aIC@
is ingetrokken	6eCE
is ingetrokken betaal	CHf?
is just	gF;;
is komen	>_P@
is komen te	>_P@
is mislukt	RGb1
is need	UUO?
is niet	"@|<
is niet afgeschreven	;WQ>
is niet gelukt	)CfO
is niet helemaal	:Bg?
is niet meer	F^P?
is niet mogelijk	M@c>
is no	DR7^
is nog	96Oa
is nog niet	:6Q_
is not	@LXN
is not an	Gk59
is noth	Z^.6
is noth outstand	b@>C
is noth to	Ob3;
is now	]6UC
is now a	?EWT
is now due	?@[M
is now payable	DKaB
is now your	@Jc@
is nu	<>aL
is nu opeisbaar	BDb>
is off	*8[R
is off for	6DLa
is on	eS+E
is on #	JD@_
is on its	MeD6
is on the	CDJa
is ongegrond	B:VS
is op	=-TZ
is op #	G7]F
is open	<FaH
is owing	?b@A
is paid	Z>TB
is paid up	jK97
is payable	3EbM
is payable by	GKf;
is paying	cMB;
is per	7g=H
is per ongeluk	=^JL
is receiv	DIAc
is reduc	KJh9
is reduc by	KJh8
is remov	Le9>
is requir	h9:V
is schedul for	[M?I
is settl	:;eI
is shown	9LcI
is still	6CgF
is still due	ELb>
is taken	f@J8
is te laat	JEaB
is the	C@_I
is the easiest	GNe;
is to	>K>i
is to be	?MGc
is u	Ce;:
is unpaid	HLAa
is up	dA0O
is up to	fK6>
is uw	:^LJ
is van	T^-Q
is van #	>^BH
is vereffend	Z?W0
is verlopen	+:y/
is verlopen en	<IeC
is verrekend	]EX3
is verrekend met	eF<H
is vervallen	%Wi#
is vervallen u	:_R@
is verwerkt	>@TS
is void	3fQA
is voldaan	_DG<
is volledig	Ra6C
is volledig kwijtgescholden	=aBH
is voor	(PgE
is voor eigen	5Fi>
is voor u	@Ej7
is voor uw	@ZY6
is what	7EaQ
is withdrawn	?g3B
is wrong	NL<c
is your	45r?
is your final	MKd?
is your responsibility	@GK[
is your to	CJm2
is ¤	Q2@a
is ¤ #	Q2@a
isapre	a77Y
iscritto	<?6k
isee	.QUX
isee sotto	:a?Q
isee valido	<;XV
isn't	/:=p
issu	<]-_
issu #	7AJq
issu # #	CGLb
issu _ #	O<Ca
issu _ error	HeD8
issu _ january	EJOa
issu against	ZUE@
issu for	Ia>J
issu in	HdD8
issu in error	HeD8
issue	>G?m
issue a	IKDa
issuer	ENd;
ist #	IA=d
ist _ abgeschlossen	c<=D
ist _ abgezogen	;EH]
ist _ am	<F8j
ist _ ausgeglichen	)>v)
ist _ beglichen	l@6;
ist _ bezahlt	NAZ/
ist _ bitte	:Nq/
ist _ das	Bf8D
ist _ dem	aF<P
ist _ den	WE<]
ist _ der	-8aT
ist _ eingegangen	O]9W
ist _ einspruch	@<WV
ist _ erforderlich	aEAM
ist _ erste	8HdL
ist _ es	;Wc5
ist _ für	dH;:
ist _ ihr	S:FY
ist _ ihre	bX8?
ist _ lastschrift	HNb>
ist _ mahnung	HIi2
ist _ mehr	_=AX
ist _ nicht	.Rn0
ist _ offen	a7SE
ist _ rechnung	Rl+D
ist _ schreiben	CDaD
ist _ uns	VE[>
ist _ verfahren	6Bl5
ist _ weil	_HS<
ist _ wenn	:JSY
ist _ wir	WFU:
ist _ zahlung	^G=B
ist _ zu	PbG@
ist _ zum	LL?a
ist _ überweisung	3>cV
ist abgelaufen	FKg9
ist abgelehnt	LGb=
ist alle	lF27
ist am	J:8g
ist am #	U=:]
ist an	.@aG
ist an die	CDb=
ist auf	aE:X
ist auf dem	aF@F
ist aufgehoben	Bk85
ist ausgeglichen	v?#3
ist bei	>7o=
ist bei uns	VE[>
ist bereit	F;VW
ist bereit beglichen	aFAI
ist bereit bezahlt	DAa:
ist bezahlt wir	aIAC
ist binnen	JM@_
ist bis	@>Bf
ist bis zum	LL?a
ist damit	_Z4@
ist damit abgeschlossen	c<=D
ist das	4?fF
ist das verfahren	6Bl5
ist der	27Fm
ist die	%PQc
ist die rechnung	6eBT
ist dies schreiben	CDaD
ist diese	fC@J
ist diese rechnung	hD5P
ist durch	YKR5
ist durch ihr	T;S=
ist durch ihre	cX8>
ist eingegangen	<FWU
ist eingestellt	?aG@
ist einzuzahlen	E<f:
ist erloschen	GHi8
ist erloschen bitte	KKh:
ist es	?A9i
ist fehlgeschlagen	4FmA
ist fällig	<H=f
ist fällig am	<H=f
ist für	RF?[
ist gegenstandslo	8|'+
ist gegenstandslo die	GbCE
ist hinfällig	:h:?
ist ihr	@CNU
ist in	jC79
ist keine	VY2G
ist keine rechnung	Dg=9
ist keine zahlung	^G=B
ist mit	5BgE
ist nicht	[X=O
ist nicht ausgeglichen	)>v)
ist nicht erforderlich	aEAM
ist nicht mehr	a@HD
ist nicht möglich	EJd=
ist nicht zu	Wg79
ist noch	/3m@
ist noch nicht	89p;
ist noch zu	BAi7
ist nur für	dH;:
ist schon	^EL3
ist storniert	GOZ@
ist trotz	F?aM
ist ungültig	B?d>
ist vollständig	gL::
ist von	9Je?
ist weiterhin	E:g=
ist weiterhin offen	E:g=
ist zum	8]CS
ist über	FBBa
istanza	B;j9
istanza _ autotutela	GDa@
istanza di	C<g=
istanza di autotutela	GDa@
istat	C97q
istituto	CCDa
istituto comprensivo	CCEa
it	JM=e
it #	kF6?
it _ #	QF?X
it _ :	aMEE
it _ a	GI?e
it _ been	BDBa
it _ by	DIAf
it _ clear	aN>K
it _ declin	?EaC
it _ do	ELaE
it _ from	>Lg<
it _ i	aIAK
it _ it	aK=N
it _ not	^I<V
it _ on	cK@A
it _ paid	DNIa
it _ sent	Kc:B
it _ so	XN^>
it _ the	N@NW
it _ to	bKMB
it _ us	>IXS
it _ ¤	DC7i
it again	dTN;
it again on	eMI<
it and	MI;]
it as	aEU=
it at	;LaX
it at the	;MdJ
it back	;CgE
it back from	>Lg<
it by	@GXV
it cost	aJJD
it goes	DLGa
it is	^?;W
it is clear	aN>K
it is not	_I=U
it now	@Hg=
it off	@LGc
it on	bBOE
it on #	>MHe
it out	?DN]
it over	bNBC
it so	;E9j
it this	F@^F
it up	8X?e
it was declin	?EaC
it was sent	Kc:B
it with	:YQN
it within	NG6j
it within #	NG6j
it won't	AHBa
it'll	dJ?A
it's	H6:m
it's _ #	CIDb
it's ¤	CJDa
it's ¤ #	CJDa
item	?;aW
item :	=H<k
its _ ;	CMk/
its _ of	8Ml9
its _ the	FKf6
its part	@Li7
its part ;	FNa>
its share	/J_L
its share the	JNf8
its way	MdD8
itself	L<aL
itself remain	BCg@
iuv	;d9O
iv	<=?i
iva #	:B4}
iva # %	@D9v
iva _ #	VA:e
iva _ %	>BNe
iva _ zero	45j<
iva art	FGFd
iva art #	FGFd
iva compresa	2CFp
iva esente	45j<
iva esente zero	45j<
iva zero	EG_@
iva zero %	EG_@
ivtm	X^N;
j	g-GG
j mot	QGY8
j mota	VBV?
j mott	WCV3
j pruett	cN?@
j'ai	7Y2a
ja	n7,I
jaar	>DIb
jaar :	:>m2
jaar _ de	X=VH
jaar aan	eE@<
jaar in	FIb=
jaar na	HI9g
jaarafreken	7Xd6
jaarnota	aC7X
jahr	Q6VN
jahr #	:BaH
jahr :	;EOY
jahr : #	;EOY
jahr _ #	9DL^
jahr _ der	YH^;
jahr _ nicht	IDaA
jahr hat	XG@Y
jahre	90P_
jahre aufbewahren	LH5i
jahren	IJ6e
jahresabrechnung	P<C]
jahresabrechnung _ sich	ZCW9
jahresabrechnung ergibt	ZCW9
jahresabrechnung ergibt sich	ZCW9
jahresbeitrag	R<RM
jahresbeitrag #	EI?c
jahresbeitrag _ #	PF:[
jahresbetrag	>B9l
jahreshauptversammlung	BH>c
jahresrechnung	79k7
jamai	=[JN
jan	O;C]
jan #	V<UK
jan # #	S=*a
jan # :	7N;m
jan # and	HM@d
jan # to	COMa
jan :	8A8n
jan _ #	O<'c
jan _ :	3L6r
jan _ and	HM@d
jan _ to	COMa
jan _ ¤	FNAa
jan mar	:HId
jan to	AMGd
januar	;K,u
januar #	M<8i
januar _ #	;FBd
januar _ wir	F_H?
januar an	HMa@
januari	PA?^
januari #	SA;Y
januari # :	bK<A
januari # ¤	cLE?
januari _ #	OC5]
januari _ :	aK;C
januari _ dan	JN@_
januari _ dank	8OgE
januari _ de	@M=e
januari _ niet	D?f;
januari _ op	@J@d
januari _ ¤	^H<I
januari de	>MIa
januari nog	F?f:
januari nog niet	F?f:
januari van	eKA>
januari ¤	RE;V
januari ¤ #	RE;V
january	RF:a
january #	XF<]
january # #	UA=T
january # :	8NDm
january # and	eIB>
january # balance	DOGd
january # march	3NOm
january # please	HNGa
january # so	JHEa
january # we	GLBb
january # your	>LHe
january # ¤	6JFo
january _ #	T@9V
january _ :	7LCn
january _ and	eIB>
january _ balance	DOGd
january _ for	ZJ?I
january _ is	[J<M
january _ march	2NMo
january _ please	FNEb
january _ so	JHEa
january _ the	AKGf
january _ this	EWX>
january _ we	GLBb
january _ ¤	6JFp
january please	@GXR
january so this	EWX>
janv	]H=G
janvier	[=9Y
janvier #	TB)a
janvier # #	8LHi
janvier # :	=NGe
janvier _ :	9MBi
janvier _ le	_>Z7
janvier et	cH<C
janvier la	:Fj8
janvier pour	P@a=
janvier pour le	R@^6
jardin	A@Bd
jaren	9A9k
je	V;4g
je #	VI>V
je # ¤	XJ>T
je _ !	^K<K
je _ #	8GQ^
je _ afschrijven	9NKe
je _ bent	?K;e
je _ betaalt	_EI:
je _ contributie	DWX9
je _ door	WLY<
je _ gaat	DJbB
je _ in	EG?b
je _ is	d?J2
je _ le	FE>b
je _ les	BJ>e
je _ niet	GFg>
je _ van	cLBC
je _ voor	X=QA
je _ vous	?dD@
je _ worden	<@m0
je _ zelf	;HST
je _ ¤	XJ>T
je abonnement	KF^@
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	ALj7
je betal	ZBR@
je betal voor	^EN6
je creditcard	LEc7
je dat	?IbC
je de	DWX9
je de contributie	DWX9
je deze	;:Kc
je gewoon	WLV@
je gewoon door	WLY<
je hebt	9X[L
je kunt	DX?X
je licentie	RI[?
je machtig	cID7
je n'ai	@JaF
je ne	;V7^
je ne vous	AeE9
je rechnung	HKc=
je reken	Z>SC
je reken afschrijven	9NKe
je salari	^L<T
je vous	V?HT
je wel	YN:P
je werkgever	QJa9
jean	5<1s
jede	aC2R
jede jahr	cI;C
jeden	ED>d
jeder	==9j
jederzeit	Y?n,
jederzeit im	aKX9
jene	BaK=
jene _ #	BaK=
jene vom	BaK=
jene vom #	BaK=
jens	8::m
jersey	:FBj
jeter	Ck49
jetez	=l27
jetzt	A9Af
jeudi	DDGa
jeugdfond	r8D&
jeugdfond betaalt	XIV:
jeugdfond sport	q<20
jeweil	aC2M
jeweil #	XH?N
jeweil zum	BM@b
job	9T=a
jobcenter	f6j#
jobcenter _ die	RK>W
jobcenter zahlt	QK[8
jobcenter überweist	aLS7
jobticket	_DN@
joe	X?XG
joignez	:=aO
joignez un	HCc>
join	SC@[
joindre	':aW
joindre un	1=o@
joint	E=Oa
jointe	CHBa
jona	97]X
joost	DEBa
jori	]==H
josiane	DBHb
josé	CDAb
jour	TC?^
jour #	aHE@
jour # ¤	bHE>
jour :	R>SI
jour : #	jF86
jour : zero	.ESe
jour _ #	fD7>
jour _ de	@J[K
jour _ vos	aIG;
jour _ vous	JJa@
jour _ zero	.ESe
jour _ ¤	TC=Y
jour _ à	[D5d
jour aprè	FK?a
jour de	SZ=O
jour de vos	aIG;
jour le	HIc>
jour même	JDd<
jour ouvré	aH;O
jour pour vous	JJd;
journal	DD>d
journey	ALIa
judgment	?FHb
judicial	ZG;V
judo	O=YK
juev	CHAb
juev _ #	EIDa
jugendamt	[;QH
jugendamt übernimmt	VIY?
juillet #	;LCg
juin	aGID
juin #	KE8^
juin _ par	IW[4
juiste	<d@?
jul	1>Td
jul #	;EBi
jul sep	?BCb
juli	V+aC
juli #	4G?r
juli :	;H9i
juli _ #	DJ?a
julio	S@NP
julio _ #	RE=X
julio de	SF=V
julio de #	SF=V
july #	:G8x
july # #	AIHf
july # and	aHEB
july # ¤	KOAb
july _ #	AIHf
july _ and	aHEB
july _ ¤	KOAb
jun	g<7C
june #	GM.p
june # #	<ADk
june # :	;NEd
june : ¤	JN9f
june _ #	;B@l
june _ :	;NEd
june _ the	KM[@
june _ you	BLa@
june _ ¤	MM:c
june and	QK];
juni #	L54d
juni # :	DJ?b
juni :	@3_I
juni _ #	G=bH
juni _ :	DJ?b
juni _ die	6Gl9
juni _ is	>Dg9
juni _ op	J_N<
juni tot	GFa@
juni ¤	IG@a
juni ¤ #	IG@a
junio _ #	WA>U
junio de	=DEe
junio de #	=DEe
junio y	^XP/
junior	P<=a
junta	EKAd
junta #	CJDa
junta _ #	<IDd
junta _ le	Bf8B
junta _ no	H3jH
junta de	<DFf
junta directiva	;Wa5
junta directiva le	Bf8B
junta directiva no	H3jD
junto	aJ<Q
junto con	aJ<Q
juridictionnelle	^:b3
juridictionnelle _ :	a@I?
juridictionnelle partielle	AHf;
juridictionnelle totale	b@<C
juridictionnelle totale :	b@<C
jurídica	HAe9
jurídica gratuita	EDb>
jusqu'au	H>@d
jusqu'au #	K?:f
jusqu'au # #	JD<a
jusqu'au # février	?IEd
jusqu'au # janvier	GH7f
jusqu'au _ #	JD<a
jusqu'au _ février	?IEd
jusqu'au _ intégral	@H^E
jusqu'au _ janvier	GH7f
jusqu'au paiement	>FXK
jusqu'au paiement intégral	@H^E
jusqu'à	=Bj:
just	i@?H
just _ you	bIA?
just a	cK?C
just so	bIA?
just so you	bIA?
justice	BA>g
justificante	E/kB
justificante _ el	F@c<
justificante _ pago	^:U2
justificante de	^:U2
justificante de pago	^:U2
justificante sin	F>e<
justificatif	YGg.
justificatif _ paiement	ZHY4
justificatif de	ZHY4
justificatif de paiement	ZHY4
justitie	E[R<
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	AJ>e
jährlich	M96g
jänner	892v
jänner #	>?>j
jörg	><>i
k	4U6[
k #	G7@e
k _ #	7gD<
k:after	I=WY
k:after _ before	0HeP
k:after _ bill	9YZD
k:after _ can	GHBa
k:after _ cancel	K?^K
k:after _ contract	HJd<
k:after _ dated	BLAf
k:after _ deliver	HMb?
k:after _ goeson	dGT8
k:after _ if	<LbD
k:after _ insurance	@G_J
k:after _ money	l<AA
k:after _ not	R@;c
k:after _ owed	=H@g
k:after _ pay	V5[7
k:after _ refund	^FP3
k:after _ rent	MMa@
k:after _ send	>?q3
k:after _ starts	>I_K
k:after _ subscri	OAa?
k:after _ tell	;_7Q
k:after _ we	>9Ha
k:after _ year	?GPV
k:after amount	95fI
k:after before	iJ5J
k:after before money	iJ5J
k:after cancel	A9ZT
k:after dated	KB0m
k:after dated money	BNGa
k:after day	=;Fd
k:after debit	5?mC
k:after ends	B==i
k:after instalment	;DDb
k:after insurance	;Nf<
k:after lateby	;GEc
k:after money	;9eF
k:after month	1GiG
k:after month pay	4Lm3
k:after not	<9]S
k:after owed	19Z[
k:after owed dated	BMHc
k:after paid	BIaG
k:after pay	f7a-
k:after pay money	vK*:
k:after pay you	eDD0
k:after premium	@1k?
k:after premium pay	I:g9
k:after price	9Du-
k:after price money	<Il5
k:after received	:XH^
k:after received pay	]J6b
k:after received you	3bNP
k:after refund	UXX0
k:after refund money	OAW<
k:after send	>@gF
k:after visit	gAK5
k:after we	D,i@
k:after we if	<Ld@
k:after we you	>Gf:
k:after year	R;HZ
k:after you	QQW;
k:after you before	0NkA
k:after you bill	I^?Q
k:after you debit	VNP?
k:after you deliver	IMc<
k:after you insurance	@Hl5
k:after you money	<FXR
k:after you pay	_:O1
k:after you refund	_FH;
k:already _ already	;HbF
k:already _ amount	%9iK
k:already _ bill	a9CN
k:already _ by	CJHb
k:already _ cancel	;DdG
k:already _ day	OJ8f
k:already _ debit	dHI@
k:already _ deliver	_F8S
k:already _ from	[M>R
k:already _ instalment	RKh)
k:already _ insurance	eAC;
k:already _ money	-ai;
k:already _ must	AKe<
k:already _ not	[4GV
k:already _ paid	Q@Z;
k:already _ pay	GMj1
k:already _ please	^<LK
k:already _ tell	:AUX
k:already _ valid	Ja@E
k:already _ we	;:Ib
k:already amount	/Wb@
k:already amount pay	:9k=
k:already apply	3=n:
k:already bill	j;8Q
k:already by	HG=e
k:already cancel	T;[A
k:already contract	_L?H
k:already debit	[@p"
k:already debit you	eI=C
k:already discount	YA^4
k:already dunning	@X[8
k:already ends	fBC>
k:already from	aCIA
k:already if	Y?VF
k:already insurance	Fc;=
k:already itself	^?O9
k:already itself not	E?h?
k:already lateby	;DdB
k:already money	+bd2
k:already money amount	@ONW
k:already month	VCW?
k:already month debit	RJa0
k:already must	4GYT
k:already new	aGY1
k:already not	.s>O
k:already not if	-S[Q
k:already not money	J_I:
k:already not owed	]S<=
k:already not pay	EaKD
k:already not you	/c[6
k:already owed	2EnA
k:already paid	f:;T
k:already paid bill	a<S-
k:already paid can	DEh>
k:already paid money	6C]]
k:already paid not	]:LJ
k:already paid please	aBGH
k:already paid tell	:EmH
k:already paid thanks	<JP[
k:already paid you	aC>R
k:already pay	f-d"
k:already pay already	?Id;
k:already pay by	>McJ
k:already pay money	F<gC
k:already pay not	2KTZ
k:already pay you	X@a.
k:already premium	5Aj=
k:already send	2=ZZ
k:already tell you	LN?a
k:already we pay	SM7_
k:already you	r+E=
k:already you bill	=IL_
k:already you insurance	eAC;
k:already you money	5Fp4
k:already you not	l?77
k:already you pay	W@U6
k:already you we	R>aC
k:amount _ after	T@a+
k:amount _ already	pB,D
k:amount _ apply	>c9X
k:amount _ bill	KeY)
k:amount _ by	<CMb
k:amount _ can	9HeI
k:amount _ contract	FNd=
k:amount _ dated	cIQ:
k:amount _ debit	aD[:
k:amount _ deliver	:HcG
k:amount _ from	lCK3
k:amount _ guarantee	C?c5
k:amount _ if	F@ZV
k:amount _ instalment	YF_1
k:amount _ lateby	6I_O
k:amount _ month	G<^N
k:amount _ must	9IaP
k:amount _ new	VKV@
k:amount _ not	RWQ9
k:amount _ owed	dDa.
k:amount _ paid	dDK=
k:amount _ pay	UFX@
k:amount _ period	gH<=
k:amount _ permit	QGY8
k:amount _ received	Y7X.
k:amount _ refund	Yi;(
k:amount _ rent	NF^8
k:amount _ tell	g;?G
k:amount _ we	N1aD
k:amount _ within	CH8i
k:amount _ year	:MP[
k:amount _ you	oGA:
k:amount after	SJ_1
k:amount after money	0F^O
k:amount after pay	nK2>
k:amount after you	Z?Q.
k:amount already	oGL'
k:amount apply	@CTZ
k:amount apply you	@KZT
k:amount before	*9aa
k:amount before money	8Fk@
k:amount before you	<=aT
k:amount bill	bY(S
k:amount bill if	cK?M
k:amount bill money	D>Bb
k:amount by	3UPU
k:amount cancel	;i8D
k:amount cancel bill	<d@J
k:amount closed	5BaG
k:amount dated	FLaE
k:amount day	cF:M
k:amount day you	fI@7
k:amount debit	z7@5
k:amount debit money	UF@S
k:amount debit not	i0?J
k:amount deliver	:@r1
k:amount ends	c@IA
k:amount ends you	hLE9
k:amount form	ZJU7
k:amount goeson	^:P3
k:amount goeson owed	@?f?
k:amount guarantee	cK@>
k:amount if	XDT?
k:amount if already	gH5J
k:amount if debit	cOFC
k:amount if pay	6Dl<
k:amount itself	[JV7
k:amount itself you	bMCD
k:amount lateby	;CN_
k:amount leave	aLH=
k:amount leave you	aLH=
k:amount money	9YK^
k:amount money amount	:LgB
k:amount money debit	sI;5
k:amount money if	AN;h
k:amount money month	6KkD
k:amount money must	=KYV
k:amount money not	=Rd9
k:amount money paid	fCI6
k:amount money received	Y;^"
k:amount money rent	PLW>
k:amount money we	?GXS
k:amount month	0AgX
k:amount must	5EdK
k:amount must paid	9KcB
k:amount must pay	KJa@
k:amount new	?6PY
k:amount not	.XeF
k:amount not apply	?c@E
k:amount not can	=Lh;
k:amount not debit	6Bo;
k:amount not itself	9EUa
k:amount not owed	XVE<
k:amount not we	BI>e
k:amount not you	@?La
k:amount owed	e1^6
k:amount owed after	a@N0
k:amount owed before	=KaI
k:amount owed by	HL5l
k:amount owed dated	]JZ9
k:amount owed pay	aJZ7
k:amount owed you	iL<;
k:amount paid	m6G=
k:amount paid by	>NGe
k:amount paid money	8:VY
k:amount paid you	s=05
k:amount pay	].LS
k:amount pay money	T>MT
k:amount pay not	eX?0
k:amount pay we	>MTU
k:amount pay you	3It3
k:amount period	CE:e
k:amount permit	mI75
k:amount please	H;_H
k:amount please amount	aLM:
k:amount please money	HIb;
k:amount please not	G?c@
k:amount please pay	6KkE
k:amount please you	NB<d
k:amount premium	@FaK
k:amount received	l6@=
k:amount refund	Mt0%
k:amount refund money	=p1/
k:amount refund you	[_88
k:amount rent	mH1D
k:amount send	M=QV
k:amount starts	-*v(
k:amount tell	VQ8R
k:amount thanks	r;22
k:amount unless	ZKV@
k:amount we money	==o6
k:amount we not	<B_M
k:amount we please	:CWQ
k:amount within	CKAb
k:amount year	^F2a
k:amount year we	gK:?
k:amount you	gS<B
k:amount you already	eF<@
k:amount you before	QN[>
k:amount you bill	IeP+
k:amount you contract	FNe;
k:amount you dated	fL;J
k:amount you debit	Q@SK
k:amount you deliver	>Lh;
k:amount you ends	aJ@K
k:amount you from	eLB@
k:amount you guarantee	C?c5
k:amount you if	]GU6
k:amount you instalment	ZHS9
k:amount you money	VZ2Y
k:amount you month	>@Ya
k:amount you must	ELk3
k:amount you not	Ea6V
k:amount you owed	J:[M
k:amount you pay	R:MT
k:amount you please	X]78
k:amount you refund	Yb@)
k:amount you rent	OG]:
k:amount you tell	a=KB
k:amount you we	aJ7W
k:apply	>FaL
k:apply _ amount	SL_<
k:apply _ bill	b??R
k:apply _ debit	HLh7
k:apply _ if	HAg?
k:apply _ instalment	IG>c
k:apply _ month	FL:g
k:apply _ not	B_:X
k:apply _ owed	>9o4
k:apply _ pay	]=Z6
k:apply _ tell	E<_P
k:apply after	@FJc
k:apply amount	TSS?
k:apply amount money	IaH7
k:apply amount owed	ABe<
k:apply amount pay	aLDG
k:apply by	;OUO
k:apply by dated	KZ>U
k:apply cancel	Ge@1
k:apply debit	?Du,
k:apply ends	CDb>
k:apply from	g=CA
k:apply if	8_S@
k:apply money	E0eL
k:apply money amount	GOd8
k:apply month	FBc=
k:apply not	F3l>
k:apply notice	G>e<
k:apply pay	MWU/
k:apply premium	;R]?
k:apply premium money	<A[K
k:apply refund	?@aK
k:apply refund you	DLbF
k:apply tell	Ma>T
k:apply you	B5aS
k:apply you money	MBd?
k:before _ before	3FWX
k:before _ bill	7Km6
k:before _ contract	LJ?a
k:before _ dated	7Il;
k:before _ debit	aOM>
k:before _ ends	PZX=
k:before _ from	JJh:
k:before _ insurance	hG4?
k:before _ lateby	MN@_
k:before _ money	D,Sa
k:before _ month	bKO;
k:before _ not	Ia3Z
k:before _ owed	2cFM
k:before _ pay	DaZ9
k:before _ premium	EhP8
k:before _ received	kF/I
k:before _ refund	BGi7
k:before _ tell	^;9Z
k:before _ we	OaW;
k:before _ within	6GZS
k:before _ you	DAhB
k:before already	S<c0
k:before amount	ga=2
k:before bill	FO_:
k:before bill money	/?t2
k:before bill we	aII?
k:before bill you	25s:
k:before cancel	HF=c
k:before closed	<Ld?
k:before cut	JJ@b
k:before dated	;>q6
k:before debit	Q<n/
k:before dunning	VE;a
k:before ends	=QKX
k:before goeson	bH7O
k:before guarantee	B?Aa
k:before if	OB?a
k:before if you	_L8X
k:before instalment	D@SW
k:before instalment if	@LXO
k:before instalment money	HHaD
k:before insurance	^G<L
k:before itself	>LRW
k:before itself debit	>LRW
k:before lateby	?_ED
k:before money	L2aE
k:before money owed	<KbB
k:before money pay	KNb=
k:before month	:Fh@
k:before new	^=7Z
k:before not	Hd:O
k:before not cancel	IFb>
k:before not pay	U_6C
k:before not within	8GaL
k:before not you	E]7^
k:before owed	4;hA
k:before owed dated	@KTQ
k:before paid	K9[F
k:before pay	WDg(
k:before pay money	@Hi7
k:before pay not	aCBB
k:before pay you	@JWP
k:before period	[@U9
k:before received	U9<a
k:before received money	6CJ_
k:before renew	JOb=
k:before rent	8@k9
k:before send	F[@T
k:before tell	S;SN
k:before thanks	6Li<
k:before visit	8FaJ
k:before want you	JMaA
k:before we	Oa9P
k:before we from	ZMU?
k:before we money	AGIa
k:before we not	GS5a
k:before we you	aD=J
k:before within	Y?U<
k:before you contract	LJ?a
k:before you dated	?No5
k:before you debit	aDE>
k:before you insurance	fH8?
k:before you money	]>IB
k:before you not	Kj0J
k:before you pay	IWX<
k:before you refund	FGb>
k:before you we	JNc@
k:bill _ after	>ZSF
k:bill _ amount	DMd<
k:bill _ before	7bIL
k:bill _ bill	:_W:
k:bill _ by	WYV8
k:bill _ can	WaL1
k:bill _ cancel	8@l>
k:bill _ closed	]<ML
k:bill _ dated	UW?K
k:bill _ day	DGj<
k:bill _ debit	T7e:
k:bill _ form	_Ba3
k:bill _ guarantee	8W[<
k:bill _ if	Q?p'
k:bill _ itself	9;hV
k:bill _ month	DDaN
k:bill _ new	MfE4
k:bill _ not	mX:0
k:bill _ owed	Z+g;
k:bill _ paid	a4e5
k:bill _ pay	RBn-
k:bill _ permit	?I^L
k:bill _ please	cF@N
k:bill _ received	]SQ'
k:bill _ rent	cL7G
k:bill _ send	<cj"
k:bill _ tell	aEQ8
k:bill _ thanks	VFQ;
k:bill _ valid	Df7N
k:bill _ within	P?TN
k:bill _ year	>??g
k:bill _ you	P_V1
k:bill after	.:u8
k:bill after pay	>Ie>
k:bill after you	BJb@
k:bill already	^JL<
k:bill already amount	FFd@
k:bill already not	Va6>
k:bill already paid	m:8F
k:bill already received	;Eh<
k:bill already you	f:I4
k:bill amount	X]B1
k:bill amount already	YM=]
k:bill amount money	N]:Y
k:bill amount owed	17t2
k:bill amount pay	8<s8
k:bill amount you	_Z9;
k:bill apply	C9n<
k:bill apply refund	FLbF
k:bill before	=KaM
k:bill before amount	g@8N
k:bill before money	EMl2
k:bill before paid	2Hm@
k:bill born	@WY9
k:bill by	VPY;
k:bill by pay	bFL2
k:bill can	0kX"
k:bill can paid	@Jd>
k:bill can you	?YY6
k:bill cancel	N|3#
k:bill cancel already	D@aE
k:bill cancel bill	Ii=A
k:bill cancel not	gP'7
k:bill cancel please	>]L7
k:bill cancel premium	JCa@
k:bill cancel you	;bU3
k:bill closed	?M_A
k:bill closed pay	LJ_@
k:bill contract	BKdB
k:bill dated	1OGj
k:bill day	L5[P
k:bill debit	y8?.
k:bill debit if	OL[>
k:bill debit not	i?B?
k:bill debit we	aL?F
k:bill debit you	UBa"
k:bill deliver	=FR^
k:bill ends not	@dW%
k:bill ends you	6dU7
k:bill from you	Gc?A
k:bill goeson not	GDb>
k:bill guarantee	.1Pd
k:bill if debit	ZHS:
k:bill if you	R?a4
k:bill instalment	;>Fa
k:bill insurance	eC=@
k:bill itself	M=cB
k:bill itself not	FDaA
k:bill lateby	EBdB
k:bill leave	KHa>
k:bill leave money	KHa>
k:bill money	D@Ej
k:bill money already	@=dG
k:bill money amount	fIA>
k:bill money can	aIAQ
k:bill money day	MMi0
k:bill money debit	aM=O
k:bill money if	jLD7
k:bill money not	GE;g
k:bill money owed	ZE;T
k:bill money paid	^FV4
k:bill money pay	SE]9
k:bill month	VI.j
k:bill must	9DdE
k:bill must pay	?KXP
k:bill must you	HEo3
k:bill new	<Wg+
k:bill new amount	E?m2
k:bill new pay	@AfA
k:bill not apply	cGD5
k:bill not cancel	@;jD
k:bill not debit	E4o8
k:bill not if	5>n?
k:bill not itself	=CdF
k:bill not must	b6CX
k:bill not owed	f4EF
k:bill not paid	A6lB
k:bill not pay	PSQ<
k:bill not please	FJ_<
k:bill not received	5]V@
k:bill not valid	Df7N
k:bill not we	2k=N
k:bill not you	8aCZ
k:bill owed	A"nF
k:bill owed money	CE<f
k:bill paid	}2D%
k:bill paid can	a@Q8
k:bill paid debit	_L@J
k:bill paid from	<Nf?
k:bill paid pay	bI>F
k:bill paid thanks	[FL;
k:bill paid you	SYH2
k:bill pay	n"e%
k:bill pay amount	[GR@
k:bill pay by	UEd9
k:bill pay day	@KgB
k:bill pay money	4,~,
k:bill pay not	WVM5
k:bill pay owed	FJbB
k:bill pay received	UGQ=
k:bill pay we	h<@8
k:bill pay you	V7HX
k:bill period	7=?l
k:bill permit	>Me;
k:bill please	>fP@
k:bill please amount	DDaE
k:bill please not	3jGC
k:bill please pay	DEu-
k:bill please we	Ca@@
k:bill please you	RN@^
k:bill premium	SX:W
k:bill price money	GIj2
k:bill received	bPJ2
k:bill received you	?JZP
k:bill refund	&sR"
k:bill refund amount	6cK?
k:bill refund you	DBg8
k:bill rent	F9P_
k:bill send	BeM;
k:bill send we	PEa<
k:bill send you	R=QS
k:bill subscri	Z??P
k:bill tell	Jb@L
k:bill tell you	<eA?
k:bill thanks	UIX;
k:bill thanks you	ZIS=
k:bill trial	=k</
k:bill valid	:eG1
k:bill we	R[^*
k:bill we bill	I?aG
k:bill we can	GJaB
k:bill we paid	>KRZ
k:bill we received	UXO;
k:bill we send	;cP;
k:bill within	3=aN
k:bill within day	KM@a
k:bill within you	>?aH
k:bill year	a0UD
k:bill year insurance	fH<<
k:bill you	ROd1
k:bill you already	[[>?
k:bill you amount	#eZG
k:bill you can	FgG5
k:bill you cancel	A3hT
k:bill you day	YLR:
k:bill you ends	TWQ<
k:bill you from	dO<K
k:bill you guarantee	<<g@
k:bill you money	T8OU
k:bill you new	Sg;7
k:bill you not	i4P1
k:bill you owed	BAg?
k:bill you paid	V?R<
k:bill you pay	[8XD
k:bill you permit	?I^L
k:bill you please	Ca:X
k:bill you tell	aLF?
k:bill you we	L7bF
k:born	.@It
k:born not	ACe;
k:by	HIKa
k:by _ before	=Je<
k:by _ bill	CVa?
k:by _ by	FK=h
k:by _ can	6YOT
k:by _ cancel	@WQI
k:by _ cut	INCa
k:by _ dated	7db6
k:by _ day	?EXO
k:by _ debit	]C^3
k:by _ deliver	IL=c
k:by _ dunning	MN?b
k:by _ form	DMaB
k:by _ if	QJ>^
k:by _ instalment	WK;b
k:by _ insurance	@J7k
k:by _ itself	KMd=
k:by _ lateby	IKk6
k:by _ not	0oL=
k:by _ paid	6KUa
k:by _ pay	L@f?
k:by _ permit	^HW5
k:by _ please	<XDa
k:by _ premium	QEh6
k:by _ received	bK;M
k:by _ thanks	XK1Q
k:by _ we	7DSZ
k:by _ within	ALo2
k:by _ year	@Ld?
k:by already	F==g
k:by already pay	PM=]
k:by amount	=E7k
k:by before	?H]J
k:by bill	7s<;
k:by bill not	If=<
k:by bill please	Lb<E
k:by can	aFT@
k:by can form	HLa?
k:by cancel	DF;g
k:by closed	II?b
k:by contract	DEaC
k:by dated	:WaB
k:by day	=DYS
k:by day tell	JH?c
k:by debit	LAaE
k:by debit money	9E[Z
k:by debit permit	OMb<
k:by debit thanks	qK<.
k:by discount	JN0q
k:by dunning	Yc?0
k:by ends	4D^M
k:by ends year	GNk5
k:by form	<IVU
k:by from	LMBa
k:by if	DL?f
k:by instalment	CEGa
k:by insurance money	]LW1
k:by itself pay	HOc<
k:by money	3I[X
k:by money not	;cFK
k:by money pay	M1k1
k:by month	NC>a
k:by month owed	dNE6
k:by must	AEk8
k:by not	aH&^
k:by notice	JXc8
k:by owed	eGT6
k:by owed debit	^NN<
k:by owed instalment	WN>a
k:by owed money	jN;=
k:by owed please	<J^M
k:by owed we	-LaT
k:by owed you	JJcE
k:by paid	/>XR
k:by pay money	@N@c
k:by pay within	HLi7
k:by permit	bIV7
k:by please amount	@Oc@
k:by please pay	_JM:
k:by premium	IbN;
k:by price	E8e@
k:by refund	cTE:
k:by refund debit	WL^7
k:by send	GD;e
k:by tell	S9UM
k:by thanks	>LOX
k:by unless	FK9f
k:by we	1OfH
k:by we discount	NM>b
k:by we money	@M=d
k:by we not	;af/
k:by we pay	DJbA
k:by we you	?BVV
k:by year	KA9h
k:by you	N?NW
k:by you amount	EKaD
k:by you can	:HaL
k:by you dated	>FaD
k:by you ends	_G_:
k:by you insurance	BL=f
k:by you month	YJU:
k:by you not	IX>Y
k:by you owed	7Ng@
k:by you pay	CN<g
k:by you permit	cHB:
k:by you we	GNi8
k:can	5Cad
k:can _ already	FG@c
k:can _ amount	?;n<
k:can _ can	Z?OI
k:can _ day	KK.r
k:can _ debit	E>j>
k:can _ dunning	3=q3
k:can _ from	5A^L
k:can _ if	F<]K
k:can _ instalment	<Jk<
k:can _ lateby	JLaE
k:can _ money	_E=T
k:can _ month	DH7l
k:can _ not	@R<e
k:can _ pay	:EjA
k:can _ premium	B4kA
k:can _ price	IBl3
k:can _ refund	LMh6
k:can _ send	JL_?
k:can _ we	>[LO
k:can _ within	KGf>
k:can _ you	1<lJ
k:can apply	A:Be
k:can apply if	MK@^
k:can bill	;KVQ
k:can bill not	J[L@
k:can bill you	C>US
k:can by before	MJe:
k:can cancel	95dJ
k:can cancel by	MLc>
k:can cancel dunning	5@k:
k:can contract	NJ9f
k:can cut	IK9h
k:can debit	8E^K
k:can from	;ITU
k:can from you	>LNY
k:can goeson	KN=c
k:can instalment	;Fj9
k:can insurance	VE8a
k:can money must	NPa@
k:can money owed	ZKX@
k:can month	>GHa
k:can not	/2Do
k:can not owed	ADh@
k:can not pay	IKi3
k:can not please	LNi5
k:can not you	4=YU
k:can owed	6>o5
k:can paid	<FdF
k:can paid not	ILe<
k:can pay	+AaU
k:can pay amount	7Jq5
k:can pay by	ILaA
k:can pay debit	8Eg@
k:can pay you	AHf>
k:can please	XG^<
k:can premium	@FaD
k:can price	CHCa
k:can received	dJ>?
k:can refund	FCv%
k:can refund you	HFm1
k:can send	GFk8
k:can subscri	GLf;
k:can tell	GGCa
k:can visit	]GP<
k:can we	>LRT
k:can we not	G;XX
k:can we you	F?ZM
k:can within day	ML<e
k:can within month	MM@a
k:can within you	GMe9
k:can year	=GaK
k:can you	8MYQ
k:can you after	ML=c
k:can you before	JLAa
k:can you if	G@c@
k:can you instalment	<Lm2
k:can you not	DY@W
k:can you owed	E;]O
k:can you premium	J3m8
k:can you refund	LMc;
k:can you tell	E@TS
k:can you we	Cb4S
k:can you within	LHm5
k:cancel	5a_:
k:cancel _ already	^0XH
k:cancel _ amount	aa>5
k:cancel _ apply	@8cH
k:cancel _ bill	:hP7
k:cancel _ by	Y<b;
k:cancel _ closed	Fc7S
k:cancel _ contract	H=SU
k:cancel _ dated	B>k:
k:cancel _ day	=SVI
k:cancel _ debit	DXm"
k:cancel _ discount	<8Pa
k:cancel _ if	;Xa<
k:cancel _ insurance	?bHG
k:cancel _ lateby	@OXJ
k:cancel _ money	=<~(
k:cancel _ month	5SWK
k:cancel _ must	.ap*
k:cancel _ new	?:iF
k:cancel _ not	7h1]
k:cancel _ notice	8BbJ
k:cancel _ owed	=Pb=
k:cancel _ pay	2Oz"
k:cancel _ period	D@h<
k:cancel _ please	MJb=
k:cancel _ premium	>Oj.
k:cancel _ price	LHh6
k:cancel _ send	AXX=
k:cancel _ subscri	?DVR
k:cancel _ tell	<6Q_
k:cancel _ visit	HEbC
k:cancel _ we	Uab*
k:cancel _ within	FIk5
k:cancel _ year	EWX?
k:cancel _ you	CAgG
k:cancel after	:,~%
k:cancel after debit	B@g<
k:cancel after premium	C<dA
k:cancel after you	HBl2
k:cancel already	0v5/
k:cancel amount	#_a"
k:cancel amount bill	Jd@@
k:cancel amount money	MCb?
k:cancel amount owed	BWP<
k:cancel apply	DB?e
k:cancel before	MpL(
k:cancel before bill	Ge?J
k:cancel before debit	YId9
k:cancel before money	E;m7
k:cancel before owed	LEk6
k:cancel before you	KU_6
k:cancel bill	@^^"
k:cancel bill money	EIc5
k:cancel bill not	=bEK
k:cancel by	E;t3
k:cancel by day	LKn0
k:cancel by pay	F;l9
k:cancel by we	ICf:
k:cancel by you	A?H^
k:cancel can	U8QO
k:cancel can by	^I^6
k:cancel closed	>o=,
k:cancel confirm	HEl2
k:cancel contract	D:TV
k:cancel dated	A[?Q
k:cancel day	:4ZS
k:cancel day if	CBf?
k:cancel debit	%Vg2
k:cancel debit contract	KEd=
k:cancel debit notice	>YY=
k:cancel dunning	V=a<
k:cancel ends	9AJ^
k:cancel from	7h>F
k:cancel if	>:aK
k:cancel if premium	ONe:
k:cancel if you	B?e@
k:cancel lateby	W4x,
k:cancel lateby premium	G;j<
k:cancel money	BC~"
k:cancel money owed	J:u,
k:cancel money pay	L>fA
k:cancel month	PG@_
k:cancel must	D;aJ
k:cancel must pay	L=Ka
k:cancel new	IXT@
k:cancel not	LkA4
k:cancel not already	f6?U
k:cancel not amount	h6C:
k:cancel not bill	E=XU
k:cancel not cancel	LDe<
k:cancel not debit	Ce><
k:cancel not if	CcH5
k:cancel not owed	Di9E
k:cancel not pay	)W_:
k:cancel not tell	>7^Q
k:cancel not you	=XR:
k:cancel notice	G9SS
k:cancel owed	<-|2
k:cancel pay	==iA
k:cancel pay within	FKc<
k:cancel pay you	K8j?
k:cancel please	:^a)
k:cancel please not	@l@:
k:cancel please pay	BUa/
k:cancel premium	BHr-
k:cancel premium money	H>WM
k:cancel premium not	Lb>A
k:cancel premium owed	ADm5
k:cancel premium pay	KBi9
k:cancel received	]F?U
k:cancel received lateby	KJc8
k:cancel rent	@]OC
k:cancel starts	MId9
k:cancel tell	W^K<
k:cancel visit	;F_K
k:cancel we	@85p
k:cancel we received	@EWP
k:cancel within	CaQ.
k:cancel within day	F]R7
k:cancel within lateby	HaJ?
k:cancel you	;ac<
k:cancel you amount	Kb?K
k:cancel you bill	HW],
k:cancel you debit	EGn8
k:cancel you discount	<8Pa
k:cancel you insurance	?cDJ
k:cancel you not	?YBT
k:cancel you pay	D3y.
k:cancel you subscri	?EXP
k:cancel you we	FYc2
k:closed	9PBe
k:closed _ already	EI@b
k:closed _ by	IIe<
k:closed _ money	EE3m
k:closed _ not	BSa>
k:closed _ paid	OOc=
k:closed _ premium	_@W<
k:closed _ we	HH=c
k:closed already	CHFa
k:closed amount	C3]O
k:closed by	DX>[
k:closed day	=IDe
k:closed from	BE>f
k:closed from already	EJ@a
k:closed money	P@a;
k:closed new	]AW9
k:closed not	g[.8
k:closed pay by	LJ_@
k:closed tell	Eb<A
k:closed we	:@Cg
k:closed you	<V4h
k:confirm _ money	Tg8.
k:confirm money	<7_O
k:confirm pay	K8p1
k:confirm you	/fGG
k:confirm you money	9j93
k:contract	:KLc
k:contract _ bill	@FSV
k:contract _ by	GBcD
k:contract _ day	FK<e
k:contract _ ends	U=/Y
k:contract _ money	5=[P
k:contract _ not	_?AS
k:contract _ owed	MFa@
k:contract _ pay	GJi8
k:contract _ please	OId>
k:contract _ premium	D_Z2
k:contract _ send	LMb?
k:contract bill	FY@P
k:contract cancel	@LSN
k:contract cancel not	LHaC
k:contract cancel owed	MFa@
k:contract cancel please	OId>
k:contract cancel premium	HW]2
k:contract closed	IJf9
k:contract ends	;SB]
k:contract goeson	FMBa
k:contract if you	MLa?
k:contract instalment	f?A;
k:contract itself	@II^
k:contract lateby	ONb>
k:contract money	P;ZL
k:contract month	CK;g
k:contract not	<VaE
k:contract not bill	GN=_
k:contract owed	aJI>
k:contract pay	U>UD
k:contract premium	Hg:8
k:contract price	GH<e
k:contract renew	DE>c
k:contract tell	JHc>
k:contract year	FH=e
k:contract you	?XRN
k:cut	3FGo
k:cut _ amount	@GbD
k:cut _ cancel	D@WP
k:cut _ day	NN<c
k:cut _ ends	BJj9
k:cut _ if	Ba:X
k:cut _ money	FCe=
k:cut _ not	Ff5M
k:cut _ owed	>FTT
k:cut _ pay	A@gA
k:cut _ you	ABdD
k:cut after	FC>c
k:cut bill pay	MMa;
k:cut by	BIAa
k:cut from	?C:j
k:cut if	LJa@
k:cut if you	MLd<
k:cut money	DF@b
k:cut not	=PF]
k:cut not if	I_H>
k:cut not pay	F@QV
k:cut owed	;;Ka
k:cut pay	7@q:
k:cut received	BAg8
k:cut we	C>I^
k:cut we pay	JHm2
k:cut you	>_YB
k:cut you amount	@HaK
k:cut you money	NEa@
k:cut you not	Ka8T
k:cut you owed	KK?_
k:cut you pay	EGcC
k:dated	HFJa
k:dated _ after	ONb?
k:dated _ amount	aN?D
k:dated _ bill	.B]X
k:dated _ debit	aKW>
k:dated _ money	Y?NI
k:dated _ month	DK+q
k:dated _ not	FW=^
k:dated _ owed	GMBa
k:dated _ pay	7O[T
k:dated _ premium	GLaB
k:dated _ we	JM@a
k:dated _ you	X>=a
k:dated amount	BL<j
k:dated bill	4?Qa
k:dated by	4DZW
k:dated can	=YBT
k:dated cut	=ISY
k:dated debit	~G5'
k:dated ends	bACD
k:dated ends debit	aM;F
k:dated form	9Eh;
k:dated lateby	<JGe
k:dated lateby pay	DLGa
k:dated leave	DLb?
k:dated money	5EaL
k:dated not	1JXT
k:dated notice	DL=j
k:dated owed	P5b@
k:dated pay	2BS_
k:dated please pay	MHc@
k:dated tell	GGAa
k:dated we	9GYW
k:dated you	Z=8W
k:day	K@Jf
k:day _ already	]M7_
k:day _ amount	g?H=
k:day _ bill	eCII
k:day _ contract	JGf=
k:day _ debit	6K]N
k:day _ deliver	HI:g
k:day _ discount	M>_D
k:day _ form	BMaB
k:day _ from	VM9b
k:day _ guarantee	DIl2
k:day _ insurance	eH<C
k:day _ premium	_XA>
k:day _ starts	KKc<
k:day _ tell	=FNY
k:day _ visit	[Lb7
k:day _ you	6VaJ
k:day after	aE4^
k:day after bill	fI9E
k:day after received	JK?a
k:day after you	XO<[
k:day already	:>I^
k:day amount money	=LaJ
k:day bill	=d@G
k:day bill not	G];U
k:day by	GJ6l
k:day cancel	J>n6
k:day cancel contract	LLd:
k:day contract	IKm2
k:day dated	@HQS
k:day debit	bELE
k:day deliver	IK?a
k:day from	EDAe
k:day from you	@HHa
k:day if	7?aK
k:day if you	BGe?
k:day lateby	HM6k
k:day money	N>5d
k:day month	PG^>
k:day must	HHj6
k:day must you	HHk6
k:day not	A6k@
k:day not pay	iD4R
k:day notice	IK<d
k:day paid	gKU3
k:day pay	1F>r
k:day pay you	<KbL
k:day period	V^C?
k:day please	]KP8
k:day we	DDg?
k:day year	ELEa
k:day you	]@ER
k:day you debit	<NL[
k:day you form	BMaB
k:day you from	MO?a
k:day you money	cN<U
k:day you not	FGaA
k:day you pay	TAW=
k:debit	bCVA
k:debit _ after	cG](
k:debit _ already	MJa?
k:debit _ amount	7FaR
k:debit _ apply	-;qA
k:debit _ before	PEa=
k:debit _ bill	ODc6
k:debit _ by	CQaF
k:debit _ can	UIs*
k:debit _ cancel	@SZF
k:debit _ contract	bH<R
k:debit _ day	YI@Q
k:debit _ discount	?K[J
k:debit _ ends	OaJ=
k:debit _ form	6IhF
k:debit _ from	?Dk;
k:debit _ instalment	dHC?
k:debit _ insurance	aDFG
k:debit _ itself	@KcA
k:debit _ money	UGa7
k:debit _ month	gFM6
k:debit _ must	@HiB
k:debit _ owed	NOf)
k:debit _ paid	I@aF
k:debit _ pay	aAX1
k:debit _ period	DLd<
k:debit _ permit	_IY0
k:debit _ please	HFj8
k:debit _ rent	PFa9
k:debit _ send	8Is6
k:debit _ starts	GNaD
k:debit _ subscri	XK^:
k:debit _ tell	a<W'
k:debit _ thanks	fO<?
k:debit _ valid	R:VI
k:debit _ within	EIs-
k:debit _ year	iGG6
k:debit _ you	UGj*
k:debit after	LZL7
k:debit after you	;[R3
k:debit already	^@:Y
k:debit already bill	iG7E
k:debit already send	:LhA
k:debit amount	EGq+
k:debit amount ends	AMa?
k:debit amount money	YKW8
k:debit amount owed	2Zb=
k:debit amount pay	OHi+
k:debit amount you	aJDB
k:debit apply	>RVL
k:debit before	f;Q:
k:debit before please	MNa>
k:debit bill paid	>McF
k:debit bill pay	bKF9
k:debit bill you	VKT8
k:debit by	MaS<
k:debit by you	YWI?
k:debit can	>VNT
k:debit can we	GNe9
k:debit cancel please	IIi=
k:debit cancel you	E=LY
k:debit closed	Kb9C
k:debit contract	cCa3
k:debit cut	?IVS
k:debit dated	eC5E
k:debit day	gHO+
k:debit day after	hJC3
k:debit day pay	;Mi5
k:debit day you	^PP?
k:debit deliver	=LOY
k:debit discount	DHl2
k:debit discount you	=Ii7
k:debit ends	XNd+
k:debit ends money	7KiM
k:debit ends not	CBg7
k:debit ends please	GLb?
k:debit ends we	EHm.
k:debit ends you	;LiP
k:debit form	FJd?
k:debit from	;>r?
k:debit from you	]:Z2
k:debit goeson	RHb6
k:debit goeson not	HNj8
k:debit goeson please	]KP;
k:debit goeson you	?IaI
k:debit guarantee	:dN0
k:debit guarantee not	;3o4
k:debit if	LEaB
k:debit if pay	9Lk6
k:debit if you	AKm:
k:debit instalment you	bMAK
k:debit insurance	DAaI
k:debit insurance money	2Lp9
k:debit insurance you	UO[@
k:debit itself	Y?U=
k:debit itself money	,LU]
k:debit itself not	;:]U
k:debit lateby	fAY2
k:debit lateby day	]L=N
k:debit money	r;F;
k:debit money amount	;MT[
k:debit money apply	@Ig@
k:debit money debit	jNA9
k:debit money month	_M[4
k:debit money not	7@XV
k:debit money please	@L_L
k:debit money you	XIX0
k:debit month	mA<E
k:debit month not	WHX1
k:debit month you	aMEC
k:debit must	@Hl7
k:debit new	aEb/
k:debit new bill	7GnB
k:debit not	E4kJ
k:debit not apply	3>jG
k:debit not before	9G^H
k:debit not cancel	LDh7
k:debit not must	:Ip<
k:debit not pay	y;.I
k:debit not we	MJp(
k:debit not you	Y@KP
k:debit notice cancel	Ka@E
k:debit notice paid	W@W:
k:debit owed	2>bW
k:debit owed money	@Ke;
k:debit owed you	AMaD
k:debit paid	yB32
k:debit pay	J;i<
k:debit pay by	?IaE
k:debit pay can	3KaK
k:debit pay discount	OOi6
k:debit pay itself	=LdG
k:debit pay money	jA8J
k:debit pay not	KEo6
k:debit pay owed	a@P<
k:debit pay you	?FTT
k:debit permit	W>CS
k:debit permit debit	IHd6
k:debit permit ends	OF]1
k:debit please	AC|%
k:debit please pay	:Gn:
k:debit please you	RIo)
k:debit premium	/BcR
k:debit received	;Iq/
k:debit refund	3Tq4
k:debit renew	jED4
k:debit rent	YE_"
k:debit send form	=Il9
k:debit send not	dI@<
k:debit send please	MOb>
k:debit send we	T@?a
k:debit starts	JLi4
k:debit subscri	N=j:
k:debit tell	k5FB
k:debit tell you	@KcG
k:debit thanks	iI9=
k:debit thanks you	iI9=
k:debit unless	MK[=
k:debit unless you	MK[=
k:debit we month	>KM[
k:debit we pay	aN<Y
k:debit we please	TI^4
k:debit within	QKe/
k:debit within day	DOc>
k:debit year	XUb0
k:debit you	bCW7
k:debit you already	OLU=
k:debit you bill	OBd4
k:debit you day	SN9W
k:debit you from	aM>U
k:debit you insurance	bC>I
k:debit you money	8>mF
k:debit you month	pI90
k:debit you must	KHf9
k:debit you not	aGKB
k:debit you owed	RMZ8
k:debit you pay	.HiI
k:debit you permit	^KR5
k:debit you please	ZMR9
k:debit you rent	PFa9
k:debit you send	=Jg@
k:debit you tell	b9N+
k:debit you valid	<@bM
k:deliver	=8Om
k:deliver _ amount	?M^F
k:deliver _ by	FOAa
k:deliver _ money	;Ce>
k:deliver _ pay	5Ar4
k:deliver _ we	>_AO
k:deliver after	;?k>
k:deliver after pay	;Bo0
k:deliver bill	1ATd
k:deliver by	cI4H
k:deliver day	:KSV
k:deliver money	">kO
k:deliver not	WB=a
k:deliver paid	SE/g
k:deliver pay	,?lE
k:deliver received	5AfG
k:deliver we	IG7c
k:deliver you pay	JG_?
k:discount	6L[S
k:discount _ amount	>ZQB
k:discount _ apply	IDc<
k:discount _ bill	>MdA
k:discount _ money	9SX@
k:discount _ month	<@x.
k:discount _ not	E;eG
k:discount _ owed	<b<R
k:discount _ pay	BKEb
k:discount _ within	NOb<
k:discount _ year	2Fy'
k:discount _ you	89p4
k:discount already	7@aN
k:discount amount	7j@7
k:discount amount money	EXP7
k:discount apply	8kL/
k:discount bill	=?l2
k:discount by	QG:a
k:discount cancel	H7g@
k:discount debit	EAAa
k:discount free	GGf:
k:discount if	GHaA
k:discount money	A(mA
k:discount money bill	?Jk6
k:discount money month	ALbF
k:discount money year	CMi6
k:discount not	F<^J
k:discount pay	%/jP
k:discount pay within	NOb<
k:discount pay year	;Gj5
k:discount you	RR[5
k:discount you amount	@aBD
k:dunning	H@Gb
k:dunning _ amount	O>UO
k:dunning _ can	JL=e
k:dunning _ not	FDBa
k:dunning _ pay	:=cD
k:dunning _ send	dM??
k:dunning _ we	dE6J
k:dunning _ year	?KaF
k:dunning _ you	SSV;
k:dunning amount	YXL8
k:dunning can	4CaI
k:dunning dated	fH7=
k:dunning dated send	dM??
k:dunning free	EDb>
k:dunning insurance you	]FR6
k:dunning money	@G8l
k:dunning not	U3NY
k:dunning premium	cFC;
k:dunning price	ENDa
k:dunning send	>bL8
k:dunning we	XG5_
k:dunning we you	_L8S
k:dunning you	RD2b
k:dunning you amount	UE=V
k:ends _ amount	Y[Q3
k:ends _ before	ZKa>
k:ends _ can	[J@Y
k:ends _ contract	KM?b
k:ends _ debit	cBS4
k:ends _ ends	;Z^?
k:ends _ from	XHX:
k:ends _ insurance	S^=C
k:ends _ itself	nG9=
k:ends _ money	@DcB
k:ends _ must	KLi7
k:ends _ owed	=JDb
k:ends _ paid	9CVX
k:ends _ pay	FAi=
k:ends _ please	SZ?N
k:ends _ received	dPI;
k:ends _ rent	aNZ;
k:ends _ subscri	?Gg=
k:ends _ tell	@LYN
k:ends _ we	O@g7
k:ends _ you	F8h?
k:ends amount	OI^=
k:ends bill	6*iV
k:ends by	CW>^
k:ends can	KJ;c
k:ends can you	MJ>a
k:ends cancel	B4fK
k:ends cancel not	C9i>
k:ends contract	FH9e
k:ends dated	CH>e
k:ends day	>H?i
k:ends debit	kQ7C
k:ends debit itself	pK>.
k:ends debit not	=GM[
k:ends from	FI?c
k:ends if	MH0e
k:ends insurance	GE=a
k:ends lateby	<DTR
k:ends money	E;^I
k:ends money debit	cMD=
k:ends money not	<Df:
k:ends money pay	LOa>
k:ends month	G>XP
k:ends new	dH;?
k:ends not	9Dm>
k:ends not debit	CCa@
k:ends owed	?EWM
k:ends paid	:Lg<
k:ends pay	TAh0
k:ends pay money	JMa?
k:ends pay we	JMe:
k:ends permit	@JXT
k:ends please	a3W>
k:ends please not	l43F
k:ends please pay	:Km;
k:ends premium	>aCM
k:ends premium not	L[>U
k:ends renew	3HfC
k:ends rent	cND@
k:ends send	XH<U
k:ends subscri	Hf8@
k:ends subscri not	Hf8@
k:ends we	GDaK
k:ends we not	BFp-
k:ends year	FHbC
k:ends you amount	LFe;
k:ends you from	OJa=
k:ends you insurance	S^=C
k:ends you new	GX^9
k:ends you not	@]<a
k:ends you paid	@Dc@
k:ends you subscri	?Gg=
k:ends you we	ZAV;
k:first:after	?O7m
k:first:already	J7Gd
k:first:amount	EI8m
k:first:apply	6*Wc
k:first:before	>S?e
k:first:bill	CFJc
k:first:born	0=7{
k:first:by	BR+o
k:first:can	&<Mn
k:first:cancel	7^KF
k:first:closed	3H4s
k:first:confirm	&YPR
k:first:contract	3LBi
k:first:cut	'PKe
k:first:dated	>C/v
k:first:day	E6:p
k:first:debit	D?Jh
k:first:deliver	@2@u
k:first:discount	5QQS
k:first:dunning	G95t
k:first:ends	(=Sk
k:first:form	?>>m
k:first:free	2RGZ
k:first:from	;H9s
k:first:guarantee	2_TM
k:first:if	<@Ln
k:first:instalment	F:Ci
k:first:insurance	=C>p
k:first:itself	X7BX
k:first:lateby	7JCh
k:first:leave	A@UY
k:first:money	:H?v
k:first:month	678z
k:first:must	"6Iq
k:first:new	I;"|
k:first:not	0WIg
k:first:offer	(Y6[
k:first:owed	;7Ct
k:first:paid	]7+a
k:first:pay	J4Ho
k:first:period	A=5u
k:first:permit	,LDo
k:first:please	9G<s
k:first:premium	I?=k
k:first:received	Z9;a
k:first:refund	"aSX
k:first:renew	@L<e
k:first:rent	G9/|
k:first:send	>EDh
k:first:starts	)IFp
k:first:subscri	IB;h
k:first:tell	3P?n
k:first:thanks	G8Hd
k:first:trial	.aJF
k:first:undefined	<G7w
k:first:unless	K84k
k:first:visit	/KCn
k:first:want	3AMg
k:first:we	DF;r
k:first:week	C;(r
k:first:within	FR;d
k:first:year	.6Mj
k:first:you	DGAp
k:form	@:V_
k:form _ bill	CLdA
k:form _ debit	AFh9
k:form _ form	FJb@
k:form _ from	8JaV
k:form _ month	KMb;
k:form _ not	ECh>
k:form _ tell	^CZ4
k:form _ year	ZEa8
k:form _ you	ZIZ;
k:form apply	<HZV
k:form bill	_>EM
k:form by	CJ9k
k:form dated	8Jk4
k:form debit	>Hv*
k:form deliver	?JPT
k:form owed	PK>a
k:form pay	cBO<
k:form send	DGi?
k:form send we	KNb>
k:form send you	BKo3
k:form valid	H@PX
k:form we	>Gu,
k:form we not	NKk3
k:form you	H@f@
k:form you tell	_CT8
k:free	,VOW
k:free _ bill	NaD>
k:free _ day	LJ;e
k:free _ money	DBp/
k:free _ owed	Dab0
k:free _ year	MKa@
k:free by day	LJ<d
k:free money	Ea=B
k:free not	HdW0
k:free not bill	NaD>
k:free trial	NJb>
k:from _ already	CL5k
k:from _ amount	ZJQ=
k:from _ bill	/@aT
k:from _ can	UK9c
k:from _ contract	YH>S
k:from _ day	cFDH
k:from _ debit	8FBl
k:from _ ends	ELcI
k:from _ from	aKM9
k:from _ insurance	8<fI
k:from _ itself	GHa=
k:from _ lateby	>BPX
k:from _ money	k5X+
k:from _ new	6Er9
k:from _ notice	eLE;
k:from _ pay	TH^9
k:from _ period	.GkJ
k:from _ please	VDY>
k:from _ premium	7Si=
k:from _ refund	gC@=
k:from _ send	gI<E
k:from _ tell	VH9c
k:from _ we	aG[7
k:from _ year	2CeD
k:from _ you	S>g:
k:from already	9HKf
k:from amount	2JhR
k:from bill	R0UN
k:from bill year	:Ff<
k:from bill you	CHaC
k:from by	L;h:
k:from by we	GLa@
k:from by you	aLAB
k:from dated bill	NMBa
k:from deliver	KM?_
k:from dunning	dI??
k:from instalment	WKi5
k:from insurance	_DP:
k:from lateby	3CaU
k:from money	YA1a
k:from money amount	SLZ;
k:from money pay	YKf7
k:from month	8>Y_
k:from new	.@oI
k:from new bill	4BaM
k:from new ends	8MhA
k:from new period	0Kp8
k:from not	Q_<N
k:from not notice	fLI9
k:from not pay	8X]A
k:from owed	FL8g
k:from pay	8Qi:
k:from pay you	9Co5
k:from period	6Dn7
k:from period money	@N_E
k:from please	JIk.
k:from please pay	CKaA
k:from premium	Q=_@
k:from received not	LKi7
k:from refund	aDP:
k:from refund you	eH9C
k:from rent	f>a2
k:from send	aE?B
k:from tell	GE<g
k:from we	O=TO
k:from we from	ENdH
k:from we please	JMaC
k:from we premium	8Hi<
k:from year new	HKd:
k:from you after	aNT:
k:from you before	^I<M
k:from you bill	=EXV
k:from you can	YL@[
k:from you contract	YH>S
k:from you debit	=J?h
k:from you from	gL;>
k:from you insurance	:=iC
k:from you itself	JI]:
k:from you lateby	>BPX
k:from you money	l?A9
k:from you new	0Hn>
k:from you not	aQ?Q
k:from you paid	SI[9
k:from you please	NDb8
k:from you refund	gC@=
k:from you send	gI<E
k:from you tell	]J>Z
k:from you we	aHW6
k:goeson _ already	eL:H
k:goeson _ bill	CJ@d
k:goeson _ can	L^@R
k:goeson _ if	MKc=
k:goeson _ insurance	?D>c
k:goeson _ itself	:MiB
k:goeson _ money	ZXO:
k:goeson _ not	JY<Y
k:goeson _ owed	[_6G
k:goeson _ paid	aIO:
k:goeson _ pay	H8PX
k:goeson _ please	EHg9
k:goeson _ premium	8IT[
k:goeson _ renew	aED@
k:goeson _ year	BFbE
k:goeson bill	=hI9
k:goeson by	LE=]
k:goeson debit	d@BB
k:goeson deliver	eC7A
k:goeson from	:I>h
k:goeson insurance	T<OL
k:goeson itself	ZK8X
k:goeson lateby	aM9K
k:goeson money	Y[P2
k:goeson money owed	Ja<H
k:goeson month	bI<J
k:goeson new	dUI8
k:goeson not	P*kF
k:goeson not pay	A?fF
k:goeson not want	NOa@
k:goeson owed	19YW
k:goeson pay	GAe>
k:goeson pay you	CLe=
k:goeson please	WJV=
k:goeson received	=FcI
k:goeson we	H;SV
k:goeson we money	FDh5
k:goeson year	;G=f
k:goeson you	U<RM
k:goeson you insurance	?D>c
k:goeson you money	D^R6
k:goeson you paid	WIS=
k:goeson you pay	L;Ga
k:goeson you we	_IM;
k:guarantee _ bill	FVS:
k:guarantee _ can	LK^=
k:guarantee _ contract	DJd;
k:guarantee _ debit	QQP;
k:guarantee _ from	DHEa
k:guarantee _ if	I5^L
k:guarantee _ lateby	GDaE
k:guarantee _ money	DfH:
k:guarantee _ pay	W=X*
k:guarantee _ price	@g8<
k:guarantee _ send	?KRX
k:guarantee _ year	8HaR
k:guarantee _ you	_4UN
k:guarantee amount	T@PN
k:guarantee bill	LYR1
k:guarantee debit	>h:;
k:guarantee discount	Bb:O
k:guarantee free	@h:6
k:guarantee if	JGaC
k:guarantee insurance	@JZW
k:guarantee money	H7o)
k:guarantee month	>=<i
k:guarantee not	OaW"
k:guarantee not bill	3XV=
k:guarantee not can	LK^=
k:guarantee not debit	QQP;
k:guarantee not if	>;eD
k:guarantee not lateby	GDaE
k:guarantee not price	Fa@D
k:guarantee not you	f6V=
k:guarantee period	Y?S7
k:guarantee year	88.t
k:guarantee you pay	a?Q*
k:guarantee you send	?KRX
k:if _ after	DFdA
k:if _ already	,Or?
k:if _ apply	1Jj?
k:if _ before	=XOQ
k:if _ bill	<E^O
k:if _ can	KJ7h
k:if _ dated	AJ:j
k:if _ day	gAKC
k:if _ debit	>Dz)
k:if _ deliver	6LcQ
k:if _ dunning	QJ=^
k:if _ ends	YD_6
k:if _ goeson	N<fA
k:if _ guarantee	bH=L
k:if _ instalment	3DkE
k:if _ lateby	AGdC
k:if _ leave	ZM;T
k:if _ money	UD@a
k:if _ month	TD2h
k:if _ must	?KRV
k:if _ new	WEe/
k:if _ not	DO-s
k:if _ owed	K@Cc
k:if _ paid	"=Zc
k:if _ pay	+?aZ
k:if _ period	KM@a
k:if _ please	PH?a
k:if _ premium	J@ZJ
k:if _ received	Va?N
k:if _ refund	HAo'
k:if _ subscri	=I[P
k:if _ tell	C>@f
k:if _ we	OBaD
k:if _ within	KM?a
k:if _ you	b@PA
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	I]8Z
k:if already paid	">eU
k:if already pay	?Jg?
k:if amount	K:O[
k:if amount you	U@WF
k:if before	B?]M
k:if bill	'9~3
k:if bill already	0Ct6
k:if bill debit	;MeI
k:if by	9D;m
k:if by day	NO>b
k:if by ends	JNa?
k:if can	?@Ka
k:if cancel	5>dJ
k:if cancel after	MKc=
k:if closed	IA9f
k:if confirm	C;dA
k:if confirm you	C;e=
k:if cut	C_R:
k:if cut you	FSY;
k:if debit	a>V>
k:if debit bill	;HUW
k:if debit day	9NgG
k:if debit money	hN<>
k:if debit pay	OOi6
k:if debit we	[N@R
k:if debit you	aEFD
k:if discount	a=V0
k:if discount you	_@Q8
k:if dunning	aJ<K
k:if goeson	CLBa
k:if instalment	CH;c
k:if lateby	hFG:
k:if lateby day	^MU7
k:if money already	XJd7
k:if month	kB(S
k:if must we	NOc=
k:if not	<U*v
k:if not by	EJFb
k:if not paid	GK6h
k:if not pay	24=k
k:if not received	C_:T
k:if not we	FF?b
k:if owed you	dK@<
k:if paid	:EGc
k:if paid before	KKAa
k:if paid by	GMCa
k:if pay	"HmS
k:if pay already	9CiA
k:if pay not	HG:g
k:if pay premium	CDaD
k:if pay we	INg5
k:if pay you	61gG
k:if premium	=DQX
k:if premium paid	FLd<
k:if received	7<?l
k:if refund	9;SZ
k:if renew	T?7a
k:if renew if	cMFA
k:if send	=?z&
k:if send pay	IAm3
k:if tell	B;?f
k:if unless	VMa:
k:if we	@CBk
k:if within	IFaA
k:if within day	MMaA
k:if year	S=KS
k:if you already	&:aV
k:if you apply	>McB
k:if you by	MN>d
k:if you can	LM:f
k:if you day	_KT>
k:if you debit	KDd8
k:if you ends	?KaF
k:if you instalment	BDcC
k:if you lateby	JN<d
k:if you new	aLM@
k:if you owed	M@VN
k:if you paid	:?XR
k:if you pay	-LaN
k:if you please	LK<a
k:if you refund	HAo'
k:if you renew	^OS?
k:if you subscri	>MXR
k:instalment	I>WV
k:instalment _ after	oF79
k:instalment _ amount	e=N4
k:instalment _ before	HJb@
k:instalment _ by	PaHB
k:instalment _ can	YLc4
k:instalment _ debit	iJC3
k:instalment _ from	EJh7
k:instalment _ if	UBb8
k:instalment _ instalment	PEa<
k:instalment _ itself	hL>=
k:instalment _ new	fK=<
k:instalment _ not	TG<a
k:instalment _ paid	.^SR
k:instalment _ pay	EBx"
k:instalment _ premium	;KaJ
k:instalment _ year	@IO[
k:instalment _ you	TDb7
k:instalment already	+AgI
k:instalment already ends	JEcB
k:instalment amount	a3X#
k:instalment apply	A<ZO
k:instalment bill	X><Y
k:instalment by	bJ]7
k:instalment can	9IJg
k:instalment cancel	5Yq'
k:instalment cancel amount	I;j;
k:instalment contract	CJDa
k:instalment day	cH7F
k:instalment debit	jHS*
k:instalment debit itself	aNEA
k:instalment debit month	bMF;
k:instalment debit you	gM:E
k:instalment ends	e<Z1
k:instalment from	eJN6
k:instalment from you	_KX4
k:instalment goeson	BFcE
k:instalment if	>HYR
k:instalment if pay	@Li7
k:instalment itself	cNBA
k:instalment leave	UNh4
k:instalment leave you	VO^=
k:instalment money	DAIg
k:instalment money amount	gLE:
k:instalment money by	GO@c
k:instalment money month	KM?a
k:instalment money owed	JM?a
k:instalment money paid	?MFc
k:instalment month	OM;_
k:instalment new	?OeE
k:instalment not from	@Ld>
k:instalment not paid	Ja:T
k:instalment not you	1DkJ
k:instalment notice	>a5I
k:instalment owed	/@W]
k:instalment paid	UDb1
k:instalment paid instalment	RLc3
k:instalment paid money	FNc<
k:instalment paid you	MJa8
k:instalment pay	M=ZF
k:instalment pay you	INf8
k:instalment please pay	FId@
k:instalment premium	FF@_
k:instalment received	+AdN
k:instalment received money	5IXS
k:instalment received pay	RIc/
k:instalment received you	@JQT
k:instalment tell	:C]O
k:instalment we	fH7K
k:instalment year	AGh;
k:instalment you	W>Z?
k:instalment you can	[NR=
k:instalment you new	fK=<
k:instalment you paid	7JfE
k:instalment you pay	ZJ<V
k:instalment you we	cL^0
k:insurance	MBFb
k:insurance _ already	TGX9
k:insurance _ amount	QCd,
k:insurance _ before	DCaG
k:insurance _ by	4Ks3
k:insurance _ debit	dFX%
k:insurance _ ends	>LCf
k:insurance _ from	Kb?@
k:insurance _ if	@B[P
k:insurance _ insurance	]FS:
k:insurance _ money	6FfG
k:insurance _ must	N^:[
k:insurance _ not	d-SB
k:insurance _ owed	SDa:
k:insurance _ pay	QUZ7
k:insurance _ please	JOq0
k:insurance _ premium	Fk?:
k:insurance _ refund	?El>
k:insurance _ renew	;K8i
k:insurance _ send	MD6h
k:insurance _ tell	<FfE
k:insurance _ we	fA3M
k:insurance _ year	HLaE
k:insurance _ you	]AZ8
k:insurance already	PG5_
k:insurance already we	SK8X
k:insurance amount	e8L=
k:insurance apply	F^@K
k:insurance apply premium	Ma?C
k:insurance before	D8aN
k:insurance bill	pLK"
k:insurance bill paid	eM8I
k:insurance bill you	;BfF
k:insurance by	m=F@
k:insurance by not	eHD7
k:insurance by pay	aKT8
k:insurance by you	^@W0
k:insurance cancel	Baa1
k:insurance cancel from	Lb?>
k:insurance cancel if	NMe;
k:insurance cancel pay	LHn+
k:insurance cancel premium	HaH;
k:insurance dated	A][9
k:insurance dunning	?JYO
k:insurance ends	<GN^
k:insurance from	;]IP
k:insurance if renew	>L8j
k:insurance itself	9EHe
k:insurance leave	SK?U
k:insurance money	8Bw5
k:insurance money debit	[JS8
k:insurance money pay	CGe?
k:insurance money please	JOq0
k:insurance money you	XJT9
k:insurance not	<LaP
k:insurance not owed	BDe;
k:insurance not pay	3?Z_
k:insurance owed money	KOe;
k:insurance paid amount	YLW0
k:insurance paid bill	qH/<
k:insurance paid by	:NdB
k:insurance paid debit	RMZ8
k:insurance paid money	4LbF
k:insurance paid you	BMn*
k:insurance pay	X<_9
k:insurance pay bill	DCg&
k:insurance pay we	aD<I
k:insurance pay you	NH_4
k:insurance please pay	FLf9
k:insurance premium	Aa+Z
k:insurance premium pay	Qe91
k:insurance price	[A<Q
k:insurance refund	B=I^
k:insurance refund you	VEX9
k:insurance renew	9D6m
k:insurance send	IFaC
k:insurance tell	JO@a
k:insurance we not	=Me<
k:insurance we paid	AOe;
k:insurance we pay	gIA=
k:insurance you	L?SV
k:insurance you debit	LKa9
k:insurance you insurance	aI>E
k:insurance you not	k=@A
k:insurance you refund	+HlG
k:itself	_?MO
k:itself _ amount	GLl2
k:itself _ before	IJ?a
k:itself _ bill	ZGO@
k:itself _ by	;MZS
k:itself _ debit	gK;A
k:itself _ ends	WO?Z
k:itself _ from	XNO?
k:itself _ money	JIf:
k:itself _ paid	DLd6
k:itself _ permit	fM8C
k:itself _ send	]JU3
k:itself _ tell	bM?F
k:itself _ we	;DMa
k:itself _ year	ILaE
k:itself bill	@IaH
k:itself by	KO<b
k:itself can	DNaD
k:itself debit amount	9Mp2
k:itself debit money	JJf4
k:itself debit not	UHR4
k:itself debit we	>DH]
k:itself ends	cE9C
k:itself insurance	IM=c
k:itself must	GLd5
k:itself not	81kK
k:itself not pay	fC<?
k:itself not you	?IJ[
k:itself owed	cMQ9
k:itself paid	dK=B
k:itself pay	SAn"
k:itself pay bill	>KeB
k:itself pay permit	fM8C
k:itself please	]FR7
k:itself renew	aF7K
k:itself tell	iK6C
k:itself you debit	aM@J
k:last:after	DL+t
k:last:already	=A=u
k:last:amount	3T;n
k:last:apply	GGEa
k:last:before	5;>~
k:last:bill	1ODm
k:last:born	49=w
k:last:by	@G?p
k:last:can	7RFb
k:last:cancel	6V-l
k:last:closed	2KBk
k:last:confirm	W3<a
k:last:contract	B7Ci
k:last:cut	G5-|
k:last:dated	<IFh
k:last:day	D<Cn
k:last:debit	YE6a
k:last:deliver	N9@j
k:last:discount	E5:o
k:last:dunning	12Qk
k:last:ends	9MGc
k:last:form	>;Cl
k:last:free	*Q;e
k:last:from	M@/p
k:last:goeson	KI;e
k:last:guarantee	C>He
k:last:if	6K@o
k:last:instalment	6>Dp
k:last:insurance	G<+w
k:last:itself	W8;d
k:last:lateby	P9-o
k:last:leave	92>u
k:last:money	8I^[
k:last:month	ID=k
k:last:must	OD@b
k:last:new	-Q7u
k:last:not	3JAv
k:last:notice	;9Qa
k:last:offer	FU'Z
k:last:owed	:?V^
k:last:paid	V6;b
k:last:pay	CCJe
k:last:period	J:4s
k:last:permit	E9Gb
k:last:please	BT9f
k:last:premium	"IJq
k:last:price	0VLY
k:last:received	H0-|
k:last:refund	J?1r
k:last:renew	HG4g
k:last:rent	96Jr
k:last:send	AS9e
k:last:starts	"DTt
k:last:subscri	981{
k:last:tell	AC;r
k:last:thanks	T5OP
k:last:trial	*j"Q
k:last:undefined	<G7w
k:last:unless	;BO]
k:last:visit	@99t
k:last:want	12Kg
k:last:we	BO5k
k:last:week	%9<y
k:last:within	//Pl
k:last:year	<5Cr
k:last:you	IE:s
k:lateby	:ATd
k:lateby _ already	HIBa
k:lateby _ amount	XD^<
k:lateby _ before	E@F_
k:lateby _ bill	a?IL
k:lateby _ can	LMAa
k:lateby _ closed	DJn3
k:lateby _ cut	KL=d
k:lateby _ day	GHd=
k:lateby _ ends	?K?f
k:lateby _ from	W?>]
k:lateby _ instalment	FLk4
k:lateby _ money	+@v=
k:lateby _ not	>Jh@
k:lateby _ paid	'DjH
k:lateby _ pay	=CEg
k:lateby _ price	GJ>b
k:lateby _ received	/HbJ
k:lateby _ rent	LIk2
k:lateby _ tell	JG<f
k:lateby _ thanks	9Er0
k:lateby _ we	Pk@8
k:lateby _ you	aS#d
k:lateby amount	B<_K
k:lateby bill	1'pM
k:lateby bill if	LHe;
k:lateby bill money	CIn7
k:lateby bill not	*.x7
k:lateby bill paid	)CcP
k:lateby bill thanks	:Kh>
k:lateby by	DL=h
k:lateby dated	AH;j
k:lateby dated pay	KLBa
k:lateby day before	MOc=
k:lateby day pay	AH7k
k:lateby day you	_IX6
k:lateby ends	>FdH
k:lateby money	BeCE
k:lateby money you	?aHJ
k:lateby month	DDj@
k:lateby month cancel	ONb>
k:lateby month owed	VMY?
k:lateby month rent	LHg5
k:lateby not we	=aCI
k:lateby owed before	JD5k
k:lateby owed send	OOh8
k:lateby paid	,E_M
k:lateby pay	'>Mj
k:lateby pay closed	DLj6
k:lateby pay money	'Hu6
k:lateby pay received	5JdD
k:lateby pay we	^L?J
k:lateby pay you	IN?b
k:lateby period	2;q8
k:lateby period pay	JFl2
k:lateby please	D?g>
k:lateby premium pay	IFcA
k:lateby received pay	>Ng:
k:lateby rent	;Am:
k:lateby tell	92[I
k:lateby thanks	LN=d
k:lateby visit	Bf:>
k:lateby we	VZ4R
k:lateby within	IIa?
k:lateby year	=DEd
k:lateby year money	KM=c
k:lateby you	Y;AU
k:lateby you bill	a@W6
k:leave	P>PT
k:leave _ bill	^HQ>
k:leave _ by	cDa1
k:leave _ day	GLb>
k:leave _ form	6GiA
k:leave _ not	<=>h
k:leave _ pay	3Dz.
k:leave _ we	JK>c
k:leave _ you	LAaA
k:leave amount	:Nf=
k:leave can	]M<K
k:leave ends	@GCb
k:leave form	fFA>
k:leave from	cFW3
k:leave money	1BbP
k:leave money pay	DHm2
k:leave money you	:J[P
k:leave not	%AmI
k:leave not form	6GiA
k:leave owed	h>=B
k:leave pay	>j2S
k:leave premium	>Ah8
k:leave tell	HI@a
k:leave we	9:i@
k:leave you by	_HV*
k:money _ after	;J^M
k:money _ already	ZG8O
k:money _ amount	k6X/
k:money _ before	?JAi
k:money _ bill	a>[-
k:money _ by	OJ;f
k:money _ closed	fM9C
k:money _ debit	^KR=
k:money _ deliver	6M[N
k:money _ discount	MJa?
k:money _ dunning	_c95
k:money _ ends	eQ-H
k:money _ from	gCW2
k:money _ guarantee	?LVU
k:money _ insurance	>@@g
k:money _ itself	]N;R
k:money _ leave	UL<Y
k:money _ money	FEeC
k:money _ month	jDD=
k:money _ must	:IeD
k:money _ new	gD^+
k:money _ not	MX=a
k:money _ paid	TS3e
k:money _ period	Q3aB
k:money _ permit	aI<G
k:money _ please	X?ZC
k:money _ received	9A+u
k:money _ refund	UKV:
k:money _ renew	aNL@
k:money _ send	CQj?
k:money _ tell	oC0?
k:money already	V;i+
k:money already amount	:9k=
k:money already bill	=KbG
k:money already month	UJ_1
k:money already pay	5IkC
k:money already you	cMN9
k:money amount after	:Md@
k:money amount owed	ZX9Q
k:money amount pay	-GaW
k:money amount we	KJ9b
k:money amount you	@NdA
k:money apply	6>iE
k:money apply amount	HIaA
k:money before	P>MW
k:money before bill	SJS@
k:money bill money	.bR1
k:money bill not	ZG@W
k:money by owed	aMDA
k:money by pay	INBa
k:money by we	EKaA
k:money cancel	P8VT
k:money cancel bill	XHO>
k:money closed money	LHd,
k:money dated	^J<J
k:money debit	dM,N
k:money debit ends	kIA3
k:money debit money	9I[[
k:money debit not	[I<J
k:money debit refund	KVa>
k:money deliver	/DU^
k:money deliver money	GN@a
k:money discount	@IUS
k:money dunning	FLDa
k:money ends	aE3V
k:money ends you	jJ@9
k:money form	VL9]
k:money from	eDQ<
k:money from we	hI>:
k:money from you	ZH?Q
k:money goeson	BJ;f
k:money if	hH.S
k:money if not	LG@b
k:money if pay	AL8l
k:money if you	hJ9D
k:money instalment money	6M^X
k:money insurance	GC;g
k:money itself	AJBc
k:money itself debit	@JBd
k:money lateby	>J?k
k:money lateby money	HJCa
k:money leave	jFT2
k:money leave money	@Ff?
k:money leave you	mJ?9
k:money month	hQL5
k:money month lateby	DNEa
k:money month not	Qb2A
k:money month pay	4LkA
k:money month you	TMa8
k:money must	4IcM
k:money must pay	<KP[
k:money new	O3XO
k:money new amount	9Ij<
k:money new debit	bNE@
k:money new money	=KXQ
k:money not	:q@J
k:money not amount	^?=Q
k:money not debit	:SaK
k:money not dunning	JeC7
k:money not from	<IcB
k:money not if	LaBE
k:money not owed	F]=Q
k:money not paid	>[8_
k:money not pay	JXS=
k:money not received	IH>b
k:money not we	KLAa
k:money not you	@Y]:
k:money notice	BM@f
k:money owed amount	8J5q
k:money owed by	EK5o
k:money owed debit	Y_=A
k:money owed insurance	EMaC
k:money owed money	aGP=
k:money owed not	DIGa
k:money owed pay	ENIa
k:money paid amount	iIG6
k:money paid money	OEa=
k:money paid pay	aOH=
k:money paid thanks	AOBa
k:money pay amount	aJ[7
k:money pay by	:IXR
k:money pay day	JOBa
k:money pay debit	RL9_
k:money pay lateby	KNCa
k:money pay not	TbCA
k:money pay owed	HMIa
k:money pay period	S3^8
k:money pay premium	LNaA
k:money pay received	;L?i
k:money period	>KJ[
k:money permit	]H:N
k:money permit you	bMA@
k:money please	6YWK
k:money please by	IL=d
k:money please pay	?GOZ
k:money please send	HGk4
k:money please you	<]RE
k:money premium	=;hD
k:money premium apply	MNaA
k:money premium money	>>u+
k:money price	QJ:_
k:money price money	HJ=c
k:money received	M;XI
k:money received money	V:].
k:money received thanks	6OfJ
k:money received you	;JaO
k:money refund	a6DQ
k:money refund you	?K[R
k:money rent	:Bj?
k:money rent money	1Cn:
k:money send	[@LK
k:money send after	FNf:
k:money send owed	6J]I
k:money send we	bJ=B
k:money starts	:NDi
k:money subscri	;H@h
k:money tell	aM5N
k:money thanks	VGX?
k:money thanks you	=L?e
k:money visit	<B9m
k:money we	QcBE
k:money we by	KLDa
k:money we from	dG=@
k:money we lateby	IN>d
k:money we not	<FYU
k:money we pay	aJ9X
k:money we send	>XRQ
k:money we you	dHBG
k:money week	]HX:
k:money week by	fL<=
k:money within	?HQY
k:money year	eFQ;
k:money year debit	hJ?;
k:money year you	_NS6
k:money you	cAQ?
k:money you amount	lDB/
k:money you bill	JJb;
k:money you by	IMAa
k:money you from	mN?3
k:money you if	^G>K
k:money you insurance	<M8j
k:money you lateby	;Oe?
k:money you money	"EZh
k:money you month	aLBB
k:money you must	=KaF
k:money you new	PHj6
k:money you not	<KX]
k:money you paid	uG/;
k:money you permit	gJD<
k:money you please	V?c:
k:money you refund	V>T4
k:money you tell	gC6E
k:month	SACc
k:month _ already	?HaN
k:month _ amount	^GL=
k:month _ before	dB:C
k:month _ by	ZM<U
k:month _ can	HJ;f
k:month _ cancel	LM;d
k:month _ contract	NO?a
k:month _ dated	ZN?N
k:month _ day	RM?]
k:month _ form	aLDD
k:month _ from	UHb:
k:month _ money	X<PK
k:month _ new	aMJA
k:month _ owed	HDeB
k:month _ paid	BK<b
k:month _ pay	[>]:
k:month after	FG>h
k:month already	]E9V
k:month amount	ELGa
k:month before	KE>c
k:month bill	7CO]
k:month by	>KNd
k:month by owed	DNb@
k:month closed	C6Ma
k:month ends	ID.m
k:month free	EJd>
k:month goeson	ZH;P
k:month if not	OM=b
k:month instalment	WJ?X
k:month itself	eL]&
k:month lateby	a@X>
k:month money	U9SI
k:month money pay	WJc8
k:month money you	XN>M
k:month new	dJ:E
k:month not	UL@Y
k:month not debit	=GRW
k:month not pay	iGCA
k:month not you	9bVA
k:month notice	<GOZ
k:month owed	ZC@T
k:month owed we	VMY?
k:month paid	XKR<
k:month pay	(DnO
k:month pay debit	VLW3
k:month pay money	>IDc
k:month please pay	AMaG
k:month premium	U>MN
k:month price	CECa
k:month rent	QHc7
k:month send	];9S
k:month subscri	9K^Q
k:month tell	SJ?[
k:month we	aT8C
k:month we before	dC>>
k:month within	HGb=
k:month you amount	LM^9
k:month you bill	ZIV@
k:month you form	]MK>
k:month you premium	YES@
k:must _ before	AIn5
k:must _ bill	6XVP
k:must _ by	=IJg
k:must _ debit	dI=Q
k:must _ ends	LPh8
k:must _ instalment	JLg9
k:must _ money	;AdH
k:must _ month	>Kg;
k:must _ not	]?AY
k:must _ paid	>LQ[
k:must _ please	?KbA
k:must _ premium	B@aF
k:must _ week	IMe;
k:must _ within	HH:f
k:must _ year	6A^K
k:must _ you	<JTZ
k:must amount	<LaL
k:must amount pay	ANg9
k:must before not	aDY9
k:must by	?H2s
k:must cancel	:FQ[
k:must money	Y7GU
k:must month	;b@W
k:must not	lS.7
k:must not pay	fKA7
k:must paid	3@nB
k:must paid before	FNa>
k:must paid by	@J(x
k:must paid not	LMEa
k:must pay	GAgA
k:must pay bill	<Gi8
k:must pay money	<@x*
k:must pay not	hA;K
k:must pay owed	ZM>X
k:must pay you	9SOV
k:must price	CFf;
k:must refund	C@TS
k:must tell we	^MX>
k:must tell within	NL?_
k:must unless	?KbA
k:must unless please	?Kc@
k:must we	9EFg
k:must within	=D^H
k:must within week	LMf8
k:must you	5=aW
k:new _ already	bH;M
k:new _ amount	TXN>
k:new _ before	^G@M
k:new _ can	AQAb
k:new _ debit	mCS*
k:new _ ends	fI:A
k:new _ if	NCf9
k:new _ instalment	SL@X
k:new _ leave	fMJ9
k:new _ money	Z9[C
k:new _ month	=G_G
k:new _ must	@IVX
k:new _ not	5i<M
k:new _ owed	Z5^>
k:new _ paid	=KN[
k:new _ pay	ET]>
k:new _ please	:aMO
k:new _ starts	eKI<
k:new _ tell	@CPY
k:new _ year	LHf:
k:new amount	M-n=
k:new amount money	:7r9
k:new amount owed	BNn0
k:new amount pay	A=j6
k:new bill	AeW2
k:new bill money	UNa:
k:new bill not	Fg;H
k:new bill paid	>KNZ
k:new bill please	E^K?
k:new bill we	ELaH
k:new bill you	0TZW
k:new dated	3;bE
k:new day	aQ<L
k:new debit	~A%&
k:new debit money	nME1
k:new ends	Q@QI
k:new from	IFa@
k:new goeson	CCDa
k:new if	SE:Z
k:new instalment	H@aL
k:new instalment money	UK7V
k:new instalment not	EKa@
k:new instalment pay	<IeA
k:new lateby	<L@h
k:new money	e2QB
k:new month	.BWb
k:new not pay	8a[;
k:new owed	XAc9
k:new owed starts	]MK@
k:new pay	D3Ma
k:new pay money	:@T_
k:new pay owed	AHAb
k:new period	-FiO
k:new permit	8G>i
k:new premium	XCZ>
k:new price	cA4G
k:new price from	?FAd
k:new refund	eD>A
k:new renew	cM>@
k:new rent	UD]@
k:new tell	JDaA
k:new visit	4V5b
k:new visit you	=DCd
k:new we	9VJZ
k:new we you	AMaD
k:new year	AJDc
k:new year money	PM?^
k:new you	YL=U
k:new you pay	7LAc
k:not	<VYQ
k:not _ already	<JgC
k:not _ amount	lKD6
k:not _ before	G4eJ
k:not _ bill	;PbC
k:not _ by	">eX
k:not _ can	D<aK
k:not _ cancel	B;bO
k:not _ closed	DG?b
k:not _ contract	IL=b
k:not _ cut	>G3l
k:not _ dated	;@aG
k:not _ day	>@aL
k:not _ debit	I/gF
k:not _ discount	6=p;
k:not _ dunning	>FTU
k:not _ form	I@QU
k:not _ from	3=iS
k:not _ goeson	QJa?
k:not _ guarantee	3jI8
k:not _ if	G;QZ
k:not _ instalment	SUa.
k:not _ insurance	V8f0
k:not _ itself	Z8JP
k:not _ lateby	<=gB
k:not _ leave	>KYW
k:not _ money	BHeB
k:not _ month	?;n9
k:not _ must	cT?4
k:not _ new	3fGN
k:not _ not	TN;W
k:not _ notice	Rb>D
k:not _ owed	dW8?
k:not _ paid	&.pR
k:not _ pay	L[S:
k:not _ period	BQ_=
k:not _ permit	2AcX
k:not _ please	*Ho@
k:not _ premium	)/~=
k:not _ price	>Za0
k:not _ received	;?V]
k:not _ refund	a8<c
k:not _ renew	B@?c
k:not _ rent	.<r=
k:not _ starts	MId:
k:not _ subscri	F;gA
k:not _ tell	HV?]
k:not _ valid	@3bR
k:not _ within	9@m=
k:not _ year	;W[C
k:not _ you	3NhL
k:not already	X6JY
k:not already not	=VCZ
k:not already pay	K4hK
k:not amount	UWU9
k:not amount debit	iI8C
k:not amount owed	fQ9(
k:not amount pay	ZWM<
k:not amount you	0AhL
k:not apply	Uh6C
k:not apply money	W=e5
k:not apply pay	^m"9
k:not apply you	@?[O
k:not before	=E[Q
k:not before paid	8FfI
k:not before we	FCaE
k:not before you	NW_-
k:not bill	9qQ(
k:not bill already	6:kB
k:not bill not	LH;]
k:not bill pay	6CaK
k:not bill we	FFc<
k:not bill year	4Fm6
k:not bill you	VZP%
k:not by	2@Y]
k:not by day	KLc=
k:not by paid	=JCa
k:not by pay	I]Q=
k:not by we	EH>d
k:not by you	HDj;
k:not can	(4cV
k:not can cancel	I8m7
k:not can debit	@JYP
k:not can not	@HI^
k:not can you	8E^K
k:not cancel	>"sU
k:not cancel money	NIa@
k:not cancel owed	GFdA
k:not cancel premium	NJd;
k:not closed	jS70
k:not confirm	=@iD
k:not contract	8kO=
k:not contract cancel	LaBK
k:not contract not	M[>Z
k:not cut	S7TR
k:not cut pay	DAdD
k:not cut you	KFaC
k:not dated	.QZP
k:not day	:>aP
k:not debit	"VzB
k:not debit amount	CIbC
k:not debit bill	9AUZ
k:not debit can	KKj4
k:not debit guarantee	Ik43
k:not debit itself	U>LS
k:not debit money	@?S[
k:not debit must	FLa?
k:not debit pay	87RY
k:not debit please	HGbD
k:not debit send	CEf<
k:not debit tell	;>iH
k:not debit we	@IYO
k:not deliver	na,2
k:not discount	2:aO
k:not dunning	AY6R
k:not ends	3?>o
k:not ends you	>EGa
k:not form	88Va
k:not form bill	BEcE
k:not form valid	H@PX
k:not form we	NJi5
k:not free	MK?[
k:not from	:8eL
k:not from new	BIf8
k:not from pay	<AaP
k:not from please	DKs/
k:not from you	7>aR
k:not goeson debit	aM>N
k:not goeson money	Fe<?
k:not goeson pay	>DQW
k:not goeson you	<VSN
k:not guarantee	,@eP
k:not guarantee you	DJd;
k:not if	"aYM
k:not if already	C^R9
k:not if bill	E<i:
k:not if can	L@eC
k:not if cancel	I9s)
k:not if debit	"4sT
k:not if discount	6=p;
k:not if must	JZU;
k:not if not	<YY4
k:not if pay	AaMD
k:not if refund	K??c
k:not if you	9i6P
k:not instalment	10v6
k:not instalment pay	5>u1
k:not insurance	"KeO
k:not insurance amount	GMf7
k:not insurance by	*DaJ
k:not insurance pay	CIf6
k:not itself	"3]g
k:not itself debit	%EcV
k:not itself you	6>[Y
k:not lateby	=O^G
k:not lateby bill	MCc;
k:not lateby rent	B@f>
k:not leave	7CMa
k:not leave you	>Lc@
k:not money	)Tr4
k:not money from	;MW[
k:not money owed	=GaF
k:not money pay	A;WQ
k:not money you	XAe/
k:not month	;AU[
k:not must	mQ77
k:not must not	UVG?
k:not must pay	jT8=
k:not must send	aKEE
k:not must tell	fMA9
k:not new	<:He
k:not notice	a6Eb
k:not owed	np'.
k:not owed bill	@D[O
k:not owed dated	CJn2
k:not owed from	XE9^
k:not owed please	FMc>
k:not owed you	SH=]
k:not paid	":~F
k:not paid cut	LL?a
k:not paid day	=F_G
k:not paid money	bA:V
k:not paid not	;AWU
k:not paid please	>GI[
k:not paid you	CDAg
k:not pay	gn5-
k:not pay amount	gOD=
k:not pay before	=>bH
k:not pay by	09mF
k:not pay day	HIaA
k:not pay debit	~4.'
k:not pay from	2Fq=
k:not pay if	N<3e
k:not pay instalment	>DTT
k:not pay itself	cHA@
k:not pay lateby	CDh8
k:not pay money	7<O_
k:not pay month	H=e8
k:not pay must	]W-I
k:not pay new	Hj9:
k:not pay not	N?,k
k:not pay owed	Mi5F
k:not pay please	<HfC
k:not pay premium	GHc<
k:not pay received	.;o6
k:not pay rent	:JdD
k:not pay send	XL@Z
k:not pay tell	Na?G
k:not pay we	cG9S
k:not pay within	EFg;
k:not pay you	E?cI
k:not please	1NYN
k:not please pay	3=q=
k:not please send	KLh6
k:not please you	=e=S
k:not premium	1t0E
k:not premium owed	Do:+
k:not premium you	<FdD
k:not price	LoK,
k:not price before	Y>a7
k:not received	%GbU
k:not received money	8Cm5
k:not received month	JLh5
k:not received new	HaA@
k:not received not	GaG>
k:not received you	2@aL
k:not refund	?)^]
k:not refund cancel	F?i-
k:not refund you	IBg9
k:not renew by	=JVT
k:not renew you	@Lf>
k:not rent	8:eL
k:not send	S-XO
k:not send not	?=n,
k:not send owed	CJi7
k:not send pay	iH1U
k:not send we	YKR7
k:not send you	_=c+
k:not subscri	@=_T
k:not subscri you	KBaC
k:not tell	?%fW
k:not tell if	?9XV
k:not tell you	JIh7
k:not thanks	hC:I
k:not valid bill	Hg9@
k:not valid not	D]M<
k:not valid pay	^c<'
k:not valid you	;[8]
k:not visit money	IEg6
k:not want you	JMe<
k:not we amount	oB-<
k:not we bill	5ZRM
k:not we debit	AEe8
k:not we money	)Ev9
k:not we must	dN@&
k:not we not	8aJM
k:not we pay	+9gP
k:not we tell	L]?M
k:not we you	F9aO
k:not within	,=He
k:not within you	:NTV
k:not year	P]=U
k:not year bill	@j?8
k:not year we	:Hk6
k:not you amount	M=c@
k:not you before	@<aL
k:not you bill	D?VZ
k:not you cancel	LE?a
k:not you cut	?J=e
k:not you dated	FJ>d
k:not you day	GJf9
k:not you ends	Ec=L
k:not you form	BIaE
k:not you from	HG?]
k:not you instalment	Q=e3
k:not you insurance	e6JJ
k:not you must	@Am=
k:not you new	?BSY
k:not you owed	97ZX
k:not you pay	LaL@
k:not you permit	;G^T
k:not you please	9@r3
k:not you premium	.7~1
k:not you tell	=ZRP
k:not you visit	>]@P
k:not you we	QZX*
k:not you within	?Ig6
k:not you year	I_:P
k:notice	=HIa
k:notice _ bill	?GVU
k:notice _ insurance	IGCa
k:notice _ money	eE7@
k:notice _ not	HX6_
k:notice _ pay	>a>J
k:notice _ year	JMc?
k:notice by	@da7
k:notice can	HG@a
k:notice cancel not	MT?[
k:notice cancel you	N^F@
k:notice cut	HH@a
k:notice debit	b=M0
k:notice month	CF8h
k:notice not	@]/Z
k:notice owed	:L^G
k:notice paid	W@W:
k:notice tell	IK>f
k:notice we	LNa@
k:notice year	Ba<K
k:notice you	@YGW
k:notice you insurance	IGCa
k:notice you pay	>aAF
k:offer	6]FR
k:offer _ not	Af=@
k:offer not	HaB;
k:offer pay	:Dl5
k:offer price	@d<L
k:offer you	B];N
k:owed	M?[R
k:owed _ amount	F<UY
k:owed _ bill	O1aQ
k:owed _ by	5I_L
k:owed _ can	IR8e
k:owed _ cancel	H?R[
k:owed _ cut	:@k8
k:owed _ dated	]F[;
k:owed _ dunning	OI:a
k:owed _ form	3Jp8
k:owed _ from	bJ=K
k:owed _ if	S^J;
k:owed _ instalment	<MYU
k:owed _ insurance	@=l7
k:owed _ lateby	>M[J
k:owed _ money	Z;VD
k:owed _ month	iH6G
k:owed _ not	K>K_
k:owed _ pay	^M2^
k:owed _ period	@MXR
k:owed _ premium	LC>d
k:owed _ received	8d6P
k:owed _ refund	^;P:
k:owed _ send	f[1A
k:owed _ tell	?KfB
k:owed _ thanks	>KHa
k:owed _ unless	?K^H
k:owed _ year	W=[C
k:owed after	Z@KJ
k:owed after refund	^?K:
k:owed amount	N7[E
k:owed amount after	QMV?
k:owed amount money	l/H8
k:owed amount pay	YI;]
k:owed before	2TMY
k:owed before money	=KaI
k:owed bill	K>YL
k:owed bill not	b>H6
k:owed by	-F]Z
k:owed by day	HLa@
k:owed by money	8L[]
k:owed can	N7ZJ
k:owed can you	>EH^
k:owed cancel	3DcI
k:owed cancel by	MOa@
k:owed cancel owed	LIk0
k:owed cancel please	FEeC
k:owed cancel you	AO]6
k:owed closed	Ia?A
k:owed dated not	>K^G
k:owed day	EI7h
k:owed debit	TIc&
k:owed debit you	WMQ>
k:owed discount	;Jq2
k:owed discount money	>Kj9
k:owed discount you	ELf;
k:owed dunning	II=b
k:owed ends	[9IL
k:owed form	DMn7
k:owed free	FF9e
k:owed from	V:LP
k:owed from period	@N_E
k:owed from you	Z;UE
k:owed goeson	R5g7
k:owed guarantee	DNbB
k:owed if	I4bE
k:owed instalment	9>o9
k:owed instalment you	EIi1
k:owed insurance	cJW5
k:owed insurance money	FMr.
k:owed itself	oI:9
k:owed lateby	W=g8
k:owed money	U:NT
k:owed money must	@Ll5
k:owed money owed	5JBh
k:owed money pay	WL6b
k:owed money send	dM6D
k:owed money you	>GK^
k:owed month	_I7Z
k:owed must	@K^F
k:owed not	pO*L
k:owed not cancel	H@g.
k:owed not must	NaB@
k:owed not pay	eV@2
k:owed not received	GJ>c
k:owed not send	bGBP
k:owed not year	JLd:
k:owed not you	aGN-
k:owed notice	HF4i
k:owed paid	JDb>
k:owed pay	R4e<
k:owed pay by	@Nd>
k:owed pay money	jL2]
k:owed pay premium	FH:f
k:owed pay we	?OdA
k:owed period	YY:N
k:owed please	VNZ;
k:owed please form	HMa?
k:owed please not	kG6;
k:owed please pay	@INY
k:owed please you	BYV:
k:owed premium	=:aN
k:owed premium money	->eL
k:owed price	ADaD
k:owed received	?NEa
k:owed refund	EHd@
k:owed refund debit	INbA
k:owed rent	G@^B
k:owed rent money	@KVQ
k:owed send owed	EKm:
k:owed starts bill	[LL@
k:owed tell	:K_O
k:owed tell we	HKaA
k:owed thanks	>Hj3
k:owed unless	>MaE
k:owed visit	KC^<
k:owed we amount	7Nj>
k:owed we bill	C:_Q
k:owed we money	7G4q
k:owed we not	;<_Q
k:owed we pay	9OgG
k:owed we please	RJ7b
k:owed week	JMf:
k:owed week before	KOa?
k:owed within	KJ4j
k:owed within bill	ONAa
k:owed year	5<Oa
k:owed you	Tb8F
k:owed you amount	a?8Y
k:owed you debit	AaS6
k:owed you from	aIEF
k:owed you insurance	<=fF
k:owed you money	6HSb
k:owed you not	8FRa
k:owed you send	QJ>W
k:owed you tell	AMdD
k:owed you we	aR<?
k:owed you year	X=XA
k:paid	g9QF
k:paid _ already	jG?.
k:paid _ bill	2B^O
k:paid _ by	UI@W
k:paid _ can	]Gc0
k:paid _ closed	>Hr(
k:paid _ day	;cU7
k:paid _ deliver	iH79
k:paid _ dunning	;K[U
k:paid _ instalment	>KUZ
k:paid _ must	UF_:
k:paid _ new	Z@R7
k:paid _ not	s:/E
k:paid _ owed	CCv&
k:paid _ paid	aJCG
k:paid _ pay	UA^2
k:paid _ please	_-PD
k:paid _ premium	DFf9
k:paid _ refund	cLK@
k:paid _ subscri	ZLV=
k:paid _ tell	';Y]
k:paid _ thanks	?MEb
k:paid _ visit	W;a4
k:paid _ we	4Ej?
k:paid _ year	[C>Z
k:paid _ you	eAb(
k:paid after	>DbE
k:paid already	X=AS
k:paid amount	_HU5
k:paid amount money	bM-[
k:paid amount you	IMd5
k:paid bill	_.Q=
k:paid bill please	R.[=
k:paid bill you	XMN>
k:paid by	dB<O
k:paid by can	aL<C
k:paid by day	LJc=
k:paid by money	EOFa
k:paid by owed	aKQ?
k:paid can	U<a2
k:paid can you	EBl;
k:paid closed	V@Y2
k:paid cut	YBV>
k:paid dated	2GjA
k:paid day	3BeT
k:paid day money	2I_^
k:paid debit	rD+F
k:paid debit already	dN?I
k:paid debit please	cI<E
k:paid debit you	RL_/
k:paid deliver	jL7C
k:paid dunning	8IhF
k:paid ends	6JfE
k:paid form	mM>.
k:paid from	h>R&
k:paid from you	>Ml1
k:paid goeson	dH@=
k:paid if	ZKR9
k:paid if you	bM>C
k:paid instalment	FHo4
k:paid instalment owed	&Ms6
k:paid insurance	VA4Q
k:paid itself	WL]6
k:paid lateby	EI@b
k:paid money	>@fJ
k:paid money closed	FLb2
k:paid money not	bJ9H
k:paid money paid	?OGa
k:paid money pay	NHc-
k:paid money you	SM]:
k:paid month	3JeH
k:paid new	1Es0
k:paid not	a6PG
k:paid not deliver	iH79
k:paid not must	dJ=B
k:paid not owed	PC[:
k:paid not pay	fI>?
k:paid not tell	?IST
k:paid not you	V>V?
k:paid owed	QJc*
k:paid pay	mBY"
k:paid permit	mN=3
k:paid please	w><;
k:paid please not	aJAL
k:paid please owed	EKe=
k:paid please pay	cF@=
k:paid please tell	HLaD
k:paid premium	8L]a
k:paid price	FL@a
k:paid send	_G@L
k:paid subscri	[AR<
k:paid tell	p8<=
k:paid thanks	jE6F
k:paid thanks you	]J7S
k:paid unless	hEA5
k:paid unless you	hEA5
k:paid visit	_C[6
k:paid we	M?TP
k:paid we you	Y=f-
k:paid within	F@h=
k:paid you bill	3BVX
k:paid you insurance	UD5Y
k:paid you money	aHS;
k:paid you must	>Kd?
k:paid you not	cG<I
k:paid you owed	UKZ/
k:paid you subscri	ZLV=
k:paid you tell	C<OX
k:pay _ already	R@YF
k:pay _ amount	bGM=
k:pay _ apply	[^>B
k:pay _ before	:;aX
k:pay _ bill	G@m<
k:pay _ can	"Dv>
k:pay _ cancel	B5ZN
k:pay _ closed	a@CU
k:pay _ contract	TId7
k:pay _ cut	IL9f
k:pay _ day	BHbI
k:pay _ debit	FCgA
k:pay _ discount	7INY
k:pay _ dunning	5e6Z
k:pay _ ends	::p<
k:pay _ from	PJ_;
k:pay _ if	OFd?
k:pay _ instalment	:AbL
k:pay _ insurance	c@NC
k:pay _ itself	dGHG
k:pay _ lateby	=GO^
k:pay _ leave	SG5b
k:pay _ money	a@PI
k:pay _ month	WVW:
k:pay _ new	<Yf9
k:pay _ offer	EGm1
k:pay _ pay	>BaP
k:pay _ period	_EK?
k:pay _ permit	SFZ=
k:pay _ please	>C]P
k:pay _ premium	F>aJ
k:pay _ received	]>Z7
k:pay _ refund	'?pD
k:pay _ rent	X@]:
k:pay _ send	BMh9
k:pay _ subscri	;CIc
k:pay _ tell	_.SJ
k:pay _ thanks	XBl"
k:pay _ valid	CXZ;
k:pay _ visit	=AaK
k:pay _ week	:JYM
k:pay _ you	b:X;
k:pay after	X@X=
k:pay after not	>Ff>
k:pay after you	OEX=
k:pay already	V_Z%
k:pay already before	1IfE
k:pay already money	FJf:
k:pay already not	?g:;
k:pay already paid	DLe=
k:pay already pay	<8o2
k:pay amount	_8RH
k:pay amount already	cD<K
k:pay amount before	<FXW
k:pay amount bill	gK=C
k:pay amount by	CH1p
k:pay amount debit	N@[G
k:pay amount itself	aL@L
k:pay amount money	bI=M
k:pay amount not	?GXS
k:pay amount we	<]JV
k:pay amount year	_M@J
k:pay amount you	PDa:
k:pay apply	UGv"
k:pay before money	fK%]
k:pay before not	3DiB
k:pay before pay	IM=c
k:pay before we	JJ?a
k:pay before you	K>^F
k:pay bill	d5OE
k:pay bill before	8Eo3
k:pay bill debit	bLAG
k:pay bill if	TI<[
k:pay bill not	J:p"
k:pay bill pay	JKaA
k:pay bill we	cOL1
k:pay bill you	f79V
k:pay by after	;JaI
k:pay by already	=M:i
k:pay by can	BJg<
k:pay by debit	=EQW
k:pay by discount	JN0q
k:pay by money	?KYL
k:pay by month	cNE7
k:pay by pay	EMAc
k:pay by please	]JO:
k:pay by refund	HMb>
k:pay by tell	8He>
k:pay can by	JO;d
k:pay can from	IL@a
k:pay can you	DEl7
k:pay cancel	9I_L
k:pay closed	?EZJ
k:pay contract	V:a@
k:pay cut	DN?b
k:pay dated by	<Kf<
k:pay day	(GaU
k:pay day if	HNd>
k:pay day you	>MRU
k:pay debit	q>K4
k:pay debit can	5EZR
k:pay debit cancel	?Gc=
k:pay debit from	;NdC
k:pay debit itself	kJ8?
k:pay debit money	e0O"
k:pay debit not	6=eP
k:pay debit owed	@NRU
k:pay debit pay	BKh:
k:pay debit please	DGc6
k:pay debit send	mC3N
k:pay debit we	8FbK
k:pay deliver	*Fv6
k:pay dunning	>H=f
k:pay ends	^"QH
k:pay ends you	OGZ@
k:pay form	OE?_
k:pay from	/@oK
k:pay from you	M@a>
k:pay goeson	Z>OE
k:pay goeson money	SHU=
k:pay goeson you	4KQa
k:pay guarantee	eC;>
k:pay if	N4^J
k:pay if cancel	>?YR
k:pay if debit	kK5I
k:pay if refund	=Ej4
k:pay if we	NP=b
k:pay instalment	S=NQ
k:pay instalment money	iF:L
k:pay instalment you	=DPZ
k:pay insurance	l@E7
k:pay insurance you	[K?P
k:pay itself	nGO"
k:pay itself debit	iKE3
k:pay itself pay	eN2Z
k:pay lateby	3GSc
k:pay lateby bill	9Il8
k:pay lateby month	CGg9
k:pay leave	a=Q<
k:pay money	a?X<
k:pay money after	OJW<
k:pay money already	CLd9
k:pay money bill	eL7U
k:pay money by	MHaC
k:pay money cancel	XHO>
k:pay money leave	eOH8
k:pay money month	4LWa
k:pay money new	IOf9
k:pay money not	9F@i
k:pay money owed	^J0d
k:pay money paid	hN8A
k:pay money pay	bLFH
k:pay money received	3LV_
k:pay money thanks	3Mq0
k:pay money within	FNaB
k:pay money you	fGM8
k:pay month	g9E@
k:pay month we	Z>O;
k:pay month you	LM]>
k:pay must	VU7W
k:pay must we	FLDa
k:pay must within	?MWN
k:pay new	W]V/
k:pay new instalment	SO_<
k:pay not	S>g8
k:pay not apply	AaBC
k:pay not before	R>MQ
k:pay not bill	>FcJ
k:pay not by	EI6l
k:pay not can	0FZQ
k:pay not debit	+C~&
k:pay not from	bK<L
k:pay not itself	/LaN
k:pay not money	,CcH
k:pay not must	bE@L
k:pay not owed	9bL9
k:pay not received	;Is,
k:pay not send	CIaG
k:pay not tell	C5bJ
k:pay not valid	CXZ;
k:pay not we	0^^:
k:pay not you	aa>6
k:pay owed	DQaA
k:pay owed by	>Gj9
k:pay owed dated	BJ=e
k:pay owed debit	<Nh@
k:pay owed instalment	>Dk3
k:pay owed money	9L6u
k:pay owed month	^N>I
k:pay owed premium	FDj9
k:pay owed thanks	>Hj3
k:pay owed within	MK9e
k:pay paid	wEA"
k:pay period	a-i.
k:pay permit	nD<4
k:pay please	I:]L
k:pay please before	KNAa
k:pay please by	=JOZ
k:pay please not	]?AS
k:pay premium money	=E^I
k:pay premium you	@DJ^
k:pay price	8Ak9
k:pay received	Q;a@
k:pay received amount	sD25
k:pay received bill	KBf+
k:pay received by	cKA>
k:pay received from	ZIP9
k:pay received money	8G]T
k:pay received please	;JaL
k:pay received you	bEJ6
k:pay refund money	5EN^
k:pay rent	CBdE
k:pay rent year	TLS?
k:pay send	9Qj?
k:pay send we	BDdA
k:pay starts	[L>U
k:pay subscri	@<n:
k:pay tell	G2bI
k:pay tell money	nL/D
k:pay tell you	Z4XH
k:pay unless	@MaE
k:pay unless you	@Ob@
k:pay valid	a=>S
k:pay visit	:;l;
k:pay we	a@SE
k:pay we amount	^GQ;
k:pay we bill	^JL<
k:pay we by	>K7m
k:pay we from	GJi:
k:pay we money	?HZL
k:pay we not	cAM;
k:pay we please	XFa1
k:pay we received	/Gq;
k:pay we send	GFd=
k:pay we within	AOcD
k:pay we you	f@L<
k:pay within	EEk>
k:pay within apply	aL<I
k:pay within day	CHcE
k:pay within week	IL>_
k:pay year	_<[4
k:pay year debit	?J]J
k:pay year we	_J>L
k:pay year you	5@l8
k:pay you	R?aO
k:pay you already	QFX9
k:pay you before	8Dn8
k:pay you bill	?Bn@
k:pay you cancel	E?WN
k:pay you dated	]IS8
k:pay you debit	>=[Q
k:pay you deliver	LK[3
k:pay you ends	dK<K
k:pay you from	AIcA
k:pay you if	ULd5
k:pay you insurance	g?DI
k:pay you money	"GcX
k:pay you month	4KbJ
k:pay you not	tS"[
k:pay you pay	5?aQ
k:pay you period	bEN1
k:pay you please	8EYU
k:pay you received	f=G8
k:pay you refund	6AQ[
k:pay you send	=?t3
k:pay you tell	c;BM
k:pay you visit	CHn1
k:pay you we	YR@P
k:pay you within	[GX5
k:period	E<Jh
k:period _ already	=EEh
k:period _ amount	WI_>
k:period _ debit	_KX3
k:period _ if	aV6Q
k:period _ insurance	8NhD
k:period _ money	AFAf
k:period _ not	JKa@
k:period _ owed	W<RI
k:period _ received	2FbP
k:period _ year	HJBa
k:period amount	F@PZ
k:period bill	<D8o
k:period by	EJDe
k:period from	^E?I
k:period insurance	WK?T
k:period money	T7NP
k:period not	/Gq@
k:period not if	]V6Q
k:period not received	4FdK
k:period owed	@MG^
k:period pay	6GgE
k:period please	9Ki>
k:period we	Da;P
k:period you	P=aG
k:period you insurance	8NhD
k:period you pay	QId;
k:permit	N>@a
k:permit _ by	aJBB
k:permit _ money	:CbC
k:permit _ not	<Ve6
k:permit _ owed	DIa?
k:permit _ premium	@E?e
k:permit _ you	JGg6
k:permit debit	WG_2
k:permit debit not	IHd6
k:permit ends	E?aI
k:permit ends money	=Gh7
k:permit from	8EfG
k:permit from you	=Gh;
k:permit money	ma)3
k:permit not	>ASX
k:permit owed	GH@a
k:permit premium	>DWU
k:permit you	R>ZD
k:please	>K_S
k:please _ amount	,=dR
k:please _ before	UE6]
k:please _ bill	KPc.
k:please _ by	DI7v
k:please _ can	^MM=
k:please _ dated	DKe<
k:please _ day	7GaI
k:please _ ends	EJf<
k:please _ from	@Ch=
k:please _ guarantee	DAaD
k:please _ lateby	@IGa
k:please _ money	]?X<
k:please _ month	VIU?
k:please _ new	KYW;
k:please _ not	^Y:E
k:please _ owed	XTU9
k:please _ pay	bHCI
k:please _ permit	HKf7
k:please _ premium	:JfD
k:please _ refund	=@SR
k:please _ send	aQM6
k:please _ tell	UT@S
k:please _ thanks	4Bt/
k:please _ we	<dZ7
k:please _ within	?C4q
k:please _ you	>OSX
k:please amount	C3m:
k:please amount by	JK=e
k:please amount pay	NB_4
k:please amount we	JG^@
k:please bill	Xd4O
k:please bill guarantee	DAaD
k:please bill not	g=9B
k:please bill you	aF8_
k:please by	9EYW
k:please by pay	:GWP
k:please cancel	ICk3
k:please form	DJeB
k:please form send	HKi8
k:please goeson	KIe;
k:please itself	8IQZ
k:please itself pay	CJg:
k:please lateby	>JDe
k:please leave	@IHd
k:please money	B6~"
k:please money by	KM>f
k:please money pay	:Li<
k:please new	6Qm0
k:please not	lR4@
k:please not amount	7GaY
k:please not bill	6K]7
k:please not owed	EIcI
k:please not pay	qO6'
k:please not send	hC6F
k:please not we	Hd:C
k:please not you	W^G2
k:please notice	KDbF
k:please owed	@G_E
k:please pay	8AiR
k:please pay amount	<CEf
k:please pay before	BK@d
k:please pay bill	HEcB
k:please pay by	EIBh
k:please pay form	aJC=
k:please pay lateby	HM>g
k:please pay money	aEU<
k:please pay new	MDaE
k:please pay not	@_L4
k:please pay thanks	8In3
k:please pay we	8GeE
k:please pay within	IG1n
k:please pay you	?NMa
k:please permit	6IdH
k:please refund	EGh3
k:please send	19lD
k:please send money	JLb?
k:please send we	JI>b
k:please send you	6ChB
k:please unless	FGa@
k:please visit	DHd?
k:please we	<]XE
k:please we bill	I]R<
k:please we you	>FaJ
k:please within	GH3l
k:please year we	JMb>
k:please you	=R^I
k:please you amount	DIj6
k:please you before	aGCB
k:please you bill	JUY<
k:please you by	JK?d
k:please you can	aM@B
k:please you day	:Kd?
k:please you pay	LADa
k:please you send	F]@J
k:please you tell	IZ@Q
k:please you we	KdW'
k:premium _ after	HJ;f
k:premium _ already	SXY.
k:premium _ amount	?CQW
k:premium _ apply	aD>H
k:premium _ bill	K9ZL
k:premium _ can	=D6m
k:premium _ cancel	@_CS
k:premium _ contract	a^3C
k:premium _ day	ZMT>
k:premium _ debit	lAJ9
k:premium _ discount	aLAH
k:premium _ ends	BJAc
k:premium _ from	L:^D
k:premium _ goeson	cF@A
k:premium _ if	LX_4
k:premium _ instalment	OK8d
k:premium _ insurance	]A=M
k:premium _ leave	bOM?
k:premium _ money	MZT?
k:premium _ month	dGX,
k:premium _ new	7a]9
k:premium _ not	?@]R
k:premium _ owed	JgAE
k:premium _ paid	hAIC
k:premium _ pay	E:~'
k:premium _ please	MZZ)
k:premium _ premium	6JaU
k:premium _ received	?BU[
k:premium _ refund	<Ig<
k:premium _ send	E^9S
k:premium _ we	f@X3
k:premium _ you	g?M=
k:premium after	Q:Fa
k:premium already	P?[B
k:premium already money	:JaN
k:premium amount	5o;E
k:premium amount money	DaV,
k:premium before	N<XK
k:premium before period	XCU8
k:premium bill	a4j,
k:premium bill tell	_]<>
k:premium by owed	JJc8
k:premium can	GCe@
k:premium cancel	Gm?2
k:premium day	dDA;
k:premium debit	nAN*
k:premium ends	]Y9B
k:premium ends you	Y^==
k:premium from	g;a%
k:premium from you	cES+
k:premium if	UCa>
k:premium if discount	aLAH
k:premium if pay	AJbE
k:premium if you	cN>Q
k:premium instalment	3C^W
k:premium insurance	B>Oa
k:premium itself	@Gg8
k:premium lateby	CIDc
k:premium leave	[I;K
k:premium money	3TN^
k:premium money by	CKaB
k:premium money debit	kI:=
k:premium money ends	6L6o
k:premium money leave	bOM?
k:premium money month	hN=>
k:premium money not	<:O^
k:premium money owed	><Fh
k:premium money paid	bN@@
k:premium money pay	aJ]/
k:premium money you	bNCC
k:premium new	^A8[
k:premium not	%c[F
k:premium not bill	L@d;
k:premium not debit	AEe<
k:premium not from	=BcE
k:premium not if	Ja?N
k:premium not money	9Cl7
k:premium not owed	Uq*4
k:premium not paid	;CEe
k:premium not pay	=6aY
k:premium not received	=Gh9
k:premium not we	MLh9
k:premium not you	,9bV
k:premium notice	=JI^
k:premium paid	g7Z#
k:premium pay already	Y]9>
k:premium pay by	GL>c
k:premium pay money	C:OX
k:premium pay we	^LR=
k:premium pay you	CD<e
k:premium period	N8TR
k:premium period not	%?v:
k:premium please	DMi:
k:premium price	<AQY
k:premium received	P@PS
k:premium refund	a=KM
k:premium rent	?Ci7
k:premium send	@aW8
k:premium subscri	cb23
k:premium tell	Qa=;
k:premium tell from	bJC>
k:premium we	]J>M
k:premium we debit	@LI_
k:premium we from	EMa>
k:premium we send	F_H?
k:premium year	Xb6E
k:premium year money	S8OP
k:premium year please	>cE=
k:premium you	y=L"
k:premium you from	EDa>
k:premium you money	Z=IM
k:premium you not	hF=3
k:premium you pay	?E_K
k:premium you we	jN6G
k:price _ apply	MKa@
k:price _ bill	Rl?2
k:price _ by	VI=W
k:price _ dunning	e>D<
k:price _ ends	I_>I
k:price _ from	fJE:
k:price _ insurance	aH?E
k:price _ money	):Pb
k:price _ month	ZK<P
k:price _ not	<Hj=
k:price _ pay	b_B3
k:price _ subscri	FJ;d
k:price _ tell	7_Y;
k:price _ within	?EaM
k:price _ you	C<cJ
k:price after	HLa@
k:price amount	.6Fl
k:price amount money	AG:h
k:price before	h/O7
k:price before you	:A_L
k:price bill	8aRM
k:price by	g9W9
k:price cancel	J@RS
k:price debit	]G]6
k:price debit money	AJaA
k:price discount	HJ<a
k:price from	<FO_
k:price from you	=FO^
k:price if	5GbP
k:price if you	6Kl?
k:price money	I.@f
k:price money month	]M=M
k:price money you	XL_<
k:price month	FGb?
k:price not	0aZ<
k:price not bill	Bp-=
k:price not pay	>l39
k:price owed	2?Ch
k:price paid	CFl4
k:price pay	q8@5
k:price rent	L?a:
k:price year	TE_>
k:price you money	ADBb
k:price you not	3JkC
k:price you pay	V:Z?
k:price you subscri	FJ;d
k:price you tell	9aV7
k:received	Y@MO
k:received _ after	;Gl4
k:received _ already	:FFf
k:received _ amount	f?]"
k:received _ apply	a<@V
k:received _ before	DId>
k:received _ bill	iV8<
k:received _ by	XH6_
k:received _ can	5Dt.
k:received _ cancel	<DZR
k:received _ closed	TEU@
k:received _ dated	7Gp2
k:received _ day	?Y?]
k:received _ ends	DLd<
k:received _ insurance	6EFi
k:received _ lateby	<IgD
k:received _ money	s@,O
k:received _ month	7Ep2
k:received _ new	5MdE
k:received _ owed	_BW-
k:received _ paid	REY/
k:received _ pay	D>cG
k:received _ please	/@u.
k:received _ premium	?aOG
k:received _ price	UGQ<
k:received _ send	.o=<
k:received _ thanks	WHX9
k:received _ you	;GdL
k:received after	A9VY
k:received amount	r0T"
k:received amount money	bKM9
k:received amount owed	=Le=
k:received amount you	ZDO?
k:received bill money	eMF5
k:received by pay	6N:j
k:received by premium	JbS2
k:received by you	KOa@
k:received closed	_=U6
k:received dated	9Jf?
k:received day	Q=SL
k:received day money	NA7a
k:received debit	@MbA
k:received form	:Jh8
k:received from	R@OQ
k:received from lateby	CMb>
k:received from pay	MG[<
k:received goeson	[LP9
k:received instalment	6JcU
k:received lateby	<FhB
k:received money	TNU:
k:received money amount	fKW%
k:received money bill	^:U5
k:received money new	8Lk=
k:received money thanks	hI2K
k:received new	7s67
k:received new amount	?NaE
k:received new bill	Dl5A
k:received not owed	jE4<
k:received owed	E9]I
k:received pay	U8^<
k:received pay bill	oE0D
k:received pay money	WMU:
k:received pay you	CCbF
k:received please	+;^Y
k:received please pay	KKa@
k:received refund	K^O<
k:received rent	<Ge>
k:received tell	^:8R
k:received thanks amount	TEW:
k:received thanks money	SL;T
k:received thanks you	'JiQ
k:received within	FI;d
k:received year	GF?a
k:received you	^C[6
k:received you after	>Ik5
k:received you amount	fAA5
k:received you bill	M>VR
k:received you money	mB5L
k:received you new	GKe;
k:received you not	TWT?
k:received you owed	GIaA
k:received you paid	REY/
k:received you pay	Y?a6
k:received you please	3Aq/
k:received you price	UGQ<
k:received you send	5e=[
k:refund	9aa?
k:refund _ after	=DYR
k:refund _ already	4<fQ
k:refund _ amount	aZ?;
k:refund _ apply	I=j;
k:refund _ by	B?j:
k:refund _ can	=bN@
k:refund _ cancel	Zc:F
k:refund _ from	7:^X
k:refund _ insurance	7@hF
k:refund _ leave	KHa>
k:refund _ money	>e^'
k:refund _ new	>Ei<
k:refund _ not	UGb.
k:refund _ owed	9=jB
k:refund _ paid	CKl8
k:refund _ pay	SWU;
k:refund _ permit	L]T9
k:refund _ please	BU^=
k:refund _ premium	BEo2
k:refund _ received	ZDO>
k:refund _ refund	>FcG
k:refund _ subscri	]J]5
k:refund _ we	W/YC
k:refund _ you	7Fo@
k:refund after	D?l7
k:refund after you	IFd:
k:refund already	>Gn2
k:refund amount	Sj?8
k:refund amount bill	=gD:
k:refund amount you	X[F:
k:refund apply	F<f:
k:refund apply money	DEdE
k:refund bill	PpD&
k:refund bill amount	GcD?
k:refund bill leave	KHa>
k:refund bill money	8__-
k:refund bill pay	A3nE
k:refund by	HQd;
k:refund by money	VY?=
k:refund cancel	BDh+
k:refund cancel you	Gd<G
k:refund contract	DHc<
k:refund day	LJa=
k:refund debit	2l;O
k:refund deliver	W:T9
k:refund from	SG]:
k:refund lateby	4@TW
k:refund leave	=Kh8
k:refund money	.^s'
k:refund money already	7Kh>
k:refund money apply	KGf=
k:refund money from	BCg<
k:refund money owed	HKi:
k:refund money pay	QAe*
k:refund money we	L3f2
k:refund money week	^L=K
k:refund money you	A<p0
k:refund new	=1s4
k:refund new money	G7n<
k:refund not	7bX@
k:refund not money	;>p2
k:refund not pay	Mm@'
k:refund not you	IA7h
k:refund owed	FdD3
k:refund owed money	HeA4
k:refund paid	7EhB
k:refund paid you	?FcC
k:refund pay	Z1a3
k:refund pay money	]=M:
k:refund pay you	3Bs4
k:refund please	HBl2
k:refund please pay	JGe9
k:refund received	<Em3
k:refund received you	@Kg:
k:refund send	H[V/
k:refund tell	G>LW
k:refund visit	=ZR?
k:refund we	49dX
k:refund we you	M?e:
k:refund within	KIb=
k:refund year	KD<a
k:refund you	NEq(
k:refund you after	=DYR
k:refund you amount	XOH@
k:refund you bill	=FVX
k:refund you by	G@m2
k:refund you insurance	6@gH
k:refund you not	U6a4
k:refund you permit	L]T9
k:refund you premium	FIc?
k:refund you received	ZDO>
k:refund you we	_BK5
k:renew	a>:Y
k:renew _ by	=>bB
k:renew _ cancel	VE>[
k:renew _ debit	VHW>
k:renew _ money	iF4D
k:renew _ not	NCf>
k:renew _ pay	^=V;
k:renew _ permit	@Lh;
k:renew _ subscri	VG]<
k:renew _ year	YM>T
k:renew _ you	o@=;
k:renew bill	>?=f
k:renew if	aLAJ
k:renew itself	aFLE
k:renew itself money	dMB>
k:renew itself not	:HfA
k:renew money	n<*N
k:renew money pay	jF;6
k:renew money you	aNI?
k:renew not	N@PS
k:renew not paid	@JHa
k:renew not pay	LFd2
k:renew notice	?_<J
k:renew premium	NB@a
k:renew premium money	CHEa
k:renew we	aGFD
k:renew we money	aMD?
k:renew year	WD6[
k:renew you	?>t6
k:renew you debit	FIc6
k:renew you permit	@Lh;
k:renew you subscri	VG]<
k:rent	M;UY
k:rent _ already	_]8;
k:rent _ amount	?IaD
k:rent _ before	;IfB
k:rent _ contract	8FaM
k:rent _ from	QL[<
k:rent _ goeson	QLa>
k:rent _ lateby	HLa@
k:rent _ money	o@@?
k:rent _ not	V@X<
k:rent _ owed	S?OI
k:rent _ paid	fL8B
k:rent _ pay	dG6O
k:rent _ period	ZM>Y
k:rent _ received	cK<A
k:rent _ rent	6Gi>
k:rent _ year	jI/D
k:rent _ you	BFm3
k:rent already	VHQ=
k:rent amount	fA6G
k:rent amount money	aM<G
k:rent apply	DD>c
k:rent before	?IbF
k:rent bill	_3OM
k:rent bill you	AKaB
k:rent by	>K?j
k:rent can	aIP;
k:rent can received	dJ?>
k:rent contract	cI9G
k:rent debit	DKf2
k:rent form	=N[P
k:rent from	[IW5
k:rent money	7>YX
k:rent money owed	9M6m
k:rent money you	BLaI
k:rent month	jV,C
k:rent new	:IZW
k:rent not	1<iM
k:rent not lateby	HLa@
k:rent owed	^<MF
k:rent owed amount	?IaJ
k:rent owed money	@OFg
k:rent paid	<bS=
k:rent pay	VG]9
k:rent please	QI]?
k:rent received	a6^4
k:rent received money	cBa)
k:rent received not	aBM3
k:rent received owed	W>Y0
k:rent received rent	<Gf<
k:rent visit	f?@;
k:rent we	6Fn3
k:rent year	I>aA
k:rent year we	WLQ>
k:rent you	=@Bi
k:send _ amount	X7Z@
k:send _ before	:YCW
k:send _ by	?EWW
k:send _ can	fBP/
k:send _ dated	cCP5
k:send _ day	=CYN
k:send _ debit	aCCK
k:send _ form	OK[?
k:send _ from	aB=S
k:send _ if	HJc?
k:send _ lateby	@Ij6
k:send _ money	*ab+
k:send _ month	VE]?
k:send _ new	:dM<
k:send _ not	Q=MV
k:send _ owed	J6Fc
k:send _ paid	?Ld9
k:send _ pay	FBh@
k:send _ please	USX7
k:send _ premium	>Kp0
k:send _ received	4=gJ
k:send _ send	;<p8
k:send _ tell	;[GP
k:send _ we	O=PR
k:send _ you	@OXP
k:send after	>9dJ
k:send already	CeAB
k:send amount	C>aM
k:send apply	f?D;
k:send bill you	.bSP
k:send by	:??j
k:send cancel	;:aI
k:send cancel by	JGa?
k:send dated	dER9
k:send debit	gIK2
k:send dunning	^2]2
k:send ends	@dX-
k:send form	@@fE
k:send goeson	F=aC
k:send if	<?u0
k:send if you	IHb>
k:send instalment	9eE9
k:send lateby	JOa@
k:send money	aSK8
k:send month	;EJ^
k:send new	Ah9B
k:send not before	@I]H
k:send not pay	aWA<
k:send not you	VSO;
k:send owed	KQ^>
k:send owed can	^EM5
k:send owed pay	INe<
k:send pay	H6YN
k:send pay premium	BMk4
k:send pay received	BDc?
k:send permit	JLa?
k:send please	7Sg8
k:send please bill	@Ej6
k:send please pay	HGp-
k:send received	6DEd
k:send refund	E=t)
k:send we amount	QJX6
k:send we from	?ND_
k:send we pay	RIa<
k:send we within	bKL;
k:send we you	B;ZR
k:send within	D@H^
k:send year	=[a:
k:send you	BLfB
k:send you bill	E=Cb
k:send you can	aJAF
k:send you debit	aLC@
k:send you money	4@s3
k:send you new	;aN@
k:send you not	R@k5
k:send you owed	G8bI
k:send you paid	?Ld9
k:send you pay	I;ZO
k:send you permit	CGbJ
k:send you please	GVW<
k:send you tell	=a;Q
k:starts	">_n
k:starts _ bill	=Ip7
k:starts _ instalment	@Mf?
k:starts _ new	NIi6
k:starts _ pay	<KgA
k:starts _ please	DNcB
k:starts bill	[LL@
k:starts instalment	BNg;
k:starts money	KNBa
k:starts new	RFa?
k:starts new instalment	DLaD
k:starts owed	IJc;
k:starts you	1CiH
k:starts you bill	?Ml8
k:starts you new	EIl8
k:starts you premium	?NbF
k:subscri _ amount	<Am8
k:subscri _ bill	5XMP
k:subscri _ by	_FV@
k:subscri _ cancel	TCa@
k:subscri _ ends	CBbD
k:subscri _ goeson	Ja=F
k:subscri _ if	dKR;
k:subscri _ lateby	@Ho2
k:subscri _ money	o:e#
k:subscri _ must	?Kc@
k:subscri _ not	TNa)
k:subscri _ paid	HIb?
k:subscri _ pay	X7TJ
k:subscri _ premium	NXL=
k:subscri _ renew	ZDa9
k:subscri _ tell	WD[8
k:subscri _ we	aWQ/
k:subscri _ you	cIO3
k:subscri bill	o,C9
k:subscri by	PIb@
k:subscri can	-DcQ
k:subscri cancel	8Dm>
k:subscri cancel amount	LBb?
k:subscri debit	K>[L
k:subscri debit you	_EL9
k:subscri discount	8>]T
k:subscri ends	4JdE
k:subscri goeson	ICbC
k:subscri goeson we	MF_;
k:subscri if	d=P9
k:subscri instalment	DHb>
k:subscri itself	UNV@
k:subscri money	G-aM
k:subscri money amount	DOaB
k:subscri month	8JV[
k:subscri not bill	F_4U
k:subscri not debit	ZHU8
k:subscri not pay	_8MD
k:subscri not you	AIg:
k:subscri owed	<?dC
k:subscri paid you	UMT@
k:subscri pay	X5XC
k:subscri pay by	HLb?
k:subscri pay if	ZNa8
k:subscri pay you	aHCE
k:subscri premium	Mq80
k:subscri premium not	I[L@
k:subscri renew	Y>GM
k:subscri renew money	qH<0
k:subscri renew we	^KN=
k:subscri renew you	AIf7
k:subscri send	=h<7
k:subscri we	O=QS
k:subscri you bill	>Ed=
k:subscri you cancel	TCa@
k:subscri you month	aM7W
k:subscri you premium	NXM;
k:tell	CKHb
k:tell _ after	BGMa
k:tell _ already	D^5_
k:tell _ amount	Z:DR
k:tell _ apply	=aAM
k:tell _ before	D9VW
k:tell _ bill	?Dh9
k:tell _ by	a@S>
k:tell _ day	DGCb
k:tell _ debit	@[XE
k:tell _ deliver	ML=a
k:tell _ ends	YA9^
k:tell _ form	HC3l
k:tell _ from	]P<K
k:tell _ goeson	F@QW
k:tell _ instalment	bA=H
k:tell _ itself	=BhE
k:tell _ month	Jb6E
k:tell _ new	:EfA
k:tell _ not	Oc9Q
k:tell _ owed	1Ud;
k:tell _ paid	bSD2
k:tell _ pay	AiKE
k:tell _ please	>FTS
k:tell _ received	AaBH
k:tell _ refund	IaR?
k:tell _ renew	DGk6
k:tell _ send	6>[T
k:tell _ subscri	HK=e
k:tell _ tell	9=S[
k:tell _ valid	XLZ=
k:tell _ visit	B;f:
k:tell _ we	7CJc
k:tell _ within	KJ9g
k:tell after	IE=d
k:tell already	m:8>
k:tell amount not	Ja<G
k:tell before	;9YT
k:tell before pay	KKl4
k:tell before you	KIAa
k:tell bill	/;ab
k:tell by	<ZYA
k:tell can	8@[W
k:tell cancel	LU8[
k:tell cancel before	L<cF
k:tell cancel not	Mb@I
k:tell cut	FI?a
k:tell dated	EKAc
k:tell debit	aU<B
k:tell ends	ILaE
k:tell ends debit	BRd9
k:tell if	@6Df
k:tell money	]XR5
k:tell month before	FHCa
k:tell new	S<a7
k:tell not	.fHJ
k:tell not form	KD9c
k:tell not money	E8h<
k:tell not owed	Ci9A
k:tell not pay	1t@4
k:tell not valid	?L[C
k:tell owed	q(8?
k:tell paid	S?KS
k:tell pay	LGb;
k:tell pay amount	_A2R
k:tell pay not	A^Y1
k:tell pay you	DFc<
k:tell price	SD^>
k:tell price you	JLaA
k:tell received	;fKQ
k:tell received you	JgP/
k:tell renew	9Fi9
k:tell rent	eG>>
k:tell send	6hO9
k:tell thanks	@MZP
k:tell valid	HCa>
k:tell we pay	^N?O
k:tell we within	KI:e
k:tell we you	:FYO
k:tell within	?>4o
k:tell within day	LM=c
k:tell year	>UOP
k:tell you	,Fa]
k:tell you after	BOJa
k:tell you bill	@9k8
k:tell you from	Ca?T
k:tell you instalment	^N@Q
k:tell you lateby	HKb;
k:tell you month	Ke>6
k:tell you new	FJ=d
k:tell you not	,fOU
k:tell you owed	?A[I
k:tell you pay	LFi7
k:tell you please	?HZK
k:tell you send	6?eH
k:tell you we	?II^
k:thanks	V:MT
k:thanks _ amount	@HaE
k:thanks _ bill	KCa*
k:thanks _ debit	iJ:9
k:thanks _ money	EiI:
k:thanks _ new	IMaB
k:thanks _ owed	pK6.
k:thanks _ pay	Z5l"
k:thanks _ we	?H?f
k:thanks _ you	C:WT
k:thanks amount	TEV=
k:thanks amount money	TEW:
k:thanks before	@6Pa
k:thanks before pay	;Fd>
k:thanks before you	J;Ha
k:thanks pay	J@]E
k:thanks received	gL><
k:thanks we	4>t8
k:thanks we you	=Il3
k:thanks you amount	@HaE
k:thanks you bill	LC^+
k:thanks you debit	iJ:9
k:thanks you money	0kF@
k:thanks you new	IMaB
k:thanks you pay	X4m"
k:thanks you we	?H?f
k:trial	'gFI
k:trial _ cancel	L;i3
k:trial _ month	FCm2
k:trial _ paid	CaL9
k:trial _ pay	>:o0
k:trial _ subscri	Hf8@
k:trial _ you	R?VP
k:trial ends	FdT1
k:trial ends subscri	Hf8@
k:trial not	:G_F
k:trial not cancel	L;i3
k:trial not you	A@WT
k:trial pay	I@b>
k:unless	I8Ie
k:unless _ bill	WE]:
k:unless _ lateby	KOAa
k:unless _ money	aLZ;
k:unless _ not	LMAa
k:unless _ we	FIBa
k:unless _ you	IIAa
k:unless cancel	QD?]
k:unless pay	=KaJ
k:unless please	:JeB
k:unless we bill	KHa>
k:unless we you	BJ=g
k:unless you	S>WH
k:unless you money	@Ob@
k:valid	:^ER
k:valid _ already	DLHa
k:valid _ amount	S7a:
k:valid _ new	>Y@a
k:valid _ not	=DM[
k:valid _ pay	Kj5G
k:valid _ you	7Za;
k:valid bill	Hg9@
k:valid by	J;4f
k:valid by already	DLHa
k:valid debit	I=^F
k:valid from	@LG_
k:valid leave pay	Lh6H
k:valid not	@aLI
k:valid not you	Ja<J
k:valid pay	Xa=>
k:valid within	?Ff:
k:valid you not	>>OY
k:visit	5TQY
k:visit _ amount	:KPX
k:visit _ before	IGc?
k:visit _ bill	DWV>
k:visit _ by	]I@O
k:visit _ cancel	I8aI
k:visit _ day	EAl4
k:visit _ debit	a=;Y
k:visit _ if	F]Q:
k:visit _ not	SRW8
k:visit _ notice	KL@a
k:visit _ owed	Aa9Y
k:visit _ tell	F@aM
k:visit _ within	XKZ?
k:visit amount	?8ZV
k:visit bill	al*0
k:visit by	JG?c
k:visit cancel	B9x*
k:visit cancel day	EAo1
k:visit cancel money	JHe>
k:visit cancel not	KDd;
k:visit day	FEk9
k:visit if	FCCc
k:visit insurance	dJ:?
k:visit money	A<aH
k:visit money not	LNa=
k:visit not	8gR;
k:visit not cancel	I;]J
k:visit pay	N<TN
k:visit pay you	MOc=
k:visit price	A;aA
k:visit refund	FXU?
k:visit we	>aW>
k:visit you not	A?^M
k:visit you tell	IFb@
k:want	5<Ph
k:want _ amount	LN>b
k:want _ must	GKd?
k:want _ you	P<f=
k:want by	?JXV
k:want debit	@IYL
k:want debit pay	KM^?
k:want if	G=YQ
k:want if you	H>]J
k:want must	KGa?
k:want not	TH9^
k:want pay	?KK^
k:want send	KNf:
k:want send you	KNf:
k:want tell	LMBa
k:want we	:ZQM
k:want we not	H]<U
k:want we you	?IbC
k:want you	@@XW
k:want you amount	KN>b
k:want you if	HCaE
k:we _ after	4BaT
k:we _ already	?C_M
k:we _ apply	O:MU
k:we _ before	=ONZ
k:we _ bill	/MjF
k:we _ by	A@bM
k:we _ can	C9S[
k:we _ cancel	=6Gf
k:we _ contract	BA.q
k:we _ dated	?JN[
k:we _ day	aD?U
k:we _ debit	:L]R
k:we _ discount	Va9Q
k:we _ dunning	HI?b
k:we _ ends	V;QL
k:we _ free	INDa
k:we _ from	YEZ@
k:we _ goeson	FG9f
k:we _ if	[>EU
k:we _ insurance	j<@C
k:we _ itself	DCbJ
k:we _ money	^W@J
k:we _ month	aBEJ
k:we _ not	L?YU
k:we _ owed	JU:_
k:we _ paid	<@XP
k:we _ pay	C:y2
k:we _ period	7KeI
k:we _ permit	gL@<
k:we _ premium	Q[T?
k:we _ price	@TKP
k:we _ received	P9RS
k:we _ refund	X8WC
k:we _ rent	[G:S
k:we _ send	DGaG
k:we _ subscri	[F4Y
k:we _ visit	PG;c
k:we _ want	?E?d
k:we _ year	[a3F
k:we after	?=YQ
k:we already	LU3]
k:we already you	RC?X
k:we amount by	PM>]
k:we amount from	aIM8
k:we amount money	La:D
k:we amount not	=UMT
k:we amount owed	GH<b
k:we amount pay	EOaB
k:we amount you	aC<N
k:we before	K_.Y
k:we before you	aCK@
k:we bill	Oa^'
k:we bill money	;=Qa
k:we bill not	3Rk9
k:we bill owed	]?V:
k:we bill pay	UCb8
k:we by	=FS]
k:we by day	GM9i
k:we by money	OO>a
k:we by paid	;Bf>
k:we by pay	=H[J
k:we by we	HLDb
k:we can	>AGg
k:we can amount	GIg<
k:we can cancel	MK<b
k:we can you	=P[I
k:we closed	D:Bg
k:we contract	;@^L
k:we cut	;IBg
k:we day	aCGK
k:we day from	KNb>
k:we debit	^8^4
k:we debit from	DNBa
k:we debit money	gN:J
k:we debit send	P<^7
k:we debit we	hJE9
k:we debit you	b@a"
k:we dunning	6R_I
k:we dunning amount	G_>E
k:we ends	NQ:Y
k:we ends debit	=XBZ
k:we ends you	VI?V
k:we form	J?G]
k:we form you	<MbL
k:we from	]@TD
k:we from already	@J^H
k:we from new	ZOK@
k:we from pay	;Kn2
k:we goeson	iEC@
k:we goeson you	fL7E
k:we if	a@MB
k:we if debit	eGG8
k:we if from	VJV:
k:we if year	eK?:
k:we insurance you	?Nd;
k:we itself you	NOd<
k:we lateby	[5ON
k:we lateby pay	D8f<
k:we leave	>I<i
k:we money bill	aL?U
k:we money by	N>WO
k:we money debit	>G^V
k:we money from	eI3H
k:we money month	aL@C
k:we money not	C?cD
k:we money owed	>@UV
k:we money pay	?MQV
k:we money permit	bMA@
k:we money you	[D2W
k:we month	j;AD
k:we must	aG5a
k:we must by	EMHa
k:we must money	f?AC
k:we must not	gO/+
k:we must we	=KaF
k:we must you	BL?e
k:we new instalment	RIZ@
k:we new you	@YGU
k:we not	6IU^
k:we not amount	7Li<
k:we not before	2YTP
k:we not bill	4?r.
k:we not cancel	I@SV
k:we not debit	6FXU
k:we not from	4D[Q
k:we not lateby	LaC?
k:we not money	5:O_
k:we not owed	[U2P
k:we not pay	QEd9
k:we not please	;WLP
k:we not received	6B[P
k:we not send	9BWQ
k:we not tell	F@ZN
k:we not we	>QNS
k:we not year	aD7V
k:we not you	#ZVW
k:we owed	Y>d8
k:we owed money	gGH9
k:we owed not	ABdE
k:we owed you	]8KK
k:we paid	K=d>
k:we paid money	@NYP
k:we pay	Q>WN
k:we pay amount	aL7[
k:we pay bill	5EaS
k:we pay debit	CJi9
k:we pay month	>N[U
k:we pay not	6EZW
k:we pay subscri	dK:B
k:we pay within	LO9g
k:we pay you	OTW:
k:we period	f?8@
k:we permit	%?gZ
k:we please money	6Fu/
k:we please not	eF8L
k:we please pay	7J]R
k:we please we	GJaB
k:we please you	dE6T
k:we premium	LZ]7
k:we premium refund	cA<M
k:we premium you	UIR>
k:we price	e;>I
k:we received by	@Jm3
k:we received money	4HaW
k:we received pay	NG]0
k:we received you	T<GZ
k:we refund	IGm/
k:we refund amount	bEJ?
k:we refund you	KGf:
k:we rent	PR];
k:we send	?m?K
k:we send amount	@LYU
k:we send money	Qg:3
k:we send within	GFk6
k:we send you	=]RL
k:we starts	FJ@a
k:we subscri	@E7m
k:we tell	.eOM
k:we tell before	KLd<
k:we tell within	PMaB
k:we tell you	07iI
k:we thanks you	AJ9f
k:we visit	@=<h
k:we want	=<:i
k:we want you	F?Aa
k:we week	FH<e
k:we within	ZB5a
k:we year	):bR
k:we year you	:GbF
k:we you after	=MeG
k:we you amount	FSEa
k:we you apply	<?]U
k:we you bill	MSZ@
k:we you by	CF<g
k:we you day	CLCc
k:we you discount	WaF?
k:we you ends	:LcE
k:we you insurance	k>?=
k:we you lateby	JD?d
k:we you money	Q4GX
k:we you not	I@Oa
k:we you owed	BdDQ
k:we you please	aJV4
k:we you premium	7aAQ
k:we you price	FUU:
k:we you refund	:Bm:
k:we you subscri	DLBa
k:we you want	@FAb
k:we you we	Q7UR
k:we you year	<>[U
k:week	=?Bo
k:week _ debit	HMc?
k:week _ not	^K>W
k:week _ owed	CKe>
k:week before	9C]N
k:week by	cJ5I
k:week from	PH<Z
k:week month	XO]<
k:week owed	RH@Z
k:week rent	JOc?
k:week you	VG=]
k:within _ after	BHGa
k:within _ before	_GN;
k:within _ bill	Xa.E
k:within _ can	NGg:
k:within _ contract	XK_>
k:within _ debit	KMd<
k:within _ from	FJ4j
k:within _ instalment	aNN9
k:within _ month	MM@^
k:within _ must	HHk6
k:within _ pay	>H>f
k:within _ tell	IG>d
k:within _ we	=^_=
k:within _ you	:K[N
k:within amount	C<ZS
k:within apply	_D7R
k:within cancel	Aa=R
k:within dated	NN:f
k:within day	>HZR
k:within day after	AIFa
k:within day bill	H^?O
k:within day from	IL=c
k:within day must	HHk6
k:within day pay	LN9e
k:within day we	IKh7
k:within day you	GH:h
k:within debit	ML]@
k:within guarantee	ba'+
k:within guarantee bill	Ya3;
k:within guarantee not	eI8<
k:within lateby month	MM@^
k:within month	>BBi
k:within month after	KL:f
k:within month not	DMc=
k:within month you	HGe?
k:within not	8Uh4
k:within owed	Ba<E
k:within received	JJc;
k:within received you	JJd9
k:within tell	NH<d
k:within thanks	@EaE
k:within thanks you	@EaE
k:within we	W;l-
k:within week	@BHb
k:within year	EJ:f
k:within you	J9ZO
k:within you instalment	aNN9
k:within you pay	@LSV
k:year	FAJd
k:year _ apply	Jc<C
k:year _ by	[D^:
k:year _ cancel	LNBa
k:year _ debit	kIK2
k:year _ from	cK@B
k:year _ if	ZJ<X
k:year _ instalment	HIl2
k:year _ itself	EL>b
k:year _ lateby	IK<d
k:year _ must	JOa@
k:year _ new	SBa=
k:year _ not	QZ3_
k:year _ owed	ZUO?
k:year _ pay	:;aO
k:year _ please	<RSO
k:year _ renew	=IP^
k:year _ send	G1RZ
k:year _ we	O@@a
k:year after	AF.r
k:year already	4FcI
k:year amount	T3JV
k:year amount money	<EUa
k:year before	1@WS
k:year bill	FiGA
k:year by	?Bj:
k:year debit	Z=a9
k:year debit money	=L@f
k:year dunning	8Ak7
k:year ends	6b.R
k:year from	I?XQ
k:year from you	5>dL
k:year guarantee	@<2n
k:year instalment	CIaH
k:year insurance	bD=O
k:year itself	;@XV
k:year money	YA5_
k:year money owed	gLI:
k:year month	9GNa
k:year not	/Wb@
k:year not apply	Jc>?
k:year not owed	@ZOG
k:year paid	mE2?
k:year pay	O=IZ
k:year please	=^N=
k:year premium	X;TJ
k:year premium money	IL@b
k:year price	V>5X
k:year rent	ZI-a
k:year subscri money	aMIC
k:year unless	JN?a
k:year we by	AKaC
k:year we paid	aLZ4
k:year you not	Y^D<
k:year you owed	EKc?
k:year you please	?ROQ
k:year you send	SAb9
k:you _ after	T6b:
k:you _ bill	RO^7
k:you _ can	K@RU
k:you _ cancel	?HcJ
k:you _ confirm	LGd:
k:you _ cut	=@S[
k:you _ dated	=Tc>
k:you _ debit	R@WJ
k:you _ dunning	19q>
k:you _ free	>NaC
k:you _ from	?GhF
k:you _ goeson	P7NX
k:you _ instalment	A?fL
k:you _ insurance	a=CT
k:you _ itself	TEZ@
k:you _ lateby	>A]Q
k:you _ must	McBN
k:you _ new	7Z[F
k:you _ notice	Fa8a
k:you _ paid	aHL>
k:you _ pay	GJbF
k:you _ please	ISc7
k:you _ premium	O5]J
k:you _ refund	S>d=
k:you _ send	MGc?
k:you _ starts	CGfH
k:you _ subscri	[@c8
k:you _ tell	]RN?
k:you _ thanks	5E2o
k:you _ unless	1C]W
k:you _ visit	[O;P
k:you _ week	QHf<
k:you _ within	?KVR
k:you after	K?e@
k:you after pay	[Ga)
k:you after send	HCk4
k:you after week	INaA
k:you after you	;FFa
k:you already	T8RR
k:you already debit	@Ne:
k:you already ends	eO;F
k:you already month	_N8U
k:you already not	*OaP
k:you already owed	3HkC
k:you already paid	o:I:
k:you already we	bN<N
k:you already you	;5v/
k:you amount	aKS7
k:you amount after	aIH=
k:you amount already	[SL1
k:you amount before	=FaJ
k:you amount bill	eH3P
k:you amount itself	PJ_9
k:you amount lateby	@CbE
k:you amount money	^5OD
k:you amount paid	gO?8
k:you amount pay	=MFc
k:you amount please	cC@N
k:you amount we	7Js0
k:you amount you	:aOT
k:you apply	@QQR
k:you apply amount	GaH8
k:you apply if	BEaD
k:you apply money	MAeM
k:you apply not	C:bD
k:you apply pay	EV;_
k:you apply premium	NKe;
k:you apply you	?G[N
k:you before bill	N<VL
k:you before ends	NOaA
k:you before if	_L<Y
k:you before insurance	dI?;
k:you before money	cHJ8
k:you before pay	U;TC
k:you before we	_],H
k:you before year	WCg/
k:you before you	R6D_
k:you bill after	=JcG
k:you bill apply	FLbF
k:you bill before	6JeL
k:you bill by	8Kj=
k:you bill day	C=aJ
k:you bill ends	aVH;
k:you bill from	S>FX
k:you bill goeson	<Dm4
k:you bill if	]F;Z
k:you bill lateby	KHf;
k:you bill money	]?+f
k:you bill owed	*=t:
k:you bill paid	N9b4
k:you bill pay	R9aA
k:you bill please	EIKb
k:you bill refund	FGh6
k:you bill subscri	aFC?
k:you bill tell	V?SI
k:you bill we	7_VB
k:you bill year	=BWP
k:you bill you	RBl2
k:you by	<QTT
k:you by amount	CK>d
k:you by ends	DN<g
k:you by pay	DI7j
k:you by we	>bOC
k:you by you	HH@c
k:you can	>NaO
k:you can not	D=Ga
k:you can pay	3=eK
k:you can premium	?EaD
k:you can send	IJn0
k:you can subscri	GLf;
k:you can visit	]GP<
k:you can we	EeI9
k:you can you	7NLX
k:you cancel	6X^D
k:you cancel after	C6m6
k:you cancel before	Ub<?
k:you cancel by	DDk4
k:you cancel not	=[PG
k:you cancel you	@W^>
k:you closed	.VZN
k:you closed you	CE:e
k:you contract	3OX[
k:you contract cancel	D?i@
k:you contract ends	FZ?U
k:you contract not	OKa@
k:you contract renew	GHAa
k:you contract you	B_V6
k:you cut	J3VR
k:you cut you	P>QP
k:you dated cut	HOaA
k:you dated ends	aNI8
k:you dated you	4CBj
k:you day	bO@L
k:you day cancel	KKg8
k:you day we	@Gf=
k:you day you	aCQ@
k:you debit	QBaC
k:you debit already	[EM4
k:you debit amount	KId4
k:you debit bill	5JeN
k:you debit can	FHk4
k:you debit day	hL;?
k:you debit ends	EDj@
k:you debit form	[NN8
k:you debit from	8IfP
k:you debit itself	BEk#
k:you debit money	dCW,
k:you debit new	EIcA
k:you debit not	N>^G
k:you debit notice	LaAD
k:you debit permit	eJ7G
k:you debit please	GKa?
k:you debit premium	@KNX
k:you debit starts	EMaD
k:you debit tell	_9CL
k:you debit we	a>KG
k:you deliver	UC[=
k:you deliver pay	HMd<
k:you deliver you	aIG:
k:you dunning	e5DK
k:you dunning free	EDb>
k:you ends pay	EMaC
k:you ends please	>Kj;
k:you ends you	9IZS
k:you form money	=Ng=
k:you form you	BLh:
k:you free trial	NJb>
k:you from day	^I>X
k:you from you	eCHE
k:you goeson	68Pe
k:you goeson not	HIa@
k:you goeson owed	=GH^
k:you goeson you	<J[N
k:you guarantee	W8LS
k:you guarantee money	dNF8
k:you guarantee not	Z;OB
k:you guarantee you	cE:L
k:you if already	<F^K
k:you if bill	@Fg;
k:you if debit	cKN9
k:you if money	EM?a
k:you if not	=UMT
k:you if pay	;DG_
k:you if send	ICg<
k:you if you	]<RC
k:you instalment	d?a.
k:you instalment amount	CGb=
k:you instalment debit	^LK>
k:you instalment from	TJX<
k:you instalment itself	cNBA
k:you instalment money	C@aD
k:you instalment not	Z>S?
k:you instalment you	aG9T
k:you insurance already	RG5a
k:you insurance bill	b8T+
k:you insurance cancel	ALbE
k:you insurance dunning	@J[L
k:you insurance from	Lb<A
k:you insurance if	9IHd
k:you insurance instalment	aMH>
k:you insurance leave	TK?S
k:you insurance money	)DGi
k:you insurance not	:Dl5
k:you insurance pay	Y=[8
k:you insurance renew	AK@d
k:you insurance tell	JO@a
k:you itself	W@NO
k:you itself bill	?Jc?
k:you itself debit	DLk0
k:you itself money	eN;A
k:you itself pay	NM^;
k:you lateby	+AZc
k:you lateby bill	"<sH
k:you lateby by	GO@a
k:you lateby if	ONe;
k:you leave from	AKaD
k:you money	@_VF
k:you money already	GNe@
k:you money before	FHDa
k:you money bill	M;b<
k:you money by	HM<h
k:you money debit	aK?J
k:you money ends	ELEa
k:you money from	CEl2
k:you money instalment	FMcA
k:you money month	P_X7
k:you money not	dX@B
k:you money owed	1?SZ
k:you money paid	>M]R
k:you money pay	JXa0
k:you money please	E[a2
k:you money price	HK>c
k:you money refund	a;V1
k:you money send	^IO?
k:you money we	N=d<
k:you money week	]O@G
k:you money year	ZK9S
k:you money you	Q@j9
k:you month	TN<X
k:you month after	DJaC
k:you month itself	^Mb*
k:you month lateby	;Ib@
k:you month money	8CaX
k:you month not	SC3a
k:you month paid	YKM>
k:you must	G:UX
k:you must amount	ANg9
k:you must money	5AaJ
k:you must not	hK8<
k:you must pay	6;XV
k:you must refund	C@UR
k:you must we	@G@d
k:you must you	@AcE
k:you new amount	7I^Q
k:you new bill	.TaJ
k:you new debit	jHC1
k:you new ends	NK[<
k:you new from	OGb8
k:you new month	5INc
k:you new not	_@?U
k:you new owed	aDU>
k:you new pay	:EQa
k:you new premium	XF>[
k:you new refund	fE?<
k:you new visit	=CCd
k:you new we	BJ?b
k:you new year	SB9a
k:you new you	aAPA
k:you not apply	[S@D
k:you not before	TS;Y
k:you not bill	2^V>
k:you not can	ABFa
k:you not cancel	O@k8
k:you not closed	XNR0
k:you not cut	F@z"
k:you not dated	7He?
k:you not debit	(0iM
k:you not from	AIaF
k:you not goeson	KF>b
k:you not if	6WaA
k:you not instalment	IJa@
k:you not insurance	>?L_
k:you not itself	<D@b
k:you not must	OlG=
k:you not owed	cW<D
k:you not paid	2PJa
k:you not pay	2aXG
k:you not permit	IMe;
k:you not please	?Dn8
k:you not premium	;=gA
k:you not price	XXJ=
k:you not refund	B;k0
k:you not rent	>KLa
k:you not send	@EaG
k:you not subscri	MNb@
k:you not tell	?CWS
k:you not visit	W^B?
k:you not we	M;ZQ
k:you not year	HFb>
k:you offer	X9QK
k:you owed	>SZM
k:you owed bill	8aCM
k:you owed by	5LeL
k:you owed cancel	E<aO
k:you owed dated	aLDB
k:you owed from	MO]?
k:you owed if	ZF<a
k:you owed money	F@Ma
k:you owed not	.q6O
k:you owed pay	aL8a
k:you owed please	[GW3
k:you owed refund	INg;
k:you owed starts	BJk:
k:you owed we	]5QE
k:you owed you	F<cD
k:you paid	e:R7
k:you paid already	OJU>
k:you paid bill	S5[/
k:you paid by	bJ@F
k:you paid can	NHbE
k:you paid not	2Bo6
k:you paid subscri	aJQ@
k:you paid you	dU<C
k:you pay after	bDE=
k:you pay already	bH9S
k:you pay amount	N?SQ
k:you pay before	FAaF
k:you pay bill	r>=:
k:you pay by	dH?N
k:you pay can	aL@D
k:you pay dated	<Kf<
k:you pay debit	R<SJ
k:you pay ends	cCCA
k:you pay form	CLg;
k:you pay from	ZL7a
k:you pay goeson	X@OG
k:you pay if	aKQ?
k:you pay instalment	.HaU
k:you pay itself	jM9A
k:you pay lateby	6HGc
k:you pay month	cLG:
k:you pay must	@KEb
k:you pay not	f@CJ
k:you pay permit	cKA<
k:you pay please	9=UW
k:you pay premium	bA>Q
k:you pay received	kAM.
k:you pay send	8]a7
k:you pay subscri	?LXO
k:you pay tell	T3UL
k:you pay we	e?NE
k:you pay within	GIbB
k:you pay you	^?_5
k:you period	G><m
k:you period money	CLCa
k:you period not	bFD7
k:you permit	kB;G
k:you permit from	;GbJ
k:you please amount	H>ZQ
k:you please before	IEi7
k:you please bill	fP8@
k:you please money	9:o>
k:you please not	Fm.M
k:you please pay	5AaV
k:you please send	G>[O
k:you please year	EKi:
k:you please you	JXa+
k:you premium	]SQ6
k:you premium already	YAS9
k:you premium bill	hD;:
k:you premium day	fDC6
k:you premium debit	XCX2
k:you premium money	H>Ia
k:you premium owed	CA:g
k:you premium pay	UIa8
k:you premium period	Z8RB
k:you premium we	?EF_
k:you premium year	ab@*
k:you premium you	[<IN
k:you price	3YTP
k:you price money	FJ;e
k:you price not	@)x/
k:you price year	EIh7
k:you received	WeF;
k:you received before	DMaE
k:you received bill	]98^
k:you received money	>B?e
k:you received new	=j8B
k:you received not	?_CM
k:you received pay	>Dm2
k:you received refund	K^O<
k:you received tell	jD2=
k:you received we	ag40
k:you received year	GF?a
k:you received you	M;_E
k:you refund	QGb4
k:you refund already	CNaC
k:you refund amount	aBQ>
k:you refund bill	M=TR
k:you refund by	OTV?
k:you refund debit	^JM9
k:you refund money	TbJ4
k:you refund not	>Qi1
k:you refund pay	h:H+
k:you refund received	@Ge<
k:you refund year	KD<a
k:you refund you	@=n=
k:you renew	f=9K
k:you rent before	KN_?
k:you rent debit	PNY@
k:you rent from	TMR?
k:you rent money	RK=^
k:you rent owed	AKcA
k:you send bill	GbI9
k:you send money	?AaL
k:you send owed	>BI]
k:you send pay	?@p.
k:you send please	@Yf)
k:you send you	X:SL
k:you starts	XG@W
k:you subscri by	HNaA
k:you subscri cancel	EI<b
k:you subscri debit	<L^J
k:you subscri ends	DNCb
k:you subscri not	XA<]
k:you subscri pay	LFb7
k:you subscri year	>]TA
k:you subscri you	RAa1
k:you tell already	XHV=
k:you tell before	AGc?
k:you tell debit	>aZ=
k:you tell ends	GEaG
k:you tell money	:=j>
k:you tell new	AIb@
k:you tell not	<8gJ
k:you tell please	IXV6
k:you tell premium	XHW?
k:you tell price	GEc>
k:you tell year	GG?b
k:you tell you	V6<h
k:you thanks	<=Sa
k:you trial	@=XU
k:you valid	K1ZU
k:you visit money	GOBa
k:you want	<?Fc
k:you want we	AMcA
k:you we	aHIG
k:you we before	?e;?
k:you we bill	=bNF
k:you we by	@I6k
k:you we closed	VI=a
k:you we debit	D?UW
k:you we dunning	D>j5
k:you we form	9KcK
k:you we money	W<PN
k:you we month	aNIA
k:you we must	V;?Y
k:you we new	8Y[K
k:you we not	k99K
k:you we owed	8Ks*
k:you we paid	bKBD
k:you we pay	jD?;
k:you we please	:GRV
k:you we tell	1eX6
k:you we year	;EPW
k:you week	JC9e
k:you within day	>Ub?
k:you within we	]@OD
k:you year	PL<_
k:you year amount	cAEA
k:you year new	KKd:
k:you year not	6U_<
k:you year owed	[MX<
k:you year premium	_DR9
k:you year subscri	aKBC
k:you year you	6AaN
kaart	1j>R
kachel	F]@I
kaltmiete	:B?g
kam	43]O
kam nach	HHf7
kamer	K8ZP
kamp	85]U
kampgeld	=3cI
kan	09Pd
kan _ aan	@LCa
kan _ de	=?e@
kan _ mijn	?DXK
kan binnen	MM=d
kan in	4G[X
kan je	I@m/
kan niet	:=K_
kan ook	:G?d
kan tot	[GZ?
kan tot en	XN?N
kan u	LI@a
kan via	:BSQ
kan via mijn	?DXK
kann	6BKa
kann _ angeordnet	LK@_
kann auch	>Gr,
kann erzwingungshaft	LK@_
kann erzwingungshaft angeordnet	LK@_
kann nicht	CI:g
kann nur	NOf:
kanton	AAh:
kantoor	B;Ld
kantoor _ op	GDFa
kantoor is	BCCd
kapper	=>Af
karim	??Ag
karte :	^A3^
karte : #	^A3^
karte _ #	Vg-H
karte _ am	gM;?
karte bezahlt	mL2<
karte bezahlt am	gM;?
karte die	aL>Q
karte in	FM1o
kartenkonto	:aT9
kartenzahlung	n0E#
kas	a;KD
kas #	aB[1
kassa	Y9a8
kassa #	NAa8
kasse	Rc^"
kasse #	Us0&
kasse nicht	@Af6
kassel	=??k
kassenwart	K9SX
kassenzeichen	4O=k
kassenzeichen #	;>Bi
kassier	Z>JM
kassierer	?H@a
kassiert	{6+-
kater	8:6o
kauf	;@Cb
kauf _ rechnung	<ADa
kauf auf	<ADa
kauf auf rechnung	<ADa
kaufbetrag	FA@a
kaufbetrag #	FA@a
kaufbetrag # ¤	FA@a
kaufbetrag _ ¤	FA@a
kaufprei	C??d
kaufprei #	FB@a
kaufprei # ¤	FB@a
kaufprei _ ¤	FB@a
kaufvertrag	<@XT
kaution	V+e3
kaution :	+BiP
kaution : #	0ITR
kaution _ #	-GNZ
kaution abgezogen	fI;B
kaution einbehalten	aG?B
kaution verrechnet	t;E(
kaution wird	:BcH
kaution wurde	ID^8
kd	><Bh
keep	ANJa
keep _ #	^L@F
keep _ invoice	S;Y@
keep _ part	D;f>
keep _ portion	B6m=
keep _ us	]JP;
keep _ you	YKR?
keep _ your	FU[4
keep for you	YKR?
keep for your	FU[4
keep it	SXQ:
keep this	4QYR
keep this invoice	S;Y@
keep this part	D;f>
keep this portion	B6m=
keep with	]JP;
keep with us	]JP;
keep your	@JDb
keep ¤	^L@F
keep ¤ #	^L@F
keer	X7UI
keer _ te	^>>U
keer af	aG=J
keer niet	]>R:
kehrung	9==i
kein _ fällig	cZ2.
kein _ lastschriftmandat	LMn0
kein _ mandat	0?UX
kein bankeinzug	4Ij9
kein einziehungsauftrag	?Cp*
kein gültiger	IaF?
kein lastschriftmandat	@@9i
kein sepa	1@[S
kein sepa lastschriftmandat	LMn0
kein sepa mandat	0?UX
keine	XaR(
keine _ berechnet	F9>f
keine _ erforderlich	Di9D
keine _ mehr	XNQ9
keine _ nötig	YR<G
keine _ rechnung	Kf6C
keine _ wirkung	=<WQ
keine abbuchung	HFi;
keine aufschiebende	=<WQ
keine aufschiebende wirkung	=<WQ
keine einzahlung	b>@F
keine erneute	@j4C
keine forderung	KiH4
keine gültige	?>d6
keine kosten	Zb74
keine lastschrift	DMcA
keine nachzahlung	x=)/
keine rechnung	<~"3
keine zahlung	DLh"
keine zahlung erforderlich	1l;F
keine zahlungsaufforderung	=|"?
keinen	,5kH
keinen _ mehr	<HaL
keinen termin	FLc=
keinen termin mehr	FLc=
keinen zahlungseingang	C<[L
keiner	p<.4
keller	<?Bh
kenmerk	S94X
kenmerk :	:CCe
kenmerk _ #	]B;H
kenntni	i>;=
kennzeichen	59Ml
kenteken	2:aU
kenteken _ #	@I?b
kept	gB6G
kept _ from	eI==
kept back	eI==
kept back from	eI==
kerb	AFDa
kerbrat	9>=n
keuken	F=Fe
kevin	A>Cf
key	=B;h
key deposit	AHBa
kfz	<<1q
kg	3:9r
kilometer	EHEb
kilometer :	EHEb
kilometer : #	EHEb
kilometer _ #	EHEb
kilométrage	AC@c
kim	BFAa
kind	Ln"9
kind :	=;Ch
kinderopvang	P=;]
kindly _ by	7BcC
kindly _ the	^F;P
kindly _ this	IKBa
kindly _ to	K^I@
kindly disregard	aZ?;
kindly do	]H?S
kindly pay	KMAa
kindly settle	7B]L
kindly settle by	9D_G
kirchensteuer	a=DC
kit	a84S
kita	V7PQ
kita gebühr	UBa9
kitchen	=??h
kittiwake	@KKd
kl	:DCm
klaar	A4^O
klaar _ de	?BNa
klaar op	AICa
klaar voor	XKS<
klacht	@EQU
klant	'L][
klant #	BAAg
klanten	:DdG
klanten met	?HaN
klantnr	@A@g
klantnr #	BEBc
klantnummer	8@Dg
klantnummer _ #	;GCk
klarna	9>z%
klasse	@>@i
klavier	@BGc
klein	<<@j
kleine	C@Cc
kleingartenverein	BADc
kliko	XL_6
klinikum	B?Ab
klm	>IDa
klm #	?JD_
klopt	J@PW
klus	>s55
km	;B=q
km #	DGFd
km _ #	DDFe
km h	EHDc
knippen	Z?AR
knock	X>>V
know	M<3i
koffie	?C>g
komen	8]5b
komen _ vervallen	>eG9
komen te	>eG9
komen te vervallen	>eG9
kommt	LP8^
komt	#VaK
komt _ #	:=:j
komt _ de	><cG
komt _ vervallen	HbD<
komt _ ¤	JM@_
komt er	JJ>b
komt er ¤	JM@_
komt in	B@e=
komt in de	ECa?
komt nog	D^a/
komt te	HbD<
komt te vervallen	HbD<
komt voor	;Je@
kon	3=gK
kon _ #	;EWa
kon niet	=Be<
konden	7GdK
konden _ #	CNaD
konden _ bedrag	BIc>
konden dit	DLbD
konden dit bedrag	DLbD
konden ¤	CNaD
konden ¤ #	CNaD
konijn	>;@h
konnte	8;bJ
konnte _ #	CGd;
konnte _ belastet	BJe8
konnte am	CGd;
konnte am #	CGd;
konnte nicht	;=VS
konnte nicht belastet	BJe8
konnten	4;m@
konnten _ keinen	8>o3
konnten wir	@?aO
kontant	aB[1
konten	bHD9
konto	i<LB
konto #	fAD=
konto _ #	MA9_
konto _ an	>K9f
konto _ bitte	aFEE
konto _ der	dLDM
konto _ eltern	bIC<
konto _ gedeckt	<KcD
konto _ nicht	&>aT
konto _ werden	AKGa
konto ab	XDU=
konto abbuchen	4Ic[
konto abgebucht	fGF7
konto am	CK7a
konto am #	CK7a
konto at	kIF4
konto at #	kIF4
konto aus	>B_L
konto bei	aFIA
konto bei der	dLDM
konto de	iII;
konto de #	iII;
konto der	SG^:
konto eingezogen	UG@Z
konto erloschen	;Cj0
konto ist	U9PN
konto ist ausgeglichen	iF59
konto ist nicht	&>aT
konto nicht	/BZ^
konto nicht ausgeglichen	3GSa
konto wird	eMF9
konto zahlbar	>K9f
konto zahlbar an	>K9f
kontoauszug	6<Ra
kontoführungsentgelt	aLFB
kontoführungsentgelt #	aLFB
kontoinhaber	CIk5
kontostand	+5jT
kontostand #	;A@e
koos	;Cl7
koper	<AOY
kopie	DcY2
kopie _ betalen	:k9:
kopie _ de	=3q5
kopie _ deze	GId<
kopie _ een	HEg4
kopie _ eigen	Kc=B
kopie _ ihre	8YWF
kopie _ noch	ECd<
kopie _ uw	6nL2
kopie der	B=m4
kopie für	4PMY
kopie für ihre	8YWF
kopie niet	:k9:
kopie niet betalen	:k9:
kopie van	4#|B
kopie van de	=3s/
kopie van deze	GId<
kopie van een	HEg4
kopie voor	7u.=
kopie voor eigen	Kc=B
kopie voor uw	7o4B
kopiefactuur	?2x+
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	@DDf
korrekturrechnung	=*s2
korrigierte	8Hk1
korrigierte fassung	:Od4
korrigierte rechnung	FAaE
kort	"Xe:
kort #	?jD0
kort # %	?jD0
kort :	WG3e
kort _ %	CfL/
kort _ maand	?LdA
kort _ zero	6-nB
kort per	?LdA
kort per maand	?LdA
kort ¤	6-nB
kort ¤ zero	6-nB
kost	36ZS
kost _ #	?ERU
kosteloo	1qI0
kosteloo annuleren	K@WN
kosteloo geannuleerd	Id:B
kosten #	?F]H
kosten _ de	a<S5
kosten _ die	^=7W
kosten _ het	:;Ha
kosten _ ihre	^AQ-
kosten _ incasso	AJaA
kosten _ reken	]V;>
kosten _ verfahren	Z?V3
kosten _ von	XIT<
kosten _ voor	6<m5
kosten _ ¤	AB;g
kosten daarvan	@<7h
kosten des	^?S1
kosten des verfahren	Z?V3
kosten mislukte	AJaA
kosten mislukte incasso	AJaA
kosten niet	J/dU
kosten te	KJ?a
kosten trägt	P?a2
kosten trägt ihre	UIS:
kosten van	85VY
kosten van het	:;Ha
kosten voor	j9D1
kosten voor de	Z?W9
kosten werden	BAh0
kosten werden von	XIT<
kosten zijn	HaV;
kosten zijn voor	;Df>
kosten übernimmt	e<I4
kosten übernimmt ihre	]CO6
kostenberechnung	;c4F
kostenlo	?_P<
kostennote	Z8ER
kostenrechnung	:55k
kostenstelle	422q
kostenträger	p212
kostenträger :	p212
kostenvoranschlag	4kZ+
kostenvoranschlag _ rechnung	Ib=G
kostenvoranschlag keine	Ib=G
kostenvoranschlag keine rechnung	Ib=G
kostenübernahme	L=c3
kostenübernahme durch	5ChA
kostet	?@7k
kowalchuk	B<Bc
kowalczyk	CCDb
kr	K=8a
kr #	XC:Q
kr # #	>FFb
kr _ #	9EGf
kr by	AMOa
kr by #	AMOa
kraftfahrzeugsteuer	P>XS
krankenhau	?FTS
krankenkasse	K*XV
krankenkasse _ den	XNT>
krankenkasse _ diese	NI[6
krankenkasse _ für	d?>G
krankenkasse _ übernommen	6Dp,
krankenkasse abgerechnet	QCa?
krankenkasse bezahlt	KB^7
krankenkasse ein	>FZO
krankenkasse erstattet	GGcA
krankenkasse hat	aLJ>
krankenkasse nicht	;AKa
krankenkasse nicht übernommen	CGi2
krankenkasse zahlt	^ML8
krankenversicherung	<;Ia
kredietkaart	d-c5
kredietkaart #	E4g=
kredit	HDfD
kreditinstitut	0Am3
kreditkarte	e7a+
kreditkarte #	i?V1
kreditkarte # abgelehnt	@H^E
kreditkarte # wurde	UE[<
kreditkarte _ #	^FM@
kreditkarte _ abgelehnt	@H^E
kreditkarte _ am	SEY=
kreditkarte _ nicht	GKa=
kreditkarte _ paypal	?Ke9
kreditkarte _ wurde	UE[<
kreditkarte _ xxxx	WBQ>
kreditkarte abgelehnt	8FbF
kreditkarte belastet	hG7G
kreditkarte ist	ODV:
kreditkarte konnte	GKa=
kreditkarte konnte nicht	GKa=
kreditkarte mit	WHT@
kreditkarte oder	?Ke9
kreditkarte oder paypal	?Ke9
kreditkarte visa	WBQ>
kreditkarte visa xxxx	WBQ>
kregen	9@SY
krijgen	Df>K
krijgt	bHQ>
krijgt _ #	]EW;
krijgt _ geen	_?V4
krijgt _ kwijtscheld	B_K<
krijgt _ nieuwe	Ba>N
krijgt _ ons	=JBa
krijgt _ terug	=BaJ
krijgt _ zelf	?McE
krijgt deze	e>@D
krijgt dit	c:EE
krijgt een	@ZPO
krijgt een nieuwe	Ba>N
krijgt geen	A?UT
krijgt u	D>i>
krijgt u geld	LOd<
krijgt u terug	=BaJ
krijgt u zelf	?McE
krijgt van	=JBa
krijgt van ons	=JBa
krijgt ¤	aJF=
krijgt ¤ #	aJF=
kroon	Q>@X
ksh	/6/{
ksh #	8C7v
ksh # :	=OOc
ksh _ :	=OOc
kulanz	+qM%
kulanz _ berechnung	IbB;
kulanz erlassen	Ic=D
kulanz ohne	IbB;
kulanz ohne berechnung	IbB;
kunde	<<Ua
kunde #	@CBh
kunden	);nH
kunden _ bankeinzug	?Fe:
kundenkonto	Z;RF
kundenkonto _ #	>GCe
kundenkonto ist	^Aa4
kundennr	>@Fc
kundennr #	>@Fc
kundennummer	9<Ka
kundennummer #	;GGi
kundennummer bei	IJAa
kundenportal	:Mi6
kunnen	7:L_
kunnen _ uw	LNaA
kunnen we uw	LNaA
kunt	9YXF
kunt _ betalen	NNa@
kunt _ binnen	ONa@
kunt _ de	?9_J
kunt _ deze	FCo7
kunt _ geen	Ld@;
kunt _ nota	EBcC
kunt _ weggooien	EfJ2
kunt deze	B]Y-
kunt ook	ADd;
kunt u binnen	ONa@
kunt u de	J=TS
kunt u deze	FCo7
kunt u geen	Ld@;
kunt u weggooien	IXV9
kunt uw	JDaC
kurs	O3TS
kurs _ bezahlt	PJa:
kurs _ dein	VHQ;
kurs ist	PJa:
kurs ist bezahlt	PJa:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	D?[Q
kursgebühr	SIc6
kurtaxe	FGJa
kv	=9<j
kv _ #	E@Ae
kva	E>Ec
kvg	C@8h
kvk	:;=n
kvk #	?FDd
kw	?C@j
kw #	EGGa
kwam _ laat	DIb@
kwam te	DIb@
kwam te laat	DIb@
kwartaal	J=]I
kwartaal is	XCU7
kwh	:B<u
kwh :	HJDa
kwh : #	HJDa
kwh _ #	HJDa
kwh teruggeleverd	FJaB
kwh used	LI9c
kwijt	/lF3
kwijtgescholden	;~S"
kwijtgescholden _ hoeft	[BS?
kwijtgescholden u	[BS?
kwijtgescholden u hoeft	[BS?
kwijtscheld	"dl'
kwijtscheld _ afgewezen	I<bA
kwijtscheld _ de	CaN<
kwijtscheld _ het	G1m;
kwijtscheld _ u	IV@a
kwijtscheld _ voor	7m53
kwijtscheld afgewezen	B.n4
kwijtscheld is	GP^9
kwijtscheld is afgewezen	I<bA
kwijtscheld u	@Wd7
kwijtscheld van	CaN<
kwijtscheld van de	CaN<
kwijtscheld verleend	*z;4
kwitantie	N?_@
kx	BDGd
kx #	BDGd
käufer	VEU=
können _ der	HHb=
können _ leider	O<i3
können _ steuerlich	G?RT
können sie	Sa6O
können sie steuerlich	G?RT
können wir	D1eJ
können wir leider	O<i3
küche	>AFe
kümmern	XIR=
kündigen	<7Eg
kündigen _ den	GC?b
kündigen wir	B@:g
kündigung	J4Bh
kündigung _ unbezahlter	KAaB
kündigung _ wir	@EPU
kündigung _ zahlungsrückstand	HCc<
kündigung wegen	G<h9
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCc<
künftig	9F_Q
künftig bequem	>Hh3
künftig den	GLa?
künftige	PMY:
kč	9FKk
l	9Y5^
l #	5gDF
l # #	9c2E
l _ #	6a2H
l'abbonamento	Z>NI
l'abbonamento _ è	?GSU
l'abbonamento si è	?GSU
l'abonnement	X;[>
l'acconto	X9UB
l'acconto _ #	2Fk9
l'accueil	=;aI
l'acompte	2Gi>
l'acompte versé	?Id=
l'action	@Dn4
l'addebito	G@q-
l'addebito _ #	CNn4
l'addebito _ conto	ABaI
l'addebito _ insoluto	aGL>
l'addebito _ non	>NdA
l'addebito _ sul	6JiD
l'addebito _ suo	:Jk@
l'addebito _ ¤	WGW9
l'addebito automatico	7Lk<
l'addebito del	DKh5
l'addebito del #	HNj6
l'addebito della	<JXS
l'addebito di ¤	WGW9
l'addebito diretto	/Ew3
l'addebito diretto sul	9KfE
l'addebito non	bLB:
l'addebito sul	9Gl;
l'addebito sul suo	8KnA
l'addebito tornato	aGL>
l'addebito tornato insoluto	aGL>
l'addizionale	PIa?
l'administration	H][:
l'agence	WBX@
l'agrafer	ILCa
l'aide	M>[I
l'aide _ logement	=FYR
l'aide au	=FYR
l'aide au logement	=FYR
l'altra	1?r/
l'altra metà	9Ej3
l'amende minorée	FHm2
l'amministratore	a;6V
l'an	V?6_
l'anno	aJV;
l'app	8CZQ
l'app io	=JeA
l'apparecchio	VEW8
l'apparecchio _ giulia	VEW8
l'apparecchio di	VEW8
l'apparecchio di giulia	VEW8
l'application	aFY5
l'application _ #	cK;?
l'appoint	.?n;
l'arrivée	PHX>
l'artisan	^>c2
l'assemblée	HDEa
l'assicurazione	P;]C
l'assicurazione _ rimborsa	7FWa
l'assicurazione _ rimborsato	WEV:
l'assicurazione copre	GOaB
l'assicurazione ha	UFY9
l'assicurazione ha rimborsato	WEV:
l'association	G_@C
l'assurance	G;XR
l'assurance maladie	HFbD
l'assureur	Q?GQ
l'assuré	7Dq4
l'atelier	FGAa
l'attendon	CMa@
l'attente	@M[O
l'attestation	<EeG
l'auto	eL>>
l'autre	BKaD
l'autre _ est	BKaD
l'autre moitié	BKaD
l'autre moitié est	BKaD
l'avance :	LJi7
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	9R7e
l'avis :	CKCc
l'avis : #	CKCc
l'avis _ #	CKCc
l'avis est	GX=Z
l'avoir _ #	9WKN
l'avviso	?YOK
l'azienda	eWE,
l'eau	3[:_
l'employeur	n5>1
l'enfant	EL@b
l'entrée	aG>T
l'envoi	<IDf
l'esenzione	AiE0
l'esenzione _ ticket	HaP:
l'est	CK:g
l'est pas	CK:g
l'expert	XC]9
l'expédition	bE;B
l'ha	i7;H
l'ha _ il	d9AK
l'hiver	?J?a
l'hébergement	UHW>
l'hébergement _ mme	UHW>
l'hébergement de	UHW>
l'hébergement de mme	UHW>
l'hôpital	dFG>
l'ignorer	DQa7
l'importo	PKf+
l'importo _ cui	YIQ>
l'importo _ da	>NdC
l'importo _ già	OFW?
l'importo _ il	KK9h
l'importo _ stato	hC6H
l'importo _ ¤	aMAI
l'importo della	X?XA
l'importo di	bFJ;
l'importo di cui	YIQ>
l'importo di ¤	aMAI
l'importo entro	KK:f
l'importo non	6Dm;
l'importo è	]@L;
l'importo è già	OFW?
l'importo è stato	hC6H
l'imposta	S@b6
l'imposta è	@Bf8
l'impôt	NFa4
l'impôt _ à	NFa4
l'impôt restant	NFa4
l'impôt restant à	NFa4
l'incasso	6?N[
l'indemnité	BWZ<
l'indemnité forfaitaire	BWZ<
l'infraction	;<Ja
l'inps	]B=W
l'intera	[?=W
l'interno	CaD?
l'intero	b?Q8
l'intero _ è	FE_=
l'intero debito	CFa=
l'intero debito è	CFa=
l'intero importo	hC=B
l'intégralité	dD8K
l'intégralité _ cette	eE><
l'intégralité de	eE><
l'intégralité de cette	eE><
l'obbligo	LK_?
l'obbligo di	LK_?
l'obligation	KFb<
l'obligation de	KFb<
l'ordre	L;QR
l'ordre _ :	DIr-
l'ordre _ la	EN:e
l'ordre _ trésor	4EPW
l'ordre de	5CXO
l'ordre de :	DIr-
l'ordre de la	EN:e
l'ordre du	1DJ]
l'ordre du trésor	4EPW
l'original	4a[?
l'original _ resté	<>^N
l'original est	:dE?
l'original étant	<?[R
l'original étant resté	<?[R
l'originale	<Sg-
l'originale _ stato	>;j5
l'originale è	>;j5
l'originale è stato	>;j5
l'ufficio	<<XR
l'ultima	cZ5@
l'université	ZCT9
l'urssaf	VDU=
l'utilizzo	OJW<
l'utilizzo _ buono	OJW<
l'utilizzo del	OJW<
l'utilizzo del buono	OJW<
l'échéance	oH/H
l'échéance :	GI>b
l'échéance _ le	XM[<
l'échéance _ somme	ZKV>
l'échéance la	ZKV>
l'échéance la somme	ZKV>
l'école	aGAK
l'électricité	:=@h
l'élève	W8KW
l'énergie	CEAb
l'établissement	=>k4
l'état	_>@J
l'étude	T=Ea
la #	6Dg<
la # #	;3k9
la _ #	,ha9
la _ ;	T0m)
la _ ?	5CS[
la _ a	-[RZ
la _ abona	^<Y.
la _ adverse	a=RD
la _ al	Z;PJ
la _ alla	^GJ6
la _ annuelle	[ER9
la _ ante	CH:i
la _ anterior	-9w=
la _ antigua	;NfE
la _ arrive	?h>8
la _ assicurazione	R>LV
la _ associativa	aIBC
la _ así	DCfA
la _ au	=Ud7
la _ banca	jC:G
la _ bancaria	;EaN
la _ c'est	=F[P
la _ carta	=EM]
la _ casa	aLH@
la _ che	aEI=
la _ ci	C;@g
la _ come	aG;P
la _ completa	aJQ<
la _ con	W[?L
la _ condominiale	aN>K
la _ cubre	4DcQ
la _ da	E9YW
la _ dalla	]BU<
la _ dei	ND9c
la _ dell'idraulico	>Ci5
la _ della	B=La
la _ delle	>>aJ
la _ des	MT=_
la _ devient	@:SZ
la _ directamente	eI=A
la _ directiva	;Wa5
la _ domiciliada	HKbA
la _ e	4@gI
la _ el	oFO.
la _ electrónica	>=Ec
la _ emisora	EE<e
la _ en	AQg9
la _ energia	HF@_
la _ este	aTE4
la _ et	UZ@H
la _ f	DR>V
la _ fa	IaK>
la _ factura	8FiA
la _ fattura	:_R@
la _ fija	VKV@
la _ foncière	CKaB
la _ fue	a]A9
la _ grati	IFj7
la _ guardada	a@K9
la _ haga	=XVF
la _ il	d=@I
la _ in	QFd-
la _ judicial	ZG;U
la _ junta	?HDc
la _ jurídica	EDb>
la _ la	W3ZH
la _ le	F@f?
la _ lettera	<ZLN
la _ limite	ILbB
la _ lo	gE2M
la _ malati	aI=Y
la _ merci	I9c<
la _ mitad	=IbC
la _ n	;fR5
la _ n'a	IJc<
la _ n'est	9UaC
la _ ne	68[Z
la _ no	:Rt"
la _ o	EK9e
la _ paga	i<C(
la _ pagada	3HlB
la _ pagado	XEM@
la _ para	;;V[
la _ parte	=HQX
la _ pas	BJ<a
la _ pendiente	9aa3
la _ per	J_*a
la _ periódica	8Ak<
la _ posizione	X:]<
la _ pour	<U:e
la _ precedente	7JfH
la _ prend	gE;C
la _ prima	GH?a
la _ précédente	.>y7
la _ présentée	cK>?
la _ pure	FaC?
la _ può	EIc?
la _ pública	Z^<:
la _ qr	9CSW
la _ que	_<>U
la _ quedará	AKbI
la _ qui	N@KV
la _ quietanzata	<IdC
la _ r	<cGL
la _ rata	Q@[D
la _ regalo	PAa*
la _ registrata	G=gA
la _ resta	.2kH
la _ restant	KFc>
la _ reste	2@cH
la _ richiesta	6aFK
la _ risulta	i>A2
la _ règle	fKB8
la _ sans	l;3E
la _ santé	IGa?
la _ scuola	WLW8
la _ se	b=DQ
la _ será	AEc>
la _ si	FI?a
la _ sigue	;?p5
la _ siguiente	=?US
la _ sin	B>q/
la _ sociale	XAX<
la _ solde	_A@M
la _ structurée	FKf9
la _ su	aB7W
la _ suivante	D?aL
la _ sulla	@EVT
la _ sur	R<TR
la _ tiene	:CCe
la _ usted	7KdG
la _ va	Q4WQ
la _ verrà	a<KC
la _ versée	UGa7
la _ via	AX=Y
la _ viene	lD1C
la _ votre	NJg/
la _ y	SW=Y
la _ ya	P<QP
la _ à	VG@a
la _ è	baA2
la _ échéance	PLW@
la _ íntegra	fH;;
la administración	aD=M
la anterior	C9o3
la anulación	GGeC
la anulación de	GGeC
la app	@F>d
la art	YCY2
la aseguradora	Z>=S
la aseguradora del	TFX8
la aseguradora el	hIF9
la asistencia	:Ya6
la asistencia jurídica	EDb>
la avería	EKa<
la ayuda	:A[R
la baja	G=US
la banca	V>h"
la banca a	BId:
la banca ha	XFU>
la banda	Y<W6
la banque	GF;d
la bici	?C:j
la boleta	=cO5
la boleta del	=cO5
la bolletta	ZPU2
la bolletta :	bM>N
la bolletta di	OIb:
la bolletta non	GFe9
la bolletta resta	EKaE
la bolletta è	bS<?
la bonne	;b[,
la bonne arrive	?h>8
la butti	6aV9
la caf	K@g4
la caisse	Z<HM
la caisse ne	<CR[
la cantidad	Q?OS
la cantidad arriba	VBV?
la cantine est	bE>I
la caparra	Q>i4
la carrozzeria	ZDQ8
la carrozzeria la	TJX<
la carta	O5aH
la carta di	=JbG
la carta registrata	G=gA
la carte	V;NM
la carte #	WKS?
la carte présentée	cK>?
la carte que	O>Z@
la cartella	Hf?2
la casa	2o57
la cassa	_C7Z
la cassa malati	aI=Y
la caution	9Hj>
la cauzione	CBj6
la cauzione non	HFb>
la charge	MD_:
la charge de	BIf7
la clinica	bG>F
la clínica	aJC?
la cnesst	e9R+
la cobertura	6?Ih
la cobro	G[?T
la colegiatura	]H8S
la comisión	B]L?
la commission	Ba?D
la commissione	C^N7
la commune	XaT*
la communication	EKc@
la communication structurée	FKf9
la compagnia	i8<:
la compagnia di	VFW:
la compagnie	FS?Y
la compañía	eCF>
la complémentaire	IGa?
la complémentaire santé	IGa?
la compra	LIb>
la comunidad de	hE?6
la comunidad ya	cHD;
la condonación	E>c?
la condonación de	E>c?
la consegna	IMc<
la consejería	a:P7
la consejería abona	ZGP<
la consignation	bBJ8
la consommation	f:M5
la consulta	bBL5
la consultation	^Jc,
la contestation	DAj6
la copia	QE];
la copia della	EHd<
la cotisation	bLCE
la cotisation de	bC?M
la cotisation n'est	>[Y?
la couleur	aCS9
la coupe	aCS9
la créance	?ZHL
la créance est	@_IE
la cuenta	X3DW
la cuenta :	1Hi@
la cuenta del	:IDd
la cuenta que	aK?H
la cuota	a<]6
la cuota #	@JcD
la cuota domiciliada	HKbA
la cuota fija	VKV@
la cuota por	<LdE
la cuota se	bL@C
la date	?FdI
la date limite	ILbB
la de	<KaU
la declaración	L_Q+
la delega	=NIa
la demande	>=VP
la dependencia	>HSW
la derrama	_;T<
la derrama de	R?RK
la derrama del	YHa?
la detrazione	99TU
la deuda	6r8G
la devolución	[=BW
la devolución de	XHS=
la dichiarazione	=MaM
la differenza	<Lk4
la différence	9@m7
la ditta	k@91
la domiciliación	.A~.
la domiciliation	8FiL
la domiciliazione	J@i1
la domiciliazione bancaria	>GVS
la domiciliazione e	DHk5
la domiciliazione è	Z@R?
la douane	HbA@
la décision	AEj7
la empresa	Y4Z8
la empresa paga	AOaI
la entidad	71eJ
la entrega	THZ8
la entrega de	THZ8
la escuela	]H@H
la espera	ALe9
la factura #	9aa%
la factura :	_@J8
la factura a	<s<&
la factura anterior	4CoB
la factura de	aA:M
la factura en	FMk7
la factura f	H^E?
la factura n	Ge<>
la factura que	GDb>
la factura siguiente	C@VQ
la facture #	H[@R
la facture :	P:?a
la facture est	X?QD
la facture fa	J[L>
la facture n	=dR/
la facture précédente	.>y7
la facture restant	KFc>
la facture reste	BMg<
la falta	GIaE
la falta de	GIaE
la famiglia	^C<T
la famiglia non	^C<T
la familia	TOT4
la famille	,EaP
la fattura	I[Q?
la fattura e	BHbF
la fattura n	FNa?
la fattura precedente	7JfH
la fattura quietanzata	<IdC
la fattura risulta	c>G4
la federación	WEP>
la federazione	YFR9
la fianza	h;R1
la fianza :	[EN;
la fianza no	IAj7
la fianza que	aK@A
la fiducia	EF:a
la finca	_>4[
la firma	AHaF
la fornitura	AIEa
la franchigia	/Jt4
la franchigia di	AMc>
la franchise	1HS]
la franchise de	8Np/
la franquicia	=NeB
la franquicia de	=NeB
la garantie est	LE@a
la gita	VV<P
la gita a	aY@7
la ha	XEM@
la ha pagado	XEM@
la invitiamo	DFBb
la invitiamo a	CFEa
la junta directiva	;Wa5
la ley	FD<e
la licence de	aMBD
la licencia	WEP?
la licenza	ZKV6
la liquidación	0ZdB
la livraison	@LbC
la llave	@ABa
la luz	7EXX
la línea	[?SE
la línea de	?Ed?
la mairie	e@N7
la maison	@]@P
la majoration	?aJ8
la mano	>CaH
la materia	HF@_
la materia energia	HF@_
la matrícula	a?R>
la matrícula en	GOg8
la mañana	HC>a
la mensa	YAY.
la mensa di	ZAQ8
la mensilità	aH@F
la mensualidad	bFF8
la mensualisation	6Jl7
la mercancía	R9IZ
la minuta	LH]@
la mitad	<>u1
la mitad del	6An6
la moitié	+9t8
la moitié de	>IcC
la mora	:6o>
la multa	K_O<
la multa resta	>=j5
la multa è	YY?C
la mutua	j<S(
la mutua no	@Gb?
la n	CGq2
la n #	GEo3
la nonna	VEW8
la nostra	:cCI
la nostra fattura	D]=S
la nostra lettera	@]Q;
la note	L]@V
la notification	I@ZM
la nueva	>Hi6
la nómina	_EQ9
la obra	NG^8
la oferta	LJa?
la oficina	8AaQ
la orden	FGi7
la ortodoncia	TGX?
la otra	BGaF
la otra mitad	=IbC
la paga	lD:E
la paga il	jJ6H
la paga la	bM@C
la paga su	eL=A
la paghi	8IhA
la paghiamo	TJX<
la paghiamo noi	TJX<
la pague	Cf;G
la paie	fE>=
la part	MMe<
la parte	9Ds5
la participación	aFH<
la participación en	aFH<
la partie	a=RD
la partie adverse	a=RD
la pensión	oB=/
la permanencia	EEDe
la polizza di	jF=/
la polizza qr	9CSW
la polizza è	F^>U
la porti	=Df:
la poste	?L8i
la pratica	:d?L
la precedente	<0s5
la preghiamo	@SZE
la preghiamo di	@SZE
la première	QD8c
la prenotazione	C>_J
la presentación de	HHa@
la presente	0aBW
la presente fattura	?Xa4
la prestación	EFa<
la prima	aMO;
la prima anual	ZHa7
la prima en	GLi8
la prime	1=[Q
la primera	RB>_
la prise	<Kf=
la prise en	<Kf=
la prochaine	IGa?
la prochaine facture	=IdD
la prochaine échéance	PLW@
la proforma	9<o3
la prossima	]B3a
la provision versée	UGa7
la prueba	IFj7
la prueba grati	IFj7
la précédente	?:p2
la présente	RP>]
la présente facture	_[7S
la próxima junta	?HDc
la puntualità	GAj3
la période	?FO]
la póliza	1^TL
la que	fK<;
la quota	[Ha"
la quota a	8JfN
la quota associativa	aIBC
la quota di	[NO3
la rata condominiale	aN>K
la rata di	JL;_
la rata non	?LVQ
la reclamación	;aN6
la reclamación no	EEb>
la rectificativa	<cGL
la rectificativa r	<cGL
la regularización	]GL;
la regularización es	XIN@
la remise	=R_A
la renta	5]>Y
la renta #	F1Ge
la renta de	FaAG
la rentrée	?FdA
la reserva	B>aV
la restitution	ZJN?
la restitution du	ZJN?
la retta	R5e0
la revoca	>Ge<
la revoca del	>Ge<
la ricevuta	L9YL
la ricevuta del	?Gf;
la richiesta	JY8^
la réception	b?;L
la régularisation	]Z?E
la régularisation annuelle	[ER9
la régularisation de	aEF<
la réservation	O>a8
la saisie	aHR7
la sanción	BcT5
la sanción se	cM<I
la scadenza	I@h>
la scaliamo	aJE?
la scaliamo dalla	aJE?
la seconda	K>SR
la sera	ACCb
la señal	]9Y,
la señal que	]EN;
la signature	?K]J
la siguiente	HMbD
la société	WHR4
la sola	BaU<
la somma	dL>D
la somma verrà	aCCB
la somme	E;YQ
la somme de	QKW>
la somme reste	?Gg>
la sortie	JaR:
la sortie au	J_@D
la sospensione	AAf>
la sospensione delle	BBk4
la source	EFa=
la spesa	N?^7
la stessa	7Lh?
la struttura e	>JaH
la sua	O5IZ
la sua assicurazione	R>LV
la sua banca	jF9H
la sua carta	>FPX
la sua posizione	X:]<
la sua richiesta	E:Ja
la suite	WCX:
la suite de	_L@G
la suma	HJ?a
la suspension	HK<d
la tari	W5a<
la tarjeta	p=>?
la tarjeta guardada	a@K9
la tarjeta que	eIAC
la tarjeta regalo	YES6
la tasa	]XT%
la tasa de	VAa/
la tasa se	7Fi;
la taxe	8=h@
la taxe est	@G_F
la taxe foncière	ELb=
la terza	@EAd
la tienda	B=]R
la titulaire	eHA:
la totalidad	Wd5I
la totalité	jM:<
la totalité de	UX<M
la totalité des	hI==
la totalité du	b<M2
la transferencia	><^P
la trattenuta	=Kh<
la trésorerie	KL=a
la trésorière	YE8Y
la tua	R=C_
la tua scuola	WLW8
la tva	F@cC
la veille	@;f<
la vie	AFf>
la visita	ZaM2
la vía	XC;X
la web	aK@R
laag	=MQ[
laat	'Qo9
laat _ deze	BGe=
laat _ ¤	I?c>
laat afgezegd	?;g<
laat dan	JM;d
laat geannuleerd	D6k9
laat voor	DIb@
laat voor deze	DIb@
laatst	4IXY
laatst _ betal	>Ng:
laatst ontvangen	5JXX
laatst ontvangen betal	>Ng:
laatste _ #	0g2D
laatste _ :	SKi3
laatste aanman	6/ZJ
laatste maand	HHb?
laatste op	=D>g
laatste op #	>D>g
laatste termijn	aF=D
lab	c?3C
label	?FBb
labor	;=Pb
laboral	]KL=
laboral _ la	]KL=
laboratorio	=>Ai
laboratory	=6<j
labour #	A<>j
lacombe	B@@b
lacroix	O?QV
lacroix est	UHW>
lads	?@Bb
lage	B?@f
lager	D8:f
lago	CCDa
lake	M@E_
lakshmi	=9?e
lamal	<A@d
lambert	<A=i
lamp	=ELd
land	;>:n
landesjustizkasse	A=?g
landkrei	A>@g
landlord	V8]:
landlord _ the	CIe>
landlord _ this	fEG6
landlord pays	KIa8
landlord pays this	iJ6B
landlord settl	aG@A
lane	59W_
lang	<?SX
langer	2ao*
langer _ u	=hG1
laps	:G=n
larch	O?C[
large	A<:h
large print	B>;g
larkmobile	A>Bd
las	=NTY
las #	KE@a
las # :	EN@a
las _ #	@EZP
las _ cuota	M?a;
las _ de	6GKa
las _ del	@_LB
las _ en	9Ek:
las _ fija	XIN@
las _ las	[<a8
las _ no	gB>7
las _ que	FE;f
las _ se	VI7^
las _ semana	IMaA
las _ y	JYa9
las cita	KKaC
las clas	9;eF
las contribucion	[KS6
las costa	fHU'
las cuota	G=SV
las cuota de	EK9f
las cuota fija	XIN@
las familia	V8^2
las familia no	gD;9
las molestia	?[8Z
las obra	2T;]
las ocho	HLaE
las ocho semana	IMaA
las tres	P@V@
las tres cuota	P@V@
las última	KMb>
lascia	:fM3
lasciato	U<f5
last # days	MM>c
last _ #	>V_C
last _ :	:L^H
last _ debit	bKa2
last _ for	GKCd
last _ month	HNc>
last _ on	DLDa
last _ receiv	8Ln8
last _ rent	=Ne@
last _ so	a_J7
last _ was	5HaJ
last _ zero	CIi7
last _ ¤	6F]P
last bill	-A[S
last bill zero	JJc=
last bill ¤	CJm3
last date	AI?i
last date #	DLLc
last direct	aMX8
last direct debit	aMX8
last five	NNa@
last invoice	<Kg<
last month	;KcC
last month's	HLh8
last month's debit	VMY?
last month's rent	=Ne@
last one	<@QZ
last paid	.GdF
last payment receiv	AMr0
last statement	?HLa
last time	_B;L
last year	@G>i
last:!	B1Hn
last:%	KJ?^
last::	>"Hm
last:;	S<&i
last:?	<5"~
last:a	9Q2f
last:aan	KDAa
last:aandeel	C>Ea
last:aangetekend	CAEa
last:aanman	0*_G
last:aanslag	6WYP
last:aanslagbiljet	55m4
last:ab	[;GO
last:abandonnée	8u9+
last:abbuchen	5?Tb
last:abbucher	n?9-
last:abbuchungsauftrag	rG-7
last:abgebucht	q5L&
last:abgelehnt	"-~*
last:abgerechnet	SI<^
last:abgesagt	FEd=
last:abgeschlossen	l8J6
last:abgesetzt	6pO0
last:abgezogen	o.D9
last:ablageexemplar	7p80
last:abona	k@88
last:abonada	Q<[7
last:abonar	;@aQ
last:abonnement	3@Sa
last:abono	LX*T
last:abrechnung	<UD]
last:abschläge	7@.p
last:abwasser	ADGb
last:acceptgiro	-;s8
last:accolta	F>TR
last:acconto	=>=g
last:accordée	Hf9<
last:account	DGCe
last:aceptada	mD3=
last:acompte	cH=F
last:acquittée	d-HF
last:actief	3KnD
last:action	=TDZ
last:activo	gJ6J
last:activé	Ad8X
last:actual	4:8o
last:addebitata	d=X(
last:addebitati	JIm1
last:addebitato	ADbE
last:addebito	:cM5
last:added	2C^[
last:adempiere	HBDa
last:adeudo	X2S?
last:adicional	??O_
last:adjunta	GNdA
last:adjustment	6U*^
last:administrador	@?@c
last:administratie	:HPV
last:administratiekosten	EIf>
last:advice	>B<d
last:advocaat	S?CZ
last:af	d::M
last:afgeboekt	Se57
last:afgebroken	1B]S
last:afgegeven	XDV7
last:afgelopen	.Ek@
last:afgerekend	d@W*
last:afgesproken	dD?>
last:afgewezen	B*r2
last:aflever	Z?U5
last:afschrijven	B@cM
last:after	B@:f
last:afvalstoffenheff	<@ZT
last:ag	>@>g
last:again	8KI]
last:agency	^;:Z
last:agent	BCAa
last:agenzia	cL<P
last:agosto	R>WI
last:agreement	VD>X
last:agua	=B/m
last:aktiv	h9C6
last:alcantarillado	>CBb
last:alguna	a^:H
last:all	@EFd
last:alle	jE59
last:allegata	7=@k
last:allegati	TH@X
last:allegato	&ANd
last:allotment	FDGa
last:alquiler	;CO[
last:alta	A?^H
last:altro	Q]D?
last:alumno	DF9f
last:alway	[E?K
last:am	'8%~
last:amount	?':u
last:amt	_@?E
last:an	C:Ef
last:angeben	?6SZ
last:angelastet	YI?Y
last:angenommen	ADb>
last:angerechnet	?Ah7
last:annahmestelle	B?Ea
last:anneli	AIHa
last:anni	88XS
last:anno	FI=c
last:annuleringskosten	@8[X
last:annullamento	G=dB
last:annullata	"uD1
last:annullato	@m9B
last:annulliert	Dl9=
last:annulé	1[#X
last:annulée	1iI;
last:année	@FBc
last:ans	05Na
last:ante	A=aO
last:anterior	3)?w
last:anticipé	F@bE
last:antérieur	<4,q
last:anual	<FIa
last:anula	JCa?
last:anulada	1v?&
last:anulado	Au0;
last:anyth	rA<0
last:anzahlung	9A1l
last:aow	bL?I
last:août	TAj3
last:aparte	TZW:
last:app	I>E_
last:appeal	Da9M
last:appli	Je?F
last:approv	aKI8
last:apremio	A@[K
last:april	WN=N
last:aprile	_NV<
last:arbeit	=@Bd
last:arbeitgeber	m@44
last:archiv	@g9;
last:archiviato	CgC9
last:archivio	BaR9
last:archivo	?n<:
last:arrear	;@,q
last:arrendador	^F8N
last:arriv	D>[R
last:arrive	?h>8
last:art	gG8M
last:ascensor	=?=g
last:asegurado	B@aA
last:aseguradora	G;9c
last:assessment	>;_D
last:association	?=;j
last:assuranc	DIAb
last:assurance	E99d
last:assuré	E?C_
last:atentamente	@<Af
last:attach	?G;c
last:attendu	DdC;
last:attente	)Av7
last:attiva	g<K9
last:attivo	_9EI
last:auf	?Va@
last:aufbewahren	?4fF
last:aufgehoben	.|81
last:aufgerechnet	o793
last:auftrag	E<<h
last:auftraggeber	:G[R
last:august	_P:F
last:aus	A+bR
last:ausgebucht	<h>;
last:ausgeführt	XP?S
last:ausgeglichen	q+L"
last:ausgeschlossen	@JTR
last:auslagen	1>Bk
last:auszugleichen	4:aZ
last:authority	M95^
last:auto	B=5j
last:automatica	<BVW
last:automatically	/>[c
last:automatico	J;ZE
last:automatique	gB)O
last:automático	]>T0
last:autopay	]G[#
last:autorizzata	_:L;
last:autorizzato	9Bk3
last:autotutela	EX>T
last:autumn	B@Ae
last:av	>;Ah
last:avancer	aHCE
last:avant	DG?c
last:avenu	FcA;
last:avenue	Gc@G
last:avis	=>0n
last:aviso	*Qq1
last:avoir	Im9"
last:avril	RD@V
last:avv	B@Cc
last:avvenuto	1ElC
last:avviso	.<^_
last:away	:VAY
last:ayuntamiento	XW<Z
last:año	DO=c
last:años	BC3i
last:b	;Q6i
last:baan	E]>Q
last:back	8<Hd
last:badge	]I@W
last:baja	@HRW
last:bajío	FECa
last:bakker	C?H_
last:balance	A="~
last:balie	6D<k
last:banca	L9WL
last:bancaire	eJ;I
last:bancaria	j@O*
last:bancario	c4R=
last:banco	U"VK
last:bancontact	k?89
last:bank	J<OZ
last:bankeinzug	u3A,
last:bankgebühr	H@QV
last:bankverbindung	DABc
last:banque	3D[V
last:bar	XR3H
last:barn	CBAb
last:barra	FJ9g
last:base	B@Gc
last:basisverzeker	AA@a
last:beachten	D[8Q
last:bedankt	n>/6
last:bedrag	C0WX
last:before	BA=i
last:begleichen	<AVU
last:beglichen	p1F,
last:behandel	3D_X
last:beheer	aB9O
last:bei	@1ZU
last:beitrag	R:2e
last:beitragsrechnung	=7m3
last:beiträge	D<RV
last:bekend	@He>
last:bekommen	a9>E
last:belast	o>25
last:belasten	jI96
last:belastet	z9@(
last:belastingen	@^AI
last:beleg	DC;e
last:bell	CDBb
last:belmarez	XIR?
last:below	E7ZQ
last:benefit	D>R[
last:bent	I>]D
last:berechnen	GG@c
last:berechnet	+&gR
last:berechnung	IbB;
last:berekend	<a^)
last:berücksichtigt	:=g:
last:bescheid	8GbE
last:beschouwen	CeAD
last:bestaan	G;^G
last:bestehen	?7m4
last:bestemd	H]M?
last:bestimmt	YX:?
last:betaalbewij	>Le>
last:betaald	W7AU
last:betaaldatum	>@F_
last:betaalt	i64G
last:betaalverzoek	1Za,
last:betaalwijze	S<7X
last:betalen	@TMV
last:betalingsachterstand	>;K]
last:betalingskenmerk	=DH^
last:betrachten	H[>V
last:betrag	.4Se
last:bezahlen	:Xa@
last:bezahlt	X64V
last:bezorger	YEX;
last:bezwaar	Dh?5
last:beëindigd	HA9e
last:bien	CHAa
last:bientôt	CI?a
last:bij	J9NZ
last:bijdrage	>=]G
last:bill	L9=k
last:bimestre	9EVe
last:bins	CBFe
last:bis	V@"^
last:bitte	2AWS
last:bitten	8H_H
last:bizum	I@UO
last:block	EIDa
last:boek	aE<F
last:boeken	3GhO
last:boekhoud	@c?>
last:bolletta	;aX:
last:bollettini	FId9
last:bollettino	?.u.
last:bollo	65Ma
last:bonificación	C;H^
last:bonifici	kC7;
last:bonifico	/9Sa
last:book	X)7X
last:borg	eE7@
last:borrador	;m?2
last:bozza	8p;0
last:branch	HECa
last:brandt	CDCb
last:brief	<?@e
last:brutto	1;ZQ
last:brömmelkamp	WC@U
last:btw	=4<p
last:buchhaltung	4k16
last:bureau	E5aO
last:busines	h;;@
last:bußgeldstelle	DA@d
last:bv	@>Bd
last:by	C*"~
last:bénéficiaire	^E>Z
last:c	P5,q
last:cabinet	RE[;
last:caisse	:[d-
last:caissier	g@-A
last:caja	O2cD
last:cajero	=FSU
last:cake	CCFa
last:call	HG;d
last:callum	FDGa
last:camp	BDEa
last:cancelada	"a=]
last:cancelado	i9-U
last:cancell	0Y:V
last:cancellata	@h::
last:cancellation	C@OZ
last:cantidad	FV@W
last:card	//"~
last:care	587o
last:cargo	+ZFd
last:carico	/=U^
last:carta	WC3a
last:carte	<@UV
last:casa	2s05
last:cash	S4]H
last:cassa	0IRa
last:cat	BDEa
last:cauzionale	a@P>
last:centre	;CCg
last:cero	Vp"9
last:cerrado	aFa<
last:certificate	ZD=N
last:cgi	DX"i
last:chang	@AaQ
last:change	:<]K
last:charg	'7Wm
last:charge	/->x
last:check	N=IZ
last:checkout	iMB7
last:cheque	,=jN
last:chf	,26v
last:chiamata	DB9e
last:child	@EGa
last:chiusa	^T4L
last:chiuso	?Y<Z
last:chose	@K[U
last:chèque	M;HZ
last:ci	6sE(
last:circulación	HIDa
last:circular	C?<d
last:claim	3:XV
last:clas	G<Fd
last:classe	FFAa
last:clear	J5QY
last:client	87fL
last:cliente	:#vF
last:clinic	a95R
last:clos	_^5>
last:close	Y>7[
last:clínica	aH9P
last:clôturé	I?TP
last:co	@=Cd
last:cobertura	@@aA
last:cobra	]a1D
last:cobrada	P@a1
last:cobrado	m1%<
last:cobranza	P@NU
last:cobrar	:;g6
last:cobro	"]a>
last:coche	PIV6
last:code	<Cj=
last:col	B@De
last:colaboradora	><aF
last:colle	@B?c
last:collect	V9:]
last:collection	U:.a
last:collector	FDFa
last:come	?C_I
last:commande	VB?[
last:commission	Ba@B
last:committee	?PNU
last:commune	Ed=@
last:communication	EGKa
last:compagnia	dI:F
last:company	6S?Z
last:compensation	f;8<
last:complaint	;NUR
last:complet	kA,O
last:completado	jBG:
last:completato	sC./
last:completion	7HfA
last:completo	;>X[
last:comprador	;CK]
last:compresa	W<5Z
last:comprobante	5AcG
last:comptabilité	<j?6
last:comptable	H_@H
last:comptant	H<]J
last:compteur	H]9K
last:comptoir	A<dB
last:comune	PY?F
last:comunidad	:BU^
last:concept	6r6.
last:concepto	FA=d
last:condominiali	:C:i
last:condominio	XA9X
last:condonada	/m75
last:condonado	1t-1
last:conductor	QBf6
last:confiance	R>LR
last:confianza	BE4d
last:conforme	XG=W
last:conguaglio	:KYT
last:conoscenza	m?2<
last:consegna	_@T*
last:consejería	g?5D
last:consulta	M[R1
last:consumido	MIg7
last:consumo	<>4o
last:contabilidad	Bl28
last:contant	d/[.
last:contanti	c9T5
last:contatore	GHBb
last:conto	Ya>H
last:contrat	CIc=
last:contrato	>?=f
last:contratto	>8h<
last:contravention	@7=j
last:contributie	#Id;
last:contribution	?BUV
last:contribuyente	C;[N
last:controparte	gA=9
last:copia	C:8i
last:copy	Ns/.
last:corona	9BAh
last:corrente	DFaB
last:correo	JCj1
last:corriente	bD;O
last:corriere	^6a3
last:corso	[>EJ
last:corte	BD>d
last:cost	/8/u
last:coste	N_U;
last:così	W^A7
last:council	652y
last:counter	WJW;
last:county	DDEb
last:coupon	=ECc
last:cour	a88]
last:courant	5;Mg
last:courrier	;T[G
last:court	]@9O
last:cover	2>8q
last:cr	;BhB
last:credit	=.6p
last:creditcard	MFa9
last:creditfactuur	=i>7
last:crediti	@?aJ
last:creditnota	<t"/
last:credito	BnIA
last:crou	E9g<
last:crèche	a<>M
last:crédit	:cVI
last:crédito	Hq,9
last:ct	?IHa
last:cta	<?Bc
last:cuota	D=Q[
last:cupón	?HbH
last:current	CEFa
last:custom	A:;g
last:customer	a)EP
last:cvf	DCJa
last:d	078v
last:d'annulation	=<h;
last:d'avoir	:n30
last:d'essai	Ai=2
last:d'habitude	[I?R
last:d'honorair	W;<a
last:d'imposition	74l6
last:d'imposta	Q<g2
last:d'octobre	?E]M
last:d'échantillon	3=8l
last:d'échéance	0.Ua
last:da	D>9i
last:daarna	?FAe
last:dag	?JZO
last:dagen	1COa
last:dagteken	E@Af
last:dal	<@Bd
last:dank	Y6Y0
last:data	<@Na
last:date	I7Dh
last:datum	:7X^
last:day	0FBp
last:days	8RJU
last:dd	dBR7
last:de	L=@a
last:debit	j8"^
last:debito	bC7X
last:debt	?;>h
last:dec	1E>v
last:december	U0-]
last:deckung	X@PH
last:declin	%2hI
last:deduction	4D<j
last:deel	8<L_
last:del	:51s
last:delivery	HD9c
last:dell'assicurato	7C[Q
last:dell'assistito	8IdE
last:dell'inquilino	7Ef<
last:dell'ospite	3Dl9
last:dell'ufficio	>aT;
last:deltour	bCBH
last:delà	EGBb
last:demand	*CXQ
last:demande	>CKa
last:demandé	Ve;6
last:demeure	8:b@
last:demora	EI0o
last:denegada	.6u0
last:denuncia	FE=b
last:deposit	Y9,c
last:dept	B?Ea
last:description	@=Ag
last:descuento	<JWN
last:desk	&=[X
last:dessou	C4aI
last:dessu	AF?b
last:destinatario	K8a<
last:destroy	DeC7
last:detail	?A?f
last:dette	<_EM
last:deuda	*Sa?
last:devolución	F6*u
last:devuelto	3%[U
last:dgn	dJI;
last:dh	<D?h
last:dhr	D@Cb
last:dic	AHCc
last:dicembre	88<n
last:diciembre	;@Gd
last:difference	:>XZ
last:diffida	EE@a
last:différence	A<Oa
last:digital	KMb?
last:direct	c?I@
last:directement	iG><
last:directly	r@04
last:direkt	fM6I
last:diretto	X49P
last:discapacidad	F[S?
last:disguido	Hb?@
last:disponibile	cH7[
last:disponible	KL4e
last:disposal	DAFb
last:disregard	?i3P
last:dm	A[Y?
last:do	C?>g
last:document	8hR0
last:documento	J2U[
last:doganale	IaB@
last:domiciliación	=.7n
last:domiciliada	hKA4
last:domiciliado	|(?"
last:domiciliar	C:k9
last:domiciliata	m3L'
last:domiciliation	W=>Z
last:domicilié	G6cL
last:domiciliër	s?3:
last:don't	bI;U
last:done	d?6D
last:donné	8H>g
last:door	?B@e
last:doorgehaald	3x3)
last:dorthin	?AYO
last:dossier	9PC^
last:douane	Be?B
last:dovuta	2]ES
last:dovute	JCb?
last:dovuto	?VPG
last:dr	(33~
last:dra	C@Ea
last:drinkwater	A<ZW
last:driver	UF1W
last:droit	GDr,
last:dropp	EU?R
last:du	2K[Y
last:due	"SVY
last:dues	aF>J
last:duplicidad	Ic@B
last:durch	O99Y
last:durchgeführt	aBH7
last:durée	<?^S
last:débité	>a^:
last:débitée	@9i7
last:déc	BDMc
last:décembre	H;1j
last:déduit	A=ZS
last:département	aG?E
last:déplacement	R:D[
last:désignation	BADb
last:détruire	Fe?=
last:día	7YDV
last:días	BDbF
last:dû	"+Cw
last:e	E6Kd
last:each	.9YO
last:efectivo	X1WC
last:efecto	>n?8
last:effectuer	eG,L
last:effectué	lD86
last:effetto	@h<8
last:eigenaar	V<;a
last:ein	V3GW
last:einbehalten	kA:8
last:eindafreken	/2w*
last:eingegangen	L3VR
last:eingeht	<;aM
last:eingelangt	>8Ya
last:eingelöst	^BJ<
last:eingezogen	jDJ,
last:einkommensteuer	D@Eb
last:einschreiben	?>Ae
last:einzahlen	ZKS9
last:einzahlungsschein	GZ;a
last:einziehungsauftrag	mE50
last:einzuzahlen	8XQI
last:einzuziehen	WHW6
last:el	??<d
last:electricity	AADe
last:electrónica	A>=d
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Be
last:elettronico	[A=T
last:eliminata	:k86
last:els	^GY6
last:else	JL@_
last:eltern	@CBb
last:email	DCCc
last:emessa	FT@S
last:emil	A>Ff
last:emisión	AADc
last:emitida	A;Fe
last:employeur	VCQ8
last:empresa	p;%H
last:encaissement	5An9
last:encaissé	R4aA
last:encaissée	a&^5
last:enclos	J@<a
last:endbetrag	:/dQ
last:ene	;IJf
last:energie	A>Ua
last:energiebelast	@="x
last:energy	><>j
last:enfant	Ha=C
last:enregistré	8=aF
last:enregistrée	hH8E
last:enroll	6BOX
last:entfällt	Iq6)
last:enthalten	R4VQ
last:entidad	UC>]
last:entnommen	r4,2
last:entrate	;FaQ
last:entregada	dD8H
last:entrichten	8AdG
last:entrichtet	f>7H
last:entro	K9"{
last:envelope	AB?c
last:er	9KNh
last:erfolgt	nI2=
last:erforderlich	]QI0
last:erhalten	b7AI
last:erhoben	La/X
last:erlassen	1~0#
last:erledigt	[i10
last:erloschen	-6o6
last:erreur	Ka@A
last:error	6d.N
last:errore	=Jb5
last:ersetzt	4AcQ
last:erstattet	:;^K
last:escrow	YC<Z
last:esigibile	>%~*
last:especial	FLa<
last:espèc	KE_=
last:esta	>dH7
last:estado	M;5b
last:estimada	HA6k
last:estinto	=aBA
last:eur	?GaK
last:euro	+)^Z
last:even	DD<f
last:examen	?8cB
last:example	999n
last:exces	AGDb
last:excus	Bh:5
last:executor	A@bB
last:exemption	E@@c
last:exigible	"Rv"
last:expediente	LJ>b
last:expir	2@Pb
last:expirée	6<m6
last:extra	EE9h
last:extraction	JEJa
last:f	88,x
last:facsimile	7r6.
last:factura	L:^J
last:facturado	;CEa
last:facturatie	H^>H
last:facture	AEcA
last:facturé	4ZYF
last:facturée	3Jj%
last:factuur	?Fc@
last:factuurdatum	RC<a
last:fahrt	FG>b
last:fam	99>k
last:famiglia	<DcF
last:familia	*Yg1
last:familiar	@?Ab
last:famille	@EWS
last:family	<CWX
last:fattura	9*[]
last:faveur	@9cD
last:favor	g9#k
last:feb	Y=6P
last:febbraio	aF=C
last:febrero	YM>N
last:februar	aG:R
last:februari	h4V6
last:february	T49X
last:fecha	=AEb
last:fee	I.>n
last:fees	*L0o
last:fehlgeschlagen	(;x6
last:fehlt	0:q5
last:ferri	_?6G
last:festgesetzt	D9^R
last:festsetzung	@<Cd
last:feststellen	7AVT
last:fianza	c=/O
last:fidélité	?A=f
last:fijo	=7>e
last:file	>NPV
last:fils	9BBg
last:final	3GaZ
last:finance	@A>e
last:finanziario	?C@b
last:fine	87X_
last:firma	<Ae?
last:firme	=Ge<
last:first	9DLa
last:fiscale	H>_L
last:fiscali	</q<
last:fissa	@A>d
last:fitt	@]:Q
last:flat	D@Ha
last:fois	*AVi
last:folgt	FcE8
last:follow	@a;L
last:foncière	<_BI
last:fond	A:f<
last:fondi	@?i7
last:fondo	@<p0
last:for	>CWU
last:forderung	@eN3
last:forderungen	]9S2
last:forderungsmanagement	A?Bd
last:forfait	=A1p
last:forfaitaire	AA;h
last:forgiven	Ag<>
last:form	?FIa
last:forma	DaP8
last:fornitura	F@?g
last:forward	;B2m
last:frai	9MEa
last:franchise	V?,i
last:frau	FDHa
last:free	E;6h
last:freigabe	<Bd?
last:friday	@Cl9
last:frist	EG?e
last:from	Q?DR
last:full	fLH>
last:fund	K64l
last:future	EIa?
last:fußzeile	H@@a
last:fälligkeit	&>;k
last:fälligkeiten	?B@b
last:fälligkeitstag	fB=;
last:février	f95C
last:g	D>@c
last:gaan	BKc9
last:gal	FEHa
last:garage	[<:V
last:garantie	JH/h
last:garantiebewij	R;9b
last:garantía	0[GZ
last:garanzia	E's'
last:garden	GEHb
last:gardien	C8;g
last:gas	?09r
last:gast	-Dq9
last:gasto	/aSF
last:gate	IH>a
last:gb	BD?d
last:geannuleerd	5v-/
last:geboekt	bJE?
last:gebracht	-Zd-
last:gebühr	8T1a
last:gebühren	@@OY
last:gebührenbescheid	?1e@
last:gecrediteerd	8kJ3
last:gedeckt	U2VE
last:geen	o3.>
last:gegenstandslo	5tA=
last:gehaald	b@W3
last:geld	BBa?
last:geltend	>a6W
last:gelukt	U=EV
last:gelöscht	Eg7J
last:gemeente	NJ@a
last:genehmigt	h?:;
last:genitori	[8RF
last:gennaio	d3@L
last:genoegen	D@C_
last:geom	;?Bg
last:gepind	]>V6
last:gern	FdB=
last:gesamt	75;n
last:geschlossen	?8Qa
last:geschrapt	<t),
last:geschuldet	=W^8
last:geschäftsbedingungen	A@Bb
last:geseponeerd	<s<,
last:gesloten	6r.9
last:gestellt	KXQ:
last:gestopt	;]9Z
last:gestorneerd	;KW^
last:gestrichen	?c4G
last:getilgt	>B<e
last:geweigerd	":z=
last:gezahlt	Y>IM
last:geïncasseerd	q.0E
last:geïnd	hB8<
last:giné	_=<D
last:giorni	ABDd
last:girocard	IBe,
last:giugno	Z^T/
last:given	=?LY
last:gmbh	W::T
last:go	BJAc
last:goff	CAEa
last:grace	HG@a
last:gracia	l=2>
last:grant	CFc>
last:grati	Al2:
last:gratuita	Al82
last:gratuito	I@C_
last:groet	<AAf
last:grundsteuer	EHaB
last:grundsteuerbescheid	?]>F
last:grüsse	DBDa
last:grüßen	=D?e
last:gst	BAEc
last:guarantee	=WZ:
last:guard	FEFa
last:guardada	a@K9
last:guichet	_B[3
last:gunsten	CC4k
last:gutgeschrieben	2k8;
last:gutschrift	Fi:*
last:général	^@9H
last:générale	@BDb
last:gültig	Ac:J
last:haben	D9fA
last:habitual	aDL<
last:hall	7;>m
last:hand	<XWH
last:hasta	>C7j
last:hat	M9^H
last:hauptforderung	C?L^
last:haus	<aAM
last:heat	BADa
last:hebben	AMGa
last:heeft	<AUX
last:held	0AiD
last:here	CM;a
last:herinner	57]K
last:heur	=6Ag
last:hinfällig	;_S=
last:hinterlegt	DIh8
last:hire	@CFc
last:hnos	@?Bd
last:hochachtungsvoll	B?Cd
last:hoekstra	C?De
last:hogar	>BaJ
last:home	U77a
last:hon	?;?j
last:honorair	&6>r
last:hoofdsom	B?=d
last:hoogachtend	@=Af
last:hora	M>TR
last:hospital	T7=_
last:hour	H57k
last:house	7c1H
last:hr	?@@e
last:hrs	5FDi
last:ht	;:Nd
last:huber	^C9U
last:huis	/m0>
last:huissier	F>g7
last:huitaine	:Fh:
last:huur	:B_T
last:héritier	;DaT
last:höhe	i83E
last:i	@<Ab
last:iban	T>l3
last:id	R9?U
last:igual	A2l:
last:ihnen	=BP[
last:ii	7?Cj
last:il	62'{
last:impagada	3Bj<
last:impagado	,ARY
last:impago	D;[V
last:impayé	26k@
last:impayée	9=bO
last:imponibile	;;Z[
last:imponible	D@Fb
last:importe	*+:~
last:importo	N"0w
last:impossible	4:o3
last:imposte	7AQ]
last:in	.NEg
last:inbegrepen	GFBa
last:inc	>@?g
last:incassata	j-7@
last:incasso	S13d
last:incassobureau	B=c?
last:incassokosten	15g<
last:incl	;A?j
last:includ	;DO^
last:incluido	IK?b
last:incombe	@?j6
last:indicada	RK[<
last:indicata	:Fi=
last:indicato	cJ?C
last:info	Vb4:
last:informatie	d<6X
last:information	SM6]
last:informativo	aa03
last:informazione	W^>?
last:ingebrekestell	D@Bb
last:ingehouden	RM?W
last:ingetrokken	+u82
last:ingezetenen	A>Af
last:ingiuntivo	B>XO
last:ingreso	f59Z
last:inh	B>Bb
last:inkassobüro	GGa?
last:inkl	@>;j
last:inmuebl	?FCa
last:inscripto	DGIa
last:insoluta	3:p3
last:insoluto	-<eP
last:installment	5H=n
last:instalment	.8]W
last:instead	9aBK
last:insuffisante	0Bo;
last:insuficiente	>B^H
last:insur	@BDa
last:insurance	2>Hh
last:insurer	IO_@
last:interes	>?<i
last:interesado	H@aB
last:interessi	?@6k
last:interest	BC7h
last:internet	@A;i
last:intero	JcT)
last:intervention	9=bS
last:intégral	hCO>
last:intérêt	A@=f
last:invoice	6?aU
last:invorder	:W<^
last:inès	A?Hb
last:irpf	UXD@
last:is	H0aG
last:ist	/5W]
last:it	0hGR
last:itself	U?NP
last:iva	-Y/a
last:j	-=;t
last:ja	j?2G
last:jaar	=<>i
last:jaarafreken	9Ya8
last:jahr	?HNY
last:jahresbeitrag	AH=f
last:jahresbetrag	CF>f
last:jan	A@1l
last:januar	=BEf
last:januari	O61a
last:january	9YKZ
last:janvier	aA5V
last:jeter	De:=
last:jobcenter	n824
last:joint	H4TU
last:jour	N=XO
last:journée	?GSW
last:juillet	WIX9
last:juin	hBB@
last:juli	WC>R
last:july	b>a)
last:jun	a=8K
last:june	V=SN
last:juni	aVG=
last:junio	UN@T
last:junior	9AEe
last:juzgado	aFK=
last:k	:7Am
last:kaart	J89]
last:kantoor	UHW>
last:kapper	=>Af
last:karte	UEV:
last:kas	XET>
last:kassa	UBa8
last:kasse	a8IK
last:kassel	EDEa
last:kassenwart	4=aU
last:kassenzeichen	B=Bg
last:kassiert	r@0/
last:kaution	VF8Z
last:keine	i<1K
last:keiner	n=14
last:kenntni	j>5?
last:kg	>@Ei
last:kind	>3Al
last:kl	BGHe
last:klant	+W_A
last:klantnummer	@CGa
last:km	BGHa
last:know	E@@b
last:konto	h<0I
last:koper	@BXQ
last:kort	6Bp2
last:kosten	.K"t
last:kowalchuk	C=Cb
last:kr	9ADh
last:krankenkasse	Z@5^
last:kunden	.@gP
last:kundennummer	E@=d
last:kva	E>Ec
last:kw	DFEb
last:kwh	=E;r
last:kwijt	2nA1
last:kwijtgescholden	+}-(
last:kümmern	VJT>
last:kündigen	C>Bb
last:kč	;FKi
last:l	P02j
last:l'accueil	4<_J
last:l'amministratore	I?9b
last:l'année	@GBe
last:l'arrivée	PHX>
last:l'assicurazione	fJ=;
last:l'assureur	>DO^
last:l'assuré	;Ei<
last:l'ignorer	DQa7
last:l'importo	=dP3
last:l'incasso	=AF^
last:l'inscription	^EW5
last:l'échéance	t;1>
last:l'état	b@<C
last:la	Da;L
last:labor	AEBc
last:labour	>:Ch
last:lambert	FDDa
last:landlord	T@OO
last:lane	DFDb
last:larkmobile	A>Bd
last:last	d@7E
last:lasten	3C;j
last:lastschrift	l7>1
last:lastschrifteinzug	T4e-
last:lastschriftmandat	:?S[
last:late	CG<e
last:latest	BJEd
last:lavoro	vB&F
last:le	"%Lx
last:left	V<ON
last:legale	HG:b
last:legali	LK?_
last:lei	,Pv&
last:leihinstrument	@@@e
last:les	aQ4?
last:lesson	<>^[
last:letten	H_@C
last:letter	A;P]
last:lettera	?[NJ
last:letting	B?Cd
last:lever	^C=K
last:levy	:CHf
last:library	?,>q
last:licence	H?E_
last:lift	D?Bd
last:ligne	:CYR
last:like	Ca<I
last:limit	H@Ca
last:linde	DCFa
last:lindqvist	C=Ba
last:line	>C?e
last:link	5=Zb
last:liquidación	;.r/
last:liquidada	k<:8
last:list	FG;e
last:litr	?HDh
last:liva	IHHa
last:livreur	_5S.
last:llav	4Mn;
last:llc	CDFa
last:llp	A?Cc
last:loan	@B@e
last:locale	DF=a
last:locataire	U@[9
last:lohn	2?YW
last:loon	OHa7
last:lost	GBEa
last:loyer	R>UF
last:ls	v7)1
last:lsv	aFCI
last:ltd	N65j
last:luc	ECGa
last:luce	aD;P
last:lugano	DCFa
last:luglio	AFe?
last:lunch	C=Fe
last:luz	FC=c
last:légal	GKCa
last:línea	_?:L
last:m	8?6z
last:maand	@CDe
last:maanden	AG8i
last:maart	X]8D
last:machtig	h:/]
last:madame	CBCc
last:madre	e;9P
last:mag	B6<k
last:maggio	DeD?
last:mahngebühr	671p
last:mahnkosten	:C3l
last:mahnspesen	>C6h
last:mahnung	)&dB
last:mai	fN99
last:mail	8:ZR
last:maintenance	CBAa
last:maintenu	='hB
last:maintenue	B:d>
last:mairie	Q?IT
last:maison	D_F=
last:majorée	GD?d
last:maken	V=JV
last:maladie	C@Ac
last:management	CCCa
last:manager	;M<_
last:mancante	=Bh7
last:mandat	.>Nb
last:mandate	gE<;
last:mano	:IVV
last:mar	GC>g
last:march	C8Kc
last:marchetti	ECFa
last:marisol	DBDa
last:marito	TE?U
last:mars	Ta6M
last:martedì	GJ?_
last:marzo	P?]H
last:material	?=:l
last:matin	X<9Z
last:matter	>FCa
last:may	[cB6
last:mañana	FA<c
last:mc	BB@b
last:me	GABc
last:medicare	6>Gc
last:mee	0AnC
last:meer	>W8c
last:meerpersoon	CDEa
last:mehr	Ql1J
last:mei	bO-E
last:melden	CC;h
last:member	M_*N
last:membership	dV:5
last:memo	GfA0
last:mensa	@D>c
last:mensualidad	3aU8
last:merce	C?Ce
last:merci	j,9L
last:mes	Q<TM
last:mesi	:>1q
last:message	?=7i
last:meter	F><f
last:method	c=.K
last:mevr	>:?i
last:middagtoezicht	DCEa
last:midi	GH6i
last:mieter	PA]6
last:min	2FBq
last:minorée	EB7g
last:mislukt	":uO
last:mit	<?Be
last:mitglieder	CFCa
last:ml	@GJa
last:mm	DCGa
last:mobile	P4>h
last:molestia	AcFO
last:monat	ED?d
last:monday	]H;N
last:money	W]I@
last:monsieur	CACb
last:montage	BCFa
last:montant	%"Ny
last:monteur	ALaD
last:month	MO>a
last:mora	@77m
last:more	@KWS
last:morel	YJb6
last:morosità	DDa>
last:moss	aB8H
last:mostrador	^HN7
last:mota	VBV?
last:motor	=>Cf
last:motorrijtuigenbelast	:86i
last:mott	WCV3
last:motta	YIQ>
last:ms	@CDc
last:much	VF<X
last:muestra	7t6+
last:mulhearne	EAEa
last:municipal	?KBc
last:muster	9s:-
last:musterrechnung	6q6/
last:mutua	a>MC
last:mutual	9EGh
last:mutuelle	F=?a
last:mw	K<<b
last:mwst	?<<o
last:märz	?DaS
last:même	7@]P
last:mínimo	AG<c
last:móvil	^??N
last:möglich	&3oL
last:n	%2bi
last:nachgesehen	?h>7
last:nachzahlung	]2.a
last:nada	pS31
last:name	B?@f
last:namur	a79M
last:nee	*>mP
last:need	o1-G
last:nein	+;s:
last:nessuno	dX>D
last:net	?G<g
last:netto	"0^P
last:neu	=A8g
last:niedergeschlagen	?l;4
last:niederschlagswasser	>CFd
last:niente	Rf99
last:niet	lCH<
last:nietig	4q20
last:night	/8RZ
last:nihil	_s:"
last:nil	i@V(
last:ninguno	aZ&'
last:no	"%Xv
last:noch	AFFb
last:noche	HCe9
last:nodig	WP;T
last:nog	>Tk&
last:noi	d>5V
last:noleggio	]FK?
last:nom	BHk5
last:nome	;AeK
last:non	/=~"
last:none	b<K.
last:noord	B@=d
last:nord	G@A_
last:nordhorn	EDCa
last:nota	U%jC
last:notanummer	DE@a
last:note	0ETS
last:noth	{4%2
last:notice	?"TZ
last:notifica	DE6i
last:notte	B?8h
last:nov	K>?d
last:november	L@:_
last:noviembre	F<J^
last:now	5=Cf
last:nr	7:9k
last:nsf	ECf6
last:nueva	?S6a
last:nuevo	4;iC
last:nuit	DFBb
last:nul	v;,,
last:nula	5t5+
last:nulfactuur	7p80
last:nulla	{4#<
last:nullo	7r41
last:number	:9S]
last:nummer	>6WX
last:nuovo	Jd;D
last:néant	aGS0
last:nécessaire	iF:;
last:nómina	k2P#
last:nötig	WO=T
last:o	ECAa
last:obermoser	^@CG
last:objet	=o;3
last:obra	9C[Z
last:ocmw	lB;2
last:october	O@8a
last:octubre	gI?;
last:of	:C9l
last:off	"ZYN
last:offen	+;][
last:offence	BB=b
last:offert	;f<;
last:offerte	=o*5
last:office	.@>v
last:oficina	6=eL
last:oficio	IcAG
last:oktober	b?GF
last:omaggio	8l66
last:ombudsman	MN@a
last:on	j@"U
last:onbetaald	84j=
last:once	IGBb
last:one	9aSD
last:ongeldig	6s7,
last:online	D<UR
last:only	Sf"H
last:onorario	]=>Q
last:ons	gJ?A
last:ontlenen	Ld@;
last:ontoereikend	;9k:
last:ontvangen	_8@P
last:oost	BADa
last:oosterwaard	aH=F
last:op	0)9t
last:opdracht	bCAC
last:opeisbaar	>@XS
last:open	C+_Q
last:openstaand	/0Ib
last:opgehaald	D>Eb
last:oplever	?KaB
last:opnieuw	:EaR
last:option	?CCd
last:opzeggen	F?MY
last:opzegtermijn	[A<L
last:order	a53O
last:ordinaria	>@?h
last:ordre	aD8E
last:ore	FDIc
last:original	<R1j
last:ort	N=6d
last:orthodontic	8>Ah
last:other	>CCf
last:otra	Ec=E
last:ottobre	ZBX>
last:oui	jH;=
last:out	432v
last:outstand	"4]V
last:over	T:_A
last:overboek	7HZP
last:overdue	+,eF
last:overgemaakt	l@C(
last:overleaf	;;aI
last:overmaken	L@NT
last:overschrijv	/?N[
last:overschrijven	a:N,
last:overschrijvingsopdracht	B@Cb
last:owe	+74s
last:owed	=@<f
last:owing	0R@f
last:p	;A?f
last:pac	gD=8
last:pace	GZW8
last:paciente	"OU^
last:paga	WW"]
last:pagada	U4_>
last:pagado	Z2W=
last:pagamento	5N]H
last:pagar	>W:j
last:pagare	3aXJ
last:pagarla	@i9<
last:pagarlo	/Zh/
last:pagata	[Q@K
last:pagato	VB]9
last:page	CABb
last:pagopa	7GfH
last:paid	D1Fa
last:paiement	9OE_
last:panel	:GGj
last:papier	?;/l
last:parcella	1.n7
last:parcialmente	KHa>
last:parent	C8R_
last:pari	hC@8
last:park	<BEi
last:parkeerbelast	:"?|
last:part	T69d
last:parte	L:^C
last:particulier	XMS>
last:partner	CAEb
last:pas	?G@_
last:passage	BAAb
last:patiënt	3XJV
last:pauline	iD<5
last:pauschal	CDIa
last:payable	%JPa
last:payant	FCa?
last:payer	"NKr
last:payeur	aaC<
last:paying	@IeE
last:payment	@DHa
last:paypal	|A*6
last:payroll	VF>S
last:payé	X;8M
last:payée	aB>N
last:paziente	Z3CW
last:penalty	=@Bi
last:pendient	d*L<
last:pendiente	"6_b
last:penney	JKKa
last:penningmeester	A;Ta
last:pension	a?AR
last:pensione	fA9?
last:pensión	_=7R
last:period	<@Af
last:periode	B@?e
last:periodo	+IaM
last:permanente	g60G
last:perrin	CEDa
last:person	EGAa
last:persona	GK;e
last:personen	EFGa
last:pervenuto	X;X6
last:phone	?A4m
last:physiotherapy	@>Be
last:piano	8=WX
last:pianol	-?Eq
last:pin	XBT=
last:pintura	F?;d
last:plan	>6_J
last:planilla	g>:<
last:plaza	?=ZU
last:plazo	:=La
last:please	::=m
last:plinara	DBEa
last:plus	G?<c
last:pm	BFGe
last:point	=FEd
last:policy	A<[P
last:polisnummer	CADa
last:polizza	X=WD
last:port	=A@e
last:porta	19XV
last:portal	4BaP
last:portion	BA9h
last:porto	?AEe
last:pos	[@7M
last:posizione	6=cJ
last:post	GG?b
last:posta	@EaN
last:postale	BJm,
last:poste	?Ci4
last:posten	1;^I
last:postma	CAEb
last:power	@<Bf
last:pratica	CU?W
last:praxi	<Hi7
last:precedente	I/E_
last:precetto	FG?d
last:precio	?==f
last:prelevato	JHa?
last:premie	89Ag
last:premio	JFi4
last:premium	959m
last:prenotazione	a@P:
last:prepagato	aH?G
last:prescripción	1_AU
last:presente	<9>k
last:prestazione	5=]S
last:previo	=@e>
last:price	797l
last:prima	=[-^
last:principal	<>?e
last:priv	A>Ca
last:process	@X@Z
last:proforma	2qJ&
last:program	AaP8
last:property	@@@f
last:propietario	DaX8
last:proprietario	J<a9
last:propriétaire	<]AT
last:prova	Hi?0
last:provider	fG<=
last:provision	:>W^
last:pruett	aE@I
last:précédent	A99h
last:précédente	;DNa
last:prélevé	U=DW
last:prélevée	aM?C
last:prélèvement	R5=Z
last:présente	>FaK
last:public	eF(S
last:pueda	KFb8
last:purchas	:>>k
last:purpos	D?^N
last:période	>OGa
last:périscolaire	:k26
last:póliza	Y:LL
last:público	F@>b
last:qty	A@Bd
last:qté	CADa
last:quartal	8GBh
last:quarter	Q2Ma
last:questa	B:s%
last:quietanza	K5g1
last:quietanzata	w<1*
last:quietanzato	p460
last:quitt	eBC:
last:quittance	h3QY
last:quitte	[W:<
last:quittung	CDi:
last:quota	1UK[
last:québec	>BEe
last:r	+7?s
last:rag	;;@k
last:rappel	4-aF
last:rata	B6F_
last:rate	91Lh
last:rawcliffe	ED@c
last:ray	BCGb
last:rd	3EGn
last:read	?=If
last:ready	:E[R
last:real	DQ:b
last:rebate	A?;e
last:recargo	<ULP
last:receipt	V8_D
last:receiv	A:/n
last:recepción	O<a7
last:reception	19iD
last:rechazada	1;u"
last:rechnung	:NWL
last:rechnungen	<@j6
last:rechnungsbetrag	S63i
last:rechnungsdatum	TA<X
last:rechnungsstorno	7r3,
last:rechtsbehelfsbelehrung	A?Bd
last:rechtstreek	eA=@
last:recibo	E?K_
last:reclamación	[X??
last:record	GRZ>
last:recouvrement	'TZK
last:recoveri	@?Da
last:ref	4??j
last:refund	@@H_
last:refus	8GR]
last:refuse	<@Af
last:refusé	<.gC
last:refusée	"4{<
last:regalo	@fK4
last:regard	B:I_
last:register	CD>b
last:registrada	gL:F
last:registrata	_F>G
last:regola	l<?.
last:regolari	GJ?b
last:rehm	h=5C
last:rejeté	1APa
last:rejetée	H?e:
last:rekeningen	X8]/
last:relance	5+k8
last:remain	a&SD
last:remboursera	8Lj>
last:remboursé	H<p0
last:remi	CdQ1
last:reminder	/8XN
last:remit	aHO,
last:remittance	[DY6
last:remov	FW8[
last:render	B]=P
last:renewal	7?Ef
last:rent	W@JQ
last:renta	<?_P
last:rental	:HU[
last:rente	CH4m
last:repartidor	i<B2
last:replac	@A=e
last:request	3>m;
last:requir	Y]7L
last:reserva	@6eN
last:reservar	VER:
last:reservefond	C=Bf
last:residuo	8:0l
last:respinta	C:g=
last:responsibility	2>Ek
last:rest	B>Ha
last:resta	<8M]
last:restbetrag	1U*g
last:reste	4DZY
last:resto	=AcF
last:restzahlung	:B?i
last:retainer	YB2^
last:retard	HC:f
last:retirada	GdB;
last:retirado	8a5H
last:retro	<EQ]
last:retta	=:^R
last:return	>Q3g
last:revers	=i0:
last:reverse	7GbO
last:revient	@NbD
last:revisión	1a<N
last:revocato	09j:
last:rib	HKaC
last:ricevuta	O<9e
last:ricevuto	):hV
last:richiamo	;AX[
last:richiesta	:IST
last:richiesto	Xa>"
last:ricordo	>fB4
last:ricorso	=a6J
last:rid	Y>X0
last:rien	rA+E
last:rifiutata	.7o7
last:rifiutato	'@x?
last:right	]@>S
last:rimborsa	?KWS
last:rioolheff	<@De
last:riscaldamento	AD<e
last:riscossione	HCCa
last:riscosso	bS.T
last:rise	BGJa
last:risico	T8NO
last:ritirata	=l73
last:riuscito	RBY6
last:road	DBBd
last:roof	B?Dd
last:room	CEEa
last:rosario	>AAd
last:row	DGJa
last:rs	EDHc
last:rubinetto	9BGg
last:run	WH?S
last:règlement	Z/]A
last:réception	F<aM
last:réclamé	2a;K
last:réclamée	Fd9?
last:réel	GC@b
last:régler	.UKa
last:réglé	EB&e
last:réglée	N>=V
last:réparation	[@3S
last:réservation	XHP<
last:résiduell	@EGa
last:rückseite	S<DX
last:rückstand	GCbB
last:s	7ACl
last:sa	ACDa
last:saisie	IcAS
last:salaire	T?KQ
last:salari	aBAM
last:saldada	n@05
last:saldare	%:iC
last:saldata	b7R1
last:saldato	aAT3
last:saldo	"%@~
last:sale	FKFa
last:saluti	R99^
last:samen	<?Eg
last:sample	?hA7
last:sanción	6_PF
last:sarl	II8g
last:scadenza	Y50j
last:scaduta	15r/
last:scadute	JEcB
last:scannen	7BaN
last:schedul	3Lo:
last:scheme	:a?P
last:schlussrechnung	:8f<
last:school	5:8q
last:schors	HMc<
last:schreiben	=R;^
last:schrijven	P=UK
last:schuldig	i62K
last:scolaire	BDCb
last:scolastica	<@=f
last:scolastico	@DXT
last:scout	=EFc
last:sdd	y:?+
last:season	@CCd
last:secretary	B?Cc
last:secretaría	;AeK
last:secrétariat	X@TJ
last:section	>>Cb
last:sede	>IcK
last:segreteria	I7Ia
last:segundo	3FmA
last:seguro	O]2O
last:sein	6?Mf
last:sekretariat	@?_N
last:selbst	JJaB
last:selbstbeteiligung	[=+_
last:selbstzahler	./~%
last:semestre	cE>@
last:sempre	X?<R
last:sep	YB@R
last:sepa	l?A<
last:separately	86O_
last:september	]]K7
last:septembre	9?j@
last:septiembre	dN;H
last:servic	B<Ac
last:service	+6Mh
last:servicekosten	7U:a
last:servicio	C8WV
last:settl	G>ZU
last:settle	JFa<
last:settlement	aC<Q
last:sewer	ECDa
last:sewerage	A@<f
last:share	0ACk
last:short	@IZQ
last:show	H9ZT
last:shown	BCl8
last:sie	U>c*
last:siempre	h@@H
last:sig	;:?h
last:sign	JG;e
last:signature	1>9l
last:signer	ALe<
last:signora	?CD_
last:sigue	DD@a
last:siguiente	DBe>
last:simile	>m>3
last:sincerely	@AAd
last:sind	9:bL
last:siniestro	>KRZ
last:sister	FHDa
last:site	;AcM
last:skip	DADc
last:skonto	>D^F
last:slip	9IM[
last:smc	CGJa
last:smt	DBDa
last:snc	DF;c
last:so	HGCa
last:social	eA4T
last:sociale	_9=V
last:società	cK?A
last:sofort	HCa;
last:soin	:@Ra
last:soir	BBEc
last:solde	)"0|
last:soldé	f7Q6
last:solicitor	<AH^
last:solicitud	V;^0
last:solidaritätszuschlag	C@Ec
last:solito	bHB>
last:sollecito	.2XQ
last:solo	a:6Z
last:sommatie	11f<
last:somme	1M^O
last:son	=A?g
last:sons	DAEb
last:sospesa	<GLa
last:sospeso	a0[/
last:souffrance	BGaG
last:sparen	?FRQ
last:specimen	;o:0
last:spese	N3Dc
last:spesen	BD;g
last:sportello	^@S9
last:spring	=<?i
last:spätesten	?C7j
last:spécimen	7x4)
last:square	_@@G
last:sr	>;>i
last:sra	<9;n
last:srl	W?7X
last:ssn	aE7K
last:st	O;4i
last:staan	55[Q
last:staat	aB5K
last:staff	?DEa
last:stamp	@EaN
last:stampa	I_D=
last:stand	16jF
last:statement	G5Ha
last:statt	?D<e
last:statu	9./t
last:stay	VC@U
last:std	DBIb
last:steuer	@9>g
last:steueramt	?>Ah
last:stimata	BGKb
last:stipendio	m</6
last:stopgezet	=KF_
last:stornata	<q72
last:storniert	2})H
last:storno	Fm3A
last:stornorechnung	Ig@@
last:storten	97n3
last:strada	H@A_
last:straight	_H@H
last:stralciato	Ae3>
last:straßenreinigung	AEHc
last:street	ECGa
last:strom	:D;i
last:stroom	@CFa
last:student	@CWS
last:studio	[c+?
last:stück	EHIa
last:sua	PCX>
last:subito	==dG
last:subscription	95?i
last:subtotaal	=DIe
last:sue	I^F?
last:suite	Ff5D
last:sull'originale	JHAa
last:sum	<<YW
last:summe	62Am
last:summer	EACe
last:supplément	:BYZ
last:supprimée	9p30
last:sur	9;@i
last:surcharge	>>9h
last:surtaxé	KB>a
last:séjour	9=aV
last:sì	aC3V
last:t	>;?g
last:ta	@BDa
last:tag	6G;j
last:tage	XD,Z
last:tagen	XCo,
last:taken	3YQP
last:taller	aG7X
last:tard	DJ<i
last:tardar	<KEf
last:tarde	@GEb
last:tarifa	Aa<E
last:tariff	IDDc
last:tarjeta	M6c#
last:tassa	HZK=
last:tax	-I)r
last:taxe	C><h
last:team	D?D_
last:tegen	>H>d
last:tego	[A1a
last:teil	T;LP
last:telepas	l?6<
last:temp	J:aH
last:tenant	CIAb
last:tercero	B>SY
last:term	>>-q
last:termijn	67Vg
last:termijnen	0?Nd
last:termin	9;_M
last:terug	?9dD
last:teruggeboekt	1>o?
last:terugsturen	FEb>
last:tesorero	ZGT3
last:tesoriere	?^a4
last:th	i@3A
last:than	>E=i
last:thank	B;[R
last:that	MF<c
last:them	CD9f
last:themselv	:A^J
last:then	9FKb
last:this	X>a=
last:ti	XFP>
last:ticket	e#4U
last:tienda	:<?h
last:tier	<HAe
last:tijd	@LLW
last:tilleul	CH@c
last:time	&.Yc
last:tip	DJd>
last:titular	99Lg
last:tjeerd	LF^<
last:tl	@ILc
last:today	U=b;
last:together	<BDe
last:tom	YB@Q
last:totaal	-39v
last:total	;>?s
last:totale	,X(a
last:totalidad	h,PC
last:totalité	IfK,
last:tour	C@Bd
last:tout	f=<?
last:tps	AAEd
last:trabajo	Z5TI
last:tragen	1>cI
last:train	?a8D
last:traitement	Z=<N
last:transferencia	7:Je
last:travaux	>T=Z
last:treasurer	9*Xa
last:treatment	>9?i
last:treviso	A>Be
last:tributi	@C[W
last:trimestre	FB<e
last:trip	@;Dg
last:trust	O?TS
last:tráfico	A:XW
last:trésorier	/cX<
last:trésorière	X@7^
last:ttc	+0aa
last:tuition	2>4u
last:tun	qC50
last:tva	CFAb
last:tvq	@ACd
last:twice	RR>X
last:twint	fJA:
last:ueberweisen	a=]6
last:uhr	K?LV
last:uit	]>;[
last:uiterlijk	R?7W
last:uitgevoerd	:]5K
last:uitker	aF_1
last:umseitig	>Ee=
last:unbezahlt	40w)
last:ungültig	7fZ0
last:uniquement	GdI;
last:unit	DBDd
last:unpaid	/.lE
last:uns	U<MO
last:unten	9<dM
last:unterlagen	6h:=
last:unterschrift	^E3X
last:up	P[1W
last:us	N=;b
last:use	RC?]
last:used	=;-s
last:ust	BBBe
last:usted	E8aJ
last:usual	aF;O
last:usuario	>@aG
last:uur	31Dr
last:v	V&-i
last:valable	=Ua:
last:valeur	KaE@
last:valida	BW]1
last:valido	?bAS
last:validé	II@[
last:valle	FECb
last:valor	:Z?R
last:value	;[<M
last:valve	>DHe
last:van	6;9k
last:vat	9@<|
last:vecino	L6C_
last:vehicle	?BaL
last:vence	C>9e
last:vencido	21^Q
last:vencimiento	Q6#z
last:vendredi	FLc>
last:venerdì	EIj6
last:ventanilla	a7HD
last:veranlassen	fF;@
last:verbrauch	:A>i
last:verbruik	=A>e
last:verde	>AaI
last:vereffend	p631
last:vereffenen	<:l3
last:vereist	@DgD
last:vergo	h@7?
last:vergoedt	?@Ga
last:verlangen	C9j:
last:verleend	C^R8
last:verlegd	GE)p
last:verlopen	5<j?
last:verlängert	:A?h
last:vermelden	GD;e
last:vernichten	<aM4
last:vernietigd	Dj86
last:verrechnet	^5JE
last:verrekend	?AaK
last:versamento	_=HL
last:versandt	BaY4
last:versare	DS9c
last:versate	a]=6
last:versati	i='P
last:versato	O;GX
last:verschil	DKb?
last:verschuldigd	/_c5
last:versement	G=N^
last:verser	OXa"
last:versicherer	fFA9
last:versichert	DG@b
last:versicherung	D@<d
last:verso	3@[a
last:verstrekt	?_L<
last:verstuurd	<K]D
last:versé	9A9h
last:vervaldag	98?k
last:vervaldatum	>9(u
last:vervallen	:~>"
last:vervalt	:k"Q
last:verven	aD^7
last:verwacht	?a>I
last:verwarnungsgeld	ACAa
last:verwenden	^N>:
last:verwerkt	?DLZ
last:verzekeraar	%^[O
last:verzendkosten	FB7g
last:verzichtet	Ak45
last:verzonden	De7A
last:vets	@>?f
last:via	:X?a
last:vic	ABGc
last:vidange	<FJe
last:virtuale	KH"{
last:visa	bB5L
last:visit	[I(Z
last:visita	/6]]
last:void	5u"2
last:voldaan	o8K"
last:voldoen	,:[a
last:volgt	:hC6
last:vollständig	n;9/
last:volte	AO<b
last:voor	@B7j
last:voorbeeld	4u5+
last:voorbeeldfactuur	:m;2
last:voorbeeldnota	7r9.
last:voorrijkosten	C>Hd
last:voorschot	8@6l
last:vor	_6FQ
last:vorauszahlung	A?>f
last:vorauszahlungen	9=2n
last:vorhanden	?FRS
last:vorlegen	CDi6
last:vorliegt	GKi3
last:vos	;?bH
last:voucher	;B5j
last:vous	K1ZR
last:vrijdag	BGAa
last:vvg	DGAa
last:vóór	FB8j
last:w	=?Fe
last:waarborgsom	Y:HM
last:waarde	>jA5
last:wage	Q7PU
last:waiv	7d@I
last:war	A=<g
last:warn	==9f
last:warranty	<p:/
last:waste	FC>e
last:wastewater	@ADc
last:water	6<;v
last:way	9WNP
last:web	VH];
last:website	@DTU
last:wechseln	@@aK
last:week	9EYP
last:weg	Ah6A
last:weggooien	DgJ0
last:wegwerfen	Aj?5
last:weiter	=7aT
last:wel	;CRa
last:well	5@Ak
last:werden	,:fP
last:werkdagen	BD>d
last:werkgever	o?.9
last:wert	Jh@5
last:wessl	WHS@
last:weten	GE=b
last:when	D@;f
last:whitlock	ECCa
last:winterthur	BCEc
last:wir	=hU-
last:wit	SB@Z
last:withdrawn	2pH.
last:wohnfläche	@@Bd
last:wolter	DBDb
last:work	C;@h
last:wurde	@Dh=
last:x	CDDb
last:xxx	AEIb
last:y	nB*K
last:year	>6Ap
last:yes	eJ4V
last:yet	6TQR
last:you	T/G_
last:your	9BaW
last:yourself	?EH^
last:zahlbetrag	"Ul;
last:zahlen	4ICg
last:zahlschein	'<[Z
last:zahlscheingebühr	CIc<
last:zahlteil	@A;e
last:zahlung	*KPa
last:zahlungsaufforderung	1id&
last:zahlungseingang	6=QY
last:zahlungserinnerung	98bB
last:zahlungsfrist	?CCa
last:zahlungspflicht	<n8>
last:zahlungsrückstand	HCc<
last:zahlungsweise	M=4a
last:zahlungsziel	;D;g
last:zahnreinigung	FAFb
last:zeitraum	?FE_
last:zelf	%@fP
last:zero	jI]"
last:ziekenfond	,:Uj
last:ziekenhui	aFBC
last:zien	]:[5
last:zijn	:BV]
last:zn	?;Ag
last:zoll	Dj?6
last:zollzwecke	Ca>@
last:zone	CFCa
last:zorgkosten	FTa6
last:zorgverzekeraar	F:PW
last:zu	N9MZ
last:zugestellt	SA[:
last:zulässig	?;_T
last:zum	6C>d
last:zurück	4ZFQ
last:zurückgegeben	3@R^
last:zurückgenommen	Ad=:
last:zurückgezogen	9l:-
last:zusammen	6AGe
last:zwolle	CAFc
last:¤	KN_@
last:º	W@@N
last:échéance	O5"z
last:énergie	;?>h
last:íntegra	J@?^
last:ögk	Y9S8
last:übernommen	S7_D
last:überweisung	%:Jd
laste	R.DY
laste _ de	a>U9
laste _ het	aA=C
laste _ uw	bJE?
laste van	a2GM
laste van de	a>U9
laste van het	aA=C
laste van uw	bJE?
lasten	U1VG
lasten :	@Hb?
lasten : chf	@Hb?
lasten _ chf	@Hb?
lastschrift	]2a.
lastschrift :	aCV,
lastschrift _ #	V7NH
lastschrift _ ihrem	bO?M
lastschrift _ von	:GYV
lastschrift _ wir	NIh0
lastschrift _ zum	jK>5
lastschrift ein	TI>Z
lastschrift eingezogen	bGEH
lastschrift mandat	eI?<
lastschrift reichen	XKY>
lastschrift reichen wir	XKY>
lastschrift vom	0EV[
lastschrift vom #	3EQ]
lastschrift von	bO?M
lastschrift von ihrem	bO?M
lastschrift wurde	<EXT
lastschrift wurde von	@Hf=
lastschrifteinzug	o2R&
lastschriftkunden	=Gj:
lastschriftmandat	*7Se
lastschriftmandat :	>DYO
lastschriftmandat : liegt	UKi,
lastschriftmandat _ bitte	LIj5
lastschriftmandat _ haben	aM?O
lastschriftmandat _ liegt	UKi,
lastschriftmandat _ sie	5Gn4
lastschriftmandat erteilt	ZI=X
lastschriftmandat erteilt haben	aM?O
lastschriftmandat liegt	AKBb
lastschriftmandat vor bitte	MNa>
lastschriftmandat wurde	KK^=
lastschriftverfahren	M?c9
lastschriftverfahren !	DGa>
lastschriftverfahren _ der	GFa<
lastschriftverfahren teil	^@Q0
lastschriftzahler	b1K&
lastschriftzahler :	FB_9
late	%FVd
late _ #	:=_K
late _ attract	LM>d
late _ brengen	GL3j
late _ charg	8HiC
late _ charge	A/jG
late _ fee	H?WN
late _ is	LK9f
late _ of	Ga-P
late _ pre	aJQ@
late _ rekenen	GLf;
late _ waiv	H-p3
late _ warn	OO>b
late _ ¤	7/r0
late betal	8?]O
late betal brengen	GL3j
late betal is	LK9f
late betal rekenen	GLf;
late cancellation	H9g=
late cancellation fee	K@UP
late charg	2H,u
late charge	D>7g
late collection	CL9h
late fee	7W]D
late fee of	Hb3G
late fee waiv	H-p3
late fees	==aJ
late fees ¤	>=h9
late mother's	VXO=
late mother's pre	aJQ@
late payment	/,Uh
late payment attract	NN>b
late payment charge	A/jG
late payment warn	OO>b
laten	EBeC
laten terugboeken	MN^@
later	MD5i
later _ #	LJ=b
later _ the	GIh7
later than	SF8]
later than #	LJ=b
latest	AI>m
laufzeitende	H>c?
laut	O3VU
laut _ :	@CMZ
laut agb	CBb4
lavori	5UUP
lavoro	Th8?
lavoro eseguito	79Jm
lavoro non	Kg@2
law	=C>i
layout	@bA@
lcr	GFk6
ld	EEHa
le #	aRCE
le # août	VAa2
le # autr	DNc=
le # avril	o>4:
le # comme	bH?C
le # de	RKa9
le # du	aHQ7
le # décembre	EJAf
le # février	U<<Z
le # janvier	JE:h
le # juin	l@>=
le # mai	STU5
le # novembre	4]a@
le :	YM6O
le : #	YM9M
le _ !	;EeD
le _ :	-6Pf
le _ addebitato	[Y>G
le _ al	gH=;
le _ août	VAa2
le _ automatique	:GdI
le _ autr	DNc=
le _ avec	JHb@
le _ avis	V:f0
le _ avril	o>4:
le _ c'est	8gDD
le _ cada	aLC@
le _ cadeau	aCS9
le _ ci	TD@_
le _ comme	bH?C
le _ condominiali	V@T:
le _ condonado	8iC6
le _ de	_2TG
le _ devient	JCaA
le _ di	Wb?=
le _ direct	BJaD
le _ directement	RJX?
le _ doit	CIbB
le _ du	F5YS
le _ décembre	EJAf
le _ définitif	88h=
le _ el	FMe7
le _ en	E@VS
le _ est	:7eQ
le _ este	Z^=7
le _ et	CDHa
le _ famille	YL=Z
le _ fr	iL:9
le _ février	U<<Z
le _ il	=BNa
le _ janvier	JE:h
le _ joint	?GUV
le _ jour	aLBB
le _ juin	l@>=
le _ la	Cb8X
le _ las	KLp.
le _ mai	STU5
le _ montant	GGbA
le _ même	JDd<
le _ n	HHc?
le _ n'a	6Zg,
le _ n'est	ACk3
le _ n'intervient	AAd;
le _ nada	>d@?
le _ ne	EGf2
le _ non	IDg8
le _ novembre	4]a@
le _ on	aHD?
le _ otra	Eh<3
le _ paie	YBU1
le _ par	<@Ia
le _ part	HH@a
le _ per	9@h<
le _ perçu	cB>=
le _ peut	KH:f
le _ por	^B4[
le _ pour	=Ec@
le _ prend	eF@;
le _ prévoyance	RGZ>
le _ public	BFEa
le _ que	?^3a
le _ qui	aD=R
le _ rejeté	cM@>
le _ renonce	?f<:
le _ restano	RCa@
le _ reste	Q:v%
le _ rien	SL@[
le _ risultano	i<;9
le _ règle	i<<7
le _ résilié	ONa@
le _ se	TL@X
le _ sepa	=ENY
le _ si	NN:f
le _ su	Ba>Q
le _ total	R@^6
le _ un	CE8k
le _ una	GaO6
le _ universitarie	RFa?
le _ veuillez	GAd:
le _ votre	<Oi:
le _ vous	<fEK
le _ à	M;OU
le abbiamo	6fBF
le addebiteremo	ZJa9
le altre	?H_I
le bailleur	9j:8
le bailleur renonce	?f<:
le bollette	9>WW
le bon	a@V9
le bon cadeau	aCS9
le bonificamo	KNh5
le bonificamo el	KNh5
le bulletin	K:[J
le bulletin de	G<YN
le cahier	?HPX
le cahier de	?HQW
le caissier	g@-A
le cargaremo	eN;F
le cargaremo #	eN;F
le cargará	CNaD
le carrossier	_FF=
le chantier	@e@8
le chiediamo	FD@d
le chèque	0EfF
le cliché	LI?a
le cliché peut	LI?a
le client	M@^D
le cobrará	aZD@
le code	@JaA
le complément	VGb:
le compte de	<F>e
le compte fr	iL:9
le condonamo	?TX?
le contrat	G=RW
le contrat prévoyance	RGZ>
le contrat résilié	ONa@
le coupon	>KSW
le cpas	h8I3
le cpas n'intervient	AAd;
le cpas prend	eF@;
le crédit	C@g9
le cse	aHO<
le dernier	[Aa4
le descontará	gJE:
le descontará de	gJE:
le descuenta	aCCB
le dossier	M:M[
le dossier de	WBY7
le débit	7Dj=
le débit direct	BJaD
le département	VGZ;
le dépôt	i?N+
le dépôt de	mF=3
le enviaremo	7aO<
le exime	C>f<
le fatture	>I=j
le forfait	8Hj9
le forfait de	BHc=
le garage	gGP,
le garage directement	RJX?
le ginestre	FFGa
le goff	?<@f
le ha	1fED
le ha condonado	;bK8
le hemo	Ph.G
le hemo condonado	EaAA
le jour	OAcB
le jour de	?LVU
le jour du	]KX:
le jour même	JDd<
le lezioni	J&R[
le livreur	W:T9
le locataire	BKaH
le locataire :	GKd=
le loyer	Q@SL
le loyer est	<Fl2
le lundi	BG@e
le mandamo	BbF:
le mandat	39_R
le mandiamo	Ma=U
le mercredi	<C@f
le mois	BCm4
le montant	H3dA
le montant de	TI>W
le montant sera	HK]@
le montant total	R@^6
le nouveau montant	GGbA
le numéro	CG7g
le paga	gA<:
le paiement	:WaC
le papa	dL@:
le papa de	dL@:
le pasaremo	l?>8
le pasaremo el	dD@@
le pasaremo la	dDG@
le patient	=Ai:
le pedimo	=d?<
le perdonamo	7gL9
le perdonamo la	8i@=
le plier	IJa?
le portail	UK>Y
le portail famille	[M@U
le premier	Y?VC
le principal	=Tc.
le principal reste	K?cA
le prix	]?[8
le propriétaire	Ka:5
le prélèvement	I>cF
le prélèvement automatique	:GdI
le prélèvement du	>JHa
le prélèvement n'est	NNa@
le prélèvement rejeté	cM@>
le prélèvement à	aJO<
le présent	PHd/
le présent avis	V:f0
le queda	AJBb
le queda por	BJDa
le rate	dY:D
le recouvrement	GHc=
le remboursement	;GSV
le reste	HGf=
le restituiamo	DMaK
le restituiamo il	DMaK
le rogamo	J3VX
le règlement	JB;e
le samedi	C?>i
le saranno	[K^<
le sarà	I;h1
le service	?<Ce
le solde	[;RI
le solde de	kK5A
le solde devient	JCaA
le solde est	]HI?
le somme	CId;
le spese	I]W8
le spese condominiali	V@T:
le spese di	MeP2
le spese restano	DDaD
le syndic	[>OJ
le système	^N?R
le séjour	DBaI
le talon	@E6j
le talon ci	IN>b
le tasse	P@d8
le tasse universitarie	RFa?
le taux	GKCa
le tip	AKe;
le toca	?Jf;
le toca a	EKa?
le trop	cB>=
le trop perçu	cB>=
le va	?UX8
le va a	?UX8
le verrà	Se<?
le è	Ai;6
lea	@Cf=
lead	=ADi
leak	>Q>e
learn	>ACe
lease	EI>e
leaseauto	[DR4
leasingfahrzeug	WHS@
leasingfahrzeug :	WHS@
least _ busines	IMc>
least three	IMc>
least three busines	IMc>
leav	SG:[
leav _ #	.@fP
leav _ account	VI:S
leav _ bank	=JAf
leav noth	k@48
leav your	IG4a
leav your account	VI:S
leav your bank	=JAf
leav ¤	3BgI
leav ¤ #	3BgI
leave	W=QJ
leave _ account	VHa5
leave _ bank	aNG@
leave it	WC:Y
leave your	aIV5
leave your account	VHa5
leave your bank	aNG@
leclerc	;<?j
lectura	*7bS
lectura _ :	:AcD
lectura actual	BD1m
lectura anterior	FFDf
lectura estimada	=2bE
lectura real	@>f>
leden	SEg2
leden _ automatische	BNbH
leden met	BNaK
leden zonder	HIm0
ledenvergader	8<@i
ledenvergader is	ADBb
ledger	a^8<
ledger _ #	3c@B
leed	CCFb
leeg	1Jm6
leek	GGCa
leergut	><P^
leerlingenvervoer	aKL8
lees	88>h
leest	Qb?:
leest u	Qb?:
left	D8U[
left #	<KCg
left _ #	;MFf
left _ pay	Z=W:
left _ you	>IAc
left for	>IAc
left for you	>IAc
left the	:F[R
left to	[>W:
left to pay	Z=W:
left with	GDBa
legal	a>:W
legal _ cover	]FR6
legal expens	]FR6
legal expens cover	]FR6
legale	M9Db
lege	O8D[
lege _ de	]HQ6
lege aan	]HQ6
lege aan de	]HQ6
legen	HEe:
legen sie	HEe:
legge	Rb3S
leggen	?CUR
lehnt	:Ff<
lehnt ab	:Ff<
lehrbetrieb	VHQ;
lei	^9ER
lei _ deve	gG<?
lei _ il	7DO[
lei _ in	PJ:X
lei non	c>HF
lei non deve	bIAC
lei paga	^IK8
lei è	nD1I
leider	%9a]
leider _ erlassen	J@d:
leider _ möglich	HKa;
leider nicht	,'pK
leider nicht erlassen	J@d:
leider nicht möglich	HKa;
leider noch	IFaD
leidingwater	>H>g
leihfrist	?<;h
leihinstrument	@@@e
leistung	/<Vi
leistungen	97YX
leistungsdatum	>E?e
leistungsdatum #	@ICd
leistungszeitraum	=AFf
lekker	aIEA
lena	>@<g
lender	GGaC
lenen	D?]G
lening	K?E]
lent	?BAc
leo	EIFa
les	C9]V
les #	MY?V
les # jour	DT0f
les _ #	.7h>
les _ :	aDH9
les _ de	UN=X
les _ du	9D;i
les _ el	@d7U
les _ en	CLm3
les _ enregistré	JK]@
les _ jour	DR3h
les _ restent	BFi6
les _ seront	M<_D
les _ sont	=9dB
les _ voté	ML]@
les autr	[EP>
les chèqu	7AZM
les chèqu sont	;Gd=
les compt	FF@a
les droit	@=_L
les famill	=JbP
les frai	UWQ@
les frai de	ZZS3
les frai du	?NBa
les paiement enregistré	JK]@
les parent	N?WK
les petit	?GD]
les règlement	=Fn3
les tilleul	]A7S
les travaux voté	ML]@
les vacanc	AE@a
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	^>e%
less	R3XK
less _ credit	S@U6
less _ note	J>g;
less _ paid	aNI6
less _ receiv	GLn%
less _ ¤	NHl*
less credit	7<R[
less credit note	J>g;
less deposit	1Dn<
less deposit ¤	;Lk6
less payment	h@U"
less payment receiv	JMj)
less payment ¤	YKO<
less than	DGdA
less your	P@Z0
less your credit	S@U6
lessen	/e:G
lesson	Q5YT
lesson #	>JBg
lesson _ #	6F>o
lesson _ with	EFc?
lesson _ ¤	DH@a
lesson cancell	EFc?
lesson cancell with	EFc?
let	6<V[
let op	;?YN
let's	BLJc
letten	H_@C
letter	6CKc
letter _ #	DIEb
letter _ claim	KZ8Y
letter of	L]@K
lettera	9UFZ
letting	??@g
lettre	@;?g
lettura	:SF]
lettura _ #	AFJd
lettura _ :	H_@P
lettura _ contatore	HFGa
lettura del	GFGa
lettura del contatore	HFGa
lettura rilevata	EIJa
letzte	K*SS
letzte _ ist	GLd>
letzte _ wurde	>Jk2
letzte frist	<G6l
letzte mahnung	;6SQ
letzte rate	ZJc7
letzte rechnung	<JL[
letzte rechnung wurde	>Jk2
letzte zahlung	<F]H
letzten	6?Q]
letzten _ verrechnet	HNaA
letzten rechnung	>Bm9
letzter	X9MI
leur	BDaH
level	BADd
lever _ #	=N6k
leverancier	;I;f
leverancier _ de	;I:f
levi	DIBd
levy	P;.m
levy _ #	=FCc
levy notice	EF;h
levy ¤	@FCa
levy ¤ #	@FCa
ley	ED<e
lezione	X7h8
lezioni	;UCU
lezioni di	K^2D
lg	R;I[
li	:bBP
liability	O9NX
liable	:>[S
liable _ the	GHa>
liable for	>De>
liable for the	GHa>
liberado	;LdN
liberale	=j67
libero	DBCa
librairie	IH8h
librari	EDCb
library	2]6U
library fine	FcD>
libérée	:LfE
licence	DD@e
licence #	AFBb
licence de	aLBF
licens	?BJ]
license	=F9i
licentie	TG]7
licht	EBCa
lid	7:4n
lidmaatschap	DFaK
liebe	J9<j
liebe _ brandt	VO]<
liebe _ der	aGD?
liebe _ von	HKaJ
liebe eltern	>D>e
liebe frau brandt	VO]<
liebe mitglieder	CFCa
liebe sangesfreunde	]DN>
lieber	GH:f
lief	iD=<
lieferung	KF?^
lieferung :	@MBc
lieferung : #	@MBc
lieferung _ #	<K:j
lieferung nach	DFbD
liegen	BK:f
liegenschaft	69;m
liegt	j<IE
liegt _ kein	MMi5
liegt _ keine	OEa@
liegt _ nicht	;CQT
liegt _ vor	/aPP
liegt _ zahlschein	d>>D
liegt bei	0,gU
liegt nicht	2=TW
liegt nicht vor	2=TW
liegt uns	.aWH
liegt uns kein	MMi5
liegt uns nicht	;CQT
liegt vor	~5"%
liegt vor zahlschein	d>>D
lien	=C5l
lieu _ #	aX:D
lieu _ la	FGc;
lieu de	C5aP
lieu le	Y<?O
lieu le #	Z=@M
lieu les	J_@D
lieu les #	J_@D
lieu à	<Ih/
life	3c8H
lift	0V,b
liggeld	C@Ad
light	GAAa
ligne	A;Ua
ligne #	;HKd
ligne # #	;HLg
ligne _ #	[H?U
ligne _ le	9KPb
ligne _ transaction	YF[2
ligne de	dNB5
ligne de #	dNB5
ligne par	ENd;
ligne sera	BJCa
ligplaat	AB@c
like	HO=_
limit	=96n
limit _ #	D9=e
limitation	IAaA
limitation _ durée	IAaA
limitation de	IAaA
limitation de durée	IAaA
limite	:IKd
limite _ #	GOaC
limpieza	=<Dg
limpieza de	ECBa
lin	C@Ba
linde	;5;m
lindenhof	<:@k
lindenhof #	AAFc
lindenweg	DFHb
lindenweg #	DFHb
lindqvist	;7;i
line	D<:l
line _ #	:KHi
line rental	DNJa
linea	4.Ri
linea #	AIDd
linea # #	CJDb
linea _ #	?,iR
linge	8:;k
link	=8YZ
link in	BId>
liquida	o6N2
liquida el	AEi;
liquidación	'Nm4
liquidación _ de	Fc@C
liquidación _ expensa	JGBa
liquidación anulada	Ci;D
liquidación anulada de	Ee@F
liquidación complementaria	NIa?
liquidación de	7:4s
liquidación de expensa	JGBa
liquidada	{-0*
liquidado	{/.(
liquidar	4.z&
liquidato	k>4;
list	;6/v
list _ #	=EMd
list on	AFMa
lista	@DBb
liste	FD?a
lite	_7X=
liter	@CCg
litige	EF>b
litigio	FCDb
litoral	?>=d
litr	:G@m
litre	CC;f
little	9<;n
little acorn	DDDa
liva	IHHa
live	FH@d
livraison	5ILa
livraison _ #	:J:i
livreur	_5S.
livré	:E@d
livré _ #	@HBb
livré le	AHDa
livré le #	AHDa
liège	49Di
llamada	7;P_
llamada a	?BSX
llame	9<S[
llame _ #	;?aJ
llame al	:?aP
llame al #	;?aJ
llav	3AUZ
llave	<:5n
llc	ACCc
llegado	NLa@
lleve	4<[^
lleve este	4<_[
llp	<9;k
lo _ a	R<ZC
lo _ al	2CfK
lo _ ante	KE8g
lo _ de	fF7G
lo _ della	?;aU
lo _ directamente	aHED
lo _ en	lMH8
lo _ entro	JN?a
lo _ il	eH<<
lo _ la	e=9U
lo _ nullo	HU@W
lo _ pagado	aH:Z
lo _ por	X<3Z
lo _ su	^@M4
lo abona	aEL=
lo abona el	ZIN@
lo abonado	eI?@
lo cargamo	cMC?
lo cargaremo	eMC<
lo cargaremo en	eMC<
lo consideri	HU@W
lo consideri nullo	HU@W
lo contrario	BCDa
lo de	2Di9
lo faccia	;EaQ
lo paga	p<H&
lo paga la	iK8;
lo pagó	lE=/
lo paso	QKa?
lo paso por	QKa?
lo puede	NKa?
lo que	M<MZ
lo que la	AMaJ
lo riceve	:MbU
lo sconto	E;Oa
lo spurgo	PJa1
lo stesso	<DdC
lo studente	KMg8
lo studio	I@?a
lo volveremo	a@IF
lo volveremo a	a@IF
loan	C8Ib
loan _ #	>IBd
loan company	_IL:
local	Y9CQ
locale	@?;e
locataire	=[PO
locataire :	=GXV
locataire : #	GKd=
locataire : m	@JDa
locataire _ #	>ITV
locataire _ m	@JDa
location	FC5g
location de	AF?c
locative	@FBa
locative cadastrale	@FCa
locatore	Ma?M
lock	GA@a
locker	OE?a
lockout	DCBa
lockridge	=?Be
loft	CBDc
logement	K=MY
logi	SE[9
logiciel	Ba?P
logs	AA>f
lohn	a5HM
lohnabzug	p,G0
lohnanteil	D>XN
loket	?D9h
long	PH0f
longer	"gZC
longer _ a	OIe<
longer _ it	?RMT
longer accept	G?NU
longer be	EGj5
longer hold	I=SQ
longer hold a	OIe<
longer pays	?Cg<
longer stand	Ig::
loodgietersbedrijf	K@SY
look	4MQa
look _ your	EB<e
look again	MHa?
look at	@?XS
look like	JaD?
loon	]8JK
loon _ uitker	@MRT
loon of	=LKZ
loon of uitker	@MRT
loopt	a<6W
loopt _ de	eHA6
loopt _ en	YK>L
loopt _ niet	NOa@
loopt het	ZLa5
loopt nog	[N[<
loopt nog niet	NOa@
loopt via	cB4M
loopt via de	eHA6
lopende	_G?I
loredana	B@Cd
loro	AKn2
lors	bACH
lors _ la	aDM8
lors de	bACH
lors de la	aDM8
los #	UcC?
los # días	<GMX
los # mese	aLb9
los # ¤	NfB5
los _ #	71]R
los _ ;	CDg7
los _ con	/ImK
los _ de	^f+F
los _ del	Ha@W
los _ domiciliado	;MO]
los _ en	1FgK
los _ hecho	GMj5
los _ le	VM@Z
los _ no	a:K@
los _ por	VD_9
los _ que	>F?d
los _ recibo	:MM]
los _ se	HBHa
los _ ¤	NfA7
los abono	EDaC
los daño	?Mh:
los demá	9NgG
los gasto	ZXU2
los gasto de	aZL4
los inquilino	BKFa
los material	>Ck3
los mese	dL@A
los otro	>DbJ
los pago	CNh8
los pago hecho	GNf9
los peaj	fL=>
los primero	FKg9
los que	?KaF
los recibo	*<9u
los recibo domiciliado	;MO]
los servicio	XBS:
los socio	DKaC
los vecino	e=<F
los vehículo	D=e=
los último	JHf;
loss	BCDc
lost	;<9m
lot	<C=p
lot #	=BBo
lote	=FAe
lote y	AGAb
lots	?EG_
lotte	C@Ff
love	=B@e
low	<?cJ
lower	?D@j
loyer :	FEc7
loyer _ #	PL@]
loyer _ dû	YDT9
loyer _ février	WL;P
loyer _ janvier	>LG^
loyer _ mai	aJL;
loyer de février	WL;P
loyer de janvier	>LG^
loyer de mai	OKY=
loyer du	ANDa
loyer est	<Fl2
lpt	SHa=
lpt :	SHa=
ls	e1Q5
ls #	<BGf
lsv	}"c"
lsv :	YHU6
lsv ?	GIp/
lsv _ #	tC.2
lsv _ ebill	ELaA
lsv _ les	BKb?
lsv _ nicht	cA>J
lsv _ pas	cD;@
lsv _ per	cH7@
lsv _ prossima	>JdF
lsv _ usare	aHU9
lsv am	aHAD
lsv belastung	YAi4
lsv belastung per	cH7@
lsv bitte	cA>J
lsv bitte nicht	cA>J
lsv dalla	>JdF
lsv dalla prossima	>JdF
lsv fini	BKb?
lsv fini les	BKb?
lsv ne	cD;@
lsv ne pas	cD;@
lsv non	oI1=
lsv oder	BKd?
lsv oder ebill	ELaA
lsv votre	hM;<
ltd	K51j
luc	>=>h
luce	T91j
lucie	DDGa
luego	0AjD
lugano	DBFa
lugar	6?Ja
lugar _ la	HFd:
lugar a	HFd:
lugar a la	HFd:
lugar de	:LJ]
lui	/CnS
lui _ ce	FMd>
luis	99@i
luka	>l91
lukt	IH?a
lukt _ niet	IH@_
lun	<@XS
lun _ #	=CZP
lun ven	=CZP
lun ven #	=CZP
luna	A??g
lunch	;a1W
lundi	R8UO
lundi #	@G>g
lune	U?1c
lune _ viern	IMEa
lune a	GLBd
lune a viern	IMEa
lunedì	W<AY
luogo	E?^M
lupe	@EFa
luz	19Li
luz del	CG<e
là	=>:i
längsten	AF>c
lässt	>D[O
läuft	W6BV
läuft noch	FHe:
läuft über	dC?:
légal	GK@a
légale	PI@Z
léo	aCHF
lì	>CCg
lì #	>EJf
lì _ #	BJKa
límite	=6?n
límite _ pago	ELCa
límite de	@7:o
límite de pago	ELCa
línea	V4Da
línea _ #	<JKf
línea _ :	A@dC
línea de	7EbF
m	V>=a
m # #	UJ6W
m # :	COBb
m :	4DZN
m : #	CM7k
m : ¤	AJf<
m _ #	MD(h
m _ :	<M?h
m _ ¤	=FaE
ma	'7Sh
ma facture	A[_.
ma il	LK>b
ma la	<6YZ
ma vr	DJa@
ma vr #	DJa@
maak	=@iG
maak _ bedrag	<IhF
maak _ binnen	FNaA
maak dit	CMaD
maak het	0AaV
maak het bedrag	<HhE
maak je	HJq,
maakt	U>LO
maakt _ nog	DOb?
maakt _ u	KKd4
maakt _ zelf	;F]P
maakt de	]C>P
maakt dit	aH=R
maakt moet	KKd4
maakt moet u	KKd4
maakt u	4Hm=
maakt u nog	DOb?
maakt u zelf	@If;
maaltijden	_4CD
maaltijdkaart	j>O+
maand :	VER7
maand _ de	5IYW
maand _ ¤	EKh<
maand niet	8d<R
maand zelf	aKP>
maandag	W42a
maandag gesloten	C7Cd
maandbedrag	WbI3
maandbijdrage	RI=U
maandelijk	fC9<
maanden	6>5u
maanden ;	BMb@
maanden _ het	BLd=
maar	+WQQ
maar _ de	H_P9
maar de	E:bR
maar we	:FWS
maar weg	A]>H
maart #	T=BU
maart # :	^L7F
maart # en	=NHc
maart _ #	bG<E
maart _ :	aK:C
maart _ en	=NHc
maart _ nog	<Lf=
maart is	a7S;
maart schrijven	IGa>
machine	oIC6
macht	8@<j
macht #	>HFb
machtig	Z(i2
machtig #	aJ@B
machtig :	aBQ9
machtig : ja	gF=>
machtig _ #	n0P%
machtig _ afgegeven	8DVU
machtig _ de	BJk3
machtig _ en	GI_@
machtig _ het	ZFN@
machtig _ ingetrokken	CHf?
machtig _ ja	gF=>
machtig _ niet	BFcB
machtig _ pas	IJa@
machtig _ u	VFc.
machtig af	?JUT
machtig bekend	@Hf<
machtig die	[J;V
machtig gaat	IKc>
machtig gegeven	LI>]
machtig geldt	aDC;
machtig heeft	@LK[
machtig heeft afgegeven	@LK[
machtig ingetrokken	14q4
machtig is	a:DN
machtig is ingetrokken	CHf?
machtig ons	BGaD
machtig ons en	GI_@
machtig sepa	3Fj@
machtig voor	AMf?
machtigingsformulier	35y(
machtigingsformulier _ invullen	CJc<
machtigingsformulier bijgevoegd	=>g9
machtigingsformulier invullen	A@f:
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	@5>q
madame perrin	[KY:
made : ¤	FJf:
made _ #	4CaW
made _ the	GId=
made _ ¤	FJf:
made after	<HdC
made after #	>Ie@
made in the	KOf:
madre	Z:U@
maes	<==k
maestro	Q6d:
maestro #	oE13
mag	-OSU
mag u	GD_@
mag weg	CDc?
maggio	aZC;
maggio #	c91J
maggio _ di	;>hB
magistrat	=??i
magistrat court	?EAd
mahngebühr	,KUU
mahngebühr _ #	=A/q
mahngebühr _ hauptforderung	D4u%
mahngebühr _ wir	BOa2
mahngebühr ausgebucht	I]S<
mahngebühr erlassen	D:k1
mahngebühr haben	BTW8
mahngebühr haben wir	BTW8
mahngebühr nicht	J3kD
mahngebühr storniert	E@i2
mahngebühren	2;]X
mahngebühren _ ¤	4=o7
mahngebühren zero	4=o7
mahngebühren zero ¤	4=o7
mahnkosten	0'?p
mahnspesen	34P]
mahnung	"QUO
mahnung _ #	9Z1c
mahnung _ androhung	IH:f
mahnung _ gegenstandslo	Dg;8
mahnung _ wir	IJ:e
mahnung berechnen	IJ:e
mahnung berechnen wir	IJ:e
mahnung ist	=]MF
mahnung ist gegenstandslo	GbA;
mahnung und	MJ?a
mahnung und androhung	MJAa
mahnung vom	=]8X
mahnung vom #	=]9W
mahnungen	>^3a
mai	dRS.
mai #	]/8S
mai # :	aLN<
mai # erhalten	eI;>
mai # ¤	^BJ;
mai _ #	?@ZQ
mai _ :	aLN<
mai _ d'approvisionner	aK>K
mai _ erhalten	eI;>
mai _ facture	EGaD
mai _ sie	=:_W
mai _ ¤	^BJ;
mai attivato	Fa?B
mai bezahlt	aFN>
mai merci	aK>K
mai merci d'approvisionner	aK>K
mai solde	U7XC
mail	<GDe
mail _ #	9c9H
mail _ check	^CT5
mail _ your	HK>b
mail a	^CS5
mail a check	^CT4
mail it	JK:f
mail to	FGBb
main	984u
main d'œuvre	FB>f
maintain	AFBa
maintenance	9:3p
maintenant	?K]L
maintenu	='hB
maintenue	?5j<
mairie	L=Aa
mairie de	>C>i
mais	41gV
mais les	:EaS
maison	9X=[
majoration	<]=Z
majoration de	EFCb
majoration de #	EFCb
majorée	DC9i
make	>GaR
make _ there	bLG?
make _ we	DMc=
make check	FI<b
make check payable	FK<a
make sure there	bLG?
make sure we	DMc=
make up	?GaF
make your	@G=g
maken	[8WG
maken _ binnen	bK?@
maken _ geen	HDaA
maken _ niet	A>XP
maken betekent	A>XP
maken betekent niet	A>XP
maken de	HK_@
maken geeft	HDaA
maken geeft geen	HDaA
making	C<4k
makkelijk	WH[8
mal zum	@NdP
maladie	M?RP
malati	NB?d
malattia	fG<:
malerbetrieb	S=<a
malgré	?=5l
malgré nos	ED>b
malgré notre	ED>b
mama	DFGa
man	>?7n
management	===i
manager	8L:b
manca	4?^Q
manca il	5Em0
mancano	11dI
mancano #	38]O
mancano # ¤	=EL[
mancano _ #	G?aC
mancano _ ¤	=EL[
mancano ¤	H@aA
mancano ¤ #	H@aA
mancante	<?h=
mancanza	:MQY
mancanza _ fondi	BAeB
mancanza di	AaW6
mancanza di fondi	BAeB
mancata	C9YS
mancato	7OXN
mancato arrivo	EfE-
mancato pagamento	C5aU
mancato versamento	?DOZ
mandaat	i>>6
mandaat _ #	i>>6
mandamo	>a:Y
mandantin	><8h
mandat	W<LN
mandat #	bHE>
mandat :	TB7_
mandat _ #	tP4)
mandat _ am	<=ZN
mandat _ enregistré	dCH,
mandat _ erloschen	IKa@
mandat _ haben	?Nh;
mandat _ wir	NL8_
mandat bitte	CDk4
mandat erteilt haben	?Nh;
mandat hinterlegt	AGp/
mandat ist	IKa@
mandat ist erloschen	IKa@
mandat rum	@Cb?
mandat sepa	:CSU
mandat vorhanden	?FRS
mandat widerrufen	<<aM
mandat widerrufen am	<=ZN
mandate	e6p"
mandate #	cAD?
mandate _ #	qC16
mandate held	%@x-
mandato	n3_"
mandato #	x;-0
mandato _ #	|>"4
mandato n	g:?7
mandato revocato	BGj0
mandato sdd	8Er0
mandato sepa	[Db3
mandatsref	fBC<
mandatsref _ #	fBC<
mandatsreferenz	eJB>
mandatsreferenz _ #	eJB>
mandiamo	I]<Y
mandir	?;@c
mando	8VAa
mangel	9;q2
mangel _ zurückgegeben	IMe:
mangel deckung	9;q2
mangel deckung zurückgegeben	IMe:
mann	bMG;
mano	<KTY
mano _ obra	:NNX
mano de	:NNX
mano de obra	:NNX
manodopera	CBAe
manodopera #	EFCb
manquant	@DaP
manque	19Ld
manque #	=Jf<
manque # ¤	=Jf<
manque _ #	FJa?
manque _ ¤	=Jf<
mantenere	aL:[
mantenimiento	[=7W
mantiene	F:e@
mantiene _ sanción	H<aC
mantiene la	F<bA
mantiene la sanción	H<aC
manufacture	DG@c
many	O@4a
many thank	QB7X
maple	C?Ba
mar	K:@a
mar #	P=GW
mar # #	@G<l
mar _ #	4F:r
marca	=A>h
march	U@MP
march #	aC@L
march # #	LB?a
march # ¤	/LGs
march :	RM4a
march : ¤	CO<d
march _ #	KB<^
march _ :	9MeG
march _ and	IJ?^
march _ pay	AKcC
march _ your	XNS@
march _ ¤	-L7w
march please	AKcC
march please pay	AKcC
marchandis	>?aF
marchandise	6=P^
marchetti	B?Cd
marco	9=dB
marcu	?=<j
mardi	ACCe
margaret	<@@e
marie	B@Eb
marieke	[JM@
marina	B@Cd
marisol	A??d
marito _ sportello	WIY:
marito allo	WIY:
marito allo sportello	WIY:
mark	@EaM
market	9?<k
marktgemeinde	BBCa
mars #	K<.h
mars :	aHT4
mars : #	XLV>
mars _ le	@@bJ
mars _ à	7LcP
mars à	6Fi<
marsh	CDDa
mart	DBEe
mart #	EBGc
marta	a8DS
marta la	dEG1
martedì	;C:k
martedì e	DI@b
martina	=?Bf
marzo #	Y?1P
marzo :	NBa>
marzo : #	XBY>
marzo _ #	];MI
marzo _ las	;HcI
marzo _ retta	7eY1
marzo cargaremo	BHa?
marzo de	^C9K
marzo de #	^C9K
marzo la	W>ZG
marzo no	2Dn4
marzo y	aE<E
marzo è	fD>?
mas	CCb>
maschinell	G?PX
maschinell erstellt	G?PX
mascota	@DZW
mason	>?Df
massima	J?e<
massimo	9<V[
master	R8NT
master account	YHV<
mastercard	e6[2
mastercard #	sFJ,
mastercard _ #	g>P7
mastercard ending	aET:
mastercard ending #	aET:
match	@KAc
mateo	>>=e
materia	FC@a
materia energia	HF@_
materiaal	<=Ah
material	+VWL
material _ #	?e:>
material und	FCCa
math	BDFa
matin	X75a
matièr	=CDc
matièr résiduell	=CDc
matricola	:<?i
matricule	;FEg
matricule :	BMIb
matricule : #	BMIb
matricule _ #	<JGh
matron	;GGf
matrícula	^J9_
matrícula #	7AAi
matrícula :	?JDe
matrícula : #	?JDe
matrícula _ #	=HCf
matrícula _ el	>NaH
matrícula a	bL?I
matrícula en	GOg8
matrícula gratuita	CX^+
matter	;C;g
maturity	EKDb
maureen	;E@h
mav	@Ei5
may #	S>9a
may # #	JA4h
may # :	9NFh
may # ¤	_I9Q
may _ #	[8FQ
may _ :	9NFh
may _ added	MO>b
may _ be	OKg9
may _ the	2H]P
may _ this	<>dK
may _ to	HI?c
may _ ¤	^I9R
may apply	JI9d
may be added	MO>b
may follow	=:Ma
may have to	OO?_
may make	>Gh9
may pay	MO?b
may please	_MP7
may then	ONa?
may ¤	ZKX@
may ¤ #	ZKX@
mayo	YPQ<
mayo ;	aHL7
mayo _ #	V:4U
mayo _ se	CFg8
mayo de	V;4T
mayo de #	V;4T
mayo y	CFg8
mayo y se	CFg8
mayor	;B?f
mazda	?FIa
mazda #	?FIa
maître	@<Ag
mañana	FA<c
mc	N;:b
mdm	DCGa
me	3a=j
me _ #	FH@e
me _ a	@A>d
me _ de	EfB5
me _ el	9BUV
me _ nada	aaB2
me _ porti	=Df;
me by	HKDb
me debe	D[=W
me equivoqué	EfB5
me equivoqué de	EfB5
me faire	NNa@
me ha	KGf7
me la	8:aS
me la porti	=Df:
meal	M@aH
mean :	WLQ>
mean : #	WLQ>
mean _ #	WLQ>
mecánica	B>VV
mecánica _ la	FCc8
mecánica de	FCc8
mecánica de la	FCc8
med	C@Db
mede	>J>e
mededel	8BQg
mededel #	BI@l
mededel # #	BI@l
mededel :	FJCa
mededel _ #	@I=p
medewerker	d:B9
media	:>Bh
mediante	W^J9
mediante la	8Yk4
medical	95>q
medical _ pays	TLU9
medical aid	CB>a
medical center	BBAc
medical scheme pays	TLU9
medicare	]4Y:
medicare _ your	eA<L
medicare and	gA?9
medicare and your	gA?9
medicare no	eFA5
medicare rebate	=Ij5
medico	AA?d
medidor	>B1q
medien	;C;h
medio	47Ji
mee	74eO
mee _ de	aF=J
mee in	aHAD
mee in de	bHB@
meer	@TXK
meer _ betalen	;eAI
meer _ het	GEk3
meer _ op	<EdC
meer _ over	CEj1
meer _ te	SAa9
meer _ uw	=Ee>
meer en	>F^J
meer ingehouden	<EdC
meer ingehouden op	<EdC
meer open	bDI3
meer te	IaDH
meer te betalen	;eAI
meer verschuldigd	a[47
meer via	=Ee>
meer via uw	=Ee>
meer zelf	;Gl2
meerpersoon	CDEa
meet _ #	=FVZ
meet _ whole	aL>E
meet on	=HIf
meet on #	CHJa
meet the	]K=M
meet the whole	aL>E
mehr _ bitte	<Bp3
mehr als	=9aM
mehr bezahlen	[Q@@
mehr einbehalten	?E_L
mehr möglich	?;l3
mehr offen	aZ<5
mehrwertsteuer	FB@f
mei	aJJ=
mei #	H=:i
mei _ door	?KcF
mei _ niet	8Ej8
mei _ van	=HdI
mei betaald	X<S7
mei is	?KcF
mei is door	?KcF
mei niet	8FdG
mei nog	@Ef7
mei nog niet	8Ej8
meine	@JRX
meinem konto	BIbF
melden	5=Fg
melden _ sich	=LcD
melden sie	=LcD
melden sie sich	=LcD
member	7NKa
member #	=A9i
member _ pay	FLf<
member on	?Kc@
member who	FLd=
member who pay	GLf;
membership #	MD<[
membership _ #	DBOa
membership cancell	IAe<
membre	/fFD
membre d'honneur	;l64
membresía	^C?N
memo	0t.D
memo _ non	Bd;K
men	CGCc
mend	EGKa
menge	?>Ae
meno	G;dG
meno _ #	I>o(
meno _ scorso	XJ;a
meno de	DFc>
meno de #	DFc>
meno la	=M_X
mensa	W/a>
mensa #	@J@g
mensa _ marzo	cEB?
mensa _ ottobre	UIX1
mensa _ scalata	aIA>
mensa di	^=Z+
mensa di marzo	cEB?
mensa di ottobre	UIX1
mensile	U@SF
mensili	aKBC
mensual	pH0:
mensualisation	A?v%
mensualisé	m?X&
mensualisé :	YJd1
mensualité	dAQ<
mensualité #	DF?b
mensualité # sur	>JGc
mensualité :	eI:>
mensualité : #	eI:>
mensualité _ #	hG4=
mensualité _ sur	>JGc
mensualité de	ZN?O
mensuel	P=]B
mention	C>WV
menu	CJFa
menuiserie	::eE
meramente	Md8=
meramente informativo	Md8=
mercado	]C?S
mercancía	f7L;
mercato	DBCa
mercato libero	DBCa
merce _ a	<9Df
merce _ pagata	eL<A
merce già	eL<A
merce già pagata	eL<A
merce spedita	B4i>
merci	a:VB
merci !	x:"<
merci :	:Kt)
merci : #	:Kt)
merci _ #	:Kt)
merci _ faire	DJc>
merci _ le	DF=c
merci _ nous	=F]P
merci _ régler	9Jj?
merci _ verser	CHbB
merci _ votre	aKW3
merci d'approvisionner	hD:=
merci d'approvisionner votre	hD:=
merci de	6LaT
merci de faire	DJc>
merci de nous	=F]P
merci de régler	9Jj?
merci de verser	CHbB
merci de votre	P=IW
merci pour	4Ug-
merci pour votre	4Ug-
mercredi	:C8l
mes _ garantía	aCQ9
mes _ paga	gL5I
mes _ se	EGf;
mes _ zero	P>[9
mes cuota	_AL8
mes de	W?HS
mes de garantía	aCQ9
mes no	bDMC
mes no paga	gL5I
mes no se	EGf;
mes pasado	:GeA
mes zero	iE9<
mese	K;PZ
mese :	lK5G
mese _ :	7IhA
mese _ addebito	XMS=
mese _ el	GLDa
mese _ la	^H@I
mese di	>CUY
mese la	9Ih@
mese sin	[E>N
mese va	@KaE
mese ¤	bFJ<
mesi	99:q
mesi _ #	ECd=
mess	?HE]
messa	@DBc
message	><<g
met	f@LA
met #	IEBe
met # #	?MAg
met _ #	[:RH
met _ :	5Fx(
met _ aanslag	LI?a
met _ af	dGE@
met _ borg	aH?H
met _ c	Bj39
met _ factuur	BGEa
met _ gegeven	AGBb
met _ groet	CFDa
met _ incasso	HLd7
met _ jaar	CJ=a
met _ koper	FIaA
met _ laatste	HNf<
met _ nota	@AcH
met _ op	ZI?U
met _ te	JK;c
met _ teruggaaf	]@[5
met _ the	hE6:
met _ van	=<>f
met _ waarborgsom	iE8C
met _ ziekenhui	aFBC
met automatische	HLd7
met automatische incasso	HLd7
met bancontact	YL;a
met betalen	Z1a7
met by	k@95
met creditcard	QFf.
met dank	qJ30
met de koper	FIaA
met de laatste	HNf<
met de waarborgsom	eG<E
met deze	:;cM
met domiciliër	;H_Q
met een	;AUW
met het	_UE@
met het ziekenhui	aFBC
met ideal	YG[=
met ideal te	JK;c
met incasso	<GaO
met je	_?3M
met ons	YE:V
met ons af	dGE@
met uw	s9H.
met uw teruggaaf	]@[5
met vriendelijke	;B?e
met vriendelijke groet	CFDa
meter	0L9q
meter #	DEFe
meter _ #	FGGc
meter _ read	ICDa
meter read	=KHa
meter was	H>@d
meter was read	ICDa
meterstand	.J^Q
meterstand #	?ILe
meterstand # #	?ILe
meterstand _ #	>FGi
meterstand _ door	=:<f
method	f?N=
method :	YC]-
method : cash	>Nh;
method : dd	aCJ;
method : direct	fK@@
method : none	,Gq8
method : paypal	SFT6
method : visa	hO7D
method _ cash	>Nh;
method _ dd	aCJ;
method _ direct	fK@@
method _ none	,Gq8
method _ payment	?IMY
method _ paypal	SFT6
method _ visa	hO7D
metodo	L:LV
metodo _ pagamento	L=HZ
metodo di	L=HZ
metodo di pagamento	L=HZ
mettez	VG[<
mettez vos	WG[<
mettre	4G_H
metà	5?o6
metálico	l?J/
metálico _ por	ZGT3
mevr	=7<k
mevrouw	47Fj
mevrouw de	KLc?
mezzo	@NM^
mg	@CBg
mg l	EHCb
mi	BD/p
mi dispiace	GY=T
mi fa	MGaA
mia	=C=h
mich	Jb4M
middagtoezicht	BCBb
midi	DG6j
midnight	>LIf
midnight _ #	>LKe
midnight on	>LIf
midnight on #	>LKe
mientra	GGc>
mientra _ resuelve	EIa?
mientra se	EIa?
mientra se resuelve	EIa?
miete	l>R,
miete :	:N:i
miete : #	:N:i
miete _ #	cDP:
miete _ an	TLS?
miete _ die	TGW;
miete april	7Jf>
miete april #	7Jf>
miete direkt	TLS?
miete direkt an	TLS?
miete für	fCAB
miete mai	_HN;
miete mai #	eI;>
mieter	R;UE
mieterin	@M>e
mietprei	?DG_
mietrückstand	>F]M
mietzin _ #	7H_I
miglia	^@U:
mijn	28UZ
mijn reken	@KYU
mijnheer	><@g
mil	CF@c
mile	a:Y8
mileage	9@Bh
mileage _ #	?EBc
mileage in	AGBa
mileage in #	AGBa
mileage out	AGBa
mileage out #	AGBa
milk	>@Fc
mill	<@Ci
millesimi	B;:g
min	Q3OO
min _ ¤	TIX9
min zero	6<k7
min ¤	;Df<
mind	=S;X
minder	:9f;
mindestbetrag	AFcG
mindesten	GGcE
minibar	,=nG
minimum	9<6p
minimum _ due	EB;d
minimum amount	FJAa
minimum amount due	FJAa
minimum payment	@B9h
minimum payment due	JE@_
ministerio	mI3A
minoré	GAEa
minorée	>?cC
minsten	@KaB
minuta	V^B9
mio	;CX^
mir	U>8e
mis	4YYE
mis _ recouvrement	JeC7
mis en	>e9J
mis en recouvrement	JeC7
mise	A6TQ
mise _ demeure	;;UO
mise _ recouvrement	BE>d
mise _ service	ZO[?
mise en	B9UP
mise en demeure	;;UO
mise en recouvrement	BE>d
mise en service	ZO[?
mislukt	"6~=
mislukt :	4Di=
mislukt : ¤	8Gj8
mislukt _ #	aI6a
mislukt _ het	CKaA
mislukt _ ¤	8Gj8
mislukt maak	IMg5
mislukt zelf	6I]U
mislukte	@Jh7
mislukte _ :	AJaA
mislukte incasso	AJaA
mislukte incasso :	AJaA
mismo	55X[
miss	,6Cq
miss _ due	CKo0
miss _ payment	AHp(
miss a	;@TU
miss a due	CKo0
miss a payment	AHp(
miss appointment	KJd<
missen	<F:h
mistake	4lQ6
mistake please	DaEA
misura	:3^W
misura insufficiente	BJd<
mit	d7VA
mit # ¤	G@RS
mit _ :	>F_J
mit _ anzahlung	nF06
mit _ bank	DH7g
mit _ brauchen	=JbE
mit _ des	=GQY
mit _ gebäudeversicherung	cIAA
mit _ grüßen	<C>f
mit _ guthaben	jA<?
mit _ gutschein	^JL?
mit _ hinterlegten	cH<?
mit _ karte	ME[-
mit _ kasse	fE9;
mit _ kaution	aHI?
mit _ krankenkasse	aCX8
mit _ lastschrift	?MFa
mit _ miete	SJV>
mit _ nächsten	d=N5
mit _ oder	=Il4
mit _ qr	9IaD
mit _ rechnung	DCe7
mit _ sepa	=JRY
mit _ sparen	@Ge<
mit _ versicherung	HK_8
mit _ vom	CaA@
mit _ wirkung	IIa?
mit _ zahlung	G:g'
mit _ ¤	G@RS
mit _ ögk	S?W:
mit bankeinzug	BHd?
mit befreiender	IIa?
mit befreiender wirkung	IIa?
mit beiliegendem	;?<j
mit dem	eIJ:
mit dem nächsten	aCI;
mit der	m.>D
mit der hinterlegten	cH<?
mit der miete	MJZ@
mit der nächsten	MC_=
mit der ögk	S?W:
mit ebill	DOaB
mit ec	ME[-
mit ec karte	ME[-
mit einzugsermächtigung	:NfB
mit freundlichen	@EAb
mit freundlichen grüßen	@EAb
mit girocard	IGe3
mit ihrem	a>N>
mit ihrem gehalt	DEa@
mit ihrem guthaben	jA<?
mit ihrem gutschein	^JL?
mit ihrer	[7W<
mit ihrer gebäudeversicherung	cIAA
mit ihrer krankenkasse	aCX8
mit ihrer versicherung	HK_8
mit ihrer zahlung	H;a2
mit kreditkarte	SJZ<
mit kreditkarte #	SNU@
mit lastschrift	/Hr0
mit lsv oder	BKd?
mit twint	IId7
mit uns	j?G6
mit verwarnungsgeld	ACAa
mitad	<>u1
mitad _ la	=HaH
mitad del	6An6
mitbringen	=>]Q
mitgli	>?Df
mitglieder	:CfK
mitglieder mit	?LaG
mitgliedsbeitrag	FX@S
mitgliedsbeitrag wird	Ga@:
mithin	;CAe
mithin _ zu	CECa
mithin sind	CECa
mithin sind zu	CECa
mitigeur	BEBc
mittagessen	T9aD
mittagessen märz	^Cb.
mitte	V:=X
mittel _ von	fL:<
mittel einziehungsauftrag	lF66
mittel einziehungsauftrag von	fL:<
mittel lastschrift	BJaF
miércol	?EEa
ml	=CHe
mm	=>Ch
mm _ #	DFIa
mme	O<-i
mme _ est	fDL3
mme _ la	PLW>
mme fauvignac	PLW>
mme fauvignac la	PLW>
mme lacroix	UHW>
mme lacroix est	UHW>
mo	6DXO
mo _ #	6F]J
mo fr	=EaD
mo fr #	=FbA
mobil	;C=j
mobile	WJ*g
mobilfunkrechnung	h;=F
mod	^A<E
modalité	@?<d
mode :	GE6h
mode _ paiement	[=AO
mode de paiement	[=AO
modello	N@JY
modelo	;a8]
modelo #	CGDd
modelo de	IdB<
modem	:@RY
modem _ #	@GbJ
modifier	;IaG
modo	V:GP
modulo	0Dv7
modulo _ adesione	GJaD
modulo allegato	JLe:
modulo di	8Dm;
modulo di adesione	GJaD
modulo sdd	@McB
modérateur	5@VW
modérateur _ régler	KMa:
modérateur à	?Lh6
modérateur à régler	KMa:
moet	+4Se
moet _ aanslag	KFc?
moet _ bedrag	ANg9
moet _ bijbetalen	LOd<
moet _ het	JMaE
moet _ zelf	HIAa
moet de	H8eH
moet de aanslag	KFc?
moet dit	@LOV
moet nog ¤	FIaB
moet u bijbetalen	LOd<
moet u de	LJa8
moet u nog	HKd<
moet u wel	KG_@
moeten	Ld:S
mogelijk	@9n>
mogen	DD7e
moi	<BBf
moi _ le	=NT[
moin	O7QT
moin _ #	V;[C
moin de	A;YO
moin de #	A;aK
mois :	@@i>
mois _ :	KNa@
mois _ le	aDID
mois _ mars	VFU9
mois _ zero	G8g4
mois _ à	8FaK
mois ci	LaM7
mois de	T@KS
mois de mars	VFU9
mois gratuit	IKd:
mois précédent	<NdE
mois précédent :	<NdE
mois sans	LGa=
mois suivant	JHc@
mois sur	ALFa
mois à	WK:^
moitié	)4a[
moitié de	>GbI
moitié est	BKaD
moitié le	ECa?
mokoena	@A>f
molenstraat	?EFd
molenstraat #	@HIc
molestia	>[7[
momento della	XFW9
mon	-:T]
mon #	>IEa
mon _ #	:BaE
mon fri	AJf:
mon fri #	AJf:
monat	WC1h
monat der	<JYT
monat nach	KM=d
monate	RB2e
monaten	CF:h
monatlich	b>U8
monatlicher	>JYQ
monatsende	aM?P
monatsersten	nJA/
monday #	CHBf
monday # january	FJGc
monday _ #	@LHc
monday _ january	FJGc
money _ #	@FN_
money _ hold	YGW8
money _ not	:Fi;
money _ up	[M@R
money _ your	UF:U
money _ ¤	=DSU
money by	=FDc
money for	XG=_
money is	MZY;
money leav	NK?Z
money leav your	NK?Z
money on	[C@M
money on the	aHG?
money order	9>Db
money to	?I_I
money we	FIbE
money you hold	YGW8
moni	lEC3
monitor	AADa
monnaie	K;aN
monnaie famille	XLV>
monsieur	:8:p
mont	GIFa
montag	O<?e
montage	7@Bi
montant	Ja=T
montant :	W-2a
montant : #	W-2a
montant _ #	X),_
montant _ :	W<Z4
montant _ carte	=GVY
montant _ de	_@U4
montant _ dû	?CWU
montant _ encaissé	m><3
montant _ l'impôt	NFa4
montant _ le	eG?G
montant _ payer	6:P]
montant _ prélevé	SGU@
montant _ régler	EMa=
montant _ sera	a=L7
montant _ votre	IH@a
montant _ à	IeJ+
montant de	J@MZ
montant de l'impôt	NFa4
montant de votre	>JGb
montant débité	eJ:F
montant débité de	gK:G
montant déjà	m>96
montant déjà encaissé	j?=6
montant dû	F1P[
montant dû :	W<Z4
montant est	9BeO
montant est à	>Fh;
montant ht	@=Hc
montant intégralement	Kl?0
montant minoré	GAEa
montant par	=GVY
montant par carte	=GVY
montant prélevé	r=<3
montant prélevé le	hJH:
montant sera	TIV>
montant sera prélevé	OJX@
montant total	H7XT
montant total de	R@^6
montant ttc	[>>P
montant à	9f@R
montant à payer	6:P]
montant à régler	EMa=
monte	??Df
monte grappa	CFIa
monterrey	TE@a
monteur	=A^M
month :	COAa
month _ #	;FXU
month _ on	aN^;
month _ you	FNc?
month _ zero	XJR<
month end	CFBa
month is	WM>V
month left	DEaA
month to	EIAe
month until	IOBa
month when	FNc?
month when you	FNc>
month ¤ #	3E_O
month ¤ zero	XJR<
month's	:<k=
month's _ bounc	VMY?
month's charg	:;n+
month's debit	VMY?
month's debit bounc	VMY?
month's rent	=Ne@
monthly	[?<T
monthly _ :	AM8g
monthly _ debit	cJDC
monthly _ from	:Mg<
monthly _ of	WL?N
monthly bill	<I]O
monthly direct	cJDC
monthly direct debit	cJDC
monthly payment	GF9g
monthly payment :	AM8g
monthly premium	?MZW
monto	M7G_
moor	2>9q
moos	T_@>
mora	'jO;
mora :	HK:h
mora : #	HK:h
mora _ #	B>0m
mora _ al	G]>I
mora _ ¤	D@d<
mora stornata	CGd;
moran	6a=D
more	RC>_
more than	EG<g
more to	VMX>
morel	T?a>
morn	@FBf
moroso	:A3n
mortgage	Z>;T
morvan	]A@H
moss	^?3T
mostrador	^HN7
mot	J?RW
mot _ #	DIEa
mota	VBV?
mother is	aLEA
mother's _ paid	aJQ@
mother's pre	aJQ@
mother's pre paid	aJQ@
motivo	77Pa
motivo :	78P_
moto	<<?g
motor	M88b
motorrijtuigenbelast	C4R]
mott	WCV3
motta	YIQ>
moulin	?A=h
moulin _ #	EIAb
move	@FPY
moved	78VS
moved to	=?aD
moyen	9<Lb
moyen _ paiement	=?I_
moyen de	=?I_
moyen de paiement	=?I_
mozzarella	FBHa
mp	cA?F
mp #	cA?F
mp # bonifico	<JXX
mp _ bonifico	<JXX
mq	>CCi
mq #	>CCi
mr	9;1|
mrs	:78y
mrs hallam	WLa:
mrs m	IGDa
ms	D6-r
ms #	WE6[
msc	=;Bb
much	Q@@]
mucha gracia	OKa8
muddle	<aAG
muebl	9=8k
muestra	/t50
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	7=;n
multa	:sB2
multa _ #	GD=f
multa _ los	>@p4
multa _ stata	YY?C
multa non	JaG7
multa resta	>=j5
multa è	YY?C
multa è stata	YY?C
mum	a=FH
mum has	hH>6
mumbai	FDBa
municipal	R<5j
municipal de	ABCb
municipale	>?<g
municipale de	FFBa
municipalidad	ECEa
municipality	;68o
museo	=ETW
music	a@T@
music service	_DV7
musikschule	:7P_
muss	:?De
muss _ #	HI9e
muss am	HI:d
muss am #	HI:d
musst	aKBC
must	7HcS
must _ ask	KKaA
must _ made	LN>c
must _ paid	7IgD
must _ the	?Ie:
must _ you	LIAa
must _ your	KO?c
must be	8HU]
must be made	LN>c
must be paid	7IgD
must have	INEa
must not	LJ?_
must now	HIg9
must now ask	KKaA
must pay	:Mg@
muster	0{.,
muster _ gültiger	IaF?
muster kein	IaF?
muster kein gültiger	IaF?
muster keine	Bb@@
musterrechnung	7u9+
mutter	]KM8
mutua	Z8NM
mutua no	@Gb?
mutual	7=<n
mutualiteit	dGL8
mutualiteit betaalt	[LT;
mutualité	PE^:
mutuelle	P<MV
mutuelle #	fEI.
mutuelle # ¤	8Ll7
mutuelle :	bEa.
mutuelle : #	eFa%
mutuelle _ #	VE_=
mutuelle _ pris	[NK@
mutuelle _ refusé	?Ke<
mutuelle _ remboursera	DMd@
mutuelle _ règle	aLDC
mutuelle _ ¤	1Es2
mutuelle a	VHU1
mutuelle a pris	[NK@
mutuelle a refusé	?Ke<
mutuelle déduite	<EKZ
mutuelle nous	aLDC
mutuelle nous règle	aLDC
mutuelle vous	>ISU
mutuelle vous remboursera	DMd@
mutuelle zero	9FgA
mutuelle zero ¤	9FgA
mutuo	gGB;
muy	9?=h
muy tarde	?GDb
mw	F:9h
mwst	97Ep
mwst #	BB;k
mwst # %	CD?j
mxn	hH:<
my	/QP^
my _ bill	>M_G
málaga	=LAe
más	S;>a
más _ #	;M8i
más _ el	2H?r
más de	JM=d
más en	LNd=
más tardar	WF;Q
más tardar el	2H?q
máximo	>J;h
märz	C1]Y
märz #	>BAc
märz :	fC8>
märz _ wir	EM]@
märz buchen	EM]@
märz buchen wir	EM]@
märz im	EHAa
mètasalute	[Ag*
médiateur	FE:e
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI;f
ménage	@A=h
ménage de	DG@c
même	5CXY
mínimo	8<:l
móvil	R=PQ
möbelhau	@?>e
möchte	I_@J
möchten _ künftig	LN^?
möchten sie	LN^?
möchten sie künftig	LN^?
möglich	%3kQ
müll	?FAa
müllabfuhr	DAEa
müllgebühr _ #	9GcK
müssen _ mehr	aOB@
müssen nicht	iJ?3
müssen nicht mehr	aOB@
müssen sie	==QU
müssen uns	;I^N
müssen wir	CF;g
müsst	bGC?
müssten	:ARY
müssten sie	;J_J
n # #	>O;f
n # :	UGQ=
n # a	a[4=
n # del	[bH3
n # du	@ZDV
n # rejeté	;KPV
n # revenu	?Jb?
n :	:?bE
n _ #	JX3]
n _ a	c[3:
n _ de	AAEc
n _ del	[bH3
n _ du	@ZDV
n _ rejeté	;KPV
n _ revenu	?Jb?
n a	Rd=E
n a #	Je??
n all	:f@:
n av	Dg;;
n av #	Dg;;
n c	;d:?
n de	<;7q
n v	@?Gd
n º de	CAFb
n'a	-KlC
n'a _ pu	8=^P
n'a _ que	:Gi9
n'a couvert	:Gi9
n'a couvert que	:Gi9
n'a pas	*PfI
n'a pas pu	8=^P
n'acquitte	;JeD
n'acquitte plus	;JeD
n'ai	@JaF
n'avez	[T;N
n'avez _ rien	CaDE
n'avez _ à	gW66
n'avez pas	7]>[
n'avez pas à	Bh85
n'avez plus	CaDE
n'avez plus rien	CaDE
n'avez rien	gAK3
n'avez rien à	jB>?
n'avon	1AaN
n'avon _ pu	DEp,
n'avon pas pu	IHj1
n'ayant	BR_=
n'ayant pas	BR_=
n'en	JJd<
n'envoyez	mC49
n'envoyez _ de	mC49
n'envoyez pas	mC49
n'envoyez pas de	mC49
n'est	/dQH
n'est _ effectuer	hT59
n'est _ précomptée	;DeG
n'est _ réclamée	Fd9?
n'est _ soldé	9@aV
n'est _ sur	?EaO
n'est _ une	DaCD
n'est _ valable	=@bL
n'est _ à	@YX;
n'est accordé	JEf:
n'est attendu	;eCC
n'est demandé	BaAB
n'est jamai	H?f=
n'est nécessaire	jI:;
n'est pas	-SIa
n'est pas soldé	9@aV
n'est pas une	DaCD
n'est pas à	BFb>
n'est plus	,Zn0
n'est plus précomptée	;DeG
n'est plus réclamée	Fd9?
n'est plus valable	=@bL
n'est à	hT59
n'est à effectuer	hT59
n'intervient	AAd;
n'ont	1Jj@
n'ont _ à	AIc@
n'ont _ été	6E_J
n'ont pas	5KdD
n'ont pas été	6E_J
n'ont rien	ALbE
n'ont rien à	ALbE
n'y	3bf4
n'étant	FGc>
n'êtes	@Jl0
n'êtes _ mensualisé	IJa@
n'êtes pas	@Ao/
n'êtes pas mensualisé	IJa@
na #	80n@
na _ :	Q?a2
na _ betal	^EH2
na _ en	A<aB
na _ van	08y4
na _ ¤	fJ-e
na aanbetal	fAE;
na aanbetal :	OC^<
na aftrek	a>U4
na aftrek van	8Gj>
na betal	2CTY
na bezwaar	Dh?5
na de	>EZQ
na een	JL?a
na het	DD>c
na ontvangst	=9fC
na ontvangst van	FCc<
na uw betal	PFU:
na verreken	OCa4
na verreken :	RFX:
na verzend	GK>a
naam	*5_T
naam van	?D9i
naar	g*II
naar _ verzekeraar	]KI@
naar _ zorgverzekeraar	VI]9
naar de	I2Pb
naar het	bB9D
naar uw	XHY2
naar uw zorgverzekeraar	VI]9
naast	KM@a
nabestaanden	>IYQ
nach	;:aU
nach #	7SF[
nach # a	IK?a
nach # sgb	A^;M
nach _ #	BEd@
nach _ :	W?SA
nach _ a	IK?a
nach _ der	??YP
nach _ des	@A[L
nach _ eur	WBU9
nach _ ihre	aHDA
nach _ ihrer	HcP@
nach _ ohne	KN>a
nach _ sgb	A^;M
nach _ zahlung	lF9:
nach ablauf	GF?c
nach abzug	[AY0
nach abzug ihre	aIBC
nach anmeldung	GB>b
nach anzahlung	_BN8
nach anzahlung eur	WBU9
nach dem	1<cM
nach dem #	HHa?
nach der	5BgG
nach der zahlung	AMbF
nach dieser	]=6a
nach dieser zahlung	dG??
nach eingang	2d8b
nach einreichung	FGd@
nach erhalt	FJ;d
nach rechnungsdatum	aLCA
nach verrechnung	CHf<
nach zahlung	EJf7
nach zahlungseingang	;>r-
nachforderung	3aVE
nachgesehen	?h>7
nachnahme	i5S%
nachnahme :	V?ZA
nachnahme _ beim	W@Z1
nacht	?=bE
nachzahlung	gA@I
nachzahlung _ #	?<h@
nachzahlung von	B?aI
nachzahlung von #	B?aI
nachzahlungen	<Ij8
nada	~N&+
nada :	bIE;
nada ;	?L^N
nada _ pagar	t973
nada _ pasaremo	bHHB
nada más	aHDC
nada pendiente	[DO<
nada por	bC?I
nada por pagar	bC?I
nada que	r<:0
nada que pagar	n>=4
nadat	9EYY
nadat u	;FaO
nadie	Ah-T
nagekomen	D?WR
naheff	8aND
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z;L
naidoo	C@Eb
nail	DFFa
nairobi	C?Eb
name	0L6n
named	8CO]
named _ :	>G=d
namen	9=<h
namur	a68U
namur _ #	;GJh
namur le	<HMe
namur le #	<HMe
nant	AGFa
napoli	@BFa
national	C=>h
natura	3l;5
natural	;@Bf
natural _ a	EMb?
natural para	JEg<
natural se	NN9g
natural siguient a	EMb?
naturale	DBGd
nature	?^BG
nazionale	bH>D
nc	:TNU
nc #	:XGU
nd _ #	8LHi
nd _ on	:MEf
nd installment	YLT?
nd part	=NNe
nd payment on	:MEf
ne #	C@=b
ne # #	C@=b
ne _ #	88aR
ne _ compte	>gC8
ne _ devez	Sa:,
ne _ dispense	KEh9
ne _ en	DcBO
ne _ envoyer	hC:@
ne _ est	VGZ9
ne _ occupez	aEDC
ne _ pas	-MaM
ne _ payer	aSE(
ne _ plus	?>eM
ne _ qu'à	Bh@6
ne _ que	=>N^
ne _ régler	Cj:>
ne _ tenir	;aT@
ne _ utiliser	_^63
ne _ verser	_U94
ne _ être	:A[N
ne couvre	;Ff<
ne dispense	E>TS
ne dispense pas	E>TS
ne fait	YG@W
ne fait pas	YG@W
ne figurent	@Fc@
ne figurent pas	@Fc@
ne l'est	CK:g
ne l'est pas	CK:g
ne la	BJ<a
ne nous devez	_O<9
ne nous est	<@cG
ne paie	3?l;
ne pas	kU2>
ne pas en	Ge9R
ne pas envoyer	fF;B
ne pas payer	aSE(
ne pas régler	Cj:>
ne pas tenir	;aT@
ne pas utiliser	_^63
ne payez	@WIS
ne payez pas	Ba>W
ne peut	8Gq-
ne peut être	=Hi4
ne reste	gD9D
ne reste rien	aD@I
ne riceverà	HaA@
ne rien	_R6F
ne rien verser	_U94
ne règle	UDX9
ne sera	0W9c
ne sera pas	=aO4
ne sont pas	HEaE
ne tenez	DeG9
ne tenez pas	DdH9
ne vaut	>YDS
ne vaut pas	@ZEP
ne vous	W^A;
ne vous compte	>gC8
ne vous dispense	KEh9
ne vous est	[KB<
ne vous occupez	aEDC
nebenkosten	L<RR
nebenkosten enthalten	TEZ8
nebenkostenabrechnung	@Y@R
nebst	CD=e
necesario	]b2>
necesidad	HFf;
necesidad de	HFf;
necesita	PB4h
nee	)8aa
need _ noth	PKb:
need _ pay	;QZL
need _ ring	_M]7
need _ send	aKEE
need a	EG;e
need do	PKb:
need do noth	PKb:
need paying	GIaI
need the	BK@d
need this	;cGL
need to pay	;QZL
need to ring	_M]7
need to send	aKEE
need your	DNCa
neemt	e;0R
negata	%6s=
negativo	<FaN
negozio	?IXO
nehmen	KeV(
nehmen _ am	=Fh9
nehmen _ lastschriftverfahren	fG:@
nehmen _ nicht	EIa<
nehmen _ zurück	Fb?>
nehmen am	fG:@
nehmen am lastschriftverfahren	fG:@
nehmen wir	0lR.
nehmen wir zurück	Fb?>
nei	>O@c
neige	X?AR
neighbour	@9Cf
nein	+:r@
neither	KG<b
neither _ nor	RI@[
nel	]2RE
nel _ d'affitto	VHQ<
nel _ fattura	Z?V9
nel canone	VHQ<
nel canone d'affitto	VHQ<
nel noleggio	Z?V9
nel noleggio fattura	Z?V9
nel prossimo	WE[<
nell'addebito	ADg<
nell'addebito automatico	ADg<
nella	L/XU
nella _ del	aC;U
nella _ della	bH;G
nella bolletta	aHK8
nella bolletta della	cI<B
nemen	eF>>
nemen _ mee	bHB@
nemen we	bHB@
nemen we mee	bHB@
neo	B@Dg
nessun	Lv6,
nessun _ da	Ua23
nessun _ dovuto	Xq(9
nessun _ per	aS=<
nessun _ richiesto	a[&4
nessun _ sdd	2In<
nessun _ è	C[=Z
nessun addebito	5gI3
nessun costo	aS=<
nessun costo per	aS=<
nessun importo	ka"?
nessun importo da	e>=H
nessun importo dovuto	Bj5J
nessun mandato	2In<
nessun mandato sdd	2In<
nessun pagamento	LD^,
nessun pagamento richiesto	gF-A
nessun premio	<k94
nessun versamento	aU8E
nessuna	Ip>"
nessuna _ da	9q/+
nessuno	dW>C
net	R@5n
net #	:EEl
net _ payer	[A@V
net à	[A@V
net à payer	[A@V
netball	;IEf
netbeheerder	A=@b
netto	L+QU
netto #	>E=e
netto :	AH>a
netto _ #	FN8h
netto _ imposte	@HXS
netto _ pagare	N<OS
netto a	M<LV
netto a pagare	N<OS
nettoyage	<CHg
netz	>HFe
neu	0*Z]
neu #	;C_K
neue	>h@G
neue _ #	;c=F
neue _ ab	aJ7X
neue _ bitte	K]@S
neue _ folgt	FcE8
neue betrag	K@a?
neue miete	aKM;
neue rechnung	Df9B
neuer	R3E[
neuer _ #	>?l7
neuer abschlag	HJ:a
neuer betrag	>Ck8
neuer betrag :	@FdE
neuer saldo	b@3Y
neuer zahlbetrag	@AfA
neuer zahlbetrag #	@AfA
neuf	>BCd
neukundenbonu	G7n<
never	1^PO
never _ a	:@UT
never _ for	IABa
never ask	IABa
never ask for	IABa
never miss	:@YQ
never miss a	;AUT
new	F[7Z
new _ are	@IaH
new _ debit	]MK@
new _ in	M[@P
new _ is	dFZ;
new _ on	GMAa
new _ ¤	5DN_
new balance	4;Lc
new charg	,B^W
new charg are	IMj6
new charg ¤	6KXU
new direct	]MK@
new direct debit	]MK@
new one	Ab:P
new price	iLF8
new purchas	HI?b
new total	NBaJ
new year	9FBh
news	C@Da
next _ #	hC7A
next _ :	aI:K
next _ day	?MUU
next _ debit	4Kk;
next _ due	;G=h
next _ is	:HAd
next _ not	HaD9
next _ payment	_I;J
next _ please	GJaD
next _ read	<IGa
next bill	:YDY
next bill not	HaD9
next busines	@MYQ
next busines day	@MYQ
next charge	oGB2
next charge #	aHCA
next debit	fL><
next direct	4Kk;
next direct debit	4Kk;
next instalment	aJR@
next invoice	YCf9
next one	aJ?B
next payment	7G:m
next payment due	AHAb
next read	<GDe
next statement	WGe8
next year	EMh:
ng	BGJb
nhs	c<9I
ni	0-bV
ni _ pago	<Ce7
nicht	7JlE
nicht _ !	a;a2
nicht _ #	<CP[
nicht _ :	";|6
nicht _ ab	:LVX
nicht _ abgebucht	AFd>
nicht _ auf	J9aS
nicht _ bezahlen	[T>@
nicht _ bitte	<C]I
nicht _ der	H8UU
nicht _ die	C1Za
nicht _ ein	>AI^
nicht _ einbehalten	?E_L
nicht _ es	7AYR
nicht _ gedeckt	,?s=
nicht _ geltend	Cc?<
nicht _ ihrem	7CaR
nicht _ ihrer	8W3j
nicht _ ist	H?WR
nicht _ konto	5Jj=
nicht _ kümmern	XIR=
nicht _ lastschriftverfahren	=D^K
nicht _ möglich	?;l3
nicht _ nur	J4g=
nicht _ offen	aZ<5
nicht _ sperren	JL>a
nicht _ tun	aFJ?
nicht _ und	=:l7
nicht _ veranlassen	_EK:
nicht _ werden	;:dG
nicht _ wir	ZC>U
nicht _ wird	DH@a
nicht _ wurde	DGd<
nicht _ zahlen	@Y[(
nicht _ zahlung	Sa.9
nicht _ überweisen	^PU%
nicht ab	;CYL
nicht ab bitte	GKq0
nicht aber	J<dE
nicht aber auf	J<eA
nicht abgebucht	;1aS
nicht abgesagter	J@c=
nicht am	=D]N
nicht am lastschriftverfahren	=D^K
nicht an	Z8BU
nicht auf	A4p?
nicht aufgehoben	A-XR
nicht aus	4FaT
nicht ausgeführt	EaM6
nicht ausgeglichen	":nP
nicht beglichen	#6cU
nicht belastet	2@^K
nicht belastet werden	@HMX
nicht berechnet	Cb+g
nicht bezahlen	Nn&=
nicht bezahlt	:7u.
nicht bis	IG;e
nicht bis #	IH>b
nicht bitte	=H{)
nicht bitte überweisen	EIx*
nicht der	KJf8
nicht ein	49i>
nicht eingegangen	79aL
nicht eingelöst	BGm3
nicht eingezogen	DGg2
nicht einzahlen	bN8F
nicht enthalten	<Cm+
nicht entschieden	KHp-
nicht erforderlich	aEAM
nicht erhoben	Ah>5
nicht erlassen	G'v0
nicht erstattet	@BGa
nicht ganz	5?o9
nicht gedeckt	6;_K
nicht gedeckt bitte	KMd<
nicht geklappt	FKbB
nicht genutzt	0Bo@
nicht mehr	NeE<
nicht mehr bezahlen	[Q@@
nicht mehr einbehalten	?E_L
nicht mehr möglich	?;l3
nicht mehr offen	aZ<5
nicht mit	5AiL
nicht mit der	<K]R
nicht möglich	:BZP
nicht nochmal	TI^>
nicht offen	lB59
nicht rechtzeitig	A:^L
nicht statt	?_>V
nicht storniert	E;gC
nicht verrechnet	9Eg<
nicht verrechnet werden	IK]@
nicht verwenden	aI?D
nicht von	-3Lk
nicht von der	EAn.
nicht von ihrem	;HXT
nicht vor	Q9LV
nicht weiter	aW;D
nicht zahlen	f:3V
nicht zu	ma*:
nicht zu tun	]GN@
nicht zu veranlassen	^EL9
nicht zu zahlen	f[0=
nicht zur	Sa->
nicht zur zahlung	Sa.9
nicht übernommen	:@p,
nicht überweisen	z>.<
nicht überweisen !	oB8<
nicht überweisen wir	aGBC
nichtzahlung	=D:g
nido	H3Me
niedergeschlagen	;r50
niederschlagswasser	;?@h
niemand	DG<d
niente	fW"W
niente _ pagare	n;65
niente _ versare	WZ@B
niente da	pC21
niente da pagare	n;65
niente da versare	WZ@B
niet	ER]@
niet _ #	FHAc
niet _ :	B4aM
niet _ ?	aH@M
niet _ afgeschreven	DKa@
niet _ als	DCg7
niet _ automatische	/LbN
niet _ betaald	@Me;
niet _ betal	:1;k
niet _ betalen	mX&(
niet _ bij	9AbL
niet _ dan	BD<i
niet _ de	75]O
niet _ deze	0<fM
niet _ die	:Fh;
niet _ doen	YGW>
niet _ domiciliër	f?=D
niet _ door	3:v%
niet _ dus	GaGB
niet _ een	=@j8
niet _ en	@[=Z
niet _ gebruiken	CFaE
niet _ het	BB=d
niet _ in	J?MY
niet _ ingehouden	:DO^
niet _ je	4?p6
niet _ letten	H_@C
niet _ loopt	LKaA
niet _ met	%M[V
niet _ ons	6CaT
niet _ ontvangen	]GK=
niet _ op	7Tc;
niet _ open	bDI3
niet _ over	Y=9[
niet _ overmaken	jJ:4
niet _ reken	-q4M
niet _ saldo	9FSV
niet _ te	p^.3
niet _ u	QMZ<
niet _ uw	%7nP
niet _ van	8ea(
niet _ verschuldigd	a[47
niet _ via	=Ee>
niet _ voldaan	,9s=
niet _ voor	5ZOM
niet _ wordt	ZH<[
niet _ ¤	9;jD
niet aan	1@eL
niet aan de	AKi4
niet aan ons	6CaM
niet afgeschreven	5S[;
niet alle	KJ>a
niet automatisch	9Bj=
niet automatisch afgeschreven	DKa@
niet betaald	)JUZ
niet betal	F:^S
niet betalen	cp"0
niet betalen domiciliër	f?=D
niet bij	G6e,
niet binnen	7FVV
niet dan	;=Ag
niet dan loopt	LKaA
niet dat	A>XP
niet dat u	A>XP
niet door	;e;R
niet door dus	GaGB
niet eens met	HDCa
niet gecrediteerd	C7j8
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	%?Me
niet geïncasseerd	CJaH
niet helemaal	8Bk8
niet helemaal bij	:Bg?
niet het	3YQR
niet in	+KHd
niet in reken	Db?C
niet in uw	AFf9
niet langer	5cR=
niet mee	:>TX
niet meer ingehouden	<EdC
niet meer open	bDI3
niet meer te	IaDH
niet meer verschuldigd	a[47
niet meer via	=Ee>
niet met	=@dF
niet mogelijk	8;r1
niet na	hH6F
niet of	JJAa
niet onder	1=Hg
niet ontvangen	%BnL
niet op	"aOT
niet op de	??q*
niet op letten	H_@C
niet over	{A(:
niet over te	nD:<
niet overmaken	mG6:
niet overschrijven	fA6<
niet te	mS(;
niet te betalen	fZ**
niet te doen	YGW>
niet van	?.ZY
niet van je	4>o2
niet van u	i?5I
niet van uw	/CeQ
niet vanzelf	8?YW
niet vereffend	>?cD
niet vergo	;An-
niet vergo door	;An-
niet verrekenen	GBf9
niet verrekenen met	GBf9
niet verschenen	E?i:
niet verschuldigd	){+.
niet verwerkt	F=h9
niet verzekerd	B=d?
niet verzonden	Bu4.
niet via	+Co@
niet via automatische	/LbN
niet voldaan	"'}Q
niet voor	D/r2
niet voor te	eD;@
niet voor u	4Ko8
niet wil	NOa@
niet wil je	NOa@
niet zelf	s:)M
niet zelf betalen	e?==
niet zelf overmaken	jJ:4
nietig	.x1+
nieuw _ ¤	TCg3
nieuwe	Pg-O
nieuwe adre	AAEa
nieuwe bedrag	bHF;
nieuwe factuur	Bf?;
nieuwe reken	BeE8
nieuwe termijnbedrag	AKAb
nieuwe volgt	:hC6
nif	GGdC
night	Q6HW
night _ #	8I@m
night _ ¤	GMCa
nihil	^v9"
nil	jiE"
nil _ pay	[b76
nil to	[b76
nil to pay	[b76
nine	AB8h
ninguna	j6-T
ninguno	aZ*'
ningún	jZ(I
ningún ingreso	e@<N
ningún trámite	aGCF
nix	aKBD
nl	^<<N
nl #	[@=P
nl _ #	ZB=N
no	;SOZ
no #	Y62i
no # #	[5,W
no # was	JKg3
no # which	H@aA
no :	9>Ib
no _ !	<B:e
no _ #	U8RO
no _ :	c;<V
no _ a	%J[b
no _ abonar	[a<E
no _ accept	G?NU
no _ admiten	G;N[
no _ al	Z2VM
no _ anula	JCa?
no _ appli	gW?4
no _ be	EGj5
no _ by	EGAa
no _ cobra	9s3-
no _ cobrará	If=:
no _ cobro	@k;1
no _ como	>Ua:
no _ con	BFh5
no _ cuota	Hc;I
no _ debe	YY?1
no _ debit	.BWa
no _ derecho	:KUT
no _ descuenta	7@kA
no _ diferencia	9KgA
no _ done	FT<U
no _ due	<|)"
no _ el	*:mL
no _ esta	?_PD
no _ este	T:YD
no _ exime	C>f<
no _ factura	EP]3
no _ falta	gE;8
no _ fee	Fc6L
no _ from	BEcA
no _ given	A?n*
no _ goes	1=eP
no _ ha	33iL
no _ hace	5BeV
no _ hacer	PE[9
no _ has	6Lf<
no _ hizo	KaA?
no _ hold	I=SQ
no _ importe	=f;@
no _ is	a]C:
no _ la	":Oj
no _ las	<9w%
no _ le	CfB6
no _ nada	w4"M
no _ necesario	]b2>
no _ need	cDE<
no _ ningún	_d.C
no _ no	<85l
no _ on	:Td8
no _ order	3IgP
no _ paga	5>W[
no _ pagada	@DbB
no _ pagado	<Cd@
no _ pago	5o9:
no _ pague	Ei>2
no _ pays	?Cg<
no _ podido	;Dq2
no _ por	;8jI
no _ pudo	:Dm8
no _ recibido	7]PL
no _ recibo	m56)
no _ reclama	K[@X
no _ requir	]e8.
no _ se	K>NW
no _ sin	HI=a
no _ stand	Ig::
no _ su	9Z^<
no _ tenga	GaB?
no _ than	VF8Y
no _ this	ObJ4
no _ to	wF*3
no _ transferencia	oA45
no _ un	F]9M
no _ una	F_:M
no _ volveremo	6G]T
no _ válida	EZO:
no _ válido	Z=?a
no _ was	E@NX
no _ which	H@aA
no abona	m<77
no abona la	<HcI
no abona nada	jF3A
no abonar	iY1@
no abonar en	iM7M
no action	b;Z*
no adherido	"Ag[
no alcanza	0;s3
no alcanzó	7Jj@
no balance	Zb88
no cancela	GId=
no card	8;k<
no cash	?>7i
no change	?Bk4
no charge	Uy"?
no charge to	jL19
no check	aC:J
no check need	aG?=
no claim	@IQW
no completado	<@e;
no consta	9Cg>
no constituye	Fk76
no corresponde	?a@N
no cubierta	;@e=
no cubierta por	;@e=
no cubre	)9uA
no cubre este	;Di:
no de	AD8g
no debe	aP50
no debe abonar	[a<E
no debe nada	cBD3
no devuelta	CE9e
no direct	.BWa
no direct debit	.BWa
no domiciliado	+4u:
no es	;hIG
no es necesario	]b2>
no es un	F]9M
no es una	F_:M
no es válida	EZO:
no es válido	]?6a
no está	"@~5
no está al	"E~3
no exception	LF@a
no fee	JS;X
no fee is	K]@M
no further	O^F>
no gap	aCBB
no ha	'6~(
no ha pagado	;Dg8
no hace	gE7F
no hace falta	gE;8
no hacerlo	FG?b
no haga	tL.2
no haga transferencia	oA45
no hay	D[:S
no hemo	0=kJ
no hemo podido	;Dq2
no hemo recibido	9@VV
no incluido	*:x6
no incluido en	3?jE
no incluye	@>SV
no la	=dI2
no la pague	Gg=4
no later	VF:X
no later than	VF:X
no le	1ZW3
no le exime	C>f<
no lo	4ZKW
no lo volveremo	6G]T
no longer	"iYB
no longer accept	G?NU
no longer be	EGj5
no longer hold	I=SQ
no longer pays	?Cg<
no longer stand	Ig::
no mandate	>Aj0
no me ha	KGf7
no money	E^=K
no money is	I_H@
no necesita	XK@W
no need	kJ?3
no need to	kJ?3
no nos debe	_M>:
no paga	_:Y6
no paga la	<Ap2
no paga nada	iG3E
no pagado	08WO
no pagar	sf"(
no pagar en	dI:H
no pague	ca(P
no pague esta	Gf9C
no pague este	bE;G
no paso	;Di>
no pasó	>Lh<
no payment	SqA#
no payment due	=u1&
no payment is	bV64
no payment requir	CaEC
no podrá	54aY
no proceda	fC8C
no procede	>eH2
no procede su	Ab>D
no pudimo	.>u0
no queda	bU3=
no queda nada	f>;A
no refund	D@KZ
no regularizar	KKd:
no regularizar su	KKd:
no requiere	Od6=
no requiere pago	:i?C
no se	"b[L
no se admiten	G;N[
no se anula	JDa@
no se cobra	Dk<3
no se cobrará	If=:
no se descuenta	7@kA
no se ha	4AXU
no se hace	6ClA
no se hizo	KaA?
no se la	FbF9
no se le	CfB6
no se pudo	:Dm8
no se reclama	K[@X
no show	>Ls#
no show #	H@e;
no sirve	D]N;
no sirve para	GaBE
no stand	3IgP
no stand order	3IgP
no suspende	B?NX
no suspende la	LHb@
no te	hU2D
no tenemo	@=QT
no tenemo su	FAl0
no tenga	<XVJ
no tenga en	<XVJ
no tien	aF:S
no tien que	fF:;
no tiene	rM"C
no tiene que	V]:G
no tienen	3In?
no tienen que	3In?
no una	_^:9
no use	^H?R
no volveremo	;@I^
no volveremo a	;@I^
no válida	Kc>I
no válido	Vg2*
no válido para	]Q:?
nobody	DDAc
noch	2CaY
noch #	>BM[
noch # ¤	@CRT
noch :	HK?c
noch _ beglichen	;AfB
noch _ bezahlt	DCj3
noch _ bitte	aMP;
noch _ entrichten	C>RU
noch _ zahlung	5>p/
noch _ ¤	?BLZ
noch einmal	ZQ4X
noch immer	FG?c
noch keine	9aY7
noch nicht	)WYL
noch nicht beglichen	;AfB
noch nicht bezahlt	DCj3
noch offen	.?[S
noch offene	QF]7
noch zu	U6MR
noch zu entrichten	C>RU
noch zu zahlen	Y;BV
noche	ECe;
nochmal _ bitte	XKY>
nochmal ein	XKY>
nochmal ein bitte	XKY>
nocturna	>9<e
nodig	VO7W
nog	@BcM
nog #	a=;L
nog _ #	8CUW
nog _ :	j:L/
nog _ betaald	<2ZS
nog _ betalen	J-WO
nog _ binnen	8F[P
nog _ dagen	DL:g
nog _ domiciliër	HIc;
nog _ ontvangen	1GoB
nog _ open	@Kc;
nog _ over	aAP8
nog _ overmaken	INe:
nog _ verwerkt	I?c?
nog _ via	KOc<
nog _ voldaan	/5hO
nog _ voldoen	aDJ@
nog _ wil	NOa@
nog _ ¤	@<I_
nog een	?c?Z
nog even	ZN[<
nog geen	F>VT
nog geen domiciliër	HIc;
nog iets	4=gA
nog niet	"RjO
nog niet betaald	<2ZS
nog niet binnen	8F[P
nog niet ontvangen	1GoB
nog niet verwerkt	I?c?
nog niet voldaan	/5hO
nog niet wil	NOa@
nog open	R7RO
nog open :	bAW0
nog te	V.YD
nog te betalen	J+WO
nog te voldoen	aDJ@
nog twee	7DcE
nog verschuldigd	u7+5
nog zelf	<KVS
nog zelf over	DNc?
nog zelf overmaken	INe:
nog ¤	9AZQ
nog ¤ #	9AZQ
nog één	JI@a
noi _ la	@L[M
noleggio	S7G[
noleggio fattura	Z?V9
nom	5?UX
nom de	=I:g
nombre	3M>i
nombre _ propietario	B[:U
nombre de	>8WW
nombre del	<Y<Z
nombre del propietario	B[:U
nome	79Se
non	+TfN
non _ #	F8fJ
non _ :	%GXW
non _ a	F8d?
non _ accettano	L;j9
non _ addebitato	?Ef;
non _ alcun	aL:A
non _ allegato	]FJ>
non _ allo	mH4D
non _ ancora	6EN]
non _ andato	*F_X
non _ bonifici	lB5;
non _ chiedo	AfA9
non _ come	@_R:
non _ compreso	>?YR
non _ conto	5ZSL
non _ da	;;aP
non _ dalla	6=i<
non _ deve	aQ;6
non _ domiciliata	GFe9
non _ dovuta	Cm3:
non _ dovuto	Z];D
non _ en	-bXD
non _ essere	BHhB
non _ fare	_=@L
non _ fattura	Lf;D
non _ gli	JKh4
non _ ha	B8k=
non _ il	_:3f
non _ in	[6W8
non _ l'obbligo	LK_?
non _ la	bKAM
non _ le	?aR?
non _ nel	-@r7
non _ nell'addebito	ADg<
non _ niente	f<?I
non _ nulla	k%I5
non _ paga	@b@L
non _ pagare	Rd9A
non _ pagata	Wc-X
non _ pagato	8Sg.
non _ par	<Ao2
non _ passata	JDd:
non _ per	2[T?
non _ più	+TVT
non _ potuto	A<h<
non _ questa	5a^1
non _ richiesta	Je<F
non _ richiesto	8j9?
non _ rinunciare	K<g>
non _ ripresentato	IMa@
non _ risulta	3=hG
non _ saldata	HBf>
non _ saranno	H=n/
non _ stata	-6Y_
non _ stato	?GeG
non _ sul	<HaL
non _ ticket	;EiB
non _ una	Kk7=
non _ valido	La@B
non _ verrà	:eAD
non _ versare	aGBF
non _ à	BEd@
non _ è	Kd;J
non abbiamo	<DXR
non abbiamo ancora	DLaA
non accettati	;;TX
non acquittée	"/~"
non acquittée à	II^?
non ancora	26hF
non ancora saldata	JFfB
non andato	XHP7
non andato a	XHP7
non attiva	">[Y
non attiva :	>N>d
non attivo	"@Pa
non autorizzato	BFaA
non avenu	FcA;
non avenue	Gc@G
non basta	6;p4
non c'è	c6:Z
non cambia	E?fB
non chiediamo	gB@3
non ci	hFB>
non ci deve	aQ;6
non ci risulta	3=hG
non compreso	/Ds1
non coperta	?Ce:
non copre	DBb<
non copre questa	ECa<
non costituisce	Io2A
non costituisce fattura	Lh9E
non costituisce richiesta	Je<F
non deve	dF;G
non deve fare	Y=EO
non deve versare	aGBF
non disdetta	K>g=
non domiciliata	=De?
non dovuto	=eC4
non débitée	@8i7
non décommandé	G>VT
non effettuare	=dAM
non effettui	YY;F
non eseguito	Hd=?
non esente	63r.
non faccia	qA0:
non faccia bonifici	lB5;
non facciamo	KMd>
non facciamo addebiti	KMd>
non ha	2:oB
non ha potuto	A=g=
non hanno	-Es<
non il	a>J0
non la	A;dG
non le	5aP9
non le verrà	:eAD
non mis	?[=U
non mis en	?[=U
non occorre	d]9=
non oltre	FJ=e
non oltre il	GK=e
non paga	a0LN
non paga il	5OjN
non paga più	7?m9
non pagare	cv"(
non pagare allo	nH0K
non pagata	1.iD
non pagato	25o?
non paghi	GeB9
non paghi questa	Jf:C
non paiement	MG=d
non payment	C6ZV
non payé	>LAc
non più	-kG7
non più valido	La@B
non possiamo	K<g>
non possiamo rinunciare	K<g>
non pris	9@m;
non pris en	9@m;
non prise	@GRR
non prise en	@GRR
non présentation	JRX7
non présentée	EFc=
non può	?CK]
non può essere	CJi8
non refundable	MKAa
non remboursé	IAf:
non resta	k?6F
non resta nulla	k?6F
non richiede	aO9?
non riconosciuto	9=l4
non riscosso	26V]
non risulta	-@Ta
non risulta pagato	:Fk4
non riuscito	*=z4
non riuscito :	7IhC
non saldata	?<h<
non sarà	>GaR
non sarà ripresentato	IMa@
non serve	dM>?
non si	?WOL
non si accettano	L;j9
non si è	Kd;J
non soldé	>Ao4
non sono	LI];
non sono in	3Jj@
non sospende il	GDg9
non sospende l'obbligo	LK_?
non surtaxé	KB>a
non tenerne	L_H>
non tenerne conto	L_H>
non tenga	6PaM
non tenga conto	6PaM
non trattenuto	9Fg?
non une	GZT7
non usi	gJ<:
non utilizzare	je(3
non utilizzare il	jE6@
non utilizzare la	cK=F
non utilizzare per	<h:;
non utilizzi	ZIQ>
non va	jj%+
non va pagata	]h03
non vale	@_R:
non vale come	@_R:
non valido	F_K6
non valido per	Hf;A
non validé	II@[
non vanno	=k86
non versare	aF>W
non viene	0=mD
non è	*_TO
non è allegato	]FJ>
non è andato	*F_X
non è compreso	>?YR
non è domiciliata	GFe9
non è dovuta	Ce=;
non è passata	JDd:
non è più	=VY:
non è richiesto	:g<@
non è stata	-6Y_
non è stato	?GeG
non è una	Kk7=
none	G;Il
none #	.?*~
none _ #	?KDe
none on	9KcF
nonna	VEW8
nonostante	FF;f
nonpayment	HH@^
nooit	>XHT
nooit meer	GGe9
noon	DJCd
noor	<=?j
noord	<=8i
nor	LH>a
nord	@<?d
nordhorn	EDCa
noreen	DCCa
norma	<D3n
normal	a@>K
norte	B@De
northbound	:DDg
northern	;<Cf
northfield	n>76
northfield _ trust	n@71
northfield school	TFV;
northfield school trust	TFV;
nos	RD<b
nos _ devuelto	7>VW
nos _ directamente	bE>@
nos _ el	6EPb
nos _ nada	^J<J
nos _ paga	dL<C
nos _ que	FKe;
nos abona	_JL<
nos consta	=Fl6
nos debe	]L:M
nos debe nada	_M>:
nos ha	U>KU
nos ha devuelto	7>VW
nos lo	aH1Q
nos lo paga	dL<C
nos soin	[F9V
nosotro	HE3i
nostra	:bBL
nostra fattura	Ca<V
nostra lettera	@]Q;
nostri	A@E_
nostro	@6VW
nostro _ :	?DTP
nostro _ chf	DFl.
nostro credito	CW5c
nostro favore	<?_I
nostro favore chf	DFl.
not	1LaZ
not _ :	<HFa
not _ a	lE1?
not _ ahead	JYT=
not _ as	LBaE
not _ bill	R}0"
not _ by	&AeQ
not _ cancell	NAaC
not _ cash	4CSa
not _ charg	;^^/
not _ deduct	MLd>
not _ demand	In1?
not _ direct	_:MH
not _ from	aX;D
not _ in	*4__
not _ invoice	Gh@6
not _ it	?RVP
not _ on	EZa>
not _ paid	2:N[
not _ pay	NEa?
not _ payment	ae0I
not _ place	E]R<
not _ real	M_@D
not _ receiv	<Eh=
not _ request	fS.=
not _ settl	6;i:
not _ tax	DCc3
not _ than	GJAc
not _ the	(EfN
not _ this	2>u=
not _ to	2OUV
not _ twice	TV?R
not _ up	9B@g
not _ vat	A=f8
not _ with	LI?_
not _ yet	7UVI
not _ you	kK59
not _ your	CAh@
not _ ¤	4aPS
not a	Uf@8
not a bill	W~"(
not a demand	In1?
not a real	M_@D
not a request	fS.=
not a tax	DCc3
not a vat	A=f8
not an	Gk5:
not an invoice	Gk59
not answer	MJc>
not approv	=<n0
not be	9B]P
not be deduct	MLd>
not been	(AZ[
not been cancell	NAaC
not been charg	;_Z0
not been paid	9EH_
not been receiv	<F]L
not bulk	AFe=
not bulk bill	AFe=
not charge	HLb?
not charge it	HLb?
not clear	>>i4
not collect	XIM=
not cover	"?nE
not cover by	*EbH
not cover the	ILb<
not cover this	CKh5
not currently	<FgB
not currently pay	<FgB
not enroll	0?RV
not enroll in	>G^G
not for	Tg1I
not for payment	=j;5
not go	>WMS
not go ahead	JYT=
not have	FXV;
not have to	FYX8
not in	E@:g
not includ	9GZU
not issu	Dn:.
not later	GJAc
not later than	GJAc
not leave	<KaM
not mail	_JB@
not mail a	_JB@
not paid	>>x/
not paid for	GL?a
not paid on	MMa>
not paid yet	GCbA
not pay by	;Fs/
not pay this	C_[4
not pay your	aHH@
not receiv	?BZN
not receive	ILa@
not receive your	ILa@
not remit	bI82
not return	I>8h
not send	a@;Q
not send a	jI69
not send cash	5DU_
not send payment	eI>8
not send us	RMY:
not settl	D=h7
not take	9]^B
not the	=>VT
not valid	FbA=
not valid for	FaCA
not write	J?bA
not yet	1LUS
not yet paid	>=YL
not yet receiv	MLk4
nota #	/;/p
nota # #	=CBd
nota :	aFP4
nota _ #	/RDY
nota _ aan	UMU>
nota _ afreken	_AL=
nota _ credito	=cP/
nota _ crédito	7tI"
nota _ de	Q9bE
nota _ in	<EaN
nota _ niet	FdAE
nota _ ons	BLd?
nota _ u	6d[3
nota _ uw	<=L]
nota _ vergo	VGS@
nota _ vervallen	BP]?
nota _ wij	=aH?
nota _ zelf	FIaA
nota betaalt	?Mf@
nota betaalt u	?Mf@
nota de	0nM0
nota de crédito	7tI"
nota di	;hO)
nota di credito	=cP/
nota is	_ZA>
nota is vervallen	BP]?
nota maar	FGb/
nota niet	4AjE
nota op	8@dH
nota spese	^@AL
nota van	W2WM
nota van #	D7ZT
nota van afreken	_AL=
nota vergo	bC?C
nota voor	SG?[
nota zelf	7?L]
nota's	::Jb
notadatum	:CFj
notaio	[=U8
notaire	EFCa
notanummer	DE@a
notarial	B=Dg
notariskosten	_AL=
notarkosten	VEU=
notaría	]<DL
note	0dDH
note #	=51n
note :	Da:H
note _ #	9JaL
note _ crédit	>t@+
note _ invoice	An62
note cn	?X]6
note cn #	?X]6
note d'honorair	NO,c
note de	>t@+
note de crédit	>t@+
note du	EG^=
note du #	EG^=
note for	FV9T
note that	d>:F
noth	~g""
noth _ due	]a;7
noth _ is	Yb@8
noth _ on	b@>C
noth _ pay	ga),
noth _ to	pF51
noth _ you	bJBE
noth for	]j=/
noth for you	dKE@
noth further	lU3:
noth further due	c:FD
noth further to	gHE9
noth is	Nk57
noth is due	Cg>:
noth left	fK8A
noth left to	fK8A
noth outstand	Z;_1
noth outstand on	b@>C
noth to	i_'1
noth to pay	ga),
notic	CA@e
notice	3QJ]
notice #	>B>l
notice # #	DCBf
notice :	@;O^
notice : #	GLCc
notice _ :	DMGa
notice _ assessment	A;_C
notice _ at	MKa?
notice _ been	Kd>>
notice _ cancellation	KC6g
notice _ charg	JJaC
notice _ fine	LJ?b
notice _ on	?bA?
notice _ termination	LJa?
notice charg	HIc=
notice charg at	MKa?
notice date	FKEb
notice fee	LH@^
notice for	FHDd
notice has	Kd>>
notice has been	Kd>>
notice hw	G@@c
notice hw #	G@@c
notice in	NN@a
notice is	Ja6U
notice no	HI=a
notice of	<6QY
notice of assessment	A;_C
notice of cancellation	LE9e
notice of fine	LJ?b
notice of termination	LJa?
notice quash	;q*2
notice stand	G3k6
notice to	ADGb
notice tw	W@W:
notice tw #	W@W:
notice will	E>YP
notice wk	@][9
notice wk #	@][9
notifica	>=PW
notifica _ #	HGBa
notifica ¤	HGBa
notifica ¤ #	HGBa
notificada	I^S?
notification	W>TI
notificato	==6o
notificato _ #	CBFc
notificato il	?>?h
notificato il #	CBFc
notre	,TaI
notre _ :	=@Dh
notre _ client	LL^?
notre _ d'honorair	_I?P
notre _ de	HY9S
notre _ du	<FTZ
notre _ est	Cd;=
notre compte	=HSa
notre facture	DL?_
notre facture du	GS<X
notre faveur	-8aO
notre huissier	F>g7
notre note	Y=ZG
notre note d'honorair	_I?P
notre passage	aGC@
notre relance	Ee<;
notre service client	LL^?
notre site	:FhA
notte	C?Cb
nous _ #	^A9U
nous _ annulé	[>Z9
nous _ au	>h8:
nous _ aux	IaK:
nous _ directement	jH<<
nous _ donc	6a[A
nous _ encore	=GZO
nous _ la	b?HJ
nous _ parvenir	FL@d
nous _ plus	UV@I
nous _ prion	>IPZ
nous _ que	>CcA
nous _ rembourseron	?Ff;
nous _ revenu	BJb@
nous _ rien	]7LW
nous _ réglé	ZMN?
nous _ zero	n?28
nous _ à	4m8>
nous a réglé	ZMN?
nous avon	S9A_
nous avon annulé	[>Z9
nous devez	bMB;
nous débiteron	aJH@
nous débiteron votre	aJH@
nous en	=YUF
nous encaisseron	aI@L
nous encaisseron #	dI@=
nous est	Q;_=
nous est bien	aHI9
nous est revenu	BJb@
nous faire	GL?a
nous faire parvenir	FL@d
nous l'attendon	CMa@
nous n'avon	1AaN
nous ne	<,kM
nous paie	aICA
nous parvenir	FJCa
nous renonçon	/z6)
nous renonçon au	?i98
nous renonçon aux	IaK:
nous renonçon à	4m9;
nous retiron	=u,.
nous retourner	DEl8
nous règle	jD1P
nous règle directement	bLBC
nous régler	BH8f
nous réglon	RJX?
nous réglon le	RJX?
nous un	@Dg:
nous verse	bE@F
nous verser	a?T4
nous versera	eK?=
nous vous prion	>IPZ
nous vous rembourseron	?Ff;
nouveau	F5lC
nouveau _ est	GGbA
nouveau montant	RBj/
nouveau montant est	GGbA
nouvel	>XMQ
nouvel avis	La>N
nouvelle	Bc>F
nov	;IO_
nov # #	?FBe
nov # :	BO=f
nov # ¤	_Aa6
nov _ #	;FAi
nov _ :	BO=f
nov _ ¤	]>X?
november	+><{
november #	CF7n
november :	IIAa
november _ #	=F9m
november _ december	AFf=
november _ wir	AIaC
november _ ¤	JI>c
november bill	?Mg9
november ¤	@L>e
november ¤ #	@L>e
novembre	;N+w
novembre #	:<3u
novembre _ #	KF;e
novembre _ :	HM:g
novembre e	IFAb
noviembre	A::k
noviembre y	HL?b
now	8LT[
now :	?KOU
now : ¤	?KOU
now _ #	AI:i
now _ by	5Do7
now _ the	?CG^
now _ to	1AjA
now _ up	YIW@
now _ you	@HWP
now _ ¤	a;BT
now a	?EWT
now ask	KKaA
now due	67Va
now fall	>Gd@
now fall to	>Gd>
now for	?IEa
now nil	<m25
now on	@OaF
now owing	5AYP
now payable	U7b0
now payable by	5Jm7
now that	AS>[
now your	@Jc@
noé	DDBb
nr	AR<^
nr #	DV@V
nr # #	/[GO
nr # bitte	BBdB
nr # h	IAGa
nr # vom	CaHC
nr _ #	.ZDR
nr _ bitte	BBdB
nr _ h	IAGa
nr _ vom	CaHC
ns	aa==
nsf	>Ao/
nsw	CBDa
nu	.QCe
nu niet	I[;P
nu opeisbaar	BDb>
nuestra _ del	Gd>@
nuestra _ le	^?@O
nuestra _ o	LN>b
nuestra cuenta	@JZV
nuestra empresa	^?@O
nuestra empresa le	^?@O
nuestra factura	Hd?<
nuestra factura del	Hd?<
nuestra web	AIaE
nuestro	0'bY
nuestro abogado	B/eP
nuestro favor	:CWQ
nuevamente	0:hP
nuevo	02fJ
nuevo _ #	@EaH
nuit	5<[g
nul	id%1
nul _ non	FcA;
nul et	FcA;
nul et non	FcA;
nula	5t5+
nulfactuur	7p80
nulla	~J"(
nulla :	aJDG
nulla _ dovuto	Fg<A
nulla _ nostra	@]Q;
nulla _ pagare	]_7:
nulla _ versare	g?;0
nulla a	eA;=
nulla da	nM/)
nulla da pagare	]_7:
nulla da versare	g?;0
nulla la	@]Q;
nulla la nostra	@]Q;
nulla è	Tc9=
nulla è dovuto	Fg<A
nulle	Fb;Q
nulle _ non	Gc@G
nulle et	Gc@G
nulle et non	Gc@G
nullo	4pQ+
nullo _ presente	FIh7
nullo il	FIh7
nullo il presente	FIh7
nullo questo	HMa@
number	*E;u
number #	>L;c
number :	CFCg
number _ #	=V>a
number _ payment	=M=f
number _ you	JIBa
number and	HKg9
number of	<L=h
number of payment	=M=f
number with	HJ>a
numero	38Cn
numero _ #	DKGa
numero cliente	GH@^
numerosa	8aGN
numerosa _ categoría	FLa<
numerosa de	FLa<
numerosa de categoría	FLa<
nummer	3DMa
nummer #	>TUH
nummerplaat	<CDf
nummerplaat #	=EDe
numéro	84Gn
numéro _ commande	DK@a
numéro de	>B6k
numéro de commande	DK@a
numéro fiscal	C@<e
numéro spéciaux	=Ab@
nun	D>aG
nuora	d;T/
nuoto	aa8:
nuova	Ag>E
nuova _ non	La?H
nuova fattura	Ka@E
nuovo	2Ri:
nuovo _ ¤	H?c>
nuovo importo	96s-
nuovo importo ¤	H?c>
nur	2ai9
nur _ alte	;MeB
nur _ den	JY=U
nur _ die	GBaE
nur _ diese	MCh5
nur _ erste	EW?V
nur _ ihre	X]4:
nur _ ihrer	Ud:=
nur _ information	Lk28
nur _ kenntni	i>;=
nur _ teil	8Gl8
nur _ zollzwecke	Bb=@
nur an	IIa?
nur die	1X_L
nur die alte	;MeB
nur diese	K0pC
nur dorthin	B<f;
nur einen	FIa@
nur einen teil	FIa@
nur für	Qg78
nur für ihre	X]4:
nur für zollzwecke	Bb=@
nur mit	><7j
nur nach	A?QT
nur noch	HAeC
nur teilweise	2Bm=
nur zu	Ud:=
nur zu ihrer	Ud:=
nur zum	9HXY
nur zur	[m01
nur zur information	Mg4<
nur zur kenntni	eA??
nuria	?>@c
nurs	Z4:U
nurs home	^?@I
nursery	A?@f
nutzen	ABg6
nutzen _ das	DGa>
nutzen sie	CGb=
nutzen sie das	DGa>
nv	T;<X
nº	Z74P
nº #	_;=F
nächste	^60T
nächste _ #	gG8C
nächste _ :	]E6K
nächste abbuchung	fIB8
nächste abbuchung #	cJC<
nächste hu	;JEd
nächste rate	=JVV
nächsten	aAc+
nächsten _ eine	9XWE
nächsten _ von	aK@E
nächsten rechnung	DCh;
nächsten tagen	dT=<
né _ #	CGIa
né le	CGIa
né le #	CGIa
néant	aGS0
nécessaire	pA1<
née	9@_[
née _ #	?JHb
née le	>IEd
née le #	?JHb
nómina	r0Q"
nómina :	bCD5
nómina _ #	bIC<
nómina _ en	;Ih=
nötig	WO=T
número	7<W[
número _ cliente	JGBa
número _ cuenta	ABk2
número _ factura	KJ@^
número de	4=Wa
número de cliente	JGBa
número de cuenta	ABk2
número de factura	KJ@^
o	"7Oz
o _ al	?HZP
o _ cualquier	MNf8
o _ dall'area	BIbA
o _ en	@M=c
o _ in	@M[Q
o _ la	CKBd
o _ mecánica	FBe8
o _ poste	@Og9
o _ transferencia	2HEd
o _ tre	;Hh9
o a	HIg7
o alle	@Og9
o alle poste	@Og9
o bonifico	:EeA
o cajero	@Lg6
o carta	KGc<
o con	8GXY
o conto	=MEa
o d	DIc>
o e	HF?a
o en	>DI_
o en cualquier	MNf8
o en la	DMEa
o in	;GcB
o in tre	;Hh9
o parcialmente	KHa>
o por	1ECg
o por transferencia	2HEd
o tarjeta	?M6g
oak	JEEa
obbligato	?=@f
oben	>F<e
ober	A><f
oberaabach	=CIc
obermoser	V::Q
obigen	MFY@
obigen betrag	MFY@
objection	B@;i
objekt	:ADk
objekt :	?EEf
objet	1t#R
objet :	8U-h
objeto	FCGa
oblig	LNCa
obligación _ pago	F^M>
obligación de pago	F^M>
obligatoire	CDBb
obra #	EE@f
obra # hora	KFBb
obra _ #	:KXV
obra _ el	e>7A
obra _ hora	KFBb
obra social	]=L;
obsèqu	[F>U
occorre	aaK4
occulta	?YR<
occupanti	?A>g
occupanti #	BCBb
occupez	aEDC
occupez _ rien	aEDC
occupez de	aEDC
occupez de rien	aEDC
occupier	>eB=
ocho	HLd@
ocho semana	IMaA
ochoa	?BAe
ocmw	e%j*
ocmw _ de	]=R5
ocmw komt	B@j5
oct	VE8]
oct #	[F<R
oct # #	?JLc
oct _ #	?JLc
october	=>Co
october #	6E?q
october you	aOHA
octobre	P=OT
octobre #	RC4Y
octobre # :	0M<l
octobre :	UBU7
octobre : prélèvement	JF_2
octobre _ #	^J?I
octobre _ :	-LVY
octobre _ prélèvement	JF_2
octubre : #	+HaY
octubre _ #	*HaZ
od	BE?b
oder	,2^X
oder _ ?	FJa?
oder _ karte	:GWR
oder _ können	_Fa4
oder _ überweisung	EMaB
oder beihilfestelle	FIaA
oder ebill	ELaA
oder lsv	HOa?
oder mit	:GWR
oder mit karte	:GWR
oder paypal	?Ke9
oder per	EMaB
oder per überweisung	EMaB
oder überweisung	:GDa
odile	CCDb
oelze	ALIb
of # #	a:MF
of # :	:NDd
of # april	XB^<
of # february	b^=<
of # june	KYU@
of # may	e8Q6
of _ :	T?;X
of _ account	R@KS
of _ and	GGGa
of _ april	_B]8
of _ balance	GGaA
of _ bij	;KVa
of _ bill	Af]*
of _ by	eMM;
of _ charge	:Ti1
of _ cheque	CGi8
of _ cost	AKb>
of _ de	XF_9
of _ donat	?h>6
of _ february	b^=<
of _ for	@E8h
of _ from	>@cE
of _ het	DK@c
of _ invoice	aK>R
of _ is	H[[=
of _ june	KYU@
of _ late	IHCa
of _ may	e8Q6
of _ next	GaL5
of _ no	@ObH
of _ notice	EK=h
of _ order	M:e5
of _ original	MJ7i
of _ pay	aIX<
of _ payment	Q<d8
of _ placement	VKW>
of _ rent	lJG-
of _ so	EI?f
of _ student	a?:H
of _ to	dK8J
of a	>aQF
of a bill	BZZ:
of account	66iF
of assessment	?=]F
of assessment #	HKBd
of bill	;EKa
of book	d=c/
of cancellation	LE9e
of cancellation for	MI<a
of claim	HZ8[
of completion	LK=b
of december	@LIc
of earning	PLa:
of earning order	ULY=
of een	:Ej:
of fine	LJ?b
of grace	GJ>d
of hour	?d@<
of in	7JeJ
of invoice	DbY6
of invoice #	HdJ;
of issue	CMGd
of it	=I@g
of january	AJIf
of january #	BMMa
of met	>If=
of met de	>If=
of other	KKaB
of our	FEc@
of overmaken	@FWQ
of payment	aABC
of payment :	eF5?
of per	5K_T
of per bank	5K_T
of rs	WH;S
of rs #	WH;S
of service	;Cj=
of service #	ENFa
of service :	FOFa
of ten	aAV8
of termination	LJa?
of termination :	LJa?
of the	U;OV
of the deposit	aLEA
of the late	IHCa
of this bill	JIa>
of this invoice	fS1Q
of this notice	FL=h
of this placement	VKW>
of this rent	eJH6
of uitker	@MRT
of up	NN?b
of up to	NN?b
of via	?K=e
of which	EN>c
of work	IBIa
of you	DH?b
of your	_KU:
of your #	ZKN?
of your account	ZC9S
of your bank	aNJ?
of your cheque	DHd=
of your pay	aIX<
off	;Xi5
off #	/_2R
off _ #	Ya^0
off _ card	fEL:
off _ late	LEa@
off _ so	EYZ8
off _ the	;c8Q
off _ this	.:Oc
off _ wage	R:SQ
off _ ¤	7TaA
off agreement	WMW=
off by	Ab@A
off enroll	@Kh7
off for	5CLa
off for this	6DLa
off leav	EGaE
off leav ¤	EGaE
off on	^B9K
off on #	bF>C
off or	LLb>
off pay	2Ku,
off period	FYW=
off period so	GZQ@
off so	?^6W
off the late	LEa@
off this	B^P@
off to	EIFa
off what	aAX3
off your	n<D:
off your card	eK>?
off your wage	R:SQ
offen	L?QT
offen #	#Dp>
offen # ¤	0Ln6
offen :	)?YN
offen : #	.@g=
offen _ #	)8aG
offen _ ¤	lCA-
offen ist	@iA2
offen sind	@FE_
offen zero	|A"6
offen zero ¤	uD*:
offence	4?:k
offence :	@MCd
offence _ #	@DKd
offene	T0YA
offene posten	S8WE
offenen	d:C2
offener	Q9VE
offener _ :	NDf5
offener _ nach	QMV?
offener _ zero	uD)8
offener betrag	K:aC
offener betrag :	.Hn8
offener betrag nach	QMV?
offener betrag zero	uD)8
offer	=48o
offer to	DACb
offert	DxC*
offert _ #	Fa3S
offert _ la	D_F=
offert par	D_F=
offert par la	D_F=
offerta	9U3Y
offerte	(zj"
offerte _ factuur	Ld<H
offerte geen	Ld<H
offerte geen factuur	Ld<H
offerto	;k:4
office	3WA_
office _ #	@DGf
office _ at	HMf9
office _ the	GBCa
office _ to	MOb?
office before the	ONb>
office clos	GBMc
office copy	;o<1
office monday	OOe;
office monday to	OOe;
office notarial	F>Ed
office or	WJ[>
office or at	HMf9
office visit	DDBc
officier	E[R<
officier _ justitie	E[R<
officier van	E[R<
officier van justitie	E[R<
officina	@?6j
offre	2Z_A
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	h::?
offset against	h::?
oficial	A?@d
oficial de	B@Dc
oficina	0<X_
oficio	^^9=
oficio con	bCA@
og	??;e
og link	HFAa
oggetto	9R3k
oggetto :	::4q
oggi	FBaD
ogni	O:Ga
ogni anno	XJ?V
ogni mese	eIL/
ohne	)PDa
ohne _ gültig	H@PX
ohne bankeinzug	<Dm1
ohne berechnung	IbB;
ohne unterschrift	H@PX
ohne unterschrift gültig	H@PX
ohne weitere	BE:f
ohne wert	Jh@5
ok	a9(N
okafor	>?6m
oktober	><Oa
oktober #	=DFd
oktober :	RHY4
ola	AHFa
olave's	EIFa
olbia	9FGh
old	4-hE
old _ :	>Bm3
old forge	DGBa
olivier	>BHf
ollerenshaw	gGDH
olmedo	;=Ah
olmo	;<Ak
olmo #	@CHd
oltmann	BE>f
oltre _ #	FH?c
oltre _ termini	ICf:
oltre i	GBd=
oltre i termini	ICf:
oltre il	GK=e
olvídese	HKaB
olvídese de	HKaB
om	D9Oa
om #	BF@f
om _ betalen	Q?;a
om _ ideal	JK;c
om _ u	=@d@
om de	DL@a
om deze	hC<2
om dit	aI;Q
om dit bedrag	aK>H
om het	=K[W
om kwijtscheld	EP^>
om met	?E7j
om met ideal	JK;c
om te	J<8e
om te betalen	Q?;a
om uw	JI:d
oma	kE<5
omaggio	2~E"
ombudsman	GJ<g
omdat	9:>g
omgev	EF:e
omiso	@_EJ
omiso de	A]P:
omschrijv	?9>g
omstreek	tC61
omstreek #	fED;
omstreek # maart	aKH>
omstreek _ #	eK<=
omstreek _ maart	aKH>
on #	aN>O
on # #	DEEc
on # august	aHa0
on # december	LN1a
on # feb	QC>V
on # february	S[7M
on # jan	LD>a
on # january	UB5W
on # july	bF>G
on # june	aCU;
on # mar	>LHd
on # may	iVM"
on # nov	AJFd
on # november	RE@Y
on # october	YH@N
on # september	Uc?>
on :	II=b
on _ #	aD=X
on _ :	X>>V
on _ ;	:JcG
on _ after	eKF=
on _ already	FJf:
on _ amount	S9a3
on _ and	aLDF
on _ as	aMGA
on _ august	aHa0
on _ back	?EUS
on _ before	BJCj
on _ bill	[4KV
on _ card	^D2O
on _ charg	pJ1=
on _ check	XJ=S
on _ date	fJI9
on _ day	;CJb
on _ debit	PG^9
on _ december	JN1c
on _ document	BbA@
on _ due	jK:=
on _ ending	aHK6
on _ expir	9Di5
on _ feb	QC>V
on _ february	S[7M
on _ first	CJEa
on _ has	VJV7
on _ house	;iD8
on _ jan	KD>]
on _ january	VB5V
on _ july	bF>G
on _ june	aCU;
on _ last	]K:Q
on _ late	AS?Z
on _ mar	>LHd
on _ may	iVM"
on _ next	:I>i
on _ nov	AJFd
on _ november	RE@Y
on _ october	YH@N
on _ of	S7f<
on _ own	^BT9
on _ payment	@LK]
on _ phone	=F[U
on _ please	IMaA
on _ property	YJQ>
on _ september	Uc?>
on _ shelf	HgF9
on _ so	<K]M
on _ statement	PHb;
on _ tariff	BJaA
on _ this	aA[>
on _ to	A;k4
on _ usual	fFE9
on _ visa	sG1/
on _ way	JbB@
on _ with	7CAi
on account	->Ks
on account already	FJf:
on account for	@MDd
on anyth	EJ@b
on card ending	aHK8
on collection	?I^G
on completion	7Jp0
on delivery	aEX4
on delivery :	aIN9
on direct	PG^9
on direct debit	PG^9
on est	^D>N
on february	a@>D
on february #	a@>D
on file	X4h.
on file charg	pJ1=
on file expir	9Di5
on file for	YE^:
on file has	VJV7
on file please	IMaA
on for	eJ>?
on friday as	aMGA
on hold	:=V[
on it	4eV?
on its	MeD6
on its way	MeD6
on jan	@M@b
on jan #	@M@b
on january	SA>S
on january #	SA>S
on june	cL@C
on june #	cL@C
on march	bIH?
on march #	bIH?
on monday	_F9M
on no	ZG=S
on or	cJCH
on or after	fLG<
on or before	BJCj
on oublie	@d?@
on our	9dO@
on overdue	>Cd9
on passe	cGC=
on payment of	aKG@
on purchas	JL;e
on receipt	76fH
on receipt of	99aN
on request	7?VT
on sunday	>EHb
on the	XN7U
on the #	cGT:
on the back	?EUS
on the card	TL9Y
on the day	>C?h
on the due	jK9<
on the first	CJEa
on the house	;iD8
on the phone	@I_M
on the visa	bMA@
on their	aE<M
on this	VQZ6
on this account	^UE=
on this bill	e3S:
on this document	BbA@
on this property	ZJQ=
on this tariff	BJaA
on thursday	CIBc
on time	,Bo=
on top	YL@O
on vous	]I=R
on we	aOLA
on your account	J;Ka
on your card	^F?G
on your statement	QIc:
onbetaald	60o7
once	%DiP
once _ charge	@J_G
once _ has	=DeB
once _ have	9EjB
once the	/Ql;
once you	;JeD
once you have	:Jg@
onder	BfDL
onder _ #	Kl7:
onder _ eigen	8?[O
onder _ reken	W?V;
onder _ van	AJEb
onder fabrieksgarantie	W?V;
onder fabrieksgarantie reken	W?V;
onder garantie	FaA@
onder rembour	S<f0
onder uw	8?[O
onder uw eigen	8?[O
onder vermeld	AJEb
onder vermeld van	AJEb
onderhoud	b:2W
onderlinge	@;Ac
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	<A7k
onderwerp :	<A7k
one	=PH^
one #	EMFa
one ?	JDcA
one _ and	FFBb
one _ on	]SD@
one _ the	Xd:E
one _ ¤	>EEi
one and	IDaF
one at	aLEA
one at the	aLEA
one instead	H8RW
one is	E[U>
one off	?Jp+
one time	H?O]
one to	>JK]
one up	@^W9
one yourself	KIf=
oneri	?;7n
oneri di	A@;h
ongedaan	KeO3
ongegrond	=+kB
ongegrond _ boete	H?h7
ongegrond de	FBf8
ongegrond verklaard	I8j7
ongeldig	4u4+
ongeluk	<cCG
ongeluk _ u	=^JL
ongeluk verstuurd	=^JL
ongeluk verstuurd u	=^JL
oninbaar	*n@5
online	9>aQ
online _ phone	JN9g
online _ the	FK?b
online betaald	rN-@
online bezahlt	UEW?
online by phone	JN9g
only	Is6=
only ;	^A@W
only _ a	Lk3A
only _ for	@O=]
only _ is	Ja@F
only _ payment	BcCE
only _ the	e@GA
only no	<c?J
only no payment	BcCE
only not	Fp19
only not a	Lk3A
only the	@;s1
only this	Ja@F
only this is	Ja@F
onmiddellijk	H>]H
onorari	[?U7
onorario	La;I
onrechte	:l<7
onrechte _ u	?dAG
onrechte verstuurd	CeB;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	7=Sa
ons :	=aY=
ons _ #	.<cZ
ons _ :	+cIS
ons _ ;	ULV<
ons _ dan	>OcI
ons _ het	=HaU
ons _ is	]>3Y
ons _ meer	j4B@
ons _ verschuldigd	.m:=
ons _ zijn	LPc>
ons _ ¤	?KTT
ons af	[DT=
ons binnen is	BO=e
ons binnen zijn	LPc>
ons dan	HI=a
ons de	SF@]
ons en	6Gn8
ons gemachtigd	QH[9
ons gemachtigd dan	>OcI
ons honorarium	_IM?
ons kantoor	L?P[
ons kenmerk	=CEc
ons niet	cQ.A
ons niet meer	j4B@
ons niet verschuldigd	.m:=
ons nog	3:dH
ons op	b>8G
ons over	eH:D
ons voordeel	@EUQ
ons voordeel :	@EUQ
ons ¤	Q>KY
ons ¤ #	6>Za
ont	Z[?B
ont été	^f%<
ontario	GECa
ontlenen	Ld@;
ontoereikend	35|'
ontoereikend _ te	AFh9
ontoereikend bij	AFh9
ontoereikend bij te	AFh9
ontvangen	f7O:
ontvangen #	?C*j
ontvangen # #	3J9o
ontvangen :	cE?E
ontvangen : ¤	cE?E
ontvangen _ #	T>KQ
ontvangen _ :	>Ng:
ontvangen _ de	eK:=
ontvangen _ mei	VHZ<
ontvangen _ staat	TEU@
ontvangen _ u	3Mo9
ontvangen _ ¤	iE9B
ontvangen betal	XNV6
ontvangen betal :	>Ng:
ontvangen dank	3Nq5
ontvangen dank u	3Nq5
ontvangen er	YEV;
ontvangen hartelijk	SMR;
ontvangen hartelijk dank	SMR;
ontvangen uw	cO9Q
ontvangen ¤	a@O-
ontvangen ¤ #	a@O-
ontvanger	=B@c
ontvangst	98aJ
ontvangst _ uw	FCc<
ontvangst van uw	FCc<
ontvangt	5Z^E
ontvangt _ een	>?F_
ontvangt _ nota	O<<a
ontvangt deze	O<<a
ontvangt deze nota	O<<a
ontvangt een	=aQJ
ontvangt u	5<t=
onze	/^5h
onze _ is	CE=f
onze _ van	7ba;
onze factuur	J^L=
onze reken	@a7X
onze reken van	Ka>B
ook	7/=t
ook _ aan	>BXO
ook _ u	IEm+
ook als	IEm+
ook als u	IEm+
ook een	9F]L
ook voor	_<9Z
oost	BADa
oostende	=CHg
oosterwaard	aH=F
op	TRX?
op #	_UK;
op # #	QbL@
op # april	;A^_
op # augustu	SI9X
op # december	U6,Z
op # februari	^7%S
op # geweigerd	;JaG
op # is	4H[V
op # januari	[7IJ
op # juli	@BdB
op # juni	bFG?
op # maart	N<3a
op # november	AB8i
op # wordt	aN@I
op :	Z>2X
op : #	bL=B
op _ #	Dp?C
op _ :	PD:_
op _ april	;A^_
op _ augustu	SI9X
op _ betalen	Be?L
op _ borg	jI5?
op _ december	U6,Z
op _ eerste	bJH<
op _ en	A@>e
op _ februari	^7%S
op _ geld	CBb>
op _ geweigerd	;JaG
op _ is	4HYY
op _ januari	[7IJ
op _ juli	@BdB
op _ juni	dDC?
op _ kaart	2As&
op _ lening	BIaG
op _ loon	PFa?
op _ maart	T<1a
op _ niet	->m8
op _ nota	g@A3
op _ november	AB8i
op _ reken	@<Mf
op _ uitker	hE?;
op _ van	ZIZ2
op _ verkoopopbrengst	_IM?
op _ vervaldag	]CV>
op _ verzoek	CBf<
op _ wordt	aN@I
op aanvraag	?C^G
op afbetal	?H@b
op de	Z2VH
op de #	ZC_(
op de eerste	bJH;
op de nota	a@L>
op de verkoopopbrengst	_IM?
op de vervaldag	aIGF
op deze	cEE3
op heden	C@d@
op het	4NaT
op leidingwater	>H>g
op letten	H_@C
op maandag	AADa
op naam	5@^[
op of	eJ:@
op onze	9>Em
op onze reken	AC?i
op pensioen	_>P;
op reken	X3]:
op reken van	h8I,
op salari	l<A3
op salari niet	>GdC
op te	@h6B
op tijd	8AKa
op uw	^<d(
op uw borg	jI5?
op uw lening	BIaG
op uw loon	PFa?
op uw reken	SGX<
op uw uitker	aJAD
op uw verzoek	CBf<
op vrijdag	C@Bd
op vrijdag #	D@Db
op woensdag	AA=f
op woensdag #	CGEa
opdracht	R8FX
opdrachtgever	=6ZX
opdrachtgever :	B@?c
opeisbaar	>@XS
open	D+aS
open #	@HDf
open :	bAN<
open : ¤	(Hj>
open _ #	"?nO
open _ the	NOa?
open _ to	JI=c
open _ zero	d;M*
open _ ¤	'EZQ
open again	<Ke>
open balance	07eK
open monday	KJ>a
open monday to	KJ>a
open van	IGc;
open ¤	aDQ:
open ¤ #	"FsA
open ¤ zero	}K";
openstaand	VBZ:
openstaand :	^>X6
openstaand : ¤	)GdF
openstaand _ #	?6h;
openstaand _ :	VBb(
openstaand _ zero	g])>
openstaand _ ¤	h7N6
openstaand bedrag	CYi#
openstaand saldo	a7<X
openstaand saldo :	aDQ3
openstaand saldo ¤	k;H+
openstaand van	;5l1
openstaand ¤	dW?5
openstaand ¤ #	?6h;
openstaand ¤ zero	g])>
openstaande	R,e4
openstaande _ :	X>Y2
openstaande factuur	ABc;
openstaande nota	>Fc>
openstaande rekeningen	X8]/
openstaande schuld	X>Y2
openstaande schuld :	X>Y2
operación	X6a)
operación _ visa	U>]1
operación aceptada	mD3=
operador	i=5E
operazione	@4<o
operazione _ iva	HKGa
operazione esente	HKGa
operazione esente iva	HKGa
opgehaald	3;:r
opgeheven	59t(
opgemaakt	09Cr
opgenomen	=:<f
opgezegd	7E^L
opgezegd _ #	@da'
opgezegd per	?<SY
opgezegd per #	CHj4
ophalen	MCc7
ophalen _ de	[IO:
ophalen van	[IO:
ophalen van de	[IO:
oplever	?KaB
opname	>AaI
opname :	7Jh=
opname : #	7Jh=
opname _ #	4CgF
opnieuw	O@YI
opnieuw _ maak	[IR=
opnieuw aan	[IR=
opnieuw aan maak	[IR=
oportuno	?F;d
oppure	9DJe
oppure _ il	AOaE
oppure con	@OaF
optez	CFm5
optez _ le	CEm5
optez pour	CFm5
optez pour le	CEm5
option	=C=i
optique	>D?d
opvang	?9[X
opvang _ #	DJ@e
opzegg	72Gh
opzeggen	d6>S
opzegtermijn	W:5X
opzegvergoed	@>Fb
opérateur	l:5/
or	9DPk
or #	<MeA
or # th	<Nf?
or _ #	cJ=H
or _ a	XJ5a
or _ account	?KQZ
or _ by	[M;Y
or _ card	GNi;
or _ may	HKc>
or _ no	@Kh5
or _ of	LOa?
or _ office	MM9f
or _ on	=NaQ
or _ order	;?LZ
or _ payment	IOb@
or _ phone	KN@a
or _ reception	CKa@
or _ society	BNdG
or _ th	<Nf?
or _ the	@I,t
or _ us	BMe>
or a	FI=c
or after	fLG<
or after #	fLG<
or at	=GPY
or at reception	CKa@
or at the	GK4l
or before	BJCj
or before #	BKFh
or build	BNdG
or build society	BNdG
or by	DM4n
or by phone	KN@a
or call	AJf@
or card	:G]Q
or cash	?H?d
or cheque	9JOZ
or credit	INbA
or credit card	INbA
or go	KNa?
or money	@BXR
or money order	@BXR
or online	=HbD
or pay	XE7a
or post	[H4a
or post office	MM9f
or transfer	:GOZ
or we	JOBa
or your	>L@e
ora	6=[[
ora esigibile	CFa=
orari	BG;e
orchard	AEFc
orde	UL?Z
orde ontvangen	VL@W
orden	F6bD
orden _ domiciliación	/GbQ
orden de	/FaT
orden de domiciliación	/GbQ
orden permanente	b8G2
order #	G@>_
order _ #	e88G
order _ by	8@eG
order _ cancell	Le><
order _ disregard	aIN8
order _ place	WGO=
order _ set	ENf;
order _ that	?LaE
order _ to	L;a>
order _ ¤	H@ZL
order can	LIa?
order cancell	E]W6
order cover	PH=W
order for	=I]O
order in	WGO?
order in place	WGO=
order is	UF];
order number	BG=c
order or	DL=c
order receiv	eFO1
order receiv #	kI85
order so	?LaE
order so that	?LaE
order total	JB>b
order total ¤	JB>b
order was	CcK9
order was cancell	Le><
ordinaria	:@:p
ordinarie	:;TZ
ordine	AeBQ
ordine annullato	9dAE
ordine disdetto	=bCE
ordine permanente	YC]0
ordine ¤	KK[@
ordine ¤ #	KK[@
ordnungsamt	CACa
ordre	Z6NH
ordre _ couvre	fJ:=
ordre _ domiciliation	]IO7
ordre _ enregistré	RES>
ordre _ ne	@Hb@
ordre de domiciliation	]IO7
ordre permanent	U=W@
ordre permanent couvre	fJ:=
ordre permanent enregistré	RES>
ordre permanent ne	@Hb@
ordur	=FEd
ordur ménagèr	DGGa
ore	.O@l
ore #	9A7r
ore _ #	EECa
ore di	3aW5
oreste	>AAe
original	/7sB
original _ #	;^5R
original _ of	H3i?
original _ offen	KFb<
original _ unpaid	KH^?
original noch	H@d;
original noch offen	KFb<
original wurde	@8k3
origineel	;9m6
origineel _ nog	IKb<
origineel staat	IKb<
origineel staat nog	IKb<
ornella	A>>i
ort	K;^F
orthodontic	Z55Y
ortodoncia	e_>5
ortodoncia _ #	f>6B
ortodoncia cuota	f>6B
ortodoncia cuota #	f>6B
os	Lh<2
ostheim	??Bd
otal	DFDa
other	C;Pa
other _ #	9KMc
other _ insurer	bGB=
other driver's	bGB=
other driver's insurer	bGB=
other side	ZMQ?
other ¤	9KMc
other ¤ #	9KMc
otherwise	MC2d
otherwise we'll	WH@Q
otra	=QKS
otra factura	DaAC
otra mitad	=IbC
otra vez	YIZ:
otro	>m;L
otro #	=D]Q
otro conductor	WCT:
ottobre	A4Ra
ottobre #	;;9k
ottobre :	UIX1
ou	"9Xf
ou _ chèque	>MVP
ou _ en	HN?a
ou _ espèc	CK7g
ou _ la	BGd>
ou _ sepa	@KOW
ou chèque	6JaM
ou de	HLc?
ou en	<EGa
ou en espèc	CK7g
ou espèc	IM7g
ou par	5HN]
ou par chèque	>MVP
ou tip	<IXP
ou tip sepa	@KOW
ou virement	5JTY
oublie	@d?@
oubliez	::dE
oud	5_b3
oud papier	?a<H
oude	%-gS
ouder	G>]O
ouderbijdrage	aBL7
ouderbijdrage voor	bFJ4
oui	h@9F
our	,Y_Q
our _ :	@C@f
our _ account	SK@U
our _ debit	>JVT
our _ detail	JGBa
our _ for	9ZTI
our _ forma	MEa@
our _ in	]F:S
our _ is	BBg<
our _ of	LUh.
our _ show	@BRX
our _ until	@CTQ
our account	>RCa
our account of	KYU@
our automat line	NOd<
our bank	BIBc
our bill	ZaR-
our client	O@3f
our cost	UI@V
our direct	>JVT
our direct debit	>JVT
our estimate	D;h<
our estimate of	D;h<
our favour	ACh9
our fee	FJ?b
our letter	Ja?O
our letter of	M]@H
our office	IE?a
our previou	M@aD
our pro	MEa@
our pro forma	MEa@
our property	@CRS
our property until	@CTQ
our record	=BO[
our ref	BGDb
our ref :	BGDb
our request	<G]H
our request for	<G]H
our solicitor	KLb=
ours	CF<c
out	^N/V
out #	Y=8N
out _ #	I<?^
out _ the	^?3Q
out _ your	qA?4
out and	FKFa
out charge	D[X8
out for	>ILa
out in	EB?b
out of	t:3:
out of the	dE;E
out of your	wE@+
out on	3a<X
out on #	5HJl
out on the	>KL^
out the	A@_I
out to	>A@e
outside	BI@f
outstand	a+OG
outstand :	XBa8
outstand : ¤	"Dp=
outstand _ #	9N@h
outstand _ this	_;R<
outstand _ your	QLV3
outstand _ ¤	"Dp=
outstand nil	h?5?
outstand on	c?9G
outstand on this	d?;C
outstand ¤	gB4T
ouvert	@<1r
ouvré	aH;O
ove	DD@a
over #	9^9[
over _ factuur	<=[U
over _ het	FLc>
over _ jaar	Da8S
over _ maken	Y?HT
over _ month	DH<f
over de	CI;g
over deze	=<]O
over deze factuur	==aI
over het	O>TS
over te maken	Y?HT
over the	@GK[
over to	SK>X
overblijven	U7^4
overblijven _ :	RHY4
overblijven oktober	RHY4
overblijven oktober :	RHY4
overboek	N8f6
overboek _ machtig	BJdC
overboek bij	@Mg9
overboek geen	?Ih@
overboek geen machtig	BJdC
overboek in	=Dc?
overdue	"E[T
overdue :	@F9g
overdue account	JI?^
overdue amount	?DaB
overgemaakt	]5Z>
overige	=Ai7
overleaf	:;_K
overmaken :	]N=Y
overmaken ?	@HaK
overmaken _ de	EL?c
overmaken _ machtig	BLd@
overmaken geen	@Kc<
overmaken geen machtig	BLd@
overnight	aJAF
overpayment	G>G^
overschrijv	>7bK
overschrijv _ #	XDO=
overschrijv van	XDO=
overschrijv van #	XDO=
overschrijven	a8O)
overschrijvingsformulier	ZCQ3
overschrijvingsopdracht	B@Cb
overzicht	?[HT
overzicht _ uw	:JS]
overzicht van	:JS]
overzicht van uw	:JS]
owe #	6JaN
owe # #	BK=g
owe :	1Nr1
owe : ¤	1Nr1
owe _ #	?BOc
owe _ for	a?T8
owe _ noth	hZ@/
owe _ zero	qM/:
owe _ ¤	'IgO
owe noth	eI:F
owe us	aY;?
owe us noth	hZ@/
owe us ¤	9KDf
owe you	aAX3
owe you for	aAX3
owe ¤ zero	qM/:
owed	BT'o
owed :	AJBa
owed _ #	bN<I
owen	DA>d
owes	d[26
owing	RH2h
owing :	M;QT
owing : nil	T=Y1
owing _ nil	T=Y1
owing _ zero	lC84
owing ¤	kC8;
owing ¤ zero	lC84
own	S=ZF
own card	aICA
owner	B:VZ
owner :	@DaG
owner _ pay	VMU=
owner to pay	VMU=
oxxo	hI3O
oyelaran	DCHb
ozb	??WT
où	@?WV
p	G:?i
p a	=?P[
pac	n2Y"
pac _ el	KJaE
pac _ por	;;eB
pac _ se	bF??
pac activo	bC@?
pac no	aBT9
pac rechazado	;;eB
pac rechazado por	;;eB
pacchetto	[?S@
pacchetto _ #	aDS=
pacchetto da	aDS=
pacchetto da #	aDS=
pace	:VUI
pacht	X=DT
paciente	2C[V
paciente :	;:5n
pack	,4Rb
pack #	?C@b
pack :	;Bd>
package	W=k*
padr	XK>T
padre	S;a?
pads	A@@e
pag	c84B
pag #	Z=<J
pag # #	Z=<J
pag :	aB<C
pag _ #	Z=<J
paga	t6E3
paga :	mI;9
paga _ #	VFb6
paga _ a	eI8P
paga _ con	2HU_
paga _ deposito	5OjN
paga _ empresa	fE>9
paga _ fattura	9Hh9
paga _ il	6AZ]
paga _ l'assicurazione	cMA>
paga _ la	k-L8
paga _ le	?CaP
paga _ licencia	XFP>
paga _ luz	:Nj4
paga _ mano	@JbB
paga _ mese	3Jn>
paga _ mitad	ANaI
paga _ mutua	dN?@
paga _ su	iJ>5
paga _ suo	GKa?
paga _ transferencia	]L=U
paga a	M;C]
paga alla	@@f;
paga comunque	;In4
paga con	9@kA
paga direttamente	aOED
paga el	D@[P
paga en	.Ep?
paga en mano	@JbB
paga entro	>FbB
paga entro il	BL2n
paga esta	cJ>B
paga este	q=4.
paga il	RF[/
paga il deposito	5OjN
paga il suo	GKa?
paga in	e=C+
paga la	k;L-
paga la luz	:Nj4
paga la mitad	ANaI
paga la mutua	dN?@
paga nada	iG3E
paga non	9KN[
paga ogni	6Ik8
paga più	7?m9
paga por	gJ8K
paga por transferencia	]L=U
paga solo	;MeC
paga su	_JH7
paga tu	eDB9
paga tu licencia	XFP>
paga tutto	iH=7
paga ¤	fN5M
paga ¤ #	fN5M
pagabile	*Vp2
pagabile _ al	AE<g
pagabile _ contanti	<Cc?
pagabile entro	?7^H
pagabile fino	AE<g
pagabile fino al	AE<g
pagabile in	<Cc?
pagabile in contanti	<Cc?
pagada	X5[?
pagada #	3HaY
pagada # de	?J[S
pagada # ¤	ALb?
pagada _ #	NH:V
pagada _ de	?J[S
pagada _ su	_IE?
pagada _ ¤	ALb?
pagada el	_H:F
pagada el #	_H:F
pagadera	-<t-
pagadera _ #	-<t-
pagadera el	-<t-
pagadera el #	-<t-
pagado	f6MA
pagado #	?J[Z
pagado # ¤	NL_3
pagado :	iG<1
pagado _ #	4KLj
pagado _ bizum	hKC9
pagado _ de	+Fu1
pagado _ efectivo	fM@;
pagado _ este	OEe*
pagado _ la	YB5V
pagado _ tarjeta	gL;B
pagado _ ¤	eFI*
pagado con	kL;<
pagado con tarjeta	gL;B
pagado el	:DSa
pagado el #	=M=f
pagado en	nJ65
pagado en efectivo	fM@;
pagado la	cI=K
pagado no	gJ:H
pagado por	xA1&
pagado por bizum	cKC?
pagado por la	eE>B
pagamenti	@;]M
pagamenti _ bollette	JMb<
pagamenti _ in	eG@9
pagamenti _ sono	2IaS
pagamenti _ zero	0BpA
pagamenti delle	JMb<
pagamenti delle bollette	JMb<
pagamenti non	3Jj@
pagamenti non sono	3Jj@
pagamenti sono	eG@9
pagamenti sono in	eG@9
pagamenti ¤	0BpA
pagamenti ¤ zero	0BpA
pagamento	U<YC
pagamento : #	RO:b
pagamento : addebito	pM5=
pagamento : bollettino	/H^O
pagamento : bonifico	%EaY
pagamento : contanti	aFO9
pagamento : domiciliazione	cN:G
pagamento : mp	TLV:
pagamento : paypal	[JN2
pagamento : rid	qK/:
pagamento : sdd	aEF4
pagamento _ #	;P:n
pagamento _ :	eE@H
pagamento _ addebito	pN4=
pagamento _ bollettino	/H^O
pagamento _ bonifico	%EaY
pagamento _ carta	UEV4
pagamento _ ci	aI?U
pagamento _ con	cM??
pagamento _ contanti	aFO9
pagamento _ domiciliazione	cN:G
pagamento _ il	:MeA
pagamento _ in	bJ>A
pagamento _ la	aN:X
pagamento _ mp	TLV:
pagamento _ paypal	[JN2
pagamento _ polizza	HAm1
pagamento _ questa	b@I0
pagamento _ ricevuto	pE13
pagamento _ rid	tI-7
pagamento _ riuscito	BJaD
pagamento _ sdd	aEE4
pagamento _ è	EV?Z
pagamento a	Z@;a
pagamento a #	=K1q
pagamento avvenuto	1ElC
pagamento con	TEX0
pagamento con carta	UEV4
pagamento contestuale	aJ?B
pagamento contestuale in	aJ?B
pagamento del	6Wj1
pagamento del #	7Yc6
pagamento della	8Gm6
pagamento di	d>V+
pagamento di questa	b@I0
pagamento entro	<L=g
pagamento già	nE7/
pagamento in	C@eA
pagamento la	A<aK
pagamento la polizza	HAm1
pagamento n	DE;d
pagamento n #	DE;d
pagamento non	9PbC
pagamento non riuscito	BJaD
pagamento paypal	Z>U;
pagamento registrato	DKg8
pagamento registrato :	DKg8
pagamento ricevuto	8<q"
pagamento richiesto	gF-A
pagamento ¤	eL7L
pagamento è	5VIc
pagan	M8_H
pagando	/AU]
pagando entro	NI-r
pagano	;HRV
pagante	_9]+
pagante :	M;b5
pagante : il	F<e7
pagante _ il	F<e7
pagar #	46gK
pagar # ¤	46hK
pagar :	H_8O
pagar : #	7<P]
pagar : ninguno	Hf2.
pagar : ¤	>HTT
pagar _ #	%6gS
pagar _ bizum	BG*r
pagar _ caja	EHc8
pagar _ cualquier	MM<d
pagar _ del	;AJ]
pagar _ factura	ABdC
pagar _ mes	^DM6
pagar _ ninguno	Hf2.
pagar _ tarjeta	<DYM
pagar _ teléfono	BGa@
pagar _ ventanilla	fC;E
pagar _ zero	uF..
pagar _ ¤	W5YE
pagar _ último	EFb?
pagar ante	;CPX
pagar ante del	<EWQ
pagar con	<DTS
pagar con tarjeta	<DYM
pagar el	EFb?
pagar el último	EFb?
pagar en caja	EHc8
pagar en cualquier	MM<d
pagar en ventanilla	fC;E
pagar este	[>W3
pagar este mes	^DM6
pagar hasta	GNCb
pagar la	7Ks0
pagar por	N>PR
pagar por bizum	BG*r
pagar por el	]GI9
pagar por teléfono	BGa@
pagar tras	TGS<
pagar zero	uE2+
pagar zero ¤	sG4+
pagar ¤	b;O8
pagar ¤ #	.>lE
pagar ¤ zero	uF..
pagare #	6BTW
pagare # ¤	6BUU
pagare :	(@y3
pagare : #	4Hr1
pagare : ¤	6Cy"
pagare _ #	"@|=
pagare _ banca	NN;d
pagare _ bonifico	DIaA
pagare _ contanti	AKo.
pagare _ di	?JJ]
pagare _ euro	_N=V
pagare _ il	?GXQ
pagare _ la	GLf:
pagare _ posta	LM<d
pagare _ zero	~G"<
pagare _ ¤	[<W9
pagare al	aDAJ
pagare alla	?LaC
pagare con	1EmA
pagare con bonifico	DIaA
pagare con il	AKm0
pagare entro	CF>h
pagare in	0BW[
pagare in banca	NN;d
pagare in contanti	AKo.
pagare la	FTd5
pagare le	CKf<
pagare questo	oK0H
pagare zero	~C#+
pagare zero ¤	rG/6
pagare ¤	fB=N
pagare ¤ #	#AjT
pagare ¤ zero	~G"<
pagarla	2Rl%
pagarla usted	IKa=
pagarlo	.WcG
pagarse	@Br.
pagará	bC@?
pagaré	0Bt.
pagaré _ #	8Lh:
pagata #	<GOc
pagata :	j?/[
pagata _ #	=?Qb
pagata _ bonifico	aMJ@
pagata _ comune	I>_E
pagata _ di	K?a2
pagata _ il	_?HB
pagata _ non	RK;]
pagata con	^HP5
pagata con bonifico	aMJ@
pagata con il	SIW:
pagata il	C?Ra
pagata il #	=@W_
pagate #	QKW:
pagate # su	QKW:
pagate _ su	QKW:
pagati	,KZZ
pagato	l4N1
pagato #	@KaB
pagato # :	BLa<
pagato _ :	UJ]0
pagato _ carta	jD3H
pagato _ cassa	WL]6
pagato _ contanti	RLR@
pagato _ fattura	YIP/
pagato _ nullo	HMa@
pagato _ parte	=MWV
pagato _ sportello	aFH4
pagato _ tenga	HLc@
pagato a	>LRZ
pagato alla	dIN4
pagato alla cassa	WL]6
pagato allo	aFH4
pagato allo sportello	aFH4
pagato con	mE2C
pagato con carta	jD3H
pagato consideri	??l8
pagato consideri nullo	HMa@
pagato dal	dK@=
pagato entro	DIaC
pagato in	eE?;
pagato in contanti	RLR@
pagato non	HLc@
pagato non tenga	HLc@
pagato questa	YIP/
pagato questa fattura	YIP/
page	8=<q
page #	<CCn
page # #	FHKa
page # of	DHGa
page _ #	FHKa
page _ of	DHGa
paghi	&KfN
paghi _ bolletta	A^J<
paghi _ carta	BIbA
paghi _ con	>LIa
paghi _ questa	GEb?
paghi con	<GP[
paghi con carta	BIbA
paghi entro	B?e=
paghi entro il	FBaC
paghi questa	@]R0
paghi questa bolletta	A^J<
paghi solo	GEb?
paghi solo questa	GEb?
paghiamo noi	TJX<
pagina	=HDf
pagina #	AIKd
pagina # di	AIKd
pagina _ di	AIKd
pago	N>TR
pago !	bNH9
pago #	TG5f
pago :	]CX;
pago : adeudo	hN7D
pago : del	ENCa
pago : domiciliación	jN6@
pago : en	QFa*
pago : giro	fN;@
pago : paypal	VJR4
pago : recibo	nM48
pago : tarjeta	eO8R
pago : transferencia	"AfS
pago : ventanilla	;Jh9
pago ?	KMa<
pago _ #	PF6d
pago _ :	-GeM
pago _ adeudo	hN7D
pago _ con	gL6K
pago _ contado	RKb5
pago _ cuenta	DLe=
pago _ de	~2"F
pago _ del	7CVX
pago _ domiciliación	jN6@
pago _ domiciliado	N@]@
pago _ débito	n<4@
pago _ efectivo	;LWX
pago _ el	bDBL
pago _ en	SAX?
pago _ esta	_BM2
pago _ giro	fN;@
pago _ le	;dQ3
pago _ los	OFi4
pago _ paypal	VJR4
pago _ recibo	jFD1
pago _ reducción	KLp0
pago _ su	6Mr0
pago _ tiene	CJaA
pago _ transferencia	"@hT
pago _ un	OOi6
pago _ ventanilla	2Jo6
pago _ ya	>Ih6
pago _ zero	;LgG
pago _ ¤	bB7W
pago a cuenta	DLe=
pago anterior	@M:f
pago automático	_5R"
pago automático con	iM7B
pago con reducción	KLp0
pago de	I8SX
pago de #	aO;Y
pago de esta	_BM2
pago de los	OF^=
pago de su	8Mp2
pago de ¤	9NDd
pago del	0CdY
pago del #	3JZa
pago del recibo	EEb>
pago domiciliado	eF;E
pago domiciliado en	_O?I
pago en efectivo	CMh0
pago en el	@HG^
pago fraccionado	5KdR
pago gracia	RFZ9
pago gracia :	6Il4
pago hecho	9Gp5
pago hecho despué	GNf9
pago mínimo	>>@e
pago no	R;RO
pago no tiene	CJaA
pago oportuno	?F;d
pago por	[:PR
pago por transferencia	@KaK
pago que	>J_M
pago recibido	0Kr;
pago recibido :	=Ng;
pago recibido zero	;LgG
pago se	^K<X
pago sin	E_?S
pago tardío	1?_Z
pago tendrá	OOi6
pago tendrá un	OOi6
pago total	ZBU8
pago total de	fG>>
pago y	H^_3
pago zero	uL+C
pago zero ¤	uL+C
pagopa	R2NU
pagopa #	DHHa
pagopa # #	DHHa
pagopa :	^AQ-
pagopa : zahlung	aBH7
pagopa _ #	DHHa
pagopa _ zahlung	aBH7
pagopa allegato	@B]M
pague	5S^L
pague _ bizum	AGh6
pague _ cualquier	GK?a
pague _ el	8Jm8
pague _ este	>:iC
pague _ factura	A]O:
pague _ presente	=Gk;
pague _ tarjeta	;JaJ
pague _ tienda	=K]O
pague ante	A>]K
pague con	3@aQ
pague con tarjeta	;JaJ
pague en cualquier	GK?a
pague en el	9Jn5
pague en tienda	=K]O
pague esta	8^V5
pague esta factura	@]O:
pague este	bE;G
pague la	?JdE
pague la presente	?JdF
pague por	AGh6
pague por bizum	AGh6
pague usted	H@i@
pagá	9Ah=
pagó	m1@?
pagó _ #	Q>^:
pagó el	Q>^:
pagó el #	Q>^:
pagó la	UFR=
paid	@=a]
paid #	:@bV
paid # #	?EaM
paid # %	UKZ1
paid # :	/LhA
paid # december	AOJa
paid # nd	]NU8
paid :	SK6Y
paid _ #	O@MU
paid _ %	UKZ1
paid _ :	(Jca
paid _ a	INg8
paid _ at	jN?5
paid _ bill	^6Q0
paid _ by	VK@X
paid _ card	CF8c
paid _ cash	qM8.
paid _ credit	eL=<
paid _ december	AOJa
paid _ direct	aM;W
paid _ escrow	WMZ;
paid _ far	<GaH
paid _ for	FMaC
paid _ full	j:DG
paid _ ignore	BIq/
paid _ later	LMEa
paid _ member	aCQ7
paid _ nd	]NU8
paid _ or	FMm2
paid _ part	ENa>
paid _ share	(IZY
paid _ stand	gK=:
paid _ thank	^I/J
paid _ the	eAMB
paid _ this	eJ?D
paid _ to	COd>
paid _ whole	VM?V
paid _ zero	&;iR
paid _ ¤	<KXT
paid and	aC=E
paid and the	aC=E
paid at	SA.a
paid at the	_L>H
paid balance	?MYO
paid before	ENaB
paid by	gC8K
paid by #	5EKf
paid by :	AOBc
paid by direct	^N@L
paid by stand	gK=:
paid by your	YD0T
paid cheque	kIa"
paid chq	fK>8
paid chq #	fK>8
paid first	KNa>
paid for this	kKB,
paid from	XJU8
paid from your	<NfD
paid in	a>8U
paid in cash	qM8.
paid in full	j:DG
paid in the	fI>S
paid its	5JXR
paid its part	ENa>
paid its share	7KPY
paid on	<=Ob
paid on #	Z=CS
paid online	ON?a
paid please	EEf=
paid please ignore	BIq/
paid september	?NGb
paid september #	?NGb
paid since	KPdC
paid so	<GaH
paid so far	<GaH
paid straight	JNa<
paid the whole	VM?V
paid their	3MaU
paid this	a0]"
paid this account	bDa*
paid this bill	^6M7
paid through	=NZ[
paid to	'BlU
paid to your	9KPa
paid up	r;@+
paid up member	aCQ7
paid us	9Kk>
paid when	aJX;
paid when you	]JY8
paid with	zJK#
paid with thank	{J3'
paid within	JJg:
paid within #	JJb?
paid yet	ACj6
paid you	AJ;e
paid ¤	)<Vc
paid ¤ zero	&;iR
paie	n6N#
paie _ carrossier	_FF=
paie _ mars	fH=<
paie _ taxe	FMd>
paie ce	RBZ;
paie cette	kJ4<
paie de	fF<A
paie de mars	fH=<
paie directement	hG8=
paie le	_FF=
paie le carrossier	_FF=
paie vos	FMd>
paie vos taxe	FMd>
paiement :	aB/^
paiement : #	DM=c
paiement : chèque	?K[L
paiement : néant	jF1C
paiement : paypal	TGT5
paiement : prélèvement	sM3.
paiement _ #	7USS
paiement _ :	OCBb
paiement _ aprè	EJb=
paiement _ avant	=N^I
paiement _ cette	aIF@
paiement _ chèque	?K[L
paiement _ dans	aM:G
paiement _ de	cB0_
paiement _ demandé	BaAB
paiement _ la	>@f?
paiement _ le	8FNd
paiement _ néant	jF1C
paiement _ par	<ERX
paiement _ paypal	TGT5
paiement _ proximité	AKg8
paiement _ prélèvement	fLI-
paiement _ votre	4Lo2
paiement _ zero	7HjC
paiement _ à	O=b4
paiement accepté	sG(5
paiement anticipé	??Ka
paiement attendu	hG8?
paiement carte	XLM?
paiement de	79l@
paiement de #	EN<d
paiement de la	@?i4
paiement de proximité	AKg8
paiement de votre	4Lo2
paiement en	Y>Y<
paiement en ligne	aEL?
paiement enregistré	JK]@
paiement enregistré aprè	JK]@
paiement et	a5W9
paiement intégral	@HYJ
paiement n'est	V_7>
paiement n'est demandé	BaAB
paiement ne	HKd<
paiement par	P@JT
paiement paypal	]G^4
paiement préautorisé	PF[;
paiement reçu	4@[]
paiement reçu :	UGQ=
paiement reçu le	8ITa
paiement reçu zero	7HjC
paiement à	<LcB
paient	BIi5
palermo	=EHf
palestra	P?B[
panadería	BCAb
panda	:E<g
panier	bFB@
paolo	a?;Z
papa	a8c,
papa _ léo	aIN7
papa de	aIN7
papa de léo	aIN7
papa's	]EW=
papel	5f*N
paper	0:Oc
paperles bill	JMa?
papier	;N6e
papier _ ¤	ZKa7
par	aUO4
par #	_HM5
par _ #	[De/
par _ :	:Yh5
par _ acompte	cH>B
par _ assurance	IC;^
par _ assureur	SJ8]
par _ au	bL8R
par _ avant	CJ@b
par _ bancaire	]EU=
par _ banque	"CWf
par _ caisse	^@W4
par _ contrat	_?X6
par _ cse	pM<1
par _ de	B_>M
par _ du	ElJ6
par _ effectué	bG?B
par _ employeur	XCO8
par _ et	aGDI
par _ facture	>l8L
par _ famille	:FVR
par _ le	hF9?
par _ les	<GZO
par _ locataire	BKaH
par _ mairie	i@>7
par _ maison	D_F=
par _ merci	GaY3
par _ même	@Ff;
par _ n	Yi70
par _ ou	7I>i
par _ parent	XD=Y
par _ patient	@Bf<
par _ possible	=Jj1
par _ société	WHR4
par _ soin	?:WW
par _ sur	fB7M
par _ total	9_TA
par _ vous	IaO<
par _ à	OQ<^
par avoir	7cCG
par bancontact	eDB9
par carte #	HHb9
par carte au	bL8R
par carte bancaire	]EU=
par carte merci	JEa6
par cb	nC8;
par cb effectué	bG?B
par cb à	aKAE
par celui	Ge;?
par celui du	Ge;?
par chèque	;@Ge
par chèque n	eG@9
par chèque ou	EL@a
par chèque à	CL+t
par compensation	f;8<
par domiciliation	iG::
par décision	Ad==
par erreur	;t:0
par erreur merci	GaED
par jour	@MGa
par l'assureur	BE@b
par l'assuré	9Dn6
par l'avoir	;j=8
par l'employeur	e<G9
par l'urssaf	DEaA
par l'état	a?DC
par la	AdBN
par la banque	9I6k
par la facture	El@1
par la famille	:FVR
par la mairie	i@>7
par la maison	D_F=
par la mutuelle	5IoZ
par la n	?bCD
par la société	WHR4
par le	^UR"
par le locataire	BKaH
par le patient	@Bf<
par les	XD=Y
par les parent	XD=Y
par lsv	aLCC
par mandat	HaEB
par nos	S:[F
par nos soin	[F9V
par prélèvement	jHQ+
par prélèvement le	cM=B
par prélèvement à	ZM=a
par téléphone	NB^?
par virement	B<M^
par virement du	R=Y9
par vos	(=iU
par vos soin	2<aV
par votre	_?LD
par votre acompte	cH>B
par votre assurance	IC;^
par votre assureur	SJ8]
par votre banque	%EkQ
par votre carte	TMY?
par votre employeur	sB,9
par votre mutuelle	nJ<A
par vous	+=lQ
para	3X^G
para _ #	OA8d
para _ al	?KaK
para _ archivo	@dG:
para _ banco	:3[O
para _ cliente	BH_=
para _ con	BAaG
para _ contribuyente	G>a@
para _ de	E6m8
para _ el	=@h@
para _ en	^B6_
para _ entidad	>6UR
para _ factura	aBU:
para _ la	AD@d
para _ pago	TRO>
para _ piso	VAT7
para _ por	?Cs-
para _ recibo	59V[
para _ reembolso	IIf<
para _ repartidor	;BfA
para _ se	:IeF
para archivo	Go(A
para archivo no	IaCD
para cualquier	7=]O
para domiciliar	CIbE
para efectuar	EHj3
para el #	?D>f
para el banco	:3[O
para el cliente	BH_=
para el contribuyente	G>a@
para el pago	XSG@
para el reembolso	IIf<
para el repartidor	;BfA
para esta	aBU:
para esta factura	aBU:
para este	5:bT
para la entidad	>6UR
para los	8h0G
para pagar	VPV>
para pagar en	aEAJ
para que	.aNP
para socio	>Ee>
para solicitar	GHaC
para solicitar el	GHaC
para su	B]Y(
para su archivo	AaK:
para su piso	VAT7
para ti	XFP>
paramaribo	>CDc
parcel	9?=m
parcel #	BHLe
parcel # #	BHLe
parcel _ #	;DHk
parcela	<HBg
parcella	?Hf9
parcial	*"y@
parcial aplicada	I?cE
parcialmente	KHa>
pareggiato	[<a3
parent	Y.KY
parent _ le	AId<
parent account	eAA:
parent's	^CS<
parentpay	UG^9
parentpay balance	VG_8
pari	a>FE
pari a	YFS?
parish	M=>e
parish of	FEFa
park	B0?n
park #	?JIa
park # #	@OLb
park _ #	?MDe
park _ a	CHDa
park charge	?C>b
park permit	aJH=
parkeerbelast	8X:O
parken	5=_S
parkeren	F8YU
parkschein	F?>d
parque	EFCa
part	21i]
part #	G@2q
part :	A:Jg
part : #	BM?c
part ;	FNa>
part ; the	FNa>
part _ déduite	AMg9
part _ la	<GWU
part _ premium	KJ[?
part _ prise	@GRR
part _ the	@HVQ
part _ this	,EjM
part _ your	B<gA
part _ zero	cBG4
part _ ¤	<Mg;
part b premium	KJ[?
part de	BHf8
part de la	BJb?
part directement	TNX;
part for	D<h<
part for your	D<h<
part la	ZJ>X
part mutuelle	Y@Y6
part mutuelle #	gDG.
part mutuelle zero	9FgA
part non	@GRR
part non prise	@GRR
part of	,EkN
part of this	,EjM
part paid	9Om2
part patient #	BKe;
part à	4IQX
part à la	>KMZ
part à votre	>MUP
parte	M:w&
parte _ #	]K:P
parte _ conservare	==h<
parte _ la	2Eo<
parte _ solo	gK9C
parte _ su	F8d@
parte da	g5X.
parte da conservare	==h<
parte da solo	gK9C
parte de	0Et6
parte de la	2Eo<
parte para	F8d@
parte para su	F8d@
partecipazione	?EGd
partenza	;dI;
parti	9Z9a
partial	9Cd@
participación #	HGHa
participación # %	HGHa
participación _ %	HGHa
participación _ beneficio	aFH<
participación en	aFH<
participación en beneficio	aFH<
participation	h64R
participation _ frai	DFCa
participation aux	eA@B
participation aux frai	DFCa
particulière	>:PY
partie	9Pt%
partie _ conserver	?4m6
partie adverse	a=RD
partie de	8>k7
partie des	DMaA
partie à	;We.
partie à conserver	?4m6
partiel	19y7
partiel _ #	AKm4
partiel _ il	FKd:
partiel _ à	>MdB
partiel de	BAAe
partiel reste	:Lm4
partiel reste à	>MdB
partiel reçu	ACn-
partielle	46kB
partir _ #	Ya)M
partir _ día	gO:H
partir _ próximo	5Kg?
partir de	AESa
partir del #	GH=b
partir del día	gO:H
partir del próximo	5Kg?
partir du	]^/C
partir du #	^_1A
partirà	=JPY
partirà dalla	=JPY
partita	]@AK
partita iva	?EGe
partner	:L>d
party	O9OV
party _ #	@CBe
party _ :	UBZ1
party payer	UBZ1
party payer :	UBZ1
parvenir	?INa
parvenir le	CK>e
parvenu	X>W8
parviendra	BZ?Z
parviendra sous	C[?X
parzelle	:>Bj
parzelle #	:?Cj
parziale	'0~3
parziale _ da	FJaH
parziale _ ¤	DCaF
parziale residuo	DCaD
pas	@JaP
pas _ au	HCe;
pas _ cette	D5l7
pas _ chèque	jBE-
pas _ ci	Gg<9
pas _ compte	;aT@
pas _ de	S^U*
pas _ demande	Kk2F
pas _ domiciliation	Y@QH
pas _ en	G^Z<
pas _ facture	Gx-,
pas _ het	KMd=
pas _ jour	CFb?
pas _ la	DEDa
pas _ le	U;3j
pas _ les	@dL1
pas _ lieu	8g@B
pas _ merci	GIg>
pas _ ne	II@^
pas _ paiement	A=aM
pas _ par	:Cj7
pas _ payer	E]T4
pas _ pour	9a5a
pas _ prélever	KIg;
pas _ prélèvement	EFb8
pas _ retenue	4DZT
pas _ tenir	Ge9R
pas _ tier	7Ai;
pas _ virement	eK=C
pas _ vous	M>f<
pas _ être	;Hm7
pas ce	5@aN
pas celle	Gg<9
pas celle ci	Gg<9
pas cette	39p2
pas compri	LLc;
pas compri dans	LLc;
pas compte	CaO=
pas compte de	EeE9
pas couvert	JNb=
pas d'escompte pour	JE;b
pas de	^.JP
pas de chèque	qC/?
pas de payer	MHc<
pas de prélèvement	<Ff8
pas de retenue	9ESX
pas de tier	;Gd?
pas de virement	eK=C
pas demande	Lh6C
pas demande de	Lh6C
pas en	=_ER
pas en tenir	Ge9R
pas encore de	JKd;
pas encore en	NNa@
pas envoyer	fF;B
pas envoyer de	fF;B
pas eu	8g@B
pas eu lieu	8g@B
pas facture	Ju3*
pas l'amende	HAm1
pas l'obligation	KFb<
pas l'obligation de	KFb<
pas la	BQb7
pas le	@Am/
pas lieu	J_@D
pas lieu les	J_@D
pas mensualisé	IJa@
pas payer	aSE(
pas prélevé	@GcC
pas prélevée	@CaH
pas pu	7<eI
pas pu prélever	KIg;
pas pu être	;Hm7
pas quittance	>7_X
pas régler	Cj:>
pas réglé	A>ZO
pas soldé	9@aV
pas sur	=BYR
pas tenir	;aT@
pas tenir compte	;aT@
pas un	]A=[
pas une demande	Ll49
pas une facture	Gx-,
pas utiliser	_^63
pas utiliser le	cE>@
pas utiliser pour	8fD9
pas vanaf	ILa?
pas à	@Od2
pas à jour	CFb?
pas été	4B[Q
pas être	@Jf=
pasa	Y<TK
pasa _ el	^HY/
pasa a	<GeF
pasa por	^HY/
pasa por el	^HY/
pasada	a?>L
pasado	68aQ
pasado #	J>XN
pasado # días	L>^F
pasado _ días	I<h:
pasado el	EE.k
pasamo	WD@U
pasamo _ cuota	YIR?
pasamo _ el	aJD@
pasamo la	YIR?
pasamo la cuota	YIR?
pasamo por	aJD@
pasamo por el	aJD@
pasar	M>Da
pasar _ recibo	=DH_
pasar el recibo	=DH_
pasaremo	~9)5
pasaremo _ recibo	nC<4
pasaremo _ su	lC97
pasaremo el	oC;4
pasaremo el recibo	nC<4
pasaremo la	dDG@
pasará	^@HI
pasará _ cobro	eK?;
pasará _ el	Y@Z8
pasará al	WJ=Q
pasará al cobro	eK?;
pasará por	Y@Z8
pasará por el	Y@Z8
pase	M@b<
pase por	NAb9
pasivo	BABc
paso	>;Sa
paso _ el	QKa?
paso por el	QKa?
pass	b8@L
pass _ on	aOO@
pass _ the	YE>Q
pass to the	:HDa
pass'sport	a>R=
pass'sport _ solde	X@V@
pass'sport déduit	X@V@
pass'sport déduit solde	X@V@
passa	b5*b
passag	]B<K
passage	M8UT
passage en	aDY9
passare	^K:]
passare in	cL=N
passata	b;Y-
passato	a@=Y
passe	dCFF
passe votre	cGB;
passen	>DcA
passen _ ihn	KLe:
passen sie ihn	KLe:
passer	?FL^
passer au	CJb<
passera	aK?P
passera _ #	aK?P
passez	5AbL
passez _ prélèvement	=JXQ
passez au	8G]N
passez au prélèvement	=JXQ
passi	6@fK
passé	S>:a
passé _ date	PI@a
passé _ délai	GHAa
passé ce	FG>c
passé ce délai	GHAa
passée	0mF6
passée _ #	;e?<
passée en	;j97
passée le	;e?<
passée le #	;e?<
past	"5_R
past _ ¤	"=pN
past due	"5_R
past due ¤	"=pN
pasti	T:KT
pasti _ dal	cFA>
pasti scalati	cFA>
pasti scalati dal	cFA>
pasto	>DJd
pasó	QKd;
pat	^?OE
patente	CEGa
patient	L>WS
patient #	6Jp2
patient # ¤	6Jp2
patient :	'?Pk
patient : #	3Is:
patient _ #	1Fp@
patient _ :	.Fu0
patient _ pay	gFC8
patient _ ¤	a?W.
patient account	@EAc
patient aprè	<Ke@
patient balance	8?Qa
patient responsibility	X:TB
patient responsibility :	4Gn6
patient responsibility ¤	b@E>
patient statement	?D>g
patient to	gFC8
patient to pay	gFC8
patient zero	gHG.
patiente	XD=]
patientenabrechnung	@:Bg
patientennummer	@FaK
patientin	DDGb
patiënt :	#<kN
patiënt : ¤	CLd;
patiënt _ #	"G~.
patiënt _ ¤	CLd;
patiënt ¤	SHU=
patiënt ¤ #	"Ix>
patiëntenfactuur	B@Dc
patrocinio _ spese	VEX<
patrocinio a	VEX<
patrocinio a spese	VEX<
patron	@CCc
patrón	aHF7
pauline	f>9A
pauschal	?<Ag
pavan	@;Cc
paws	@BDd
pay #	*G"~
pay :	[?NI
pay : #	FO@a
pay : direct	PNd7
pay : ¤	"B{?
pay _ :	[E<T
pay _ ?	MN8h
pay _ account	SH@X
pay _ amount	@BTV
pay _ and	>Ii9
pay _ at	9Lh@
pay _ banker's	aIN8
pay _ bill	0PdH
pay _ bpay	aL>Q
pay _ by	:HWT
pay _ cash	7=Y]
pay _ charge	5Dl:
pay _ direct	IGn-
pay _ february	?MJc
pay _ first	ALaE
pay _ full	<E^M
pay _ in	SL@]
pay _ invoice	LI[8
pay _ month	fM:E
pay _ monthly	bNF:
pay _ off	9GdH
pay _ on	kJ67
pay _ one	@QVM
pay _ overleaf	@;c@
pay _ part	BGEa
pay _ penalty	FaQ?
pay _ phone	@Mg9
pay _ quarter	Z1Y;
pay _ this	Ba0Z
pay _ time	aDCL
pay _ way	CMe>
pay _ you	:FQZ
pay _ your	EK4k
pay _ zero	~B"'
pay _ ¤	"BmI
pay a	@FTV
pay after	FO>c
pay another	CMe>
pay another way	CMe>
pay at	8FZO
pay at the	7HUR
pay before	DJ;i
pay before #	HMDb
pay by	OEg<
pay by :	<L;l
pay by banker's	aIN8
pay by bpay	aL>Q
pay by direct	KGh5
pay by phone	@Mg9
pay by the	KNb>
pay direct	]4U7
pay each	VH:^
pay for the	aFZ5
pay in	,:Qc
pay in full	?FYP
pay in the	?KaA
pay it	@bIT
pay method	aFI:
pay method :	aFI:
pay monthly	;LVZ
pay of	iMJ8
pay of #	iMJ8
pay off	K?aB
pay off the	cM;L
pay on	Gg/M
pay on this	SZ5P
pay online	9F=k
pay or	HMDa
pay the	5EfL
pay the amount	EGe;
pay the first	JO@d
pay the penalty	NMd=
pay the ¤	HM9l
pay this	KRa@
pay this amount	EEDa
pay this bill	7TXP
pay this charge	5Dl:
pay this invoice	LI[8
pay this quarter	Z1Y;
pay this time	aDCL
pay today	AFe=
pay us and	HMb>
pay us first	BLd<
pay when	BOaE
pay with your	IL8g
pay within	JI9h
pay within #	KJ<f
pay your bill	DLaC
pay zero	[A6[
pay ¤	iC8O
pay ¤ #	1D^a
pay ¤ zero	~B"'
payable	3;^Z
payable #	;L=i
payable :	Z==[
payable : ¤	@IN[
payable _ #	O>DY
payable _ :	BNCa
payable _ advance	FJ@c
payable _ carte	5GSa
payable _ espèc	:Gi7
payable _ full	9;_K
payable _ policyholder	HMe;
payable _ the	AGm7
payable _ virement	>L^G
payable _ zero	jK7<
payable _ ¤	@IN[
payable at	IL>b
payable au	DL:f
payable by	NDf9
payable by policyholder	HMe;
payable by the	GIj7
payable en	7GdA
payable en espèc	:Gi7
payable in	,;l>
payable in advance	FJ@c
payable in full	9;_K
payable jusqu'au	-GOX
payable jusqu'au #	.HTS
payable le	aA6D
payable le #	aA6D
payable on	6KVa
payable on #	;MJg
payable par	H?UQ
payable par carte	5GSa
payable par virement	>L^G
payable to	:EUS
payable with	GNg;
payable ¤	cI1]
payable ¤ #	=M?d
payable ¤ zero	jK7<
payable à	7DCc
payant	a=X3
payant :	kI7?
payant : ihre	eN<C
payant _ ihre	eN<C
payant _ reste	INa>
payant intégral	tF.>
payant intégral :	aO?M
payant partiel	<NdC
payant refusé	:GQY
paybill	?G=c
payer	N=TU
payer #	"AoE
payer # ¤	.ClC
payer :	a?R1
payer : #	"BwI
payer : néant	qI.7
payer : zero	rM.E
payer _ #	"BzE
payer _ cette	_H@J
payer _ en	;NgA
payer _ la	PI[5
payer _ le	[H=V
payer _ mois	ZDM?
payer _ même	8Aj;
payer _ néant	qI.7
payer _ téléphone	;Kf:
payer _ virement	@Me>
payer _ votre	7F[Y
payer _ zero	zI)0
payer _ ¤	bDM>
payer au	6FaO
payer avant	aI@J
payer avant le	aI@J
payer ce	oU,/
payer du	<NdE
payer du mois	<NdE
payer néant	aNEC
payer par	9Fj=
payer par la	XMM<
payer par téléphone	;Kf:
payer par virement	@Me>
payer pour	AJAc
payer pour le	AJAc
payer sur cette	_H@J
payer sur votre	7F[Y
payer vous	@F[P
payer vous même	@F[P
payer zero	yG';
payer zero ¤	sI.<
payer ¤	eJF2
payer à	AKdA
payer à la	AKcA
payerne	3@;l
payeur	mY9.
payez	6SWT
payez _ celle	@aT,
payez cette	7MgL
payez par	XGU+
payez pas	>a<W
payez pas celle	Gg<9
paying	J8VQ
paying _ direct	UI5]
paying _ november	:KTU
paying _ repairer	^GL;
paying by direct	UI5]
paying the repairer	^GL;
paying this	aFAK
paying your	=Mj6
payment #	/EEm
payment # #	<J>j
payment :	VDe3
payment : #	=IhI
payment : cash	_JU0
payment : ¤	5JVa
payment _ account	4HKg
payment _ after	?IYO
payment _ approv	;LTW
payment _ at	UHU9
payment _ been	3Cj?
payment _ cash	_JU0
payment _ clear	aGG7
payment _ collect	aLCB
payment _ credit	DFCa
payment _ date	BJ:g
payment _ due	@W[E
payment _ full	bGE>
payment _ is	N=:a
payment _ made	JFg;
payment _ need	S]D7
payment _ of	DL<e
payment _ one	ELaD
payment _ pay	@CaA
payment _ reach	FNFa
payment _ receiv	9Mn6
payment _ requir	i:>E
payment _ since	CMb>
payment _ thank	@LE^
payment _ the	FIl:
payment _ this	hE9I
payment _ to	;N_J
payment _ up	[H_0
payment _ with	JIh4
payment _ you	,F]P
payment _ zero	=>g2
payment _ ¤	@@^O
payment accept	ZDV8
payment and	P;NW
payment and credit	DFCa
payment approv	r>,7
payment are	XB]7
payment are up	_IQ8
payment attract	NN>b
payment by	UG:^
payment can	5KR[
payment can be	5LVV
payment card	:L;g
payment charge	;.ZX
payment credit	6JjD
payment credit ¤	6JjD
payment date	0MYZ
payment declin	;ELX
payment detail	BHBa
payment due	&d-q
payment due #	0HT^
payment due :	3L3x
payment due date	BJ=e
payment fee	?Kh:
payment for	GADc
payment for the	=KaF
payment from	SGa?
payment from you	HHh6
payment has	S@a2
payment has been	3Cj?
payment has clear	aGG7
payment in	aGE?
payment in full	bGE>
payment is	mQ3J
payment is due	@W[E
payment is need	S]D7
payment is requir	i:>E
payment made	e?E0
payment made after	?Jf<
payment mean	WLQ>
payment mean :	WLQ>
payment method	M@LW
payment method :	QFc%
payment not	9Kw+
payment of	a?IJ
payment of #	jK:8
payment of ¤	L?SQ
payment on	BJHb
payment on account	5IOc
payment option	@GE^
payment plan	3Bh@
payment receiv for	bNF:
payment receiv since	CMb>
payment receiv thank	@LE^
payment remittance	GF_@
payment requir	7[KR
payment thank	-JSX
payment thank you	-JSX
payment through	bN>E
payment to	>M=e
payment warn	LO<d
payment warn :	LO<d
payment was	GKCa
payment we	]H;N
payment will	_MN;
payment will be	_MN;
payment ¤	@@eB
payment ¤ zero	=>g2
paynow	?J=e
paypal	q8Q"
paypal :	3@Jb
paypal _ #	jKK4
paypal _ il	Z>U;
paypal abgebucht	eL8E
paypal abgeschlossen	oK0A
paypal bezahlt	hM?6
paypal complet	nI->
paypal en	/Eq7
paypal has	TJb7
paypal in	.Hq8
paypoint	@HK[
paypoint or	JN@^
payroll	b78M
payroll deduction	o@D'
pays	g8?@
pays _ #	7Mf?
pays _ charge	lK4B
pays _ clinic	TLU9
pays _ home	oF>.
pays _ taxe	DKaC
pays _ water	6Nl>
pays for	WI^9
pays the	XDV2
pays the clinic	TLU9
pays this	vB2/
pays this charge	lK4B
pays us	ZG:N
pays your	CKf;
pays your taxe	DKaC
pays ¤	:MaF
pays ¤ #	:MaF
payslip	BIi3
payé #	;KUa
payé # ¤	CNf9
payé :	0Gd[
payé ?	E@MZ
payé _ #	dK?>
payé _ carte	aI?F
payé _ ce	/=iG
payé _ espèc	cLB?
payé _ l'employeur	[GQ>
payé _ la	m9>2
payé _ le	4b:a
payé _ ¤	CNf9
payé en	gI:>
payé en espèc	cLB?
payé le	mJ=1
payé par	QZ1K
payé par carte	aI?F
payé par l'employeur	[GQ>
payé à	T8h"
payé à ce	2Bt,
payé à la	j=@6
payée	d0CH
payée _ #	H9aM
payée le	J9aB
payée le #	J9aB
payée par	e>?A
paziente	U2FZ
pd	r@4/
pd _ #	gB>:
pdr	@CGe
pdr #	@CGe
peaj	bD<V
pecan	EEEa
pedaggi	iA=:
pedaggio	GEn2
pedido	?MNW
pedido # ¤	JEa<
pedido _ ante	Ki9@
pedido _ ¤	JEa<
pedido cancelado	Ic?B
pedido cancelado ante	LaBG
pedimo	<i5>
pedir	>cA>
pedrazzini	B?Gb
peeter	C<@f
peildatum	:EHe
peinture	;A@h
pellet	AEFc
penale	5R^7
penale _ annullamento	D:i8
penale _ cancellazione	ICaA
penale di	F8m8
penale di annullamento	I=h=
penale di cancellazione	ICaA
penale per	AQX4
penalización	H>iA
penalización _ cancelar	MFg;
penalización por	I=o7
penalización por cancelar	MFg;
penalty	8YRN
penalty _ #	B=:i
penalty _ added	GLCa
penalty _ is	?YJS
penalty and	LL?b
penalty charge is	?YJS
penalty fare	:PQP
penalty fare notice	=VRI
penalty is	CF>f
penalty is added	GLCa
penalty notice	3ae1
penalty ¤	C<<g
penalty ¤ #	C<<g
pend	.HmJ
pendant	45Ta
pendant _ ans	8=YQ
pendant _ vacanc	AE@a
pendant cinq	<@MZ
pendant cinq ans	<@MZ
pendant les	AE@a
pendant les vacanc	AE@a
pendient	fY<5
pendiente	L=]G
pendiente #	"=cS
pendiente # ¤	)FfL
pendiente :	X3Z:
pendiente : #	"9lD
pendiente _ #	"2iI
pendiente _ cobro	V*a%
pendiente _ factura	>HbA
pendiente _ pago	I;d9
pendiente _ ¤	w=3?
pendiente de	TU](
pendiente de cobro	V*a%
pendiente de factura	>HbA
pendiente de pago	I<g3
pendiente el	C=bB
pendiente zero	~?"5
pendiente zero ¤	~?"5
penney	JKKa
penningmeester	H7Jb
pensa	eCF4
pensa _ banca	aEI9
pensa la	eCF4
pensa la banca	aEI9
pensez	2?u6
pensez _ prélèvement	@Le:
pensez _ à	IMaB
pensez au	@Le:
pensez au prélèvement	@Le:
pensez plus	CCk5
pensez à	7CaR
pensiamo	YJ=X
pensioen	a?O:
pension	v=:9
pension :	eA9K
pension : #	bCD9
pension _ #	mB@0
pension _ de	;DeH
pension credit	L]T9
pensione	o7E0
pensione _ undici	aICA
pensione in	aICA
pensione in undici	aICA
pensione inps	]H@G
pensione non	4Gp:
pensioner	BC>e
pensionista	GFaE
pensión	e8?K
people	59]O
per #	N4I[
per # #	6=kN
per _ #	QT-a
per _ :	MO]=
per _ allo	?JOX
per _ am	gFC:
per _ anni	>@Be
per _ anticipato	KEj7
per _ bezahlt	rJ32
per _ bolletta	3_[E
per _ cliente	@>f6
per _ con	=J_N
per _ corriere	6?j:
per _ d	b>EC
per _ dal	Fd56
per _ del	?i89
per _ dello	^HH;
per _ di	3Q_L
per _ disguido	Hb?@
per _ e	<jE8
per _ ein	ZF=R
per _ eingezogen	dGCG
per _ erhalten	eK>;
per _ fattura	U;XP
per _ fiducia	EF:a
per _ gita	[A>T
per _ ha	4Ik<
per _ il	aT5D
per _ in	49p1
per _ la	fS44
per _ lastschrift	hI<D
per _ mail	?cM:
per _ materia	HF@_
per _ mesi	8AXR
per _ non	HbAC
per _ op	eKG=
per _ per	4Fk7
per _ proprio	E=aB
per _ puntualità	GAj3
per _ r	e?6<
per _ rinnovo	?FYU
per _ scelto	@H@a
per _ si	HX<X
per _ sua	BA=c
per _ suo	He:F
per _ verstuurd	<dAD
per _ voldaan	tE,6
per _ zahlen	;Ki9
per _ è	Y@:Y
per abui	Ge=A
per addebito	@J_H
per archivio	Gi5>
per averci	@H@a
per averci scelto	@H@a
per bank	X>MM
per birba	DaAG
per chi	2FaM
per chi ha	4Ik<
per cinque	?DEa
per cinque anni	?DEa
per conoscenza	kU/:
per conto	[A>W
per e	?cM:
per e mail	?cM:
per errore	>t35
per errore si	N]J>
per gli	Id>=
per i	6ad4
per il	?VLU
per il #	;Z%q
per il cliente	@>f6
per il corriere	6?j:
per il disguido	Hb?@
per il pagamento	En3K
per il proprio	E=aB
per il rinnovo	?FYU
per il suo	He:F
per incasso	PAg0
per informazione	@bCA
per informazioni	@?^F
per insoluto	ABg8
per intero	aeB"
per iscritto	EC<b
per isee	8a>U
per kas	gE8>
per kreditkarte	WGV<
per l'addebito	<Ci6
per la	([TW
per la fiducia	EF:a
per la gita	[A>T
per la materia	HF@_
per la puntualità	GAj3
per la sua	BA=c
per lastschrift	aDQ=
per lastschrift eingezogen	aHHI
per le	@DJ]
per legge	Cg>5
per lei	]_8@
per lo	]H=W
per lsv	eGG;
per mancanza	=Va6
per mancanza di	BaP<
per mancato	=S^0
per mancato pagamento	K8hG
per month	GL?c
per morosità	DDa@
per ogni	@D<c
per ongeluk	<cCG
per ongeluk verstuurd	=^JL
per overschrijv	V@X0
per overschrijv van	XDO=
per pagare	2Bm8
per paypal	aE/a
per pin	r<@&
per post	B=>c
per questa fattura	a;TP
per questo	]>GQ
per quietanza	k(^"
per quietanza #	bBE?
per recesso	KEj7
per recesso anticipato	KEj7
per restare	HGc<
per ricordo	>fB4
per sepa	kF:?
per sepa lastschrift	hI<D
per telefono	HAe2
per twint	YG_7
per via	B_@F
per überweisung	EFg0
percentuale	8JXP
perché	W7-n
perché il	?FaM
perdere	8e7C
perdere il	<f9<
perderá	FD<d
perdita	2OCg
perdita occulta	?YR<
perdona	>iA0
perdonamo	7gL9
perdonamo _ deuda	8i@=
perdonamo la	8i@=
perdonamo la deuda	8i@=
period	AKIb
period #	ALFd
period _ the	J@aL
period of	EK@f
period so	GZQ@
periode	4=Ni
periode _ #	CLHa
periodico	>BeA
periodieke	a8S8
periodieke _ in	=Dc?
periodieke overboek	a8S8
periodieke overboek in	=Dc?
periodo #	BKLa
periodo # #	BKLa
periodo :	?LBh
periodo _ #	=KAk
periodo _ :	ALAe
periodo voluntario	XK8Z
periodo voluntario :	ENDc
periódica	V=_2
periódica _ #	eAO4
periódica _ la	;G_L
permanencia	CCJb
permanent	b5_(
permanent _ #	^GP:
permanent _ couvre	@Hb@
permanent _ pour	RES>
permanent _ vous	a?<C
permanent couvre	fJ:=
permanent enregistré	RES>
permanent enregistré pour	RES>
permanent ne	@Hb@
permanent ne couvre	@Hb@
permanent à	.Ht/
permanente	s);3
permanente _ ci	aGB?
permiso	:HaW
permit	N73f
pero	60aY
pero la	A3jG
perrot	B?Ed
pers	BEEd
person	<=<j
person _ #	GGAa
persona	=;WV
personal	;<@l
personalizado	YGb2
personally	GHa>
personally _ for	GHa>
personally liable	GHa>
personally liable for	GHa>
personen	EECc
personn	A<g=
personne	^?;S
personnel	a:9G
pertanto	8?aQ
pertanto il	;Dh8
pervenuto	S9WK
perçu	q8B.
perçu de	[AU8
período	R>ZH
período _ de	DK?c
período de	EGd;
período voluntario	<D^L
período voluntario de	DK?c
peso	9@:j
pet _ club	WLU9
pet health	WLU9
pet health club	WLU9
pet insurance	ULW<
petersen	DAGa
petición	;Gf<
petición del	<Gf9
petit	8E8h
peut	3@YX
peut être	7BUX
peuvent	FF@e
peuvent être	IIDa
peux tu	KOf:
pflegekasse	l=B;
pflicht	B?PV
pflicht zur	B?PV
pharmacy	ABCd
phon	=?>e
phone	E9SY
phone #	aLB@
phone _ #	5Fj=
phone call	@Mg9
photo	@@Cd
physiotherapy	@>Be
piano	L2<c
piano di	<EJ^
piano tuition	EN:f
pianol	c>;E
pick	d=4K
pick up	a=7S
pida	<:Nb
piega	Y8EP
pieza	JC<a
pike	BBBb
pilar	?9@f
pin	a2Q;
pin of	:MeD
pina	?<Bf
pinbetal	o-a"
pinbetal _ #	Z8m*
pinbetal _ :	p@6.
pinbetal _ de	WEP<
pinbetal aan	WEP<
pinbetal aan de	WEP<
pink	<GAd
pinnen	5;x%
pinnen kan	BHa>
pintura	8;XV
pis	TF;Z
piso	AOBe
piso #	>FCe
piso # º	>GCd
piso _ º	>GCd
pitch	@CGe
più	3bJO
più _ scadenze	KIa>
più alle	KIa>
più alle scadenze	KIa>
più dovuta	Kh7B
più dovuto	Ee:A
più il	BHaE
più la	@=l9
più le	=@]T
più valida	D0n9
più valido	La@B
plaat	N4]K
plaat _ de	B@b@
plaat van	B@e=
plaat van de	B@b@
plac	>A?e
placa	9CEk
place	H7ZR
place _ the	@@aG
place _ this	WGO=
place for this	WGO=
place merci	ZNU>
place of	?;]P
placement	VKW>
plan	A>Q[
plan #	0CCp
plan :	>F9i
plan _ #	RG@S
plan _ :	?I:f
plan _ de	aIL>
plan _ paid	UMT@
plan _ se	]DT4
plan _ ¤	5MjA
plan de	HD<]
plan for	EI@a
plan has	UMT@
plan has paid	UMT@
plan no	aH>U
plan paid	?JTV
plan renew on	YLR?
planilla	l<>/
planilla :	_GM4
plant	BHLa
plaque	@HFe
plas	B>Cd
plataforma	GDGa
plate	0:5u
plate :	>EBd
plate _ #	AGEa
platz	Z;1[
play	A@E_
plaza	J3Je
plaza _ #	?ICb
plazo	+]RR
plazo #	?7O_
plazo _ de	bKB=
plazo _ exigirá	JJ>a
plazo _ pago	IK:h
plazo _ que	<[X>
plazo _ un	FDe>
plazo así	<[X>
plazo así que	<[X>
plazo de	?IHa
plazo de pago	IK:h
plazo pendient	Hi57
plazo se exigirá	JJ>a
please	@JaP
please _ #	AKCf
please _ :	7HNU
please _ a	:Ei@
please _ at	HKCa
please _ fund	FH_@
please _ not	Y:WA
please _ our	KXZ>
please _ pay	GaAM
please _ send	aLCB
please _ that	b=7V
please _ the	;=q>
please _ this	;bV?
please _ up	>VZD
please _ us	<FLa
please _ with	BJaB
please _ within	LI3l
please _ your	0<gJ
please _ ¤	lD4N
please bin	KcF:
please bring	7?n7
please bring the	FHe:
please bring your	CFk4
please change	@Oc@
please change the	@Oc@
please complete	INaA
please complete the	JN_@
please destroy	DdG:
please disregard	@i0R
please do	W:Y?
please do not	Y:WA
please don't	^K2V
please don't pay	GaBI
please don't send	aLD?
please have	ALd<
please ignore	OkG<
please ignore this	9nK;
please let	KL>b
please make	CIn3
please pay	F?VU
please pay :	7HNU
please pay it	@GTZ
please pay this	I:^O
please pay us	>KcC
please pay with	CJaA
please pay within	LI4k
please pay ¤	iD:H
please quote	GD7g
please quote your	GG;f
please remit	;GST
please remit by	LK@c
please retain	DAaD
please retain this	DAaD
please see	EIg;
please send	-9bN
please send a	DHg9
please send it	GGh7
please send us	JI>b
please settle	-<pC
please settle it	I?VZ
please settle the	4Fm9
please settle this	<Kc@
please tear	Bh;;
please update	IMaA
please update your	IMaA
please use	?IcD
plein	@BDb
plier	IJa?
plinara	DBEa
plomberie	A>Ed
plombier	?@U[
plot	@C:n
plot #	EEFd
plot _ #	FJEa
plow	ACBd
pls	>F@d
plumb	A@Ae
plumber's	CFb@
plus	9T_K
plus _ #	WD5S
plus _ ne	7fDG
plus _ sur	>DdD
plus _ vos	JIaA
plus _ à	]U8?
plus en	9cO;
plus précomptée	;DeG
plus précomptée sur	;DeG
plus rien	Qa>6
plus rien ne	7fDG
plus rien à	]U8?
plus réclamée	Fd9?
plus simple	@Ic>
plus tard	BI>l
plus valable	=@bL
pm	9;Du
pm _ #	EMIa
pneu	=GKe
po	@DCh
po _ #	EFGb
po box	EFGb
po box #	EFGb
poco	?a?Z
pod	CDFb
poda	>CAe
podido	:Br2
podido _ el	AEcH
podido _ en	?Fm3
podología	;H@e
podrá	1/bX
poi	F9Ma
poi _ la	?Mb>
point	05+y
point #	IBKa
point _ :	FHBa
point fidélité	FHBa
point fidélité :	FHBa
poli	1WWS
poli geroyeerd	?Z^4
police	2Y,j
policy	4PJc
policy #	@EBg
policy _ #	9?Pf
policy _ :	ELEa
policy _ at	L_H<
policy _ on	BMCd
policy cancell	LZX;
policy laps	MN@a
policy no	GE@d
policyholder	>@VV
policyholder :	@DZP
policyholder : ¤	HMe;
policyholder _ ¤	HMe;
policía	DK?a
polish	@ECc
polisnummer	BACb
polizza _ #	>@Ed
polizza _ annullata	HAj6
polizza _ defunto	[IV5
polizza _ il	@EYZ
polizza _ in	<GbA
polizza _ versamento	fD;I
polizza _ è	aIBH
polizza del defunto	[IV5
polizza di	fD;I
polizza di versamento	fD;I
polizza qr	9CRX
polizza è	F^>U
política	@B=e
política de	@B=e
pone	=FdC
ponga	3FbV
pons	DBEa
pont	FKBa
por	K[S;
por #	7F?i
por # mese	=JHb
por _ :	V<@Y
por _ ;	>_K=
por _ a	:Cg@
por _ al	-?fC
por _ alumno	aNC>
por _ ante	DEh:
por _ anticipada	KBcD
por _ ayuntamiento	cBA=
por _ cliente	Ig9D
por _ con	>aL?
por _ confianza	BE4d
por _ de	6GaP
por _ del	X3^6
por _ el	aZ?:
por _ empresa	e=G8
por _ factura	:ZQ@
por _ gracia	YK@O
por _ interior	@^S>
por _ mañana	FA<c
por _ medio	@BaF
por _ mese	=JEc
por _ mutua	Y@W?
por _ n	H@c:
por _ no	Bj9A
por _ numerosa	:W2_
por _ obra	=U>V
por _ pago	a;JZ
por _ parte	fB7E
por _ permanente	WE=W
por _ puede	Fg::
por _ póliza	M@a:
por _ repartidor	bD=G
por _ rogamo	K_D@
por _ se	5Cj>
por _ sin	G[S@
por _ su	cD<L
por _ taller	@I^M
por _ tardío	1?_Z
por _ total	Sh/=
por _ y	<K;e
por _ ¤	]9=a
por abonar	S<GZ
por abonar #	8Jm4
por anulación	DTQ4
por anulación de	FF^5
por avería	>@ZQ
por banco	v;A#
por bizum	T9aC
por bizum al	9B]I
por bizum el	fK;>
por bizum gracia	aMDA
por cancelación	FDd8
por cancelar	MFg;
por cancelar la	MFg;
por correo	B;XW
por cuenta	U?NL
por cuenta de	EJb=
por cuenta del	^FO6
por demora	85W[
por devolución	FAgC
por domiciliación	p0J"
por duplicidad	4t84
por débito	g=>?
por día	?7?g
por el	ar65
por el alumno	aNC>
por el cliente	Ig9D
por el repartidor	bD=G
por el taller	@I^M
por el total	Uf18
por error	=oG*
por error en	DZQ;
por error no	Ce?@
por error rogamo	K_D@
por escrito	JL>d
por esta	;<bP
por falta	5;aO
por falta de	5;aO
por familia	:W2_
por familia numerosa	:W2_
por favor	3OG^
por fuga	@^S>
por fuga interior	@^S>
por impago	>4s0
por la	Kp4@
por la empresa	^?P=
por la factura	Fm:1
por la mañana	HC>a
por la mutua	Y@W?
por las	9c0Q
por las obra	=U>V
por lo que	JGa@
por mora	ET<V
por no	C@aH
por nómina	VCP@
por nómina :	BGaE
por otra	DaAC
por otra factura	DaAC
por otro	;aJP
por pagar	G3SW
por pagar #	>Ll>
por pagar ¤	UHX4
por pago	M2aH
por pago tardío	1?_Z
por planilla	l<>/
por planilla :	_GM4
por pronto	4:YX
por pronto pago	4:YX
por resolución	BfA;
por secretaría	<@f>
por su	=BaL
por su banco	::a[
por su confianza	BE4d
por su pago	dM7W
por su parte	fB7E
por teléfono	HCl6
por transferencia	V>NN
por transferencia ante	GIi7
por transferencia del	aDN9
por transferencia el	dFG;
por un	DLAc
por usted	rD1-
por vado	?EI^
por vado permanente	?EI^
por ventanilla	_I@G
por ¤	UG:X
por ¤ #	UG:X
porch	FABa
porfa	AC>c
porque	B9X[
port	H3Hg
port _ mercancía	^JP2
port _ ¤	;Ci6
port zero	;Ci6
port zero ¤	;Ci6
porta	/7VZ
portail	FJ9b
portail famille	IL:_
portal	0;[X
portato	Q@YI
porte _ famille	XLV>
porte monnaie	XLV>
porte monnaie famille	XLV>
porti	<CcF
portion	;6cQ
portion _ #	KNe9
portion _ your	B7hE
portion for	B6n;
portion for your	B6n;
portion ¤	KNe9
portion ¤ #	KNe9
porto	5?=o
porté	l;E.
porté _ débit	aMAF
porté _ votre	cM@B
porté au	aMAF
porté au débit	aMAF
porté à	cL:O
porté à votre	cM@B
portée	aC:T
portée _ débit	bJ@B
portée au	bJ@B
portée au débit	bJ@B
pos	i+EH
pos :	X9ZJ
pos : transazione	^:^8
pos _ transazione	^:^8
pose	;;Qa
pose de	CKCa
position	C@e=
position #	C@e=
posizione	dMEA
posizione contabile	cD<L
possiamo	K<eC
possiamo rinunciare	K<g>
possibile	)BiP
possibile _ la	ENf;
possible	PCe:
possible _ demande	KNd;
possible sur	CKbD
possible sur demande	KNd;
possono	=HQU
possono essere	=IaC
post	=[<U
post _ or	FLaB
post _ us	SGe6
post and	?FbF
post office by	MKaA
post office or	FLaB
post to	JHg7
post to us	JHg7
posta	>BMa
postage	9;[P
postage _ pack	;@^G
postage and	;@^G
postage and pack	;@^G
postal _ #	fM>>
postal le	fM>>
postal le #	fM>>
postale	19jF
postbu	>=Ad
postbu #	>=Ad
poste	-;W]
posten	JaY5
postfach	@DDg
postfach #	@DDg
postfach # #	BHJc
postfach _ #	BHJc
postfinance	g?;;
postkonto	cHAA
postma	B@Dd
postmark	?@Bi
posto	RX;Q
posto auto	F?bI
posto così	W^A7
posé	9:Bj
posé _ #	@BFc
posé le	@BFc
posé le #	@BFc
potatura	DCGa
potencia	D@Be
potenza	GG>c
potenza _ #	IHCa
pottery	CFGa
potuto	A<h<
pound	BFCa
pour	@WPQ
pour _ #	2<,~
pour _ :	Y<5[
pour _ anticipé	@@;h
pour _ archiv	Dd@?
pour _ au	a;X5
pour _ de	U;aH
pour _ dossier	Ea=D
pour _ douane	HbA@
pour _ facture	U<^0
pour _ impayée	JCa@
pour _ la	>C?d
pour _ le	QT[;
pour _ loyer	ZDN8
pour _ montant	O@a4
pour _ ne	Bc@B
pour _ paiement	3cHO
pour _ question	@G<d
pour _ rétracter	JJd;
pour _ totalité	Ec>C
pour _ échéance	@IST
pour acquit	c5a*
pour acquit le	Z7d,
pour archiv	@e9?
pour ce	RES>
pour ce loyer	RES>
pour cette	ZDX+
pour cette facture	a<U6
pour charg	DHCa
pour cotisation	JCa@
pour cotisation impayée	JCa@
pour défaut	KBaG
pour défaut de	KBaG
pour frai	GIBa
pour frai de	GIBa
pour information	acD%
pour information au	cC<A
pour la	&XV[
pour la douane	HbA@
pour la facture	1Jp=
pour la totalité	Ec>C
pour le	EHFh
pour le #	&F:~
pour le montant	O@a4
pour le paiement	8fD9
pour les	9>Mi
pour non	E;SX
pour paiement	/>=n
pour paiement anticipé	@@;h
pour passer	AIb@
pour payer	1>^M
pour rester	<M]K
pour tout	@KaD
pour tout paiement	@KaD
pour toute	;@Fd
pour toute question	@G<d
pour un	DD<e
pour une	aIDF
pour vos	<r60
pour vos archiv	Dd@?
pour vos dossier	Ea=D
pour votre	1S_?
pour vous	a7OI
pour vous rétracter	JJd;
pour être	FLh9
pourra	?GKa
poursuit	@IBa
poursuite	:aU<
pouvez	=WPR
pouvez _ ce	WKV>
pouvez _ faire	NNe;
pouvez _ une	MEf:
pouvez _ à	MLf;
pouvez la	I]>T
pouvez payer	;NXY
pouvez résilier	MLf8
pouvon	J?RX
power	=<@i
pozzo	BBFa
practice manager	>XAQ
practice ¤	VMU=
practice ¤ #	VMU=
prairie	E>6h
praktijk	I/7n
pratica _ al	@@aD
pratica chiusa	cS:;
praxi	_1UA
praxi bezahlt	eL?>
praxi dr	d>@>
pre	a7IK
pre _ debit	SDc4
pre _ payment	dJI;
pre _ plan	aJQ@
pre authoriz	^C],
pre authoriz debit	SDc4
pre authoriz payment	dJI;
pre paid	_IO>
pre paid plan	aJQ@
preavviso	V0XQ
preavviso _ annullamento	DDa>
preavviso di	[<FP
preavviso di annullamento	DDa>
precedente	08w>
precedente :	5DeD
precedente _ #	H>d>
precedente _ in	I@f9
precedente _ stata	B9gC
precedente _ zero	EJaE
precedente _ ¤	?JdA
precedente già	4HiE
precedente saldata	5JiA
precedente zero	0<o<
precedente ¤	=IeE
precedente ¤ zero	=JeD
precedente è	B9gC
precedente è stata	B9gC
precedenti	"1nE
precedenti :	2@bF
precedenti _ regolare	DKo0
precept	FG=e
precetto	;A8m
precio	SH:_
precio de	^]8;
predial	>=[R
predial _ #	FF@b
prega	8SE_
prega _ saldare	<KaL
prega di	8SE_
prega di saldare	<KaL
preghiamo	@SZF
preghiamo _ non	BaDM
preghiamo _ pagare	DNg?
preghiamo di	@SZF
preghiamo di non	BaDM
preghiamo di pagare	DNg?
prei	M<LY
prelevata	oFF1
prelevata _ conto	WFV;
prelevata _ suo	_M?J
prelevata dal	^FO:
prelevata dal conto	WFV;
prelevata dal suo	_M?J
prelevati	aJAB
prelevati _ paypal	aJAB
prelevati da	aJAB
prelevati da paypal	aJAB
prelevato	]>T7
prelevato dal	cCA>
prelevement	_4n(
prelevement _ #	_4n(
preleveremo	kBB5
preleveremo _ #	aHBA
preleveremo il	eL?A
preleveremo ¤	aHBA
preleveremo ¤ #	aHBA
preleviamo	hD:;
preleviamo noi	cJ?=
prelievo	g4BB
prelievo #	iG68
prelievo # #	iG68
prelievo _ #	lG57
prelievo automatico	iH;6
premi	DJ?d
premie _ meer	<ZTB
premie _ op	hD5>
premie _ ¤	XLV9
premie basisverzeker	AA@a
premie kan	KLk2
premie niet	;YXB
premie niet meer	<ZTB
premie van ¤	OLa;
premie verschuldigd	H]L6
premie wordt	hF=:
premie ¤	IIc>
premie ¤ #	IIc>
premienota	BS?Z
premier	W8HS
premier _ de	=JcB
premier rappel	AA9g
premier trimestre	>J_F
premio :	FJ?c
premio : ¤	FJ?c
premio _ #	CC@d
premio _ dal	eB@;
premio _ dovuto	Jd=?
premio _ pagare	A=e?
premio _ ¤	TH;_
premio _ è	VBb8
premio a	]L;[
premio da	7cV1
premio da pagare	A=e?
premio netto	@E@a
premio viene	TM[<
premio è	YaC?
premis	Ch5G
premium :	FJ=d
premium : ¤	GJ=c
premium _ #	PB=_
premium _ due	HXW:
premium _ from	fEI5
premium _ longer	7Z^7
premium _ your	@M[T
premium by	?Km3
premium collect	aL@@
premium is	eTI<
premium is due	HXW:
premium no	7Z^7
premium no longer	7Z^7
premium notice	BT5c
premium now	AIh:
premium unpaid	LJa?
premium withheld	VJS:
premium withheld from	VJS:
premium ¤	AIDa
premium ¤ #	AIDa
première	a8LO
première mensualité	aJZ8
prend	b=HD
prend _ en	JMb>
prend _ le	@F^M
prend _ à	aGO9
prend effet	DJc?
prend effet le	DJc?
prendra	DJbH
prendra effet	FKi9
prenotazione	Q[P=
prepagato	U:a?
prepagato esaurito	:=bC
prepaid	v0Z"
prepaid package	[Da5
prepar	;IId
prepar _ #	=JJa
preparado	:8Rd
prepare	EFbD
prepayment	O@UP
prepayment certificate	UG@S
prepayment meter	@FaG
prescripción	1_AU
prescription	S@?W
prescrita	?j95
prescritti	<^]:
present	X>EQ
present _ again	aIQ@
present it	aGLD
present it again	aIQ@
presenta	:TC_
presentación de	HHa@
presentar	d>7Z
presentar el	dE:P
presentare	<Bi;
presentaremo	bO@G
presentaremo _ recibo	bO@G
presentaremo el	bO@G
presentaremo el recibo	bO@G
presentarsi	MFAa
presentata	[<OJ
presentato	C<aF
presentazione	FGc=
presente	4WPX
presente _ annulla	J4m=
presente _ documento	CFe>
presente _ factura	=IdE
presente _ sostituisce	=3k:
presente _ è	7x8-
presente atto	KK<b
presente avviso annulla	J9i=
presente documento	aI<B
presente esta	IHc?
presente este	FGj2
presente este documento	FGj2
presente fattura	RWW2
presente fattura è	Gd>=
presente la	1B[[
presente sollecito	F>g<
presidente	9<;j
presso	a>EI
presso _ banca	_LJ6
presso il	_C5M
presso la	dIG5
presso qualsiasi	ILe<
prestación	cAS-
prestation	<Z6c
prestazione	a-QJ
prestazione _ carico	fF7D
prestazione _ coperta	?Ce:
prestazione a	fF7D
prestazione a carico	fF7D
prestazione in	aJBG
prestazione non	9<v#
prestazione non coperta	?Ce:
prestazioni	BACb
presupuesto	(bDO
presupuesto _ compromiso	IBCa
presupuesto _ de	Ab?C
presupuesto _ no	Ji;7
presupuesto aceptado	00ZY
presupuesto de	IfE6
presupuesto no	ET8]
presupuesto sin	IBCa
presupuesto sin compromiso	IBCa
preventivo	3nE=
preventivo #	C:Ah
preventivo _ non	MaEC
preventivo accettato	?1l8
preventivo di	?f;@
preventivo non	Ii7?
previa	:9q9
previo	i3O;
previou	"#xW
previou _ :	;L^J
previou _ and	KBc>
previou _ nil	;9l2
previou _ was	=HgA
previou _ ¤	3B~"
previou balance	-1cX
previou balance nil	;9l2
previou balance ¤	7A|"
previou bill	B2UY
previou invoice	0Ev-
previou invoice was	=HgA
previou read	LK8f
previsto	a<6V
previsto _ il	aHC@
previsto per il	aHC@
prezzo	a6.U
pric	A@>e
price	Y15[
price :	dI<@
price _ #	cE:C
price _ ¤	aK<F
price for	GGbC
price is	bLD@
price ¤	:F=j
price ¤ #	:F=j
prij	PA>]
prijzen	BE@d
prima _ #	SN?X
prima _ :	RG8b
prima _ del	aKB?
prima _ la	GKaA
prima della	5Qg8
prima di	<E^Y
prima en	GLi8
primary	?>@h
prime :	DBd;
prime : #	DBd;
prime _ #	H?XN
prime _ de	fE@;
prime _ due	Hc7U
prime annuelle	WK;O
prime due	JBaC
primer	T7UG
primer trimestre	1HY[
primera	N<=c
primero	S?b>
primo	P@LU
principal	1:dS
principal #	HGBc
principal :	FG?c
principal _ exigible	K6h>
principal reste	K?cA
print	6ZDW
print #	?HIf
print _ #	CHLc
print on	IKa@
prion	=WJR
prion _ nous	?TVI
prion de	=WJR
prion de nous	?TVI
prior	HLAa
pris _ charge	[9JI
pris en	[9JI
pris en charge	[9JI
pris fin	CVa9
prise	B5]N
prise _ charge	H>VP
prise en	E5]M
prise en charge	H>VP
priv	A>Ca
priva	AbT5
priva _ effetto	EaA@
priva _ valore	J>c?
priva di	AbT5
priva di effetto	EaA@
priva di valore	J>c?
private	?<Hf
privatperson	HFb@
privatrechnung	?7i<
privo	=jL4
privo _ effetto	De?<
privo _ valenza	HCaA
privo di	=jL4
privo di effetto	De?<
privo di valenza	HCaA
prix	GG6i
prix _ litre	EF>c
prix _ vente	_GS:
prix de	^FR=
prix de vente	_GS:
prix du	BI:g
priya	>E<g
prière	>[PB
prière de	>[PB
prlv	aFL0
pro	-nG;
pro _ #	@1]V
pro _ :	FBe7
pro _ destinée	Ga?F
pro _ expédition	DCa@
pro _ for	Da?G
pro _ geen	Jg8F
pro _ invoice	Af?J
pro _ ne	IaDM
pro _ niet	Ej7A
pro _ not	Mn2H
pro _ t	KbH>
pro _ this	Nd<N
pro bono	<g;=
pro forma	7lU+
pro forma #	@1]V
pro forma destinée	Ga?F
pro forma expédition	DCa@
pro forma for	Da?G
pro forma geen	Jg8F
pro forma invoice	Af?J
pro forma ne	IaDM
pro forma niet	If:E
pro forma not	Mn2H
pro forma this	Nd<N
pro formafactuur	6oE4
probate	<9ZS
probeer	?IaH
probeer _ opnieuw	?JaC
probeer het	?IaH
probeer het opnieuw	?JaC
proberen het	@EPW
proceda	fC8C
procede	<dDD
procede _ cobro	@f9=
procede su	Ab>D
procedere	AGl7
procedere _ fermo	KKc=
procedere _ tale	BJb>
procedere a	FJi:
procederá	CK@a
procedimento	<_>M
procedimiento	98YP
procedimiento _ apremio	EDaA
procedimiento de	EDaA
procedimiento de apremio	EDaA
process	KQ?]
prochain	c;HG
prochain _ :	iL;8
prochain _ le	cNO=
prochain contrôle	7EEg
prochain factur	@KaJ
prochain prélèvement	iL>8
prochain prélèvement :	dM@=
prochaine	6<^a
prochaine _ :	2L@m
prochaine _ vers	4AGi
prochaine facture	5CfS
prochaine relève	:HIc
prochaine échéance	PLW@
procédure	ADAa
producto	BA@c
professional	DD@c
professionelle	DIHa
professionelle zahnreinigung	DIHa
professionnelle	;<>h
profilo	]F=T
profit	E^;L
proforma	"~P"
proforma #	65iR
proforma _ #	E=n1
proforma _ den	EK=]
proforma _ für	Ie5E
proforma _ la	<f?<
proforma _ non	Kd<I
proforma _ nur	JaBI
proforma _ pagar	@d?E
proforma _ válida	Kc>I
proforma aceptada	B9g9
proforma del	LMa?
proforma del #	LMa?
proforma documento	Ma?K
proforma documento non	N_@L
proforma für	EK=]
proforma für den	EK=]
proforma no	Ai3D
proforma no pagar	@d?E
proforma no válida	Kc>I
proforma non	Gi7I
proforma per	=f<<
proforma per la	=f<<
proforma rechnung	6Qd3
proforma rechnung nur	JaBI
proforma sin	If;F
proformarechnung	,qP+
proformarechnung _ den	GaE?
proformarechnung für	GaE?
proformarechnung für den	GaE?
program	AaP8
programado	^H9F
programado _ #	^H9F
promedio	F==e
promedio #	J=Da
promemoria	=B<h
prompt	5;j;
pronto	:7Hh
pronto pago	39Ob
proof	89aU
propane	DCHa
properti	>>d=
property	BFIa
property :	DIDd
property : #	DIDc
property tax	Q:TP
property tax :	PG]?
property until	@CTQ
property until paid	@CWN
propietario	Ha;[
propietario _ a	A]=Y
proposta	LI@_
proprietario	TYN.
proprio	B;QX
proprio archivio	E=aB
propriétaire	?W=a
propriétaire :	BCEb
propriété	<BTQ
prospetto	CQ8^
prossima	A:V]
prossima _ :	7I;l
prossima _ ci	;LNY
prossima _ questa	BLcF
prossima bolletta	:GTW
prossima bolletta questa	BLcF
prossima fattura	:IgD
prossima rata	,JoC
prossima revisione	@GFa
prossima volta	;LNY
prossima volta ci	;LNY
prossimo	[9PE
prossimo _ #	YF>O
prossimo _ :	cLI>
prossimo _ in	ZM=X
prossimo addebito	gKB<
prossimo addebito :	cLI>
prossimo prelievo	gE9<
prossimo trimestre	7J_W
prot	:AFi
protect	HBDb
protection	FG?a
prova	4ZTF
prova _ pagamento	I@b>
prova _ stampa	I_D=
prova _ va	Ba=M
prova dell'avvenuto	I@b>
prova dell'avvenuto pagamento	I@b>
prova di stampa	I_D=
prove	;AFg
provid	Z:Ba
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF;A
provinciale	?@6m
provincie	@<Bh
provinciebelast	;a:S
provision	13eY
provision _ #	=G]H
provision _ charg	AD>f
provision insuffisante	0Bo;
provision pour	DHCa
provision pour charg	DHCa
provision sur	CHAb
provision versé	QH^>
provision versée	UGa7
provisión	[@MF
provisión _ fondo	[@MF
provisión de	[@MF
provisión de fondo	[@MF
provveda	8Gm<
provvede	mF:-
provvedere	4@bK
provvedere entro	ML=d
provvederà	dM=>
provvedimento	2cP=
provvedimento del	;d<?
provveduto	U@KS
provveduto _ pagamento	CEg<
provveduto al	CEi:
provveduto al pagamento	CEg<
proximité	AKg8
prozesskostenhilfe	MDj4
prueba	>eM9
prueba grati	IFj7
prueba no	A@WT
pruett	XB/a
prämie	e]:8
prämie _ #	?FCg
prämie wird	T]?C
prämienverbilligung	ABh9
préautorisé	e5e"
préautorisé :	SCa2
préautorisé : #	iN8;
préautorisé _ #	uB01
préautorisé _ votre	eJD=
préautorisé dpa	hK9=
préautorisé le	iB:9
préautorisé le #	iB:9
précomptée	OA[?
précomptée _ votre	OA[?
précomptée sur	OA[?
précomptée sur votre	OA[?
précédent	+0cW
précédent :	.:p<
précédent : zero	7Dj>
précédent _ zero	7Dj>
précédente	"&~O
précédente :	KHcC
précédente : #	KHcC
précédente _ #	KHcC
précédente _ de	M@_K
précédente _ est	AMaH
précédente merci	3Jm@
précédente nous	AMaH
précédente nous est	AMaH
prélever	jEB%
prélever votre	KIg;
prélevé	p?X%
prélevé :	>Ng:
prélevé _ #	tD</
prélevé _ le	QL^<
prélevé d'office	bMC>
prélevé en	gLB;
prélevé le	tD</
prélevé le #	tD</
prélevé sur	KI^=
prélevée	tDN%
prélevée _ #	gIV1
prélevée en	eH??
prélevée le	gIV1
prélevée le #	gIV1
prélevée par	jJ?9
prélève	iG<6
prélèvement	W=aA
prélèvement #	SHb;
prélèvement :	TDa@
prélèvement : non	AGm/
prélèvement _ !	@Le:
prélèvement _ :	dBU5
prélèvement _ c'est	HJa;
prélèvement _ en	EMp0
prélèvement _ et	<G[M
prélèvement _ l'échéance	_A8R
prélèvement _ la	=Mg?
prélèvement _ le	S=n"
prélèvement _ montant	YJj*
prélèvement _ ne	cFE:
prélèvement _ non	7F_M
prélèvement _ novembre	jM9<
prélèvement _ pas	NNa@
prélèvement _ rum	gN<A
prélèvement _ sera	^F8X
prélèvement _ somme	<Mf>
prélèvement _ votre	5NeP
prélèvement _ vous	F?g5
prélèvement _ à	@IXT
prélèvement _ été	EKbB
prélèvement a	EKbB
prélèvement a été	EKbB
prélèvement automatique !	@Le:
prélèvement automatique c'est	HJa;
prélèvement automatique et	?HUS
prélèvement automatique ne	eE<B
prélèvement d'échantillon	3=8l
prélèvement de	HK7c
prélèvement de #	<NFe
prélèvement de novembre	jM9<
prélèvement du	2DNd
prélèvement du #	2DNd
prélèvement impossible	6>l3
prélèvement la	<Mf>
prélèvement la somme	<Mf>
prélèvement le	mA1F
prélèvement le #	~A0"
prélèvement mensuel	P=]B
prélèvement n'est	NNa@
prélèvement n'est pas	NNa@
prélèvement ne	?DD_
prélèvement rejeté	47hF
prélèvement rejeté le	5Aq+
prélèvement sepa	{E:"
prélèvement sepa rum	fN>A
prélèvement sur	ZEX7
prélèvement suspendu	HMn(
prélèvement à l'échéance	_A8R
présenc	LDCa
présent avis	V:f2
présentation	8LaE
présentation _ cette	@GNY
présentation _ la	EAe?
présentation de	9?^P
présentation de cette	@GNY
présentation de la	EAe?
présente	OM9e
présente _ reste	;MMX
présente facture	_[7S
présente facture reste	>NHa
présentée _ comptoir	cK>?
présentée au	cK>?
présentée au comptoir	cK>?
prévoyance	H@PZ
prévoyance _ défunt	RGZ>
prévoyance du	RGZ>
prévoyance du défunt	RGZ>
prévu	_>4I
prévu _ #	[?<I
prévu le	T@AP
prévu le #	T@AP
prêt	O=D_
prórroga	=JFa
próxima	M;aJ
próxima _ #	VFd3
próxima _ :	MD;[
próxima _ ;	?MbK
próxima _ de	9EBf
próxima cuota	2Gi@
próxima cuota #	?Mf;
próxima junta	6DBk
próximo	a9Y5
próximo _ #	hDB7
próximo _ :	kE+>
próximo _ automático	cJ=@
próximo _ se	OEa9
próximo cobro	iB=9
próximo cobro automático	aKE@
próximo recibo	b@a)
ps	JC9g
pse	b?Y4
pu	,7fQ
pu _ prélevée	;Kj6
pu prélever	KIg;
pu prélever votre	KIg;
pu être	3Gr5
pu être prélevée	;Kj6
public	R5<d
public library	GDJa
public ou	JO@^
publicado	G=F_
publicité	I;g?
pudimo	.>u0
pudo	9;r5
pudo _ en	>HeD
pudo cargar	@MaL
pudo cargar en	@MaL
pueda	KFb8
puede	4OTU
puede _ con	<ETR
puede _ el	D;WP
puede _ en	7?dC
puede _ la	DKaD
puede _ por	HJ=f
puede abonarse	FEk6
puede abonarse en	FEk6
puede consultar	YG@W
puede pagar	;CIc
puede pagar con	<DYM
puede pagar en	ML7h
puede pagar la	IMg9
puede pagar por	HJ>e
puerta	:;>l
puerto	==Ai
pugh	FDGa
puis	3=dK
puis _ la	HGe;
puis envoyez	HGe;
puis envoyez la	HGe;
puissance	E>Ec
pulizia	6;@o
pullman	5@Ic
pump	=:Ak
pune	ABCd
punti	7<:k
punto	?4Hc
puntualità	GAj3
pupil	?BBd
purchas	7>:q
purchase	[A9V
purchase _ #	DGIa
purchase of	AFAe
purchase of #	DGIa
pure	+u59
pure questo	<k?4
purpos	N]T;
purpos only	Sc@:
put	aFFK
put _ bill	FAe9
put _ one	]WE;
put _ wrong	GUZ>
put it	DHCb
put the	aSV8
put the wrong	GUZ>
put this	ZJV9
put this one	]WE;
può	/@Wa
può _ a	MMa<
può _ con	@LLZ
può _ il	?DZN
può _ l'addebito	CKg5
può _ la	>G^H
può _ pagato	HKh8
può chiedere	?JaJ
può chiedere la	?JaD
può essere	@G^H
può essere pagato	HKh8
pv	AEAc
pyjama	:KAf
pym	DDCc
páguela	?Gn0
páguelo	2Fo?
páguelo en	<HdH
págueno	3Dl8
páguese	DF?e
páguese ante	JJ@c
pénalité	?7_Q
pénalité _ retard	@:aR
pénalité de	@:YV
pénalité de retard	@:aR
période _ #	?L@k
période du	IM@c
période du #	IM@c
périscolaire	9k27
póliza #	bF@>
póliza :	=FAi
póliza _ #	:>@i
póliza _ de	C_>T
póliza _ el	:^]9
póliza anulada	K[Q7
póliza se	IMAa
pública	Wa:F
público	<ZIM
pünktlich	;AFf
pünktliche	DJa=
pünktliche zahlung	DJa=
q	@DDa
qm	>@Ed
qr	"6Th
qr _ im	FH5g
qr code	=E?h
qr einzahlungsschein	>GQW
qr rechnung	5AaL
qty	??Ae
qté	CADa
qu'il	FM8e
qu'une	5?n1
qu'à	@gH7
quadrimestre	LG=d
quai	FGHa
quale	>=XP
qualora	>?Ga
qualora _ già	?AK]
qualora avesse	?AI^
qualora avesse già	?AI^
quand	=?Qa
quand même	>EaE
quando	5;V_
quanto	^3]9
quanto dovuto	X5a6
quarry	HH@a
quartal	U5KP
quartal #	:I?f
quarter	L:=g
quarter :	CNJa
quarter : due	CNJa
quarter _ #	>LHa
quarter _ due	CNJa
quarter ¤	=MaG
quarterly	@GEa
quash	;q*2
quatorze _ pour	IIf9
quatorze jour	IIf9
quatorze jour pour	IIf9
quatre	F:6g
quay	DEGa
quayside	DAEa
que	RH9e
que _ #	CG9h
que _ a	cA<K
que _ al	_@FJ
que _ avez	X[V3
que _ cancelada	XHO>
que _ de	?LaW
que _ el	W=:a
que _ la	A:XT
que _ moitié	BKaD
que _ ningún	g?B?
que _ no	D]7W
que _ nos	;a=O
que _ pagar	<Hk7
que _ por	fD?B
que _ registrada	gL:F
que _ se	SE<a
que _ sin	E@M[
que _ tú	=?aG
que _ usted	=GQZ
que _ vous	_?^6
que abonar	VA>_
que abone	JL;f
que cargaremo	cNDE
que cargaremo en	cNDE
que corre	;KaS
que debe	8FbI
que debe pagar	<Hl6
que deberá	AEs.
que dejó	cBI5
que dejó al	]HI@
que depositó	aK@A
que el	2GXf
que ha	DGj6
que hacer	R=QQ
que hacer nada	R=QQ
que ingresar	[Q;Q
que ingresarla	8I[O
que je	aFAD
que je vous	aGDA
que la	H;WU
que la moitié	BKaD
que le	]@OE
que lo	A_5Z
que me	DX@X
que no	,N5k
que no nos	;a>M
que nous	aH8R
que pagar	nE8=
que pagarla	4Ta1
que pagarlo	Ea<P
que pasaremo	lC97
que queda	fM7S
que realizar ningún	aGCF
que sigue	=AQ[
que sigue sin	GDb>
que tenía	RIS?
que tiene	hL9D
que vous avez	X[V3
que ya	Ha=J
que ya no	La?@
queda _ abonar	>C>e
queda _ cargo	GZ@X
queda _ efecto	CdO,
queda _ el	D=f<
queda _ la	La@E
queda _ pendiente	ZZ8?
queda _ por	U=_8
queda _ resto	?DTU
queda anulada	FTY6
queda anulada la	La@E
queda cerrado	aFa<
queda nada	f>;A
queda nada por	bC?I
queda pendiente	D=i;
queda pendiente el	D=f<
queda por	9<?g
queda por abonar	>C>e
queda sin	CeI3
queda sin efecto	CdO,
quedamo	@Lb@
quedan	IAe@
quedan #	PAc7
quedan # ¤	3Dm>
quedan _ pagar	?OcL
quedan _ ¤	1CgJ
quedan por	?OcL
quedan por pagar	?OcL
quedará	)9jY
quedará anulada	JDq,
quede	;Lm3
quedó _ al	OHV:
quel	FLaA
quel giorno	GLb?
quella	(TjL
quella di	:Gf>
quella giusta	;^T=
quello	#RU[
quello di	2EaQ
querflöte	@BAe
queri	?FDe
quest'anno la	?A]S
questa	[I[,
questa _ :	_AH@
questa _ annulla	DBaJ
questa _ ci	bGAA
questa _ il	<EfG
questa _ non	PVP2
questa _ pagata	:IQY
questa _ risulta	PJV@
questa _ va	<[VC
questa _ è	wK&8
questa bolletta	fQE/
questa bolletta :	_AH@
questa bolletta annulla	DBaJ
questa bolletta non	ZPF@
questa bolletta va	?KaG
questa bolletta è	hH8D
questa fattura	^DQ5
questa fattura la	fN:M
questa fattura non	6^Y>
questa fattura risulta	PJV@
questa fattura è	kR.D
questa rata	SFY1
questa somma	C^I=
questa va	:ISX
questa va pagata	:IQY
questa volta	@K>e
questa è	9=fK
question	F<=i
question sur	CF?b
questo	]b?:
questo _ :	i9I5
questo _ non	FYX4
questo _ risultano	V@T:
questo avviso risultano	V@T:
questo bimestre	P@W@
questo bollettino	NaH>
questo documento	Ek6K
questo foglio	9cO:
questo mese	T@T5
questo sollecito	DHh5
questo trimestre	V?V9
qui	a35a
qui _ ce	aH?D
qui _ à	8LHa
qui paie	hF;9
qui reste	8LHa
qui reste à	8LHa
qui sera	i>?6
qui sotto	DLdA
qui vous	a@GC
quien	R;2k
quien no	BA<f
quietanza	h%d"
quietanza #	bBE?
quietanza # giugno	bBE?
quietanza :	aDK?
quietanza _ giugno	bBE?
quietanzata	~7D"
quietanzata _ #	Y7Z:
quietanzata il	Y7Z:
quietanzata il #	Y7Z:
quietanzato	t25+
quietanze	CCg9
quincenal	gH::
quindi la	CGaE
quindici	CKb<
quindici giorni	CKb<
quintanilla	@@Ee
quinze	FFAc
quinze jour	FFAc
quiroga	<>Fe
quispe	=:=i
quitt	c=:L
quittance	r/TH
quittance _ loyer	kDH/
quittance de	aGQ:
quittance de loyer	aGQ:
quitte	[W:<
quittung	h2[*
quittung _ #	gG=6
quittung über	b=C9
quoi	DCGa
quot	<I^G
quot _ #	<Kb@
quota #	6W^:
quota # da	<9l6
quota _ #	V=VG
quota _ carico	6JiE
quota _ da	49r3
quota _ di	XL@W
quota _ quest'anno	[X<8
quota _ questo	V?V9
quota _ trattenuta	cI<F
quota a	6IhH
quota a carico	6JiE
quota associativa	aIBC
quota di	ZNK@
quota di quest'anno	[X<8
quota di questo	V?V9
quota fissa	;=<g
quota non	?aJ?
quota sindacale	aDN8
quota è	e?;?
quotation	@j=6
quote _ #	86_J
quote _ :	BM?c
quote only	Kn0?
quote part	;<ZS
quote part :	BM?c
quotient	GaDB
quotient familial	GaDB
qué	8=Oa
qué _ un	>Bh8
qué es	>Bh8
qué es un	>Bh8
québec	>ADe
r	ZI-X
r #	=Z.g
r # #	FR:]
r # a	FALd
r :	?MLb
r : #	?MLb
r _ #	BP;b
r _ a	FALd
r _ d	g@U3
r i	g@U3
r i d	g@U3
r ¤	CIJa
r ¤ #	CIJa
ra	ML4^
rabatt	E[P:
rabatt _ %	DaEA
rabatt _ ¤	59oB
rabatt zero	:<eF
rabatt zero ¤	59oB
raccomandata	AB5n
raccomandata _ r	EEIa
raccomandata a	EEIa
raccomandata a r	EEIa
raccordement	Md?G
radiator	D>aO
radiologist	D@>e
rag	;;@k
rahmen	VE>V
rais	;^JH
rais _ error	Ce@=
rais a	C@ZW
rais in	Ce@=
rais in error	Ce@=
ramené	6n;1
ramené à	6n;1
ramonage	=;@h
ran	YLW;
randonneur	UFX4
randonneur _ trésorier	UFX4
randonneur le	UFX4
randonneur le trésorier	UFX4
rappel	"FO^
rappel _ #	DE4l
rappel _ le	C<u%
rappel _ vous	=e@;
rappel de	@C5k
rappel est	@?RZ
rappeler	@C8h
rappeler votre	BE9e
rapport	0?Wa
rapporto	>=aP
rata	R=HY
rata #	F@I^
rata # #	[G]6
rata # di	aJ:J
rata : #	MK.Y
rata _ #	c=T9
rata _ :	:N<i
rata _ da	<Lj<
rata _ di	aJ9J
rata _ il	[G0b
rata _ prelevata	aOCE
rata _ viene	?LVQ
rata condominiale	kI8A
rata di	@HSS
rata entro	AMJd
rata entro il	AMJd
rata in	9MeD
rata n	k@>7
rata n #	k@>7
rata non	>KYO
rata non viene	?LVQ
rata scaduta	?LaC
rata unica	@IQX
rata ¤	FLBa
rata ¤ #	FLBa
rate	=QIa
rate #	KB9d
rate :	:DFd
rate : #	?J6l
rate _ #	?=Kd
rate _ :	8KcB
rate _ this	ZJQ=
rate _ ¤	CJ9h
rate da	CN=d
rate for	BM=g
rate già	JEcB
rate già scadute	JEcB
rate ist	AIn/
rate notice	<b3G
rate on	PH@^
rate on this	ZJQ=
rate pagate	QKW:
rate pagate #	QKW:
rate residue	;fE7
rateale	@G>b
rateazione	DECb
rateizzata	JMa>
rateizzazione	==dD
raten	V<BW
raten _ gezahlt	aDW-
raten sind	^=Q<
raten sind gezahlt	aDW-
raten zu	EL<e
ratenzahlung	:9aW
rather	7GQX
rather we	IMc=
rauchfangkehrermeister	D@Ab
ravalement	:?9p
ravenna	XS@L
rawcliffe	@?8l
ray	6=?o
raymond	A<@b
rc	@BO]
rd	K@Aa
rd #	?MJc
rd _ #	=KHe
rd part	;NNf
re	6LBj
re :	;A7o
re _ #	9[?Y
reach _ #	cNF=
read	(OR[
read #	BCCc
read :	8>h=
read _ #	5GAn
read by	GBBd
read date	FJGb
read you	JFaD
read your	>d=@
reading	;;bS
ready	?4Ib
ready and	JIg9
real	8SOS
real _ tax	@B@c
real invoice	M_@D
realizado	l^;0
realizado _ #	pB25
realizado el	nBA4
realizado el #	pB25
realizar	aFBC
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
realizó	ECd@
realizó _ pago	ECd@
reason	8:L_
rebate	-;oC
rec'd	d>2S
rec'd _ thank	hA7I
recall	=c?F
recargo	,J]S
recargo _ #	E=@b
recargo _ la	E4q-
recargo _ mora	GU>S
recargo _ principal	J6p6
recargo anulado	M7j:
recargo condonado	Ecc0
recargo de	E<6n
recargo pero	JEb=
recargo pero la	KFb=
recargo por	4QaG
recargo por mora	GU>S
recaudación	??Cf
recd	^?_7
receipt	OH_@
receipt _ be	@Kc>
receipt _ bill	=GL]
receipt and	a=W;
receipt for	EGaA
receipt of	42Q^
receipt of bill	=GL]
receipt will	@Kc>
receipt will be	@Kc>
receiv	F=R[
receiv # april	]L[5
receiv # dec	?M_G
receiv # may	ZLY>
receiv :	9LaO
receiv : ¤	>Mj7
receiv _ #	CF=l
receiv _ :	>J]S
receiv _ april	]L[5
receiv _ cheque	^GU:
receiv _ dec	?M_G
receiv _ fee	BGAb
receiv _ full	iBP.
receiv _ january	eMB;
receiv _ last	CMb>
receiv _ left	ZI[3
receiv _ may	ZLY>
receiv _ payment	6FaG
receiv _ to	?MaD
receiv _ you	@LE^
receiv _ zero	5Cn5
receiv _ ¤	9HdD
receiv after	IM<d
receiv for	XDT6
receiv in	SAg"
receiv in full	iBP.
receiv on	7L_Y
receiv since	CMb>
receiv since last	CMb>
receiv thank	@LE^
receiv thank you	@LE^
receiv the	eK2R
receiv this	ILh6
receiv up	?MaD
receiv up to	?MaD
receiv your	F>RU
receiv your payment	6FaG
receiv ¤ zero	5Cn5
receive	BUd9
receive _ good	GLe:
receive _ payment	JMb?
receive your	CJm5
receive your good	GLe:
receive your payment	JMb?
recepción	Q:IW
receptie	aEZ1
reception	86gH
recesso	0DNZ
recesso anticipato	G@aD
recett	Eb;F
recett _ par	FaAB
recett annulé	Ed<B
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Jc?J
recette annulé	Ir,E
recette est	Jc?J
recette est annulé	Jc?J
rechazada	"2}@
rechazada _ #	.CiK
rechazado	"X}#
rechazado _ el	7aO?
rechazado _ su	7IiE
rechazado el	>Gg7
rechazado en	:JgH
rechazado en su	:JgH
rechazado por	6^Y:
rechazado por el	7aO?
rechazó	:EaL
rechnen	WDV@
rechnen _ mit	bLFA
rechnen direkt	eK:B
rechnen direkt mit	eM?D
rechnen wir	FDf0
rechnet	lD=5
rechnung #	"P_K
rechnung # #	&ZXI
rechnung # vom	DN;c
rechnung :	fC1N
rechnung ?	GEAc
rechnung _ #	2PGb
rechnung _ am	XCZ1
rechnung _ an	d2T.
rechnung _ beglichen	6Cn=
rechnung _ bei	aDK<
rechnung _ bereit	q;/B
rechnung _ bezahlt	_II<
rechnung _ bitte	CaE=
rechnung _ die	CK_8
rechnung _ direkt	dC;C
rechnung _ durch	1Jg9
rechnung _ es	hG7L
rechnung _ frühere	E:eA
rechnung _ für	DH:b
rechnung _ gegenstandslo	;k;?
rechnung _ hinfällig	<c>C
rechnung _ ihrer	>?YZ
rechnung _ irrtümlich	Fb@@
rechnung _ jahre	FF=b
rechnung _ nicht	[<W>
rechnung _ noch	FCcE
rechnung _ nur	aCS<
rechnung _ sie	3bHO
rechnung _ storniert	0eEG
rechnung _ unsere	D=cD
rechnung _ vom	DN;c
rechnung _ wir	9hR2
rechnung _ zahlen	JCaJ
rechnung _ zahlung	;2nD
rechnung _ zero	=Bi3
rechnung an	QD^:
rechnung bereit	[DO>
rechnung bereit beglichen	ND_@
rechnung bezahlt	XMM?
rechnung bitte	>aDX
rechnung bitte zahlen	JCaJ
rechnung des	CGb8
rechnung die	C5k=
rechnung die frühere	E:eA
rechnung erledigt	WJQ8
rechnung ersetzt	?-t5
rechnung ersetzt die	E5k<
rechnung ersetzt unsere	D=cD
rechnung für	<c1a
rechnung geht	c=M2
rechnung geht an	_@M7
rechnung geht direkt	_K@E
rechnung ging	bU><
rechnung hinfällig	Ck54
rechnung in	DDf=
rechnung ist	Z[K-
rechnung ist bei	[KO<
rechnung ist bereit	m>3C
rechnung ist gegenstandslo	:j<A
rechnung ist hinfällig	<c>C
rechnung ist nicht	c<>I
rechnung ist noch	FBbF
rechnung können	>aU.
rechnung können sie	>aU.
rechnung nicht	2DkA
rechnung nur	1_a?
rechnung nur für	JaBI
rechnung schon	JIa7
rechnung schon bezahlt	QJX?
rechnung selbst	FDaA
rechnung vollständig	Pc=5
rechnung vom	:AAi
rechnung vom #	<DCe
rechnung wartet	<Bd?
rechnung weg	Fc>?
rechnung wurde	[^L*
rechnung wurde am	XCZ1
rechnung wurde durch	Dd=F
rechnung wurde storniert	2bGG
rechnung zu	AFCa
rechnung zu ihrer	AFCa
rechnung zwei	FF=b
rechnung zwei jahre	FF=b
rechnungen	4:bW
rechnungen _ wir	XGZ7
rechnungen sind	=K<i
rechnungsbetrag	p2-V
rechnungsbetrag #	E@Ga
rechnungsbetrag # ¤	J@NW
rechnungsbetrag :	7G8j
rechnungsbetrag : #	7G8j
rechnungsbetrag _ bereit	cK<E
rechnungsbetrag _ ¤	J@NW
rechnungsbetrag chf	ZFb;
rechnungsbetrag chf #	fJh%
rechnungsbetrag wurde	PVP7
rechnungsdatum	R9(d
rechnungsdatum #	UA3X
rechnungsdatum :	;D@d
rechnungsdatum : #	;D@d
rechnungsdatum _ #	;D@d
rechnungskopie	7:bK
rechnungskopie _ noch	EHl-
rechnungskopie betrag	DJa=
rechnungskopie original	LLf:
rechnungskorrektur	2t=&
rechnungskorrektur :	>YY;
rechnungsnummer	<<8m
rechnungsnummer #	@EF_
rechnungsnummer # #	@EF_
rechnungsnummer _ #	@EF_
rechnungsstatu	YF^1
rechnungsstatu :	YF^1
rechnungsstorno	7r3,
rechnungszeitraum	?G=f
rechnungszeitraum :	?G=f
rechnungszeitraum : #	?G=f
rechnungszeitraum _ #	?G=f
recht	5*Uf
rechter	B@UT
rechtsanwältin	DBEa
rechtsbehelf	??aM
rechtsbehelfsbelehrung	B?Bd
rechtsbijstandverzekeraar	UHW>
rechtsbijstandverzekeraar _ deze	UHW>
rechtskräftig	CEj7
rechtsschutzversicherung	g@I2
rechtsschutzversicherung _ unsere	bBN6
rechtstreek	~6.%
rechtstreek _ bij	bHC:
rechtstreek _ de	jH6>
rechtstreek _ het	SEX?
rechtstreek _ ons	pA29
rechtstreek _ uw	k>;9
rechtstreek aan	eEF7
rechtstreek aan de	jH6>
rechtstreek aan ons	iG7@
rechtstreek bij	dB>A
rechtstreek bij uw	dB>A
rechtstreek gedeclareerd	bHC:
rechtstreek gedeclareerd bij	bHC:
rechtstreek met	dDA>
rechtstreek met het	aFBC
rechtstreek u	cK<L
rechtstreek van	d??B
recibamo	CHc;
recibe	LC:f
recibida	AW=g
recibida #	:H;g
recibida _ señal	UGQ<
recibida la señal	UGQ<
recibida no	AaDH
recibido	]1SD
recibido #	aI2^
recibido :	=Ng;
recibido : #	=Ng;
recibido _ #	a=MD
recibido _ pago	T;ZA
recibido _ ¤	0CbS
recibido el	L<YM
recibido el #	RH8V
recibido el pago	O@TL
recibido por	qJ/>
recibido su	S?FV
recibido su pago	V?Z<
recibido zero	2Es0
recibido zero ¤	2Es0
recibido íntegramente	VFT<
recibimo _ pago	iM7F
recibimo su pago	iM7F
recibir	9?<k
recibir el	@DM[
recibirá	6Yh-
recibo #	E5?f
recibo # ¤	KGa@
recibo :	a4NH
recibo : #	bAS7
recibo _ #	Z5PJ
recibo _ a	X?JV
recibo _ al	5Mn<
recibo _ alquiler	GE:a
recibo _ cargará	dK=M
recibo _ de	Jb=W
recibo _ domiciliado	8BeI
recibo _ el	X9QM
recibo _ en	hN8J
recibo _ favor	DaE=
recibo _ la	BCgC
recibo _ no	UD],
recibo _ pasará	QJ>W
recibo _ por	2fIO
recibo _ se	>Pb@
recibo _ su	d>EF
recibo _ y	D@aE
recibo _ ¤	4>u/
recibo a	]AK>
recibo a su	]AK=
recibo anterior	?NWX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Ic=K
recibo anulado por	Ic=K
recibo bancario	[KX-
recibo dado	Gm86
recibo dado de	Gm86
recibo de	AP%p
recibo de su	WJ<Z
recibo del	Q?[F
recibo devuelto	="w8
recibo devuelto #	F@i5
recibo devuelto el	aHI=
recibo domiciliado	Y@Y1
recibo domiciliado :	DHb8
recibo domiciliado en	aNBK
recibo emitido	Fd<?
recibo emitido por	Fd<?
recibo en	SGW8
recibo fue	Oa=?
recibo girado	gK<@
recibo girado a	gK<@
recibo impagado	EG9e
recibo lo	hG=8
recibo no	53a^
recibo no domiciliado	8BeI
recibo no se	FCaE
recibo pendient	j3I'
recibo pendiente	7:WT
recibo pendiente de	8>QY
recibo por	WU>Q
recibo por el	S<JX
recibo por favor	DaE=
recibo por su	aLD@
recibo que	YV8[
recibo rellene	CIbE
recibo se cargará	dK=M
recibo se pasará	QJ>W
recibo sin	CaO>
recibo y	DFx%
recibí	t8D.
recibí _ efectivo	eI>:
recibí _ importe	RCa8
recibí conforme	gC2C
recibí el	RCa8
recibí el importe	RCa8
recibí en	lD82
recibí en efectivo	eI>:
reckon	EFCa
reclaim	=Lf<
reclama	?YWF
reclamación	HXW@
reclamación _ deuda	<6^I
reclamación _ suspende	LLa@
reclamación de	4XTH
reclamación de deuda	<6^I
reclamación no	CBg8
reclamación no suspende	LLa@
reclamado	CD=e
reclamar	8QYB
reclamar _ importe	?UX8
reclamar este	?UX8
reclamar este importe	?UX8
reclame	9He@
reclami	EI6j
reclami :	HM>b
reclamo	84Ub
reclamo _ #	=:_U
reclamo _ sospende	IHi5
reclamo non	IHi5
reclamo non sospende	IHi5
recoger	CEf9
recoger el	HE_;
recogida	<6Id
recommandé	BAAa
reconduction	eBB?
reconduit	NF9]
reconexión	<A9j
reconexión :	AF?c
reconexión : ¤	DG?b
reconexión _ ¤	CG<e
reconnaissance	><LZ
reconnection	CGCb
record	DcKB
record _ #	?c:O
record _ stub	H@j4
record for	IBDa
record only	Ya9?
record return	H@j4
record return stub	H@j4
recordamo	OI?[
recordatorio	8>^G
recordatorio de	9Ae>
recour	FECa
recouvrement :	GIBa
recouvrement : #	GIBa
recouvrement _ #	GIBa
recouvrement _ cette	EZS>
recouvrement _ clôturé	WBY7
recouvrement _ lsv	_BV/
recouvrement de	EZS>
recouvrement de cette	EZS>
recouvrement direct	_BV/
recouvrement direct lsv	_BV/
recouvrement est	bE=B
recover	o8T&
recover _ payroll	lG>1
recover _ pension	W@Y@
recover _ your	eH@=
recover from	a=R8
recover from pension	W@Y@
recover from your	eH@=
recover this	DFb>
recover via	hH?6
recover via payroll	hH?6
recoveri	@?Da
recovery	?BAd
rectificativa	,h]%
rectificativa :	HDe;
rectificativa _ #	<l5F
rectificativa _ a	DEj:
rectificativa _ anulación	Ki7J
rectificativa _ la	:Pa:
rectificativa por	5q6<
rectificativa por anulación	Ki7J
rectificativa r	<l5F
rectificativa r #	<l5F
rectificativa total	DEh:
rectificativa total a	DEh:
rectificative	<Bq,
rectificative _ à	CLn1
rectificative à	DJa?
recuerde	ACaL
recuerde _ la	CDbD
recupero	1_BR
recupero crediti	;6SZ
recupero ticket	<a:J
recurr	^HW8
recurr _ payment	LNa=
recurr card	LNa=
recurr card payment	LNa=
recurrente	e6M'
recurrente _ :	E;b6
recurrente _ su	kH5F
recurrente a	|B"=
recurrente a su	kH5F
recurrente activo	eI9A
recurso	7YWE
recurso :	CaM6
recurso : se	CaM6
recurso _ la	E<f=
recurso _ se	@aP3
recurso _ suspende	LHb@
recurso desestimado	JAf7
recurso no	LHb@
recurso no suspende	LHb@
red	GH=e
reddito	MLe;
redeem	c;J<
reden	98^O
redenen	IFd?
redevance	V<>]
reduc	CHi;
reduc _ of	HNDa
reduc by	KJh9
reducción	8;N_
reducción :	AG>d
reducción : #	AG>d
reducción _ #	=DH_
reducido	KI?b
reed	a3U2
reed _ voorschotten	*Gp5
reed _ ¤	EDe4
reed betaald	I<f"
reed betaald ¤	EDe4
reed betaalde	2Lk=
reed betaalde voorschotten	2Lk=
reed voldaan	lC2B
reembolsará	<Ln4
reembolso	C;fA
reembolso :	HBa?
reembolso _ #	/Dr;
reembolso _ su	CKd?
reembolso a	ELaB
reembolso a su	ELaB
reembolso de	CHf6
reemplaza	;8Fa
reemplaza la	;8Fa
reemplazado	8OZ5
reemplazado por	8OZ5
ref	p34C
ref #	i<A?
ref # #	%AB|
ref :	5E@m
ref : #	;KFg
ref _ #	W:7[
ref mandato	jD>6
refaite	Aa@T
refer	7Ei?
refer _ payer	:HcD
refer to	9Ej;
refer to payer	:HcD
reference	7?7q
reference _ #	;FBg
referencia	H:Eg
referencia #	GMAb
referencia # #	GMAb
referencia _ #	CKAf
referencia de	aCJ>
referr	eB9<
referto	;BaQ
refund	D_W:
refund _ amount	bEJ?
refund _ full	?dA=
refund _ your	d??H
refund _ zero	?(rL
refund in	?dA=
refund in full	?dA=
refund this	cD@F
refund this amount	cD@F
refund to	Xa0:
refund to your	e==H
refund you	<CdC
refund ¤	?(rL
refund ¤ zero	?(rL
refundable	BE>f
refus	"'~6
refus _ #	<EaK
refus _ direct	@LPX
refus _ pay	7Lk8
refus _ the	<1o>
refus _ your	BOe<
refus and	J1j?
refus and the	J1j?
refus by	BOe<
refus by your	BOe<
refus our	DIh9
refuse	7<Ug
refusé	")pK
refusé :	-Ks<
refusé : #	-Ks<
refusé _ #	-Ks<
refusé _ la	<EaR
refusé _ prise	BKaC
refusé _ régler	@Kc;
refusé la	8KfO
refusé la prise	BKaC
refusée	"#~>
refusée _ #	/7eE
refusée _ l'urssaf	DEaA
refusée _ la	>?i4
refusée _ votre	6GVZ
refusée le	/7eE
refusée le #	/7eE
refusée par	+-jN
refusée par l'urssaf	DEaA
refusée par votre	6GVZ
reg	;BDk
reg #	AKLb
regalo	cRO,
regant	GAEa
regard	99Ag
regatta	JYT=
regatta _ not	JYT=
regatta did	JYT=
regatta did not	JYT=
regel	9GFd
regel het	HLa>
regel het in	HLa>
regelen	bK>D
regelt	i?7D
regelt dit	bHB=
regime	F8Eg
regime forfettario	F8Eg
region	AFAa
regional	?A<e
regionale _ la	[LY:
regione	a>:[
register	0;5v
registra	BD;e
registrada	hL9C
registrata	d3V4
registrata _ scaduta	<IcE
registrata è	<IcE
registrata è scaduta	<IcE
registrati	GFb>
registratie	?c6S
registration	PS2W
registration _ #	?<Ef
registration _ on	;EJg
registration fee	e^<0
registration renewal	C?E_
registrato	BkE3
registrato :	DKg8
registrazione	Je?A
reglamento	<@?h
regler	_4m)
regler _ le	k827
rego	?@@h
rego #	EHJa
regola	V-b3
regolamento	GH>b
regolare	e2d/
regolata	dE6C
regolata _ consegna	hF78
regolata alla	hF78
regolata alla consegna	hF78
regularización	G:]K
regularización _ de	XIN@
regularización es	XIN@
regularización es de	XIN@
regularizar	KKd:
regularizar su	KKd:
rehearsal	=GHd
rehm	h=5C
reichen	<E_I
reichen sie	6F]M
reichen wir	XKY>
reicht	J>WO
reicht nicht	;Ei9
rein	99e>
rein netto	99e>
reisbureau	eB@6
reisebüro	dHK6
reisebüro hat	dHK6
reissu	>ab3
reisverzeker	@KZQ
reizen	PaM=
reizen _ reken	PK[@
reizen op	PK[@
reizen op reken	PK[@
reject	37m=
rejet	;Q]H
rejet _ prélèvement	@Bl,
rejet de	9AhA
rejet de prélèvement	9Bo+
rejeté	":oO
rejeté _ #	3AiB
rejeté _ votre	8Gy"
rejeté le	3AiB
rejeté le #	3AiB
rejeté par	6FjH
rejeté par votre	8Gy"
rejetée	<0r1
reken	fKV/
reken _ #	@V-f
reken _ :	?AUV
reken _ betaald	aLO;
reken _ bij	fJ27
reken _ de	[5GL
reken _ helemaal	gC:;
reken _ hoeft	5gGE
reken _ je	ZEX-
reken _ naar	[@R:
reken _ niet	ET_0
reken _ op	EHaB
reken _ per	<^JK
reken _ te	4Aq2
reken _ van	h@>7
reken _ vereffend	cC=?
reken af te	;Jh<
reken afgeschreven	hM=B
reken afschrijven	-Jka
reken al	iK>9
reken al betaald	_LK;
reken bij	ZM?Y
reken deze	=aRD
reken dus	]GJ?
reken en	=4bV
reken gaat	]?Q8
reken gaat naar	[@R:
reken geboekt	bJE?
reken gebracht	^Y<2
reken gehaald	hJ@:
reken ik	Df:<
reken ik niet	Df:<
reken is	_M:N
reken is helemaal	gC:;
reken is niet	:Bg?
reken is per	<^JK
reken is vereffend	cC=?
reken maar	Ff6@
reken niet	'5x#
reken staat	g?6M
reken te	BGj4
reken u	9gJN
reken u hoeft	9gJN
reken van	]F@I
reken van #	Aa>L
reken van de	W5IM
reken van je	gG>6
reken werkgever	[>O=
reken worden	D;f8
rekenen	W;B[
rekenen wij	@GSQ
rekeningen	X8a2
rekeninghouder	65o7
rekeningnummer	<DVV
rekent	Fk=+
relance	-Od<
relance :	F]8W
relance _ #	DB>e
releas	::eJ
releas on	D<f9
release	<FaH
release the	@Ic;
relevé	7PMa
relevé _ #	AKHc
relevé _ carte	C?7f
relevé _ compteur	CA8i
relevé _ votre	:=n:
relevé de	4PR]
relevé de carte	C?7f
relevé de votre	:=n:
relevé du	<C?l
relevé du #	AKHc
relevé du compteur	EEAb
relevé réel	ADBb
rellenar	DGg5
rellenar _ entregar	ILc:
rellenar y	HLd:
rellenar y entregar	ILc:
rellene	@Hh<
rellene _ impreso	CIbE
relève	7DBh
remain	?Fj@
remain _ #	I@Bb
remain _ is	IMd5
remain _ property	;@MY
remain _ to	GMk6
remain _ your	EKcB
remain _ ¤	O0a"
remain balance	K2]<
remain balance is	IMd5
remain balance ¤	P.Z"
remain from	EKcB
remain from your	EKcB
remain on	;Je?
remain our	@CRS
remain our property	@CRS
remain outstand	;Eh7
remain payable	?<t/
remain responsible	INc>
remainder	74lC
remainder _ #	ELf;
remainder ¤	ELf;
remainder ¤ #	ELf;
remblokken	ACCa
remblokken voor	ACCa
rembour	F8q(
rembourse	:FUV
remboursement	O2TQ
remboursement :	W:T9
remboursement de	>MM[
rembourser	/iI'
remboursera	/Jx5
remboursera _ partie	ELaE
remboursera ensuite	HNa=
remboursera sur	>McI
remboursera une	ELaE
remboursera une partie	ELaE
rembourseron	?Ff;
rembourson	LJd;
remboursé	6Ww"
remboursé par	DBg9
remboursée	>Dh=
remboursée par	>Dh=
reme	]GS8
remedio	8A7l
remedio :	AH@b
remettre _ livreur	^CP8
remettre au livreur	^CP8
remgeld	"1u4
remgeld _ laste	CLd;
remgeld ten	CLd;
remgeld ten laste	CLd;
remi	Hc7N
remi en	<_;R
remi à	]@P;
remind	HJCa
reminder	&3Gf
reminder _ #	DA=d
reminder notice	LI<a
remise	&cSH
remise #	AaJ5
remise # %	AaJ5
remise _ %	B^N4
remise _ accordée	8q17
remise _ de	FaA?
remise _ sur	H9j8
remise _ totale	L_>C
remise gracieuse	B[Z-
remise gracieuse accordée	Fe<?
remise gracieuse totale	L_>C
remise totale	9m57
remise totale accordée	:h9>
remise totale de	I_D@
remit _ #	>HJ]
remitt	/mE.
remittance	T;?Y
remov	,wI5
remov from	>f5I
removal	B=Ad
remplace	@-qF
remplace _ du	L?aF
remplace _ facture	E4]S
remplace _ précédente	B=k5
remplace celui	K?aH
remplace la	A0kJ
remplace la facture	E4]S
remplace la précédente	B=k5
remplacement	:<>m
remplacé	7d[5
remplacé _ celui	Ge;?
remplacé par	9]b1
remplacé par celui	Ge;?
remplacée	<t90
remplacée _ la	=s:0
remplacée par	<t90
remplacée par la	=s:0
rend	9CgF
rend _ la	<Dj2
render	Ba=P
rendez	P:WR
rendez _ annulé	LBe>
rendez _ non	JAi6
rendez vous	P:WR
rendez vous annulé	LBe>
rendez vous non	JAi6
rendre	?;=h
rendu	^M/L
rendu #	eHA<
rendu _ le	=CIg
rendu exécutoire	@DJe
rendu exécutoire le	AGKb
renew	fG>D
renew _ #	cIN<
renew _ and	bOJ@
renew on	fKO9
renew on #	^KP@
renewal _ void	??d=
renewal is	??d=
renewal is void	??d=
renewal notice	?_<J
renonce	>f;>
renoncer	KBb?
renoncer au	KBb?
renonciation	KWP?
renonçon	.nQ#
renonçon _ cette	Cd<>
renonçon _ frai	J_M;
renonçon _ recouvrement	G_>E
renonçon au	?i98
renonçon au recouvrement	G_>E
renonçon aux	IaK:
renonçon aux frai	J_M;
renonçon à	4m9;
renonçon à cette	Cd<>
renouvellement	eNC<
renovable	DEBa
renovable _ %	EEBa
renovación	fE[.
renovación _ #	jIC6
renovado	KK>^
rent	H:Q^
rent #	ALBb
rent _ #	8K9o
rent _ :	7M7n
rent _ april	6Lj7
rent _ be	>OaM
rent _ for	^M@P
rent _ from	ANa>
rent _ may	aIP;
rent _ the	>JYP
rent _ this	[LR;
rent _ ¤	HM<d
rent account	AK@a
rent arrear	>MZP
rent charg	<N;h
rent demand	FF@a
rent due	UK8f
rent due #	@OLb
rent for	ZFX=
rent for april	6Lj7
rent for may	aIP;
rent for the	CMBc
rent for this	[LR;
rent is	QJ5f
rent please	UIY@
rent ¤	CL>g
rent ¤ #	CL>g
renta	+YCa
renta #	E1Ff
renta de	FaAH
renta del	>KEd
rental	[?AO
rental #	:M@h
rental _ :	=M;g
rental _ be	bNCB
rental will	bNCB
rental will be	bNCB
rente	X4DX
rente einbehalten	fC;F
rente en	aJ@S
rentrée	;A]Q
renueva	fKAA
renuncia	?a>X
renuncia a	?a>X
renunciamo	=k95
renunciamo a	Ef=9
renvoyez	>C]Q
renvoyez _ mandat	BId;
renvoyez le mandat	BId;
renvoyé	=K8j
reopen	BLf:
rep	;E;i
repa	<=;n
repa _ #	CE=i
repa annulé	HDk4
repair	W6DW
repairer	^GL;
repairer direct	^GL;
reparación _ de	7=ZZ
reparación _ garantía	]QM.
reparación en	]QM.
reparación en garantía	]QM.
reparación fuera	@HaA
reparación fuera de	@HaA
reparatie	WNT>
repartidor	i<B2
repayment	EE>f
replac	0Rq1
replac _ #	>8hC
replac _ invoice	AKd.
replac _ one	J@aF
replac by	:t@/
replac by invoice	Hm/9
replac invoice	?4o3
replac invoice #	G:dC
replac our	E@e<
replac the	I=dC
replac the one	J@aF
replace	??;h
replace _ ¤	EF<d
replacement	8Y/h
replacement :	EC9g
replacement : ¤	FC:f
replacement _ ¤	AB6k
replacement cost	CHAb
reply	BB:i
report	/:S^
report _ #	FK@e
report _ solde	HIaB
report and	HH:f
report du	9Ej7
report du solde	HIaB
reporté	a9:Y
reporté sur	hC?7
reposición	=S:e
reposición _ el	IL?b
reposición en	FY?W
representación	@>>c
representation	DLa>
reprint	:<m4
reprise	7A:g
reprise des	CLMa
représenté	aD8U
représenté _ #	gK8D
représenté le	gK8D
représenté le #	gK8D
requerimiento	*MKZ
requerimiento _ pago	8QXI
requerimiento de	8QXI
requerimiento de pago	8QXI
request	C?m<
request _ a	JFd;
request _ payment	WJU0
request for	RC_=
request for payment	WJU0
request premium	L_H<
requiere	Nc0T
requiere pago	:i?C
requir	aO/_
requir to	AOJa
reserva	3IWX
reservar	Q;]@
reserve	DGBa
reservefond	C=Bf
reserver	1SWa
reserver is	K]H@
reserviert	ACaM
resi	@;aa
residencia	T@MO
residencial	DEFa
resident	0TWL
residente	9<T_
residente :	=IaL
residential	DEGa
residentie	>@Cg
residue	;fE7
residuo	a"g-
residuo #	"0}&
residuo # ¤	57q1
residuo :	]6].
residuo _ #	"=~1
residuo _ zero	~E"C
residuo _ ¤	a*a&
residuo da	]IG@
residuo zero	}3">
residuo zero ¤	s5,B
residuo ¤	c?R1
residuo ¤ #	"A~3
residuo ¤ zero	~E"C
resign	=VSQ
resign _ #	EWX>
reso	BE=g
resolución	:_2b
resolución _ #	BfA;
respect	97Ya
respinta	<2r2
respinto	"-~G
respinto _ banca	0EQf
respinto _ sua	@KaE
respinto dalla	"Cka
respinto dalla banca	0EQf
respinto dalla sua	@KaE
respinto il	;Hr/
respinto l'addebito	]H7_
respinto la	D?aC
responsabile	>??e
responsabile del	BDCa
responsable	P?6d
responsibility	N7VN
responsibility :	4Gn6
responsibility : ¤	4Gn6
responsibility _ zero	mD/E
responsibility _ ¤	4Gn6
responsibility ¤	b@E>
responsibility ¤ zero	mD/E
responsible	??]R
responsible _ the	B@j6
responsible for	@?eC
responsible for the	B@j6
rest	<2oB
rest #	"Au:
rest # ¤	7Li<
rest :	8MXV
rest : #	8MZT
rest _ #	"?cW
rest _ oplever	?KaB
rest _ sie	=Ni;
rest _ voor	<IeA
rest _ ¤	7Li<
rest bij	?KaB
rest bij oplever	?KaB
rest is	CJbB
rest ist	8KSV
rest komt	;@l5
rest on	QM]1
rest zahlbar	@In2
rest zero	pH+I
rest ¤	a@L>
rest ¤ #	,@o@
resta	P"]K
resta #	"B~%
resta :	2HSa
resta : #	6Kn7
resta _ #	%D{0
resta _ a	?Jg8
resta _ da	k?6F
resta _ pagar	7DWT
resta _ pagare	</bO
resta _ saldare	aH4^
resta _ suo	<Jj:
resta a	5FGb
resta a suo	<Jj:
resta da	[.BZ
resta da pagare	</bO
resta da saldare	aH4^
resta dovuto	C9iA
resta la	3Ml=
resta nulla	k?6F
resta nulla da	k?6F
resta por	/AeH
resta por pagar	7DWT
resta sospesa	=HOX
resta zero	~K"?
resta zero ¤	cL:K
resta ¤	ZG]0
resta ¤ #	0Gs1
restado	>Dj6
restamo	bAO:
restamo _ la	bAO:
restamo de	bAO:
restamo de la	bAO:
restano	'/~6
restano #	/Er6
restano # euro	>Jc>
restano # ¤	AOaG
restano _ #	=5u2
restano _ a	AJaG
restano _ euro	>Jc>
restano _ pagare	BIbE
restano _ ¤	AOaG
restano da	<EVU
restano da pagare	BIbE
restano dovute	JCb?
restano ¤	>6s4
restano ¤ #	>6s4
restant _ #	)5w6
restant _ :	W7^)
restant _ aanbetal	fAE;
restant _ payer	GDCa
restant _ u	?NdG
restant _ zero	~3"3
restant due	F>k8
restant dû	Z;DS
restant dû :	Y?X,
restant dû zero	dL=>
restant na	fAE;
restant na aanbetal	fAE;
restant van	;Fk4
restant ¤	K4d5
restant ¤ #	)5w6
restant ¤ zero	rI-F
restant à	GDCa
restant à payer	GDCa
restante	7;aE
restante _ #	8;YL
restauration	BAEb
restauration scolaire	FCGa
restbedrag	@Za>
restbetrag	_JS7
restbetrag #	"9sJ
restbetrag # ¤	'Es>
restbetrag :	a7Z+
restbetrag : #	09o5
restbetrag : keiner	g?:9
restbetrag _ #	+Xj2
restbetrag _ anzahlung	_BN8
restbetrag _ keiner	g?:9
restbetrag _ ¤	aAN;
restbetrag bis	IFd<
restbetrag nach	^?P4
restbetrag nach anzahlung	_BN8
restbetrag von	?]LD
restbetrag von #	?]LD
restbetrag zero	xE%B
restbetrag zero ¤	sG)G
reste	R6UP
reste #	#Bs@
reste # ¤	(BmE
reste _ #	+<fK
reste _ par	;I^J
reste _ régler	[C@W
reste _ sur	OFZ5
reste _ verser	ALb>
reste _ votre	WF@W
reste _ zero	rH/<
reste due	3,q?
reste dû #	,>gH
reste dû par	DLd>
reste dû sur	OFZ5
reste dû zero	rH/<
reste exigible	J>f>
reste impayée	HN?a
reste rien	aD@I
reste rien à	_H@J
reste zero	sJ-8
reste zero ¤	sJ-8
reste à régler	[C@W
reste à verser	ALb>
reste à votre	WF@W
resteert	I<UQ
resteert _ #	)@x9
resteert ¤	V?U9
resteert ¤ #	)@x9
restent	'8u>
restent _ votre	9Ni;
restent dus	?:bJ
restent à	<Jm4
restent à votre	<Oj8
restentgelt	B>]I
restentgelt bis	B>]I
rester	<IXS
rester à	=J]L
restera	=NaN
resterend	Y:];
resterende	4]VA
resterende schuld	D^T:
resterende termijnen	B]S:
restforderung	],RG
restituiamo	DMaK
restituiamo _ deposito	DMaK
restituiamo il	DMaK
restituiamo il deposito	DMaK
restituire	@I_K
restituire firmato	AIcC
restituito	:gB9
restitutie	BJi6
restitution	ZJN?
restitution _ véhicule	ZJN?
restitution du	ZJN?
restitution du véhicule	ZJN?
restituzione	BIj6
restituzione del	BIj6
restituée	:g<0
restlaufzeit	B?XR
restlichen #	GMl2
restlichen # ¤	GMl2
restlichen _ ¤	GMl2
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	X2];
resto #	Y>YC
resto # ¤	4@dM
resto :	aKA@
resto : #	aKA@
resto _ #	aD8J
resto _ a	@McA
resto _ pagar	?KYO
resto _ precio	UGQ<
resto _ ¤	N@VK
resto a	*?mF
resto al	:HWX
resto de	6EcO
resto del	SFT:
resto del precio	UGQ<
resto lo	>MaN
resto por	aFF5
resto zero	tC'<
resto è	?CfB
resto è a	@MbB
restock	FAf:
restock charge	FAf:
restsaldo	n83:
restschuld	N]7I
restschuld _ dieser	U?>X
restschuld nach	U?>X
restschuld nach dieser	U?>X
restzahlung	A>Na
resté	58iE
resté _ suite	FCe9
resté impayé	ICd9
resté sans	=?VV
resté sans suite	FCe9
restée	GDe8
restée impayée	KG^?
resuelve	EIa?
result	AB>d
resultado	h-<D
resultado _ ingresar	3Kr/
resultado a	i-B"
resultado a ingresar	3Kr/
resultante	U?Z4
resultante _ la	U?Z4
resultante de	U?Z4
resultante de la	U?Z4
resumen	FA7a
retain	?:k<
retain _ invoice	DAaD
retain this	@<g>
retain this invoice	DAaD
retainer	P8c=
retainer _ #	aF@Q
retainer exhaust	3Ju,
retard	*MWX
retard :	89Id
retard : #	JM.p
retard _ #	>H=i
retard de	@IWP
retard de #	@JaE
retard zero	AFf4
retención	A>YW
retención irpf	A>YW
retenido	l@:7
retenido _ la	cED>
retenido _ su	cF?@
retenido de	gC@:
retenido de la	cED>
retenu	g:7B
retenu _ la	bG>D
retenu _ le	fG;<
retenu _ sur	aLK=
retenu _ votre	eBT.
retenu sur	q>F+
retenu sur le	fG;<
retenu sur votre	eBT.
retenue	o:H3
retenue _ la	ZKS=
retenue _ salaire	YEX3
retenue _ votre	YIR;
retenue sur	r:B.
retenue sur salaire	YEX3
retenue sur votre	YIR;
retiene	g=E9
retiene _ la	aHD@
retiene _ su	a?O7
retiene de	h=G2
retiene de la	aHD@
retiene de su	a?O7
retira	Dd9D
retirada	?b=G
retirada de	DBAc
retirado	6p,7
retirado esta	;dC?
retiramo	8t3(
retiramo _ factura	Dg@7
retiramo esta	Dg@7
retiramo esta factura	Dg@7
retiro	GEHa
retiron	<u,1
retiré	6o*>
retirée	Ki/9
retour	?6kE
retour # #	?CCb
retour _ #	:C;i
retoure	;cF_
retouren	F<RX
retourner	DEl8
retourniert	:>Gc
retourné	9<s*
retourné _ provision	B?i5
retourné sans	BAf8
retourné sans provision	BAf8
retrait	l4J9
retrait _ #	iE@8
retrait _ le	eC>=
retrait de	nI:2
retrait de #	nI:2
retrait préautorisé	n;P)
retrait préautorisé le	eC>=
retributie	ABCf
retro	<EQ]
retta	IdW3
retta _ #	BEGa
retta _ nido	OCW@
retta del	OCW@
retta del nido	OCW@
retta gennaio	3AHo
retta massima	I?f;
rettifica	>Fh;
rettificata	/l=/
return	*:Rf
return _ #	6ER]
return _ fee	?Mj7
return _ to	@KbC
return _ with	C?^H
return _ you	KKb=
return _ your	AF<f
return and	G@YO
return it with	HKk3
return nsf	@Gl2
return payment	;I]I
return payment fee	@Ml3
return stub	F?QT
return stub with	F?QT
return this	EGaC
return to you	KKb=
return unpaid	0Ht5
return unpaid #	AKc?
return with	HJ8g
return with your	KL9f
reus	AJMa
reus #	AJMa
reus # #	AJMa
reus _ #	AJMa
rev	CEFa
revenu	.8ZX
revenu impayé	;El4
revenue	252s
revers	"ze"
revers #	9u2,
revers # #	?l=5
revers _ #	?l=5
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Ih<;
reversal	1u/,
reverse	5AaZ
revient	5Cl8
review	:aIN
review _ the	K@aF
revis	5Ta9
revis bill	7/hH
revisione	@GFa
revisión	+b4X
revoca	9Dl6
revoca _ mandato	>Ge<
revoca del	>Ge<
revoca del mandato	>Ge<
revoca della	CJd@
revocare	@Kg;
revocata	#mt"
revocato	"]o9
revocato _ #	9GV_
revocato il	9GV_
revocato il #	9GV_
reward	2:5r
rezeption	iLB5
reçu :	]=O@
reçu : #	[@ME
reçu _ #	L9?b
reçu _ :	:ab0
reçu _ ce	5D9i
reçu _ jour	gHC7
reçu _ le	=GaI
reçu _ mme	PLW>
reçu _ paiement	MGb5
reçu _ règlement	gEF%
reçu _ somme	_JF>
reçu _ titre	BcB=
reçu _ ¤	6Ho8
reçu aprè	:Ek6
reçu aprè le	>GcB
reçu au	BcB=
reçu au titre	BcB=
reçu ce	gHC7
reçu ce jour	gHC7
reçu de	>JU_
reçu de mme	PLW>
reçu en	rA38
reçu la	a:R.
reçu la somme	_JF>
reçu le	J>;e
reçu le #	B?9i
reçu le paiement	aIJ;
reçu merci	3<YX
reçu par	PI8^
reçu votre règlement	YKX%
reçu vous	VE[=
reçu zero	7HjC
reçu zero ¤	7HjC
reçu à	/A=j
reçu à ce	5D9i
reçu à la	@JQT
reçue	R@TL
reçue dans	@Bd>
rg	9TVQ
rg #	:XVK
rhône	Z<AN
rhône énergie	<@?f
ri	R=a2
ri _ insoluta	BJc=
ri ba	S>b.
ri ba insoluta	BJc=
rib	6;q7
ribera	T?=a
ricalcolo	;?k7
riceve	6CdS
riceve un	HEaC
riceverà	Ef:E
riceverà _ nuova	Ff;@
riceverà una	Ed:K
riceverà una nuova	Ff;@
ricevimento	:DdG
ricevimento _ presente	KN<a
ricevimento del	;Eh<
ricevimento della	IL8e
ricevimento della presente	KN<a
ricevuta	E@eB
ricevuta _ #	1;^O
ricevuta _ erogazione	@g99
ricevuta _ il	<Hd;
ricevuta _ versamento	>>i9
ricevuta bancaria	KIi4
ricevuta del	?Gf;
ricevuta di	,]j"
ricevuta di erogazione	@g99
ricevuta di versamento	D?d>
ricevuta saldo	7Em=
ricevute	E]N@
ricevute _ il	E]N@
ricevuti	s;25
ricevuto	_6MC
ricevuto #	@MOX
ricevuto _ #	>H]S
ricevuto _ di	PHY>
ricevuto _ suo	kH;:
ricevuto grazie	zK+-
ricevuto il #	?H[U
ricevuto il suo	kH;:
ricevuto ¤	<Kg@
ricezione	8Mf=
richiamo	7=Dh
richiede	aO9?
richiedere	AIf>
richiedere l'addebito	ELaB
richiesta	&^WF
richiesta _ pagamento	@YW)
richiesta di	=U^,
richiesta di pagamento	@YW)
richiesta è	8h8J
richiesto	N_M,
richiesto alcun	AaCH
riconosciuta	?WVE
riconosciuto	8<gB
riconsegna	=J_M
ricordi	HIaF
ricordiamo	?DFa
ricordiamo _ il	GMa@
ricordiamo che il	GMa@
ricordo	=e@C
ricorrente	aDK4
ricorso	5aS;
ricorso _ dal	DT[;
ricorso _ la	I_H9
ricorso _ prefetto	G:MZ
ricorso accolto	Fn/?
ricorso al	I@ZK
ricorso al prefetto	I@ZK
ricorso respinto	F9k3
ricovero	=IaH
rid	r*k"
rid _ attivo	<Lj5
rid _ valuta	aFBA
rid attivo	jD77
rid bancario	hD,?
rid non	<Lj5
rid non attivo	<Lj5
ridge	??Be
ridotta	C3Oa
ridotta _ #	I?OU
riduzione	:8bK
riduzione del	=@m4
rien	~W"3
rien _ cette	:j=A
rien _ la	fI;E
rien _ le	<_ER
rien _ payer	dIC4
rien _ régler	sF-=
rien _ verser	a_.1
rien _ vous	ZS?:
rien n'est	:=La
rien ne	XP1Y
rien ne vous	ZS?:
rien pour	8n<7
rien pour cette	:j=A
rien pour le	EaG=
rien verser	_U94
rien à	~J'.
rien à la	fI;E
rien à payer	dIC4
rien à régler	sF-=
rien à verser	a_.1
rientra	CcD9
riesgo	:=QZ
rifiutata	&7u5
rifiutato	%?{<
rifiuti	V?JO
rifiuti #	aFS<
rifiuti # :	]HT9
rifiuti _ :	]HT9
right	P1aL
right one	H:e>
right to	=AM[
rijden	@A=e
rilasciata	VFU6
rilevata	<GJg
rilevato	I99g
rimandato	ELc?
rimandato _ l'addebito	ELc?
rimandato indietro	ELc?
rimandato indietro l'addebito	ELc?
rimangono	>>Y[
rimborsa	(5pN
rimborsa solo	>GG_
rimborsabile	??]M
rimborsare	EJh8
rimborsato	G^L<
rimborseremo	:Co+
rimborso	Z9W9
rimborso _ fondo	CLaA
rimborso _ sua	AJcA
rimborso al	CLaA
rimborso al fondo	CLaA
rimborso alla	AJcA
rimborso alla sua	AJcA
rimborso del	i=C0
rimessa	A>f<
rimessa diretta	A>f<
rinaldi	=:Ah
ring	F>M]
ring _ on	AFGa
ring _ or	_M]7
ring _ with	ILj6
ring us or	_M]7
rinnova	cE@H
rinnova da	XG>W
rinnovo	T>a3
rinnovo _ :	^J8M
rinnovo _ automatico	bN?E
rinnovo _ suo	7En2
rinnovo automatico	ZGX5
rinnovo automatico :	eM<?
rinnovo non	AKbF
rinuncia	9k::
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	:l5;
rinunciamo	7v/-
rinunciamo _ di	Ac>@
rinunciamo al	?d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	K;VU
rioolheff	L;9h
ripam	WDT?
riparazione _ garanzia	YUE9
riparazione fuori	;IdB
riparazione fuori garanzia	;IdB
riparazione in	_W7=
riparazione in garanzia	_W7=
riparto	0?@m
riporto	%6uQ
ripresentato	ZHN>
riscaldamento	7>6o
riscatto	a@;G
rischio	<;7k
riscontro _ #	KLd<
riscossi	d@7F
riscossione	=SRO
riscossione _ tassa	HZK=
riscossione della	HZK=
riscossione della tassa	HZK=
riscosso	o3Y)
rise	?FFc
riservata	=EYS
riservato	8M_Z
risico	A7eF
risico #	;D^G
risico door	8IL]
risico van	MI]=
risico van ¤	MI]=
risolto	IJ;d
risparmia	4EZW
risparmia #	=NVT
risparmia # ¤	=NVT
risparmia _ ¤	=NVT
ristorante	BDGc
risulta	@-Qc
risulta _ alla	=IK[
risulta _ pagamento	HCb<
risulta _ pagata	D?f?
risulta _ saldata	_I<[
risulta _ suo	;DJa
risulta ancora	=AZT
risulta già pagata	PJV@
risulta il	EKe;
risulta non	;@hB
risulta non pagata	<CeD
risulta pagata	^E:Z
risulta pagato	:Fj:
risultano	Z/DU
risultano _ pagate	eC*g
risultano pagate	>;z"
risultava	<HaK
ritardo	>9Kb
ritardo _ #	F?c?
ritardo _ applicati	LL?^
ritardo saranno	LL?^
ritardo saranno applicati	LL?^
ritenuta	7G_M
ritenute	9;j7
ritirata	#~B"
ritirato	Zn>'
ritirato _ #	EAdD
ritiriamo	Gb>A
ritprij	T@UI
ritprij _ #	YHX4
ritprij ¤	YHX4
ritprij ¤ #	YHX4
ritten	@I^I
riuscito	g;I&
riuscito :	kD;/
riuscito : ¤	hH=2
riuscito _ ¤	kF:1
river	A?=h
rivolga	>?>e
road	88Kh
road _ #	FKEa
roam	E2kJ
rochat	A<?f
rocío	AABe
rodari	B?Dc
rodrigo	<@@g
rogamo	*aZK
rogamo _ abone	GK;g
rogamo _ el	I@aF
rogamo _ la	0Pl3
rogamo _ tenga	I]L?
rogamo haga	G_<S
rogamo no	HaG=
rogamo no tenga	I]L?
rohrreinigung	aHO<
rol	??<h
roll	OC?Z
roll #	8GJh
roll # #	9GJh
roll _ #	7CHe
roma	>CGe
roma #	AJLa
rompa	9k96
rompa _ factura	>d@>
ronan	@LAc
rond	iE@>
rond #	dB=C
rond # februari	eKK<
rond _ #	eJO3
rond _ februari	eKK<
rond de	cKO6
rond de #	cJP6
rood	<DBg
roof	;9<n
room	F;Ff
room #	HJGa
room _ rout	YHV<
room tax	YHV<
room tax rout	YHV<
rosa	O89a
rosario	>??f
rose	GIIf
rose penney	JKKa
rossi	YMN>
rosso	/8aI
rosso _ #	7=j8
round	>GDf
rout	YHV<
rout _ master	YHV<
rout to	YHV<
rout to master	YHV<
route	AAGf
row	?CAf
roy	DBCc
royal	DAEb
royalti	ZAS?
royalty's	TD[;
rozeboom	=:?i
rp	CGEe
rs	99Qa
rs #	9:Q_
rs # bal	1Ei9
rs # for	8MFi
rs _ bal	1Ei9
rs _ for	8MFi
rsa	aFM:
rt	8@@k
rt #	7BCk
rubinetto	9BGg
rubén	=ACc
rue	:=9r
rue des	CACd
rue du	BG@e
ruega	@I_K
ruitenwisser	>CDd
ruitschade	c?L:
ruitschade :	c?L:
ruiz	EHEa
rule	94Ua
rule #	G9_J
rum	rDM*
rum #	iKD7
rum _ #	kDR0
rum cop	FC_>
rum cop #	FC_>
run	E=Cd
run _ on	aKBB
run for	=LFf
run out	<FeF
rundfunkbeitrag	WNb6
rundfunkbeitrag _ #	]>?K
runn	@ZFR
runs	ZD3S
runs _ #	@LIc
runs _ the	bM:J
runs on	eN;?
ruolo	BI<d
rural	@GBb
russo	@DCb
russo vincenzo	BFAa
rut	=BAe
ruth	><Bg
règle	|:74
règle cette	i?:;
règle directement	nF:4
règle par	<Kh9
règle rien	SE;_
règlement	]@GL
règlement #	WI:[
règlement : #	*IiQ
règlement : chèque	<KbE
règlement : espèc	XHa-
règlement : prélèvement	kM?=
règlement : virement	;HPZ
règlement _ #	%A^k
règlement _ cb	bG?B
règlement _ chèque	5CaR
règlement _ croisé	I=SS
règlement _ effectuer	a>P5
règlement _ espèc	XHa-
règlement _ la	R:PR
règlement _ le	;E>i
règlement _ nous	gG<=
règlement _ par	bL=H
règlement _ prélèvement	mL9:
règlement _ virement	;HPZ
règlement attendu	;^BP
règlement au	=I?f
règlement de	Q:WD
règlement de la	T:T9
règlement du	9MM^
règlement du #	9MM^
règlement enregistré	@JPS
règlement le	;NdK
règlement par	_@EN
règlement par cb	bG?B
règlement par chèque	=BOY
règlement par prélèvement	aL?D
règlement à	]<JD
règlement à effectuer	a>P5
réception	D2iD
réception _ de	;Hd@
réception de	=AYT
réception du	@Eg6
réclamation	77YV
réclamation _ la	KJf8
réclamation ne	G?bD
réclamation ne vous	MHc<
réclamé	2a:J
réclamée	Fd9?
récépissé	<<[O
réel	>A=g
réell	8BaN
réf	I?7b
réf #	mE=5
réf _ #	BHGa
référence	A>Fg
référence client	?L_M
régie	=5Bi
régimen	>=4k
régl	aFL0
régl :	aFL0
régler	>FaN
régler # ¤	DLf6
régler :	nD85
régler : #	FOaF
régler _ #	FNaD
régler _ ci	M@aK
régler _ facture	:Gl4
régler _ l'arrivée	PHX>
régler _ somme	7JUa
régler _ vos	HMh3
régler _ ¤	DLf6
régler au	ALg<
régler avant	>JMZ
régler avant le	>JMZ
régler celle	M@aK
régler celle ci	M@aK
régler cette	9CdL
régler cette facture	:Gl4
régler cette somme	IL;e
régler en	7EcG
régler la	8Gl<
régler la somme	9NfA
régler par la	GJj4
régler par le	aJBB
régler par vos	HMh3
régler pour	FM;f
régler à	IFa<
régler à l'arrivée	PHX>
réglez	,FjH
réglez _ la	<NeC
réglez avant	>NYN
réglez la	@K[O
réglez nous	>Gj9
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	]8II
réglé #	PI_,
réglé # ¤	TIZ1
réglé :	:Hj9
réglé : #	:Hj9
réglé _ #	5Io5
réglé _ carte	dM>E
réglé _ cb	bJAD
réglé _ espèc	gL8=
réglé _ facture	W>]3
réglé _ ¤	EEg.
réglé directement	gK8C
réglé en	gL8=
réglé en espèc	gL8=
réglé la	aIQ6
réglé par	tF28
réglé par carte	dM>E
réglé par cb	bJAD
réglé votre	DGaA
réglé zero	5IjC
réglé zero ¤	5IjC
réglé à	eLP4
réglée	O6YF
réglée #	:J^N
réglée # e	:J^N
réglée _ #	KAa@
réglée _ e	:J^N
réglée le	D?d:
réglée le #	KAa@
réglée par	pC6:
régularisation	IIa?
régularisation _ charg	W^P9
régularisation _ fait	[ER9
régularisation annuelle fait	[ER9
régularisation de	aEF<
régularisation des	;_W<
régularisation des charg	;_W<
réjean	EDFa
réparation	Y.XH
réparation _ garantie	_4R8
réponse	8B9l
réseau	9>Cg
réservation	I8ZP
réserve	=DaG
réservé	:C]S
résidence	B??d
résidence les	CEDd
résiduell	=CDc
résiliation	K4XT
résiliation _ cotisation	JCa@
résiliation _ défaut	KBaG
résiliation anticipée	JHm5
résiliation pour	H=h=
résiliation pour cotisation	JCa@
résiliation pour défaut	KBaG
résilier votre	LKf9
résilié	=ZWC
résilié le	D>XU
résilié le #	D>XU
rétractation	/rB4
rétractation enregistrée	?j5>
rétracter	JJaA
révisé	DE=e
révoquer	IM]@
révoquer _ mandat	IM]@
révoqué	8@a[
révoquée	6?l6
révoquée _ #	8?i:
révoquée le	8?i:
révoquée le #	8?i:
rééditée	@9hB
rôle	:@:q
rôle _ #	AJ>g
rôle _ exécutoire	DHKa
rôle rendu	DHKa
rôle rendu exécutoire	DHKa
rückforderungsbeleg	@aXD
rückfragen	GB7i
rückgabe	9<h>
rückgeld	c<a-
rückgeld :	aJDA
rückgeld : #	aJDA
rückgeld _ #	aJDA
rücklastschrift	/+n:
rücklastschrift #	D?j6
rücklastschrift _ #	;5u+
rücklastschrift _ deckung	EGa?
rücklastschrift mangel	EGa?
rücklastschrift mangel deckung	EGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	,=~"
rücklastschriftgebühr _ #	@Wc6
rückmeldefrist	aG:H
rückmeldung	;>^O
rückseite	I6PY
rückstand	99Hd
rückstand _ #	@>ZL
rückstand beträgt	FL@_
rückstand beträgt #	FL@_
rückstand von	E@d>
rückstand von #	E@d>
rückstände	1:q5
rückzahlung	9Fh8
s	K99q
s #	I3Ka
s _ #	:_7d
s _ a	?@[K
s _ c	DAEa
s a	38Tj
s l	[8/a
s n	DAEa
s n c	DAEa
s p	??[L
s p a	?@[K
s v	aGDD
s v p	aGDD
s ¤	=F;m
s ¤ #	>F=k
s'en	aG;V
s'est _ avec	F@WO
s'est croisé	F@WO
s'est croisé avec	F@WO
s'il	:CEe
s'occupe	d?>>
s'occupe _ tout	d?>>
s'occupe de	d?>>
s'occupe de tout	d?>>
s'élève	DICa
s'élève _ #	DICa
s'élève à	DICa
s'élève à #	DICa
sa	M2Db
sa #	AK=g
sa charge	kBB/
sa part	@OaL
sabato	@E<g
sabato #	CGBc
sacco	BEGa
sache	BB@a
sachen	>=<d
sachspende	/v0,
sagl	BABb
said	4;Ap
said no	?LNa
saint	98;m
sainte	=>>h
saisie	VU;Z
saisie administrative	dK=@
saisir	HH=c
saison	:8:o
saison #	CEDe
sala	;75o
salaire	a=S<
salaire de	bJA?
salari	j4A?
salari _ #	iB89
salari _ mogelijk	>GdC
salari niet	>GdC
salari niet mogelijk	>GdC
salari van	fI=?
salario	e;:B
salarié	_@M=
salda	s?8/
salda _ cuenta	bHG,
salda la	lC@#
salda la cuenta	bHG,
saldada	~9-%
saldada _ transferencia	aDN9
saldada por	aDN9
saldada por transferencia	aDN9
saldare	>;gC
saldare _ #	AMDd
saldare entro	JL=d
saldata	m5L.
saldata _ bonifico	^HI=
saldata con	cFD;
saldata con bonifico	^HI=
saldata grazie	XIR7
saldata non	cG>L
saldate	lG5N
saldato	r=?7
saldiert	tE4/
saldo	Y;[A
saldo :	a0j-
saldo : #	2Fc@
saldo : ¤	"@dH
saldo _ #	"*u?
saldo _ :	R5n"
saldo _ consegna	7Mk:
saldo _ da	RFU?
saldo _ de	C[^)
saldo _ el	hG9>
saldo _ favor	Q=YB
saldo _ il	a>AI
saldo _ la	^F:T
saldo _ nostro	>:L[
saldo _ nuestro	:CWQ
saldo _ ons	@EUQ
saldo _ pagar	hK9G
saldo _ presente	YDZ4
saldo _ su	X]78
saldo _ suo	fE=E
saldo _ unseren	84ZO
saldo _ uw	P?NS
saldo _ voldoen	UJT4
saldo _ zero	TbF"
saldo _ ¤	N4a?
saldo a favor	S?_2
saldo a nostro	>:L[
saldo a nuestro	:CWQ
saldo a pagar	hK9G
saldo a su	X]78
saldo a suo	fE=E
saldo actual ¤	aLG6
saldo alla	7Mk:
saldo alla consegna	7Mk:
saldo anterior	,9Wa
saldo anterior zero	19s3
saldo ausgeglichen	t6)0
saldo chf	f@9F
saldo chf zero	f@9F
saldo con	jK<C
saldo da	W=BV
saldo de	:XHV
saldo del	>IbB
saldo della	Z4a/
saldo della presente	YDZ4
saldo despué	QAZ.
saldo despué de	RCW3
saldo deudor	_4U1
saldo di	OL;a
saldo dopo	[GI@
saldo dopo il	[GI@
saldo dovuto	f4O+
saldo dovuto :	GDh*
saldo dovuto ¤	_@HF
saldo en	aEM2
saldo era	2;pE
saldo finale	XDX5
saldo in	6@UW
saldo in ons	@EUQ
saldo insuficiente	64j=
saldo na	PFU:
saldo na uw	PFU:
saldo nihil	XV@>
saldo ontoereikend	;9k:
saldo pendiente	WEY2
saldo pendiente :	,Ku1
saldo pendiente zero	lH2H
saldo precedente	8Fk@
saldo precedente ¤	=JeD
saldo residuo	aDG<
saldo te	DAEe
saldo te voldoen	UJT4
saldo van	@DM^
saldo zero	O4i3
saldo zero ¤	,:v;
saldo zu	[/PK
saldo zu unseren	84ZO
saldo ¤	M=WJ
saldo ¤ #	"2cP
saldo ¤ zero	_GG7
sale	F4Pc
sale _ #	>E:j
sale _ :	7=h?
sale tax	8<h<
salida	7b2a
salida _ #	BEFf
salió	;JaY
salle	B=Ac
saludo	D=>c
salut	EABb
salutation	??Bd
saluti	L74f
salvatore	<<?i
salvo	KAh9
salvo _ fine	HKc8
salvo buon	HKc8
salvo buon fine	HKc8
salón	C?Ce
same _ charg	DE@b
same day charg	DE@b
samedi	@;5o
samedi #	FB=i
samen	@9.q
samen _ #	CI=f
samira	C?>d
sample	.~'"
sample bill	;p9-
samstag	DF@a
samstag _ #	EI@a
samt	GF9e
san	619r
sancion	ACaK
sancionador	?e?;
sanción	@_OD
sanción de	BL@c
sanción se	cM<I
sandra	88:j
sandrine	AG=c
saneamiento	CBCa
sangesfreunde	]DN>
sangre	C?Bd
sanita	_C[0
sanitaria	<<>h
sanitario	PZQ7
sanitario nazionale	bH>D
sankt	AB>c
sans	@k<K
sans _ :	:^7W
sans _ ;	MLAa
sans _ avis	FC9f
sans _ comptable	JaB>
sans _ de	L7[K
sans _ ni	?E^I
sans _ plier	IJa?
sans _ veuillez	IZU>
sans action	QMZ@
sans action de	QMZ@
sans autre avis	GC<c
sans effet	F^U6
sans frai	eG4P
sans intervention	gK<>
sans intervention de	gK<>
sans le	IJa?
sans le plier	IJa?
sans limitation	IAaA
sans limitation de	IAaA
sans objet	>~2"
sans provision	?@j5
sans règlement	6<aZ
sans suite	@mL(
sans ticket	>BQY
sans valeur	Ek?2
sans valeur comptable	JaB>
santa	9:9m
santi	EBCa
santé	:>S^
santé solidaire	IGa?
sanzione	/[NI
sanzione _ #	D@5k
sanzione confermata	E6g:
sanzioni	?EAh
sara	F>i@
saranno	P6l9
saranno applicati	LL?^
sarl	=?2o
sarr	CCGb
sarà	K5g@
sarà _ a	@JZQ
sarà _ al	AHf<
sarà _ dalla	THT@
sarà _ dopo	<GdA
sarà _ il	[G>Z
sarà _ in	^>Z1
sarà addebitata	aNDE
sarà ripresentato	ZHN>
sarà scalato	SKY=
sarà scalato dal	SKY=
sarà trattenuta	YB[4
sat	8W8a
sat #	9>;l
satisfecho	bCH:
satisfi	gJA=
satispay	Z?YA
satispay o	BHk3
saturday	FD?e
sauer	BBEb
sauf _ franchise	@Ob@
sauf la	@Ob@
sauf la franchise	@Ob@
save	2B[R
save #	=GPU
save _ #	:JcE
save ¤	:JcE
save ¤ #	:JcE
saved	JDe>
saved _ your	SN];
saved card	eMD>
saved in	aMZ5
saved in your	SN];
saving account	WLY>
say	YE>R
says	9CJb
sbagliato	7j@;
scad	U<4Y
scad #	V>5U
scad # #	ZD9L
scad _ #	ZD9L
scade	,6ZQ
scade _ #	8@8o
scade _ :	:Cv)
scade il	/;j?
scade il #	8@8o
scade il :	:Cv)
scadenza	]:3a
scadenza #	W8?P
scadenza # #	b>JB
scadenza :	JE2a
scadenza : #	JE2a
scadenza _ #	a=IE
scadenza _ :	TL6P
scadenza rata	^A9G
scadenza rata :	XM=K
scadenze	D@J]
scadenze !	KLb?
scaduta	"0lJ
scaduta _ #	2ECi
scaduta _ non	EFaE
scaduta il	0@>m
scaduta il #	2ECi
scaduto	%:ga
scaduto il	CGCa
scala	ABBa
scalata	s2;1
scalata dal	o:06
scalati	gE?9
scalati dal	cFA>
scalato	m6W*
scalato _ credito	gC:=
scalato dal	h>H5
scalato dal credito	gC:=
scalato dal suo	eK7I
scale	@>9i
scaliamo	cJD<
scaliamo _ carta	aJE?
scaliamo dalla	aJE?
scaliamo dalla carta	aJE?
scan	8M_I
scan the qr	KN;b
scannen	6@^M
scarico	INf?
scartata	EYS=
scartata _ sdi	EYS=
sceglie	FJj3
scelto _ in	[GL;
scelto l'addebito	[GL;
scelto l'addebito in	[GL;
schade aan	XI9_
schadenersatz	?:Ga
schadevergoed	=59j
schalter	VCe7
scheck	T9f4
scheck _ #	^BJ<
scheck _ nur	ADb>
scheck nr	^BJ<
scheck nr #	^BJ<
scheck werden	ADb>
scheck werden nur	ADb>
schedul	c=^3
schedul #	gF3<
schedul # #	aH4C
schedul # february	aLIA
schedul _ #	j@M5
schedul _ date	<LDf
schedul _ february	aLIA
schedul for	hF4=
schedul for #	_K<E
schedul withdrawal	ZCY:
schedul withdrawal #	ZCY:
schedule	6>Ce
schein	AD=d
schelden	5eQ-
schelden _ de	B^O6
schelden u	FUV9
schelden u de	FUV9
schelden we	8gG7
scheldt	Be=:
scheldt _ de	Be=:
scheme	R^B<
scheme _ the	TLU9
scheme pays	TLU9
scheme pays the	TLU9
schick	GaC>
schijf	CBBa
schildersbedrijf	A@Cd
schilderwerk	EB>d
schlichtungsstelle	I?@b
schlussrechnung	/+u/
schlüsselübergabe	GKk5
schon	e+=U
schon _ :	[M<U
schon _ betrachten	F=YQ
schon _ haben	=Ck6
schon bezahlt	aEDK
schon bezahlt :	[M<U
schon bezahlt haben	?Ie;
schon gezahlt	C9h9
school	N3Ga
school app	aLCI
school bus	aJB@
school fees	S>=Y
school meal	JHg8
school trust	TFV;
schoolreken	V;>X
schoonmaak	A<<f
schort	><WR
schort _ betal	?>MZ
schort _ betalingsverplicht	IHg:
schort de	>;UR
schort de betal	?>MZ
schreiben	JP>^
schreiben _ als	JBk6
schreiben _ maschinell	KD9c
schreiben als	@PTM
schreiben als gegenstandslo	C=RU
schreiben bitte	IXV6
schreiben bitte als	JBk6
schreiben gegenstandslo	CDaD
schreiben ist	e<?A
schreiben wurde	KC6f
schreiben wurde maschinell	KD9c
schreinerei	<>Bg
schriftelijk	7BJc
schriftelijk of	>K^G
schriftelijk te	NH<d
schriftlich	FC8e
schrijf	KIaA
schrijft	SEa>
schrijft de	IFa?
schrijven	s?S(
schrijven _ #	fGD;
schrijven _ af	cEV6
schrijven _ bedrag	PH8Z
schrijven _ de	AHm3
schrijven _ elke	cNJ>
schrijven _ gewoon	bIC@
schrijven _ het	SL_<
schrijven _ rond	eN>I
schrijven _ vanaf	SMW9
schrijven de	gH@:
schrijven dit	SE8V
schrijven dit bedrag	KI=[
schrijven het	eG=@
schrijven het bedrag	aLBI
schrijven met	KNd;
schrijven met de	KNd;
schrijven we	r@J/
schrijven we elke	cNJ>
schrijven we vanaf	AMb@
schrijven wij	LFf-
schrijven wij af	GLa>
schrijven wij het	?McE
schuld :	X>Y2
schuld is	C]9O
schuldeiser	@<:h
schuldeiser :	AB?e
schulden	^79a
schuldig	g61O
schule	NB?[
schulgeld	=7<k
schuljahr	ED>d
schutt	@KDa
schäden	CF;c
schön	@B@c
schüler	AA6i
schülerin	?B@d
schülerin :	?B@d
science	D<Ec
scolair	aKN:
scolaire	9=5q
scolarité	=DGb
scolastica	J:G^
sconto	-CaQ
sconto #	DXO@
sconto # %	DXO@
sconto _ %	DWO@
sconto _ ¤	>=eE
sconto zero	><fD
sconto zero ¤	>=eE
scoperta	A=L_
scoperto	bFEN
scorso	FDaC
scout	6?Al
scratch	@H?e
screen	<EEf
scritto	?:Fc
scuola	B8Di
scusiamo	@dH7
scusiamo _ il	BaN:
scusiamo per	BaN:
scusiamo per il	BaN:
sdd	s2k"
sdd _ #	[>c0
sdd _ attivo	_JL9
sdd a	hM9<
sdd attivo	UKR=
sdd da	EIa?
sdd del	JJa@
sdd del #	JJa@
sdd il	^H@E
sdd il #	^H@E
sdd in	BNb@
sdd insoluto	)=z+
sdd mandato	e9G0
sdd mandato #	gI;;
sdd non	<Jm/
sdd non attivo	?Ke:
sdd respinto	8Daa
sdi	9XRL
se _ #	6JcF
se _ al	a=L>
se _ aparte	<IcB
se _ attivato	2KkH
se _ automáticamente	lL3?
se _ cada	VN:]
se _ cargamo	cMC?
se _ cargar	@MaL
se _ cargaremo	TLU=
se _ cargará	@MR[
se _ cargo	_AL2
se _ chequ	KBr%
se _ cobrado	aNGC
se _ cobrará	aZD@
se _ con	ZF1e
se _ de	tD/@
se _ del	aE?T
se _ descontará	gJE:
se _ descuenta	aCCB
se _ devolucion	K@Ca
se _ en	F?dJ
se _ fattura	9JaQ
se _ già	'=jK
se _ igual	FAd:
se _ l'addebito	@NH[
se _ la	Baa2
se _ nada	Di=5
se _ non	CD:g
se _ paso	QKa?
se _ por	;RNW
se _ reembolsará	@Mk5
se _ si	;IRV
se _ sin	Fb?F
se _ sola	[F@J
se _ solo	jZ35
se _ un	>GFb
se _ una	?@WS
se _ y	Ca9V
se _ ¤	iM;=
se _ è	F=aK
se abona	6Hj<
se abona en	<Kf?
se abonará	0Fn;
se adeudará	dK@<
se adeudará en	dK@<
se admite	7AfG
se admiten	G;N[
se anula	I@e:
se aplicará un	MK<b
se archiva	EcA>
se archiva el	EcA>
se carga	lE89
se cargan	PJ^9
se cargará	aE>O
se cobra	S]Y3
se cobra el	IFj6
se cobra igual	FAd:
se cobra nada	IdE<
se cobrará	UaK-
se cobrará en	Q@Z5
se cobrará por	aKBG
se compensa	fI;@
se confirma	C;e=
se confirma la	C;e=
se debita	a>9Q
se debita de	S>;Z
se debitará	jK@;
se debitará de	bNBE
se deja	FdB;
se deja sin	FdB;
se descontará	aI;N
se descontará de	cJ?B
se descuenta	]@T7
se descuenta de	aDK;
se desestima	HCaE
se desestima su	HCaE
se devolverá	JKb=
se emitió	Cf?A
se emitió por	Dd@A
se encuentra	nL0>
se estima	IY]5
se exige	<Q^8
se exigirá	JJ;c
se factura	J@f;
se fait	9@aI
se girará	_]A9
se ha	?8hG
se ha attivato	2KkH
se ha cobrado	aNGC
se ha già	'=jK
se hace	g>G5
se hace cargo	^AM2
se han	gF>=
se hará	TIY;
se hizo	Ia>K
se il	5:aS
se la	DZ2c
se le	mU:9
se le cargará	CNaD
se le cobrará	aZD@
se le descontará	gJE:
se le descuenta	aCCB
se les	aG6X
se lo	aEP@
se lo cargamo	cMC?
se lo cargaremo	eMC<
se lo paso	QKa?
se mantiene	F:e@
se mantiene la	F<bA
se non	97Lf
se paga	*@pG
se paga al	>JaO
se paga en	4In<
se pagan	9MY^
se pagó	a<P3
se pagó el	Q>^:
se pasa	aDM?
se pasa por	^HY/
se pasará al	WJ=Q
se pasará por	?CeB
se procederá	CK@a
se pudo	:Dm8
se pudo cargar	@MaL
se reclama	K[@X
se renueva	bMBD
se resuelve	EIa?
se retiene	g>I2
se retiene de	g>I2
se retira	Dd9D
se ruega	@I_K
se règle	<Kg;
se règle par	<Kh9
se suspendió	EaM4
se sustituye	K^?H
se sustituye por	K^?H
se terminant	ZHO9
se terminant par	ZHO9
season	/]QI
season ticket	?a_-
seat	M@>e
sech	,AY^
sech monate	CKCa
sech teilbeträge	BMh7
sech wochen	GG<a
second	5A5}
second _ of	HL<e
second _ on	CMEb
second half	DIBe
second payment	CLDa
seconda	27Oe
seconda _ #	<E;g
seconda _ scaduta	@LaB
seconda rata	2AWX
seconda rata scaduta	@LaB
secondary	6?aH
seconde	Bk2C
seconde fois	Bk2C
secondo	[C7b
secretary	>>Af
secretaría	5=_X
secrétariat	U?OR
section	14Bo
section #	EIDa
secure	H?a@
security	Q?[F
security benefit	eL;B
security deposit	VJb;
sede	9?Ub
see	QrI-
see #	=jA5
see _ #	2s,4
see _ invoice	Hn/4
see _ on	P=aG
see cn	=e:?
see cn #	=e:?
see credit	FXU?
see overleaf	B;f:
see you	[>5R
see you on	aA7J
seen	7D@l
sega	AE<f
segreteria	S3GW
segue	8<j5
seguir	?ETW
seguirà	K=]W
seguito di	PEa8
segunda	=BCf
segundo	98En
segundo _ #	?J<f
segundo _ de	AM:i
segundo pago	;N<j
segundo trimestre	aG9V
segundo vencimiento	?J<f
segundo vencimiento #	?J<f
seguridad	ADDa
seguro #	HH<e
seguro _ cubre	@?d<
seguro _ deceso	^JN@
seguro _ ha	@MTW
seguro _ la	TG]1
seguro a	]M?T
seguro colectivo	^JN:
seguro cubre	JDf1
seguro de deceso	^JN@
seguro de hogar	WN;[
seguro del	jAD2
seguro del hogar	SGa6
seguro no	89WZ
seguro no cubre	@?d<
seguro nos	CNaC
seguro paga	YKM>
seguro para	JIaF
según	.EYZ
según el	E<?d
sehr	CB?h
sehr _ herr	EFBb
sehr geehrte	FCDb
sehr geehrter	EEAc
sehr geehrter herr	EFBb
sei	@F7j
sei mesi	AG9g
sein	0<<t
seis	9EaI
seis _ :	GJb@
seit	/8Nk
seit #	=?4n
seite	><Cm
seite #	>;Cm
seite # von	BHLa
seite _ von	BHLa
seizoen	6SAa
sekretariat	;=TZ
selber	?>dD
selbst wir	JM?b
selbst zahlen	CJg:
selbstbehalt	C=q,
selbstbehalt _ ihren	@Hb?
selbstbehalt zu	@Hb?
selbstbehalt zu ihren	@Hb?
selbstbeteiligung	^6NG
selbstbeteiligung _ #	6GaE
selbstbeteiligung von	6GaE
selbstbeteiligung von #	6GaE
selbstzahler	-0~#
select	=IaC
self	B>@d
self _ statement	GEEa
self assessment	EBBd
self assessment statement	GEEa
sello	R4OV
sello del	D>SX
sello o	DAf4
selon	aJDL
selon le	_N>U
sem	X]F8
semain	DFEa
semester	;CDb
semesterbeitrag	Y>WB
semestre #	>I@h
semestriel	?JSW
semi	BKJa
sempre	Q5SO
send	P?OV
send _ anyth	cLB<
send _ cheque	Z>LK
send _ money	WK8f
send _ other	GIk2
send _ the	R>FZ
send _ this	OG_7
send _ your	INb?
send a	gRF3
send a cheque	hFC1
send anyth	aH@X
send cash	4C]Z
send in	JNe:
send it by	INb>
send no	aIAA
send payment	bEBE
send the	>=YQ
send the money	JL;e
send the other	GIk2
send us anyth	cLB<
send us this	RJU@
send you	aC@O
senden	79cH
senden _ ihnen	D;ZQ
senden wir	?;K]
senden wir ihnen	D;ZQ
senior	A=>d
sent	@QSP
sent #	:AGe
sent _ #	9?Hc
sent _ payment	DLi5
sent _ the	;<ZV
sent _ you	GfC?
sent _ your	W7]A
sent at	IDb@
sent this	^I<V
sent to	WVa&
sent to the	BAa@
sent to you	GfC?
sent to your	]9X9
senza	:YTI
senza _ di	]D<[
senza commissioni	ILe<
senza pagamento	CKa?
sep	^>;I
sepa	b@Z8
sepa :	aHQ7
sepa _ #	VC.V
sepa _ :	:JP]
sepa _ bitte	CDk5
sepa _ dater	BJf:
sepa _ debit	dM<?
sepa _ del	HObA
sepa _ en	eFL.
sepa _ hinterlegt	AGp/
sepa _ mandat	gE>9
sepa _ mandate	aLAH
sepa _ mandato	aGDD
sepa _ von	bO?M
sepa _ vorhanden	?FRS
sepa basislastschrift	kB<7
sepa basislastschrift mandat	_GF?
sepa dd	bK=E
sepa dd mandate	aLAH
sepa direct	dM<?
sepa direct debit	dM<?
sepa incasso	gI=7
sepa invullen	CJb>
sepa lastschrift mandat	aLA@
sepa lastschrift von	bO?M
sepa lastschriftmandat	>DhD
sepa lastschriftmandat vor	XLf.
sepa mandat	B6Ha
sepa mandat bitte	CDk4
sepa mandat hinterlegt	AGp/
sepa mandat vorhanden	?FRS
sepa mandato	bBAC
sepa ref	aGDD
sepa ref mandato	aGDD
sepa rum	fN>A
sepa à	BJg<
sepa à dater	BJf:
separately	34XZ
sept	Rd<:
september #	A9+p
september # #	9GAk
september :	0JiH
september _ #	9F@m
september _ december	AHJa
september _ we	eKD>
septembre	7OdD
septiembre	FGaJ
ser	W@_4
sera	a@JH
sera _ aprè	+=y)
sera _ au	]H8[
sera _ automatiquement	aM<T
sera _ de	lH?G
sera _ en	lE@3
sera _ et	GIAa
sera _ gratuitement	IEaC
sera _ le	kED4
sera _ sous	IGh6
sera _ une	9GXP
sera _ à	_>AX
sera adressé	:IOV
sera adressée	6V_D
sera débité	iAH3
sera débité de	kI9@
sera débitée	dEH3
sera débitée de	cMEC
sera facturé	IXX?
sera pas	=aO4
sera portée	bJ@B
sera portée au	bJ@B
sera prélevé	ZJR8
sera prélevé en	_MF@
sera prélevé sur	MLY@
sera prélevée	qIA6
sera prélevée le	bLE?
sera prélevée sur	aNAM
sera remise	C@RT
sera représenté	bD5W
sera représenté le	gK8D
sera retenue	OI@X
sera retenue sur	OI@X
sera résilié	A@RX
serait	DG@b
serena	D<Fb
serez	S]:U
seront	CCBd
seront _ à	]C>P
seront débité	OJ]9
seront pas	J[>V
serv	9@Cf
serve	aI9W
servi	dB=@
servi _ solder	dB=@
servi à	dB=@
servi à solder	dB=@
servic	2=Fm
service	G2Hh
service #	^E@J
service # #	CMFd
service :	MK=a
service _ :	VI=Q
service _ la	?ABe
service _ rechnung	WHS@
service _ ¤	CMGb
service charg	4JFm
service charge	;K5l
service de	@CCe
service de la	BCHa
service du	HEaE
service enthalten	WHS@
service enthalten rechnung	WHS@
service on	AMLa
service recouvrement	FF?_
servicekosten :	=G_I
servicezeiten	LMAc
servicio _ #	=GDc
servicio de	A@N^
servicio no	CCf9
servicio social	dCO)
servir	RM^?
servizi	M2[P
servizi di	;Ak8
servizi sociali	aAN9
servizio	G6Hd
servizio _ nazionale	bH>D
servizio di	HA=b
servizio sanitario	PEV@
servizio sanitario nazionale	bH>D
será	Y7a;
será _ como	HH^?
será _ de	aB7W
será _ el	:?p6
será debitada	eN@>
será válido	:Di9
será válido como	HH^?
serán	@I@c
sesión	a8b1
session	Q8NR
session #	8CAl
session _ #	;G@i
set	H1WV
set _ #	FAAb
set _ up	?KZP
set _ your	eF><
set against	f<S.
set against your	eF><
set off	D@^J
set one	FLf8
set one up	FLf8
set up	1AaS
sett	@F@b
settembre	M9_L
settembre :	1HfL
settembre _ #	aK@N
settembre _ pagato	9Kh>
settembre va	9Kh>
settembre va pagato	9Kh>
settl	~2I&
settl #	;_<J
settl ;	X@WG
settl _ #	6JHn
settl _ account	aJ?D
settl _ bank	oFM'
settl _ card	^L@E
settl _ full	W7a2
settl _ further	T3b7
settl _ part	EMb?
settl _ your	aGC@
settl by	w?A(
settl by #	>LJd
settl by bank	oFM'
settl by card	^L@E
settl from	aGC@
settl from your	aGC@
settl in	W7a2
settl in full	W7a2
settl its	EMb?
settl its part	EMb?
settl no	W5^9
settl no further	W5^9
settl this	kDA5
settl this account	aJ?D
settle	G1o@
settle _ #	FG8i
settle _ bank	?Kj5
settle _ the	>Id<
settle at	>Id<
settle at the	>Id<
settle by	6BcE
settle by #	HH;e
settle by bank	?Kj5
settle it	H?Ta
settle the	4Ek@
settle this	DFe?
settle up	AJBa
settle with	>EbD
settlement	^49a
settlement _ invoice	T>[>
settlement date	8JIc
settlement of	a;P:
settlement of invoice	T>[>
settore	EECb
setzen	@@@f
seul	HD7i
seule	=7p=
seule la	G9p*
seven	DE?d
severn	DEHa
sevilla	X@;a
sewer	>>N^
sewerage	4?ea
sezione	:=4m
señal	K7^I
señal _ #	8G^V
señal _ dejó	]EN;
señal _ el	ZG=W
señal entregada	6GQa
señal pagada	ALb?
señal pagada #	ALb?
señal que	]EN;
señal que dejó	]EN;
señor	>D@d
señor _ :	ADBa
señora	?E=c
sf	:A>k
sf #	:A>k
sgb	>[QF
sgb v	>[QF
sgravata	3m46
sgravio	6oa%
sgravio _ della	@e?>
sgravio parziale	B?f>
sgravio totale	9u2-
sgravio totale della	@e?>
shall	X;2_
shall _ the	CGBa
shall _ to	aL?K
shall not	=GCb
shan't	D_?H
shanti	DBGa
shar	@G>e
share	0APg
share _ #	ELAb
share _ remain	JNf8
share _ the	OKd?
share of	;LVV
share of the	;LYR
share the remain	JNf8
she	;?@h
she's	<A<g
shed	BCHa
sheet	G@?c
sheila	O?C^
shelf	HgF9
shipp	5=^Z
shipp _ zero	:@l2
shipp ¤	:@l2
shipp ¤ zero	:@l2
shire	A>8n
shire of	B?Ag
shop	3<Ck
shopp	>G9g
short	8DbJ
shortly	aLAO
should	7TYN
should be	:YRI
should have	@HDe
show	5SaE
show #	G@a@
show # nacht	H@e;
show _ #	@:d@
show _ nacht	H@e;
show _ the	RaR=
show no	@DXQ
show on	WH@W
show you	@^BJ
shown	WKa:
shown _ this	@IcA
shown _ your	ZU?L
shown below	;IbI
shown for	cP><
shown for your	[UE@
shown on this	@IcA
shri	@=Be
shut	EJJa
si	%<dc
si _ alla	:?aP
si _ allo	:G]M
si _ assegni	KFc8
si _ avez	,9{?
si _ con	6KeK
si _ di	:QG]
si _ el	9EfE
si _ gli	JK>a
si _ ha	?EXP
si _ hubiera	H_P9
si _ le	IGaB
si _ lo	HIAa
si _ no	LLe:
si _ paga	BDfA
si _ pagare	ONb=
si _ pagó	CA;f
si _ per	GBBc
si _ realizó	ECd@
si _ rinnovato	?GSU
si _ règlement	I=SS
si _ te	GG=d
si _ êtes	6IlE
si abona	GMaA
si accettano	K9l5
si accettano assegni	KFc8
si aggiungono	IHa@
si applicano	ML@^
si el	8F]K
si ha	LNn2
si le	J=TS
si liquida	JFj5
si liquida el	JFj5
si lo	AKb?
si no	8U<d
si no paga	BDfA
si paga	.WTR
si paga alla	@@f;
si paga in	>Lh8
si paga la	MO8h
si pagano	;HRV
si prega	;SE]
si prega di	;SE]
si può pagare	ONb=
si ricordi	IKe8
si rinnova	cE@H
si rinnova da	XG>W
si rivolga	>?>e
si se	FFCb
si tiene	9Kj@
si tiene el	;MeI
si trova	LK@_
si usted	<Ko5
si votre	55YT
si votre règlement	I=SS
si vous	#<}B
si vous avez	,9{?
si vous êtes	6IlE
si ya	17T^
si ya ha	@GVQ
si ya pagó	CA;f
si ya realizó	ECd@
si è	8a9a
si è rinnovato	?GSU
sia	BCAa
siamo	O[>J
siamo _ posto	J_D=
siamo a	I_<J
siamo a posto	J_D=
sibl	>T8c
sibl discount	G]<W
sich	F?Ka
sich _ #	^KP<
sich _ den	?EM[
sich _ sie	ZCW9
sich bitte	?LXQ
sich der	H=e<
sich für	T=XF
sich für sie	ZCW9
sich ihr	FE?b
sich künftig	GLa?
sich künftig den	GLa?
sich nach	AC@a
sich um	^IQ>
sicherheitsleistung	S>]A
sichtbar	=66j
side	JAFa
sido _ con	gI9C
sido _ y	FV?Z
sido anulada	EaCG
sido cargada	gI9C
sido cargada con	gI9C
sido rechazada	?Dc<
sie	FIGb
sie #	>CGb
sie # ¤	>FVU
sie :	@HaO
sie _ #	C=N]
sie _ als	LY@Z
sie _ am	cF6Q
sie _ an	A<eD
sie _ auch	DK=f
sie _ auf	KHAa
sie _ bequeme	DGa>
sie _ betrag	>RPS
sie _ bitte	;<Na
sie _ das	DHe?
sie _ dauerauftrag	?AYL
sie _ deckung	cJC>
sie _ den	97hE
sie _ der	V;a:
sie _ diese	a5aI
sie _ ein	@R[K
sie _ eine	Ca>W
sie _ einen	aHF=
sie _ einer	HD>e
sie _ es	DK@a
sie _ für	^UK:
sie _ gezahlt	B7p0
sie _ ihre	DA=e
sie _ im	l?6?
sie _ jederzeit	JCg;
sie _ keine	_=O@
sie _ konto	>Be>
sie _ kopie	FIaD
sie _ lastschriftverfahren	UMS<
sie _ mahnung	CZa3
sie _ nachzahlung	ZCU<
sie _ nicht	yI%F
sie _ per	;HAb
sie _ rechnung	8aTD
sie _ schreiben	>]R@
sie _ sich	PA;_
sie _ termin	IIi4
sie _ tragen	6CZS
sie _ uns	Z;@Y
sie _ vernichten	@M]>
sie _ vertrag	KFf:
sie _ von	UaK?
sie _ weiter	GX^7
sie _ zahlen	F>aD
sie _ zahlung	HMAa
sie _ zu	]C7[
sie _ zum	?E1o
sie _ ¤	>FVU
sie ab	>Ck4
sie als	CRh/
sie am #	LD7^
sie am lastschriftverfahren	UMS<
sie auf	Q;OQ
sie bei	Q=JW
sie bei der	Z?MF
sie bequem	8EEe
sie bereit	H@WN
sie bezahlen	:6Ad
sie bis zum	NN?a
sie bitte	@BSX
sie bitte an	INf9
sie bitte vernichten	@M]>
sie bitte zum	?E8i
sie brauchen	k?3J
sie brauchen nicht	mD5=
sie das bequeme	DGa>
sie den	7>VX
sie den betrag	?AVT
sie die	6?Q^
sie die rechnung	DEm7
sie dies	?XFS
sie dies schreiben	@[PE
sie diese	.WSV
sie diese mahnung	LJb@
sie diese rechnung	8ZKS
sie direkt	WB^3
sie ein	IMq/
sie eine	3Dl:
sie eine kopie	FIaD
sie einen	;DaL
sie entstehen	e>=F
sie entstehen keine	e>=F
sie erhalten	Lf:D
sie erhalten eine	La?E
sie es	E?Ea
sie es bitte	G?J[
sie für deckung	cJC>
sie haben	UL7^
sie haben im	hIC6
sie haben uns	ZJ@U
sie haben zu	>HAc
sie ihn bitte	ILaC
sie ihr	;Cm3
sie ihr konto	>Cg9
sie ihre	B^S8
sie in	QH4f
sie innerhalb	HHg:
sie ist	]Q,Z
sie keine	aCS6
sie kostenlo	@_T9
sie können	D@_G
sie mir	MO<e
sie mit	?IJ[
sie müssen	fK<=
sie müssen nicht	hK93
sie nach	;AOZ
sie nach der	BMaG
sie nehmen	aAR2
sie nehmen am	fG:@
sie nicht	d^8I
sie nicht von	L?J[
sie nicht zu	fH=;
sie nur	W0aA
sie schon	>9m4
sie schon gezahlt	C9h9
sie schulden	a>=N
sie selbst	:DOY
sie sich das	GMa?
sie sind	Ij=8
sie steuerlich	G?RT
sie uns den	CFh<
sie uns ein	CIaH
sie uns einen	bH@>
sie unser	GV]7
sie unsere	AfL9
sie unsere mahnung	EaZ7
sie unsere rechnung	Lc=A
sie zahlen	fH3V
sie zahlen nicht	gJ8B
sie zahlungen	:Mi9
sie zu	6BVX
sie zu tragen	6CZS
sie zum	<D@f
sie über	??;g
siehe	%c_=
siehe _ vom	Ba:H
siehe fußzeile	H@@a
siehe neue	HdB:
siempre	V95a
siepe	FECa
siete	]CV>
sig	C4;k
sig ra	O<?]
sign	Z@EO
sign _ for	;JbI
sign up	HJcB
sign up for	;JbI
signant	EKf<
signant _ formulaire	KMb>
signant ce	EKf<
signant ce formulaire	KMb>
signature	L>C^
signez	JM_@
signor	=B>d
signora	@T8c
signora rossi	YMN>
signé _ #	AFBc
signé le	?CCc
signé le #	AFBc
signée	IA>c
sigu	[>a=
sigue	*6mL
sigue _ pagar	D@l3
sigue pendiente	7EYR
sigue sin	B?fA
sigue sin pagar	D@l3
siguient	;BBc
siguient _ la	DLc@
siguient a	BIbB
siguient a la	DLc@
siguiente	V:XH
siguiente :	aH<S
siguiente _ #	hL<9
siguiente _ de	@Fe?
silke	A>Cc
silla	DFFa
sim	UE=Y
similar	LK;f
simile	9r:1
simple	2aNI
simple !	EIa@
simple information	GL]=
simplifiez	AFf>
simplifiez _ la	AFf>
simplifiez vous	AFf>
simplifiez vous la	AFf>
simulación	=n43
simulación _ factura	Bf:;
simulación de	=n43
simulación de factura	Bf:;
sin	CcJD
sin _ #	@@;g
sin _ de	4fY2
sin _ despué	F=TS
sin _ en	6?l;
sin _ la	Dh:F
sin _ no	GQ<U
sin _ por	_c8-
sin _ se	C?[N
sin _ sello	D=OZ
sin abonar	B?cH
sin adeudo	k37H
sin aviso	@<TW
sin cargo	+n-S
sin compromiso	FQ@U
sin coste	N_U;
sin descuento	8HRX
sin deuda	Z6k'
sin domiciliar	B9k:
sin efecto	;{<*
sin efecto la	Ei>7
sin el	G?aM
sin interes	?GaO
sin la	H=>f
sin necesidad	HFf;
sin necesidad de	HFf;
sin obligación	Fc<I
sin obligación de	Fc<I
sin pagar	/'hT
sin validez	CaW/
sin valor	Fo:0
sin valor de	Lc=E
since	=ASa
since #	7G7p
since _ ¤	aHS<
since admission	aJS:
since admission ¤	aJS:
since last	@I]K
since the	?M]H
since you	;ER^
sincerely	?>Cb
sind	<MRZ
sind #	N?DZ
sind # eur	JIa=
sind # ¤	EJ?a
sind _ #	FA7k
sind _ eur	JIa=
sind _ im	LLf:
sind _ von	FF8g
sind _ zum	CDd>
sind _ ¤	EJ?a
sind bezahlt	LK7Y
sind bis zum	CDe=
sind gezahlt	aDW-
sind im	3Ao.
sind nicht	JWR?
sind noch	JJ=a
sind wir	@;Ga
sind wir nicht	LF@a
sind zu	5A9m
sindacale	aDN8
single	@AFa
singola	BAEb
siniestro	?;aS
sinistre	7E;j
sinistro	X0JM
sinistro #	e1.O
sink	:>>m
sink fund	@C?h
sinon	MC@b
sint	;<=i
siphon	:AEe
sir	FBEc
sirve	D]N;
sirve para	GaBE
sistema	;=Hf
sister	CEAe
sit	jJ>9
sit back	nL>/
site	<?YY
sito	=CWW
sitt	?JCe
situation	79fJ
situazione	:@Ja
situazione pagamenti	>ENV
sitz	FGAa
six	9;Fg
ski	a@<J
skifreizeit	=LCa
skip	;6Gh
skonto	6>^L
skonto _ ¤	;@dM
slecht	:Ik3
sleutel	7>Wa
slip	DBCc
slip below	ZI:[
slot	BECe
sluiten	=A;h
sluiten wij	@C>d
small	79If
smaltimento	EAEa
smarrito	ACh6
smc	CGJb
smile	C@Dc
sms	D?La
smt	DBDa
sn	=CEg
sn #	CDFc
snc	DF;c
sneek	>BGe
snow	:@?g
so #	CD>e
so _ #	BGId
so _ :	DKc=
so _ bill	AJc>
so _ can	dE;C
so _ could	HLb?
so _ don't	]Z>E
so _ full	HAbC
so _ have	NG[@
so _ ignore	aa8<
so _ it	>HCd
so _ money	?MaD
so _ need	EKaD
so _ one	K[V?
so _ one's	]B=S
so _ pay	>[MP
so _ payment	HaC@
so _ sie	8Ya9
so _ subscription	JaN=
so _ the	aG?N
so _ us	LOa?
so _ wir	M@h7
so _ year's	EWX>
so _ you	?Ki;
so _ your	aMB@
so _ ¤	6aMS
so call	GOaD
so could	EJl5
so could you	DKh:
so don't	:a9b
so far	:=VW
so far :	DKc=
so i	HHCa
so lesen	D_B@
so lesen sie	D_B@
so no	Me<F
so no payment	HaC@
so please do	VMX:
so please don't	Y[@E
so please ignore	aa8<
so please pay	@JUT
so that	QFa<
so the	5Ym.
so the full	HAbC
so there	ZDR>
so there is	YDR?
so there's	YTQ?
so this	DaKF
so this is	[JP6
so this one	K[V?
so this year's	EWX>
so verhindern	=@aD
so verhindern sie	=@aD
so we	=CYS
so we could	HLb?
so we'll	_B7R
so we're	bD@@
so you	eBT0
so you can	dE=A
so you have	NGa<
so your	B[Y>
sobald	6=o0
sobre	=@YQ
soccorso	DD>b
soccorso stradale	EEFa
soci	<:aT
social	T,GY
social :	9@aL
social _ #	9CfC
social _ benefit	eL;B
social el	gA7:
social paga	LJ_3
social security	QIX:
social security benefit	eL;B
sociale	T.VL
sociale #	O@JS
sociale # incassata	aJ^3
sociale _ :	/Am@
sociale _ incassata	aJ^3
sociale applicato	^NJ9
sociale il	>Ig9
sociali	]=MF
sociaux	?b8H
society	8OIa
society _ pay	DOaI
society to	DOaI
society to pay	DOaI
società	a@4P
socio	1Z^K
socio #	66:q
socio :	E8N_
socio : el	ZBV;
socio _ de	B[Y=
socio _ el	ZBV;
socio _ honor	FaB?
socio _ quota	ZZ>A
socio con	@FbH
socio de	FaB?
socio de honor	FaB?
socio onorario	Ai96
socio sin	G;fA
sociétaire	E@Fe
société	K@Ca
sofa	?GIc
sofern	BIi<
sofern der	IHd=
sofern sie	ENbC
sofort	3.u5
sofort fällig	=5dF
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	>c;P
sohn	A@Bd
soin	;1Lc
soir	@ACe
soit	CM9h
soit #	GQ;a
soit # ¤	LR=[
soit _ #	@LHa
soit _ ¤	LR=[
sola	_R:D
solange	A@@f
sold	9]OL
sold _ #	=bBC
solde	RQV=
solde #	*EY^
solde # #	=ICf
solde # ¤	1KaN
solde _ :	N&n'
solde _ dû	J@RQ
solde _ immédiatement	I>d?
solde _ la	;Gl4
solde _ le	J<7e
solde _ notre	A:PV
solde _ paiement	WHT=
solde _ payer	_7S9
solde _ règlement	XAR3
solde _ régler	aIF5
solde _ verser	6Kh@
solde _ votre	R;_'
solde _ ¤	9%q:
solde _ à	1LFe
solde antérieur	-,_S
solde antérieur :	5:t0
solde aprè	d;M(
solde aprè paiement	WHT=
solde aprè règlement	XAR3
solde de	MaW9
solde de #	2aSC
solde de votre	NH]0
solde devient	JCaA
solde dû	SB5c
solde en	?7UR
solde en notre	A:PV
solde exigible	9.fL
solde nul	mB16
solde précédent	40^V
solde précédent :	7:i;
solde reporté	F?@a
solde restant	^.3a
solde restant dû	J@RQ
solde zero	Z;R:
solde zero ¤	Z;R:
solde à	X3d%
solde à la	<Gl2
solde à payer	_7S9
solde à régler	aIF5
solde à verser	6Kh@
solde à votre	3@p:
solder	J>c9
solder cette	dB=@
soldé	~-8"
soldé _ #	cA>A
soldé par	e=;=
soldée	pCB(
soldée _ virement	Y=[1
soldée par	]WM*
soldée par virement	Y=[1
soldée vous	]>YG
soler	BCFc
solfège	@JaC
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	:;ZP
solicitar _ reembolso	GHaC
solicitar el reembolso	GHaC
solicitor	:@Dc
solicitud	LCf8
solicitud de	=Nc@
solidaire	IGa?
solidaritätszuschlag	B?De
solito	aF>L
sollecito	"FSY
sollecito _ #	@>9h
sollecito _ il	B:^R
sollecito _ pagamento	>A[I
sollecito del	IHBa
sollecito del #	IHBa
sollecito di	>A[I
sollecito di pagamento	>A[I
sollten	?8bJ
sollten _ bereit	JCo-
sollten _ den	JCh<
sollten sie	@8m>
sollten sie bereit	JCo-
sollten sie den	JCh<
solo	AcV8
solo #	7D^]
solo _ efecto	AfD9
solo _ il	<:j7
solo _ informazione	Qa?>
solo _ la	M<fE
solo _ parte	+Et;
solo _ prima	A_H>
solo _ socio	>Ee>
solo _ su	N_?B
solo a	?cL;
solo a efecto	AfD9
solo come	[BY6
solo con	<9SY
solo il	aL?J
solo informativo	^W66
solo para	:q?8
solo para socio	>Ee>
solo per	[d/D
solo per informazione	@bCA
solo questa	GEb?
solo se	7>hG
solo una	@Jd?
solo una parte	@Jd?
soluzione	S?EY
soluzione _ #	ZG<N
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	6=p3
someth	8MeG
somm	5_EV
somm _ payer	>BTQ
somm à	>BTQ
somm à payer	>BTQ
somma	OZ3V
somma da	=]8W
somma verrà	aCCB
sommatie	11f<
sommation	AB@c
somme	Q8PS
somme _ avec	bEC@
somme _ débitée	@MaD
somme _ exigible	:>O[
somme _ intervention	bLA@
somme _ le	@C9i
somme _ payer	=KTU
somme _ sur	cJ@<
somme _ à	5CAh
somme _ été	cEEA
somme a	cEEA
somme a été	cEEA
somme compensée	bEC@
somme compensée avec	bEC@
somme de	RKV>
somme de #	QKW>
somme due	"3aM
somme est	R?6f
somme reste	?Gg>
somme sans	bLA@
somme sans intervention	bLA@
somme sera débitée	@MaD
somme sous	LM<c
somme à	a>=P
somme à payer	=KTU
sommersemester	@>Dg
sommersemester #	BDEd
son	G1O^
son #	9E8k
sondern	04bT
sonderrufnummern	?Ff5
sonderumlage	AAAd
sono #	/8jD
sono # ¤	PIc?
sono _ dal	?H^F
sono _ in	i?.Q
sono _ regola	[FR4
sono _ ¤	PIc?
sono allegati	TH@X
sono in	[FR4
sono in regola	[FR4
sono state	Wi60
sons	89=m
sonst	S?/f
sonst _ wir	FJBa
sont _ compri	LLc;
sont _ en	O_:C
sont _ la	@LD_
sont _ sous	F>b@
sont _ à	aFa6
sont de	?EOZ
sont exonéré	E6o0
sont pas	HEaE
sont pas compri	LLc;
sont prélevé	KJb8
sont réglé	mL;3
sont à	^@:R
soon	4@YZ
soon _ your	DFe8
soon as	:C]P
soon as your	DFe8
sooner	GKAa
sopra	P>UM
sopra _ #	@BXT
sopra _ contanti	YIQ>
sopra i	@BXT
sopra i #	@BXT
sopra in	YIQ>
sopra in contanti	YIQ>
sorgen	d@:G
sorgen _ am	fGB9
sorgen sie	d@:G
sorgen sie am	fGB9
sorry	6[BU
sorry _ bill	F^G?
sorry _ your	GGcC
sorry we	B[?S
sorry we bill	F^G?
sort	L?H_
sort code	@CR[
sort it	EHFa
sortie	>TI]
sortie _ zoo	J_@D
sortie au	H_>K
sortie au zoo	J_@D
sosa	GF@a
sospende _ di	LK_?
sospende _ pagamento	GDg9
sospende il	GDg9
sospende il pagamento	GDg9
sospende l'obbligo	LK_?
sospende l'obbligo di	LK_?
sospensione	@@VS
sospensione delle	BBk4
sospesa	1AYa
sospeso	_/Z3
sosta	@C?c
sostituisce	:@o.
sostituisce _ fattura	K/o=
sostituisce _ n	<3n?
sostituisce _ precedente	9ZS6
sostituisce il	@^J<
sostituisce il precedente	@^J<
sostituisce la	<%}6
sostituisce la fattura	K/o=
sostituisce la n	<3n?
sostituisce la precedente	?DcB
sostituita	6x:*
sostituita _ bolletta	>eE;
sostituita _ fattura	Am?2
sostituita _ n	@bG@
sostituita dalla	6x:*
sostituita dalla bolletta	>eE;
sostituita dalla fattura	Am?2
sostituita dalla n	@bG@
sostitutiva	HL_<
sostituzione	3]0n
sotto	-b3b
sotto la	?b<N
sottoscritto	=FaS
souffrance	:=SX
soumission	=EaB
source	Z=e*
source by	aH?A
sous #	<;_J
sous # heur	C<:g
sous # jour	AEbC
sous _ heur	C<:g
sous _ jour	>AaI
sous garantie	ba'+
sous huitaine	:Fg@
sous réserve	CFn/
sous total	B<Cb
souscrite	BGHa
soy	@>Ac
sozialamt	gK=;
spa	?::h
sparen	5BdE
sparen _ sich	?Hi9
sparen sie	;Fo4
sparen sie sich	?Hi9
spart	GLb=
spazzacamino	:==i
special	8>Rg
special assessment	;CWb
specimen	0{3(
specimen bill	=eC9
specimen not	KaBB
spedita	=_R3
spedito	:8YV
spedito _ #	<9aM
spedito il	;9ZT
spedito il #	<9aM
spedizione	:Pa:
speed	CGIb
spend	B:=f
sperren	FI;b
sperren wir	GI=a
sperrmüll	EB=d
spesa	N=WO
spesa _ dalla	RJS=
spesa _ è	6VcB
spesa coperta	RJS=
spesa coperta dalla	RJS=
spesa non	5Uf=
spesa non è	6VcB
spesa per	:@Ta
spesa per la	HF@_
spese _ #	M?j/
spese _ :	;MN[
spese _ a	P=e/
spese _ di	V@T:
spese _ diffida	DH=b
spese _ e	?IQZ
spese _ gestione	=JVY
spese _ giustizia	YAT5
spese _ incasso	>Kh=
spese _ insoluto	:_U2
spese _ lite	_7X=
spese _ notifica	ECBa
spese _ saldate	lH64
spese _ sollecito	;AKa
spese _ stato	VEX<
spese _ ¤	1Ek[
spese a	_D>H
spese condominiali	a:IJ
spese condominiali #	[KU;
spese condominiali di	V@T:
spese del	?H:g
spese dello	VEX<
spese dello stato	VEX<
spese di diffida	DH=b
spese di gestione	=JVY
spese di giustizia	YAT5
spese di lite	_7X=
spese di notifica	ECBa
spese di sollecito	;AKa
spese incasso	2IoH
spese incasso ¤	2IoH
spese per	7Bm4
spese per insoluto	FEb<
spese restano	DDaD
spese straordinarie	Y?N7
spesen	?4aN
spett	B><f
spett le	B><f
spetta	<FH]
spital	X@=]
splatnosti	FGFa
split	BG>f
sponsor	q0F1
sponsor's	DZ[=
sport	f2V8
sport _ ¤	>LaC
sportello	W<[:
sportello :	dE9S
spot	?ICc
spread	<IHa
sprechzeiten	HJFb
spring	3;:v
spring term	AHDf
spurgo	OH[7
spät	44fE
spät storniert	>=Fa
spätesten	7@Jb
spätesten #	GL:e
spätesten _ #	=F8l
spätesten am	>H:j
spätesten am #	?I<h
spéciaux	=Ab@
spécimen	3~C"
spécimen _ chèque	DBb@
spécimen de	DBb@
spécimen de chèque	DBb@
squad	a@@L
square	^@AH
sr	;8:n
sra	E7Lj
srd	Ee@N
srd #	M%[L
srd # kontant	aB[1
srd _ kontant	aB[1
srl	U=6a
ssa	>@?g
st	F?Fh
st #	<MeC
st # th	<Nf?
st _ :	@NIb
st _ paid	]NU8
st _ th	<Nf?
st february	?MLd
st half	9LLi
st installment paid	]NU8
st olave's	EIFa
st payment	=MGd
staan _ nog	@M]F
staan quitte	cW:.
staat	X=KR
staat _ #	6a>S
staat _ de	XD9W
staat _ gemeindesteuern	FH@a
staat _ meer	iI.:
staat _ op	IEh3
staat _ open	P8a@
staat _ ¤	JL8g
staat dan	bNB@
staat het	@J8h
staat niet	rD&2
staat niet meer	iI.:
staat nog	*?_U
staat nog open	/?dI
staat nog ¤	JL8g
staat op	RDZ9
staat open	?HaA
staat und	FH@a
staat und gemeindesteuern	FH@a
staat ¤	9cAG
staat ¤ #	9cAG
stad	?AVY
stadlbauer	=>?g
stadt	695q
stadtbücherei	B?Cc
stadtwerke	;;@i
staff	a64U
staff park	cKH;
stage	1XPW
stall	FCBc
stamp	K8Aa
stampa	:c<H
stand #	0>7t
stand _ #	]H>O
stand _ cover	PH=W
stand _ in	WGO=
stand _ is	>L_D
stand _ receiv	eFO1
stand _ ¤	/AVX
stand at ¤	3HbH
stand charg	:E3k
stand charge	::9i
stand order	c>l"
stand order cover	PH=W
stand order in	WGO=
stand order is	>L_D
stand order receiv	eFO1
start #	CLEd
start _ #	TI>S
start _ the	<Ip5
start _ your	EIj8
start again	GM?^
start with	LFo,
start with the	<Ip5
start with your	EIj8
startgeld	RaQ0
startgeld wird	WH[:
stata	BaTA
stata _ il	JCa?
stata _ per	E]N;
stata addebitata	^;N<
stata annullata	@a>V
stata incassata	V?V9
stata pagata	R3SN
stata revocata	@Ce@
stata rifiutata	6El=
state	L_0L
statement _ #	XX0I
statement _ :	>JCf
statement _ account	E:>h
statement _ ¤	HCj6
statement balance	UI>a
statement clos	GGHa
statement date	9A>t
statement date #	DKNa
statement date :	?MHh
statement for	8^AG
statement is	U=OM
statement no	Ac=@
statement no #	Ac=@
statement of	[W2I
statement of #	d=A=
statement of account	E:>h
station	@BDb
stationnement	=B<h
stationärer	KFBa
statnik	DBCb
stato	PPa;
stato :	W[Z"
stato : annullata	Gd6G
stato : eliminata	9h8>
stato _ annullata	Gd6G
stato _ dal	WY=G
stato _ dalla	YBW8
stato _ eliminata	9h8>
stato _ il	@<c@
stato _ non	;RVO
stato archiviato	Bd?C
stato inviato	DTX@
stato prelevato	aH@K
stato respinto	<Ej:
stato respinto dalla	<Ej:
statt	KS1d
statu	BZR?
statu :	Io^"
statu : annulliert	IaAJ
statu : geannuleerd	E^?E
statu : ingetrokken	G_:E
statu : paid	r6,6
statu : revers	<f5>
statu : storniert	De=?
statu : void	=j6:
statu _ annulliert	IaAJ
statu _ geannuleerd	E^?E
statu _ ingetrokken	G_:E
statu _ paid	r6,6
statu _ revers	<f5>
statu _ storniert	De=?
statu _ void	=j6:
statut	WWY+
statut :	UYX-
statut : annulé	@f<C
statut : annulée	Dh:G
statut : payée	cG@C
statut _ annulé	@f<C
statut _ annulée	Dh:G
statut _ la	aEL9
statut _ payée	cG@C
statut de	aEL9
statut de la	aEL9
stavolta	=IaI
stay _ us	BIGa
stay with	BIGa
stay with us	BIGa
std	=R=Z
std _ #	EV>R
std à	DU>S
std à #	EV>R
steht	+9aX
steht aus	>Ce?
steht unten	:CaV
stel	=Dc?
stel _ periodieke	=Dc?
stel een	=Dc?
stel een periodieke	=Dc?
stellen	:9Mb
stellen wir	@AaR
stellplatz	>E>f
stempel	^H@I
step	>F>h
sterbegeldversicherung	aIO:
sterilizzazione	W<TG
stern	B?De
stessa	7Lh?
stesso	G>_C
stet angeben	IF>b
steuer	3YUJ
steuerabzug	:B]M
steuerabzug _ lohn	:B]M
steuerabzug vom	:B]M
steuerabzug vom lohn	:B]M
steueramt	:7;n
steuerlich	F>QU
steuernummer	<?Fg
steuernummer #	=GKd
steuernummer # #	=GKd
steuernummer _ #	=FKd
sticker	N@A_
still	D2dN
still _ come	>EQZ
still _ from	BHBa
still _ on	BMCc
still _ pay	V@TC
still _ to	HIl1
still due	C5o5
still has	JLk3
still has to	JLk3
still open	>KSV
still owe	AKCa
still owing	cC-W
still stand	@6m7
still to	S=VE
still to come	?DSX
still to pay	V@TC
still unpaid	CAcH
stimata	=VLV
stimati	9:i:
stipendio	n4K-
stipendio _ versare	5Al=
stitch	:FIg
stock	A=Cf
stond	7R[L
stone	ADFc
stop at	BODb
stopgezet	*:[^
stopgezet _ over	ILn1
stopgezet _ zelf	>Li3
stopgezet gelieve	HKv(
stopgezet gelieve over	ILn1
stopp	Q?WF
stopp _ your	SF]2
stopp from	mI74
stopp from your	dM@;
stopp the	@LKY
stopt	:F[M
stor	=@aE
storage	;<;j
store	V8@S
stornata	2uA/
stornata _ #	>g?8
stornata _ con	Kc;L
stornata il	>g?8
stornata il #	>g?8
stornata in	?NjA
stornata integralmente	Lh<G
stornato	/[]-
stornato _ #	6fJ3
stornato il	6fJ3
stornato il #	6fJ3
stornato la	?7k@
storneringskosten	0@aQ
storneringskosten _ #	51y#
storneringskosten ¤	D=f<
storneringskosten ¤ #	D=f<
storniert	Ha]2
storniert #	>gI,
storniert # ¤	L?cC
storniert _ #	-UON
storniert _ entstehen	LaE@
storniert _ ¤	L?cC
storniert am	/Y-U
storniert am #	/Y-U
storniert der	F@j6
storniert es	JUY9
storniert es entstehen	LaE@
stornierte	<4V^
stornierte rechnung	F<eD
stornierung	K@cB
storno	:nQ"
storno _ #	EFf6
storno _ fattura	Kb@@
storno _ rechnung	Me:D
storno della	FFb7
storno totale	Ld@A
storno zu	Me:D
storno zu rechnung	Me:D
stornogebühr	8*}#
stornogebühr #	E9l2
stornogebühr _ #	H;gA
stornokosten	43bT
stornorechnung	@v4/
stornorechnung _ #	GaEA
stornorechnung _ re	IaF@
stornorechnung _ rechnung	JbCA
stornorechnung zu	Bq:1
stornorechnung zu #	GaEA
stornorechnung zu re	IaF@
stornorechnung zu rechnung	JbCA
stort	]8HN
stort het	a;Y@
storten	.3p>
storten _ #	GJ;f
storten tegen #	JLAa
storten voor	HE<e
storten wij	KLg7
str	H>@c
str #	H>@c
strada	H@A_
stradale	EEFa
strafe	DV;a
straight	dCFA
straight _ us	dKK6
straight to	dKK6
straight to us	dKK6
stralciato	0s,1
straordinarie	Y?N7
strata	_D;N
strata _ #	AGFa
strata levy	gJ>>
strata plan	AGFa
strata plan #	AGFa
straßenreinigung	89?l
street	;==m
stretch	KLk3
stretch to	KLk3
strictly	@@_F
strictly #	BDaA
strictly # days	BDaA
strictly _ days	BDaA
string	BCFa
strippenkaart	V3q)
strom	-7>w
stroom	5?6l
struck	9a;P
struck off	C?Db
struck out	>e?:
structurée	>G]U
structurée :	FMGa
structurée : #	FMGa
structurée _ #	CJFf
struttura	R@c/
struttura e	>JaH
stub	><XN
stub _ payment	F?QT
stub with	?=^H
stub with payment	F?QT
student	U@NQ
student #	>E?f
student :	?K=g
student _ #	AIDe
student _ company	_IL:
student copy	^68W
student loan	_IL:
student loan company	_IL:
student whose	HOb>
studente	_EP>
studenti	;@]N
studentnummer	A?Cd
studi	L<I_
studi non	HFcD
studiedag	BCIa
studierendensekretariat	A@Ec
studierendenwerk	C@Fc
studio	KX1Y
studio con	aIAU
studio legale	EEJa
stufe	=AAi
stufe #	?FCe
stuk	DCaE
stunde	09m8
stunden	3aNC
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	=<i;
stuur	=AXP
stuur _ kopie	GId<
stuur een	GId<
stuur een kopie	GId<
stuur het	FJq-
stuur je	LNa?
stuurt	ADaH
style	EB:d
stérilisation	YE@Z
stück	D@Gb
su # :	QKW:
su _ #	.ia;
su _ :	?UaC
su _ ;	G^N;
su _ ?	7FU[
su _ a	jG?C
su _ abone	@@k=
su _ al	=Je>
su _ anterior	2IFf
su _ atenderá	hG6B
su _ bancaria	^I9[
su _ con	D?ZM
su _ de	[8KQ
su _ del	=ChD
su _ di	sI&Q
su _ el	IEEa
su _ es	PF7a
su _ este	cDBC
su _ está	aU?E
su _ factura	2EgL
su _ fija	TA]9
su _ fue	?JTZ
su _ gracia	RFZ9
su _ habitual	eIB:
su _ junto	^M?R
su _ la	^LX5
su _ le	?MaI
su _ no	;Vf2
su _ nos	;GL[
su _ pagó	UFR=
su _ para	6?n5
su _ periódica	aGF7
su _ permanente	b8G2
su _ por	Fg;<
su _ quedan	aHD?
su _ quedará	FDdI
su _ quedó	:K_S
su _ se	XF<]
su _ sin	j2@0
su _ tiene	LLa<
su _ y	QO[5
su _ ya	a?CU
su _ zero	rG.D
su abono	jG6L
su archivo	AaK:
su archivo no	L_?J
su aseguradora	S9NO
su aseguradora ha	]EH@
su aseguradora no	@DcA
su banco	P6TS
su banco ;	BNaH
su banco atenderá	aK?H
su banco el	5AXc
su banco ha	8HZS
su banco no	Y;]2
su banco nos	;GL[
su bono	iE3?
su caja	WKV>
su caja de	SKX?
su cargo	-5Pe
su carta	S[S'
su carta #	=^a*
su carta di	wJ&K
su compañía	[DV0
su compañía de	_FK7
su comunidad	aKAH
su confianza	BE4d
su consumo :	QC^5
su conto	UDP=
su contrato	EHAc
su cuenta	a@_"
su cuenta :	aN?K
su cuenta a	aO@J
su cuenta bancaria	aN?E
su cuenta de	mL<2
su cuenta el	iCB>
su cuenta es	gL@>
su cuenta habitual	cIC=
su cuenta terminada	mO4K
su cuenta tiene	LLa<
su cuota	XAa1
su cuota de	YBU=
su cuota en	BNaA
su declaración	QN;a
su deuda	>DRZ
su domiciliación	GGq2
su empresa	a=Z,
su empresa le	?Nd?
su empresa no	8Hj@
su entidad	aE<U
su entidad atenderá	bI>F
su factura	I6bL
su factura anterior	>NgB
su favor	QYH6
su favor :	4a_B
su fianza	cG@?
su hija pagó	UFR=
su iban	XF_7
su línea	A@aL
su mandato	<M]W
su nómina	C;e0
su número	DBaC
su número de	DBaC
su orden	X8BZ
su orden permanente	b8G2
su padre	gC><
su pago !	bNH9
su pago :	HDa3
su pago de	XM;Z
su pago del	3JZa
su pago en	XH?R
su pago gracia	RFZ9
su parte	b@0[
su patrón	aHF7
su pedido	aWE>
su pensión	aEO;
su permiso	=I_M
su piso	S?Z6
su próxima	[I<S
su póliza	O:_B
su questa	[?J=
su recibo	@GTX
su recibo anterior	?NWX
su recurso	EaJ=
su saldo a	XFT;
su seguro	T>]?
su seguro de	<LR]
su seguro del	SGa6
su seguro no	@?d<
su seguro para	JIaF
su suscripción	UM>[
su suscripción se	UN@X
su tarjeta #	=g78
su tarjeta :	]NS8
su tarjeta el	KG;[
su tarjeta ha	PBX9
su totalidad	RZL.
su transferencia	S@UC
su transferencia periódica	aGF7
su vencimiento	iHA3
su vencimiento la	[M_5
su visa	oI=-
su última	3C_P
su última factura	4Gl8
su último	:N[N
su último pago	:N[N
sua	Z0UI
sua _ a	xE(2
sua _ contabile	dF?E
sua _ di	R?OU
sua _ e	>Kl4
sua _ fattura	9F_S
sua _ ha	X<PK
sua _ non	8GgC
sua _ è	9?Pa
sua assicurazione	V=OM
sua assicurazione ha	dL<=
sua banca	gD=L
sua banca e	>Kl4
sua banca ha	>OAc
sua nuora	d;T/
sua pensione	aJAE
sua posizione	U8YE
sua posizione contabile	dF?E
sua richiesta	E:Ja
sua ultima	8Jl2
sub	KA>a
subito	<:N_
subject	68Eh
subject :	;>9k
subject : your	CL?a
subject _ a	GFf;
subject _ your	CL?a
subject to	@@XS
subject to a	GFf;
submitt	d5>C
submitt #	;FHe
submitt to	k8A1
subs	K:OY
subs are	FL@b
subs for #	YJa<
subscription	YXL=
subscription #	I8?^
subscription _ #	CLFa
subscription _ this	FaQ=
subscription _ year	?S]=
subscription for	>aDP
subscription renew	kLA5
subscription this	?S]=
subscription this year	?S]=
subtotaal	;ABh
subvención	>EVX
succession	D<Oa
successivo	_I5M
sueldo	H?9b
sueldo y	=@>e
suelta	59q1
suit	:DR]
suite	9]OK
suite _ la	[L;S
suite _ votre	<8bG
suite au	IE>^
suite de	ZBa6
suite de la	_L@G
suite à	7QUS
suite à votre	?<XO
suivant	W>LJ
suivant seront	8IVX
suivante	Z?a@
suivra	Cb=I
sujeto	BABc
sujeto pasivo	BABc
sul	i3?K
sul _ #	;@;i
sul _ :	TOY@
sul _ conto	]FO@
sul _ del	aD;F
sul _ e	@GZQ
sul _ iban	AHb?
sul _ il	cJA>
sul _ it	eMI;
sul cedolino	[CV@
sul conto	Q@RM
sul conto iban	AHb?
sul conto il	cJA>
sul conto it	eMI;
sul retro	<EQ]
sul sito	=EWV
sul suo	aFFH
sul suo conto	aGI?
sull'originale	JHAa
sulla	s:B2
sulla _ carta	aK;H
sulla _ inps	]H@G
sulla _ lasciata	cB>I
sulla _ non	8Gl8
sulla carta	e?N1
sulla carta lasciata	cB>I
sulla pensione	gAM4
sulla pensione inps	]H@G
sulla pensione non	:Jk;
sulla sua	^M<M
sulla sua carta	^M<M
sullo	fA<:
sullo stipendio	fA<:
sum	E6WZ
sum _ be	@MaK
sum _ ¤	I@=h
sum is	>JbE
sum please	OMX@
sum will	cN=E
suma	2<Hf
suma a	:Kf@
suministro	Z7LO
summary	7eEL
summe	GS&f
summe #	9g:>
summe _ #	>DAe
summe eur	<9?j
summer	7;<o
summer term	FLDb
summon	EMFa
sunday	??<l
sunday _ #	AIMb
sunny	B@Cd
suo _ :	4^]K
suo _ a	dN<L
suo _ allo	WIY:
suo _ corrente	_IH@
suo _ il	[J=T
suo _ non	HSS9
suo _ residuo	eL7I
suo _ restano	AKaC
suo _ ricorrente	UMY6
suo _ ¤	]?S7
suo archivio	He:F
suo assegno	WET>
suo bonifico	XBX7
suo bonifico a	dN<L
suo bonifico ricorrente	UMY6
suo carico	E:TT
suo carico :	=L^K
suo carico ¤	]?S7
suo conto	hDH<
suo conto corrente	_IH@
suo conto è	S@V@
suo credito	V4Y5
suo credito copre	cK=M
suo credito residuo	eL7I
suo credito restano	AKaC
suo datore	NHX=
suo datore di	NHX=
suo debito	WF4^
suo debito è	?GDa
suo marito allo	WIY:
suo ordine	GY>Z
suo pagamento	YGV-
suo versamento	OHT?
suoi	c>DE
suoi _ non	1CaU
suoi _ sono	eG@9
suoi pagamenti	]FO3
suoi pagamenti non	3Jj@
suoi pagamenti sono	eG@9
supera	[H7c
superficie	CBBe
superior	>=aF
supersed	1Wp"
supersed _ #	4&x-
supersed _ invoice	E^X;
supersed by	>w+0
supersed by invoice	Gd=?
supplement	a2GU
supply	4:;r
supplément	5:p;
supprimé	.s1/
supprimé par	8h8=
supprimée	9p30
sur	fH@H
sur _ #	Gg6E
sur _ avoir	aCAC
sur _ carte	WFY5
sur _ compte	aA7a
sur _ de	R>XI
sur _ dépôt	xF*.
sur _ gouv	ELa@
sur _ mois	9?X_
sur _ n	Ci9<
sur _ pension	a<KB
sur _ portail	UK>Y
sur _ reçu	U=[1
sur _ salaire	aDT<
sur _ site	:FfC
sur carte	Cc8:
sur cette	^7U<
sur cette facture	^7U<
sur deux	U=[1
sur deux reçu	U=[1
sur facture	aIS(
sur facture #	JbH<
sur facture n	Ci9<
sur la	[N9S
sur la facture	TZ?I
sur le	b@@L
sur le dépôt	mF46
sur le portail	UK>Y
sur les	97Uf
sur notre	4ChI
sur notre compte	?JWW
sur notre site	:FhA
sur présentation	9?_N
sur présentation de	9?_N
sur salaire	a@T4
sur simple	I7:g
sur ta	cID>
sur ta carte	cID>
sur vos	SA8[
sur votre	k?E=
sur votre avoir	aCAC
sur votre carte	@Kd<
sur votre compte	aE;P
sur votre dépôt	kL69
sur votre pension	]=X/
sur votre prochain	UJZ:
sur votre salaire	aDT<
surcharge	*:Xc
surcharge _ #	DF>f
surcharge ¤	FF@c
surcharge ¤ #	FF@c
sure _ is	bLG?
sure there	bLG?
sure there is	bLG?
sure we	DMc=
surgeon	@DAd
surgery	@@Bb
surrender	Dl54
surtaxé	KB>a
sus _ de	c>S8
sus _ recibo	ELaF
sus _ se	C^@H
sus _ y	GJb@
sus alegacion	B_[6
sus dato	CC=f
sus derecho	bAAA
sus pago	MEa2
sus próximo	ELaF
sus próximo recibo	ELaF
suscripción regalo	VFY/
suscripción se	UN@X
suscrito	YAX7
suscrito _ pac	aBT9
suscrito a	aBT9
suscrito a pac	aBT9
suspend	B=[M
suspend _ l'obligation	KFb<
suspend pas l'obligation	KFb<
suspende	B?MY
suspende _ obligación	LHb@
suspende la	LHb@
suspende la obligación	LHb@
suspendió	EaM4
suspendu	?FUT
suspendue	9?^K
suspendue _ vous	MHb?
suspendue le	?GXO
suspension	=CHb
suspensión	;?Jb
suspenso	@LXT
sustitución	PBb;
sustituida	<t36
sustituida _ la	Cq9.
sustituida _ otra	DaAC
sustituida por	?u5,
sustituida por la	Cq9.
sustituida por otra	DaAC
sustituye	<@x+
sustituye _ la	?@r0
sustituye a	?5u1
sustituye a la	?5u1
sustituye al	@:k;
sustituye por	K^?H
suva	f;Q,
suya :	AOaI
suya : #	AOaI
suya _ #	AOaI
svp	ILAa
sw	cKB;
sw #	cKB;
sweep	BACb
swept	?FGg
swimm _ the	XL]>
swimm on	XL]>
swimm on the	XL]>
switch	0?U[
switch _ direct	:IYN
switch off	?@?d
switch to	:IZM
switch to direct	:IYN
symptombezogene	BJLb
symptombezogene untersuchung	BJLb
syndic	L9Ed
syndic _ paie	U@[9
syndic de	QI?Z
syndicat	HI?_
syndicu	cC>N
system	@@9i
système	^N?R
szf	aAN5
számla	CAEe
sábado	<E?g
sábado #	<E?g
säumni	HFAa
säumniszuschlag	1<q0
séanc	=B9l
séanc _ #	GG>c
séance	86cJ
sécurité	7=O_
sécurité sociale	;?P[
séjour	X:MQ
séjour _ #	AI?g
séjour _ en	WHR4
séjour du	EL?g
séjour du #	EL?g
séjour pris	WHR4
séjour pris en	WHR4
sì	a=/_
sólo	8Dl;
söhne	dF9J
süd	>C@d
t	6L<k
t #	D=<i
t _ #	I@[M
t _ v	=d?G
t b	KbH>
t b v	KbH>
t m	K?RQ
t n	AAGc
t n v	AAGc
t w	FdD:
t w v	FdD:
ta	X7,g
ta _ enregistrée	VJ]<
ta carte	cGS;
ta carte enregistrée	VJ]<
tab	@HUY
tabaccaio	@N[K
tabaccheria	[H1d
table	:C?j
taeg	D;=m
tag	O:SQ
tag _ entlassung	XJQ=
tag balance	VJ]?
tag bei	XJQ=
tag bei entlassung	XJQ=
tage	Q?6f
tage _ #	AJ>g
tage nach	aHCC
tage netto	3IN]
tage à	EKDa
tage à #	EKDa
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	KL-m
tagen ab	UK>a
tagen nach	IK?c
tagen netto	MNi8
tagen ohne	JH9i
tagen ohne abzug	KL-m
tagliando	ZA=T
taglio	2<Va
taille	;D?h
taille _ haie	CE?e
take	N@PS
take _ #	aIR?
take _ by	KNa?
take _ money	gFF7
take _ of	_L;K
take _ to	?DVR
take card	<BaL
take care	_L;K
take care of	_L;K
take it	@EJ]
take no	=CaN
take place	=[DX
take the	aFCD
take the money	gFF7
take this	YKX=
take this by	KNa?
take your	HJ:h
take ¤	bHZ7
take ¤ #	bHZ7
taken	~EH"
taken #	~8-"
taken _ #	cC9D
taken _ leav	EGaE
taken _ of	aB;H
taken _ the	P;RP
taken _ your	rB87
taken at	g@F3
taken at the	g@F3
taken automatically	T>YB
taken from	SB?W
taken from the	?GAe
taken from your	dECC
taken off	PMY?
taken off leav	EGaE
taken off the	5I]O
taken off your	jE97
taken on	gEN:
taken on #	eF9@
taken out	fGA:
taken out of	fGA:
taking	@EYW
tale	>ANb
tale addebito	BJb>
talk	CI>f
talk _ us	EKDa
talk to	DI?d
talk to us	EKDa
taller	IM:e
taller de	H]>K
talon	/<XT
talon #	3B;s
talon _ dessou	HM:f
talon ci	HM:f
talon ci dessou	HM:f
talón	5@ZT
tamarack	=DIb
también	:>,o
tan	;><l
tandart	=:;f
tandartspraktijk	B>?e
tandartspraktijk de	DA@b
tanguy	RD?]
tanjong	GGEa
tank	?D?h
tanner's	EJLa
tantièm	;D?k
tantièm _ #	<F@k
tap	BB?e
tard	;ICk
tardar	WF:Q
tardar _ #	5K?o
tardar el	3H>q
tardar el #	9L?l
tarde	<A=h
tardi	:DUa
tardío	1?_Z
targa	<@Cl
targa _ #	@CEh
tari	KT;Y
tari #	Z>4a
tarief	A84q
tarief _ #	AF?h
tarief per	:==j
tarif	4aGI
tarifa	3T0a
tarifa #	HDGa
tariff	;9Bl
tariffa	<9_G
tariffa agevolata	JGAc
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	D?bH
tarjeta #	SaM.
tarjeta # denegada	ACb<
tarjeta # operación	W?P:
tarjeta :	RDZ1
tarjeta : activo	gJ6J
tarjeta _ #	a3:S
tarjeta _ :	VET+
tarjeta _ activo	gJ6J
tarjeta _ caja	aMP+
tarjeta _ del	AGl1
tarjeta _ denegada	>Ce:
tarjeta _ el	@f/a
tarjeta _ en	T=Y;
tarjeta _ la	[M8]
tarjeta _ nuestra	AIaE
tarjeta _ operación	U=T1
tarjeta _ pasó	>Lh<
tarjeta _ recepción	AFe-
tarjeta _ sido	QAV8
tarjeta _ teléfono	EMc=
tarjeta _ terminación	E?G]
tarjeta _ tiene	_L:T
tarjeta _ ¤	cN?@
tarjeta al	KM=a
tarjeta ante	AGl1
tarjeta ante del	AGl1
tarjeta con	_FH:
tarjeta de	<L_N
tarjeta el	UF:R
tarjeta el #	QG:U
tarjeta en	=>R]
tarjeta en caja	aMP+
tarjeta en nuestra	AIaE
tarjeta en recepción	AFe-
tarjeta guardada	V7Y+
tarjeta ha	PBX9
tarjeta ha sido	QAV8
tarjeta no	=HAd
tarjeta no pasó	>Lh<
tarjeta o	DLk>
tarjeta o en	HMaJ
tarjeta por	EMc=
tarjeta por teléfono	EMc=
tarjeta que	eIAC
tarjeta rechazada	9=XV
tarjeta regalo	YES6
tarjeta terminación	N7Z5
tarjeta terminación #	N7Z5
tarjeta terminada	WFQ?
tarjeta terminada en	WFQ?
tarjeta visa	aGC;
tarjeta visa #	gK8=
tasa :	?DNW
tasa : #	?DNW
tasa _ #	:BLa
tasa _ basura	P?[I
tasa _ en	iC@:
tasa _ vado	?EI^
tasa de	J<]P
tasa de basura	P?[I
tasa por	9Z2^
tasa por vado	?EI^
tasa se	7Fi;
tasker	CBAh
tassa	@NH_
tassa automobilistica	A=Ce
tassa rifiuti	V?JO
tassa rifiuti #	aFS<
tassazione	;e9@
tasse	d/Z6
tasse universitarie	j;D6
tasso	FE9d
tatzeit	AEEa
taux	BB;h
taux de	FDCa
tavole	FDIa
tax	9DSa
tax #	V=KR
tax # #	ED@a
tax # :	]NU8
tax :	;VaH
tax _ #	EJ/l
tax _ for	D[<Q
tax _ inv	K_K:
tax _ notice	JF-p
tax _ only	W_A>
tax _ pay	]O@M
tax _ so	VL^:
tax _ to	_B^+
tax bill	B?^H
tax code	]K[7
tax code so	VL^:
tax demand	HC,p
tax invoice	->cI
tax invoice #	>T7a
tax invoice inv	K_K:
tax on	RE@U
tax payable	EJ<c
tax purpos	W_A>
tax purpos only	W_A>
tax return	Aa?T
tax rout	YHV<
tax rout to	YHV<
tax still	]G[2
tax still to	]G[2
tax year	FJBa
tax ¤	EG=f
tax ¤ #	EG=f
taxe	F@Fd
taxe #	6AFl
taxe _ this	LOb=
taxe d'habitation	EGBa
taxe est	@G_F
taxe foncière	6VLO
taxe forward	LOb=
taxe forward this	LOb=
taxe reste	FJi7
taxe scolair	aKN:
taxpayer	3B;q
taxpayer :	GFCb
tb	?<>j
tb #	DCBc
td	>X2]
td #	>X2]
te _ #	]M9U
te _ :	[;OE
te _ aan	+Bu0
te _ afgezegd	?;g<
te _ bedrag	a>KI
te _ betaalde	LMb<
te _ betaalt	INb;
te _ betal	8?]O
te _ bij	Q:VG
te _ dan	UL:]
te _ door	Z@IL
te _ geannuleerd	D6k9
te _ het	bGAC
te _ met	8ECf
te _ na	dDE6
te _ naar	HMd?
te _ op	U85[
te _ pasamo	aJD@
te _ per	6Gh=
te _ premie	CGaG
te _ tegen	=EK_
te _ ten	@I=e
te _ uw	aDFI
te _ voor	;@QY
te _ wij	[DV;
te _ zero	q[%.
te _ ¤	W]I;
te betalen :	Q=UG
te betalen bedrag	a>KI
te betalen door	Z?KJ
te betalen na	dDE6
te betalen vóór	CJ9k
te betalen zero	ga,6
te betalen ¤	SaJ9
te doen	bAM?
te doen het	aG@B
te gaan	BKc9
te innen	X@T;
te innen bij	X@T;
te la	bD<K
te laag	=MQ[
te laat	5+o>
te laat afgezegd	?;g<
te laat dan	JM;d
te laat geannuleerd	D6k9
te laat voor	DIb@
te late	8?]O
te late betal	8?]O
te lo	7bOF
te maken	Y?HT
te passen	DKe<
te rekenen	>ERX
te schrijven met	KNd;
te storten	44eH
te storten voor	HE<e
te veel	<?WT
te veel betaalde	LMb<
te vereffenen	47l=
te vermelden	FC:g
te verrekenen	;EMa
te vervallen	=kA7
te voldoen	E;ZO
te voldoen binnen	KMc=
te voldoen op	UL;]
te voldoen per	6Gi7
te voldoen vóór	HDd>
te voldoen ¤	aCHK
te worden	B@S]
tea	BE;i
teacher	FFIa
team	201t
tear	?k<9
tear _ up	BdC9
tear this	Ef?7
techniek	[>;L
tecnico	]7BI
tegemoet	@EK_
tegemoetkom	9_T8
tegen	K)^U
tegen #	5D-v
tegen # #	=H3n
tegen _ #	4GKg
tegen de	;Ax&
tegen het	j1C:
tegen uiterlijk	NOb>
tegen uiterlijk #	NOb>
tegengeboekt	*x3*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	0s70
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	cH?@
tegenpartij betaalt	aMAF
tego	[0_9
tego _ betalen	aLAO
tego _ uw	hC:9
tego _ verrekend	ILf6
tego _ ¤	V>W<
tego is	?HVS
tego is verrekend	ILf6
tego op	i=;;
tego te	aLAO
tego te betalen	aLAO
tego van	g;I3
tego van ¤	X=T>
teil	74iH
teil der	?Fh7
teil des	GFf6
teilbetrag	=AKg
teilbetrag #	6KY]
teilbetrag # :	9MIi
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	9MIi
teilbeträge	<COZ
teilen _ uns	JIa@
teilen sie uns	JIa@
teilgutschrift	?Mi8
teilgutschrift _ #	?Mi8
teilhabe	dFB;
teilkasko	]:5S
teilnahme	:CfJ
teilnahme _ lastschriftverfahren	BLe7
teilnahme am	;Jk3
teilnahme am lastschriftverfahren	BLe7
teilnehmer	=A_Q
teilnehmer _ lastschriftverfahren	AFg9
teilnehmer am	AFg9
teilnehmer am lastschriftverfahren	AFg9
teilweise	#8yK
teilzahlung	:;g;
tejado	6A<j
tekort	BCi6
tel	BHEd
tel #	BHEd
tel # #	BHEd
tel _ #	BHEd
telecom	B@Dd
telefon	66Kf
telefonisch	E?ZK
telefonisch _ kreditkarte	MJ[>
telefonisch per	MJ[>
telefonisch per kreditkarte	MJ[>
telefono	C=b<
telefono _ #	HAe2
telefoon	@a:N
telepas	o>3:
telepeaje	LJh5
television	CC=b
television licence	DF?a
telken	SL@T
tell	a?PF
tell _ in	OLaC
tell _ the	IMa?
tell us	U@SI
tell us the	IMa?
telt	2WWK
telt niet	9dG:
teléfono	@@i?
teléfono _ #	[M[;
temp	H8]Q
tempo	DCAb
ten	L_1U
ten #	cH>?
ten _ of	AGLa
ten _ op	=D>g
ten _ van	WU?G
ten _ verstuurd	CeB;
ten days	@D9k
ten instalment	<E?e
ten laatste	5=8r
ten laatste op	=D>g
ten laste	Y/FR
ten laste van	a2GM
ten onrechte	:l<7
ten onrechte verstuurd	CeB;
tenancy	d>H?
tenancy deposit	f?T7
tenant	=GNa
tender	u=O)
tender _ #	s@?,
tender ¤	s@?,
tender ¤ #	s@?,
tendrá	BCAd
tendrán	@JG]
tenemo	?<QU
tenemo su	FAl0
tenerne	L_H>
tenerne conto	L_H>
tenez	1nJ0
tenez _ compte	9cP>
tenez pas	DcR-
tenez pas compte	DcR-
tenga	GdM?
tenga _ cuenta	=aNF
tenga _ della	MFaD
tenga _ solo	Ff>7
tenga conto	4gL<
tenga conto della	MFaD
tenga conto solo	Ff>7
tenga en	=aNF
tenga en cuenta	=aNF
tenga la	_KL2
tenga saldo	cC5Z
tengo	=JBd
tenir	<fDK
tenir _ de	;aT@
tenir compte	<fDK
tenir compte de	;aT@
tenni	88i=
tenni club	>>^J
tenuta	h@;Y
tenuto	:B[Q
tenuto a	@Ld;
tenzij	8IZ]
tenzij u	9JaV
tenía	JG]=
ter _ :	@e?:
ter _ van	;8l4
ter info	_c82
ter informatie	Ma/F
ter vervang	=:m0
ter vervang van	=:m0
tercero	G<WU
teresa	C?Ed
term	P<Cb
term #	3B?o
term : #	8FQX
term : dd	nJ24
term : net	BMHa
term : strictly	CEb>
term _ #	7EN]
term _ been	gG6<
term _ dd	nJ24
term _ net	BMHa
term _ strictly	CEb?
term are	JKEa
term has	aAW/
term iii	CKJa
term's	fIC7
terme	CHCd
termijn	S-[O
termijn #	X:VE
termijn # #	NEd<
termijn # van	aC:D
termijn :	4J9r
termijn _ #	HCaI
termijn _ er	YEV;
termijn _ mei	<KJa
termijn _ uiterlijk	=LEe
termijn _ van	aC:D
termijn ontvangen	OCe/
termijn ontvangen er	YEV;
termijn van	bI=K
termijnbedrag	QB@[
termijnbedrag _ ¤	?K=f
termijnbedrag op	RLe7
termijnbedrag van	XI>Y
termijnbedragen	Y;BU
termijnbedragen :	2JXO
termijnbedragen : ¤	2JXO
termijnbedragen _ het	pH/<
termijnbedragen _ ¤	2JXO
termijnbedragen dekten	VLO@
termijnen :	@GYQ
termijnen : geef	AMaB
termijnen _ #	E/fD
termijnen _ :	gH<C
termijnen _ geef	AMaB
termijnen _ ¤	_G;L
termijnen betaald	II]9
termijnen betaald #	II]9
termijnen van	eG7I
termijnen van ¤	_G;L
termin	(.aU
termin _ #	>HFc
termin _ spät	LIg6
termin am	CCf7
termin mehr	FLc=
termin zu	=?XR
termin zu spät	LIg6
termina con #	]IN>
terminación	BbXC
terminación #	CbTD
terminada	[ET7
terminada _ #	[ET7
terminada en	[ET7
terminada en #	[ET7
terminado	K4aD
terminado _ #	VB8]
terminado en	eG9G
terminado en #	eG9G
terminant	aHM:
terminant _ #	aHM:
terminant par	aHM:
terminant par #	aHM:
termination	@:SR
termination :	LJa?
termination : premium	LJa?
termination _ premium	LJa?
termination charge	E@f8
termine	I78k
termine :	<EMc
termine : #	<LCh
termine _ #	PK>Z
termine _ pagamento	FJ<d
termine di	@F5k
termine di pagamento	FJ<d
termine ultimo	BMAb
termini	9HTT
terminé	:Cj6
terminó	:=bO
terminó _ #	:A^R
terminó el	:A^R
terminó el #	:A^R
termo	DHBb
termo _ #	DHBb
terpstra	B=Eb
terug	HMd?
terug :	[f63
terug ?	OOa@
terug _ #	Y>7W
terug _ de	79hE
terug _ het	?DeB
terug op	=ARY
terug van	ADi9
terug voor	GIi7
terug zodra	=Af>
terugbetal	;>PX
terugbetalen	EC?a
terugboeken	HLa<
teruggaaf	]@[5
teruggeboekt	,jf2
teruggebracht	>C>e
teruggebracht :	>C>e
teruggedraaid	)pb&
teruggeleverd	@A^M
teruggestort	2pF"
terugvragen	HLd;
terza	@>:g
terzo	gFB6
terzo pagante	iF<7
tesorero	YFQ=
tesoriere	?^a4
tessera	S=BS
test	7G+k
test #	F>Dc
test print	Gj?2
text	P?5e
textform	CA@b
th #	<Nf?
th # th	<Nf?
th _ #	*G[i
th _ it	GNaC
th _ th	<Nf?
th _ usual	aNM>
th and	MOb>
th as	aNM>
th as usual	aNM>
th february #	?IJc
th instalment	CMKa
th january	?IFi
th january #	CLId
th or	<Nf?
th or #	<Nf?
than	HC@d
than # #	CKBi
than # days	LJ?c
than # hour	FGaC
than # january	JMGa
than _ days	LJ?c
than _ hour	FGaC
than _ january	JMGa
than your	HM@^
thank #	PI=S
thank # #	:OJf
thank :	aMT5
thank _ !	XI;X
thank _ #	XK5T
thank _ :	7Kk7
thank _ sum	TEW:
thank _ visa	aM5Q
thank _ your	2HlD
thank _ ¤	AOb?
thank and	ONe:
thank cash	nL:0
thank for	5UJa
thank for your	9KcK
thank the	TEW:
thank the sum	TEW:
thank you !	>MEd
thank you :	7Kk7
thank ¤	_L>D
thank ¤ #	_L>D
that	L:3r
that _ #	DG@b
that _ can	KMc<
that _ have	IU@Z
that _ is	c>M;
that _ remain	MLa@
that _ ¤	>H6k
that date	?GaH
that is	GKBb
that money	@MaB
that the	VB5[
that this	b9K<
that we can	KMd;
that's	U@6a
that's #	ANKa
that's _ #	@D?g
that's _ right	aMK=
that's all	aMK=
that's all right	aMK=
that's ¤	BECc
that's ¤ #	BECc
the # day	GZQ@
the _ !	[@IM
the _ #	R_>N
the _ account	P<SP
the _ amount	;@fF
the _ and	K9[N
the _ annual	GIaB
the _ app	[K>T
the _ are	W@5a
the _ at	6@>o
the _ automatically	0OpD
the _ below	AAi>
the _ bill	^9QE
the _ busines	@MYQ
the _ by	RE3j
the _ cancel	YM^<
the _ change	CHf:
the _ charg	=_>P
the _ clean	_KX5
the _ clear	=C>f
the _ code	@Dd?
the _ come	M>QW
the _ cost	X8IV
the _ council	dIR7
the _ days	=bAD
the _ debit	=GXQ
the _ did	CaQ:
the _ direct	jE@0
the _ does	0C[W
the _ door	>GGa
the _ driver's	bGB=
the _ due	]@MI
the _ ending	RC?R
the _ fee	C4mB
the _ fees	DaU<
the _ filing	IZU7
the _ five	NNa@
the _ for	N0Ka
the _ forge	DGBa
the _ fund	[a>9
the _ go	DIKa
the _ has	aEDI
the _ hire	cKH9
the _ hour	F[Y>
the _ if	IMBa
the _ in	O=d>
the _ instalment	8K_L
the _ insurance	aLDA
the _ invoice	?aR?
the _ isn't	DL<f
the _ itself	L?d<
the _ just	bNE>
the _ leav	QG=X
the _ line	GK?_
the _ list	TD7b
the _ man	BHBd
the _ may	>HVS
the _ money	ELDa
the _ month's	>OaK
the _ music	aFW4
the _ must	HM=e
the _ named	GLa?
the _ not	HB:f
the _ notice	KBa@
the _ number	?E3j
the _ on	aOS;
the _ once	BBaC
the _ one	I1aS
the _ online	JNe:
the _ only	=?S[
the _ or	HFa?
the _ pass	aJGB
the _ payment	aD1X
the _ pays	aLMB
the _ plan	ZLa;
the _ portal	<Hg:
the _ premium	ZJ]<
the _ price	aNK@
the _ rate	bJ:J
the _ remain	GIr,
the _ saved	SN];
the _ sent	=<dC
the _ shall	8G;g
the _ shown	]AW=
the _ side	ZMQ?
the _ slip	aG>P
the _ so	]?a0
the _ stand	P3o&
the _ sum	SFY@
the _ the	BC>g
the _ this	P[8O
the _ to	8BXV
the _ under	cGC@
the _ until	<JK^
the _ up	aL<W
the _ value	K^>W
the _ visit	KaC@
the _ was	TaR6
the _ way	CLd@
the _ we	aBY?
the _ year	[A6Y
the _ you	e>FH
the _ ¤	Ta-^
the above	cCDK
the above sum	ZGU:
the account is	R8[B
the account stand	YHS8
the amount	[?a7
the amount due	]N;P
the amount has	X>UC
the amount is	NMd=
the amount leav	^LJ?
the amount to	?MQT
the amount you	_M7W
the annual	DMBd
the app or	ALf:
the arrear	HNc>
the association	IH>a
the attach	Ib9Y
the back	;<N^
the balance	9O]K
the balance is	=HaT
the balance of	<TG^
the bank	QI8a
the bar	8V;_
the bill	6;bO
the bin clean	WLa:
the board	<A;j
the book	1E;o
the brace	C^<L
the camp	GMBa
the camp cost	GMCa
the car	VaL3
the card	ZB[?
the card ending	bLG?
the card on	GEi4
the card saved	SN];
the card we	dGP5
the card you	]FT?
the caretaker	DG>b
the case	^RO8
the case is	gV3@
the case will	?Gf=
the charg	X1_:
the charge	P=aF
the charge for	_H@J
the charge stand	ACc?
the check off	WMW=
the cheque	MMa?
the claimant	ALCa
the clean	HLg9
the club	?c@C
the club's	VAW9
the club's account	XAY3
the committee	;[[9
the company	?N_F
the cost	8HYP
the cost of	AId>
the council	aCY2
the council meet	VKW>
the council pays	cMP<
the counter	aEX3
the county	eAN:
the county music	aFW4
the course	?Y?[
the court	KaNA
the court may	=LXP
the court on	7fL@
the credit	a<KH
the credit on	[?S6
the customer	4EhJ
the cut	aGV:
the damage	CRg5
the date	EIaG
the date shown	PJg4
the day before	aNX@
the debt	FFCa
the department	^H<V
the deposit	[=QF
the deposit of	KOaA
the desk	S>SJ
the desk by	aBDG
the difference	XIa=
the direct debit	=GXQ
the draft	??eA
the draw	AJLa
the due	aIY:
the due date	aIY:
the easiest	GNe;
the easiest way	GNe;
the estate	R[V:
the estate has	_AV<
the exact	?Fh6
the exces	aJBE
the executor	8hK/
the family	AKe=
the fee	W;FX
the fee for	YAV?
the fee of	JD=c
the final	iKQ2
the final balance	fL><
the financial	FCDa
the fine	]H^4
the fine is	_L@H
the firm you	TLX?
the first instalment	>Le>
the first of	:MGi
the first ¤	LM?Z
the form	CJg;
the form overleaf	EMe<
the front	^K>J
the front desk	_L@G
the full	5OZN
the full amount	=:Ra
the full balance	DY^3
the funeral	?[TB
the gate	EI<d
the government	@KQT
the half	]D?L
the hall	NaBB
the handset	DaD?
the holiday	FLCa
the house	4g2E
the invoice	9<W[
the invoice date	NM5k
the job	GcC7
the last day	MO_@
the last five	NNa@
the last month's	>OaK
the late	<QYL
the late fee	C:k9
the late filing	IZU7
the law	CLFa
the list	BFKa
the mandate	VLZ@
the matter	?G@b
the moment	BMcB
the money	V=]B
the money leav	NK?Z
the muddle	<aAG
the new	fKM<
the next	bBKC
the next busines	@MYQ
the night	CIBa
the november	CMAa
the old	M>C^
the old forge	DGBa
the original	>^^3
the other driver's	bGB=
the other side	ZMQ?
the other ¤	9KMc
the overdue	Ba;H
the park	J<bH
the payment	PJs(
the payment of	aNH=
the payslip	CIi1
the penalty	@Qf7
the phone	>HYU
the place	F@_E
the plumber's	CFb@
the policy	IX:a
the post	<aa7
the premium	U@o.
the premium of	=Gf<
the price	[Ja:
the property	EJ6g
the qr	IM;d
the rate	YJP@
the rate on	ZJQ=
the receipt	DGo-
the regatta	JYT=
the regatta did	JYT=
the remain balance	GLb;
the rent	S<_E
the rental	UN]=
the repairer	^GL;
the repairer direct	^GL;
the right	:9fB
the right one	H:e>
the right to	>HFa
the same	LR<^
the school	YJ=S
the school app	aLCI
the second	@F>i
the shop	BIHa
the slip	>K]K
the society	B]@O
the statement	KG>c
the student	FIh6
the subscription	BKd=
the sum	@<bF
the sum is	AKe<
the surcharge	4Ji:
the tax	GL9h
the tenant	CLa?
the third	GKDa
the time	>L[L
the tin	GMBa
the toll	LCe=
the total shown	cG<D
the tour	DHDb
the treasurer	@FaG
the trial	Z]C@
the tuition	BEaD
the tuition fee	GHa>
the university	_JL:
the upper	IHa@
the usual	aEEA
the vehicle	ONa?
the visa	]KS9
the visa you	VLV?
the water	?BcN
the week	CIDa
the whole	aLBI
the whole bill	hI;7
the whole of	WSQ?
the work	>iS2
the wrong	C^V7
the year #	aGID
the year :	3Li:
the year ¤	][4K
the yearly	WK<R
the zoo	EcE?
the ¤	MaCJ
the ¤ #	MaCJ
their	D9Fd
their share	4MjB
them	J=Cb
them _ once	LOb=
them at	LOb=
them at once	LOb=
themselv	S@]@
then	;;Mf
then #	BKFe
then # of	DLHa
then _ it	AMaA
then _ of	BLCd
then _ on	ELAa
then _ the	NLcC
then claim	:EfB
then claim it	BMb@
there _ no	>?P[
there _ noth	TZI<
there is no	DBBa
there is noth	Z^.6
there was	:?dI
there was noth	:?dI
there's _ #	AGf?
there's a	ECAe
there's noth	dHDB
there's ¤	AGf?
there's ¤ #	AGf?
thereafter	F;:f
therefore	1?Kd
these	U;1j
they	I?4f
they're	?ECd
thibodeau	?CGb
thing	^@=P
third	O8Ga
third _ payer	UBZ1
third instalment	KE>]
third party	UBZ1
third party payer	UBZ1
this	[TX2
this _ :	h?"g
this _ ?	CDdA
this _ an	9gDL
this _ and	KeY&
this _ are	kI78
this _ at	aK?J
this _ be	@FBb
this _ been	aJCA
this _ charg	:;n+
this _ charge	X]M6
this _ directly	gI;A
this _ fall	CaCF
this _ for	R7k.
this _ from	aAJN
this _ has	aaC9
this _ have	bO@=
this _ in	e]4A
this _ instead	H8RW
this _ invoice	aG?E
this _ it	lJ:3
this _ my	Fc??
this _ need	IIcD
this _ no	AcL;
this _ notice	Df>9
this _ now	?EWT
this _ off	jVK'
this _ on	PT]:
this _ open	:FcA
this _ payable	?Ff@
this _ please	T7]-
this _ replac	C8n3
this _ subscription	EWX>
this _ supersed	B:g<
this _ thank	aL8Z
this _ the	U5WM
this _ through	gF?9
this _ to	R>RM
this _ was	gPF/
this _ what	8CdN
this _ will	gEL<
this _ with	aVU7
this _ within	AKaB
this _ year	SHa8
this _ you	IEgD
this _ your	f9^4
this _ ¤	]I9a
this account	bEP:
this account in	WW@C
this account with	[IR=
this amount	YT?Q
this amount to	cD@F
this amount was	e==H
this assessment	iM5G
this at	fN?;
this bill	VR^-
this bill :	kF5B
this bill has	Bg9D
this bill in	aGAE
this bill please	W6R@
this bill replac	K?cC
this bill to	7FPY
this bill was	YOP8
this by	7ANh
this by #	AF7r
this charge	G[[-
this charge has	>bCD
this copy	X?VA
this date	JEb>
this debt	CaS4
this debt off	F[X5
this document	;g@;
this doesn't	AHbA
this fee	8Sh+
this for	NMa@
this half	YFY4
this half year	SHa7
this invoice	gJO2
this invoice :	iJ3J
this invoice for	X6[<
this invoice has	_UA=
this invoice in	cT5@
this invoice is	OaK8
this invoice on	ZaA6
this invoice replac	B=h6
this invoice supersed	B:f=
this is	<HYR
this is a	I6dJ
this is not	SXN9
this is now	?EWT
this is your	;<_M
this letter	@@SW
this money	Kd:A
this month's	:9cF
this month's charg	:;n+
this no	1>j=
this notice	=PEa
this notice is	UF?]
this one	BgS>
this one by	FMaD
this one instead	H8RW
this one yourself	KIf=
this one's	=DUT
this order	aHO2
this part	D;f>
this part for	D;f>
this payment	bKD?
this penalty	[^O/
this penalty charge	^Ka4
this placement	VKW>
this policy	>?i;
this portion	B6^O
this portion for	B6m=
this premium	Z]??
this property	ZJQ=
this quarter	_2S8
this renewal	;_]4
this rent	aDJ7
this slip	BIe?
this statement	a;[4
this statement is	_>U6
this sum please	OMX@
this sum will	aN?F
this tariff	BJaA
this term	a>X6
this term has	aCZ0
this term's	aLI@
this through	gE;<
this through your	gE;<
this time	N]P>
this visit	Na8G
this year's subscription	EWX>
this ¤	JLaA
this ¤ #	JLaA
thoma	==Aj
those	04aV
those who	GG=f
three	KN3b
three _ of	DK?d
three busines	IMc>
three busines days	IMc>
three days	cEN:
three month	BJ?c
through	n:G;
through #	DH@a
through # #	DH@a
through :	PL;[
through _ #	NF8Y
through _ bank	bD;J
through _ tax	]K[7
through _ the	bNAB
through on	gE:?
through on the	bNAB
through payroll	VG]7
through your	a?OG
through your tax	]K[7
thru	<EFc
thu	FJHa
thu #	FJHa
thumb	HGIa
thumb garden	HGIa
thur	=IAg
thur #	BLGa
thur _ #	DKCb
thursday	9D:o
thursday #	CHIc
thwaite	FDHa
ti	[3FU
tick	GFBb
ticket	V>KP
ticket #	@<;o
ticket _ #	/m0<
ticket _ carico	/Ei?
ticket _ per	KEd<
ticket _ à	?Lh6
ticket a	/Ei?
ticket a carico	/Ei?
ticket da	HLb=
ticket dovuto	F[M8
ticket modérateur	5@VW
ticket modérateur à	?Lh6
tidwell	?;?d
tiempo	FFAa
tien	^5BZ
tien _ :	AMaB
tien _ hacer	fF:;
tien _ van	eG>>
tien keer	TK>W
tien que	a;V:
tien que hacer	fF:;
tien termijnen	_DS1
tien termijnen :	AMaB
tien termijnen van	eG>>
tienda	/:Gm
tienda _ conveniencia	<KQ[
tienda de	:GNa
tienda de conveniencia	<KQ[
tiene	]C9Z
tiene #	/AeC
tiene _ hacer	L>PW
tiene _ pagarla	?dB=
tiene _ pagarlo	Ga<O
tiene _ recibo	,DhG
tiene _ saldo	WJT;
tiene domiciliado	<LaN
tiene domiciliado el	<Li:
tiene el	9MdO
tiene el recibo	;MeI
tiene que	OZ8W
tiene que hacer	L>PW
tiene que pagarla	?dB=
tiene que pagarlo	Ga<O
tiene un saldo	WJT;
tienen	2EfR
tienen _ hacer	?NcE
tienen que	3In?
tienen que hacer	?NcE
tienrittenkaart	^<a1
tier	L<]H
tier _ :	XFT<
tier _ intégral	tF.>
tier _ partiel	<NdC
tier _ refusé	:GQY
tier garant	0Fr?
tier garant :	2FnA
tier payant	a=V7
tier payant :	kI7?
tier payant intégral	tF.>
tier payant partiel	<NdC
tier payant refusé	:GQY
tijd	5>La
tijden	D?@a
tijdig	?A]S
tijdvak	DNBc
tijdvak _ #	DNBc
tikkie	l9b"
tikkie _ #	jI;5
tikkie is	a?U?
till	7?4u
till #	GMDa
till the	BHGa
tilleul	Z?6W
timbro	>9YU
time _ may	JLf7
time and	ILa?
time of	dAX4
time so	aOBD
time ¤ #	ZJY?
tin	CI?e
tip	-@bQ
tip _ à	BJf:
tip sepa	5GeI
tip sepa à	BJf:
tipo	26YT
tipo de	;8e>
tischlerei	b52K
title	QD<Y
title _ the	SF=W
titolare	e4H7
titolare del	?GUW
titolo	7E1j
titolo di	D?:g
titre _ #	@]=X
titre _ dons	BcB=
titre _ nous	8k9C
titre _ recett	Ed<B
titre _ recette	8Hb4
titre de	5R]6
titre de recett	Ed<B
titre de recette	8Hb4
titre des	BcB=
titre des dons	BcB=
titre exécutoire	??QT
titre n	B]>V
titre n #	B]>V
titulaire	[@TC
titulaire _ compte	?He<
titulaire du	?He<
titulaire du compte	?He<
titular	R.I[
titular :	6=4p
titular _ la	UE]=
titular de	UE]=
titular de la	UE]=
titular del	YE>Y
tjeerd	LF^<
tl	@ILc
to #	4JAy
to # jan	CNJb
to # january	BNMb
to # jun	=LHf
to # march	6LaK
to # september	?LGf
to :	EF?k
to : rose	JKKa
to _ !	fH2N
to _ #	8CV^
to _ :	8B_V
to _ about	FFBb
to _ account	l4M4
to _ and	Y>3^
to _ are	FL@a
to _ bank	?M]R
to _ banker	]JR@
to _ bill	CLd@
to _ by	LFbB
to _ card	xCE'
to _ club	HcG;
to _ club's	XAY3
to _ collect	hME<
to _ date	LIf:
to _ draft	gMA:
to _ ending	Q^3F
to _ for	kO?4
to _ from	:J<h
to _ future	=NdG
to _ good	TG?U
to _ if	EDj7
to _ in	AZ;a
to _ includ	CN@d
to _ invoice	a:a9
to _ jan	CNJb
to _ january	BNMb
to _ jun	=LHf
to _ lane	LJg:
to _ march	6LaK
to _ my	>NaE
to _ next	@IZM
to _ no	_IF@
to _ not	5Dh<
to _ off	bM:N
to _ office	IG@a
to _ one	FLaD
to _ or	GNDa
to _ paid	'GfQ
to _ payment	EJdA
to _ rent	GLa@
to _ rose	JKKa
to _ september	?LGf
to _ settl	<JaF
to _ so	FH@_
to _ taken	[M8^
to _ tenant	BJaA
to _ the	6@XZ
to _ to	SM@[
to _ until	;KdA
to _ up	UHk6
to _ used	GF_@
to _ with	2HU_
to _ you	:WFW
to _ your	0Sq9
to a	@EWT
to an	FNCb
to and	CN@d
to and includ	CN@d
to avoid	QE5c
to be	Y@PN
to be collect	hME<
to be debit	bM@@
to be draft	gMA:
to be paid	'GfQ
to be settl	<JaF
to be taken	[M8^
to be used	GF_@
to cancel	_=c:
to cancel your	LKaB
to card	Ka:F
to card ending	Ea;M
to change	;LaH
to charge	CMc:
to clear	DGl4
to collect	7?kA
to collect your	=LeA
to collect ¤	5CaG
to collection	4?i8
to come	<DYR
to customer	=g6C
to date	P;f3
to date :	,AgU
to do	b=MC
to do a	bLF=
to do so	FH@_
to enroll	IJb=
to follow	;b8E
to get	AJ=e
to go	XF<S
to hand	ANb@
to have	/HcZ
to have your	?Mf<
to hold	DLCf
to hold the	GNFb
to it	9A]V
to keep	@I>h
to late	IK=d
to make	@LZO
to master	YHV<
to master account	YHV<
to mastercard	aKE@
to me	HJFa
to medicare	aG@C
to our	@AO[
to our solicitor	KLb=
to parent	Z>X>
to patient	X8d3
to pay by	SGk/
to pay in	IO?a
to pay off	bM:N
to pay on	Dc4R
to pay the	?GXR
to pay your	TJ^>
to pay ¤	Y><]
to payer	:HcD
to reach	>JTU
to reach us	>KUT
to read	Cd?;
to read your	Cd?;
to renew	;IBf
to ring	^Ma:
to ring us	_M]7
to schedule	LNa?
to secure	H?a@
to see	DDCd
to send	aGPF
to set	@Hj6
to set up	ILe8
to settle	_:X7
to settle this	RK_;
to show	@^;P
to start	MK<e
to stay	;IaF
to stay on	>IXO
to switch	BMdA
to take	>MEd
to that	LIe<
to that date	LIf:
to the card	rH9/
to the club	HcG;
to the club's	XAY3
to them at	LOb=
to this	X7SO
to this invoice	a:a7
to us and	_LE@
to us by	BK?j
to us for	INb@
to visa	eLA>
to visa ending	cLA@
to waive	E:g;
to you	RQZ7
to you for	bX5?
to you in	@_>N
to your	p6U.
to your account	V;e-
to your bank	?M]R
to your banker	]JR@
to your card	eER8
to ¤	CGGa
to ¤ #	CGGa
tobia	>>Cf
toca	5FOa
toca _ usted	EKa?
toca a	EKa?
toca a usted	EKa?
toch	A@^F
tochter	RB;_
toda	_:BR
toda _ cuota	fCD2
toda la	T>MR
toda la cuota	ZIQ6
todavía	<JKa
today	=3M]
today _ #	AHAc
today _ claim	ACi4
today and	;Fk4
todo	X;@Z
todo _ consumo	cHD9
todo _ mese	dL@A
todo _ recibo	=GXV
todo el	VI8a
todo los mese	dL@A
todo los recibo	=GXV
todo pagado	gN<9
todo su	XIN@
todo su consumo	XIN@
toegekend	2kN-
toegepast	^0^.
toegezonden	CSi1
toeristenbelast	?>Bg
toernooi	A_K8
toernooi afgelast	A_K8
toeslag	9>gJ
toestemm	EKj6
together	_=9L
together with	fMH;
toitur	DCGa
told	9H=j
told us	>K?c
toll	K6L_
toll _ #	?GAa
toll _ ¤	cES?
toll notice	FI>d
toll of	gH]/
toll of ¤	gH]/
tolto	gK<1
tom the	IY[7
tom your	SN];
tom's	YKd1
toma	P=5Y
toma :	YE>M
toma de	7F>i
tomador	BU:b
tombe	?e>>
ton	H=1j
toneel	:CDi
toneel #	;GFg
tonelli	a;2K
tonte	]CM=
too	E;aO
too late	_NN>
too low	?Hk5
took	aE5L
took _ #	UL;]
took _ of	_F=I
took care	_F=I
took care of	_F=I
top	R9A[
top #	8@2s
top up	6FYR
topp	[GV8
topp _ automatically	[GV8
topp up	[GV8
topp up automatically	[GV8
torino	<CEf
tornato	D<n/
tornato insoluto	F?h4
torneo	@RSO
torneo _ suspendió	FSY;
torneo se	FSY;
torneo se suspendió	FSY;
torre	EEJb
tort	:b7Q
tot	,FiK
tot #	9@>r
tot # #	AH<j
tot # januari	DI;j
tot _ #	=D6p
tot _ heden	C@d@
tot _ januari	DI;j
tot _ van	KDaA
tot de	8:r/
tot nihil	=e7@
tot op heden	C@d@
totaal	J0;g
totaal #	iE88
totaal _ :	hDJ6
total	JW0c
total #	D)cN
total # #	2=?q
total # :	L>h*
total # votre	OE[:
total # ¤	Q3MX
total :	W0FS
total : #	[4LD
total : ¤	=D:j
total _ #	aNG?
total _ :	BqQ.
total _ by	LN5l
total _ chf	RMd8
total _ de	nC0J
total _ due	7D7r
total _ esta	aI@G
total _ facture	DcE?
total _ ingresar	ZK=V
total _ la	WcA4
total _ n'avez	5jEH
total _ on	aG=G
total _ pagar	I4Na
total _ parcialmente	KHa>
total _ payer	AJGa
total _ régler	aD?L
total _ verser	D>_N
total _ votre	L@UP
total _ ¤	QR7d
total _ à	:a>J
total a ingresar	ZK=V
total a pagar	I4Na
total amount	8I4q
total amount due	CJ?f
total appelé	EDHa
total charge	;HDe
total charge :	;HDe
total chf	B;aF
total chf #	JCc;
total de	Xe6A
total de esta	aI@G
total de la	]_E(
total del	aM7?
total due	i8<A
total due by	LN5l
total due ¤	UE7b
total dû	LGa@
total dû chf	RMd8
total en	>DaP
total for	AHJd
total ht	>;Ce
total now	DB=g
total now due	FF?c
total o	KHa>
total o parcialmente	KHa>
total of	bG?E
total payable	?J;f
total payable :	AL=d
total pedido	JEa<
total pedido #	JEa<
total pendiente	g=*e
total rs	BEKg
total shown	cG<D
total sur	:iC:
total sur facture	DcE?
total sur la	?aHC
total ttc	6<=t
total ttc #	BEEd
total ttc :	AHDc
total vous	5jEH
total vous n'avez	5jEH
total zero	Qa>G
total zero ¤	Oa?G
total ¤	W.DX
total ¤ #	X3HR
total à	Y5EO
total à payer	AJGa
total à régler	aD?L
total à verser	D>_N
totale	Ha>M
totale #	<7Xb
totale # :	BLa<
totale # ¤	GA<e
totale :	W>JR
totale _ #	GeT:
totale _ :	BLa<
totale _ cartella	EaE@
totale _ da	C[=[
totale _ pagare	T;HQ
totale _ ¤	>SJ[
totale accordée	:j7=
totale bolletta	<<>g
totale chf	a>Y<
totale chf #	a>Y<
totale da	O8EY
totale da pagare	T;HQ
totale de	I_D@
totale della	Cj<=
totale della cartella	EaE@
totale documento	9RKZ
totale documento ¤	EXP7
totale euro	BFCb
totale fattura	@QAY
totale iva	BDGc
totale ordine	KK[@
totale ordine ¤	KK[@
totale ¤	>fBD
totale ¤ #	>fBD
totalidad	Wc;-
totalidad _ la	?k:<
totalité	oa8"
totalité _ frai	eK?@
totalité _ le	bF;H
totalité _ loyer	SGV?
totalité de	UX<M
totalité des	hI==
totalité des frai	eK?@
totalité du	b<M2
totalité du loyer	SGV?
totalité par	fG7C
totalité par le	bF;H
totalmente	m;7:
toujour	*:kK
tour	2=;s
tous	?=;h
tout _ de	<<m2
tout _ entraîne	GD>c
tout les	CKk6
tout paiement	<Gh<
tout retard	>>[T
tout seul	IG?a
toute	a4HT
toute _ consommation	lB74
toute _ de	@Ch5
toute demande	KGe7
toute question	@G<d
toute réclamation	DJ8g
tovaglie	DAGd
town	;=>n
town council	GDFa
tps	;==m
tps #	DEAf
tps # %	IIGa
tps _ %	IIGa
tra	?_<V
trabajador	aB<O
trabajo	Pe7G
trade	?GWX
traer	?@?b
traffico	;:aV
traffico _ non	?>h?
tragen	/>fE
train	*p-9
train #	8FKj
traitement	^=:K
tramitada	?<ZV
tramitada _ cuota	IFcA
tramitada última	IFcA
tramitada última cuota	IFcA
tramite	sB36
tramite _ il	bEE@
tramite addebito	aK@F
tran	DCBb
tranch	BDCa
tranche	?DFd
tranche _ #	CJLa
tranne	7Jj:
tranne _ franchigia	7Jj:
tranne la	7Jj:
tranne la franchigia	7Jj:
tranquila	jD:2
tranquillo	gG?9
transacción	b?[/
transaction	a6M>
transaction #	qJ,5
transaktion	BEg5
transazione	n-]#
transazione negata	%6s=
transcurrido	@=M[
transcurrido _ plazo	JJ=a
transcurrido el plazo	JJ=a
transfer	@DGf
transfer #	VG7V
transfer :	@OAa
transfer _ #	@JUW
transfer _ direct	MKa>
transfer _ one	JIj2
transfer _ ref	OKf6
transfer by	BN:i
transfer no	@L^K
transfer no direct	AMaF
transfer quot	=Lc?
transfer this	IIaC
transfer this one	JIj2
transfer to	@MBd
transfer within	HLi7
transfer within #	HLi7
transferencia	89Va
transferencia ?	FMi3
transferencia _ #	P>PQ
transferencia _ del	aAb1
transferencia _ el	CM<f
transferencia _ la	aJ2^
transferencia a	2K6s
transferencia al	6C[P
transferencia ante	5Fo5
transferencia ante del	5Fo5
transferencia del	RCZ7
transferencia del #	RCZ7
transferencia domiciliación	<Hi7
transferencia el	VD;T
transferencia no	?KdA
transferencia o	GN7g
transferencia periódica	YBV+
transferencia recibo	<Mk4
transferencia sin	CKaA
transferr	8KXT
transfiera	NE>^
transmettez	3Ap<
transmi	[7V?
transmi _ votre	aK?M
transmi au	S9a8
transmi à	[J:T
transmi à votre	aK?M
transmise	;>^M
transport	JG:b
transport _ #	;IKh
transporte	R=Ca
tranter	ACHc
tras	j>B*
tras _ su	TGS<
trascorsi	>AcA
trascorsi #	GDf<
trascorsi # giorni	GDf<
trascorsi _ giorni	@Bm4
traslado	Ce@9
trasloco	BBaI
trasporto	B;Mc
trasporto e	DB>f
tratamiento	(7iB
tratamiento de	8F5l
trattenuta	k5V#
trattenuta _ busta	TAW6
trattenuta _ pensione	d=O0
trattenuta _ stipendio	cA??
trattenuta _ sua	aJAE
trattenuta dalla	cBE8
trattenuta dalla pensione	]CL;
trattenuta dalla sua	aJAE
trattenuta in	PAa2
trattenuta in busta	TAW6
trattenuta sulla	aAR8
trattenuta sulla pensione	aAR8
trattenuti	iC89
trattenuto	{2<(
trattenuto _ busta	gH:>
trattenuto _ caparra	a?CE
trattenuto _ cedolino	[CV@
trattenuto _ deposito	bI:D
trattenuto _ pensione	fD?:
trattenuto _ stipendio	Y>VB
trattenuto dal	bI:D
trattenuto dal deposito	bI:D
trattenuto dalla	k8=;
trattenuto dalla caparra	a?CE
trattenuto dallo	Y>VB
trattenuto dallo stipendio	Y>VB
trattenuto in	eH;@
trattenuto in busta	eH;@
trattenuto sul	[CV@
trattenuto sul cedolino	[CV@
trattenuto sulla	aJF?
trattenuto sulla pensione	aJF?
travail	Q==]
travaux	1OT_
travaux _ #	:@i8
travaux voté	ML]@
travel	W<PM
travel account	[KO;
tre	M:NW
treasurer	2WHS
treat	>]:T
treatment	XX.M
treatment _ #	b<<C
treatment estimate	If?;
tree	?@Ac
trekken	:i=5
trekken _ in	>f?9
trekken wij	>f?9
trekken wij in	>f?9
tremblay	B?Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	?=@h
treppenhau _ #	EEDa
tres	H9>m
tres _ están	RAX8
tres cuota	O@SL
tres cuota están	RAX8
tres mese	=B7j
treviso	==>j
trial ended	FdO4
tribunal	48R^
tributaria	CB@c
tributario	DGFa
tributi	;?[W
tributo	>5X[
tributo _ dovuto	E>l8
tributo provinciale	BC>d
tried	.>aY
tried _ charge	CMc:
tried to	3G[W
tried to charge	CMc:
trier	ED:c
trier vos	GD:b
trim	:<;m
trimestre	L5SZ
trimestre #	9J8o
trimestre :	;MDb
trimestre _ #	6H=h
trimestre _ a	bH8U
trimestre _ la	BFc;
trimestre _ pas	5FaH
trimestre de	5EWW
trinkwasser	?IFa
trip	BL:f
trip _ #	<KKf
tritt	@:WZ
troi	E86r
troi _ :	EH>d
troi ans	AFcB
troi fois	PC7f
troisième	S@:b
troisième chèque	XJU@
trombone	?COZ
trop	VRT;
trop _ de	[AU8
trop perçu	b;O9
trop perçu de	[AU8
trop tard	;KXS
trotz	88Dh
trotz mahnung	<CFa
trotzdem	>@RV
trouverez	<FEc
trova	<C5l
trova in	;E:h
truck	C@@b
trust	a50[
try	D?8g
try _ card	?NKa
try again	UB=Z
try your	>KGc
tráfico	A:VX
tránsito	9<u3
trägt	W2a>
trägt _ arbeitgeber	cF??
trägt _ hausverwaltung	LAb8
trägt _ krankenkasse	UIS:
trägt _ pflegekasse	;CST
trägt der	THV>
trägt die	N7LX
trägt die pflegekasse	;CST
trägt ihr	cF??
trägt ihr arbeitgeber	cF??
trägt ihre	]FO4
trägt ihre krankenkasse	UIS:
trésor	W?AX
trésor _ ou	JO@^
trésor public	W?AX
trésor public ou	JO@^
trésorerie	KL=a
trésorière	T=6a
tsa	CDEb
ttc	?,Rc
ttc #	^E=I
ttc :	=EAd
ttc : #	=EAd
ttc _ #	YC;U
tu	l4,W
tu _ de	;BId
tu _ el	gMG9
tu empresa	eDB9
tu licencia	XFP>
tu peux	KM;d
tu tarjeta	jDZ#
tu visa	_MT?
tua	X:KR
tua _ non	=Ij3
tua carta	aHR8
tua scuola	WLW8
tuesday	>E@l
tuesday # january	EJMa
tuesday _ #	BLGc
tuesday _ january	EJMa
tuin	LD<]
tuin #	BGIa
tuition	]:4Y
tuition :	f?2@
tuition _ #	9UAb
tuition _ ¤	WH9Y
tuition fee	ZD[6
tuition invoice	@QCZ
tuition is	>HDb
tun	mC<8
tunde	GCEa
tuned	<CAi
tuner	CBEb
tuning	9><i
tuo	Q@JT
turismo	CBEb
turn	E6ZQ
turn _ and	F@]J
turn down	49cF
turn on	FMaE
turn up	JJBa
turnen	CEDa
turnhout	@BId
tus	;=rB
tussen	5=dL
tussenkomst	/9p1
tussentijdse	BA;d
tutela legale	VFW:
tutta	_N@P
tutte	i7<H
tutte _ rate	hH4?
tutte le	m:>4
tutte le rate	hH4?
tutte pagate	>EE_
tutto	m*7L
tutto _ a	f3IO
tutto il	?FCa
tuttora	C@TY
tv	B8Ke
tv _ già	NLa:
tv non	HEc>
tv è	WIT9
tv è già	NLa:
tva	C2Ra
tva #	BD8t
tva # %	BD8t
tva _ #	@?Ck
tva à	FLFb
tvac	>EJe
tvq	==<k
tvq #	GEBd
tvq # %	IIGa
tvq _ %	IIGa
tw	W@W:
tw #	W@W:
tw # has	W@W:
tw _ has	W@W:
twee	87Jf
twee jaar	BB>b
twee keer	aKCB
twee maanden	ELCa
tweede	8(Ss
tweede _ #	PG9W
tweede termijn	=:cT
tweepersoonskamer	?<Dj
twice	Di3E
twice _ mistake	FbE=
twice by	FbE=
twice by mistake	FbE=
twint	m/U,
twint #	h849
twint :	>Gl2
twint _ #	AE@d
twint _ :	kAH/
two	.8>w
two _ :	EN@a
two _ to	;Lf<
two halv	MI?]
type	fV</
type :	iZ6,
typklasse	EI@a
técnico	=@Q]
técnico :	=C?d
télé	>EBd
téléphone	L:[K
téléphone _ #	TCc.
télépéage	XEh1
término	@CJb
título	5[>T
tú	3>n<
u	?QP[
u #	:CSZ
u _ #	/=fJ
u _ :	:G?e
u _ aan	<Aj?
u _ alleen	W:Z<
u _ automatische	BOaJ
u _ bedrag	GM>c
u _ betaald	8<v+
u _ betaalt	INe7
u _ betalen	M=l4
u _ bij	g1CB
u _ dan	F>7i
u _ de	>AiB
u _ dit	QV7[
u _ dus	^@Q@
u _ een	NXX:
u _ eerst	EMh5
u _ en	;aK=
u _ geen	c7BM
u _ gemachtigd	=KhA
u _ herinner	J;PZ
u _ het	2=rA
u _ in	?C7h
u _ kosten	FUV9
u _ kwijtscheld	8j:6
u _ laat	JM;d
u _ nog	:@YO
u _ onze	Kb@=
u _ ook	=AST
u _ op	:@ZZ
u _ over	>_T8
u _ per	bM;R
u _ premie	ILe7
u _ reken	1Ul4
u _ restant	KMf:
u _ te	2Qv(
u _ u	aQ=S
u _ uw	8;L^
u _ van	.aHM
u _ via	fM?@
u _ voor	Q=HY
u _ vóór	MN=d
u aan	QC@b
u al	dA=J
u al betaald	IFbC
u alle	>GaI
u apart	C@j8
u bent	aPM6
u bent ons	[IS=
u betaalde	<HVT
u betaalt	4BQb
u betaalt de	:EiC
u betaalt deze	3MlI
u betaalt eerst	EMh5
u betaalt via	hM;A
u betaalt zelf	=JUU
u betaalt ¤	CKf<
u bij	F?_F
u bij het	1Ho:
u bijbetalen	LOd<
u dat	EGBb
u dat niet	JK<a
u de	EPb:
u de kosten	FUV9
u de premie	ILe7
u de reken	8Cj7
u deze	CCaJ
u deze herinner	KEgA
u deze reken	ENaE
u dient	=GdR
u dient deze	>Mg@
u dit	FJ;f
u een	<HUY
u een machtig	AMaE
u geen	8aBQ
u geld	LOd<
u geld terug	LOd<
u hebt	T9SL
u hebt ons	LI@a
u heeft de	84[Q
u heeft een	d<S2
u heeft geen	f=1U
u heeft ons	fK;A
u heeft uw	@MLZ
u het	:EfG
u het restant	KMf:
u hoeft	bU3I
u hoeft deze	[[8H
u hoeft dus	W@YA
u hoeft niet	iQ89
u hoeft zelf	aNEG
u in	<W<c
u intussen	NHbE
u intussen betaald	NHbE
u krijgt	aY1P
u krijgt deze	e>@D
u krijgt een	AaHJ
u krijgt van	=JBa
u krijgt ¤	aJF=
u kunt	4af1
u kunt de	FHaD
u kunt deze	GZa-
u kunt ook	ADd;
u kunt uw	JDaC
u maakt	KA:c
u met	XGW=
u moet	95Df
u moet de	I8k;
u moet dit	@LOV
u moet nog	FIaB
u niet	KO<c
u niet dan	ED>b
u niet te	<Za=
u niet voor	_G@J
u nog	?KcI
u nog zelf	BNg<
u nu	NNaA
u ons	O6k%
u ons gemachtigd	=KhA
u ons ¤	^BO<
u ontvangen	Q8PT
u ontvangt	Hd9M
u ontvangt deze	O<<a
u ontvangt een	=]V<
u op	T>QN
u staat	Q[T<
u te	H8Cb
u te betalen	T=[B
u te laat	JM;d
u terug	<AXS
u uw	@ae/
u verhuizen	HG=b
u verhuizen ?	HG=b
u voor	LCbA
u voor de	ELm0
u voortaan	@Ke<
u weer	6GYP
u weggooien	IXV9
u wel betalen	KG_@
u wordt	7;m6
u zelf	3BdK
u zelf aan	KJe:
u zelf over	@If;
u ¤	Z<CY
u ¤ #	7DN]
udo	DCIb
ueberweisen	a=]6
uf	QA@X
uf #	7AHk
ufficio	870w
ufficio crediti	JH@a
uhr	A@RX
uhr _ #	?JCc
uhr im	EJEb
ui	M@E^
ui #	M@E^
uit	@cM@
uit _ de	KF^;
uit coulance	;n07
uit dan	ENBa
uit de	b97S
uit dienst	=Ee>
uit handen	B=g9
uiterlijk	CE.o
uiterlijk #	;K:q
uiterlijk # #	EL8g
uiterlijk # februari	>KCf
uiterlijk # januari	BL;j
uiterlijk _ #	FI1m
uiterlijk _ februari	>KCf
uiterlijk _ januari	BL;j
uiterlijk betalen	BMCd
uiterlijk op	8FOc
uiterlijk op #	:IBk
uiterste	3ADf
uiterste _ :	:NDi
uiterste betaaldatum	7DHa
uitgekeerd	7ETa
uitgevoerd	?[LC
uitker	dB@M
uitsluitend	EbC>
uitsluitend _ de	EbC>
uitsluitend voor	EbC>
uitsluitend voor de	EbC>
uitstel	A@aH
uitvaart	[I<S
uitvoer	eC=A
uitvoer _ #	fF><
ultima	6Am>
ultimo	N4WI
ultimo _ registrato	DKg8
ultimo _ utile	?JBb
ultimo giorno	8H9k
ultimo giorno utile	?JBb
ultimo pagamento	DKg8
ultimo pagamento registrato	DKg8
ultimo sollecito	F>^D
um	B@<o
um #	IF>a
um # uhr	CJIb
um _ bis	IL<c
um _ uhr	BFDe
umsatzsteuer	/8^T
umsatzsteuer #	8?i7
umseitig	>Ee=
umsätze	;<cN
umzug	FLi8
un	(?^e
un #	<DWR
un # %	<DWR
un _ !	JEi7
un _ %	<DWR
un _ :	^KJ;
un _ ?	D?i<
un _ a	MV8b
un _ di	1C[P
un _ en	1;]_
un _ entro	KNaA
un _ est	?GCb
un _ et	Ji4H
un _ gratuit	KLd9
un _ in	0Bf>
un _ interac	FMj5
un _ ne	LMb@
un _ no	Ib=L
un _ per	HEh8
un abono	GDk4
un adeudo	>If:
un altro	SaT6
un an	FE<h
un anno	DI>b
un autre	DMbB
un año	HI<b
un bizum	GHaD
un bizum de	HId;
un bonifico	9BdD
un bonifico entro	KNaA
un buraliste	CK>c
un chèque	G7o3
un cobro	JbA<
un délai	JM?a
un familiare	=Mo3
un ingreso	-Fq=
un justificante	f9=>
un justificante de	f9=>
un justificatif	ZHY4
un justificatif de	ZHY4
un mes	>DBe
un mois	CD=h
un paiement	EJe<
un saludo	KF>c
un sms	?Hg:
un solde	M<E[
un solde de	<HVP
un spécimen	DBb@
un spécimen de	DBb@
un versement	1BdH
un virement	VGW?
un virement interac	FMj5
un'altra	JU^9
una	-VM_
una _ de	7OUZ
una _ fattura	Ka@E
una _ in	aMb7
una _ llame	LB>a
una _ para	ONa?
una _ recibido	BIi5
una _ si	G?H]
una factura	Cv29
una fattura	Mg<=
una nuova	Dh6I
una nuova fattura	Ka@E
una parte	5?jD
una parte de	:GhC
una penale	DIb@
una reclamación	aCL>
una richiesta	La?F
una richiesta di	La?F
una spesa	HLd;
una vez	?4^R
una vez recibido	BIi5
una volta	=CaH
unabhängig	>AHa
unabhängig davon	EF>a
unable	;;m:
unable _ collect	>Me>
unable to	;;m:
unable to collect	>Me>
unbedingt	IK@^
unbezahlt	40w)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	G6Hi
und # ¤	8L^J
und _ #	UC3a
und _ :	_A<J
und _ auf	a_7C
und _ den	;Ig<
und _ gegenstandslo	HaCJ
und _ hier	H<bA
und _ ihre	=He=
und _ in	@M^M
und _ keine	FY>T
und _ mit	COFa
und _ ohne	G>RW
und _ sind	fL:I
und _ zahlen	<G]K
und _ zu	?C_F
und _ ¤	8L^J
und aufbewahren	JD_@
und die	X6SN
und gemeindesteuern	FH@a
und gemeindesteuern #	FH@a
und ist	:KZO
und ist gegenstandslo	HaCJ
und machen	Bc?>
und selbstbehalt	?KaD
und teilhabe	dFB;
und wird	aQ<?
und zwar	LJ=c
under	ajC#
under #	W*h4
under # hrs	B;h:
under _ #	^SO;
under _ direct	XIT@
under _ hrs	B;h:
under mandate	c?>?
under our	Bb<A
under rule	J;aE
under rule #	J;aE
under the	a>8V
under the direct	XIT@
under your	iG>9
undici	aICA
undici rate	aICA
une	1VIb
une _ de	6MaP
une _ des	DMaA
une _ fois	=c4Y
une _ gracieuse	JUY?
une _ la	?Mi8
une _ par	<D[O
une _ sur	?D:g
une _ votre	=J_L
une _ à	K;f=
une année	bHEC
une copie	<=eE
une copie de	<=eE
une demande	FaR5
une demande de	FaR5
une facture	4_HL
une fois	8>aN
une fois par	<D[O
une majoration	IC6l
une majoration de	KK<e
une nouvelle	Ac>C
une partie	=Lm3
une partie des	DMaA
une question	CE;e
une question sur	CF?b
une remise	JUY?
une remise gracieuse	JUY?
une réclamation	I@SS
une seconde	Bk2C
une seconde fois	Bk2C
unfallgegner	^FN9
unfallgegner zahlt	LJ]@
ungültig	2{J"
ungültig _ neue	HaE;
ungültig falscher	@e:<
unica	E=I^
unidad	B@@g
union	c99Z
union subscription	WMW=
uniquement	8Sj2
uniquement le	>5l3
unit	9<:u
unit #	>CCp
unit _ #	DGCd
universal	WE?X
universitarie	j;D6
universiteit	OMa<
university	M7I^
university of	=B>f
universität	X@>W
unles	>=Xa
unles _ by	=>d>
unles _ is	=KJe
unles _ pay	;LXU
unles the	=JAg
unles you	aJT@
unles you pay	;LXU
unmittelbar	x=)*
unmittelbar _ uns	hI<9
unmittelbar an	fI;;
unmittelbar an uns	dL?>
unmittelbar mit	fGC8
unpaid	06W_
unpaid #	@KaF
unpaid # #	@KbC
unpaid _ #	<JWV
unpaid _ are	=@>f
unpaid _ to	DNbJ
unpaid after	HM?c
unpaid after #	INAa
uns	W?PP
uns _ an	:HdA
uns _ betrag	bDLE
uns _ die	>d8M
uns _ einziehungsauftrag	_FR6
uns _ einzugsermächtigung	ZLL=
uns _ kein	KNr.
uns _ lastschriftmandat	@IYP
uns _ sie	SHU<
uns _ vor	3BVU
uns auf	aIAC
uns auf sie	aIAC
uns bekannten	@LI_
uns bekannten konto	@LI_
uns bis	?N?d
uns den	l@a,
uns den betrag	bDLE
uns die	<FOa
uns die #	EMd>
uns dies	=EVV
uns ein lastschriftmandat	DMd<
uns eine	@VRP
uns einen	cG?F
uns einen einziehungsauftrag	bH@>
uns ihre	ENe;
uns ist	UAa5
uns keine	]@[*
uns liegt	KNr.
uns liegt kein	KNr.
uns nicht	Y:JR
uns nicht vor	;CQT
uns zu	EF@b
unser	=X@[
unser _ :	C=@c
unser honorar	aFO<
unser konto	BB<f
unsere	Q;_G
unsere _ als	Kb=E
unsere _ vom	BX;a
unsere forderung	KMa>
unsere kostennote	bBN6
unsere praxi	QG^:
unserem	<A/r
unserem konto	FFBa
unseren	43VW
unseren _ chf	B@m/
unseren gunsten	84YP
unseren gunsten chf	B@m/
unserer	=;_O
unserer rechnung	MHd9
unten	48fL
unten _ konto	PM@_
unter	B@Ga
unter _ der	II:g
unter _ mandatsreferenz	aKFA
unter angabe	GI:g
unter angabe der	II:g
unter der mandatsreferenz	aKFA
unterbrechung	==VW
unterlagen	KbO1
unterlagen _ nicht	<cBG
unterlagen aufbewahren	E?aD
unterlagen bitte	<cBG
unterlagen bitte nicht	<cBG
unterlagen keine	Ea=K
unterricht	CV>Z
unterschrift	V:c=
unterschrift gültig	H@PX
untersuchung	8J?l
untersuchung :	@NNa
untersuchung : #	@NNa
untersuchung _ #	>JKe
until	0=Og
until #	6G7{
until # march	GNEa
until _ #	SL7a
until _ for	@AQU
until _ have	FIbB
until _ is	UH;X
until _ march	GNEa
until it is	ZN=N
until paid	:?MY
until paid for	@AQU
until the	:FUX
until this	6FaM
until we have	FIbB
unverbindlich	9s.-
up #	>BAh
up :	OKe7
up _ and	@IcG
up _ autopay	DLj9
up _ date	kAP/
up _ her	aJD>
up _ please	CHg6
up _ stand	WJ^;
up _ the	=FXW
up _ your	@KSS
up _ ¤	=MP_
up a direct	TKc5
up automatically	[GV8
up by	>IS[
up for	:IaK
up for autopay	DLj9
up front	EGBa
up member	aCQ7
up on	TE;Z
up on #	BNKa
up online	ILc<
up the	<@L_
up this	aDX0
up to	aBR?
up to #	<GSW
up to and	CN@d
up to date	kAP/
update	=GM^
update _ payment	FLaF
update your	=GM^
update your payment	FLaF
upheld	;@l0
upheld and	GaP;
upi	QFh3
upi mandate	aOFC
upload	FJaB
upon	<B6i
upon receipt	=E:f
upper	A=S]
upper _ for	IHa@
upper left	HICa
upto	CLIa
upto #	CLIa
ur	@<Ah
uren	?Z<N
urgence _ #	FLGa
urgencia	AD;h
us :	<N=g
us : ¤	AN?b
us ;	_H<S
us _ #	>I8t
us _ claim	HMb>
us _ days	MMe;
us _ it	KMAa
us _ jan	FM?a
us _ no	gJA8
us _ not	;HcA
us _ pay	aL:V
us _ receipt	EGd;
us _ sum	OMX@
us _ the	X<XA
us _ then	?Fl1
us _ this	_JP@
us _ we	KN?a
us _ your	OH_@
us _ ¤	@M=d
us and claim	HMb>
us anyth	cLB<
us at check	VLV?
us direct	mGJ'
us directly	eI??
us first	@HaG
us first then	BMb@
us for	YH]?
us has	?HL]
us if	MIa@
us is	9F^R
us noth	hZ@/
us on	HH8f
us or	WKa;
us or go	KNa?
us the	>BN[
us this sum	OMX@
us to	9HGc
us when	bMC?
us with	JLk6
us with your	LOa@
us within	NM<e
us within #	OM=d
us you	SN[?
us ¤	6I?j
us ¤ #	6I?j
usage	G?=h
usare _ polizza	LGa5
usare la	LGa5
usare la polizza	LGa5
usaremo	fF:A
usaremo _ tarjeta	fF:A
usaremo la	fF:A
usaremo la tarjeta	fF:A
usato	P:b4
usato differenza	U>a9
uscita	DBFd
usd	;<^S
usd #	QF:_
use	C=XV
use the	=GPY
use your	HFAb
used	13pG
used _ payment	GF_@
used _ this	9Dh<
used for	>Bi:
used for payment	GF_@
used up	,Fo7
used ¤	S>a*
used ¤ #	[LO7
user	;Y:O
usi	V3f2
usi _ pagopa	BHf8
usi _ polizza	WHR:
usi il	UGY7
usi la	WHR:
usi la polizza	WHR:
using the	NM=b
uso	2a>R
uso doganale	IaB@
ust	9>>o
ust #	GFDb
ust # %	GFDb
ust _ %	GFDb
usted	@1Sb
usted _ en	?JR[
usted _ la	DGe;
usted _ recibo	C=UU
usted _ transferencia	<El;
usted en	aEP<
usted la	<Di<
usted mismo	ABj7
usted no	bGNI
usted puede	ML=c
usted tiene	aK=N
ustg	15aV
usual	jA7A
usuario	58aT
usuario #	@FcG
utenza	Q?@b
utenza #	?GGd
utenza _ #	BILa
utile	>II_
utile _ #	BOHa
utilice	G^I@
utiliser	MV]&
utiliser _ bulletin	[AS8
utiliser _ le	8fD9
utiliser le	TC[8
utiliser le bulletin	UDY8
utiliser pour	8fD9
utiliser pour le	8fD9
utilisez	;;m0
utilisé	e9I8
utilizzare	ac<&
utilizzare _ bollettino	_CC>
utilizzare _ il	<h:;
utilizzare _ polizza	cK=F
utilizzare il	^CG1
utilizzare il bollettino	_CC>
utilizzare la	cK=F
utilizzare la polizza	cK=F
utilizzare per	<h:;
utilizzare per il	<h:;
utilizzato	k6?7
utr	@DGd
utr #	@DGd
uur	/SgC
uur _ tevoren	IDa@
uur _ ¤	S@k5
uur van	IDa@
uur van tevoren	IDa@
uur à	KG=d
uur à ¤	LH>b
uw _ !	<G6h
uw _ #	CEDb
uw _ :	8hLL
uw _ ?	>KaP
uw _ administratie	=VV?
uw _ afgeboekt	n446
uw _ afgeschreven	fM;J
uw _ afschrijven	SDc.
uw _ altijd	GG=b
uw _ betaald	WIS=
uw _ betaalt	b>Q3
uw _ betal	4Cr-
uw _ bij	C;^C
uw _ de	>FeJ
uw _ dekten	ZCO6
uw _ dus	aJ@O
uw _ eindigend	TGX9
uw _ en	A8aR
uw _ factuur	2GhM
uw _ gaat	GHe;
uw _ geboekt	bJE?
uw _ geen	fJ:=
uw _ gegrond	C[[6
uw _ geldt	aDC;
uw _ gestorneerd	@KeB
uw _ graag	;GVW
uw _ heeft	T>a&
uw _ houdt	XK?V
uw _ in	WI8W
uw _ ingehouden	EIbF
uw _ kaart	QA?Y
uw _ moet	>KOa
uw _ niet	7MiA
uw _ nog	>KTS
uw _ of	8HaH
uw _ om	<URT
uw _ ontvangen	oL0=
uw _ op	Q:A_
uw _ overboek	_;FF
uw _ regelt	cGA;
uw _ reken	9?h9
uw _ risico	B>^I
uw _ staat	ZLS:
uw _ te	H>Ga
uw _ termijnbedrag	CKBa
uw _ teruggeboekt	?Lg?
uw _ u	[F;R
uw _ van	U;TG
uw _ vergoedt	0<kF
uw _ verzeker	BNIa
uw _ voert	fD>9
uw _ voldoet	aMAJ
uw _ voor	[@U5
uw _ werd	>HNY
uw _ worden	K@RW
uw _ wordt	oF2C
uw aandeel	:D=f
uw aanslag	KTX?
uw aanslag is	KTX?
uw aanvullende	BNIa
uw aanvullende verzeker	BNIa
uw abonnement	SH>_
uw account	^4^*
uw administratie	7aj&
uw aov	aHR9
uw bank	SC_=
uw bank gestorneerd	@KeB
uw bank heeft	5?q+
uw bank regelt	aJD>
uw bank teruggeboekt	?Lg?
uw bank voert	fD>9
uw belastingaangifte	=f:@
uw beroep	BaT3
uw beroep is	C[S6
uw bestell	UW2a
uw bestell is	]Z:B
uw betal	X=IQ
uw betal :	9Gj:
uw betal graag	?HQX
uw betal nog	?McB
uw betal ontvangen	oL0=
uw betal van	]CR+
uw betal voor	aII?
uw betalingsregel	?HI]
uw bewindvoerder	l=;.
uw bezwaar	;WMK
uw bezwaar is	@[CP
uw bijbetal	_HF@
uw borg	kF3G
uw creditcard	_CT/
uw creditcard eindigend	TGX9
uw creditcard is	SCZ7
uw deel	5HRa
uw dochter	]K:T
uw domiciliër is	XO>]
uw domiciliër werd	>HNY
uw domiciliër wordt	hF@@
uw eigen	7VYE
uw eigen administratie	=VV?
uw eigen risico	B>^I
uw gegeven	;9_M
uw geld	;8k>
uw hospitalisatieverzeker	OHa6
uw huisdierplan	]GP:
uw kaart	H3d*
uw loon of	=LKZ
uw maandbedrag	;dW7
uw machtig	_=AS
uw machtig geldt	aDC;
uw machtig is	V>DX
uw meterstand	EF@a
uw nieuwe	5@Mc
uw nieuwe termijnbedrag	CKBa
uw periodieke	_;FF
uw periodieke overboek	_;FF
uw poli	S9PQ
uw rechtsbijstandverzekeraar	UHW>
uw reken	Y<[@
uw reken afgeschreven	dM=J
uw reken afschrijven	9Jn5
uw reken bij	ZM?Y
uw reken geboekt	bJE?
uw reken is	d;J1
uw reken van	;E[P
uw salari	aBU4
uw salari van	bJ=D
uw saldo	Y;a-
uw tego is	?HVS
uw tego te	aLAO
uw termijnbedrag	SM?Y
uw termijnbedragen	hF;7
uw termijnbedragen dekten	VLO@
uw teruggaaf	]@[5
uw uitker	gI:B
uw vaste opdracht	SHa?
uw verbruik	CJ<b
uw verhuurder	YGV;
uw verzeker	Z[:E
uw verzeker is	D_=L
uw verzekeraar heeft	LHa<
uw verzekeraar vergoedt	;@v(
uw verzoek	ARd8
uw voorschotten	WEP;
uw voorschotten dekten	WEP;
uw vorige	E=c@
uw vorige factuur	9KaR
uw waarborgsom	^;J-
uw werkgever	lBK'
uw werkgever betaalt	[KJ@
uw werkgever houdt	aN>J
uw woning	<B]P
uw ziekenfond	<LeC
uw zoon	_?W1
uw zorgkosten	FTa6
uw zorgverzekeraar	R5KU
uw zorgverzekeraar heeft	[HM>
uw zorgverzekeraar u	[DW?
uw zorgverzekeraar vergoedt	?FL]
uwe	O><]
v	IR5a
v #	:=An
v _ #	@_BF
v p	aGDD
v ¤	FdD:
v ¤ #	FdD:
va _ :	fA;F
va _ a	:HCe
va _ al	CD@_
va _ con	2Cs<
va _ el	gC9?
va _ entro	1AZQ
va _ in	4KfU
va _ pagata	:NfE
va _ per	?7dQ
va _ reclamar	?UX8
va a	:^M<
va a reclamar	?UX8
va al	F]>O
va comunque	;L]_
va fatto	=?[K
va in	_K?M
va pagata con	8KkB
va pagato	(Ro?
va pagato a	>LRZ
va pagato entro	FJe<
va pagato in	<L_R
va presentata	BHaE
va versata	7Il>
va versato	HHd;
vacacion _ #	@EGd
vacanc	Y;;Z
vacant	Gh6A
vaccin	AJGa
vaccino	AKCa
vacuna	?BAf
vado	6@Fg
vado permanente	7DHd
vakbondscontributie	^HK<
val	^9,^
valdarno	CFCa
vale	dMI<
vale #	@DaA
vale _ come	TBa9
vale _ esta	aBU:
vale _ fattura	>l29
vale come	]ML6
vale la	>_N:
vale para	aBU:
vale para esta	aBU:
vale solo	TBa9
vale solo come	TBa9
valenza	HCaA
valenza _ ai	HCaA
valenza fiscale	HCaA
valenza fiscale ai	HCaA
valeur	7t5<
valeur _ cadastrale	@FCa
valeur comptable	JaB>
valeur locative	@FCa
valeur locative cadastrale	@FCa
valid	7f/F
valid _ #	AGFc
valid _ payment	FaCA
valid for	EaBC
valid for payment	FaCA
valida	EJs#
valida solo	=4l6
validation	fa)D
valider	?Fc@
valider dans	?Ff:
validez	>_OE
valido	7aOH
valido _ il	Hf;A
valido per	Hf9K
valido per il	Hf;A
validé	II@[
valle	A<Be
valley	9==h
valoir	JEb9
valoir _ le	SIU=
valoir sur	JEb9
valoir sur le	SIU=
valor	Nk#I
valor #	7b?C
valor # ¤	>d@>
valor _ a	iB?8
valor _ cobro	Kg;A
valor _ ¤	>d??
valor catastral	@@Bd
valor de	Jf;D
valor de cobro	Kg;A
valor total	D:aQ
valore	B~>"
valore _ #	8o43
valore di	bB<D
valore fiscale	J>c?
valore ¤	8o43
valore ¤ #	8o43
valt	9UOW
valt _ de	>?o)
valt _ uw	8?[O
valt buiten	6?iN
valt buiten de	>?o)
valt niet	-dY-
valt onder	^=MI
valt onder uw	8?[O
valuation	9ADg
value	8l.F
value _ #	=a>N
value _ for	BbC;
value of	Ga@E
value ¤	<a?F
value ¤ #	<a?F
valuta	h.%K
valuta #	a>1H
valuta # #	dF9@
valuta _ #	k@:8
valuta _ addebito	aME?
valuta di	aME?
valuta di addebito	aME?
valve	6>Ao
van # #	?2V^
van # :	II]9
van # april	JMl4
van # december	=:S]
van # euro	KB:c
van # februari	<VWF
van # januari	La2P
van # juli	dB6P
van # maart	5^b1
van # oktober	EG@a
van :	>9<h
van _ :	CT_9
van _ aanslag	>:m4
van _ af	O;g4
van _ april	JMl4
van _ bedrag	?Hf8
van _ beheer	bC;F
van _ belastingdienst	DKdC
van _ betaalbewij	>Le>
van _ betal	?9gE
van _ borg	gB7<
van _ buren	?PBZ
van _ creditcard	hAE7
van _ de	?9V[
van _ december	=:S]
van _ en	=<Ga
van _ euro	KB:c
van _ factuur	Z*]A
van _ februari	<VWF
van _ gaat	aE=E
van _ gemeentelijke	=ZZ7
van _ huis	=hA7
van _ huur	;aU=
van _ is	8CiN
van _ jaar	Q>UN
van _ januari	La2P
van _ juli	dB6P
van _ kaart	e<9Q
van _ kredietkaart	aKGB
van _ loon	_<AL
van _ maand	jD7L
van _ maart	5^b1
van _ machtig	:El5
van _ nl	bDDA
van _ nota	<<l=
van _ ocmw	iC@4
van _ oktober	EG@a
van _ ontvangen	Q8PT
van _ oude	;Dm0
van _ ouder	aHM:
van _ patiënt	7E[S
van _ poli	dB?N
van _ premie	;Ig;
van _ reken	g<M>
van _ saldo	aHM8
van _ schrijven	P>c9
van _ staat	^C8K
van _ tego	d>I9
van _ terug	<g8C
van _ verenig	c=E-
van _ verzekeraar	;dM=
van _ vindt	N=c9
van _ voor	Z[F8
van _ vorder	BV@Z
van _ vorige	J?d2
van _ waarborgsom	??d8
van _ werkgever	gE7>
van _ ziekenfond	<CbW
van _ zijn	B>WV
van _ zorgkosten	FTa6
van _ ¤	@A6l
van afreken	_AL=
van betal	:<Id
van btw	H7De
van contributie	Ea?@
van creditcard	aH@D
van dalen	cA>@
van de	^DT>
van de auto	[IO:
van de belastingdienst	DKdC
van de borg	gB7<
van de buren	?PBZ
van de creditcard	cG=G
van de factuur	E;j7
van de gemeentelijke	=ZZ7
van de huur	A]K@
van de maand	hG=A
van de ouder	ZJP@
van de patiënt	7E[S
van de premie	;Ig;
van de reken	dFB9
van de staat	^C<G
van de verenig	c=E-
van de vorige	:NgH
van de werkgever	bF>@
van december	CJ9h
van der	;8>g
van deze	^MG@
van deze factuur	^2KN
van dit	HU]7
van dit jaar	aGCG
van drinkwater	FBbB
van een	<<aO
van factuur	>d7G
van factuur #	>d7G
van februari	_J?Y
van het	QS_>
van het bedrag	?Hf8
van het betaalbewij	>Le>
van het huis	=hA7
van het loon	b<I;
van het ocmw	iC@4
van het ziekenfond	<CbW
van januari	bE6I
van je	c;S;
van je creditcard	MFa9
van je reken	Z>TC
van justitie	E[R<
van nl	iF@>
van nl #	cHBD
van november	9H:k
van ons	=j3L
van reken	bDDA
van reken nl	bDDA
van sem	]EW=
van u	Y[.U
van u ontvangen	Q8PT
van uw betal	FCc<
van uw creditcard	hI:H
van uw tego	]CO<
van uw verzekeraar	=dH?
van uw vorige	T>[3
van uw waarborgsom	??d8
van uw zorgkosten	FTa6
van vorige	>EfB
van vorige nota	@Fg;
vanaf	;@aO
vanaf #	S>MM
vanaf # februari	^J9L
vanaf _ #	@J<i
vanaf _ februari	^J9L
vanaf _ schrijven	9JhA
vanaf _ volgende	HLc>
vanaf de	?JXQ
vanaf het	CMe:
vanaf ¤	IM>b
vanaf ¤ #	IM>b
vandamme	CAEb
vanno	7h=H
vanzelf	e>@J
vanzelf _ uw	Q>PM
vanzelf van	U@NL
vanzelf van uw	Q>PM
variable _ debit	ZLX9
variable direct	ZLX9
variable direct debit	ZLX9
vasseur	==<l
vast	BBCe
vaste opdracht	_FO9
vastgesteld	Ea>G
vastrecht	AC=d
vat	L4Oa
vat #	@C<t
vat # %	DF<o
vat _ #	cB:C
vat _ %	9;aR
vat at	?D=l
vat at #	FGCh
vat invoice	W=b5
vat ¤	BI@e
vat ¤ #	BI@e
vaut	8VBZ
vaut _ demande	Lh6C
vaut _ facture	Ju3*
vaut _ quittance	>7_X
vaut pas	@ZEP
vaut pas demande	Lh6C
vaut pas facture	Ju3*
vaut pas quittance	>7_X
vd	DH9k
ve	BdDA
vecchia	:FdJ
vecchio	)2nB
vecchio _ ¤	38oE
vecchio saldo	.6r5
vecchio saldo ¤	38oE
vece	5i3D
vecina	GGCa
vecino	TU>W
vecino :	:CdM
veel	79P]
veel betaalde	LMb<
vega	;?@f
vehicle	9:cQ
vehicle :	DHBb
vehicle _ #	FHGc
vehicle _ :	PLf;
vehículo	X5OM
vehículo _ rent	SDV=
vehículo de rent	SDV=
veicolo	8;m9
veille	>;f>
veit	=>Ad
ven	=CZP
ven #	=CZP
ven # #	=CZP
ven _ #	=CZP
vence	=7Ak
vence #	XJ;W
vence # #	aK>P
vence _ #	D=R]
vence el	0?Re
vence el #	1@Sd
vencida	9?4l
vencida el	BE<b
vencido	*-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	W6KS
vencimiento #	]=)N
vencimiento # #	[@.M
vencimiento :	H?k;
vencimiento : #	@?j>
vencimiento _ #	L;d?
vencimiento la	[L]8
venció	;DbN
vendeur	JJ9d
vendredi #	AC>g
venerdì	R@XJ
venerdì #	WB3Y
venerdì # gennaio	UI=T
venerdì _ #	EJ;d
venerdì _ gennaio	UI=T
vengono	T>WF
venta	DBBa
ventanilla	U;]=
ventanilla _ de	ZKU8
ventanilla de	HLaA
ventanilla o	?LXN
vente	O:8d
veranlassen	[DX4
veranlassen _ übrigen	CJd=
veranlassen alle	=Jh=
veranlassen alle übrigen	CJd=
verbale	5kEB
verbale _ #	F7^R
verbale _ stato	Bd?C
verbale archiviato	BhA8
verbale è	Bd?C
verbale è stato	Bd?C
verbeterde	B9i7
verbindungen	=FFf
verbleibende	<Ao=
verbleibende _ #	AEl5
verbleibende nachzahlung	>Fj9
verbleibender	e9@7
verbleibt	WGX=
verblijfkosten	FGEa
verblijfskosten	b:;J
verbrauch	@2cP
verbrauch im	:H?f
verbrauchsstelle	><>h
verbruik	X5OK
verbruik :	OCg4
verbruik : u	VLO@
verbruik _ #	FM=b
verbruik _ u	VLO@
verbruik niet	LD[8
verbucht	^<N4
verbucht konto	KJ[>
verde	;?T[
verder	jC7D
vereffend	s.J(
vereffend _ dank	jF4@
vereffend waarvoor	jF4@
vereffend waarvoor dank	jF4@
vereffenen	47l=
verein	L8QY
verein _ diesen	W=T;
verein übernimmt	W=T;
verein übernimmt diesen	W=T;
vereinbaren	GKaD
vereinbart	eAH:
vereinsbeitrag	Z8EL
vereist	@DgD
verenig	_4AT
verfahren _ abgeschlossen	<De=
verfahren _ damit	c<=D
verfahren _ eingestellt	:h@>
verfahren damit	<De=
verfahren damit abgeschlossen	<De=
verfahren ist	[T7E
verfahren ist damit	c<=D
verfahren ist eingestellt	?aG@
verfügung	?Q<X
vergader	EC@c
vergeet	67^S
vergeet niet	DKe<
vergiss	Ej<3
vergleich	V?<[
vergo _ de	aFC@
vergo _ uw	<AQ[
vergo _ verzekeraar	P>QO
vergo door	H6VR
vergo door uw	<AQ[
vergo door verzekeraar	P>QO
vergoed	3;Y[
vergoedt	/2oI
vergoedt _ #	FGh8
vergoedt _ behandel	EHa>
vergoedt _ niet	@APX
vergoedt _ nota	AHbG
vergoedt deze	:Bm4
vergoedt deze behandel	EHa>
vergoedt deze nota	AHbG
vergoedt dit	@APX
vergoedt dit niet	@APX
vergoedt ¤	FGh8
vergoedt ¤ #	FGh8
vergütung	YZC?
verhindern	=@aD
verhindern sie	=@aD
verhoeven	DBEa
verhoogde	9_T8
verhoogde tegemoetkom	9_T8
verhuisd	<>=f
verhuiz	=A]N
verhuurder	TWV*
verhuurder _ deze	d==G
verhuurder betaald	[JS;
verhuurder betaalt	a:M;
verhuurder betaalt deze	d==G
verkeerde	Bj76
verkeersboete	A>dI
verklaard	HP^7
verkoopopbrengst	_IM?
verlangen	C8f@
verleend	)rJ1
verlegd	8:eK
verlengd	XC7W
verlopen	*;w2
verlopen en	<IeC
verlängert	W@8X
vermeld	3><n
vermeld _ uw	;HCc
vermeld bij	=F<f
vermeld van	=E>h
vermelden	9@8l
verminder	48hA
verminder energiebelast	::bF
verminderd	7^f-
verminderd _ nihil	=e7@
verminderd tot	=e7@
verminderd tot nihil	=e7@
vernichten	;iF.
vernichten sie	Ic@>
vernietigd	#~/,
verona	BKLa
verpflichtet	FC<d
verplicht	;EJa
verranno _ in	<I_L
verrechnen	C<VT
verrechnen _ mit	THY9
verrechnen wir	F=XT
verrechnen wir mit	THY9
verrechnet	h;X'
verrechnet _ #	';u.
verrechnet _ bleiben	>Ee>
verrechnet _ bleibt	cBCA
verrechnet _ ist	a@DL
verrechnet _ verbleibt	WGX=
verrechnet _ zahlung	aEAM
verrechnet _ zero	cK<K
verrechnet eine	aEAM
verrechnet eine zahlung	aEAM
verrechnet es	c8N4
verrechnet es bleibt	cBCA
verrechnet es ist	a@DL
verrechnet es verbleibt	WGX=
verrechnet restbetrag	cK<K
verrechnet restbetrag zero	cK<K
verrechnet und	C_O;
verrechnet werden	DIg5
verrechnung	;Cr0
verrechnung der	ELa?
verrechnung mit	EHc;
verreken	L:l(
verreken :	RFX:
verreken _ uw	DJb?
verrekend	_8p"
verrekend :	9Bn3
verrekend _ de	i<C9
verrekend _ uw	fCE<
verrekend _ ¤	:Bl7
verrekend met	y<?%
verrekend met de	r>*=
verrekend met uw	fCE<
verrekend resteert	?FcB
verrekend resteert ¤	?FcB
verrekend u	FMf7
verrekenen	B:^N
verrekenen met	<AVT
verrekenen wij	OEa=
verrà	eTB=
verrà _ il	hE7J
verrà _ in	aLCD
verrà addebitata	gJ><
verrà addebitato	YKS:
verrà prelevata	aJ?D
vers	J:6d
vers _ #	O98_
vers le	P;8]
vers le #	P;8]
versa	]@HL
versa il	PJZ:
versamento :	3Ffa
versamento _ conservare	D?d>
versamento con	?NUW
versamento da	a;R:
versamento da conservare	D?d>
versamento in	@MaC
versamento non	Kg76
versand _ zahlungseingang	AHaD
versand nach	AHaD
versand nach zahlungseingang	AHaD
versandkosten	:@i:
versandkosten _ ¤	:@i:
versandkosten zero	:@i:
versandkosten zero ¤	:@i:
versandt	8[TI
versare :	cFJ&
versare : ¤	&Lw<
versare _ #	%>~+
versare _ il	?8ZO
versare _ parte	<GdE
versare _ zero	oM1J
versare _ ¤	RBW+
versare a	0?p<
versare a parte	<GdE
versare al	,?y-
versare con	@EDa
versare entro	>8[O
versare entro il	?8ZO
versare in	;G^I
versare l'intero	=JZM
versare ¤	Q>_1
versare ¤ #	%>~1
versare ¤ zero	oM1J
versata	e-GD
versata il	a6@O
versate	jQB1
versate _ intero	]=R>
versate per	]=R>
versate per intero	]=R>
versati	b3R:
versati #	7Af=
versati :	CHl2
versati : ¤	CHl2
versati _ ¤	CHl2
versato	N2]G
versato _ #	XG6g
versato _ zero	4AnB
versato dal	aHAC
versato entro	IL8g
versato il	0I4s
versato il #	0I6r
versato in	^EU=
versato ¤	ZAP9
versato ¤ #	jL?<
versato ¤ zero	4AnB
verschenen	E?i:
verschickt	Am92
verschickt bitte	Ch;8
verschil	BKaF
verschuldigd	]ZG9
versehentlich	C_9J
versehentlich doppelt	GdB:
versement #	6@=m
versement :	COEa
versement _ #	BNKa
versement _ :	CGh8
versement _ deux	U=[1
versement _ la	<FYX
versement _ le	=DWZ
versement _ votre	lC49
versement de	aH7K
versement de votre	fK9?
versement n'est	@aBT
versement reçu	?MYV
versement sur	U=[1
versement sur deux	U=[1
verser	GJc=
verser _ la	=Jj8
verser _ le	BH?g
verser _ somme	<DfE
verser la	?Gj2
verser la somme	?Gj2
verser par	;E[R
verser à	4HaS
verser à la	AMd>
versera	hK>=
versera _ somme	bLA@
versez	?FUP
versi	.7o=
versicherer	sE-8
versichert	BD>d
versicherten	=?e>
versicherten zu	@Cf:
versicherung	C5Sa
versicherung _ #	6LMa
versicherung _ die	]J;Z
versicherung _ sie	aH?V
versicherung hat	VDb,
versicherung übernimmt	cEI5
versicherungsnummer	GJCb
versicherungsschein	??Ae
versicherungsschein nr	EBGa
versicherungsschutz	DH9f
versicherungssteuer	AE;e
versicherungsteuer	WC<T
version	EV=Y
verso	,7Oi
verso _ la	;?=d
verspäteter	CF:e
verstraete	BEEb
verstreicht	DFBa
verstrekt	?_L<
verstuurd	4]Y5
verstuurd _ kunt	HaAB
verstuurd _ op	H_@C
verstuurd niet	H_@C
verstuurd niet op	H_@C
verstuurd u	=cCF
versuchen	XE@W
versäumen	DKb@
versäumen sie	DKb@
versé	R2f?
versé # #	>Hc?
versé :	DFh2
versé : #	VNR=
versé : zero	3Ep9
versé _ #	I?UR
versé _ la	9I_R
versé _ zero	3Ep9
versé _ ¤	?@aI
versé par	;IXW
versé par la	>LSX
versé à	K>i1
versée	a9LF
vert	]F?Q
vertrag	:VLS
vertrag _ #	HI>d
vertrag _ einer	ONb>
vertrag aufgehoben	@cV4
vertrag mit	ONb>
vertrag mit einer	ONb>
vertragskonto	6AdF
vertrek	BBb?
vervaldag	c5?Q
vervaldag # #	;CZN
vervaldag :	9L?i
vervaldag : #	;MAh
vervaldag _ #	1BXV
vervaldatum	B5ZL
vervaldatum :	?=p3
vervaldatum : #	?=p3
vervaldatum _ #	=;o5
vervallen	@rY"
vervallen _ #	<9=k
vervallen _ hoeft	6aJO
vervallen de	=Cl5
vervallen op	>:?j
vervallen op #	>:?j
vervallen u	6bQA
vervallen u hoeft	6aJO
vervalt	"WQU
vervalt #	D@?d
vervalt # #	D@?d
vervalt _ #	:66n
vervalt op	5:eQ
vervang	=:m0
vervang van	=:m0
vervangen	2k:C
vervangen _ factuur	FjB6
vervangen _ nota	HcG>
vervangen door	6w=)
vervangen door factuur	FjB6
vervangen door nota	HcG>
vervangt	4%~%
vervangt #	F8k8
vervangt # #	JK_=
vervangt # die	I9eD
vervangt _ #	95u*
vervangt _ die	I9eD
vervangt de	B4i;
vervangt factuur	=7p/
vervangt factuur #	=7p/
verven	aD^7
vervuilingseenheden	FFHa
verwacht	<_8[
verwachten	7KJe
verwachten _ op	>ML_
verwachten wij	9LKc
verwachten wij op	>ML_
verwaltung	@EBg
verwarnung	?BRX
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld #	JGBa
verwarnungsgeld _ #	;P3l
verwarnungsgeld ist	MR[9
verwendungszweck	:;<k
verwendungszweck :	>EAf
verwerkt	*Rh=
verwerkt in	E;k5
very	Q>6b
verzeker	@UWO
verzeker _ de	:Ii;
verzeker is	D_=L
verzekeraar	[NL?
verzekeraar _ de	]>S2
verzekeraar _ een	HMaB
verzekeraar heeft	VAW5
verzekeraar heeft de	PA]5
verzekeraar heeft deze	fK;K
verzekeraar van	eH:A
verzekeraar vergoedt	;@v(
verzekerd	_7Y=
verzekerde	3e;@
verzekeringen	>=Ac
verzend	F[=Y
verzendkosten	14e[
verzendkosten _ zero	38o6
verzendkosten ¤	38o6
verzendkosten ¤ zero	38o6
verzicht	@j>5
verzicht auf	@j>5
verzichten	9lJ(
verzichten auf	?gE1
verzichten wir	=hC9
verzichtet	Ak45
verzilverd	XCQ;
verzilverd _ te	XCQ;
verzilverd nog	XCQ;
verzilverd nog te	XCQ;
verzoek	9Tf2
verzoek _ betal	FZU6
verzoek _ kwijtscheld	EP^>
verzoek om	EP^>
verzoek om kwijtscheld	EP^>
verzoek tot	FZU6
verzoek tot betal	FZU6
verzoeken	@D[O
verzoeken u	@D[O
verzonden	5o0H
verzonden #	DGMa
verzonden _ #	==Kg
verzonnen	>h;7
verzug	AF:i
verzugszin	B;?d
verzugszinsen	+0YX
vessel	DBEb
veterinario	K?SW
veterinary	;=@h
vets	@>?f
veuillez	9ROV
vez	?D^M
vez _ el	9@QV
vez el	P?a8
vez recibido	BIi5
vez recibido el	BIi5
vhi	_Dc2
vi	aM4L
vi #	g?A:
via	d<GJ
via _ #	-@;v
via _ :	R.JU
via _ ?	HOb@
via _ deze	;IPa
via _ en	GKc;
via _ link	=Hh;
via _ op	bGC@
via _ reken	dDB=
via _ salari	VBZ7
via bancontact	kM8;
via besso	?IIc
via de	e@>I
via de bank	aKDB
via dei	5V>]
via domiciliër	sH84
via domiciliër op	fHE=
via een	:@f?
via ideal :	?JF]
via incasso deze	;IPa
via internetbankieren	HKb?
via l'application	RGa9
via lsv	aDAF
via mijn	=DVN
via payroll	hH?6
via tikkie	MIi/
via uw	f;U0
via uw salari	VBZ7
viaje	Z2XA
viaje _ #	W9a2
viaje de	W9_4
viaje de #	W9a2
vic	ABFe
victim	CDAb
vidange	?<=k
vie	?CWU
viel	>?cE
vielen	Q;^:
vielen _ !	FH;b
vielen _ für	>EN^
vielen dank	Q;^:
vielen dank !	FH;b
vielen dank für	>EN^
viene	b7V5
viene _ dal	_IK=
viene _ dalla	fF;A
viene addebitato	QH]<
viene prelevata	aKN=
viene prelevata dal	[KS?
viene trattenuta	aJ@G
vient	9A^[
vier	=5VR
vier weken	;J;h
vierde	:gB:
viern	CF?g
viern # de	<KBi
viern _ #	JMEa
viern _ de	<KBi
viern de	JMFa
viern de #	JMFa
vierzehn	HEg9
vierzehn tagen	HEg9
vieux	:=>k
view	GDDa
vigencia	?JId
vigente	a85d
vijf	O=PQ
vijf dagen	YJZ7
vijf jaar	DD=e
villa	BCCa
village	C?Ad
villarreal	@A@f
ville	E?:e
vincenzo	BFAa
vindt	U6c:
vindt _ op	]D[8
vindt plaat	[=a4
violation	EG=f
violazione	?8RZ
violin	EHGa
violon	CI>d
violín	^?AS
virement	F:Na
virement :	?M]W
virement _ #	b9X2
virement _ au	AK8g
virement _ est	^HT3
virement _ le	cF4U
virement _ mandat	BKc<
virement _ nous	;AbO
virement aucun	BKc<
virement aucun mandat	BKc<
virement du	h9N.
virement du #	h9N.
virement interac	DLcB
virement permanent	]Fe.
virement reçu	qF24
virement reçu le	qF24
virement à	)Cq=
virer	>DGb
visa	^5W<
visa #	v8V"
visa # on	SIa@
visa :	@KUT
visa _ #	g;M8
visa _ en	NG[<
visa _ in	SK[;
visa _ left	VLV?
visa _ on	SIa@
visa ending in	SK[;
visa mastercard	1?cR
visa terminada	NG[<
visa terminada en	NG[<
visa xxxx	U?U:
visa xxxx #	U?U:
visa you	VLV?
visa you left	VLV?
visit	JI4f
visit #	O>MY
visit _ ¤	HI8h
visit at	JK@a
visit at ¤	JK@a
visit of	CJIb
visita _ disdetta	M>bD
visita a	EI?_
visita cardiologica	<A9f
visita non	IWZ9
visita non disdetta	M>bD
visite	BQ=a
vista	1?Ua
vitale	EGc=
vitale _ présentée	EFc=
vitale non	EFc=
vitale non présentée	EFc=
vitesse	CIHa
vivienda	RC<b
vme	<A?g
vocal	?DaM
voce	7<dY
voert	fD>9
voert _ betal	fD>9
voert de	dF@:
voert de betal	dF@:
voertuig	1=]W
vogel	EC?c
voici	59^S
voici la	;;l3
void	"~a"
void #	1t3.
void # #	8l75
void _ #	6Wi0
void _ paid	?;o1
void _ to	B]X<
void by	=kA5
void check	GFb@
voir	<g<C
voisin	FF>e
vol	GFh>
voldaan	x,T"
voldaan #	h8R.
voldaan # #	WDa9
voldaan _ #	U:d+
voldaan _ de	kD68
voldaan _ overschrijv	XDO=
voldaan _ pin	hC;<
voldaan _ u	iH6>
voldaan december	;JeA
voldaan januari	<JgN
voldaan op	QAa4
voldaan op #	QAa4
voldaan per	n:=0
voldaan per overschrijv	XDO=
voldaan per pin	hC;<
voldaan uit	fE<9
voldaan uit de	fE<9
voldoen	B:aQ
voldoen : ¤	&K}&
voldoen _ #	&?pA
voldoen _ pin	6Gi7
voldoen _ zero	tK,<
voldoen _ ¤	&K}&
voldoen binnen	EKf;
voldoen binnen #	EKg:
voldoen op	UL;]
voldoen per	6Gi7
voldoen per pin	6Gi7
voldoen vóór	HDb@
voldoen vóór #	HDd>
voldoen ¤	aCHK
voldoen ¤ #	0D_O
voldoen ¤ zero	tK,<
voldoet	aMAJ
voldoet deze	aMAJ
volgen	G<OZ
volgende	F>]Q
volgende _ #	:HdG
volgende _ :	ZF2N
volgende termijn	8HdM
volgt	DjK8
volgt _ de	FJa<
volgt _ een	Kh5G
volgt een	FE9h
voll	k9U&
voll berechnet	<?j6
volle	<VXF
volle _ von	D]@K
volledig	JnJ+
volledig _ op	W^8>
volledig betaald	iL8A
volledig gecrediteerd	7o1:
volledig kwijtgescholden	=aBH
volledig vergo	cFA?
volledige	Xg77
volledige _ van	AgC8
volledige _ voor	d?;B
volledige kwijtscheld	Bd8?
vollen	Q_E?
voller	a[<=
voller _ gutgeschrieben	;dCB
voller höhe	aX@=
voller höhe gutgeschrieben	;dCB
vollkasko	3BFd
vollständig	wc("
vollständig _ sie	Ua<9
vollständig bezahlt	kD7:
vollständig gedeckt	Z?Q>
vollständig gutgeschrieben	3p17
volta	-=M^
volta ci	:KRV
volte	7a<S
volume	Ea?H
voluntario :	ENDc
voluntario : #	FODb
voluntario _ #	DNDc
voluntario _ pago	CL>e
voluntario de	AJ;i
voluntario de pago	CL>e
volveremo	[7GU
volveremo _ girar	XDQ?
volveremo _ pasar	SC;a
volveremo a	[7GU
volveremo a girar	XDQ?
volveremo a pasar	SC;a
vom #	'URa
vom # aufgehoben	CaA@
vom # ausgeglichen	aCF8
vom # bis	B7WU
vom # haben	:BU[
vom # ist	Kh>R
vom # januar	HbF:
vom # juni	NfC4
vom # mai	>T_7
vom # restbetrag	E>cA
vom # wird	ATX<
vom # über	KNdA
vom _ #	H?1m
vom _ ab	QFa6
vom _ abgezogen	i@19
vom _ aufgehoben	CaA@
vom _ ausgeglichen	aCF8
vom _ bis	B7WU
vom _ haben	:BU[
vom _ ist	AeQK
vom _ januar	HbF:
vom _ juni	NfC4
vom _ kassiert	eD7>
vom _ mai	bQL1
vom _ nicht	?Ef6
vom _ restbetrag	E>cA
vom _ wird	ATX<
vom _ zu	?Bd?
vom _ über	KNdA
vom gehalt	d>F@
vom konto	qD8-
vom lohn	a5HM
vom none	@D9i
vom none #	@D9i
vom rundfunkbeitrag	J[V;
vom versicherten	@Cf:
vom versicherten zu	@Cf:
von # bis	HFAf
von # eur	S[9J
von # euro	T@3_
von # ¤	F[Y?
von _ #	oaA-
von _ arbeitgeber	dME?
von _ bank	@?fK
von _ bis	GE=g
von _ eur	S[9J
von _ euro	T@3_
von _ fristgerechten	IHaA
von _ karte	KM^:
von _ kaution	eA0L
von _ krankenkasse	7>Be
von _ kreditkarte	PES=
von _ liegt	<IXX
von _ monaten	FI@b
von _ pension	VDa>
von _ raten	-Dq3
von _ rente	gC?9
von _ versicherung	@Kc=
von _ zahlung	IEh4
von _ zuzahlung	A^P<
von _ ¤	F[Y?
von chf	cEE=
von chf #	cEE=
von den	;?TW
von der	[VT9
von der bank	?DQX
von der fristgerechten	IHaA
von der kaution	aG?B
von der krankenkasse	;AKa
von der pension	VDa>
von der rente	bGB>
von der zahlung	IEh4
von der zuzahlung	A^P<
von drei	5Gg<
von eur	=dK<
von eur #	=dK<
von ihnen	P6Ca
von ihnen liegt	<IXX
von ihnen zu	aGM=
von ihrem arbeitgeber	dME?
von ihrer	X;UC
von ihrer bank	JCk2
von ihrer kaution	[E4U
von ihrer kreditkarte	PES=
von ihrer rente	_GH@
von meinem	CKb@
von meinem konto	CKb@
von uns	@VE]
von zwei	KL9f
voor #	67;x
voor # #	>K?e
voor # februari	UJ<]
voor # januari	?J?f
voor _ #	g<*K
voor _ :	0;r1
voor _ administratie	<iJ1
voor _ belastingaangifte	=f:@
voor _ bestell	U?>[
voor _ betal	iB;G
voor _ betalen	5@k;
voor _ bezorger	DIc=
voor _ buren	Ea>M
voor _ douane	EbC>
voor _ eerst	gG?8
voor _ eigen	=^O<
voor _ factuur	i@;3
voor _ februari	UJ<]
voor _ hele	=_O8
voor _ helft	9Di>
voor _ incasso	;Gj;
voor _ januari	?J?f
voor _ kwartaal	XCU7
voor _ laatste	D_F>
voor _ machtig	YM>V
voor _ met	>H]Q
voor _ nieuwe	a?=P
voor _ reken	H*s4
voor _ staat	;JMZ
voor _ van	U=[5
voor _ volledige	Ea@A
voor _ werkgever	[>O=
voor _ ¤	e?:M
voor automatische	ANcE
voor automatische incasso	ANcE
voor betalen	=EUQ
voor de betal	bCAI
voor de bezorger	DIc=
voor de buren	Ea>M
voor de douane	EbC>
voor de helft	9Di>
voor deze	mOE"
voor deze factuur	i@;3
voor dit	SiG%
voor dit kwartaal	XCU7
voor een	VF>X
voor eigen	2^_6
voor eigen administratie	Kc=B
voor eigen reken	2Dm:
voor het	JlD:
voor het eerst	gG?8
voor het hele	=_O8
voor het volledige	Ea@A
voor je	=K>e
voor maart	bFJ4
voor reken	[5Y/
voor reken van	U=[5
voor reken werkgever	[>O=
voor te	dCN2
voor u	W5YC
voor uw	8kGC
voor uw administratie	<cQ4
voor uw belastingaangifte	=f:@
voor uw eigen	=^O<
voor uw machtig	YM>V
voor uw reken	19hN
voor voldaan	Q3g-
voor ¤	cJ>A
voor ¤ #	cJ>A
vooraankondig	lC37
vooraf	^EK8
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	5s3-
voorbeeldnota	2z1'
voordeel	8@PY
voordeel :	@EUQ
voordeel : #	BHb@
voordeel _ #	BHb@
voorgelegd	IF=b
voorheff	VIa5
voorlopige	9?eL
voorlopige aanslag	9?eL
voorrijkosten	,]+e
voorschot	,1kR
voorschotten	@9O^
voorschotten :	LEc3
voorschotten : ¤	PHW:
voorschotten _ #	;Il4
voorschotten _ het	WEP;
voorschotten _ ¤	PHW:
voorschotten dekten	WEP;
voorschotten dekten het	WEP;
voortaan	6CjH
voortaan _ via	AMaF
voortaan gemakkelijk	AMaF
voortaan gemakkelijk via	AMaF
voortaan zelf	?Nf;
voortijdig	H;p2
vooruitbetaald	n9>2
voorwaarden	C?Ab
vor _ einzahlung	N@h1
vor _ wird	VEc4
vor _ überweisen	MNa>
vor bitte	MNa>
vor bitte überweisen	MNa>
vor dem	=G;h
vor gast	cEI:
vor ort	N=6d
vor zahlschein	d>>D
vorau	a@QD
vorau zu	6BVU
vorauszahlung	;=M^
vorauszahlungen	82aQ
vorauszahlungen #	FJBa
vorauszahlungen :	OEZ>
vorauszahlungen wurden	:C_D
vorbei	BHbF
vorder	GbR9
vorder _ komen	EZ;X
vorder ingetrokken	?g9;
vorder is	cQB8
vorgang	;a6X
vorgelegt	@7i9
vorgelegten	aF@H
vorher	>@Hb
vorheriger	5:k:
vorheriger _ zero	5:k:
vorheriger saldo	>FcF
vorheriger saldo zero	>FcF
vorig	%3kP
vorig _ :	:>m2
vorig _ ¤	/6s@
vorig jaar	4;[R
vorig jaar :	:>m2
vorig saldo	/6s@
vorig saldo ¤	/6s@
vorige	"&~R
vorige _ :	;Fk:
vorige _ is	7Im7
vorige _ ontvangen	:NNb
vorige _ u	G4l6
vorige _ ¤	:Fi;
vorige factuur	"ExP
vorige factuur is	7Im7
vorige maand	9IPe
vorige nota	>Fj9
vorige rechnung	#IyD
vorige reken	7;Qa
vorjahr	W4[A
vorjahr _ ¤	/Ao9
vorjahr zero	/Ao9
vorjahr zero ¤	/Ao9
vorkasse	};;"
vorlage	>cC<
vorlegen	CDi6
vorlesungsbeginn	?D^J
vorliegende	L^K=
vormonat	"(xC
vorschreibung	DZ6R
vorschus	77ZW
vorstand	:T@[
vorstand hat	CbB;
vos _ !	HH@a
vos _ couvrent	jB>2
vos _ de	bEE?
vos _ factur	@KaJ
vos _ ne	8ZY8
vos _ seront	GH=d
vos _ sont	a@HG
vos _ à	>Dd?
vos acompt	a5Y?
vos archiv	Dd@?
vos coordonné	BFf<
vos cotisation	bB7G
vos document	E=aF
vos donné	7B<j
vos dossier	Ea=D
vos dossier ne	H_@K
vos droit	V>GR
vos frai	ZC^7
vos frai de	aEBC
vos mensualité	TK^9
vos paiement	aIG;
vos papier	JB4g
vos prochain factur	@KaJ
vos prélèvement	TNY>
vos soin	*<U_
vos taxe	=Kh;
vos trajet	OIa1
votre	]?TH
votre _ #	;@WY
votre _ :	K=J[
votre _ ;	>LG^
votre _ a	bGFF
votre _ annuelle	6IaQ
votre _ au	4bc/
votre _ avant	aHL?
votre _ bancaire	^HO9
votre _ chèque	jHM0
votre _ datant	DWZ9
votre _ directement	aNBG
votre _ du	Y@_:
votre _ enregistrée	eH@@
votre _ est	hJ6I
votre _ facture	,@pN
votre _ fibre	LNaA
votre _ hypothécaire	aGN0
votre _ la	VKU@
votre _ maladie	aH@J
votre _ merci	cJA<
votre _ n'est	8>bL
votre _ ne	><y%
votre _ nous	lKC3
votre _ par	WK@S
votre _ part	BG:c
votre _ particulier	XMS>
votre _ permanent	b@JD
votre _ perçu	bDEF
votre _ prend	4GkA
votre _ protection	]JJ?
votre _ préautorisé	EIa@
votre _ précédente	;KR[
votre _ qui	dKB<
votre _ reste	VMQ@
votre _ rien	S>>a
votre _ règle	eN>A
votre _ sans	aIZ0
votre _ sera	S>ZA
votre _ sur	?^6a
votre _ veuillez	ELaA
votre _ votre	HLd>
votre _ vous	=<Je
votre _ zero	yH(5
votre _ à	HFk0
votre _ étant	UY:;
votre abonnement	<AaQ
votre aide	BdH7
votre amende	YK[9
votre apl	PH[=
votre apl est	PH[=
votre assurance	?B^U
votre assurance nous	RKZ=
votre assureur	aDEE
votre assureur protection	]JJ?
votre avoir	d9K4
votre avoir #	OE[:
votre banque	I@cB
votre banque a	LL;_
votre banque le	:HEb
votre banque nous	b>O0
votre bien	?FVX
votre bon	[>a9
votre caisse maladie	aH@J
votre carte	T8Z?
votre carte bancaire	YHS8
votre carte de	9?k?
votre carte enregistrée	eH@@
votre carte le	aNGB
votre carte n'est	MMe=
votre charge	C?]O
votre charge #	3No7
votre charge :	VI]5
votre charge zero	nL46
votre chèque	R?YB
votre chèque de	UHZ8
votre coli	7>p<
votre commande	?bX7
votre compte	h>V,
votre compte :	gI4S
votre compte est	f7N,
votre compte le	kK;@
votre compte n'est	=@j4
votre compte par	aM@F
votre compte à	MH^;
votre compte étant	UY:;
votre compteur	?CQY
votre confiance	O=GZ
votre conseiller	CG:d
votre consommation	;f:U
votre contestation	>Z_4
votre contestation est	BYY:
votre contrat	9JQa
votre contrat de	9JVb
votre cotisation	7BfP
votre créancier hypothécaire	aGN0
votre crédit	b@R4
votre crédit de	dC?>
votre demande	08dN
votre demande de	;?aQ
votre dernière	/ApC
votre dernière facture	/ApC
votre dette	TaK;
votre dette est	iC7:
votre domiciliation	bI^%
votre dossier	W8aB
votre démission	DWZ9
votre démission datant	DWZ9
votre dépôt	V@RH
votre dépôt de	V@RH
votre employeur	j<J(
votre employeur ne	BEbA
votre employeur vous	>MdI
votre entreprise	QE[=
votre espace particulier	XMS>
votre facture	J1;f
votre facture de	CM=c
votre facture précédente	;KR[
votre fils	jF5?
votre impayé	EKAa
votre impayé est	EKAa
votre impôt	WC@V
votre ligne	<I<g
votre mandat	fC<H
votre mensualisation	>Ns,
votre mutualité	?Lh6
votre mutuelle a	VHU1
votre mutuelle nous	aLDC
votre mutuelle vous	?IQV
votre numéro	>B:g
votre numéro de	FE>a
votre paiement	X98b
votre paiement en	_L=P
votre paiement préautorisé	EIa@
votre part	[6=X
votre part votre	HLd>
votre pension	e=S'
votre prochain	WJZ9
votre prélèvement	^HS.
votre prélèvement du	HMa<
votre quote	EH<a
votre quote part	EH<a
votre relevé	?>7h
votre relevé de	C?7f
votre règlement	;;hL
votre règlement de	KM[=
votre règlement du	9MM^
votre référence	>L[T
votre régularisation	[I7W
votre résiliation	FLb@
votre troisième	XJU@
votre troisième chèque	XJU@
votre trop	bDEF
votre trop perçu	bDEF
votre versement	XE[4
votre virement	aBFO
votre virement permanent	aGQ8
voté	@JYU
voucher	b-WB
voucher #	6B5r
voucher _ #	aFT9
voucher _ the	YGa:
voucher sport	PCe2
vous	?[TN
vous _ annulé	NMa=
vous _ au	FMaH
vous _ choisi	O@MS
vous _ compté	g6AO
vous _ d'un	=[FX
vous _ du	?BEc
vous _ décommandé	J@f9
vous _ déjà	H;SV
vous _ désormai	AGcA
vous _ en	KHGe
vous _ enregistrée	O>Z@
vous _ et	GAd>
vous _ jusqu'au	?HAf
vous _ la	:PIY
vous _ le	B;M]
vous _ les	A@h<
vous _ me	8fX9
vous _ mensualisé	iE=?
vous _ nous	^N7D
vous _ par	a@N5
vous _ pas	5WUP
vous _ payer	9KaR
vous _ payé	@;TU
vous _ plus	AdF>
vous _ pour	dHF:
vous _ prélevé	cL=K
vous _ remboursé	JFb=
vous _ remi	<aII
vous _ remise	=SPR
vous _ rien	bQH-
vous _ réclamé	8fCM
vous _ résilier	MLf8
vous _ sous	C[?X
vous _ sur	<J]U
vous _ un	9D8j
vous _ une	X?LP
vous _ vie	AFf>
vous _ votre	QfV3
vous _ à	W?LN
vous _ été	?m;0
vous a	;WGZ
vous adressera	HCaC
vous annulé	LBe>
vous appartient	KIe;
vous appartient de	KIe;
vous autorisez	EKf<
vous avez choisi	O@MS
vous avez déjà	Z=RB
vous avez enregistrée	O>Z@
vous avez une	_GL;
vous bénéficiez	>Xa@
vous compte	>gC8
vous compte rien	>gC8
vous devez	4<aL
vous dispense	EaJ9
vous dispense pas	KEh9
vous disposez	@FXQ
vous est	]NC<
vous et	9>g?
vous gardez	[Mg4
vous incombe	@?j6
vous la	@DdF
vous la vie	AFf>
vous même	4BYU
vous n'avez	[T;N
vous n'avez pas	7]>[
vous n'avez plus	CaDE
vous n'avez rien	gAK3
vous n'êtes	@Jl0
vous n'êtes pas	@Ao/
vous ne	Ta(L
vous ne nous	_O<9
vous non	JAi6
vous non décommandé	J@f9
vous occupez	aEDC
vous occupez de	aEDC
vous ont	Df=7
vous ont été	Df=7
vous parviendra	BZ?Z
vous parviendra sous	C[?X
vous payez par	fG@3
vous pouvez	=XRO
vous pouvez la	I]>T
vous pouvez payer	;NXY
vous pouvez résilier	MLf8
vous prion	=WJR
vous prion de	=WJR
vous rembourse	?HMZ
vous remboursera	/Jx5
vous remboursera ensuite	HNa=
vous remboursera sur	>McI
vous remboursera une	ELaE
vous rembourseron	?Ff;
vous revient	@NbD
vous réglez	@JZO
vous rétracter	JJd;
vous sera	3K]N
vous sera adressé	:IOV
vous sera adressée	6V_D
vous sera facturé	IXX?
vous sera remise	C@RT
vous sont	8dI?
vous trouverez	<FEc
vous êtes	kAU"
vous êtes mensualisé	iE=?
vous êtes prélevé	cL=K
vr	QI]>
vr #	QI]>
vr # #	DJa@
vr _ #	DJa@
vraag	8DaK
vraag _ aan	EJj4
vraag de	@Il2
vraagt	7AXW
vragen	8[5[
vragen _ de	IKAa
vragen _ ¤	AJIa
vragen over	EH>d
vriendelijke	9A=g
vriendelijke groet	CFDa
vrijdag	P<5a
vrijdag #	@A?g
vrijgesteld	0lC=
vrijgesteld _ btw	H7De
vrijgesteld _ contributie	Ea?@
vrijgesteld van	1nF7
vrijgesteld van btw	H7De
vrijgesteld van contributie	Ea?@
vrijstell	=Ag=
vroom	9?7n
vs	Mh76
vto	E6^G
vto #	M6a?
vto # #	Q9c:
vto _ #	Q9c:
vu	<[6d
vuelve	]8a7
vuelve a	[9c8
vul	DJaB
vul de	GNa?
vuoi	TE@^
vve	<NSX
vve #	Q6g9
vve # a	Q6g9
vve _ a	Q6g9
vve de	G_?G
vvg	DF?b
válida	CbG8
válido	Ta<C
válido _ el	]Q:?
válido para	eO5<
válido para el	]Q:?
véhicule	8?^S
vétérinaire	EDFa
vía	h?2K
vía nómina	hE;5
vóór	4SLa
vóór #	4VNZ
vóór # #	@F:k
vóór # januari	9AFc
vóór # juni	=DPY
vóór # maart	3BaL
vóór # oktober	LLg9
vóór _ #	NE:b
vóór _ datum	BHaA
vóór _ januari	9AFc
vóór _ juni	=DPY
vóór _ maart	3BaL
vóór _ oktober	LLg9
vóór die	BHaE
vóór die datum	BHaA
w	NR*Y
w #	A?Fb
w _ ¤	<dD>
w v	FdD:
w v ¤	FdD:
wa	>A?e
waarborg	I:?a
waarborg _ u	aI<Q
waarborgsom	a.W0
waarborgsom _ u	7Gm<
waarde	>n/;
waarde op	ACGa
waardepeildatum	?CBc
wacht	0:bN
wage	a6PI
wage _ #	cMJ=
wagen	=E@f
wait	>A;h
waiv	'~C"
waiv _ a	CUX>
waiv _ fee	7gM8
waiv _ late	IRa?
waiv _ subscription	@d?<
waiv _ the	HaO>
waiv _ you	]9TH
waiv as	CUX>
waiv as a	CUX>
waiv the	DXY=
waiv the late	IRa?
waiv this	Da=C
waiv this fee	Da=C
waiv your	@d?<
waiv your subscription	@d?<
waive	=2r,
waive _ subscription	E:g;
waiver	@?aG
waiver _ #	DF?c
walk	EBFa
wall	BDDa
want	@E9n
war	1RF^
war _ möglich	HIc8
war _ nicht	HKa;
war leider	HKa;
war leider nicht	HKa;
war nicht	A=]Q
war nicht möglich	HIc8
ware	F?PV
waren	>?[K
warm	DE@d
warme	^6K@
warme maaltijden	a8L8
warn	;<0l
warn :	HE7i
warrant	CB4k
warranty	PgI1
warranty purpos	DAaD
wartet	<Bd?
wartung	T>1a
was	:P^P
was #	FI>c
was _ #	G>M[
was _ and	EhD,
was _ at	V?a8
was _ back	[IP>
was _ before	Fg?9
was _ by	N@YL
was _ de	Fc@:
was _ done	CdF<
was _ down	E<YK
was _ for	8Jj<
was _ in	C_:U
was _ nsf	GIi4
was _ on	M:QT
was _ outstand	=Dh4
was _ unpaid	CLaF
was _ when	_LM;
was _ ¤	gJ:>
was a	B<Bb
was approv	HaB@
was charg	jK;6
was charg ¤	jK;6
was declin	/Bt3
was declin for	BLd>
was declin so	EMf9
was due	>I9o
was due #	AJ<j
was ist	DLh8
was never	@j>=
was not	<9n:
was noth	:?dI
was noth outstand	=Dh4
was paid	^3?R
was paid on	c<L<
was read	ICDa
was refund	e==H
was refund to	e==H
was refus	,AoM
was return	@Ig?
was return nsf	GIi4
was return unpaid	CLaF
was sent	Je8B
was settl	PM]>
was too	DGj6
was turn	E<YK
was turn down	E<YK
was voor	Fc@:
was voor de	Fc@:
was wrong	M@_L
was ¤	N@SO
was ¤ #	N@SO
wash	@EHc
wasser	6<Rb
wasser _ #	EHIa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	FI?a
waste	7;8r
wastewater	?A?f
wat	6CIb
water	85Ko
water #	AKFd
water _ #	GJCa
water _ is	7MgN
water bill	>FN[
water sewerage	7MiE
waterbedrijf	?@Ya
waterschap	<;:k
waterschapsbelast	A6Jf
watersysteem	>>Ch
watersysteemheff	BB>g
watersysteemheff ingezetenen	FDGa
wattle	@EBd
way _ pay	CLg:
way to	CLg;
way to pay	CLg:
ways	;AFa
ways _ pay	<BI]
ways to	<BI]
ways to pay	<BI]
wc	XHR?
wc #	XHR?
wc # #	XHR?
wc _ #	XHR?
we _ #	a?LD
we _ accept	>aHH
we _ af	SF[<
we _ ask	HD@d
we _ be	>gH5
we _ bedrag	LF@a
we _ bill	ZAc/
we _ cancel	FI<d
we _ cancell	>^Z9
we _ card	<Cg9
we _ charg	^L?K
we _ credit	CaAE
we _ de	VBg+
we _ debit	aML@
we _ decid	ET[=
we _ dit	PC@V
we _ have	AE8k
we _ het	T;QL
we _ hold	[L]=
we _ in	W;W@
we _ it	=GRa
we _ januari	ZIO:
we _ longer	C[a2
we _ maand	aL?J
we _ no	9RXG
we _ not	19hO
we _ noth	BaCH
we _ op	bD3Q
we _ opnieuw	ZHT:
we _ pass	KMc;
we _ paying	^GL;
we _ present	eMI<
we _ quitte	cW:.
we _ refund	bDL>
we _ send	;Z<T
we _ the	JI.e
we _ this	Ua3O
we _ to	9AU_
we _ unable	>Me>
we _ waiv	?dC<
we _ you	?aKM
we _ your	;OYQ
we _ ¤	kE5D
we accept	<I5j
we agre	;JIg
we are	KF6j
we are paying	^GL;
we ask	@G:h
we ask for	EJDa
we bill	McM1
we bill you	Bf>:
we bill your	?Cf?
we can't	@CLa
we cannot	87l6
we charg	WMb7
we charge	AJ9k
we charge ¤	LO>c
we collect	uH9/
we collect ¤	cNAC
we could	7Im>
we could not	7In<
we couldn't	9CSY
we couldn't charge	=HSS
we de	F[a9
we did	YG@U
we do not	FHbA
we don't	=?RY
we eerst	?H^G
we elke	cNJ>
we elke maand	cNJ>
we geschrapt	@>d=
we geschrapt de	@>d=
we give	E@aN
we had	CH>b
we have	^aA<
we have bill	aEAC
we have cancell	>^Z9
we have credit	CaAE
we have decid	ET[=
we have had	ZIS=
we have on	aHT<
we have refund	cD@F
we have to	FFDe
we have waiv	?dC<
we have your	aT<B
we het	dF:M
we hold	QBi0
we hold for	ZMW>
we houden	cGG=
we keep for	YKR?
we may	KJ=c
we mee	bHB@
we mee in	bHB@
we need	9H?i
we niet	:?@d
we no	C[a2
we no longer	C[a2
we ontvangen	COd=
we op	mDG5
we op #	qF:1
we paid	=J=e
we proberen	@EPW
we proberen het	@EPW
we ran	YLW;
we receiv	.G5s
we receiv your	5K:k
we schrijven	a@5H
we schrijven de	eGA;
we schrijven het	cH?B
we send	ZL<[
we shall	hE<?
we staan	cW:.
we staan quitte	cW:.
we still	EH=d
we take	GAbB
we took	_O:Q
we tried	/DbP
we tried to	3G[W
we tried your	DIc=
we u	<c<H
we used	[LO7
we used ¤	[LO7
we vanaf	AMb@
we were	>LeA
we were unable	>Me>
we will accept	FLAf
we will collect	TL]5
we will not	@;XU
we will pass	KMc;
we will send	@]CL
we will take	gOF:
we withdrew	:Z[<
we'd	CH@h
we'll	u75C
we'll _ the	a<CO
we'll _ this	iL<?
we'll _ to	DJCb
we'll _ you	AGf@
we'll _ your	XK7S
we'll _ ¤	yL<*
we'll ask	aNAA
we'll bill	aMDB
we'll charge	tI4.
we'll charge the	aL9H
we'll collect	bMT9
we'll collect the	ROdA
we'll collect this	aMG@
we'll debit	mK72
we'll give	EMaC
we'll give you	FMc>
we'll have	ALFd
we'll have to	EMFa
we'll take	pC<7
we'll take the	aKN:
we'll take this	cN>K
we'll take ¤	oL@3
we're	G:4k
we're _ for	DIIa
we've	BS8c
we've _ your	?D?d
we've written	Ei:9
we've written off	KaH>
wear	DA<h
weather	=BDi
website	8?P^
webspace	AA>d
wechsel	AIh6
wechseln	@@aK
wed	@B>h
wed #	DK@b
wedd	8;?l
wederpartij	MGZ<
week _ #	RH@V
week _ it	aL@J
week by	aLBC
week ¤	?MKc
week ¤ #	?MKc
weekend	HLCa
weer	K)g@
weer _ bent	7Hh9
weer _ je	TK9Y
weer _ uw	cI>@
weer automatisch	8LdG
weer op	aKHA
weer open	;3fG
weer van	hH9?
weer van uw	cI>@
weer zoal	9E^I
weg	<mD=
weg _ bank	GKb>
weg en	E=aC
weg zur	GKb>
weg zur bank	GKb>
wegen	"gY9
wegen _ beiträge	KAaB
wegen _ betal	J;fI
wegen betalingsachterstand	H>e<
wegen dubbele	Fl51
wegen niet	J;fI
wegen niet betal	J;fI
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	H;p2
wegen widerspruch	F=f<
wegen zahlungsrückstand	HCc<
wegen zahlungsverzug	E@>c
wegenbelast	BeP7
weggooien	DgJ0
wegwerfen	AkC/
weil	U??a
weist	8aUI
weiter	a@NE
weiter _ #	aMEB
weiter zu	YJ[7
weitere	6;Ci
weitere aufforderung	BE>c
weiteren	ZI4R
weiterer	IOaD
weiterhin	70i?
weiterhin offen	>:gA
weiß	>DCd
weken	EC=f
weken na	LK@a
wel	E0]Q
wel !	lN38
welcome	8>:h
welfare	l8?8
welfare aziendale	XC]1
well	e04A
well done	j7?6
wenig	?GDa
weniger	3Br/
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	5:aS
wenn _ am	KOa?
wenn _ nicht	MK@a
wenn das	@JTU
wenn der	=DUR
wenn die	=Gs1
wenn sie	=<De
wenn sie am	KOa?
went	YZK>
went _ so	aZ>6
went out	=XB[
went through	lI97
went through on	bMAB
went up	BNc<
wer	38N^
wer den	;Im3
werd	6DJe
werd _ door	INj:
werd _ gelieve	JMm1
werd geweigerd	HNk8
werd geweigerd door	INj:
werd stopgezet	AGEa
werd stopgezet gelieve	LNl2
werden	D2cL
werden _ #	eK6D
werden _ ihrem	fM:E
werden bitte	JBi4
werden die	?LN^
werden nach	CDb@
werden nicht	=LOa
werden nur	@DaA
werden von	eHF8
werden von ihrem	fM:E
were	I;VX
were _ on	;LHh
were _ to	=KdE
were unable	>Me>
were unable to	>Me>
werfen	Ef<:
werfen _ diese	Fc>?
werfen sie	Ef<:
werfen sie diese	Fc>?
werk	>IZQ
werkbon	A@]P
werkdag	[H=V
werkdagen	??N_
werkelijke	<?aR
werkelijke kosten	<?aR
werkgever	~,J"
werkgever _ de	RKT?
werkgever _ deze	eJ;G
werkgever _ dit	dI>D
werkgever betaalt	a9N*
werkgever betaalt deze	dJ<G
werkgever houdt	aN>J
werkgever is	9Hh;
werkgever vergoedt	<JdA
werkstatt	C?OY
wert	+t91
wert der	6jF*
wessl	WHS@
west	B@Db
western	CEDa
wet	6@=l
weten	CDFa
wettelijk	>==e
wettelijke	AB)w
wettelijke _ verschuldigd	LK9f
wettelijke rente	CG2m
wexcombe	?DAd
wh	A=@e
what _ do	AEaC
what _ owe	aBDL
what is	AGaF
what to	AEaC
what to do	AEaC
what you	ACAe
what's	CH=b
whatever	DEAa
whatsapp	;@8g
when _ book	aJY9
when _ collect	[L^8
when i	BMGa
when the	VW:O
when you	Q;TM
when you book	]JY8
when your	AJbC
whenever	HLAa
whenever you	HLAa
where	6:S_
where _ appli	JJaA
where a	HIa>
whether	HL>c
which	M2^Q
which _ the	aFBR
which _ ¤	:KcF
which is	FLaH
which leav	9L_K
which leav ¤	;LeC
which pays	gH;?
which we	>AXS
which you	@EbE
whitcomb	CDBb
whitlock	DCBa
who	C@Ja
who _ by	HLb?
who _ paid	IJBa
who _ pay	VM?Z
who pay	GLf;
who pay by	HLb?
whole	aLBJ
whole _ this	[VE>
whole bill	hI;7
whole of	WSQ?
whole of this	[VE>
wholesale	CAFc
whose	9HXU
whose fees	IOb=
why	AJcD
why _ pay	AJcD
why not	AJcD
why not pay	AJcD
widerruf	3oG3
widerruf _ #	Kf<H
widerruf _ nach	KEh6
widerrufen	:IdA
widerrufen _ #	;;[M
widerrufen _ überweisen	MGh=
widerrufen am	;;[M
widerrufen am #	;;[M
widerrufen bitte	GBd>
widerrufen bitte überweisen	MGh=
widersprochen	<Ij7
widerspruch	68^R
widerspruch _ die	B=k2
widerspruch _ keine	@AK[
widerspruch _ nicht	C9PW
widerspruch gegen	HCr)
widerspruch hat	@AK[
widerspruch hat keine	@AK[
wie	k17T
wie _ ab	NJY?
wie _ heeft	?7cD
wie _ jahr	cI;C
wie _ per	eGG8
wie _ von	kM>8
wie besprochen	gB7E
wie gewohnt	gIM0
wie gewohnt ab	LKZ@
wie gewohnt von	hM@:
wie immer	kF7A
wie jede	cI;C
wie jede jahr	cI;C
wieder	?0]S
wieder _ gewohnt	<Ld@
wieder offen	AAg@
wieder wie	<Ld@
wieder wie gewohnt	<Ld@
wien	9@Eg
wien _ #	CKLa
wiesner	DAFc
wij _ af	Ue23
wij _ bedrag	>LYU
wij _ betal	@DVS
wij _ de	a9HH
wij _ deze	GXa5
wij _ dit	aX3E
wij _ geen	25q.
wij _ het	bADH
wij _ rente	GL7e
wij _ tien	eH;B
wij _ u	9NVS
wij _ uw	_;KA
wij _ van	Y=>a
wij _ zelf	h<?8
wij _ ¤	aHG:
wij af	GLa>
wij de	8?ZX
wij declareren	g@C4
wij declareren deze	]JN>
wij een	H>NX
wij gaan	=HAd
wij geen	DCaF
wij geven	7@f>
wij hebben de	=HN^
wij hebben uw	[HQ/
wij het	?C]O
wij het bedrag	?MYT
wij in	aa;0
wij in tien	eH;B
wij incasseren	g=N0
wij incasseren deze	=Fe<
wij incasseren het	cDB@
wij innen	m<84
wij konden	=Ih<
wij konden dit	DLbD
wij kunnen	?AL[
wij ontvangen	<IQc
wij op	BFaR
wij op #	9KJf
wij op de	UIf.
wij regelen	cL?=
wij schelden	FUV9
wij schelden u	FUV9
wij schrijven	qG;1
wij schrijven dit	tH;4
wij u	>DLZ
wij uw	FIBa
wij verzoeken	@D[O
wij verzoeken u	@D[O
wij vragen	Ah8?
wij wettelijke	GL7e
wij wettelijke rente	GL7e
wij zien	5a]1
wij zien af	<f<:
wij zijn	=><g
wijzigen	EE:c
wil	ELAa
wil _ deze	NOa@
wil je deze	NOa@
will	aECQ
will _ at	CNFb
will _ be	=DOZ
will _ charg	yKF,
will _ clos	>Gf?
will _ collect	^JZ0
will _ credit	@Lc>
will _ debit	tI:4
will _ deduct	kM1B
will _ draft	hHD:
will _ in	?P<^
will _ it	jE7C
will _ off	5KBn
will _ out	aLFA
will _ put	LLBa
will _ sent	6=Mb
will _ taken	NWX>
will _ the	WE?T
will _ this	kJ>>
will _ us	fK>=
will _ waiv	DDb@
will _ with	FMbA
will _ withdrawn	fK><
will _ you	6?UZ
will _ your	aHU<
will _ ¤	rJ57
will accept	FLAf
will be charg	yKF,
will be clos	>Gf?
will be collect	^JZ0
will be credit	@Lc>
will be debit	tI:4
will be deduct	kM1B
will be draft	hHD:
will be put	LLBa
will be sent	6=Mb
will be taken	NWX>
will be waiv	DDb@
will be withdrawn	fK><
will begin	GMaA
will charge	bND?
will charge ¤	bND?
will collect	XKa5
will collect on	?O_O
will collect ¤	lL?8
will deduct	aOBA
will follow	Cb5Q
will get	HKaA
will have	@HJa
will leave	hJA:
will leave your	hJA:
will not	3:^Z
will pass	KMc;
will pay	oI)S
will pay this	hL4S
will pay us	bMB>
will refund	=G^H
will refund you	=GZM
will send	Na>J
will take ¤	gOF:
wilt _ het	MO@_
wilt u het	MO@_
wim	<<@g
win	DHEa
win a	DHEa
wind	GFEc
window	G=0l
windscreen	_A@N
winkel	a2UE
winkel is	A?Cb
winter	538t
winterthur	:=>l
wir #	57T^
wir # %	@CNZ
wir # ¤	:=ZV
wir _ #	V8ES
wir _ %	@CNZ
wir _ :	8CaQ
wir _ ;	bIU1
wir _ alle	IIj6
wir _ am	xA4(
wir _ auf	9OB[
wir _ betrag	OI^5
wir _ dann	CEAa
wir _ dem	_[G/
wir _ den	fN?G
wir _ die	SQ_.
wir _ direkt	SIX8
wir _ eine	cI;H
wir _ erhalten	=Mf:
wir _ erlassen	B]N8
wir _ erst	TNaB
wir _ es	W<;_
wir _ für	@AaL
wir _ geld	FNBa
wir _ gewohnt	aM@I
wir _ ihn	aF=G
wir _ ihnen	<YMO
wir _ ihrer	oE64
wir _ leider	G@c@
wir _ mit	gF8M
wir _ nicht	20aL
wir _ nächsten	OK]?
wir _ rechnung	YGV?
wir _ sie	BD9i
wir _ taken	dGC<
wir _ um	FK;d
wir _ und	EY?W
wir _ uns	T@PL
wir _ verpflichtet	GD>b
wir _ wie	HK_>
wir _ zurück	Fb>@
wir _ ¤	W=QL
wir ab ;	NPb=
wir ab diesen	LObA
wir am	aBLA
wir auf	;P[F
wir ausgebucht	@cA;
wir bekommen	f=A;
wir belasten	fFA;
wir belasten ihre	aJEA
wir bereit	9A_Q
wir bitten	:HM[
wir bitten um	HL=b
wir buchen	fBR:
wir buchen den	jIB9
wir buchen nicht	=EVO
wir danken	?@WS
wir danken für	@AaL
wir dankend	=Mf:
wir dankend erhalten	=Mf:
wir das	]D?Q
wir das geld	FNBa
wir den beitrag	UG^;
wir den betrag	OI^5
wir die	C?VY
wir die nächsten	OK]?
wir dir	F?XQ
wir direkt	eH;>
wir erhalten	CHl0
wir erlauben	QG@V
wir erlauben uns	QG@V
wir ersuchen	AKBa
wir fordern	KGAa
wir fordern sie	KGAa
wir freuen	aIAC
wir freuen uns	aIAC
wir haben	XT@S
wir haben die	bQ=>
wir hiermit	Fb>@
wir hiermit zurück	Fb>@
wir ihnen alle	IIj6
wir ihnen erlassen	B]N8
wir ihrem	j;B4
wir ihrer	aDAA
wir in	WIa>
wir konnten	8Bs(
wir können	I7ZX
wir leider	N<]L
wir mit	fZA,
wir mit dem	a[G/
wir nicht	/^JW
wir nur	BDf:
wir rechnen	gJ>>
wir rechnen direkt	eK:B
wir setzen	BCEc
wir sind	WB?Y
wir uns	^B9S
wir uns am	aNH>
wir verzichten	@aN1
wir verzichten auf	@aN1
wir von	Z:SC
wir von der	@BaO
wir von ihrer	hH<9
wir wie	hK;:
wir wie gewohnt	aM@I
wir wieder	<Ld@
wir wieder wie	<Ld@
wir ziehen	Z:g.
wir ziehen den	aFN;
wir ziehen die	[HT=
wir zum	aLG@
wir zur	cB?C
wir zurück	:k69
wird	aMFC
wird _ #	kA7G
wird _ abgebucht	A4f4
wird _ am	fJA>
wird _ betrag	BKf=
wird _ dem	dE4I
wird _ den	[G>P
wird _ der	N<NP
wird _ die	Kb=P
wird _ eine	Ha?H
wird _ einziehungsauftrag	aHE@
wird _ erhoben	;a5Y
wird _ forderung	<?cH
wird _ fälligkeitstag	aMFE
wird _ gewohnt	bJBA
wird _ ihrem	qA3=
wird _ ihrer	iC;?
wird _ mehr	CQg6
wird _ mit	DAd=
wird _ nicht	F7h<
wird _ rechnung	UX8[
wird _ sobald	@>j2
wird _ und	K;_J
wird _ vertrag	C=aC
wird _ von	a=6V
wird _ zum	?>e@
wird abgebucht	y=2,
wird am	nE?7
wird am #	mDA7
wird auf	;]7a
wird aufgehoben	<mJ%
wird aufgehoben eine	Ha?H
wird automatisch	cJ>@
wird das	;DS[
wird der	9;fM
wird der betrag	BKf=
wird der vertrag	C=aC
wird die	10Nc
wird die forderung	<?cH
wird diese	aNAK
wird diese rechnung	aNAK
wird eingezogen	aK<H
wird erst	E?m0
wird hiermit	CN^<
wird ihnen	<eG<
wird ihrer	aGCH
wird in	[]F3
wird mit	n>=;
wird mit dem	lF67
wird mit ihrem	hG:C
wird mit ihrer	aG@I
wird mittel	aHC@
wird mittel einziehungsauftrag	aHE@
wird nicht	+aaJ
wird nicht erhoben	Ah>5
wird nicht mehr	CQg6
wird nicht mit	=Ag?
wird verzichtet	Ce=;
wird vom	bG@=
wird von	f=2S
wird von der	ZB8X
wird von ihrem	hC=B
wird von ihrer	^IJ@
wird wie	eJ@@
wird wie gewohnt	bJBA
wird zum	hI??
wirksam	<^JK
wirkung	;;[O
wisselgeld	S?c8
with	O?K]
with _ and	>FdF
with _ bank	DNf:
with _ by	WI>X
with _ card	=IK]
with _ cash	nL:0
with _ cheque	XJa;
with _ direct	cKAL
with _ for	LLd4
with _ has	?HL]
with _ interest	LKe<
with _ is	9FYW
with _ may	KNg;
with _ next	;AcG
with _ of	DMKa
with _ on	2DTc
with _ pay	hMJ8
with _ rest	?Ml0
with _ thank	G]>Q
with _ the	TEV<
with _ ¤	aL<D
with a	YG8W
with it	EKCa
with no interest	LKe<
with our	G]>Q
with our thank	G]>Q
with payment	D@NX
with thank	^=c/
with thank #	^J>E
with thank :	aMT5
with thank cash	nL:0
with thank the	TEW:
with thank ¤	_L>D
with us	]?GP
with us direct	eLB:
with us has	?HL]
with us is	:F^Q
with your bank	DNf:
with your check	FGaB
with your next	=CaH
with ¤	?NIc
with ¤ #	?NIc
withdraw	:LXV
withdraw from	INb?
withdraw from your	INb?
withdrawal	XSO>
withdrawal #	ZCY:
withdrawal # #	ZCY:
withdrawal _ #	ZCY:
withdrawn	>~4"
withdrawn _ #	]L?K
withdrawn _ your	K_B>
withdrawn and	Eg9?
withdrew	:Z[<
withheld	U8CS
withheld from	^=NB
within _ days	AMbD
within five	IGi6
without	K7/r
without _ :	LEc>
without _ notice	aHEG
without a	CE<d
without further	^E?N
without further notice	aHFF
wk	=PKX
wk #	:SOR
wlz	^L@H
wochen	9>Hc
wochen _ und	GNaB
wochen vor	FIb@
woensdag	X@;Y
wohnbau	<?Cf
wohnfläche	=?@f
wohnung	@Q3j
wohnung #	AABg
wohnung _ #	B?@d
wollen	GE=c
wolter	;==k
won't	6a;[
won't _ charg	KcA<
won't _ you	LW^<
won't be	@a8U
won't be charg	KcA<
woning	76Ig
woningcorporatie	aLQ9
woningcorporatie betaalt	aLQ9
wood	@:Bi
woonsticht	@@Ad
worden	5FfH
worden _ aan	HG?a
worden gemeld	LH=d
worden ingehouden	=FTT
worden ingehouden op	=GSU
worden niet	GTV8
worden u	EAg:
worden verrekend	FKe;
worden voldaan	3Bk@
worden voorgelegd	IF=b
wordt	g3]0
wordt _ #	NJ;a
wordt _ automatisch	=Gg<
wordt _ bedrag	AMg8
wordt _ berekend	FEa?
wordt _ bij	=H^I
wordt _ de	hL8A
wordt _ in	dG5U
wordt _ jaar	dD=F
wordt _ met	U?XA
wordt _ niet	VIO?
wordt _ op	gDH8
wordt _ uw	hJ6@
wordt _ van	T:a;
wordt _ vijf	aM@G
wordt afgeschreven	oB77
wordt automatisch	gK:G
wordt automatisch afgeschreven	aL@L
wordt belast	cF<@
wordt de	QK>^
wordt dit	O;PW
wordt door	bJ?@
wordt gewoon	FEa?
wordt gewoon berekend	FEa?
wordt geïncasseerd	kI;?
wordt geïnd	dG;>
wordt het	9KYY
wordt het bedrag	AMg8
wordt in	gK8G
wordt in vijf	aM@G
wordt ingehouden	bJ8M
wordt ingehouden op	fK<B
wordt maandelijk	fC9<
wordt niet	(<~5
wordt niet automatisch	=Gg<
wordt niet geïncasseerd	CJaH
wordt op	SL=Y
wordt op de	cN@C
wordt rond	aMBA
wordt uw	@Dm/
wordt van	aN?L
wordt van uw	aN?L
wordt verrekend	FDa>
work	2R7m
work _ #	?GId
work out	CC8i
worker	V?V=
worker _ carrier	NEX@
worker comp	NEX@
worker comp carrier	NEX@
worker compensation	XHR?
worth	?_?H
would	7BAn
woz	88:o
woz _ op	ACGa
woz waarde	;:>k
woz waarde op	ACGa
wrist	BBCd
writ	A?De
write	=*mB
write _ account	EKaC
write the	GN9f
write to	FE>f
write your	IJaC
write your account	LLk4
written	=~"%
written _ #	;iD8
written _ by	CcB?
written _ the	DeE;
written _ this	GaB?
written off	?~%%
written off by	CcB?
written off the	DeE;
written off this	GaB?
wrong	;YMO
wrong _ on	GUZ>
wrong and	KVW=
wrong vat	OFb?
wt	DM^?
wt #	DM^?
wunsch	6@x%
wurde	J_T<
wurde _ #	?0aP
wurde _ am	@;XS
wurde _ beglichen	fD=G
wurde _ der	XQ[+
wurde _ die	<dP8
wurde _ es	7fS7
wurde _ ihrer	DDf;
wurde _ rechnung	?Ua@
wurde _ und	Ca>Z
wurde abgelehnt	@DXM
wurde abgewiesen	A;d?
wurde am	>2_L
wurde am #	>2_L
wurde bei	jB8C
wurde bei der	jB8C
wurde belastet	bB:B
wurde bereit	gE9G
wurde die	>KSX
wurde durch	Dd=F
wurde durch die	Eb>G
wurde eingestellt	>m59
wurde ihnen	2_QG
wurde ihnen am	@;XS
wurde ihrer	c@>D
wurde irrtümlich	CcC;
wurde mit	kZ-9
wurde mit der	aB@J
wurde nicht	F8gF
wurde storniert	3dFF
wurde verrechnet	@Jd@
wurde vollständig	d?AI
wurde von	;An=
wurde von der	=Ji;
wurde von ihrer	DDf;
wurden	X>^;
wurden aus	Z,e4
während	?GH^
währung	@B?d
wären	3IiC
x	:@:x
x #	CEEg
x _ #	LF8f
x _ à	GGBd
x ¤	PF8a
x ¤ #	PF8a
xcg	9G@f
xcg #	9G@f
ximena	>?Ah
xx	Y@=P
xx xxx	AKIa
xxx	4=>p
xxx xx	@JIb
xxxx	V[E;
xxxx #	WaF8
xxxx _ #	ADEa
y	GC@m
y #	[C8T
y # de	aJAC
y _ #	>?UZ
y _ a	B=XQ
y _ al	<;XW
y _ cargará	bNEA
y _ de	L<L]
y _ del	1>bF
y _ despué	BIc<
y _ deuda	bM<O
y _ el	Q>]E
y _ en	@Jn6
y _ esta	JFaA
y _ expediente	aFa<
y _ la	J>dD
y _ lo	8D]U
y _ no	M[>W
y _ paga	YLR<
y _ por	Ee;?
y _ que	HKAa
y _ requiere	^=DK
y _ resto	bH<H
y _ se	Rk65
y _ un	FCr+
y _ ¤	?@?e
y a	LC>d
y ahorre	CFd>
y ahorre un	IHa>
y el	]?BQ
y el expediente	aFa<
y el resto	bH<H
y entregar	ILc:
y entregar en	KM^?
y evite	>HaP
y fecha	5De?
y firme	=Ge<
y hasta	IBd?
y la deuda	bM<O
y le	?o-B
y lo	a@9V
y no se	Ak:3
y olvídese	HKaB
y olvídese de	HKaB
y pague	GHf9
y retirada	C=Bf
y se cargará	bNEA
y sustituye	E<iA
y sustituye a	KCaF
y sustituye al	D>cC
y transferencia	BL>b
y ya	T[;T
ya _ :	4Fn5
ya _ en	aI?N
ya _ ha	cBDD
ya _ lo	cFL2
ya _ paga	5@o7
ya _ pagada	fI@:
ya _ por	WC=Z
ya _ se	-T^K
ya abonado	DLe=
ya abonado :	DLe=
ya descontada	>HOY
ya está	U>0^
ya está pagada	gKB9
ya fue	eF:D
ya lo	dB3K
ya no	"c^D
ya no paga	5@o7
ya no se	-T^K
ya nos	tI.6
ya nos ha	jL5D
ya pagó	CA;f
ya realizó	ECd@
ya restado	DGb?
ya se ha	>LbK
yann	=;>j
yannick	@=Ad
yape	c<;E
yard	?G>g
yd	?BFd
year	BG?k
year #	MD:c
year :	/IaP
year : ¤	/IaO
year ;	IMaB
year _ #	NE9a
year _ assessment	HK@_
year _ been	aJM;
year _ the	GIAc
year _ you	WIb<
year _ your	XO_=
year _ zero	^[7<
year _ ¤	*BW[
year and	CJ=i
year ended	EGEa
year ended #	EGEa
year has	TI^4
year has been	aJM;
year is	PG@]
year of	=KVV
year of assessment	HK@_
year ¤	]Z4M
year ¤ #	JNCa
year ¤ zero	^[7<
year's subscription	?WWC
yellow	FJFa
yes	XE,d
yet	%NWT
yet _ in	7:j5
yet paid	>=YL
yet receiv	MLk4
yildiz	A@Cb
yo	5B;j
you	KGIa
you !	9GCj
you #	EM9h
you # days	MNAa
you :	FIj6
you : #	8Nk6
you : ¤	5K_K
you _ #	%?jN
you _ :	LFb9
you _ a	6D^P
you _ after	89n7
you _ and	HIaF
you _ any	NNa?
you _ be	FV?a
you _ before	Uc:>
you _ by	iHE5
you _ charg	BKi4
you _ choos	EGBa
you _ cover	aK=G
you _ days	MNAa
you _ do	dLBB
you _ down	INd=
you _ enroll	gI9<
you _ error	Ia@C
you _ for	VV=U
you _ had	[LV?
you _ has	:CcP
you _ in	P>SR
you _ information	Z[9D
you _ it	@T9e
you _ late	ON@a
you _ left	8FaL
you _ longer	Gc<A
you _ make	KHa?
you _ me	EIFa
you _ need	_G?H
you _ new	=hA7
you _ not	1ZXP
you _ noth	oP27
you _ notice	KMaC
you _ on	;IYW
you _ our	HFAb
you _ paid	J7M]
you _ pay	1FaV
you _ pension	L]T9
you _ requir	AOJa
you _ responsible	DGf:
you _ see	aG@A
you _ settl	?HM[
you _ the	]@KM
you _ this	5a[D
you _ to	,>aX
you _ up	:KYT
you _ us	c9FG
you _ with	a?IE
you _ within	H^:T
you _ you	8DVR
you _ your	Faa8
you a new	HbF:
you about	IIAa
you already	7ZQV
you already pay	>MeE
you and	HE>e
you are	K>dB
you are enroll	gI9<
you are not	6E^M
you are requir	AOJa
you at	GMd?
you book	]JY8
you can see	aG@A
you cancell	AYZ;
you cancell your	FJeA
you chang	@a>F
you chose	<ITa
you do not	:Ue;
you don't	a@;U
you don't need	_G?H
you don't pay	;GOZ
you drop	;EhC
you drop in	KLc=
you expir	CNc=
you expir #	CNc=
you for	PaO<
you for choos	EGBa
you for information	Z[9D
you for the	cME<
you for your	MaW<
you gave us	dMB=
you had	U@IR
you have	<AS]
you have a	?K_K
you have left	8FaL
you have no	MG?^
you have not	I]7_
you have noth	aR?@
you have paid	N6QU
you have settl	?HM[
you have ¤	=FaR
you haven't	@H?b
you hold with	YGW8
you in	=^<T
you in error	Ia@C
you keep with	]JP;
you like	CL=d
you may	=BYR
you must	=LXR
you must pay	>McC
you never	>MTS
you new	MNd<
you new charg	MNd<
you no	Ec<C
you no longer	Gc<A
you on	]5MK
you on #	>B^O
you on the	c?7H
you only	aKL=
you order	fA8<
you owe	N6Ia
you owe #	6JaN
you owe :	1Nr1
you owe noth	eI:F
you owe us	e5?B
you owe ¤	[G@U
you owed	WF:Z
you paid	5JS^
you pay	cFDK
you pay :	XLR6
you pay by	kHG-
you pay this	<Hk7
you receive	JaW;
you resign	EWX>
you said	@IDb
you should	EDAa
you still	GKAa
you take	GJbB
you the	TX5U
you this	gE@5
you to do	aNKA
you to pay	@EN[
you transfer this	IIaC
you twice	FaE?
you were	C@8l
you when	LKa@
you will	<HBf
you will get	HKaA
you work	TLW@
you work for	TLW@
you would	@GVW
you your	=KcB
you ¤	9BMa
you ¤ #	9BMa
you'd	7GXT
you'd _ we	IMc=
you'd rather	:JZN
you'd rather we	IMc=
you'll	7EO]
you're	U;&i
you're _ up	gM3I
you're all	lM3<
you're not	>D:f
you're on	<JI^
you've	6?a]
you've _ paid	HMaB
you've _ your	9BdS
you've already	KNc:
you've already paid	KNc:
you've been	?I>e
you've had	AF@c
you've made	COcE
you've paid	<KIa
your # refund	[LO7
your _ !	6=4o
your _ #	U8CV
your _ :	5AQh
your _ ;	?V]L
your _ account	kEN4
your _ after	[LX2
your _ again	XI;S
your _ agreement	BLDa
your _ at	NG;a
your _ away	aNCA
your _ back	HGe;
your _ balance	^=U@
your _ before	NDg7
your _ bounc	FLcF
your _ came	<GaP
your _ certificate	SE=X
your _ check	>@WV
your _ claim	@IQW
your _ code	ZG_:
your _ company	]>IG
your _ credit	_L<J
your _ debit	NCi:
your _ deposit	cHV0
your _ did	BNf:
your _ direct	Z@AQ
your _ does	?Gl6
your _ dropp	=JgJ
your _ each	dJ@A
your _ fee	d[B=
your _ fund	SL=W
your _ have	O@a:
your _ instalment	gIY6
your _ insurer	jIA2
your _ invoice	5Jo4
your _ is	^>CT
your _ isn't	=DOZ
your _ licence	MMc>
your _ mandate	hD;9
your _ monthly	bIP4
your _ mother's	VXO=
your _ no	O<SL
your _ number	?AaK
your _ of	QaQ=
your _ once	>Mg:
your _ only	[_78
your _ or	<KTa
your _ order	T@QJ
your _ paid	gL)L
your _ pay	IHs2
your _ payment	T=JT
your _ plan	bFW2
your _ please	WL]>
your _ premium	>F]O
your _ read	:Lo/
your _ record	<aR=
your _ refund	[LO7
your _ refus	<LUU
your _ renew	bJJA
your _ return	:TPS
your _ said	?LP[
your _ scheme	;KZ]
your _ security	eL;B
your _ settl	iF8>
your _ so	6BgN
your _ statement	7GWT
your _ tax	DFGa
your _ tell	@IdB
your _ the	LEgA
your _ this	TWT9
your _ to	,@oA
your _ trial	NJb>
your _ turn	VIe3
your _ under	dK@=
your _ until	CLaE
your _ up	;IXM
your _ we	O?XP
your _ went	cK>A
your _ will	_@OC
your _ within	DaQ=
your _ you	EbU5
your _ ¤	n3<@
your account	YMa3
your account as	?LaP
your account ending	gJF=
your account for	@FaC
your account from	KEb?
your account has	DNc?
your account is	hBP3
your account number	EFt-
your account on	cER:
your account to	?FXQ
your account up	<IYL
your account will	hD;C
your agent	LK?a
your annual debit	ZMY;
your app	RN[@
your appeal	:iL0
your appeal has	IZU7
your appeal was	GWZ9
your application	;NQS
your application for	;NMX
your autopay	eIP4
your autopay payment	eKL7
your balance	n4=A
your balance ¤	y@."
your bank	KGdD
your bank #	VI7Q
your bank account	]LX2
your bank again	^K<L
your bank has	BLAc
your bank or	BNdG
your bank refus	<LUU
your bank said	@MTZ
your bank tell	FIeC
your bank to	@NcE
your bank turn	VIe3
your bank will	OI>]
your banker	]JR@
your banker for	]JR@
your benefit	OHk,
your bill	+>oK
your bill until	DLaC
your book	30,x
your busines	g9:@
your cancell	F@aR
your car	BF?e
your card ending	MJ;[
your card has	>LdD
your card so	:Hj4
your card was	cIP/
your check	RHh5
your check account	aMM=
your cheque	G6n9
your cheque for	S>Z@
your cheque has	YHS8
your cheque to	=Hm.
your child's	9_@S
your claim	SW?T
your complaint	7Ta-
your cost	HMa@
your course after	INb?
your cover	@LNa
your credit	V7MQ
your credit card	YKS;
your credit of	FKaD
your credit ¤	S@U6
your current account	bJF<
your custom	C;<d
your daughter	eNA<
your deductible	>JP]
your denplan	YJU:
your denplan monthly	YJU:
your deposit	d:W5
your deposit of	F?UR
your direct	CBhB
your direct debit	CBhB
your electricity	@CBa
your electricity bill	ACBa
your employer	l:Q-
your employer has	dGF7
your employer no	?GOY
your employer pays	gH;>
your employer settl	_J@J
your employer's	HLa<
your enrolment	aKD>
your escrow	XFN:
your escrow account	XFN:
your family	eF<?
your fees	?Jc>
your file	Da?@
your final bill	[HU:
your first	N=>a
your first payment	SM?Z
your free	PKb>
your free trial	NJb>
your fund	CJf:
your gas	BE@c
your gift	P[N=
your good	GLe:
your ground	WLW9
your ground rent	WLW9
your guarantee	<<g@
your half	BIAa
your health plan	[IO9
your hospital	D_>F
your information	fK>:
your instalment will	aNKA
your insurance	I<QX
your insurance company	eBI7
your insurance has	9FPa
your insurer pays	;N=i
your invoice	b=>D
your january	_H5K
your landlord	V>b#
your landlord pays	KIa8
your landlord settl	aG@A
your last bill	/FfF
your last direct	aMX8
your last payment	_LU6
your late mother's	VXO=
your lender	JGa1
your lender will	QGT<
your licence	?WCa
your loan	@Og>
your membership	dDGH
your meter	CO>a
your mind	BW?P
your minimum	ON@Z
your minimum payment	ON@Z
your mother is	aLEA
your name	=EAg
your new balance	>KUT
your new direct	]MK@
your next bill	?]HN
your next statement	;HeD
your no	@IQW
your no claim	@IQW
your november	=I]L
your old	>9dN
your order was	Le><
your own	A>cD
your part	9KfC
your pay	oGO/
your payment	J7^I
your payment detail	IMaA
your payment for	ZIS=
your payment has	aHG9
your payment is	?HTR
your payment of	5<gE
your pension	lH5=
your phone	@K9f
your plan	;HOa
your plan by	HNaA
your policy	<EQ^
your previou	5Jl8
your previou invoice	5Jl8
your receipt	EBg>
your record	NZQ9
your record only	Ya9?
your record return	H@j4
your registration	@KDa
your rent is	YM;X
your request	C<m6
your responsibility	:COa
your return	C@?c
your right	@BTX
your right to	NEaC
your salary	bIEC
your saved	eMD>
your saved card	eMD>
your security	ZLY=
your security deposit	ZLY=
your share	ND?a
your sincerely	ACDa
your social	eL;B
your social security	eL;B
your sponsor's	DZ[=
your statement	HYa=
your stay	YH>P
your subscription	ZZP7
your subscription renew	kLA5
your subscription this	?S]=
your supplement	gA?9
your supply	FJEa
your tariff	FFBb
your tax	ObK<
your tax code	]K[7
your tax return	C]?O
your taxe	MF^8
your tenancy deposit	RMZ@
your to	<Hw,
your to pay	>Hx&
your total	aH@D
your tv	TO_<
your tv licence	TO_<
your union	WMW=
your union subscription	WMW=
your universal	aLD?
your universal credit	aLD?
your visa	ZF]8
your wage	W8QM
your yearly	XId>
your ¤	:HKa
your ¤ #	:HKa
yourself	<BPZ
z	=@bF
za	;>>l
zaak	3OZY
zaal	@@Ad
zahlart	j:S,
zahlart :	S<W<
zahlart : ls	NFX7
zahlart : sepa	_K@F
zahlart : überweisung	<Hk3
zahlart _ ls	NFX7
zahlart _ sepa	_K@F
zahlart _ überweisung	<Hk3
zahlbar	4<gK
zahlbar _ #	R<b<
zahlbar _ :	CK<d
zahlbar an	>K9f
zahlbar auch	9GZO
zahlbar bis	U@JP
zahlbar bis #	Z@VB
zahlbar durch	4A8m
zahlbar in	@L8i
zahlbar mit	<Ke;
zahlbar sofort	9>t-
zahlbetrag	MQY7
zahlbetrag #	3@n?
zahlbetrag # ¤	3@n?
zahlbetrag _ ¤	r839
zahlbetrag zero	w@(B
zahlbetrag zero ¤	w@(B
zahlen	F@TU
zahlen #	,8aL
zahlen # ¤	-9dI
zahlen :	Y:a"
zahlen : #	"Gz5
zahlen : nicht	z?"3
zahlen _ #	"CsH
zahlen _ :	7KaN
zahlen _ eur	rH-A
zahlen _ nicht	yd"1
zahlen _ nur	I4p<
zahlen _ ¤	d:IF
zahlen bis	>HJa
zahlen haben	aLAB
zahlen haben sie	aLAB
zahlen nicht	gJ8B
zahlen sie	*OXW
zahlen sie nicht	Ck6A
zahlen sie nur	I4p<
zahlen zero	zF'8
zahlen zero ¤	vK*<
zahlender	SE<_
zahlender _ zero	dHB7
zahlender betrag	UF?V
zahlender betrag zero	dHB7
zahler	lA;7
zahlschein	;-W[
zahlschein nicht	=Gg;
zahlscheingebühr	-Cu2
zahlst	4MhD
zahlst du	4MhD
zahlstatu	N?Y3
zahlstatu :	N?Y3
zahlt	w9G%
zahlt #	2HWR
zahlt # ¤	:IOW
zahlt _ an	aL?C
zahlt _ die	>Mg<
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	:IOW
zahlt das	=Ml9
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	UFZ8
zahlt die	hI5?
zahlt direkt	aL?C
zahlt direkt an	aL?C
zahlt nicht	^GH9
zahlt nur	6Co3
zahlteil	<?7h
zahlung	X>YA
zahlung #	WKR=
zahlung # ¤	WKR=
zahlung :	lDM.
zahlung : #	>L[I
zahlung : bar	XLU5
zahlung _ #	G5M_
zahlung _ am	aL6T
zahlung _ auf	HHo*
zahlung _ aufgehoben	@:PW
zahlung _ aus	BEb=
zahlung _ automatisch	aO?K
zahlung _ bar	XLU5
zahlung _ die	8AVZ
zahlung _ dieser	aLBB
zahlung _ ebill	ZKL>
zahlung _ lastschrift	XLZ5
zahlung _ letzten	ELc?
zahlung _ nicht	HUY:
zahlung _ paypal	fJ=8
zahlung _ ¤	gJ@<
zahlung bestimmt	7fAD
zahlung bis	BL9i
zahlung bis #	JM;f
zahlung bitte	IJ=b
zahlung der	HKb;
zahlung des	=JbD
zahlung eingegangen	P?a2
zahlung erfolgt	q537
zahlung erforderlich	1l;F
zahlung frei	DDf=
zahlung ist	YQN>
zahlung ist nicht	^Y:J
zahlung mit	3EiK
zahlung nicht	>9[N
zahlung nicht auf	HHo*
zahlung nicht aufgehoben	@:PW
zahlung noch	6Dj;
zahlung noch nicht	6Dj;
zahlung per	oC>#
zahlung per paypal	fJ=8
zahlung steht	BEb=
zahlung steht aus	BEb=
zahlung verwenden	[T3:
zahlung vom	^6R2
zahlung vom #	^6R2
zahlung von	>FXO
zahlung von #	@GaD
zahlung wird	ACc7
zahlung zero	kN4L
zahlung zero ¤	kN4L
zahlung zu	cL=F
zahlung zu dieser	cL=F
zahlung zur	>LeA
zahlung über	UI:Z
zahlungen	08q?
zahlungen _ meinem	CKb@
zahlungen von	CKb@
zahlungen von meinem	CKb@
zahlungsart	d?KA
zahlungsart :	R@RI
zahlungsart : paypal	?Bf0
zahlungsart : sepa	eL9B
zahlungsart : vorkasse	]LO:
zahlungsart : überweisung	3CXT
zahlungsart _ paypal	?Bf0
zahlungsart _ sepa	eL9B
zahlungsart _ vorkasse	]LO:
zahlungsart _ überweisung	3CXT
zahlungsaufforderung	-fa5
zahlungsbedingungen	??:e
zahlungsbefehl	:<;g
zahlungsbefehl _ #	;?>f
zahlungseingang	R/ZJ
zahlungseingang :	KJ[>
zahlungseingang _ nicht	3Im:
zahlungseingang _ verbucht	m>28
zahlungserinnerung	35aM
zahlungsfrist	5>Bg
zahlungsfrist :	CJ:e
zahlungsfrist : #	EK>b
zahlungsfrist _ #	EK>b
zahlungspflicht	8m6J
zahlungsrückstand	HCc<
zahlungsstatu	WFa3
zahlungsstatu :	WFa3
zahlungstermin	9@?e
zahlungsverzug	==9k
zahlungsverzug berechnen	EK?a
zahlungsverzug berechnen wir	EK?a
zahlungsweise	R5KN
zahlungsweise :	X?IM
zahlungsweise : bankeinzug	fI::
zahlungsweise : rechnung	5BHa
zahlungsweise : selbstzahler	@Id9
zahlungsweise _ bankeinzug	fI::
zahlungsweise _ rechnung	5BHa
zahlungsweise _ selbstzahler	@Id9
zahlungsziel	.>0u
zahlungsziel #	>HAb
zahlungsziel :	>K?e
zahlungsziel : #	>K?e
zahlungsziel _ #	>K?e
zahlweg	VHS?
zahlweg :	VHS?
zahlweise	Y<FJ
zahlweise :	WHV8
zahn	7B<o
zahn #	8D>m
zahnreinigung	@BDg
zahnspange	]KM8
zahnärztin	@;Bg
zal	_F:a
zanchetta	=CBd
zanon	E@Ea
zaragoza	ABCc
zat	@a=M
zaterdag	8;?l
zaterdag #	>ECd
ze	N;@a
ze aan	FMa@
zeggen	DH?c
zehn	AAcC
zehn jahre	ECaD
zeit	;:8m
zeitraum	:EAd
zeitraum _ #	CJEb
zelf	96hQ
zelf _ #	GKaB
zelf _ betalen	EKc8
zelf _ bij	9Cv(
zelf _ geen	@Kc<
zelf _ over	aLX6
zelf _ reken	aCM:
zelf _ te	8CWX
zelf aan	HIk6
zelf af	ZJ?R
zelf betaalt	HNb:
zelf betalen	Z<PG
zelf de	?KQV
zelf geen	hB<;
zelf in	7IP]
zelf in bij	<Jg?
zelf indienen	;BOX
zelf niet	W;_8
zelf over	.CcQ
zelf over te	?DbH
zelf overmaken geen	@Kc<
zelf overschrijven	N;_,
zelf te	7Eo1
zelf te betalen	EKc8
zelf via	f>@:
zelf vóór	GKaA
zelf vóór #	GKaA
zelle	@DEc
zero	yHS"
zero #	%?7|
zero # #	3A;n
zero %	%.fP
zero % zero	24l=
zero : #	9M.s
zero _ #	;:Va
zero _ :	cBD=
zero _ by	eM;?
zero _ on	LM=a
zero _ zero	%,}/
zero _ ¤	-7w,
zero balance	X4;U
zero eur	hFa"
zero min	/8t/
zero min zero	6<k7
zero ¤	}FK"
zero ¤ :	cBD=
zerreißen	9s2+
zes _ na	MLAa
zettel	?ZIQ
zetten	F@;f
zeven	FIa>
zeven jaar	GIb=
zgraggen	@4An
zich	98[T
zie	@o58
ziehen	eLU5
ziehen _ #	bK>L
ziehen _ am	eE@=
ziehen _ betrag	[HS?
ziehen _ ein	7@r/
ziehen _ nicht	=FSY
ziehen _ pacht	[HT=
ziehen den	aFN;
ziehen den betrag	[HS?
ziehen die	[HT=
ziehen die pacht	[HT=
ziehen sie	DHc>
ziehen wir	eU'K
ziehen wir am	eE@=
ziehen wir zum	aLG@
zieht	:BRX
zieht _ betrag	DLg7
zieht den	DLg7
zieht den betrag	DLg7
ziekenfond	P7J]
ziekenfond betaalt	bKCA
ziekenhui	H<YX
ziekenhui betaald	;Ng:
zien	?]SB
zien _ van	<f<:
zien af	<f<:
zien af van	<f<:
zien geen	@8aG
ziet	Ga>A
ziff	CHDb
ziff #	CHDb
ziffer	>?TZ
ziffer #	<@XT
zijn _ #	9A@k
zijn _ de	cJC;
zijn _ niet	IaH9
zijn _ zijn	GAb@
zijn nog	IaH9
zijn nog niet	IaH9
zijn op	:FAg
zijn voor	:A_L
zijn voor u	:A_L
zimmer	AEGb
zinsen	5:UZ
zinsen _ #	=IEf
zit	[6;a
zit _ in	AFf9
zit _ uw	lL77
zit bij	NC=a
zit in	oE64
zit niet	AFf9
zit niet in	AFf9
zitten	5f<C
zlg	XG]5
zlg _ :	XG]5
zlg bed	XG]5
zlg bed :	XG]5
zn	?;Ag
zo	<d6Q
zo _ u	Eb?F
zoal	d;K>
zoal _ gewend	9E^I
zoal _ in	aHBA
zoal altijd	kC<5
zoal u	PEb5
zodat	[F?W
zodra	12t3
zolang	C?QW
zoll	5Y0Y
zollzwecke	Bb=@
zon	D@?c
zondag	@G=e
zonder	.AeN
zonder _ kosten	JI@a
zonder _ worden	@;aQ
zonder betal	:<XT
zonder kosten	I^X;
zonder machtig	HJa>
zone	3@;r
zoo	Bi<;
zoo _ pas	J_@D
zoomit	7;t*
zoomit :	>@k4
zoon	[=RE
zorg	QE_9
zorg _ er	dL>>
zorg _ het	BMBb
zorg dan	UJV=
zorg dat	OF[@
zorg dat er	dL>>
zorg dat het	BMBb
zorgproduct	?DHf
zorgt	b?4T
zorgt voor	dB8G
zorgverzeker	??SW
zorgverzekeraar	O2IY
zorgverzekeraar _ deze	UDX7
zorgverzekeraar _ ons	cBAB
zorgverzekeraar betaalt ons	cBAB
zorgverzekeraar heeft	[HM>
zorgverzekeraar heeft deze	_GG?
zorgverzekeraar u	[DW?
zorgverzekeraar vergoedt	?FL]
zorgverzekeraar vergoedt deze	CJd=
zou	HI;e
zu #	IU>[
zu _ #	*lW5
zu _ :	m7M*
zu _ alle	9Ji@
zu _ beitrag	FH?c
zu _ bestellung	AFCa
zu _ betrag	UF?V
zu _ bis	8H1s
zu _ entrichtet	<DBc
zu _ gunsten	3fJE
zu _ haben	aLAB
zu _ information	Ud:=
zu _ ist	JFCa
zu _ lasten	Q2QP
zu _ nr	Fa=L
zu _ rechnung	cL=F
zu _ storniert	>=Fa
zu _ zero	zF'8
zu _ ¤	cK9[
zu begleichen	?FCa
zu bezahlen	"9x7
zu den	TD9a
zu dieser	cL=F
zu dieser rechnung	cL=F
zu entrichten	1?XW
zu entrichten :	DJDa
zu ihren	Oe@A
zu ihren lasten	Q2QP
zu ihrer	Hd6K
zu ihrer bestellung	AFCa
zu ihrer information	Ud:=
zu je	FKAa
zu je #	FKAa
zu re	IaF@
zu re #	IaF@
zu rechnung	=mR,
zu rechnung #	>fV.
zu rechnung nr	If@=
zu spät	44fE
zu spät storniert	>=Fa
zu tragen	1>dG
zu tun	dGF>
zu unseren	84YP
zu unseren gunsten	84YP
zu veranlassen	^EL9
zu veranlassen alle	?KdA
zu verlangen	D=_E
zu viel	@@dB
zu zahlen	W@@W
zu zahlen #	-9dI
zu zahlen :	^:Y%
zu zahlen bis	ELAa
zu zahlen haben	aLAB
zu zahlen zero	zF'8
zu zahlender	SE<_
zu zahlender betrag	UF?V
zu überweisen	bE@B
zuführung	42:k
zugang _ rechnung	UN@a
zugestellt	PR^1
zuiver	>;@g
zuiveringsheff	?>=k
zulässig	9:jJ
zum	e7<X
zum #	aHKG
zum # auf	IK=d
zum # von	?NJb
zum # wirksam	>_Z3
zum _ #	IC0d
zum _ :	eK>=
zum _ auf	IK=d
zum _ wirksam	>_Z3
zum _ zu	GC>a
zum fälligkeitstag	dCB:
zum fälligkeitstag von	bMEC
zum monatsersten	eJC:
zum pay	@M9i
zum pay #	@M9i
zunächst	FEgB
zur	Oz:-
zur _ #	5B:f
zur _ :	;PTQ
zur _ ?	GEDd
zur _ bestimmt	7fAD
zur _ der	BU;X
zur _ nicht	@:_I
zur _ rechnung	>LeA
zur _ verwenden	[T3:
zur _ vom	GYX9
zur bank	GKb>
zur deckung	G?QX
zur gänze	Z]6@
zur information	G_X,
zur information :	@Rc0
zur kenntni	eA??
zur last	eC9?
zur rechnung	C]>P
zur zahlung bestimmt	7fAD
zur zahlung frei	DDf=
zur zahlung nicht	A;aL
zur zahlung verwenden	[T3:
zurück	3UOU
zurück an	CJa@
zurückgegeben	1;Ej
zurückgegeben _ überweisen	JNq/
zurückgegeben bitte	JNq/
zurückgegeben bitte überweisen	JNq/
zurückgenommen	;i;5
zurückgewiesen	2:lG
zurückgezogen	(~6"
zusammen	X=2e
zusammen #	GH@a
zusammen mit	aJAA
zusatzbeitrag	:3VS
zuschlag	4>Xa
zuschlag _ #	NM?a
zusteller	a>S-
zustellung	IK?b
zuster	A?@c
zusätzlich	aH?M
zuwendungsbestätigung	;o83
zuwendungsbestätigung über	Ad??
zuzahlung	JIf6
zuzahlung # eur	XJQ=
zuzahlung :	BDbB
zuzahlung : #	BDbB
zuzahlung _ #	75iA
zuzahlung _ eur	XJQ=
zuzahlung _ ihre	V@a)
zuzahlung nach	E;XQ
zuzahlung nach #	E;XQ
zwar	LJ=c
zwei	:7Jd
zwei _ #	FFAa
zwei _ aufbewahren	LH5i
zwei _ lang	DEf;
zwei _ nach	JM?a
zwei jahre	A<Cc
zwei jahre aufbewahren	LH5i
zweibettzimmer	YD:V
zweite	F?Ea
zweitschrift	)]e;
zweitschrift _ das	DEe4
zweitschrift _ die	DeD8
zweitschrift _ ihre	Dc>?
zweitschrift _ ihren	HDaA
zweitschrift _ rechnung	G=aL
zweitschrift auf	HDaA
zweitschrift auf ihren	HDaA
zweitschrift da	B5n4
zweitschrift der	H@WO
zweitschrift der rechnung	H@WO
zweitschrift für	?p03
zweitschrift für ihre	Dc>?
zweitschrift zahlung	FDa?
zwemmen	<CHg
zwischen	KCk8
zwischensumme	A@?d
zwischensumme netto	CB?c
zwischenzeitlich	KDbD
zwischenzeitlich _ haben	KDbD
zwolle	<:8o
zzgl	EBbA
zzgl # %	HI?c
zzgl # ¤	II_@
zzgl _ %	HI?c
zzgl _ ¤	II_@
zzz	P?a>
zzz #	P?a>
zähler	4Z@a
zähler #	<FLh
zählerstand	;:La
zéro	Sa5G
zł	8FKh
¤ # #	e5%G
¤ # :	SL^:
¤ # aanmaningskosten	GJ>b
¤ # administratiekosten	>E]K
¤ # af	nC95
¤ # after	=Hc@
¤ # alla	@Ib@
¤ # already	A@aQ
¤ # amount	TJ<b
¤ # and	NT<X
¤ # appli	;?XV
¤ # as	?LCb
¤ # balance	]EW:
¤ # behind	CLEa
¤ # bij	0C_L
¤ # binnen	EJ@a
¤ # blijft	B8j;
¤ # cash	aJW4
¤ # charg	fME:
¤ # charge	?bSB
¤ # check	eK7@
¤ # come	cKA?
¤ # copay	VLV?
¤ # could	>Ic@
¤ # current	8K_K
¤ # da	HAm2
¤ # de	CFi8
¤ # debit	fE?:
¤ # del	?FSV
¤ # deposit	DIBa
¤ # dopo	7LeI
¤ # e	@LIe
¤ # each	B?ZN
¤ # eigen	?M^J
¤ # en	Z<RE
¤ # entro	JL<c
¤ # er	>JcK
¤ # exces	=JYQ
¤ # fee	PIf8
¤ # gaat	aODB
¤ # già	TEX4
¤ # goes	dL=C
¤ # has	:MVT
¤ # have	gH@8
¤ # hebben	@c=M
¤ # hoeft	DdD9
¤ # i	FIEa
¤ # importo	;aBE
¤ # incasseren	jC<;
¤ # invoice	DJ@d
¤ # iva	eH9D
¤ # konden	?KPX
¤ # kort	DEaC
¤ # la	WJR?
¤ # leav	bLD@
¤ # less	M?M]
¤ # may	8H_F
¤ # minimum	IM?b
¤ # mxn	hH:<
¤ # new	8D]N
¤ # niet	9ZHX
¤ # no	^a<:
¤ # nog	9?Ib
¤ # noth	_a?7
¤ # on	bQG?
¤ # op	U6ZE
¤ # outstand	>BUR
¤ # over	2FkJ
¤ # owner	VMU=
¤ # paga	]H^:
¤ # pago	HM<d
¤ # paid	:LO_
¤ # past	EIc=
¤ # pay	EMBc
¤ # payable	8G]K
¤ # payment	BJ9m
¤ # penalty	EH>c
¤ # per	?=Hc
¤ # plus	NG=^
¤ # receiv	AOBe
¤ # remain	K1TS
¤ # remainder	ELj4
¤ # rent	GOCa
¤ # residuo	ZJR;
¤ # rest	bFBH
¤ # restant	[@JM
¤ # resteert	2KbW
¤ # return	2IdC
¤ # saldo	aJ@V
¤ # sarà	aMCF
¤ # schuldig	9D=i
¤ # short	;Ji7
¤ # stand	D2aS
¤ # still	4H[T
¤ # su	@J^P
¤ # te	D?dD
¤ # ter	8f<>
¤ # terug	aI>B
¤ # that	@LEe
¤ # through	JMb>
¤ # to	R@VM
¤ # today	gK:?
¤ # unpaid	E^N<
¤ # uw	^CI>
¤ # van	dA'R
¤ # vat	GIFc
¤ # verschuldigd	A=L[
¤ # was	WE;^
¤ # went	aHBC
¤ # will	kH7A
¤ # with	bI=C
¤ # x	DLGb
¤ # y	cMC>
¤ # your	PI=[
¤ # zelf	@JaF
¤ # ¤	UF7V
¤ : #	"E"~
¤ : bezahlt	,O?t
¤ : gezahlt	[KS6
¤ : noch	RLa3
¤ : offen	IIBg
¤ : pagado	VLX5
¤ : pendiente	RL[6
¤ : resta	JEa<
¤ : reste	aJU2
¤ : reçu	]AV+
¤ : réglé	TIZ1
¤ : zahlung	RLa3
¤ ;	R>g5
¤ ; vous	[>Z9
¤ _ #	f5GC
¤ _ ;	ALEb
¤ _ aanmaningskosten	GJ>b
¤ _ abgezogen	JFaB
¤ _ abonar	GKe;
¤ _ administratiekosten	>E]K
¤ _ af	nC95
¤ _ after	=Hc@
¤ _ al	?IaI
¤ _ alla	@Ib@
¤ _ already	A@aQ
¤ _ am	[A-U
¤ _ amount	TJ<b
¤ _ and	NT<X
¤ _ appli	;?XV
¤ _ as	?LCb
¤ _ au	WJ?U
¤ _ balance	R>VG
¤ _ behind	CLEa
¤ _ betrag	KL=a
¤ _ bezahlt	*N>v
¤ _ bij	/CaP
¤ _ bis	FJ1m
¤ _ bitte	>J[P
¤ _ blijft	B8j;
¤ _ carta	dMC;
¤ _ cash	aJW4
¤ _ charg	eLB>
¤ _ charge	?bSB
¤ _ check	eK7@
¤ _ come	cKA?
¤ _ con	?FL^
¤ _ copay	VLV?
¤ _ could	>Ic@
¤ _ current	8K_K
¤ _ d'achat	LNZ;
¤ _ da	A8TW
¤ _ de	J?Ga
¤ _ debe	=LUV
¤ _ debit	fE?:
¤ _ del	;AIa
¤ _ deposit	?HAe
¤ _ der	aHAA
¤ _ diese	^:U5
¤ _ du	HE;b
¤ _ due	UT@O
¤ _ día	BNj7
¤ _ e	=JFh
¤ _ each	B?ZN
¤ _ eigen	?M^J
¤ _ el	]>b4
¤ _ en	X;GT
¤ _ entro	IL;e
¤ _ er	>JcK
¤ _ erhalten	8K8k
¤ _ exces	=JYQ
¤ _ frai	>QTR
¤ _ fällig	8Aj<
¤ _ gaat	aODB
¤ _ gasto	FDf:
¤ _ gezahlt	[KS6
¤ _ già	]EN4
¤ _ goes	dL=C
¤ _ guthaben	[J=N
¤ _ has	:MVT
¤ _ have	gH@8
¤ _ hebben	@c=M
¤ _ hoeft	DdD9
¤ _ hors	BKf9
¤ _ i	FIEa
¤ _ ihnen	?];V
¤ _ il	J[9S
¤ _ impayée	AM<e
¤ _ importo	;aBE
¤ _ incasseren	jC<;
¤ _ ingresar	?D^I
¤ _ invoice	DJ@d
¤ _ iva	gI9A
¤ _ konden	?KPX
¤ _ kort	DEaC
¤ _ kosten	HJ:f
¤ _ le	dB/K
¤ _ leav	bLD@
¤ _ less	M?M]
¤ _ lo	fM:H
¤ _ may	8H_F
¤ _ mes	OKa9
¤ _ minimum	IM?b
¤ _ mit	KG;_
¤ _ mois	cG@H
¤ _ mxn	hH:<
¤ _ más	[L?M
¤ _ new	1?YW
¤ _ nicht	I^=U
¤ _ niet	9ZHX
¤ _ no	][:>
¤ _ nog	9?Ib
¤ _ non	FDBb
¤ _ noth	_a?7
¤ _ notre	2Hn8
¤ _ nous	A=XX
¤ _ offen	G>aD
¤ _ on	bQG?
¤ _ op	U6ZE
¤ _ outstand	>BUR
¤ _ over	2FkJ
¤ _ owner	VMU=
¤ _ paga	ZG^:
¤ _ pagar	J8b=
¤ _ pago	HL;e
¤ _ part	=NV]
¤ _ past	EIc=
¤ _ patient	>F]I
¤ _ pay	EMAd
¤ _ payable	8G]K
¤ _ payer	BHEc
¤ _ payment	BJ9m
¤ _ penalty	EH>c
¤ _ pendiente	MJZ>
¤ _ per	R=GZ
¤ _ plus	MH>_
¤ _ por	;AQ_
¤ _ prélevé	cOJ>
¤ _ prélevée	aNGC
¤ _ que	XG[9
¤ _ receiv	AOBe
¤ _ rechnung	HKc=
¤ _ remain	K1TS
¤ _ remainder	ELj4
¤ _ remettre	?KaB
¤ _ rent	?OCg
¤ _ residuo	YIQ>
¤ _ rest	aEDG
¤ _ resta	[?SA
¤ _ restado	DGb?
¤ _ restant	[@JM
¤ _ reste	XIZ0
¤ _ resteert	2KbW
¤ _ return	2IdC
¤ _ reçu	V@RC
¤ _ règlement	Q_5K
¤ _ régler	:FSY
¤ _ réglé	TIZ1
¤ _ saldo	VI@a
¤ _ sarà	aMCF
¤ _ schon	7MhC
¤ _ schuldig	TC5f
¤ _ se	X];H
¤ _ sepa	aKBE
¤ _ short	;Ji7
¤ _ sie	:E^K
¤ _ sin	^=L>
¤ _ sind	BK=d
¤ _ solde	OEj1
¤ _ staat	>JWQ
¤ _ stand	D2aS
¤ _ still	4H[T
¤ _ su	G>ZP
¤ _ sur	eLD;
¤ _ taken	dKF;
¤ _ te	D?dD
¤ _ ter	8f<>
¤ _ terug	aI>B
¤ _ that	@LEe
¤ _ the	TJ?V
¤ _ through	JMb>
¤ _ to	R@VM
¤ _ today	gK:?
¤ _ um	:Ke?
¤ _ unpaid	E^N<
¤ _ uw	^CI>
¤ _ vale	JDb8
¤ _ valoir	1MoE
¤ _ van	a@<Q
¤ _ vat	GIFc
¤ _ verschuldigd	A=L[
¤ _ verser	?Hm7
¤ _ versé	VI=c
¤ _ votre	RK^=
¤ _ was	WE;^
¤ _ went	aHBC
¤ _ will	kH7A
¤ _ wir	b^@8
¤ _ with	bI=C
¤ _ x	AKFd
¤ _ y	cLBA
¤ _ your	PI=[
¤ _ zahlen	=DbI
¤ _ zahlung	RL[7
¤ _ zelf	@JaF
¤ _ zero	tD'K
¤ _ zum	VF6X
¤ _ ¤	UD4X
¤ _ à	0GVa
¤ _ è	N@TP
¤ _ été	:HeG
¤ _ überweisen	_K9U
¤ a	]=BU
¤ a ingresar	?D^I
¤ a saldo	>OSR
¤ a été	:HeG
¤ ab	KH<Z
¤ acompte	?MEb
¤ al	FGk/
¤ al mes	OKa9
¤ am	6DSa
¤ am #	"FVd
¤ an	HNk3
¤ au	bKCA
¤ aucun	EaGA
¤ aucun règlement	GaH>
¤ auf	DCh8
¤ bankgebühr	JJb>
¤ bei	9EcC
¤ bis	DL6m
¤ bis #	LM?b
¤ bis zum	FN@c
¤ bitte überweisen	MO?a
¤ bon	LNZ;
¤ bon d'achat	LNZ;
¤ brutto	CKc?
¤ buchen	pMA6
¤ buchen wir	pMA6
¤ con el	XHO>
¤ consommation	AGAe
¤ cotisation	ADf>
¤ de frai	>QTR
¤ de gasto	FDf:
¤ de la	ME[?
¤ débité	dM=@
¤ en	R>e4
¤ en el	MMd9
¤ en notre	2Hr0
¤ en su	PEX3
¤ erhalten	hDH4
¤ est	VJ:Y
¤ frai	=C=h
¤ frai de	GG@a
¤ fällig	SC"a
¤ fällig :	aM?H
¤ fällig am	UI&]
¤ für	QR>Y
¤ für diese	^:U5
¤ gasto	AGAb
¤ ihre	>L@c
¤ ils	EBh8
¤ im	IDn4
¤ in	T;FY
¤ ist	3ATa
¤ ist schon	8Mj=
¤ iva	]E<O
¤ iva #	CMJa
¤ je rechnung	HKc=
¤ la	MLk5
¤ mahnkosten	DJ@a
¤ monatlich	>KaC
¤ montant	AE=e
¤ nachzahlung	6FFe
¤ ne	<Ta7
¤ ne vous	J_@D
¤ nicht	=Fc?
¤ no	K]R=
¤ no se	LaBE
¤ non	=S]G
¤ paiement	XK9]
¤ par	^A:R
¤ par mois	cG@H
¤ pendient	?IJ]
¤ por pagar	@Gg>
¤ pour	ZB7]
¤ pour la	8NaV
¤ pour le	VJ6a
¤ provision	CLEa
¤ prélevé	fLC;
¤ prélevé le	cMD=
¤ que debe	=LUV
¤ restano	FNf8
¤ restbetrag	YFO?
¤ reste #	:Lq/
¤ reste dû	<J[N
¤ reste à	)IOa
¤ restent à	EJb?
¤ resto	=Kk6
¤ resto #	ALb?
¤ sarà	bMDA
¤ se	]J7S
¤ sera	oL>3
¤ sera prélevée	aNGC
¤ seront	aNEA
¤ si	ZM9Q
¤ si vous	MO?a
¤ sin	=Yb3
¤ solde à	6MhD
¤ su	XL=V
¤ sulla	aKAA
¤ summe	EJIb
¤ sur	aF@G
¤ total	:@Ef
¤ total à	DLAa
¤ totale	==?f
¤ tps	AGEb
¤ ttc	>:^L
¤ tva	CJEa
¤ tvq	CHFa
¤ von	aJ;W
¤ vous	;CGb
¤ wir	eF>D
¤ wird	_Y;@
¤ wird am	aJLA
¤ ya	UCa8
¤ ya restado	DGb?
¤ zahlbar binnen	MNd<
¤ zahlbar bis	GM8h
¤ zero	pJE,
¤ zero :	[G],
¤ ziehen	aJDC
¤ ziehen wir	aJDC
¤ zu	8CS^
¤ zu zahlen	<FbI
¤ à	0BgS
¤ à nous	G>[O
¤ à payer	BHEc
¤ à remettre	?KaB
¤ à régler	:FSY
¤ à valoir	1MoE
¤ à verser	?Hm7
¤ à votre	;MfB
¤ échéance	,K=t
¤ échéance :	4M>n
¤ überweisen	bIEB
¤ überweisen sie	EKaD
ª	6BCo
ª _ entro	AMJd
ª rata	@LFa
ª rata entro	AMJd
º # #	@fI9
º _ #	<dIC
º b	DIIc
à #	JP?Z
à # %	kF5A
à # :	aM>B
à # h	AI>i
à # jour	9FYP
à # ¤	5VHV
à _ #	"@^a
à _ %	kF5A
à _ :	f<J=
à _ aprè	^DQ%
à _ au	@6kE
à _ avant	JCaC
à _ avec	>]Q<
à _ badge	]JX9
à _ caisse	5[QP
à _ carte	bII5
à _ ce	aTG3
à _ cette	a@Y2
à _ chaque	>E>b
à _ charge	N?bB
à _ commande	O=NT
à _ créancier	^E;U
à _ d'ici	FM?b
à _ dans	=E]J
à _ demande	67_L
à _ domiciliation	DKd7
à _ en	.@gF
à _ et	<E_K
à _ frai	BLh;
à _ h	@I>j
à _ huissier	F>d=
à _ il	@NWU
à _ jour	"=nN
à _ la	bGBG
à _ le	@GIb
à _ les	@Le@
à _ livraison	@Le<
à _ merci	:Hl2
à _ ne	@f;E
à _ nom	?Ff>
à _ néant	aNEC
à _ on	aIAC
à _ paiement	BT7b
à _ par	8PYP
à _ pas	:CaM
à _ payer	GbD9
à _ place	aMBG
à _ pour	<E4p
à _ prélèvement	aJS/
à _ que	?KbB
à _ restitution	ZJN?
à _ retourner	FGi<
à _ réception	e@?<
à _ régler	BI=c
à _ réservation	YET6
à _ sans	C@f>
à _ sortie	LH[>
à _ source	EFa=
à _ sous	8Fp5
à _ sur	Y;W9
à _ trésorerie	KL=a
à _ verser	eB>A
à _ virement	@Le>
à _ vos	HG:d
à _ votre	QC^=
à _ vous	:Gj<
à _ zero	{H%;
à _ ¤	8aAT
à _ à	7CdI
à acquitter	;BaH
à acquitter avant	BNc>
à avancer	aHCE
à bientôt	?G=c
à ce	"R[W
à ce jour	"=nM
à cette	@RZ@
à cette somme	BJc4
à charge	P;HU
à charge de	bE5M
à charge du	P@PM
à compléter	DJe>
à compléter et	CKe<
à compter	@EHe
à compter de	9IU]
à compter du	PI;a
à conserver	RZ[-
à conserver avec	E=aF
à conserver ne	@f;E
à conserver par	E>]G
à conserver sans	IAaA
à domicile	=B<e
à débiter	<Fk5
à débiter votre	DId9
à décembre	OC>Y
à déduire	8Cp0
à déduire :	:Dk2
à défaut	:9Fh
à défaut de	I@bB
à détacher	BDp.
à effectuer	aEQ>
à envoyer	XJ^7
à faire	MAa:
à faire les	BLaE
à jour	p9S"
à jour de	aIG;
à l'accueil	=;aI
à l'arrivée	PHX>
à l'atelier	FGAa
à l'avance :	LJi7
à l'eau	@d:E
à l'hôpital	dGO*
à l'inscription	aEN:
à l'ordre	,ATV
à l'ordre de	7DZL
à l'ordre du	1DJ]
à l'université	^LI=
à l'échéance	n<7B
à l'échéance :	GI>b
à l'échéance la	ZKV>
à l'étude	M@UQ
à la	W>OP
à la charge	MD_:
à la commande	O=NT
à la demande	@@MW
à la livraison	@Le<
à la restitution	ZJN?
à la réception	e@?<
à la réservation	YET6
à la sortie	LH[>
à la source	EFa=
à la trésorerie	KL=a
à les	Ic=>
à midi	KM@a
à notre	=<aO
à notre huissier	F>g7
à nous	X7ZC
à nous retourner	FGi<
à nous régler	CI@a
à nous verser	cC?B
à part	7AVU
à partir	[^0D
à partir du	]_1B
à payer	M;OY
à payer #	"AlH
à payer :	eBH<
à payer au	5E_S
à payer avant	aI=K
à payer ce	eX17
à payer du	<NdE
à payer néant	aNEC
à payer pour	BJBb
à payer zero	yG';
à payer à	AMaD
à rendre	D;Cd
à réception	.@q7
à régler	H=^M
à régler :	nD85
à régler au	ALg<
à régler avant	?L?f
à régler en	7EcG
à régler pour	FM;f
à régler à	IFc6
à sa	jC@3
à sa charge	kBB/
à solder	K?f.
à solder cette	dB=@
à son	EIk3
à titre	Jm1<
à tort	;b:N
à un	HIf?
à valider	?Fc@
à valider dans	?Ff:
à valoir	JEb9
à valoir sur	JEb9
à verser	8Oi>
à verser par	;E[R
à verser à	6IdL
à virer	@GAe
à vos	@FaK
à vos frai	BLh;
à votre	C9^Q
à votre banque	NHa7
à votre caisse	?aUB
à votre carte	cM@B
à votre charge	C?]O
à votre créancier	^E;U
à votre demande	;=fD
à votre prélèvement	bLG;
à votre virement	@Le>
à vous	2h.Z
à zero	1aEU
à zero ¤	1aFT
à zéro	Sa5G
à ¤	:C/s
à ¤ #	:C/s
à échéance	nE0=
änderungen	EB?a
ça	J7/k
è _ #	DEAa
è _ :	<J_N
è _ a	W=JR
è _ addebitata	^;N<
è _ al	]@X,
è _ alcun	W_;F
è _ alla	1BkF
è _ annullata	@a>V
è _ archiviato	Bd?C
è _ bolletta	LJ_@
è _ carico	?@h9
è _ con	Ud@@
è _ credito	g7>G
è _ dal	i=A:
è _ dalla	fJ;=
è _ detratto	=KbG
è _ di	G_;U
è _ dovuta	<Wa1
è _ dovuto	3][=
è _ e	HCdB
è _ esigibile	CFa=
è _ fattura	Mg<=
è _ fino	@IaE
è _ il	8B8m
è _ in	MQ4d
è _ incassata	V?V9
è _ insoluto	>FdB
è _ inviato	DTX@
è _ nella	_HS4
è _ pagare	>Nk9
è _ pagata	M6VO
è _ pagato	UFY5
è _ possibile	FId<
è _ quindi	@EYT
è _ regola	e=-P
è _ respinto	<Ej:
è _ revocata	@Ce@
è _ richiesta	La?F
è _ rifiutata	6El=
è _ stata	7C]Y
è _ suo	9II^
è _ versato	aAS9
è _ ¤	>GDb
è a	G3ZR
è a carico	?@h9
è a credito	g7>G
è a suo	9LH_
è addebitato	aJ@E
è allegato	]FJ>
è ammesso	:CP^
è ancora	/Cn@
è annullato	HTX?
è arrivata	A[;[
è automatico	PHT>
è compresa	aLFB
è compreso	>?YR
è da	=Ll9
è da pagare	>Nk9
è di	@C7j
è di ¤	>GBc
è domiciliata	ZAX6
è dovuta	>aCH
è dovuta per	G>]P
è dovuto	ec61
è già	O>SO
è già detratto	=KbG
è già stato	OFW?
è il	LF@^
è in	m5"Z
è in regola	f=-N
è interamente	fE=?
è la	::SY
è la bolletta	LJ_@
è liquidato	gD7B
è ora	@AZS
è ora esigibile	CFa=
è pagata	fB>I
è passata	JDd:
è pervenuto	ZBP;
è più	=VY:
è priva	HaC>
è priva di	HaC>
è richiesto	Qd8<
è richiesto alcun	AaCH
è rinnovato	=EQX
è scaduta	:GaM
è sempre	=?d?
è stata	GaQ>
è stata addebitata	^;N<
è stata annullata	@a>V
è stata incassata	V?V9
è stata pagata	S7WC
è stata revocata	@Ce@
è stata rifiutata	6El=
è stato	L[W7
è stato archiviato	Bd?C
è stato inviato	DTX@
è stato respinto	<Ej:
è tornato	>FdB
è tornato insoluto	>FdB
è una	Ji6G
è una fattura	Mg<=
è una richiesta	La?F
è valida	E@]N
è versata	gF;8
échec	7AcK
échue	:?Ak
échue _ #	<DCg
échue le	<DCg
échue le #	<DCg
échéanc	5e:K
échéance	e-LG
échéance #	]<"V
échéance # #	[E0M
échéance :	*?o9
échéance : #	*?o9
échéance _ #	U6h7
échéance _ le	[L?P
échéance au	[I9J
échéance du	aA-E
échéance du #	aA-E
échéance le	^?MC
échéance le #	^?MC
échéance à	SFZ@
échéancier	Q6E_
éco	;CDh
école	A?@e
écrite	JL@a
édité	7;aY
édité _ #	;=_Q
édité le	7;aY
édité le #	;=_Q
égaux	CEj4
électricité	@ACe
élève	@@Ae
élève :	BCDa
émis	LL<Z
émis _ #	P9@Y
émis le	5<Bq
émis le #	5=Cp
émise	5d<Q
émise _ #	87Fm
émise _ erreur	Ah?<
émise le	87Fm
émise le #	87Fm
émise par	Ah?<
émise par erreur	Ah?<
énergie	F4Uc
énergie déduit	eA>?
érabl	FHGa
établie	FM=[
était	7NT[
étant _ sans	>@WT
étant _ à	ZD<[
étant débité	e?<?
étant resté	<?[R
étant resté sans	>@WT
état	8e8B
état de	@?@e
éteinte	S_78
étienne	CEIa
étude	@@=g
étude de	EEAb
étudiante	CC?e
été _ de	kD8@
été _ il	LMb>
été _ la	?L]X
été _ le	<7bX
été _ merci	@MR[
été _ sur	m@:4
été _ vous	Se88
été _ à	d=:R
été annulée	AcAE
été débité	dJC@
été débitée	dJ=E
été débitée de	dJ=E
été déduit	AHg:
été encaissé	^?V7
été facturé	Ia=@
été imputé	aGI=
été imputé sur	bGB@
été payée	H7WV
été payée le	J9aB
été refusé	<NH_
été refusée	5DZV
été rejeté	<HcM
été rejeté par	BIk/
été réglée	WK=a
été versée	dJ?A
évacuation	@B<i
évacuation des	DFFa
één	8;@i
één jaar	BJCa
één maand	DHAa
êtes	kAU"
êtes _ automatiquement	cL=K
êtes _ aux	13n3
êtes mensualisé	iE=?
êtes prélevé	cL=K
êtes prélevé automatiquement	cL=K
être	&;hU
être _ le	FKk4
être _ sur	/C_V
être prélevée	;Kj6
être prélevée le	JMc9
être remboursé	JBf:
être retenu	;If<
être retenu sur	;If<
índice	G=F_
índice publicado	G=F_
íntegra	Z=6V
íntegramente	Nt+%
íntegramente por	Ec90
íntegro	_b)I
íntegro de	[_:7
öffnungszeiten	JI2p
ögk	X7Y1
última	A;fF
última _ por	IFcA
última cuota	GDcA
última cuota por	IFcA
última factura	G?i0
último	G/YP
último _ :	9NaO
último _ de	ANAc
último _ del	ZL7a
último _ para	XJ@S
último _ recibido	=Ng;
último aviso	@:c>
último día	XH1a
último día del	aM>M
último día para	XJ@S
último mes	EFb?
último pago	+FDk
último pago :	9O_K
último pago recibido	=Ng;
über	nR.D
über #	9a>Q
über # dm	:^^<
über # ¤	=[2d
über _ #	b:CB
über _ abgebucht	eL8E
über _ dauerauftrag	cB@<
über _ dm	:^^<
über _ vollen	@bDC
über _ ¤	2e/_
über den	ZR>H
über den vollen	@bDC
über die	D?VX
über einkommensteuer	EBFa
über ihr	iG><
über ihre	7<bF
über ihren	cB@<
über ihren dauerauftrag	cB@<
über paypal	mI3<
über paypal abgebucht	eL8E
übergabe	5?j:
übergabe an	7?k6
überholt	?Wa3
übernahme	CDb;
übernahme _ kita	CDb;
übernimmt	n*P4
übernimmt #	ANd<
übernimmt # %	ANd<
übernimmt _ %	ANd<
übernimmt _ arbeitgeber	aF=G
übernimmt _ betrag	W=T;
übernimmt _ hälfte	8Ij;
übernimmt _ jugendamt	_D;Q
übernimmt _ krankenkasse	RIV<
übernimmt _ versicherung	@BTV
übernimmt das	_D;O
übernimmt das jugendamt	_D;Q
übernimmt den	bBC>
übernimmt die	X@a2
übernimmt die hälfte	8Ij;
übernimmt diesen	W=T;
übernimmt diesen betrag	W=T;
übernimmt ihr	aF=G
übernimmt ihr arbeitgeber	aF=G
übernimmt ihre	I?VP
übernimmt ihre krankenkasse	RIV<
übernimmt ihre versicherung	@BTV
übernommen	S7_D
überschussguthaben	f:V1
übersehen	GBg;
übertrag	7=ba
übertrag aus	:FgA
überweisen	]=QK
überweisen !	E2j(
überweisen :	nI15
überweisen _ bis	>If@
überweisen _ bitte	;EQX
überweisen _ den	@EK]
überweisen _ ihnen	lI5>
überweisen _ selbst	?MI]
überweisen _ ziehen	QD^=
überweisen bis	AMKa
überweisen bitte	;LhB
überweisen bitte bis	@LdB
überweisen der	XFV>
überweisen sie	@HEe
überweisen sie bitte	;EQX
überweisen sie den	@EK]
überweisen wir	eAM2
überweisen wir ziehen	QD^=
überweist	bIV;
überweist du	HNn4
überweisung	)5dV
überweisung _ #	^C@R
überweisung bis	DL7h
überweisung bis #	CM>f
überweisung bitte	JM;d
überweisung kein	ELf6
überweisung vom	aCF8
überweisung vom #	aCF8
überwiesen	c>>X
überwiesen _ betrachten	KFf=
überwiesen haben	KFf=
überwiesen haben betrachten	KFf=
übrigen	/:n<
übrigen zahlen	CJd=
částka	>?Be
द	4KAo
ब	AEEb
ब ल	AEEb
ल	AEEb`,
};
