// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06569,
  lines: `!	J?Ib
! !	:B0q
! _ #	eH6D
! _ wessl	WHS@
! _ ¤	;HS[
! dachdeckerei	WHS@
! dachdeckerei wessl	WHS@
! ¤	a?2S
! ¤ #	gI7A
! è	DEj8
#	PDCg
# !	<KEf
# # #	Y@<Y
# # %	?H;k
# # :	I;UV
# # ;	>J6o
# # ?	IM6k
# # account	Cd:G
# # acompte	AFe>
# # al	HI4j
# # amount	BLAc
# # apr	?LOa
# # april	cC>@
# # au	?BR[
# # b	BILa
# # balance	*CZa
# # betaalwijze	jLH6
# # betalen	@OIa
# # by	C^=H
# # cash	_D7E
# # chq	SFd0
# # con	IM9d
# # cover	aM<H
# # cuota	8?>l
# # da	EMa=
# # days	4CBl
# # debe	HGe8
# # dec	9KAi
# # del	?>7o
# # dernier	HM?c
# # do	_I;T
# # du	>::o
# # e	>KAe
# # el	GH?_
# # en	XC?O
# # ersetzt	Fa?F
# # est	DP8a
# # eur	0>gA
# # f	>DAf
# # feb	.LEq
# # gracia	JEaB
# # grazie	1I^]
# # h	=JFh
# # importo	:FDg
# # instalment	<LHh
# # is	QC7^
# # jan	6MFl
# # june	9JAf
# # kr	3JNn
# # kwh	EJFd
# # las	ZL<L
# # last	ZJ>K
# # m	CMEc
# # maart	MGf@
# # mandate	mK76
# # march	hD?9
# # mars	3EiA
# # marzo	RBb>
# # may	=NId
# # merci	@LM]
# # mode	iFD8
# # month	:NDg
# # no	Ka>F
# # non	a?4^
# # not	:JNX
# # op	^I=E
# # openstaand	6aX<
# # or	@J?e
# # pagare	@GaL
# # pague	H@aC
# # pay	=K^M
# # per	HH?c
# # periodo	?LIe
# # por	dLK8
# # pour	Q[=Q
# # prima	?DQ[
# # prime	A<eC
# # prélèvement	TI3R
# # période	BNMa
# # quote	IMb>
# # rata	;NIf
# # saldo	[B8T
# # se	aA7V
# # second	CMIa
# # solde	?YAa
# # t	;G@m
# # te	VL;W
# # this	JbB>
# # ticket	?L^L
# # tot	EKHa
# # total	CGDa
# # u	<G?i
# # uhr	+AWS
# # und	<NDh
# # uur	I8XQ
# # van	IF5l
# # vervaldag	AJAa
# # vom	C?3k
# # we	DJCb
# # wordt	aF8D
# # zahlbar	=L@e
# # zero	-H;w
# # ¤	g>%L
# # è	@bY0
# % #	CI>h
# % :	=CCe
# % a	<>_R
# % d'escompte	DJ@b
# % de	9C[Q
# % del	ALi7
# % den	:Mg<
# % der	KEg7
# % des	CDi4
# % la	9Fj8
# % mehrwertsteuer	FB@f
# % mwst	EGCe
# % of	E@k7
# % on	;G^P
# % over	KL>_
# % p	LL>a
# % par	gF1K
# % penalty	@H?k
# % per	@ATT
# % por	^BZ2
# % receiv	@OJa
# % resto	8@m6
# % skonto	>DUQ
# % totale	EXP7
# % van	GEa=
# % you	UKZ/
# % zu	GGi8
# % à	EMBa
# :	^:HS
# : #	d='Y
# : :	BNBe
# : addebito	aNBB
# : al	aFI=
# : balance	MIc0
# : cambio	sF1/
# : change	hF6<
# : da	?Hn/
# : declin	BL;e
# : entregado	@Ak3
# : gracia	:Of?
# : le	BM?b
# : less	YKO<
# : n	>MMd
# : nog	OMZ5
# : nous	AKaE
# : office	FKAa
# : online	aN_3
# : open	[JQ,
# : pagato	SGV:
# : paiement	UGQ=
# : payment	aJY:
# : please	BLe;
# : recibido	OD]2
# : rendu	hD<9
# : residuo	aGM>
# : resta	aKP7
# : resteert	aFI=
# : resto	rH%7
# : rückgeld	aJDA
# : saldo	dMF:
# : solde	lK0C
# : somme	aLN<
# : su	8OdJ
# : versamento	9cQ5
# : you	LOa@
# : ¤	OE?]
# ;	?K9n
# ; le	fO?A
# ; please	H[@R
# ; the	<JRW
# ?	EIBe
# _ #	aB8d
# _ %	?H;k
# _ :	E@Eh
# _ ?	XH=Q
# _ a	S5VP
# _ ab	GD4d
# _ abgebucht	aGP<
# _ abgelehnt	9GTS
# _ abona	fJ8?
# _ abonnement	@JGc
# _ about	[M<N
# _ abril	X;@R
# _ abzug	>G:l
# _ acconto	3@jD
# _ account	:aIM
# _ acompt	9LTa
# _ acompte	9EaG
# _ actual	ALKa
# _ addebito	eF3D
# _ af	iIK8
# _ after	4ISa
# _ agosto	]<PE
# _ al	>AU^
# _ alla	]?JC
# _ alle	AHEa
# _ alleen	BKaF
# _ als	EXe8
# _ am	X20a
# _ amount	7NZW
# _ annullata	I^Q7
# _ annulé	M>^S
# _ ante	E=UV
# _ anterior	BLEa
# _ anual	GM=c
# _ aplicado	<MZT
# _ appel	=LHf
# _ appli	>DcN
# _ apr	>IAi
# _ april	aA5F
# _ aprè	aB3b
# _ arbeid	F>Bg
# _ are	N@[H
# _ as	Pc:@
# _ at	>J7r
# _ au	E:SZ
# _ aucun	EaGA
# _ auf	=;ZR
# _ aufgehoben	DdJ3
# _ auto	9M@i
# _ automatico	dMF=
# _ automatique	HL;[
# _ automatische	[N=[
# _ automático	FN=]
# _ autorizzata	_:L;
# _ avant	?;YU
# _ avec	DKAa
# _ avril	dHE?
# _ b	;B@p
# _ balance	Bfd+
# _ bankgebühr	JJb>
# _ bar	<K_I
# _ be	bJ9N
# _ bedrag	?IAc
# _ been	TL^=
# _ begleichen	DFl1
# _ bei	3@eF
# _ beitrag	;HAe
# _ bekommen	SE9[
# _ belast	aN@I
# _ belastet	hA9=
# _ belastung	XJ[?
# _ bereit	>AGa
# _ betaald	:<Rg
# _ betaalt	aL8]
# _ betaalwijze	jLH6
# _ betalen	E?N_
# _ between	FMAb
# _ bij	;BRY
# _ bill	X<FO
# _ bin	>KL_
# _ binnen	<DaU
# _ bis	^;W?
# _ blijft	HLd<
# _ boete	IJc;
# _ brutto	AIaA
# _ btw	MG=^
# _ buchen	qE:0
# _ by	NT[?
# _ c	?>;o
# _ cada	gLA<
# _ cambio	nB1:
# _ cargo	XJ/Z
# _ carta	_L>G
# _ cash	^D3H
# _ cet	H7dB
# _ cette	@]BL
# _ cfa	FJEa
# _ change	hF6<
# _ chaque	LL]=
# _ charg	VA^@
# _ charge	LV6W
# _ che	FaFG
# _ chf	M?)g
# _ chq	SFd0
# _ chèque	HL3j
# _ claim	c=<?
# _ client	@KaH
# _ cliente	IK?b
# _ clos	<ZEP
# _ collect	aKEC
# _ come	eFQ<
# _ compresa	6DBn
# _ compte	>NGc
# _ consommation	AHAe
# _ conto	aH>E
# _ contributie	<IY]
# _ cool	GZQ@
# _ cost	ALHa
# _ cottag	DHGa
# _ courant	8F@i
# _ court	AK@a
# _ couvert	UA;U
# _ credit	aR@A
# _ cuota	,_CU
# _ d	c@5R
# _ d'escompte	DJ@b
# _ da	-MlH
# _ daarna	EL9h
# _ damit	aGAF
# _ dan	GK?b
# _ das	QH;Y
# _ date	PI9^
# _ days	1??u
# _ dd	RL_=
# _ debit	U[8L
# _ dec	GF=c
# _ december	=HBf
# _ declin	+@o>
# _ del	84Oh
# _ della	=KUS
# _ deposit	BI3l
# _ der	>4O_
# _ dernier	DM;h
# _ dernière	>G^K
# _ des	7=T_
# _ detratta	DEaL
# _ deuda	?Y;]
# _ di	XO@O
# _ diciembre	<C?j
# _ die	6JO^
# _ diferencia	;LdJ
# _ differenza	8Mg<
# _ direct	kL:;
# _ discount	:j0=
# _ do	]H:a
# _ domiciliër	bMG>
# _ door	;EBf
# _ dopo	A@ZL
# _ dovuto	RY:L
# _ du	:5Lf
# _ due	K;aK
# _ durch	T;aF
# _ dès	<IaG
# _ débit	c?P=
# _ débité	hJ<=
# _ déduit	<=Q[
# _ día	EG@c
# _ e	MT(m
# _ each	GJ?d
# _ een	CD=c
# _ ein	c?:I
# _ ella's	XLa>
# _ emitida	EHFa
# _ en	J>Ja
# _ ending	xI4*
# _ enero	XI9U
# _ enfant	=cI>
# _ ensuite	GLBa
# _ enthalten	<@:h
# _ entregado	?Ai?
# _ entro	:FM]
# _ erhalten	O>h5
# _ ersetzt	:Y8_
# _ es	]AX@
# _ est	:;_S
# _ esta	6iP2
# _ este	FY=[
# _ estg	HJ>b
# _ et	Z]7K
# _ eur	%/cN
# _ euro	_A>J
# _ every	?KfB
# _ exigible	UD<S
# _ f	B<Ie
# _ faccia	lF5<
# _ factura	UY8W
# _ facture	2FHi
# _ factuur	^1RF
# _ factuurdatum	@LEb
# _ falta	7GcM
# _ fattura	B?=d
# _ febrero	aF/S
# _ february	d@CB
# _ fecha	UK7Y
# _ fehlt	CFCb
# _ fin	=JaI
# _ fine	5De@
# _ first	VC>R
# _ for	I8Y[
# _ forfait	=LBf
# _ forma	kKB6
# _ fr	CC;e
# _ frai	<C9l
# _ frau	EHGa
# _ from	_D<J
# _ full	UTU:
# _ fund	BIIa
# _ further	kC:;
# _ fällig	a;DM
# _ février	VH8V
# _ für	aG-]
# _ gaat	TL;]
# _ gas	CGDf
# _ gasto	28XR
# _ geen	TA:]
# _ gelöscht	KbG9
# _ genoeg	bNBA
# _ gesamt	@IEc
# _ gestorneerd	AKBa
# _ geweigerd	6IXX
# _ geïncasseerd	cK;D
# _ già	.cBZ
# _ gracia	AEk>
# _ grazie	5GbP
# _ h	TF8]
# _ ha	:DX[
# _ haben	6WaB
# _ haga	eGE:
# _ hard	cLJ>
# _ has	<^KL
# _ hasta	CKDf
# _ have	6DQi
# _ heathrow	@LHa
# _ hebt	TL:V
# _ het	UD4]
# _ hiermit	HIb8
# _ hold	GNFb
# _ holen	aMD>
# _ house	GD>c
# _ hábil	BK>c
# _ i	?F6l
# _ ich	P@;a
# _ id	bI7D
# _ ihnen	aE:J
# _ ihr	ME<_
# _ ihre	DI;e
# _ ihrem	WI9R
# _ il	Q6<c
# _ ils	EBh8
# _ im	Q>a?
# _ impayé	?Ja@
# _ importe	=IEe
# _ importo	?7Tb
# _ in	O4Ha
# _ incasso	_A4Q
# _ includ	FM<f
# _ incluido	IK?b
# _ ingetrokken	6ab4
# _ inkl	FEAb
# _ insoluto	3DHh
# _ instalment	/a4X
# _ insurance	>ODf
# _ invoice	aXL;
# _ is	4UaM
# _ isapre	aK=K
# _ issu	>TIZ
# _ ist	<KN^
# _ iva	aA5M
# _ jan	<JBl
# _ january	HD>a
# _ je	2CJl
# _ jour	ELCd
# _ juillet	DKEa
# _ july	>K=h
# _ june	SI<Z
# _ juni	>MaO
# _ junio	UWS@
# _ jusqu'au	BM>f
# _ karte	a>T3
# _ keine	GfE;
# _ komt	I[N>
# _ kosten	0R[N
# _ kr	3JNn
# _ ksh	@KKa
# _ kwartaal	@HaC
# _ kwh	@E>j
# _ l	GBCe
# _ l'importo	BAf=
# _ la	=GEf
# _ lane	?HCj
# _ las	XJ;O
# _ laste	;JGf
# _ lastschrift	NE9Z
# _ late	ILDa
# _ le	a-HT
# _ leave	cIAC
# _ lectura	>J?j
# _ ligne	KM?_
# _ livré	ALEc
# _ los	7BeO
# _ m	;EaL
# _ maak	@N_G
# _ maaltijden	7JcD
# _ maart	MGf@
# _ mag	@GJa
# _ mahnkosten	?I?e
# _ mai	7IZS
# _ mandate	nDK1
# _ mandato	eJA?
# _ march	nA;6
# _ mars	:@bR
# _ may	SK>W
# _ mededel	EMJa
# _ mehr	8CP]
# _ mehrwertsteuer	FB@f
# _ mei	7HeC
# _ mensualité	aNU=
# _ mese	^IP>
# _ met	4IKc
# _ miete	:LRa
# _ mill	CJKa
# _ mislukt	<HCa
# _ mode	iFA8
# _ moet	CKj4
# _ mois	aHK7
# _ monatlich	=JaC
# _ money	@ZFN
# _ montant	NE8]
# _ monthly	ANNa
# _ muss	EMAb
# _ mwst	DG?g
# _ möglich	YLd7
# _ n	Y;@U
# _ n'a	;H_Q
# _ na	@J0r
# _ nach	[H5Y
# _ nachzahlung	7GGd
# _ namur	CKHa
# _ ne	:Qd5
# _ nebst	II>c
# _ neu	I<dA
# _ new	9Dr6
# _ niet	;aMN
# _ no	Dk4F
# _ noch	L8Ka
# _ nog	;BU[
# _ non	PV5^
# _ none	FJIa
# _ nostro	CNi6
# _ nota	Ec8I
# _ noth	A_?J
# _ notice	KCaD
# _ nov	@FGa
# _ novembre	GKGa
# _ now	/<jD
# _ o	CI2l
# _ octubre	aIH=
# _ oder	WD3P
# _ off	aE<N
# _ office	@HAd
# _ ohne	IG+q
# _ oltre	NN<e
# _ om	AH>f
# _ on	[?GQ
# _ onderhoud	cMG<
# _ one	Ha?E
# _ online	]Ma3
# _ ons	CN@d
# _ op	S5%g
# _ openstaand	-eY9
# _ opnieuw	^J>L
# _ order	jL4@
# _ ore	NI@a
# _ otherwise	ENFa
# _ ou	[N:Q
# _ our	@DIa
# _ out	SS7Q
# _ outstand	=E^E
# _ overmaken	@I]J
# _ owing	VE>S
# _ p	FI=e
# _ pagabile	DEh;
# _ pagado	7MBj
# _ pagamento	lHI3
# _ pagar	7GWb
# _ pagare	1OYX
# _ pagata	ZMU7
# _ pagati	.MmA
# _ pagato	RGU@
# _ pago	_A1K
# _ pagopa	CK=c
# _ pague	GDaB
# _ paid	=HMe
# _ par	[:>T
# _ para	9;>j
# _ park	DMHa
# _ part	^D6Z
# _ past	EI;f
# _ pay	?<dN
# _ payable	3;V[
# _ paypal	gIC8
# _ penalty	>I?n
# _ pendient	,@i@
# _ per	<7Li
# _ plan	RJ?T
# _ plazo	@LBg
# _ please	EOaA
# _ plus	WI<[
# _ poi	BJ<f
# _ por	a4X<
# _ pour	OG7h
# _ preleveremo	eL;B
# _ premium	@D_H
# _ price	cKF>
# _ prima	7>SY
# _ prime	@<dC
# _ pro	>a;R
# _ property	AIFb
# _ prossima	5LhA
# _ provision	=E?k
# _ prélevé	eLB<
# _ prélevée	dM@?
# _ prélèvement	AD.f
# _ prévu	SC9T
# _ próxima	5KeB
# _ purchas	MNaB
# _ période	BNMa
# _ quarter	SL6_
# _ que	<ZDa
# _ queda	E9ZR
# _ questa	PYO=
# _ quota	1X_F
# _ quote	ILa?
# _ r	<FFh
# _ rata	RE:S
# _ rate	=JAi
# _ read	6GLm
# _ rechnung	;@Gb
# _ recibido	OEa4
# _ recibo	XGc:
# _ ref	fJ==
# _ refus	>MUW
# _ rejeté	<FGb
# _ reken	8GcQ
# _ remain	Cf9<
# _ rendu	hC<:
# _ rent	:NEi
# _ residuo	U?QL
# _ rest	@AdD
# _ resta	WGV:
# _ restano	7Hk<
# _ restant	mL/P
# _ restbetrag	aEH>
# _ resteert	YDM<
# _ restent	@GUU
# _ resto	a?^/
# _ retenue	aLF=
# _ rise	CJLa
# _ risico	?M^J
# _ risulta	DMAa
# _ row	?DIg
# _ rs	8@h<
# _ règlement	bL?D
# _ rückgeld	aJDA
# _ s	EE6h
# _ saldo	U;UC
# _ sans	?FUX
# _ sarà	bI=N
# _ scadenza	:HX_
# _ schadevergoed	=5:i
# _ schriftelijk	MH<d
# _ sdd	?L^U
# _ se	Y;6^
# _ seconda	?MGa
# _ segunda	EDBd
# _ segundo	AJDa
# _ semestre	;H@k
# _ septiembre	dL7I
# _ sera	oJ99
# _ seront	fM>@
# _ si	SI+c
# _ sich	Ob9H
# _ since	@MaC
# _ sind	BJ;f
# _ skonto	>DUQ
# _ so	AOGa
# _ solde	V9LT
# _ sont	II=b
# _ sous	GKCa
# _ spätesten	CMEb
# _ st	AKJc
# _ staan	GCe<
# _ staat	CIBc
# _ stand	<IFd
# _ stato	XFW8
# _ still	:FBi
# _ storten	GL=b
# _ street	?DCf
# _ student	)HpE
# _ su	I?5i
# _ sulla	bKA?
# _ suma	:JaK
# _ summe	DFGa
# _ suo	TFb;
# _ t	9G?g
# _ ta	@MJb
# _ take	CN>f
# _ tarjeta	=K<g
# _ taxe	aE@E
# _ te	%OaR
# _ telt	GN@[
# _ ten	;JCh
# _ term	DMIa
# _ terug	[E@N
# _ teruggeleverd	FJaB
# _ that	GMEd
# _ the	SH>^
# _ then	OE?Y
# _ there	S4XH
# _ through	TN=W
# _ ticket	8AN_
# _ tier	<HAe
# _ today	DEaE
# _ top	iJ=6
# _ tornato	;KdB
# _ tot	M@QT
# _ total	.T8s
# _ totale	:AaU
# _ toujour	MHi6
# _ tps	AGEa
# _ transfer	?L[U
# _ trimestre	BJ@c
# _ ttc	QE8a
# _ tva	CJEa
# _ tvq	CHFa
# _ tweede	TL?Q
# _ u	0>hO
# _ uhr	&?VX
# _ uitgevoerd	:@bH
# _ un	HL7j
# _ und	@G9i
# _ unpaid	4>dE
# _ ust	DGDa
# _ uur	I8XQ
# _ uw	P<NR
# _ v	8ULS
# _ van	h=HH
# _ vanzelf	iNI5
# _ vehicle	DNJa
# _ vence	>FbF
# _ vencimiento	(G7t
# _ verbleibende	BEl5
# _ verrechnet	MCb8
# _ verrekend	?Fg:
# _ versamento	4bOC
# _ versare	25bQ
# _ versato	hO6H
# _ verschuldigd	?ZJO
# _ versement	0C:v
# _ vervaldag	<H?f
# _ vervaldatum	[L:M
# _ vervallen	eD9G
# _ via	]C2R
# _ vidange	=KCa
# _ vielen	9K_K
# _ visa	mJ48
# _ visit	@IJb
# _ visita	:IFe
# _ voldoen	9KIa
# _ volgende	6KgD
# _ vom	F9e>
# _ von	CBk;
# _ voor	O=aA
# _ vorher	IEa?
# _ vos	>G>f
# _ votre	]?EJ
# _ vto	0H?n
# _ vóór	IK8i
# _ waarvoor	BKa7
# _ was	G?]S
# _ water	@MId
# _ we'll	EICd
# _ week	aHW<
# _ weer	ZF?R
# _ were	:I]M
# _ which	3=cQ
# _ wij	Y]6M
# _ wir	Zf%H
# _ wird	S^,P
# _ wordt	X>aC
# _ x	HH=e
# _ xx	:HGh
# _ y	K<?a
# _ yard	IIGa
# _ year	:JUY
# _ zahlbar	1HYU
# _ zahlen	;HOY
# _ zahlender	BLEa
# _ zahlung	6J<k
# _ zelf	@Ic@
# _ zero	a,FN
# _ ziehen	eU?8
# _ zijn	8=YU
# _ zu	-4Rc
# _ zum	pD54
# _ ¤	d?<R
# _ º	Y?>L
# _ à	A?Q]
# _ è	7YNV
# _ échue	?GGc
# _ échéance	I;WT
# _ último	?LGc
# _ über	>PE_
# _ überweisen	^H?U
# _ überweisung	bG>A
# a #	.@bL
# a cuenta	9KV[
# a estg	HJ>b
# a m	BL@f
# a month	]JY7
# a pagar	?JFb
# a saldo	L@^0
# a suo	OJe=
# a week	aHY;
# aan	>M;f
# aanmaningskosten	HK>b
# abgebucht	bLAC
# abgelaufen	3>XQ
# abgelehnt	/Di@
# abgelesen	EHLa
# abr	DJ?e
# acconto	=K8i
# account	;a9V
# account #	CGAj
# acompte	7EbJ
# actual	@NJc
# addebito	YH=L
# addebito automatico	bMG=
# admin	BLGd
# administratiekosten	>E]K
# af	nB86
# afgeschreven	aKBK
# afschrijv	oIA2
# after	5GaI
# afvalstoffenheff	EKHa
# al	6GAt
# al #	:G:w
# al betaald	;NTX
# alla	?Ib@
# alle	?ICe
# alle #	BIFa
# already	@AZU
# altdorf	EFIa
# altrimenti	KLAa
# am	LH>a
# am #	dH=C
# amount	JG3h
# amount due	NK<c
# an	K@9f
# and	SO=W
# and #	<HGj
# and is	DKDc
# and it	>Fc@
# and the	ZF?O
# and we'll	@LKb
# and you	>_?L
# annual	CMHc
# annulé	LQU=
# ans	=A6m
# ante	EF9j
# ante del	GKAc
# août	W=a;
# août #	2F?o
# aplicada	G7h9
# appel	LJDa
# appli	76YY
# apr	aT-H
# apr #	VT?H
# apr :	eK4I
# april #	Z>4U
# aprile	^MR?
# aprile #	EF6i
# are	8BZX
# as	OF@Z
# assessment	@LAe
# at	=LAj
# at #	CNKa
# au	;B[W
# au #	A@WU
# au plus	FLGa
# auf	TX7T
# auf das	LJAa
# aufgehoben	CaA@
# aug	XG@L
# aug #	XG@L
# august #	RE0]
# augustu	B=O]
# aus	@G9f
# ausgeglichen	aBE<
# autr	CLaC
# autr client	DNc>
# avril	Q>9Z
# avril #	BE;d
# avviso	Y@@P
# año	@LEb
# b #	CJLa
# back	HLAa
# bags	;EBg
# bal	*Ch=
# balance	K:SQ
# balance due	WF@X
# balance ¤	aMX+
# bank	?KCf
# bar	h?4=
# base	=ILf
# bedrag	4B<n
# bei	9@.r
# beitrag	>?Fc
# belast	jB,=
# belastet	_F@D
# bereit	;EbC
# besten	dLB9
# besten dank	dLB9
# betaald	;M^a
# betaalwijze	qKH/
# betalen	<FPX
# betrag	8EQa
# bezahlt	^G<V
# bij	"BbT
# bij ons	DOCa
# bill	Y@BL
# binnen	DJ@b
# bis	9VFY
# bis #	9XGV
# bitte	S=UQ
# bitte nicht	cA@C
# blijft	B8j;
# blijft staan	GCe<
# bonifico	6IOd
# bridge	;LGg
# btw	@HBe
# bus	DIMa
# bus #	DIMa
# busines	KN@a
# by #	6JPa
# by card	BKbO
# by direct	aMEA
# c	9;7s
# c c	LKBa
# call	>U>^
# card	hJA:
# card ending	fLE<
# cargo	QG?X
# carta	cE=@
# cash	eCJ<
# cash or	CNAe
# charg	fI0D
# charge	5aNO
# charge is	CbCC
# check	dJ7C
# chf	T>5W
# chf #	X@:O
# chq	SFd0
# chq #	SFd0
# clos	=CLg
# cobrado	e>:G
# collection	_L@C
# come	lF6;
# comme	bH?C
# como	bF7P
# con	M@;a
# con addebito	dMF=
# consumo	=KKg
# contanti	hD=;
# copay	ULU?
# cost	>MIc
# could	>IbB
# could not	>Ic@
# cover	eE8F
# cover by	bM<C
# cr	;CR[
# credit	?K^Q
# cuota	7?=n
# cuota #	>FFf
# current	6I^O
# current charg	8J_M
# cvf	DCJa
# d	=>Ig
# da	'+jQ
# da pagare	8@aT
# da versare	25bQ
# dagen	ACIa
# dagen :	INAa
# dagen na	EK8j
# dagen over	_JN?
# dan	GK?c
# dankend	,BhG
# dankend erhalten	/FiB
# dat	?M]R
# dated	Ag5>
# dated #	Ag5>
# day	@VFX
# day cool	GZQ@
# days	.VPY
# days #	FKDc
# days after	MK;e
# days and	C^U@
# days for	GK?a
# days in	LH:f
# days net	FM>c
# days to	MN?a
# de	^H:U
# de #	44Pl
# de abril	X;@R
# de agosto	]<PE
# de cada	bMCB
# de chaque	LL]=
# de diciembre	AC?f
# de enero	XI9U
# de febrero	aG/Q
# de junio	UWS@
# de octubre	aIH=
# de rest	=JZO
# de septiembre	dL7I
# debit	mD>3
# debit #	eE?;
# dec	IE<a
# dec #	TE=S
# dec thank	INf7
# december	IJ2f
# december #	LD9d
# december and	ABHh
# declin	6>q.
# del	PR5X
# del #	MU9R
# del mese	aIQ?
# den	=GCe
# denegada	<?j0
# deposit	=H?i
# dernier	GM?c
# dernière	VGa>
# des	dCF<
# devuelto	EJd>
# dgn	dKH:
# dh	<C?h
# di	W<6_
# di #	WC7V
# dic	0F4y
# dic #	6I;p
# dicembre	BM>f
# dicembre #	JE?a
# dicembre quota	H]R6
# die	M4TU
# disdetta	;>=f
# dm	=Xc;
# do	NV6a
# do not	aZ8<
# door	=DVS
# door u	DJj5
# dopo	5LfI
# du	MN8d
# du #	5?4t
# du mois	_IN5
# due #	PI4^
# due by	LN:h
# due date	DNKa
# durch	dE<>
# débitée	n>08
# débitée de	dH<?
# déc	5IMm
# décembre	>EBk
# décembre #	>I7r
# décembre nous	Hd8B
# déduit	@<Fa
# días	2=Pd
# días a	GN>c
# días de	JN?a
# días fecha	KN9f
# días hábil	BK>c
# días para	JL<c
# días y	LIb@
# e #	CGJa
# e del	IJCa
# e genoeg	bNBA
# e geïncasseerd	cL<E
# e mensualité	YOV@
# e semestre	BIBc
# e termijn	2LFp
# e versement	AE>h
# e échéance	a@W5
# each	=@XS
# each and	@L_I
# each on	BPEa
# eigen	?M^J
# eigen risico	?M^J
# ein	[B3U
# eingezogen	gHC=
# einzug	mC=0
# el	Gd>H
# el #	BfD9
# emessa	ACFa
# emessa il	ACFa
# en	N87g
# en #	FGDa
# en moet	CKj3
# en ¤	=NcC
# encaissée	UEf4
# ene	PA6V
# ene #	RB;R
# enero	FJ@b
# entro	EI7j
# entro il	IJ>c
# er	H@Ia
# er avril	dHE?
# er février	VH8V
# er janvier	@JFd
# er juillet	DKEa
# er karte	a>T3
# er mai	CL=e
# er mars	NF?[
# er trimestre	>LAe
# er versement	;LKf
# erlassen	DbB:
# ersetzt	@c2Y
# es	=LAe
# eseguito	cF7N
# est	<OH]
# estimat	=GFi
# et	M>SS
# et #	@IDd
# eur	:NHa
# eur #	a7)H
# eur :	aN@B
# eur au	IJi7
# eur fällig	9J6l
# eur tag	XJQ=
# eur zahlbar	JO6j
# eur zum	mG:4
# euro bitte	EMc>
# euro che	MbH8
# euro da	AF8g
# euro non	@c>F
# euro voor	WL^6
# exces	;JPa
# exces which	@O[O
# expirée	7Ak8
# extra	GLBb
# f	6_KK
# f #	He=<
# f cfa	FJEa
# factura	U?;a
# facture	;K>e
# factuur	:?Ag
# factuurdatum	BKDa
# fail	HNFa
# fail which	HNFa
# fattura	=[2Z
# favor	FDc@
# favor de	FDc@
# feb	QB3[
# feb #	LI/a
# febbraio	aL)J
# febbraio #	Y?1S
# februar	YV?I
# februar von	bJB@
# februari	_@3Q
# februari #	V?(X
# februari en	=LAd
# february	ZJ8S
# february #	]I8O
# february and	8]DO
# fee	HDaB
# final	=BW^
# fine	FMDa
# first	KH8e
# folio	BKIa
# folio #	BKIa
# for #	^H[:
# for each	DMHa
# for ella's	XLa>
# for you	8JYT
# for your	?XDX
# for ¤	XJ>T
# forfait	ANEb
# forma	pIA0
# forma de	pIA0
# fr	VE9X
# fr #	VE9X
# frai	CD>g
# frai de	DEAe
# from #	:N_K
# full	?UCa
# fällig	TF0Y
# fällig am	XM8K
# février	ZK(W
# février #	M@/c
# février et	Z^;9
# für	aC?M
# gaat	eLA@
# gaat op	dLB@
# gal	:GJh
# gb	?C?f
# gebühr	<@cA
# gen	CJCb
# gen #	CKGa
# gennaio	a>2S
# gennaio #	PE.]
# gesamt	<IKe
# geschlossen	GC<d
# geweigerd	6Dg?
# gewähren	NO?a
# gewähren wir	NO?a
# geïncasseerd	iJQ0
# gg	:EFc
# giorni	:?XU
# giorni :	FN?a
# giorni al	IHb?
# giorni dalla	?EIa
# giorni data	FJa@
# giorni di	XJ9^
# giorni prima	KK<d
# giorni può	OO?a
# giugno	_a?7
# giugno #	]99I
# già	W?U:
# già detratta	DEaL
# go	ZI>L
# goes	iI<?
# graag zelf	CLaD
# gracia	ZDT>
# gracia !	PGZ@
# grazie	1I^]
# grazie !	<NEf
# h	:AaX
# h #	<JTf
# h avant	J=o0
# ha	:D>k
# haben	7APa
# haben wir	8CS]
# has been	PMa=
# hat	Aa<E
# have	eH?=
# hebben	5a9b
# hebben wij	8b<a
# heur	5^KD
# heur à	JFa>
# hier	D_?I
# hkm	AHKa
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	IDFc
# honorair	=DH_
# hora	G@aI
# hora a	ML>b
# hour	<=eH
# hour :	OHb?
# hour notice	FDaF
# hrs	I7YT
# hst	DHFb
# i	WE<^
# iban	cKE@
# if	JLDb
# ihre	BE=c
# il	XB.a
# il #	aOKA
# importe	9GBk
# importo	Ma:M
# in	PQ=]
# in #	<MCf
# in credit	f:E=
# in full	Z[G;
# in the	YJ@P
# incassata	gHX.
# incasseren	jC<<
# incasseren we	dFG=
# incasso	bB3G
# incassokosten	=GRS
# instalment	4IeB
# instalment #	;LJi
# insurance	CNGa
# interest	ALDg
# invoice	CH?f
# is	<?Ra
# is due	8DWT
# is for	E=o1
# is geweigerd	6IXX
# is nog	JK9e
# is now	<CXP
# is open	>Ld=
# is paid	NN;d
# is still	DFDb
# is ¤	DMEa
# issu	Ea?L
# ist	:KUT
# ist noch	G?VN
# iva	aC9J
# iva #	AKKf
# j	^H?G
# jaar	;H:m
# jahre	G?;f
# jan	T=QP
# jan #	Z@b?
# jan :	7A8n
# januar	DbX3
# januari	UE,a
# januari #	SA;X
# januari de	>MIa
# januari van	cLC?
# january	RI>Y
# january #	XG<Y
# janv	]H<G
# janvier	c?7P
# janvier #	UB*Z
# janvier et	gME:
# janvier pour	P@a>
# jour	)F2|
# jour :	<Md@
# jour aprè	IM:f
# jour de	JA>i
# juillet #	=MDe
# juin #	KE9]
# jul	7EYZ
# jul #	=HDe
# juli	V0SJ
# juli :	;H9i
# july	@DUY
# july #	>H;r
# jun	oB:5
# june #	=Q1p
# june and	QK];
# juni	XU[2
# juni #	P95^
# juni :	@3_I
# juni tot	GFa@
# k	9?@j
# kassenzeichen	?^GK
# kd	CFFb
# kg	5AAi
# kl	<GDj
# km	=E>l
# km h	EHCd
# komt	@cI<
# konden	?KPX
# kontant	aB[1
# kort	>CaH
# kort per	@LdA
# kosten	?CAe
# kr	Q?:Z
# kr #	aJ=C
# kr by	AMOa
# ksh	>OOc
# ksh #	>OOc
# kva	E>Ec
# kw	BFBe
# kwh	<DIh
# kwh :	GJDa
# kwh teruggeleverd	FJaB
# kwijt	Cf7;
# kč	9FKk
# l	3a.k
# l #	>d2R
# la	VA>X
# labour	BGHc
# las	VI9S
# las #	ZL<L
# last	TJ?S
# late	=FRW
# late payment	INaC
# le	Sa=B
# le #	Ec;?
# leav	bIR=
# leav your	aMED
# lectura	EKJa
# left to	MD]<
# less your	S@U7
# lesson	9IAk
# letter	AGFc
# liter	@CCg
# litr	:G@m
# loopt	cNF=
# luglio	?E^Q
# m	GBIb
# m #	3K@v
# m :	:HbB
# maanden ;	AMbA
# maart	UJ[@
# maart #	S=AV
# maart is	C:bD
# maggio	X^@D
# maggio #	SA@P
# mahngebühr	AI?c
# mahnspesen	@JBa
# mahnung	6Av)
# mai #	H40c
# mai bezahlt	[FN>
# mai merci	aK?J
# mai solde	U7XC
# mandat	cIF=
# mandate	mK76
# mar	V=IP
# mar #	V>OM
# march	W@OM
# march :	RM4a
# mars	;ROY
# mars #	N>0g
# mars à	5Ei<
# marzo	a0QB
# marzo #	Z@5M
# matrícula	KM=d
# may	a[G:
# may #	N>%m
# may please	_MP8
# mc	BDBh
# mei	_T=B
# mei #	6>>r
# mei betaald	W<S7
# mei is	?KcF
# member	BNMa
# mensualidad	8FaO
# mese	DB:c
# mesi	B?-o
# met	^L@H
# method	qKF/
# mg	CEBd
# mg l	EHCb
# mile	g:<A
# mileage	BIJa
# min	1DAs
# minimum	AJ>g
# minimum payment	IM@b
# mit	WJ9Z
# mit #	SN?]
# mm	@@Dd
# mode	nEB2
# moet u	KM_@
# mois	0?Pc
# month	4BUa
# month ¤	5L8n
# mwst	ELLa
# mxn	hH:<
# märz	BEgD
# n	[D@I
# n #	aKEB
# n'a	AGd@
# n'a pas	AGd@
# nacht	F?d>
# nd installment	YLT?
# nd part	=NNe
# net	<KCh
# netto	5IOa
# new	3>aS
# new balance	;AaJ
# new charg	>OWP
# next	d?=A
# next charge	aMD@
# nicht	29bY
# nicht mehr	:FaQ
# nicht von	BKh/
# niet van	>He>
# night	Z7QJ
# no	ea%A
# no balance	[b:6
# no haga	eGE:
# noch	N@;f
# noch zu	>HT[
# nog	5<Jd
# nog niet	KC7g
# nog open	KN?b
# nog te	7FaL
# non faccia	lF5<
# non è	EC<d
# not	:FRW
# not cover	9Km5
# nota	@b:N
# noth	h_:2
# noth further	cEBC
# notice	II4m
# notice of	KK6j
# nov	2S.i
# nov #	.U1d
# november	BC1s
# november #	?I<o
# novembre	@WGX
# novembre #	><3r
# nr	@ABf
# nr #	@ABf
# o	GF@d
# occupanti	EJIa
# oct	HHBb
# october #	9HCk
# octobre #	RC4Y
# octobre :	]I@I
# of	:@[a
# of #	A@YS
# of this	CNg9
# of which	FO>b
# of ¤	CLGa
# offen	U>WC
# ohne	>G=j
# ohne abzug	GI>f
# oktober	AALa
# oktober #	>FGb
# om	CJBb
# omstreek	dFI<
# on	gVA;
# on account	:IbK
# on or	kJ@:
# on the	WD4[
# on we	aOLA
# ontvangen	H<k0
# op	[6SD
# op #	a=V=
# open ¤	TIX9
# openstaand	6aX<
# openstaand ¤	6aX<
# operación	W?P:
# oppure	JM?c
# or	CJ5n
# ore	=:Pc
# ore #	HIAb
# ottobre	?DaP
# ottobre #	BF?b
# outstand	8BO[
# over	H<cB
# over te	EMBa
# owner	VLU=
# owner to	VMU=
# p	>GId
# paga	eFa5
# pagamento	eCV6
# pagamento a	6FeB
# pagare	@GaL
# pagare con	AHj3
# pago	ZF6T
# pague	=@fA
# pague ante	I@d;
# paid	7LMd
# par	K?SS
# par carte	OMb9
# par chèque	TM>[
# para	AC=d
# part	FM@a
# patient	N>XJ
# patient balance	8EYZ
# pay	9KQ^
# pay by	HNGa
# payable by	aJV:
# payable jusqu'au	EM@b
# payment	YF,S
# payment due	7H:u
# payment of	:OCg
# payment plan	BMAb
# penalty	CG>d
# per	9<Bn
# per il	@EcA
# periodo	8J>q
# pers	BEEd
# personn	EHFa
# please pay	C?[R
# plus	GF<c
# pm	<IFm
# point	>JEc
# por	OTa7
# por pagar	AMaC
# pour	VZ<M
# previou	CKIb
# previou balance	CKIb
# prima	<DQa
# prime	?=eC
# prélèvement	[G3L
# prélèvement automatique	HM<a
# prélèvement le	hLF6
# punto	aDEE
# période	BNMa
# qm	>@Ed
# que	L?Fa
# quota	5CUa
# quote	GGaD
# r	:GAk
# r #	=JEf
# rang	AGDc
# rata	2MEo
# rate	5I_J
# rd part	<NNe
# re	3@aM
# recargo	DFIa
# receiv #	OJb=
# receiv in	hH;;
# rechazada	:Fi:
# rechnungsbetrag	0FBm
# recibo	+<fG
# referencia	CKMa
# refund	[LO8
# refusée	;>h:
# rejeté	;II^
# rejeté par	CLg6
# remain	[ZH@
# remain balance	dMAD
# remainder	BJh:
# remit	LKa@
# rent	=NBi
# repa	CFCb
# residuo ¤	ZJR;
# rest	U8RI
# rest :	8MYT
# rest ¤	bHD;
# resta	aCM@
# resta ¤	bIW2
# restant	B@aD
# restant ¤	DFb<
# restbetrag	H9[U
# restbetrag #	0=o>
# restbetrag zero	pJ0D
# resteert	2GeR
# resteert ¤	2GnB
# return	0BcG
# return unpaid	6Hj9
# revenu	?Ja@
# revenu impayé	?Ja@
# reçu	sB,6
# ricevuto	_?M3
# rioolheff	BLLb
# rp	HLGa
# rue	DG?e
# s	>GBe
# saldo	U;+p
# samen	@IEa
# sarà	aMCG
# scadenza	V?FT
# scadenza #	>H]]
# scaduta	/@aK
# scaduta il	5HR]
# schrijven	gK><
# schrijven wij	aM@F
# schuldig	9D=i
# se	V=PN
# second	@LHd
# seconda	BNDb
# seconda rata	BNDb
# send	aJB?
# sepa	YH5V
# sepa direct	dM<@
# sept	Ue<7
# september #	O;7^
# septembre	?UH[
# sera	XK@T
# session	>H@i
# settembre	aB0F
# sgb	=[QG
# sgb v	=[QG
# short	;Ji7
# si	EL@b
# sig	FBEc
# sind	CB-r
# smc	CGJb
# so	@[H[
# so there	V3Z<
# so your	J]N<
# solde	5W2l
# spese	.6_N
# spese di	DFAc
# st #	<Nf@
# st february	?NNc
# st half	9LLi
# st payment	=MFd
# staat	=GEa
# staat nog	>JFa
# stand	70Wd
# start	>LYU
# std	>S=Y
# std à	DV>S
# still	/>aV
# still to	1MdP
# still unpaid	NAaA
# storniert	E<Ta
# strom	BJMa
# stunden	2[a>
# stunden vorher	IEd:
# stück	D@Gb
# su #	QKW:
# subscription	2EBo
# sul	QJ=a
# summe	6g<@
# summe #	Bj?7
# sur	BX5d
# sur #	:GFh
# sur facture	JbH<
# sur votre	_M@R
# t	88aM
# t m	2CeA
# t n	AJMa
# tage	R@/j
# tage nach	cMH;
# tage netto	3IN^
# tage x	FMDa
# tage à	EJCa
# tagen	<AP[
# tagen #	MNe:
# tagen ab	JN@a
# tagen nach	KN@a
# tagen netto	MNi8
# tagen ohne	KK-n
# te	<>Wa
# te betalen	H>PY
# te storten	GL=b
# te voldoen	:KL_
# ten	:IFh
# ten laste	;JGf
# ter	8f<>
# termijnen	<Gd=
# terug	aI>B
# th #	<Nf@
# th and	MOa>
# th as	aNM>
# th instalment	CMKa
# th january	>HFi
# th or	<Nf@
# thank	VK<R
# thank you	@OBg
# the	JH;_
# then	CMJb
# this	S_;I
# through	^KZ;
# through your	VMa;
# thru	?HI_
# ticket	>IZR
# tischlerei	jEA6
# tl	?ILc
# to #	8KFs
# to be	WL7V
# to hold	GNFb
# to pay	<;fJ
# today	bJ7K
# toll	COFa
# tornato	?Hb@
# tornato insoluto	?Hb@
# tot	=CIe
# tot en	BNKa
# totaal	9GEl
# total	I<Ec
# total #	GGCa
# total a	=I]O
# total ¤	UJ@Q
# totale	()D|
# totale da	@KUV
# transazione	Z?P>
# u	G;+o
# u hebt	]M@K
# uhr	F@UR
# uhr im	DJEb
# uiterlijk	;LCe
# um	CIIa
# um #	CIIa
# und	JA?b
# und #	ND1a
# unles	9LDi
# unpaid	V]J?
# up	@MKc
# up to	@NMb
# ustg	15]U
# uur	0TVR
# uur van	IDa@
# uur à	LH>c
# uw voorschotten	WEP<
# v	>>Dh
# va	IMAa
# valor	DCMb
# van	[71a
# van #	M8G^
# van uw	]E9K
# van ¤	lI2:
# vat	FIFd
# vehicle	CKIb
# vencimiento	SF0W
# verbrauch	@JIa
# verbruik	;LLg
# verrechnet	HA4b
# verschuldigd	A=La
# vervaldag	AIAb
# vervaldatum	UG.]
# vervaldatum :	WK0X
# vervallen	73gG
# vervallen op	DGDa
# verzichten	D^?K
# verzichten wir	D^?K
# vielen	@L]Q
# vielen dank	@L]Q
# visa	NH[;
# visit	AKHc
# vom	CP0h
# vom #	8Q0i
# von	TA-_
# von #	G>Ec
# von ihnen	dKBA
# von ihrem	TI8V
# voor	ZB?S
# votre	K@Fa
# votre avoir	NEZ;
# vous	^F:I
# vto	8J>l
# vto #	8J>l
# vvg	DF?b
# w	e<6B
# war	MNaC
# warme	7JcD
# warme maaltijden	7JcD
# was	:ChF
# was declin	:Fn0
# was paid	UG>[
# was refus	>MUW
# was return	GIaA
# water	DLIb
# wattle	DKIa
# we will	YM?N
# we'll	aLCC
# we'll collect	bNH>
# week	>IBc
# week ¤	?MKc
# weken	JL?a
# went	aHBD
# werkdagen	BF?b
# which	P5cE
# wieder	=EdB
# wien	;EGb
# will	cG7J
# will be	fJ;D
# will leave	hKC;
# wird	fQJ;
# wird am	aMIE
# wird aufgehoben	DdJ3
# wirksam	>_Z4
# with thank	UI2R
# with your	aLb3
# without	cJD>
# without further	eLD<
# wordt	bF3F
# wurde	O;F]
# wurde belastet	bB:B
# wurde von	:IgC
# x	DBBf
# x ¤	:E8n
# xxx	?EEg
# y	h>4L
# year	]G9M
# you pay	SLT=
# your	FG7h
# your new	>Mf?
# zahlung	ZJT>
# zelf	RHc8
# zelf overmaken	@Id<
# zero	"9eh
# zero #	1JKp
# zero :	@N;g
# zero ¤	.@jD
# ziehen	fD=>
# ziehen wir	fD?:
# zu	-:Nj
# zu #	ACKe
# zu zahlen	?JaJ
# zu zahlender	BLEa
# zzz	P?a>
# zzz #	P?a>
# zł	8FKh
# ¤	FIIa
# ¤ #	dG9I
# ¤ :	LM[@
# ¤ ;	R>g5
# ¤ a	a=AV
# ¤ ab	JH;Z
# ¤ acompte	>MEb
# ¤ al	GGk/
# ¤ am	6DSa
# ¤ an	HNk4
# ¤ au	bKCA
# ¤ aucun	EaGA
# ¤ auf	DCh8
# ¤ bankgebühr	JJb>
# ¤ bei	9EcD
# ¤ bis	EL9j
# ¤ brutto	CKb?
# ¤ buchen	qMA5
# ¤ consommation	AGAd
# ¤ cotisation	ADe?
# ¤ débité	dM=@
# ¤ en	R>e4
# ¤ erhalten	hDH4
# ¤ est	VJ:Y
# ¤ frai	=C=h
# ¤ fällig	SC"a
# ¤ gasto	@GAb
# ¤ ihre	@LAa
# ¤ ils	EBh8
# ¤ im	IDn4
# ¤ in	T;FY
# ¤ ist	3ATa
# ¤ iva	]E<O
# ¤ la	MLk5
# ¤ mahnkosten	DJ@a
# ¤ montant	EHBb
# ¤ nachzahlung	7GGd
# ¤ ne	<Sa7
# ¤ nicht	=Fc?
# ¤ no	J]O@
# ¤ non	?T_B
# ¤ paiement	AMEb
# ¤ par	_@;R
# ¤ pendient	?IJ]
# ¤ pour	YB7^
# ¤ provision	BLEa
# ¤ prélevé	eLB<
# ¤ restano	FNg7
# ¤ restbetrag	YFO>
# ¤ resto	=Kk5
# ¤ sarà	bMDA
# ¤ se	aJ7T
# ¤ sera	oL>3
# ¤ seront	aNEB
# ¤ si	ZM6T
# ¤ sin	=Yb3
# ¤ su	XL<V
# ¤ sulla	aKAA
# ¤ summe	FJIa
# ¤ sur	aF@G
# ¤ total	<AGd
# ¤ totale	FDJd
# ¤ tps	AGEa
# ¤ ttc	SF8^
# ¤ tva	CJEa
# ¤ tvq	CHFa
# ¤ von	aJ;W
# ¤ vous	=DLa
# ¤ wir	eF=E
# ¤ wird	_Y;A
# ¤ ya	TCa8
# ¤ zero	,@x'
# ¤ ziehen	aJDC
# ¤ zu	:CTa
# ¤ à	0BiR
# ¤ échéance	-K=s
# ¤ überweisen	bIEC
# ª	9FDj
# ª rata	?LFb
# º	N@:]
# º b	DIIb
# à #	AICh
# à votre	]Ga5
# è	@S[J
# è annullata	I^Q7
# è già	=KaG
# è stato	XFW8
# échéance	OF9Z
# échéance du	[I:H
# émis	;UCa
# último	;KBg
# über #	=CVZ
# über den	aM?=
%	=M^O
% #	CI>h
% :	=CCe
% : #	KI8i
% : ¤	LM:f
% : à	ELAa
% _ #	:<3{
% _ a	8@bO
% _ appli	<l36
% _ descuento	4HXP
% _ documento	EXP7
% _ l'assurance	iI=4
% _ la	^AV9
% _ le	BGaB
% _ month	AJ:i
% _ owe	UKZ/
% _ su	QGZ?
% _ to	H@aB
% _ with	@OJa
% _ your	>JdA
% _ zero	4fBA
% _ ¤	BECe
% _ à	==bI
% a	<>_R
% a month	DLCa
% d'escompte	DJ@b
% de	9C[Q
% de descuento	4HXP
% de la	:Jj:
% del	ALi7
% den	:Mg<
% der	KEg7
% des	CDi4
% la	9Fj8
% mehrwertsteuer	FB@f
% mwst	EGCe
% of	E@k7
% on	8GU^
% over	KL>_
% p	LL>a
% p a	LL>a
% par	gF1K
% par l'assurance	iI=4
% penalty	@H?k
% per	@ATT
% per month	HL>c
% por	^BZ2
% receiv	@OJa
% receiv with	@OJa
% resto	8@m6
% resto a	8@m6
% skonto	>DUQ
% totale	EXP7
% totale documento	EXP7
% van	GEa=
% van de	GEa=
% you	UKZ/
% you owe	UKZ/
% zero	34l=
% zu	GGi8
% ¤	9;jH
% à	EMBa
: #	I?fL
: # #	R>WL
: # %	R=LP
: # :	LF-f
: # a	4HY^
: # am	?OMb
: # apr	<JIh
: # aug	cJA@
: # dagen	CL6j
: # days	=FM[
: # de	8A.w
: # dec	aJ=E
: # december	CL8l
: # días	EM)u
: # ene	CL?c
: # eur	X2ZA
: # euro	:>TS
: # f	IHBc
: # feb	SL=S
: # februari	LH?a
: # february	+JDz
: # février	XF0S
: # gennaio	:L<j
: # gg	EI?f
: # h	IM:g
: # jan	"E|)
: # januari	]I3J
: # janvier	OG9W
: # jour	?I/q
: # june	HM<f
: # kw	FKEa
: # l	DJDa
: # m	;J/u
: # maart	eH3F
: # mars	GM?c
: # may	9F>l
: # mese	7JAk
: # nov	CNCa
: # on	<MEe
: # pm	COKa
: # rp	HLGa
: # st	]NU8
: # tage	1HXT
: # to	9LJk
: # uhr	YJ2M
: # x	OK7[
: # zero	@N;g
: :	04aO
: : #	>Ch9
: _ #	L@XS
: _ %	R=LP
: _ :	=9Pc
: _ a	S5aE
: _ abgeschlossen	oK0A
: _ actual	9IVa
: _ adherido	.ESa
: _ al	X?W:
: _ am	Ga6a
: _ amount	?cT6
: _ and	@JcE
: _ ante	IIb<
: _ apr	<JIh
: _ at	WC[?
: _ attente	4?k?
: _ attiva	/FP[
: _ au	8GXZ
: _ auf	?e9F
: _ aug	cJA@
: _ automatico	bO@D
: _ automatique	fN8G
: _ automático	nM4;
: _ avant	EGk7
: _ año	>IaK
: _ balance	D][8
: _ bancaria	ZKV*
: _ banco	P@WL
: _ be	BODd
: _ bereit	lN2F
: _ betaald	L4[-
: _ betrag	WUM:
: _ bij	4Dl:
: _ bis	KKBa
: _ bolletta	9HgA
: _ brandt	CDBc
: _ by	OK_@
: _ c	<C<i
: _ caisse	aF:W
: _ cancelada	;U/a
: _ card	<KG_
: _ carta	cA/a
: _ charge	P:TT
: _ cheque	2MfM
: _ chf	hN5Q
: _ cobrado	bO>D
: _ code	GKa@
: _ come	89bO
: _ complet	nI->
: _ compte	;DdE
: _ con	CC5g
: _ county	aJ@A
: _ cuota	9Kk6
: _ da	=AaK
: _ dagen	CL6j
: _ dal	F_4P
: _ datum	CJj5
: _ days	=FM[
: _ de	>^KS
: _ debit	fKH3
: _ debita	^MJ?
: _ dec	aJ=E
: _ december	CL8l
: _ dei	@B^J
: _ del	VE@Z
: _ demande	JFbA
: _ der	2>^O
: _ des	>_I=
: _ deve	]F9X
: _ direct	mK84
: _ diretto	fN;F
: _ domiciliación	<Hi7
: _ domiciliado	hO8E
: _ door	bH;A
: _ dr	@Bd@
: _ du	[5^8
: _ déjà	eN>?
: _ démarche	UKU9
: _ días	EM)u
: _ dû	PM^9
: _ el	9XYO
: _ en	EEjB
: _ ending	[J8O
: _ ene	CL?c
: _ engineer	fJ:;
: _ enroll	6GTR
: _ entro	BCaB
: _ erhalten	SK;[
: _ est	a?JB
: _ et	aF7X
: _ eur	X2ZA
: _ euro	:>TS
: _ f	ED@e
: _ fattura	>Ff@
: _ feb	RK=U
: _ februari	LH?a
: _ february	+JDz
: _ for	@B=i
: _ fr	CL>c
: _ from	7IfE
: _ full	@HR[
: _ février	XF0S
: _ für	CB?c
: _ geen	>He?
: _ geht	9IaU
: _ gennaio	7KCh
: _ gg	EI?f
: _ h	IM:g
: _ have	AMb?
: _ het	CLh8
: _ huésp	UCW>
: _ i	KMa@
: _ il	:DaS
: _ im	aHL=
: _ in	LKc4
: _ incasso	aGT1
: _ ingresar	3IXU
: _ interessi	CH<c
: _ is	=j;8
: _ j	@HEa
: _ jan	"Cx0
: _ januari	]I3J
: _ janvier	OG9W
: _ jour	;H.s
: _ july	LOAa
: _ june	GL=c
: _ kein	7FiD
: _ konto	]J7Z
: _ kosten	KJc=
: _ krankenkasse	jN6@
: _ kw	FKEa
: _ la	Y^9C
: _ lastschrift	O@HW
: _ le	F9TX
: _ left	:NIf
: _ lesen	D_B@
: _ life	=i@9
: _ m	WG+^
: _ maart	eH3F
: _ mandato	LGY8
: _ mars	GM?c
: _ mastercard	4Aq)
: _ may	8DNa
: _ mese	5CTa
: _ metálico	ZGT3
: _ mit	V@NN
: _ mois	CO:h
: _ mokoena	DEBc
: _ n	4DaV
: _ naar	^CX1
: _ nicht	0DcL
: _ no	1CaW
: _ noch	5EbO
: _ non	6dV.
: _ not	eLF=
: _ nov	AFCc
: _ now	@LaI
: _ o	7EId
: _ oder	<LPV
: _ of	EZ]@
: _ ons	BKaA
: _ ontoereikend	E;cC
: _ ontvangen	^M;R
: _ op	F=k<
: _ open	;[ZE
: _ or	ALaC
: _ ou	3Hq6
: _ overmaken	@Lc=
: _ padre	NEa?
: _ paga	PJ[8
: _ pagar	l?76
: _ pagare	OXS>
: _ paghi	:^PF
: _ paiement	X=HP
: _ par	W]"m
: _ para	BHl/
: _ payer	>MM^
: _ payment	J@b>
: _ pays	kFU*
: _ penalty	I9c@
: _ pendiente	/@r9
: _ penney	JKKa
: _ pm	COKa
: _ por	a]=7
: _ postale	7H_J
: _ preghiamo	HXY@
: _ prélèvement	;Hg<
: _ póliza	fH?;
: _ questa	6Ve6
: _ rata	2Kn5
: _ receipt	@CRZ
: _ receiv	cJ-S
: _ recibo	4EYX
: _ regularización	XIN?
: _ reken	dD:H
: _ return	@HYQ
: _ reçu	cEF6
: _ reçue	[L;V
: _ risico	@FVN
: _ rp	HLGa
: _ sans	Gc?C
: _ sepa	mL2U
: _ sie	ALf=
: _ sin	AhM5
: _ solo	CMaA
: _ sort	JMb>
: _ st	]NU8
: _ t	XA@N
: _ tage	1HXT
: _ tassa	B[M=
: _ termijn	CKa8
: _ the	AD3l
: _ titulaire	eH@;
: _ to	hO5G
: _ total	aG?G
: _ totale	Ga?N
: _ uhr	YJ2M
: _ una	9Sb7
: _ unpaid	D9n2
: _ untersuchung	@NNa
: _ up	]C<Y
: _ uw	9Hj7
: _ van	?@=f
: _ ven	DH;c
: _ ventanilla	?MYM
: _ verde	AGAd
: _ versamento	^Y;A
: _ versare	<Ml4
: _ versati	6@f>
: _ versé	PH^>
: _ visa	6Gl8
: _ visit	FKAa
: _ volta	?MQR
: _ vom	ZH@U
: _ voorschotten	SEX:
: _ votre	BKj4
: _ vous	7AV^
: _ wird	S<VK
: _ wordt	SL[?
: _ x	OK7[
: _ you	4hA8
: _ zahlung	a?W7
: _ zero	o0D&
: _ ziekenfond	dL:E
: _ zu	H=K_
: _ ¤	ZUQ>
: a	R3A]
: a ingresar	3IXU
: abbuchung	aMD=
: acceptgiro	2?n4
: activo	gJ6J
: addebito	oLC1
: addebito diretto	fN;F
: addebito in	iO;>
: adeudo	hN7E
: al	aFI=
: al betaald	aFI=
: am	;KHf
: amex	PMaB
: annullata	Gd6H
: annulliert	IaAJ
: annulé	@f<C
: annulée	Dh:G
: anulada	Ae<J
: au	@ICc
: aucun	B:aA
: aucune démarche	UKU9
: automatische	lN6C
: automatische incasso	lN6C
: avant	AL=f
: avant le	AL=f
: balance	]GW/
: balance ¤	YKO<
: bankeinzug	}D"/
: bar	XLU5
: bedrag	FJ>a
: betaald	o=@/
: betaald ¤	JL^3
: betaalde	SEX:
: betaalde voorschotten	SEX:
: betal	WDS8
: betrag	?B=f
: bezahlt	_I%a
: bezahlt #	<O@e
: biscuit	@CBb
: bitte	17s;
: bollettino	,FR[
: bollettino postale	7H_J
: bonifico	#E^Y
: bonifico bancario	4IYP
: by	WKn,
: by #	]Li/
: c	V?7b
: call	<NeK
: cambio	sF1/
: cambio #	iH2;
: cambio :	gLC7
: cancelada	^S56
: cancelado	%x10
: card	HHaG
: cargo	PIX4
: carte	SHR@
: cash	XJa+
: cash cheque	<Mi5
: cero	vE)<
: change	hF6<
: change :	eJ=;
: chf	U6a<
: chf #	H7g>
: chf zero	hA>@
: chq	jG3:
: chq #	jG3:
: chèque	2GkA
: chèque ou	=JdA
: chèque prélèvement	AMaB
: claim	[8a2
: cobro	@2h9
: contant	SLV9
: contanti	aFO8
: current	HL;d
: d	ADEb
: da	@Di<
: da pagare	OGW@
: da versare	AMj3
: dal	=G9j
: das	FIa@
: dd	sA>-
: dd #	eM=<
: de	P?;g
: dec	DKIa
: dec #	DKIa
: declin	BL;e
: declin jan	BL;e
: deduct	aH?A
: deduct at	aH?A
: del	:L@g
: del #	:L@g
: der	=^AT
: deze	9[[A
: die	C?ZQ
: direct	eKI3
: direct debit	eKI3
: do	fLF;
: domiciliación	jM5A
: domiciliación bancaria	hM6C
: domiciliazione	fN:C
: domiciliazione bancaria	fN:C
: domiciliër	aLCB
: dott	aB7F
: dr	@CCb
: du	aL1Q
: du #	]M3N
: due	9FWT
: débit le	8MWc
: eigen	<DYM
: eigen risico	@FVN
: el	O9e>
: el banco	P@WL
: el huésp	UCW>
: eliminata	9g8>
: elle	BIdA
: elle vous	BIdA
: en	C<aG
: en attente	4?k?
: en metálico	ZGT3
: en ventanilla	?MYM
: encaissé	ZC3c
: enero	8C;h
: enero #	?LEb
: entregado	@Ak3
: entregado #	iH2;
: entro	EOBc
: eredi	DF>c
: es	L=YH
: es #	aMBA
: espèc	WHa-
: este	=DcN
: este año	>Jf;
: eur	?;aN
: eur #	BH6i
: eur zero	@>f.
: euro	U+Z9
: f	@G:f
: f #	@G:f
: facture	YVM5
: factuur	a=T<
: factuur naar	^CX1
: feb	:JBh
: feb #	:JCg
: february	>NLd
: february #	>NLd
: fr	UF3R
: fr #	UF3R
: frau	CHBa
: full	>bL8
: fällig	6E]L
: garage	CCBa
: geannuleerd	<h6?
: geef	AMaB
: geen	o3.?
: gezahlt	[KS6
: gezahlt #	[KS6
: giro	fN;@
: giulia	dLC<
: gracia	aNH;
: gracia por	bNH9
: grazie	8Mg<
: hasta	INAa
: het	bEDA
: het ziekenfond	dL:E
: iban	8Hm3
: iban :	8Hm3
: ihre	PD=]
: ihre krankenkasse	jN6@
: impayée	9Dj9
: importo	SY>U
: in	:DSf
: incasso	]9J>
: ingetrokken	G_:E
: insoluta	7>h=
: j	7@;j
: ja	vB02
: jan	:MDg
: jan #	:MDg
: january	@LEf
: january #	@LEf
: k	FFBc
: k #	FGCc
: keine	c?D4
: keiner	i>69
: l'addebito	aJ9W
: l'importo è	ZFL@
: la	bX;G
: la caisse	aF:W
: la fattura	>Ff@
: la preghiamo	HXY@
: la regularización	XIN?
: la tassa	B[M=
: lastschrift	tL,?
: le	B>TX
: lectura	JL8h
: leistung	AH?b
: les #	V[@G
: less	YKO<
: less payment	YKO<
: liegt nicht	?IXN
: loyer	^F:R
: ls	h6R.
: lun	DH;c
: lun ven	DH;c
: lune	ELIa
: m	i<8;
: machtig	hK<9
: maestro	S@g.
: maestro #	oE14
: mai	aLN<
: mai #	aLN<
: march	?LDd
: march #	?LDd
: mastercard	SM^5
: merci	>IJa
: merci de	FKe<
: mise	LH@a
: mise en	LH@a
: mit	4@<j
: mme	6?>j
: mo	GJ<d
: montant	Z?;S
: monthly	_L@I
: monthly direct	dNB8
: mp	TLT>
: mp #	TLT>
: mr	AEDb
: mrs	CEDb
: ms	=E=f
: muebl	>@=e
: mw	@ECb
: n	,@kM
: n a	?MOb
: nada	n:?*
: ne	CO?a
: nee	+DqE
: nein	+<t7
: nessun	_Y9I
: nessuno	f]D0
: net	BMHa
: net #	BMHa
: neu	7<o1
: new	CMe?
: next	aII?
: nicht	o=60
: niet	~5-+
: nihil	s#C'
: nil	a#h"
: ninguno	_Z*(
: no	0TbN
: no adherido	.ESa
: noch	RLa3
: noch zu	RLa3
: nog te	UMT6
: non	.@^U
: non attiva	/FP[
: non deve	aF@F
: none	T6X9
: none #	>C0o
: not	1:Ge
: not enroll	8GRS
: noth	fH1R
: nov	7Jg@
: nulla	m:42
: nuria	BBCa
: néant	[GT1
: obermoser	:IBg
: off	-An7
: offen	29aR
: offen #	-L_S
: office	FKAa
: office visit	FKAa
: on	f?8E
: online	WGa5
: open	[JQ,
: open ¤	[JQ,
: oui	jH;=
: overboek	8JLZ
: overboek geen	BKcD
: overschrijv	,AYS
: paga	cM?F
: pagada	NC*f
: pagamento	PFY<
: pagata	r?9,
: pagato #	BLa<
: paghi	I=j:
: pago	iI:;
: pague	7Fk8
: paid	e:I>
: paid #	YJT:
: paid by	DMbJ
: paiement reçu	UGQ=
: part	NJZ;
: pay	7J;j
: pay #	=LCb
: payable	:He@
: payment	MG:a
: paypal	Q9[6
: paypal abgeschlossen	oK0A
: paypal complet	nI->
: paypal in	.Hq7
: payé	iK<:
: payé par	kKB4
: payée	jC8=
: pendiente	HFc4
: per	RS_2
: per questa	;aQA
: please	9D[L
: premium unpaid	LJa?
: preventivo	G>=c
: provision	HGc;
: provision versé	PH^>
: prélèvement	kJF/
: prélèvement automatique	fN8G
: prélèvement sepa	oN/D
: questa	1EHa
: questa bolletta	9HgA
: quota	29W_
: r	G@D_
: rata	FLbB
: rechnung	?:Q[
: rechnung #	@FZM
: recibido	OD]2
: recibido ¤	OD]2
: recibo	dD(a
: recibo domiciliado	aO?G
: remplissez	MJc>
: remplissez le	MJc>
: rendu	hD<9
: residuo	aGM>
: residuo ¤	aGM>
: resta	[DX/
: resta #	&Dv1
: resta zero	tN+H
: reste	aJU2
: reste dû	PM^9
: resteert	aFI=
: resto	rH%7
: resto :	aKB@
: resto zero	nN1E
: revers	9l.:
: reçu	]BV+
: reçu :	]BV+
: rid	uA)5
: rien	]@8R
: rose	JKKa
: rose penney	JKKa
: rs	>J<h
: rs #	>J<h
: réglé	TIZ1
: réglé #	TIZ1
: réglée	fEF+
: rückgeld	aJDA
: rückgeld :	aJDA
: s	X6RG
: s #	H9[L
: s ¤	ELBa
: saldo	O6i)
: saldo ontoereikend	E;cC
: scan	ILc<
: scan de	ILe8
: sdd	aEF4
: se	RaP7
: se debita	^MJ?
: see	37Ni
: selbstzahler	3Bs)
: sepa	lJ3?
: sepa lastschrift	iK5@
: sie	?FAf
: sin	b31f
: so	5aX@
: so lesen	D_B@
: solde	[DT.
: solde à	SHT=
: somme	aLN<
: storniert	De=?
: strictly	CEc>
: strictly #	CEc>
: su	J;:e
: sì	lJ75
: taken	jJ?7
: taken #	jJ?7
: tarjeta	eO8R
: tenga	6Z^5
: this	7TdA
: ticket	B>g:
: to	BOIa
: transaction	W?M:
: transazione	^:^8
: transferencia	"AfT
: transferencia domiciliación	<Hi7
: transferencia recibo	<Mk4
: transferencia sin	CKaA
: tutte	[F^-
: u	LABd
: un	;BP[
: una	HLa@
: uw	aJ:Q
: vale	;bW4
: ventanilla	;Jh8
: versamento	9cQ5
: versare	@Ci3
: via	CJDc
: virement	<Kh=
: visa	YA]5
: visa #	iF6H
: visa ending	_M=G
: visa mastercard	4Aq)
: void	=j69
: void #	=e><
: vom	gA7<
: voor	[CN<
: vorkasse	]MO:
: votre	CJ:g
: votre compte	aOAN
: we'll	_K^7
: wird	]D;R
: wohnfläche	@BAc
: yes	aG0]
: you	8HhB
: your	XB4^
: your bank	PMW@
: zelf	1HRX
: zelf overmaken	@Lc=
: zero	UTJ@
: zero ¤	RVO8
: ¤	CDaL
: ¤ #	CDaK
: ¤ :	AL<g
: à	"CfS
: à payer	>MM^
: überweisung	.AaN
: überweisung kein	ELf6
;	HCgG
; #	@MSY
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
; _ it	<NcJ
; _ la	E:^T
; _ marzo	7JeL
; _ mese	IJa@
; _ premium	Na@R
; _ recibo	6NjE
; _ reste	VMc4
; _ se	@U]D
; _ zahlen	aDK3
; _ ¤	;LfF
; _ überweisen	KOf:
; a	]F?T
; bitte	GMd=
; copia	bF@A
; de	Z^:>
; el	ZAa+
; er	ZI:[
; everyone	BNd=
; everyone else	BNd=
; het	;CeI
; if	XOa;
; il	W@a;
; in	X??[
; in caso	[M>U
; l'importo	>KdA
; la	?<Sa
; la deuda	EBcB
; le reste	VMc4
; los	9NeL
; los demá	9NgG
; no	U]8S
; noth	ZW>M
; noth is	ZW>M
; pague	?BiC
; pague esta	?BhC
; pay	<NdC
; per	=HaH
; queda	2Fr5
; the	MUa<
; the balance	DNaB
; u	4Tf6
; votre	fIB?
; vous	Z=TH
; you	?NaL
; zu	aDI5
; zu zahlen	aDI5
; ¤	+Ht9
; ¤ #	+Ht9
?	%;lb
? _ #	GH@e
? _ auf	FCaE
? _ dan	GLm-
? _ de	EJd@
? _ el	:Hh<
? _ het	@Hl9
? _ hoeft	@Iq3
? _ in	<Il6
? _ kunt	KFi?
? _ la	DCs(
? bel	FCAa
? betaal	NOa@
? chieda	FKc;
? dan	@Fv0
? dan hoeft	BKdC
? dan kunt	KFi?
? dann	:Hv+
? demandez	JKd;
? demandez la	KLa?
? geef	=JeE
? regel	HLa>
? regel het	HLa>
? transmettez	6Bm@
? u	JLp/
? votre	9IbM
? vraag	JLf8
? vul	FKc:
? vul de	GN_@
? you	KNa;
a # #	X;XK
a # :	EMDb
a # de	WG>Y
a # días	IGj2
a # euro	Nc6E
a # giorni	;I]J
a :	2;QY
a : ¤	DO?c
a _ #	H-dN
a _ a	>Bi8
a _ account	_CW>
a _ al	>d1S
a _ and	[7UL
a _ annulée	AcAD
a _ aplicado	<Ni7
a _ arriva	cI?B
a _ aseguradora	R?a1
a _ automático	ZBR<
a _ avvenuto	1ElC
a _ banco	b<U#
a _ bill	>[S<
a _ by	[G6^
a _ card	HM@b
a _ cargo	.5Tb
a _ carico	C:TW
a _ carta	ZO?R
a _ cette	aD=V
a _ charge	GK?c
a _ check	GFaD
a _ cheque	HAe>
a _ clínica	dL;D
a _ compañía	=Hl4
a _ cost	FLa@
a _ così	W^@8
a _ credito	8k,G
a _ cubre	cH@B
a _ cuenta	bDBG
a _ data	VFa?
a _ date	CKo1
a _ debit	@HbG
a _ debito	gG8=
a _ del	JAaA
a _ dell'assicurato	6D^M
a _ dell'assistito	DCf9
a _ dell'azienda	cB@=
a _ dell'ente	jF<1
a _ dell'inquilino	7Ef<
a _ dell'ospite	3Dl9
a _ della	[;QD
a _ dello	VEX<
a _ dependencia	>HSW
a _ di	O;YF
a _ débité	cJBC
a _ débitée	dJ=E
a _ déduit	AHg:
a _ días	IGj2
a _ e	9=aC
a _ el	>/Om
a _ en	08lE
a _ entrega	VHP?
a _ entro	JL;d
a _ esta	Af=4
a _ este	XTR6
a _ euro	Nc6E
a _ factura	>0m>
a _ fattura	B]7a
a _ favore	<?_I
a _ fin	FHc>
a _ for	VVT/
a _ form	GMcA
a _ gesture	BZT;
a _ giorni	;I]J
a _ giorno	FJe:
a _ il	G@Cb
a _ informativo	AaDD
a _ invoice	=Jc*
a _ keep	Ff;K
a _ l'intero	=IYN
a _ la	U8UG
a _ les	]JO=
a _ letter	JOc=
a _ los	8^LC
a _ mese	bJB?
a _ n	C@aF
a _ no	a8QI
a _ non	YT0^
a _ notice	HK?c
a _ nous	YLR:
a _ o	FEf:
a _ of	6DaS
a _ on	?F_H
a _ one	@f9H
a _ or	KH@a
a _ order	@I_F
a _ paga	CIb:
a _ payée	P8Z<
a _ poi	?L]M
a _ por	K=f8
a _ quedan	<Cg@
a _ refusé	<NG_
a _ refusée	6DZV
a _ rejeté	<HcM
a _ ricevuto	ABf9
a _ sa	@LZO
a _ seguro	?Fe=
a _ so	<HZW
a _ suspensión	JHa=
a _ tardar	WF:Q
a _ tarjeta	na%"
a _ terminación	E:a6
a _ to	>?0s
a _ totale	NaBL
a _ tras	TGS<
a _ until	]N<L
a _ vencimiento	fH??
a _ was	JEaA
a _ will	HX]=
a _ y	KJ?a
a _ ya	DLe=
a _ your	]FR0
a _ zero	~5"&
a _ ¤	=1]S
a _ à	Ua48
a _ été	BF@b
a abonar	ALe?
a abonar :	1MpA
a balance	CHHa
a bien	dE3R
a bill	>w:K
a bill :	>Gh8
a bill keep	Ff;K
a bill your	YFV2
a c	RA:]
a c #	HJEa
a cancelar	;Al0
a cancelar en	=Bg6
a card	>FP[
a card for	OIe=
a cargo	a-MC
a cargo de	m;>:
a cargo del	D/_L
a carico	p,Z#
a carico del	]8Q<
a carico dell'assicurato	7EaO
a carico dell'assistito	DCf9
a carico dell'azienda	cB@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	3Dl9
a carico della	X:KO
a cero	8m:2
a charge	@Gh@
a charge of	@HcE
a check for	<Fg;
a cheque	jEC6
a chi	7Kaa
a cobrar	:^[4
a complaint	A7aX
a copy of	EGg<
a correct	Hd8D
a courtesy	EdN8
a couvert	d@H8
a couvert la	h@7<
a credit	=Qe=
a credit of	BCg;
a credito	RBi/
a credito non	[S@E
a cubrir	BCf:
a cuenta	66mD
a cuenta #	UDa%
a cuenta :	>;Ma
a cuenta del	;Ht(
a cuenta el	-LZi
a cuenta ya	DLe=
a cuenta ¤	2EYN
a cura	a9FP
a debit	aLJ;
a debito	T>^2
a debt	FE;e
a demand	CfJ7
a demand for	DYS<
a devolver	mc+&
a direct	@HbG
a direct debit	@HbG
a due	@Ji<
a due date	CKo1
a duplicate	DBh8
a duplicate of	FEb@
a débito	ZBR<
a débito automático	ZBR<
a déjà	TK<S
a efecto	>l=4
a estg	HJ>b
a estg :	HJ>b
a expiré	@Ll5
a favor	R>c.
a favor aplicado	<Ni7
a favor cubre	cH@B
a favor no	4GkE
a favor quedan	>LdC
a febbraio	ZD<Q
a fine	P:>c
a fine mese	bJB?
a fresh	HaE>
a fresh one	J_F@
a further	XL?V
a garanzia	KFaD
a gennaio	XD>X
a girar	XDQ?
a giugno	D@aF
a goodwill	BZT;
a goodwill gesture	BZT;
a house	HF?c
a ingresar	41]T
a ingresar #	=9VS
a la clínica	dL;D
a la compañía	JKa7
a la cuenta	aI8V
a la dependencia	>HSW
a la entrega	VHP?
a la factura	E:aH
a la n	C@aF
a la suspensión	JHa=
a la tarjeta	fM=@
a las	WA1j
a las #	8J:l
a late	IIEa
a late fee	LI;h
a lei	T9WC
a los	=;=m
a m	AK@g
a mano	;IUW
a member	<IZV
a miss	MKa@
a mistake	FCd@
a month	aGOC
a month when	FNc>
a más	WF;Q
a más tardar	WF;Q
a new	9k4K
a new one	Cc>I
a noi	>EdI
a nombre	=[RE
a nombre de	@;^M
a nostro	99TU
a nostro favore	<?_I
a nuestro	6@PZ
a nuestro favor	:CWQ
a otro	Ia=K
a pac	j=J0
a pac no	aBT:
a pagamento	.>t5
a pagamento avvenuto	1ElC
a pagamento ricevuto	ABf9
a pagar #	;5ZU
a pagar :	Ea9L
a pagar en	6IdG
a pagar por	]GJ9
a pagar tras	TGS<
a pagar zero	uF2,
a pagar ¤	b>IB
a pagare	];CS
a pagare con	HNaB
a pagare zero	lH65
a pagarlo	;DdD
a parte	6CeH
a pasar	SC;_
a pasar el	UD=a
a payment plan	LN;e
a payé	eLG?
a penalty	GF?c
a petición	;Gg8
a petición del	<Gg9
a place	DFAa
a posto	]]<6
a posto così	W^@8
a pris	WHa:
a pris en	[NK@
a pris fin	FHc>
a quella	DAi5
a ravenna	XS?M
a real	M_@D
a real invoice	M_@D
a receipt	_6c.
a receipt and	a=W;
a receipt will	@Kc>
a reclamar	?UW9
a reclamar este	?UW9
a refund	HJm4
a refusé	@HZU
a refusé la	<K^T
a request	fS.<
a request for	fS.<
a review	KI;e
a rischio	?>9h
a réglé	_GX"
a réglé la	aIP6
a saldo	i8S/
a saldo della	YDZ4
a saldo zero	n=7;
a saldo ¤	AKj5
a seguito	PE]7
a seguito di	PE]7
a servi	dB<A
a servi à	dB<A
a spese	VEX<
a spese dello	VEX<
a sponsor	IOb>
a stand	AJb?
a stand order	AJb?
a statement	F^@W
a storno	Mf6K
a storno totale	NaBL
a su	_OO:
a su aseguradora	bCJ5
a su banco	b<U#
a su cargo	.5Tb
a su compañía	:KfF
a su cuenta	]EO5
a su favor	RYG8
a su seguro	?Fe=
a su tarjeta	aa-&
a su vencimiento	hHA3
a suo	F7TT
a suo carico	E:TT
a tarjeta	O3_)
a tarjeta #	fJ<=
a tarjeta :	NDZ:
a tarjeta terminación	E:a6
a tax	CCb=
a tax invoice	DCc3
a te	aI?Q
a tu	_F<L
a tu tarjeta	iL>9
a uso	Hh8B
a usted	6Cs8
a vat	@=f8
a vat invoice	@=f8
a versare	:DOZ
a versare l'intero	=IYN
a viern	HMEa
a viern de	IMEa
a vista	7DYT
a void	CFe>
a void check	GFb@
a vs	Oh26
a warrant	GJBa
a week	ZHe2
a zero	0n1:
a ¤	Y;ET
a ¤ #	Y;ET
a été annulée	AcAD
a été débité	cJBC
a été débitée	dJ=E
a été déduit	AHg:
a été payée	P8Z<
a été refusé	<NG_
a été refusée	6DZV
a été rejeté	<HcM
aalst	A?Ae
aan	I8^P
aan :	:A8m
aan _ #	.=bL
aan _ balie	Z<UA
aan _ de	DKaA
aan _ en	@MbF
aan _ het	>EWR
aan _ kantoor	UHW>
aan _ kas	<HHa
aan _ kassa	c@S3
aan _ monteur	AKh6
aan _ over	^M]4
aan _ passen	DKe<
aan _ penningmeester	<Me>
aan _ vergo	__67
aan _ ziekenhui	;Ng;
aan bij	BGaF
aan bij de	DKaA
aan de balie	Z<UA
aan de kas	<HHa
aan de kassa	c@S3
aan de monteur	AKh6
aan de penningmeester	<Me>
aan een	HK?a
aan hen	I>o3
aan het	5EkE
aan het ziekenhui	;Ng;
aan huis	:34m
aan maak	[IR=
aan ons	U?^6
aan ons en	@MbF
aan ons kantoor	UHW>
aan ons over	_M?G
aan te	DKe<
aan te passen	DKe<
aan u	4^XB
aan uw	=JUT
aanbetal	F"w%
aanbetal :	MAd5
aanbetal : nihil	dE5I
aanbetal : ¤	*Hs5
aanbetal _ het	VHW<
aanbetal _ nihil	dE5I
aanbetal _ zero	I?YC
aanbetal _ ¤	"E~3
aanbetal ontvangen	%GuT
aanbetal ontvangen het	CMb?
aanbetal ontvangen ¤	/Kn=
aanbetal ¤	]:T-
aanbetal ¤ #	fBM.
aanbetal ¤ zero	I?YC
aandeel	8;;k
aangeboden	Ga>@
aangerekende	:A_M
aangetekend	@=Be
aangetekende	EEEa
aangifte	6HCj
aankomst	DD=j
aankomst #	DD=j
aankoop	_Ef.
aankopen	D;?b
aanman	0TTN
aanman _ ¤	NO@_
aanmaningskosten	"YWL
aanmaningskosten _ hoofdsom	GCd9
aanmaningskosten _ we	G<f>
aanmaningskosten geschrapt	HaW9
aanmaningskosten vervallen	FEa>
aanmaningskosten zijn	EaA>
aanslag	2fW@
aanslag :	aFI=
aanslag : ¤	aFI=
aanslag ?	LI?a
aanslag _ #	C3Pa
aanslag _ geheel	i3DJ
aanslag _ heffingen	G?Bb
aanslag _ te	0q4L
aanslag _ volledig	=aBH
aanslag betalen	KFb@
aanslag gemeentelijke	D:?h
aanslag gemeentelijke heffingen	G?Bb
aanslag inkomstenbelast	EBDb
aanslag inkomstenbelast #	EBDb
aanslag is	HaFD
aanslag is geheel	i3DJ
aanslag is volledig	=aBH
aanslag niet	9aV.
aanslag niet te	@f:K
aanslag verminderd	>Ml-
aanslag vernietigd	1r26
aanslagbiljet	)+j<
aanslagbiljet #	=?+t
aanslagbiljet _ belastingen	HC@d
aanslagbiljet gemeentelijke	HC@d
aanslagbiljet gemeentelijke belastingen	HC@d
aanslagjaar	CGHa
aanslagnummer	;@Dm
aanslagnummer #	<DHj
aansluit	9MM]
aantal	<@;g
aantal _ :	>G?i
aanvaard	fG4G
aanvraag	8=_R
aanvraag _ #	>?]O
aanvrager	j63P
aanvullend	=>P]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IIBb
ab	C<^V
ab #	1?Li
ab # uhr	DJ<d
ab _ #	O@NR
ab _ buchen	DMa8
ab _ nächsten	@Md=
ab _ rechnung	?E[O
ab _ sie	YJ[:
ab _ uhr	DJ<d
ab _ zweiten	KL?a
ab bitte	QJi0
ab dem	:FN^
ab die	JFc5
ab diesen	LOc@
ab märz	:=Oa
ab märz buchen	EM]@
ab sie	bJAA
ab zustellung	LNAa
abajo	DI=b
abandon	.rF/
abandon _ frai	?k:5
abandon de	3s80
abandon de frai	?k:5
abandonnée	6v8*
abbiamo	J]@L
abbiamo _ #	T=WI
abbiamo _ il	lH6B
abbiamo _ la	:4kK
abbiamo _ ricevuto	DLaA
abbiamo _ una	JWU>
abbiamo ancora	DLaA
abbiamo ancora ricevuto	DLaA
abbiamo ricevuto	lH6>
abbiamo ricevuto il	lH6>
abbiamo stornato	?7k@
abbiamo stornato la	?7k@
abbonamento regalo	f7M(
abbonato	=^AT
abbuchen	0>eQ
abbucher	q77,
abbuchung	^5EF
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
abbuchungsauftrag	Y6a"
abbuchungsauftrag _ vor	fH8?
abbuchungsauftrag liegt	bBa#
abbuchungsauftrag liegt vor	fH8?
abbuchungsverfahren	@Kd@
abbuonato	6xK'
abbuono	*sO*
abbuono totale	8p1:
abend	A??e
aber	93Gn
aber auf	J<eA
abfallwirtschaft	?;?h
abgaben	FAcG
abgabenbescheid	BFFc
abgebrochen	-Ds2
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
abgelehnt bitte	=In4
abgelehnt der	DHf7
abgelesen	4K=k
abgelesen #	DGIa
abgerechnet	c>BH
abgerufen	_=]6
abgesagt	6Qe;
abgesagte	CAg8
abgesagten	E>i:
abgesagten termin	E>i:
abgesagter	92~#
abgesagter _ ausfallhonorar	J@c=
abgeschlossen	h7R1
abgesetzt	6pO0
abgetreten	?;n0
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
ablageexemplar	8o80
ablauf	ABBc
ablauf des	GG;e
able	CEDa
able to	CEDa
ablesung	.;6r
ablesung durch	5?;l
abmahnung	ED?a
abmeldung	D>aI
abmeldung nach	D>bB
abn	>GBi
abn #	>GBi
abn # #	>GBi
abn _ #	>GBi
abo	EX@Z
abo _ sich	NF@X
abogada	?D<f
abogado	A/]Y
abona	z2T"
abona #	;HcC
abona # ¤	;HcC
abona _ en	UCW>
abona _ licencia	WEP>
abona _ paciente	7Eh;
abona _ ¤	;HcC
abona directamente	gG:A
abona el	OB^8
abona el paciente	7Eh;
abona en	<Kf?
abona la	w;B%
abona la licencia	WEP>
abona nada	jF3A
abonada	mY;"
abonada _ bizum	gB:A
abonada _ su	Jd97
abonada en	Sc5/
abonada en su	Jd97
abonada por	iD;<
abonado	b81R
abonado #	7JCj
abonado # #	7JCj
abonado :	4JMg
abonado : #	4JMg
abonado _ #	<CBe
abonado _ parte	5NiJ
abonado el	bIA@
abonado el #	bIA@
abonado en	hLA2
abonan	QCX?
abonar #	6FaF
abonar # ¤	6FaF
abonar :	/JYa
abonar : #	/JYa
abonar _ #	.HZa
abonar _ cuota	@DOV
abonar _ factura	>Cf:
abonar _ la	HEBa
abonar _ ventanilla	SFS@
abonar en ventanilla	MHX@
abonar esta	@Ec>
abonar esta factura	@Ec>
abonar la	=EHa
abonar nada	eCA?
abonar por	XHe8
abonar ¤	cF>P
abonarla	+gAa
abonarlo	>Ta>
abonarlo en	DKcB
abonarse	EEh9
abonarse en	EDh9
abonará	0Er2
abone	0IbK
abone en	AAg<
abone por	AGaC
abonen	2Ne?
abonnement	X/MQ
abonnement #	?JJb
abonnement :	@M6j
abonnement _ #	OG1f
abonnement _ :	aOa;
abonnement _ door	MF^<
abonnement _ à	BLg=
abonnement du	EM=f
abonnement du #	EM=f
abonnement offert	^>R0
abonnement renouvelé	aO?Q
abonné _ #	VF@M
abono	8pX)
abono #	<68p
abono _ #	*lT%
abono _ de	4]S9
abono _ el	@b<M
abono _ la	BhD2
abono _ ¤	/.r=
abono a	=Eg7
abono a #	=Eg7
abono aplicado	KJe:
abono de	=jI/
abono de #	DGb?
abono de la	Cl55
abono parcial	E2s*
abono por	4V^C
abono por el	@c=H
abono total	<o.:
abono total de	<o.:
abono zero	V-Z:
abono zero ¤	/.r=
abono íntegro	Eg99
about	:C;q
about _ #	BL>g
about our	LECa
about your	QD=Z
above _ be	_Ja3
above must	<Mb@
above sum	[HT;
abr	DJ?e
abrechnung _ dem	Y?R8
abrechnung _ die	JEj5
abrechnung _ direkt	HG];
abrechnung _ wir	Eb?B
abrechnung erfolgt	aLAE
abrechnung erfolgt direkt	aLAE
abrechnung mit	d;M.
abrechnung mit dem	Y?R8
abrechnungszeitraum	ILFa
abreise	:@]a
abril	UZS@
abril de	=IHa
abril de #	=IHa
absage	FCj4
abschaltung	DE6j
abschlag	J??b
abschlag :	LL=a
abschlag : #	LL=a
abschlag _ #	NF8a
abschlagszahlungen	4;y&
abschläge	J2[Q
abschläge #	8Dk:
abschläge # ¤	AFd>
abschläge :	;DVO
abschläge : #	;DVO
abschläge _ den	TBS=
abschläge _ wir	?Fo0
abschläge _ ¤	AFd>
abschläge haben	TBS=
abschläge haben den	TBS=
abschnitt	D?g:
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	=>YW
abteilung	06^Y
abtrennen	C:UQ
abtrennen _ aufbewahren	JD_@
abtrennen und	FAe:
abtrennen und aufbewahren	JD_@
abtretungserklärung	FH^>
abuela	OD@[
abui	Gd<A
abui _ u	He>>
abwasser	ADGb
abwassergebühr	DDCa
abwassergebühr vorauszahlung	DDCa
abzgl	I9^L
abzgl _ #	YEQ<
abzgl anzahlung	YFO>
abzgl anzahlung #	YFO>
abzgl gutschrift	G?b?
abzug	M=UM
abzug _ guthaben	aIBC
abzug ihre	aIBC
abzug ihre guthaben	aIBC
abzüglich	F9t,
abzüglich _ #	WE[>
abzüglich _ abschläge	@DYL
abzüglich _ vom	8Cm2
abzüglich anzahlung	2Dh:
abzüglich anzahlung #	8Gb@
abzüglich geleisteter	ADh8
abzüglich geleisteter abschläge	GGd;
abzüglich gutschrift	HGaB
academia	B<@f
academy	@=@e
académico	?GGd
académico #	?GGd
acc	@FHf
acc #	@FHf
acc # #	BJJb
acc _ #	BJJb
accept #	88n3
accept _ #	a:<U
accept _ thank	MLa<
accept _ the	1H_P
accept and	AaV5
accept as	H<XW
accept at	1H_P
accept at the	1H_P
accept our	LR^<
accept our thank	MLa<
accept ¤	AMMa
accept ¤ #	AMMa
acceptgiro	+<x(
acceptgiro niet	DNaF
accepté	g-UA
accepté :	eI2[
accepté : #	nL/D
accepté _ #	z9B*
accepté _ comptoir	9@VU
accepté au	9@VU
accepté au comptoir	9@VU
accepté le	>>bC
accepté le #	>>bC
acceptée	TU[*
acceptée _ #	<7l6
accertamento	?GG]
accettano	K9l5
accettano assegni	KFc8
accettati	;;UX
accettato	=Ya8
accettato _ #	?1l8
accident	SG;Z
accidente	ZJP<
accise	=>Cf
accolta	F>TS
accolto	?u+8
accolto la	Kc;K
accompagné	BGk7
accompagné _ talon	CHi8
accompagné du	CHi8
accompagné du talon	CHi8
acconti	<3]Q
acconti _ versati	7CTU
acconti già	6C[Q
acconti già versati	7CTU
acconti versati	6?cC
acconto	9,mD
acconto #	S7WF
acconto # :	ZMP=
acconto _ #	=DYT
acconto _ il	:G8j
acconto _ saldo	eBH-
acconto _ versato	:I[K
acconto _ zero	,Bs;
acconto _ ¤	GHb9
acconto già	:I[K
acconto già versato	:I[K
acconto ricevuto	-HR_
acconto ricevuto #	@MOX
acconto ricevuto ¤	<Kg?
acconto versato	1DcG
acconto versato ¤	YLQ@
acconto ¤	GAe.
acconto ¤ #	aKP5
acconto ¤ zero	,Bs;
accordé	:Wa?
accordé _ #	?CWV
accordé le	?CWV
accordé le #	?CWV
accordé pour	Gaa9
accordée	7p</
account #	:K9q
account # #	0U@e
account :	X90Z
account : ¤	PK@V
account ;	7Ik8
account _ #	DFKb
account _ :	NKZ?
account _ a	@E_H
account _ and	HKg8
account _ at	PcI>
account _ be	jD8E
account _ clear	eG?:
account _ full	PW:S
account _ gave	aOEA
account _ in	UQU0
account _ made	FKe;
account _ month	@NaJ
account _ not	0;t*
account _ of	6Kh>
account _ only	<FbJ
account _ the	dGCH
account _ ¤	.I/q
account already	FKe;
account already made	FKe;
account and	JSi2
account as	<EW[
account balance	%O/s
account balance ¤	&O*u
account by #	GMDc
account clos	1ja(
account ending	F?:c
account ending #	F?:c
account for	29Kk
account for #	@NHa
account from	KEb?
account from #	KEb?
account has	DNaC
account holder	?@Fa
account in	PU<U
account in full	PW:S
account is	n4L5
account is clear	eG?:
account is in	QSW2
account is not	1;s,
account is paid	jL97
account is ¤	Z<AT
account j	]?AG
account no	HC=a
account not	fFE8
account number	<VaB
account number and	HKg8
account office	AgB9
account on	jG@<
account on #	cDQ;
account on the	kK?;
account or	@KbE
account stand	YHS8
account stand at	YHS8
account statu	NN^2
account statu :	NN^2
account up	:IUQ
account up to	:IUQ
account will	kD9>
account will be	kD9>
account with us	[IR=
account you	aOEA
account you gave	aOEA
accountant	@M=c
accreditato	@Ld:
accrediti	^;G;
accredito	2uL"
accru	KL>a
acct	I=;b
acct #	6><n
acct # #	:FIh
aceptación	AaMC
aceptada	d6Q0
aceptado :	j@2V
aceptado : #	j@2V
aceptado _ #	c8-f
aceptado no	@h9<
aceptamo	:GQa
aceptamo efectivo	AK;c
acequia	C>Ac
ach	_Jb3
achat	c81Q
achter	D63l
achter de	N?=^
achteraf	0;aP
achteraf betalen	4=SU
achterhaald	@[Z7
achterstand	T.[M
achterstand _ zero	1@p<
achterstand _ ¤	>LeA
achterstand van	;JXP
achterstand van ¤	>LeA
achterstand ¤	1@p<
achterstand ¤ zero	1@p<
acknowledgement	DZ@N
acompt	C2aN
acompt _ :	=Hg;
acompt _ versé	BHg8
acompt déjà	5HWZ
acompt déjà versé	BHg8
acompt réglé	=Hg;
acompt réglé :	=Hg;
acompte	N6QS
acompte # ¤	ZLc%
acompte _ #	:D]P
acompte _ :	/DUZ
acompte _ le	8I?h
acompte _ solde	c:B7
acompte _ zero	aFL"
acompte _ ¤	ZLc%
acompte _ à	?KIa
acompte de	9Ej?
acompte de #	<Ek7
acompte du	EJMa
acompte du #	EJMa
acompte payé	AMf:
acompte payé #	FNc<
acompte reçu	8G:l
acompte versé	0=a]
acompte versé #	_M>X
acompte versé :	2Ft4
acorn	@ABc
acqua	:@Ah
acque	DD@b
acque del	DD@b
acquedotto	AACa
acqui	LK_?
acqui à	LK_?
acquit	c5a)
acquit _ #	gG8;
acquit _ caissier	g@.A
acquit le	[7e,
acquit le #	gG8;
acquit le caissier	g@.A
acquitte	x63+
acquitter	6@_N
acquitter #	GLe>
acquitter # ¤	GLe>
acquitter _ le	BNb@
acquitter _ montant	>IPZ
acquitter _ ¤	GLe>
acquitter avant	BNb@
acquitter avant le	BNb@
acquitté	qX)1
acquitté par	jH8:
acquittée	l(F:
acquittée _ #	i;W&
acquittée _ ce	II^@
acquittée le	i;W&
acquittée le #	i;W&
acquittée par	u<2/
acquittée à	II^@
acquittée à ce	II^@
acreedor	9CdN
act	292v
act #	<@:j
act _ #	@GCb
actief	THU<
actif	9E]V
acting	:_<Z
action	jIV*
action _ be	6aU;
action _ follow	>FWW
action may	>FWW
action may follow	>FWW
action need	f@9?
action requir	b<AD
action will	6aU;
action will be	6aU;
activado	tC*5
active	l7-M
active :	kF9=
active _ #	VH:R
active _ next	YC>W
activity	CE@e
activo	r?-7
activé	Ad8X
acto	=;Fi
actual	X*LJ
actual :	h:5;
actual _ #	7HW[
actual _ :	?@k5
actual read	>?k6
actual ¤	aLG6
actualización	G=F^
acuda	FBbC
acuda a	FBbC
acudir	<L^V
acuerdo	?a9U
ad	/^]>
ad adempiere	HBDa
ad oggi	FBaB
ad uso	>i7>
add	:BEi
add _ #	GJ<f
add ¤	GJ<f
add ¤ #	GJ<f
addebitare	@Dd@
addebitata	u8L"
addebitate	b>[)
addebitati	l@J*
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	m?M)
addebitato _ #	bL>J
addebitato _ carta	lA5E
addebitato _ conto	QAX?
addebitato il	bL>J
addebitato il #	bL>J
addebitato in	aEP;
addebitato in conto	UEU@
addebitato su	mB0H
addebitato su carta	mB0H
addebiteremo	fGP5
addebiteremo il	aL>F
addebiti	I8<_
addebitiamo	fLC7
addebito	iYC-
addebito #	n@?1
addebito # #	aJCD
addebito :	y?4%
addebito : #	dLG<
addebito _ #	o?,?
addebito _ :	RCa.
addebito _ a	AFg2
addebito _ banca	aLAA
addebito _ c	RIV5
addebito _ carta	U=S7
addebito _ conto	W9NK
addebito _ dalla	;Il8
addebito _ del	PLW@
addebito _ il	RG[@
addebito _ in	gH=8
addebito _ insoluto	8Eh;
addebito _ lsv	WH8W
addebito _ riuscito	<@gC
addebito _ sdd	aLBE
addebito _ sepa	OGa:
addebito _ su	qI/I
addebito _ sul	jL?;
addebito al	cJ:B
addebito al #	cJ:B
addebito automatico :	EDb.
addebito automatico su	nI3I
addebito diretto	a:?P
addebito diretto lsv	WH8W
addebito diretto non	9IQW
addebito diretto sdd	aLBE
addebito diretto sepa	OGa:
addebito diretto sul	hM?>
addebito il	aJO7
addebito il #	aJO7
addebito in	Z9IL
addebito in banca	aLAA
addebito in c	NIW=
addebito in conto	Y8EQ
addebito lsv	aJAF
addebito non	<@gC
addebito non riuscito	<@gC
addebito respinto	>Ai4
addebito respinto dalla	FMe:
addebito sdd	T<PL
addebito sdd del	PLW@
addebito sdd il	^H@E
addebito sdd insoluto	8Eh;
addebito sepa	@I>d
addebito su	L:a2
addebito su carta	S=T7
addebito su conto	HE[>
addebito sul	dEK7
addebito sul conto	WIS>
added	];CO
added _ your	n=D'
added to	m=>4
added to your	n=D'
additional	CH@c
adempiere	HBDa
adeudado	dEIJ
adeudado en	gM@=
adeudará	dK@<
adeudará _ la	_LE@
adeudará en	dK@<
adeudará en la	_LE@
adeudo	nT?0
adeudo _ ref	aKED
adeudo _ sepa	aFL@
adeudo anterior	;@7j
adeudo directo	TEY8
adeudo directo sepa	aFL@
adeudo domiciliado	cM=H
adeudo en	dBL6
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
adhérent	<BWY
adhérer	DBc@
adhérer au	DBc@
adhérez	7Bk7
adhérez _ retrait	AHa?
adhérez au	<Gd>
adhérez aux	AHa?
adhérez aux retrait	AHa?
adicional	=?Id
adjunta	GNdA
adjuntamo	PGa?
adjunto	?7eH
adjustment	%Xi?
adjustment :	Fa@J
adjustment _ zero	84iC
adjustment and	F:q-
adjustment note	FaK=
adjustment ¤	84iC
adjustment ¤ zero	84iC
admin	8=Dj
admin fund	EFEa
administración	P=3f
administración :	@GIc
administración _ finca	@GEb
administrador	?>>e
administratie	.SYL
administratiekosten	78YU
administratiekosten :	FF<e
administratiekosten : ¤	FF<e
administratiekosten _ #	FD@a
administratiekosten ¤	FD@a
administratiekosten ¤ #	FD@a
administration	:SRR
administration charge	?ZRI
administrative	bCU<
admise	CcS6
admission _ #	aJS:
admission ¤	aJS:
admission ¤ #	aJS:
admite	7AfG
admiten	F9VU
adre	LL4c
adresse	?5T_
adressera	HCaD
adressez	?<SY
adressez vous	?=QZ
adressée	dEF1
adressée au	aAI9
adressée à	cC=B
adult	>CBd
advance	6GNa
advance _ #	?NJa
adverse	e9F>
advice	=>9g
advocaat	S?C[
aeroportuali	H>[R
af	jKP,
af _ #	dA6B
af _ de	;aKI
af _ rekenen	>E]K
af _ schrijven	MH^7
af _ u	[D]7
af _ uw	lA78
af op #	[G<I
af op de	:GWW
af te	L5j:
af te rekenen	>E]K
af te schrijven	MH^7
af van	Nh1.
af van de	Hd89
afbetal	?HAb
afbetalingsplan	GF=b
afdel	?:Bb
affitto	M:YI
affitto di	_?M3
afgeboekt	yu""
afgeboekt _ #	s6<.
afgeboekt _ de	cG@A
afgeboekt van	p:55
afgeboekt van de	cG@A
afgebroken	,=jF
afgegeven	ZDT7
afgehaald	aF>J
afgelast	A_K8
afgelopen	+An>
afgerekend	~*;"
afgerekend _ de	hA9:
afgerekend _ uw	fFB8
afgerekend aan	aI>B
afgerekend aan de	aI>B
afgerekend bij	hD;8
afgerekend met	bE9B
afgerekend via	fFB8
afgerekend via uw	fFB8
afgeschreven	pFG,
afgeschreven _ #	cKC>
afgeschreven _ creditcard	aH@D
afgeschreven _ nl	bHF@
afgeschreven _ uw	gC<:
afgeschreven van	v<3,
afgeschreven van creditcard	aH@D
afgeschreven van nl	bHF@
afgeschreven van uw	gC<:
afgesloten	589p
afgesproken	XC?O
afgetrokken	;Gg<
afgevoerd	FEIa
afgewezen	(%x8
afgezegd	9Mo,
afgezegd :	HFi8
afgezegd : ¤	HHg9
afgezegd _ in	@=cB
afgezegd _ ¤	HHg9
afgezegde	E;r+
afgezegde afspraak	FAj3
afhal	8>VP
afhalen	cHJ8
afhoud	b<J;
afhoud _ het	b<J;
afhoud van	b<J;
afhoud van het	b<J;
afiliado	^@K5
aflever	Z?U5
afloss	9A8j
afreken	@=cP
afreken servicekosten	OEa;
afrekenen	6?x*
afrekenen bij	>Bh9
afschrijv	~:O"
afschrijv #	jKK3
afschrijv :	aJ@@
afschrijv : #	aJ@@
afschrijv _ #	xB@&
afschrijv _ uw	gK9F
afschrijv in	aLE=
afschrijv op	_I@E
afschrijv op #	_I@E
afschrijv van	Q<RK
afschrijv van uw	gK9F
afschrijv ¤	gN=:
afschrijv ¤ #	gN=:
afschrijven	9AiN
afschrijven _ het	GNg:
afschrijven is	FLp/
afsluit	>>^G
afspraak	<6t7
after # #	;I4r
after # april	OIa;
after # days	KEc>
after # february	QL9]
after # january	Q@XK
after # march	]M=N
after # th	eMM;
after _ #	=BHi
after _ :	=<cM
after _ april	OIa;
after _ complaint	>QZ7
after _ date	FL;h
after _ days	E>aI
after _ february	QL9]
after _ january	Q@XK
after _ march	]M=N
after _ payment	ZHV,
after _ th	eMM;
after _ the	DIBa
after _ ¤	nH8Q
after credit :	H@a;
after due	FNDa
after due date	FNDa
after each	gJ?9
after it	WLa>
after payment	hN9C
after payment ¤	hN9C
after that	BD-q
after the	?DP]
after this	TD;Y
after week	JNb?
after your	JYT4
after your complaint	>QZ7
after your payment	TIS;
aftrek	[>V4
aftrek _ uw	:NcH
aftrek van	8Gj>
aftrek van uw	:NcH
afvalstoffenheff	B5T_
afvalstoffenheff #	@@@g
ag	577q
ag #	FEIb
again	S@@a
again #	@IDb
again _ #	eF7I
again _ the	GEaG
again on	hG7C
again on #	jI8?
against	pa3%
against _ credit	aG@D
against _ invoice	[SC=
against _ on	c?>F
against invoice	Am63
against the	e=F;
against the credit	aG@D
against this	<Z[7
against your	o395
agb	CAb=
agence	<8Eh
agence de	EDEa
agencia	D7Bi
agencia :	UCW>
agencia : el	UCW>
agency	f93W
agent	J=Aa
agente	FI@b
agenzia	N=/g
agevolata	A=5i
aggiornamento	JG<f
aggiungono	IHa@
aggiuntivo	DFCb
agli	HFcD
agli _ non	HFcD
agli studi	HFcD
agli studi non	HFcD
agm	<JFf
agm _ #	?KJd
agosto	a^=?
agotado	2=p/
agre	C83k
agre _ pay	aL;R
agre to	bK9O
agre to pay	aL;R
agreement	C==i
agreement _ #	@ECc
agréé	>HMY
agua	26Ul
agua de	BDCa
ahead	<aEK
ahead so	FcC8
ahora	9;aS
ahorre	@B^N
ahorre _ #	IHa=
ahorre un	IHa=
ahorre un #	IHa=
ai	=RQU
ai _ del	Jh6O
ai _ di	DD<c
ai _ fiscali	J1lC
ai fini del	Lh6H
ai fini fiscali	J1lC
aid	M].R
aid _ :	2e2O
aide	ZPQ<
aide _ partielle	@Hf;
aide _ totale	b@<C
aide juridictionnelle	^>a5
aide juridictionnelle partielle	@Hf;
aide juridictionnelle totale	b@<C
aide sociale	aDK;
akela	A>>g
akkoord	i%O<
aktenzeichen	>BDg
aktiv	p672
al # #	@<eG
al # %	IiB9
al # aprile	BI@b
al # de	.B<u
al # gennaio	GL@b
al _ #	8<bP
al _ %	IiB9
al _ :	<cV5
al _ ?	HGp3
al _ a	T?ZC
al _ aprile	BI@b
al _ automático	KHe4
al _ con	;Lg=
al _ crediti	CBb=
al _ credito	@b@D
al _ dan	EHaB
al _ de	MFDc
al _ del	5@Qa
al _ della	O9PS
al _ delle	ILd:
al _ di	<cR3
al _ e	H>aL
al _ el	O>aA
al _ en	K@aE
al _ gennaio	GL@b
al _ in	=D=e
al _ la	Q9UM
al _ legale	JJ=_
al _ no	/aMQ
al _ o	>KSW
al _ per	XYO2
al _ por	ZKQ>
al _ sin	c@<J
al _ u	]?KA
al aan	SMW>
al banco el	VG?R
al betaald	[>EO
al betaald :	ZFO2
al betaald ?	KIbE
al betaald dan	EHaB
al cliente	Af7E
al cobro	dT6M
al cobro en	cOG>
al contado	gBO/
al corriente	_6N@
al credito	FaAI
al dar	?Fe@
al dar de	?Fe@
al de	@DLa
al destinatario	gK?5
al débito	LHa<
al débito automático	LHa<
al día en	ME[6
al final	>f?=
al final no	>f@;
al fondo	CLaB
al hospital	lL86
al ingreso	?LRT
al massimo	AK>c
al mes	OKa9
al mese	JIb<
al momento	aVE2
al momento della	XFW9
al museo	>FTV
al netto	kC<5
al paciente	>DVY
al pagamento	gBK'
al pagamento la	DEd?
al pago	g6CK
al patrocinio a	VEX<
al prefetto	I>XO
al recoger	BDg8
al recoger el	GEa;
al recupero	@X[7
al recupero crediti	CBb=
al reservar	VER;
al ricevimento	;Eh<
al ricevimento del	;Eh<
al ritiro	TJV<
al sistema	?@VW
al solito	aHBA
al taller	aHD?
al tasso	FE:c
al tesoriere	3En9
al van	J?a6
al vencimiento	kG68
al verrekend	.Cs7
al versamento	:JiB
al voldaan	dD=I
alarm	AE@d
albergo	i:4O
albert	CABc
alcantarillado	AEDe
alcanza	0;s3
alcanzó	7Jj@
alcun	nQ3&
alcun pagamento	QWN8
alcun versamento	qC./
alcuna	KKe;
alegacion	=YFT
algemene	C;Ad
algemene voorwaarden	F?C_
alguna	a^:I
alicante	DILa
aliquota	:Cf@
all	hM"Z
all _ are	aa7>
all _ for	TMY@
all _ it	ELCa
all _ kindly	JMaA
all _ this	dK@B
all _ to	jN3A
all _ up	bLI8
all fees	TNY@
all fees for	TNY@
all of it	ELCa
all of this	dK@B
all paid	bLI8
all paid up	bLI8
all right	aMK=
all the	@II_
all'affitto	kC7:
all'agenzia	d9D+
all'incasso	Y^>8
all'incasso _ la	cM?B
all'incasso di	@_H=
all'incasso presso	cM?B
all'incasso presso la	cM?B
all'inquilino	dBH5
all'isee	>e8>
all'ufficio tributi	FIa>
alla	d7W9
alla _ automatica	WL]6
alla _ banca	aLC>
alla _ del	?DcH
alla _ della	<YY6
alla _ il	FId=
alla _ rata	;L[O
alla _ sociale	XHS=
alla _ ¤	bLI9
alla banca	@Fi9
alla banca il	FId=
alla cassa	]GP9
alla cassa automatica	WL]6
alla cena	XHS=
alla cena sociale	XHS=
alla compagnia	aLW<
alla consegna	ZAa&
alla data	9IGa
alla famiglia	RGZ:
alla fonte	NLY>
alla porta	19XV
alla prenotazione	OEY?
alla riscossione della	HZJ>
alla scadenza	lEC)
alla società	dH;=
alla sua banca	aLC>
allacciamento	?YPG
alle	a-HP
alle #	<HBh
alle _ betaald	CLf9
alle _ in	>EV_
alle _ is	FJ>_
alle _ sind	h?@;
alle _ zahlen	CJd=
alle _ zijn	bFH;
alle _ überweisen	:MeF
alle anderen	7KjB
alle anderen überweisen	:MeF
alle beiträge	aCa1
alle beiträge sind	aCa1
alle betaald	>GaG
alle ineen	:F_D
alle poste	@MQW
alle scadenze	KIa?
alle übrigen	CJd=
alle übrigen zahlen	CJd=
alleen	A>eJ
alleen _ automatische	?NNV
alleen _ de	G@ZO
alleen _ informatie	Lh::
alleen als	>.]a
alleen de	;?cL
alleen ter	Ud9:
alleen ter informatie	Lh::
allegata	4:8q
allegati	O?3g
allegato	R<6k
allen	DA3h
allgemeine	5:aQ
allgemeine haftpflichtversicherung	EECa
allo	a%WC
allo _ :	fJ<<
allo _ del	?9ZR
allo sportello	]>^'
allo sportello :	fJ<<
allo studio	V26a
allotment	?<<l
allow	3_GT
allow #	GK?a
allowance	7K=e
almansa	<AEe
almendro	GJFa
almendro #	GJFa
almeno	A?VN
almeno #	JF@b
almería	DEAd
aloi	9<Al
alor	4_PN
alquiler	M:TR
alquiler _ abril	5Hj<
alquiler _ contador	AG<f
alquiler _ mayo	gG8<
alquiler de	]CS2
alquiler de abril	5Hj<
alquiler de mayo	gG8<
alquiler del	?H;h
alquiler del contador	AG<f
already _ :	?J^I
already _ balance	C@_L
already _ by	>MdF
already _ for	dLD6
already _ please	FJm1
already _ thank	;NCa
already _ your	LNf8
already been	b?O6
already made	EDh9
already made :	FKe;
already paid for	dLD6
already paid please	FJm1
already paid thank	;NCa
already pay	>MdF
already pay by	>MdF
als	;^UE
als #	@>La
als # stunden	IEa?
als _ bezwaar	LK^<
als _ in	GEi3
als _ stunden	IEa?
als _ verzonden	CeAD
als de	?1j?
als gegenstandslo	?WIU
als het	6>V[
als hinfällig	G[Q=
als niet	Bd=N
als niet verzonden	CeAD
als privatperson	GFaB
als u	;:^O
als u bezwaar	LK^<
als uw	7AeW
alsnog	AFaF
also	N:/i
alt	BEDb
alt #	DFHa
alta	07aT
altdorf	DDHa
alte	6;[Y
alte rechnung	BJaE
alter	8AaS
alter _ zero	:BhA
alter saldo	:BhA
alter saldo zero	:BhA
altijd	^<AU
alto	DB<d
altre	>DaS
altri	Q8PU
altri _ entro	?IZQ
altri canali	<CaH
altri eredi	ZCR:
altrimenti	EI=e
alumna	=BAf
alumna :	CHFb
alumno	U;8i
alumno :	?GWZ
alunna	BGCb
alvast	:D^L
alway	O?f7
am #	aTK<
am # #	KF7^
am # :	YI@O
am # ab	ZIW@
am # bezahlt	:IAg
am # bitte	FDaF
am # des	fC=;
am # ein	UG;U
am # eingezogen	bHG@
am # februar	dFA?
am # mai	cDG:
am # nicht	?Di<
am # september	kFA5
am # und	7L=j
am # vielen	YNc2
am # von	^I7M
am # zahlung	ZJT>
am :	9BhC
am : #	aE8E
am _ #	Y>&d
am _ ab	ZIW@
am _ bar	_K=G
am _ beglichen	fJ4Q
am _ bezahlt	:IAg
am _ bitte	FDaF
am _ des	fC=;
am _ ein	UE;V
am _ eingezogen	bHG@
am _ februar	dFA?
am _ für	fGB9
am _ in	aOFA
am _ mai	cDG:
am _ mit	PMb:
am _ nicht	>Dk;
am _ september	kFA5
am _ tag	LEc5
am _ teil	]?T/
am _ und	7L=j
am _ vielen	YNc2
am _ von	dH7G
am _ zahlung	ZJT>
am abbuchungsverfahren	@Kd@
am act	@IIa
am besten	DFCa
am empfang	?Kc>
am fälligkeitstag	pD82
am lastschriftverfahren	N?]A
am lastschriftverfahren teil	^@Q0
am monatsersten	eNJ9
am none	<F<o
am none #	=G<n
am pay	7G:n
am pay #	7G:n
am schalter	YDf4
am taken	tA:,
am taken #	tA:,
amalgamat	EGFb
ambiente	HJHa
ambulatorio	?>Hb
ambulatorio veterinario	EDBa
amend	:hI6
amende	?:dA
amende _ :	DG=e
amende forfaitaire	AC=g
amende forfaitaire :	EG?c
amende majorée	DC<f
amende minorée	DB1n
amis	P;TL
amis _ le	UFX5
amis randonneur	UFX5
amis randonneur le	UFX5
amm	EAFa
amount #	2;@t
amount # #	BKKa
amount :	<B7k
amount : ¤	?D9h
amount _ #	1=<v
amount _ :	GbDS
amount _ after	]@L6
amount _ be	qG96
amount _ by	TF>Y
amount _ due	@;Df
amount _ in	EY>R
amount _ must	<MbA
amount _ or	?NaG
amount _ owe	;IaH
amount _ owed	XH<W
amount _ pay	=J6i
amount _ refund	e==H
amount _ to	cIS"
amount _ was	aIN>
amount _ your	aEP9
amount _ ¤	M9KZ
amount and	DaN8
amount below	?Be=
amount by	IHDa
amount credit	=p1/
amount due	N*TM
amount due #	;NEh
amount due :	1?K]
amount due after	^?K:
amount has	W>UC
amount leav	^LJ?
amount leav your	^LJ?
amount now	@F4k
amount of	=e7?
amount on	>NaJ
amount on or	?NaG
amount overdue	:@,q
amount owing	Y3JN
amount owing :	Q<VC
amount owing ¤	kC95
amount paid	5:Wa
amount paid ¤	8:VY
amount payable	[;._
amount shown	a@QA
amount still	n>N"
amount still to	cIS"
amount to	eB6M
amount to be	pJ>2
amount to pay	?K;e
amount to your	cEAF
amount to ¤	@L_F
amount was	e==H
amount was refund	e==H
amount will	XG>V
amount will be	XG>V
amount you owe	;IaH
amount you owed	XH<W
amount ¤	DCBb
amount ¤ #	DCBb
ampa	a7T=
amrani	BB@d
amt	Q7=a
amtsgericht	>><j
an _ abgetreten	H?c?
an _ bitte	Ka@C
an _ kasse	a;a/
an _ kassenwart	9Ji7
an _ of	5PaF
an _ praxi	QG^9
an _ rezeption	iLB5
an alle	@K=c
an das	aB@V
an den	T6PM
an den kassenwart	9Ji7
an der	e1>M
an der kasse	a;J;
an der rezeption	iLB5
an die	K3aO
an einem	IE<b
an estimate	GbS3
an ihre	SBc8
an invoice	?s44
an patient	3Fi=
an sie	3Wj2
an sie bitte	Ka@C
an unsere praxi	QG^9
anbei	;>@f
anche	'3Z]
anche se	E=aG
ancien	3;hP
ancien _ zero	4=m<
ancien solde	4=m<
ancien solde zero	4=m<
ancora	O%eG
ancora _ #	<FZU
ancora _ il	=Hl1
ancora _ pagare	9?k9
ancora da	^>K4
ancora da pagare	9?k9
ancora dovuto	]1_,
ancora ricevuto	DLaA
ancora ricevuto il	DLaA
and	HLFa
and #	>A=q
and # #	BMIb
and # april	@HFb
and # december	MDMa
and _ :	44XS
and _ a	[H:W
and _ any	LFc?
and _ april	@HFb
and _ are	6@aO
and _ be	M[Y6
and _ been	G^J?
and _ bill	NVV?
and _ by	>RBW
and _ case	j=I4
and _ charge	O>_>
and _ deposit	DKFa
and _ fee	fX=6
and _ fees	I>Na
and _ first	bNM>
and _ for	Qa7E
and _ fresh	J^F?
and _ full	I^P5
and _ had	_NJ?
and _ have	Ya9;
and _ is	>LJc
and _ it	]Hg1
and _ letter	M^@G
and _ may	ID>c
and _ miss	>@PY
and _ month	VO>V
and _ never	JKg8
and _ not	?J_K
and _ on	P@BY
and _ owe	RMZ:
and _ payable	EIe>
and _ refund	CEl5
and _ run	aLCA
and _ supplement	gA?9
and _ this	K<f?
and _ to	bK8G
and _ us	=^V?
and _ was	?Fj5
and _ with	EH:i
and _ write	JHf:
and _ yet	KJc:
and _ your	GZ_=
and _ ¤	7EW[
and a	AX=]
and a fresh	J^F?
and allow	JKa@
and are	EZ[;
and bank	@I=d
and can't	BHa?
and can't be	BHb=
and claim	CIf9
and claim the	IMa?
and cover	aKH?
and credit	@7ZQ
and credit :	F;SQ
and do	CMc=
and has	@aHL
and has been	G^J?
and have	Be@>
and includ	CN?d
and includ #	CN?d
and interest	HL<f
and is	P9Cd
and it	:?i@
and it was	@Fj4
and keep	KLc>
and mail	IJ8f
and never	>@WR
and never miss	>@PY
and no	>^IK
and not	_G0Z
and not a	cM68
and owe	DaD?
and pack	4:XT
and paid	_K=W
and pay	U>LT
and pay this	F=US
and payment	IKe;
and pays	ZM<X
and remov	GAFb
and return	@DRT
and return it	FKe<
and return this	EGaB
and return with	GJ7h
and save	@Lk7
and save ¤	FNc?
and send	RDo-
and should	Ia>E
and should be	Ia>E
and the account	YHS8
and the case	j=I4
and the first	bNM>
and the full	I^P5
and the penalty	GWZ9
and then	XF@Q
and this	>e:I
and was	@LVX
and we	S]>J
and we'll	LB9c
and we've had	_NJ?
and will	iOR4
and will be	XJ_<
and win	DHEa
and win a	DHEa
and you	FaX=
and you are	=Hi6
and you have	Z];;
and you owe	RMZ:
and you'll	KKe:
and your supplement	gA?9
and ¤	ZHa>
and ¤ #	ZHa>
ander	J:Ab
ander _ de	@J?d
ander _ u	FNbB
ander _ we	XF^?
andere	=@aK
anderen	K?e?
anderen _ bitte	9LhF
anderen überweisen	:MeF
anderen überweisen bitte	;MeG
anderkonto	[9TC
andernfall	FC<e
androhung	D@I^
androhung der	F@RV
andré	AC@c
anfahrt	9]9V
anfahrt _ #	F>Bc
anfahrt und	F@Gc
anfrage	F>=d
angabe	GF>e
angabe der	II:f
angaben	DB=d
angeben	=6M_
angekommen	@>K_
angelastet	YI?Y
angenommen	5,n6
angerechnet	:=n1
anhang	EH7f
anil	BBDc
animal	@>@g
anke	<EFg
ankündigung	JK@a
anlage	:>:j
anmeldung	EA;g
anmietung vorgelegten	aF@H
annahmestelle	B?Ea
anneli	G;=e
annexe	A?Bd
anni	14R[
annick	CADa
annika	9?@j
anno	88_R
anno #	2DaO
anno _ #	IK@b
anno _ :	EEg8
anno a	XK=X
annual	@A?m
annual _ :	DJ<g
annual _ instruction	[MY:
annual _ is	GIaB
annual assessment	GL@e
annual debit	[MY:
annual debit instruction	[MY:
annual fee	FH@a
annuale	TI?Z
annuelle	K8Ga
annuelle _ :	NH:Z
annuelle _ apparaître	[ER9
annuelle est	9KaM
annuelle fait	[ER9
annuelle fait apparaître	[ER9
annulation	C=h9
annule	=XT>
annule _ remplace	F2v:
annule et	F2v:
annule et remplace	F2v:
annuler	G8^S
annuler _ niet	J;fH
annuler wegen	J;fH
annuler wegen niet	J;fH
annuleren	H<aF
annuleren _ tot	MJe:
annuleren kan tot	MJe:
annuleringskosten	4-lJ
annuleringskosten #	?2jB
annuleringskosten # %	A3w#
annuleringskosten _ #	H?f;
annuleringskosten _ %	A3w#
annuleringskosten ¤	H?f;
annuleringskosten ¤ #	H?f;
annulla	DGb4
annulla _ sostituisce	EI^:
annulla e	EI^:
annulla e sostituisce	EI^:
annullamento	</|(
annullamento _ #	JGaF
annullamento _ autotutela	NGaA
annullamento _ morosità	DDa?
annullamento della	IDaA
annullamento in	NGaA
annullamento in autotutela	NGaA
annullamento per	DDa?
annullamento per morosità	DDa?
annullata	"_U9
annullata _ effettuare	=dAM
annullata non	;h<L
annullata non effettuare	=dAM
annullati	LEf9
annullato	3|70
annullato _ autotutela	Ei@:
annullato dal	Gb>E
annullato e	DaCF
annullato in	Ei@:
annullato in autotutela	Ei@:
annulliert	8v2(
annulliert #	>h?1
annulé	<aN8
annulé _ de	H9gC
annulé _ frai	=aU9
annulé _ mandat	HaEB
annulé _ non	CRZ3
annulé et	Jh8>
annulé la	NAaD
annulé le	W;n(
annulé par	C]P;
annulé par mandat	HaEB
annulée	4pE@
annulée _ ne	Cf?A
annulée _ pas	@fCN
annulée avant	Hb@?
annulée et	GW;a
annulée le	J<g<
annulée ne	@fCN
annulée ne pas	@fCN
année	YY#]
another	CFcH
another #	aKFH
another _ month	aOMA
another method	EOc>
another way	@Il9
anpassen	=Hj5
anrufen	CC:f
ans	ZS5R
anschlus	CJ?d
anschluss	D<aI
anschluss _ #	D<aI
ansonsten _ sie	MPf:
ansonsten überweisen	MPf:
ansonsten überweisen sie	MPf:
answer	F?L]
ante	%FcW
ante _ #	*:Ya
ante _ día	DIg:
ante _ envío	Ki9@
ante _ vencimiento	NMa?
ante de	.:aQ
ante del	,E[Y
ante del #	*9W_
ante del día	DIg:
ante del envío	Ki9@
ante del vencimiento	NMa?
ante la	<LaT
anteil	D7SY
anteil :	?ELZ
anteil : #	?ELZ
anteil _ #	?ELZ
anteil _ den	>FbG
anteil an	>FbG
anteil an den	>FbG
anteilig	77j:
anteilig _ #	77h<
antelación	DCaF
anterior	""ra
anterior #	?K=e
anterior :	0@n8
anterior _ anulada	HAaG
anterior _ zero	4EgG
anterior _ ¤	4?aR
anterior gracia	4IkB
anterior queda	HAaG
anterior queda anulada	HAaG
anterior zero	09u0
anterior zero ¤	7?n5
anterior ¤	4EgG
anterior ¤ zero	4EgG
anticipada	H@g<
anticipada :	JBc?
anticipato	a:OD
anticipo	X+]?
anticipo _ #	fE=B
anticipo _ ¤	H6]F
anticipo cubrió	_:T5
anticipo recibido	7CJ_
anticipo zero	K8^/
anticipo zero ¤	K8^/
anticipé	??I^
anticipée	JHm4
antigua	;NgD
antiguo	;CfC
antiguo _ zero	;CfC
antiguo saldo	;CfC
antiguo saldo zero	;CfC
antrag	<6fD
antrag _ der	D@h6
antrag auf	H?[J
antragstellung	dD;?
antwoord	:@?f
antérieur	%,iO
antérieur :	*:|,
antérieur : zero	9>fH
antérieur _ zero	9>fH
anual	F=>f
anual de	^G?O
anula	G:l=
anula _ anterior	IBe8
anula _ sustituye	E<hA
anula la	A=aP
anula la anterior	IBe8
anula y	E<hA
anula y sustituye	E<hA
anulación	AN_.
anulación de	B>l.
anulada	Cx@'
anulada _ #	JCj:
anulada _ aviso	A@K[
anulada _ duplicidad	IaAJ
anulada _ la	KR^;
anulada _ meno	FGaA
anulada _ oficio	Ee@F
anulada con	EFf>
anulada con meno	FGaA
anulada de	Ee@F
anulada de oficio	Ee@F
anulada el	HCk8
anulada la	K_@F
anulada no	aP7@
anulada por	Hl6@
anulada por duplicidad	IaAJ
anulada sin	?9XV
anulada sin aviso	A@K[
anulada y	MUa=
anulado	9WY'
anulado por	>cE=
any	4>Xa
any _ by	KNBa
any _ or	JM>a
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ with	>M=i
any branch	?L=g
any paypoint or	JN@^
any time	?B;h
anyth	i@=A
anzahlung	E"l>
anzahlung #	B*g@
anzahlung _ #	)=fT
anzahlung _ erhalten	7Jm2
anzahlung _ wir	?Bc?
anzahlung _ ¤	E;_J
anzahlung dankend	5Im3
anzahlung dankend erhalten	7Jm2
anzahlung erhalten	2F4o
anzahlung erhalten #	8I7j
anzahlung eur	VCU9
anzahlung haben	?Bc?
anzahlung haben wir	?Bc?
anzahlung ist	bEJ;
anzahlung vom	TG[:
anzahlung vom #	TG[:
anzahlung zero	+8t0
anzahlung zero ¤	2>o6
aoife	CADb
aov	aHR9
août	U=Y@
août #	2F?o
aparecerán	GNf9
aparecerán _ el	GNf9
aparecerán en	GNf9
aparecerán en el	GNf9
apart	13iA
apartment	@ACe
aperta	=?6k
apertura	C@Fa
apl	OG]:
apl est	PH[<
aplazada	BH1p
aplicada	9'~&
aplicada :	=Bm3
aplicada : #	?Ge=
aplicada _ #	?Ge=
aplicada _ a	K9j@
aplicada _ ¤	GAj9
aplicado	D?RX
aplicado : #	GLd=
aplicado _ pagar	]IK:
aplicado a	<F]I
aplicado por	aI2g
aplicará	EJEb
aplicará _ recargo	NK<b
aplicará un	NK<b
aplicará un recargo	NK<b
aportación	ML_@
apotheek	B?Bd
apoyo	?Dd>
app	]8NM
app #	BEEb
app or	@Kg:
app scannen	DH7g
apparaître	[ER9
apparaître _ solde	[ER9
apparaître un	[ER9
apparaître un solde	[ER9
apparecchio	^Y>@
appartement	@>;m
appartement #	BDFg
appartient	KId=
appartient de	KId=
appeal	3gR7
appeal _ been	IZU7
appeal _ the	KDd?
appeal has	HZU8
appeal has been	IZU7
appeal was	GWZ9
appel	+7dP
appel _ #	6:cG
appel _ cotisation	>N_>
appel _ fond	?E]F
appel _ surtaxé	KB>a
appel de	7Ic>
appel de cotisation	>N_>
appel de fond	?E]F
appel du	D>e>
appel non	KB>a
appel non surtaxé	KB>a
appelé	A>Bd
apple	x2J%
apple pay	g>O5
appli	=aPH
appli :	EEbE
appli : ¤	EEbE
appli _ #	<BEd
appli _ your	?IcC
appli _ ¤	DBg?
appli after	JN>c
appli to	<GeC
appli to your	?IcC
applicano	ML@^
applicata	;Dk8
applicati	LL?^
application	,@ZR
application for	:MI]
applicato	X>_6
apply	J=7j
apply _ you	=HaI
apply _ your	_M@D
apply for	HG;e
apply to you	=HaI
apply to your	_M@D
appointment	68oA
appointment #	IMe;
appointment _ #	CLk5
appointment _ charg	<>e@
appointment are	<>e@
appointment are charg	<>e@
approv	oV46
approv #	iJ;7
approv # :	iJ;7
approv :	cB:S
approv : ¤	gJ>-
approv _ #	CZ>J
approv _ :	iJ;7
approv _ ¤	gJ>-
approv and	@a@T
approv at	E[>J
approv at #	E[>J
approval	ec64
approvare	;dO8
approvare in	G]O=
approvata	p9,3
approvata _ #	p9,3
approvato	78V[
appuntamento	A?aG
appuntamento _ in	HBb=
appuntamento disdetto	HBb=
appuntamento disdetto in	HBb=
apr	UJ&a
apr #	TQ9O
apr # #	<H@j
apr :	eK4I
apr : #	AMNa
apr _ #	7F@o
apr jun	4@Gg
apremio	?=UT
april #	P=NT
april # #	8A6q
april # :	0MDq
april # erhalten	7Jf>
april # to	ANGc
april # ¤	5MGn
april _ #	,=X]
april _ :	0MDq
april _ erhalten	7Jf>
april _ to	<_>R
april _ ¤	CL?i
april's	KPe<
aprile	]DR@
aprile #	6CY]
aprile _ #	1>9o
aprobada	q<#>
aprobada en	?HHb
aprobado	_GG@
aprobar	6ab4
aprè	K;_G
aprè _ #	<B]Q
aprè _ :	c;O,
aprè _ de	*EiG
aprè _ du	=De?
aprè _ en	MN@a
aprè _ paiement	hJ9J
aprè _ payant	>Md>
aprè ce	cH>L
aprè déduction	>Md?
aprè déduction de	>Md?
aprè encaissement	5An:
aprè le	6=eJ
aprè le #	=FdA
aprè mise	MN@a
aprè mise en	MN@a
aprè mutuelle	2Kk=
aprè mutuelle :	2Kk=
aprè paiement	ZA[)
aprè paiement :	jF1D
aprè paiement de	4Jo3
aprè règlement	V>NH
aprè règlement :	WAR3
aprè réception	>D]I
aprè réception du	@Dh5
aprè tier	>Md>
aprè tier payant	>Md>
aprè votre	_FP=
arbeid	B>Ad
arbeidsloon	I@>f
arbeidsloon #	KFBa
arbeidsloon # uur	KFBa
arbeidsloon _ uur	KFBa
arbeidsongeval	V?_5
arbeit	=@Ad
arbeitgeber	v9F"
arbeitgeber _ den	YIY5
arbeitgeber _ die	PD_7
arbeitszeit	>S:Z
arbeitszeit #	C6@j
arbeitszeit # std	E:Eg
arbeitszeit _ std	E:Eg
arbitrio	BAFd
archiv	>n78
archiv ne	Ea@F
archiva	EcB>
archiva _ expediente	EcB>
archiva el	EcB>
archiva el expediente	EcB>
archivado	<i?8
archiviato	7|0%
archiviato nessuna	@fA6
archivio	@o?7
archivio non	Fh8C
archivo	=v36
archivo no	He;B
are	@9Pf
are _ #	?Z=[
are _ a	<^Y;
are _ at	JMAa
are _ be	@LaL
are _ due	B:i:
are _ enroll	>G^G
are _ for	YM9a
are _ from	;=l6
are _ in	]:TF
are _ liable	@FbC
are _ on	CHAb
are _ up	?aT=
are accept	CNc<
are charg	5<dR
are charg in	;>i:
are enroll	gI9<
are enroll in	gI9<
are exempt	??c@
are in	CJCb
are includ	@LaE
are made	E[T:
are not	U9OQ
are not enroll	>G^G
are now	5DcE
are on	FJ@a
are payable	?IYN
are payable by	GMe;
are payable in	FJAb
are paying	^GK<
are paying the	^GK<
are requir	AOJa
are requir to	AOJa
are shown	YRR9
are shown for	aV?@
are still	B7]O
are still due	K<cA
are to	@LaL
are to be	@LaL
are up	^FP;
are up to	_IQ9
are ¤	?HBf
are ¤ #	?HBf
area	BEIa
aren't	?ANa
around	VF<[
around #	aI@R
arrangement	aI:V
arrear	%9Qb
arrear ¤	HIc=
arrear ¤ #	HIc=
arreglo	:BAg
arreglo de	CGHa
arrendador	lH46
arretrati	'8w=
arretrati _ zero	0=r8
arretrati ¤	9BiA
arretrati ¤ zero	9BiA
arrh	5D[^
arrh versé	5D[^
arriba	R@LU
arriba _ j	VBV?
arriba indicada j	VBV?
arriendo	>;YY
arriv	9=Pb
arriv _ #	BNLa
arriva	dC8L
arriva solo	cI?B
arrivata	=[8_
arrive	8V,a
arrivo	5bBH
art	>8>o
art #	4<:s
art # :	>I<i
art _ :	>I<i
articl	MM=c
article	<V6]
article #	=V7[
article # #	KBNa
article _ #	KBLa
artikel	=TWH
arts	XDR:
as _ #	<EBf
as _ :	@CCd
as _ as	D@VU
as _ by	JKg8
as _ courtesy	EdN8
as _ from	@NZO
as _ goodwill	BZT;
as _ is	dK>B
as _ payment	EFe8
as a	5fQ9
as a courtesy	EdN8
as a goodwill	BZT;
as alway	[E?K
as bill	I<j5
as it	cKA@
as it is	fLB9
as of	8IYX
as of #	CKHa
as payment	CAfD
as soon	;C]P
as soon as	;C]P
as the	:bGL
as usual	aG:J
as you	SN9a
as your	CEbA
as your payment	EFe8
asbl	B@Ba
ascenseur	=DCc
ascensor	I6?f
ascensor #	;K>f
ascensor no	BBbO
asegurado	4:p6
asegurado :	7FaQ
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lg8
aseguradora	W5KQ
aseguradora :	.GNf
aseguradora _ abonado	]EH@
aseguradora _ otro	KFa=
aseguradora del	TFX8
aseguradora del otro	KFa=
aseguradora el	hHF9
aseguradora ha	]EH@
aseguradora ha abonado	]EH@
aseguradora no	@Dc@
ash	BDEa
asiento	3a?O
asilo	V<<Q
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<L<k
ask _ bank	^LJ>
ask _ for	GhB>
ask _ to	DG<f
ask for	?:Ef
ask us	ICDa
ask you	Ag;L
ask you for	IhE2
ask you to	CG=e
ask your bank	^LJ>
asked	P<:a
asked _ to	?MDc
asked for	WD:R
asked us to	?MDc
asociación	:h;B
asociación de	@=?d
assegni	KFc8
assegno	F7}"
assegno _ ¤	RCa4
assegno di	RCa4
assegno di ¤	RCa4
assegno tornato	BEa?
assemblea	=U:c
assemblée générale	CEDa
assenza	FCe?
assenza _ riscontro	JLb@
assenza di	FCe?
assenza di riscontro	JLb@
assess	W.<_
assess value	96Dm
assessment	;AQX
assessment #	=<=p
assessment # #	GFKa
assessment _ #	CBGf
assessment _ your	QGT@
assessment from	QGT;
assessment from your	QGT;
assessment is	AbBH
assessment statement	GFEa
assicurata	?AEd
assicurazione	^:S@
assicurazione _ #	DHe;
assicurazione _ pagato	dL==
assicurazione ha	dL==
assicurazione ha pagato	dL==
assicurazione ¤	DHe;
assicurazione ¤ #	DHe;
assicurazioni	<=Af
assistance	IbEE
assistenza	HS@T
association	97Cj
associazione	?B@e
assolta	@DUS
assunta	FBCb
assuranc	??>d
assurance	77Og
assurance _ :	@KaB
assurance nous	RKZ=
assurantiebelast	EDDc
assurantiebelast #	EDDc
assurantiebelast # %	EDDc
assurantiebelast _ %	EDDc
assureur _ juridique	]JJ?
assureur protection	]JJ?
assureur protection juridique	]JJ?
assuré	a^'N
asume	]9LF
asume _ coste	bC?A
asume el	bC?A
asume el coste	bC?A
asume la	]?U4
asunto	7=4m
asunto :	;?5j
así _ la	EFb?
así que	?]UA
así que la	EFb?
at #	CL3l
at # #	EKAd
at # :	>NFf
at _ #	>@Na
at _ %	?T@Z
at _ :	>NFf
at _ bank	IO;f
at _ branch	GM>c
at _ by	aH?A
at _ counter	_EX5
at _ desk	T>TH
at _ end	aMAD
at _ gate	HK=a
at _ in	QFc9
at _ moment	CNd?
at _ of	eAE:
at _ on	?IGb
at _ post	DGo4
at _ request	CQ]<
at _ the	<aa7
at _ three	IMb>
at _ time	?JXO
at a	DL8h
at and	CDd<
at any	?HPY
at any branch	GM>c
at any post	IIp0
at check	VLV?
at check in	VLV?
at checkout	nG;4
at least three	IMb>
at our	JNaB
at reception	C?c?
at source	f@_-
at source by	aH?A
at the	U@PQ
at the counter	aEX3
at the desk	T>TH
at the end	aMAC
at the gate	HK=a
at the moment	CNd?
at the time	DNbD
at time	eAE:
at time of	eAE:
at your	9<Q^
at zero	dH7X
at ¤	D?QW
at ¤ #	D?QW
atelier	6:=m
atención	<BBh
atención al	?C7i
atender	?BSV
atenderá	mF1A
atenderá _ recibo	hG6C
atenderá el	cH;E
atenderá el recibo	cH;E
atendió	>6Ua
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
attend	1BbO
attendiamo	1@dW
attendiamo _ suo	4CeP
attendiamo il	2@a[
attendiamo il suo	4CeP
attendu	Gi0N
attendu _ #	BFDa
attendu le	BFDa
attendu le #	BFDa
attente	#Zj)
attente _ paiement	B4fB
attente de	:aO2
attente de paiement	B4fB
attesa	.>v-
attesa di	BHf9
attestation	FHaA
attestato	HG?b
atti	Hj4:
attiva	_7EP
attiva :	VM9a
attiva _ domiciliazione	HJd:
attiva _ prossima	AIaI
attiva _ utilizzare	fF>3
attiva dalla	?Gc@
attiva dalla prossima	AIaI
attiva la	HJd:
attiva la domiciliazione	HJd:
attiva non	UEN?
attivata	?D_U
attivato	VXM1
attivato _ domiciliazione	cBB3
attivato l'addebito	<LcG
attivato la	cBB3
attivato la domiciliazione	cBB3
attivazione	I?aN
attivazione _ #	2DfF
attivi	1DdM
attivi _ diretto	<JeD
attivi _ domiciliazione	DGbB
attivi l'addebito	3G]T
attivi l'addebito diretto	<JeD
attivi la	DGbB
attivi la domiciliazione	DGbB
attivo	a5HH
attivo _ #	OI?T
attivo dal	?K@c
atto	9B7n
attorney	@CCd
attract	HH9h
attract _ at	MM?a
attract interest	MM?a
attract interest at	MM?a
au # er	aLFC
au # février	BHIa
au # janvier	_D8H
au _ automatique	6HfF
au _ avant	DI>d
au _ de	=e;Q
au _ des	@aM<
au _ er	aLFC
au _ février	BHIa
au _ janvier	_D8H
au _ le	EK@a
au _ montant	WGa5
au _ par	hB2N
au _ préautorisé	<DcA
au _ tard	BJFd
au bailleur	WAU>
au bailleur :	BCc@
au cabinet	aBQ8
au capital	BKJa
au capital de	BKJa
au client	HA^>
au comptoir	R=RJ
au comptoir #	cL=E
au comptoir par	UL>Z
au delà	7=Di
au delà de	IMe=
au débit	XBU9
au débit de	dJ<D
au débit du	bJ?C
au débit préautorisé	<DcA
au gardien	B9<h
au guichet	V@b7
au lieu	TJ]?
au lieu de	TJ]?
au livreur	^CP8
au locataire	T@[9
au logement	=DRX
au loyer	C]J@
au loyer de	C]J@
au moin	KL>b
au nouveau	WGa5
au nouveau montant	WGa5
au plus	BJFd
au plus tard	BJFd
au prélèvement	DEf<
au prélèvement automatique	6HfF
au recouvrement	5Sj-
au recouvrement de	FZT=
au solde	Bb=A
au titre	Oc<>
au titre des	BcB<
au trésorier	9Fi>
au verso	3@[a
au zoo	J_@E
aubry	b@>D
auch	%.Lk
auch _ die	HEi4
auch _ im	=Ht*
auch bar	DI6i
auch für	GCaA
auch mit	;Hj3
auch wenn	CJc@
aucun	:kY1
aucun _ attendu	c_49
aucun _ de	[IS4
aucun _ enregistré	@>h7
aucun _ n'est	AkJ.
aucun _ ne	15Bk
aucun _ à	h@6=
aucun avoir	ECcA
aucun escompte	JEe:
aucun escompte n'est	JEe:
aucun frai	GM?[
aucun paiement	aa9/
aucun paiement n'est	V_7=
aucun règlement	bc14
aucun règlement attendu	GaH>
aucun règlement à	h@6=
aucun versement	Ua3Q
aucun versement de	gK9=
aucun virement	S?T?
aucune	ZP5S
aucune _ n'est	cX5H
aucune _ à	VB=R
aucune démarche n'est	iI9;
aucune somme	cH?B
aucune somme à	cH?B
auf	,fEW
auf #	C7aS
auf # ¤	F:cF
auf _ #	Yc;;
auf _ forderung	EUW6
auf _ freigabe	<Bd@
auf _ ist	9WB_
auf _ konto	6=Ob
auf _ mahngebühr	I1o=
auf _ rechnung	[?Y8
auf _ rückseite	O>WK
auf _ vom	LFd;
auf _ wunsch	FEb>
auf _ ¤	9bJ?
auf antrag	D>aD
auf das	=Y8X
auf dem	O<RR
auf dem konto	:DTV
auf den	)aEV
auf der	K3bF
auf der rückseite	O>WK
auf die	1a^5
auf die forderung	EUW6
auf die mahngebühr	I1o=
auf diesem	AEBa
auf einmal	GB:h
auf es	9XAZ
auf es ist	9XAZ
auf firma	SE[9
auf ihre	9:W]
auf ihre freigabe	<Bd@
auf ihrem	[HW@
auf ihren	ACdA
auf ihren wunsch	FEb>
auf sie	c?8U
auf unser	<<:i
auf unser konto	DFAb
auf unsere	HC=e
auf unserem	AEBd
auf unserem konto	HHCa
auf wunsch	7Es(
auf zero	<h7=
auf zero ¤	<h7=
aufbewahren	?4dH
aufforderung	BE:f
aufgehoben	+}M"
aufgehoben die	Id<A
aufgehoben eine	Ha?H
aufgehoben und	E6n6
aufgerechnet	o793
aufgrund	eA>;
aufnahme	ABFf
aufnahme #	DIJa
aufs	5j9;
aufs haus	=kB5
aufschiebende	==ZO
aufschiebende wirkung	==ZO
aufsichtsrat	D@Bf
auftrag	1ZLY
auftrag _ ausgeführt	JcA:
auftrag nicht	JcA:
auftrag nicht ausgeführt	JcA:
auftraggeber	48]Y
auftraggeber :	C@9h
auftraggeber bitte	JCa=
auftragssumme	F?]P
aug	UB?P
aug #	UB?P
aug # :	?NIa
aug _ :	?NIa
august #	OB0a
august # #	CHJb
august _ #	AGEc
augustu	5QcI
aunque	@>aJ
auprè	<>SZ
auprè du	FE;c
aus	]JS9
aus _ #	B.fF
aus _ abrechnung	0]^:
aus _ erlassen	Ic=D
aus _ jahresabrechnung	V=IR
aus _ letzten	DBeB
aus _ nicht	Ah>>
aus _ rechnung	h;:H
aus _ vorjahr	4@h<
aus _ zero	):u<
aus dem	a4V8
aus dem vorjahr	4@h<
aus der	LV@V
aus der jahresabrechnung	V=IR
aus dieser	eP5<
aus dieser abrechnung	Eb?@
aus dieser rechnung	h;:H
aus es	aFGC
aus früheren	5Fm=
aus kulanz	+lO)
aus kulanz erlassen	Ic=D
aus unseren	?C9f
aus vorjahr	f;G)
aus wird	C;ZQ
ausdruck	>l=1
ausfallhonorar	1-t5
ausfallhonorar _ #	=DG]
ausfallhonorar für	FBe;
ausfertigung	c@F9
ausfüllen	>Hh9
ausfüllen und	?Hh8
ausgebucht	-x=*
ausgebucht _ #	7hU3
ausgebucht _ machen	Cc?<
ausgebucht am	6j48
ausgebucht am #	6j48
ausgebucht und	@k6;
ausgebucht und machen	Cc?<
ausgeführt	IQ@_
ausgeführt _ #	@BFb
ausgeführt am	7?Ai
ausgeführt am #	@BFb
ausgefüllt	;An3
ausgefüllt _ an	CJaA
ausgefüllt zurück	CJaA
ausgefüllt zurück an	CJaA
ausgeglichen	}:J"
ausgeschlossen	@JTR
ausgestellt	5j[/
ausgestellt bitte	GaC@
ausgleich	NRdA
auslagen	a1<F
ausscheiden	=Ef?
aussi	>B5n
austritt	=_V9
auswei	AC@g
auswei #	@CAf
ausweis	A?e=
auszug	?BYX
auszug aus	BCAb
auszugleichen	4:a[
authorisation	YCY<
authority	X4*X
authority :	EMCa
authority : ¤	EMCa
authority _ ¤	EMCa
authoriz	[;[=
authoriz _ :	QFX9
authoriz _ of	dLD=
authoriz debit	SDc4
authoriz debit :	HG_<
authoriz payment	cJH;
authorize	9Lh?
auto	>3Kg
auto #	WE<Q
auto # #	aGFC
auto _ :	M=XE
auto _ on	gNC<
auto collect	QDa*
auto collect :	QDa*
auto pay	];]"
auto pay :	_DN2
autobú	Q<NT
autolettura	F]@R
automatic	gBCI
automatic _ on	fNDA
automatic payment	aKQ7
automatic payment on	fNDA
automatically	W?TE
automatically _ the	bMAB
automatically _ ¤	cO@E
automatico	_;W3
automatico :	RDa1
automatico : no	8Fj1
automatico _ #	pH<.
automatico _ carta	hK8G
automatico _ conto	lJ5F
automatico _ no	8Fj1
automatico con	PG;[
automatico dalla	fI=;
automatico il	aMFB
automatico il #	aMFB
automatico non	7Il6
automatico per	7CeD
automatico su	nI3I
automatico su conto	kJ6J
automatique	a?BG
automatique !	@Le;
automatique : #	ON[<
automatique : non	5CVZ
automatique _ #	YMW7
automatique _ gagnez	@LQU
automatique _ non	5CVZ
automatique _ pas	eE<B
automatique c'est	HIa:
automatique et gagnez	@LQU
automatique ne	eE<B
automatique ne pas	eE<B
automatiquement	gD@F
automatisch	R@QL
automatisch _ ?	GJe8
automatisch _ van	UK_=
automatisch afschrijven	=JbF
automatisch betalen	EJaC
automatisch betalen ?	GJe8
automatisch bezahlt	aN@D
automatische _ :	7Fn1
automatische _ ?	BOe@
automatische _ is	6Jn6
automatische _ krijgt	CMbA
automatische _ ¤	TKa8
automatische incasso :	7Fn1
automatische incasso ?	BOe@
automatische incasso is	6Jn6
automatische incasso krijgt	CMbA
automatische incasso ¤	TKa8
automobilistica	A=Ce
automática	aE;U
automáticamente	vK+:
automáticamente _ su	hM7B
automáticamente de	aNE@
automáticamente de su	aOGA
automático	j+b"
automático !	@MaF
automático :	b8HH
automático : no	H;US
automático _ #	nH-<
automático _ abonar	eL:M
automático _ de	@<i;
automático _ no	H;US
automático _ su	bEDE
automático _ tarjeta	MCY:
automático a	U=T4
automático a su	rH1J
automático a tarjeta	KB[;
automático con	iM7B
automático con tarjeta	aP?M
automático dado	@<i;
automático dado de	@<i;
automático no	g>8B
automático no abonar	eL:M
automático vto	aM9J
automático vto #	aM9J
automático y	<Hm5
autopay	k,w"
autopay :	J@c=
autopay : not	8GRS
autopay : off	5Dh:
autopay : on	dI<?
autopay _ #	TAd3
autopay _ begin	GMaB
autopay _ for	eG:>
autopay _ not	b9HM
autopay _ of	jL@8
autopay _ off	#6eI
autopay _ on	s@-2
autopay _ your	@ObA
autopay and	:FdB
autopay do	k<;/
autopay do not	k<;/
autopay is	T6OO
autopay is off	+9[R
autopay is on	nB36
autopay off	.6p4
autopay on	o?I.
autopay payment	eKL8
autopay payment of	jL@8
autopay schedul	lD18
autopay schedul #	bH;@
autopay schedul for	eG:>
autopay will	VL]<
autopay will begin	GMaB
autor	]?V5
autorisation	aA:K
autorisation _ #	dD<>
autorisez	EKf<
autorización	[^L,
autorización #	k@D*
autorizza	<Bp0
autorizza il	FGh9
autorizzata	_:L;
autorizzato	W?c<
autorizzo	CGa@
autorizzo _ banca	CGa@
autorizzo la	CGa@
autorizzo la banca	CGa@
autotutela	@UZC
autotutela respinta	GBa?
autr	O<VQ
autr _ :	<Mj7
autr client	DNc>
autr client :	DNc>
autre avis	GD<c
autumn	;==k
autumn term	FIEa
aux _ de	?YVE
aux _ préautorisé	BHa?
aux dépen	I3h2
aux frai	B[V8
aux frai de	B[V8
aux retrait	AHa?
aux retrait préautorisé	AHa?
außerordentlich	=DAa
av	:QGa
av # #	KPV@
av _ #	KPV@
available	52;p
available in	FB?c
available to	B8;g
avance	T@a4
avance _ refusée	DEaA
avance immédiate	VDU>
avance immédiate refusée	DEaA
avancer	aICE
avant	=CR]
avant _ #	;AVZ
avant _ :	^N=F
avant _ aucun	Hb@?
avant _ date	:Kn:
avant cette	9=fN
avant l'échéance	J[?P
avant la	:EeG
avant la date	>No4
avant le	@@VW
avant le #	;AXX
ave	BIFa
avec _ de	BD4l
avec _ document	E=aF
avec ce	HBp-
avec la	DKaB
avec le	T>:b
avec vos	]8Z;
avec vos document	E=aF
avec votre	j=O0
avenu	FcA;
avenue	Gc@G
aver	bK?B
averci	@G=c
averci scelto	@G=c
avería	D<TZ
avería _ #	<K;k
avesse	?AH^
avesse già	?AH^
avez _ entre	MBaG
avez _ le	O=YJ
avez _ réglé	ADcL
avez déjà	Y=RB
avez déjà réglé	ADcL
avez enregistrée	P>YA
avez une	_GL;
avez vous	<>k6
avis	<IKX
avis _ :	NM]>
avis _ contravention	?Q?[
avis _ cotisation	FZ?S
avis _ est	X@=[
avis _ il	8h<?
avis _ prélèvement	u>3#
avis _ résiliation	JCa?
avis _ somm	?BPT
avis d'échéance	+GTT
avis de	aP%^
avis de contravention	?Q?[
avis de cotisation	FZ?S
avis de prélèvement	u>3#
avis de résiliation	JCa?
avis des	?BPT
avis des somm	?BPT
avis ne	?W7U
aviso _ #	?B:f
aviso _ cobro	=94j
aviso _ corte	GJ@a
aviso _ de	n=26
aviso _ pago	7;n4
aviso de	8-Rc
aviso de cobro	=94j
aviso de corte	GJ@a
aviso de pago	7;n4
aviso previo	m;2;
avoid	MA3f
avoir	MkI'
avoir #	NEZ;
avoir # à	NEZ;
avoir _ #	8MJ[
avoir _ a	9l:=
avoir _ av	Ic@<
avoir _ de	FaB=
avoir _ facture	?H_<
avoir _ reste	KDaI
avoir _ sur	:hC;
avoir _ ¤	;%sK
avoir _ à	W@W:
avoir a	F?Ia
avoir du	;R5d
avoir déduit	G<kC
avoir déduit reste	KDaI
avoir n	<q;+
avoir n #	=dH7
avoir n a	Le@>
avoir n av	Ic@<
avoir partiel	LCb>
avoir pour	D?g=
avoir sur	=H_F
avoir sur facture	?H_<
avoir total	-t61
avoir total sur	:hC;
avoir zero	a%V8
avoir zero ¤	;%sK
avon	S9@_
avon _ le	W@?W
avon _ reçu	aHI,
avon annulé	[>Z9
avon bien reçu	aHI,
avril	V=7W
avril #	BE;d
avv	@?Be
avvenuto	L@_8
avviene _ #	[IT:
avviene in	LKa=
avvisi	ID9g
avviso	8_IS
avviso _ #	;ACm
avviso _ e	G5p5
avviso _ in	FdD=
avviso _ pagamento	61aQ
avviso _ scadenza	TV:L
avviso annulla	J9i=
avviso annulla e	J9i=
avviso annullato	Fh=<
avviso annullato in	FdD=
avviso del	?@Dc
avviso di	G5Qa
avviso di pagamento	61aQ
avviso di scadenza	TV:L
avviso pagopa	W<W;
avviso pagopa #	EGJa
avviso risultano	V@T:
avviso ritirato	;q8.
await	?Ad?
away	GQ5c
ax	mB=3
axle	DBDb
axs	DL>b
ayant	?aaB
ayuda	4>TZ
ayuda _ la	>HSW
ayuda a	>HSW
ayuda a la	>HSW
ayuntamiento	eE0W
ayuntamiento _ el	fB=>
ayuntamiento _ esta	dF<C
ayuntamiento _ la	Q@a<
ayuntamiento asume	];U6
ayuntamiento asume el	bC?A
ayuntamiento asume la	Q@a<
ayuntamiento de	U.:g
az	V45a
az #	]A=H
azienda	3NF[
aziendale	Q>ZM
azul	@GVX
año	>EHd
año _ #	?K@f
años	D>8h
aún	-9w2
aún _ ha	FAf8
aún no	=<l:
aún no ha	FAf8
b	BFGf
b #	YD8V
b :	=H;j
b : #	DH?d
b _ #	KB7h
b _ :	1<m6
b _ withheld	KJ[?
b _ ¤	CODa
b f	AGdB
b premium	KJ[?
b premium withheld	KJ[?
b v	aZ:;
ba	M;_B
ba insoluta	BJc=
baan	D];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	F=O_
back _ #	<W<a
back _ the	?GUT
back _ your	aE^8
back by	HJDa
back from	cGO=
back from your	cGO=
back on	?DEe
back the	bJ>F
back to	;I]N
bacs	o'77
bad	A=;j
badge	N@aE
badge _ désactivé	BKaD
bags	;EBg
bailleur	MeC8
bailleur :	BCc@
bailleur : #	BCc@
bailleur _ #	BCc@
bailleur et	cK=E
bailleur renonce	?f<:
bain	>EHd
baja	-hFJ
baja _ #	5w53
baja _ :	C>>f
baja _ el	@DNZ
baja _ impago	K=cA
baja _ la	>i<C
baja _ última	IFdA
baja a	D]?T
baja comunicada	JDg6
baja de	K_:a
baja el	<aKG
baja el #	Gf6K
baja en	=fQ,
baja en la	AaP:
baja no	NaL>
baja por	HUT:
baja por impago	K=cA
baja tramitada	A=XV
baja tramitada última	IFdA
bajío	DDBa
bakker	@<Db
bal	b.X=
bal _ f	aAR:
balanc	7A@l
balanc _ #	CLFa
balanc _ for	BKDa
balanc payment	;F=h
balanc payment #	CNGa
balanc payment for	BKDa
balance #	1Ii?
balance :	=:bA
balance : ¤	B@9k
balance _ #	"Caa
balance _ :	o>V"
balance _ after	YNU>
balance _ by	?c;A
balance _ due	E?KZ
balance _ forward	S=WF
balance _ last	;GVT
balance _ low	?Hk5
balance _ nil	fa,;
balance _ now	DKg9
balance _ on	QLa5
balance _ pay	f9G8
balance _ payable	[>Y3
balance _ to	5@l6
balance _ you	hK?2
balance _ zero	W<>_
balance _ ¤	OE@b
balance after this	WI8V
balance after your	TIS;
balance before	?E^J
balance brought	3@dI
balance brought forward	3@dI
balance by	AI9l
balance by #	BL@h
balance clear	@d@<
balance clear by	@d@<
balance due	b,R>
balance due #	6N=o
balance due :	mBY"
balance due after	YNU>
balance due ¤	fE5X
balance for	CMBa
balance forgiven	=h79
balance forward	3?m<
balance forward ¤	3?m<
balance in	<Cc@
balance is now	DKg9
balance is your	IMc7
balance nil	IOa-
balance now	XaT-
balance now payable	[>Z1
balance on	NO>Z
balance outstand	i7I-
balance outstand :	^HO3
balance outstand nil	h?5?
balance owing	0?5o
balance remain	[BV<
balance to	e9BA
balance to pay	f9G8
balance too	?Hk5
balance too low	?Hk5
balance zero	N;a+
balance ¤	B:Le
balance ¤ #	"Be[
balance ¤ zero	R>A_
balie	a<T>
balie _ #	pG,>
balie te	4Jp3
banca	X=YE
banca _ #	_A:I
banca _ ha	CKg:
banca _ la	fH?5
banca _ non	eK=B
banca a	QGY9
banca ci	?JaC
banca e	>Kl4
banca il	X>RH
banca il #	Z@9L
banca l'addebito	dL>C
bancair	>;S[
bancair _ changé	ECa>
bancair ont	ECa>
bancair ont changé	ECa>
bancaire	]?X4
bancaire #	GIb4
bancaire :	W?M:
bancaire : transaction	W?M:
bancaire _ #	aKFB
bancaire _ par	BMi5
bancaire _ transaction	W?M:
bancaire _ été	CJa=
bancaire a	CJa>
bancaire a été	CJa=
bancaire le	aKFB
bancaire le #	aKFB
bancaire ou	>KWQ
bancaire ou par	BMi5
bancaire refusée	>Hd<
bancaria	h>S7
bancaria #	9Hm3
bancaria :	P?JV
bancaria : no	4FZO
bancaria : non	/FP[
bancaria _ no	4FZO
bancaria _ non	/FP[
bancaria attiva	gK9@
bancaria non	0GTW
bancaria non attiva	2GSW
bancaria è	VHZ@
bancarie	?>Pa
bancario	^1WC
bancario finanziario	?C@b
banco	a2SJ
banco :	cBW1
banco ;	@LaF
banco _ #	T8ON
banco _ :	DIe:
banco _ devolvió	:HWY
banco _ devuelto	8HZS
banco _ día	bKC@
banco _ el	Db4S
banco _ enero	_DT<
banco _ este	aH@H
banco _ ha	6<XV
banco _ no	D@^J
banco _ siempre	bBCA
banco a	iJ8=
banco atenderá	aK?H
banco como	gB=?
banco como siempre	bBCA
banco el #	C>RZ
banco el día	bKC@
banco en	hAH2
banco ha	8HZS
banco ha devuelto	8HZS
banco junto	cL?>
banco junto con	cL?>
banco me	?Eg=
banco no	Y;]5
banco nos	3=T[
banco nos ha	7>VW
bancomat	b<KG
bancomat _ reception	UJf8
bancomat in	SIe9
bancomat in reception	UJf8
bancontact	x1=7
bancontact :	WDS8
bancontact : betal	WDS8
bancontact _ #	qCC/
bancontact _ betal	WDS8
band	==Ke
band d	DCHd
banda	Y<W7
bank	P<VU
bank #	^@4K
bank # #	XC;M
bank :	DDdE
bank _ #	N<[I
bank _ :	?N@a
bank _ build	@Mi@
bank _ customer	iB<7
bank _ de	K>TP
bank _ dit	mJ=3
bank _ do	f=B;
bank _ einbehalten	cBG6
bank _ no	?LP]
bank _ on	iK?<
bank _ or	DL<b
bank _ our	AGe@
bank _ pay	aNM>
bank _ please	@LK[
bank _ scannen	DH7g
bank _ to	;IVZ
bank _ within	HLi7
bank _ ¤	HOe=
bank a ¤	HOe=
bank account on	bLGA
bank again	^K<M
bank and	INb>
bank app	CG6h
bank app scannen	DH7g
bank detail	@DGa
bank die	GO@a
bank draft	k7X-
bank draft customer	iB<7
bank draft do	f=B;
bank gelieve	KN^?
bank gestorneerd	@KeB
bank has	BLAc
bank hat	@JOX
bank heeft	3>fN
bank heeft de	=HUW
bank mandate	U>a-
bank nicht	;Ei<
bank on #	@H^Q
bank on or	HN<a
bank op	RI^@
bank op #	RI^@
bank or	BNdG
bank or build	BNdG
bank refus	;HaG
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
bank transfer to	DOEa
bank transfer within	HLi7
bank turn	VIe3
bank voert	eD>9
bank voert de	dF@:
bank will	HI=c
bank will pay	bNBB
bank zurückgegeben	=Ih<
bank zurückgewiesen	9MgF
bankeinzug	~.a"
bankeinzug #	aEU5
bankeinzug :	8Be>
bankeinzug : nein	;CbA
bankeinzug _ #	j=B4
bankeinzug _ nein	;CbA
bankeinzug _ sie	FIa@
bankeinzug _ wir	JMc<
banker	]KQ@
banker _ ¤	XKX@
banker for	]KQ@
banker for ¤	XKX@
banker's	aIN8
banker's order	aIN8
bankgebühr	E@QX
bankomat	j@4D
banksia	FDHa
bankspesen	JEb<
bankverbindung	::WW
banque	L@QR
banque _ a	ZIR=
banque _ le	VHT;
banque _ refusé	MM<a
banque _ versera	eK??
banque a	LM<]
banque a refusé	MM<a
banque du	ZF;N
banque le	:HEb
banque le #	:HEb
banque nous	^>W/
banque nous a	ZIR=
banque nous versera	eK??
baobab	EBFa
bar	V0XG
bar #	aL=I
bar :	aJDA
bar : #	aJDA
bar _ #	aAN=
bar _ am	lMD4
bar _ danke	WHS@
bar _ kassa	NAa8
bar _ mit	:GWQ
bar bezahlen	<KNY
bar bezahlt	|D>"
bar bezahlt #	_EQ/
bar bezahlt am	lMD4
bar erhalten	tB4%
bar oder	1GcI
bar oder mit	:GWQ
barn	@@>f
barra	@FMY
barzahlung	9@dA
base	.W9Y
base #	?FJg
base all'isee	>e8>
base imponible	D@Fb
basislastschrift	kA<7
basislastschrift _ #	bHE=
basislastschrift mandat	aGF?
basisschool	>>Ag
basisschool de	>>Ag
basisverzeker	><Fb
basso	9>j=
basta	H7QY
batteri	JF?a
battery	AEFa
bau	aCT<
bay	I6aW
baz	C?Aa
baño	:V<Y
be #	AD?j
be # #	<FAm
be _ #	MB5e
be _ :	gK;?
be _ against	?FaD
be _ at	0JNb
be _ automatically	G<[L
be _ away	KI?_
be _ before	=LXR
be _ by	VG;a
be _ debit	_MV<
be _ first	KNa=
be _ for	-OaW
be _ from	XH_;
be _ if	FJbB
be _ in	V7.f
be _ off	JB7d
be _ on	lGG:
be _ our	?HBe
be _ over	ANLa
be _ please	JL_@
be _ the	JJBa
be _ this	FbB<
be added	EF8d
be added to	aN?L
be cancell	CBn:
be cancell if	NLm2
be charg	u^C)
be charg for	D_[6
be charg on	iND:
be charg to	aOEA
be claim	hKR6
be clos	>Gf>
be collect	aFX3
be collect #	WM@X
be collect by	cM<L
be collect from	@H_H
be collect on	eNP8
be collect through	YN[=
be credit	@K^L
be credit to	@K^L
be debit	zH3-
be debit :	bM@@
be debit automatically	dJ=I
be debit on	fNJ:
be deduct	RH_5
be deduct from	RH_5
be draft	nG=5
be draft on	eMH;
be given	AEFa
be in	=ICh
be oblig	LNCa
be paid	4GnE
be paid before	FNaA
be paid by	PH8i
be paid first	KNa=
be paid in	:JDh
be paid on	5MXa
be put	LLAa
be sent	6<Hf
be set	AHe:
be settl	<JaF
be settl by	IMe<
be taken automatically	9AaW
be taken on	kJ5;
be used	?Bj:
be used for	>Bi:
be waiv	DDb@
be withdrawn	cKJ:
beachten	A_8N
beanstandungen	FAp.
beantragen	HI@a
beat	>@=g
beatriz	C9<h
beca	W3c2
beca _ #	Y;d0
beca _ :	aKK:
beca _ comedor	NFY:
beca de	NFY:
beca de comedor	NFY:
beca denegada	@Db>
beca no	JLg9
because	7:Eg
bed	SC[@
bed :	XG]5
bed _ #	6Jg;
bedankt	^1a3
bedankt !	<Ct)
bedankt _ de	FHCa
bedankt _ uw	S>OQ
bedankt uw	>LFa
bedankt voor	D8UU
bedankt voor de	FHCa
bedankt voor uw	S>OQ
bedenktijd	9fY.
bedenktijd opgezegd	EaJ?
bedrag	CDeG
bedrag :	6DQX
bedrag : ¤	9EXP
bedrag _ #	14Ub
bedrag _ de	RKX<
bedrag _ geïncasseerd	aLDF
bedrag _ niet	7CQa
bedrag _ nog	HFa=
bedrag _ nu	BDb>
bedrag _ onder	@@k:
bedrag _ ontvangen	cK3Q
bedrag _ op	^I7S
bedrag _ open	;HTR
bedrag _ overmaken	@MSS
bedrag _ te	aK=I
bedrag _ u	NBa8
bedrag _ uw	IFf5
bedrag _ van	dAJ<
bedrag _ verschuldigd	<>l1
bedrag _ via	TH]<
bedrag _ we	TL[@
bedrag _ zero	rH.?
bedrag _ ¤	3=ZS
bedrag af	lI87
bedrag blijft	DKc>
bedrag er	9Ie@
bedrag gaat	^C0[
bedrag graag	2GdP
bedrag in	_M>P
bedrag is	[;SA
bedrag is nu	BDb>
bedrag niet	:CQ[
bedrag nog	CN@a
bedrag op	aL@E
bedrag over	8>Jb
bedrag rond	;L_Z
bedrag rond de	@MaH
bedrag staat	,<v0
bedrag staat nog	HFa=
bedrag te	=@O]
bedrag van	:UaK
bedrag van uw	EGh5
bedrag voor	RK>[
bedrag vóór	@KTV
bedrag wordt	bIK@
bedrag wordt geïncasseerd	aLDF
bedrag wordt niet	>Gg<
bedrag wordt van	aN?L
bedrag zelf	=K^M
bedrag zelf overmaken	@MSS
bedrag ¤	f0HI
bedrag ¤ #	91_K
bedrag ¤ zero	rH.?
bedragen	/dDL
been	US?S
been _ ;	U?_;
been _ against	aFBL
been _ and	[c@9
been _ by	G^S=
been _ for	C8V^
been _ from	j>M.
been _ in	6[Ka
been _ off	*_UJ
been _ out	VB?[
been _ please	ENh2
been _ the	=ScC
been _ this	HGc=
been _ to	h2:N
been _ with	DOaD
been accept	Ca@I
been added	]GK;
been approv	<?Bg
been cancell	8bV6
been charg	a[I,
been charg to	aJE?
been credit	;ZZD
been credit in	>aFN
been debit	cIA?
been deduct	SF_8
been deduct from	SF_8
been invoic	aHC>
been made	@J;c
been paid	S9GU
been paid and	aC=E
been paid in	CHBa
been paid please	QJg6
been receiv	I;]M
been replac by	CU]=
been set	aFBL
been set against	aFBL
been settl	_?P@
been settl ;	X@VG
been supersed	BaAE
been supersed by	BaAE
been taken	MQa.
been taken from	aDAM
been taken off	2Ti/
been waiv	Ja@7
been withdrawn	CaO?
been written	@ZBR
been written off	@ZBR
bees	CCDa
before	;JJc
before #	>XRO
before # #	BGBm
before # april	GbB=
before # february	SH?V
before # january	FY;X
before # march	<Kk5
before _ #	OG>a
before _ april	GbB=
before _ february	SH?W
before _ first	GOa@
before _ invoice	@R[=
before _ is	KOa?
before _ january	FY;X
before _ march	<Kk5
before dispatch	LaAD
before the	>SbA
before the first	GOa@
before then	HE?b
before this	7@l4
before you	>EAc
befreiender	IIa?
befreiender wirkung	IIa?
befreit	?]Y@
befreit _ von	GEc<
befreit nicht	GEc<
befreit nicht von	GEc<
befreiung	<Wi*
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	FDj4
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	9]OD
begin	8BEh
begin #	AECh
beginn	O?;a
beginsaldo	@7aI
beginstand	HG@_
beginstand _ eindstand	HG@_
begint	@B7i
begleichen	N@VO
begleichen _ bitte	LNa>
begleichen _ die	HLd?
begleichen _ direkt	_FQ.
begleichen sie	?HbE
begleichen sie bitte	LNa>
begleichen sie die	HLd?
begleicht	gJ8I
beglichen	cX>1
beglichen _ #	?fR(
beglichen _ dank	RIR?
beglichen _ überweisen	cF@<
beglichen am	Af30
beglichen am #	Af30
beglichen bitte	eF><
beglichen bitte überweisen	cF@<
beglichen vielen	RIR?
beglichen vielen dank	RIR?
begrot	6bT6
begrot _ #	B9d@
begunstigde	?EIa
behalf	GGc<
behalve	5FjC
behandel	2;bZ
behandel _ #	A@Hb
behandel _ bij	]JM?
behandel niet	DFe8
behandelaar	BCEa
behandeldatum	?>i7
behandlung	=6Ph
behandlung _ #	>FCf
behandlung am	@LJa
behandlung wurde	QCa?
behandlungskosten	2CT]
beheer	Y>KJ
beheerder	Y>>K
behind	LA3h
bei	06oP
bei _ abholung	aG[5
bei _ am	3CbY
bei _ antragstellung	dD;?
bei _ berechnen	EK?a
bei _ bis	EM8j
bei _ bitte	JI=d
bei _ buchung	^@P9
bei _ des	BAaA
bei _ durch	dFU/
bei _ innerhalb	MNe:
bei _ ist	T@b-
bei _ mit	_KI8
bei _ nicht	4IgB
bei _ stet	LKb@
bei _ vorgelegten	aF@H
bei _ zahlung	DM;e
bei _ überweisung	HM>a
bei abholung	U=h/
bei allen	JD9a
bei anmietung vorgelegten	aF@H
bei bankeinzug	GHg5
bei den	Y^B:
bei der abholung	aG[5
bei der antragstellung	dD;?
bei der buchung	^@P9
bei entlassung	XJQ=
bei erteiltem	;JI]
bei ihrer	_@QE
bei lieferung	bG8B
bei lieferung am	EM@a
bei mir	EL;d
bei rückfragen	GB6i
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	Q6PT
bei uns ist	UAa4
bei verspäteter	EG<c
bei zahlung	=JYM
bei zahlung bis	MN<d
bei zahlungsverzug	AF@c
bei zahlungsverzug berechnen	EK?a
bei überweisung	GIm5
beihilfe	8<[R
beihilfe und	<GMY
beihilfestelle	LaQ5
beiliegend	e>0_
beiliegendem	;>;k
beiliegender	6?^N
beim	a<NB
beim zusteller	W@Z1
being	WB4[
beitrag	OU4^
beitrag #	3OZO
beitrag :	@I=e
beitrag _ #	JR3c
beitrag _ :	NH=a
beitrag _ bis	LKe>
beitrag _ dem	@LI_
beitrag _ ist	F?ZK
beitrag _ nicht	B[a0
beitrag _ sie	aG?Y
beitrag _ von	iA>4
beitrag _ wir	K@YN
beitrag für	UP6V
beitrag für #	?YGP
beitrag nicht	:BPZ
beitrag von	EE:h
beitrag von #	WE=a
beitrag von dem	@LI_
beitrag wird	b[:6
beitrag wird von	eD@D
beitragsbescheid	74n3
beitragseinzug	Y?:[
beitragsforderung	>h99
beitragsfrei	-~/"
beitragsnummer	9@=j
beitragsnummer #	AEGc
beitragsnummer # #	AEGc
beitragsnummer _ #	AEGc
beitragsrechnung	-J]C
beitragsrechnung _ #	DZ9Q
beitragsrechnung vom	DZ9Q
beitragsrechnung vom #	DZ9Q
beitragsrechnung zur	B>7g
beitragsrückerstattung	LAb5
beitragssatz	;?:i
beitragsservice	@<=d
beiträge	=2^T
beiträge sind	aCa1
bekannte	=CTX
bekannte konto	=ETW
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bC0J
bel	78<m
bel ons	>@Ae
belast	z/01
belast _ de	MLa>
belast _ ¤	eJ:A
belast op	LK5h
belast voor	k867
belasten	}A&.
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	cK?E
belastet	~67+
belastet _ #	o?15
belastet am	i?3=
belastet am #	i?3=
belastet werden	@HMX
belastingaangifte	=f:@
belastingdienst	6QRT
belastingen #	GBEb
belastingkantoor	A>?f
belastung	r.Y4
belastung _ #	a;6T
belastung _ bitte	>Ek4
belastung _ konto	bMAA
belastung _ lsv	aC@F
belastung erfolgt	bKBD
belastung ihre	kG>5
belastung ihre konto	bMAA
belastung per	dF8@
belastung per #	cH8@
belastungsdatum	bDE;
belastungsermächtigung	=Ds+
beleg	,j=L
beleg _ #	=fA<
beleg _ den	JCa=
beleg _ ihre	@BSX
beleg für	=<aK
beleg für den	JCa=
beleg für ihre	@BSX
beleg gs	?bC@
beleg gs #	?bC@
belegart	6n83
belegart :	6n83
belege	HF=d
belege können	IH?a
belkosten	YJT4
bell	?;:k
bellen	0=Fl
bellinzona	9GFg
belmarez	XIR?
belmonte	BHBa
below	95oC
below _ #	?LCb
below _ return	JNaA
below and return	JNaA
below are	[BY?
below was	=Ke?
belt	;;cK
ben	;:=h
benali	CBCb
beneficio	aDO?
benefit	Q6aI
benefit _ straight	_LE@
benefit _ ¤	YMb5
benefit each	cJC?
beni	dL]8
bent	TKV>
bent _ niet	iR26
bent _ ons	]@T7
bent _ ¤	8]8a
bent met	6Fj;
bent ons	ZNP<
bent ons niet	iS5)
bent ons ¤	;G?f
bent u	O=F^
bent u ons	]@T7
bequem	/A^Y
bequem per	;H>d
bequem von	<Gk,
bequeme	DGa>
bequeme _ !	DGa>
bequeme lastschriftverfahren	DGa>
bequeme lastschriftverfahren !	DGa>
bequemer	;Ee?
berechnen	84R^
berechnen _ #	@>SU
berechnen wir	95UZ
berechnen wir #	@>SU
berechnet	(YUM
berechnet _ zurückgenommen	G]E@
berechnung	Ba:I
berechtigt	@9fA
bereikbaar	JG9h
bereikbaar _ werkdagen	KJ>b
bereikbaar op	KJ>b
bereikbaar op werkdagen	KJ>b
bereit	X.f8
bereit _ :	HEd/
bereit _ abschläge	:Fu,
bereit _ am	_E9D
bereit _ haben	D;]K
bereit _ zero	8EgD
bereit abgezogen	,7dU
bereit beglichen	g?D7
bereit bezahlt	[>S7
bereit bezahlt :	MMZ6
bereit geleistete	6CVO
bereit getilgt	:B;g
bereit gezahlt	/@XX
bereit gezahlt zero	8EgD
bereit gezahlte	>Fr-
bereit gezahlte abschläge	CGl3
bereit im	DRY8
berekend	<a^)
bergsig	CDIa
bericht	;>2n
bernasconi	;9Gb
beroep	9QXK
beroep gegrond	GXX:
beroep is	C[S6
berth	5>:q
berth #	DIIa
berufsgenossenschaft	^=P=
berücksichtigt	9<l6
berücksichtigt werden	HLh6
bescheid	*aNT
bescheid #	JD=d
bescheid _ #	=OTP
bescheid _ aufgehoben	Gh:8
bescheid _ den	G;d>
bescheid ersetzt	G;d>
bescheid ersetzt den	G;d>
bescheid gilt	H?WO
bescheid ist	C^9R
bescheid ist aufgehoben	IaC;
bescheid vom	=OUO
bescheid vom #	>PVK
bescheid wird	KR[:
bescheid über	7];a
beschikk	3VNQ
beschikk _ #	Aa;C
beschlossen	CD@a
beschouwen	CeAD
besprochen	dA6K
besso	?IIc
best	8>=i
bestaan	G;^G
bestattungskosten	[IO<
beste	?8/w
beste _ de	OH>[
bestehen	V.i(
besteht	9KaB
besteht weiter	F<g:
bestell	Ok5E
bestell !	>F8f
bestell _ niet	7Fl9
bestell is	]Z:C
bestell niet	>DWU
bestell nog	7Fl9
bestell nog niet	7Fl9
bestellung	DN^?
bestemd	Ei<;
besten	=>-o
besten dank	?D1i
bestimmt	XT9N
bestuur	5LaN
bestuur _ je	DWX9
bestuur scheldt	Be=:
bestuurder	ZDO<
bestuurder betaalt	[DQ5
bestätigt	HEj5
besuch	:b>I
betaal	"CuC
betaal _ de	<HI^
betaal _ factuur	GK_@
betaal _ gemakkelijk	AMaF
betaal _ het	E;fC
betaal _ ideal	IMh7
betaal _ met	GKi2
betaal _ nog	@KJZ
betaal _ via	?HbB
betaal aan	<HI^
betaal aan de	<HI^
betaal deze	;WQM
betaal deze factuur	GK_@
betaal je	9HPW
betaal je nog	@KJZ
betaal met	<:x*
betaal met ideal	IMh7
betaal uiterlijk	HM?b
betaal voortaan	?MbF
betaal voortaan gemakkelijk	AMaF
betaald	X5WG
betaald # #	[M8X
betaald # van	II]9
betaald :	]FO.
betaald : ¤	UGS1
betaald ? dan	KGeC
betaald _ #	R@,j
betaald _ bancontact	aMC?
betaald _ creditcard	bM8F
betaald _ dan	KGeC
betaald _ dank	RL>U
betaald _ het	[GL=
betaald _ ideal	mH:8
betaald _ je	eN><
betaald _ kunt	EEe@
betaald _ pin	gI@<
betaald _ van	II]9
betaald _ voor	PJZ;
betaald _ zero	'HxH
betaald _ ¤	UGS1
betaald bancontact	^>O@
betaald bij	rB0.
betaald dan	EDbE
betaald dan kunt	EEe@
betaald de	EJc8
betaald door	dH@=
betaald heeft	:EYV
betaald met	rI17
betaald met creditcard	bM8F
betaald met ideal	fJ??
betaald op	*?ai
betaald op #	3I;o
betaald per	cJCA
betaald per pin	cJCA
betaald via	dI=B
betaald via ideal	eJA?
betaald waarvoor	NN>X
betaald waarvoor dank	NN>X
betaald zijn	@LYX
betaald ¤	KD^9
betaald ¤ #	lG<:
betaald ¤ zero	'HxH
betaaldag	<H@f
betaaldatum	3@>j
betaaldatum #	CMHa
betaaldatum _ #	?L@e
betaalde	R;TF
betaalde _ #	:FbA
betaalde termijnbedragen	2JXO
betaalde termijnbedragen :	2JXO
betaalde voorschotten	[>HI
betaalde voorschotten :	PIW;
betaalmethode	^CO7
betaalmethode :	^CO7
betaalstatu	PBa4
betaalstatu :	PBa4
betaalt	a>RE
betaalt _ #	EFk4
betaalt _ arts	XDR:
betaalt _ automatische	hM;A
betaalt _ bij	MJY:
betaalt _ cursu	ZFL<
betaalt _ de	GHu#
betaalt _ dus	>Je>
betaalt _ een	?JAb
betaalt _ garage	RHW<
betaalt _ het	9Iq-
betaalt _ niet	1DKc
betaalt _ nog	JOa@
betaalt _ rechtstreek	aECF
betaalt _ reken	eE>?
betaalt _ te	KN?a
betaalt _ via	,LbP
betaalt _ voor	dKK7
betaalt _ werkgever	=Mk6
betaalt _ zelf	DMb>
betaalt _ ¤	:IK[
betaalt alleen	@Kd>
betaalt de	b<a"
betaalt de arts	XDR:
betaalt de cursu	ZFL<
betaalt de garage	RHW<
betaalt deze	k8@9
betaalt deze reken	eE>?
betaalt dit	YHR:
betaalt eerst	EMh5
betaalt het	BFf9
betaalt niet	fGAG
betaalt niet via	/L_P
betaalt nog ¤	IKj2
betaalt ons	mC>2
betaalt u	.GU_
betaalt u de	LLi3
betaalt u het	CKo3
betaalt u niet	@F9f
betaalt u nog	JOa@
betaalt u te	KN?a
betaalt uw	TM_5
betaalt uw werkgever	=Mk6
betaalt via	oM4;
betaalt via automatische	hM;A
betaalt zelf	1CcN
betaalt ¤	CKf<
betaalt ¤ #	4Ln<
betaaltermijn	/8Ph
betaalverzoek	?Y[2
betaalwijze	_=KH
betaalwijze :	bBS;
betaalwijze : automatische	lN6C
betaalwijze : domiciliër	aLCB
betaalwijze : incasso	mM62
betaalwijze : machtig	hK<9
betaalwijze : overboek	AKaD
betaalwijze : overschrijv	,AYS
betaalwijze : paypal	^EJ4
betaalwijze : zelf	@Lc=
betaalwijze _ automatische	lN6C
betaalwijze _ domiciliër	aLCB
betaalwijze _ incasso	mM62
betaalwijze _ machtig	hK<9
betaalwijze _ overboek	AKaD
betaalwijze _ overschrijv	,AYS
betaalwijze _ paypal	^EJ4
betaalwijze _ zelf	@Lc=
betal	U>LS
betal :	QDa8
betal : #	CJeK
betal : contant	SLV9
betal : ¤	0Ms6
betal _ #	L<]G
betal _ :	gGH,
betal _ contant	SLV9
betal _ de	6AlF
betal _ deze	c6KB
betal _ domiciliër	dK@?
betal _ hartelijk	SMR;
betal _ incasso	hKC.
betal _ niet	>KeA
betal _ op	GAAa
betal _ probeer	?JaC
betal _ tegemoet	@GM[
betal _ wij	<JTR
betal _ zero	mN4C
betal _ ¤	<Hn+
betal afgebroken	4Cl8
betal brengen	GL2k
betal brengen wij	GL2k
betal gelukt	pF4-
betal graag	@GQX
betal graag tegemoet	@GM[
betal het	@JAa
betal in	<Jj9
betal is	82;m
betal met	<HKZ
betal mislukt	;Jh:
betal nodig	G^G@
betal nog	@LcB
betal nog niet	@LcB
betal ontvangen hartelijk	SMR;
betal op	KJ:b
betal rekenen	GLf;
betal rekenen wij	GLf;
betal uit	aF=M
betal van	S6b7
betal van #	cEH6
betal van de	6Jn=
betal van deze	T:MT
betal van ¤	NHY6
betal verwacht	=aAR
betal via	WI5W
betal via domiciliër	dK@?
betal voor	bBI3
betal voor deze	eBD6
betal zero	^@U0
betal ¤	uL)B
betal ¤ zero	mN4C
betala	?D@b
betalen :	R<PM
betalen : #	;MaH
betalen : ¤	U@UD
betalen ?	<EbG
betalen ? regel	HLa>
betalen ? vul	FKc:
betalen _ #	"%pP
betalen _ :	?NAd
betalen _ de	?CLZ
betalen _ het	DHk1
betalen _ op	@DH_
betalen _ patiënt	cAQ%
betalen _ regel	HLa>
betalen _ u	5KYV
betalen _ uw	;DeD
betalen _ verreken	RFX:
betalen _ vul	FKc:
betalen _ zero	oj"5
betalen _ ¤	^?S@
betalen als	>Dm0
betalen bedrag	b?O5
betalen bij	8=n6
betalen domiciliër	f?=D
betalen door	Z?KJ
betalen door patiënt	cAQ%
betalen dus	>FbP
betalen in	AL?c
betalen kan	BJEa
betalen met	;Mn3
betalen na	dDE6
betalen na verreken	RFX:
betalen op	@DF^
betalen tegen	=G=f
betalen voor	?F6l
betalen vóór	AF7n
betalen vóór #	DI?f
betalen zero	fa,6
betalen ¤	RaJ9
betalen ¤ #	""|>
betalen ¤ zero	oj"5
betalingen	>;]L
betalingsachterstand	;9UW
betalingsfrist	@I?b
betalingsfrist :	@I?b
betalingsfrist : #	@I?b
betalingsfrist _ #	@I?b
betalingskenmerk	6@RY
betalingskort	@Hf;
betalingsregel	1<jB
betalingstermijn	6,eI
betalingstermijn #	IM=a
betalingstermijn # dagen	IM=a
betalingstermijn _ dagen	IM=a
betalingsverplicht	IIf:
betalingsverplicht _ op	IIf:
betalingsverplicht niet	IIf:
betalingsverplicht niet op	IIf:
betekent	B=UT
betekent _ dat	A>XP
betekent niet	A>XP
betekent niet dat	A>XP
betrachten	=_IO
betrachten _ dies	A6UU
betrachten _ diese	LJc@
betrachten _ unsere	Jf:A
betrachten sie	>aML
betrachten sie dies	A6UU
betrachten sie diese	LJc@
betrachten sie unsere	Jf:A
betrag	Z9NQ
betrag #	/=Gh
betrag # ¤	=IOW
betrag :	&;cS
betrag : #	)Bp:
betrag _ #	9M^K
betrag _ ab	cKE=
betrag _ abgebucht	eG?A
betrag _ an	_ML<
betrag _ bei	X@Y6
betrag _ bis	EJ;f
betrag _ den	DAe9
betrag _ der	ELb>
betrag _ dieser	aL?L
betrag _ durch	T;S=
betrag _ eingezogen	hI7=
betrag _ erhalten	[@DK
betrag _ eur	_C5W
betrag _ ihrem	YLS@
betrag _ in	XAT5
betrag _ konto	_K>M
betrag _ liegt	JNv*
betrag _ mit	pE.?
betrag _ nicht	/cK]
betrag _ offen	:Gj8
betrag _ per	aKB>
betrag _ sie	mH1F
betrag _ von	YGa,
betrag _ weiterhin	D>cB
betrag _ wir	JZ2Y
betrag _ zum	TI7e
betrag _ ¤	hC2V
betrag abgebucht	@Ld;
betrag am	aLAE
betrag auf	FL;e
betrag bei	ADe=
betrag bereit	dJ=>
betrag bis zum	FL9h
betrag bitte	8GXV
betrag dankend	a@?G
betrag dankend erhalten	[@DK
betrag eur	790m
betrag für	O>d-
betrag haben	U^=;
betrag haben wir	G_C?
betrag in	_HQ6
betrag in den	XKX?
betrag ist durch	T;S=
betrag ist nicht	Bi89
betrag nach	OH[<
betrag nicht	+]c:
betrag nicht von	HLj0
betrag sind	FEAa
betrag von	XX:P
betrag von #	VZ6S
betrag von ihrem	UNW?
betrag wird abgebucht	eG?A
betrag wird eingezogen	aK;H
betrag wird mit	eK=H
betrag wird nicht	3LcQ
betrag wurde	iC7C
betrag zero	zB'/
betrag zero ¤	pG09
betrag ziehen	NI?X
betrag ziehen wir	NI?X
betrag zu	_G<S
betrag zwischenzeitlich	KDbD
betreff	:C<i
betreff :	:C<i
betreft	;=9m
betreft :	<C:i
betreibung	3Z[<
betreibung wird	99l0
betreibung zurückgezogen	Bd;<
betrieb	A@Cc
betriebskosten	:@aM
betriebskostenabrechnung	:B_^
beträge	6LaM
beträge aus	9HeQ
beträgt	N;Ca
beträgt #	H?J^
beträgt _ ¤	T@IV
between	?D<h
between #	CIJa
between _ and	CJLa
beugel	a^G+
beugel _ sem	]EW=
beugel van	]EW=
beugel van sem	]EW=
beurt	4ECi
bewaar	3CS[
bewaar _ bon	@@Aa
bewaar _ deel	J;bB
bewaar _ gedeelte	G7f?
bewaar deze	:89i
bewaar deze bon	@@Aa
bewaar dit	?Q_,
bewaar dit deel	J;bB
bewaar dit gedeelte	G7f?
bewahren	HCBa
bewahren sie	HCBa
bewaren	=5l2
bewindvoerder	r:5)
bewohner	a><B
bewoner	>ALa
bez	gAA8
bez #	gAA8
bez # bar	gAA8
bez _ bar	gAA8
bezahlen	/SfD
bezahlen :	=IaB
bezahlen sie	<Gq3
bezahlt	b9<O
bezahlt # :	<O@e
bezahlt # ¤	VJT:
bezahlt :	OJ[?
bezahlt : #	DLf3
bezahlt _ :	<O@e
bezahlt _ direkt	cE>J
bezahlt _ ec	eHC9
bezahlt _ freuen	aI@D
bezahlt _ girocard	dM@A
bezahlt _ twint	gJA:
bezahlt _ visa	iNA7
bezahlt am	EC+b
bezahlt am #	CC.c
bezahlt haben	:@hA
bezahlt mit	sH1/
bezahlt mit girocard	dM@A
bezahlt per	hFB5
bezahlt sind	@EaN
bezahlt und	>KOY
bezahlt wir	aI@D
bezahlt wir freuen	aI@D
bezahlt über	jJI3
bezahlte	>Go/
bezahlung	O;[H
bezahlung bei	BHk7
bezeichnung	9B<g
bezirk	X9X<
bezirksgericht	?DDa
bezirksschornsteinfeger	@=<g
bezoek	D]>T
bezorgd	FKBa
bezorger	a9^(
bezwaar	1a_8
bezwaar _ betekent	A>XP
bezwaar _ de	=Ef<
bezwaar _ kan	HM@a
bezwaar _ moet	LK^<
bezwaar _ ongegrond	C>LY
bezwaar is	@ZBP
bezwaar is ongegrond	C>LY
bezwaar maakt	JFb9
bezwaar maakt moet	LK^<
bezwaar maken	=:YV
bezwaar maken betekent	A>XP
bezwaar ongegrond	F<i6
bezwaar schort	C@LY
bezwaar schort de	C@LY
bezwaar tegen	IIh3
bezwaar tegen de	IIh3
bezwaarschrift	ADj@
bezwaarschrift _ de	FEm1
beëindig	H>e<
beëindig _ betalingsachterstand	H>e<
beëindig wegen	H>e<
beëindig wegen betalingsachterstand	H>e<
beëindigd	E<PZ
beëindigen	JFf>
bg	aCT<
bg bau	aCT<
biasca	?BDb
biblioteca	AAEa
bic	9><j
bici	>C9j
bieden	[IR=
bieden we	[IR=
bien	X,:j
bien _ la	cK=B
bien _ le	aIJ<
bien _ votre	fD4M
bien parvenu	aHI:
bien reçu	dDH)
bien reçu le	aIJ<
bien reçu votre	_FJ1
bientôt	@G>c
big	DAAa
biglietto	_c5>
bij _ #	7a4M
bij _ betal	7F1q
bij _ betalen	Z.KP
bij _ binnen	L?aE
bij _ boeken	aCL5
bij _ brief	>CBb
bij _ factuur	EBaD
bij _ in	;^]?
bij _ incasso	<Mf>
bij _ op	f:Y1
bij _ ophalen	OG[8
bij _ oud	Be>8
bij _ penningmeester	?HSQ
bij _ per	@FWU
bij _ receptie	[E^3
bij _ uw	;=bF
bij _ van	9b;H
bij _ verzekeraar	UKU8
bij _ volgende	HLb@
bij _ zorgverzekeraar	[;NJ
bij afhal	8>VP
bij afhalen	cHJ8
bij aflever	Z?U5
bij automatische	<Mf>
bij automatische incasso	<Mf>
bij betal	<GMa
bij de	a,OH
bij de penningmeester	?HSQ
bij de receptie	[E^3
bij de volgende	HLb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Hf>8
bij factuur #	Hf>8
bij het boeken	aCL5
bij het ophalen	OG[8
bij het oud	Be>8
bij lever	_G5J
bij met	b5S,
bij met betalen	b5S,
bij niet	<3<h
bij ons	c69U
bij oplever	?KaA
bij opname	BGf3
bij te	<<Gb
bij te betalen	B<Bd
bij u	8YO[
bij u in	?_FR
bij uw	T.YH
bij uw betal	;G:g
bij uw verzekeraar	VKS:
bij uw zorgverzekeraar	[;NJ
bijbetal	fD@:
bijbetal _ ¤	eFA;
bijbetal van	eFA;
bijbetal van ¤	eFA;
bijbetalen	[DQ/
bijbetalen :	DDd8
bijbetalen : ¤	DDd8
bijbetalen _ ¤	DDd8
bijdrage	D+RZ
bijdrage _ #	<KAf
bijdrage _ dit	XCU6
bijdrage _ ingehouden	aM@K
bijdrage _ ¤	YH9]
bijdrage voor	TAa4
bijdrage voor dit	XCU6
bijdrage wlz	_L@G
bijgevoegd	V9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<DDa
bill :	P6_@
bill : nil	QBY:
bill : ¤	aK@W
bill _ #	"a@Y
bill _ :	/A=q
bill _ a	:;bN
bill _ and	NS^3
bill _ are	BbB>
bill _ at	K@^I
bill _ been	_Y8>
bill _ bill	G7aN
bill _ for	Gb>J
bill _ from	2dEU
bill _ full	bGAD
bill _ hold	FAe9
bill _ insurance	L;]L
bill _ is	aE@W
bill _ issu	Jc?;
bill _ it	@]V:
bill _ keep	VPJ@
bill _ medicare	aG@C
bill _ nil	QBY:
bill _ not	G@K[
bill _ now	BHaG
bill _ on	HSa=
bill _ our	CIf;
bill _ paid	a?K:
bill _ pay	I?UR
bill _ the	?SWL
bill _ this	Z1YB
bill _ to	8WUN
bill _ twice	FaE?
bill _ visa	;Ij7
bill _ you	AKe5
bill _ zero	<bE<
bill _ ¤	N9SN
bill as	GLc=
bill but	>?i8
bill come	=JaH
bill date	.::r
bill date #	CGLb
bill date :	7KFo
bill for	d^'H
bill for #	A?Ff
bill for the	:[@U
bill for this	h==8
bill from	>NaE
bill has	Oc;N
bill has been	Tf7?
bill in	e;Q2
bill in full	bGAD
bill is not	G@K[
bill is now	BHaG
bill it	a]:A
bill keep	Ff;K
bill look	F]?L
bill medicare	WAR?
bill no	aP5R
bill no #	@^:J
bill not	BWT4
bill number	=N<a
bill number #	DR>Z
bill of	?J>f
bill on	>@hE
bill on hold	FAe9
bill paid	<Nf>
bill patient	9Be<
bill pay	EIa?
bill payment	=HUa
bill period	EFEa
bill please	RUM:
bill please keep	VPJ@
bill please pay	LIf@
bill replac	G=i;
bill replac the	J>e@
bill the	VXX<
bill to	v9<3
bill to :	>GGa
bill to medicare	aG@C
bill to the	aLBB
bill total	S@U7
bill total ¤	S@U7
bill until	DLaC
bill was	QMY:
bill was paid	[@P:
bill was ¤	?F^H
bill withdrawn	1d[%
bill you	=h4O
bill you twice	FaE?
bill your	W8c-
bill your insurance	X=a.
bill yourself	@EQT
bill zero	JJb?
bill ¤	;]IM
bill ¤ zero	<bE<
bill's	=GJ]
biller	:DDi
biller #	?GHc
billete	[l12
bimestre	G2Ho
bin	8R?c
bin clean	WLa:
binnen # uur	B@_D
binnen # weken	KN@a
binnen _ #	;GVU
binnen _ bedenktijd	Fa@F
binnen _ maanden	GH9f
binnen _ monat	JK=b
binnen _ tagen	ECe>
binnen _ uur	B@_D
binnen _ weken	EHBd
binnen _ werkdagen	BG@b
binnen _ wochen	IN:e
binnen de	8[PL
binnen de #	CMaA
binnen de bedenktijd	Fa@F
binnen drie	GJ<d
binnen eine	JK=b
binnen eine monat	JK=b
binnen en	aF;S
binnen is	6CaN
binnen vier	GM;d
binnen vier wochen	JN?a
binnen vierzehn	HEg9
binnen vierzehn tagen	HEg9
binnen zijn	?FaP
bins	?A=i
biotonne	=99g
birba	Ca=K
bird	EABa
bis	?;Fm
bis # auf	KKCa
bis # bei	KK@a
bis # eur	B=g;
bis # gewähren	NO?a
bis # mit	LO@a
bis # märz	HKi5
bis # ohne	LM?a
bis # zu	FCd@
bis :	@L4m
bis : #	@L4m
bis _ #	:BKf
bis _ auf	KKCa
bis _ bei	KK@a
bis _ ende	;DaI
bis _ eur	B=g;
bis _ gewähren	NO?a
bis _ januar	MM@_
bis _ mit	LO@a
bis _ märz	HKi5
bis _ nicht	IE=c
bis _ ohne	LM?a
bis _ pay	FK7i
bis _ zahlung	LMi6
bis _ zu	FCd@
bis ende januar	MM@_
bis freitag #	ML@a
bis heute	@?QW
bis pay	CK3q
bis pay #	EL5n
bis spätesten	JI<c
bis spätesten #	LN@_
bis zum	3BR[
bis zum #	8BTV
bis zum ende	;DaI
bis zum pay	KN;d
biscuit	6A>l
bise	?=Ae
bisher	#6Xa
bisher nicht	7Al6
bisherig	8?j=
bisogno	dL=D
bit	TD:^
bite	9F?k
bite _ :	AIDb
bitte	8Q^N
bitte _ #	<?M]
bitte _ angeben	G=:f
bitte _ anpassen	=Hj5
bitte _ bar	)3v,
bitte _ betrag	DDaD
bitte _ bezahlen	GaN;
bitte _ der	CIh8
bitte _ die	GaY3
bitte _ einzahlen	aHM9
bitte _ gegenstandslo	F:XQ
bitte _ ihre	E?aD
bitte _ kopie	JFd:
bitte _ mehr	Bb=H
bitte _ qr	@If<
bitte _ und	B@e>
bitte _ uns	JNb?
bitte _ wir	BHb?
bitte _ zahlen	Y<a7
bitte _ zum	=IN[
bitte _ überweisen	u?6;
bitte _ überweisung	C>j;
bitte abtrennen	FAe:
bitte abtrennen und	FAe:
bitte als gegenstandslo	F:XQ
bitte an	GKg<
bitte an die	IMi5
bitte angeben	JG?a
bitte ausgefüllt	ADh9
bitte bar	:HcE
bitte bei	HGaD
bitte betrachten	Kf9@
bitte betrachten sie	Kf9@
bitte bis	?GQY
bitte bis zum	>KOX
bitte den	99J_
bitte die	9>TU
bitte diesen	DDaD
bitte diesen betrag	DDaD
bitte eine	JFd:
bitte eine kopie	JFd:
bitte für	V=[=
bitte für ihre	E?aD
bitte gleichen	>Bd?
bitte gleichen sie	>Bd?
bitte in	8Fi:
bitte mit	?FMY
bitte nicht	jV=*
bitte nicht bezahlen	Pc.A
bitte nicht einzahlen	bN8F
bitte nicht mehr	Bb=H
bitte nicht überweisen	y>.<
bitte nur	EO^<
bitte selber	CBg:
bitte selbst	8IRX
bitte selbst zahlen	CJe=
bitte sorgen	aA;L
bitte sorgen sie	aA;L
bitte stet	IE>b
bitte stet angeben	IE>b
bitte vernichten	;hF/
bitte vernichten sie	Ib@?
bitte wegwerfen	DbK4
bitte zahlen	AW@a
bitte zahlen sie	@W>c
bitte überweisen der	EIc?
bitte überweisen wir	BHb?
bitte überweist	LNaC
bitten	6DRZ
bitten um	IL=b
bizum	Q3k7
bizum _ #	L9e7
bizum _ completado	<@e;
bizum _ del	KJ>b
bizum _ el	jI=5
bizum _ este	INg7
bizum _ me	KHf7
bizum _ transferencia	EL>a
bizum al	.Aj<
bizum al #	.Aj<
bizum ante	HG<f
bizum ante del	KJ>b
bizum de	HId;
bizum el	lF97
bizum el #	lF97
bizum gracia	dMA=
bizum no	<=n/
bizum no completado	<@e;
bizum no me	KHf7
bizum recibido	uG.-
black	@ADb
blad	?AFh
blad #	BIKb
blad # van	BIKb
blad _ van	BIKb
blanc	DCGa
blatt	<ZBY
blatt #	>?Jg
bleiben	+)mD
bleiben #	9Cm6
bleiben # ¤	9Cm6
bleiben _ #	90gB
bleiben _ ¤	9Cm6
bleibt	A%hI
bleibt _ #	IJ?a
bleibt _ offen	dG:J
bleibt _ zu	eF:N
bleibt bestehen	B;h8
bleibt der	GIn2
bleibt die	?;dC
bleibt ein	=FQX
bleibt fällig	;8}"
bleibt nicht	mB0I
bleibt nicht offen	dG:J
bleibt nicht zu	eF:N
bleue	GJJa
blijft	O"cH
blijft _ over	hH3D
blijft bestaan	G;^G
blijft niet	hH3D
blijft niet over	hH3D
blijft staan	75aL
blijft u	BIj5
blijft verschuldigd	9#~)
blijft voor	;ET]
blijven	4>aM
blk	AIKb
blk #	AIKb
blk # #	AIKb
blk _ #	AIKb
block	U;MO
block _ ten	aDX4
block of	aDX4
block of ten	aDX4
blue	=<9m
bluey	EDCa
board	396x
boat	9GAi
body	CB>d
body corporate	DCCa
boedel	Z?[6
boek	aC7R
boeken	V<PI
boekhoud	=b?A
boete	:dO>
boete _ administratiekosten	GF>c
boete _ ingetrokken	Eb@B
boete _ staan	HCf8
boete blijft	HCf8
boete blijft staan	HCf8
boete ingetrokken	Ga=A
boete is	@e><
boete is ingetrokken	Eb@B
bogotá	B@Da
boiler	c;AJ
boiler service	aDBB
bois	M38d
boleta	AaIB
boleta _ #	5^MH
boleta _ fue	cF<C
boleta del	=cO5
boleta del #	=cO5
boleta ya	cF<C
boleta ya fue	cF<C
bolletta #	@@@d
bolletta :	g?8W
bolletta _ #	0O4i
bolletta _ :	VAZ@
bolletta _ a	^>HH
bolletta _ chiusura	JIg8
bolletta _ da	JD]<
bolletta _ di	AKaD
bolletta _ domiciliata	S?Z;
bolletta _ e	C>eF
bolletta _ il	@CGd
bolletta _ luce	cI<B
bolletta _ non	cO<E
bolletta _ pagata	^?U6
bolletta _ va	^AG=
bolletta _ ¤	<DP[
bolletta _ è	+:{4
bolletta ancora	<Ee@
bolletta annulla	DBaK
bolletta annulla e	DBaK
bolletta da	?@h4
bolletta della	cI<B
bolletta della luce	cI<B
bolletta di	9ZWE
bolletta di chiusura	JIg8
bolletta domiciliata	v:2.
bolletta già	dKC7
bolletta già pagata	dKC7
bolletta n	1O9a
bolletta n #	6T=]
bolletta non	G8k+
bolletta non domiciliata	=De?
bolletta non pagata	HCaE
bolletta non è	1Bs8
bolletta precedente	Q3[4
bolletta questa	BLcF
bolletta questa va	BLcF
bolletta resta	EKaE
bolletta resta da	EKaE
bolletta stimata	HYN@
bolletta va	?KaH
bolletta va pagata	?KaH
bolletta è	mP1;
bollette	(:gN
bollette _ :	5BaM
bollette _ sono	JMb<
bollette precedenti	-=gD
bollette precedenti :	5BaM
bollette precedenti sono	JMb<
bollettini	O?RP
bollettino	JGd=
bollettino _ :	XL?X
bollettino _ c	=<_K
bollettino _ non	bEC2
bollettino _ più	La@B
bollettino _ è	aFK>
bollettino allegato	YC6c
bollettino di	;<TX
bollettino non	ZaF4
bollettino non più	La@B
bollettino non è	aFK>
bollettino postale	5GaO
bollo	/VXL
bollo _ #	:h0F
bollo _ zero	24u-
bollo auto	aC:R
bollo ¤	14p<
bollo ¤ zero	24u-
bolzano	?A@d
bomba	hB4D
bon	V9OP
bon #	2A=r
bon _ #	8IeC
bon _ déduit	ELe3
bon cadeau	Z=a0
bon d'achat	b9[.
bon d'achat déduit	LNZ<
bond	M<JZ
bond _ je	RI[?
bonifica	:?O]
bonificación	)kCE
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
bonifici	jB;8
bonifico	-;a]
bonifico _ entro	CMf:
bonifico _ il	:G:l
bonifico _ la	1NnH
bonifico _ non	?Kd<
bonifico _ rid	BLj4
bonifico _ saldo	dN<L
bonifico _ è	QL]5
bonifico a saldo	dN<L
bonifico bancario	4IYP
bonifico del	_FQ0
bonifico del #	_FQ0
bonifico entro	EK:j
bonifico entro il	FLCa
bonifico per il	>J@c
bonifico per la	1NnH
bonifico ricorrente	UMY6
bonifico sdd	>Kf9
bonifico sdd non	?Kd<
bonjour	H:Ch
bonne	@^S@
bonne année	FF?c
bonne arrive	?h>8
bono	[WZ6
bono _ #	h<I6
bono _ :	8Fp0
bono de	a@S;
bono de #	a@S;
bono social	2BTV
bons	4:bX
bonu	A7QY
bonu _ :	=B<f
bonu _ applicato	^NJ9
bonu sociale	F=YM
bonu sociale applicato	^NJ9
book _ #	3ACt
book _ on	IgG8
book for	AGHa
bookkeep	D?Da
booster	?J>e
booster due	BL>c
boot	BCAc
borehole	GECa
borg	c4CG
borg _ niet	KJk5
borg terug	C@j5
borgo	@ACb
borne	Y8?O
borough	:9Md
borrador	3|(+
borrow	@@Ab
borrower	=D@h
borrower :	=D@h
borsa	EIm2
borsa regionale	GKj5
borsellino	^7[8
both	9?6t
bought	9=7n
bounc	H@m5
bounc _ will	VMZ?
bounc we	VMZ?
bounc we will	VMZ?
boursier	>_M<
bovenstaand	QGY7
bovenstaand bedrag	QGY7
bovenstaande	D?>f
bowl	;>aP
bowl club	;>aO
box	X42d
box #	9A>k
box _ #	=N>e
boyd	FHEa
bozen	?>Ad
bozza	5v.+
brace	J]5N
braille	EAAb
brake	DCAc
brake pads	DCAc
bramble	EaAD
branch	3:V^
branch #	CEDd
brandl	^:8a
brandstof	>;]Q
brandt	=<An
brauchen	_=FL
brauchen _ nicht	XF?V
brauchen _ zu	aDJ?
brauchen nicht	eDD=
brauchen nicht zu	aDJ?
brave	BS?[
breakfast	DKGb
bremsbeläge	<=Cg
brendan	>GFa
brengen	58eG
brengen we	:;r.
brengen wij	EF=h
brengen wij ¤	JN4j
brest	7KLi
bridge	8CBj
brief	4K1q
brief _ u	Hf?I
brief is	Fa;F
briefje	M^>L
bright	BBCa
bring	-9Ra
bring _ account	8EWP
bring a	EG9f
bring it	FLGa
bring the	?GaC
bring your	:EYO
bring your account	:E[K
bringen	=CAd
bris _ glace	aKR;
bris de	aKR;
bris de glace	aKR;
british	DIIa
broadband	8:Ka
broadband :	LDc?
broken	CE@c
broker	DC@b
bronze	CFGa
brother	>>?j
brought	%7Y]
brought _ :	7Fl7
brought _ ¤	BGd;
brought forward	':aW
brought forward :	7Fl7
brought forward ¤	BGd;
brouillon	;z-.
brown	FBHa
brutto	36Q[
brändli	BAEb
brömmelkamp	WC@U
bso	CB:e
btw	0.Mu
btw #	GF6l
btw # %	GF6l
btw _ ¤	9>cG
btw verlegd	8:dK
btw vrijgesteld	H=:g
buchen	ZBb0
buchen _ betrag	gID<
buchen _ die	;KeB
buchen _ wie	fL<<
buchen _ wieder	<LdA
buchen den	jIB9
buchen den betrag	gID<
buchen nicht	=EVN
buchen nicht ab	=EVN
buchen wir	NBf7
buchen wir die	;KeB
buchen wir wie	fL<<
buchen wir wieder	<LdA
buchhaltung	3lD5
buchung	DaAC
budget	RaB@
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
bulk	i6B8
bulk _ no	f;;>
bulk _ to	aG@C
bulk bill	j7C0
bulk bill no	f;;>
bulk bill to	aG@C
bulletin _ dessou	aGO=
bulletin ci dessou	aGO=
bulletin qr	GD>a
bundel	<MOY
buon anno	DJ9g
buona	4<aV
buone	?FF_
buone feste	?FF_
buongiorno	?ACd
buoni	V=_E
buono	d1T9
buono _ copre	]BQ;
buono _ differenza	U>a9
buono regalo	a@T2
buono usato	U>a9
buono usato differenza	U>a9
buraliste	=GI]
buraliste agréé	>HMY
bureau	4CS_
bureau _ poste	?Ai6
bureau de	<<cD
bureau de poste	?Ai6
buren	9]9V
burial	EABc
bursar	AADe
bursary	ZA:U
bus	O=4c
bus #	<DGb
busines	S8DZ
busines _ before	IMb>
busines day	@MYQ
busines days before	IMb>
busse	Da;D
busta	^?AP
busta _ la	;IfL
busta paga	_AN2
busta paga la	;IfL
busy	CCDa
busy bees	CCDa
but	*2fV
but _ still	KLc;
but _ the	E?aE
but not	D@aF
but not the	E@bD
but the	;J]N
but your	?MVW
butti	,mK<
butti pure	7h??
butti via	DbC<
button	DAFb
bußgeld	?Q_?
bußgeldstelle	<=aY
bv	98<l
by #	9HKm
by # april	=J4w
by # august	GM7j
by # dec	FH>c
by # feb	@J<n
by # february	7J9}
by # jan	>M.z
by # january	?KFl
by # june	;@p5
by # march	=I6r
by :	IF-m
by : #	3K8u
by _ :	KG_@
by _ april	=J4w
by _ at	eJZ.
by _ august	GM7j
by _ bank	.EgK
by _ before	>Lk5
by _ card	aL=N
by _ committee	GaU7
by _ credit	aGK9
by _ date	>I_K
by _ debit	eGO;
by _ dec	FH>c
by _ denplan	XJT;
by _ direct	fNF8
by _ employer	fMB:
by _ ending	jKH4
by _ feb	@J<n
by _ february	7J9}
by _ invoice	DaEI
by _ jan	>M.z
by _ january	?KEm
by _ june	;@p5
by _ landlord	dK;D
by _ march	=I6r
by _ method	EOc>
by _ mortgage	gH:>
by _ no	^i8.
by _ on	aa9B
by _ or	<HbG
by _ order	iGR*
by _ owner	GKn2
by _ to	=KYP
by _ under	^8^7
by _ with	RG]@
by _ ¤	I?1j
by adjustment	?h?7
by another	EOc>
by another method	EOc>
by banker's	aIN8
by banker's order	aIN8
by bpay	aL>Q
by card :	<Np+
by card at	hK<9
by card on	EK;f
by card ¤	*K<r
by cash	MOd=
by cash or	MOd=
by check	;KT[
by cheque	8KeD
by council	@eC=
by credit	Z[H=
by credit card	[OP>
by customer	HEc=
by direct	eGO;
by direct debit	eGO;
by february	3H?t
by february #	3H?t
by fri	LL?b
by fri #	LL?b
by friday	@EPa
by friday #	FI3q
by insurance :	_NJ:
by invoice	Es+4
by invoice #	Ge;>
by itself on	aNI?
by jan	BK8l
by jan #	BK8l
by january	<G=k
by january #	<G=k
by mail	?GRT
by march	FNGa
by march #	FNGa
by medicare	eE>E
by medicare no	eHD7
by mistake	8k<>
by mistake please	DaEA
by patient	XM]9
by payer	J;gA
by phone	RBa>
by policyholder	GMd<
by policyholder :	GMd<
by post	AB5m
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
by you	D=Fa
by your	aAW>
by your bank	.EgK
by your denplan	XJT;
by your employer	fMB:
by your landlord	dK;D
by your mortgage	gH:>
bénéficiaire	W@<a
bénéficiez	>Xa@
bücher	2KfQ
büro	?><h
c	CJBd
c #	6ULU
c # #	=DVY
c # is	EAf:
c _ #	N;Hc
c _ :	e@0E
c _ d	DJc>
c _ is	C?_L
c c	Q8[C
c c #	YD9W
c f	b?3I
c o d	DJc>
c'est	BQAa
c'est _ simple	=Fg:
c'est la	:E:f
c'est le	]F<Q
c'est plus	@Ic>
c'est plus simple	@Ic>
c'est votre	bKD;
c'è	_26b
c'è _ da	g7>G
cabin	;H=i
cabinet	S7WM
cabinet votre	HNb=
cada	S??]
cada mes	mJ89
cada vecino	>JaH
cadastrale	@FBa
cadeau	bXM/
cadeau abonnement	h=D1
cadeaubon	V3b9
cadeaubon _ het	eA=>
cadeaubon _ nog	XCQ;
cadeaubon dekt	YDV>
cadeaubon verzilverd	XCQ;
cadeaubon verzilverd nog	XCQ;
caducada	;Af8
caducado	=Jk=
caducado y	JMaC
caf	R8^C
cahier	;EO[
cahier de	?HQW
caisse #	eG??
caisse _ nous	HH>a
caisse d'allocation	=CL]
caisse maladie	bH?H
caisse ne	<CR[
caissier	g@.A
caja	b,HR
caja #	hD48
caja _ #	bKD>
caja _ ahorro	SLX?
caja de ahorro	SLX?
caja el	bKD>
caja el #	bKD>
cajero	3CbM
cajero o	<KWY
cak	?aa9
cak _ de	DaZ5
cake	CCFa
calculée	CJ?b
calendario	:A=m
call	8GTa
call #	DDm7
call # #	5Eo:
call _ #	2>q;
call _ automat	NOd<
call _ charge	EU]:
call _ with	KOaA
call _ you	JH>e
call _ your	ZW>I
call _ ¤	?D@b
call from	aJ@G
call off	JgB7
call our	NOd<
call our automat	NOd<
call out	:PIX
call out charge	EU]:
call the	KJ?^
call to	@DQ[
call us	:J^L
call us with	KOaA
calle	@CFc
calle _ #	AFIc
calloway	AA@g
callum	CADe
cambia	77eZ
cambiar	>RD[
cambiar la	HOaB
cambie	EFk5
cambio	[*YF
cambio #	iH2;
cambio :	gLC7
cambio : #	gLC7
cambio _ #	aH@B
cambio de	8B<l
came	=<Hf
came _ ¤	FI?c
came to	HJBa
came to ¤	HJAa
camera	<;@h
camp	N93g
camp _ ¤	GMCa
camp cost	GMCa
camp cost ¤	GMCa
camper	>C>f
campo	<B@g
campu	=B5i
campu _ #	DH?c
campu noord	ED@a
can	@CVY
can _ cancell	OOi7
can _ drop	LMd;
can _ it	XG8[
can _ made	JO;d
can _ this	ILk5
can _ to	GNd=
can be	2FT[
can be cancell	OOi7
can be made	JO;d
can ignore	GMo/
can ignore the	KOg9
can ignore this	JNe:
can see	aG@A
can you drop	LMd;
can't	/9Gj
can't _ the	AJBa
can't _ this	FLg9
can't be	@FUR
canada	?DGd
canal	EGIa
canali	<CaH
cancel	U:WO
cancel _ order	LKd=
cancel _ penalty	I>j7
cancel any	JNk4
cancel it	XNZ?
cancel the	I[X?
cancel this	C?l5
cancel your order	MLd<
cancelación	<3aL
cancelación : #	IKbA
cancelación _ #	IKbA
cancelada	cS<B
cancelada _ factura	XAW9
cancelada _ rede	WDW<
cancelada _ se	L?g;
cancelada con	d;D5
cancelada en	_@S8
cancelada en rede	WDW<
cancelada esta	XHO>
cancelada esta factura	XHO>
cancelada no	L?g;
cancelada no se	L?g;
cancelada por	4lG5
cancelada sin	Bi;?
cancelado	mI%@
cancelado _ #	;eHF
cancelado _ del	LaBG
cancelado _ el	8gFA
cancelado ante	Ge>B
cancelado ante del	LaBG
cancelado el	<g<K
cancelado el #	<g<K
cancelado en	j964
cancelado por	9h=J
cancelar	22z4
cancelar el	8AcF
cancelar en	=Bg6
cancelar la	L<k2
cancelaremo	MF>d
cancell	4iS;
cancell #	Ae[&
cancell # #	AgN.
cancell :	Ii78
cancell _ #	;Uc;
cancell _ are	8:k7
cancell _ customer	HEc=
cancell _ despatch	KQZ@
cancell _ dispatch	LaAD
cancell _ do	Bg>D
cancell _ is	F<p0
cancell _ less	GHb@
cancell _ no	Ka@D
cancell _ not	:h?=
cancell _ payer	J;gA
cancell _ the	DMaA
cancell _ you	CX>W
cancell after	I=h;
cancell and the	N@XM
cancell and you	Na@H
cancell appointment	<>e@
cancell appointment are	<>e@
cancell before	KbAD
cancell before dispatch	LaAD
cancell by	?9_N
cancell by customer	HEc=
cancell by payer	J;gA
cancell by your	KLe<
cancell do	:h?=
cancell do not	:h?=
cancell from	L[Z:
cancell if	NLm2
cancell if the	ONe:
cancell please	?aN8
cancell see	Lj;4
cancell so	Ea@X
cancell with	FFaD
cancell within	H^I@
cancell your	B@aI
cancellata	@h::
cancellati	7i?4
cancellation	3.bT
cancellation _ non	G8aN
cancellation charge	@6WO
cancellation fee	H=bD
cancellation for	G8ZV
cancellation for non	G8aN
cancellazione	ICaA
cane	CC?a
canna	@CDc
canna fumaria	BDGa
cannot	)1|0
cannot _ used	BGdA
cannot be	3Gr<
cannot be used	BGdA
canone #	<EJn
canone _ #	9ECe
canone _ già	WHQ<
canone _ non	B:l8
canone _ è	WIS:
canone d'affitto	WHQ<
canone d'affitto già	WHQ<
canone di	<ZHV
canone tv	P?TQ
canone tv non	HDc>
canone tv è	WIS:
canone è	P?MV
canoni	5DgF
cantidad _ indicada	VBV?
cantidad arriba	VBV?
cantidad arriba indicada	VBV?
cantidad que	?CWY
cantine	X3GU
cantine _ :	M>Z@
cantine _ fermée	AIGa
cantine _ mars	XLU>
cantine _ mois	YLM>
cantine d'octobre	VHU2
cantine d'octobre :	VHU2
cantine de	OG^3
cantine de mars	XLU>
cantine du	YLM>
cantine du mois	YLM>
cantine est	bF>I
cantine et	DId@
cantine octobre	GF_5
cantine octobre :	GF_5
cap	WB@S
capaciteitstarief	ABBf
caparra	[0a6
caparra _ #	FF>f
caparra _ il	WJ@U
caparra _ saldo	U=[9
caparra ricevuta	:Jd=
capital	58<n
capital _ #	<FDg
capital de	BKJa
capital de #	BKJa
capital pendiente	LH?_
capitale	Q+bI
captain's	DDBd
car	?KK[
car insurance	FJCa
card	C<Fi
card #	FC:_
card :	;CZX
card : visa	3KWY
card : ¤	<LQW
card ;	9MTW
card _ :	LIcD
card _ be	aL?J
card _ been	AbAB
card _ can	5JfC
card _ charg	jK;6
card _ declin	;Lj8
card _ file	_8a1
card _ hand	ANb@
card _ have	aHT<
card _ in	]Ka5
card _ keep	_GR5
card _ not	:JaQ
card _ reception	FCi3
card _ that	_IU8
card _ the	ND3e
card _ visa	3KWY
card _ you	lJL2
card _ ¤	_K@R
card at	PC_;
card at reception	FDa=
card before	<Kk5
card before #	<Lk5
card by	?I_F
card cheque	-Lad
card detail	LDm0
card ending in	aKW6
card has	>LdD
card have	@aDB
card issuer	ENd;
card machine	pJD4
card no	=CaK
card on	W:YC
card on file	_8a1
card or	=K@f
card payment	kDO%
card payment :	MMn8
card payment can	6LaO
card payment ¤	uO+J
card saved	MHb9
card saved in	SN];
card so	FCj-
card so that	_IU8
card statement	C7=e
card to	@MOW
card to hand	ANb@
card was	_HO<
card was charg	jK;6
card was declin	@Me=
card we	aGV1
card we have	aHT<
card we keep	YKR?
card you	]FT?
card you keep	]JP;
card ¤	*K<r
card ¤ #	*K<r
cardiologica	<A9f
care	fD[4
care #	eI><
care _ the	aHD?
care approv	@a?A
care of	bA/O
care of the	aHD?
carencia	CFg9
carer	AEEa
caretaker	BB=e
carga	j81J
carga _ mes	aL@A
carga cada	aL@A
carga cada mes	aL@A
cargada	mE9:
cargada _ #	gI:B
cargada con	gI:B
cargada con #	gI:B
cargado	s@15
cargado _ cuenta	dF@=
cargado _ su	hE3G
cargado en	m@7:
cargado en cuenta	dF@=
cargado en su	jG;G
cargamo	hL><
cargan	PJ^9
cargar	*Fv?
cargar _ recibo	=Li8
cargar _ su	@KaI
cargar en	@KaI
cargar en su	@KaI
cargaremo	aEO0
cargaremo #	jM6E
cargaremo # ¤	jM6E
cargaremo _ cuenta	BLaF
cargaremo _ recibo	eK<F
cargaremo _ su	dL?A
cargaremo _ ¤	jM6E
cargaremo el	dL=E
cargaremo en	ZJR7
cargaremo en cuenta	BLaF
cargaremo en su	dL?A
cargará _ la	oNA5
cargará en la	oNA5
cargo #	eEB>
cargo # #	eEB>
cargo :	iJQ5
cargo : #	iJQ5
cargo _ #	kEU0
cargo _ :	gK5G
cargo _ a	e<C4
cargo _ asegurado	<Ll5
cargo _ cliente	=Dl1
cargo _ cuenta	m@P,
cargo _ en	<Dg@
cargo _ la	f=B@
cargo _ paciente	5DCe
cargo _ pago	7CX[
cargo _ quien	aK@D
cargo _ su	eGK,
cargo _ tarjeta	L=c3
cargo a	a=V"
cargo a la	nJ4?
cargo a su	[HV/
cargo a tarjeta	J=c4
cargo automático	U=W.
cargo automático a	T@Q:
cargo de	f9M6
cargo de la	];KD
cargo de quien	aK@D
cargo del	A/bM
cargo del asegurado	<Ll5
cargo del cliente	=Dl1
cargo del paciente	5DCe
cargo el	?Ne8
cargo en	~?@"
cargo en cuenta	m@P,
cargo en su	dM>D
cargo fijo	890n
cargo por	&jDS
cargo por pago	7CX[
cargo rechazado	:JfI
cargo rechazado en	:JfI
cargo recurrente	a7L.
cargo recurrente a	|B"=
carico	h/[1
carico :	=L^K
carico _ #	5Bo4
carico _ :	4Kh=
carico _ cliente	<GBc
carico _ comune	n?;,
carico _ dipendente	<LeA
carico _ ditta	ZHS=
carico _ famiglia	8MeD
carico _ paziente	QIY?
carico _ servizio	PEV@
carico _ ssn	hG9:
carico _ zero	nJ2D
carico del	]8Q<
carico del cliente	<GBc
carico del comune	n?;,
carico del dipendente	<LeA
carico del paziente	QIY?
carico del servizio	PEV@
carico del ssn	hG9:
carico dell'assicurato	7EaO
carico dell'assistito	DCf9
carico dell'azienda	cB@=
carico dell'inquilino	7Ef<
carico dell'ospite	3Dl9
carico della	X:KO
carico della ditta	ZHS=
carico della famiglia	8MeD
carico ¤	]?S7
carico ¤ #	7Bk9
carmen :	YMR=
carnet	cEQ3
carnet _ #	dFS0
carnet de	dFS0
carnet de #	dFS0
carnevale	=E@d
caro	Q@IZ
caro socio	XHS=
carpet	GECa
carpintería	CADb
carretera	>1Eg
carri	^>-a
carriage	=C@c
carrossier	aFF=
carrozzeria	[DQ8
carrozzeria _ paghiamo	UIW=
carrozzeria la	UIW=
carrozzeria la paghiamo	UIW=
carrozziere	FGd8
carry	BK8j
carry on	DL>e
cart	RC>a
carta	k5c"
carta #	_Ma"
carta # scaduta	?Ac?
carta # transazione	Z?P>
carta _ #	rA-7
carta _ addebito	@KcD
carta _ al	aEJ;
carta _ alla	BLb?
carta _ credito	X5[8
carta _ il	V<j0
carta _ pago	-SRR
carta _ scaduta	9>j:
carta _ termina	WJW=
carta _ transazione	Z?P>
carta _ è	GDf9
carta a	XB=V
carta che	cIQ:
carta che termina	WJW=
carta come	cID:
carta de	-SQS
carta de pago	-SRR
carta di	_3Y0
carta di credito	X5[8
carta non	>?s*
carta non è	JDd;
carta o	@NaD
carta registrata	d5U7
carta riuscito	kL4E
carta è	CEc@
carte #	Naa"
carte # débitée	gE=9
carte _ #	V?X@
carte _ :	^>H5
carte _ a	HHe4
carte _ au	QFa;
carte _ crédit	?7^P
carte _ débitée	oD37
carte _ en	9:XX
carte _ enregistrée	QJX<
carte _ est	<Fh;
carte _ expirée	:<gC
carte _ le	Ja1J
carte _ non	EFc=
carte _ ou	>KVS
carte _ pas	ILm2
carte _ refusée	5;Y[
carte _ se	dM=G
carte _ terminant	MJY@
carte _ vous	P>YA
carte _ à	aNAF
carte bancaire	X?[7
carte bancaire #	GIb4
carte bancaire :	W?M:
carte bancaire a	CJa>
carte bancaire le	aKFB
carte bancaire ou	>KWQ
carte bancaire refusée	>Hd<
carte de	86XY
carte de crédit	?7^P
carte enregistrée	d7S.
carte enregistrée a	RLa;
carte enregistrée expirée	:@hD
carte enregistrée le	fB?A
carte expirée	BGf;
carte le	qJ;2
carte le #	qJ;2
carte merci	JFa6
carte n'a	JOg8
carte n'a pas	JOg8
carte n'est	MMb@
carte n'est pas	MMb@
carte o	ABAe
carte ou	@K8g
carte présentée	cK>>
carte présentée au	cK>>
carte que	P>YA
carte que vous	P>YA
carte se	MJY@
carte se terminant	MJY@
carte visa	>ALa
carte vitale	EGc=
carte vitale non	EFc=
cartella	8lU/
cartella _ pagamento	>9dB
cartella di	>9dB
cartella di pagamento	>9dB
cas	96^P
cas _ paiement	JJi5
cas de	=<XQ
cas de paiement	JJi5
casa	Cf%P
casa #	?@>h
casa _ #	BBGb
casa de	B=@d
case #	@DHc
case _ be	?Gf=
case _ clos	aY9?
case is	eT1G
case is clos	aY9?
case will	?Gf=
case will be	?Gf=
casero	^Z8'
casero _ perdona	>iA1
cash	a(YA
cash #	eJ?;
cash # #	eJ?;
cash :	eJ=;
cash : ¤	eJ=;
cash _ #	^IW7
cash _ by	fL9<
cash _ card	@Kd=
cash _ cheque	7IGf
cash _ delivery	XH[5
cash _ or	<LOZ
cash _ this	QDe3
cash _ transfer	FJ@a
cash _ ¤	eJ=;
cash at	aN@A
cash at the	aN@A
cash cheque	8LUV
cash cheque or	=LPW
cash in	<FGa
cash on	XH[5
cash on delivery	XH[5
cash or	-?S^
cash or card	@Kd=
cash or cheque	=KSS
cash or transfer	FJ@a
cash please	=AXN
cash recd	b@_3
cash receiv	nK42
cash through	BMe9
cash through the	BMe9
casilla	<=W^
caso _ de	A]P:
caso _ ritardo	KJ6g
caso di	>>YR
caso di ritardo	KJ6g
caso omiso	@_EJ
caso omiso de	A]P:
cassa	S97i
cassa _ #	fG4Q
cassa automatica	WL]6
cassa malati	MB?e
casse	:IBh
cat	;7;k
catastral	:<@i
catastral #	BGFe
categoría	@GRZ
categoría especial	FLa<
causale	@A=e
causale :	DFBa
caution	F;VU
cauzionale	Q<g3
cauzionale :	aJN?
cauzionale non	DEaF
cauzione	f=J6
cauzione non	HFb>
cave	??Af
cb	i/k"
cb #	n=K4
cb # débitée	eD8@
cb _ débitée	eD8@
cb effectué	bG?B
cb à	aKAE
cbu	eI;A
cbu _ en	_K;I
cbu terminada	_K;I
cbu terminada en	_K;I
cc	CC@c
cdmx	?;?h
ce #	9>Cm
ce _ :	Z@MB
ce _ ci	LaM7
ce _ de	Xk7:
ce _ est	JWa5
ce _ il	7Z[5
ce _ je	aHE?
ce _ la	YF7_
ce _ le	MC5g
ce _ merci	XLU>
ce _ ne	B=^Q
ce _ nous	MNo6
ce _ par	=GUZ
ce _ sera	dJBE
ce compte	=Kh<
ce contrat	BaAC
ce courrier	<QOV
ce document	_H5Y
ce délai	DCDa
ce dépannage	T@[9
ce formulaire	KMb>
ce jour	a:X>
ce jour :	[@ID
ce loyer	[BN7
ce mois	ObE3
ce mois ci	LaM7
ce montant par	=GUZ
ce montant sera	dJBE
ce que	V?SJ
ce que vous	=G]I
ce rappel	A>k8
ce titre	D[3e
ce titre de	Jc?J
ce trimestre	c:S4
ceci est	GZT7
cedar	:DCa
cedolino	[CV@
ceduto	DDa@
celle	4eR@
celle _ #	8Hj7
celle ci	>nM'
celle de	7Gg<
cello	c=AF
celui	5VUL
celui _ #	F_L>
celui du	F_L>
celui du #	F_L>
cemetery	E>Dd
cena sociale	XHS=
center	@BBa
centraal	Z?MB
centraal beheer	[AN:
centre	N7*g
centre de	BFEa
centre hospitalier	EH=e
centrepay	^DV5
centrepay deduction	QD_;
centro	^E6Z
ceramic	@BCd
cero	Vo"9
cerrada	BKLa
certifi	FC?a
certificado	:n>.
certificado _ donativo	BcA:
certificado de	;n61
certificado de donativo	BcA:
certificat	EF<d
certificate	H<Ba
certificato	EG@a
cessata	>NaX
cessato	GAf9
cession	WFd7
cestinare	;iB7
cestini	AdD<
cestini pure	AdD<
cet _ d'échéance	KaCB
cet _ de	DWZ:
cet _ ne	?W7U
cet appel	DWZ:
cet appel de	DWZ:
cet avis	>a:P
cet avis d'échéance	KaCB
cet avis ne	?W7U
cette	iQB;
cette _ :	bI7T
cette _ ?	<@[Q
cette _ a	iY(J
cette _ annule	JCaG
cette _ comme	b@K7
cette _ directement	c??A
cette _ en	fK?8
cette _ est	Q[;R
cette _ la	6fN:
cette _ merci	VaI3
cette _ n'est	JDf6
cette _ ne	<Dk5
cette _ pour	]L@Q
cette _ sera	aJFC
cette _ sous	KM<c
cette _ votre	1=q;
cette _ vous	ZX>B
cette _ à	ZB<Z
cette année	Zc1E
cette cotisation	f>=<
cette date	I?ZL
cette dernière	XXF@
cette dette	@aG?
cette facture	gPL(
cette facture ?	=GaG
cette facture a	]_1@
cette facture annule	JCaG
cette facture est	Zd;9
cette facture merci	]<MA
cette facture n'est	JDf6
cette intervention	KQZ7
cette lettre	F>G_
cette licence	QE[=
cette note	Ma@K
cette relance	D8p4
cette réparation	YHa5
cette somme a	bEFB
cette somme est	H@9h
cette somme sera	fKFA
cette somme sous	KM<c
cette échéance	g=L/
cfa	FJEa
cfdi	#za)
cfdi cancelado	6t;1
cfdi que	LEaB
ch	@EFd
ch #	@GGb
ch # #	@GGb
ch _ #	@GGb
chair	6ACf
chambre	97La
chambre particulière	>:PY
chang	;ULR
chang _ #	DJIa
chang _ mind	BW@O
chang on	DJIa
chang on #	DJIa
chang your	AV@R
chang your mind	BW@O
change	i.L?
change :	cI;A
change : ¤	eJ=;
change _ :	n?41
change _ amount	;Ng;
change _ ¤	eJ=;
change given	j>I'
change the	;Mg=
change the amount	;Ng;
change to	?MKa
changé	>Bd@
chantier	:g;L
chapa	5>gA
chapel	EDEc
chaque	U57b
chaque mois	bHT2
charg	a=T?
charg #	N_8Q
charg : #	4K;l
charg : ¤	eLE4
charg _ #	]B;V
charg _ :	N:m2
charg _ card	j?X2
charg _ full	a:Y<
charg _ on	ZI_8
charg _ the	cW?=
charg _ this	d9DM
charg _ visa	cLA@
charg _ you	5Eg=
charg _ your	a^:4
charg _ ¤	XBV?
charg are	INi7
charg at	@Gc>
charg at ¤	5JaF
charg by	FLe<
charg courant	5CLe
charg for	7QHY
charg for the	K_>E
charg from	?L_G
charg from #	?LaG
charg in	W:YH
charg in full	a:W=
charg on	QY8M
charg on #	gKB<
charg revers	@Rd8
charg the	iK>:
charg to	~5="
charg to card	gCA;
charg to the	f@A?
charg to visa	cLA@
charg to your	eG=>
charg ¤	X@OH
charg ¤ #	eB:L
charge	;a;a
charge #	;4^R
charge # #	@IFc
charge # night	B=[I
charge # ¤	3No8
charge : #	#KjI
charge : zero	oM1A
charge : ¤	CA3i
charge _ #	D9UX
charge _ :	8aEP
charge _ after	;[R3
charge _ as	CUX?
charge _ been	Fg;>
charge _ cancell	FZQ@
charge _ de	WL@S
charge _ has	Jd<@
charge _ hw	G@Ab
charge _ l'assurance	3HeQ
charge _ la	Q=f:
charge _ le	mE85
charge _ licence	[MM?
charge _ night	B=[I
charge _ not	IAe?
charge _ paid	aEOA
charge _ par	BKk/
charge _ patient	^:HH
charge _ somme	BMc>
charge _ stand	ICe;
charge _ the	6fD>
charge _ this	bB>P
charge _ time	Dc=G
charge _ totalité	iF6C
charge _ tw	W@W:
charge _ votre	_F1X
charge _ wk	@aY;
charge _ you	a?P/
charge _ your	8GbP
charge _ zero	W?O6
charge _ ¤	O83l
charge and	PGb6
charge and you	RM[8
charge cpas	TGX4
charge de	^CR8
charge de la	_GW)
charge du	Z@II
charge en	bF;H
charge en totalité	bF;H
charge for the	8aHI
charge for this	bB>P
charge has	FcC>
charge has been	Fg;>
charge is	5cBO
charge is ¤	>A=h
charge it	YIZ?
charge la	XKR6
charge la licence	[MM?
charge my	IHd6
charge notice has	La@D
charge notice hw	G@Ab
charge notice tw	W@W:
charge notice wk	@aY;
charge of	GDBb
charge of #	IN@a
charge par	H:TS
charge par l'assurance	3HeQ
charge par la	F?]R
charge par le	mE85
charge par votre	_F2W
charge refusée	AJCa
charge stand	BCc>
charge still	ICe;
charge still stand	ICe;
charge the	TI_8
charge the card	UI]9
charge this	Dc=G
charge this time	Dc=G
charge to	gL97
charge to you	bBD>
charge waiv	>p25
charge waiv as	CUX?
charge was	aaL0
charge withdrawn	@h85
charge zero	qL27
charge zero ¤	qL27
charge ¤	:4Z^
charge ¤ #	K6Ga
charge ¤ zero	3@n=
charge à	oI;,
charge à #	oI;,
chargeback	;Jc>
charity	:Te3
charity _ approv	@a?A
charity care	:Uf0
charity care approv	@a?A
chat	??;j
chauffage	<<Cj
che	QJ-j
che _ a	<KFa
che _ con	cIJ;
che _ ha	UBZ=
che _ versa	aC>M
che _ è	DC9g
che ci	bH?F
che ha	aI9[
che le	aMG>
che lo	<HaT
che non	FE@a
che resta	5GXV
che resta a	<KFa
che termina	]IN>
che termina con	]IN>
check	K;O]
check # on	aON?
check _ #	P?CX
check _ :	YN?T
check _ agreement	WMW=
check _ ending	YLU;
check _ on	oJ=4
check _ the	:?YT
check _ to	=IJ^
check account	]LX6
check account on	cNBC
check by	KKBa
check for	<Fg;
check in ending	VLV?
check is	>BaK
check need	aG?=
check off	WMW=
check off agreement	WMW=
check or	<G]M
check out	BX@V
check payable	DJ;c
check payable to	DJ;c
check to	?BTY
check up	WE;W
check up on	aID?
checkout	d@H=
cheer	[:;X
chemin	@CEa
chequ	G)hC
chequ _ not	B>k:
chequ _ to	;BcA
chequ are	=7YO
chequ payable	>I_D
chequ payable to	>I_D
chequ to	BF9h
cheque	A,x<
cheque #	nIB+
cheque _ #	^H@G
cheque _ card	BNd8
cheque _ debit	@OaF
cheque _ it	PIa?
cheque _ the	=KPX
cheque _ transfer	=KVP
cheque _ ¤	S>Z@
cheque _ º	^=a5
cheque for	P;b9
cheque for ¤	S>Z@
cheque has	YHS9
cheque is	J@XV
cheque n	^=a5
cheque n º	^=a5
cheque no	aIE:
cheque no #	aIE:
cheque or	5G[M
cheque or card	BNd8
cheque or transfer	>KWM
cheque to	4B^P
cheque with	=LaD
cher	K:Lb
cher _ randonneur	UFX5
cher amis randonneur	UFX5
cher parent	<G:i
chez	5P4k
chez _ buraliste	CK>c
chez un	BK>c
chez un buraliste	CK>c
chf	H?UW
chf #	;HdM
chf # #	6BAj
chf # :	aDo"
chf # payable	TL9V
chf # zahlbar	*K^I
chf :	PD<Y
chf : #	QE?W
chf _ #	BA:j
chf _ :	cDn"
chf _ payable	RK5Z
chf _ zahlbar	*K^I
chf zero	};*=
chi	:3Hs
chi _ l'addebito	AKk3
chi _ la	;FXS
chi _ pagato	>L]J
chi ha	.DlL
chi ha l'addebito	BMb>
chi ha la	>Lg<
chi ha pagato	>L]J
chi non	BD2m
chi paga	6IWc
chi è	7GQa
chiamata	DB:d
chiamate	;CBi
chiami	=;q0
chiami il	EDf<
chiavi	?EYZ
chieda	4>UW
chieda _ rimborso	BIg>
chieda il	;In:
chieda il rimborso	BIg>
chiede	8?YX
chiede il	=JVT
chiedere	8APV
chiedere la	?HaJ
chiediamo	^a5G
chiediamo di	HL@^
chiedo	AfA9
chiedo niente	AfA9
chien	9O@a
chiesto	X^D>
child	1F@j
child's	9_@S
childcare	PEa@
childcare voucher	SH_9
chimney	BCEa
chipguthaben	^Cb.
chiropody	;@9j
chitarra	Y4DX
chiusa	ac*>
chiusa con	BcA=
chiuso	=X4a
chiuso il	I@C^
chiusura	=>cG
chiusura _ pagare	LJ_@
chiusura da	LJ_@
chiusura da pagare	LJ_@
choir	BACd
choisi	G@TV
choisi le	K@NX
choisissez	EIc@
choos	>A<f
choose	>MUP
chose	<FQd
chq	{?U"
chq #	rAW"
christma	:ECg
church	FFAb
chèqu	T:OO
chèqu sont	;Gc>
chèque	M8bG
chèque _ #	e>X1
chèque _ déduit	eA>@
chèque _ en	?M@a
chèque _ est	9Li=
chèque _ impayé	GIa>
chèque _ l'ordre	/BQX
chèque _ mars	UHZ8
chèque _ par	KLd=
chèque _ tip	AKl.
chèque _ virement	5ITV
chèque de	QDn)
chèque de #	BJo1
chèque de mars	UHZ8
chèque encaissé	WB^2
chèque n	e@HB
chèque n #	e@HB
chèque ou	0HWY
chèque ou tip	AKl.
chèque ou virement	5ITV
chèque prélèvement	AMaB
chèque retourné	GEj4
chèque revenu	GIa>
chèque revenu impayé	GIa>
chèque à	=@M[
chèque à l'ordre	/BQX
chèque énergie	UAa-
chèque énergie déduit	eA>@
chère	HH@a
ci _ #	-Dl<
ci _ en	YKP>
ci _ la	^7PF
ci _ per	BaN:
ci _ à	IFaF
ci dessou	@4ZX
ci dessu	NBAa
ci dessu en	YKP>
ci deve	aO6O
ci ha	WH[@
ci joint	6GhC
ci pensa	eCF4
ci pensa la	eCF4
ci risulta	29eN
ci risulta il	EKe;
ci scusiamo	BaN:
ci scusiamo per	BaN:
ci sono	T8UE
ci è	V@FY
ci è pervenuto	ZBP;
ciao	K:>c
ciclo	GI@a
cierra	0@Bn
cierra _ #	>EKb
cierra el	>EKb
cierra el #	>EKb
cierre	5CBh
cimitero	FDFa
cinco	?CI^
cinq	:=Fb
cinq ans	:?La
cinque	H=]I
cinque anni	9<^L
circolazione	DDDa
circolo	?@^F
circolo tenni	BAd<
circulación	EF@c
circular	A=:g
cita	B<_R
cita _ sin	KDd;
cita anulada	LJd;
cita cancelada	JFaA
citation	3g6<
city	W34]
city of	8BEh
civic	>J?f
civile	C@Bd
cjib	@7_S
cl	BIKa
clabe	@D@i
clabe #	BDIe
clae	?>Bf
claim	NDaD
claim #	8=;k
claim :	eM7X
claim _ #	P=OS
claim _ back	<Ki9
claim _ been	@AXV
claim _ full	bD6K
claim _ has	@JSU
claim _ medicare	@IPW
claim _ pay	HNa>
claim from medicare	@IPW
claim has	?AeM
claim has been	@AXV
claim in	bD6K
claim in full	bD6K
claim it	<Ki9
claim it back	<Ki9
claim please	HNa>
claim please pay	HNa>
claim the	@Me=
claim was	X^@@
claim wc	XHR?
claim wc #	XHR?
claimant	?JBa
clas	'ZJZ
clas :	DKGa
clas _ all	:f@;
clas de	B]?K
clas n	:f@;
clas n all	:f@;
clase	[5[>
class	V??d
class vert	aIC?
classe	9>6p
classé	GdA:
classé _ suite	GdA:
classé sans	GdA:
classé sans suite	GdA:
classée	Gj;7
classée _ suite	Gj;7
classée sans	Gj;7
classée sans suite	Gj;7
clause	BEDc
clean	G7Dd
clean _ #	DHDc
cleaner	>F?e
clear	wBI,
clear _ #	k65:
clear _ by	<EGd
clear _ five	GGi7
clear _ the	lG-I
clear by	;c;D
clear the	@D=f
clear this	WM=V
clear this by	>FIa
clearance	IGBa
clerk	;@=i
clerk _ the	?EDa
cliché	LI@a
cliché _ être	LI@a
cliché peut	LI@a
cliché peut être	LI@a
client	36af
client #	AFEg
client # #	DJJa
client :	;EJd
client _ #	=H;m
client _ :	CMbA
cliente	9B_R
cliente #	>=@q
cliente # #	ECIe
cliente :	3^3a
cliente : #	3fA:
cliente _ #	4c>O
cliente _ con	6IN]
cliente a	IJc>
cliente no	8UZ2
cliente non	[CN;
clienti	1:aa
clientèle	CGDb
clinic	Y4BW
clinic : ¤	SLT9
clinic _ ¤	SLT9
clinica	bG?F
clinique	A;>h
clio	@>?f
cliënt	B@>d
cliënte	>>;i
clock	CKFa
clos	DaDO
clos #	<@Gm
clos # #	EFIc
clos _ #	6:Bt
clos _ account	DgA6
clos at	AbA?
clos balance	aX2I
clos february	CJMa
clos february #	CJMa
close	M?;g
close of	HMHa
club	?:Ck
club de	EE?a
club member	WLU9
club's	VAW9
club's account	XAY3
clínica	R;9e
clínica dental	CBGa
clôturé	B=ZN
cm	<FIh
cn	>dW3
cn #	>dW3
cnesst	e9R+
co	879p
coach	?;;n
coal	CEEb
cobertura	V3[D
cobertura _ en	@LYT
cobra	XgG1
cobra el	ADhA
cobra igual	FAe:
cobra nada	IdE<
cobrada	e9P0
cobrado	~&E"
cobrado #	kDN4
cobrado _ #	VA4O
cobrado _ banco	aGC?
cobrado _ caja	aJ>D
cobrado _ cuenta	4Ej;
cobrado _ el	j:8D
cobrado _ tarjeta	jJ3D
cobrado a	4Ej;
cobrado a cuenta	4Ej;
cobrado con	fJ8E
cobrado con tarjeta	fJ8E
cobrado en	oB*9
cobrado en caja	aJ>D
cobrado por	q63:
cobrado por banco	aGC?
cobrado por el	j:8D
cobramo	s<01
cobramo _ su	jA67
cobramo por	jC79
cobranza	D=@h
cobrar	IBl"
cobrar en	8?f>
cobrar esta	Aa?J
cobrar la	;>f@
cobraremo	lE/F
cobraremo #	dN;D
cobraremo # ¤	dN;D
cobraremo _ ¤	dN;D
cobraremo el	]H9T
cobrarle	@aK8
cobrará	ZcG*
cobrará _ domiciliación	aLBL
cobrará _ la	Q@Z5
cobrará en	Q@Z5
cobrará en la	Q@Z5
cobrará nada	EbF;
cobrará por	dJ?E
cobrará por domiciliación	aLBL
cobro	RmP%
cobro #	a<=L
cobro # #	fEB;
cobro :	I3g4
cobro _ #	Do02
cobro _ a	Wa:;
cobro _ automático	aER<
cobro _ domiciliación	k3;6
cobro _ el	H8UY
cobro _ su	iB5E
cobro automático	dFC<
cobro de	@d:N
cobro en	iJ@8
cobro en su	bJCA
cobro no	57Za
cobro por	o3=0
cobro por domiciliación	k3;6
cochera	@7Tc
cod	BBAb
coda	CBaH
code	,>Z]
code #	:QSV
code _ #	=BKa
code _ pay	AFd>
code _ the	WG?Y
code om	JH;b
code scannen	;Fn1
code so	VL^;
code to pay	AFd>
codice	AJ=e
codice _ #	@DEj
codice avviso	B=Bg
codice cliente	DD;f
coefficient	;A=k
coeficiente	GFEa
col	>;Ai
colaboradora	99YQ
cold	FCEa
colectivo	^JN:
colegiatura	P:VM
colegiatura _ cubre	]I:Q
colegio	R?3i
coli	B,Va
colin	BAEa
colle	=@>f
collect	v:a"
collect #	MG>Z
collect # #	AJAf
collect :	TDZ*
collect _ #	aCQA
collect _ amount	FKaA
collect _ direct	UKT@
collect _ from	PLa>
collect _ payment	:OaT
collect _ your	QHc4
collect by	qE.7
collect by direct	eM;H
collect from	^AM?
collect from your	AJa?
collect on	]JV9
collect on #	hO@;
collect rent	@H_K
collect this	PI]@
collect through	WFa3
collect through your	YN[=
collect your	HLd:
collect your direct	>Me>
collect ¤	bEW:
collect ¤ #	bEW:
collecte	EKFa
collectif	YB@N
collection	^5OI
collection #	E>d@
collection # #	K>e8
collection _ #	a<c3
collection date	eH7>
collection date #	aHA@
collection order	>F<e
collector	CA@g
collegato	eH?<
college	=7<j
collegegeld	H8^Q
collegegeld _ in	aM@H
collegegeld wordt	aM@H
collegegeld wordt in	aM@H
colli	A8?f
collège	DDBb
color	IMe;
colour	aHY7
combustibl	@@Dc
combustible	Q?Fa
come	j:+U
come _ :	EK7g
come _ e	a=EJ
come _ la	<a>M
come _ mese	cL<C
come _ of	pIB2
come _ on	<LMe
come _ solito	aHBA
come _ you	?K]L
come _ your	cA3I
come _ ¤	AJ=h
come al	aHBA
come al solito	aHBA
come back	@DDc
come da	UI>^
come in	@GEc
come off	d:/P
come off your	cA3I
come ogni	^J9T
come ogni mese	cL<C
come out	qG?2
come out of	pIB2
come out on	=LMc
come sempre	dG?C
come to	5FOe
come to ¤	AJ=g
comedor	X3ON
comedor _ octubre	WHW2
comedor de	b@W#
comedor de octubre	WHW2
comercializadora	C=?f
comercializadora de	DC@b
coming	N?5c
comision	>C]K
comisión _ mantenimiento	fFB:
comisión de	dF@D
comisión de mantenimiento	fFB:
comitato	UEY5
comitato genitori	UEY5
comité	B>Bb
commande _ #	AC@f
commande _ avant	Hb@?
commande _ été	Y]A@
commande a	Y]A@
commande a été	Y]A@
commande annulée	Bg<<
commande annulée avant	Hb@?
commande du	Ee8O
commande et	@]OA
comme	~G'<
comme _ ne	cJF?
comme _ à	dH>>
comme convenu	aJ=N
comme d'habitude	pE>-
commencera	GLg<
comment	:IVX
commercial	,kW2
commercial :	9h9B
commercialista	EAIa
commission	A]<O
commissione	)T^K
commissione per	<Ge@
commissioner	EEAa
commissioni	HLe;
committee	5WUI
communale	A<>e
commune _ le	=Cf@
commune de	?:@f
communication	4BFn
communication :	EMAd
communication : #	EMAd
communication _ #	>H?l
communication _ :	FMGa
communication structurée	>GaU
communication structurée :	FMGa
community	=?Ah
como _ el	DHEa
como _ los	bL@C
como _ no	HbAE
como _ para	VAT7
como _ sin	G?e<
como _ tarde	?GCb
como _ y	EKh8
como comprobante	FFk5
como garantía	BD9f
como justificante	15r?
como justificante sin	G?e<
como muy	?GCb
como muy tarde	?GCb
como máximo	BKDa
como siempre	mC;8
como todo	bL@C
como todo los	bL@C
compagnia	f?M-
compagnia _ tutela	VEV;
compagnia di	VEV;
compagnia di tutela	VEV;
compagnie	FS?Y
compani	JJc=
company	p@=:
company _ pays	aJM>
company account	dL><
company directly	aEAC
company to	o<D+
compare	=I9i
compañía	d=K=
compañía _ seguro	ZG<S
compañía de	Q@MS
compañía de seguro	ZG<S
compensa	gI:A
compensación	oAJ)
compensación _ seguro	=IUT
compensación de	=IUT
compensación de seguro	=IUT
compensada	gB9>
compensado	t6<+
compensado _ el	eB>?
compensado _ su	bL?I
compensado con	{?,.
compensado con el	eB>?
compensado con su	bL?I
compensar	98l6
compensata	fD?;
compensata con	fD?;
compensation	_7OD
compensato	v89+
compensato _ credito	DEaF
compensato _ il	kH4G
compensato _ la	_GE@
compensato con	~9&-
compensato con il	kH4G
compensato con la	_GE@
compensazione	W<X6
compensazione _ il	eE7L
compensazione con	aDR1
compenso	Q_F6
compensé	p;=1
compensé _ votre	n=@4
compensé avec	p;=1
compensé avec votre	n=@4
compensée	fB@;
compensée _ vos	bBD>
compensée avec	fB@;
compensée avec vos	bBD>
competente	=A@d
compilare	?GeA
compilare e	@JcD
compili	CKf;
compili il	CKf;
complaint	4K_H
complementare	BAgA
complet	jA,Q
completa	aCAD
completado	i?N5
completato	sC..
complete	<BbF
completion	EDg?
completo	O7K^
completo de	ZIV;
compliance	CGBa
complément	:;WQ
complément _ #	7?K^
complémentaire	IGa@
complémentaire _ solidaire	IGa@
complémentaire santé	IGa@
complémentaire santé solidaire	IGa@
compléter	@Fq-
compléter _ à	CKe<
compléter et	CKe<
compléter et à	CKe<
componenti	FDDb
comporta	<?aK
composition	>H@c
compra	L<;f
comprador	;CK]
comprar	HH>a
compraventa	aF>D
comprendre	8^5Y
compresa	g<+M
compreso	a9P;
compreso _ bolletta	UEa4
compreso _ canone	WHQ<
compreso nel	bCAC
compreso nel canone	WHQ<
compreso nella	TJW<
compression	?FAf
compri dans	LLd:
comprise	eD2S
comprise dans	iK9@
comprobante	URQ=
comprobante _ pago	c6J*
comprobante de	^4I>
comprobante de pago	c6J*
compromiso	@O9^
compt	?a2J
comptabilité	<j?6
comptable	G^<Q
comptant	^:W7
compte	aIT<
compte #	6?Bl
compte :	XC1d
compte : #	]I7Z
compte _ :	_D8K
compte _ au	cEBA
compte _ ce	ETY=
compte _ créditeur	SZ6@
compte _ de	_F@J
compte _ débiteur	:Ej7
compte _ débité	a?J<
compte _ jour	QE];
compte _ le	iCE:
compte _ notre	_Y<<
compte _ par	fO?B
compte _ pas	=@j4
compte _ pour	>gC8
compte _ prélèvement	9Ah:
compte _ soldé	YG^5
compte _ taxe	Z?:W
compte _ à	Y:<V
compte avant	aGAB
compte clôturé	8EXY
compte de	A_@[
compte de ce	=TYB
compte de la	8YLY
compte de taxe	Z?:W
compte des	bEBG
compte débité	jD=8
compte est	b7T*
compte est créditeur	i;9F
compte est débiteur	:Ej7
compte est à	iJ98
compte fr	YIV>
compte fr #	YIV>
compte le	jJ7H
compte le #	jJ7H
compte n'est	=@j4
compte n'est pas	=@j4
compte par	aM@G
compte postal le	fM?>
compte rien	KeB8
compte rien pour	>gC8
compte soldé	z?-'
compte à	>?r'
compte à jour	QE];
compte à la	fL;J
compte étant	UY9;
compte étant débité	f?;@
compter	@DLc
compter _ #	RJ>[
compter _ la	9IT^
compter de	9HXZ
compter de la	9IT^
compter du	OI:a
compter du #	RJ>[
compteur	6^LM
compteur :	IH?c
compteur : #	IH?c
compteur _ #	IH?c
comptoir	P8PO
comptoir #	cL=E
comptoir # ¤	cL=E
comptoir _ ¤	cL=E
comptoir par	UL>Z
compté	dN<=
compulsory	9B<h
comunale	NH=b
comune	XK?S
comune _ famiglia	hC9?
comune _ metà	?Kc>
comune _ vicenza	TIY=
comune copre	;Kh;
comune di	Q6Ad
comune di vicenza	TIY=
comuni	HHCa
comunica	@J[L
comunicada	JDg6
comunicazione	CY?T
comunichi	>E8k
comunidad	MBDa
comunidad _ consta	VAT7
comunidad _ de	Db>I
comunidad _ propietario	]@:R
comunidad _ regant	GADa
comunidad de	a95]
comunidad de propietario	]@:R
comunidad de regant	GADa
comunidad ya	cHD;
comunque	%1~5
común	L<TN
con	c>OE
con #	l>3F
con # días	FN=b
con # il	cMH>
con # ¤	gI:B
con _ !	<I;f
con _ #	a;HK
con _ :	.>Ie
con _ a	bD<O
con _ al	gI8?
con _ automático	iM7>
con _ bancaria	:Lj7
con _ bollettino	*D]Y
con _ che	aF>V
con _ cupón	@HbH
con _ código	FH5j
con _ de	E9I^
con _ del	TaAC
con _ deposito	gK8H
con _ depósito	dJ@:
con _ devolución	bCA@
con _ di	:gSG
con _ diretto	;LfI
con _ documento	<@_V
con _ domiciliado	;LeD
con _ domiciliazione	/LpC
con _ día	JGb>
con _ días	CK8h
con _ e	BOd>
con _ en	T=JU
con _ entro	:=g:
con _ fattura	]AJ:
con _ il	XG[5
con _ ingiuntivo	KLe;
con _ io	=JcC
con _ n	df3*
con _ o	7J|&
con _ pagamento	WGS5
con _ pago	aK:Y
con _ permanente	cG<@
con _ por	EMc=
con _ próxima	@MbK
con _ que	fBA@
con _ riuscito	kL4E
con _ saldo	qF1B
con _ spese	aA@G
con _ sul	PHX@
con _ suo	lE4?
con _ terminada	bN;H
con _ ¤	jI6C
con _ è	<HcG
con addebito	JCc4
con addebito diretto	=LcI
con addebito in	iI=7
con addebito sul	PHX@
con assegno	ZJV<
con bancomat	cJAB
con bollettino	5Ij<
con bonifico del	_FQ0
con cargo	aHN,
con cargo a	]HQ-
con carta	O<q"
con carta #	^N@H
con carta di	B>dB
con carta o	@NaD
con carta riuscito	kL4E
con cheque	_IS:
con decreto	KLe;
con decreto ingiuntivo	KLe;
con domiciliación	:Lj7
con domiciliación bancaria	:Lj7
con domiciliazione	MJa7
con el código	FH6i
con el depósito	dJ@:
con el que	XHO>
con el saldo	bFAG
con este	29Ld
con este cupón	@HbH
con este documento	<@_V
con f	8BcL
con f #	8BcL
con fecha	aC8O
con fecha #	aC8O
con il	T6SQ
con il bollettino	*D]Y
con il deposito	gK8H
con il pagamento	WGS5
con il suo	lE4?
con l'addebito	DIh0
con l'addebito in	=Jl5
con l'app	8DYS
con l'app io	=JcC
con la	fME;
con la cuota	MLa5
con la domiciliazione	/LpC
con la fattura	]AJ:
con la próxima	@MbK
con la que	aMAD
con le	=C_H
con lectura	CBl4
con lo	RCb6
con meno	;>n2
con meno de	DFc?
con nota	Zi,3
con nota di	Ap+:
con pago	aN?@
con questo	Ja<Z
con recibo	<LdD
con recibo domiciliado	<LdD
con reducción	8?Dd
con su	mA1W
con su factura	DG@_
con su saldo	lK5F
con tarjeta	PCb8
con tarjeta o	GLq2
con tarjeta por	EMc=
con tarjeta terminada	bN;H
con un	?@aJ
con un día	JGb>
concept	6r6.
concepto	9<?l
concepto :	CG@d
concepto de	JI@_
concerne	G=8g
concerne :	HJ@_
concert	>E@d
concession	8<9j
concesso	9q%5
condicion	39bQ
condition	67aS
condition de	E?d>
condition général	=B<h
condition of	EIEa
condizioni	L>5g
condizioni economiche	CBIa
condominiale	kJ8A
condominiali	U6PN
condominiali #	[KT;
condominiali # :	[KT;
condominiali _ :	[KT;
condominiali _ questo	V@T:
condominiali di	V@T:
condominiali di questo	V@T:
condominio	Z57^
condominio le	CEHa
condominio non	?Fk8
condominio via	?JKc
condominium	ADDb
condomino	?D:c
condonación	A;k6
condonación de	E>c?
condonada	*s10
condonada por	=e<@
condonado	"~C"
condonado _ cuota	@WS>
condonado el	9l59
condonado la	>^N;
condonado la cuota	@WS>
condonamo	?TX@
condonan	KLaA
condonan los	KLaA
condonato	2x0&
condono	/Xo&
conducteur	@FBd
conductor	Z:UD
conductor _ #	FM>b
conductor _ paga	kC4A
conductor adicional	AE<d
confermata	D0s-
confiance	N=GZ
confianza	BE4d
confirma	B;d?
confirma _ sanción	B;d?
confirma la	B;d?
confirma la sanción	B;d?
confirmée	96VQ
conforme	N)UW
conformément	7GPa
conformément au	;J?e
conguaglio _ suo	QIW>
conguaglio _ trattenuto	^J@H
conguaglio spese	F_X1
congé	<FCd
conoscenza	kV.;
consegna	V>X=
consegnato	?J4l
conseil	@VB^
conseiller	AE7g
consejería	a:P7
consejería _ la	QEZ=
consejería abona	ZGP<
conservancy	>FAc
conservancy charg	>FAc
conservare	/aBa
conservare _ cura	@If9
conservare _ il	E>aB
conservare a	@If9
conservare a cura	@If9
conservare per	::Q]
conservare per il	E>aB
conservatory	EG?c
conserve	',e[
conserve _ factura	5=P]
conserve _ parte	D5n3
conserve el	?AN_
conserve esta	20bS
conserve esta factura	5=P]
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
conservez	:?PY
conservi	X<a7
conservi _ ricevuta	aFP4
conservi la	ZDT3
conservi la ricevuta	aFP4
consideri	9[VC
consideri _ il	GJd;
consideri _ la	@aQ<
consideri nulla	@aQ<
consideri nulla la	@aQ<
consideri nullo	@QWK
consideri nullo il	GJd;
considérer	J^?X
considérez	G?UQ
consignation	bBJ8
consommation	IGBa
consommation _ m	DHAa
consommation hors	9?aM
consorcio	;=Af
consorcio _ compensación	=IUT
consorcio de	=GTV
consorcio de compensación	=IUT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	58gQ
consta como	R>a,
consta que	EIc@
constat	2]^5
constat d'infraction	;]_2
constituye	Fj76
consult	O:aG
consulta	TXV'
consulta _ el	OK_=
consultar	YG@W
consultation	N6YQ
consultation _ #	>C5j
consulte	<CKa
consumati	=DYW
consumatore	HJaD
consumer	<BGb
consumi	H7WR
consumi stimati	9:i:
consumida	HAaN
consumido	<>XY
consumo	KCFc
consumo #	CJIa
consumo :	PC^5
consumo : la	XIN?
consumo _ #	?KMd
consumo _ :	H@aJ
consumo _ de	HO?a
consumo _ ¤	78p4
consumo de	Z<7a
consumo medio	BD>d
consumption	:GCh
contabile	bB8R
contabilidad	Bl28
contabilità	>n/3
contable	6o:3
contact	:CXW
contactles	n0W"
contactles _ #	f@<=
contactles _ accept	ZDV8
contactles payment	e7Q*
contactles payment accept	ZDV8
contactpersoon	>>?c
contactpersoon is	>>?c
contado	^?[)
contado _ en	aJ>D
contado cobrado	aJ>D
contado cobrado en	aJ>D
contador	:a3c
container	C><g
contant	s,g"
contant :	fD;<
contant : #	fD;<
contant _ #	jC98
contant _ bedankt	pM-D
contant _ de	9LgA
contant _ overmaken	=KRV
contant betalen	=Eu*
contant of	+?kC
contant ontvangen	yC/'
contant voldaan	|J+7
contanti	j,V2
contanti :	aKB@
contanti : #	aKB@
contanti _ #	eHF;
contanti _ bonifico	@I^H
contanti _ carta	KGc;
contanti _ motta	YHQ>
contanti con	ANaE
contanti g	YHQ>
contanti g motta	YHQ>
contanti grazie	bMA<
contanti o	:CbM
contanti o bonifico	@I^H
contatore	<@8m
contatore _ #	FHFa
conteggio	?B;h
content	=DGe
contestation	7Qp*
contestation _ acceptée	G_<F
contestation est	BYX;
contestation est acceptée	G_<F
contestato	9Gi9
contester	FB<b
contestuale	aJ?B
contestuale _ contanti	aJ?B
contestuale in	aJ?B
contestuale in contanti	aJ?B
conti	<T8[
continu	Fa<O
continue _ pay	CLd?
continue to	CLd?
continue to pay	CLd?
continuou	bCCB
conto	^TR3
conto :	R;EW
conto : la	:JfH
conto : non	,=[a
conto _ #	pB-E
conto _ :	^K7U
conto _ a	J?Ia
conto _ addebito	=?e?
conto _ al	ME?^
conto _ ancora	CEa>
conto _ dalla	;Lg=
conto _ deve	BNaH
conto _ il	SE5a
conto _ la	6Bs/
conto _ non	89aX
conto _ previsto	aHC@
conto _ questa	A_9a
conto _ scadenza	dK?>
conto _ è	AMfE
conto che	VC^8
conto collegato	cIC=
conto come	hI:;
conto corrente	QF_,
conto corrente il	gLE@
conto corrente non	=LfH
conto del	*CHi
conto della	A@Ha
conto dello	aI=F
conto e	7JcK
conto estinto	;?g?
conto estinto addebito	=?e?
conto iban	AHb?
conto il	jGL1
conto il #	oI<4
conto it	bJH=
conto it #	bJH=
conto la	:NdQ
conto non	:Cp/
conto non deve	BNaH
conto non è	AMfE
conto per	@IQ[
conto risparmia	CJi5
conto si	ICg;
conto solo	Fe>7
conto va	>Ie?
conto è	XUL5
conto è a	P@X@
conto è previsto	aHC@
contra	g1O7
contra _ :	HBb?
contra la	C@VS
contra reembolso	O=^9
contra reembolso :	HBb?
contract	G1Ke
contract :	IHaD
contract _ #	>=aM
contract _ betaalt	[DQ5
contract _ ¤	IGaD
contract bestuurder	[DQ5
contract bestuurder betaalt	[DQ5
contract cancell	J@j6
contract cancell #	J@j6
contractor	=G>f
contractual	HGh8
contraente	=@Ad
contrario	k=.Q
contrassegno	W4d0
contrassegno :	H=f8
contrassegno _ dal	g?4@
contrat	Ie<O
contrat #	@DCb
contrat # #	@DCb
contrat _ #	_7/S
contrat _ du	RGZ>
contrat _ le	G>XR
contrat _ n	Y?DL
contrat _ résilié	D?[O
contrat de	7FPg
contrat prévoyance	RGZ>
contrat prévoyance du	RGZ>
contrat résilié	HdK7
contrat sera	D@TU
contrat sera résilié	D@YP
contrato	26Bn
contrato #	CHDa
contrato _ #	CIAc
contrato de	ED=c
contrato se	IH?b
contratto :	ACAa
contratto _ #	[95R
contratto _ attivato	Ea?C
contratto mai	Ea?C
contratto mai attivato	Ea?C
contravention	<[?W
contravention est	Cj>-
contre	RWN@
contre #	cFB?
contre _ #	ZC_<
contre _ :	W:T9
contre _ le	<e?=
contre passée	<e?=
contre passée le	<e?=
contre remboursement	U9Z4
contre remboursement :	W:T9
contribucion	ZKS6
contribuente	<@Z[
contribuente :	CFDb
contributi	9D;k
contributie	^DX8
contributie #	E<VT
contributie _ #	=]T>
contributie _ dit	V[@>
contributie _ we	UHa7
contributie _ ¤	4AbN
contributie bieden	[IR=
contributie bieden we	[IR=
contributie van	PY4Z
contributie van dit	V[@>
contribution	T37e
contributo	83_Z
contributo _ #	HFAa
contribuyente	:7[U
contribuyente :	CE=c
control	M@KY
controle	31YX
controllo	S97X
controparte	k2G1
contrôle	@<Fm
contrôle de	@K^Q
convenience	FKc?
conveniencia	<KQ[
convenio	=MVR
convenu	YD8U
convenu au	ZF@Q
convenzionato	fD=@
convenzione	X8c.
convenzione _ salda	aKCB
convenzione diretta	fD<<
convenzione diretta salda	aKCB
cool _ period	FYW=
cool off	FYW=
cool off period	FYW=
coolabah	BA?c
cooperativa	AAAb
coopérative	GGAb
coordinate	?>T]
coordonné	99_P
coordonné _ ont	ECa>
coordonné bancair	>;S[
coordonné bancair ont	ECa>
cop	KCa>
cop #	KCa>
cop # #	FC_>
cop _ #	FC_>
copago	J2w*
copago _ #	L;e5
copago a	BI=c
copago del	>Ak4
copago ¤	SA_9
copago ¤ #	SA_9
copay	?8k7
copay _ zero	49kC
copay ¤	49kC
copay ¤ zero	49kC
coperta	l9H)
coperta _ sua	RJS=
coperta dal	nD28
coperta dalla	LC]7
coperta dalla sua	RJS=
coperto	[5X)
coperto _ dal	dE9F
coperto interamente	dE9F
coperto interamente dal	dE9F
copi	9Cq5
copia	0]d6
copia _ archivio	Gi5>
copia _ archivo	Ja;B
copia _ cortesia	F9UT
copia _ el	>QZ.
copia _ factura	H=d?
copia _ fattura	CNc3
copia _ il	2Ta.
copia _ la	3ZAa
copia _ per	Xa@?
copia _ su	Ja<G
copia cliente	@+x'
copia conforme	D<F^
copia de	E8p2
copia de factura	H=d?
copia de la	GDb?
copia del	69l9
copia della	?OPV
copia della fattura	DRa8
copia di	F8YR
copia di cortesia	F9UT
copia di fattura	KHa@
copia fattura	GBaA
copia informativa	bZ>4
copia para	7kF-
copia para archivo	Ja;B
copia para el	>QZ.
copia para su	Ja<G
copia per	,qE5
copia per archivio	Gi5>
copia per il	2Ta.
copia per la	AA=d
copie	7oc"
copie _ au	@aI>
copie _ cette	>AfA
copie _ information	UX@B
copie _ notre	E=g8
copie _ vos	@^PC
copie _ à	IKa=
copie de	6/jL
copie de cette	>AfA
copie de notre	E=g8
copie envoyée	IKa=
copie envoyée à	IKa=
copie pour	Ng.;
copie pour information	UX@B
copie pour vos	Ea=A
copre	a6[/
copre _ #	:Kj6
copre _ la	cL>G
copre _ una	CLaC
copre i	GMaB
copre il	8Gj:
copre il #	BLb>
copre l'intero	iE8>
copre questa	ECa<
copre solo	5K^Y
copre solo una	CLaC
copropriétair	FI>c
copropriété	<BEf
copy	;qN.
copy _ a	CbBJ
copy _ as	EFk4
copy _ for	W^<=
copy _ not	@g?:
copy _ original	KH^@
copy _ payment	FJbC
copy _ your	2aX;
copy bill	GLc=
copy bill as	GLc=
copy for	=aDA
copy for your	=aDA
copy invoice	D6UQ
copy invoice as	IGc=
copy invoice original	KH^@
copy invoice payment	FJbC
copy not	<g=<
copy not a	CbBJ
copy not for	BbB=
copy of	74u0
cordiali	?BFc
cordiali saluti	ADGa
cork	BA@b
corn	;JKg
corner	>AEg
corona	7?>k
corp	EEFa
corporation	AFDe
corre	&VgJ
corre _ cuenta	9Lh>
corre _ su	0Er?
corre de	0Er<
corre de su	1FoA
corre por	:LbN
corre por cuenta	<MdB
correct	:Pe,
correct bill	HaL>
correct invoice	>He1
correctie	8?n5
correction	BH>a
corrente	QF_,
corrente _ #	hKB@
corrente _ è	=LfH
corrente il	gLE@
corrente il #	gLE@
corrente non	=LfH
corrente non è	=LfH
correo	:9Ra
correspondant	LK_@
corresponde	,aQS
corresponde _ #	CGaI
corretto	=Gf3
corriente	a7KB
corriente _ adeudo	M>[8
corriente el	aOAI
corriere	a6_-
corrispettivo	UC_0
corrisposto	SB?Z
corsa	aDK?
corso	aN&R
corso _ nuoto	Vd?8
corso di	Z^6D
corso di nuoto	Vd?8
corte	G<RX
corte _ partir	EMFa
corte _ suministro	HHbB
corte a	EMFa
corte a partir	EMFa
corte de suministro	HHbB
cortesia	F9UU
cortesia _ #	KD?a
cortesia _ di	J>c?
cortesia _ fattura	IFbB
cortesia della	IFbB
cortesia della fattura	IFbB
cortesia priva	J>c?
cortesia priva di	J>c?
cortile	DCBa
cosa	8=Fh
cost	L*M^
cost _ #	L?TO
cost _ be	d>D>
cost _ the	XM=W
cost _ ¤	aE9H
cost of	Z@VB
cost of this	VKW>
cost ¤	-@VW
cost ¤ #	-@VW
costa	PF<^
coste	^UN+
coste _ la	dD<;
coste _ servicio	5]Y?
coste del	5]Y?
coste del servicio	5]Y?
costituisce	Io2A
costituisce _ di	Je<F
costituisce fattura	Lh9E
costituisce richiesta	Je<F
costituisce richiesta di	Je<F
costo	iDU2
costo _ gestione	J?cA
costo _ il	e7A>
costo di	J?cA
costo di gestione	J?cA
costo per	aS=<
costo per il	e7A>
costume	C@>g
così	Pa5G
cotisation	IaCM
cotisation #	Q-YM
cotisation # encaissée	UEf4
cotisation # ¤	ZD_:
cotisation _ #	A;Je
cotisation _ :	?C8i
cotisation _ des	@F;e
cotisation _ encaissée	UEf4
cotisation _ plus	:Y^>
cotisation _ prélevée	dHA?
cotisation _ sur	cH<C
cotisation _ un	@_=Y
cotisation _ ¤	ZD_:
cotisation _ à	fDC7
cotisation annuelle	1?Qd
cotisation de	V@IS
cotisation du	aGCJ
cotisation est	ZIX;
cotisation est prélevée	cKBD
cotisation impayée	JCa?
cotisation n'est	:Y^>
cotisation n'est plus	:Y^>
cotisation précomptée	cH<C
cotisation précomptée sur	cH<C
cottag	DHGa
cottage	>??j
coucou	D@Aa
cough	BFCa
cough up	BFCa
coulance	:q-6
coulance _ in	Db?C
coulance niet	Db?C
coulance niet in	Db?C
could	/ErE
could _ be	<Hf=
could _ charge	HLb?
could _ drop	GLc<
could _ take	=NeI
could _ transfer	IIaB
could not	0Fu4
could not be	<Hf<
could not charge	HLb?
could not take	=NeI
could you drop	GLc<
could you transfer	IIaB
couldn't	8CRZ
couldn't _ the	ALd=
couldn't _ your	GJAb
couldn't charge	=HRT
couldn't charge the	ALd=
couleur	Z?NE
council _ #	7b:E
council _ :	@^9S
council _ bill	<DcA
council _ the	]I<O
council _ this	_M>N
council meet	VKW>
council on	@eF<
council on #	@eF<
council pays	[J_/
council tax	<DWS
council tax #	D@?i
council tax :	@^9S
council tax bill	<DcA
count	;Z:d
counter	aDT=
counter #	bL@@
counter _ #	jI7B
counter _ fri	@Kf:
county	W2@_
county _ service	aFW4
county council	Z>@R
county music	aFW4
county music service	aFW4
county tax	GGDa
county treasurer	BB=f
coupe	aAQ>
coupe la	:H_K
coupon	<A=k
coupon à	>JEa
coupure	HF?b
cour :	ALEa
cour _ #	<F?h
cour _ :	?=f=
cour _ de	d@5C
cour _ la	>Ac@
cour _ à	@Jh7
cour annulé	K>k7
cour d'année	<<aK
cour d'année :	?=f=
courant	F4Ah
courant #	DICa
couronne	=@?g
courrier	3MXV
course	5Q@f
course _ week	JNb?
course _ ¤	FG>b
course after	JNb?
course after week	JNb?
course fee	FG>a
court _ #	5fDD
court at	@HD_
court book	B<bD
court may	=LXP
court on	7fL@
court on #	8fM>
courtesy	AhD6
couvert	Y7LN
couvert _ totalité	eB<A
couvert _ votre	cFF:
couvert la	h@7<
couvert la totalité	aFAF
couvert que	:Gi9
couverte	f=;;
couverture	<C<f
couvre	k.S%
couvre _ ce	@Hb@
couvre _ la	[DO:
couvre _ totalité	i:=H
couvre cette	gG9C
couvre la	i:=H
couvre la totalité	i:=H
couvrent	f;U,
cover	e6JI
cover _ #	ELhC
cover _ invoice	aDEA
cover _ service	FLa?
cover _ the	eE<T
cover _ whole	lF83
cover _ your	]@Y.
cover by	j=J<
cover by the	fE=R
cover by your	^@Y*
cover for	DKGa
cover has	GMaA
cover the whole	lF83
cover this	l:E;
cover this invoice	aDEA
cover this service	FLa?
cover ¤	AMj6
cover ¤ #	AMj6
coverage	@HQY
coût	??I^
cpam	bBJ7
cpam _ rhône	bBJ7
cpam du	bBJ7
cpam du rhône	bBJ7
cpas	c'Z&
cpas de	iB9:
cpas n'intervient	AAd;
cpas prend	eF@;
cr	.>bT
cream	CDBc
credit #	BP=X
credit :	BeP9
credit : ¤	%kHH
credit ?	LJj5
credit _ #	F+gG
credit _ :	DEdE
credit _ account	^U>;
credit _ and	KLe:
credit _ cn	?X]6
credit _ for	IL_1
credit _ full	9p0<
credit _ statement	F7?c
credit _ you	[HY<
credit _ your	Q;j&
credit _ zero	Q%b?
credit _ ¤	:gLF
credit appli	DEdE
credit appli :	DEdE
credit balance	aBQ>
credit by	PW<T
credit by ¤	VY?=
credit card	L/G_
credit card statement	F7?c
credit in	9m8;
credit in full	9p0<
credit limit	@;9i
credit memo	5n;-
credit note	;wD%
credit note cn	?X]6
credit note for	Kb?A
credit of	=<u/
credit of ¤	=<u/
credit on	d7J2
credit on your	[?S6
credit request	L>a?
credit since	JJb?
credit so	b=BJ
credit this	CaAE
credit to	;Dl:
credit to your	;Ep/
credit union	?:=f
credit you	aF:X
credit ¤	N"g)
credit ¤ #	O@],
credit ¤ zero	Q%b?
creditcard	e,o"
creditcard #	a=[3
creditcard # belast	eC5>
creditcard # geweigerd	@F_B
creditcard _ #	FJh2
creditcard _ belast	kA0;
creditcard _ geweigerd	;Be?
creditcard _ op	]EQ=
creditcard _ verlopen	9EeA
creditcard die	YCP?
creditcard eindigend	]ER=
creditcard eindigend op	]ER=
creditcard is	M@d0
creditcard is verlopen	;IgB
creditcard op	aMAD
crediter	8hh%
crediter van	<iR,
creditfactuur	+{/%
crediti	2.hA
creditnota	&ua&
creditnota #	6ZUB
creditnota # #	<o(4
creditnota _ #	5gS6
creditnota _ factuur	Hf>8
creditnota _ het	FaAC
creditnota _ ¤	ICc>
creditnota bij	Hf>8
creditnota bij factuur	Hf>8
creditnota c	@NZL
creditnota c #	@NZL
creditnota voor	FaAC
creditnota voor het	FaAC
creditnota's	/4u5
credito	Oj^"
credito #	V>X?
credito :	&"kE
credito : #	5/aF
credito _ #	+^a3
credito _ a	@Am3
credito _ al	D>Pa
credito _ bolletta	a?AB
credito _ esaurito	:=bC
credito _ il	?fO8
credito _ insufficiente	::j=
credito _ o	@MaH
credito _ restano	G=aD
credito _ storno	Nb@K
credito _ zero	</l?
credito _ ¤	cRE;
credito _ è	8[YD
credito a	Mb>J
credito a storno	Nb@K
credito copre	cK=M
credito dell'app	aDK?
credito della	i;<=
credito della bolletta	a?AB
credito di	aSI8
credito di ¤	gT=;
credito n	EFaF
credito n #	EFaF
credito non	MJ[9
credito parziale	G>dB
credito per	DK^7
credito prepagato	U:a?
credito prepagato esaurito	:=bC
credito residuo	Z<a8
credito restano	?EdB
credito stralciato	1r-2
creditor	ZC8R
creditore	3NV[
creditore :	BA>d
creek	@<Cf
crete	@@=g
cristalli	]<W2
cristalli :	]<W2
croisé	D6I]
croisé _ ce	HBp-
croisé avec ce	HBp-
cros	@@Dg
cross	=CEa
crou	E9f=
crown	4N3r
crown _ #	@FLe
crèche	c-GK
crèche les	7C?i
crèche sont	VG[:
créance	/|:,
créance _ le	Oe>:
créance abandonnée	>e@=
créance est	@_IF
créancier	Y>AV
créancier :	AFCa
créancier hypothécaire	aHN0
crédit	9ea:
crédit #	Hh>8
crédit _ #	HaD@
crédit de	cC??
crédit partielle	D:f@
créditeur	RY==
créditeur de	d<DA
crédito	IcM:
crédito #	=[>O
crédito # #	=[>O
crédito _ #	^Z-G
crédito _ :	jCC-
crédito _ aplicada	I?bF
crédito _ el	>e>F
crédito _ su	59s1
crédito aplicada	E8m:
crédito parcial	I?bF
crédito parcial aplicada	I?bF
crédito por	:YV?
crédito por el	>e>F
créditée	4i9<
cse	eFH2
ct	RD>_
cta	[=4X
cta _ #	jF5;
cualquier	06Qc
cualquier _ colaboradora	EICa
cualquier duda	EC?a
cualquier entidad	EICa
cualquier entidad colaboradora	EICa
cualquier oficina	JNa@
cualquier oxxo	JJ@a
cuando	%6pM
cuando _ la	MHa<
cuando presente	;KeE
cuando pueda	KFb8
cuanto	@Dh5
cuanto recibamo	CHd;
cuatro	FI9b
cuatro años	GI;a
cubierta	B?e;
cubierta _ la	;@e>
cubierta por	;@e>
cubierta por la	;@e>
cubierto	a:M@
cubierto _ la	WCS>
cubierto _ su	XIN?
cubierto todo	XIN?
cubierto todo su	XIN?
cubre	a,]8
cubre #	4Dm8
cubre # ¤	4Dm8
cubre _ #	9K^O
cubre _ el	dM@>
cubre _ factura	eJ:K
cubre _ total	g8L6
cubre _ una	EGaC
cubre _ ¤	4Dm8
cubre el	l5I2
cubre el #	>NaE
cubre el importe	eH9J
cubre el total	g8L6
cubre esta	a=J9
cubre este	^>J1
cubre este importe	CIaC
cubre hasta	UNa?
cubre la	9@]Q
cubre la factura	cN=L
cubre su	HG9^
cubren	EKg9
cubrir	@BbC
cubrió	_:T5
cuenta	^?RE
cuenta #	I@[I
cuenta # #	;C<n
cuenta # :	VMP@
cuenta # resta	YKS1
cuenta # ¤	3Fl9
cuenta :	P9VL
cuenta : #	[H2W
cuenta _ #	Y@CR
cuenta _ a	tB:,
cuenta _ abonado	DLe=
cuenta _ aviso	>Cp6
cuenta _ con	>AbM
cuenta _ corriente	M>[8
cuenta _ en	aKK=
cuenta _ factura	GaI>
cuenta _ no	@Ta(
cuenta _ partir	aO@J
cuenta _ resta	YKS1
cuenta _ su	><j5
cuenta _ un	LLa<
cuenta _ usted	FN_@
cuenta _ ¤	3Fl9
cuenta a	aO@J
cuenta a partir	aO@J
cuenta al	P>Z4
cuenta al corriente	M>[8
cuenta bancaria	aN>F
cuenta cancelada	;4Pa
cuenta cancelada no	L?g;
cuenta corriente	WN>U
cuenta corriente el	aOAI
cuenta de	C7Na
cuenta de la	:DWX
cuenta del	RAd6
cuenta es	YH9Q
cuenta es #	YH9Q
cuenta esta	HY=]
cuenta este	;Cq6
cuenta este aviso	>Cp6
cuenta habitual	cIC=
cuenta la	aDL>
cuenta que	RH<X
cuenta se	SMT@
cuenta tiene un	LLa<
cuenta y	OD>_
cuenta ya	A]T2
cuenta ya abonado	DLe=
cuenta ya no	I^I:
cuenta ¤	2EYN
cuenta ¤ #	2EYN
cuesta	;C8k
cui _ in	YHQ>
cui sopra	YHQ>
cui sopra in	YHQ>
cuota #	O.KW
cuota # #	dCV,
cuota # de	T<PM
cuota # ¤	WKa:
cuota :	2U4f
cuota : #	3=<j
cuota _ #	dBDH
cuota _ abonada	RAX9
cuota _ al	^[78
cuota _ de	T/h0
cuota _ diciembre	CFaG
cuota _ el	=L[T
cuota _ en	cB@<
cuota _ este	[PN2
cuota _ la	SD^;
cuota _ no	1Dq;
cuota _ pagar	bC=S
cuota _ se	[a;A
cuota _ socio	_X?9
cuota _ ¤	b>M5
cuota a	EEaI
cuota de	]>FO
cuota de diciembre	CFaG
cuota de este	[PN2
cuota de socio	eCB<
cuota del	UD>]
cuota domiciliada	HKaA
cuota en	6Gl7
cuota están	a>Q2
cuota están abonada	RAX9
cuota fija	T?PN
cuota fija de	cM>E
cuota fija no	3Gn=
cuota pagada	NL^;
cuota pagada #	NL^;
cuota pendiente	E9K^
cuota por	ZCN8
cuota por pagar	dDB<
cuota resultante	T?Z4
cuota resultante de	T?Z4
cuota se	eL=@
cuota zero	Ef18
cups	@ECb
cups _ #	@ECb
cups es	@ECb
cups es #	@ECb
cupón	Q4RX
cura	V5UG
current	C9He
current _ :	;L^K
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
custom	5K/k
customer #	@=Eh
customer # #	DDLc
customer :	@=YT
customer _ #	Be7I
customer _ :	AIBe
customer _ be	>MaE
customer _ direct	;HQZ
customer on	9Em3
customer will	>MaE
customer will be	>MaE
cut	U@FW
cut _ remov	GAFb
cut and	Y@BT
cut and remov	GAFb
cut off	CIBf
cv ketel	aKG@
cvf	DCJa
cycl	@BSa
cylinder	=@?e
cylindre	@<@e
código	3<UX
código #	@G_C
código _ barra	@FMY
código de	@FLZ
código de barra	@FMY
cómo	?EDe
d	YJ-a
d #	@^:R
d # #	Ff=<
d _ #	A_:O
d d	Wa;=
d d #	Da;I
d ª	DEJa
d'abord	6HO]
d'abord le	ANcG
d'achat	[2_=
d'achat déduit	LNZ<
d'acompte	?B@a
d'acqua	bE>E
d'affitto	WHQ<
d'affitto _ versato	WHQ<
d'affitto già	WHQ<
d'affitto già versato	WHQ<
d'aide	@IXR
d'allocation	=CL]
d'annulation	=6u.
d'annulation :	HCcC
d'annulation : #	HCcC
d'annulation _ #	HCcC
d'année	8;[N
d'année :	?=f=
d'approvisionner	hD:=
d'approvisionner _ compte	hD:=
d'approvisionner votre	hD:=
d'approvisionner votre compte	hD:=
d'aprè	B5[P
d'assurance	>F:d
d'auteur	XI[;
d'autore	[Ca9
d'avance	aJBM
d'avance _ de	aLHA
d'avance lors	aLHA
d'avance lors de	aLHA
d'avoir	5iI%
d'avril	aHD>
d'eau	Ba=S
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	@@H^
d'escompte _ paiement	JF;b
d'escompte pour	IF:c
d'escompte pour paiement	JF;b
d'essai	@jK1
d'habitation	DEAd
d'habitude	kD7D
d'hiver	?B>h
d'honneur	;l73
d'ici	0D2t
d'ici _ #	0D2u
d'ici au	8J;i
d'ici au #	8J;i
d'ici le	;F<j
d'ici le #	;F<i
d'imposition	74l6
d'imposta	Q;d5
d'impôt	A[:X
d'information	XY@@
d'infraction	;]_2
d'inscription	bPP+
d'octobre	J;WP
d'octobre :	VHU2
d'office	h@G4
d'office _ le	IGaB
d'ouverture	0/oI
d'ufficio	:m<2
d'un	*LYX
d'un _ sans	HFb>
d'un _ total	>cDE
d'un _ à	FA6k
d'un avoir	<Mb4
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	;TZJ
d'une _ de	D_Q8
d'échantillon	3>8k
d'échéance :	@Lh:
d'œuvre	FB>f
da :	dI@?
da _ #	;:Jf
da _ :	U=_2
da _ a	56bI
da _ al	Z@Q1
da _ alla	9Ck0
da _ allo	@Mc>
da _ con	>FJ]
da _ entro	=FTV
da _ erste	VA]8
da _ firmato	QHY?
da _ il	f:7C
da _ in	)Uk9
da _ la	:7[V
da _ non	F_;Q
da _ per	><_O
da _ su	a?5Z
da _ uns	hG8C
da _ zero	{E&3
da _ ¤	fCJ:
da approvare	;dO8
da approvare in	G]O=
da compilare	?GeA
da compilare e	@JcD
da conservare	6cQ6
da conservare a	@If9
da conservare per	E>aB
da der	HGaA
da die	VA]8
da die erste	VA]8
da gennaio	>BcC
da incassare	EI]?
da incassare alla	EI]?
da inviare	ZMQ@
da lei	a?X2
da ottobre	9Kh>
da pagare #	7BQY
da pagare :	.Bv2
da pagare al	aDD;
da pagare entro	EFAc
da pagare in	7Ij;
da pagare zero	vF+7
da pagare ¤	fB@G
da parte	jD8C
da paypal	bI?A
da presentare	DDk3
da restituire	EJaD
da restituire firmato	EJaD
da saldare	C=g=
da sie	hG8C
da sie uns	hG8C
da sola	h;:;
da solo	jG5K
da solo il	aL?J
da un	:IP[
da versare :	cFJ&
da versare a	8CiC
da versare con	>FJ]
da versare entro	?IJ_
da versare in	<Ki6
da versare ¤	VEZ/
da ¤	DI@a
da ¤ #	DI@a
daan	[@@U
daar	>B@f
daarna	6;Wa
daarna _ bij	BMaC
daarna _ het	EJ<b
daarna _ uw	:KXT
daarna _ wij	=FYK
daarna gaat	KK>^
daarom	1<[[
daarom _ u	;ARZ
daarom niet	<Eg9
daarom ontvangt	<Bj9
daarom ontvangt u	<Bj9
daarvan	><2o
daarvoor	>;WT
daarvoor een	C=]L
dabei	JM@_
dach	@AAd
dach beschlossen	EEEa
dachdeckerei	WHS@
dachdeckerei wessl	WHS@
dad	BJg;
dada	Ej;5
dada _ baja	Ej;5
dada de	Ej;5
dada de baja	Ej;5
dado	9[W8
dado _ baja	<]P>
dado de	;aR<
dado de baja	<]P>
dafür	H?,l
dag	L=KY
dag nadat	IM@a
dag van	YHY=
dagen	CBIb
dagen :	INAa
dagen _ #	FNEa
dagen _ de	=IZL
dagen na de	IKe:
dagen over	_JN?
daghospitaal	?FJf
daghospitaal #	?FJf
dagli	e>:>
dagopvang	AHbG
dagteken	9B<q
dagteken :	<LAl
dagteken : #	<LAl
dagteken _ #	;LAm
dagvaarden	IL@a
daher	:Ml+
daher _ sie	?GaC
daher an	?GaC
daher an sie	?GaC
daher direkt	;Ff;
dahin _ sie	LMk4
dai	g=3P
dai _ sociali	bEB>
dai servizi	bEB>
dai servizi sociali	bEB>
daily	PB2a
dak	@@T[
dal	dJDA
dal #	*B4~
dal # #	EL@c
dal # gennaio	AK@d
dal _ #	BK=g
dal _ :	&EoR
dal _ al	:H[U
dal _ cauzionale	n>.=
dal _ che	eA:E
dal _ come	cJ<B
dal _ conto	lBF5
dal _ credito	O9Y=
dal _ da	]X;=
dal _ datore	aJ?G
dal _ dei	fHP5
dal _ della	SE2b
dal _ di	jMG5
dal _ gennaio	AK@d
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
dal datore	fH><
dal datore di	fH><
dal deposito	n>.=
dal deposito cauzionale	n>.=
dal giudice	B[T<
dal giudice di	B[T:
dal mese	2?cY
dal portale	ELaF
dal prossimo	5Kk;
dal ricevimento della	IL8e
dal suo	[=Q:
dal suo conto	kG7B
dal suo credito	L<[>
dal suo datore	aJ?G
dal tabaccaio	@N[K
dal tesoriere	Ua/?
dal tuo	aGAC
dale	?ACf
dalen	]<<U
dall'addebito	7Gl0
dall'app	IDAa
dall'area	BIbA
dall'assicurazione	b@L7
dall'assicurazione _ controparte	dB@:
dall'azienda	Y>^2
dall'ente	H^<G
dall'inquilino	?Ce;
dall'ufficio	9fS6
dalla	dON1
dalla _ #	9k?:
dalla _ :	DaO@
dalla _ bolletta	9GTW
dalla _ carta	XJX9
dalla _ del	bIKH
dalla _ fattura	3?m=
dalla _ il	BMAa
dalla _ n	<nA1
dalla _ pensione	aJAE
dalla _ per	bK=C
dalla _ polizza	RJS=
dalla _ rata	BMg9
dalla _ registrata	^F@G
dalla banca	=AOa
dalla bolletta	<aT7
dalla bolletta n	>eE;
dalla caparra	a?CE
dalla carta	u@/0
dalla carta di	aI<I
dalla carta registrata	^F@G
dalla cauzione	hC8@
dalla compagnia	QLV:
dalla data	EMBb
dalla fattura	Al?2
dalla fattura #	DcC<
dalla fattura n	FgE9
dalla n	@bG@
dalla n #	@bG@
dalla pensione	d<J7
dalla polizza	aCV6
dalla prossima	+DkJ
dalla prossima bolletta	9GTW
dalla prossima fattura	;IgD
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
damit	T_H=
damit abgeschlossen	Z8^8
damit ist	VEU=
damo	:Ik+
dan	)4Qn
dan _ #	<IEd
dan _ de	:BCe
dan _ een	HL<c
dan _ het	:IVR
dan _ ik	BF@b
dan _ u	C6aN
dan _ uw	DG8g
dan _ wij	E@RX
dan _ zelf	BH<e
dan blijft	@Gf>
dan een	=LH]
dan hoeft	AIg=
dan hoeft u	AIk3
dan in	GMaA
dan is	@Mh>
dan kunt	F8[R
dan kunt u	F8[R
dan niet	AF=d
dan schrijven	HM_;
dan schrijven wij	IN^<
dan voor	ZGR?
dan wordt	=JDa
danach	L8>e
danach bei	IKa@
danach buchen	<LdA
danach buchen wir	<LdA
daniel	>CCg
dank	Y:OK
dank !	<F7m
dank :	1Lm9
dank : #	1Lm9
dank _ #	+LiO
dank _ ihren	CF7g
dank für	=ELa
dank für ihren	CF7g
dank je	XN;P
dank je wel	XN;P
danke	O==a
danke !	iFG6
danke ! dachdeckerei	WHS@
danke _ dachdeckerei	WHS@
danke für	OI@Y
danken	5;o;
danken _ die	CCb>
danken _ ihnen	@Jb@
danken für	@AaM
danken für die	CCb>
danken wir	?Dn2
danken wir ihnen	@Jb@
dankend	N=k;
dankend _ #	tJ;*
dankend _ :	1LUh
dankend _ am	AIl)
dankend _ bar	eIL0
dankend erhalten	J>l@
dankend erhalten #	tJ;*
dankend erhalten :	1LUh
dankend erhalten am	AIl)
dankend in	YJP>
dankend in bar	YJP>
dann	>/Ya
dann _ sie	PGg;
dann _ wir	?DfE
dann versäumen	EKaD
dann versäumen sie	EKaD
danno	a>3Y
dans _ #	@VAa
dans _ cahier	?HPX
dans _ mensualité	aNN9
dans _ mois	LHe;
dans _ à	[A_6
dans l'attente	@M[P
dans le	;@O[
dans le cahier	?HPX
dans le mois	LHe;
dans les	>XEX
dans les #	@VAa
dans les délai	HYT6
dans un	LL=a
dans un délai	MM@^
dans vos	]MM?
dar	7AeH
dar _ baja	;BaO
dar de	;BaO
dar de baja	;BaO
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	GFd=
dará _ a	HFd:
dará lugar	HFd:
dará lugar a	HFd:
das _ #	<@:k
das _ bei	3Dp-
das _ bis	BK3l
das _ damit	<De=
das _ die	<GYU
das _ entfällt	Bg=7
das _ für	Oa9I
das _ geht	cJE<
das _ haben	f<B:
das _ hat	>Dd<
das _ ist	Ld-N
das _ jahr	7D^K
das _ lastschriftverfahren	DGa>
das _ mit	FOf:
das _ nicht	?K9g
das _ rechnet	gH@:
das _ von	JW>a
das _ wird	JZY5
das _ wurde	SaO,
das _ zahlt	QK[8
das _ übernimmt	UI_;
das _ überweist	aLR7
das bequeme	DGa>
das bequeme lastschriftverfahren	DGa>
das essensgeld	eGE=
das finanzamt	]TH;
das geld	a6CO
das geld nicht	BC5h
das jahr	FDBa
das jobcenter	d9V3
das jobcenter zahlt	QK[8
das jobcenter überweist	aLR7
das jugendamt	a>RC
das jugendamt übernimmt	VIZ?
das konto	?D:h
das krankenhau	@FVR
das lastschriftmandat	7Fp0
das original	<0eF
das sepa	FMi3
das startgeld	DbW0
das verfahren	LZZ6
das verfahren damit	<De=
das verfahren ist	[T7E
das verwarnungsgeld	TK_3
das war	I[?N
das wasser	NOb>
dass	85La
dass sie	MC1i
dat	K/9m
dat _ #	>G;f
dat _ de	9CXS
dat _ niet	B@_I
dat _ op	b@IC
dat _ zo	]E?I
dat er	dL>>
dat er op	dL>>
dat het	CMEa
dat is	YC<a
dat kan	@L;e
dat u	88aO
dat u de	>E]J
dat wij	aCK@
data :	9L@i
data : #	9L@i
data _ #	SS>P
data _ emissione	7F^Y
data addebito	cIG?
data addebito #	cIG?
data di emissione	7F^Y
data fattura	>D]I
data scadenza	5MLk
data scadenza #	5MLk
datant	DWZ:
datant _ le	DWZ:
date	NCJb
date !	iM;8
date #	HHEb
date # #	EIGd
date : #	cH4I
date _ #	[G4V
date _ :	<FAi
date _ agre	^LJ?
date _ facturation	@NBe
date _ facture	HK;c
date _ invoice	NMBa
date _ issue	CMMa
date _ jan	<MEe
date _ pay	IJaB
date _ payment	EH?d
date _ prélèvement	sL7/
date _ service	;C^J
date _ this	9K[Q
date and	CN<h
date as	^LJ?
date as agre	^LJ?
date by	DN>g
date d'envoi	=EDg
date de	aA0Q
date de facturation	@NBe
date de facture	HK;c
date de prélèvement	sL7/
date du	cJ8H
date for	BE?g
date for payment	EHAb
date limite	=JJc
date of	3EPe
date of invoice	NMBa
date of issue	CMMa
date of service	;C^J
date of this	KN>d
date on	BI;i
date shown	PJf5
date with	<N_J
dated	4bEK
dated #	5hJ>
dated # june	H_?G
dated _ #	JFBa
dated _ june	H_?G
dated _ may	Ia;O
dater _ signer	ANe>
dater et	ANe>
dater et signer	ANe>
dati	;?;h
dato	)R9l
datore	]<KD
datore _ lavoro	]<KD
datore di	]<KD
datore di lavoro	]<KD
datum	3AVa
datum #	>IDf
datum :	ND1a
datum : #	PF4a
datum _ #	ND4_
datum _ :	9Gh;
datum splatnosti	FFEa
datum unterschrift	<De<
datum van	?>aQ
datum vystavení	DGEa
dauer	HHBa
dauerauftrag	_.i*
dauerauftrag _ den	AIh9
dauerauftrag _ diesen	aAJ;
dauerauftrag deckt	bAH9
dauerauftrag deckt diesen	cBB=
dauerauftrag läuft	FHe:
dauerauftrag läuft noch	FHe:
dauerfreigabe	dH6D
dauerfreigabe _ ebill	aNAE
dauerfreigabe aktiv	_H<E
daughter	P78f
daughter _ director	:DGe
daughter funeral	:DGe
daughter funeral director	:DGe
davanti	CA2l
davon	8>Ka
davon unberührt	LMg:
day	EGFc
day #	@KEb
day _ march	CMDd
day _ off	GZQ@
day _ receive	JKf<
day _ the	@JBf
day _ ¤	EJ@c
day as	aHGA
day before	aNX@
day charg	B@>e
day cool	GZQ@
day cool off	GZQ@
day for	DJCc
days	6MQa
days #	AECg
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
days before	FJd?
days from date	NMBa
days in	FD8h
days net	FM>c
days of	GFDd
days of grace	IJ?c
days of invoice	IMb?
days of the	MM-s
days please	EEdA
daño	?Qf;
dbc	@DHf
dbc zorgproduct	@DHf
dd	t;i"
dd #	oAT-
dd # #	iCX0
dd _ #	oAS+
dd _ date	hL<:
dd _ refer	@Ia@
dd _ unpaid	ALc?
dd collection	hL<:
dd collection date	hL<:
dd on	dHa3
dd ref	]JS@
dd ref #	]JS@
dd return	;Ih<
dd return unpaid	ALc?
de # #	c>6G
de # %	<=ZQ
de # :	<IP_
de # a	@ISS
de # ab	fNE:
de # abgebucht	aNDH
de # de	YV3Q
de # e	aEU1
de # euro	aK@O
de # f	AMaC
de # h	D<]L
de # mois	BMBb
de # recibido	WJT<
de # se	;MdC
de # y	aGBH
de # zzz	B@cA
de :	4?cF
de : #	HNAa
de _ !	9UD^
de _ #	MJ5e
de _ %	<=ZQ
de _ :	NEe<
de _ ;	I=TU
de _ ?	CDBa
de _ ab	fNE:
de _ abgebucht	aNDH
de _ abonnement	GJg:
de _ af	M:cB
de _ al	U@0^
de _ annulé	Bw>(
de _ anterior	<Ch:
de _ anticipé	JJi5
de _ aplicada	E8m:
de _ art	cE9Q
de _ aseguradora	LI0h
de _ así	:ZWC
de _ au	8[LL
de _ avant	@G>e
de _ avec	^D;T
de _ banque	EIh8
de _ belastingen	CaE@
de _ betaald	fBM*
de _ betaalt	c;X'
de _ betal	<MXY
de _ betalen	H9aL
de _ bij	=Ah6
de _ binnen	@KVQ
de _ blijft	8-[Q
de _ caja	SLX?
de _ cargaremo	BHa?
de _ carte	b?R9
de _ casa	:aCE
de _ celle	M@aK
de _ cette	<_BZ
de _ ci	;M]H
de _ commande	bU>;
de _ commune	Be9L
de _ compañía	XI<X
de _ compte	_DZ)
de _ con	Y5IW
de _ confiance	N=GZ
de _ consommation	6<[]
de _ contributie	[IR=
de _ cotisation	O<DX
de _ courrier	?WPO
de _ cuando	2FaU
de _ cubre	cGD=
de _ cuenta	SOX=
de _ cuota	;6aY
de _ daarvan	@<7h
de _ dag	aLX9
de _ dan	9IaF
de _ declaración	T?JR
de _ dekt	<Je?
de _ dekte	bC?@
de _ del	+1Zc
de _ derecho	aAAE
de _ dernier	aC=J
de _ des	?EN_
de _ descontado	fE>9
de _ dette	:aBL
de _ deuda	?=bO
de _ die	c;<O
de _ directo	=LfD
de _ domiciliación	IMj;
de _ dossier	>IQ[
de _ du	>TYH
de _ dus	<DUR
de _ détruire	IaA?
de _ días	?EUQ
de _ e	aEU3
de _ eerst	JKk5
de _ el	2YWT
de _ en	7]:e
de _ es	:9]a
de _ especial	FLa<
de _ est	O]]#
de _ esta	B@dA
de _ estimado	I@eB
de _ está	LBf2
de _ et	a.FR
de _ euro	aK@O
de _ exercice	CB@f
de _ f	AMaC
de _ factura	aPP-
de _ factuur	30vM
de _ familia	9Li=
de _ famille	4Kl<
de _ fauvignac	PLW>
de _ fecha	;GYO
de _ fianza	r;49
de _ fidélité	FHBa
de _ frai	aIC@
de _ geen	;[Y<
de _ ging	Ib>C
de _ gracia	5MdO
de _ gracieuse	H?d;
de _ h	D<]L
de _ ha	@IO]
de _ hacerlo	FG?b
de _ halen	bKF@
de _ hebben	@>e=
de _ heeft	_=>T
de _ het	5@hB
de _ hora	IIe9
de _ incasso	AEeE
de _ int	kK@4
de _ kan	ILaA
de _ komt	4X^E
de _ krijgt	d6W.
de _ kunt	M8dG
de _ la	P-RY
de _ laat	7gA@
de _ lacroix	UHW>
de _ le	W;OP
de _ les	DD<d
de _ línea	_G>D
de _ maanden	?LVQ
de _ mag	C;h8
de _ matrícula	_EP<
de _ merci	TKU@
de _ mutuelle	YB2X
de _ n	.H_Y
de _ naar	YH8V
de _ nadat	IM@a
de _ ne	8_WB
de _ neemt	ZH@P
de _ ni	DABa
de _ nota	W<]4
de _ note	?=S^
de _ notification	I?aI
de _ nómina	M8f(
de _ o	]H;O
de _ of	:JEc
de _ offert	;bT?
de _ om	EE8h
de _ onder	GFBa
de _ ou	GLc?
de _ over	6c@K
de _ paga	kF:7
de _ pago	QDV;
de _ paie	nG66
de _ para	7D4p
de _ parcial	I?bF
de _ part	e:GH
de _ partielle	D:f@
de _ pasada	bDB?
de _ pasado	LJ_@
de _ payant	;Gd?
de _ payer	>CM[
de _ pendiente	<_FE
de _ pensión	q?C*
de _ período	]L:V
de _ pinnen	AEj4
de _ plaza	<KaL
de _ por	@h@I
de _ pour	:EQ^
de _ prochaine	;KgA
de _ précédente	;He?
de _ présentation	JRX8
de _ póliza	HNe3
de _ público	E>;e
de _ que	_4RB
de _ recibida	:H<g
de _ recibido	ZCV3
de _ recibo	;EfH
de _ regularizar	KKd:
de _ relance	G<^P
de _ rellenar	KM^?
de _ renta	9T:a
de _ restant	MFa5
de _ reste	4Ak=
de _ règlement	>BU]
de _ réservation	AHaI
de _ saldo	hF?8
de _ sans	Gi7=
de _ schort	IIh3
de _ schrijft	SEa?
de _ schrijven	RHa4
de _ schuld	D^T:
de _ seguro	TI6a
de _ sera	>H^L
de _ servicekosten	Ja7@
de _ será	eNB;
de _ si	@,l:
de _ signée	SG?[
de _ sin	Gq31
de _ somme	>[?V
de _ sont	_B;Z
de _ sous	LLe?
de _ staan	@BVY
de _ su	FH@a
de _ succession	H>SW
de _ sur	-=[]
de _ tarjeta	I>MV
de _ tasa	EcE=
de _ te	LAk7
de _ termijn	X:f8
de _ terug	?@g>
de _ teruggeboekt	=HUW
de _ terugvragen	HLd;
de _ tot	FDj5
de _ totalité	HWR<
de _ transferencia	:J^O
de _ trimestre	]9X3
de _ u	f@3U
de _ uit	dA<I
de _ un	_JH;
de _ une	HE9h
de _ va	lC64
de _ vergoedt	LBe3
de _ verser	BGc=
de _ vervaldag	FMl4
de _ vervalt	=fO/
de _ volledig	MB5c
de _ voor	aF0_
de _ voorheff	VIa5
de _ vos	?EUV
de _ vous	@aJL
de _ was	BDh>
de _ weer	FHa?
de _ werkdag	[I>U
de _ worden	cDR7
de _ wordt	j<CC
de _ ya	:[=a
de _ zelf	C5iA
de _ zero	N0n"
de _ ziet	>a@D
de _ zijn	EjG,
de _ zit	eD<?
de _ zona	NM_>
de _ zonder	IIaC
de _ zzz	B@cA
de _ à	A@Q_
de _ última	CJd=
de aanbetal	H8b3
de aanmaningskosten	AaO7
de aanmaningskosten zijn	EaA>
de aanslag betalen	KFb@
de aanslag is	HbBA
de abono	6w/>
de abril	RZX?
de abril de	=IHa
de achterzijde	DMa?
de adeudo	m;I-
de adeudo directo	=LfD
de administración	DGCa
de afreken	aHZ8
de afschrijv	b>HD
de afvalstoffenheff	RCd1
de agua	7EYZ
de alquiler	0>^X
de antelación	DCaF
de app	6D]O
de apremio	?=UT
de arts	XDR:
de automatische	6IeO
de automatische incasso	9JaP
de autor	]?V5
de avería	<K;k
de baja	6_BR
de baja a	D]?T
de baja el	<aKG
de balie	a<T>
de balie te	4Jp3
de banco	LJa;
de bank	]Ja8
de barra	@FMY
de bedenktijd	>aR9
de bedenktijd opgezegd	EaJ?
de bedragen	?a8U
de begrot	B9d@
de belast	PMa:
de belastingdienst	<aVB
de beschikk	C_U<
de bestell	>Ai:
de betaaltermijn	6<eQ
de betal	_4KI
de betal uit	dF@:
de betal van	H;f-
de beugel	]EW=
de beugel van	]EW=
de bewindvoerder	cG@>
de bezorger	aAQ7
de bijdrage voor	XCR?
de boedel	Z?[6
de boete	GcS4
de boete blijft	HCf8
de boete is	Db@>
de borg	]7Z7
de borg terug	C@j5
de bulletin	eB:@
de bulletin de	eB:@
de bundel	<MOY
de buren	9]9V
de cada	[L<Q
de cada mes	aMAF
de cadeaubon	aD^7
de caja	hJ9B
de cancelación	>:[N
de cancelación :	IKbA
de cargo	bIa(
de cargo :	gL?;
de cargo en	bNJ?
de carte	<1Cf
de carte de	C?7f
de categoría	FLa<
de categoría especial	FLa<
de ce	_RJ<
de ce courrier	?WPO
de ce mois	T]B>
de ce rappel	HEcH
de ce trimestre	^?V6
de ces	]G>K
de cette	bZE3
de cette dette	@aG?
de cette facture	TRR(
de cette relance	H<cF
de chaque	WJY8
de chaque mois	WJY8
de charg	bI=F
de chf	UBZ>
de chf #	UBZ>
de chèque	t=84
de circulación	EF@c
de client	@GP[
de cliente	?b@M
de cliente #	JDJa
de cobranza	N@H]
de cobro #	RC>T
de combustible	??Jb
de comedor	I<H^
de commande	DJ@b
de compensación	=IUT
de compensación de	=IUT
de compte	T=8]
de consumo	H?ZQ
de contravention	>V<X
de contravention est	EhA.
de contributie	]SJ=
de contributie van	PY4Z
de conveniencia	<KQ[
de corte	=HOa
de cotisation	5_Y6
de cotisation est	GK_>
de creditcard	YCP?
de creditcard die	YCP?
de crèche	QA_7
de crèche sont	VG[:
de créance	JeL:
de crédit	;mR=
de crédit #	Hh>8
de crédit partielle	D:f@
de crédito	.oN1
de crédito aplicada	E8m:
de crédito parcial	I?bF
de crédito por	=ZW8
de cuenta	B^@T
de cuota	?^[3
de cursu	X<RE
de dag	;IMa
de dag nadat	IM@a
de dag van	GMc<
de dato	E;=e
de deceso	^JM@
de demora	9@NZ
de denuncia	D?;d
de derde	GJ>a
de descuento	4HXP
de desistimiento	KLg6
de deuda	84aJ
de deurwaarder	GK?a
de deux	CE7j
de devolución	=JSR
de devolución #	JEg7
de devolución del	GCi4
de diciembre	7<VW
de domiciliación	/GbQ
de domiciliación :	HMc=
de domiciliación de	=LfD
de domiciliación rellenar	KM^?
de domiciliation ?	KLa?
de donación	>a;E
de donativo	BcA:
de door	fG;A
de door u	fG;A
de dos	DCi8
de dos cuota	DDdE
de dossier	6Oc@
de dossier offert	D?h7
de douane	EbC?
de durée	IAaA
de décembre	<B:j
de déplacement	Va?;
de eerste	bBGE
de eerste op	jI><
de eindafreken	=GcA
de emisión	AKIb
de empresa	eM;B
de enero	[F4W
de enero a	ALKb
de enero de	OG;]
de enero el	JNe<
de enero se	dND=
de envío	6CdM
de envío zero	;Df@
de esta	kL:7
de esta factura	m@@-
de este	d[?>
de este año	UWM:
de este trimestre	TCT<
de expensa	I9X_
de factura	2^[1
de factura anterior	>HbA
de factura en	KI@^
de facturation	@NBe
de facture	4eN@
de factuur	K?VT
de factuur van	>:Qa
de factuur zelf	I>UV
de faire	aIO<
de faire un	aJG;
de familia	C8aS
de febrero ;	6IaT
de febrero de	^D2O
de fondo	Y@UC
de fondo recibida	:H<g
de formation	aIEA
de frai	2i?D
de frai de	?][1
de février	LAg?
de garage	MG^8
de garage rechtstreek	bJ=G
de garantie	O3WP
de garantie :	ABe?
de garantie ne	ABi9
de garantía	T?XD
de garantía a	@HaA
de gast	WCS7
de gasto	FEe;
de gemeente	f5R3
de gemeente betaalt	iA@6
de gemeentelijke	=ZZ7
de gestion	A@XR
de gestorneerde	[IR=
de gestorneerde contributie	[IR=
de glace	aKR;
de glace :	aKR;
de goede	JaC=
de hacer	6KhA
de heer	;@;k
de hele	Y<TC
de helft	-Br:
de hogar	UM;]
de honor	FaB@
de hugo	cF;E
de huur van	XF9W
de incasso	WCa4
de incasso gaat	DNc?
de incasso is	aKBH
de incasso loopt	NOa@
de incasso teruggeboekt	=HUW
de incasso van	cAP7
de iva	F@Cb
de janvier	?E6g
de juin	_KD@
de juiste	<d@?
de julio	U?>S
de julio de	SF=W
de junio	XTU<
de junio de	=DEe
de junio y	^XP/
de justice	BA>g
de kachel	F]@J
de kas	7HBf
de kassa	c@S3
de klant	+Ph7
de kliko	WL^6
de koper	@FTS
de kosten	,O^I
de kosten daarvan	@<7h
de kosten niet	J/dU
de kosten van	F@n/
de kosten zijn	6aXA
de kroon	aJFA
de l'aide	ABd=
de l'an	]F@F
de l'association	G_?D
de l'avis	@DKa
de l'avis :	CKBb
de l'eau	?=?h
de l'enfant	GMBa
de l'impôt	MFa5
de l'impôt restant	MFa5
de l'élève	AG?c
de l'étude	CJ?d
de la #	?Ga9
de la aseguradora	LI0h
de la carte	fF6V
de la casa	:aCE
de la commande	aHD@
de la compañía	XI<X
de la consommation	8@aI
de la cuenta	8JaD
de la cuota	<>i=
de la declaración	T?Z4
de la entidad	FCb;
de la factura	GWX;
de la facture	D@]M
de la familia	9Li=
de la famille	4Kl<
de la fecha	?K^E
de la fianza	m=8?
de la línea	_G>D
de la matrícula	_EQ9
de la mutuelle	gC3K
de la notification	I?aI
de la nómina	_EQ9
de la pensión	oB=0
de la prochaine	<NeE
de la póliza	<S]@
de la renta	9T:a
de la tarjeta	REY>
de la tasa	EcE=
de la totalité	HWR<
de laatste	Iff*
de las	%KhS
de lectura	;9fG
de ledenvergader	>ABd
de ledenvergader is	BFCb
de leverancier	:J:f
de linde	ECCa
de llav	4@Ld
de lo	ABHa
de los	?3aM
de los que	?KaG
de loyer	G@g0
de loyer :	EFa:
de léo	bIL7
de ma	JL@_
de maand	fF:F
de machtig	D3Ma
de machtig die	[I;W
de mai	NG[=
de main	CCCa
de mantenimiento	[>6X
de mars	f?V%
de mars :	^IP6
de marta	TGX?
de marzo cargaremo	BHa?
de marzo de	]B8K
de marzo y	aE<E
de mayo	]XI8
de mayo de	V;4T
de mayo y	CEg:
de mes	aJI;
de mme fauvignac	PLW>
de mme lacroix	UHW>
de mois	XKY>
de monteur	AKh6
de multa	C>U^
de mutualiteit	]IV<
de más	:<a[
de naheff	<fQ2
de namur	f<<=
de nieuwe	a=CR
de no	86Kb
de no hacerlo	FG?b
de no regularizar	KKd:
de non présentation	JRX8
de nota	a6EY
de nota is	_V<O
de nota van	Y4QR
de notariskosten	_AL=
de notaría	aEG;
de notre	<SVJ
de notre facture	LYQ?
de notre note	C?d>
de nous	2NcL
de nous en	A[Y7
de nous verser	BId9
de nouveau	D<o5
de novembre	RI5_
de noviembre	K?D^
de nuestra	DFDa
de nuevo	2<f>
de obra	8NMY
de obra #	EE@e
de officier	E[R<
de officier van	E[R<
de oficio	^^9=
de oficio con	bCA@
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?I^K
de opdrachtgever	D=_K
de ortodoncia	;d;J
de oude	B<_H
de ouder	QEc5
de ouderbijdrage	bFN-
de ouderbijdrage voor	aFJ5
de overige	=Ai7
de pagar	4<kD
de pago :	aDZ9
de pago la	JIaA
de pago no	Z;DT
de pago que	BLg6
de pago y	Pa6J
de paiement :	fFF>
de paiement anticipé	JJi5
de paiement du	HaN>
de paiement et	_4W9
de participación	HGHa
de participación #	HGHa
de patiënt	0<bR
de patiënt :	CLd;
de payer	6>M]
de plaat van	ECa?
de plazo	<Ps*
de plazo :	JJc?
de plazo así	<[X>
de plus	>c?E
de port	:>WY
de port zero	;Ci6
de post	?CL]
de poste	?Ai6
de praktijk	N39m
de premie	L<j8
de premie kan	KLk2
de premie wordt	hF@:
de proforma	KLaA
de propietario	Y=8Z
de proximité	AJg8
de prueba	Ha;K
de prélèvement	]?a1
de prélèvement #	SHa<
de prélèvement :	fJ_.
de prélèvement à	6KXa
de punto	3BRY
de quatorze	IIf9
de quatorze jour	IIf9
de que	:D6q
de quien	aK@D
de rappel	>9Cd
de receptie	aEZ1
de recett	Ed=B
de recett annulé	Ed=B
de recette	8Hb4
de recette annulé	Ir,E
de recette est	Jc?J
de rechter	B@UT
de recibo	2^>S
de recibo pendiente	IEg8
de recibo sin	GcA?
de recouvrement	S@OO
de recouvrement :	GIBa
de regant	GADa
de rejet	7S]H
de rejet de	;Dl1
de reken	_4AQ
de reken gaat	bMAC
de reken van	aD7N
de relance :	J]=N
de remise	GCaI
de remise gracieuse	H?d;
de rent	SDV=
de rent :	SDV=
de reserva	?5cT
de reserver	7Zg-
de reserver is	K]H@
de rest	/?[T
de rest komt	;@l5
de resterende	=ZJM
de resterende schuld	D^T:
de retard	,RXR
de retard :	78Ie
de retard de	@IVQ
de retard zero	AFf4
de retenue	9ESX
de retenue sur	9ESX
de rien	aEDC
de règlement	L>[I
de référence	G@@c
de régler	6?lH
de régler #	FNa=
de régler celle	M@aK
de régler la	9Ik<
de résiliation	B?RW
de résiliation pour	JCa?
de rôle	EGHa
de saldo	9HbK
de sancion	EEfB
de sangre	B?Bd
de scolarité	?F@c
de seguro #	HH<e
de septembre	?If:
de servicekosten	ZDO@
de servicio	B><g
de ski	dGA<
de socio	fB9D
de soin	A?Bc
de sortie	;DBe
de staat	^C<H
de su	^6SC
de su caja	SLX?
de su cuenta	eCR"
de su declaración	QN;a
de su factura	>NfC
de su fianza	cG@?
de su nómina	C;e0
de su pago	RCW3
de su pensión	aEO;
de su póliza	R@a7
de su seguro	TI6a
de sus	X9YE
de sus derecho	aAAB
de sustitución	XN=W
de séjour	SD9^
de tarifa	Aa<E
de taxe	VV6P
de tegenpartij	cH?@
de tegenpartij betaalt	aMAG
de termijnen	NL]?
de tier	:Bl3
de tier payant	;Gd?
de tout	b>2I
de travaux	8Ag=
de trop	DbBA
de tráfico	A:VY
de tu	nD70
de tva	^;BM
de tweede	Q8i@
de universiteit	NMa;
de vecino	EIa@
de vencimiento	JJEa
de venta	CBBa
de verenig	c=E.
de vergoed	6Ep,
de verhuurder	PYS1
de verhuurder betaalt	d==H
de verkoopopbrengst	_IM?
de versement	PL]<
de verser	>CZS
de vervaldag	aIGF
de verzeker	9Cr3
de verzekeraar	i?C5
de verzekeraar heeft	aBK=
de verzekeraar van	eH:A
de viaje	aBI?
de virement	LD;b
de volgende factuur	JKaB
de volledige	i>99
de vorder is	dZ4>
de vorige	96s9
de vorige factuur	6KmA
de vos	J4J_
de vos paiement	aIG<
de votre	e9KE
de votre abonnement	GJg:
de votre banque	EIh8
de votre carte	RAi%
de votre compte	_DZ)
de votre confiance	N=GZ
de votre dossier	@LUV
de votre part	i;I:
de votre règlement	DCaA
de waarborg	^I<S
de waarborgsom	V<[5
de website	?J?c
de wederpartij	MGZ=
de werkgever	bF>?
de winkel	a<>C
de woningcorporatie	aLQ9
de woningcorporatie betaalt	aLQ9
de zaak	4PZY
de ¤	Na9Z
de ¤ #	Na9Z
deadline	1JCl
deadline :	@NLb
deal	kCB3
dear	@??v
dear _ and	HGCb
dear mr	GIIa
dear parent	EHHa
dear tenant	DJCa
debe _ usted	FIe;
debe _ ¤	^E;X
debe abonar	MTd+
debe abonarlo	@Ie?
debe abonarlo en	DLaD
debe nada	fL7&
debe pagar	:Hp1
debe pagarla	IKa=
debe pagarla usted	IKa=
debeka	aGR;
deberá	:;^N
deberá _ ante	HG_@
deberán	FLh9
debit	uAP.
debit #	hE<9
debit :	dBS6
debit : #	nM53
debit : ¤	nL5:
debit ?	WLU?
debit _ #	~C4%
debit _ :	UDf-
debit _ ask	@JMW
debit _ be	cO>D
debit _ bill	dH;P
debit _ cheque	2NmF
debit _ credit	INb@
debit _ do	]DT6
debit _ first	cOI;
debit _ for	VMa5
debit _ has	FJeC
debit _ held	OG^;
debit _ not	K9@^
debit _ on	aMe0
debit _ please	@GZP
debit _ return	HLj5
debit _ save	FNaA
debit _ set	HJn/
debit _ the	hKa)
debit _ up	HIj2
debit _ us	=L_K
debit _ will	5MhC
debit _ with	VI]4
debit _ you	CLaE
debit _ your	dFR7
debit account	dL?A
debit and	FNaA
debit and save	FNaA
debit automatically	dJ=I
debit bounc	VMZ?
debit bounc we	VMZ?
debit call	KNa?
debit call us	KNa?
debit cancell	EIi:
debit cancell by	MOa@
debit card	=Ko4
debit card cheque	2NmF
debit customer	W:Y9
debit customer will	>MaE
debit date	hJ=:
debit date :	bJ>A
debit direct	_EN>
debit does	LIp3
debit does not	LIp3
debit for	eL?>
debit from	aLGD
debit from your	^MO?
debit guarantee	CNbC
debit held	?NaC
debit instruction	TEi,
debit instruction for	VMa5
debit instruction has	FJeC
debit instruction held	THW>
debit is	9JPW
debit is the	HNe<
debit of	bB4V
debit of #	]E9X
debit of ¤	RI@[
debit on	eJL:
debit on #	^IW9
debit on the	bOCB
debit or	INb@
debit or credit	INb@
debit order	nJC2
debit payer	TDT)
debit payer :	HJ]1
debit please	YGU;
debit please do	dH<C
debit return	>JRT
debit so you	KN]<
debit start with	VI]4
debit the	eL>D
debit to	jI=7
debit to your	fIC8
debit was return	HLj5
debit we	8LK_
debit we'll	9Ol>
debit will	]LQ<
debit with	>NXU
debit with us	>NXU
debit you	ENaD
debit your	fNF?
debit ¤	aL<U
debit ¤ #	aL<U
debita	a>9Q
debita _ su	bLG;
debita de	S><Z
debita de su	bLG;
debitada	eN@=
debitará	jK@;
debitará _ su	bNBE
debitará de	bNBE
debitará de su	bNBE
debito _ #	YAZ<
debito _ di	?GCa
debito _ ora	CEa=
debito di	;KaV
debito residuo	:<9g
debito zero	e>:I
debito è	Q>LU
debito è di	?GCa
debito è ora	CEa=
debitore	9FKc
debt	9RZE
debt _ #	@ICe
debt _ off	]RA=
debt and	L^@I
debt off	F[Y5
debt written	]RA=
debt written off	]RA=
dec	DB8j
dec #	M?:]
dec # #	=DDi
dec _ #	<DBk
dec _ you	IMe9
dec thank	INf7
dec thank you	INf7
decade	Gl3P
decaduto	@hN/
december	?C;q
december #	KD8g
december # #	KCCa
december # and	CKMa
december :	TE4Z
december : ¤	KE5b
december _ #	L?1k
december _ and	CKMa
december _ is	L<aG
december _ we	>L^U
december _ ¤	HE3g
december and	>?Fj
december is	?@_E
december ¤	=I;h
december ¤ #	=I;h
deceso	^JM@
decid	ETZ>
decid _ to	IUU@
decid not	IUU@
decid not to	IUU@
deckt	r2D"
deckt _ betrag	cK:E
deckt _ rechnung	_=L2
deckt die	Z>S3
deckt diesen	cBB=
deckt diesen betrag	cK:E
deckt nur	>IaH
deckung	Y6c6
deckung zurückgegeben	IMaA
declan	D@Aa
declar	F=Ic
declaración	FV@[
declaración :	3IXU
declaración _ la	;[=W
declaración de	;[<X
declaración de la	;[=W
declaratie	P_S0
declaratie _ aan	UHW>
declareren	a@Q.
declareren _ behandel	]JM?
declareren deze	]JM?
declareren deze behandel	]JM?
declin	"1|@
declin _ #	+@j@
declin _ pay	@Le>
declin for	BLd>
declin jan	BL;e
declin jan #	BL;e
declin so	EMf9
decorsi #	KKb?
decorsi # giorni	KKb?
decorsi _ giorni	KKb?
decorso	EHCa
decreto	8cAF
decreto ingiuntivo	B>WP
dedotta	@@g=
dedotto	a8T7
dedotto dal	k:49
deducible	_B[4
deducido	_:S>
deduct	j>X+
deduct _ source	aH?A
deduct _ the	MGe7
deduct _ your	lEE0
deduct at	aH?A
deduct at source	aH?A
deduct from	iDT&
deduct from the	MGe7
deduct from your	lEE0
deductible	=HJc
deduction	e6a.
deduction :	eI7?
deduction _ #	.JLa
deduction _ source	:Di8
deduction at	:Di8
deduction at source	:Di8
deduction cover	ZD_7
deel	.+~<
deel _ #	9NfM
deel _ de	:KgC
deel _ het	?Hf8
deel _ u	@Fd>
deel _ uw	J;bB
deel betaald	1<o6
deel gecrediteerd	;8m6
deel terug	FKd<
deel van	=Fi5
deel van het	?Hf8
deel voor	J;bB
deel voor uw	J;bB
default	@C;g
defaulter	AKJb
defendant	@ABd
defendant :	BCCc
definitieve	?7hA
definitiva	98hE
defunto	R=PQ
degenza	DAEa
degli	O/IY
dei _ #	8<Em
dei _ :	BDbA
dei genitori	^=IH
dei lavori	A[^2
dein	V;;]
dein _ die	DLe9
dein lehrbetrieb	VHQ;
deja	?aLC
deja _ efecto	DbH9
deja sin	DbH9
deja sin efecto	DbH9
dejada	GcA?
dejada _ efecto	GcA?
dejada sin	GcA?
dejada sin efecto	GcA?
dejó	YAU6
dejó de	8Lj;
dekken	gGC.
dekt	w4<"
dekt _ hele	m>53
dekt dit	nE22
dekt het	e@=<
dekt het hele	e@=<
dekte	bC?@
dekte _ hele	bC?@
dekte het	bC?@
dekte het hele	bC?@
dekten	ZCO6
dekten _ verbruik	WEP<
dekten het	_EH9
dekten het verbruik	WEP<
del #	=ULW
del # %	;SYH
del # al	AEOa
del # de	?OXP
del # dicembre	FD@b
del # febbraio	Fd<I
del # gennaio	f?O9
del # giugno	8i?;
del # maggio	WPT7
del # marzo	6CcO
del # novembre	FB>c
del _ %	;SYH
del _ ;	XT@R
del _ al	AEOa
del _ conductor	WCT:
del _ copre	5MaU
del _ de	ePBC
del _ del	O=h.
del _ di	Y:AX
del _ dicembre	FD@b
del _ en	UG=a
del _ febbraio	Fd<I
del _ gennaio	f?O9
del _ giugno	8i?;
del _ importe	B?cE
del _ in	9GhA
del _ la	^D9Y
del _ le	Cf9?
del _ maggio	WPT7
del _ marzo	6CcO
del _ no	=Yd)
del _ non	;Dl9
del _ nos	bFB=
del _ novembre	FB>c
del _ pasado	<Hf9
del _ per	ZGR6
del _ por	LG@^
del _ que	aC>O
del _ regalo	OJW=
del _ s	FFCa
del _ salvo	CFj6
del _ sanitario	K]O<
del _ sin	HSV:
del _ social	@GBa
del _ trimestre	E?ZO
del _ va	PLc@
del _ voluntario	]L?J
del _ y	Aa4]
del _ ¤	,Hu7
del asegurado	8@i:
del asegurado :	=Mn5
del ayuntamiento	[EJ?
del año	JOd=
del bajío	DDBa
del banco	B?M[
del bono	c?<B
del bono social	@GBa
del buono	OJW=
del buono regalo	OJW=
del campo	@IGc
del canone	E@UZ
del cliente	/TSV
del cobro	aV@D
del comprador	;CK]
del comune	e5EA
del comune di	]F?L
del condominio	]@3W
del contador	AG<f
del contatore	DC=i
del conto	[Df-
del contrario	cMD;
del contratto	=8m8
del coste	6[^>
del costo	BBd?
del credito	R8PW
del defunto	[IU5
del deposito	>Ie<
del deudor	GNaD
del dipendente	<LeA
del día	OGo#
del día #	OGn%
del envío	Ki9@
del estado	SCc=
del hogar	SGa6
del irpf	RY8U
del mandato	>Ge<
del mes	@:ZV
del mes de	WE=^
del mes pasado	<Hf9
del nido	OCW@
del otro	WCT:
del otro conductor	WCT:
del paciente	+?QZ
del pagamento	/[c-
del periodo	I;i6
del periodo voluntario	]L?J
del plan	fF@7
del precio	bAL4
del presente	HMCa
del primer	1HY[
del primer trimestre	1HY[
del propietario	5]VN
del próximo	6Kh=
del puerto	@EBb
del recibo	J6l0
del recibo :	U<a%
del saldo	>Fh9
del segundo	^F8[
del segundo trimestre	bG;N
del seguro	e;0L
del semestre	cH@=
del servizio	YEU<
del servizio sanitario	PEV@
del ssn	hG9:
del sur	>@@e
del titular	^93U
del trabajo	a=V2
del tratamiento	CG?a
del tratamiento de	CG?a
del valle	FFEb
del vehículo	eF?:
del veicolo	=Dg9
del último	KCj3
delen	?>Ae
delet	>eD:
delinquent	@C<g
delinquent after	ADEa
deliver	9G=i
deliver #	@MHb
deliver # #	ANKa
deliver _ #	@KIb
delivery	H@G_
delivery :	aIN9
dell'addebito	?Dg>
dell'agenzia	FId;
dell'anno	YH:]
dell'app	aDK?
dell'art	D@VS
dell'art #	D@VS
dell'art # dpr	HCaA
dell'art _ dpr	HCaA
dell'assicurato	6D^M
dell'assicurazione	iH85
dell'assistito	DCf9
dell'assistito _ #	:JdB
dell'assistito ¤ #	:JdB
dell'autorità	<C<f
dell'avvenuto	I@b>
dell'avvenuto pagamento	I@b>
dell'avviso	B@MZ
dell'azienda	cA=B
dell'ente	jF<1
dell'idraulico	>Ci6
dell'inquilino	7Ef<
dell'intero	=gK4
dell'ospite	3Dj>
dell'ufficio	>aT;
della	B@bO
della _ #	@LXK
della _ :	X?LQ
della _ banca	<LeE
della _ di	2GV_
della _ elettronica	HEe@
della _ n	Gb@E
della _ non	A@f?
della _ per	;K]U
della _ precedente	^8O3
della _ verrà	bM>K
della _ è	XBV@
della bolletta	Y5OL
della bolletta precedente	_;I;
della cartella	EaE@
della controparte	eJ?=
della famiglia	8MeD
della fattura elettronica	HEe@
della fattura n	NaEI
della luce	cI<B
della polizza	^A:J
della prestazione	EDn/
della rata	7IbG
della retta	<aXD
della ricevuta	;ATW
della spesa	>H[T
della sua	2CaO
della tari	JL^?
della tassa	HZJ>
della visita	9Bk7
delle	9/mC
delle _ già	IKbB
delle _ precedenti	GLd9
delle bollette	AJm.
delle bollette precedenti	GLd9
delle entrate	:D]U
delle rate	EAf<
delle tasse	aJB=
dello	Z=GS
dello stato	VEX<
delma	i?+T
delta	T;[=
deltour	bCBH
delà	7=Di
delà _ #	JOj4
delà de	IMe=
delà de #	JOj4
dem	^4OM
dem #	=AWW
dem _ #	@D8j
dem _ :	;Fr1
dem _ am	hJ>?
dem _ der	>Ec>
dem _ des	YWH8
dem _ die	JLc>
dem ihnen	aIEE
dem konto	:DTV
dem konto der	BIe9
dem nächsten	[CT5
dem uns bekannten	@LI_
dem vorjahr	4@h<
demand	"XOP
demand _ money	BHa:
demand _ payment	CM^6
demand for	=Ib7
demand for money	BHa:
demand for payment	CM^6
demand notice	G>d=
demande	0Mj>
demande _ de	DNbD
demande _ la	EGb@
demande _ paiement	@c]%
demande _ remise	H?d;
demande de	3Zb<
demande de paiement	@c]%
demande de remise	H?d;
demande écrite	JLAa
demander	>CaH
demandez	;BaM
demandez la	KLa?
demandé	Nc>D
demandé _ la	ML?_
demandé à	GZ;W
demeure	62WR
demeure de	FI9g
demora	/0R^
demora _ #	?B4k
demora zero	74s.
demá	9NgG
den #	6>Ao
den _ am	L@:b
den _ auf	8UOV
den _ bereit	cH=M
den _ betrag	hE?1
den _ bitte	:;N[
den _ buchen	PL@T
den _ der	@Dm5
den _ diesmal	INf8
den _ enthalten	UEZ8
den _ fristlo	JJ<c
den _ für	YST4
den _ haben	a[D2
den _ im	@FEa
den _ in	WH]6
den _ nach	GJaG
den _ nicht	+XeC
den _ rechnungsbetrag	=cEA
den _ rechtzeitig	]HU:
den _ selbst	IMa?
den _ so	M@h7
den _ tagen	cS@C
den _ trägt	WFb/
den _ vollständig	l@2;
den _ vom	@WSE
den _ von	lR5A
den _ zahlen	3Km7
den _ zahlt	VHQ;
den _ ziehen	bMH?
den _ zur	>CMZ
den _ zwischenzeitlich	KDbD
den auftraggeber	JCa=
den auftraggeber bitte	JCa=
den beitrag	aPAG
den beitrag für	YX;E
den bescheid	CWa3
den bescheid vom	EWV;
den betrag am	aMF?
den betrag haben	U^=;
den betrag in	RIa7
den betrag nach	GJaG
den betrag nicht	=[_*
den betrag von	aIJI
den betrag zu	_G<S
den betrag zwischenzeitlich	KDbD
den eigenanteil	JN_@
den hund	X<=a
den jahresbeitrag	EGaB
den kassenwart	9Ji7
den kredit	JDgB
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	i><8
den mindestbetrag	DFf;
den monatsbeitrag	ZJR@
den nebenkosten	UEZ8
den nebenkosten enthalten	UEZ8
den neuen	AIh9
den nächsten	eT<<
den nächsten tagen	dT=<
den rechnungsbetrag	d9LA
den rest	8FaJ
den selbstbehalt	WHR?
den strom	>HVY
den verbrauch	TBS=
den versicherer	[K:Z
den vertrag	G?F_
den vollen	Q^E?
den vorgang	F_>O
den weg	GKb>
den weg zur	GKb>
den zoll	@a8P
denegada	*4~(
denegada por	?Dg4
denegado	+Aw6
deni	)8w4
deni claim	0Ek?
denise	DE<c
denplan	XJT;
denplan _ payment	XJT;
denplan monthly	XJT;
denplan monthly payment	XJT;
dent	?>Bf
dentaire	@N;a
dental	<D>q
dentistry	DEEa
dentro	4VIX
dentro _ los	?E7j
dentro _ plazo	=_c4
dentro de	4[PN
dentro de los	?E7j
dentro de plazo	=_c4
denuncia	87Qa
departamento	M=<b
departamento de	N==a
department	[80b
department for	CIcI
department of	Z;6a
dependencia	>HSW
deportivo	>a;F
deposit	E:YZ
deposit #	=MGc
deposit # %	@OJa
deposit :	^G5a
deposit : ¤	^G5a
deposit _ #	3G]U
deposit _ %	@OJa
deposit _ :	DLl3
deposit _ balance	AJe8
deposit _ hold	WM[=
deposit _ not	GMg7
deposit _ the	_LC@
deposit _ with	<JcF
deposit _ ¤	:<aQ
deposit held	P@a=
deposit held ¤	;Dg<
deposit is	BIb>
deposit paid	<JYS
deposit receiv	,CiQ
deposit receiv ¤	5Cn4
deposit we hold	WM[=
deposit ¤	1IbG
deposit ¤ #	1IbG
depositar	BLHb
deposito	K8n7
deposito _ :	aJN?
deposito _ non	DEaF
deposito cauzionale	Q<g3
deposito cauzionale :	aJN?
deposito cauzionale non	DEaF
depositó	aK@B
depot	FM?a
dept	?;Bd
depto	@DDf
depto #	@DEe
depui	09Zf
depui _ #	>C?f
depui _ la	=DeC
depui le	>C=h
depui le #	>C?f
depósito	WD^.
der #	^97S
der _ #	^T'Z
der _ :	Tg/G
der _ ab	cIL9
der _ abgebucht	@Ld;
der _ abgezogen	eG=:
der _ am	KB4e
der _ befreit	Id_1
der _ beginnt	INaC
der _ bei	@DWT
der _ beitrag	ZF;X
der _ betrag	NTT<
der _ bezahlt	]AQ@
der _ bleibt	;FVV
der _ der	99Mc
der _ die	<9iB
der _ einbehalten	iB8:
der _ ergibt	ZCV;
der _ für	9@=k
der _ geht	dHN3
der _ hat	6[VA
der _ ihr	AKg:
der _ in	]A>O
der _ ist	PHc7
der _ konnte	AKGa
der _ liegt	fH>8
der _ läuft	HB<a
der _ möglich	/Ei<
der _ nicht	/4Ma
der _ rechnung	B:w.
der _ verrechnet	O;[.
der _ vollständig	RCa8
der _ vom	=TSL
der _ von	[<;a
der _ wegen	HBbD
der _ werden	?MaI
der _ wieder	;LaN
der _ wird	SaE=
der _ wurde	QWR>
der _ zahlung	IHaA
der _ zu	<>j?
der _ zur	cA?C
der _ zurück	>ANX
der _ zurückgegeben	?Lg>
der _ übernimmt	T6QL
der _ übernommen	bB>@
der abbuchung	JK^?
der abholung	aG[5
der antrag	GEc@
der antragstellung	dD;?
der app	]DN9
der arbeitgeber	9En3
der bank	;=^S
der bank zurückgegeben	?Lg>
der bankeinzug	SI]>
der beitrag für	>CDe
der beitrag wird	W^A8
der bescheid	AZV:
der bescheid vom	CT[1
der bescheid wird	KR[:
der betrag abgebucht	@Ld;
der betrag bei	BDc?
der betrag wird	UEY1
der betrag wurde	iC7C
der bis	MKa@
der buchung	];X8
der einspruch	B;aM
der einzug	@Kh4
der erste	O@9d
der frist	JId=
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
der jahresbeitrag	_G;I
der kasse	i4H/
der kassier	a@@P
der kaution	V>b,
der kaution einbehalten	aG?B
der krankenkasse	:AN[
der krankenkasse nicht	;AKa
der kurs	N@YI
der kurs ist	PJa:
der käufer	VEU=
der kündigung wegen	HCc<
der letzten	@GQW
der mandatsreferenz	aKFA
der miete	MJZ@
der mieter	1Gl8
der mitgliedsbeitrag	O_J3
der mitgliedsbeitrag wird	Ga@:
der neue	K@a?
der neue betrag	K@a?
der nächsten	G<m0
der nächsten rechnung	DCh;
der pension	VDa>
der posten	HZN?
der rechnung vom	I=OW
der rechnungsbetrag	ZOO4
der rechnungsbetrag wurde	QVO6
der rente	bGB>
der rest	5IWZ
der rest ist	9Mi=
der rezeption	iLB5
der rückseite	O>WK
der semesterbeitrag	?En/
der stadt	@F=c
der verein	W=T;
der verein übernimmt	W=T;
der vereinsbeitrag	XHT?
der vertrag	?<Gc
der volle	BYW8
der vorschus	F@WO
der vorstand	;U<Z
der vorstand hat	CbB<
der wasserhahn	FI?a
der werkstatt	9ATW
der widerspruch	A9UR
der zahlung	7AQZ
der zuzahlung	A^P<
der ögk	R>Z5
der überweisung	IM?a
derde	EC;e
derdebetaler	o?65
derdebetaler :	o?65
derdebetaler : het	bN@H
derdebetaler _ het	bN@H
derdebetalersregel	N.j&
derdebetalersregel toegepast	lE1A
derecho	F8Ha
derecho _ autor	]?V5
derecho de	G8H_
derecho de autor	]?V5
deren	:Ih<
dernier	J5aK
dernier _ reçu	>KCc
dernier avis	JF3l
dernier jour	^K;Q
dernier paiement	CH5l
dernier rappel	B9b?
dernière	OFi:
dernière _ à	CHaB
dernière facture	8?mA
dernière échéance	>G^K
derrama	b3?L
derrama _ #	W@:N
derrama _ ascensor	XHa?
derrama _ el	AFDa
derrama _ la	VAT8
derrama ascensor	?LKa
derrama de	Q?OQ
derrama de la	VAT7
derrama del ascensor	XHa?
derrama para	AFCa
derrama para el	AFDa
derzeit	FEEa
des	??Qb
des #	@B9h
des _ #	6Z?a
des _ :	-Q^E
des _ d'inscription	>_M<
des _ de	9AP^
des _ der	E:i8
des _ du	EI?a
des _ haben	8Fi7
des _ ist	0Hq5
des _ vor	JFd:
des _ zahlt	LJ]?
des _ à	>CVR
des ausweis	A?e=
des charg	@Za4
des class	aIC?
des class vert	aIC?
des copropriétair	JM?a
des dons	BcB<
des droit	>_M<
des droit d'inscription	>_M<
des famill	AFCa
des frai	O@H[
des frai de	?HYN
des parent	aKH=
des somm	>BTQ
des somm à	>BTQ
des unfallgegner	^FN9
des unfallgegner zahlt	LJ]?
des verfahren	V9NK
des widerruf	LDj6
des érabl	FHFa
desatasco	TG[7
descontada	m7I1
descontada _ ayuda	>Ko/
descontada de	jE1<
descontada la	1Hv+
descontada la ayuda	>Ko/
descontado	w9E#
descontado :	<KaE
descontado : #	<KaE
descontado _ #	<KaE
descontado _ la	kC89
descontado _ nómina	_E=D
descontado _ saldo	<NdJ
descontado _ su	bK=B
descontado de	vB-2
descontado de la	kC89
descontado de su	bK=B
descontado en	_E=D
descontado en nómina	_E=D
descontado su	<NdJ
descontado su saldo	<NdJ
descontar	/Iq8
descontará	mG8=
descontará _ la	gJE9
descontará _ su	eJ>C
descontará de	nH<6
descontará de la	gJE9
descontará de su	eJ>C
description	;:<k
description _ price	BEBa
descrizione	B>>d
descuenta	d<K4
descuenta _ nómina	aAK?
descuenta _ su	ZGO>
descuenta de	aDK:
descuenta de su	ZGO>
descuento	a%CY
descuento _ #	C=SV
descuento _ la	<Li<
descuento _ nómina	nC8*
descuento _ pago	?HSS
descuento _ planilla	gAD-
descuento de	?H@a
descuento en	_HK9
descuento por	Y,aB
descuento por planilla	gAD-
descuento vía	hE;6
descuento vía nómina	hE;6
desde	7OEe
desde _ #	Ea8S
desde _ fecha	LOb>
desde el	EP1b
desde el #	G]9O
desde enero	9Lm3
desde la	<BVS
desde la fecha	LOb>
desea	>HSW
desestima	HCaE
desestima _ recurso	HCaE
desestima su	HCaE
desestima su recurso	HCaE
desestimada	DEj4
desestimado	F7g?
deshalb	6bT=
deshpande	DAFa
desistimiento	8jT+
desistimiento _ no	9n56
desistimiento aceptado	@h9<
desistimiento aceptado no	@h9<
desististe	<[X>
desististe _ de	<[X>
desk	S7MS
despacho	AF:f
despatch	KQZ@
desplazamiento	@>Be
despué	H-XW
despué _ #	C:bE
despué _ su	P@RK
despué de	W2Aa
despué de su	P@RK
despué del	=:i@
despué del #	C;f@
despué el	BIc<
dessou	@4ZX
dessu	NBAa
dessu _ espèc	YKP>
dessu en	YKP>
dessu en espèc	YKP>
destinatario	A3ZT
destinatario :	>C;h
destinée	@h3=
destinée au	Db8@
destra	FJAa
destroy	Bj>7
detach	>>QV
detach _ return	GE@b
detach and	GE@b
detach and return	GE@b
detail	67Na
detail _ you	JAd>
detalle	V<4f
detratta	(>x8
detratto	2Br:
detratto _ questa	=KaG
detratto il	AHaD
detrazione	44bK
dettaglio	@:;c
dette	MdD>
dette est	iC7:
deuda	XeA5
deuda :	+3XP
deuda : ¤	/6aJ
deuda _ :	q.K#
deuda _ de	HQ-h
deuda _ en	=aJ4
deuda _ no	;USK
deuda _ por	Ph63
deuda _ ¤	/6aJ
deuda anterior	*0hG
deuda condonada	*s10
deuda condonada por	=e<@
deuda es	>F<d
deuda extinguida	Va=8
deuda extinguida por	Va=8
deuda pendiente	Z(b%
deuda pendiente :	c<E;
deudor	R5b7
deudor :	a6;N
deurwaarder	GK?a
deutsche	=DEg
deux	<@Jm
deux _ :	DM;f
deux _ sur	iB2D
deux ans	HG=a
deux fois	7L_>
deux fois :	IM<d
deux mois	FH8g
deux reçu	U=[1
deuxième	eE;E
devant	CCaD
devant _ tribunal	IDa@
devant le	CCaD
devant le tribunal	IDa@
deve _ entro	DNCc
deve _ niente	T]@E
deve _ nulla	Z:IN
deve _ ¤	R<Z=
deve fare	S8a6
deve incassare	UIX>
deve pagare	OW@V
deve versare	V<HW
deve versare ¤	BAgI
devez	N]S8
devez _ #	4BcG
devez _ rien	Q^=?
devez encore	>HUQ
devez encore #	>HUQ
devez payer	KNb=
devez plus	XR@F
devez plus rien	XR@F
devez rien	P^=1
devi	3WMW
devi _ #	88gA
devi _ le	==aD
devi _ ne	Li=4
devi _ vaut	Lc??
devi accepté	=<aH
devi accepté le	>>bC
devi gratuit	I@7d
devi ne	Lc??
devi ne vaut	Lc??
devient	R4XO
devient exigible	?9RZ
devolucion	C:J]
devolucion de	D@o-
devolución	H>RU
devolución #	@;aQ
devolución # ¤	JEg7
devolución _ #	77eD
devolución _ irpf	aAG<
devolución _ recibo	B<q1
devolución _ ¤	JEg7
devolución de	U:a/
devolución del	U>b1
devolución del recibo	F@l3
devolver	aa="
devolver el	9Dn:
devolverá	GDh8
devono	3Kr:
devono utilizzare	3Kr:
devuelta	7D0q
devuelto	"cr8
devuelto #	FAi5
devuelto _ #	F/l5
devuelto _ por	AEe;
devuelto _ recibo	2CgI
devuelto _ su	"cfU
devuelto el	@;_N
devuelto el #	W;@[
devuelto el recibo	2ChG
devuelto por	&6d_
devuelto por su	):iX
devuelto vto	6;m3
devuelto vto #	6;m3
deze	_ZH7
deze _ :	s>,J
deze _ ?	I>=d
deze _ al	^IO;
deze _ alleen	i9>@
deze _ betaalt	?MeD
deze _ binnen	dJF8
deze _ en	=J?f
deze _ in	Gi5A
deze _ is	Xp7-
deze _ komt	B@e=
deze _ maar	DaD<
deze _ niet	/PbF
deze _ nog	,Gr>
deze _ rechtstreek	lC4=
deze _ staat	o931
deze _ te	q74;
deze _ telt	Ed;G
deze _ u	aQC=
deze _ vervangt	8(|,
deze _ voor	V@?Y
deze _ was	FYT;
deze _ zelf	9D]M
deze aanslag	;dV2
deze aanslag is	SO=V
deze aanslag niet	9aV.
deze afreken	JaS=
deze behandel	MDc1
deze behandel niet	DFe8
deze betal	dK<E
deze bon	@@Aa
deze brief	8U=a
deze brief is	Fa;F
deze declaratie	UHW>
deze eindafreken	cb:0
deze factuur	aIFJ
deze factuur :	^A8Y
deze factuur als	BJ=a
deze factuur is	ZbB,
deze factuur vervangt	<,w/
deze herinner	KEgA
deze herinner als	KEhA
deze keer	S=j.
deze keer niet	]>Q<
deze les	a6Z/
deze licentie	TLW?
deze maand	WaL;
deze maand :	gH=>
deze maar	HbD9
deze mag	GaG>
deze niet	_S@E
deze nota	^WH7
deze nota betaalt	?MeC
deze nota is	[a9C
deze nota niet	5AiF
deze nota zelf	=Fn1
deze reken al	_LK<
deze telt	ECaA
deze termijn	?HcB
deze vorder	BaP>
dezember	637}
dezember #	:C6r
dezember :	XH<Y
dezember : #	XH<Y
dezember _ #	UC8a
dezember fehlt	DLb<
dezember ist	?LPZ
dgn	dKH:
dh	<C?h
dhr	A=Ce
di	?MLa
di #	L;TV
di # euro	8==k
di # mesi	CJ=e
di # ¤	aEY<
di _ :	a;NK
di _ a	OW8_
di _ addebito	bG^0
di _ al	<S=a
di _ alla	@EXS
di _ avviso	V>LO
di _ bolletta	c=EC
di _ c	C=bB
di _ che	FBd=
di _ con	@LDb
di _ considerare	HaN5
di _ da	%ah1
di _ dal	:NZP
di _ del	FW=Y
di _ della	U=ZG
di _ di	79S^
di _ diretto	>KQ]
di _ e	WA't
di _ euro	8==l
di _ fattura	[M?W
di _ fiscale	G:i:
di _ giorni	NM8g
di _ già	YEP=
di _ ha	=Fd@
di _ il	<?aV
di _ importo	]BM;
di _ in	I@aK
di _ l'importo	;G]M
di _ la	.@aW
di _ le	V]Z,
di _ legale	VEV;
di _ liberale	@g99
di _ lo	^H;T
di _ mese	eE2a
di _ mesi	AG<i
di _ n	;OWL
di _ nessun	Fa5P
di _ pagamento	/6pK
di _ parziale	G>dB
di _ per	;E]P
di _ pratica	@@f@
di _ priva	J>c?
di _ rata	e;JA
di _ respinta	@7h<
di _ sanzione	E5aO
di _ saranno	LL?^
di _ si	7KcI
di _ sollecito	FJa=
di _ somma	?aW2
di _ sono	ZX8F
di _ sopra	YHQ>
di _ tenerne	M^I>
di _ trimestre	V?V9
di _ versamento	]K7_
di _ zero	'+~'
di _ ¤	_8U?
di _ è	7HU]
di accredito	?[_3
di addebito	aBDB
di addebito diretto	>KQ]
di allacciamento	?YPG
di annullamento	@3v-
di annullamento in	NGaA
di annullamento per	DDa?
di aprile	FFg>
di attivazione	@MQ]
di autotutela	GDa@
di autotutela respinta	GDa@
di bolletta	>fA6
di bollo	:>Pa
di bonifica	;BFb
di cancellazione	ICaA
di chf	@]=S
di chf #	@]=S
di chitarra	Y4DX
di chiusura	JIg8
di chiusura da	LJ_@
di cortesia	F9UT
di cortesia della	IFbB
di cortesia priva	J>c?
di credito	GW^,
di credito #	V>X?
di credito a	Mb>J
di credito n	EFaF
di credito parziale	G>dB
di cui sopra	YHQ>
di dicembre	TA6a
di diffida	7<^M
di effetto	?k96
di emissione	7F^Y
di emissione :	FK>c
di erogazione	@g99
di erogazione liberale	@g99
di fattura	HCg9
di febbraio	;<q5
di fondi	BAeC
di gestione	;[OG
di gestione pratica	@@f@
di giulia	VEW8
di giustizia	X?OA
di giustizia a	YAT5
di incasso	IHaC
di lavoro	[2RE
di lite	_8X<
di maggio	b?P,
di marzo	caG%
di marzo è	hD:?
di mora	6YQH
di non	BW:U
di non considerare	HaN5
di non tenerne	M^I>
di notifica	??>f
di novembre	BG9h
di nuoto	Vd?8
di nuovo	7X[D
di ottobre :	UIY1
di pace	?VVF
di pagamento	E>UU
di pagamento :	bEU9
di pagamento n	CE:e
di pagare	>GK]
di parcella	;S:X
di preavviso	>@^I
di prova	?n63
di provvedere	GFJa
di quest'anno	ZX<8
di questa	hU?*
di questa bolletta	c=EC
di questa rata	WGS5
di questa somma	C^I<
di questo	_5N=
di questo avviso	V>LO
di questo sollecito	FJa=
di questo trimestre	V?V9
di richiamo	GH@_
di riscontro	JLb@
di ritardo	DB2k
di ritardo saranno	LL?^
di saldare	;CXT
di saldare entro	OO8g
di scadenza	eU8=
di scadenza rata	iBB9
di segreteria	bFO8
di settembre	0DfQ
di sgravio	F>f;
di sollecito	;AKa
di sospensione	JK@_
di stampa	;^?O
di tenuta	i@<X
di tutela legale	VEV;
di un	KM<d
di una	>?M[
di valenza	HCaA
di valenza fiscale	HCaA
di valore	FX[>
di valore fiscale	J>c?
di versamento	Y8<[
di versamento da	D?d>
diario	AB>d
dic	'DNr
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
dich	BI;e
dichiarazione	3@Qi
diciembre	&8Fq
diciembre #	DG=f
diciembre : #	HMf:
diciembre _ #	<GI^
diciembre de	DI;d
diciembre de #	DI;d
did _ cover	INe:
did not	8aQL
did not cover	INe:
didn't	<YQK
die #	Z<TE
die # euro	N@a@
die _ abbuchung	dJ@=
die _ abgelehnt	7GdD
die _ an	EGAa
die _ angeben	GJp-
die _ auf	b6IJ
die _ aus	7aRF
die _ bei	aHP5
die _ bereit	ZDP>
die _ beträge	QHZ=
die _ bij	VER=
die _ bis	@HMY
die _ bitte	>7n4
die _ bleibt	:7_J
die _ buchen	UJZ>
die _ das	DIk5
die _ de	>G^M
die _ den	@KaG
die _ der	/RTU
die _ des	T6^7
die _ die	dI<D
die _ direkt	VIT7
die _ ein	EH@a
die _ eine	@DdC
die _ entfällt	^h0-
die _ erfolgt	cI>?
die _ erstattet	C?d>
die _ euro	N@a@
die _ fassung	Ga?A
die _ forderung	^?X8
die _ für	^D;Z
die _ fürs	bDDC
die _ gilt	:APZ
die _ haben	QeB0
die _ hat	cFL:
die _ hinfällig	JGcA
die _ ihr	>LaF
die _ ihrer	2;q5
die _ in	]A9X
die _ komen	K:SX
die _ lastschrift	XKY>
die _ leider	K6dN
die _ miete	WIT?
die _ mit	A>OZ
die _ nach	GCf?
die _ nicht	0"wG
die _ noch	<BEb
die _ nr	@]U1
die _ nur	7>hN
die _ ons	>Bj1
die _ op	OC0a
die _ openstaat	IGa@
die _ rechnung	6-kS
die _ schon	aMS2
die _ selbst	@BaF
die _ sind	3:]V
die _ storniert	HCaI
die _ trägt	aDK3
die _ vom	6]NM
die _ von	:hY5
die _ ware	KK8d
die _ wird	?aNK
die _ wurde	Xa<>
die _ wurden	bF=B
die _ zahlen	JMc<
die _ zahlt	fIB3
die _ ziehen	aZ=C
die _ zu	9>YU
die _ zum	;EAd
die _ zur	A:WQ
die _ übernimmt	i/X"
die aan	4Gl5
die abbuchung	IFi/
die abbuchung von	;Ki@
die abschläge	NGi/
die alte	:Bh@
die alte rechnung	BJaE
die behandlung wurde	QCa?
die beitragsforderung	>h99
die beitragsrechnung	HbF:
die beitragsrechnung vom	HbF:
die bestattungskosten	[IO<
die beträge	;KKa
die datum	<]NN
die erstattung	>?UV
die erste abbuchung	dJ@=
die erste rechnung	IXO@
die folgenden	JEb>
die forderung	DdL8
die forderung ist	aXF2
die forderung wird	ZV?H
die forderung wurde	BUa<
die frist	EI>c
die frühere	E:e@
die fälligen	RJU=
die fälligen beträge	RJU=
die gebühr	VZJ@
die gebühr bleibt	F?c>
die gebühr entfällt	?d@=
die gebühr für	aBID
die gebühr ist	?RIV
die geldstrafe	YF?R
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XKY>
die geplatzte lastschrift	XKY>
die gerichtskosten	eF@:
die grundsteuer	Y;b9
die haftpflicht	bI>?
die haftpflicht des	bI>?
die hausverwaltung	aDCB
die heimkosten	^AX:
die hundesteuer	F7bU
die hälfte	5Gj?
die hälfte der	=Je?
die is	D:g?
die karte	YD3e
die kaution	=?h>
die kaution wird	:BcJ
die kosten	c/Y)
die kosten der	LFa8
die kosten des	^?S1
die kosten trägt	UIS;
die kosten werden	BAh0
die kosten übernimmt	e<I4
die krankenkasse	BAEa
die kursgebühr	UJ^:
die kündigung	=>9h
die lastschrift	?IaH
die lastschrift vom	GMk3
die letzte	ZJa:
die letzte rate	ZJd6
die mahngebühr	<Sa,
die mahngebühr haben	BTW8
die mahngebühr nicht	J3kD
die mahnung	9kA7
die mahnung ist	GbA;
die miete	Z@IL
die miete direkt	TLS?
die na	GAb?
die na #	GAb?
die nachnahme	W@Z1
die nachzahlung	cYA3
die nachzahlung von	YIU>
die neue	aHK@
die neue miete	aKM:
die niet	GDaB
die nog	JGd;
die nog openstaat	IGa@
die notarkosten	VEU=
die nächsten	NJ]?
die pflicht	D@RT
die pflicht zur	D@RT
die prämie	kNC7
die prämie wird	T]?C
die raten	?C;f
die rechnung	KaOB
die rechnung bereit	ZDP>
die rechnung des	CGb8
die rechnung ist	YOP2
die rechnung nr	@]U1
die rechnung selbst	FDaA
die rechnung vom	D@M[
die rechnung wurde	ZY;B
die rechtsschutzversicherung	bBN6
die restlaufzeit	B?WS
die restlichen #	GMm1
die rohrreinigung	aHO<
die schlussrechnung	CEo1
die schule	OF@Y
die sicherheitsleistung	9DeG
die sie	V8ST
die steuer	>aFC
die stornierte	F<eD
die stornierte rechnung	F<eD
die u	a=JB
die u bij	WES:
die van	*3eO
die versicherung	DEl/
die verwarnung	HKaA
die ware	??YM
die wir	EAn2
die zahlung	Q6aE
die zahlung ist	E@bA
die zuzahlung	Q=XE
die ögk	b@J?
die übrigen	EEd:
dieci	;7UW
dieci _ dalla	NMc>
dieci giorni dalla	NMc>
dien	>IUV
dienen	;X6d
dienst	34Lk
dienstag	@FAc
diensten	?CH_
dient	EjD1
dient _ nota	?KcB
dient deze	>MfB
dient nur	c@>G
dient u	ENaG
dies _ als	C=RU
dies _ bitte	IXV7
dies _ ist	f3H<
dies _ keine	Fd<B
dies _ wurde	KC7e
dies ist	AXY=
dies ist keine	Fd<B
dies jahr	Y@a<
dies schreiben als	C=RU
dies schreiben bitte	IXV7
dies schreiben gegenstandslo	CDaC
dies schreiben wurde	KC7e
diese	aKY6
diese _ bitte	6Hl:
diese _ ersetzt	>,w0
diese _ ist	Jn%K
diese _ nicht	.Yd5
diese _ schon	QJX>
diese _ weg	Fc>?
diese _ wurde	ad;4
diese _ zwei	HF>a
diese abrechnung	9bU9
diese hier	JMb4
diese mahnung	IG_@
diese rechnung	pSG.
diese rechnung ersetzt	?-t6
diese rechnung ist	Kj5?
diese rechnung schon	QJX>
diese rechnung weg	Fc>?
diese rechnung wurde	af=5
diese rechnung zwei	HF>a
diesem	F<J[
diesem jahr	UKa;
diesem schreiben	=ANY
diesen	[NW6
diesen _ bitte	D?aC
diesen _ nicht	+Uh4
diesen _ überweisen	FLb@
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag	WCS@
diesen beitrag nicht	<GfB
diesen betrag nicht	6Ya;
diesen betrag überweisen	FLb@
diesen vertrag	JHe<
dieser _ :	mA25
dieser _ ersetzt	G;d>
dieser _ gilt	H?WO
dieser _ ist	oN/8
dieser _ nicht	;GdD
dieser _ wurde	CaA@
dieser abrechnung	Eb?@
dieser bescheid	@J_C
dieser bescheid ersetzt	G;d>
dieser bescheid gilt	H?WO
dieser betrag	ZB8a
dieser gebührenbescheid	Bb?@
dieser rechnung	b0W(
dieser rechnung :	iD5;
dieser rechnung ist	l;6B
dieser rechnung nicht	;GdD
dieser zahlung	cG??
diesmal _ sie	CMj6
diesmal müssten	CMf:
diesmal müssten sie	CMf:
diferencia	.>]Z
diferencia a	7FXY
difetto	AG@a
difference	O:MY
differenz	8B^]
differenza	G3c<
diffida	37P_
différence	4:eL
digitale	H=F_
digitale machtig	QDa6
dimissioni	H]R7
dimissioni ricevute	H]R6
dinero	N3Ha
dinero _ más	H<eB
dinero de	B<hC
dinero en	>CAb
dinner	R;WK
dinner money	YBZ:
dinsdag	PB<[
dinsdag #	UG@T
dipendente	c=G2
diputación	cD<M
dir	8_EQ
dirección	>?9k
dirección de	AC<g
direct	k@N:
direct _ ?	WLU?
direct _ and	FNaA
direct _ call	KNa?
direct _ cancell	EIi:
direct _ card	3NkK
direct _ customer	W:Y9
direct _ date	eNG:
direct _ does	LIp3
direct _ guarantee	CNbC
direct _ held	?NaC
direct _ instruction	OEg3
direct _ is	9JPW
direct _ of	UK<a
direct _ payer	TDT)
direct _ please	bDM8
direct _ votre	mK66
direct _ we	8LK_
direct _ we'll	9Ol>
direct _ will	]LQ<
direct _ with	>NXU
direct _ you	?NbH
direct _ your	[NY;
direct claim	dN>I
direct debit	a@SC
direct debit ?	WLU?
direct debit and	FNaA
direct debit call	KNa?
direct debit cancell	EIi:
direct debit card	3NkK
direct debit customer	W:Y9
direct debit date	eNG:
direct debit does	LIp3
direct debit guarantee	CNbC
direct debit held	?NaC
direct debit instruction	OEg3
direct debit is	9JPW
direct debit of	UK<a
direct debit payer	TDT)
direct debit please	YGU;
direct debit the	^N?P
direct debit we	8LK_
direct debit we'll	9Ol>
direct debit will	]LQ<
direct debit with	>NXU
direct debit you	?NbH
direct debit your	eOGD
direct lsv votre	eM?<
direct postfinance	g?;;
direct to	TOX?
directamente	~8.'
directamente _ la	aFAC
directamente a	l?87
directamente a la	aFAC
directamente al	iA@4
directamente la	bL?D
directamente su	aHEE
directement	~98%
directement _ l'hôpital	QKY=
directement _ votre	hKB<
directement par	fB8B
directement sur	aNL?
directement sur votre	aNL?
directement à	k>>1
directement à l'hôpital	QKY=
direction	GA@a
directiva	;Wa5
directiva _ ha	@cB@
directiva le	Bf8B
directiva le ha	Bf8B
directiva no	H3jD
directly	r;=1
directo	m9E/
directo _ la	mL3;
directo sepa	aFL@
director	U@AU
direkt	n<G-
direkt _ dem	KCa;
direkt _ ihrer	mI8;
direkt _ uns	TF@R
direkt ab	JJ^:
direkt an	h=/G
direkt in	@Io/
direkt mit	[CQ5
direkt mit dem	KCa;
direkt mit ihrer	jK8@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	Z8S2
diretta :	dD<@
diretta _ il	Z@<W
diretta salda	aKCB
direttamente	~-6&
direttamente _ lei	OI]?
direttamente al	e@=A
direttamente dalla	eC>;
direttamente la	aGAF
direttivo	8YRH
direttivo _ ha	;eA>
direttivo le	;i5A
direttivo le ha	;i5A
direttivo non	J4kB
diretto	W:TF
diretto _ conto	aLR:
diretto _ non	^GL;
diretto da	eIA8
diretto lsv	WH8W
diretto non	4ITV
diretto non attivo	9IQW
diretto sdd	aLBE
diretto sepa	OG]:
diretto sul	PIa:
diretto sul conto	aL[:
diritti	^4KJ
diritti _ segreteria	bFO8
diritti d'autore	[Ca9
diritti di	[9EP
diritti di segreteria	bFO8
diritto	<=Ma
diritto allo	FE=e
diritto di	ABbI
disattivazione	FHf>
disc	GCDa
discapacidad	@Xc6
discharg	?ACf
discharg _ #	AEGd
discharge	^F7X
disconnect	:K]P
disconnection	EA>e
discount	"aVO
discount _ #	B>Da
discount of	HFb=
discount of #	HFb=
discount zero	/(w,
discount ¤	68Ma
disculpe	8aBX
disdetta	7:aU
disdetta _ dovuto	M?aH
disdetta _ mancato	J8hG
disdetta in	A;j>
disdetta per	I8l=
disdetta per mancato	J8hG
disdetta ricevuta	1:Ia
disdetto	6Y[;
disdetto _ ritardo	HE_?
disdetto in	FAe:
disdetto in ritardo	HE_?
disguido	An41
dismiss	2pW,
dispatch	LaAD
dispense	?KaD
dispense _ cotisation	CVV;
dispense _ de	F?o0
dispense de	BUY5
dispense de cotisation	CVV;
dispense pas	E;aM
dispense pas de	F?o0
dispiace	GY=T
disponibile	Y?<d
disponibile #	<CHh
disponible	4?@r
disposal	DAFa
disposez	@FWR
disposez _ quatorze	JKa?
disposez de quatorze	JKa?
dispositivo	M<d9
disregard	N^J?
disregard _ bill	7Dc8
disregard the	aGG9
disregard this	5BeG
disregard this bill	7Dc8
distacco	?I@e
distinti	Z==R
distinti saluti	Z==R
distribución	:BEi
district	7;;n
district council	FDEa
dit _ #	gIS2
dit _ ;	=IaP
dit _ aan	lE87
dit _ binnen	MO>a
dit _ de	T4]P
dit _ een	?F_H
dit _ gaat	gJ<G
dit _ geen	6dL,
dit _ is	aVM/
dit _ niet	2b2S
dit _ ons	IH@^
dit _ staat	7BgC
dit _ te	BG<f
dit _ u	eK6D
dit _ uw	V?@[
dit _ van	cF>E
dit _ voor	1/rB
dit _ vóór	EK?a
dit bedrag	V5H[
dit bedrag binnen	MO>a
dit bedrag gaat	gJ<G
dit bedrag niet	=FP[
dit bedrag staat	7BgC
dit bedrag vóór	FM@_
dit binnen	aJU7
dit binnen #	aJU7
dit deel	J;bB
dit deel voor	J;bB
dit gedeelte	G7f?
dit gedeelte voor	G7f?
dit in	jA<7
dit in op	bGG>
dit is	*KbC
dit is een	?F_H
dit is geen	6dL,
dit is uw	;BH^
dit jaar	g]1=
dit kwartaal	TC[1
dit kwartaal is	XCU6
dit met de	aFX5
dit met ons	IH@^
dit niet	+7Ra
dit overzicht	AeK/
dit voor	aEO:
ditta	i<=C
ditta di	aHAG
ditta non	dD<C
dividendo	ZKS6
dix	>CK^
dix ans	EE?a
dkv	UA^9
dlamini	BADb
dm	<Xc<
do	dD8W
do #	;E<n
do _ #	>DCe
do _ :	;JKf
do _ collect	aG<O
do _ currently	<FgB
do _ have	FXV<
do _ mail	_JB@
do _ pay	_a*H
do _ remit	bI82
do _ send	_@4R
do _ thing	bNI?
do a	aKW6
do it	IJEa
do not	iM9D
do not currently	<FgB
do not have	FXV<
do not mail	_JB@
do not pay	_a*H
do not remit	bI82
do not send	_@4R
do noth	QKb:
do so	EF>a
dob	>FJf
dob #	>FJf
dob # #	>FJf
dob _ #	>FJf
doble	<A:i
doc	@R=V
doce	M@<c
dochter	]K9V
docket	=EDf
doctor	Ca0a
document	7l<F
document _ conserver	IAaA
document non	KaD9
document pour	>W>_
document à	IAaA
document à conserver	IAaA
documento	[e>:
documento :	6c=a
documento _ #	F"i^
documento _ cobro	Gk=1
documento _ di	B_T<
documento _ es	]a=?
documento _ informativo	eG<9
documento _ no	BcBE
documento _ un	f9<?
documento _ valido	GZN;
documento _ válido	Hg<A
documento de	:b/U
documento de cobro	Gk=1
documento es	i5;<
documento es un	f9<?
documento informativo	;Pa5
documento informativo no	BcBE
documento no	SeB2
documento no es	]a=?
documento no válido	Hg<A
documento non	G_J:
documento non valido	GZN;
documento privo	B_T<
documento privo di	B_T<
documento solo	e4H9
documento ¤	EXP7
doe	Y@QK
doen	b;FM
doen het	aFR3
doen we	XA:U
does	(:aU
does _ cover	CIg8
does _ pay	:Gg?
does not	(;dP
does not cover	CIg8
does not pay	:Gg?
doesn't	2<aZ
doesn't _ this	?AaR
doesn't _ to	@Gh6
doesn't put	FAe9
doet	@GRU
dog	@>Db
dogana	=d=>
doganale	IaB@
doganali	CaAD
doit	=<[R
doit _ parvenir	GKCa
doit nous	GKCa
doit nous parvenir	GKCa
doit être	A=_H
dolor	DDBa
domain	K=9f
domanda	77P_
domanda di	E>j4
domestic	?BBa
domestico	;<9k
domicile	=B;e
domicilia _ pago	OOi6
domicilia el pago	OOi6
domiciliación	N9WM
domiciliación :	HMc=
domiciliación _ #	oFR)
domiciliación _ a	@J_H
domiciliación _ adeudo	=LfD
domiciliación _ de	XCR9
domiciliación _ en	WMT?
domiciliación _ rellenar	EId;
domiciliación _ y	KM^?
domiciliación bancaria	oA<A
domiciliación de	=LfD
domiciliación de adeudo	=LfD
domiciliación ha	K>iA
domiciliación rellenar	KM^?
domiciliación rellenar y	KM^?
domiciliada	mFC.
domiciliado	i3Y)
domiciliado :	6Bw%
domiciliado : no	KBd4
domiciliado ;	KL3c
domiciliado _ cargo	KJa8
domiciliado _ es	b@FC
domiciliado _ la	gMM6
domiciliado _ no	KBd4
domiciliado _ pago	>Me@
domiciliado _ su	fM8G
domiciliado _ tienen	4KlC
domiciliado a	WN7^
domiciliado cargo	eFA>
domiciliado el	MJa9
domiciliado el pago	>Me@
domiciliado en	yB1.
domiciliado en es	bBGE
domiciliado en su	fM8G
domiciliado no tienen	4KlC
domiciliado se	@MSa
domiciliar	=7x)
domiciliar _ recibo	IId<
domiciliar el	EGl0
domiciliar el recibo	IId<
domiciliata	d1EH
domiciliation	c9T9
domiciliation :	X@@U
domiciliation : oui	aIDC
domiciliation : votre	aOAN
domiciliation ?	KLa?
domiciliation ? demandez	KLa?
domiciliation _ #	oFX+
domiciliation _ :	UFT4
domiciliation _ active	jA9<
domiciliation _ demandez	KLa?
domiciliation _ le	8?i:
domiciliation _ nous	WJ?Q
domiciliation _ oui	aIDC
domiciliation _ par	3Jx(
domiciliation _ votre	aOAN
domiciliation active	tB4+
domiciliation active :	eK>>
domiciliation européenne	eF>=
domiciliation européenne active	aHA?
domiciliation le	kK<:
domiciliation le #	kK<:
domiciliation refusée	6Gp+
domiciliation refusée par	AJo+
domiciliation révoquée	6?l7
domiciliation révoquée le	8?i:
domiciliato	l4<5
domiciliazione	S4h,
domiciliazione _ attiva	aBO'
domiciliazione _ dalla	=Hi@
domiciliazione _ non	J@VN
domiciliazione _ stata	@Ce@
domiciliazione attiva	i?>2
domiciliazione attiva non	UEN?
domiciliazione bancaria	a@HK
domiciliazione bancaria attiva	gK9@
domiciliazione bancaria non	0GTW
domiciliazione e	DHk5
domiciliazione non	4Du(
domiciliazione non attiva	7Fm/
domiciliazione è	Z@R?
domiciliazione è stata	@Ce@
domicilie	>Fr1
domicilie _ cuota	BLc>
domicilie _ recibo	FIaD
domicilie su	AIf;
domicilie su cuota	BLc>
domicilie sus	FId>
domicilio	27-t
domicilié	V(aF
domiciliée	dHC@
domiciliër	k<U0
domiciliër :	iEC7
domiciliër _ #	tAI*
domiciliër _ de	aLF@
domiciliër _ door	?KbE
domiciliër _ geweigerd	HNk8
domiciliër _ het	PI]:
domiciliër _ niet	aKC>
domiciliër _ op	IA3e
domiciliër _ stopgezet	@GEa
domiciliër gelieve	ZKZ<
domiciliër geweigerd	?KbE
domiciliër geweigerd door	?KbE
domiciliër is	XO>]
domiciliër op	nD>7
domiciliër op #	iF@?
domiciliër stopgezet	6=gS
domiciliër uitvoer	fF><
domiciliër werd	>HNY
domiciliër werd geweigerd	HNk8
domiciliër werd stopgezet	@GEa
domiciliër wordt	hF@@
dominio	BA=d
domizilierung	f8Y3
don	0N1k
don _ nature	CdD:
don _ no	GU>X
don en	CdD:
don en nature	CdD:
don julián	FaV7
don't	VF.h
don't _ a	YH>Y
don't _ by	<GVS
don't _ it	Db<O
don't _ this	EcAA
don't _ to	aAOC
don't pay	4j<O
don't pay by	<GVS
don't pay it	Dc>B
don't pay this	GcD9
don't send	^JR;
donación	;j5:
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	8q8/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	BcA:
donc	2H[V
donc facturé	H>f<
donc rien	7eCO
donc à	@LNX
donderdag	QD?W
donderdag #	QD?W
done	YT,J
done #	<DFk
done _ #	=EGi
donne _ à	JSW?
donne lieu	JSW?
donne lieu à	JSW?
donné	R7<[
donné sont	9J@e
dons	BcB<
dont	f@*a
dont quittance	nL0:
door _ #	0t2@
door _ :	+It1
door _ bank	4IkD
door _ bezorger	eC7A
door _ de	XV2W
door _ gemeente	aGCB
door _ te	L;Fa
door _ verhuurder	ZJS<
door _ verzekeraar	LB<_
door _ we	MF^<
door _ werkgever	aG>B
door _ zorgverzekeraar	CHh3
door _ ¤	UHU:
door de	rI-@
door de bezorger	eC7A
door de gemeente	aGCB
door dus	GaGB
door en	XM]9
door factuur	FjB6
door factuur #	FjB6
door het	TWV/
door maar	MF^:
door nota	HbG>
door nota #	HbG>
door ons	;DQa
door patiënt	cAQ%
door patiënt ¤	SHU<
door u te	N<PR
door uw bank	4IhG
door uw verzekeraar	?D>c
door uw werkgever	_G@C
door uw zorgverzekeraar	CHh3
door verzekeraar	P>QP
door ¤	@BBd
door ¤ #	@BBd
doorgehaald	3x3)
doorlopend	gA:6
doorlopende	J>b>
doorlopende _ :	UDS=
doorlopende _ sepa	3FjA
doorlopende machtig	G@c6
doorlopende machtig :	UDS=
doorlopende machtig sepa	3FjA
dopo	:Mh<
dopo _ #	@5j9
dopo _ consegna	IMc<
dopo _ del	OJW=
dopo _ pagamento	_;T.
dopo _ suo	OHT@
dopo il	JaU"
dopo il pagamento	V=]0
dopo il suo	OHT@
dopo l'utilizzo	OJW=
dopo l'utilizzo del	OJW=
dopo la	<P[J
dopo la consegna	IMc<
doppelt	;y-'
doppelt _ bitte	Dj97
doppelt ausgestellt	GaC@
doppelt ausgestellt bitte	GaC@
doppelt berechnet	Fb?;
doppelt verschickt	Id?<
doppia	7p27
doppione	5qO(
doreen	>FBf
dort	9HV]
dort ein	<Mg?
dorthin	>;^L
dos	-[Ea
dos cuota	DDdE
dos mese	AG;e
dos plazo	_DY3
dos vece	9i5?
dossier	PfF;
dossier #	779q
dossier # #	ACFd
dossier :	=>8l
dossier _ #	7:=q
dossier _ au	==d<
dossier _ pas	H_@K
dossier _ recouvrement	WBY8
dossier clos	eO;6
dossier de	T;c0
dossier de recouvrement	WBY8
dossier en	_DF>
dossier est	bA=E
dossier gesloten	Ee?;
dossier ne pas	H_@K
dossier offert	D?h7
dossier transmi	>>d<
dossiernummer	FA?b
dott	Z82V
dott ssa	>@?g
douane	@i:?
double	7t26
double emploi	>fA:
douze	E<aN
douze mois	R=KU
dovuta	=NZH
dovuta _ intero	?8jC
dovuta per	?8iK
dovuta per intero	?8jC
dovute	HAf:
dovuto	TYQ6
dovuto : euro	V+Z5
dovuto : ¤	-=Qa
dovuto _ #	-"z-
dovuto _ euro	V+Z5
dovuto _ zero	Yh(G
dovuto _ ¤	-=Pb
dovuto dal	fEA=
dovuto per	>:aR
dovuto zero	p[%>
dovuto ¤	F][,
dovuto ¤ #	-"z-
dovuto ¤ zero	Yh(G
down	75XZ
down _ #	?LCd
down _ the	:;j>
down _ time	aNFC
down and	G@YP
down as	INd?
down for	BLCb
download	EHaC
doña	B>Jc
doña marta	QL]:
dpa	e=S5
dpto	<:<f
dr	J=F_
dr med	C@Db
draft	g^X%
draft #	TH]=
draft # #	TH]=
draft _ #	dFc-
draft _ not	f=B;
draft customer	iB<7
draft do	f=B;
draft do not	f=B;
draft not	Bk>2
draft of	FGaD
draft on	iLG7
draft on #	eMH;
dragen	CVZ:
drauf	9j5>
draw	Y>JO
drawn	d?9G
drawn _ #	?J[R
drawn _ the	iLC7
drawn _ your	?ONb
drawn from	jF,@
drawn from the	iLC7
drawn from your	?ONb
drawn on	;G]V
drei	6@Kf
drei jahre	JL:f
drei monate	JM>b
drei raten	6GdA
drie	M;.n
drie _ ¤	@MGb
drie keer	;LCe
drie keer ¤	@MGb
drie maanden	?E7k
drie termijnen	fD:H
drinkwater	@<ZW
drip	BGDb
dritte	;DZO
drive	EE@d
driver	@4aS
driver :	9A7k
driver _ collect	9Hj8
driver to	17v*
driver to collect	9Hj8
driver's	bGAA
driver's _ has	bGB=
driver's insurer	bGB=
driver's insurer has	bGB=
droit _ à	8>dN
droit d'auteur	XI[;
droit d'inscription	cQO,
droit de	?E@c
drop	<8YY
drop _ the	TGa?
drop in	EHbC
drop in the	FIcA
dropp	2PYY
dry	B:Ch
dt	?F@h
dt #	@HBg
dto	-3fU
du	?KQ]
du #	LdQ@
du # #	6BaZ
du # :	C<ST
du # décembre	CG=h
du # e	Hc>@
du # février	4a<[
du # janvier	a4V=
du # juin	>Rb8
du # mars	S^S8
du # novembre	FZ5[
du _ #	2>Xb
du _ :	J,g=
du _ a	8HdO
du _ au	?@[Q
du _ ci	TEZ;
du _ de	N;PV
du _ dernier	;IbA
du _ die	GNn4
du _ décembre	CG=h
du _ e	Gb=A
du _ février	4a<[
du _ janvier	a4V=
du _ juin	>Rb8
du _ mars	S^S8
du _ novembre	FZ5[
du _ précédent	<NdE
du _ public	aBDM
du _ sera	]?d+
du _ vous	^H=O
du _ zero	lDX(
du _ à	<<h=
du bureau	?@_H
du chantier	BGFa
du client	1F|,
du compte	YEY7
du compteur	E>aM
du loyer	OE]8
du matin	LDAa
du mois	U>b5
du mois :	BEe=
du mois de	YLL?
du mois précédent	<NdE
du moulin	DE@c
du musst	aKBC
du paiement	A@_H
du patient	Q?=a
du patient :	7Lw)
du port	CHBb
du présent	JH?a
du rhône	bBJ7
du solde	FId=
du talon	CHi8
du tier	cM<B
du total	=;h<
du trésor	aBDM
du trésor public	aBDM
du val	@B<g
du vieux	ECCa
du véhicule	CEf>
dubbel	3wE'
dubbel _ deze	Fc9G
dubbel gefactureerd	@j?6
dubbel verstuurd	EPV5
dubbele	>WSA
duches	CCBc
duda	A@:e
due # april	:L0y
due # february	6JAm
due # jan	bI0C
due # january	AL@p
due # july	HFd;
due # march	9L>o
due # september	INAb
due :	_:W?
due : #	M;d=
due : ¤	%AaV
due _ #	4EZ[
due _ :	*ZJ^
due _ april	:L0y
due _ as	^LJ?
due _ completion	FLa?
due _ credit	^?K:
due _ february	3F?r
due _ jan	aI/D
due _ january	@L?q
due _ july	HFd;
due _ march	9L>o
due _ may	H@aJ
due _ payment	[K:]
due _ september	INAb
due _ week	KOa?
due _ you	]4V?
due _ zero	|;8"
due _ ¤	"9Gl
due after	a?L?
due after credit	^?K:
due amount	FJ<c
due at	@Je@
due at the	CMaC
due by	@HCj
due by #	AHFf
due date	IHDc
due date #	6LHp
due date :	.LFw
due date as	^LJ?
due dt	FKBa
due for	WI=a
due from	Y:a7
due from you	Y:a7
due in	AI@b
due jan	aNBC
due jan #	aNBC
due january	9NGi
due january #	9NGi
due june	BMDa
due june #	BMDa
due may	FLd>
due may #	FLd>
due on	+JQb
due on #	1F?o
due on completion	FLa?
due on receipt	JFa=
due par	GJd:
due rate	;Ek:
due to	VdF2
due today	4:?e
due volte	8j=F
due within	MK9e
due within #	MK9e
due zero	v7+,
due ¤	V;IU
due ¤ #	"=Yd
due ¤ zero	|;8"
dues	YA6Z
dunmore	@CBc
duplicaat	,Wl"
duplicaat _ uw	=j4<
duplicaat _ verzoek	J6gF
duplicaat op	C2k=
duplicaat op verzoek	J6gF
duplicaat voor	;o-:
duplicaat voor uw	=j4<
duplicado	4gW0
duplicado :	AaE8
duplicado _ a	G;b@
duplicado _ factura	E:j5
duplicado _ recibo	>Ek5
duplicado a	FIa<
duplicado de	A3_Q
duplicado de factura	E:j5
duplicado de recibo	IEg8
duplicado del	@L_E
duplicado del recibo	@L_E
duplicata	+Ji?
duplicata _ facture	BAj3
duplicata _ impayée	JIa9
duplicata _ non	JCa?
duplicata _ pas	4Ea1
duplicata _ vos	Bk58
duplicata de	BBh4
duplicata de facture	BBh4
duplicata facture	C=o)
duplicata facture impayée	JIa9
duplicata facture non	JDa?
duplicata ne	4Ea1
duplicata ne pas	4Ea1
duplicata pour	>p16
duplicata pour vos	Bk58
duplicate	*ln"
duplicate _ your	?g6>
duplicate bill	9^P:
duplicate for	<i3<
duplicate for your	?g6>
duplicate of	?hO1
duplicate original	E=_O
duplicato	&Yr%
duplicato _ bolletta	E@aB
duplicato _ il	4Gf5
duplicato _ non	D=e<
duplicato _ uso	=l2@
duplicato ad	?f:A
duplicato ad uso	?f:A
duplicato l'originale	A>g8
duplicato richiesto	4-q4
duplicidad	4t84
duplikat	9ed*
duplikat für	=j5@
dura	?=:j
durante	:B8l
durante #	CJ>b
durata	<A6m
durata _ contratto	GH@_
durata del	GH@_
durata del contratto	GH@_
durata di	CMAb
durch	pQ;5
durch _ #	<q-9
durch _ guthaben	T;S=
durch _ mieter	aEC=
durch _ nr	Ec?>
durch _ rechnung	Eb>H
durch _ vom	Yg08
durch den	T+aH
durch den mieter	aEC=
durch die rechnung	Eb>H
durch ihr	_6M9
durch ihr guthaben	T;S=
durch ihre	ZM4Z
durch rechnung	?r.5
durch rechnung #	Bl2;
durch rechnung nr	Ec?>
durch überweisung	P9e*
durchgeführt	aBH7
durchschlag	?j;7
durchschlag für	?j;7
during	QJ9a
during the	RK9_
durée	;=Sb
dus	TVS>
dus _ #	3KV_
dus _ over	aC6W
dus _ u	AJk8
dus doe	_K@K
dus niet	wA.6
dus niet over	dI7G
dus nog	CFc@
dus zelf	;BSW
duty	Y8.c
duty _ #	]B=J
duty ¤	]B=J
duty ¤ #	]B=J
dwangbevel	:84l
dà	GAj4
dès	H1Ka
dès #	GE7f
dès _ de	B:e=
dès _ prochaine	<HaG
dès la	:HXY
dès la prochaine	<HaG
dès réception	A?TW
dès réception de	DCaA
débit	l>T.
débit _ #	cF1E
débit _ :	OBb9
débit _ compte	bJ?C
débit _ dpa	hK8=
débit _ le	kC99
débit _ votre	aIK?
débit a	PHa@
débit de	aIIA
débit de votre	aIK?
débit direct	X<AN
débit du	bJ?C
débit du compte	bJ?C
débit préautorisé	S<f1
débit préautorisé :	DCc=
débit préautorisé dpa	hK8=
débit préautorisé le	aL>E
débit prévu	gC>;
débite	bJH@
débiter	6A_K
débiter _ compte	?I_K
débiter votre	?I_K
débiter votre compte	?I_K
débiteron	aJH@
débiteron _ compte	aJH@
débiteron votre	aJH@
débiteron votre compte	aJH@
débiteur	U;LM
débiteur :	^A:G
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
débito _ vto	aM9J
débito _ y	>Ie?
débito automático	a1]2
débito automático !	@MaF
débito automático :	W:LO
débito automático dado	C?bJ
débito automático no	g>8B
débito automático vto	aM9J
débito automático y	>Ie?
débito en	eAS6
débito rechazado	CGaG
débito rechazado por	CGaG
débité	~?8"
débité :	o<<2
débité _ #	q;A-
débité _ de	cIAD
débité _ la	fI9E
débité _ votre	bFH>
débité de	oD;:
débité de #	fJ<E
débité de la	eJ;F
débité de votre	bFH>
débité le	cCM8
débité le #	cCM8
débité sur	bFF@
débitée	{3H"
débitée _ #	^DR3
débitée _ le	jJ:9
débitée de	oF1:
débitée de #	mF1=
débitée le	>Jh9
débitée le #	>Jh9
débitée à	bF=D
débutera	GNd>
débutera à	HOaB
déc	4BFm
décembre	5?4}
décembre #	<H5t
décembre _ #	EKCa
décembre _ la	GHd=
décembre nous	Hd8B
décennale	CBCa
déchet	AECa
décision	=a_0
décision de	CaB?
décision du	KYX?
déclarant	FGCa
déclarez	;K:g
décommandé	=9^O
décompte	:DDk
déduction	.9t6
déduction :	@JaC
déduction : #	@JaC
déduction _ #	@JaC
déduction _ votre	>Md?
déduction de	8Al<
déduction de votre	>Md?
déduire	7Bp1
déduire :	9Cj4
déduit	g)a"
déduit :	5Lo9
déduit : #	5Lo9
déduit _ #	-Jr4
déduit _ dû	ICbI
déduit _ la	6>n4
déduit _ reste	KCg>
déduit _ à	ICd5
déduit de	Y4g-
déduit de la	6>n4
déduit il	KCg>
déduit il reste	KCg>
déduit net	@Co4
déduit net à	@Co4
déduit reste	QC^8
déduit reste dû	ICbI
déduit solde	U?Y?
déduit solde à	;LcH
déduite	V2YF
déduite _ à	9Ni:
déduite de	h???
déduite reste	8Gm7
déduite reste à	9Ni:
défaut	84Tb
défaut _ paiement	F;u/
défaut de	D:q8
défaut de paiement	F;u/
définitif	88g@
définitive	IFaB
défunt _ #	7LYY
dégrèvement	-qi"
dégrèvement _ vous	5jEH
dégrèvement partiel	JKd<
dégrèvement total	/~"(
dégrèvement total vous	5jEH
déjà	F.cM
déjà _ #	BEaE
déjà _ :	1Jp2
déjà _ ?	>@YV
déjà _ cette	Y=RB
déjà _ zero	5IjC
déjà déduite	_<X5
déjà encaissé	j@=5
déjà payé	78iI
déjà payé ?	F@MZ
déjà prélevé	NHZ>
déjà réglé cette	ADcL
déjà réglé zero	5IjC
déjà versé	AHi7
déjà versé #	BHg8
délai	5FEh
délai _ paiement	GI<c
délai cotisation	KWP?
délai de	AF;g
délai de paiement	GI<c
démarche _ nécessaire	jI9<
démarche n'est	nG66
démarche n'est nécessaire	jI9<
démission	DWZ:
démission datant	DWZ:
dépannage	T@[9
départ	1aLR
départ #	AF>d
département	h?A2
dépen	f-a"
dépen nous	[@V;
déplacement	?e8F
déposer	EL7i
déposer votre	HOBa
dépôt	R6VN
dépôt _ garantie	U9UG
dépôt de	U:RK
dépôt de garantie	U9UG
désactivé	BKaD
désignation	F<Ba
désormai	7Bj?
détacher	BDp.
détruire	Fe?=
día #	fHW)
día # ;	ONW?
día # se	HNd?
día _ #	?KP]
día _ ;	ONW?
día _ la	>MXQ
día _ que	dIC;
día _ sus	MEa1
día de la	?NZN
día del	bL8L
día en	ME[6
día en sus	MEa1
día para	XJ@S
días	:<Pb
días _ #	EM<e
días _ de	MN@a
días _ factura	KN9f
días _ para	JEg<
días _ se	KIBa
días _ sin	J<l4
días a	GN>c
días de	AJ6k
días fecha	KN9f
días fecha factura	KN9f
días natural	@DG_
días natural para	JEg<
días natural se	NN9g
días para	JK;d
días se	GIg8
días sin	@Ek4
días y	LIb@
dû	L6TU
dû #	+<q=
dû # ¤	+<q=
dû :	YRX2
dû : #	"9oD
dû : chf	DDe5
dû : néant	k]+4
dû : zero	s?.<
dû _ #	"8t?
dû _ chf	DDe5
dû _ le	ABe<
dû _ néant	k]+4
dû _ zero	u@,@
dû _ ¤	i>J5
dû chf	RMc8
dû en	<F_F
dû le	:D<g
dû le #	AI>c
dû par	<Ak5
dû par le	ABe<
dû sur	OFZ5
dû zero	wG*6
dû zero ¤	wG*6
dürfen	?B7i
e	;CJk
e #	<E9p
e # jan	JO>c
e _ #	D=WQ
e _ :	1S4m
e _ a	1FeE
e _ da	4Vf8
e _ dalla	FX>X
e _ de	YH@R
e _ il	<aKK
e _ jan	JO>c
e _ la	:>p@
e _ le	]ST5
e _ non	G>l2
e _ sanzione	GLc1
e _ scusiamo	DXW?
e _ sur	aC?M
e a	5Bm8
e a #	DDj6
e bank	@H]J
e ci scusiamo	DXW?
e del	IJBb
e del #	IJBb
e genoeg	bNBA
e geïncasseerd	cL<E
e i	ZI=T
e i #	[J@Q
e il	<A@g
e imposte	?C@e
e la	FU[<
e la sanzione	GLc1
e le	EGFa
e mail	9_CM
e mensualité	YOV@
e onorari	aAV3
e poi	TFa;
e poi la	FHbE
e può	LFc=
e rate	LGf<
e saldo	u8*-
e se	MI=c
e semestre	BIBc
e sostituisce	EI^:
e sostituisce il	CaBF
e sostituisce la	H+r@
e spese	AB?d
e termijn	2LFp
e transfer	AMAb
e v	DCIe
e va	?ETU
e versement	AE>h
e échéance	a@W5
e échéance le	a@W5
each	[?PK
each _ the	BMGa
each _ to	EI>c
each _ you	_K@Q
each and	@L_I
each on	BPEa
ean	C>=l
earlier	-4w0
earlier bill	<Bf<
early	=:fB
early _ charge	E@l3
early termination	E@f8
early termination charge	E@f8
earning	PL_<
earning order	ULY=
easiest	HNe<
easiest _ to	HNe<
easiest way	HNe<
easiest way to	HNe<
east	FEIa
easy	8?Ra
eau	G;6h
eaux	==Df
eaux du	BBAb
ebill	d,l"
ebill :	J@g2
ebill : paiement	ZLM;
ebill _ aktiv	_H<E
ebill _ freigegeben	WF]9
ebill _ lsv	HOaB
ebill _ paiement	ZLM;
ebill _ sie	ELaA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	HOaB
ebill oder lsv	HOaB
ec _ bezahlt	nL2;
ec karte bezahlt	nL2;
ecco	@E8f
echte	INX5
echte factuur	KHa8
economiche	CBIa
ed	CDAb
edificio	8??l
education	a<K<
een	&@Nr
een _ die	MHa?
een _ en	EgE<
een _ factuur	EWQ0
een _ is	<CYU
een _ jaar	ZKa;
een _ kan	GKf?
een _ kunt	LIt(
een _ met	?W:a
een _ nota	IGc8
een _ op	FEBa
een _ overboek	WDb7
een _ reken	=_>O
een _ tot	G6h:
een _ van	G=RY
een _ wordt	=I^Q
een aanman	JL;e
een achterstand	@JZK
een achterstand van	@JZK
een afbetalingsplan	HF?a
een bedrag	@LcC
een besluit	NIa@
een bezwaarschrift	FEl3
een deel	7GRW
een deel van	=Fi5
een domiciliër	IMc>
een dwangbevel	IGAa
een heel	ZKa;
een heel jaar	ZKa;
een incassobureau	KI=a
een jaar	PI=a
een kopie	>CQV
een kopie van	FGm1
een kwitantie	<Dh;
een machtig	3Bu4
een nieuwe	:n5B
een nieuwe reken	BeE9
een openstaande	EHe8
een overzicht	FTa6
een overzicht van	FTa6
een periodieke	WDb7
een periodieke overboek	WDb7
een reken	B2k;
een tego	h=:A
een tego van	h=:A
een tweede	M;dE
eenpersoonskamer	65Tb
eens	FA:i
eens met	HDCa
eenvoudig	AGd<
eenvoudig _ ideal	AGd<
eenvoudig via	AGd<
eenvoudig via ideal	AGd<
eerder	A;ZP
eerdere	18p6
eerst	IBe>
eerst _ #	XM[9
eerst _ de	SJY?
eerst af	JF^?
eerst de	LNc=
eerst zelf	>K]K
eerste	Q.;e
eerste _ #	]B1S
eerste _ ontvangen	<Ij2
eerste afschrijv	dLB<
eerste halfjaar	HD<a
eerste herinner	?@=e
eerste op	jI><
eerste op #	lJ?8
eerste termijn	4EgF
eerste termijn ontvangen	<Ij2
eerstvolgende	fGX1
efectivo	W,WK
efectivo #	_KE@
efectivo _ #	dA@6
efectivo _ con	DJ_@
efectivo _ tarjeta	=M6g
efectivo el	aEAC
efectivo el #	bEE<
efectivo o	:IYX
efectivo o con	DJ_@
efecto	6|B*
efecto _ #	HEdD
efecto _ liquidación	HbF>
efecto _ sanción	JaAD
efecto la	Eh>8
efecto la liquidación	HbF>
efecto la sanción	JaAD
efecto no	Gd=?
efectuado	fC^0
efectuar	EHj3
effectif	JL?a
effective	BMCd
effectuer	aDO@
effectué	]CN/
effet	>Xb:
effet _ #	DIc@
effet le	DJc>
effet le #	DJc>
effetto	<iB:
effettuare	Pa<Q
effettuare _ pagamento	=dAM
effettuato	nA6;
effettui	ZX:F
eft	i56N
ehrenmitgli	?o9.
eigen	6Ng?
eigen _ #	;D^G
eigen _ door	8IK]
eigen _ wlz	_L@G
eigen administratie	=aM;
eigen bijdrage	M8]C
eigen bijdrage wlz	_L@G
eigen reken	2Co8
eigen risico	@7dG
eigen risico #	;D^G
eigen risico door	8IK]
eigen risico van	MI]>
eigenaar	99a_
eigenanteil	I4WS
eigenanteil #	=A9g
eigenanteil # ¤	@A:f
eigenanteil _ #	<Ji9
eigenanteil _ abzug	;Hk6
eigenanteil _ ¤	a>5]
eigenanteil beträgt	=Ke>
eigenanteil beträgt #	=Ke>
eigenanteil nach	;Hk6
eigenanteil nach abzug	;Hk6
eigenanteil von	>Dh8
eigendom	0F[S
eigene	eD:=
eigentum	>BRS
eight	=;7m
ein	G6[U
ein _ auf	;aKC
ein _ befreit	GEc<
ein _ für	RMg4
ein _ gegen	LHi4
ein _ lastschriftmandat	YI7a
ein _ liegt	:CZK
ein _ mandat	QI_=
ein _ nicht	fJ:N
ein _ von	<AMa
ein bitte	dDS2
ein bitte nicht	fJ;A
ein die	ADl3
ein erlagschein	VHZ;
ein guthaben	6aWB
ein mandat	NOf:
ein sepa lastschriftmandat	YI7a
ein sepa mandat	QI_=
ein wird	GE;b
einbehalt	s4=3
einbehalt _ gehalt	?FOX
einbehalt vom	c>@I
einbehalt vom gehalt	?FOX
einbehalt über	l<@4
einbehalten	~&."
einbehalten :	eD=<
einbehalten : #	eD=<
einbehalten _ #	bAF8
eind	e@5N
eind _ de	eHC9
eind van	dHA?
eind van de	eHC9
eindafreken	SDe<
eindafreken _ #	@I]Q
einde	CC=e
eindigend	aCN<
eindigend _ #	aCN<
eindigend op	aCN<
eindigend op #	aCN<
eindigt	HH7c
eindigt _ #	XJ:V
eindigt op	XJ:V
eindigt op #	XJ:V
eindstand	HG@_
eine	:OST
eine _ abrechnung	@XSD
eine _ der	>;w*
eine _ des	H?e?
eine _ für	B8eB
eine _ ist	SX=X
eine _ lastschriftmandat	DFa=
eine _ mit	DGaE
eine _ rechnung	W_:C
eine _ von	,;aP
eine eigene	eD:=
eine einzugsermächtigung	BLe?
eine kopie	?1w+
eine kündigung	BA>d
eine monat	HI7j
eine nachforderung	?EZT
eine nachzahlung	0A_N
eine nachzahlung von	0A_N
eine neue	Bf<B
eine neue rechnung	Hb>F
eine quittung	@LaE
eine sepa	DFa=
eine sepa lastschriftmandat	DFa=
eine verrechnung	@Gi6
eine verrechnung der	ELa?
eine verrechnung mit	EHc<
eine zahlung	VWT5
eine zahlung ist	]Y:J
einem	??XP
einen _ der	FIaB
einen _ erteilt	cH@=
einen _ von	CBg;
einen einziehungsauftrag	aHF=
einen einziehungsauftrag erteilt	bHA>
einen neuen	@[TC
einen teil der	FIaB
einer	74Q_
einer summe	DL=d
einfacher	7L^U
eingang	GS2f
eingang _ #	e:Q7
eingang von	^;T6
eingang von #	^;T6
eingegangen _ #	MG9X
eingegangen am	MG9X
eingegangen am #	MG9X
eingegangen die	D^]1
eingeht	<;_O
eingelangt	=8Ya
eingeleitet	88^P
eingelöst	c7X(
eingelöst rest	O@[=
eingelöster	SLS<
eingelöster _ :	SLS<
eingelöster gutschein	SLS<
eingelöster gutschein :	SLS<
eingereicht	cB@@
eingestellt	7r34
eingestellt das	BaFC
eingezogen	jCF=
einhebung	_Z?8
einheit	=ACe
einheit #	=CHh
einkauf	DF@a
einkommensteuer	<89m
einkünfte	;@Ae
einmal	ZH,f
einreichung	FGd@
eins	HH@^
einschließlich	bB+a
einschreiben	<<=j
einspruch	/Lf@
einspruch _ abgewiesen	A;d?
einspruch _ die	D@RS
einspruch ist	JH<e
einspruch wird	<_FO
einspruch wurde	A;d?
einspruch wurde abgewiesen	A;d?
einzahlung	G:_G
einzahlungsschein	IL>e
einzahlungsschein _ bei	?GAd
einzahlungsschein liegt	?GAd
einzahlungsschein liegt bei	?GAd
einzel	C@De
einziehungsauftrag	t,_"
einziehungsauftrag _ haben	bHA>
einziehungsauftrag _ vor	h<9A
einziehungsauftrag erloschen	1:k8
einziehungsauftrag erteilt	bHA>
einziehungsauftrag erteilt haben	bHA>
einziehungsauftrag liegt	h<9A
einziehungsauftrag liegt vor	h<9A
einziehungsauftrag von	fL9<
einziehungsauftrag vorhanden	TJX@
einzug	p8E6
einzug _ #	UA7U
einzug am	qG;.
einzug am #	aJGA
einzug per	aJEA
einzug von	ELa?
einzug zum	fFC7
einzug zum #	bHF<
einzugsermächtigung	D9k0
einzugsermächtigung _ nicht	?Jm1
einzugsermächtigung _ vor	cI>=
einzugsermächtigung _ wir	QLV9
einzugsermächtigung liegt	aDAL
einzugsermächtigung liegt vor	cI>=
einzuzahlen	6VOP
einzuziehen	TH^3
ejecutivo	H5/s
ejemplar	MeU/
ejemplar _ el	;Jh1
ejemplar _ la	>6UR
ejemplar para	-Xa6
ejemplar para el	?1n5
ejemplar para la	>6UR
ejemplo	9r7(
ejemplo _ recibo	CfA4
ejemplo de	;s/+
ejemplo de recibo	CfA4
ejercicio	>G[U
el #	YN9V
el # %	19eJ
el # de	eP)S
el _ #	aL:R
el _ %	19eJ
el _ :	0DaK
el _ ;	BFcA
el _ a	j5IA
el _ abona	7EfA
el _ al	?FAc
el _ ante	<=aO
el _ asume	];U6
el _ automático	BEh7
el _ cierra	5CDj
el _ como	bABJ
el _ completo	_BX8
el _ con	FHfB
el _ corre	6Kj@
el _ cuando	1Dn=
el _ cubrió	_:T5
el _ debe	GLe:
el _ deberá	FMaC
el _ del	^K@N
el _ devuelto	eAE3
el _ domiciliado	1Lp@
el _ durante	HJ9a
el _ día	XFa:
el _ el	jR4>
el _ en	F=SU
el _ es	WA4a
el _ está	=K[L
el _ ha	@e==
el _ la	DJi4
el _ le	:fM6
el _ lo	McZ*
el _ mayo	5Hj<
el _ me	?CbH
el _ mes	:Fi;
el _ mínimo	DBp,
el _ no	cEGH
el _ nos	?>bL
el _ paga	_CN-
el _ para	6WUM
el _ pero	GDe:
el _ que	L;I]
el _ queda	a:Z@
el _ quedará	4HcR
el _ recibo	]RN5
el _ sale	cID5
el _ se	_?<Z
el _ será	S=UL
el _ sigue	CCg:
el _ su	IGhA
el _ tendrá	OOi6
el _ total	SHc(
el _ una	B@g=
el _ ya	S9XK
el _ íntegro	[E:Y
el abono	U?YA
el abono a	GCaA
el administrador	@A?b
el agua	?>V]
el alquiler	]IP@
el alumno	eFG8
el ampa	a7a*
el anticipo	d:T1
el anticipo cubrió	_:T5
el archivo	J_@G
el ascensor	=?>e
el asegurado	GCf7
el ayuntamiento	dXC+
el ayuntamiento asume	];U6
el banco	L@]H
el banco a	aLBB
el banco como	gB=?
el banco el	mIA1
el banco en	YJT;
el banco me	?Eg=
el banco nos	;>aP
el bizum	IEaB
el bizum no	KHf7
el bono	;GMX
el cargo	Ja["
el cargo de	HGe;
el cargo por	Df>4
el casero	>iA1
el cliente	;V]1
el cliente no	9]O;
el cobro de	G]=S
el comedor	XBX/
el comedor de	^FO5
el comprobante	.=mF
el concepto	FF<c
el conductor	SDV=
el consumo	aY=?
el contrato se	IH?b
el contribuyente	G>b?
el coste	bC?A
el curso lo	IG]:
el de	1Mq6
el de mayo	5Hj<
el depósito	XFT>
el depósito que	CLaC
el desatasco	TG[7
el descuento	T3p(
el descuento por	?9m5
el detalle	CD@b
el deudor	CJd>
el dinero	<GBe
el dispositivo	=<l:
el dividendo	ZKS6
el débito	@Hf9
el débito automático	@Je:
el día	iG>A
el día #	jHB7
el día de	?NZN
el empleado	^DI<
el equipo	<C?e
el expediente	Q_@I
el expediente queda	aFa<
el huésp	UCW>
el impago	E?WN
el importe	[<f'
el importe completo	ZIV;
el importe de	G>e0
el importe en	>JbG
el importe para	?=dE
el importe se	aFN=
el importe total	WSW*
el ingreso	BH<f
el justificante	=JXT
el justificante de	>Mg9
el juzgado	aFK>
el lune	aC8Q
el mes	@HcB
el mismo	CEaF
el mismo día	FGb@
el mostrador	^HM8
el paciente	9;t*
el pago	I@ZL
el pago ?	KMa<
el pago con	HI|"
el pago de	L>k2
el pago mínimo	DBp,
el pago no	=LcG
el pago por	a=@K
el pago tendrá	OOi6
el plazo	>CDc
el plazo se	HI;e
el portal	?DAd
el precio de	Da?E
el presente	Dc?B
el presupuesto	:8Ya
el principal	FDe:
el procedimiento	>@YM
el procedimiento de	EEa?
el propietario	Qa=;
el próximo	SBc5
el próximo recibo	YES<
el que	XHO>
el recargo	AJbF
el recargo pero	JEa>
el recibo a	hI6F
el recibo de	Z[:Q
el recibo del	TA_=
el recibo devuelto	eAE3
el recibo domiciliado	1Lp@
el recibo lo	hG=8
el recibo por	a?;V
el recibo se	>BaP
el recurso	B>o1
el reembolso	?E[N
el reembolso a	FLaC
el reglamento	EDCa
el repartidor	]>L=
el resto	<A[V
el resto del	SFT:
el resto lo	>MaN
el saldo	UPV.
el saldo de	@YMB
el seguro	M9e:
el seguro de	YEZ4
el seguro del	aH;K
el sello	G@c<
el servicio	DD9f
el suministro	AGaK
el sábado	=F?f
el sábado #	=F?f
el taller	;^JF
el tesorero	hK2V
el titular	aCO4
el torneo	FSX<
el torneo se	FSX<
el total	jGE5
el total de	]IK@
el trabajo	KaA?
el tránsito	G>o5
el usuario	HId8
el vencimiento	KL?a
el último	cCM9
el último día	aM>L
el último mes	EFb?
electric	;:<n
electricidad	9;6k
electricity	78Ci
electricity bill	=?>e
electronic	BLg:
electrónica	9>7k
electrónica _ #	BL8_
electrónica n	GT;]
electrónica n #	GT;]
elektriciteit	@@=f
elektrizitätsabgabe	@>Ae
elektro	??Bd
elemento	:=Cm
elena	8:;m
elettrica	<A^[
elettrico	>Co0
elettronica	GDaF
elettronica _ a	MKi5
elettronica _ saldare	MM]@
elettronica da	MM]@
elettronica da saldare	MM]@
elettronico	Z@@S
eliminata	6p44
elk	;FAc
elkaar	:ESW
elke	e:CJ
elke maand	mL=6
ella's	XLa>
ella's _ on	XLa>
ella's swimm	XLa>
ella's swimm on	XLa>
elle	82Le
elle _ jamai	N?PT
elle _ prélevée	aPJ?
elle _ à	=F]R
elle est à	=F]R
elle vous	?IeC
ello	aJ=N
elphin	ACDe
els	^GY6
else	7IgG
else _ pay	BMi8
else _ use	BMc?
else please	ALc@
eltern	P>aI
elternbeitrag	Z8FR
elvira	CDDa
eléctrica	ECGa
eléctrico	=FBa
em	ABBb
email	B?SV
embargo _ su	YIS6
embargo de su	YIS6
embrague	??Be
emergency	==>k
emessa	2XRM
emessa _ #	?@Fc
emessa _ errore	Ck8=
emessa il	==Cg
emessa il #	?@Fc
emessa per	Ck8=
emessa per errore	Ck8=
emesso _ #	V??V
emesso il	8BCk
emesso il #	:EEi
emesso in	=?d@
emil	;:=n
emisión	8A@m
emisión :	>MFg
emisión : #	>MFg
emisión _ #	>MFg
emisora	9<Na
emisora #	:=O]
emissione	2aVA
emissione :	FK>c
emissione : #	FK>c
emissione _ #	CI=f
emitida	8]4W
emitida _ #	;X;^
emitida _ error	Ie?:
emitida el	Ba<X
emitida el #	Ba<X
emitida por	Ie?:
emitida por error	Ie?:
emitido _ #	W<HM
emitido por	Ee<?
emitió	Bf?A
emitió _ error	Cd@A
emitió por	Cd@A
emitió por error	Cd@A
empaste	?AEg
empfang	?Kc>
empfangsschein	64ZT
empfänger	=UMP
emplacement	X?AW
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
employer settl	_J@I
employer settl this	_J@I
employer's	HLa<
employeur	]=Y%
employeur _ la	bJBA
employeur ne	BEaB
employeur vous	>MdI
empresa	h7R/
empresa _ de	9H_R
empresa _ la	]JN=
empresa _ no	=DfE
empresa le	W?RE
empresa no	8Hj@
empresa paga	ZKK@
empresa paga la	AOaI
empresa ya	ZAN<
empresa ya no	=DfE
emprunté	CHJa
emprunté _ #	CHJa
emprunté le	CHJa
emprunté le #	CHJa
en # #	IH7a
en # el	eM<E
en # rechazada	:Fi:
en _ #	q6"S
en _ :	S;NP
en _ ;	>L_O
en _ a	f1:R
en _ al	bGD9
en _ alquiler	ZJX6
en _ ante	=M_L
en _ app	BGAb
en _ avant	?Dl7
en _ brief	?aIE
en _ ce	UKZ;
en _ compte	Ge;P
en _ concepto	FF<c
en _ cpas	TGX4
en _ cuota	dFD9
en _ d'année	<<aK
en _ daarna	JNaD
en _ december	AKKb
en _ desde	<2Dh
en _ deze	a[<7
en _ días	CCaE
en _ een	E4aK
en _ el	mA;:
en _ empresa	CGaI
en _ es	fH>;
en _ esta	HY=]
en _ este	5Ds6
en _ factura	R8NT
en _ faveur	>8]M
en _ fecha	_M;X
en _ fois	X?=^
en _ gracia	dK<@
en _ hem	ALbB
en _ j	YKP>
en _ junta	AKBb
en _ juzgado	cK?C
en _ la	R<[E
en _ le	G>aL
en _ merci	DHj3
en _ met	V=m5
en _ mostrador	^HM8
en _ ne	Ha_>
en _ niet	=I]Q
en _ no	8[RG
en _ nu	Ga@@
en _ o	/F^T
en _ oficina	4>aP
en _ op	cC>=
en _ ou	?MOW
en _ oxxo	JJ@a
en _ pague	;?h?
en _ par	N;UL
en _ plan	VIS>
en _ plazo	VDb;
en _ rechazada	:Fi:
en _ recibamo	CHd;
en _ recibo	S_E8
en _ refusée	AJCa
en _ siguiente	;Nm7
en _ sin	>c?A
en _ sur	2l78
en _ tarjeta	U@NL
en _ tienda	DE=c
en _ totalidad	RZK/
en _ u	8ZPO
en _ un	IJ?_
en _ uw	<6i9
en _ valeur	@j@4
en _ van	:;9l
en _ vece	;B<g
en _ voluntario	HLe;
en _ voor	4FeL
en _ worden	E<_T
en _ y	CK8h
en _ zijn	WG@X
en _ ¤	B_T;
en _ à	fFP(
en attente	#Zj)
en attente de	:aO2
en beneficio	aFH<
en betaal	@<m;
en betaal met	G=i:
en caja	d4Z/
en cas	::YR
en cas de	=<XQ
en caso de	DGaF
en charge	X:QI
en charge cpas	TGX4
en charge en	bF;H
en charge la	XKR6
en charge par	H:TS
en charge refusée	AJCa
en charge à	oI;,
en compte	KMaD
en cour	_4MG
en cour d'année	<<aK
en cualquier	?@RW
en cualquier oficina	JNa@
en cualquier oxxo	JJ@a
en cuanto	CHd;
en cuanto recibamo	CHd;
en cuenta	rTH)
en cuenta #	iLD5
en cuenta :	fLA=
en cuenta el	eIQ6
en cuenta es	aIEA
en cuenta esta	HY=]
en cuenta este	5Ds6
en cuenta la	]DQ?
en dan	CM?d
en de	6U.n
en demeure	9:TQ
en demeure de	FI9g
en deux	FH;e
en deux fois	IM<d
en deze	=Y_4
en deze brief	BaP4
en die	FG=c
en dient	AIcC
en dos	a<EL
en dos plazo	_DY3
en déduction	:?g>
en efectivo	c3]/
en efectivo #	_KE@
en efectivo el	bEE<
en efectivo o	CJj+
en el	B5El
en el alquiler	ZJX6
en el banco	2DYT
en el concepto	FF<c
en el juzgado	cK?C
en el mostrador	^HM8
en enero	aD>I
en es	mBB7
en es #	mBB7
en especie	Gc@<
en espèc	c=T:
en espèc j	YKP>
en este	<<k=
en garantía	ZSO*
en garantía sin	>c?A
en geen	La1W
en het	AE?b
en hoeft	Wa=;
en hoeft deze	T]=;
en julio	;Mf>
en junta	=aAH
en kunt	HaG=
en la app	BGAb
en la factura	^=W8
en la fecha	_M;X
en la junta	AKBb
en la oficina	9AhC
en la tarjeta	jF<G
en la web	aK@R
en ligne	L=bB
en ligne de	cNA8
en ligne par	ENc;
en los próximo	XK>W
en línea	GD?b
en mano	RHY<
en mayo	HH^?
en met	MC@^
en met #	,I9x
en metálico	l@K.
en moet	=;cE
en nature	CdD:
en notre	-8aO
en notre faveur	-8aO
en nuestra	8@_S
en nuestra cuenta	@JZV
en nuestra web	AIaF
en nómina	o:@-
en ordre	aD8E
en otro	@d?;
en pago	hC=5
en papel	@4Bi
en período	HLe;
en período voluntario	HLe;
en place merci	ZNT?
en prélèvement	K@d3
en quatre	WI>V
en recepción	R;PK
en recouvrement	Ac8J
en rede	WDW<
en rede de	WDW<
en règlement	V9R:
en règlement de	V9R:
en signant	EKf<
en signant ce	EKf<
en souffrance	:=RY
en su	UOY0
en su cuenta	^@X/
en su plan	VIS>
en su totalidad	RZK/
en sus	KBc,
en sus pago	MEa1
en suspenso	@LYT
en tenir	Ge;P
en tenir compte	Ge;P
en tienda	6JDg
en tienda de	<KRZ
en totalité	PeL%
en totalité par	fG7C
en tres	SI5g
en troi	JC5l
en troi fois	NE9e
en tu	hK??
en u	2IlA
en un	>FI_
en une	aK<Q
en une fois	aK?M
en ventanilla	U9d2
en ventanilla o	@M]G
en vermeld	HKa@
en vermeld het	HKa@
en vervalt	@a>N
en voor	K>XO
en vraagt	GNf9
en worden	E_J9
en wordt	5IJf
en ¤	8M^U
en ¤ #	8M^U
encaissement	e9Z"
encaissement _ #	^KK<
encaissement le	^KK<
encaissement le #	^KK<
encaisseron	[I@M
encaisseron #	dI@=
encaissé	z"B+
encaissé _ #	b>8I
encaissé dossier	m636
encaissé le	b>8I
encaissé le #	b>8I
encaissé par	nB1<
encaissée	]%b-
enclos	C8>j
encore	*6Z]
encore #	=BbC
encore # ¤	>Dj8
encore _ domiciliation	KLa?
encore _ place	NNa@
encore _ ¤	>Dj8
encore de	JKd;
encore de domiciliation	KLa?
encore en	NNa@
encore en place	NNa@
encore à	6H_Q
encuentra	nF-R
end	H@?f
end _ the	aJW?
end of the	aJW?
endbetrag	2c@K
endbetrag zero	>o/>
ende	Y<HT
ende der	a?DO
ende januar	MM@_
ended	2^k-
ended _ #	?IcA
ended _ month	KFi5
endet	@B;g
endete	32n7
endete _ #	32n7
endete am	32n7
endete am #	32n7
ending # :	BL;e
ending # and	NI^?
ending # declin	ACl)
ending # on	S];C
ending # was	:IaR
ending _ #	]Ha3
ending _ :	BL;e
ending _ and	NI^?
ending _ declin	ACl)
ending _ on	S];C
ending _ was	:IaR
ending in	]J^/
ending in #	]J^/
ends	2?@q
ends #	?F<h
ends _ #	>IIe
ends on	=FDg
ends on #	>IId
endziffern	SGZ?
endziffern #	SGZ?
ene	J>KW
ene #	RA:S
ene # #	>FHh
ene _ #	>FHh
energia	;;6n
energia _ #	FD?c
energie	:8Hi
energiebelast	77bH
energy	72Ik
energía	<>;h
enero	M=Ea
enero #	7B9o
enero ;	UMY@
enero _ #	NC8]
enero _ el	SE?U
enero a	ALKb
enero de	OG;]
enero de #	OG;]
enero el	JNe<
enero se	dND=
enero y	LH?a
enfant	>W7[
enfant :	;:Aj
enforcement	>F<i
engineer	Z6;X
engineer ltd	fJ:;
english	=@=g
enkel	JW=a
enough	F?TX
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
enregistrée _ #	Y[<<
enregistrée _ expiré	@Nh<
enregistrée a	RLa;
enregistrée a expiré	@Nh<
enregistrée dans	]^;C
enregistrée expirée	:@hD
enregistrée le	Y[<<
enregistrée le #	Y[<<
enroll	L7_C
enroll _ autopay	RAb4
enroll in	V9a<
enroll in autopay	RAb4
enroll today	CKd<
enrollment	8HcK
ensuite	E7<i
entbindet	LGg7
ente	A99j
ente creditore	D?@d
enter	CJEd
entera	aCF@
entfallen	G>]M
entfällt	5m_2
enthalten	U0d<
enthalten _ an	WGR@
enthalten rechnung	WGR@
enthalten rechnung an	WGR@
enthaltene	4B4o
entidad	K2UW
entidad _ el	bI>F
entidad atenderá	bI>F
entidad atenderá el	bI>F
entidad colaboradora	;9aM
entire	G]<M
entire balance	H]=L
entitlement _ #	EHGa
entièrement	cD8N
entlassung	O>OX
entlassung #	BHIb
entnommen	r4,2
entonc	?<MZ
entonc no	BBBa
entrada	4?7p
entrada de	ADFa
entrance	EDCa
entrant	GMBa
entrate	:CaW
entraîne	A?Bd
entre	7?_T
entre _ #	8LHj
entre el	8LHj
entre el #	8LHj
entre temp	MBaG
entrega :	:N=h
entrega _ cuenta	XGY:
entrega a	XGY:
entrega a cuenta	XGY:
entrega de	THZ8
entregada _ #	=L_O
entregado	E@cB
entregado #	ZD.O
entregado # :	iH2;
entregado :	[K=I
entregado : #	[K=I
entregado _ #	PG8V
entregado _ :	iH2;
entregar en	KM^?
entregue	cHB?
entreprise	QE[=
entreprise _ paie	QE[=
entretien	C??c
entri	AGId
entrichten	2>aO
entrichten :	DJEa
entrichtet	i9O8
entro	0=Tg
entro #	?DQX
entro _ #	-CZY
entro _ giorni	@DSW
entro _ scadenza	KHh9
entro il	'B^W
entro il #	'DaT
entro la	@Cn3
entro la scadenza	KHh9
entro venerdì #	IMCa
entry	=OAb
entry fee	Gb4b
entréguele	;MgC
entréguele _ factura	;MgC
entréguele esta	;MgC
entréguele esta factura	;MgC
entschieden	@AeM
entstehen	VZ.V
entstehen _ keine	JaD?
entstehen _ kosten	]U9<
entstehen ihnen keine	JaD?
entstehen keine	]U9<
entstehen keine kosten	]U9<
entwurf	6y1,
entwurf _ nicht	Ff;9
entwurf noch	Ek57
entwurf noch nicht	Ff;9
envelope	:@6l
enviado	?eQ4
enviado por	9n2A
enviamo	:Q[M
enviamo la	<=dH
enviaremo	7aO<
environmental	9:?e
envoi	3H9j
envoyer	iBJ2
envoyer _ chèque	cH=D
envoyer de	fF;B
envoyer de chèque	cH=D
envoyez	?Aq0
envoyez la	HGe;
envoyé	=Y8_
envoyée	?Ub-
envoyée _ erreur	A[S5
envoyée _ votre	FAf9
envoyée par	A[S5
envoyée par erreur	A[S5
envoyée à	FAf9
envoyée à votre	FAf9
envíeno	1Io9
envío	4^MX
envío _ ¤	;Df@
envío zero	;Df@
envío zero ¤	;Df@
equal	OJ5d
equipo	9C:i
equivoqué	EfB5
equivoqué _ cliente	EfB5
equivoqué de	EfB5
equivoqué de cliente	EfB5
er	PN6c
er _ #	OE:a
er _ :	<MCb
er _ au	DJEa
er _ de	cL=D
er _ einen	JDb>
er _ geen	aQI+
er _ niet	ja(<
er _ nog	FcJI
er _ ¤	.ApG
er avril	dHE?
er blijft	IEc5
er blijft niet	hH3D
er février	VH8V
er février #	XI7S
er geen	SI]=
er is	aDP@
er is niet	;WQ?
er janvier	@JFd
er juillet	DKEa
er karte	a>T3
er mai	CL=e
er mars	NF?[
er nog	?KaH
er op	aJ7Q
er op de	dL>>
er staan	?KZK
er staat	eN.G
er staat niet	gQ05
er trimestre	>LAe
er trimestre #	CMDa
er versement	;LKf
er zijn	=[JU
era	#_Ba
era _ zero	2;pF
era di	<D]X
era per	=^>K
eredi	W>JU
erelid	Ea?@
erelid _ van	Ea?@
erelid vrijgesteld	Ea?@
erelid vrijgesteld van	Ea?@
erf	CCFd
erf #	CCFd
erfolgt	y+5>
erfolgt :	a7I3
erfolgt : #	a7I3
erfolgt _ #	b7D9
erfolgt _ mit	aLAE
erfolgt am	aMFB
erfolgt am #	aMFB
erfolgt automatisch	aL?F
erfolgt direkt	aLAE
erfolgt direkt mit	aLAE
erfolgt erst	BIa@
erfolgt per	_IC@
erforderlich	]QI0
ergibt	V;NQ
ergibt _ für	ZCW9
ergibt sich	V;NQ
ergibt sich für	ZCW9
erhalt	EI9f
erhalten	dFK<
erhalten #	ZC(W
erhalten :	MB6h
erhalten : #	bA;S
erhalten _ #	q>5C
erhalten _ :	*IjQ
erhalten _ bitte	BMc?
erhalten _ nach	=Ik5
erhalten _ neue	La?E
erhalten am	AIl)
erhalten eine	La?E
erhalten eine neue	La?E
erhalten rest	@Jb>
erhalten sie nach	=Ik5
erhoben werden	KKaA
erhält	UEc3
erhöht	8]EJ
erhöht beförderungsentgelt	9]OD
erinnerung	=<.q
erlagschein	W?Y@
erlagschein _ bei	AHe8
erlagschein liegt	AHe8
erlagschein liegt bei	AHe8
erlassen	+{d"
erlassen die	I6l7
erlauben	LB;^
erlauben uns	QG@V
erledigt	lZ5'
erloschen	*Sr*
erloschen _ überweisen	KKh:
erloschen bitte	KKh:
erloschen bitte überweisen	KKh:
erläuterungen	A<Dd
ermächtige	CKb@
ermächtige die	ELaA
ermächtigung	XGW>
erneuert	::Ag
erneute	@j5C
erogazione	=j66
erogazione liberale	=j66
errato	GIb:
errato _ non	GIb:
erreichbar	F?;g
erreur	4w4A
erreur _ de	GaED
erreur _ le	FVV@
erreur _ notre	@ZIR
erreur _ votre	H8bJ
erreur de	:b;Z
erreur de notre	@ZIR
erreur merci	GaED
erreur merci de	GaED
erreur à votre	H8bJ
error	-v>7
error _ disregard	HaDA
error _ la	FcC>
error _ lectura	F>f7
error de	F>f7
error de lectura	F>f7
error en	DZQ:
error no	Ce?@
error please	Hf>:
error puede	L]E@
error rogamo	K_D@
errore	8lP,
errore _ prega	NaJ?
errore si	NaJ?
errore si prega	NaJ?
ersatz	52j:
ersetzt	*Sr+
ersetzt _ #	?3gB
ersetzt _ bescheid	G;d>
ersetzt _ rechnung	>]a0
ersetzt _ vom	FFa@
ersetzt den	G;d>
ersetzt den bescheid	G;d>
ersetzt die	C4p4
ersetzt die rechnung	F8g>
ersetzt durch	1|".
ersetzt durch rechnung	@p05
ersetzt rechnung	B7^K
ersetzt rechnung #	B7^K
ersetzt unsere	D<dD
ersetzt unsere rechnung	I>aG
erst	7;t:
erst _ #	DAb?
erst _ der	AGf=
erst _ wenn	CHe<
erst ab	@Hg=
erst ab der	EHi4
erst nach	AIaC
erstatten	A=PU
erstattet	CYV?
erstattet _ die	FGeA
erstattet ihnen	>;n7
erstattet ihnen die	FGeA
erstattet sie	bAE7
erstattung	7EbA
erstattung durch	ABCb
erstbeitrag	EKf5
erste	TD<]
erste _ :	:N:i
erste abbuchung	dJ@=
erste miete	:N:i
erste miete :	:N:i
erste rechnung	IXO@
erstellt	6SDa
ersten	?G>g
erstmal	bLG>
erstmal am	aMI@
ersuchen	AKBa
erteilen	7HhE
erteilen _ uns	<Jh=
erteilen sie	<Jh=
erteilen sie uns	<Jh=
erteilt	]N>P
erteilt _ buchen	QMY;
erteilt haben	]HO:
erteilt haben buchen	?NdB
erteiltem	;JI]
erteilter	NJZ>
erteilung	DFa=
erteilung _ sepa	DFa=
erteilung eine	DFa=
erteilung eine sepa	DFa=
erwarten	@LCa
es	WG<a
es #	d=Q:
es # #	[E3M
es _ #	P>UO
es _ :	=KXV
es _ ab	DIAa
es _ als	I@MY
es _ cobro	=aW4
es _ como	D=OY
es _ de	>f:T
es _ dem	FLc?
es _ der	?0aR
es _ ein	SJY>
es _ factura	;e9Q
es _ ihnen	JaD?
es _ informativo	Ne8>
es _ justificante	f9<?
es _ keine	kI-=
es _ nicht	yM"6
es _ noch	%<w3
es _ nur	I@_E
es _ para	M:a3
es _ sie	@H?c
es _ ¤	?Cf@
es automático	Z;Y6
es bestehen	]9S2
es besteht	HJh3
es bitte	G?J[
es bitte als	I@MY
es bleiben	?Mc>
es bleiben #	?Mc>
es bleibt	g@A?
es bleibt nicht	mB0I
es de	K=Ab
es de #	0FRb
es el	K@YU
es entstehen	:k?7
es entstehen ihnen	JaD?
es fehlen	4<cG
es fehlen #	6?aO
es gilt	8SVK
es gilt der	>0]U
es ihnen	aF>L
es ist	mE<<
es ist keine	^G=B
es ist nicht	mS-6
es liegt	LI:d
es mit	FLc?
es mit dem	FLc?
es necesario	]b2>
es solo	[d/5
es solo informativo	Ig:A
es suya	AOaI
es suya :	AOaI
es un	Y[H:
es un cobro	JbA<
es un justificante	f9<?
es una	F_9M
es una factura	Fm=8
es verbleibt	WGX=
es válida	EZO:
es válido	]?6a
esa	DHAd
esa fecha	DHAd
esame	?Q]7
esaurito	6<k7
esclusa	9Fi7
escluso	8BbS
escolaridad	8@aa
escompte	(+nI
escompte _ accordé	JEe:
escompte n'est	JEe:
escompte n'est accordé	JEe:
escompte zero	,/t/
escrito	JL>c
escritura	==Bh
escritura de	==Bh
escrow	Y;RE
escrow account	XFN:
escuela	Z:8Z
escuela de	YA:V
ese	:?7n
ese _ se	ELbK
esecutivo	A?8l
esecutivo _ #	BGGa
esecuzione	?^9K
eseguita	d@8G
eseguito	5LCm
eseguito _ #	L;3j
eseguito il	Z<6a
eseguito il #	Z<6a
esempio	?h:8
esempio _ bolletta	?h:8
esempio di	?h:8
esempio di bolletta	?h:8
esente	Qlc"
esente ticket	m+H4
esente zero	45j<
esenti	BCi7
esenzione	P9]F
esigibile	5%}I
esonero	B[M=
esonero _ :	B[M=
especial	BaN2
especie	Gc@<
espera	<CSX
espèc	f:a2
espèc #	aG<F
espèc _ #	nA76
espèc _ comptoir	QJ_3
espèc _ guichet	DNAb
espèc _ mott	YKP>
espèc _ par	cJCI
espèc au comptoir	QJ_3
espèc au guichet	DNAb
espèc j	YKP>
espèc j mott	YKP>
espèc ou	=G^M
essen	RK@W
essensgeld	a:FR
essensgeld _ vom	bIC=
essensgeld september	SG^5
essere	38aP
essere _ in	LKd;
essere pagato	HKi8
est _ #	>G:h
est _ au	M;5k
est _ dans	_L<R
est _ de	L7_@
est _ directement	hKB<
est _ en	?>Qa
est _ et	hF1Q
est _ jour	iJ98
est _ jusqu'au	aJD@
est _ l'indemnité	CWZ;
est _ la	7W_F
est _ le	)3j^
est _ objet	Df?;
est _ par	RaK(
est _ parvenu	aHI:
est _ payer	Y@a)
est _ pour	S6SP
est _ régler	;Ij<
est _ sans	A]V7
est _ sur	dJF9
est _ votre	:BN^
est _ vous	FCd>
est _ à	=SXI
est acceptée	Ec8C
est annulé	BjE/
est annulée	2?aO
est bien parvenu	aHI:
est calculée	CJ?b
est couvert	hD9=
est créditeur	i;9F
est de #	EKAa
est donc	=Jk6
est débiteur	:Ej7
est débiteur de	:Ej7
est débitée	lF?0
est déjà	TH7W
est désormai	8EgE
est dû	?HWP
est dû en	?IVQ
est expirée	<Fh;
est facturée	G>k3
est le	>A]P
est maintenu	F5SV
est ouvert	HC<e
est parti	;[AY
est passé	dJ>=
est payé	<a>T
est pour	7Hg>
est pour vous	7Hg>
est prélevée	gI=?
est prélevée en	aLCE
est rejetée	C7h;
est resté	@Ie9
est revenu	BJaA
est réglée	eL?C
est résilié	LGaB
est sans	AaHC
est sans objet	Df?;
est soldé	h@9>
est soldée	a?5X
est suspendue	;FVR
est transmise	B?aE
est un	ag-C
est une	G3cO
est versé	DAd?
est à	?9_R
est à jour	iJ98
est à la	:Le?
est à payer	7@s3
est à régler	;Ij<
est à votre	:CQY
esta	YaF<
esta _ :	bFK0
esta _ a	DFaK
esta _ anula	G@bG
esta _ aún	>>i8
esta _ como	DD=c
esta _ de	XTN5
esta _ directamente	cG>D
esta _ el	<>dL
esta _ en	?F/n
esta _ está	cJ>J
esta _ ha	GbCH
esta _ la	cGI7
esta _ para	F8cE
esta _ su	9BaX
esta _ sustituye	>=h?
esta _ ya	dZ7:
esta boleta	W<a3
esta boleta ya	cF<C
esta carta	<T@c
esta carta de	AWW8
esta consulta	;aN5
esta cuenta	>eG8
esta cuota	VZ@B
esta deuda	EM[>
esta factura	dFGH
esta factura :	bFK0
esta factura anula	G@bG
esta factura está	cJ>J
esta factura ha	GbCH
esta factura no	H6La
esta factura se	fJ1P
esta factura sustituye	>=h?
esta parte	F8d@
esta parte para	F8d@
esta vez	;QZG
establish	HKAa
estacionar	CF=g
estacionar en	CF=g
estado	SRa0
estado :	UWa"
estado : anulada	Ae<J
estado : cancelada	^S56
estado _ anulada	Ae<J
estado _ cancelada	^S56
estado _ cuenta	69Bh
estado _ la	^@J;
estado _ recibo	[CM9
estado de	Q2Cb
estado de cuenta	69Bh
estado de la	^@J;
estado del	UfC1
estado del recibo	[CM9
estancia _ cargo	MK_1
estancia a	MK_1
estancia a cargo	MK_1
estar	<E8h
estar _ el	?G8j
estat	B?Dd
estate _ no	Ab@?
estate has	aAV;
estate of	EABd
estatu	@WAZ
este	W]P1
este _ :	LA7e
este _ ;	kA;3
este _ a	D;WY
este _ anula	D@aE
este _ de	_>CN
este _ es	aa/6
este _ fue	Oa=@
este _ le	ABcA
este _ no	88fO
este _ por	8gI3
este _ se	kN9@
este _ usted	QIU>
este _ ya	@e8N
este _ zero	iE9<
este aviso	+Xm1
este comprobante	JaED
este cupón	CGcA
este documento	n7@B
este documento es	i5;<
este documento no	ZRM6
este extracto	[MO@
este importe	KXU0
este impreso	>HKa
este mes	[T>M
este mes no	dHJ>
este mes zero	iE9<
este papel	>k4=
este periodo	C[;S
este páguelo	;MbL
este recibo	TZR"
este recibo a	HA]?
este recibo anula	D@aE
este recibo fue	Oa=@
este recibo no	C?aR
este recibo se	dP@D
este trimestre	a>J5
esterilización	O>Dd
estero	?;bS
estg	HJ>b
estg :	HJ>b
estg : #	HJ>b
estg _ #	HJ>b
estima	IV_5
estimada	3K[J
estimada _ :	A@<l
estimada sra	G@Ca
estimado	5a4d
estimado :	J[R>
estimado _ #	9>a^
estimado _ :	E[;X
estimado cliente	F@Ba
estimado socio	ZBV;
estimado socio :	ZBV;
estimado vecino	IDJa
estimado vecino :	IDJa
estimat	1=]S
estimat bill	GQe5
estimat tax	G?;h
estimate	5lN7
estimate for	CS;^
estimate of	DOd:
estimate only	DeC;
estimée	;Xa2
estingue	5BUX
estinto	M^Q;
estinto addebito	=?e?
esto	[j90
esto _ es	KcE=
esto es	^a;7
esto no	KcE=
esto no es	KcE=
estrato	>D?h
estrato #	>D?h
estratto	7KAc
estratto conto	:VTR
estudiante	DCHa
estudio	@;<j
está	Y<Z@
está _ corriente	^CP&
está _ el	1BZ^
está _ pagado	eO@=
está al	[BT%
está al corriente	^CP&
está cobrada	TCT<
está en	SI7]
está pagada	aIL9
está pagado	dDI/
están	S0]:
están abonada	RAX9
estándar	DICb
esté	[G@S
et #	EC8k
et _ #	XE;V
et _ avenu	FcA;
et _ avenue	Gc@G
et _ bientôt	CI?a
et _ celui	K?aH
et _ de	UV@R
et _ dossier	aC:L
et _ la	U7h;
et _ le	:FaN
et _ les	BIi7
et _ par	Jd;H
et _ pensez	CCk5
et _ reconnaissance	AAk:
et _ un	KLi1
et _ une	GZT7
et _ à	2NmH
et charg	bK=B
et de	:8@m
et gagnez	?JUQ
et gagnez #	>KE_
et joignez	LLf9
et la	Z5JO
et le dossier	aC:L
et les	SG>a
et ne	HCg=
et non	<q@2
et non avenu	FcA;
et non avenue	Gc@G
et non une	GZT7
et nous	RD9a
et peinture	<D@f
et remplace	F2v:
et remplace celui	K?aH
et remplace la	H7r:
et sans	B>Ba
et se	>MYU
et signer	ANe>
et votre	@IYS
et vous	Ya:D
et à bientôt	CI?a
eu	8f?J
eu lieu	9fAB
euer	DCCb
eur #	6It>
eur # by	EMKa
eur :	[K=O
eur : #	<LDg
eur _ #	d8,I
eur _ am	=L9g
eur _ bei	XJQ=
eur _ bis	CL4m
eur _ by	EMKa
eur _ plus	IJi7
eur _ wir	eY<1
eur _ zum	FMCc
eur au	IJi7
eur au plus	IJi7
eur fällig	9J6l
eur fällig am	=L9g
eur tag	XJQ=
eur tag bei	XJQ=
eur zahlbar	JO6j
eur zahlbar bis	KO7i
eur zero	Z<O.
eur zum	mG:4
eure	D@Ad
euren	aF?G
euro	ICEa
euro #	3@;u
euro :	=[BR
euro : #	CJDc
euro _ #	bD5K
euro _ il	@[BR
euro _ paga	AIaB
euro _ wir	aMG@
euro bij	EAd<
euro bitte	EMc>
euro che	MbH8
euro da	AF8g
euro in	XKW>
euro non	@c>F
euro voor	WL^6
européenne	eF>=
européenne active	aHA?
even	=4O_
even _ you	NOc=
even if	LJk5
even if the	MJc<
even if you	NOc=
evening	?ECe
event	ELIa
every	@CWa
everybody	BEFa
everyone	4EiF
everyone _ please	ALc@
everyone else	6Il=
everyone else please	ALc@
everyth	GJ;h
evita	L?e@
evita el	L?e@
evite	;CS]
exact	?Fh6
exam	6=Ik
examen	93XQ
examination	<??h
example	386t
except	ZF@T
exception	LF@a
exces	T;A]
exces _ by	=JXK
exces payable	=JXK
exces payable by	=JXK
exces which	@O[O
excluido	7=n2
excluido de	7=n2
excursión	GV@T
excus	Al81
executor	6hI6
exemplaar	5t6,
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
exempt _ n	:f@;
exempt clas	:f@;
exempt clas n	:f@;
exempt from	:aa8
exemption	5<Ua
exención	?>h9
exención denegada	C?d<
exento	+tJ,
exento _ cuota	FaB@
exento de	:iL4
exento de cuota	FaB@
exercice	==<m
exercice #	FIBe
exhaust	0@q5
exige	9CQV
exige _ la	DAg:
exigibl	GcD=
exigible	8Jk:
exigible _ #	X;:O
exigible au	:ICg
exigible le	R2,[
exigible le #	Z>?K
exigirá	H^8U
exime	>:j9
exime del	FAb@
exit	2DU]
exonération	DVa:
exonéré	#xK&
exonéré _ droit	>_M<
exonéré des	>_M<
exonéré des droit	>_M<
expect	AKHa
expediente	Ai3C
expediente #	@<Gh
expediente # #	EEHa
expediente _ #	C@De
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?e?;
expens	a@LF
expens cover	]FQ6
expensa	FALd
expir	":[k
expir #	:FfB
expir # #	;Fg>
expir _ #	2FaV
expir and	HIa?
expir on	>LBd
expir on #	>LBd
expire	?I:f
expiry	BIAa
expiré	@Ll5
expirée	'4~(
expirée _ #	<Hi<
explain	>[?Y
expte	=DGe
expte #	=DGe
expédition	>L[L
expédition _ réception	DCaA
expédition dès	B;f;
expédition dès réception	DCaA
expédié	:Ih5
extension	>C?d
extinguida	Va=8
extinguida por	Va=8
extornado	6r;1
extornado #	7m<3
extornado # #	7m<3
extornado _ #	7m<3
extourne	+~,"
extourné	.x4,
extournée	.~2"
extournée _ #	2p:3
extournée le	2p:3
extournée le #	2p:3
extra	"5i]
extra _ op	HHc;
extra bijdrage	BDDa
extraction	FEJc
extrait	8C8o
extraordinaria	?A?c
exécutoire	=@OZ
exécutoire _ #	CGLa
exécutoire le	AFKc
exécutoire le #	CGLa
f	=NPX
f #	:UUO
f # #	@SMW
f # a	^e88
f # da	DFk3
f :	aAQ<
f _ #	?QKa
f _ a	^e88
f _ da	>Co/
f cfa	FJEa
fa #	?VIV
fa # #	?VIV
fa _ #	?VIV
fabbri	DADc
fabio	A>Ce
fabrieksgarantie	W@V;
fabrieksgarantie _ gaat	W@V;
fabrieksgarantie reken	W@V;
fabrieksgarantie reken gaat	W@V;
fac	9r:1
fac simile	9r:1
faccia	[:OD
faccia bonifici	lB5;
faccia il	RHT=
faccia il bonifico	RHT=
faccia un	AJaL
faccia un bonifico	AJaL
facciamo	KMd>
facciamo _ in	KMd>
facciamo addebiti	KMd>
facciamo addebiti in	KMd>
faccio	CeB:
face	?BFa
fach	CECa
fachada	@CD^
facsimile	5t8.
factor	98cN
factur	/EnC
factura #	#ABq
factura # #	5HK_
factura :	iAI+
factura _ #	=W*f
factura _ :	9=[S
factura _ a	GMb4
factura _ abono	7w3%
factura _ cargo	Q8Z3
factura _ con	o;24
factura _ de	O1l0
factura _ del	;[^?
factura _ domiciliada	bL?J
factura _ el	77hB
factura _ en	Ai8;
factura _ está	SG[@
factura _ gracia	]GI?
factura _ ha	eJ;H
factura _ la	TBa2
factura _ mediante	Yc4D
factura _ no	YX9;
factura _ paga	aN?K
factura _ pagó	Q>^:
factura _ por	al17
factura _ que	?]S=
factura _ r	Li7H
factura _ saldada	9Hh=
factura _ se	?V[D
factura _ sido	GbCH
factura _ sigue	GDb?
factura _ sin	Gd<F
factura _ total	DEh:
factura _ º	Ge<>
factura a	CeI?
factura a #	4e/T
factura a cargo	Q8Z3
factura al	lA5>
factura anterior	"A~4
factura anterior :	>HbA
factura anterior gracia	8JgK
factura anula	G@bG
factura anulada	To#5
factura anulada no	^K9C
factura cancelada	k884
factura de	Oe*T
factura de abono	7w3%
factura definitiva	::n1
factura del	B_<M
factura del #	B_<M
factura electrónica	=;9g
factura en	:DGa
factura en el	KI@^
factura es	YCO>
factura está	eI=G
factura está domiciliada	bL?J
factura ha	GbCH
factura ha sido	GbCH
factura la paga	aN?K
factura le	D^L;
factura n	@X8U
factura n º	Ge<>
factura no	E;UY
factura no está	GHaB
factura no se	8IiH
factura pagada	kEF*
factura pagadera	-<t-
factura pagadera el	-<t-
factura pendiente	HDa@
factura por	5Ag0
factura proforma	9|"0
factura proforma no	@d?E
factura proforma sin	Jc>H
factura que	>ZKL
factura que sigue	GDb?
factura rectificativa	0a^%
factura rectificativa :	HDe;
factura rectificativa por	5q6<
factura rectificativa r	Li7H
factura rectificativa total	DEh:
factura saldada	z=#0
factura se ha	eJ;H
factura se pagó	Q>^:
factura siguiente	C@UQ
factura sin	H^K>
factura sustituye	>=h?
factura sustituye a	>=h?
facturado	]C.[
facturado a	hE;:
facturatie	CZ<R
facturation	7ND]
facture #	)C-x
facture # #	;UF[
facture # du	A?Ee
facture :	_95]
facture ?	;ATX
facture _ #	?L2n
facture _ :	@BJa
facture _ acquittée	1:m9
facture _ annulée	4n?C
facture _ de	<>iH
facture _ du	A?Df
facture _ due	AIl7
facture _ en	jJ5@
facture _ est	dG<H
facture _ et	EFp2
facture _ forma	>n99
facture _ impayée	>Bl2
facture _ la	<@h9
facture _ le	JaR6
facture _ merci	4Jm?
facture _ ne	Va>I
facture _ nous	@LaO
facture _ nouveau	K>cI
facture _ objet	JaD<
facture _ par	fc6)
facture _ pas	INc5
facture _ payer	E9l8
facture _ payée	gC=:
facture _ prélevée	aIFA
facture _ réglée	aLHB
facture _ sans	FcH?
facture _ soldée	6;nG
facture _ votre	eCD7
facture _ vous	IE_>
facture _ zero	[3[L
facture _ à	P9aE
facture _ été	GYS=
facture a	F]Q;
facture a été	GYS=
facture acquittée	~:""
facture acquittée le	aG>E
facture adressée	k>73
facture annule	JCaG
facture annule et	JCaG
facture annulée	6x4-
facture annulée ne	@fCN
facture au	;@:h
facture ci	=DaP
facture d'acompte	?B@a
facture d'avoir	:n30
facture d'eau	Ge=>
facture de	15fW
facture de #	OJ8f
facture du	0U<c
facture du #	0V8c
facture définitive	IFaB
facture est	a[D@
facture est annulée	4n?C
facture est à	AIbF
facture estimée	;Xa2
facture fa	J[L>
facture fa #	J[L>
facture impayée	JIa9
facture merci	W;NS
facture merci de	<>iH
facture n	ON@W
facture n'est	JDf6
facture n'est pas	JDf6
facture non	.7qD
facture non acquittée	1:m9
facture payable par	TFc6
facture payée par	aAAI
facture pro	>n99
facture pro forma	>n99
facture précédente	"-pY
facture précédente merci	4Jm?
facture précédente nous	AMaH
facture rectificative	<Bo/
facture rectificative à	DIa@
facture restant	KEd=
facture reste	7KOY
facture reste due	AMg=
facture reste à	>NHa
facture restée	KG^?
facture restée impayée	KG^?
facture réglée	rE,6
facture réglée par	aK?I
facture sans	HcB;
facture sans objet	JaD<
facture sera	dH@=
facture sera prélevée	aIFA
facture soldée	ac,?
facture soldée par	ac,?
facture supprimée	9p4/
facture votre	<?fG
facture à	O3l"
facture à payer	E9l8
facturen	*5a^
facturé #	N@VS
facturé _ #	?Ii:
facturé _ ¤	3g?P
facturé à	b:2X
facturée	T=g*
facturée au	_4R8
factuur #	%T7k
factuur # #	<U:_
factuur :	]@3a
factuur _ #	2O>i
factuur _ al	a@DH
factuur _ betaald	bCDB
factuur _ betalen	JJd;
factuur _ bij	aII?
factuur _ de	J4i@
factuur _ factuur	D@e;
factuur _ geannuleerd	AcCJ
factuur _ gecrediteerd	=h8A
factuur _ niet	COc/
factuur _ nog	83R]
factuur _ op	P4PX
factuur _ per	XLM>
factuur _ te	KGa:
factuur _ u	7=m4
factuur _ uw	RC[@
factuur _ vervallen	3m9I
factuur _ ¤	RG8X
factuur al	JIe?
factuur als	BJ=a
factuur dan	?Mi;
factuur de	L7fD
factuur is	ZaF)
factuur is al	a@DH
factuur is betaald	aECE
factuur is bij	aII?
factuur is geannuleerd	AcCJ
factuur is gecrediteerd	?b@J
factuur is niet	09oB
factuur is nog	:8r+
factuur is op	W<S7
factuur is vervallen	3m9I
factuur januari	TD<W
factuur naar	a9b+
factuur naar de	V?_5
factuur staat	_?FP
factuur te	FId<
factuur te betalen	JJd;
factuur van	7PBe
factuur van #	<RNU
factuur vervalt	=UFX
factuur vervangt	<,w/
factuur vervangt #	F8j8
factuur vervangt factuur	D?e:
factuur voldaan	XDN=
factuur voldaan per	XDN=
factuur zelf	D>ZR
factuurbedrag	a=O5
factuurbedrag is	bL>J
factuurdatum	G@7g
factuurdatum #	=EJe
factuurdatum # #	?FKc
factuurdatum :	@J@d
factuurdatum : #	@J@d
factuurdatum _ #	7C>l
factuurnr	;>;e
factuurnummer	4<4p
factuurnummer vermelden	<G?c
factuurstatu	TSS5
factuurstatu :	TSS5
faellig	@ADb
fahrer	I8iD
fahrer kassiert	YA=S
fahrprei	Ph>)
fahrprei #	]DN9
fahrprei # ¤	]DN9
fahrprei _ ¤	]DN9
fahrt	B?4k
fahrten	TD[9
fahrtkosten	ZAV;
fail	5DZN
failure	AGAb
failure to	AGAb
faire	O?]G
faire _ autr	BLaE
faire _ le	1FgG
faire _ virement	aJP@
faire les	BLaE
faire les autr	BLaE
faire parvenir	EL@e
faire un	aJW:
faire un virement	aJO@
fait	?HTZ
fait _ de	PU?T
fait _ un	XDW6
fait apparaître	[ER9
fait apparaître un	[ER9
fait le	=AFe
fait par	AI?c
fait pas	YH@W
fait pas de	YH@W
faite	AZQ@
faktor	EBCa
faktura	;TCa
faktura #	<?Gj
fakturadatum	AHLc
fakturadatum #	AHLc
fakturadatum # #	AHLc
fakturadatum _ #	AHLc
falegnameria	899m
fall	3EKi
fall _ #	BLLb
fall _ uns	?Nf=
fall _ you	<Gf=
fall away	JaCB
fall due	@E.w
fall on #	DNMa
fall sie	6B^N
fall sie uns	?Nf=
fall to	6DgG
fall to you	<Gf=
fallen	a?;L
falscher	@e:<
falta	1*pA
falta _ pago	G<OW
falta _ saldo	9HbK
falta de	49bN
falta de pago	G<OW
falta de saldo	9HbK
falta enero	5@k6
falta la	59q/
falta que	gE<8
faltan	->]X
faltan #	2GmC
faltan # ¤	2GnB
faltan _ ¤	2GnB
fam	99>l
famiglia	_=T9
famiglia non	e@6S
famili	6>Hd
familia :	e2;U
familia _ #	19Z[
familia _ de	FLa<
familia no	gD;:
familia numerosa	7[GO
familia numerosa de	FLa<
familial	C^Q@
familiar	_=V9
familiare	>Mo4
familiari	@Ld>
familie	9:6q
familienbeitrag	BCFc
famill	5BkI
famille	K8MX
famille :	_B=G
family	G5TZ
far	:=UW
far :	DKc=
far _ #	;@f>
fare	Y>LO
fare _ :	^J?T
fare _ bonifico	^N=Z
fare il	^N=Z
fare il bonifico	^N=Z
fare notice	<VOM
farm	DEBb
farmacia	A9Ag
fascia	A=c@
fassung	8Ki1
fassung _ #	EbE<
fassung vom	EbE<
fassung vom #	EbE<
fast	?LBa
father	BEBa
fatto	9aPC
fatto _ il	Bd<I
fattura #	(R-p
fattura # #	@GDa
fattura # del	:=Bg
fattura _ #	,M6n
fattura _ ancora	:<]U
fattura _ approvare	=<g>
fattura _ ci	2aa;
fattura _ con	_Z7H
fattura _ da	MM^?
fattura _ del	6:<k
fattura _ febbraio	:FeC
fattura _ già	]FH?
fattura _ il	Pk,,
fattura _ insoluta	<Ee=
fattura _ la	:;hB
fattura _ non	5gJ9
fattura _ pagata	n=<0
fattura _ per	Ed;=
fattura _ quietanzata	4eK5
fattura _ risulta	DFf<
fattura _ saldata	;Fh@
fattura _ stata	WNQ4
fattura _ è	Y=RJ
fattura a	?@aN
fattura al	6;k8
fattura alla	k?04
fattura ancora	KHb=
fattura annullata	?n56
fattura da	=<k9
fattura da approvare	=<g>
fattura del	=W7a
fattura del #	=W7a
fattura di	6BW^
fattura di febbraio	:FeC
fattura e	CHaF
fattura elettronica	GDaF
fattura elettronica da	MM]@
fattura emessa	EEb8
fattura già	Og6.
fattura già pagata	aIE<
fattura n	5OJ[
fattura n #	5OJ[
fattura non	.Pm0
fattura non ancora	9=i;
fattura precedente	'Dx7
fattura precedente saldata	5JiA
fattura proforma	<u(2
fattura quietanzata	z-,"
fattura risulta	a<L.
fattura risulta già	]FH?
fattura ritirata	.s8.
fattura saldata	hI5D
fattura stornata	?o8>
fattura è	ea;,
fattura è stata	WNQ4
fatturato	=H_N
fatture	4?(z
fatura	BIHb
faut	?DAc
fauvignac	PLW>
fauvignac _ somme	PLW>
fauvignac la	PLW>
fauvignac la somme	PLW>
faveur	:5ZS
favor :	/]J_
favor _ #	H<{"
favor _ la	V@6c
favor _ no	=dBF
favor _ pagar	GDc?
favor _ total	SMU9
favor _ zero	J:]J
favor aplicado	<Ni7
favor cubre	cH@B
favor de	C>dG
favor de la	=IJ]
favor de pagar	GDc?
favor no	4GkE
favor quedan	>LdC
favore	/=U[
favore _ #	DFl.
favore chf	DFl.
favore chf #	DFl.
favour	>@d?
fdo	aG>H
fdo :	aG>H
feb	V<CU
feb #	S@HR
feb # #	P<8X
feb # :	0Eh>
feb _ #	N;5a
feb _ :	0Eh>
febbraio #	X=1T
febbraio _ il	8FeI
febrero	Q>IY
febrero #	@MKa
febrero ;	6IaT
febrero _ #	]D2P
febrero de	^D2O
febrero de #	^D2O
februar	V7DV
februar #	R</_
februar von	kH<6
februari	[?8T
februari #	V?(X
februari _ #	9EaQ
februari _ de	VMa?
februari _ door	INa@
februari _ ¤	4NKl
februari en	=LAd
februari is	:Rf8
februari is door	INa@
february	XE6Y
february #	]E8R
february # #	X?;Q
february # :	7LMk
february # and	9IHo
february # to	=MLc
february # you	FP=e
february # ¤	GB<^
february _ #	T?;V
february _ :	7LMk
february _ and	8IHq
february _ for	GE@a
february _ to	=LKd
february _ you	GO=e
february _ ¤	LB;Z
february and	8aDP
february fees	=HDd
fecha	O?Fa
fecha :	,Hj>
fecha : #	5KX]
fecha _ cargo	mJ@5
fecha _ corte	?KYR
fecha _ emisión	AKIb
fecha _ factura	FJaE
fecha _ vencimiento	KL<e
fecha de	bA9N
fecha de cargo	mJ@5
fecha de corte	?KYR
fecha de emisión	AKIb
fecha de factura	FJaE
fecha de vencimiento	KL<e
fecha factura	KN9f
federación	WEP>
federal	>ICa
federazione	XFQ:
fee #	977p
fee :	8;M[
fee : ¤	9;I^
fee _ #	ET4e
fee _ been	_JM9
fee _ due	L]T9
fee _ in	@^CG
fee _ out	aNH@
fee _ payable	MIb>
fee _ taken	cEE<
fee _ the	WF_<
fee _ this	UX^(
fee _ to	aAX5
fee _ total	Ga?@
fee appli	DFcA
fee appli to	EKf=
fee for	XXH@
fee for this	WZT*
fee is due	L]T9
fee is payable	MIb>
fee note	2>m2
fee notice	ED4j
fee on	DDb@
fee on this	DDb@
fee rs	IKBa
fee rs #	IKBa
fee waiv	5gd%
fee ¤	H+XT
fee ¤ #	O6Ga
fees	L?N[
fees #	=FGh
fees _ #	=G>i
fees _ be	?Jb@
fees _ still	I;]J
fees _ this	[WP7
fees _ zero	>=h9
fees are	7:hE
fees are still	I;]J
fees for	a?DG
fees for this	aET:
fees on	@aGN
fees ¤	9;^T
fees ¤ #	BH?e
fees ¤ zero	>=h9
fehlen	/0XW
fehlen #	6>SX
fehlen # ¤	7>K_
fehlen _ ¤	7>K_
fehler	GRg/
fehlgeschlagen	(;x8
fehlt	'3rG
fehlt noch	?D5m
fehlt uns	FNa@
fehlte	F@h5
feliz	@IAb
fence	ADAe
fenland	DCCa
fenna	>??g
fenster	IG@a
fera	kB6E
fera le	hG<8
ferme	><Ai
fermo	9BZM
fermo _ o	KKb?
fermé	D?Ab
fermé le	G@C_
fermée	?GBe
fermée _ #	DLHa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	798p
ferrari	>@@e
ferreira	@=Bf
ferretería	J:Da
ferri	_?6G
ferry	=HFe
fertig	9>Bg
feste	?FF_
festgesetzt	=*Oe
festgesetzt _ #	J7ZP
festgesetzt werden	EE7h
festgestellt	<=eK
festsetzung	?:?f
feststellen	8BZR
feuille	@THY
fianza	R+d0
fianza :	[EM<
fianza _ #	WG>X
fianza _ depositó	aK@B
fianza _ puede	IJbB
fianza no	IAi7
fianza no puede	IJbB
fianza que	aK@B
fianza que depositó	aK@B
fibra	+5?v
fibra _ #	GGDa
fibre	7;Gl
fibre #	AFDd
fibre # #	DLHa
fibre _ #	=IQa
fiducia	DE1g
fidélité	//Vj
fidélité :	72dZ
fidélité : #	FHBa
fidélité _ #	FHBa
field	DDCa
figli	HEBb
figlio	^k60
figur	Qa>=
figura	7aGN
figura en	<d:T
figure au	NLa?
figurent	?Fg:
figurent _ sur	@FcA
figurent pas	?Fg:
figurent pas sur	@FcA
fija	Q9[G
fija :	??dE
fija _ #	TA]9
fija de	cM>E
fija no	3Gn=
fijo	43,t
fila	E=K]
file	NfN:
file _ not	;aR>
file _ update	IMaA
file charg	pJ1=
file copy	5r75
file copy not	BaBG
file expir	:Di5
file for	YE];
file has	VJV6
file please	IMaA
file please update	IMaA
file will	kN6A
filed	@D:g
filiale	==Tc
filing	@RJU
filing _ of	IZU7
filing penalty of	IZU7
fill	>GaO
fill _ the	DLk6
fill in	DLl5
fill in the	DLk6
fils	a<1Y
fin	0JU]
fin _ #	?E[L
fin _ la	?GaR
fin _ mois	RK]>
fin de	BCh=
fin de la	?GaR
fin de mois	UL^9
fin del	FN>e
fin le	BIBa
fin le #	BIBa
final _ before	IH;d
final _ for	>H?h
final _ ¤	RN?a
final balance	^E4P
final balance ¤	INAb
final date	AJ@g
final de	]H?O
final demand	?<UP
final invoice	F>f;
final no	>f@;
final notice	5:ZJ
final payment	KL8f
finale	Q>VK
finance	F2[a
finance _ ¤	3@n=
finance charge	3@mG
finance charge ¤	3@n=
financial	7WDY
financial assistance	?cIA
finanzamt	<a=V
finanzamt nicht	JUW=
finanziamento	9=W^
finanziario	?C@b
finca	T4.o
finden	O:NS
finden _ auf	T>VI
finden sie	O:NS
finden sie auf	T>VI
findet	;=:j
fine	<RBa
fine _ #	Z@=_
fine _ ¤	?E9j
fine and	J=Gc
fine if	HN@a
fine is	_L@H
fine of	HL@d
fine office	K=ZO
fini	;UZ<
fini _ bulletin	BKb?
fini _ pagamento	Lh6H
fini del	Lh6H
fini del pagamento	Lh6H
fini doganali	CaAD
fini fiscali	J1lC
fini les	BKb?
fini les bulletin	BKb?
finisce	]M;R
finish	=GO^
fino	@EJb
fino _ #	HM>a
fino a	>QSO
fino a #	FX?[
fino al	G<?f
fino al #	J>Da
fioul	D>Bb
fire	=A:g
fire _ :	EMCa
fire authority	EMCa
fire authority :	EMCa
firm _ work	TLX?
firm you	TLX?
firm you work	TLX?
firma	35bJ
firma y	:HaB
firmato	WHR>
firme	9Fm4
firmenfitnes	ZLN=
first	M;K[
first _ #	^?8K
first _ :	aM:K
first _ claim	<KaM
first _ due	@NEf
first _ each	?OOa
first _ of	NK9_
first _ on	WH?O
first _ ¤	=DUV
first half	<ERW
first instalment	0Io7
first instalment ¤	CLHb
first lesson	>MZO
first month ¤	JFa?
first of	6MGl
first of each	?OOa
first on	iNM7
first on #	iNM6
first payment	AJ4m
first payment :	7OCo
first payment due	COFc
first payment of	TN>X
first payment on	<KBe
first then	<JeC
first then claim	=LYQ
first ¤	LM?Y
first ¤ #	LM?Y
first:#	~'"R
first::	;=9i
first:a	J?4p
first:aan	S=FZ
first:aanbetal	A=gA
first:aangetekend	@=Be
first:aanman	<8^F
first:aanmaningskosten	"O[O
first:aanslag	:[MM
first:aanslagbiljet	-+dA
first:aanslagnummer	@@Ei
first:aantal	<@<g
first:ab	9EXZ
first:abandon	2jT4
first:abbonamento	^Z6C
first:abbucher	h7>8
first:abbuchung	X3DJ
first:abbuchungsauftrag	L;a1
first:abbuono	2mR/
first:abgerechnet	aFCB
first:ablageexemplar	8o80
first:ablesung	3=8o
first:abmeldung	D>bB
first:abn	DJKa
first:abo	S_L?
first:abonada	iD;<
first:abonado	Z;2Q
first:abonnement	U75a
first:abonné	9AAf
first:abono	#GfL
first:abrechnung	JA:b
first:abschlag	:H?e
first:abschläge	=B<f
first:abtretungserklärung	FH^>
first:abzgl	T;_3
first:abzüglich	H:y#
first:acconti	3>VT
first:acconto	G7]H
first:accord	FH>b
first:account	CJ7d
first:accredito	7s,-
first:acct	5=<o
first:aceptamo	:GQa
first:achteraf	@GIY
first:achterstand	1@p<
first:acompt	2AdN
first:acompte	?6VZ
first:acque	EC@b
first:acquittée	O;.]
first:active	>CP^
first:actualización	G=F^
first:addebitato	t>*;
first:addebito	a.@Q
first:adeudo	aa6B
first:adherido	wF"C
first:adherite	?JcA
first:adhiérase	8IiB
first:adhérez	7Bi;
first:adjustment	,9sB
first:admin	==Ge
first:administración	@CDa
first:administration	EACa
first:afdel	?;@b
first:affitto	R>HU
first:afgeboekt	Gm42
first:afgerekend	~-''
first:afgeschreven	eC@<
first:afreken	6>]S
first:afschrijv	[GY4
first:afspraak	FCm4
first:after	B;4m
first:afvalstoffenheff	8=:n
first:agence	E=:d
first:agenzia	E@;c
first:aggiornamento	JG<f
first:agua	?>>h
first:ai	CAAb
first:aide	Q6^E
first:akela	FDAa
first:al	8MMa
first:algemene	DCEa
first:all	r?0=
first:alla	>;SZ
first:alle	g</H
first:alleen	+kIU
first:allgemeine	B@<g
first:allotment	HEIa
first:almansa	<AEe
first:alquiler	Y?ET
first:already	>LCa
first:als	=9Ua
first:also	@DI^
first:alter	:BhA
first:alumno	>CDd
first:alvast	;EaG
first:am	U6aB
first:amalgamat	EGFb
first:ambulatorio	@>=e
first:amende	5BaK
first:amount	MA/m
first:amtsgericht	DBEa
first:an	H42n
first:anbei	>?Ga
first:anche	><^M
first:ancien	3;hP
first:and	;CMa
first:ander	8;9k
first:andernfall	GD7h
first:androhung	HCc<
first:anfahrt	@4>k
first:anno	BCAb
first:annual	?A3n
first:annulation	C?d>
first:annule	A_I&
first:annuler	J;fH
first:annuleren	KEc>
first:annuleringskosten	3-mJ
first:annulla	M1jC
first:annullata	H}%0
first:annullato	GdB6
first:annulliert	<n9-
first:annulé	Es8'
first:annulée	Fv1)
first:ante	;?^a
first:anticipo	"8ac
first:antiguo	;CfC
first:antrag	NDa?
first:anulación	I8i=
first:anulada	Cj1N
first:anulado	?u//
first:any	:?8j
first:anzahlung	%3ac
first:aperta	BC;e
first:aplicado	ANcC
first:apotheek	B?Bd
first:appartement	CEId
first:appeal	@0bK
first:appel	45_M
first:appuntamento	FAe:
first:apr	4<Gh
first:april	.55t
first:aprè	N7@f
first:arbeidsloon	I@>f
first:arbeidsongeval	V?_5
first:arbeitszeit	DU;U
first:arrear	0;R]
first:arretrati	0=r8
first:arrh	<EaU
first:art	9B8o
first:article	A;Gh
first:as	GR)j
first:asilo	V<<Q
first:ask	89Dj
first:asociación	@=?d
first:assegno	:<o2
first:assess	[1?U
first:assessment	?E?a
first:assicurazioni	@FGb
first:associazione	?B@e
first:assurance	CB@d
first:assurantiebelast	EDDc
first:asunto	:>4k
first:at	AI=g
first:atelier	CDFa
first:atención	@C;f
first:atentamente	@=Af
first:attach	GFb@
first:attendiamo	7FZ]
first:attiva	>DVW
first:attivi	4Ep8
first:au	[=JH
first:auch	8BeI
first:aucun	7'nH
first:auf	0dMF
first:auftrag	;RA^
first:august	;?Dg
first:aunque	A>i:
first:aus	]aH-
first:ausfallhonorar	83l:
first:auslagen	0=Bp
first:auswei	BDIb
first:auszug	BCAb
first:auto	E=^N
first:automatische	f;8H
first:autopay	m(j%
first:autorisation	;EFa
first:autorizzo	CGa@
first:autumn	DCCb
first:avance	VDU>
first:avant	9:a]
first:avec	5BkC
first:avez	<>k6
first:avis	C<WQ
first:aviso	bLEK
first:avoir	+kK4
first:avv	CADb
first:avviso	AfL@
first:ayuntamiento	3;<o
first:az	6?Dk
first:azienda	<N1_
first:aún	KKa@
first:b	CB6o
first:baja	;=SZ
first:bal	[<MI
first:balanc	?F;g
first:balance	Z/9d
first:banco	9<6k
first:bancomat	_EE?
first:bancontact	j9T4
first:band	B@Fd
first:bank	a/8[
first:bankeinzug	s2J,
first:bankomat	a@8N
first:bankverbindung	=?>f
first:baobab	EBFa
first:bar	g1R1
first:barzahlung	;Ad?
first:base	=0/t
first:baz	BAEa
first:be	BFIb
first:beanstandungen	FAp.
first:beca	P5h0
first:bedankt	+6o=
first:bedrag	3)"~
first:before	GICa
first:beginsaldo	@7aI
first:beginstand	HG@_
first:beglichen	w+:2
first:begrot	;h::
first:behandelaar	BCEa
first:behandlung	AC?e
first:bei	D3TZ
first:beim	GLe>
first:beitrag	K.Eh
first:beitragsbescheid	74n3
first:beitragsfrei	6k:8
first:beitragsrechnung	2)gD
first:bel	<>Af
first:belastet	j<6=
first:belastung	qC91
first:beleg	=0]X
first:belegart	6n83
first:bellen	6@La
first:bequemer	;Ee?
first:bereit	O7aA
first:berth	@BCd
first:bescheid	?-2u
first:beschikk	@8=i
first:beste	B96o
first:bestell	=k7<
first:betaal	'BlH
first:betaald	_?DD
first:betaalde	7EFa
first:betaalmethode	^CO7
first:betaalstatu	PBa4
first:betaalt	?FDd
first:betaaltermijn	@E:e
first:betaalverzoek	G.g0
first:betaalwijze	N=KV
first:betal	Y;:U
first:betalen	<A:i
first:betalingen	GEe;
first:betalingsfrist	@I?b
first:betalingsregel	9@s-
first:betalingstermijn	GL7e
first:betrag	O*7d
first:betreff	:D<h
first:betreft	=A:i
first:betreibung	7aZ2
first:bewaar	3CS[
first:bez	gAA8
first:bezahlen	>Gg>
first:bezahlt	I;#_
first:bezirksschornsteinfeger	@=<g
first:bezwaar	9Oc?
first:beëindig	H>e<
first:biblioteca	AAEa
first:bien	P>D^
first:bij	%(Mi
first:bijbetalen	WEP<
first:bijdrage	<>6i
first:bill	WG"h
first:billete	[i53
first:bis	;8Ma
first:bise	?=Ae
first:bitte	?Q>d
first:bizum	U=g1
first:blad	AEHe
first:bleibt	B;OX
first:blijft	>F9g
first:block	?Ib>
first:board	ECFa
first:boete	4[.R
first:boleta	/a5L
first:bolletta	PL<]
first:bollette	9CUR
first:bollettino	@Aj5
first:bollo	B.][
first:bon	U/GU
first:bonificación	.lAA
first:bonificado	;f@8
first:bonifico	1>Ja
first:bonjour	J:Cf
first:bonne	@?<g
first:bono	24m>
first:bons	5;fL
first:bonu	D;ZN
first:book	4N;e
first:booster	BL>c
first:borough	GCCa
first:borrador	3|(+
first:borrower	AFDd
first:both	BH>g
first:bourse	:E]W
first:bovenstaand	QGY7
first:box	>?De
first:bozza	5v.+
first:bpay	?EKd
first:bright	BBCa
first:bring	>?=h
first:bris	aKR;
first:brother	A@Ed
first:brouillon	;z-.
first:brutto	C>6i
first:btw	33]a
first:buchung	-h9=
first:budget	>dG=
first:bulk	n937
first:bulletin	GZ=V
first:buone	?FF_
first:buongiorno	?ACd
first:buoni	<>aN
first:buono	a8TB
first:busy	CCDa
first:by	T34j
first:c	19Nb
first:c'est	Z@0a
first:cabinet	388q
first:cadeaubon	a7MI
first:caisse	9>=h
first:call	9I%p
first:calloway	GHFa
first:camera	A@Db
first:camp	W<:Y
first:can	LKBb
first:cancelada	2x9*
first:cancelado	z+0"
first:cancelar	I?[W
first:cancell	3c*W
first:cancellation	=4Q_
first:canone	a92_
first:cantine	U6JU
first:caparra	N;a;
first:capital	A<3m
first:capitale	ADBb
first:card	D0M[
first:care	_F[5
first:cargaremo	lJ7B
first:cargo	>PQZ
first:caro	S@PR
first:carpintería	CADb
first:carta	Q-e9
first:carte	@WXA
first:cartella	:Wa;
first:casa	@<Bd
first:case	>AEd
first:cash	_3IN
first:cassa	=ABd
first:cat	I;Cb
first:causale	CD@a
first:cb	N1t"
first:centraal	=DaO
first:centre	>A7m
first:centrepay	PDb8
first:cerrado	9BIi
first:certificado	<n7/
first:cet	ZV4O
first:cette	YR?P
first:cfdi	6rG.
first:ch	DGLa
first:chambre	?:PY
first:change	h8-K
first:charg	^(:Y
first:charge	"j8Y
first:chargeback	;Jc>
first:charity	AWX>
first:check	8=Eh
first:cheer	8<@h
first:chequ	34O_
first:cheque	U,aI
first:cher	L:N]
first:chf	;6"~
first:chi	*<Lo
first:chiamate	CEEa
first:chiropody	EE=d
first:chiusa	6O<Z
first:chèque	[5]?
first:ci	3;eI
first:ciao	K:>c
first:cita	JEh9
first:citation	5h69
first:city	[67S
first:clabe	BDIe
first:claim	2;UX
first:clas	@X=T
first:clase	b;Q9
first:classe	<B=l
first:clear	i/0@
first:client	<COa
first:cliente	a,?c
first:clinique	?<?h
first:clos	B#-x
first:club	A;Dc
first:clínica	==?i
first:coach	CBFa
first:cobertura	a@H5
first:cobrado	q1:2
first:cobro	Wm21
first:code	EA;f
first:codice	Q63g
first:colegio	ACEa
first:coli	Z=9[
first:collect	c94D
first:collecte	EKFa
first:collection	?EP]
first:combustibl	@@Dc
first:come	:>1q
first:comisión	a>=N
first:commande	U[8R
first:comment	:IVX
first:commissione	<Ge@
first:commune	<5<k
first:communication	:B4r
first:como	^A/h
first:company	^GQ:
first:compensado	w>//
first:compensata	fD?;
first:compensato	g;M/
first:compensé	m@@6
first:comprobante	eV(E
first:compte	_*U=
first:comune	39=o
first:comunichi	>F:h
first:comunidad	0;@p
first:con	:3Va
first:concept	6r6.
first:concepto	<@^V
first:concerne	HJ@_
first:condicion	AC7i
first:condition	?F3m
first:condizioni	EE:g
first:condominio	4=Bo
first:condono	/Xo&
first:conductor	AE<d
first:conforme	3:eG
first:conguaglio	@/XM
first:consegna	AD@b
first:conservare	@;1l
first:conserve	--Yc
first:conservez	:?PY
first:conservi	?Bp2
first:consommation	-3[h
first:consorcio	EA;g
first:consorzio	CE=b
first:constat	4]^4
first:consultation	;;Cg
first:consulte	@CBb
first:consumi	>@bA
first:consumo	<:6r
first:contactles	d5[#
first:contado	GFe8
first:contant	q9O"
first:contanti	e;LC
first:contestation	BAa?
first:conto	]/NP
first:contra	X<GZ
first:contract	9@O_
first:contraente	>@Bc
first:contrassegno	W4e-
first:contrat	ZY9F
first:contrato	@>8i
first:contratto	7O5d
first:contre	NaW0
first:contribuente	CBAe
first:contributie	a%XF
first:contribution	N=7b
first:contributo	A8Bg
first:controllo	@F@f
first:convenzione	dE>>
first:cooperativa	CCCa
first:copago	O2v(
first:copay	98l>
first:coperto	E8a<
first:copia	-c^3
first:copie	2eg(
first:copropriété	GFEa
first:copy	0PaC
first:cordiali	ADGa
first:correct	@9j3
first:correctie	9@o3
first:corrispettivo	W:a3
first:corso	:;Gg
first:corte	4AYQ
first:cost	G5&i
first:costo	Y<PL
first:cotisation	KJ<]
first:coucou	D@Aa
first:could	IH6n
first:council	3?P]
first:county	ABBc
first:coupon	DI;d
first:cour	XTO=
first:couronne	?CIg
first:course	=D;f
first:court	:<bH
first:courtesy	Ga@I
first:cover	x:"<
first:credit	'^EU
first:creditcard	Y)j0
first:crediter	8hh%
first:creditfactuur	+{/%
first:creditnota	.tS+
first:creditnota's	/4u5
first:credito	"gv#
first:crete	@@=g
first:cristalli	]<W2
first:cross	HOAa
first:crown	=?Bj
first:crèche	_>6I
first:créance	;k:6
first:créancier	AFCa
first:crédit	6AfS
first:crédito	W.OU
first:cubierto	gF4E
first:cuenta	^"-]
first:cuota	P%5o
first:cups	@ECb
first:cupón	W5KZ
first:current	<?<j
first:customer	1AHj
first:cut	GJEa
first:d	=F?g
first:da	?"Sa
first:daarna	D>Ae
first:dag	;E;f
first:dagteken	9F?n
first:daily	VE@T
first:dal	==9g
first:dalla	;IdM
first:dan	K72m
first:danach	P:C]
first:dank	FF2h
first:danke	?A5g
first:dann	@;;j
first:dans	;CM_
first:das	[V0R
first:dat	M=*i
first:data	L2C_
first:date	P<"g
first:datum	75"|
first:dauerauftrag	:>q-
first:dbc	@DHf
first:dd	Z?o-
first:deadline	<JJc
first:dear	>@@w
first:debe	>B5i
first:debit	aD@K
first:debito	;R2e
first:debt	Hb2<
first:dec	9CJq
first:december	:=h:
first:declan	D@Dc
first:dedotto	a8T7
first:deducible	_B[4
first:deduct	nC4:
first:deel	b8e3
first:default	EE9e
first:defendant	AACc
first:dein	C?:d
first:del	X:6X
first:delinquent	AB>f
first:deliver	AHDa
first:delivery	:E>f
first:demand	2PVH
first:demande	A.i>
first:den	k1G@
first:denuncia	>B@d
first:department	>EFb
first:deposit	"=Ym
first:deposito	2Bo<
first:depui	>CaT
first:depósito	6Kk3
first:derdebetaler	o?65
first:derdebetalersregel	^0^.
first:derecho	>DVZ
first:dernier	4:g?
first:derrama	U:7T
first:des	@HG^
first:descontado	i;C:
first:description	A>Be
first:descrizione	D@@a
first:descuento	e/.^
first:desde	N?<b
first:desistimiento	9lD7
first:desististe	<[X>
first:desplazamiento	E?Eb
first:destinatario	A?@a
first:detach	==RV
first:detratto	AHaD
first:dettaglio	<?>d
first:deuda	hfA"
first:deutsche	EDFa
first:deux	g=,S
first:deve	7=cC
first:devi	;UFX
first:devuelto	2aTP
first:dezember	98,y
first:di	NA9d
first:dic	FI>c
first:diciembre	?E9h
first:die	fK8L
first:dien	@KaJ
first:dienst	?;=f
first:diese	KaV.
first:diesen	D=ZQ
first:dimissioni	H]R6
first:dinner	_FT6
first:dirección	B@=f
first:direct	_46R
first:direction	DBDa
first:diritti	^:/T
first:discount	,%jN
first:disdetta	..[]
first:distinti	)?Ep
first:dit	HVU?
first:do	I<"s
first:dob	>FJf
first:document	/gBJ
first:documento	/^Z8
first:doet	IK<a
first:domanda	E>j4
first:domiciliación	a6*T
first:domiciliado	m??B
first:domiciliation	Y8^2
first:domiciliazione	W(a0
first:domicilie	AEo2
first:domiciliër	L=cA
first:domizilierung	f8Y3
first:don	;L<a
first:don't	?U9Z
first:donación	Gc@<
first:done	/8Dn
first:door	FC2n
first:doorlopende	G@c6
first:dopo	[Y6S
first:doppelt	Ch;6
first:doppione	7r01
first:dos	,9fW
first:dossier	.,_S
first:double	4r;0
first:dovuto	26/q
first:dpto	@<=d
first:dr	1P:h
first:draft	6q5?
first:driver	D>@d
first:droit	^&GT
first:drop	CEFd
first:du	?G[P
first:dubbel	5z)+
first:due	;3:s
first:duplicaat	,Wl"
first:duplicado	)@nB
first:duplicata	-Ji<
first:duplicate	,fg%
first:duplicato	&Yr%
first:duplikat	9ed*
first:durata	DD?a
first:durch	a8IE
first:durchschlag	?j;7
first:débit	j6R0
first:débiteur	^A:G
first:débito	d0Z4
first:débité	fI:G
first:déduit	h=<;
first:dégrèvement	.mi"
first:déjà	E>dB
first:délai	HI?a
first:dépôt	-9]Z
first:early	B=aI
first:ebill	f2_&
first:ecco	@E8f
first:een	55Al
first:eerste	>?UT
first:eigen	26q8
first:eigenanteil	O6]G
first:ein	A7ZR
first:einbehalt	q6E-
first:eindafreken	J4cD
first:eine	4,V_
first:einfacher	8L^T
first:eingang	ABCa
first:eingelöster	SLS<
first:einkommensteuer	DC@c
first:einkünfte	A@Ab
first:einschreiben	DBEa
first:einspruch	?:bA
first:einzahlung	;LWQ
first:einzahlungsschein	BI5h
first:einziehungsauftrag	U1g4
first:einzug	i<6E
first:einzugsermächtigung	L>h"
first:ejemplar	OeQ2
first:ejemplo	;s/+
first:electricity	?@>e
first:elektro	@AEb
first:elle	ND4i
first:elternbeitrag	X>9V
first:emergency	C?@e
first:emessa	<V;V
first:emisora	@CFg
first:emitida	<V=W
first:empaste	?AEf
first:empfangsschein	65_O
first:empfänger	B;@e
first:en	(3Mi
first:encaissé	a<>H
first:ene	>C@h
first:energia	CA?e
first:energía	EBAd
first:enfant	93@o
first:enroll	F>VO
first:ensuite	Q<?]
first:ente	C>;f
first:entrada	CHFb
first:entrega	/FeT
first:entro	@>5l
first:entwurf	6y1,
first:envoyée	AYT5
first:er	_17f
first:erelid	Ea?@
first:erf	DCGd
first:erhöht	<_9H
first:erinnerung	CC:h
first:erläuterungen	A<Dd
first:ersatz	;3k8
first:ersetzt	2kT%
first:erteilen	@KcA
first:erteilung	DFa=
first:es	U&Af
first:esame	?Q]7
first:escompte	).jO
first:escritura	?CEe
first:escrow	@DTX
first:escuela	S<>_
first:esempio	?h:8
first:esente	^p+(
first:esenzione	R@aA
first:espèc	d?d0
first:essensgeld	S@RQ
first:esta	aEZ9
first:estado	TUS3
first:estate	FBDc
first:estatu	@WAZ
first:este	<aLQ
first:estimada	9W4W
first:estimado	Ca4a
first:estimat	<8^L
first:estimate	=Z8V
first:esto	Ih>:
first:estrato	>D?h
first:estratto	BD>d
first:está	wH'8
first:euer	DDCa
first:eur	,+"~
first:euro	5;:u
first:even	@B@e
first:exam	=DBf
first:examination	CDBa
first:exces	/<?j
first:exemplaar	5t6,
first:exemplaire	9q37
first:exemple	@i85
first:exempt	>PDZ
first:exención	?>h9
first:exento	.s>4
first:exigible	V96S
first:exonéré	*v/:
first:expediente	>XDW
first:expte	@FIa
first:expédition	E<YT
first:extornado	7m<3
first:extourne	,~/"
first:extourné	/s</
first:extournée	:fA;
first:extra	9@N]
first:extrait	FL@a
first:f	D;^J
first:fac	9r:1
first:facsimile	5t8.
first:factura	F@WP
first:facturado	jA2K
first:facturé	b<.X
first:factuur	S?H^
first:factuurdatum	7B?e
first:factuurnr	;>;e
first:factuurnummer	AC?c
first:factuurstatu	TSS5
first:fail	?GQW
first:failure	BGAa
first:fait	=DId
first:faktura	;7@p
first:fakturadatum	AHLc
first:falegnameria	D@Fb
first:fall	1=El
first:fam	FCGa
first:familia	Aa4L
first:family	A@=d
first:fatura	BIHb
first:feb	V7:N
first:februar	*60~
first:february	P2<V
first:fecha	SA,a
first:federal	>JCa
first:fee	:6Ta
first:fees	Q:+l
first:fenland	DCCa
first:fernhill	5GeG
first:festgesetzt	A=6j
first:fianza	.5kM
first:fibra	DDFc
first:fibre	AHEe
first:file	5o88
first:fin	6EEj
first:final	B)VT
first:finance	3@n=
first:financial	F=WR
first:finanzamt	9*;u
first:fine	/W-j
first:fino	CLJa
first:fire	BGAc
first:first	;<Dk
first:flat	?@Ef
first:foglio	ADKf
first:fognatura	EGGa
first:fond	E<Ec
first:fondo	5FRY
first:for	9JXS
first:forderung	-j0B
first:forfait	^8<R
first:form	bB6E
first:forma	Q=Aa
first:former	28p4
first:fourniture	GDDa
first:fr	->3~
first:fraccionamiento	=9j=
first:fragen	FECb
first:frai	8(hZ
first:franchigia	W>a1
first:franchise	3:l;
first:franquicia	;:Bb
first:frau	A>Dg
first:free	D7ZU
first:freundliche	BACa
first:from	:9Hg
first:front	CDBd
first:fuel	WD=T
first:full	8;S_
first:fully	X@PC
first:fund	=?Be
first:funeral	aJ=N
first:fällig	J.JY
first:fälligkeit	U8%_
first:fälligkeiten	AEAa
first:für	0:X^
first:ga	FKa@
first:gaat	R;3^
first:gap	U@k.
first:garage	6>>n
first:garantie	<b,a
first:garantieleistung	=j8;
first:garantía	BGCa
first:garanzia	7(u-
first:garden	CDFb
first:gas	7a:F
first:gasto	U"VR
first:geachte	A<=i
first:geannuleerd	/|&,
first:geben	IK@a
first:gebühr	2Q?a
first:gebührenbescheid	8%bL
first:gecorrigeerde	6<q-
first:gecrediteerd	,~>%
first:gedeeltelijk	/>r7
first:gedeeltelijke	?.s.
first:gedomicilieerd	z)8'
first:geef	;EGb
first:geen	6+Ql
first:gefahrene	EHEb
first:gegeben	aJDA
first:gegen	f;4H
first:geheel	Ra7>
first:geht	>_<M
first:geleverd	::<j
first:gelieve	3Z=g
first:gemeente	-82u
first:gemeinde	6<Ak
first:gemäß	_D;V
first:gentile	C:;i
first:gepind	}00*
first:gerechtsdeurwaarder	@@Ac
first:gerichtsstand	AB<e
first:gesamt	F4Ce
first:gesamtbetrag	.;,w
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
first:già	-?Ye
first:glasschaden	c?Y3
first:gli	B=WT
first:gläubiger	-?g@
first:gocardles	aMDB
first:good	2JTT
first:government	Z?a?
first:goä	FBEa
first:graag	:F5m
first:gracia	%0T_
first:gradska	DBDa
first:grazie	03Ke
first:green	BBBj
first:groet	B?Cd
first:groetj	9<;j
first:ground	KD;a
first:grundabgabenbescheid	ACEf
first:grundprei	>A>g
first:grundsteuer	>><k
first:grundsteuerbescheid	?2>k
first:gruß	?>Ae
first:gst	==;l
first:guarde	XL@X
first:guten	BF@a
first:guthaben	Y2NM
first:gutschein	a;V2
first:gutschrift	,o?:
first:gutschriften	72p>
first:ha	X;+f
first:haben	=5i@
first:half	:F3r
first:hallo	>?Fd
first:handschuhe	DFGa
first:harbour	=@Ag
first:hasta	EJMa
first:hat	_Ia6
first:hausverwaltung	98:m
first:hb	CDIc
first:he	BIHb
first:he's	BHFa
first:health	@HaI
first:hebesatz	HFEa
first:hecho	BF?e
first:hedge	F@Ec
first:heeft	9=bL
first:hello	@:<i
first:hemo	_k*7
first:herinner	=>cB
first:herr	C@Ed
first:herrn	@=@g
first:herroep	4h><
first:het	QJ?Z
first:heur	IJBa
first:hey	AA=i
first:hi	<:9t
first:hinweise	DB=e
first:hire	:F6q
first:ho	>_;N
first:hochachtungsvoll	@=Af
first:hoekstra	DAEc
first:hoi	J<Bd
first:hoja	BIIc
first:hola	B<Hc
first:hold	DMGa
first:home	BF=c
first:hon	CADb
first:hondenbelast	@DEc
first:honorair	c99F
first:honorar	a67J
first:honorario	M;9c
first:honorarnote	,(s/
first:hoofdsom	BB>b
first:hoogachtend	@=Af
first:horario	HLAb
first:hospital	T?CW
first:hotel	@@Bf
first:how	D6,o
first:hst	DACd
first:huur	V;DQ
first:hygienist	XJT;
first:i	L2De
first:i'd	GI>b
first:i'm	EDCa
first:i've	O?NV
first:iban	";Jw
first:ibi	aC9V
first:ich	?@V[
first:ideal	n9P&
first:idraulica	=<Ag
first:if	8FNe
first:ignore	=B3i
first:ihre	2/^a
first:ihrem	?e?8
first:iii	:A@h
first:im	?>Af
first:imke	A>Af
first:impayé	<>x'
first:imponibile	FG@b
first:import	BEDc
first:important	A@Fa
first:importi	1aWS
first:imposta	G4He
first:imposte	U6KN
first:impuesto	C<:g
first:imputé	j><9
first:in	M58l
first:incassata	K>3]
first:incassato	~60)
first:incasso	F9TR
first:incassodatum	v@C*
first:incassokosten	0-n8
first:incluido	iK98
first:income	MK;e
first:indemnité	EF@d
first:indicare	GH@^
first:indique	GI<a
first:information	D>Bb
first:informationen	GB?c
first:infortunio	j;@2
first:infraction	@KLc
first:infringement	:Y.e
first:ingehouden	S-k'
first:ingeschreven	ECBa
first:ingetrokken	CU6O
first:ingreso	8M;m
first:inhoud	a?P9
first:inicio	HIAb
first:ins	>D=d
first:inscription	9S6e
first:insoluto	5AQX
first:instalment	J;#m
first:instruction	AOdH
first:insurance	:@Ib
first:int	CEIa
first:interes	;?f<
first:interessi	<8TZ
first:interest	%'fY
first:internet	AACg
first:intervention	&WaN
first:intervento	>WA]
first:intestatario	67aJ
first:intérêt	=?Na
first:inv	:W;_
first:invita	EcE:
first:invoice	4"3~
first:irrtümlich	<p71
first:is	9;dQ
first:issu	2KCf
first:ist	G>Ia
first:istanza	C<g<
first:it	38.{
first:it's	8?9n
first:item	<=>j
first:iv	@CBd
first:iva	/.a[
first:ivtm	aCBF
first:j'ai	9Y5^
first:jaarafreken	7)bA
first:jahresabrechnung	@G=e
first:jahresbetrag	BD=f
first:jahresrechnung	8;l6
first:jan	Q64Z
first:januar	@63v
first:january	V76R
first:jetzt	;DL[
first:jeugdfond	TDd3
first:job	>9Bh
first:joignez	=DDa
first:juli	AE=e
first:july	EJIa
first:june	ACKd
first:juni	6>=f
first:jusqu'au	>HJd
first:jänner	:;7q
first:kamer	Q;^C
first:kan	>CM[
first:karim	EDGa
first:karte	:9Ma
first:kartenzahlung	n0E#
first:kassenzeichen	<:Ai
first:kaution	74]V
first:keep	)MZY
first:kehrung	?CDc
first:kein	C,i?
first:keine	4Fa2
first:kennzeichen	B@Ce
first:kind	92Ao
first:kinderopvang	P=<]
first:kindly	:>Ge
first:kita	>A?f
first:klant	AADe
first:klanten	@Hc?
first:klantnr	ABAf
first:klantnummer	?ABe
first:klarna	=Jo2
first:klein	>>Cf
first:kleine	C@Cc
first:kleingartenverein	BACc
first:klinikum	DBCa
first:km	BBGf
first:knock	a@@L
first:konto	6@Gg
first:kontoauszug	;=YZ
first:kontoführungsentgelt	aLFB
first:kopie	>iK5
first:kopiefactuur	?2x+
first:korrekturrechnung	=+s2
first:korrigierte	:/o5
first:kort	.aa.
first:kosteloo	:n:/
first:kosten	TB*a
first:kostenrechnung	@<<d
first:kostenträger	p212
first:kostenvoranschlag	6pO2
first:kostenübernahme	O>^5
first:kredietkaart	a0f2
first:kreditkarte	K=i8
first:krijgt	KNb=
first:ksh	9:=l
first:kulanz	IbB;
first:kunde	?BBf
first:kundenkonto	;D?h
first:kundennummer	AB>i
first:kurtaxe	FGJa
first:kvk	=?Ai
first:kwijtgescholden	6n-6
first:kwijtscheld	&Ya>
first:kündigung	D=p1
first:l'addebito	N@h*
first:l'addizionale	OI]?
first:l'agence	GDaB
first:l'amende	fD?;
first:l'assicurazione	I?d=
first:l'assurance	O@VN
first:l'assureur	gC?6
first:l'avoir	_4M^
first:l'avviso	FaD?
first:l'azienda	7Z[9
first:l'importo	iAD=
first:l'ufficio	BE@a
first:laatst	<KYQ
first:laatste	Q'PQ
first:lab	c@;?
first:labour	9V8W
first:landkrei	BAAd
first:large	FB?a
first:larkmobile	A>Bd
first:las	j/9T
first:last	.<Mf
first:lastschrift	b+N;
first:lastschriftkunden	=Gj:
first:lastschriftzahler	b1K&
first:late	"I^X
first:laut	^I>K
first:lavoro	1j7?
first:le	FNDa
first:leaseauto	[DQ5
first:leasingfahrzeug	WGR@
first:leav	ANBb
first:leave	<E?e
first:lectura	6-R^
first:leden	@Iq0
first:left	F@.k
first:legal	aF;M
first:lege	P:EY
first:lei	_G9P
first:leistung	CBBc
first:les	EICa
first:less	W3XG
first:lesson	i><>
first:let	=?ZL
first:letter	IB=b
first:lettura	;T;l
first:letzte	B5QT
first:lever	9;aI
first:levy	?A>i
first:lezione	]8c>
first:lezioni	0a1H
first:library	;a:J
first:licence	@DCa
first:liebe	K:>h
first:lieferung	<AL_
first:lien	AE?b
first:lift	D>?e
first:liggeld	B@@e
first:limpieza	B?@e
first:lindqvist	B@Db
first:liquidación	4Le6
first:liquidada	w.6+
first:liquidado	t13-
first:little	@>Af
first:llamada	9>ZU
first:lleve	5<[]
first:lo	P._H
first:loan	6?5o
first:local	E@UT
first:locataire	@JE_
first:location	>EAc
first:lockridge	C@Ca
first:logi	SE[9
first:los	Q7]F
first:lost	DDEa
first:lot	BBCk
first:love	DEGa
first:loyer	W;%a
first:lpt	RHa=
first:lsv	n#n#
first:lukt	JH@_
first:lunch	HBDa
first:luz	CA@d
first:límite	B2:n
first:línea	WG9c
first:m	>D@h
first:maak	7=8n
first:maandag	?<Ig
first:machtig	X-TC
first:machtigingsformulier	35w*
first:madame	<9Ei
first:mag	AY=R
first:mahngebühr	6FJ^
first:mahngebühren	4=o7
first:mahnkosten	8(He
first:mahnspesen	95TW
first:mahnung	4+Ae
first:mai	+3<r
first:mail	>A=i
first:main	HGAc
first:maintenance	?A@c
first:mairie	BDEc
first:make	C?Ca
first:malerbetrieb	==Bg
first:malgré	A>8h
first:mancato	LLd8
first:mandat	:<q<
first:mandate	JHa?
first:mandato	P<k%
first:mandatsref	aGG?
first:mano	FS/c
first:manodopera	EDCc
first:mar	BG<j
first:march	*?Cw
first:margaret	>BBb
first:marktgemeinde	BBCa
first:material	?24r
first:math	CDGa
first:matricule	=FFe
first:matrícula	](Fh
first:may	:?;l
first:me	>Z4a
first:mededel	EC@b
first:medical	H?F_
first:medicare	P=YH
first:meer	:Ag<
first:member	(2Wg
first:membership	<7Ob
first:membre	:aJM
first:meno	VIZ5
first:mensa	R;JW
first:menuiserie	A><f
first:merce	PZ?F
first:merci	71Cp
first:met	O3TQ
first:meter	<=Bp
first:meterstand	=N>_
first:metodo	RA;_
first:mevr	C>Cb
first:mevrouw	AACb
first:mi	BBDa
first:middagtoezicht	DCDa
first:miete	TEa9
first:mieter	<MR^
first:mietrückstand	?F]M
first:mileage	>B@f
first:millesimi	B<<d
first:min	f@5Q
first:minimum	8:>i
first:minuta	^4;N
first:mise	99aC
first:miss	???f
first:mit	X0RL
first:mitglieder	?Im3
first:mittagessen	]@:O
first:mme	S7:Y
first:modalité	@?<d
first:mode	G9M[
first:modelo	IdB<
first:modo	7>6k
first:modulo	8Dn9
first:moin	Y?KL
first:monday	BKKa
first:monsieur	>:@i
first:montant	PZ"c
first:monthly	3E7m
first:mora	8pL1
first:mot	CCAa
first:moved	JG:g
first:mp	iC96
first:mr	?<Di
first:mrs	@=@l
first:ms	?=Be
first:muestra	5t8/
first:multa	9d>>
first:municipal	BDGa
first:municipalidad	ECEa
first:musikschule	;7S]
first:must	FJAa
first:muster	0|/)
first:musterrechnung	7u9+
first:mutuelle	7>8j
first:mwst	>9Na
first:my	BA>e
first:märz	4:3n
first:möbelhau	CACa
first:möchten	LN_?
first:müllabfuhr	DADa
first:müllgebühr	7DU]
first:n	.V-a
first:n'envoyez	bE>D
first:na	98dL
first:naam	@B_E
first:naar	?AFa
first:nachnahme	]<W9
first:nachzahlung	(;>s
first:nadie	Bh/P
first:naheffingsaanslag	:X:O
first:name	DADc
first:named	=E<e
first:namen	B@?d
first:namur	<HMe
first:ne	mC,P
first:nee	E>9f
first:need	@KH_
first:nessun	[(VD
first:nessuna	9Fm:
first:net	V<2j
first:netto	H8Eb
first:neue	?@>d
first:neuer	d?5U
first:new	-3"~
first:next	K8L]
first:nhs	c<:G
first:nicht	"_m5
first:nido	RA:Z
first:niederschlagswasser	BDFa
first:niet	F"iJ
first:nil	(_&U
first:no	>6cY
first:noch	_3FQ
first:nog	r"9J
first:noleggio	8C>f
first:nombre	E6Cg
first:non	Z*RS
first:none	CEAj
first:nonostante	KL@a
first:northern	@>Fa
first:nos	I6J_
first:not	"#lP
first:nota	#OWP
first:notaría	>ADd
first:note	*M9a
first:noth	W,=T
first:notice	4#Gi
first:notificato	BBDb
first:notre	7[5[
first:nouveau	@FCd
first:nov	>?>i
first:november	>B?d
first:nr	D7Gh
first:nuestra	_?@O
first:nueva	D@aU
first:nulfactuur	7o80
first:nulle	IdD8
first:number	7A<k
first:numero	C>Ac
first:numéro	;;_M
first:nur	-iZ6
first:nutzen	CGb=
first:nächste	T>9W
first:número	;F6l
first:obigen	MFY@
first:objection	GC>e
first:objekt	;CFi
first:objet	:)0|
first:objeto	EDGa
first:ocmw	,/m7
first:offen	a+.j
first:offence	8B>e
first:offene	J5SP
first:offener	S9[@
first:offert	;s60
first:offerta	@X@W
first:offerte	5Zg)
first:office	;];J
first:offre	>[4P
first:offset	h:9?
first:oficina	CE>e
first:og	BD>b
first:oggetto	;:4p
first:ohne	;<5l
first:okafor	EADb
first:oktober	@EBb
first:ola	AHFa
first:old	<>i9
first:omaggio	:y5)
first:on	NY.S
first:once	<9gK
first:onder	S<f0
first:onderwerp	<B7j
first:one	<:If
first:oneri	C==h
first:ongeldig	4u4,
first:ons	I5?c
first:onze	:c8M
first:ook	?A^J
first:op	H0Fk
first:open	(0Sh
first:openstaand	e"O>
first:openstaande	U<JN
first:operación	T>a3
first:operazione	?.:t
first:opgezegd	=KNQ
first:opname	;G>k
first:optez	CFm6
first:opvang	JJ@b
first:opzeggen	Q@?^
first:opzegvergoed	E@N]
first:orari	BG;e
first:orden	<Gl<
first:order	0X<]
first:ordine	Hg3R
first:ordre	a=<P
first:ore	9a>G
first:other	BAAa
first:otherwise	DFBa
first:oubliez	A=cA
first:our	6/Cs
first:out	=CCb
first:outstand	a<:Y
first:over	<AAh
first:overblijven	^8R.
first:overdue	57RS
first:overschrijvingsopdracht	B@Cb
first:overzicht	94:l
first:owed	=A>g
first:owing	<>=d
first:owner	@@:j
first:pac	W8[:
first:pacht	SC@W
first:paciente	?;9j
first:pack	?D=g
first:pag	Z==J
first:paga	a9["
first:pagabile	1/l>
first:pagada	JA(]
first:pagado	aA"O
first:pagamenti	0A^a
first:pagamento	o63J
first:pagando	8FJc
first:pagante	G<e7
first:pagar	CH7j
first:pagata	H6+^
first:pagato	~84"
first:page	?DEj
first:paghi	;CP]
first:pagina	AIKd
first:pago	H5ZK
first:pagopa	a=HJ
first:pague	,=Ra
first:paid	P;,_
first:paiement	T9[A
first:palestra	@?Dd
first:papieren	FIc<
first:par	>E.p
first:para	,4Va
first:parcel	<AAk
first:parcella	G(k8
first:parent	;H[J
first:parish	DCDb
first:park	>?9g
first:parkeren	a?=S
first:part	F2cI
first:parte	b5^1
first:partial	9Cd@
first:participation	ZB:a
first:partie	?5m6
first:partita	^@AI
first:parzelle	CCHa
first:pas	:3W^
first:pasado	D<XQ
first:pass'sport	X@V@
first:passez	9Af@
first:passi	@FP]
first:passé	C>3o
first:passée	7l85
first:past	"8hF
first:pasti	V<=V
first:pat	XD>[
first:patente	DEGa
first:patient	P/9m
first:patiënt	44/t
first:patiëntenfactuur	DAEb
first:patron	@BCd
first:pauline	@DG_
first:pay	(BGp
first:payable	86O^
first:payez	2Ds8
first:payment	.9Za
first:paypal	Q8TH
first:payroll	X78V
first:payé	g66B
first:pd	r@4/
first:pdr	ADHd
first:pedaggi	gB;E
first:pedido	:S0b
first:penale	?7kH
first:penalización	I=o7
first:penalty	>VKO
first:pendiente	X'=c
first:pensez	8DaP
first:pensioner	EDBb
first:per	a?NG
first:period	@IGc
first:periode	>IDe
first:periodo	6B6s
first:permit	?B?b
first:período	;K:l
first:petit	AJ?d
first:piano	X=9V
first:pin	5E]W
first:pinbetal	r-a"
first:plan	6;Kc
first:plate	9?Ak
first:plaza	a>8]
first:plazo	>?2u
first:please	>>Gh
first:pls	AIBa
first:po	BEJc
first:poda	CCAb
first:poi	D>8i
first:poli	:bHL
first:police	=]7X
first:policy	>Z?Z
first:polizza	/]SQ
first:ponga	3FbV
first:por	)Ja;
first:porté	eM;G
first:pos	P4ZV
first:posizione	eJ5C
first:post	D?WP
first:postage	;>aF
first:postfach	FGIa
first:potatura	DCGa
first:potencia	E@Cd
first:pour	M#hC
first:poursuite	<aX4
first:prairie	A@Aa
first:pratica	75_P
first:pre	O;KU
first:preavviso	a?T1
first:precio	<9>g
first:preleveremo	eG:?
first:prelievo	^70V
first:premie	Y7?X
first:premier	NC>_
first:premio	T3,d
first:premium	M,Dc
first:prenotazione	9c<N
first:prepaid	p7O,
first:presente	5>p>
first:prestation	EADb
first:prestazione	W4LV
first:presupuesto	0y65
first:preventivo	5sG-
first:previou	"/cb
first:pric	A??e
first:price	9;6i
first:prima	Q82j
first:prime	h93I
first:primer	[EO@
first:principal	>93r
first:pris	Y@%Y
first:prix	:>2n
first:pro	2vE0
first:prochain	X@5U
first:prochaine	'><t
first:proforma	+zD)
first:proformarechnung	.s;2
first:property	Q7B_
first:propriétaire	A=Bg
first:prospetto	HW@U
first:prossima	8G:k
first:prot	?AHe
first:prova	F^U8
first:provision	@B9j
first:provisión	7F[R
first:prueba	A^S5
first:prämie	DGFa
first:prämienverbilligung	ABh9
first:prélevé	gA?;
first:prélèvement	R.<_
first:próxima	B@9d
first:próximo	i@)C
first:pued	BF>b
first:puede	6;UX
first:pulizia	B>>h
first:pupil	@BBc
first:purchas	CDEc
first:può	3C[P
first:págueno	3Dl8
first:páguese	IGBa
first:pénalité	@?UU
first:póliza	5^NN
first:qr	BD3i
first:qty	CAEa
first:qualora	>>Fa
first:quartal	TC4_
first:quarter	4IEf
first:quayside	DAFa
first:queda	?a)a
first:questa	c:M@
first:question	IJDa
first:questo	8jBI
first:quietanzata	o:51
first:quietanzato	t26+
first:quittance	lI55
first:quittung	o4V&
first:quota	[)4a
first:quotation	Aj=6
first:quote	1bIN
first:qué	<AXV
first:r	O1IW
first:rabatt	I<cA
first:raccomandata	CBGa
first:radiator	D>[P
first:rais	?]W7
first:rappel	4KXI
first:rata	_7.W
first:rate	:T-l
first:rateizzazione	>@cB
first:ratenzahlung	B>UZ
first:rauchfangkehrermeister	D@Ab
first:re	9=9p
first:read	>=?n
first:reason	DC>c
first:recargo	0QVQ
first:receipt	^>=S
first:receiv	:>Hi
first:recesso	/HC_
first:rechnung	W"Bn
first:rechnungsbetrag	89Ff
first:rechnungsdatum	M<-d
first:rechnungskopie	7:bL
first:rechnungskorrektur	2t<&
first:rechnungsstatu	YF^0
first:rechnungszeitraum	BH@b
first:rechtsanwältin	DBEa
first:rechtsbehelfsbelehrung	B@Cb
first:rechtstreek	aHB<
first:recibida	UGQ<
first:recibimo	ZGS.
first:recibí	t8D.
first:reclamación	:7_G
first:reclami	EI9g
first:reclamo	?J:i
first:recommandé	@>Be
first:reconexión	AE@c
first:reconnection	CGCb
first:recordatorio	9Ae>
first:recouvrement	e<CE
first:recover	dH=>
first:recupero	8a.Z
first:recurr	^HV8
first:redevance	T??Z
first:reed	T7^5
first:ref	3;;u
first:referencia	9D?i
first:refund	-mK*
first:refuse	EAAa
first:reg	?BEh
first:register	ABDb
first:registration	7a4V
first:rego	DGJa
first:regolata	gF78
first:regularización	=CfG
first:reissu	JaV?
first:reizen	PK[?
first:relance	5.k8
first:relevé	76bX
first:remain	F)W[
first:rembour	ADh9
first:remboursement	>KIa
first:remgeld	#2u3
first:reminder	?B5k
first:remise	/_^(
first:remplacement	BBCf
first:remplacée	Dm?0
first:rendez	I;p0
first:renewal	Q58Y
first:renonciation	KWP?
first:rent	@CBg
first:renta	=E8i
first:rente	?6cL
first:renunciamo	=j95
first:repa	CBDa
first:reparación	^P@K
first:reparatie	DRY@
first:replac	8Zc.
first:replacement	?A9g
first:report	4<cF
first:requerimiento	:GZI
first:reserver	@?:j
first:residencia	AFdH
first:residuo	W+k/
first:reso	GF=c
first:rest	><1n
first:resta	[A*o
first:restant	[)KP
first:restbetrag	Z(SJ
first:reste	e16[
first:restforderung	k5*C
first:resto	mB*Y
first:restsaldo	n83:
first:restschuld	N^8G
first:restzahlung	AB@d
first:resultado	j-8H
first:retainer	,<n;
first:retención	B>YW
first:retenido	gC@:
first:retenu	pC08
first:retenue	a?K1
first:retiramo	8t4'
first:retrait	^9DJ
first:retta	L-1q
first:return	I;Da
first:revenu	E>>f
first:revenue	E@D_
first:revers	:n/5
first:reversal	2u/,
first:revis	71p5
first:revisión	C5@k
first:reçu	Ka=N
first:rg	D?De
first:rhône	<@?f
first:ri	8Dm5
first:ricevuta	)]^C
first:ricevuti	aKG:
first:ricevuto	nG44
first:richiesta	D;f:
first:ricorso	=TSG
first:rid	l._%
first:rien	aBBE
first:rimborso	ABCa
first:rimessa	fC:?
first:ring	BD6i
first:rinnovo	ZDV3
first:rinunciamo	7v0-
first:rioolheff	9=Ai
first:riscaldamento	AGBc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	]@;O
first:roam	68a]
first:rogamo	"a^C
first:roll	@EI^
first:rompa	:k95
first:roof	CBBd
first:room	P?OQ
first:rozeboom	BAEd
first:rs	9:1~
first:ruitschade	c?L:
first:rum	jJA6
first:rut	DEGa
first:ruth	@?De
first:règlement	Q>IS
first:réclamation	>?f=
first:récépissé	<<[O
first:réf	@EDa
first:référence	QD<]
first:régie	@6?i
first:régl	aFL0
first:réglez	?FcG
first:réglé	c>"J
first:régularisation	1:n8
first:réparation	X1PQ
first:résidence	CDEd
first:résiliation	G@n6
first:rétractation	>iD7
first:rücklastschrift	62g>
first:rücklastschriftgebühr	-*}#
first:rückmeldung	EFCa
first:s	6DAl
first:sachspende	:h8:
first:saldata	lF29
first:saldato	uC1-
first:saldo	W*RL
first:sale	49eN
first:salida	=CEh
first:salut	EABb
first:same	CFc@
first:samen	B?>g
first:sample	.~'"
first:sans	2a:Z
first:sanzione	7a:R
first:satispay	aD;L
first:save	9H^J
first:scad	0>=n
first:scade	6;bD
first:scadenza	N4'c
first:scalato	k=Q1
first:scan	<>SV
first:schade	a?Y4
first:scheck	V;]=
first:schildersbedrijf	A@Cd
first:schlussrechnung	1/k9
first:school	[<4S
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bf
first:sconto	/Ih=
first:scontrino	@V?V
first:scuola	A@Be
first:sdd	e4c"
first:season	@a^.
first:second	@C6m
first:seconda	A>VY
first:secretary	B@Cb
first:section	CE>c
first:seen	CHJa
first:segundo	5B6o
first:seguro	583r
first:sehr	CC?g
first:seit	;Gi;
first:seite	BHLa
first:selbstbehalt	8@p1
first:self	FDCb
first:semester	@I?d
first:semesterbeitrag	]C9R
first:send	>F<f
first:sent	&[^B
first:senza	A<^P
first:sepa	u74A
first:september	=E:g
first:service	.:1y
first:servicezeiten	LMAb
first:servicio	4SUX
first:servizi	>>[Q
first:servizio	>=6k
first:session	_>4O
first:settl	~8""
first:settle	?F@c
first:settlement	9EEf
first:sewer	@A>g
first:sezione	<=6j
first:señal	4EaR
first:señor	@FBa
first:sgravio	7sO)
first:shipp	6>^Y
first:shire	B>Cf
first:si	"8_h
first:sie	VT7[
first:sig	>>Ch
first:sign	>Kj@
first:signora	U;PO
first:simple	=p04
first:simplifiez	BFf>
first:simulación	=n44
first:sin	%KbE
first:single	@BMa
first:siniestro	E<b9
first:sink	DDAc
first:sinon	GE9e
first:situazione	<AQU
first:skip	HD<f
first:skonto	;@j=
first:so	=A6k
first:socio	0i5P
first:sofern	ENaD
first:soggiorno	ZHS=
first:soin	Q?QN
first:soldée	t=3'
first:sollecito	8PGW
first:sollten	?8aK
first:solo	>f><
first:sommatie	63j8
first:sommation	ECCa
first:somme	Y)IL
first:son	HC:c
first:sono	M?cC
first:sorry	<ZOL
first:sort	CB=m
first:sostituita	9t>-
first:sostituzione	6a7a
first:soumission	=FaB
first:sous	a>.f
first:sparen	HMa@
first:spazzacamino	ACFa
first:specimen	0{3(
first:spedita	Cf<:
first:spesa	X<B[
first:spese	J%YV
first:spett	C?=d
first:sponsor	]9JK
first:sportello	BG<f
first:sprechzeiten	HJFb
first:spring	ECDf
first:spécimen	4~."
first:sr	EBCb
first:sra	CBDd
first:srd	L4SR
first:st	<<Al
first:staat	DB@e
first:stad	CB?c
first:stadt	B=Bd
first:stadtbücherei	B?Cc
first:stadtwerke	><Af
first:staff	bD?F
first:stamp	R@EV
first:stand	O0GX
first:state	=<Ee
first:statement	"R+r
first:statu	?YKK
first:statut	WWY+
first:steueramt	FDHa
first:steuernummer	=?Ff
first:still	+A)y
first:stornata	;mA2
first:storneringskosten	67cU
first:storniert	/t+>
first:storno	6tE"
first:stornogebühr	8*}#
first:stornokosten	43bT
first:stornorechnung	@v4/
first:stort	EM?c
first:strata	_E;N
first:straßenreinigung	B@Fe
first:strippenkaart	1<t.
first:strom	GCFa
first:stroom	ECEa
first:student	/:Ua
first:studentnummer	A?Cd
first:studio	91=s
first:stuur	>@MX
first:stérilisation	YE@Z
first:su	T7M[
first:sub	NB?]
first:subject	:;:k
first:subs	O?MV
first:subscription	@a6L
first:subtotaal	DBCc
first:suite	?<Bj
first:sujeto	BABc
first:sum	<;5j
first:suma	A@@b
first:suministro	9D<h
first:summe	8+4v
first:summer	CCDe
first:sunny	B@Cd
first:superficie	EDIa
first:supersed	9]e%
first:supplement	8?^P
first:supply	C>Bc
first:supplément	>C9h
first:surcharge	FEAa
first:sustituida	Ao:/
first:sustituye	B=k4
first:suva	YFa7
first:swimm	BDHa
first:syndic	@EDc
first:számla	CAEe
first:t	F6Dh
first:ta	:=Fd
first:tagliando	[B>S
first:take	FM9j
first:taken	SG?S
first:taller	;4?l
first:talon	BAg@
first:tan	EFFa
first:tantièm	:D?l
first:targa	@BFg
first:tari	B?Bb
first:tarief	8;6p
first:tarif	<40n
first:tarifa	828l
first:tariffa	CE=f
first:tarjeta	;(^R
first:tasa	E8'x
first:tassa	L;Da
first:tasse	T6ZG
first:tatzeit	AEEa
first:taux	DBDa
first:tax	@(UY
first:taxe	:C/r
first:taxpayer	7C?k
first:te	Q"Af
first:team	B?=b
first:tegengeboekt	7n<2
first:tego	/6n>
first:teil	6J?j
first:teilbetrag	;CT_
first:teilnehmer	?ETX
first:telefonisch	HE_<
first:telefoon	Dc>>
first:telepeaje	bM^9
first:tell	AD?d
first:teléfono	:F:j
first:ten	IT.]
first:tenancy	:LBh
first:tender	bF@A
first:tenez	6e@B
first:tenga	a;5a
first:ter	:WOJ
first:term	Q8HY
first:termijn	X<+T
first:termijnen	II]9
first:termin	7=R]
first:termine	6A=i
first:test	Gj?2
first:thank	53Fp
first:that	SB7W
first:that's	UE@R
first:then	CI=d
first:there	P4SY
first:they	CC8h
first:they're	DIGa
first:third	R?RJ
first:those	?G=e
first:three	F[;N
first:ti	6?_U
first:tiene	A<PU
first:tier	XAa*
first:tikkie	gFP3
first:time	?c=A
first:tip	?BTT
first:tipo	57ZR
first:title	;I@c
first:titulaire	<E^J
first:titular	;:SZ
first:to	"<={
first:toda	cF<@
first:toeristenbelast	A>Bf
first:toernooi	A_K8
first:toeslag	3@gJ
first:toll	a;,b
first:toma	9B@i
first:tomador	;;Ge
first:toneel	>CDf
first:top	DE=e
first:tot	73?k
first:totaal	T/?[
first:total	H5-z
first:totale	:"H}
first:tout	S0QT
first:toute	;;aQ
first:tovaglie	DAGd
first:town	DDBd
first:tps	D?Ag
first:trabajo	3h5D
first:trade	FMdA
first:traffico	;:aV
first:train	4k;7
first:transacción	b?Z/
first:transazione	d/W0
first:transcurrido	@=QV
first:transferencia	9B6k
first:transport	:>Ek
first:tras	aJH;
first:trascorsi	?Bh:
first:trasporto	E<S]
first:tratamiento	.<k:
first:trattenuta	pA94
first:trattenuto	w70/
first:treasurer	=87p
first:treatment	@_=G
first:treppenhau	EABd
first:trial	@NRQ
first:tributo	>>8h
first:trip	:>Ah
first:troi	EA=h
first:trop	<=h;
first:trotz	ADFa
first:tu	M@Bb
first:tuesday	EJMa
first:tuition	b53P
first:tussentijdse	BA;d
first:tutte	i<;9
first:tv	ACAb
first:tva	4;Ra
first:tvq	C?Ad
first:tweede	@E5i
first:twint	y3B%
first:two	@@5p
first:u	Y:C]
first:ufficio	B>:j
first:uit	2ZYD
first:uiterlijk	>HEe
first:uiterste	6B9k
first:ultimo	37[K
first:umsatzsteuer	6?cF
first:un	".^a
first:under	HNBa
first:une	,MXW
first:ungültig	3~'"
first:unica	7E>i
first:unidad	FCAc
first:unit	ACDe
first:university	@ECb
first:universität	@AEb
first:unpaid	:<6k
first:unser	IY/U
first:unsere	5.Pe
first:usage	>ACd
first:usaremo	fF:A
first:use	@>Ma
first:ust	?BGe
first:usted	E@7g
first:utenza	=BEg
first:utr	@DGd
first:uw	X=LR
first:v	=<?h
first:vacuna	DBEa
first:valeur	=O=a
first:valor	E84n
first:valt	P>a1
first:valuation	@DAd
first:value	EaI>
first:valuta	Q><[
first:van	RJ1a
first:vanaf	5CW[
first:vastrecht	BC<c
first:vat	R6FZ
first:vecchio	.6r5
first:vehicle	@91q
first:vence	=<5i
first:vencimiento	@1^L
first:verbale	=_5N
first:verbeterde	B9h8
first:verbindungen	AHJa
first:verblijfkosten	FGEa
first:verbrauch	AB6l
first:verbruik	:@;j
first:vereinsbeitrag	_=<K
first:vergeet	59ZW
first:vergo	I<KZ
first:vermeld	<C;h
first:verminder	::cE
first:verrekend	k?F+
first:versamento	=I]K
first:versandkosten	:@i:
first:versehentlich	D[<M
first:versement	58]Z
first:versicherungsschein	CDGa
first:verstreicht	DFBa
first:vertrag	GfF6
first:vervaldag	_6(X
first:vervaldatum	"6aJ
first:vervallen	0~",
first:vervangen	6v=*
first:vervangt	B?g7
first:verwarnungsgeld	:=-r
first:verwendungszweck	;??i
first:verzendkosten	25gY
first:verzonden	:1Es
first:verzugszinsen	02fE
first:via	X80m
first:viaje	aJ=E
first:vidange	@>>f
first:vielen	"?tJ
first:vigencia	?KLc
first:virement	T8NN
first:visa	D5aM
first:visit	8FQa
first:voce	9@eS
first:void	-~,#
first:vol	?Q>[
first:voldaan	v4"D
first:volgende	[E3L
first:volledig	So*/
first:vollständig	;k5<
first:von	k44I
first:voor	7bPK
first:vooraankondig	lC37
first:voorbeeld	4u5+
first:voorbeeldfactuur	6s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	:2/w
first:voorschot	7BMi
first:vooruitbetaald	o>-:
first:vorauszahlungen	=;9k
first:vorder	FaB>
first:vorheriger	6:k9
first:vorig	/6rF
first:vorige	">ca
first:vorschreibung	6U7[
first:vos	X0UH
first:voucher	);eO
first:vous	V9KY
first:vraag	=GWU
first:vragen	EE;h
first:vrijgesteld	9m5;
first:vroom	=D:i
first:vve	=:@h
first:vóór	9BPc
first:waarborg	A@NY
first:waarborgsom	7;p1
first:warme	d8,E
first:was	5;Pb
first:wasser	DACd
first:wassergebühr	?WBM
first:wastewater	EDCa
first:wat	;EHa
first:water	B;:i
first:waterschap	A=>f
first:watersysteemheff	CC>f
first:ways	=BI]
first:we'd	FJBc
first:we'll	c>.M
first:we're	5BBm
first:we've	AU5b
first:wegen	CXW<
first:wenn	=H?f
first:wer	39P[
first:wert	7c5H
first:what	87S^
first:when	"5hi
first:where	?>Sa
first:why	AJcD
first:widerruf	5g:R
first:widerspruch	JD;d
first:wie	1/XX
first:will	WE<_
first:window	ACDb
first:winter	CADb
first:wird	m5<J
first:with	8F7j
first:withdrawn	IaCA
first:without	DE?_
first:wohnbau	C@Cc
first:woonsticht	@@Ad
first:wordt	oAC6
first:worker	0Ek?
first:woz	=@Af
first:write	C0m9
first:written	6p>2
first:währung	BDCa
first:x	<@4p
first:ya	b3IH
first:yann	A?Ae
first:year	:B9m
first:you	RE(t
first:you're	GA6d
first:you've	5@Xg
first:your	M:Bh
first:zahlart	U@Y+
first:zahlbar	@@;k
first:zahlbetrag	M"b3
first:zahlen	9CBd
first:zahlschein	=COY
first:zahlstatu	N?X3
first:zahlt	<Mg?
first:zahlteil	?A=c
first:zahlung	_1AN
first:zahlungen	ACe=
first:zahlungsart	Q?LP
first:zahlungsaufforderung	:'h@
first:zahlungsbedingungen	??:e
first:zahlungseingang	b;D<
first:zahlungserinnerung	68^H
first:zahlungsfrist	?D:e
first:zahlungsstatu	WFa3
first:zahlungsweise	F6E[
first:zahlungsziel	;A9i
first:zahlweg	VHS?
first:zahlweise	E=G[
first:ze	C?:e
first:zeitraum	@ECa
first:zero	"1"~
first:ziff	CHEa
first:zinsen	CFDc
first:zit	]GP<
first:zlg	XG]5
first:zo	99?g
first:zonder	7:L_
first:zoomit	>@k4
first:zorg	PF];
first:zorgverzekeraar	BBCa
first:zu	Y)LP
first:zuiveringsheff	@?>i
first:zur	>4hG
first:zurückgezogen	5q6,
first:zuschlag	:?[X
first:zuwendungsbestätigung	:o73
first:zuzahlung	L7^F
first:zwei	6CaH
first:zweite	=GVW
first:zweitschrift	+_]@
first:zwemmen	ECHa
first:zwischensumme	A@?e
first:zähler	EGMa
first:zählerstand	CEEb
first:¤	R:"~
first:à	KL#{
first:änderungen	EB?a
first:è	Y=,h
first:échéance	30YW
first:échéancier	W8OS
first:éco	:CDh
first:école	DBEb
first:édité	<?<k
first:électricité	BBCc
first:élève	A@Bc
first:émis	AGLa
first:émise	:_AN
first:énergie	@??f
first:état	8e;>
first:étude	AABc
first:évacuation	DFFa
first:öffnungszeiten	JI2p
first:último	4/RW
first:übertrag	7=ba
first:überweisen	DJ9i
first:überweisung	AE3k
first:částka	>?Be
first:ब	AEEb
fiscal	4f>I
fiscale	8SRR
fiscale _ sensi	HCaA
fiscale ai	HCaA
fiscale ai sensi	HCaA
fiscali	</nD
fissa	98:l
fissa #	FBEb
fisso	DA=g
fit	BCBf
fitt	<[9U
five	36YT
five days	@?m6
fix	AC@b
fixe	>D@c
fixe de	>D@c
fixed	[<3a
fixed penalty	GBCa
fixing	bIF@
fizetési	EHIa
fizetési határidő	EHIa
flat	>B4r
flat #	I@Cb
flat # #	ABGb
flat _ #	=ADh
fleet	@8f@
fleet account	C9i3
floor	>IAf
flue	BHJc
flue swept	BIJc
fly	<@Fc
foglio	0eIC
foglio #	?ABh
fognatura	ADCb
fois #	ZD>V
fois :	9KXQ
fois _ #	aG]2
fois _ le	JLEa
fois _ taux	GKBa
fois le #	kJC6
fois le taux	GKBa
fois par	;D^L
fold	DIa>
folgebeitrag	CHHa
folgende	IH?c
folgerechnung	0Ko>
folgt	8_OG
folio	Uc=A
folio #	Y?@V
follow	Bd<M
follow :	FJ>c
follow _ further	DIDb
follow once	Kc=?
follow without	DIDb
follow without further	DIDb
follow your	AZS>
foncière	5VLQ
fond	;9RX
fond _ #	UD5c
fond de	BDAd
fond travaux	@:2q
fondi	Z=TC
fondo	U4ZG
fondo _ #	9H<g
fondo _ reserva	EG9d
fondo de	FF;b
fondo de reserva	EG9d
fondo recibida	:H<g
fondo recibida #	:H<g
fondo sanitario	VDT?
fontanería belmarez	XIR?
fonte	NLY>
food	9=8j
for #	Q<SR
for # days	I?aK
for # has	aJa3
for # january	DJJa
for :	6::l
for _ #	VJ:Y
for _ :	[Q0P
for _ ;	;a;P
for _ above	G=SW
for _ account	<<_L
for _ and	Z:MS
for _ bill	DAk3
for _ bin	WLa:
for _ book	41.v
for _ busines	g9;?
for _ by	[G:Y
for _ days	G=aM
for _ expir	CNd=
for _ february	<OOd
for _ file	Da??
for _ final	[EZ;
for _ guarantee	<<g@
for _ half	cAN4
for _ has	hHa-
for _ house	DADa
for _ information	cF:M
for _ invoice	aDM4
for _ is	=HBh
for _ january	DJJa
for _ last	5a_<
for _ march	9MdK
for _ money	FcX1
for _ muddle	<aAG
for _ new	>XYG
for _ on	>5gH
for _ one	eF=A
for _ only	Pg98
for _ payment	U5a@
for _ please	aLW8
for _ policy	@Ce:
for _ purpos	O^U8
for _ record	R[W&
for _ refund	NNd<
for _ return	@M^H
for _ second	ADEa
for _ service	cEQ;
for _ swimm	XLa>
for _ tax	>eL9
for _ term	a>Y3
for _ the	L[6S
for _ this	cD9M
for _ to	H?RW
for _ train	>i;9
for _ two	INBa
for _ up	KJ>[
for _ visit	Ta:<
for _ when	EJdA
for _ with	CJ>c
for _ your	>LfD
for a refund	NNd<
for any	LLh5
for april	<CfE
for autopay	DLj8
for autopay and	LLg8
for choos	>A<f
for collection	f;6C
for each	:Hi;
for ella's	XLa>
for ella's swimm	XLa>
for february	?LDc
for financial	GX?W
for in	?ASR
for in full	?ASR
for information	abN)
for information only	X_<>
for invoice	Kg7@
for invoice #	Kg7@
for it	Qb8O
for jan	?JJd
for march	aLBD
for may	aIP;
for mr	HHCa
for non	G8aO
for non payment	G8aO
for nov	bH<A
for nov #	bH<A
for one	GK?_
for paying your	=Mj6
for payment	IYX5
for taking	IKGa
for tax	V^A?
for tax purpos	W_A>
for the bin	WLa:
for the last	7]Z@
for the money	HIi6
for the muddle	<aAG
for this	rMA4
for this account	<<_L
for this bill	GBe9
for this half	aIS6
for this invoice	dDC?
for this month	VNW?
for this one	gK?;
for this order	aJO3
for this rent	WGO=
for this term	a>Y3
for this visit	Ta;;
for this year	BZ8Z
for train	CBEb
for warranty	DAaD
for warranty purpos	DAaD
for you	W?PM
for you expir	CNd=
for you please	aLW8
for your	CaV<
for your book	41.v
for your busines	g9;?
for your file	Da??
for your first	YL^<
for your guarantee	<<g@
for your information	fK>:
for your payment	X=Z8
for your record	R[W&
for your tax	@fI8
for ¤	HL>e
for ¤ #	HL>e
fordern	Bd@B
fordern sie	KGAa
fordern wir	Gf>;
forderung	5v>9
forderung _ an	B=f;
forderung _ weiter	F<g:
forderung _ wir	]KT1
forderung aus	DN@Y
forderung ausgebucht	Af@:
forderung besteht	F<g:
forderung besteht weiter	F<g:
forderung erledigt	:W_:
forderung ist	[XG2
forderung ist an	CDa=
forderung wird	ZV?H
forderung wurde	BUa<
forderungen	[9V2
forderungsmanagement	?<@g
forfait	F.R]
forfait _ payé	[GP>
forfait de	;B[N
forfaitaire	JNAa
forfaitaire :	EG?c
forfaitaire : #	EG?c
forfaitaire _ #	ZC:Z
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forge	CDBb
forgiven	;n66
form	L=MV
form #	;JBd
form _ #	?KGc
form below	HKb?
form of	hG;;
form overleaf	FMd=
forma	LaK?
forma #	+0rI
forma _ #	IBc@
forma _ a	am0G
forma _ dès	DCaA
forma _ is	Nd<N
forma _ pago	a=AR
forma _ pas	IaDL
forma _ we	JEd:
forma _ your	E_?K
forma de	a=AR
forma de pago	a=AR
forma destinée	Ga?F
forma diretta	gH:F
forma expédition	DCaA
forma expédition dès	DCaA
forma for	Da?G
forma for your	E_?K
forma geen	Jg8G
forma invoice	Af?J
forma invoice not	Af?J
forma ne	IaDL
forma ne pas	IaDL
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
formulaire	6CcL
formulaire _ verso	9Ki8
formulaire au	9Ki8
formulaire au verso	9Ki8
formular	7?ZN
formular umseitig	>Ee=
fornitura	5=Qh
foro	=A@d
forward	74^S
forward :	[AZ4
forward : nil	]BL;
forward _ bill	7FPY
forward _ nil	]BL;
forward _ zero	1=s5
forward this	6FUT
forward this bill	7FPY
forward ¤	1=s5
forward ¤ zero	1=s5
fosse	PC>a
foto	?A;g
found	9b;I
four	7A1w
four week	HNEa
fourniture	DC@c
fout	Ga@K
foutje _ ons	EaBA
foutje van	EaBA
foutje van ons	EaBA
foyer	>>.r
fr	E:O_
fr #	J;LZ
fr :	?H;k
fr : #	?H;k
fraccionado	>J^P
fraccionado en	bN>I
fraccionamiento	O9g1
fractionnement	B?n1
fragen	CC=g
fragen zur	FECb
frai _ #	=FZN
frai _ :	EVW@
frai _ ce	^?V6
frai _ crèche	QA_7
frai _ dossier	6Rg5
frai _ déplacement	Va?;
frai _ gestion	A@XR
frai _ la	?>?f
frai _ le	h=88
frai _ ne	aN@L
frai _ non	JRX8
frai _ port	;?XW
frai _ rappel	>9Cd
frai _ recouvrement	GIBa
frai _ rejet	8TaI
frai _ retard	2_SE
frai _ séjour	XF:X
frai _ à	EKc?
frai au	Aa]5
frai d'annulation	?7t+
frai d'annulation :	HCcC
frai de #	>F[L
frai de ce	^?V6
frai de crèche	QA_7
frai de dossier	6Rg5
frai de déplacement	Va?;
frai de gestion	A@XR
frai de la	?>?f
frai de non	JRX8
frai de port	;?XW
frai de rappel	>9Cd
frai de recouvrement	GIBa
frai de rejet	8TaI
frai de retard	2_SE
frai de séjour	XF:X
frai du	;K>f
frai pour	a=U(
franchigia	S7j.
franchigia _ #	2Mn4
franchigia _ carico	8Fn/
franchigia a	0DRV
franchigia a carico	8Fn/
franchigia da	6JjA
franchigia di	AMc>
franchise	48fL
franchise _ #	0@Ra
franchise _ selbstbehalt	@K_D
franchise de	3Mu.
franchise de #	3Mu.
franchise und	@K_D
franchise und selbstbehalt	@K_D
franchise à	>Hs+
franquicia	1;Mb
franquicia _ #	9<Bg
franquicia _ cargo	BHl3
franquicia a	BHl3
franquicia a cargo	BHl3
franquicia de	=NeB
franquicia de #	=NeB
frau	598x
fraud	HCAa
free	=CGb
free trial	NJb>
freehold	BIFa
frei	>>K_
freigabe	KCa?
freigegeben	H@h3
freitag #	JK=e
freiwilligen	B?aH
fremdgeld	aFO<
fresh _ is	HaE>
fresh one	J_F@
fresh one is	J_F@
freuen	aI@D
freuen _ auf	aI@D
freuen uns	aI@D
freuen uns auf	aI@D
freundliche	BACa
freundliche grüsse	DBDa
freundlichen	@EAb
freundlichen grüßen	@EAb
freya	@?>h
fri	6AYR
fri #	6AYR
fri # #	?Ie;
fri # jan	HMDa
fri _ #	?Ie;
fri _ jan	HMDa
friday	@BU[
friday #	BF3u
friday # march	ELJa
friday _ #	CLEd
friday _ march	ELJa
friday _ to	JJ<b
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friday so	DOaD
friedhofsverwaltung	C@Ad
friend	CA?d
frist	8=Ia
frist _ #	DL?d
fristablauf	HE<f
fristgerecht	RMW@
fristgerecht gezahlt	X;XC
fristgerecht widerrufen	G^D?
fristlo	DC5j
from #	%QXj
from # #	=KCh
from # april	2[TP
from # january	:J>m
from # july	BLa?
from # october	?IbB
from # to	FMHa
from :	;?>g
from _ #	^E2M
from _ account	LaNB
from _ april	2[TP
from _ bank	_JT9
from _ benefit	LHe4
from _ bill	69L_
from _ check	RLa9
from _ course	B[Z;
from _ credit	cB?F
from _ deposit	{;).
from _ employer	>NbC
from _ escrow	XFN:
from _ estate	CFaB
from _ held	lH:5
from _ insurer	=Bj7
from _ invoice	8Gi@
from _ january	:J>m
from _ july	BLa?
from _ last	CKbB
from _ money	aL8I
from _ month	<J]M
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
from last	9F_M
from medicare	@IPW
from mr	bI<B
from my	=EVU
from next	3BN]
from now	@OaF
from now on	@OaF
from pension	V@Y@
from retainer	iL7;
from the estate	CFaB
from the money	aL8I
from this	HXZ@
from us	@LCb
from you	L9XR
from your	gMQ4
from your account	RbH;
from your bank	dJZ(
from your benefit	LHe4
from your card	AKCc
from your check	VLY?
from your course	JNb?
from your deposit	pF55
from your employer	>NbC
from your escrow	XFN:
from your insurer	=Bj7
from your last	CKbB
from your pension	fL=>
from your salary	bIEC
from your social	eL;B
front	P8/e
front _ ¤	DAAb
front back	CHCb
front desk	^L@G
frühere	?NZ8
früheren	5Fm=
frühesten	aF;V
frühesten _ #	hKC=
frühesten am	hKC=
frühesten am #	hKC=
frühstück	TG@a
ft	9LDi
fue	R[=P
fue _ el	KB7^
fue _ en	dC>A
fue _ por	@]MH
fue cancelada	aHI>
fuel	P9=a
fuera	</kE
fuera _ garantía	@HaA
fuera _ plazo	G6l6
fuera de	</mC
fuera de garantía	@HaA
fuera de plazo	G6l6
fuga	;[KN
fuga interior	@^S>
full	dc@0
full #	?cA@
full # #	?cA@
full :	AdD9
full : ¤	AcE9
full _ #	=cQJ
full _ appli	A:f>
full _ credit	J^?L
full _ enthalten	WGR@
full _ of	WjF,
full _ or	GDBa
full _ thank	aI7G
full _ the	Kk[(
full _ you	gIB;
full _ your	dI;I
full _ ¤	?bJ=
full amount	PaDA
full balance	<aa/
full balance of	I^K9
full by	Ra=G
full by #	6FBn
full by the	MhV-
full days	BBGd
full on	OX@P
full or	JNc=
full rate	C<e?
full see	XRW;
full service	WGR@
full service enthalten	WGR@
full settlement	h:G6
full settlement of	a;P:
full thank	aKH@
full thank you	aKH@
full time	::Ha
full with	aI7G
full with thank	aI7G
full ¤	ZG>O
full ¤ #	ZG>O
fully	X@OC
fully _ up	[CQ7
fully paid	[CQ8
fully paid up	[CQ7
fumaria	BDGa
fund _ with	GGe7
fund _ ¤	Ba>D
fund by	cH<>
fund hour	M<8f
funeral director	W@BR
fuori	/0jH
fuori _ a	;IdB
fuori garanzia	;IdB
fuori garanzia a	;IdB
fuori termine	FCaA
furniture	?JF_
further	cX7E
further _ pay	fHD9
further _ will	5[TC
further action will	6aV:
further due	c:FD
further fees	=a?H
further notice	aHFF
further to	fFP6
further to pay	fHD9
future	7ClB
future bill	=JgA
fußzeile	HA@a
fx	BEDa
fällig	M:LW
fällig #	R;@Z
fällig # wird	cJ??
fällig :	aH,J
fällig : #	bI.G
fällig _ #	K0]E
fällig _ am	@JE^
fällig _ wird	cJ??
fällig am	@4ZN
fällig am #	E3f@
fällig in	;L@f
fälligen _ werden	bK>E
fälligen beträge	RJU=
fälligen beträge werden	bK>E
fälligkeit	_6.W
fälligkeit #	^@5L
fälligkeit :	RH;V
fälligkeit : #	TH:T
fälligkeit _ #	LF8a
fälligkeiten	:B9i
fälligkeiten :	DL>c
fälligkeitstag	q?59
fälligkeitstag _ dem	eIF8
fälligkeitstag von	hHC7
fälligkeitstag von dem	eIF8
fällt	We*P
fällt _ an	eG;>
fällt aus	7e;I
fällt nicht	eG;>
fällt nicht an	eG;>
février	VG>W
février #	OA(d
février _ #	^E=N
février _ vous	Y]<B
février et	Z^;9
förderverein	c]A2
förderverein _ die	ZAV;
förderverein übernimmt	ZAV;
förderverein übernimmt die	ZAV;
förderverein übernommen	bB>@
fünf	<D@f
für #	Ma(N
für # bis	JgA9
für _ #	G-h<
für _ :	6;iG
für _ ab	@Df9
für _ ablage	Cb@?
für _ am	BBk4
für _ auftrag	EF:d
für _ auftraggeber	JCa=
für _ bis	Hf;<
für _ deckung	[A@N
für _ entstehen	e>=F
für _ ist	M:I]
für _ jahr	UC=Y
für _ keine	_O8C
für _ krankenkasse	8=3m
für _ ohne	;>cO
für _ pünktliche	DJa>
für _ rechnung	^6NH
für _ restlaufzeit	B?WS
für _ sepa	@J]P
für _ steuer	DYX5
für _ und	AF;f
für _ unterlagen	McG2
für _ zoll	@a8P
für das	/BZ^
für deckung	cJC>
für den	CaU=
für den auftraggeber	JCa=
für den zoll	@a8P
für die	@gF?
für die restlaufzeit	B?WS
für dies	]@M>
für diese	V-a9
für diese rechnung	a7R5
für diesen	bc>4
für februar	7Lh;
für ihr	YD6W
für ihre	;hLA
für ihre ablage	Cb@?
für ihre steuer	DYX5
für ihre unterlagen	McG2
für ihren	:E0m
für ihren auftrag	EF:d
für januar	SU<T
für sie	gL@;
für sie ab	@Df9
für sie entstehen	e>=F
für sie ist	ZH9Z
für zollzwecke	Bb=A
fürs	>f.P
fürs finanzamt	;i88
g	P66g
g #	>EAe
g _ #	@CDd
g motta	YHQ>
ga	BBeC
gaan	5BY[
gaan _ om	AGBb
gaan we	@JBb
gaat	d=:T
gaat _ #	fJ=D
gaat _ de	f:EB
gaat _ door	FdB9
gaat _ het	bC=A
gaat _ niet	?F[R
gaat _ op	7>If
gaat _ uw	jF9A
gaat _ van	kL8A
gaat _ vanzelf	R@TL
gaat _ verhuizen	HG>a
gaat de	.Daa
gaat het	FK>a
gaat in	8GdW
gaat in op	=ET]
gaat naar	f;G;
gaat naar de	U?RK
gaat niet	1^IZ
gaat niet door	FdB9
gaat niet vanzelf	8?YW
gaat om	?IFa
gaat op	hK@<
gaat op #	cKF>
gaat u	HG8f
gaat u verhuizen	HG>a
gaat van	mC66
gaat van de	dG@<
gaat vanzelf	kL8A
gaat vanzelf van	kL8A
gaat via	j>;:
gagnez	?JUQ
gagnez #	>KE_
gagnez # ¤	>KE_
gagnez _ ¤	>KE_
gagnon	CDFa
gal	9CGk
ganz	0;_X
ganze	=D7l
gap	Z9d2
gap :	ZB]:
gap _ ¤	:Di:
garage	P4Ff
garage #	DLIa
garage _ #	:FY^
garage directement	RJX?
garage rechtstreek	bJ=G
garant	/?u=
garant :	2Fn@
garanti	L@MX
garantie :	>9^U
garantie : #	dN@=
garantie _ #	jN@8
garantie _ au	_4R8
garantie _ kosten	Fa@@
garantie _ peut	LK^=
garantie _ zero	)fS=
garantie est	LE@a
garantie facturée	_4R8
garantie facturée au	_4R8
garantie ne	ABi9
garantie ne peut	LK^=
garantie non	9]U1
garantiebewij	R<:a
garantiefall	Y?R8
garantiefall _ mit	Y?R8
garantiefall abrechnung	Y?R8
garantiefall abrechnung mit	Y?R8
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
garanzia _ carico	^;L8
garanzia _ di	LKAa
garanzia a	^;L8
garanzia a carico	^;L8
garden	??Cn
garder	JD0n
garderie	8LMZ
garderie du	GBAd
gardez	SWZ?
gardien	C8;g
gare	C?Da
gas	8J0j
gas _ #	:<@j
gas bill	A?Ad
gas naturale	GCGa
gast	a<Y(
gastherme	8?Bh
gasto _ cancelación	;:x"
gasto _ de	7Hi>
gasto _ devolución	0HTS
gasto _ envío	;Df@
gasto _ notaría	aEG;
gasto común	M<UL
gasto de	M9TT
gasto de cancelación	>>t(
gasto de devolución	1JRT
gasto de envío	;Df@
gasto de notaría	aEG;
gasto por	c>Q5
gasto por devolución	FAgD
gate	<<0n
gate code	EEAb
gave _ when	aMC?
gave us	eMB<
gave us when	aMC?
gaz	?>>i
gaz #	FGBa
gb	<A=j
gb _ #	AH>g
geachte	?;<k
geachte mevrouw	EDEa
geannuleerd	%~:"
geannuleerd _ #	4Vj@
geannuleerd _ factuur	HlD1
geannuleerd de	JYS?
geannuleerd de factuur	K]H@
geannuleerd er	;h8C
geannuleerd op	:o0<
geb	7><s
geb #	9B?p
geben	<>8n
geben _ bei	IK=b
geben _ diese	DDe=
geben sie	BBCd
geben sie bei	IK=b
geben sie diese	DDe=
geben wir	BE<e
geboekt	]j1-
gebruik	;>aQ
gebruiken	TFc;
gebruikt	c<C-
gebucht	bIa1
gebäudeversicherung	aHJ;
gebäudeversicherung ab	cIAA
gebühr #	<6cB
gebühr # ¤	C?k5
gebühr _ #	::8k
gebühr _ erlassen	L6hB
gebühr _ ¤	C?k5
gebühr bleibt	F?c>
gebühr entfällt	?d@=
gebühr für	]7a0
gebühr ist	?RIV
gebühr kv	D=Bc
gebühr nach	;>K^
gebühr wird	C?^M
gebühr übernimmt	bD?>
gebühren	N57h
gebührenbescheid	.Q]D
gebührenbescheid #	?90m
gebührenbescheid _ #	CM8c
gebührenbescheid _ aufgehoben	EaAB
gebührenbescheid vom	EU;Y
gebührenbescheid vom #	EU;Y
gebührenbescheid wird	Bc=>
gecorrigeerde	6<q-
gecorrigeerde _ te	EIc=
gecorrigeerde factuur	EGd<
gecorrigeerde factuur te	EIc=
gecrediteerd	"~Z"
gecrediteerd _ creditnota	Ga9C
gecrediteerd _ moet	E;eF
gecrediteerd _ ¤	@?l3
gecrediteerd en	=WUC
gecrediteerd met	<gP3
gedeckt	g,R7
gedeckt _ überweisen	KMd<
gedeckt bitte	KMd<
gedeckt bitte überweisen	KMd<
gedeclareerd	]g//
gedeclareerd _ uw	aHB<
gedeclareerd bij	aHB<
gedeclareerd bij uw	aHB<
gedeelte	D6l4
gedeelte _ uw	G7f?
gedeelte voor	G7f?
gedeelte voor uw	G7f?
gedeeltelijk	/=y*
gedeeltelijk gecrediteerd	@>f<
gedeeltelijke	?.s.
gedeeltelijke kwijtscheld	A1o2
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{)8&
gedomicilieerd niet	i:67
gedrag	?DDb
geef	/@]W
geehrte	FCCb
geehrter	EEAc
geehrter herr	EFBb
geel	>JIe
geen	Vk7B
geen _ bekend	@He=
geen _ de	@;j5
geen _ gelieve	MMc=
geen _ in	7S:]
geen _ incasso	7IUV
geen _ meer	?DXQ
geen _ nodig	G^G@
geen _ om	;9m3
geen _ ontlenen	Ld@;
geen _ u	8aaA
geen _ van	,7}&
geen achterstand	n4<5
geen automatische	7IUV
geen automatische incasso	7IUV
geen betaalverzoek	Fj2E
geen betal	0jN+
geen betal nodig	G^G@
geen domiciliër	1:z,
geen domiciliër gelieve	MMc=
geen factuur	E~"1
geen geld	IC;c
geen geldig	DM@Z
geen incasso	;MdG
geen kosten	Mq6+
geen les	9;=h
geen machtig	2>ZU
geen machtig bekend	@He=
geen premie	Dd<F
geen reken	Gx(-
geen reken u	9gJN
gefactureerd	@j?6
gefahrene	EHEb
gefahrene _ :	EHEb
gefahrene kilometer	EHEb
gefahrene kilometer :	EHEb
gegeben	f>6I
gegeben _ :	aJDA
gegeben bar	aJDA
gegeben bar :	aJDA
gegen	c+BP
gegen den	B@[N
gegen die	=CRV
gegenstandslo	3|<8
gegenstandslo _ posten	HZN?
gegenstandslo der	HZN?
gegenstandslo der posten	HZN?
gegenstandslo die	GbCE
gegeven	2Wk7
gegrond	;hK2
gegrond de	Cf<7
gehaald	dAS3
gehalt	c;N>
gehalt einbehalten	bKEF
gehalt nicht	@Fb>
gehalt verrechnet	PEY=
gehaltsabrechnung	cBD>
geheel	bKN%
geheel _ met	lF1E
geheel _ u	g4GK
geheel betaald	vJ-7
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG=H
geheel verrekend met	aG=H
geheel voldaan	N7Z:
geholt	aJG@
geht	[[6M
geht _ an	VEU=
geht _ den	aBE:
geht _ geld	FD9d
geht _ haus	=kB5
geht _ immer	gKC8
geht an	^@M7
geht an den	aBE:
geht aufs	=kB5
geht aufs haus	=kB5
geht das	@?M[
geht das geld	FD9d
geht der	FG=c
geht direkt	_K@D
geht direkt an	_K@D
geht es mit	FLc?
geht vom	aKH?
geht wie	gKC8
geht wie immer	gKC8
geht's	UCa;
geklappt	FKbB
gekozen	>GCa
gekregen	9e0U
gekündigt	9:Hd
geld _ #	2>[]
geld _ niet	<Ag@
geld _ van	aEAA
geld _ wir	l<@2
geld bei	@IYM
geld bitte bis	KNf;
geld gaat	HAc-
geld nicht	BC5h
geld terug	;<q7
geldbuße	IF@a
geldeingang	n167
gelden	48Qb
geldig	<Q6_
geldt	V2@_
geldt _ vanaf	ILa?
geldt _ voor	h4H)
geldt pas	ILa?
geldt pas vanaf	ILa?
gelegenheid	EB>f
geleistete	3>TT
geleisteter	ADh8
geleisteter abschläge	GGd;
geleverd	8:<l
geleverde	7H_K
geleverde _ blijven	7H_K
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
gelijke	;K=g
gelten	ACBa
geltend	;]EP
gelukt	w31H
gelukt :	jH5F
gelukt _ ¤	pF8+
gelöscht	Ef9J
gemaakt	Fc8F
gemachtigd	QH[:
gemachtigd _ schrijven	CNaH
gemachtigd dan	>OcI
gemachtigd dan schrijven	>OcI
gemakkelijk	=MeA
gemakkelijk _ automatische	AMaF
gemakkelijk via	AMaF
gemakkelijk via automatische	AMaF
gemeente	W.RO
gemeente _ de	gD8C
gemeente _ dit	aBL4
gemeente _ uw	XKb6
gemeente betaalt	iA@6
gemeente betaalt de	gD8C
gemeente betaalt dit	UHU;
gemeentelijke	7MRZ
gemeentelijke _ #	E?Bf
gemeentelijke belastingen	?Z8X
gemeentelijke belastingen #	GBEb
gemeentelijke heffingen	G?Bb
gemeinde	X8;^
gemeindeabgaben	@BGf
gemeindesteuern	FH@a
gemeindesteuern #	FH@a
gemeld	LH=c
gemiddeld	>H>d
gemiddeld #	>H>d
gemäs	B9h8
gemäß	Y>.c
gemäß #	?>4j
gemäß # ustg	EA8d
gemäß _ ustg	EA8d
gen	=ICg
gen #	CKGa
genannte _ zu	HJb>
genannten	AJbD
genehmigt	h?:;
genera	KVa5
general	=@8j
general de	DD@a
generali	AA=d
generar	B@SP
genitori	Y1OO
genitori _ il	@I_D
gennaio	X7-a
gennaio #	ND._
gennaio _ #	5HGj
gennaio _ la	9GQ_
gennaio _ n	fLI9
genoeg	dE9G
genoeg saldo	aE;J
genoegen	C?Ba
gent	=>9j
gentile	B::j
gentile _ rossi	XMO?
gentile cliente	EE8i
gentile signora rossi	XMO?
genutzt	0Bo@
genügt	FC<d
geom	;?Bg
gepast	<G_H
gepind	~/B#
gepind _ #	r4<0
gepind _ de	hF7<
gepind aan	bH>A
gepind aan de	bH>A
gepind bij	gG7@
geplaatst	7FDj
geplatzt	RA]:
geplatzte	XKY>
geplatzte _ reichen	XKY>
geplatzte lastschrift	XKY>
geplatzte lastschrift reichen	XKY>
geprüft	@?SU
gerechtsdeurwaarder	?@8i
gerechtskosten	c8i'
gereserveerd	><WX
gerichtskosten	eF@:
gerichtsstand	AB<e
gerichtsstand ist	AB<e
gern	AZ5T
gern auch	H?@a
geroyeerd	?Z^3
gesamt	?3=n
gesamt #	T>LS
gesamtbetrag	,30x
gesamtbetrag _ #	DBAa
gesamtkosten	799k
geschat	17iH
geschatte	52UY
geschickt	ZX<I
geschillen	HE>b
geschillencommissie	FE>c
geschlossen	>8R[
geschrapt	3x@"
geschrapt de	@>e=
geschuldet	;V];
geschwisterrabatt	<?g<
geschäftsbedingungen	A@Bb
geschäftsgebühr	7=Cf
geseponeerd	7v8,
gesetzliche	AAh;
gesetzliche _ :	DDc>
gesetzliche zuzahlung	AAh;
gesetzliche zuzahlung :	DDc>
gesine	AECa
geslaagd	uD71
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
gestellt	4dS:
gestion	_9EN
gestion de	BE=b
gestione	?SI^
gestione pratica	@@f@
gestión	M2OY
gestión de	85j=
gestopt	6[PO
gestorneerd	"(z9
gestorneerd _ #	0,u,
gestorneerde	[IR=
gestorneerde _ bieden	[IR=
gestorneerde contributie	[IR=
gestorneerde contributie bieden	[IR=
gestrichen	7YQI
gestrichen die	C@c?
gestructureerde	>HXZ
gestructureerde _ #	GJBf
gestructureerde mededel	>HXZ
gestructureerde mededel #	GJBf
gesture	?^Q9
gestuurd	dF3>
get	8@;n
getekend	^I:K
getilgt	:B;g
gets	==6l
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
gewohnt	gHM0
gewohnt von	hM@:
gewone	QC8_
gewoon	a9a9
gewoon _ van	bK>D
gewoon berekend	FEa?
gewoon door	ZLX;
gewoon weer	fG9E
gewoon weer van	bK>D
gewünscht	GJg5
gezahlt	Y(^?
gezahlt #	iG@2
gezahlt # ¤	[KS6
gezahlt _ betrachten	KFi5
gezahlt _ offen	VCW7
gezahlt _ ¤	NCa3
gezahlt haben	F@dB
gezahlt haben betrachten	KFi5
gezahlt ist	<E]K
gezahlt kann	LL=c
gezahlt zero	*@q8
gezahlt zero ¤	8EgD
gezahlte	1=aJ
gezahlte abschläge	=CMX
gezahlter	@I^E
gezahlter abschläge	@I^E
gezien	E@@c
geändert	G4aH
geïncasseerd	z/.;
geïncasseerd _ #	YLV@
geïncasseerd op	_LG@
geïnd	x6//
geïnd _ #	k<>9
geïnd op	k<>9
geïnd op #	k<>9
gg	:EFc
gibt	EDAc
gift	iu""
gift _ ¤	Bo22
gift card	UGR=
gift in	;dEA
gift voucher	h6N6
gill	ABEb
gilt	/DcM
gilt _ #	?Vb<
gilt _ für	P;b?
gilt _ neue	K@a?
gilt auch für	GCaA
gilt bis	C@e?
gilt bis #	C@e?
gilt der	>0]U
gilt der neue	K@a?
gilt die	Fc4K
gilt erst	AHaE
gilt nur	F<k5
gimnasio	=9X[
ginestre	EFGa
ging	Za@@
ging _ an	Ka@C
ging _ door	Ib>C
ging irrtümlich	Ka@C
ging irrtümlich an	Ka@C
ging niet	Ib>C
ging niet door	Ib>C
giné	_=<D
giornata	G@c?
giorni	=>XX
giorni :	FN?a
giorni _ fattura	FJa@
giorni al	IHb?
giorni dalla	;CRV
giorni data	FJa@
giorni data fattura	FJa@
giorni di	^D6W
giorni prima	KK<d
giorni può	OO?a
giorno #	kHT2
giorno _ #	9GaF
giorno utile	?JBb
giovedì	JH<b
gira	ZJ<T
girado	fF;>
girado _ su	fF;>
girado a	fF;>
girado a su	fF;>
girar	W<a5
girar el	a>N:
giraremo	kI7<
giraremo _ recibo	bIA@
giraremo el	bIA@
giraremo el recibo	bIA@
girará	c[>6
girl	?A9h
giro	M<;e
girocard	{2R"
girokonto	h98C
girokonto belastet	aJJA
gita	RP;Z
gita _ ravenna	YS?K
gita a	YS?K
gita a ravenna	YS?K
giudice	?VVF
giudice _ pace	?VVF
giudice di	?VVF
giudice di pace	?VVF
giugno	_^F6
giugno #	a88K
giulia	Z5MN
giulia m	dMA<
giusta	;^S=
giustizia	X?OA
giustizia _ carico	YAT5
giustizia a	YAT5
giustizia a carico	YAT5
give	;>VY
given _ ¤	n>42
già	^<HG
già _ :	>EdD
già _ al	CEh;
già _ con	fC?:
già _ consideri	=>r1
già _ da	7Jj?
già _ dal	aGH:
già _ il	n=,P
già _ in	aLK.
già _ nel	@Bj8
già _ nella	bK>E
già _ questa	aFF4
già _ suo	kM57
già _ ¤	4AnB
già detratta	9DhC
già detratto	;GdD
già incassata	bD3M
già pagata	V@9U
già pagate	?FEa
già pagati	6MaX
già pagato	M6EV
già pagato consideri	@@j<
già pagato non	HLaC
già pagato questa	RJU5
già provveduto	T@JU
già provveduto al	CEh;
già scadute	JEcB
già versati	7CTU
già versati :	CHl1
già versato	>9aR
già versato ¤	4AnB
gk	DCEa
glace :	aKR;
glaser	bG@>
glasschaden	c?W6
glasschaden _ #	=Fb@
gleichen	@CaC
gleichen _ ihr	>Cg:
gleichen sie	>Bd?
gleichen sie ihr	>Cg:
gli	-M]V
gli _ non	/AhG
gli altri	9HhB
gliene	GaF<
glisser	JK>a
glycin	GFFa
gläubiger	?;aG
gläubiger _ de	B@cA
gläubigerin	FKBa
gmbh	I&>a
gmbh _ #	=IGf
go	DHBc
go _ #	AKLb
go _ but	I;_H
go _ on	E>?h
go _ the	FJ@d
go _ your	@GUV
go ahead	EcN5
go off	6HLl
go on	U@FT
go out	VF>U
go to	@IXU
gobierno	UE;W
gobierno _ estado	UE;W
gobierno del	UE;W
gobierno del estado	UE;W
gocardles	nK@3
godelieve	<BCe
goed	8:_O
goede	P_:K
goede _ ontvangen	VL@W
goede orde	VL@W
goede orde ontvangen	VL@W
goederen	:>r-
goes	v78?
goes _ on	aICD
goes _ the	@IKd
goes _ your	b:Q:
goes off	j:T.
goes off your	_;W/
goes on	SJ>Z
goes out	oH<4
goes to	;H>l
goes to the	@IKd
goff	@=Bd
going	AH@c
going to	AKDa
gold	DBEa
golf	BA<f
gomme	9;Z[
gone	FBBa
good	6QZN
good _ the	EJ8f
good remain	>?LZ
good to	MKaB
goodwill	<r=(
goodwill gesture	BZT;
gooi	?b:C
gooi _ maar	EW@M
gooi _ weg	FbF=
gooi deze	Eh?3
gooi deze maar	HbD9
gooi maar	FbF=
gooi maar weg	FbF=
got	=O2h
gouv	ELaA
gouv fr	ELaA
government	R;VM
government _ ¤	aGV:
goä	FBEa
gr	L?=b
gr #	QG@Z
graag	J+V_
graag _ #	>H>f
graag _ betalen	h1Y/
graag _ overmaken	CKaC
graag _ zelf	KOf;
graag gepast	>HaI
graag nog	KOf;
graag nog zelf	KOf;
graag overmaken	CK>d
graag tegemoet	@GM[
graag zelf	@Ie@
graag zelf overmaken	CKaC
grab	?BHg
grabpflege	AF:i
grace	A@Ia
gracia	^*XA
gracia :	.Ht/
gracia : #	4Jm8
gracia _ #	4Jm8
gracia _ belmarez	XIR?
gracia _ la	6McO
gracia _ su	D8]I
gracia a	FG>c
gracia a su	FG>c
gracia fontanería	XIR?
gracia fontanería belmarez	XIR?
gracia por	85VX
gracia por su	E:^G
gracia y	NNaA
graciela	B<Bb
gracieuse	B[Y-
gracieuse accordée	Fd=?
gracieuse totale	L_>C
grade	<C?i
grade #	=DAg
grado	7=Qc
gradska	DBDa
gradska plinara	DBDa
grand	CHAa
grant	+cLJ
grant :	<j=7
grappa	CFFb
grati	6h=A
grati _ de	LA;f
gratuit	A<Hc
gratuita	:ab,
gratuite	Ab<B
gratuitement	F?aG
gratuito	HF>a
grave	CF=c
gravel	@FD_
graz	9:?l
grazie	X8KM
grazie !	]D+O
grazie :	4Hl7
grazie : #	4Hl7
grazie _ #	4Hl7
grazie _ averci	@G=c
grazie _ il	ZJQ@
grazie _ la	::k9
grazie di	aJ9U
grazie e	<G3j
grazie per	<7i@
grazie per averci	@G=c
grazie per il	ZJQ@
grazie per la	::k9
great	=??g
green	H?;i
green _ garden	HGIa
green thumb	HGIa
green thumb garden	HGIa
green waste	CGHa
greift	=BaH
greta	9=Ae
griffierecht	W>c7
groene	=GAa
groep	<EBe
groep #	@HHb
groet	86>k
groetj	T9MW
groetj els	^GY6
groot	A<>g
gros	?G<f
grote	?CDa
ground	J@Ac
ground _ for	WLW8
ground rent for	WLW8
group	@:@f
groupe	BEDc
grund	88iC
grund :	9@T]
grundabgabenbescheid	>BDh
grundabgabenbescheid #	>BDh
grundbuchkosten	^@Z6
grundprei	/4fE
grundprei _ #	:9i:
grundsteuer	F4^P
grundsteuer b	AA>j
grundsteuerbescheid	:[:M
grupo	D@Cc
gruß	:<=i
grâce	EKb8
grâce à	ELb7
grün	CACb
grüsse	DBDa
grüße	?<Bg
grüßen	>D?c
grüßt	?@Cc
gs	FeI7
gs #	FeI7
gsm	BIGc
gsm #	BIKa
gsm # #	CJLa
gsm _ #	CJLa
gst	D72s
gst #	DHFd
gst _ #	HIHa
guadual	@EA_
guarante	B@=g
guarante for	DFCc
guarantee	9V_:
guard	B=>g
guardada	V7Y+
guarde	QJb<
guarde el	GJe<
guardería	T?a5
guardería abonada	gA<?
guasti	FKBa
guasto	:8]]
guest	^4U8
guest _ settle	1HgB
guest to	1HgB
guest to settle	1HgB
guichet	UA_;
guichet _ lundi	FMb>
guild	AABe
gunsten	3fJE
gunsten :	=k(W
gunsten _ #	:jO"
gunsten chf	B@m/
gunsten chf #	B@m/
gut	>?7m
gute	DAAa
guten	BF@a
guten tag	BF@a
gutgeschrieben	&vZ#
gutgeschrieben :	6aN3
gutgeschrieben : #	6aN3
gutgeschrieben _ #	6aN3
guthaben	^,EV
guthaben _ #	A:SZ
guthaben _ dem	:LgD
guthaben _ der	]=>Q
guthaben _ es	I^>I
guthaben _ nicht	GIg:
guthaben _ verrechnet	@Jd?
guthaben _ wir	6BYa
guthaben aus	V39c
guthaben aus dem	:LgD
guthaben aus der	UC7_
guthaben bleiben	CKbB
guthaben bleiben #	CKbB
guthaben in	]DN9
guthaben in der	]DN9
guthaben ist	>DF^
guthaben nicht	3;t.
guthaben reicht	RDZ;
guthaben verrechnet	]@NG
guthaben von	N>^1
guthaben von #	N>^1
guthaben wurde	@Jd?
guthaben wurde verrechnet	@Jd?
gutschein	c;V-
gutschein :	SLS<
gutschein : #	SLS<
gutschein _ #	UE]6
gutschein _ rest	O@[=
gutschein _ verrechnet	^JL@
gutschein eingelöst	a?O9
gutschein eingelöst rest	O@[=
gutschein nr	VF^<
gutschein nr #	VF^<
gutschrift	3jJ6
gutschrift #	HJaB
gutschrift # ¤	HJaB
gutschrift _ #	BYW,
gutschrift _ den	<cEA
gutschrift _ rechnung	Gg;;
gutschrift _ ¤	HJaB
gutschrift gs	K?cD
gutschrift gs #	K?cD
gutschrift neukundenbonu	G7n<
gutschrift zur	Fg::
gutschrift zur rechnung	HaB=
gutschrift über	;k<3
gutschrift über #	Id?7
gutschrift über den	<cEA
gutschriften	/2w4
gutschriften _ ¤	E<aK
gutschriften zero	<3jG
gutschriften zero ¤	E<aK
gutter	?=?e
guy	CFCa
gwen	B@Db
gym	@B>i
gänze	Z]6@
général	R90[
générale	>::l
gültig	=aFF
gültige	?>d6
gültiger	IaF@
h	G>Hh
h #	7FOn
h # au	AOb;
h _ #	AE2r
h _ au	AOb;
h avant	J=o0
ha	FEdH
ha #	;?<k
ha _ #	5<o4
ha _ al	FHaH
ha _ anulada	FaCG
ha _ cargada	gI:B
ha _ che	JKc?
ha _ con	fI=:
ha _ de	P>=^
ha _ domiciliazione	>Lg<
ha _ el	>^d5
ha _ esta	nF27
ha _ il	DCaG
ha _ in	ENcE
ha _ indietro	ELc>
ha _ la	KUX;
ha _ lo	=?P]
ha _ nada	8Hf6
ha _ pagato	G<]I
ha _ rechazada	?Dd<
ha _ su	ZBV;
ha _ todo	XIN?
ha abonado	cDC=
ha attivato	2InA
ha attivato l'addebito	=KbH
ha attivato la	:LjC
ha caducado	GMbC
ha caducado y	JMaC
ha condonado	6jB5
ha condonado el	;i8;
ha condonado la	@WS>
ha cubierto	XIN?
ha cubierto todo	XIN?
ha dado	BFo/
ha dado de	HIaA
ha dato	>FaK
ha devuelto	.?ZX
ha devuelto el	2ChG
ha già	T:LM
ha già pagato	G<]I
ha l'addebito	AMe9
ha l'addebito in	ENdB
ha la	>Lg<
ha la domiciliazione	>Lg<
ha pagado	U=XE
ha pagado la	cIB=
ha pagato	dBI4
ha pagato la	_DF:
ha potuto	A>g=
ha respinto l'addebito	]H7_
ha rimandato	ELc>
ha rimandato indietro	ELc>
ha rimborsato	WEW:
ha scelto	6HaU
ha sido anulada	FaCG
ha sido cargada	gI:B
ha sido rechazada	?Dd<
ha un	>IaE
ha valore	=E_J
haag	A>Bf
haalt	_J@I
haar	UK4a
hab	6_7S
hab mich	EfA6
habe	>?@c
haben _ #	8FAe
haben _ am	8D9j
haben _ ausgebucht	@cA;
haben _ bei	^D6P
haben _ dankend	>Mf:
haben _ die	KKh9
haben _ dies	DFe:
haben _ erhalten	CHl/
haben _ ihnen	?XFR
haben _ ihrer	aDAA
haben _ kein	XB<Y
haben _ mit	eA;@
haben _ nicht	aH=Y
haben _ rechnung	k<6=
haben _ schon	C=cA
haben _ sie	T7Ha
haben _ verbrauch	TBS=
haben _ von	T?W=
haben _ wir	LH_8
haben betrachten	B6Na
haben betrachten sie	B6Na
haben buchen	?NdB
haben buchen wir	?NdB
haben danken	@Jb@
haben danken wir	@Jb@
haben das	I]Q;
haben den	RYK7
haben den verbrauch	TBS=
haben die	]NU1
haben die rechnung	f<;B
haben im	hIC6
haben ist	BDr+
haben ist dies	DFe:
haben sie	N/ZL
haben sie #	=HH^
haben sie bei	^D6P
haben sie nicht	eJ:S
haben sie schon	C=cA
haben uns	ZJ@U
haben wir ausgebucht	@cA;
haben wir dankend	>Mf:
haben wir erhalten	CHl/
haben wir ihnen	?XFR
haben wir ihrer	aDAA
haben wir mit	cA=A
haben wir von	T?W=
haben zu	>HAc
haber	VF8W
habitación	<A:g
habitation	CDBa
habitual	cDK9
hace	o<>6
hace _ de	IC]>
hace _ del	fK;>
hace _ que	gE<8
hace cargo	^AM2
hace cargo de	IC]>
hace cargo del	fK;>
hace el	fH=>
hace falta	gE<8
hace falta que	gE<8
hacer	Q;VN
hacer _ :	aIF>
hacer _ ;	?NcE
hacer el	BFe7
hacer nada	U=OP
hacer nada :	aIF>
hacer nada ;	?NcE
hacerlo	EG7j
had	?S9g
had _ #	CICa
had a	DKGa
had u	HhBB
hafen	D>Db
haftpflicht	Z@:X
haftpflicht _ unfallgegner	bI>?
haftpflicht des	bI>?
haftpflicht des unfallgegner	bI>?
haftpflichtversicherung	VC=]
haga	a]I6
haga _ omiso	@_EJ
haga _ transferencia	TCa>
haga caso	?bCH
haga caso omiso	@_EJ
haga transferencia	i?D1
haga una	HCc@
haga una transferencia	HCc@
hai	C@XS
haie	CE?d
hairdresser	O@>]
hairdresser and	WH@U
halbjahr	T<HZ
halbprivat	7?fG
halen	vE21
halen _ ¤	gM>;
halen het	aLC=
halen we	jJ@6
half	I>K_
half _ has	aIS6
half _ is	CKg9
half _ ¤	CK@d
half year has	WLW8
half yearly	>G>e
halfjaar	HD<a
hall	=R4d
hallo	>?Fd
halloran	CC@d
halten	<HZR
halv	KG=a
hamburg	=@Dd
hammer	=><k
hammer _ #	FGAb
han	eB7V
hand	+A>u
hand to	CIFa
handen	B=g9
handl	??9h
handl _ ¤	EK@a
handset	>a<K
handteken	4<fE
handwerkskammer	BB>b
hann	>?Dg
hanno	SDZ8
happy	X?CU
harbour	:=<k
hard	T@<[
hardship	:d6D
harmonie	dD=G
hartelijk _ !	:K@f
hartelijk dank !	:K@f
hará	TIY;
has _ accept	Ca@I
has _ added	]GK;
has _ and	O<WK
has _ approv	<?Bg
has _ be	8FR[
has _ been	;3aT
has _ cancell	7lM8
has _ charg	iM8@
has _ credit	<aa7
has _ deduct	MJa?
has _ invoic	aHC>
has _ its	3I]N
has _ made	FL<a
has _ out	CJg9
has _ paid	[7KH
has _ please	CMaE
has _ receiv	O=UQ
has _ releas	EKd=
has _ replac	CU]=
has _ set	aFBL
has _ settl	jB<:
has _ supersed	BaAE
has _ taken	MQa.
has _ the	NBi/
has _ this	tD73
has _ to	C=VY
has _ up	eG==
has _ withdrawn	Cf>A
has _ your	:a>O
has agre	eK;C
has agre to	eK;C
has already	l==@
has already been	Z?QC
has already paid	cL7J
has been	XX=N
has been accept	Ca@I
has been added	]GK;
has been approv	<?Bg
has been cancell	7lM8
has been charg	iM8@
has been credit	<]a<
has been deduct	MJa?
has been invoic	aHC>
has been made	FL<a
has been paid	U8QJ
has been receiv	O=UQ
has been replac	CU]=
has been set	aFBL
has been settl	cCAD
has been supersed	BaAE
has been taken	MQa.
has been withdrawn	Cf>A
has clear	lE86
has declin	8HdC
has ended	CLk6
has expir	8HcM
has expir and	HIa?
has finish	@JVS
has not	&5lN
has not been	)6bV
has paid its	5JXR
has paid the	eM=B
has paid this	lJ5G
has run	DJe<
has run out	CJg9
has settl	TH[?
has settl its	EMb?
has to	7EMa
has to be	8FR[
has waiv	4m:4
has waiv your	@d?;
hasn't	4@Md
hasn't _ up	HHAa
hast	aET9
hasta	5>>v
hasta #	@HYO
hasta _ #	?E?n
hasta el	4A6y
hasta el #	9DCp
hat _ aufschiebende	==ZO
hat _ den	aa=.
hat _ die	?IP[
hat _ förderverein	bB>@
hat _ geklappt	FKbB
hat _ ihre	JJi7
hat _ lastschrift	GMm0
hat _ rechnung	hM6C
hat den	bIK9
hat der	bB>@
hat der förderverein	bB>@
hat die	TA^:
hat die lastschrift	GMm0
hat ihnen	?[CN
hat ihre	aCS0
hat keine	==ZO
hat keine aufschiebende	==ZO
hat nicht	BZW@
hat nicht geklappt	FKbB
hat sich	6]QN
hat sich ihre	KJh8
hat uns	aD<K
hat unsere	^?T5
hatch	>FDd
hatchback	DFEa
hatten	G[@R
határidő	EHIa
hauptforderung	<.mA
haus	Ia8F
haus !	BcE>
haushalt	=<@k
hausrat	7<8n
hausratversicherung	A=8i
hausverwaltung	N1UT
hausverwaltung sie	dG@>
haut	=<>j
have _ #	2@Uf
have _ account	LMb;
have _ been	NaBB
have _ bill	:OfK
have _ by	EIAg
have _ card	aK8R
have _ debit	^JR;
have _ direct	4FYU
have _ file	aHT<
have _ not	CaO=
have _ off	Xd=1
have _ pay	@cK@
have _ payment	EH=d
have _ the	AaKF
have _ their	3MaU
have _ this	aZ<A
have _ to	YM7Y
have _ waiv	OU=P
have _ your	_SM>
have a	:DYS
have a direct	<LaL
have another	GIb>
have been	][<8
have been waiv	Q[D8
have bill	aEAC
have bill your	aEAC
have cancell	<]KM
have come	aGEC
have credit	CaAE
have credit this	CaAE
have decid	ET[=
have decid not	IUU@
have had	YHW9
have had your	ZIR?
have it	HKBg
have it by	KLCb
have left	8FaL
have left the	;F]P
have no	IC9d
have not been	NaBB
have noth	_Q>E
have noth to	aQ?A
have on	aHT<
have on file	aHT<
have paid	P1MZ
have paid their	3MaU
have paid this	X6P?
have refund	cEAF
have refund this	cEAF
have settl	;FL_
have the	9AWW
have this	F@@d
have to	HZ;[
have to pay	@cK@
have waiv	@dC<
have waiv this	Ea>C
have written	Ac?C
have written off	Be@;
have your account	LMb;
have your card	bK>H
have ¤	=DXX
have ¤ #	=DXX
haven	>@?g
haven't	;DDe
haven't _ up	?H@c
having	6EUc
hay	9QAb
hay _ pagarla	GI^>
hay que	;FRW
hay que pagarla	GI^>
haya	/Cd[
hb	ABGe
hb #	BCHc
hc	BEEc
he	<C=k
he's	@HFb
head	=@;i
health	c29W
health _ member	WLU9
health club	WLU9
health club member	WLU9
health fund	>FZN
hear	>C?i
hear from	DNHa
heat	>6<i
heathrow	@LHa
heb	::<l
heb ik	B?@d
hebben _ betal	_BQ2
hebben _ geschrapt	=]W1
hebben _ ontvangen	>KgC
hebben de	5[Ja
hebben je betal	^EM8
hebben uw	XFS;
hebben uw betal	XFS;
hebben we	58XX
hebben we geschrapt	@>e=
hebben wij	=ZDZ
heben	Tc9B
heben wir	Tc9B
hebesatz	HFEa
hebt	;@aQ
hebt _ #	AI;g
hebt _ de	Pa>O
hebt _ geen	@ERW
hebt _ pflicht	KJc8
hebt betaald	6Cs,
hebt die pflicht	KJc8
hebt ons	LI?a
hecho	.3Ue
hecho :	BKFb
hecho despué	GNf9
hecho en	<Fk=
heden	>=bK
hedge	E?Af
hedge _ and	GAFb
hedge cut	GAEb
hedge cut and	GAFb
heeft	WFW@
heeft _ al	k@>2
heeft _ automatische	;MKa
heeft _ boete	Ja9V
heeft _ de	@4bF
heeft _ deel	:LhC
heeft _ een	JICa
heeft _ incasso	=HUW
heeft _ nota	aGF@
heeft _ ons	;L_W
heeft _ openstaande	X8]/
heeft _ reken	jK5G
heeft _ tego	h=:A
heeft de	WaS6
heeft de boete	Ja9V
heeft de incasso	=HUW
heeft deze	gF?@
heeft deze nota	aGF@
heeft dit	_N>H
heeft een	^=Z1
heeft een deel	>MeF
heeft een tego	h=:A
heeft geen	f=1U
heeft het	iI6C
heeft ons	_?8Y
heeft onze	G?a5
heeft op	A8aL
heeft u	O=_B
heeft u al	bAK8
heeft u ons	>OcI
heeft uw	=PF^
heeft zijn	:;n6
heel jaar	ZKa;
heer	8=8p
heffingen	G?Bb
heimkosten	Z>h,
heizkosten	<=<h
heizöl	<>Dh
held	K.fI
held _ #	BKBa
held _ admission	aJS:
held _ and	AHb=
held _ zero	;Dg<
held for	;@[S
held in	kH>6
held on	^L?H
held once	GHaF
held since admission	aJS:
held ¤	;Dg<
held ¤ zero	;Dg<
hele	dE@H
hele _ :	VKO@
hele _ is	6:hD
hele bedrag	eN9C
hele bedrag is	BDb>
hele verbruik	VKO@
hele verbruik :	VKO@
helemaal	]=U1
helemaal bij	a=T5
helft	'2dU
hello	@:<i
help	8C=l
hem	5NXW
hem zelf	ALd@
hemo	Zq.;
hemo _ #	rI0>
hemo _ cargar	DJaI
hemo _ esta	:g?<
hemo _ la	Zd68
hemo _ su	S?FV
hemo cargado	eIE:
hemo cobrado	qG/G
hemo condonado	Cc??
hemo enviado	[F;a
hemo podido	;Dq2
hemo podido cargar	DJaI
hemo recibido	V=EU
hemo recibido su	S?FV
hemo retirado	;dC?
hemo retirado esta	;dC?
hen	=;UR
henk	PI4b
her	BW=a
her _ for	:bBC
her _ on	?ILe
here	)DSe
here's	S=OW
here's the	K@VS
herencia	aM=S
herencia _ el	aM=S
herinner	/+O^
herinner _ #	@I4o
herinner _ niet	K;PY
herinner als	K;PY
herinner als niet	K;PY
herr	9<9s
herr j	@JKa
herrn	=7=l
herroep	4h><
herroep verwerkt	4h><
hersteller	hC3J
het _ #	9B@g
het _ ?	GKj5
het _ af	O@?V
het _ altijd	aGE>
het _ bedrag	UOS?
het _ betaald	OJW3
het _ betaalt	]AU*
het _ bij	REa<
het _ blijft	9>bO
het _ dan	DI:e
het _ dat	aBQ<
het _ de	@HXV
het _ eerst	BLe9
het _ heeft	?_GB
het _ het	?LaJ
het _ kan	7@l9
het _ krijgt	U:]E
het _ mijn	HLa>
het _ naar	>H<g
het _ niet	=*bT
het _ om	:HU]
het _ ons	]N?U
het _ op	W@@Y
het _ over	;E^S
het _ papier	?a<H
het _ rechtstreek	bI@?
het _ risico	>Mi:
het _ rond	=NcI
het _ scheldt	Be=:
het _ seizoen	@GSU
het _ uw	A>ZS
het _ van	WX5T
het _ veel	CHg6
het _ verbruik	VKO@
het _ via	cG@@
het _ voor	?;P^
het _ wordt	aJ>M
het _ zit	bK@C
het aan	aOM@
het abonnement	@I_O
het bedrag blijft	DKc>
het bedrag gaat	UF5]
het bedrag in	_M>P
het bedrag rond	=NcI
het bedrag wordt	aKK@
het beroep	F?ZL
het bestuur	7N]J
het bestuur scheldt	Be=:
het betaalbewij	>Le>
het betalingskenmerk	>DIa
het boeken	aCL5
het briefje	M^>L
het buitenland	:=TX
het cak	?aa9
het cjib	E<k5
het collegegeld	SF^4
het collegegeld wordt	aM@H
het consult	]Ka.
het eerst	gG@8
het eigen	>Mi:
het eigen risico	>Mi:
het factuurbedrag	ZAQ<
het factuurbedrag is	bL>J
het factuurnummer	:B:i
het gaat	UC=Y
het gaat om	?IFa
het geld	A?l/
het geld gaat	HAc-
het hele	ZL@P
het hele bedrag	^P>H
het hele verbruik	VKO@
het huis	3q:.
het in	=IRV
het in mijn	HLa>
het kantoor	?EM]
het leerlingenvervoer	TL[;
het lesgeld	^@X,
het lidmaatschap	BGf;
het loon	b<J;
het niet	>@XR
het nieuwe	d=FF
het nieuwe bedrag	bHG;
het nieuwe seizoen	@GSU
het ocmw	p4G/
het ophalen	OG[8
het ophalen van	[IO:
het oud	?a<H
het oud papier	?a<H
het oude	9JaH
het reisbureau	eC@6
het restant	=Kj@
het restbedrag	;bT6
het saldo	:AW]
het saldo van	@DM^
het te	>>q-
het te veel	CHg6
het tego	hC:9
het termijnbedrag	aJHA
het verbruik	eAB4
het verbruik niet	LD[8
het verschil	BKaG
het volgende	?GBb
het werk	G=j5
het zelf	=KaI
het zelf over	BMaB
het ziekenfond betaalt	eL9D
het ziekenhui	J@_=
het ziekenhui betaald	;Ng;
het zoal	aGE>
het zoal altijd	aGE>
hetzelfde	B=j5
heuer	;^9V
heur	4aFJ
heur _ l'avance	JFa>
heur de	@f@;
heur à	JFa>
heur à l'avance	JFa>
heute	>=La
hey	AA=i
hi	B:3s
hi all	CFKa
hi sue	[LW:
hi tom	SN[>
hi tom your	SN];
hicap	ZB]:
hier	@4]X
hier _ mehr	GKa=
hier nicht	GJi/
hier nicht mehr	GKa=
hieraan	Ld@;
hieraan _ u	Ld@;
hieraan kunt	Ld@;
hieraan kunt u	Ld@;
hierbij	>CR[
hiermit	8_Y<
hiermit _ und	@7k@
hiermit zurück	Fb>@
hieronder	?G:g
hierop	2Vb3
hierover	CGEa
high	<@L_
hij	DX<X
hija _ la	UFR=
hija pagó	UFR=
hija pagó la	UFR=
hilfe	b<;F
hilft	A=Bb
hill	>??h
him	;@:k
hin	EC=a
hinfällig	1{42
hinfällig bitte	<j8<
hinterlegt	NBq(
hinterlegte	PA:]
hinterlegten	g?@:
hinterlegten _ verrechnet	cH<?
hinweise	B?<h
hire	G@5o
hire _ #	DGFa
hire _ ¤	;G8n
hire charge	:G7n
hire charge ¤	;G8m
his	B6Dd
historia	CC<g
hiver	=BEa
hizo	Ia>K
hkm	AHKa
hm	CC@e
hm revenue	FEAa
hnos	@@Bc
ho	?b)a
ho _ le	Cf@5
ho sbagliato	GaF<
hochachtungsvoll	@=Af
hoeft	ea;3
hoeft _ aanslag	@f:K
hoeft _ meer	Ra>:
hoeft _ niet	aP<I
hoeft _ over	iC@>
hoeft _ te	eQ66
hoeft deze	[a29
hoeft deze aanslag	@f:K
hoeft dus	W@YA
hoeft niet	kX4/
hoeft niet meer	Ra>:
hoeft niet over	iC@>
hoeft niet te	dQ66
hoeft u	URT@
hoeft u niet	]UI1
hoekstra	=;?l
hoeven	@J]L
hof	@<<e
hogar	O=OW
hogar #	AFBc
hoi	J<Bd
hoi marieke	[JM@
hoja	@@Bk
hoja #	CKKa
hoja # de	CKKa
hoja _ de	CKKa
hola	B<Hd
hola carmen	YMR=
hola carmen :	YMR=
hold	B2^T
hold _ back	aM=Y
hold _ card	LAo0
hold _ us	YGW8
hold a card	OIe=
hold for	ZMW>
hold no	8:WU
hold with	YGW8
hold with us	YGW8
hold your	DKGa
holder	9:<k
holen	jI;E
holen _ uns	eKD;
holen wir	mJB1
holen wir uns	eKD;
holiday	;?Fd
holiday :	NPaA
holli	Z>>Q
hollin	GJi6
hollinshaw	CDCb
hollow	CBBf
home	I2?m
home #	:FBj
home insurance	BG=e
home on	AKLa
homeowner	9>@j
hon	?;?i
hond	=?Bi
hondenbelast	=;X^
hondenbelast #	FKDa
honor	C]@G
honorair	dA2L
honorar	bV8>
honorar #	iD:7
honorario	K;8e
honorario de	AEEa
honorarium	X?HR
honorarnote	-Lo+
honoré	IDb<
hoofdsom	>:aS
hoofdsom _ staan	HCb;
hoofdsom blijft	HCb;
hoofdsom blijft staan	HCb;
hoogachtend	@=Af
hoor	[D>V
hora	B6[U
hora :	BIeA
hora : #	BIeA
hora _ #	<EUU
hora a	ML>b
hora a #	ML>b
horario	HLAb
horario de	HLAb
hors	"/xG
hors _ :	5>gB
hors _ automatique	5Lp2
hors délai	J<f=
hors forfait	5>aX
hors prélèvement	3It-
hors prélèvement automatique	5Lp2
horst	?>@e
hospice	BEIa
hospital	QO1a
hospitalisation	<HaI
host	@@@f
hostel	DBFc
hot	GDIa
hotel	;9Bg
houd	:>m0
houden	eBV4
houden _ in	fDC:
houden dit	bGG>
houden dit in	bGG>
houdt	SE@Y
hour	8VG[
hour : ¤	OHb?
hour _ are	EMb@
hour notice	FDaF
hous	O>=a
house	/^&W
household	T?6^
how	ZX@I
how _ pay	A7RW
how _ read	Cd?;
how to	0YPO
how to pay	36UZ
how to read	Cd?;
how your	B]@V
hr	>@P^
hrb	BBCc
hrb #	BBCc
hrs	H5YV
hst	?=Bd
hst #	FEGc
ht	>3Bi
hu	9GCf
hu _ #	;JDd
huber	Y;8_
hubiera	D_L?
hugo	X=8a
huis	,j+H
huisdierplan	]GP:
huissier	C=aI
huitaine	:Fg@
hun	@AZN
hund	R:<a
hundesteuer	E7Na
hut	;G=j
huur	HE@a
huur _ ontvangen	_GM:
huur _ op	GL=]
huur april	8Ej8
huur mei	fDF4
huur van	[F8V
huurachterstand	:=aF
huurder	?G^J
huurdersnummer	AN@b
huurverhog	AK=a
huésp	GBb:
hw	G@Ac
hw #	G@Ac
hydro	?<<h
hygienist	WJT>
hygienist _ #	XJT;
hygienist visit	WJT>
hygienist visit #	XJT;
hypothécaire	aHN0
hälfte	5Gj?
hälfte der	=Je?
hè	hA<=
héritier	;DaT
höchsten	@I@d
höhe	WS:R
höhe gutgeschrieben	;dCB
i # euro	LaFK
i # ¤	RE]=
i _ #	@LIa
i _ :	VGT@
i _ con	7KjB
i _ delle	ILj3
i _ di	9Ft/
i _ euro	LaFK
i _ non	Z[>=
i _ pagamenti	[FR4
i _ the	8YPT
i _ this	?FUX
i _ vanno	BL@c
i _ verranno	VJ>Y
i _ you	_B@G
i _ ¤	RE]=
i consumi	VFT>
i conti	DZ<P
i d	g@V3
i diritti	YG];
i e	HL9c
i e #	GM9j
i know	IGCa
i nostri	EHaE
i pagamenti delle	JMb<
i pedaggi	[JO>
i suoi	Z?LI
i suoi pagamenti	[FR4
i termini	?=YQ
i'd _ the	GUZ>
i'd put	GUZ>
i'd put the	GUZ>
i'm	;=:l
i've	UT?S
i've _ you	HaV5
i've put	gFD6
iban	R5o7
iban :	9Gt,
iban _ #	VD3T
iban errato	GIb:
iban es	7KJj
iban es #	7KJj
iban it	_F8F
iban it #	_F8F
ibarlucea	=>6m
ibarlucea otal	DFDa
ibi se	eK>=
ich	;]/c
ich _ mich	EfA6
ich ermächtige	ELaA
ich ermächtige die	ELaA
ich hab	?a<H
ich hab mich	EfA6
ich mir	bFF>
ich nicht	H_@M
id	h+"M
id #	>LNc
id # #	>LNc
id _ #	TF'a
ideal	l>U(
ideal :	>JQT
ideal : scan	ILe8
ideal _ #	lLE5
ideal _ afgebroken	/AaQ
ideal _ betalen	JK;b
ideal _ scan	IKk3
ideal betaald	iM98
ideal betal	];S(
ideal betal afgebroken	4Cl8
ideal of	DLj8
ideal te	JK;b
ideal te betalen	JK;b
idraulica	P<J_
idrico	>FK_
ie	eI;A
ie #	eI<A
ie # zzz	^L?F
ie _ zzz	^L?F
ieder	@@_H
iets	R4VO
if	8FTd
if _ #	JN?b
if _ already	=Ll7
if _ by	CKDd
if _ had	LNa@
if _ have	<F_K
if _ is	DGDd
if _ isn't	ELEa
if _ paid	EK4l
if _ pay	.K^P
if _ rather	IMa@
if it	?IGd
if not	LMAa
if this	;DQ[
if this is	JHDa
if you	:DaQ
if you already	>MdF
if you had	LNa@
if you have	;EaG
if you pay	.K^P
if you'd	FIaD
if you'd rather	IMa@
if you've already	KMc:
if your	5GiE
ignore	8aQF
ignore _ bill	@k81
ignore _ invoice	Ib:E
ignore _ one	JbC>
ignore if	CK9g
ignore the	QFa4
ignore this	6cLE
ignore this bill	@k81
ignore this invoice	Ib:E
ignore this one	JbC>
igual	]0_;
ihn	Q>>a
ihnen	2eMM
ihnen _ #	;6Q]
ihnen _ betrag	DDeE
ihnen _ die	H7aS
ihnen _ gebühr	C]O5
ihnen _ uns	:@k9
ihnen alle	IIi7
ihnen am	@;XS
ihnen am #	@;XS
ihnen den	;WYH
ihnen den betrag	GJaG
ihnen die	?[_*
ihnen die gebühr	C]O5
ihnen erlassen	?eC3
ihnen in	Q^=>
ihnen irrtümlich	Ib=F
ihnen keine	HO?[
ihnen keine kosten	JaD?
ihnen liegt	<IXX
ihnen nach	HCk4
ihnen nicht	G@XT
ihnen zu	aGM=
ihr	a;FV
ihr _ :	8?YR
ihr _ abschlag	MM>Z
ihr _ aus	G@QW
ihr _ de	aMW;
ihr _ deckt	a:N3
ihr _ im	WF:T
ihr _ ist	XYQ9
ihr _ kam	MMa?
ihr _ läuft	FHe:
ihr _ nicht	K=Aa
ihr _ reicht	RDZ;
ihr _ weist	8aVH
ihr _ wird	a>b1
ihr _ wurde	:1Lc
ihr _ zahlt	gJM;
ihr _ zum	gB<9
ihr abo	?HBb
ihr abschlag	_NI@
ihr anteil	L?G]
ihr anteil :	@GMX
ihr arbeitgeber	m>E,
ihr austritt	>_Z4
ihr bisherig	8?j=
ihr dauerauftrag	a=R7
ihr dauerauftrag deckt	bAH9
ihr dauerauftrag läuft	FHe:
ihr eigenanteil	5CQ]
ihr eigenanteil beträgt	>Kg9
ihr einspruch	BAl2
ihr guthaben	[2RE
ihr guthaben reicht	RDZ;
ihr guthaben von	ZHP5
ihr guthaben wurde	@Jd?
ihr kartenkonto	:aT9
ihr konto	b5S=
ihr konto de	aMW;
ihr konto ist	U9TH
ihr konto wird	eMF9
ihr kundenkonto	]AZ9
ihr kundenkonto ist	^Aa4
ihr lastschriftmandat	B@Ha
ihr neuer	IK:a
ihr neuer abschlag	MM?Z
ihr verbrauch	8E>f
ihr widerruf	G[Q:
ihre _ #	9AVY
ihre _ :	N;8e
ihre _ am	YG9V
ihre _ aufbewahren	E?aD
ihre _ bereit	aCS0
ihre _ bezahlt	KB^7
ihre _ bis	BNBd
ihre _ bitte	;e@G
ihre _ bleiben	CKbB
ihre _ die	]J9Y
ihre _ erstattet	EGg=
ihre _ haben	F8k6
ihre _ hat	aBFM
ihre _ keine	Ap,E
ihre _ konnte	GKa<
ihre _ nicht	4Bl7
ihre _ rechnung	.H[Z
ihre _ sie	kE5;
ihre _ vom	[6c3
ihre _ von	:7[P
ihre _ zahlt	aMP6
ihre _ zahlung	>DWO
ihre _ zu	lJ4E
ihre _ zur	>Le@
ihre _ übernimmt	bDO/
ihre ablage	Cb@?
ihre abschläge	a<CG
ihre abschläge haben	TBS=
ihre anschluss	D<aI
ihre anzahlung	;Aq/
ihre anzahlung haben	?Bc?
ihre freigabe	<Bd@
ihre guthaben	aIDA
ihre guthaben bleiben	CKbB
ihre hausverwaltung	dG@>
ihre hausverwaltung sie	dG@>
ihre konto	iF=8
ihre konto am	bMAA
ihre kosten	FD@b
ihre krankenkasse	Y8Y<
ihre krankenkasse bezahlt	KB^7
ihre krankenkasse erstattet	GGcB
ihre krankenkasse hat	aLJ?
ihre krankenkasse zahlt	^MM7
ihre kreditkarte	]C[-
ihre kreditkarte konnte	GKa=
ihre kündigung	>]PG
ihre letzte	7CK]
ihre letzte rechnung	<JLa
ihre miete	dL@>
ihre neue	@BXM
ihre selbstbeteiligung	9GOZ
ihre steuer	DYX5
ihre unterlagen	McG2
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<cBG
ihre unterlagen keine	Ea=K
ihre versicherung	T5GZ
ihre versicherung hat	XDV8
ihre versicherung übernimmt	cEI5
ihre vorauszahlungen	;CZS
ihre zahlung	Q7OT
ihre zahlung vom	];R7
ihre zahlung zu	cL=F
ihre zahlung zur	>Le@
ihrem	_EM@
ihrem _ abbuchen	:JjQ
ihrem _ abgebucht	iGA9
ihrem _ at	iKI7
ihrem _ aus	VGO?
ihrem _ bank	GMaC
ihrem _ bei	gND?
ihrem _ belastet	aGF@
ihrem _ de	gKN/
ihrem _ eingezogen	VH>[
ihrem _ nicht	;:l2
ihrem _ per	aJGD
ihrem _ verrechnet	V@QD
ihrem _ war	HK^?
ihrem arbeitgeber	aJH?
ihrem ausscheiden	=Ef?
ihrem e	GMaC
ihrem e bank	GMaC
ihrem gehalt	GC^>
ihrem girokonto	hIA<
ihrem girokonto belastet	aJJA
ihrem guthaben	jA<?
ihrem guthaben aus	VGO?
ihrem guthaben verrechnet	aECM
ihrem gutschein	^JL@
ihrem konto abbuchen	:JjQ
ihrem konto abgebucht	bGI:
ihrem konto at	iKI7
ihrem konto bei	gND?
ihrem konto de	dLN2
ihrem postkonto	aJDF
ihren _ !	FI=a
ihren _ :	7kD,
ihren _ an	?C_D
ihren _ die	UK^;
ihren auftrag	EF:d
ihren dauerauftrag	_>MA
ihren lasten	Q2RO
ihren lasten :	@Hb?
ihren vertrag	ONb>
ihren wunsch	FEb>
ihrer	]KQ9
ihrer _ ab	dCCE
ihrer _ abgerechnet	VBX?
ihrer _ abgezogen	fH:B
ihrer _ einbehalten	_G@O
ihrer _ ist	EaS9
ihrer _ nicht	<@j:
ihrer _ rechnung	EWR@
ihrer _ vom	a>Q8
ihrer _ von	Xc6E
ihrer _ wird	;BdD
ihrer _ zurückgewiesen	9MgF
ihrer bank nicht	=Ff=
ihrer bank zurückgewiesen	9MgF
ihrer gebäudeversicherung	cIAA
ihrer gebäudeversicherung ab	cIAA
ihrer information	Tc:=
ihrer karte	8El/
ihrer kasse	fA>;
ihrer kaution	g=,N
ihrer kaution abgezogen	fI;C
ihrer krankenkasse	O@ZF
ihrer krankenkasse abgerechnet	QCa?
ihrer krankenkasse ein	GLf8
ihrer kreditkarte	_@L9
ihrer kreditkarte ist	PES=
ihrer rente	aF?M
ihrer rente einbehalten	_G@O
ihrer versicherung	CIh2
ihrer zahlung	W;T2
ii	R8?W
iii	S9:W
ik	/eAY
ik _ de	GO@]
ik _ het	XZ:K
ik had	HbD9
ik heb	?EEc
ik niet	Df:;
ik nog	B9c@
il #	XP?R
il # %	7DR[
il # agosto	_GK;
il # con	aNGH
il # del	_JT7
il # dicembre	@SEa
il # febbraio	a?,a
il # gennaio	J@;g
il # giugno	hCD:
il # luglio	?JZR
il # maggio	f1FD
il # marzo	l<B:
il # novembre	T?NO
il # settembre	DH?c
il :	-8eB
il : #	-8f@
il _ %	7DR[
il _ :	e@-O
il _ a	6dBU
il _ addebito	ZIT<
il _ agosto	_GK;
il _ al	@>aJ
il _ appartient	KId=
il _ archivio	AaO@
il _ assegno	WES>
il _ cauzionale	FFaC
il _ cliente	GH@^
il _ con	@Em2
il _ conto	W@QF
il _ copre	AKc=
il _ credito	c9N7
il _ dal	eGAA
il _ debito	>G?d
il _ del	N4fF
il _ della	T/OV
il _ di	b@OB
il _ dicembre	@SEa
il _ documento	aI<B
il _ e	BD=e
il _ entro	LM4l
il _ faut	ADBa
il _ febbraio	a?,a
il _ gennaio	J@;g
il _ giugno	hCD:
il _ gli	@JaA
il _ il	_J9S
il _ in	L;XM
il _ la	:EdJ
il _ le	:l3>
il _ lo	W>PE
il _ luglio	?JZR
il _ maggio	f1FD
il _ manque	CE:d
il _ marzo	l<B:
il _ nella	B?@b
il _ novembre	T?NO
il _ ordine	HY=Z
il _ paga	7HJ^
il _ per	<XAa
il _ premio	LKb?
il _ regalo	]BL:
il _ resta	O9G]
il _ reste	WCa1
il _ rinuncia	<i;7
il _ saldo	<DbR
il _ sarà	9;k5
il _ settembre	DH?c
il _ si	4;Lf
il _ sollecito	E>f?
il _ sul	RK]<
il _ tv	YHS6
il _ va	-6aZ
il _ viene	NDa1
il _ ¤	bM=S
il bollettino	^<BW
il bollettino non	aEN8
il bonifico entro	NO?a
il buono	ZBR8
il buono regalo	]BL:
il canone	^9Y*
il canone di	MJ]>
il canone tv	YHS6
il canone è	WET@
il capitale	J;_R
il certificato	EG@a
il cliente	K;aJ
il codice	9DaM
il comune	V0JU
il comune copre	AKc=
il comune di	EM_@
il condominio	_CX2
il condominio non	?Fk8
il conguaglio	Z=U;
il consumatore	HJaD
il conto	Fh;<
il contributo	6Dq;
il corriere	>=l4
il corso	[cE3
il corso di	[cE3
il credito	e3:[
il credito di	T;T<
il creditore	>G^O
il danno	e>?=
il datore	bBD=
il datore di	bBD=
il debito	MZ=X
il deposito	HBf:
il deposito cauzionale	FFaC
il dipendente	fC;=
il direttivo	8YRH
il direttivo le	;i5A
il direttivo non	J4kB
il diritto	FH?a
il disguido	Hb?@
il giorno	mDY.
il giorno #	nIW.
il mancato	BDBa
il mandato	BIg6
il manque	2=ZV
il manque #	=Jf<
il martedì	BH<d
il modulo	9IhD
il modulo allegato	JLe:
il ne	I=I^
il ne reste	aD@I
il nido	MCb=
il noleggio	_G?K
il nostro	U@8Z
il nous	2?Od
il numero	=@Ja
il numero cliente	GH@^
il pagamento con	@Jf<
il pagamento della	8Gm7
il pagamento di	e>R,
il pagamento non	G[@Z
il pagamento è	8LLf
il paziente	a?Q>
il posto	?E?d
il precedente	@^J<
il prelievo	CLg4
il premio	a;TA
il premio viene	ULZ<
il presente documento	aI<B
il presente sollecito	F>g<
il preventivo	JEc?
il proprietario	N]E8
il proprio	E>aB
il proprio archivio	E>aB
il prossimo	TH7^
il pullman	<CYT
il reclamo	IHi4
il reclamo non	IHi4
il reste	>@La
il reste #	@AGb
il resto	1<iJ
il resto è	?CfB
il ricorso	;aQ/
il ricorso al	I@[J
il rid	CLf8
il rimborso	9=z+
il rimborso al	CLaB
il rimborso del	GAcB
il saldo	F3XY
il saldo della	Q8aA
il servizio	?FVT
il suo archivio	He:F
il suo assegno	WES>
il suo bonifico	YBW8
il suo conto	W@QA
il suo credito	c9N7
il suo debito	>G?d
il suo ordine	HY=Z
il suo pagamento	YGV.
il suo versamento	OHT@
il tecnico	dEG:
il termine	>A<h
il termine di	EIBa
il ticket	9]PQ
il totale	p(["
il veicolo	FCc>
il verbale	@bP;
il verbale è	Bc>D
il versamento	3VAa
il vous	DOi4
il vous appartient	KId=
il vous reste	FLg;
ilaria	DDGa
illustration	:lB5
illustration only	:lB5
ils	>=p2
im	I@SV
im _ #	>D@f
im _ :	WF6]
im _ des	HG=d
im _ mit	ELl2
im _ nicht	AEh1
im _ service	WGR@
im _ sind	FEAa
im _ von	Sd6<
im _ zu	3>P_
im auftrag	GKc=
im betrag	CB9h
im betrag sind	FEAa
im dezember	YH@P
im foyer	GK4l
im full	WGR@
im full service	WGR@
im rückstand	1DbI
im vereinsheim	DJ@b
im vorau	a@QD
im vorau zu	6BVU
imke	A>Af
immer	ZA;Y
immeuble	]I<Y
immobilière	DC?a
immondic	EEHa
immédiate	VDU>
immédiate _ par	DEaA
immédiate refusée	DEaA
immédiate refusée par	DEaA
immédiatement	F>f=
impaga	8:Hb
impagada	';fR
impagado	+@La
impago	90gH
impago de	FFcE
impayé	(4iI
impayé _ #	>J^M
impayé _ de	EKAa
impayé est	EKAa
impayé est de	EKAa
impayée	5<cS
impfung	<CGe
impianti	_<5[
implante	PF@a
imponibile	;;Ta
imponible	D@Fb
import	?BP_
import vat	CFEb
important	824q
important information	A<@d
importe	KM]?
importe #	LG@_
importe # #	aB8O
importe # ¤	=QJX
importe :	32+y
importe : #	750s
importe _ #	@,"|
importe _ :	4Bn:
importe _ a	6al)
importe _ abonar	M?a=
importe _ cargará	cOFC
importe _ de	T9E]
importe _ el	jDZ0
importe _ en	n;+B
importe _ la	X?Y3
importe _ no	E>j-
importe _ pagar	a'W3
importe _ zero	iA7D
importe _ ¤	;PD^
importe a	X"c,
importe a abonar	SNU@
importe a pagar	a'W3
importe completo	ZIV;
importe completo de	ZIV;
importe de	L8aJ
importe de #	AOCc
importe de la	Z?V2
importe declaración	F0Ge
importe declaración de	F0Ge
importe en	>JbG
importe para	?=dE
importe pendiente	EXe+
importe pendiente :	6Ct+
importe pendiente zero	iA7D
importe que	dU?6
importe se	^FL=
importe se cargará	cOFC
importe sin	B?bH
importe sin abonar	B?bH
importe total	WSW*
importe total de	]V;L
importe ya	X]?L
importi _ sospeso	Y>V3
importi in	Y<V8
importi in sospeso	Y>V3
importo	PcI<
importo #	a"(R
importo :	V75c
importo _ #	-QTQ
importo _ a	;[;Z
importo _ al	UL@Z
importo _ dovuto	c7H>
importo _ nuovo	<<gC
importo _ pagare	>>i9
importo _ più	Bb?A
importo _ sospeso	a7a7
importo _ versare	^?J@
importo _ zero	Go(7
importo _ ¤	)ZYL
importo chf	<d4@
importo da	W6[3
importo da pagare	>>i9
importo da versare	^?J@
importo di	<<gC
importo di nuovo	<<gC
importo dovuto	.ae(
importo dovuto ¤	-^c.
importo in	^6Z6
importo in sospeso	a7a7
importo intero	CJ@b
importo non	Bb?A
importo non più	Bb?A
importo residuo	c,Y.
importo residuo #	68o1
importo residuo zero	n72B
importo ¤	*a>d
importo ¤ #	?*P]
impos	GLBc
impossible	.9v*
imposta	F4Hf
imposta _ bollo	:>Pa
imposta _ debito	a@P<
imposta _ fonte	NLY>
imposta a	a@P<
imposta a debito	a@P<
imposta alla	NLY>
imposta alla fonte	NLY>
imposta di	7<Jd
imposta di bollo	:>Pa
imposte	I0Ea
imposte :	>DBc
imposte _ onorari	aAV3
imposte e	[?U7
imposte e onorari	aAV3
impresa	=;;g
imprescindible	8>n/
impresión	AZS;
impresión mecánica	IH^?
impreso	8DM_
impuesto	=;6m
impuesto de	@FFe
impuesto predial	GHJa
impuesto sobre	BDAc
imputation	aES3
imputé	r9:6
imputé _ la	iD=9
imputé _ votre	i@<9
imputé sur	o<94
imputé sur la	aFH@
imputé sur votre	i@<9
impôt	La3O
impôt #	N<L[
impôt # :	YLR?
impôt _ :	YLR?
in # giorni	@IXO
in # payment	BPEa
in # termijnen	ZM@P
in # was	>I]L
in # will	aODH
in _ ;	AFl4
in _ a	h62P
in _ account	QNZ@
in _ all'isee	>e8>
in _ alle	NN<c
in _ amount	aAEG
in _ and	=NK_
in _ app	^=a9
in _ at	_M;K
in _ automatico	FJAa
in _ bestuurder	[DQ5
in _ bite	BLFa
in _ but	EGg5
in _ c	XAV)
in _ card	]OT?
in _ con	N<e7
in _ da	?EXR
in _ dal	1AoB
in _ dalla	eJ?:
in _ del	?FI]
in _ della	?HaA
in _ di	4:dN
in _ diretta	hG8C
in _ e	BEHa
in _ en	KNd<
in _ entro	Y>^=
in _ er	>b<Q
in _ erhalten	aIG<
in _ favour	ACh9
in _ fino	EEBa
in _ for	aCJ7
in _ form	FMd=
in _ from	aK>M
in _ g	YHQ>
in _ gebracht	VSL0
in _ geheel	YDM@
in _ giorni	@IXO
in _ grazie	aL=I
in _ hall	?IId
in _ huisdierplan	]GP:
in _ höhe	aW=B
in _ il	aLQ@
in _ in	@JEa
in _ incasso	kF7;
in _ installment	DMAa
in _ insufficiente	BJd<
in _ j	JE]<
in _ jahr	UKa;
in _ keer	aD8X
in _ la	78mK
in _ le	>aN5
in _ nebenkosten	UEZ8
in _ nessun	Da@?
in _ no	_;:V
in _ non	/EkY
in _ now	=?WS
in _ nächsten	dT=<
in _ o	EI4k
in _ of	4NQY
in _ or	JNb=
in _ orde	VL@W
in _ overzicht	I?c>
in _ paga	]AM:
in _ part	NM<^
in _ pay	?HaC
in _ payment	<LZV
in _ plaat	ECa?
in _ please	AdI8
in _ rate	SD]>
in _ raten	[M@N
in _ risparmia	CJi5
in _ school	aMI@
in _ see	XRW;
in _ settlement	h:G5
in _ si	d@DH
in _ so	T<Z8
in _ summe	DL=d
in _ teilen	GKAa
in _ termijnen	lBK)
in _ thank	aKH@
in _ to	DICa
in _ uw	RE[8
in _ voordeel	8@QY
in _ was	>I]L
in _ wird	aO=P
in _ with	FGd2
in _ within	JGbA
in _ your	QE>^
in _ ¤	V:d4
in a	?C:j
in acconto	.Jo@
in addebito	e<2G
in addebito automatico	FJAa
in advance	9HGc
in agenzia	aJ9X
in and	aI=W
in anticipo	aAM8
in any	JKBa
in arrear	EH7h
in assemblea	D[=Z
in assenza	IKaA
in assenza di	IKaA
in attesa	.>v-
in attesa di	BHf9
in automatico	fFG@
in automatico dalla	eJ?:
in autopay	RAb4
in autopay and	;ITT
in autotutela	EfL7
in banca il	cIG;
in bar	SEY7
in bar erhalten	aIG<
in base	=dD=
in base all'isee	>e8>
in bij	6Hs6
in bij de	HLc@
in bij uw	6Hm=
in bolletta	BFi3
in busta	]@CN
in busta paga	^AN3
in by	?HEd
in c	VDU,
in c c	VDU,
in cash	Q:e<
in cash at	aN@A
in caso	H>VS
in caso di	>>YR
in contanti	[=b)
in contanti con	ANaE
in contanti g	YHQ>
in contanti grazie	bMA<
in conto	Q9RO
in conto :	N<Da
in conto e	?MVR
in conto il	XFX8
in conto non	3Jr6
in conto risparmia	CJi5
in contract	[DQ7
in contract bestuurder	[DQ5
in corso	dKE?
in court	fH?<
in credit	gK:B
in credit by	PW<T
in credit so	b=BJ
in data	]UJ?
in data #	_UK;
in de app	:E[N
in de incasso	kF7;
in de plaat	ECa?
in debit	-GlL
in december	2==o
in den	TH6b
in den nebenkosten	UEZ8
in den nächsten	dT=<
in der	I2J]
in der app	]DN9
in dieci	@>aL
in diesem jahr	UKa;
in difetto	AG@a
in dit	E;NW
in dit overzicht	I?c>
in drei	QG>_
in drie	^G8M
in drie keer	?MDb
in each	NOaA
in ebill	T:a<
in einer	CL;f
in einer summe	DL=d
in ending	VLV?
in ending #	VLV?
in error	?s<2
in error please	Hf>:
in forma diretta	gH:F
in full	of:"
in full #	?cA@
in full :	AdD9
in full by	Ra=G
in full on	OX@P
in full or	JNc=
in full see	XRW;
in full settlement	h:G5
in full thank	aKH@
in full with	aI7G
in full ¤	[I?L
in garanzia	Cn)4
in giornata	G@c?
in goede	VL@W
in goede orde	VL@W
in het	P/ZM
in höhe	C=b@
in ihrem	>DaR
in ihrem e	GMaC
in ihrer	[C9Y
in its	bI>@
in january	:GAj
in je	CJAa
in mancanza	F>Db
in march	<TKa
in march please	ANaE
in meno	XI:^
in misura	?>l3
in misura insufficiente	BJd<
in mora	HCBa
in natura	3l;5
in november	FDAa
in october	?C?e
in omaggio	<]]<
in one	GKAc
in ons	:9aH
in ons voordeel	@EUQ
in op	[?BO
in op #	=ET]
in op uw	fJ;A
in our	I=aH
in our favour	ACh9
in part	79q2
in parte	-=rC
in più	a:a>
in place	P6b>
in place for	WGO=
in place of	?;]Q
in question	GHaA
in questo	MNZ=
in reception	IGh:
in rechnung	=Ao0
in regola	W-d.
in reken	URS1
in reken gebracht	^Y<3
in ritardo	A=^K
in rosso	0;cF
in sachen	>=<d
in sede	>M^S
in segreteria	O=OS
in sospeso	a0])
in studio	_IU4
in tabaccheria	[H1d
in termijnen	?GYY
in the account	cH>C
in the form	FMd=
in the hall	?IId
in the post	HaN<
in the school	aMI@
in the ¤	LLd;
in three	<I7m
in tien	bBEE
in tien keer	UK>W
in tien termijnen	bDM7
in tre	5EVT
in tre rate	7H_I
in tutto	<GBh
in twee	OG3c
in two	JJ9a
in undici	aICA
in undici rate	aICA
in unica	ZGV>
in unica soluzione	ZGV>
in unserem	EK4j
in uw	B8bB
in uw huisdierplan	]GP:
in via	A-fS
in vier	]G=S
in voller	aX@=
in voller höhe	aX@=
in with	UE@W
in your	U8MP
in your account	UF;W
in your app	SN];
in your card	]OT?
in zijn	YDM@
in zijn geheel	YDM@
in zwei	^N=K
in ¤	B7aP
in ¤ #	B7aP
inactivo	+8u7
inail	aC@B
inbegrepen	GFAa
inc	;:=l
incassa	^FI?
incassant	cMN=
incassant id	cMN=
incassare	ECe4
incassare _ #	;Hd=
incassare _ consegna	EI]?
incassare alla	EI]?
incassare alla consegna	EI]?
incassare ¤	;Hd=
incassare ¤ #	;Hd=
incassata	r(18
incassata il	jIA6
incassata tramite	cK@A
incassato	z/K"
incassato _ corriere	aG:D
incassato con	h>:6
incassato dal	aG:D
incassato dal corriere	aG:D
incasseren	r1N/
incasseren _ #	hD8;
incasseren _ op	dGH9
incasseren _ weer	9E^I
incasseren deze	=Fe>
incasseren het	bDC@
incasseren wij	[Ba1
incasseren ¤	hD8;
incasseren ¤ #	hD8;
incassi	f>9C
incassi del	gE>8
incasso	P6k;
incasso #	h>>=
incasso # #	VF]6
incasso :	ICo,
incasso : ja	nL::
incasso : nee	0GjK
incasso : ¤	:If>
incasso ?	BOe@
incasso ? dan	BOaJ
incasso _ #	a:N@
incasso _ :	5Em4
incasso _ dan	BOaJ
incasso _ de	=Kn3
incasso _ gelukt	^J9Z
incasso _ in	DObA
incasso _ ja	nL::
incasso _ nee	0GjK
incasso _ niet	0Kq>
incasso _ nog	NOa@
incasso _ u	9GeB
incasso _ vóór	ZKf1
incasso _ zero	2IoH
incasso _ ¤	:If>
incasso deze	;IPa
incasso en	LLa:
incasso gaat	DNc@
incasso gaat in	DObA
incasso gestorneerd	BMc>
incasso is	SHU5
incasso krijgt	?JXN
incasso krijgt u	?JXN
incasso loopt	NOa@
incasso loopt nog	NOa@
incasso mislukt	8?k=
incasso niet	S>MQ
incasso op	nJ@4
incasso op #	nJ@4
incasso stopgezet	;Mp.
incasso teruggeboekt	=HUW
incasso van	O=EX
incasso van #	/CNe
incasso vanaf	@Jd;
incasso ¤	Y?T0
incasso ¤ #	iB=1
incasso ¤ zero	2IoH
incassobureau	49[Q
incassodatum	z>8(
incassodatum #	w>:+
incassodatum # #	n@95
incassodatum _ #	r@71
incassokosten	+-k=
incl	8@;o
includ	K6WS
includ #	CN?d
includ # #	FODa
includ _ #	FODa
includ _ your	ZIZ1
includ in	aE]0
includ in your	ZIZ1
incluida	q643
incluida en	q643
incluido	W9^;
incluido _ el	UGa-
incluido _ la	RIa2
incluido _ su	VIS>
incluido en	[>Y:
incluido en el	ZJX6
incluido en la	RIa2
incluido en su	VIS>
inclusief	6<XU
incluye	@>RW
incombe	@?^K
income	=89l
income tax	GK9h
indemnité	?@De
indemnité _ pour	GIBa
indemnité forfaitaire	AD@e
indemnité forfaitaire pour	GIBa
indennizzo	8CcE
indennizzo automatico	8CdC
index	DC>c
indicada	X@Y8
indicada _ mota	VBV?
indicada j	VBV?
indicada j mota	VBV?
indicando	9J:j
indicare	GG>_
indicata	:BaL
indicati	H9n7
indicato	V^6K
indien	HA9h
indienen	;ADd
indietro	ELc>
indietro l'addebito	ELc>
indique	GI<a
indique _ número	IK?_
indirizzo	CBAa
ineen	6?dD
ines	DCBc
infantil	O::c
inferior	E[S9
inferiore	?Z]7
inferiore a	?Z]7
info	Oa2@
infolge	Fh89
información	AA7h
informamo	<LBi
informatie	FaS?
informatie _ betalen	BT^<
informatie over	<;l2
information	Uc>B
information :	?X]3
information ;	Qa;B
information _ no	DcDH
information _ this	GX?R
information au	cC<A
information only	]]9:
information only no	DcDH
informationen	B>=d
informativa	_[0H
informativo	Xn7#
informativo no	?i;@
informazione	Qa>>
informazioni	58Ma
informe	<B]U
infortunio	j;@2
infracción	DMDb
infraction	;@@h
infraction :	BKMa
infringement	9UOR
infringement notice	?]QG
inférieur	JdB:
inférieur _ #	JdB:
inférieur à	JdB:
inférieur à #	JdB:
ingebrekestell	??Ha
ingediend	bL>M
ingehouden	b.h"
ingehouden _ de	gB6;
ingehouden _ pensioen	_>P;
ingehouden _ salari	eF7>
ingehouden _ uw	tE;2
ingehouden op	~=1/
ingehouden op pensioen	_>P;
ingehouden op salari	eF7>
ingehouden op uw	tE;2
ingeleverd	=cBC
ingeschreven	;?YZ
ingeschreven _ de	ECBa
ingeschreven bij	ECBa
ingeschreven bij de	ECBa
ingetrokken	"~Y"
ingetrokken _ #	@Z_=
ingetrokken _ deze	CHe?
ingetrokken betaal	CHe?
ingetrokken betaal deze	CHe?
ingevolge	dC<H
ingevolge de	dB>B
ingezetenen	@>Af
ingiuntivo	B>WP
ingreep	FS=]
ingresa	]HH?
ingresada	JLg7
ingresado	AJh9
ingresar #	99aN
ingresar # ¤	99aN
ingresar : #	0E]N
ingresar _ #	0E]N
ingresar _ ¤	99aN
ingresarla	6G^M
ingresarla en	@ISS
ingrese	<=kB
ingrese _ importe	>?l9
ingrese el	>?l9
ingrese el importe	>?l9
ingreso	>8Pd
ingreso _ cuenta	<Jg8
ingreso _ la	0KOl
ingreso de	XHO>
ingreso de #	XHO>
ingreso en	/KIp
ingreso en la	0KOl
inh	:<>g
inhoud	Z>X4
inhoud _ salari	]?N9
inhoud op	a?P9
inhoud op salari	]?N9
inhouden	GHbB
inicia	>J_Q
inicial	78]]
inicio	DGDc
inkasso	3;g<
inkl	2;9s
inkomen	=3;l
inkomstenbelast	LA8e
inkomstenbelast #	=B?f
inleveren	41Qa
inmuebl	>EAd
innen	i8N+
innen _ aflever	X@T:
innen _ via	d>P6
innen bij	X@T:
innen bij aflever	X@T:
innerhalb	<?M^
innerhalb _ monat	KK@a
innerhalb eine	KK@a
innerhalb eine monat	KK@a
innert	=>Fa
innert #	?CLY
innert # tagen	?CLY
innert _ tagen	>AKZ
inning	^@S>
inoltre	BF=d
inps	I>YU
inquilino	R>MY
ins	7;Kh
inschrijfgeld	<Rb-
inschrijfgeld vervalt	@[W/
inscripción	ERX?
inscription	5Q6j
inscripto	DGIa
inscrit	C?]N
inside	CbF9
insieme	^6MN
insieme all'affitto	kC7:
insoluta	09u/
insolute	=EN[
insoluti	9HaL
insoluto	"Mv=
insoluto #	9Ge>
insoluto _ #	+=w/
insoluto _ ¤	9?XO
insoluto sdd	3?l7
inspection	=EWV
installment	DA5q
installment due	-MhE
installment due #	-MhE
installment paid	]NU8
installment paid #	]NU8
installment ¤	FMHa
installment ¤ #	FMHa
instalment	CL@d
instalment #	JC/f
instalment # :	@NKa
instalment # may	ANLa
instalment # of	dF;A
instalment :	7NEl
instalment : #	7NFk
instalment _ #	/K;v
instalment _ :	=J@g
instalment _ may	ANLa
instalment _ of	dF;A
instalment _ out	gKD;
instalment _ ¤	JI:f
instalment is	GNCa
instalment of	GG<g
instalment of ¤	OI?^
instalment on	aNX@
instalment receiv	YJZ5
instalment ¤	@KDf
instalment ¤ #	@KDf
instead	FaAJ
institution	@?TX
instruct	:FEg
instruction	P<d@
instruction _ been	FJeC
instruction _ your	AOdH
instruction _ ¤	ZMY:
instruction for	VMa5
instruction for ¤	ZMY:
instruction has	FJeC
instruction has been	FJeC
instruction held	THW>
instruction to	AOdH
instruction to your	AOdH
insufficiente	14x-
insufficiente _ ¤	C@e<
insuffisant	3Bx%
insuffisante	0Bo<
insuficiente	64j>
insur	>BAd
insurance	58[^
insurance #	9KaI
insurance :	NAf0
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
insurance has paid	?JQW
insurance on	BFcH
insurance paid	4JVW
insurance paid #	@N?d
insurance payment	:J9k
insurance premium	]E?L
insurance to	eL8R
insurer _ agre	eK;C
insurer _ declin	:Hl8
insurer _ settl	bIQ6
insurer _ the	ENaG
insurer _ us	QI@V
insurer has	T>SH
insurer has agre	eK;C
insurer pays	LI5a
insurer pays us	QI@V
int	R8:i
int #	6BDn
intanto	@Df:
integralmente	Lh<G
interac	=IG^
interamente	w;/1
interamente _ carico	eG;?
interamente _ suo	dE9F
interamente a	eG;?
interamente a carico	eG;?
interamente dal	dE9F
interamente dal suo	dE9F
interes	,3Nb
interes _ demora	9@NZ
interes de	9@NZ
interes de demora	9@NZ
interesado	H@aB
interessi	./Ya
interessi _ #	@MCe
interessi _ mora	@:WS
interessi di	>8UW
interessi di mora	@:WS
interest	&-^c
interest :	JJ=e
interest _ on	EL=c
interest free	KK9f
interest of	aL>K
interest of #	LN?c
interest on	?AaL
interest rate	>J8k
interest rate on	EL>c
interest runs	IKAa
interest zero	)/z#
interior	@^S>
interne	/eCR
internet	/3Rg
internet en	JM?a
internetbankieren	GKb@
interno	;;a]
intero	[dG&
intero _ da	>?bG
intero dal	XA:Z
interruption	@D]K
intervention	6R^B
intervention _ #	85[Y
intervention _ votre	ZIT2
intervention de votre	ZIT2
intervention du	25m7
intervento	;T?c
interé	IH9g
intestatario	)5fN
intestatario :	BC9g
intestatario : eredi	DF>c
intestatario _ eredi	DF>c
intestato	:?XO
intestato a	=?YL
intrekken	:El5
intrekken van	:El5
intussen	EC?d
intussen betaald	NHbE
intégral	qDD:
intégral :	aO?M
intégralement	Cr=,
intérêt	7:?p
intérêt _ #	@D5l
intérêt de	>DPa
inutile	mG49
inv	"bGU
inv #	&UOa
inv # please	N=bG
inv _ please	N=bG
invece	;JS^
inviarci	6EaG
inviata	<VTP
inviato al	V?Y>
invita	CdI7
invita _ casa	CeA6
invita la	CeA6
invita la casa	CeA6
invitiamo	CFAb
invitiamo a	CECa
invoic	Y8b4
invoic _ this	VB^3
invoic _ your	aHC>
invoic for	gE;:
invoic to	MJ_;
invoice #	:QQR
invoice # #	0:bN
invoice # :	[JU:
invoice # in	Fb;C
invoice # which	G;e@
invoice :	aF<W
invoice : ¤	bNG:
invoice _ #	2GR^
invoice _ a	AW9a
invoice _ been	Wh98
invoice _ do	AeCH
invoice _ for	aCHN
invoice _ full	bX4?
invoice _ in	;eB@
invoice _ inv	E?a@
invoice _ invoice	B?f8
invoice _ issu	LVZ@
invoice _ nil	e>:A
invoice _ not	J9j2
invoice _ the	aYL8
invoice _ void	<k;?
invoice _ warranty	DAaD
invoice _ which	G;e@
invoice _ you	aHK=
invoice _ your	Q:XL
invoice _ ¤	a[=N
invoice as	IGc=
invoice as the	NK_@
invoice date	2IKl
invoice date :	-JJx
invoice follow	F^Z5
invoice for	HbBF
invoice for :	=CCa
invoice for warranty	DAaD
invoice for your	Q:XL
invoice for ¤	K_;X
invoice has	WUL7
invoice has been	Yd;:
invoice has not	A:hA
invoice in	cT6@
invoice in full	cT6@
invoice inv	KbH:
invoice inv #	KbH:
invoice is for	c<GM
invoice is not	PC[8
invoice is void	<l0B
invoice no	=>Hf
invoice no #	=>Hf
invoice not	Ca@C
invoice of	;NXK
invoice of #	<PaE
invoice on	ZaB5
invoice on #	VaB8
invoice original	KH^@
invoice payable	E<f?
invoice payment	FJbC
invoice replac	B>h6
invoice sent	D@e>
invoice sent to	FEb@
invoice so	BJaB
invoice stand	NAg7
invoice statu	aZO(
invoice statu :	aZO(
invoice supersed	B:f=
invoice thank	ZIS=
invoice thank you	ZIS=
invoice total	;a=P
invoice was	8Kk;
invorder	]=XG
invullen	:<q2
invullen _ en	DHaA
invullen en	CFc<
invullen in	B?_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	99Ak
io	5AMb
iron	BBDb
irpf	SS?T
irpf #	=B6m
irpf _ %	B>YW
irrtümlich	7{+*
irrtümlich _ bitte	Bi8:
irrtümlich _ sie	Ka@C
irrtümlich an	Ka@C
irrtümlich an sie	Ka@C
irrtümlich erstellt	Fb@>
is #	O:4_
is # #	=KHa
is _ !	?J@c
is _ #	>@Ci
is _ :	_M<G
is _ ;	;aa8
is _ accept	K@XT
is _ afgeschreven	;WQ?
is _ an	Gk59
is _ as	CLHa
is _ be	?MGb
is _ before	EG?b
is _ betaal	@Fm6
is _ betaald	rC-H
is _ bij	q=27
is _ bill	-;z%
is _ but	OOc=
is _ by	F<l:
is _ credit	aV?4
is _ de	LR[<
is _ debit	AIh0
is _ december	7I>h
is _ demand	C>e:
is _ deze	6Af?
is _ die	0ag-
is _ due	9=SV
is _ duplicate	FEb@
is _ easiest	HNe<
is _ eigen	5Fl8
is _ enough	9EcI
is _ er	aR:8
is _ estimate	Jc>>
is _ factuur	Gi8?
is _ final	MKe>
is _ for	i86P
is _ from	_H6U
is _ gecrediteerd	;ZQE
is _ gelukt	)CfO
is _ helemaal	:Bg?
is _ het	YYE?
is _ in	H;K]
is _ its	MeD6
is _ kwijtgescholden	UYJ9
is _ laat	JEaC
is _ maak	CIk4
is _ meer	F^P?
is _ met	aEIG
is _ mogelijk	<@l8
is _ niet	R6QS
is _ no	89bT
is _ of	?Fb@
is _ once	ALh7
is _ ongeluk	=^JL
is _ op	];.X
is _ opeisbaar	>@XS
is _ or	DK@a
is _ outstand	b@;J
is _ paid	fB:R
is _ pay	BLi8
is _ payable	DKaC
is _ payment	GMl3
is _ receipt	b;R3
is _ reken	/nM/
is _ responsibility	@FK[
is _ separately	?G]I
is _ te	>_P@
is _ to	KS_<
is _ u	"sMG
is _ until	>G?e
is _ up	^CV6
is _ uw	NaQ=
is _ verrekend	=JgH
is _ voldaan	a?BL
is _ voor	MAa3
is _ waarvoor	QG?X
is _ we	]@@O
is _ wij	DEdB
is _ your	f2CS
is _ ¤	T?QO
is a	I3ZY
is a bill	1@p5
is a credit	E[^9
is a demand	C>e:
is a duplicate	FEb@
is actief	fK=:
is added	CH?f
is afgewezen	I<bA
is al	T=QJ
is al verrekend	4NjI
is an estimate	Jc>>
is at	=D5l
is being	bIE=
is belast	^J=I
is betaald	J8dB
is bij	^=HG
is bij het	]HH=
is bij ons	aII?
is bill	Q;WD
is bill for	h==8
is bill to	@Kd<
is binnen	c4T<
is book	CGHb
is cancell	FR>Z
is clear	hF5>
is clos	Za1J
is dan	JN?a
is dat	CG>b
is de	E6gO
is door uw	9Hm9
is due	'hMI
is due #	DL>i
is due at	KNe;
is due by	@GYN
is due on	6V9h
is due within	MK9e
is een	<D]M
is enclos	LC@a
is fine	AG;d
is for	l-UC
is for you	DNi8
is for your	o47Q
is geannuleerd	7cCH
is gecrediteerd	?aDH
is geen factuur	Gi5A
is geen reken	0y*9
is gegrond	Cf<7
is gegrond de	Cf<7
is geheel	lH3C
is geheel kwijtgescholden	g4GK
is gelukt	lE5A
is gestopt	;EZS
is gestorneerd	?FdF
is geweigerd	+CjM
is given	FIa@
is held	?Hf>
is helemaal	gC:;
is helemaal bij	gC:;
is het	>7RZ
is in	ME8k
is in credit	cT1A
is in debit	3Lo5
is ingehouden	aIC@
is ingehouden op	aIC@
is ingetrokken	6eBE
is ingetrokken betaal	CHe?
is just	gF;<
is komen	>_P@
is komen te	>_P@
is mislukt	RGb1
is need	UUO?
is niet	"?{=
is niet afgeschreven	;WQ?
is niet gelukt	)CfO
is niet helemaal	:Bg?
is niet meer	F^P?
is niet mogelijk	M@c>
is no	DR8]
is nog	97Pa
is nog niet	:7R_
is not accept	K@XT
is not an	Gk59
is noth	Z^.6
is noth outstand	b@?C
is noth to	Ob3;
is now	a6UD
is now a	?EWT
is now due	?@[M
is now payable	DKaC
is now your	@JcA
is nu	<>aM
is nu opeisbaar	BDb>
is off	*8[R
is off for	6DLa
is on	eS+E
is on #	ID@a
is on its	MeD6
is on the	CDJa
is ongegrond	B:US
is op	<-T[
is op #	F7]F
is open	;FaH
is owing	?b@A
is paid	[=TB
is paid up	jL97
is payable	3EbM
is payable by	GKg;
is paying	cMB;
is per	7g=H
is per ongeluk	=^JL
is receiv	FIBa
is reduc	KJh9
is reduc by	KJh8
is remov	Le9>
is requir	h9:V
is schedul for	[M?I
is settl	:;eH
is shown	9LdI
is still	6BgF
is still due	ELb>
is taken	f@J8
is te laat	JEaC
is the	C@_J
is the easiest	HNe<
is to	>K>i
is to be	?MGb
is u	Ce;:
is unpaid	HLAa
is up	dA0O
is up to	fK6>
is uw	;^KJ
is van	T^-Q
is van #	>^BH
is vereffend	Z?W/
is verlopen	+:y0
is verlopen en	<IfC
is verrekend	^EW4
is verrekend met	eF<H
is vervallen	%Xi#
is vervallen u	:_RA
is verwerkt	=@RU
is void	3fQB
is voldaan	aDF>
is volledig	Qa6C
is volledig kwijtgescholden	=aBH
is voor	(OfE
is voor eigen	5Fi?
is voor u	@Ej7
is voor uw	@ZY6
is what	7EaQ
is withdrawn	?g4B
is wrong	NL<c
is your	45r@
is your final	MKe>
is your responsibility	@FK[
is your to	CJm2
is ¤	R2@a
is ¤ #	R2@a
isapre	a77Y
iscritto	<?6k
isee	-RTX
isee sotto	9b?R
isee valido	=;WV
isn't	/:=p
issu	=],_
issu #	7AKp
issu # #	CGLa
issu _ #	O<Ca
issu _ error	HeD8
issu _ january	EJOa
issu against	ZUE@
issu for	Ia?I
issu in	HdD8
issu in error	HeD8
issue	>G?m
issue a	IKDa
issuer	ENd;
ist _ abgeschlossen	c<=D
ist _ abgezogen	;EI]
ist _ am	;F7j
ist _ ausgeglichen	)>v)
ist _ beglichen	l@6:
ist _ bezahlt	NAZ/
ist _ bitte	:Nq/
ist _ das	Bf8D
ist _ dem	aF;Q
ist _ den	WE<]
ist _ der	-8aT
ist _ eingegangen	O]9X
ist _ einspruch	A=YR
ist _ erste	8HdL
ist _ es	;Vc5
ist _ für	dH;:
ist _ ihr	S:FY
ist _ ihre	bX8@
ist _ lastschrift	HNb>
ist _ mahnung	HIi2
ist _ mehr	_=AX
ist _ nicht	.Rm2
ist _ offen	a7SD
ist _ rechnung	Rl,A
ist _ schreiben	CDaC
ist _ uns	VEZ?
ist _ verfahren	6Bl5
ist _ weil	_HS=
ist _ wenn	:JSY
ist _ wir	VFU;
ist _ zahlung	^G=B
ist _ zu	PbEC
ist _ zum	LL?a
ist _ überweisung	3?cV
ist abgelaufen	FKg9
ist abgelehnt	LGb>
ist alle	kF27
ist am	K;:e
ist am #	V?<Z
ist an	.@aG
ist an die	CDa=
ist auf	aE:X
ist auf dem	aF@G
ist aufgehoben	Bj86
ist ausgeglichen	v?#3
ist bei	>7p<
ist bei uns	VEZ?
ist bereit	F;VW
ist bereit beglichen	aFAI
ist bereit bezahlt	DBa:
ist bezahlt wir	aI@D
ist binnen	JM?a
ist bis	@>Bg
ist bis zum	LL?a
ist damit	_Z4@
ist damit abgeschlossen	c<=D
ist das	4?fF
ist das verfahren	6Bl5
ist der	28Gk
ist die	%PQc
ist die rechnung	6eBT
ist dies schreiben	CDaC
ist diese	fCAE
ist diese rechnung	iE6H
ist durch	XKR5
ist durch ihr	T;S=
ist durch ihre	cX8>
ist eingegangen	=FXT
ist eingestellt	?aG@
ist einzuzahlen	E<f:
ist erloschen	GHi8
ist erloschen bitte	KKh:
ist es	?A9i
ist fehlgeschlagen	4FmA
ist fällig	<H<f
ist fällig am	<H<f
ist für	RF?a
ist gegenstandslo	7|',
ist gegenstandslo die	GbCE
ist hinfällig	:g:@
ist in	jC78
ist keine	VY2G
ist keine rechnung	Df=:
ist keine zahlung	^G=B
ist mit	5BgE
ist nicht	[X=N
ist nicht ausgeglichen	)>v)
ist nicht mehr	a@ID
ist nicht möglich	FJc>
ist nicht zu	Wg78
ist noch	/3mA
ist noch nicht	89p<
ist noch zu	BAi7
ist nur für	dH;:
ist schon	^EL3
ist storniert	GO[@
ist trotz	E?[N
ist ungültig	B?d>
ist vollständig	gL::
ist von	9Je@
ist weiterhin	E:f>
ist weiterhin offen	E:f>
ist zum	8]DR
ist über	FBAa
istanza	B;j9
istanza _ autotutela	GDa@
istanza di	C<g<
istanza di autotutela	GDa@
istat	C97q
istituto	DCEa
it	JM=e
it #	jE6?
it _ #	QF?X
it _ :	aMEE
it _ a	FI?e
it _ been	BDCa
it _ by	DIAf
it _ clear	aN>K
it _ declin	?EaC
it _ from	>Lg=
it _ i	aIAL
it _ it	aK=N
it _ not	^I<W
it _ on	dKAA
it _ paid	CNHa
it _ sent	Kc;A
it _ so	XN^>
it _ the	N@NW
it _ to	bKLC
it _ us	>IXT
it _ ¤	DD8h
it again	dTN;
it again on	eMI<
it and	MI;]
it as	aEV<
it at	;L_Y
it at the	<McK
it back	;CgE
it back from	>Lg=
it by	@GXV
it cost	aJJD
it for your	VPJ@
it goes	DLGa
it is	^?;W
it is clear	aN>K
it is not	_I=V
it now	@Hg>
it off	ALGb
it on	bBOE
it on #	>MHe
it out	>DNa
it over	bNBC
it so	;E9j
it this	F@^F
it up	8X?e
it was declin	?EaC
it was sent	Kc;A
it with	9ZQM
it with your	CaV=
it within	NG7i
it within #	NG7i
it won't	AHBa
it'll	dJ?A
it's	G6:m
it's _ #	CIDb
it's ¤	CJDa
it's ¤ #	CJDa
item	>;aW
item :	=H=k
its _ ;	CMk/
its _ of	8Ml9
its _ the	FKe7
its part	@Li7
its part ;	FNa>
its share	/J_L
its share the	JNe9
its way	MdD8
itself	L<[M
itself remain	BCfA
iuv	;d9O
iv	;=?i
iva #	:A3}
iva # %	@C8v
iva _ #	VB:d
iva _ %	>BNe
iva _ zero	45j<
iva art	GGGc
iva art #	GGGc
iva compresa	1CEp
iva esente	45j<
iva esente zero	45j<
iva zero	EG_@
iva zero %	EG_@
ivtm	X]O;
j	g-GH
j mot	QGY7
j mota	VBV?
j mott	XCV3
j pruett	cN?@
j'ai	7X2a
ja	m7,J
jaar	=DJb
jaar :	9>n2
jaar _ de	X>VH
jaar aan	fE@;
jaar in	FIb=
jaar na	HI9g
jaarafreken	7Xd6
jaarnota	[C7X
jahr	P5VO
jahr #	9BaI
jahr :	;EOY
jahr : #	;EOY
jahr _ #	9DK_
jahr _ der	YH^;
jahr _ nicht	ICaA
jahr hat	XG@Y
jahre	9/Oa
jahre aufbewahren	LH6h
jahren	IJ7e
jahresabrechnung	P<C]
jahresabrechnung _ sich	ZCW9
jahresabrechnung ergibt	ZCW9
jahresabrechnung ergibt sich	ZCW9
jahresbeitrag	R;QN
jahresbeitrag #	DI>c
jahresbeitrag _ #	OF:a
jahresbetrag	?B:k
jahreshauptversammlung	AH=d
jahresrechnung	8:k7
jamai	=ZJO
jan	O;C]
jan #	V<UK
jan # #	S=)a
jan # :	7N;m
jan # and	HM@d
jan # to	BOMa
jan :	7A8n
jan _ #	O<'c
jan _ :	3L6r
jan _ and	HM@d
jan _ to	BOMa
jan _ ¤	FNAa
jan mar	:HHe
jan to	@MGd
januar	;K,t
januar #	M;8h
januar _ #	;FCc
januar _ wir	E_I?
januar an	HMa@
januari	PA?^
januari #	SA;X
januari # :	bK=A
januari # ¤	cLE?
januari _ #	OB5]
januari _ :	aK;D
januari _ dan	JN@_
januari _ dank	8OfE
januari _ de	@M=e
januari _ niet	E@f;
januari _ op	AJ@b
januari _ ¤	^H<J
januari de	>MIa
januari nog	F@f:
januari nog niet	F@f:
januari van	eKA>
januari ¤	RE;W
januari ¤ #	RE;W
january	RF:a
january #	WF<^
january # #	VA=S
january # :	8NDl
january # and	eIC?
january # balance	DOGd
january # march	4OOm
january # please	HNFa
january # so	JHEa
january # we	GLAc
january # your	@LId
january # ¤	7JFo
january _ #	T@9V
january _ :	8LCn
january _ and	eIC?
january _ balance	DOGd
january _ for	ZJ@J
january _ is	[J<L
january _ march	3NMo
january _ please	FMEc
january _ so	JHEa
january _ the	@KHf
january _ this	EWX>
january _ we	GLAc
january _ ¤	7JFo
january so this	EWX>
janv	]H<G
janvier	[<9Y
janvier #	TB*a
janvier # #	7LHi
janvier # :	>NHd
janvier _ #	HIBa
janvier _ :	:MBh
janvier _ le	_>Z8
janvier et	cH=C
janvier la	:Fj7
janvier pour	P@a>
janvier pour le	R@^6
jardin	@@Bd
jaren	9A9k
je	V;4f
je #	VI>W
je # ¤	WJ>U
je _ !	]K<K
je _ #	9GQ]
je _ afschrijven	9NJf
je _ bent	?J;d
je _ betaalt	_EI:
je _ contributie	DWX9
je _ door	WLY;
je _ gaat	DJbB
je _ in	EG?b
je _ is	d?K2
je _ le	FE>b
je _ les	BJ>e
je _ niet	FFg?
je _ van	cLBC
je _ voor	X=PC
je _ vous	?dC@
je _ worden	<@l1
je _ zelf	;HRT
je _ ¤	WJ>U
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	ALj7
je betal	aCX-
je betal voor	^EM8
je creditcard	KEb:
je dat	?IbC
je de	DWX9
je de contributie	DWX9
je deze	;:Kc
je gewoon	WLV@
je gewoon door	WLY;
je hebt	8X[L
je kunt	DX?X
je licentie	RI[?
je machtig	cID7
je n'ai	@JaE
je ne	;W7^
je ne vous	AeE9
je nog	@JI[
je nog zelf	@KJZ
je rechnung	HKb=
je reken	Z>SD
je reken afschrijven	9NJf
je salari	^L<T
je vous	V?HT
je wel	XN;P
je werkgever	QJa9
jean	4<1s
jede	aC3R
jede jahr	cI<C
jeden	ED?d
jeder	==9j
jederzeit	YCs'
jederzeit im	aJW:
jene	AaK=
jene _ #	AaK=
jene vom	AaK=
jene vom #	AaK=
jens	8::l
jersey	:FBj
jeter	Ck4:
jetez	=l17
jetzt	A9Dd
jeudi	DDGa
jeugdfond	r8D&
jeugdfond betaalt	XIV:
jeugdfond sport	q<20
jeweil	bD2L
jeweil #	XH?N
jeweil zum	BM@b
job	9T=a
jobcenter	f6j%
jobcenter _ die	QK?W
jobcenter zahlt	QK[8
jobcenter überweist	aLR7
jobticket	_DN@
joe	X?XG
joignez	;=aO
joignez un	HCc?
join	SC@[
joindre	':aW
joindre un	1=o?
joint	E=P[
jointe	CHAa
jona	97]X
joost	CDAa
jori	]>>I
josiane	DBHb
josé	CDAb
jour	UC?^
jour #	aHE@
jour # ¤	bHE>
jour :	W?U@
jour : #	hF99
jour : zero	0FY^
jour _ #	dD7B
jour _ de	@J[K
jour _ vos	aIG<
jour _ vous	JJa@
jour _ zero	0FY^
jour _ ¤	TC>X
jour _ à	[D5e
jour aprè	FK@a
jour de	RZ<P
jour de vos	aIG<
jour le	HIb?
jour même	JDe<
jour ouvré	aH;O
jour pour vous	JJd;
journal	DD>d
journey	ALIa
judgment	@FHb
judicial	ZG;U
judo	N;YM
juev	BHBa
jugendamt	Z;QH
jugendamt übernimmt	VIZ?
juillet #	<LBh
juin #	KE9]
juin _ par	IW[4
juiste	<d@?
jul	1?Td
jul #	<HCg
jul sep	?BCb
juli	V+aC
juli #	4G?q
juli :	;H9i
juli _ #	DJ?a
julio	S@NP
julio _ #	RE=X
julio de	SF=W
julio de #	SF=W
july #	:G9y
july # #	AIHf
july # and	aHEB
july # ¤	KOAa
july _ #	AIHf
july _ and	aHEB
july _ ¤	KOAa
jun	g<7C
june #	GM.p
june # #	<ADk
june # :	;NEd
june : ¤	JN:f
june _ #	;B@k
june _ :	;NEd
june _ the	KM[@
june _ you	BLa@
june _ ¤	MM:c
june and	QK];
juni #	L53d
juni # :	DJ?b
juni :	@3_I
juni _ #	F=bH
juni _ :	DJ?b
juni _ die	6Fl9
juni _ is	>Eg:
juni _ op	J^N<
juni tot	GFa@
junio _ #	WA>U
junio de	=DEe
junio de #	=DEe
junio y	^XP/
junior	Q=>[
junta	EK@e
junta #	BJCb
junta _ #	<IEd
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
juridictionnelle partielle	@Hf;
juridictionnelle totale	b@<C
juridictionnelle totale :	b@<C
jurídica	HAe9
jurídica gratuita	EDb>
jusqu'au	H=Bb
jusqu'au #	K>9f
jusqu'au # #	JD;b
jusqu'au # janvier	GH7f
jusqu'au _ #	JD;b
jusqu'au _ janvier	GH7f
jusqu'à	=Bj:
just	j@?H
just _ you	bIA?
just a	cK?C
just so	bIA?
just so you	bIA?
justice	BA>g
justificante	A.jF
justificante _ el	G@c<
justificante _ pago	^:U3
justificante de	^:U3
justificante de pago	^:U3
justificante sin	G?e<
justificatif	XFf/
justificatif _ paiement	ZHX5
justificatif de	ZHX5
justificatif de paiement	ZHX5
justitie	E[R<
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	AJ>e
jährlich	M96g
jänner	892v
jänner #	>?>j
k	3V5[
k #	G8?e
k _ #	8gD<
k:after	I=WY
k:after _ before	0HeP
k:after _ bill	9YZD
k:after _ can	GHBa
k:after _ cancel	K?^L
k:after _ contract	HJe;
k:after _ dated	BL?g
k:after _ deliver	HMb?
k:after _ goeson	dGT8
k:after _ if	<LbE
k:after _ insurance	@G_K
k:after _ money	l<@B
k:after _ not	R@:d
k:after _ owed	=H?h
k:after _ pay	V5[8
k:after _ refund	^FP3
k:after _ rent	MMa@
k:after _ send	>?q3
k:after _ starts	>IaK
k:after _ subscri	OAa?
k:after _ tell	=_;L
k:after _ we	>9Ha
k:after _ year	@HRT
k:after amount	95fI
k:after before	iJ5J
k:after before money	iJ5J
k:after cancel	A:ZS
k:after dated	MF3j
k:after dated money	ANFa
k:after day	=;Fd
k:after debit	5?mC
k:after ends	B<<i
k:after instalment	;DDb
k:after insurance	;Nf<
k:after lateby	:GEd
k:after money	;9eF
k:after month	1GiH
k:after month pay	4Lm3
k:after not	<9aT
k:after owed	28]X
k:after owed dated	BMGc
k:after paid	BIaG
k:after pay	f8a.
k:after pay money	vK*:
k:after pay you	eDD1
k:after premium	@1k?
k:after premium pay	I;g8
k:after price	9Dt.
k:after price money	<Ik6
k:after received	:XG^
k:after received pay	aI6b
k:after received you	3bNP
k:after refund	UXX0
k:after refund money	OAX;
k:after send	>@gF
k:after visit	fAJ5
k:after we	D,i@
k:after we if	<LdA
k:after we you	>Ge:
k:after year	R;HZ
k:after you	PQV<
k:after you before	0NkA
k:after you bill	I^?R
k:after you debit	VNP>
k:after you deliver	IMc<
k:after you insurance	@Hl5
k:after you money	<FXR
k:after you pay	_:O1
k:after you refund	_FH;
k:already _ already	:HbH
k:already _ amount	%9iL
k:already _ bill	a9AP
k:already _ by	CJGb
k:already _ cancel	;DcH
k:already _ day	JJ8g
k:already _ debit	dHI@
k:already _ deliver	_F8T
k:already _ from	[M>R
k:already _ instalment	RKh)
k:already _ insurance	eAC;
k:already _ money	-ah<
k:already _ must	AKe<
k:already _ not	]5FU
k:already _ paid	Q@Z<
k:already _ pay	GMj2
k:already _ please	^<JM
k:already _ tell	:ASY
k:already _ valid	Ja@E
k:already _ we	<:Ra
k:already amount	/WaA
k:already amount pay	:8k=
k:already apply	3=m<
k:already bill	j;8R
k:already by	HF=e
k:already cancel	S;ZB
k:already contract	_L?I
k:already debit	[@o"
k:already debit you	eI=C
k:already discount	YA^4
k:already dunning	@X[8
k:already ends	fBC>
k:already from	aCIA
k:already if	X>UH
k:already insurance	Fc;=
k:already itself	^?O9
k:already itself not	E?h?
k:already lateby	;EcC
k:already money	+be0
k:already money amount	@ONW
k:already month	VCW@
k:already month debit	RJa0
k:already must	4GYT
k:already new	aGY2
k:already not	.s>N
k:already not if	-S[Q
k:already not money	J_H:
k:already not owed	]S<=
k:already not pay	DaKD
k:already not you	/c[8
k:already owed	2EnB
k:already paid	e:<T
k:already paid bill	]<Q0
k:already paid can	EEh?
k:already paid money	6Ca]
k:already paid not	];KK
k:already paid please	aBEJ
k:already paid tell	:ElI
k:already paid thanks	<JNa
k:already paid you	bC<S
k:already pay	f-d"
k:already pay already	?Id;
k:already pay by	>MbK
k:already pay money	F<gC
k:already pay not	5KVV
k:already pay you	X?[/
k:already premium	6Ak:
k:already send	2=Z[
k:already tell you	LN?a
k:already we pay	SM7_
k:already you	r+D?
k:already you bill	=IK_
k:already you insurance	eAC;
k:already you money	5Gp5
k:already you not	k@77
k:already you pay	W@U6
k:already you we	R>aB
k:amount _ after	T@a+
k:amount _ already	pB,E
k:amount _ apply	>c9X
k:amount _ bill	JdX*
k:amount _ by	=BMa
k:amount _ can	9HeJ
k:amount _ contract	FNc?
k:amount _ dated	cIQ:
k:amount _ debit	[DZ;
k:amount _ deliver	:HcH
k:amount _ from	mBJ2
k:amount _ guarantee	C?c5
k:amount _ if	E?XY
k:amount _ instalment	YF_1
k:amount _ lateby	5I_P
k:amount _ month	F<^P
k:amount _ must	9H_S
k:amount _ new	VKV@
k:amount _ not	SWQ9
k:amount _ owed	dDa.
k:amount _ paid	dDL8
k:amount _ pay	VFY=
k:amount _ period	gH<=
k:amount _ permit	QGY7
k:amount _ received	Y7Z)
k:amount _ refund	Yh;)
k:amount _ rent	NF^8
k:amount _ tell	g;>G
k:amount _ we	N1aC
k:amount _ week	JM?a
k:amount _ within	CH7j
k:amount _ year	;MP[
k:amount _ you	oGC7
k:amount after	SJ^2
k:amount after money	0F^O
k:amount after pay	mK2>
k:amount after you	Z?P/
k:amount already	oGL(
k:amount apply	@BTZ
k:amount apply you	?KZT
k:amount before	*9aa
k:amount before money	8Fk?
k:amount before you	<=[T
k:amount bill	c[)P
k:amount bill if	cJ>M
k:amount bill money	C=Ac
k:amount by	3VQS
k:amount cancel	;i8D
k:amount cancel bill	<d@J
k:amount closed	5BaG
k:amount dated	FKaE
k:amount day	cF:M
k:amount day you	fI@7
k:amount debit	y7?7
k:amount debit money	VF@R
k:amount debit not	i1?K
k:amount deliver	:@r1
k:amount ends	cAHB
k:amount ends you	hLE9
k:amount form	ZJT8
k:amount goeson	^:O4
k:amount goeson owed	@?e@
k:amount guarantee	cK@>
k:amount if	XDS@
k:amount if already	gH5K
k:amount if debit	cOFC
k:amount if pay	6Dk=
k:amount itself	[JU8
k:amount itself you	bMCD
k:amount lateby	;CLa
k:amount leave	aLH>
k:amount leave you	aLH>
k:amount money	8YK^
k:amount money amount	:LgB
k:amount money debit	sI;5
k:amount money if	BN:h
k:amount money month	6LkC
k:amount money must	=KYV
k:amount money not	=Qd:
k:amount money paid	fCH7
k:amount money received	Y;]"
k:amount money rent	PLW>
k:amount money we	?GXS
k:amount money you	NPU@
k:amount month	0AgX
k:amount must	5EdL
k:amount must paid	9KcC
k:amount must pay	LKa@
k:amount new	>6PZ
k:amount not	.XeG
k:amount not apply	?c?E
k:amount not can	=Lh;
k:amount not debit	6Bo;
k:amount not itself	9EUa
k:amount not owed	XVE<
k:amount not we	BI=f
k:amount not you	@?La
k:amount owed	e1_5
k:amount owed after	a@N0
k:amount owed before	=KaI
k:amount owed by	HM6j
k:amount owed dated	aJZ:
k:amount owed pay	aJY7
k:amount owed you	iL;;
k:amount paid	m5G<
k:amount paid money	8:VY
k:amount paid you	s</5
k:amount pay	^.LS
k:amount pay money	S>LV
k:amount pay not	eX>0
k:amount pay we	>MSV
k:amount pay you	3It4
k:amount period	BD:f
k:amount permit	mI75
k:amount please	H;_H
k:amount please amount	aLL:
k:amount please money	HIb;
k:amount please not	G?c@
k:amount please pay	6KjF
k:amount please you	NB<d
k:amount premium	@FaK
k:amount received	l6@=
k:amount refund	Mt0%
k:amount refund money	=p1/
k:amount refund you	[_88
k:amount rent	mH1D
k:amount send	M=QU
k:amount starts	-*v(
k:amount tell	VQ8R
k:amount thanks	r<22
k:amount we money	>=n6
k:amount we not	<B_M
k:amount we please	:CWQ
k:amount within	CK@c
k:amount within week	JM?a
k:amount year	^E5Y
k:amount year we	gK:?
k:amount you	hT=@
k:amount you already	eF<@
k:amount you before	QN[>
k:amount you bill	IdO,
k:amount you contract	FNd<
k:amount you dated	fL;J
k:amount you debit	P@RL
k:amount you deliver	>Lh;
k:amount you from	eLBA
k:amount you guarantee	C?c5
k:amount you if	aFT9
k:amount you instalment	ZGS9
k:amount you money	VZ2Y
k:amount you month	=?Yb
k:amount you must	EKg:
k:amount you not	Ea6V
k:amount you owed	J:[M
k:amount you pay	U;PJ
k:amount you please	X]6:
k:amount you refund	Yb@*
k:amount you rent	NG]:
k:amount you tell	a=KB
k:amount you we	cK8Q
k:apply	?FaK
k:apply _ amount	SL_=
k:apply _ bill	b??R
k:apply _ debit	HLi7
k:apply _ if	HAg?
k:apply _ instalment	IG>b
k:apply _ month	FL:g
k:apply _ not	B_>R
k:apply _ owed	>9n7
k:apply _ pay	]=Y7
k:apply _ tell	E<_P
k:apply after	@FJc
k:apply amount	TSU6
k:apply amount money	IaH8
k:apply amount owed	ABc@
k:apply amount pay	aLCI
k:apply by	;OSP
k:apply by dated	KZ>U
k:apply cancel	Ge@1
k:apply debit	?Dt-
k:apply ends	CDa>
k:apply from	g=CB
k:apply if	8_U<
k:apply if you	AIcB
k:apply money	D1dL
k:apply money amount	GNd8
k:apply month	FBc>
k:apply not	F3l?
k:apply notice	G>d=
k:apply pay	MWT1
k:apply premium	;RaA
k:apply premium money	<A[K
k:apply refund	?@aL
k:apply refund you	ELaG
k:apply tell	Ma>S
k:apply you	B5[S
k:apply you money	MBc?
k:before _ before	4FVY
k:before _ bill	7Jm7
k:before _ contract	LJ?a
k:before _ dated	7Il<
k:before _ debit	aON=
k:before _ ends	PZX>
k:before _ from	JJh;
k:before _ insurance	hG4?
k:before _ lateby	MN@^
k:before _ money	D,Sa
k:before _ month	cKO;
k:before _ not	Ia3Z
k:before _ owed	4dK;
k:before _ pay	Da[8
k:before _ premium	EhP8
k:before _ received	kF/I
k:before _ refund	CGi8
k:before _ tell	];9Z
k:before _ we	OaW;
k:before _ within	6GZS
k:before _ you	DAi@
k:before already	S<a1
k:before amount	ga=-
k:before bill	FO_:
k:before bill money	/?t1
k:before bill we	aII?
k:before bill you	25r;
k:before cancel	HE=c
k:before closed	<Ld?
k:before cut	JI?b
k:before dated	;>q6
k:before debit	Q<m0
k:before ends	=QKY
k:before goeson	bH7O
k:before guarantee	B?Aa
k:before if	NB?b
k:before if you	^L8X
k:before instalment	C?SX
k:before instalment if	@LYO
k:before instalment money	HGaD
k:before insurance	^G<M
k:before itself	>LRW
k:before itself debit	>LRW
k:before lateby	@_ED
k:before money	L2aF
k:before money owed	;KaC
k:before money pay	KNa>
k:before month	:Fh@
k:before new	]=7a
k:before not	Id:O
k:before not cancel	HEc<
k:before not pay	U_6D
k:before not within	8G_M
k:before not you	E]7^
k:before owed	4:gA
k:before owed dated	@KSR
k:before paid	K9[G
k:before pay	WDg(
k:before pay money	@Hh8
k:before pay not	aCBC
k:before pay you	AKeC
k:before period	[@U9
k:before received	U9<a
k:before received money	7CJ_
k:before renew	JOb=
k:before rent	8@k9
k:before send	FZ@T
k:before tell	S;SO
k:before thanks	7Mi=
k:before visit	8EaL
k:before want you	JMaA
k:before we	O_8Q
k:before we from	ZMT?
k:before we money	AGIa
k:before we not	GS5a
k:before we you	aD=J
k:before within	Y?T=
k:before you contract	LJ?a
k:before you dated	>No5
k:before you debit	aDE>
k:before you insurance	fH8?
k:before you money	]>IA
k:before you not	Kj0J
k:before you pay	IWY9
k:before you refund	FGa?
k:before you we	JNc?
k:bill _ after	>ZSF
k:bill _ amount	DMd=
k:bill _ before	8bHK
k:bill _ bill	:_V:
k:bill _ by	WYU9
k:bill _ can	VaK3
k:bill _ cancel	8@l>
k:bill _ closed	]<LL
k:bill _ dated	UW?K
k:bill _ day	DGj=
k:bill _ debit	T7e:
k:bill _ form	a@]2
k:bill _ guarantee	8W[;
k:bill _ if	P?p(
k:bill _ itself	9;hV
k:bill _ month	DEaN
k:bill _ new	MfE4
k:bill _ not	mW91
k:bill _ owed	Z+f<
k:bill _ paid	[4e5
k:bill _ pay	PBn/
k:bill _ permit	?I^L
k:bill _ please	cFDH
k:bill _ received	]RQ(
k:bill _ rent	cL7G
k:bill _ send	<cj"
k:bill _ tell	aEP9
k:bill _ thanks	VFQ;
k:bill _ valid	Df6O
k:bill _ within	P?TN
k:bill _ year	>??g
k:bill _ you	PaV0
k:bill after	.:t9
k:bill after pay	>Ie?
k:bill after you	BJb@
k:bill already	^JL=
k:bill already amount	FFd@
k:bill already not	Va6>
k:bill already paid	m:8F
k:bill already received	;Eh<
k:bill already you	e:I5
k:bill amount	X^E*
k:bill amount already	YL=]
k:bill amount money	O]=U
k:bill amount owed	17t3
k:bill amount pay	8<r:
k:bill amount you	_Z9<
k:bill apply	C9n=
k:bill apply refund	FLbG
k:bill before	=KaN
k:bill before amount	g@9D
k:bill before money	EMl2
k:bill before paid	2Hm@
k:bill born	@WY:
k:bill by	VPX<
k:bill by pay	bFL2
k:bill can	0jV%
k:bill can paid	@Jd>
k:bill can you	?XX8
k:bill cancel	N|3#
k:bill cancel already	D@aE
k:bill cancel bill	Ii<A
k:bill cancel not	gO'6
k:bill cancel please	>]L8
k:bill cancel premium	JCa?
k:bill cancel you	;bU3
k:bill closed	?L_A
k:bill closed pay	LJ_@
k:bill contract	CKdA
k:bill dated	1OGj
k:bill day	L5ZQ
k:bill debit	y8?.
k:bill debit if	OL[>
k:bill debit month	TNQ@
k:bill debit not	i?B?
k:bill debit we	aL?F
k:bill debit you	UB["
k:bill deliver	<FP_
k:bill ends not	?dW%
k:bill ends you	6dT7
k:bill from you	Hc>B
k:bill goeson not	GDb?
k:bill guarantee	-1Pd
k:bill if debit	ZHT:
k:bill if you	S?[4
k:bill instalment	;>Ea
k:bill insurance	eC=@
k:bill itself	N=cC
k:bill itself not	FDaA
k:bill lateby	FCe@
k:bill leave	KHa>
k:bill leave money	KHa>
k:bill money	C@Dk
k:bill money already	@=eG
k:bill money amount	fIA?
k:bill money can	aIAQ
k:bill money day	MMh0
k:bill money debit	aM=N
k:bill money if	iLD9
k:bill money not	GF;f
k:bill money owed	ZE:T
k:bill money paid	]FW4
k:bill money pay	SE]8
k:bill month	WI.j
k:bill must	:DcG
k:bill must pay	@KWP
k:bill must you	GEn3
k:bill new	=Wh+
k:bill new amount	D?m1
k:bill new pay	@AfA
k:bill not apply	cGE4
k:bill not cancel	@;jD
k:bill not debit	E4o8
k:bill not if	5>n?
k:bill not itself	=CdF
k:bill not must	c6BW
k:bill not owed	f4EF
k:bill not paid	A6lC
k:bill not pay	PSQ=
k:bill not please	FJ_=
k:bill not received	5]VA
k:bill not valid	Df6O
k:bill not we	2k=N
k:bill not you	8aC[
k:bill owed	A"mH
k:bill owed money	CE;g
k:bill paid	|2D&
k:bill paid can	[@P:
k:bill paid debit	_L@J
k:bill paid from	<Nf>
k:bill paid pay	bI>F
k:bill paid thanks	ZFL;
k:bill paid you	SYH2
k:bill pay	n"e%
k:bill pay amount	[GR@
k:bill pay by	UEd9
k:bill pay day	@KgB
k:bill pay money	4,~.
k:bill pay not	WVM5
k:bill pay owed	FJbC
k:bill pay received	UGQ=
k:bill pay we	h=@9
k:bill pay you	W9JS
k:bill period	7=?k
k:bill permit	>Me=
k:bill please	>fOB
k:bill please amount	DDaD
k:bill please not	3jGC
k:bill please pay	EEs0
k:bill please we	Da@?
k:bill please you	RN@^
k:bill premium	SW9Z
k:bill price money	GIj3
k:bill received	bPJ3
k:bill received you	?JYQ
k:bill refund	&sS"
k:bill refund amount	6cK?
k:bill refund you	DBg7
k:bill rent	G:Q^
k:bill send	BeM<
k:bill send we	PEa<
k:bill send you	R=PS
k:bill subscri	Z??P
k:bill tell	Kb>M
k:bill tell you	<eA?
k:bill thanks	UIX;
k:bill thanks you	ZIS=
k:bill trial	=k</
k:bill valid	:dF3
k:bill we	R[^*
k:bill we bill	I?aG
k:bill we can	GJaB
k:bill we paid	>KRY
k:bill we received	UXO;
k:bill we send	:cP<
k:bill we you	?[SF
k:bill within	4?cJ
k:bill within day	KM@a
k:bill year	_0TE
k:bill year insurance	fH<<
k:bill you	ROf.
k:bill you already	[[>?
k:bill you amount	#eYI
k:bill you bill	Ga@V
k:bill you can	FgG5
k:bill you cancel	A3hT
k:bill you day	YLR:
k:bill you ends	TWQ=
k:bill you from	dO<L
k:bill you guarantee	<<g@
k:bill you money	U8PQ
k:bill you new	Sg;7
k:bill you not	i4P2
k:bill you owed	BAg?
k:bill you paid	V?R<
k:bill you pay	W7[F
k:bill you permit	?I^L
k:bill you please	Eb@F
k:bill you tell	aLFA
k:bill you we	K7aG
k:born	.?Hu
k:born not	ACe;
k:by	HJKa
k:by _ before	=Je<
k:by _ bill	CVa@
k:by _ by	FK=h
k:by _ can	6YOT
k:by _ cancel	@WQJ
k:by _ dated	7da6
k:by _ day	?FYO
k:by _ debit	]C^4
k:by _ deliver	IL=c
k:by _ dunning	MN?a
k:by _ form	DMaB
k:by _ if	QJ?_
k:by _ instalment	WK;a
k:by _ insurance	@J7k
k:by _ itself	KMc>
k:by _ lateby	IKk6
k:by _ not	0oK>
k:by _ paid	6KTa
k:by _ pay	L@g=
k:by _ permit	^HX3
k:by _ please	<XD]
k:by _ premium	TEi2
k:by _ received	aK;N
k:by _ thanks	XK1Q
k:by _ we	7DSZ
k:by _ within	ALo2
k:by _ year	@Ld?
k:by already	G<=g
k:by already pay	OL<^
k:by amount	<E7k
k:by before	?H]J
k:by bill	8y?0
k:by bill not	Ie==
k:by bill please	Lb<E
k:by can	aFT?
k:by can form	HLb?
k:by cancel	DF:g
k:by closed	II?c
k:by contract	DFaC
k:by dated	:W_C
k:by day	=DZQ
k:by day tell	JH=d
k:by debit	LAaF
k:by debit money	9EZ[
k:by debit permit	OMb<
k:by debit thanks	qK</
k:by discount	JN/q
k:by dunning	Yc?0
k:by ends	4D^M
k:by ends year	GNk5
k:by form	<IVV
k:by from	LMBa
k:by if	FL?f
k:by instalment	CEGa
k:by insurance money	]LV2
k:by itself pay	HOb=
k:by money	3H[Y
k:by money not	;cFK
k:by money pay	M1k0
k:by month	NC>a
k:by month owed	dNE6
k:by must	AEj8
k:by not	aH%_
k:by not pay	GV@[
k:by notice	JXc8
k:by owed	eGT7
k:by owed debit	]NM>
k:by owed instalment	XN=[
k:by owed money	jN;=
k:by owed please	<K^M
k:by owed we	-L[U
k:by owed you	JJbE
k:by paid	1?YQ
k:by pay money	?N?d
k:by pay within	HLi7
k:by permit	bIU8
k:by please amount	@Oc@
k:by please pay	_JL:
k:by premium	IbN:
k:by price	E8e@
k:by refund	cTE:
k:by refund debit	WL]8
k:by send	GD;e
k:by tell	S8TN
k:by thanks	>LNY
k:by unless	FK9f
k:by we	1OeJ
k:by we discount	NM>b
k:by we money	@L=e
k:by we not	<ad1
k:by we pay	DKbA
k:by we you	?BVV
k:by year	KA8i
k:by you	N@OW
k:by you can	:HaL
k:by you dated	>FaE
k:by you ends	_G_:
k:by you insurance	BL=f
k:by you money	GNe=
k:by you month	XJT;
k:by you not	IX>Y
k:by you owed	7Ng@
k:by you pay	EN@d
k:by you permit	cHB:
k:by you we	GNi8
k:can	5Cac
k:can _ already	FG@c
k:can _ amount	?;r6
k:can _ can	Z?OJ
k:can _ day	KK.r
k:can _ debit	E>i?
k:can _ dunning	3=q2
k:can _ from	4A^L
k:can _ if	G>aH
k:can _ instalment	<Ji=
k:can _ money	_E=T
k:can _ month	DH7l
k:can _ not	@Q=e
k:can _ pay	:DhB
k:can _ premium	A4kB
k:can _ price	IBl3
k:can _ refund	LMh6
k:can _ send	JL_?
k:can _ we	>[LO
k:can _ within	KGe>
k:can _ you	2<jM
k:can apply	B<Db
k:can bill	;KST
k:can bill not	J[L@
k:can bill you	C>OY
k:can by before	MJe:
k:can cancel	95dK
k:can cancel by	MLc>
k:can cancel dunning	5@k:
k:can contract	NJ9f
k:can cut	JK9i
k:can debit	8E]L
k:can from	;ISU
k:can from you	>LNY
k:can goeson	KN<d
k:can instalment	;Fj:
k:can insurance	VE8a
k:can money must	NPa@
k:can money owed	ZKX@
k:can month	>GH]
k:can not	/2Dp
k:can not owed	ADg@
k:can not pay	IKi3
k:can not please	LNi5
k:can not you	4=YU
k:can owed	6>o5
k:can paid	<FeE
k:can paid not	HLe;
k:can pay	*@aU
k:can pay amount	7Jp8
k:can pay by	ILaA
k:can pay debit	8Ef@
k:can pay you	AHf?
k:can please	XG_;
k:can premium	@F_D
k:can price	CHCa
k:can received	dJ>?
k:can refund	FDu'
k:can refund you	HFk2
k:can send	GFj9
k:can subscri	GLf;
k:can tell	GGCa
k:can visit	]GP=
k:can we	>LSS
k:can we not	G;[T
k:can we you	F?ZM
k:can within day	ML<e
k:can within month	MM@a
k:can within you	GMd:
k:can year	=G[L
k:can you	8MYQ
k:can you after	ML=c
k:can you before	JLAa
k:can you if	G@aC
k:can you instalment	=Lk6
k:can you not	DY@X
k:can you owed	E;]O
k:can you premium	J4m8
k:can you refund	LMc;
k:can you tell	FFbB
k:can you we	Ca4U
k:can you within	LHm6
k:cancel	6a_;
k:cancel _ already	^0XI
k:cancel _ amount	[a>5
k:cancel _ apply	@8cH
k:cancel _ bill	:hP7
k:cancel _ by	Y<b;
k:cancel _ closed	Fc7S
k:cancel _ contract	H=SV
k:cancel _ dated	B>k:
k:cancel _ day	=SUJ
k:cancel _ debit	DXm"
k:cancel _ discount	<9Pa
k:cancel _ if	;Wa<
k:cancel _ insurance	?bHG
k:cancel _ lateby	@OWK
k:cancel _ money	=<})
k:cancel _ month	6SWK
k:cancel _ must	.ap+
k:cancel _ new	?:iF
k:cancel _ not	7h0^
k:cancel _ notice	8BaL
k:cancel _ owed	=Pb=
k:cancel _ pay	2Oy%
k:cancel _ period	D@h<
k:cancel _ please	MJa>
k:cancel _ premium	>Oi/
k:cancel _ price	LHh6
k:cancel _ send	AWX=
k:cancel _ subscri	?DVR
k:cancel _ tell	<6Q_
k:cancel _ visit	HEbC
k:cancel _ we	Uab*
k:cancel _ within	FIl3
k:cancel _ year	EWX?
k:cancel _ you	CAeH
k:cancel after	:,~%
k:cancel after debit	B@g<
k:cancel after premium	C<dA
k:cancel after you	HBm2
k:cancel already	0v50
k:cancel amount	#_a"
k:cancel amount bill	Jc@A
k:cancel amount money	MDa@
k:cancel amount owed	BWP;
k:cancel apply	DB?e
k:cancel before	MpL(
k:cancel before bill	Gd?J
k:cancel before debit	YHd9
k:cancel before money	E;m7
k:cancel before owed	LEk6
k:cancel before you	KU_7
k:cancel bill	@^^#
k:cancel bill money	EIc4
k:cancel bill not	=bFK
k:cancel by	E:t4
k:cancel by day	LKn0
k:cancel by pay	F;l9
k:cancel by we	HBf:
k:cancel by you	A?H^
k:cancel can	U8QO
k:cancel can by	^I^6
k:cancel closed	>o=,
k:cancel confirm	HEj5
k:cancel contract	D:TV
k:cancel dated	B[?P
k:cancel day	:4[R
k:cancel day if	CBf?
k:cancel debit	%Vg2
k:cancel debit contract	KEd=
k:cancel debit notice	>YY>
k:cancel dunning	V=a<
k:cancel ends	9AJ^
k:cancel from	7h=G
k:cancel if	>:aK
k:cancel if premium	ONe:
k:cancel if you	C?eA
k:cancel lateby	W4x,
k:cancel lateby premium	G<j<
k:cancel money	BC~"
k:cancel money owed	J:u,
k:cancel money pay	L>f@
k:cancel month	PG@_
k:cancel must	D;aJ
k:cancel must pay	L=Ka
k:cancel new	IXT@
k:cancel not	LkA4
k:cancel not already	f6?V
k:cancel not amount	h6C:
k:cancel not bill	E=YU
k:cancel not cancel	LDe<
k:cancel not debit	Ce><
k:cancel not if	CcG6
k:cancel not owed	Di9E
k:cancel not pay	)Va:
k:cancel not tell	>7^Q
k:cancel not you	=XR9
k:cancel notice	G9TR
k:cancel owed	<.|2
k:cancel pay	==iA
k:cancel pay within	FKd;
k:cancel pay you	K8j?
k:cancel please	:^a)
k:cancel please not	@k@;
k:cancel please pay	AU_/
k:cancel premium	BHr.
k:cancel premium money	H>WM
k:cancel premium not	Lb>@
k:cancel premium owed	ADm6
k:cancel premium pay	JBj8
k:cancel received	]F?U
k:cancel received lateby	KJc8
k:cancel rent	@]OC
k:cancel starts	MIa=
k:cancel tell	W^K<
k:cancel visit	;G_K
k:cancel we	@85q
k:cancel we received	@EWP
k:cancel within	CaP0
k:cancel within day	E]P9
k:cancel within lateby	HaJ?
k:cancel you	;]b<
k:cancel you amount	Kb?K
k:cancel you bill	HWa-
k:cancel you debit	EGn9
k:cancel you discount	<9Pa
k:cancel you insurance	?cCJ
k:cancel you not	?YAT
k:cancel you pay	D3x.
k:cancel you subscri	?EXP
k:cancel you we	FYd2
k:closed	9PBe
k:closed _ already	EI@a
k:closed _ by	IIe<
k:closed _ money	EE3m
k:closed _ not	BS_>
k:closed _ paid	OOc=
k:closed _ premium	_@W<
k:closed _ we	HH=c
k:closed already	CHFa
k:closed amount	C3]O
k:closed by	DW>[
k:closed day	=IEe
k:closed from	BE>f
k:closed from already	EJ@a
k:closed money	P?a<
k:closed new	]AV:
k:closed not	g[.8
k:closed pay by	LJ_@
k:closed tell	Eb<A
k:closed we	;@Ef
k:closed you	>V5g
k:confirm _ money	Sg8/
k:confirm money	<7_P
k:confirm pay	J8o2
k:confirm you	/fFI
k:confirm you money	9j93
k:contract	;KLd
k:contract _ bill	@FSW
k:contract _ by	GBcD
k:contract _ day	FK<e
k:contract _ ends	U=0Y
k:contract _ money	5=[Q
k:contract _ not	_?AT
k:contract _ owed	MFb@
k:contract _ pay	GJi8
k:contract _ please	NId>
k:contract _ premium	C_Z2
k:contract _ send	LMb?
k:contract cancel	@LSO
k:contract cancel not	LHaB
k:contract cancel owed	MFb@
k:contract cancel please	NId>
k:contract cancel premium	GW^2
k:contract closed	HJg8
k:contract ends	:SA^
k:contract goeson	FMBa
k:contract if you	MLa@
k:contract instalment	f?B;
k:contract itself	@IH^
k:contract lateby	ONa?
k:contract money	P;ZL
k:contract month	CK;g
k:contract not	=VaE
k:contract not bill	GN=_
k:contract owed	aJI=
k:contract pay	U>UD
k:contract premium	Hg:8
k:contract price	GH<d
k:contract renew	DE?c
k:contract tell	JHc=
k:contract we	AKFa
k:contract year	FH=e
k:contract you	?XRN
k:cut	3FGp
k:cut _ amount	@GaE
k:cut _ cancel	D@WP
k:cut _ day	NN<c
k:cut _ ends	BJk8
k:cut _ if	Ba:X
k:cut _ money	FCe=
k:cut _ not	Ff5M
k:cut _ owed	>FTT
k:cut _ pay	E@g?
k:cut _ you	ABbG
k:cut after	FC>c
k:cut bill pay	MMa;
k:cut by	CIAa
k:cut day	MNaA
k:cut from	?C:j
k:cut if you	MLa?
k:cut money	DF@b
k:cut not	=QF]
k:cut not if	I_I>
k:cut not pay	F@QW
k:cut owed	;;Ka
k:cut pay	7@p:
k:cut received	BAg8
k:cut we	C>I^
k:cut we pay	JHm2
k:cut we you	LLAa
k:cut you	?_XB
k:cut you amount	@HaL
k:cut you money	NEa@
k:cut you not	Ka8T
k:cut you owed	KK?_
k:cut you pay	JGf5
k:dated _ after	ONa?
k:dated _ amount	aN?C
k:dated _ bill	.B]X
k:dated _ debit	aKV>
k:dated _ money	Y?MK
k:dated _ month	DK+q
k:dated _ not	FW=^
k:dated _ pay	7O[T
k:dated _ we	IM@a
k:dated _ you	T>D]
k:dated amount	BL<j
k:dated bill	3@Pa
k:dated by	4C]T
k:dated can	=YBT
k:dated cut	=IRZ
k:dated debit	~G5'
k:dated ends	aABE
k:dated ends debit	aM;F
k:dated form	9Eg;
k:dated lateby	<IFf
k:dated lateby pay	DLFa
k:dated leave	DLa?
k:dated money	6EbL
k:dated not	1JXT
k:dated notice	DL>i
k:dated owed	P5bA
k:dated pay	4CR^
k:dated please pay	MHc@
k:dated thanks	=OaC
k:dated we	9GXY
k:dated you	Z=8X
k:day	L@Ke
k:day _ already	]M8_
k:day _ amount	g?I=
k:day _ bill	eCII
k:day _ contract	JGe=
k:day _ debit	6K]N
k:day _ deliver	HI9g
k:day _ discount	M>_D
k:day _ form	BMaB
k:day _ from	VM:b
k:day _ guarantee	DIk3
k:day _ insurance	fH<C
k:day _ premium	_XA>
k:day _ starts	KKc<
k:day _ tell	=FNY
k:day _ visit	[Lb6
k:day _ you	6UaJ
k:day after	aE3_
k:day after bill	fI9F
k:day after received	JK?a
k:day after you	XO<Z
k:day already	:>I_
k:day amount money	=LaJ
k:day bill	=d@G
k:day bill not	G];U
k:day by	GJ6l
k:day cancel	J>n6
k:day cancel contract	LLd:
k:day contract	IKm2
k:day dated	@GQS
k:day dated bill	@GQR
k:day debit	bELE
k:day deliver	IK?a
k:day from	EEBd
k:day if	8?aK
k:day if you	BGe?
k:day lateby	GM6l
k:day money	R>6b
k:day month	OG^?
k:day must	HHk5
k:day must you	HHl5
k:day not	A6k@
k:day not pay	iD4S
k:day notice	IK<e
k:day paid	gKU3
k:day pay	1F?r
k:day pay you	<KbL
k:day period	V^C?
k:day please	]KQ8
k:day send	X@PJ
k:day we	DDg?
k:day you	a@ER
k:day you debit	<NL[
k:day you form	BMaB
k:day you from	MO@a
k:day you money	bN<V
k:day you not	GGbA
k:day you pay	TAW=
k:debit	aDVB
k:debit _ after	cG](
k:debit _ already	MJa?
k:debit _ amount	7FaR
k:debit _ apply	-;pA
k:debit _ before	PEa>
k:debit _ bill	PDc4
k:debit _ by	CQaF
k:debit _ can	UIr+
k:debit _ cancel	@SZF
k:debit _ contract	bH<R
k:debit _ day	YI@Q
k:debit _ discount	?K[K
k:debit _ ends	OaJ=
k:debit _ form	6IhF
k:debit _ from	?Ck<
k:debit _ instalment	dHAB
k:debit _ insurance	aDEH
k:debit _ itself	@KcA
k:debit _ money	UGa8
k:debit _ month	fFM7
k:debit _ must	@HiC
k:debit _ owed	NOf'
k:debit _ paid	I@aF
k:debit _ pay	aAW3
k:debit _ period	DLd<
k:debit _ permit	_IY1
k:debit _ please	HFi:
k:debit _ rent	PF[9
k:debit _ send	8Ir8
k:debit _ starts	GNaD
k:debit _ subscri	XK]:
k:debit _ tell	a<W'
k:debit _ valid	R:VI
k:debit _ within	EIr.
k:debit _ year	iGG6
k:debit _ you	UGi+
k:debit after	MZL6
k:debit after you	;[R3
k:debit already	^@:Y
k:debit already bill	iG7F
k:debit already send	:LhA
k:debit amount	EGp,
k:debit amount ends	AMa?
k:debit amount money	YKW8
k:debit amount owed	2Za=
k:debit amount pay	OHi+
k:debit amount you	aJDC
k:debit apply	>RVM
k:debit before	g;R7
k:debit before please	MNa?
k:debit bill paid	>McF
k:debit bill pay	bKF9
k:debit bill you	VKT8
k:debit by	MaS<
k:debit by you	YWI?
k:debit can	>VNT
k:debit can we	GNe9
k:debit cancel please	IIj<
k:debit cancel you	E>MY
k:debit closed	Kb:C
k:debit contract	cCa3
k:debit cut	?JVS
k:debit dated	aC:G
k:debit day	gHN,
k:debit day after	hJC3
k:debit day pay	;Mi4
k:debit day you	^PP?
k:debit deliver	=LOY
k:debit discount	DHl2
k:debit discount you	=Ii8
k:debit ends	XNe*
k:debit ends money	7KhN
k:debit ends not	CBf7
k:debit ends please	GLb?
k:debit ends we	EHn-
k:debit ends you	;LiP
k:debit form	FJd?
k:debit from	<=q>
k:debit from you	^9X2
k:debit goeson	RHb6
k:debit goeson not	HNj8
k:debit goeson please	^KP;
k:debit goeson you	?IaI
k:debit guarantee	:dN0
k:debit guarantee not	;3o4
k:debit if	LEaB
k:debit if pay	9Lk6
k:debit if you	@Lm;
k:debit instalment you	bMAK
k:debit insurance	CAaJ
k:debit insurance money	2Lo9
k:debit insurance you	VO[@
k:debit itself	Y?U>
k:debit itself money	,LV]
k:debit itself not	;:]U
k:debit lateby	fAY2
k:debit lateby day	aL=N
k:debit money	r;F<
k:debit money amount	;MT[
k:debit money apply	@Ig@
k:debit money debit	jNA:
k:debit money month	aM[7
k:debit money not	7@VX
k:debit money please	@L_L
k:debit money you	XIX0
k:debit month	lA<F
k:debit month not	VHW1
k:debit month you	aMEC
k:debit must	@Hl7
k:debit new	aEb/
k:debit new bill	7GnC
k:debit not	E4kK
k:debit not apply	3>jF
k:debit not before	9G^I
k:debit not cancel	LDh6
k:debit not must	:Ip<
k:debit not pay	y;.I
k:debit not we	MJo)
k:debit not you	Y@KP
k:debit notice cancel	La@D
k:debit notice paid	W@W:
k:debit owed	2>cW
k:debit owed money	@Kf:
k:debit owed you	AMbC
k:debit paid	yB32
k:debit pay	I:h>
k:debit pay by	?IaE
k:debit pay can	3KaK
k:debit pay discount	OOi6
k:debit pay itself	=LcG
k:debit pay money	jA8I
k:debit pay not	KEo6
k:debit pay owed	a@P<
k:debit pay you	?FSU
k:debit permit	W>BS
k:debit permit debit	IHd6
k:debit permit ends	OF]0
k:debit please	AC|%
k:debit please pay	:Gm;
k:debit please you	RIn*
k:debit premium	0AcS
k:debit received	<Iq/
k:debit refund	3Tq3
k:debit renew	jED4
k:debit rent	XE_"
k:debit send form	=Ik9
k:debit send not	cI@<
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
k:debit within	QKf/
k:debit within day	DNc>
k:debit year	XUa0
k:debit you	cCY5
k:debit you already	OLU=
k:debit you bill	OBd,
k:debit you day	SN8W
k:debit you from	aM>U
k:debit you insurance	aC=K
k:debit you money	7>mG
k:debit you month	pI90
k:debit you must	KHe9
k:debit you not	aGJB
k:debit you owed	RM[8
k:debit you pay	.HhI
k:debit you permit	^KQ6
k:debit you please	ZMR9
k:debit you rent	PF[9
k:debit you send	=JgA
k:debit you tell	b9N+
k:debit you valid	=@bN
k:deliver	=8Pk
k:deliver _ amount	?M^F
k:deliver _ by	EOAa
k:deliver _ money	;Ce>
k:deliver _ pay	5Aq4
k:deliver _ we	>_AO
k:deliver _ you	OKc6
k:deliver after	;?k@
k:deliver after pay	;Bo0
k:deliver bill	1ARd
k:deliver by	cI5G
k:deliver day	:KRW
k:deliver money	">kP
k:deliver not	WB=]
k:deliver paid	SF2a
k:deliver pay	,?lE
k:deliver received	5BfG
k:deliver we	IG7c
k:deliver you pay	JG_?
k:discount	7L[T
k:discount _ amount	?ZQB
k:discount _ apply	IEc<
k:discount _ bill	>MdB
k:discount _ money	9SX@
k:discount _ month	<@x.
k:discount _ not	E<eH
k:discount _ owed	<b<S
k:discount _ pay	BKEb
k:discount _ within	NOb=
k:discount _ year	2Fy'
k:discount _ you	89p4
k:discount already	7@aN
k:discount amount	7j@9
k:discount amount money	EXP7
k:discount apply	8kK/
k:discount bill	=?l2
k:discount by	QG:a
k:discount cancel	H7h@
k:discount debit	EBAa
k:discount free	GFf;
k:discount if	GHaB
k:discount money	A(mA
k:discount money bill	?Jk6
k:discount money month	BLbF
k:discount money year	CMi6
k:discount not	E<_J
k:discount pay	%/jP
k:discount pay within	NOb=
k:discount pay year	;Gj5
k:discount you	RRZ8
k:discount you amount	@aBD
k:dunning	H@Ha
k:dunning _ amount	P>UO
k:dunning _ can	JK=e
k:dunning _ not	FCAb
k:dunning _ pay	:=bE
k:dunning _ send	dM>?
k:dunning _ we	dE6K
k:dunning _ year	?KaG
k:dunning _ you	SSW:
k:dunning amount	YXL8
k:dunning can	4CaI
k:dunning dated	eH7>
k:dunning dated send	dM>?
k:dunning free	EDb>
k:dunning insurance you	]FQ6
k:dunning money	AH:j
k:dunning not	U3MZ
k:dunning premium	cFC=
k:dunning price	DNDa
k:dunning send	>bL8
k:dunning we	XG5_
k:dunning we you	_L9S
k:dunning you	RD2b
k:dunning you amount	UE=V
k:ends _ amount	Y[Q4
k:ends _ before	[L_:
k:ends _ can	[J@Y
k:ends _ contract	KM?b
k:ends _ debit	cBS4
k:ends _ ends	:Z]@
k:ends _ from	WHY9
k:ends _ insurance	R^<D
k:ends _ itself	nI9;
k:ends _ money	@DcB
k:ends _ must	KLi7
k:ends _ owed	=JDb
k:ends _ paid	9CVY
k:ends _ pay	FAi=
k:ends _ please	SZ?N
k:ends _ received	dPI;
k:ends _ rent	aNZ;
k:ends _ subscri	?Gg=
k:ends _ we	O@g7
k:ends _ you	F8h?
k:ends amount	OI^>
k:ends bill	;*kQ
k:ends by	CW>^
k:ends can	LI<c
k:ends can you	MJ>a
k:ends cancel	B4gK
k:ends cancel not	C8i=
k:ends contract	FH9e
k:ends dated	CH>e
k:ends day	>H?i
k:ends debit	kQ7D
k:ends debit itself	pK>.
k:ends debit not	=GM[
k:ends from	FI?c
k:ends if	MH0e
k:ends insurance	IF>^
k:ends lateby	=DTR
k:ends money	E;^J
k:ends money debit	cMD=
k:ends money not	<Df:
k:ends money pay	LOa>
k:ends month	H>XP
k:ends new	dH;?
k:ends not	9Dm?
k:ends not debit	CCa@
k:ends owed	?EWM
k:ends paid	9Lg=
k:ends pay	WBi,
k:ends pay money	JMa?
k:ends pay we	JMe:
k:ends permit	@JXT
k:ends please	a3V>
k:ends please not	l43F
k:ends please pay	:Kl<
k:ends premium	?aDL
k:ends premium not	L[>U
k:ends renew	3HfD
k:ends rent	cNE@
k:ends send	XH<U
k:ends subscri	Hf9?
k:ends subscri not	Hf9?
k:ends we	GDaL
k:ends we not	BFp-
k:ends year	FHbC
k:ends you amount	LFe;
k:ends you from	OJa<
k:ends you insurance	R^<D
k:ends you new	GX_8
k:ends you not	?]<a
k:ends you paid	@Dc@
k:ends you subscri	?Gg=
k:ends you we	ZAV;
k:first:after	@O8l
k:first:already	J7Fe
k:first:amount	EJ8m
k:first:apply	9+a]
k:first:before	>T@c
k:first:bill	CFJc
k:first:born	0=8z
k:first:by	CS+n
k:first:can	&<Mn
k:first:cancel	7^KF
k:first:closed	3H5r
k:first:confirm	'ZRP
k:first:contract	3LBh
k:first:cut	'PKe
k:first:dated	>C-v
k:first:day	D7;q
k:first:debit	D?Jh
k:first:deliver	@2@u
k:first:discount	5QQS
k:first:dunning	F95t
k:first:ends	(=Sk
k:first:form	@>>m
k:first:free	2RHZ
k:first:from	;H9s
k:first:guarantee	2_TM
k:first:if	<@Ml
k:first:instalment	G:Ci
k:first:insurance	=D>p
k:first:itself	Y7BW
k:first:lateby	7JCh
k:first:leave	A@UX
k:first:money	:H?u
k:first:month	779y
k:first:must	"6Kp
k:first:new	I<"{
k:first:not	0VIf
k:first:offer	(Y6[
k:first:owed	;8Ds
k:first:paid	^7-a
k:first:pay	J4Hn
k:first:period	A>5t
k:first:permit	,LDo
k:first:please	9G<s
k:first:premium	I?=k
k:first:received	Y7;^
k:first:refund	"aTW
k:first:renew	@M<e
k:first:rent	H90{
k:first:send	>EDh
k:first:starts	)IFp
k:first:subscri	IB;h
k:first:tell	3P>n
k:first:thanks	F8Jb
k:first:trial	.aJF
k:first:undefined	<G7w
k:first:unless	K84j
k:first:visit	/KCn
k:first:want	4AMg
k:first:we	DF;r
k:first:week	C;(r
k:first:within	FQ;d
k:first:year	.6Mj
k:first:you	DG@q
k:form	A:V_
k:form _ bill	CLdA
k:form _ debit	BFh9
k:form _ form	EJb@
k:form _ from	8J[V
k:form _ month	KMb;
k:form _ not	ECg@
k:form _ price	GLaB
k:form _ tell	^CZ4
k:form _ year	YEa7
k:form _ you	ZIX=
k:form apply	<HZV
k:form bill	_>EM
k:form by	CJ9j
k:form dated	8Jk5
k:form debit	>Hu*
k:form debit form	HKaD
k:form deliver	INa@
k:form owed	PK>a
k:form pay	cBO=
k:form send	DGh@
k:form send we	KNb>
k:form send you	BKo3
k:form valid	H@PX
k:form we	>Gq0
k:form we not	NKj4
k:form within	MK@a
k:form you	G?f@
k:form you tell	_CT8
k:free	,VNX
k:free _ bill	NaD>
k:free _ day	LJ;e
k:free _ money	DBp/
k:free _ owed	Dab0
k:free _ year	MKa@
k:free by day	LJ<c
k:free money	Ea=B
k:free not	HdV/
k:free not bill	NaD>
k:free trial	NJb>
k:from _ already	BK4l
k:from _ amount	[JQ=
k:from _ bill	/@aV
k:from _ can	UK8d
k:from _ contract	YH>S
k:from _ day	aFDI
k:from _ debit	8FAl
k:from _ ends	ELbI
k:from _ from	aKL9
k:from _ insurance	8<fJ
k:from _ itself	GHa=
k:from _ lateby	@CVS
k:from _ money	k5X+
k:from _ new	4Er;
k:from _ notice	eLE<
k:from _ pay	TH^8
k:from _ period	.GlI
k:from _ please	VDY>
k:from _ premium	7Si>
k:from _ refund	fC@=
k:from _ send	gI<E
k:from _ tell	WH9b
k:from _ we	aGZ7
k:from _ year	3CgB
k:from _ you	S>g:
k:from after	RM@[
k:from already	9HKf
k:from amount	2IiR
k:from bill	R0UN
k:from bill year	:Ff<
k:from bill you	CHaC
k:from by	L;h:
k:from by we	GLa@
k:from by you	aLAB
k:from dated bill	NMBa
k:from deliver	JM?_
k:from dunning	dI?@
k:from instalment	XKf7
k:from insurance	^DP:
k:from lateby	3D]U
k:from money	ZA2^
k:from money amount	SLZ<
k:from money pay	YKf7
k:from month	9>Y_
k:from new	.@oI
k:from new bill	5BaM
k:from new ends	8MhA
k:from new period	0Kp8
k:from not	P_<O
k:from not notice	eLH:
k:from not pay	8W]A
k:from owed	HK:e
k:from pay	8Qi;
k:from pay you	9Cn6
k:from period	6Dn7
k:from period money	@N_E
k:from please	JIk.
k:from please pay	CKaA
k:from premium	Q=_@
k:from received not	LKi7
k:from refund	aDP:
k:from refund you	eH9C
k:from rent	f>a2
k:from send	aE@B
k:from tell	FE;h
k:from we	O=TP
k:from we from	ENcI
k:from we please	JMaC
k:from we premium	8Hi=
k:from year new	HKe:
k:from you after	bNT:
k:from you before	^I<M
k:from you bill	<EWV
k:from you can	YL@[
k:from you contract	YH>S
k:from you debit	=J?i
k:from you from	gL;=
k:from you insurance	:=iD
k:from you itself	JI]:
k:from you lateby	@CVS
k:from you money	l?A9
k:from you new	0Hn@
k:from you not	aR>Q
k:from you paid	RIZ<
k:from you please	NDb8
k:from you refund	fC@=
k:from you send	gI<E
k:from you tell	]J>Z
k:from you we	aHV6
k:goeson _ already	dL;H
k:goeson _ bill	CJ@d
k:goeson _ can	L^@R
k:goeson _ if	MKa@
k:goeson _ insurance	?D>c
k:goeson _ itself	:MiA
k:goeson _ money	ZXN=
k:goeson _ not	EZ=a
k:goeson _ owed	[_6G
k:goeson _ paid	aIO;
k:goeson _ pay	H8RW
k:goeson _ please	EHg9
k:goeson _ premium	8IU[
k:goeson _ renew	aED@
k:goeson _ year	BFbE
k:goeson bill	=gH9
k:goeson by	LE=]
k:goeson debit	dACB
k:goeson deliver	eC7A
k:goeson from	9I>h
k:goeson insurance	T<OM
k:goeson itself	YK7Y
k:goeson lateby	aM8K
k:goeson money	Y[P2
k:goeson money owed	Ja<H
k:goeson month	bI<J
k:goeson new	dUI8
k:goeson not	P*jF
k:goeson not pay	A?eG
k:goeson not want	NOa@
k:goeson owed	29[U
k:goeson pay	GAd@
k:goeson pay you	CLd@
k:goeson please	WJV=
k:goeson received	=FcI
k:goeson we	H<RW
k:goeson we money	EDg7
k:goeson year	;G=f
k:goeson you	T<QN
k:goeson you insurance	?D>c
k:goeson you money	D^R6
k:goeson you not	<FN^
k:goeson you paid	WIS>
k:goeson you pay	L;Fa
k:goeson you we	_IM;
k:guarantee _ bill	GVS;
k:guarantee _ can	LK^=
k:guarantee _ contract	DJd;
k:guarantee _ day	OOa@
k:guarantee _ debit	RQP;
k:guarantee _ from	CGEa
k:guarantee _ if	I5^K
k:guarantee _ lateby	GDaE
k:guarantee _ money	DeH:
k:guarantee _ pay	W=X*
k:guarantee _ price	@g8<
k:guarantee _ send	@KRX
k:guarantee _ year	8HaR
k:guarantee _ you	_4UN
k:guarantee amount	T?OO
k:guarantee bill	LYS1
k:guarantee cut day	OOa@
k:guarantee debit	>h:;
k:guarantee discount	Bb:O
k:guarantee free	@h:6
k:guarantee if	JGaC
k:guarantee insurance	?JZX
k:guarantee money	H7o)
k:guarantee month	>=<i
k:guarantee not	OaW"
k:guarantee not bill	3XV=
k:guarantee not can	LK^=
k:guarantee not debit	RQP;
k:guarantee not if	>;eD
k:guarantee not lateby	GDaE
k:guarantee not price	Fa?D
k:guarantee not you	f6V<
k:guarantee period	Y?R8
k:guarantee year	98.s
k:guarantee you pay	a?Q+
k:guarantee you send	@KRX
k:if _ after	DFdA
k:if _ already	,Os?
k:if _ apply	1Jj@
k:if _ before	=XOR
k:if _ bill	<E^O
k:if _ can	LJ8f
k:if _ dated	AK:i
k:if _ day	gAJD
k:if _ debit	?Dy*
k:if _ deliver	6LcQ
k:if _ dunning	QJ=^
k:if _ ends	YD_6
k:if _ goeson	N=eD
k:if _ guarantee	bH=M
k:if _ instalment	3DjE
k:if _ lateby	AGcC
k:if _ leave	ZM;S
k:if _ money	UD@]
k:if _ month	SE2h
k:if _ must	?KQW
k:if _ new	WEe/
k:if _ not	DO,t
k:if _ owed	J@Cd
k:if _ paid	">a^
k:if _ pay	+?_W
k:if _ period	JM@a
k:if _ premium	I?YL
k:if _ received	Wa?M
k:if _ refund	HAo&
k:if _ subscri	=IaP
k:if _ tell	C>@f
k:if _ we	OBaF
k:if _ within	KM?a
k:if _ you	b?OC
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	I]8[
k:if already paid	"?jQ
k:if already pay	?Jg@
k:if amount	J:N]
k:if amount you	U@WF
k:if before	B>[P
k:if bill	':~4
k:if bill already	0Ct6
k:if bill debit	;MeH
k:if by	9D;m
k:if by day	NO>b
k:if by ends	JNa?
k:if can	?@La
k:if cancel	5>cJ
k:if cancel after	MKc=
k:if closed	IA:f
k:if confirm	B;cC
k:if confirm you	B;d?
k:if cut	C_Q;
k:if cut you	FSX<
k:if debit	a>V?
k:if debit bill	;HVW
k:if debit day	:NfG
k:if debit money	hN<>
k:if debit not	@M^O
k:if debit pay	OOi6
k:if debit we	[N?R
k:if debit you	aEFD
k:if discount	a=V0
k:if discount you	_@Q7
k:if dunning	aJ<K
k:if goeson	CLBa
k:if instalment	CH;c
k:if lateby	iFF;
k:if lateby day	^MT8
k:if money already	XJd7
k:if month	kB(S
k:if must we	NOc<
k:if not	<U+u
k:if not by	EJGa
k:if not paid	GJ5j
k:if not pay	44Bh
k:if not received	C_:U
k:if not we	FF?b
k:if owed you	dK@<
k:if paid	:EGc
k:if paid before	KKAa
k:if paid by	GMCa
k:if pay	"HmS
k:if pay already	:ChA
k:if pay not	HG:g
k:if pay we	INg5
k:if pay you	61gH
k:if premium	=DPX
k:if premium paid	FLd<
k:if received	7<=m
k:if refund	9;SZ
k:if renew	T@9a
k:if renew if	cMFA
k:if renew you	GK_@
k:if send	>@z'
k:if send pay	IAm3
k:if tell	B<@e
k:if unless	VM[:
k:if we	@CBk
k:if we you	XK@V
k:if within	IGaA
k:if within day	MMa@
k:if year	S=KT
k:if you already	&;bT
k:if you apply	>McB
k:if you by	MN>c
k:if you can	MM=d
k:if you day	_KU=
k:if you debit	LEc:
k:if you ends	@KaG
k:if you instalment	CDcD
k:if you lateby	JN<d
k:if you new	aLL@
k:if you owed	L@VN
k:if you paid	:?TV
k:if you pay	,LaL
k:if you please	LK<a
k:if you received	aHID
k:if you refund	HAo&
k:if you renew	^OS?
k:if you subscri	>MXR
k:instalment	I>WW
k:instalment _ after	oF79
k:instalment _ amount	e=N4
k:instalment _ before	HJbA
k:instalment _ by	OaHB
k:instalment _ can	XLb5
k:instalment _ debit	iJB3
k:instalment _ from	GJh6
k:instalment _ if	UBb8
k:instalment _ instalment	PEa<
k:instalment _ itself	gL?>
k:instalment _ new	fK=<
k:instalment _ not	TG<a
k:instalment _ paid	1_TK
k:instalment _ pay	DAu'
k:instalment _ premium	;KaI
k:instalment _ year	@ISW
k:instalment _ you	TDa8
k:instalment already	+AgJ
k:instalment already ends	JEcB
k:instalment amount	a3X"
k:instalment apply	A<ZO
k:instalment bill	X>9Z
k:instalment by	cJ^7
k:instalment can	9IIh
k:instalment cancel	5Yq'
k:instalment cancel amount	I;i<
k:instalment day	bH6G
k:instalment debit	jHR+
k:instalment debit itself	aNEA
k:instalment debit month	bMF;
k:instalment debit you	fM:E
k:instalment ends	e<Z2
k:instalment from	fJO3
k:instalment from you	^KX4
k:instalment goeson	BFbF
k:instalment if	>GYR
k:instalment if pay	@Lj6
k:instalment itself	cNAA
k:instalment leave	VOf6
k:instalment leave you	WOY@
k:instalment money	DAIg
k:instalment money amount	gLD:
k:instalment money by	GO?d
k:instalment money month	JM?]
k:instalment money owed	JM>b
k:instalment month	OM:_
k:instalment new	?OeE
k:instalment not from	@Ld>
k:instalment not paid	Ja:U
k:instalment not you	1DjL
k:instalment notice	?a5I
k:instalment owed	/@YZ
k:instalment paid	UDb1
k:instalment paid instalment	RLc3
k:instalment paid money	FNc<
k:instalment paid you	MJa8
k:instalment pay	M=ZF
k:instalment pay you	INg8
k:instalment please pay	FId@
k:instalment premium	FF@_
k:instalment received	+AdN
k:instalment received money	5IXS
k:instalment received pay	RIc.
k:instalment received you	@KQT
k:instalment tell	:C^N
k:instalment we	fH7L
k:instalment year	AGg=
k:instalment you	W>Y?
k:instalment you can	[NP>
k:instalment you new	fK=<
k:instalment you paid	7IfE
k:instalment you pay	ZJ<V
k:instalment you we	cL^0
k:insurance	MBFb
k:insurance _ already	UGX7
k:insurance _ amount	QCc.
k:insurance _ by	4Ks3
k:insurance _ debit	dFX%
k:insurance _ ends	?LDe
k:insurance _ from	Kb>A
k:insurance _ if	CEaH
k:insurance _ insurance	]FS:
k:insurance _ money	6FfG
k:insurance _ must	N^:[
k:insurance _ not	d-RB
k:insurance _ owed	SDa=
k:insurance _ pay	QUZ8
k:insurance _ please	JOq0
k:insurance _ premium	Fk?;
k:insurance _ refund	>El?
k:insurance _ renew	=L8k
k:insurance _ send	MD6g
k:insurance _ tell	<FeF
k:insurance _ we	e@3N
k:insurance _ year	ILaF
k:insurance _ you	]AY9
k:insurance already	PG5a
k:insurance already we	SK8X
k:insurance amount	e8L=
k:insurance apply	F^@L
k:insurance apply premium	Ma?D
k:insurance before	C8aO
k:insurance bill	pLK"
k:insurance bill paid	eM8I
k:insurance bill you	;BfG
k:insurance by	m=FA
k:insurance by not	eHD7
k:insurance by pay	aKT8
k:insurance by you	^@W0
k:insurance can refund	LN]@
k:insurance cancel	Aa_1
k:insurance cancel from	Lc>?
k:insurance cancel if	NMd<
k:insurance cancel pay	LHn+
k:insurance cancel premium	GaH;
k:insurance dated	A][9
k:insurance dunning	>JYP
k:insurance ends	;GN^
k:insurance from	;]HP
k:insurance if renew	>L8j
k:insurance instalment	]H@M
k:insurance itself	9GIe
k:insurance leave	SK?U
k:insurance money	8Bw6
k:insurance money debit	[JR8
k:insurance money pay	CGe>
k:insurance money please	JOq0
k:insurance money you	XJT9
k:insurance not	>L^M
k:insurance not owed	BDe;
k:insurance not pay	3?Z_
k:insurance owed money	KOe;
k:insurance paid amount	YLW2
k:insurance paid bill	qH/<
k:insurance paid by	:NdB
k:insurance paid debit	RM[8
k:insurance paid money	4KbF
k:insurance paid you	BMm*
k:insurance pay	X<^:
k:insurance pay bill	DCg&
k:insurance pay we	aD;J
k:insurance pay you	NH^4
k:insurance please pay	FLe;
k:insurance premium	Aa,Y
k:insurance premium pay	Qe92
k:insurance price	[A<Q
k:insurance refund	B=I^
k:insurance refund you	VEX9
k:insurance renew	9D6m
k:insurance tell	JO@a
k:insurance we not	=Me<
k:insurance we paid	AOe;
k:insurance we pay	gIA=
k:insurance you	L>SV
k:insurance you debit	LKa8
k:insurance you insurance	aI=E
k:insurance you not	l=@B
k:insurance you refund	+HlG
k:itself	a?MN
k:itself _ amount	GLl2
k:itself _ before	II>a
k:itself _ by	<MZS
k:itself _ debit	gK;A
k:itself _ ends	WO@Y
k:itself _ from	XNO?
k:itself _ money	JIe<
k:itself _ paid	DLe5
k:itself _ permit	fM8C
k:itself _ send	aJU3
k:itself _ tell	bM?F
k:itself _ we	;DLa
k:itself _ year	HLaE
k:itself bill	?IaI
k:itself by	KO<c
k:itself can	DNaD
k:itself debit amount	9Mp3
k:itself debit money	JJf4
k:itself debit not	UHR4
k:itself debit we	>DH]
k:itself ends	cD9D
k:itself insurance	HM=c
k:itself must	GLc7
k:itself not	81kL
k:itself not pay	fC<?
k:itself not you	?IJ[
k:itself owed	cMP9
k:itself paid	dK=B
k:itself pay	SAn"
k:itself pay bill	>KeB
k:itself pay permit	fM8C
k:itself please	]FR7
k:itself renew	aF7L
k:itself tell	iK6C
k:itself you debit	aM@J
k:last:after	EL,s
k:last:already	=@=u
k:last:amount	3T;n
k:last:before	5<@|
k:last:bill	1ODl
k:last:born	48=w
k:last:by	?G>q
k:last:can	7RFb
k:last:cancel	7V.l
k:last:closed	2KBk
k:last:confirm	X6>^
k:last:contract	B7Di
k:last:cut	G5-|
k:last:dated	<IGh
k:last:day	D<Dn
k:last:debit	YE6b
k:last:deliver	O9Ai
k:last:discount	F5;n
k:last:dunning	12Ql
k:last:ends	9MGd
k:last:form	>;Cl
k:last:free	*Q;e
k:last:from	M@0p
k:last:goeson	LI;c
k:last:guarantee	C?He
k:last:if	6J@o
k:last:instalment	6>Eq
k:last:insurance	G<*v
k:last:itself	X8;c
k:last:lateby	P9-p
k:last:leave	:2?u
k:last:money	8I^[
k:last:month	ID=j
k:last:must	OC@b
k:last:new	.R7t
k:last:not	3JAv
k:last:notice	;8Qa
k:last:offer	FU'Z
k:last:owed	:?W^
k:last:paid	V6;b
k:last:pay	CCJe
k:last:period	J:4s
k:last:permit	E9Gb
k:last:please	BT:f
k:last:premium	"IKp
k:last:price	0VMX
k:last:received	H0.{
k:last:refund	J@1r
k:last:renew	GG4g
k:last:rent	:6Ko
k:last:send	@S8f
k:last:starts	"DTs
k:last:subscri	:81{
k:last:tell	AC<q
k:last:thanks	T5MQ
k:last:trial	*j"Q
k:last:undefined	<G7w
k:last:unless	:BO]
k:last:visit	?98u
k:last:want	22Jh
k:last:we	BP5k
k:last:week	%9=x
k:last:within	./Pm
k:last:year	<5Cr
k:last:you	IE;r
k:lateby	9ATd
k:lateby _ already	HIBa
k:lateby _ amount	XD^<
k:lateby _ before	E?Fa
k:lateby _ bill	a@S<
k:lateby _ can	MMAa
k:lateby _ closed	DJn3
k:lateby _ cut	KL=d
k:lateby _ day	GHd=
k:lateby _ ends	>J?f
k:lateby _ from	V?>]
k:lateby _ instalment	FLl4
k:lateby _ money	+@t?
k:lateby _ not	>JhA
k:lateby _ paid	(DhJ
k:lateby _ pay	<CEh
k:lateby _ price	GJ>b
k:lateby _ received	/IaJ
k:lateby _ rent	LIj2
k:lateby _ tell	JG<e
k:lateby _ thanks	9Er0
k:lateby _ we	Pk>9
k:lateby _ you	]S#c
k:lateby amount	A<_K
k:lateby apply	NN@a
k:lateby bill	1(rL
k:lateby bill if	LHe;
k:lateby bill money	DJh>
k:lateby bill not	*.x7
k:lateby bill paid	)CbQ
k:lateby bill thanks	:Kh>
k:lateby by	DL<i
k:lateby dated	@H;j
k:lateby dated pay	JLBa
k:lateby day before	MOb>
k:lateby day pay	AH7k
k:lateby day you	_IX6
k:lateby ends	>FdG
k:lateby money	BeBE
k:lateby money you	?aHJ
k:lateby month	DEj@
k:lateby month cancel	NNb>
k:lateby month owed	VMZ?
k:lateby month rent	LHf6
k:lateby not we	=aCI
k:lateby owed before	JC5k
k:lateby owed send	OOh9
k:lateby paid	,EaM
k:lateby pay	'=Mi
k:lateby pay closed	DLj6
k:lateby pay money	'Hu5
k:lateby pay received	5JdE
k:lateby pay we	^L?K
k:lateby pay you	IN>c
k:lateby period	2;q8
k:lateby period pay	JFl2
k:lateby please	E@o4
k:lateby premium	TRV?
k:lateby premium pay	IFdA
k:lateby received pay	>Og:
k:lateby rent	;Am;
k:lateby tell	:2[I
k:lateby thanks	KN;e
k:lateby visit	Bf:>
k:lateby we	UZ4R
k:lateby within	IIa?
k:lateby year	=DFc
k:lateby year money	KM>c
k:lateby you	Z;BU
k:lateby you bill	a@V6
k:leave	P>PT
k:leave _ bill	^HP>
k:leave _ by	cDa2
k:leave _ day	GLb>
k:leave _ form	6GiB
k:leave _ not	<=>h
k:leave _ pay	3Dz-
k:leave _ we	JK>b
k:leave _ you	LAaA
k:leave amount	:Nf>
k:leave can	]M<J
k:leave ends	@GCb
k:leave form	fFB>
k:leave from	cFW3
k:leave money	1BbP
k:leave money pay	DHn2
k:leave money you	:JZP
k:leave not	%AnI
k:leave not form	6GiB
k:leave owed	h>=B
k:leave pay	=j2S
k:leave premium	>Ai8
k:leave tell	HI@a
k:leave we	9:j?
k:leave you by	^HV+
k:money _ after	;J]M
k:money _ already	ZG8P
k:money _ amount	k6W0
k:money _ apply	XL_>
k:money _ before	BJBg
k:money _ bill	a>[-
k:money _ by	OJ;f
k:money _ closed	fM9C
k:money _ debit	^KT;
k:money _ deliver	7M[N
k:money _ discount	MJa@
k:money _ dunning	_c96
k:money _ ends	eR,H
k:money _ from	cDW6
k:money _ guarantee	?LVU
k:money _ insurance	>@@g
k:money _ itself	]N;R
k:money _ leave	VL<X
k:money _ money	FEdD
k:money _ month	jDC>
k:money _ must	=Jk<
k:money _ new	hD^)
k:money _ not	MX<]
k:money _ paid	US4d
k:money _ period	Q3aB
k:money _ permit	aI<H
k:money _ please	X?YD
k:money _ received	:@*u
k:money _ refund	UKU;
k:money _ renew	aNL@
k:money _ send	CQi?
k:money _ tell	nC0?
k:money already	V;i,
k:money already amount	:8k=
k:money already bill	=KaG
k:money already month	UJ_1
k:money already pay	5IkC
k:money already you	cMN9
k:money amount after	:Md@
k:money amount owed	ZX9Q
k:money amount pay	-FaX
k:money amount we	JJ9b
k:money amount you	@NdA
k:money apply	6>gG
k:money apply amount	IIaA
k:money before	P>MV
k:money bill money	.bR1
k:money bill not	ZG@W
k:money by owed	aMDA
k:money by pay	HNAb
k:money by we	ELaA
k:money cancel	P8VU
k:money cancel bill	XHO>
k:money closed money	LHd,
k:money dated	_J<J
k:money debit	dM,N
k:money debit ends	kIA3
k:money debit money	9IZa
k:money debit not	[I;K
k:money debit refund	KVa=
k:money deliver	/EU^
k:money deliver money	FN@a
k:money discount	@IUT
k:money dunning	FLDa
k:money ends	[E3W
k:money ends you	jJ@9
k:money form	WL:]
k:money from	dDQ<
k:money from we	hI>:
k:money from you	ZH?R
k:money goeson	BJ;f
k:money if	hH,T
k:money if not	LG?c
k:money if pay	CL6l
k:money if you	hJ8E
k:money instalment money	7M^V
k:money insurance	GC;g
k:money itself	AJBc
k:money itself debit	@JBd
k:money lateby	>J?k
k:money lateby money	HKCa
k:money leave	jFT2
k:money leave money	@Fg?
k:money leave you	mJ?8
k:money month	gQN5
k:money month lateby	DNEa
k:money month not	Rb2A
k:money month pay	4LjB
k:money month you	TMa8
k:money must	4IbN
k:money must pay	<KN]
k:money new	O3YN
k:money new amount	9Ij<
k:money new debit	aNDA
k:money new money	<KXQ
k:money not	:q@I
k:money not amount	^?;S
k:money not debit	:SZM
k:money not dunning	JeB8
k:money not from	<IcC
k:money not if	LaAE
k:money not owed	E]<R
k:money not paid	@a9]
k:money not pay	JXS>
k:money not received	IH=d
k:money not we	KL@a
k:money not you	AZc.
k:money notice	BM@e
k:money owed amount	<K8n
k:money owed by	EK5o
k:money owed debit	Y^=B
k:money owed insurance	EMaB
k:money owed money	_GP>
k:money owed not	DIGa
k:money owed pay	ENIa
k:money paid amount	iIH6
k:money paid money	OEa=
k:money paid pay	bOH<
k:money paid thanks	BOCa
k:money pay amount	aJZ8
k:money pay by	;HXR
k:money pay day	JOBa
k:money pay debit	SL:Y
k:money pay lateby	KNCa
k:money pay not	TbCA
k:money pay period	S3^8
k:money pay received	;L?i
k:money period	>KJ[
k:money permit	]H:M
k:money permit you	bMA@
k:money please	6YVL
k:money please by	IL=d
k:money please pay	?GPZ
k:money please send	HGk4
k:money please you	<]RD
k:money premium	=;gE
k:money premium money	>>u,
k:money price	QJ:a
k:money price money	GJ>c
k:money received	N;YH
k:money received money	V:].
k:money received thanks	6OfK
k:money received you	;JaQ
k:money refund	]6DP
k:money refund you	?K[R
k:money rent	:Bi?
k:money rent money	1Cn:
k:money send after	FNf:
k:money send owed	6J]I
k:money send we	bJ=B
k:money starts	:NDi
k:money subscri	<HAg
k:money tell	aM5O
k:money thanks	VGX?
k:money thanks you	=L?e
k:money visit	<A@g
k:money we	QcAF
k:money we by	KLDa
k:money we from	eG=?
k:money we lateby	IN>d
k:money we not	<FWV
k:money we pay	aJ9W
k:money we send	>XRQ
k:money we you	dHBG
k:money week	]HX:
k:money week by	fL<=
k:money within	?GQZ
k:money year	eFQ;
k:money year debit	hJ?;
k:money year you	_NS6
k:money you	dAP@
k:money you amount	lDB/
k:money you bill	JJc:
k:money you by	IMAa
k:money you debit	VA]?
k:money you from	nN?2
k:money you if	^G>K
k:money you insurance	<M8j
k:money you lateby	;Oe?
k:money you money	"EZh
k:money you month	aLBB
k:money you must	?Lg=
k:money you new	RHk/
k:money you not	<KX]
k:money you paid	vF.:
k:money you permit	gJD=
k:money you please	V?c:
k:money you refund	V>T5
k:money you tell	gC6F
k:month	S@Cc
k:month _ already	?HaN
k:month _ amount	^GL>
k:month _ before	dB;C
k:month _ by	ZM<U
k:month _ can	HJ;f
k:month _ cancel	LM;d
k:month _ contract	NO?a
k:month _ dated	ZN?N
k:month _ day	RM@]
k:month _ form	aLDD
k:month _ from	WJe5
k:month _ money	X<PK
k:month _ new	aMJA
k:month _ owed	HDh@
k:month _ paid	BJ=b
k:month _ pay	[>]:
k:month after	DF@f
k:month already	]E9V
k:month amount	ELGa
k:month before	KE>c
k:month bill	7CO]
k:month by	>KNc
k:month by owed	DNb@
k:month closed	C6Ma
k:month ends	ID.m
k:month free	EJd>
k:month goeson	ZH<O
k:month if not	OM>b
k:month instalment	WJ@W
k:month itself	eL]&
k:month lateby	a@X>
k:month money	U8SI
k:month money pay	WJc8
k:month money you	XN>M
k:month new	dJ:E
k:month not	TL?Z
k:month not debit	=GRW
k:month not pay	iGCA
k:month not you	:bVA
k:month notice	<GN[
k:month owed we	VMZ?
k:month paid	XKR<
k:month pay	'DnP
k:month pay debit	VLW2
k:month pay money	>JDc
k:month please pay	AMaH
k:month premium	V?OK
k:month premium money	aA@O
k:month price	CEAa
k:month rent	QHc8
k:month send	];8S
k:month subscri	9K^Q
k:month tell	SJ?[
k:month we	aT8D
k:month we before	dC?>
k:month within	HGb>
k:month you amount	LM^8
k:month you bill	ZIV@
k:month you form	aML>
k:month you premium	YES@
k:must _ before	AIm6
k:must _ bill	5XVP
k:must _ by	=IMd
k:must _ debit	bK<P
k:must _ ends	LPh8
k:must _ instalment	JLg9
k:must _ money	<AcI
k:must _ month	>Kg;
k:must _ not	]=CY
k:must _ paid	>LQZ
k:must _ please	?KbA
k:must _ premium	B@aF
k:must _ week	IMf9
k:must _ within	HH9f
k:must _ year	6A]M
k:must _ you	<JVX
k:must amount	;LaO
k:must amount pay	@Ng;
k:must before not	aCZ8
k:must by	?H2s
k:must cancel	:FQ[
k:must money	Y7FV
k:must month	;b@V
k:must not	lR.7
k:must not pay	fKA7
k:must paid	3@nB
k:must paid before	FNa?
k:must paid by	?J)x
k:must paid not	LMEa
k:must pay	FAm;
k:must pay bill	<Hi7
k:must pay by	CIe=
k:must pay money	=@x*
k:must pay not	g@:M
k:must pay owed	ZM>Y
k:must pay we	IOCa
k:must pay you	9SRT
k:must price	BFf<
k:must refund	C@RT
k:must tell we	_M[9
k:must tell within	NL?_
k:must unless	?Kb@
k:must unless please	?Kc?
k:must we	6DEh
k:must within	=D_H
k:must within week	LMh7
k:must you	6=ZY
k:new _ already	bH;N
k:new _ amount	TYN=
k:new _ before	]G@M
k:new _ can	BQDa
k:new _ debit	mBS*
k:new _ ends	fI:B
k:new _ if	NCf:
k:new _ instalment	SL@X
k:new _ leave	fMK:
k:new _ money	Z9[D
k:new _ month	:F_H
k:new _ must	@IVX
k:new _ not	5i<M
k:new _ owed	Z5^>
k:new _ paid	=KN[
k:new _ pay	FT]>
k:new _ please	:aMP
k:new _ starts	eKI<
k:new _ tell	@BPY
k:new _ year	LHe;
k:new amount	L-n=
k:new amount money	:7r9
k:new amount owed	BNn0
k:new amount pay	A=k6
k:new bill	AeX1
k:new bill money	UNa;
k:new bill not	Fg;H
k:new bill paid	>KNZ
k:new bill please	E^K?
k:new bill we	ELaH
k:new bill you	1TXX
k:new dated	3;bF
k:new day	aQ<L
k:new debit	~A%&
k:new debit money	nME1
k:new ends	Q@QJ
k:new from	IFb?
k:new goeson	BCCa
k:new if	SE:Z
k:new instalment	H@aL
k:new instalment money	TK7W
k:new instalment not	EKa@
k:new instalment pay	<IfA
k:new lateby	<L@h
k:new money	e2RA
k:new month	.CXa
k:new not pay	8a[;
k:new owed	WAc9
k:new owed starts	]LK@
k:new pay	D3La
k:new pay money	:@T_
k:new pay owed	AHAb
k:new period	-FiO
k:new permit	7G>j
k:new premium	XCZ?
k:new price	cA4G
k:new price from	@FAd
k:new refund	eD=A
k:new renew	cM>@
k:new rent	TD]@
k:new tell	JDaA
k:new visit	4V5b
k:new visit you	=DCd
k:new we	=ZKT
k:new we you	AMbD
k:new year	AJCd
k:new year money	OL>a
k:new you	YL=V
k:new you pay	7LAc
k:not	<VYQ
k:not _ already	;JfD
k:not _ amount	lKC9
k:not _ before	G4fI
k:not _ bill	;PaE
k:not _ by	">eX
k:not _ can	D=aK
k:not _ cancel	B;bO
k:not _ closed	DG?b
k:not _ contract	IL=b
k:not _ cut	BG6i
k:not _ dated	;Ag@
k:not _ day	>@_M
k:not _ debit	I/gG
k:not _ discount	6=p;
k:not _ dunning	>FSV
k:not _ form	I@PV
k:not _ from	3=hT
k:not _ goeson	QJa?
k:not _ guarantee	3jH9
k:not _ if	G;QZ
k:not _ instalment	SUa/
k:not _ insurance	W9h(
k:not _ itself	a9KM
k:not _ lateby	<<eE
k:not _ leave	>KYW
k:not _ money	CIdB
k:not _ month	?;n:
k:not _ must	cT>5
k:not _ new	3fEP
k:not _ not	TM<W
k:not _ notice	Rb>E
k:not _ owed	dW8@
k:not _ paid	&.oS
k:not _ pay	K[R;
k:not _ period	BR_>
k:not _ permit	2AcW
k:not _ please	*HnA
k:not _ premium	)/~=
k:not _ price	>Za0
k:not _ received	;?V^
k:not _ refund	a8<c
k:not _ renew	DBCa
k:not _ rent	.<r=
k:not _ starts	MIa=
k:not _ subscri	G;hA
k:not _ tell	HV>]
k:not _ valid	@3bS
k:not _ visit	E]R?
k:not _ within	9@l>
k:not _ year	;W[C
k:not _ you	4NjI
k:not already	X7KX
k:not already not	?WHU
k:not already pay	K4gL
k:not amount	TWR<
k:not amount debit	iI8C
k:not amount owed	fQ6)
k:not amount pay	ZVL=
k:not amount you	0@fO
k:not apply	Tc5I
k:not apply money	W=f5
k:not apply pay	^m"8
k:not apply you	@@[O
k:not before	=EZR
k:not before paid	8FeJ
k:not before we	FCaE
k:not before you	NW_-
k:not bill	9qP)
k:not bill already	6:jB
k:not bill not	LH;]
k:not bill pay	6CaK
k:not bill we	GFc;
k:not bill year	4Fm6
k:not bill you	VZO%
k:not by	1@Y]
k:not by day	KLd<
k:not by paid	=JBb
k:not by pay	I]Q=
k:not by we	EG>c
k:not by you	HDi<
k:not can	'4cV
k:not can cancel	I8m6
k:not can debit	@JYP
k:not can not	@HH^
k:not can you	8E^L
k:not cancel	>"sU
k:not cancel money	NIa@
k:not cancel owed	GFd@
k:not cancel premium	NJd;
k:not closed	jS70
k:not confirm	=@hE
k:not contract	8jN>
k:not contract cancel	LaCK
k:not contract not	M[>Z
k:not cut	S7TR
k:not cut pay	DAdD
k:not cut you	KFaD
k:not dated	.QYP
k:not day	:>_P
k:not debit	"V|@
k:not debit amount	CIbD
k:not debit bill	9AU[
k:not debit can	KKi4
k:not debit guarantee	Ik43
k:not debit itself	U>KU
k:not debit money	??S[
k:not debit must	FLa@
k:not debit pay	87QZ
k:not debit please	HGbD
k:not debit send	CDf;
k:not debit tell	;>iH
k:not debit we	@IYO
k:not deliver	na,2
k:not discount	29aN
k:not dunning	AY6R
k:not ends	3?>n
k:not ends you	>EGa
k:not form	89XZ
k:not form bill	BEcE
k:not form valid	H@PX
k:not form we	NJe:
k:not free	MJ>[
k:not from	:8eL
k:not from new	BIg8
k:not from pay	<A[P
k:not from please	DJs/
k:not from you	7>[R
k:not goeson debit	aM>N
k:not goeson money	Fe<?
k:not goeson pay	>DQW
k:not goeson you	<VRN
k:not guarantee	,@eP
k:not guarantee you	DJd;
k:not if	"aYM
k:not if already	C^S9
k:not if bill	E<h;
k:not if can	L@n1
k:not if cancel	I9r)
k:not if debit	"4tT
k:not if discount	6=p;
k:not if must	JZV;
k:not if not	<YX4
k:not if pay	AaLD
k:not if refund	K??c
k:not if you	9i6R
k:not instalment	10v7
k:not instalment pay	6>u1
k:not insurance	"KdP
k:not insurance amount	GMg7
k:not insurance by	*DaJ
k:not insurance pay	CIf6
k:not itself	"3]h
k:not itself debit	%EcV
k:not itself you	6>[Y
k:not lateby	=O^H
k:not lateby bill	MCc:
k:not lateby rent	B@f>
k:not leave	7CMa
k:not leave you	>Lc@
k:not money	)Tt1
k:not money from	;MW[
k:not money owed	=GaF
k:not money pay	A;YO
k:not money you	YAd1
k:not month	;AU[
k:not must	mQ67
k:not must not	UVG?
k:not must pay	jU7>
k:not must send	aKEE
k:not must tell	fMB9
k:not new	<:Ie
k:not notice	a7Eb
k:not owed	np(.
k:not owed bill	@D[P
k:not owed dated	CJm3
k:not owed from	XE:^
k:not owed please	FMc>
k:not owed you	SH=]
k:not paid	";~F
k:not paid cut	LL>a
k:not paid day	=F^I
k:not paid money	bA:W
k:not paid not	;AWU
k:not paid please	>GI[
k:not paid you	BD@h
k:not pay	gn5,
k:not pay amount	fNAA
k:not pay before	=>bI
k:not pay by	09mF
k:not pay day	GIaB
k:not pay debit	}4.'
k:not pay from	2Eq>
k:not pay if	N<3e
k:not pay instalment	>DSU
k:not pay itself	cH@A
k:not pay lateby	BCf:
k:not pay money	9>R]
k:not pay month	H=e9
k:not pay must	]W,K
k:not pay new	Hj99
k:not pay not	N>+k
k:not pay owed	Mi5F
k:not pay please	<HfC
k:not pay premium	GHc<
k:not pay received	.;o6
k:not pay rent	:JdD
k:not pay tell	Ma>I
k:not pay we	cF:R
k:not pay within	EFf<
k:not pay you	E?cG
k:not please	1NYN
k:not please pay	3=q=
k:not please send	KLh6
k:not please you	=d=S
k:not premium	1t/F
k:not premium owed	Do:+
k:not premium you	<FdD
k:not price	LmI/
k:not price before	Y>a7
k:not received	%GbU
k:not received money	8Dl6
k:not received month	JLh5
k:not received new	HaA@
k:not received not	GaG>
k:not received you	2AbJ
k:not refund	?)^]
k:not refund cancel	F?i-
k:not refund you	IBf:
k:not renew by	<JUU
k:not renew you	@Lf?
k:not rent	8:eM
k:not send	S-YO
k:not send not	?<n-
k:not send owed	CJi7
k:not send pay	iH1T
k:not send we	YLR6
k:not send you	_<d+
k:not subscri	@=_T
k:not subscri you	KBaC
k:not tell	?%eW
k:not tell if	?9XV
k:not tell you	JIg8
k:not thanks	hC:I
k:not valid bill	Hg8A
k:not valid not	D]M<
k:not valid pay	^c<(
k:not valid you	C^=R
k:not visit money	IEd:
k:not want you	KMe<
k:not we amount	oB-;
k:not we bill	5ZRN
k:not we debit	BEe8
k:not we money	)Ev:
k:not we must	dN@&
k:not we not	8aIM
k:not we pay	+8gP
k:not we tell	L]?L
k:not we you	E9aP
k:not within	-=He
k:not within you	:NTW
k:not year	P]=T
k:not year bill	@j@8
k:not year we	:Hk5
k:not you amount	M=c?
k:not you before	@<aL
k:not you bill	D?UZ
k:not you cancel	LE?a
k:not you cut	DJ?b
k:not you day	GJg9
k:not you ends	Ec=L
k:not you from	HG?]
k:not you instalment	Q=e2
k:not you insurance	e7M;
k:not you must	@Al=
k:not you new	>BR[
k:not you owed	97ZX
k:not you pay	LaL@
k:not you permit	;G_S
k:not you please	9?r3
k:not you premium	.7~0
k:not you tell	=ZRP
k:not you visit	>^FK
k:not you we	QZX*
k:not you within	?If6
k:not you year	I_:P
k:notice	=HIa
k:notice _ bill	@GVU
k:notice _ insurance	IGCa
k:notice _ money	eE8?
k:notice _ not	HX6_
k:notice _ pay	>a>K
k:notice _ year	JMc@
k:notice by	@da7
k:notice can	HG@a
k:notice cancel not	MT?[
k:notice cancel you	N^F@
k:notice cut	GH@a
k:notice debit	b=M1
k:notice month	CF8i
k:notice not	A]/Z
k:notice owed	:M]H
k:notice paid	W@W:
k:notice tell	IK?e
k:notice we	LNaA
k:notice year	Ba<K
k:notice you	@XGX
k:notice you insurance	JGCa
k:notice you pay	=aAF
k:offer	6]FR
k:offer _ not	Ae>@
k:offer not	HaB;
k:offer pay	:Dl5
k:offer price	@d=L
k:offer you	C];N
k:owed	M?[R
k:owed _ amount	F;SZ
k:owed _ bill	O1]Q
k:owed _ by	5I^L
k:owed _ can	IR7f
k:owed _ cancel	G?RZ
k:owed _ cut	:@k8
k:owed _ dated	^FZ<
k:owed _ dunning	PI:a
k:owed _ form	4Jo8
k:owed _ from	bJ<K
k:owed _ if	S^J;
k:owed _ instalment	<MYU
k:owed _ insurance	@=l7
k:owed _ lateby	>MaJ
k:owed _ money	Y;UE
k:owed _ month	iH6G
k:owed _ not	K>Ka
k:owed _ pay	^L2_
k:owed _ period	@MXR
k:owed _ received	8d6Q
k:owed _ refund	^;P:
k:owed _ send	f[1B
k:owed _ tell	?KfB
k:owed _ thanks	>KHa
k:owed _ unless	@K^H
k:owed _ year	W=[D
k:owed after	Z@KK
k:owed after refund	^?K:
k:owed amount	N7aD
k:owed amount after	QMV@
k:owed amount money	l/H:
k:owed amount pay	YI;]
k:owed before	1SMY
k:owed before money	=KaI
k:owed bill	K=YM
k:owed bill not	b>H5
k:owed by	-Fa[
k:owed by day	HLa@
k:owed by money	8L[]
k:owed can	N7ZJ
k:owed can you	>EG^
k:owed cancel	3DcI
k:owed cancel by	MOa@
k:owed cancel owed	LIj1
k:owed cancel please	FEeC
k:owed cancel you	AO]6
k:owed closed	Ia?A
k:owed dated money	FMaA
k:owed dated not	>K_H
k:owed day	EH5j
k:owed debit	UId"
k:owed debit you	WMP?
k:owed discount	;Jq2
k:owed discount money	>Kj9
k:owed discount you	ELf<
k:owed dunning	II=b
k:owed ends	[9IL
k:owed form	DMm7
k:owed free	FF8e
k:owed from	V:JR
k:owed from period	@N_E
k:owed from you	Z;SG
k:owed goeson	R5g7
k:owed guarantee	CNbC
k:owed if	I4aG
k:owed instalment	8>o:
k:owed instalment you	EIi0
k:owed insurance	cJW5
k:owed insurance money	FMr.
k:owed itself	oI:9
k:owed lateby	V>g8
k:owed money	U:NT
k:owed money must	@Ll6
k:owed money owed	5J@i
k:owed money pay	VL6c
k:owed money send	dM6D
k:owed money you	>GK^
k:owed month	_I9X
k:owed must	@K^G
k:owed not	pO*M
k:owed not cancel	H@g.
k:owed not must	NaB?
k:owed not pay	eV@4
k:owed not received	GJ>c
k:owed not send	bHBO
k:owed not year	JLe9
k:owed not you	aGN-
k:owed notice	HF4i
k:owed paid	JDb>
k:owed pay	Q5f;
k:owed pay by	?Nc>
k:owed pay money	jL1^
k:owed pay we	?OeA
k:owed period	XY9O
k:owed please	VNZ<
k:owed please form	HMa?
k:owed please not	kG6<
k:owed please pay	@INY
k:owed please you	BYV:
k:owed premium	>:aM
k:owed premium money	->dN
k:owed price	ADaE
k:owed received	?NEa
k:owed refund	FHe?
k:owed refund debit	INb@
k:owed rent	G@^C
k:owed send owed	EKl;
k:owed starts bill	[LL@
k:owed tell	:KaM
k:owed tell we	HKaB
k:owed thanks	>Hj3
k:owed unless	>MaE
k:owed visit	KC^<
k:owed we amount	7Nj?
k:owed we bill	C;aQ
k:owed we money	7G4q
k:owed we not	;<_Q
k:owed we pay	9OgH
k:owed we please	RJ7b
k:owed week	JMf:
k:owed week before	KOa?
k:owed within	KJ4i
k:owed year	6<Oa
k:owed you	Tb7G
k:owed you amount	a?7Z
k:owed you debit	AaT6
k:owed you from	aIEF
k:owed you insurance	<=fF
k:owed you money	6HSa
k:owed you not	8GSa
k:owed you send	QJ?W
k:owed you tell	AMdE
k:owed you we	aR<@
k:owed you year	X=WB
k:paid	h9RF
k:paid _ already	kG>.
k:paid _ bill	3DmG
k:paid _ by	VI@V
k:paid _ can	^Gd/
k:paid _ closed	>Hq(
k:paid _ day	;cT8
k:paid _ deliver	jH78
k:paid _ dunning	;K[U
k:paid _ instalment	>KUZ
k:paid _ must	UF_:
k:paid _ new	Z@R7
k:paid _ not	s:0E
k:paid _ owed	CCv&
k:paid _ paid	aJCF
k:paid _ pay	UA^3
k:paid _ please	^-T=
k:paid _ premium	DFf9
k:paid _ refund	dLK@
k:paid _ subscri	ZLV=
k:paid _ tell	(;W_
k:paid _ visit	W;a4
k:paid _ we	4Ej@
k:paid _ year	ZC=[
k:paid _ you	eB_*
k:paid after	>DdC
k:paid already	X>AT
k:paid amount	^HU6
k:paid amount money	aM-a
k:paid amount you	IMc7
k:paid bill	_.P>
k:paid bill please	Q.[=
k:paid bill you	XMN>
k:paid by	dB;O
k:paid by can	bL<B
k:paid by day	LJc>
k:paid by money	DOFa
k:paid by owed	aKP@
k:paid can	T<a5
k:paid can you	EBl<
k:paid closed	V@Y2
k:paid cut	YBV>
k:paid day	8DiE
k:paid debit	rD+F
k:paid debit already	dN?I
k:paid debit please	cI<F
k:paid debit you	RL_/
k:paid deliver	jL7D
k:paid dunning	8IgF
k:paid ends	5JeG
k:paid form	mM>.
k:paid from	h>P'
k:paid from you	?Mj3
k:paid goeson	dH@=
k:paid if	ZKR9
k:paid if you	bM>D
k:paid instalment	EGo5
k:paid instalment owed	&Ms6
k:paid insurance	VA4Q
k:paid itself	WL]6
k:paid lateby please	NMb?
k:paid money	>@gH
k:paid money closed	FLb2
k:paid money not	bJ9H
k:paid money paid	?OFa
k:paid money pay	NHc-
k:paid money you	SM];
k:paid month	3JeH
k:paid new	1Es0
k:paid not	_6OH
k:paid not deliver	jH78
k:paid not must	dJ=B
k:paid not owed	PCZ<
k:paid not pay	fI=?
k:paid not tell	?IST
k:paid not you	W?TB
k:paid owed	QJc*
k:paid pay	mBX"
k:paid permit	mN=3
k:paid please	v>:<
k:paid please not	aJAL
k:paid please owed	EKd?
k:paid please pay	cF@<
k:paid premium	7L]]
k:paid price	FL@a
k:paid send	aG@L
k:paid subscri	ZAR<
k:paid tell	p8:>
k:paid thanks	jE5G
k:paid thanks you	aJ5U
k:paid unless	gEA7
k:paid unless you	gEA7
k:paid visit	_CZ7
k:paid we	P?a?
k:paid we by	IO@a
k:paid we you	Y=d.
k:paid within	F@f@
k:paid you	aBR@
k:paid you bill	4DcP
k:paid you insurance	TD5Z
k:paid you money	[HR=
k:paid you must	>Kd?
k:paid you not	cG<H
k:paid you owed	UKZ/
k:paid you subscri	ZLV=
k:paid you tell	C<OX
k:pay _ already	R@YG
k:pay _ amount	aGM>
k:pay _ apply	Z^>C
k:pay _ before	:;Z[
k:pay _ bill	G@m<
k:pay _ can	"Dv?
k:pay _ cancel	B5[M
k:pay _ closed	a@CU
k:pay _ contract	TIc8
k:pay _ cut	IL9f
k:pay _ day	BHdH
k:pay _ debit	GCfA
k:pay _ discount	7INY
k:pay _ dunning	7f;S
k:pay _ ends	;:r3
k:pay _ form	KHk5
k:pay _ from	PJ_<
k:pay _ if	PFb@
k:pay _ instalment	:AbM
k:pay _ insurance	c@MC
k:pay _ itself	cGGH
k:pay _ lateby	=GN_
k:pay _ leave	RG5b
k:pay _ money	a@PI
k:pay _ month	WVW:
k:pay _ new	<Yj3
k:pay _ offer	EHm0
k:pay _ pay	?BbN
k:pay _ permit	SFZ=
k:pay _ please	?D^N
k:pay _ premium	F>aK
k:pay _ received	]>Y8
k:pay _ refund	'?pD
k:pay _ rent	X@]:
k:pay _ send	BMg:
k:pay _ subscri	;CIc
k:pay _ tell	_.RK
k:pay _ thanks	XBl"
k:pay _ valid	CXY;
k:pay _ visit	<AaK
k:pay _ week	:JYM
k:pay _ you	b:X;
k:pay after	X@W>
k:pay after not	>Ff=
k:pay after you	OEX>
k:pay already	U_Y&
k:pay already before	1HfF
k:pay already money	FKe;
k:pay already not	?g;;
k:pay already paid	DLe=
k:pay already pay	<8o2
k:pay amount	a8SF
k:pay amount already	cD<K
k:pay amount before	>GYU
k:pay amount bill	gK=C
k:pay amount by	BG0r
k:pay amount debit	N@[H
k:pay amount itself	aL@L
k:pay amount money	aI=Q
k:pay amount not	@GWT
k:pay amount we	<]IW
k:pay amount year	_M@J
k:pay amount you	PDa<
k:pay apply	UHt"
k:pay before money	eK%^
k:pay before not	3DhC
k:pay before we	JJ?a
k:pay before you	J>]H
k:pay bill	d5OE
k:pay bill before	8Eo3
k:pay bill debit	aLAH
k:pay bill if	TI=[
k:pay bill not	J:p"
k:pay bill pay	IKaA
k:pay bill we	cPL1
k:pay bill you	e79V
k:pay by after	;J_K
k:pay by already	=M;i
k:pay by can	BJg<
k:pay by day	EIaB
k:pay by debit	=EQW
k:pay by discount	JN/q
k:pay by money	?KYK
k:pay by month	cNE7
k:pay by pay	DM@d
k:pay by please	]JO:
k:pay by refund	HMb>
k:pay by tell	8He>
k:pay can by	JO;d
k:pay can from	IL@a
k:pay can you	DFk9
k:pay cancel	9I_L
k:pay closed	?EYK
k:pay contract	V:a@
k:pay dated	]DP@
k:pay dated by	:Kf=
k:pay day	(G_V
k:pay day if	HNd?
k:pay day you	?MTS
k:pay debit	q>K4
k:pay debit can	5E[R
k:pay debit cancel	?Gc?
k:pay debit from	:NcF
k:pay debit itself	jJ8A
k:pay debit money	e0O"
k:pay debit not	6=bS
k:pay debit pay	BKg<
k:pay debit please	DHc6
k:pay debit send	mC3N
k:pay debit we	8FbK
k:pay deliver	*Fv6
k:pay dunning	>H=f
k:pay ends	_"PI
k:pay form	NE?a
k:pay from	/@oL
k:pay from you	MA_?
k:pay goeson	Z>OF
k:pay goeson money	SHU<
k:pay goeson you	5KPa
k:pay guarantee	eC<>
k:pay if	N4]J
k:pay if cancel	>?YR
k:pay if debit	kK6I
k:pay if refund	=Dj3
k:pay if we	MP=b
k:pay instalment	S=NR
k:pay instalment money	iG:L
k:pay instalment you	=DO[
k:pay insurance	k@D9
k:pay insurance you	[K?Q
k:pay itself	nGO"
k:pay itself debit	iKE3
k:pay itself pay	eN2Z
k:pay lateby	3GRd
k:pay lateby bill	9Il7
k:pay lateby month	CGg9
k:pay leave	a=Q<
k:pay money	a?X<
k:pay money after	OJW=
k:pay money already	CLd9
k:pay money bill	eL7U
k:pay money by	MHaB
k:pay money cancel	XHO>
k:pay money leave	eOH8
k:pay money month	4LW[
k:pay money new	IOf:
k:pay money not	9F@i
k:pay money owed	_J0c
k:pay money paid	hN8B
k:pay money pay	bLGG
k:pay money received	3LV_
k:pay money thanks	3Mq0
k:pay money within	FNaB
k:pay money you	gGL8
k:pay month	g9EA
k:pay month we	Z>O;
k:pay month you	LM]>
k:pay must	VU9S
k:pay must we	FLDa
k:pay must within	>MVP
k:pay new	W]U0
k:pay new instalment	SO_<
k:pay not	S>g8
k:pay not apply	AaBB
k:pay not before	R=LR
k:pay not bill	=FcK
k:pay not by	EJ7l
k:pay not can	0FZQ
k:pay not debit	*C~'
k:pay not from	bK<L
k:pay not itself	/LaM
k:pay not money	-CgC
k:pay not must	bE@L
k:pay not owed	9bL:
k:pay not received	;Is-
k:pay not tell	C5bJ
k:pay not valid	CXY;
k:pay not we	0^^;
k:pay not you	aa;<
k:pay owed	DPaA
k:pay owed by	>Gi9
k:pay owed dated	BJ=e
k:pay owed debit	<NgA
k:pay owed instalment	=Dk3
k:pay owed money	9L6u
k:pay owed month	^N>I
k:pay owed premium	FDj9
k:pay owed thanks	>Hj3
k:pay owed within	MK9e
k:pay paid	wEA"
k:pay period	[-i.
k:pay permit	nD<5
k:pay please	I:aM
k:pay please before	KN@a
k:pay please by	>JOY
k:pay please not	]>AS
k:pay premium money	=FaG
k:pay premium you	@DH_
k:pay price	4?k9
k:pay received	Q:a@
k:pay received amount	sD25
k:pay received bill	KBf+
k:pay received by	dK@>
k:pay received from	ZIO:
k:pay received money	7G]U
k:pay received please	;JaL
k:pay received you	bEJ8
k:pay refund money	5EN]
k:pay rent	CBcE
k:pay rent year	TLS?
k:pay send	9Qj?
k:pay send we	BCcB
k:pay starts	[L>U
k:pay subscri	?<m;
k:pay tell	H2fC
k:pay tell money	oL/E
k:pay tell you	Z3WI
k:pay unless	@MaE
k:pay unless you	@Ob@
k:pay valid	a=>S
k:pay visit	:;k;
k:pay we	a@TE
k:pay we amount	^GQ;
k:pay we bill	^JL<
k:pay we by	=K7m
k:pay we from	GJi9
k:pay we money	>HYM
k:pay we not	cBL<
k:pay we please	XEc/
k:pay we received	/Gq;
k:pay we send	GFc>
k:pay we within	BOaF
k:pay we you	g@O4
k:pay week	@IVN
k:pay within	EEk?
k:pay within apply	aL<I
k:pay within day	CHcF
k:pay within week	IL>_
k:pay year	_;[3
k:pay year debit	>I]K
k:pay year we	_J>L
k:pay year you	6@m8
k:pay you	R?[O
k:pay you already	QFW;
k:pay you before	8Dn9
k:pay you bill	?Cn>
k:pay you cancel	F?YL
k:pay you dated	^IS9
k:pay you debit	>=[Q
k:pay you deliver	NKZ2
k:pay you ends	dL<L
k:pay you from	AIcB
k:pay you if	ULa8
k:pay you insurance	g?DH
k:pay you money	"GdW
k:pay you month	5LcI
k:pay you new	L[Z5
k:pay you not	tT"a
k:pay you pay	5@aR
k:pay you period	bEL2
k:pay you please	:FZS
k:pay you received	e=F9
k:pay you refund	6APa
k:pay you send	<?s5
k:pay you tell	c;AN
k:pay you visit	CHn1
k:pay you we	YR@P
k:pay you within	[FZ4
k:period	F<Ih
k:period _ already	=EDh
k:period _ amount	WH_>
k:period _ debit	_KX3
k:period _ if	aV6Q
k:period _ insurance	9NhD
k:period _ money	@FAf
k:period _ not	JKa?
k:period _ owed	W;QI
k:period _ received	2FbP
k:period _ year	HJAa
k:period amount	E@O[
k:period bill	;C7o
k:period by	EJCf
k:period from	_E>F
k:period insurance	WJ?T
k:period money	S7NP
k:period not	.Gq@
k:period not if	aV6Q
k:period not received	4FdK
k:period pay	6GgE
k:period please	9Kh?
k:period we	Da;O
k:period you	P=aG
k:period you insurance	9NhD
k:period you pay	PId<
k:permit	N>Aa
k:permit _ by	aJBB
k:permit _ money	:DcC
k:permit _ not	<Ve6
k:permit _ owed	DIa?
k:permit _ premium	@E?e
k:permit _ you	JGg7
k:permit debit	WG_2
k:permit debit not	IHd6
k:permit ends	E@aH
k:permit ends money	>Gh7
k:permit from	8EfH
k:permit from you	=Gh;
k:permit money	ma)3
k:permit not	=AVV
k:permit owed	GH@a
k:permit premium	>DWU
k:permit you	R>ZE
k:please	>KaS
k:please _ amount	,=hO
k:please _ before	UE6]
k:please _ bill	KPb/
k:please _ by	DI7v
k:please _ can	]MM=
k:please _ dated	DKd<
k:please _ day	7GbF
k:please _ ends	EJf<
k:please _ from	@Ch>
k:please _ guarantee	DAaD
k:please _ lateby	@IGa
k:please _ money	]>X<
k:please _ month	VIU>
k:please _ new	KYW;
k:please _ not	^Y;E
k:please _ owed	XTT:
k:please _ pay	bHCJ
k:please _ permit	HKf7
k:please _ premium	:JeD
k:please _ refund	=@SR
k:please _ send	aRM6
k:please _ tell	UT@S
k:please _ thanks	4Bt0
k:please _ we	<dZ8
k:please _ within	?C4q
k:please _ you	>OUV
k:please amount	D3m;
k:please amount by	JK=e
k:please amount pay	OC^5
k:please amount we	JG^@
k:please bill	Yd5M
k:please bill guarantee	DAaD
k:please bill not	g=9B
k:please bill you	aF8_
k:please by	:EXW
k:please by pay	;HXO
k:please cancel	ICk3
k:please form	CJeC
k:please form send	HKi8
k:please goeson	KIe;
k:please itself	8JSW
k:please itself pay	CJe=
k:please lateby	@JDd
k:please leave	@IId
k:please money	B6~#
k:please money by	LNBb
k:please money pay	:Li<
k:please new	4Qn0
k:please not	lR4@
k:please not amount	7GaY
k:please not bill	6K]6
k:please not owed	EIbJ
k:please not pay	qO6(
k:please not send	hC6F
k:please not we	Hd:C
k:please not you	W^G2
k:please notice	KDaH
k:please pay	8AiR
k:please pay amount	=DJd
k:please pay before	BK?e
k:please pay bill	HEcC
k:please pay by	EIBh
k:please pay form	aJB>
k:please pay lateby	HM=g
k:please pay money	aEU;
k:please pay new	MDaE
k:please pay not	@_L4
k:please pay thanks	8Io3
k:please pay we	8GeE
k:please pay within	IG0o
k:please pay you	?NL]
k:please permit	6IdH
k:please refund	EHg5
k:please send	19mC
k:please send money	JLb?
k:please send we	JI>b
k:please send you	6CgC
k:please unless	FGa@
k:please visit	DHd?
k:please we	<]YE
k:please we bill	I]R<
k:please we you	>FbH
k:please within	GH3m
k:please year we	JMc<
k:please you	=R]K
k:please you amount	DIj7
k:please you before	aGCB
k:please you bill	JUX=
k:please you by	JL@b
k:please you can	aM@B
k:please you day	:Kd?
k:please you pay	LAEa
k:please you send	F]@I
k:please you tell	IZ@Q
k:please you we	JdW'
k:premium _ after	GJ;g
k:premium _ already	RWY.
k:premium _ amount	?CQW
k:premium _ apply	aD>H
k:premium _ bill	K9ZL
k:premium _ can	>E:j
k:premium _ cancel	?_CS
k:premium _ contract	a^3C
k:premium _ day	ZMT>
k:premium _ debit	lAJ:
k:premium _ discount	aLAH
k:premium _ ends	AJ@c
k:premium _ from	L9^D
k:premium _ goeson	bF@A
k:premium _ if	LX_4
k:premium _ instalment	PK8d
k:premium _ insurance	]A=N
k:premium _ leave	bOM?
k:premium _ money	NZT?
k:premium _ month	dFX+
k:premium _ new	8a]9
k:premium _ not	?@]S
k:premium _ owed	JgAF
k:premium _ paid	iAHD
k:premium _ pay	E:~'
k:premium _ please	MZZ)
k:premium _ premium	9LaO
k:premium _ received	?BT[
k:premium _ refund	<Ig<
k:premium _ send	E^9S
k:premium _ we	e@X3
k:premium _ year	]CR@
k:premium _ you	g>L>
k:premium after	Q:Ea
k:premium already	P?[C
k:premium already money	:JaN
k:premium amount	5o;E
k:premium amount money	DaV,
k:premium before	N<XK
k:premium before period	XCT7
k:premium bill	a5j-
k:premium bill tell	_]<>
k:premium by owed	JJc8
k:premium can	GCf@
k:premium cancel	Gm?2
k:premium day	dDA<
k:premium debit	mAN+
k:premium debit month	aMCF
k:premium ends	]Y9C
k:premium ends you	Y^<=
k:premium from	h<]"
k:premium from you	cER,
k:premium if	VCa>
k:premium if discount	aLAH
k:premium if pay	BJcA
k:premium if you	cN>P
k:premium instalment	3C^V
k:premium insurance	C>P[
k:premium itself	@Gg9
k:premium lateby	CICc
k:premium leave	[I;K
k:premium money	2TN_
k:premium money by	CKaB
k:premium money debit	jI:=
k:premium money ends	5L5o
k:premium money leave	bOM?
k:premium money month	hN=>
k:premium money not	<:N_
k:premium money owed	><Fi
k:premium money paid	bN@@
k:premium money pay	bJ^,
k:premium money you	bNCD
k:premium new	^A8[
k:premium not	%bZG
k:premium not bill	L@e;
k:premium not debit	AEe<
k:premium not from	=BcD
k:premium not if	Ja?M
k:premium not money	9Cm6
k:premium not owed	Uq*4
k:premium not paid	;CEe
k:premium not pay	=6aY
k:premium not received	=Gh:
k:premium not we	MLi8
k:premium not you	,9cU
k:premium notice	=JH_
k:premium paid	f7Z%
k:premium pay already	Za9>
k:premium pay by	GL?b
k:premium pay money	C:OX
k:premium pay we	^LR<
k:premium pay you	BC<f
k:premium period	M8TS
k:premium period not	%?v:
k:premium please	CMj:
k:premium price	;APY
k:premium received	P@PT
k:premium refund	a=KL
k:premium rent	?Ci7
k:premium send	@aW8
k:premium subscri	cb23
k:premium tell	Qa=;
k:premium tell from	bJC>
k:premium we	]J>N
k:premium we debit	@LI_
k:premium we from	EMa>
k:premium we send	E_I?
k:premium year	Zc5C
k:premium year money	R7OR
k:premium year please	>cE=
k:premium you	z<L"
k:premium you from	EDa?
k:premium you money	_=IE
k:premium you not	hE=3
k:premium you pay	>E_L
k:premium you we	jN6G
k:price _ apply	MKa@
k:price _ bill	Rl>2
k:price _ by	VI=W
k:price _ dunning	e>E<
k:price _ ends	I_>I
k:price _ from	fJE:
k:price _ insurance	aH?E
k:price _ money	):Pb
k:price _ month	ZK;P
k:price _ not	<Hj=
k:price _ pay	b_A5
k:price _ subscri	FJ<c
k:price _ tell	7_Y;
k:price _ within	?E[N
k:price _ you	C<cJ
k:price after	HLa@
k:price amount	.6El
k:price amount money	AF:h
k:price before	h/O7
k:price before you	:A_L
k:price bill	8aRM
k:price by	g9W9
k:price cancel	J@RS
k:price debit	]G]6
k:price debit money	AJaA
k:price discount	HJ<a
k:price from	=FN_
k:price from you	>FO^
k:price if	5GaP
k:price if you	6Kl?
k:price money	I->h
k:price money month	aM=M
k:price money you	XL_<
k:price month	FGb@
k:price not	0aZ<
k:price not bill	Bp-=
k:price not pay	?l49
k:price owed	2?Ch
k:price paid	CFl4
k:price pay	r8@5
k:price rent	L?a;
k:price year	TE_?
k:price you money	AECa
k:price you not	3JkC
k:price you pay	U;YA
k:price you subscri	FJ<c
k:price you tell	9aV8
k:received	Y?MO
k:received _ after	;Gl3
k:received _ already	;FFf
k:received _ amount	f?]"
k:received _ apply	a<@V
k:received _ before	DId?
k:received _ bill	iV8>
k:received _ by	WH6_
k:received _ can	5Dt-
k:received _ cancel	<DYR
k:received _ dated	6Go2
k:received _ day	?Y?]
k:received _ ends	DLd<
k:received _ insurance	6EFi
k:received _ lateby	<IgE
k:received _ money	r@-N
k:received _ month	7Dp3
k:received _ new	5MdE
k:received _ owed	_BV-
k:received _ paid	SEY.
k:received _ pay	D>bH
k:received _ please	/@u.
k:received _ premium	?aOF
k:received _ price	UGQ<
k:received _ send	.o=<
k:received _ thanks	XHX9
k:received _ you	:GcM
k:received after	A9UY
k:received amount	r/S"
k:received amount money	aKN9
k:received amount owed	=Le=
k:received amount you	ZDO?
k:received bill money	eMF5
k:received by pay	6N;j
k:received by premium	JbT2
k:received by you	JO_@
k:received closed	_=U6
k:received dated	:Je?
k:received day	P=RM
k:received day money	MA6b
k:received debit	@MbA
k:received form	:Jh8
k:received from	Q@NR
k:received from lateby	BMb>
k:received from pay	MG[<
k:received goeson	ZLO:
k:received instalment	6JcU
k:received lateby	<FhB
k:received money	SJS@
k:received money amount	fKW%
k:received money bill	^;T6
k:received money new	8Lk=
k:received money thanks	hI2K
k:received new	7s67
k:received new amount	?NaF
k:received new bill	Dl5A
k:received not owed	jE4;
k:received owed	E:]I
k:received pay	U8^<
k:received pay bill	oE0D
k:received pay money	WMU:
k:received pay you	CCaH
k:received please	+;_Y
k:received please pay	KKaA
k:received refund	K^N<
k:received rent	<Ge?
k:received tell	^:8R
k:received thanks amount	TEW:
k:received thanks money	SL<T
k:received thanks you	(JjP
k:received within	GK>a
k:received you	^C[5
k:received you after	=Ik5
k:received you amount	fAA5
k:received you bill	L>VR
k:received you money	nB7>
k:received you new	GKe;
k:received you not	TZV7
k:received you owed	GIaA
k:received you paid	SEY.
k:received you pay	X?_7
k:received you please	3Aq/
k:received you price	UGQ<
k:received you send	5e=[
k:refund	9aa@
k:refund _ after	=DYR
k:refund _ already	4<fQ
k:refund _ amount	aZ?;
k:refund _ apply	I=j;
k:refund _ by	B?j:
k:refund _ can	=bN@
k:refund _ cancel	Zb:F
k:refund _ from	7:_X
k:refund _ insurance	7@hF
k:refund _ leave	KHa>
k:refund _ money	>e^'
k:refund _ new	>Ei<
k:refund _ not	TGb.
k:refund _ owed	9=jB
k:refund _ paid	CKk8
k:refund _ pay	SWT;
k:refund _ permit	L]T9
k:refund _ please	CU^=
k:refund _ premium	BEo2
k:refund _ received	ZDO>
k:refund _ refund	>FcG
k:refund _ subscri	]J]5
k:refund _ we	W/YC
k:refund _ you	7FnA
k:refund after	D?k7
k:refund after you	IFc:
k:refund already	?Gn2
k:refund amount	Sj?9
k:refund amount bill	=fD;
k:refund amount you	X[F:
k:refund apply	F<f;
k:refund apply money	DEdE
k:refund bill	PpD(
k:refund bill amount	GcD?
k:refund bill leave	KHa>
k:refund bill money	8__.
k:refund bill pay	A3mF
k:refund by	HQe;
k:refund by money	VY?=
k:refund cancel	BCh+
k:refund cancel you	Gd<G
k:refund contract	DHc=
k:refund day	LJa=
k:refund debit	2l:P
k:refund deliver	W:T9
k:refund from	SG[<
k:refund lateby	5@TW
k:refund leave	=Kg8
k:refund money	.]s'
k:refund money already	7Ki=
k:refund money apply	KFf<
k:refund money from	BCg;
k:refund money owed	HKi:
k:refund money pay	QAe*
k:refund money we	L3f2
k:refund money week	^L=K
k:refund money you	A<o1
k:refund new	=1s4
k:refund new money	G7n<
k:refund not	7bX@
k:refund not money	<>p2
k:refund not pay	Mm@(
k:refund not you	IA7h
k:refund owed	FdD3
k:refund owed money	HeA4
k:refund paid	7FgD
k:refund paid you	@GbD
k:refund pay	Z2a3
k:refund pay money	]>M<
k:refund pay you	3Bs4
k:refund please	HBl2
k:refund please pay	IGe8
k:refund received	<Fl4
k:refund received you	@Kf;
k:refund send	HZW/
k:refund tell	G>LW
k:refund visit	=ZR?
k:refund we	49dX
k:refund we you	M?f9
k:refund within	KIb=
k:refund year	KD=a
k:refund you	NFp)
k:refund you after	=DYR
k:refund you amount	XOH?
k:refund you bill	=FWW
k:refund you by	G@n2
k:refund you insurance	5@fH
k:refund you not	U6a4
k:refund you permit	L]T9
k:refund you premium	FIb@
k:refund you received	ZDO>
k:refund you we	_BK5
k:renew	a?:X
k:renew _ by	=>bB
k:renew _ cancel	VD>a
k:renew _ debit	VHW>
k:renew _ money	lF6?
k:renew _ not	NCe?
k:renew _ pay	bBX*
k:renew _ permit	@Lh;
k:renew _ subscri	VG]=
k:renew _ year	YM>U
k:renew _ you	o@=;
k:renew bill	=><f
k:renew if	aL@K
k:renew itself	cFN?
k:renew itself money	cMB?
k:renew itself not	9HfB
k:renew money	m<*P
k:renew money pay	iF;7
k:renew money you	aNI?
k:renew not paid	@JHa
k:renew not pay	LFd3
k:renew notice	>^<K
k:renew premium	NA@a
k:renew premium money	CHDa
k:renew we money	aMD@
k:renew year	[E9V
k:renew you	?>t7
k:renew you debit	FIc6
k:renew you permit	@Lh;
k:renew you subscri	VG]=
k:rent	M;VX
k:rent _ already	^a8;
k:rent _ amount	?IaD
k:rent _ before	:IfB
k:rent _ contract	8F_N
k:rent _ from	RL[<
k:rent _ goeson	QL[>
k:rent _ lateby	HLa@
k:rent _ money	n@??
k:rent _ not	V@X<
k:rent _ owed	R?PI
k:rent _ paid	fL8A
k:rent _ pay	cG6P
k:rent _ period	ZM>Z
k:rent _ received	cK<A
k:rent _ rent	6Gi?
k:rent _ year	jI/E
k:rent _ you	BFm3
k:rent already	VHQ>
k:rent amount	eA6H
k:rent amount money	aM<F
k:rent apply	DD>d
k:rent before	?IaF
k:rent bill	^3ON
k:rent bill you	AKaB
k:rent by	>K?i
k:rent can	aIP;
k:rent can received	dJ?>
k:rent contract	cI:G
k:rent debit	DKf3
k:rent form	=N[Q
k:rent from	[IW6
k:rent money	7>YX
k:rent money owed	9M7m
k:rent money you	BLaH
k:rent month	iV,E
k:rent new	9IYY
k:rent not	2=iM
k:rent not lateby	HLa@
k:rent owed	^<MF
k:rent owed amount	?IaJ
k:rent owed money	@OFg
k:rent paid	<bR=
k:rent pay	VG]9
k:rent please	QI]?
k:rent received	a6]5
k:rent received money	cB[(
k:rent received not	aBM3
k:rent received owed	W>Y0
k:rent received rent	<Gf<
k:rent visit	f?@;
k:rent we	6Fm3
k:rent year	G=aA
k:rent year we	WLQ?
k:rent you	=@Bj
k:send _ amount	X7YA
k:send _ before	:XCX
k:send _ by	?FWV
k:send _ can	fBP/
k:send _ dated	cCO5
k:send _ day	=CYN
k:send _ debit	aCCK
k:send _ form	OK[?
k:send _ from	aB=S
k:send _ if	HJbA
k:send _ lateby	@Ij6
k:send _ money	*aa,
k:send _ month	VE]?
k:send _ new	:cN=
k:send _ not	Q=LW
k:send _ owed	J6Fd
k:send _ paid	?Ld9
k:send _ pay	FBh?
k:send _ please	URX6
k:send _ premium	>Kp0
k:send _ received	4=gJ
k:send _ send	;;p:
k:send _ tell	;[GO
k:send _ we	O=PR
k:send _ you	@OXP
k:send after	>9dJ
k:send already	Ce@C
k:send amount	C=aM
k:send apply	f?D;
k:send bill you	.bRQ
k:send by	:??j
k:send cancel	;:aI
k:send cancel by	JHa?
k:send dated	dER9
k:send debit	hIK2
k:send dunning	^2]2
k:send ends	@dX-
k:send form	@@gC
k:send goeson	F=aC
k:send if	=@u0
k:send if you	IHb>
k:send instalment	9eE9
k:send lateby	KOa@
k:send money	aSK8
k:send month	;EJ^
k:send new	Ah9B
k:send not pay	aWA<
k:send not you	VSO;
k:send owed	KP]?
k:send owed can	^EM5
k:send owed pay	INd=
k:send pay	H6YO
k:send pay premium	BMk4
k:send pay received	BDc?
k:send permit	JLa@
k:send please	8Ur'
k:send please bill	AEi7
k:send please pay	HHl3
k:send received	7DGb
k:send refund	E=t*
k:send we	OADa
k:send we amount	RJX6
k:send we from	?ND_
k:send we pay	RI[=
k:send we within	bKL;
k:send we you	B;[R
k:send within	D@I]
k:send year	=[a9
k:send you	BKfB
k:send you bill	E>Cb
k:send you can	aJ@F
k:send you debit	aLC@
k:send you money	4@r4
k:send you new	;aN@
k:send you not	R@k5
k:send you owed	G8bI
k:send you paid	?Ld9
k:send you pay	J;aK
k:send you permit	CGbJ
k:send you please	GVX;
k:send you tell	=a;Q
k:starts	">^o
k:starts _ bill	=Ip6
k:starts _ instalment	@Mf?
k:starts _ new	NJi7
k:starts _ pay	;JgB
k:starts _ please	DNcB
k:starts bill	[LL@
k:starts instalment	BNg;
k:starts money	KNBa
k:starts new	RFa?
k:starts new instalment	DLaC
k:starts owed	IJc;
k:starts you	1CgJ
k:starts you bill	?Mm7
k:starts you new	DIk9
k:starts you premium	?NbF
k:subscri _ amount	<Am8
k:subscri _ bill	5XMP
k:subscri _ by	_FV@
k:subscri _ cancel	TC]@
k:subscri _ ends	BBbE
k:subscri _ goeson	Ja=F
k:subscri _ if	dKR;
k:subscri _ lateby	@Ho2
k:subscri _ money	n:e%
k:subscri _ must	?Kc?
k:subscri _ not	SNa)
k:subscri _ paid	HIb?
k:subscri _ pay	X7TJ
k:subscri _ premium	MXL>
k:subscri _ renew	ZCa:
k:subscri _ tell	WD[8
k:subscri _ we	[WP1
k:subscri _ you	cIO4
k:subscri amount	FKGa
k:subscri bill	n,B=
k:subscri by	OIb@
k:subscri can	-DcQ
k:subscri cancel	8Dm?
k:subscri cancel amount	LBc?
k:subscri debit	K>ZL
k:subscri debit you	_EL9
k:subscri discount	8?aT
k:subscri ends	4JdE
k:subscri goeson	ICaE
k:subscri goeson we	MG]>
k:subscri if	d=P:
k:subscri instalment	DHb>
k:subscri itself	UNV@
k:subscri money	G,_N
k:subscri money amount	DOaB
k:subscri month	8JWZ
k:subscri not bill	F_5V
k:subscri not debit	ZHT7
k:subscri not pay	_8MD
k:subscri not you	AIg:
k:subscri owed	<?dC
k:subscri pay	X5WC
k:subscri pay by	HLc?
k:subscri pay if	ZN]8
k:subscri pay you	aHCF
k:subscri premium	Lp81
k:subscri premium not	I[L@
k:subscri renew	X>GN
k:subscri renew money	qH</
k:subscri renew we	^KN=
k:subscri renew you	AIe7
k:subscri send	=h=7
k:subscri we	N=PT
k:subscri you bill	>Ed=
k:subscri you cancel	TC]@
k:subscri you month	aM7W
k:subscri you premium	NXL;
k:tell	CKHa
k:tell _ after	BFLa
k:tell _ already	D^4a
k:tell _ amount	[:FP
k:tell _ apply	=aAM
k:tell _ before	D9WW
k:tell _ bill	?Dg:
k:tell _ by	a@S>
k:tell _ day	DGCb
k:tell _ debit	@[YD
k:tell _ deliver	ML>a
k:tell _ ends	Y@9^
k:tell _ form	HC3k
k:tell _ from	]P<K
k:tell _ instalment	bB=H
k:tell _ itself	=BgG
k:tell _ money	@OUQ
k:tell _ month	Jb6E
k:tell _ new	;EeC
k:tell _ not	Oc:P
k:tell _ owed	1Uc<
k:tell _ paid	bSD2
k:tell _ pay	AiJF
k:tell _ please	>FTS
k:tell _ premium	EaS>
k:tell _ received	@aBH
k:tell _ refund	IaR@
k:tell _ renew	DFk6
k:tell _ send	6=ZU
k:tell _ subscri	HK>d
k:tell _ tell	9=R[
k:tell _ valid	XLY=
k:tell _ visit	B;f:
k:tell _ we	7CJd
k:tell _ within	KI9g
k:tell after	IE=d
k:tell already	m:8?
k:tell amount not	Ja<G
k:tell before	;9YS
k:tell before pay	KKk5
k:tell before you	KIAa
k:tell bill	.>c^
k:tell by	<ZXB
k:tell can	8@[V
k:tell cancel	LU8[
k:tell cancel before	L<cF
k:tell cancel not	Mb@I
k:tell cut	FI?a
k:tell dated	EKGa
k:tell debit	aU;D
k:tell ends	ILaD
k:tell ends debit	BRd9
k:tell if	@6Ef
k:tell money	]WR5
k:tell month before	FHBa
k:tell new	S<a7
k:tell not	.fHJ
k:tell not form	KE:b
k:tell not money	E8h<
k:tell not owed	Ci9B
k:tell not pay	1s@4
k:tell not valid	?L[C
k:tell owed	q(:?
k:tell paid	S?KU
k:tell pay	LFa=
k:tell pay amount	aB4P
k:tell pay not	A^Y1
k:tell pay you	DFc=
k:tell price	SD^?
k:tell price you	JLaA
k:tell received	;eKR
k:tell received you	JfP0
k:tell renew	9Fi9
k:tell rent	eG>>
k:tell send	6hO:
k:tell thanks	@MZP
k:tell valid	HCa>
k:tell we pay	_N?O
k:tell we within	KJ:e
k:tell we you	;FYO
k:tell within	?>4o
k:tell within day	LM=b
k:tell year	>TNQ
k:tell you	,F[_
k:tell you after	BOJa
k:tell you bill	@9j:
k:tell you from	Ca@T
k:tell you instalment	]N@P
k:tell you lateby	IKa;
k:tell you month	Ke>6
k:tell you new	GJ;e
k:tell you not	-fOV
k:tell you owed	?A[J
k:tell you pay	LFj6
k:tell you please	?HZL
k:tell you send	6?dI
k:tell you we	?IH_
k:thanks	V9NS
k:thanks _ amount	@HaE
k:thanks _ bill	LCa+
k:thanks _ debit	iJ::
k:thanks _ money	EiH;
k:thanks _ owed	pK5/
k:thanks _ pay	Z6m"
k:thanks _ we	@I@e
k:thanks _ you	B:VV
k:thanks amount	TEV=
k:thanks amount money	TEW:
k:thanks before	@6Qa
k:thanks before pay	;Gd?
k:thanks before you	J;G^
k:thanks pay	J@aG
k:thanks received	gK=<
k:thanks we	4>s8
k:thanks we you	=Hm3
k:thanks you amount	@HaE
k:thanks you bill	MC^,
k:thanks you debit	iJ::
k:thanks you money	0kEA
k:thanks you pay	W5m"
k:thanks you we	?I?e
k:trial	'gFI
k:trial _ cancel	L;i3
k:trial _ month	FCm2
k:trial _ paid	CaL9
k:trial _ pay	=:o/
k:trial _ subscri	Hf9?
k:trial _ you	R?VP
k:trial ends	FdT1
k:trial ends subscri	Hf9?
k:trial not	:G_F
k:trial not cancel	L;i3
k:trial not you	A@WT
k:trial pay	I@b>
k:unless	H8Ie
k:unless _ bill	WEa;
k:unless _ money	]LZ;
k:unless _ not	LMAa
k:unless _ you	IIAa
k:unless cancel	QD?]
k:unless pay	=KaK
k:unless please	:JeB
k:unless we bill	KHa>
k:unless we you	BJ=g
k:unless you	R>WI
k:unless you money	@Ob@
k:valid	;^FR
k:valid _ already	DLHa
k:valid _ amount	S8a:
k:valid _ new	>Y@a
k:valid _ pay	Kj5G
k:valid _ you	7Z_=
k:valid bill	Hg8A
k:valid by	J:3f
k:valid by already	DLHa
k:valid debit	I=^G
k:valid from	@LF_
k:valid leave pay	Lh6H
k:valid not	?aLI
k:valid not you	Ja<J
k:valid pay	Xa?;
k:valid within	?Fe;
k:visit	6TQX
k:visit _ amount	:KPY
k:visit _ before	IGc?
k:visit _ bill	DWV?
k:visit _ by	]I@P
k:visit _ cancel	I8aJ
k:visit _ day	EAk5
k:visit _ debit	a=;Y
k:visit _ if	F]Q:
k:visit _ money	@ARU
k:visit _ not	SRW8
k:visit _ owed	Aa9Y
k:visit _ within	XK[>
k:visit amount	?8YW
k:visit bill	am+0
k:visit by	JG?c
k:visit cancel	C:|%
k:visit cancel day	EAn2
k:visit cancel money	JId?
k:visit cancel not	KDd;
k:visit day	FDk9
k:visit if	GCCc
k:visit insurance	dI:@
k:visit money	A<_J
k:visit money not	LNb=
k:visit not	8gR;
k:visit not cancel	I:]J
k:visit pay you	MOc=
k:visit price	A;aA
k:visit refund	FXU?
k:visit we	>_V>
k:visit you not	A?^L
k:visit you tell	IFb@
k:want	5<Pi
k:want _ amount	LN?a
k:want _ must	GKd@
k:want _ you	L;f?
k:want by	@JYU
k:want debit	@IYL
k:want debit pay	KM^?
k:want if	G=YQ
k:want if you	H>aK
k:want must	KGa@
k:want not	TG9]
k:want pay	@KK^
k:want send	KNf:
k:want send you	KNf:
k:want tell	LMBa
k:want we	;ZRM
k:want we not	H]=U
k:want we you	@IbC
k:want you	A@WX
k:want you amount	LN?a
k:want you if	HCaE
k:we _ after	4AaU
k:we _ already	?C_M
k:we _ apply	O:MU
k:we _ before	>OM[
k:we _ bill	/MjE
k:we _ by	A@bM
k:we _ can	C9S[
k:we _ cancel	=6Gf
k:we _ contract	AA.q
k:we _ dated	?JM[
k:we _ day	aD>U
k:we _ debit	:L]R
k:we _ discount	Ua9Q
k:we _ dunning	IJBa
k:we _ ends	W;QL
k:we _ free	INCa
k:we _ from	ZDY@
k:we _ goeson	FG:f
k:we _ if	Z>DW
k:we _ insurance	j<@C
k:we _ itself	DCbJ
k:we _ not	L?YT
k:we _ owed	JT:a
k:we _ paid	=@XO
k:we _ pay	C:{/
k:we _ period	7JeJ
k:we _ permit	gL@=
k:we _ premium	Q[T?
k:we _ price	@TKP
k:we _ received	P9RS
k:we _ refund	X8WD
k:we _ rent	[G:S
k:we _ send	CGaG
k:we _ subscri	^G4V
k:we _ visit	PG;c
k:we _ want	?E?c
k:we _ year	[a3G
k:we after	?=XR
k:we already	KU3]
k:we already you	RC?X
k:we amount by	OM=^
k:we amount from	aIM8
k:we amount money	La:D
k:we amount not	=UMT
k:we amount owed	GH=b
k:we amount pay	EOaB
k:we amount you	bC=K
k:we before	K_-Z
k:we before you	bBL>
k:we bill	Oa](
k:we bill money	;=Qa
k:we bill not	3Rk9
k:we bill owed	]?V;
k:we bill pay	UCb8
k:we by	>FTa
k:we by day	FM8i
k:we by money	NO>a
k:we by paid	?Cg;
k:we by pay	AIb?
k:we by we	GLCb
k:we can	>AFg
k:we can amount	GIg;
k:we can cancel	MK<a
k:we can you	=P[I
k:we closed	E:Ah
k:we contract	<@^L
k:we cut	;IBg
k:we day	aCGL
k:we day from	KNb>
k:we debit	]8a3
k:we debit money	dOC@
k:we debit send	P<^8
k:we debit we	hJE9
k:we debit you	b@a"
k:we dunning	6RaG
k:we dunning amount	G_>E
k:we ends	NQ:Y
k:we ends debit	=XBZ
k:we ends you	VI?V
k:we form	M=Ea
k:we form you	<MbK
k:we from	]@TE
k:we from already	@J^H
k:we from new	ZOK@
k:we from pay	;Kn3
k:we goeson	iEC@
k:we goeson you	fL7E
k:we if	a@MC
k:we if debit	dGG8
k:we if from	VJV:
k:we if year	eK?:
k:we insurance you	?Nd;
k:we itself you	NOd<
k:we lateby	[6NO
k:we lateby pay	D8e=
k:we leave	>J<h
k:we money	aHOA
k:we money bill	aL?U
k:we money by	M>VP
k:we money debit	>G^V
k:we money from	dI3I
k:we money month	aL@C
k:we money not	DBm2
k:we money owed	>@UV
k:we money pay	?MOW
k:we money permit	bMA@
k:we money you	aD5U
k:we month	j;AD
k:we must	aG4]
k:we must by	EMHa
k:we must money	e?AD
k:we must not	gO/+
k:we must we	=KaE
k:we must you	BL?e
k:we new you	@XGV
k:we not	6JU^
k:we not amount	7Lh=
k:we not before	3ZSP
k:we not bill	5?r.
k:we not can	K@]J
k:we not cancel	I@SV
k:we not debit	5EXU
k:we not from	4D[Q
k:we not goeson	UI@Y
k:we not lateby	LaC?
k:we not money	5:Oa
k:we not owed	ZT2R
k:we not pay	QEg4
k:we not please	;WLQ
k:we not received	7BaO
k:we not send	9BWQ
k:we not tell	F@ZN
k:we not we	>QMT
k:we not year	aD7V
k:we not you	#ZVX
k:we owed	X>d9
k:we owed money	gGG:
k:we owed not	@BdF
k:we owed you	]8JL
k:we paid	K=d>
k:we paid money	@NXP
k:we pay	Q>VO
k:we pay amount	aL8[
k:we pay bill	5E[S
k:we pay debit	CJi9
k:we pay from	aNBJ
k:we pay month	>N[U
k:we pay not	6EYX
k:we pay subscri	eK:B
k:we pay within	LO:g
k:we pay you	NSV<
k:we period	g?7?
k:we permit	&?gZ
k:we please money	7Fv-
k:we please not	eF8M
k:we please pay	7JaR
k:we please we	GJaA
k:we please you	cE6U
k:we premium	La]3
k:we premium refund	cA<N
k:we premium you	TIQ@
k:we price	e;>J
k:we received by	@Im3
k:we received money	4HaW
k:we received pay	NG]1
k:we received you	T;F[
k:we refund	IGl/
k:we refund amount	bEJ?
k:we refund you	KGg:
k:we rent	PQ];
k:we send	?m>L
k:we send amount	@LYU
k:we send money	Qg:3
k:we send within	GFk6
k:we send you	=]RL
k:we starts	FJ@a
k:we subscri	@D7l
k:we tell	.dNN
k:we tell before	KLd=
k:we tell within	PLaB
k:we tell you	07iI
k:we thanks you	GJ=a
k:we visit	@=<h
k:we want	><:i
k:we want you	F@Aa
k:we week	FH;e
k:we within	ZB4a
k:we year	):cQ
k:we year you	:GbF
k:we you after	=MdJ
k:we you amount	FSEa
k:we you apply	<?]U
k:we you bill	MS[>
k:we you by	CF=f
k:we you day	DLCc
k:we you discount	WaF?
k:we you ends	;LcE
k:we you insurance	k>?>
k:we you lateby	JD?d
k:we you money	Q4GX
k:we you not	I@Oa
k:we you owed	BdEQ
k:we you please	aJU5
k:we you premium	8aAQ
k:we you price	FUU:
k:we you refund	:Bm:
k:we you subscri	DLBa
k:we you want	@FAa
k:we you we	Q7VR
k:we you year	<=aU
k:week	=>Bo
k:week _ debit	HMc?
k:week _ not	^K>W
k:week _ owed	BKe?
k:week before	9C]N
k:week by	cJ5I
k:week from	PH:Z
k:week month	XO]<
k:week owed	RH@Z
k:week rent	JOb?
k:week you	VG<]
k:within _ after	BHGa
k:within _ before	_GN;
k:within _ bill	Xa.D
k:within _ can	NGg:
k:within _ contract	XK_>
k:within _ debit	KMc=
k:within _ from	FJ3l
k:within _ instalment	aNN9
k:within _ month	MM@^
k:within _ must	HHl5
k:within _ pay	?H@d
k:within _ tell	IG>d
k:within _ we	=^_=
k:within _ you	:K[O
k:within after	ONAa
k:within amount	B;YT
k:within apply	^D7R
k:within cancel	Aa=R
k:within dated	NN9f
k:within day	>HZR
k:within day after	AHFa
k:within day bill	H^?O
k:within day from	IL=c
k:within day must	HHl5
k:within day pay	LN9e
k:within day we	IKh8
k:within day you	GH:h
k:within debit	ML]@
k:within guarantee	ba'+
k:within guarantee bill	Ya3;
k:within guarantee not	eJ8<
k:within lateby month	MM@^
k:within month	=BAj
k:within month after	KL:f
k:within month not	DMc<
k:within month you	HGd@
k:within not	8Ug5
k:within owed	Ba<E
k:within received	JJc;
k:within received you	JJd9
k:within tell	NH=c
k:within thanks	@EaE
k:within thanks you	@EaE
k:within we	W;l-
k:within week	?BIb
k:within week from	JN?a
k:within year	EJ:f
k:within you	J:aL
k:within you instalment	aNN9
k:within you pay	@LZP
k:year	FAJd
k:year _ apply	Ic<C
k:year _ by	[D^:
k:year _ cancel	LMBa
k:year _ debit	kIK3
k:year _ from	dLC:
k:year _ instalment	GIk3
k:year _ itself	DK=c
k:year _ lateby	IJ;e
k:year _ must	JOd<
k:year _ new	SBa=
k:year _ not	QZ3_
k:year _ owed	ZUO?
k:year _ pay	:<cM
k:year _ please	<RRP
k:year _ renew	>HP^
k:year _ send	F1RZ
k:year _ we	N??a
k:year after	AF.r
k:year already	4FcJ
k:year amount	S3JW
k:year amount money	<EU]
k:year before	1@VS
k:year bill	FiFA
k:year by	?Aj;
k:year debit	Y=a:
k:year debit money	=L@f
k:year dunning	8Ak6
k:year ends	6b.R
k:year from	I?YQ
k:year from you	5>dM
k:year guarantee	@<2n
k:year insurance	bD>O
k:year itself	:@XV
k:year money	YA5^
k:year money owed	gLI:
k:year month	9GNa
k:year not	/Wb@
k:year not apply	Jc>>
k:year not owed	@ZPG
k:year paid	mE2@
k:year pay	O=IZ
k:year please	=^N>
k:year premium	X;TJ
k:year premium money	HL@b
k:year price	W?7V
k:year rent	ZI-]
k:year unless	JN?a
k:year we by	AKaB
k:year we paid	aLZ4
k:year you not	Y^D;
k:year you owed	EKc?
k:year you please	?RNR
k:year you send	TAb8
k:you _ after	T6b:
k:you _ bill	RO^6
k:you _ can	K@RU
k:you _ cancel	?HcK
k:you _ confirm	LGa@
k:you _ cut	=@T[
k:you _ dated	<Tc?
k:you _ dunning	19r=
k:you _ free	>NaD
k:you _ from	?GgG
k:you _ goeson	O7MZ
k:you _ instalment	A>fL
k:you _ insurance	]=DS
k:you _ itself	UEa>
k:you _ lateby	>AZS
k:you _ must	LcBO
k:you _ new	7ZaE
k:you _ notice	Fa8a
k:you _ paid	aHL>
k:you _ pay	GJbF
k:you _ please	JSc7
k:you _ premium	O5^I
k:you _ refund	R>c?
k:you _ send	NGc?
k:you _ starts	CGfH
k:you _ subscri	Z@c8
k:you _ tell	]SN?
k:you _ thanks	5D2o
k:you _ unless	1C]W
k:you _ visit	[O;P
k:you _ want	EJaF
k:you _ week	PHi9
k:you after	K?e@
k:you after pay	[G])
k:you after send	HCk4
k:you after week	INaA
k:you after you	;FFb
k:you already	U8RS
k:you already debit	@Nd<
k:you already ends	eO;G
k:you already month	_N7V
k:you already not	*OaP
k:you already owed	3HkC
k:you already paid	o;K7
k:you already pay	VHS<
k:you already we	bN<O
k:you already you	;5u/
k:you amount	aKS7
k:you amount after	aIH=
k:you amount already	[SL2
k:you amount before	>FaI
k:you amount bill	eH3P
k:you amount itself	PJ^:
k:you amount lateby	@CbE
k:you amount money	^5NE
k:you amount paid	gO?8
k:you amount pay	=MFc
k:you amount please	cC@N
k:you amount we	7Js1
k:you amount you	9aOU
k:you apply	@QPS
k:you apply amount	GaH9
k:you apply money	MAeM
k:you apply not	C:bD
k:you apply pay	EV;_
k:you apply premium	NKe;
k:you apply you	@G[N
k:you before bill	N<VL
k:you before ends	NOa@
k:you before if	^L<Y
k:you before insurance	dI?;
k:you before money	cHJ7
k:you before pay	U;TD
k:you before we	_],H
k:you before year	VCg/
k:you before you	R6C_
k:you bill after	=JbH
k:you bill apply	FLbG
k:you bill before	6JeL
k:you bill by	8Kj>
k:you bill day	C>_K
k:you bill ends	aVH;
k:you bill from	S>FY
k:you bill goeson	<Dm5
k:you bill if	^F;Z
k:you bill lateby	KHf<
k:you bill money	]?*g
k:you bill owed	*=t<
k:you bill paid	N9b4
k:you bill pay	R9aA
k:you bill please	EIKa
k:you bill refund	FGh6
k:you bill subscri	aFC?
k:you bill tell	V?SJ
k:you bill we	7_VC
k:you bill year	=BWP
k:you bill you	RBk3
k:you by	;QTT
k:you by amount	CK>c
k:you by ends	DM<g
k:you by pay	DH6k
k:you by we	>bOC
k:you by you	KKAa
k:you can	>OaN
k:you can debit	EHCa
k:you can not	C=Ga
k:you can pay	3=eK
k:you can premium	@EaD
k:you can send	IJm1
k:you can subscri	GLf;
k:you can visit	]GP=
k:you can we	EeI9
k:you can you	8PPS
k:you cancel	6X]D
k:you cancel after	C6m6
k:you cancel before	Ub=?
k:you cancel by	DDk4
k:you cancel not	=[PG
k:you cancel you	@W^>
k:you closed	.VYO
k:you closed you	CE9f
k:you contract	3OWa
k:you contract cancel	D?gB
k:you contract ends	FZ?U
k:you contract not	OK_@
k:you contract you	B_V6
k:you cut	J3VR
k:you cut you	Q>QN
k:you dated cut	HOaA
k:you dated ends	aNI8
k:you dated you	4CBj
k:you day	aO@M
k:you day cancel	KKg7
k:you day we	@Gf<
k:you day you	aDQ@
k:you debit	QBaD
k:you debit already	[EM3
k:you debit amount	KIc5
k:you debit bill	5JeN
k:you debit can	FHk4
k:you debit day	gL;@
k:you debit ends	EDi@
k:you debit form	[NN8
k:you debit from	8IdQ
k:you debit itself	CEj%
k:you debit money	cCV-
k:you debit new	EIcA
k:you debit not	O>]G
k:you debit notice	LaBD
k:you debit permit	eJ7G
k:you debit please	GKa?
k:you debit premium	@KMX
k:you debit starts	EMaE
k:you debit tell	^9CM
k:you debit we	[>KH
k:you deliver	VCZ>
k:you deliver pay	HMd<
k:you deliver you	aIG:
k:you dunning	e5DK
k:you dunning free	EDb>
k:you ends pay	EMaC
k:you ends please	>Kj<
k:you ends you	9IZS
k:you form money	=Ng=
k:you form you	BLi:
k:you free trial	NJb>
k:you from day	]I>X
k:you from you	eCHF
k:you goeson	67Og
k:you goeson not	HIa@
k:you goeson owed	=GG_
k:you goeson you	<J[N
k:you guarantee	W8MS
k:you guarantee money	dNF9
k:you guarantee not	Z;NC
k:you guarantee you	bE:M
k:you if already	<F_K
k:you if bill	@Fg;
k:you if debit	cKM8
k:you if money	EM?a
k:you if not	=ULW
k:you if pay	:DFa
k:you if send	ICg<
k:you if you	]<PG
k:you instalment	b?a0
k:you instalment amount	CGb>
k:you instalment debit	^LK>
k:you instalment from	SJX=
k:you instalment itself	cNAA
k:you instalment money	B@aD
k:you instalment not	[?T<
k:you instalment you	bG9T
k:you insurance already	RG5a
k:you insurance amount	aF@U
k:you insurance bill	a6U+
k:you insurance cancel	AKbE
k:you insurance dunning	@J[L
k:you insurance from	Lb<A
k:you insurance if	8IHd
k:you insurance instalment	aMH>
k:you insurance leave	TK?S
k:you insurance money	)DGh
k:you insurance not	<En.
k:you insurance pay	Y=Z9
k:you insurance renew	AJ@d
k:you insurance tell	JO@a
k:you itself	V@LQ
k:you itself bill	?Jc?
k:you itself debit	DLj0
k:you itself money	eN;A
k:you itself pay	NM^<
k:you lateby	+A[b
k:you lateby bill	"=xB
k:you lateby by	GO@a
k:you lateby if	ONe;
k:you leave from	@KaD
k:you money	AaVE
k:you money already	GNe@
k:you money before	FHDa
k:you money bill	M:a<
k:you money by	HM;h
k:you money debit	aK?J
k:you money ends	DLDa
k:you money from	CEl1
k:you money month	P_X7
k:you money not	eY@@
k:you money owed	0?R[
k:you money paid	>M]R
k:you money pay	JXb,
k:you money please	E[a2
k:you money price	HK>c
k:you money refund	a;V1
k:you money send	^IO@
k:you money we	N<d=
k:you money year	ZK9T
k:you money you	Q@i:
k:you month	SN<X
k:you month after	DJaC
k:you month itself	^Mb*
k:you month lateby	;Ic@
k:you month money	8CaX
k:you month not	SC3a
k:you month paid	YLM>
k:you month we	D]@Q
k:you must	F:WV
k:you must amount	@Ng;
k:you must money	5BaJ
k:you must not	hK8=
k:you must pay	8;]R
k:you must refund	C@SS
k:you must tell	GLb?
k:you must we	@G?e
k:you new amount	7I^Q
k:you new bill	.TdG
k:you new debit	jHC2
k:you new ends	NK[>
k:you new from	OGc7
k:you new month	5INb
k:you new not	_@?U
k:you new owed	aDU>
k:you new pay	:EPa
k:you new premium	XG>[
k:you new refund	fD>=
k:you new visit	=DCd
k:you new we	BJ?b
k:you new year	SB9a
k:you new you	aAPB
k:you not apply	[S@C
k:you not before	UT:Z
k:you not bill	2^V?
k:you not can	ABFa
k:you not cancel	O@l8
k:you not closed	XNR0
k:you not cut	F@z"
k:you not dated	7He?
k:you not debit	,3mH
k:you not from	AIaF
k:you not goeson	KF>b
k:you not if	6WaA
k:you not insurance	>?N]
k:you not itself	<D@b
k:you not must	MlG>
k:you not owed	cW<C
k:you not paid	2PJa
k:you not pay	2aWH
k:you not permit	IMe;
k:you not please	?Do8
k:you not premium	;=hA
k:you not price	XXJ=
k:you not refund	B;l/
k:you not renew	@QaF
k:you not rent	?KLa
k:you not send	@EaG
k:you not subscri	MNb?
k:you not tell	@CWS
k:you not visit	W^B?
k:you not we	M;ZQ
k:you not year	IFb>
k:you offer	X9PK
k:you owed	>SZL
k:you owed bill	8aCN
k:you owed by	6LeM
k:you owed cancel	E<aN
k:you owed dated	aLDB
k:you owed from	MO^?
k:you owed if	ZF<a
k:you owed money	F@M[
k:you owed not	.q6O
k:you owed pay	aL9a
k:you owed please	[GW3
k:you owed refund	INg;
k:you owed starts	BJk;
k:you owed we	]5QE
k:you owed you	F;cD
k:you paid	e:P9
k:you paid already	OJU>
k:you paid bill	S5[.
k:you paid by	bJ@F
k:you paid can	NHbE
k:you paid not	2Bo5
k:you paid subscri	aJQ@
k:you paid we	GIb;
k:you paid you	dU<C
k:you pay after	bDE>
k:you pay already	bH9S
k:you pay amount	R?TL
k:you pay before	G@bB
k:you pay bill	r>=;
k:you pay by	dH?P
k:you pay can	aL@D
k:you pay dated	:Kf=
k:you pay debit	R<RK
k:you pay ends	cCDA
k:you pay form	CLf=
k:you pay from	ZL7a
k:you pay goeson	X?OG
k:you pay if	aKQ?
k:you pay instalment	.HaU
k:you pay itself	jM9A
k:you pay lateby	5HFd
k:you pay month	cLH:
k:you pay not	g@AK
k:you pay permit	cKA=
k:you pay please	9=SY
k:you pay premium	bA=S
k:you pay received	jAL/
k:you pay send	8]a8
k:you pay subscri	?LXO
k:you pay tell	T4UL
k:you pay we	d?MF
k:you pay within	FIaC
k:you pay you	a>_7
k:you period	G>;m
k:you period money	CLCa
k:you period not	bFC8
k:you permit	jB;H
k:you permit from	;GbJ
k:you please amount	H=[Q
k:you please before	IEi8
k:you please bill	fP7C
k:you please money	9:o>
k:you please not	Fm-N
k:you please pay	4AYX
k:you please send	G>ZO
k:you please year	EKj9
k:you please you	JXa+
k:you premium	]RQ6
k:you premium already	YAS9
k:you premium bill	hD;:
k:you premium day	fDC6
k:you premium debit	WCX3
k:you premium money	H>Ia
k:you premium owed	B@:h
k:you premium pay	UHa8
k:you premium period	Z8RC
k:you premium we	?EF_
k:you premium year	ab@*
k:you premium you	]<JJ
k:you price	3YTQ
k:you price money	FJ;e
k:you price not	@)x.
k:you price year	EIh7
k:you received	WeE<
k:you received before	DMaE
k:you received bill	a98_
k:you received money	>B?d
k:you received new	=j8B
k:you received not	?aCL
k:you received pay	>Dm2
k:you received refund	K^N<
k:you received tell	jD2=
k:you received we	ag41
k:you received you	N;_E
k:you refund	QGa5
k:you refund amount	aBQ>
k:you refund bill	M=TR
k:you refund by	OTV?
k:you refund debit	^JM9
k:you refund money	TbJ4
k:you refund not	>Qi1
k:you refund pay	h:H,
k:you refund received	AGd=
k:you refund year	KD=a
k:you refund you	@=n=
k:you renew	f=7M
k:you rent before	KN_?
k:you rent debit	PNY@
k:you rent from	TMR@
k:you rent money	RK=^
k:you rent owed	AKcA
k:you send bill	GbI:
k:you send money	>@aL
k:you send owed	>BI]
k:you send pay	?@q.
k:you send please	@Yd*
k:you send you	X:RM
k:you subscri cancel	EI<b
k:you subscri debit	<L]J
k:you subscri ends	DNDb
k:you subscri not	XA<]
k:you subscri pay	LEb7
k:you subscri year	>]TA
k:you subscri you	RAa0
k:you tell already	XIU=
k:you tell before	AGc@
k:you tell debit	?aW@
k:you tell ends	GEaG
k:you tell money	:=j>
k:you tell new	BIb@
k:you tell not	<8gJ
k:you tell please	IXV7
k:you tell premium	XGW?
k:you tell price	GEc>
k:you tell year	GG?b
k:you tell you	V6;h
k:you thanks	<=Sa
k:you trial	@=XT
k:you valid	J1ZV
k:you visit money	GOCa
k:you want	6@Fe
k:you want we	BMc@
k:you we	aHJF
k:you we before	?d;@
k:you we bill	=bNG
k:you we by	EJ>d
k:you we closed	UI=]
k:you we debit	C?TX
k:you we dunning	F?l2
k:you we form	9KcK
k:you we money	W<PO
k:you we month	aNIA
k:you we must	V;?Z
k:you we new	8Y[L
k:you we not	k::J
k:you we owed	8Kr*
k:you we paid	bKBC
k:you we pay	jD?<
k:you we please	;GRV
k:you we tell	1eX7
k:you we year	<EPW
k:you week	JC9f
k:you within day	>Uc>
k:you within we	]@OD
k:you year	PL;a
k:you year amount	cAEC
k:you year new	KKb<
k:you year not	5Ua<
k:you year owed	[MX<
k:you year premium	_DR9
k:you year subscri	aKBC
k:you year you	6AaN
kaart	1j>R
kachel	F]@J
kaltmiete	:B>g
kam	53^O
kam nach	HHf7
kamer	K8ZQ
kamp	85aU
kampgeld	=4cI
kan	09Od
kan _ aan	ALCa
kan _ de	=?f@
kan _ mijn	?DXK
kan binnen	MM=d
kan in	4G[X
kan je	I@l/
kan niet	:>K_
kan ook	:G?d
kan tot	[GZ?
kan tot en	XM?N
kan u	LI@a
kan via	:BSQ
kan via mijn	?DXK
kann	6BIc
kann auch	>Gr,
kann die	FMaB
kann nicht	CJ:g
kann nur	NOe;
kanton	AAh:
kantoor	B;Ld
kantoor _ op	GDFa
kantoor is	BCCc
kapper	=>Af
karim	??Ag
karte :	^A3^
karte : #	^A3^
karte _ #	Vg-H
karte _ am	hM;>
karte bezahlt	nL2;
karte bezahlt am	hM;>
karte die	aL>Q
karte in	FM1n
kartenkonto	:aT9
kartenzahlung	n0E#
kas	a;KE
kas #	aB[1
kassa	Y9a9
kassa #	NAa8
kasse	Qc^"
kasse #	Us0&
kasse nicht	@@f5
kassel	<??k
kassenwart	K9SX
kassenzeichen	4O=k
kassenzeichen #	;>Bi
kassier	Z>JM
kassierer	?H@b
kassiert	z6,-
kater	8:6o
kaufbetrag	FA@a
kaufbetrag #	FA@a
kaufbetrag # ¤	FA@a
kaufbetrag _ ¤	FA@a
kaufprei	C??d
kaufprei #	FB@a
kaufprei # ¤	FB@a
kaufprei _ ¤	FB@a
kaufvertrag	?E]L
kaution	U+d5
kaution :	+BiO
kaution : #	1ITR
kaution _ #	-GNY
kaution abgezogen	fI;C
kaution einbehalten	aG?B
kaution verrechnet	t;F'
kaution wird	:BcJ
kaution wurde	HD^8
kd	>;Ai
keep	ANJa
keep _ #	^L@F
keep _ invoice	T;Y@
keep _ part	D:f@
keep _ portion	B7l>
keep _ us	]JP;
keep _ you	YKR?
keep _ your	FUa4
keep for you	YKR?
keep for your	FUa4
keep it	RXR:
keep this	4QYS
keep this invoice	T;Y@
keep this part	D:f@
keep this portion	B7l>
keep with	]JP;
keep with us	]JP;
keep your	@JDb
keep ¤	^L@F
keep ¤ #	^L@F
keer	X7TI
keer _ te	^>>V
keer af	aG=J
keer niet	]>Q<
kehrung	8==i
kein _ fällig	cZ2.
kein _ lastschriftmandat	LMm2
kein _ mandat	0?UX
kein bankeinzug	4Ij9
kein einziehungsauftrag	?Cp)
kein gültiger	IaF@
kein lastschriftmandat	@@;g
kein sepa	1@[S
kein sepa lastschriftmandat	LMm2
kein sepa mandat	0?UX
keine	WaR(
keine _ berechnet	F9>f
keine _ erforderlich	Di9D
keine _ mehr	XNQ9
keine _ nötig	YR<H
keine _ rechnung	Kf6C
keine _ wirkung	==ZO
keine abbuchung	HFi;
keine aufschiebende	==ZO
keine aufschiebende wirkung	==ZO
keine einzahlung	b>@F
keine erneute	@j5C
keine forderung	KiH4
keine gültige	?>d6
keine kosten	Zb75
keine lastschrift	DMcA
keine nachzahlung	w=)/
keine rechnung	<~"3
keine zahlung	DMg"
keine zahlung erforderlich	1l;F
keine zahlungsaufforderung	=|"?
keinen	,5mG
keinen _ mehr	=HaL
keinen termin	FLc=
keinen termin mehr	FLc=
keinen zahlungseingang	E=_H
keiner	p=.4
keller	;?Bh
kenmerk	Z<6R
kenmerk :	9BBf
kenmerk _ #	_C;E
kenntni	i>:>
kennzeichen	89Lj
kenteken	3<cO
kenteken _ #	>H>d
kept	gB6G
kept _ from	eI==
kept back	eI==
kept back from	eI==
kerb	AFDa
kerbrat	8>=n
keuken	E;Fg
kevin	@>Cf
key	=B;h
key deposit	AHBa
kfz	<=1q
kg	2:9q
ki	@HJa
kilometer	EHEb
kilometer :	EHEb
kilometer : #	EHEb
kilometer _ #	EHEb
kilométrage	AC@c
kim	BFAa
kind	Ml%8
kind :	=;Ch
kinderopvang	P=<]
kindly _ by	7CcC
kindly _ the	^F;P
kindly _ to	K^I@
kindly disregard	aZ?;
kindly do	]H?T
kindly pay	KMAa
kindly settle	8B]K
kindly settle by	9D_G
kirchensteuer	cBG6
kit	a84T
kita	V7PQ
kita gebühr	UBa9
kitchen	=??h
kittiwake	?KKd
kl	:DBm
klaar	@3^P
klaar _ de	?BN]
klaar op	AICa
klaar voor	XKS<
klacht	@EQU
klant	'L][
klant #	BAAf
klanten	;DdG
klanten met	?HaO
klantnr	@A@g
klantnr #	BEBc
klantnummer	7?Dg
klarna	9>y&
klasse	?>@i
klavier	@BGc
klein	<;@j
kleine	C@Cc
kleingartenverein	BACc
kliko	WL^6
klinikum	B?Ab
klm	=JCa
klm #	=JCa
klopt	I@OW
klus	>s56
km	;B<q
km #	GGGb
km _ #	CCFf
km h	EHCd
knippen	Z?AR
knock	X>>U
know	M<3i
koffie	?C=h
komen	8]5b
komen _ vervallen	>eH9
komen te	>eH9
komen te vervallen	>eH9
kommt	LP8^
komt	#VaK
komt _ #	:<:j
komt _ de	><cG
komt _ vervallen	HbD=
komt in	B@e=
komt in de	ECa?
komt nog	D^_/
komt te	HbD=
komt te vervallen	HbD=
komt voor	:Je@
kon	3=fK
kon _ #	;EW]
kon niet	=Bd<
konden	7GcM
konden _ bedrag	BIc?
konden dit	DLaF
konden dit bedrag	DLaF
konijn	>;@h
konnte	8;bJ
konnte _ #	CGd:
konnte _ belastet	CJf7
konnte am	CGd:
konnte am #	CGd:
konnte nicht	;=VT
konnte nicht belastet	CJf7
konnten	4;q<
konnten _ keinen	8>m5
konnten wir	A?dG
kontant	aB[1
konten	bHD:
konto	h;KC
konto #	f@D=
konto _ #	LA9_
konto _ an	>L9f
konto _ bitte	aFEE
konto _ der	fMDL
konto _ eltern	bIC=
konto _ gedeckt	<KcE
konto _ nicht	'>aS
konto _ sie	RMW@
konto _ werden	AKGa
konto ab	XDU=
konto abbuchen	4Hba
konto abgebucht	fGF7
konto am	CK7a
konto am #	CK7a
konto at	kIF3
konto at #	kIF3
konto aus	>B_M
konto bei	bFIA
konto bei der	fMDL
konto de	iII;
konto de #	iII;
konto der	TH_8
konto eingezogen	UG@Z
konto erloschen	;Ck/
konto ist	U9PN
konto ist ausgeglichen	iF59
konto ist nicht	'>aS
konto nicht	/BY^
konto nicht ausgeglichen	3GSa
konto wird	eMF9
konto zahlbar	>L9f
konto zahlbar an	>L9f
kontoauszug	6<Ra
kontoführungsentgelt	aLFB
kontoführungsentgelt #	aLFB
kontoinhaber	CIk5
kontostand	+5jT
kontostand #	;A@e
koos	;Cl7
koper	<AOZ
kopie	DcX3
kopie _ betalen	:k9;
kopie _ de	=3q4
kopie _ deze	GJd=
kopie _ een	HEg4
kopie _ eigen	Kc=B
kopie _ ihre	8YWF
kopie _ noch	ECd<
kopie _ uw	6mK3
kopie der	C<k;
kopie für	4PMY
kopie für ihre	8YWF
kopie niet	:k9;
kopie niet betalen	:k9;
kopie van	4#|B
kopie van de	=3s/
kopie van deze	GJd=
kopie van een	HEg4
kopie voor	7u.>
kopie voor eigen	Kc=B
kopie voor uw	7o4B
kopiefactuur	?2x+
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	@DDf
korrekturrechnung	=+s2
korrigierte	8Hk1
korrigierte fassung	:Nd4
korrigierte rechnung	FBaE
kort	#Xe;
kort #	?jD0
kort # %	?jD0
kort :	WG3e
kort _ %	CfL/
kort _ maand	@LdA
kort _ zero	6-nB
kort per	@LdA
kort per maand	@LdA
kort ¤	6-nB
kort ¤ zero	6-nB
kost	36ZR
kost _ #	?FRU
kosteloo	1pI1
kosteloo annuleren	K@WM
kosteloo geannuleerd	Id:B
kosten #	;D_H
kosten _ de	a<S5
kosten _ die	^=7W
kosten _ het	:;Ha
kosten _ ihre	^AQ-
kosten _ incasso	AJaA
kosten _ reken	]V;?
kosten _ verfahren	Y?V3
kosten _ von	XIT<
kosten _ voor	6=m5
kosten _ ¤	@@:h
kosten daarvan	@<7h
kosten des	^?S1
kosten des verfahren	Y?V3
kosten mislukte	AJaA
kosten mislukte incasso	AJaA
kosten niet	J/dU
kosten te	KJ?a
kosten trägt	P?a2
kosten trägt ihre	UIS;
kosten van	85VY
kosten van het	:;Ha
kosten voor	j9D1
kosten voor de	Z?W9
kosten werden	BAh0
kosten werden von	XIT<
kosten zijn	H[V=
kosten zijn voor	;Df>
kosten übernimmt	e<I4
kosten übernimmt ihre	]CO5
kostenberechnung	;c4F
kostenlo	?_P=
kostennote	Y8ER
kostenrechnung	:55k
kostenstelle	422q
kostenträger	p212
kostenträger :	p212
kostenvoranschlag	4kZ+
kostenvoranschlag _ rechnung	Ib>G
kostenvoranschlag keine	Ib>G
kostenvoranschlag keine rechnung	Ib>G
kostenübernahme	L=c3
kostenübernahme durch	5ChA
kostet	?@7k
kowalchuk	B<Bc
kr	K=8a
kr #	WC:Q
kr # #	>FFb
kr _ #	9EGf
kr by	AMOa
kr by #	AMOa
kraftfahrzeugsteuer	P>WS
krankenhau	?FTT
krankenkasse	K*XW
krankenkasse _ den	XNS?
krankenkasse _ diese	MI[6
krankenkasse _ für	d?>G
krankenkasse _ übernommen	7Dp-
krankenkasse abgerechnet	QCa?
krankenkasse bezahlt	KB^7
krankenkasse ein	>FYO
krankenkasse erstattet	GGcB
krankenkasse hat	aLJ?
krankenkasse nicht	;AKa
krankenkasse nicht übernommen	CGi2
krankenkasse zahlt	^MM7
krankenversicherung	A=QW
kredietkaart	c-c5
kredietkaart #	D4g=
kredit	HDfD
kreditinstitut	0Am2
kreditkarte	e7a,
kreditkarte #	i?V1
kreditkarte # abgelehnt	@H^E
kreditkarte # wurde	UE[<
kreditkarte _ abgelehnt	@H^E
kreditkarte _ am	SEY=
kreditkarte _ nicht	GKa=
kreditkarte _ paypal	?Ke9
kreditkarte _ wurde	UE[<
kreditkarte _ xxxx	WBQ>
kreditkarte abgelehnt	8FbE
kreditkarte belastet	gG7G
kreditkarte ist	PDV:
kreditkarte konnte	GKa=
kreditkarte konnte nicht	GKa=
kreditkarte mit	WHT@
kreditkarte oder	?Ke9
kreditkarte oder paypal	?Ke9
kreditkarte visa	WBQ>
kreditkarte visa xxxx	WBQ>
kregen	:CaM
krijgen	DfAI
krijgt	aIQ>
krijgt _ #	]EW;
krijgt _ een	MO@a
krijgt _ geen	_?V4
krijgt _ kwijtscheld	B^K=
krijgt _ nieuwe	B_>O
krijgt _ ons	>NFa
krijgt _ terug	=BaI
krijgt _ zelf	>McE
krijgt deze	e>@D
krijgt dit	b:EE
krijgt een	@YOP
krijgt een nieuwe	B_>O
krijgt geen	@>SV
krijgt u	D>j<
krijgt u een	MO@a
krijgt u geld	MOa?
krijgt u terug	=BaI
krijgt u zelf	>McE
krijgt van	>NFa
krijgt van ons	>NFa
krijgt ¤	aJF>
krijgt ¤ #	aJF>
kroon	Q=?X
ksh	/6/{
ksh #	8C7v
ksh # :	>OOc
ksh _ :	>OOc
kulanz	+qL%
kulanz _ berechnung	IbB;
kulanz erlassen	Ic=D
kulanz ohne	IbB;
kulanz ohne berechnung	IbB;
kunde	<;W^
kunde #	?BAh
kunden	);nI
kunden _ bankeinzug	?Fe:
kundenkonto	Z;RG
kundenkonto _ #	>GCd
kundenkonto ist	^Aa4
kundennr	>@Fb
kundennr #	>@Fb
kundennummer	9<Ja
kundennummer #	:FGi
kundennummer bei	IJ@a
kundenportal	:Mi7
kunnen	7:L_
kunnen _ uw	KNaB
kunnen we uw	KNaB
kunt	9XWG
kunt _ betalen	NNa@
kunt _ binnen	ONa@
kunt _ de	?9aJ
kunt _ deze	FCn8
kunt _ geen	Ld@;
kunt _ weggooien	EfI2
kunt deze	B]S4
kunt ook	ADd<
kunt u binnen	ONa@
kunt u de	J=SS
kunt u deze	FCn8
kunt u geen	Ld@;
kunt u weggooien	IXV9
kunt uw	IDaD
kurs	O3TT
kurs _ bezahlt	PJa:
kurs _ dein	VHQ;
kurs ist	PJa:
kurs ist bezahlt	PJa:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	D?[P
kursgebühr	SId5
kurtaxe	FGJa
kv	=9<j
kv _ #	E?Be
kva	E>Ec
kvg	B@8i
kvk	:;<n
kvk #	?FCd
kw	?C@j
kw #	EGGa
kwam _ laat	DIb@
kwam te	DIb@
kwam te laat	DIb@
kwartaal	J=]H
kwartaal is	XCU6
kwh	9B<u
kwh :	GJDa
kwh : #	GJDa
kwh _ #	GJDa
kwh teruggeleverd	FJaB
kwh used	LI9c
kwijt	/lF3
kwijtgescholden	;~R"
kwijtgescholden _ hoeft	[BS>
kwijtgescholden u	[BS>
kwijtgescholden u hoeft	[BS>
kwijtscheld	"dl'
kwijtscheld _ afgewezen	I<bA
kwijtscheld _ de	CaN<
kwijtscheld _ het	G2m;
kwijtscheld _ u	IV@a
kwijtscheld _ voor	7m53
kwijtscheld afgewezen	B.n4
kwijtscheld is	GP^9
kwijtscheld is afgewezen	I<bA
kwijtscheld u	@Vd7
kwijtscheld van	CaN<
kwijtscheld van de	CaN<
kwijtscheld verleend	*z;4
kwitantie	M?a@
kx	EFIa
kx #	EFIa
käufer	VEU=
können _ der	HHb=
können _ leider	O=i3
können _ steuerlich	G>QU
können sie	Sa6N
können sie steuerlich	G>QU
können wir	D1eK
können wir leider	O=i3
küche	>AEe
kümmern	XIS=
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
künftig	9F^R
künftig bequem	>Hh2
künftig den	GLa?
künftige	PMZ:
kč	9FKk
l	9W6_
l #	4dEH
l # #	8_4G
l _ #	5]4K
l'abbonamento	Z>MJ
l'abbonamento _ è	?GSU
l'abbonamento si è	?GSU
l'abonnement	X;[>
l'acconto	X9UA
l'acconto _ #	2Fk9
l'accueil	=;aI
l'acompte	2Gi?
l'acompte versé	?Id=
l'action	@Dn4
l'addebito	H@p-
l'addebito _ #	COn4
l'addebito _ conto	ACaI
l'addebito _ insoluto	aGL=
l'addebito _ non	?NdA
l'addebito _ sul	6JiD
l'addebito _ suo	:Jk@
l'addebito _ ¤	WGX9
l'addebito automatico	7Ll;
l'addebito del	DLg6
l'addebito del #	HOi6
l'addebito della	<JXS
l'addebito di ¤	WGX9
l'addebito diretto	/Ew3
l'addebito diretto sul	9KfE
l'addebito non	cLA:
l'addebito sul	9Gl;
l'addebito sul suo	8KnA
l'addebito tornato	aGL=
l'addebito tornato insoluto	aGL=
l'addizionale	OI]?
l'administration	HaZ:
l'agence	WBX@
l'agrafer	ILBc
l'aide	M>[I
l'aide _ logement	=FYR
l'aide au	=FYR
l'aide au logement	=FYR
l'altra	1?q/
l'altra metà	9Ej3
l'amende minorée	EHm2
l'amministratore	a:6W
l'an	V?7_
l'anno	aJT<
l'app	8DYS
l'app io	=JcC
l'apparecchio	VEW8
l'apparecchio _ giulia	VEW8
l'apparecchio di	VEW8
l'apparecchio di giulia	VEW8
l'application	aFX6
l'application _ #	cK;?
l'appoint	.?n<
l'arrivée	PHX?
l'artisan	^>c2
l'assemblée	GDCa
l'assemblée générale	GDDa
l'assicurazione	P;aE
l'assicurazione _ rimborsa	7FWa
l'assicurazione _ rimborsato	WEW:
l'assicurazione copre	GOaB
l'assicurazione ha	UFY9
l'assicurazione ha rimborsato	WEW:
l'association	G_?D
l'assurance	G;WR
l'assurance maladie	HFbD
l'assureur	Q?GQ
l'assuré	7Dq3
l'atelier	FGAa
l'attendon	CMa@
l'attente	@M[P
l'attestation	<EeH
l'auto	eL>>
l'autorizzazione	YKL>
l'autre	BKaD
l'autre _ est	BKaD
l'autre moitié	BKaD
l'autre moitié est	BKaD
l'avance :	LKi6
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	<T:b
l'avis :	CKBb
l'avis : #	CKBb
l'avis _ #	CKBb
l'avis est	GX=[
l'avoir _ #	9WKN
l'avviso	?YOL
l'azienda	dWC/
l'eau	3a;^
l'employeur	n5>1
l'enfant	DL?b
l'entrée	aG>T
l'envoi	=IDf
l'esecuzione	@ERW
l'esenzione	AiG0
l'esenzione _ ticket	H[Q9
l'est	CK;g
l'est pas	CK;g
l'expert	XC]:
l'expédition	aE;B
l'ha	h7;H
l'ha _ il	c9AL
l'hiver	>J>a
l'hébergement	UHW>
l'hébergement _ mme	UHW>
l'hébergement de	UHW>
l'hébergement de mme	UHW>
l'hôpital	dFF?
l'ignorer	DQ[8
l'importo	PKe+
l'importo _ cui	YHQ>
l'importo _ da	>NdC
l'importo _ già	OFW@
l'importo _ il	KK9h
l'importo _ stato	hC6I
l'importo _ ¤	aMAI
l'importo della	X?Y@
l'importo di	bFJ;
l'importo di cui	YHQ>
l'importo di ¤	aMAI
l'importo entro	KK:f
l'importo non	6Dm;
l'importo è	]@L<
l'importo è già	OFW@
l'importo è stato	hC6I
l'imposta	S@a6
l'imposta è	@Bf8
l'impôt	MFa5
l'impôt _ à	MFa5
l'impôt restant	MFa5
l'impôt restant à	MFa5
l'incasso	6?Na
l'indemnité	BWY<
l'indemnité forfaitaire	BWY<
l'infraction	;<Ia
l'inps	_C?N
l'intera	[?=W
l'interno	CaD@
l'intero	b?P9
l'intero _ è	EE_=
l'intero debito	CEa=
l'intero debito è	CEa=
l'intero importo	hC=B
l'intégralité	cD8L
l'intégralité _ cette	dF><
l'intégralité de	dF><
l'intégralité de cette	dF><
l'obbligo	LK_?
l'obbligo di	LK_?
l'obligation	KFb<
l'obligation de	KFb<
l'ordre	L;QR
l'ordre _ :	DIr-
l'ordre _ la	EN:e
l'ordre _ trésor	4EOW
l'ordre de	5BVP
l'ordre de :	DIr-
l'ordre de la	EN:e
l'ordre du	2EL[
l'ordre du trésor	4EOW
l'original	4aZ?
l'original _ resté	<=]O
l'original est	;dF?
l'original étant	<>ZS
l'original étant resté	<>ZS
l'originale	<Sg-
l'originale _ stato	>:k5
l'originale è	>:k5
l'originale è stato	>:k5
l'ufficio	<<YR
l'ultima	cZ5@
l'université	ZCT9
l'urssaf	VDU>
l'utilizzo	OJW=
l'utilizzo _ buono	OJW=
l'utilizzo del	OJW=
l'utilizzo del buono	OJW=
l'échéance	nH0G
l'échéance :	FI>c
l'échéance _ le	XM[<
l'échéance _ somme	ZKV>
l'échéance la	ZKV>
l'échéance la somme	ZKV>
l'école	aGAK
l'électricité	:<?h
l'élève	W8KW
l'énergie	CEAb
l'établissement	=>k4
l'état	_>@K
l'étude	T=D]
la #	6Df=
la # #	;4k:
la _ #	,h_:
la _ ;	T0l*
la _ ?	5CS[
la _ a	.[SZ
la _ abona	^<Y.
la _ adverse	Z=QG
la _ al	Z;OL
la _ alla	^GJ6
la _ annuelle	[ER9
la _ ante	CH9j
la _ anterior	-9w?
la _ antigua	;NgD
la _ arrive	?h>8
la _ assicurazione	R>KV
la _ así	DCfB
la _ au	=Ud7
la _ banca	jD;G
la _ bancaria	;EaO
la _ c'est	=FZP
la _ carta	=EM]
la _ casa	aLH@
la _ che	aEI=
la _ ci	C;@g
la _ come	aG;Q
la _ completa	aJP<
la _ con	W[?L
la _ condominiale	aN>K
la _ cubre	4DcQ
la _ da	E9YX
la _ dalla	]BU<
la _ dell'idraulico	>Ci6
la _ della	B=La
la _ delle	==aK
la _ des	MT=a
la _ devient	@:R[
la _ directamente	eI=A
la _ directiva	;Wa5
la _ domiciliada	HKaA
la _ e	4@jE
la _ el	oEO/
la _ electrónica	><Cd
la _ emisora	EE<d
la _ en	AQf:
la _ energia	GE@_
la _ este	aSE6
la _ et	UY@I
la _ f	DQ>W
la _ fa	IaK>
la _ factura	8FhC
la _ fattura	:_R@
la _ fija	VKU@
la _ foncière	CKaB
la _ fue	a]A9
la _ grati	IFj7
la _ guardada	a@K9
la _ haga	=XVF
la _ il	^;EK
la _ in	QFd-
la _ judicial	ZG;U
la _ junta	?HDc
la _ jurídica	EDb>
la _ la	W3YH
la _ le	F@f@
la _ lettera	>ZKN
la _ limite	ILaD
la _ lo	gE3O
la _ malati	aI=Y
la _ merci	J:c<
la _ mitad	=IbC
la _ n	;fR4
la _ n'a	JJb=
la _ n'est	9UaD
la _ ne	67aZ
la _ no	:Rt"
la _ non	DYW@
la _ o	EK9e
la _ paga	i<B)
la _ pagada	3HlB
la _ para	;;V[
la _ parte	=ITU
la _ pas	BJ<a
la _ pendiente	9aa3
la _ per	I_(]
la _ periódica	8Ak<
la _ posizione	X:]<
la _ pour	<U:d
la _ precedente	7JfH
la _ prend	gE;C
la _ prima	GH?a
la _ précédente	.>y7
la _ présentée	cK>>
la _ pure	FaC?
la _ può	EId>
la _ pública	Z^;;
la _ qr	9CSW
la _ que	_<=V
la _ quedará	AKbI
la _ qui	N@KW
la _ quietanzata	<IdD
la _ r	<cGL
la _ rata	Q@[E
la _ regalo	PAa*
la _ registrata	G=fB
la _ resta	.2jI
la _ restant	KEd=
la _ reste	2@cI
la _ richiesta	6aFK
la _ risulta	h=B3
la _ règle	fKB8
la _ sans	l;3E
la _ santé	IGa@
la _ scuola	XKV8
la _ se	a=EQ
la _ será	AEc?
la _ si	EI?b
la _ sigue	;?o7
la _ siguiente	>?UT
la _ sin	B>p1
la _ sociale	XAW>
la _ solde	_B@M
la _ structurée	EKf9
la _ su	_A6X
la _ suivante	D@aM
la _ sulla	@EVT
la _ sur	R<TR
la _ usted	7KdH
la _ va	Q4VR
la _ verrà	a<JD
la _ versée	UGa8
la _ via	AX=Y
la _ viene	lD1C
la _ votre	NJg.
la _ y	SW=Y
la _ ya	P;QP
la _ è	baB0
la _ íntegra	fH;;
la administración	aD=M
la anterior	C9o3
la anulación	GGfB
la anulación de	GGfB
la app	@F>e
la art	YCY2
la aseguradora	Z>=S
la aseguradora del	TFX8
la aseguradora el	hHF9
la asistencia	:Ya7
la asistencia jurídica	EDb>
la avería	EKa<
la ayuda	9AZR
la baja	G=US
la banca	V>h"
la banca a	BId;
la banca ha	XFU=
la banda	Y<W7
la banque	GF:e
la bici	>B9j
la boleta	=cO5
la boleta del	=cO5
la bolletta	ZOU4
la bolletta :	bM>N
la bolletta di	PJa<
la bolletta non	GFe9
la bolletta resta	EKaE
la bolletta è	bS<?
la bonne	;bZ-
la bonne arrive	?h>8
la butti	7aV9
la caf	K@g4
la caisse	[<HM
la caisse ne	<CR[
la cantidad	Q?OS
la cantidad arriba	VBV?
la cantine est	bF>I
la caparra	Q>h4
la carrozzeria	[DQ8
la carrozzeria la	UIW=
la carta	O5aI
la carta di	=JbG
la carta registrata	G=fB
la carte	V;NM
la carte #	WKS?
la carte présentée	cK>>
la carte que	P>YA
la cartella	Hf@3
la casa	2o47
la cassa	_C7Z
la cassa malati	aI=Y
la caution	9Hj>
la cauzione	CBi6
la cauzione non	HFb>
la charge	ND_:
la charge de	BIe8
la clinica	bG?F
la clínica	aJC?
la cnesst	e9R+
la cobertura	6?Ih
la cobro	G[?T
la colegiatura	]H8T
la comisión	BaM?
la commission	CaA@
la commissione	B^O7
la commune	XbR)
la communication	EKcA
la communication structurée	EKf9
la compagnia	i8<;
la compagnia di	VEV;
la compagnie	FS?Y
la compañía	gCE<
la complémentaire	IGa@
la complémentaire santé	IGa@
la compra	LIb>
la comunidad de	gE?6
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
la copia	QE[<
la copia della	EHb>
la cotisation	bLCF
la cotisation de	cC@L
la cotisation n'est	>[Y?
la couleur	aCS9
la coupe	aCS9
la créance	>ZHM
la créance est	@_IF
la cuenta	X3DX
la cuenta :	1Hi@
la cuenta del	;ICd
la cuenta es	GM@a
la cuenta que	aK>J
la cuota	a<a7
la cuota #	@JcE
la cuota domiciliada	HKaA
la cuota fija	VKU@
la cuota por	<LdE
la cuota se	bL@C
la date	>EbL
la date limite	ILaD
la de	<KaU
la declaración	L_P,
la delega	=NIa
la demande	>=WP
la dependencia	>HSW
la derrama	_;T=
la derrama de	R?RK
la derrama del	XHa?
la detrazione	99SV
la deuda	6r8H
la devolución	[=BV
la devolución de	XHS=
la dichiarazione	=M[O
la differenza	<Lk4
la différence	:@m7
la ditta	j@92
la domiciliación	/A~.
la domiciliation	8FiM
la domiciliazione	J@h1
la domiciliazione bancaria	>GUS
la domiciliazione e	DHk5
la domiciliazione è	Z@R?
la douane	HaA@
la décision	BEi8
la empresa	Z4Y9
la empresa paga	AOaI
la entidad	72eJ
la entrega	THZ8
la entrega de	THZ8
la escuela	]H@G
la espera	ALe:
la factura #	9a_%
la factura :	^@J;
la factura a	<s;'
la factura anterior	4CnE
la factura de	aA8O
la factura en	ELk7
la factura n	Ge<>
la factura que	GDb?
la factura siguiente	C@UQ
la facture #	H[@R
la facture :	P:?a
la facture est	X@QD
la facture fa	J[L>
la facture n	=dR/
la facture précédente	.>y7
la facture restant	KEd=
la facture reste	AMg=
la falta	GIaE
la falta de	GIaE
la famiglia	]C<U
la famiglia non	]C<U
la familia	TOT5
la famille	,EaQ
la fattura	IZQ?
la fattura e	CHaF
la fattura n	GNa=
la fattura precedente	7JfH
la fattura quietanzata	<IdD
la fattura risulta	b=H4
la federación	WEP>
la federazione	XFQ:
la fianza	h;R2
la fianza :	[EM<
la fianza no	IAi7
la fianza que	aK@B
la fiducia	DE1g
la finca	]=3]
la fornitura	AHCb
la franchigia	/Js4
la franchigia di	AMc>
la franchise	1HS^
la franchise de	8No0
la franquicia	=NeB
la franquicia de	=NeB
la garantie est	LE@a
la gita	UU<Q
la gita a	aY@8
la inscripción	FSX<
la invitiamo	CFAb
la invitiamo a	CECa
la junta directiva	;Wa5
la ley	FD<e
la licence de	aLBE
la licencia	WEP?
la licenza	ZKV6
la liquidación	0ZdB
la livraison	@LbC
la llave	@ACa
la luz	7EWY
la línea	Z?SF
la línea de	>Ed@
la mairie	e@O7
la maison	?]?R
la majoration	?aI8
la mano	>CaH
la materia	GE@_
la materia energia	GE@_
la matrícula	a?Q@
la matrícula en	GOg8
la mañana	HB>a
la mensa	YAY.
la mensa di	ZAQ7
la mensilità	aH@F
la mensualidad	bFF8
la mensualisation	7Jk7
la mercancía	Q9IZ
la minuta	LH]@
la mitad	<>u1
la mitad del	6An6
la moitié	+9t8
la moitié de	>IcC
la mora	:6o>
la multa	J_O=
la multa resta	>=j5
la multa è	XY?C
la mutua	j<S)
la mutua no	@Ga@
la n	BGq2
la n #	GDo3
la nonna	VEW8
la nostra	;cCI
la nostra fattura	C]=S
la nostra lettera	@aQ<
la note	L]?X
la notification	I@ZM
la nueva	>Hh8
la nómina	_EQ9
la obra	NG^8
la oferta	LJa?
la oficina	8AaQ
la orden	FGi6
la ortodoncia	TGX?
la otra	BGaG
la otra mitad	=IbC
la paga	hC>F
la paga la	bM@C
la paga su	eL<A
la paghi	8IhA
la paghiamo	UIW=
la paghiamo noi	UIW=
la pague	Cf;F
la paie	fE>=
la part	MMe<
la parte	9Ds5
la participación	aFH<
la participación en	aFH<
la partie	Z=QG
la partie adverse	Z=QG
la pensión	oB=0
la permanencia	EEDe
la polizza di	jF<1
la polizza qr	9CSW
la polizza è	F^>U
la porti	=Df:
la poste	?L8i
la potenza	MNAa
la pratica	:d>L
la precedente	<0r5
la preghiamo	@SZF
la preghiamo di	@SZF
la première	PC7d
la prenotazione	C>_J
la presentación de	HHaA
la presente	0_AX
la presente fattura	?Xa4
la prestación	EFa<
la prima	aLO<
la prima anual	ZGa7
la prima en	GLi8
la prime	1=[Q
la primera	RB>_
la prise	=Kf>
la prise en	=Kf>
la prochaine	IGaA
la prochaine facture	=IdE
la proforma	9<n4
la prossima	aB2a
la provision versée	UGa8
la prueba	IFj7
la prueba grati	IFj7
la précédente	?9p1
la présente	RP=^
la présente facture	^[6S
la próxima junta	?HDc
la période	?FN]
la póliza	1^SL
la que	gK<<
la quota	[Ha"
la quota a	8JfO
la quota di	[NP-
la rata condominiale	aN>K
la rata di	JL<_
la rata non	?LUR
la reclamación	;aM7
la reclamación no	EEa@
la rectificativa	<cGL
la rectificativa r	<cGL
la regularización	]GL;
la regularización es	XIN?
la remise	=Q_A
la renta	5a=[
la renta #	F0Ge
la renta de	FaAH
la rentrée	?FdB
la reserva	C?aX
la retta	S5c2
la revoca	>Ge<
la revoca del	>Ge<
la ricevuta	K8WP
la ricevuta del	?Gf;
la richiesta	JX8^
la réception	c?;K
la régularisation	a[E0
la régularisation annuelle	[ER9
la régularisation de	aFE>
la réservation	O>a8
la saisie	aHR8
la sanción	GeU#
la sanción se	bM<J
la scadenza	I@g>
la scaliamo	aJE@
la scaliamo dalla	aJE@
la seconda	J>RS
la sera	ACCc
la señal	]9Y,
la señal que	]EN;
la signature	?K]J
la siguiente	GMbD
la société	WHR4
la sola	B[T=
la somma	dL=D
la somma verrà	aCBB
la somme	E;WR
la somme de	QKV>
la somme reste	?Fg>
la sortie	JaR;
la sortie au	J_@E
la sospensione	AAf>
la sospensione delle	BBk4
la source	EFa?
la spesa	N?]8
la stessa	7Lh?
la struttura e	>JaH
la sua	N4J[
la sua assicurazione	R>KV
la sua banca	jF9I
la sua carta	>FPX
la sua posizione	X:]<
la sua richiesta	E:Ja
la suite	WCX:
la suite de	_L@G
la suma	HJ>b
la suspension	GK<d
la tari	W6a<
la tarjeta	p=>?
la tarjeta guardada	a@K9
la tarjeta que	eIAD
la tarjeta regalo	YES6
la tasa	]XT%
la tasa de	VAa.
la tasa se	7Fi;
la taxe	8=h@
la taxe foncière	ELa>
la terza	@EAe
la tienda	B>]R
la titulaire	eHA:
la totalidad	Wd5I
la totalité	jM:=
la totalité de	UX;N
la totalité des	hH==
la totalité du	b<M2
la transferencia	>=]Q
la trattenuta	=Kh<
la trésorerie	KL>a
la trésorière	XE8Y
la tua	R=C_
la tua scuola	XKV8
la tva	E?dC
la veille	@;h7
la vie	BFf>
la visita	ZaM3
la vivienda	ZL@V
la vía	XC;X
la web	aK@R
laag	=MQ[
laat	'Qo9
laat _ deze	BGe=
laat _ krijgt	MO@a
laat _ ¤	I?c>
laat afgezegd	?;g<
laat dan	JN=b
laat dan krijgt	MO@a
laat geannuleerd	D6k9
laat voor	DIb@
laat voor deze	DIb@
laatst	4IXY
laatst _ betal	>Og:
laatst ontvangen	6JXX
laatst ontvangen betal	>Og:
laatste _ #	0g2D
laatste _ :	SKi3
laatste aanman	6.YK
laatste maand	HHb?
laatste op	=D>g
laatste op #	=D>g
laatste termijn	aF=D
lab	f?3?
label	?FBb
labor	;=Pb
laboral	]KK>
laboral _ la	]KK>
laboratorio	<<Bi
laboratory	<6<j
labour #	A<=j
lacombe	BA@b
lacroix	O?QV
lacroix est	UHW>
lads	?@Bb
lage	B?@f
lager	D9;f
lago	CCDa
lake	M@E_
lakshmi	=9?e
lamal	<A@d
lambert	;B<i
lamp	=ELd
land	;>:n
landesjustizkasse	A=?g
landkrei	@>?g
landlord	V8]:
landlord _ the	CId>
landlord _ this	fEG7
landlord pays	KIa9
landlord pays this	iJ6C
landlord settl	aG@A
lane	59W_
lang	<?P[
langer	2an+
langer _ u	=hH1
laps	:G=o
larch	O?C[
large	A<:h
large print	B>:g
larkmobile	A>Bd
las	=NUX
las #	KEAa
las # :	FN@a
las _ cuota	M?a<
las _ de	5GJa
las _ del	B_M>
las _ en	9Ek:
las _ fija	XIN?
las _ las	[<a8
las _ no	fB?8
las _ que	ED;f
las _ se	UI6a
las _ semana	IMaA
las _ y	JYa:
las cita	KKaC
las clas	9:eF
las contribucion	ZKS6
las costa	fHU'
las cuota	G=SW
las cuota de	EK9f
las cuota fija	XIN?
las familia	U8^3
las familia no	gD;:
las molestia	>[8Z
las obra	2T;]
las ocho	HLaF
las ocho semana	IMaA
las tres	P@VA
las tres cuota	P@VA
las última	KMa?
lascia	:fM3
lasciato	U<e5
last # days	LM=d
last _ #	>V_C
last _ :	:LaJ
last _ debit	bKa3
last _ for	GKCc
last _ month	IOc>
last _ on	CLDa
last _ receiv	8Ln9
last _ rent	=Ne@
last _ so	a_I7
last _ was	5H_N
last _ zero	CJh9
last _ ¤	7G[S
last bill	0BaO
last bill zero	JJb?
last bill ¤	ELg;
last date	AI?i
last date #	DLLc
last direct	aMW9
last direct debit	aMW9
last invoice	<Kg<
last month	;KcD
last month's	ILg9
last month's debit	VMZ?
last month's rent	=Ne@
last one	<@RY
last paid	.GdF
last payment receiv	BMq0
last statement	>HJ]
last time	_B;L
last year	?G>i
last:!	B1Hn
last:%	JJ?^
last::	>"Gn
last:;	S<%i
last:?	<6#~
last:a	9Q2f
last:aan	KDBa
last:aandeel	C>Ea
last:aangetekend	CAEa
last:aanman	1*aE
last:aanslag	6WYQ
last:aanslagbiljet	55m5
last:aanvraag	DLCa
last:ab	[;GO
last:abandonnée	8u8+
last:abbuchen	4?Sc
last:abbucher	n?9-
last:abbuchungsauftrag	rG-7
last:abgebucht	q5L%
last:abgelehnt	"-}*
last:abgerechnet	RH<_
last:abgesagt	FEd<
last:abgeschlossen	l8J5
last:abgesetzt	6pO0
last:abgezogen	o.D9
last:ablageexemplar	8o80
last:abona	k@88
last:abonada	Q<[8
last:abonar	;@aR
last:abonnement	5@Qa
last:abono	LX*U
last:abrechnung	<UD]
last:abschläge	8A2m
last:abwasser	ADGb
last:acceptgiro	.=s.
last:accolta	F>TS
last:acconto	A?Ba
last:accordée	Hf9<
last:account	DHBe
last:aceptada	mD3=
last:acompte	cH=F
last:acquittée	d-HG
last:actief	3KnD
last:action	=TCZ
last:activo	gJ6J
last:activé	Ad8X
last:actual	4:8o
last:addebitata	d=X(
last:addebitati	JIm1
last:addebitato	ADbE
last:addebito	:cM6
last:added	3C^[
last:adempiere	HBDa
last:adeudo	X2S@
last:adicional	??Oa
last:adjunta	GNdA
last:adjustment	6U*_
last:administrador	@?@c
last:administratie	:HQT
last:administratiekosten	EIf>
last:advice	>B<d
last:advocaat	S?C[
last:af	d9:N
last:afgeboekt	Se57
last:afgebroken	1B]S
last:afgegeven	XDT;
last:afgelopen	.EkA
last:afgerekend	d@W*
last:afgesproken	dD?=
last:afgewezen	B*r2
last:aflever	Z?U5
last:afschrijven	B@bM
last:after	B@:f
last:afvalstoffenheff	<@ZT
last:ag	>?>h
last:again	8KI]
last:agency	^;:Y
last:agent	BCAa
last:agenzia	cL;P
last:agosto	R?WI
last:agreement	VD>X
last:agua	=B/m
last:aktiv	h9C6
last:alcantarillado	DFGa
last:alguna	a^:I
last:all	@EEd
last:alle	jE59
last:allegata	8=>l
last:allegati	TH@X
last:allegato	&ANe
last:allotment	FDGa
last:alquiler	<DPZ
last:alta	@?^H
last:altro	Q]D?
last:alumno	DF:e
last:alway	[E?K
last:am	'8%~
last:amount	?'=s
last:amt	_@?E
last:an	C:Eg
last:angeben	?6SZ
last:angelastet	YI?Y
last:angenommen	ADa?
last:angerechnet	=@h7
last:annahmestelle	B?Ea
last:anneli	AIHa
last:anni	88WT
last:anno	EI<c
last:annuleringskosten	@8[W
last:annullamento	G=dB
last:annullata	"uD1
last:annullato	@l8D
last:annulliert	Dl9=
last:annulé	1[#X
last:annulée	1iI;
last:année	@FBc
last:ans	05Na
last:ante	A=aO
last:anterior	4)?w
last:anticipé	E@bE
last:antérieur	<5,q
last:anual	=FHa
last:anula	JCb?
last:anulada	1v?&
last:anulado	Au0;
last:anyth	sA;.
last:anzahlung	;D3k
last:aow	bL?I
last:août	SAj3
last:aparte	TZW:
last:app	K>E^
last:appeal	Da9M
last:appli	Je>H
last:approv	aKJ7
last:apremio	A@ZL
last:april	WN>N
last:aprile	_NV<
last:arbeit	=@Ad
last:arbeitgeber	m@44
last:archiv	@g9;
last:archiviato	CgC9
last:archivio	BaR9
last:archivo	?n<:
last:arrear	;@,q
last:arriv	C>ZS
last:arrive	?g>8
last:art	fG8N
last:ascensor	=?=g
last:asegurado	B@aA
last:aseguradora	F;9c
last:assessment	>;_D
last:association	?=;j
last:assuranc	DIAb
last:assurance	D99d
last:assuré	E?C_
last:atentamente	@<Af
last:attach	?G;c
last:attendu	DdC;
last:attente	)Bv7
last:attiva	g<K:
last:attivo	_9EI
last:auf	?Va@
last:aufbewahren	?4dH
last:aufgehoben	.|6,
last:aufgerechnet	o793
last:auftrag	D<<h
last:auftraggeber	:G[S
last:august	_P:F
last:aus	F-cM
last:ausgebucht	<h>;
last:ausgeführt	XP?S
last:ausgeglichen	q,K"
last:ausgeschlossen	@JTR
last:auslagen	3>Di
last:auszugleichen	4:a[
last:authority	M95^
last:auto	A>5j
last:automatica	<BVW
last:automatically	1>aa
last:automatico	J;ZE
last:automatique	gB)P
last:automático	]>T0
last:autopay	]G[#
last:autorizzata	_:L;
last:autorizzato	9Bk3
last:autotutela	EX>T
last:autumn	B@Ae
last:av	>;Ah
last:avancer	aICE
last:avant	DF>d
last:avenu	FcA;
last:avenue	Gc@G
last:avis	=>/n
last:aviso	*Pq2
last:avoir	Im9"
last:avril	QD@V
last:avv	A@Cc
last:avvenuto	1ElC
last:avviso	/<aa
last:away	:V@Z
last:ayuntamiento	WW<Z
last:año	DO=d
last:años	BC3i
last:b	:P5j
last:baan	E]>Q
last:back	8<Ge
last:badge	aI@X
last:baja	@HRW
last:bakker	C?H_
last:balance	@="~
last:balie	7E<k
last:banca	K9XL
last:bancaire	eJ;J
last:bancaria	j?M-
last:bancario	b4Q>
last:banco	U"VK
last:bancontact	k?89
last:bank	J<QX
last:bankeinzug	u3A,
last:bankgebühr	H@QW
last:bankverbindung	CAAc
last:banque	3DZW
last:bar	XR4H
last:barn	CBAb
last:barra	FJ;d
last:base	DBJa
last:basisverzeker	AA@a
last:beachten	D[8Q
last:bedankt	n?/6
last:bedrag	E/WW
last:before	AA<j
last:begleichen	<@TV
last:beglichen	p2E,
last:behandel	3D_X
last:beheer	aA8O
last:bei	@1YV
last:beitrag	S:2e
last:beitragsrechnung	=8m3
last:beiträge	D<RV
last:bekend	@Hd?
last:bekommen	a9>E
last:belast	o>25
last:belasten	jI:6
last:belastet	z9@(
last:belastingen	@]AJ
last:beleg	DC;e
last:bell	CDBb
last:belmarez	XIR?
last:below	E7YR
last:benefit	D>R[
last:bent	I>]D
last:berechnen	II@b
last:berechnet	+'gR
last:berechnung	IbB;
last:berekend	<a^)
last:berücksichtigt	:=g:
last:bescheid	7GbE
last:beschouwen	CeAD
last:bestaan	G;^G
last:bestehen	?7l4
last:bestemd	H]M?
last:bestimmt	YX:@
last:betaalbewij	>Le>
last:betaald	[7AR
last:betaaldatum	>@Ea
last:betaalt	i64G
last:betaalverzoek	1Za,
last:betaalwijze	S<7X
last:betalen	@UMV
last:betalingsachterstand	>;K]
last:betrachten	H[>W
last:betrag	/4Se
last:bezahlen	:XaA
last:bezahlt	X64W
last:bezorger	YEX;
last:bezwaar	Dh?5
last:beëindigd	HA9e
last:bien	CHBa
last:bientôt	CI?a
last:bij	J9OX
last:bijdrage	?=]G
last:bill	L8?j
last:bimestre	9EVd
last:bins	CBFe
last:bis	V@"]
last:bitte	2@VT
last:bitten	8H^I
last:bizum	I@UO
last:block	EIDa
last:boek	aE<G
last:boeken	3GhP
last:boekhoud	@c?>
last:bolletta	>dY,
last:bollettini	FId9
last:bollettino	?.u.
last:bollo	65Mb
last:bonificación	C;H^
last:bonifici	kC7;
last:bonifico	/9U^
last:book	X)7X
last:borg	eE7@
last:borrador	;m?3
last:bozen	CBEa
last:bozza	8p;0
last:branch	HDBa
last:brandt	CDCb
last:brief	<?@e
last:brutto	4<ZP
last:brömmelkamp	WC@U
last:btw	=4;p
last:buchhaltung	4k16
last:bureau	E5aP
last:busines	h;:B
last:bußgeldstelle	EBAb
last:bv	@>Bd
last:by	C*"~
last:bénéficiaire	^D>Z
last:c	O5,q
last:cabinet	QE[;
last:caisse	:[d,
last:caissier	g@.A
last:caja	M2cF
last:cajero	=FSU
last:cake	CCFa
last:call	HG;d
last:callum	FDGa
last:camp	BDEa
last:cancelada	"a=]
last:cancelado	i9-T
last:cancell	0Y:V
last:cancellata	@h::
last:cancellation	C@OZ
last:cantidad	FV@W
last:card	//"~
last:care	475o
last:cargo	,ZFe
last:carico	/=U^
last:carta	VC3b
last:carte	;@TV
last:casa	2r05
last:cash	S4]H
last:cassa	0IQa
last:cat	BDEa
last:cauzionale	a@P=
last:centre	:CCg
last:cero	Vo"9
last:cerrado	aFa<
last:certificate	ZD=N
last:cgi	DX"i
last:chang	?AaQ
last:change	:<]K
last:charg	'8Wl
last:charge	.->x
last:check	N=IZ
last:checkout	iMB7
last:cheque	,=iN
last:chf	,36u
last:chiamata	DB:d
last:child	AEGa
last:chiusa	^T5L
last:chiuso	?Y<Y
last:chose	@K[U
last:chèque	M;D_
last:ci	6sE(
last:circulación	HIDa
last:circular	C?<c
last:claim	3:XV
last:clas	G<Fc
last:classe	GFBa
last:clear	I5PY
last:client	86gJ
last:cliente	:"vF
last:clinic	[96R
last:clos	_^5>
last:close	Y>7[
last:clínica	aH9P
last:clôturé	I?TP
last:co	?=Cd
last:cobertura	@AaA
last:cobra	]b2D
last:cobrada	P@a1
last:cobrado	l0%<
last:cobranza	P@OU
last:cobrar	:;g6
last:cobro	"]a?
last:coche	PIU6
last:code	<Cj>
last:col	A?Cf
last:colaboradora	?<aG
last:colle	@B?c
last:collect	V9:]
last:collection	U:-a
last:collector	FDFa
last:come	?C^J
last:commande	VA?[
last:commission	Ba?C
last:committee	?PNU
last:commune	De<?
last:communication	EFJa
last:compagnia	dI:G
last:company	6S?Z
last:compensation	f;8<
last:complaint	;NUR
last:complet	jA,O
last:completado	jCG;
last:completato	sC..
last:completion	7IfA
last:completo	;>Xa
last:comprador	;CK]
last:compresa	V<5[
last:comprobante	5AcG
last:comptabilité	<j?6
last:comptable	JaAD
last:comptant	H<]K
last:compteur	H]9K
last:comptoir	A<dC
last:comune	PY?F
last:comunidad	:BW]
last:concept	6r6.
last:concepto	GB>c
last:condominiali	>D>d
last:condominio	XA9X
last:condonada	/m75
last:condonado	1s-1
last:conductor	PBf6
last:confiance	Q>LS
last:confianza	BE4d
last:conforme	XH>V
last:conguaglio	:JXU
last:conoscenza	m?2<
last:consegna	_@T+
last:consejería	g?5D
last:consulta	M[R0
last:consumido	MIg7
last:consumo	=>4n
last:contabilidad	Bl28
last:contant	d/Z/
last:contanti	c9T5
last:contatore	GHBb
last:conto	a_E:
last:contrat	CIc>
last:contrato	=?=f
last:contratto	>8h<
last:contravention	A8>i
last:contributie	#Hd=
last:contribution	>BTV
last:contribuyente	C;[N
last:controparte	gB=9
last:copia	D:8i
last:copy	Ns/.
last:corona	9BAh
last:correo	JCj2
last:corriente	bD;P
last:corriere	^6a2
last:corso	[>EK
last:corte	BD>d
last:cost	/8/u
last:coste	N_U;
last:così	W^@8
last:council	653x
last:counter	WJV<
last:county	CDDb
last:coupon	=ECc
last:cour	a88]
last:courant	5;Mg
last:courrier	;T[H
last:court	]@9O
last:cover	2>8r
last:cr	;ChB
last:credit	=08o
last:creditcard	MF^<
last:creditfactuur	>i>7
last:crediti	@?aJ
last:creditnota	<t".
last:credito	AnIB
last:crou	E9f=
last:crèche	a<>M
last:crédit	:cVI
last:crédito	Hq-9
last:ct	?IHa
last:cta	<?Bc
last:cuota	C<UY
last:cupón	@HbH
last:custom	=33o
last:customer	a)EQ
last:cvf	DCJa
last:d	079u
last:d'annulation	=;h;
last:d'avoir	:n30
last:d'essai	Ai=2
last:d'habitude	[I@R
last:d'honorair	Y>>^
last:d'imposition	74l6
last:d'imposta	Q<g2
last:d'octobre	@EaO
last:d'échantillon	3>8k
last:d'échéance	0.Ua
last:da	D>9i
last:daarna	>EAe
last:dag	?JZO
last:dagen	1DNa
last:dagteken	E@Af
last:dal	<@Bd
last:dank	Y7Y0
last:data	<@Ma
last:date	J7Dh
last:datum	:7Ya
last:day	0FAp
last:days	8RJU
last:dd	dBR7
last:de	K=?b
last:debit	i8"^
last:debito	bC7X
last:debt	?;>h
last:dec	1E>u
last:december	U0-]
last:deckung	W@PI
last:declin	%2hI
last:deduction	4D=j
last:deel	8<La
last:del	:51s
last:delivery	HD8d
last:dell'assicurato	7C[P
last:dell'assistito	8IdE
last:dell'inquilino	7Ef<
last:dell'ospite	3Dl9
last:dell'ufficio	>aT;
last:deltour	bCBH
last:delà	FGDa
last:demand	*DXQ
last:demande	>CKa
last:demandé	Ve;6
last:demeure	8:d>
last:demora	EI0o
last:denegada	.7u0
last:denuncia	GF>b
last:deposit	Y9,c
last:dept	B>Ea
last:description	A>Bf
last:descuento	<KWN
last:desk	&=[X
last:dessou	C4aI
last:dessu	@F?b
last:destinatario	J8b<
last:destroy	DeC8
last:detail	?A?f
last:dette	<_EM
last:deuda	*Sb>
last:devolución	F6*u
last:devuelto	3%[U
last:dgn	dKH:
last:dh	<C?h
last:dic	AHCc
last:dicembre	88<n
last:diciembre	;AGd
last:difference	:>XZ
last:diffida	EE@a
last:différence	A<Na
last:digital	KMb?
last:direct	c?I@
last:directement	iG==
last:directly	r@04
last:direkt	fM6I
last:diretto	X49P
last:discapacidad	F[S?
last:disguido	Hb?@
last:disponible	KL4e
last:disposal	DAFa
last:disregard	?i2Q
last:dm	A[Y?
last:do	C?>g
last:document	8hR0
last:documento	L4WW
last:doganale	IaB@
last:domiciliación	=.7n
last:domiciliada	gKA5
last:domiciliado	|)>"
last:domiciliar	C:j:
last:domiciliata	m3L'
last:domiciliation	W=>Z
last:domicilié	G6cL
last:domiciliër	s?3:
last:don't	bI;U
last:done	d?6D
last:donné	8G=g
last:door	>A?f
last:doorgehaald	3x3)
last:dorthin	?AYO
last:dossier	9PC^
last:douane	Bd?B
last:dovuta	2]GQ
last:dovute	JCb?
last:dovuto	>UPI
last:dr	(22~
last:drinkwater	@<ZW
last:driver	VF1W
last:droit	GDs,
last:dropp	EU?R
last:du	2KZY
last:due	"TVX
last:dues	aF>K
last:duplicidad	Ic@B
last:durch	O99Z
last:durchgeführt	aBH7
last:durée	<?]T
last:débité	>a^9
last:débitée	@9j7
last:déc	ACMd
last:décembre	I;0j
last:déduit	A=ZS
last:département	aG?E
last:déplacement	R:Da
last:détruire	Fe?=
last:día	7YDV
last:días	BDcF
last:dû	"+Bw
last:e	E6Kc
last:each	0:ZN
last:efectivo	W1WC
last:efecto	>m?:
last:effectuer	eG,L
last:effectué	lD87
last:effetto	@h<8
last:eigenaar	V=;a
last:ein	W3IU
last:einbehalten	kA:8
last:eindafreken	/2w+
last:eingegangen	L3VR
last:eingeht	<;_O
last:eingelangt	>8Ya
last:eingelöst	^BK=
last:eingezogen	jDJ,
last:einkommensteuer	DAEb
last:einschreiben	?>Ae
last:einzahlen	ZKR9
last:einzahlungsschein	GZ:b
last:einziehungsauftrag	mE5/
last:einzuzahlen	8XQJ
last:einzuziehen	WHW7
last:el	??<d
last:electricity	AADe
last:electrónica	@><e
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Ae
last:elettronico	[A=T
last:eliminata	:k86
last:els	^GY6
last:else	JL@_
last:eltern	ACBa
last:email	DCBc
last:emessa	FT@S
last:emil	A>Fe
last:emisión	AADc
last:emitida	A;Fe
last:employeur	VCQ8
last:empresa	p;%I
last:encaissement	5An:
last:encaissé	R4aA
last:encaissée	a&]5
last:enclos	J@<a
last:endbetrag	:/dQ
last:ene	;IKf
last:energie	A>T]
last:energiebelast	@="w
last:energy	><>i
last:enfant	Ha=C
last:enregistré	9=aG
last:enregistrée	hH7E
last:enroll	6BNX
last:entfällt	Iq7)
last:enthalten	R4VQ
last:entidad	UC>]
last:entnommen	r4,2
last:entrate	<HbM
last:entregada	cD8I
last:entrichten	8AbJ
last:entrichtet	e>7J
last:entro	K8#{
last:envelope	AB?c
last:er	9KNi
last:erfolgt	oI2=
last:erforderlich	]QI0
last:erhalten	b7AI
last:erhoben	La/X
last:erlassen	1~0%
last:erledigt	[i11
last:erloschen	-6o6
last:erreur	Ka@A
last:error	6d.N
last:errore	=Jb5
last:ersetzt	5AbR
last:erstattet	:;_J
last:escrow	YC<Y
last:esigibile	>%~*
last:especial	FLa<
last:espèc	KE_=
last:esta	>dH7
last:estado	M;5b
last:estimada	HA7k
last:estinto	=aBA
last:eur	?GaK
last:euro	+(^Z
last:even	DD<f
last:examen	?8cB
last:example	9:8m
last:exces	AGDb
last:excus	Bh:5
last:executor	A@bB
last:exemption	E@@c
last:exigible	"Rv"
last:expediente	LJ>b
last:expir	2@Pb
last:expirée	6<m5
last:extra	EE9g
last:extraction	JEJa
last:f	88,x
last:facsimile	7q6.
last:factura	L:^J
last:facturado	;CDa
last:facturatie	H^>H
last:facture	AEcA
last:facturé	5ZYF
last:facturée	3Ji%
last:factuur	?FcA
last:factuurdatum	TC<Z
last:fahrt	FG=b
last:fam	99>l
last:famiglia	<DcF
last:familia	*Yg2
last:famille	@EWT
last:family	<CVY
last:fattura	:+Za
last:faveur	@9dD
last:favor	g9#k
last:feb	Y=7Q
last:febbraio	aF>C
last:febrero	ZM>M
last:februar	]G<L
last:februari	h4V7
last:february	S49Y
last:fecha	>BFa
last:fee	I.=n
last:fees	*L0n
last:fehlgeschlagen	(;x8
last:fehlt	0:q5
last:ferri	_?6G
last:festgesetzt	D9^S
last:festsetzung	A=Dc
last:feststellen	8CaO
last:fianza	c=/O
last:fidélité	?A>f
last:fijo	=7>e
last:file	>NPV
last:fils	9BBg
last:final	3GaZ
last:finance	@A>e
last:finanziario	?C@b
last:fine	87Xa
last:firma	;Ae?
last:firme	=Ge<
last:first	9DLa
last:fiscale	H>_L
last:fiscali	</q<
last:fissa	AA?c
last:fitt	@]:Q
last:flat	D@Ha
last:fois	.BYb
last:folgt	FcD8
last:follow	Ab;L
last:foncière	;ZBN
last:fond	A:e<
last:fondi	@@h8
last:fondo	@<p0
last:for	=CWU
last:forderung	@eM4
last:forderungen	]9S2
last:forderungsmanagement	A?Bd
last:forfait	=A2o
last:forfaitaire	AC<g
last:forgiven	Ag<>
last:form	?FK[
last:forma	DaP8
last:fornitura	F@@e
last:forward	;B2m
last:frai	9NEa
last:franchise	V?,i
last:frau	GDHb
last:free	F=8f
last:freigabe	<Bd@
last:friday	@Cl:
last:frist	DG>f
last:from	Q?CR
last:full	fLI=
last:fund	K64l
last:future	EIa?
last:fußzeile	HA@a
last:fälligkeit	'?;k
last:fälligkeiten	?CAa
last:fälligkeitstag	fB=;
last:février	f95C
last:g	E>Ab
last:gaan	CKc9
last:gal	FEHa
last:garage	[<:V
last:garantie	KJ/f
last:garantiebewij	R<:a
last:garantía	0[F[
last:garanzia	E's'
last:garden	GEHb
last:gardien	C8;g
last:gas	?09q
last:gast	-Cq9
last:gasto	/aSF
last:gate	IH>a
last:gb	AC?d
last:geannuleerd	5v./
last:geboekt	bJE?
last:gebracht	-Zd-
last:gebühr	8T1a
last:gebühren	@@OY
last:gebührenbescheid	?2e@
last:gecrediteerd	8jK3
last:gedeckt	U2VF
last:geen	o3.?
last:gegenstandslo	5tA=
last:gehaald	a@W4
last:geld	BBa?
last:geltend	>a7W
last:gelukt	U=EV
last:gelöscht	Eg7J
last:gemeente	MI?]
last:genehmigt	h?:;
last:genitori	Z8QG
last:gennaio	c2@M
last:genoegen	D@C_
last:geom	;?Bg
last:gepind	]>V6
last:gern	EdB=
last:gesamt	75;m
last:geschlossen	>8R[
last:geschrapt	<t),
last:geschuldet	=V^8
last:geschäftsbedingungen	A@Bb
last:geseponeerd	<r<-
last:gesloten	6r/9
last:gestellt	KXQ:
last:gestopt	;]8Z
last:gestorneerd	;KW^
last:gestrichen	?c4G
last:getilgt	>B<e
last:geweigerd	":z=
last:gezahlt	Y>HM
last:geïncasseerd	r.0E
last:geïnd	hB8<
last:giné	_=<D
last:giorni	@BCe
last:girocard	IBe+
last:giugno	Z^T/
last:given	=?LY
last:gmbh	Y93O
last:go	BJAc
last:goff	C@Da
last:grace	HG@a
last:gracia	l=2>
last:grant	CFc>
last:grati	Al2;
last:gratuita	Ak84
last:gratuito	I@C_
last:groet	<AAf
last:grundsteuer	EGaC
last:grundsteuerbescheid	?]>F
last:grüsse	DBDa
last:grüßen	?EAb
last:gst	BBEb
last:guarantee	=WY:
last:guard	FEFa
last:guardada	a@K9
last:guichet	_BZ4
last:gunsten	CC4k
last:gutgeschrieben	2k8<
last:gutschrift	Fi:*
last:général	^?8I
last:générale	@BDb
last:gültig	Ad:J
last:h	B@RZ
last:haben	D9eD
last:habitual	aDL<
last:hall	7;>m
last:hand	<XWI
last:hasta	?C7j
last:hat	L9^I
last:hauptforderung	@=Fd
last:haus	<a@M
last:heat	BADa
last:hebben	BMGa
last:heeft	;ATY
last:held	0AiD
last:here	CM;a
last:herinner	67]K
last:heur	=6Bf
last:hinfällig	;_S<
last:hinterlegt	DIh8
last:hire	@CFc
last:hnos	@@Bc
last:hochachtungsvoll	B?Cd
last:hoekstra	C?Dd
last:hogar	>BaK
last:home	T77]
last:hon	?;?i
last:honorair	(6>q
last:hoofdsom	B?=d
last:hoogachtend	@=Af
last:hora	M>UQ
last:hospital	S7=_
last:hour	G57l
last:house	7c1H
last:hr	?@@e
last:hrs	5FDi
last:ht	==Oa
last:huber	^C9U
last:huis	/m0>
last:huissier	F?f9
last:huitaine	:Fh:
last:huur	:A^U
last:héritier	;DaT
last:höhe	i83E
last:i	@=Ab
last:iban	T>l3
last:id	R9?U
last:igual	A2l:
last:ihnen	=ANa
last:ii	7?Cj
last:il	62'{
last:impagada	3Bj=
last:impagado	,ARZ
last:impago	E<^Q
last:impayé	15jB
last:impayée	9=aP
last:imponibile	=;ZZ
last:imponible	D@Fb
last:importe	,+=~
last:importo	O"0v
last:impossible	4:o2
last:imposte	7AR]
last:in	.NDh
last:inbegrepen	GFAa
last:inc	>@?g
last:incassata	j-6A
last:incasso	S13d
last:incassobureau	B=c?
last:incassokosten	25g<
last:incl	;A?j
last:includ	;DO^
last:incluido	IK?b
last:incombe	@?j6
last:indicada	RK[<
last:indicata	:Fi>
last:indicato	cJ?C
last:info	Vb4:
last:informatie	d<7X
last:information	SM4^
last:informativo	aa04
last:informazione	X^>?
last:ingebrekestell	D@Bb
last:ingehouden	RM?W
last:ingetrokken	+u82
last:ingezetenen	@>Af
last:ingiuntivo	B>XO
last:ingreso	e59[
last:inh	B?Ba
last:inkassobüro	GGaA
last:inkl	B>;j
last:inmuebl	?FCa
last:inscripto	DGIa
last:insoluta	3:p4
last:insoluto	-<eP
last:installment	5H>m
last:instalment	.8]W
last:instead	9aAL
last:insuffisante	0Bo<
last:insuficiente	>B]I
last:insur	@BDa
last:insurance	2>Ih
last:insurer	IO_@
last:interes	??<i
last:interesado	H@aB
last:interessi	@A7h
last:interest	BC7h
last:internet	?B;i
last:intero	KcS*
last:intervention	9=bS
last:intégral	jDT5
last:intérêt	@?<f
last:invoice	5?aU
last:invorder	:W<^
last:inès	A?Hb
last:is	H0aH
last:ist	06YZ
last:it	0hGR
last:itself	U?NP
last:iva	3Z/Z
last:j	-=;t
last:ja	j?2G
last:jaar	==>i
last:jaarafreken	9Ya8
last:jahr	?HNY
last:jahresbeitrag	?G:h
last:jahresbetrag	DG?d
last:jan	A@1l
last:januar	<ADg
last:januari	O70a
last:january	9YKZ
last:janvier	[A4V
last:jeter	Ee:>
last:jobcenter	n824
last:joint	H5VS
last:jour	M=WP
last:juillet	XIX8
last:juin	hBB@
last:juli	WC>R
last:july	b>a)
last:jun	a=8K
last:june	V<SN
last:juni	]XG:
last:junio	UN@T
last:junior	:CFc
last:juzgado	aFK=
last:k	:9Al
last:kaart	J89]
last:kantoor	UHW>
last:kapper	=>Af
last:karte	UEV;
last:kas	XET>
last:kassa	UB_8
last:kasse	a8IK
last:kassel	EDEa
last:kassenwart	4=aU
last:kassenzeichen	B=Cg
last:kassiert	r@0/
last:kaution	VF8Z
last:kd	CFCa
last:keine	i<2L
last:keiner	n=14
last:kenntni	j>5@
last:kg	>@Ei
last:kl	AGHe
last:klant	+W_A
last:klantnummer	?CGa
last:km	BGHa
last:know	E@@b
last:konto	i=1H
last:koper	@BWQ
last:kort	6Bp2
last:kosten	0M"q
last:kowalchuk	C=Cb
last:kr	9ADh
last:krankenkasse	Z@5^
last:kunden	/@gP
last:kundennummer	FA=c
last:kva	E>Ec
last:kw	DFEb
last:kwh	=E;r
last:kwijt	2nA1
last:kwijtgescholden	+}-(
last:kümmern	VJT>
last:kündigen	C>Bb
last:kč	;FKi
last:l	P02j
last:l'accueil	5<_J
last:l'amministratore	I@8b
last:l'année	AGBe
last:l'arrivée	PHX?
last:l'assicurazione	eJ=<
last:l'assureur	>DO^
last:l'assuré	;Ei<
last:l'ignorer	DQ[8
last:l'importo	=dP3
last:l'incasso	=AF^
last:l'inscription	^EW6
last:l'échéance	t;37
last:l'état	b@<C
last:la	Da;L
last:labor	@EBc
last:labour	>:Ch
last:lambert	FDCa
last:landlord	T@OO
last:lane	DFDb
last:larkmobile	A>Bd
last:last	d@7E
last:lastschrift	l7=1
last:lastschrifteinzug	T4e.
last:lastschriftmandat	:?S[
last:late	CG@a
last:latest	BKEd
last:lavoro	qA+E
last:le	"%Lx
last:left	V=ON
last:legale	HF:b
last:legali	LK?_
last:lei	+Pv'
last:leihinstrument	@@@e
last:les	aQ4?
last:lesson	<>^[
last:letten	H_@C
last:letter	A;N^
last:lettera	?[MK
last:letting	B?Dc
last:lever	^C=L
last:levy	:CHf
last:library	?,>q
last:licence	H?E_
last:lift	D?Bd
last:ligne	:BWU
last:like	C_<J
last:limit	G@Ca
last:linde	DCFa
last:lindenhof	ECHa
last:lindqvist	C=Ba
last:line	>C?e
last:link	6?[_
last:liquidación	;.r/
last:liquidada	k<:8
last:list	EG;e
last:litr	>HCh
last:liva	IHHa
last:livreur	_6S.
last:llav	5Mn;
last:llc	CDFa
last:llp	@?Cd
last:loan	ABAe
last:locale	CF=a
last:locataire	T@[9
last:lohn	2?YV
last:loon	OHa7
last:lost	GBEa
last:loyer	T>UA
last:ls	v7)1
last:lsv	aFCI
last:ltd	N65j
last:luc	ECGa
last:luce	aD;Q
last:lugano	DCFa
last:luglio	AFe?
last:lunch	C=Fe
last:luz	FC=c
last:légal	GKBa
last:línea	_?:L
last:m	8>5y
last:maand	@CDe
last:maanden	CG8h
last:maart	X]7D
last:machtig	i9.]
last:madame	BCCb
last:madre	e;9Q
last:mag	B6<j
last:maggio	DeD@
last:mahngebühr	781p
last:mahnkosten	:C3l
last:mahnspesen	>C6h
last:mahnung	)&dB
last:mai	fN9:
last:mail	8:ZR
last:maintenance	CAAb
last:maintenu	='hC
last:maintenue	B:c>
last:mairie	Q>IT
last:maison	D_F=
last:maken	V=JV
last:maladie	C@Ac
last:management	CCCa
last:manager	;M<_
last:mancante	=Bh7
last:mandat	.>Nb
last:mandate	gE<;
last:mano	:HVV
last:mar	HE?f
last:march	D8Kc
last:marchetti	EDFa
last:marisol	DBDa
last:marito	TE?U
last:mars	U]6K
last:martedì	GJ@_
last:marzo	P?^H
last:material	?>:k
last:matin	X<9Z
last:matter	>FCa
last:may	ZcA7
last:mañana	FA<c
last:mc	BB@b
last:me	GBBc
last:medicare	6>Gb
last:mee	0AmC
last:meer	>W8c
last:meerpersoon	CDEa
last:mehr	Ql1J
last:mei	aO.E
last:melden	DGBa
last:member	O_,M
last:membership	dV:5
last:memo	GfA0
last:mensa	=B;e
last:mensualidad	3aT9
last:merce	C?Ce
last:merci	j,9M
last:mes	Q<TM
last:mesi	:>2q
last:message	?=7i
last:meter	E><e
last:method	c=-L
last:mevr	>:?h
last:middagtoezicht	DCEa
last:midi	GH:f
last:mieter	PAa6
last:min	3FBp
last:minorée	EB7g
last:mislukt	":uN
last:mit	<?Af
last:mobile	P4>h
last:mois	R@MT
last:molestia	AcEP
last:monat	GEBa
last:monatlich	[IT=
last:monday	]H;N
last:money	W]I@
last:monsieur	CACb
last:montant	%"Sw
last:month	MO>]
last:mora	@77m
last:more	@KWS
last:morel	YJb6
last:morosità	DDa?
last:moss	aB8I
last:mostrador	^HM8
last:mota	VBV?
last:motor	<>Cf
last:motorrijtuigenbelast	;96i
last:mott	XCV3
last:motta	YHQ>
last:ms	@CDc
last:much	VF<X
last:muestra	7t7+
last:mulhearne	EAEa
last:municipal	@LBb
last:muster	9s:-
last:musterrechnung	6q6/
last:mutua	a>MC
last:mutual	:EHh
last:mutuelle	F=>a
last:mw	K<<b
last:mwst	?<<o
last:märz	?C^P
last:même	7@]P
last:mínimo	AG<c
last:móvil	^?@N
last:möglich	&4pL
last:n	%2bj
last:nachgesehen	?h>6
last:nachzahlung	]2.a
last:nada	pS31
last:name	B?@f
last:namur	a79M
last:nee	*>mQ
last:need	o1-G
last:nein	+;s:
last:nessuno	dX=D
last:net	AG<f
last:netto	&1^N
last:neu	=@8g
last:niedergeschlagen	?l;4
last:niederschlagswasser	@DHa
last:niente	Sf98
last:niet	kCH=
last:nietig	4q20
last:night	/8RZ
last:nihil	_s:"
last:nil	h@V(
last:ninguno	aZ&(
last:no	"%Zt
last:noch	@FFb
last:noche	HCd;
last:nodig	WO;T
last:nog	>Tk&
last:noi	d>5W
last:noleggio	]FK?
last:nom	BHk5
last:nome	;AeL
last:non	/=~"
last:none	b<K.
last:nordhorn	EECa
last:nota	T%jD
last:notanummer	DE@a
last:note	1EVQ
last:noth	{5%2
last:notice	?"UZ
last:notifica	DE7h
last:notte	B?8h
last:nov	K??d
last:november	L@9a
last:noviembre	E<H_
last:now	5=Ee
last:nr	99:k
last:nsf	ECf6
last:nueva	?S6a
last:nuevo	4;iC
last:nuit	DFAb
last:nul	v;,,
last:nula	5t5,
last:nulfactuur	7o80
last:nulla	{3#<
last:nullo	7r51
last:number	:9S^
last:nummer	>6WX
last:nuovo	Jd;D
last:néant	aGS1
last:nécessaire	iF9<
last:nómina	k2P#
last:nötig	WO>T
last:o	ECAa
last:obermoser	]@CG
last:objet	=n:5
last:obra	9C[Z
last:ocmw	lB<1
last:october	OA8a
last:octubre	gI?;
last:of	:C9l
last:off	"ZYN
last:offen	+<aa
last:offence	BB=c
last:offert	;f<;
last:offerte	=o*5
last:office	.@?u
last:oficina	6=dL
last:oficio	IcAG
last:oktober	c@GF
last:omaggio	8l66
last:ombudsman	MNAa
last:on	j@"V
last:onbetaald	84j=
last:once	IGAc
last:one	8aSD
last:ongeldig	6s7-
last:online	D<VQ
last:only	Sf"H
last:onorario	a<=S
last:ons	gI?B
last:ontlenen	Ld@;
last:ontoereikend	<9k:
last:ontvangen	]8?Q
last:oosterwaard	aH=F
last:op	0)8u
last:opdracht	bCAD
last:opeisbaar	>@XS
last:open	D+aQ
last:openstaand	55OZ
last:opgehaald	D>Fb
last:oplever	?KaA
last:opnieuw	:EaR
last:option	?CCd
last:opzeggen	F?MY
last:opzegtermijn	[A<L
last:order	_53O
last:ordinaria	>@?g
last:ordre	aD8E
last:ore	FDIb
last:original	<R2i
last:ort	N=6d
last:orthodontic	8>Ah
last:other	>CCe
last:otra	Dc<G
last:ottobre	YBX?
last:oui	jH;=
last:out	532v
last:outstand	"4]V
last:over	S:^C
last:overboek	7HYP
last:overdue	-,gD
last:overgemaakt	l@C(
last:overleaf	;;aI
last:overmaken	L@NT
last:overschrijv	/?NZ
last:overschrijven	a:N-
last:overschrijvingsopdracht	B@Cb
last:owe	+74s
last:owed	=@<f
last:owing	0R?f
last:p	<ABe
last:pac	gD=8
last:pace	GZW8
last:paciente	"OU^
last:paga	VW"^
last:pagada	U4_?
last:pagado	Y2W>
last:pagamento	5O[I
last:pagar	>X:i
last:pagare	3aWK
last:pagarla	?i9=
last:pagarlo	/Zh/
last:pagata	]Q@J
last:pagato	VC]8
last:page	BABb
last:pagopa	7HeJ
last:paid	D2Fa
last:paiement	8ODa
last:papier	?;/l
last:parcella	1.n7
last:parcialmente	KHa>
last:parent	C8R^
last:pari	hC@8
last:park	<BEi
last:parkeerbelast	:"@|
last:part	S67e
last:parte	L:^C
last:pas	?G@_
last:passage	BAAb
last:patiënt	3XJV
last:pauline	iD<5
last:payable	%JPa
last:payant	FCa?
last:payer	"NJr
last:payeur	[aD<
last:paying	@IeE
last:payment	@DHa
last:paypal	{@*7
last:payroll	UF>S
last:payé	X:8M
last:payée	aC>N
last:paziente	Y3CW
last:penalty	<@Ci
last:pendient	d*L<
last:pendiente	"6_b
last:penney	JKKa
last:penningmeester	B<VZ
last:pension	a?AS
last:pensione	fA9?
last:pensión	_=7R
last:period	<@Ae
last:periode	BA?e
last:periodo	*IaN
last:permanente	g60G
last:perrin	CEDa
last:person	EGAa
last:persona	GK;e
last:pervenuto	X;X5
last:phone	?A3m
last:physiotherapy	@>Be
last:piano	8=VX
last:pianol	-?Eq
last:pin	XBS=
last:pintura	F?;d
last:plan	>6_J
last:planilla	g>:<
last:plaza	?=YV
last:plazo	:=Jc
last:please	:;<m
last:plinara	DBDa
last:plus	G?<c
last:pm	BFGe
last:point	=FEd
last:policy	A<ZQ
last:polizza	W=WD
last:port	=A@e
last:porta	19XV
last:portal	4CaO
last:portion	B@9h
last:porto	?AEf
last:pos	[@7N
last:posizione	6=cJ
last:post	GG?b
last:posta	@FaO
last:postale	AJm,
last:poste	?Cj4
last:posten	1;^J
last:postma	CAEb
last:power	@<Bf
last:pratica	CU?W
last:praxi	<Hj7
last:precedente	I/E_
last:precetto	FG?d
last:precio	?==f
last:prelevato	JHa>
last:premie	89Ag
last:premio	JEh5
last:premium	959m
last:prenotazione	a@P:
last:prepagato	aH?G
last:prescripción	1_AU
last:presente	<:>k
last:prestazione	6=]S
last:previo	=@e>
last:price	797l
last:prima	Bd0U
last:principal	;??e
last:priv	A>Ca
last:process	@X@Z
last:proforma	2qJ%
last:program	AaQ8
last:property	@@@f
last:propietario	DaX8
last:proprietario	J<a:
last:propriétaire	<]AT
last:prova	Hj?0
last:provider	fG<=
last:provision	:>W^
last:pruett	aE@I
last:précédent	A99h
last:précédente	;DMa
last:prélevée	aM?C
last:prélèvement	Q5;[
last:présente	>FaK
last:public	eF(T
last:pueda	KFb8
last:purchas	:>?k
last:purpos	D?^O
last:période	=NFa
last:périscolaire	:k25
last:póliza	X:LL
last:público	F@>b
last:qty	@@Bd
last:quartal	8GBh
last:quarter	Q2Ma
last:questa	C:s%
last:quietanza	K5g2
last:quietanzata	w<1*
last:quietanzato	p460
last:quitt	eBC:
last:quittance	h3QY
last:quitte	[W:<
last:quittung	CDi:
last:quota	1UKa
last:québec	>AEe
last:r	+7?s
last:rag	;;@k
last:rappel	4-aF
last:rata	A6Ea
last:rate	91Kh
last:rawcliffe	DD?c
last:ray	BCFb
last:rd	3DFn
last:read	>=If
last:ready	:E[S
last:real	DQ:b
last:rebate	A?;e
last:recargo	<TKR
last:receipt	V8_D
last:receiv	B;1l
last:recepción	O<_8
last:reception	19iD
last:rechazada	1;u"
last:rechnung	:NWL
last:rechnungen	<@j6
last:rechnungsbetrag	T64h
last:rechnungsdatum	TA<Y
last:rechnungsstorno	7q4,
last:rechtsbehelfsbelehrung	B@Cb
last:rechtstreek	eA=@
last:reclamación	[X>?
last:record	GRY?
last:recouvrement	'TZK
last:recoveri	@?Da
last:ref	4>>j
last:refund	@@H_
last:refus	8FR]
last:refuse	;@Af
last:refusé	<.gC
last:refusée	"4{;
last:regalo	?fK4
last:regard	C<I^
last:register	BD>b
last:registrada	gL:F
last:registrata	_G>G
last:regola	m<?.
last:regolari	GJ?b
last:rehm	h=5C
last:rejeté	0@Pa
last:rejetée	H?d;
last:rekeningen	X8]/
last:relance	5,k9
last:remain	a&SE
last:remboursera	8Lj>
last:remboursé	H<p/
last:remi	CdQ1
last:reminder	/8WO
last:remit	aHP,
last:remittance	[DY6
last:remov	FW8[
last:render	Ba=P
last:renewal	6>Ef
last:rent	V@IR
last:renta	=?_Q
last:rental	:HTa
last:rente	DH4m
last:repartidor	i<B2
last:replac	@A>e
last:request	3?m<
last:requir	]^8E
last:reserva	@6eO
last:reservar	VER;
last:reservefond	C=Bf
last:residuo	8:0l
last:respinta	C:g=
last:responsibility	2>Dk
last:rest	B>Ga
last:resta	<8L^
last:restbetrag	1U*h
last:reste	4DZZ
last:resto	=AcF
last:restzahlung	:B?i
last:retainer	YB2^
last:retard	HC:f
last:retirada	GdB;
last:retirado	8a5I
last:retro	;DP]
last:retta	=:^R
last:return	>Q3g
last:revers	=h0:
last:reverse	7FaQ
last:revient	@NbD
last:revisión	1a<N
last:revocato	09i:
last:rib	HKaC
last:ricevuta	O<<b
last:ricevuto	):gV
last:richiamo	;AVa
last:richiesta	:IST
last:richiesto	Xa="
last:ricordo	>fB5
last:ricorso	=a6J
last:rid	Z=X1
last:rien	sA+D
last:rifiutata	.8o8
last:rifiutato	'@x@
last:right	a@>S
last:rimborsa	?KWT
last:rioolheff	=ADd
last:riscaldamento	AD;e
last:riscossione	HCBa
last:riscosso	bS.U
last:rise	AGIa
last:risico	T8NP
last:ritirata	=l73
last:riuscito	RBY5
last:road	DCBc
last:roof	DAEb
last:room	CEDa
last:rosario	>AAd
last:rs	DDHc
last:rubinetto	9BFg
last:run	WH?S
last:règlement	]0f7
last:réception	F<_I
last:réclamé	2_;L
last:réclamée	Fd8?
last:réel	GC@b
last:régler	0UKZ
last:réglé	CB&g
last:réglée	N?=W
last:réparation	[@4S
last:réservation	XHO=
last:résiduell	@EGa
last:rückseite	S<CX
last:rückstand	FCbB
last:s	6BCk
last:sa	ACDa
last:salaire	T>JR
last:salari	aBAM
last:saldada	n@06
last:saldare	%;iC
last:saldata	b7Q3
last:saldato	aAS3
last:saldo	"%?~
last:sale	FKFa
last:saluti	S99^
last:samen	>@Fe
last:sample	?hB8
last:sanción	;aS2
last:sarl	II8g
last:scadenza	Z60h
last:scaduta	15r0
last:scadute	JEcB
last:scannen	7B[O
last:schedul	3Lo:
last:scheme	:a>P
last:schlussrechnung	:8e<
last:school	5:8q
last:schors	HMc<
last:schreiben	=R;^
last:schrijven	O=UK
last:schuldig	i61L
last:scolaire	BDCb
last:scolastica	>B?d
last:scolastico	@DXT
last:scout	=EFd
last:sdd	y:?+
last:season	@CBe
last:secretary	B?Cc
last:secretaría	;AeK
last:secrétariat	X?TK
last:section	>>Cb
last:sede	>IdK
last:segreteria	K8J[
last:segundo	3FmA
last:seguro	N]2P
last:sein	6?Mg
last:sekretariat	@?^P
last:selbstbeteiligung	[=+_
last:selbstzahler	.0~%
last:semestre	cE?@
last:sempre	W?<T
last:sep	YA@S
last:sepa	l?@<
last:separately	86O^
last:september	]]K7
last:septembre	9?iB
last:septiembre	dN;H
last:servic	B<Ab
last:service	+6Mi
last:servicekosten	7U9a
last:servicio	D9XU
last:settl	G>ZU
last:settle	IFa<
last:settlement	aC<Q
last:sewer	ECDa
last:sewerage	@@<f
last:share	0ACk
last:short	@IYQ
last:show	H9[T
last:shown	BCl8
last:sie	U>c*
last:siempre	h@?J
last:sig	<:?g
last:sign	JG;d
last:signature	1>9l
last:signer	ALe<
last:signora	?CD_
last:sigue	DC@a
last:siguiente	DBe>
last:simile	>n>3
last:sincerely	AABc
last:sind	9;aK
last:siniestro	>KRZ
last:sister	FHEa
last:site	;AcM
last:skip	DADb
last:skonto	>E^F
last:slip	9ILa
last:smc	CGJa
last:smt	CABa
last:so	HGCa
last:social	dA3W
last:sociale	_:=S
last:società	bK?A
last:sofort	HCa;
last:soin	A@VU
last:soir	ADGd
last:solde	*"0|
last:soldé	f7Q6
last:solicitor	<AH^
last:solicitud	V;]1
last:solidaritätszuschlag	B@Dc
last:solito	bHB>
last:sollecito	-2XR
last:solo	a:6Z
last:sommatie	11f=
last:somme	1L]P
last:son	=A?g
last:sons	DAEb
last:sospesa	<GKa
last:sospeso	a0[/
last:souffrance	BGaH
last:sparen	?FRQ
last:specimen	;o:1
last:spese	N5Fb
last:spesen	BD;g
last:sportello	]@S9
last:spring	=;?j
last:spätesten	?D8i
last:spécimen	7x5)
last:square	_@AG
last:sr	>;>h
last:sra	<9;n
last:srl	Y?8W
last:ssn	aE7K
last:st	O;4i
last:staan	55[Q
last:staat	bB6I
last:staff	?DDa
last:stamp	@E_N
last:stampa	I_D=
last:stand	16jF
last:statement	H4Ha
last:statt	?D=e
last:statu	:/0t
last:stay	VC@U
last:std	DBIb
last:steueramt	?>Ag
last:stimata	BGKb
last:stipendio	m</6
last:stopgezet	=KG^
last:stornata	<q72
last:storniert	2})H
last:storno	Fm3A
last:stornorechnung	Ig@?
last:storten	97n3
last:strada	G?>a
last:straight	^H@H
last:stralciato	Ae3>
last:street	ECGa
last:strom	:D<i
last:stroom	@CEa
last:student	@DWS
last:studio	[c+?
last:stück	EHIa
last:sua	PCW>
last:subito	==cI
last:sue	I^F?
last:suite	Ff5D
last:sull'originale	JHAa
last:sum	<<XW
last:summe	75Bk
last:summer	EACd
last:supplément	9BYZ
last:supprimée	9p4/
last:sur	9:?i
last:surcharge	>>9g
last:surtaxé	KB>a
last:séjour	9=aV
last:sì	aC3V
last:t	>;?g
last:ta	@BCa
last:tag	7G;j
last:tage	XC,[
last:tagen	XDo,
last:taken	4YPP
last:taller	aG7Y
last:tanguy	TG@X
last:tard	DJ<i
last:tardar	<KEe
last:tarde	@FDb
last:tarifa	Aa<E
last:tariff	IDDc
last:tarjeta	M6c#
last:tassa	HZJ>
last:tax	-I)r
last:taxe	C>;h
last:team	D?D_
last:tegemoet	@FOZ
last:tegen	>H>d
last:tego	[A1a
last:teil	T;LP
last:telepas	l?5=
last:temp	J:aI
last:tenant	BI@c
last:tercero	B>SX
last:term	>>.q
last:termijn	77Vg
last:termijnen	0?Nd
last:termin	9;_N
last:terug	?9dE
last:teruggeboekt	2>o?
last:terugsturen	EEb>
last:tesorero	ZGT3
last:tesoriere	?^a4
last:th	iA3A
last:than	>E=i
last:thank	B;[R
last:that	LF<d
last:them	CD<c
last:themselv	:A^J
last:then	9FJb
last:this	Y>[=
last:ti	XFP>
last:ticket	e#4V
last:tienda	:<?h
last:tier	<HAe
last:tijd	@LKW
last:tilleul	CH?c
last:time	&-Yc
last:tip	DJe=
last:titular	89Kg
last:tjeerd	LF]=
last:tl	?ILc
last:today	U=b<
last:together	<BDd
last:tom	YB@Q
last:totaal	,26x
last:total	;>?s
last:totale	,W(b
last:totalidad	h,PC
last:totalité	IfK+
last:tour	C@Bd
last:tout	f=<@
last:tps	@AEd
last:trabajo	Z5TJ
last:tragen	1>cI
last:train	?a8D
last:traitement	Z=<N
last:transferencia	7;Je
last:travaux	>T=Z
last:treasurer	9+Xa
last:treatment	>9?i
last:treviso	A>Be
last:tributi	@CZW
last:trimestre	GB=c
last:trip	@;Dg
last:trotzdem	EIAa
last:trust	N?TS
last:tráfico	A:VY
last:trésorier	0cX=
last:trésorière	W@6^
last:ttc	+0aa
last:tuition	2>4t
last:tun	qC50
last:tva	BFAb
last:tvq	@ACd
last:twice	RR>X
last:twint	gJA:
last:ueberweisen	_=]6
last:uhr	J?KW
last:uit	]=;a
last:uiterlijk	R?7W
last:uitgevoerd	:]5L
last:uitker	aF_1
last:umseitig	>Ee=
last:unbezahlt	41w)
last:ungültig	7eZ0
last:uniquement	GdI:
last:unit	EDEc
last:unpaid	0.pA
last:uns	U;MP
last:unten	:=dK
last:unterlagen	6h;=
last:unterschrift	^E4X
last:up	P[1W
last:us	O>;b
last:use	QC>]
last:used	=;-s
last:ust	ABBf
last:usted	E8aK
last:usual	aG;N
last:usuario	>@aG
last:uur	3/Ds
last:v	V'.i
last:valable	=Ua:
last:valeur	KaE?
last:valida	BW]1
last:valido	?bAS
last:validé	II?[
last:valle	FDCb
last:valor	:Z?R
last:value	;[<M
last:valve	>DHe
last:van	6;9k
last:vat	8@<|
last:vecino	J5Ba
last:vehicle	?BaM
last:vence	C>9e
last:vencido	21^Q
last:vencimiento	Q6#y
last:vendredi	FLc>
last:venerdì	EIj6
last:ventanilla	a7HE
last:veranlassen	fF;@
last:verbrauch	:A>i
last:verbruik	=A>e
last:verde	>AaJ
last:vereffend	p731
last:vereffenen	<;k3
last:vereist	@DgD
last:vergo	h@7>
last:vergoedt	?@G]
last:verlangen	C9i;
last:verleend	C^R8
last:verlegd	GE(p
last:verlopen	5<i?
last:verlängert	:A?h
last:vermelden	GD;e
last:vernichten	<aM5
last:vernietigd	Dj86
last:verrechnet	^5JF
last:verrekend	?AaK
last:versamento	^=JJ
last:versandt	BaY4
last:versare	ES9b
last:versate	a]=5
last:versati	i='P
last:versato	O;GX
last:verschil	DKaA
last:verschuldigd	/_c5
last:versement	G=M_
last:verser	OYa"
last:versicherer	fFA9
last:versichert	DF@b
last:versicherung	E@=c
last:verso	3?[]
last:verstrekt	?_M<
last:verstuurd	<K]D
last:versé	9A9h
last:vervaldag	98?k
last:vervaldatum	?9*s
last:vervallen	:~>"
last:vervalt	:k"Q
last:verven	aD^7
last:verwacht	?a>J
last:verwarnungsgeld	BCAa
last:verwenden	^N>:
last:verwerkt	?DLZ
last:verzekeraar	%]_M
last:verzendkosten	FB7f
last:verzichtet	Ak46
last:verzonden	Dd7C
last:vets	@>?f
last:via	:X?a
last:vic	ABGc
last:vidange	<FJe
last:virtuale	KH"{
last:visa	bB6L
last:visit	[I)Z
last:visita	/6^]
last:void	5u"2
last:voldaan	o8K"
last:voldoen	.:a^
last:volgt	:hC6
last:vollständig	n;9/
last:volte	AO<b
last:voor	?B6k
last:voorbeeld	4u5+
last:voorbeeldfactuur	:m;3
last:voorbeeldnota	7r9.
last:voorrijkosten	C>Hd
last:voorschot	8@6l
last:vor	_7GP
last:vorauszahlung	@?=f
last:vorauszahlungen	8<2o
last:vorhanden	?FRS
last:vorlegen	DDi6
last:vorliegt	GKh3
last:voucher	;B5i
last:vous	J0YS
last:vrijdag	BGAa
last:vvg	DGAa
last:vóór	FB;f
last:w	<?Fe
last:waarborgsom	Y:HM
last:waarde	>jA5
last:wage	Q7OU
last:waiv	7d@I
last:war	A=;h
last:warn	==9f
last:warranty	<p:/
last:waste	FC=e
last:wastewater	ABEb
last:water	6<;v
last:way	9WNQ
last:web	VG^;
last:website	@DTU
last:wechseln	??]J
last:week	9EYP
last:weg	Ah6B
last:weggooien	DgJ0
last:wegwerfen	Aj>5
last:weiter	=7aU
last:wel	;CRa
last:well	4@Ak
last:werden	+:gO
last:werkdagen	BD>d
last:werkgever	o?.9
last:wert	Jh@5
last:wessl	WHS@
last:weten	GE=a
last:when	DA;e
last:whitlock	ECCa
last:will	@KS[
last:winterthur	BCEc
last:wir	=hU-
last:wit	SB@Z
last:withdrawn	2pH.
last:wohnfläche	@@Bc
last:wolter	DBDb
last:work	C;@h
last:wurde	AEi;
last:x	DDDa
last:xxx	AEIa
last:y	nB*L
last:year	>6Ap
last:yes	eJ4V
last:yet	6UQR
last:you	U.F_
last:your	9BaW
last:yourself	?EH^
last:zahlbetrag	"Ul<
last:zahlen	4IEe
last:zahlschein	'<[Z
last:zahlscheingebühr	CId;
last:zahlteil	@A;e
last:zahlung	+KOa
last:zahlungsaufforderung	1ib'
last:zahlungseingang	6=QY
last:zahlungserinnerung	98bB
last:zahlungsfrist	?CCa
last:zahlungspflicht	<n8?
last:zahlungsrückstand	HCc<
last:zahlungsweise	L>4a
last:zahlungsziel	;D;g
last:zeitraum	?FE_
last:zelf	%@dR
last:zero	jIa"
last:ziekenfond	-:Uj
last:ziekenhui	aFBD
last:zien	]:[5
last:zijn	:BV]
last:zn	?;Ag
last:zoll	Dj?5
last:zollzwecke	Ca>A
last:zone	CFCa
last:zorgkosten	FTa6
last:zorgverzekeraar	H;UT
last:zu	N9M[
last:zugestellt	SA[;
last:zulässig	?<aT
last:zum	6C=d
last:zurück	4ZFQ
last:zurückgegeben	6@UZ
last:zurückgenommen	Ad=9
last:zurückgezogen	9l:-
last:zusammen	6AGe
last:zwolle	CAFb
last:¤	KN_@
last:º	W@AN
last:échéance	O5"y
last:énergie	:>=h
last:íntegra	J@?^
last:ögk	Y9S8
last:übernommen	S7^E
last:überweisung	%:Id
laste	Q.DY
laste _ de	a>U8
laste _ het	aB=C
laste _ uw	bJE?
laste van	a3GM
laste van de	a>U8
laste van het	aB=C
laste van uw	bJE?
lasten	U1VF
lasten :	@Hb?
lasten : chf	@Hb?
lasten _ chf	@Hb?
lastschrift	]2a.
lastschrift :	aCU,
lastschrift _ #	U7MJ
lastschrift _ ihrem	bO?M
lastschrift _ von	:GYW
lastschrift _ wir	NIg1
lastschrift _ zum	iK=6
lastschrift ein	TI>Z
lastschrift eingezogen	bGEH
lastschrift mandat	eI?<
lastschrift reichen	XKY>
lastschrift reichen wir	XKY>
lastschrift vom	0EUa
lastschrift vom #	3EO^
lastschrift von	bO?M
lastschrift von ihrem	bO?M
lastschrift wurde	<EWU
lastschrift wurde von	@He>
lastschrifteinzug	o2Q&
lastschriftkunden	=Gj:
lastschriftmandat	*7Sd
lastschriftmandat :	>DXO
lastschriftmandat : liegt	UKi,
lastschriftmandat _ bitte	LIk4
lastschriftmandat _ haben	aM?P
lastschriftmandat _ liegt	UKi,
lastschriftmandat _ sie	5Gn3
lastschriftmandat erteilt	ZI<X
lastschriftmandat erteilt haben	aM?P
lastschriftmandat vor bitte	MNa?
lastschriftmandat wurde	KK_<
lastschriftverfahren	L?c:
lastschriftverfahren !	DGa>
lastschriftverfahren _ der	GFa<
lastschriftverfahren teil	^@Q0
lastschriftzahler	b1K&
lastschriftzahler :	FB_9
late	%FWd
late _ #	:=_K
late _ attract	LM=d
late _ brengen	GL2k
late _ charg	8HiC
late _ charge	A/iH
late _ fee	I@ZJ
late _ is	LK9f
late _ of	Fa-Q
late _ pre	aJQ@
late _ rekenen	GLf;
late _ waiv	H.p3
late _ warn	OO=b
late _ ¤	7/r0
late betal	8?]P
late betal brengen	GL2k
late betal is	LK9f
late betal rekenen	GLf;
late cancellation	H9g=
late cancellation fee	K@TQ
late charg	2H+v
late charge	D>7g
late collection	CL9h
late fee	7W]D
late fee of	Hb4G
late fee waiv	H.p3
late fees	==aJ
late fees ¤	>=h9
late mother's	VXO=
late mother's pre	aJQ@
late payment	/,Vh
late payment attract	NN>b
late payment charge	A/iH
late payment warn	OO=b
laten	EBdD
later	MD6i
later _ #	LI>b
later _ the	GIh7
later than	SF8]
later than #	LI>b
latest	AJ>m
laufzeitende	I?c?
laut	O3VV
laut agb	CBb4
lavori	5TUP
lavoro	Sh8?
lavoro eseguito	79Jm
lavoro non	Jg@3
law	=C>i
layout	@bA@
lcr	GFk6
ld	EEHa
le #	aRBF
le # #	Q]O@
le # août	VAa3
le # autr	DNc>
le # avril	o>4:
le # comme	bH?C
le # de	MLa=
le # du	aHQ5
le # décembre	DKAf
le # février	V<;Z
le # janvier	JD;h
le # juin	l@>=
le # mai	RTU8
le # novembre	4][A
le :	YM6O
le : #	YM8N
le _ !	;EeD
le _ :	+5Nh
le _ addebitato	[Y>H
le _ al	gH=;
le _ août	VAa3
le _ automatique	:GcI
le _ autr	DNc>
le _ avec	JHb@
le _ avis	V:f0
le _ avril	o>4:
le _ c'est	8gDD
le _ cada	aLC@
le _ cadeau	aCS9
le _ ci	TD?a
le _ comme	bH?C
le _ condominiali	V@T:
le _ condonado	8iC6
le _ de	_1TG
le _ devient	JCaA
le _ di	Wb?=
le _ direct	BJaC
le _ directement	RJX?
le _ doit	CIaC
le _ du	F5XT
le _ décembre	DKAf
le _ définitif	88h?
le _ el	FNd8
le _ en	F@XP
le _ est	:7eQ
le _ este	Z^=7
le _ et	CDFa
le _ famille	YL=Z
le _ fr	iL:9
le _ février	V<;Z
le _ il	=ANa
le _ janvier	JD;h
le _ joint	>FUW
le _ juin	l@>=
le _ la	Cb8X
le _ las	KLp.
le _ mai	RTU8
le _ montant	GGbA
le _ même	JDe<
le _ n	HHc?
le _ n'a	6Zg,
le _ n'est	ACk3
le _ n'intervient	AAd;
le _ nada	>d@?
le _ ne	EGf3
le _ non	IDg8
le _ novembre	4][A
le _ on	aHD?
le _ otra	Eh<3
le _ paie	YBU1
le _ par	<@Ia
le _ part	GG?a
le _ per	9@h<
le _ perçu	cB>>
le _ peut	KH:e
le _ por	^C5Z
le _ pour	=Dc@
le _ prend	eF@;
le _ prévoyance	RGZ>
le _ public	BFEa
le _ que	?^6]
le _ qui	aD=S
le _ rejeté	cM@?
le _ renonce	?f<:
le _ restano	RCa@
le _ reste	Q:v%
le _ rien	SL@[
le _ risultano	i<;9
le _ règle	i<<7
le _ résilié	ONaA
le _ se	TL@Y
le _ sepa	=DMZ
le _ si	NN:e
le _ su	Ba>R
le _ total	R@^6
le _ un	CE8k
le _ una	GaN7
le _ universitarie	RFa?
le _ veuillez	GAd:
le _ votre	<Oi:
le _ vous	<fEL
le _ à	L<OV
le abbiamo	6fCF
le addebiteremo	ZJa9
le altre	?H_H
le bailleur	9j:8
le bailleur renonce	?f<:
le bollette	9>WW
le bon	a@U:
le bon cadeau	aCS9
le bonificamo	KNh5
le bonificamo el	KNh5
le bulletin	K:[K
le bulletin de	F<YO
le cahier	?HPX
le cahier de	?HQW
le caissier	g@.A
le cargaremo	fN;F
le cargaremo #	fN;F
le cargará	CNaC
le carrossier	aFF=
le chantier	@e@8
le chiediamo	FE@d
le chèque	0EfF
le cliché	LI@a
le cliché peut	LI@a
le client	M@^D
le cobrará	aZD@
le code	@JaA
le complément	UGa:
le compte de	<F>e
le compte fr	iL:9
le condonamo	?TX@
le contrat	G=RX
le contrat prévoyance	RGZ>
le contrat résilié	ONaA
le coupon	?LUU
le cpas	h8I4
le cpas n'intervient	AAd;
le cpas prend	eF@;
le crédit	C@h9
le cse	aHO<
le dernier	[Aa4
le descontará	gJE;
le descontará de	gJE;
le descuenta	aCCB
le dossier	M:L[
le dossier de	WBY8
le débit	7Dj=
le débit direct	BJaC
le département	VG[:
le dépôt	i?N+
le dépôt de	mE<3
le enviaremo	7aO<
le exime	C>f=
le fatture	>J>h
le forfait	8Gj9
le forfait de	AHc=
le garage	gGP,
le garage directement	RJX?
le ginestre	EFGa
le goff	@=Bd
le ha	1fEE
le ha condonado	<bK8
le hemo	Og.H
le hemo condonado	EaAB
le jour	OAcB
le jour de	?LVT
le jour du	]KX:
le jour même	JDe<
le lezioni	J&P]
le livreur	W:T9
le locataire	BKaH
le locataire :	GKd=
le loyer	Q@SL
le loyer est	<Fl2
le lundi	BG@e
le mandamo	BbF:
le mandat	39_R
le mandiamo	M_=U
le mercredi	=C@f
le mois	BCm4
le montant	K4g5
le montant de	_I>P
le montant total	R@^6
le nouveau montant	GGbA
le numéro	CG7g
le paga	gA<:
le paiement	>Xc<
le papa	eL@:
le papa de	eL@:
le pasaremo	l?>9
le pasaremo el	dD@@
le pasaremo la	dCG@
le patient	=Ai:
le pedimo	=d?<
le perdonamo	7gL9
le perdonamo la	8i@=
le plier	IJ_@
le portail	UK>Y
le portail famille	[M@U
le premier	Y?VD
le principal	=Tc/
le principal reste	K?cA
le prix	]?[7
le propriétaire	Ka:5
le prélèvement	I=bG
le prélèvement automatique	:GcI
le prélèvement du	>JGa
le prélèvement n'est	NNa@
le prélèvement rejeté	cM@?
le prélèvement à	aJN>
le présent	OHd0
le présent avis	V:f0
le queda	CKEa
le rate	dY:D
le recouvrement	GHc=
le remboursement	;GSV
le reste	IHj6
le restituiamo	CMaK
le restituiamo il	CMaK
le rogamo	J3VY
le règlement	IB;e
le samedi	C?>i
le saranno	[K^<
le sarà	I;h0
le service	><Be
le solde	Z;QK
le solde de	kL5?
le solde devient	JCaA
le solde est	]GI?
le somme	DIc;
le spese	J]X6
le spese condominiali	V@T:
le spese di	LeP3
le spese restano	DDaD
le syndic	[>OJ
le système	^M?R
le séjour	DBaI
le talon	@E5k
le talon ci	HN=c
le tasse	P@d8
le tasse universitarie	RFa?
le taux	GKBa
le tip	AKd=
le toca	?Jf;
le toca a	EKa?
le trop	cB>>
le trop perçu	cB>>
le va	?UW9
le va a	?UW9
le verrà	Se<@
le è	Ai;6
lea	@Cf=
lead	DDFc
leak	>Q>e
learn	>ABe
lease	EI=e
leaseauto	[DQ5
leasingfahrzeug	WGR@
leasingfahrzeug :	WGR@
least _ busines	IMb>
least three	IMb>
least three busines	IMb>
leav	SG:[
leav _ #	-@fP
leav _ account	VI:S
leav _ bank	=J@f
leav noth	k@58
leav your	IG4a
leav your account	VI:S
leav your bank	=J@f
leav ¤	3BgI
leav ¤ #	3BgI
leave	W=QJ
leave _ account	VHa6
leave it	XC:X
leave your	_IV6
leave your account	VHa6
leclerc	;<?j
lectura	*7bT
lectura _ :	:AcD
lectura actual	BD1m
lectura anterior	FFDf
lectura estimada	=2bE
lectura real	@>f>
leden	TGg-
leden _ automatische	BNbG
leden met	BNaL
leden zonder	HIm0
ledenvergader	9=Ah
ledenvergader is	BFCb
ledger	a_8;
ledger _ #	3c@C
leed	BCFb
leeg	1Jm6
leergut	><P^
leerlingenvervoer	aKL8
lees	87=i
leest	Qb?:
leest u	Qb?:
left	D8U[
left #	<KCg
left _ #	<MFf
left _ pay	Z=W:
left _ you	?IAc
left for	?IAc
left for you	?IAc
left the	:F[R
left to	[>W9
left to pay	Z=W:
left with	GDBa
legal	a>:X
legal _ cover	]FQ6
legal expens	]FQ6
legal expens cover	]FQ6
legale	M9Cb
lege	O8D[
lege _ de	]HQ6
lege aan	]HQ6
lege aan de	]HQ6
legen	IEe:
legen sie	IEe:
legge	Rb3S
lehnt	:Ff<
lehnt ab	:Ff<
lehrbetrieb	VHQ;
lei	^9ES
lei _ deve	fF=?
lei _ il	7DOZ
lei _ in	PJ:W
lei non	b>IG
lei non deve	aI@D
lei paga	^JK8
lei è	nD1H
leider	%9a]
leider _ erlassen	I@e:
leider _ möglich	HKa;
leider nicht	,'pK
leider nicht erlassen	I@e:
leider nicht möglich	HKa;
leihfrist	><;i
leihinstrument	@@@e
leistung	/<Vh
leistungen	97]V
leistungsdatum	>D?e
leistungsdatum #	@ICd
lekker	aIEA
lenen	D?]G
lening	K?E]
lent	?CAb
leo	EHFb
les	C:]W
les #	MZ>V
les # jour	DT0f
les _ #	/8h>
les _ :	aDH9
les _ de	VO=W
les _ du	9D;i
les _ el	@d7U
les _ en	CLm3
les _ enregistré	JK]@
les _ jour	DR2h
les _ restent	@Fg9
les _ seront	M<_C
les _ sont	=:f@
les _ voté	ML^?
les autr	[EO>
les chèqu	7AYN
les chèqu sont	;Gc>
les compt	FF@a
les droit	?<^L
les famill	=JbQ
les frai	TVQ@
les frai de	ZZT4
les frai du	?NBa
les paiement enregistré	JK]@
les parent	N@WK
les petit	@GD]
les règlement	=Fn3
les tilleul	]B8S
les travaux voté	ML^?
les vacanc	AE@a
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	]>e%
lesgeld _ in	YDM@
less	R3XK
less _ #	DGbD
less _ credit	S@U7
less _ note	J>g;
less _ paid	aNI6
less _ receiv	GLn%
less _ ¤	NHl+
less credit	7<Q[
less credit note	J>g;
less deposit	1Em<
less deposit ¤	;Lk6
less payment	h@U"
less payment receiv	JMj)
less payment ¤	YKO<
less than	EHh;
less than #	GHcA
less your	P@Y2
less your credit	S@U7
lessen	/e:G
lesson	Q5XU
lesson #	?JCf
lesson _ #	6F?o
lesson _ with	FFaC
lesson _ ¤	DH@a
lesson cancell	FFaC
lesson cancell with	FFaC
let	6<VZ
let op	;?ZN
let's	BLJc
letten	H_@C
letter	6CJd
letter _ #	DIEa
letter _ claim	KY8Y
letter of	L]@K
lettera	:UEZ
letting	@?@f
lettre	@<@f
lettura	:SF^
lettura _ #	AFJd
lettura _ :	H_@P
lettura _ contatore	HFGa
lettura del	GFGa
lettura del contatore	HFGa
lettura rilevata	EIJa
letzte	K*TR
letzte _ ist	GLd>
letzte _ wurde	>Jk3
letzte frist	?I<g
letzte mahnung	;6RR
letzte rate	ZJd6
letzte rechnung	<JLa
letzte rechnung wurde	>Jk3
letzte zahlung	<F]H
letzten	6?P^
letzten _ verrechnet	HNaA
letzten rechnung	>Bm9
letzter	X;SF
leur	BDaH
level	CADd
lever _ #	=N6k
leverancier	:H;f
leverancier _ de	;I:f
levi	DIBd
levy	P:.m
levy _ #	=FCc
levy notice	EF;h
levy ¤	@FCa
levy ¤ #	@FCa
ley	ED<e
lezione	X8h8
lezioni	;UCU
lezioni di	K^2D
lg	R;I[
li	:bBP
liability	O9NY
liable	:>ZT
liable _ the	GHa>
liable for	>De>
liable for the	GHa>
liberado	;LcO
liberale	=j66
libero	DBCa
librairie	IH8h
librari	EDCb
library	2]6V
library fine	FcE>
libérée	:LfE
licence	DD@e
licence #	AFBb
licence de	aLBF
licens	?BI]
license	=F9i
licentie	UG]6
licht	FBCa
lid	694n
lidmaatschap	DFaK
liebe	J9;k
liebe _ brandt	VO^<
liebe _ der	aGD?
liebe _ von	HKaJ
liebe eltern	?E>d
liebe frau brandt	VO^<
liebe sangesfreunde	]DN=
lieber	GH:e
lief	iD=<
lieferung	KE?^
lieferung _ #	EL@a
lieferung am	EM@a
lieferung am #	EM@a
lieferung nach	DFaE
liegen	CK;f
liegenschaft	6:;m
liegt	j<IE
liegt _ kein	MMh6
liegt _ nicht	;CQT
liegt _ vor	0aOQ
liegt _ zahlschein	d>>C
liegt bei	0,fV
liegt nicht	2=TW
liegt nicht vor	2=TW
liegt uns	/b[B
liegt uns kein	MMh6
liegt uns nicht	;CQT
liegt vor	~5"%
liegt vor zahlschein	d>>C
lien	=C5l
lieu _ #	]Z:B
lieu _ la	FFc;
lieu de	C5aQ
lieu le	Y@@L
lieu les	J_@E
lieu les #	J_@E
lieu à	<Ih0
life	3b8K
lift	/V,b
liggeld	B@@e
light	GAAa
ligne	A:WZ
ligne #	;GKe
ligne # #	;HLh
ligne _ le	9KS_
ligne _ transaction	YFZ2
ligne de	cNA8
ligne de #	cNA8
ligne par	ENc;
ligne sera	BJCa
ligplaat	ABAb
like	IO<_
limit	=96n
limit _ #	D9=e
limitation	IAaA
limitation _ durée	IAaA
limitation de	IAaA
limitation de durée	IAaA
limite	9ILc
limite _ #	GOaC
limpieza	=<Dg
limpieza de	ECBa
linde	;5:n
lindenhof	;9@l
lindenhof #	A@Fc
lindenweg	DFHb
lindenweg #	DFHb
lindqvist	;7;i
line	D<9m
line _ #	;KHi
line rental	CNJa
linea	4.Ri
linea #	AIDd
linea # #	CJDb
linea _ #	?,iR
linge	8:<j
link	=9XZ
link in	BIc?
liquida	o6M2
liquida el	AFh;
liquidación	(Nm3
liquidación _ de	Fc@C
liquidación _ expensa	JGBa
liquidación anulada	Ci;D
liquidación anulada de	Ee@F
liquidación de	793t
liquidación de expensa	JGBa
liquidada	z-/+
liquidado	{/.(
liquidar	4.z&
liquidato	k>4<
list	<7/v
list _ #	=EMd
list on	AFMa
lista	@DBb
liste	FE?a
lite	_8X<
liter	@CCg
litige	EF>b
litigio	FCDb
litoral	?>=c
litr	:G@m
litre	BC;f
little	9<;n
liva	IHHa
live	FG@d
livraison	5ILa
livraison _ #	:K:j
livreur	_6S.
livré	:E@d
livré _ #	@HBb
livré le	@HDa
livré le #	@HDa
liège	37Ci
llamada	7;P_
llamada a	?BSX
llame	:<SZ
llame _ #	;?aJ
llame al	:?]O
llame al #	;?aJ
llav	3AVY
llave	<:5n
llc	ACCc
llegado	NLa@
lleve	4<[^
lleve este	5<_[
llp	<9:k
lo _ a	R<YC
lo _ al	2CeM
lo _ ante	KE9f
lo _ de	fF7G
lo _ della	?;_U
lo _ directamente	aHEE
lo _ en	lNH8
lo _ entro	JN>b
lo _ il	eH<=
lo _ la	d=9U
lo _ nullo	HU@W
lo _ pagado	aH:Z
lo _ por	X<4Z
lo _ su	_@M4
lo abona	_EL?
lo abonado	eI>B
lo cargamo	cMC>
lo cargaremo	eMC<
lo cargaremo en	eMC<
lo consideri	HU@W
lo consideri nullo	HU@W
lo contrario	BCDa
lo de	2Di9
lo faccia	<EaQ
lo ha pagado	_K@Q
lo paga	o<J"
lo paga la	hK8=
lo pagó	lE=/
lo paso	QKa>
lo paso por	QKa>
lo puede	NKa?
lo que	L<MZ
lo que la	AMaJ
lo riceve	:MbT
lo sconto	E;Oa
lo spurgo	PJ[1
lo stesso	<DcD
lo studente	KMg9
lo studio	I?>a
lo volveremo	a@IF
lo volveremo a	a@IF
loan	C8Ib
loan _ #	=HBe
loan company	_IK:
local	Y9CQ
locale	@?;d
locataire	=[PO
locataire :	=GXV
locataire : #	GKd=
locataire : m	@JD_
locataire _ #	>ISV
locataire _ m	@JD_
location	GB4j
location de	AF?c
locative	@FBa
locative cadastrale	@FBa
locatore	U]A<
locazione	>H]Q
lock	GA@a
locker	OE?a
lockout	DCBa
lockridge	<?Be
loft	CBDc
logement	J<MZ
logi	SE[9
logiciel	Ba@Q
logs	AA=g
lohn	a5HM
lohnabzug	o,G0
lohnanteil	C>WP
loket	?C9i
long	PH0f
longer	"hZB
longer _ a	OIe=
longer _ it	>QMT
longer accept	G?NV
longer be	EGj5
longer hold	I=RR
longer hold a	OIe=
longer pays	?Cg=
longer stand	Ig;:
look	4MQa
look _ your	EB<e
look again	MHa?
look at	A?XS
look like	JaC@
loon	a8JJ
loon _ uitker	@MRU
loon of	=LK[
loon of uitker	@MRU
loopt	a=7W
loopt _ de	eHA6
loopt _ en	YK>L
loopt _ niet	NOa@
loopt het	ZLa5
loopt nog	ZN[<
loopt nog niet	NOa@
loopt via	cB4M
loopt via de	eHA6
lopende	_G?I
loredana	B@Cd
loro	AKl3
lors	aABJ
lors _ la	aDM9
lors de	aABJ
lors de la	aDM9
los #	UcB@
los # días	<GMX
los # mese	aLb9
los # ¤	NfB6
los _ #	70]Q
los _ ;	CDf8
los _ con	/ImK
los _ de	^f+F
los _ del	H_?Y
los _ domiciliado	;MN]
los _ en	1FgK
los _ hecho	GMj5
los _ le	VM@Z
los _ no	a:JA
los _ por	VD_9
los _ que	>F>d
los _ recibo	:MM]
los _ seis	JO@_
los _ ¤	NfA8
los abono	EDaC
los daño	?Mg;
los demá	9NgG
los gasto	ZXU2
los gasto de	aZL3
los inquilino	BKFa
los material	>Ck4
los mese	dL@A
los otro	>DbJ
los pago	DNh8
los pago hecho	GNf9
los peaj	fL<@
los primero	FKh9
los que	?KaG
los recargo	JLaA
los recibo	+;8u
los recibo domiciliado	;MN]
los servicio	XBS;
los vecino	e=<F
los vehículo	D=c?
los último	JIg;
loss	BCDb
lost	;<8m
lot	<B=p
lot #	=BBo
lote	=FAd
lote y	AGAb
lots	@FH^
lotte	C@Ff
love	=B@e
low	=BdI
lower	>EAi
loyer :	FFc7
loyer _ #	OK?^
loyer _ dû	YDT9
loyer _ février	WL;P
loyer _ janvier	>LG^
loyer _ mai	aJL;
loyer de février	WL;P
loyer de janvier	>LG^
loyer de mai	OKY>
loyer est	<Fl2
lpt	RHa=
lpt :	SHa=
ls	d1P6
ls #	;BGf
lsv	|"b"
lsv :	YHU6
lsv ?	GIo0
lsv _ #	tC/2
lsv _ ebill	ELaA
lsv _ les	BKb?
lsv _ nicht	cA?J
lsv _ pas	cD<@
lsv _ per	cH8@
lsv _ prossima	?JdF
lsv _ usare	aHU9
lsv am	aHAD
lsv belastung	YAi4
lsv belastung per	cH8@
lsv bitte	cA?J
lsv bitte nicht	cA?J
lsv dalla	?JdF
lsv dalla prossima	?JdF
lsv fini	BKb?
lsv fini les	BKb?
lsv ne	cD<@
lsv ne pas	cD<@
lsv non	oI1>
lsv oder	BKd?
lsv oder ebill	ELaA
lsv votre	iM;<
ltd	K51j
luc	>=>h
luce	T:2i
lucie	DCGa
luego	0AjD
lugano	DBFa
lugar	5>Ja
lugar _ la	HFd:
lugar a	HFd:
lugar a la	HFd:
lugar de	:LJ]
lui	/CnS
lui _ ce	FMc?
luis	99?i
luka	>l91
lukt	JH@_
lukt _ niet	IH@_
lun	<@XS
lun _ #	=CZP
lun ven	=CZP
lun ven #	=CZP
luna	BA@d
lunch	;[1W
lundi	R8UO
lundi #	@G>g
lune	VA2b
lune _ viern	HMEa
lune a	GLBd
lune a viern	HMEa
lunedì	W<AY
luogo	E>_K
lupe	@EFa
luz	19Ki
luz del	DH=d
là	==9i
längsten	AF>c
lässt	>D[O
läuft	a8DQ
läuft noch	FHe:
läuft über	dC?;
légal	GKAa
légale	PI@Z
léo	aCHF
lì	>CCg
lì #	?DJf
lì _ #	BJKa
límite	=6?n
límite _ pago	FLCa
límite de	@69n
límite de pago	FLCa
línea	U4C]
línea _ #	<JKf
línea _ :	A@dC
línea de	7DaG
m	V=<a
m # #	UJ6W
m :	0CXQ
m : #	DM7k
m : ¤	;Hc@
m _ #	LC(i
m _ :	=M>h
m _ ¤	8E]H
ma	'7Si
ma facture	A[_.
ma il	LK>b
ma la	<7ZZ
ma vr	DJa@
ma vr #	DJa@
maak	=@iH
maak _ bedrag	=IiD
maak _ binnen	FNaA
maak dit	CMaC
maak het	0AbU
maak het bedrag	=HiD
maak je	HJp-
maakt	U>OM
maakt _ nog	DOb?
maakt _ u	LK^<
maakt _ zelf	;EaQ
maakt de	]C>Q
maakt dit	[H<S
maakt moet	LK^<
maakt moet u	LK^<
maakt u	4Hm?
maakt u nog	DOb?
maakt u zelf	@Ie;
maaltijden	_4DD
maaltijdkaart	j>O+
maand :	VFR7
maand _ de	5IYW
maand _ ¤	EKh;
maand niet	8d<R
maand zelf	aKP>
maandag	W42_
maandag gesloten	C7Cd
maandbedrag	WbI3
maandbijdrage	RI=U
maandelijk	fC9<
maanden	7>5u
maanden ;	AMbA
maanden _ het	BLd<
maar	,VSO
maar _ de	H_O9
maar de	E:bR
maar weg	Aa>H
maart #	S=AV
maart # :	^L8E
maart # en	=NHc
maart _ #	bG<E
maart _ :	aK:C
maart _ en	=NHc
maart _ nog	<Lf=
maart is	a7S;
maart schrijven	JF_=
machine	oIC6
macht	7@<j
macht #	>GEc
machtig	Z(j1
machtig #	aJ@C
machtig :	_BQ:
machtig : ja	fF=?
machtig _ #	m0P&
machtig _ afgegeven	;Fg>
machtig _ de	AJk3
machtig _ en	GI_@
machtig _ het	ZFN@
machtig _ ingetrokken	CHe?
machtig _ ja	fF=?
machtig _ niet	BFbC
machtig _ pas	IJa@
machtig _ u	VFb/
machtig af	?JUT
machtig bekend	@He=
machtig die	[I;W
machtig gaat	IKc>
machtig gegeven	LI>^
machtig geldt	aDC:
machtig ingetrokken	14q4
machtig is	a:CO
machtig is ingetrokken	CHe?
machtig ons	BGaD
machtig ons en	GI_@
machtig sepa	3FjA
machtig voor	AMf?
machtigingsformulier	35x)
machtigingsformulier _ invullen	CIc>
machtigingsformulier bijgevoegd	=>g9
machtigingsformulier invullen	A@f:
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	?5>q
madame perrin	[KY:
made : ¤	FKe;
made _ #	4CaV
made _ the	HJf:
made _ ¤	FKe;
made after	<HdD
made after #	=Ie@
made in the	KOf;
madre	Z:UA
maes	<==k
maestro	P6c;
maestro #	oE14
mag	-OSU
mag weg	CDc>
maggio	aZC<
maggio #	c:1J
maggio _ di	;=hB
magistrat	=?>i
magistrat court	?EAd
mahngebühr	,LVT
mahngebühr _ #	=A/q
mahngebühr _ hauptforderung	D4v%
mahngebühr _ wir	BOa1
mahngebühr ausgebucht	I]S;
mahngebühr erlassen	D:l1
mahngebühr haben	BTW8
mahngebühr haben wir	BTW8
mahngebühr nicht	J3kD
mahngebühr storniert	E@i2
mahngebühren	2;]X
mahngebühren _ ¤	4=o7
mahngebühren zero	4=o7
mahngebühren zero ¤	4=o7
mahnkosten	0'?p
mahnspesen	34O^
mahnung	"RUO
mahnung _ #	9Z2c
mahnung _ androhung	IH:f
mahnung _ gegenstandslo	Dg;8
mahnung _ wir	IJ:e
mahnung berechnen	IJ:e
mahnung berechnen wir	IJ:e
mahnung ist	=]MF
mahnung ist gegenstandslo	GbA;
mahnung und	MJ?a
mahnung und androhung	MJAa
mahnung vom	=]8Y
mahnung vom #	=]9W
mahnungen	=^3^
mai	eRR.
mai #	a07O
mai # :	aLN<
mai # erhalten	eI<>
mai # ¤	^BJ;
mai _ #	?@ZQ
mai _ :	aLN<
mai _ d'approvisionner	aK?J
mai _ erhalten	eI<>
mai _ facture	EHaD
mai _ sie	=:^X
mai _ ¤	^BJ;
mai attivato	Ea?C
mai bezahlt	[FN>
mai merci	aK?J
mai merci d'approvisionner	aK?J
mai solde	U7XC
mail	;GCf
mail _ #	:c9H
mail _ check	^CT5
mail _ your	HK>b
mail a	^CS5
mail a check	^CT4
mail it	IJ:f
mail to	FHBb
main	884u
main d'œuvre	FB>f
maintain	AFBa
maintenance	9:3p
maintenant	?K[M
maintenu	='hC
maintenue	?5i=
mairie	L=Aa
mairie de	?D?h
mais	41gV
mais les	:EaS
maison	9X<a
majoration	;]BU
majorée	DC<f
make	>GaR
make _ there	bLG?
make _ we	DNc>
make check	FJ=a
make check payable	GK>a
make sure there	bLG?
make sure we	DNc>
make up	?GaF
make your	@G=f
maken	[8WG
maken _ binnen	bJ?@
maken _ niet	A>XP
maken betekent	A>XP
maken betekent niet	A>XP
maken de	HK_@
making	C<4k
makkelijk	WH[8
mal zum	@NeP
maladie	M?RP
malati	MB?e
malattia	fG<:
malerbetrieb	S=<a
malgré	?=5l
malgré nos	FD?a
malgré notre	ED=c
mama	DFGa
man	>?7n
management	===i
manager	8L:b
manca	4?^Q
manca il	5Em0
mancano	11dI
mancano #	38]O
mancano # ¤	=EL[
mancano _ #	H?aC
mancano _ ¤	=EL[
mancano ¤	H@aA
mancano ¤ #	H@aA
mancante	<?g>
mancanza	:MRX
mancanza _ fondi	BAeC
mancanza di	AaW7
mancanza di fondi	BAeC
mancata	C9YS
mancato	7OWO
mancato arrivo	EfD.
mancato pagamento	C5aV
mancato versamento	?DM[
mandaat	i>?6
mandaat _ #	i>?6
mandamo	>a:Y
mandantin	><9h
mandat	W<LO
mandat #	bHE=
mandat :	TB7_
mandat _ #	tP4)
mandat _ am	<=ZN
mandat _ enregistré	dDE0
mandat _ erloschen	IKaA
mandat _ haben	?Nh:
mandat _ wir	OL8_
mandat bitte	CDj6
mandat erteilt haben	?Nh:
mandat hinterlegt	AGp/
mandat ist	IKaA
mandat ist erloschen	IKaA
mandat rum	@Cb?
mandat sepa	;DPW
mandat vorhanden	?FRS
mandat widerrufen	<<aM
mandat widerrufen am	<=ZN
mandate	e6o"
mandate #	cAD?
mandate _ #	qC15
mandate held	%@x-
mandato	n3_"
mandato #	x;-0
mandato _ #	}>"3
mandato n	g:@6
mandato revocato	BGj0
mandato sdd	8Er1
mandato sepa	ZDb3
mandatsref	fBC<
mandatsref _ #	fBC<
mandatsreferenz	eJB>
mandatsreferenz _ #	eJB>
mandiamo	Ia<Y
mandir	?;@c
mando	8VAa
mangel	9;p4
mangel _ zurückgegeben	IMaA
mangel deckung	9;p4
mangel deckung zurückgegeben	IMaA
mann	cMG;
mano	<KTY
mano _ obra	:ONX
mano de	:ONX
mano de obra	:ONX
manodopera	DBAe
manodopera #	GFCa
manquant	@DaP
manque	19Ke
manque #	=Jf<
manque # ¤	=Jf<
manque _ #	FJa>
manque _ ¤	=Jf<
mantenere	]L;Y
mantenimiento	[>6X
mantiene	E9eA
mantiene _ sanción	G<aD
mantiene la	F;bB
mantiene la sanción	G<aD
manufacture	DG@c
many	P@4[
many thank	RB7W
maple	C?Ba
mar	K:?a
mar #	P=GW
mar # #	?G<l
mar _ #	4E:q
marca	=A>h
march	U@MR
march # #	MB?[
march # ¤	0LGr
march :	RM4a
march : ¤	CO<d
march _ #	MB<]
march _ :	9MdH
march _ and	JK?^
march _ pay	AKcC
march _ your	XNS?
march _ ¤	.L7v
march please	AKcC
march please pay	AKcC
marchandis	=?_I
marchandise	9=WX
marchetti	C@Cc
marco	9=dB
marcu	?=<j
mardi	ACDe
margaret	<@@e
marie	B@Eb
marieke	[JM@
marina	B@Bd
marisol	B??c
marito _ sportello	WIY:
marito allo	WIY:
marito allo sportello	WIY:
mark	@EaM
market	9?<k
marktgemeinde	BBCa
mars #	J<.j
mars :	aHT4
mars : #	XLU>
mars _ le	@AbJ
mars _ à	7LcP
mars à	5Ei<
marsh	CCDa
mart	DBFe
mart #	EBGc
marta	a8DT
marta la	dEG0
martedì	;C:k
martedì e	DI@b
martina	>@Be
marzo #	Y?1P
marzo :	NBa>
marzo : #	XBY>
marzo _ #	];LJ
marzo _ las	;HbI
marzo _ retta	7eY1
marzo cargaremo	BHa?
marzo de	]B8K
marzo de #	]B8K
marzo la	W>ZH
marzo no	2Dn3
marzo y	aE<E
marzo è	fD>?
mas	CCb>
maschinell	G?PX
maschinell erstellt	G?PX
mascota	@DZW
mason	>?Df
massima	J@e<
massimo	9=Va
master	R8NT
master account	YHV<
mastercard	d7[3
mastercard #	sFI,
mastercard _ #	g>P6
mastercard ending	_EU:
mastercard ending #	_EU:
match	@KAc
mateo	=>=e
materia	FC?b
materia energia	GE@_
materiaal	B?Cd
material	-VZH
material _ #	>d:?
material und	FCBa
math	BDFa
matin	X75a
matièr	=CDc
matièr résiduell	=CDc
matricola	<=@g
matricule	;FEg
matricule :	BMHb
matricule : #	BMHb
matricule _ #	<JGh
matron	;GGf
matrícula	^J8a
matrícula #	9BAg
matrícula :	?JDe
matrícula : #	?JDe
matrícula _ #	=HCf
matrícula _ el	>NaI
matrícula a	bL?I
matrícula en	GOg8
matrícula gratuita	CW^-
matter	;C;g
maturity	EKDc
maureen	;E@h
mav	@Eh5
may #	R>9a
may # #	JA4h
may # :	9NFh
may # ¤	^I9R
may _ #	a8FP
may _ :	9NFh
may _ added	MN?b
may _ be	OKg9
may _ the	2HaR
may _ this	<>dK
may _ to	HI?c
may _ ¤	^I9R
may apply	KK<a
may be added	MN?b
may follow	=:Ma
may have to	OO?_
may make	>Fh9
may not be	PLaA
may pay	MO?a
may please	_MP8
may refund	LN]@
may then	ONa?
may ¤	ZKX@
may ¤ #	ZKX@
mayo	YPP<
mayo ;	[HL7
mayo _ #	V:4U
mayo _ se	CEg:
mayo de	V;4T
mayo de #	V;4T
mayo y	CEg:
mayo y se	CEg:
mayor	<B@e
mazda	?FIa
mazda #	?FIa
maître	@<Ag
mañana	FA<c
mc	N;:b
mdm	ECHa
me	3[=j
me _ #	FH@e
me _ a	@@>d
me _ de	EfB5
me _ el	9BUU
me _ nada	aaB2
me _ porti	=De;
me by	HKDb
me debe	D[=W
me equivoqué	EfB5
me equivoqué de	EfB5
me faire	NNa@
me ha	KHf7
me la	8:aS
me la porti	=Df:
meal	M@aI
mean :	WLP?
mean : #	WLP?
mean _ #	WLP?
mecánica	B>UW
mecánica _ la	FCb;
mecánica de	FCb;
mecánica de la	FCb;
med	C@Db
mede	>J>d
mededel	7BQg
mededel #	BI@l
mededel # #	BI@l
mededel :	EJCa
mededel _ #	@I=p
medewerker	d:B9
media	;>Bg
mediante	V^I:
mediante la	8Yk4
medical	95>p
medical _ pays	SLT9
medical aid	CB>a
medical center	BBAc
medical scheme pays	SLT9
medicare	]4Y:
medicare _ your	eA<L
medicare and	gA?9
medicare and your	gA?9
medicare no	eFA5
medicare rebate	=Ij5
medico	AA?c
medidor	=B1q
medien	;C:h
medio	46Ji
mee	74dP
mee _ de	aF=I
mee in	aHAD
mee in de	bHB@
meer	@TWL
meer _ betalen	;eAH
meer _ het	GDk3
meer _ op	<EdC
meer _ over	CEj1
meer _ te	SAa9
meer _ uw	=Ee>
meer en	>F^J
meer ingehouden	<EdC
meer ingehouden op	<EdC
meer open	bDI3
meer te	JaDH
meer te betalen	;eAH
meer verschuldigd	a[47
meer via	=Ee>
meer via uw	=Ee>
meer zelf	;Gl2
meerpersoon	CDEa
meet _ #	=FVZ
meet _ whole	aL>E
meet on	=HIf
meet on #	CHJa
meet the	]K<M
meet the whole	aL>E
mehr _ bitte	<Bp4
mehr als	<9aM
mehr bezahlen	[Q@@
mehr einbehalten	>E_M
mehr möglich	?;l3
mehr offen	aZ<5
mehrwertsteuer	FB@f
mei	aJJ>
mei #	H=:i
mei _ door	?KcF
mei _ niet	8Ej8
mei _ van	=HcJ
mei betaald	W<S7
mei is	?KcF
mei is door	?KcF
mei niet	9GdG
mei nog	@Ef6
mei nog niet	8Ej8
meine	@JRX
meinem konto	CKb@
melden	5AIc
melden _ sich	=LbD
melden sie	=LbD
melden sie sich	=LbD
member	8NLa
member #	?@:g
member _ pay	FKf;
member on	?Kc?
member who	FLe=
member who pay	GLf:
membership #	MD=Z
membership _ #	DBOa
membership cancell	IAe<
membre	0fFE
membre d'honneur	;l73
membresía	^C@N
memo	0t.D
memo _ non	Bd;K
men	CGCc
mend	EGKa
menge	@AAc
meno	F:dH
meno _ #	I>n(
meno _ scorso	XJ;a
meno de	DFc?
meno de #	DFc?
meno la	=M_X
mensa	V._@
mensa #	AJ@g
mensa _ marzo	cEB?
mensa _ ottobre	UIY1
mensa _ scalata	aIA>
mensa di	^=Z+
mensa di marzo	cEB?
mensa di ottobre	UIY1
mensile	U@SF
mensili	aKBC
mensual	pH0:
mensualisation	A?v#
mensualisé	m?X&
mensualisé :	YJc1
mensualité	fBP:
mensualité # sur	>IFd
mensualité :	dI;?
mensualité : #	dI;?
mensualité _ #	gG4>
mensualité _ sur	>IFd
mensualité de	YN?P
mensuel	M=]D
mention	C>WV
menu	CJFb
menuiserie	;<eC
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
merce spedita	C5i>
merci	_:UC
merci !	x:"=
merci :	:Kt)
merci : #	:Kt)
merci _ #	:Kt)
merci _ faire	DJb?
merci _ le	DF=c
merci _ nous	>F]O
merci _ régler	9Jj?
merci _ verser	CHbB
merci _ votre	aKW3
merci d'approvisionner	hD:=
merci d'approvisionner votre	hD:=
merci de	6LaU
merci de faire	DJb?
merci de nous	>F]O
merci de régler	9Jj?
merci de verser	CHbB
merci de votre	P>HW
merci pour	4Ug-
merci pour votre	4Ug-
mercredi	:C8l
mes _ garantía	aCQ9
mes _ paga	gL5I
mes _ se	EGf;
mes _ zero	P>[9
mes cuota	_AK8
mes de	W?HS
mes de garantía	aCQ9
mes no	bDMC
mes no paga	gL5I
mes no se	EGf;
mes pasado	:GeB
mes zero	iE9<
mese	J;PZ
mese :	lK6F
mese _ :	7IhA
mese _ addebito	XMS=
mese _ el	GLDa
mese _ la	^H@I
mese di	;BU[
mese la	9Ih@
mese sin	[E>N
mese va	@KaD
mese ¤	bFJ<
mesi	99:q
mesi _ #	EDc=
mess	?HE]
messa	@DBc
message	><<g
met	f@KB
met #	IEAf
met # #	?MBf
met _ #	[:RH
met _ :	5Fw(
met _ aanslag	LI?a
met _ af	dGE@
met _ borg	aH@H
met _ c	Bj38
met _ factuur	BHEa
met _ gegeven	AGBb
met _ incasso	HLd7
met _ jaar	CJ=a
met _ koper	FIaA
met _ laatste	HNf<
met _ nota	@AcI
met _ op	ZI?V
met _ te	JK;b
met _ teruggaaf	]@[5
met _ the	hE6:
met _ van	=<>f
met _ waarborgsom	iE7C
met _ ziekenhui	aFBD
met automatische	HLd7
met automatische incasso	HLd7
met bancontact	YL;a
met betalen	Z1[9
met by	k@95
met creditcard	QFe.
met dank	rJ30
met de koper	FIaA
met de laatste	HNf<
met de waarborgsom	eG<E
met deze	:;cM
met domiciliër	<H_Q
met een	;ATW
met het	_UE@
met het ziekenhui	aFBD
met ideal	YG[=
met ideal te	JK;b
met incasso	<GaO
met je	^?3M
met ons	YE:V
met ons af	dGE@
met uw	s9H.
met uw teruggaaf	]@[5
met vriendelijke	;B@e
meter	0L9q
meter #	DEFe
meter _ #	FGGc
meter _ read	ICEa
meter read	=KIa
meter was	H>Ad
meter was read	ICEa
meterstand	.J^Q
meterstand #	?ILe
meterstand # #	?ILe
meterstand _ #	>FGi
meterstand _ door	=:<f
method	e?N=
method :	YC]-
method : cash	>Nh;
method : dd	aCJ<
method : direct	fK@@
method : none	,Gq8
method : paypal	SFT6
method : visa	gO7E
method _ cash	>Nh;
method _ dd	aCJ<
method _ direct	fK@@
method _ none	,Gq8
method _ payment	?IMY
method _ paypal	SFT6
method _ visa	gO7E
metodo	I:NW
metodo _ pagamento	M=HY
metodo di	M=HY
metodo di pagamento	M=HY
mettez	VG[<
mettez vos	VG[<
mettre	4G_I
metà	6@o6
metálico	l@K.
metálico _ por	ZGT3
mevr	=8<k
mevrouw	47Fi
mevrouw de	KKc@
mg	@CBg
mg l	EHCb
mi	BD/q
mi dispiace	GY=T
mi fa	MGaB
mia	<C<i
mich	Jb4M
middagtoezicht	BCBb
midi	DG:g
midnight	>LHf
midnight _ #	>LKe
midnight on	>LHf
midnight on #	>LKe
mientra	HGc>
mientra _ resuelve	EIa?
mientra se	EIa?
mientra se resuelve	EIa?
miete	l>Q-
miete :	:N:i
miete : #	:N:i
miete _ #	cDP:
miete _ an	TLS?
miete _ die	TGW;
miete april	7Jf>
miete april #	7Jf>
miete direkt	TLS?
miete direkt an	TLS?
miete für	eC@B
miete mai	_HN;
miete mai #	eI<>
mieter	R;UG
mieterin	@M?e
mietprei	?DF_
mietrückstand	?F]M
mietzin _ #	6H^K
miglia	^@U;
mijn	28UZ
mijn reken	@KYV
mijnheer	><@g
mil	DGAb
mile	a:Y9
mileage	9@Bh
mileage _ #	?EBc
mileage in	AGBa
mileage in #	AGBa
mileage out	AGBa
mileage out #	AGBa
milk	>@Fb
mill	<@Ci
millesimi	B;:g
min	Q2OP
min _ ¤	TIX9
min zero	6<k7
min ¤	;Df;
mind	=S;X
minder	:9f;
mindestbetrag	AFbI
mindesten	GGcE
minibar	,=nG
minimum	9;6p
minimum _ due	EB;d
minimum amount	EJAa
minimum amount due	EJAa
minimum payment	@B8h
minimum payment due	JE@_
ministerio	lI3D
minoré	GAEa
minorée	>?cD
minsten	AKaB
minuta	V^B9
mir	U>9d
mis	5Za?
mis _ recouvrement	JeB8
mis en	>e9K
mis en recouvrement	JeB8
mise	A6UP
mise _ demeure	;;VN
mise _ recouvrement	BE>d
mise _ service	ZO[>
mise en	B9VO
mise en demeure	;;VN
mise en recouvrement	BE>d
mise en service	ZO[>
mislukt	"6~>
mislukt :	4Di=
mislukt : ¤	8Gj8
mislukt _ #	aI6]
mislukt _ het	CKaA
mislukt _ ¤	8Gj8
mislukt maak	IMg5
mislukt zelf	6IaV
mislukte	@Ji7
mislukte _ :	AJaA
mislukte incasso	AJaA
mislukte incasso :	AJaA
mismo	56X[
miss	,6Bq
miss _ due	CKo1
miss _ payment	AHp)
miss a	;@TV
miss a due	CKo1
miss a payment	AHp)
miss appointment	KJd<
missen	@FAd
mistake	4lQ6
mistake please	DaEA
misura	:3]X
misura insufficiente	BJd<
mit	d7WA
mit # ¤	G@RS
mit _ :	>F_J
mit _ anzahlung	nF06
mit _ bank	DH7g
mit _ brauchen	=JcE
mit _ des	=HQX
mit _ gebäudeversicherung	cIAA
mit _ grüßen	>D?c
mit _ guthaben	jA<?
mit _ gutschein	^JL@
mit _ hinterlegten	cH<?
mit _ karte	ME[,
mit _ kasse	fE9;
mit _ kaution	aHI?
mit _ krankenkasse	aCX8
mit _ lastschrift	?MFa
mit _ miete	SJV>
mit _ nächsten	d=N6
mit _ oder	<Il3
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
mit bankeinzug	CHd?
mit befreiender	IIa?
mit befreiender wirkung	IIa?
mit beiliegendem	;>;k
mit dem	eIM4
mit dem nächsten	bCI<
mit der	m.>E
mit der hinterlegten	cH<?
mit der miete	MJZ@
mit der nächsten	MC_=
mit der ögk	S?W:
mit ebill	CObA
mit ec	ME[,
mit ec karte	ME[,
mit einzugsermächtigung	;NfC
mit freundlichen	@EAb
mit freundlichen grüßen	@EAb
mit girocard	IGe3
mit ihrem	a>N?
mit ihrem gehalt	DEa@
mit ihrem guthaben	jA<?
mit ihrem gutschein	^JL@
mit ihrer	[7W=
mit ihrer gebäudeversicherung	cIAA
mit ihrer krankenkasse	aCX8
mit ihrer versicherung	HK_8
mit ihrer zahlung	H;a1
mit kreditkarte	SJZ<
mit kreditkarte #	SNU@
mit lastschrift	/Hr1
mit lsv oder	BKd?
mit twint	IId7
mit uns	i?F6
mit verwarnungsgeld	ACAa
mitad	<>u1
mitad _ la	=HaH
mitad del	6An6
mitbringen	<>aR
mitgli	>?Cf
mitglieder	8CeN
mitglieder mit	@LaF
mitgliedsbeitrag	FX@T
mitgliedsbeitrag wird	Ga@:
mithin	;CBe
mithin _ zu	CEDa
mithin sind	CEDa
mithin sind zu	CEDa
mitigeur	BEBc
mittagessen	T9aD
mittagessen märz	^Cb.
mitte	V:<X
mittel _ von	fL9<
mittel einziehungsauftrag	lF66
mittel einziehungsauftrag von	fL9<
mittel lastschrift	BJaF
miércol	?EEa
ml	>CHc
mm	=>Cg
mm _ #	CEIa
mme	N;,j
mme _ est	fDK3
mme _ la	PLW>
mme fauvignac	PLW>
mme fauvignac la	PLW>
mme lacroix	UHW>
mme lacroix est	UHW>
mo	6DXO
mo _ #	7F]I
mo fr	=EaD
mo fr #	=FbA
mobil	;B=j
mobile	WI)g
mobilfunkrechnung	h;=G
modalità _ :	PLX@
modalità pagamento :	PLX@
modalité	@?<d
mode :	EE5i
mode _ paiement	Z=?Q
mode _ règlement	NJb9
mode de paiement	Z=?Q
mode de règlement	NJb9
modello	O@QR
modello _ #	O@QR
modelo	;a8]
modelo #	CGDd
modelo de	IdB<
modem	:@RY
modem _ #	@GbJ
modifier	;IaI
modo	V;GP
modulo	1Dv8
modulo _ adesione	GJaD
modulo allegato	JLe:
modulo di	9Dm;
modulo di adesione	GJaD
modulo sdd	@McA
modérateur	5@UW
modérateur _ régler	KMa;
modérateur à	?Lh7
modérateur à régler	KMa;
moet	+4Uc
moet _ #	EKEa
moet _ aanslag	KFb@
moet _ bedrag	@Ng;
moet _ bijbetalen	MOa?
moet _ het	JMaE
moet de	I9cJ
moet de aanslag	KFb@
moet u bijbetalen	MOa?
moet u de	LJa9
moet u nog	HKd<
moet u wel	KG_?
moeten	Kc9U
mogelijk	@9o>
mogen	DD7e
moi	<ABg
moi _ le	=NT[
moin	N6QU
moin _ #	V;[C
moin de	A;YO
moin de #	A;aK
mois :	@@i>
mois _ :	KNa@
mois _ le	aDHC
mois _ mars	VFU9
mois _ zero	G8g4
mois _ à	9FaK
mois ci	LaM7
mois de	T@JS
mois de mars	VFU9
mois gratuit	IKe:
mois précédent	<NdE
mois précédent :	<NdE
mois sans	LG_>
mois suivant	JHbA
mois sur	ALFa
mois à	HL:f
moitié	)4]]
moitié de	>GbI
moitié est	BKaD
moitié le	ECa?
mokoena	@A>e
molenstraat	?EFd
molenstraat #	@HIc
molestia	>[7[
momento della	XFW9
mon	-:T]
mon #	>IEa
mon _ #	:BaE
mon fri	AJf:
mon fri #	AJf:
monat	WC1g
monat der	<JYS
monat nach	JM=d
monate	RB2e
monaten	CF:h
monatlich	f?W1
monatlicher	>JYQ
monatsende	[M?Q
monatsersten	nJA/
monday #	CHBf
monday # january	FJFc
monday _ #	@LHc
monday _ january	FJFc
money _ #	@FN_
money _ hold	YGW8
money _ not	:Fh<
money _ up	[M@R
money _ your	VF:U
money _ ¤	=DSU
money by	=FDc
money for	XG=_
money is	MZY;
money leav	NK?Z
money leav your	NK?Z
money on	ZC@M
money on the	aHG?
money order	9>Db
money to	?I_I
money we	EIaF
money you hold	YGW8
moni	lEC3
monitor	AADa
monnaie	J;[O
monnaie famille	XLU>
monsieur	:7:p
mont	FIFa
montag	O<?e
montage	9DGe
montant	Ka?R
montant :	Y24X
montant : #	Y24X
montant _ #	[-,a
montant _ :	W<Y5
montant _ carte	=GUZ
montant _ de	^@U5
montant _ dû	?CWV
montant _ encaissé	m><3
montant _ l'impôt	MFa5
montant _ le	cG>J
montant _ payer	7:O]
montant _ régler	EMa=
montant _ sera	a=K7
montant _ votre	JI?_
montant _ à	JeI+
montant ci	A_@T
montant de l'impôt	MFa5
montant débité	eJ:G
montant débité de	gK:H
montant déjà	m>96
montant déjà encaissé	j@=5
montant dû	E1O]
montant dû :	W<Y4
montant est	9BeP
montant est à	>Fh<
montant intégralement	Jl>0
montant minoré	GAEa
montant par	=GUZ
montant par carte	=GUZ
montant prélevé	q<;4
montant prélevé le	fIG;
montant sera	TIU@
montant total	G7XU
montant total de	R@^6
montant ttc	[?>Q
montant à	9f@S
montant à payer	7:O]
montant à régler	EMa=
monte	??Cg
monte grappa	CFIa
monterrey	TE@_
monteur	<A]N
month :	COAa
month _ #	0FYW
month _ on	aN^;
month _ you	FNb?
month _ zero	XJR=
month after	DMIa
month end	CFBa
month is	WM>U
month left	DEaA
month to	EIAe
month until	IOBa
month when	FNc?
month when you	FNc>
month ¤ #	4E_N
month ¤ zero	XJR=
month's	:;k>
month's _ bounc	VMZ?
month's charg	:;n+
month's debit	VMZ?
month's debit bounc	VMZ?
month's rent	=Ne@
monthly	[?<T
monthly _ :	AM8g
monthly _ debit	cJDC
monthly _ from	:Mg<
monthly _ of	WL?N
monthly bill	<I]O
monthly direct	cJDC
monthly direct debit	cJDC
monthly payment	FF9g
monthly payment :	AM8g
monthly premium	?MZW
monto	M7G_
moor	2>9q
moos	T_@=
mora	'iO<
mora :	HK:h
mora : #	HK:h
mora _ #	B>1m
mora _ al	G]>I
mora _ ¤	D@d<
mora stornata	CGd;
moran	6a=D
more	RC=a
more than	DG<g
more to	VMY>
morel	T?a>
morn	@FBf
moroso	:@3n
mortgage	[>;T
morvan	]A@H
moss	^?3T
mostrador	^HM8
mot	J?RW
mot _ #	DIEa
mota	VBV?
mother is	aLEA
mother's _ paid	aJQ@
mother's pre	aJQ@
mother's pre paid	aJQ@
motivo	77Pa
motivo :	78P_
moto	;<?g
motor	M88b
motorrijtuigenbelast	B4R^
mott	XCV3
motta	YHQ>
moulin	?A=h
moulin _ #	EIAb
move	@FOZ
moved	78VS
moved to	=?aD
moyen	9<Lb
moyen _ paiement	>?I^
moyen de	>?I^
moyen de paiement	>?I^
mozzarella	FBHa
mp	eA>D
mp #	eA>D
mp # bonifico	<IU[
mp _ bonifico	<IU[
mq	?CCi
mq #	?CCi
mr	9;0|
mrs	:79y
mrs hallam	WLa:
ms	D6-r
ms #	WE5a
much	Q@?^
mucha gracia	NKa8
muddle	<aAG
muebl	9=8k
muestra	/t51
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	7=:m
multa	9sA4
multa _ #	GD<g
multa _ los	>@p3
multa _ stata	XY?C
multa non	JaG8
multa resta	>=j5
multa è	XY?C
multa è stata	XY?C
mum	a=FH
mum has	hH>6
mumbai	FDBa
municipal	R<4k
municipal de	ABCb
municipale	>?<g
municipale de	FFBa
municipalidad	ECEa
municipality	;68o
museo	>FTV
music	a@T@
music service	_DV7
musikschule	:7P_
muss	:?Ce
muss _ #	HI9e
muss am	HI:d
muss am #	HI:d
musst	aKBC
must	7HcT
must _ ask	KKaA
must _ made	LN>c
must _ paid	7IgD
must _ the	?Ie:
must be	8HU^
must be made	LN>c
must be paid	7IgD
must have	INDa
must not	LJ?_
must now	HIh9
must now ask	KKaA
must pay	:MeC
muster	0{.,
muster _ gültiger	IaF@
muster kein	IaF@
muster kein gültiger	IaF@
muster keine	Bb?A
musterrechnung	7u9+
mutter	]KL8
mutua	Z8NN
mutua no	@Ga@
mutual	6=<n
mutualiteit	dGL8
mutualiteit betaalt	[LT;
mutualité	PF^;
mutuelle	O<LW
mutuelle #	fEI.
mutuelle # ¤	9Ll7
mutuelle :	aEZ0
mutuelle : #	eF^%
mutuelle _ #	VE]>
mutuelle _ pris	[NK@
mutuelle _ refusé	?Ke<
mutuelle _ remboursera	DMe?
mutuelle _ règle	aLDB
mutuelle _ ¤	2Es2
mutuelle a	VHU1
mutuelle a pris	[NK@
mutuelle a refusé	?Ke<
mutuelle déduite	<EKZ
mutuelle nous	aLDB
mutuelle nous règle	aLDB
mutuelle vous	>ISU
mutuelle vous remboursera	DMe?
mutuelle zero	9FgA
mutuelle zero ¤	9FgA
mutuo	gGB;
muy	9?=h
muy tarde	?GCb
mw	F:9h
mwst	97Ep
mwst #	BB;k
mwst # %	CD?j
mxn	hH:<
my	/QP^
my _ bill	>MaF
málaga	=LAe
más	S;=a
más _ #	;M8i
más _ el	2H?r
más de	JL<d
más en	LNd=
más tardar	WF;Q
más tardar el	2H?q
máximo	>J;h
märz	B1aY
märz #	>BAc
märz :	fD8>
märz _ wir	EM]@
märz buchen	EM]@
märz buchen wir	EM]@
märz im	DHAa
mètasalute	[Ag)
médiateur	FE:e
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI;f
ménage	@A<h
ménage de	DG@c
même	5BWZ
mínimo	8<:l
móvil	R=PR
möbelhau	@?>e
möchte	I_@I
möchten _ künftig	LN_?
möchten sie	LN_?
möchten sie künftig	LN_?
möglich	%3kQ
müll	?FBa
müllabfuhr	DADa
müllgebühr _ #	9GbL
müssen _ mehr	aOA@
müssen nicht	iJ?3
müssen nicht mehr	aOA@
müssen sie	<=PW
müssen uns	;I^N
müssen wir	EF<e
müsst	bGC?
müssten	:ARY
müssten sie	;J_J
n # #	>P;f
n # :	UGQ=
n # a	a[4=
n # del	[bH3
n # rejeté	;KPV
n # revenu	?Ja@
n :	:?bE
n _ #	JY2]
n _ a	c[4:
n _ de	BAFc
n _ del	[bH3
n _ rejeté	;KPV
n _ revenu	?Ja@
n a	Rc=E
n a #	Je??
n all	:f@;
n av	Dg;;
n av #	Dg;;
n c	;d:?
n de	;:7q
n v	>?Ge
n º de	CAFb
n'a	-KlD
n'a _ pu	8=^P
n'a _ que	:Gi9
n'a couvert	:Gi9
n'a couvert que	:Gi9
n'a pas	*PeI
n'a pas pu	8=^P
n'acquitte	:JeD
n'acquitte plus	:JeD
n'ai	@JaE
n'avez	[T:O
n'avez _ rien	CaDE
n'avez _ à	fW76
n'avez pas	6]=a
n'avez pas à	Bh95
n'avez plus	CaDE
n'avez plus rien	CaDE
n'avez rien	fAJ3
n'avez rien à	jB>?
n'avon	1AaO
n'avon _ pu	DEo,
n'avon pas pu	IHi1
n'ayant	CR_=
n'ayant pas	CR_=
n'en	JIc=
n'envoyez	mC58
n'envoyez _ de	mC58
n'envoyez pas	mC58
n'envoyez pas de	mC58
n'est	0dRF
n'est _ effectuer	gT5:
n'est _ passée	LKf:
n'est _ précomptée	;DeG
n'est _ réclamée	Fd8?
n'est _ soldé	9@aV
n'est _ sur	?E[P
n'est _ une	DaCD
n'est _ valable	=@bM
n'est _ à	@YX;
n'est accordé	JEe:
n'est attendu	;eCC
n'est demandé	BaAA
n'est jamai	H?f=
n'est nécessaire	jI9<
n'est pas	-SIa
n'est pas passée	LKf:
n'est pas soldé	9@aV
n'est pas une	DaCD
n'est pas à	BFb>
n'est plus	,Zm2
n'est plus précomptée	;DeG
n'est plus réclamée	Fd8?
n'est plus valable	=@bM
n'est à	gT5:
n'est à effectuer	gT5:
n'intervient	AAd;
n'ont	1Ji@
n'ont _ à	AIc@
n'ont _ été	6EaJ
n'ont pas	5KcD
n'ont pas été	6EaJ
n'ont rien	ALbE
n'ont rien à	ALbE
n'y	3af4
n'étant	FGc>
n'êtes	@Jl0
n'êtes pas	@Ao0
na #	80nA
na _ :	Q?_2
na _ betal	^EH2
na _ en	A<aB
na _ van	08z4
na _ ¤	fJ-e
na aanbetal	fAE;
na aanbetal :	OC^<
na aftrek	[>V4
na aftrek van	8Gj>
na betal	2CUX
na bezwaar	Dh?5
na de	>EZQ
na een	JL?a
na het	DD>c
na ontvangst	=9eC
na ontvangst van	FCc<
na uw betal	PFU9
na verreken	OCa3
na verreken :	RFX:
na verzend	GK>b
naam	*6^S
naam van	@G9i
naar	g*IJ
naar _ verzekeraar	]KI@
naar _ zorgverzekeraar	VI]9
naar de	I2Pb
naar het	bB9D
naar uw	XHY3
naar uw zorgverzekeraar	VI]9
naast	KM@a
nabestaanden	?IYQ
nach	<;aR
nach #	7RFa
nach # a	IK?a
nach # sgb	@];N
nach _ #	BEdA
nach _ :	W?RC
nach _ a	IK?a
nach _ der	>?YP
nach _ des	@A[M
nach _ eur	VCU9
nach _ ihre	aIDA
nach _ ihrer	HcPA
nach _ ohne	KN>a
nach _ sgb	@];N
nach _ zahlung	lF9;
nach ablauf	GF?c
nach abzug	[AX0
nach abzug ihre	aIBC
nach anmeldung	GB=b
nach anzahlung	_BM9
nach anzahlung eur	VCU9
nach dem	4=gH
nach dem #	HIa?
nach der	5BgH
nach der zahlung	AMbF
nach dieser	]=6]
nach dieser zahlung	cG??
nach eingang	2d8c
nach einreichung	FGd@
nach erhalt	FJ;d
nach rechnungsdatum	aLCA
nach verrechnung	CHf<
nach zahlung	EJf7
nach zahlungseingang	;>r-
nachforderung	2aWF
nachgesehen	?h>6
nachnahme	i5S%
nachnahme :	V?[A
nachnahme _ beim	W@Z1
nacht	?=bE
nachzahlung	gA@I
nachzahlung _ #	><hA
nachzahlung von	A?_J
nachzahlung von #	A?_J
nachzahlungen	<Hj7
nada	~N&+
nada :	cIE;
nada ;	?L^N
nada _ pagar	t973
nada _ pasaremo	bHHB
nada más	aHDB
nada pendiente	[DO<
nada por	bC?I
nada por pagar	bC?I
nada que	r<:0
nada que pagar	n>=4
nadat	9EXZ
nadat u	:EaP
nadie	Ah.T
nagekomen	D?WR
naheff	8aMD
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z:L
naidoo	C@Eb
nail	DFFa
nairobi	C>Eb
name	0L6n
named	9CO]
named _ :	>G=d
namen	:>9j
namur	a68U
namur _ #	;GJg
namur le	<HMe
namur le #	<HMe
napoli	@BFa
national	C=>h
natura	3l;5
natural	;ABe
natural _ a	EMb?
natural para	JEg<
natural se	NN9g
natural siguient a	EMb?
naturale	DBGd
nature	?^BG
nazionale	bH>D
nc	:TNU
nc #	:XGU
nd _ #	7LGi
nd _ on	;MHe
nd installment	YLT?
nd part	=NNe
nd payment on	;MHe
ne _ #	76_X
ne _ compte	>gC8
ne _ devez	Sa:,
ne _ dispense	KEh9
ne _ en	DcDN
ne _ envoyer	hC:A
ne _ est	VGZ9
ne _ occupez	aEDC
ne _ pas	.MbM
ne _ payer	aTE(
ne _ plus	?>eN
ne _ qu'à	Bi@6
ne _ que	==O]
ne _ régler	Cj:?
ne _ tenir	;aT@
ne _ utiliser	_^63
ne _ verser	_U94
ne _ être	:A[N
ne couvre	;Fg;
ne dispense	E>TS
ne dispense pas	E>TS
ne fait	YH@W
ne fait pas	YH@W
ne figurent	@FcA
ne figurent pas	@FcA
ne l'est	CK;g
ne l'est pas	CK;g
ne la	BJ<a
ne nous devez	_O<9
ne nous est	<@cG
ne paie	3?l;
ne pas	kU2>
ne pas en	Ge;P
ne pas envoyer	fF;B
ne pas payer	aTE(
ne pas régler	Cj:?
ne pas tenir	;aT@
ne pas utiliser	_^63
ne payez	@WLP
ne payez pas	Ca>V
ne peut	8Gq-
ne peut être	=Hi4
ne pouvon	J@_G
ne reste	gD9D
ne reste rien	aD@I
ne riceverà	HaA@
ne rien	_R6G
ne rien verser	_U94
ne règle	UDX:
ne sera	1X:b
ne sera pas	=aO4
ne sont pas	HEaE
ne tenez	DeG8
ne tenez pas	DdH8
ne vaut	>YDS
ne vaut pas	@ZEP
ne vous	W^A;
ne vous compte	>gC8
ne vous dispense	KEh9
ne vous est	[KB<
ne vous occupez	aEDC
nebenkosten	L;RR
nebenkosten enthalten	UEZ8
nebenkostenabrechnung	@Y@S
nebst	CD>d
necesario	]b2>
necesidad	HFf;
necesidad de	HFf;
necesita	PB4h
nee	)8_b
need _ noth	QKb:
need _ pay	;QXN
need _ ring	_M]7
need _ send	aKEE
need a	EG;f
need do	QKb:
need do noth	QKb:
need the	BK?d
need this	;cGL
need to pay	;QXN
need to ring	_M]7
need to send	aKEE
need your	DNCa
neemt	f:.Q
negata	%6s=
negativo	<F_O
negozio	?JXO
nehmen	KeV)
nehmen _ am	=Fg:
nehmen _ lastschriftverfahren	fG:@
nehmen _ nicht	EIb;
nehmen _ zurück	Fb@>
nehmen am	fG:@
nehmen am lastschriftverfahren	fG:@
nehmen wir	0kQ/
nehmen wir zurück	Fb@>
nei	>O@c
neige	X?BQ
neighbour	A9Cf
nein	+;q@
neither	=F<g
nel	^3RD
nel _ d'affitto	WHQ<
nel _ fattura	Z?V8
nel canone	WHQ<
nel canone d'affitto	WHQ<
nel noleggio	Z?V8
nel noleggio fattura	Z?V8
nel prossimo	WE[=
nell'addebito	AEf?
nell'addebito automatico	AEf?
nella	L/XU
nella _ del	aC;U
nella _ della	bH<G
nella bolletta	aHK9
nella bolletta della	cI<B
nemen	eF>>
nemen _ mee	bHB@
nemen we	bHB@
nemen we mee	bHB@
neo	B@Dg
nessun	Lv6-
nessun _ da	Ta24
nessun _ dovuto	Yq(9
nessun _ per	aS=<
nessun _ richiesto	a[%5
nessun _ sdd	2Im=
nessun _ è	D[=Z
nessun addebito	5gH4
nessun costo	aS=<
nessun costo per	aS=<
nessun importo	k_"?
nessun importo da	e>=I
nessun importo dovuto	Bj5K
nessun mandato	2Im=
nessun mandato sdd	2Im=
nessun pagamento	LE^,
nessun pagamento richiesto	gF-A
nessun premio	<j94
nessun versamento	aV8F
nessuna	Ip>"
nessuna _ da	:q/*
nessuno	dW=C
net	S?6l
net #	9EEl
netball	;IEf
netbeheerder	A=@b
netto	M+QT
netto #	>D>e
netto :	AH>a
netto _ #	FN8h
netto _ imposte	@HXS
netto _ pagare	M<NS
netto a	M<LV
netto a pagare	M<NS
nettoyage	<CHg
netz	=GEf
neu	0*[[
neu #	9B_K
neue	=h@H
neue _ #	;b=F
neue _ ab	aJ6X
neue _ bitte	K]?T
neue _ folgt	FcD8
neue betrag	K@a?
neue miete	aKM:
neue rechnung	Df9B
neuen	UWU=
neuer	R3E[
neuer _ #	>?l6
neuer abschlag	IJ;_
neuer betrag	>Cl7
neuer betrag :	@FdD
neuer saldo	b@3Z
neuer zahlbetrag	@AfA
neuer zahlbetrag #	@AfA
neuf	=ACd
neukundenbonu	G7n<
never	1_PO
never _ a	9@UU
never _ for	IABa
never ask	IABa
never ask for	IABa
never miss	:@YQ
never miss a	;AUT
new	F[6[
new _ are	@IaI
new _ debit	]LK@
new _ in	M[?Q
new _ is	dGZ;
new _ on	GM>b
new _ ¤	5DN_
new balance	4;Lc
new charg	,B^V
new charg are	INi7
new charg ¤	6KXU
new direct	]LK@
new direct debit	]LK@
new one	Ab:Q
new price	iLF8
new purchas	HI?b
new total	NBaJ
new year	9FBh
news	C@Da
next _ #	hC7B
next _ :	aI9L
next _ day	?MUU
next _ debit	4Kk;
next _ due	;G=h
next _ is	9HAd
next _ not	HaD:
next _ payment	_I;J
next _ please	GJaD
next _ read	<IGa
next bill	:YCZ
next bill not	HaD:
next busines	@MYQ
next busines day	@MYQ
next charge	oGB2
next charge #	aHCA
next debit	eL><
next direct	4Kk;
next direct debit	4Kk;
next instalment	aJR@
next invoice	YCf:
next one	aJ?B
next payment	7G:m
next payment due	AHAb
next read	<GDe
next statement	ZHg6
next year	EMg;
ng	BGJb
nhs	c<9J
ni	0.bV
ni _ pago	<Ce8
nicht	7JkF
nicht #	K@TS
nicht _ !	a;a2
nicht _ #	<CP[
nicht _ :	#<|5
nicht _ ab	:LVX
nicht _ abgebucht	AFd>
nicht _ auf	J9aS
nicht _ bezahlen	[T>@
nicht _ bitte	<C^I
nicht _ der	H8TU
nicht _ die	C1Za
nicht _ ein	>@H_
nicht _ einbehalten	>E_M
nicht _ es	7AYS
nicht _ gedeckt	,>s=
nicht _ geltend	Cc?<
nicht _ ihrem	7CaR
nicht _ ihrer	8V4j
nicht _ ist	H?WS
nicht _ konto	5Jj=
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	=D^L
nicht _ möglich	?;l3
nicht _ nur	J4g=
nicht _ offen	aZ<5
nicht _ sperren	JL>a
nicht _ tun	aFJ?
nicht _ und	=:l7
nicht _ veranlassen	_EK:
nicht _ werden	<:cH
nicht _ wir	ZC>U
nicht _ wird	EHAa
nicht _ wurde	DGe;
nicht _ zahlen	AY[(
nicht _ zahlung	Sa.:
nicht _ überweisen	^PU%
nicht ab	;CYL
nicht ab bitte	GKq0
nicht abbuchen	J@Fa
nicht aber	J<dE
nicht aber auf	J<eA
nicht abgebucht	;1aT
nicht abgesagter	J@c=
nicht am	=D]N
nicht am lastschriftverfahren	=D^L
nicht an	Z8BU
nicht auf	A4p?
nicht aufgehoben	B.ZQ
nicht aus	4F_U
nicht ausgeführt	EaM6
nicht ausgeglichen	":mP
nicht beglichen	#7cU
nicht belastet	2@^K
nicht belastet werden	@HMX
nicht berechnet	Cb+f
nicht bezahlen	Nn&=
nicht bezahlt	;7u.
nicht bis	IG;d
nicht bis #	IH?a
nicht bitte	<H|)
nicht bitte überweisen	EJy)
nicht der	KJd:
nicht ein	49i>
nicht eingegangen	7:aL
nicht eingelöst	BGm3
nicht eingezogen	DGg1
nicht einzahlen	bN8F
nicht enthalten	<Cm+
nicht entschieden	KGp-
nicht erhoben	Ah>5
nicht erlassen	G'v0
nicht erstattet	@BG_
nicht ganz	5?o9
nicht gedeckt	6;_K
nicht gedeckt bitte	KMd<
nicht geklappt	FKbB
nicht genutzt	0Bo@
nicht mehr	NeE<
nicht mehr bezahlen	[Q@@
nicht mehr einbehalten	>E_M
nicht mehr möglich	?;l3
nicht mehr offen	aZ<5
nicht mit	5AhL
nicht mit der	<K]R
nicht möglich	:BZP
nicht nochmal	TI^>
nicht offen	lB59
nicht rechtzeitig	@:]M
nicht statt	?^>V
nicht storniert	E;gD
nicht verrechnet	9Eg;
nicht verrechnet werden	IK^?
nicht verwenden	aI@D
nicht von	-3Lk
nicht von der	EAo-
nicht von ihrem	;HXT
nicht vor	R9LV
nicht weiter	aW;D
nicht zahlen	g:2W
nicht zu	ma+:
nicht zu tun	]GN@
nicht zu veranlassen	^EL9
nicht zu zahlen	f[0=
nicht zur	Sa-?
nicht zur zahlung	Sa.:
nicht übernommen	:@p,
nicht überweisen	z>.<
nicht überweisen !	oB8<
nicht überweisen wir	aGBC
nichtzahlung	=D:g
nido	H3Ne
niedergeschlagen	;r60
niederschlagswasser	<@Ag
niemand	DG<d
niente	fW"W
niente _ pagare	n;66
niente _ versare	WZ@C
niente da	pC22
niente da pagare	n;66
niente da versare	WZ@C
niet	ER]?
niet _ #	EH@c
niet _ :	A2fG
niet _ ?	aH@M
niet _ afgeschreven	DKa?
niet _ als	DCg7
niet _ automatische	/LbN
niet _ betaald	@Me:
niet _ betal	:1;k
niet _ betalen	mW&)
niet _ bij	:AbL
niet _ dan	BD<j
niet _ de	75[Q
niet _ deze	0<fM
niet _ die	:Fg;
niet _ doen	YGW>
niet _ domiciliër	f?=D
niet _ door	3:u%
niet _ dus	GaGB
niet _ een	=@j8
niet _ en	@[=Z
niet _ gebruiken	CFaF
niet _ het	BB=d
niet _ in	J?MY
niet _ ingehouden	:DO^
niet _ je	4?n9
niet _ letten	H_@C
niet _ loopt	LKa@
niet _ met	%M[V
niet _ ons	6CaT
niet _ ontvangen	]GK=
niet _ op	8Tc:
niet _ open	bDI3
niet _ over	Y=9[
niet _ overmaken	jJ:4
niet _ reken	-q4L
niet _ saldo	9GSV
niet _ te	p^.4
niet _ u	QMZ<
niet _ uw	%9uH
niet _ van	8ea(
niet _ verschuldigd	a[47
niet _ via	=Ee>
niet _ voldaan	,9s=
niet _ voor	5ZOM
niet _ wordt	YH;[
niet _ ¤	9;iE
niet aan	2@dL
niet aan de	AKi5
niet aan ons	7CaM
niet afgeschreven	6S[=
niet alle	KJ=b
niet automatisch	9Bj<
niet automatisch afgeschreven	DKa?
niet betaald	(JR]
niet betal	F:^S
niet betalen	cp"1
niet betalen domiciliër	f?=D
niet bij	F6e,
niet binnen	7FUV
niet dan	;=Ag
niet dan loopt	LKa@
niet dat	A>XP
niet dat u	A>XP
niet door	;e;R
niet door dus	GaGB
niet eens met	HDCa
niet gecrediteerd	C6j:
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	%?Md
niet helemaal	8Bk7
niet helemaal bij	:Bg?
niet het	3XQR
niet in	,KGe
niet in reken	Db?C
niet in uw	AFe:
niet langer	5cR=
niet mee	:>SY
niet meer ingehouden	<EdC
niet meer open	bDI3
niet meer te	JaDH
niet meer verschuldigd	a[47
niet meer via	=Ee>
niet met	=@dF
niet mogelijk	8;r1
niet na	hH6F
niet of	JJ@b
niet onder	1=Hf
niet ontvangen	%BoL
niet op	#bSO
niet op de	@?m0
niet op letten	H_@C
niet over	{A(:
niet over te	nD:<
niet overmaken	mG6:
niet overschrijven	fA6<
niet te	mS(;
niet te betalen	fZ**
niet te doen	YGW>
niet van	?0]V
niet van je	5>m5
niet van u	i?5I
niet van uw	0Fs7
niet vanzelf	8?YW
niet vereffend	??cC
niet vergo	<Am.
niet vergo door	<Am.
niet verrekenen	GBf9
niet verrekenen met	GBf9
niet verschuldigd	){+.
niet verwerkt	F=h9
niet verzekerd	B=e=
niet verzonden	Bu4/
niet via	+Co@
niet via automatische	/LbN
niet voldaan	"'}Q
niet voor	C/r3
niet voor te	eD;@
niet voor u	4Ko8
niet wil	NOa@
niet wil je	NOa@
niet zelf	s:)N
niet zelf betalen	e?<?
niet zelf overmaken	jJ:4
nietig	.x1+
nieuw _ ¤	TCh3
nieuwe	Og-Q
nieuwe adre	AAEa
nieuwe bedrag	bHG;
nieuwe factuur	Bf?;
nieuwe reken	BeE9
nieuwe seizoen	@GSU
nieuwe termijnbedrag	AJAb
nieuwe volgt	:hC6
night	Q6GW
night _ #	8I@m
night _ ¤	GMCa
nihil	]u9"
nil	iiF"
nil _ pay	[b76
nil to	[b76
nil to pay	[b76
nine	>B9h
ninguna	j6-T
ninguno	_Z*(
ningún	jZ)I
ningún ingreso	e@<N
ningún trámite	aGCF
nix	aKBE
nl	a;;L
nl #	]@=M
nl _ #	YB=O
no	;SOZ
no #	Y61i
no # #	[5,W
no # was	JKg3
no # which	H@aA
no :	9>Ib
no _ !	<B;e
no _ #	U8RO
no _ :	c;<V
no _ a	%J[b
no _ abonar	aa<E
no _ accept	G?NV
no _ admiten	G;N[
no _ al	Z2WJ
no _ anula	JCb?
no _ appli	gW?4
no _ be	EGj5
no _ by	EGBa
no _ cobra	9s3-
no _ cobrará	If=:
no _ cobro	@k;1
no _ como	>Ua<
no _ con	BFh5
no _ cuota	Hc;I
no _ debe	YY?1
no _ debit	.BWa
no _ derecho	:KTT
no _ descuenta	7@kA
no _ diferencia	9LgB
no _ done	FT;U
no _ due	<|)"
no _ el	*:kN
no _ esta	?^PD
no _ este	T:XE
no _ exime	C>f=
no _ factura	EPa4
no _ falta	gE<8
no _ fee	Fc6L
no _ from	BEcA
no _ given	A?n*
no _ goes	1=eP
no _ ha	33iL
no _ hace	5BeV
no _ hacer	PE[9
no _ has	6Lf<
no _ hizo	KaA?
no _ hold	I=RR
no _ importe	=f;@
no _ is	a]C;
no _ la	":Oj
no _ las	<8w#
no _ le	CfB6
no _ nada	w4"M
no _ necesario	]b2>
no _ need	cDE<
no _ ningún	_d.C
no _ no	<85l
no _ on	;Tc:
no _ order	3IgP
no _ paga	5>W[
no _ pagada	@DbB
no _ pagado	<Dd?
no _ pago	5o::
no _ pague	Ei>2
no _ pays	?Cg=
no _ podido	;Dq2
no _ por	;8jJ
no _ pudo	:Dl8
no _ recibido	7]QK
no _ recibo	m56*
no _ reclama	K[@X
no _ requir	ae80
no _ se	K>MX
no _ sin	GH;a
no _ stand	Ig;:
no _ su	9Za>
no _ tenga	GaB?
no _ than	VF9Y
no _ this	OcJ4
no _ to	wG*3
no _ transferencia	oA45
no _ un	F]9M
no _ una	F_9M
no _ volveremo	6G]T
no _ válida	EZO:
no _ válido	Z=?]
no _ was	E@NX
no _ which	H@aA
no abona	m<78
no abona la	<HcH
no abona nada	jF3A
no abonar	iY1@
no abonar en	iM7M
no action	a;[,
no adherido	"Ag[
no alcanza	0;s3
no alcanzó	7Jj@
no balance	Zb88
no cancela	GId=
no card	8;j=
no cash	?>7i
no change	@Bk3
no charge	Uy"?
no charge to	jL1:
no check	aC:J
no check need	aG?=
no claim	@IRW
no completado	<@e;
no consta	9Cg>
no constituye	Fj76
no corresponde	?aAN
no cubierta	;@e>
no cubierta por	;@e>
no cubre	)9uB
no cubre este	;Ci;
no de	AD7g
no debe	aP5/
no debe abonar	aa<E
no debe nada	cCD3
no devuelta	CE9e
no direct	.BWa
no direct debit	.BWa
no domiciliado	+4u:
no es	;hHH
no es necesario	]b2>
no es un	F]9M
no es una	F_9M
no es válida	EZO:
no es válido	]?6a
no está	"@~6
no está al	"E~4
no exception	LF@a
no fee	JS;X
no fee is	K]@M
no further	O^F>
no gap	aCBB
no ha	'6~'
no ha pagado	<Dg8
no hace	gE7F
no hace falta	gE<8
no hacerlo	FG?c
no haga	tL.2
no haga transferencia	oA45
no hay	D[:S
no hemo	0=kJ
no hemo podido	;Dq2
no hemo recibido	9@VV
no incluido	+:x6
no incluido en	3?jE
no incluye	@>RW
no la	=dI3
no la pague	Gg=4
no later	VF:X
no later than	VF:X
no le	1ZW3
no le exime	C>f=
no lo	4ZKW
no lo volveremo	6G]T
no longer	"iYB
no longer accept	G?NV
no longer be	EGj5
no longer hold	I=RR
no longer pays	?Cg=
no longer stand	Ig;:
no mandate	>Aj1
no me ha	KHf7
no money	E_=J
no money is	I_H@
no necesita	XK@W
no need	kJ?3
no need to	kJ?3
no nos debe	_M>:
no paga	_:W9
no paga la	<Ap2
no paga nada	iG4F
no pagado	18WO
no pagar	sf"(
no pagar en	dI:H
no pague	ca(P
no pague esta	Gf9D
no pague este	bE;G
no paso	<Di>
no pasó	>Lh;
no payment	Sq@%
no payment due	=u1&
no payment is	bV65
no payment requir	CaED
no podrá	75cT
no proceda	fC8C
no procede	>eG2
no procede su	Ab>C
no pudimo	.>t1
no queda	bU3=
no queda nada	f>;A
no refund	D@KZ
no regularizar	KKd:
no regularizar su	KKd:
no requiere	Od6=
no requiere pago	:i@C
no se	"bZL
no se admiten	G;N[
no se anula	JDa?
no se cobra	Dk<3
no se cobrará	If=:
no se descuenta	7@kA
no se ha	4AXV
no se hace	6ClA
no se hizo	KaA?
no se la	FbF9
no se le	CfB6
no se pudo	:Dl8
no se reclama	K[@X
no show	>Ls#
no show #	HAe;
no sirve	DaM=
no sirve para	GaCE
no stand	3IgP
no stand order	3IgP
no suspende	B?NX
no suspende la	LHa@
no te	hU2E
no tendrán	@LH[
no tenemo	C@]G
no tenemo su	FAj3
no tenga	<XVJ
no tenga en	<XVJ
no tien	aF:S
no tien que	eF:;
no tiene	rM"C
no tiene que	V]:G
no tienen	3In?
no tienen que	3In?
no una	_^:9
no use	^H?R
no volveremo	;@J]
no volveremo a	;@J]
no válida	Kc>I
no válido	Vg2*
no válido para	]Q:?
nobody	DDBc
noch	2C]Y
noch #	>BM[
noch # ¤	@CRU
noch :	HK?c
noch _ beglichen	;AfB
noch _ bezahlt	DCj3
noch _ bitte	aMQ;
noch _ entrichten	C>ST
noch _ zahlung	5>p/
noch _ zahlungseingang	JFd:
noch _ ¤	?BL[
noch einmal	ZQ4Y
noch immer	FG?c
noch keine	9aY7
noch keinen	JFd:
noch keinen zahlungseingang	JFd:
noch mal	GLaH
noch nicht	*WYL
noch nicht beglichen	;AfB
noch nicht bezahlt	DCj3
noch offen	.?[S
noch offene	QF]7
noch zu	U6MR
noch zu entrichten	C>ST
noch zu zahlen	Y;BW
noche	FCd=
nochmal _ bitte	XKY>
nochmal ein	XKY>
nochmal ein bitte	XKY>
nocturna	>9=e
nodig	VN7X
nog	@BbM
nog #	a=<L
nog _ #	8CTX
nog _ :	j:L/
nog _ betaald	<2YT
nog _ betalen	J-WO
nog _ binnen	8G[Q
nog _ dagen	EL;f
nog _ domiciliër	HIc;
nog _ ontvangen	1Hq>
nog _ open	@Kd;
nog _ over	aAP8
nog _ overmaken	INe:
nog _ verwerkt	I?c>
nog _ via	KOd;
nog _ voldaan	/5hO
nog _ voldoen	aDK@
nog _ wil	NOa@
nog _ ¤	@<I_
nog een	?c?Z
nog even	ZN[<
nog geen	F>UU
nog geen domiciliër	HIc;
nog iets	4=gA
nog niet	"RjO
nog niet betaald	<2YT
nog niet binnen	8G[Q
nog niet ontvangen	1Hq>
nog niet verwerkt	I?c>
nog niet voldaan	/5hO
nog niet wil	NOa@
nog open	Q7QP
nog open :	bBW0
nog te	U.XD
nog te betalen	J+WO
nog te voldoen	aDK@
nog twee	7DcE
nog verschuldigd	u7+5
nog zelf	<KTU
nog zelf over	DNb?
nog zelf overmaken	INe:
nog ¤	9AYQ
nog ¤ #	9AYQ
nog één	JH@a
noi _ la	@L[N
noleggio	S7G[
noleggio fattura	Z?V8
nom	5?UX
nom de	=I:g
nombre	6PK]
nombre _ propietario	B[9W
nombre de	>:XU
nombre del	<X;a
nombre del propietario	B[9W
nome	79Rf
non	+TeN
non _ #	F8fJ
non _ :	%HXW
non _ a	G8c@
non _ accettano	L;j9
non _ addebitato	?Ef=
non _ alcun	aL:A
non _ allegato	aFK>
non _ allo	lH4D
non _ ancora	7GOa
non _ andato	*F^X
non _ bonifici	lB5;
non _ chiedo	AfA9
non _ come	@_R:
non _ compreso	>?YR
non _ conto	5ZQN
non _ da	;;aP
non _ dalla	7=i;
non _ deve	[Q;6
non _ domiciliata	GFe9
non _ dovuta	Cm3:
non _ dovuto	Za<C
non _ en	-bXE
non _ essere	BHhC
non _ fare	_=?M
non _ fattura	Lf;D
non _ gli	JKh4
non _ ha	B8k=
non _ il	_:2g
non _ in	[6W9
non _ l'obbligo	LK_?
non _ la	bJAM
non _ le	>aOB
non _ nel	-@r7
non _ nell'addebito	AEf?
non _ niente	f<?I
non _ nulla	k%I6
non _ paga	CcD0
non _ pagare	Rc9B
non _ pagata	Wc-Y
non _ pagato	8Sg/
non _ par	<Ao3
non _ passata	JDd;
non _ per	2[T?
non _ più	+TVT
non _ potuto	A<h=
non _ questa	5a^1
non _ richiesta	Je<F
non _ richiesto	8k9>
non _ rinunciare	K<g>
non _ ripresentato	IMb?
non _ risulta	3=gH
non _ saldata	HBe@
non _ saranno	H=n/
non _ stata	-6Y_
non _ stato	?GeH
non _ sul	<HaL
non _ ticket	<EiB
non _ una	Kk7=
non _ valido	La@B
non _ verrà	:eBD
non _ versare	aFBH
non _ à	BEj3
non _ è	Kd;K
non abbiamo	<DWR
non abbiamo ancora	DLaA
non accettati	;;UX
non acquittée	"/~"
non acquittée à	II^@
non ancora	58r.
non ancora saldata	JFdD
non andato	YHO7
non andato a	YHO7
non attiva	">[Y
non attiva :	>N>d
non attivo	#@Oa
non autorizzato	BFaA
non avenu	FcA;
non avenue	Gc@G
non basta	6<o6
non c'è	b6:Z
non cambia	E?fB
non chiediamo	gB@3
non ci	hEA?
non ci deve	[Q;6
non ci risulta	3=gH
non compreso	/Ds1
non coperta	?Ce:
non copre	DBb<
non copre questa	ECa<
non costituisce	Io2A
non costituisce fattura	Lh9E
non costituisce richiesta	Je<F
non deve	dF:H
non deve fare	Z=DO
non deve versare	aFBH
non disdetta	K>g=
non domiciliata	=De?
non dovuto	=eC4
non débitée	@8i7
non décommandé	G>VS
non effettuare	=dAM
non effettui	ZX:F
non eseguito	Hd>?
non esente	63r.
non faccia	qA/;
non faccia bonifici	lB5;
non facciamo	KMd>
non facciamo addebiti	KMd>
non ha	2:oB
non ha potuto	A>g=
non hanno	-Es<
non il	a>J1
non la	A;cH
non le	5aP:
non le verrà	:eBD
non mis	?Z=V
non mis en	?Z=V
non occorre	d]9=
non oltre	FJ=d
non oltre il	FK>e
non paga	a0KO
non paga il	5OiN
non paga più	7?m9
non pagare	cv")
non pagare allo	nH0K
non pagata	/.hE
non pagato	25n@
non paghi	GeB9
non paghi questa	Jf:C
non paiement	MG=d
non payment	B6YW
non payé	>LAc
non più	-kG8
non più valido	La@B
non possiamo	K<g>
non possiamo rinunciare	K<g>
non pris	9@l<
non pris en	9@l<
non prise	@GRS
non prise en	@GRS
non présentation	JRX8
non présentée	EFc=
non può	>CK]
non può essere	CJi9
non refundable	MKBa
non remboursé	IAe<
non resta	k?6F
non resta nulla	k?6F
non richiede	aO9?
non riconosciuto	9=l3
non riscosso	26V]
non risulta	-@Sa
non risulta pagato	:Fk4
non riuscito	*<z4
non riuscito :	7IgD
non saldata	?<h=
non sarà	>GaR
non sarà ripresentato	IMb?
non serve	dM>?
non si accettano	L;j9
non si è	Kd;K
non soldé	>Ao4
non sono	LI];
non sono in	3Jj?
non sospende il	GDg9
non sospende l'obbligo	LK_?
non surtaxé	KB>a
non tenerne	L_H>
non tenerne conto	L_H>
non tenga	6PZO
non tenga conto	6PZO
non trattenuto	9Fg?
non une	GZT7
non usi	fJ<:
non utilizzare	ie(3
non utilizzare il	jE7@
non utilizzare la	cK<G
non utilizzare per	;h:;
non utilizzi	ZIQ>
non va	jj%+
non va pagata	]h04
non vale	@_R:
non vale come	@_R:
non valido	F_K7
non valido per	Hf;A
non validé	II?[
non vanno	=k85
non versare	aF>W
non viene	/=mE
non è	+_SO
non è allegato	aFK>
non è andato	*F^X
non è compreso	>?YR
non è domiciliata	GFe9
non è dovuta	Ce=;
non è passata	JDd;
non è più	=VY:
non è richiesto	:h<@
non è stata	-6Y_
non è stato	?GeH
non è una	Kk7=
none	G;Il
none #	.?)~
none _ #	?KDe
none on	9KcF
nonna	VEW8
nonostante	FF;f
nonpayment	HH@^
nooit	>XHU
nooit meer	GGe:
noon	DJCd
noor	;=?j
noord	<>8i
nord	@<Cc
nordhorn	EECa
noreen	DCCa
norma	<C3n
normal	a@>K
norte	DBGc
northbound	:DDg
northern	;<Cf
northfield	n>76
northfield _ trust	n@72
northfield school	TFV;
northfield school trust	TFV;
nos	RC<b
nos _ devuelto	7>VW
nos _ directamente	bE>@
nos _ el	6EPb
nos _ nada	^J<J
nos _ paga	dL<D
nos _ que	FJe;
nos abona	_JL;
nos consta	=Fk7
nos debe	]L:M
nos debe nada	_M>:
nos ha	U>KU
nos ha devuelto	7>VW
nos lo	aH1Q
nos lo paga	dL<D
nos soin	[F9W
nosotro	HE3i
nostra	:bBM
nostra fattura	C[<V
nostra lettera	@aQ<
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
not _ as	LAaD
not _ bill	R}0"
not _ by	&AeQ
not _ cancell	NAaC
not _ cash	4CSa
not _ charg	;^^/
not _ deduct	MLd>
not _ demand	In0?
not _ direct	_:MH
not _ from	aX;D
not _ in	*4_a
not _ invoice	Gh@6
not _ it	?RVQ
not _ on	EZa=
not _ paid	3:O[
not _ pay	NE[?
not _ payment	ae0H
not _ place	E]Q=
not _ real	M_@D
not _ receiv	<Fj:
not _ request	fS.<
not _ settl	6;i:
not _ tax	DCc3
not _ than	GJ@c
not _ the	(EfN
not _ this	2>u=
not _ to	2OUV
not _ twice	TV?R
not _ up	9B@f
not _ vat	@=f8
not _ with	KH?_
not _ yet	7VUI
not _ you	kK59
not _ your	CAi?
not _ ¤	4aPS
not a	Tf@8
not a bill	W~")
not a demand	In0?
not a real	M_@D
not a request	fS.<
not a tax	DCc3
not a vat	@=f8
not accept	F@_L
not an	Gk5;
not an invoice	Gk59
not answer	MJc>
not approv	=<n0
not be	9C]P
not be deduct	MLd>
not been	(A[Y
not been cancell	NAaC
not been charg	;^Z0
not been paid	9EH_
not been receiv	=G_I
not bulk	AFe<
not bulk bill	AFe<
not charge	HLb?
not charge it	HLb?
not clear	>>i4
not collect	XIM>
not cover	"?nE
not cover by	*EcH
not cover the	ILc<
not cover this	CKh5
not currently	<FgB
not currently pay	<FgB
not enroll	0?RV
not enroll in	>G^G
not for	Tg1I
not for payment	=j;5
not go	>WMS
not go ahead	JYT=
not have	FXV<
not have to	FYW8
not in	E@9g
not includ	9GZU
not issu	Dn:.
not later	GJ@c
not later than	GJ@c
not leave	<K_N
not mail	_JB@
not mail a	_JB@
not paid	>>x/
not paid for	GL?a
not paid on	MMa>
not paid yet	GCb@
not pay by	;Fs0
not pay this	C_[4
not pay your	aHH@
not receiv	?BYO
not receive	ILaA
not receive your	ILaA
not remit	bI82
not renew	FYa6
not return	I>9g
not send	a@;Q
not send a	jI6:
not send cash	5DU_
not send payment	eI>8
not send us	RMY:
not settl	D=h7
not take	9]^B
not the	=>WT
not valid	FbA>
not valid for	FaBB
not write	J?b@
not yet	1LTS
not yet paid	>=YL
not yet receiv	MLk5
nota #	0?3m
nota :	aFP4
nota _ #	.QCZ
nota _ aan	UMU?
nota _ afreken	_AL=
nota _ credito	=cP/
nota _ crédito	7tI"
nota _ de	Q9bF
nota _ in	=E[O
nota _ niet	Fd@F
nota _ ons	BLe?
nota _ u	6dZ5
nota _ uw	;=K]
nota _ vergo	VHS@
nota _ vervallen	BP]?
nota _ wij	=aG@
nota _ zelf	FIaA
nota betaalt	?MeC
nota betaalt u	?MeC
nota de	0nM1
nota de crédito	7tI"
nota di	;hO)
nota di credito	=cP/
nota is	_ZA?
nota is vervallen	BP]?
nota maar	FGb/
nota niet	5AiF
nota op	8@dH
nota spese	]@@O
nota van	W2WN
nota van #	D7YT
nota van afreken	_AL=
nota vergo	bC>C
nota voor	RG?[
nota zelf	:ATT
nota's	::Jb
notadatum	9CFi
notaio	[=U8
notaire	EFCa
notanummer	DE@a
notarial	B=Df
notariskosten	_AL=
notarkosten	VEU=
notaría	]<DL
note	0dEH
note #	=61m
note :	Da:H
note _ #	9IaM
note _ crédit	>t@+
note _ invoice	An62
note cn	?X]6
note cn #	?X]6
note d'honorair	OP-b
note de	>t@+
note de crédit	>t@+
note du	EG^=
note du #	EG^=
note for	FV9U
note that	d>:E
noth	~g""
noth _ due	]a;7
noth _ is	Yb@8
noth _ on	b@?C
noth _ pay	fa),
noth _ to	pF51
noth _ you	bJBE
noth for	]j>/
noth for you	dKE@
noth further	lU2:
noth further due	c:FD
noth further to	gHD9
noth is	Nk57
noth is due	Cg>:
noth left	fK8A
noth left to	fK8A
noth outstand	Z;]5
noth outstand on	b@?C
noth to	i_'1
noth to pay	fa),
notic	CA@e
notice	3QJ^
notice #	>B>l
notice # #	DCCf
notice :	A;M_
notice : #	GLCc
notice _ :	DMFa
notice _ assessment	A;aC
notice _ been	Kd>>
notice _ cancellation	KD7g
notice _ fine	LJ?b
notice _ on	?bB?
notice _ termination	LJa?
notice date	FKEb
notice fee	LH@]
notice for	FHDd
notice has	Kd>>
notice has been	Kd>>
notice hw	G@Ab
notice hw #	G@Ab
notice in	NN@a
notice is	Ja6U
notice no	HI=a
notice of	<6QY
notice of assessment	A;aC
notice of cancellation	LE9e
notice of fine	LJ?b
notice of termination	LJa?
notice quash	;q*2
notice stand	G3k6
notice to	ADGb
notice tw	W@W:
notice tw #	W@W:
notice will	E>ZO
notice wk	@aY;
notice wk #	@aY;
notifica	?=PX
notificada	I^S?
notification	W>TI
notificato	@@9l
notificato _ #	BAFc
notificato il	BAFc
notificato il #	BAFc
notre	,TaJ
notre _ :	=@Dh
notre _ client	LL^@
notre _ d'honorair	_I?P
notre _ de	HY9S
notre _ du	<FT[
notre _ est	Cd<=
notre compte	=HRa
notre facture	CL?a
notre facture du	GS<X
notre faveur	-8aO
notre huissier	F?f9
notre note	Y=ZG
notre note d'honorair	_I?P
notre passage	aGB@
notre relance	Ee<<
notre service	LL^@
notre service client	LL^@
notre site	:EgA
notte	C?Bc
nous _ #	^A9V
nous _ annulé	[>Z9
nous _ au	>h8:
nous _ aux	IaK;
nous _ directement	jH<<
nous _ donc	6a[@
nous _ encore	=GZO
nous _ la	b?HK
nous _ parvenir	FL@d
nous _ plus	UU@I
nous _ pouvon	J@_G
nous _ prion	>IPZ
nous _ que	>CcA
nous _ rembourseron	@Ff:
nous _ revenu	BJaA
nous _ rien	a7LW
nous _ réglé	ZMN?
nous _ zero	n?29
nous _ à	5m8?
nous a réglé	ZMN?
nous avon	S9@_
nous avon annulé	[>Z9
nous devez	bMB;
nous débiteron	aJH@
nous débiteron votre	aJH@
nous en	=YUF
nous encaisseron	[I@M
nous encaisseron #	dI@=
nous est	Q;_>
nous est bien	aHI:
nous est revenu	BJaA
nous faire	GL?a
nous faire parvenir	FL@d
nous l'attendon	CMa@
nous n'avon	1AaO
nous ne	<,kN
nous ne pouvon	J@_G
nous parvenir	GKCa
nous renonçon	/z6*
nous renonçon au	?i97
nous renonçon aux	IaK;
nous renonçon à	5m9<
nous retiron	=t-.
nous retourner	DEl8
nous règle	jE2P
nous règle directement	bLCC
nous régler	AH8f
nous réglon	RJX?
nous réglon le	RJX?
nous un	@Dg:
nous verse	cE@F
nous verser	]?T4
nous versera	eK??
nous vous prion	>IPZ
nous vous rembourseron	@Ff:
nouveau	F5lC
nouveau _ est	GGbA
nouveau montant	RBj0
nouveau montant est	GGbA
nouvel	>XLQ
nouvel avis	Ka>N
nouvelle	Bc>G
nov	;INa
nov # #	?FBe
nov # :	BO=f
nov # ¤	_Aa6
nov _ #	;FAi
nov _ :	BO=f
nov _ ¤	]>X?
november	*=<{
november #	CF9m
november :	JIAa
november _ #	>F8n
november _ december	AFf=
november _ wir	@GaG
november _ ¤	JI>c
november bill	?Mg9
november ¤	AM=f
november ¤ #	AM=f
novembre	:N+x
novembre #	<<3t
novembre _ #	LG:e
novembre _ :	GM:f
novembre e	IFAb
noviembre	A::l
noviembre y	HL?b
now	8LT[
now :	?KOV
now : ¤	?KOV
now _ #	@I:i
now _ by	5Do7
now _ the	@CG^
now _ to	2AjA
now _ up	YIW@
now _ you	@HWP
now _ ¤	a;BT
now a	?EWT
now ask	KKaA
now due	67U]
now fall	>Gd@
now fall to	>Gd?
now for	?IE_
now nil	<m24
now on	@OaF
now owing	5AYQ
now payable	U7b1
now payable by	5Jm8
now that	AS>[
now your	@JcA
noé	DDBa
nr	AR<]
nr #	DV@V
nr # #	/aHM
nr # bitte	BBdC
nr # h	IAGa
nr _ #	/[DQ
nr _ bitte	BBdC
nr _ h	IAGa
ns	aa==
nsf	>Ao/
nsw	CBDa
nu	.QDd
nu niet	I[;P
nu opeisbaar	BDb>
nuestra _ del	Gd>@
nuestra _ le	_?@O
nuestra cuenta	@JZV
nuestra empresa	_?@O
nuestra empresa le	_?@O
nuestra factura	Hd?<
nuestra factura del	Hd?<
nuestra web	AIaF
nuestro	0'aZ
nuestro abogado	B/eP
nuestro favor	:CWQ
nuevamente	0:hO
nuevo	01eK
nuevo _ #	@EaH
nuit	5<[h
nul	id%1
nul _ non	FcA;
nul et	FcA;
nul et non	FcA;
nula	5t5,
nulfactuur	7o80
nulla	~J"(
nulla :	aJDG
nulla _ dovuto	Fg<A
nulla _ nostra	@aQ<
nulla _ pagare	]_7;
nulla _ versare	g?;0
nulla a	eA;=
nulla da	nM/)
nulla da pagare	]_7;
nulla da versare	g?;0
nulla la	@aQ<
nulla la nostra	@aQ<
nulla è	Tc9=
nulla è dovuto	Fg<A
nulle	Fb:S
nulle _ non	Gc@G
nulle et	Gc@G
nulle et non	Gc@G
nullo	4pO,
nullo _ presente	FIg8
nullo il	FIg8
nullo il presente	FIg8
number	*E;u
number #	>L;c
number :	EGDd
number _ #	>W>Z
number _ payment	=M=f
number _ you	JIBa
number and	HKg8
number of	<L=g
number of payment	=M=f
number with	HJ>a
numero	38Cn
numero _ #	DJHa
numero cliente	GH@^
numerosa	7[GO
numerosa _ categoría	FLa<
numerosa de	FLa<
numerosa de categoría	FLa<
nummer	3DMa
nummer #	>TUH
nummerplaat	<CDf
nummerplaat #	=EDe
numéro	84Gn
numéro _ commande	DJ@b
numéro de	=B5k
numéro de commande	DJ@b
numéro fiscal	DB>c
numéro spéciaux	=Ab@
nun	D>aH
nuora	d;S/
nuoto	a_8;
nuova	Ag>F
nuova _ non	La?H
nuova fattura	Ka@F
nuovo	2Ri;
nuovo _ ¤	H?c=
nuovo importo	:6s-
nuovo importo ¤	H?c=
nur	2ak8
nur _ alte	;MeB
nur _ den	IY=U
nur _ die	GAbE
nur _ diese	LCh5
nur _ erste	EW?W
nur _ ihre	X]49
nur _ ihrer	Tc:=
nur _ information	Lk27
nur _ kenntni	i>:>
nur _ teil	8Gk8
nur _ wenn	EEaB
nur _ zollzwecke	Bb=A
nur an	IIa?
nur die	1X_K
nur die alte	;MeB
nur diese	K0oD
nur dorthin	B<e<
nur einen	FJa@
nur einen teil	FJa@
nur für	Qg68
nur für ihre	X]49
nur für zollzwecke	Bb=A
nur mit	@><f
nur nach	A>PU
nur noch	H@dC
nur teilweise	2Bm=
nur zu	Tc:=
nur zu ihrer	Tc:=
nur zum	9HWZ
nur zur	[m02
nur zur information	Ng4;
nur zur kenntni	eA??
nuria	>>@d
nurs	Y5:V
nurs home	^?@I
nursery	A?@f
nutzen	ABg6
nutzen _ das	DGa>
nutzen sie	CGb=
nutzen sie das	DGa>
nv	S<<Y
nº	^9<I
nº #	^:<H
nächste	_90R
nächste _ #	gG8C
nächste _ :	aD6L
nächste abbuchung	fIB9
nächste abbuchung #	cJC<
nächste hu	;JEd
nächste rate	=JWU
nächsten	aAc+
nächsten _ eine	9XWE
nächsten _ von	aK@E
nächsten rechnung	DCh;
nächsten tagen	dT=<
né _ #	BGIa
né le	BGIa
né le #	BGIa
néant	aGS1
nécessaire	pA1=
née	9@_[
née _ #	?JHb
née le	>IFc
née le #	?JHb
nómina	r0Q"
nómina :	bCD5
nómina _ #	bIC<
nómina _ en	;Ih=
nötig	WO>T
número	7<Ua
número _ cliente	JGBa
número _ cuenta	ACj3
número _ factura	KI@^
número de	4=U^
número de cliente	JGBa
número de cuenta	ACj3
número de factura	KI@^
o	"7Py
o _ al	?HZP
o _ cualquier	MNe9
o _ dall'area	BIbA
o _ en	@M=c
o _ in	@MXT
o _ la	CKAd
o _ mecánica	FBd:
o _ poste	@Og9
o _ transferencia	2HDe
o _ tre	<Hh9
o a	HIg7
o alle	@Og9
o alle poste	@Og9
o bonifico	:EdB
o cajero	@Lg6
o carta	KGc=
o con	8GV[
o d	DJc>
o e	HF?b
o en	>DHa
o en cualquier	MNe9
o en la	EMDa
o in	;GcC
o in tre	<Hh9
o parcialmente	KHa>
o por	1EBh
o por transferencia	2HDe
o tarjeta	?M5g
obbligato	?=@f
oben	>F<d
ober	A><f
oberaabach	=CIc
obermoser	V:9R
obigen	MFY@
obigen betrag	MFY@
objection	B@;i
objekt	:ACk
objekt :	>EEf
objet	4s%M
objet :	:U/c
objeto	FDGa
oblig	LNCa
obligación _ pago	F^M>
obligación de pago	F^M>
obligatoire	CCAb
obra #	EE@e
obra # hora	KFBb
obra _ #	:KXV
obra _ el	e>7A
obra _ hora	KFBb
obra social	]=L;
obsèqu	YE=W
occorre	baJ4
occulta	?YR<
occupanti	DIDc
occupez	aEDC
occupez _ rien	aEDC
occupez de	aEDC
occupez de rien	aEDC
occupier	>eB=
ocho	GLe?
ocho semana	IMaA
ochoa	>BAf
ocmw	e%j+
ocmw _ de	_<P4
ocmw komt	B@j5
oct	XE8Z
oct #	ZE;T
oct # #	?JLc
oct _ #	?JLc
october	=>Bo
october #	6E?q
october you	aOH@
octobre	N=OU
octobre #	RC4Y
octobre # :	1M=k
octobre :	SAV:
octobre : prélèvement	GF_5
octobre _ #	^J?I
octobre _ :	.LVY
octobre _ prélèvement	GF_5
octubre : #	+HaY
octubre _ #	+HaZ
od	BE>b
oder	,1]Z
oder _ karte	:GWQ
oder _ können	_E_4
oder _ überweisung	EMaB
oder beihilfestelle	FIaC
oder ebill	ELaA
oder lsv	HOaB
oder mit	:GWQ
oder mit karte	:GWQ
oder paypal	?Ke9
oder per	EMaB
oder per überweisung	EMaB
oder überweisung	:GEa
odile	DCDa
oelze	ALHb
of # #	a;NE
of # :	:NDd
of # april	XB^<
of # february	b^>;
of # may	e8Q7
of _ :	S=:Y
of _ account	R@KT
of _ april	_Ba8
of _ balance	GGaA
of _ bij	;KVa
of _ bill	Af]*
of _ by	eMM;
of _ charge	:Th2
of _ cheque	CGi7
of _ cost	AKb>
of _ de	XF_9
of _ donat	?h?6
of _ february	b^>;
of _ for	@E9h
of _ from	>@cG
of _ het	DK?c
of _ invoice	aK>R
of _ is	H[[>
of _ late	IHCa
of _ may	e8Q7
of _ next	GaK5
of _ no	?ObH
of _ notice	EK=h
of _ order	M:e5
of _ original	MJ7i
of _ pay	aIX<
of _ payment	Q<d8
of _ placement	VKW>
of _ rent	lJG-
of _ so	EI?f
of _ student	a?:H
of _ to	cK8K
of a	>aPH
of a bill	BZZ;
of account	66iG
of assessment	?=]F
of assessment #	HKBd
of bill	;EKa
of book	d=c/
of cancellation	LE9e
of cancellation for	MI<a
of claim	HZ8[
of completion	LK=b
of december	@LHc
of earning	PLa:
of earning order	ULY=
of een	:Ei<
of fine	LJ?b
of grace	GJ>d
of hour	?d@;
of in	7JeI
of invoice	DbY6
of invoice #	HdJ;
of issue	CMGd
of it	=I?g
of january	AJIe
of january #	CMMa
of met	>If=
of met de	>If=
of other	KKaA
of our	FEbA
of overmaken	@FXP
of payment	aABC
of payment :	eG5?
of per	5K^V
of per bank	5K^V
of rs	WH:S
of rs #	WH:S
of service	;Ci=
of service #	FNGa
of service :	FOFa
of ten	aBW8
of termination	LJa?
of termination :	LJa?
of the	U;NV
of the deposit	aLEB
of the late	IHCa
of this bill	JJa>
of this invoice	fS1Q
of this notice	FL>g
of this placement	VKW>
of this rent	eJH6
of uitker	@MRU
of up	NN?b
of up to	NN?b
of via	?K=d
of which	EN>c
of you	DH?b
of your	_KT:
of your #	ZKN?
of your account	YC9S
of your bank	aNJ?
of your cheque	CHd=
of your pay	aIX<
off	;Xi5
off #	/_2S
off _ #	Ya^0
off _ card	fEL:
off _ late	LEa@
off _ so	EYZ8
off _ the	;c9P
off _ this	.:Oc
off _ wage	R:SQ
off _ ¤	7TaA
off agreement	WMW=
off by	Ab@A
off enroll	@Kh7
off for	5CLa
off for this	6DLa
off leav	EGaD
off leav ¤	EGaD
off on	^B9K
off on #	bF>C
off or	KKa?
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
offen	L?QU
offen #	#Do>
offen # ¤	0Kn6
offen :	)?YN
offen : #	.@g=
offen _ #	*8aG
offen _ ¤	lCA-
offen ist	@iA3
offen sind	?FE_
offen zero	|A"6
offen zero ¤	uD*:
offence	4?:k
offence :	@MCc
offence _ #	@ELd
offene	T0YA
offene posten	S8WE
offenen	c:C2
offener	R9WD
offener _ :	NDf5
offener _ nach	QMV@
offener _ zero	uD)9
offener betrag	L;]B
offener betrag :	.Hn8
offener betrag nach	QMV@
offener betrag zero	uD)9
offer	=48o
offer to	DACb
offert	DxC*
offert _ #	Fa3S
offert _ la	D_F=
offert par	D_F=
offert par la	D_F=
offerta	9U3Y
offerte	(zi"
offerte _ factuur	Ld<H
offerte geen	Ld<H
offerte geen factuur	Ld<H
offerto	<k:4
office	3W@_
office _ #	@DGf
office _ at	HMf9
office _ the	GBBa
office _ to	MOb?
office before the	ONb?
office clos	GBMc
office copy	;o=1
office monday	OOe;
office monday to	OOe;
office notarial	F>Ed
office or	WJ[>
office or at	HMf9
office visit	ED@c
officier	E[R<
officier _ justitie	E[R<
officier van	E[R<
officier van justitie	E[R<
officina	?>3m
offre	2Z_A
offre _ casa	HaG;
offre la	HaG;
offre la casa	HaG;
offset	h:9?
offset against	h:9?
oficial	A?@d
oficial de	B@Dc
oficina	0<X_
oficio	^^9=
oficio con	bCA@
og	??;e
oggetto	9R2k
oggetto :	;:4q
oggi	FBaD
ogni	O:G[
ogni mese	eIL/
ohne	(QDa
ohne _ gültig	H@PX
ohne bankeinzug	<Dm1
ohne berechnung	IbB;
ohne unterschrift	H@PX
ohne unterschrift gültig	H@PX
ohne weitere	BD:f
ohne wert	Jh@5
ok	a9(N
okafor	??6l
oktober	><Nb
oktober #	=DFd
oktober :	RHY4
ola	AHFa
olave's	EIFa
olbia	9FGh
old	4,hE
old _ :	>Bm3
olivier	>BHf
ollerenshaw	fGDJ
olmedo	<=Bg
olmo	;<Ak
olmo #	@CHd
oltmann	AD=g
oltre	A@O_
oltre _ #	FH?c
oltre _ termini	HBf:
oltre i	GBd>
oltre i termini	HBf:
oltre il	FK>e
olvídese	HKaB
olvídese de	HKaB
om	C9Oa
om #	BF?f
om _ betalen	P?;a
om _ ideal	JK;b
om _ u	=@d@
om de	DL@a
om deze	gC<3
om dit	aH;R
om dit bedrag	aK>I
om het	=K[W
om kwijtscheld	EP^>
om met	?E7j
om met ideal	JK;b
om te	I<8f
om te betalen	P?;a
om uw	JI:d
oma	kE<5
omaggio	2~D"
ombudsman	GJ<g
omdat	9:=g
omgev	EF:e
omiso	@_EJ
omiso de	A]P:
omschrijv	@:?e
omschrijv _ prij	DCAa
omstreek	tC61
omstreek #	fED<
omstreek # maart	aKH>
omstreek _ #	eK<=
omstreek _ maart	aKH>
on #	aN>O
on # #	DEEc
on # august	aHa0
on # december	LN1a
on # feb	QD>V
on # february	T[7L
on # jan	LD>a
on # january	VB5W
on # july	bF>G
on # june	aCU;
on # mar	>LHd
on # may	hVL"
on # nov	AIFd
on # november	RE@X
on # september	Uc@>
on :	HI=b
on _ #	aD<X
on _ :	X?>V
on _ ;	:JcG
on _ after	eKF=
on _ already	FKe;
on _ amount	S9a3
on _ and	aLDF
on _ as	aMGA
on _ august	aHa0
on _ back	?EUS
on _ before	BJCk
on _ bill	a4JV
on _ card	^E2O
on _ charg	pJ1=
on _ check	XJ=S
on _ date	fJI9
on _ day	;CJb
on _ debit	PG^9
on _ december	JN1b
on _ document	BbA@
on _ due	jK9=
on _ ending	aHK6
on _ expir	:Di5
on _ feb	QD>V
on _ february	T[7L
on _ first	BJEa
on _ has	VJV6
on _ house	;iD8
on _ jan	KD>]
on _ january	WB5U
on _ july	bF>G
on _ june	aCU;
on _ last	]K:Q
on _ late	AS?Z
on _ mar	>LHd
on _ may	hVL"
on _ next	=I@g
on _ nov	AIFd
on _ november	RE@X
on _ of	S7f<
on _ own	^BT9
on _ payment	@KK]
on _ phone	=F[U
on _ please	IMaA
on _ property	YJQ>
on _ september	Uc@>
on _ shelf	HgF9
on _ so	<K]N
on _ statement	PHb;
on _ tariff	AJaB
on _ this	aA[>
on _ to	A;k4
on _ usual	fFE:
on _ visa	sG1/
on _ way	JbB@
on _ with	6C@i
on account	.=Nq
on account already	FKe;
on account for	@MDd
on anyth	EJ@b
on card ending	aHK7
on collection	?I^G
on completion	7Jp0
on delivery	aFX4
on delivery :	aIN9
on direct	PG^9
on direct debit	PG^9
on est	^D>N
on february	a@>D
on february #	a@>D
on file	X4h.
on file charg	pJ1=
on file expir	:Di5
on file for	YE^;
on file has	VJV6
on file please	IMaA
on for	eJ??
on friday as	aMGA
on hold	:=V[
on it	4eV?
on its	MeD6
on its way	MeD6
on jan	@M?b
on jan #	@M?b
on january	TA>R
on january #	TA>R
on june	cL?C
on june #	cL?C
on march	bIH?
on march #	bIH?
on monday	_F9M
on no	ZG=S
on or	cJCH
on or after	fLG<
on or before	BJCk
on oublie	@d@A
on our	9dO@
on overdue	?Dd9
on passe	cGC=
on payment of	aKG@
on purchas	JL;e
on receipt	76fH
on receipt of	99aN
on request	7>UU
on sunday	>EHb
on the	XN6U
on the #	cGT:
on the back	?EUS
on the card	TL9Y
on the day	=C>h
on the due	jK9=
on the first	BJEa
on the house	;iD8
on the phone	@I_M
on the visa	bMA@
on their	_E<M
on this	VQZ6
on this account	^UD?
on this bill	e3R9
on this document	BbA@
on this property	YJQ=
on this tariff	AJaB
on thursday	CIBc
on time	,Co=
on top	YL@O
on vous	]I=R
on we	aOLA
on your account	K;K[
on your card	^F?G
on your statement	PIc:
onbetaald	60o7
once	%DjP
once _ charge	@I_G
once _ has	=DeB
once _ have	9EjC
once the	0Qk<
once you	:JeE
once you have	:JfA
onder	BfDM
onder _ #	Kk6:
onder _ eigen	8?[O
onder _ reken	W@V;
onder _ van	AJEb
onder fabrieksgarantie	W@V;
onder fabrieksgarantie reken	W@V;
onder garantie	Fa@@
onder rembour	S<f0
onder uw	8?[O
onder uw eigen	8?[O
onder vermeld	AJEb
onder vermeld van	AJEb
onderhoud	b:3X
onderlinge	A>Ba
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	;A7k
onderwerp :	;A7k
one	=PH_
one ?	JDcA
one _ and	FFBb
one _ on	]TD?
one _ the	Xd:E
one _ ¤	>FEi
one at	aMEA
one at the	aMEA
one instead	H9RW
one is	F[T>
one off	?Jp+
one time	H?Oa
one to	>IK]
one up	@^W8
one yourself	KIf=
oneri	?;7n
oneri di	B@;g
ongedaan	KeN3
ongegrond	=,kC
ongegrond _ boete	H?h8
ongegrond de	FBf8
ongegrond verklaard	I8i8
ongeldig	4u4,
ongeluk	<cCG
ongeluk _ u	=^JL
ongeluk verstuurd	=^JL
ongeluk verstuurd u	=^JL
oninbaar	*n@5
online	8>aP
online _ or	DNe;
online _ phone	KN:f
online _ the	GL@a
online at	ZNX@
online betaald	rN-A
online bezahlt	UEV@
online by phone	KN:f
only	Hs7=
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
onmiddellijk	H>aI
onorari	[?U8
onorario	Ra<C
onrechte	:l<7
onrechte _ u	?dAG
onrechte verstuurd	CeB;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	8=Sa
ons :	=aY=
ons _ #	.<b[
ons _ :	+cIS
ons _ ;	ULV=
ons _ dan	>OcI
ons _ het	>HaU
ons _ is	]>3Y
ons _ meer	j4B@
ons _ verschuldigd	.n:<
ons _ zijn	LPc>
ons _ ¤	?KSU
ons af	[DU=
ons binnen is	BO=f
ons binnen zijn	LPc>
ons dan	HJ>a
ons de	SF@]
ons en	6Gn:
ons gemachtigd	QH[:
ons gemachtigd dan	>OcI
ons honorarium	_IM?
ons kantoor	L?PZ
ons kenmerk	<CDc
ons niet	cQ-B
ons niet meer	j4B@
ons niet verschuldigd	.n:<
ons nog	3:dI
ons op	b>8F
ons over	eH:D
ons voordeel	@EUQ
ons voordeel :	@EUQ
ons ¤	Q>KY
ons ¤ #	6>Za
ont changé	ECd<
ont été	^f%=
ontlenen	Ld@;
ontoereikend	35|'
ontoereikend _ te	@Fh:
ontoereikend bij	@Fh:
ontoereikend bij te	@Fh:
ontvangen	e7O:
ontvangen #	?D*i
ontvangen # #	3J9o
ontvangen :	cF?E
ontvangen : ¤	cF?E
ontvangen _ #	T?KP
ontvangen _ :	>Og:
ontvangen _ de	eK;=
ontvangen _ mei	VHZ;
ontvangen _ u	3Mo:
ontvangen _ ¤	iF8B
ontvangen betal	XNV6
ontvangen betal :	>Og:
ontvangen dank	4Nq5
ontvangen dank u	4Nq5
ontvangen er	YEV:
ontvangen hartelijk	SMR;
ontvangen hartelijk dank	SMR;
ontvangen ¤	aAO,
ontvangen ¤ #	aAO,
ontvanger	=B?c
ontvangst	:8aK
ontvangst _ uw	FCc<
ontvangst van uw	FCc<
ontvangt	5Z^D
ontvangt _ een	>?F_
ontvangt _ nota	N;<a
ontvangt deze	N;<a
ontvangt deze nota	N;<a
ontvangt een	=aQJ
ontvangt u	5<w:
onze	/^5h
onze _ is	CE=f
onze _ van	7b[<
onze factuur	J^L=
onze factuur van	J^G@
onze reken	Aa9W
onze reken van	Ka>C
ook	7.>s
ook _ aan	>BWP
ook _ u	IEi0
ook als	IEi0
ook als u	IEi0
ook een	:F]L
ook voor	_<:Z
oostende	=CHf
oosterwaard	aH=F
op	TRX?
op #	_UL;
op # #	QbL@
op # april	;A^^
op # augustu	SI9X
op # december	U6,Z
op # februari	]7%T
op # geweigerd	;JaG
op # is	5HaV
op # januari	[7IJ
op # juli	@BcB
op # juni	bFG?
op # maart	P=6]
op # november	AC>f
op # wordt	aN@I
op :	Z>2X
op : #	aL=C
op _ #	Dp?C
op _ :	MC2f
op _ april	;A^^
op _ augustu	SI9X
op _ betalen	Be<P
op _ borg	jI5@
op _ december	U6,Z
op _ eerste	bJH<
op _ en	A@=f
op _ februari	]7%T
op _ geld	CBb>
op _ geweigerd	;JaG
op _ is	4GYY
op _ januari	[7IJ
op _ juli	@BcB
op _ juni	dDC?
op _ kaart	2As&
op _ lening	BIaG
op _ loon	PFa>
op _ maart	V<3Y
op _ niet	->m8
op _ nota	g@A3
op _ november	AC>f
op _ reken	A<Od
op _ uitker	hE?;
op _ van	ZIZ2
op _ verkoopopbrengst	_IM?
op _ vervaldag	]CV>
op _ verzoek	CBe=
op _ wordt	aN@I
op aanvraag	?C^H
op afbetal	?HAb
op de	Z2UI
op de #	ZC_(
op de eerste	bJH;
op de nota	a@L>
op de verkoopopbrengst	_IM?
op de vervaldag	aIGF
op deze	cEE4
op heden	C@d@
op het	4NaT
op letten	H_@C
op maandag	AADa
op naam	5@^[
op of	eJ:@
op onze	9=Hl
op onze reken	BBBg
op pensioen	_>P;
op reken	X3]:
op reken van	h8I,
op salari	l<A4
op salari niet	>GdC
op te	@h6B
op tijd	:AOX
op uw	^<d'
op uw borg	jI5@
op uw lening	BIaG
op uw loon	PFa>
op uw reken	SGX=
op uw uitker	aJAD
op uw verzoek	CBe=
op vrijdag	B@Ad
op vrijdag #	C@Db
op woensdag	A@=f
op woensdag #	CGDa
opdracht	R8IW
opdrachtgever	=6ZX
opdrachtgever :	B@?c
opeisbaar	>@XS
open	D+aS
open #	@HDg
open :	bAN<
open : ¤	(Hj>
open _ #	"?nP
open _ the	NOa?
open _ to	JI=c
open _ zero	d;M*
open _ ¤	'EZQ
open again	<Ke>
open balance	07dK
open monday	KJ>a
open monday to	KJ>a
open van	IGc;
open ¤	aDQ:
open ¤ #	"Fs@
open ¤ zero	}K";
openstaand	VC[7
openstaand :	^>X8
openstaand : ¤	)GcG
openstaand _ #	?6h;
openstaand _ :	VBa(
openstaand _ zero	g])?
openstaand _ ¤	h6M7
openstaand bedrag	CYh%
openstaand saldo	a6;Z
openstaand saldo :	aDP3
openstaand saldo ¤	k:H+
openstaand van	;5l2
openstaand ¤	dW?6
openstaand ¤ #	?6h;
openstaand ¤ zero	g])?
openstaande	R,e4
openstaande _ :	X>Y1
openstaande factuur	ABc:
openstaande nota	>Fc>
openstaande rekeningen	X8]/
openstaande schuld	X>Y1
openstaande schuld :	X>Y1
operación	X6a)
operación _ visa	U>]1
operación aceptada	mD3=
operador	i=5F
operazione	?.:t
opgehaald	3;9r
opgeheven	59t(
opgemaakt	09Cr
opgenomen	=:<f
opgezegd	7E^L
opgezegd _ #	@da'
opgezegd per	?<RZ
opgezegd per #	CHi5
ophalen	MCc7
ophalen _ de	[IO:
ophalen van	[IO:
ophalen van de	[IO:
oplever	?KaA
opname	>AaI
opname :	7Jh=
opname : #	7Jh=
opname _ #	5DgF
opnieuw	O@YI
opnieuw _ maak	[IR=
opnieuw aan	[IR=
opnieuw aan maak	[IR=
oportuno	?F;d
oppure	:EHf
optez	CEm5
optez _ le	CEl5
optez pour	CEm5
optez pour le	CEl5
option	=C=i
optique	>D?d
opvang	>9[X
opvang _ #	EJ@e
opzegg	72Gh
opzeggen	d6?S
opzegtermijn	W;5X
opzegvergoed	@>Fb
opérateur	l:6/
or	9DPj
or #	<MeB
or # th	<Nf@
or _ #	dJ=H
or _ a	XJ5a
or _ account	?KQZ
or _ by	[M;Y
or _ card	GNi;
or _ may	HKc>
or _ no	@Ki4
or _ of	LOa?
or _ office	MM:f
or _ on	=NaR
or _ order	;?LZ
or _ payment	HOb@
or _ phone	KN@a
or _ reception	CKa?
or _ society	BNdG
or _ th	<Nf@
or _ the	@I,t
or _ us	AMd?
or a	IJBa
or after	fLG<
or after #	fLG<
or at	=GPY
or at reception	CKa?
or at the	GK4l
or before	BJCk
or before #	BKFh
or build	BNdG
or build society	BNdG
or by	FM5k
or by phone	KN@a
or call	AJfA
or card	:GaQ
or cash	?H?d
or cheque	9JOZ
or credit	INb@
or credit card	INb@
or go	KNa?
or money	@BXR
or money order	@BXR
or online	<HcC
or pay	XE7a
or pay by	aOCL
or post	[H4a
or post office	MM:f
or transfer	:GOZ
or we	JOBa
or your	>L@e
ora	6=[Z
ora esigibile	CEa=
orari	BG;e
orchard	AEFc
orde	UL?Z
orde ontvangen	VL@W
orden	F6aD
orden _ domiciliación	/GbQ
orden de	/F_T
orden de domiciliación	/GbQ
orden permanente	b8G2
order #	G@>_
order _ #	f;8E
order _ by	8@eG
order _ cancell	Le>=
order _ disregard	aIN8
order _ place	WGO=
order _ set	ENf;
order _ that	?LaE
order _ to	L;a>
order _ ¤	G@ZL
order can	LIa>
order cancell	E]W7
order cover	PH=W
order for	=IaO
order in	WGO?
order in place	WGO=
order is	UF];
order number	CG=c
order or	DL>c
order receiv	eFO2
order receiv #	kI85
order so	?LaE
order so that	?LaE
order total	IB>c
order total ¤	IB>c
order was	CcK9
order was cancell	Le>=
ordinaria	:A:p
ordinarie	:;T[
ordine	BeBP
ordine annullato	9cAE
ordine disdetto	=bCE
ordine permanente	YCa0
ordnungsamt	DBEa
ordre	Z6NI
ordre _ couvre	fJ:=
ordre _ domiciliation	]IO6
ordre _ enregistré	RES>
ordre _ ne	@Hb@
ordre de domiciliation	]IO6
ordre permanent	U=W@
ordre permanent couvre	fJ:=
ordre permanent enregistré	RES>
ordre permanent ne	@Hb@
ordur	?FFc
ore	-O?m
ore #	9A6s
ore _ #	EECa
ore di	3aW5
oreste	>AAe
orf	H@G[
orf beitrag	H@G[
original	/7rC
original _ #	;^5S
original _ of	H3j>
original _ offen	KFb<
original _ unpaid	KH^@
original noch	H@d;
original noch offen	KFb<
original wurde	@8k3
origineel	;9m6
origineel _ nog	IKb<
origineel staat	IKb<
origineel staat nog	IKb<
ornella	B?Bf
ort	K;^F
orthodontic	Z55Y
ortodoncia	e_>5
ortodoncia _ #	f>6B
ortodoncia cuota	f>6B
ortodoncia cuota #	f>6B
os	Lh<2
ostheim	?>Bd
otal	DFDa
other	C;Pa
other _ #	9KMc
other _ insurer	bGB=
other driver's	bGB=
other driver's insurer	bGB=
other side	ZMQ?
other ¤	9LNc
other ¤ #	9LNc
otherwise	MC3d
otherwise we'll	WH@Q
otra	=QKT
otra factura	DaAC
otra mitad	=IbC
otra vez	YIY;
otro	>m<L
otro #	=D]Q
otro conductor	WCT:
ottobre	A4Ra
ottobre #	;<9k
ottobre :	UIY1
ou	"9Ui
ou _ chèque	>MUQ
ou _ en	HN?a
ou _ espèc	CK7f
ou _ la	BGd>
ou _ prélèvement	DNf8
ou _ sepa	@KOV
ou chèque	5JaT
ou de	HLc?
ou en	<EGa
ou en espèc	CK7f
ou espèc	IM7g
ou par	7IO]
ou par chèque	>MUQ
ou par prélèvement	HN_>
ou tip	<IZO
ou tip sepa	@KOV
ou virement	4JR[
oublie	@d@A
oubliez	;:dE
oud	5_b3
oud papier	?a<H
oude	%-fS
ouder	G=]O
ouderbijdrage	aBM8
ouderbijdrage voor	aFJ5
oui	h@9F
our	-Y^Q
our _ :	@C@f
our _ account	SK@U
our _ debit	>JVT
our _ for	9ZTI
our _ forma	MEa@
our _ in	]F:S
our _ is	CBg=
our _ of	LUh/
our _ show	?BQY
our account	>RBa
our automat line	NOd<
our bank	BIBc
our bill	[aR-
our client	N@3f
our cost	UI@V
our direct	>JVT
our direct debit	>JVT
our estimate	D;h<
our estimate of	D;h<
our favour	ACh9
our fee	EJ?b
our invoice	AMaA
our letter	Ja?O
our letter of	M]@H
our office	IE@a
our previou	L@aD
our pro	MEa@
our pro forma	MEa@
our record	=BPZ
our ref	BGDa
our ref :	BGDa
our request	<G]H
our request for	<G]H
our solicitor	JLc<
ours	CF<c
out	^N/V
out #	Y>8M
out _ #	I<?^
out _ the	^?3Q
out _ your	q@?4
out and	FKFa
out charge	D[X8
out for	>ILa
out in	FB?b
out of	u:4:
out of the	dE;E
out of your	wE@+
out on	3a<X
out on #	5HJl
out on the	>KL^
out the	A@_I
out to	>A@e
outside	BI@f
outstand	a+NH
outstand :	XBa9
outstand : ¤	"Dp=
outstand _ #	9N@h
outstand _ this	_;S:
outstand _ your	QLT;
outstand _ ¤	"Dp=
outstand nil	h?5?
outstand on	c?9G
outstand on this	d@;C
outstand ¤	gB5T
ouvert	?<1s
ouvré	aH;O
ove	DD@a
over #	9]9a
over _ factuur	<=[U
over _ het	ELc>
over _ jaar	Da8S
over _ maken	Y?IT
over _ month	DH<e
over _ year	@MXQ
over de	CH;g
over deze	=<]O
over deze factuur	>=aI
over het	N>TT
over te maken	Y?IT
over the	@GK[
over to	SK>X
overblijven	T7^5
overblijven _ :	RHY4
overblijven oktober	RHY4
overblijven oktober :	RHY4
overboek	N8f6
overboek _ machtig	BKdD
overboek bij	@Mg9
overboek geen	?IgA
overboek geen machtig	BKdD
overboek in	=Dc@
overdue	#EaS
overdue :	@F9g
overdue account	JI?]
overdue amount	?DaC
overgemaakt	]5Z?
overige	=Ai7
overleaf	:;_L
overmaken :	]N=Y
overmaken ?	@HaK
overmaken _ de	EL?b
overmaken _ machtig	CLcA
overmaken geen	@Lc=
overmaken geen machtig	CLcA
overnight	aIAE
overpayment	G>G^
overschrijv	>7bJ
overschrijv _ #	XDN=
overschrijv van	XDN=
overschrijv van #	XDN=
overschrijven	a9N*
overschrijvingsformulier	ZCQ2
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
owe _ ¤	'IgN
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
owen	DB>c
owes	d[26
owing	RH2h
owing :	M;PU
owing : nil	T=Y1
owing _ nil	T=Y1
owing _ zero	kC95
owing ¤	kC8;
owing ¤ zero	kC95
own	S=YF
own card	aICA
owner	B9VZ
owner :	@DaG
owner _ pay	VMU=
owner to pay	VMU=
oxxo	hH3O
oyelaran	DCHb
ozb	??WT
où	??XV
p	G:@i
p a	=?P[
pac	n2Y"
pac _ el	KJaF
pac _ por	;;eB
pac _ se	bF??
pac activo	bC@?
pac no	aBT:
pac rechazado	;;eB
pac rechazado por	;;eB
pacchetto	[@R@
pacchetto _ #	aDS=
pacchetto da	aDS=
pacchetto da #	aDS=
pace	:VVI
pacht	X>CU
paciente	2C[W
paciente :	;:5n
pack	,5Rb
pack #	>C@b
pack :	;Bc>
package	W=k*
padr	XK=T
padre	S;_?
pads	A@@e
pag	d72A
pag #	Z==J
pag # #	Z==J
pag :	aA:B
pag _ #	Z==J
paga	t5G1
paga :	lI::
paga _ #	VFa8
paga _ a	eI8P
paga _ deposito	5OiN
paga _ empresa	gD<:
paga _ fattura	9Hh9
paga _ il	6@Wa
paga _ l'assicurazione	bL@@
paga _ la	k.O(
paga _ le	?CaP
paga _ licencia	XFP>
paga _ luz	;Nj4
paga _ mano	@JbC
paga _ mese	3Jn>
paga _ mitad	ANaI
paga _ mutua	dN?@
paga _ su	hJ=6
paga _ transferencia	]L=U
paga a	M;C]
paga alla	@@f;
paga comunque	;In4
paga con	9@iE
paga direttamente	aNEE
paga el	D@[P
paga en	.EnB
paga en mano	@JbC
paga entro	?Ge@
paga entro il	BL1o
paga esta	cJ>B
paga este	q=3.
paga il	MEb.
paga il deposito	5OiN
paga in	e=D+
paga la	k9K-
paga la luz	;Nj4
paga la mitad	ANaI
paga la mutua	dN?@
paga nada	iG4F
paga non	9KN[
paga ogni	6Ik8
paga più	7?m9
paga por	gJ8K
paga por transferencia	]L=U
paga solo	;MeC
paga su	aJG8
paga tu	eDB:
paga tu licencia	XFP>
paga tutto	hH<8
paga ¤	eN5M
paga ¤ #	eN5M
pagabile	*Uo3
pagabile _ al	AE<f
pagabile _ contanti	<Cc?
pagabile entro	?7^H
pagabile fino	AE<f
pagabile fino al	AE<f
pagabile in	<Cc?
pagabile in contanti	<Cc?
pagada	X5[?
pagada #	3HaY
pagada # de	?J[S
pagada # ¤	ALb?
pagada _ #	NH:V
pagada _ de	?J[S
pagada _ su	aIE?
pagada _ ¤	ALb?
pagada el	_H:F
pagada el #	_H:F
pagadera	-<t-
pagadera _ #	-<t-
pagadera el	-<t-
pagadera el #	-<t-
pagado	e6LB
pagado #	>J[Z
pagado # ¤	NL_2
pagado :	iG<1
pagado _ #	4KLj
pagado _ bizum	hKC9
pagado _ de	+Fu1
pagado _ efectivo	fM@;
pagado _ este	OEe*
pagado _ la	YB4W
pagado _ tarjeta	gL;B
pagado _ ¤	eFI*
pagado con	kL;<
pagado con tarjeta	gL;B
pagado el	:DSa
pagado el #	=N=f
pagado en	nJ65
pagado en efectivo	fM@;
pagado la	cI=J
pagado no	gJ:H
pagado por	wA0)
pagado por bizum	cKC>
pagado por la	eE>B
pagamenti	?;]N
pagamenti _ bollette	JMb<
pagamenti _ in	fG@9
pagamenti _ sono	2IaR
pagamenti _ zero	0BpA
pagamenti delle	JMb<
pagamenti delle bollette	JMb<
pagamenti non	3Jj?
pagamenti non sono	3Jj?
pagamenti sono	fG@9
pagamenti sono in	fG@9
pagamenti ¤	0BpA
pagamenti ¤ zero	0BpA
pagamento	U<ZB
pagamento : #	RO:b
pagamento : addebito	qM4<
pagamento : bollettino	.H^O
pagamento : bonifico	%FaW
pagamento : contanti	aFO8
pagamento : domiciliazione	cN:G
pagamento : mp	TLT>
pagamento : paypal	[JM2
pagamento : rid	qK/;
pagamento : sdd	aEF4
pagamento _ #	=Q;l
pagamento _ :	eE@H
pagamento _ addebito	qM3=
pagamento _ bollettino	.H^O
pagamento _ bonifico	%FaW
pagamento _ carta	UET6
pagamento _ ci	aI?U
pagamento _ con	cM?@
pagamento _ contanti	aFO8
pagamento _ domiciliazione	cN:G
pagamento _ il	;MdB
pagamento _ in	bJ>A
pagamento _ la	_N:X
pagamento _ mp	TLT>
pagamento _ paypal	[JM2
pagamento _ polizza	HAl1
pagamento _ questa	b@I0
pagamento _ ricevuto	pE13
pagamento _ rid	sI-7
pagamento _ riuscito	BKaE
pagamento _ sdd	aEE4
pagamento _ è	EV@Z
pagamento a	Z@;a
pagamento a #	=K1q
pagamento avvenuto	1ElC
pagamento con	UEV3
pagamento con carta	UET6
pagamento contestuale	aJ?B
pagamento contestuale in	aJ?B
pagamento del	6Wi2
pagamento del #	8Yc7
pagamento della	8Gm7
pagamento di	d=U,
pagamento di questa	b@I0
pagamento entro	<K=g
pagamento già	nE7/
pagamento in	C@dB
pagamento la	@<_K
pagamento la polizza	HAl1
pagamento n	CE:e
pagamento n #	CE:e
pagamento non	8PaD
pagamento non riuscito	BKaE
pagamento paypal	Z>U;
pagamento registrato	DKg8
pagamento registrato :	DKg8
pagamento ricevuto	9<q"
pagamento richiesto	gF-A
pagamento ¤	eL7L
pagamento è	6VIc
pagan	L8^I
pagando	/AVa
pagando entro	NI.q
pagano	;HRV
pagante	_9a+
pagante :	N;a5
pagante : il	G<e7
pagante _ il	G<e7
pagar #	46gL
pagar # ¤	46gL
pagar :	H_8N
pagar : #	6<N^
pagar : ninguno	Gf2/
pagar _ #	%5fT
pagar _ bizum	BG*r
pagar _ caja	EHc7
pagar _ cualquier	MM=b
pagar _ del	;AJ]
pagar _ factura	ABcC
pagar _ mes	^EM6
pagar _ ninguno	Gf2/
pagar _ tarjeta	<DZL
pagar _ teléfono	CHa@
pagar _ ventanilla	fC;E
pagar _ zero	uF..
pagar _ ¤	X5ZC
pagar _ último	EFb?
pagar ante	;COY
pagar ante del	<EWR
pagar con	<DUR
pagar con tarjeta	<DZL
pagar el	EFb?
pagar el último	EFb?
pagar en caja	EHc7
pagar en cualquier	MM=b
pagar en ventanilla	fC;E
pagar este	[>W3
pagar este mes	^EM6
pagar hasta	GNCc
pagar la	7Ks1
pagar por	N>PR
pagar por bizum	BG*r
pagar por el	]GJ9
pagar por teléfono	CHa@
pagar tras	TGS<
pagar zero	uF2,
pagar zero ¤	sG4,
pagar ¤	b;O8
pagar ¤ #	.>lE
pagar ¤ zero	uF..
pagare #	6BSX
pagare # ¤	6BUU
pagare :	(?x4
pagare : #	4Hs1
pagare : ¤	6Cy"
pagare _ #	"@|>
pagare _ banca	NN<c
pagare _ bonifico	DIaB
pagare _ contanti	AKm0
pagare _ di	?JJ^
pagare _ euro	_N>V
pagare _ il	?GXQ
pagare _ la	GLf:
pagare _ posta	LM<d
pagare _ segreteria	@HD_
pagare _ zero	~G"<
pagare _ ¤	[<W:
pagare al	aDAJ
pagare alla	?MaD
pagare con	1EnA
pagare con bonifico	DIaB
pagare con il	AKm0
pagare entro	CF=i
pagare in	0BWa
pagare in banca	NN<c
pagare in contanti	AKm0
pagare in segreteria	@HD_
pagare la	FTd6
pagare le	CKe=
pagare questo	oK0H
pagare zero	~C#+
pagare zero ¤	rG/6
pagare ¤	fB=O
pagare ¤ #	"AjU
pagare ¤ zero	~G"<
pagarla	2Rl%
pagarla usted	IKa=
pagarlo	.WcG
pagarse	@Cr.
pagará	bC@?
pagaré	0Bs.
pagaré _ #	9Lh;
pagata #	:GOe
pagata :	j?/[
pagata _ #	=?Qc
pagata _ comune	I>_E
pagata _ di	K?a1
pagata _ il	_?HC
pagata _ non	RK:^
pagata con	^HP5
pagata con il	RIW:
pagata il	C?Q]
pagata il #	<@Wa
pagate #	QKW:
pagate # su	QKW:
pagate _ su	QKW:
pagati	,KYZ
pagato	l4O1
pagato #	@KaB
pagato # :	BLa<
pagato _ :	UJ^/
pagato _ carta	jD2I
pagato _ cassa	WL]6
pagato _ contanti	RLR@
pagato _ fattura	ZIM2
pagato _ parte	=MWV
pagato _ sportello	aFH4
pagato _ tenga	HLaC
pagato a	>LRZ
pagato alla	cIN5
pagato alla cassa	WL]6
pagato allo	aFH4
pagato allo sportello	aFH4
pagato con	nE2C
pagato con carta	jD2I
pagato consideri	@@j<
pagato dal	eK?<
pagato in	eE?;
pagato in contanti	RLR@
pagato non	HLaC
pagato non tenga	HLaC
pagato questa	ZIM2
pagato questa fattura	ZIM2
page	8=;r
page #	<CCn
page # #	FHKa
page # of	DHGa
page _ #	FHKa
page _ of	DHGa
paghi	'KeO
paghi _ bolletta	A^K<
paghi _ carta	BIbA
paghi _ con	?LIa
paghi _ il	@BOW
paghi _ questa	HEaB
paghi con	<GP[
paghi con carta	BIbA
paghi entro	B?e=
paghi entro il	FBaC
paghi questa	?]R0
paghi questa bolletta	A^K<
paghi solo	HEaB
paghi solo questa	HEaB
paghiamo noi	UIW=
pagina	=GCf
pagina #	AIKd
pagina # di	AIKd
pagina _ di	AIKd
pago	N>TR
pago !	bNH9
pago #	TG5f
pago :	aCX<
pago : adeudo	hN7E
pago : del	ENCb
pago : domiciliación	jM5A
pago : en	QFa*
pago : giro	fN;@
pago : paypal	UJR4
pago : recibo	nM48
pago : tarjeta	eO8R
pago : transferencia	"AfT
pago : ventanilla	;Jh8
pago ?	KMa<
pago _ #	RG8c
pago _ :	-GeM
pago _ adeudo	hN7E
pago _ con	gL6K
pago _ contado	RKb5
pago _ cuenta	DLe=
pago _ de	~2"A
pago _ del	7CVY
pago _ domiciliación	jM5A
pago _ domiciliado	NA]?
pago _ débito	n<4A
pago _ efectivo	:LVY
pago _ el	bDAL
pago _ en	SAX?
pago _ esta	_BL3
pago _ giro	fN;@
pago _ le	;dQ3
pago _ los	OFh4
pago _ paypal	UJR4
pago _ recibo	jFC3
pago _ su	6Mq1
pago _ tiene	CJaA
pago _ transferencia	"@hU
pago _ un	OOi6
pago _ ventanilla	2Jo5
pago _ ya	>Ii5
pago _ zero	;LgF
pago _ ¤	aB7W
pago a cuenta	DLe=
pago anterior	@M:f
pago automático	_5R"
pago automático con	iM7B
pago de	I8WS
pago de #	aO:Z
pago de esta	_BL3
pago de los	OF]?
pago de su	8Mo3
pago de ¤	9NDe
pago del	0CcZ
pago del #	3JZa
pago del recibo	EEa@
pago domiciliado	eF;E
pago domiciliado en	_O?I
pago en efectivo	CMh0
pago fraccionado	5KdR
pago gracia	RFZ8
pago gracia :	6Il4
pago hecho	9Gp5
pago hecho despué	GNf9
pago mínimo	>>@e
pago no	Q;QP
pago no tiene	CJaA
pago oportuno	?F;d
pago por	[:PR
pago por transferencia	?KaK
pago que	>J_M
pago recibido	0Kr;
pago recibido :	=Ng;
pago recibido zero	;LgF
pago se	^K<Y
pago sin	D^?S
pago tardío	1?_Z
pago tendrá	OOi6
pago tendrá un	OOi6
pago total	YBU9
pago total de	eG>>
pago y	H^_3
pago zero	uL+C
pago zero ¤	uL+C
pagopa	R2NV
pagopa #	EGJa
pagopa # #	EGJa
pagopa :	^AQ-
pagopa : zahlung	aBH7
pagopa _ #	EGJa
pagopa _ zahlung	aBH7
pagopa allegato	@CaO
pague	5R^L
pague _ bizum	AGi5
pague _ cualquier	GK?a
pague _ el	8Jm8
pague _ este	?:iE
pague _ factura	A]O;
pague _ presente	=Gk;
pague _ tarjeta	;JaI
pague _ tienda	=K]P
pague ante	A>]K
pague con	3?aQ
pague con tarjeta	;JaI
pague en cualquier	GK?a
pague en el	9Jn5
pague en tienda	=K]P
pague esta	8^V6
pague esta factura	@]O;
pague este	bE;G
pague la	?JdE
pague la presente	?JdF
pague por	AGi5
pague por bizum	AGi5
pague usted	H@iA
pagá	7Ai<
pagó	m1?@
pagó _ #	Q>^:
pagó el	Q>^:
pagó el #	Q>^:
pagó la	UFR=
paid	?=a^
paid #	;@bV
paid # #	?EaM
paid # %	UKZ1
paid # :	/Lh@
paid # december	AOJa
paid # nd	]NU8
paid :	RK6Y
paid _ #	O@MV
paid _ %	UKZ1
paid _ :	(Jca
paid _ a	INg8
paid _ at	jN?5
paid _ bill	^6Q0
paid _ by	UK@Y
paid _ card	CF7c
paid _ cash	qM7.
paid _ credit	eL=<
paid _ december	AOJa
paid _ direct	aM;W
paid _ escrow	WMZ;
paid _ far	=GaH
paid _ for	EMaE
paid _ full	k;HA
paid _ ignore	BIo0
paid _ in	?ASR
paid _ later	LMEa
paid _ member	[CQ7
paid _ nd	]NU8
paid _ or	FMl2
paid _ part	ENa>
paid _ share	(IZY
paid _ stand	gK=:
paid _ thank	^I2G
paid _ the	eBN@
paid _ this	eJ>E
paid _ to	COd>
paid _ whole	VM?V
paid _ zero	&;iR
paid _ ¤	;KWT
paid and	aC=E
paid and the	aC=E
paid at	SA.a
paid at the	_L>H
paid balance	?MYP
paid by	hB8K
paid by #	7ELd
paid by :	AOBc
paid by direct	^N@L
paid by stand	gK=:
paid by your	YD0T
paid cheque	kJa"
paid chq	fK>8
paid chq #	fK>8
paid first	KNa=
paid for in	?ASR
paid for this	kJA-
paid from	XJU8
paid from your	<NeD
paid in	a>;R
paid in cash	qM7.
paid in full	k;HA
paid in the	fJAO
paid its	5JXR
paid its part	ENa>
paid its share	7KPY
paid on	<=Nc
paid on #	Y=AU
paid online	OM>a
paid please	EEd?
paid please ignore	BIo0
paid september	?NGa
paid september #	?NGa
paid since	KPaF
paid so	=GaH
paid so far	=GaH
paid straight	JNa<
paid thank	IM@]
paid thank you	IM@]
paid the whole	VM?V
paid their	3MaU
paid this	a0]"
paid this account	bDa*
paid this bill	^6M7
paid through	>NZ[
paid to	&BnT
paid to your	9KPa
paid up	r;@+
paid up member	[CQ7
paid us	<Ln2
paid when	aJW;
paid when you	]JY9
paid with	zJJ#
paid with thank	{J2'
paid within	JJe<
paid within #	JJb?
paid yet	BCk5
paid you	AI;e
paid ¤	)=Vc
paid ¤ zero	&;iR
paie	n6M#
paie _ carrossier	aFF=
paie _ mars	fH><
paie _ taxe	FMc?
paie ce	RAZ;
paie cette	kJ4<
paie de	fF<A
paie de mars	fH><
paie directement	hG8>
paie le	aFF=
paie le carrossier	aFF=
paie vos	FMc?
paie vos taxe	FMc?
paiement :	aB/^
paiement : #	DM>c
paiement : chèque	?KaK
paiement : néant	jF1D
paiement : paypal	TGT6
paiement : prélèvement	rM22
paiement _ #	9UTP
paiement _ :	OCAc
paiement _ aprè	EJa=
paiement _ avant	=N^J
paiement _ carte	O@PP
paiement _ cette	aIEA
paiement _ chèque	?KaK
paiement _ dans	aM:H
paiement _ de	cB/a
paiement _ demandé	BaAA
paiement _ la	>@f>
paiement _ le	8FNd
paiement _ néant	jF1D
paiement _ paypal	TGT6
paiement _ proximité	AJg8
paiement _ prélèvement	eLH0
paiement _ votre	4Lo4
paiement _ zero	7HjC
paiement _ à	P=b3
paiement accepté	sG(5
paiement anticipé	??J]
paiement attendu	hF8B
paiement carte	XLM?
paiement de	79lA
paiement de #	EN<d
paiement de la	@?j4
paiement de proximité	AJg8
paiement de votre	4Lo4
paiement en	Z>Z9
paiement en #	PCa9
paiement en ligne	aEK@
paiement enregistré	JK]@
paiement enregistré aprè	JK]@
paiement et	_4W9
paiement n'est	V_7=
paiement n'est demandé	BaAA
paiement ne	HJd<
paiement par	P?JT
paiement par carte	O@PP
paiement paypal	aG^4
paiement préautorisé	PF[<
paiement reçu	4@[]
paiement reçu :	UGQ=
paiement reçu le	8ITa
paiement reçu zero	7HjC
paiement à	<LcC
paient	BIi5
palermo	=EHf
palestra	P?B[
panadería	BCAb
panier	bFBA
paolo	[?;Z
papa	a8c,
papa _ léo	aIN7
papa de	aIN7
papa de léo	aIN7
papa's	]EW=
papel	5f*N
paper	0:Od
paperles bill	JMa?
papier	:N6f
papier _ ¤	ZKa7
par	[TP4
par #	_HM5
par _ #	ZDe/
par _ :	:Yh5
par _ acompte	dH>A
par _ assurance	IC;^
par _ assureur	SJ8]
par _ au	bL8R
par _ avant	CI?b
par _ bancaire	_ET;
par _ banque	"CWg
par _ caisse	^@W4
par _ contrat	_?X6
par _ cse	pM<2
par _ de	B_?M
par _ du	ElI6
par _ effectué	bG?B
par _ employeur	XCO8
par _ facture	>l8L
par _ famille	;FVR
par _ le	hF9?
par _ les	<GZO
par _ locataire	BKaH
par _ mairie	i@>7
par _ maison	D_F=
par _ merci	H[Y4
par _ même	@Ff;
par _ n	Yi70
par _ ou	7I?i
par _ parent	XD=Y
par _ patient	@Bf;
par _ possible	=Ki1
par _ société	WHR4
par _ soin	=9TZ
par _ sur	fB7N
par _ total	9_TA
par _ vous	IaO<
par avoir	7cCG
par bancontact	eDB9
par carte #	HHb9
par carte au	bL8R
par carte bancaire	_ET;
par carte merci	JFa6
par cb	mD8<
par cb effectué	bG?B
par cb à	aKAE
par celui	Ge;?
par celui du	Ge;?
par chèque	<@Gd
par chèque n	eG@9
par chèque ou	ELAa
par chèque à	DL.r
par compensation	f;8<
par domiciliation	iG:;
par décision	Ad==
par erreur	;t91
par erreur merci	GaED
par jour	@MFa
par l'assureur	BE@b
par l'assuré	9Dn6
par l'avoir	;j=8
par l'employeur	f<G9
par l'urssaf	DEaA
par l'état	a?DC
par la	@dAO
par la banque	9I6k
par la facture	El@1
par la famille	;FVR
par la mairie	i@>7
par la maison	D_F=
par la mutuelle	5IoZ
par la n	?bCD
par la société	WHR4
par le	^UQ"
par le locataire	BKaH
par le patient	@Bf;
par les	XD=Y
par les parent	XD=Y
par lsv	aLCC
par mandat	HaEB
par nos	R:[G
par nos soin	[F9W
par prélèvement	jHS"
par prélèvement le	cM=C
par téléphone	NB]@
par virement	A<L_
par virement du	R=Y9
par vos	'<gX
par vos soin	1<ZX
par votre	_?KE
par votre acompte	dH>A
par votre assurance	IC;^
par votre assureur	SJ8]
par votre banque	%DjR
par votre carte	TMY?
par votre employeur	sB,9
par votre mutuelle	nJ;A
par vous	*=lR
para	2X]H
para _ #	OB8c
para _ al	?KaL
para _ archivo	@dG9
para _ banco	:3[O
para _ cliente	BH_=
para _ con	BAbG
para _ contribuyente	G>b?
para _ de	F6n8
para _ el	=@h@
para _ en	^B7_
para _ entidad	>6UR
para _ factura	aBU9
para _ la	AD@d
para _ pago	TRM@
para _ piso	VAT7
para _ por	?Cr-
para _ recibo	59V[
para _ reembolso	IIe<
para _ repartidor	<BfA
para _ se	;IeF
para archivo	Go(A
para archivo no	IaCD
para cualquier	7=]P
para domiciliar	CIaE
para efectuar	EHj3
para el #	?D>e
para el banco	:3[O
para el cliente	BH_=
para el contribuyente	G>b?
para el reembolso	IIe<
para el repartidor	<BfA
para esta	aBU9
para esta factura	aBU9
para este	5:aT
para la entidad	>6UR
para los	8h0G
para no	@CD_
para pagar	VPV>
para pagar en	aEAK
para que	.aMP
para socio	>De>
para su	B]X)
para su archivo	AaK:
para su piso	VAT7
para ti	XFP>
paramaribo	>CDc
parcel	9?=m
parcel #	BHLe
parcel # #	BHLe
parcel _ #	<DHk
parcela	<HBg
parcella	>Gf:
parcial	+"y@
parcial aplicada	I?bF
parcialmente	KHa>
pareggiato	[<^6
parent	Y.KY
parent _ le	AId<
parent account	eAA9
parent's	]BS<
parentpay	UG^9
parentpay balance	VG_8
pari	a>FE
pari a	YFS?
parish	M=>e
parish of	FEFa
park	B0?m
park #	?JIa
park # #	@OLb
park _ #	?MDe
park _ a	BHDa
park charge	@C>b
park permit	aKH=
parkeerbelast	8X:O
parken	5=^T
parkeren	F8YU
parkschein	F?>d
parque	EFCa
part	21i]
part #	F?1r
part :	J;S^
part ;	FNa>
part ; the	FNa>
part _ déduite	AMg9
part _ la	<GWU
part _ premium	KJ[?
part _ prise	@GRS
part _ the	@HVQ
part _ this	,EjN
part _ your	B<fC
part _ zero	cBG4
part _ ¤	<Mg;
part _ à	@O^H
part b premium	KJ[?
part de	BHf8
part de la	BJb>
part directement	TNW;
part for	D;g>
part for your	D;g>
part la	ZJ>X
part mutuelle	Y@Y6
part mutuelle #	gDG/
part mutuelle zero	9FgA
part non	@GRS
part non prise	@GRS
part of	,EjN
part of this	,EjN
part paid	9Om3
part patient #	BJe;
part à	4IQX
part à la	>KMY
part à votre	>MUP
parte	L:x%
parte _ #	aK:Q
parte _ conservare	==h<
parte _ la	3Eo<
parte _ solo	gK9C
parte _ su	F8d@
parte da	g4W/
parte da conservare	==h<
parte da solo	gK9C
parte de	0Et6
parte de la	3Eo<
parte del	CHd@
parte il	^MJ>
parte para	F8d@
parte para su	F8d@
partenza	;dI<
parti	9Z9a
partial	9Cd@
participación	_@DG
participación #	HGHa
participación # %	HGHa
participación _ %	HGHa
participación _ beneficio	aFH<
participación en	aFH<
participación en beneficio	aFH<
participation	j75N
particulière	>:PY
partie	9Ps'
partie _ conserver	?5m6
partie adverse	Z=QG
partie de	8>i:
partie des	ELaA
partie à	;We.
partie à conserver	?5m6
partiel	19y8
partiel _ #	AKm4
partiel _ il	FKd9
partiel _ à	>NcC
partiel de	BAAd
partiel reste	:Lm5
partiel reste à	>NcC
partiel reçu	ADn-
partielle	46kC
partir _ #	Xa)N
partir _ día	gO:G
partir _ próximo	5Kh?
partir de	AERa
partir del #	HH=b
partir del día	gO:G
partir del próximo	5Kh?
partir du	[^/D
partir du #	]_1B
partirà	=JPY
partirà dalla	=JPY
partita	]@AK
partita iva	?EGe
partner	:K>d
party	N:OV
party _ #	@CBe
party _ :	UBZ2
party payer	UBZ2
party payer :	UBZ2
parvenir	>HPa
parvenir le	CK>e
parvenu	X>W9
parviendra	BZ>[
parviendra sous	C[?X
parzelle	:>Bk
parzelle #	:>Cj
parziale	'0~4
parziale _ da	FJaH
parziale _ ¤	DCaF
parziale residuo	DCaD
pas	@J[Q
pas _ au	HCe;
pas _ cette	C5l8
pas _ chèque	jBA3
pas _ ci	Gg;:
pas _ compte	;aT@
pas _ de	S^U*
pas _ demande	Kk2E
pas _ domiciliation	X@QI
pas _ en	G^a:
pas _ facture	Gx-,
pas _ het	KMd<
pas _ jour	CFc?
pas _ la	DEDa
pas _ le	U;3j
pas _ les	@dL2
pas _ lieu	9fAB
pas _ merci	GJe@
pas _ ne	II@^
pas _ paiement	A=[N
pas _ par	:Cj7
pas _ payer	E]U4
pas _ pour	9a5a
pas _ prélever	KIf<
pas _ prélèvement	EEb:
pas _ retenue	4D[T
pas _ tenir	Ge;P
pas _ tier	7Ai;
pas _ virement	eK=D
pas _ vous	M>f<
pas _ être	;Hm7
pas ce	5@aN
pas celle	Gg;:
pas celle ci	Gg;:
pas cette	39p2
pas compri	LLd:
pas compri dans	LLd:
pas compte	CaO>
pas compte de	EeE8
pas d'escompte pour	JF;b
pas de	^.JP
pas de chèque	qC/>
pas de payer	MHc;
pas de prélèvement	;Fe:
pas de retenue	9ESX
pas de tier	;Gd?
pas de virement	eK=D
pas demande	Lh6C
pas demande de	Lh6C
pas en	=_GP
pas en tenir	Ge;P
pas encore de	JKd;
pas encore en	NNa@
pas envoyer	fF;B
pas envoyer de	fF;B
pas eu	9fAB
pas eu lieu	9fAB
pas facture	Ju3*
pas l'amende	HAj5
pas l'obligation	KFb<
pas l'obligation de	KFb<
pas la	BQc7
pas le	@Al/
pas lieu	J_@E
pas lieu les	J_@E
pas passée	LKf:
pas payer	aTE(
pas prélevé	@GbD
pas prélevée	@CaH
pas pu	7<eI
pas pu prélever	KIf<
pas pu être	;Hm7
pas quittance	>7_W
pas régler	Cj:?
pas réglé	B>ZO
pas soldé	9@aV
pas sur	=BYR
pas tenir	;aT@
pas tenir compte	;aT@
pas un	]A=[
pas une demande	Ll49
pas une facture	Gx-,
pas utiliser	_^63
pas utiliser le	cE>@
pas utiliser pour	8fC:
pas vanaf	ILa?
pas à	@Od2
pas à jour	CFc?
pas été	4B[Q
pas être	@Jf<
pasa	Y<TK
pasa _ el	^HY.
pasa a	<GeF
pasa por	^HY.
pasa por el	^HY.
pasada	a?>L
pasado	68aQ
pasado #	J>XN
pasado # días	L>^F
pasado _ días	I<h:
pasado el	EE.k
pasamo	WE@U
pasamo _ cuota	YIR?
pasamo _ el	aJD@
pasamo la	YIR?
pasamo la cuota	YIR?
pasamo por	aJD@
pasamo por el	aJD@
pasar	M=Da
pasar _ recibo	=DH_
pasar el recibo	=DH_
pasaremo	~8)5
pasaremo _ recibo	nC<4
pasaremo _ su	lC97
pasaremo el	oC;4
pasaremo el recibo	nC<4
pasaremo la	dCG@
pasará	]@HI
pasará _ cobro	eK?=
pasará _ el	Y@[8
pasará al	WJ=R
pasará al cobro	eK?=
pasará por	Y@[8
pasará por el	Y@[8
pase	M@b=
pase por	NAb9
pasivo	BABc
paso	?;Sa
paso _ el	QKa>
paso por el	QKa>
pass	b8AL
pass _ on	aOO@
pass _ the	YD>R
pass to the	:HDb
pass'sport	a?R=
pass'sport _ solde	X@V@
pass'sport déduit	X@V@
pass'sport déduit solde	X@V@
passa	b5*b
passage	M9TT
passage en	aDW:
passare	_K:]
passata	b;X-
passato	a@=Y
passe	dCFG
passe votre	cGB;
passen	>DcA
passen _ ihn	KLe:
passen sie ihn	KLe:
passer	?FM]
passer au	BJc;
passera	aJ?O
passera _ #	aJ?O
passez	5AaM
passez _ prélèvement	>JXQ
passez au	8G^N
passez au prélèvement	>JXQ
passi	6AfL
passé	S>9b
passé _ date	OH=_
passé _ délai	GHBa
passé ce	FG?c
passé ce délai	GHBa
passé cette	EEAa
passé la	JMAa
passée	.oF3
passée _ #	<e?=
passée le	<e?=
passée le #	<e?=
past	"5^S
past _ ¤	"=pM
past due	"5^R
past due ¤	"=pM
pasti	T:KT
pasti _ dal	cFA>
pasti scalati	cFA>
pasti scalati dal	cFA>
pasto	>DKc
pasó	QKd;
pat	^?OE
patente	DEGa
patient	L>WT
patient #	6Jo2
patient # ¤	6Jo2
patient :	&?Ol
patient : #	3Is;
patient _ #	1FpA
patient _ :	.Fu0
patient _ pay	gFC8
patient _ ¤	a>V0
patient account	@EAc
patient aprè	<Kf@
patient balance	9?Pa
patient responsibility	X:TB
patient responsibility :	4Gn6
patient responsibility ¤	b@F=
patient statement	?D?e
patient to	gFC8
patient to pay	gFC8
patient zero	gIF/
patiente	XD=]
patientenabrechnung	@:Bg
patientennummer	?F[L
patientin	DDGb
patiënt :	%<kL
patiënt : ¤	CLd;
patiënt _ #	"G~.
patiënt _ ¤	CLd;
patiënt ¤	SHU<
patiënt ¤ #	"Hx=
patiëntenfactuur	B?Dc
patrocinio _ spese	VEX<
patrocinio a	VEX<
patrocinio a spese	VEX<
patron	@BCd
patrón	aHG6
pauline	f>9A
pauschal	?<Af
pavan	A;Cc
paws	@BDd
pay #	)G"~
pay :	Z?MJ
pay : #	FO@a
pay : direct	ONd7
pay : ¤	"Cz?
pay _ :	[E<U
pay _ ?	MN8g
pay _ account	SH@X
pay _ amount	@BaK
pay _ and	>Ii9
pay _ at	9Mh@
pay _ banker's	aIN8
pay _ bill	0PdH
pay _ bpay	aL>Q
pay _ by	:HVU
pay _ cash	7=Y]
pay _ charge	5Dl:
pay _ direct	IGn.
pay _ february	?MJc
pay _ first	ALaE
pay _ full	<E]N
pay _ in	SK@]
pay _ invoice	LI[8
pay _ month	fM:E
pay _ monthly	bNF:
pay _ off	9GdH
pay _ on	kJ67
pay _ one	@QUN
pay _ overleaf	@;c@
pay _ part	BGEa
pay _ penalty	FaQ?
pay _ phone	?Mg9
pay _ quarter	Y1Y:
pay _ this	Ca0Z
pay _ time	aDCL
pay _ way	CMe>
pay _ you	:FO[
pay _ your	EK4k
pay _ zero	~B"'
pay _ ¤	"BmJ
pay a	@GTV
pay after	FO=d
pay another	CMe>
pay another way	CMe>
pay at	8FZO
pay at the	7HUR
pay before	CJ9j
pay before #	GMDc
pay by	OEg<
pay by :	<L;l
pay by banker's	aIN8
pay by bpay	aL>Q
pay by direct	JGg5
pay by phone	?Mg9
pay by the	KNb>
pay direct	]4V6
pay each	VH:^
pay for the	aFY5
pay in	+:Rb
pay in full	?FYP
pay in the	?Kb@
pay it	@bJS
pay method	aFH:
pay method :	aFH:
pay monthly	;LVZ
pay of	iMJ8
pay of #	iMJ8
pay off	J?aD
pay off the	cN;M
pay on	Gg/M
pay on this	SZ5O
pay online	9F=l
pay or	HMDa
pay the	5EeN
pay the amount	EHe;
pay the first	JO@c
pay the penalty	NMd=
pay the ¤	HM9l
pay this	KS^;
pay this bill	7TXQ
pay this charge	5Dl:
pay this invoice	LI[8
pay this quarter	Y1Y:
pay this time	aDCL
pay today	AFe<
pay us and	HMb>
pay us first	BLd<
pay with your	IL8g
pay within	JI9i
pay within #	KJ;f
pay your bill	DLaC
pay zero	[A6[
pay ¤	iC8O
pay ¤ #	1D^a
pay ¤ zero	~B"'
payable	3;]Z
payable #	<L=i
payable :	Z==[
payable : ¤	@HNZ
payable _ #	O>DY
payable _ :	ENGa
payable _ advance	EJ?d
payable _ carte	5GSa
payable _ espèc	:Gi6
payable _ full	9;_K
payable _ policyholder	GMd<
payable _ the	AGl8
payable _ two	JN@^
payable _ virement	>L^G
payable _ zero	jK7<
payable _ ¤	@HNZ
payable at	IL>b
payable au	EL:f
payable by	NDf9
payable by policyholder	GMd<
payable by the	GIj7
payable en	7GdA
payable en espèc	:Gi6
payable in	,;l?
payable in advance	EJ?d
payable in full	9;_K
payable in two	JN@^
payable jusqu'au	-GOX
payable jusqu'au #	.ITS
payable le	aA6D
payable le #	aA6D
payable on	6KV_
payable on #	<NJg
payable par	G?UQ
payable par carte	5GSa
payable par virement	>L^G
payable to	:EUS
payable with	FNf;
payable ¤	cI1]
payable ¤ #	=M?d
payable ¤ zero	jK7<
payable à	9DCb
payant	a=X4
payant :	kI7@
payant : ihre	eN;C
payant _ ihre	eN;C
payant _ reste	IN[@
payant intégral	tF-?
payant intégral :	aO?M
payant partiel	=NdC
payant refusé	;GQX
paybill	?G=c
payer	N=TU
payer #	"ArC
payer # ¤	/Ds<
payer :	a?S1
payer : #	"BwI
payer : néant	qI.7
payer : zero	rM.G
payer _ #	"BzE
payer _ cette	_H@J
payer _ en	;NgB
payer _ la	PI[5
payer _ le	ZH<W
payer _ ligne	EKe:
payer _ mois	ZEM@
payer _ même	8Aj<
payer _ néant	qI.7
payer _ téléphone	;Lf:
payer _ virement	@Md?
payer _ vos	HNBa
payer _ votre	7FZZ
payer _ zero	zI)3
payer _ ¤	bDO8
payer au	6EaP
payer avant	aI?K
payer avant le	aI?K
payer ce	oU,/
payer du	<NdE
payer du mois	<NdE
payer en ligne	EKe:
payer par	:Fi>
payer par la	XMM<
payer par téléphone	;Lf:
payer par virement	@Md?
payer par vos	HNBa
payer pour	BJAc
payer pour le	BJAc
payer sur cette	_H@J
payer sur votre	7FZZ
payer vous	@FYR
payer vous même	@FYR
payer zero	yG';
payer zero ¤	sI.<
payer ¤	eJE4
payer à	@KdA
payer à la	AKcA
payerne	4C?j
payeur	mY9.
payez	6SZQ
payez _ celle	@_T+
payez cette	7MfL
payez par	XGS-
payez pas	?a;U
payez pas celle	Gg;:
paying	J8VQ
paying _ direct	UJ5]
paying _ november	:KTU
paying _ repairer	^GK<
paying by direct	UJ5]
paying the repairer	^GK<
paying this	aFAK
paying your	=Mj6
payment #	/EDn
payment # #	;J>j
payment :	VDe4
payment : #	>IhI
payment : cash	^JU0
payment : ¤	5JVa
payment _ account	4HPc
payment _ after	?IYN
payment _ approv	<LTX
payment _ at	UIU9
payment _ been	3Dj>
payment _ cash	^JU0
payment _ clear	aGG7
payment _ collect	aLCB
payment _ credit	DFCa
payment _ date	BJ9h
payment _ due	@WZF
payment _ full	bGE>
payment _ is	N=:a
payment _ made	JGg;
payment _ need	S]D7
payment _ one	ELaE
payment _ pay	@CaB
payment _ reach	FNFa
payment _ receiv	;Mn4
payment _ requir	i:>F
payment _ since	BMb>
payment _ the	FIj<
payment _ this	hE9I
payment _ to	<N^J
payment _ up	ZH_0
payment _ with	IIh4
payment _ you	,FaR
payment _ zero	=>g2
payment _ ¤	@@^O
payment accept	ZDV8
payment and	P<NW
payment and credit	DFCa
payment approv	r>,6
payment are	XB]8
payment are up	_IQ9
payment attract	NN>b
payment by	UG:^
payment can	5LUW
payment can be	5LVV
payment card	:L;g
payment charge	;.ZY
payment credit	6JjD
payment credit ¤	6JjD
payment declin	;ELX
payment detail	BHBa
payment due	%d-r
payment due #	/HT^
payment due :	2L3x
payment due date	BJ=e
payment fee	@Ml3
payment for	H@Cc
payment for the	=KaF
payment from	TGa?
payment from you	GHg6
payment has	S@a3
payment has been	3Dj>
payment has clear	aGG7
payment in	bGE?
payment in full	bGE>
payment is	nQ6F
payment is due	@W[E
payment is need	S]D7
payment is requir	i:>F
payment made	e?F0
payment made after	?Jf<
payment mean	WLP?
payment mean :	WLP?
payment method	M@LW
payment method :	PFc&
payment not	9Kw+
payment of	_?IJ
payment of #	jK:8
payment of ¤	L?SQ
payment on account	6IV]
payment option	@GE^
payment plan	3Bh@
payment receiv for	bNG:
payment receiv since	BMb>
payment thank	-JRY
payment thank you	-JRY
payment through	bN>E
payment to	>M>e
payment warn	LO;d
payment warn :	LO;d
payment was	GKCa
payment we	]H;N
payment will	_MN;
payment will be	_MN;
payment ¤	@AeB
payment ¤ zero	=>g2
paynow	?J=e
paypal	q8P"
paypal :	3@Jb
paypal _ #	jKK4
paypal _ il	Z>U;
paypal abgebucht	eL8E
paypal abgeschlossen	oK0A
paypal bezahlt	hM@6
paypal complet	nI->
paypal en	/Eq6
paypal has	TJb7
paypal in	.Hq7
paypoint	@HK[
paypoint or	JN@^
payroll	b78N
payroll deduction	oAD'
pays	h9@>
pays _ #	7Mf?
pays _ charge	lK4C
pays _ clinic	SLT9
pays _ home	oF>.
pays _ taxe	DKaD
pays _ water	6Nk?
pays for	WI^9
pays the	XEV2
pays the clinic	SLT9
pays this	vB20
pays this charge	lK4C
pays us	[G:N
pays your	CKf<
pays your taxe	DKaD
pays ¤	9M_F
pays ¤ #	9M_F
payslip	BIh3
payé #	;KT]
payé # ¤	CNf:
payé :	0Ge[
payé ?	F@MZ
payé _ #	dK?>
payé _ carte	aI?F
payé _ ce	,=iJ
payé _ espèc	cLB?
payé _ l'employeur	[GP>
payé _ la	m9=2
payé _ le	4b:a
payé _ ¤	CNf:
payé en	gI:>
payé en espèc	cLB?
payé le	nJ=1
payé par	RZ0K
payé par carte	aI?F
payé par l'employeur	[GP>
payé à	Q8g%
payé à ce	0Bt1
payé à la	j<@6
payée	d0CI
payée _ #	I9aM
payée le	J9aB
payée le #	J9aB
payée par	e>?A
paziente	U2FZ
pd	r@4/
pd _ #	gB>:
pdr	@CGe
pdr #	@CGe
peaj	bD;W
pecan	EEEa
pedaggi	iA=:
pedaggio	GEm2
pedido # ¤	IEa<
pedido _ ante	Ki9@
pedido _ ¤	IEa<
pedido cancelado	Ic?B
pedido cancelado ante	LaBG
pedimo	<i6>
pedir	>cA>
pedrazzini	B?Gb
peeter	C<@f
peildatum	;EHe
peinture	:A?h
pellet	AEFc
penale	5R^7
penale _ annullamento	D:i8
penale _ cancellazione	ICaA
penale di	F8m7
penale di annullamento	I<h=
penale di cancellazione	ICaA
penale per	AQX4
penalización	H>i@
penalización _ cancelar	MFg;
penalización por	I=o7
penalización por cancelar	MFg;
penalty	8YRN
penalty _ #	C=;g
penalty _ added	FLCa
penalty _ is	?YJS
penalty and	LL?a
penalty charge is	?YJS
penalty fare	:QPP
penalty fare notice	=VRI
penalty is	CF>f
penalty is added	FLCa
penalty notice	3ae1
penalty ¤	D==f
penalty ¤ #	D==f
pend	.HmJ
pendant	45Ta
pendant _ ans	8=YP
pendant _ vacanc	AE@a
pendant cinq	<@MZ
pendant cinq ans	<@MZ
pendant les	AE@a
pendant les vacanc	AE@a
pendient	fX<5
pendiente	L=]G
pendiente #	"=bU
pendiente # ¤	)EeM
pendiente :	Y4[6
pendiente : #	";pA
pendiente _ #	"3kH
pendiente _ cobro	V*a%
pendiente _ factura	>HbA
pendiente _ pago	I<f5
pendiente _ ¤	v=2A
pendiente de	SUa*
pendiente de cobro	V*a%
pendiente de factura	>HbA
pendiente de pago	I<f5
pendiente el	D=g<
pendiente zero	~?"5
pendiente zero ¤	~?"5
penney	JKKa
penningmeester	I7Ja
penningmeester _ de	]H@O
pensa	eCF4
pensa _ banca	aEI9
pensa la	eCF4
pensa la banca	aEI9
pensez	2?u6
pensez _ prélèvement	@Le;
pensez _ à	IMaB
pensez au	@Le;
pensez au prélèvement	@Le;
pensez plus	CCk5
pensez à	7C^P
pensiamo	YJ<X
pensioen	a?O;
pension	v=::
pension :	eA9K
pension : #	bCD9
pension _ #	mB@/
pension _ de	;DdI
pension credit	L]T9
pensione	o7E0
pensione _ undici	aICA
pensione in	aICA
pensione in undici	aICA
pensione inps	]H@G
pensione non	4Gp:
pensioner	BC>e
pensionista	GFaE
pensión	d8?L
people	59]O
per #	N4Ha
per # #	7=kN
per _ #	QT-]
per _ :	MPa>
per _ allo	?JNY
per _ am	gFC;
per _ anni	>@Be
per _ anticipato	KEj7
per _ bezahlt	rJ32
per _ bolletta	3_ZF
per _ cliente	@>f7
per _ con	=J_M
per _ corriere	6?j:
per _ d	b>EC
per _ dal	Fd56
per _ del	?i89
per _ dello	^HH;
per _ di	3Q^L
per _ disguido	Hb?@
per _ e	<jE8
per _ ein	]C:Q
per _ eingezogen	dFCG
per _ erhalten	eK>;
per _ fattura	U;WP
per _ fiducia	DE1g
per _ gita	Z@>U
per _ ha	4Il<
per _ il	aT5D
per _ in	49o1
per _ la	fS35
per _ lastschrift	hI;D
per _ mail	?bM:
per _ materia	GE@_
per _ mesi	8AWS
per _ non	HbAC
per _ op	eKG=
per _ per	4Fk7
per _ proprio	E>aB
per _ r	f?7;
per _ scelto	@G=c
per _ si	HX<Y
per _ sua	AA=d
per _ suo	He:F
per _ verstuurd	<dAD
per _ voldaan	tE,7
per _ zahlen	;Ki9
per _ è	Y@9Z
per abui	Gd<A
per addebito	@J_H
per archivio	Gi5>
per averci	@G=c
per averci scelto	@G=c
per bank	X?UB
per birba	Ca@G
per chi	2FaM
per chi ha	4Il<
per cinque	>CCc
per cinque anni	>CCc
per conoscenza	kV.;
per conto	[A=X
per e	?bM:
per e mail	?bM:
per errore	>t36
per errore si	NaJ?
per gli	Ic>>
per i	6ac4
per il	@VKU
per il #	:Z%q
per il cliente	@>f7
per il corriere	6?j:
per il disguido	Hb?@
per il pagamento	En2L
per il proprio	E>aB
per il suo	He:F
per incasso	PAg0
per informazione	@bCA
per informazioni	@?^F
per insoluto	ABg8
per intero	aeB"
per iscritto	EC<b
per isee	8a=V
per kas	gE8>
per kreditkarte	WGV<
per l'addebito	<Ch6
per la	%[^M
per la fiducia	DE1g
per la gita	Z@>U
per la materia	GE@_
per la sua	AA=d
per lastschrift	aDP?
per lastschrift eingezogen	aHGI
per le	@DJ]
per legge	Cg>5
per lei	^_8@
per lo	]H<W
per lsv	eGG;
per mancanza	=Va6
per mancanza di	BaP=
per mancato	=S^0
per mancato pagamento	J8hG
per month	GL>d
per morosità	DDaA
per ogni	@D=c
per ongeluk	<cCG
per ongeluk verstuurd	=^JL
per overschrijv	V@X0
per overschrijv van	XDN=
per pagare	2Bl9
per paypal	aE/a
per pin	r<?&
per post	B=>c
per questa fattura	];TP
per questo	^>GQ
per quietanza	k)^"
per quietanza #	bBE?
per recesso	KEj7
per recesso anticipato	KEj7
per restare	HGc=
per ricordo	>fB5
per sepa	kF:?
per sepa lastschrift	hI;D
per telefono	HAe2
per twint	YG_7
per via	B^@G
per überweisung	EFg0
percentuale	8KXO
perché	V7-n
perché il	?F^O
perdere	8e7D
perdere il	<f9<
perderá	FD;d
perdita	2OBh
perdita occulta	?YR<
perdona	>iA1
perdonamo	7gL9
perdonamo _ deuda	8i@=
perdonamo la	8i@=
perdonamo la deuda	8i@=
period	AKHb
period #	ALGd
period _ the	J@aL
period of	EK@f
period so	GZQ@
periode	4=Ni
periode _ #	CLHa
periodico	=Bg?
periodieke	a8S9
periodieke _ in	=Dc@
periodieke overboek	a8S9
periodieke overboek in	=Dc@
periodo #	BKLa
periodo # #	BKLa
periodo :	>KAh
periodo _ #	<KAk
periodo _ :	@L@f
periodo voluntario	XL8Y
periodo voluntario :	ENDc
periódica	V=_3
periódica _ #	dAO4
periódica _ la	<G^M
permanencia	CCIb
permanent	b5^(
permanent _ #	]GP:
permanent _ couvre	@Hb@
permanent _ pour	RES>
permanent _ vous	a?<C
permanent couvre	fJ:=
permanent enregistré	RES>
permanent enregistré pour	RES>
permanent ne	@Hb@
permanent ne couvre	@Hb@
permanent à	.Hs0
permanente	s);4
permanente _ ci	aGB@
permiso	:HaW
permit	N73f
pero	:0aV
pero la	A4iI
perrot	B?Ed
pers	BEEd
person	<=<k
person _ #	GGAa
persona	=;UX
personal	:<?l
personalizado	XG_6
personally	GHa>
personally _ for	GHa>
personally liable	GHa>
personally liable for	GHa>
personen	FECb
personn	A<g=
personne	^?;S
personnel	a:9G
pertanto	8?_R
pertanto il	;Dh9
pervenuto	S9WK
perçu	o8A1
perçu de	[AU8
período	R>YJ
período _ de	DK?c
período de	EGd;
período voluntario	<D]M
período voluntario de	DK?c
peso	:A;i
pet _ club	WLU9
pet health	WLU9
pet health club	WLU9
pet insurance	ULW<
petersen	CAGa
petición	;Gf<
petición del	<Gf9
petit	8E8h
peut	3?XY
peut être	7BUX
peuvent	FFAe
peuvent être	IIDa
peux tu	KOf:
pflegekasse	l=B<
pflicht	D@RT
pflicht _ zahlung	FDc;
pflicht zur	D@RT
pflicht zur zahlung	FDc;
pharmacy	ABCd
phon	=?>e
phone	E8SY
phone #	cLC>
phone _ #	5Fk=
phone call	@Mg9
photo	@@Cd
physiotherapy	@>Be
piano	K2;d
piano di	<EJ^
piano tuition	EN;f
pianol	c>;E
pick	d=4K
pick up	a=7S
pida	<:Nb
piega	Y8EP
pieza	JC<a
pike	BBBb
pilar	A;Cc
pin	a2Q;
pin of	:MeD
pina	?<Bf
pinbetal	o-a"
pinbetal _ #	Y8m+
pinbetal _ :	p@6.
pinbetal _ de	WEP<
pinbetal aan	WEP<
pinbetal aan de	WEP<
pink	<GBd
pinnen	5;x%
pinnen kan	BHa>
pintura	7;YU
pis	TF;Z
piso	AOAf
piso #	>FCe
piso # º	?GCc
piso _ º	?GCc
pista	EFaB
pitch	@CGe
più	3bIP
più _ scadenze	KIa?
più alle	KIa?
più alle scadenze	KIa?
più dovuta	Kh7B
più dovuto	Ee;A
più il	BHaE
più la	@=l9
più le	=@aT
più valida	D1n9
più valido	La@B
plaat	N4]K
plaat _ de	B@c@
plaat van	B@e=
plaat van de	B@c@
plac	BGEa
placa	9CEk
place	H8ZQ
place _ the	@@aG
place _ this	WGO=
place for this	WGO=
place merci	ZNT?
place of	?;]Q
placement	VKW>
plan	@>Qa
plan #	1CCo
plan :	?F9h
plan _ :	?I:e
plan _ de	aIM>
plan _ se	]CT4
plan _ ¤	5Mj@
plan de	HD=]
plan for	EI@a
plan no	aH?U
plan paid	?JUV
plan renew on	YLR>
plan veterinario	OIZ@
planilla	l<>0
planilla :	_GM4
plant	BHLa
plaque	?HDe
plas	B>Cd
plataforma	GDGa
plate	095u
plate :	>EBd
plate _ #	AHEa
platz	Z;1[
plaza	J3If
plaza _ #	?ICb
plazo	+]RR
plazo #	?7O_
plazo _ de	bKB=
plazo _ exigirá	KJ@_
plazo _ pago	JK<f
plazo _ que	<[X>
plazo _ un	GDe>
plazo así	<[X>
plazo así que	<[X>
plazo de	?HIa
plazo de pago	JK<f
plazo pendient	Hi57
plazo se exigirá	KJ@_
please	@K[Q
please _ #	AJBf
please _ :	7HNU
please _ a	:EiA
please _ at	HKCa
please _ fund	FH_@
please _ not	Y:WA
please _ pay	GaAL
please _ send	aLCB
please _ that	b=7V
please _ the	;=p?
please _ this	;cZ8
please _ up	>VZD
please _ us	<FLa
please _ with	BJaB
please _ within	LI3l
please _ your	0<fK
please _ ¤	lD3N
please bin	KcF:
please bring	7?n8
please bring the	FHe9
please bring your	CFk4
please change	@Oc@
please change the	@Oc@
please complete	INaA
please destroy	DdG:
please disregard	@i/S
please do	W:Y?
please do not	Y:WA
please don't	^K3V
please don't pay	GaCI
please don't send	aLD?
please have	ALd=
please ignore	OkH:
please ignore this	:nM7
please keep it	VPJ@
please let	KL>b
please make	CIn3
please pay	G?VU
please pay :	7HNU
please pay it	@GUY
please pay this	J;jB
please pay us	>KcC
please pay with	BJaA
please pay within	LI4k
please pay ¤	iD:H
please quote	GD7g
please quote your	GG;f
please remit	;GST
please remit by	LK@b
please retain	DAaD
please retain this	DAaD
please see	EIg;
please send	-9bN
please send a	CGg9
please send it	GGh7
please send us	JI>b
please settle	-=pC
please settle it	I@VZ
please settle the	4Fm9
please settle this	<KcA
please tear	Bg;;
please update	IMaA
please update your	IMaA
please use	?IcD
plein	@CEa
plier	IJ_@
plinara	DBDa
plomberie	A>Dd
plombier	??Ua
plot	@C9n
plot #	EEFd
plot _ #	FJEa
plow	ACBd
pls	>E?d
plumb	@@Af
plumber's	CFb@
plus	9T^K
plus _ #	WD5S
plus _ ne	7fDG
plus _ sur	>DdD
plus _ vos	JIaB
plus _ à	]U9?
plus en	9cO;
plus précomptée	;DeG
plus précomptée sur	;DeG
plus rien	Qa>6
plus rien ne	7fDG
plus rien à	]U9?
plus réclamée	Fd8?
plus simple	@Ic>
plus tard	BI?k
plus valable	=@bM
pm	9;Du
pm _ #	ELIa
pneu	<GKe
po	?DBh
po _ #	DFFb
po box	DFFb
po box #	DFFb
poco	?a?Z
pod	CDFb
poda	>CAe
podido	:Br3
podido _ el	AEcH
podido _ en	?Fm3
podología	;H@e
podrá	2/bW
poi	F8N_
poi _ la	?Mb?
point	05+y
point #	IBKa
point _ :	FHBa
point fidélité	FHBa
point fidélité :	FHBa
poli	1WWT
poli geroyeerd	?Z^3
police	2Y-k
policy	4QKb
policy #	?DBg
policy _ #	8?Pg
policy _ :	EKDa
policy _ at	L_H<
policy _ on	BMCd
policy cancell	LYX;
policy laps	MN@a
policyholder :	DIaH
policyholder : ¤	GMd<
policyholder _ ¤	GMd<
policía	DK?a
polish	AECc
polisnummer	@=Cf
polizza _ #	@@Eb
polizza _ annullata	HAj7
polizza _ defunto	[IU5
polizza _ il	@EYZ
polizza _ in	<FbA
polizza _ versamento	fD;J
polizza _ è	aIBI
polizza del defunto	[IU5
polizza di	fD;J
polizza di versamento	fD;J
polizza qr	9CRX
polizza è	F^>U
política	@B=e
política de	@B=e
pone	=FcE
ponga	3FbV
pons	DBEa
por	K[R<
por #	7G?h
por # mese	=JHb
por _ :	V<@Y
por _ ;	>_J>
por _ a	:Cg@
por _ al	-?fB
por _ alumno	aND>
por _ ante	DFi9
por _ anticipada	KBcD
por _ ayuntamiento	cBA=
por _ cliente	Ig9D
por _ con	?aJB
por _ confianza	BE4d
por _ de	7IdJ
por _ del	X3^7
por _ el	aZ?:
por _ empresa	e=H8
por _ factura	:ZQA
por _ gracia	YK@O
por _ interior	@^S>
por _ mañana	FA<c
por _ medio	@BaF
por _ mese	=JEc
por _ mutua	Y@W?
por _ n	H@c;
por _ no	Bj9A
por _ numerosa	:W2_
por _ obra	<U>V
por _ pago	a;IZ
por _ parte	fB7E
por _ permanente	WE=W
por _ puede	Fg::
por _ póliza	M@a;
por _ repartidor	bD=G
por _ rogamo	K_D@
por _ se	5Cj>
por _ su	cD<K
por _ taller	@I]N
por _ tardío	1?_Z
por _ total	Sh/>
por _ y	<K;e
por _ ¤	]:=[
por abonar	S<GY
por abonar #	8Jm4
por anulación	DTQ5
por anulación de	FE^6
por avería	>@ZQ
por banco	v;A#
por bizum	T9aC
por bizum al	9B]H
por bizum el	fK;>
por bizum gracia	aMDA
por cancelación	FDd8
por cancelar	MFg;
por cancelar la	MFg;
por correo	B;XW
por cuenta	U?NL
por cuenta de	EJa>
por cuenta del	^FO6
por demora	95X[
por devolución	FAgD
por domiciliación	p0G"
por duplicidad	4t84
por débito	g=>?
por día	>7?g
por el	ar65
por el alumno	aND>
por el cliente	Ig9D
por el repartidor	bD=G
por el taller	@I]N
por el total	Uf19
por error	=oG*
por error en	DZQ:
por error no	Ce?@
por error puede	L]E@
por error rogamo	K_D@
por escrito	JL>c
por esta	;<cO
por falta	5:_P
por falta de	5:_P
por familia	:W2_
por familia numerosa	:W2_
por favor	3OF_
por fuga	@^S>
por fuga interior	@^S>
por impago	>4s0
por la	Kp3B
por la empresa	^?P=
por la factura	Fl:2
por la mañana	HB>a
por la mutua	Y@W?
por las	9c1Q
por las obra	<U>V
por lo que	JFa@
por mora	ET;W
por no	C@aG
por nómina	VCP@
por nómina :	BGaE
por otra	DaAC
por otra factura	DaAC
por otro	;aJP
por pagar	H3RW
por pagar #	>Ll>
por pagar ¤	UHX4
por pago	M2aH
por pago tardío	1?_Z
por planilla	l<>0
por planilla :	_GM4
por pronto	5;YX
por pronto pago	5;YX
por resolución	BfA<
por secretaría	=@f>
por su	=BaL
por su banco	::a[
por su confianza	BE4d
por su pago	dM7W
por su parte	fB7E
por teléfono	HCl6
por transferencia	V>MO
por transferencia ante	GJj6
por transferencia del	[DN9
por transferencia el	cFG;
por un	DLAc
por usted	rD1,
por vado	?EI^
por vado permanente	?EI^
por ventanilla	_I@G
por ¤	UG:X
por ¤ #	UG:X
porch	FABa
porfa	AC>c
porque	B9X[
port	G3Hg
port _ mercancía	^JP2
port _ ¤	;Ci6
port zero	;Ci6
port zero ¤	;Ci6
porta	/7V[
portail	FJ9a
portail famille	IL;_
portal	0;[X
portato	R@XJ
porte	O@HZ
porte _ famille	XLU>
porte monnaie	XLU>
porte monnaie famille	XLU>
porti	<CcG
portion	<6dO
portion _ #	KNe9
portion _ your	C7p:
portion for	B6n<
portion for your	B6n<
portion with	KMaB
portion ¤	KNe9
portion ¤ #	KNe9
porto	5?=o
porté	l;E.
porté _ débit	aMAG
porté _ votre	cM@B
porté au	aMAG
porté au débit	aMAG
porté à	cL:N
porté à votre	cM@B
portée	aC:T
portée _ débit	bJ?C
portée au	bJ?C
portée au débit	bJ?C
pos	i+EI
pos :	Y9[H
pos : transazione	^:^8
pos _ transazione	^:^8
pose	;<Pb
pose de	CKCa
position	D@e<
position #	D@e<
posizione	dMDB
posizione contabile	cC;N
possiamo	K<eD
possiamo rinunciare	K<g>
possibile	*BhQ
possibile _ la	ENf;
possible	PCd<
possible _ demande	KNd<
possible sur	CKaF
possible sur demande	KNd<
possono	=HQU
possono essere	=IaC
post	=[;V
post _ or	FLaB
post _ us	SGd6
post and	?FbG
post office by	MKaA
post office or	FLaB
post to	JHg7
post to us	JHg7
posta	>CLa
postage	9;ZP
postage _ pack	<@^G
postage and	<@^G
postage and pack	<@^G
postal _ #	fM?>
postal le	fM?>
postal le #	fM?>
postale	2;kA
postbu	?=Ad
postbu #	?=Ad
poste	.<X[
posten	JaY5
postfach	@DDf
postfach #	@DDf
postfach # #	CHJa
postfach _ #	CHJa
postfinance	g?;;
postkonto	dHAA
postma	B@Dd
postmark	?@Bh
posto	QX:R
posto auto	F?bI
posto così	W^@8
posé	::Ci
posé _ #	?BFb
posé le	?BFb
posé le #	?BFb
potatura	DCGa
potencia	D@Be
potenza	HG?a
potenza _ #	IHCa
pottery	CFGa
potuto	A<h=
pound	BFCa
pour	@WOR
pour _ #	1<,~
pour _ :	Y<5[
pour _ anticipé	@@;i
pour _ archiv	Dd@?
pour _ au	a;Y4
pour _ de	U:aH
pour _ dossier	Ea=D
pour _ douane	HaA@
pour _ facture	U<^0
pour _ impayée	JCa?
pour _ le	QS[;
pour _ loyer	ZDN8
pour _ montant	O@a5
pour _ ne	Bc@B
pour _ paiement	3cHO
pour _ question	@F<d
pour _ rétracter	JJd;
pour _ totalité	Ec>B
pour _ échéance	@ISS
pour acquit	c5a)
pour acquit le	[7e,
pour archiv	@e9?
pour ce	RES>
pour ce loyer	RES>
pour cette	ZDX+
pour cette facture	a<U6
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KBaG
pour défaut de	KBaG
pour frai	GIBa
pour frai de	GIBa
pour information	acD%
pour information au	cC<A
pour la	&XU[
pour la douane	HaA@
pour la facture	1Jp=
pour la totalité	Ec>B
pour le	EHEi
pour le #	&F:~
pour le montant	O@a5
pour le paiement	8fC:
pour les	9>Mi
pour non	E;SX
pour paiement	/>=n
pour paiement anticipé	@@;i
pour payer	1>^M
pour rester	<M]L
pour régler	BHEa
pour tout	?KaD
pour tout paiement	?KaD
pour toute	;?Fd
pour toute question	@F<d
pour un	DE<e
pour une	aIDF
pour vos	<r60
pour vos archiv	Dd@?
pour vos dossier	Ea=D
pour votre	1S^@
pour vous	a7OJ
pour vous rétracter	JJd;
pour être	FLh9
pourra	?GKa
poursuit	@HBa
poursuite	:aS>
pouvez	=WQQ
pouvez _ ce	VKV>
pouvez _ faire	NNe;
pouvez _ tout	EIe=
pouvez _ une	MEf:
pouvez _ à	MLd<
pouvez la	I]>T
pouvez payer	;NWZ
pouvez résilier	MLe9
pouvez à	EIe=
pouvez à tout	EIe=
pouvon	J?RX
power	=<?i
pozzo	BBFa
practice manager	>XAQ
practice ¤	VMU=
practice ¤ #	VMU=
prairie	E?6h
praktijk	K06p
pratica _ al	@@aD
pratica chiusa	cS;;
praxi	_1UA
praxi bezahlt	eL?>
praxi dr	d>@?
pre	b7IJ
pre _ debit	SDc4
pre _ payment	cJH;
pre _ plan	aJQ@
pre authoriz	^C]-
pre authoriz debit	SDc4
pre authoriz payment	cJH;
pre paid	_IO>
pre paid plan	aJQ@
preavviso	V1ZN
preavviso _ annullamento	DDa?
preavviso di	a>IK
preavviso di annullamento	DDa?
precedente	08v?
precedente :	5DeD
precedente _ #	H>d>
precedente _ in	I@e;
precedente _ stata	B9gC
precedente _ zero	EJaE
precedente _ ¤	?JdB
precedente già	5HjE
precedente saldata	5JiA
precedente zero	1<o<
precedente ¤	=IeD
precedente ¤ zero	=JeD
precedente è	B9gC
precedente è stata	B9gC
precedenti	"1mE
precedenti :	2@bF
precedenti _ regolare	DKo0
precept	FG=e
precetto	;@8n
precio	SH9_
precio de	^]8:
predial	>>ZS
predial _ #	FF@b
prega	8TF^
prega _ saldare	<J[M
prega di	8TF^
prega di saldare	<J[M
preghiamo	@SYG
preghiamo _ non	CaDM
preghiamo _ pagare	DNg>
preghiamo di	@SYG
preghiamo di non	CaDM
preghiamo di pagare	DNg>
prei	M<KZ
prelevata	nEF2
prelevata _ conto	WFW;
prelevata _ suo	_M@J
prelevata dal	^FO:
prelevata dal conto	WFW;
prelevata dal suo	_M@J
prelevati	aJAB
prelevati _ paypal	aJAB
prelevati da	aJAB
prelevati da paypal	aJAB
prelevato	a>U7
prelevato dal	cCA>
prelevement	a4n(
prelevement _ #	a4n(
preleveremo	kBB5
preleveremo _ #	aHBA
preleveremo il	eL>B
preleveremo ¤	aHBA
preleveremo ¤ #	aHBA
preleviamo	gD:;
preleviamo noi	cJ?>
prelievo	g4BB
prelievo #	iG79
prelievo # #	iG79
prelievo _ #	lG57
prelievo automatico	hH;6
premi	DI?d
premie _ meer	<ZTB
premie _ op	hD5>
premie _ ¤	XLU:
premie basisverzeker	AA@a
premie kan	KLk2
premie niet	;YXB
premie niet meer	<ZTB
premie van ¤	OLa=
premie verschuldigd	H]L5
premie wordt	iF=:
premie ¤	HIc@
premie ¤ #	HIc@
premier	W8HT
premier _ de	=JcB
premier rappel	AA9f
premier trimestre	>J_F
premio :	FJ?c
premio : ¤	FJ?c
premio _ #	BB@e
premio _ dal	eB@<
premio _ dovuto	Id=?
premio _ pagare	A=e?
premio _ ¤	TH;_
premio _ è	UBc8
premio a	]L;[
premio da	7cV1
premio da pagare	A=e?
premio netto	?E@a
premio viene	ULZ<
premio è	YaC?
premis	Ch5H
premium :	FJ=c
premium : ¤	GJ>c
premium _ #	PB=_
premium _ due	HXW:
premium _ from	fEI5
premium _ longer	7Z]7
premium _ your	@M[U
premium by	?Km3
premium collect	aL@@
premium is	eTI<
premium is due	HXW:
premium no	7Z]7
premium no longer	7Z]7
premium notice	CT6c
premium now	@Ig:
premium unpaid	LJa?
premium withheld	VJS:
premium withheld from	VJS:
premium ¤	AHDb
premium ¤ #	AHDb
première	a8KP
première mensualité	aJZ9
prend	b=HE
prend _ en	JMa?
prend _ le	?F_L
prend _ à	aGO9
prend effet	DJc>
prend effet le	DJc>
prendra	DJaH
prendra effet	FKi9
prenotazione	Q[P=
prepagato	U:a?
prepagato esaurito	:=bC
prepaid	v0Z"
prepaid package	[Da5
prepar	;IId
prepar _ #	=JJa
preparado	98Rd
prepare	EFbD
prepayment certificate	UG@S
prepayment meter	@FaG
prescripción	1_AU
prescription	S@?W
prescrita	?i95
prescritti	<^]:
present	X>EQ
present _ again	aIQ@
present it	aGLD
present it again	aIQ@
presenta	:UC_
presentación de	HHaA
presentar	d>7Z
presentar el	dE:P
presentare	<Bi;
presentaremo	bO@H
presentaremo _ recibo	bO@H
presentaremo el	bO@H
presentaremo el recibo	bO@H
presentarsi	MEAa
presentata	[<PI
presentato	C<aF
presentazione	FGb>
presente	4WPY
presente _ annulla	J4m=
presente _ documento	CEe?
presente _ factura	=IdE
presente _ sostituisce	=3k:
presente _ è	7x8-
presente atto	KK=b
presente avviso annulla	J9i=
presente documento	aI<B
presente esta	IHd?
presente este	FGj2
presente este documento	FGj2
presente fattura	RWW1
presente fattura è	Gd>=
presente la	1B[[
presente sollecito	F>g<
presidente	9<;j
presso	a>DI
presso _ banca	_LJ7
presso _ sua	]KJ@
presso il	_C5M
presso la	dIG5
presso la sua	]KJ@
presso qualsiasi	HLe;
prestación	cAR-
prestation	;Z5c
prestazione	a-RJ
prestazione _ carico	fF8D
prestazione _ coperta	?Ce:
prestazione a	fF8D
prestazione a carico	fF8D
prestazione in	aJBG
prestazione non	9<u#
prestazione non coperta	?Ce:
prestazioni	BACb
presupuesto	(bDO
presupuesto _ de	Ab?C
presupuesto _ no	Ji;7
presupuesto aceptado	11ZY
presupuesto de	IfE6
presupuesto no	ET8]
preventivo	3mE>
preventivo _ non	MaEC
preventivo accettato	?1l8
preventivo di	@f;?
preventivo non	Ii8?
previa	::o:
previo	h3N<
previou	"#wX
previou _ :	;L^K
previou _ and	KBb@
previou _ nil	;9k2
previou _ was	=HgA
previou _ ¤	3B~"
previou balance	-2cX
previou balance nil	;9k2
previou balance ¤	7A|"
previou bill	B2UZ
previou invoice	0Ev.
previou invoice was	=HgA
previou read	LK8f
previsto	a<6V
previsto _ il	aHC@
previsto per il	aHC@
prezzo	a6.U
pric	A?>e
price	Y15[
price :	dI<@
price _ #	cE:C
price _ ¤	aK<F
price for	GGaC
price is	bLD@
price ¤	;F>j
price ¤ #	;F>j
prij	PA>]
prijzen	BE@e
prima _ #	SN?X
prima _ :	QG7c
prima _ del	aJB?
prima _ la	GKaA
prima della	5Pg:
prima di	=E]Y
prima en	GLi8
primary	?>@h
prime :	DBd;
prime : #	DBd;
prime _ #	H?XN
prime _ de	hC?:
prime _ due	Gc8U
prime annuelle	WK;O
primer	T7UG
primer trimestre	1HY[
primera	M<<d
primero	S?c=
primo	P@LU
principal	0:dT
principal #	HGAc
principal :	FG@b
principal _ exigible	K6h?
principal reste	K?cA
print	6ZDW
print #	?HIf
print _ #	CHLc
print on	IKb@
prion	=WJR
prion _ nous	?TVI
prion de	=WJR
prion de nous	?TVI
prior	GL@a
pris _ charge	[9JI
pris en	[9JI
pris en charge	[9JI
pris fin	CWa9
prise	B5]N
prise _ charge	H>VP
prise _ compte	KMaD
prise en	E5]M
prise en charge	H>VP
prise en compte	KMaD
priv	A>Ca
priva	AbT5
priva _ effetto	EaA@
priva _ valore	J>c?
priva di	AbT5
priva di effetto	EaA@
priva di valore	J>c?
private	>;Hf
privatperson	GFaB
privatrechnung	?7h=
privo	=jK4
privo _ effetto	De?<
privo _ valenza	HCaA
privo di	=jK4
privo di effetto	De?<
privo di valenza	HCaA
prix	HH6i
prix _ litre	EF?b
prix _ vente	_GS:
prix de	^FS=
prix de vente	_GS:
prix du	BI;g
priya	>E<g
prière	>[OC
prière de	>[OC
prlv	aFL0
pro	-nG;
pro _ #	@1]V
pro _ :	FBe7
pro _ destinée	Ga?F
pro _ expédition	DCaA
pro _ for	Da?G
pro _ geen	Jg8G
pro _ invoice	Af?J
pro _ ne	IaDL
pro _ niet	Ej7A
pro _ not	Mn2H
pro _ t	KbH>
pro _ this	Nd<N
pro bono	<g<<
pro forma	7lU+
pro forma #	@1]V
pro forma destinée	Ga?F
pro forma expédition	DCaA
pro forma for	Da?G
pro forma geen	Jg8G
pro forma invoice	Af?J
pro forma ne	IaDL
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
procede _ cobro	@g9>
procede su	Ab>C
procedere	AFl7
procedere _ fermo	KKc=
procedere _ tale	BIb>
procedere a	FJi:
procederá	CK@a
procedimento	<_>M
procedimiento	99YP
procedimiento _ apremio	EEa?
procedimiento de	EEa?
procedimiento de apremio	EEa?
process	KQ?]
prochain	b;GH
prochain _ :	iL;8
prochain _ le	cNO=
prochain contrôle	7EEg
prochain factur	@KaJ
prochain prélèvement	iL>8
prochain prélèvement :	dM@=
prochaine	6<]a
prochaine _ :	2L@l
prochaine _ vers	4AGi
prochaine facture	5CeS
prochaine relève	:HIc
procédure	AEAa
producto	BA@c
professional	DCAc
professionelle	DHGb
professionelle zahnreinigung	DHGb
professionnelle	:;=h
profilo	]F=T
profit	E^>J
proforma	"~O"
proforma #	65jR
proforma _ #	E=o0
proforma _ den	EK>a
proforma _ für	Ie5E
proforma _ la	<f><
proforma _ non	Kd<I
proforma _ nur	JaBJ
proforma _ pagar	@d?E
proforma _ válida	Kc>I
proforma aceptada	B9g:
proforma del	LMa?
proforma del #	LMa?
proforma documento	Ma?K
proforma documento non	N_@M
proforma für	EK>a
proforma für den	EK>a
proforma no	Ai3D
proforma no pagar	@d?E
proforma no válida	Kc>I
proforma non	Gi7I
proforma per	=f;=
proforma per la	=f;=
proforma rechnung	7Qc3
proforma rechnung nur	JaBJ
proforma sin	If<F
proformarechnung	,qP+
proformarechnung _ den	GaE?
proformarechnung für	GaE?
proformarechnung für den	GaE?
program	AaQ8
programado	]H9G
programado _ #	]H9G
promedio	F=>d
promedio #	I=Da
promemoria	=B;h
prompt	5;j:
pronto	;7Hh
pronto pago	49Ob
proof	89aU
propane	DCHa
properti	>>d=
property	CFIa
property :	CICe
property : #	DICd
property _ :	PG]@
property tax	Q:SQ
property tax :	PG]@
propietario	Ha;]
propietario _ a	A]=Z
proposta	LI@_
proprietario	SYN.
proprio	B;QX
proprio archivio	E>aB
propriétaire	?V=a
propriétaire :	BCEb
propriété	?CXL
prospetto	CQ8^
prossima	A9U^
prossima _ :	6I;l
prossima _ ci	:LNY
prossima _ questa	BLcF
prossima bolletta	9GTW
prossima bolletta questa	BLcF
prossima fattura	;IgD
prossima rata	,JnE
prossima revisione	@GFa
prossima volta	:LNY
prossima volta ci	:LNY
prossimo	Z9PE
prossimo _ #	YF>O
prossimo _ :	cLI>
prossimo _ in	ZM=X
prossimo addebito	gKB<
prossimo addebito :	cLI>
prossimo prelievo	gE9<
prossimo trimestre	8J_W
prot	:AFi
protect	HBEb
protection	FG?a
prova	4ZTG
prova _ pagamento	I@b>
prova _ stampa	I_D=
prova _ va	Aa=M
prova dell'avvenuto	I@b>
prova dell'avvenuto pagamento	I@b>
prova di stampa	I_D=
provid	Z:B]
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF;A
provinciale	?@6m
provincie	@<Bh
provinciebelast	;a:S
provision	12dY
provision _ #	=G]H
provision _ charg	AE?e
provision insuffisante	0Bo<
provision sur	CG@b
provision versé	PH^>
provision versée	UGa8
provveda	8Hm=
provvede	lF:-
provvedere	5?aL
provvedere entro	MM=c
provvederà	dM=?
provvedimento	2cP=
provvedimento del	;d<?
provveduto	T@JU
provveduto _ pagamento	CEf=
provveduto al	CEh;
provveduto al pagamento	CEf=
proximité	AJg8
prozesskostenhilfe	MDj4
prueba	>eM9
prueba grati	IFj7
prueba no	A@WT
pruett	XB0_
prämie	da::
prämie _ #	?EBg
prämie wird	T]?C
prämienverbilligung	ABh9
préautorisé	e5e"
préautorisé :	SCa2
préautorisé : #	iN9;
préautorisé _ #	uB01
préautorisé _ votre	eJB?
préautorisé dpa	hK8=
préautorisé le	iB:9
préautorisé le #	iB:9
précomptée	OAa@
précomptée _ votre	OAa@
précomptée sur	OAa@
précomptée sur votre	OAa@
précédent	+0cW
précédent :	.:p=
précédent : zero	7Dj?
précédent _ zero	7Dj?
précédente	"&~O
précédente :	KHcC
précédente : #	KHcC
précédente _ #	KHcC
précédente _ de	M@_K
précédente _ est	AMaH
précédente merci	3Jm@
précédente nous	AMaH
précédente nous est	AMaH
prélever	jFB&
prélever votre	KIf<
prélevé	qAa"
prélevé :	>Ng;
prélevé _ #	tC<1
prélevé _ le	QL^<
prélevé d'office	aMC?
prélevé en	gLB;
prélevé le	tC<1
prélevé le #	tC<1
prélevé sur	KI]>
prélevée	tDN%
prélevée _ #	gIV1
prélevée en	eH??
prélevée le	gIV1
prélevée le #	gIV1
prélevée par	jJ?:
prélève	iG=6
prélèvement	W=aA
prélèvement #	SHa<
prélèvement :	TDa@
prélèvement : non	AGm.
prélèvement _ !	@Le;
prélèvement _ :	dBU5
prélèvement _ c'est	HIa:
prélèvement _ en	EMq.
prélèvement _ et	<G[M
prélèvement _ l'échéance	_A;O
prélèvement _ la	=Mg?
prélèvement _ le	S=n"
prélèvement _ montant	YJi*
prélèvement _ ne	cEE:
prélèvement _ non	7F_M
prélèvement _ novembre	jM9=
prélèvement _ pas	NNa@
prélèvement _ rum	gN<B
prélèvement _ sera	^F8X
prélèvement _ somme	<Mf?
prélèvement _ votre	7OjI
prélèvement _ vous	G?f5
prélèvement _ à	@IWT
prélèvement _ été	EKaC
prélèvement a	EKaC
prélèvement a été	EKaC
prélèvement automatique !	@Le;
prélèvement automatique c'est	HIa:
prélèvement automatique et	?HUR
prélèvement automatique ne	eE<B
prélèvement d'échantillon	3>8k
prélèvement de	IK6a
prélèvement de #	<MFe
prélèvement de novembre	jM9=
prélèvement du	2DNd
prélèvement du #	2DNd
prélèvement impossible	6>l3
prélèvement la	<Mf?
prélèvement la somme	<Mf?
prélèvement le	nA0F
prélèvement le #	~A/"
prélèvement mensuel	M=]D
prélèvement n'est	NNa@
prélèvement n'est pas	NNa@
prélèvement ne	@DD^
prélèvement rejeté	4:kA
prélèvement rejeté le	5Ap,
prélèvement sepa	{E9"
prélèvement sepa rum	eN=B
prélèvement sur	ZEY7
prélèvement suspendu	HMm)
prélèvement à l'échéance	_A;O
présenc	LDBa
présent avis	V:e2
présentation	8KbF
présentation _ cette	@GOY
présentation _ la	EAe?
présentation de	9?^P
présentation de cette	@GOY
présentation de la	EAe?
présente	NM8g
présente _ reste	:MLY
présente facture	^[6S
présente facture reste	>NHa
présentée _ comptoir	cK>>
présentée au	cK>>
présentée au comptoir	cK>>
prévoyance	H@O[
prévoyance _ défunt	RGZ>
prévoyance du	RGZ>
prévoyance du défunt	RGZ>
prévu	^>5J
prévu _ #	[?<I
prévu le	T@AQ
prévu le #	T@AQ
prêt	N=Ca
prórroga	=JFa
próxima	M;[K
próxima _ #	VFd3
próxima _ :	MD;[
próxima _ ;	?MbJ
próxima _ de	9EBf
próxima cuota	2Gi@
próxima cuota #	?Mf;
próxima junta	6DBj
próximo	a9Y6
próximo _ #	hDB7
próximo _ :	jE+>
próximo _ automático	cK=@
próximo _ se	OEa9
próximo cobro	iC=9
próximo recibo	a@a)
ps	JB9h
pse	b?Y3
pu	,7fQ
pu _ prélevée	;Kj6
pu prélever	KIf<
pu prélever votre	KIf<
pu être	3Gr5
pu être prélevée	;Kj6
public	R5;d
public _ du	FJaA
public accompagné	FJaA
public accompagné du	FJaA
public library	GDJa
public ou	JO@^
publicado	G=F^
publicité	I;g?
pudimo	.>t1
pudo	9;r5
pudo _ en	>HeD
pudo cargar	@LaL
pudo cargar en	@LaL
pueda	KFb8
puede	4NSV
puede _ con	<ESR
puede _ el	D;VQ
puede _ en	7?eB
puede _ la	DJaE
puede _ por	HJ<g
puede abonarse	FEk6
puede abonarse en	FEk6
puede consultar	YG@W
puede pagar	:CHb
puede pagar con	<DZL
puede pagar en	ML9f
puede pagar la	IMg9
puede pagar por	HJ=f
puerta	:;>l
puerto	==Ah
pugh	FDFa
puis	3=cM
puis _ la	HGe;
puis envoyez	HGe;
puis envoyez la	HGe;
puissance	E>Ec
pulizia	6;An
pullman	5@Gc
pump	=:Ak
pune	@BCd
punti	7<:k
punto	>3Ee
pupil	?BBd
purchas	7>9r
purchase	[A9V
purchase _ #	DGIa
purchase of	AFAe
purchase of #	DGIa
pure	+u5:
pure questo	=k?4
purpos	N]S;
purpos only	Sc@:
put	aGFK
put _ bill	FAe9
put _ on	PKAa
put _ one	]WE;
put _ wrong	GUZ>
put it	DHCb
put the	aSV8
put the wrong	GUZ>
put this	[JV8
put this one	]WE;
può	/@YZ
può _ a	MMa=
può _ con	@LK[
può _ il	?DXP
può _ l'addebito	CKg6
può _ la	>G]H
può _ pagato	HKi8
può chiedere	?JaJ
può chiedere la	?JaD
può essere	@G]J
può essere pagato	HKi8
pv	@DAc
pyjama	:KAf
pym	DDCc
páguela	?Gn0
páguelo	2Fn?
páguelo en	<HdH
págueno	3Dl8
páguese	DF?e
páguese ante	JJ@c
pénalité	?7_P
pénalité _ retard	@:aQ
pénalité de	@:YV
pénalité de retard	@:aQ
période _ #	>K@j
période du	IM@c
période du #	IM@c
périscolaire	:k27
póliza :	=F@i
póliza _ #	>@@f
póliza _ de	B_>U
póliza _ el	:^]:
póliza anulada	K[N8
póliza se	IMAa
pública	Va:F
público	<ZHN
pünktlich	<ANa
pünktliche	DJa>
pünktliche zahlung	DJa>
q	?DDa
qm	>@Ed
qr	"6Sj
qr _ im	FH5g
qr code	=E?h
qr einzahlungsschein	?FQX
qr rechnung	5A_L
qty	??Ae
qu'il	FM9e
qu'une	5?n1
qu'à	@gH7
quadrimestre	KG=d
quai	EFHb
quale	=<WR
qualora	>>Fa
qualora _ già	?AJ]
qualora avesse	?AH^
qualora avesse già	?AH^
quand	=@R[
quand même	>EbE
quando	5;V_
quanto	^3]:
quanto dovuto	X5a6
quarry	GH@a
quartal	U5JP
quartal #	:I?f
quarter	L:=g
quarter :	CNJa
quarter : due	CNJa
quarter _ #	?LH_
quarter _ due	CNJa
quarter ¤	>NaF
quarterly	@GEa
quash	;q*2
quatorze _ pour	IIf9
quatorze jour	IIf9
quatorze jour pour	IIf9
quatre	F:6h
quay	CEGa
quayside	DAEa
que	RH9e
que _ #	CG9h
que _ a	cA=L
que _ al	b@I=
que _ avez	W[U4
que _ cancelada	XHO>
que _ de	?LaW
que _ el	W=8b
que _ la	A:YT
que _ moitié	BKaD
que _ ningún	g?B?
que _ no	D]7X
que _ nos	;a=O
que _ pagar	<Hk8
que _ por	fD?B
que _ registrada	gL:F
que _ se	TE<a
que _ sin	E@La
que _ tú	=?aG
que _ usted	=GQZ
que _ vous	_?^6
que abonar	VA>_
que abone	JL:f
que cargaremo	cNDE
que cargaremo en	cNDE
que corre	;KaS
que debe	8FaJ
que debe pagar	<Hk7
que deberá	@Ep3
que dejó	cBH6
que depositó	aK@B
que el	0GXg
que ha	DGi7
que hacer	R=QQ
que hacer nada	R=QQ
que ingresar	ZQ:T
que ingresarla	8I[O
que je	aFAD
que je vous	aGEA
que la	H;VV
que la moitié	BKaD
que le	]@QC
que lo	A_5Y
que me	DX@X
que no	,N5k
que no nos	;a>N
que nous	aG8R
que pagar	nE8=
que pagarla	4Ta1
que pagarlo	Ea<P
que pasaremo	lC97
que queda	fM7S
que realizar ningún	aGCF
que sigue	=AQa
que sigue sin	GDb?
que tenía	RIT?
que tiene	hL9D
que vous avez	W[U4
que ya	Ha=K
que ya no	La?@
queda _ abonar	>C?d
queda _ cargo	GZ@X
queda _ efecto	CdN-
queda _ el	D=e>
queda _ la	K_@F
queda _ pendiente	ZZ8?
queda _ por	U=_8
queda _ resto	?DTU
queda anulada	FTX7
queda anulada la	K_@F
queda cerrado	aFa<
queda nada	f>;A
queda nada por	bC?I
queda pendiente	D=g=
queda pendiente el	D=e>
queda por	9<Af
queda por abonar	>C?d
queda sin	BeI4
queda sin efecto	CdN-
quedamo	@LbA
quedan	IAe@
quedan #	PAc7
quedan # ¤	3Dm>
quedan _ pagar	?OcL
quedan _ ¤	1CgJ
quedan por	?OcL
quedan por pagar	?OcL
quedará	)9jY
quedará anulada	JDq,
quede	;Lm2
quedó _ al	OHV:
quel	FLaB
quel giorno	GLb?
quella	)TiM
quella di	:Gf=
quella giusta	;^S=
quello	%RU[
quello di	2EaQ
querflöte	@BAd
queri	?FDe
quest'anno la	>AaT
questa	ZI[-
questa _ :	_AH?
questa _ annulla	DBaK
questa _ ci	bGAA
questa _ il	=EfG
questa _ la	;@dI
questa _ non	PVP2
questa _ pagata	:IQY
questa _ risulta	PJV@
questa _ va	<[VC
questa _ è	wK%8
questa bolletta	fPE0
questa bolletta :	_AH?
questa bolletta annulla	DBaK
questa bolletta non	ZPF@
questa bolletta va	?KaH
questa bolletta è	hH8D
questa fattura	aCR6
questa fattura non	6^Y?
questa fattura risulta	PJV@
questa fattura è	lR-D
questa rata	TFY1
questa somma	C^I<
questa va	:ISX
questa va pagata	:IQY
questa volta	@K=e
questa è	:=fK
question	F<<j
question sur	CE?b
questo	]b><
questo _ :	i9I5
questo _ non	FYX4
questo _ risultano	V@T:
questo avviso risultano	V@T:
questo bimestre	P@X@
questo bollettino	NaH>
questo documento	Ek6L
questo foglio	9cP:
questo mese	T@T4
questo sollecito	DHe:
questo trimestre	V?V9
qui	a35]
qui _ ce	aH?D
qui _ à	8LHa
qui paie	hF;9
qui reste	8LHa
qui reste à	8LHa
qui sera	i>?5
qui sotto	DLdA
qui vous	a@GB
quien	R<3j
quien no	DC>d
quietanza	h%d"
quietanza #	bBE?
quietanza # giugno	bBE?
quietanza :	aDK?
quietanza _ giugno	bBE?
quietanzata	~7C"
quietanzata _ #	Y7Z:
quietanzata il	Y7Z:
quietanzata il #	Y7Z:
quietanzato	t26+
quietanze	CCg9
quincenal	fH::
quindi la	BGaG
quindici	CKb<
quindici giorni	CKb<
quintanilla	@@Ed
quinze	FFBc
quinze jour	FFBc
quiroga	<>Ee
quispe	=:=i
quitt	c=;L
quittance	q0SH
quittance _ loyer	kDG/
quittance de	aGP:
quittance de loyer	aGP:
quitte	[W:<
quittung	g2Z+
quittung _ #	gG<6
quittung über	a=C;
quoi	DCFa
quot	<I^G
quot _ #	<KbA
quota #	6W^:
quota # da	<9l6
quota _ #	V=UG
quota _ carico	6JhE
quota _ da	49r2
quota _ di	YL?W
quota _ già	PIX@
quota _ quest'anno	ZX<8
quota _ questo	V?V9
quota _ trattenuta	cI<F
quota a	6IhI
quota a carico	6JhE
quota di	[NL=
quota di quest'anno	ZX<8
quota di questo	V?V9
quota fissa	<=<g
quota non	?aJ@
quota sindacale	aDN8
quota è	e?;@
quotation	@j=6
quote _ #	85_K
quote only	Kn0?
quote part	>=aP
quotient	GaDC
quotient familial	GaDC
qué	8=Oa
qué _ un	>Bh8
qué es	>Bh8
qué es un	>Bh8
québec	=ADe
r	ZH-X
r #	=Z.g
r # #	FR:]
r # a	EALd
r :	>MLb
r : #	>MLb
r _ #	BP;b
r _ a	EALd
r _ d	g@V3
r i	g@V3
r i d	g@V3
ra	ML4^
rabatt	E[P:
rabatt _ %	DaEA
rabatt _ ¤	59nB
rabatt zero	:=eF
rabatt zero ¤	59nB
raccomandata	CB?f
raccomandata _ r	DEIa
raccomandata a	DEIa
raccomandata a r	DEIa
raccordement	Md?G
rack	FDAa
radiator	D>[P
radiologist	EA?d
rag	;;@k
rahmen	TC<Y
rais	;^JH
rais _ error	De@=
rais a	C@ZW
rais in	De@=
rais in error	De@=
ramené	6n;1
ramené à	6n;1
ramonage	=;@h
ran	YLW;
randonneur	UFX5
randonneur _ trésorier	UFX5
randonneur le	UFX5
randonneur le trésorier	UFX5
rappel	"EO^
rappel _ #	DE4l
rappel _ le	C<t&
rappel _ vous	=e@;
rappel de	?C3l
rappel est	A?RZ
rappeler	@D8h
rappeler votre	BE9e
rapport	0?Vb
rapporto	=<aQ
rata	S<GZ
rata #	E@I^
rata # #	ZGa6
rata # di	aJ;J
rata : #	RL2T
rata _ #	e=U7
rata _ :	:N<h
rata _ da	<Lj<
rata _ di	aJ:J
rata _ il	[G0b
rata _ prelevata	aOCE
rata _ viene	?LUR
rata condominiale	kJ8A
rata di	@HSS
rata entro	AMJd
rata entro il	AMJd
rata in	9MeD
rata n	k@>8
rata n #	k@>8
rata non	>KXP
rata non viene	?LUR
rata scaduta	?LaD
rata unica	@IQX
rata ¤	ELBa
rata ¤ #	ELBa
rate	=QH]
rate #	KB:e
rate :	:CFd
rate : #	?J7k
rate _ #	?=Je
rate _ :	8KcB
rate _ this	YJQ=
rate _ ¤	CJ9h
rate da	CN=c
rate for	BM>g
rate già	JEcB
rate già scadute	JEcB
rate ist	AIn/
rate notice	<b4G
rate on	PH@^
rate on this	YJQ=
rate pagate	QKW:
rate pagate #	QKW:
rate residue	;fE7
rateale	@G>b
rateizzazione	==dD
raten	V<AW
raten _ gezahlt	aDW-
raten sind	^=Q=
raten sind gezahlt	aDW-
raten zu	EL<d
ratenzahlung	:9[X
rather	8GQX
rather we	JMc=
rauchfangkehrermeister	D@Ab
ravalement	8?=n
ravenna	XS?M
rawcliffe	@?8l
ray	6=?o
raymond	A<@b
rd	K@@a
rd #	?MIc
rd _ #	=KHe
rd part	<NNe
re	8LBh
re #	@ZCO
re :	:A7o
re _ #	;[AQ
read	'OQa
read #	BCDc
read :	8>h=
read _ #	5GAn
read by	GBBc
read date	EJFb
read you	JFaD
read your	>d=@
reading	;;bS
ready	>4Ib
ready and	JIg9
real	8SOS
real _ tax	@B@c
real invoice	M_@D
realizado	l^;0
realizado _ #	pB25
realizado el	nBA4
realizado el #	pB25
realizar	aFCC
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
realizó	ECd@
realizó _ pago	ECd@
reason	;:Ma
rebate	-;nC
rec'd	d>2S
rec'd _ thank	hA7I
recall	=c?F
recargo	,J^S
recargo _ #	E=Ca
recargo _ apremio	LIAa
recargo _ la	E4p.
recargo _ mora	GU>S
recargo _ principal	J6p5
recargo anulado	M7j:
recargo condonado	Ecc0
recargo de	E;7l
recargo de apremio	LIAa
recargo pero	JEa>
recargo pero la	KFa>
recargo por	4QaH
recargo por mora	GU>S
recaudación	??Cf
recd	^?^7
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
receiv # #	EHGa
receiv # april	]L[5
receiv # dec	?M_G
receiv # may	ZLY>
receiv :	9L[Q
receiv : ¤	?Mi8
receiv _ #	BF=l
receiv _ :	>J]S
receiv _ april	]L[5
receiv _ cheque	]GU:
receiv _ dec	?M_G
receiv _ fee	BGBb
receiv _ full	iBP-
receiv _ january	eMB;
receiv _ last	BMb>
receiv _ left	ZJ[3
receiv _ may	ZLY>
receiv _ payment	5FaI
receiv _ to	?MaD
receiv _ zero	5Cn4
receiv _ ¤	:Il5
receiv after	IM<d
receiv for	XET6
receiv in	SAg"
receiv in full	iBP-
receiv on	7L_Y
receiv since	BMb>
receiv since last	BMb>
receiv the	eK1S
receiv this	ILh6
receiv up	?MaD
receiv up to	?MaD
receiv your	F>TT
receiv your payment	5FaI
receiv ¤ zero	5Cn4
receive	BUd:
receive _ good	GLe;
receive _ payment	JMb?
receive your	CJm5
receive your good	GLe;
receive your payment	JMb?
recepción	Q:IV
receptie	aEZ1
reception	96fH
recesso	0DNZ
recesso anticipato	G@aD
recett	Eb;F
recett _ par	FaAB
recett annulé	Ed=B
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Jc?J
recette annulé	Ir,E
recette est	Jc?J
recette est annulé	Jc?J
rechazada	"2}@
rechazada _ #	/CiK
rechazado	"W}#
rechazado _ el	7aO?
rechazado _ su	7IiE
rechazado el	>Gg7
rechazado en	:JfI
rechazado en su	:JfI
rechazado por	6^Y:
rechazado por el	7aO?
rechazó	:EaL
rechnen	WDV@
rechnen _ mit	bLFA
rechnen direkt	eK:B
rechnen direkt mit	eM?D
rechnen wir	FCf0
rechnet	lD=5
rechnung #	"O^M
rechnung # #	&ZXI
rechnung # vom	DN<a
rechnung :	eC1O
rechnung ?	GEAc
rechnung _ #	2QGa
rechnung _ am	XCY2
rechnung _ an	d2T.
rechnung _ beglichen	6Co=
rechnung _ bei	aDK<
rechnung _ bereit	q;/C
rechnung _ bezahlt	_IH<
rechnung _ bitte	CaE=
rechnung _ die	CK_9
rechnung _ direkt	dC<C
rechnung _ durch	1Jg:
rechnung _ es	hG7L
rechnung _ frühere	E:e@
rechnung _ für	DH;b
rechnung _ gegenstandslo	;k:@
rechnung _ hinfällig	<c?D
rechnung _ ihrer	HDbC
rechnung _ irrtümlich	Fb@A
rechnung _ jahre	HF>a
rechnung _ nicht	[<W>
rechnung _ noch	FCcE
rechnung _ nur	[CS;
rechnung _ sie	9dS8
rechnung _ storniert	0eEH
rechnung _ unsere	D=cD
rechnung _ vom	DN<a
rechnung _ wir	8hQ2
rechnung _ zahlen	JCaJ
rechnung _ zahlung	;2mE
rechnung _ zero	=Bi2
rechnung an	QD];
rechnung bereit	[DO?
rechnung bereit beglichen	ND_@
rechnung bezahlt	XMM?
rechnung bitte	>[CZ
rechnung bitte zahlen	JCaJ
rechnung des	CGb8
rechnung die	C5k=
rechnung die frühere	E:e@
rechnung erledigt	WJQ:
rechnung ersetzt	?-t6
rechnung ersetzt die	E5j>
rechnung ersetzt unsere	D=cD
rechnung für	<b2a
rechnung geht	b=M2
rechnung geht an	^@M7
rechnung geht direkt	_K@D
rechnung ging	bU><
rechnung hinfällig	Ck64
rechnung in	DDe=
rechnung ist	Z[K.
rechnung ist bei	[KO<
rechnung ist bereit	m>3C
rechnung ist gegenstandslo	:j;B
rechnung ist hinfällig	<c?D
rechnung ist nicht	c<?H
rechnung ist noch	FCbF
rechnung können	>aR/
rechnung können sie	>aR/
rechnung nicht	2DkB
rechnung nur	1__@
rechnung nur für	JaBJ
rechnung schon	JIa8
rechnung schon bezahlt	QJX>
rechnung selbst	FDaA
rechnung vollständig	Pc=5
rechnung vom	:A@i
rechnung vom #	<DCe
rechnung wartet	<Bd@
rechnung weg	Fc>?
rechnung wurde	Z^K*
rechnung wurde am	XCY2
rechnung wurde durch	Dd=G
rechnung wurde storniert	2bGH
rechnung zwei	HF>a
rechnung zwei jahre	HF>a
rechnungen	4:aX
rechnungen _ wir	XGZ8
rechnungen sind	=K<i
rechnungsbetrag	p2-V
rechnungsbetrag #	E@Ga
rechnungsbetrag # ¤	J@NW
rechnungsbetrag :	7G8i
rechnungsbetrag : #	7G8i
rechnungsbetrag _ bereit	cK<E
rechnungsbetrag _ ¤	J@NW
rechnungsbetrag chf	ZFb;
rechnungsbetrag chf #	fJh%
rechnungsbetrag wurde	QVO6
rechnungsdatum	R9(e
rechnungsdatum #	UA3X
rechnungsdatum :	;D@d
rechnungsdatum : #	;D@d
rechnungsdatum _ #	;D@d
rechnungskopie	7:bL
rechnungskopie _ noch	FHl-
rechnungskopie betrag	DJa>
rechnungskopie original	LLf9
rechnungskorrektur	2t<&
rechnungskorrektur :	=YY;
rechnungsnummer	9<9o
rechnungsstatu	YF^0
rechnungsstatu :	YF^0
rechnungsstorno	7q4,
rechnungszeitraum	?F<f
rechnungszeitraum :	?F<f
rechnungszeitraum : #	?F<f
rechnungszeitraum _ #	?F<f
recht	4*Sg
rechter	B@UT
rechtsanwältin	DBEa
rechtsbehelf	??[N
rechtsbehelfsbelehrung	B@Cb
rechtsbijstandverzekeraar	UHW>
rechtsbijstandverzekeraar _ deze	UHW>
rechtskräftig	CEi8
rechtsschutzversicherung	g@I2
rechtsschutzversicherung _ unsere	bBN6
rechtstreek	~7.'
rechtstreek _ bij	aHB<
rechtstreek _ de	jH6>
rechtstreek _ het	SEX?
rechtstreek _ ons	pA29
rechtstreek _ uw	k>;;
rechtstreek aan	eEF7
rechtstreek aan de	jH6>
rechtstreek aan ons	iG7@
rechtstreek bij	dB>C
rechtstreek bij uw	dB>C
rechtstreek gedeclareerd	aHB<
rechtstreek gedeclareerd bij	aHB<
rechtstreek met	dDA>
rechtstreek met het	aFBD
rechtstreek u	bK<K
rechtstreek van	d??B
recibamo	CHd;
recibe	LC:f
recibida	AW=g
recibida #	:H<g
recibida _ señal	UGQ<
recibida la señal	UGQ<
recibida no	@aDH
recibido	]1RE
recibido #	aI2]
recibido :	=Ng;
recibido : #	=Ng;
recibido _ #	a=NC
recibido _ pago	T<YC
recibido _ ¤	1CbR
recibido el	L<WN
recibido el #	RH8V
recibido el pago	O@SN
recibido por	qJ0=
recibido su	S?FV
recibido su pago	V?[<
recibido zero	2Es/
recibido zero ¤	2Es/
recibido íntegramente	VFT<
recibimo _ pago	iM7F
recibimo su pago	iM7F
recibir	:?<j
recibir el	@DM[
recibirá	6Yh-
recibo #	F5Cc
recibo :	[4MJ
recibo : #	bAR8
recibo _ #	a4QF
recibo _ a	X?IW
recibo _ al	5Mn<
recibo _ alquiler	HF<_
recibo _ cargará	dK>M
recibo _ de	Ia=X
recibo _ domiciliado	8BeI
recibo _ el	X9QM
recibo _ en	hN8K
recibo _ favor	DaE=
recibo _ la	BCfD
recibo _ no	UD^,
recibo _ pasará	RJ>W
recibo _ por	2fHO
recibo _ se	>PbA
recibo _ su	d>DG
recibo _ y	D@aE
recibo _ ¤	4>t2
recibo a	^AK>
recibo a su	]AK>
recibo anterior	?NVX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Ic=K
recibo anulado por	Ic=K
recibo bancario	[KX-
recibo dado	Gm86
recibo dado de	Gm86
recibo de	AP%p
recibo de su	WJ<Z
recibo del	Q?ZG
recibo devuelto	="v9
recibo devuelto #	FAi5
recibo devuelto el	aGI=
recibo domiciliado	Y@Y1
recibo domiciliado :	DGb8
recibo domiciliado en	aNAK
recibo emitido	Fd<?
recibo emitido por	Fd<?
recibo en	SGX6
recibo fue	Oa=@
recibo girado	fK<@
recibo girado a	fK<@
recibo impagado	EG9e
recibo lo	hG=8
recibo no	53a_
recibo no domiciliado	8BeI
recibo no se	FCaE
recibo pendient	j3I'
recibo pendiente	7:WU
recibo pendiente de	8>QY
recibo por	WU=Q
recibo por el	S<IX
recibo por favor	DaE=
recibo por su	aLD@
recibo que	YV8[
recibo rellene	CIaE
recibo se cargará	dK>M
recibo se pasará	RJ>W
recibo sin	CaO>
recibo y	CEw%
recibí	t8D.
recibí _ efectivo	eI>9
recibí _ importe	RCa8
recibí conforme	gC2C
recibí el	RCa8
recibí el importe	RCa8
recibí en	lD91
recibí en efectivo	eI>9
reckon	EEDa
reclaim	=Lg=
reclama	?YWF
reclamación _ deuda	<5]K
reclamación _ suspende	LKaB
reclamación de	4XSI
reclamación de deuda	<5]K
reclamación no	CBf:
reclamación no suspende	LKaB
reclamado	CD=e
reclamar	8QYC
reclamar _ importe	?UW9
reclamar este	?UW9
reclamar este importe	?UW9
reclame	9He?
reclami	EI6j
reclami :	HM>b
reclamo	84Ub
reclamo _ #	=:_U
reclamo _ sospende	IHi4
reclamo non	IHi4
reclamo non sospende	IHi4
recoger	BDg8
recoger el	GEa;
recogida	<6Hd
recommandé	BA@a
reconduction	eBB?
reconduit	MF:^
reconexión	>E;g
reconexión :	AF?c
reconexión : ¤	DF?b
reconexión _ ¤	BF;f
reconnaissance	><L[
reconnection	CGCb
reconocida	ZER@
record	DcKB
record _ #	?c;N
record _ stub	H@j3
record for	IBDa
record only	Ya9?
record return	H@j3
record return stub	H@j3
recordamo	PJ?Y
recordatorio	8>^G
recordatorio de	9Ae>
recour	GFDa
recouvrement :	GIBa
recouvrement : #	GIBa
recouvrement _ #	FIBa
recouvrement _ cette	FZT=
recouvrement _ clôturé	WBY8
recouvrement _ lsv	_BV/
recouvrement de	FZT=
recouvrement de cette	FZT=
recouvrement direct	_BV/
recouvrement direct lsv	_BV/
recouvrement est	bE=B
recover	o8S&
recover _ payroll	lG>1
recover _ pension	V@Y@
recover _ your	eH@=
recover from	a=R8
recover from pension	V@Y@
recover from your	eH@=
recover this	DFb>
recover via	hH?6
recover via payroll	hH?6
recoveri	@?Da
recovery	?BAd
rectificativa	,ha%
rectificativa :	HDe;
rectificativa _ #	<l5F
rectificativa _ a	DEj:
rectificativa _ anulación	Ki7J
rectificativa _ la	:Oa:
rectificativa por	5q6<
rectificativa por anulación	Ki7J
rectificativa r	<l5F
rectificativa r #	<l5F
rectificativa total	DEh:
rectificativa total a	DEh:
rectificative	<Bo/
rectificative _ à	CLk5
rectificative à	DIa@
recuerde _ la	CEaE
recupero	2_BR
recupero crediti	<6SZ
recupero ticket	<a:I
recurr	^HV8
recurr _ payment	LN_=
recurr card	LN_=
recurr card payment	LN_=
recurrente	e6L(
recurrente _ :	E;b6
recurrente _ su	kH5G
recurrente a	|B"=
recurrente a su	kH5G
recurrente activo	eI9A
recurso	7XVF
recurso :	B_L9
recurso : se	B_L9
recurso _ la	E<f=
recurso _ se	?aP5
recurso _ suspende	KHa@
recurso desestimado	KAf8
recurso no	KHa@
recurso no suspende	KHa@
red	GH=e
reddito	MLe;
redeem	c;J<
reden	98^O
redenen	IFd?
redevance	V<>]
reduc	EHi:
reduc _ of	KNDa
reduc by	KJh9
reducción	4:Hd
reducción _ #	9@Bd
reed	a3T3
reed _ voorschotten	)Gp6
reed _ ¤	EEe4
reed betaald	H<f"
reed betaald ¤	EEe4
reed betaalde	1Lk>
reed betaalde voorschotten	1Lk>
reed voldaan	mC2A
reembolsará	<Ln4
reembolso	C;fA
reembolso :	HBb?
reembolso _ #	/Es;
reembolso _ su	CKd@
reembolso a	FLaC
reembolso a su	FLaC
reembolso de	CHe6
reemplaza	;8Fa
reemplaza la	;8Fa
reemplazado	8OZ5
reemplazado por	8OZ5
ref	q24B
ref #	i<A@
ref # #	#AB|
ref :	9FAi
ref : #	@MHb
ref _ #	X:8Z
ref mandato	jD>6
refaite	Aa@T
refer	7Ei?
refer _ payer	:HcD
refer to	9Ej<
refer to payer	:HcD
reference	7?7q
reference _ #	;FCf
referencia	H:Eg
referencia #	GMAb
referencia # #	GMAb
referencia _ #	CKAf
referencia de	aCJ?
referr	eB9<
referto	;BaQ
refund	D_W:
refund _ amount	bEJ?
refund _ full	?dA=
refund _ your	d??I
refund _ zero	@(rL
refund in	?dA=
refund in full	?dA=
refund this	cEAF
refund this amount	cEAF
refund to	Xa0:
refund to your	e==H
refund you	<CeB
refund ¤	@(rL
refund ¤ zero	@(rL
refundable	BE>f
refus	"&~7
refus _ #	<EaJ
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
refusé :	-Ks=
refusé : #	-Ks=
refusé _ #	-Ks=
refusé _ la	<EaR
refusé _ prise	BKaD
refusé _ régler	@Kc;
refusé la	8KeP
refusé la prise	BKaD
refusée	"#~>
refusée _ #	/7eF
refusée _ l'urssaf	DEaA
refusée _ la	>?i5
refusée _ votre	6GVZ
refusée le	/7eF
refusée le #	/7eF
refusée par	+.iN
refusée par l'urssaf	DEaA
refusée par votre	6GVZ
reg	=ADj
regalo	bQO,
regant	GADa
regard	::Ag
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
region	AFAa
regional	?A<e
regionale _ la	[LY:
regione	[>:[
register	0;5v
registra	BD;e
registrada	gL9C
registrata	d3V4
registrata _ scaduta	<IcE
registrata è	<IcE
registrata è scaduta	<IcE
registrati	GEb>
registratie	?c6S
registration	PS2W
registration _ #	?<Ef
registration _ on	;EJg
registration fee	e^<0
registration renewal	C>E_
registrato	BkE3
registrato :	DKg8
registrazione	Je?A
reglamento	;@?h
regler	_4m)
regler _ le	k827
rego	?@@h
rego #	EGJa
regola	V-b3
regolamento	GH>b
regolare	e2d/
regolata	dE6C
regolata _ consegna	gF78
regolata alla	gF78
regolata alla consegna	gF78
regularización	G:]K
regularización _ de	XIN?
regularización es	XIN?
regularización es de	XIN?
regularizar	KKd:
regularizar su	KKd:
rehearsal	=GHd
rehm	h=5C
reichen	=FeB
reichen sie	7GcG
reichen wir	XKY>
reicht	J>VP
reicht nicht	;Ei9
rein	99d>
rein netto	99d>
reisbureau	eC@6
reisebüro	eHI6
reisebüro hat	eHI6
reissu	>aa4
reisverzeker	@KYS
reizen	PaM=
reizen _ reken	PK[?
reizen op	PK[?
reizen op reken	PK[?
reject	47m=
rejet	;Q^F
rejet _ prélèvement	@Bi2
rejet de	9Cn1
rejet de prélèvement	:Bl2
rejeté	"<rL
rejeté _ #	3AiC
rejeté _ votre	8Gy"
rejeté le	3AiC
rejeté le #	3AiC
rejeté par	6FjH
rejeté par votre	8Gy"
rejetée	<0q1
reken	fKU/
reken :	MKa@
reken : ¤	MKa@
reken _ #	@V-f
reken _ :	?AUV
reken _ betaald	aLO<
reken _ bij	fJ28
reken _ de	[5GK
reken _ helemaal	gC:;
reken _ hoeft	5gGF
reken _ je	ZEX-
reken _ naar	[@R:
reken _ niet	ET_/
reken _ op	EHaB
reken _ per	<^JK
reken _ te	4Ap2
reken _ van	h@>7
reken _ vereffend	cC=@
reken _ ¤	MKa@
reken af te	;Jg=
reken afgeschreven	hM=B
reken afschrijven	-Ji]
reken al	hK>:
reken al betaald	_LK<
reken bij	ZM>Z
reken deze	>[RE
reken dus	]GI@
reken en	=3bV
reken gaat	]@Q7
reken gaat naar	[@R:
reken geboekt	bJE?
reken gebracht	^Y<3
reken gehaald	hJ@:
reken ik	Df:;
reken ik niet	Df:;
reken is	_M:N
reken is helemaal	gC:;
reken is niet	:Bg?
reken is per	<^JK
reken is vereffend	cC=@
reken maar	Ff6@
reken niet	'5x#
reken staat	g?8G
reken te	BGj4
reken u	9gJN
reken u hoeft	9gJN
reken van #	Aa=M
reken van de	W4IM
reken van je	gF>6
reken werkgever	[>O=
reken worden	E;e9
rekenen	X;CZ
rekeningen	X8a2
rekeninghouder	65o8
rekeningnummer	?EWT
rekent	Fk=+
relance	-Of:
relance :	F]7X
relance _ #	DB>f
releas	::eJ
releas on	D<f9
release	<FaI
release the	@Ic;
relevé	7PLb
relevé _ #	AKIc
relevé _ carte	C?7f
relevé _ compteur	CA9i
relevé _ votre	:=n:
relevé de	4PR]
relevé de carte	C?7f
relevé de votre	:=n:
relevé du	<C?k
relevé du #	AKIc
relevé du compteur	EEAb
relevé réel	ADBb
rellenar	DGg6
rellenar _ entregar	ILb;
rellenar y	HLd:
rellenar y entregar	ILb;
rellene	AHh=
rellene _ impreso	CIaE
relève	7DBh
remain	@Fl<
remain _ #	I@Bb
remain _ is	IMc7
remain _ property	@ANW
remain _ to	GMj6
remain _ ¤	O0["
remain balance	K2]=
remain balance is	IMc7
remain balance ¤	P/Z"
remain on	;Je?
remain outstand	;Eg8
remain payable	?<t0
remain responsible	INc?
remainder	74lC
remainder _ #	FLf;
remainder ¤	FLf;
remainder ¤ #	FLf;
remblokken	ACCa
remblokken voor	ACCa
rembour	F8q(
rembourse	:FUV
remboursement	O2UO
remboursement :	W:T9
remboursement de	=ML[
rembourser	/iH)
remboursera	/Jx5
remboursera _ partie	FLaE
remboursera ensuite	HNb=
remboursera sur	>McI
remboursera une	FLaE
remboursera une partie	FLaE
rembourseron	@Ff:
rembourson	LJc<
remboursé	6Ww#
remboursé par	DBf;
remboursée	=Dh>
remboursée par	=Dh>
reme	aGS9
remedio	8A6m
remedio :	AH@b
remettre _ livreur	^CP8
remettre au livreur	^CP8
remgeld	"1t4
remgeld _ laste	CLd;
remgeld ten	CLd;
remgeld ten laste	CLd;
remi	Hc7O
remi en	<_;S
remi à	]AO;
reminder	&3He
reminder _ #	DA=e
reminder notice	LI<a
remise	&cSG
remise #	AaJ5
remise # %	AaJ5
remise _ %	B^N4
remise _ accordée	8q17
remise _ de	FaA?
remise _ sur	H9j9
remise _ totale	L_>C
remise gracieuse	B[Y-
remise gracieuse accordée	Fd=?
remise gracieuse totale	L_>C
remise totale	9m57
remise totale accordée	:h9>
remise totale de	I_D?
remit _ #	>HJ]
remitt	/mF.
remittance	T;?Y
remov	,wI5
remov from	>f5J
removal	B=Ad
remplace	@-qF
remplace _ du	L?aF
remplace _ facture	E4]S
remplace _ précédente	B=k4
remplace celui	K?aH
remplace la	A0kJ
remplace la facture	E4]S
remplace la précédente	B=k4
remplacement	:=?l
remplacé	7d[6
remplacé _ celui	Ge;?
remplacé par	9]a2
remplacé par celui	Ge;?
remplacée	<t90
remplacée _ la	=s:0
remplacée par	<t90
remplacée par la	=s:0
remplissez	MJc>
remplissez _ formulaire	MJc>
remplissez le	MJc>
remplissez le formulaire	MJc>
rend	9CgG
rend _ la	<Dj2
render	Ba=P
rendez	P:WR
rendez _ annulé	LBe>
rendez _ non	JAi5
rendez vous	P:WR
rendez vous annulé	LBe>
rendez vous non	JAi5
rendre	?;=h
rendu	^L/L
rendu #	eHA<
rendu _ le	<BIh
rendu exécutoire	@DIe
rendu exécutoire le	AFKc
renew	gG@B
renew _ #	cIN<
renew _ and	bOJ@
renew on	fKP9
renew on #	^KP@
renewal _ void	??d=
renewal is	??d=
renewal is void	??d=
renewal notice	>^<K
renonce	>f;?
renoncer	KBb?
renoncer au	KBb?
renonciation	KWP?
renonçon	.nP%
renonçon _ cette	Cc;?
renonçon _ frai	J^M<
renonçon _ recouvrement	G_>E
renonçon au	?i97
renonçon au recouvrement	G_>E
renonçon aux	IaK;
renonçon aux frai	J^M<
renonçon à	5m9<
renonçon à cette	Cc;?
renouvellement	eNC<
renovable	DEBa
renovable _ %	EEBa
renovación	fE[.
renovación _ #	jIC6
renovado	KK>_
rent	G:P_
rent #	ALBb
rent _ #	8K9o
rent _ :	7M8n
rent _ april	6Lk7
rent _ be	>OaM
rent _ for	^M@O
rent _ from	ANb>
rent _ may	aIP;
rent _ the	>JYP
rent _ this	[LR;
rent _ ¤	IM<c
rent account	AK@a
rent arrear	?MaN
rent charg	<N;h
rent demand	EF?a
rent due	UK8f
rent due #	@OLb
rent for	ZFX=
rent for april	6Lk7
rent for may	aIP;
rent for the	DMBc
rent for this	[LR;
rent is	QJ5g
rent please	UIY?
rent ¤	CL>g
rent ¤ #	CL>g
renta	,YBb
renta #	F0Ge
renta de	Fa@I
renta del	=KDd
rental	Z?AP
rental #	:M@h
rental _ :	=M;g
rental _ be	bNCC
rental will	bNCC
rental will be	bNCC
rente	W4DY
rente einbehalten	fC;F
rente en	aJ@T
rentrée	;AaQ
renueva	fKBA
renuncia	?a?V
renuncia a	?a?V
renunciamo	=j95
renunciamo a	Ef=9
renvoyez	=B]R
renvoyez _ mandat	AIe9
renvoyez le	@EWU
renvoyez le mandat	AIe9
renvoyé	=K8j
reopen	BLe:
rep	;E;i
repa	<=;n
repa _ #	CE=i
repa annulé	HDk4
repair	W6DW
repairer	^GK<
repairer direct	^GK<
reparación _ de	7=ZZ
reparación _ garantía	]PM.
reparación en	]PM.
reparación en garantía	]PM.
reparación fuera	@HaA
reparación fuera de	@HaA
reparatie	WNS>
reparatur	ZO@X
repartidor	i<B2
repayment	DE>f
replac	0Qp2
replac _ #	>8hC
replac _ invoice	AJd.
replac _ one	J@aF
replac by	:t@/
replac by invoice	Hm/:
replac invoice	?5o3
replac invoice #	G;dB
replac our	E@e<
replac the	I=dC
replac the one	J@aF
replace	?@;h
replace _ ¤	EF<d
replacement	8Y/h
replacement :	EC9g
replacement : ¤	FC:f
replacement _ ¤	AB6k
replacement cost	CHAb
reply	BB;h
report	/:S^
report _ #	GL@d
report _ solde	HIaB
report and	HH:f
report du	9Ek6
report du solde	HIaB
reporté	a9:Y
reporté sur	hC?7
reposición	<S:e
reposición _ el	JL?b
reposición en	FY?V
representación	@>=c
representation	DLa>
reprint	:<l5
reprise	;B:f
reprise des	CLMa
représenté	aE8U
représenté _ #	gK8E
représenté le	gK8E
représenté le #	gK8E
requerimiento	*NKZ
requerimiento _ pago	9RXH
requerimiento de	9RXH
requerimiento de pago	9RXH
request	C?l>
request _ a	JFd;
request _ payment	WJU0
request for	RC_>
request for payment	WJU0
request premium	L_H<
requiere	Nc0T
requiere pago	:i@C
requir	aP/[
requir to	AOJa
reserva	3IVX
reservar	R<^3
reserve	DGBa
reservefond	C=Bf
reserver	1SW]
reserver is	K]H@
reserviert	ACaM
resi	?;aa
residencial	DEFa
resident	0SWL
residente	9<S_
residente :	=IaL
residentie	>?Bg
residue	;fE7
residuo	a"g-
residuo #	"0}'
residuo # ¤	67q0
residuo :	]6].
residuo _ #	"=~1
residuo _ versare	WIM@
residuo _ zero	~E"C
residuo _ ¤	a*a&
residuo da	]IG@
residuo da versare	WIM@
residuo zero	}3">
residuo zero ¤	s5,B
residuo ¤	c?R1
residuo ¤ #	"A~3
residuo ¤ zero	~E"C
resign	=VTQ
resign _ #	EWX>
reso	BE=f
resolución	:_2b
resolución _ #	BfA<
respect	97Ya
respinta	<2r3
respinto	"-~G
respinto _ banca	1EQe
respinto _ sua	@KaE
respinto dalla	"Ck_
respinto dalla banca	1EQe
respinto dalla sua	@KaE
respinto il	;Hr.
respinto l'addebito	]H7_
respinto la	D?aC
responsabile	>??e
responsabile del	BDCa
responsable	O>6d
responsibility	N7VO
responsibility :	4Gn6
responsibility : ¤	4Gn6
responsibility _ zero	mD/E
responsibility _ ¤	4Gn6
responsibility ¤	b@F=
responsibility ¤ zero	mD/E
responsible	??]R
responsible _ the	B@i7
responsible for	@?eC
responsible for the	B@i7
rest	<3p@
rest #	"Au:
rest # ¤	7Li<
rest :	8MXW
rest : #	8MYT
rest _ #	#BfT
rest _ oplever	?KaA
rest _ sie	=Nh=
rest _ voor	<IeA
rest _ ¤	7Li<
rest bij	?KaA
rest bij oplever	?KaA
rest is	CJbB
rest ist	8KRV
rest komt	;@l5
rest on	QM]0
rest zahlbar	@In2
rest zero	pG+I
rest ¤	a@K>
rest ¤ #	,@oA
resta	P"aL
resta #	"B~%
resta :	2HS]
resta : #	6Kn7
resta _ #	%D{1
resta _ a	?Jg8
resta _ da	k?6F
resta _ pagar	7DWT
resta _ pagare	</bO
resta _ saldare	aH4]
resta _ suo	<Jj:
resta a	5FGb
resta a suo	<Jj:
resta da	[.BZ
resta da pagare	</bO
resta da saldare	aH4]
resta dovuto	C9i@
resta la	3Ml>
resta nulla	k?6F
resta nulla da	k?6F
resta por	/AeH
resta por pagar	7DWT
resta sospesa	<HNX
resta zero	~K"?
resta zero ¤	cL:K
resta ¤	ZG]0
resta ¤ #	0Gs1
restado	>Dj6
restamo	bAO;
restamo _ la	bAO;
restamo de	bAO;
restamo de la	bAO;
restano	'/~6
restano #	/Er6
restano # euro	?Jc>
restano _ #	=5u2
restano _ a	AJaH
restano _ euro	?Jc>
restano _ pagare	BIbD
restano da	<EWU
restano da pagare	BIbD
restano dovute	JCb?
restano ¤	>6s4
restano ¤ #	>6s4
restant _ #	)6w6
restant _ :	W7]*
restant _ aanbetal	fAE;
restant _ payer	GDCa
restant _ u	?NdG
restant _ zero	~3"4
restant due	F>l7
restant dû	Z;DT
restant dû :	Y?W-
restant dû zero	dL=>
restant na	fAE;
restant na aanbetal	fAE;
restant van	<Fk4
restant ¤	K4d5
restant ¤ #	)6w6
restant ¤ zero	rI-F
restant à	GDCa
restant à payer	GDCa
restante	6:aF
restante _ #	7:XL
restare	HGc=
restauration	BAEb
restauration scolaire	FCGa
restbedrag	AZ[>
restbetrag	^IS8
restbetrag #	"9sJ
restbetrag # ¤	'Es>
restbetrag :	a7Z+
restbetrag : #	19o5
restbetrag : keiner	g?:9
restbetrag _ #	,Xj2
restbetrag _ anzahlung	_BM9
restbetrag _ keiner	g?:9
restbetrag _ ¤	aAN;
restbetrag bis	IFe<
restbetrag nach	^?P4
restbetrag nach anzahlung	_BM9
restbetrag von	?]LD
restbetrag von #	?]LD
restbetrag zero	xE%B
restbetrag zero ¤	sG)G
reste	R6VO
reste #	#Bu>
reste # ¤	)BnD
reste _ #	*<eL
reste _ par	;I^J
reste _ régler	ZC@W
reste _ sur	OFZ5
reste _ verser	ALb?
reste _ votre	WF@W
reste _ zero	rH/=
reste _ ¤	YBV@
reste due	3,p@
reste dû #	->gH
reste dû par	DLd=
reste dû sur	OFZ5
reste dû zero	rH/=
reste exigible	J>e>
reste rien	aD@I
reste rien à	_H@J
reste zero	sJ-8
reste zero ¤	sJ-8
reste à régler	ZC@W
reste à verser	ALb?
reste à votre	WF@W
resteert	I<UR
resteert _ #	)@x9
resteert ¤	V?U9
resteert ¤ #	)@x9
restent	'7s@
restent _ votre	9Ni<
restent dus	?;bI
restent à	<Jm4
restent à votre	<Oj7
restentgelt	B?]I
restentgelt bis	B?]I
rester	<IXT
rester à	=J]M
restera	<NaN
resterend	Y:];
resterende	4aVA
resterende schuld	D^T:
resterende termijnen	B]S9
restforderung	],SF
restituiamo	CMaK
restituiamo _ deposito	CMaK
restituiamo il	CMaK
restituiamo il deposito	CMaK
restituire firmato	AIcC
restituito	:gB9
restitutie	BJi5
restituzione	BIj6
restituzione del	BIj6
restituée	:g<0
restlaufzeit	B?WS
restlichen #	GMm1
restlichen # ¤	GMm1
restlichen _ ¤	GMm1
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	X2];
resto #	Y>YC
resto # ¤	4@dM
resto :	aKB@
resto : #	aKB@
resto _ #	aD8J
resto _ a	?McB
resto _ pagar	?KYO
resto _ precio	UGQ<
resto _ ¤	N@VK
resto a	*?mG
resto al	:HWW
resto de	6EcO
resto del	SFT:
resto del precio	UGQ<
resto lo	>MaN
resto por	aFF5
resto zero	tC(<
resto è	?CfB
resto è a	@NbB
restock	GAf;
restock charge	GAf;
restsaldo	n83:
restschuld	N]7J
restschuld _ dieser	U?>Y
restschuld nach	U?>Y
restschuld nach dieser	U?>Y
restzahlung	A>Oa
resté	58iF
resté _ suite	FCd<
resté impayé	ICe8
resté sans	=?TW
resté sans suite	FCd<
restée	GDe8
restée impayée	KG^?
resuelve	EIa?
result	AB?d
resultado	h-<D
resultado _ ingresar	3Kr/
resultado a	h-B"
resultado a ingresar	3Kr/
resultante	T?Z4
resultante _ la	T?Z4
resultante de	T?Z4
resultante de la	T?Z4
resumen	FA8a
retain	?:j<
retain _ invoice	DAaD
retain this	@<g>
retain this invoice	DAaD
retainer	P8c=
retainer _ #	aE@S
retainer exhaust	3Ju,
retard	)MVY
retard :	78Ie
retard : #	JM.p
retard _ #	>H=i
retard de	@IUR
retard de #	@I_F
retard zero	AFf4
retención	B>YW
retención irpf	B>YW
retenido	k@:7
retenido _ la	cED>
retenido _ su	cF?@
retenido de	gC@:
retenido de la	cED>
retenu	g:7B
retenu _ la	bG>C
retenu _ le	fG;<
retenu _ sur	aLK=
retenu _ votre	eBS/
retenu sur	q>F+
retenu sur le	fG;<
retenu sur votre	eBS/
retenue	n:G5
retenue _ la	ZKQ?
retenue _ salaire	YEX3
retenue _ votre	YIR;
retenue sur	r:B/
retenue sur salaire	YEX3
retenue sur votre	YIR;
retiene	g>E:
retiene _ la	aHDA
retiene _ su	b?N7
retiene de	h=G2
retiene de la	aHDA
retiene de su	b?N7
retira	Cc9F
retirada	?b=H
retirada de	DBAb
retirado	6p,7
retirado esta	;dC?
retiramo	8t4'
retiramo _ factura	Dg@7
retiramo esta	Dg@7
retiramo esta factura	Dg@7
retiro	GDGa
retiron	<t,1
retiré	6o)?
retirée	Ki/9
retour	?6jE
retour # #	?CCb
retour _ #	;C;i
retoure	;cF_
retourner	EEl8
retourniert	:?Fc
retourné	8<s*
retourné _ provision	B?i5
retourné sans	BAf8
retourné sans provision	BAf8
retrait	l4I9
retrait _ #	iE@8
retrait _ le	eC><
retrait de	nI:1
retrait de #	nI:1
retrait préautorisé	n;P)
retrait préautorisé le	eC><
retributie	ABCf
retro	;DP]
retta	IdV3
retta _ #	BEGa
retta _ nido	OCW@
retta del	OCW@
retta del nido	OCW@
retta gennaio	3AHn
retta massima	I?f;
rettifica	>Fh;
rettificata	/l=/
return	*:Rf
return _ #	7ER]
return _ fee	?Mj7
return _ to	@KcB
return _ with	C?]I
return _ you	KKb=
return _ your	@F;g
return and	G@YO
return it with	HKj4
return nsf	@Gl2
return payment	;I]I
return payment fee	@Ml3
return stub	F?RT
return stub with	F?RT
return this	EGaD
return to you	KKb=
return unpaid	0Hs6
return unpaid #	ALc?
return with	GJ7h
return with your	KL9g
reus	AJMa
reus #	AJMa
reus # #	AJMa
reus _ #	AJMa
rev	CEFa
revenu	6:iE
revenu impayé	;Fk6
revenue	262r
revers	"ze"
revers #	9u2,
revers # #	?l=5
revers _ #	?l=5
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Ih<;
reversal	2u/,
reverse	5Aa[
revient	5Cl8
review	:_IN
review _ the	K@aF
revis	4Ta9
revis bill	6/hH
revisione	@GFa
revisión	+b4X
revoca	8Dl6
revoca _ mandato	>Ge<
revoca del	>Ge<
revoca del mandato	>Ge<
revoca della	CJc@
revocare	@Kg;
revocata	#mt"
revocato	"]o9
revocato _ #	:GW^
revocato il	:GW^
revocato il #	:GW^
reward	2:5r
rey	CCDa
rezeption	iLB5
reçu :	]>O@
reçu : #	[@ME
reçu _ #	L9Aa
reçu _ :	:ab0
reçu _ ce	4D8j
reçu _ jour	gHC7
reçu _ le	=GaJ
reçu _ mme	PLW>
reçu _ paiement	NGb6
reçu _ règlement	gFE&
reçu _ somme	_JF>
reçu _ titre	BcB<
reçu _ ¤	6Ho7
reçu aprè	:Ek7
reçu aprè le	>GcB
reçu au	BcB<
reçu au titre	BcB<
reçu ce	gHC7
reçu ce jour	gHC7
reçu de	>JU_
reçu de mme	PLW>
reçu en	rA48
reçu la	a:R.
reçu la somme	_JF>
reçu le	I>;f
reçu le #	B?9i
reçu le paiement	aIJ<
reçu merci	3=YX
reçu par	PI8_
reçu votre règlement	YKW&
reçu vous	VE[=
reçu zero	7HjC
reçu zero ¤	7HjC
reçu à	.A<k
reçu à ce	4D8j
reçu à la	@KQT
reçue	P?UM
reçue dans	?Ad=
rg	9WVM
rg #	9WVM
rhône	Z<AN
rhône énergie	<@?f
ri	R=a2
ri _ insoluta	BJc=
ri ba	S>b.
ri ba insoluta	BJc=
rib	6;q7
ribera	S?=a
ricalcolo	;?j7
riceve	6CdS
riceve un	HEaC
riceverà	Ef:F
riceverà _ nuova	Ff;@
riceverà una	Ed:L
riceverà una nuova	Ff;@
ricevimento	:CdG
ricevimento _ presente	KN<b
ricevimento del	;Eh<
ricevimento della	IL8e
ricevimento della presente	KN<b
ricevuta	E@f@
ricevuta _ #	2;^O
ricevuta _ erogazione	@g99
ricevuta _ il	=Hc;
ricevuta _ versamento	>>i8
ricevuta bancaria	JJi4
ricevuta del	?Gf;
ricevuta di	,]i"
ricevuta di erogazione	@g99
ricevuta di versamento	D?d>
ricevuta saldo	7Em>
ricevute	E]N@
ricevute _ il	E]N@
ricevuti	s;24
ricevuto	_6MD
ricevuto #	@MOX
ricevuto _ #	>H]S
ricevuto _ di	PHY>
ricevuto _ suo	kH;;
ricevuto grazie	zK*-
ricevuto il #	@HZU
ricevuto il suo	kH;;
ricevuto ¤	<Kg?
ricezione	9Mf=
richiamo	7=Dh
richiede	aO9?
richiedere	AIf?
richiedere l'addebito	ELaB
richiesta	'_VE
richiesta _ pagamento	@YV,
richiesta di	>Ua/
richiesta di pagamento	@YV,
richiesta è	7h8K
richiesto	MaK.
richiesto alcun	AaCH
riconosciuta	?WVE
riconosciuto	8<gB
riconsegna	=J_M
ricordi	HIaF
ricordiamo	?DFa
ricordiamo _ il	GMaA
ricordiamo che il	GMaA
ricordo	>fB5
ricorrente	aDK4
ricorso	4aR<
ricorso _ dal	DT[;
ricorso _ la	I^H;
ricorso _ prefetto	G:NZ
ricorso _ sospende	KFaC
ricorso accolto	Fn/@
ricorso al	I@[J
ricorso al prefetto	I@[J
ricorso non	KFaC
ricorso non sospende	KFaC
ricorso respinto	F9j4
ricovero	>IaJ
rid	r*j"
rid _ attivo	<Lj5
rid _ valuta	aF@A
rid attivo	jD78
rid autorizzato	aHBB
rid bancario	gD,?
rid non	<Lj5
rid non attivo	<Lj5
ridge	??Be
ridotta	C3Oa
ridotta _ #	I>KY
riduzione	;9dI
riduzione del	=@l4
rien	~X"0
rien _ cette	:j=A
rien _ la	fI;F
rien _ le	<_ER
rien _ payer	dIB5
rien _ régler	sG->
rien _ verser	a_.1
rien _ vous	ZS?:
rien ne	WP/a
rien ne vous	ZS?:
rien pour	8m<8
rien pour cette	:j=A
rien pour le	EaG=
rien verser	_U94
rien à	~J'/
rien à la	fI;F
rien à payer	dIB5
rien à régler	sG->
rien à verser	a_.1
rientra	CcD:
riesgo	:=Q[
rifiutata	'7u5
rifiutato	%?{>
rifiuti	V?KO
rifiuti #	aFS<
rifiuti # :	]HT9
rifiuti _ :	]HT9
right	P1aL
right one	H:e>
right to	=BMa
rijden	??=e
rilasciata	UFU7
rilevata	<GJg
rilevato	I9:g
rimandato	ELc>
rimandato _ l'addebito	ELc>
rimandato indietro	ELc>
rimandato indietro l'addebito	ELc>
rimangono	>>Y[
rimborsa	)5pO
rimborsa solo	>GG_
rimborsabile	??]L
rimborsare	EJg8
rimborsato	G^L<
rimborseremo	:Cn,
rimborso	Z9W:
rimborso _ fondo	CLaB
rimborso _ sua	AJcA
rimborso al	CLaB
rimborso al fondo	CLaB
rimborso alla	AJcA
rimborso alla sua	AJcA
rimborso del	i=C0
rimessa	A>f<
rimessa diretta	A>f<
ring	F>L]
ring _ on	AFGa
ring _ or	_M]7
ring _ with	JLj6
ring us or	_M]7
rinnova	cIEB
rinnovo	V>c-
rinnovo _ :	dM<A
rinnovo _ automatico	bN?E
rinnovo _ suo	7Dn3
rinnovo automatico	XGX6
rinnovo automatico :	dM<A
rinnovo non	AKbH
rinuncia	9j:;
rinuncia _ studi	HFcD
rinuncia agli	HFcD
rinuncia agli studi	HFcD
rinuncia al	:l5;
rinunciamo	7v0-
rinunciamo _ di	Ac>@
rinunciamo al	?d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	K;VU
rioolheff	L;9g
ripam	WET@
riparazione _ garanzia	YVE9
riparazione fuori	;IdB
riparazione fuori garanzia	;IdB
riparazione in	_W7=
riparazione in garanzia	_W7=
riparto	0?@m
riporto	%6uQ
ripresentato	ZHO=
riscaldamento	6>6o
riscatto	a@<G
rischio	<;6l
riscontro _ #	KLe;
riscossi	d@7F
riscossione	<SRO
riscossione _ tassa	HZJ>
riscossione della	HZJ>
riscossione della tassa	HZJ>
riscosso	o3Y)
rise	>FFd
riservata	=EXS
riservato	8M_Z
risico	@7dG
risico #	;D^G
risico door	8IK]
risico van	MI]>
risico van ¤	MI]>
risolto	IJ;d
risparmia	4FZW
risparmia #	=NWT
risparmia # ¤	=NWT
risparmia _ ¤	=NWT
ristorante	BCGc
risulta	@-Qb
risulta _ alla	=IK[
risulta _ pagamento	HBb;
risulta _ pagata	D?g:
risulta _ saldata	_I<[
risulta _ suo	;DIa
risulta ancora	=AYU
risulta già pagata	PJV@
risulta il	EKe;
risulta non	9@k;
risulta pagata	^D9[
risulta pagato	9Fi<
risultano	Y/DV
risultano _ pagate	dC*g
risultano pagate	>;z"
risultava	<HaM
ritardo	>:Kb
ritardo _ #	F?c?
ritardo _ applicati	LL?^
ritardo saranno	LL?^
ritardo saranno applicati	LL?^
ritenuta	7G_M
ritenute	9;j7
ritirata	#~B"
ritirato	Zn>'
ritirato _ #	EAeC
ritiriamo	Gb>A
ritprij	T@UI
ritprij _ #	YHX4
ritprij ¤	YHX4
ritprij ¤ #	YHX4
ritten	@I^I
riuscito	g;I'
riuscito :	kD;0
riuscito : ¤	hH=3
riuscito _ ¤	kF:1
river	@><h
rivolga	>?=f
road	98Kg
road _ #	FKEa
roam	E2kK
rochat	A<?e
rocío	DCEa
rodrigo	<?@g
rogamo	*aZK
rogamo _ abone	GK;g
rogamo _ la	0Pl3
rogamo _ tenga	I]L?
rogamo haga	F_<T
rogamo no	HaG=
rogamo no tenga	I]L?
rohrreinigung	aHO<
rol	??<h
roll	NC?Z
roll #	8GJi
roll # #	8FJh
roll _ #	7CHe
roma	>CGe
roma #	AJLa
rompa	:k95
rompa _ factura	>d@>
ronan	@LAc
rond	iD@>
rond #	dB<D
rond # februari	dKK=
rond _ #	eJO3
rond _ februari	dKK=
rond de	cKO6
rond de #	cJP6
rood	=DBe
roof	<:=m
room	F;Ff
room #	HJGa
room _ rout	YHV<
room tax	YHV<
room tax rout	YHV<
rosa	O89a
rosario	>??f
rose	GHHf
rose penney	JKKa
rossi	XMO?
rosso	/8aI
rosso _ #	7=k8
round	?JEd
roussel	EEHa
rout	YHV<
rout _ master	YHV<
rout to	YHV<
rout to master	YHV<
row	?CAe
roy	DBCc
royal	DAEb
royalti	ZAS?
royalty's	TD[<
rozeboom	<9?i
rp	CGEe
rs	89Pa
rs #	9:Q_
rs # bal	1Ei9
rs # for	8LFi
rs _ bal	1Ei9
rs _ for	8LFi
rsa	aFM:
rt	8@@k
rt #	7ACk
rubinetto	9BFg
rubén	<ACc
rue	;<8r
rue des	DACc
rue du	BG@e
ruega	@J_K
ruitenwisser	>CDd
ruitschade	c?L:
ruitschade :	c?L:
ruiz	EHEa
rule	94Ua
rule #	G9_J
rum	rDL*
rum #	iKD7
rum _ #	kDR0
rum cop	FC_>
rum cop #	FC_>
run	F=Cd
run _ on	aKBB
run for	=LFf
run out	<FeF
rundfunkbeitrag	WNb6
rundfunkbeitrag _ #	]=?K
runn	@ZFR
runs	ZD3S
runs _ #	@MJc
runs _ the	bM:K
runs on	eN;?
ruolo	BI<d
rural	?FAc
russo	@ECb
russo vincenzo	BFAa
rut	=A@f
ruth	=<Ag
règle	|:74
règle cette	i?:<
règle directement	nF:4
règle par	<Kh9
règle rien	SE;_
règlement #	ZJ;W
règlement : #	*IhS
règlement : chèque	;KaL
règlement : espèc	WHa-
règlement : prélèvement	iM>B
règlement : virement	>LeB
règlement _ #	&A^i
règlement _ cb	bG?B
règlement _ chèque	5CYU
règlement _ croisé	H=QU
règlement _ effectuer	a>P5
règlement _ espèc	WHa-
règlement _ la	R:PR
règlement _ le	;E>h
règlement _ nous	gG<>
règlement _ par	bL=I
règlement _ prélèvement	mM7?
règlement _ virement	>LeB
règlement _ votre	ILb@
règlement attendu	;^BQ
règlement au	=I>g
règlement de	Q:XC
règlement de la	T9U9
règlement de votre	ILb@
règlement du	9MM^
règlement du #	9MM^
règlement enregistré	@IQS
règlement le	;NdM
règlement par	_@EN
règlement par cb	bG?B
règlement par chèque	>BPW
règlement par prélèvement	aL=F
règlement à	]<JD
règlement à effectuer	a>P5
réception	D3hE
réception _ de	;HdA
réception de	>BS[
réception du	@Eg7
réclamation	87ZU
réclamation _ la	KJf8
réclamation ne	G?bD
réclamation ne vous	MHc;
réclamé	2a:J
réclamée	Fd8?
récépissé	<<[O
réel	>A=f
réell	8BaO
réf	J?6b
réf #	mD=5
référence	@>Di
référence client	>L^O
régie	<5Bk
régimen	A>3k
régl	aFL0
régl :	aFL0
régler	?FaN
régler # ¤	DLf6
régler :	nC85
régler : #	FOaF
régler _ #	FNaD
régler _ ci	M@aK
régler _ facture	:Gk4
régler _ l'arrivée	PHX?
régler _ somme	7JTa
régler _ vos	HMg4
régler _ ¤	DLf6
régler au	ALg<
régler avant	>JK[
régler avant le	>JK[
régler celle	M@aK
régler celle ci	M@aK
régler cette	9CcM
régler cette facture	:Gk4
régler cette somme	HK;f
régler en	7EeE
régler la	8Gl<
régler la somme	:NfA
régler par la	GJj4
régler par le	aJCA
régler par vos	HMg4
régler pour	FM;f
régler à	IGa;
régler à l'arrivée	PHX?
réglez	.FiH
réglez _ la	<NeC
réglez avant	=NXP
réglez la	?K[O
réglez nous	>Gj9
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	]8IH
réglé #	PI^-
réglé # ¤	TIZ1
réglé :	:Ij9
réglé : #	:Ij9
réglé _ #	5In5
réglé _ carte	cM>F
réglé _ cb	bJAE
réglé _ espèc	fL8?
réglé _ facture	W>a4
réglé _ ¤	EEg.
réglé directement	gK8C
réglé en	fL8?
réglé en espèc	fL8?
réglé la	aIP6
réglé par	tF29
réglé par carte	cM>F
réglé par cb	bJAE
réglé zero	5IjC
réglé zero ¤	5IjC
réglé à	eLO4
réglée	P6ZD
réglée #	:J]O
réglée # e	:J]O
réglée _ #	OCa4
réglée _ e	:J]O
réglée le	H@e.
réglée le #	OCa4
réglée par	pC6:
régularisation	KJd9
régularisation _ #	DDGa
régularisation _ charg	W^P:
régularisation _ fait	[ER9
régularisation annuelle fait	[ER9
régularisation de	aFE>
régularisation des	;_W<
régularisation des charg	;_W<
réjean	EDFa
réparation	Y.XI
réparation _ garantie	_4R8
réponse	7B9m
réseau	:>Cg
réservation	I8YQ
réserve	AEk6
réservé	:CaS
résidence	B>?e
résidence les	CEDd
résiduell	=CDc
résiliation	K4XT
résiliation _ cotisation	JCa?
résiliation _ défaut	KBaG
résiliation anticipée	JHm4
résiliation pour	H=h=
résiliation pour cotisation	JCa?
résiliation pour défaut	KBaG
résilier votre	LKf9
résilié	=ZVE
résilié le	C=XU
résilié le #	C=XU
rétractation	/rB3
rétractation enregistrée	?j6>
rétracter	JJaA
révisé	DE=e
révoqué	8@[a
révoquée	6?l7
révoquée _ #	8?i:
révoquée le	8?i:
révoquée le #	8?i:
rééditée	A9hB
rôle	:@:q
rôle _ #	AJ>g
rôle _ exécutoire	DGKa
rôle rendu	DGKa
rôle rendu exécutoire	DGKa
rückforderungsbeleg	@aXD
rückfragen	GB6i
rückgabe	9<h>
rückgeld	c<a-
rückgeld :	aJDA
rückgeld : #	aJDA
rückgeld _ #	aJDA
rücklastschrift	/+p7
rücklastschrift #	D?j5
rücklastschrift _ #	;5u+
rücklastschrift _ deckung	EGa?
rücklastschrift mangel	EGa?
rücklastschrift mangel deckung	EGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	-=~"
rücklastschriftgebühr _ #	@Wc6
rückmeldefrist	aG9I
rückmeldung	;>^P
rückseite	J6OY
rückstand	88Gd
rückstand _ #	@>ZL
rückstand von	E@d>
rückstand von #	E@d>
rückstände	1:q5
rückzahlung	9Fh7
s	K99q
s #	I3K]
s _ #	:_7d
s _ a	??[L
s _ c	DADa
s a	38Tj
s l	[9/a
s n	DADa
s n c	DADa
s p	??[M
s p a	??[L
s ¤	=F;m
s ¤ #	=F=k
s'en	aG;U
s'il	9CEe
s'occupe	d?>>
s'occupe _ tout	d?>>
s'occupe de	d?>>
s'occupe de tout	d?>>
s'élève	CIBa
s'élève _ #	CIBa
s'élève à	CIBa
s'élève à #	CIBa
sa	M2Db
sa #	AK=g
sa charge	kBB/
sa part	@O[M
sabato	@E<f
sabato #	CGAb
sacco	BEGa
sache	BB@a
sachen	>=<d
sachspende	/v0,
sagl	B@Bb
said	4;Ap
said no	>LM]
saint	97;m
sainte	==>h
saisie	VU=X
saisie administrative	dK=@
saisir	GG<d
saison	:79o
saison #	CEDe
sala	;85o
salaire	a=R=
salaire de	cJA>
salari	j4A@
salari _ #	iB89
salari _ mogelijk	>GdC
salari niet	>GdC
salari niet mogelijk	>GdC
salari van	fI=>
salario	e;:B
salarié	a@L=
salda	s?8/
salda _ cuenta	bHF,
salda la	lC@"
salda la cuenta	bHF,
saldada	~9-%
saldada _ transferencia	[DN9
saldada por	[DN9
saldada por transferencia	[DN9
saldare	>;gD
saldare _ #	AMDd
saldare entro	JK<e
saldata	m5K0
saldata _ bonifico	^HI=
saldata con	cED;
saldata con bonifico	^HI=
saldata grazie	YIQ7
saldata non	cG>L
saldate	kG5O
saldato	r=>8
saldiert	tD4.
saldo	Y;ZB
saldo :	a0j-
saldo : #	2Fc@
saldo : ¤	"@dI
saldo _ #	"*u?
saldo _ :	R5m"
saldo _ consegna	7Mk:
saldo _ da	RFU?
saldo _ de	B[^*
saldo _ el	hG:>
saldo _ favor	R=XB
saldo _ il	a>AI
saldo _ la	^E;T
saldo _ nostro	>;L[
saldo _ nuestro	:CWQ
saldo _ ons	@EUQ
saldo _ pagar	hK9G
saldo _ presente	YDZ4
saldo _ su	X]6:
saldo _ suo	fE=F
saldo _ unseren	84ZO
saldo _ uw	P?NS
saldo _ versare	Z@GJ
saldo _ voldoen	UJT5
saldo _ zero	TbF"
saldo _ ¤	N4a?
saldo a favor	S?_2
saldo a nostro	>;L[
saldo a nuestro	:CWQ
saldo a pagar	hK9G
saldo a su	X]6:
saldo a suo	fE=F
saldo actual ¤	aLG6
saldo alla	7Mk:
saldo alla consegna	7Mk:
saldo anterior	-:Wa
saldo anterior zero	19s2
saldo ausgeglichen	t6)/
saldo chf	f@9F
saldo chf zero	f@9F
saldo con	jK<D
saldo da	W@CQ
saldo da versare	Z@GJ
saldo de	:XHV
saldo del	>IbB
saldo della	Z5a/
saldo della presente	YDZ4
saldo despué	QAZ.
saldo despué de	RCW3
saldo deudor	_4U0
saldo di	OL;a
saldo dopo	[GI@
saldo dopo il	[GI@
saldo dovuto	e3M-
saldo dovuto :	FCg+
saldo dovuto ¤	_@HF
saldo en	aEL3
saldo era	2;pF
saldo finale	XDX5
saldo in	6@UW
saldo in ons	@EUQ
saldo insuficiente	64j>
saldo na	PFU9
saldo na uw	PFU9
saldo nihil	XV@>
saldo ontoereikend	<9k:
saldo pendiente	WEX4
saldo pendiente :	-Ku3
saldo pendiente zero	lH3H
saldo precedente	8Fk?
saldo precedente ¤	=JeD
saldo residuo	aDG;
saldo te	CAEf
saldo te voldoen	UJT5
saldo van	@DM^
saldo zero	O5i3
saldo zero ¤	-:v:
saldo zu	[/PK
saldo zu unseren	84ZO
saldo ¤	M=WJ
saldo ¤ #	"2bP
saldo ¤ zero	_GG7
sale	F4Oc
sale _ #	>E:j
sale _ :	7=h@
sale tax	8<h<
salida	7b2a
salida _ #	BEFe
salió	<JaY
salle	B=Ac
saludo	D>?c
salut	EABb
salutation	@?Bd
saluti	L74f
salvatore	<=?h
salvo	KAh9
salvo _ fine	GKc9
salvo buon	GKc9
salvo buon fine	GKc9
salón	C?Ce
same _ charg	DEAb
same day	>F]I
same day charg	DEAb
samedi	@;5o
samedi #	FB=i
samen	>;-u
samen _ #	DJ=e
samira	C?=e
sample	.~'"
sample bill	;p9-
samstag	DF@a
samstag _ #	EI@a
samt	GF9f
san	619r
sancion	ACaL
sancionador	?e?;
sanción	DaO<
sanción de	AK?c
sanción se	bM<J
sandra	78:k
sandrine	BH=b
saneamiento	CBCa
sangesfreunde	]DN=
sangre	B?Bd
sanita	_C[0
sanitaria	=<=h
sanitario	PZQ7
sanitario nazionale	bH>D
sankt	AB>c
sans	@k<L
sans _ :	:^7X
sans _ ;	MK@b
sans _ avis	FC:f
sans _ comptable	JaB>
sans _ de	O:cA
sans _ ni	?E^J
sans _ plier	IJ_@
sans _ veuillez	IYU@
sans autre avis	GD<c
sans effet	F_U6
sans frai	eG4P
sans intervention	fK;@
sans intervention de	fK;@
sans le	IJ_@
sans le plier	IJ_@
sans limitation	IAaA
sans limitation de	IAaA
sans objet	>~1"
sans provision	?@j5
sans règlement	6;[[
sans suite	@mK*
sans ticket	=BPZ
sans valeur	Ek?2
sans valeur comptable	JaB>
santa	9:8m
santi	EBCa
santé	:=R^
santé solidaire	IGa@
sanzione	0[NG
sanzione confermata	E7g;
sara	F>iA
saranno	P6l9
saranno applicati	LL?^
sarl	>@3n
sarr	BCFb
sarà	K5fA
sarà _ a	@J[P
sarà _ al	AHe<
sarà _ dalla	THT@
sarà _ dopo	<GdA
sarà _ il	ZG=[
sarà _ in	^>Z0
sarà addebitata	aNDE
sarà ripresentato	ZHO=
sarà scalato	SKZ<
sarà scalato dal	SKZ<
sarà trattenuta	YBa4
sat	8W8a
sat #	9>;l
satisfecho	bCH:
satisfi	gJA=
satispay	Z?WC
satispay o	BHi5
saturday	FD?e
sauer	AAEb
sauf _ franchise	@Ob@
sauf la	@Ob@
sauf la franchise	@Ob@
save	2B[R
save #	>GPU
save _ #	:JcE
save ¤	:JcE
save ¤ #	:JcE
saved	JDe>
saved _ your	SN];
saved card	eMD>
saved in	_LZ6
saved in your	SN];
saving account	WLY>
say	YE=R
says	8CIb
sbagliato	7j@;
scad	U<4Y
scad #	V>5U
scad # #	ZD9L
scad _ #	ZD9L
scade	,7ZQ
scade _ #	8@8o
scade _ :	:Cv)
scade il	/;i?
scade il #	8@8o
scade il :	:Cv)
scadenza	a:3a
scadenza #	T9?T
scadenza # #	_?KD
scadenza :	KE1[
scadenza : #	KE1[
scadenza _ #	^>JG
scadenza _ :	VM<N
scadenza rata	aA8I
scadenza rata :	VM<N
scadenze !	KLb?
scaduta	"/lK
scaduta _ #	2EDi
scaduta _ non	EFaE
scaduta il	0@>m
scaduta il #	2EDi
scaduto	%:ga
scaduto il	CGCb
scala	BBCa
scalata	s2;1
scalata dal	p:06
scalati	fE>:
scalati dal	cFA>
scalato	m6W*
scalato _ credito	gC:=
scalato dal	h>H4
scalato dal credito	gC:=
scalato dal suo	eK7I
scale	@>9i
scaliamo	bJD<
scaliamo _ carta	aJE@
scaliamo dalla	aJE@
scaliamo dalla carta	aJE@
scan	8M_I
scan the qr	KN;b
scannen	6@]N
scarico	HNe@
scartata	EYS=
scartata _ sdi	EYS=
sceglie	FJj2
scelto _ in	aGK;
scelto l'addebito	aGK;
scelto l'addebito in	aGK;
schade aan	XI9_
schadenersatz	?:Ga
schadevergoed	=5:i
schalter	VCe7
scheck	T9e5
scheck _ #	^BK=
scheck _ nur	ADa?
scheck nr	^BK=
scheck nr #	^BK=
scheck werden	ADa?
scheck werden nur	ADa?
schedul	c=^3
schedul #	gF3<
schedul # #	aH4C
schedul # february	aLIA
schedul _ #	j@N5
schedul _ date	<LCf
schedul _ february	aLIA
schedul for	hF4=
schedul for #	_K<D
schedul withdrawal	ZCY9
schedul withdrawal #	ZCY9
schedule	6>Cf
schelden	5eQ-
schelden _ de	B^O6
schelden u	FUV9
schelden u de	FUV9
schelden we	8gG7
scheldt	Be=:
scheldt _ de	Be=:
scheme	Q^B<
scheme _ the	SLT9
scheme pays	SLT9
scheme pays the	SLT9
schick	GaC>
schijf	CBBa
schildersbedrijf	A@Cd
schilderwerk	EB>d
schlichtungsstelle	I?@b
schlussrechnung	/+u0
schlüsselübergabe	GKk5
schon	e+=V
schon _ :	[M<U
schon _ betrachten	F=YQ
schon _ haben	=Ck6
schon bezahlt	aEDL
schon bezahlt :	[M<U
schon bezahlt haben	?If;
schon gezahlt	C9h9
school	N2Ia
school bus	aJB@
school fees	S>=Z
school meal	JHg8
school trust	TFV;
schoolreken	V;>X
schoonmaak	A<<e
schort	><VS
schort _ betal	?>LZ
schort _ betalingsverplicht	IIf:
schort de	><US
schort de betal	?>LZ
schreiben	JP=^
schreiben _ als	JBk6
schreiben _ maschinell	KE:b
schreiben als	@PTM
schreiben als gegenstandslo	C=RU
schreiben bitte	IXV7
schreiben bitte als	JBk6
schreiben gegenstandslo	CDaC
schreiben ist	e<?@
schreiben wurde	KC7e
schreiben wurde maschinell	KE:b
schreinerei	<>Bf
schriftelijk	7BJc
schriftelijk of	>K^G
schriftelijk te	NH=c
schriftlich	EC8e
schrijf	KIaA
schrijft	SEa?
schrijft de	IFa?
schrijven	t?R(
schrijven _ #	fGD;
schrijven _ af	cEV6
schrijven _ bedrag	OH8[
schrijven _ de	AHm4
schrijven _ elke	cNK>
schrijven _ gewoon	bICA
schrijven _ het	SL_<
schrijven _ rond	eN>I
schrijven _ vanaf	SMW9
schrijven de	gH@:
schrijven dit	SE8W
schrijven dit bedrag	JI=a
schrijven het	eG=A
schrijven het bedrag	aMBI
schrijven met	KNd:
schrijven met de	KNd:
schrijven we	s@I/
schrijven we elke	cNK>
schrijven we vanaf	AMb@
schrijven wij	LFf-
schrijven wij af	GLa>
schrijven wij het	?MdE
schuld :	X>Y1
schuld is	C]9O
schuldeiser	@<:h
schuldeiser :	AB?e
schulden	^79a
schuldig	f51O
schule	NB?[
schulgeld	=7<k
schuljahr	ED>d
schäden	CF;c
schäden die	EI@_
schön	@B?d
schüler	AA6i
schülerin	>A?e
schülerin :	>A?e
science	D<Ec
scolair	aKN9
scolaire	9=5q
scolarité	=DGb
scolastica	L;I[
sconto	-CaR
sconto _ ¤	>=eE
sconto zero	><fD
sconto zero ¤	>=eE
scoperta	A=M_
scoperto	bFCQ
scorso	EDaC
scout	6?Bl
scratch	@H?e
screen	<EEf
scritto	?:Ec
scuola	B8Cj
scusiamo	@dH7
scusiamo _ il	BaN:
scusiamo per	BaN:
scusiamo per il	BaN:
sdd	s2k"
sdd _ #	[?c0
sdd _ attivo	_JK<
sdd a	hM9<
sdd attivo	UKR=
sdd da	EIa@
sdd del	JJa?
sdd del #	JJa?
sdd il	^H@E
sdd il #	^H@E
sdd in	ANa@
sdd insoluto	)=z+
sdd mandato	e9G0
sdd mandato #	gI;;
sdd non	<Jk1
sdd non attivo	?Kd<
sdd respinto	8D[a
sdi	4XRP
se _ #	6JcF
se _ al	a<L?
se _ aparte	<IcB
se _ attivato	2KkH
se _ automáticamente	lL3?
se _ cada	VN:]
se _ cargamo	cMC>
se _ cargar	@LaL
se _ cargaremo	TLU=
se _ cargará	@MR[
se _ cargo	_AK2
se _ chequ	KBr%
se _ cobrará	aZD@
se _ con	[F0f
se _ de	tE/?
se _ del	aE>T
se _ descontará	gJE;
se _ descuenta	aCCB
se _ devolucion	K@D_
se _ en	F?dJ
se _ entro	NNd=
se _ fattura	9JaQ
se _ già	)>tB
se _ igual	FAe:
se _ l'addebito	@NH[
se _ la	B[_5
se _ nada	Di=5
se _ non	CD:g
se _ paso	QKa>
se _ por	;RNV
se _ reembolsará	@Mk4
se _ si	;ISV
se _ sin	Fa?G
se _ sola	ZF@K
se _ solo	jZ35
se _ un	>GFc
se _ una	@AdE
se _ y	Ca9V
se _ ¤	iM;=
se _ è	F=_L
se abona	6Hj<
se abona en	<Kf?
se abonará	0Fn:
se adeudará	dK@<
se adeudará en	dK@<
se admite	7AfG
se admiten	G;N[
se anula	I@e<
se aplicará un	NK<b
se archiva	EcB>
se archiva el	EcB>
se carga	kE89
se cargan	PJ^9
se cargará	aE>O
se cobra	S]Z3
se cobra el	IFj6
se cobra igual	FAe:
se cobra nada	IdE<
se cobrará	UaK-
se cobrará en	Q@Z5
se cobrará por	aKBG
se compensa	gI:A
se confirma	B;d?
se confirma la	B;d?
se debita	a>9Q
se debita de	S><Z
se debitará	jK@;
se debitará de	bNBE
se deja	FdB;
se deja sin	FdB;
se descontará	aI;N
se descontará de	cJ?B
se descuenta	]@T7
se descuenta de	aDK:
se desestima	HCaE
se desestima su	HCaE
se devolverá	JKb<
se emitió	Bf?A
se emitió por	Cd@A
se encuentra	nL0>
se estima	IYa5
se exige	<Q^8
se exigirá	JJ<b
se factura	JAe<
se fait	9@aI
se girará	_aB:
se ha	@9kD
se ha attivato	2KkH
se ha già	)>tB
se hace	g>G5
se hace cargo	^AM2
se han	fF>>
se hará	TIY;
se hizo	Ia>K
se il	59ZV
se la	CZ2d
se le	mU::
se le cargará	CNaC
se le cobrará	aZD@
se le descontará	gJE;
se le descuenta	aCCB
se les	aG6X
se lo	aEO@
se lo cargamo	cMC>
se lo cargaremo	eMC<
se lo paso	QKa>
se mantiene	E9eA
se mantiene la	F;bB
se non	;7Oc
se paga	*@qF
se paga al	>JaP
se paga en	4In<
se paga entro	NNd=
se pagan	9MX_
se pagó	a<P4
se pagó el	Q>^:
se pasa	aDM?
se pasa por	^HY.
se pasará al	WJ=R
se pasará por	?CeB
se procederá	CK@a
se pudo	:Dl8
se pudo cargar	@LaL
se reclama	K[@X
se renueva	bMBD
se resuelve	EIa?
se retiene	g>I2
se retiene de	g>I2
se retira	Cc9F
se ruega	@J_K
se règle	<Kg;
se règle par	<Kh9
se suspendió	EaM4
se sustituye	K^?H
se sustituye por	K^?H
se terminant	ZHO:
se terminant par	ZHO:
season	/]PI
season ticket	@a^.
seat	MA>d
sech	,AY_
sech monate	CKCa
sech teilbeträge	BMh7
sech wochen	GG<a
second	5@5}
second _ of	HL=d
second _ on	BLCc
second half	DHBd
second payment	CLCa
seconda	58W_
seconda _ scaduta	@LaB
seconda rata	2@TZ
seconda rata scaduta	@LaB
secondary	7@aI
seconde	Bk2C
seconde fois	Bk2C
secondo	[C7b
secretary	>>Af
secretaría	5=_X
secrétariat	U?OR
section	14Bo
secure	H?a@
security	Q?ZF
security benefit	eL;B
security deposit	VJb;
sede	9?Tb
see	QrI.
see #	=jA5
see _ #	2s-4
see _ invoice	Hn/4
see _ on	P=aG
see cn	=e:@
see cn #	=e:@
see credit	FXU?
see overleaf	B;f:
see you	[>6R
see you on	aA7J
seen	7C?l
sega	AE=f
segreteria	T3GV
segue	8<j4
seguir	>DTX
seguirà	K=[Y
seguito di	PE]7
segunda	=CBi
segundo	98Fm
segundo _ #	?J<f
segundo pago	;N<j
segundo trimestre	aH:P
segundo vencimiento	?J<f
segundo vencimiento #	?J<f
seguridad	ADCa
seguro #	HH<e
seguro _ cubre	@?d=
seguro _ deceso	^JM@
seguro _ ha	@MTW
seguro _ la	SF^0
seguro a	]M?T
seguro colectivo	^JN:
seguro cubre	HCg0
seguro de deceso	^JM@
seguro de hogar	WN;[
seguro del	kAD1
seguro del hogar	SGa6
seguro no	89VZ
seguro no cubre	@?d=
seguro paga	YKM>
según	.EX[
según el	E<?d
sehr	BA>h
sehr _ herr	EFBb
sehr geehrte	FCCb
sehr geehrter	EEAc
sehr geehrter herr	EFBb
sei	@F6j
sei mesi	AG9g
sein	1<;t
seis	9EaI
seis _ :	GJb?
seit	/8Mk
seit #	=?4n
seite	><Bm
seite #	>;Cm
seite # von	BHLa
seite _ von	BHLa
seizoen	5R@a
sekretariat	<=S[
selber	?>dD
selbst wir	JM@a
selbst zahlen	CJe=
selbstbehalt	C=q-
selbstbehalt _ ihren	@Hb?
selbstbehalt zu	@Hb?
selbstbehalt zu ihren	@Hb?
selbstbeteiligung	^6MH
selbstbeteiligung _ #	6GaE
selbstbeteiligung von	6GaE
selbstbeteiligung von #	6GaE
selbstzahler	-0~#
select	<IaC
self	B>@d
self _ statement	GFEa
self assessment	EBBd
self assessment statement	GFEa
sello	Q4NW
sello del	E>TX
sello o	EAe6
selon	aJDL
selon le	_N>U
sem	X]F8
semain	DFEa
semester	;CDb
semesterbeitrag	Y>WC
semestre #	=I@h
semi	AJJa
sempre	T6SK
send	P?OV
send _ anyth	cLB;
send _ cheque	Y>LK
send _ money	WK8f
send _ other	GIk3
send _ the	R>FZ
send _ this	OG_7
send _ your	INc?
send a	gRF3
send a cheque	hFC1
send anyth	aH@X
send cash	4CaZ
send in	JNe:
send it by	INa>
send no	aIAA
send payment	bEBE
send the	>=XQ
send the money	JL<e
send the other	GIk3
send us anyth	cLB;
send us this	RJU@
send you	aC@O
senden	79dH
senden _ ihnen	D;ZQ
senden wir	?;La
senden wir ihnen	D;ZQ
senior	A>>d
sent	@QSP
sent #	:AGd
sent _ #	9@Hc
sent _ payment	DLh5
sent _ the	;<ZV
sent _ you	GfC?
sent _ your	W7]A
sent at	IDb@
sent this	]I=V
sent to	WVa&
sent to the	BAb@
sent to you	GfC?
sent to your	]9X9
senza	<UVJ
senza _ di	]C9^
senza commissioni	HLe;
senza pagamento	CKa?
sep	_=:G
sepa	b@Y9
sepa :	aHP7
sepa _ #	VC.V
sepa _ :	:KO]
sepa _ bitte	CDi7
sepa _ dater	BJe:
sepa _ debit	dM<@
sepa _ del	HObA
sepa _ en	eEK/
sepa _ hinterlegt	AGp/
sepa _ mandat	gE>9
sepa _ mandate	aLAG
sepa _ mandato	aGDD
sepa _ von	bO?M
sepa _ vorhanden	?FRS
sepa basislastschrift	kA<7
sepa basislastschrift mandat	aGF?
sepa dd	bK=E
sepa dd mandate	aLAG
sepa direct	dM<@
sepa direct debit	dM<@
sepa incasso	gJ=7
sepa invullen	BJa?
sepa lastschrift mandat	aLA@
sepa lastschrift von	bO?M
sepa lastschriftmandat	?DiB
sepa lastschriftmandat vor	XLd0
sepa mandat	B6Ha
sepa mandat bitte	CDj6
sepa mandat hinterlegt	AGp/
sepa mandat vorhanden	?FRS
sepa mandato	bBAC
sepa ref	aGDD
sepa ref mandato	aGDD
sepa rum	eN=B
sepa à	BJf<
sepa à dater	BJe:
separately	34XZ
sept	Sd<:
september #	A9+p
september # #	9GAk
september :	0JiH
september _ #	9F@l
september _ december	BHJa
september _ we	eKD>
septembre	7OcF
septiembre	EGaJ
ser	V@^8
sera	a@II
sera _ aprè	+=y+
sera _ au	aH8[
sera _ automatiquement	aM=T
sera _ de	lG?H
sera _ en	kE@3
sera _ et	GIAa
sera _ le	kEC5
sera _ sous	IGf8
sera _ une	:GXP
sera _ à	a>FR
sera adressé	:IOW
sera adressée	6V_E
sera débité	iAH3
sera débité de	kI9@
sera débitée	cEH4
sera débitée de	cMEC
sera facturé	IXW@
sera pas	=aO4
sera portée	bJ?C
sera portée au	bJ?C
sera prélevé	ZJR9
sera prélevée	qIA7
sera prélevée le	bLF?
sera prélevée sur	aN@N
sera représenté	bE5W
sera représenté le	gK8E
sera retenue	NI?Y
sera retenue sur	NI?Y
sera résilié	@?QY
serait	DG@b
serena	D<Eb
serez	R]:U
seront	DCDc
seront _ à	^C>O
seront débité	NJ]9
seront pas	J[>V
serv	:@Bf
serve	aH9W
servi	dB<A
servi _ solder	dB<A
servi à	dB<A
servi à solder	dB<A
servic	3>Gk
service	G3Hg
service #	^E@J
service # #	CMFd
service :	MK=a
service _ :	VI=Q
service _ la	?ABe
service _ rechnung	WGR@
service _ ¤	CMFb
service charg	4IEm
service charge	;K5l
service de	@CCe
service de la	BCHa
service du	GDaE
service enthalten	WGR@
service enthalten rechnung	WGR@
service on	BMLa
service recouvrement	FF?_
servicekosten :	:EaH
servicezeiten	LMAc
servicio _ #	@FDa
servicio de	A?M^
servicio no	CCf9
servicio social	cCN*
servir	RM^?
servizi	L2[Q
servizi di	;Ak8
servizi sociali	_AN9
servizio	G6Ge
servizio _ nazionale	bH>D
servizio di	HA=b
servizio sanitario	PEV@
servizio sanitario nazionale	bH>D
será	W7a=
será _ como	IH^?
será _ de	aC7V
será _ el	:@o7
será debitada	eN@=
será válido	:Di9
será válido como	IH^?
serán	@IAb
sesión	a8b1
session	Q8NR
session #	8CAl
session _ #	;G@i
set	H1WV
set _ #	FAAb
set _ up	?KZO
set _ your	eF><
set against	f<S.
set against your	eF><
set off	D@^J
set one	GLg8
set one up	GLg8
set up	1AaS
sett	@E?b
settembre	M8^M
settembre :	1GfM
settembre _ #	aK?N
settembre _ pagato	9Kh>
settembre va	9Kh>
settembre va pagato	9Kh>
settl	~2I'
settl #	;_<J
settl ;	X@VG
settl _ #	7JHm
settl _ account	aJ?D
settl _ bank	nFM'
settl _ card	^L@E
settl _ full	W7a2
settl _ further	U3b8
settl _ part	EMb?
settl _ your	aGB@
settl by	w?A(
settl by #	?LJd
settl by bank	nFM'
settl by card	^L@E
settl from	aGB@
settl from your	aGB@
settl in	W7a2
settl in full	W7a2
settl its	EMb?
settl its part	EMb?
settl no	W5]:
settl no further	W5]:
settl this	jBB5
settl this account	aJ?D
settle	G2p@
settle _ #	FG7i
settle _ bank	?Kj5
settle _ the	>Id<
settle at	>Id<
settle at the	>Id<
settle by	6BcE
settle by #	HH;d
settle by bank	?Kj5
settle it	H@Ta
settle the	4Ek@
settle this	EFf=
settle up	AJAa
settle with	?EbD
settlement	]59a
settlement _ invoice	T>[>
settlement date	8JIc
settlement of	a;P:
settlement of invoice	T>[>
settore	EECb
setzen	@?@f
seul	HD7h
seule	=7p=
seule la	G9p*
seven	DE>e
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
señor	>C@d
señor _ :	ADBa
señora	?E=c
sf	?B>f
sf #	?B>f
sgb	=[QG
sgb v	=[QG
sgravata	3m47
sgravio	6oa%
sgravio _ della	@e??
sgravio parziale	B?f>
sgravio totale	9u3-
sgravio totale della	@e??
shall	X;2_
shall _ the	CGCa
shall _ to	aL?L
shall not	<GBc
shan't	D_@H
shanti	DBGa
shar	AG>d
share	0@Pg
share _ #	ELAb
share _ remain	JNe9
share _ the	OKd?
share of	;LVV
share of the	;LYR
share the remain	JNe9
she	;?@g
she's	<A<g
shed	BCHa
sheet	G@?c
sheila	O?C]
shelf	HgF9
shipp	5=][
shipp _ zero	:@l2
shipp ¤	:@l2
shipp ¤ zero	:@l2
shire	A>8n
shire of	B?Ag
shop	3<Ck
shopp	>G:g
short	9DaJ
shortly	aLBO
should	7TYN
should be	:YRH
should have	@HDd
show	6SaD
show #	G@a@
show # nacht	HAe;
show _ #	@:dA
show _ nacht	HAe;
show _ the	RaR>
show on	WH@W
show you	?^BJ
shown	WKa:
shown _ this	@Ic@
shown _ your	[U?M
shown below	;IbI
shown for	cP><
shown for your	[UE@
shown on this	@Ic@
shri	@=Ae
shut	EJJa
si	%<cd
si _ alla	:?_P
si _ allo	:G]M
si _ assegni	KFc8
si _ avez	-9z@
si _ con	6KeK
si _ di	:QG]
si _ el	9EfE
si _ gli	JK=a
si _ ha	?EWQ
si _ hubiera	H_P9
si _ le	IGaA
si _ lo	HIAa
si _ no	LLf:
si _ paga	ACdD
si _ pagare	ONa?
si _ pagó	BA;f
si _ per	GBBc
si _ realizó	ECd@
si _ rinnovato	?GSU
si _ règlement	H=QU
si _ te	GG=d
si _ êtes	6IlE
si accettano	K9l5
si accettano assegni	KFc8
si aggiungono	IHa@
si applicano	ML@^
si el	8FaL
si ha	LNn2
si le	J=TS
si liquida	JGj5
si liquida el	JGj5
si lo	AKb?
si no	8U:f
si no paga	ACdD
si paga	.WRT
si paga alla	@@f;
si paga in	>Lh7
si paga la	NO8h
si pagano	;HRV
si prega	;TF[
si prega di	;TF[
si può pagare	ONa?
si ricordi	IKe8
si rinnova	cIEB
si rivolga	>?=f
si se	FFCb
si tiene	9Kj@
si tiene el	;MeH
si usted	<Ko5
si votre	45WU
si votre règlement	H=QU
si vous	%<~?
si vous avez	-9z@
si vous êtes	6IlE
si ya	17S_
si ya ha	@GUR
si ya pagó	BA;f
si ya realizó	ECd@
si è	8a9a
si è rinnovato	?GSU
siamo	O[@H
siamo _ posto	J_D=
siamo a	I_<J
siamo a posto	J_D=
sibl	>S8c
sibl discount	Ga<X
sich	E?M_
sich _ #	^KP<
sich _ den	?DMa
sich _ sie	ZCW9
sich bitte	@NaG
sich der	G=e=
sich für	T=XF
sich für sie	ZCW9
sich künftig	GLa?
sich künftig den	GLa?
sich nach	AC?b
sich um	^IQ>
sicherheitsleistung	S>]A
sichtbar	<65k
side	IAFa
sido	BZBa
sido _ con	gI:B
sido _ y	FV?Z
sido anulada	FaCG
sido cargada	gI:B
sido cargada con	gI:B
sido rechazada	?Dd<
sie	FIGb
sie #	=CFb
sie # ¤	>FVU
sie :	@HaP
sie _ #	B=M^
sie _ als	LY@Z
sie _ am	cF6Q
sie _ an	A<eE
sie _ auch	DJ<f
sie _ auf	KHAa
sie _ bequeme	DGa>
sie _ betrag	>SQR
sie _ bitte	;<N]
sie _ das	DHe@
sie _ dauerauftrag	?AYL
sie _ deckung	cJC>
sie _ den	97hF
sie _ der	V;a:
sie _ diese	]6aI
sie _ ein	@R[L
sie _ eine	CaAS
sie _ einen	aHF=
sie _ einer	HD?d
sie _ es	DKAa
sie _ für	]UJ;
sie _ gezahlt	B7p0
sie _ ihre	DA?d
sie _ im	mC7=
sie _ keine	_=N@
sie _ konto	>Bd?
sie _ kopie	FIaD
sie _ lastschriftverfahren	UMS=
sie _ mahnung	DZa3
sie _ nachzahlung	ZCW9
sie _ nicht	yI%F
sie _ per	;HAb
sie _ rechnung	8aSF
sie _ schreiben	>aR@
sie _ sich	PA:a
sie _ termin	IIh5
sie _ tragen	6BYS
sie _ uns	Z;@Y
sie _ vernichten	@M]?
sie _ vertrag	KFf:
sie _ von	UaL?
sie _ weiter	GX]8
sie _ zahlen	F>_F
sie _ zahlung	HMAa
sie _ zu	]C7[
sie _ zum	IK4l
sie _ ¤	>FVU
sie ab	>Cj5
sie als	BRg/
sie am #	KC7^
sie am lastschriftverfahren	UMS=
sie auf	Q;NQ
sie bei	P=KV
sie bei der	Z?ME
sie bequem	8EEe
sie bezahlen	:6Ae
sie bis zum	NN?b
sie bitte an	INh8
sie bitte vernichten	@M]?
sie brauchen	k?3J
sie brauchen nicht	mD6=
sie das bequeme	DGa>
sie den	7=VX
sie den betrag	>AVS
sie die	6?P_
sie die rechnung	DEl9
sie dies	@ZIN
sie dies schreiben	@ZPE
sie diese	.WQW
sie diese mahnung	LJc@
sie diese rechnung	8ZJT
sie direkt	WB^3
sie ein	IMq/
sie eine	3Dl:
sie eine kopie	FIaD
sie einen	;DaL
sie entstehen	e>=F
sie entstehen keine	e>=F
sie erhalten	Lf:D
sie erhalten eine	La?E
sie es	D?Ea
sie es bitte	G?J[
sie für deckung	cJC>
sie haben	TL7^
sie haben im	hIC6
sie haben uns	ZJ@U
sie haben zu	>HAc
sie ihr	;Cm3
sie ihr konto	>Cg:
sie ihre	B^S8
sie in	QH4f
sie ist	]Q,[
sie keine	aCT5
sie kostenlo	@_T9
sie können	DAaE
sie mir	MO<e
sie mit	@IJ[
sie müssen	fK<=
sie müssen nicht	hK94
sie nach	;AOZ
sie nach der	BMaG
sie nehmen	aAR3
sie nehmen am	fG:@
sie nicht	d^7J
sie nicht von	L?K[
sie nicht zu	fH=;
sie nur	W1aA
sie schon	>9m4
sie schon gezahlt	C9h9
sie schulden	a>=O
sie selbst	:DNZ
sie sich das	GMa?
sie sind	Ij=8
sie steuerlich	G>QU
sie uns den	CFg=
sie uns ein	CIaI
sie uns einen	bHA>
sie unser	GV]7
sie unsere	AfM9
sie unsere mahnung	EaZ7
sie unsere rechnung	Lc=A
sie zahlen	eH3V
sie zahlen nicht	fJ8B
sie zahlungen	:Mi9
sie zu	6BVX
sie zu tragen	6BYS
sie zum	<D?f
sie über	?>;h
siehe	%b_=
siehe _ vom	Ba;I
siehe fußzeile	HA@a
siehe neue	HdB:
siempre	V94]
siepe	FECa
siete	]CV?
sig	C3;k
sig ra	O;?]
sign	Z@EO
sign _ for	;JbH
sign up	HJcB
sign up for	;JbH
signant	EKf<
signant _ formulaire	KMb>
signant ce	EKf<
signant ce formulaire	KMb>
signature	L>C^
signor	=B>d
signora	@T7c
signora rossi	XMO?
signé _ #	AFBc
signé le	?CCc
signé le #	AFBc
signée	HA>c
sigu	Z>a>
sigue	+6nK
sigue _ pagar	D@k4
sigue pendiente	8E]O
sigue sin	B?fB
sigue sin pagar	D@k4
siguient	;BBc
siguient _ la	DLc@
siguient a	BIbB
siguient a la	DLc@
siguiente	V:WH
siguiente :	aH<T
siguiente _ #	hL<9
siguiente _ de	@Fd@
silke	A>Cb
silla	DFFa
sim	UE>X
similar	LK;e
simile	9r:1
simple	2aNJ
simple !	EIa?
simple information	GM]>
simplifiez	BFf>
simplifiez _ la	BFf>
simplifiez vous	BFf>
simplifiez vous la	BFf>
simulación	=n44
simulación _ factura	Bf:;
simulación de	=n44
simulación de factura	Bf:;
sin	CcJD
sin _ #	@@;g
sin _ de	4fY2
sin _ despué	F=TS
sin _ en	7?l<
sin _ la	Dh:G
sin _ no	GQ<V
sin _ por	_c8.
sin _ se	C?aN
sin _ sello	D=OY
sin abonar	B?bH
sin adeudo	k37H
sin aviso	@<TW
sin cargo	+o-T
sin compromiso	FR@U
sin coste	N_U;
sin descuento	8HRX
sin deuda	Z6k'
sin domiciliar	B:k:
sin efecto	;z<+
sin efecto la	Eh>8
sin el	G?aM
sin interes	?GaO
sin la	H=>f
sin necesidad	HFf;
sin necesidad de	HFf;
sin obligación	Gc=I
sin obligación de	Gc=I
sin pagar	0'gT
sin validez	C_V0
sin valor	Fo:/
sin valor de	Lc=D
since	?ASa
since #	7H9p
since _ ¤	aHS<
since admission	aJS:
since admission ¤	aJS:
since last	AIaG
since the	?M]H
since you	;ER^
sincerely	@?Cb
sind	=MQ[
sind #	N?EZ
sind # eur	JIa=
sind # ¤	EJ?a
sind _ #	FA7k
sind _ eur	JIa=
sind _ im	KLf:
sind _ von	FE8g
sind _ zum	CDc@
sind _ ¤	EJ?a
sind bezahlt	LK7Y
sind bis zum	CDd>
sind gezahlt	aDW-
sind im	3Ao.
sind nicht	JWR?
sind noch	IJ=b
sind wir	?:Ga
sind wir nicht	LE?a
sind zu	5A9l
sindacale	aDN8
single	@AFa
singola	BAEb
siniestro	?;aS
sinistre	7E;j
sinistro	X0JM
sinistro #	e1.P
sink	;>>m
sink fund	?C?h
sinon	MC@a
sint	:;<j
siphon	:AEe
sir	FBEc
sirve	DaM=
sirve para	GaCE
sistema	;=Hf
sister	CEAe
sit	jJ>9
sit back	nL>/
site	<>YY
sito	=CXV
sitt	>JBe
situation	69eM
situazione	:@Ja
situazione pagamenti	>ENW
sitz	FGAa
six	9<Fg
ski	a@<J
skifreizeit	=LCa
skip	;7Fh
skonto	6>^L
skonto _ ¤	;@dM
slecht	:Jk3
sleutel	7>Wa
slip	DBBd
slip below	ZI:[
slot	BECe
sluiten	=A;h
sluiten wij	?C>d
small	79If
smaltimento	EAEa
smarrito	ACg6
smc	CGJb
smile	C@Ec
sms	D?La
smt	CABa
sn	>CEg
sn #	CDFc
snow	:@?g
so #	CD>e
so _ #	BHId
so _ :	DKc=
so _ bill	AJc>
so _ can	dF;D
so _ could	HLb?
so _ don't	]Z>D
so _ full	HAbC
so _ have	MG[@
so _ ignore	aa8<
so _ it	>HCc
so _ money	?MaD
so _ one	KaU@
so _ one's	]B=S
so _ pay	>[MP
so _ payment	HaC@
so _ sie	8Ya:
so _ subscription	JaM>
so _ the	aG?N
so _ us	LOa?
so _ wir	M@h7
so _ year's	EWX>
so _ you	?Ki;
so _ your	aMB@
so _ ¤	6aMR
so call	GOaD
so could	EJl5
so could you	DKh9
so don't	:a9b
so far	:=VW
so far :	DKc=
so i	HHCa
so lesen	D_B@
so lesen sie	D_B@
so no	Le<F
so no payment	HaC@
so please do	WMX:
so please don't	Y[@E
so please ignore	aa8<
so please pay	@JUT
so that	QGa;
so the	5Ym-
so the full	HAbC
so there	ZDR>
so there is	YDR?
so there's	YTQ?
so this	CaKG
so this is	[JP6
so this one	KaU@
so this year's	EWX>
so verhindern	=@aD
so verhindern sie	=@aD
so we	=CXS
so we could	HLb?
so we'll	_B7R
so we're	bD@@
so you	eBS0
so you can	dE<A
so you have	NG]<
so your	B[Y>
sobald	6=o1
sobre	=@ZP
soccorso	ED?a
soccorso stradale	EEFa
soci	<:aU
social	V,GW
social :	9@aL
social _ #	9CfC
social _ benefit	eL;B
social el	gA8;
social paga	LJ_3
social security	PIX:
social security benefit	eL;B
sociale	T/WK
sociale #	O@JS
sociale # incassata	aJ^3
sociale _ :	/Am@
sociale _ incassata	aJ^3
sociale applicato	^NJ9
sociale il	>Ig9
sociali	]=MG
sociaux	?b8H
society	8OIa
society _ pay	DOaI
society to	DOaI
society to pay	DOaI
società	a@4P
socio	1Z]L
socio #	96:n
socio :	E8N_
socio : el	ZBV;
socio _ de	B[Y<
socio _ el	ZBV;
socio _ honor	FaB@
socio _ quota	ZZ>A
socio con	@FbH
socio de	FaB@
socio de honor	FaB@
socio onorario	Ai96
socio sin	G;f@
sociétaire	D@Fe
société	K@Ca
sofa	?GIc
sofern	BIh<
sofern der	IHc>
sofern sie	ENaD
sofort	3.u5
sofort fällig	=5dF
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	>c;P
sohn	@@Bd
soin	?0O_
soir	>BDe
soit	CM9h
soit #	GQ:a
soit # ¤	LR=a
soit _ #	?LHa
soit _ ¤	LR=a
sola	^R<C
solange	B@?f
sold	9]NM
sold _ #	=bBC
solde	RQV>
solde #	*EY^
solde # #	=HCg
solde # ¤	2KaN
solde _ :	M&n'
solde _ dû	J@RR
solde _ immédiatement	I>d?
solde _ la	<Gl1
solde _ le	J<7d
solde _ notre	A:PV
solde _ paiement	WHT=
solde _ payer	_7S8
solde _ règlement	WAR3
solde _ régler	aIG4
solde _ verser	7Kh@
solde _ votre	R;_(
solde _ ¤	9%q:
solde _ à	1LGd
solde antérieur	.,_S
solde antérieur :	5:t0
solde aprè	c;M(
solde aprè paiement	WHT=
solde aprè règlement	WAR3
solde de	MaW:
solde de #	2aSC
solde de votre	NHa0
solde devient	JCaA
solde dû	SB4c
solde en	?7UQ
solde en notre	A:PV
solde exigible	9.fL
solde nul	mB16
solde précédent	40^V
solde précédent :	7:i;
solde reporté	F?@a
solde restant	^.3b
solde restant dû	J@RR
solde zero	Y;R;
solde zero ¤	Y;R;
solde à	X3d%
solde à la	<Gl1
solde à payer	_7S8
solde à régler	aIG4
solde à verser	7Kh@
solde à votre	3@p:
solder	K?e0
solder cette	dB<A
soldé	~.7"
soldé _ #	bA=A
soldé par	e=;=
soldée	pCA(
soldée _ virement	Y=[2
soldée par	]VM*
soldée par virement	Y=[2
soldée vous	]>XH
soler	BCEc
solfège	@JaD
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	9;YR
solicitor	:?Db
solicitud	LCd:
solicitud de	=Nb@
solidaire	IGa@
solidaritätszuschlag	B?Dd
solito	aF>K
sollecito	"FSY
sollecito _ #	@>8h
sollecito _ il	B:^R
sollecito _ pagamento	?B^E
sollecito del	IHBa
sollecito del #	IHBa
sollecito di	?B^E
sollecito di pagamento	?B^E
sollten	?8aK
sollten _ bereit	JCo-
sollten _ den	JCi<
sollten sie	@8k?
sollten sie bereit	JCo-
sollten sie den	JCi<
solo	@bV7
solo #	7D^]
solo _ efecto	AeD:
solo _ il	<:j7
solo _ informazione	Qa>>
solo _ la	M<fE
solo _ parte	+Es<
solo _ prima	A^I?
solo _ socio	>De>
solo _ su	N_?B
solo a	?cK=
solo a efecto	AeD:
solo come	[AX7
solo con	<9SY
solo il	aL?J
solo informativo	]V66
solo para	:q?8
solo para socio	>De>
solo per	[d/D
solo per informazione	@bCA
solo questa	HEaB
solo se	7>gI
solo una	@Jc@
solo una parte	@Jc@
soluzione	T?FY
soluzione _ #	[G=L
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	6=p3
someth	8MeG
somm	5_EW
somm _ payer	>BTQ
somm à	>BTQ
somm à payer	>BTQ
somma	OZ2W
somma da	=]8W
somma verrà	aCBB
sommatie	11f=
sommation	AB@c
somme	Q8PR
somme _ avec	aDBA
somme _ débitée	@MaD
somme _ exigible	:>Ma
somme _ intervention	aLAB
somme _ le	@C8j
somme _ payer	=KSV
somme _ sur	cJ@<
somme _ à	5CAh
somme _ été	bEFB
somme a	bEFB
somme a été	bEFB
somme compensée	aDBA
somme compensée avec	aDBA
somme de	RKV>
somme de #	QKV>
somme due	&5^J
somme est	R?6f
somme reste	?Fg>
somme sans	aLAB
somme sans intervention	aLAB
somme sera débitée	@MaD
somme sous	KM<c
somme à	a><Q
somme à payer	=KSV
sommersemester	@>Dg
sommersemester #	BDEd
son	F1O]
son #	9E9k
sondern	04bT
sonderrufnummern	?Ff5
sonderumlage	@AAd
sono #	/8jE
sono # ¤	QIb?
sono _ dal	@H^F
sono _ in	i?.Q
sono _ regola	[FR4
sono _ ¤	QIb?
sono allegati	TH@X
sono in	[FR4
sono in regola	[FR4
sono state	Wi60
sons	89=m
sonst	S?/f
sonst _ wir	GJBa
sont _ compri	LLd:
sont _ en	P_:D
sont _ la	@LD_
sont _ sous	H>d=
sont _ à	[Fa6
sont de	?DOZ
sont exonéré	E6p0
sont pas	HEaE
sont pas compri	LLd:
sont prélevé	KJa8
sont réglé	mL;3
sont à	^@:S
soon	5@Y[
soon _ your	EFe8
soon as	;C]P
soon as your	EFe8
sooner	GK@b
sopra	P>TN
sopra _ #	@BWU
sopra _ contanti	YHQ>
sopra i	@BWU
sopra i #	@BWU
sopra in	YHQ>
sopra in contanti	YHQ>
sorgen	c@:H
sorgen _ am	fGB9
sorgen sie	c@:H
sorgen sie am	fGB9
sorry	6[AV
sorry _ bill	F^G?
sorry _ your	HGcC
sorry we	B[?S
sorry we bill	F^G?
sort	L>I^
sort code	?BSZ
sort it	EHFa
sortie	>TI]
sortie _ zoo	J_@E
sortie au	H_>K
sortie au zoo	J_@E
sospende _ di	LK_?
sospende _ pagamento	GDg9
sospende il	GDg9
sospende il pagamento	GDg9
sospende l'obbligo	LK_?
sospende l'obbligo di	LK_?
sospensione	@@US
sospensione delle	BBk4
sospesa	1AX]
sospeso	_/Z3
sostituisce	:@o.
sostituisce _ fattura	K/o<
sostituisce _ n	<3n@
sostituisce _ precedente	9ZS7
sostituisce il	@^J<
sostituisce il precedente	@^J<
sostituisce la	=%}6
sostituisce la fattura	K/o<
sostituisce la n	<3n@
sostituisce la precedente	@DbC
sostituita	6w:+
sostituita _ bolletta	>eE;
sostituita _ fattura	Al?2
sostituita _ n	@bG@
sostituita dalla	6w:+
sostituita dalla bolletta	>eE;
sostituita dalla fattura	Al?2
sostituita dalla n	@bG@
sostitutiva	HL_=
sostituzione	4a2h
sotto	-c4a
sotto la	?b;O
sottoscritto	=FaT
souffrance	:=RY
soumission	=FaB
source	Z=e*
source by	aH?A
sous #	<;aJ
sous # heur	C<;e
sous # jour	AEbC
sous _ heur	C<;e
sous _ jour	>A_J
sous garantie	ba'+
sous huitaine	:Fg@
sous réserve	CFm1
sous total	B<Cb
souscrite	BGHa
soy	@>Ac
sozialamt	gK=;
spa	?::h
sparen	5BdE
sparen _ sich	?Gi9
sparen sie	;Fo4
sparen sie sich	?Gi9
spart	GLb=
spazzacamino	:==h
special	8>Rg
special assessment	;CWb
specimen	0{3(
specimen bill	=eC9
specimen not	KaBB
spedita	=_R4
spedito	:8YU
spedito _ #	<9aL
spedito il	;9ZS
spedito il #	<9aL
spedizione	:Pa:
speed	CGIa
spend	B:=f
sperren	GI;b
sperren wir	GI=a
sperrmüll	EB=d
spesa	N=WP
spesa _ carico	aIAB
spesa _ dalla	RJS=
spesa _ è	6VcB
spesa a	aIAB
spesa a carico	aIAB
spesa coperta	RJS=
spesa coperta dalla	RJS=
spesa non	5Uf=
spesa non è	6VcB
spesa per	:@Sa
spesa per la	GE@_
spese _ #	M?j/
spese _ :	;MM[
spese _ a	P=e/
spese _ di	V@T:
spese _ diffida	DH=a
spese _ e	?HP[
spese _ gestione	=JVY
spese _ giustizia	YAT5
spese _ incasso	=Kh<
spese _ insoluto	:aU1
spese _ lite	_8X<
spese _ notifica	ECBa
spese _ saldate	lH65
spese _ sollecito	;AKa
spese _ stato	VEX<
spese _ ¤	1Ek[
spese a	_D>H
spese condominiali	];JG
spese condominiali #	[KT;
spese condominiali di	V@T:
spese del	?G:g
spese dello	VEX<
spese dello stato	VEX<
spese di diffida	DH=a
spese di gestione	=JVY
spese di giustizia	YAT5
spese di lite	_8X<
spese di notifica	ECBa
spese di sollecito	;AKa
spese incasso	2IoH
spese incasso ¤	2IoH
spese per	7Bn4
spese per insoluto	FEb=
spese restano	DDaD
spese straordinarie	Y?N9
spesen	?5aO
spett	B?<e
spett le	B?<e
spetta	<FH]
spital	X@=]
splatnosti	FFEa
split	BG>f
sponsor	q0E1
sponsor's	DZ[=
sport	e2V8
sport _ ¤	?LaC
sportello	W<[8
sportello :	dE8T
spot	?ICc
spread	<IHa
sprechzeiten	HJFb
spring	3::v
spring term	AHDe
spurgo	OH[7
spät	44fE
spät storniert	>=Fa
spätesten	6@Ic
spätesten #	FL:f
spätesten _ #	=F7l
spätesten am	>H:j
spätesten am #	?I<h
spéciaux	=Ab@
spécimen	3~C"
spécimen _ chèque	DBc@
spécimen de	DBc@
spécimen de chèque	DBc@
squad	a@@M
square	^@AH
sr	;8:n
sra	E7Lj
srd	Ee@N
srd #	M%[L
srd # kontant	aB[1
srd _ kontant	aB[1
srl	X=7Y
ssa	>@?g
st	F?Fh
st #	<Nf@
st # th	<Nf@
st _ :	@NIb
st _ paid	]NU8
st _ th	<Nf@
st february	?NNc
st half	9LLi
st installment paid	]NU8
st olave's	EIFa
st payment	=MFd
staan _ nog	@M]E
staan quitte	cW:.
staat	W=LR
staat _ #	6a>S
staat _ de	WD9X
staat _ gemeindesteuern	FH@a
staat _ meer	iI.:
staat _ op	IEh3
staat _ open	P8a@
staat _ ¤	JL8g
staat dan	bNBA
staat het	@J8h
staat niet	qD'2
staat niet meer	iI.:
staat nog	*?_T
staat nog open	/?dI
staat nog ¤	JL8g
staat op	RDY9
staat open	?HaA
staat und	FH@a
staat und gemeindesteuern	FH@a
staat ¤	9cAG
staat ¤ #	9cAG
stad	?AVY
stadlbauer	=>?g
stadt	695p
stadtbücherei	B?Cc
stadtwerke	;;?i
staff	a54U
staff park	cKH;
stage	1XQW
stall	FCBc
stamp	J8Aa
stampa	:c<H
stand #	0>7t
stand _ #	]H>O
stand _ cover	PH=W
stand _ in	WGO=
stand _ is	>L_D
stand _ receiv	eFO2
stand _ ¤	/AUX
stand at ¤	3HbH
stand charge	;:9i
stand order	c>k"
stand order cover	PH=W
stand order in	WGO=
stand order is	>L_D
stand order receiv	eFO2
start #	CLDd
start _ #	UI>R
start _ the	<Ip5
start _ your	EIj9
start again	GM?^
start with	LFo,
start with the	<Ip5
start with your	EIj9
startgeld	RaQ0
startgeld wird	WH[:
stata	BaTA
stata _ il	KCa?
stata _ per	D]M<
stata addebitata	^;N=
stata annullata	@a>V
stata incassata	V?V9
stata pagata	R3SN
stata revocata	@Ce@
stata rifiutata	6El=
state	L_0M
statement _ #	WX0J
statement _ :	=JCg
statement _ account	D:>h
statement _ ¤	HCj6
statement balance	UI>a
statement clos	GGHa
statement date	8A=u
statement date #	DKNa
statement date :	?MHi
statement for	8^AG
statement is	U=NM
statement no	Ac=?
statement no #	Ac=?
statement of	aW3G
statement of #	d=A>
statement of account	D:>h
station	CBGa
stationnement	=B<h
stato	QRa7
stato :	WYY"
stato : annullata	Gd6H
stato : eliminata	9g8>
stato _ annullata	Gd6H
stato _ dal	WY=H
stato _ dalla	YBW8
stato _ eliminata	9g8>
stato _ il	@<c@
stato _ non	;RVO
stato archiviato	Bc>D
stato inviato	DSX@
stato prelevato	aH@K
stato respinto	<Ej:
stato respinto dalla	<Ej:
statt	KS2e
statu	BZQ@
statu :	Io]"
statu : annulliert	IaAJ
statu : geannuleerd	F^?E
statu : ingetrokken	G_:E
statu : paid	r6-6
statu : revers	<f6>
statu : storniert	De=?
statu : void	=j69
statu _ annulliert	IaAJ
statu _ geannuleerd	F^?E
statu _ ingetrokken	G_:E
statu _ paid	r6-6
statu _ revers	<f6>
statu _ storniert	De=?
statu _ void	=j69
statut	WWY+
statut :	UYX.
statut : annulé	@f<C
statut : annulée	Dh:G
statut : payée	cG@D
statut _ annulé	@f<C
statut _ annulée	Dh:G
statut _ la	aEL8
statut _ payée	cG@D
statut de	aEL8
statut de la	aEL8
stavolta	=IbI
stay _ us	BIFa
stay with	BIFa
stay with us	BIFa
std	=R<Z
std _ #	EV>R
std à	DV>S
std à #	EV>R
steht	*:aX
steht aus	>Ce@
steht unten	:D^S
stel	=Dc@
stel _ periodieke	=Dc@
stel een	=Dc@
stel een periodieke	=Dc@
stellen	;9Na
stellen wir	@AaR
stellplatz	>E>f
stempel	]G?J
step	>F=h
sterbegeldversicherung	[IO<
sterilizzazione	W<TG
stern	B?De
stessa	7Lh?
stesso	G>^D
stet angeben	IE>b
steuer	2WTN
steuerabzug	;B]M
steuerabzug _ lohn	;B]M
steuerabzug vom	;B]M
steuerabzug vom lohn	;B]M
steueramt	:7;n
steuerlich	F>PV
steuernummer	=?Fg
steuernummer #	=GKc
steuernummer # #	=GKc
steuernummer _ #	>FKd
sticker	M@A_
still	D1dN
still _ come	>EP[
still _ from	BHAa
still _ on	BMBc
still _ pay	VAV@
still _ to	HIl1
still due	C5o5
still has	JLk3
still has to	JLk3
still open	>KSV
still owe	AKCa
still owing	cC-X
still stand	@7m7
still to	T=WC
still to come	?DRY
still to pay	VAV@
still unpaid	CAcI
stimata	=VLW
stimati	9:i:
stipendio	n4K-
stipendio _ versare	5Al=
stitch	:FIg
stock	A=Cf
stond	7RZL
stone	ADFc
stop at	BODb
stopgezet	*;[]
stopgezet _ over	ILn1
stopgezet _ zelf	>Lh3
stopgezet gelieve	HKv(
stopgezet gelieve over	ILn1
stopp	Q@WG
stopp _ your	SF]1
stopp from	mI74
stopp from your	dMA;
stopt	:F[M
stor	=@aE
storage	;;:k
store	U8@T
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
storneringskosten _ #	52y#
storneringskosten ¤	D=f<
storneringskosten ¤ #	D=f<
storniert	Ha]2
storniert #	>gI,
storniert # ¤	L?cC
storniert _ #	-UNN
storniert _ entstehen	LaDA
storniert _ ¤	L?cC
storniert am	/Y-U
storniert am #	/Y-U
storniert der	F@j5
storniert es	JUY9
storniert es entstehen	LaDA
stornierte	<4W^
stornierte rechnung	F<eD
stornierung	K@cB
storno	:nR"
storno _ #	EFf5
storno _ fattura	KaAA
storno _ rechnung	Me:D
storno della	FFb7
storno totale	Ld@B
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
stornorechnung zu	Bq:2
stornorechnung zu #	GaEA
stornorechnung zu re	IaF@
stornorechnung zu rechnung	JbCA
stort	]8HO
stort het	a;Y?
storten	.3p>
storten _ #	GJ;f
storten tegen #	JLAa
storten voor	GE;e
storten wij	KLg7
str	I@@a
str #	I@@a
strada	G?>a
stradale	EEFa
strafe	DV:a
straight	cCFB
straight _ us	dKK6
straight to	dKK6
straight to us	dKK6
stralciato	0s,1
straordinarie	Y?N9
strata	_D;N
strata _ #	BGFa
strata levy	gJ>>
strata plan	BGFa
strata plan #	BGFa
straßenreinigung	89?l
street	;==m
stretch	KLk3
stretch to	KLk3
strictly	@@_F
strictly #	CDaA
strictly # days	CDaA
strictly _ days	CDaA
string	BCFa
strippenkaart	V3q)
strom	-7>w
stroom	5?6l
struck	9a;P
struck off	B?Db
struck out	>d?:
structurée	>GaU
structurée :	FMGa
structurée : #	FMGa
structurée _ #	CJEf
struttura	R@c/
struttura e	>JaH
stub	><XO
stub _ payment	F?RT
stub with	?=^H
stub with payment	F?RT
student	U@NQ
student #	>F?f
student :	?K=g
student _ #	AIDd
student _ company	_IK:
student copy	^68W
student loan	_IK:
student loan company	_IK:
student whose	HOb>
studente	aIQ2
studenti	:@aO
studentnummer	A?Cd
studi	M=L[
studi non	HFcD
studierendensekretariat	A@Ec
studierendenwerk	B@Ec
studio	KX0Y
studio con	aI@U
studio legale	EEJa
stufe	=AAi
stufe #	?FCe
stuk	DCaE
stunde	09m8
stunden	4aND
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	=<h<
stuur	<@WQ
stuur _ kopie	GJd=
stuur een	GJd=
stuur een kopie	GJd=
stuur het	FJq-
stuur je	LNa?
stuurt	ADaH
style	EB:d
stérilisation	YE@Z
stück	D@Gb
su # :	QKW:
su _ #	.ia<
su _ :	?UaE
su _ ;	G^N;
su _ ?	7FTa
su _ a	jG?D
su _ abone	@@k=
su _ al	=Je?
su _ anterior	2IFf
su _ atenderá	hG6C
su _ bancaria	^I9[
su _ con	D?ZM
su _ de	[8JQ
su _ del	=ChD
su _ di	tI%Q
su _ el	IEEa
su _ es	OF7a
su _ este	cDBC
su _ está	aU?E
su _ factura	2EfM
su _ fija	TA]9
su _ fue	?JTZ
su _ gracia	RFZ8
su _ habitual	eIB:
su _ junto	^M?R
su _ la	^LX5
su _ le	>MaI
su _ no	;Ve2
su _ nos	;GLa
su _ pagó	UFR=
su _ para	6?n6
su _ periódica	aGF6
su _ permanente	b8G2
su _ por	Fg;<
su _ quedan	aHD?
su _ quedará	FDdI
su _ quedó	:K_S
su _ se	XF<]
su _ sin	j2?0
su _ tiene	LLa<
su _ veterinario	OIZ@
su _ y	PO[7
su _ ya	a?CU
su _ zero	rG.D
su abono	jG6L
su archivo	AaK:
su archivo no	L_?J
su aseguradora	S9NO
su aseguradora ha	]EH@
su aseguradora no	@Dc@
su banco	P6TT
su banco ;	BNaH
su banco atenderá	aK?H
su banco el	5AXc
su banco ha	8HZS
su banco no	Y;]2
su banco nos	;GLa
su bono	iE3?
su caja	WKV>
su caja de	SLX?
su cargo	-5Oe
su carta	SaR'
su carta #	=^a*
su carta di	wJ&K
su compañía	[DV0
su compañía de	_GK7
su comunidad	aKAG
su confianza	BE4d
su consumo :	PC^5
su conto	UDP=
su contrato	EHAc
su cuenta	a?_#
su cuenta :	aN?J
su cuenta a	aO@J
su cuenta bancaria	aN>F
su cuenta de	mL<2
su cuenta el	hCB?
su cuenta es	gL@?
su cuenta habitual	cIC=
su cuenta terminada	mO4K
su cuenta tiene	LLa<
su cuota	XAa1
su cuota de	YBU=
su cuota en	BNaB
su declaración	QN;a
su deuda	>DRZ
su domiciliación	GGp2
su empresa	a=Z,
su empresa le	?Nd?
su empresa no	8Hj@
su entidad	aE;V
su entidad atenderá	bI>F
su factura	I7aL
su factura anterior	>NfC
su favor	RYG8
su favor :	4a_C
su fianza	cG@?
su hija pagó	UFR=
su iban	XF^8
su línea	B@aL
su mandato	<M]V
su nómina	C;e0
su número	EBaE
su número de	EBaE
su orden	X8BZ
su orden permanente	b8G2
su padre	gC><
su pago !	bNH9
su pago :	HDa4
su pago de	XM;[
su pago del	3JZa
su pago en	XH?R
su pago gracia	RFZ8
su parte	b@0[
su patrón	aHG6
su pedido	aXE>
su pensión	aEO;
su permiso	=I_M
su piso	S?Y7
su plan veterinario	OIZ@
su próxima	ZI<T
su póliza	O:_B
su questa	a?I=
su recibo	@GSX
su recibo anterior	?NVX
su recurso	E_J=
su saldo a	YFT;
su seguro	T=a@
su seguro de	<LR^
su seguro del	SGa6
su seguro no	@?d=
su suscripción	UM>[
su suscripción se	UN@X
su tarjeta #	>g88
su tarjeta :	]NR9
su tarjeta el	KG;[
su tarjeta ha	PBX8
su totalidad	RZK/
su transferencia	S@UB
su transferencia periódica	aGF6
su vencimiento	hHA3
su vencimiento la	[M_5
su visa	oI>-
su última	3C^Q
su última factura	4Gl8
su último	:N[N
su último pago	:N[N
sua	Y/TJ
sua _ a	xE(2
sua _ contabile	dF@E
sua _ di	R?OU
sua _ e	>Kl4
sua _ fattura	9F_S
sua _ ha	X<PK
sua _ non	8GgC
sua _ è	9?Oa
sua assicurazione	V=NN
sua assicurazione ha	dL==
sua banca	hD=M
sua banca e	>Kl4
sua banca ha	>OAb
sua nuora	d;S/
sua pensione	aJAE
sua posizione	U8YE
sua posizione contabile	dF@E
sua richiesta	E:Ja
sua ultima	8Jl2
sub	JA>a
subito	<:Na
subject	78He
subject :	=>=g
subject _ a	GFf;
subject to	@@WT
subject to a	GFf;
submitt	d5>C
submitt #	;GHd
submitt to	k8A1
subs	K:OY
subs are	FL@b
subs for #	YJa<
subscription	[YM8
subscription #	G7=a
subscription _ this	FaQ=
subscription _ year	?S]=
subscription for	>aDP
subscription renew	kLA5
subscription this	?S]=
subscription this year	?S]=
subtotaal	:ABi
subvención	?EVX
succession	C;Oa
successivo	_I5N
sueldo	H?9b
sueldo y	=@>e
suelta	59q1
suit	:DR]
suite	8]OL
suite _ la	[L;S
suite _ votre	<7aH
suite au	IE>^
suite de	ZB[8
suite de la	_L@G
suite à	7QUS
suite à votre	?<XO
suivant	W>LJ
suivant seront	8IVX
suivante	Z?aA
suivra	Cc=I
sujeto	BABc
sujeto pasivo	BABc
sul	h3?L
sul _ #	;@<i
sul _ :	TOX@
sul _ conto	]FN@
sul _ del	aD;G
sul _ iban	AHb?
sul _ il	cJA>
sul _ it	eMI;
sul cedolino	[CV@
sul conto	Q@RN
sul conto iban	AHb?
sul conto il	cJA>
sul conto it	eMI;
sul retro	;DP]
sul sito	=EXV
sul suo	aFFH
sul suo conto	aGI@
sull'originale	JHAa
sulla	r:B2
sulla _ carta	aK;H
sulla _ inps	]H@G
sulla _ lasciata	cB>I
sulla _ non	8Gm8
sulla carta	e?N1
sulla carta lasciata	cB>I
sulla pensione	gAM4
sulla pensione inps	]H@G
sulla pensione non	:Jk:
sulla sua	^M<M
sulla sua carta	^M<M
sullo	fA<:
sullo stipendio	fA<:
sum	E6V[
sum _ be	@MaM
sum _ ¤	I@=h
sum is	>JbD
sum will	cN=E
suma	1<Hf
suma a	:KfA
suministro	Z6KP
summary	7eEL
summe	GT&f
summe #	9g:?
summe _ #	>DAe
summe eur	<9?i
summer	7;<o
summer term	FLDb
summon	EMEb
sunday	>?<k
sunday _ #	AIMb
sunny	B@Cd
suo _ :	4^]K
suo _ a	dN<L
suo _ allo	WIY:
suo _ corrente	_IH@
suo _ il	[J=S
suo _ non	ITS:
suo _ residuo	eL7I
suo _ restano	AKaC
suo _ ricorrente	UMY6
suo _ ¤	]?S7
suo archivio	He:F
suo assegno	WES>
suo bonifico	YBW8
suo bonifico a	dN<L
suo bonifico ricorrente	UMY6
suo carico	E:TT
suo carico :	=L^K
suo carico ¤	]?S7
suo conto	hDH<
suo conto corrente	_IH@
suo conto è	S@V?
suo credito	W4Y5
suo credito copre	cK=M
suo credito residuo	eL7I
suo credito restano	AKaC
suo datore	EHb:
suo datore di	EHb:
suo debito	WF4^
suo debito è	?GCa
suo marito allo	WIY:
suo ordine	HY=Z
suo pagamento	YGV.
suo versamento	OHT@
suoi	a>FE
suoi _ non	1CaU
suoi _ sono	fG@9
suoi pagamenti	[FR4
suoi pagamenti non	3Jj?
suoi pagamenti sono	fG@9
supera	[H7b
superficie	CBBe
superior	>=aF
supersed	1Vp"
supersed _ #	4&w-
supersed _ invoice	E]X;
supersed by	>v+1
supersed by invoice	Gd=?
supplement	a2GU
supply	3::r
supplément	5:p<
supprimé	/r10
supprimé par	8h8>
supprimée	9p4/
sur	fK?G
sur _ #	Gg6F
sur _ avoir	aCAD
sur _ carte	WFX6
sur _ compte	[@7]
sur _ de	R>XJ
sur _ dépôt	xF*.
sur _ gouv	ELaA
sur _ mois	9?Wa
sur _ n	Bj7<
sur _ pension	a<KC
sur _ portail	UK>Y
sur _ reçu	U=[1
sur _ salaire	aDT=
sur _ site	:FfC
sur carte	Cc8<
sur cette	^7V=
sur cette facture	^7V=
sur deux	U=[1
sur deux reçu	U=[1
sur facture	aIR'
sur facture #	JbH<
sur facture n	Bj7<
sur la	[M8S
sur la facture	UZ?I
sur le	b@@M
sur le dépôt	mF46
sur le portail	UK>Y
sur les	96Ug
sur notre	4ChJ
sur notre compte	?JWW
sur notre site	:EgA
sur présentation	9?_N
sur présentation de	9?_N
sur salaire	a@T5
sur simple	I7:g
sur ta	cID>
sur ta carte	cID>
sur vos	RA8]
sur votre	l>E<
sur votre avoir	aCAD
sur votre carte	@Kd=
sur votre compte	_D<Q
sur votre dépôt	kL69
sur votre pension	]=X0
sur votre prochain	UIZ:
sur votre salaire	aDT=
surcharge	*:Xc
surcharge _ #	DF>f
surcharge ¤	FF@c
surcharge ¤ #	FF@c
sure _ is	bLG?
sure there	bLG?
sure there is	bLG?
sure we	DNc>
surgeon	@DAd
surgery	@@Bb
surrender	Dl65
surtaxé	KB>a
sus _ de	b=S8
sus _ recibo	ELaG
sus _ se	C^@H
sus _ y	GJb@
sus alegacion	B_Y7
sus dato	CC>e
sus derecho	aAAB
sus pago	MEa1
sus próximo	ELaG
sus próximo recibo	ELaG
suscripción regalo	VFY/
suscripción se	UN@X
suscrito	YAX7
suscrito _ pac	aBT:
suscrito a	aBT:
suscrito a pac	aBT:
suspend	B=[M
suspend _ l'obligation	KFb<
suspend pas l'obligation	KFb<
suspende	B?MY
suspende _ obligación	LHa@
suspende la	LHa@
suspende la obligación	LHa@
suspendió	EaM4
suspendu	?FUT
suspendue	9@]M
suspendue le	?GXO
suspension	<CHc
suspensión	;?Ib
suspenso	@LYT
sustitución	PBb:
sustituida	<t37
sustituida _ la	Cp9/
sustituida _ otra	DaAC
sustituida por	?t5-
sustituida por la	Cp9/
sustituida por otra	DaAC
sustituye	<@w,
sustituye _ la	?@r1
sustituye a	?5u1
sustituye a la	?5u1
sustituye al	@:k;
sustituye por	K^?H
suva	f;P,
suya :	AOaI
suya : #	AOaI
suya _ #	AOaI
svp	ILAa
sw	cKB;
sw #	cKB;
sweep	BACb
swept	?FFg
swimm _ the	XLa>
swimm on	XLa>
swimm on the	XLa>
switch	0?U[
switch _ direct	:IYN
switch off	?A?c
switch to	:IZM
switch to direct	:IYN
symptombezogene	BILb
symptombezogene untersuchung	BILb
syndic	K9Ed
syndic _ paie	T@[9
syndic de	PH>a
syndicat	HI?_
syndicu	cC>N
system	@?9i
système	^M?R
szf	aAN5
számla	CAEe
sábado	<E?g
sábado #	<E?g
säumni	HFAa
säumniszuschlag	1<q1
séanc	=B9l
séanc _ #	GG>c
séance	87bJ
sécurité	9>Va
sécurité sociale	=AXZ
séjour	X:MQ
séjour _ #	AI?f
séjour _ en	WHR4
séjour du	EL?g
séjour du #	EL?g
séjour pris	WHR4
séjour pris en	WHR4
sì	a=/_
sólo	9Dl<
söhne	dF9J
süd	?C@d
t	5L<k
t #	F=?h
t _ v	;d?H
t b	KbH>
t b v	KbH>
t m	K?RR
t n	?AGd
t n v	?AGd
t w	FdD:
t w v	FdD:
ta	W7-f
ta _ enregistrée	VJa<
ta carte	bGS;
ta carte enregistrée	VJa<
tab	@HUZ
tabaccaio	@N[K
tabaccheria	[H1d
table	:C?i
taeg	D;=m
tag	O:SQ
tag _ entlassung	XJQ=
tag balance	VJ]?
tag bei	XJQ=
tag bei entlassung	XJQ=
tage	P@7f
tage _ #	@I>h
tage nach	aHBE
tage netto	3IN^
tage x	FMDa
tage x #	FMDa
tage à	EJCa
tage à #	EJCa
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	KL-m
tagen ab	UK=]
tagen nach	IK?c
tagen netto	MNi8
tagen ohne	JH9h
tagen ohne abzug	KL-m
tagliando	ZA=T
taglio	3<Va
taille	:D?h
taille _ haie	CE?d
take	N@QR
take _ #	aIR?
take _ by	KNa>
take _ money	gFE7
take _ of	_L;K
take _ to	?DVR
take card	<C_L
take care	_L;K
take care of	_L;K
take it	@EK]
take no	=CbM
take place	=[DX
take the	aEBD
take the money	gFE7
take this	YKX=
take this by	KNa>
take your	HJ:h
take ¤	bHZ7
take ¤ #	bHZ7
taken	~EH%
taken #	~8."
taken _ #	cC9C
taken _ leav	EGaD
taken _ of	aB;H
taken _ the	P;RP
taken _ your	rB86
taken at	g@F3
taken at the	g@F3
taken automatically	T>YB
taken from	SB?X
taken from the	?GAe
taken from your	eECC
taken off	PMY?
taken off leav	EGaD
taken off the	6I]O
taken off your	jE97
taken on	gEN:
taken on #	eF8?
taken out	fGA:
taken out of	fGA:
taking	@EYW
tale	@FRa
tale addebito	BIb>
talk	HL>e
talk to	HL?c
taller	JN:e
taller de	G]>L
talon	/;WU
talon #	3B;r
talon _ dessou	HN=c
talon ci	HN=c
talon ci dessou	HN=c
talón	3?[V
tamarack	=DIb
también	9>+o
tan	;><l
tandart	<9;f
tandartspraktijk	B>?e
tandartspraktijk de	DA@b
tanguy	RE?a
tanjong	GGEa
tank	?D?h
tantièm	:D?l
tantièm _ #	;G@k
tap	BB?e
tard	:IDj
tardar	WF:Q
tardar _ #	6K?o
tardar el	3H>r
tardar el #	9L?l
tarde	<A=h
tardi	;DTa
tardío	1?_Z
targa	<@Bl
targa _ #	@CEg
tari	LU;X
tari #	Y>4a
tarief	A84q
tarief _ #	AF?g
tarief per	:==j
tarif	4_GJ
tarifa	3T0a
tarifa #	GDGa
tariff	;9Bl
tariffa	<9_G
tariffa agevolata	IGAc
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	D?bH
tarjeta #	SaM-
tarjeta # denegada	ACb<
tarjeta # operación	W?P:
tarjeta :	RDZ1
tarjeta : activo	gJ6J
tarjeta _ #	a3:S
tarjeta _ :	VET+
tarjeta _ activo	gJ6J
tarjeta _ caja	aMP+
tarjeta _ del	AGm1
tarjeta _ denegada	>Ce:
tarjeta _ el	@f/a
tarjeta _ en	T>Y=
tarjeta _ la	[M8^
tarjeta _ nuestra	AIaF
tarjeta _ operación	U=U1
tarjeta _ pasó	>Lh;
tarjeta _ recepción	AFe-
tarjeta _ sido	QAV7
tarjeta _ teléfono	EMc=
tarjeta _ terminación	E?Ha
tarjeta _ tiene	_L;S
tarjeta _ ¤	cN?@
tarjeta al	KM=a
tarjeta ante	AGm1
tarjeta ante del	AGm1
tarjeta con	_FH:
tarjeta de	<L^O
tarjeta el	TF9R
tarjeta el #	QG:U
tarjeta en	=>R]
tarjeta en caja	aMP+
tarjeta en nuestra	AIaF
tarjeta en recepción	AFe-
tarjeta guardada	V7Y+
tarjeta ha	PBX8
tarjeta ha sido	QAV7
tarjeta no	=HAd
tarjeta no pasó	>Lh;
tarjeta o	DLhA
tarjeta por	EMc=
tarjeta por teléfono	EMc=
tarjeta que	eIAD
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
tasa _ #	:BKa
tasa _ basura	P?[I
tasa _ en	iC?:
tasa _ vado	?EI^
tasa de	J<]P
tasa de basura	P?[I
tasa por	9Z2^
tasa por vado	?EI^
tasa se	7Fi;
tasker	CBAh
tassa	?NH_
tassa automobilistica	A=Ce
tassa rifiuti	V?KO
tassa rifiuti #	aFS<
tassazione	;e9@
tasse	d/Z6
tasse universitarie	j;D6
tasso	FE:c
tatzeit	AEEa
taux	BB=g
tavole	EDHa
tax	8DSa
tax #	V=KR
tax # #	ED@a
tax # :	]NU8
tax :	;VaH
tax _ #	EJ/m
tax _ for	D[<Q
tax _ inv	K^K;
tax _ notice	JG-o
tax _ only	W_A>
tax _ pay	]O@N
tax _ so	VL^;
tax _ to	_B],
tax bill	B?aF
tax code	]KZ8
tax code so	VL^;
tax demand	HC,q
tax invoice	.>dH
tax invoice #	>T7a
tax invoice inv	K^K;
tax on	QE@U
tax payable	EJ<c
tax purpos	W_A>
tax purpos only	W_A>
tax return	Aa?T
tax rout	YHV<
tax rout to	YHV<
tax still	aG[2
tax still to	aG[2
tax year	EJBa
tax ¤	EG=f
tax ¤ #	EG=f
taxe	F?Fd
taxe #	5AFl
taxe _ this	LOb=
taxe d'habitation	EGBa
taxe foncière	6XMN
taxe forward	LOb=
taxe forward this	LOb=
taxe reste	FJi7
taxe scolair	aKN9
taxpayer	3B<o
taxpayer :	GFCb
tb	B>>g
tb #	DCBc
td	>W1]
td #	>W1]
te _ #	]M9U
te _ :	[;NF
te _ aan	+Bu1
te _ afgezegd	?;g<
te _ bedrag	b?O5
te _ betaalde	LM_>
te _ betaalt	INb;
te _ betal	8?]P
te _ bij	Q:TK
te _ dan	VM=[
te _ door	Y?IM
te _ geannuleerd	D6k9
te _ het	bGAB
te _ met	8ECf
te _ na	dDE6
te _ naar	HMd>
te _ op	T85a
te _ pasamo	aJD@
te _ per	6Gh>
te _ premie	DGaF
te _ tegen	>EK_
te _ ten	@I=e
te _ uw	aDFI
te _ voor	<@RX
te _ vóór	@CI^
te _ wij	[DV;
te _ zero	p[%/
te _ ¤	W]I;
te betalen :	Q=UG
te betalen bedrag	b?O5
te betalen door	Z?KJ
te betalen na	dDE6
te betalen vóór	CI8l
te betalen zero	fa,6
te betalen ¤	RaJ9
te doen	bAM?
te doen het	aG@B
te gaan	CKc:
te innen	X@T:
te innen bij	X@T:
te la	aD<K
te laag	=MQ[
te laat	5+o>
te laat afgezegd	?;g<
te laat dan	JN=b
te laat geannuleerd	D6k9
te laat voor	DIb@
te late	8?]P
te late betal	8?]P
te lo	7bOG
te maken	Y?IT
te passen	DKe<
te rekenen	>ERX
te schrijven met	KNd:
te storten	44dH
te storten voor	GE;e
te veel	<?VT
te veel betaalde	LM_>
te vereffenen	48l=
te vermelden	FC:g
te verrekenen	;EM]
te vervallen	=kA7
te voldoen	F;ZN
te voldoen binnen	KMc=
te voldoen op	TL;_
te voldoen per	6Hi8
te voldoen vóór	HDc?
te voldoen ¤	aCHK
tea	AE:i
teacher	FFIa
team	201s
tear	?k<9
tear _ up	BdC9
tear this	Ef?7
techniek	[><L
tecnico	]7CI
tegemoet	?EJ_
tegemoetkom	9_T8
tegen	K)]W
tegen #	5D.u
tegen # #	>H3m
tegen _ #	4GKg
tegen de	:Ax'
tegen het	j1C:
tegen uiterlijk	NNb>
tegen uiterlijk #	NNb>
tegengeboekt	+x3*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	0s70
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	cH?@
tegenpartij betaalt	aMAG
tego	[0_9
tego _ betalen	aLAO
tego _ uw	hC:9
tego _ verrekend	ILe6
tego _ ¤	V>W<
tego is	?HVT
tego is verrekend	ILe6
tego op	i=;;
tego te	aLAO
tego te betalen	aLAO
tego van	g;I4
tego van ¤	X=T>
teil	74iH
teil der	?Fh7
teil des	GFg6
teilbetrag	=AKg
teilbetrag #	6KZa
teilbetrag # :	9MIh
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	9MIh
teilbeträge	=COY
teilen _ uns	JIa@
teilen sie uns	JIa@
teilgutschrift	@Mi8
teilgutschrift _ #	@Mi8
teilhabe	dFB;
teilkasko	a<7M
teilnahme	:CfJ
teilnahme _ lastschriftverfahren	ALe7
teilnahme am	;Jk3
teilnahme am lastschriftverfahren	ALe7
teilnehmer	=A_Q
teilnehmer _ lastschriftverfahren	@Fg9
teilnehmer am	@Fg9
teilnehmer am lastschriftverfahren	@Fg9
teilweise	#8yK
teilzahlung	:;g;
tejado	6A<j
tekort	BCi6
tel	DIGc
tel #	DIGc
tel # #	DIGc
tel _ #	DIGc
telecom	B@Dc
telefon	65Ig
telefonisch	E?ZL
telefonisch _ kreditkarte	MJ[>
telefonisch per	MJ[>
telefonisch per kreditkarte	MJ[>
telefono	C=b=
telefono _ #	HAe2
telefoon	@a:N
telepas	o>3;
telepeaje	LJh5
television	CC=b
television licence	DF?a
telken	SL@T
tell	a?PF
tell _ in	OLaC
tell _ the	IMa?
tell us	V@TH
tell us the	IMa?
telt	2WWK
telt niet	9dH:
teléfono	@?i?
teléfono _ #	[M[:
temp	G8aQ
tempo	BCBb
tempo fino	FKBa
ten	L^1V
ten #	bH>?
ten _ of	AGLa
ten _ op	=D>g
ten _ van	WT?H
ten _ verstuurd	CeB;
ten days	AD8k
ten instalment	<E?d
ten laatste	5=8r
ten laatste op	=D>g
ten laste	Y/FR
ten laste van	a3GM
ten onrechte	:l<7
ten onrechte verstuurd	CeB;
tenancy	d>H@
tenancy deposit	e?S6
tenant	<GMa
tender	u=O)
tender _ #	s@?-
tender ¤	s@?-
tender ¤ #	s@?-
tendrá	BCAd
tendrán	@JG^
tenemo	B@aH
tenemo su	FAj3
tenerne	L_H>
tenerne conto	L_H>
tenez	1nJ0
tenez _ compte	9cO?
tenez pas	DcQ.
tenez pas compte	DcQ.
tenga	HdL@
tenga _ cuenta	=aNF
tenga _ della	MFaE
tenga _ solo	Fe>7
tenga conto	4fK>
tenga conto della	MFaE
tenga conto solo	Fe>7
tenga en	=aNF
tenga en cuenta	=aNF
tenga la	aKK2
tenga saldo	bC5Z
tengo	=JBd
tenir	<fEI
tenir _ de	;aT@
tenir compte	<fEI
tenir compte de	;aT@
tenni	88j<
tenni club	>>^K
tenth	GKCa
tenuta	h@;Y
tenuto	:B[R
tenuto a	@Ld;
tenzij	8IZ]
tenzij u	9JaV
tenía	JG]=
ter	M]P@
ter _ :	@e?:
ter _ van	;8l4
ter info	_c82
ter informatie	Ma0F
ter vervang	=:m0
ter vervang van	=:m0
tercero	G<WU
teresa	C?Ed
term	O;Bb
term #	3B?o
term : #	8FPX
term : dd	mJ24
term : net	BMHa
term : strictly	CEc>
term _ #	7EN]
term _ been	gG7;
term _ dd	mJ24
term _ net	BMHa
term _ strictly	CEb?
term are	JKFa
term has	aAW.
term iii	CKJa
term's	fIC7
terme	CHCd
termijn	S-[O
termijn #	X:VE
termijn # #	NEd<
termijn # van	bC:D
termijn :	4J9q
termijn _ er	YEV:
termijn _ mei	<KKa
termijn _ uiterlijk	=LEe
termijn _ van	bC:D
termijn ontvangen	OCe/
termijn ontvangen er	YEV:
termijn van	bI=L
termijnbedrag	RB@Z
termijnbedrag _ ¤	?K=f
termijnbedrag op	RLe8
termijnbedrag van	ZI>V
termijnbedragen	Y;BU
termijnbedragen :	2JXO
termijnbedragen : ¤	2JXO
termijnbedragen _ het	pH/<
termijnbedragen _ ¤	2JXO
termijnbedragen dekten	VKO@
termijnen :	@GXQ
termijnen : geef	AMaB
termijnen _ #	D/eE
termijnen _ :	gH<B
termijnen _ geef	AMaB
termijnen _ ¤	_G:L
termijnen betaald	II]9
termijnen betaald #	II]9
termijnen van	dG7I
termijnen van ¤	_G:L
termin	(.aU
termin _ #	=HFc
termin _ spät	LIg7
termin am	CCf7
termin mehr	FLc=
termin zu	>?YR
termin zu spät	LIg7
termina con #	]IN>
terminación	BaXC
terminación #	CbUD
terminada	[ET7
terminada _ #	[ET7
terminada en	[ET7
terminada en #	[ET7
terminado	K4aD
terminado _ #	VB8]
terminado en	eG9H
terminado en #	eG9H
terminant	aHM:
terminant _ #	aHM:
terminant par	aHM:
terminant par #	aHM:
termination	@:SR
termination :	LJa?
termination : premium	LJa?
termination _ premium	LJa?
termination charge	E@f8
termine	J77k
termine :	<EMd
termine : #	<LCh
termine _ #	QK>Y
termine _ pagamento	FJ<d
termine di	@E5k
termine di pagamento	FJ<d
termine ultimo	BMAb
termini	9HTT
terminé	9Ck6
terminó	9=aP
terminó _ #	:A]S
terminó el	:A]S
terminó el #	:A]S
termo	DHBb
termo _ #	DHBb
terpstra	B=Eb
terra	CABa
terug	HMe>
terug :	[f63
terug ?	OOa@
terug _ #	Y>6W
terug _ de	79hF
terug _ het	?DeB
terug op	=ARY
terug van	ADi9
terug voor	GIi6
terug zodra	=Af=
terugbetal	:>PX
terugbetalen	EC>a
terugboeken	HMa=
teruggaaf	]@[5
teruggeboekt	-jf2
teruggebracht	>C=e
teruggebracht :	>C=e
teruggedraaid	)ob&
teruggeleverd	@A^M
teruggestort	2pE"
terugvragen	HLd;
terza	>D>f
terzo	gFB6
terzo pagante	iF<7
tesorero	YFQ>
tesoriere	?^a4
tessera	S=BT
test	7G+k
test #	F>Dd
test print	Gj?2
text	P?4e
textform	CA?b
th #	<Nf@
th # th	<Nf@
th _ #	*G[i
th _ it	GNaC
th _ th	<Nf@
th _ usual	aNM>
th and	MOa>
th as	aNM>
th as usual	aNM>
th february #	?IJc
th instalment	CMKa
th january	>HFi
th january #	CLId
th or	<Nf@
th or #	<Nf@
than	HEAc
than # #	DKCg
than # days	LI?c
than # hour	GHf;
than # january	JMGa
than _ days	LI?c
than _ hour	GHf;
than _ january	JMGa
than your	HL@^
thank #	PI=S
thank # #	:OJf
thank :	aMT5
thank _ !	XI;X
thank _ #	WJ4U
thank _ :	7Kj9
thank _ sum	TEW:
thank _ visa	aM5Q
thank _ your	3In6
thank _ ¤	AOb?
thank and	ONa=
thank cash	nL:0
thank for	5VJa
thank for your	;Me@
thank the	TEW:
thank the sum	TEW:
thank you !	>MEd
thank you :	7Kj9
thank ¤	_M>D
thank ¤ #	_M>D
that	L:2r
that _ #	DG@b
that _ can	KMc<
that _ have	IU@Z
that _ is	c>M;
that _ remain	MLa@
that _ ¤	>G6k
that date	?G_H
that is	GKBb
that money	@MaB
that the	WB5Z
that this	b9K;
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
the _ #	R_=N
the _ account	P<SO
the _ amount	;@eF
the _ and	L9[N
the _ annual	GIaB
the _ are	W@5]
the _ at	6@>o
the _ automatically	1OpE
the _ balance	UUZ5
the _ below	AAi>
the _ bill	^9PF
the _ busines	@MYQ
the _ by	RE3j
the _ cancel	YM^<
the _ change	CHf:
the _ charg	=_>Q
the _ clean	_KX5
the _ clear	=C?f
the _ code	@Dd@
the _ come	M>QW
the _ cost	X8IV
the _ council	dIQ7
the _ days	=bAD
the _ debit	=GXQ
the _ did	CaQ:
the _ direct	jE?1
the _ does	0DZX
the _ door	>GGa
the _ driver's	bGB=
the _ due	]@MJ
the _ ending	RB>R
the _ fee	C4mB
the _ fees	DaU=
the _ filing	IZU7
the _ for	N1Ka
the _ fund	[a>9
the _ go	DIKa
the _ has	aEDJ
the _ have	JM@_
the _ hire	cKH9
the _ hour	F[Y?
the _ if	IMBa
the _ in	O=d>
the _ instalment	9K_L
the _ insurance	aLDA
the _ invoice	?aR?
the _ isn't	DL;f
the _ itself	L?d=
the _ just	bNE>
the _ leav	QG=X
the _ line	FK?_
the _ list	TC7b
the _ man	BHBd
the _ may	>HVT
the _ money	ELDa
the _ month's	>OaK
the _ music	aFW4
the _ must	HM>d
the _ named	GLa?
the _ not	HB:f
the _ notice	KBa@
the _ number	?E3j
the _ on	aOS;
the _ once	BBaD
the _ one	I1[T
the _ online	JNe:
the _ only	=?S[
the _ or	HFa?
the _ pass	aJGA
the _ payment	aE1W
the _ pays	aLMB
the _ plan	ZLa;
the _ portal	<Hg:
the _ premium	ZJ]<
the _ price	aNK@
the _ rate	bJ:J
the _ remain	GIr-
the _ saved	SN];
the _ sent	=<dC
the _ shall	8G;g
the _ shown	aAX=
the _ side	ZMQ?
the _ slip	aG>Q
the _ so	]?a0
the _ stand	P3o&
the _ the	BC>g
the _ this	P[8O
the _ to	8BXV
the _ under	cGC@
the _ until	<JJ^
the _ up	aL<W
the _ value	K^>W
the _ visit	KaC@
the _ was	TaR6
the _ way	CLc@
the _ we	aBX?
the _ year	[A6Y
the _ you	e>FH
the _ ¤	Ta.]
the above	dBO:
the above sum	[HT;
the account is	S8[B
the account stand	YHS8
the amount	a?_6
the amount due	]N;P
the amount has	W>UC
the amount is	NMd=
the amount leav	^LJ?
the amount to	?MPT
the amount you	_M7X
the annual	DMBd
the app or	ALg9
the arrear	HNc>
the association	IH=a
the attach	Ib9Y
the back	;<N^
the balance	9OaL
the balance is	=H]T
the balance of	=TG^
the bank	QI7a
the bar	8V;_
the bill	6;bO
the bin clean	WLa:
the board	<A<j
the book	2E;o
the brace	C^<L
the camp	GMBa
the camp cost	GMCa
the car	VaK3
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
the charg	X2_;
the charge	P=[F
the charge for	_H@J
the charge stand	BCc>
the check off	WMW=
the cheque	MMa?
the claimant	ALCa
the clean	HLg9
the club	?c@C
the club's	VAW9
the club's account	XAY3
the committee	;[Z:
the company	?N_F
the cost	8HXQ
the cost of	BId=
the council	aCY3
the council meet	VKW>
the council pays	cMP<
the counter	aEX3
the county	eAN:
the county music	aFW4
the course	?Y?[
the court	KaNA
the court may	=LXP
the court on	7fL@
the credit	_<KI
the credit on	[?S6
the customer	4EhJ
the cut	aGV:
the damage	CRg5
the date shown	PJg3
the day before	aNX@
the debt	FFCa
the department	^H<V
the deposit	[=PF
the deposit of	KOaA
the desk	R>SJ
the desk by	aBCH
the difference	XIa=
the direct debit	=GXQ
the draft	??eA
the draw	AJLa
the due	]IZ8
the due date	]IZ8
the easiest	HNe<
the easiest way	HNe<
the estate	R[V:
the estate has	aAV;
the exact	?Fh6
the exces	aJBF
the executor	8iK/
the family	AKe<
the fee	V;FY
the fee for	YAU@
the fee of	JD=c
the final	iKQ2
the final balance	eL>=
the financial	FCDa
the fine	aH^5
the fine is	_L@H
the firm you	TLX?
the first instalment	>Le>
the first of	9MGi
the first ¤	LM?Y
the form	DJf<
the form overleaf	FMd=
the front	^K=J
the front desk	_L@G
the full	5OZO
the full amount	?:Qa
the full balance	DY^0
the funeral	?[SC
the gate	EI<d
the half	]D@K
the hall	NaBB
the handset	DaD?
the holiday	FLCa
the house	4g2E
the invoice	8<Wa
the invoice date	NM5k
the job	GcC7
the last day	NOa@
the last month's	>OaK
the late	<QYL
the late fee	C:k9
the late filing	IZU7
the law	CLFa
the list	BFLa
the mandate	VLZ@
the matter	?G@b
the moment	AMcC
the money	V<]A
the money leav	NK?Z
the muddle	<aAG
the new	fKM<
the next	bBKC
the next busines	@MYQ
the night	CIBa
the november	CMAa
the old	N?C]
the original	>^^3
the other driver's	bGB=
the other side	ZMQ?
the other ¤	9LNc
the overdue	Ba;I
the park	K<bH
the payment	PJs)
the payment of	aNH=
the payslip	CIi1
the penalty	@Qf7
the phone	>HYU
the place	F@^E
the plumber's	CFb@
the policy	HW9a
the post	<aa7
the premium	U@o.
the premium of	=Gf<
the price	[Ja:
the property	FJ7f
the qr	IM;d
the rate	YJP@
the rate on	YJQ=
the receipt	DGo-
the regatta	JYT=
the regatta did	JYT=
the remain balance	GLa>
the rent	R<_E
the rental	UN]=
the repairer	^GK<
the repairer direct	^GK<
the right	:9fB
the right one	H:e>
the right to	?HFa
the same	KR<^
the second	?E>i
the shop	BIHa
the slip	>KaL
the society	B]@P
the student	FIh6
the subscription	BKd=
the sum	@<bF
the sum is	AKe;
the surcharge	4Ji9
the tax	GL8h
the tea	IJAa
the tenant	CLa?
the third	GKDa
the time	>M_I
the tin	GMAa
the toll	LCe<
the total shown	cG<C
the tour	DHDb
the treasurer	AFaG
the trial	Z]C@
the tuition	BEaD
the tuition fee	GHa>
the university	_JL:
the usual	aEEA
the vehicle	ONa?
the visa	]KS9
the visa you	VLV?
the water	?BcN
the whole	aLBJ
the whole bill	hI;6
the whole of	WSQ?
the work	>iS1
the wrong	C^V7
the year #	aGHC
the year :	3Ki;
the year ¤	][6D
the yearly	WK=R
the zoo	EcE?
the ¤	MaCJ
the ¤ #	MaCJ
their	D9Fd
their share	4MjB
them	J=Ea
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
then _ the	MLcD
then claim	:EfB
then claim it	BMb@
there _ no	>@P[
there _ noth	TYH>
there is noth	Z^.6
there was	:?bL
there was noth	:?bL
there's _ #	AGf?
there's a	DCAe
there's noth	dHDB
there's ¤	AGf?
there's ¤ #	AGf?
thereafter	F;9f
therefore	1?Kd
these	U;1j
they	I?4f
they're	@FBd
thibodeau	?CGb
thing	^@=Q
third	N8G]
third _ payer	UBZ2
third instalment	KE>]
third party	UBZ2
third party payer	UBZ2
this	[TX1
this _ :	h?"g
this _ ?	CDdA
this _ an	9gDM
this _ and	KeW'
this _ are	kI79
this _ at	bL?I
this _ be	@FBa
this _ been	aJCB
this _ charg	:;n+
this _ charge	X]M7
this _ directly	fI;A
this _ fall	CaDE
this _ for	R7k/
this _ from	aAJN
this _ has	_aC9
this _ have	bO@>
this _ in	e]4A
this _ instead	H9RW
this _ invoice	aG?D
this _ it	lJ:3
this _ my	Fc>?
this _ need	JIbE
this _ no	AcL;
this _ notice	Df>9
this _ now	?EWT
this _ off	jVK'
this _ on	PT]:
this _ open	:FcA
this _ payable	?Ff@
this _ please	T7],
this _ replac	C8n2
this _ subscription	EWX>
this _ supersed	B:g<
this _ thank	aL8[
this _ the	U5WL
this _ through	gF?9
this _ to	R>RN
this _ was	gPG/
this _ what	8CdO
this _ will	gEL<
this _ with	YVW7
this _ within	AKaB
this _ year	SHa8
this _ you	IEgD
this _ your	f9^5
this _ ¤	]I8]
this account	bEQ9
this account in	WW@C
this account with	[IR=
this amount to	cEAF
this amount was	e==H
this assessment	iM5G
this at	fN?<
this bill	UR_.
this bill :	kE5B
this bill has	Bg9D
this bill in	bGAD
this bill please	W6R@
this bill replac	K?cC
this bill to	7FPY
this bill was	YNQ8
this by	7ANh
this by #	AF7r
this charge	G[[.
this charge has	?bCD
this copy	X?UA
this date	JEb?
this debt	CaS4
this debt off	F[Y5
this document	;g@;
this doesn't	AHbA
this fee	8Sg+
this for	NMa@
this half	YFY4
this half year	SHa6
this invoice	gJO2
this invoice :	iJ3J
this invoice for	X6[<
this invoice has	_UA=
this invoice in	cT6@
this invoice is	OaK8
this invoice on	ZaB5
this invoice replac	B>h6
this invoice supersed	B:f=
this is	<HYS
this is a	I6dJ
this is not	RXN9
this is now	?EWT
this is your	;<^M
this letter	@@PZ
this money	Kd:B
this month's	:9cG
this month's charg	:;n+
this no	1>j=
this notice	=PD]
this notice is	VF?]
this one	AgR?
this one by	FMaD
this one instead	H9RW
this one yourself	KIf=
this one's	=DTT
this order	aHO2
this part	D:f@
this part for	D:f@
this payment	bKC@
this penalty	[^O/
this penalty charge	_Ka4
this placement	VKW>
this policy	>?i;
this portion	B7]P
this portion for	B7l>
this premium	Z]?@
this property	YJQ=
this quarter	_2S8
this renewal	:_]4
this rent	aDJ7
this slip	BIdA
this statement	c<a.
this statement is	^>T7
this sum will	aN>F
this tariff	AJaB
this term	a>W7
this term has	aCZ/
this term's	aLI@
this through	gE;<
this through your	gE;<
this time	N]P>
this visit	Na9G
this year's subscription	EWX>
thoma	>=Ai
those	04aU
those who	GG=f
three	JN3b
three _ of	DK@d
three busines	IMb>
three busines days	IMb>
three days	cEN;
three month	BJ?c
through	m:G;
through #	EH@a
through # #	EH@a
through :	PL;[
through _ #	NF8Y
through _ bank	bD;K
through _ tax	]KZ8
through _ the	bNAB
through on	gE:?
through on the	bNAB
through payroll	VG]8
through your	a?NH
through your tax	]KZ8
thru	<EEc
thu	FJHa
thu #	FJHa
thumb	HGIa
thumb garden	HGIa
thur	=I@g
thur #	BLGa
thur _ #	CJCb
thursday	:D:o
thursday #	CHIc
thwaite	EDHa
ti	Y2FW
tick	GFBa
ticket	V>KP
ticket #	@<;o
ticket _ #	0m0<
ticket _ carico	/Ei?
ticket _ per	KEd<
ticket _ à	?Lh7
ticket a	/Ei?
ticket a carico	/Ei?
ticket da	HLb=
ticket dovuto	F[M8
ticket modérateur	5@UW
ticket modérateur à	?Lh7
tidwell	?;>d
tiempo	FFAa
tien	^5BZ
tien _ :	AMaB
tien _ hacer	eF:;
tien _ van	dG>>
tien keer	UK>W
tien que	a;V:
tien que hacer	eF:;
tien termijnen	_DS1
tien termijnen :	AMaB
tien termijnen van	dG>>
tienda	/:Gm
tienda _ conveniencia	<KQ[
tienda de	:GNa
tienda de conveniencia	<KQ[
tiene	]D9Z
tiene #	/AeC
tiene _ hacer	L>PW
tiene _ pagarla	?dB>
tiene _ pagarlo	Ga<O
tiene _ recibo	,DhH
tiene _ saldo	WJT;
tiene domiciliado	<LaN
tiene domiciliado el	<Li9
tiene el	9MdN
tiene el recibo	;MeH
tiene que	OZ7X
tiene que hacer	L>PW
tiene que pagarla	?dB>
tiene que pagarlo	Ga<O
tiene un saldo	WJT;
tienen	2EeS
tienen _ hacer	?NcE
tienen que	3In?
tienen que hacer	?NcE
tienrittenkaart	^<a1
tier	L<]H
tier _ :	XFT<
tier _ intégral	tF-?
tier _ partiel	=NdC
tier _ refusé	;GQX
tier garant	0Fr?
tier garant :	2Fn@
tier payant	a=U7
tier payant :	kI7@
tier payant intégral	tF-?
tier payant partiel	=NdC
tier payant refusé	;GQX
tijd	8ASV
tijdig	?A^S
tijdvak	DNBc
tijdvak _ #	DNBc
tikkie	l9a"
tikkie _ #	jI;4
tikkie is	a?U>
till	7?4t
tilleul	Z@6W
timbro	>:ZU
time _ may	JLe9
time and	ILa?
time of	dAX4
time so	aOBD
time ¤ #	ZJY?
tin	CI?e
tip	-@bQ
tip _ à	BJe:
tip sepa	5GeJ
tip sepa à	BJe:
tipo	36YT
tipo de	;8e>
tischlerei	c72L
title	QD<Y
title _ the	RF=W
titolare	e4H7
titolare del	@GUW
titolo	<F5f
titre _ #	@a=Y
titre _ dons	BcB<
titre _ nous	8k9D
titre _ recett	Ed=B
titre _ recette	8Hb4
titre de	5R]6
titre de recett	Ed=B
titre de recette	8Hb4
titre des	BcB<
titre des dons	BcB<
titre n	B]>V
titre n #	B]>V
titulaire	[@SD
titulaire _ compte	?He<
titulaire du	?He<
titulaire du compte	?He<
titular	Q.H[
titular :	7=4o
titular _ la	TE]=
titular de	TE]=
titular de la	TE]=
titular del	XE>Y
tjeerd	LF]=
tl	?ILc
to #	4J@y
to # jan	CNJb
to # january	CNNa
to # jun	=LHf
to # march	6MaJ
to # september	?KGf
to :	EF?k
to : rose	JKKa
to _ !	gH2N
to _ #	8CV]
to _ :	5BaW
to _ about	FFBb
to _ account	l4M3
to _ and	X>3^
to _ are	FLAa
to _ bank	?MaR
to _ banker	]KQ@
to _ bill	CLdA
to _ by	LFbA
to _ card	xCE'
to _ club	HcG;
to _ club's	XAY3
to _ collect	hME=
to _ date	LIf;
to _ draft	gMA:
to _ ending	P^4G
to _ for	kO>4
to _ from	:J<h
to _ future	=NdG
to _ good	TG>U
to _ if	EDj7
to _ in	BZ;a
to _ includ	CN?d
to _ invoice	a:a8
to _ it	BPEa
to _ jan	CNJb
to _ january	CNNa
to _ jun	=LHf
to _ lane	LJg:
to _ march	6MaJ
to _ my	>NaE
to _ next	@IZN
to _ no	_IF@
to _ not	5Dh<
to _ off	bM:N
to _ office	IG@a
to _ one	FLaE
to _ or	GNDb
to _ paid	(GfP
to _ payment	DJcB
to _ rent	GLa@
to _ rose	JKKa
to _ september	?KGf
to _ settl	<JaF
to _ so	FH@_
to _ taken	aN7^
to _ tenant	BJaA
to _ the	6@W[
to _ to	SM@[
to _ until	:KdB
to _ up	UHk6
to _ with	3HTa
to _ you	:WEW
to _ your	0Sq9
to a	@EVU
to agree	LOAa
to an	FNCb
to and	CN?d
to and includ	CN?d
to avoid	QE4d
to be	Y@QM
to be collect	hME=
to be debit	bM@@
to be draft	gMA:
to be paid	(GfP
to be settl	<JaF
to be taken	aN7^
to cancel	_=c:
to cancel your	LKaB
to card	Ka:F
to card ending	Ea;M
to change	;MaH
to charge	CMc:
to clear	DGl4
to collect	7?kA
to collect your	=LeA
to collect ¤	6CaG
to collection	4?i9
to come	<DXS
to customer	=g6C
to date	M:g3
to date :	+AiU
to do	b=MC
to do a	aLF=
to do so	FH@_
to enroll	IJb=
to follow	<b8D
to get	AJ=e
to go	XF<S
to hand	ANb@
to have	/HcY
to have your	?Mf<
to hold	DLCf
to hold the	GNFb
to it	9A]W
to keep	@I>g
to late	IK=d
to make	@LZN
to master	YHV<
to master account	YHV<
to mastercard	aKE@
to me	HJFa
to medicare	aG@C
to our	@AOZ
to our solicitor	JLc<
to parent	Z>X>
to patient	X8d3
to pay by	SGl.
to pay in	IO?a
to pay off	bM:N
to pay on	Ec4Q
to pay the	?GXS
to pay your	TJ]>
to pay ¤	Y><]
to payer	:HcD
to reach	>JUT
to reach us	=JUS
to read	Cd?;
to read your	Cd?;
to renew	;IBe
to ring	^M[:
to ring us	_M]7
to schedule	LNa?
to secure	H?a@
to see	DDCc
to send	aGPF
to set	@Hj6
to set up	ILe8
to settle	_:X8
to settle this	RK_;
to show	@^;P
to start	LK<e
to stay	;IaF
to stay on	>IXO
to switch	BMdB
to take	>MEd
to that	LId=
to that date	LIf;
to the card	sH9.
to the club	HcG;
to the club's	XAY3
to them at	LOb=
to this	X7TM
to this invoice	a:a7
to us and	_LE@
to us by	AK?j
to us for	INb@
to visa	eLA>
to visa ending	cLA@
to waive	E:g;
to you	RQZ7
to you for	bX5>
to you in	@_>N
to you on	YB[@
to your	p6T.
to your account	U;e-
to your bank	?MaR
to your banker	]KQ@
to your card	eER8
to ¤	CGGa
to ¤ #	CGGa
tobia	>?Dg
toca	5FOa
toca _ usted	EKa?
toca a	EKa?
toca a usted	EKa?
toch	A?^F
tochter	QB;a
toda	a;BR
toda _ cuota	fCD1
toda la	T>MR
toda la cuota	ZIQ6
today	=3M]
today _ #	AHAc
today _ claim	BCi4
today and	;Fk4
todo	X;@[
todo _ consumo	bHD9
todo _ mese	dL@A
todo _ recibo	=GXV
todo el	VI9a
todo los	a@KI
todo los mese	dL@A
todo los recibo	=GXV
todo pagado	gN<9
todo su	XIN?
todo su consumo	XIN?
toegekend	2kM-
toegepast	^0^.
toegezonden	CSi2
toeristenbelast	?>Bh
toernooi	A_K8
toernooi afgelast	A_K8
toeslag	9?fJ
toestemm	EJj6
together	_=9L
together with	fMG;
told	9H=j
told us	>K?c
toll	K6L_
toll _ #	?GAa
toll _ ¤	cES?
toll notice	FI?d
toll of	fH]/
toll of ¤	fH]/
tolto	gK<1
tom the	IY[7
tom your	SN];
tom's	YKc1
toma	P=5Y
toma :	YE>M
toma de	7F=i
tomador	DU:_
tombe	?e>>
ton	I?3h
toneel	:CDi
toneel #	;GFg
tonelli	a;0O
tonte	]CM=
too	E;[P
too late	_NN>
too low	?Hk5
took	aE5L
took _ #	UL;]
took _ of	_F=I
took care	_F=I
took care of	_F=I
top	S9A[
top #	8@2s
top up	6FYR
topp	[GV8
topp _ automatically	[GV8
topp up	[GV8
topp up automatically	[GV8
tornato	D<n/
tornato insoluto	F?h4
torneo	@RSO
torneo _ suspendió	FSX<
torneo se	FSX<
torneo se suspendió	FSX<
torre	EEJb
tort	:b7R
tot	,IhI
tot #	8?=r
tot # #	AH<j
tot # januari	CI<i
tot _ #	=C6p
tot _ heden	C@d@
tot _ januari	CI<i
tot _ van	KDaA
tot de	79r/
tot nihil	>e8@
tot op heden	C@d@
totaal	L/=d
totaal #	hE89
totaal _ :	gDJ6
total	JW0b
total #	D)bO
total # #	2=?p
total # :	L>h*
total # votre	NEZ;
total # ¤	Q3MX
total :	V0FS
total : #	[4LE
total : ¤	=D:j
total _ #	aNG@
total _ :	AqQ/
total _ by	LN5l
total _ chf	RMc8
total _ de	nC0J
total _ due	6D7q
total _ esta	aI?H
total _ facture	DcE@
total _ la	WcA5
total _ n'avez	5jEH
total _ on	aG=F
total _ pagar	I3N]
total _ parcialmente	KHa>
total _ payer	@JEb
total _ verser	D>_N
total _ votre	K@UQ
total _ ¤	PR7e
total _ à	:a>K
total a pagar	I3N]
total amount	8J4q
total amount due	DK?e
total appelé	EDHa
total charge	;HDe
total charge :	;HDe
total chf	C<aD
total chf #	JCc;
total de	We5D
total de esta	aI?H
total de la	]^E)
total del	aM7?
total due	j;;@
total due by	LN5l
total due ¤	TD7b
total dû chf	RMc8
total en	>DaP
total for	AHJd
total ht	@;Cc
total now	CB=g
total now due	FE?c
total o	KHa>
total o parcialmente	KHa>
total of	bH?D
total payable	?J<f
total payable :	AL=d
total pedido	IEa<
total pedido #	IEa<
total pendiente	f<)e
total rs	AEKg
total shown	cG<C
total sur	:hC;
total sur facture	DcE@
total sur la	?aHD
total ttc	6<=s
total ttc #	BEEd
total ttc :	AHDc
total vous	5jEH
total vous n'avez	5jEH
total zero	Qa>G
total zero ¤	Na?G
total ¤	W.DY
total ¤ #	X3HR
total à	]5EL
total à payer	@JEb
total à verser	D>_N
totale	Ia>K
totale #	<6Xb
totale # :	BLa<
totale # ¤	F@=e
totale :	W>JR
totale _ #	FeT:
totale _ :	BLa<
totale _ cartella	EaE@
totale _ da	C[<a
totale _ pagare	R:HS
totale _ ¤	=RJ]
totale accordée	:j7=
totale bolletta	D@Ca
totale chf	a>Y<
totale chf #	a>Y<
totale da	P9FW
totale da pagare	R:HS
totale de	I_D?
totale della	Cj=>
totale della cartella	EaE@
totale documento	:TMV
totale documento ¤	EXP7
totale euro	AFCb
totale fattura	?PAZ
totale iva	BDFc
totale ¤	>fBE
totale ¤ #	>fBE
totalidad	Wc;.
totalidad _ la	?k;<
totalité	oa8"
totalité _ frai	eK?@
totalité _ le	bF;H
totalité _ loyer	SHV?
totalité de	UX;N
totalité des	hH==
totalité des frai	eK?@
totalité du	b<M2
totalité du loyer	SHV?
totalité par	fG7C
totalité par le	bF;H
totalmente	m;7;
toujour	*:kK
tour	3=;r
tous	?=;h
tout _ de	<<m2
tout _ entraîne	GD>c
tout les	DKk6
tout paiement	<Gh<
tout retard	>>[U
tout seul	IG@a
toute	a4JS
toute _ consommation	lB65
toute _ de	@Ch5
toute demande	JFf6
toute question	@F<d
toute réclamation	DJ8g
tovaglie	DAGd
town	;=>n
town council	GDFa
tps	;==m
tps #	DEAf
tps # %	JIGa
tps _ %	JIGa
tra	?_<V
trabajo	Pe7G
trade	?GWW
traer	?@?c
traffico	;:aV
traffico _ non	?>h?
tragen	/>fE
train	*p-9
train #	8EKj
train _ #	CHMa
traitement	^=:K
tramitada	?<ZV
tramitada _ cuota	IFdA
tramitada última	IFdA
tramitada última cuota	IFdA
tramite	sB44
tramite _ il	bEE@
tramite addebito	aK@G
tran	CCBb
tranch	ACBb
tranche	?DFe
tranche _ #	CILa
tranne	7Jj:
tranne _ franchigia	7Jj:
tranne la	7Jj:
tranne la franchigia	7Jj:
tranquila	iD:3
tranquillo	gG?9
transacción	b?Z/
transaction	a6L?
transaction #	qJ,5
transaktion	BEg5
transazione	m-]#
transazione negata	%6s=
transcurrido	@=M[
transcurrido _ plazo	JJ@_
transcurrido el plazo	JJ@_
transfer	?DGg
transfer #	WG7V
transfer :	@OAa
transfer _ #	@JUW
transfer _ direct	MKa?
transfer _ one	JIj2
transfer _ ref	OKe6
transfer by	BN:i
transfer quot	=Lc@
transfer this	IIaB
transfer this one	JIj2
transfer to	AMBd
transfer within	HLi7
transfer within #	HLi7
transferencia	89Ua
transferencia ?	FLi3
transferencia _ #	O>PR
transferencia _ del	aAb0
transferencia _ el	EM<e
transferencia _ la	aJ2^
transferencia a	3J5s
transferencia al	6CaP
transferencia ante	5Fp4
transferencia ante del	5Fp4
transferencia del	RCZ6
transferencia del #	RCZ6
transferencia domiciliación	<Hi7
transferencia el	VD;T
transferencia no	?KdB
transferencia o	GN7g
transferencia periódica	ZBV,
transferencia recibo	<Mk4
transferencia sin	CKaA
transferr	7KXU
transfiera	NE>^
transmettez	4Ap<
transmi	a7W>
transmi _ votre	aK?M
transmi au	T9a8
transmi à	[J<R
transmi à votre	aK?M
transmise	;>]N
transport	IG:b
transport _ #	;IKh
transporte	R=Ca
tranter	ACHc
tras	j?B*
tras _ su	TGS<
trascorsi	>AcA
trascorsi #	GDe<
trascorsi # giorni	GDe<
trascorsi _ giorni	@Bm4
traslado	De@9
trasloco	BBaJ
trasporto	A;Md
trasporto e	DB>f
tratamiento	)8j@
tratamiento de	8E5l
trattenuta	k5W#
trattenuta _ busta	TAV6
trattenuta _ pensione	d=P0
trattenuta _ stipendio	cA??
trattenuta _ sua	aJAE
trattenuta dalla	cBF8
trattenuta dalla pensione	]CM:
trattenuta dalla sua	aJAE
trattenuta in	PAa2
trattenuta in busta	TAV6
trattenuta sulla	aAR8
trattenuta sulla pensione	aAR8
trattenuti	iC89
trattenuto	{2<(
trattenuto _ busta	gH:>
trattenuto _ caparra	a?CE
trattenuto _ cedolino	[CV@
trattenuto _ deposito	bI:D
trattenuto _ pensione	fE?:
trattenuto _ stipendio	Y>VB
trattenuto dal	bI:D
trattenuto dal deposito	bI:D
trattenuto dalla	j8=;
trattenuto dalla caparra	a?CE
trattenuto dallo	Y>VB
trattenuto dallo stipendio	Y>VB
trattenuto in	eH;@
trattenuto in busta	eH;@
trattenuto sul	[CV@
trattenuto sul cedolino	[CV@
trattenuto sulla	aJF>
trattenuto sulla pensione	aJF>
travail	R==]
travaux	1OT_
travaux _ #	9@h:
travaux voté	ML^?
travel	W<PM
travel account	[KP;
tre	M9NW
treasurer	2WHS
treat	>]:T
treatment	ZX.L
treatment _ #	d=<?
treatment estimate	If?;
tree	?@Ac
trekken	:i=5
trekken _ in	=f?9
trekken wij	=f?9
trekken wij in	=f?9
tremblay	B>Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	?=@h
treppenhau _ #	EEDa
tres	H9>m
tres _ están	RAX9
tres cuota	O?SL
tres cuota están	RAX9
tres mese	=B6j
treviso	==>j
trial ended	FdO4
tribunal	48Q_
tributaria	CB@c
tributario	DHGb
tributi	<?[W
tributo	>5Xa
tributo _ dovuto	E>k9
tributo provinciale	AC>d
tried	.>aY
tried _ charge	CMc:
tried to	3G[W
tried to charge	CMc:
trier	EC9d
trier vos	FD9c
trim	:<;m
trimestre	L5SZ
trimestre #	9K8p
trimestre :	<MCb
trimestre _ #	6H=h
trimestre _ a	bH8U
trimestre _ la	BFc<
trimestre _ pas	5EaH
trimestre de	5EXV
trinkwasser	?IFa
trip	CL:f
trip _ #	<KKf
trip to	XD@S
tritt	@:W[
troi	E85s
troi _ :	EH?d
troi ans	AFcB
troi fois	OC6h
troisième	S@:b
troisième chèque	XKU@
trombone	?COY
trop	VRS<
trop _ de	[AU8
trop perçu	b;O9
trop perçu de	[AU8
trop tard	;KWS
trotz	88Ci
trotz mahnung	<CFa
trotzdem	>?NY
trouverez	@EEa
trova	;C8j
trova in	;E:h
truck	C@@b
trust	a50[
try	D?8g
try _ card	?NKa
try again	UA=Z
try your	>KGb
tráfico	A:VY
tránsito	9<u3
trägt	W2a?
trägt _ arbeitgeber	dF>?
trägt _ hausverwaltung	LAa8
trägt _ krankenkasse	UIS;
trägt _ pflegekasse	;CST
trägt der	THV>
trägt die	M7LX
trägt die pflegekasse	;CST
trägt ihr	dF>?
trägt ihr arbeitgeber	dF>?
trägt ihre	aFO4
trägt ihre krankenkasse	UIS;
trésor	W?@X
trésor _ accompagné	FJaA
trésor _ ou	JO@^
trésor public	W?@X
trésor public accompagné	FJaA
trésor public ou	JO@^
trésorerie	KL>a
trésorière	S=5b
tsa	BDEb
ttc	?,Qc
ttc #	^E=I
ttc :	=D@e
ttc : #	=D@e
ttc _ #	YB;U
tu	m4-V
tu _ de	;BHe
tu _ el	gMG9
tu banco el	aOKB
tu empresa	eDB:
tu licencia	XFP>
tu peux	KM:d
tu tarjeta	iDZ#
tu visa	^MT@
tua	X:IS
tua _ non	=Ij3
tua carta	aHR8
tua scuola	XKV8
tuesday	>E@l
tuesday # january	EJMa
tuesday _ #	BLGb
tuesday _ january	EJMa
tuin	LD<]
tuin #	BGIa
tuition	a:4Z
tuition :	f?2A
tuition _ #	9UAb
tuition _ ¤	WH9Y
tuition fee	ZD[7
tuition invoice	@QDZ
tuition is	>HDb
tun	mC=8
tunde	GCEa
tuned	<CAi
tuner	CBEb
tuning	9><i
turismo	CBEb
turn	E6ZQ
turn _ and	F@]J
turn down	49cE
turn on	FMaF
turn up	JIBa
turnhout	@BHd
tus	;=rB
tussen	5=dL
tussenkomst	/:p1
tussentijdse	BA;d
tutela legale	VEV;
tutta	_N@P
tutte	i7<I
tutte _ rate	hH5?
tutte le	m:=4
tutte le rate	hH5?
tutte pagate	?EE_
tutto	m+:G
tutto _ a	f3IO
tutto il	?FBa
tuttora	C@TY
tv	B8Kf
tv _ già	NL[<
tv non	HDc>
tv è	WIS:
tv è già	NL[<
tva	B0Ra
tva #	BD7s
tva # %	BD7s
tva _ #	@?Ck
tva à	GLFb
tvac	=EJe
tvq	==<k
tvq #	GEBd
tvq # %	IIGa
tvq _ %	IIGa
tw	W@W:
tw #	W@W:
tw # has	W@W:
tw _ has	W@W:
twee	87Jg
twee jaar	CB>b
twee keer	aKCB
twee maanden	ELCa
tweede	8(St
tweede _ #	PG9X
tweede termijn	=:cT
tweepersoonskamer	?<Dj
twice	Di3F
twice _ mistake	FbE=
twice by	FbE=
twice by mistake	FbE=
twint	m/V,
twint #	h849
twint :	>Gl2
twint _ #	AD@d
twint _ :	kAH/
two	.7Dt
two _ :	EN?a
two _ to	;Mf<
two halv	LI>]
type	fV</
type :	iZ6,
typklasse	EI@a
técnico	=@Q]
técnico :	=C?d
télé	>EBd
téléphone	L:ZK
téléphone _ #	SCc.
télépéage	YEh1
término	@CJb
título	6[>T
tú	3>n=
u	?QOa
u #	:CSZ
u _ #	/<eK
u _ :	:G?e
u _ aan	<Aj?
u _ alleen	W:[;
u _ automatische	BOaJ
u _ bedrag	HM?c
u _ betaald	8;v+
u _ betaalt	INe7
u _ betalen	M<l4
u _ bij	g1BC
u _ dan	F>7i
u _ de	>AhC
u _ dit	QW;W
u _ dus	^@Q@
u _ een	NXW;
u _ eerst	EMh5
u _ en	;aJ>
u _ geen	c7AN
u _ gemachtigd	=KhA
u _ herinner	J;PZ
u _ het	2=rB
u _ in	?C7h
u _ kosten	FUV9
u _ kwijtscheld	8j:6
u _ laat	JN=b
u _ maakt	LK^<
u _ machtig	L@TP
u _ nog	:@WQ
u _ onze	Kb@=
u _ ook	=AaK
u _ op	;@]X
u _ over	>_S9
u _ per	bM<R
u _ premie	ILe7
u _ reken	1Uk5
u _ restant	KMg:
u _ te	2Pu)
u _ u	aQ=S
u _ uw	8;L^
u _ van	/bIJ
u _ via	fM?@
u _ voor	Q=HY
u _ vóór	MN=d
u aan	QC@a
u al	dA=J
u al betaald	IFaD
u alle	>FaI
u apart	C@i8
u bent	aPM7
u bent ons	[IS=
u betaalde	<HVT
u betaalt	4BQb
u betaalt de	:EiC
u betaalt deze	3NlI
u betaalt eerst	EMh5
u betaalt via	hM;A
u betaalt zelf	=JTV
u betaalt ¤	CKf<
u bezwaar maakt	LK^<
u bij	F?_G
u bij het	1Ho:
u bijbetalen	MOa?
u binnen	NLb@
u dat	EG@c
u dat niet	IK<a
u de	EPa;
u de kosten	FUV9
u de premie	ILe7
u de reken	9Bj8
u deze herinner	KEgA
u dient	=GbT
u dient deze	>MfB
u dit	GJ;f
u een	<IUY
u een aanman	MO@a
u een machtig	ANaG
u geen	:^CN
u geld	MOa?
u geld terug	MOa?
u hebt	T8SL
u hebt ons	LI?a
u heeft de	84ZQ
u heeft een	d<S3
u heeft geen	f=1U
u heeft ons	eK<A
u heeft uw	@MLZ
u het	:EeH
u het restant	KMg:
u hoeft	bU3J
u hoeft deze	[[8H
u hoeft dus	W@YA
u hoeft niet	jQ89
u in	<W>b
u intussen	NHbE
u intussen betaald	NHbE
u krijgt	a[1M
u krijgt deze	e>@D
u krijgt een	AaHK
u krijgt van	>NFa
u krijgt ¤	aJF>
u kunt	4ad3
u kunt de	FHaD
u kunt deze	GZV4
u kunt ook	ADd<
u kunt uw	IDaD
u maakt	JA:c
u met	XGV=
u moet	96Ja
u moet de	I9j=
u niet	KO=b
u niet dan	ED>b
u niet te	<Y[>
u niet voor	_G@J
u nog	?KcH
u nog zelf	BNg<
u nu	NNaA
u ons	N6j&
u ons gemachtigd	=KhA
u ons ¤	^BO<
u ontvangen	Q8PT
u ontvangt	Hd9N
u ontvangt deze	N;<a
u ontvangt een	=]V;
u op	T?OP
u staat	QZT<
u te	H8Ca
u te betalen	T=ZB
u te laat	JN=b
u terug	<AXR
u uw	@ae/
u verhuizen	HG>a
u verhuizen ?	HG>a
u voor	LCbA
u voor de	ELm0
u voortaan	@Ke<
u weer	6GYP
u weggooien	IXV9
u wel betalen	KG_?
u wordt	6;l6
u zelf	3BcL
u zelf aan	KJf:
u zelf over	@Ie;
u ¤	Z<BZ
u ¤ #	7DM^
ueberweisen	_=]6
uf #	7AHk
ufficio	870v
ufficio crediti	IH?b
uhr	A@RX
uhr _ #	>JCd
uhr im	DJEb
ui	M@E^
ui #	M@E^
uit	AbN@
uit _ de	KF^;
uit coulance	;n07
uit dan	ENBa
uit de	b97S
uit dienst	=Ee>
uit handen	B=g9
uiterlijk	CE-o
uiterlijk #	;J:q
uiterlijk # #	EL9f
uiterlijk # februari	=KCf
uiterlijk # januari	CL;i
uiterlijk _ #	FI1m
uiterlijk _ februari	=KCf
uiterlijk _ januari	CL;i
uiterlijk betalen	AMCe
uiterlijk op	8FOc
uiterlijk op #	:IBj
uiterste	3ADf
uiterste _ :	:NDi
uiterste betaaldatum	7DHa
uitgekeerd	7ETa
uitgevoerd	?[LD
uitker	cB@M
uitsluitend	EbC>
uitsluitend _ de	EbC>
uitsluitend voor	EbC>
uitsluitend voor de	EbC>
uitstel	A@_I
uitvaart	[I<S
uitvoer	eC=B
uitvoer _ #	fF><
ultima	6Am>
ultimo	M4WI
ultimo _ registrato	DKg8
ultimo _ utile	?JBb
ultimo giorno	7G8l
ultimo giorno utile	?JBb
ultimo pagamento	DKg8
ultimo pagamento registrato	DKg8
ultimo sollecito	F>^D
um	A@:p
um #	IF>a
um # uhr	CJIb
um _ bis	JL<c
um _ uhr	AFDe
umsatzsteuer	29_R
umsatzsteuer #	8?i8
umseitig	>Ee=
umsätze	;<cM
umzug	FLi7
un	'?^e
un #	<DWR
un # %	<DWR
un _ !	JEi7
un _ %	<DWR
un _ :	^KJ;
un _ ?	D?h=
un _ a	MV8b
un _ di	1CZQ
un _ en	1;]_
un _ est	?GDb
un _ et	Ji4H
un _ gratuit	KLd9
un _ in	1Bf>
un _ interac	FMj5
un _ ne	LMc?
un _ no	Ib=L
un _ per	HEh8
un _ y	LGBa
un abono	GDk4
un adeudo	>If:
un altro	SaT5
un an	FE<h
un anno	DI=c
un autre	CLbB
un año	HI;b
un bizum	GHaE
un bizum de	HId;
un bonifico	8BfA
un buraliste	CK>c
un chèque	G6o3
un cobro	JbA<
un délai	JM?a
un familiare	>Mo4
un ingreso	-Fq=
un justificante	f9<?
un justificante de	f9<?
un justificatif	ZHX5
un justificatif de	ZHX5
un mes	>DBe
un mois	CD=h
un paiement	EJe<
un rib	HKaC
un saludo	LG?a
un sms	?Ig:
un solde	M<Ea
un solde de	<HVQ
un spécimen	DBc@
un spécimen de	DBc@
un versement	1BdH
un virement	VGV@
un virement interac	FMj5
un'altra	IT]:
una	,WQa
una _ de	7OT[
una _ fattura	Ka@F
una _ in	[Ma8
una _ llame	LA>a
una _ recibido	CId<
una _ si	G?G]
una factura	Cv2:
una fattura	Mg<=
una nuova	Dh6I
una nuova fattura	Ka@F
una parte	6@iE
una parte de	:GhC
una penale	DIb@
una reclamación	aCL?
una richiesta	La@E
una richiesta di	La@E
una spesa	HLd;
una vez	>9i<
una vez recibido	CId<
una volta	?Dh?
unabhängig	>AHa
unabhängig davon	EF?a
unable	;;m:
unable _ collect	>Me>
unable to	;;m:
unable to collect	>Me>
unbedingt	IK@^
unbezahlt	41w)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	G6Hi
und # ¤	8L^J
und _ #	TC2]
und _ :	_A<K
und _ auf	a_7C
und _ binnen	FHaB
und _ den	;Ig<
und _ gegenstandslo	HaCK
und _ hier	H<cA
und _ ihre	=He=
und _ keine	EY>U
und _ mit	DOFa
und _ ohne	G?RW
und _ sind	fL:I
und _ zahlen	<H^K
und _ zu	?C^G
und _ ¤	8L^J
und aufbewahren	JD_@
und die	X6SO
und gemeindesteuern	FH@a
und gemeindesteuern #	FH@a
und ist	:KZO
und ist gegenstandslo	HaCK
und machen	Bc?=
und selbstbehalt	@K_D
und teilhabe	dFB;
und wird	aP<?
und zwar	LI=c
under	ajC#
under #	W*h4
under # hrs	C;h:
under _ #	^SO;
under _ hrs	C;h:
under mandate	c?>?
under our	Bb<A
under rule	J;aE
under rule #	J;aE
under the	a>8W
under your	iG>9
undici	aICA
undici rate	aICA
une	1VJa
une _ de	6M]N
une _ des	ELaA
une _ fois	=c4Y
une _ gracieuse	JUY?
une _ la	?Mi8
une _ par	<DZO
une _ sur	?D9g
une _ votre	=J^L
une _ à	K;f=
une année	aHDC
une copie	<=cG
une copie de	<=cG
une demande	FaR5
une demande de	FaR5
une facture	4_HL
une fois	8?bL
une fois par	<DZO
une majoration	IC:g
une majoration de	JK@b
une nouvelle	Ac>C
une partie	=Lm3
une partie des	ELaA
une question	CE:e
une question sur	CE?b
une remise	JUY?
une remise gracieuse	JUY?
une réclamation	I@RS
une seconde	Bk2C
une seconde fois	Bk2C
unfallgegner	^FN9
unfallgegner zahlt	LJ]?
ungültig	2{J"
ungültig _ neue	HaE<
ungültig falscher	@e:<
unica	F=J^
unidad	B@@g
union	c99Z
union subscription	WMW=
uniquement	8Sj2
uniquement le	>5l3
unit	8=:u
unit #	=CCp
unit _ #	DGCd
universal	WF?X
universitarie	j;D6
universiteit	NMa;
university	M7I^
university of	=B?f
universität	X@>W
unles	>=X[
unles _ by	=>d>
unles _ is	<KJe
unles _ pay	<LXU
unles the	>JBf
unles you pay	<LXU
unmittelbar	w=)*
unmittelbar _ uns	hI<9
unmittelbar an	fI;;
unmittelbar an uns	dL?=
unmittelbar mit	fGC8
unpaid	06Y]
unpaid #	@KaD
unpaid # #	@KaC
unpaid _ #	<JWV
unpaid _ are	<?>f
unpaid _ to	DNaK
unpaid after	HM?c
unpaid after #	HNAa
uns	V?PP
uns _ an	:HdA
uns _ betrag	bCKF
uns _ die	>d8O
uns _ einziehungsauftrag	^FS5
uns _ einzugsermächtigung	ZLL=
uns _ kein	KNr.
uns _ lastschriftmandat	@IXQ
uns _ sie	THU=
uns _ vor	3BVV
uns auf	aI@D
uns auf sie	aI@D
uns bekannten	@LI_
uns bekannten konto	@LI_
uns bis	?N?c
uns den	l@a,
uns den betrag	bCKF
uns die	<EOa
uns die #	EMc>
uns dies	=EUW
uns ein lastschriftmandat	DMd<
uns eine	@VRP
uns einen	cG?F
uns einen einziehungsauftrag	bHA>
uns ihre	EMe;
uns ist	UAa4
uns keine	a@[+
uns liegt	KNr.
uns liegt kein	KNr.
uns nicht	Z:IR
uns nicht vor	;CQT
unser	=X?a
unser _ :	C=@c
unser honorar	aFO<
unser konto	BA<g
unsere	P;_H
unsere _ als	Kb>E
unsere _ vom	BX;_
unsere forderung	KMa=
unsere kostennote	bBN6
unsere praxi	QG^9
unserem	<B/q
unserem konto	HHCa
unseren	23UX
unseren _ chf	B@m/
unseren gunsten	84YP
unseren gunsten chf	B@m/
unserer	=;^P
unserer rechnung	MH_@
unten	49fL
unten _ konto	PM@_
unter	B@Fa
unter _ der	II:f
unter _ mandatsreferenz	aKFA
unter angabe	HI:g
unter angabe der	II:f
unter der mandatsreferenz	aKFA
unterbrechung	=<VX
unterlagen	KbN2
unterlagen _ nicht	<cBG
unterlagen aufbewahren	E?aD
unterlagen bitte	<cBG
unterlagen bitte nicht	<cBG
unterlagen keine	Ea=K
unterricht	CV>Z
unterschrift	V:b>
unterschrift gültig	H@PX
untersuchung	9L@j
untersuchung :	@NNa
untersuchung : #	@NNa
untersuchung _ #	>IKf
until	1=Qe
until #	6G7{
until # march	HNEa
until _ #	SL6a
until _ for	>@OW
until _ have	FIbA
until _ is	UH;X
until _ march	HNEa
until it is	ZN=N
until paid	>@OW
until paid for	>@OW
until the	:FUX
until this	5FaM
until we have	FIbA
unverbindlich	9s.-
up #	>BAh
up :	OKe8
up _ and	@IcG
up _ autopay	DLj8
up _ date	kAO/
up _ her	aJD>
up _ please	CHg6
up _ stand	XJ];
up _ the	=FXW
up _ your	@KST
up _ ¤	=MQ_
up a direct	TKc4
up automatically	[GV8
up by	=IS[
up for	:IaK
up for autopay	DLj8
up front	DGBa
up member	[CQ7
up on	TE;Z
up on #	BNJa
up online	ILd;
up the	<@L_
up this	aDX0
up to	aBQ?
up to #	<GSX
up to and	CN?d
up to date	kAO/
update	=HN^
update _ payment	FLaG
update your	=HN^
update your payment	FLaG
upheld	;@l0
upheld and	GaP;
upi	QFh3
upi mandate	aOFC
upload	FJaB
upon	<B6i
upon receipt	=E:f
upper	A=R^
upper left	HHCa
ur	@=Ah
uren	?Z=N
urgence _ #	ELGa
urgencia	BD;h
us :	<N=g
us : ¤	AN?b
us ;	_H<S
us _ #	>I8t
us _ claim	HMb>
us _ days	MMe;
us _ it	KMBa
us _ jan	FL?a
us _ no	gJA8
us _ not	;HcA
us _ pay	aL;V
us _ receipt	EGd;
us _ the	X<YA
us _ then	?Fl0
us _ this	_JO@
us _ we	JN?a
us _ you	aG[8
us _ your	OH_@
us _ ¤	@M=d
us and claim	HMb>
us anyth	cLB;
us at check	VLV?
us direct	mGI'
us directly	eI??
us first	@HaG
us first then	BMb@
us has	?IL]
us if	MI_@
us is	9F^R
us noth	hZ@/
us on	HH8f
us or	WKa<
us or go	KNa?
us the	>BN[
us to	9HIb
us when	bMC?
us with	JLj7
us with your	LOa@
us within	NM<e
us within #	OM=d
us you	EOaA
us ¤	6I?j
us ¤ #	6I?j
usage	G?=h
usage #	EHKa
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
usd	;<^R
usd #	QF:_
use	D=ZT
use the	>GUU
use your	HF@b
used	03pH
used _ this	9Dh;
used for	>Bi:
used up	,Fp7
used ¤	S>a*
used ¤ #	[LO8
user	;Y:O
usi	V3f3
usi _ pagopa	BHe9
usi _ polizza	WHQ;
usi il	UHY8
usi la	WHQ;
usi la polizza	WHQ;
using the	NM=a
uso	1a=T
uso doganale	IaB@
ust	9>?n
usted	@1Rc
usted _ en	?JRZ
usted _ la	EGe;
usted _ recibo	C=TU
usted _ transferencia	=El;
usted en	aEP<
usted la	<Dh<
usted mismo	ABj7
usted no	bGNJ
usted puede	ML=c
usted tiene	aK=N
ustg	15]U
usual	jA7A
usuario	58aT
usuario #	@FcG
utenza	Q?@b
utenza #	?GGc
utenza _ #	BHLa
utile	>II_
utile _ #	BOHa
utilice	G^I@
utiliser	MV]&
utiliser _ bulletin	[AR8
utiliser _ le	8fC:
utiliser le	TD[8
utiliser le bulletin	UDY9
utiliser pour	8fC:
utiliser pour le	8fC:
utilisez	;;m0
utilisé	e9I8
utilizzare	ac<&
utilizzare _ bollettino	_CC>
utilizzare _ il	;h:;
utilizzare _ polizza	cK<G
utilizzare il	^CG0
utilizzare il bollettino	_CC>
utilizzare la	cK<G
utilizzare la polizza	cK<G
utilizzare per	;h:;
utilizzare per il	;h:;
utilizzato	k6>7
utr	@DGd
utr #	@DGd
uur	/RgC
uur _ tevoren	IDa@
uur _ ¤	S@j5
uur van	IDa@
uur van tevoren	IDa@
uur à	LH>c
uur à ¤	LH>c
uw _ !	<G6h
uw _ :	8hKL
uw _ ?	>K[Q
uw _ administratie	=VV?
uw _ afgeboekt	n446
uw _ afgeschreven	fM<J
uw _ afschrijven	TDb/
uw _ altijd	FG=b
uw _ betaald	WIS>
uw _ betaalt	b>Q3
uw _ betal	4Cr-
uw _ bij	C<_A
uw _ de	>FeJ
uw _ dekten	ZCO6
uw _ dus	aJ?P
uw _ eindigend	TGX9
uw _ en	A7[R
uw _ factuur	2GhM
uw _ gaat	GHe;
uw _ geboekt	bJE?
uw _ geen	fJ:>
uw _ gegrond	CZ[6
uw _ geldt	aDC:
uw _ gestorneerd	@KeB
uw _ graag	<GUV
uw _ heeft	S?a'
uw _ houdt	XK?V
uw _ in	VI8W
uw _ ingehouden	EIaF
uw _ kaart	PA?Y
uw _ moet	=KN^
uw _ niet	7Mi@
uw _ nog	>KSS
uw _ of	8HaH
uw _ om	<URT
uw _ ontvangen	oL0=
uw _ op	Q:@_
uw _ overboek	_<FF
uw _ regelt	cGA;
uw _ reken	9?h9
uw _ risico	B>^I
uw _ staat	ZLR;
uw _ te	H>G_
uw _ termijnbedrag	CKBa
uw _ teruggeboekt	?Lg?
uw _ u	[F;R
uw _ van	U;TG
uw _ vergoedt	0<jG
uw _ verzeker	BNIa
uw _ voert	eD>9
uw _ voldoet	aMAJ
uw _ voor	[@T6
uw _ werd	>HNY
uw _ worden	K@QW
uw _ wordt	oF3D
uw aandeel	9D=g
uw aanslag	KTX?
uw aanslag is	KTX?
uw aanvullende	BNIa
uw aanvullende verzeker	BNIa
uw abonnement	RH>_
uw account	^4]*
uw administratie	7[j'
uw aov	aHR9
uw bank	SC_>
uw bank gestorneerd	@KeB
uw bank heeft	5?q+
uw bank regelt	aJD>
uw bank teruggeboekt	?Lg?
uw bank voert	eD>9
uw belastingaangifte	=f:@
uw beroep	BaT4
uw beroep is	C[S6
uw bestell	UW2a
uw bestell is	]Z:C
uw betal	W<IS
uw betal :	9Gj9
uw betal graag	@GQX
uw betal nog	@MbD
uw betal ontvangen	oL0=
uw betal van	]CR+
uw betal voor	aII?
uw betalingsregel	?HI]
uw bewindvoerder	l=;-
uw bezwaar	:WML
uw bezwaar is	@ZBP
uw bijbetal	_HF@
uw borg	kF3G
uw creditcard	_CU/
uw creditcard eindigend	TGX9
uw creditcard is	SCZ7
uw deel	5HQa
uw dochter	]L:T
uw domiciliër is	XO>]
uw domiciliër werd	>HNY
uw domiciliër wordt	hF@@
uw eigen	7VYE
uw eigen administratie	=VV?
uw eigen risico	B>^I
uw gegeven	;9^M
uw geld	;8j>
uw hospitalisatieverzeker	OHa6
uw huisdierplan	]GP:
uw kaart	H3c+
uw loon of	=LK[
uw maandbedrag	;dV7
uw machtig	_=@S
uw machtig geldt	aDC:
uw machtig is	U>DX
uw meterstand	EF@_
uw nieuwe	6@Mc
uw nieuwe termijnbedrag	CKBa
uw periodieke	_<FF
uw periodieke overboek	_<FF
uw poli	S9PQ
uw rechtsbijstandverzekeraar	UHW>
uw reken	Y<[A
uw reken afgeschreven	dM=J
uw reken afschrijven	9Jl8
uw reken bij	ZM>Z
uw reken geboekt	bJE?
uw reken is	d;J1
uw reken van	:E[O
uw salari	aBU5
uw salari van	bJ>D
uw saldo	Y;a-
uw tego is	?HVT
uw tego te	aLAO
uw termijnbedrag	SM?Y
uw termijnbedragen	hF;7
uw termijnbedragen dekten	VKO@
uw teruggaaf	]@[5
uw uitker	gI:B
uw vaste opdracht	SH[@
uw verbruik	CJ<b
uw verhuurder	XGV;
uw verzeker	Z[:F
uw verzeker is	D_=L
uw verzekeraar heeft	LHa<
uw verzekeraar vergoedt	;@u(
uw verzoek	ARd8
uw voorschotten	WEP<
uw voorschotten dekten	WEP<
uw vorige	E>c@
uw vorige factuur	9KaR
uw waarborgsom	^;J.
uw werkgever	lBK'
uw werkgever betaalt	[KJ@
uw werkgever houdt	aN>J
uw woning	<B]Q
uw ziekenfond	<LeC
uw zoon	_?W1
uw zorgkosten	FTa6
uw zorgverzekeraar	S6LS
uw zorgverzekeraar heeft	[HM>
uw zorgverzekeraar u	[DW?
uw zorgverzekeraar vergoedt	?FL]
uwe	O><]
v	IR4b
v #	=<Bk
v _ #	@_BF
v ¤	FdD:
v ¤ #	FdD:
va _ :	fA;G
va _ a	:HCe
va _ al	CD@_
va _ con	2Cs=
va _ el	gC9?
va _ entro	0AYR
va _ in	4KfU
va _ pagata	:NfE
va _ per	?7dQ
va _ reclamar	?UW9
va a	:^M=
va a reclamar	?UW9
va al	F]>O
va comunque	;L]^
va fatto	=?[K
va in	^K?N
va pagata con	7KkB
va pagato	(Qo@
va pagato a	>LRZ
va pagato entro	EJe=
va pagato in	<L_R
va presentata	BHaE
va versata	7Hm:
va versato	HHd;
vacacion _ #	@EGd
vacanc	Y;;Z
vacant	Gh6B
vaccin	AIGa
vaccino	AKBa
vacuna	>AAf
vado	6@Ff
vado permanente	7DHd
vakbondscontributie	^HK<
val	^:,_
vale	dMI<
vale #	AEaA
vale _ come	TB_9
vale _ esta	aBU9
vale _ fattura	>l29
vale come	]ML6
vale la	>_M:
vale para	aBU9
vale para esta	aBU9
vale solo	TB_9
vale solo come	TB_9
valenza	HCaA
valenza _ ai	HCaA
valenza fiscale	HCaA
valenza fiscale ai	HCaA
valeur	6t5=
valeur _ cadastrale	@FBa
valeur comptable	JaB>
valeur locative	@FBa
valeur locative cadastrale	@FBa
valid	7f.F
valid _ #	@GFd
valid _ payment	FaBB
valid for	EaBD
valid for payment	FaBB
valida	EJs#
valida solo	=4l6
validation	ga-0
valider	?Fe<
valider dans	?Fe;
validez	>^OF
valido	7aOH
valido _ il	Hf;A
valido per	Hf9L
valido per il	Hf;A
validé	II?[
valle	A<Bd
valley	9==h
valoir	JEb9
valoir _ le	SIU=
valoir sur	JEb9
valoir sur le	SIU=
valor	Nk#I
valor #	7b?C
valor # ¤	>d@>
valor _ a	iB?9
valor _ cobro	Kg;A
valor _ ¤	>d??
valor catastral	@@Bd
valor de	Jf:D
valor de cobro	Kg;A
valor total	D:aQ
valore	A~>"
valore _ #	8o43
valore di	bB=E
valore fiscale	J>c?
valore ¤	8o43
valore ¤ #	8o43
valt	9UOW
valt _ de	>@o)
valt _ uw	8?[O
valt buiten	6?iN
valt buiten de	>@o)
valt niet	-dY-
valt onder	^=MI
valt onder uw	8?[O
valuation	:BDg
value	8l.F
value _ #	=a>N
value _ for	BbC:
value of	Ga@E
value ¤	<a?F
value ¤ #	<a?F
valuta	g.&K
valuta #	a>4I
valuta # #	bE>@
valuta _ #	i@?8
valuta _ addebito	aME?
valuta di	aME?
valuta di addebito	aME?
valve	5>Ao
van # #	?2U^
van # :	II]9
van # april	JMl4
van # december	=:S]
van # euro	KB:c
van # februari	<VWF
van # januari	La2P
van # juli	dB6O
van # maart	5^b1
van # oktober	DF@a
van :	>9<h
van _ :	CT_:
van _ aanslag	>:m4
van _ af	O;g4
van _ april	JMl4
van _ bedrag	?Hf8
van _ beheer	bB;F
van _ belastingdienst	DKcC
van _ betaalbewij	>Le>
van _ betal	@9hD
van _ borg	gB7<
van _ buren	?QBY
van _ creditcard	hAC9
van _ de	@:W[
van _ december	=:S]
van _ en	=<Ga
van _ euro	KB:c
van _ factuur	Z*]A
van _ februari	<VWF
van _ gaat	aE=E
van _ gemeentelijke	=ZZ7
van _ huis	=iA7
van _ huur	;aU=
van _ is	8CiN
van _ jaar	Q>UO
van _ januari	La2P
van _ juli	dB6O
van _ kaart	e<9R
van _ kredietkaart	aKGB
van _ loon	_<AL
van _ maand	jD7L
van _ maart	5^b1
van _ machtig	:El5
van _ nl	bEDA
van _ nota	<<l=
van _ ocmw	iC@4
van _ oktober	DF@a
van _ ontvangen	Q8PT
van _ oude	;Dm/
van _ ouder	aHM:
van _ patiënt	7E[S
van _ poli	dB?N
van _ premie	;Ig;
van _ reken	g<L?
van _ saldo	aHM8
van _ schrijven	P?c9
van _ staat	^C8K
van _ tego	d>I9
van _ terug	=g8C
van _ verenig	c=E.
van _ verzekeraar	;cT-
van _ vindt	N=c9
van _ voor	Z[F9
van _ vorder	BV@Z
van _ vorige	J?d2
van _ waarborgsom	??d8
van _ werkgever	gE7>
van _ ziekenfond	<CcW
van _ zijn	B>WV
van _ zorgkosten	FTa6
van _ ¤	AA5k
van afreken	_AL=
van betal	:<Id
van btw	H7De
van contributie	Ea?@
van creditcard	aH@D
van dalen	cA>@
van de	^DT?
van de auto	[IO:
van de belastingdienst	DKcC
van de borg	gB7<
van de buren	?QBY
van de creditcard	cG=G
van de factuur	E;k7
van de gemeentelijke	=ZZ7
van de huur	A]K@
van de maand	hG=@
van de ouder	[JP@
van de patiënt	7E[S
van de premie	;Ig;
van de reken	dEB9
van de staat	^C<H
van de verenig	c=E.
van de vorige	:NgH
van de werkgever	bF>?
van december	CJ:g
van der	;7>g
van deze	^MG@
van deze factuur	^2KN
van dit	HU]7
van dit jaar	aGCH
van drinkwater	FBbB
van een	<<aN
van factuur	>d7G
van factuur #	>d7G
van februari	_J?Y
van het	QS_>
van het bedrag	?Hf8
van het betaalbewij	>Le>
van het huis	=iA7
van het loon	b<J;
van het ocmw	iC@4
van het ziekenfond	<CcW
van januari	aE7I
van je	c;R<
van je creditcard	MF^<
van je reken	Z>TC
van justitie	E[R<
van nl	iF@?
van nl #	cHBE
van november	9H9j
van ons	>k5I
van reken	bEDA
van reken nl	bEDA
van sem	]EW=
van u	Y[.U
van u ontvangen	Q8PT
van uw betal	FCc<
van uw creditcard	hI:H
van uw tego	]CP<
van uw verzekeraar	>cN0
van uw vorige	S>[3
van uw waarborgsom	??d8
van uw zorgkosten	FTa6
van vorige	?EfB
van vorige nota	@Fg;
vanaf	;@aP
vanaf #	S>LN
vanaf # februari	^J:M
vanaf _ #	@J<i
vanaf _ februari	^J:M
vanaf _ schrijven	9IhA
vanaf _ volgende	HLc>
vanaf de	?JXQ
vanaf het	CMe:
vanaf ¤	IL>c
vanaf ¤ #	IL>c
vandamme	CAEb
vanno	7h=H
vanzelf	e>?K
vanzelf _ uw	Q>PN
vanzelf van	U@NL
vanzelf van uw	Q>PN
variable _ debit	ZLX:
variable direct	ZLX:
variable direct debit	ZLX:
vasseur	=><k
vast	BBCe
vaste opdracht	^FN:
vastgesteld	Ga?A
vastrecht	BC<c
vat	L4Na
vat #	@C<s
vat # %	EF=n
vat _ #	dB:B
vat _ %	9;aP
vat at	?D=l
vat at #	EGCh
vat invoice	W=b5
vat ¤	BI@e
vat ¤ #	BI@e
vaut	7VBZ
vaut _ demande	Lh6C
vaut _ facture	Ju3*
vaut _ quittance	>7_W
vaut pas	@ZEP
vaut pas demande	Lh6C
vaut pas facture	Ju3*
vaut pas quittance	>7_W
vd	DH9k
ve	BdCA
vecchia	9EdK
vecchio	)1lE
vecchio _ ¤	38oE
vecchio saldo	.6r5
vecchio saldo ¤	38oE
vece	5i3D
vecina	GGCa
vecino	SU>Y
vecino :	:CdM
veel	89P]
veel betaalde	LM_>
vega	;?@f
vehicle	9:bQ
vehicle :	DGAc
vehicle _ #	EGGc
vehicle _ :	OLf;
vehículo	X5ON
vehículo _ rent	SDV=
vehículo de rent	SDV=
veicolo	:=n4
veille	>;h8
veit	==@e
ven	=CZP
ven #	=CZP
ven # #	=CZP
ven _ #	=CZP
vence	=7@k
vence #	XJ;V
vence # #	aK>P
vence _ #	D=Q]
vence el	1?Se
vence el #	1?Sd
vencida	9?4l
vencida el	BE;b
vencido	+-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	X6KR
vencimiento #	]=(O
vencimiento # #	[@.M
vencimiento :	H?k;
vencimiento : #	@?j>
vencimiento _ #	L;d?
vencimiento la	[L]8
venció	:DaN
vendeur	IJ8e
vendredi #	AC>g
venerdì	R@XJ
venerdì #	WA4X
venerdì # gennaio	VI=S
venerdì _ #	EJ;d
venerdì _ gennaio	VI=S
vengono	T=WF
venta	CBBa
ventanilla	U:]=
ventanilla _ de	ZKT9
ventanilla de	HLaA
ventanilla o	?LXN
vente	N98e
veranlassen	ZDX4
veranlassen _ übrigen	CJd=
veranlassen alle	=Jh=
veranlassen alle übrigen	CJd=
verbale	6kF@
verbale _ #	E7^S
verbale _ stato	Bc>D
verbale archiviato	BgA8
verbale di	G@B_
verbale è	Bc>D
verbale è stato	Bc>D
verbeterde	B9h8
verbindungen	<FFf
verbleibende	<@oA
verbleibende _ #	BEl5
verbleibende nachzahlung	>Fj9
verbleibender	e9@7
verbleibt	WGX=
verblijfkosten	FGEa
verblijfskosten	d9:I
verbrauch	@2cP
verbrauch im	:H?f
verbrauchsstelle	><>h
verbruik	X5OL
verbruik :	OCg5
verbruik : u	VKO@
verbruik _ #	FM=a
verbruik _ u	VKO@
verbruik niet	LD[8
verbucht	^<N4
verbucht konto	KJ[>
verde	;?Ta
verder	jC7E
vereffend	s.K(
vereffend _ dank	jF4?
vereffend waarvoor	jF4?
vereffend waarvoor dank	jF4?
vereffenen	48l=
verein	L8PY
verein _ diesen	W=T;
verein übernimmt	W=T;
verein übernimmt diesen	W=T;
vereinbart	eAH:
vereinsbeitrag	[8DL
vereist	@DgD
verenig	^4@U
verfahren _ abgeschlossen	<De=
verfahren _ damit	c<=D
verfahren _ eingestellt	:h@>
verfahren damit	<De=
verfahren damit abgeschlossen	<De=
verfahren ist	[T7E
verfahren ist damit	c<=D
verfahren ist eingestellt	?aG@
verfügung	?Q=X
vergader	EC@c
vergeet	67^S
vergeet niet	DKe<
vergiss	Ej<4
vergleich	V?<[
vergo _ de	aFC@
vergo _ uw	<APa
vergo _ verzekeraar	P>QP
vergo door	H6VS
vergo door uw	<APa
vergo door verzekeraar	P>QP
vergoed	4>aU
vergoedt	.1nJ
vergoedt _ #	EGh7
vergoedt _ behandel	EHa>
vergoedt _ niet	@AOX
vergoedt _ nota	AHbH
vergoedt deze	:Bm5
vergoedt deze behandel	EHa>
vergoedt deze nota	AHbH
vergoedt dit	@AOX
vergoedt dit niet	@AOX
vergoedt ¤	EGh7
vergoedt ¤ #	EGh7
vergütung	YZC@
verhindern	=@aD
verhindern sie	=@aD
verhoogde	9_T8
verhoogde tegemoetkom	9_T8
verhuisd	<>>f
verhuiz	=AaN
verhuurder	TWU+
verhuurder _ deze	d==H
verhuurder betaald	ZJS<
verhuurder betaalt	a;M<
verhuurder betaalt deze	d==H
verkeerde	Bj85
verkeersboete	B>cK
verklaard	HP^7
verkoopopbrengst	_IM?
verlangen	C8eA
verleend	)rJ1
verlegd	8:dK
verlengd	WC7X
verlopen	*;w2
verlopen en	<IfC
verlängert	W@8Y
vermeld	3?<n
vermeld _ uw	;HCc
vermeld bij	<E<f
vermeld van	=E>i
vermelden	8@8m
verminder	48gB
verminder energiebelast	::bF
verminderd	7]f,
verminderd _ nihil	>e8@
verminderd tot	>e8@
verminderd tot nihil	>e8@
vernichten	;hF/
vernichten sie	Ib@?
vernietigd	#~/,
verona	BKKa
verpflichtet	FC<e
verplicht	;EJa
verranno _ in	<I_M
verrechnen	C<VU
verrechnen _ mit	THY:
verrechnen wir	F=WU
verrechnen wir mit	THY:
verrechnet	g;X(
verrechnet _ #	';u.
verrechnet _ bleiben	>Ee>
verrechnet _ bleibt	cBCA
verrechnet _ ist	a@EL
verrechnet _ verbleibt	WGX=
verrechnet _ zero	cK<K
verrechnet es	c8N3
verrechnet es bleibt	cBCA
verrechnet es ist	a@EL
verrechnet es verbleibt	WGX=
verrechnet restbetrag	cK<K
verrechnet restbetrag zero	cK<K
verrechnet und	B^O<
verrechnet werden	DIh5
verrechnung	;Cr0
verrechnung der	ELa?
verrechnung mit	EHc<
verreken	L:k(
verreken :	RFX:
verreken _ uw	DJb?
verrekend	_8p"
verrekend :	9Bn3
verrekend _ de	i<D9
verrekend _ uw	fCE<
verrekend _ ¤	:Ck7
verrekend met	y<?%
verrekend met de	r>*=
verrekend met uw	fCE<
verrekend resteert	?FcB
verrekend resteert ¤	?FcB
verrekend u	FMf7
verrekenen	B:^N
verrekenen met	<AVT
verrekenen wij	OEa=
verrà	fUC:
verrà _ il	jK;=
verrà _ in	aLCD
verrà addebitata	gJ=>
verrà addebitato	YKR;
verrà prelevata	aJ?D
vers	J:6d
vers _ #	N98a
vers le	Q;8]
vers le #	Q;8]
versa	]@FO
versa il	PJZ:
versamento :	6GiL
versamento _ conservare	D?d>
versamento _ una	@@RU
versamento con	?NTX
versamento da	[<R:
versamento da conservare	D?d>
versamento di	@@RU
versamento di una	@@RU
versamento in	@MaC
versamento non	Kg76
versand _ zahlungseingang	AHaE
versand nach	AHaE
versand nach zahlungseingang	AHaE
versandkosten	:@i:
versandkosten _ ¤	:@i:
versandkosten zero	:@i:
versandkosten zero ¤	:@i:
versandt	=[UB
versare :	cFJ&
versare : ¤	&Lw<
versare _ #	%>~+
versare _ il	?7ZO
versare _ parte	<GdE
versare _ zero	oM1K
versare _ ¤	QBW-
versare a	0?p=
versare a parte	<GdE
versare al	->y-
versare con	@ECb
versare entro	=8ZO
versare entro il	?7ZO
versare in	;G]J
versare l'intero	=IYN
versare ¤	Q>_1
versare ¤ #	%>~1
versare ¤ zero	oM1K
versata	e-GD
versata il	a6@P
versate	jQA3
versate _ intero	]=R>
versate per	]=R>
versate per intero	]=R>
versati	a3Q:
versati #	6@f>
versati :	CHl1
versati : ¤	CHl1
versati _ ¤	CHl1
versato	N2aG
versato _ #	XG6h
versato _ zero	4AnB
versato dal	bH?C
versato entro	IL9g
versato il	0I5r
versato il #	0I6q
versato in	^EU=
versato ¤	ZAP9
versato ¤ #	iL?<
versato ¤ zero	4AnB
verschickt	Am92
verschickt bitte	Ch;8
verschil	BKaG
verschuldigd	]ZG:
versehentlich	C_9J
versehentlich doppelt	GdB:
versement #	6@=m
versement :	CNEa
versement _ #	BNKa
versement _ :	CGg9
versement _ deux	U=[1
versement _ la	<FYX
versement _ le	=DVZ
versement _ votre	lC4:
versement de	aH7L
versement de votre	fK9@
versement n'est	?aBT
versement reçu	?MYV
versement sur	U=[1
versement sur deux	U=[1
verser	FKb>
verser _ la	=Jk8
verser _ le	BH@f
verser _ somme	<DfE
verser la	?Gj2
verser la somme	?Gj2
verser par	:E[S
verser à	4HaS
verser à la	AMd=
versera	hK>>
versera _ somme	aLAB
versez	?FUP
versi	/7o=
versicherer	sE-8
versichert	DF@b
versicherten	=?e>
versicherten zu	@Cf:
versicherung	D5S[
versicherung _ #	7LN[
versicherung _ die	]J:Z
versicherung _ sie	aH?V
versicherung hat	VDa,
versicherung übernimmt	cEI5
versicherungsschein	@?Ad
versicherungsschein nr	ECGa
versicherungsschutz	EI<d
versicherungssteuer	AE;e
versicherungsteuer	WC<T
version	EV=Z
verso	,7Oj
verso _ la	<?<d
verspäteter	EG;d
verstraete	BEEb
verstreicht	DFBa
verstrekt	?_M<
verstuurd	4]Y5
verstuurd _ kunt	HaAB
verstuurd _ op	H_@C
verstuurd niet	H_@C
verstuurd niet op	H_@C
verstuurd u	=cCF
versuchen	XE@W
versäumen	DKbA
versäumen sie	DKbA
versé	Q2f@
versé # #	>Hc?
versé :	DFh4
versé : #	VNR>
versé : zero	2Ep:
versé _ #	I?TS
versé _ la	9I_R
versé _ zero	2Ep:
versé _ ¤	?@aI
versé par	;IYW
versé par la	>LTX
versé à	K=i1
versée	a9KG
vert	aF?Q
vertrag	9UMS
vertrag _ #	HI>d
vertrag _ einer	ONa?
vertrag aufgehoben	@cV3
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragskonto	7AeE
vertrek	BCb@
vervaldag	c4?Q
vervaldag # #	;CZN
vervaldag :	8L>i
vervaldag _ #	0BWW
vervaldatum	B5ZL
vervaldatum :	?=p3
vervaldatum : #	?=p3
vervaldatum _ #	=;o5
vervallen	@rX"
vervallen _ #	<9=k
vervallen _ hoeft	6aJO
vervallen de	>Ck6
vervallen op	>:?i
vervallen op #	>:?i
vervallen u	6bQA
vervallen u hoeft	6aJO
vervalt	"WQU
vervalt #	D@?d
vervalt # #	D@?d
vervalt _ #	:66n
vervalt op	5:eQ
vervang	=:m0
vervang van	=:m0
vervangen	1j:E
vervangen _ factuur	FjB6
vervangen _ nota	HbG>
vervangen door	6w=)
vervangen door factuur	FjB6
vervangen door nota	HbG>
vervangt	4%~#
vervangt #	F8j8
vervangt # #	JK_=
vervangt # die	I9eC
vervangt _ #	95u*
vervangt _ die	I9eC
vervangt de	B4i;
vervangt factuur	=7p.
vervangt factuur #	=7p.
verven	aD^7
vervuilingseenheden	FFHa
verwacht	=_9[
verwachten	7KJe
verwachten _ op	>ML_
verwachten wij	9LKc
verwachten wij op	>ML_
verwaltung	IIFa
verwarnung	?BTW
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld #	JGAa
verwarnungsgeld _ #	=P6i
verwarnungsgeld ist	MR[:
verwenden sie	@BNX
verwendungszweck	:;<k
verwendungszweck :	>EAd
verwerkt	*Qg>
verwerkt in	C:j7
very	Q>5c
verzeker	?UVP
verzeker _ de	:Jh;
verzeker is	D_=L
verzekeraar	[NM?
verzekeraar _ de	]>S2
verzekeraar _ een	HMaB
verzekeraar heeft	VAW5
verzekeraar heeft de	PAa5
verzekeraar heeft deze	eK<K
verzekeraar van	eH:A
verzekeraar vergoedt	;@u(
verzekerd	_8X<
verzekerde	3e;@
verzekeringen	??Cb
verzend	F[=Z
verzendkosten	14e[
verzendkosten _ zero	48o6
verzendkosten ¤	48o6
verzendkosten ¤ zero	48o6
verzicht	?j=6
verzicht auf	?j=6
verzichten	9lJ)
verzichten auf	?fE2
verzichten wir	=hC:
verzichtet	Ak46
verzilverd	XCQ;
verzilverd _ te	XCQ;
verzilverd nog	XCQ;
verzilverd nog te	XCQ;
verzoek	9Sf2
verzoek _ betal	FZU6
verzoek _ kwijtscheld	EP^>
verzoek om	EP^>
verzoek om kwijtscheld	EP^>
verzoek tot	FZU6
verzoek tot betal	FZU6
verzoeken	@D[O
verzoeken u	@D[O
verzonden	6p1D
verzonden #	CFMa
verzonden _ #	=<Jg
verzonnen	>h<7
verzug	AF:h
verzugszin	B;?c
verzugszinsen	+0XY
vessel	DBEb
veterinario	J?SW
veterinary	;=@h
vets	@>?f
veuillez	8RNW
vez	>Gf?
vez _ el	CId<
vez el	P?a8
vez recibido	CId<
vez recibido el	CId<
vhi	_Dc1
vi	aM3M
vi #	g>A:
via	d<FK
via _ #	.A;t
via _ :	R.JU
via _ ?	HOb?
via _ deze	;IPa
via _ en	FKb;
via _ link	<Hg<
via _ op	bGC@
via _ reken	dDB=
via _ salari	VBZ7
via bancontact	kM8<
via besso	?IIc
via de	e@>J
via de bank	aKDB
via dei	5V>^
via domiciliër	sH83
via domiciliër op	fHE=
via een	:@f>
via ideal :	?JF]
via incasso deze	;IPa
via internetbankieren	GKb@
via l'application	RHa9
via mijn	=DVN
via payroll	hH?6
via tikkie	MIh0
via uw	f;U0
via uw salari	VBZ7
viaggio	CCFa
viaje	Z2WA
viaje _ #	W:a2
viaje de	W9_4
viaje de #	W:a2
vic	ABGd
vicenza	H@SW
victim	CDAb
vidange	?<=k
vie	?CVU
viel	>?cE
vielen	Q;^:
vielen _ !	FH<b
vielen _ für	>DM_
vielen dank	Q;^:
vielen dank !	FH<b
vielen dank für	>DM_
viene	b7V6
viene _ dal	_IJ=
viene _ dalla	fF;A
viene addebitato	QHa=
viene prelevata	aJN=
viene prelevata dal	[KR?
viene trattenuta	aJ@G
vient	9A^[
vier	=5US
vier weken	;J;h
vierde	9gB:
viern	CF?g
viern # de	;KBi
viern _ #	IMEa
viern _ de	;KBi
viern de	IMEa
viern de #	IMEa
vierzehn	HEg9
vierzehn tagen	HEg9
vieux	:=>k
view	FDCa
vigencia	>JId
vigente	a85d
vijf	O=PQ
vijf dagen	YJZ7
vijf jaar	DD=e
villa	ACCa
village	C?Ad
villarreal	@A@f
ville	E?:e
vincenzo	BFAa
vindt	U6c:
vindt _ op	]E[8
vindt plaat	[=a4
violation	EG=f
violazione	E;[O
violin	EHGa
violon	DI=d
violín	^?AS
virement	G:O^
virement :	?M]X
virement _ #	a9W3
virement _ au	@K7g
virement _ est	]IS3
virement _ le	bF4V
virement _ nous	<AcJ
virement du	h9N.
virement du #	h9N.
virement interac	DLcB
virement permanent	aFd.
virement reçu	qG24
virement reçu le	qG24
virement à	*DmC
virer	>DGc
visa	^5W=
visa #	v8V"
visa # on	SJa@
visa :	@KTT
visa _ #	g;M8
visa _ en	MG[=
visa _ in	SK[;
visa _ left	VLV?
visa _ on	SJa@
visa ending in	SK[;
visa mastercard	1?bR
visa terminada	MG[=
visa terminada en	MG[=
visa xxxx	U?U:
visa xxxx #	U?U:
visa you	VLV?
visa you left	VLV?
visit	JJ3f
visit #	O>MY
visit _ ¤	HJ8h
visit at	KK@a
visit at ¤	KK@a
visit of	CJIa
visita _ disdetta	M>bD
visita a	EJ?_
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
vivienda	TG;_
vme	<A?f
vocal	?DaN
voce	6<dY
voert	eD>9
voert _ betal	eD>9
voert de	dF@:
voert de betal	dF@:
voertuig	1=]W
vogel	EC>c
voici	59^S
voici la	;;k4
void	"~a"
void #	1t3.
void # #	8l75
void _ #	6Wi0
void _ paid	?;o1
void _ to	B]X<
void by	=kA5
void check	GFb@
voir	<g;D
voisin	FF>e
vol	FFh?
voldaan	x,S"
voldaan #	h8R.
voldaan # #	WDa8
voldaan _ #	U:d,
voldaan _ de	jD68
voldaan _ overschrijv	XDN=
voldaan _ pin	hC;<
voldaan _ u	iH6>
voldaan december	;KfA
voldaan januari	=JhN
voldaan op	QAa5
voldaan op #	QAa5
voldaan per	n:=0
voldaan per overschrijv	XDN=
voldaan per pin	hC;<
voldaan uit	fE<:
voldaan uit de	fE<:
voldoen	B:aP
voldoen : ¤	&K}'
voldoen _ #	&?pB
voldoen _ pin	6Hi8
voldoen _ zero	tK,=
voldoen _ ¤	&K}'
voldoen binnen	EKf;
voldoen binnen #	EKg:
voldoen op	TL;_
voldoen per	6Hi8
voldoen per pin	6Hi8
voldoen vóór	GDaA
voldoen vóór #	HDc?
voldoen ¤	aCHK
voldoen ¤ #	1D_O
voldoen ¤ zero	tK,=
voldoet	aMAJ
voldoet deze	aMAJ
volgen	G<NZ
volgende	F>]Q
volgende _ #	:HcG
volgende _ :	ZF2N
volgende factuur	JKaB
volgende termijn	8GdM
volgt	DjK8
volgt _ de	FJa<
volgt _ een	Lh5F
volgt een	FE9h
voll	k9U&
voll berechnet	<?j6
volle	<VXG
volle _ von	D]@M
volledig	InJ,
volledig _ op	W^8>
volledig betaald	iL8B
volledig gecrediteerd	7o1:
volledig kwijtgescholden	=aBH
volledig vergo	cFA?
volledige	Zf66
volledige _ van	AgC9
volledige kwijtscheld	Ad9?
vollen	Q^E?
voller	a[<=
voller _ gutgeschrieben	;dCB
voller höhe	aX@=
voller höhe gutgeschrieben	;dCB
vollkasko	3BFd
vollständig	wb)"
vollständig _ sie	Ua<9
vollständig bezahlt	kD7:
vollständig gedeckt	Z?Q>
vollständig gutgeschrieben	3p17
volta	.>Oa
volta ci	:KQW
volte	7a=S
volume	Ea?H
voluntario :	ENDc
voluntario : #	FNCc
voluntario _ #	DNCd
voluntario _ pago	DM?d
voluntario de	AK<h
voluntario de pago	DM?d
volveremo	[7GU
volveremo _ girar	XDQ?
volveremo _ pasar	SC;_
volveremo a	[7GU
volveremo a girar	XDQ?
volveremo a pasar	SC;_
vom #	'URa
vom # aufgehoben	CaA@
vom # ausgeglichen	aCF8
vom # bis	A6WT
vom # haben	:BUZ
vom # ist	Kh>S
vom # januar	HbF:
vom # juni	NeC4
vom # mai	>T_7
vom # restbetrag	E>cA
vom # wird	ATX=
vom # über	KNaC
vom _ #	H?1m
vom _ ab	QFa7
vom _ abgezogen	i@19
vom _ aufgehoben	CaA@
vom _ ausgeglichen	aCF8
vom _ bis	A6WT
vom _ haben	:BUZ
vom _ ist	AdQK
vom _ januar	HbF:
vom _ juni	NeC4
vom _ kassiert	eD7>
vom _ mai	aQL1
vom _ nicht	?Eg5
vom _ restbetrag	E>cA
vom _ wird	ATX=
vom _ zu	@Bd?
vom _ über	KNaC
vom gehalt	d>F@
vom konto	qD8-
vom lohn	a5HM
vom none	@D9i
vom none #	@D9i
vom rundfunkbeitrag	J[V;
vom versicherten	@Cf:
vom versicherten zu	@Cf:
von # bis	HFAe
von # eur	T[9I
von # euro	T@3_
von # ¤	F[X>
von _ #	n_A-
von _ arbeitgeber	dME?
von _ bank	@?fK
von _ bis	GE=g
von _ eur	T[9I
von _ euro	T@3_
von _ fristgerechten	IHaA
von _ karte	JM^:
von _ kaution	eA0M
von _ krankenkasse	7>Be
von _ kreditkarte	PES=
von _ liegt	<IXX
von _ monaten	FI@b
von _ pension	VDa>
von _ raten	-Dq3
von _ rente	gC?9
von _ versicherung	@Kc>
von _ zahlung	IEh3
von _ zuzahlung	A^P<
von _ ¤	F[X>
von chf	cEE>
von chf #	cEE>
von den	;@TW
von der	[VS9
von der bank	?DQX
von der fristgerechten	IHaA
von der kaution	aG?B
von der krankenkasse	;AKa
von der pension	VDa>
von der rente	bGB>
von der zahlung	IEh3
von der zuzahlung	A^P<
von drei	5Gg=
von eur	=dK<
von eur #	=dK<
von ihnen	P7Ba
von ihnen liegt	<IXX
von ihnen zu	aGM=
von ihrem arbeitgeber	dME?
von ihrer	X;UD
von ihrer bank	ICj2
von ihrer kaution	ZE4U
von ihrer kreditkarte	PES=
von ihrer rente	_GH@
von meinem	CKb@
von meinem konto	CKb@
von uns	@VE]
von zwei	LL<d
voor #	67:w
voor # #	?KCb
voor # februari	VK>[
voor # januari	?J?e
voor _ #	g<,I
voor _ :	0;r1
voor _ administratie	<iJ2
voor _ belastingaangifte	=f:@
voor _ bestell	U?=]
voor _ betal	iB;G
voor _ betalen	5@j;
voor _ bezorger	DIc=
voor _ buren	Ea>M
voor _ douane	EbC>
voor _ eerst	gG@8
voor _ eigen	=^O<
voor _ factuur	i@;3
voor _ februari	VK>[
voor _ hele	=_O8
voor _ helft	9Di>
voor _ incasso	;Gj<
voor _ januari	?J?e
voor _ kwartaal	XCU6
voor _ laatste	D_F>
voor _ machtig	YM>V
voor _ met	>H]Q
voor _ nieuwe	a><R
voor _ reken	I*r4
voor _ staat	;JMZ
voor _ van	T=Z5
voor _ volledige	EaAB
voor _ werkgever	[>O=
voor _ ¤	e?:M
voor automatische	ANcE
voor automatische incasso	ANcE
voor betalen	=EUR
voor de betal	bCAI
voor de bezorger	DIc=
voor de buren	Ea>M
voor de douane	EbC>
voor de helft	9Di>
voor deze	mNE"
voor deze factuur	i@;3
voor dit	SiG%
voor dit kwartaal	XCU6
voor een	VE=W
voor eigen	2^_6
voor eigen administratie	Kc=B
voor eigen reken	2Em:
voor het	JlD;
voor het eerst	gG@8
voor het hele	=_O8
voor het volledige	EaAB
voor je	=K>e
voor maart	aFJ5
voor reken	[5Y/
voor reken van	T=Z5
voor reken werkgever	[>O=
voor te	dCM2
voor u	W5YC
voor uw	8kGC
voor uw administratie	<bQ4
voor uw belastingaangifte	=f:@
voor uw eigen	=^O<
voor uw machtig	YM>V
voor uw reken	19hN
voor voldaan	Q3g-
voor ¤	bJ>A
voor ¤ #	bJ>A
vooraankondig	lC37
vooraf	^DK9
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	6s3-
voorbeeldnota	2z1'
voordeel	8@QY
voordeel :	@EUQ
voordeel : #	BHb?
voordeel _ #	BHb?
voorgelegd	IG=b
voorheff	VIa5
voorlopige	9?eL
voorlopige aanslag	9?eL
voorrijkosten	,]+e
voorschot	,1kR
voorschotten	L8QR
voorschotten :	LEc4
voorschotten : ¤	PIW;
voorschotten _ #	:Ik5
voorschotten _ het	WEP<
voorschotten _ ¤	PIW;
voorschotten dekten	WEP<
voorschotten dekten het	WEP<
voortaan	7CjH
voortaan _ via	AMaF
voortaan gemakkelijk	AMaF
voortaan gemakkelijk via	AMaF
voortaan zelf	?Nf;
voortijdig	H;p2
vooruitbetaald	n9>3
voorwaarden	C>Ab
vor _ einzahlung	N@g1
vor _ wird	VEc4
vor _ überweisen	MNa?
vor bitte	MNa?
vor bitte überweisen	MNa?
vor gast	cEI:
vor ort	N=6d
vor zahlschein	d>>C
vorau	a@QD
vorau zu	6BVU
vorauszahlung	<=Pa
vorauszahlungen	92dL
vorauszahlungen #	FJBa
vorauszahlungen :	OEZ>
vorbei	AGaG
vorder	GbR9
vorder _ komen	EZ;X
vorder ingetrokken	?g9;
vorder is	cQB8
vorgang	;a6X
vorgelegt	@7i9
vorgelegten	aF@H
vorher	>@Gb
vorheriger	6:k9
vorheriger _ zero	6:k9
vorheriger saldo	>FcF
vorheriger saldo zero	>FcF
vorig	#2lO
vorig _ :	9>n2
vorig _ ¤	/6s@
vorig jaar	3:aQ
vorig jaar :	9>n2
vorig saldo	/6s@
vorig saldo ¤	/6s@
vorige	"&~S
vorige _ :	;Fk9
vorige _ is	7Im7
vorige _ ontvangen	:NNa
vorige _ u	G4l6
vorige _ ¤	:Fi;
vorige factuur	"ExP
vorige factuur is	7Im7
vorige maand	9HPe
vorige nota	>Gj9
vorige rechnung	#IyD
vorige reken	7;Q_
vorjahr	V4[A
vorjahr _ ¤	0Ao9
vorjahr zero	0Ao9
vorjahr zero ¤	0Ao9
vorkasse	}<;"
vorlage	>cC<
vorlegen	DDi6
vorlesungsbeginn	?D^J
vorliegende	L^H?
vormonat	"(xC
vorschreibung	DZ6R
vorschus	=:[S
vorstand	:S@]
vorstand hat	CbB<
vos	ENaF
vos _ !	HH?a
vos _ couvrent	jB=3
vos _ de	bEE@
vos _ factur	@KaJ
vos _ ne	8YY7
vos _ seront	FHAb
vos _ sont	a@GI
vos _ à	>Dd@
vos acompt	[4WB
vos archiv	Dd@?
vos coordonné	BFe<
vos cotisation	fB8A
vos document	E=aF
vos donné	7B;j
vos dossier	Ea=D
vos dossier ne	H_@K
vos droit	U>FS
vos frai	YC^8
vos frai de	aEBC
vos mensualité	ULZ=
vos paiement	aIG<
vos papier	JB4h
vos prochain factur	@KaJ
vos soin	1<ZX
vos taxe	=Kh<
vos trajet	NIa3
votre	^?TG
votre _ #	@@^M
votre _ :	K=J[
votre _ ;	>LG^
votre _ a	cGFF
votre _ annuelle	7HaQ
votre _ au	4bb/
votre _ avant	aHN=
votre _ bancaire	^HO9
votre _ chèque	jHM0
votre _ datant	DWZ:
votre _ directement	aNBH
votre _ du	Y@^;
votre _ enregistrée	eH@@
votre _ est	hJ6J
votre _ facture	-@rB
votre _ fibre	LNaA
votre _ hypothécaire	aHN0
votre _ maladie	aH@I
votre _ merci	cJA<
votre _ n'est	8>bM
votre _ ne	=<y&
votre _ nous	lKC3
votre _ part	DG<a
votre _ permanent	b@JD
votre _ perçu	bDDF
votre _ prend	4GlA
votre _ protection	]JJ?
votre _ préautorisé	EIa@
votre _ précédente	;KQ[
votre _ qui	dKC<
votre _ règle	eN>B
votre _ sans	aIZ0
votre _ sera	T>ZB
votre _ sur	?^6a
votre _ votre	HLbA
votre _ vous	=<Je
votre _ zero	yH(5
votre _ à	HFk1
votre _ étant	UY9;
votre abonnement	<A_R
votre aide	AdH7
votre amende	YK[9
votre apl	PH[<
votre apl est	PH[<
votre assurance	>A]V
votre assurance nous	RKZ=
votre assureur	aDEE
votre assureur protection	]JJ?
votre avoir	d9J5
votre avoir #	NEZ;
votre banque	I@cB
votre banque a	LM<]
votre banque le	:HEb
votre banque nous	b>O1
votre bien	?FUY
votre bon	[>a8
votre caisse maladie	aH@I
votre carte	S8Z@
votre carte bancaire	XHS9
votre carte de	9?k?
votre carte enregistrée	eH@@
votre carte le	aNGB
votre carte n'est	MMb@
votre charge	C?]O
votre charge #	3No8
votre charge :	VI]5
votre charge zero	nL46
votre chèque	R?YB
votre chèque de	UHZ8
votre coli	6>p=
votre commande	?bY7
votre compte	h>U-
votre compte :	fI4T
votre compte est	f7N,
votre compte le	kK;A
votre compte n'est	=@j4
votre compte par	aM@G
votre compte à	MH^;
votre compte étant	UY9;
votre compteur	?CQY
votre confiance	N=GZ
votre conseiller	CG:d
votre consommation	;f9V
votre contestation	>Z^4
votre contestation est	BYX;
votre contrat	9JPa
votre contrat de	9JVb
votre cotisation	7BeQ
votre créancier hypothécaire	aHN0
votre crédit	b@N8
votre crédit de	cC??
votre demande	18dN
votre demande de	;?aQ
votre dernière	/ApF
votre dernière facture	/ApF
votre dette	T[J=
votre dette est	iC7:
votre domiciliation	aI^%
votre dossier	W8aA
votre démission	DWZ:
votre démission datant	DWZ:
votre dépôt	V@RH
votre dépôt de	V@RH
votre employeur	j<J(
votre employeur ne	BEaB
votre employeur vous	>MdI
votre entreprise	QE[=
votre facture	K1:e
votre facture de	CL=d
votre facture précédente	;KQ[
votre fils	jF5?
votre impayé	EKAa
votre impayé est	EKAa
votre impôt	XD@T
votre ligne	>I>e
votre mandat	fC<H
votre mensualisation	=Ns+
votre mutualité	@Lg7
votre mutuelle a	VHU1
votre mutuelle nous	aLDB
votre mutuelle vous	?IRU
votre numéro	=B9h
votre numéro de	EE>b
votre paiement	Z:9_
votre paiement en	cNA8
votre paiement préautorisé	EIa@
votre part	[9@U
votre part votre	HLbA
votre pension	e=S(
votre prochain	XIZ:
votre prélèvement	^HS.
votre prélèvement du	HMb<
votre relevé	?>7h
votre relevé de	C?7f
votre règlement	;:gM
votre règlement de	KM[=
votre règlement du	9MM^
votre référence	>LZV
votre régularisation	ZH7X
votre résiliation	FLc?
votre troisième	XKU@
votre troisième chèque	XKU@
votre trop	bDDF
votre trop perçu	bDDF
votre versement	XE[5
votre virement	bBFM
votre virement permanent	aGQ8
voté	@IXW
voucher	b-WB
voucher #	6B5r
voucher _ #	aFT9
voucher _ the	YGa:
voucher sport	PCe2
vous	?[TN
vous _ annulé	NMa<
vous _ au	FMaH
vous _ compté	g6AN
vous _ d'un	=[EY
vous _ du	?BEc
vous _ décommandé	J@f9
vous _ déjà	H;RW
vous _ désormai	@GcA
vous _ en	KHGf
vous _ enregistrée	P>YA
vous _ et	GAd>
vous _ jusqu'au	AJAd
vous _ la	:PIY
vous _ le	A:M^
vous _ les	A@h<
vous _ me	8fX9
vous _ mensualisé	iE=?
vous _ nous	^O7D
vous _ par	a@M6
vous _ pas	4WTQ
vous _ payer	:M_O
vous _ payé	@;TU
vous _ plus	AdF>
vous _ pour	cHF:
vous _ prélevé	cL=L
vous _ remboursé	JFc=
vous _ remi	<aII
vous _ remise	=TRP
vous _ rien	bQG-
vous _ réclamé	8fBN
vous _ résilier	MLe9
vous _ sous	C[?X
vous _ sur	<J]U
vous _ un	9D8k
vous _ une	X?LQ
vous _ vie	BFf>
vous _ votre	QfV4
vous _ à	W@NL
vous _ été	?m;1
vous a	;WGZ
vous adressera	HCaD
vous annulé	LBe>
vous appartient	KId=
vous appartient de	KId=
vous autorisez	EKf<
vous avez déjà	Y=RB
vous avez enregistrée	P>YA
vous avez une	_GL;
vous bénéficiez	>Xa@
vous compte	>gC8
vous compte rien	>gC8
vous devez	6=cJ
vous devez payer	KNb=
vous dispense	EaJ8
vous dispense pas	KEh9
vous disposez	@FWR
vous est	^NC<
vous et	:>f@
vous gardez	[Mg4
vous incombe	@?j6
vous la	@DdG
vous la vie	BFf>
vous même	4BYV
vous n'avez	[T:O
vous n'avez pas	6]=a
vous n'avez plus	CaDE
vous n'avez rien	fAJ3
vous n'êtes	@Jl0
vous n'êtes pas	@Ao0
vous ne	Ta(M
vous ne nous	_O<9
vous non	JAi5
vous non décommandé	J@f9
vous nous	J@XO
vous occupez	aEDC
vous occupez de	aEDC
vous ont	Df>7
vous ont été	Df>7
vous parviendra	BZ>[
vous parviendra sous	C[?X
vous payez par	fG?5
vous pouvez	=YSN
vous pouvez la	I]>T
vous pouvez payer	;NWZ
vous pouvez résilier	MLe9
vous pouvez à	EIe=
vous prion	=WJR
vous prion de	=WJR
vous rembourse	?HMZ
vous remboursera	/Jx5
vous remboursera ensuite	HNb=
vous remboursera sur	>McI
vous remboursera une	FLaE
vous rembourseron	@Ff:
vous reste	FLg;
vous reste #	IKc=
vous revient	@NbD
vous réglez	@JYQ
vous réglez la	@KYP
vous rétracter	JJd;
vous sera	3K]M
vous sera adressé	:IOW
vous sera adressée	6V_E
vous sera facturé	IXW@
vous sont	8dH@
vous trouverez	@EEa
vous êtes	jAT"
vous êtes mensualisé	iE=?
vous êtes prélevé	cL=L
vr	RI]>
vr #	RI]>
vr # #	DJa@
vr _ #	DJa@
vraag	8DaK
vraag _ aan	EJk3
vraag de	@Il1
vraagt	7AXW
vragen	8[5[
vragen _ de	IKAa
vragen _ ¤	AJIa
vragen over	EH>d
vriendelijke	9A>g
vrijdag	P;5a
vrijdag #	@A?g
vrijgesteld	0lC=
vrijgesteld _ btw	H7De
vrijgesteld _ contributie	Ea?@
vrijgesteld van	1nF8
vrijgesteld van btw	H7De
vrijgesteld van contributie	Ea?@
vrijstell	=Ag>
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
vul de	GN_@
vuoi	TE@]
vve	<OSW
vve #	Q6g9
vve # a	Q6g9
vve _ a	Q6g9
vve de	F_?H
vvg	DF?b
vystavení	DGEa
válida	CbG8
válido	Ta<C
válido _ el	]Q:?
válido para	dO5<
válido para el	]Q:?
véhicule	8?^S
vía	h?2K
vía nómina	hE;6
vóór	3RMa
vóór #	4VL[
vóór # #	@F:k
vóór # januari	9AFc
vóór # juni	=DOZ
vóór # maart	4B[M
vóór # oktober	LLg9
vóór _ #	NE:b
vóór _ datum	BHaA
vóór _ januari	9AFc
vóór _ juni	=DOZ
vóór _ maart	4B[M
vóór _ oktober	LLg9
vóór die	BHaE
vóór die datum	BHaA
w	MQ*Z
w #	A?Fb
w _ ¤	<dD>
w v	FdD:
w v ¤	FdD:
waarborg	I:?a
waarborg _ u	aI=Q
waarborgsom	a/W0
waarborgsom _ u	7Gm;
waarde	>n/<
waarde op	ACGa
waardepeildatum	?CAc
wacht	0:aP
wage	a6PI
wage _ #	dMJ=
wagen	=E@f
wait	>A;h
waiv	'~B"
waiv _ a	CUX?
waiv _ fee	7fM8
waiv _ late	IRa?
waiv _ subscription	@d?;
waiv _ the	HaN>
waiv _ you	]9TH
waiv as	CUX?
waiv as a	CUX?
waiv the	DXY=
waiv the late	IRa?
waiv this	Ea>C
waiv this fee	Ea>C
waiv your	@d?;
waiv your subscription	@d?;
waive	=2r-
waive _ subscription	E:g;
waiver	A?aG
waiver _ #	DF?c
walk	EBFa
want	:E9q
war	1RE^
war _ möglich	HIc8
war _ nicht	HKa;
war leider	HKa;
war leider nicht	HKa;
war nicht	A=]Q
war nicht möglich	HIc8
ware	F?OW
waren	>?ZM
warm	DE@d
warme	^6K@
warme maaltijden	a8L8
warn	;<0l
warn :	GE7i
warrant	CB4k
warranty	PgI1
warranty purpos	DAaD
wartet	<Bd@
wartung	T>1a
was	:P]Q
was #	FI>c
was _ #	G>M[
was _ and	EhD.
was _ at	V?a8
was _ back	[JP>
was _ before	Fg?9
was _ by	N@YL
was _ de	Fc@;
was _ done	CdF<
was _ down	E<YK
was _ for	8Jj<
was _ in	C_:T
was _ nsf	GIi4
was _ on	M:QU
was _ outstand	=Cf9
was _ when	_LM;
was _ ¤	hJ:=
was a	B<Bb
was approv	GaBA
was charg	jK;6
was charg ¤	jK;6
was declin	0Bt3
was declin for	BLd>
was declin so	EMf9
was due	>I9o
was due #	@J<j
was ist	DLh7
was never	@j>=
was not	<9n:
was noth	:?bL
was noth outstand	=Cf9
was paid	^3>S
was paid on	c<J>
was read	ICEa
was refund	e==H
was refund to	e==H
was refus	,AoM
was return	@Ig?
was return nsf	GIi4
was sent	Je9A
was settl	PM]>
was too	DGj6
was turn	E<YK
was turn down	E<YK
was voor	Fc@;
was voor de	Fc@;
was wrong	M@_L
was ¤	N@TO
was ¤ #	N@TO
wash	?EGc
wasser	6;Rb
wasser _ #	EHIa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	FI?a
waste	7;8r
wastewater	?BAd
wat	7CIb
water	85Ko
water #	AKFd
water _ #	GJCa
water _ is	7MgO
water bill	>FN[
water sewerage	7MiE
waterschap	<::k
waterschapsbelast	A6Jf
watersysteem	>>Bh
watersysteemheff	BB>g
watersysteemheff ingezetenen	FDGa
wattle	@EBc
way _ pay	CMg:
way to	CLg<
way to pay	CMg:
ways	;AFa
ways _ pay	<BI]
ways to	<BI]
ways to pay	<BI]
wc	XHR?
wc #	XHR?
wc # #	XHR?
wc _ #	XHR?
we _ #	a?KD
we _ accept	>aGI
we _ af	SF[<
we _ ask	HD@e
we _ be	>gH5
we _ bedrag	MF@a
we _ bill	ZAd.
we _ cancel	GJ<c
we _ cancell	>^Z9
we _ card	<Cg9
we _ charg	^L?L
we _ credit	CaAE
we _ de	UAf,
we _ debit	aML@
we _ decid	ET[=
we _ dit	PC@V
we _ have	AE8k
we _ het	U;QL
we _ hold	[L]=
we _ in	W;W@
we _ it	=GSa
we _ januari	ZIO:
we _ je	aAI@
we _ longer	C[c/
we _ maand	aL?J
we _ no	9RWH
we _ not	19gP
we _ noth	BaCH
we _ op	bD3Q
we _ opnieuw	ZHT:
we _ pass	KMd:
we _ paying	^GK<
we _ present	eMI<
we _ quitte	cW:.
we _ refund	bDM>
we _ send	;Z=T
we _ the	JI.f
we _ this	Ua3O
we _ to	9AU_
we _ unable	>Me>
we _ waiv	@dC<
we _ you	?aKM
we _ your	;OXR
we _ ¤	kE;>
we accept	<I5j
we agre	;JIg
we are	KE5j
we are paying	^GK<
we ask	@G:h
we ask for	FJDa
we bill	McL1
we bill you	Bf>:
we bill your	?Cf?
we can't	@CKa
we cannot	87k6
we charg	WMb7
we charge	DKHa
we collect	uH8/
we collect ¤	cN@B
we could	7Im>
we could not	7In=
we couldn't	9CRZ
we couldn't charge	=HRT
we de	E[a9
we did	YG@U
we do not	FHbB
we don't	=?QZ
we eerst	?H^G
we elke	cNK>
we elke maand	cNK>
we geschrapt	@>e=
we geschrapt de	@>e=
we give	E@aM
we had	CG>b
we have	^a@=
we have bill	aEAC
we have cancell	>^Z9
we have credit	CaAE
we have decid	ET[=
we have had	ZIS=
we have on	aHT<
we have refund	cEAF
we have to	FFDd
we have waiv	@dC<
we have your	aT<B
we het	cF:N
we hold	QBi0
we hold for	ZMW>
we houden	cGF=
we keep for	YKR?
we may	KJ=b
we mee	bHB@
we mee in	bHB@
we need	9H>i
we niet	:>@d
we no	C[c/
we no longer	C[c/
we ontvangen	COd=
we op	lDG5
we op #	qF:1
we paid	=J=e
we proberen	@EPW
we proberen het	@EPW
we ran	YLW;
we receiv	-F5s
we receiv your	5K:k
we schrijven	a@5H
we schrijven de	eGB;
we schrijven het	cG?C
we send	ZL;[
we shall	hE;@
we staan	cW:.
we staan quitte	cW:.
we still	FH@a
we take	GAbB
we took	aO9R
we tried	/DaP
we tried to	3G[W
we tried your	EIc=
we u	<c<H
we used	[LO8
we used ¤	[LO8
we vanaf	AMb@
we were	>LeA
we were unable	>Me>
we will accept	FL@h
we will collect	UL]5
we will not	@;XU
we will send	@]CL
we will take	gOF;
we withdrew	:Z[;
we'd	CH@h
we'll	t75D
we'll _ the	]<BO
we'll _ this	iL<?
we'll _ to	DJCb
we'll _ you	AGf@
we'll _ your	XK7T
we'll _ ¤	wK;,
we'll ask	aMAA
we'll bill	aMDB
we'll charge	rI40
we'll charge the	aL:H
we'll collect	aMT:
we'll collect the	ROcA
we'll collect this	aNG@
we'll debit	mK72
we'll give	EMaC
we'll give you	FMc>
we'll have	ALFd
we'll have to	EMFa
we'll take	pC<7
we'll take the	aKM;
we'll take this	cN>K
we'll take ¤	oL@3
we're	G94k
we're _ for	CHIa
we've	CS7c
we've _ your	@D?c
we've written	Ei:9
we've written off	KaH>
wear	D@<h
weather	<BCi
website	8?P^
webspace	AA>d
wechsel	AIg7
wechseln	??]J
wed	@B>h
wed #	DK@b
wedd	8;?k
wederpartij	MGZ=
week _ #	RH@V
week _ it	aL@J
week by	aLBC
week ¤	?MKc
week ¤ #	?MKc
weer	L+i<
weer _ bent	7Hh:
weer _ je	TK9Z
weer _ uw	cI>A
weer automatisch	7LdG
weer open	?4j;
weer van	hH9?
weer van uw	cI>A
weer zoal	9E^I
weg	;lC>
weg _ bank	GKb>
weg en	E=aC
weg zur	GKb>
weg zur bank	GKb>
wegen	"gX9
wegen _ beiträge	KAaB
wegen _ betal	J;fH
wegen betalingsachterstand	H>e<
wegen dubbele	Fl61
wegen niet	J;fH
wegen niet betal	J;fH
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	H;p2
wegen widerspruch	F=e<
wegen zahlungsrückstand	HCc<
wegen zahlungsverzug	E@>b
wegenbelast	BeP7
weggooien	DgJ0
wegwerfen	AkB/
weil	T?@a
weist	8aVH
weiter	a@MF
weiter _ #	aMEB
weiter zu	YJZ7
weitere	6:Ci
weitere aufforderung	BE?c
weiterer	IOaD
weiterhin	70i@
weiterhin offen	>:fC
weiß	=CAd
weken	EC?e
weken na	LK@a
wel	E0[S
wel !	lN38
welcome	8=:i
welfare	l8=;
welfare aziendale	XC^0
well	e04B
well done	j7?6
wenig	?GDa
weniger	2Br0
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	4;aS
wenn _ am	KOb>
wenn das	@JTU
wenn der	=DTS
wenn die	=Gq3
wenn sie	=<Fc
wenn sie am	KOb>
went	YZK?
went _ so	aZ>6
went out	=XB[
went through	lI97
went through on	bMAB
went up	BNc<
wer	28N^
wer den	;Im3
werd	5DJf
werd _ door	INj:
werd _ gelieve	JMm0
werd geweigerd	HNk8
werd geweigerd door	INj:
werd stopgezet	@GEa
werd stopgezet gelieve	KNl2
werden	D2cL
werden _ #	eK6E
werden _ ihrem	fM:E
werden bitte	JBi4
werden die	?LN^
werden nach	CDb@
werden nicht	=LOa
werden nur	@D_B
werden von	eHF8
werden von ihrem	fM:E
were	I;VX
were _ on	;KHh
were _ to	=KdE
were unable	>Me>
were unable to	>Me>
werfen	Ef<;
werfen _ diese	Fc>?
werfen sie	Ef<;
werfen sie diese	Fc>?
werk	>HZQ
werkbon	A@]P
werkdag	[H=V
werkdagen	??N_
werkgever	~,J"
werkgever _ de	RKU?
werkgever _ deze	eJ;G
werkgever _ dit	dI>D
werkgever betaalt	a9N*
werkgever betaalt deze	dJ<G
werkgever houdt	aN>J
werkgever is	9Hh:
werkgever vergoedt	<JdA
werkstatt	C?OZ
wert	,s81
wert der	6jE+
wessl	WHS@
west	B@Db
western	BDCa
wet	6@=l
weten	CDFa
wettelijk	>=>e
wettelijke	AB)w
wettelijke _ verschuldigd	LK9f
wettelijke rente	CG2m
wexcombe	@DAd
wh	A=@e
what _ do	@EaC
what _ have	HHaF
what _ owe	aBDL
what is	AGaF
what to	@EaC
what to do	@EaC
what you	CBCc
what you have	HHaF
what's	CH=b
whatever	EEAa
whatsapp	;@9g
when _ book	aJY9
when _ collect	[L]8
when i	BMHa
when the	UW:O
when you	Q;TM
when you book	]JY9
when your	AJbC
whenever	HLAa
whenever you	HLAa
where	6:S_
where _ appli	JJaA
where a	HIa>
whether	HL?c
which	M2^Q
which _ the	aFBS
which _ ¤	:KcG
which leav	9L_K
which leav ¤	;LdD
which pays	gH<?
which we	>AXS
which you	@EaG
whitcomb	CDBb
whitlock	DCBa
who	C@Ja
who _ by	HLc?
who _ pay	VM>Z
who pay	GLf:
who pay by	HLc?
whole	aLBJ
whole _ this	[VE>
whole bill	hI;6
whole of	WSQ?
whole of this	[VE>
wholesale	CAFc
whose	9GWV
whose fees	IOb=
why	AJcD
why _ pay	AJcD
why not	AJcD
why not pay	AJcD
widerruf	3qF+
widerruf _ nach	KEg6
widerruf ist	I^K7
widerrufen	:IdA
widerrufen _ #	;;[M
widerrufen _ überweisen	LGi<
widerrufen am	;;[M
widerrufen am #	;;[M
widerrufen bitte	GBd=
widerrufen bitte überweisen	LGi<
widersprochen	<Ij7
widerspruch	68_R
widerspruch _ die	B=j4
widerspruch _ nicht	C9OX
widerspruch gegen	HBp)
wie	k08S
wie _ ab	NJY?
wie _ heeft	>8cE
wie _ jahr	cI<C
wie _ per	eGG8
wie _ von	kM>8
wie besprochen	fB7F
wie gewohnt	gHM0
wie gewohnt von	hM@:
wie immer	kF7B
wie jede	cI<C
wie jede jahr	cI<C
wieder	>0]T
wieder _ gewohnt	<LdA
wieder offen	AAg@
wieder wie	<LdA
wieder wie gewohnt	<LdA
wien	9@Eg
wien _ #	CKLa
wiesner	A>Ee
wij _ af	Ue23
wij _ bedrag	>LYU
wij _ betal	?DUU
wij _ de	a9GI
wij _ deze	FX[6
wij _ dit	aX3E
wij _ geen	25q.
wij _ het	bADF
wij _ rente	HL7e
wij _ tien	eH;A
wij _ u	9MUS
wij _ uw	_;KA
wij _ van	Y<>a
wij _ zelf	h<?8
wij _ ¤	aHG;
wij af	GLa>
wij de	8?YX
wij declareren	f@C5
wij declareren deze	]JM?
wij een	H@XO
wij gaan	=H@d
wij geen	DCaG
wij geven	7@e>
wij hebben de	=HM^
wij hebben uw	[HP0
wij het	?C]P
wij het bedrag	?MYT
wij in	aa;0
wij in tien	eH;A
wij incasseren	g=N0
wij incasseren deze	=Fe>
wij incasseren het	bDC@
wij innen	m<85
wij konden	>Ig>
wij konden dit	DLaF
wij kunnen	?AL[
wij ontvangen	=IPb
wij op	BFaS
wij op #	9KJf
wij op de	UIe/
wij regelen	cL?=
wij schelden	FUV9
wij schelden u	FUV9
wij schrijven	qF;1
wij schrijven dit	tH;5
wij u	>DLZ
wij uw	FIBb
wij verzoeken	@D[O
wij verzoeken u	@D[O
wij vragen	Bh8?
wij wettelijke	HL7e
wij wettelijke rente	HL7e
wij zien	5a]1
wij zien af	<f<:
wij zijn	=><f
wijzigen	EE:c
wil	DLAa
wil _ deze	NOa@
wil je deze	NOa@
will	aECQ
will _ at	CNFb
will _ be	=DOZ
will _ charg	xKG,
will _ clos	>Gf>
will _ collect	_JZ/
will _ credit	@Lc>
will _ debit	tI:4
will _ deduct	kM1B
will _ draft	gHD;
will _ in	?P<^
will _ it	jE7C
will _ off	4KBn
will _ out	aLFA
will _ put	LLAa
will _ sent	6<Lc
will _ this	kJ>?
will _ us	fK>=
will _ waiv	DDb@
will _ with	FMbA
will _ withdrawn	eL==
will _ you	6?UY
will _ your	aHV<
will _ ¤	rJ57
will accept	FL@h
will be charg	xKG,
will be clos	>Gf>
will be collect	_JZ/
will be credit	@Lc>
will be debit	tI:4
will be deduct	kM1B
will be draft	gHD;
will be put	LLAa
will be sent	6<Lc
will be waiv	DDb@
will be withdrawn	eL==
will begin	GMaB
will charge	bNC?
will charge ¤	bNC?
will collect	XK[5
will collect on	?O_O
will collect ¤	lL?8
will deduct	aOBA
will follow	Db4Q
will get	IKaB
will have	@HJa
will leave	hJ@;
will leave your	hJ@;
will not	3:^Z
will pay	oI*T
will pay this	gL4T
will pay us	bMB>
will refund	=G^H
will refund you	=HZM
will send	Ma>J
will take ¤	gOF;
wilt _ het	MO@_
wilt u het	MO@_
wim	<<Ag
win	DHEa
win a	DHEa
wind	GFEc
window	F=0m
windscreen	_A@N
winkel	a2UE
winkel is	A?Bb
winter	538t
winterthur	9==l
wir #	57T^
wir # ¤	:=[U
wir _ #	V8IQ
wir _ :	8B_R
wir _ ;	bIT1
wir _ alle	IIi7
wir _ am	x@2(
wir _ auf	;REW
wir _ betrag	NI^6
wir _ dann	CE@a
wir _ dem	_ZF0
wir _ den	dN?I
wir _ die	RQ^/
wir _ diesen	KO_@
wir _ direkt	SIX8
wir _ eine	cH;I
wir _ erhalten	>Mf:
wir _ erlassen	B]N8
wir _ erst	TNaB
wir _ es	W<;_
wir _ für	@AaM
wir _ geld	FMBa
wir _ gewohnt	aM@I
wir _ ihn	aF=G
wir _ ihnen	<XMO
wir _ ihrer	oE64
wir _ leider	G@]H
wir _ mit	gF8N
wir _ nicht	20aL
wir _ nächsten	NJ]?
wir _ rechnung	YGW>
wir _ sie	BD:i
wir _ taken	dGC<
wir _ um	FK:d
wir _ und	EY?W
wir _ uns	T@PL
wir _ verpflichtet	GD>b
wir _ wie	HK_>
wir _ zurück	Fb>@
wir _ ¤	V=RL
wir ab ;	MPb=
wir ab diesen	LOc@
wir am	aBLB
wir auf	;P[F
wir ausgebucht	@cA;
wir bekommen	f=A;
wir belasten	fFA;
wir belasten ihre	aJEA
wir bereit	9@_Q
wir bis	JL@_
wir bitten	:HM[
wir bitten um	IL=b
wir buchen	fBQ;
wir buchen den	jIB9
wir buchen nicht	=EVN
wir danken	>@VU
wir danken für	@AaM
wir dankend	>Mf:
wir dankend erhalten	>Mf:
wir das	aD?R
wir das geld	FMBa
wir den beitrag	UF^;
wir den betrag	NI^6
wir die nächsten	NJ]?
wir dir	F?WR
wir direkt	eH;?
wir erhalten	CHl/
wir erlauben	QG@V
wir erlauben uns	QG@V
wir ersuchen	AKBa
wir fordern	KGAa
wir fordern sie	KGAa
wir freuen	aI@D
wir freuen uns	aI@D
wir haben	XT@T
wir haben die	aQ=>
wir hiermit	Fb>@
wir hiermit zurück	Fb>@
wir ihnen alle	IIi7
wir ihnen erlassen	B]N8
wir ihrem	j;B4
wir ihrer	aDAA
wir in	WIa=
wir konnten	8Cm2
wir können	I7ZX
wir leider	N<]M
wir mit	fY@-
wir mit dem	_ZG/
wir nicht	/^JX
wir nur	BDf;
wir rechnen	gJ>>
wir rechnen direkt	eK:B
wir setzen	ABDd
wir sind	WB?Y
wir uns	^D:R
wir uns am	aNG?
wir verzichten	AaN2
wir verzichten auf	AaN2
wir von	Z:SC
wir von der	@BaO
wir von ihrer	hH<9
wir wie	hK;:
wir wie gewohnt	aM@I
wir wieder	<LdA
wir wieder wie	<LdA
wir ziehen	Z:g.
wir ziehen den	^GO?
wir ziehen die	[HS>
wir zum	aLG@
wir zur	dA>A
wir zurück	:k69
wird	aMGD
wird _ #	k@7H
wird _ abgebucht	A4f3
wird _ am	fK@>
wird _ betrag	BKf=
wird _ dem	aD3M
wird _ den	[G>P
wird _ der	N=NP
wird _ die	Kb=P
wird _ eine	Ha?H
wird _ einziehungsauftrag	aHE@
wird _ erhoben	;a5Y
wird _ forderung	=?cI
wird _ fälligkeitstag	aMFE
wird _ gewohnt	cJBA
wird _ ihrem	qA3=
wird _ ihrer	iC;?
wird _ mehr	CQg6
wird _ mit	DAd=
wird _ nicht	F8g=
wird _ rechnung	UX8[
wird _ sobald	@>j2
wird _ und	K;_J
wird _ vertrag	C=aC
wird _ von	a=5V
wird _ zum	?>eA
wird abgebucht	z=3,
wird am	nE?7
wird am #	mDA8
wird auf	;]7b
wird aufgehoben	<mJ%
wird aufgehoben eine	Ha?H
wird automatisch	cJ>@
wird das	;DS[
wird der	9:fM
wird der betrag	BKf=
wird der vertrag	C=aC
wird die	20Nd
wird die forderung	=?cI
wird diese	aNAK
wird diese rechnung	aNAK
wird eingezogen	aK;H
wird erst	E?m0
wird hiermit	CN^<
wird ihnen	<eG<
wird ihrer	aGCH
wird in	[]F3
wird mit	n>=;
wird mit dem	lF57
wird mit ihrem	hG:C
wird mit ihrer	aG@J
wird mittel	aHC@
wird mittel einziehungsauftrag	aHE@
wird nicht	+aaJ
wird nicht erhoben	Ah>5
wird nicht mehr	CQg6
wird nicht mit	=Ag?
wird verzichtet	Be=;
wird vom	bG@=
wird von	f=2S
wird von der	ZB8X
wird von ihrem	hC=B
wird von ihrer	^IJ@
wird wie	eJ@@
wird wie gewohnt	cJBA
wird zum	hI??
wirksam	=^NG
wirkung	<<^L
wisselgeld	S?c8
with	O?K]
with _ and	=GcH
with _ bank	DNf:
with _ by	VJ>Y
with _ card	=IK]
with _ cash	nL:0
with _ cheque	XK[<
with _ direct	cKAL
with _ for	LLc6
with _ has	?IL]
with _ interest	LKe;
with _ is	9FYW
with _ may	KNg;
with _ next	:AbH
with _ of	DMJa
with _ on	2DTb
with _ pay	hMJ8
with _ rest	?Ml0
with _ thank	G]>Q
with _ the	TEV<
with _ ¤	aL<D
with a	YG8W
with it	EKCa
with no interest	LKe;
with our	G]>Q
with our thank	G]>Q
with thank	^>c/
with thank #	^J?E
with thank :	aMT5
with thank cash	nL:0
with thank the	TEW:
with thank ¤	_M>D
with us	a>HQ
with us direct	eLB:
with us has	?IL]
with us is	:F^Q
with your bank	DNf:
with your check	FGaB
with your next	<C_I
with ¤	?NHd
with ¤ #	?NHd
withdraw	:LXV
withdraw from	JNb?
withdraw from your	JNb?
withdrawal	XRO>
withdrawal #	ZCY9
withdrawal # #	ZCY9
withdrawal _ #	ZCY9
withdrawn	>~4"
withdrawn _ #	]L>K
withdrawn _ your	K_B>
withdrawn and	Eg9@
withdrew	:Z[;
withheld	U9CS
withheld from	^=NC
within _ days	ANbD
within _ week	KK@]
within five	IGi5
without	K7/r
without _ :	LEc>
without _ notice	aHEF
without a	CE<d
without further	^E?N
without further notice	aHFF
wk #	@aY;
wlz	_L@G
wochen	9>Hc
wochen _ und	GNaB
wochen ab	KM@_
wochen vor	FIb?
woensdag	X@;Z
wohnbau	<?Cf
wohnfläche	=??f
wohnung	?Q3j
wohnung #	@ABg
wohnung _ #	B?@d
wollen	GE=c
wolter	;==k
won't	6a;[
won't _ charg	KcA<
won't _ you	LW^;
won't be	@a8U
won't be charg	KcA<
woning	76Ig
woningcorporatie	aLQ9
woningcorporatie betaalt	aLQ9
wood	@:Bi
woonsticht	@@Ad
worden	5EeI
worden _ aan	HG?a
worden gemeld	LH=c
worden ingehouden	=FTT
worden ingehouden op	=GSU
worden niet	GRW:
worden u	EAg;
worden verrekend	FKe:
worden voldaan	3BkA
worden voorgelegd	IG=b
wordt	g3]0
wordt _ #	NJ;a
wordt _ automatisch	=Gg<
wordt _ bedrag	ANe;
wordt _ berekend	FEa?
wordt _ bij	=H^I
wordt _ de	gL8A
wordt _ door	aLCC
wordt _ in	cG5U
wordt _ jaar	dD=E
wordt _ met	U?X@
wordt _ niet	VIO@
wordt _ op	gDH8
wordt _ uw	hJ6A
wordt _ van	T:a;
wordt _ vijf	aM@H
wordt afgeschreven	oB77
wordt automatisch	gK;G
wordt automatisch afgeschreven	aL@L
wordt belast	bF=@
wordt de	QK?]
wordt dit	O;PW
wordt door	aJ?@
wordt gewoon	FEa?
wordt gewoon berekend	FEa?
wordt geïncasseerd	kI;?
wordt geïnd	dG<>
wordt het	9KWZ
wordt het bedrag	ANe;
wordt in	fK8G
wordt in vijf	aM@H
wordt ingehouden	bJ8M
wordt ingehouden op	fK=B
wordt maandelijk	fC9<
wordt niet	)=~6
wordt niet automatisch	=Gg<
wordt op	SL=Y
wordt op de	cN@C
wordt rond	aMBA
wordt uw	@Dm/
wordt van	aN?L
wordt van uw	aN?L
wordt verrekend	FDa>
work	2S7m
work _ #	?GId
work out	CC8j
worker	V?V=
worker compensation	XHR?
worth	?_?H
would	7BAn
woz	889o
woz _ op	ACGa
woz waarde	;:=k
woz waarde op	ACGa
wrist	BBCd
writ	@?De
write	=*mB
write _ account	EKaC
write the	GN:e
write to	FE>f
write your account	LLk4
written	=~"%
written _ #	;hD8
written _ by	CcB?
written _ the	DeE:
written _ this	GaB>
written off	?~%%
written off by	CcB?
written off the	DeE:
written off this	GaB>
wrong	;YMO
wrong _ on	GUZ>
wrong and	KVW=
wrong vat	OFb@
wt	DM^@
wt #	DM^@
wunsch	6@x%
wurde	I_S=
wurde _ #	?/aQ
wurde _ am	@;XS
wurde _ beglichen	fD=G
wurde _ der	XQ[,
wurde _ die	<dP8
wurde _ es	7fS7
wurde _ ihrer	DCf;
wurde _ rechnung	?UaA
wurde _ und	Ca>Z
wurde abgelehnt	@DXM
wurde abgewiesen	A;d?
wurde am	=2_M
wurde am #	=2_M
wurde bei	jB8C
wurde bei der	jB8C
wurde belastet	bB:B
wurde bereit	gE9G
wurde die	>KRX
wurde durch	Dd=G
wurde durch die	Eb>H
wurde eingestellt	>m59
wurde ihnen	2_QG
wurde ihnen am	@;XS
wurde ihrer	c@>D
wurde irrtümlich	CcC:
wurde mit	kZ-9
wurde mit der	aB@J
wurde nicht	F8gF
wurde storniert	3dEF
wurde verrechnet	@Jd?
wurde vollständig	d?AI
wurde von	:An>
wurde von der	=Ji<
wurde von ihrer	DCf;
wurden	Z?b6
wurden aus	Y,e5
während	?GH_
währung	@B?d
wären	3IhD
x	;?:x
x #	CDEg
x _ #	LF7f
x _ à	FGBe
x ¤	PE8a
x ¤ #	PE8a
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
y	GD@m
y #	[C8T
y # de	aJAC
y _ #	>?UZ
y _ a	B=XQ
y _ al	<;WW
y _ cargará	bNEA
y _ de	L<L]
y _ del	2>bE
y _ despué	BIc<
y _ deuda	aM=Q
y _ el	Q>bA
y _ en	@Jo6
y _ esta	JFa@
y _ expediente	aFa<
y _ la	J>cE
y _ lo	8D]V
y _ no	M[>V
y _ paga	YLR<
y _ por	Ee;?
y _ que	HKAa
y _ requiere	^=CL
y _ resto	bH<G
y _ se	Rk65
y _ su	KMa@
y _ un	FCr,
y _ ¤	?@?e
y a	LC>d
y ahorre	CFd>
y ahorre un	IHa=
y el	]?BR
y el expediente	aFa<
y el resto	bH<G
y entregar	ILb;
y entregar en	KM^?
y evite	>HaQ
y fecha	5De?
y firme	=Ge<
y hasta	IBd?
y la deuda	aM=Q
y le	?o.B
y lo	a@:V
y no se	Ak:3
y olvídese	HKaB
y olvídese de	HKaB
y pague	GHf9
y retirada	C=Bf
y se cargará	bNEA
y sigue	DCAa
y sustituye	E<iA
y sustituye a	KCaF
y sustituye al	D>cC
y transferencia	BL>b
y ya	S[;T
ya _ :	4Gn4
ya _ el	@JF^
ya _ ha	cBDE
ya _ lo	cFL1
ya _ paga	5@o7
ya _ pagada	fI@:
ya _ por	VC=Z
ya _ se	.T^K
ya abonado	DLe=
ya abonado :	DLe=
ya descontada	>HOY
ya está	X?2Z
ya está pagada	fKA:
ya fue	eF:C
ya lo	dB3K
ya lo ha	_K@Q
ya no	"c^E
ya no paga	5@o7
ya no se	.T^K
ya nos	tI.6
ya nos ha	jL5D
ya pagó	BA;f
ya realizó	ECd@
ya restado	DGb?
ya se ha	>LbK
yann	@?@g
yannick	@=Ad
yape	c<;E
yard	@G?j
yd	?BFd
year	BG?k
year #	NC9b
year :	/I_P
year : ¤	/I_P
year ;	IMaC
year _ #	PD;]
year _ assessment	HK@_
year _ been	aJM;
year _ the	GIBc
year _ you	WIb<
year _ your	XO^>
year _ zero	^[7>
year _ ¤	*BWa
year and	BJ=i
year ended	EGFa
year ended #	EGFa
year has	TI^4
year has been	aJM;
year is	PG@]
year of	=KVV
year of assessment	HK@_
year ¤	]Z6G
year ¤ zero	^[7>
year's subscription	>VWD
yellow	EIFa
yes	XE,d
yet	%OWU
yet _ in	7:j5
yet paid	>=YL
yet receiv	MLk5
yildiz	A@Cb
yo	5B;j
you	KGHa
you !	9GBj
you #	DM9h
you # days	MNAa
you :	EIi7
you : #	8Nj7
you : ¤	5K]L
you _ #	%?iN
you _ :	LFb9
you _ a	6D]Q
you _ after	89n7
you _ any	NNa?
you _ be	FV?a
you _ before	Uc:>
you _ by	iHD7
you _ charg	BKi5
you _ cover	aK=G
you _ days	MNAa
you _ do	dLBB
you _ down	INe=
you _ enroll	gI9<
you _ error	Ia@C
you _ for	VV=U
you _ had	[LV?
you _ has	:CcP
you _ in	P>SR
you _ information	Z[9D
you _ it	?T9e
you _ left	8FaL
you _ longer	Gc<A
you _ make	KHa?
you _ me	EIFa
you _ need	_G?H
you _ new	=hA8
you _ not	1ZXO
you _ noth	oP27
you _ on	;IYW
you _ our	HFAb
you _ paid	K7L]
you _ pay	1F[V
you _ paying	aDEK
you _ pension	L]T9
you _ requir	AOJa
you _ responsible	DGf:
you _ see	aG@B
you _ settl	?IM[
you _ the	]@JM
you _ this	5aZD
you _ to	)>[[
you _ up	:KYT
you _ us	d:FG
you _ with	b?ID
you _ within	H^:U
you _ you	8DVS
you _ your	Fa[:
you a new	HaF;
you about	IIAa
you already	7ZPV
you already pay	>MdF
you and	HE=e
you are	K>dA
you are enroll	gI9<
you are not	6E]M
you are requir	AOJa
you at	GMd?
you book	]JY9
you can see	aG@A
you cancell	AYZ:
you cancell your	FJe@
you chang	@a>F
you chose	<ITa
you do not	:Ug6
you don't	a@;U
you don't need	_G?H
you don't pay	;GOZ
you drop	;EhC
you drop in	KLc=
you expir	CNd=
you expir #	CNd=
you for	PaN>
you for information	Z[9D
you for paying	aDEK
you for the	cME;
you for your	L[U?
you gave us	eMB<
you had	U@IS
you have	=AS]
you have a	?K_K
you have left	8FaL
you have no	LG?^
you have not	H]6a
you have noth	aQ?A
you have paid	O6PU
you have settl	?IM[
you have ¤	=FaR
you haven't	@H?b
you hold with	YGW8
you in	>^<S
you in error	Ia@C
you keep with	]JP;
you like	CL>d
you may	<BXR
you must	=LWT
you must pay	?MaF
you never	>MTS
you new	MNb=
you new charg	MNb=
you no	Ec<C
you no longer	Gc<A
you on	]5NK
you on #	>B_N
you on the	c@7G
you only	aKK=
you order	fA8<
you owe	N6Ia
you owe #	6JaN
you owe :	1Nr1
you owe noth	eI:F
you owe us	e5?B
you owe ¤	aG@U
you owed	WF:Z
you paid	6JQ_
you pay	cFFG
you pay :	XLR7
you pay by	kHF/
you pay this	<Hk8
you receive	JaW;
you resign	EWX>
you said	@IDb
you should	EDAa
you still	GKAa
you take	FJcA
you the	TX5U
you this	hE@5
you to do	aNKA
you to pay	@EN[
you transfer this	IIaB
you twice	FaE?
you were	C@9k
you when	LKa@
you will	<HCe
you will get	IKaB
you work	SLW@
you work for	SLW@
you would	@GVW
you your	=KcC
you ¤	9BMa
you ¤ #	9BMa
you'd	8GXT
you'd _ we	JMc=
you'd rather	;J[N
you'd rather we	JMc=
you'll	8EOa
you're	V;%h
you're _ up	gM3I
you're all	lM3<
you're not	>D:f
you're on	=JI^
you've	7>[^
you've _ paid	HMaB
you've _ your	:BdR
you've already	KMc:
you've already paid	KMc:
you've been	?I?e
you've had	AFAa
you've made	COcE
you've paid	<JEd
your # refund	[LO8
your _ !	7>5o
your _ #	U8ET
your _ :	5APi
your _ ;	?V]L
your _ account	kEM4
your _ after	[LX2
your _ again	XI;T
your _ agreement	BLEa
your _ are	@FWS
your _ at	UJ<X
your _ away	aNCA
your _ back	HGe;
your _ balance	^=U@
your _ before	NEf7
your _ bounc	FLcF
your _ came	<GaP
your _ certificate	SE=X
your _ check	>@WV
your _ claim	@IRW
your _ code	ZG^;
your _ company	]>IG
your _ credit	_L<J
your _ debit	OCi:
your _ deposit	cHV0
your _ did	BNf;
your _ direct	Z@AR
your _ does	?Gl6
your _ dropp	=JgJ
your _ each	dJ@A
your _ fee	d[B>
your _ fund	SL=X
your _ have	O@a:
your _ instalment	hIZ5
your _ insurer	jIA1
your _ invoice	5Jn5
your _ is	_>EQ
your _ isn't	=DOZ
your _ licence	MMc>
your _ mandate	hD;9
your _ monthly	aIP6
your _ mother's	VXO=
your _ no	O<SL
your _ number	?AaK
your _ of	QaQ=
your _ once	=Mf=
your _ only	[_78
your _ or	<KSa
your _ order	T@QJ
your _ paid	hL)L
your _ pay	IHs2
your _ payment	T=KR
your _ plan	bFW2
your _ please	WLa?
your _ premium	>F^O
your _ read	:Lo0
your _ record	<aR=
your _ refund	[LO8
your _ refus	<LUU
your _ renew	aJJA
your _ return	:UPS
your _ said	?LP[
your _ scheme	;KZ]
your _ security	eL;B
your _ settl	gD9?
your _ so	6BgN
your _ statement	8GVS
your _ tell	@IdB
your _ the	LEgA
your _ this	SWT9
your _ to	,@p@
your _ trial	NJb>
your _ turn	VIe3
your _ under	dK@=
your _ until	CLaF
your _ up	;IYM
your _ we	O?XP
your _ went	cK>A
your _ will	]@OG
your _ within	DaQ=
your _ you	FbT5
your _ ¤	n3;@
your account	ZMa2
your account as	?LaO
your account ending	gKF=
your account for	@FaD
your account from	KEb?
your account has	DNc?
your account is	hAP5
your account number	EFs.
your account on	cER:
your account to	?EXP
your account up	<IYL
your account will	hD;C
your agent	LK?a
your annual debit	ZMY:
your app	RN[@
your appeal	:iL0
your appeal has	IZU7
your appeal was	GWZ9
your application	;NRS
your application for	;NMX
your autopay	eIO5
your autopay payment	eKL8
your balance	o4=A
your balance ¤	y@."
your bank	KGcE
your bank #	VI7Q
your bank account	]LX3
your bank again	^K<M
your bank has	BLAc
your bank or	BNdG
your bank refus	<LUU
your bank said	@MTZ
your bank tell	FIeC
your bank to	@NcE
your bank turn	VIe3
your bank will	OI>]
your banker	]KQ@
your banker for	]KQ@
your benefit	OHl+
your bill	+>oK
your bill until	DLaC
your book	42.w
your busines	g9;?
your cancell	F@aR
your car	BF?e
your card ending	MJ;[
your card has	>LdD
your card so	:Hj3
your card was	cIP/
your check	RHh5
your check account	aMM=
your cheque	G6n:
your cheque for	S>Z@
your cheque has	YHS8
your cheque to	=Hl/
your child's	9_@S
your claim	RX?T
your complaint	7Ta-
your cost	HMa@
your course after	JNb?
your credit	V7LQ
your credit card	YKS;
your credit of	FKaD
your credit ¤	S@U7
your current account	bJF<
your daughter	eNA<
your deductible	=IO^
your denplan	XJT;
your denplan monthly	XJT;
your deposit	d:W6
your deposit of	F?UR
your direct	CBhB
your direct debit	CBhB
your electricity	@CBa
your electricity bill	ACBa
your employer	l:P-
your employer has	dGF7
your employer no	?GOY
your employer pays	gH;>
your employer settl	_J@I
your employer's	HLa<
your enrolment	aKD>
your escrow	XFN:
your escrow account	XFN:
your family	eF<?
your fees	?Jc>
your file	Da@@
your final bill	[HT;
your first	N=@_
your free	PKb>
your free trial	NJb>
your fund	CJe;
your gas	BE@c
your gift	Q[N=
your good	GLe;
your ground	WLW8
your ground rent	WLW8
your guarantee	<<g@
your half	BIAa
your health plan	[IO9
your hospital	D_>F
your information	fK>:
your insurance	I<QX
your insurance company	eBI7
your insurance has	9FPa
your insurer pays	;N<h
your invoice	b=>E
your january	_H5K
your landlord	V>b"
your landlord pays	KIa9
your landlord settl	aG@A
your last	REa=
your last bill	2Hz(
your last direct	aMW9
your last payment	^LU6
your late mother's	VXO=
your lender	JGa1
your lender will	QGT;
your licence	?WDa
your loan	@Og>
your membership	dDGH
your meter	CO>_
your mind	AW>P
your minimum	ON?[
your minimum payment	ON@Z
your mother is	aLEA
your name	=DAg
your new balance	>KUT
your new direct	]LK@
your next bill	?]GP
your next statement	>Ig?
your no	@IRW
your no claim	@IRW
your november	=IaM
your old	>9dN
your order was	Le>=
your own	A>cD
your part	9KfC
your pay	oGO/
your payment	J7_G
your payment by	FMEa
your payment detail	IMaA
your payment for	ZIS=
your payment has	aHF:
your payment of	5=hE
your pension	lH5=
your phone	@K9f
your plan	;HOa
your policy	<EQ^
your previou	5Jl8
your previou invoice	5Jl8
your receipt	EBg>
your record	MZQ:
your record only	Ya9?
your record return	H@j3
your registration	@KDa
your rent is	YM;Y
your request	C<m6
your responsibility	:CN]
your return	C@?c
your right	@BSY
your salary	bIEC
your saved	eMD>
your saved card	eMD>
your security	ZLY=
your security deposit	ZLY=
your share	ND?a
your social	eL;B
your social security	eL;B
your sponsor's	DZ[=
your statement	HYa>
your stay	YH?P
your subscription	ZZO8
your subscription renew	kLA5
your subscription this	?S]=
your supplement	gA?9
your supply	FJEa
your tariff	FFBb
your tax	ObJ<
your tax code	]KZ8
your tax return	C]?O
your taxe	MF^9
your tenancy deposit	RMZ@
your to	<Hw,
your to pay	>Hx&
your total	aH@D
your tv	SO_<
your tv licence	SO_<
your union	WMW=
your union subscription	WMW=
your universal	aLE?
your universal credit	aLE?
your visa	ZF]8
your wage	W8QM
your yearly	XId>
your ¤	;IT]
your ¤ #	;IT]
yourself	<BPZ
z	<@bG
za	:>>l
zaak	4OYZ
zaal	@@@d
zahlart	j>U'
zahlart :	U@Y+
zahlart : ls	NEW;
zahlart : sepa	_K?H
zahlart : überweisung	<Hi7
zahlart _ ls	NEW;
zahlart _ sepa	_K?H
zahlart _ überweisung	<Hi7
zahlbar	4<gK
zahlbar _ #	R=b<
zahlbar _ :	CK<d
zahlbar _ abzug	MNCa
zahlbar an	>L9f
zahlbar auch	9GYO
zahlbar bis	U@JP
zahlbar bis #	Z@VB
zahlbar durch	4A8m
zahlbar in	@L8i
zahlbar mit	<Kf;
zahlbar ohne	MNCa
zahlbar ohne abzug	MNCa
zahlbar sofort	9>t-
zahlbetrag	MQY7
zahlbetrag #	3@n>
zahlbetrag # ¤	3@n>
zahlbetrag _ ¤	r839
zahlbetrag zero	w@(B
zahlbetrag zero ¤	w@(B
zahlen	F?TU
zahlen #	,8aL
zahlen # ¤	-8dI
zahlen :	Y:a"
zahlen : #	"Gz5
zahlen : nicht	z?"3
zahlen _ #	"CsG
zahlen _ :	7KaN
zahlen _ eur	rH-@
zahlen _ nicht	yd"1
zahlen _ nur	I4p<
zahlen _ ¤	d:JG
zahlen bis	>IKa
zahlen haben	aLAB
zahlen haben sie	aLAB
zahlen nicht	fJ8B
zahlen sie	*NWX
zahlen sie bis	ONBa
zahlen sie nicht	Ck6B
zahlen sie nur	I4p<
zahlen zero	yF'8
zahlen zero ¤	vK*<
zahlender	RE;_
zahlender _ zero	dHC6
zahlender betrag	UF?V
zahlender betrag zero	dHC6
zahler	lA;7
zahlschein	;-V[
zahlschein nicht	=Fg:
zahlscheingebühr	-Cu1
zahlst	4MhD
zahlst du	4MhD
zahlstatu	N?X3
zahlstatu :	N?X3
zahlt	w9G&
zahlt #	2HWR
zahlt # ¤	:IOX
zahlt _ an	aL@C
zahlt _ die	>Mf<
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	:IOX
zahlt das	=Mk9
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	UFZ8
zahlt die	hI5?
zahlt direkt	aL@C
zahlt direkt an	aL@C
zahlt nicht	^GI9
zahlt nur	6Co2
zahlteil	<?7h
zahlung	X>YB
zahlung #	WKR=
zahlung # ¤	WKR=
zahlung :	mFS'
zahlung : bar	XLU5
zahlung _ #	G6Pa
zahlung _ am	aL6T
zahlung _ auf	HHn+
zahlung _ aufgehoben	B;QW
zahlung _ aus	BEb>
zahlung _ automatisch	aO?K
zahlung _ bar	XLU5
zahlung _ die	8AU[
zahlung _ dieser	aLBB
zahlung _ ebill	ZKM=
zahlung _ lastschrift	XLY5
zahlung _ letzten	ELc>
zahlung _ nicht	HUY:
zahlung _ paypal	fJ=8
zahlung _ ¤	gJ@<
zahlung bestimmt	7fAE
zahlung bis	BL9i
zahlung bis #	JM;f
zahlung bitte	IJ=b
zahlung der	HKb;
zahlung des	=JbD
zahlung eingegangen	P?a2
zahlung erfolgt	q537
zahlung erforderlich	1l;F
zahlung frei	DDe=
zahlung ist	YQN?
zahlung ist nicht	]Y:J
zahlung mit	3EiK
zahlung nicht	?:^L
zahlung nicht auf	HHn+
zahlung nicht aufgehoben	B;QW
zahlung noch	6Dj;
zahlung noch nicht	6Dj;
zahlung per	oC=#
zahlung per paypal	fJ=8
zahlung steht	BEb>
zahlung steht aus	BEb>
zahlung verwenden	[T3;
zahlung vom	^6R2
zahlung vom #	^6R2
zahlung von	>FWP
zahlung von #	?G_E
zahlung wird	ACc7
zahlung zero	kN4L
zahlung zero ¤	kN4L
zahlung zu	cL=F
zahlung zu dieser	cL=F
zahlung zur	>Le@
zahlung über	UI:Z
zahlungen	08q?
zahlungen _ meinem	CKb@
zahlungen von	CKb@
zahlungen von meinem	CKb@
zahlungsart	d?KA
zahlungsart :	R@RJ
zahlungsart : paypal	?Bf0
zahlungsart : sepa	eL:B
zahlungsart : vorkasse	]MO:
zahlungsart : überweisung	3CXS
zahlungsart _ paypal	?Bf0
zahlungsart _ sepa	eL:B
zahlungsart _ vorkasse	]MO:
zahlungsart _ überweisung	3CXS
zahlungsaufforderung	.f]3
zahlungsbedingungen	??:e
zahlungsbefehl	:<;g
zahlungsbefehl _ #	;?>f
zahlungseingang	R0ZJ
zahlungseingang :	KJ[>
zahlungseingang _ nicht	3Im9
zahlungseingang _ verbucht	m>28
zahlungserinnerung	35aM
zahlungsfrist	5>Bg
zahlungsfrist :	CJ;e
zahlungsfrist : #	EK>a
zahlungsfrist _ #	EK>a
zahlungspflicht	8m6K
zahlungsrückstand	HCc<
zahlungsstatu	WFa3
zahlungsstatu :	WFa3
zahlungstermin	9@?e
zahlungsverzug	=<9k
zahlungsverzug berechnen	EK?a
zahlungsverzug berechnen wir	EK?a
zahlungsweise	Q5KO
zahlungsweise :	W?IN
zahlungsweise : bankeinzug	gI:9
zahlungsweise : rechnung	5BHa
zahlungsweise : selbstzahler	@Id9
zahlungsweise _ bankeinzug	gI:9
zahlungsweise _ rechnung	5BHa
zahlungsweise _ selbstzahler	@Id9
zahlungsziel	.>0u
zahlungsziel #	>GAb
zahlungsziel :	?L@d
zahlungsziel : #	?L@d
zahlungsziel _ #	>K@d
zahlweg	VHS?
zahlweg :	VHS?
zahlweise	Y<FJ
zahlweise :	WHV9
zahn	7D=n
zahn #	8D>m
zahnreinigung	ACEf
zahnspange	]KL8
zal	^F:a
zanchetta	<CAe
zaragoza	ABCc
zat	@a=M
zaterdag	8;?k
zaterdag #	>ECc
ze	N<@a
zeggen	DH@c
zehn	AAbE
zehn jahre	ECaE
zeit	::7n
zeitraum	:EAd
zeitraum _ #	CJEb
zelf	;7jN
zelf _ #	GKaC
zelf _ betalen	EKc9
zelf _ bij	9Cq/
zelf _ geen	@Lc=
zelf _ over	aLX6
zelf _ reken	aCM:
zelf _ te	7CTZ
zelf aan	HIk6
zelf af	ZJ?S
zelf betaalt	HNb;
zelf betalen	[<T3
zelf de	?KQV
zelf geen	gB<;
zelf in	6HL_
zelf in bij	<JgA
zelf indienen	;BLa
zelf niet	W;_8
zelf over	/CcP
zelf over te	?DbH
zelf overmaken geen	@Lc=
zelf overschrijven	N;_-
zelf te	7En1
zelf te betalen	EKc9
zelf via	f>@:
zelf vóór	HKaB
zelf vóór #	HKaB
zelle	@DEc
zero	yGR"
zero #	&>7{
zero # #	4A;m
zero %	%/fP
zero % zero	34l=
zero : #	:M.r
zero _ #	;:Ua
zero _ :	cBD=
zero _ by	eM;?
zero _ on	LM=a
zero _ zero	%,}/
zero _ ¤	-7w,
zero balance	X4;T
zero eur	gFa"
zero min	/8t/
zero min zero	6<k7
zero ¤	~FK"
zero ¤ :	cBD=
zerreißen	8r2+
zes _ na	MK@a
zettel	?ZIR
zetten	F@;f
zeven	GIb=
zeven jaar	GIb=
zgraggen	@4An
zich	:8ZU
zie	@o58
ziehen	eKT6
ziehen _ #	bK>L
ziehen _ am	eE@=
ziehen _ betrag	[HS?
ziehen _ ein	6@r/
ziehen _ nicht	=FSY
ziehen _ pacht	[HS>
ziehen den	^GO?
ziehen den betrag	[HS?
ziehen die	[HS>
ziehen die pacht	[HS>
ziehen sie	DHb?
ziehen wir	fU&K
ziehen wir am	eE@=
ziehen wir zum	aLG@
zieht	:BQX
zieht _ betrag	DLg7
zieht den	DLg7
zieht den betrag	DLg7
ziekenfond	P7J]
ziekenfond betaalt	bKCA
ziekenhui	H<]Q
ziekenhui betaald	;Ng;
zien	?]RB
zien _ van	<f<:
zien af	<f<:
zien af van	<f<:
zien geen	@8bG
ziet	Ga>@
ziff	CHCb
ziff #	CHCb
ziffer	>?TZ
ziffer #	<@XT
zijn _ #	:@@j
zijn _ de	bJC<
zijn _ niet	IaH8
zijn _ zijn	GAb?
zijn geheel	YDM@
zijn nog	IaH8
zijn nog niet	IaH8
zijn op	:FAg
zijn voor	:A_L
zijn voor u	:A_L
zimmer	AEGb
zinsen	7:UY
zinsen _ #	<IEg
zit	[6;a
zit _ in	AFe:
zit _ uw	lL77
zit bij	NC<a
zit in	oE63
zit niet	AFe:
zit niet in	AFe:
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
zoal u	PEa5
zodat	[F?W
zodra	12t3
zolang	C?PW
zoll	5Y0Y
zollzwecke	Bb=A
zon	D@?c
zondag	@G=e
zonder	.@eO
zonder _ kosten	JH@a
zonder _ worden	@:aR
zonder betal	:<WT
zonder kosten	I^X;
zonder machtig	HJa=
zone	3?;r
zoo	Bh<<
zoo _ pas	J_@E
zoomit	7:t*
zoomit :	>@k4
zoon	[=QF
zorg	QEa6
zorg _ er	dL>>
zorg _ het	CMFa
zorg dan	UJV>
zorg dat	OF]=
zorg dat er	dL>>
zorg dat het	CMFa
zorgproduct	@DHf
zorgt	b?4U
zorgt voor	dB8G
zorgverzeker	??RW
zorgverzekeraar	P3KY
zorgverzekeraar _ deze	TEX8
zorgverzekeraar _ ons	cBAB
zorgverzekeraar betaalt ons	cBAB
zorgverzekeraar heeft	[HM>
zorgverzekeraar heeft deze	^GH@
zorgverzekeraar u	[DW?
zorgverzekeraar vergoedt	?FL]
zorgverzekeraar vergoedt deze	CJd=
zou	GI<e
zu #	IU?[
zu _ #	*lW4
zu _ :	m7M*
zu _ alle	9Ji?
zu _ beitrag	EH>c
zu _ betrag	UF?V
zu _ bis	8H1s
zu _ entrichtet	<DCc
zu _ gunsten	3fJE
zu _ haben	aLAB
zu _ information	Tc:=
zu _ ist	JEBa
zu _ lasten	Q2RO
zu _ nr	Fa=M
zu _ rechnung	cL=F
zu _ storniert	>=Fa
zu _ zero	yF'8
zu _ ¤	cK9[
zu begleichen	?ECa
zu bezahlen	"9x7
zu den	SD:a
zu dieser	cL=F
zu dieser rechnung	cL=F
zu entrichten	2?VZ
zu entrichten :	DJEa
zu ihren	Of@@
zu ihren lasten	Q2RO
zu ihrer	Pf9@
zu ihrer information	Tc:=
zu je	FKAa
zu je #	FKAa
zu re	IaF@
zu re #	IaF@
zu rechnung	=mR,
zu rechnung #	>eV.
zu rechnung nr	If@>
zu spät	44fE
zu spät storniert	>=Fa
zu tragen	1>dH
zu tun	dGF=
zu unseren	84YP
zu unseren gunsten	84YP
zu veranlassen	^EL9
zu veranlassen alle	?KdA
zu verlangen	D=^F
zu viel	@@dB
zu zahlen	V@@X
zu zahlen #	-8dI
zu zahlen :	^:Y%
zu zahlen bis	ELAa
zu zahlen haben	aLAB
zu zahlen zero	yF'8
zu zahlender	RE;_
zu zahlender betrag	UF?V
zu überweisen	bF@A
zugang _ rechnung	UN@a
zugestellt	PR^1
zuiver	>;@g
zuiveringsheff	?>=k
zulässig	9:iK
zum	d7=W
zum #	aIND
zum # auf	IK=d
zum # von	?NIb
zum # wirksam	>_Z4
zum _ #	IC0d
zum _ :	eK==
zum _ auf	IK=d
zum _ wirksam	>_Z4
zum _ zu	HC?a
zum fälligkeitstag	dCB:
zum fälligkeitstag von	bMEC
zum monatsersten	eJC:
zum pay	@L:i
zum pay #	@L:i
zunächst	FEgA
zur	Mz8.
zur _ #	-84m
zur _ :	=P[H
zur _ ?	GEDc
zur _ bestimmt	7fAE
zur _ der	F]=M
zur _ nicht	B<l2
zur _ rechnung	>Le@
zur _ verwenden	[T3;
zur _ vom	GYX9
zur bank	GKb>
zur gänze	Z]6@
zur information	G_W-
zur information :	?Ra2
zur kenntni	eA??
zur last	eC9?
zur rechnung	C]>P
zur zahlung	LTV8
zur zahlung bestimmt	7fAE
zur zahlung frei	DDe=
zur zahlung nicht	B=i6
zur zahlung verwenden	[T3;
zurück	3UOU
zurück an	BJa@
zurückgegeben	2;Ei
zurückgegeben _ überweisen	JNl5
zurückgegeben bitte	JNl5
zurückgegeben bitte überweisen	JNl5
zurückgenommen	;i;4
zurückgewiesen	2:kH
zurückgezogen	(~6"
zusammen	W=2f
zusammen #	GH@a
zusammen mit	aJ@B
zusatzbeitrag	>6aK
zuschlag	5>W]
zuschlag _ #	NM?a
zusteller	a>S-
zustellung	IK?b
zuster	A?@c
zusätzlich	aH?L
zuwendungsbestätigung	:o73
zuwendungsbestätigung über	Ad??
zuzahlung	IIf7
zuzahlung # eur	XJQ=
zuzahlung :	BDbB
zuzahlung : #	BDbB
zuzahlung _ #	75iB
zuzahlung _ eur	XJQ=
zuzahlung _ ihre	V@_)
zuzahlung nach	E<WQ
zuzahlung nach #	E<WQ
zwar	LI=c
zwei	;8Lc
zwei _ #	FEAa
zwei _ aufbewahren	LH6h
zwei _ lang	DEe<
zwei _ nach	IM?a
zwei jahre	A<Bd
zwei jahre aufbewahren	LH6h
zwei raten	^N@K
zweibettzimmer	YD:V
zweite	E?E_
zweitschrift	)]c<
zweitschrift _ das	DEe4
zweitschrift _ die	DeD9
zweitschrift _ ihre	Dc>?
zweitschrift _ ihren	HDaA
zweitschrift _ rechnung	G=[M
zweitschrift auf	HDaA
zweitschrift auf ihren	HDaA
zweitschrift da	B5n4
zweitschrift der	H@WO
zweitschrift der rechnung	H@WO
zweitschrift für	?p03
zweitschrift für ihre	Dc>?
zweitschrift zahlung	FDa?
zwemmen	<CHg
zwischen	KCl6
zwischensumme	A@?e
zwischensumme netto	CA?c
zwischenzeitlich	KDbD
zwischenzeitlich _ haben	KDbD
zwolle	<:8o
zzgl	EBbA
zzgl # %	HI?c
zzgl # ¤	IH_@
zzgl _ %	HI?c
zzgl _ ¤	IH_@
zzz	P?a>
zzz #	P?a>
zähler	4Z@a
zähler #	<FLh
zähler abgelesen	@YFT
zählerstand	;:Ma
zéro	Sa5G
zł	8FKh
¤ # #	d6%H
¤ # :	RL];
¤ # aanmaningskosten	HK>b
¤ # administratiekosten	>E]K
¤ # af	nC85
¤ # after	=HbA
¤ # alla	?Ib@
¤ # already	A?aQ
¤ # amount	TJ<b
¤ # and	NT<X
¤ # appli	;?XV
¤ # as	?LCb
¤ # balance	]EX9
¤ # bij	/C_L
¤ # binnen	DJ@b
¤ # blijft	B8j;
¤ # cash	aJV4
¤ # charg	gME9
¤ # charge	?bSB
¤ # check	eK7@
¤ # come	cKA?
¤ # copay	VLV?
¤ # could	>Ic@
¤ # current	8K_K
¤ # da	HAm2
¤ # de	CFi9
¤ # debit	fE?:
¤ # del	?FSV
¤ # deposit	DIBd
¤ # e	@MJc
¤ # each	??[N
¤ # eigen	?M^J
¤ # en	[<RF
¤ # entro	JL<d
¤ # er	@KcI
¤ # exces	>JYR
¤ # fee	PIf8
¤ # gaat	aODB
¤ # già	TEX4
¤ # goes	dL=C
¤ # has	:MVT
¤ # have	gH@8
¤ # hebben	@c=M
¤ # hoeft	DdD9
¤ # i	FIFa
¤ # importo	:bAF
¤ # incasseren	jC<<
¤ # invoice	DI@d
¤ # iva	eH9D
¤ # konden	?KPX
¤ # kort	DEaC
¤ # la	XKR@
¤ # leav	bLD@
¤ # less	M?M^
¤ # may	8IcB
¤ # minimum	IM@b
¤ # mxn	hH:<
¤ # new	8D]N
¤ # niet	:[NP
¤ # no	^a<;
¤ # nog	9?Jb
¤ # noth	_a?6
¤ # on	bQG?
¤ # op	U6ZF
¤ # outstand	>BUR
¤ # over	2FkJ
¤ # owner	VMU=
¤ # paga	]H^:
¤ # pago	HM<d
¤ # paid	:LN_
¤ # past	DIc>
¤ # pay	EMBc
¤ # payable	8G]K
¤ # payment	BJ9m
¤ # penalty	EH>c
¤ # per	@<Gd
¤ # plus	NG=^
¤ # receiv	AOCe
¤ # remain	K1TS
¤ # remainder	ELj4
¤ # rent	GOCb
¤ # residuo	ZJR;
¤ # rest	bFBG
¤ # restant	[@JM
¤ # resteert	2KbW
¤ # return	2IcD
¤ # saldo	aJ@V
¤ # sarà	aMCG
¤ # schuldig	9D=i
¤ # short	;Ji7
¤ # stand	E3aS
¤ # still	6H^Q
¤ # su	@J^P
¤ # te	D?dD
¤ # ter	8f<>
¤ # terug	aI>B
¤ # that	@LEe
¤ # through	KMa?
¤ # to	R@VN
¤ # today	gK:@
¤ # unpaid	F^M=
¤ # uw	^CI?
¤ # van	dA'S
¤ # vat	GIFb
¤ # verschuldigd	A=La
¤ # was	WE<^
¤ # went	aHBD
¤ # will	lH9>
¤ # with	bI=B
¤ # y	cMC>
¤ # your	PI<[
¤ # zelf	@JaH
¤ # ¤	UF7V
¤ : #	"E"~
¤ : bezahlt	,O@t
¤ : gezahlt	[KS6
¤ : noch	RLa3
¤ : offen	IIBf
¤ : pagado	VLX5
¤ : pendiente	RL[5
¤ : resta	IEa<
¤ : reste	aJU2
¤ : reçu	]BV+
¤ : réglé	TIZ1
¤ : zahlung	RLa3
¤ ;	R>g5
¤ ; vous	[>Z9
¤ _ #	f5FE
¤ _ ;	ALEa
¤ _ aanmaningskosten	HK>b
¤ _ abgezogen	JFaB
¤ _ abonar	GKe;
¤ _ administratiekosten	>E]K
¤ _ af	nC85
¤ _ after	=HbA
¤ _ al	?IaI
¤ _ alla	?Ib@
¤ _ already	A?aQ
¤ _ am	[A-V
¤ _ amount	TJ<b
¤ _ and	NT<X
¤ _ appli	;?XV
¤ _ as	?LCb
¤ _ au	WJ?V
¤ _ balance	R?WF
¤ _ betrag	NM?]
¤ _ bezahlt	*N?v
¤ _ bij	/CaO
¤ _ bis	FJ1m
¤ _ bitte	>JZR
¤ _ blijft	B8j;
¤ _ carta	dMC;
¤ _ cash	aJV4
¤ _ charg	eKA=
¤ _ charge	?bSB
¤ _ check	eK7@
¤ _ come	cKA?
¤ _ con	?FM]
¤ _ copay	VLV?
¤ _ could	>Ic@
¤ _ current	8K_K
¤ _ d'achat	LNZ<
¤ _ da	A8TW
¤ _ de	I>Fa
¤ _ debe	=LSW
¤ _ debit	fE?:
¤ _ del	;AIa
¤ _ deposit	>H@h
¤ _ der	aGAA
¤ _ diese	^;T6
¤ _ dopo	OJW=
¤ _ du	HE;c
¤ _ due	UT@O
¤ _ día	BNj7
¤ _ e	=JFg
¤ _ each	??[N
¤ _ eigen	?M^J
¤ _ el	]?b4
¤ _ en	X;FT
¤ _ entro	IL;e
¤ _ er	@KcI
¤ _ erhalten	8K8k
¤ _ exces	>JYR
¤ _ frai	>QTR
¤ _ fällig	8Aj<
¤ _ gaat	aODB
¤ _ gasto	GDf:
¤ _ gezahlt	[KS6
¤ _ già	]EN3
¤ _ goes	dL=C
¤ _ guthaben	[J=O
¤ _ has	:MVT
¤ _ have	gH@8
¤ _ hebben	@c=M
¤ _ hoeft	DdD9
¤ _ hors	CKe;
¤ _ i	FIFa
¤ _ ihnen	?];W
¤ _ il	J[9R
¤ _ impayée	AM<e
¤ _ importo	:bAF
¤ _ incasseren	jC<<
¤ _ ingresar	?D^I
¤ _ invoice	DI@d
¤ _ iva	gH9A
¤ _ konden	?KPX
¤ _ kort	DEaC
¤ _ kosten	HJ:f
¤ _ le	fB/I
¤ _ leav	bLD@
¤ _ less	M?M^
¤ _ lieferung	EM@a
¤ _ lo	fM:I
¤ _ may	8IcB
¤ _ mes	OKa9
¤ _ minimum	IM@b
¤ _ mit	KG;_
¤ _ mois	cG?I
¤ _ mxn	hH:<
¤ _ más	[L?M
¤ _ new	1?YW
¤ _ nicht	I^=U
¤ _ niet	:[NP
¤ _ no	][9?
¤ _ nog	9?Jb
¤ _ non	FDAb
¤ _ noth	_a?6
¤ _ notre	2Hn8
¤ _ nous	@=XZ
¤ _ offen	G>aD
¤ _ on	bQG?
¤ _ op	U6ZF
¤ _ outstand	>BUR
¤ _ over	2FkJ
¤ _ owner	VMU=
¤ _ paga	[Ga;
¤ _ pagar	I8b=
¤ _ pago	HL;e
¤ _ part	=NV]
¤ _ past	DIc>
¤ _ patient	>F]H
¤ _ pay	EMAd
¤ _ payable	8G]K
¤ _ payer	BIEb
¤ _ payment	BJ9m
¤ _ penalty	EH>c
¤ _ pendiente	MJZ?
¤ _ per	R<F[
¤ _ plus	MH>^
¤ _ por	;AQa
¤ _ prélevé	aOJ@
¤ _ prélevée	aNGB
¤ _ que	XGZ:
¤ _ receiv	AOCe
¤ _ rechnung	HKb=
¤ _ remain	K1TS
¤ _ remainder	ELj4
¤ _ remettre	?KaB
¤ _ rent	?OCg
¤ _ residuo	YIQ>
¤ _ rest	aEDH
¤ _ resta	[?SA
¤ _ restado	DGb?
¤ _ restant	[@JM
¤ _ reste	XIZ0
¤ _ resteert	2KbW
¤ _ return	2IcD
¤ _ reçu	U@RC
¤ _ règlement	P_5K
¤ _ régler	:FTY
¤ _ réglé	TIZ1
¤ _ sarà	aMCG
¤ _ schon	7MhC
¤ _ schuldig	TC5e
¤ _ se	X]:I
¤ _ sepa	aKBD
¤ _ short	;Ji7
¤ _ sie	:DYQ
¤ _ sin	^=L>
¤ _ sind	BK=d
¤ _ solde	OEj2
¤ _ staat	>JWR
¤ _ stand	E3aS
¤ _ still	6H^Q
¤ _ su	F>ZP
¤ _ sur	eLD<
¤ _ taken	dKF;
¤ _ te	D?dD
¤ _ ter	8f<>
¤ _ terug	aI>B
¤ _ that	@LEe
¤ _ the	TJ?V
¤ _ through	KMa?
¤ _ to	R@VN
¤ _ today	gK:@
¤ _ um	:Ke?
¤ _ unpaid	F^M=
¤ _ uw	^CI?
¤ _ vale	JDb8
¤ _ valoir	1MoE
¤ _ van	a@<R
¤ _ vat	GIFb
¤ _ verschuldigd	A=La
¤ _ verser	?Hl8
¤ _ versé	VI=c
¤ _ votre	RK]=
¤ _ was	WE<^
¤ _ went	aHBD
¤ _ will	lH9>
¤ _ wir	a^@9
¤ _ with	bI=B
¤ _ x	BKEd
¤ _ y	cLBA
¤ _ your	PI<[
¤ _ zahlen	=DbJ
¤ _ zahlung	RL[7
¤ _ zelf	@JaH
¤ _ zero	rB%R
¤ _ zum	VE6X
¤ _ ¤	TD4X
¤ _ à	0GVa
¤ _ è	N@TP
¤ _ été	:IcI
¤ _ überweisen	_K9U
¤ a	a=AV
¤ a ingresar	?D^I
¤ a saldo	>OTQ
¤ a été	:IcI
¤ ab	JH;Z
¤ acompte	>MEb
¤ al	GGk/
¤ al mes	OKa9
¤ am	6DSa
¤ am #	"FWd
¤ an	HNk4
¤ au	bKCA
¤ aucun	EaGA
¤ aucun règlement	GaH>
¤ auf	DCh8
¤ bankgebühr	JJb>
¤ bei	9EcD
¤ bei lieferung	EM@a
¤ bis	EL9j
¤ bis zum	FNAb
¤ bitte überweisen	MO?b
¤ bon	LNZ<
¤ bon d'achat	LNZ<
¤ brutto	CKb?
¤ buchen	qMA5
¤ buchen wir	qMA5
¤ con el	XHO>
¤ consommation	AGAd
¤ cotisation	ADe?
¤ de frai	>QTR
¤ de gasto	GDf:
¤ de la	MEZ@
¤ débité	dM=@
¤ en	R>e4
¤ en el	MMd9
¤ en notre	2Hq0
¤ en su	PEX3
¤ erhalten	hDH4
¤ est	VJ:Y
¤ frai	=C=h
¤ frai de	GG@a
¤ fällig	SC"a
¤ fällig :	aM?H
¤ fällig am	TI&^
¤ für diese	^;T6
¤ gasto	@GAb
¤ ihre	@LAa
¤ ils	EBh8
¤ im	IDn4
¤ in	T;FY
¤ ist	3ATa
¤ ist schon	8Mj<
¤ iva	]E<O
¤ je rechnung	HKb=
¤ la	MLk5
¤ mahnkosten	DJ@a
¤ montant	>E=f
¤ nachzahlung	7GGd
¤ ne	<Sa7
¤ ne vous	J_@E
¤ nicht	=Fc?
¤ no	J]O@
¤ no se	LaAE
¤ non	?T_B
¤ paiement	WK9^
¤ par	_@;R
¤ par mois	cG?I
¤ pendient	?IJ]
¤ por pagar	@Gg>
¤ pour	YB7^
¤ pour la	8NaV
¤ pour le	UJ6b
¤ provision	BLEa
¤ prélevé	eLB<
¤ prélevé le	cMD=
¤ que debe	=LSW
¤ restano	FNg7
¤ restbetrag	YFO>
¤ reste	@EN[
¤ reste #	:Lq/
¤ reste dû	<J[N
¤ reste à	)INa
¤ restent à	FJb?
¤ resto	=Kk5
¤ resto #	ALb?
¤ sarà	bMDA
¤ se	aJ7T
¤ sera	oL>3
¤ sera prélevée	aNGB
¤ seront	aNEB
¤ si	ZM6T
¤ si vous	MN>b
¤ sin	=Yb3
¤ solde à	6MhC
¤ su	XL<V
¤ sulla	aKAA
¤ summe	FJIa
¤ sur	aF@G
¤ total	:@Eg
¤ total à	DLAa
¤ totale	==?f
¤ tps	AGEa
¤ ttc	>:^M
¤ tva	CJEa
¤ tvq	CHFa
¤ von	aJ;W
¤ vous	=DLa
¤ wir	eF=E
¤ wird	_Y;A
¤ wird am	aJKA
¤ ya	TCa8
¤ ya restado	DGb?
¤ zahlbar binnen	MNd<
¤ zahlbar bis	GL7h
¤ zero	pJE,
¤ zero :	[G]-
¤ ziehen	aJDC
¤ ziehen wir	aJDC
¤ zu	:CTa
¤ zu zahlen	;FbJ
¤ à	0BhS
¤ à nous	G>[O
¤ à payer	BIEb
¤ à remettre	?KaB
¤ à régler	:FTY
¤ à valoir	1MoE
¤ à verser	?Hl8
¤ à votre	;MeC
¤ échéance	-K=s
¤ échéance :	5M>n
¤ überweisen	bIEC
¤ überweisen sie	DKaD
ª	6CCn
ª _ entro	AMJd
ª rata	?LFb
ª rata entro	AMJd
º # #	@fI9
º _ #	<dHD
º b	DIIb
à #	JP@Y
à # %	kF6A
à # :	aM=B
à # h	AI>i
à # jour	9GYP
à # ¤	5VJT
à _ #	"@_a
à _ %	kF6A
à _ :	f<I=
à _ aprè	^DP%
à _ au	@5jE
à _ avec	>]Q<
à _ badge	[JV<
à _ caisse	5[PQ
à _ carte	bII5
à _ ce	aTG3
à _ cette	a@X3
à _ charge	N?bB
à _ commande	O=NT
à _ créancier	^E;U
à _ dans	=EaK
à _ demande	67_L
à _ domiciliation	DKd7
à _ en	/@gF
à _ et	<E_L
à _ frai	BLh;
à _ h	@I>j
à _ huissier	F?c?
à _ il	@NUV
à _ jour	"=mQ
à _ la	bGBG
à _ le	?GIb
à _ les	@LdB
à _ livraison	@Le<
à _ merci	:Hk2
à _ ne	@f;E
à _ nom	?Ff?
à _ on	aIAB
à _ paiement	BT7b
à _ par	8OYP
à _ pas	:CaM
à _ payer	GaD:
à _ place	aMAH
à _ pour	<E4p
à _ prélèvement	aJS/
à _ que	?KbB
à _ retourner	FGh<
à _ réception	e@?<
à _ régler	AH=d
à _ réservation	YES6
à _ sans	C@f?
à _ service	LL^@
à _ somme	BJb6
à _ sortie	LHZ?
à _ source	EFa?
à _ sous	8Ep5
à _ sur	Y;W:
à _ trésorerie	KL>a
à _ verser	eB>A
à _ virement	@LcA
à _ vos	HF9e
à _ votre	QC]>
à _ vous	:Gi=
à _ zero	zH&<
à _ ¤	8_BT
à _ à	7CdI
à acquitter	;BaH
à acquitter avant	BNb@
à avancer	aICE
à bientôt	@G>c
à ce	"RZZ
à ce jour	"=mQ
à cette	AR_4
à cette somme	BJb6
à charge	P;JT
à charge de	fF:A
à compléter	DJe>
à compléter et	CKe<
à compter	@EHf
à compter de	9IT^
à compter du	OI:a
à conserver	RZ[-
à conserver avec	E=aF
à conserver ne	@f;E
à conserver par	E>]G
à conserver sans	IAaA
à domicile	=B<e
à débiter	<Fk5
à débiter votre	DId9
à décembre	OC>Y
à déduire	7Bp1
à déduire :	9Cj4
à défaut	:9Fg
à défaut de	J@dA
à détacher	BDp.
à effectuer	aEP?
à envoyer	XJ_7
à faire	NAa;
à faire les	BLaE
à jour	p:S"
à jour de	aIG<
à l'accueil	=;aI
à l'arrivée	PHX?
à l'atelier	FGBa
à l'avance :	LKi6
à l'eau	@d:E
à l'hôpital	eGN*
à l'inscription	aEN:
à l'ordre	,BUU
à l'ordre de	6DYM
à l'ordre du	2EL[
à l'université	^LI=
à l'échéance	n<8@
à l'échéance :	FI>c
à l'échéance la	ZKV>
à l'étude	M@TQ
à la	W>NQ
à la charge	ND_:
à la commande	O=NT
à la demande	@@NW
à la livraison	@Le<
à la réception	e@?<
à la réservation	YES6
à la sortie	LHZ?
à la source	EFa?
à la trésorerie	KL>a
à les	Ic=>
à notre	><aN
à notre huissier	F?f9
à notre service	LL^@
à nous	X7ZC
à nous retourner	FGh<
à nous régler	CI?b
à nous verser	cC?A
à part	7AUV
à partir	Z^0E
à partir du	[_0C
à payer	M;PY
à payer #	"AoF
à payer :	eBH<
à payer au	5E_S
à payer avant	aI<M
à payer ce	eX17
à payer du	<NdE
à payer pour	BKBb
à payer zero	yG';
à payer à	AMaE
à rendre	E;Cc
à réception	/As4
à régler	I=^K
à régler :	nC85
à régler au	ALh<
à régler avant	>L=g
à régler en	7EeE
à régler pour	FM;f
à régler à	IFc7
à sa	jB@3
à sa charge	kBB/
à solder	K?f/
à solder cette	dB<A
à son	EIk3
à titre	Km1<
à tort	;b:N
à un	HIe@
à valider	?Fe;
à valider dans	?Fe;
à valoir	JEb9
à valoir sur	JEb9
à verser	8Oi@
à verser par	:E[S
à verser à	6IdK
à virer	?GAe
à vos	@FaL
à vos frai	BLh;
à votre	C9^Q
à votre banque	NHa7
à votre caisse	?aTC
à votre carte	cM@B
à votre charge	C?]O
à votre créancier	^E;U
à votre demande	;=fD
à votre prélèvement	bLF<
à votre virement	@LcA
à vous	3h/Y
à zero	1aEU
à zero ¤	1aET
à zéro	Sa5G
à ¤	:C/s
à ¤ #	:C/s
à échéance	nE1=
änderungen	EB?a
ça	I7/k
è _ #	DEAa
è _ :	<J_N
è _ a	W=MN
è _ addebitata	^;N=
è _ al	a@X,
è _ alcun	W_;F
è _ alla	1CkF
è _ annullata	@a>V
è _ archiviato	Bc>D
è _ bolletta	LJ_@
è _ carico	?@h9
è _ con	Ud@?
è _ credito	g7>G
è _ dal	i=@:
è _ dalla	eJ;>
è _ detratto	=KaG
è _ di	G_;U
è _ dovuta	<Wa1
è _ dovuto	4][=
è _ e	HCcC
è _ esigibile	CEa=
è _ fattura	Mg<=
è _ fino	@IaF
è _ il	8A8m
è _ in	MQ4d
è _ incassata	V?V9
è _ insoluto	=FdB
è _ inviato	DSX@
è _ nella	_HR4
è _ pagare	>Nj9
è _ pagata	M6VP
è _ pagato	UFX8
è _ possibile	EId<
è _ quindi	@EXU
è _ regola	e=-P
è _ respinto	<Ej:
è _ revocata	@Ce@
è _ richiesta	La@E
è _ rifiutata	6El=
è _ stata	7C]Y
è _ suo	:II^
è _ versato	aAT9
è _ ¤	?GFa
è a	G3YS
è a carico	?@h9
è a credito	g7>G
è a suo	:LG_
è addebitato	aJ@E
è allegato	aFK>
è ammesso	:CP]
è ancora	0Cn@
è annullato	GSY?
è arrivata	Aa;[
è automatico	PHT?
è compresa	aLGB
è compreso	>?YR
è da	=Lk9
è da pagare	>Nj9
è di	AC8h
è di ¤	?GCa
è domiciliata	YAX6
è dovuta	>aCI
è dovuta per	G>]Q
è dovuto	ec62
è già	P?WE
è già detratto	=KaG
è già stato	OFW@
è il	LF@^
è in	m5"Z
è in regola	f=.N
è interamente	fD<@
è la	;:SX
è la bolletta	LJ_@
è liquidato	gD7A
è ora	@AZR
è ora esigibile	CEa=
è pagata	fB=J
è passata	JDd;
è pervenuto	ZBP;
è più	=VY:
è priva	HaC>
è priva di	HaC>
è richiesto	Pd8;
è richiesto alcun	AaCH
è rinnovato	=EQW
è scaduta	:GaM
è sempre	=?d@
è stata	GaP>
è stata addebitata	^;N=
è stata annullata	@a>V
è stata incassata	V?V9
è stata pagata	R7WC
è stata revocata	@Ce@
è stata rifiutata	6El=
è stato	L[V8
è stato archiviato	Bc>D
è stato inviato	DSX@
è stato respinto	<Ej:
è tornato	=FdB
è tornato insoluto	=FdB
è una	Ji6G
è una fattura	Mg<=
è una richiesta	La@E
è valida	E@]N
è versata	gF;8
échec	7AcK
échue	9?Ak
échue _ #	<DCg
échue le	<DCg
échue le #	<DCg
échéanc	5e:L
échéance	e-LG
échéance #	^;"U
échéance # #	]F1K
échéance :	)?o9
échéance : #	)?o9
échéance _ #	V6h6
échéance _ le	[L?P
échéance au	[I9J
échéance du	aA-E
échéance du #	aA-E
échéance le	^?MD
échéance le #	^?MD
échéance à	RFZ@
échéancier	Q6E_
éco	:CDh
école	A?@e
écrite	JL@a
édité	7;aY
édité _ #	;=_Q
édité le	7;aY
édité le #	;=_Q
égaux	CEi5
électricité	@@Bf
élève	?@Ae
élève :	ABCa
émis	ML;Z
émis _ #	Q9@X
émis le	6<Ao
émis le #	7>Cn
émise	5d<P
émise _ #	:9Fj
émise _ erreur	Ah?=
émise le	:9Fj
émise le #	:9Fj
émise par	Ah?=
émise par erreur	Ah?=
énergie	G5Vb
énergie déduit	eA>@
érabl	FHFa
établie	EM=[
était	7OT[
étant _ sans	>@UU
étant débité	f?;@
étant resté	<>ZS
étant resté sans	>@UU
état	7e7C
état de	?>?f
éteinte	S_88
étienne	BEIa
étude	@@=g
étude de	EEAb
étudiante	BC?d
été _ de	kD8B
été _ il	LNaA
été _ la	?LaX
été _ le	<8bX
été _ merci	@MR[
été _ sur	m@;4
été _ vous	Se88
été _ à	d=9R
été annulée	AcAD
été débité	cJBC
été débitée	dJ=E
été débitée de	dJ=E
été déduit	AHg:
été encaissé	^?V6
été facturé	Ha=@
été imputé	bGG>
été imputé sur	bGB@
été payée	I7WU
été payée le	J9aB
été refusé	<NG_
été refusée	6DZV
été rejeté	<HcM
été rejeté par	BIk/
été réglée	VK=a
été versée	dJ?A
évacuation	@B<i
évacuation des	DFFa
één	8;@i
één jaar	CJCa
één maand	DHBa
êtes	jAT"
êtes _ automatiquement	cL=L
êtes _ aux	14n4
êtes mensualisé	iE=?
êtes prélevé	cL=L
êtes prélevé automatiquement	cL=L
être	&<hV
être _ le	FKl4
être _ sur	/C_V
être prélevée	;Kj6
être prélevée le	JMc9
être remboursé	JBf9
être retenu	;If<
être retenu sur	;If<
índice	G=F^
índice publicado	G=F^
íntegra	Z=6W
íntegramente	Nt,%
íntegramente por	Ec90
íntegro	^b)J
íntegro de	[_97
öffnungszeiten	JI2p
ögk	X7Y1
última	A;dH
última _ por	IFdA
última cuota	GDbB
última cuota por	IFdA
última factura	F@h1
último	G/YP
último _ :	:NaO
último _ de	ANAc
último _ del	ZL7a
último _ para	XJ@S
último _ recibido	=Ng;
último aviso	@:c>
último día	XH1a
último día del	aM>L
último día para	XJ@S
último mes	EFb?
último pago	+FDj
último pago :	:O^L
último pago recibido	=Ng;
über	oT.C
über #	9a=R
über # dm	:^^<
über # eur	O@NT
über # ¤	=[2e
über _ #	b<DA
über _ abgebucht	eL8E
über _ dauerauftrag	bB@=
über _ dm	:^^<
über _ eur	O@NT
über _ vollen	@bDD
über _ ¤	2e.a
über den	]V?=
über den vollen	@bDD
über die	F@aT
über einkommensteuer	D@Ea
über ihr	iG>=
über ihre	7<bF
über ihren	bB@=
über ihren dauerauftrag	bB@=
über paypal	lI3=
über paypal abgebucht	eL8E
übergabe	5>i:
übergabe an	7?k6
überholt	?Wa3
übernahme	CDb<
übernahme _ kita	CDb<
übernimmt	n)O5
übernimmt #	ANd;
übernimmt # %	ANd;
übernimmt _ %	ANd;
übernimmt _ arbeitgeber	aF=G
übernimmt _ betrag	W=T;
übernimmt _ hälfte	9Hi<
übernimmt _ jugendamt	_D;Q
übernimmt _ krankenkasse	RIV<
übernimmt _ versicherung	@BTW
übernimmt das	_D;O
übernimmt das jugendamt	_D;Q
übernimmt den	bAC?
übernimmt die	X@a2
übernimmt die hälfte	9Hi<
übernimmt diesen	W=T;
übernimmt diesen betrag	W=T;
übernimmt ihr	aF=G
übernimmt ihr arbeitgeber	aF=G
übernimmt ihre	I?VQ
übernimmt ihre krankenkasse	RIV<
übernimmt ihre versicherung	@BTW
übernommen	S7^E
überschussguthaben	f:V1
übersehen	GBg;
übertrag	7=ba
übertrag aus	:FgA
überweisen	]=PL
überweisen !	E2j(
überweisen :	nI15
überweisen _ bis	>If?
überweisen _ bitte	:DN[
überweisen _ den	?EJ]
überweisen _ ihnen	lI5>
überweisen _ selbst	?MI^
überweisen _ ziehen	QD^=
überweisen bis	AMLa
überweisen bitte	;LhB
überweisen bitte bis	@LdB
überweisen der	WFV>
überweisen sie	@HCg
überweisen sie bitte	:DN[
überweisen sie den	?EJ]
überweisen wir	eAM1
überweisen wir ziehen	QD^=
überweist	bIU<
überweist du	GNn4
überweisung	)5dU
überweisung _ #	^C@S
überweisung bis	DM7h
überweisung bis #	CN>f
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
द	4K@o
ब	AEEb
ब ल	AEEb
ल	AEEb`,
};
