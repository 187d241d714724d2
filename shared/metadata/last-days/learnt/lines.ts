// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.0657,
  lines: `!	J?Ka
! !	:B0r
! #	@HMX
! _ #	eH6D
! _ wessl	WHT@
! _ ¤	;HSZ
! dachdeckerei	WHT@
! dachdeckerei wessl	WHT@
! ¤	a?2T
! ¤ #	gI7A
! è	DEj8
#	QDCf
# !	<KEf
# # #	X?BX
# # %	@I:k
# # :	J;TW
# # ;	@J7m
# # ?	IM6k
# # account	Cd8K
# # acompte	AFf=
# # al	HI4k
# # am	<MLd
# # amount	BL@c
# # apr	?LOa
# # april	cC>@
# # au	?BSZ
# # b	BGJa
# # balance	*CZa
# # base	BLKa
# # betaalwijze	jKG6
# # betalen	BOIa
# # by	D^<G
# # cash	_D7E
# # chq	SFd0
# # con	IM7f
# # cover	aM<H
# # cuota	8?>l
# # da	EMb<
# # days	5DBl
# # debe	HGd:
# # dec	9KBi
# # del	@?7o
# # dernier	HN?c
# # do	_I;U
# # du	>:8p
# # e	@KBd
# # einzahlen	CHi7
# # el	IH;_
# # emitida	HIFa
# # en	XC@N
# # ersetzt	Fa?F
# # est	DP9a
# # eur	-?h@
# # euro	aC@J
# # f	>E?g
# # feb	/LEq
# # february	bBI@
# # forma	iKF7
# # gracia	JEaB
# # grazie	7Ha[
# # h	?KFe
# # importo	;FDg
# # indicando	CJc<
# # instalment	=LHh
# # is	RC7^
# # jan	1LFq
# # june	9JBf
# # kr	3JNm
# # kwh	FJGc
# # la	XB:W
# # las	ZL=K
# # last	ZI=J
# # m	>K^I
# # maart	HEcI
# # mandate	mK76
# # march	kD?7
# # mars	3Ei?
# # marzo	PBc?
# # may	<NIe
# # merci	@LM]
# # mode	jFC6
# # month	:NDg
# # no	Ka=G
# # non	a@4^
# # not	:JNW
# # op	^I=E
# # openstaand	6aX<
# # or	@J?e
# # pagare	?GaL
# # pague	G@aB
# # patient	ZJX@
# # pay	=K]M
# # per	II@c
# # periodo	?LIf
# # por	dML7
# # pour	R[=Q
# # prima	?DOa
# # prime	A<g?
# # principal	HNFa
# # prélèvement	UH4R
# # période	BNMa
# # quote	JMa@
# # rata	<NIe
# # reste	aO9E
# # règlement	dNH<
# # saldo	aA8T
# # se	aA8W
# # solde	?Y@a
# # t	:EO^
# # te	WL:Z
# # thank	[K@I
# # this	JaA>
# # ticket	?L_L
# # tot	EKGa
# # total	DGAd
# # u	=H@h
# # uhr	-BUV
# # und	=NDg
# # uur	I8WQ
# # van	JF4l
# # vervaldag	AJAa
# # vom	D@3k
# # we	DJCc
# # wordt	aF8D
# # y	RB@X
# # zahlbar	=L?e
# # zero	-H;v
# # ¤	c?#R
# # è	AbZ.
# % #	EJ@g
# % :	=@?i
# % a	<>_R
# % by	FNJa
# % d'escompte	DJ@b
# % de	8C[Q
# % del	ALh8
# % den	:Mf<
# % der	KDh6
# % des	CDh7
# % la	9Fj8
# % mehrwertsteuer	FCAe
# % mwst	DGCf
# % of	E@k7
# % on	;G]Q
# % over	KL>a
# % p	LL>a
# % par	gF2J
# % penalty	@H?k
# % per	@ATT
# % por	^BZ2
# % receiv	@OJ_
# % resto	8@m5
# % skonto	>DVP
# % totale	EXP7
# % van	GEa=
# % you	UKZ/
# % zu	GGj6
# % à	FMBa
# :	^;HS
# : #	e='Y
# : :	BNBe
# : a	<OJd
# : account	INCa
# : addebito	aNCA
# : al	aFI=
# : balance	MIc0
# : cambio	sF1/
# : change	hE6<
# : da	>Go.
# : declin	BL;f
# : entregado	@Ak3
# : gracia	:Of?
# : le	AM?c
# : less	YKO<
# : lieferung	=NJb
# : n	>MMe
# : nog	OMZ5
# : nous	AKaE
# : office	FKCa
# : online	aNa2
# : open	[JQ,
# : pagato	SGV:
# : paiement	VGQ<
# : payment	]IY9
# : please	CLe<
# : recibido	OE]3
# : rendu	hD=9
# : residuo	aGN?
# : rest	8L>j
# : resta	aKQ7
# : resteert	aFI=
# : resto	rH%7
# : rückgeld	aJDA
# : saldo	dMF;
# : solde	lK0B
# : somme	aLN;
# : su	8OdJ
# : this	@NaQ
# : versamento	9cQ5
# : you	LOc=
# : ¤	QE?[
# ;	@L9m
# ; le	gO?@
# ; please	G[@R
# ; the	<JRW
# ?	EJDc
# _ #	[B:d
# _ %	@I:k
# _ :	G@Eg
# _ ?	XI?P
# _ a	T6VO
# _ ab	GB4e
# _ abgebucht	]GP<
# _ abgelehnt	9GTS
# _ abona	fJ8?
# _ abonnement	AJGb
# _ about	[N;O
# _ abril	X;?R
# _ abzug	>H9l
# _ acconto	3@jD
# _ account	:aFP
# _ acompt	:LUa
# _ acompte	9EbF
# _ actual	ALJa
# _ addebito	eF1D
# _ af	iIJ8
# _ after	4IR]
# _ agosto	]<PE
# _ al	?AUa
# _ alla	]>KC
# _ alleen	BKaF
# _ als	EXf7
# _ am	X31a
# _ amount	8OZV
# _ annullata	J]R5
# _ annulé	M>^T
# _ ante	D=RY
# _ anterior	BMEa
# _ anual	HM=c
# _ anzahlung	3H;m
# _ aplicado	<MZS
# _ appel	7IEm
# _ appli	>DcM
# _ apr	>IAi
# _ april	aA6F
# _ aprè	aC2c
# _ arbeid	HBCd
# _ as	Pc9@
# _ at	>J6s
# _ au	E;TZ
# _ aucun	EaGA
# _ auf	=9XT
# _ aufgehoben	DdJ3
# _ auto	9N@i
# _ automatico	dMG=
# _ automatique	IL;[
# _ automatische	[N<Z
# _ automático	GN=]
# _ autorizzata	_:L;
# _ avant	@<XV
# _ avec	EKAa
# _ avril	dHE?
# _ b	<CAo
# _ balance	Cfc*
# _ bankgebühr	JJb>
# _ bar	=L_I
# _ base	>IFf
# _ be	cJ7O
# _ because	ILaD
# _ bedrag	@IAc
# _ been	TL^=
# _ begleichen	DFk4
# _ bei	3AcG
# _ beitrag	<IAe
# _ bekommen	TE:Z
# _ belast	aN@I
# _ belastet	hA9<
# _ belastung	XJ[?
# _ bereit	>BGa
# _ betaald	;<Se
# _ betaalt	aL8^
# _ betaalwijze	jKG6
# _ betalen	EALa
# _ between	FMAb
# _ bij	<BRY
# _ bill	W;CP
# _ bin	>KL_
# _ binnen	<DaT
# _ bis	[=WB
# _ blijft	HLd<
# _ boete	IJd;
# _ brutto	BIb@
# _ btw	MG>^
# _ buchen	qF;2
# _ by	NT[?
# _ c	?>;o
# _ cada	fLB=
# _ cambio	nB2:
# _ cargo	XJ/Z
# _ carta	_L>F
# _ cash	^D3H
# _ celle	7>eF
# _ cet	H7dB
# _ cfa	FJDa
# _ change	hE6<
# _ chaque	QK]8
# _ charg	WB]?
# _ charge	KU2[
# _ che	FaGG
# _ chf	N?)f
# _ chq	SFd0
# _ chèque	IL4i
# _ claim	c=<?
# _ client	@KaF
# _ cliente	HK?c
# _ clos	<ZEP
# _ code	EX]@
# _ collect	aKEC
# _ come	fFR;
# _ compresa	7DBm
# _ compte	=NFb
# _ consommation	AHAe
# _ conto	aH9F
# _ contributie	<IXa
# _ cool	GZQ@
# _ cost	BLHa
# _ cotisation	=AZR
# _ cottag	DHGa
# _ courant	8FAh
# _ court	AK@a
# _ couvert	VA:U
# _ credit	aR@A
# _ cuota	,_CT
# _ d	c@5Q
# _ d'escompte	DJ@b
# _ da	+MjK
# _ daarna	EL9h
# _ damit	aGAE
# _ dan	HKAa
# _ danke	ZL@K
# _ das	PH8a
# _ date	OI9_
# _ days	2??t
# _ dd	RL_=
# _ debit	V[8K
# _ dec	FF>b
# _ december	=HBf
# _ declin	+@o>
# _ del	86Og
# _ della	=KTT
# _ deposit	AI3l
# _ der	>4P^
# _ dernier	CM;i
# _ dernière	>G^J
# _ des	6>Sa
# _ desde	YI[@
# _ detratta	DEaL
# _ deuda	?Y;]
# _ di	YN?P
# _ diciembre	;C>j
# _ die	7JP^
# _ diferencia	;LdJ
# _ differenza	8Mg<
# _ direct	kL:;
# _ discount	9j0=
# _ do	]H:a
# _ domiciliër	bNG>
# _ door	;EBf
# _ dopo	B@YL
# _ dovuto	RX6R
# _ du	:5Kg
# _ due	J;[K
# _ durch	U;aF
# _ dès	<IaF
# _ débit	d@P<
# _ débité	hJ;=
# _ déduit	<=QZ
# _ día	EG@c
# _ dû	@N=g
# _ e	LT)l
# _ each	GJ?c
# _ een	BD;g
# _ ein	c?:H
# _ einzahlen	CHi7
# _ ella's	XL]>
# _ emisora	FKa@
# _ emitida	FHFa
# _ en	J>Ia
# _ ending	xI4*
# _ enero	XH8V
# _ enfant	<cI>
# _ ensuite	HLBa
# _ enthalten	<A9i
# _ entregado	?Ai?
# _ entro	:EO[
# _ erhalten	N?i5
# _ ersetzt	:Y8^
# _ es	^AX@
# _ est	:;[W
# _ esta	6iP2
# _ este	FY=[
# _ estg	GJ=c
# _ et	Z]5L
# _ eur	%0eL
# _ euro	_A=K
# _ every	?KfA
# _ exigible	TB<T
# _ f	C=Ie
# _ faccia	lF5<
# _ factura	SW7Y
# _ facture	3GHi
# _ factuur	^1SE
# _ factuurdatum	ALEb
# _ falta	7GcM
# _ fattura	@=<g
# _ febrero	aG/T
# _ february	e?B@
# _ fecha	VK5X
# _ fehlt	DFCa
# _ fin	IJaD
# _ fine	5De@
# _ first	UC>S
# _ for	I8YZ
# _ forfait	>LAe
# _ forma	iKB8
# _ fr	CC8g
# _ frai	<D:l
# _ frau	EIGa
# _ from	_D<J
# _ full	UTV:
# _ fund	BIIa
# _ further	lC;;
# _ fällig	a;FK
# _ février	VG8V
# _ für	^H,_
# _ gaat	UL;]
# _ gas	CGCg
# _ gasto	38WS
# _ geen	SA:]
# _ gelöscht	KbG9
# _ genoeg	bNB@
# _ gesamt	?HEe
# _ gestorneerd	AKBa
# _ geweigerd	7IXW
# _ geïncasseerd	dK;D
# _ già	.cBY
# _ gracia	AEk=
# _ grazie	8GbN
# _ h	SF8]
# _ ha	:CX[
# _ haben	6WaA
# _ haga	dGE;
# _ hard	cLJ>
# _ has	<^KL
# _ hasta	CKEe
# _ have	6EQi
# _ heathrow	@LGa
# _ hebt	TL:V
# _ het	VD2]
# _ hiermit	IIb7
# _ hold	GNFb
# _ holen	bMD>
# _ house	GD>c
# _ hábil	BK>d
# _ i	>F5l
# _ iban	^K@G
# _ ich	QA<_
# _ id	cI7D
# _ ihnen	aE:J
# _ ihr	OE=]
# _ ihre	CI;f
# _ ihrem	WI:R
# _ il	P7<d
# _ ils	EBh8
# _ im	P>b?
# _ impayé	?Jb@
# _ importe	>H>i
# _ importo	A8Ta
# _ in	O6Ha
# _ incasso	_A3Q
# _ includ	FM<f
# _ incluido	IK?b
# _ indicando	AJh6
# _ ingetrokken	6ac4
# _ ingresso	@J>c
# _ inkl	FECa
# _ insoluto	2DFh
# _ instalment	0a4X
# _ insurance	>ODe
# _ invoice	aXK;
# _ is	4U[N
# _ isapre	aK=K
# _ issu	?THZ
# _ ist	<KNa
# _ iva	aA5N
# _ jan	7JBp
# _ january	HD>b
# _ je	2CGm
# _ jour	ELCc
# _ juillet	DKEa
# _ july	>L=h
# _ june	SI<Y
# _ juni	>MaO
# _ junio	UWT@
# _ jusqu'au	BM>e
# _ karte	b>T3
# _ keine	HfE:
# _ komt	H[N?
# _ kosten	1RWR
# _ kr	3JNm
# _ ksh	ALKa
# _ kwartaal	?HaD
# _ kwh	@E>j
# _ l	GABe
# _ l'importo	CAf=
# _ la	?GCf
# _ lane	@ICi
# _ las	XJ<O
# _ laste	;JGf
# _ lastschrift	NE9Z
# _ late	ILBa
# _ le	Z1IT
# _ leave	cIAC
# _ lectura	>J?i
# _ lieferung	4MDk
# _ livré	ALEc
# _ los	7BeP
# _ m	;FcJ
# _ maak	@N_F
# _ maaltijden	7JcD
# _ maart	HEcI
# _ mag	@GJa
# _ mahnkosten	?I>e
# _ mai	8IZR
# _ mandate	nDI1
# _ mandato	dJA@
# _ march	pA;4
# _ mars	;@cO
# _ may	RJ>X
# _ mayo	X[F@
# _ mededel	EMJa
# _ mehr	8CP]
# _ mehrwertsteuer	FCAe
# _ mei	7HeC
# _ mese	^IO>
# _ met	5IKc
# _ miete	9LS]
# _ mill	CJKa
# _ mislukt	<HBb
# _ mode	jEA7
# _ moet	BKk4
# _ mois	bIJ8
# _ monatlich	6I^P
# _ money	@ZFN
# _ montage	CJKa
# _ montant	OE9a
# _ muss	DMAc
# _ mwst	CG?h
# _ möglich	YLd7
# _ n	V<KO
# _ n'a	;H_Q
# _ na	@J0r
# _ nach	YH4[
# _ nachzahlung	6FFf
# _ namur	CKHa
# _ ne	;Rd5
# _ nebst	II=d
# _ neu	I<dA
# _ new	9Dp8
# _ niet	;aOM
# _ no	Dk5E
# _ noch	K:PX
# _ nog	;BUZ
# _ non	PV5_
# _ none	FJIa
# _ nostro	CNj5
# _ nota	Db7K
# _ noth	A]?P
# _ nov	@FGa
# _ novembre	GKGa
# _ now	0<jC
# _ o	DI2l
# _ octubre	aIH=
# _ oder	WE3O
# _ off	aF;M
# _ office	@HCc
# _ ohne	IH,q
# _ oltre	NN=d
# _ om	AI>f
# _ on	a?FP
# _ onder	@IZU
# _ onderhoud	dME=
# _ one	Ha?E
# _ online	]Ma2
# _ ons	CM=g
# _ op	R5%i
# _ openstaand	-eY9
# _ opnieuw	^J>L
# _ order	jL4@
# _ ore	OI@[
# _ ou	aN;P
# _ our	@DJa
# _ out	SS7Q
# _ outstand	=E^F
# _ overmaken	@I]J
# _ owing	VE>S
# _ p	GI=e
# _ pagabile	DFh;
# _ pagado	7MAj
# _ pagamento	lHD4
# _ pagar	5FTe
# _ pagare	1OZW
# _ pagata	ZMV7
# _ pagati	-Mm@
# _ pagato	RGU?
# _ pago	_A0K
# _ pagopa	CK=b
# _ pague	GDaB
# _ paid	>HNe
# _ par	a;=T
# _ para	9;?i
# _ park	DMHa
# _ part	^D6Y
# _ pas	L?PW
# _ past	EI;f
# _ pay	?<eM
# _ payable	3;WZ
# _ paypal	gJC8
# _ penalty	>I?n
# _ pendient	,@h@
# _ per	>7Ji
# _ piso	CJc<
# _ plan	RJ>U
# _ plazo	@KDg
# _ please	EOb@
# _ plus	VH<a
# _ poi	BJ<c
# _ por	a4V?
# _ pour	PF8f
# _ preleveremo	eL;C
# _ price	cKG>
# _ prima	7>SY
# _ prime	@<g@
# _ principal	HNFa
# _ pro	?c<K
# _ property	?IFc
# _ prossima	4LhA
# _ provision	=F@k
# _ prélevé	eLC;
# _ prélevée	dM??
# _ prélèvement	BD0e
# _ prévu	SC9T
# _ próxima	5KeB
# _ purchas	MNaB
# _ période	BNMa
# _ quarter	SL6_
# _ que	=YD_
# _ queda	E9ZQ
# _ questa	PXR=
# _ quota	1X^F
# _ r	<FFg
# _ rata	QF9T
# _ rate	=I@i
# _ read	7GKl
# _ rechnung	;AFb
# _ recibido	NEa4
# _ recibo	XGd:
# _ ref	fJ<?
# _ refus	>MTW
# _ rejeté	=GAc
# _ reken	8GbP
# _ remain	Df:;
# _ rendu	hC=:
# _ rent	9NDj
# _ residuo	U?QK
# _ rest	=AdI
# _ resta	WGV9
# _ restano	7Hk:
# _ restant	mL/Q
# _ restbetrag	aEH>
# _ resteert	YDN<
# _ restent	@GTU
# _ resto	a?^0
# _ retenue	aLF=
# _ rise	CJLa
# _ risico	?M^H
# _ risulta	@F=d
# _ road	EHGa
# _ row	>DHi
# _ rs	8@h<
# _ règlement	_L?H
# _ rückgeld	aJDA
# _ s	FF5g
# _ saldo	U:UB
# _ sans	?FUX
# _ sarà	bJ>L
# _ scadenza	8HRc
# _ schadevergoed	:49j
# _ schriftelijk	MH<d
# _ schrijven	aJ?A
# _ sdd	?L_U
# _ se	Z;4_
# _ segunda	EDCd
# _ segundo	AJEa
# _ semestre	:H?k
# _ septiembre	dL7I
# _ sera	oJ;8
# _ seront	fM=@
# _ si	RI/a
# _ sich	Ob9H
# _ since	@MaC
# _ sind	BK;f
# _ skonto	>DVP
# _ so	@OGa
# _ solde	V9LS
# _ sont	JI?a
# _ sous	GKCa
# _ spätesten	CMFb
# _ st	AKJc
# _ staan	GCe<
# _ staat	DICb
# _ stand	<IFd
# _ stato	XFW7
# _ still	:FBh
# _ storten	GL=a
# _ street	?DCg
# _ student	(HpE
# _ su	F?6j
# _ sulla	bKA?
# _ suma	:JaI
# _ summe	CFGc
# _ t	9EJb
# _ ta	@MJb
# _ take	CN>g
# _ tarjeta	=K<g
# _ taxe	aE@D
# _ te	#O_T
# _ telt	GN@[
# _ ten	<JDh
# _ term	DMHa
# _ terug	[E@N
# _ teruggeleverd	FIaB
# _ thank	VDc<
# _ that	FLEc
# _ the	SH>^
# _ then	OE?Y
# _ there	S4XH
# _ through	VN=W
# _ ticket	8AN_
# _ tier	<HAe
# _ today	DEaF
# _ top	iJ=6
# _ tornato	:KeB
# _ total	.T7t
# _ totale	:AaS
# _ toujour	MHh7
# _ tps	AGEb
# _ transfer	?L[U
# _ trimestre	AJ@d
# _ ttc	QF8_
# _ tva	CJEa
# _ tvq	CHFb
# _ tweede	UL>P
# _ u	1>eP
# _ uhr	'@T[
# _ uitgevoerd	9AcG
# _ un	IL7j
# _ und	BH:g
# _ unpaid	4>eC
# _ us	LHAa
# _ ust	CGCc
# _ uur	I8WQ
# _ uw	P<NQ
# _ v	6UKU
# _ van	h<DM
# _ vanzelf	jNI4
# _ vehicle	DNJa
# _ vence	9FaJ
# _ vencimiento	(G7u
# _ verbleibende	BEl6
# _ verrechnet	NCa9
# _ verrekend	>Fg;
# _ versamento	4bOA
# _ versare	35aQ
# _ versato	hO6H
# _ verschuldigd	@ZKM
# _ versement	2F<v
# _ vertrag	IK@]
# _ vervaldag	=H?e
# _ vervaldatum	[L:M
# _ vervallen	eD9G
# _ via	^C2Q
# _ vidange	=KCa
# _ vielen	8KaK
# _ visa	mJ38
# _ visit	@IJb
# _ visita	:IGe
# _ voldoen	;KJ_
# _ volgende	5KgC
# _ vom	E:d>
# _ von	CBk:
# _ voor	N=bA
# _ vorher	IEb>
# _ vos	>G>f
# _ votre	]?DK
# _ vto	0H?n
# _ vóór	JL9h
# _ waarvoor	?Lc8
# _ was	G?^S
# _ water	@LHe
# _ we'll	EIBd
# _ week	aHX<
# _ weer	TD8a
# _ were	:I]M
# _ which	3=cP
# _ wij	Y]6M
# _ wir	Yg'G
# _ wird	T^,O
# _ wordt	Y>[B
# _ x	HH>d
# _ xx	:HGh
# _ y	J<>b
# _ yard	IIHa
# _ year	:JUY
# _ zahlbar	1HZS
# _ zahlen	;HTU
# _ zahlender	CLEa
# _ zahlung	6J:m
# _ zelf	@Hd?
# _ zero	a,FM
# _ ziehen	dV@8
# _ zijn	8=XV
# _ zu	,5Pc
# _ zum	qD44
# _ ¤	c@<T
# _ º	Y??L
# _ à	A@P^
# _ è	6RM[
# _ échue	?GGc
# _ échéance	I;YQ
# _ último	?LFc
# _ über	?QD^
# _ überweisen	aH=W
# _ überweisung	aI>B
# a #	0AaL
# a cuenta	9KU[
# a estg	GJ=c
# a m	BL?f
# a month	]JZ6
# a pagar	=HEd
# a saldo	L@_/
# a suo	LJaB
# a week	aHY:
# aan	>L;h
# aanmaningskosten	HJ>b
# abgebucht	bL@C
# abgelaufen	3>XR
# abgelehnt	/Di@
# abgelesen	EHLa
# abr	DJ?e
# acconto	;K7k
# account	;a7X
# account #	CF=m
# acompte	7EcI
# actual	@NJc
# addebito	YH<L
# addebito automatico	aMH>
# admin	BLHd
# administratiekosten	>E^J
# af	nC96
# afgeschreven	aKAK
# afschrijv	oI@2
# after	5GaH
# afvalstoffenheff	@JHe
# al	6GAu
# al #	:H:w
# al betaald	:NTX
# alla	@Ia@
# alle	@IDd
# alle #	BJFa
# already	@AZU
# altdorf	FFJa
# am	KH>b
# am #	eI>A
# amount	KG3h
# amount due	NK<c
# an	K@8e
# and	SO<W
# and #	<HGj
# and is	CKDc
# and it	>Ec@
# and the	ZF?O
# and we'll	@LJb
# and you	>a?L
# annual	BMHc
# annulé	LQV<
# ans	=A6m
# ante	DF8l
# ante del	GK>g
# août	U>]=
# août #	-F?s
# aplicada	G7h8
# appel	MJDa
# appli	76ZX
# apr	aT,I
# apr #	VU?H
# apr :	eK4J
# april #	Y?3V
# april noth	E^@K
# aprile	]MS?
# aprile #	EG6h
# are	8CZW
# as	PF@Z
# assessment	?LAd
# at	>L?k
# at #	CNJb
# au	:BaV
# au #	@@XU
# au plus	FLFa
# auf	SW4W
# auf das	KI<d
# aufgehoben	DaA>
# aug	XG@K
# aug #	XG@K
# august #	RD0a
# augustu	B=O]
# aus	9@5k
# ausgeglichen	^DH=
# automatische	ZI@N
# autr	CLaB
# autr client	DNc=
# avant	9LCh
# avant le	9NHf
# avril	R>9Z
# avril #	AE<f
# avviso	ZB@N
# año	@LEb
# b #	DJIa
# back	ILAa
# bags	;EBg
# bajo	EGIa
# bal	*Ch=
# balance	L:SQ
# balance due	WF?Y
# balance ¤	aMX+
# bank	@LDe
# bar	h?4<
# base	;IJh
# bedrag	5B<n
# behind	CLEa
# bei	9B/q
# bei der	IJ<e
# beitrag	>?Fc
# belast	gA+@
# bereit	;EbC
# besten	dLB9
# besten dank	dLB9
# betaald	;M]_
# betaalwijze	qKF/
# betalen	=FOX
# betrag	8DRa
# bezahlt	^G<U
# bij	"BaU
# bij ons	DOCa
# bill	Y@AL
# binnen	EJ@b
# bis	;WFY
# bis #	;XGV
# bitte	R<UR
# bitte nicht	cAAC
# bitte überweisen	DMBa
# blijft	B8j<
# blijft staan	GCe<
# bonifico	6IRa
# bridge	;KFh
# btw	@HCe
# bus	DIMa
# bus #	DIMa
# busines	KN@a
# by #	5JNd
# by card	@K]R
# by direct	aNEA
# c	9;7s
# c c	LKBa
# call	=U>^
# canone	;MMf
# card	hJB:
# card ending	fLE;
# cargo	QG>X
# carta	cE<?
# cash	eCL;
# cash or	CNAe
# charg	eI1E
# charge	5aMO
# charge is	DbDB
# check	cJ7C
# chf	T>4W
# chf #	X@:P
# chq	SFd0
# chq #	SFd0
# clos	=CLg
# cobrado	e>:G
# come	lF6:
# comme	bH?C
# como	bG8O
# con	OA8a
# con addebito	eNG:
# consumo	<KKi
# contanti	hD<;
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
# current	5H^O
# current charg	7J_M
# cvf	DCJa
# d	@>Hg
# da	',kO
# da pagare	8@]R
# da versare	35aQ
# dagen	ACIa
# dagen :	INAa
# dagen na	FK8i
# dal	[E@K
# dan	GK?c
# dankend	-CiF
# dankend erhalten	/FiD
# dat	?MaQ
# dated	Ag6>
# dated #	Ag6>
# day	>VEY
# day cool	GZQ@
# days	/VQY
# days #	FKCc
# days after	MK:f
# days and	C^U@
# days for	HL?a
# days in	LH:g
# days net	FM>c
# days of	JGFa
# days to	LM@a
# de	^H:U
# de #	43Om
# de abril	X;?R
# de agosto	]<PE
# de cada	bMCB
# de chaque	QK]8
# de diciembre	AC?g
# de enero	YH9U
# de febrero	aG/S
# de junio	UWT@
# de mayo	X[F@
# de octubre	aIH=
# de rest	=JZN
# de septiembre	dL7I
# debit	mD>3
# debit #	eE?;
# dec	IE<a
# dec #	TF=S
# dec thank	INf8
# december	IJ3f
# december #	KE9e
# december and	ABHh
# declin	6>q.
# del	QR4X
# del #	NU8R
# del mese	aIP@
# den	=HDd
# denegada	<?j/
# deposit	>H@f
# der	=QG_
# dernier	GN?c
# dernière	WGa=
# des	aDIB
# devuelto	EJd>
# dgn	dJI;
# dh	<D?h
# di	W;6_
# di #	XD7U
# dic	0F4y
# dic #	6I:q
# dicembre	BM=f
# dicembre #	IF@a
# dicembre quota	H]R7
# die	P4US
# disdetta	;>=f
# dm	=Xd;
# do	MV6a
# do not	aZ8<
# door	=DUS
# door u	DJj5
# dopo	5KbP
# du	NN6e
# du #	5?4u
# du mois	_IM6
# due #	PI4^
# due by	LN:h
# durch	dG=?
# débitée	n?07
# débitée de	dH;?
# déc	5IMm
# décembre	>EAl
# décembre #	>I7s
# décembre nous	Hd8B
# déduit	@;Fa
# días	3=Pd
# días a	GN>c
# días de	JM>b
# días fecha	KN:f
# días hábil	BK>d
# días para	JL<b
# días y	LIb?
# e #	BFHc
# e appel	AKId
# e del	IJCa
# e genoeg	bNB@
# e geïncasseerd	cL<E
# e semestre	BIBc
# e termijn	2LFp
# e versement	AG?i
# e échéance	b@X4
# each	@@XR
# each and	?LaH
# each month	XN@O
# each on	APEa
# een	HMAa
# eigen	?M^H
# eigen risico	?M^H
# ein	aB3T
# eingegangen	aDDC
# eingezogen	gHC<
# einheit	FGJa
# einheit #	FGJa
# einzahlen	=Gf>
# einzug	lD?1
# el	Hd<H
# el #	CfB9
# emessa	ACFa
# emessa il	ACFa
# emitida	HIFa
# en	P97f
# en #	GGCa
# en moet	CKj3
# en ¤	>NbE
# encaissée	VFe5
# ene	PA6V
# ene #	RB:R
# enero	FJ@b
# entro	EI8k
# entro il	IJ>c
# er avril	dHE?
# er février	VG8V
# er janvier	?JGe
# er juillet	DKEa
# er karte	b>T3
# er mai	DL<e
# er mars	NG?Z
# er trimestre	>LAf
# er versement	:LLh
# erlassen	DcB:
# ersetzt	@c2Y
# es	=LAd
# eseguito	cF7N
# est	=OIa
# estimat	=GFi
# et	M>NV
# et #	@ICf
# eur	8MGd
# eur #	b8)E
# eur :	aN@C
# eur au	JKi7
# eur fällig	:K6l
# eur ist	BHHa
# eur le	aJAA
# eur tag	XJQ=
# eur zahlbar	JO6j
# eur zum	mG:4
# euro bitte	EMd=
# euro che	MbH7
# euro da	BF:f
# euro non	@c>F
# euro voor	XL_6
# exces	;IP[
# exces which	@O[N
# expirée	7Bk8
# extra	GLBb
# f	7aJJ
# f #	Ge=<
# f cfa	FJDa
# factura	V?:a
# facture	;K?e
# factuur	:?@h
# factuurdatum	BKEa
# fail	INEa
# fail which	INEa
# fattura	<a3Z
# favor	GDc?
# favor de	GDc?
# feb	QC4[
# feb #	LI/a
# febbraio	aI(K
# febbraio #	YA2S
# februar	YV?H
# februar von	bJC@
# februari	]A3S
# februari #	TA(a
# februari en	>MBc
# february	ZJ8S
# february #	]I9O
# february and	8]DN
# fee	HDbA
# final	=BW^
# fine	FMDa
# first	KH8e
# folio	BKIa
# folio #	BKIa
# fondo	@KFc
# for #	_HZ;
# for each	EMIa
# for ella's	XL]>
# for you	8JZT
# for your	?YDV
# for ¤	YK>S
# forfait	ANDc
# forma	nIA2
# forma de	nIA2
# fr	VE9Y
# fr #	VE9Y
# frai	CE?g
# frai de	DEBd
# from #	:N_K
# full	@UC_
# fällig	UD1X
# fällig am	XM9J
# fälligkeit	[L@N
# février	ZJ*X
# février #	MA0c
# février et	Z^;:
# für	aC?L
# gaat	eKA?
# gaat op	eLB?
# gal	:HJh
# gb	?B<h
# gebühr	<AcA
# gen	CKEb
# gen #	CKGa
# gennaio	]>2U
# gennaio #	SE.Z
# gesamt	<ILf
# geschlossen	HC<d
# geweigerd	6Dg?
# gewähren	NO>a
# gewähren wir	NO>a
# geïncasseerd	iJQ/
# gg	:EFb
# giorni	:?YT
# giorni :	FN?a
# giorni al	IHb?
# giorni dalla	?DI[
# giorni data	FKa@
# giorni di	XJ9^
# giorni prima	LL=c
# giorni può	OO@a
# giugno	_a@7
# giugno #	a99J
# già	W?V8
# già detratta	DEaL
# go	YI>L
# goes	iI;?
# graag zelf	CLaD
# gracia	ZDT>
# grazie	7Ha[
# grazie !	;NDf
# h	;A^Y
# h #	<JTd
# h avant	J=n1
# ha	:C<l
# haben	4ARa
# haben wir	4CU^
# has been	PMa=
# hat	Aa<E
# have	eH?=
# hebben	5a9c
# hebben wij	8b<a
# heur	5_JD
# heur à	JFa>
# hier	Ca?I
# hkm	AHKa
# hoeft	EdC9
# hoeft niet	EdC9
# hoja	JEIa
# honorair	>EI^
# hora	G@aJ
# hora a	ML=b
# hour	==cJ
# hour :	OHd>
# hrs	I7YT
# hst	DHGb
# i	XE;^
# iban	dKC?
# if	JLDa
# ihre	DE>b
# il	WB-a
# il #	aOKA
# impasse	CKKa
# importe	:GAk
# importo	M[6P
# importo dovuto	9a<U
# in	PQ<^
# in #	<MCf
# in credit	g:E=
# in full	Z[G;
# incassata	fHW/
# incasseren	jD<;
# incasseren we	dGG=
# incasso	bB4G
# incassokosten	=GRR
# indicando	CJc<
# indicando piso	CJc<
# ingb	QI?X
# ingb #	QI?X
# instalment	4IeB
# instalment #	;LJi
# insurance	CNFa
# interessi	@JGb
# interest	ALDg
# invoice	DH@g
# is	<?S_
# is due	8DWU
# is for	E=o1
# is geweigerd	7IXW
# is nog	JK8f
# is now	=BXP
# is open	>Ld=
# is paid	NO<c
# is still	EFDb
# is ¤	DMEa
# issu	Fa?L
# ist	:LUS
# ist noch	G?VN
# iva	_A9L
# iva #	@KKg
# j	_H?G
# jaar	:H:m
# jahre	G?;f
# jan	S=QP
# jan #	Z@b@
# jan :	8A8n
# januar	]^K/
# januari	UE0a
# januari #	RB;Z
# januari de	?MIa
# januari van	cLC?
# january	SI?X
# january #	XG:[
# january please	@HYP
# january thank	cJe.
# janv	]H=G
# janvier	b@7R
# janvier #	VC,Y
# janvier et	gM>?
# janvier pour	Q@]<
# jour	)F3{
# jour :	<Md?
# jour aprè	IM:f
# jour de	IA>i
# juillet #	=MEd
# juin #	KF9^
# jul	6CYa
# jul #	;ECg
# juli	U/SJ
# juli :	;H9i
# july	@DUZ
# july #	=H9r
# jun	oB:5
# june #	<Q2q
# june and	QK];
# juni	YUZ1
# juni #	Q92a
# juni :	@2_H
# juni ist	UCR@
# juni tot	GFa@
# k	:>@k
# kassenzeichen	?^GK
# kd	CFFb
# kg	5A@i
# kl	<GEj
# klm	@JDc
# km	=E?l
# km h	EHDc
# komt	@cJ<
# konden	?LPX
# kontant	aB[1
# kort	?CaG
# kort per	?Kd@
# kosten	@DCd
# kr	R?:Y
# kr #	aK>B
# kr by	AMOa
# ksh	=OOc
# ksh #	=OOc
# kva	E?Ec
# kw	BFBe
# kwh	<EJh
# kwh :	GJDa
# kwh teruggeleverd	FIaB
# kwijt	Cf7;
# kč	9FJk
# l	/[Ga
# l #	8cMA
# la	WC9a
# labour	BHHc
# las	WI:R
# las #	ZL=K
# last	UJ?S
# late	=FSU
# le	Sa<C
# le #	Dc;?
# leav	aIS=
# leav your	aMED
# lectura	EKIa
# left	X@NK
# less your	S@U7
# lesson	:IAk
# letter	AGFc
# liter	?CBh
# litr	:G@m
# loopt	dNF<
# luglio	?E^P
# m #	0HVb
# m :	?Ie>
# maanden ;	BMaA
# maart #	O<BZ
# maart is	C:bC
# maggio	X_>E
# maggio #	SA@P
# mahngebühr	BJ?b
# mahnspesen	@JBa
# mahnung	6Bw)
# mai #	C30h
# mai bezahlt	YGP>
# mai merci	aK?K
# mai solde	U7XB
# mandat	cIF=
# mandate	mK76
# mar	V=JP
# mar #	V>OM
# march	X@NM
# march :	RM4a
# mars	:QK^
# mars #	M?2e
# mars à	6Ei;
# marzo	a2RB
# marzo #	ZA5N
# matrícula	KM=e
# may	aZG;
# may #	N>%m
# may please	_MQ8
# mc	ADBi
# mei	_T=A
# mei #	6>?r
# mei betaald	W<S7
# mei is	?KcF
# member	CNMa
# mensualidad	8FaN
# mese	CB:c
# mesi	A?-o
# met	^L@H
# method	qKF/
# mg	DFBd
# mg l	EHCa
# mile	g:<@
# mileage	BIJa
# min	0EAt
# minimum	AK>g
# minimum payment	IM@b
# mit	VJ4_
# mit #	SN@]
# ml	?EIc
# mm	@?Df
# mode	oEB2
# moet u	KM_@
# mois	/>Pc
# mois :	@F]I
# month	4BUa
# month ¤	5L8n
# mwst	ELLa
# mxn	hH:<
# märz	CEk?
# n	ZD?J
# n #	aKDB
# n'a	BGc@
# n'a pas	BGc@
# nacht	F?d=
# nd installment	YLU?
# nd part	=NNe
# net	:KCj
# net à	?OIa
# netto	5HMc
# new	2>[T
# new balance	:AaJ
# new charg	>OWP
# next	e?=A
# next charge	aMDA
# nicht	38cY
# nicht mehr	:FaQ
# nicht von	BKg/
# niet van	<CYQ
# night	Z7RI
# no	ea%A
# no balance	[b:6
# no haga	dGE;
# noch	N@=e
# noch zu	=HU[
# nog	5=Jd
# nog niet	KC7h
# nog open	KN>b
# nog te	7EaL
# non faccia	lF5<
# non è	ED<d
# not	;FQW
# not cover	9Kn5
# nota	@a9N
# noth	h_;2
# noth further	cECB
# notice	II4m
# notice of	KK6j
# nov	2S.i
# nov #	.U1d
# november	AC0t
# november #	?H:q
# novembre	?WGW
# novembre #	==3r
# nr	@ABf
# nr #	@ABf
# o	HFAc
# oct	EH@e
# october #	9HDl
# octobre #	RC3X
# octobre :	]I@I
# of	:@aa
# of #	A@YS
# of this	CNg9
# of which	FO>b
# of ¤	CLGa
# offen	V?VC
# ohne	>G=j
# ohne abzug	GI>f
# oktober	@AMa
# oktober #	>FFb
# om	CJBb
# omstreek	eFI<
# on	gVA;
# on account	:IbK
# on or	lJ@:
# on the	VD3a
# on we	aOLA
# ontvangen	G;k1
# op	a7SD
# op #	b=V<
# open ¤	TIY8
# openstaand	6aX<
# openstaand ¤	6aX<
# operación	W?P9
# oppure	JM?b
# or	DJ4o
# or your	GMAa
# ore	<:Od
# ore #	GHAc
# ottobre	?DaO
# ottobre #	AF?c
# outstand	8BNa
# over	I<bC
# over te	EN?c
# owner	VLU>
# owner to	VMU=
# p	>GGe
# paga	eFa4
# pagamento	fCV5
# pagamento a	6FeC
# pagare	?GaL
# pagare con	AHk3
# pago	ZF6S
# pague	=?fA
# pague ante	I@d;
# paid	7LMd
# par chèque	TM@Z
# para	CE>c
# part	FM@a
# patient	N=XJ
# patient :	CNJa
# patient balance	7EZZ
# pay	:KQ^
# pay by	HNGa
# payable by	aJW:
# payable jusqu'au	FM@b
# payment	XF,T
# payment due	8H:t
# payment of	:OCg
# payment plan	BM@b
# penalty	DH=e
# per	9>Bm
# per il	@EcA
# periodo	6J>r
# pers	BEEd
# personen	EEGa
# personn	EHFa
# please pay	C?[R
# plus	GG<c
# pm	<IFm
# point	>JEc
# por	PT_:
# por pagar	AMaC
# pour	UY<O
# previou	CKIb
# previou balance	CKIb
# prima	;DO^
# prime	?=g@
# principal	HNFa
# prélèvement	aG3K
# prélèvement automatique	HM<a
# prélèvement le	iKF6
# punto	aCDD
# période	BNMa
# qm	>@Ed
# que	M@F[
# quota	4CTa
# r	:GAk
# r #	=JDf
# rabo	?HaC
# rabo #	?HaC
# rang	BHEc
# rata	2MDo
# rate	5I_J
# rd part	<NNe
# re	0AaU
# re mensualité	?MGc
# recargo	DFIa
# receiv #	PJa>
# receiv in	hH;<
# rechazada	;Fi:
# rechnung	HFCa
# rechnungsbetrag	0FBn
# recibo	+<gF
# referencia	CKLa
# refund	[LO8
# refusée	<>i9
# rejeté	;IK]
# rejeté par	BLg6
# remain	[ZG@
# remain balance	dMAE
# remainder	AJh:
# remit	LKa?
# rent	>NBj
# repa	CFDb
# residuo ¤	ZJR;
# rest	U8RH
# rest :	8MZT
# rest ¤	bHD;
# resta	aBM@
# resta ¤	bIV1
# restant	B@aE
# restant ¤	DFa<
# restbetrag	I9[T
# restbetrag #	0=o?
# restbetrag zero	pJ0C
# resteert	2GeR
# resteert ¤	2GnB
# return	0BdG
# return unpaid	6Hj8
# revenu	?Jb@
# revenu impayé	?Jb@
# reçu	tB,6
# ricevuto	_?M3
# rioolheff	>KLf
# rp	HLGa
# rue	BG>h
# rue du	HLBa
# règlement	gMG9
# s	=DAg
# saldo	U:*p
# samen	@IEa
# sarà	aNDG
# scadenza	W?DU
# scadenza #	=H]^
# scaduta	/@aK
# scaduta il	5HR]
# schrijven	gK?<
# schrijven wij	aM@F
# schuldig	9D=i
# se	V=SL
# second	@LHd
# seconda	BODa
# seconda rata	BODa
# send	aJB?
# sepa	YH5V
# sepa direct	eM<?
# sept	Ud=8
# september #	O:7]
# septembre	?UIZ
# sera	XK@T
# session	>H@i
# settembre	aB1F
# sgb	>[QF
# sgb v	>[QF
# short	;Ji7
# si	EK@b
# sig	FDFa
# sind	BB@e
# sind noch	JLa>
# smc	CGJb
# so	@ZH[
# so there	V3Z<
# so your	J]O<
# solde	5W2l
# sort	HMb?
# sort code	HMb?
# spese	.6_M
# spese di	DF@c
# st #	<Nf?
# st february	?MLd
# st half	9LLj
# st payment	=MGc
# staat	=HEa
# staat nog	>JFa
# stand	90Vd
# start	>LYU
# std	>S=Y
# std à	DU>S
# still	.?aV
# still to	0LaQ
# still unpaid	NAb?
# storniert	E<Sa
# strom	BKMb
# stunden	2aa>
# stunden vorher	IEd:
# stück	E@Dc
# su #	QKW:
# subscription	2ECo
# sul	UJ:]
# sul conto	_M>S
# summe	6g<?
# summe #	Bj?6
# sur	DX5c
# sur #	;HGg
# sur facture	JbH<
# t	38iG
# t #	B?aH
# t m	5DbE
# t n	?GYP
# tage	R@/j
# tage nach	bMH;
# tage netto	3IN]
# tage à	EKCa
# tagen	<AP[
# tagen #	MNe:
# tagen ab	JN@a
# tagen nach	KN@a
# tagen netto	MNi8
# tagen ohne	KK.n
# te	<@V]
# te betalen	H@Na
# te storten	GL=a
# te voldoen	;KM]
# ten	9IFh
# ten laste	;JGf
# ter	8f==
# termijnen	=Gd=
# terug	aI>B
# th #	<Nf?
# th and	MOa?
# th as	aNL?
# th instalment	BMKa
# th january	?IFi
# th or	<Nf?
# th quarter	CNEa
# thank	UK:U
# thank you	?O@g
# the	KH;_
# then	CMJb
# this	R^:K
# through	_K[;
# through your	WMa:
# thru	?HJ_
# ticket	>I[Q
# tischlerei	jEA6
# tl	?ILc
# to #	8KFs
# to be	YL5W
# to hold	GNFb
# to pay	<;fJ
# today	cJ7L
# toll	COFa
# tornato	>Hc@
# tornato insoluto	>Hc@
# tot	=AHg
# totaal	5FAq
# total	G=De
# total #	GGAc
# total a	;IaR
# total ¤	TK?R
# totale	''?~
# totale da	>IL]
# transazione	Z>P=
# trio	>Jc@
# trio #	>Jc@
# tva #	ELLa
# täglich	J@Fa
# u	H<+n
# u hebt	]M?K
# uhr im	EJEa
# uiterlijk	;LCe
# um	CIIa
# um #	CIIa
# und	JA?a
# und #	NE3_
# unles	9LDi
# unpaid	V]J?
# up	@MKc
# up to	@NMb
# ustg	16aV
# uur	1TTS
# uur à	KG>c
# uw voorschotten	WEP;
# v	=>Cj
# va	IMAa
# valor	DCMb
# van	a70_
# van #	O8G]
# van uw	^E9J
# van ¤	lI29
# vat	FIFd
# vehicle	CKIa
# vencimiento	RF/X
# verbrauch	@JIb
# verbruik	;LKg
# verbucht	dF=?
# verrechnet	HA4b
# verschuldigd	A=M[
# vervaldag	@IAb
# vervaldatum	VG.a
# vervaldatum :	WK0W
# vervallen	73gG
# vervallen op	DGDa
# verzichten	E_?J
# verzichten wir	E_?J
# via	^G@G
# vielen	@MaR
# vielen dank	@MaR
# visa	NH[<
# visit	AKHc
# vom	CO/i
# vom #	9R1i
# von	TA-_
# von #	G>Ec
# von ihnen	dKB@
# von ihrem	TI9U
# voor	WB;X
# voor #	:M@h
# voor de	aJIC
# voor deze	TJS?
# votre	KAGa
# votre avoir	NE[:
# vous	aG;F
# vto	8J=l
# vto #	8J=l
# vvg	DF?a
# w	a<Q9
# w #	ALd<
# warme	7JcD
# warme maaltijden	7JcD
# was	:CgF
# was declin	9Fn0
# was paid	UG>[
# was refus	>MTW
# was return	GIaA
# water	DLIc
# wattle	DKJa
# we	QF@a
# we will	XM@O
# we'll collect	bNH?
# week	>IBc
# week ¤	?MKc
# weken	KL@a
# went	aHBC
# werkdagen	BF>b
# werkelijke	>BaE
# werkelijke kosten	>BaE
# west	CIc<
# west #	CIc<
# which	P5cE
# wieder	;FdD
# wien	;EGb
# will	cG5L
# will be	fJ;D
# will leave	hJC;
# wird	fQK9
# wird am	aMIE
# wird aufgehoben	DdJ3
# wirksam	>_Z4
# with thank	UI2S
# with your	aLc3
# without	dJD>
# without further	eLD<
# wordt	bF2E
# wurde	N;Fa
# wurde belastet	bB;B
# wurde von	:IgC
# x	CBBg
# x ¤	:F9n
# xxx	?EEg
# y	h>4L
# year	^G9M
# you pay	SLT<
# your	FG7h
# your new	>Mf?
# zahlung	ZJT>
# zelf	RHd8
# zelf overmaken	@Id<
# zero	"9eg
# zero #	1JJp
# zero :	@N:g
# zero ¤	/@jA
# ziehen	fD==
# ziehen wir	fD?:
# zu	/;Mi
# zu #	ADKe
# zu zahlen	>JaJ
# zu zahlender	CLEa
# zusammen mit	aLDC
# zzz	P?a?
# zzz #	P?a?
# zł	8FKh
# ¤	FIHb
# ¤ #	aG8K
# ¤ :	MM[?
# ¤ ;	R>g6
# ¤ a	a>CT
# ¤ ab	KH<Z
# ¤ acompte	?MEb
# ¤ al	FGl0
# ¤ am	6DSa
# ¤ an	INk3
# ¤ ante	HHCa
# ¤ au	bKCA
# ¤ aucun	EaGA
# ¤ auf	DDh8
# ¤ bankgebühr	JJb>
# ¤ bei	9EdB
# ¤ bis	DL6n
# ¤ brutto	CKc>
# ¤ buchen	pMA6
# ¤ consommation	AGAe
# ¤ cotisation	BEe>
# ¤ débité	dM=A
# ¤ en	R?c8
# ¤ erhalten	hDI4
# ¤ est	UK9Z
# ¤ frai	=D=h
# ¤ fällig	RC"a
# ¤ für	PR>Y
# ¤ gasto	AG@b
# ¤ ihre	=K@c
# ¤ ils	EBh8
# ¤ im	IDo3
# ¤ in	T;GX
# ¤ ist	5BSa
# ¤ iva	]D<O
# ¤ la	NLl3
# ¤ mahnkosten	DJ@a
# ¤ monatlich	>KaC
# ¤ montant	GHBa
# ¤ nachzahlung	6FFf
# ¤ ne	;Ta7
# ¤ nicht	=Fc?
# ¤ no	J^T<
# ¤ non	=S^F
# ¤ paiement	BNEb
# ¤ par	^A;R
# ¤ pendient	?IJ]
# ¤ por	Y@LO
# ¤ pour	YB6^
# ¤ provision	CLEa
# ¤ prélevé	eLC;
# ¤ restano	FNf8
# ¤ restbetrag	YFO?
# ¤ resto	=Kj7
# ¤ sarà	bMDA
# ¤ scadenza	ANIa
# ¤ se	]I5U
# ¤ sera	pL?3
# ¤ seront	aNDB
# ¤ si	YL7S
# ¤ sin	=Zb3
# ¤ su	YL<U
# ¤ sulla	aKAA
# ¤ summe	DIIb
# ¤ sur	aF@G
# ¤ total	<BHd
# ¤ totale	FDKc
# ¤ tps	AGEb
# ¤ ttc	TG8]
# ¤ tva	CJEa
# ¤ tvq	CHFb
# ¤ vence	>I]K
# ¤ von	aJ;V
# ¤ vous	;CGb
# ¤ wir	fF>D
# ¤ wird	aY;@
# ¤ ya	UDa8
# ¤ zero	,@w'
# ¤ ziehen	aJDC
# ¤ zu	8DIe
# ¤ à	1CgS
# ¤ échéance	-K=s
# ¤ überweisen	bJEA
# ª	9GDj
# ª rata	@LFb
# º	N@:]
# º b	DIIb
# à #	AIDh
# à votre	^Ga5
# è	@R[K
# è annullata	J]R5
# è già	<KbG
# è stato	XFW7
# échéance	OF9Z
# échéance du	[I:H
# émis	<VC_
# último	;KAg
# über #	>DYW
# über den	aM>=
%	>M]P
% #	EJ@g
% :	=@?i
% : #	KI8i
% : ¤	LM<e
% _ #	;<4z
% _ a	8@bN
% _ appli	<l36
% _ appliquée	NM@a
% _ descuento	3HXP
% _ documento	EXP7
% _ l'assurance	iI=4
% _ la	^AV9
% _ le	8E_F
% _ month	BJ:i
% _ owe	UKZ/
% _ su	QGZ?
% _ to	H@aA
% _ with	@OJ_
% _ your	>JdB
% _ zero	3fCA
% _ ¤	CFDd
% _ à	=>cH
% a	<>_R
% a month	DLCa
% by	FNJa
% by #	FNJa
% d'escompte	DJ@b
% de	8C[Q
% de descuento	3HXP
% de la	:Ji;
% del	ALh8
% den	:Mf<
% der	KDh6
% des	CDh7
% la	9Fj8
% mehrwertsteuer	FCAe
% mwst	DGCf
% of	E@k7
% on	8GU^
% over	KL>a
% p	LL>a
% p a	LL>a
% par	gF2J
% par l'assurance	iI=4
% penalty	@H?k
% per	@ATT
% per month	IL?b
% por	^BZ2
% receiv	@OJ_
% receiv with	@OJ_
% resto	8@m5
% resto a	8@m5
% skonto	>DVP
% totale	EXP7
% totale documento	EXP7
% van	GEa=
% van de	GEa=
% you	UKZ/
% you owe	UKZ/
% zero	24l<
% zu	GGj6
% ¤	9:jH
% à	FMBa
: #	I@fK
: # #	S?RP
: # %	S=LP
: # :	LF-g
: # a	5HX]
: # am	@OMa
: # apr	<JIh
: # aug	cJA@
: # avant	:NJg
: # by	?L>i
: # dagen	CL6j
: # days	=FMZ
: # de	8A/w
: # dec	aJ<D
: # december	BL9m
: # días	EM*u
: # ene	BL>d
: # eur	Z3[>
: # euro	:>TS
: # f	JHCb
: # feb	SK=S
: # februari	EIAc
: # february	)IC|
: # février	YG1P
: # gennaio	9L<j
: # gg	DI?f
: # h	IM:h
: # jan	"E|)
: # januari	[J5L
: # janvier	PH:U
: # jour	?J0p
: # june	CM<f
: # kw	FLEa
: # l	DIAc
: # m	?K3q
: # maart	fI3C
: # mars	HN@b
: # may	9F>m
: # mc	EKGa
: # mese	7J@l
: # on	<MEf
: # pm	COKa
: # rp	HLGa
: # sep	<OGe
: # st	]NU8
: # tage	1HXS
: # to	9LJk
: # uhr	YJ3L
: # x	OJ8[
: # zero	@N:g
: :	14aO
: : #	>Ch9
: _ #	K@XT
: _ %	S=LP
: _ :	=:Qb
: _ a	S5aD
: _ abgeschlossen	nK0A
: _ actual	9IV]
: _ adherido	.ESa
: _ al	W?V>
: _ am	Ha6a
: _ amount	?cS6
: _ and	@JcD
: _ ante	IIb=
: _ apr	<JIh
: _ at	XC[>
: _ attente	4?k?
: _ attiva	/FP[
: _ au	8GX[
: _ auf	:e1Q
: _ aug	cJA@
: _ automatico	bOAD
: _ automatique	gN8C
: _ automático	nM4:
: _ avant	7Hh?
: _ año	>IaJ
: _ balance	D]a7
: _ bancaria	[KV*
: _ be	DOCc
: _ beermann	>Ab@
: _ bei	CHe@
: _ bereit	lN2E
: _ betaald	M4[,
: _ betrag	WUM:
: _ bij	4Dl9
: _ bis	JKAb
: _ bolletta	:GfB
: _ brandt	CECc
: _ c	<D<j
: _ caisse	aF:X
: _ cancelada	;U/a
: _ cano	DEa?
: _ card	<KG_
: _ carta	c@/[
: _ carte	[M@W
: _ charge	U:UP
: _ cheque	2MfM
: _ chf	hN4Q
: _ claire	@Ba@
: _ cobrado	aO?C
: _ come	99bN
: _ complet	nI->
: _ compte	;EdE
: _ con	CC5g
: _ county	aJ@A
: _ cuota	9Kl6
: _ da	=AaK
: _ dagen	CL6j
: _ dal	F_4O
: _ datum	CJj6
: _ days	=FMZ
: _ de	?^JT
: _ debit	fKH2
: _ debita	^MJ>
: _ dec	aJ<D
: _ december	BL9m
: _ dei	@B_I
: _ del	WG@Y
: _ demande	JFaA
: _ der	2>_O
: _ des	>_I<
: _ deve	aF9X
: _ direct	mK83
: _ diretto	jN7D
: _ domiciliación	<Hi7
: _ domiciliado	hO8D
: _ door	bH;A
: _ dr	ABe?
: _ du	[5^8
: _ déjà	fN>?
: _ démarche	UKV6
: _ días	EM*u
: _ dû	PMa5
: _ el	:XYM
: _ en	GEgC
: _ ending	[J8O
: _ ene	BL>d
: _ engineer	fJ9;
: _ enroll	6GUR
: _ entro	ACaA
: _ erhalten	RK;a
: _ est	a?JB
: _ et	aF8[
: _ eur	Z3[>
: _ euro	:>TS
: _ f	EE@d
: _ fattura	>Fg@
: _ feb	RK=U
: _ februari	EIAc
: _ february	)IC|
: _ for	@B=i
: _ fr	CL?b
: _ from	6IgF
: _ full	@HSZ
: _ février	YG1P
: _ für	CB?c
: _ geen	>Hf>
: _ geht	8IaT
: _ gennaio	7KCi
: _ gg	DI?f
: _ h	IM:h
: _ have	AMb?
: _ het	CLh8
: _ huésp	UBX=
: _ i	LNaA
: _ il	:DaS
: _ in	LKc4
: _ incasso	aGS2
: _ ingresar	4IWU
: _ interessi	DI<c
: _ is	=i;8
: _ j	@HEa
: _ jan	"Cx0
: _ januari	[J5L
: _ janvier	PH:U
: _ jour	<H/r
: _ july	LOAa
: _ june	BL<e
: _ kein	6FhD
: _ konto	]K8Y
: _ kosten	KJc=
: _ krankenkasse	jN6@
: _ kw	FLEa
: _ la	Z^:A
: _ lastschrift	O@HV
: _ le	F9XT
: _ left	;NIe
: _ lesen	D_B@
: _ life	=j@7
: _ lucia	<Dc?
: _ m	XG0Z
: _ maart	fI3C
: _ mandato	LGY7
: _ mars	HN@b
: _ mastercard	4Aq*
: _ may	8DNa
: _ mc	EKGa
: _ mese	4BTa
: _ metálico	ZGT3
: _ mit	W@OM
: _ mois	AM9i
: _ mokoena	DEBc
: _ n	4DaU
: _ naar	^CX1
: _ nicht	0DcL
: _ no	1CaW
: _ noch	5EbP
: _ non	6dV.
: _ not	dLF>
: _ nov	BGCc
: _ now	@LaI
: _ o	8EHe
: _ oder	;LPV
: _ of	EZ^@
: _ ons	BKaA
: _ ontoereikend	F;cD
: _ ontvangen	^N;R
: _ op	F=j>
: _ open	<[ZD
: _ or	ALaC
: _ ou	5Hw+
: _ overmaken	@Lc<
: _ padre	NE[@
: _ paga	QJ[8
: _ pagar	l?96
: _ pagare	OXT<
: _ paghi	:^PF
: _ paiement	X=HO
: _ par	W^"l
: _ para	BHm/
: _ payer	?MM]
: _ payment	I?_B
: _ pays	kFV*
: _ penalty	I9c@
: _ pendiente	/@r9
: _ penney	JKJa
: _ pm	COKa
: _ por	a]=8
: _ postale	8HaI
: _ preghiamo	HX[>
: _ prélèvement	<Gh7
: _ póliza	dH@=
: _ questa	7Vd7
: _ rata	2Ko4
: _ receipt	@CRZ
: _ receiv	cJ.R
: _ recibo	4EYX
: _ regularización	YIN@
: _ rejeté	8CZW
: _ reken	dD:H
: _ return	@HZQ
: _ reçu	cEF5
: _ reçue	[L;U
: _ risico	@FVO
: _ rp	HLGa
: _ sans	Gc?C
: _ sep	<OGe
: _ sepa	mK3T
: _ sie	ALe>
: _ sin	ChL6
: _ solo	CLaA
: _ sort	JMa@
: _ st	]NU8
: _ t	XB=O
: _ tage	1HXS
: _ tarjeta	WBO@
: _ tassa	B[M=
: _ termijn	DKa9
: _ the	AD4l
: _ titulaire	eH@;
: _ to	iO6G
: _ total	aG?F
: _ totale	G]?L
: _ uhr	YJ3L
: _ una	9Sc7
: _ unpaid	D8n2
: _ untersuchung	@NNa
: _ up	]C;Y
: _ uw	9Hj8
: _ van	@@>f
: _ ven	DH;c
: _ ventanilla	?MYL
: _ verde	BHBc
: _ versamento	^X;A
: _ versare	<Ml4
: _ versati	7Af=
: _ versé	QH^>
: _ visa	6Gl9
: _ visit	FKCa
: _ volta	?MRQ
: _ vom	ZH@U
: _ voorschotten	UFV9
: _ votre	BLj4
: _ vous	7AW]
: _ wird	S<VK
: _ wordt	SLa>
: _ x	OJ8[
: _ you	4hA9
: _ zahlung	a?Y7
: _ zero	p0D&
: _ ziekenfond	dL:E
: _ zu	H=K^
: _ ¤	YTQ>
: _ à	XCQ@
: a	R3>_
: a #	:N@i
: a ingresar	4IWU
: abbuchung	aMD=
: acceptgiro	1@o1
: account	BX=a
: activo	gJ6J
: addebito	qLA.
: addebito diretto	jN7D
: addebito in	iO:>
: adeudo	hN7D
: al	aFI=
: al betaald	aFI=
: am	<KHg
: amex	PMaB
: anna	>Ab@
: anna beermann	>Ab@
: annullata	Hd6G
: annulliert	IaAJ
: annulé	Af<C
: annulée	Eg:F
: anulada	Ae<J
: au	AJBb
: aucun	B:aA
: aucune démarche	UKV6
: automatische	lN6C
: automatische incasso	lN6C
: avant	CM=f
: avant le	CM=f
: balance	]GW/
: balance ¤	YKO<
: bankeinzug	}D".
: bar	XLU5
: bedrag	FJ?a
: betaald	p=@.
: betaald ¤	JL^3
: betaalde	UFV9
: betaalde voorschotten	UFV9
: betal	WCS7
: betrag	@B=e
: bezahlt	^I%]
: bezahlt #	<O@e
: bianchi	<Dc?
: bianchi lucia	<Dc?
: biscuit	@DBb
: bitte	17s:
: bollettino	*ER]
: bollettino postale	8HaI
: bonifico	#E[[
: bonifico bancario	4IZO
: by	WKm,
: by #	^Lh/
: c	W?7a
: call	<NeL
: cambio	sF1/
: cambio #	iH2;
: cambio :	gLC7
: cancelada	^S56
: cancelado	%x11
: card	HHaF
: cargo	RIX4
: carte	SHR?
: cash	XJa+
: cash cheque	<Mi5
: cero	vE);
: change	hE6<
: change :	eJ=;
: chf	U6a;
: chf #	H8g=
: chf zero	hA>@
: chq	jG3:
: chq #	jG3:
: chèque	3Gn=
: chèque ou	>Jg<
: chèque prélèvement	BMb=
: claim	a8a2
: cobro	?2h9
: comune	BEaC
: comune di	BEaC
: contant	SLV8
: contanti	aFO9
: current	IL;d
: d	ACEc
: da	@Di;
: da pagare	OGX>
: da versare	BMi4
: dal	>G9j
: das	GJb>
: dd	sA>-
: dd #	eM=<
: de	P?9h
: de #	JN?a
: dec	DKIa
: dec #	DKIa
: declin	BL;f
: declin jan	BL;f
: deduct	aH?A
: deduct at	aH?A
: del	;L@g
: del #	;L@g
: der	5]>^
: deze	8[[A
: die	C?[P
: direct	fKH3
: direct debit	fKH3
: do	eLF;
: domiciliación	kN3@
: domiciliación bancaria	fN9C
: domiciliazione	fN9C
: domiciliazione bancaria	fN9C
: domiciliër	aLCB
: dott	aB7F
: dr	@CCb
: du	aL0Q
: du #	]M2N
: due	8FXT
: débit le	8MWb
: eigen	<DXN
: eigen risico	@FVO
: el	P9f<
: el huésp	UBX=
: eliminata	9g8>
: elle	CIcA
: elle vous	CIcA
: en	C<aG
: en attente	4?k?
: en metálico	ZGT3
: en ventanilla	?MYL
: encaissé	ZB2c
: enero	7C:i
: enero #	>KCd
: entregado	@Ak3
: entregado #	iH2;
: entro	FOBb
: eredi	EF>b
: es	J>d<
: es #	VK]1
: espèc	XHa-
: este	=DdN
: este año	>Jg;
: eur	?;bK
: eur #	CH8h
: eur zero	@=f.
: euro	T+YC
: f	=C9g
: f #	=C9g
: facture	YVM5
: factuur	]=T<
: factuur naar	^CX1
: feb	:JCh
: feb #	:JDg
: february	>NLd
: february #	>NLd
: finca	AFHb
: frau	BHBa
: full	>bL8
: fällig	7F[N
: garage	CCBa
: geannuleerd	<h6?
: geef	AMaA
: geen	o3.>
: gegen	GG?_
: gezahlt	[KS6
: gezahlt #	[KS6
: giro	fN;@
: giulia	dLC<
: gracia	aNH;
: gracia por	bNH9
: grazie	8Mh;
: hasta	INAa
: het	bED@
: het ziekenfond	dL:E
: iban	4El7
: iban :	8Hn3
: ihre	PE?a
: ihre krankenkasse	jN6@
: impayée	:Dj9
: importo	SY?U
: in	:DTe
: incasso	]9J>
: ingetrokken	G_:E
: insoluta	7?h=
: it	?KbA
: it #	?KbA
: j	7@;j
: ja	vB11
: jan	:MDg
: jan #	:MDg
: january	@LEe
: january #	@LEf
: k	GHCb
: k #	GHDa
: keine	d?D5
: keiner	i>69
: l'addebito	aJ9X
: l'importo è	ZFK@
: la	aX;F
: la caisse	aF:X
: la fattura	>Fg?
: la preghiamo	HX[>
: la regularización	YIN@
: la tassa	B[M=
: lastschrift	tL-=
: le	B>SW
: lectura	JL8h
: leistung	CIAa
: les #	V[@G
: less	YKO<
: less payment	YKO<
: lieferung	=NJb
: liegt nicht	?HXN
: loyer	ZG<U
: ls	h6S.
: lun	DH;c
: lun ven	DH;c
: lune	ELIa
: m	i=9:
: m #	8MJi
: machtig	iJ<6
: maestro	T@g.
: maestro #	oE23
: mai	aLN;
: mai #	aLN;
: march	?LEd
: march #	?LEd
: mastercard	SM_4
: merci	>IK[
: merci de	FKf;
: mit	4@<j
: mme	7@?i
: mo	GJ=d
: montant	Z?;R
: monthly	_L@H
: monthly direct	dNB8
: moreau	@Ba@
: moreau claire	@Ba@
: mp	TLV:
: mp #	TLV:
: mr	AEDc
: mrs	DEDb
: ms	=F=f
: muebl	>@<f
: mw	@ECb
: n	,@kL
: n a	?MOc
: nach	FIe;
: nada	n:?*
: ne	CO?a
: nee	+DqD
: nein	,<t7
: nessun	_Y9I
: nessuno	f]D0
: net	BMHa
: net #	BMHa
: neu	9<n2
: new	BMe?
: next	aII?
: nicht	q>31
: niet	~5-)
: nihil	s%C'
: nil	e#f"
: ninguno	aZ*'
: no	1UdM
: no adherido	.ESa
: noch	RMa4
: noch zu	RMa4
: nog te	UMT6
: non	-?]W
: non attiva	/FP[
: non deve	aF@F
: none	T6X7
: none #	>D0n
: not	1;Ge
: not enroll	8GRS
: noth	fH1R
: nov	7Jg@
: nulla	m:43
: nuria	BBCa
: néant	[GT1
: obermoser	:IBg
: off	-An7
: offen	29aR
: offen #	-LaP
: office	FKCa
: office visit	FKCa
: on	f?7D
: online	WGb5
: open	[JQ,
: open ¤	[JQ,
: oui	jH;=
: overboek	8ILZ
: overboek geen	BKcC
: overschrijv	+AYS
: paga	cM@F
: pagada	NC+f
: pagamento	PFY<
: pagata	r?9,
: pagato #	BLa<
: paghi	I>i;
: pago	iI::
: pague	7Fj9
: paid	f:I<
: paid #	YJU;
: paid by	DMbI
: paiement reçu	VGQ<
: part	OJZ<
: pay	8J<i
: pay #	>LDa
: payable	:Hf?
: payment	NG<_
: paypal	Q9a5
: paypal abgeschlossen	nK0A
: paypal complet	nI->
: paypal in	.Hq8
: payé	jK<9
: payé par	kLB3
: payée	kC8<
: pendiente	HFc4
: per	RSa1
: per questa	<aQA
: please	9DZM
: premium unpaid	LJa?
: preventivo	G><d
: provision	IHb;
: provision versé	QH^>
: prélèvement	jG@B
: prélèvement automatique	gN8C
: prélèvement rejeté	8CZW
: prélèvement sepa	oM0B
: questa	1EHa
: questa bolletta	:GfB
: quota	29W_
: r	G@D_
: r ¤	CIJa
: rata	GLaB
: rechnung	A:RZ
: rechnung #	@F[M
: recibido	OE]3
: recibido ¤	OE]3
: recibo	dD(a
: recibo domiciliado	aO?F
: rellene	HMaA
: remplissez	MJh8
: remplissez le	MJh8
: rendu	hD=9
: residuo	aGN?
: residuo ¤	aGN?
: rest	8L>j
: resta	[DX/
: resta #	&Dv1
: resta zero	tN+H
: reste	aJX.
: reste dû	PMa5
: resteert	aFI=
: resto	rH%7
: resto :	aKB@
: resto zero	mN1D
: revers	9l-:
: reçu	aBV,
: reçu :	aBV,
: rid	tB*6
: rien	]B;P
: rose	JKJa
: rose penney	JKJa
: rs	>J=h
: rs #	>J=h
: ruiz	DEa?
: ruiz cano	DEa?
: réglé	TIZ1
: réglé #	TIZ1
: réglée	fEG+
: rückgeld	aJDA
: rückgeld :	aJDA
: s	X6RF
: s #	H9[L
: s ¤	DLAa
: saldo	P6i*
: saldo ontoereikend	F;cD
: saturday	@OMa
: saturday #	@OMa
: scan	IKd<
: scan de	ILe8
: sdd	aEF4
: se	R]P6
: se debita	^MJ>
: see	37Nh
: selbstzahler	3Bs)
: sepa	lJ4>
: sepa lastschrift	iK5@
: sie	@FAf
: sin	b31f
: so	5aX?
: so lesen	D_B@
: solde	aES-
: solde à	TIS<
: somme	aLN;
: storniert	De=?
: strictly	CEc>
: strictly #	CEc>
: su	J;:e
: sì	lJ75
: taken	jJ?6
: taken #	jJ?6
: tarjeta	eO8S
: tenga	7[^5
: this	7Se@
: ticket	B>g:
: to	DOHa
: transaction	X?M9
: transazione	_:^8
: transferencia	"AfS
: transferencia domiciliación	<Hi7
: transferencia recibo	<Mj5
: tutte	[F^-
: u	LABd
: un	;BPa
: una	HLa?
: uw	aJ9P
: vale	;bX3
: ventanilla	;Jh9
: versamento	9cQ5
: versare	@Cj3
: via	CJEd
: virement	:HSW
: visa	YA^5
: visa #	iF7G
: visa ending	_M=G
: visa mastercard	4Aq*
: void	=j6:
: void #	=e>=
: vom	gA7<
: voor	[CN<
: vorkasse	]MP;
: votre	CI9g
: votre compte	bO?M
: we'll	cK^4
: wird	]D:S
: wohnfläche	@B@c
: yes	aG1]
: you	8HiA
: your	XB1a
: your bank	PMX@
: zelf	1HRX
: zelf overmaken	@Kc<
: zero ¤	QVN@
: ¤	CDaL
: ¤ #	DEaK
: ¤ :	@L;g
: à	"CfQ
: à payer	?MM]
: überweisung	.AaM
: überweisung kein	DLf6
;	HCgF
; _ #	%EsI
; _ account	^HM<
; _ are	]E]2
; _ balance	DNaB
; _ caso	[M>T
; _ de	+Iv7
; _ debe	DNaC
; _ demá	9NgG
; _ deuda	EBcB
; _ el	5Gl9
; _ else	BNe=
; _ esta	?BhD
; _ it	;NdI
; _ la	E:^S
; _ marzo	7JfK
; _ mese	IJa?
; _ premium	Na@Q
; _ recibo	6NjF
; _ reste	VMe2
; _ se	@U^C
; _ zahlen	aDL4
; _ ¤	;LgF
; _ überweisen	KOf;
; a	]F@Q
; bitte	GMe<
; copia	bF@@
; de	Z^;?
; el	ZAa+
; er	ZI;Z
; everyone	BNe=
; everyone else	BNe=
; het	;CeI
; if	XOa;
; il	V?UI
; in	X??Z
; in caso	[M>T
; l'importo	>Kd?
; la	?<T[
; la deuda	EBcB
; le reste	VMe2
; los	9NeK
; los demá	9NgG
; no	U]7T
; noth	[W>L
; noth is	[W>L
; pague	?BiC
; pague esta	?BhD
; pay	<NeA
; per	>IbF
; queda	2Er5
; the	MUa<
; the balance	DNaB
; u	4Sg6
; votre	fIC?
; vous	Z>TG
; you	?N_M
; zu	aDI6
; zu zahlen	aDI6
; ¤	+Ht8
; ¤ #	+Ht8
?	%;lc
? _ #	GH@e
? _ auf	FCaE
? _ dan	GLm.
? _ de	EJd@
? _ el	:Hh<
? _ het	@Hl9
? _ hoeft	@Iq3
? _ in	<Il5
? _ kunt	KFi?
? _ la	DCs(
? bel	ECAb
? betaal	NOa@
? chieda	FKd;
? dan	@Ew/
? dan hoeft	AKeB
? dan kunt	KFi?
? dann	:Hw*
? demandez	JKe;
? demandez la	KLb>
? geef	=JeE
? regel	HLa>
? regel het	HLa>
? transmettez	6CmA
? u	JLp/
? votre	8JbM
? vraag	JKf9
? vul	FKc9
? vul de	GNa?
? you	KNa;
a # #	X;VL
a # :	>MCh
a # de	XG>X
a # días	HGh5
a # euro	Nc6D
a # giorni	;IaJ
a :	2;PY
a : ¤	EO?c
a _ #	H.bP
a _ a	?Bi8
a _ account	_CW>
a _ al	>e1R
a _ and	[7UL
a _ annulée	AcAE
a _ aplicado	<Nh8
a _ arriva	cG?B
a _ aseguradora	R?b0
a _ automático	ZBR<
a _ avvenuto	1FlD
a _ banco	c<U#
a _ bill	?aS;
a _ by	[G5^
a _ card	EM<e
a _ cargo	-5Tb
a _ carico	D:UV
a _ carta	ZO>T
a _ cette	aE<V
a _ charge	GK?c
a _ cheque	HBd?
a _ clínica	dL;D
a _ compañía	=Hm3
a _ cost	FLb?
a _ così	W^A7
a _ credito	8k,G
a _ cubre	cH@C
a _ cuenta	cD@G
a _ da	ZH@V
a _ data	VGa?
a _ date	CKo0
a _ de	_C?R
a _ debit	@HbF
a _ debito	aF4S
a _ del	JBa@
a _ dell'assicurato	6D^M
a _ dell'assistito	DCf9
a _ dell'azienda	cB@=
a _ dell'ente	jF=1
a _ dell'inquilino	7Ef<
a _ dell'ospite	3Dl9
a _ della	[;QD
a _ dello	VEX<
a _ dependencia	>HSV
a _ di	O<YF
a _ débité	dJC?
a _ débitée	dJ=E
a _ déduit	AHg:
a _ días	HGh5
a _ e	9=bC
a _ el	>/Om
a _ en	/8lE
a _ entrega	VHP?
a _ entro	IK:f
a _ esta	Af=4
a _ este	XTS5
a _ euro	Nc6D
a _ factura	>0m>
a _ fattura	B^7a
a _ favore	<?_I
a _ fin	FHc>
a _ for	VWT.
a _ form	GMc@
a _ gesture	BZT<
a _ giorni	;IaJ
a _ giorno	FJe:
a _ il	G@Cb
a _ informativo	AaDD
a _ invoice	=Jc*
a _ keep	Ff;K
a _ l'intero	>JYN
a _ la	V8VD
a _ les	]JO=
a _ letter	KOb=
a _ los	9^LA
a _ medicare	SBT@
a _ mese	bJB?
a _ n	C@bF
a _ no	a8QH
a _ non	YS0^
a _ notice	GK?c
a _ nous	YLR9
a _ o	FEf;
a _ of	5DaS
a _ on	?F[L
a _ one	@f9H
a _ or	LH@a
a _ order	@I_E
a _ paga	CIc:
a _ payée	O8Z<
a _ poi	?L]L
a _ por	J=g7
a _ quedan	<Cg@
a _ refusé	<NH_
a _ refusée	6DZV
a _ rejeté	;HdM
a _ ricevuto	ABf9
a _ sa	@M[N
a _ seguro	?Ff<
a _ so	<IZW
a _ suspensión	JHa>
a _ tardar	WF:Q
a _ tarjeta	na&"
a _ terminación	E:a6
a _ to	>?0s
a _ totale	NaBL
a _ tras	TGS<
a _ until	]N<K
a _ vencimiento	fH@>
a _ was	JEaB
a _ will	GX]=
a _ y	IJ?a
a _ ya	DLe>
a _ your	]FR0
a _ zero	~4"%
a _ ¤	=1^R
a _ à	Ua58
a _ été	BGAb
a abonar	BMe?
a abonar :	1MpA
a balance	DHIa
a bien	^<1[
a bill	?w;J
a bill :	?Gh8
a bill keep	Ff;K
a bill medicare	SBT@
a bill your	YFU2
a c	SB9]
a c #	HJDa
a cancelar	;Al0
a cancelar en	=Bg6
a card	>FP[
a card for	OIe<
a cargo	a-MC
a cargo de	m;?:
a cargo del	D/_L
a carico	p,Z#
a carico del	]9P=
a carico dell'assicurato	7EaN
a carico dell'assistito	DCf9
a carico dell'azienda	cB@=
a carico dell'inquilino	7Ef<
a carico dell'ospite	3Dl9
a carico della	X9KO
a cero	8m:2
a charge	@Gi>
a charge of	@HdD
a check for	<Fg;
a cheque	jEC6
a chi	7K^_
a cobrar	:^[4
a complaint	A7aW
a copy of	EGh;
a correct	Hd9C
a courtesy	EdO8
a couvert	e@H8
a couvert la	i@7<
a credit	>Qf;
a credit of	BCg;
a credito	RBi.
a credito non	[R@E
a cubrir	BCg9
a cuenta	66mE
a cuenta #	TDa%
a cuenta :	>;Ma
a cuenta del	;Ht)
a cuenta el	-LZj
a cuenta ya	DLe>
a cuenta ¤	2EXO
a cura	a:FP
a debito	T>^2
a debt	FE;e
a demand	CfJ7
a demand for	DYS=
a devolver	mc+&
a direct	@HbF
a direct debit	@HbF
a due	@Ji<
a due date	CKo0
a duplicate	DBh9
a duplicate of	FEb@
a débito	ZBR<
a débito automático	ZBR<
a déjà	TK=S
a efecto	>l=2
a estg	GJ=c
a estg :	GJ=c
a expiré	@Ll6
a favor	R>b0
a favor aplicado	<Nh8
a favor cubre	cH@C
a favor no	4GkE
a favor quedan	>LdC
a febbraio	ZD=P
a few	DJDa
a fine	P:>c
a fine mese	bJB?
a fresh	HaE<
a fresh one	J_F?
a further	XL@T
a garanzia	KFaD
a gennaio	YE=X
a girar	XDQ?
a giugno	E?aE
a goodwill	BZT<
a goodwill gesture	BZT<
a house	IG?c
a ingresar	71YX
a ingresar #	=9US
a la clínica	dL;D
a la compañía	KKa6
a la cuenta	^I7V
a la dependencia	>HSV
a la entrega	VHP?
a la factura	F:aH
a la n	C@bF
a la suspensión	JHa>
a la tarjeta	fM>?
a las	WB0j
a las #	8K:m
a late	IHBc
a late fee	LI;i
a lei	T8XB
a los	=;>l
a m	BK?g
a mano	;IUW
a marzo	BBaE
a member	<IZV
a miss	MKa@
a mistake	FCd@
a month	aGPC
a month when	FNc>
a más	WF;Q
a más tardar	WF;Q
a new	9k4K
a new one	Cc>H
a noi	>EdH
a nombre	=ZQI
a nombre de	A:aP
a nostro	99TU
a nostro favore	<?_I
a nuestro	6@PY
a nuestro favor	9CWQ
a otro	I_=K
a pac	j=K0
a pac no	aBT9
a pagamento	/>s5
a pagamento avvenuto	1FlD
a pagamento ricevuto	ABf9
a pagar #	<5[T
a pagar :	Fa8M
a pagar ante	>KUQ
a pagar en	6IdF
a pagar por	^GJ9
a pagar tras	TGS<
a pagar zero	uE2+
a pagar ¤	b>IB
a pagare	^;CQ
a pagare con	INbA
a pagare zero	kH75
a pagarlo	;DdC
a parte	6CeH
a pasar	SC;_
a pasar el	VE>a
a payment plan	LN:f
a payé	eLH=
a penalty	GF=d
a petición	;Gg8
a petición del	=Gg9
a place	DFAa
a posto	]]=6
a posto così	W^A7
a pris	WHa:
a pris en	[NL@
a pris fin	FHc>
a quella	EAi5
a rata :	3ODn
a ravenna	XS@L
a real	M_@D
a real invoice	M_@D
a receipt	_6c-
a receipt and	a=W;
a receipt will	@Kc>
a reclamar	?UX9
a reclamar este	?UX9
a reduc	INDa
a refund	HJn2
a refusé	?HXW
a refusé la	<K^T
a rellenar	FG_@
a rellenar por	FG_@
a request	fS.=
a request for	fS.=
a review	KI<d
a rischio	?>9h
a réglé	aGY"
a réglé la	aIR5
a saldo	i8T.
a saldo della	YDZ4
a saldo zero	n<6;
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
a statement	G^@V
a storno	Mf6K
a storno totale	NaBL
a su	_NK@
a su aseguradora	bCK5
a su banco	c<U"
a su cargo	-5Tb
a su compañía	:KfF
a su cuenta	^EO4
a su favor	QYH6
a su seguro	?Ff<
a su tarjeta	aa.%
a su vencimiento	hHB3
a suo	E7SV
a suo carico	E:TS
a suo debito	^N7U
a tarjeta	O3a)
a tarjeta #	fJ<=
a tarjeta :	NDZ:
a tarjeta terminación	E:a6
a tax	CCb=
a tax invoice	DCc3
a te	aJ?Q
a testa	AFDa
a todo	>E@e
a tu	_F<L
a tu tarjeta	iK>:
a tutti	CFDa
a uso	Hi9A
a usted	6Cs8
a vat	@=f8
a vat invoice	@=f8
a versare	;DOZ
a versare l'intero	>JYN
a viern	IMEa
a viern de	IMEa
a vista	8DZT
a void	CFe>
a void check	FFb@
a vs	Oh26
a warrant	GJBa
a week	ZHe2
a zero	0o2:
a ¤	W;BX
a ¤ #	W;BX
a été annulée	AcAE
a été débité	dJC?
a été débitée	dJ=E
a été déduit	AHg:
a été payée	O8Z<
a été refusé	<NH_
a été refusée	6DZV
a été rejeté	;HdM
aalst	A?Ae
aan	I7_O
aan :	:B8n
aan _ #	.=bL
aan _ balie	Z<U@
aan _ de	EKaA
aan _ en	@MbF
aan _ het	>FWQ
aan _ kantoor	UHW>
aan _ kas	<HI_
aan _ kassa	c@T3
aan _ monteur	AKh6
aan _ over	^M^4
aan _ passen	DKe<
aan _ penningmeester	<Me<
aan _ vergo	a_76
aan _ ziekenhui	;Ng:
aan bij	BGaE
aan bij de	EKaA
aan de balie	Z<U@
aan de kas	<HI_
aan de kassa	c@T3
aan de monteur	AKh6
aan de penningmeester	<Me<
aan een	GJ?a
aan hen	I>o3
aan het	6EkF
aan het ziekenhui	;Ng:
aan huis	934n
aan maak	[IR>
aan ons	U?^6
aan ons en	@MbF
aan ons kantoor	UHW>
aan ons over	_M?G
aan te	DKe<
aan te passen	DKe<
aan u	4]XB
aan uw	=JVS
aanbetal	F"w&
aanbetal :	MAd5
aanbetal : nihil	dD5I
aanbetal : ¤	*Hs5
aanbetal _ het	WIV=
aanbetal _ nihil	dD5I
aanbetal _ zero	I?YC
aanbetal _ ¤	"D}4
aanbetal ontvangen	%GtU
aanbetal ontvangen het	DMa@
aanbetal ontvangen ¤	/Kn=
aanbetal ¤	^:T-
aanbetal ¤ #	gBM.
aanbetal ¤ zero	I?YC
aandeel	8;;j
aangeboden	Ga>?
aangerekende	;AaK
aangetekend	@=Be
aangetekende	EEEa
aangifte	5B9n
aankomst	DD=j
aankomst #	DD=j
aankoop	^Ef.
aankopen	E<@b
aanman	0STN
aanmaningskosten	"YWL
aanmaningskosten _ hoofdsom	GCd9
aanmaningskosten _ we	F<e?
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
aanslag _ in	B@QU
aanslag _ te	0q4K
aanslag _ volledig	=aBH
aanslag betalen	KFc>
aanslag gemeentelijke	D:?i
aanslag gemeentelijke heffingen	G?Bb
aanslag inkomstenbelast	DBBc
aanslag inkomstenbelast #	DBBc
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
aanslagnummer	;@Cn
aanslagnummer #	=DHj
aansluit	8MMa
aantal	<@;g
aantal _ :	>G?j
aanvaard	eG5G
aanvraag	9=_Q
aanvraag _ #	>?]O
aanvrager	j63M
aanvullend	<>P]
aanvullende	AMCc
aanvullende verzeker	AMCc
aardga	IJBb
ab	B<_V
ab #	0>Kj
ab # uhr	DK>c
ab _ buchen	DMb6
ab _ nächsten	@Md>
ab _ rechnung	@EZO
ab _ sie	YJ[9
ab _ uhr	DK>c
ab _ zweiten	KL?a
ab bitte	QJi1
ab dem	9EUY
ab die	JFd5
ab diesen	MOaA
ab märz	:=Pa
ab märz buchen	EM]@
ab sie	bKAA
abajo	EI=b
abandon	.rE/
abandon _ frai	@k95
abandon de	3s80
abandon de frai	@k95
abandonnée	6v8*
abbiamo _ #	T=WI
abbiamo _ il	lH6B
abbiamo _ la	;5jK
abbiamo _ ricevuto	DLaA
abbiamo _ una	JWU=
abbiamo ancora	DLaA
abbiamo ancora ricevuto	DLaA
abbiamo ricevuto	lI7=
abbiamo ricevuto il	lI7=
abbiamo stornato	@8j@
abbiamo stornato la	@8j@
abbonamento regalo	f7N)
abbonato	=^AS
abbuchen	.>cT
abbucher	q77,
abbuchung	^6FE
abbuchung #	wA9%
abbuchung :	LJ@W
abbuchung _ #	eA7@
abbuchung _ ihrem	9LRd
abbuchung _ ihrer	PDT<
abbuchung _ konto	fJ?8
abbuchung _ möglich	HKa@
abbuchung _ nicht	BGn3
abbuchung _ taken	bLD>
abbuchung am	pF7/
abbuchung am #	oF81
abbuchung hat	EKcA
abbuchung hat nicht	EKcA
abbuchung nicht	HKa@
abbuchung nicht möglich	HKa@
abbuchung vom	fJ?8
abbuchung vom konto	fJ?8
abbuchung von	:AZ_
abbuchung von ihrem	9LRd
abbuchung von ihrer	PDT<
abbuchungsauftrag	Y6c"
abbuchungsauftrag _ vor	fH8>
abbuchungsauftrag liegt	bBb%
abbuchungsauftrag liegt vor	fH8>
abbuchungsverfahren	@KdA
abbuonato	6xK'
abbuono	*tO*
abbuono totale	8p1:
abend	A?@e
aber	63Cp
aber auf	J<eA
abfallwirtschaft	?:>i
abgaben	D@i>
abgabenbescheid	BFFc
abgebrochen	-Dt1
abgebucht	~,T"
abgebucht _ #	fC8<
abgebucht am	fC8<
abgebucht am #	fC8<
abgebucht werden	:=m9
abgeholt	5>;o
abgelaufen	,5jF
abgelaufen _ nicht	GJa?
abgelehnt	"+~"
abgelehnt _ #	:Dq3
abgelehnt bitte	=Jn5
abgelehnt der	EHd8
abgelesen	4L=k
abgelesen #	DGIa
abgerechnet	b;BJ
abgerufen	_=a6
abgesagt	7Qd;
abgesagte	CAg8
abgesagten	E?h:
abgesagten termin	E?h:
abgesagter	92~#
abgesagter _ ausfallhonorar	J@c=
abgeschlossen	i7R1
abgesetzt	6pN0
abgetreten	>:o0
abgetreten _ befreiender	IIa?
abgetreten mit	IIa?
abgetreten mit befreiender	IIa?
abgewiesen	B<c@
abgezogen	l.I;
abholung	W4a9
ablage	@d=?
ablage _ nicht	DaCL
ablage bitte	DaCL
ablage bitte nicht	DaCL
ablageexemplar	7p80
ablauf	ABBc
ablauf des	GG:f
able	CEEa
able to	CEEa
ablesung	.<6s
ablesung durch	5?;l
abmahnung	ED?a
abmeldung	D=aI
abmeldung nach	D>bB
abn	>GAi
abn #	>GAi
abn # #	>GAi
abn _ #	>GAi
abo	FY@Z
abo _ sich	NF@X
abogada	@D=f
abogado	A/^Y
abona	z2U"
abona #	;HcC
abona # ¤	;HcC
abona _ en	UBX=
abona _ licencia	WEP?
abona _ paciente	7Eh;
abona _ ¤	;HcC
abona directamente	hG:A
abona el	PB^7
abona el paciente	7Eh;
abona en	<Kf?
abona la	v<B%
abona la licencia	WEP?
abona nada	jF3A
abonada	mY62
abonada _ bizum	gC:?
abonada _ su	Jd:6
abonada en	Sd5.
abonada en su	Jd:6
abonada por	jE<:
abonado	b83Q
abonado #	7JCj
abonado # #	7JCj
abonado :	5JOf
abonado : #	5JOf
abonado _ #	<CCe
abonado _ parte	5NiJ
abonado el	bIA@
abonado el #	bIA@
abonado en	hLA2
abonan	QCX>
abonar #	6GaF
abonar # ¤	6GaF
abonar :	/JZ[
abonar : #	/JZ[
abonar _ #	.HZa
abonar _ cuota	@DPU
abonar _ es	CJc<
abonar _ factura	>Cf:
abonar _ la	IEDa
abonar en es	CJc<
abonar esta	@Ec?
abonar esta factura	@Ec?
abonar la	=DF^
abonar nada	eCA@
abonar por	XHe8
abonar ¤	cF=Q
abonarla	+gBa
abonarlo	=Sa?
abonarlo en	DKbB
abonarse	EDh9
abonarse en	EDi9
abonará	0Fr3
abone	0IbJ
abone en	@Ah<
abone por	AGaC
abonen	2Nd?
abonnement	W1NT
abonnement #	>JJd
abonnement :	@M6k
abonnement _ #	QG1e
abonnement _ :	aO^;
abonnement _ door	MFa9
abonnement _ à	BLf=
abonnement du	DM=f
abonnement du #	DM=f
abonnement offert	^>S1
abonnement renouvelé	aN?P
abonné #	=GHb
abonné # #	=GHb
abono	8pY(
abono #	<66q
abono _ #	*lT%
abono _ de	4^T7
abono _ el	?b<L
abono _ la	BhE0
abono _ ¤	0.r=
abono a	=Eg7
abono a #	=Eg7
abono aplicado	KJe:
abono de	=jJ/
abono de #	DGb@
abono de la	Cl54
abono parcial	E2s*
abono por	4V]D
abono por el	?c=G
abono total	<o.9
abono total de	<o.9
abono zero	V-Z:
abono zero ¤	0.r=
abono íntegro	Fg98
about	:B:r
about _ #	BL>f
about our	LECb
about your	QD=Z
above _ be	_Ja2
above must	;MbA
above sum	ZGU:
abr	DJ?e
abrechnung _ dem	Y?S8
abrechnung _ die	IEj6
abrechnung _ direkt	HG];
abrechnung _ wir	Ea?B
abrechnung erfolgt	aLAD
abrechnung erfolgt direkt	aLAD
abrechnung mit	d<N-
abrechnung mit dem	Y?S8
abrechnungszeitraum	ILGa
abreise	:@aa
abrichthobelmaschine	EFDa
abrichthobelmaschine _ #	EFDa
abrichthobelmaschine eur	EFDa
abrichthobelmaschine eur #	EFDa
abril	UYS@
abril de	=II_
abril de #	=II_
absage	FCj4
abschaltung	DE6j
abschlag	H??b
abschlag :	LL=a
abschlag : #	LL=a
abschlag _ #	PF8^
abschlagszahlungen	5<y'
abschläge	J2[Q
abschläge #	8Dk9
abschläge # ¤	@Fd>
abschläge :	;DVO
abschläge : #	;DVO
abschläge _ den	TBS=
abschläge _ wir	?Go1
abschläge _ ¤	@Fd>
abschläge haben	TBS=
abschläge haben den	TBS=
abschnitt	D?f;
abschnitt _ für	E?aD
abschnitt bitte	E?aD
abschnitt bitte für	E?aD
absence	=>YV
abteilung	29aS
abteilung turnen	CEDa
abtrennen	C:UQ
abtrennen _ aufbewahren	JD_@
abtrennen und	FAe:
abtrennen und aufbewahren	JD_@
abtretungserklärung	FH_>
abuela	OD@[
abui	Gd=A
abui _ u	He>>
abwasser	?CDe
abzgl	I9^L
abzgl _ #	YEQ<
abzgl anzahlung	YFO?
abzgl anzahlung #	YFO?
abzgl gutschrift	G?b?
abzug	M=UL
abzug _ guthaben	aICA
abzug ihre	aICA
abzug ihre guthaben	aICA
abzüglich	F9t-
abzüglich _ #	WE[>
abzüglich _ abschläge	>CVQ
abzüglich _ vom	9Dl3
abzüglich anzahlung	2Eh:
abzüglich anzahlung #	9Gb@
abzüglich geleisteter	ADi8
abzüglich geleisteter abschläge	GGe:
abzüglich gutschrift	IGaB
academia	><?h
academy	@=?e
académico	?GGd
académico #	?GGd
acc	@GFf
acc #	@GFf
acc # #	CJJa
acc _ #	CJJa
accept #	88o2
accept _ #	a;<U
accept _ payment	JBaF
accept _ thank	MLd8
accept _ the	1H_P
accept and	AaV5
accept as	H=WX
accept at	1H_P
accept at the	1H_P
accept our	LRa9
accept our thank	MLd8
accept ¤	@MMa
accept ¤ #	@MMa
acceptgiro	*8w7
acceptgiro niet	DNaF
accepté	g-SD
accepté :	eI3Z
accepté : #	nL0C
accepté _ #	y8>4
accepté _ comptoir	9@WT
accepté au	9@WT
accepté au comptoir	9@WT
accepté jusqu'à	@GRQ
accepté jusqu'à #	@GRQ
accepté le	>?bB
accepté le #	>?bB
acceptée	TU[*
acceptée _ #	<7l6
accertamento	;FEa
accettano	K9l6
accettano assegni	KFc9
accettati	;;UY
accettato	=Za8
accettato _ #	?1l8
accident	RG9]
accidente	ZJQ<
accise	=>Be
accolta	F>TR
accolto	?u+8
accolto la	Kc;J
accompagné	BGj8
accompagné _ talon	BGh9
accompagné du	BGh9
accompagné du talon	BGh9
acconti	<3]Q
acconti _ versati	7CTU
acconti già	6C[P
acconti già versati	7CTU
acconti versati	6?cD
acconto	9,lE
acconto #	S7WF
acconto # :	ZMP=
acconto _ #	=DYS
acconto _ il	:G8j
acconto _ saldo	eBH-
acconto _ versato	:I]J
acconto _ zero	-Bs;
acconto _ ¤	HHb9
acconto già	:I]J
acconto già versato	:I]J
acconto ricevuto	-HR_
acconto ricevuto #	@MOX
acconto ricevuto ¤	<Kg@
acconto versato	2DdF
acconto versato ¤	YLQ@
acconto ¤	GAe/
acconto ¤ #	aKP5
acconto ¤ zero	-Bs;
accordé	9Wa?
accordé _ #	>CXW
accordé le	>CXW
accordé le #	>CXW
accordé pour	Gaa9
accordée	7q>.
account #	:JFi
account # #	1U>g
account # sort	MNc=
account :	T8KQ
account : gb	CIc<
account : ¤	RK?V
account ;	7Ik8
account _ #	DGJc
account _ and	ILf9
account _ at	PcH?
account _ be	jD8G
account _ clear	fG?:
account _ full	QW:S
account _ gave	aOEB
account _ gb	CIc<
account _ in	UQU0
account _ made	FJf:
account _ month	@NaJ
account _ not	0;t*
account _ of	5Kh>
account _ only	<FcJ
account _ settl	7;aU
account _ sort	MNc=
account _ the	dGCI
account _ ¤	/I0p
account already	FJf:
account already made	FJf:
account and	JSi2
account are	]K<Y
account as	;EV[
account balance	%O/s
account balance ¤	&O*t
account by #	HMDc
account clos	0jb(
account ending	G?:c
account ending #	G?:c
account for	3:Lj
account for #	ANIa
account from	LEb>
account from #	LEb>
account has	DNaC
account holder	@@Fa
account in	PU<U
account in full	QW:S
account is	o4M4
account is clear	fG?:
account is in	QSX2
account is not	0;s,
account is paid	jK97
account is ¤	[<AS
account j	]?AG
account no	HC<a
account not	dDBC
account number	<V_C
account number and	ILf9
account office	AgB:
account on	kGA<
account on #	cDR:
account on the	kK@;
account or	@KcC
account stand	YHS8
account stand at	YHS8
account statu	ON_2
account statu :	ON_2
account up	:IUQ
account up to	:IUQ
account will	kD9?
account will be	kD9?
account with us	[IQ=
account you	aOEB
account you gave	aOEB
account ¤	BM@a
account ¤ #	BM@a
accountant	@N=c
accreditato	@Ld:
accrediti	_;G;
accredito	2uL"
accru	KL>a
acct	I=;b
acct #	6><o
acct # #	:FIh
aceite	8@@j
aceptación	AaMD
aceptada	d6R/
aceptado :	j@2U
aceptado : #	j@2U
aceptado _ #	b8-g
aceptado no	@i8;
aceptamo	:GQ[
aceptamo efectivo	AK<c
acequia	C>Ac
ach	^Ja4
achat	d92N
achter	C62m
achter de	N?=]
achteraf	/;[S
achteraf betalen	2=QX
achterhaald	@Z[7
achterstand	T.aL
achterstand _ zero	1@p<
achterstand _ ¤	>Le@
achterstand van	<JYN
achterstand van ¤	>Le@
achterstand ¤	1@p<
achterstand ¤ zero	1@p<
acknowledgement	DY@N
acompt	D3cK
acompt _ :	=Hg;
acompt _ versé	BHg9
acompt déjà	4IXY
acompt déjà versé	BHg9
acompt réglé	=Hg;
acompt réglé :	=Hg;
acompte	N6QQ
acompte # ¤	[Lc%
acompte _ #	:D^O
acompte _ :	0DUY
acompte _ le	8I>h
acompte _ solde	d:A7
acompte _ zero	aEL"
acompte _ ¤	[Lc%
acompte _ à	?KIa
acompte de	8Ej>
acompte de #	<Ek7
acompte du	DJMa
acompte du #	DJMa
acompte payé	AMf:
acompte payé #	GNc<
acompte reçu	8G9l
acompte versé	0=[]
acompte versé #	_M=X
acompte versé :	2Ft3
acorn	@ABd
acqua	7>@l
acque	ED@b
acque del	ED@b
acquedotto	@BBb
acqui	LK_?
acqui à	LK_?
acquit	c5a)
acquit _ #	hG7;
acquit _ caissier	g@.A
acquit le	[7d,
acquit le #	hG7;
acquit le caissier	g@.A
acquitte	y53)
acquitter	6@_M
acquitter #	GLe=
acquitter # ¤	GLe=
acquitter _ le	CNe<
acquitter _ montant	>JRX
acquitter _ ¤	GLe=
acquitter avant	CNe<
acquitter avant le	CNe<
acquitté	qX)1
acquitté par	jH8:
acquittée	l(F9
acquittée _ #	i;W&
acquittée _ ce	II_?
acquittée le	i;W&
acquittée le #	i;W&
acquittée par	u<2/
acquittée à	II_?
acquittée à ce	II_?
acreedor	8CdP
act	295u
act #	<@=i
act _ #	@GCb
actief	THU;
actif	:FaP
acting	:_;Z
action	hHP3
action _ be	6aU<
action _ follow	>FXW
action _ votre	QMZ@
action de votre	QMZ@
action may	>FXW
action may follow	>FXW
action need	f@:>
action requir	b<BA
action will	6aU<
action will be	6aU<
activado	tC+5
active	l7-M
active :	lF8<
active _ #	VH:R
active _ next	YC>W
activity	BE@f
activo	r?-7
activé	@d8X
acto	=;Fi
actual	X*MJ
actual :	h:5;
actual _ #	7HWa
actual _ :	?@k5
actual read	>@k5
actual ¤	aLG6
actualización	G=F^
acuda	EBbC
acuda a	EBbC
acudir	<L]V
acuerdo	>a9U
ad	0^]=
ad adempiere	HBEa
ad oggi	FBaB
ad uso	>i7>
add	;BEi
add _ #	GJ;g
add ¤	GJ<f
add ¤ #	GJ<f
addebitare	ADcA
addebitata	u8L"
addebitate	b>[*
addebitati	l@J*
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	n?M(
addebitato _ #	bM>J
addebitato _ carta	kA6E
addebitato _ conto	SBW?
addebitato il	bM>J
addebitato il #	bM>J
addebitato in	aEP;
addebitato in conto	VET@
addebitato su	mA1H
addebitato su carta	mA1H
addebiteremo	gGP5
addebiteremo il	_L>F
addebiti	J9<^
addebitiamo	fLC7
addebito	iYC,
addebito #	oA=1
addebito # #	aJ?D
addebito :	y?4%
addebito : #	dLG<
addebito _ #	p?+>
addebito _ :	RCa.
addebito _ a	AFh1
addebito _ banca	bLBA
addebito _ c	SIV5
addebito _ carta	T<S6
addebito _ conto	X9NK
addebito _ dalla	;Im6
addebito _ del	QMW@
addebito _ il	RFZ@
addebito _ in	gH=8
addebito _ insoluto	8Eh;
addebito _ lsv	VH9W
addebito _ riuscito	<@gD
addebito _ sdd	aMBE
addebito _ sepa	SGZ9
addebito _ su	qI0I
addebito _ sul	mK::
addebito al	cJ:B
addebito al #	cJ:B
addebito automatico :	EDb/
addebito automatico su	nI3I
addebito diretto	]:?O
addebito diretto lsv	VH9W
addebito diretto non	9IPW
addebito diretto sdd	aMBE
addebito diretto sepa	SGZ9
addebito diretto sul	jM=<
addebito il	aJO7
addebito il #	aJO7
addebito in	[9IK
addebito in banca	bLBA
addebito in c	OIW<
addebito in conto	Z8EQ
addebito lsv	aKBE
addebito non	<@gD
addebito non riuscito	<@gD
addebito respinto	>Ai2
addebito respinto dalla	EMf8
addebito sdd	S<NO
addebito sdd del	QMW@
addebito sdd il	_H=E
addebito sdd insoluto	8Eh;
addebito sepa	@I>d
addebito su	K9]1
addebito su carta	R<U7
addebito su conto	HEa=
addebito sul	eEI6
addebito sul conto	XIR?
added	];DN
added _ your	n=E'
added to	m=?4
added to your	n=E'
additional	CH@b
adempiere	HBEa
adeudado	dEII
adeudado en	hM><
adeudará	dK@<
adeudará _ la	_LD@
adeudará en	dK@<
adeudará en la	_LD@
adeudo	oT?/
adeudo _ ref	aKED
adeudo _ sepa	aFM?
adeudo anterior	;@7j
adeudo directo	TEY8
adeudo directo sepa	aFM?
adeudo domiciliado	cM=H
adeudo en	dBH7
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
adhérez	7Ck8
adhérez _ retrait	AHa@
adhérez au	<Gd>
adhérez aux	AHa@
adhérez aux retrait	AHa@
adicional	=?Jc
adj	GW@P
adjunta	GNdA
adjuntamo	PGa>
adjunto	>7eG
adjustment	%Xj?
adjustment _ zero	84iC
adjustment and	F:q-
adjustment note	FaK=
adjustment ¤	84iC
adjustment ¤ zero	84iC
admin	7<Dj
admin fund	EFEa
administración	Q=3f
administración :	@FHc
administración _ finca	AGEb
administrador	?>>e
administratie	.TYL
administratiekosten	78XV
administratiekosten :	EE9g
administratiekosten : ¤	EE9g
administratiekosten _ #	GDAa
administratiekosten ¤	GDAa
administratiekosten ¤ #	GDAa
administration	:SRQ
administration charge	?ZRI
administrative	bCU<
admise	BcR6
admission _ #	aJS:
admission ¤	aJS:
admission ¤ #	aJS:
admite	7AgD
admiten	E9XS
adre	MM4b
adresse	?5U^
adressera	HCaC
adressez	?<TX
adressez vous	?>QZ
adressée	dDG1
adressée au	aAI9
adressée à	cC=B
adult	<B?g
advance	6FHc
advance _ #	?NJa
adverse	f:G;
advice	=>:g
advocaat	S?CZ
aeroportuali	H>[Q
af	jKQ+
af _ #	dA7B
af _ de	;aLH
af _ rekenen	>E]K
af _ schrijven	MG_6
af _ u	ZD]7
af _ uw	lA87
af op #	[G<I
af op de	:GXW
af te	L5k9
af te rekenen	>E]K
af te schrijven	MG_6
af van	Oh/.
af van de	Hd89
afbetal	?H@b
afbetalingsplan	GF>a
afdel	?:Cb
affitto	M:YI
affitto di	_?M3
afgeboekt	yv""
afgeboekt _ #	s6<.
afgeboekt _ de	bG@A
afgeboekt van	p:55
afgeboekt van de	bG@A
afgebroken	+=iF
afgehaald	aF=K
afgelast	A_K9
afgelopen	,An>
afgerekend	~*:"
afgerekend _ de	hA9:
afgerekend _ uw	fFB7
afgerekend aan	aI>C
afgerekend aan de	aI>C
afgerekend bij	hD;9
afgerekend met	bE9B
afgerekend via	fFB7
afgerekend via uw	fFB7
afgeschreven	rFH(
afgeschreven _ #	bLD@
afgeschreven _ creditcard	aI@D
afgeschreven _ nl	cHB@
afgeschreven _ uw	gC=9
afgeschreven van	w<2,
afgeschreven van creditcard	aI@D
afgeschreven van nl	cHB@
afgeschreven van uw	gC=9
afgesloten	578p
afgesproken	YC@N
afgetrokken	;Gg<
afgevoerd	FEIa
afgewezen	(%x7
afgezegd	9Pq(
afgezegd :	HFi8
afgezegd : ¤	IHg9
afgezegd _ in	@=cB
afgezegd _ ¤	IHg9
afgezegde	E:s)
afgezegde afspraak	FAl1
afhal	8>WO
afhalen	cHK7
afhoud	b<I;
afhoud _ het	b<I;
afhoud van	b<I;
afhoud van het	b<I;
afiliado	^@K5
aflever	[?U5
afloss	9A8j
afreken	A=bQ
afrekenen	6?x+
afrekenen bij	>Ah9
afschrijv	~:Q"
afschrijv #	jKJ3
afschrijv :	aJ@A
afschrijv : #	aJ@A
afschrijv _ #	xB@&
afschrijv _ uw	hK9F
afschrijv in	bLF=
afschrijv op	_I@D
afschrijv op #	_I@D
afschrijv van	Q;SJ
afschrijv van uw	hK9F
afschrijv ¤	gN=:
afschrijv ¤ #	gN=:
afschrijven	:AjL
afschrijven _ het	GNi7
afschrijven is	FMp0
afsluit	>>^H
afspraak	<5s8
afspraken _ niet	IEc;
afspraken die niet	IEc;
after # #	;J3s
after # april	OIa;
after # days	KEd=
after # february	PL:a
after # january	Q@XK
after # march	]M=M
after # th	eMM;
after _ #	>BGi
after _ :	<<cM
after _ april	OIa;
after _ complaint	>QZ7
after _ date	GL<h
after _ days	E>]H
after _ february	PL:a
after _ january	Q@XK
after _ march	]M=M
after _ payment	ZHW+
after _ th	eMM;
after _ the	DIBa
after _ ¤	nG8Q
after credit :	H@a;
after due	FNDa
after due date	FNDa
after each	gJ?8
after it	WL^@
after payment	hN9D
after payment ¤	hN9D
after that	BD.q
after the	>DQa
after this	UD;X
after week	INa?
after your	JYU2
after your complaint	>QZ7
after your payment	SIT9
aftrek	[>V4
aftrek _ uw	:NcH
aftrek van	8Fj>
aftrek van uw	:NcH
afvalstoffenheff	A5Ob
afvalstoffenheff #	?@Ah
ag	587q
ag #	FEIb
again	S@?]
again #	@IDb
again _ #	eG7H
again on	hG8B
again on #	jJ8>
against	pa2)
against _ credit	aF@C
against _ invoice	[SD<
against _ on	b?>E
against invoice	Am73
against the	e=F;
against the credit	aF@C
against this	<Z[7
against your	o37=
agb	AAaB
agb _ #	HEeE
agence	<8Eg
agencia	D8Ch
agencia :	UBX=
agencia : el	UBX=
agency	f92W
agent	J=Ba
agente	EE@e
agenzia	M=.g
agevolata	A=6i
aggiornamento	JG<f
aggiungono	IHa@
aggiuntivo	DFCb
agli	HFcC
agli _ non	HFcC
agli studi	HFcC
agli studi non	HFcC
agm	<JEf
agm _ #	?KJc
agosto	a^>>
agotado	2=o0
agre	D83k
agre _ pay	aL;Q
agre to	bK9N
agre to pay	aL;Q
agreement	C==j
agreement _ #	@EAc
agréé	?HMY
agua	26Uk
agua de	BDCa
ah	>CGg
ahead	<aEJ
ahead so	FcC9
ahora	8;^X
ahorre	@B^N
ahorre _ #	IHa=
ahorre un	IHa=
ahorre un #	IHa=
ahorro escolar	BFAa
ai	=RQV
ai _ del	Jh6N
ai _ di	DE=c
ai _ fiscali	J1lC
ai fini del	Lh6H
ai fini fiscali	J1lC
ai genitori	a@@T
aid	N]-S
aid _ :	2e2P
aide	[OR;
aide _ partielle	@Hf;
aide _ totale	b@<C
aide juridictionnelle	^>]5
aide juridictionnelle partielle	@Hf;
aide juridictionnelle totale	b@<C
aide sociale	aDK;
akela	A>>g
akkoord	i%O<
aktenzeichen	>CEg
aktiv	o753
al # #	@<cH
al # %	IiB9
al # aprile	BI@b
al # de	/C=t
al _ #	9<aQ
al _ %	IiB9
al _ :	<cW4
al _ ?	HGp3
al _ a	U?aA
al _ aprile	BI@b
al _ automático	KHe4
al _ con	;Lh;
al _ crediti	CBb=
al _ credito	@b?E
al _ dan	EHbA
al _ de	MFEa
al _ del	5@Pa
al _ della	M9QS
al _ delle	ILd;
al _ di	<cR3
al _ e	I>]J
al _ el	P>a?
al _ in	>D=e
al _ la	Q9TN
al _ legale	JJ=_
al _ no	._KT
al _ o	?KQW
al _ per	XYO2
al _ por	ZKQ?
al _ sin	c@<I
al _ u	^?JC
al aan	SMW?
al banco el	WG@Q
al betaald	a?EM
al betaald :	ZFO3
al betaald ?	KHbE
al betaald dan	EHbA
al cliente	@f7E
al cobro	dU6L
al cobro en	dOG<
al contado	gBO/
al corriente	_5MA
al credito	FaAI
al dar	?Ff@
al dar de	?Ff@
al destinatario	gK?5
al débito	LHa=
al débito automático	LHa=
al día en	MEa6
al final	>f@=
al final no	>fA:
al fondo	CLaA
al hospital	lL86
al ingreso	?LRU
al massimo	AK>d
al mes	OKa9
al mese	JIc;
al momento	aVE2
al momento della	XFX9
al museo	=ETV
al netto	kC<4
al paciente	>DVX
al pagamento	hBL&
al pagamento la	DEd?
al pago	h7CK
al pago de	SLY@
al patrocinio a	VEX<
al prefetto	I?YM
al recoger	CEf9
al recoger el	HE_<
al recupero	@X[8
al recupero crediti	CBb=
al reservar	UES9
al ricevimento	;Eh<
al ricevimento del	;Eh<
al ritiro	SJW=
al sistema	?@WW
al solito	aHBB
al taller	aHD?
al tasso	FE9c
al tesoriere	3En9
al van	K?a7
al vencimiento	kG68
al verrekend	/Cr7
al versamento	:JjA
al voldaan	dD=H
alarm	AE@e
albergo	i:4N
albert	ECDa
alcantarillado	<C@d
alcanza	/;t1
alcanzó	7Ji@
alcun	nQ4%
alcun pagamento	QXM8
alcun versamento	qC..
alcuna	LKe;
alegacion	=XEU
algemene	C;Bd
algemene voorwaarden	F@D_
alguna	a^:H
alicante	DILa
aliquota	:CfA
all	gM"a
all _ are	aa7=
all _ for	SMZ@
all _ it	FLCa
all _ kindly	JMaA
all _ this	dK@A
all _ to	iN4A
all _ up	bLJ8
all fees	SNZ@
all fees for	SNZ@
all of it	FLCa
all of this	dK@A
all paid	bLJ8
all paid up	bLJ8
all right	aMK=
all the	@II_
all'affitto	kD7:
all'agenzia	d9E*
all'incasso	Y^>8
all'incasso _ la	cM?B
all'incasso di	@_H=
all'incasso presso	cM?B
all'incasso presso la	cM?B
all'inquilino	dBG5
all'isee	>e8=
all'ufficio tributi	EIb=
alla	c7X9
alla _ automatica	WKa6
alla _ banca	aLD=
alla _ del	?DdH
alla _ della	<YX?
alla _ il	FIc=
alla _ rata	<L[O
alla _ sociale	XHS=
alla _ ¤	bLI9
alla banca	@Fi9
alla banca il	FIc=
alla cassa	]GP7
alla cassa automatica	WKa6
alla cena sociale	XHS=
alla compagnia	]LW;
alla consegna	Z@a'
alla data	9IGa
alla famiglia	PH[;
alla fonte	OMX>
alla porta	2:[S
alla prenotazione	OEY?
alla riscossione della	HZK=
alla scadenza	lEC*
alla società	dH:>
alla sua banca	aLD=
allacciamento	?YPG
alle	_,IQ
alle #	=HBh
alle _ betaald	DLg9
alle _ in	>EW]
alle _ is	FJ>^
alle _ sind	g?C;
alle _ zahlen	CJe<
alle _ zijn	cFG:
alle _ überweisen	:MeF
alle anderen	7KjB
alle anderen überweisen	:MeF
alle beiträge	]C[0
alle beiträge sind	]C[0
alle betaald	?GaF
alle ineen	:F_E
alle poste	@MOX
alle raten	dG2D
alle scadenze	KIa>
alle übrigen	CJe<
alle übrigen zahlen	CJe<
alleen	A>eJ
alleen _ automatische	?NNV
alleen _ de	G@ZO
alleen _ informatie	Lh::
alleen als	>._a
alleen de	:>dK
alleen ter	Ud9:
alleen ter informatie	Lh::
allegata	4:9p
allegati	P?2g
allegato	P<6l
allen	CA4g
allgemeine	5:aO
allgemeine haftpflichtversicherung	EECa
allo	]%WB
allo _ :	fJ<;
allo _ del	?9ZR
allo sportello	]>^&
allo sportello :	fJ<;
allo studio	V26a
allotment	@<<l
allow	4_EU
allow #	GL@a
allow three	KNa?
allowance	8K<e
almansa	<AEe
almendro	FFEb
almeno	@?VN
almeno #	JG@b
almería	DEBc
aloi	:=Ak
alor	4_RM
alquiler	M:UQ
alquiler _ abril	6Ij<
alquiler _ contador	BG;g
alquiler _ mayo	gG8<
alquiler de	^CS2
alquiler de abril	6Ij<
alquiler de mayo	gG8<
alquiler del	@H:i
alquiler del contador	BG;g
already _ :	@JaF
already _ balance	D@_K
already _ by	>MfC
already _ for	eLD5
already _ in	aL=W
already _ please	FJo/
already _ thank	;OF^
already _ your	LNg8
already been	a?N8
already made	EDi8
already made :	FJf:
already paid for	eLD5
already paid please	FJo/
already paid thank	;OF^
already pay	>MfC
already pay by	>MfC
als	;^VD
als #	A>M[
als # stunden	IEa?
als _ in	GFh5
als _ stunden	IEa?
als _ verzonden	CeAD
als de	>1k>
als gegenstandslo	?WIU
als het	6>XZ
als hinfällig	G[Q<
als niet	Bd=N
als niet verzonden	CeAD
als privatperson	HFb@
als u	::[R
als uw	7@eV
alsnog	AFaE
also	P;+l
alt	BFDb
alt #	DFHa
alta	07_T
altdorf	DEHa
alte	6;Ya
alte rechnung	BJaE
alter	8AaT
alter _ zero	:BhA
alter saldo	:BhA
alter saldo zero	:BhA
altijd	];AU
alto	CB<e
altre	?E]Q
altri	P8QT
altri _ entro	?JZP
altri canali	<CaG
altri eredi	[CS:
altrimenti	EI=e
alumna	>CAf
alumna :	CIFb
alumno	U;8i
alumno :	?GWY
alunna	BGBc
alvast	:E_K
alway	O>f7
am #	aSK=
am # #	MF8[
am # :	ZI@N
am # ab	ZIW@
am # auf	aA@I
am # bezahlt	:IAg
am # des	aD?C
am # ein	VG<T
am # eingegangen	aDDC
am # eingezogen	bIG@
am # februar	dFA?
am # mai	bEH:
am # nicht	@Di<
am # september	kFB5
am # und	8L=k
am # verbucht	dF=?
am # vielen	ZNc1
am # von	^I8L
am # zahlung	ZJT>
am # zusammen	aLDC
am :	9BiA
am : #	bE8E
am _ #	X?'e
am _ ab	ZIW@
am _ auf	aA@I
am _ bar	aL<H
am _ beglichen	eJ4P
am _ bezahlt	:IAg
am _ des	aD?C
am _ ein	UF;U
am _ eingegangen	aDDC
am _ eingezogen	bIG@
am _ februar	dFA?
am _ für	fGB9
am _ in	aOFA
am _ mai	bEH:
am _ mit	PMb:
am _ nicht	>Dk:
am _ september	kFB5
am _ tag	KEc5
am _ teil	^@T.
am _ und	8L=k
am _ verbucht	dF=?
am _ vielen	ZNc1
am _ von	dH8F
am _ zahlung	ZJT>
am _ zusammen	aLDC
am abbuchungsverfahren	@KdA
am act	@II_
am besten	DFDa
am empfang	?Kb=
am fälligkeitstag	pD82
am lastschriftverfahren	N?]?
am lastschriftverfahren teil	^@R/
am markt	<>Af
am monatsersten	eNJ9
am none	<G=n
am none #	=G=m
am pay	8H:n
am pay #	8H:n
am schalter	ZDf3
am taken	tA:,
am taken #	tA:,
amalgamat	EGFb
ambulatorio	??Ja
ambulatorio veterinario	FFDa
amend	:hI5
amende	?:d@
amende _ :	EH>d
amende forfaitaire	@@8m
amende forfaitaire :	FH@b
amende majorée	EE>d
amende minorée	DB1n
amis	Q<TI
amis _ le	VFX4
amis randonneur	VFX4
amis randonneur le	VFX4
amm	D@Fb
amount #	2;?t
amount # #	BKJb
amount :	<A7k
amount : ¤	?D9i
amount _ #	1=;w
amount _ :	FbDT
amount _ account	MNc=
amount _ after	]@L6
amount _ be	qG87
amount _ by	UG>X
amount _ due	@:Df
amount _ in	EY?Q
amount _ must	;Mc@
amount _ or	@OaG
amount _ owe	;IaH
amount _ owed	XH;W
amount _ pay	=J6i
amount _ refund	e=>H
amount _ to	cIT"
amount _ was	aIN>
amount _ your	aEQ9
amount _ ¤	M9KY
amount and	EaM8
amount below	?Bf<
amount credit	=p1/
amount due	N+TM
amount due #	;NDh
amount due :	0?J^
amount due after	^?K:
amount has	X>UC
amount into	MNc=
amount into account	MNc=
amount leav	^LI@
amount leav your	^LI@
amount now	@F4l
amount of	;e6@
amount on	>N_K
amount on or	@OaG
amount overdue	:@,q
amount owing	W3JQ
amount owing :	Q<WC
amount owing ¤	lC84
amount paid	5:Wa
amount paid ¤	9:WY
amount payable	[;._
amount shown	a@PA
amount still	n>O"
amount still to	cIT"
amount to	fB5N
amount to be	pJ=2
amount to pay	>K:f
amount to your	cD@F
amount to ¤	@L_F
amount was	e=>H
amount was refund	e=>H
amount will	ZG?T
amount will be	YG?U
amount you owe	;IaH
amount you owed	XH;W
amount ¤	DCAb
amount ¤ #	DCAb
ampa	^4UC
amrani	A@?c
amt	Q7=[
amtsgericht	==;k
an _ abgetreten	G?d>
an _ bitte	Ka@C
an _ kasse	a;]-
an _ kassenwart	9Ji7
an _ of	6PaE
an _ praxi	QG^:
an _ rezeption	iKB5
an alle	@K=d
an das	aB@V
an den	T7PM
an den kassenwart	9Ji7
an der	e1>K
an der kasse	a;K9
an der rezeption	iKB5
an die	J3]N
an einem	IE;c
an ihre	SBd7
an invoice	?s44
an patient	3Fi<
an sie	3Wj2
an sie bitte	Ka@C
an unsere praxi	QG^:
anbei	;>Af
anche	'3Za
anche se	E=bG
ancien	3;hO
ancien _ zero	4=l=
ancien solde	4=l=
ancien solde zero	4=l=
ancora	O#cK
ancora _ #	=FaS
ancora _ il	<Hn/
ancora _ pagare	9?l8
ancora da	^>J6
ancora da pagare	9?l8
ancora dovuto	]2a,
ancora ricevuto	DLaA
ancora ricevuto il	DLaA
and	HLFa
and #	?B=p
and # #	BMIb
and # april	AHFb
and # december	LDKb
and _ :	44XS
and _ a	[H;T
and _ any	KFc?
and _ april	AHFb
and _ are	6@aO
and _ be	M[Y6
and _ been	H^I?
and _ bill	NWW>
and _ by	>SBW
and _ case	j=J3
and _ charge	O?^>
and _ deposit	DKFa
and _ fee	fX=6
and _ fees	I>Na
and _ first	cNM>
and _ for	Oa7F
and _ fresh	J_G>
and _ full	H^N=
and _ had	aMJ@
and _ have	Ya::
and _ is	>LJd
and _ it	aHe5
and _ letter	M^@G
and _ may	HD>c
and _ miss	>@PX
and _ month	WO>U
and _ never	JKg8
and _ not	?J_J
and _ on	O@AZ
and _ owe	QMZ:
and _ pay	aM>W
and _ payable	FIe>
and _ refund	CEk6
and _ run	aLCA
and _ supplement	gA?9
and _ this	I<h=
and _ to	bJ7H
and _ us	=^W?
and _ was	?Fj6
and _ with	EH:h
and _ write	JHf:
and _ yet	KJc:
and _ your	FZa=
and _ ¤	7EX[
and a	AX=]
and a fresh	J_G>
and are	FZa:
and bank	@I>c
and can't	BHa@
and can't be	BHb<
and claim	CIf:
and claim the	IMa?
and credit	?7ZQ
and credit :	F;SQ
and do	CMd<
and has	@aGL
and has been	H^I?
and have	Be??
and includ	CN?d
and includ #	CN?d
and interest	HK<f
and is	P9Cd
and it	;?hB
and it was	@Fj4
and keep	JKc>
and mail	IK8f
and never	>@WR
and never miss	>@PX
and no	>^IK
and not	_G0Y
and not a	cM78
and owe	DaE?
and pack	4:XT
and paid	]L>W
and paid for	aNI>
and pay	U>MS
and pay this	F=US
and payment	ILe;
and pays	ZM<X
and remov	GAFb
and return	@DRU
and return it	GKg:
and return this	EGaB
and return with	HJ8g
and save	@Lj7
and save ¤	FNc?
and send	QDj4
and should	Ja?E
and should be	Ja?E
and the account	YHS8
and the case	j=J3
and the first	cNM>
and the full	H^N=
and the penalty	GWZ9
and then	XF?Q
and this	>e:I
and was	@LVX
and we	S]?J
and we'll	MB9b
and we've had	aNJ>
and will	hOQ4
and will be	XJ^<
and win	EHEa
and win a	EHEa
and you	FaX<
and you are	=Hi7
and you have	Z^<:
and you owe	QMZ:
and you'll	KKaA
and your supplement	gA?9
and ¤	ZHa>
and ¤ #	ZHa>
ander	K9Ba
ander _ de	@J@c
ander _ u	GNbB
ander _ we	XF^?
ander _ wij	EKAa
andere	=@]O
anderen	L?e>
anderen _ bitte	9LhE
anderen überweisen	:MeF
anderen überweisen bitte	;MeG
anderkonto	[9TC
andernfall	CB8h
androhung	D@I^
androhung der	F@RV
andré	ADAb
anfahrt	9a9V
anfahrt _ #	F?Bb
anfahrt und	F@Hd
anfrage	F><d
angabe	GF?e
angabe der	II:g
angaben	DC>d
angeben	=6N_
angekommen	A>K_
angelastet	ZI@V
angenommen	5,o6
angeordnet	LK@_
angeordnet werden	LK@_
angerechnet	;>n1
anhang	EH8f
anil	BBDc
animal	?=?h
anke	<GFf
ankündigung	JK@a
anlage	:>9j
anmeldung	EA<f
anmietung vorgelegten	aF@G
anna	>Ab@
anna beermann	>Ab@
annahmestelle	B?Fa
anne	DCCa
anneli	H;=d
annexe	@?Bd
anni	14SZ
annick	CADa
annika	9?@k
anno	98_R
anno #	2DaO
anno _ #	IK@b
anno _ :	EEg8
anno a	XK=W
annual	@A?m
annual _ :	DJ<g
annual _ instruction	[MY:
annual _ is	GHaB
annual assessment	GL@f
annual debit	[MY:
annual debit instruction	[MY:
annual fee	FH@a
annuale	LG<a
annuelle	J7I]
annuelle :	YH>S
annuelle : #	YH>S
annuelle _ #	YH>S
annuelle _ :	OH9Z
annuelle _ apparaître	[ER9
annuelle est	8KaN
annuelle fait	[ER9
annuelle fait apparaître	[ER9
annulation	C=g9
annule	=XT?
annule _ remplace	F2v:
annule et	F2v:
annule et remplace	F2v:
annuler	G8^S
annuler _ niet	J;fI
annuler wegen	J;fI
annuler wegen niet	J;fI
annuleren	H<bD
annuleren _ tot	LKg7
annuleren kan tot	LKg7
annuleringskosten	4-lJ
annuleringskosten #	?2kA
annuleringskosten # %	A4w#
annuleringskosten _ #	H?f;
annuleringskosten _ %	A4w#
annuleringskosten ¤	H?f;
annuleringskosten ¤ #	H?f;
annulla	DHb4
annulla _ sostituisce	EI^:
annulla e	EI^:
annulla e sostituisce	EI^:
annullamento	</|(
annullamento _ #	JHaG
annullamento _ autotutela	NGaB
annullamento _ morosità	DDa>
annullamento della	IDaA
annullamento in	NGaB
annullamento in autotutela	NGaB
annullamento per	DDa>
annullamento per morosità	DDa>
annullata	"aU8
annullata _ effettuare	?dAN
annullata _ va	?aIM
annullata non	6i<K
annullata non effettuare	?dAN
annullata non va	?aIM
annullati	LEf9
annullato	3|7/
annullato _ autotutela	Eh@:
annullato dal	Gb>E
annullato e	DaCF
annullato in	Eh@:
annullato in autotutela	Eh@:
annulliert	8v2(
annulliert #	=h?1
annulé	<aP8
annulé _ de	H9gB
annulé _ frai	=aU:
annulé _ mandat	HaEB
annulé _ non	CRZ4
annulé et	Ji8=
annulé la	NAaE
annulé le	W;n(
annulé par	C]P;
annulé par mandat	HaEB
annulée	4pE@
annulée _ ne	Cf?B
annulée _ pas	@fCN
annulée avant	Ib@>
annulée et	GW:a
annulée le	J<h;
annulée ne	@fCN
annulée ne pas	@fCN
année	ZX#]
another	BFcG
another #	aKGG
another _ month	aNMA
another method	EOc?
another way	@Il8
anpassen	?Hj5
anrufen	CB9g
ans	ZT6Q
anschlus	CK?d
anschluss	D<[J
anschluss _ #	D<aI
ansonsten _ sie	MPe;
ansonsten überweisen	MPe;
ansonsten überweisen sie	MPe;
ansprechpartnerin	CBCa
answer	D?M]
ante	'FbW
ante _ #	+=W^
ante _ día	DIf=
ante _ envío	Ki9@
ante _ vencimiento	NMa?
ante de	.:aP
ante del	.EZZ
ante del #	+=Ua
ante del día	DIf=
ante del envío	Ki9@
ante del vencimiento	NMa?
ante la	=L[T
anteil	C6R[
anteil :	@ELZ
anteil : #	@ELZ
anteil _ #	@ELZ
anteil _ den	>EaJ
anteil an	>EaJ
anteil an den	>EaJ
anteilig	77j:
anteilig _ #	77i;
antelación	DCaF
anterior	""sa
anterior #	?K=e
anterior :	0?n8
anterior _ anulada	HAaF
anterior _ zero	3EgG
anterior _ ¤	4?_R
anterior gracia	4IkA
anterior queda	HAaF
anterior queda anulada	HAaF
anterior zero	09t0
anterior zero ¤	7?m5
anterior ¤	3EgG
anterior ¤ zero	3EgG
anticipada	H?g=
anticipada :	JBc?
anticipato	a:ND
anticipo	X+^=
anticipo _ #	fF=A
anticipo _ ¤	H6]F
anticipo cubrió	_:U5
anticipo recibido	6CJ_
anticipo zero	K8^/
anticipo zero ¤	K8^/
anticipé	??J]
anticipée	JHm4
antigua	;Nh@
antiguo	;CfC
antiguo _ zero	;CfC
antiguo saldo	;CfC
antiguo saldo zero	;CfC
antrag	=6eD
antrag _ der	D@i6
antrag auf	I?ZK
antragstellung	eD;>
antwoord	:@@f
antérieur	%-jN
antérieur :	*:|,
antérieur : zero	9>eG
antérieur _ zero	9>eG
anual	J=>c
anual de	[F>R
anula	H:k=
anula _ anterior	IBe9
anula _ sustituye	E<hB
anula el	WGR@
anula la	A=aQ
anula la anterior	IBe9
anula y	E<hB
anula y sustituye	E<hB
anulación	AN_.
anulación de	B>l-
anulada	CxA'
anulada _ #	JCk9
anulada _ aviso	A?K[
anulada _ duplicidad	IaAJ
anulada _ la	KR^;
anulada _ meno	FGbA
anulada _ oficio	Ee@F
anulada con	EFf>
anulada con meno	FGbA
anulada de	Ee@F
anulada de oficio	Ee@F
anulada el	HCk7
anulada la	La@E
anulada no	]P7@
anulada por	Hk6A
anulada por duplicidad	IaAJ
anulada sin	?9XV
anulada sin aviso	A?K[
anulada y	MUa=
anulado	:WY'
anulado por	>cE>
any	4>X[
any _ or	JM>a
any _ paid	LNe;
any _ return	NOc=
any _ shop	OO?a
any _ to	IMaB
any _ with	>M<j
any branch	?L=g
any paypoint or	KN@^
any time	?B:i
anyth	j@>@
anzahlung	D"l?
anzahlung #	B*g@
anzahlung _ #	)=fS
anzahlung _ erhalten	7Jm3
anzahlung _ wir	>Bd?
anzahlung _ ¤	E;_J
anzahlung dankend	5Im2
anzahlung dankend erhalten	7Jm3
anzahlung erhalten	3E4o
anzahlung erhalten #	:H7i
anzahlung eur	WBU9
anzahlung haben	>Bd?
anzahlung haben wir	>Bd?
anzahlung ist	bEK;
anzahlung vom	UH[:
anzahlung vom #	UH[:
anzahlung zero	+7t0
anzahlung zero ¤	2>o6
ao	JE>b
aoife	CAEa
aov	[HR9
août	T>ZA
août #	-F?s
aparecerán	GNf9
aparecerán _ el	GNf9
aparecerán en	GNf9
aparecerán en el	GNf9
apart	13j@
apartment	@ACe
aperta	;=4n
apertura	D@Fa
apl	OG]:
apl est	PH[=
aplazada	CH1p
aplicada	8&~&
aplicada :	<Bm3
aplicada : #	>Ge=
aplicada _ #	>Ge=
aplicada _ a	K9i@
aplicada _ ¤	HAj9
aplicado	D?RX
aplicado : #	GLd<
aplicado _ de	QLV@
aplicado _ pagar	]IK;
aplicado a	<F]I
aplicado por	aH2g
aplicado vale	QLV@
aplicado vale de	QLV@
aplicará	EKFa
aplicará _ recargo	MK<b
aplicará un	MK<b
aplicará un recargo	MK<b
aportación	NL_@
apotheek	B?Bd
apoyo	?Dd>
app	]8KP
app #	CFFa
app _ online	BKg;
app or	AKf;
app scannen	DH7f
apparaître	[ER9
apparaître _ solde	[ER9
apparaître un	[ER9
apparaître un solde	[ER9
apparecchio	_Y>@
appartement	A><m
appartement #	BDFg
appartient de	KIe;
appeal	4gP:
appeal _ been	IZU8
appeal _ the	KDd?
appeal has	HZU8
appeal has been	IZU8
appeal was	GWZ9
appear	>ITW
appel	+7cQ
appel #	9HEk
appel _ #	<;cE
appel _ cotisation	=N]@
appel _ fond	?E^F
appel _ surtaxé	KC>_
appel de	7Ib@
appel de cotisation	=N]@
appel de fond	?E^F
appel du	D>d?
appel non	KC>_
appel non surtaxé	KC>_
appelé	A>Bd
apple	x3K%
apple pay	g>O5
appli	>aSF
appli :	EEbE
appli : ¤	EEbE
appli _ #	=BFc
appli _ your	?IbC
appli _ ¤	ECg?
appli after	JN>c
appli to	<GfC
appli to your	?IbC
applicano	ML@^
applicata	;Ek8
applicati	LL@^
application	-@aP
application for	9MI]
applicato	X>a4
appliquée	NM@a
apply	J<5k
apply _ you	=HaI
apply for	HG<d
apply to you	=HaI
appointment	38kG
appointment #	IMf:
appointment _ #	=Jl7
appointment _ charg	=>e@
appointment are	=>e@
appointment are charg	=>e@
approv	oV46
approv #	iJ;8
approv # :	iJ;8
approv :	dB;Q
approv : ¤	gJ?+
approv _ #	DZ>K
approv _ :	iJ;8
approv _ ¤	gJ?+
approv and	@a@S
approv at	E[>J
approv at #	E[>J
approval	ec64
approvare	;dP8
approvare in	G]O=
approvata	p:-3
approvata _ #	p:-3
approvato	79VZ
appuntamento	A?aF
appuntamento _ in	HAb=
appuntamento disdetto	HAb=
appuntamento disdetto in	HAb=
apr	UJ&a
apr #	TQ9O
apr # #	=H@j
apr :	eK4J
apr : #	AMNa
apr _ #	7F@o
apr jun	4@Gg
apremio	?>UT
april #	P>NU
april # #	8A5q
april # :	1MDq
april # erhalten	7Jf>
april # to	ANGd
april # ¤	6MGm
april _ #	,=Y[
april _ :	1MDq
april _ erhalten	7Jf>
april _ to	<^?R
april _ ¤	DL@h
april noth	E^@K
april's	KPf;
aprile	]DR@
aprile #	6DY]
aprile _ #	0=9p
aprobada	q<#>
aprobada en	>HGc
aprobado	_GG@
aprobar	6aa3
aprè	K;_H
aprè _ #	=B]Q
aprè _ :	c;O+
aprè _ date	=I[O
aprè _ de	*EhG
aprè _ du	=Df>
aprè _ paiement	hJ9H
aprè _ payant	>Md=
aprè ce	cH>K
aprè déduction	>Me>
aprè déduction de	>Me>
aprè encaissement	5An9
aprè le	6=fJ
aprè le #	>FdA
aprè mutuelle	1Kk<
aprè mutuelle :	1Kk<
aprè paiement	ZA[)
aprè paiement :	jF1C
aprè paiement de	4Jo4
aprè règlement	W>NE
aprè règlement :	XAR3
aprè réception	?D]J
aprè réception du	@Dh4
aprè tier	>Md=
aprè tier payant	>Md=
arbeid	B@Ad
arbeid #	ICHa
arbeid # uur	ICHa
arbeid _ uur	ICHa
arbeidsloon	IA?f
arbeidsloon #	KFCa
arbeidsloon # uur	KFCa
arbeidsloon _ uur	KFCa
arbeidsongeval	W?_5
arbeit	=@Bd
arbeitgeber	t7R"
arbeitgeber :	>Ab@
arbeitgeber : anna	>Ab@
arbeitgeber _ anna	>Ab@
arbeitgeber _ den	ZIX5
arbeitgeber _ die	PE^7
arbeitszeit	>S:Z
arbeitszeit #	C6@k
arbeitszeit # std	E:Fg
arbeitszeit _ std	E:Fg
arbitrio	BBFd
arch	BCEa
archiv	>n68
archiv ne	Ea@F
archiva	EcB>
archiva _ expediente	EcB>
archiva el	EcB>
archiva el expediente	EcB>
archivado	<i?8
archiviato	7|1%
archiviato nessuna	@fB6
archivio	@o?7
archivio non	Gh8D
archivo	=v36
archivo no	He;B
are	@9Ng
are _ #	?Z<Z
are _ a	<^Y;
are _ at	JM@a
are _ be	@L[L
are _ due	B:i:
are _ enroll	>G^G
are _ for	YM9[
are _ from	;=l6
are _ in	]:TF
are _ liable	@FbC
are _ on	CHAb
are _ up	?aT=
are accept	COd;
are charg	5<eP
are charg in	;>k7
are enroll	gI9<
are enroll in	gI9<
are exempt	??c@
are in	DJDb
are includ	@LaD
are made	E[U:
are not	U9OQ
are not enroll	>G^G
are now	4DcD
are on	FJ@a
are payable	?IYM
are payable by	GMe;
are payable in	GKAb
are paying	^GL;
are paying the	^GL;
are requir	AOJa
are requir to	AOJa
are shown	YRS9
are shown for	aV?@
are still	B7^N
are still due	K;cA
are to	@L[L
are to be	@L[L
are up	_FQ:
are up to	_IR8
are ¤	@HCf
are ¤ #	@HCf
area	CEHa
aren't	?ANa
around	UF=[
arrangement	aI:V
arrear	%9Rb
arrear ¤	HIc=
arrear ¤ #	HIc=
arreglo	:BAg
arreglo de	BGGa
arrendador	bE5L
arretrati	'8w<
arretrati _ zero	0=r7
arretrati ¤	9BiA
arretrati ¤ zero	9BiA
arrh	5DZ_
arrh versé	5DZ_
arriba	R@LU
arriba _ j	VBV?
arriba indicada j	VBV?
arriendo	>;YX
arriv	8=Pb
arriv _ #	BNKa
arriva	eA8K
arriva solo	cG?B
arrivata	=[8_
arrive	8V,_
arrivo	5bCG
art	>8?n
art #	4<;s
art # :	>I<i
art _ :	>I<i
articl	MM>b
article	<V6]
article #	=V7[
article # #	KBMa
article _ #	KBLa
artikel	=TXG
arts	XDR:
as _ :	?BBe
as _ as	C@WU
as _ by	JKg8
as _ courtesy	EdO8
as _ from	@NYP
as _ goodwill	BZT<
as _ is	dK>B
as _ payment	DFe8
as a	5fQ;
as a courtesy	EdO8
as a goodwill	BZT<
as alway	[E@K
as bill	I<j6
as it	cKAA
as it is	eLB:
as of	6IX[
as of #	AJGc
as payment	CBeE
as soon	:C]P
as soon as	:C]P
as the	9bGL
as usual	_G:K
as you	SN9[
as your	BFc@
as your payment	DFe8
ascenseur	=DCc
ascensor	J6>e
ascensor #	;K>f
ascensor no	BBaQ
asegurado	4:p6
asegurado :	8F_R
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lg9
aseguradora	W5KP
aseguradora :	.GNf
aseguradora _ abonado	]EH@
aseguradora _ otro	KFa=
aseguradora del	TFX8
aseguradora del otro	KFa=
aseguradora el	hIE9
aseguradora ha	]EH@
aseguradora ha abonado	]EH@
aseguradora no	@DbA
ash	BDEa
asiento	3_?O
asilo	V<<Q
asistencia _ gratuita	EDb>
asistencia jurídica	EDb>
asistencia jurídica gratuita	EDb>
ask	<K<l
ask _ bank	^LK=
ask _ for	GhB>
ask _ to	DG9h
ask for	?:Fe
ask us	ICAb
ask you	Ag;L
ask you for	IhE2
ask you to	DG=e
ask your	]IJ@
ask your bank	^LK=
asked	P<9a
asked _ to	?MDc
asked for	WD:R
asked us to	?MDc
asociación	:h<A
asociación de	@=?d
assegni	KFc9
assegno	D7~"
assegno _ ¤	QDa4
assegno di	QDa4
assegno di ¤	QDa4
assegno tornato	BEb?
assemblea	<V:d
assemblée générale	CEDa
assenza	FCe?
assenza _ riscontro	JLa@
assenza di	FCe?
assenza di riscontro	JLa@
assess	W-;_
assess value	96Dn
assessment	;BQX
assessment #	<<=p
assessment # #	GFJa
assessment _ #	CBGf
assessment _ your	QFT@
assessment from	QGT;
assessment from your	QGT;
assessment is	BbBF
assessment statement	GEEa
assicurata	?BFc
assicurazione	^:T@
assicurazione _ #	DHe;
assicurazione _ pagato	dL<=
assicurazione ha	dL<=
assicurazione ha pagato	dL<=
assicurazione ¤	DHe;
assicurazione ¤ #	DHe;
assicurazioni	<=Af
assistance	IbED
association	:8Bj
associativa	aIBC
associazione	?BAd
assolta	@EUS
assunta	FBCb
assuranc	??=d
assurance	78Qg
assurance _ :	@KbA
assurance nous	RLZ=
assurantiebelast	CDBe
assurantiebelast #	EEDb
assurantiebelast # %	EEDb
assurantiebelast _ %	EEDb
assureur _ juridique	]KJ>
assureur protection	]KJ>
assureur protection juridique	]KJ>
assuré	a^'N
asume	^9ME
asume _ coste	bC?@
asume el	bC?@
asume el coste	bC?@
asume la	]?U4
asunto	7>4m
asunto :	;?5j
así _ la	EFb?
así que	?]UA
así que la	EFb?
at #	@JBf
at # #	9CZN
at # %	BT@Y
at # :	>NEg
at _ #	:@WZ
at _ %	?T>[
at _ :	>NEg
at _ bank	IO;e
at _ branch	GM>b
at _ by	aH?A
at _ counter	_EX4
at _ desk	T>TG
at _ gate	HK=a
at _ in	QFc9
at _ moment	CNe=
at _ of	eAE;
at _ on	@IGb
at _ post	DGo4
at _ request	CQ]<
at _ shop	IN?_
at _ the	<a]7
at _ three	IMc>
at _ time	?JVP
at a	BI7h
at and	CDc<
at any	?HPX
at any branch	GM>b
at any post	IIp1
at check	VLV?
at check in	VLV?
at checkout	nG;4
at least three	IMc>
at our	JNaA
at reception	C?b>
at source	f?^-
at source by	aH?A
at the	U@PQ
at the counter	aEY2
at the desk	T>TG
at the end	aMAD
at the gate	HK=a
at the moment	CNe=
at the time	DNbC
at time	eAE;
at time of	eAE;
at your	9<Q^
at zero	dH7X
at ¤	E?OY
at ¤ #	E?OY
atelier	7;>m
atención	=BAh
atención al	>C8i
atender	?BSV
atenderá	mE1@
atenderá _ recibo	hG6B
atenderá el	cH;E
atenderá el recibo	cH;E
atendió	>6Ua
atentamente	?;@h
atla	?@8h
atraso	6Dj7
att	BEAa
attach	4LSZ
attach _ void	FFb@
attach a	GFe=
attach a void	FFb@
attachment	PLa:
attachment _ earning	PLa:
attachment of	PLa:
attachment of earning	PLa:
attend	1CcN
attendiamo	0@dW
attendiamo _ suo	4CeO
attendiamo il	2@aZ
attendiamo il suo	4CeO
attendu	Hi0K
attendu _ #	BFEa
attendu le	BFEa
attendu le #	BFEa
attente	"Zk'
attente _ paiement	B4fB
attente de	:aP0
attente de paiement	B4fB
attesa	.>v.
attesa di	BHf9
attestation	FHaA
attestato	HG@b
atti	Ij4:
attiva	_7EP
attiva :	VM9a
attiva _ domiciliazione	HJd;
attiva _ utilizzare	fF>4
attiva dalla	@Gc@
attiva la	GJc>
attiva la domiciliazione	HJd;
attiva non	UEN?
attivata	?CaT
attivato	VXM1
attivato _ domiciliazione	cBB3
attivato _ in	BNaI
attivato l'addebito	<LcG
attivato l'addebito in	BNaI
attivato la	cBB3
attivato la domiciliazione	cBB3
attivazione	I?aN
attivazione _ #	2DeF
attivi	2EdL
attivi _ diretto	<JeD
attivi _ domiciliazione	DGbB
attivi l'addebito	3H]S
attivi l'addebito diretto	<JeD
attivi la	DGbB
attivi la domiciliazione	DGbB
attivo	a5HG
attivo _ #	NI@T
attivo dal	>K@c
atto	9B8n
attorney	@CCd
attract	?F6l
attract _ at	MM?_
attract a	AJ?c
attract interest	MM?_
attract interest at	MM?_
au # er	aLFB
au # février	CHJa
au # janvier	_D9H
au _ automatique	6HfG
au _ avant	AJ<f
au _ de	>f=O
au _ des	@aM<
au _ er	aLFB
au _ fr	6Hg<
au _ février	CHJa
au _ janvier	_D9H
au _ le	EK?a
au _ montant	WGa5
au _ par	hB2O
au _ préautorisé	;EcA
au _ tard	CJEe
au bailleur	WAU?
au bailleur :	BDcA
au cabinet	bBO8
au capital	CKFa
au capital de	CKFa
au client	HA^>
au compte	JFd;
au compte fr	6Hg<
au comptoir	S=RI
au comptoir #	cL=D
au comptoir par	UK>[
au delà	7=Je
au delà de	ILk6
au débit	YBT9
au débit de	dK<D
au débit du	bJ@B
au débit préautorisé	;EcA
au gardien	C9<h
au guichet	WAa:
au lieu	UJa?
au lieu de	UJa?
au livreur	^CO8
au locataire	U@Z9
au logement	=DRX
au loyer	C]J@
au loyer de	C]J@
au moin	KL>b
au nouveau	WGa5
au nouveau montant	WGa5
au plus	CJDf
au plus tard	CJEe
au prélèvement	DEe=
au prélèvement automatique	6HfG
au recouvrement	5Sj-
au recouvrement de	EZS=
au solde	Bb=A
au titre	Oc<?
au titre des	BcB=
au trésorier	9Gi>
au verso	2@X]
au zoo	J_@E
aubry	b@?D
auch	%.Mk
auch _ die	HEi5
auch _ im	>Hs*
auch bar	EI6i
auch für	GCaA
auch mit	:Hk3
auch wenn	CKd>
aucun	;kZ0
aucun _ attendu	c_48
aucun _ de	[IT2
aucun _ enregistré	@>h8
aucun _ n'est	AkK.
aucun _ ne	14Bk
aucun _ à	h@6=
aucun avoir	ECcA
aucun escompte	JDf:
aucun escompte n'est	JDf:
aucun frai	GM?[
aucun mandat	AKc<
aucun paiement	aa:-
aucun paiement n'est	V_7>
aucun règlement	bc14
aucun règlement attendu	FaH>
aucun règlement à	h@6=
aucun versement	Va3P
aucun versement de	gK9<
aucun virement	S?T?
aucune	ZP5R
aucune _ n'est	dX6E
aucune _ à	UB=S
aucune démarche n'est	iI97
aucune somme	cH?B
aucune somme à	cH?B
auf	+dMR
auf #	C8[S
auf # ¤	E:bH
auf _ #	O_e-
auf _ forderung	EUW6
auf _ freigabe	<Cd?
auf _ ist	8WB_
auf _ konto	3;[W
auf _ mahngebühr	I1o>
auf _ rechnung	a?X8
auf _ rückseite	O>WK
auf _ schreiben	BB@b
auf _ vom	LFd;
auf _ wunsch	GEa?
auf _ ¤	9bIA
auf antrag	E>aD
auf at	JLBa
auf at #	JLBa
auf das	:WNN
auf das konto	BFd>
auf de	58p1
auf de #	58p1
auf dem	P<PS
auf dem konto	;DRX
auf den	(aA[
auf der	K3aG
auf der rückseite	O>WK
auf die	2a]4
auf die forderung	EUW6
auf die mahngebühr	I1o>
auf diesem	BEAa
auf einmal	GB:h
auf es	9X@Z
auf es ist	9X@Z
auf firma	TFY9
auf ihre	9;W^
auf ihre freigabe	<Cd?
auf ihren	ADdA
auf ihren wunsch	GEa?
auf rechnung	<ACa
auf sie	cA8T
auf unser	<;7l
auf unser konto	EF?c
auf unsere	ID=e
auf unserem	AC@e
auf unserem konto	FF@b
auf wunsch	8Es'
auf zero	<i7<
auf zero ¤	<i7<
aufbewahren	?4fF
aufforderung	BE:g
aufgehoben	*}N"
aufgehoben die	Id<B
aufgehoben eine	Ha?H
aufgehoben und	E7n6
aufgerechnet	o793
aufgrund	eA>:
aufnahme	ABFf
aufnahme #	DIJa
aufs	5j:;
aufs haus	<kA5
aufschiebende	<;UT
aufschiebende wirkung	<;UT
aufsichtsrat	D@Bg
auftrag	-Z:i
auftrag _ ausgeführt	JcB:
auftrag nicht	JcB:
auftrag nicht ausgeführt	JcB:
auftraggeber	49^X
auftraggeber :	C@9h
auftraggeber bitte	JDa=
auftragssumme	F?^O
aug	UB?P
aug #	UB?P
aug # :	?MHa
aug _ :	?MHa
august #	OB0a
august # #	BHJb
august _ #	AGEc
augustu	5QcI
aunque	@>aI
auprè	=?RZ
auprè du	FE;c
aus	aJR:
aus _ #	A.fG
aus _ abrechnung	0]_9
aus _ erlassen	Ic=C
aus _ jahresabrechnung	V=IR
aus _ letzten	DBeA
aus _ nicht	Ag>=
aus _ rechnung	h;:H
aus _ vorjahr	4@i<
aus _ zero	):t<
aus dem	a4V7
aus dem vorjahr	4@i<
aus der	LV@W
aus der jahresabrechnung	V=IR
aus dieser	eP5=
aus dieser abrechnung	Eb?@
aus dieser rechnung	h;:H
aus es	aFH@
aus früheren	5Fm=
aus kulanz	+lP(
aus kulanz erlassen	Ic=C
aus unseren	BE<c
aus vorjahr	f;F)
aus wird	B;[P
ausdruck	=l=2
ausfallhonorar	1-t5
ausfallhonorar _ #	=DG]
ausfallhonorar für	FBd;
ausfertigung	b@F:
ausfüllen	>Hi8
ausfüllen und	?Hi7
ausgebucht	,y>*
ausgebucht _ #	7hU3
ausgebucht _ machen	Cc?=
ausgebucht am	6j48
ausgebucht am #	6j48
ausgebucht und	@k6;
ausgebucht und machen	Cc?=
ausgeführt _ #	@CFb
ausgeführt am	7@Bi
ausgeführt am #	@CFb
ausgefüllt	;Ao2
ausgefüllt _ an	CJaA
ausgefüllt zurück	CJaA
ausgefüllt zurück an	CJaA
ausgeglichen	};K"
ausgeschlossen	@JTR
ausgestellt	5ja/
ausgestellt bitte	GaCA
ausgleich	NSc@
auslagen	a1:F
ausscheiden	=Ef>
aussi	?B6n
austritt	>_X7
auswei	AC@g
auswei #	@CAf
ausweis	B?d>
auszug	?BZX
auszug aus	BCAb
auszugleichen	4:aZ
authorisation	YDZ<
authority	X4*X
authority :	EMCa
authority : ¤	EMCa
authority _ ¤	EMCa
authoriz	a;[<
authoriz _ :	RFX9
authoriz _ of	dLD=
authoriz debit	SDc3
authoriz debit :	HG_<
authoriz payment	cJI;
authorize	9Li>
auto	=3Ji
auto #	YE<O
auto # #	aGFB
auto _ :	P=XA
auto _ on	gNC;
auto collect	RDa)
auto collect :	RDa)
auto pay	^;^"
auto pay :	_CN1
autobú	R<OS
automatic	gBCI
automatic _ on	eNDA
automatic payment	aKR6
automatic payment on	eNDA
automatically	V?SH
automatically _ the	bMAB
automatically _ ¤	dO@D
automatico	a:X2
automatico :	SDa0
automatico : no	8Fj2
automatico _ #	pH<.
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
automatico su conto	kJ5J
automatique	a?CF
automatique !	@Ld;
automatique : #	ONZ=
automatique : non	4CVZ
automatique _ #	ZMV7
automatique _ gagnez	@LPV
automatique _ non	4CVZ
automatique _ pas	eF<B
automatique c'est	HJa;
automatique et gagnez	@LPV
automatique ne	eF<B
automatique ne pas	eF<B
automatiquement	hD@D
automatisch	R@QK
automatisch _ ?	GJd8
automatisch _ van	WKZ=
automatisch afschrijven	=KcE
automatisch betalen	EJaC
automatisch betalen ?	GJd8
automatisch bezahlt	aM@D
automatische _ :	8Fn1
automatische _ ?	BOe@
automatische _ is	6Jn6
automatische _ krijgt	CMbA
automatische _ ¤	TK[8
automatische incasso :	8Fn1
automatische incasso ?	BOe@
automatische incasso is	6Jn6
automatische incasso krijgt	CMbA
automatische incasso ¤	TK[8
automobilistica	A=Ce
automática	aE;N
automáticamente	vK+:
automáticamente _ su	hM7B
automáticamente de	aNFA
automáticamente de su	aOGB
automático	j+b"
automático !	@MaF
automático :	a8HH
automático : no	H:US
automático _ #	mH.=
automático _ abonar	eL:M
automático _ de	@<i;
automático _ no	H:US
automático _ su	aEEE
automático _ tarjeta	MBY:
automático a	T=T4
automático a su	rH1I
automático a tarjeta	KB[:
automático con	iM7B
automático con tarjeta	aP?M
automático dado	@<i;
automático dado de	@<i;
automático no	g>8B
automático no abonar	eL:M
automático vto	aM9J
automático vto #	aM9J
automático y	<Hl6
autopay	k-w"
autopay :	J@c=
autopay : not	8GRS
autopay : off	5Dh:
autopay : on	cI<@
autopay _ #	TAd4
autopay _ begin	GMaA
autopay _ for	eG:>
autopay _ not	b9IM
autopay _ of	jL@8
autopay _ off	"6eI
autopay _ on	s@-2
autopay _ your	?ObA
autopay and	:EdB
autopay do	k<;/
autopay do not	k<;/
autopay is	U6OO
autopay is off	*9[Q
autopay is on	nB36
autopay off	.5p4
autopay on	o?H.
autopay payment	eKL8
autopay payment of	jL@8
autopay schedul	lD18
autopay schedul #	bH;@
autopay schedul for	eG:>
autopay will	VL_<
autopay will begin	GMaA
autor	]@V4
autorisation	aA;I
autorisation _ #	eD==
autorisez	DKf=
autorización	[^L-
autorización #	k@E*
autorizza	=Bp/
autorizza il	FGh9
autorizzata	_:L;
autorizzato	V?c<
autorizzo	CHa?
autorizzo _ banca	CHa?
autorizzo la	CHa?
autorizzo la banca	CHa?
autotutela	?UYC
autotutela respinta	GBa@
autr	O<XO
autr _ :	<Mk5
autr client	DNc=
autr client :	DNc=
autre avis	GC<c
autumn	;=<l
autumn term	FIDa
autónomo	??7i
aux _ de	>WUJ
aux _ préautorisé	BHa@
aux dépen	I3i2
aux frai	>YTF
aux frai de	>YTF
aux retrait	AHa@
aux retrait préautorisé	AHa@
außerordentlich	=DAa
av	:RGa
av # #	KPV@
av _ #	KPV@
available	62;p
available in	FB?b
available to	B8;g
avance	T@]4
avance _ refusée	DEaA
avance immédiate	VDU>
avance immédiate refusée	DEaA
avancer	aICE
avant	>CP_
avant _ #	:CT]
avant _ :	^N=F
avant _ aucun	Ib@>
avant _ date	;Kp6
avant cette	9=gK
avant l'échéance	J[?O
avant la	:FeG
avant la date	?Np3
avant le	?BVX
avant le #	:CV[
ave	BIFa
avec _ de	CD5k
avec _ document	E=aF
avec ce	HDq+
avec la	DKaA
avec le	U>:b
avec vos	]8Z;
avec vos document	E=aF
avec votre	j=P0
avenu	FcA;
avenue	Cb@I
aver	bK@B
averci	AH@a
averci scelto	AH@a
avería	E<TY
avería _ #	<K<k
avesse	@BH^
avesse già	@BI^
avez _ entre	MAe?
avez _ le	N;UN
avez _ payé	^BM>
avez _ réglé	>=Ec
avez choisi	O@OR
avez déjà	W8D]
avez déjà payé	^BM>
avez déjà réglé	>=Ec
avez enregistrée	O>Z@
avez réglé	MBaC
avez réglé entre	MBaC
avez une	aGO9
avez vous	<>m3
avis	<JKX
avis _ :	MM^=
avis _ contravention	?O?a
avis _ cotisation	Ga?Q
avis _ est	W@=[
avis _ il	8h<?
avis _ prélèvement	u>2#
avis _ résiliation	JCb?
avis _ somm	?BPT
avis d'échéance	)FTT
avis de	aP%^
avis de contravention	?O?a
avis de cotisation	Ga?Q
avis de prélèvement	u>2#
avis de résiliation	JCb?
avis des	?BPT
avis des somm	?BPT
avis ne	?W7T
aviso _ #	?B;f
aviso _ cobro	=84k
aviso _ corte	GJ@a
aviso _ de	n=15
aviso _ pago	7;m4
aviso de	8,Qc
aviso de cobro	=84k
aviso de corte	GJ@a
aviso de pago	7;m4
aviso previo	m;2:
avoid	NB3f
avoir	MkJ&
avoir #	NE[:
avoir # à	NE[:
avoir _ #	8MJ[
avoir _ a	9l:=
avoir _ av	IcA<
avoir _ de	FaB>
avoir _ facture	@Ga<
avoir _ reste	JBdD
avoir _ sur	:iC:
avoir _ ¤	<%sK
avoir _ à	W@X8
avoir a	F?Ia
avoir du	;R6d
avoir déduit	G;n>
avoir déduit reste	JBdD
avoir n	<q<*
avoir n #	=cI7
avoir n a	Le@?
avoir n av	IcA<
avoir partiel	LCb>
avoir pour	C?g=
avoir sur	=G_F
avoir sur facture	@Ga<
avoir total	-t61
avoir total sur	:iC:
avoir zero	a%W6
avoir zero ¤	<%sK
avon	S:@_
avon _ le	WA?W
avon _ reçu	bHI(
avon annulé	[?Z:
avon bien reçu	bHI(
avril	V>7W
avril #	AE<e
avv	A?Be
avvenuto	LA^9
avviene _ #	[IT:
avviene in	LKa=
avvisi	FB8i
avviso	8_JR
avviso _ #	77@u
avviso _ e	G6p6
avviso _ in	FdD=
avviso _ pagamento	50[Q
avviso _ scadenza	SU9M
avviso annulla	J9i=
avviso annulla e	J9i=
avviso annullato	Fg<<
avviso annullato in	FdD=
avviso del	?@Dc
avviso di	F5Qa
avviso di pagamento	50[Q
avviso di scadenza	SU9M
avviso pagopa	W=V<
avviso pagopa #	DHHa
avviso risultano	V@T;
avviso ritirato	;q8.
await	?Ad?
away	FQ5c
ax	mB=3
axle	EBDb
axs	EL?a
ayant	?a[C
ayuda	5>SZ
ayuda _ la	>HSV
ayuda a	>HSV
ayuda a la	>HSV
ayuntamiento	eE1W
ayuntamiento _ el	fB>>
ayuntamiento _ esta	dF<C
ayuntamiento _ la	QAa;
ayuntamiento asume	];U5
ayuntamiento asume el	bC?@
ayuntamiento asume la	QAa;
ayuntamiento de	T/:h
az	S57_
az #	YB?L
azienda	>MFZ
aziendale	P>YM
azul	@GVW
año	>EIc
año _ #	?K?g
años	D>8h
aún	,9w3
aún _ ha	FAf8
aún no	=<k:
aún no ha	FAf8
b	BGGe
b #	XD6Z
b :	>H;j
b : #	DI?d
b _ #	HC8i
b _ :	/;n7
b _ withheld	KJ[?
b _ ¤	DODa
b f	BGcA
b premium	KJ[?
b premium withheld	KJ[?
b v	aa9:
ba	M;_A
ba insoluta	BJc=
baan	D];W
baas	ZFL<
baas _ de	ZFL<
baas betaalt	ZFL<
baas betaalt de	ZFL<
back	F>N_
back _ #	;W<a
back _ the	?HUT
back _ your	aE_7
back by	HKDa
back from	cGP<
back from your	cGP<
back on	@EEd
back the	bJ>F
back to	;I]N
bacs	o'77
bad	<<6p
badge	O@bD
badge _ désactivé	CKaC
bags	:E@h
bailleur	MfC8
bailleur :	BDcA
bailleur : #	BDcA
bailleur _ #	BDcA
bailleur et	cK=D
bailleur renonce	>g<:
bain	>FIe
baja	.hFJ
baja _ #	4v43
baja _ :	D>>f
baja _ el	@DNZ
baja _ impago	K=c@
baja _ la	>i<B
baja _ última	IFdA
baja a	D^?T
baja comunicada	JDg7
baja de	K_:a
baja el	<aKG
baja el #	Gf6K
baja en	<fR,
baja en la	AaP:
baja no	NaL=
baja por	HUU:
baja por impago	K=c@
baja tramitada	@<XV
baja tramitada última	IFdA
bajío	DDBa
bakker	A<Eb
bal	b.Y=
bal _ f	aAR:
balanc	8B?m
balanc _ #	DMFa
balanc _ for	AKDa
balanc payment	:G=i
balanc payment for	AKDa
balance #	.GhD
balance :	=:b@
balance : ¤	C@9k
balance _ #	"Cab
balance _ :	o>X"
balance _ after	ZNT>
balance _ by	?c;A
balance _ due	E?LZ
balance _ forward	S=WE
balance _ from	EKcB
balance _ last	<HXR
balance _ low	?Hk5
balance _ nil	fa,<
balance _ now	DKh9
balance _ on	QLa6
balance _ pay	f9H5
balance _ payable	[>Z2
balance _ to	5@l6
balance _ you	hK?3
balance _ zero	W<>^
balance _ ¤	OEAa
balance after this	WI8V
balance after your	SIT9
balance before	>E_H
balance brought	3@dH
balance brought forward	3@dH
balance by	BJ:k
balance by #	CL@g
balance clear	@d@<
balance clear by	@d@<
balance due	c,S=
balance due #	7N=n
balance due :	nBZ"
balance due after	ZNT>
balance due ¤	fE6W
balance for	CM?d
balance forgiven	>h79
balance forward	4?m<
balance forward ¤	4?m<
balance from	<JNX
balance in	<Cd?
balance is now	DKh9
balance is your	IMd5
balance nil	IOb-
balance now	XaU-
balance now payable	[>Z1
balance on	OO=Y
balance outstand	i8J-
balance outstand :	^IO3
balance outstand nil	g?5?
balance owing	0?5o
balance remain from	EKcB
balance to	_7=P
balance to pay	f9H5
balance too	?Hk5
balance too low	?Hk5
balance zero	N;a+
balance ¤	B:Md
balance ¤ #	"BfZ
balance ¤ zero	R>A_
balie	a<T?
balie _ #	pG,?
balie te	4Jp3
banca	X>YE
banca _ #	]@9K
banca _ ha	CKg:
banca _ la	fH?4
banca _ non	eK>C
banca a	RGY8
banca ci	?JaC
banca con	SNR;
banca e	>Kl3
banca il	V=RJ
banca il #	X@9N
banca l'addebito	cL>C
bancair	=;S[
bancair _ changé	ECb>
bancair ont	ECb>
bancair ont changé	ECb>
bancaire	]@X4
bancaire #	GJc2
bancaire :	X?M9
bancaire : transaction	X?M9
bancaire _ #	bLEB
bancaire _ le	aM8O
bancaire _ par	BMj4
bancaire _ transaction	X?M9
bancaire _ été	CJa>
bancaire a	CJa>
bancaire a été	CJa>
bancaire le	aLFB
bancaire le #	aLFB
bancaire ou	>KWQ
bancaire ou par	BMj4
bancaire refusée	>He;
bancaria	h=P;
bancaria #	9Gn2
bancaria :	P?KT
bancaria : no	4G[M
bancaria : non	/FP[
bancaria _ no	4G[M
bancaria _ non	/FP[
bancaria attiva	gK9?
bancaria en	cM??
bancaria non	0GTW
bancaria non attiva	1HSW
bancarie	?>Pa
bancario	_3X@
bancario finanziario	?B@c
banco	]3SI
banco :	cBX1
banco ;	@LbF
banco _ #	T8PL
banco _ :	DIe:
banco _ devolvió	;HYX
banco _ devuelto	8H[S
banco _ día	aKD@
banco _ el	Db5Q
banco _ enero	_DU<
banco _ este	aH@H
banco _ ha	6=XV
banco _ no	D@_H
banco _ siempre	bCC@
banco a	iJ8=
banco atenderá	aK?H
banco como	gB>>
banco como siempre	bCC@
banco el #	D>RY
banco el día	aKD@
banco en	hAH2
banco ha	8H[S
banco ha devuelto	8H[S
banco junto	cL?>
banco junto con	cL?>
banco me	?Eg=
banco no	Y;]5
banco nos	3=TZ
banco nos ha	7>VW
banco para	7@Wa
bancomat	b<LF
bancomat _ reception	UJf8
bancomat in	RIe9
bancomat in reception	UJf8
bancontact	x1=7
bancontact :	WCS7
bancontact : betal	WCS7
bancontact _ #	qCA/
bancontact _ betal	WCS7
band	<<Ci
band d	EDIc
banda	Y<W6
bank	P<UW
bank #	_@4K
bank # #	YC;M
bank :	DDdD
bank _ #	O<[H
bank _ :	@N@a
bank _ build	@Mj?
bank _ customer	iB<7
bank _ de	K>TP
bank _ die	=JRV
bank _ dit	mJ=3
bank _ do	f=B;
bank _ einbehalten	cCG5
bank _ no	?LP^
bank _ on	iK@;
bank _ or	DL=a
bank _ our	BGe@
bank _ pay	aNM?
bank _ scannen	DH7f
bank _ to	:IT[
bank _ within	LMg9
bank _ ¤	HOf<
bank a ¤	HOf<
bank account on	bLG@
bank again	^K<L
bank and	HNb>
bank app	CG6h
bank app scannen	DH7f
bank detail	?DHa
bank draft	k7Z,
bank draft customer	iB<7
bank draft do	f=B;
bank gelieve	KN^?
bank gestorneerd	AKdB
bank has	BLAb
bank hat	<IMZ
bank hat die	=JQW
bank heeft	3>fN
bank heeft de	=HUX
bank mandate	V>a.
bank nicht	<Eh<
bank on #	@H^Q
bank on or	HN<a
bank op	SI_@
bank op #	SI_@
bank or	@MXS
bank or build	BNeF
bank refus	<HaG
bank refus our	DIh9
bank regelt	aJD>
bank said	?LQa
bank said no	?LQa
bank sent	DL<d
bank teruggeboekt	?Lg@
bank to	@NcD
bank transfer	ICDa
bank transfer #	WG8U
bank transfer :	@O@b
bank transfer to	DOCa
bank transfer within	LMg9
bank turn	VIe3
bank voert	fD>9
bank voert de	dF@:
bank will	HI=c
bank will pay	bNBC
bank zurückgegeben	<Ii;
bank zurückgewiesen	:MgF
bankeinzug	~.a"
bankeinzug #	aEU5
bankeinzug :	8Bf>
bankeinzug : nein	;CbA
bankeinzug _ #	j>D4
bankeinzug _ nein	;CbA
bankeinzug _ sie	FIb@
bankeinzug _ wir	JMd;
banker	]JR@
banker _ ¤	WKX@
banker for	]JR@
banker for ¤	WKX@
banker's	aIN8
banker's order	aIN8
bankgebühr	E@RW
bankomat	h@5F
banksia	FDHb
bankspesen	JEa<
bankverbindung	8;T[
banque	M@QR
banque _ a	ZIS<
banque _ le	VHV;
banque _ refusé	LM;^
banque _ versera	eK?>
banque a	LL;^
banque a refusé	LM;^
banque compte	@MF^
banque du	ZG;N
banque le	:HFb
banque le #	:HFb
banque nous	^>X.
banque nous a	ZIS<
banque nous versera	eK?>
banque à	NI[@
baobab	EBDa
bar	U0XG
bar #	]L=G
bar :	aJDA
bar : #	aJDA
bar _ #	aAN<
bar _ am	lMD4
bar _ danke	WHT@
bar _ kassa	MAa8
bar _ mit	:GXQ
bar bezahlen	=KPX
bar bezahlt	|D>"
bar bezahlt #	aEQ/
bar bezahlt am	lMD4
bar erhalten	uB4%
bar oder	1GdH
bar oder mit	:GXQ
barn	@@>f
barra	@FMY
barzahlung	9Ad@
base	,V6]
base #	@GKg
base all'isee	>e8=
base imponible	D@Fb
based	C@Ad
based on	C@Da
basislastschrift	jB<6
basislastschrift _ #	bHE>
basislastschrift mandat	_GF?
basisschool	>>@g
basisschool de	>>@g
basisverzeker	><Ga
basso	9>j=
basta	H7Ka
batteri	JF?a
battery	AEFa
bau	[DU<
bay	I6aX
baz	D?@a
baño	:V<X
be #	BD=k
be # #	=F>m
be _ #	OC4e
be _ :	hK;?
be _ against	?FaD
be _ at	0ILd
be _ automatically	G<[L
be _ away	KI?_
be _ before	?LXP
be _ debit	_MV<
be _ first	KNa=
be _ for	.OaX
be _ from	YH^:
be _ if	DJbD
be _ in	V7.f
be _ off	JB7d
be _ on	lHG:
be _ our	=GAg
be _ over	ANKa
be _ please	JL_@
be _ the	JJAb
be _ this	FbB<
be added	EG8d
be added to	aN>L
be cancell	DBm:
be cancell if	NLl3
be charg	v^B)
be charg for	D_[6
be charg on	iND:
be charg to	aOEA
be claim	hJJ=
be clos	>Gf?
be collect	aFW3
be collect by	eM9L
be collect from	?H_H
be collect on	dOQ8
be collect through	YN[=
be credit	@K^L
be credit to	@K^L
be debit	{H3,
be debit :	cM@@
be debit automatically	dJ=I
be debit on	gNJ:
be deduct	SHa4
be deduct from	SHa4
be draft	oG<5
be draft from	aM@D
be draft on	eMG;
be given	BEEa
be in	>IBh
be paid	6GkG
be paid before	ENa@
be paid by	RH4k
be paid first	KNa=
be paid in	;KDg
be paid on	5MWa
be put	MLAa
be sent	6=Ie
be set	AHf:
be settl	%Fw<
be settl by	&I{/
be taken automatically	9A_W
be taken on	kJ6<
be used	?Bj:
be used for	?Bi:
be waiv	DDc@
be withdrawn	cKJ9
beachten	A_8N
beanstandungen	FAn0
beantragen	HG9f
beat	>@>g
beatriz	B:<h
beca	W3c2
beca _ #	Y;d0
beca _ :	aKK:
beca _ comedor	NFY9
beca de	NFY9
beca de comedor	NFY9
beca denegada	@Db>
beca no	JLg9
because	7:Ff
bed	SD[?
bed :	XG]5
bed _ #	5Jg<
bedanken	Z@X9
bedanken _ für	dA=@
bedanken _ schon	>Jc?
bedanken uns	Z@X9
bedanken uns für	dA=@
bedanken uns schon	>Jc?
bedankt	Z0^;
bedankt !	@Cy"
bedankt _ de	EH@c
bedankt _ uw	T>QN
bedankt uw	?LGa
bedankt voor	E9VS
bedankt voor de	EH@c
bedankt voor uw	T>QN
bedenktijd	9fY.
bedenktijd opgezegd	E]J@
bedrag	DDfF
bedrag :	5DRW
bedrag : ¤	9EXO
bedrag _ #	15Ub
bedrag _ de	RKX<
bedrag _ geïncasseerd	aLEG
bedrag _ niet	7BQa
bedrag _ nog	HEa<
bedrag _ nu	BDb?
bedrag _ onder	@@j<
bedrag _ ontvangen	bK3S
bedrag _ op	^I6T
bedrag _ open	;HTR
bedrag _ te	bK=J
bedrag _ u	NBa8
bedrag _ uw	GEbD
bedrag _ van	eAJ:
bedrag _ verschuldigd	<>l1
bedrag _ via	UH^;
bedrag _ we	VLW@
bedrag _ wij	aGBF
bedrag _ zero	rH.:
bedrag _ ¤	2<YS
bedrag af	lI87
bedrag automatisch afgeschreven	BNaG
bedrag blijft	DKc>
bedrag er	9IeA
bedrag gaat	^C1[
bedrag graag	/FlF
bedrag graag voor	GLg5
bedrag in	_M>O
bedrag is	[;SA
bedrag is nu	BDb?
bedrag niet	:DQZ
bedrag niet van	CLaD
bedrag nog	CN@a
bedrag op	_L@E
bedrag over	7>Hc
bedrag rond	<L_Z
bedrag rond de	@MaH
bedrag staat	-<v0
bedrag staat nog	HEa<
bedrag te	=@O]
bedrag van	:U[L
bedrag van uw	EGi3
bedrag van ¤	@CTZ
bedrag voor	PJ=]
bedrag wordt	bIK@
bedrag wordt geïncasseerd	aLEG
bedrag wordt niet	>Gg<
bedrag wordt van	aN?L
bedrag zelf	>J^L
bedrag ¤	g0IH
bedrag ¤ #	81_K
bedrag ¤ zero	rH.:
bedragen	/dCL
been	UT?S
been _ ;	U?a;
been _ against	aFBL
been _ and	[cA9
been _ by	G^S=
been _ for	C8V^
been _ from	j>M.
been _ in	7[Ka
been _ off	*_UJ
been _ out	VB?Z
been _ please	ENh2
been _ the	=RcC
been _ this	HGc=
been _ to	h2;N
been _ with	DOaD
been accept	Ca@J
been added	]GK:
been approv	<?Bg
been cancell	9bW4
been charg	a[I-
been charg to	aJE?
been credit	<[ZC
been credit in	>aFN
been debit	cIA?
been deduct	SF^8
been deduct from	SF^8
been invoic	aHC>
been made	@J;c
been paid	S9GU
been paid and	aC=E
been paid please	QJf6
been receiv	I:]N
been replac by	CU]<
been set	aFBL
been set against	aFBL
been settl	_?Q@
been settl ;	X@VG
been supersed	BaAE
been supersed by	BaAE
been taken	NQa.
been taken from	aDAL
been taken off	2Ti0
been waiv	Ka@7
been withdrawn	CaO?
been written	@YBR
been written off	@YBR
beermann	>Ab@
bees	CCDa
before	;JJc
before #	>YRO
before # #	CGAm
before # april	GcB=
before # february	SH=W
before # january	FY:X
before # march	<Kk5
before _ #	OG>a
before _ april	GcB=
before _ february	SH>W
before _ first	FOa@
before _ invoice	ASZ?
before _ is	KOb?
before _ january	FY:X
before _ march	<Kk5
before dispatch	MaAD
before the	>ScA
before the first	FOa@
before then	GD>c
before this	8Ak5
before you	>EAc
befreiender	IIa?
befreiender wirkung	IIa?
befreit	?]Z?
befreit _ von	GEc=
befreit nicht	GEc=
befreit nicht von	GEc=
befreiung	<Wi*
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	FDj4
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	9]PD
begin	8BFg
begin #	AEBg
beginn	O?;a
beginsaldo	@7aI
beginstand	HG@a
beginstand _ eindstand	HG@a
begint	@B7i
begleichen	L?SS
begleichen _ bitte	@GOV
begleichen _ die	HLd>
begleichen _ direkt	aFR.
begleichen sie	:DZO
begleichen sie bitte	@GOV
begleichen sie die	HLd>
begleicht	gJ9F
beglichen	dX?0
beglichen _ #	?fR(
beglichen _ dank	RIR?
beglichen _ überweisen	cF?=
beglichen am	Af30
beglichen am #	Af30
beglichen bitte	eF>=
beglichen bitte überweisen	cF?=
beglichen vielen	RIR?
beglichen vielen dank	RIR?
begrot	6bU6
begrot _ #	C9d?
begunstigde	?EIa
behalf	GGc<
behalve	5FjB
behandel	3;cZ
behandel _ #	B@Gb
behandel _ bij	]JM?
behandel niet	DFf7
behandelaar	BCEa
behandeldatum	@>i6
behandlung	=6Qg
behandlung _ #	>GCf
behandlung am	@LJa
behandlung wurde	QC]?
behandlungskosten	1CT^
beheer	Y>KJ
beheerder	Z>>K
behind	LA4g
bei	07mR
bei _ abholung	ZH^5
bei _ am	3CbX
bei _ antragstellung	eD;>
bei _ berechnen	EK?a
bei _ bis	FM9i
bei _ bitte	JI=d
bei _ buchung	]?P:
bei _ des	BAaB
bei _ durch	dFU/
bei _ eingegangen	JG@_
bei _ innerhalb	MNe:
bei _ ist	TAd*
bei _ krankenkasse	HMb?
bei _ mit	_KI9
bei _ nicht	4IhB
bei _ stet	LKb?
bei _ vorgelegten	aF@G
bei _ zahlung	CL;e
bei _ überweisung	HL=b
bei abholung	U=g0
bei allen	ID:a
bei anmietung vorgelegten	aF@G
bei bankeinzug	GHg5
bei den	Y^A:
bei der abholung	ZH^5
bei der antragstellung	eD;>
bei der buchung	]?P:
bei der überweisung	IM?a
bei entlassung	XJQ=
bei erteiltem	;IJa
bei ihrer	^>IP
bei lieferung	bG8A
bei mir	FK:e
bei rückfragen	GB7h
bei teilnahme	@LbC
bei teilnahme am	@LbC
bei uns	Q7QS
bei uns ist	TA]4
bei verspäteter	DG<d
bei verspäteter zahlung	FM?a
bei zahlung	>JYM
bei zahlung bis	NN=c
bei zahlungsverzug	BFAc
bei zahlungsverzug berechnen	EK?a
bei überweisung	GIm5
beihilfe	8<[R
beihilfe und	<GMY
beihilfestelle	LaS3
beiliegend	c>2^
beiliegendem	;?<j
beiliegenden	?ALY
beiliegender	6?]M
beim	a<PB
beim zusteller	V@[2
being	WB3[
beitrag	OT4_
beitrag #	4PZN
beitrag :	AJ>e
beitrag _ #	IQ4c
beitrag _ :	NH<a
beitrag _ bis	LKe=
beitrag _ dem	@LI_
beitrag _ ist	F?ZK
beitrag _ nicht	B[a0
beitrag _ sie	aG>Z
beitrag _ von	iA>4
beitrag _ wir	K@YN
beitrag für	TQ6W
beitrag für #	@ZHM
beitrag nicht	;BOZ
beitrag von	EF:g
beitrag von #	VF<a
beitrag von dem	@LI_
beitrag wird	b[;5
beitrag wird von	eDAD
beitragsbescheid	20k9
beitragseinzug	Z?;Z
beitragsforderung	>h99
beitragsfrei	-~/"
beitragsnummer	9@=i
beitragsnummer #	AEFd
beitragsnummer # #	AEFd
beitragsnummer _ #	AEFd
beitragsrechnung	+K]C
beitragsrechnung _ #	AZ:Q
beitragsrechnung vom	AZ:Q
beitragsrechnung vom #	AZ:Q
beitragsrechnung zur	C>7g
beitragsrückerstattung	MAa6
beitragssatz	<@;i
beitragsservice	@<=d
beiträge	=2]V
beiträge ab	=J]R
beiträge sind	[AZ6
bekannte	=CRY
bekannte konto	>FRX
bekannten _ abbuchen	@LI_
bekannten konto abbuchen	@LI_
bekommen	bE1J
bel	78<m
bel ons	>@Ae
belast	x.21
belast _ de	NLa>
belast _ leidingwater	>H?g
belast _ ¤	eJ9A
belast met	ZN@T
belast op	FH=f
belast op leidingwater	>H?g
belast voor	k867
belasten	}B&.
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	cK?E
belastet	~66+
belastet _ #	o?16
belastet am	i>3=
belastet am #	i>3=
belastet werden	@HMX
belastingaangifte	=f:@
belastingdienst	5OOX
belastingen #	F@Dd
belastingkantoor	B>?f
belastung	r.Y4
belastung _ #	a;6T
belastung _ bitte	=Ek4
belastung _ konto	bM@A
belastung _ lsv	aC@F
belastung erfolgt	bKBD
belastung ihre	kG=5
belastung ihre konto	bM@A
belastung per	cF9@
belastung per #	cH8@
belastungsdatum	bDE;
belastungsermächtigung	=Ds*
beleg	-j>J
beleg _ #	=eB<
beleg _ den	JDa=
beleg _ ihre	@ASW
beleg für	=<_K
beleg für den	JDa=
beleg für ihre	@ASW
beleg gs	?aC@
beleg gs #	?aC@
belegart	6o82
belegart :	6o82
belege	IG<b
belege können	JH>a
belkosten	YJT4
bell	?;:k
bellen	0;Co
bellinzona	8GGg
belmarez	XIR?
below	:5oC
below _ #	?LCb
below _ return	JNb@
below and return	JNb@
below are	[BY?
below was	=Ke?
belt	;;cJ
ben	;:9j
benali	CBCb
beneficio	aEP>
benefit	R6]G
benefit _ straight	_LF@
benefit _ ¤	YMb4
benefit each	cJC?
beni	eLa8
bent	TKV>
bent _ niet	hR/<
bent _ ons	]@T8
bent _ ¤	8]8a
bent met	6Fj:
bent ons	[OP<
bent ons niet	jS5)
bent ons ¤	:G?f
bent u	N<Da
bent u ons	]@T8
bequem	/A^Y
bequem per	;H>d
bequem von	<Gj-
bequeme	DGa>
bequeme _ !	DGa>
bequeme lastschriftverfahren	DGa>
bequeme lastschriftverfahren !	DGa>
bequemer	;Ee?
berechnen	74R_
berechnen _ #	@>SV
berechnen wir	96VY
berechnen wir #	@>SV
berechnet	)YTM
berechnung	Ba:H
berechtigt	@:dC
bereikbaar	JG9h
bereikbaar _ werkdagen	KJ>c
bereikbaar op	KJ>c
bereikbaar op werkdagen	KJ>c
bereit	X/f7
bereit _ :	HEd0
bereit _ abschläge	:Fv,
bereit _ am	_E:D
bereit _ haben	D:]K
bereit _ zero	8EgD
bereit abgezogen	,7dU
bereit beglichen	g?E6
bereit bezahlt	[>T6
bereit bezahlt :	MMZ7
bereit geleistete	7CUP
bereit getilgt	:B;g
bereit gezahlt	/@XX
bereit gezahlt zero	8EgD
bereit gezahlte	>Er.
bereit gezahlte abschläge	CGl4
bereit im	DRY9
berekend	<a^)
bergsig	CDIa
bericht	;>2n
bernasconi	;:Ga
beroep	9QXK
beroep gegrond	GYX:
beroep is	C[S7
berth	5>:q
berth #	DIHa
berufsgenossenschaft	^;O?
berücksichtigt	5;j:
berücksichtigt werden	HLh6
bescheid	+aMV
bescheid #	KE?d
bescheid _ #	=OTQ
bescheid _ aufgehoben	Gh:7
bescheid _ den	G;d?
bescheid ersetzt	G;d?
bescheid ersetzt den	G;d?
bescheid gilt	H?WO
bescheid ist	B^8S
bescheid ist aufgehoben	JbC:
bescheid vom	=PUM
bescheid vom #	>QVK
bescheid wird	KR[:
bescheid wurde	H^D@
bescheid über	5[:_
beschikk	3UHU
beschikk _ #	Ba<B
beschlossen	DD@a
beschouwen	CeAD
besprochen	dA6J
besso	>IIc
best	8>:j
bestaan	G;^G
bestattungskosten	aIP:
beste	>8/x
beste _ de	OI>Z
bestehen	W.h(
besteht	:KaA
besteht weiter	F<g;
bestell	Ne5K
bestell !	?G9e
bestell _ niet	7Fm8
bestell is	]Z9C
bestell niet	>DVU
bestell nog	7Fm8
bestell nog niet	7Fm8
bestellt	<?;j
bestellung	@J[N
bestellung #	@D@b
bestemd	Ei<;
besten	=?-n
besten dank	?D1i
bestimmt	XT9M
bestuur	5MaM
bestuur _ je	DWX9
bestuur scheldt	Be<;
bestuurder	ZDP<
bestuurder betaalt	[DR4
bestätigt	IEm1
besuch	;b?G
betaal	"CtD
betaal _ de	<HJ^
betaal _ factuur	GKa?
betaal _ gemakkelijk	@MaF
betaal _ het	E;eC
betaal _ ideal	IMh7
betaal _ met	GKi1
betaal _ via	?HcA
betaal aan	<HJ^
betaal aan de	<HJ^
betaal deze	;WQM
betaal deze factuur	GKa?
betaal je	:HQV
betaal met	<:x*
betaal met ideal	IMh7
betaal uiterlijk	IM@a
betaal voortaan	?MbF
betaal voortaan gemakkelijk	@MaF
betaald	V5VJ
betaald # #	aM8W
betaald # van	II]9
betaald :	]FO.
betaald : ¤	UGS2
betaald ? dan	KGfB
betaald _ #	RA-i
betaald _ bancontact	aMD?
betaald _ creditcard	cM8E
betaald _ dan	KGfB
betaald _ dank	SL=T
betaald _ het	[GL>
betaald _ ideal	mH:9
betaald _ je	eN><
betaald _ kunt	EEe?
betaald _ pin	gI@<
betaald _ van	II]9
betaald _ voor	PJZ;
betaald _ zero	'HxH
betaald _ ¤	UGS2
betaald bancontact	^>O@
betaald bij	rB0.
betaald dan	EEcC
betaald dan kunt	EEe?
betaald de	EJd8
betaald door	dH@>
betaald heeft	;FYU
betaald met	rI16
betaald met creditcard	cM8E
betaald met ideal	eJ??
betaald op	*?ah
betaald op #	3I<o
betaald per	cJCA
betaald per pin	cJCA
betaald via	dI=A
betaald via ideal	eJA?
betaald waarvoor	ON>W
betaald waarvoor dank	ON>W
betaald zijn	@LYX
betaald ¤	KD_8
betaald ¤ #	lG<9
betaald ¤ zero	'HxH
betaaldag	=I@e
betaaldatum	3@@i
betaaldatum #	BLFa
betaaldatum _ #	?L?g
betaalde	U<SC
betaalde _ #	=HaA
betaalde termijnbedragen	2JXO
betaalde termijnbedragen :	2JXO
betaalde voorschotten	]?HF
betaalde voorschotten :	PHW:
betaalmethode	_DP6
betaalmethode :	_DP6
betaalstatu	QB[3
betaalstatu :	QB[3
betaalt	a>RE
betaalt _ #	EFk4
betaalt _ arts	XDR:
betaalt _ automatische	hM;A
betaalt _ bij	MJX;
betaalt _ cursu	ZFL<
betaalt _ de	FHw"
betaalt _ dus	>Je>
betaalt _ een	?JBb
betaalt _ garage	RHW<
betaalt _ het	9Iq.
betaalt _ niet	0DId
betaalt _ nog	JO_@
betaalt _ rechtstreek	aECF
betaalt _ reken	dE>?
betaalt _ te	JN?a
betaalt _ via	,LbP
betaalt _ voor	cKK8
betaalt _ werkgever	=Mk6
betaalt _ zelf	CMc<
betaalt _ ¤	:IK[
betaalt alleen	@Jf;
betaalt de	c<a"
betaalt de arts	XDR:
betaalt de cursu	ZFL<
betaalt de garage	RHW<
betaalt deze	k8A8
betaalt deze reken	dE>?
betaalt dit	YHR;
betaalt eerst	EMi4
betaalt het	BFf8
betaalt niet	fG@G
betaalt niet via	/L_Q
betaalt nog ¤	IKi2
betaalt ons	nB?1
betaalt u	.GV^
betaalt u de	LLi3
betaalt u het	CKo3
betaalt u niet	?F9g
betaalt u nog	JO_@
betaalt u te	JN?a
betaalt uw	TM_5
betaalt uw werkgever	=Mk6
betaalt via	oM4;
betaalt via automatische	hM;A
betaalt zelf	/BWX
betaalt ¤	CKf<
betaalt ¤ #	4Ln<
betaaltermijn	.8Qg
betaalverzoek	?Ya0
betaalwijze	a=KG
betaalwijze :	cBT:
betaalwijze : automatische	lN6C
betaalwijze : domiciliër	aLCB
betaalwijze : incasso	mM62
betaalwijze : machtig	iJ<6
betaalwijze : overboek	AKaD
betaalwijze : overschrijv	+AYS
betaalwijze : paypal	^EJ4
betaalwijze : zelf	@Kc<
betaalwijze _ automatische	lN6C
betaalwijze _ domiciliër	aLCB
betaalwijze _ incasso	mM62
betaalwijze _ machtig	iJ<6
betaalwijze _ overboek	AKaD
betaalwijze _ overschrijv	+AYS
betaalwijze _ paypal	^EJ4
betaalwijze _ zelf	@Kc<
betal	V?NP
betal :	RD_7
betal : #	DJfI
betal : contant	SLV8
betal : ¤	0Ms7
betal _ #	L<aG
betal _ :	gHF-
betal _ contant	SLV8
betal _ de	6AjG
betal _ deze	c6KA
betal _ domiciliër	dK@?
betal _ hartelijk	SMR;
betal _ incasso	hKB-
betal _ niet	?LdB
betal _ nog	BMj3
betal _ ontvangen	eNC7
betal _ op	HAAa
betal _ probeer	?JaC
betal _ reken	>Jc@
betal _ wij	<JUQ
betal _ zero	mN4C
betal _ ¤	=Go*
betal afgebroken	3Cl7
betal brengen	GL3j
betal brengen wij	GL3j
betal gelukt	pF4-
betal graag	?HQY
betal het	@JAa
betal in	=Ji9
betal is	R2>b
betal is nog	BMj3
betal is ontvangen	eNC7
betal met	<HJZ
betal mislukt	;Jh:
betal nodig	G^G@
betal nog	=LSU
betal nog niet	BLaC
betal ontvangen hartelijk	SMR;
betal op	@GNY
betal op reken	>Jc@
betal rekenen	HLf;
betal rekenen wij	HLf;
betal uit	aF=M
betal van	S6b7
betal van #	cEG7
betal van de	6Jn=
betal van deze	T:LT
betal van ¤	OHY4
betal verwacht	=aAS
betal via	XI5X
betal via domiciliër	dK@?
betal voor	bBJ2
betal voor deze	eBE5
betal zero	_@U0
betal ¤	uL)B
betal ¤ zero	mN4C
betala	@D@b
betalen :	Q<PM
betalen : #	;M]G
betalen ?	<EcF
betalen ? regel	HLa>
betalen ? vul	FKc9
betalen _ #	"'oQ
betalen _ :	?N@d
betalen _ de	?CLZ
betalen _ het	DHk0
betalen _ op	@CJ]
betalen _ patiënt	cBQ%
betalen _ regel	HLa>
betalen _ u	5JQ[
betalen _ uw	;DfC
betalen _ verreken	RFX:
betalen _ vul	FKc9
betalen _ zero	pj"6
betalen _ ¤	^?S@
betalen als	>D[L
betalen bedrag	a>KI
betalen bij	8=n6
betalen domiciliër	f?=C
betalen door	Z?KJ
betalen door patiënt	cBQ%
betalen dus	=FbO
betalen in	BM?c
betalen met	:Mn2
betalen na	dDE6
betalen na verreken	RFX:
betalen tegen	=H=f
betalen voor	@H1q
betalen voor #	IN;e
betalen vóór	AF9l
betalen vóór #	DIAd
betalen zero	ga,6
betalen ¤	SaJ9
betalen ¤ #	""|>
betalen ¤ zero	pj"6
betalingen	>;^K
betalingsachterstand	;9UW
betalingsfrist	@I@b
betalingsfrist :	@I@b
betalingsfrist : #	@I@b
betalingsfrist _ #	@I@b
betalingskenmerk	2>Id
betalingskort	@Hf:
betalingsregel	1<k@
betalingstermijn	6,eI
betalingstermijn #	IM>a
betalingstermijn # dagen	IM>a
betalingstermijn _ dagen	IM>a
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
betrag	[:OP
betrag #	.<Gi
betrag # ¤	>IPV
betrag :	';bR
betrag : #	)Bm=
betrag _ #	:MaH
betrag _ ab	cKE>
betrag _ abgebucht	eG?A
betrag _ an	_ML<
betrag _ bei	X@Y6
betrag _ bis	DJ:f
betrag _ den	DAe:
betrag _ der	ELa?
betrag _ dieser	aL?L
betrag _ durch	T;S=
betrag _ eingezogen	hI8=
betrag _ erhalten	Z@EL
betrag _ eur	_C5U
betrag _ in	XAT6
betrag _ konto	_K>M
betrag _ liegt	JNv)
betrag _ mit	mE0C
betrag _ nicht	/cK^
betrag _ offen	:Gj8
betrag _ per	bKB>
betrag _ sie	lH2G
betrag _ von	ZGa,
betrag _ weiterhin	D>dA
betrag _ wir	SW(W
betrag _ zum	SJ5h
betrag _ ¤	iC2U
betrag abgebucht	@Ld<
betrag am	aLAE
betrag auf	GL<d
betrag bei	ADe=
betrag bereit	dJ=?
betrag bis zum	FL7k
betrag bitte	7GT[
betrag dankend	a@@H
betrag dankend erhalten	Z@EL
betrag eur	790n
betrag für	P>e-
betrag haben	bZ.:
betrag haben wir	^[0<
betrag in	_HQ6
betrag in den	XKX?
betrag ist durch	T;S=
betrag ist nicht	Ci7:
betrag nach	OH[<
betrag nicht	+]b9
betrag nicht von	HLj0
betrag sind	FE@a
betrag von	YX;N
betrag von #	WZ6Q
betrag von ihrem	UNW@
betrag wird abgebucht	eG?A
betrag wird eingezogen	aK<H
betrag wird mit	eK<H
betrag wird nicht	3KcR
betrag wurde	iB7C
betrag zahlen	CDaC
betrag zero	zB'.
betrag zero ¤	pF09
betrag ziehen	MI?X
betrag ziehen wir	MI?X
betrag zu	_H<S
betrag zwischenzeitlich	KDbD
betreff	:C9k
betreff :	:C9k
betreft	<=8n
betreft :	=C:i
betreibung	3Z[:
betreibung wird	99l0
betreibung zurückgezogen	Bd;=
betrieb	@@Cc
betriebskosten	:?aM
betriebskostenabrechnung	:C^^
betriebskostenabrechnung #	CDFc
betriebskostenabrechnung # #	EGHa
betriebskostenabrechnung _ #	EGHa
beträge	6LaM
beträge aus	9HeO
beträgt	M<Cb
beträgt #	I?Ka
beträgt _ ¤	T@JU
between	?D<i
between #	CIJa
beugel	a^G+
beugel _ sem	]EW=
beugel van	]EW=
beugel van sem	]EW=
beurt	3ECj
bewaar	3CS[
bewaar _ bon	@@Aa
bewaar _ deel	J;bB
bewaar _ gedeelte	G7f?
bewaar deze	:89i
bewaar deze bon	@@Aa
bewaar dit	?Q_,
bewaar dit deel	J;bB
bewaar dit gedeelte	G7f?
bewahren	ICAa
bewahren sie	ICAa
bewaren	=5l2
bewindvoerder	r:6)
bewohner	a><B
bewoner	>BLa
bez	g@B8
bez #	g@B8
bez # bar	g@B8
bez _ bar	g@B8
bezahlen	0TfD
bezahlen :	=IaB
bezahlen sie	<Gr2
bezahlt	b8=N
bezahlt # :	<O@e
bezahlt # ¤	VJT:
bezahlt :	PJ[@
bezahlt : #	DLf3
bezahlt _ :	<O@e
bezahlt _ direkt	dE>I
bezahlt _ ec	eHC9
bezahlt _ freuen	aJ@D
bezahlt _ girocard	dL@A
bezahlt _ twint	fJA:
bezahlt _ visa	iNA7
bezahlt am	EC+b
bezahlt am #	CD.b
bezahlt haben	:@hA
bezahlt ist	EKaD
bezahlt mit	sH2/
bezahlt mit girocard	dL@A
bezahlt per	hFB5
bezahlt und	=KPX
bezahlt wir	aJ@D
bezahlt wir freuen	aJ@D
bezahlt über	kJI2
bezahlte	>Fo/
bezahlung	O;aH
bezahlung bei	BHn2
bezeichnung	5A9k
bezirk	X9Y;
bezirksgericht	@DEa
bezirksschornsteinfeger	@=<g
bezoek	C[>V
bezorgd	HLCa
bezorger	a8^)
bezwaar	1a]:
bezwaar _ betekent	A>XP
bezwaar _ de	=Ef;
bezwaar _ geeft	HDaA
bezwaar _ kan	HL@b
bezwaar _ moet	LKd5
bezwaar _ ongegrond	C>LY
bezwaar is	@ZBQ
bezwaar is ongegrond	C>LY
bezwaar maakt moet	LKd5
bezwaar maken	=:XV
bezwaar maken betekent	A>XP
bezwaar maken geeft	HDaA
bezwaar ongegrond	F<i6
bezwaar schort	C@MY
bezwaar schort de	C@MY
bezwaar tegen	IIi3
bezwaar tegen de	IIi3
bezwaarschrift	ADk>
bezwaarschrift _ de	FEm1
beëindig	H>e<
beëindig _ betalingsachterstand	H>e<
beëindig wegen	H>e<
beëindig wegen betalingsachterstand	H>e<
beëindigd	F<PZ
beëindigen	JFe>
bg bau	[DU<
bianchi	<AcC
bianchi lucia	<Dc?
biasca	?BCb
biblioteca	AAFa
bic	:?<j
bici	?C9j
bieden	[IR>
bieden we	[IR>
bien	V)9m
bien _ la	cK=@
bien _ le	aIK9
bien _ votre	gE4L
bien parvenu	aHJ8
bien reçu	]:GJ
bien reçu le	aIK9
bien reçu votre	aFI.
bientôt	?G=d
big	DAAa
biglietto	_c5>
bij _ #	7a4M
bij _ betal	7F1q
bij _ betalen	Z.JQ
bij _ binnen	M?^C
bij _ boeken	aCL5
bij _ brief	>CBb
bij _ factuur	EBaD
bij _ gemeente	ELaC
bij _ in	<^a?
bij _ incasso	<Mf?
bij _ op	f:X2
bij _ ophalen	OGa7
bij _ oud	Ce?8
bij _ penningmeester	;EQV
bij _ per	?FXT
bij _ receptie	[E_2
bij _ uw	;=bF
bij _ van	9b;H
bij _ verzekeraar	UKU7
bij _ volgende	HLb@
bij _ zorgverzekeraar	V9HR
bij afhal	8>WO
bij afhalen	cHK7
bij aflever	[?U5
bij automatische	<Mf?
bij automatische incasso	<Mf?
bij betal	<GK]
bij de	_+NI
bij de penningmeester	;EQV
bij de receptie	[E_2
bij de volgende	HLb@
bij deze	:=U^
bij deze brief	>CBb
bij factuur	Hf>8
bij factuur #	Hf>8
bij het boeken	aCL5
bij het ophalen	OGa7
bij het oud	Ce?8
bij lever	_G5J
bij met	b5S,
bij met betalen	b5S,
bij niet	:3;i
bij ons	c6:S
bij oplever	?KaA
bij opname	AGf3
bij te	;<Gc
bij te betalen	A;Ae
bij u	7YO[
bij u in	?_FR
bij uw	R-WL
bij uw betal	;G:g
bij uw verzekeraar	VKS9
bij uw zorgverzekeraar	V9HR
bijbetal	gD@9
bijbetal _ ¤	eFA;
bijbetal van	eFA;
bijbetal van ¤	eFA;
bijbetalen	[CQ-
bijbetalen :	DDd8
bijbetalen : ¤	DDd8
bijbetalen _ ¤	DDd8
bijdrage	D,SY
bijdrage :	SK9_
bijdrage : ¤	SK9_
bijdrage _ #	<K?g
bijdrage _ dit	WCV7
bijdrage _ ingehouden	bM@K
bijdrage _ ¤	YI7[
bijdrage voor	SB]5
bijdrage voor dit	WCV7
bijdrage wlz	^K@H
bijgevoegd	V9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<DEa
bill :	P5_A
bill : nil	RBX9
bill _ #	"aAY
bill _ :	/B>q
bill _ a	9;cM
bill _ and	NS_3
bill _ are	BbB?
bill _ at	K@]I
bill _ been	_Z8>
bill _ bill	H7aN
bill _ for	Gb>J
bill _ from	2dET
bill _ full	bGBD
bill _ hold	FAe9
bill _ insurance	L;]L
bill _ is	aE@W
bill _ issu	Jc?;
bill _ it	@]U;
bill _ medicare	aG@C
bill _ nil	RBX9
bill _ not	G@KZ
bill _ now	BHaG
bill _ our	CIf;
bill _ paid	a?M7
bill _ pay	I?VQ
bill _ the	?SUM
bill _ this	Z1ZA
bill _ to	8WUN
bill _ twice	FaE?
bill _ visa	;Ik6
bill _ you	AKe5
bill _ zero	<bF7
bill _ ¤	N9UL
bill as	HLb=
bill based	D@J[
bill based on	D@J[
bill but	?@i7
bill come	>JaH
bill date	/;=q
bill date #	CHLb
bill date :	7KGn
bill for	d^(I
bill for #	??Fh
bill for the	:[@T
bill for this	h==8
bill from	>NaE
bill has	Od;N
bill has been	Tf8>
bill in	e;Q2
bill in full	bGBD
bill is not	G@KZ
bill is now	BHaG
bill it	]]:A
bill keep	Ff;K
bill look	F^?K
bill medicare	WAR>
bill medicare and	SBT@
bill no	aP5R
bill no #	@_:J
bill not	BWU3
bill number	=N<a
bill number #	DR>Z
bill of	?J=f
bill on	>?gF
bill on hold	FAe9
bill paid	<Nf?
bill patient	9Be=
bill pay	EIa@
bill payment	=HUa
bill period	DFFa
bill please	RVM9
bill please pay	KHf?
bill replac	G=j;
bill replac the	J>e@
bill the	VXY;
bill to	v9=1
bill to :	>GGa
bill to medicare	aG@C
bill to the	aLAB
bill total	S@U7
bill total ¤	S@U7
bill until	DLaC
bill was	QM[8
bill was paid	a@R7
bill was ¤	>F^H
bill withdrawn	1d[&
bill you	=h4O
bill you twice	FaE?
bill your	X8c-
bill your insurance	X=a.
bill yourself	@EQT
bill zero	JJc=
bill ¤	:]KK
bill ¤ zero	<bF7
bill's	=GLa
biller	;CDh
biller #	AGHb
billet	[DX@
billete	[l12
bimestre	G2Ho
bin	9R>c
bin clean	WLa9
binnen # uur	B@_C
binnen _ #	<GVV
binnen _ bedenktijd	Fa?F
binnen _ maanden	GH9f
binnen _ monat	JK=c
binnen _ tagen	ECe?
binnen _ uur	B@_C
binnen _ weken	FH@e
binnen _ werkdagen	AG@b
binnen _ wochen	IN;d
binnen de	9[RJ
binnen de #	CMaA
binnen de bedenktijd	Fa?F
binnen drie	GJ<c
binnen eine	JK=c
binnen eine monat	JK=c
binnen en	aF;S
binnen is	7CbM
binnen vier	GM<d
binnen vier wochen	JN?a
binnen vierzehn	HEf9
binnen vierzehn tagen	HEf9
binnen zijn	@F[O
bins	?A=i
biotonne	=89g
birba	Ca=K
bird	EABa
bis	><Gl
bis #	FBGa
bis # #	BIBg
bis # :	AMBf
bis # auf	KK>d
bis # eur	C=h9
bis # gewähren	NO>a
bis # mit	JN@a
bis # märz	HKi6
bis # ohne	LM?a
bis # zu	FDcA
bis :	@L5l
bis : #	@L5l
bis _ #	<BJg
bis _ :	AMBf
bis _ auf	KK>d
bis _ ende	:DaI
bis _ eur	C=h9
bis _ gewähren	NO>a
bis _ januar	MM@_
bis _ mit	JN@a
bis _ märz	HKi6
bis _ nicht	IE=c
bis _ ohne	LM?a
bis _ pay	GK7i
bis _ zahlung	LMi5
bis _ zu	FDcA
bis cancel	IG?_
bis cancel #	IG?_
bis ende januar	MM@_
bis freitag #	MM@b
bis heute	@?UR
bis pay	CK5q
bis pay #	EL7n
bis spätesten	KJ=b
bis spätesten #	LN@_
bis zum	6CSY
bis zum #	9DUU
bis zum ende	;D]I
bis zum pay	KM:d
biscuit	6A;m
bise	=<@g
bisher	#6Y_
bisher nicht	7Ak7
bisherig	8?i=
bisogno	dL=D
bit	TD:^
bite	:F?j
bite _ :	BIDb
bitte	9Q]P
bitte _ #	8=Hb
bitte _ angeben	G=;f
bitte _ anpassen	?Hj5
bitte _ bar	)3v,
bitte _ betrag	DDaE
bitte _ bezahlen	GaN;
bitte _ das	BGe<
bitte _ der	CIeA
bitte _ die	GaY3
bitte _ einzahlen	aIG=
bitte _ gegenstandslo	F:WQ
bitte _ ihre	E?aD
bitte _ kopie	KFd:
bitte _ mehr	Bb=G
bitte _ mit	CA@c
bitte _ qr	?Ig;
bitte _ und	B@f=
bitte _ uns	JNc=
bitte _ wir	BHb?
bitte _ zahlen	X=TL
bitte _ zum	=IK]
bitte _ überweisen	u?6;
bitte _ überweisung	C>h<
bitte abtrennen	FAe:
bitte abtrennen und	FAe:
bitte als gegenstandslo	F:WQ
bitte an	GKe>
bitte an die	IMh6
bitte angeben	JG?a
bitte auf das	CHi7
bitte ausgefüllt	@Ci7
bitte bar	;HcE
bitte bei	HGaC
bitte betrachten	Kf:?
bitte betrachten sie	Kf:?
bitte bezahlen sie	LLaB
bitte bis	@HPZ
bitte bis zum	>KL[
bitte den	99K_
bitte die	9>VS
bitte diesen	DDaE
bitte diesen betrag	DDaE
bitte eine	KFd:
bitte eine kopie	KFd:
bitte für	V=a=
bitte für ihre	E?aD
bitte gleichen	>Bd@
bitte gleichen sie	>Bd@
bitte in	8Fi9
bitte mit	?FNY
bitte nicht	jV=*
bitte nicht bezahlen	Pc.@
bitte nicht einzahlen	cO6G
bitte nicht mehr	Bb=G
bitte nicht überweisen	x>.<
bitte noch	BKaG
bitte nur diese	LAaG
bitte selber	DCf;
bitte selbst	7GN[
bitte selbst zahlen	CJg;
bitte sorgen	aB;L
bitte sorgen sie	aB;L
bitte stet	IF?b
bitte stet angeben	IF?b
bitte vernichten	;iG.
bitte vernichten sie	Ic@>
bitte wegwerfen	DbL4
bitte zahlen	@V?b
bitte zahlen sie	@W=e
bitte zum	?E7i
bitte zum #	?E7i
bitte überweisen der	EIc?
bitte überweisen wir	BHb?
bitte überweist	LNaC
bitten	8EM]
bitten um	HK8e
bitten wir	IKb=
bizum	P3h;
bizum _ #	M9d6
bizum _ completado	<@e:
bizum _ del	LJ?b
bizum _ el	jI>5
bizum _ este	INg7
bizum _ me	KGf7
bizum _ transferencia	FL>a
bizum al	-Aj<
bizum al #	-Aj<
bizum ante	HG=e
bizum ante del	LJ?b
bizum de	HId;
bizum el	lF:6
bizum el #	lF:6
bizum gracia	dMA=
bizum no	<=n.
bizum no completado	<@e:
bizum no me	KGf7
bizum recibido	uG/-
black	@@Db
blad	?AFi
blad #	AHKb
blad # van	AHKb
blad _ van	AHKb
blanc	DCGa
blatt	<[BZ
blatt #	>@Jg
bleiben	+)nB
bleiben #	9Cn5
bleiben # ¤	9Cn5
bleiben _ #	:1h@
bleiben _ ¤	9Cn5
bleibt	A%gI
bleibt _ #	GI<d
bleibt _ offen	dG:J
bleibt _ zu	eF:N
bleibt bestehen	B:h8
bleibt der	EIn2
bleibt die	?;eA
bleibt ein	<ESW
bleibt fällig	<8~"
bleibt nicht	mB1J
bleibt nicht offen	dG:J
bleibt nicht zu	eF:N
blijft	P"cG
blijft _ over	hH3E
blijft bestaan	G;^G
blijft niet	hH3E
blijft niet over	hH3E
blijft staan	75aL
blijft u	BIi5
blijft verschuldigd	9#~)
blijft voor	:ET]
blijven	5>bK
blk	AIJb
blk #	AIJb
blk # #	AIJb
blk _ #	AIJb
block	V;MO
block _ ten	]DX4
block of	]DX4
block of ten	]DX4
blood	E>Ic
blue	==9l
bluey	EDCa
board	396x
boat	;HAi
body	CB>d
body corporate	DCCa
boedel	[?[6
boek	_C7R
boeken	V<PI
boekhoud	<b?A
boete	9cO@
boete _ administratiekosten	HG@a
boete _ ingetrokken	Eb@C
boete _ staan	GCf8
boete blijft	GCf8
boete blijft staan	GCf8
boete ingetrokken	Ga=A
boete is	@e>=
boete is ingetrokken	Eb@C
bogotá	B@Da
boiler	c;AK
boiler service	aDBB
bois	M27d
boleta	AaIB
boleta _ #	4^MG
boleta _ fue	cF<D
boleta del	=cO5
boleta del #	=cO5
boleta ya	cF<D
boleta ya fue	cF<D
bolletta #	A@@d
bolletta :	g?8X
bolletta _ #	0O4h
bolletta _ a	^=IH
bolletta _ annullata	6fFK
bolletta _ chiusura	JIf9
bolletta _ da	JD]<
bolletta _ di	AKaD
bolletta _ domiciliata	S?Z;
bolletta _ e	C=gC
bolletta _ il	@BFe
bolletta _ luce	cI<B
bolletta _ non	cO;F
bolletta _ pagata	_>V6
bolletta _ va	^?G<
bolletta _ ¤	<DP[
bolletta _ è	+:{4
bolletta ancora	<Ee@
bolletta annulla	DAaJ
bolletta annulla e	DAaJ
bolletta da	@Ah4
bolletta della	cI<B
bolletta della luce	cI<B
bolletta di	9Y_?
bolletta di chiusura	JIf9
bolletta domiciliata	v:1/
bolletta già	dKB7
bolletta già pagata	dKB7
bolletta n	2O9b
bolletta n #	6U=]
bolletta non	G7k+
bolletta non domiciliata	=De?
bolletta non pagata	HCaE
bolletta non è	1Br8
bolletta precedente	Q3[3
bolletta questa	BLcF
bolletta questa va	BLcF
bolletta resta	EKaE
bolletta resta da	EKaE
bolletta stimata	HYN@
bolletta va	?JaG
bolletta va pagata	?JaG
bolletta è	iY/:
bolletta è annullata	6fFK
bollette	(:gN
bollette _ :	5BaM
bollette _ sono	JMb<
bollette precedenti	-=gD
bollette precedenti :	5BaM
bollette precedenti sono	JMb<
bollettini	P>OQ
bollettino	IGd=
bollettino _ :	XL?X
bollettino _ c	=<aK
bollettino _ non	bEC2
bollettino _ più	La@B
bollettino _ è	]FK=
bollettino allegato	XB6e
bollettino di	;;TW
bollettino non	ZaF4
bollettino non più	La@B
bollettino non è	]FK=
bollettino postale	5G]O
bollo	/TWN
bollo _ #	;g-I
bollo _ zero	14u-
bollo auto	aC:Q
bollo ¤	14p<
bollo ¤ zero	14u-
bolzano	?A?e
bomba	hB4D
bon	V9PO
bon #	2A=r
bon _ #	7Ih=
bon _ déduit	ELe3
bon cadeau	Z>a0
bon d'achat	b9]+
bon d'achat déduit	LNZ;
bond	N>JY
bond _ je	RI[?
bonifica	9?Pa
bonificación	)lDE
bonificación #	<kA1
bonificación # %	<kA1
bonificación _ #	GcL7
bonificación _ %	<kA1
bonificación del	GcL7
bonificación del #	GcL7
bonificación por	BAg:
bonificado	9k:2
bonificado _ #	9k:2
bonificado al	9k:2
bonificado al #	9k:2
bonificamo	KNg6
bonificamo el	KNg6
bonifici	jB;7
bonifico	.;a]
bonifico _ entro	DMe<
bonifico _ il	9G6o
bonifico _ la	0MoF
bonifico _ non	?Ke:
bonifico _ rid	AKk2
bonifico _ saldo	dN<L
bonifico _ è	QL]5
bonifico a saldo	dN<L
bonifico bancario	4IZO
bonifico del	_GP0
bonifico del #	_GP0
bonifico entro	DK6n
bonifico entro il	DK>f
bonifico per il	=J@d
bonifico per la	0MoF
bonifico ricorrente	UMY6
bonifico sdd	=Kh6
bonifico sdd non	?Ke:
bonjour	F9Ck
bonne	A_S>
bonne année	EF>d
bonne arrive	?h>8
bono	[W[5
bono _ #	h<I6
bono _ :	9Fo0
bono de	a@R;
bono de #	a@R;
bono social	3BTU
bons	4:bY
bonu	A7QX
bonu _ :	=B<f
bonu _ applicato	^NK7
bonu sociale	F=ZL
bonu sociale applicato	^NK7
book _ #	4ACt
book _ on	IgG8
book for	BGHa
bookkeep	E?Ea
booster	>F=g
booster due	BL?b
boot	BCAc
bordereau	Ac>A
borehole	GECa
borg	c4CF
borg _ niet	KJk5
borg terug	C@k4
borgo	@ACc
borne	Z8?O
borough	98Ld
borrador	2|(+
borrow	@@Ab
borrower	=EAh
borrower :	=EAh
borsa	DIn1
borsa regionale	GKj4
borsellino	]7[8
both	7?4v
bought	9=7n
bounc	H@m5
bounc _ will	VMZ?
bounc we	VMZ?
bounc we will	VMZ?
boursier	>_M<
bovenstaand	RGY9
bovenstaand bedrag	RGY9
bovenstaande	D?=f
bowl	9>[Q
bowl club	<?aO
box	W41e
box #	:B>k
box _ #	>N>f
boyd	FHEa
bozen	??Bc
bozza	5w.+
brace	I]5N
braille	EB@b
brake	DCAb
brake pads	DCAb
bramble	FaAD
branch	3:V]
branch #	CEDe
brandl	^:8_
brandstof	?<]O
brandt	<<Bn
brauchen	_=FL
brauchen _ nicht	XF?V
brauchen _ zu	aDJ?
brauchen nicht	eDD=
brauchen nicht zu	aDJ?
brave	CT?[
breakfast	EKGa
bremsbeläge	==Cg
brendan	>GGa
brengen	46bM
brengen we	:;s-
brengen wij	CC;j
brengen wij ¤	IL4j
brest	7KLj
bridge	7C@i
brief	4K1p
brief _ u	Hg?H
brief is	Fa<F
briefje	M^>L
bright	CBCa
bring	-:Ra
bring _ account	8EWQ
bring a	EG9f
bring it	FLFa
bring the	>GaD
bring your	:EYO
bring your account	:E[L
bringen	=CAd
bris _ glace	aKR;
bris de	aKR;
bris de glace	aKR;
british	DIHb
broadband	8:K_
broadband :	KDc?
broken	CE@b
broker	DCAb
bronze	DFGa
brother	>>@j
brought	#7Y]
brought _ :	7Fl7
brought _ ¤	CGd;
brought forward	&9]V
brought forward :	7Fl7
brought forward ¤	CGd;
brouillon	;z-.
brutto	16RZ
brändli	BAEc
brömmelkamp	WC@U
bso	CB:e
btw	0.Kw
btw #	GF7l
btw # %	GF7l
btw _ ¤	8>dF
btw nummer	FMHa
btw verlegd	8:dJ
btw vrijgesteld	H>;g
buchen	ZBb0
buchen _ betrag	gID<
buchen _ die	<KdA
buchen _ wie	fL<=
buchen _ wieder	<Ld@
buchen den	jIB9
buchen den betrag	gID<
buchen nicht	=EVO
buchen nicht ab	=EVO
buchen wir	MCf7
buchen wir die	<KdA
buchen wir wie	fL<=
buchen wir wieder	<Ld@
buchhaltung	2jB8
buchung	DaAA
budget	RaC>
buen	A@[O
buena	BAAb
build	=IWX
build _ to	COaH
build society	?IYV
build society to	COaH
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
bulletin _ dessou	aGO=
bulletin ci dessou	aGO=
bulletin qr	GD>a
bundel	<MOY
buon anno	DJ9g
buona	4<^S
buone	?FF_
buone feste	?FF_
buongiorno	?BCd
buoni	V=aE
buono	d1T9
buono _ copre	]BQ;
buono _ differenza	U>a9
buono regalo	a@T2
buono usato	U>a9
buono usato differenza	U>a9
buraliste	>GI]
buraliste agréé	?HMY
bureau	4BT_
bureau _ poste	?Ai6
bureau de	<=dC
bureau de poste	?Ai6
buren	9]9V
burial	EABc
bursar	BADe
bursary	ZA:U
bus	O=4c
bus #	<DGb
busines	R8EZ
busines _ before	IMc>
busines day	@NYR
busines days before	IMc>
busse	Da;D
busta	^>AP
busta _ la	;IeL
busta paga	_AN2
busta paga la	;IeL
busy	CCDa
busy bees	CCDa
but	*2cY
but _ bank	?MRY
but _ still	KLc<
but _ the	D?aE
but not	E@aE
but not the	E@aD
but the	;J^M
but your	=MQa
but your bank	?MSX
butti	,lL<
butti pure	6h??
butti via	DbC=
button	DAFb
bußgeld	?Q_?
bußgeldstelle	<=[Z
bv	98;m
by #	9HKm
by # april	>K4v
by # august	GM8i
by # dec	GH>c
by # feb	AJ<m
by # february	8J8~
by # jan	>M.z
by # january	=KKh
by # june	=Ao5
by # march	=I4s
by :	ID,n
by : #	4K7t
by _ :	KGa?
by _ april	>K4v
by _ at	fJW.
by _ august	GM8i
by _ bank	.EiJ
by _ before	>Lk4
by _ card	aM>M
by _ committee	GaU7
by _ credit	aGK9
by _ date	>I^K
by _ debit	eGO;
by _ dec	GH>c
by _ denplan	YJU:
by _ direct	fNF8
by _ due	IMaA
by _ employer	fMC:
by _ ending	kKG3
by _ feb	@J<n
by _ february	8J8~
by _ invoice	EaEG
by _ jan	>M.z
by _ january	=KKi
by _ june	=Ao5
by _ landlord	dK;C
by _ march	=I4s
by _ method	EOc?
by _ mortgage	gH:>
by _ no	^j8.
by _ on	aaN8
by _ or	<HcF
by _ order	iGR*
by _ owner	GKn3
by _ to	=KZP
by _ under	^8]7
by _ with	SH]@
by _ ¤	H?1j
by adjustment	?h?7
by another	EOc?
by another method	EOc?
by banker's	aIN8
by banker's order	aIN8
by bpay	aL?Q
by card :	<Nq*
by card at	iL;9
by card ¤	*K<s
by cash	MOd=
by cash or	MOd=
by check	;KUZ
by cheque	9KdD
by council	@eB=
by credit	Z[I<
by credit card	[OQ=
by customer	GEc=
by direct	eGO;
by direct debit	eGO;
by february	3H@s
by february #	3H@s
by fri	LL?a
by fri #	LL?a
by friday	@EO]
by friday #	FI3r
by insurance :	_NJ:
by invoice	Es+3
by invoice #	Gf;=
by itself on	aNI?
by jan	BK7l
by jan #	BK7l
by january	<G=k
by january #	<G=k
by mail	?GSS
by march	GNGa
by march #	GNGa
by medicare	eE=F
by medicare no	eHD8
by mistake	8k<>
by mistake please	DaEA
by patient	WM]9
by payer	J;g@
by phone	RBb>
by phone #	aMAA
by policyholder	GMe<
by policyholder :	GMe<
by post	AB5n
by stand	aJV4
by stand order	aJV4
by telephone	FJbA
by the #	9DEk
by the committee	GaU7
by the date	DIaG
by the due	IMaA
by then	>D5n
by us	AM?b
by vhi	aEAA
by visa	dKB=
by you	E=G_
by your	]AX=
by your bank	.EiJ
by your denplan	YJU:
by your employer	fMC:
by your landlord	dK;C
by your mortgage	gH:>
bénéficiaire	W@<a
bénéficiez	>Xa@
bücher	2KgP
büro	@?<g
c	CJCd
c #	6UMT
c # #	=DVY
c # is	FBg8
c _ #	N;Fc
c _ :	d@1E
c _ d	DJc>
c _ is	D@aJ
c c	Q8[D
c c #	YD:W
c f	a@4H
c o d	DJc>
c'est	BQ@a
c'est _ simple	=Ff;
c'est la	;E;f
c'est le	]F=Q
c'est plus	AJc>
c'est plus simple	AJc>
c'est votre	bKD<
c'è	_37b
c'è _ da	g7>G
cabin	;I>h
cabinet	S6VN
cabinet votre	INb=
cada	S@>^
cada mes	mJ89
cada vecino	>JaK
cadastrale	AGCa
cadeau	cXN,
cadeau abonnement	h=D3
cadeaubon	V2b8
cadeaubon _ het	e@=>
cadeaubon _ nog	XCQ;
cadeaubon dekt	YDW<
cadeaubon verzilverd	XCQ;
cadeaubon verzilverd nog	XCQ;
caducada	;Af8
caducado	=Jk=
caducado y	JMaB
caf	U8[C
cahier	<FO[
cahier de	@HQW
caisse #	eG?>
caisse _ nous	HH>a
caisse d'allocation	=DMa
caisse maladie	bH?I
caisse ne	<CRZ
caissier	g@.A
caja	c-HO
caja #	iD39
caja _ #	bKD?
caja _ ahorro	SLY=
caja de ahorro	SLY=
caja el	bKD?
caja el #	bKD?
cajero	3CcL
cajero o	<KXW
cak	?aZ:
cak _ de	DaY6
cake	CCFa
calculée	DK?b
calendario	6>7p
call	8HTa
call #	EDl7
call # #	5Eo:
call _ #	2>q;
call _ automat	NOd;
call _ charge	EU];
call _ with	KOaA
call _ you	JH=e
call _ your	ZW>H
call _ ¤	?D?c
call from	aJ@G
call off	JgB7
call our	NOd;
call our automat	NOd;
call out	;PIX
call out charge	EU];
call the	KJ@^
call to	@DR[
call us	:J_K
call us with	KOaA
calle	@DFc
calle _ #	AFId
calloway	AA?g
callum	CAEe
cambia	76dZ
cambiar	=SEZ
cambiar la	HOaA
cambie	EGj5
cambio	Z'XI
cambio #	iH2;
cambio :	gLC7
cambio : #	gLC7
cambio _ #	aIAA
cambio de	6=5p
came	=;Hf
came _ ¤	EI?d
came to	HJAa
came to ¤	HJAa
camera	<;@h
camp	M:4g
camper	>C?f
campo	:?;k
campu	=C6i
campu _ #	DH?c
can	@CR^
can _ cancell	OOi7
can _ drop	LMd;
can _ it	YG8Z
can _ made	KO;d
can _ this	ILk5
can _ to	GNd=
can be	2FQ^
can be cancell	OOi7
can be made	KO;d
can ignore	GMo/
can ignore the	KOh8
can ignore this	IMe:
can see	aG@A
can you drop	LMd;
can't	/9Fk
can't _ it	JIAb
can't _ the	AJBa
can't _ this	FKe=
can't be	@FUR
canada	?EGd
canal	FGIa
canali	<CaG
cancel	U9UQ
cancel #	GD<c
cancel _ order	LLd=
cancel _ penalty	I>j7
cancel any	JNk5
cancel it	YNZ?
cancel the	H[Y?
cancel this	C?l5
cancel your order	MLd<
cancelación	<3aL
cancelación : #	IKbA
cancelación _ #	IKbA
cancelada	dS=B
cancelada _ factura	X@Y5
cancelada _ rede	WDV=
cancelada _ se	L?h9
cancelada con	d;D6
cancelada en	_?R8
cancelada en rede	WDV=
cancelada esta	YHO>
cancelada esta factura	YHO>
cancelada no	L?h9
cancelada no se	L?h9
cancelada por	4lG5
cancelada sin	Bi<?
cancelado	mI%@
cancelado _ #	;eKE
cancelado _ del	LaBG
cancelado _ el	8fEA
cancelado ante	Fe=B
cancelado ante del	LaBG
cancelado el	<g<K
cancelado el #	<g<K
cancelado en	j:64
cancelado por	9h=J
cancelar	22x7
cancelar el	8AcF
cancelar en	=Bg6
cancelar la	L<l/
cancelaremo	MG?c
cancell	4iR<
cancell #	Ae[&
cancell # #	AgN-
cancell :	Ii88
cancell _ #	9Ub=
cancell _ are	8:k8
cancell _ customer	GEc=
cancell _ despatch	KQZ@
cancell _ dispatch	MaAD
cancell _ do	Bg>D
cancell _ is	G=o1
cancell _ no	Ka@D
cancell _ not	:h?=
cancell _ payer	J;g@
cancell _ you	BX>W
cancell after	I=h;
cancell and the	N@YK
cancell and you	Na@G
cancell appointment	=>e@
cancell appointment are	=>e@
cancell before	KbAD
cancell before dispatch	MaAD
cancell by	?9_N
cancell by customer	GEc=
cancell by payer	J;g@
cancell by your	KLe;
cancell do	:h?=
cancell do not	:h?=
cancell from	L[Z:
cancell if	NLl3
cancell if the	ONe:
cancell on	<BG_
cancell please	?aM9
cancell see	Lj;4
cancell the	H^H@
cancell within	H^I?
cancell your	B@bH
cancellata	@h:;
cancellati	7i?4
cancellation	3.bT
cancellation _ non	G8aN
cancellation charge	@6WO
cancellation fee	H=bC
cancellation for	G8ZV
cancellation for non	G8aN
cancellazione	ICaA
cane	CC?a
canna	@DDd
canna fumaria	BDGa
cannot	)2}/
cannot _ used	BGd@
cannot be	3Fr;
cannot be used	BGd@
cano	DCaA
cano elena	DEa?
canone #	?EJk
canone _ #	5EDg
canone _ già	WHQ;
canone _ locazione	DHCa
canone _ non	B9l8
canone _ è	VIT9
canone d'affitto	WHQ;
canone d'affitto già	WHQ;
canone di	>YAY
canone di locazione	DHCa
canone tv	P?UP
canone tv non	HDc>
canone tv è	VIT9
canone è	P?MV
canoni	5DeG
cantidad _ indicada	VBV?
cantidad arriba	VBV?
cantidad arriba indicada	VBV?
cantidad que	?CWY
cantine	X5FV
cantine _ :	O>Z=
cantine _ mars	XLV>
cantine _ mois	YKM>
cantine d'octobre	UGV2
cantine d'octobre :	UGV2
cantine de	PG^3
cantine de mars	XLV>
cantine du	YKM>
cantine du mois	YKM>
cantine est	bF>J
cantine et	DJc@
cantine octobre	JF_2
cantine octobre :	JF_2
cap	VC@T
capaciteitstarief	ABBe
caparra	[0a6
caparra _ #	EF>f
caparra _ saldo	U<Z:
caparra ricevuta	:Jd=
capital	68<n
capital _ #	<FAh
capital de	CKFa
capital de #	CKFa
capital pendiente	MH?_
capitale	Q+bH
captain's	EDBd
car	?KKZ
car insurance	FJDa
card	A<Fk
card #	GC;_
card :	;CZX
card : visa	3KWY
card : ¤	;LQW
card ;	9MTW
card _ :	LIcC
card _ be	aL?J
card _ been	AbAB
card _ can	5JgA
card _ charg	jK;6
card _ declin	;Lj7
card _ file	_8[1
card _ hand	ANc?
card _ have	aHT;
card _ in	]Ka5
card _ keep	_GS4
card _ not	:JaP
card _ reception	FCi3
card _ that	_IV7
card _ visa	3KWY
card _ you	mIM1
card _ ¤	_K?R
card at	PC^;
card at reception	GDa=
card before	<Kk5
card before #	=Lk4
card by	?I_F
card cheque	-L]d
card detail	LDo.
card ending in	aLW6
card for	aFIL
card has	>LdD
card have	@aDB
card issuer	ENd;
card machine	pKD3
card no	=CaK
card on	X:]=
card on file	_8[1
card or	=K?f
card payment	jDN-
card payment :	MMn8
card payment can	6L]M
card payment ¤	uO+I
card saved	MHb8
card saved in	SN]:
card so	FCk-
card so that	_IV7
card statement	D7>e
card to	@MOW
card to hand	ANc?
card was	_HO<
card was charg	jK;6
card was declin	?Me=
card we	bGV1
card we have	aHT;
card we keep	YKR?
card you	]FU@
card you keep	]JQ;
card ¤	*K<s
card ¤ #	*K<s
cardiologica	<A8f
care	fD[3
care #	eI><
care _ the	aHD?
care approv	Ab?A
care of	bA/O
care of the	aHD?
carencia	DFg8
carer	AEEa
caretaker	BB=e
carga	j82J
carga _ mes	aL@B
carga cada	aL@B
carga cada mes	aL@B
cargada	mE9:
cargada _ #	gI:B
cargada con	gI:B
cargada con #	gI:B
cargado	o<+L
cargado _ cuenta	dF@<
cargado _ su	iF3E
cargado en	m@78
cargado en cuenta	dF@<
cargado en su	iG<E
cargamo	gL><
cargan	PJ^9
cargar	*Fv?
cargar _ recibo	=Li7
cargar _ su	@KbI
cargar en	@KbI
cargar en su	@KbI
cargaremo	bEN0
cargaremo #	jM6E
cargaremo # ¤	jM6E
cargaremo _ recibo	eK<F
cargaremo _ su	fL<@
cargaremo _ ¤	jM6E
cargaremo el	dL=E
cargaremo en	aJP7
cargaremo en su	fL<@
cargará _ la	nMA5
cargará en la	nMA5
cargo #	eEB>
cargo # #	eEB>
cargo :	kKP3
cargo : #	kKP3
cargo _ #	lEU.
cargo _ :	hK5G
cargo _ a	e<D4
cargo _ asegurado	<Lk6
cargo _ cliente	=Dl1
cargo _ cuenta	p@H.
cargo _ en	<Dg@
cargo _ huésp	AMaD
cargo _ la	f=C?
cargo _ paciente	5DCe
cargo _ pago	6CX[
cargo _ quien	aK?C
cargo _ su	eGL+
cargo _ tarjeta	L=b3
cargo a	a=V"
cargo a la	nJ4>
cargo a su	[HW.
cargo a tarjeta	J=c4
cargo automático	U<W.
cargo automático a	T@R:
cargo de	f9N5
cargo de la	];LB
cargo de quien	aK?C
cargo del	@/bM
cargo del asegurado	<Lk6
cargo del cliente	=Dl1
cargo del huésp	AMaD
cargo del paciente	5DCe
cargo el	@Nd9
cargo en	~?:"
cargo en cuenta	p@H.
cargo en su	cM?E
cargo fijo	890n
cargo por	&jER
cargo por pago	6CX[
cargo rechazado	:IgG
cargo rechazado en	:IgG
cargo recurrente	_6M.
cargo recurrente a	|B"=
cari	;E8i
carico	i/[0
carico :	=L^K
carico _ #	4Bo5
carico _ :	3Kh=
carico _ cliente	<GBc
carico _ comune	o@:,
carico _ dipendente	<LeA
carico _ ditta	ZHS=
carico _ famiglia	8MdD
carico _ paziente	QIY?
carico _ servizio	PEV@
carico _ ssn	hG9:
carico _ zero	nJ2D
carico del	]9P=
carico del cliente	<GBc
carico del comune	o@:,
carico del dipendente	<LeA
carico del paziente	QIY?
carico del servizio	PEV@
carico del ssn	hG9:
carico dell'assicurato	7EaN
carico dell'assistito	DCf9
carico dell'azienda	cB@=
carico dell'inquilino	7Ef<
carico dell'ospite	3Dl9
carico della	X9KO
carico della ditta	ZHS=
carico della famiglia	8MdD
carico ¤	]?S7
carico ¤ #	7Bk9
carmen :	YMR=
carnet	dFP3
carnet _ #	dFR0
carnet de	dFR0
carnet de #	dFR0
carnevale	>FAd
caro	Q@HZ
caro socio	XHS=
carpet	GFCa
carpintería	CADb
carretera	>1Eg
carri	]>-a
carriage	=C@c
carrossier	_FF>
carrozzeria	ZBP>
carrozzeria _ paghiamo	TJW=
carrozzeria la	TJW=
carrozzeria la paghiamo	TJW=
carrozziere	EGd8
carry	LK8d
carry on	OL=^
cart	SC=[
carta	k6a%
carta #	_O_"
carta # scaduta	?Ac?
carta # transazione	Z>P=
carta _ #	s@-8
carta _ addebito	?Ke=
carta _ al	aEJ;
carta _ alla	BLd;
carta _ credito	X4[7
carta _ il	V=k/
carta _ pago	.SRQ
carta _ scaduta	9=j:
carta _ termina	XJW<
carta _ transazione	Z>P=
carta _ è	GDg8
carta a	YC=U
carta che	cIQ:
carta che termina	XJW<
carta come	cID:
carta de	-SPS
carta de pago	.SRQ
carta di	_2Y0
carta di credito	X4[7
carta non	>>s*
carta non è	JDd:
carta o	;KLa
carta registrata	e5U7
carta riuscito	kL4D
carta è	CEc?
carte #	Na]"
carte # débitée	hE>8
carte _ #	W?Y=
carte _ :	^?I4
carte _ a	IHe4
carte _ au	PF]9
carte _ crédit	?8^O
carte _ débitée	oD46
carte _ en	::XX
carte _ enregistrée	RJX<
carte _ est	9FdL
carte _ expirée	:=gB
carte _ le	Ka1H
carte _ non	EFc<
carte _ ou	>KVR
carte _ pas	ILn1
carte _ refusée	6<[Y
carte _ se	dM=G
carte _ terminant	MJY?
carte _ vous	O>Z@
carte _ à	cNAB
carte bancaire	W@a6
carte bancaire #	GJc2
carte bancaire :	X?M9
carte bancaire a	CJa>
carte bancaire le	aKFB
carte bancaire ou	>KWQ
carte bancaire refusée	>He;
carte de	97YX
carte de crédit	?8^O
carte enregistrée	e8T,
carte enregistrée a	RLa;
carte enregistrée expirée	:@hD
carte enregistrée le	fB@>
carte expirée	AGg;
carte le	qK;1
carte le #	qK;1
carte merci	JFa5
carte n'a	KOg8
carte n'a pas	KOg8
carte n'est	LMe=
carte n'est pas	LMe=
carte o	ABBe
carte ou	AK8g
carte présentée	dK>>
carte présentée au	dK>>
carte que	O>Z@
carte que vous	O>Z@
carte se	MJY?
carte se terminant	MJY?
carte visa	>ALa
carte vitale	EGc=
carte vitale non	EFc<
cartella	8mU.
cartella _ pagamento	?9dB
cartella di	?9dB
cartella di pagamento	?9dB
cas	96]Q
cas _ paiement	JJj5
cas _ retard	FH:e
cas de	=<VS
cas de paiement	JJj5
cas de retard	FH:e
casa	Bg#Q
casa #	@A>g
casa _ #	CBFb
casa de	B>@d
casa è	aJGF
case #	@DHb
case _ be	?Gf=
case _ clos	aY9?
case is	eT1F
case is clos	aY9?
case will	?Gf=
case will be	?Gf=
casero	^Z8'
casero _ perdona	>iA1
cash	a(ZA
cash #	eJ>;
cash # #	eJ>;
cash :	eJ=;
cash : ¤	eJ=;
cash _ #	^JX6
cash _ by	fL9<
cash _ card	@Kd=
cash _ cheque	7IHf
cash _ delivery	XH[5
cash _ or	<KOZ
cash _ this	QDe3
cash _ transfer	FJ@a
cash _ ¤	eJ=;
cash at	aN@A
cash at the	aN@A
cash cheque	8LUU
cash cheque or	=LQW
cash in	=EDc
cash on	XH[5
cash on delivery	XH[5
cash or	-?S]
cash or card	@Kd=
cash or cheque	=KSS
cash or transfer	FJ@a
cash please	=AXN
cash recd	a@_3
cash receiv	nK32
cash through	BMf8
cash through the	BMf8
casilla	;=W]
caso _ de	B]P:
caso _ ritardo	KJ6g
caso di	>>ZQ
caso di ritardo	KJ6g
caso omiso	@_EI
caso omiso de	B]P:
cassa	S98h
cassa _ #	fG4Q
cassa automatica	WKa6
cassa malati	NB?d
casse	:IBh
cat	;7;k
catastral	;<@i
catastral #	BGFe
categoría	@HSY
categoría especial	FLa<
causale	>A:g
causale :	DFBa
caution	G;XT
cauzionale	Q<g3
cauzionale :	[JN?
cauzionale non	EEaF
cauzione	f=K6
cauzione non	HFb>
cave	@?Af
cb	j/k"
cb #	n=K3
cb # débitée	dD8@
cb _ débitée	dD8@
cb effectué	bG?B
cb à	aKBE
cbu	dI;A
cbu _ en	_K;I
cbu terminada	_K;I
cbu terminada en	_K;I
cc	CCAb
cdmx	?;?h
ce #	7=Co
ce _ :	U>JL
ce _ ci	LaM7
ce _ de	Xk6;
ce _ est	KXa4
ce _ il	8Z[6
ce _ je	aHE>
ce _ la	YF7_
ce _ le	NC5f
ce _ merci	YLV;
ce _ ne	B<bL
ce _ nous	MNm8
ce _ par	=GVX
ce _ sera	dJAF
ce _ vous	LAaB
ce compte	=Ki;
ce contrat	BaAB
ce courrier	:QG]
ce document	_H5X
ce délai	DCDb
ce dépannage	U@Z9
ce formulaire	KMb>
ce jour	Y:XD
ce jour :	V>FM
ce loyer	[BN7
ce mois	ObE3
ce mois ci	LaM7
ce montant par	=GVX
ce montant sera	dJAF
ce que	V?TI
ce que vous	=G]H
ce rappel	A>o1
ce titre	D[3e
ce titre de	Jc?J
ce trimestre	b:T5
ceci est	GZT7
cedar	:DCb
cedolino	[CU@
ceduto	DCa@
celle	1cPE
celle _ #	9Fh;
celle _ est	IFaD
celle ci	>nM'
celle ci est	IFaD
celle de	9Hf<
cello	d=AF
celui	5VUK
celui _ #	F_M>
celui du	F_M>
celui du #	F_M>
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
centrepay	^DV5
centrepay deduction	RC_;
centro	^E6[
ceramic	@BCd
cero	Vp"9
cerrada	BKLa
certifi	FC?a
certificado	:n>/
certificado _ donativo	BcA:
certificado de	;n60
certificado de donativo	BcA:
certificat	EG<d
certificate	H<Ba
certificato	DG;e
ces	XE?V
cessata	>NaX
cessato	GAf:
cession	WFd6
cestinare	;iB7
cestini	AdD<
cestini pure	AdD<
cet _ d'échéance	KaCA
cet _ de	DWZ9
cet _ ne	?W7T
cet appel	DWZ9
cet appel de	DWZ9
cet avis	>a<N
cet avis d'échéance	KaCA
cet avis ne	?W7T
cette	iQB;
cette _ :	bI7S
cette _ ?	<@[Q
cette _ a	jX(K
cette _ annule	JCbG
cette _ comme	b@K7
cette _ directement	c??A
cette _ en	fK?8
cette _ est	Qa:S
cette _ la	6fN;
cette _ merci	VZM.
cette _ n'est	JDf5
cette _ ne	=Dk5
cette _ pour	aK@S
cette _ sera	aJFC
cette _ sous	LM=c
cette _ votre	0=q:
cette _ vous	ZX>A
cette _ à	ZB<Y
cette année	[b2D
cette cotisation	f>=<
cette date	G>UQ
cette dernière	WXG@
cette dette	@aG?
cette facture	hPL'
cette facture ?	=GaG
cette facture a	]_0A
cette facture annule	JCbG
cette facture est	Zc:9
cette facture merci	]9Q7
cette facture n'est	JDf5
cette intervention	KQZ7
cette lettre	D;Cc
cette licence	QE[=
cette note	Ma@K
cette relance	D7q0
cette réparation	YHa5
cette somme a	bEFA
cette somme est	HA:h
cette somme sera	fKF@
cette somme sous	LM=c
cette échéance	g=L0
cfa	FJDa
cfdi	#za)
cfdi cancelado	5t:1
cfdi que	LEaA
ch	>EBf
ch #	>GBd
ch # #	>GBd
ch _ #	>GBd
chair	5ACg
chambre	98La
chambre particulière	>:PY
chang	:TKT
chang _ #	DJIa
chang on	CIEa
chang on #	DJIa
chang your	AV@R
change	h.L@
change :	cI;B
change : ¤	eJ=;
change _ :	n?42
change _ amount	;Nh;
change _ ¤	eJ=;
change given	j>I(
change the	;Mg=
change the amount	;Nh;
change to	?MKa
changé	=A_H
chantier	:g;K
chapa	6?eB
chapel	EEFc
chaque	X64c
chaque mois	dHT/
charg	a=TA
charg #	N_8P
charg : #	5L;l
charg : ¤	eLE4
charg _ #	]B<U
charg _ :	N:n2
charg _ card	j?X2
charg _ full	a9[7
charg _ on	ZI^8
charg _ the	dW?<
charg _ this	d9DL
charg _ visa	cLA@
charg _ you	5Eh<
charg _ your	a_:3
charg _ ¤	YCU?
charg are	IMj5
charg at	@Fd<
charg at ¤	5JaF
charg by	FLe<
charg courant	5CMe
charg for	7RHX
charg for the	Ka>E
charg from	?L_G
charg from #	?LaG
charg in	W:ZD
charg in full	a9Y8
charg on	QW8O
charg on #	gKB<
charg revers	@Rd8
charg the	iK>9
charg to	~5?"
charg to card	gCA;
charg to the	f@A?
charg to visa	cLA@
charg to your	eG==
charg ¤	W@OI
charg ¤ #	eB:L
charge	;a;a
charge #	;4_R
charge # #	@IFc
charge # night	B=[H
charge # ¤	3Nn7
charge : #	#KjI
charge : zero	oM1@
charge : ¤	CA3i
charge _ #	E9TX
charge _ :	8aEP
charge _ after	;[R3
charge _ as	CUX?
charge _ been	Fg;>
charge _ cancell	FZQ@
charge _ de	WL?S
charge _ has	Jd<A
charge _ hw	G@@c
charge _ l'assurance	3HeQ
charge _ la	R=g9
charge _ le	mE84
charge _ licence	[MN>
charge _ night	B=[H
charge _ not	IAe@
charge _ paid	aEO@
charge _ par	BKl.
charge _ patient	^9IF
charge _ somme	BMc>
charge _ stand	ICe;
charge _ the	6dCF
charge _ this	bB>P
charge _ time	Dc>F
charge _ totalité	iF6C
charge _ tw	W@W:
charge _ votre	_F1X
charge _ wk	A][9
charge _ you	a?P/
charge _ your	9GbP
charge _ zero	V?P5
charge _ ¤	P84l
charge and	PHb7
charge and you	RM[8
charge cpas	TGW4
charge de la	aHX'
charge du	Z@KH
charge en	bF;H
charge en totalité	bF;H
charge for the	7]GP
charge for this	bB>P
charge has	FcD>
charge has been	Fg;>
charge is	4cBQ
charge is ¤	?A=h
charge it	YIY?
charge la	XKR5
charge la licence	[MN>
charge my	IHc7
charge notice has	Ka@E
charge notice hw	G@@c
charge notice tw	W@W:
charge notice wk	A][9
charge of	HDDa
charge on	I^F@
charge par	H:TS
charge par l'assurance	3HeQ
charge par la	F?^R
charge par le	mE84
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
charge to you	bBE>
charge waiv	>p26
charge waiv as	CUX?
charge was	aaL0
charge withdrawn	@h85
charge zero	qL27
charge zero ¤	qL27
charge ¤	;4Y_
charge ¤ #	L6Ea
charge ¤ zero	3?n=
charge à	oI;,
charge à #	oI;,
chargeback	;Jc>
charity	9Se4
charity _ approv	Ab?A
charity care	:Uf0
charity care approv	Ab?A
chat	>>9l
chauffage	8:8o
che	QJ.j
che _ a	<KFa
che _ con	cIJ;
che _ ha	UBZ=
che _ versa	aC>M
che _ è	DC9g
che ci	bI?E
che ha	aI8[
che il	CEEa
che le	aMG>
che lo	<H[U
che non	FEAa
che resta	5GXV
che resta a	<KFa
che termina	]IO=
che termina con	]IO=
check	K<N^
check # on	aON?
check _ #	O@CX
check _ :	ZN>T
check _ agreement	WMX=
check _ ending	YLU;
check _ on	oJ=4
check _ the	:?ZT
check _ to	=II^
check account	]LX6
check account on	cNBC
check by	KKBa
check for	<Fg;
check in ending	VLV?
check is	?CaK
check need	aG?=
check off	WMX=
check off agreement	WMX=
check or	<G]M
check out	BX@V
check payable	DJ;d
check payable to	DJ;d
check to	?BUX
check up	VD:X
check up on	aID?
checkout	d@I=
cheer	[:;W
chemin	ADEa
chequ	G)hC
chequ _ not	C>k:
chequ _ to	;Bc@
chequ are	=7XO
chequ payable	>I_D
chequ payable to	>I_D
chequ to	BF9h
cheque	A-x<
cheque #	nID+
cheque _ #	_H@G
cheque _ bank	UOV@
cheque _ card	BNd8
cheque _ debit	@OaF
cheque _ it	PIa?
cheque _ the	=KPX
cheque _ transfer	=KVP
cheque _ ¤	S>[@
cheque _ º	^=a5
cheque for	P;b8
cheque for ¤	S>[@
cheque has	YHS9
cheque n	^=a5
cheque n º	^=a5
cheque no	aIE:
cheque no #	aIE:
cheque or	5GaM
cheque or card	BNd8
cheque or transfer	>KWN
cheque to	4B^O
cheque with	=LaE
cher	J9Kd
cher _ randonneur	VFX4
cher amis	TBV?
cher amis randonneur	VFX4
cher parent	;G9j
chez	6P4j
chez _ buraliste	BK>c
chez un	BK=c
chez un buraliste	BK>c
chf	H@VV
chf #	;HdM
chf # #	7B@j
chf # :	aDo#
chf # payable	TL8V
chf # zahlbar	*K^I
chf :	PD<Y
chf : #	QE?V
chf _ #	CA9j
chf _ :	dDn"
chf _ payable	RK5Z
chf _ zahlbar	*K^I
chf zero	};*=
chi	:4Is
chi _ l'addebito	AKk4
chi _ la	;FXS
chi _ pagato	>L^I
chi ha	.DlL
chi ha l'addebito	BMb>
chi ha la	>Lg=
chi ha pagato	>L^I
chi non	AD3m
chi paga	6IXb
chi è	7GQa
chiamata	DB:e
chiamate	<CBi
chiami	=;q0
chiami il	EEg;
chiara	A?Be
chiavi	?FYZ
chieda	4>UW
chieda _ rimborso	BIg>
chieda il	;Im:
chieda il rimborso	BIg>
chiede	7>R]
chiede _ rimborso	CNaC
chiede il	>JXR
chiede il rimborso	CNaC
chiedere	8APU
chiedere la	?H[J
chiediamo	^a5G
chiediamo di	HL@^
chiedo	AfA9
chiedo niente	AfA9
chien	9O@a
chiesto	V_E?
child	2FAk
child's	:_@S
childcare	PEa@
childcare voucher	RH_9
chimney	CCEa
chipguthaben	^Cb.
chiropody	;A9k
chitarra	Z4DW
chiusa	ac*=
chiusa con	BcA=
chiuso	=X4a
chiuso il	I@C^
chiusura	>>cG
chiusura _ pagare	LJ_@
chiusura da	LJ_@
chiusura da pagare	LJ_@
choir	@?@e
choisi	F=OZ
choisi le	J>JZ
choisissez	DIc@
choos	?B>e
choose	>MVO
chose	<FQd
chq	{?T"
chq #	rAW"
christma	:ECg
church	FFBc
chèqu	U:QL
chèqu sont	;Ge;
chèque	M8dF
chèque _ #	f>Y/
chèque _ déduit	eA>?
chèque _ en	?M@a
chèque _ est	9Li;
chèque _ impayé	GIa=
chèque _ l'ordre	/BQX
chèque _ mars	VHZ7
chèque _ par	LLd<
chèque _ tip	AKj1
chèque _ virement	6JWR
chèque de	RDm*
chèque de #	CKn2
chèque de mars	VHZ7
chèque encaissé	WB^2
chèque n	f@I@
chèque n #	f@I@
chèque ou	1HZU
chèque ou tip	AKj1
chèque ou virement	6JWR
chèque prélèvement	BMb=
chèque retourné	GEk5
chèque revenu	GIa=
chèque revenu impayé	GIa=
chèque à	=@J]
chèque à l'ordre	/BQX
chèque énergie	VAa+
chèque énergie déduit	eA>?
chère	HG@a
ci _ #	-Dl<
ci _ en	YKP>
ci _ la	^7PF
ci _ le	@KBa
ci _ per	BaM:
ci _ à	IFaD
ci dessou	>4ZY
ci dessu	MBBa
ci dessu en	YKP>
ci deve	aO6O
ci est	IFaD
ci est à	IFaD
ci ha	WHa@
ci joint	6GhB
ci pensa	eCF4
ci pensa la	eCF4
ci risulta	18dP
ci risulta il	EKe;
ci scusiamo	BaM:
ci scusiamo per	BaM:
ci sono	U8UD
ci è	V@FY
ci è pervenuto	ZBP;
ciao	J9=e
ciclo	GI@a
cierra	0ABm
cierra _ #	?FKa
cierra el	?FKa
cierra el #	?FKa
cierre	6CBh
cimitero	FDFa
cinco	>CI_
cinq	:=Eb
cinq ans	:?Ka
cinque	H>]H
cinque anni	9=^K
circolare	@@@i
circolazione	DDDb
circolo	@@[H
circolo tenni	BAc=
circulación	DF@c
circular	A=:g
cita	B<^R
cita _ sin	KDd;
cita anulada	LJd:
cita cancelada	JFaA
cita previa	KL?_
citation	3g6<
city	X34a
city of	8BDh
civic	>K@f
civile	C@Ad
cjib	@6_R
cl	AHJa
clabe	@D@i
clabe #	ADIe
clae	?>Bf
claim	ODaD
claim #	8=<k
claim :	eM7X
claim _ #	P=OS
claim _ back	=Kj8
claim _ been	@AXV
claim _ full	bD7K
claim _ medicare	@IPW
claim _ pay	HNa?
claim from medicare	@IPW
claim has	>AeM
claim has been	@AXV
claim in	bD7K
claim in full	bD7K
claim it	=Kj8
claim it back	=Kj8
claim please	HNa?
claim please pay	HNa?
claim the	BMf;
claim was	X^@?
claim wc	XHR?
claim wc #	XHR?
claim your	IO^@
claimant	?JBb
claire	>?bA
clas	([KW
clas :	DKGa
clas _ all	:f@:
clas de	C_?H
clas n	:f@:
clas n all	:f@:
clase	[5[=
class	U>>d
class vert	aIC?
classe	9>7p
classé	GdA:
classé _ suite	GdA:
classé sans	GdA:
classé sans suite	GdA:
classée	Gj;8
classée _ suite	Gj;8
classée sans	Gj;8
classée sans suite	Gj;8
clause	?E;i
clean	H7Dd
clean _ #	DHDc
cleaner	?F?e
clear	xBH,
clear _ #	k75;
clear _ by	=EGd
clear _ five	FGh8
clear _ the	lG-J
clear by	;c;D
clear by #	JNEa
clear the	@D>e
clear this	WN<V
clear this by	>FIa
clearance	IGBa
clerk	;@>i
clerk _ the	@EDa
cliché	LI?a
cliché _ être	LI?a
cliché peut	LI?a
cliché peut être	LI?a
client	37[g
client #	AFCh
client # #	DIJa
client :	:EJd
client _ #	=G<m
client _ :	BMbB
cliente	9BaR
cliente #	>=?q
cliente # #	EDHe
cliente :	2]2c
cliente : #	4f@:
cliente _ #	3c=O
cliente _ con	6INa
cliente a	HJc>
cliente no	9Va0
cliente non	[CO;
clienti	1:[a
clientèle	CGDb
clinic	Y4AV
clinic : ¤	SLU9
clinic _ ¤	SLU9
clinica	bF>E
clinique	A<>i
clinique vétérinaire	EDFa
clio	@>@f
cliënt	B@>e
cliënte	>>;j
clock	CKEa
clos	DaDO
clos #	;>Fo
clos # #	EGHc
clos _ #	6:Au
clos _ account	Dg@6
clos _ january	DEMb
clos at	AbB?
clos balance	aY2H
clos february	CJMa
clos february #	CJMa
clos for	AALd
clos the	B]@J
close	M?<f
close of	GMHa
club	?9Bm
club de	DB>b
club member	WLV9
club's	VAW9
club's account	XAY3
clínica	R<8f
clínica dental	CBGa
clôturé	C=ZN
cm	<GIh
cn	>dW3
cn #	>dW3
cn # appli	KAaF
cn _ appli	KAaF
cnesst	e9R,
co	879p
coach	@;<n
coal	CEEb
cobertura	V3[C
cobertura _ en	@LXT
cobra	YgG0
cobra el	BEi>
cobra igual	FAd:
cobra nada	IdE<
cobrada	f9P.
cobrado	~&E"
cobrado #	kDO5
cobrado _ #	UA4O
cobrado _ banco	aGB@
cobrado _ caja	aJ>D
cobrado _ cuenta	4Ej:
cobrado _ el	j98D
cobrado _ tarjeta	jJ3D
cobrado a	4Ej:
cobrado a cuenta	4Ej:
cobrado con	fJ8E
cobrado con tarjeta	fJ8E
cobrado en	oB+9
cobrado en caja	aJ>D
cobrado por	q63:
cobrado por banco	aGB@
cobrado por el	j98D
cobramo	s<01
cobramo _ su	jA67
cobramo por	jC79
cobranza	D=@h
cobrar	IBl"
cobrar en	8@f=
cobrar esta	Ba?J
cobrar la	;>f@
cobraremo	lE/F
cobraremo #	dN;D
cobraremo # ¤	dN;D
cobraremo _ ¤	dN;D
cobraremo el	]H9T
cobrarle	AaK:
cobrará	ZcH*
cobrará _ domiciliación	aLBL
cobrará _ la	Q@Z5
cobrará en	Q@Z5
cobrará en la	Q@Z5
cobrará nada	EbF<
cobrará por	dJ?E
cobrará por domiciliación	aLBL
cobro	RnP#
cobro #	a<;M
cobro # #	fDB;
cobro :	H3g4
cobro _ #	Do02
cobro _ a	Wa;:
cobro _ automático	aEQ<
cobro _ de	VE@U
cobro _ domiciliación	k3;5
cobro _ el	G7VY
cobro _ su	jB5D
cobro automático	dEC<
cobro de	?a9S
cobro en	jJ@7
cobro en su	dJC>
cobro no	57Ya
cobro por	n3>0
cobro por domiciliación	k3;5
cochera	A7Uc
cod	BB5i
coda	CBaF
code	-?[a
code #	:PVT
code _ #	<CP]
code _ pay	AFe=
code _ the	WG?Y
code om	JH;c
code scannen	;Fn1
code so	VL^;
code to pay	AFe=
codice	AK>d
codice _ #	?DEk
codice avviso	B=@h
codice cliente	CD:g
coefficient	;A<k
coeficiente	FCBe
col	=:Aj
colaboradora	99XR
colaboradora con	IM@_
cold	FCEa
colectivo	^JN:
colegiatura	P9VL
colegiatura _ cubre	]I:Q
colegio	R<2k
coli	C,V[
colin	CAEa
colle	<@=g
collect	v:a"
collect #	MG>Z
collect # #	AJAf
collect :	UDZ(
collect _ #	aDP@
collect _ amount	EJa@
collect _ from	PLa>
collect _ on	]E@M
collect _ payment	:OaT
collect _ your	QHc4
collect by	rE-7
collect by direct	fL9I
collect from	^AM?
collect from your	AJa?
collect on	]JV:
collect on #	hO@:
collect rent	@G_K
collect through	WFa3
collect through your	YN[=
collect your	HLd;
collect your direct	>Me>
collect ¤	cFW9
collect ¤ #	cFW9
collectif	ZC@L
collection	^5PI
collection #	E>cA
collection # #	K>d9
collection _ #	a<b3
collection date	eH8=
collection date #	bHA@
collection order	>G=e
collector	CA@g
collegato	fH><
college	=7<j
collegegeld	H7_O
collegegeld _ in	aM@G
collegegeld wordt	aM@G
collegegeld wordt in	aM@G
colli	A8?f
collège	A@?f
color	IMe:
colour	aHY7
combustibl	@@Dc
combustible	R?Fa
come	i:,V
come _ :	FK7g
come _ e	a<EI
come _ la	=b?I
come _ mese	cL<C
come _ of	pIB2
come _ on	<LMe
come _ solito	aHBB
come _ you	>K]L
come _ your	cA3I
come _ ¤	AJ=h
come al	aHBB
come al solito	aHBB
come back	@DCd
come da	VI=_
come in	@GEc
come off	d:/P
come off your	cA3I
come ogni	]I7V
come ogni mese	cL<C
come out	qG?2
come out of	pIB2
come out on	=MMc
come sempre	]C=L
come to	5FOe
come to ¤	AJ=h
comedor	X4QM
comedor _ octubre	WHW3
comedor de	b@W"
comedor de octubre	WHW3
comercializadora	C>?e
comercializadora de	DC@b
comida	AB;d
coming	O?5c
comision	>C]K
comisión _ mantenimiento	fFB:
comisión de	cE?E
comisión de mantenimiento	fFB:
comitato	UEZ5
comitato genitori	UEZ5
comité	C?Ca
commande _ #	@A?h
commande _ avant	Ib@>
commande _ été	YaA@
commande a	YaA@
commande a été	YaA@
commande annulée	Bg=;
commande annulée avant	Ib@>
commande du	Ee8O
commande et	@aPB
comme	~G(9
comme _ ne	cJF?
comme _ à	dH>>
comme convenu	[J=N
comme d'habitude	pE>-
commencera	GLg<
comment	9JWX
commercial	+kW4
commercial :	9g9B
commercialista	D@Hb
commission	A^<P
commissione	*T^J
commissione per	;Fe@
commissioner	EEAa
commissioni	HLe<
committee	5WUI
communale	A<>e
commune _ le	=Cf?
commune de	@;@e
communication	4BDo
communication :	EMBc
communication : #	EMBc
communication _ #	>H=m
communication _ :	FMFa
communication structurée	>GaU
communication structurée :	FMFa
community	=?Ah
como _ el	EHDa
como _ los	bLAC
como _ no	HbAF
como _ para	WAT6
como _ sin	F>e<
como _ tarde	?GCb
como _ una	7AcM
como _ y	EKh8
como comprobante	FFj5
como garantía	BD:e
como justificante	45r:
como justificante sin	F>e<
como muy	?GCb
como muy tarde	?GCb
como máximo	BKCa
como recibo	?Q;a
como siempre	mD;7
como todo	bLAC
como todo los	bLAC
compagnia	f?M-
compagnia _ tutela	VEW:
compagnia di	VEW:
compagnia di tutela	VEW:
compagnie	FS?Y
compani	KJc=
company	p@=9
company _ pays	aJM>
company account	cL@>
company directly	aEAC
company has	QGY@
company to	o<E*
compare	>I:h
compañía	b=K?
compañía _ seguro	ZG<S
compañía de	Q@MS
compañía de seguro	ZG<S
compensa	fI;A
compensación	oAK)
compensación _ seguro	=ITT
compensación de	=ITT
compensación de seguro	=ITT
compensada	gB9>
compensado	u6<+
compensado _ el	fB>?
compensado _ su	cL?I
compensado con	{?,.
compensado con el	fB>?
compensado con su	cL?I
compensar	98l6
compensata	fD?;
compensata con	fD?;
compensation	a7OC
compensato	v89+
compensato _ credito	DEaF
compensato _ il	kI4G
compensato _ la	aGE?
compensato con	~9',
compensato con il	kI4G
compensato con la	aGE?
compensazione	W<X6
compensazione _ il	eE7M
compensazione con	aDR2
compenso	Q_F6
compensé	p;=2
compensé _ votre	n=@4
compensé avec	p;=2
compensé avec votre	n=@4
compensée	fC@:
compensée _ vos	cCD=
compensée avec	fC@:
compensée avec vos	cCD=
competente	=AAc
compilare	?HfA
compilare e	@JcC
compili	CKf;
compili il	CKf;
complaint	4K_G
complementare	BAhA
complet	jA,P
completa	aDBC
completado	i?O5
completato	rC./
complete	=BcE
completion	DDg?
completo	O7K^
completo de	[IV;
compliance	CGBa
complément	=;YM
complément _ #	7?OZ
complémentaire	IGa?
complémentaire _ solidaire	IGa?
complémentaire santé	IGa?
complémentaire santé solidaire	IGa?
compléter	AFq-
compléter _ à	CKe;
compléter et	CKe;
compléter et à	CKe;
componenti	FEDb
comporta	<?bI
composition	>H@c
compra	M<;e
comprador	;CK]
comprar	HH>a
compraventa	aF>D
comprendre	8^5Y
comprensivo	CCEa
compresa	g<+M
compreso	a9Q:
compreso _ bolletta	VEa5
compreso _ canone	WHQ;
compreso nel	bCAC
compreso nel canone	WHQ;
compreso nella	TJW;
compression	@FAf
compri dans	LLc;
comprise	eD2R
comprise dans	iK9@
comprobante	UQR=
comprobante _ pago	c6J*
comprobante de	^3I>
comprobante de pago	c6J*
compromiso	@N9^
compt	?a1K
comptabilité	<j?6
comptable	Da;U
comptant	]:W8
compte	[JX;
compte #	6?@m
compte :	UC/k
compte : #	YH6c
compte _ :	aD2M
compte _ au	cDAC
compte _ cette	CaN<
compte _ créditeur	SZ6@
compte _ de	_F>K
compte _ débiteur	9Ej7
compte _ débité	_@L<
compte _ jour	QE];
compte _ le	iCE;
compte _ notre	_X==
compte _ par	eO>B
compte _ pas	<@j4
compte _ pour	>gC8
compte _ prélèvement	9Ah9
compte _ soldé	YG_3
compte _ syndic	DNd;
compte _ taxe	Z?:W
compte _ à	Y:;X
compte avant	aGAB
compte clôturé	7EXY
compte de	Aa<a
compte de ce	;SMV
compte de cette	CaN<
compte de la	9aKR
compte de taxe	Z?:W
compte des	aEAH
compte du	CJf:
compte du syndic	DNd;
compte débité	jD88
compte est	b7R3
compte est créditeur	i;9F
compte est débiteur	9Ej7
compte est à	iI7A
compte fr	QCc3
compte fr #	QCc3
compte le	jJ6H
compte le #	jJ6H
compte n'est	<@j4
compte n'est pas	<@j4
compte par	aMAF
compte postal le	fM?>
compte rien	LeB8
compte rien pour	>gC8
compte soldé	z>-'
compte à	>?r&
compte à jour	QE];
compte à la	fL<J
compte étant	UY:;
compte étant débité	e?<?
compter	@DLb
compter _ #	RK?Z
compter _ la	9IU]
compter de	9HXZ
compter de la	9IU]
compter du	PI;_
compter du #	RK?Z
compteur	6^LM
compteur :	IH?c
compteur : #	IH?c
compteur _ #	IH?c
comptoir	Q9PN
comptoir #	cL=D
comptoir # ¤	cL=D
comptoir _ ¤	cL=D
comptoir par	UK>[
compté	dN<=
compulsory	9B<h
comunale	OH>b
comune _ famiglia	fC:@
comune _ metà	?Lc=
comune _ treviso	FK;f
comune _ vercelli	EFm0
comune _ vicenza	UIW>
comune copre	;Kh;
comune di	N4QX
comune di treviso	FK;f
comune di vercelli	EFm0
comune di vicenza	UIW>
comuni	GHCa
comunicada	JDg7
comunicazione	;Y>[
comunichi	>E8l
comunidad	KBHa
comunidad :	9Lf@
comunidad : es	>Mj3
comunidad _ #	RL@V
comunidad _ consta	WAT6
comunidad _ de	Db=J
comunidad _ es	>Mj3
comunidad _ propietario	a@:R
comunidad _ regant	GADa
comunidad de	a95]
comunidad de propietario	a@:R
comunidad de regant	GADa
comunidad ya	cHD;
comunque	%1~5
común	L<UM
con	c?OD
con #	l>2G
con # días	EN=c
con # il	dMH=
con # ¤	fI8J
con _ !	=J;f
con _ #	a;IJ
con _ :	2BU]
con _ a	bD<P
con _ al	fI9@
con _ automático	iM7>
con _ bancaria	9Lk6
con _ bollettino	*D]Y
con _ che	aF>U
con _ cupón	?GbH
con _ código	FH4j
con _ de	F9I]
con _ del	TaAC
con _ deposito	gK8H
con _ depósito	dJ@:
con _ devolución	bCA@
con _ di	:gSG
con _ diretto	:LfH
con _ documento	;@aV
con _ domiciliado	;LeD
con _ domiciliazione	/LpD
con _ día	JGb?
con _ días	CK8h
con _ e	BOc=
con _ en	U=IU
con _ entro	:=i8
con _ fattura	a@K9
con _ il	XG[5
con _ ingiuntivo	KLe;
con _ io	=JeA
con _ n	df4*
con _ o	3HhG
con _ pagamento	WHS5
con _ pago	aK:Y
con _ para	D?f9
con _ permanente	cG;@
con _ por	FMc>
con _ próxima	@MbK
con _ que	fBA?
con _ recargo	HK<c
con _ riuscito	kL4D
con _ saldo	qF2A
con _ spese	_>;Q
con _ sul	QHW?
con _ suo	lE4@
con _ terminada	cN;H
con _ ¤	iI4J
con _ è	<HdF
con addebito	KCc4
con addebito diretto	=LcH
con addebito in	iI=5
con addebito sul	QHW?
con assegno	ZJV;
con bancomat	cJAB
con bollettino	5Ii=
con bonifico del	_GP0
con cargo	aHN,
con cargo a	]HQ-
con carta	N:k.
con carta #	^N@H
con carta di	C>d@
con carta o	;KLa
con carta riuscito	kL4D
con cheque	_IS9
con cita	KM>b
con decreto	KLe;
con decreto ingiuntivo	KLe;
con domiciliación	9Lk6
con domiciliación bancaria	9Lk6
con domiciliazione	MJa7
con el código	FI4j
con el depósito	dJ@:
con el que	YHO>
con el saldo	bFAF
con este	19Mc
con este cupón	?GbH
con este documento	<@aT
con f	8BdK
con f #	8BdK
con fecha	]C7N
con fecha #	]C7N
con il	T6TP
con il bollettino	*D]Y
con il deposito	gK8H
con il pagamento	WHS5
con il suo	lE4@
con l'addebito	DIh1
con l'addebito in	>Jk5
con l'app	8CZQ
con l'app io	=JeA
con la	eMD>
con la cuota	MLc3
con la domiciliazione	/LpD
con la fattura	a@K9
con la próxima	@MbK
con la que	aMAC
con le	;?aO
con lectura	CBl5
con lo	RCb6
con los	HL@a
con meno	;?n2
con meno de	DFc?
con nota	Zj+2
con nota di	Bp+:
con pago	aN@@
con questo	Ja;Z
con recibo	<LdD
con recibo domiciliado	<LdD
con reducción	<@Ia
con reducción :	BH>d
con reducción del	IF7j
con satispay	LIb=
con su	m@1X
con su factura	DG@_
con su saldo	kK6E
con tarjeta	QCb7
con tarjeta o	HLv+
con tarjeta por	FMc>
con tarjeta terminada	cN;H
con un	?@aI
con un día	JGb?
concept	6r7.
concepto	:<?l
concepto :	DHAc
concepto de	JJ@_
concerne	H=9g
concert	=B=g
concession	8<:j
concesso	9p%5
condicion	39aR
condition	67]Q
condition de	F?d=
condition général	=B=h
condition of	EIEa
condizioni	M>5g
condizioni economiche	BBIb
condominiale	kI7A
condominiali	T6OP
condominiali #	[KU:
condominiali # :	[KU:
condominiali _ :	[KU:
condominiali _ questo	V@T;
condominiali di	V@T;
condominiali di questo	V@T;
condominio	W5?]
condominio :	ALd<
condominio : it	ALd<
condominio _ it	ALd<
condominio le	<?Bg
condominio non	@Fk7
condominio via	@JJc
condominium	@DDb
condomino	<B8g
condonación	A:l4
condonación de	E=d=
condonada	*s10
condonada por	=e<@
condonado	"~D"
condonado _ cuota	@WS>
condonado el	9l59
condonado la	>^N;
condonado la cuota	@WS>
condonamo	?TX@
condonan	KLa@
condonan los	KLa@
condonato	2x1&
condono	/Yo&
conducteur	@FBd
conductor	Z:TF
conductor _ #	FM:f
conductor _ paga	kC4A
conductor adicional	BE=c
confermata	D0s-
confiance	O=GZ
confianza	CE4d
confirm	>AG_
confirma	C;e=
confirma _ sanción	C;e=
confirma la	C;e=
confirma la sanción	C;e=
confirmée	:7XO
conforme	O)VV
conformément	8HQa
conformément au	;KAd
conguaglio _ suo	RIV>
conguaglio _ trattenuto	^J@H
conguaglio spese	F_X1
congé	=GBc
conoscenza	kU/;
consegna	V>X=
consegnato	?J3l
conseiller	AE8g
consejería	a:P7
consejería _ la	QEZ=
consejería abona	[HP<
conservancy	>FBc
conservancy charg	>FBc
conservare	/[Ca
conservare _ cura	@If9
conservare _ il	E>aB
conservare a	@If9
conservare a cura	@If9
conservare per	::P^
conservare per il	E>aB
conservatory	EG?c
conserve	'+eZ
conserve _ factura	5=P]
conserve _ parte	D5o3
conserve el	>@P]
conserve esta	31bS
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
conservez	:?QX
conservi	X<a7
conservi _ ricevuta	aFP4
conservi la	[CT2
conservi la ricevuta	aFP4
consideri	9[Y@
consideri _ il	GJf9
consideri _ la	?]R:
consideri nulla	?]R:
consideri nulla la	?]R:
consideri nullo	@PZH
consideri nullo il	GJf9
considérer	J^@W
consignation	bBI8
consommation	IHBa
consommation _ m	DHAa
consommation hors	:?aM
consorcio	<>Af
consorcio _ compensación	=ITT
consorcio de	=GTV
consorcio de compensación	=ITT
consorzio	CE=b
consorzio _ bonifica	CE=b
consorzio di	CE=b
consorzio di bonifica	CE=b
consta	68gO
consta como	S?a,
consta que	EHbA
constat	2]^5
constat d'infraction	;]_2
constituye	Fj76
consult	O;[G
consulta	TXV'
consulta _ el	PKa<
consultar	YG@W
consultation	M5XR
consultation _ #	>C5j
consulte	<DKa
consumati	=DXW
consumatore	IJaD
consumer	<BGb
consumi	H7WR
consumi stimati	9:i:
consumida	GAaM
consumido	<>XY
consumo	KCFc
consumo #	DJIa
consumo :	PC^6
consumo : la	YIN@
consumo _ #	?KLd
consumo _ :	H@aI
consumo _ de	GO<c
consumo _ ¤	68q4
consumo de	Z<7b
consumo medio	BD>d
consumption	:GCh
contabile	bA9Q
contabilidad	Bl28
contabilità	=n/3
contable	6o;2
contact	;DXW
contactles	n0V"
contactles _ #	f@<=
contactles _ accept	ZDV8
contactles payment	f7Q+
contactles payment accept	ZDV8
contactpersoon	>>?c
contactpersoon is	>>?c
contado	^?[)
contado _ en	aJ>D
contado cobrado	aJ>D
contado cobrado en	aJ>D
contador	:a2c
container	D?<f
contant	t,g"
contant :	fD;=
contant : #	fD;=
contant _ #	jC98
contant _ bedankt	pM,D
contant _ de	9LgB
contant _ overmaken	=KRV
contant betalen	=Eu+
contant of	+?kB
contant ontvangen	yC.(
contant voldaan	|J+6
contanti	j,W2
contanti :	aKB@
contanti : #	aKB@
contanti _ #	eHF;
contanti _ bonifico	@I_G
contanti _ carta	KGe8
contanti _ motta	YIQ>
contanti con	ANc?
contanti g	YIQ>
contanti g motta	YIQ>
contanti grazie	bMA<
contanti o	8CbO
contanti o bonifico	@I_G
contatore	<@7n
contatore _ #	FHFa
conteggio	?B;h
content	=DGd
contestation	6Qm/
contestation _ acceptée	G_<F
contestation est	BYY:
contestation est acceptée	G_<F
contestato	9Gi9
contester	FB;d
contestuale	aJ?B
contestuale _ contanti	aJ?B
contestuale in	aJ?B
contestuale in contanti	aJ?B
conti	<U9Z
continu	Fa;O
continue _ pay	DLc@
continue to	DLc@
continue to pay	DLc@
continuou	bCCA
conto	]TS5
conto :	T;EV
conto : la	:KfG
conto : non	,=[a
conto _ #	lBC@
conto _ :	^K7V
conto _ a	J@Ia
conto _ addebito	=?e?
conto _ al	ME?^
conto _ ancora	CEb:
conto _ condominio	;JTU
conto _ dalla	;Lg=
conto _ deve	BNaH
conto _ il	SE5a
conto _ la	7Bs/
conto _ non	89aW
conto _ previsto	aHD@
conto _ questa	Ba9a
conto _ scadenza	dL@>
conto _ è	AMfE
conto che	VC^8
conto collegato	cIB=
conto come	gI:<
conto corrente	RG_*
conto corrente il	fLE@
conto corrente non	=LfH
conto del	(BMf
conto del condominio	;JTU
conto della	@>Ea
conto dello	bI>B
conto di	@PNV
conto e	7JcK
conto estinto	<?g?
conto estinto addebito	=?e?
conto iban	BIb@
conto il	jGJ1
conto il #	pI:4
conto it	YF]4
conto it #	YF]4
conto la	:NcR
conto non	:Cr,
conto non deve	BNaH
conto non è	AMfE
conto per	@IP[
conto risparmia	CJh5
conto si	ICg;
conto solo	Ff>7
conto va	>Ie?
conto è	XUM4
conto è a	P@WA
conto è previsto	aHD@
contra	h1P6
contra _ :	HBa?
contra la	D@XS
contra reembolso	P=^9
contra reembolso :	HBa?
contract	E1Kf
contract :	IHaD
contract _ #	==aM
contract _ betaalt	[DR4
contract _ ¤	JGaD
contract bestuurder	[DR4
contract bestuurder betaalt	[DR4
contract cancell	J@j6
contract cancell #	J@j6
contractor	=G>f
contractual	HGh8
contraente	<?@f
contrario	k>-P
contrassegno	W4d/
contrassegno :	H=f8
contrassegno _ dal	g?4@
contrat	Jf=N
contrat #	@DDb
contrat # #	@DDb
contrat _ #	_7.S
contrat _ du	RG[=
contrat _ le	G?WR
contrat _ n	Y?DM
contrat _ résilié	D?[O
contrat de	7FOg
contrat prévoyance	RG[=
contrat prévoyance du	RG[=
contrat résilié	HdK7
contrat sera résilié	D@YP
contrato	86Bn
contrato #	AHDa
contrato _ #	LF=^
contrato de	ED=c
contrato se	IH?b
contratto :	ACAb
contratto _ #	[95Q
contratto _ attivato	Fa?B
contratto mai	Fa?B
contratto mai attivato	Fa?B
contravention	<Z@W
contravention est	Cj>.
contre	QWN@
contre #	cFB?
contre _ #	ZC_<
contre _ :	W:T9
contre _ le	<e?<
contre passée	<e?<
contre passée le	<e?<
contre remboursement	U8Z4
contre remboursement :	W:T9
contribucion	[KS7
contribuente	:;Y_
contribuente :	CFDa
contributi	9A:j
contributie	]EX9
contributie #	B9SZ
contributie # geïncasseerd	XMV@
contributie _ #	=]T>
contributie _ dit	V[?>
contributie _ geïncasseerd	XMV@
contributie _ we	UHa7
contributie _ ¤	4AcL
contributie bieden	[IR>
contributie bieden we	[IR>
contributie van	PY4Y
contributie van dit	V[?>
contribution	Q36f
contributo	93_Y
contributo _ #	HGAa
contribuyente	97[U
contribuyente :	CE>c
contro	IGAa
controle	41YW
controllo	R97Y
controparte	k2G1
contrôle	@=Fl
contrôle de	@K^Q
convenience	FKc?
conveniencia	<KRZ
convenio	=MXQ
convenu	YD9U
convenu au	ZF@R
convenzionato	eD=?
convenzione	X8c.
convenzione _ salda	aKCB
convenzione diretta	fD<<
convenzione diretta salda	aKCB
cool _ period	FYW<
cool off	FYW<
cool off period	FYW<
coolabah	CA?c
cooperativa	AAAc
coopérative	HGAb
coordinate	?>Ta
coordonné	89_P
coordonné _ ont	ECb>
coordonné bancair	=;S[
coordonné bancair ont	ECb>
cop	KC]=
cop #	KC]=
cop # #	FCa=
cop _ #	FCa=
copago	J2w*
copago _ #	L;e4
copago a	CI>c
copago del	>@k3
copago ¤	RA_9
copago ¤ #	RA_9
copay	?8k7
copay _ zero	49kC
copay ¤	49kC
copay ¤ zero	49kC
coperta	l8H)
coperta _ sua	QJS=
coperta dal	nC28
coperta dalla	LD]7
coperta dalla sua	QJS=
coperto	[5X)
coperto _ dal	dE9E
coperto interamente	dE9E
coperto interamente dal	dE9E
copi	68]W
copi of	GLaA
copia	0]d6
copia _ archivio	Gi5>
copia _ archivo	Ja;B
copia _ cortesia	F9UT
copia _ el	>PZ/
copia _ factura	H=d?
copia _ fattura	CNd1
copia _ il	2T].
copia _ la	3ZAa
copia _ per	Xa@?
copia _ ricevuta	CH?d
copia _ su	Ja<G
copia cliente	@+x'
copia conforme	E<G^
copia de	E8p1
copia de factura	H=d?
copia de la	GCb?
copia del	69l8
copia della	>OK[
copia della fattura	DQ]5
copia della ricevuta	CH?d
copia di	F7YR
copia di cortesia	F9UT
copia di fattura	KHa@
copia fattura	FCaA
copia informativa	bZ>4
copia para	7kF-
copia para archivo	Ja;B
copia para el	>PZ/
copia para su	Ja<G
copia per	,qE5
copia per archivio	Gi5>
copia per il	2T].
copia per la	BA=d
copie	7od"
copie _ au	@aI>
copie _ cette	?Be@
copie _ information	UX?B
copie _ la	@DIa
copie _ notre	E=h7
copie _ vos	@^R@
copie _ à	IKa<
copie de	40kM
copie de cette	?Be@
copie de la	@DIa
copie de notre	E=h7
copie envoyée	IKa<
copie envoyée à	IKa<
copie pour	Ng-;
copie pour information	UX?B
copie pour vos	Ea=A
copre	a6[/
copre _ #	:Kj7
copre _ la	cL>G
copre _ una	CLaB
copre i	GMaA
copre il	9Gi:
copre il #	CLa?
copre l'intero	iE8>
copre questa	ECa<
copre solo	5K^Y
copre solo una	CLaB
copropriétair	FI=d
copropriétaire	PD@[
copropriétaire :	BEFa
copropriété	9?;m
copy	;qN.
copy _ a	CbBJ
copy _ as	EFk4
copy _ for	W^<=
copy _ not	@g?:
copy _ original	KH^?
copy _ payment	FJbC
copy _ your	2aX<
copy bill	GLc=
copy bill as	GLc=
copy for	<aDA
copy for your	<aDA
copy invoice	D6UQ
copy invoice as	IGc=
copy invoice original	KH^?
copy invoice payment	FJbC
copy not	<g=<
copy not a	CbBJ
copy not for	BbB=
copy of	74v/
cordiali	>AFd
cordiali saluti	@CGb
cork	BAAb
corn	;JKg
corner	>AEf
corona	6>=l
corp	EEFa
corporation	AFDe
corre	'VfJ
corre _ cuenta	9Lh>
corre _ su	0Eq?
corre de	0Er=
corre de su	1FoA
corre por	:LbN
corre por cuenta	<MdB
correct	:Pe,
correct _ please	LWR@
correct bill	HaL>
correct invoice	=He1
correctie	8?n5
correction	BH>a
corrente	RG_*
corrente _ #	iK?A
corrente _ è	=LfH
corrente il	fLE@
corrente il #	fLE@
corrente non	=LfH
corrente non è	=LfH
correo	:9Sa
corresponde	-aQS
corresponde _ #	DGaJ
corretto	=Gf3
corriente	a7KD
corriente _ adeudo	M>[8
corriente el	aOBI
corriere	a6_-
corrispettivo	VD_1
corrispondere	FI@a
corrisposto	SB?Z
corsa	aDK?
corso	_O'Q
corso _ nuoto	Ud?8
corso di	[^6C
corso di nuoto	Ud?8
corte	G=RW
corte _ partir	ELFa
corte _ suministro	HHbB
corte a	ELFa
corte a partir	ELFa
corte de suministro	HHbB
cortesia	F9TU
cortesia _ #	LD?a
cortesia _ di	J>d>
cortesia _ fattura	HFbB
cortesia della	HFbB
cortesia della fattura	HFbB
cortesia priva	J>d>
cortesia priva di	J>d>
cortile	DCBa
cosa	8=Fh
cost	L+M]
cost _ #	I?TQ
cost _ be	d=C=
cost _ the	XM>V
cost _ ¤	aE8I
cost of	[@UB
cost of this	VKW>
cost ¤	-@VX
cost ¤ #	-@VX
costa	RG<a
coste	^UL1
coste _ la	eD<:
coste _ servicio	5]Y?
coste de	?_AQ
coste del	5]Y?
coste del servicio	5]Y?
costituisce	Io2A
costituisce _ di	Je<F
costituisce fattura	Lh9E
costituisce richiesta	Je<F
costituisce richiesta di	Je<F
costo	iDV1
costo _ gestione	J?cA
costo _ il	e7A>
costo di	J?cA
costo di gestione	J?cA
costo per	aS=<
costo per il	e7A>
costume	C@=h
così	Na5H
cotisation	HaCM
cotisation #	R-RS
cotisation # encaissée	VFe5
cotisation # ¤	ZD^;
cotisation _ #	A;Jd
cotisation _ :	@F8k
cotisation _ des	BF=c
cotisation _ encaissée	VFe5
cotisation _ plus	:Y^>
cotisation _ prélevée	dHA?
cotisation _ sur	cH<C
cotisation _ un	@_=Y
cotisation _ ¤	ZD^;
cotisation _ à	fDC6
cotisation annuelle	->Ri
cotisation annuelle :	CI@d
cotisation du	aGCJ
cotisation est	ZIY;
cotisation est prélevée	bKCD
cotisation impayée	JCb?
cotisation n'est	:Y^>
cotisation n'est plus	:Y^>
cotisation précomptée	cH<C
cotisation précomptée sur	cH<C
cottag	DHGa
cottage	>=<l
coucou	D@Ba
cough	BFCa
cough up	BFCa
coulance	:q-6
coulance _ in	Db?C
coulance niet	Db?C
coulance niet in	Db?C
could	/EpH
could _ be	<Hf<
could _ charge	HLb>
could _ drop	GLc<
could _ take	=NeI
could _ transfer	IIaB
could not	0Fu4
could not be	<Hg<
could not charge	HLb>
could not take	=NeI
could you drop	GLc<
could you transfer	IIaB
couldn't	8CSY
couldn't _ the	@Ld>
couldn't _ your	GJBb
couldn't charge	=HSS
couldn't charge the	@Ld>
couleur	[@OC
council _ #	7a8G
council _ :	@^9S
council _ bill	<Dd@
council _ the	]I<O
council _ this	_M?N
council meet	VKW>
council on	?eE<
council on #	?eE<
council pays	[J_/
council tax	<DWS
council tax #	D?=i
council tax :	@^9S
council tax bill	<Dd@
count	<Z:c
counter	aDU<
counter #	bLA?
counter _ #	jI7A
counter _ fri	AKf9
county	W2@^
county _ service	aFW4
county council	Z>@R
county music	aFW4
county music service	aFW4
county tax	GGDa
county treasurer	BB=f
coupe	aBQ<
coupe la	:HaJ
coupon	<B=j
coupon à	>JF_
coupure	AG=f
cour :	ALEa
cour _ #	=F?h
cour _ :	?=g<
cour _ de	e@5B
cour _ la	>@d?
cour _ à	@Jh7
cour annulé	K>k8
cour d'année	<<[L
cour d'année :	?=g<
cour de	HGCa
courant	G3Ag
courant #	DICa
couronne	>B?f
courrier	2NQ[
course	5Q@f
course _ week	INa?
course _ ¤	FG>b
course after	INa?
course after week	INa?
course fee	EG=a
court _ #	5fBD
court at	@HD_
court book	B<bD
court may	=LXQ
court on	7fL@
court on #	8fM>
courtesy	AhE6
couvert	Y7LM
couvert _ totalité	eB;A
couvert _ votre	cFI7
couvert la	i@7<
couvert la totalité	aFAF
couvert que	:Gi:
couverte	f=;<
couverture	=C=f
couvre	k.T%
couvre _ ce	@Hb@
couvre _ la	[DO;
couvre _ totalité	i:=H
couvre cette	gG9C
couvre la	i:=H
couvre la totalité	i:=H
couvrent	f;U,
cover	d6JI
cover _ #	FLgC
cover _ service	FLa>
cover _ the	eE<T
cover _ whole	lF84
cover _ your	]@Z.
cover by	k=J<
cover by the	fE=R
cover by your	_@Z*
cover for	DKGa
cover has	GMaA
cover is	AHCa
cover the whole	lF84
cover this	l;E;
cover this service	FLa>
cover ¤	AMj6
cover ¤ #	AMj6
coverage	@HRX
coût	@?J]
coûte	BICa
coûte #	BICa
coûte # ¤	BICa
coûte _ ¤	BICa
cpam	bBJ8
cpam _ rhône	bBJ8
cpam du	bBJ8
cpam du rhône	bBJ8
cpas	d'Y&
cpas de	iB99
cpas n'intervient	ABc;
cpas prend	fF@;
cr	.=bT
cream	DDCb
credit #	AP<Z
credit :	BeP9
credit : ¤	%kGI
credit ?	LJk4
credit _ #	F,gF
credit _ :	DEdD
credit _ account	^U>;
credit _ and	KLe;
credit _ cn	?X]6
credit _ for	IL_0
credit _ full	9q0;
credit _ statement	G8@c
credit _ you	[HZ<
credit _ your	Q;j%
credit _ zero	Q%b?
credit _ ¤	:gKG
credit appli	DEdD
credit appli :	DEdD
credit balance	aBQ?
credit by	PW;U
credit by ¤	VY?>
credit card	L/H^
credit card statement	G8@c
credit in	9m8:
credit in full	9q0;
credit limit	@;:i
credit memo	5o;,
credit note	;wE"
credit note cn	?X]6
credit note for	Kb?A
credit of	==u0
credit of ¤	==u0
credit on	d6J1
credit on your	[?S5
credit request	L>b=
credit since	JJc=
credit so	b=BJ
credit this	CaAE
credit to	<El;
credit to your	;Ep/
credit union	?:=f
credit you	aE:X
credit ¤	N"g(
credit ¤ #	O@]+
credit ¤ zero	Q%b?
creditcard	e,p"
creditcard #	a>[2
creditcard # belast	fC5=
creditcard # geweigerd	@F_B
creditcard _ #	FJi1
creditcard _ belast	kA/;
creditcard _ geweigerd	;Be?
creditcard _ op	]EQ=
creditcard _ verlopen	9EdA
creditcard die	XCP?
creditcard eindigend	aER=
creditcard eindigend op	aER=
creditcard is	MAc1
creditcard is verlopen	;IgB
creditcard op	bMAC
crediter	9hi#
crediter van	<iS,
creditfactuur	+{/%
crediti	2.hA
creditnota	&ua&
creditnota #	5ZUB
creditnota # #	<o(4
creditnota _ #	5hT6
creditnota _ factuur	Hf>8
creditnota _ het	FaBB
creditnota _ ¤	ICc>
creditnota bij	Hf>8
creditnota bij factuur	Hf>8
creditnota voor	FaBB
creditnota voor het	FaBB
creditnota's	/3u5
credito	Pj^"
credito #	U>Y?
credito :	&"jE
credito : #	5/aF
credito _ #	+^a2
credito _ a	@Am3
credito _ al	D>Pa
credito _ bolletta	a?AB
credito _ esaurito	:=bC
credito _ il	>fO8
credito _ insufficiente	9:j=
credito _ o	@MaH
credito _ restano	G=aE
credito _ storno	Nb@K
credito _ zero	=/l?
credito _ ¤	cQE;
credito _ è	8[YD
credito a	Mb=J
credito a storno	Nb@K
credito copre	dK=M
credito dell'app	aDK?
credito della	i;;=
credito della bolletta	a?AB
credito di	aRJ8
credito di ¤	fS>;
credito n	EEaF
credito n #	EEaF
credito non	MJ[9
credito parziale	G>dB
credito per	DK^8
credito prepagato	U:a?
credito prepagato esaurito	:=bC
credito residuo	Z<a9
credito restano	?EeA
credito stralciato	1r,2
creditor	ZC8R
creditore	1KVW
creditore :	=;TV
creditore : comune	BEaC
creditore _ comune	BEaC
creek	@=Df
crete	@@=g
cristalli	]<W1
cristalli :	]<W1
croisé	D6L[
croisé _ ce	HDq+
croisé avec	F@XN
croisé avec ce	HDq+
cros	@@Dg
cross	=CEa
crou	E9g<
crown	4N3r
crown _ #	@FLd
crèche	c.GJ
crèche les	8C?i
crèche sont	VG[;
créance	/|:+
créance _ le	Ne=:
créance abandonnée	>e@=
créance est	@_IE
créancier	Y>BU
créancier :	AFCa
créancier hypothécaire	aGN0
crédit	9ba>
crédit #	Bf;@
crédit de	cC?>
crédit partielle	D:i:
créditeur	RY==
créditeur de	d=DB
crédito	IdM9
crédito #	<[=P
crédito # #	<[=P
crédito _ #	^[,F
crédito _ :	jCC-
crédito _ aplicada	I?bE
crédito _ el	>e>F
crédito _ su	59s0
crédito aplicada	E8n:
crédito parcial	I?bE
crédito parcial aplicada	I?bE
crédito por	:ZV?
crédito por el	>e>F
créditée	4i8<
cse	fGH1
ct	SD>^
cta	[=4W
cta _ #	jG6<
cualquier	17Rc
cualquier duda	EC?a
cualquier oficina	JMb?
cualquier oficina de	JNaA
cualquier oxxo	JK@a
cuando	#6pM
cuando _ la	MHa<
cuando presente	:KeD
cuando pueda	KFb8
cuanto	ADh6
cuanto recibamo	CHc;
cuatro	FH9c
cuatro años	GI:a
cubierta	B?f;
cubierta _ la	;@e=
cubierta por	;@e=
cubierta por la	;@e=
cubierto	a:M?
cubierto _ la	WBT<
cubierto _ su	YIN@
cubierto todo	YIN@
cubierto todo su	YIN@
cubre	_.]8
cubre #	4Dm8
cubre # ¤	4Dm8
cubre _ #	9K^P
cubre _ el	dM@?
cubre _ factura	eJ:K
cubre _ total	f9O7
cubre _ una	EGaC
cubre _ ¤	4Dm8
cubre el	k7K3
cubre el #	>NaE
cubre el importe	eH9J
cubre el total	f9O7
cubre esta	a=K9
cubre este	^>J0
cubre este importe	CIaC
cubre hasta	VNa?
cubre la	:A]Q
cubre la factura	bN=L
cubre su	HG9^
cubren	EKi7
cubrir	@BcB
cubrió	_:U5
cuenta	_@SC
cuenta #	I@[J
cuenta # #	<C;o
cuenta # :	VMP@
cuenta # resta	YKS1
cuenta # ¤	3Fl8
cuenta :	P9VL
cuenta : #	[H2X
cuenta _ #	Y@FP
cuenta _ a	tB:+
cuenta _ abonado	DLe>
cuenta _ aviso	>Dp6
cuenta _ con	>AcM
cuenta _ corriente	M>[8
cuenta _ en	aKK=
cuenta _ factura	GaH?
cuenta _ no	ATd&
cuenta _ partir	aO@J
cuenta _ resta	YKS1
cuenta _ su	><j4
cuenta _ un	KLa<
cuenta _ usted	FNa>
cuenta _ ¤	3Fl8
cuenta a	aO@J
cuenta a partir	aO@J
cuenta al	O>Z4
cuenta al corriente	M>[8
cuenta bancaria	aN?E
cuenta cancelada	;3Pa
cuenta cancelada no	L?h9
cuenta corriente	XN?U
cuenta corriente el	aOBI
cuenta de	A8Q_
cuenta de la	7DaT
cuenta del	SBd5
cuenta esta	IY=]
cuenta este	<Dp6
cuenta este aviso	>Dp6
cuenta habitual	cIC=
cuenta la	aDK>
cuenta que	SI=W
cuenta se	SMT@
cuenta tiene un	KLa<
cuenta y	QE>^
cuenta ya	A]U3
cuenta ya abonado	DLe>
cuenta ya no	I^I:
cuenta ¤	2EXO
cuenta ¤ #	2EXO
cuesta	8@5n
cuesta #	>B:g
cuesta # ¤	>B:g
cuesta _ ¤	>B:g
cui _ in	YIQ>
cui sopra	YIQ>
cui sopra in	YIQ>
cuota #	P/KV
cuota # #	dCW,
cuota # de	T<RK
cuota :	/T0k
cuota : #	/76p
cuota _ #	dAAK
cuota _ abonada	RAX9
cuota _ ahorro	BFAa
cuota _ al	^[78
cuota _ de	T0g2
cuota _ diciembre	DGbC
cuota _ el	=L[T
cuota _ en	cBA<
cuota _ este	aPO0
cuota _ la	TD_:
cuota _ no	1Dq;
cuota _ pagar	aC=S
cuota _ se	Za;A
cuota _ socio	aX?8
cuota _ ¤	a>IE
cuota a	FFaG
cuota de	a=DS
cuota de ahorro	BFAa
cuota de diciembre	DGbC
cuota de este	aPO0
cuota de socio	eCB;
cuota del	VD?[
cuota domiciliada	HKb@
cuota en	6Gl7
cuota están	a>R2
cuota están abonada	RAX9
cuota fija	T?QM
cuota fija de	cM>E
cuota fija no	3Gm=
cuota pagada	NL^<
cuota pagada #	NL^<
cuota pendiente	E:K^
cuota por	YCP6
cuota por pagar	dDC:
cuota resultante	U?Z4
cuota resultante de	U?Z4
cuota se	dL=@
cuota zero	Ef17
cups	AEAb
cups _ #	AEAb
cups es	AEAb
cups es #	AEAb
cupón	Q4SW
cura	W5VG
current	C:Ie
current _ :	;L^J
current account	bJF<
current charg	2E[X
currently	9E]Z
currently _ by	<FgA
currently pay	<FgA
currently pay by	<FgA
curso _ paga	IG]9
curso de	DQ@a
curso lo	IG]9
curso lo paga	IG]9
cursu	W;RG
custom	7O4h
customer #	?=Ej
customer # #	BDKd
customer :	A?ZQ
customer _ #	Ae7J
customer _ :	AIBd
customer _ be	>MaE
customer _ direct	;HQY
customer on	9Em3
customer will	>MaE
customer will be	>MaE
cut	U?FW
cut _ remov	GAFb
cut and	X@BT
cut and remov	GAFb
cut off	DJAf
cv ketel	bKG?
cvf	DCJa
cycl	@BT[
cylinder	=@?e
cylindre	@=?e
código	3=UX
código #	?FaC
código _ barra	@FMY
código de	@FLZ
código de barra	@FMY
cómo	?EDe
d	XJ/[
d #	@^:R
d # #	Ff=<
d _ #	A_:O
d d	Wa;=
d d #	Da;I
d ª	CDIa
d'abord	6HOa
d'abord le	ANcF
d'achat	[2a;
d'achat déduit	LNZ;
d'acompte	?B?b
d'acqua	bE>D
d'affitto	WHQ;
d'affitto _ versato	WHQ;
d'affitto già	WHQ;
d'affitto già versato	WHQ;
d'aide	@IYQ
d'allocation	=DMa
d'annulation	=6u/
d'annulation :	HCbC
d'annulation : #	HCbC
d'annulation _ #	HCbC
d'année	8;ZO
d'année :	?=g<
d'approvisionner	hE:=
d'approvisionner _ compte	hE:=
d'approvisionner votre	hE:=
d'approvisionner votre compte	hE:=
d'aprè	B6aP
d'assurance	>F:e
d'auteur	XI[:
d'autore	ZCa9
d'avance	aJBL
d'avance _ de	aLHB
d'avance lors	aLHB
d'avance lors de	aLHB
d'avoir	5iJ%
d'avril	aHE<
d'eau	Ca=Q
d'envoi	=EDg
d'envoi _ #	ALKa
d'escompte	@@I^
d'escompte _ paiement	JE:c
d'escompte pour	HE9d
d'escompte pour paiement	JE:c
d'essai	@jJ1
d'habitation	DEAd
d'habitude	lD8C
d'hiver	?B>h
d'honneur	;l64
d'ici	1F.x
d'ici _ #	0F/x
d'ici au	8K8l
d'ici au #	8K8l
d'ici le	;F;l
d'ici le #	;F;k
d'imposition	44l7
d'imposta	Q;d5
d'impôt	G];U
d'information	XZ?A
d'infraction	;]_2
d'inscription	cQP+
d'octobre	J:YN
d'octobre :	UGV2
d'office	h@H4
d'office _ le	IGaA
d'orthodontie	BX@Y
d'ouverture	0/oG
d'ufficio	:m<3
d'un	+MYX
d'un _ sans	HFc=
d'un _ total	>cDE
d'un _ à	FA6k
d'un avoir	=Nb5
d'un dégrèvement	@aGI
d'un dégrèvement total	@aGI
d'une	:TYK
d'une _ de	C_P;
d'échantillon	3>9k
d'échéance :	@Li9
d'échéance _ #	XA>K
d'œuvre	GB>f
da :	cI@?
da _ !	aF?E
da _ #	99Dh
da _ :	U>a0
da _ a	56cI
da _ al	Z@Q1
da _ alla	9Ck0
da _ allo	@Mc?
da _ con	9FCe
da _ entro	;ETX
da _ erste	WA]7
da _ firmato	QHZ>
da _ il	f:7C
da _ in	*Uk8
da _ la	:7aV
da _ non	E_;Q
da _ per	><_O
da _ su	V6PL
da _ uns	hG8B
da _ zero	|E&0
da _ ¤	fCI<
da approvare	;dP8
da approvare in	G]O=
da compilare	?HfA
da compilare e	@JcC
da conservare	6cQ6
da conservare a	@If9
da conservare per	E>aB
da danke	aF?E
da danke !	aF?E
da der	HGa@
da die	WA]7
da die erste	WA]7
da gennaio	>BcC
da incassare	EI]?
da incassare alla	EI]?
da inviare	ZNQ@
da lei	a@W2
da ottobre	9Jh>
da pagare #	4>Ja
da pagare :	.Bw/
da pagare al	aDD:
da pagare entro	EGCa
da pagare in	7Jj;
da pagare zero	vF+4
da pagare ¤	gB?H
da parte	jC7G
da paypal	bI?@
da presentare	DDl3
da restituire	EJaD
da restituire firmato	EJaD
da saldare	C=g=
da sie	hG8B
da sie uns	hG8B
da sola	g99?
da solo	jG5J
da solo il	aM?K
da un	;ISX
da versare :	cFI&
da versare a	8CiC
da versare con	?FJ]
da versare entro	@JJ]
da versare in	=Kh6
da versare su	?<k4
da versare ¤	VFY0
da ¤	DIAa
da ¤ #	DIAa
daan	X?>[
daar	>BAf
daarna	7;X[
daarna _ bij	BMaC
daarna _ het	DJ;b
daarna _ uw	:KYS
daarna _ wij	=FZK
daarna gaat	KK=^
daarom	0<Za
daarom _ u	;ASY
daarom niet	<Ef:
daarom ontvangt	;Cj8
daarom ontvangt u	;Cj8
daarvan	><2p
daarvoor	>;WT
daarvoor een	C=]L
dabei	JJ?a
dach	ABAd
dachdeckerei	WHT@
dachdeckerei wessl	WHT@
dad	BJg:
dada	Dj;5
dada _ baja	Dj;5
dada de	Dj;5
dada de baja	Dj;5
dado	9[W7
dado _ baja	;]P>
dado de	;aR;
dado de baja	;]P>
dafür	H>*n
dag	L=IZ
dag nadat	IM?a
dag van	YIY=
dagen	DCIb
dagen :	INAa
dagen _ de	=IZL
dagen na de	IKe:
daghospitaal	?FIf
daghospitaal #	?FIf
dagli	f>:=
dagopvang	BHaJ
dagteken	:B=p
dagteken :	=LAl
dagteken : #	=LAl
dagteken _ #	<LAl
dagvaarden	IM@a
daher	:Mp%
daher _ sie	?GaB
daher an	?GaB
daher an sie	?GaB
daher direkt	;Ff<
dahin _ sie	LMk4
dai	h=2P
dai _ sociali	bEB=
dai servizi	bEB=
dai servizi sociali	bEB=
daily	OB3b
dak	@@S[
dal	dJD@
dal #	)B5~
dal # #	EL@c
dal # gennaio	AKAd
dal _ #	BK=g
dal _ :	&FpQ
dal _ al	:H[U
dal _ cauzionale	n?-=
dal _ che	eB;E
dal _ come	cJ<B
dal _ conto	lBF5
dal _ credito	O9Y=
dal _ da	]X;=
dal _ datore	aJAG
dal _ dei	fHQ5
dal _ della	TE3a
dal _ di	iMF6
dal _ gennaio	AKAd
dal _ prepagato	aG?E
dal _ spese	fK8@
dal borsellino	fD@8
dal cliente	UFg:
dal comune	Jd67
dal conto	Z>_0
dal conto come	cJ<B
dal contributo	aAa8
dal corriere	l=.=
dal credito	iB8;
dal credito prepagato	aG?E
dal datore	fI<=
dal datore di	fI<=
dal deposito	n?-=
dal deposito cauzionale	n?-=
dal giudice	B[T;
dal giudice di	B[T9
dal mese	2?cY
dal portale	ELaE
dal prossimo	5Kk;
dal ricevimento della	IL8e
dal suo	Z<R9
dal suo conto	jG7B
dal suo credito	L<[=
dal suo datore	aJAG
dal tabaccaio	@N[L
dal tesoriere	Ta/>
dal tuo	aGBB
dale	?ACf
dalen	]<<U
dall'addebito	8Gl0
dall'app	IDAa
dall'area	BIbA
dall'assicurazione	b@L6
dall'assicurazione _ controparte	dB@:
dall'azienda	Y>^2
dall'ente	H^<G
dall'inquilino	?Cg8
dall'ufficio	9fS6
dalla	dOO1
dalla _ #	9k?:
dalla _ :	DaR=
dalla _ bolletta	:GTW
dalla _ carta	XJX9
dalla _ del	bILH
dalla _ fattura	3?m=
dalla _ il	@NAb
dalla _ n	<nA0
dalla _ pensione	aJAE
dalla _ per	cK=A
dalla _ polizza	QJS=
dalla _ rata	BMg9
dalla _ registrata	^F@G
dalla banca	<ANb
dalla bolletta	<aT6
dalla bolletta n	?eE:
dalla caparra	a>CE
dalla carta	u@01
dalla carta di	aI<J
dalla carta registrata	^F@G
dalla cauzione	hC8@
dalla compagnia	QKV:
dalla data	EMBb
dalla fattura	Bm?2
dalla fattura #	DcC<
dalla fattura n	FgE8
dalla n	@bH?
dalla n #	@bH?
dalla pensione	d<J7
dalla polizza	aDV6
dalla prossima	,DkJ
dalla prossima bolletta	:GTW
dalla prossima fattura	;IgD
dalla prossima rata	DMf:
dalla rata	BLaA
dalla scadenza	@FOV
dalla sua pensione	aJAE
dalla sua polizza	QJS=
dalla tua	XJX9
dalla tua carta	XJX9
dalle	@I>f
dallo	]jG%
dallo _ da	8WaA
dallo stipendio	f9N7
dallo studio	Fn:.
damage	8FXX
damit	S_G?
damit abgeschlossen	Z8]9
damit ist	WEU=
damo	:Jl*
dan	*4Op
dan _ #	=IFc
dan _ de	:CCd
dan _ een	HL=c
dan _ het	:IVR
dan _ ik	CF@b
dan _ u	B6[S
dan _ uw	DG9g
dan _ wij	D?RZ
dan _ zelf	BH<e
dan bent	KN>b
dan bent u	KN>b
dan blijft	@Hf=
dan een	>LI]
dan hoeft	AIg<
dan hoeft u	AIk3
dan in	GMaA
dan is	@Mi=
dan komt	II<b
dan kunt	F8ZS
dan kunt u	F8ZS
dan niet	AF=c
dan schrijven	HM_<
dan schrijven wij	IN]<
dan voor	ZGR?
dan wordt	<JDa
danach	M89i
danach buchen	<Ld@
danach buchen wir	<Ld@
daniel	>CBh
dank	X;PK
dank !	<F7m
dank :	1Lm9
dank : #	1Lm9
dank _ #	,LiN
dank _ ihren	CG8f
dank für	>EN^
dank für ihren	CG8f
dank je	YN:P
dank je wel	YN:P
dank ontvangen	lI=3
danke	S=;Y
danke !	nCD/
danke ! dachdeckerei	WHT@
danke _ dachdeckerei	WHT@
danke für	NI@Y
danken	4;o<
danken _ die	BCb=
danken _ ihnen	@JbA
danken für	>@]M
danken für die	BCb=
danken wir	?Dn2
danken wir ihnen	@JbA
dankend	O=k:
dankend _ #	uK;)
dankend _ :	0LYh
dankend _ am	BIk(
dankend _ bar	fIL/
dankend erhalten	L>k?
dankend erhalten #	uK;)
dankend erhalten :	0LYh
dankend erhalten am	BIk(
dankend in	YJP>
dankend in bar	YJP>
dann	?/Z[
dann _ sie	PGj8
dann _ wir	@DfE
dann versäumen	EKaD
dann versäumen sie	EKaD
danno	a>3Y
dans _ #	@UAa
dans _ cahier	@HPX
dans _ mensualité	aNN:
dans _ mois	LHf;
dans _ à	[B_5
dans l'attente	@M[N
dans le	;AO[
dans le cahier	@HPX
dans le mois	LHf;
dans les	>XFW
dans les #	@UAa
dans les délai	GYT6
dans un	LL=a
dans un délai	MM@^
dans vos	]MN>
dar	7BeG
dar _ baja	;B]N
dar de	;B]N
dar de baja	;B]N
dare	GE=e
darf _ mit	HNaA
darf nicht	HNaA
darf nicht mit	HNaA
dará	GFd=
dará _ a	HFd:
dará lugar	HFd:
dará lugar a	HFd:
das _ #	<>8m
das _ at	CHi7
das _ bei	4Dp-
das _ bis	BK2n
das _ damit	=De=
das _ die	<GYU
das _ entfällt	Bg=7
das _ für	N]7M
das _ geht	dJE<
das _ haben	e=C;
das _ hat	>De:
das _ ist	Ua+I
das _ jahr	7D^K
das _ lastschriftverfahren	DGa>
das _ mit	FOf;
das _ nicht	?K;g
das _ rechnet	gHA9
das _ von	KW?]
das _ wird	IZZ6
das _ wurde	SbN-
das _ zahlt	QK[8
das _ übernimmt	VI^<
das _ überweist	aLR7
das bequeme	DGa>
das bequeme lastschriftverfahren	DGa>
das essensgeld	eGE=
das finanzamt	]TH;
das geld	g7BJ
das geld ist	dGD8
das geld nicht	BC7g
das jahr	FDBa
das jobcenter	d9V2
das jobcenter zahlt	QK[8
das jobcenter überweist	aLR7
das jugendamt	a>QC
das jugendamt übernimmt	VIY?
das konto	7?^N
das konto at	CHi7
das krankenhau	@FVQ
das lastschriftmandat	8Fp0
das original	<0eF
das sepa	FNj2
das startgeld	DbW0
das verfahren	J[Z6
das verfahren damit	=De=
das verfahren ist	ZT8D
das verwarnungsgeld	SK_3
das war	I[?M
das wasser	NOb>
dass	96Ma
dass sie	ND3h
dat	K0:m
dat _ #	>G<f
dat _ de	9CWS
dat _ niet	B?aI
dat _ op	a@FG
dat _ zo	]E@H
dat er	dL>=
dat er op	dL>=
dat het	BMBc
dat is	YB<]
dat kan	@L;e
dat u	88aN
dat u de	?E]K
dat wij	aBJ@
data :	:LAh
data : #	:LAh
data _ #	TS9Q
data _ emissione	7F^X
data addebito	cIG>
data addebito #	cIG>
data di emissione	7F^X
data fattura	=E]H
data scadenza	5MLk
data scadenza #	5MLk
datant	DWZ9
datant _ le	DWZ9
date	OCGc
date !	iM<9
date #	HHEc
date # #	EIGe
date # january	@KM]
date : #	aH6J
date _ #	ZG5V
date _ :	<FAi
date _ agre	^LI@
date _ facturation	ANBd
date _ facture	HK;c
date _ invoice	NMBa
date _ issue	CMMa
date _ jan	<NFe
date _ january	@KM]
date _ pay	JKaB
date _ payment	EH?d
date _ prélèvement	rL6/
date _ service	;C_I
date _ this	:K[P
date _ you	JN>c
date and	CN<h
date as	^LI@
date as agre	^LI@
date by	DN>f
date d'envoi	=EDg
date de	aA0Q
date de facturation	ANBd
date de facture	HK;c
date de prélèvement	rL6/
date du	bJ8G
date for	BE?g
date for payment	EHAb
date limite	=JMa
date of	4EQd
date of invoice	NMBa
date of issue	CMMa
date of service	;C_I
date of this	KN>d
date on	BJ<h
date shown	PJg5
date until	:KcC
date with	;NaI
dated	4bFK
dated #	5hJ>
dated # june	H_?G
dated _ #	KFCa
dated _ june	H_?G
dated _ may	Ia;O
dater _ signer	BNe>
dater et	BNe>
dater et signer	BNe>
datez	JM_@
datez _ signez	ONaA
datez et	ONaA
datez et signez	ONaA
dati	;?:i
dato	-S:j
datore	a<OA
datore _ lavoro	a<OA
datore di	a<OA
datore di lavoro	a<OA
datum	3@V]
datum #	>HDg
datum :	ME2a
datum : #	PF4]
datum _ #	MC3b
datum _ :	:Gh;
datum splatnosti	FGFa
datum unterschrift	<Df<
datum van	?>aP
dauer	HHCa
dauerauftrag	a/i*
dauerauftrag _ den	AIi7
dauerauftrag _ diesen	aAJ;
dauerauftrag deckt	bAI9
dauerauftrag deckt diesen	cBB=
dauerauftrag läuft	FHe:
dauerauftrag läuft noch	FHe:
dauerfreigabe	dH6D
dauerfreigabe _ ebill	aMAE
dauerfreigabe aktiv	_H<E
daughter	P88f
daughter _ director	:DGe
daughter funeral	:DGe
daughter funeral director	:DGe
davanti	DB4i
davide	BAEc
davon	8>L_
davon unberührt	LMh8
day	EFHc
day #	>JCc
day # march	EOHa
day _ march	BMCd
day _ off	GZQ@
day _ receive	ILf<
day _ the	BJAf
day _ ¤	EJ@c
day as	aHGA
day charg	@?=f
day cool	GZQ@
day cool off	GZQ@
day for	DJBd
days	7MQa
days #	AEBh
days :	EMFb
days _ #	@B>m
days _ :	HMFa
days _ date	NMBa
days _ grace	IJ?c
days _ on	>Kb@
days _ this	JM?c
days after	dD2I
days ahead	DADc
days before	FJe?
days from date	NMBa
days in	GD7h
days net	FM>c
days of	HFBf
days of grace	IJ?c
days of the	MM0p
daño	?Qf:
dbc	?DHf
dbc zorgproduct	?DHf
dd	t;i"
dd #	pAS,
dd # #	jCW/
dd _ #	pAR+
dd _ date	hL<:
dd _ refer	@Ia@
dd _ unpaid	ALc?
dd collection	hL<:
dd collection date	hL<:
dd on	dI]3
dd ref	]JS@
dd ref #	]JS@
dd return	:Ii<
dd return unpaid	ALc?
de # #	]5b:
de # %	=>VU
de # :	=IO^
de # ab	fND;
de # abgebucht	aNDH
de # de	ZV3P
de # e	bEU1
de # en	IN@_
de # euro	[K?Q
de # f	AMaB
de # h	D<]L
de # mois	AMAc
de # recibido	WJT<
de # se	;MeA
de # y	aGBH
de # zzz	A@bB
de :	2:aJ
de : #	IN@a
de _ !	:UB_
de _ #	KI>a
de _ %	=>VU
de _ :	OEd=
de _ ;	I=US
de _ ?	BDBa
de _ ab	fND;
de _ abgebucht	aNDH
de _ abonnement	HJg:
de _ af	L:cA
de _ al	V@1^
de _ annulé	Bw>(
de _ anterior	<Ch9
de _ anticipé	JJj5
de _ aplicada	E8n:
de _ art	cE9R
de _ aseguradora	LI0h
de _ así	:ZWB
de _ au	6[FR
de _ avant	AG>e
de _ avec	_D;S
de _ banque	EIi7
de _ belastingen	CaE?
de _ betaald	fBM*
de _ betaalt	c;X&
de _ betal	<MYY
de _ betalen	H8bJ
de _ bij	>Ah7
de _ binnen	@KWP
de _ blijft	8-[Q
de _ box	SG@a
de _ caja	SLY=
de _ cargaremo	BHb?
de _ carte	a@S;
de _ casa	:aCD
de _ celle	M@_L
de _ cette	;^B[
de _ chèque	AMaH
de _ ci	<M^G
de _ commande	bU=;
de _ commune	Cd:J
de _ compañía	YI<X
de _ compte	aDY)
de _ con	Y6IW
de _ confiance	O=GZ
de _ consommation	6<Z^
de _ contributie	[IR>
de _ cotisation	L<Ca
de _ courrier	<VDa
de _ cuando	2EaU
de _ cubre	cGD=
de _ cuenta	SOX<
de _ cuota	85W_
de _ daarvan	@<7h
de _ dag	aLW9
de _ dan	9IaE
de _ de	LG@a
de _ declaración	V@JQ
de _ dekt	<Je?
de _ dekte	bC?A
de _ del	+2[b
de _ derecho	aAAE
de _ dernier	aC=J
de _ des	?DMa
de _ descontado	fE>9
de _ dette	:bBK
de _ deuda	@>bO
de _ die	c;=N
de _ directo	=LfC
de _ domiciliación	ILi;
de _ dossier	?IQ[
de _ du	>TZG
de _ dus	<DUR
de _ détruire	IaA?
de _ días	?EUQ
de _ e	aET3
de _ eerst	JLi8
de _ el	3YXR
de _ en	6];d
de _ es	:9Zc
de _ escolar	BFAa
de _ escuela	[F@N
de _ especial	FLa<
de _ est	O]]#
de _ esta	A@dA
de _ estimado	I@eB
de _ está	LBf1
de _ et	a/GQ
de _ euro	[K?Q
de _ exercice	DC@f
de _ f	<KaV
de _ factura	aQP-
de _ factuur	30uN
de _ familia	:Li=
de _ famille	4Km9
de _ fauvignac	PMW?
de _ fecha	;GYN
de _ fianza	s;47
de _ fidélité	FHBa
de _ frai	aIC?
de _ gaat	YDS@
de _ geen	;[Y<
de _ ging	Ib>C
de _ gracia	6MdO
de _ gracieuse	H?e;
de _ h	D<]L
de _ ha	@IO]
de _ hacerlo	GG?b
de _ halen	bKF?
de _ hebben	@>e<
de _ heeft	_=>R
de _ het	5@iA
de _ hora	IId:
de _ incasso	AEeD
de _ int	kK@4
de _ is	BPa@
de _ joint	_C;V
de _ kan	ILaB
de _ komt	5X^D
de _ krijgt	e6X.
de _ kunt	M8dH
de _ la	P.SW
de _ laat	7g@@
de _ lacroix	UHX=
de _ le	W;LR
de _ les	EE=c
de _ línea	_G>C
de _ maanden	?LVQ
de _ mag	C;h8
de _ matrícula	_EQ:
de _ mutuelle	ZB2V
de _ n	/IaV
de _ naar	YH8V
de _ nadat	IM?a
de _ ne	8aY>
de _ neemt	ZH@P
de _ ni	DABa
de _ nota	X<]3
de _ note	@=R^
de _ notification	I?]H
de _ nómina	M8f(
de _ o	]H<N
de _ of	:KEb
de _ offert	:bT>
de _ om	EE8h
de _ onder	GFCa
de _ ou	GLc>
de _ over	6c@L
de _ paga	kF:7
de _ pago	QCV:
de _ paie	nG65
de _ par	@HEa
de _ para	8E4p
de _ parcial	I?bE
de _ part	c7DP
de _ partielle	D:i:
de _ pasada	bDB>
de _ pasado	LJ_@
de _ payable	]L;P
de _ payant	;Gd?
de _ payer	?CMZ
de _ pendiente	<_FD
de _ pensión	q?D*
de _ período	]L;U
de _ pinnen	AFj5
de _ plaza	<KaK
de _ por	>e?M
de _ pour	:EQ]
de _ prochaine	<Kh?
de _ précédente	;He>
de _ présentation	JRX8
de _ póliza	HOe3
de _ público	E>;e
de _ que	a5S@
de _ recibida	:H;g
de _ recibido	ZCV3
de _ recibo	;EgH
de _ regularizar	KKd:
de _ relance	G;cE
de _ rellenar	KM^?
de _ renta	9T;_
de _ restant	NFa5
de _ reste	5Bj=
de _ règlement	?BT]
de _ réservation	AIaI
de _ saldo	hF@9
de _ salle	@CCa
de _ sanción	Q@A[
de _ sans	Gi8=
de _ schort	IIi3
de _ schrijft	SEa?
de _ schrijven	RHa3
de _ schuld	D^T:
de _ seguro	TI6a
de _ sera	>H_K
de _ servicekosten	Ja8@
de _ será	dNC;
de _ si	@-m9
de _ signée	SG?[
de _ sin	Gq31
de _ somme	?[@U
de _ sont	^B;Z
de _ sous	LKc@
de _ staan	@BUY
de _ su	FH@a
de _ succession	G?SV
de _ sur	,=[]
de _ t	Ga<D
de _ tarjeta	I>NV
de _ tasa	EcE=
de _ te	LAj7
de _ termijn	Y:f7
de _ terug	?@^I
de _ teruggeboekt	=HUX
de _ terugvragen	HLd;
de _ tot	EEi7
de _ totalité	IWR=
de _ transferencia	:J^N
de _ trimestre	]9Y3
de _ u	g@3T
de _ uit	dA<I
de _ un	_JJ9
de _ une	IF8i
de _ va	lC72
de _ vergoedt	LBe4
de _ verser	BHc>
de _ vervaldag	EMl4
de _ vervalt	=fP0
de _ volledig	MB5b
de _ voor	aF0_
de _ voorheff	VIa5
de _ vos	?ERX
de _ vous	AaJL
de _ waarde	GEDa
de _ was	BDh<
de _ weer	EHb?
de _ werkdag	[I>U
de _ worden	cDR6
de _ wordt	j<CD
de _ ya	:[>_
de _ zelf	C6l>
de _ zero	O0n"
de _ ziet	>a?F
de _ zijn	FjH*
de _ zit	eC;?
de _ zona	NM_>
de _ zonder	IIaC
de _ zzz	A@bB
de _ à	B@Pa
de _ última	CJe<
de aanbetal	H7b4
de aanmaningskosten	AaP7
de aanmaningskosten zijn	EaA>
de aanslag betalen	KFc>
de aanslag is	HbBA
de abono	6w/=
de abril	RZX?
de abril de	=II_
de achterzijde	DLb<
de adeudo	m;H-
de adeudo directo	=LfC
de afreken	[H[8
de afschrijv	b>HE
de agua	7CWa
de ahorro escolar	BFAa
de alquiler	0=_X
de antelación	DCaF
de app	6D^N
de apremio	?>UT
de arts	XDR:
de automatische	6IdN
de automatische incasso	9JaP
de autor	]@V4
de avería	<K<k
de baja	6_BR
de baja a	D^?T
de baja el	<aKG
de balie	a<T>
de balie te	4Jp3
de banco	LJb9
de bank	^Ja7
de barra	@FMY
de bedenktijd	?aQ9
de bedenktijd opgezegd	E]J@
de bedragen	>a8U
de begrot	B9d?
de behandel	KLAa
de belast	QMa:
de belastingdienst	<aVB
de beschikk	C_U<
de bestell	>Aj9
de betaaltermijn	6<eP
de betal	_5JI
de betal uit	dF@:
de betal van	H;g-
de beugel	]EW=
de beugel van	]EW=
de bewindvoerder	cG@>
de bezorger	a@Q8
de bijdrage voor	WCS@
de boedel	[?[6
de boete	GcS3
de boete blijft	GCf8
de boete is	Db@>
de borg	]7[7
de borg terug	C@k4
de bulletin	eB;?
de bulletin de	eB;?
de bundel	<MOY
de buren	9]9V
de cada	[L=Q
de cada mes	aMBF
de cadeaubon	aD^7
de caja	hJ:@
de cancelación	?:[N
de cancelación :	IKbA
de cargo	dI_(
de cargo :	jL>8
de cargo en	aNJ@
de carte	<2De
de carte de	D@7e
de categoría	FLa<
de categoría especial	FLa<
de ce courrier	<VDa
de ce mois	T]B>
de ce rappel	GDh@
de ce trimestre	]?W7
de ces	]H>J
de cet	MSX@
de cet avis	MSX@
de cette	bZD2
de cette dette	@aG?
de cette facture	TTP*
de cette relance	H;g=
de chaque	ZJZ4
de chaque mois	ZJZ4
de charg	bI=E
de chf	VBY@
de chf #	VBY@
de chèque	t=84
de circulación	DF@c
de client	@GQZ
de cliente	?a?M
de cliente #	JDHa
de cobranza	O@Ia
de cobro #	RB<U
de combustible	?@Jb
de comedor	J=I]
de commande	DKAa
de compensación	=ITT
de compensación de	=ITT
de compte	U=8]
de comunidad	<H5h
de consumo	H?ZR
de contravention	>U<Y
de contravention est	EgB/
de contributie	]SJ>
de contributie van	PY4Y
de conveniencia	<KRZ
de copropriété	>CFd
de corte	=HOa
de cotisation	5_Y8
de cotisation #	C>5l
de cotisation est	GKa>
de creditcard	XCP?
de creditcard die	XCP?
de crèche	RB_7
de crèche sont	VG[;
de créance	JeK:
de crédit	;oS:
de crédit #	Hi=8
de crédit partielle	D:i:
de crédito	/oN0
de crédito aplicada	E8n:
de crédito parcial	I?bE
de crédito por	=ZW8
de cuenta	C^@T
de cuota	?^PA
de cursu	X<RC
de dag	;IM[
de dag nadat	IM?a
de dag van	GMc<
de dato	E;>e
de demora	9@NZ
de denuncia	D?:d
de derde	GJ>a
de descuento	3HXP
de desistimiento	KLg6
de deuda	94aI
de deurwaarder	HL@a
de deux	CE7j
de devolución	=JSR
de devolución #	JFh6
de devolución del	GCk2
de diciembre	8=WW
de diciembre de	EKAa
de domiciliación	/GcQ
de domiciliación :	HMc<
de domiciliación de	=LfC
de domiciliación rellenar	KM^?
de domiciliation ?	KLb>
de donación	>a<D
de donativo	BcA:
de door	gG;A
de door u	gG;A
de dos	DCi8
de dos cuota	DDdD
de dossier	7Od?
de dossier offert	D?g8
de douane	EbC?
de durée	IAaA
de décembre	=C:k
de déplacement	Va>;
de eerste	bBHC
de eerste op	jJ><
de eindafreken	=HcA
de emisión	AKJb
de empresa	eM<A
de enero	ZF4Y
de enero :	?HCb
de enero a	ALKb
de enero de	PH:^
de enero el	JNe<
de enero se	dND>
de enero y	MH<a
de envío	6CdM
de envío zero	;Df@
de esta	jL9:
de esta factura	m@A+
de este	d[?=
de este año	VWM9
de este trimestre	TCU;
de expensa	I9Y_
de factura	2^a1
de factura anterior	>HaB
de factura en	KJ@^
de facturation	ANBd
de facture	5eP=
de factuur	L?VS
de factuur van	?:Ra
de factuur zelf	I?UV
de faire	aIP;
de faire un	aJH9
de familia	C8aR
de febrero ;	5IaT
de febrero a	>NJc
de febrero de	^E0O
de fondo	Y@UC
de fondo recibida	:H;g
de formation	aIE@
de frai	3i?C
de frai de	?]Z1
de février	KBg?
de garage	MG^7
de garage rechtstreek	bJ=G
de garantie	O3XN
de garantie :	BBd@
de garantie ne	ABi9
de garantía	T?XD
de garantía a	@HaB
de gast	WCR7
de gasto	EDe;
de gemeente	g5S2
de gemeente betaalt	iA@7
de gemeentelijke	=Z[7
de gestion	B@ZP
de gestorneerde	[IR>
de gestorneerde contributie	[IR>
de glace	aKR;
de glace :	aKR;
de goede	JaD=
de hacer	7KhA
de heer	;@;k
de hele	Y<UA
de helft	-Bs9
de hogar	UL;a
de honor	FaC?
de hoy	A]<Y
de hugo	cF:D
de huur van	XF8X
de incasso	WB]4
de incasso gaat	DNd>
de incasso is	aKBH
de incasso loopt	NOa@
de incasso teruggeboekt	=HUX
de incasso van	cAP7
de ingreso	JM?b
de iva	GACa
de janvier	?E6h
de juin	_KE@
de juiste	<d@?
de julio	U?>S
de julio de	SF=W
de junio	WUV=
de junio de	=DDe
de junio y	^XP0
de justice	BA>g
de kas	7HCf
de kassa	c@T3
de klant	+Ph7
de kliko	XL_6
de koper	?FTS
de kosten	,O_H
de kosten daarvan	@<7h
de kosten niet	J/dU
de kosten van	F@n/
de kosten zijn	7aY?
de kroon	aJG@
de l'aide	ABd=
de l'an	]E@G
de l'association	H_@C
de l'avis	?DK]
de l'avis :	CKBc
de l'eau	?;>i
de l'impôt	NFa5
de l'impôt restant	NFa5
de l'élève	AG?c
de l'étude	AJ>e
de la #	?Ha9
de la aseguradora	LI0h
de la carte	cF4Y
de la casa	:aCD
de la commande	aHC@
de la compañía	YI<X
de la consommation	8@aJ
de la cuenta	8JaD
de la cuota	6:^V
de la declaración	U?Z4
de la entidad	FCc8
de la factura	GWW<
de la facture	E@^L
de la familia	:Li=
de la famille	4Km9
de la fecha	?K^E
de la fianza	m=8>
de la línea	_G>C
de la matrícula	aFQ6
de la mutuelle	hD3I
de la notification	I?]H
de la nómina	_FQ9
de la pensión	oB=/
de la prochaine	<NfA
de la póliza	<S]?
de la renta	9T;_
de la sanción	Q@A[
de la tarjeta	REY>
de la tasa	EcE=
de la totalité	IWR=
de laatste	Iff+
de las	%LiQ
de lectura	;9fG
de ledenvergader	=@Ae
de ledenvergader is	ADBb
de leverancier	;J:f
de linde	DBBb
de liquidación	FH=e
de llav	4@Kd
de los	?3_M
de los que	?K_H
de loyer	H?g0
de loyer :	EFa:
de léo	bIL7
de ma	JL@_
de maand	fF:G
de machtig	D2N[
de machtig die	[J<U
de machtig in	IN^@
de mai	NG[>
de main	DDBa
de mantenimiento	a>6W
de mars	f?W%
de mars :	^IP6
de marta	SGX@
de marzo cargaremo	BHb?
de marzo de	]B6M
de marzo y	aE<F
de mayo	]XJ7
de mayo de	V:4T
de mayo y	CFg9
de mes	aJK:
de mme fauvignac	PMW?
de mme lacroix	UHX=
de mois	XLY?
de monteur	AKh6
de multa	D>Ya
de mutualiteit	]IV<
de más	:<]Z
de naheff	<fQ2
de namur	f<<=
de nieuwe	]=CQ
de no	86Kb
de no hacerlo	GG?b
de no regularizar	KKd:
de non présentation	JRX8
de nota	[6FX
de nota is	_V;O
de nota van	Z4RQ
de notariskosten	_AL=
de notaría	aEH:
de notre	<SVJ
de notre facture	LYQ@
de notre note	C?e=
de nous	1NcN
de nous en	AZY8
de nous verser	BId:
de nouveau	D<o5
de novembre	SI5_
de noviembre	K@F]
de nuestra	DGDa
de nuevo	2<f>
de obra	7NMY
de obra #	EE?f
de officier	E[R<
de officier van	E[R<
de oficio	^^9=
de oficio con	bCA@
de onroerende	VIa5
de onroerende voorheff	VIa5
de onroerendezaakbelast	?HRU
de opdrachtgever	D=_K
de ortodoncia	<d<I
de oude	C<_G
de ouder	QEd5
de ouderbijdrage	bFM-
de ouderbijdrage voor	bFJ4
de overige	=Bi7
de pagar	5<kD
de pago :	]D[8
de pago de	A??c
de pago la	JIaA
de pago no	Z;ES
de pago que	BLg6
de pago y	Pa6I
de paiement :	fGF=
de paiement anticipé	JJj5
de paiement du	HaN>
de paiement et	a5W9
de patiënt	0<eO
de patiënt :	CLd;
de payer	5>La
de penningmeester	R@OP
de piano	ACKa
de plaat	EBaB
de plaat van	EBb>
de plazo	;Ps+
de plazo :	JJc?
de plazo así	<[X>
de plus	>c?E
de port	:>WX
de port zero	;Ci7
de post	?DL]
de poste	?Ai6
de praktijk	K6;i
de praktijk is	A;Ed
de premie	K<j8
de premie kan	KLk2
de premie wordt	gGA;
de proforma	KLaA
de propietario	X=8[
de proximité	CKj5
de prueba	Ha;J
de prélèvement	]?c/
de prélèvement #	TIa<
de prélèvement :	eJa-
de prélèvement à	6KXa
de punto	5CTW
de quatorze	IIf9
de quatorze jour	IIf9
de que	<E6p
de quien	aK?C
de rappel	?9Dc
de receptie	aEZ1
de recett	Ec=B
de recett annulé	Ec=B
de recette	8Hb4
de recette annulé	Ir,D
de recette est	Jc?J
de rechter	B@UT
de recibo	3a?Q
de recibo pendiente	IEf9
de recibo sin	FcA?
de recouvrement	S@PO
de recouvrement :	HICa
de regant	GADa
de rejet	7TaI
de rejet de	:AgB
de reken	a4@Q
de reken gaat	bMAC
de reken van	aD7N
de relance	DP@^
de relance :	H]9U
de remise gracieuse	H?e;
de rent	SDV=
de rent :	SDV=
de reserva	?6cS
de reserver	7Zh-
de reserver is	K]H@
de rest	/?aR
de rest komt	;@l5
de resterende	=ZKM
de resterende schuld	D^T:
de retard	-RYQ
de retard :	89Id
de retard de	@IYN
de retard zero	AFf4
de retenue	9ESY
de retenue sur	9ESY
de revenu	CG?c
de rien	aEDC
de règlement	G;UR
de régler	6?lH
de régler #	FNb;
de régler celle	M@_L
de régler la	9Ij<
de résiliation	C?RW
de résiliation pour	JCb?
de rôle	EGHa
de saldo	8HcK
de sancion	ECeD
de sangre	B?Bd
de scolarité	@F@c
de seguro #	HH<e
de septembre	AId:
de septembre à	aMDB
de servicekosten	ZDP?
de servicio	=>;j
de ski	cHB=
de socio	c@7H
de soin	A?Ad
de sortie	;DBe
de staat	_C<G
de su	_6SB
de su caja	SLY=
de su cuenta	eCR"
de su declaración	QN;a
de su factura	>NgB
de su fianza	cH@?
de su nómina	C;e0
de su pago	RCW2
de su pensión	_EO;
de su póliza	R@a8
de su seguro	TI6a
de sus	Y:ZC
de sus derecho	bAAA
de sustitución	XN>W
de séjour	SD9^
de tarifa	Aa<E
de taxe	VU5R
de tegenpartij	cH?@
de tegenpartij betaalt	aMAF
de termijnen	NL]?
de tier	:Ck4
de tier payant	;Gd?
de tout	b>2H
de travaux	9Ag<
de trop	DbBA
de tráfico	A:VX
de tu	nD80
de tva	^;BL
de tweede	R8i?
de universiteit	OMa<
de vecino	FIaA
de vencimiento	JJEa
de venta	CBBa
de verenig	_=S&
de vergoed	6Es'
de verhuurder	PYS1
de verhuurder betaalt	d==G
de verkoopopbrengst	^IM?
de versement	PM]:
de verser	=CWV
de vervaldag	aIFG
de verzeker	9Cr3
de verzekeraar	i?D3
de verzekeraar heeft	aBL<
de verzekeraar van	eH:A
de viaje	aBJ?
de virement	ND>_
de voile	HH?c
de volledige	g?::
de vorder is	dZ4?
de vorige	96r:
de vorige factuur	7KmB
de vos	C4Ff
de vos paiement	aIG<
de votre	d8KG
de votre abonnement	HJg:
de votre banque	EIi7
de votre carte	RBi%
de votre chèque	AMaH
de votre compte	aDY)
de votre confiance	O=GZ
de votre part	g7ED
de votre règlement	ECa@
de waarborg	^I<S
de waarborgsom	V<Z6
de website	?G:h
de wederpartij	MGZ=
de werkgever	bF?@
de winkel	a<>C
de woningcorporatie	aLQ9
de woningcorporatie betaalt	aLQ9
de woz	GEDa
de woz waarde	GEDa
de zaak	3PZX
de ¤	Oa9Y
de ¤ #	Oa9Y
deadline	1IBm
deadline :	@NLb
deal	kCB3
dear	@??v
dear _ and	HGCb
dear member	HFJa
dear mr	HIIa
dear parent	EHHa
dear tenant	DJCa
debe _ usted	FId;
debe _ ¤	^E;X
debe abonar	MUe*
debe abonarlo	?Ie@
debe abonarlo en	CLaD
debe nada	fL6'
debe pagar	:Hq0
debe pagar #	LL_@
debe pagarla	IKa>
debe pagarla usted	IKa=
debeka	aGS:
deben	FMaB
deben _ ante	GMaC
deberá	;;_M
deberá _ ante	HGa?
deberán	FLh8
debit	t@O/
debit #	hE;9
debit :	dBR6
debit : #	nM63
debit : your	OLX@
debit : ¤	oL49
debit ?	WLU?
debit _ #	~C4%
debit _ :	UDf-
debit _ ask	@JMW
debit _ be	cO>D
debit _ bill	dH;P
debit _ cheque	2NmC
debit _ credit	INbA
debit _ do	]DT7
debit _ first	dOI:
debit _ for	VMa5
debit _ has	FIi=
debit _ held	OF^;
debit _ not	J9@_
debit _ on	aMe0
debit _ please	@GYP
debit _ return	HLj5
debit _ save	FNaA
debit _ set	HJl1
debit _ the	hKa(
debit _ up	GIk2
debit _ us	=LaJ
debit _ will	5MiB
debit _ with	VIa4
debit _ you	CLaE
debit _ your	cFN>
debit account	dL?@
debit and	FNaA
debit and save	FNaA
debit automatically	dJ=I
debit bounc	VMZ?
debit bounc we	VMZ?
debit call	KNa?
debit call us	KNa?
debit cancell	EIj9
debit cancell by	MOa?
debit card	<KiC
debit card cheque	2NmC
debit customer	W:Y9
debit customer will	>MaE
debit date	hJ>9
debit date :	bK?@
debit direct	_EN>
debit does	LIp3
debit does not	LIp3
debit for	eL?>
debit from	aLGD
debit from your	^MO?
debit guarantee	CNbB
debit held	?NaC
debit instruction	TEi+
debit instruction for	VMa5
debit instruction has	FIi=
debit instruction held	THW>
debit is	8JPW
debit is the	GNe;
debit of	bB4V
debit of #	^E9X
debit of ¤	QI@[
debit on	dJK;
debit on #	^IX9
debit on the	bOCB
debit or	INbA
debit or credit	INbA
debit order	nKC2
debit payer	TDU*
debit payer :	HJ]2
debit please	YGV:
debit please do	dH<C
debit return	>JRS
debit so you	KN]<
debit start with	VIa4
debit the	eL>D
debit to	jI=7
debit to your	fIC8
debit was return	HLj5
debit we	8LK^
debit we'll	9Om=
debit will	]LR;
debit with	?NXT
debit with us	?NXT
debit you	ENbD
debit your	fNF?
debit ¤	aL<U
debit ¤ #	aL<U
debita	a>9Q
debita _ su	bLG;
debita de	R><Z
debita de su	bLG;
debitada	eNA=
debitará	jL@;
debitará _ su	bNBE
debitará de	bNBE
debitará de su	bNBE
debito _ #	YAZ;
debito _ di	@GDa
debito _ ora	CEa<
debito da	:A_P
debito di	<KaV
debito residuo	;=:f
debito zero	e>:H
debito è	R>MT
debito è di	@GDa
debito è ora	CEa<
debitore	9FLc
debt	9RZD
debt _ #	@ICe
debt _ off	]RA>
debt and	L^@I
debt off	F[Y5
debt written	]RA>
debt written off	]RA>
dec	DB9i
dec #	M@:]
dec # #	=EDi
dec _ #	=ECj
dec _ you	IMe9
dec thank	INf8
dec thank you	INf8
decade	Gl3O
decaduto	@hN0
december	?C:q
december #	KD8i
december # #	KDDa
december # and	DKMa
december :	TE4Z
december : ¤	JE5b
december _ #	M?1k
december _ and	DKMa
december _ is	L<aG
december _ we	>L^V
december _ ¤	GE3g
december and	>?Fk
december is	??_E
december ¤	=I;h
december ¤ #	=I;h
decid	ETZ>
decid _ to	IUT@
decid not	IUT@
decid not to	IUT@
deckt	s2D"
deckt _ betrag	cK;E
deckt _ rechnung	_=L2
deckt die	Z>S3
deckt diesen	cBB=
deckt diesen betrag	cK;E
deckt nur	>IaH
deckung	Y1a?
deckung zurückgegeben	HMd;
declan	D?@a
declar	F=Jd
declaración	HW@Z
declaración :	4IWU
declaración _ la	;a=V
declaración de	;a=V
declaración de la	;a=V
declaratie	P_S/
declaratie _ aan	UHW>
declareren	aAQ.
declareren _ behandel	]JM?
declareren deze	]JM?
declareren deze behandel	]JM?
declin	"1}@
declin _ #	+@jA
declin _ pay	?Lf=
declin for	BLd>
declin jan	BL;f
declin jan #	BL;f
declin so	EMe:
decorsi #	KLb>
decorsi # giorni	KLb>
decorsi _ giorni	KLb>
decorso	EICa
decreto	8cAE
decreto ingiuntivo	B>WP
dedotta	@@g=
dedotto	a8T7
dedotto dal	k:59
deducible	aBZ5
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
deduction :	eI7@
deduction _ #	.JMa
deduction _ source	:Di8
deduction at	:Di8
deduction at source	:Di8
deduction cover	[Da7
deel	/*~<
deel _ #	9NeM
deel _ de	:KaR
deel _ het	?Hh5
deel _ u	AFd>
deel _ uw	J;bB
deel betaald	1<o4
deel gecrediteerd	:8m6
deel terug	FKd<
deel van	<EaF
deel van het	?Hh5
deel voor	J;bB
deel voor uw	J;bB
default	@C<g
defaulter	AKJb
defendant	@ABd
defendant :	BCCc
definitieve	>7gB
definitiva	98hE
definitiva a	FLaA
defunto	R=PP
degenza	DAEa
degli	N.IZ
dei _ #	:>Fl
dei _ :	BDbA
dei genitori	^=IH
dei lavori	A[^2
dein	U;;^
dein _ die	DLe9
dein lehrbetrieb	VHQ;
deine	=C?c
deinen	KK?^
deja	?bLB
deja _ efecto	DcH9
deja sin	DcH9
deja sin efecto	DcH9
dejada	GcA>
dejada _ efecto	GcA>
dejada sin	GcA>
dejada sin efecto	GcA>
dejó	ZAU6
dejó de	8Li<
dekken	gGD.
dekt	w4="
dekt _ hele	n>53
dekt dit	nE22
dekt het	e@<<
dekt het hele	e@<<
dekte	bC?A
dekte _ hele	bC?A
dekte het	bC?A
dekte het hele	bC?A
dekten	ZCN6
dekten _ verbruik	WEP;
dekten het	aEG9
dekten het verbruik	WEP;
del #	=TKX
del # %	;SZG
del # al	AEOa
del # de	<NVT
del # dicembre	FD@c
del # febbraio	B^9S
del # gennaio	g?O9
del # giugno	8i?;
del # maggio	WPU7
del # marzo	7CcO
del # novembre	FC?b
del _ %	;SZG
del _ ;	YT@R
del _ al	AEOa
del _ conductor	WCU:
del _ copre	5MaU
del _ de	cOBF
del _ del	P=h-
del _ di	Y:?Z
del _ dicembre	FD@c
del _ en	UH=[
del _ febbraio	B^9S
del _ gennaio	g?O9
del _ giugno	8i?;
del _ importe	B?cE
del _ in	9GhA
del _ la	^D9Y
del _ le	Cf8B
del _ maggio	WPU7
del _ marzo	7CcO
del _ no	=Yd)
del _ non	;Dl9
del _ nos	bFB=
del _ novembre	FC?b
del _ pasado	<Hf:
del _ per	ZGR6
del _ por	MG@]
del _ que	aC>O
del _ regalo	OJW<
del _ s	GFDa
del _ salvo	CFj6
del _ sanitario	K]O<
del _ se	VJT@
del _ sin	HSV:
del _ social	AHBa
del _ totale	BDaC
del _ trimestre	C>YQ
del _ va	QLc@
del _ voluntario	]M?J
del _ y	Ba4^
del _ ¤	+Hv7
del asegurado	8@i:
del asegurado :	>Mn6
del ayuntamiento	[EK>
del año	KOd=
del bajío	DDBa
del banco	B?La
del bono	c?;B
del bono social	AHBa
del buono	OJW<
del buono regalo	OJW<
del campo	@JHb
del canone	E@VY
del cliente	/SSV
del cobro	aV@E
del comprador	;CK]
del comune	f5BC
del comune di	]F=P
del condominio	]?@Q
del condominio :	ALd<
del contador	BG;g
del contatore	DC=j
del conto	[Dg,
del contrario	cMD;
del contratto	=8m7
del coste	6[^>
del costo	BBe>
del credito	R8RV
del defunto	[IU5
del deposito	?Id<
del deudor	FNaD
del dipendente	<LeA
del día	NGo%
del día #	OGn&
del envío	Ki9@
del estado	SCb>
del hogar	SGa6
del huésp	AMaD
del irpf	RY7T
del mandato	>Ge<
del mes	A:[U
del mes de	WE=^
del mes pasado	<Hf:
del nido	PCW@
del otro	WCU:
del otro conductor	WCU:
del paciente	+?RY
del pagamento	/[c-
del periodo	H;i6
del periodo voluntario	]M?J
del plan	fG@7
del precio	bAM3
del presente	HMDa
del primer	1HYa
del primer trimestre	1HYa
del propietario	5]VL
del próximo	6Kh>
del puerto	@EBc
del recibo	F0dK
del recibo #	?ERZ
del recibo :	U=]#
del saldo	>Fi8
del segundo	aE6^
del segundo trimestre	aF9U
del seguro	f<0K
del semestre	cH@=
del servizio	YEU<
del servizio sanitario	PEV@
del ssn	hG9:
del sur	?A@e
del titular	^93T
del trabajo	]=U1
del tratamiento	CG>c
del tratamiento de	DH@a
del valle	FGEa
del vehículo	eF?:
del veicolo	=Dg8
del último	KCj2
delen	@>Be
delet	>eC:
delinquent	@C<g
delinquent after	BDEa
deliver	9G=i
deliver #	@MGc
deliver # #	ANJa
deliver _ #	?KHb
delivery	H@G^
delivery :	aIN8
dell'addebito	@Cg>
dell'agenzia	FId;
dell'anno	YH;a
dell'app	aDK?
dell'art # dpr	HCaA
dell'art _ dpr	HCaA
dell'assicurato	6D^M
dell'assicurazione	iH95
dell'assistito	DCf9
dell'assistito _ #	:JdB
dell'assistito ¤ #	:JdB
dell'autorità	<C<f
dell'avvenuto	I@b?
dell'avvenuto pagamento	I@b?
dell'avviso	C@MY
dell'azienda	bB>A
dell'ente	jF=1
dell'idraulico	>Ci5
dell'inquilino	7Ef<
dell'intero	=gJ4
dell'ospite	3Dj>
dell'ufficio	>aT;
della	B@aP
della _ #	=LXN
della _ :	Y?LQ
della _ banca	<LgC
della _ di	1FW^
della _ elettronica	HEd@
della _ n	Gb@E
della _ non	A@f?
della _ per	;K]U
della _ precedente	^8O1
della _ verrà	aM>K
della _ è	XCV@
della bolletta	Y5PJ
della bolletta precedente	_;I9
della cartella	EaE@
della controparte	eJ?=
della famiglia	8MdD
della fattura elettronica	HEd@
della fattura n	NaEH
della luce	cI<B
della polizza	_B<G
della presente	J?UO
della prestazione	EEm1
della rata	7IcG
della retta	<aXD
della ricevuta	:BN]
della spesa	>H[T
della sua	2CaO
della tari	JL^>
della tassa	HZK=
della visita	9Bk7
delle	9.mD
delle _ già	IKbA
delle _ precedenti	GLe8
delle bollette	@Jm.
delle bollette precedenti	GLe8
delle entrate	9DaW
delle rate	EAg<
delle tasse	bJC;
dello	[>HQ
dello stato	VEX<
delma	i?+T
delta	T;[=
deltour	bCBH
delà	7=Je
delà _ #	JNr,
delà de	ILk6
delà de #	JNr,
dem	]5NN
dem #	=BZS
dem _ #	@D8j
dem _ :	;Fr1
dem _ am	hJ?>
dem _ der	8C^J
dem _ des	YXI8
dem _ die	JLb>
dem _ mai	LN_>
dem ihnen	aHCG
dem konto	;DRX
dem konto der	BJf9
dem nächsten	[CT5
dem uns bekannten	@LI_
dem vorjahr	4@i<
demand	"XRM
demand _ #	@A?d
demand _ money	BHa:
demand _ payment	CM^7
demand for	=Ib7
demand for money	BHa:
demand for payment	CM^7
demand notice	G>e<
demande	0Mk=
demande _ de	DNbD
demande _ la	EGe=
demande _ paiement	?c]%
demande _ remise	H?e;
demande de	3Za<
demande de paiement	?c]%
demande de remise	H?e;
demande écrite	KL@a
demander	>CaH
demandez	;BaL
demandez la	KLb>
demandé	Nc>C
demandé _ la	ML@_
demandé à	GZ<W
demeure	52UT
demeure _ #	IM;f
demeure de	EI9f
demora	.0R^
demora _ #	>B3l
demora zero	74s.
demá	9NgG
den #	3<?q
den _ am	NA9a
den _ auf	8ULW
den _ bereit	cH<N
den _ betrag	iF?0
den _ bitte	;=L]
den _ der	@Dn5
den _ diesmal	INf8
den _ enthalten	UEZ9
den _ fristlo	JJ;d
den _ für	YST3
den _ haben	eX91
den _ ihre	ZH@U
den _ im	@FEa
den _ in	VH]7
den _ nach	GJaG
den _ nicht	+XfC
den _ rechnungsbetrag	=cE@
den _ rechtzeitig	]HU;
den _ selbst	IMb?
den _ so	M@h6
den _ tagen	cS@C
den _ trägt	XGa0
den _ vollständig	m@2:
den _ vom	?VWD
den _ von	jR7A
den _ zahlen	4Km7
den _ zahlt	VHQ;
den _ ziehen	aMH?
den _ zur	<=J_
den _ zwischenzeitlich	KDbD
den auftraggeber	JDa=
den auftraggeber bitte	JDa=
den beitrag	aL@K
den beitrag für	ZX;C
den bescheid	CW[3
den bescheid vom	EXU;
den betrag am	aMF@
den betrag bitte	JO:f
den betrag haben	bZ.:
den betrag in	RIa7
den betrag nach	GJaG
den betrag nicht	=[_+
den betrag von	aIJG
den betrag zu	_H<S
den betrag zwischenzeitlich	KDbD
den eigenanteil	JNa?
den hund	Y<=a
den jahresbeitrag	EGaB
den kassenwart	9Ji7
den kosten	8D;i
den kredit	JDhA
den kurs	VHQ;
den kurs zahlt	VHQ;
den mieter	i?<9
den mindestbetrag	DFf;
den monatsbeitrag	ZJR?
den nachwei	FM@a
den nebenkosten	UEZ9
den nebenkosten enthalten	UEZ9
den neuen	:AcT
den nächsten	eT<=
den nächsten tagen	dT==
den rechnungsbetrag	d9M@
den rest	8FaI
den restbetrag	K^@B
den rundfunkbeitrag	fFC9
den selbstbehalt	VHS?
den strom	>IWY
den verbrauch	TBS=
den versicherer	[K:Z
den vertrag	G?Ea
den vollen	Q^E>
den vorgang	F_>M
den weg	HKb>
den weg zur	HKb>
den zoll	@a8P
denegada	*4~'
denegada por	?Dh4
denegado	+@w6
deni	(7w3
deni claim	0Ek?
denise	DF<b
denplan	YJU:
denplan _ payment	YJU:
denplan monthly	YJU:
denplan monthly payment	YJU:
dent	A@Be
dentaire	AN<_
dental	<D?q
dental care	EGDa
dentistico	EBEa
dentistry	EFEa
dentro	4VIW
dentro _ los	?E8i
dentro _ plazo	=_c4
dentro de	5[PN
dentro de los	?E8i
dentro de plazo	=_c4
denuncia	96Pb
departamento	M=<b
departamento de	O==_
department	[80b
department for	CIcI
department of	Y;6a
dependencia	>HSV
deportivo	>b;F
deposit	E:Y[
deposit #	>MGc
deposit # %	@OJ_
deposit :	^G5a
deposit : ¤	^G5a
deposit _ #	2G]U
deposit _ %	@OJ_
deposit _ :	DLl3
deposit _ balance	AJe8
deposit _ hold	WMa=
deposit _ not	GMf8
deposit _ with	<JcE
deposit _ ¤	:<aQ
deposit held	P@b=
deposit held ¤	;Dg<
deposit is	BIa>
deposit paid	;IZR
deposit receiv	+BgU
deposit receiv ¤	5Bn4
deposit we hold	WMa=
deposit ¤	1IbG
deposit ¤ #	1IbG
depositar	BLHb
deposito	L8n6
deposito _ :	[JN?
deposito _ non	EEaF
deposito cauzionale	Q<g3
deposito cauzionale :	[JN?
deposito cauzionale non	EEaF
depositó	aK@A
depot	FM?a
dept	@<Bd
depto	@DDf
depto #	@DEe
depui	09Ye
depui _ #	>C?f
depui _ la	=DeB
depui le	>C<h
depui le #	>C?f
depósito	XD]-
der #	_98Q
der _ #	]U%a
der _ :	Of/J
der _ ab	dIG=
der _ abgebucht	@Ld<
der _ abgezogen	fG=:
der _ am	JC4d
der _ befreit	Ida1
der _ beginnt	INaB
der _ bei	@DXS
der _ beitrag	ZF<X
der _ betrag	OTT<
der _ bezahlt	]AQ@
der _ bleibt	;F[O
der _ der	:9Mb
der _ die	<:k?
der _ einbehalten	iA8:
der _ ergibt	ZCV;
der _ für	7?<m
der _ geht	dGO3
der _ hat	6[PJ
der _ ihr	AKg9
der _ in	^A?N
der _ ist	PIb9
der _ konnte	AKGa
der _ liegt	fH>8
der _ läuft	JC=a
der _ möglich	/Ei<
der _ müssen	LMg8
der _ nicht	04Na
der _ rechnung	B:y+
der _ verrechnet	O:[.
der _ vollständig	SCa7
der _ vom	>TSL
der _ von	Y;:a
der _ wegen	HBaD
der _ werden	?MaI
der _ wieder	;L_O
der _ wird	SaE<
der _ wurde	QWQ?
der _ zahlung	IHaB
der _ zu	<>i?
der _ zur	cA?C
der _ zurück	>ANX
der _ zurückgegeben	?Lg>
der _ übernimmt	T6RL
der _ übernommen	bB??
der abbuchung	KK^?
der abholung	ZH^5
der antrag	GEb@
der antragstellung	eD;>
der app	]DN9
der arbeitgeber	:Fn3
der bank	;=_R
der bank zurückgegeben	?Lg>
der bankeinzug	SI]=
der beitrag für	:BBh
der beitrag von	KI@a
der beitrag wird	W^A8
der bescheid	AZV:
der bescheid vom	CT[1
der bescheid wird	KR[:
der betrag abgebucht	@Ld<
der betrag bei	BDc?
der betrag wird	UEY2
der betrag wurde	iB7C
der bis	MKb?
der buchung	a;X8
der einspruch	A:YR
der einzug	@Ki4
der erste	P@:c
der frist	JIe=
der fristgerechten	IHaB
der fristgerechten zahlung	IHaB
der förderverein	e;J8
der förderverein übernimmt	ZAV;
der förderverein übernommen	bB??
der gebührenbescheid	@h99
der gebührenbescheid wird	Bc=?
der hinterlegten	cH<?
der jahresabrechnung	V=IR
der jahresabrechnung ergibt	ZCW9
der jahresbeitrag	aG<G
der kasse	j5J-
der kassier	a@@P
der kaution	W?a-
der kaution einbehalten	aG?B
der krankenkasse	:AN[
der krankenkasse nicht	;AKa
der kurs	M@ZI
der kurs ist	OJ[:
der käufer	VEU=
der kündigung wegen	HCc<
der letzten	@GQW
der mandatsreferenz	aKFA
der miete	MJ[?
der mieter	1Gl7
der mitgliedsbeitrag	O_J4
der mitgliedsbeitrag wird	Ga@:
der nachzahlung	:IAe
der nachzahlung :	:IAe
der neue	L@a?
der neue betrag	L@a?
der nächsten	G<n0
der nächsten rechnung	DCi;
der pension	VDa>
der posten	HZM?
der praxi	PFa@
der rechnung vom	J=NX
der rechnungsbetrag	YOO4
der rechnungsbetrag wurde	PVP7
der rente	bGB>
der rest	4ER_
der rest ist	9Mi=
der rezeption	iKB5
der rückseite	O>WK
der semesterbeitrag	@Fn.
der stadt	AF=c
der verein	W=T;
der verein übernimmt	W=T;
der vereinsbeitrag	XHT?
der vertrag	?<Hb
der volle	BYW8
der vorstand	;V<Y
der vorstand hat	CbB<
der wasserhahn	GI@a
der werkstatt	9ATV
der widerspruch	A9TS
der zahlung	8ATX
der zuzahlung	A^P<
der ögk	S>Z5
der überweisung	IM=c
derde	EC;e
derdebetaler	o?56
derdebetaler :	o?56
derdebetaler : het	bM@H
derdebetaler _ het	bM@H
derdebetalersregel	N.j&
derdebetalersregel toegepast	kF1A
derecho	F8Ja
derecho _ autor	]@V4
derecho de	H8I^
derecho de autor	]@V4
deren	:Ii;
dernier	J5aJ
dernier _ avant	IKAa
dernier _ reçu	>JBd
dernier avis	JF3l
dernier délai	GOEa
dernier jour	^K;Q
dernier paiement	CH5l
dernier rappel	B9c?
dernière	OEaB
dernière _ à	BHaA
dernière facture	7?n>
dernière échéance	>G^J
derrama	b39N
derrama _ #	X@:N
derrama _ ascensor	ZIb>
derrama _ la	WAS7
derrama ascensor	=KJb
derrama de	R?OQ
derrama de la	WAT6
derrama del	XEaA
derrama del ascensor	ZIb>
derrama para	AFCa
derzeit	FEEa
des	>?Qb
des #	@B:h
des _ #	7Z?a
des _ :	-R_D
des _ d'inscription	>_M<
des _ de	9>Jb
des _ der	E;h9
des _ du	EI@_
des _ haben	8Fh7
des _ ist	0Hp4
des _ vor	KFd:
des _ zahlt	KJa@
des _ à	?CVR
des ausweis	B?d>
des charg	@Za3
des class	aIC?
des class vert	aIC?
des copropriétair	JM?b
des dons	BcB=
des droit	>_M<
des droit d'inscription	>_M<
des famill	BFCa
des financ	JA@a
des frai	M>Ca
des frai de	=BNZ
des parent	aKE=
des somm	>BTQ
des somm à	>BTQ
des unfallgegner	^FM9
des unfallgegner zahlt	KJa@
des verfahren	V9NJ
des widerruf	LDi6
des érabl	FHGa
desatasco	TG[7
descontada	m7I1
descontada _ ayuda	>Kn0
descontada de	jE1<
descontada la	1Hu,
descontada la ayuda	>Kn0
descontado	w9F#
descontado :	<KaF
descontado : #	<KaF
descontado _ #	<KaF
descontado _ la	kC79
descontado _ nómina	_E=D
descontado _ saldo	;NdI
descontado _ su	bK=B
descontado de	vB-1
descontado de la	kC79
descontado de su	bK=B
descontado en	_E=D
descontado en nómina	_E=D
descontado su	;NdI
descontado su saldo	;NdI
descontar	/Jp8
descontará	mG9<
descontará _ la	hJE9
descontará _ su	eJ>C
descontará de	nH<6
descontará de la	hJE9
descontará de su	eJ>C
description	;:<k
descrizione	A=>d
descuenta	d<K4
descuenta _ nómina	aAK?
descuenta _ su	ZGO?
descuenta de	aDK;
descuenta de su	ZGO?
descuento	a%CY
descuento _ #	C=SV
descuento _ la	;Li;
descuento _ nómina	nC8*
descuento _ pago	?HSS
descuento _ planilla	gAD-
descuento de	?HAa
descuento en	_HL:
descuento por	Y,aB
descuento por planilla	gAD-
descuento vía	hE<6
descuento vía nómina	hE<6
desde	7OFd
desde _ #	Ea7T
desde _ fecha	LOb=
desde el	DP2a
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
desestimado	F7g?
deshalb	6bU;
deshpande	DAFa
desistimiento	8jT+
desistimiento _ no	9n56
desistimiento aceptado	@i8;
desistimiento aceptado no	@i8;
desististe	<[X>
desististe _ de	<[X>
desk	S7MS
despacho	AF:f
despatch	KQZ@
desplazamiento	@>Ce
despué	H-ZU
despué _ #	C:cD
despué _ su	Q@RI
despué de	W3A[
despué de su	Q@RI
despué del	=:j>
despué del #	C;h>
despué el	CIc<
dessou	>4ZY
dessu	MB?d
dessu _ espèc	YKP>
dessu en	YKP>
dessu en espèc	YKP>
destinatario	B3ZS
destinatario :	?D9j
destinée	Ah2=
destinée au	Dc8@
destroy	Bj>7
detach	>>QW
detach _ return	FE=e
detach and	FE=e
detach and return	FE=e
detail	67Oa
detail _ you	JAf=
detalle	V<4g
detratta	'>x8
detratto	1Bs9
detratto _ questa	<KbG
detratto il	AHaC
detrazione	44cJ
dettaglio	A:;c
dette	MeE=
dette est	iC7:
deuda	YeB4
deuda :	+3XP
deuda : ¤	/6aJ
deuda _ :	q.K#
deuda _ de	IR.g
deuda _ en	=aJ3
deuda _ no	;USK
deuda _ por	Ph63
deuda _ ¤	/6aJ
deuda anterior	*0hG
deuda condonada	*s10
deuda condonada por	=e<@
deuda es	>F;e
deuda extinguida	Va=8
deuda extinguida por	Va=8
deuda pendiente	[(b&
deuda pendiente :	c<E;
deudor	R6b7
deudor :	a6;N
deurwaarder	HL@a
deutsche	=DEg
deux	<AJl
deux _ :	EM<f
deux _ sur	iB2D
deux ans	HG>a
deux fois	8La;
deux fois :	JN=d
deux mois	DH7h
deux reçu	U=[1
deuxième	bA6V
deve _ entro	ENDb
deve _ niente	T]@E
deve _ nulla	[;HN
deve _ ¤	R<Z=
deve fare	T8a9
deve incassare	TIX=
deve versare	Y>GU
deve versare ¤	BAgI
devez	M]Q<
devez _ #	4BbG
devez _ rien	Q^=@
devez encore	?HSR
devez encore #	?HSR
devez rien	P^=1
devi	3XNV
devi _ #	98g?
devi _ le	==bC
devi _ ne	Li=4
devi _ vaut	Lc??
devi accepté	<<bG
devi accepté le	>?bB
devi gratuit	IA7d
devi ne	Lc??
devi ne vaut	Lc??
devient	R5ZM
devient exigible	?9TY
devolucion	C:J^
devolucion de	D@o.
devolución	I>ST
devolución #	A<ZR
devolución # ¤	JFh6
devolución _ #	77fB
devolución _ irpf	aAF=
devolución _ recibo	B<s.
devolución _ ¤	JFh6
devolución de	U:a/
devolución del	U>c.
devolución del recibo	F@n0
devolver	aa="
devolver el	9Do:
devolverá	GDh8
devono	3Kr:
devono utilizzare	3Kr:
devuelta	7D1p
devuelto	"cr6
devuelto #	FAi6
devuelto _ #	G/k6
devuelto _ por	AEd;
devuelto _ recibo	2CgI
devuelto _ su	"cfU
devuelto el	@;_N
devuelto el #	X;@[
devuelto el recibo	2ChG
devuelto por	%6e_
devuelto por su	(:iW
devuelto vto	7<m4
devuelto vto #	7<m4
deze	_ZH7
deze _ :	r>,J
deze _ ?	I>>c
deze _ al	^IO9
deze _ alleen	i9>@
deze _ betaalt	?MfA
deze _ binnen	dJE8
deze _ en	=J?f
deze _ in	Ii5?
deze _ is	Yo7-
deze _ komt	B@e;
deze _ maar	DaD<
deze _ niet	/PcF
deze _ nog	,Gr<
deze _ rechtstreek	lC4=
deze _ staat	n930
deze _ te	q74;
deze _ telt	Ed;G
deze _ u	aQC=
deze _ vervangt	8(|,
deze _ volledig	aIBE
deze _ voor	V@?X
deze _ was	FYT<
deze _ zelf	5ASX
deze aanslag	;eV2
deze aanslag is	TO=V
deze aanslag niet	9aU.
deze afreken	JaS=
deze behandel	NDc0
deze behandel niet	DFf7
deze betal	dK;E
deze bon	@@Aa
deze brief	8U=a
deze brief is	Fa<F
deze declaratie	UHW>
deze eindafreken	cb:0
deze factuur	aIFI
deze factuur :	^A7Y
deze factuur als	BJ<a
deze factuur is	[bA-
deze factuur rechtstreek	aDAB
deze factuur vervangt	<+w/
deze herinner	KEgA
deze herinner als	KEgA
deze keer	S=j-
deze keer niet	]>R:
deze les	a6Z/
deze licentie	TLW@
deze maand	WaL;
deze maand :	fH=?
deze maar	HbD9
deze mag	GaG>
deze niet	_S@E
deze nota	aWE@
deze nota betaalt	?MfA
deze nota is	[a9A
deze nota komt	IG_?
deze nota niet	4@jE
deze nota volledig	aIBE
deze nota zelf	9CSW
deze reken al	_LK;
deze telt	ECaA
deze termijn	?Id?
deze vorder	AaP>
dezember	745~
dezember #	:C7q
dezember :	YI<X
dezember : #	YI<X
dezember _ #	VC8_
dezember fehlt	ELa;
dezember ist	?LQY
dgn	dJI;
dh	<D?h
dhr	A?Ad
di	?MN_
di #	M<TV
di # euro	8>>k
di # mesi	CI=f
di # ¤	aEV?
di _ :	Z:SH
di _ a	NW9_
di _ addebito	bG^0
di _ al	<T=a
di _ alla	@EXS
di _ avviso	V?NL
di _ bolletta	d<DB
di _ c	C=bA
di _ che	FBd=
di _ con	ALDb
di _ considerare	HaN4
di _ da	%ai1
di _ dal	:NZP
di _ del	FW=X
di _ della	U=ZF
di _ di	89T]
di _ diretto	>KR]
di _ e	WB't
di _ euro	8==l
di _ fattura	ZM@W
di _ fiscale	G:j9
di _ giorni	NN9f
di _ già	ZDP=
di _ ha	=GdA
di _ il	;?aV
di _ importo	]AY1
di _ in	I@aK
di _ l'importo	;G]M
di _ la	.@aW
di _ le	W]W2
di _ legale	VEW:
di _ liberale	@g89
di _ lo	_H;T
di _ mese	fF2Y
di _ mesi	AG<i
di _ n	7NTR
di _ nessun	Fa6O
di _ pagamento	.5qK
di _ parziale	G>dB
di _ per	;E]O
di _ pratica	@@fA
di _ priva	J>d>
di _ rata	e;K?
di _ respinta	@7h;
di _ saldo	QJ@a
di _ sanzione	B4YS
di _ saranno	LL@^
di _ si	6KdF
di _ sollecito	FJd8
di _ somma	?aW2
di _ sono	[X8F
di _ sopra	YIQ>
di _ sul	SH@X
di _ tenerne	M^I>
di _ trimestre	V?V9
di _ versamento	]L9]
di _ zero	'*~'
di _ ¤	_8V>
di _ è	8HU]
di accertamento	@JNW
di accredito	?a_2
di addebito	aBEA
di addebito diretto	>KR]
di adesione	PJ_@
di allacciamento	?YPG
di annullamento	@4v-
di annullamento in	NGaB
di annullamento per	DDa>
di aprile	FFg>
di attivazione	?MR]
di autotutela	GD_@
di autotutela respinta	GD_@
di bolletta	>g@6
di bollo	:>Q[
di bonifica	;BFa
di cancellazione	ICaA
di chf	@]=S
di chf #	@]=S
di chitarra	Z4DW
di chiusura	JIf9
di chiusura da	LJ_@
di cortesia	F9UT
di cortesia della	HFbB
di cortesia priva	J>d>
di credito	HW^+
di credito #	U>Y?
di credito a	Mb=J
di credito n	EEaF
di credito parziale	G>dB
di cui sopra	YIQ>
di dicembre	TA6a
di diffida	7<^L
di effetto	?k86
di emissione	7F^X
di emissione :	EK>d
di erogazione	@g89
di erogazione liberale	@g89
di fattura	HCf9
di febbraio	;<q5
di fondi	BAeA
di gestione	;[OG
di gestione pratica	@@fA
di giulia	VEW8
di giustizia	X?P@
di giustizia a	YAT6
di incasso	IHaC
di lavoro	Z1TC
di lavoro :	<Dc?
di lite	_7X<
di locazione	DHCa
di maggio	b?O,
di marzo	c_E%
di marzo è	hD:?
di mora	6YQH
di non	BX;T
di non considerare	HaN4
di non tenerne	M^I>
di notifica	??=g
di novembre	DI8h
di nuoto	Ud?8
di nuovo	7X[D
di ottobre :	UIX1
di pace	?VVF
di pagamento	D=TV
di pagamento :	cEV7
di pagamento n	DE:e
di pagare	>GLa
di parcella	;T9X
di preavviso	>@^H
di prova	@n63
di provvedere	GFKa
di quest'anno	[Y<8
di questa	hT@*
di questa bolletta	d<DB
di questa rata	WHS5
di questa somma	C^I=
di questo	_6P7
di questo avviso	V?NL
di questo sollecito	FJd8
di questo trimestre	V?V9
di richiamo	GH?a
di riscontro	JLa@
di ritardo	DB1k
di ritardo saranno	LL@^
di saldare	:CXS
di saldare entro	OO8g
di scadenza	eU6=
di scadenza rata	iBB9
di segreteria	bGO8
di settembre	0DfQ
di sgravio	F=f:
di sollecito	;AKa
di sospensione	JK?_
di stampa	;_?L
di suo	_D?Q
di tenuta	i@<X
di treviso	EI;g
di tutela legale	VEW:
di un	KM<d
di una	>@OY
di valenza	HCaA
di valenza fiscale	HCaA
di valore	FXa=
di valore fiscale	J>d>
di vercelli	EFm0
di versamento	Z8<Z
di versamento da	D?d>
diallo	CCEa
diario	AB>d
dic	'ENr
dic #	5H7t
dic # :	>NCd
dic _ :	>NCd
dicembre	BE,t
dicembre #	GE<c
dicembre :	@A>g
dicembre : #	AD@e
dicembre _ #	=YKO
dicembre quota	H]R7
dicembre quota #	H]R7
dich	@B;g
dichiarazione	3ARh
diciembre	&9Gp
diciembre #	DG<f
diciembre : #	HMf:
diciembre _ #	<GJ]
diciembre de	DI;d
diciembre de #	DI;d
did _ cover	INe:
did not	7aQL
did not cover	INe:
didn't	<YQI
die #	Z>VC
die # euro	N@b>
die _ abbuchung	dJ@=
die _ abgelehnt	7GdD
die _ an	EG@b
die _ angeben	GJp.
die _ auf	c6GK
die _ aus	7aSF
die _ bei	aHU/
die _ bereit	ZDR<
die _ beträge	QHZ>
die _ bij	WER<
die _ bis	?HLY
die _ bitte	>7n2
die _ bleibt	;8_J
die _ buchen	UK[>
die _ das	CIj6
die _ de	?HaP
die _ den	@KaG
die _ der	/RSW
die _ des	T6_6
die _ die	dI<D
die _ direkt	VIU5
die _ ein	FIAa
die _ eine	@Cg<
die _ entfällt	^h0.
die _ erfolgt	bI?@
die _ erstattet	C?d>
die _ euro	N@b>
die _ fassung	Fa?B
die _ forderung	^@V9
die _ für	]F=X
die _ fürs	cDDB
die _ gilt	9AN]
die _ haben	PfB/
die _ hat	cEDF
die _ hinfällig	JGc@
die _ ihr	?LaE
die _ ihrer	0<r3
die _ in	^B:W
die _ komen	K;SW
die _ lastschrift	XKZ=
die _ leider	K6dN
die _ miete	WIT>
die _ mit	A>PY
die _ nach	GCi=
die _ nicht	0"wG
die _ noch	<BGa
die _ nr	A^U/
die _ nur	7>gO
die _ ons	=Bj1
die _ op	PC0_
die _ openstaat	IGa@
die _ rate	OCd<
die _ rechnung	6-lR
die _ schon	aMR1
die _ selbst	@BbE
die _ sind	19aV
die _ trägt	aDK2
die _ von	:hZ5
die _ ware	KK8d
die _ wird	?aNK
die _ wurde	a^9:
die _ wurden	]C9T
die _ zahlen	JMb=
die _ zahlt	fIC3
die _ ziehen	ZZ?C
die _ zu	:>XU
die _ zum	;FBd
die _ zur	?9VS
die _ übernimmt	i0X"
die aan	4Gl5
die abbuchung	IFi/
die abbuchung von	;KhA
die abschläge	NGh0
die alte	:Bh@
die alte rechnung	BJaE
die behandlung wurde	QC]?
die beitragsforderung	>h99
die beitragsrechnung	DcG;
die beitragsrechnung vom	DcG;
die bestattungskosten	aIP:
die beträge	;JJa
die datum	<]OM
die erstattung	>?UV
die erste abbuchung	dJ@=
die erste rechnung	IXP?
die folgenden	JEa?
die forderung	DdL8
die forderung ist	aXF3
die forderung wird	ZV?H
die forderung wurde	AU];
die frist	DH=d
die frühere	E:eA
die fälligen	RJU=
die fälligen beträge	RJU=
die gebühr	VZK>
die gebühr bleibt	F?c>
die gebühr entfällt	?d@>
die gebühr für	aBIE
die gebühr ist	?SIU
die geldstrafe	YF>R
die gelieferte	KK8d
die gelieferte ware	KK8d
die geplatzte	XKZ=
die geplatzte lastschrift	XKZ=
die gerichtskosten	eF@:
die grundsteuer	Y;a9
die haftpflicht	bI>?
die haftpflicht des	bI>?
die hausverwaltung	aDCC
die heimkosten	^AY9
die hundesteuer	F7bU
die hälfte	5Gj=
die hälfte der	=Jf=
die is	D;g?
die karte	ZE3e
die kaution	=?i<
die kaution wird	:BcI
die kosten	d0Y(
die kosten der	LFa8
die kosten des	^?S2
die kosten trägt	UIS:
die kosten werden	DBg0
die kosten übernimmt	e<I4
die krankenkasse	A@Fa
die kursgebühr	UK]:
die kündigung	=>9h
die lastschrift	;HZL
die lastschrift vom	FMo.
die letzte	ZJa:
die letzte rate	ZJc7
die mahngebühr	;Sa,
die mahngebühr haben	BTW8
die mahngebühr nicht	J3kD
die mahnung	8l@9
die mahnung ist	GbA;
die miete	Z@JK
die miete direkt	TLS>
die na	GAb@
die na #	GAb@
die nachnahme	V@[2
die nachzahlung	cX?8
die neue	aHJ@
die neue miete	aKL;
die niet	FDf7
die niet #	IEc;
die nog	JGd:
die nog openstaat	IGa@
die notarkosten	VEU=
die nächsten	OK]?
die pflicht	B?PV
die pflicht zur	B?PV
die prämie	kNC5
die prämie wird	T]?C
die raten	@C:f
die rechnung bereit	ZDR<
die rechnung des	CGb7
die rechnung ist	YOQ2
die rechnung nach	JOc?
die rechnung nr	A^U/
die rechnung selbst	FDb@
die rechnung und	ILbA
die rechnung vom	B@N[
die rechnung wurde	ZY;A
die rechtsschutzversicherung	bBO5
die restlaufzeit	A?XS
die restlichen #	GMl3
die rohrreinigung	aHN=
die schlussrechnung	DEr.
die schule	OF@Y
die sicherheitsleistung	9DeG
die sie	W8TR
die steuer	>aGA
die stornierte	F<eD
die stornierte rechnung	F<eD
die u	a<EJ
die u bij	WES:
die van	+3eO
die versicherung	DFm/
die ware	@?XN
die wir	EAp0
die zahlung	]4U=
die zahlung ist	E@c?
die zahlung wurde	dF=?
die zuzahlung	R=XD
die ögk	b@K?
die überweisung	cA@J
die überweisung vom	dA=@
die übrigen	EEd;
dieci	:7RZ
dieci _ dalla	NMd=
dieci anni	HF9g
dieci giorni dalla	NMd=
dien	>IUV
dienen	<X8b
dienst	33Mk
dienstag	@FAc
diensten	?DH^
dient	FjE0
dient _ nota	>Ke?
dient deze	>Mg@
dient nur	c@>F
dient u	FNaG
dies _ als	C=RT
dies _ bitte	IXV7
dies _ ist	f3H=
dies _ keine	Fc<B
dies _ wurde	KC6f
dies ist	AXX=
dies ist keine	Fc<B
dies jahr	Y@a<
dies schreiben als	C=RT
dies schreiben bitte	IXV7
dies schreiben gegenstandslo	CDaC
dies schreiben wurde	KC6f
diese	aKY6
diese _ begleichen	AGAa
diese _ bitte	6Hl:
diese _ ersetzt	>,x/
diese _ ist	Jo%K
diese _ nicht	.Yd5
diese _ schon	QJX?
diese _ weg	Fc?>
diese _ wurde	ad<3
diese _ zwei	FF=b
diese abrechnung	8bU8
diese hier	KMb4
diese mahnung	IH_@
diese rechnung	pSG3
diese rechnung begleichen	AGAa
diese rechnung ersetzt	?-t5
diese rechnung ist	Lj6=
diese rechnung schon	QJX?
diese rechnung weg	Fc?>
diese rechnung wurde	ag>5
diese rechnung zwei	FF=b
diesem	G<J[
diesem jahr	UKa<
diesem schreiben	=ANY
diesen	[NV7
diesen _ bitte	D?aC
diesen _ nicht	,Uh5
diesen _ zahlen	DDaA
diesen _ überweisen	GLa@
diesen abschnitt	E?aD
diesen abschnitt bitte	E?aD
diesen beitrag nicht	<GfB
diesen betrag nicht	6Ya<
diesen betrag zahlen	DDaA
diesen betrag überweisen	GLa@
diesen vertrag	JHe<
dieser _ :	mA15
dieser _ ersetzt	G;d?
dieser _ gilt	H?WO
dieser _ ist	oO.8
dieser _ nicht	;GdD
dieser _ wurde	DaA>
dieser abrechnung	Eb?@
dieser bescheid	@K_C
dieser bescheid ersetzt	G;d?
dieser bescheid gilt	H?WO
dieser betrag	ZB8a
dieser gebührenbescheid	Bb>@
dieser rechnung	c0V(
dieser rechnung :	iD5;
dieser rechnung ist	l;5C
dieser rechnung nicht	;GdD
dieser zahlung	cG??
diesmal _ sie	CMj5
diesmal müssten	CMg:
diesmal müssten sie	CMg:
diferencia	.>^Z
diferencia a	7FXY
difetto	AG@a
difference	O;MY
differenz	8B^a
differenza	G3c<
diffida	37P^
différence	4:eL
digitale	H=F_
digitale machtig	QDa5
dimissioni	H]R7
dimissioni ricevute	H]R7
dinero	N3I[
dinero _ más	G=eA
dinero de	B=iB
dinero en	>CAb
dinner	R;VM
dinner money	YBZ;
dinsdag	PB<]
dipendente	c>I1
diputación	cD=M
dir	8aEO
dirección	>?8k
dirección de	AC<h
direct	l@N9
direct _ ?	WLU?
direct _ and	FNaA
direct _ call	KNa?
direct _ cancell	EIj9
direct _ card	3NkJ
direct _ customer	W:Y9
direct _ date	eNH;
direct _ does	LIp3
direct _ guarantee	CNbB
direct _ held	?NaC
direct _ instruction	ODh2
direct _ is	8JPW
direct _ of	TK<a
direct _ payer	TDU*
direct _ please	bDM8
direct _ votre	mK65
direct _ we	8LK^
direct _ we'll	9Om=
direct _ will	]LR;
direct _ with	?NXT
direct _ you	?NbH
direct _ your	[NZ:
direct claim	dN>I
direct debit	]@SB
direct debit ?	WLU?
direct debit and	FNaA
direct debit call	KNa?
direct debit cancell	EIj9
direct debit card	3NkJ
direct debit customer	W:Y9
direct debit date	eNH;
direct debit does	LIp3
direct debit guarantee	CNbB
direct debit held	?NaC
direct debit instruction	ODh2
direct debit is	8JPW
direct debit of	TK<a
direct debit payer	TDU*
direct debit please	YGV:
direct debit the	^N?P
direct debit we	8LK^
direct debit we'll	9Om=
direct debit will	]LR;
direct debit with	?NXT
direct debit you	?NbH
direct debit your	eOGC
direct lsv votre	eM?<
direct postfinance	h@;:
direct to	TOX?
directamente	~8.&
directamente _ la	aFAC
directamente a	l?96
directamente a la	aFAC
directamente al	iAA4
directamente la	bL?D
directamente su	aHED
directement	~98%
directement _ l'hôpital	QKY=
directement _ votre	hKB<
directement par	fB8B
directement sur	aNL?
directement sur votre	aNL?
directement à	k>?0
directement à l'hôpital	QKY=
direction	GA@b
directiva	;X]3
directiva _ ha	@cB@
directiva le	Bf7B
directiva le ha	Bf7B
directiva no	H3jD
directly	r<=1
directo	m9F.
directo _ la	mL3:
directo sepa	aFM?
director	U@AU
direkt	n<G-
direkt _ dem	KB];
direkt _ ihrer	mI8;
direkt _ uns	TF@R
direkt ab	KJ^:
direkt an	h=/F
direkt in	@In/
direkt mit	ZCR5
direkt mit dem	KB];
direkt mit ihrer	jK8@
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	Z8S2
diretta :	eD<?
diretta _ il	[@<V
diretta salda	aKCB
direttamente	~-6%
direttamente _ lei	OI]?
direttamente al	e@>@
direttamente dalla	fC=;
direttamente la	aGAF
direttivo	8YRH
direttivo _ ha	;eA=
direttivo le	;i5A
direttivo le ha	;i5A
direttivo non	J4kB
diretto	X;TE
diretto _ conto	cKN9
diretto _ non	^GL;
diretto da	eIB7
diretto lsv	VH9W
diretto non	4ITW
diretto non attivo	9IPW
diretto sdd	aMBE
diretto sepa	RGZ9
diretto sul	SI[8
diretto sul conto	_KV9
diritti	^4KJ
diritti _ segreteria	bGO8
diritti d'autore	ZCa9
diritti di	[9FP
diritti di segreteria	bGO8
diritto	<=Ma
diritto allo	FE=e
diritto di	ABaI
disattivazione	FHe?
disc	GCDa
discapacidad	@Xc6
discharg	?ACg
discharg _ #	AEGd
discharge	^F7W
disconnect	:K]Q
disconnection	D@>e
discount	"aVO
discount _ #	B>Da
discount of	HGb=
discount of #	HGb=
discount zero	/(w,
discount ¤	68Ma
disculpe	8]CX
disdetta	8:aT
disdetta _ dovuto	M?_H
disdetta _ mancato	J9hG
disdetta in	A;i@
disdetta per	I8l=
disdetta per mancato	J9hG
disdetta ricevuta	1:Ia
disdetto	6Y[:
disdetto _ ritardo	HE_?
disdetto in	FAe:
disdetto in ritardo	HE_?
disguido	An40
dismiss	2pW,
dispatch	MaAD
dispense	?JaD
dispense _ cotisation	DUW;
dispense _ de	F?n1
dispense de	CUZ5
dispense de cotisation	DUW;
dispense pas	E;aM
dispense pas de	F?n1
dispiace	GY=T
disponibile	W=8h
disponibile #	<CIg
disponible	4?Aq
disposal	DAFa
disposez	@FXQ
disposez _ quatorze	JKa?
disposez de quatorze	JKa?
dispositivo	L<d9
disregard	N^L<
disregard _ bill	7Cc7
disregard the	aGH9
disregard this	5BfD
disregard this bill	7Cc7
distacco	?I=g
distinti	Z><R
distinti saluti	Z><R
distribución	:BEi
distribution	F@Ca
district	8<<n
district council	ECDb
dit _ #	gHS3
dit _ ;	=I_Q
dit _ aan	kF88
dit _ binnen	MO?a
dit _ de	U5]O
dit _ een	?F_G
dit _ gaat	gJ<G
dit _ geen	6cM,
dit _ is	[WN/
dit _ niet	2a2S
dit _ ons	JH@^
dit _ staat	7BgB
dit _ te	CG;f
dit _ u	eL6D
dit _ uw	V?A[
dit _ van	cF>E
dit _ voor	2/rA
dit _ vóór	FL@a
dit bedrag	W5H[
dit bedrag binnen	MO?a
dit bedrag gaat	gJ<G
dit bedrag niet	=FQZ
dit bedrag staat	7BgB
dit binnen	aJU7
dit binnen #	aJU7
dit deel	J;bB
dit deel voor	J;bB
dit gedeelte	G7f?
dit gedeelte voor	G7f?
dit in	jB<7
dit in op	bGG>
dit is	*KbB
dit is een	?F_G
dit is geen	6cM,
dit is uw	;BH^
dit jaar	f]2=
dit kwartaal is	WCV7
dit met de	aFX5
dit met ons	JH@^
dit niet	,7T_
dit overzicht	AeK/
dit voor	aEN:
ditta	i<=B
ditta di	aHBH
ditta non	dD<B
dividendo	[KS7
dix	>CL]
dix ans	EE@_
dkv	UA]:
dlamini	BADb
dm	=Xc<
do	dD8W
do #	;E:o
do _ #	?D@g
do _ :	@JJb
do _ collect	aG<P
do _ currently	<FgA
do _ have	FXU<
do _ mail	_JB@
do _ pay	_a*G
do _ remit	bI82
do _ send	_@4R
do _ thing	bNJ?
do a	aKW6
do it	IJEa
do not	iM9D
do not currently	<FgA
do not have	FXU<
do not mail	_JB@
do not pay	_a*G
do not remit	bI82
do not send	_@4R
do noth	PKb:
do so	EF>a
dob	>GIf
dob #	>GIf
dob # #	>GIf
dob _ #	>GIf
doble	<A:i
doc	@S=V
doce	QB<a
dochter	]K9V
docket	=EDf
doctor	Da0a
document	8l<E
document _ conserver	IAaA
document non	KaD9
document pour	>W>_
document à	IAaA
document à conserver	IAaA
documento	Yd<B
documento :	6d<^
documento _ #	G"ia
documento _ cobro	Gk=1
documento _ di	B_T<
documento _ es	aa==
documento _ informativo	eH<8
documento _ no	BcBE
documento _ un	f9=>
documento _ valido	GZN:
documento _ válido	Kg;?
documento de	:b0T
documento de cobro	Gk=1
documento es	i5;<
documento es un	f9=>
documento informativo	;P]5
documento informativo no	BcBE
documento no	TeB/
documento no es	aa==
documento no válido	Kg;?
documento non	G_J9
documento non valido	GZN:
documento privo	B_T<
documento privo di	B_T<
documento solo	e4H9
documento ¤	EXP7
doe	W?QM
doe je	HJaC
doen	b;FM
doen het	_FS3
doen we	YA:U
does	(:aU
does _ cover	CIg9
does _ pay	:Gg?
does not	(;dP
does not cover	CIg9
does not pay	:Gg?
doesn't	2<a[
doesn't _ this	?@aQ
doesn't _ to	@Gh7
doesn't put	FAe9
doet	@GRV
doet u	@HUR
dog	@>Db
dogana	=d?=
doganale	IaB?
doganali	CaAD
doit	<=ZT
doit _ parvenir	FKCa
doit nous	FKCa
doit nous parvenir	FJCa
doit être	A=_H
dolor	DEBa
domain	L=9e
domanda	88R^
domanda di	E>j3
domestic	?BBa
domestici	97k5
domestico	;;8j
domicile	=C<d
domicilia _ pago	OOh7
domicilia el pago	OOh7
domiciliación	Q9QP
domiciliación :	HMc<
domiciliación _ #	pC?'
domiciliación _ a	=DJ]
domiciliación _ adeudo	=LfC
domiciliación _ de	XCR9
domiciliación _ en	aMK<
domiciliación _ es	^O>G
domiciliación _ rellenar	EId;
domiciliación _ y	KM^?
domiciliación bancaria	o@7J
domiciliación de	=LfC
domiciliación de adeudo	=LfC
domiciliación ha	K>iA
domiciliación rellenar	KM^?
domiciliación rellenar y	KM^?
domiciliada	nFC.
domiciliado	j3W*
domiciliado :	5Bx%
domiciliado : no	JBd3
domiciliado ;	KL3c
domiciliado _ cargo	LJa9
domiciliado _ cuenta	aNEE
domiciliado _ es	g?;C
domiciliado _ la	fLB7
domiciliado _ no	JBd3
domiciliado _ pago	>MeA
domiciliado _ su	eN9G
domiciliado _ tienen	3KlB
domiciliado a	WN7^
domiciliado cargo	eFA>
domiciliado el	MJa9
domiciliado el pago	>MeA
domiciliado en	~A#1
domiciliado en cuenta	aNEE
domiciliado en es	gA:E
domiciliado en su	eN9G
domiciliado no tienen	3KlB
domiciliado se	@MSa
domiciliar	=7x)
domiciliar _ recibo	IIe;
domiciliar el	EGm/
domiciliar el recibo	IIe;
domiciliata	e1EG
domiciliation	c9U8
domiciliation :	YA@U
domiciliation : oui	aIDC
domiciliation : votre	bO?M
domiciliation ?	KLb>
domiciliation ? demandez	KLb>
domiciliation _ #	pFX,
domiciliation _ :	VFT4
domiciliation _ active	jA8<
domiciliation _ demandez	KLb>
domiciliation _ le	8?j:
domiciliation _ nous	XJ>P
domiciliation _ oui	aIDC
domiciliation _ par	3Jx(
domiciliation _ votre	bO?M
domiciliation active	tB4+
domiciliation active :	eK>=
domiciliation européenne	eF>=
domiciliation européenne active	aHA?
domiciliation le	kK<:
domiciliation le #	kK<:
domiciliation refusée	6Gq+
domiciliation refusée par	AJo+
domiciliation révoquée	6?m5
domiciliation révoquée le	8?j:
domiciliato	l4;5
domiciliazione	S4i+
domiciliazione _ attiva	aBO'
domiciliazione _ dalla	=Hi@
domiciliazione _ non	J@VN
domiciliazione _ stata	ACe@
domiciliazione attiva	h?>2
domiciliazione attiva non	UEN?
domiciliazione bancaria	a@HJ
domiciliazione bancaria attiva	gK9?
domiciliazione bancaria non	0GTW
domiciliazione e	DHk5
domiciliazione non	4Du(
domiciliazione non attiva	8Gm0
domiciliazione è	[@R?
domiciliazione è stata	ACe@
domicilie	>Fr0
domicilie _ cuota	BLc>
domicilie _ recibo	FIaC
domicilie su	AIf:
domicilie su cuota	BLc>
domicilie sus	FId>
domicilio	27-t
domicilié	V(aE
domiciliée	dHC?
domiciliër	l<V/
domiciliër :	jED6
domiciliër _ #	tAI*
domiciliër _ de	aLE@
domiciliër _ door	?KcE
domiciliër _ geweigerd	HNk8
domiciliër _ het	PIa;
domiciliër _ niet	aKC>
domiciliër _ op	IA3e
domiciliër _ stopgezet	@GDa
domiciliër gelieve	YKZ;
domiciliër geweigerd	?KcE
domiciliër geweigerd door	?KcE
domiciliër is	XO>]
domiciliër op	nE>7
domiciliër op #	iF@>
domiciliër stopgezet	5<fS
domiciliër uitvoer	fF><
domiciliër werd	=HNY
domiciliër werd geweigerd	HNk8
domiciliër werd stopgezet	@GDa
domiciliër wordt	gF@A
dominio	BA=d
domizilierung	f7Y3
don	0N1j
don _ nature	CdD:
don _ no	GU>W
don en	CdD:
don en nature	CdD:
don julián	FaV7
don't	VG/g
don't _ a	YH>Y
don't _ by	<GVR
don't _ it	Db<O
don't _ this	EcB@
don't _ to	aBOC
don't pay	5j<N
don't pay by	<GVR
don't pay it	Dc>C
don't pay this	GdD7
don't send	^JR<
donación	;j59
donación _ especie	Gc@<
donación en	Gc@<
donación en especie	Gc@<
donat	9q8/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donati	DCFa
donativo	BcA:
donc	2HaU
donc facturé	H>f<
donc rien	7eCO
donc à	@LNX
donderdag	RD>W
donderdag #	RD>W
done	YT-J
done #	=EFj
done _ #	=EGh
donne _ à	JSX>
donne lieu	JSX>
donne lieu à	JSX>
donné	R8=Y
donné sont	9JAd
dons	BcB=
dont	e@)_
dont quittance	nL0;
door _ #	0t2@
door _ :	+Is2
door _ bank	3IjD
door _ bezorger	eC7A
door _ de	YV2W
door _ gemeente	aGCB
door _ te	L;Ga
door _ verhuurder	ZJS<
door _ verzekeraar	MB;_
door _ we	MFa9
door _ werkgever	aG>B
door _ zorgverzekeraar	DHj2
door _ ¤	VHU:
door de	rI-?
door de bezorger	eC7A
door de gemeente	aGCB
door dus	GaGB
door en	XM]:
door factuur	EjC6
door factuur #	EjC6
door het	TVW/
door maar	MFa7
door nota	HcG>
door nota #	HcG>
door ons	;CPa
door patiënt	cBQ%
door patiënt ¤	SHU=
door u te	N<PQ
door uw	KAaE
door uw bank	3IhH
door uw verzekeraar	?E>c
door uw werkgever	_G@D
door uw zorgverzekeraar	DHj2
door verzekeraar	P>SL
door ¤	@BBe
door ¤ #	@BBe
doorgehaald	3x3)
doorgeven	aNGB
doorlopend	gA;5
doorlopende	J>b=
doorlopende _ :	UDS=
doorlopende _ sepa	4FjA
doorlopende machtig	G@d6
doorlopende machtig :	UDS=
doorlopende machtig sepa	4FjA
dopo	:Mh=
dopo _ #	@5j:
dopo _ consegna	IMc<
dopo _ del	OJW<
dopo _ pagamento	a<W-
dopo _ suo	OHT?
dopo il	I_W"
dopo il pagamento	R>a/
dopo il suo	OHT?
dopo l'utilizzo	OJW<
dopo l'utilizzo del	OJW<
dopo la	<P]H
dopo la consegna	IMc<
doppelt	<y.&
doppelt _ bitte	Dj96
doppelt ausgestellt	GaCA
doppelt ausgestellt bitte	GaCA
doppelt berechnet	Fb@;
doppelt verschickt	Id?;
doppia	7p27
doppione	5qO(
doreen	?FCe
dort	8GX[
dort ein	;Mj9
dorthin	>:_K
dos	-[Fa
dos cuota	DDdD
dos mese	@G;f
dos plazo	_CZ2
dos vece	8i5@
dossier	PgG;
dossier #	779p
dossier # #	ACFd
dossier :	=>8l
dossier _ #	8;<q
dossier _ au	>=d<
dossier _ pas	H_@K
dossier _ recouvrement	WBY7
dossier clos	eO;6
dossier de	S;c/
dossier de recouvrement	WBY7
dossier en	_DF?
dossier est	bA=E
dossier gesloten	Ed?;
dossier ne pas	H_@K
dossier offert	D?g8
dossier transmi	>>d<
dossiernummer	FA?b
dott	[92V
dott ssa	>@>g
douane	@i:>
double	8t35
double emploi	>fA:
douze	E=]K
douze mois	S>LR
dovrà	@JK^
dovuta	=MYI
dovuta _ intero	?7jC
dovuta per	?8iK
dovuta per intero	?7jC
dovute	HAe:
dovuto	UYS5
dovuto : euro	X+a1
dovuto : ¤	)6Kg
dovuto _ #	,"z,
dovuto _ euro	X+a1
dovuto _ zero	Yh(G
dovuto _ ¤	)6Kh
dovuto dal	fE@>
dovuto per	>;]P
dovuto zero	qZ%<
dovuto ¤	F]a+
dovuto ¤ #	,"z,
dovuto ¤ zero	Yh(G
down	65X[
down _ #	@LCd
down _ the	::j>
down and	G@YO
down as	INd?
down for	BLCa
download	FHaB
doña	B>Id
doña marta	QLa:
dpa	d=T5
dpto	=;=f
dr	K=H]
dr med	CADb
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
draft on #	eMG;
dragen	BUZ<
drauf	9j5>
draw	Y>JO
drawn	d?9F
drawn _ #	?J[R
drawn _ the	jLC6
drawn _ your	?ONa
drawn from	jF-?
drawn from the	jLC6
drawn from your	?ONa
drawn on	;G]V
drei	8@Ke
drei jahre	JL9f
drei monate	JM>b
drei raten	8He@
drie	G9,r
drie _ ¤	@MGa
drie keer	<LCe
drie keer ¤	@MGa
drie maanden	?E8j
drie termijnen	a?8T
drinkwater	@<ZW
drip	BGDb
dritte	;CZP
drive	EEAd
driver	A4aR
driver :	9@7k
driver _ collect	9Hj8
driver to	07v)
driver to collect	9Hj8
driver's	bGAA
driver's _ has	bGB=
driver's insurer	bGB=
driver's insurer has	bGB=
droit _ à	7>eL
droit d'auteur	XI[:
droit d'inscription	cQO,
droit de	?F@c
drop	<8ZX
drop _ the	THa?
drop in	FHbB
drop in the	GIc@
drop the	FLaB
dropp	2PYX
dry	B:Ch
dt	?F?h
dt #	@HAg
dto	-3fT
du	?LQa
du #	MeP?
du # #	8CZZ
du # :	C<TT
du # décembre	CG=i
du # e	Gc>@
du # février	4a;a
du # janvier	a4W<
du # juin	@R_=
du # mars	T^T7
du # novembre	FZ4Z
du _ #	4?Wa
du _ :	H/l8
du _ a	8HeN
du _ au	@AZS
du _ de	N;PU
du _ dernier	;IbB
du _ die	GNm4
du _ décembre	CG=i
du _ e	Gb=A
du _ février	4a;a
du _ janvier	a4W<
du _ juin	@R_=
du _ mars	T^T7
du _ novembre	FZ4Z
du _ précédent	<NdE
du _ public	aBEM
du _ semestre	QI@Y
du _ sera	]?d,
du _ vous	^H<Q
du _ zero	lDY'
du _ à	<<h=
du bureau	@@_G
du chantier	CGGa
du client	1F|,
du compte	ZEY7
du compteur	E>aL
du judo	aGGA
du loyer	OE^6
du matin	LDBa
du mois	V?a5
du mois :	CFe<
du mois de	YKM?
du mois précédent	<NdE
du moulin	DF?c
du musst	aKBC
du paiement	A@_H
du patient	Q?>_
du patient :	6Lw*
du port	CGAc
du présent	JH>a
du rhône	bBJ8
du service	KGa=
du solde	FId<
du syndic	CMb>
du syndic :	DNd;
du talon	BGh9
du tier	cM<B
du total	><h=
du trésor	aBEM
du trésor public	aBEM
du val	AB=d
du vieux	DCBb
du véhicule	CEg=
dubbel	3wE'
dubbel _ deze	Fc9F
dubbel gefactureerd	@j?7
dubbel verstuurd	EPW5
dubbele	>WSA
duches	CCAc
duda	A@:e
due # april	:L0y
due # february	6JAn
due # jan	bI1B
due # january	AL@p
due # july	HFd;
due # march	5L:t
due # september	INAc
due :	_:X>
due : #	M;d=
due : ¤	%A[V
due _ #	5EZ[
due _ :	*ZJ^
due _ april	:L0y
due _ as	^LI@
due _ completion	FLa?
due _ credit	^?K:
due _ february	3F?r
due _ jan	aI0C
due _ january	?L@q
due _ july	HFd;
due _ march	5L:t
due _ may	H@aJ
due _ payment	[K:]
due _ september	INAc
due _ week	KOa?
due _ you	]4V@
due _ zero	|;8"
due _ ¤	"9Gl
due after	a?L?
due after credit	^?K:
due amount	FJ<c
due at	@Je@
due at the	CMaC
due by	@HCj
due by #	AHGf
due date	IHFb
due date #	6LHp
due date :	.LGw
due date as	^LI@
due dt	FKBa
due for	WI=a
due from	Y:a8
due from you	Y:a8
due in	AI@b
due jan	aNCC
due jan #	aNCC
due january	9NGi
due january #	9NGi
due june	BMDa
due june #	BMDa
due may	FLc>
due may #	FLc>
due on	+JPc
due on #	1F?o
due on completion	FLa?
due on receipt	IFa>
due par	GJe9
due rate	;Ej:
due to	WdF2
due today	4:?e
due volte	9j=E
due within	MK:e
due within #	MK:e
due zero	v7*,
due ¤	V;JT
due ¤ #	">Yd
due ¤ zero	|;8"
dues	YA6Y
dunmore	@CBc
duplicaat	,Xn"
duplicaat _ uw	=j4<
duplicaat _ verzoek	J6hG
duplicaat op	B2k=
duplicaat op verzoek	J6hG
duplicaat voor	;o-:
duplicaat voor uw	=j4<
duplicado	4gW/
duplicado :	AaE7
duplicado _ a	G;bA
duplicado _ factura	E:j6
duplicado _ recibo	=Ek5
duplicado a	FJa<
duplicado de	A3^Q
duplicado de factura	E:j6
duplicado de recibo	IEf9
duplicado del	?LaD
duplicado del recibo	?LaD
duplicata	+Ii>
duplicata _ facture	AAj3
duplicata _ impayée	JI_:
duplicata _ non	JCb<
duplicata _ pas	4Da0
duplicata _ vos	Bk58
duplicata de	ACh4
duplicata de facture	ACh4
duplicata facture	C=n*
duplicata facture impayée	JI_:
duplicata facture non	JDa?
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
duplicate original	E<aN
duplicato	&Yr%
duplicato _ bolletta	E@aB
duplicato _ il	4Gg4
duplicato _ non	D>e;
duplicato _ uso	=k2@
duplicato ad	?f;A
duplicato ad uso	?f;A
duplicato l'originale	@>g8
duplicato richiesto	4,q3
duplicidad	4t83
duplikat	8ee*
duplikat für	=j5@
dura	@=;i
durante	:B8l
durante #	CJ>b
durata	<A6m
durata _ contratto	GG@a
durata del	GG@a
durata del contratto	GG@a
durata di	CMAb
durch	oQ<5
durch _ #	<q.9
durch _ einspruch	D@I[
durch _ guthaben	T;S=
durch _ mieter	aEC=
durch _ nr	Fd?=
durch _ rechnung	Eb>G
durch _ vom	Wg/9
durch den	T+YL
durch den mieter	aEC=
durch die rechnung	Eb>G
durch ihr	_6M9
durch ihr guthaben	T;S=
durch ihre	[M4X
durch rechnung	?r.4
durch rechnung #	Bl2;
durch rechnung nr	Fd?=
durch überweisung	N9h+
durchgeführt	aBH7
durchschlag	=j<7
durchschlag für	=j<7
during	QJ9a
during the	RK9_
durée	;=Sb
dus	TWS=
dus _ #	3KUa
dus _ over	aC6W
dus _ u	AJj9
dus niet	wA.6
dus niet over	dI7G
dus nog	CFc?
dus zelf	;BTW
duty	Y8-c
duty _ #	]B=J
duty ¤	]B=J
duty ¤ #	]B=J
dwangbevel	984l
dà	HAi5
dès	I1K_
dès #	GE7f
dès _ de	C:e=
dès _ prochaine	<HaG
dès la	;HZW
dès la prochaine	<HaG
dès réception	B?TV
dès réception de	ECa@
débit	k:S2
débit _ #	dF2C
débit _ :	PBb9
débit _ compte	bJ@B
débit _ dpa	hK9=
débit _ le	lD98
débit _ votre	aIK?
débit a	PHa?
débit de	aII@
débit de votre	aIK?
débit direct	Y<BM
débit du	bJ@B
débit du compte	bJ@B
débit préautorisé	S<f1
débit préautorisé :	DCc<
débit préautorisé dpa	hK9=
débit préautorisé le	aM>E
débit prévu	hD>:
débite	aJH@
débiter	6B^L
débiter _ compte	?IaJ
débiter votre	?IaJ
débiter votre compte	?IaJ
débiteron	aJH@
débiteron _ compte	aJH@
débiteron votre	aJH@
débiteron votre compte	aJH@
débiteur	V;ML
débiteur :	^A:F
débiteur _ #	9Ei>
débiteur de	FCa<
débiteur de #	9Ei>
débito	u)a"
débito _ !	@MaF
débito _ :	W:LO
débito _ dado	D?bJ
débito _ no	g>8B
débito _ por	CGaG
débito _ rechazado	AEaC
débito _ vto	aM9J
débito _ y	>Ie@
débito automático	a1]2
débito automático !	@MaF
débito automático :	W:LO
débito automático dado	D?bJ
débito automático no	g>8B
débito automático vto	aM9J
débito automático y	>Ie@
débito en	fAQ5
débito rechazado	CGaG
débito rechazado por	CGaG
débité	~?7"
débité :	o<61
débité _ #	p;C-
débité _ de	dIAB
débité _ la	gI:A
débité _ votre	bFI=
débité de	oD;8
débité de #	eK<F
débité de la	fI;B
débité de votre	bFI=
débité le	bDP8
débité le #	bDP8
débité sur	bFE@
débitée	{4G"
débitée _ #	^DQ4
débitée _ le	iJ::
débitée de	oF1:
débitée de #	mF1<
débitée le	?Jg;
débitée le #	?Jg;
débitée à	bF=C
débutera	GNf;
débutera à	HOb@
déc	4CEn
décembre	7A3{
décembre #	<H5u
décembre :	GLCa
décembre _ #	FLBb
décembre _ la	GHd=
décembre nous	Hd8B
décennale	BCCb
déchet	BEDa
décision	=a_/
décision de	CaA?
décision du	KYW?
déclarant	FGCa
déclaration	;:;i
déclarez	;K:g
décommandé	=8_N
décompte	<DCi
déduction	.9t6
déduction :	?JaC
déduction : #	?JaC
déduction _ #	?JaC
déduction _ votre	>Me>
déduction de	8Al<
déduction de votre	>Me>
déduire	8Cp0
déduire :	:Dk2
déduit	h(b"
déduit :	5Lo:
déduit : #	5Lo:
déduit _ #	-Jr5
déduit _ dû	IAfC
déduit _ la	6>m5
déduit _ reste	KCg>
déduit _ à	ICe1
déduit de	Y4f-
déduit de la	6>m5
déduit il	KCg>
déduit il reste	KCg>
déduit net	?Bq1
déduit net à	?Bq1
déduit reste	PA_7
déduit reste dû	IAfC
déduit solde	U@Y>
déduit solde à	;McG
déduite	W2ZD
déduite _ à	9Ni;
déduite de	g@?@
déduite reste	8Ep2
déduite reste à	9Ni;
défaut	84Rc
défaut _ paiement	F;s2
défaut de	D;p:
défaut de paiement	F;s2
définitif	98g?
définitive	IEaA
défunt _ #	7LZX
dégrèvement	-rj"
dégrèvement _ vous	5jEH
dégrèvement partiel	IJk4
dégrèvement total	/~"'
dégrèvement total vous	5jEH
déjà	G-aM
déjà _ #	BFaC
déjà _ :	0Jp3
déjà _ ?	>?[R
déjà _ cette	Y:Y8
déjà _ zero	5IkB
déjà déduite	a=W6
déjà encaissé	j@=6
déjà payé	77jG
déjà payé ?	E@OX
déjà payé cette	^BM>
déjà prélevé	NHa;
déjà réglé	[?FH
déjà réglé cette	>AiA
déjà réglé zero	5IkB
déjà versé	AHi8
déjà versé #	BHg9
délai	6FEg
délai _ paiement	FH<d
délai cotisation	KWP?
délai de	AF=f
délai de paiement	FH<d
démarche _ nécessaire	jI9;
démarche n'est	nG64
démarche n'est nécessaire	jI9;
démission	DWZ9
démission datant	DWZ9
dépannage	U@Z9
départ	2aMR
départ #	AG>d
département	h?A3
dépen	f,a"
dépen nous	[@V;
déplacement	=d8K
déposer	FL7i
déposer votre	HOBa
dépôt	R6WM
dépôt _ garantie	V:VF
dépôt de	V:SI
dépôt de garantie	V:VF
désactivé	CKaC
désignation	E=Aa
désormai	7Bj?
détacher	BDq-
détruire	Fe?<
día #	gHX)
día # ;	ONW?
día # se	HNd>
día _ #	?KO]
día _ ;	ONW?
día _ la	>MYP
día _ que	dIC;
día _ sus	MEa2
día de la	?N[M
día del	aL8M
día en	MEa6
día en sus	MEa2
día para	XJ@T
días	;<Pa
días _ #	EM<e
días _ de	MN@a
días _ factura	KN:f
días _ para	JEg;
días _ se	KHBa
días _ sin	J<l4
días a	GN>c
días de	AJ6j
días fecha	KN:f
días fecha factura	KN:f
días natural	@DEa
días natural para	JEg;
días natural se	NN9g
días para	JK;d
días se	GIg8
días sin	@Ek4
días y	LIb?
dû	M6ST
dû #	'9bL
dû # ¤	'9bL
dû :	YRX4
dû : #	"8lF
dû : chf	DDe5
dû : néant	k],3
dû : zero	s?.:
dû _ #	"7r@
dû _ chf	DDe5
dû _ le	ABe<
dû _ néant	k],3
dû _ zero	u?,?
dû _ ¤	g<FC
dû chf	RMd8
dû en	<F_F
dû le	:D;g
dû le #	AI=c
dû par	<Ak6
dû par le	ABe<
dû sur	OFZ5
dû zero	wG*4
dû zero ¤	wG*4
dürfen	@C8i
e	<CKk
e #	<D8r
e # jan	JO>c
e _ #	B@WS
e _ :	.R4o
e _ a	1FeE
e _ da	4Vf9
e _ dalla	FX>X
e _ il	<aLJ
e _ jan	JO>c
e _ la	;>q?
e _ le	]SV4
e _ non	G>l2
e _ sanzione	GLc1
e _ scusiamo	DXW@
e _ sur	bD@G
e a	6Bm7
e a #	DDj6
e appel	AKId
e bank	@H^H
e ci scusiamo	DXW@
e del	IJBb
e del #	IJBb
e genoeg	bNB@
e geïncasseerd	cL<E
e i	[J>S
e i #	[J@N
e il	=AAf
e imposte	@C@e
e la	FUa;
e la sanzione	GLc1
e le	DGFa
e mail	:]CO
e mensualité :	?OLc
e onorari	aBV3
e poi	TFa<
e poi la	GHcC
e può	KFc=
e rate	LGf<
e saldo	u8*-
e se	MJ>c
e semestre	BIBc
e sostituisce	EI^:
e sostituisce il	CbBF
e sostituisce la	H,r@
e spese	BC@d
e termijn	2LFp
e termijn #	4MKn
e transfer	BMBb
e v	DCHe
e va	>ESW
e versement	AG?i
e échéance	b@X4
e échéance le	b@X4
each	a?QI
each _ from	aOJ@
each _ to	EI?c
each _ you	_K@Q
each and	?LaH
each month	aIDE
each month from	aOJ@
each on	APEa
ean	B><l
earlier	-4x0
earlier bill	;Ag<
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
easy	8?R_
eau	F92k
eaux	==Bf
eaux du	CBAa
ebill	e,m"
ebill :	K@h1
ebill : paiement	ZLL;
ebill _ aktiv	_H<E
ebill _ freigegeben	WF]9
ebill _ lsv	HOa?
ebill _ paiement	ZLL;
ebill _ sie	ELaA
ebill dauerfreigabe	_H<E
ebill dauerfreigabe aktiv	_H<E
ebill oder	HOa?
ebill oder lsv	HOa?
ec	Q@RF
ec _ bezahlt	nL29
ec karte bezahlt	nL29
ecco	@E8f
echte	INX3
echte factuur	KHa6
economiche	BBIb
ed	CEAb
edificio	8??l
education	a<K<
een	'@Ms
een _ die	LHa@
een _ en	FeDD
een _ factuur	EWQ0
een _ is	<C[S
een _ jaar	YKa;
een _ kan	GKf>
een _ kunt	LIt(
een _ met	?W:a
een _ nota	IGc8
een _ op	FEBa
een _ overboek	VDb6
een _ reken	=_>O
een _ tot	F6i9
een _ van	F<N]
een _ wordt	=I^Q
een aanman	KL=c
een achterstand	@J[I
een achterstand van	@J[I
een afbetalingsplan	HG?a
een bedrag	@MdB
een besluit	NIb>
een bezwaarschrift	FEl3
een deel	7GPY
een deel van	<EaF
een domiciliër	IMc>
een heel	YKa;
een heel jaar	YKa;
een incassobureau	JI=a
een jaar	PI=a
een kopie	=CRU
een kopie van	FGm0
een kwitantie	<Dh;
een machtig	3Bv2
een nieuwe	:n5A
een nieuwe reken	BeE9
een openstaande	EHe8
een overzicht	FT]6
een overzicht van	FT]6
een periodieke	VDb6
een periodieke overboek	VDb6
een reken	B3k;
een tego	h=:A
een tego van	h=:A
een tweede	M;eD
eenpersoonskamer	65Sa
eens	FB;h
eens met	HDCa
eenvoudig	@Gd;
eenvoudig _ ideal	@Gd;
eenvoudig via	@Gd;
eenvoudig via ideal	@Gd;
eerder	A;ZP
eerdere	08p5
eerst	IBe=
eerst _ #	XMa8
eerst _ de	SJZ>
eerst af	JF^@
eerst de	LNc=
eerst zelf	>K^J
eerste	R.:e
eerste _ #	^C1S
eerste _ ontvangen	<Ij2
eerste afschrijv	dLB<
eerste halfjaar	ID<a
eerste herinner	?@=e
eerste op	jJ><
eerste op #	lJ?8
eerste termijn	4EgF
eerste termijn ontvangen	<Ij2
eerstvolgende	gGY1
efectivo	X,VK
efectivo #	_KC@
efectivo _ #	dA@6
efectivo _ con	DJa?
efectivo _ tarjeta	=M4h
efectivo el	aEBC
efectivo el #	bEE<
efectivo o	:IWY
efectivo o con	DJa?
efecto	4y@2
efecto _ #	IEeC
efecto _ liquidación	HbF=
efecto _ sanción	JaAC
efecto del	AP9a
efecto la	Ei>7
efecto la liquidación	HbF=
efecto la sanción	JaAC
efecto no	Gd>=
efectuado	fCY1
efectuar	EHk3
effectif	KL?a
effective	BMDb
effectuer	aDP?
effectué	aCO/
effet	>Xb:
effet _ #	DIb@
effet le	EJc?
effet le #	EJc?
effetto	<iB:
effettuare	Qa=R
effettuare _ pagamento	?dAN
effettuato	mB5=
effettui	YX;F
eft	j57M
eggs	:GG^
ehrenmitgli	?o8.
eigen	6Nh=
eigen _ #	;D^G
eigen _ door	8IK]
eigen _ wlz	^K@H
eigen administratie	=aM;
eigen bijdrage	N8^C
eigen bijdrage :	SK9_
eigen bijdrage wlz	^K@H
eigen reken	2Cn9
eigen risico	@7eF
eigen risico #	;D^G
eigen risico door	8IK]
eigen risico van	MI]>
eigenaar	:9a_
eigenanteil	J4WR
eigenanteil #	=A9g
eigenanteil # ¤	@A:f
eigenanteil _ #	;Jj9
eigenanteil _ abzug	;Hk7
eigenanteil _ ¤	a>5a
eigenanteil beträgt	=Ke?
eigenanteil beträgt #	=Ke?
eigenanteil nach	;Hk7
eigenanteil nach abzug	;Hk7
eigenanteil von	>Dh8
eigendom	0FaQ
eigene	eD:>
eigentum	?BRS
eight	=;8m
ein	G7[V
ein _ auf	;aKC
ein _ befreit	GEc=
ein _ für	RMh3
ein _ gegen	LHg6
ein _ lastschriftmandat	WI4d
ein _ liegt	:DaH
ein _ mandat	QIa;
ein _ nicht	fJ:N
ein _ von	<AOa
ein bitte	dDU1
ein bitte nicht	fJ<@
ein die	@Dn1
ein erlagschein	VHY<
ein guthaben	6aVB
ein mandat	NOg9
ein sepa lastschriftmandat	WI4d
ein sepa mandat	QIa;
ein wird	GF=a
einbauschrank	@?@e
einbehalt	s5=2
einbehalt _ gehalt	?FOX
einbehalt vom	c>?I
einbehalt vom gehalt	?FOX
einbehalt über	m<@3
einbehalten	~&."
einbehalten :	eD=<
einbehalten : #	eD=<
einbehalten _ #	bAF8
eind	f@5N
eind _ de	eHC9
eind van	dHA?
eind van de	eHC9
eindafreken	TDe<
eindafreken _ #	@I[R
einde	CC=f
eindigend	aCN<
eindigend _ #	aCN<
eindigend op	aCN<
eindigend op #	aCN<
eindigt	GE6d
eindigt _ #	SG9Z
eindigt op	SG9Z
eindigt op #	SG9Z
eindstand	HG@a
eine	:OTT
eine _ abrechnung	@XSD
eine _ der	>;w+
eine _ des	H@e>
eine _ für	C8eA
eine _ ist	SW>X
eine _ lastschriftmandat	DFa=
eine _ mit	DGaD
eine _ rechnung	W_:C
eine _ von	,;bN
eine eigene	eD:>
eine einzugsermächtigung	BLe?
eine kopie	?1w+
eine kopie des	ICaC
eine kündigung	BA>c
eine monat	HI7j
eine nachforderung	?DZT
eine nachzahlung	1B_L
eine nachzahlung von	1B_L
eine neue	Cf<A
eine neue rechnung	Hb>F
eine quittung	ALaE
eine sepa	DFa=
eine sepa lastschriftmandat	DFa=
eine verrechnung	?Gi6
eine verrechnung der	ELa?
eine verrechnung mit	EHc<
eine zahlung	VWT5
eine zahlung ist	]Y:J
einem	??XP
einen _ der	FIaB
einen _ erteilt	cH@=
einen _ von	CBg;
einen einziehungsauftrag	aHF=
einen einziehungsauftrag erteilt	bH@>
einen teil der	FIaB
einer	74R]
einer summe	DL>d
einfacher	7L^T
eingang	GS1f
eingang _ #	e:R6
eingang bei	DG9g
eingang von	^;U6
eingang von #	^;U6
eingegangen _ #	LH9X
eingegangen am	LH9X
eingegangen am #	LH9X
eingegangen die	D^]2
eingeht	;;aK
eingelangt	>8Ya
eingeleitet	67ZV
eingelöst	c7Y(
eingelöst rest	P@[=
eingelöster	SLS=
eingelöster _ :	SLS=
eingelöster gutschein	SLS=
eingelöster gutschein :	SLS=
eingereicht	cB@?
eingestellt	7r25
eingestellt das	BaFD
eingezogen	jCF<
einhebung	_Z?8
einheit	=AAf
einheit #	?EIf
einkauf	DG@a
einkommensteuer	=9:n
einkommensteuer #	GEJa
einkünfte	;@Be
einmal	[I+f
einreichung	FGd@
einschließlich	bB+^
einschreiben	<<=j
einspruch	.KdB
einspruch _ abgewiesen	B<c@
einspruch _ die	B>PU
einspruch ist	KH<d
einspruch wird	;^FS
einspruch wird die	D@I[
einspruch wurde	B<c@
einspruch wurde abgewiesen	B<c@
einwendungen	IH7g
einzahlung	G:aE
einzahlungsschein	IL?d
einzahlungsschein _ bei	?GAd
einzahlungsschein liegt	?GAd
einzahlungsschein liegt bei	?GAd
einzel	A>Cg
einziehungsauftrag	u,_"
einziehungsauftrag _ haben	bH@>
einziehungsauftrag _ vor	g=9A
einziehungsauftrag erloschen	1:k8
einziehungsauftrag erteilt	bH@>
einziehungsauftrag erteilt haben	bH@>
einziehungsauftrag liegt	g=9A
einziehungsauftrag liegt vor	g=9A
einziehungsauftrag von	fL:<
einziehungsauftrag vorhanden	UJX@
einzug	o8G6
einzug _ #	UA7U
einzug am	qG;.
einzug am #	aKHA
einzug per	aJEA
einzug von	ELa@
einzug zum	gFC7
einzug zum #	bHF<
einzugsermächtigung	D9l.
einzugsermächtigung _ nicht	?Jl2
einzugsermächtigung _ vor	cI>=
einzugsermächtigung _ wir	RLV8
einzugsermächtigung liegt	aDAK
einzugsermächtigung liegt vor	cI>=
einzuzahlen	+Qi8
einzuzahlen _ de	58p1
einzuzahlen auf	58p1
einzuzahlen auf de	58p1
einzuziehen	TH^3
ejecutivo	H50r
ejemplar	KeW.
ejemplar _ el	<Ji0
ejemplar _ la	>6VQ
ejemplar para	-Xa5
ejemplar para el	?1n5
ejemplar para la	>6VQ
ejemplo	9r7(
ejemplo _ recibo	CfA4
ejemplo de	;s/+
ejemplo de recibo	CfA4
ejercicio	>GaU
el #	ZN8U
el # %	19fI
el # de	eP)R
el _ #	]M8R
el _ %	19fI
el _ :	0C^N
el _ ;	BFcA
el _ a	i5GF
el _ abona	7Ef@
el _ al	?FAc
el _ ante	<=^L
el _ asume	];U5
el _ automático	BEh7
el _ cierra	5DDi
el _ como	bACH
el _ completo	_BX7
el _ con	FHbE
el _ corre	6KjA
el _ cuando	1Dm>
el _ cubrió	_:U5
el _ debe	GLe9
el _ devuelto	eAF3
el _ domiciliado	1Lp@
el _ durante	HJ9a
el _ día	XFa;
el _ el	jR5=
el _ en	F>SU
el _ es	XA3a
el _ está	<K[L
el _ ha	@e=>
el _ la	CJi4
el _ le	:fM6
el _ lo	LcZ*
el _ mayo	6Ij<
el _ me	?CbH
el _ mes	:Fi;
el _ mínimo	EBp,
el _ no	cDGH
el _ nos	?>cK
el _ paga	_CN-
el _ para	5UKZ
el _ pero	GCf8
el _ que	K;I]
el _ queda	a:[?
el _ quedará	4HcQ
el _ recibo	]RO5
el _ sale	cID4
el _ se	_?=Y
el _ será	R=UL
el _ sigue	CBh9
el _ su	IGgA
el _ tendrá	OOh7
el _ total	SHc(
el _ una	A@j6
el _ ya	S9XJ
el _ íntegro	[D9[
el abono	V?YA
el abono a	GCaA
el administrador	@A?b
el agua	?>Wa
el alquiler	]IQ@
el alumno	eFG8
el ampa	a8]*
el anticipo	d:U1
el anticipo cubrió	_:U5
el archivo	J_@F
el ascensor	>??e
el asegurado	GCf7
el ayuntamiento	dXC*
el ayuntamiento asume	];U5
el banco	L@aH
el banco a	aLCB
el banco como	gB>>
el banco el	mIB1
el banco en	YJT;
el banco me	?Eg=
el banco nos	<?aO
el bizum	IEc?
el bizum no	KGf7
el bono	;GOW
el cargo	Ia["
el cargo de	HGd<
el cargo por	Df>4
el casero	>iA1
el cliente	;V]1
el cliente no	9]O;
el cobro de	G]>Q
el comedor	WBY/
el comedor de	]FP5
el comprobante	.<nE
el concepto	FF;c
el conductor	SDV=
el consumo	aY=?
el contrato se	IH?b
el contribuyente	G>a@
el coste	bC?@
el curso lo	IG]9
el de	1Mq6
el de mayo	6Ij<
el depósito	YFU=
el depósito que	CLaB
el desatasco	TG[7
el descuento	T3p(
el descuento por	?9m6
el detalle	CD@c
el deudor	CJd?
el dinero	<GBe
el dispositivo	=<l;
el dividendo	[KS7
el documento	=GcA
el débito	@Hf9
el débito automático	@Je:
el día	jG>@
el día #	kHA7
el día de	?N[M
el empleado	^DJ<
el equipo	<D>e
el expediente	Q_@I
el expediente queda	aFa<
el huésp	UBX=
el impago	E?XM
el importe	Z:d.
el importe completo	[IV;
el importe de	I?g)
el importe en	>JbG
el importe para	>=eD
el importe se	[FO<
el importe total	XSW)
el ingreso	>H<h
el justificante	<JWU
el justificante de	=LdA
el juzgado	aFK=
el lune	_B8R
el mes	@HcC
el mismo	DEbE
el mismo día	GHb@
el mostrador	^HN8
el paciente	9;t)
el pago	G@YO
el pago ?	KMa<
el pago con	HJx&
el pago de	K>h9
el pago mínimo	EBp,
el pago no	>LcG
el pago por	a=@L
el pago tendrá	OOh7
el plazo	>CCd
el plazo se	FH9g
el portal	?DAd
el precio de	Da?E
el presente	Dc?B
el presupuesto	:7Ya
el principal	FCf8
el procedimiento	=@XN
el procedimiento de	EEa@
el propietario	Qa=;
el próximo	UBc4
el próximo recibo	YFT<
el que	YHO>
el recargo	@JaI
el recargo pero	JEa=
el recibo a	hI6F
el recibo de	a[<M
el recibo del	SAa<
el recibo devuelto	eAF3
el recibo domiciliado	1Lp@
el recibo lo	hF=8
el recibo por	b@<S
el recibo se	>BaP
el recurso	B>n2
el reembolso	?DaM
el reembolso a	EKbA
el reglamento	DDCa
el repartidor	]>L=
el resto	<A[V
el resto del	SFT:
el resto lo	>MaN
el saldo	UPV.
el saldo de	@YMB
el seguro	N:e:
el seguro de	XE[3
el seguro del	aH;K
el sello	F@c=
el servicio	DD:e
el suministro	@GaI
el sábado	?G?e
el sábado #	?G?e
el taller	;]IK
el tesorero	hK2V
el titular	bCP3
el torneo	FSY;
el torneo se	FSY;
el total	iHG6
el total de	^IK@
el trabajo	KaA?
el tránsito	G>o5
el usuario	HIe8
el vencimiento	KL?a
el último	cDL:
el último día	[M>M
el último mes	EFb?
electric	;:<n
electricidad	9;6j
electricity	78Di
electricity bill	=?>e
electronic	CLg:
electrónica	9?8j
electrónica _ #	BL8a
electrónica n	GU;a
electrónica n #	GU;a
elektriciteit	@@>f
elektrizitätsabgabe	@>Be
elektro	??Bd
elemento	:>Cm
elena	35U]
elettrica	<A_[
elettrico	>Co0
elettronica	GDaF
elettronica _ a	MKi4
elettronica _ saldare	MM]@
elettronica da	MM]@
elettronica da saldare	MM]@
elettronico	[@@S
eliminata	6p44
elk	;FBb
elkaar	;FSX
elke	e:DJ
elke maand	mL=6
ella's	XL]>
ella's _ on	XL]>
ella's swimm	XL]>
ella's swimm on	XL]>
elle	82Ke
elle _ jamai	N?PT
elle _ prélevée	_PJ@
elle _ à	<CXV
elle est à	<CXV
elle vous	@IeC
ello	aJ=O
elphin	BCDe
els	^GX6
else	7IgG
else _ pay	CMi8
else _ use	AMc@
else please	ALc@
eltern	O=]I
elternbeitrag	Z8GQ
elvira	CDEa
eléctrica	ECGa
eléctrico	=FBa
em	BBCb
email	A?TU
embargo _ su	ZIT4
embargo de su	ZIT4
embrague	??Be
emergency	=>:m
emessa	2XSL
emessa _ #	?@Fc
emessa _ errore	Cl8<
emessa il	==Ch
emessa il #	?@Fc
emessa per	Cl8<
emessa per errore	Cl8<
emesso _ #	R??Z
emesso il	6BCm
emesso il #	8EEk
emesso in	=?d?
emil	;:=n
emisión	8B@m
emisión :	>MFg
emisión : #	>MFg
emisión _ #	>MFg
emisora	9<O_
emisora #	:=Pa
emissione	2aVA
emissione :	EK>d
emissione : #	EK>d
emissione _ #	CI<f
emitida	8]4W
emitida _ #	;Y;^
emitida _ error	Ie?:
emitida el	Ca;X
emitida el #	Ca;X
emitida por	Ie?:
emitida por error	Ie?:
emitido _ #	W<FM
emitido por	Ee<?
emitió	Cf?A
emitió _ error	Dd@A
emitió por	Dd@A
emitió por error	Dd@A
empaste	?AEg
empfang	?Kb=
empfangsschein	64ZS
empfänger	<UMO
empiezan	@IHa
empiezan el	@IHa
emplacement	Y?AV
empleado	^DJ<
empleador	DEa?
empleador :	DEa?
empleador : ruiz	DEa?
empleador _ ruiz	DEa?
emploi	>fA:
employer	o;M,
employer _ longer	?GNY
employer _ this	eG>A
employer has	dGF7
employer no	?GNY
employer no longer	?GNY
employer pays	gH;>
employer pays this	dJ>D
employer settl	_J@J
employer settl this	_J@J
employer's	HMa<
employeur	[;a(
employeur :	@Ba@
employeur : moreau	@Ba@
employeur _ la	bJA@
employeur _ moreau	@Ba@
employeur ne	CEaA
employeur vous	>MdI
empresa	h7S-
empresa _ de	:H_R
empresa _ la	]JN=
empresa _ no	=DfF
empresa le	X?QE
empresa no	8IiA
empresa paga	ZKK@
empresa paga la	AOaI
empresa ya	ZAN=
empresa ya no	=DfF
en # #	IG6c
en # el	eM<E
en # rechazada	;Fi:
en _ #	j6<K
en _ :	T;HT
en _ ;	>L_O
en _ a	f1:R
en _ al	bGD:
en _ alquiler	ZJX6
en _ ante	:M[T
en _ app	BGAa
en _ avant	?Dk8
en _ brief	@aIE
en _ cajero	JMAa
en _ ce	VK[9
en _ compte	Ge9R
en _ concepto	FF;c
en _ cpas	TGW4
en _ cuota	dFD:
en _ d'année	<<[L
en _ daarna	JNaD
en _ december	AKKb
en _ desde	<2Dh
en _ deze	[[=7
en _ een	E4aI
en _ el	lA:;
en _ empresa	CGaI
en _ es	bEU0
en _ esta	IY=]
en _ este	5Ds7
en _ factura	R7NT
en _ faveur	?8]L
en _ fecha	_M;W
en _ fois	T>7d
en _ gracia	dK<@
en _ hem	@Lc?
en _ j	YKP>
en _ junta	BK@d
en _ juzgado	cK?C
en _ la	T<[D
en _ le	G>]J
en _ merci	EHj3
en _ met	V=n5
en _ mostrador	^HN8
en _ ne	H]_=
en _ niet	>I]P
en _ no	8[RF
en _ nu	Gb@@
en _ o	/F]U
en _ oficina	4>aP
en _ op	cC>=
en _ ou	=LMY
en _ oxxo	JK@a
en _ pague	;>i?
en _ par	N;UL
en _ plan	VIS?
en _ plazo	VDb;
en _ rechazada	;Fi:
en _ recibamo	CHc;
en _ recibo	T_E7
en _ refusée	AJDa
en _ siguiente	;Nm7
en _ sin	=c?A
en _ sur	4i7<
en _ tarjeta	U@NL
en _ tienda	DE=c
en _ totalidad	RZL.
en _ u	8[PO
en _ un	IJ?_
en _ uw	<7j9
en _ valeur	?i?5
en _ van	:;9l
en _ vece	=B=g
en _ versement	DIDb
en _ voluntario	HLf:
en _ voor	4GeM
en _ worden	E<^T
en _ y	CK8h
en _ zijn	QB<^
en _ ¤	A_U;
en _ à	fFP(
en attente	"Zk'
en attente de	:aP0
en beneficio	aFI:
en betaal	@=m9
en betaal met	G=i:
en caja	d5Y0
en cas	::WT
en cas de	=<VS
en caso	@E_L
en caso de	CGaF
en charge	X:RH
en charge cpas	TGW4
en charge en	bF;H
en charge la	XKR5
en charge par	H:TS
en charge refusée	AJDa
en charge à	oI;,
en cour	_4MH
en cour d'année	<<[L
en cualquier	@@RW
en cualquier oficina	JMb?
en cualquier oxxo	JK@a
en cuanto	CHc;
en cuanto recibamo	CHc;
en cuenta	pTP%
en cuenta #	hLC6
en cuenta :	fL@=
en cuenta el	eIP6
en cuenta es	WF]2
en cuenta esta	IY=]
en cuenta este	5Ds7
en cuenta la	]EP?
en dan	CM?d
en de	6U/n
en demeure	9:RS
en demeure de	EI9f
en deux	GH;d
en deux fois	JN=d
en deze	=X_5
en deze brief	BaQ4
en die	GG=c
en dient	AIcB
en dos	a<FJ
en dos plazo	_CZ2
en décembre	?K;d
en déduction	9?g>
en efectivo	c4a0
en efectivo #	_KC@
en efectivo el	bEE<
en efectivo o	CJj+
en el	C6Dm
en el alquiler	ZJX6
en el banco	2D[S
en el concepto	FF;c
en el juzgado	cK?C
en el mostrador	^HN8
en enero	aD>H
en es	V>i(
en es #	V>i(
en especie	Gc@<
en espèc	c>U9
en espèc j	YKP>
en este	<<k=
en garantía	ZSN*
en garantía sin	=c?A
en geen	La1W
en het	AE>b
en hoeft	Wa=<
en hoeft deze	S]=<
en julio	;Mf?
en junta	<a@I
en kunt	HaE=
en la app	BGAa
en la cuota	XLS@
en la factura	^<X7
en la fecha	_M;W
en la junta	BK@d
en la oficina	9AhC
en la tarjeta	jF<F
en la web	[K?S
en ligne	M>bA
en ligne de	dNA7
en ligne par	ENe:
en los próximo	WK?V
en línea	GD?b
en mano	RHZ<
en mayo	GH^?
en met	ND>^
en met #	,I8x
en metálico	m?H/
en moet	=;cE
en nature	CdD:
en notre	-8_O
en notre faveur	-8_O
en nuestra	8@^S
en nuestra cuenta	@KZU
en nómina	o:@-
en ordre	aD8E
en otro	?d=E
en pago	hC=4
en papel	@4Bj
en período	HLf:
en período voluntario	HLf:
en place merci	ZNU>
en prélèvement	K?d3
en quatre	XJ9Z
en quatre fois	YK;X
en recepción	P:MQ
en recouvrement	Ac8I
en rede	WDV=
en rede de	WDV=
en règlement	W9Q:
en règlement de	W9Q:
en signant	DKf=
en signant ce	DKf=
en souffrance	:=SY
en su	VPY/
en su banco	aJM@
en su cuenta	_@W/
en su plan	VIS?
en su tarjeta	D@YU
en su totalidad	RZL.
en sus	KBc.
en sus pago	MEa2
en suspenso	@LXT
en tenir	Ge9R
en tenir compte	Ge9R
en tienda	7JCh
en tienda de	<KSY
en totalité	PfL%
en totalité par	fG6C
en tres	TI6f
en troi	IB6m
en troi fois	PF<b
en troi versement	DIDb
en tu	hK=?
en u	2IkB
en un	>FJ_
en une	aI:S
en une fois	aJ<Q
en ventanilla	V:c3
en ventanilla o	@MaI
en vermeld	ILa?
en vermeld het	ILa?
en vervalt	@a>N
en voor	K=XO
en vraagt	GNe9
en worden	E_J9
en wordt	6IJe
en ¤	9M]V
en ¤ #	9M]V
encaissement	e9["
encaissement _ #	^KL<
encaissement le	^KL<
encaissement le #	^KL<
encaisseron	aI@K
encaisseron #	dI@=
encaissé	z"D)
encaissé _ #	a>8H
encaissé dossier	m636
encaissé le	a>8H
encaissé le #	a>8H
encaissé par	nA1<
encaissée	f%e"
encaissée _ #	kJL5
encaissée _ réception	BMaA
encaissée le	kJL5
encaissée le #	kJL5
encaissée à	BMaA
encaissée à réception	BMaA
enclos	C8?j
encore	*6[]
encore #	=BaD
encore # ¤	?Ck7
encore _ domiciliation	KLb>
encore _ place	NNa@
encore _ ¤	?Ck7
encore de	JKe;
encore de domiciliation	KLb>
encore en	NNa@
encore en place	NNa@
encore à	6HaP
encuentra	nF-R
end	H@?f
end _ the	[JW@
end of the	[JW@
endbetrag	2c@J
endbetrag zero	>o0>
ende	Y<GU
ende der	a?DO
ende januar	MM@_
ended	2^k-
ended _ #	?IcB
ended _ month	KEi5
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
ending _ #	]H]3
ending _ :	BL;f
ending _ and	NI^?
ending _ declin	ACl)
ending _ on	S];C
ending _ was	:IaR
ending in	]J^.
ending in #	]J^.
ends	2??r
ends #	?F<g
ends _ #	>IIe
ends on	=FDg
ends on #	>IId
endziffern	SGZ?
endziffern #	SGZ?
ene	J?KW
ene #	QA:T
ene # #	>FHg
ene _ #	>FHg
energia	;:7o
energia _ #	FD@b
energie	:8Hi
energiebelast	77aH
energy	72Ik
energía	<>;h
enero	N>Da
enero #	7B8o
enero :	;F>g
enero : #	=F@e
enero ;	UMZ@
enero _ #	MC5a
enero _ el	SE@U
enero a	ALKb
enero de	PH:^
enero de #	PH:^
enero el	JNe<
enero se	dND>
enero y	MH9d
enfant	=V7a
enfant :	<;Bj
enforcement	=F<j
engineer	a9;T
engineer ltd	fJ9;
english	=@=g
enkel	JW=a
enough	G@TW
enough for	;HcA
enpav	FDBa
enpav #	FDBa
enpav # %	FDBa
enpav _ %	FDBa
enregistré	Q5a:
enregistré _ ce	RES>
enregistré aprè	JK^@
enregistré pour	RES>
enregistré pour ce	RES>
enregistrée	TkF"
enregistrée _ #	Z[=;
enregistrée _ expiré	@Nh<
enregistrée a	RLa;
enregistrée a expiré	@Nh<
enregistrée dans	]^;B
enregistrée expirée	:@hD
enregistrée le	Z[=;
enregistrée le #	Z[=;
enroll	L7_C
enroll _ autopay	RAb5
enroll in	V9[<
enroll in autopay	RAb5
enroll today	CKd<
enrollment	8IcJ
ensuite	E7<i
entbindet	LHf8
ente	<5Ja
ente creditore	>:RX
enter	CJEe
entera	aCF@
entfallen	D6TW
entfallen #	G:=g
entfällt	5m_1
enthalten	V0d;
enthalten _ an	WHS?
enthalten rechnung	WHS?
enthalten rechnung an	WHS?
enthaltene	8D7m
entidad	I2UW
entidad _ con	IM@_
entidad _ el	aI>F
entidad atenderá	aI>F
entidad atenderá el	aI>F
entidad colaboradora	;9[O
entidad colaboradora con	IM@_
entire	H]=K
entire balance	H]>J
entitlement _ #	EIHa
entièrement	cD7N
entlassung	O>OX
entlassung #	BHIb
entnommen	r3,2
entonc	?<MZ
entonc no	ABBa
entrada	4?8p
entrada de	BEGa
entrance	EDCa
entrant	GMBa
entrate	9B[X
entraîne	A@Fa
entre	7>aP
entre _ #	8LGj
entre el	8LGj
entre el #	8LGj
entre temp	MAe?
entrega :	:N=h
entrega _ cuenta	XGY;
entrega a	XGY;
entrega a cuenta	XGY;
entrega de	THZ8
entregada _ #	=L]P
entregado	F@cB
entregado #	ZD.O
entregado # :	iH2;
entregado :	[K=H
entregado : #	[K=H
entregado _ #	QG7U
entregado _ :	iH2;
entregar en	KM^?
entregue	dHB?
entreguen	LN?b
entreguen #	MN?a
entreguen # ¤	MN?a
entreguen _ ¤	MN?a
entreprise	QE[=
entreprise _ paie	QE[=
entretien	D@?c
entri	AGIc
entrichten	2>cL
entrichten :	DJDa
entrichtet	i9Q7
entro	1>Sh
entro #	>CQY
entro _ #	.CY[
entro _ giorno	ALd=
entro _ scadenza	KHh9
entro il	)B]Y
entro il #	(DaT
entro il giorno	ALd=
entro la	?Cn3
entro la scadenza	KHh9
entro venerdì #	HMBa
entry	<LAd
entry fee	Fa3b
entréguele	;MhB
entréguele _ factura	;MhB
entréguele esta	;MhB
entréguele esta factura	;MhB
entschieden	@AfL
entstehen	VZ.V
entstehen _ keine	KaE>
entstehen _ kosten	]U9:
entstehen ihnen keine	KaE>
entstehen keine	]U9:
entstehen keine kosten	]U9:
entsteht	EJBa
entwurf	7y1,
entwurf _ nicht	Gf;9
entwurf noch	Ek57
entwurf noch nicht	Gf;9
envelope	:@7l
enviado	>eQ4
enviado por	9n2@
enviamo	:Q[M
enviamo la	<=dH
enviaremo	7aO<
environmental	;<@d
envoi	3G9i
envoyer	iBK0
envoyer _ chèque	cH=E
envoyer de	fF:B
envoyer de chèque	cH=E
envoyez	?Aq/
envoyez la	HGe;
envoyé	=Y8^
envoyé _ erreur	I_B@
envoyé par	I_B@
envoyé par erreur	I_B@
envoyée	?Uc-
envoyée _ erreur	A[S5
envoyée _ votre	FBf8
envoyée par	A[S5
envoyée par erreur	A[S5
envoyée à	FBf8
envoyée à votre	FBf8
envíeno	1Io9
envío	4^MW
envío _ ¤	;Df@
envío zero	;Df@
envío zero ¤	;Df@
equal	OK6d
equipo	9C:i
equivoqué	EfA5
equivoqué _ cliente	EfA5
equivoqué de	EfA5
equivoqué de cliente	EfA5
er	ON7c
er _ #	NF:c
er _ :	<MCb
er _ de	cL>C
er _ einen	JEb>
er _ geen	aQI+
er _ niet	ja(;
er _ nog	FdJH
er _ ¤	.ApG
er avril	dHE?
er blijft	IEc5
er blijft niet	hH3E
er février	VG8V
er février #	XI6R
er geen	SIa=
er is	aDP@
er is niet	;WP>
er janvier	?JGe
er juillet	DKEa
er karte	b>T3
er mai	DL<e
er mars	NG?Z
er nog	?KaH
er op	aJ8Q
er op de	dL>=
er staan	?KZK
er staat	eN/F
er staat niet	gR06
er trimestre	>LAf
er trimestre #	CMDa
er versement	:LLh
er zijn	<[JU
er ¤	JL?a
er ¤ #	JL?a
era	#_Ca
era _ zero	2;pE
era di	<D]X
era per	>^=K
eredi	W>KS
erelid	Ea?@
erelid _ van	Ea?@
erelid vrijgesteld	Ea?@
erelid vrijgesteld van	Ea?@
erf	CCFe
erf #	CCFe
erfolgt	z,6;
erfolgt :	a7I3
erfolgt : #	a7I3
erfolgt _ #	b7D9
erfolgt _ mit	aLAD
erfolgt am	aMFB
erfolgt am #	aMFB
erfolgt automatisch	aL?F
erfolgt direkt	aLAD
erfolgt direkt mit	aLAD
erfolgt erst	BIa@
erfolgt per	^ID@
erforderlich	]QI1
ergeben	BDBa
ergeben sich	BDBa
ergibt	V<OO
ergibt _ für	ZCW9
ergibt sich	V<OO
ergibt sich für	ZCW9
erhalt	EG8g
erhalten	eFK;
erhalten #	ZC(W
erhalten :	LA7h
erhalten : #	a@<T
erhalten _ #	p>5C
erhalten _ :	+IjQ
erhalten _ bitte	CMc@
erhalten _ nach	>Jk5
erhalten _ neue	La?E
erhalten am	BIk(
erhalten eine	La?E
erhalten eine neue	La?E
erhalten rest	@Jb>
erhalten sie nach	>Jk5
erheben	FA<c
erhoben werden	KKaC
erhält	UEb3
erhöht	7]EK
erhöht beförderungsentgelt	9]PD
erhöht sich	IL;d
erinnerung	<<-r
erlagschein	W?Z?
erlagschein _ bei	AHd9
erlagschein liegt	AHd9
erlagschein liegt bei	AHd9
erlassen	+{e"
erlassen die	I6l7
erlauben	JA;a
erlauben uns	PG?W
erledigt	lZ6%
erloschen	*Tr+
erloschen _ überweisen	JKh9
erloschen bitte	JKh9
erloschen bitte überweisen	JKh9
erläuterungen	?;Bf
ermächtige	CKc@
ermächtige die	ELaA
ermächtigung	XGW>
erneuert	::Ag
erneute	@j4C
erogazione	=j67
erogazione liberale	=j67
errato	GHc9
errato _ non	GHc9
erreichbar	G?;g
erreur	3w4A
erreur _ de	GaED
erreur _ le	GVV@
erreur _ notre	?ZIS
erreur _ votre	H8bI
erreur de	:c=U
erreur de notre	?ZIS
erreur merci	GaED
erreur merci de	GaED
erreur à votre	H8bI
error	-v?6
error _ disregard	HaDA
error _ la	FcC>
error _ lectura	F>g7
error de	F>g7
error de lectura	F>g7
error en	DYS;
error no	Ce?A
error please	Hf?9
errore	8lP+
errore _ prega	N]J?
errore si	N]J?
errore si prega	N]J?
ersatz	52j:
ersetzt	)Tr*
ersetzt _ #	?3gB
ersetzt _ bescheid	G;d?
ersetzt _ rechnung	>^]/
ersetzt den	G;d?
ersetzt den bescheid	G;d?
ersetzt die	C4p3
ersetzt die rechnung	E8h<
ersetzt durch	1|".
ersetzt durch rechnung	Ap05
ersetzt rechnung	B6^K
ersetzt rechnung #	B6^K
ersetzt unsere	E<dC
ersetzt unsere rechnung	I>aF
erst	7;n@
erst _ #	EAd>
erst _ der	BGf<
erst _ wenn	CGg9
erst ab	@Hg=
erst ab der	EHi3
erst nach	AIb@
erstatten	B>QT
erstattet	CYU?
erstattet _ die	FGeA
erstattet ihnen	>;n8
erstattet ihnen die	FGeA
erstattet sie	bAE7
erstattung	7FcA
erstattung durch	ABCb
erstbeitrag	EKf5
erste	TE?Z
erste _ :	:N:i
erste abbuchung	dJ@=
erste miete	:N:i
erste miete :	:N:i
erste rechnung	IXP?
erstellt	1RD_
ersten	AI?e
erstmal	cLG=
erstmal am	aMJ?
ersuchen	BKBb
erteilen	6HhE
erteilen _ uns	<Jh=
erteilen sie	<Jh=
erteilen sie uns	<Jh=
erteilt	]N>P
erteilt _ buchen	QMY<
erteilt haben	]HP9
erteilt haben buchen	?NdC
erteiltem	;IJa
erteilter	NJZ?
erteilung	DFa=
erteilung _ sepa	DFa=
erteilung eine	DFa=
erteilung eine sepa	DFa=
erwarten	ALDa
erzwingungshaft	LK@_
erzwingungshaft _ werden	LK@_
erzwingungshaft angeordnet	LK@_
erzwingungshaft angeordnet werden	LK@_
es #	X<]:
es # #	FAj6
es _ #	B?gC
es _ :	=LYU
es _ ab	EI@a
es _ als	I@LY
es _ cobro	=aW4
es _ como	D=OZ
es _ de	>f:T
es _ dem	FLd>
es _ der	>0aS
es _ ein	TJ[<
es _ factura	<f9P
es _ ihnen	KaE>
es _ informativo	Oe8=
es _ justificante	f9=>
es _ keine	kI-=
es _ nicht	yM"7
es _ noch	%<x3
es _ nur	J@aE
es _ para	O:a3
es _ sie	AH?c
es _ ¤	CDeB
es automático	Z;X6
es bestehen	^9R2
es besteht	IJh4
es bitte	G@J[
es bitte als	I@LY
es bleiben	@Mc>
es bleiben #	@Mc>
es bleibt	e@C=
es bleibt nicht	mB1J
es de	L=>c
es de #	0FLd
es entstehen	;k@6
es entstehen ihnen	KaE>
es fehlen	5=aH
es fehlen #	7@YQ
es fehlen noch	FEaB
es gilt	9TUL
es gilt der	?/]T
es ihnen	aF>M
es ist	mE;=
es ist keine	^G=B
es ist nicht	nS-7
es liegt	NJ;c
es mit	FLd>
es mit dem	FLd>
es necesario	]b2?
es solo	[d/5
es solo informativo	Jg:@
es suya	AOaI
es suya :	AOaI
es un	Y[H:
es un cobro	JbA<
es un justificante	f9=>
es una	F^9N
es una factura	Fm=7
es verbleibt	XGX=
es válida	EZO:
es válido	]?6a
esa	DHBd
esa fecha	DHBd
esame	?Q]7
esaurito	6<k7
esch	ACEd
esclusa	9Fi6
escluso	9BbR
escolar	;C@d
escolaridad	8@aa
escompte	(+oH
escompte _ accordé	JDf:
escompte n'est	JDf:
escompte n'est accordé	JDf:
escompte zero	,/t/
escrito	JL>d
escritura	==Ai
escritura de	==Ai
escrow	Y;RD
escrow account	YFN:
escuela	Z:8[
escuela de	YA:U
ese	9?7n
ese _ se	DLbJ
esecutivo	@@9l
esecutivo _ #	BGFb
esecuzione	?^9J
eseguita	c@8G
eseguito	6LCm
eseguito _ #	M:2i
eseguito il	Y;5a
eseguito il #	Y;5a
esempio	?h:7
esempio _ bolletta	?h:7
esempio di	?h:7
esempio di bolletta	?h:7
esente	Qkc"
esente _ art	HKGa
esente iva	HKGa
esente iva art	HKGa
esente ticket	m+H4
esente zero	35k<
esenti	BCi7
esenzione	P9]F
esercizio	<E:h
esercizio #	>I=e
esigibile	4%~J
esonero	B[M=
esonero _ :	B[M=
especial	?aM6
especie	Gc@<
espera	<CTX
esporre	AC<e
espèc	g9X6
espèc #	aG<F
espèc _ #	nB76
espèc _ comptoir	QJ_2
espèc _ guichet	DNBa
espèc _ mott	YKP>
espèc _ par	dJCH
espèc au comptoir	QJ_2
espèc au guichet	DNBa
espèc j	YKP>
espèc j mott	YKP>
espèc ou	=G_K
essen	RK@V
essensgeld	a:GQ
essensgeld _ vom	bIC<
essensgeld september	SG]6
essere	49aP
essere _ in	LKd;
essere pagato	HKh8
est _ #	>G9h
est _ au	M;4l
est _ dans	_L<R
est _ de	L7_?
est _ directement	hKB<
est _ en	?>Qa
est _ et	hF0R
est _ jour	iJ:5
est _ jusqu'au	aKD@
est _ l'indemnité	CWZ;
est _ la	7WYM
est _ le	*3j^
est _ objet	Df?;
est _ par	SaL'
est _ parvenu	aHJ8
est _ payer	Y@a.
est _ pour	R6TQ
est _ régler	;Ik;
est _ sans	A]V7
est _ sur	dJD:
est _ votre	9BP]
est _ vous	FCd?
est _ à	<TVK
est acceptée	Ec8C
est annulé	BjE0
est annulée	2?aO
est bien parvenu	aHJ8
est calculée	DK?b
est couvert	hD9>
est créditeur	i;9F
est de #	EK@a
est donc	=Jk6
est débiteur	9Ej7
est débiteur de	9Ej7
est débitée	lF>0
est déjà	TH7V
est désormai	9EgE
est dû	?HXO
est dû en	?IVQ
est expirée	<Fh:
est facturée	G>k3
est le	?A]P
est maintenu	F6TU
est ouvert	ID=d
est parti	;[@Y
est passé	eJ=<
est payé	<a>T
est pour	7Hf?
est pour vous	7Hf?
est prélevée	gI>?
est rejetée	C7h;
est resté	@If9
est revenu	BJa@
est réglée	eL@C
est sans	AaHC
est sans objet	Df?;
est soldé	h@9>
est soldée	a?5X
est suspendue	;FVR
est transmise	B?aD
est un	ag-B
est une	G3cO
est versé	DAd?
est à	>:YY
est à jour	iJ:5
est à la	:K^L
est à payer	6Aq:
est à régler	;Ik;
est à votre	:CRY
esta	Y]G;
esta _ :	cGK/
esta _ a	DFaL
esta _ anula	G@bF
esta _ aún	>=i9
esta _ como	DD=b
esta _ de	XTN5
esta _ directamente	cG>D
esta _ el	;>dL
esta _ en	>F/n
esta _ está	cJ>K
esta _ ha	GbCH
esta _ la	bGJ8
esta _ para	F8cE
esta _ su	9AaY
esta _ sustituye	>=h>
esta _ ya	dZ7:
esta boleta	W<a4
esta boleta ya	cF<D
esta carta	<T@c
esta carta de	AWW8
esta consulta	;aN6
esta cuenta	>eG7
esta deuda	EM[?
esta factura	eFGG
esta factura :	cGK/
esta factura anula	G@bF
esta factura está	cJ>K
esta factura ha	GbCH
esta factura no	H6La
esta factura se	fJ1P
esta factura sustituye	>=h>
esta parte	F8d@
esta parte para	F8d@
esta vez	;RaC
estacionar	DF>g
estacionar en	DF>g
estado	SS[1
estado :	UWa"
estado : anulada	Ae<J
estado : cancelada	^S56
estado _ anulada	Ae<J
estado _ cancelada	^S56
estado _ cuenta	58Bh
estado _ la	_@J8
estado _ recibo	aCN7
estado de	Q2Cb
estado de cuenta	58Bh
estado de la	_@J8
estado del	UfC0
estado del recibo	aCN7
estancia _ cargo	MK_1
estancia a	MK_1
estancia a cargo	MK_1
estar	<E7h
estar _ el	?G8j
estat	B?De
estate _ no	AbA?
estate has	aAU<
estate of	EBBd
estatu	@WAZ
este	XaN2
este _ :	KA7e
este _ ;	kB;2
este _ a	E;VX
este _ anula	D@aE
este _ como	7AcM
este _ de	a?DL
este _ es	aa/6
este _ fue	Oa=?
este _ le	BCcA
este _ no	89fN
este _ por	8gI2
este _ se	kN:?
este _ usted	QIU>
este _ ya	@e8M
este _ zero	iE9<
este aviso	+Ym0
este comprobante	JaEC
este cupón	CGc@
este documento	k4;M
este documento es	i5;<
este documento no	ZSN3
este extracto	[MO@
este importe	KXV/
este impreso	>IKa
este mes	[T>M
este mes no	dHJ?
este mes zero	iE9<
este papel	>k4=
este periodo	BZ:T
este páguelo	;MbL
este recibo	TZR"
este recibo a	IA]>
este recibo anula	D@aE
este recibo fue	Oa=?
este recibo no	B?^P
este recibo se	dP@D
este trimestre	a?K3
esterilización	O>Dd
estero	>;bR
estg	GJ=c
estg :	GJ=c
estg : #	IK?a
estg _ #	IK?a
estima	IV_5
estimada	2K[K
estimada _ :	>?:m
estimada sra	G@Da
estimado	5a3d
estimado :	J[R>
estimado _ #	9>a^
estimado _ :	DZ9Z
estimado cliente	FABa
estimado socio	U=RO
estimado socio :	U=RO
estimado vecino	IDJa
estimado vecino :	IDKa
estimat	1>^R
estimat bill	GRf3
estimat tax	G?;h
estimate	4kG@
estimate for	CS<]
estimate of	DNd:
estimate only	DeD;
estimée	;Xa2
estingue	5BVW
estinto	M^Q;
estinto addebito	=?e?
esto	[j90
esto _ es	KcE=
esto es	^a;7
esto no	KcE=
esto no es	KcE=
estrato	>D?g
estrato #	>D?g
estratto	7LAc
estratto conto	:VTR
estudiante	DCHa
estudio	@;<j
está	Y=YA
está _ corriente	^CP&
está _ el	1BZ]
está _ pagado	eO@<
está al	[BT%
está al corriente	^CP&
está cobrada	TCU;
está domiciliada	aKGF
está en	NH7a
está pagada	aIM9
está pagado	dDJ.
están	S0^8
están abonada	RAX9
estándar	CIBb
esté	ZD=W
et #	ED9k
et _ #	YE<V
et _ avenu	FcA;
et _ avenue	Gc@G
et _ bientôt	CI?a
et _ celui	K>aH
et _ de	TV@R
et _ dossier	aC;K
et _ la	U7h;
et _ le	9DYV
et _ les	BIi7
et _ par	Je;H
et _ pensez	CCk5
et _ reconnaissance	AAj:
et _ reste	HL;e
et _ un	KLi0
et _ une	GZT7
et _ à	2NlK
et charg	]K@H
et de	;9@n
et gagnez	?JUR
et gagnez #	>KE_
et joignez	LMg8
et la	X4HS
et le	ZT?K
et le dossier	aC;K
et les	TG?[
et ne	HCh<
et non	<qA1
et non avenu	FcA;
et non avenue	Gc@G
et non une	GZT7
et nous	RD9a
et peinture	=EAf
et remplace	F2v:
et remplace celui	K>aH
et remplace la	H7q;
et sans	B>Ba
et se	>MYT
et signer	BNe>
et signez	ONaA
et votre	@IZR
et vous	Ya:D
et à bientôt	CI?a
eu	8f@I
eu lieu	9fAB
euch	LL=c
euer	DC@c
eur #	7It=
eur :	aK=N
eur : #	=LEe
eur _ #	_:-N
eur _ :	<MGe
eur _ am	>M9g
eur _ bei	XJQ=
eur _ bis	DJ1p
eur _ plus	JKi7
eur _ wir	cZ<2
eur _ zum	FMFa
eur au	JKi7
eur au plus	JKi7
eur fällig	:K6l
eur fällig am	>M9g
eur ist	BHHa
eur le	aJAA
eur le #	aJAA
eur tag	XJQ=
eur tag bei	XJQ=
eur zahlbar	JO6j
eur zahlbar bis	KO7i
eur zero	Z<O.
eur zum	mG:4
eure	D@Bc
euren	aG?F
euro	HCEa
euro #	1@4v
euro :	>[AR
euro : #	CJDd
euro _ #	bD5K
euro _ il	@[CR
euro _ paga	AIaA
euro _ wir	aMG@
euro bij	FAe<
euro bitte	EMd=
euro che	MbH7
euro da	BF:f
euro in	XKV?
euro non	@c>F
euro voor	XL_6
européenne	eF>=
européenne active	aHA?
even	<4Q]
even _ you	NOc=
even if	LJk5
even if the	MJc<
even if you	NOc=
evening	?ECe
event	DJGc
every	>BW^
everybody	BEFa
everyone	4EiF
everyone _ please	ALc@
everyone else	5Il=
everyone else please	ALc@
everyth	GJ9j
evita	J>aP
evita el	J>aP
evite	<CS]
exact	?Fh6
exam	7>Hj
examen	:4XQ
examination	;?>i
example	375u
example _ :	EIBa
except	[F@S
exception	LF@a
exces	U;Ba
exces _ by	=JYJ
exces payable	=JYJ
exces payable by	=JYJ
exces which	@O[N
excluido	7=n2
excluido de	7=n2
excursión	HV@S
excus	Al80
executor	7hI6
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
exempt	.aX;
exempt _ n	:f@:
exempt clas	:f@:
exempt clas n	:f@:
exempt from	:[]8
exemption	5<Ua
exención	?>h9
exención denegada	C?e<
exento	+tK*
exento _ cuota	FaC?
exento de	:iM3
exento de cuota	FaC?
exercice	==<m
exercice #	FIBd
exhaust	0@q5
exige	9CQV
exige _ la	DAg:
exigibl	Fc=L
exigible	9Jk:
exigible _ #	W;9P
exigible au	:ICg
exigible le	R3,[
exigible le #	Y>>L
exigirá	F]7X
exime	>:j8
exime del	FBc?
exit	2DU]
exonération	DVd6
exonéré	#xK%
exonéré _ droit	>_M<
exonéré des	>_M<
exonéré des droit	>_M<
expect	@KBd
expediente	Ai3C
expediente #	@=Fg
expediente # #	CDHb
expediente _ #	A?Bh
expediente _ cerrado	aFa<
expediente queda	aFa<
expediente queda cerrado	aFa<
expediente sancionador	?e?<
expens	a@LF
expens cover	]FR6
expensa	FALd
expir	":[k
expir #	:FfB
expir # #	;Ff?
expir _ #	2FaV
expir _ pay	DOaD
expir and	HIa?
expir on	>LBd
expir on #	>LBd
expir please	DOaD
expir please pay	DOaD
expire	?I:f
expiry	BIBa
expiré	@Ll6
expirée	'5~'
expirée _ #	<Hi;
explain	>[>Y
expte	>EGd
expte #	>EGd
expédition	?L[K
expédition _ réception	ECa@
expédition dès	C;e;
expédition dès réception	ECa@
expédié	:Ih6
extension	>C?d
extinguida	Va=8
extinguida por	Va=8
extornado	6r;1
extornado #	7m<3
extornado # #	7m<3
extornado _ #	7m<3
extourne	,~-"
extourné	.x5,
extournée	.~2"
extournée _ #	1p93
extournée le	1p93
extournée le #	1p93
extra	"5j]
extra _ op	HHd:
extra bijdrage	BDDb
extraction	FEKb
extrait	8C9n
extraordinaria	?A?c
exécutoire	:<O[
exécutoire _ #	?AHf
exécutoire le	AGKb
exécutoire le #	DGLa
f	<LPZ
f #	9UVP
f # #	=OIa
f # a	^e98
f # da	DFk3
f :	aAQ<
f _ #	<NG_
f _ a	^e98
f _ da	>Dp0
f cfa	FJDa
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
faccia	Z:PD
faccia bonifici	lB5;
faccia il	RHT=
faccia il bonifico	RHT=
facciamo	KMd>
facciamo _ in	KMd>
facciamo addebiti	KMd>
facciamo addebiti in	KMd>
faccio	CeB:
face	?BGa
fach	DECa
fachada	@DE^
facsimile	5t8.
factor	:8cN
factur	/EnA
factura #	#ACq
factura # #	6IL_
factura :	d@FC
factura : #	a57_
factura _ #	7W&k
factura _ :	9=aQ
factura _ a	GMc3
factura _ abono	6x3%
factura _ cargo	Q8Z2
factura _ con	o;13
factura _ de	P2l/
factura _ del	<[^?
factura _ domiciliada	bL?J
factura _ el	77hB
factura _ en	Bi8:
factura _ está	SF[@
factura _ gracia	]GI?
factura _ ha	eJ;G
factura _ la	UBa3
factura _ mediante	Yc4D
factura _ no	YX9;
factura _ paga	aN?K
factura _ pagó	Q>^:
factura _ por	al17
factura _ que	>]S=
factura _ r	Li7H
factura _ saldada	9Hh>
factura _ se	@V[D
factura _ sido	GbCH
factura _ sigue	GCb?
factura _ sin	Gd<F
factura _ su	JIaF
factura _ total	DFg;
factura _ º	Ge<>
factura a	DfK<
factura a #	5f1Q
factura a cargo	Q8Z2
factura a su	JIaF
factura al	kA5>
factura anterior	"A~3
factura anterior :	>HaB
factura anterior gracia	8JgJ
factura anula	G@bF
factura anulada	Un#4
factura anulada no	^J9C
factura cancelada	k874
factura de	Od)S
factura de #	TJ@X
factura de abono	6x3%
factura definitiva	::n0
factura definitiva a	FLaA
factura del	Ba<K
factura del #	Ba<K
factura electrónica	=;9g
factura en	:DFb
factura en el	KJ@^
factura es	YCO>
factura está	eI=G
factura está domiciliada	bL?J
factura f	H^E?
factura f #	H^E?
factura ha	GbCH
factura ha sido	GbCH
factura la paga	aN?K
factura le	D^K;
factura n	AY9T
factura n º	Ge<>
factura no	E;UY
factura no está	GHaC
factura no se	8IiH
factura pagada	jFF*
factura pagadera	-=t.
factura pagadera el	-=t.
factura pendiente	HDaA
factura por	5Ag/
factura proforma	9|"0
factura proforma no	@d?E
factura proforma sin	Jc>H
factura que	?ZMJ
factura que sigue	GCb?
factura rectificativa	1b^%
factura rectificativa :	HDf9
factura rectificativa por	6q6<
factura rectificativa r	Li7H
factura rectificativa total	DFg;
factura saldada	z=#0
factura se ha	eJ;G
factura se pagó	Q>^:
factura siguiente	C@VQ
factura sin	H^K?
factura sustituye	>=h>
factura sustituye a	>=h>
facturado	^C/Y
facturado a	hE:;
facturatie	C[<R
facturation	7OD]
facture #	&A+z
facture # #	:UEZ
facture # du	B@Fe
facture :	^64_
facture ?	;ATW
facture _ #	?L2m
facture _ :	?BJa
facture _ acquittée	1;m:
facture _ annulée	4n?C
facture _ de	9;n=
facture _ du	A?De
facture _ due	BJl6
facture _ en	jJ5@
facture _ est	dG<H
facture _ et	EFq0
facture _ f	Bc8Q
facture _ forma	?n98
facture _ impayée	>Bk3
facture _ la	<@h9
facture _ le	KaR6
facture _ merci	4Jm>
facture _ ne	Va>H
facture _ nous	@LaO
facture _ nouveau	K>cI
facture _ objet	JaC<
facture _ par	fd6)
facture _ pas	INc4
facture _ payer	E9l7
facture _ payée	gC=:
facture _ prélevée	aIFA
facture _ réglée	aLIA
facture _ sans	FcH>
facture _ soldée	6;nG
facture _ votre	eCD7
facture _ vous	JE^>
facture _ zero	[3[K
facture _ à	P9]C
facture _ été	GYS=
facture a	F]Q<
facture a été	GYS=
facture acquittée	~:""
facture acquittée le	aG>E
facture adressée	k>63
facture annule	JCbG
facture annule et	JCbG
facture annulée	7w4-
facture annulée ne	@fCN
facture au	;?:h
facture ci	>D[Q
facture d'acompte	?B?b
facture d'avoir	:n30
facture d'eau	Gd=>
facture de	15fU
facture de #	PJ8e
facture du	/V<c
facture du #	/W8c
facture définitive	IEaA
facture est	a[D?
facture est annulée	4n?C
facture est à	@IbE
facture estimée	;Xa2
facture f	LADa
facture f #	LADa
facture fa	J[L?
facture fa #	J[L?
facture impayée	JI_:
facture merci	V8RL
facture merci de	9;n=
facture n'est	JDf5
facture n'est pas	JDf5
facture non	.7pD
facture non acquittée	1;m:
facture payable par	TFc7
facture payée par	aAAI
facture pro	?n98
facture pro forma	?n98
facture précédente	"-pX
facture précédente merci	4Jm>
facture précédente nous	ANaI
facture rectificative	<Bq,
facture rectificative à	DJa?
facture restant	KFc>
facture reste	7KOY
facture reste due	BMg<
facture reste à	>MHa
facture restée	KG^?
facture restée impayée	KG^?
facture réglée	rE+6
facture réglée par	_K>I
facture sans	HcB;
facture sans objet	JaC<
facture sera	dI@=
facture sera prélevée	aIFA
facture soldée	ac+?
facture soldée par	ac+?
facture supprimée	9p30
facture votre	<>gF
facture à	O3m"
facture à payer	E9l7
facturen	*5b^
facturé #	N@US
facturé _ #	?Ii9
facturé _ ¤	3g?Q
facturé à	c:2V
facturée	T=g)
facturée au	_4R8
factuur #	#U7k
factuur # #	<U9a
factuur :	]@3b
factuur _ #	2O=i
factuur _ al	_@DH
factuur _ betaald	cBD@
factuur _ betalen	IJd;
factuur _ bij	aII@
factuur _ de	G3gG
factuur _ factuur	D@e;
factuur _ geannuleerd	AcCJ
factuur _ gecrediteerd	=h8A
factuur _ niet	COc/
factuur _ nog	94Q]
factuur _ op	Q4PX
factuur _ per	XLM>
factuur _ te	KGa9
factuur _ u	7=m4
factuur _ uw	RC[@
factuur _ vervallen	3m9I
factuur _ ¤	SH8W
factuur al	JHe?
factuur als	BJ<a
factuur dan	?Mh;
factuur de	L7fD
factuur die	KL_@
factuur die nog	KL_@
factuur is	ZaE*
factuur is al	_@DH
factuur is betaald	aDCB
factuur is bij	aII@
factuur is geannuleerd	AcCJ
factuur is gecrediteerd	?b@J
factuur is niet	09pB
factuur is nog	;:p.
factuur is op	W<S7
factuur is vervallen	3m9I
factuur januari	UD;X
factuur naar	a9b+
factuur naar de	W?_5
factuur rechtstreek	aDAB
factuur staat	_?FP
factuur te	EId<
factuur te betalen	IJd;
factuur van	7PBe
factuur van #	<RMU
factuur vervalt	=UEX
factuur vervangt	<+w/
factuur vervangt #	F8j8
factuur vervangt factuur	D?f:
factuur voldaan	XDO=
factuur voldaan per	XDO=
factuur zelf	D>[R
factuurbedrag	b<J6
factuurbedrag _ op	BGaG
factuurbedrag is	bL>J
factuurdatum	FA7f
factuurdatum #	=EIf
factuurdatum # #	?FIc
factuurdatum :	@K@d
factuurdatum : #	@K@d
factuurdatum _ #	7D>l
factuurnr	;>;e
factuurnummer	294r
factuurnummer vermelden	<G@c
factuurstatu	USS5
factuurstatu :	USS5
faellig	?AEb
fahrer	I9jC
fahrer kassiert	YA<S
fahrprei	Pi?(
fahrprei #	]DN9
fahrprei # ¤	]DN9
fahrprei _ ¤	]DN9
fahrt	A?4k
fahrten	TDZ9
fahrtkosten	ZAV;
fail	5D[M
failure	AGBb
failure to	AGBb
faire	O@WN
faire _ autr	BLaD
faire _ le	1EgC
faire _ virement	aJQ?
faire les	BLaD
faire les autr	BLaD
faire parvenir	FL@d
faire un	aJX9
faire un virement	aJP?
fait	?HUY
fait _ de	PU?S
fait _ un	XDW6
fait _ virement	EJaB
fait apparaître	[ER9
fait apparaître un	[ER9
fait le	=AEe
fait par	BI@b
fait pas	YG@W
fait pas de	YG@W
fait un	EJaB
fait un virement	EJaB
faite	AZQ?
faktor	B<Af
faktura	:UCa
faktura #	<?Gj
fakturadatum	AHKc
fakturadatum #	AHKc
fakturadatum # #	AHKc
fakturadatum _ #	AHKc
falegnameria	89:l
fall	4FHk
fall _ #	ALLb
fall _ uns	?Nf=
fall _ you	=Gf=
fall away	JaCB
fall due	AE.w
fall on #	CNMa
fall sie	6B^O
fall sie uns	?Nf=
fall to	7DfH
fall to you	=Gf=
fallen	a@<K
falscher	@e:<
falta	2*p@
falta _ pago	H=OW
falta _ saldo	8HcK
falta de	3:bM
falta de pago	H=OW
falta de saldo	8HcK
falta enero	4Ak7
falta la	49q/
falta que	gE<8
faltan	,<YZ
faltan #	0D_N
faltan # ¤	0D_N
faltan _ ¤	0D_N
fam	9:>k
famiglia	_=U9
famiglia non	dA7R
famili	6?Hc
familia :	b07]
familia _ #	19[[
familia _ de	FLa<
familia no	gD;9
familia numerosa	8aHN
familia numerosa de	FLa<
familial	C^R?
familiar	[:QL
familiare	>Mo3
familiari	@Ld>
familie	9;6r
familienbeitrag	CDFc
famill	5CkH
famille	K8NW
famille :	_A<I
family	G5T[
far	:=UW
far :	DKc=
far _ #	;@f>
fare	Z>KP
fare _ :	_J@R
fare _ bonifico	^N>Y
fare il	^N>Y
fare il bonifico	^N>Y
fare notice	<VOM
fare un	;@n/
farm	DEBb
farmacia	A9Ag
fascia	A=d?
fassung	8Li1
fassung _ #	DbE;
fassung vom	DbE;
fassung vom #	DbE;
fast	?LBa
father	BEBa
fatto	:bQB
fatto _ il	Cd<F
fattura #	(R-p
fattura # #	?FCa
fattura # del	:=Bh
fattura _ #	,M5o
fattura _ alla	]LR@
fattura _ ancora	:=^T
fattura _ annullata	?aDK
fattura _ approvare	=<g>
fattura _ ci	2aa<
fattura _ con	_Z7I
fattura _ da	MM_>
fattura _ del	6:<k
fattura _ febbraio	9GfD
fattura _ già	aEJ=
fattura _ il	Il-.
fattura _ insoluta	<Ee>
fattura _ la	:;iA
fattura _ le	<DZU
fattura _ non	7gI:
fattura _ paga	fM9N
fattura _ pagata	n>=.
fattura _ per	Ed;<
fattura _ quietanzata	5eK5
fattura _ risulta	DEg:
fattura _ saldata	<DhA
fattura _ stata	WHS4
fattura _ è	Y=SI
fattura a	<@aN
fattura al	5;k9
fattura alla	k?04
fattura ancora	KHc<
fattura annullata	Ao47
fattura da	=<k9
fattura da approvare	=<g>
fattura del	=X7_
fattura del #	=X7_
fattura di	6BY_
fattura di febbraio	9GfD
fattura e	BHbF
fattura elettronica	GDaF
fattura elettronica da	MM]@
fattura emessa	FEb6
fattura già	Og6.
fattura già pagata	aID;
fattura la	fM9N
fattura la paga	fM9N
fattura n	6OJ[
fattura n #	6OJ[
fattura non	-On-
fattura non ancora	8>j8
fattura per	=EXX
fattura precedente	'Dx7
fattura precedente saldata	5JiB
fattura proforma	<u(2
fattura quietanzata	x--%
fattura risulta	a=L-
fattura risulta già	aEJ=
fattura ritirata	/s7.
fattura saldata	hI5D
fattura stornata	?o7>
fattura è	b^;.
fattura è annullata	?aDK
fattura è stata	WHS4
fatturato	=E]T
fatture	4?'z
fatura	AIGc
faut	?DAc
fauvignac	PMW?
fauvignac _ somme	PMW?
fauvignac la	PMW?
fauvignac la somme	PMW?
faveur	;6ZR
favor	GJa?
favor :	0^L]
favor _ #	I<{"
favor _ la	VA7a
favor _ no	=dAG
favor _ pagar	GDd?
favor _ total	SMU9
favor _ zero	K:]J
favor aplicado	<Nh8
favor cubre	cH@C
favor de	C>dF
favor de la	=IJ]
favor de pagar	GDd?
favor no	4GkE
favor quedan	>LdC
favore	0=V[
favore _ #	DFk.
favore chf	DFk.
favore chf #	DFk.
favour	>@e?
fdo	]@<S
fdo :	aH>G
feb	V=AU
feb #	S@GS
feb # #	P<9X
feb # :	1Fg@
feb _ #	N<5a
feb _ :	1Fg@
febbraio	[@EK
febbraio #	X?2T
febbraio _ il	8GfJ
febbraio è	<@^T
febrero	Q?HY
febrero #	BNLa
febrero ;	5IaT
febrero _ #	]E0P
febrero a	>NJc
febrero de	^E0O
febrero de #	^E0O
februar	V8>[
februar #	S=/_
februar von	kH=6
februari	Z@9U
februari #	TA(a
februari _ #	:EaM
februari _ de	VM_@
februari _ door	JNa@
februari _ ¤	3LDn
februari en	>MBc
februari is	7Rf=
februari is door	JNa@
february	YE6Y
february #	^E8Q
february # #	W@<R
february # :	6LMk
february # and	:IHn
february # to	<MLc
february # you	GP>d
february # ¤	GC=^
february _ #	S@<W
february _ :	6LMk
february _ and	8IHp
february _ for	GE?a
february _ the	EJFa
february _ to	<LKd
february _ you	GO>d
february _ ¤	LB;Z
february and	8]DP
february fees	=HCe
fecha	P@Da
fecha :	*Gj@
fecha : #	1JVa
fecha _ cargo	nK?4
fecha _ corte	?KYR
fecha _ emisión	AKJb
fecha _ factura	FJaE
fecha _ vencimiento	KL<e
fecha de	dB5O
fecha de cargo	nK?4
fecha de corte	?KYR
fecha de emisión	AKJb
fecha de factura	FJaE
fecha de vencimiento	KL<e
fecha factura	KN:f
fecha límite	AJHa
federación	WEP?
federal	=ICa
federazione	YFQ:
fee #	876q
fee :	8<M[
fee : ¤	9;I^
fee _ #	ET4e
fee _ been	_JN9
fee _ due	L]T:
fee _ in	@^CG
fee _ out	aNH@
fee _ payable	MIb>
fee _ taken	cEE<
fee _ the	WF_<
fee _ this	UX_(
fee _ to	aAX5
fee _ total	Ga?@
fee appli	DFd@
fee appli to	FKf<
fee for	YXH?
fee for this	WZT+
fee has been	UNR@
fee is due	L]T:
fee is payable	MIb>
fee note	2=n2
fee notice	EC3k
fee on	DDc@
fee on this	DDc@
fee rs	IKAa
fee rs #	IKAa
fee waiv	5gd%
fee ¤	I+XT
fee ¤ #	O6Ga
fees	L?N[
fees #	=FGh
fees _ #	=G>i
fees _ be	?Jb?
fees _ still	J;^I
fees _ this	[WP7
fees _ zero	>=g9
fees are	6:fF
fees are still	J;^I
fees for	a@DG
fees for this	aET9
fees on	@aGN
fees ¤	9;_T
fees ¤ #	BH?e
fees ¤ zero	>=g9
fehlen	00WX
fehlen #	7>RY
fehlen # ¤	8>J_
fehlen _ #	FEaB
fehlen _ ¤	8>J_
fehlen noch	FEaB
fehlen noch #	FEaB
fehler	GRg/
fehlgeschlagen	(;x6
fehlt	'4rG
fehlt noch	@D5m
fehlt uns	FNa@
fehlte	FAh5
feliz	@IAc
fell	GGEa
fence	ADAe
fenland	DCCa
fenna	>??f
fenster	IF?a
fera	kB6C
fera le	hG;8
ferme	?<Ai
fermo	:B[L
fermo _ o	KLb>
fermé	B?Cb
fermée	@GCd
fermín	EBDa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	799p
ferrari	>@@e
ferreira	A>Bf
ferretería	J;Ea
ferretería quillamar	[DS@
ferri	_>6H
ferry	=HFe
fertig	9?Cg
feste	?FF_
festgesetzt	=*Pd
festgesetzt _ #	J7[O
festgesetzt werden	EE7h
festgestellt	<=eJ
festsetzung	>:?g
feststellen	7AUV
feuille	@TF[
feuille _ soin	B@I]
feuille de	B@I]
feuille de soin	B@I]
fianza	S+e0
fianza :	[EM<
fianza _ #	XF=X
fianza _ depositó	aK@A
fianza _ puede	IJbB
fianza no	JAi7
fianza no puede	IJbB
fianza que	aK@A
fianza que depositó	aK@A
fibra	+5?v
fibra _ #	GGDa
fibre	7;Hk
fibre #	AFDc
fibre # #	DLHa
fibre _ #	=IR[
fiducia	EF:a
fidélité	//Wj
fidélité :	72dY
fidélité : #	FHBa
fidélité _ #	FHBa
field	DECa
figli	GEBb
figlio	ak42
figur	Qb><
figura	7aHL
figura en	<d:S
figure au	NLa@
figurent	?Fh:
figurent _ sur	@FcA
figurent pas	?Fh:
figurent pas sur	@FcA
fija	Q9[F
fija :	??dE
fija _ #	TA]9
fija de	cM>E
fija no	3Gm=
fijo	44,t
fila	E<K]
file	NfN9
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
filed	@D:g
filiale	==Sc
filing	@RJU
filing _ of	IZU8
filing penalty of	IZU8
fill	=F]S
fill _ the	DKe@
fill in	CLg>
fill in the	DKe@
fils	a=1X
fin	5JSa
fin _ #	>D[L
fin _ la	>GaR
fin _ mois	QK]>
fin _ plazo	IM:f
fin de	KDh9
fin de la	>GaR
fin de mois	TL^:
fin del	EN=g
fin le	BIBa
fin le #	BIBa
final _ before	JH;d
final _ for	>H?i
final _ ¤	RN>a
final balance	^E5O
final balance ¤	INAc
final date	AJAf
final de	]H?N
final demand	>:SQ
final invoice	F>e;
final no	>fA:
final notice	5:ZJ
final payment	LL8e
finale	P>VL
finance	E2[a
finance _ ¤	3?n=
finance charge	3@mG
finance charge ¤	3?n=
financial	7WDX
financial assistance	?cI@
finanzamt	;a;X
finanzamt kiel	DCEa
finanzamt nicht	JUW=
finanziamento	9>X]
finanziario	?B@c
finca	T2.p
finden	O;OR
finden _ auf	T>WI
finden sie	O;OR
finden sie auf	T>WI
findet	<=:j
fine	<RBa
fine _ #	Y@>_
fine _ ¤	?E9j
fine and	J=Hc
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
finish	=GO]
fino	@EIb
fino _ #	GL=b
fino a	>RTN
fino a #	FX?Z
fino al	F=>e
fino al #	I?C_
fioul	D>Bb
fire	=@:h
fire _ :	EMCa
fire authority	EMCa
fire authority :	EMCa
firm _ work	TLW?
firm you	TLW?
firm you work	TLW?
firma	51dI
firma y	:HaB
firmato	WHS=
firme	9Gm4
firmenfitnes	[LN>
first	M;L[
first _ #	^?7L
first _ :	aM:J
first _ claim	<KaM
first _ due	@NEg
first _ each	AONa
first _ of	OK9a
first _ on	XH@N
first _ ¤	=CUV
first half	<ERW
first instalment	0Ip6
first instalment ¤	CLHb
first lesson	>MZO
first month ¤	JFa?
first of	8MFk
first of each	AONa
first on	iNM7
first on #	iNL7
first payment	AJ5l
first payment :	7OBo
first payment due	COFc
first payment of	TN?W
first payment on	=LDd
first then	<JeD
first then claim	=LXQ
first ¤	LM=Z
first ¤ #	LM=Z
first:#	~("R
first::	;=9j
first:a	I?4p
first:aan	U=FX
first:aanbetal	A=gC
first:aangetekend	@=Be
first:aangifte	?KDa
first:aanman	;6[I
first:aanmaningskosten	"OaN
first:aanslag	:aMM
first:aanslagbiljet	,+dA
first:aanslagnummer	?@Ej
first:aantal	<@=f
first:ab	9EW[
first:abandon	3jS4
first:abbonamento	^Z6B
first:abbucher	h8>7
first:abbuchung	X3DJ
first:abbuchungsauftrag	L;]1
first:abbuono	2mS/
first:abgerechnet	cGD>
first:ablageexemplar	7p80
first:ablesung	3=8o
first:abmeldung	D>bB
first:abn	DIJb
first:abo	T_K?
first:abonada	jE<:
first:abonado	Z;3Q
first:abonar	<HaI
first:abonnement	V96a
first:abonné	=BAd
first:abono	#GfK
first:abrechnung	H@9d
first:abschlag	?G?b
first:abschläge	=B<f
first:abteilung	D@<e
first:abtretungserklärung	FH_>
first:abzgl	T;_3
first:abzüglich	H:z"
first:academia	A?Be
first:acconti	3>VT
first:acconto	G7]H
first:accord	FH?a
first:account	BJ6e
first:accredito	7s,-
first:acct	5=<p
first:aceptamo	:GQ[
first:achteraf	=GF]
first:achterstand	1@p<
first:acompt	1AeN
first:acompte	?6VY
first:acque	EDAb
first:acquittée	O;.]
first:active	>CO^
first:actualización	G=F^
first:addebitato	t>+:
first:addebito	a-?R
first:adeudo	aa6A
first:adherido	wF"C
first:adherite	?JcA
first:adhiérase	8IiB
first:adhérez	7Bi;
first:adjustment	,9sB
first:admin	==Ge
first:administración	@CDa
first:administration	EACa
first:adult	@DBb
first:afdel	@<@b
first:affitto	R>HV
first:afgeboekt	Hm42
first:afgerekend	~-''
first:afgeschreven	fC?<
first:afreken	7=ZW
first:afschrijv	ZG[2
first:afspraak	GCl5
first:after	B<4m
first:afvalstoffenheff	9<;n
first:agence	E>:d
first:agenzia	EA9c
first:aggiornamento	JG<f
first:agua	?>=h
first:ai	@@=e
first:aide	Q6^E
first:akela	FDBa
first:al	9NM_
first:algemene	DCEa
first:all	q?-B
first:alla	>;TZ
first:alle	g<0H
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
first:am	T6[D
first:amalgamat	EGFb
first:ambulatorio	@??e
first:amende	5A]J
first:amount	MB0l
first:amtsgericht	CADb
first:an	G52n
first:anbei	>?Ha
first:anche	>;aN
first:ancien	3;hO
first:and	;CMa
first:ander	9;:k
first:andernfall	DC3j
first:androhung	HCc<
first:anfahrt	@4>k
first:anno	BC@b
first:annual	?@2n
first:annulation	C?c>
first:annule	A_I'
first:annuler	J;fI
first:annuleren	KEf9
first:annuleringskosten	3-lJ
first:annulla	M1jC
first:annullata	I}%1
first:annullato	HcB7
first:annulliert	<n9-
first:annulé	Es8'
first:annulée	Fv1)
first:ante	;?^a
first:anticipo	"8bd
first:antiguo	;CfC
first:antrag	NEa?
first:anulación	J8i=
first:anulada	Cj1O
first:anulado	?u//
first:any	9?7j
first:anzahlung	%4]c
first:aperta	BC;e
first:aplicado	ANdB
first:apotheek	B?Bd
first:appartement	CEId
first:appeal	A1dI
first:appel	44^N
first:appointment	MIaA
first:appuntamento	FAe:
first:apr	4<Gi
first:april	/55t
first:aprè	L6?h
first:arbeidsloon	IA?f
first:arbeidsongeval	W?_5
first:arbeitgeber	>Ab@
first:arbeitszeit	DU<U
first:arrear	/:S]
first:arretrati	0=r7
first:arrh	=F[V
first:art	9B8o
first:article	A;Gi
first:as	GR)j
first:asilo	V<<Q
first:ask	88Ck
first:asociación	@=?d
first:assegno	:<n2
first:assess	a0?U
first:assessment	>D?a
first:assicurazioni	AFFb
first:associazione	?BAd
first:assurance	DD@d
first:assurantiebelast	EEDb
first:asunto	;>4k
first:at	AI>g
first:atelier	DDFa
first:atención	@C;f
first:atentamente	@>Af
first:attach	FFb@
first:attendiamo	7FZa
first:attiva	>DVW
first:attivi	4Ep8
first:au	[=PG
first:auch	8BfH
first:aucun	7'nH
first:auf	0dII
first:auftrag	=WBY
first:august	;?Dg
first:aunque	A?i;
first:aus	^aH-
first:ausfallhonorar	83m:
first:auslagen	0=Bo
first:auswei	BDIc
first:auszug	BCAb
first:auto	A<aU
first:automatische	f;8H
first:autopay	m(j%
first:autorisation	;EFa
first:autorizzo	CHa?
first:autumn	DDCb
first:avance	VDU>
first:avant	9:aa
first:avec	5BkC
first:avez	<>m3
first:avis	C;WQ
first:aviso	bKDL
first:avoir	+kK3
first:avv	CADb
first:avviso	@fL@
first:ayuntamiento	2<<p
first:az	3?Dn
first:azienda	:O1^
first:aún	KKa@
first:b	CB7n
first:baja	<=SY
first:bal	Z<NI
first:balanc	?F;g
first:balance	Y/8e
first:banco	9<6k
first:bancomat	_EE?
first:bancontact	j9S5
first:band	A@Df
first:bank	a/9Z
first:bankeinzug	s2I+
first:bankomat	a@7N
first:bankverbindung	<??g
first:baobab	EBDa
first:bar	h0Q2
first:barzahlung	<Ae?
first:base	;03s
first:baz	AAEb
first:be	BFHc
first:beanstandungen	FAn0
first:beca	P5h0
first:bedankt	"5iL
first:bedrag	3("~
first:before	FICa
first:beginsaldo	@7aI
first:beginstand	HG@a
first:beglichen	x+:1
first:begrot	;h::
first:behandelaar	BCEa
first:behandlung	BC@e
first:bei	E4VX
first:beim	GLh:
first:beitrag	I-Ej
first:beitragsbescheid	52l6
first:beitragsfrei	6k:8
first:beitragsrechnung	2(gD
first:bel	;>Af
first:belast	EI?c
first:belastet	k<6=
first:belastung	qC:0
first:beleg	</aZ
first:belegart	6o82
first:bellen	5@Ma
first:bequemer	;Ee?
first:bereit	O7_A
first:berth	@BDd
first:bescheid	=,2w
first:beschikk	?7=j
first:beste	A96p
first:bestell	:b6R
first:betaal	'AiK
first:betaald	c?E@
first:betaalde	7EG_
first:betaalmethode	_DP6
first:betaalstatu	QB[3
first:betaalt	?FDd
first:betaaltermijn	@E:e
first:betaalverzoek	G.g0
first:betaalwijze	N=LU
first:betal	U;BS
first:betalen	<B;i
first:betalingen	GEe;
first:betalingsfrist	@I@b
first:betalingsregel	9@t,
first:betalingstermijn	GL8e
first:betrag	M*8e
first:betreff	:D:j
first:betreft	=B:i
first:betreibung	7aZ2
first:betriebskostenabrechnung	CDFc
first:bewaar	3CS[
first:bez	g@B8
first:bezahlen	>Gg=
first:bezahlt	J<#^
first:bezirksschornsteinfeger	@=<g
first:bezwaar	9Oc?
first:beëindig	H>e<
first:biblioteca	AAFa
first:bien	P?D]
first:bij	#'Mi
first:bijbetalen	WEP;
first:bijdrage	<>4j
first:bill	WG#g
first:billete	ai53
first:bis	77Ma
first:bise	=<@g
first:bitte	?Q@b
first:bizum	V=g0
first:blad	@EHe
first:bleibt	A;OX
first:blijft	>F:g
first:block	?Ib>
first:board	FCFa
first:boete	3Y.T
first:boleta	/a4L
first:bolletta	QK?Z
first:bollette	9BUR
first:bollettino	AAk5
first:bollo	B/]Z
first:bon	T/GV
first:bonificación	.mB@
first:bonificado	;f@8
first:bonifico	2?K^
first:bonjour	H9Ci
first:bonne	@?<h
first:bono	24m=
first:bons	5;fM
first:bonu	D;[M
first:book	4N:e
first:booster	AG=e
first:borough	GDCa
first:borrador	2|(+
first:borrower	AFDd
first:both	BH>g
first:bourse	:E]V
first:bovenstaand	RGY9
first:box	>?De
first:bozza	5w.+
first:bpay	@EKb
first:bright	CBCa
first:bring	>?>g
first:bris	aKR;
first:brother	A@Ed
first:brouillon	;z-.
first:brutto	B=4j
first:btw	34]a
first:buchung	,h9=
first:budget	>dH<
first:bulk	n937
first:bulletin	GZ=V
first:buone	?FF_
first:buongiorno	?BCd
first:buoni	<=aN
first:buono	a9TB
first:busy	CCDa
first:by	U24k
first:c	18Mc
first:c'est	[A1^
first:cabinet	497q
first:cadeaubon	a6MH
first:caisse	9>=h
first:call	9I&p
first:calloway	GHFa
first:cambio	?D=e
first:camera	A@Db
first:camp	V<:Z
first:can	LJBb
first:cancelada	2x8)
first:cancelado	z+1"
first:cancelar	I?aU
first:cancell	3c*X
first:cancellation	=4Q_
first:canone	a92_
first:cantine	V8JU
first:caparra	N;a;
first:capital	A<3m
first:capitale	ADBb
first:card	D0L]
first:care	_F[4
first:cargaremo	lJ7B
first:cargo	?PQZ
first:carpintería	CADb
first:carta	Q-e7
first:carte	>SUL
first:cartella	;Wa:
first:casa	@<Bd
first:case	?@Cc
first:cash	^3IN
first:cassa	=@Be
first:cat	I;Ca
first:causale	CDAa
first:cb	N1t"
first:celle	G@d?
first:centraal	;A^W
first:centre	?A7n
first:centrepay	QDa9
first:cerrado	8AJk
first:certificado	<n7/
first:cet	ZV4O
first:cette	YR?P
first:cfdi	5rI.
first:ch	EHLa
first:chambre	?:PY
first:change	h8-J
first:charg	](:Z
first:charge	"j8Y
first:chargeback	;Jc>
first:charity	AWY>
first:chauffage	;>:j
first:check	8=Fg
first:cheer	8<@h
first:chequ	34O^
first:cheque	U,aJ
first:cher	L9M_
first:chf	;6"~
first:chi	+=Mo
first:chiamate	CEEb
first:chiropody	EE=d
first:chiusa	6O=Z
first:chèque	a6]>
first:ci	2:cM
first:ciao	J9=e
first:cita	JDh8
first:citation	5h59
first:city	a68R
first:clabe	ADIe
first:claim	2;VX
first:clas	?X=S
first:clase	b;P:
first:classe	<B=l
first:clear	i//@
first:client	<COa
first:cliente	[*Ab
first:clinique	><?h
first:clos	B#-x
first:club	<7@i
first:clínica	==?i
first:coach	CBFa
first:cobertura	a@H5
first:cobrado	q1;2
first:cobro	Vm31
first:code	EA:f
first:codice	Q73f
first:coeficiente	GCEc
first:colegio	>@Ce
first:coli	Z=9[
first:collect	b94D
first:collection	?EQa
first:collège	FDGa
first:combustibl	@@Dc
first:come	:=0q
first:comisión	_==O
first:commande	TZ8S
first:comment	9JWX
first:commissione	;Fe@
first:commune	;3;m
first:communication	:B4r
first:como	_A0h
first:company	_GQ9
first:compensado	w>//
first:compensata	fD?;
first:compensato	g;N.
first:compensé	m@@6
first:comprobante	eV(D
first:compte	^*Q@
first:comune	285t
first:comunichi	>F;h
first:comunidad	/;@p
first:con	:3Xa
first:concept	6r7.
first:concepto	<?^W
first:condicion	@C3l
first:condition	?F3m
first:condizioni	EE9g
first:condominio	5>Bp
first:condono	/Yo&
first:conductor	BE=c
first:conforme	39fF
first:conguaglio	@0ZK
first:consegna	AD@b
first:conservare	@<2k
first:conserve	--Zb
first:conservez	:?QX
first:conservi	?Bo2
first:consommation	-2[h
first:consorcio	EA;g
first:consorzio	CE=b
first:constat	4]^4
first:consultation	:;Ef
first:consulte	@CBa
first:consumi	=@bA
first:consumo	<:4s
first:contactles	d5[%
first:contado	GFe8
first:contant	r9O"
first:contanti	e;LB
first:contestation	BAa?
first:conto	].ON
first:contra	X<GY
first:contract	9@Oa
first:contraente	=?Ae
first:contrassegno	W4f-
first:contrat	ZY8G
first:contrato	>>8j
first:contratto	7O4c
first:contre	NaW0
first:contribuente	BA@e
first:contributi	?F>c
first:contributie	[%XG
first:contribution	O=7b
first:contributo	A8Bf
first:controllo	@F@f
first:convenzione	dE>>
first:cooperativa	CCBa
first:copago	N2w(
first:copay	88l>
first:coperto	E8a;
first:copia	-d^3
first:copie	2eh'
first:copropriété	GFFa
first:copy	0P]B
first:cordiali	@CGb
first:correct	@9k3
first:correctie	9@o3
first:corrispettivo	X:a3
first:corso	9:Fi
first:corte	3AYQ
first:cost	H5&i
first:costo	Y<PL
first:cotisation	KJ;]
first:coucou	D@Ba
first:could	II7m
first:council	3?P]
first:county	ABBc
first:coupon	DI;d
first:cour	WTN@
first:couronne	AEHb
first:course	>D;f
first:court	:<bH
first:courtesy	Ga@I
first:cover	y:#<
first:credit	&ZCX
first:creditcard	Z)j0
first:crediter	9hi#
first:creditfactuur	+{/%
first:creditnota	.tT*
first:creditnota's	/3u5
first:credito	"gv#
first:crete	@@=g
first:cristalli	]<W1
first:cross	HOAa
first:crown	=?Bj
first:crèche	_>6J
first:créance	:k:7
first:créancier	AFCa
first:crédit	46ac
first:crédito	W.NU
first:cubierto	gF4E
first:cuenta	^",]
first:cuota	P%5p
first:cups	AEAb
first:cupón	W5KZ
first:current	<?<j
first:customer	0AHj
first:cut	GJDa
first:d	<E>h
first:da	="T[
first:daarna	D>Ad
first:dag	;E<f
first:dagteken	9E?n
first:dal	<=8h
first:dalla	;HdL
first:dan	K72m
first:danach	Q:Da
first:dank	FF2h
first:danke	>A5h
first:dann	@;;k
first:dans	;BN^
first:das	aU.R
first:dat	M=*i
first:data	K2Da
first:date	P<%h
first:dato	6<:j
first:datore	<Dc?
first:datum	75"}
first:dauerauftrag	:>r-
first:dbc	?DHf
first:dd	[?n,
first:deadline	;JJd
first:dear	?@@w
first:debe	>B5j
first:debit	YA>S
first:debito	<R3d
first:debt	Hb3<
first:dec	9CJq
first:december	:=g;
first:declan	D@Dc
first:dedotto	a8T7
first:deducible	aBZ5
first:deduct	nC3:
first:deel	b8e3
first:default	FE9e
first:defendant	AACc
first:dein	B?:d
first:del	X:6X
first:delinquent	AB=f
first:delivery	;D>e
first:demand	3PYD
first:demande	A.j=
first:den	l4H=
first:dental	FGGa
first:denuncia	?BAc
first:department	=EFb
first:deposit	"<Yl
first:deposito	2Bo;
first:depui	>CaS
first:depósito	6Kk3
first:derdebetaler	o?56
first:derdebetalersregel	^0^.
first:derecho	>CVZ
first:dernier	5:f?
first:derrama	U:8S
first:des	@FH^
first:descontado	i;C:
first:description	A=Bf
first:descrizione	C?@b
first:descuento	e/._
first:desde	N?<b
first:desistimiento	9lD6
first:desististe	<[X>
first:desplazamiento	E?Eb
first:destinatario	A?>b
first:detach	=>QV
first:detratto	AHaC
first:dettaglio	<>?d
first:deuda	ifB"
first:deutsche	EDGa
first:deux	g=,R
first:deuxième	=F;d
first:deve	8>bC
first:devi	;UGW
first:devuelto	2aSQ
first:dezember	98(}
first:dhr	CBEb
first:di	NA9d
first:dic	FI>c
first:diciembre	?E8i
first:die	fK7N
first:dien	@KaI
first:dienst	?;<f
first:diese	JaT6
first:diesen	D=ZR
first:dimissioni	H]R7
first:dinner	aFT6
first:dirección	A@=f
first:direct	a47Q
first:direction	CADa
first:diritti	^:.T
first:discount	-%jN
first:disdetta	/.[]
first:distinti	)?Ep
first:dit	IWU?
first:do	I="s
first:dob	>GIf
first:document	/gBI
first:documento	1^[5
first:doet	JK=a
first:domanda	E>j3
first:domiciliación	d6&S
first:domiciliado	q>9C
first:domiciliation	Y8_1
first:domiciliazione	W(a0
first:domicilie	AFo2
first:domiciliër	M=bA
first:domizilierung	f7Y3
first:don	;L<a
first:don't	?U9Y
first:donación	Gc@<
first:done	/7Dn
first:door	FC2n
first:doorlopende	G@d6
first:dopo	YV6W
first:doppelt	Ch;6
first:doppione	6r01
first:dos	,9gV
first:dossier	.,_T
first:double	4s;0
first:dovuto	26/p
first:dpto	@==d
first:dr	1O:i
first:draft	6q5?
first:driver	D>@d
first:droit	_%HS
first:drop	DEFc
first:du	=FZQ
first:dubbel	5z)+
first:due	;3:s
first:duplicaat	,Xn"
first:duplicado	)@nA
first:duplicata	-Jj;
first:duplicate	-fg%
first:duplicato	&Yr%
first:duplikat	8ee*
first:durata	DD?a
first:durch	_7JJ
first:durchschlag	=j<7
first:débit	h3P7
first:débiteur	^A:F
first:débito	d0Y3
first:débité	fI:F
first:déduit	i=;<
first:dégrèvement	/mj"
first:déjà	E>eA
first:dépôt	-9_W
first:désignation	A@Cc
first:early	B=aI
first:ebill	f2a%
first:ecco	@E8f
first:een	65Bl
first:eerste	??VS
first:eigen	26o9
first:eigenanteil	O6^F
first:ein	A8aQ
first:einbauschrank	A?Ad
first:einbehalt	q7E-
first:eindafreken	J5cD
first:eine	5,W^
first:einfacher	8L_S
first:eingelöster	SLS=
first:einkommensteuer	CC@d
first:einkünfte	A@Bb
first:einschreiben	DBEa
first:einspruch	?:b@
first:einzahlung	:KWQ
first:einzahlungsschein	BI5h
first:einziehungsauftrag	V1g4
first:einzug	i<6D
first:einzugsermächtigung	L>h"
first:einzuzahlen	44o4
first:ejemplar	MfR2
first:ejemplo	;s/+
first:electricity	?@?e
first:elektro	AAEb
first:elle	ND5h
first:elternbeitrag	X=9V
first:emergency	D?@d
first:emessa	<W;U
first:emisora	@CFh
first:emitida	<W<W
first:empaste	?AEf
first:empfangsschein	65aN
first:empfänger	B;Af
first:empleador	DEa?
first:employeur	@Ba@
first:en	)4Nh
first:encaissé	a<=H
first:ene	>C@h
first:energia	B??g
first:energía	EB@d
first:enfant	:4@o
first:enroll	F>VO
first:ensuite	Q<?]
first:ente	=9RX
first:entrada	CHFb
first:entrega	/FeS
first:entro	?<5o
first:entwurf	7y1,
first:envoyée	AYT5
first:er	_17f
first:erelid	Ea?@
first:erf	DCGd
first:erhöht	;_8H
first:erinnerung	DD:h
first:erläuterungen	?;Bf
first:erreur	H_Q6
first:ersatz	;3k8
first:ersetzt	2kT%
first:erteilen	@KcA
first:erteilung	DFa=
first:es	U&?i
first:esame	?Q]7
first:escompte	).jO
first:escritura	?CDe
first:escrow	@DSX
first:escuela	T<>]
first:esempio	?h:7
first:esente	^o()
first:esenzione	R@a@
first:espèc	d?f/
first:essensgeld	S@RP
first:esta	aEZ8
first:estado	TUS3
first:estate	FBDc
first:estatu	@WAZ
first:este	<aLP
first:estimada	8V3X
first:estimado	Aa3]
first:estimat	<7]L
first:estimate	=Z9U
first:esto	Ih>9
first:estrato	>D?g
first:estratto	BD=d
first:está	wH'8
first:euer	DCBb
first:eur	,+"~
first:euro	6;:u
first:even	@B@e
first:exam	=DBf
first:examination	CDBa
first:exces	/<@i
first:exemplaar	5t6,
first:exemplaire	9q37
first:exemple	@i85
first:exempt	>QDZ
first:exención	?>h9
first:exento	.s?3
first:exigible	V96R
first:exonéré	*v/:
first:expediente	>XBX
first:expte	@FIa
first:expédition	E<YS
first:extornado	7m<3
first:extourne	-~0"
first:extourné	/s<.
first:extournée	:fA;
first:extra	9>O]
first:extrait	ELBa
first:f	C:]M
first:fac	9r:1
first:facsimile	5t8.
first:factura	G@WQ
first:facturado	jA2J
first:facture	P@IZ
first:facturé	b<.X
first:factuur	S?G_
first:factuurdatum	6A?d
first:factuurnr	;>;e
first:factuurnummer	=><h
first:factuurstatu	USS5
first:fail	?GQW
first:failure	BGBa
first:fait	=DId
first:faktura	;7@p
first:fakturadatum	AHKc
first:falegnameria	EAFa
first:fall	1>El
first:fam	FCGa
first:familia	<]1T
first:family	AA=d
first:fatura	AIGc
first:feb	W7:N
first:februar	*7-~
first:february	Q2<V
first:fecha	TB-_
first:federal	>JCa
first:fee	:6Ta
first:fees	Q:+k
first:fenland	DCCa
first:fernhill	6GeG
first:festgesetzt	A=6j
first:fianza	.4jM
first:fibra	DDFb
first:fibre	AHEe
first:file	5o88
first:fin	5FCk
first:final	B(VT
first:finance	3?n=
first:financial	F=WR
first:finanzamt	9*<u
first:finca	?ED^
first:fine	/W-j
first:fino	DLKa
first:fire	AD@e
first:firma	C>?c
first:first	<<Fh
first:fixed	CC@e
first:flat	?@Ef
first:foglio	AEKf
first:fognatura	EFFa
first:follow	?FUV
first:fond	E=Ec
first:fondo	3CQZ
first:for	9KXR
first:forderung	-j0B
first:forfait	^8<R
first:form	bB5F
first:forma	Q=A]
first:former	28p4
first:fourniture	GDCa
first:fr	+=)~
first:fraccionamiento	=9j=
first:fragen	FECb
first:frai	8)iW
first:franchigia	W>a1
first:franchise	3:k<
first:franquicia	;:Bb
first:frau	@=Ci
first:free	C6YW
first:freundliche	CACa
first:from	::Fi
first:front	CDBd
first:fuel	WD=T
first:full	35Oe
first:fully	Y@PB
first:fund	<?Be
first:funeral	aJ=N
first:fällig	H/F]
first:fälligkeit	T8%a
first:fälligkeiten	?C>c
first:für	/:Y^
first:ga	FKaA
first:gaat	Q;3_
first:gap	T@k/
first:garage	6>>n
first:garantie	<b,a
first:garantieleistung	=j8;
first:garantía	BGBa
first:garanzia	7(u-
first:garden	DDFa
first:garderie	ED@a
first:gas	6^9H
first:gasto	U"WQ
first:geachte	A<=i
first:geannuleerd	/|&,
first:gebühr	2Q?]
first:gebührenbescheid	7%bM
first:gecorrigeerde	6<q-
first:gecrediteerd	-~>%
first:gedeeltelijk	/>r6
first:gedeeltelijke	?.s.
first:gedomicilieerd	z)8'
first:geef	<EFb
first:geen	6+Rl
first:gefahrene	DHEb
first:gegeben	aJDA
first:gegen	f;2I
first:geheel	Sa6>
first:geht	>_=M
first:geld	@CQU
first:geleverd	::<j
first:gelieve	4Z<h
first:gemeente	+70x
first:gemeinde	19<p
first:gemäß	_D;V
first:gentile	C:;i
first:gepind	~00)
first:gerechtsdeurwaarder	@AAc
first:gerichtsstand	?B;f
first:gesamt	D3Bg
first:gesamtbetrag	/;,v
first:geschatte	96N]
first:geschwisterrabatt	=@g;
first:gesetzliche	BAh:
first:geste	6eX3
first:gestión	:6h?
first:gestorneerd	2+t-
first:gestructureerde	@IBj
first:gezahlt	WCY5
first:geïnd	g;F;
first:gift	pT3"
first:gimnasio	@=9h
first:giraremo	bIAA
first:già	+>Tg
first:glasschaden	d?Y2
first:gli	C=XS
first:gläubiger	.@g@
first:gocardles	aMEB
first:good	2JVR
first:government	Z?a>
first:graag	:F4n
first:gracia	%/Ta
first:gradska	DBEa
first:grazie	26Bn
first:green	BBCj
first:groet	B@Cd
first:groetj	8;;k
first:ground	LD;a
first:grundabgabenbescheid	@CEf
first:grundprei	>@;h
first:grundschule	BBCb
first:grundsteuer	??;h
first:grundsteuerbescheid	>2?l
first:gruß	?=Af
first:gst	==;l
first:guarde	WL@X
first:guten	BF@a
first:guthaben	Y2MM
first:gutschein	a;V2
first:gutschrift	,o@9
first:gutschriften	72p>
first:ha	Z;,e
first:haben	=6hA
first:half	:F3r
first:hallo	==Dh
first:harbour	=>@i
first:hargreave	FDGa
first:hasta	EJMa
first:hat	aI_6
first:hauptforderung	>>2l
first:hausverwaltung	88:n
first:hb	CDHc
first:he	BJHa
first:he's	BHGa
first:health	@HaI
first:hebesatz	HFFa
first:hecho	CF?d
first:hedge	F@Ec
first:heeft	9=cJ
first:hello	A:=i
first:hemo	^k*7
first:herinner	=>cA
first:herr	C@Ed
first:herrn	@=@g
first:herroep	4h><
first:het	PJ@Y
first:heur	IKBa
first:hey	AA=i
first:hi	<::t
first:hinweise	DB>e
first:hire	9F7q
first:ho	>_;N
first:hochachtungsvoll	@=Af
first:hoekstra	B@Df
first:hoi	J<Bd
first:hoja	CIIb
first:hola	A<Fe
first:hold	DMFa
first:home	BF=c
first:hon	CAEa
first:hondenbelast	@DEd
first:honorair	e87B
first:honorar	_44K
first:honorario	M;9c
first:honorarnote	,(s/
first:hoofdsom	CB?b
first:hoogachtend	@=Ae
first:horario	HLBa
first:hospital	V?BW
first:hotel	@@Cf
first:how	D6,p
first:hst	EBDd
first:huur	W<DQ
first:huurachterstand	;?_G
first:i	L2De
first:i'd	FI>b
first:i'm	EDCa
first:i've	O?MV
first:iban	";Ez
first:ibi	aC9V
first:ich	>;V^
first:ideal	n9P'
first:idraulica	=<@h
first:if	9DKh
first:ignore	=C3h
first:ihre	20]b
first:ihrem	?e?8
first:ihren	BHe9
first:iii	:A?h
first:im	;=@i
first:imke	A>Af
first:impayé	<>w(
first:imponibile	EE?d
first:import	BEDc
first:important	A@Fa
first:importi	1aVT
first:imposta	G4Ff
first:imposte	U6KO
first:impuesto	D<9g
first:imputé	j?<9
first:in	O69j
first:incassata	L>3]
first:incassato	~6/)
first:incasso	F9TQ
first:incassodatum	x?@)
first:incassokosten	0-n8
first:incluido	iK98
first:income	MK<e
first:indemnité	EF?d
first:indicare	GH@^
first:indique	GI<a
first:information	D>Bb
first:informationen	GB>d
first:infortunio	j;?2
first:infraction	@KKd
first:infringement	:Y.f
first:ingehouden	S-k'
first:ingeschreven	ECBa
first:ingetrokken	DU6O
first:ingresar	+Gs4
first:ingreso	0ISa
first:inhoud	a?P9
first:inicio	GI@b
first:ins	>D=d
first:inscription	:S7d
first:insoluto	5ARW
first:instalment	J;"o
first:instruction	ANeG
first:insurance	:@Ib
first:int	DEIa
first:interes	;?f=
first:interessi	;8S[
first:interest	%'fX
first:internet	AACh
first:intervention	&W_O
first:intervento	>WA]
first:intestatario	67aJ
first:intérêt	<?Na
first:inv	:W;_
first:invita	FcE:
first:invoice	4"3~
first:irrtümlich	<p81
first:is	78XZ
first:issu	3KCf
first:ist	G>Ia
first:istanza	C<g=
first:istituto	CCEa
first:it	48-|
first:it's	8@9n
first:item	<=>j
first:iv	ACCd
first:iva	/-aa
first:ivtm	aCBG
first:j'ai	9Y5]
first:jaarafreken	7)bB
first:jahresabrechnung	@G<e
first:jahresbeitrag	BF<f
first:jahresbetrag	BC<g
first:jahresrechnung	8;l6
first:jan	P54[
first:januar	<72z
first:january	V76S
first:jetzt	<DL[
first:jeugdfond	UDd3
first:job	>9Bh
first:joignez	=DFa
first:judo	BBBa
first:juli	AF=e
first:july	EJIa
first:june	ACKe
first:juni	6?=f
first:jusqu'au	?IJc
first:jänner	::6q
first:jörg	CAEa
first:kamer	Q;]C
first:kan	>CL[
first:karim	EDFa
first:karte	:9M_
first:kartenzahlung	n0E%
first:kassenzeichen	<:Bi
first:kaution	84^U
first:keep	)NZX
first:kehrung	?CDc
first:kein	A,j?
first:keine	4Fa1
first:kennzeichen	A@Bf
first:kenteken	AA<e
first:kg	GCHa
first:kind	:5Bl
first:kinderopvang	M;:a
first:kindly	:>Ge
first:kirchensteuer	;BZX
first:kita	9=<j
first:klant	AADe
first:klanten	@Hd>
first:klantnr	ABAf
first:klantnummer	=B?h
first:klarna	=Jq0
first:klein	>?Cf
first:kleine	C@Cc
first:kleingartenverein	BADc
first:klinikum	DBCa
first:km	BCHe
first:knock	a@?L
first:konto	6@Fg
first:kontoauszug	;=YZ
first:kontoführungsentgelt	aLFB
first:kopie	>iK5
first:kopiefactuur	?2x+
first:korrekturrechnung	>*s2
first:korrigierte	:.o5
first:kort	.aa.
first:kosteloo	:n;/
first:kosten	TD+^
first:kostenrechnung	@=<d
first:kostenträger	p212
first:kostenvoranschlag	6qO1
first:kostenübernahme	O>_6
first:kredietkaart	a0e2
first:kreditkarte	K=j8
first:ksh	9:=l
first:kulanz	IbB;
first:kunde	@BCd
first:kundenkonto	;C>h
first:kundennr	ACGd
first:kundennummer	?A>j
first:kurtaxe	EGJa
first:kvk	<@Ai
first:kwijtgescholden	5n-6
first:kwijtscheld	&Y^@
first:kündigung	A<jA
first:l'abbonamento	aEN@
first:l'addebito	M@i)
first:l'addizionale	PIa?
first:l'agence	GDaC
first:l'amende	fD?;
first:l'assicurazione	H?e;
first:l'assurance	O@VO
first:l'assureur	gC?7
first:l'avoir	_4M^
first:l'avviso	FaD?
first:l'azienda	7Z[9
first:l'importo	jAC<
first:l'ufficio	BE@a
first:laatst	<KXR
first:laatste	Q'PQ
first:lab	c@;>
first:laboratorio	ECGa
first:labour	:U8W
first:landkrei	B@@e
first:large	FC>a
first:larkmobile	A>Bd
first:las	j0:S
first:last	.<Nf
first:lastschrift	b+N;
first:lastschriftkunden	=Gj:
first:lastschriftzahler	b1K&
first:late	"I_W
first:laut	^I?I
first:lavoratori	:8l3
first:lavoro	0j6?
first:le	EMCb
first:leaseauto	[DR4
first:leasingfahrzeug	WHS?
first:leav	ANBb
first:leave	<E?e
first:lectura	6-R]
first:leden	@Iq0
first:left	B?*n
first:legal	aF<L
first:lege	P:FX
first:lei	_G9R
first:leider	DX@X
first:leistung	BAAc
first:leistungszeitraum	=AFf
first:les	EIBb
first:lesgeld	GE@f
first:less	W3VI
first:lesson	h>;A
first:let	=?ZL
first:letter	IB=b
first:lettura	;U;l
first:letzte	@4QT
first:lever	8;bH
first:levy	>A>i
first:lezione	]8c=
first:lezioni	0a2H
first:library	<a;J
first:licence	@DCa
first:lid	BDDa
first:liebe	K:>i
first:lieferung	;AKa
first:lien	AE?b
first:lift	D>?e
first:liggeld	C@Ad
first:limpieza	B?@e
first:lindqvist	B@Db
first:liquidación	4Le6
first:liquidada	x.6+
first:liquidado	t13-
first:little	>>@g
first:llamada	9>ZT
first:lleve	5<Z]
first:lo	P._H
first:loan	6?5o
first:local	E@UT
first:locataire	@JD_
first:location	?FAa
first:lockridge	C@Ca
first:logi	TFY9
first:los	Q7[I
first:lost	DEEa
first:lot	BCCj
first:love	DEFa
first:loyer	W;#]
first:lpt	SHa>
first:lsv	n#n#
first:lukt	IH@_
first:lunch	HBDb
first:luz	CAAc
first:lycée	CADb
first:límite	A2:o
first:línea	WG8c
first:m	?DAg
first:maak	6=7p
first:maandag	?<Ig
first:machtig	X-UB
first:machtigingsformulier	45w*
first:madame	<9Eh
first:mag	AY=Q
first:mahngebühr	6EJ^
first:mahngebühren	4=o7
first:mahnkosten	8(Ie
first:mahnspesen	95TV
first:mahnung	5+>g
first:mai	+3;r
first:mail	>A=i
first:main	HGBc
first:maintenance	?A@c
first:mairie	ACDd
first:make	D?Da
first:malerbetrieb	==Cg
first:malgré	A>8i
first:mancato	LLe7
first:mandat	:<q<
first:mandate	JGa>
first:mandato	P;j%
first:mandatsref	aGG?
first:mano	ES.c
first:manodopera	EDCd
first:mar	BG<j
first:march	*?Cw
first:margaret	?BBb
first:marktgemeinde	BBCa
first:material	@25q
first:math	CDGa
first:matricule	=FEe
first:matrícula	a(Fh
first:may	9?;m
first:me	<Z5a
first:mededel	FD@b
first:medical	H?F_
first:medicare	P=YG
first:meer	:Ag;
first:member	'2Vh
first:membership	<7Ob
first:membre	:]JL
first:meno	VI[5
first:mensa	R:JW
first:menuiserie	>:6k
first:mercato	EC?b
first:merce	OZ?E
first:merci	42Ar
first:met	J4UT
first:meter	==Aq
first:meterstand	>N>^
first:metodo	UA9^
first:mevr	C?Cb
first:mevrouw	@?Cd
first:mi	BACa
first:middagtoezicht	DCDa
first:miete	TEa8
first:mieter	<MR]
first:mietrückstand	?F]M
first:mileage	=A@f
first:millesimi	B<;e
first:min	f@5P
first:minimum	8:?i
first:minuta	^5:M
first:mise	9:aB
first:miss	?>@e
first:mit	Y1QL
first:mitglieder	?Im4
first:mittagessen	]@9O
first:mme	R6:[
first:modalité	@?<d
first:mode	D:J^
first:modelo	IdB<
first:modo	7>6k
first:modulo	8Do9
first:moin	Z@LJ
first:monday	BKKa
first:monsieur	=9?k
first:montage	<ADd
first:montant	PZ"b
first:monthly	3E7m
first:mora	8pL1
first:mot	CDAa
first:moved	JG<e
first:mp	iC87
first:mr	?<Cj
first:mrs	@>Al
first:ms	?>Bd
first:muestra	5t8/
first:multa	8d>>
first:municipal	BEGa
first:municipalidad	ECEa
first:musikschule	;7R]
first:must	EI<d
first:muster	1}/)
first:musterrechnung	7u9+
first:mutuelle	7=8j
first:muziekschool	ECDa
first:mwst	?9Na
first:my	BA>e
first:märz	3;1p
first:möbelhau	C@Cc
first:möchten	LN^@
first:müllabfuhr	DADa
first:müllgebühr	8DU]
first:n	.V,a
first:n'envoyez	bF>D
first:na	98dL
first:naam	@B_D
first:naar	?AFa
first:nachnahme	]<W9
first:nachzahlung	':>t
first:nadie	Ah/Q
first:naheffingsaanslag	:X9O
first:name	DADc
first:named	=E<e
first:namen	B@>d
first:namur	<HMe
first:ne	mC,P
first:nee	E>9f
first:nessun	[(VD
first:nessuna	9Fm:
first:net	V=0m
first:netto	I8Ea
first:neue	@@?d
first:neuer	d?5T
first:new	.3"~
first:next	K8Na
first:nhs	d<:F
first:nicht	"^n4
first:nido	RA:Z
first:niederschlagswasser	BCEb
first:niet	D"gM
first:nil	'_&U
first:no	=6a[
first:noch	_3CU
first:nog	r"9J
first:noleggio	9C?f
first:nombre	D5Bi
first:non	Z)SR
first:none	BE@j
first:nonostante	KL@a
first:northern	A>Fa
first:nos	J6J_
first:not	"#lO
first:nota	#OVQ
first:notaría	>ADd
first:note	+N9a
first:noth	W,>T
first:notice	4#Gi
first:notificato	CCEb
first:notre	7a4Z
first:nouveau	?FCe
first:nov	>?>i
first:november	>C@c
first:nr	E7Gh
first:nuestra	_?@O
first:nueva	D@aU
first:nulfactuur	7p80
first:nulle	IdD8
first:number	7B<k
first:numero	C?Bc
first:numéro	;:_N
first:nur	-iZ5
first:nutzen	CGb=
first:nächste	T?9V
first:número	;E6l
first:obigen	MFY@
first:objection	GC=f
first:objekt	<CFi
first:objet	9'.|
first:objeto	FCGa
first:ocmw	,/m7
first:offen	a+.i
first:offence	8B>e
first:offene	J5SP
first:offener	R9ZA
first:offert	;s60
first:offerta	@X@V
first:offerte	5[g)
first:office	;];J
first:offre	>a4P
first:offset	h::?
first:oficina	DE;g
first:og	AC>b
first:oggetto	;:5p
first:ohne	::4n
first:okafor	DACb
first:oktober	?EAc
first:ola	AHFa
first:old	<>j9
first:omaggio	:y5)
first:on	NY.S
first:once	<:fK
first:onder	S<f0
first:onderwerp	<B7j
first:one	<:Hf
first:oneri	C==h
first:ongeldig	4u4,
first:onroerendezaakbelast	DBBa
first:ons	J6@b
first:onze	:c7M
first:ook	?A_I
first:op	J0An
first:open	)0Tg
first:openstaand	d"O@
first:openstaande	V<JM
first:operación	T>a4
first:operazione	@59o
first:opgezegd	=KNP
first:opname	;G=k
first:optez	CFm6
first:opvang	??9j
first:opzeggen	SA?]
first:opzegvergoed	E@M]
first:orari	BG;e
first:orden	;Fm;
first:order	.X<^
first:ordine	Hh3R
first:ordre	b;;Q
first:ore	9a>G
first:other	BAAa
first:otherwise	CFBa
first:oubliez	A<c@
first:our	6/Ds
first:out	<C>e
first:outstand	a<9[
first:over	6=aV
first:overblijven	^8R-
first:overdue	57TQ
first:overschrijvingsopdracht	B@Cb
first:overzicht	948l
first:owed	=B>f
first:owing	<>=e
first:owner	@@:j
first:pac	W8a:
first:pacht	SC>W
first:paciente	?;9k
first:pack	?D=f
first:pag	Z=<J
first:paga	a:Q?
first:pagabile	1/m<
first:pagada	JA(]
first:pagado	aA"P
first:pagamenti	/A^a
first:pagamento	o65H
first:pagando	8FId
first:pagante	G<d7
first:pagar	@D3n
first:pagata	G40a
first:pagato	~84"
first:page	>DEj
first:paghi	;CP]
first:pagina	AIKe
first:pago	H5[J
first:pagopa	a=HK
first:pague	,<Sa
first:paid	R;(_
first:paiement	T9[B
first:palestra	@?Dd
first:papieren	FIc<
first:par	>D+q
first:para	+5X_
first:parcel	<AAk
first:parcella	G(k8
first:parent	;H[J
first:parish	DCDc
first:park	=?9g
first:parkeren	a><U
first:part	G2cH
first:parte	b5_0
first:partial	:DbB
first:participation	X?6a
first:partie	?4m7
first:partita	^@AJ
first:parzelle	CCHa
first:pas	:3Y]
first:pasado	D<YP
first:pass'sport	W@W@
first:passez	9Ag?
first:passi	@FP]
first:passport	?C@a
first:passé	D?4n
first:passée	:i;8
first:past	"8hE
first:pasti	V;=V
first:pat	XD?[
first:patente	CEGa
first:patient	P/9n
first:patiënt	44.u
first:patiëntenfactuur	DAEb
first:patron	ACDc
first:pauline	@DG_
first:pay	'BJo
first:payable	76P^
first:payez	2Ds7
first:payment	,9Zb
first:paypal	Q8TG
first:payroll	Y89V
first:payé	g67A
first:pd	q@40
first:pdr	ADHd
first:pedaggi	gB:D
first:pedido	;S0b
first:penale	?7kH
first:penalización	I=o7
first:penalty	>VKO
first:pendiente	X'=d
first:pensez	8D^S
first:pensioner	FDAa
first:per	a?OF
first:period	?IGd
first:periode	<HCe
first:periodo	3B1x
first:permit	?B?b
first:período	:K9m
first:petit	AJ?d
first:piano	X=:V
first:pin	5E]W
first:pinbetal	r-a"
first:plan	6;Kd
first:plate	9?@k
first:plaza	a>8]
first:plazo	>?3t
first:please	>>Gg
first:pls	BICa
first:po	BEJc
first:poda	CCAb
first:poi	E?8i
first:poli	:cHK
first:police	<a7Y
first:policy	?Y>[
first:polisnummer	CADa
first:polizza	.]RR
first:ponga	3FbV
first:por	)Ja;
first:porté	eM;G
first:pos	O4ZW
first:posizione	eJ5C
first:post	E?WP
first:postage	:=aE
first:potatura	DCGa
first:potencia	E@Cd
first:pour	M#gD
first:poursuite	<a[1
first:prairie	A@Aa
first:pratica	74_P
first:praxi	3<8m
first:pre	O;LT
first:preavviso	a>Q:
first:precio	<9>g
first:preleveremo	eG8?
first:prelievo	^70V
first:premie	Y7?Y
first:premier	OC>_
first:premio	S3*f
first:premium	N,Dc
first:prenotazione	9c=N
first:prepaid	p7N,
first:presente	5>q<
first:prestation	EAEb
first:prestazione	W4LT
first:presupuesto	0y65
first:preventivo	6sG,
first:previou	".db
first:pric	:??h
first:price	9<6i
first:prima	P52k
first:prime	g:3J
first:principal	>93t
first:pris	Y@%Y
first:prix	9<2o
first:pro	2oD8
first:prochain	X@6U
first:prochaine	(><t
first:proforma	+zE(
first:proformarechnung	-s<2
first:property	Q7Ba
first:propriétaire	A=Cg
first:prospetto	DV>Y
first:prossima	:G<i
first:prot	?AHe
first:prova	F_V7
first:provision	@B8j
first:provisión	7FZR
first:prueba	A^S5
first:prämie	DGFa
first:prämienverbilligung	ABh9
first:prélevé	gA@:
first:prélèvement	T/9^
first:próxima	C@:c
first:próximo	i@*C
first:ps	AD:g
first:pued	BF>b
first:puede	5;VW
first:pulizia	B>?g
first:pupil	@BBc
first:purchas	DDEb
first:può	1BWS
first:págueno	3Dl8
first:páguese	IGBa
first:pénalité	@?UU
first:póliza	2]OO
first:qr	BD3i
first:qty	CAEa
first:qté	B@Cb
first:qualora	>?Ga
first:quartal	a8-K
first:quarter	2IEh
first:quayside	DAFa
first:queda	?a*a
first:questa	cLD?
first:questo	8jBI
first:quien	C@M[
first:quietanzata	x<6(
first:quietanzato	t26+
first:quittance	jI69
first:quittung	o4X&
first:quota	Z(4b
first:quotation	Aj=6
first:quote	1aIO
first:qué	<AXV
first:r	O1IW
first:rabatt	K<d?
first:raccomandata	CCHa
first:radiator	D>[O
first:rais	?]X7
first:rappel	4KZF
first:rata	a7,[
first:rate	:S+m
first:rateizzazione	@AcB
first:ratenplan	@=Ma
first:ratenzahlung	B>S[
first:rauchfangkehrermeister	E@Ab
first:re	9=9q
first:read	>=?n
first:reason	DB=c
first:recargo	0QVQ
first:receipt	^>=R
first:receiv	:=Hi
first:recesso	/HC_
first:rechnung	V"Ap
first:rechnungsbetrag	79Ff
first:rechnungsdatum	M;-d
first:rechnungskopie	7:bK
first:rechnungskorrektur	2t>&
first:rechnungsstatu	YG]1
first:rechnungszeitraum	BHAb
first:rechtsanwältin	DBEa
first:rechtsbehelfsbelehrung	B?Bd
first:rechtstreek	bHC:
first:recibida	UGQ<
first:recibimo	[GS/
first:recibí	u8C.
first:reclamación	:7aF
first:reclami	EJ9g
first:reclamo	?J9j
first:recommandé	@>Ae
first:reconexión	AF@b
first:reconnection	CGCb
first:recordatorio	:Af=
first:recouvrement	d<CE
first:recover	dH>>
first:recuerde	ADaK
first:recupero	8a-Z
first:recurr	^HW8
first:redevance	T??Y
first:reed	U7^4
first:ref	3:;v
first:referencia	:D?h
first:refund	-mJ*
first:refuse	EAAa
first:reg	?CEg
first:register	@ACd
first:registration	7a5V
first:rego	EGJa
first:regolata	hF77
first:regularización	>CfG
first:reissu	JaV?
first:reizen	QKY@
first:relance	3+g<
first:relevé	75bY
first:remain	F)W[
first:rembour	ADh9
first:remboursement	>LJa
first:remgeld	#1u3
first:reminder	?A5l
first:remise	0_^(
first:remplacement	A@Ag
first:remplacée	Dm?0
first:rendez	I<p1
first:renewal	N37a
first:renonciation	KWP?
first:rent	ACCf
first:renta	<E7j
first:rente	?6cL
first:renunciamo	=k95
first:repa	CBDa
first:reparación	]P@K
first:reparatie	DSY@
first:replac	7Zc-
first:replacement	?A9g
first:report	4<cF
first:reprise	DEHa
first:requerimiento	:FZJ
first:reserver	@?:j
first:residencia	AFdH
first:residuo	W+k/
first:reso	GF=c
first:rest	@=1n
first:resta	[A*o
first:restant	[)LO
first:restbetrag	Z'SJ
first:reste	d12_
first:restforderung	k4*C
first:restmüll	JFKa
first:resto	mB*Y
first:restsaldo	n83:
first:restschuld	O^7G
first:restzahlung	@B@d
first:resultado	k-8G
first:retainer	,<n;
first:retención	B>YW
first:retenido	gC@:
first:retenu	pD08
first:retenue	b@J0
first:retiramo	8t3(
first:retouren	F<RX
first:retrait	^9DJ
first:retta	L-2r
first:return	I:Da
first:revenu	GABb
first:revers	:n/5
first:reversal	1u/,
first:revis	81p5
first:revisión	C5Ak
first:reçu	La=M
first:rg	B9Cj
first:rhône	<@?f
first:ri	8Dm5
first:ricevuta	)]^B
first:ricevuti	aKG:
first:ricevuto	nG34
first:richiesta	B:aL
first:ricorso	=TTF
first:rid	l._%
first:rien	aBBD
first:rimborso	ABCa
first:rimessa	eC:@
first:ring	BD6i
first:rinnovo	[DV2
first:rinunciamo	7v/-
first:rioolheff	9=Aj
first:riscaldamento	AGAc
first:ritenute	9;j7
first:ritiro	5JIm
first:ritprij	]@;O
first:roam	67aa
first:rogamo	"aa@
first:roll	@FH^
first:rompa	:k96
first:roof	CCCc
first:room	P?OR
first:rozeboom	CBDc
first:rs	8;1~
first:ruitschade	c?L:
first:rum	jJA6
first:rut	DEIa
first:ruth	@?De
first:règlement	R?JQ
first:réclamation	>?f=
first:récépissé	<<aM
first:réf	?EDa
first:référence	QC<^
first:régie	A6?h
first:régl	aFK0
first:réglez	@FeD
first:réglé	b>"O
first:régularisation	/7l?
first:réparation	Y2OR
first:résidence	CEEd
first:résiliation	9<fG
first:rétractation	>iC8
first:rücklastschrift	63h=
first:rücklastschriftgebühr	-)~"
first:rückmeldung	EFCa
first:s	7DAl
first:sachspende	:h89
first:sala	CGCa
first:saldata	lG29
first:saldato	uC1-
first:saldo	W*SL
first:sale	49eN
first:salida	=CEi
first:salut	EABa
first:same	CFc@
first:samen	E=?b
first:sample	.~'"
first:sans	0a6]
first:sanzione	7a:S
first:satispay	aD:K
first:save	8H^J
first:scad	/><n
first:scade	5;bD
first:scadenza	O4&b
first:scalato	k=R1
first:scan	<>SV
first:schade	a?Y5
first:scheck	V;^;
first:schildersbedrijf	A@Cd
first:schlussrechnung	1/k9
first:school	[<4R
first:schoolreken	X<>T
first:schoonmaak	CADa
first:schreinerei	<>Bg
first:sconto	/Ih=
first:scontrino	?V?V
first:scuola	A@Ae
first:sdd	f5c"
first:season	?aa.
first:second	@C6m
first:seconda	@=Ra
first:secretary	B@Cb
first:section	CF?c
first:seen	CIIa
first:segundo	6B4p
first:seguro	694q
first:sehr	DC?g
first:seit	;Gi;
first:seite	BHKa
first:selbstbehalt	8@p1
first:self	FCBc
first:semester	>H>e
first:semesterbeitrag	aC9S
first:semesterticket	@FD_
first:send	>F<f
first:sent	&[^B
first:senza	@;aS
first:sepa	u74A
first:september	=E:g
first:service	/71z
first:servicezeiten	LMBa
first:servicio	4RRa
first:servizi	=>[Q
first:servizio	=<5l
first:session	_>4O
first:settl	~9""
first:settle	@G@c
first:settlement	9EFe
first:severn	EEHa
first:sewer	@A>g
first:sezione	<=7j
first:señal	4EaR
first:señor	@FCa
first:sgravio	7sO*
first:shipp	6>_Y
first:shire	B?Cf
first:si	"7^j
first:sie	VT6a
first:sig	?>Dh
first:sign	=KiA
first:signora	U;PO
first:simple	=p04
first:simplifiez	BFf?
first:simulación	=n43
first:sin	%KbF
first:siniestro	E<a9
first:sink	DDAb
first:sinon	FE:e
first:situazione	;ART
first:skip	HD<f
first:skonto	;@k=
first:so	>A6j
first:socio	1j5N
first:sofern	ENaC
first:soggiorno	ZHS=
first:soin	R?RN
first:soldée	t=3'
first:sollecito	8PGW
first:sollten	?8cI
first:solo	>f><
first:sommatie	63j8
first:sommation	FCCa
first:somme	b(GF
first:son	HC:d
first:sono	I>cE
first:sorry	<[PJ
first:sort	BA5s
first:sostituita	9u>,
first:sostituzione	6a6b
first:soumission	=EaB
first:sous	a>-f
first:sparen	HMaA
first:spazzacamino	ACFa
first:specimen	0{3(
first:spedita	Cf;9
first:spesa	Y<B[
first:spese	J%YU
first:spett	C?<e
first:sponsor	]9JK
first:sportello	AG<g
first:sprechzeiten	HJGa
first:spring	ECCf
first:spécimen	5~."
first:sr	EBCb
first:sra	CBDd
first:srd	L4SQ
first:st	<=Al
first:staat	DB@e
first:stad	CB@c
first:stadt	B=Be
first:stadtbücherei	B?Cc
first:stadtwerke	?<Ae
first:staff	aC?H
first:stamp	R@EV
first:stand	O0GY
first:state	=<Ee
first:statement	"R+q
first:statu	@YKJ
first:statut	VXX+
first:stay	FCFa
first:steueramt	EDGa
first:steuernummer	=?Eg
first:still	)@'|
first:stornata	;mA2
first:storneringskosten	67cU
first:storniert	/u+>
first:storno	6tE"
first:stornogebühr	8*}"
first:stornokosten	44bT
first:stornorechnung	Av4.
first:stort	FM?c
first:storten	=GaE
first:strata	_E;N
first:straßenreinigung	B@Ef
first:strippenkaart	1<t.
first:strom	GCFa
first:stroom	ECFa
first:student	/:Ta
first:studentnummer	A?Cd
first:studio	91=t
first:stuur	?AOX
first:stérilisation	YE@Z
first:su	T7MZ
first:sub	OC@]
first:subject	:;8l
first:subs	O?LV
first:subscription	=^2R
first:subtotaal	DBBc
first:suite	?<Bi
first:sujeto	BABc
first:sum	<;5j
first:suma	B@@b
first:suministro	9D;i
first:summe	8+4v
first:summer	CCDe
first:sunny	B@Cd
first:superficie	EEIa
first:supersed	8]e%
first:supplement	8?^P
first:supply	C?Bc
first:supplément	=C9h
first:surcharge	FEAa
first:sustituida	Ao:/
first:sustituye	C=k3
first:suva	ZF]7
first:swimm	BDJa
first:syndic	@CAe
first:számla	CAEe
first:t	F6@h
first:ta	:>De
first:tagliando	[B>S
first:take	FM:i
first:taken	SG@S
first:taller	;4>m
first:talon	BAg@
first:tan	FFFa
first:tantièm	;D?k
first:targa	@BEh
first:tari	?==f
first:tarief	8;6p
first:tarif	<40n
first:tarifa	829l
first:tariffa	CE=f
first:tarjeta	;(_R
first:tasa	D8&y
first:tassa	L;Ba
first:tasse	T6[G
first:tatzeit	AEEa
first:taux	DBEa
first:tax	@'TZ
first:taxe	:C/r
first:taxpayer	8C?j
first:te	P"Ag
first:team	B?=b
first:tegengeboekt	8n<2
first:tego	/6n>
first:teil	7J?j
first:teilbetrag	;CT_
first:teilnehmer	?ETW
first:telefonisch	HEa<
first:telefoon	Dc>>
first:telepeaje	bM_9
first:tell	BD@d
first:teléfono	:G:j
first:ten	HT.^
first:tenancy	;LCh
first:tender	bF@@
first:tenez	6f@@
first:tenga	b;5[
first:ter	:WPI
first:term	P8HY
first:termijn	U=.X
first:termijnen	II]9
first:termin	7>S[
first:termine	6A=i
first:terza	BHFa
first:test	Gj?2
first:thank	45Gp
first:that	TB6W
first:that's	UB@T
first:then	CI=d
first:there	P4TX
first:they	CC8h
first:they're	EJHa
first:third	S?RJ
first:those	>G<e
first:three	Fa;O
first:ti	6@_U
first:tiene	A<PU
first:tier	YA[*
first:tikkie	gFP2
first:time	?c=B
first:tip	?BTT
first:tipo	57YR
first:tischlerei	5::l
first:title	<I@b
first:titulaire	<E^J
first:titular	;:RZ
first:to	"=Hx
first:toda	bF<@
first:toeristenbelast	A>Bf
first:toernooi	A_K9
first:toeslag	2?gJ
first:toll	a;+b
first:toma	9B@h
first:tomador	:9Ef
first:toneel	>DCf
first:top	CE>e
first:tot	65<n
first:totaal	S0>]
first:total	H5-z
first:totale	:"I}
first:tout	T1QR
first:toute	:;aP
first:tovaglie	DAGd
first:town	EDCc
first:tps	D@Ag
first:trabajo	3h6C
first:trade	FMdA
first:traffico	<:aT
first:train	4k;7
first:transacción	b?[0
first:transazione	d.X0
first:transcurrido	?<QW
first:transferencia	8A2n
first:transport	:>Ek
first:tras	aJH<
first:trascorsi	?Bh:
first:trasporto	F<S]
first:tratamiento	/<k9
first:trattenuta	pA:4
first:trattenuto	v70/
first:treasurer	=76q
first:treatment	:a=I
first:treppenhau	FBBc
first:trial	@NRQ
first:tributo	>=8i
first:trip	:>Ai
first:troi	FB<h
first:trop	<<h<
first:tu	J@Ad
first:tuesday	EJMa
first:tuition	b53P
first:tussentijdse	BA;d
first:tutte	i<;9
first:tv	ACAc
first:tva	4;Qa
first:tvq	C?Ad
first:tweede	@E5i
first:twint	y3B%
first:two	@@6o
first:u	Z:C]
first:ufficio	C?=i
first:uit	3[YD
first:uiterlijk	@HEd
first:uiterste	6B8k
first:ultimo	47[K
first:umsatzsteuer	6?cE
first:un	".]]
first:under	CIAe
first:une	-MWX
first:ungültig	3~'"
first:unica	7E?i
first:unidad	DB>f
first:unit	ACDe
first:university	@ECb
first:universität	@AEb
first:unpaid	;<7k
first:unser	HZ1S
first:unsere	5.Ng
first:usage	>ACd
first:usaremo	fF:A
first:use	@>J^
first:used	FE@a
first:ust	>BEg
first:usted	E@8g
first:utenza	=BDg
first:utr	@DGd
first:uw	X=LS
first:v	>=>h
first:vacuna	EBFa
first:vale	e<6D
first:valeur	=O=a
first:valor	E94m
first:valt	P>a1
first:valuation	@DAe
first:value	EaI>
first:valuta	P>=[
first:van	SJ1a
first:vanaf	5CW[
first:vastrecht	BC=c
first:vat	R7D[
first:vecchio	.6r5
first:vehicle	@81r
first:vence	==6i
first:vencimiento	@0]N
first:verbale	>_6L
first:verbeterde	B9i7
first:verbindungen	AHJa
first:verblijfkosten	FGEa
first:verbrauch	AA6l
first:verbruik	:@;j
first:vereinsbeitrag	^==K
first:vergeet	58ZW
first:vergo	F=Ia
first:vermeld	;A;i
first:verminder	::bE
first:verrekend	k?F+
first:versamento	8H^Q
first:versandkosten	:@i:
first:versare	4GbH
first:versehentlich	E[<M
first:versement	25Z_
first:verser	'Gw0
first:versicherungsschein	CDFb
first:verstreicht	DFBa
first:vertrag	GfF6
first:vervaldag	_6(W
first:vervaldatum	"6aK
first:vervallen	0~",
first:vervangen	6v=*
first:vervangt	A?g7
first:verwarnung	CFAa
first:verwarnungsgeld	9=+t
first:verwendungszweck	;??j
first:verzendkosten	25gY
first:verzonden	:1Es
first:verzugszinsen	.1dH
first:via	W81n
first:viaje	aK>D
first:vidange	@>?f
first:vielen	"?uI
first:vigencia	@LLb
first:virement	T7JR
first:visa	E5]L
first:visit	8FPa
first:voce	9@eS
first:void	-~+#
first:vol	?Q>[
first:voldaan	v4"D
first:volgende	aE2K
first:volledig	So*/
first:vollständig	;k5<
first:vom	A<=f
first:von	k43I
first:voor	9bNM
first:vooraankondig	lC47
first:voorbeeld	4u5+
first:voorbeeldfactuur	5s3-
first:voorbeeldnota	2z1'
first:voorrijkosten	:2/w
first:voorschot	8BMh
first:vooruitbetaald	p>-:
first:vorauszahlungen	><:j
first:vorder	FaB>
first:vorheriger	6:k9
first:vorig	.7rF
first:vorige	">ca
first:vorschreibung	6U7[
first:vos	W.UJ
first:voucher	):eO
first:vous	U9JZ
first:vraag	=HWU
first:vragen	EE:h
first:vrijgesteld	9m5;
first:vroom	=D:i
first:vve	<9>j
first:véhicule	GH@a
first:vóór	<BR_
first:waarborg	A@NY
first:waarborgsom	7;p1
first:want	@KK_
first:warme	d8,E
first:warmtenet	DAEa
first:was	5;Pb
first:wasser	C@Ce
first:wassergebühr	?WBM
first:wasserverband	A>Bd
first:wastewater	DBBb
first:wat	;EHa
first:water	C;:i
first:waterschap	B>@e
first:watersysteemheff	CC>f
first:ways	=BI]
first:we'd	FJBc
first:we'll	d>/L
first:we're	5BCm
first:we've	AU5b
first:weg	D?Eb
first:wegen	CXV<
first:wenn	=H@f
first:wer	49P[
first:wert	8d5G
first:what	78S_
first:when	"5hi
first:where	?>R]
first:whitcombe	DCGa
first:why	AJcD
first:widerruf	4g8V
first:widerspruch	JD;d
first:wie	//Sa
first:will	WE<_
first:willow	FF@b
first:window	@CDc
first:winter	CADb
first:wird	m5=J
first:with	7E6k
first:withdrawn	IaDA
first:without	DE?_
first:wohnbau	C@Dc
first:woonsticht	@@Ad
first:wordt	nAD6
first:worker	0Ek?
first:woz	9@@i
first:write	D0n9
first:written	6p>2
first:währung	BDCa
first:x	<@3p
first:ya	b3HH
first:yann	A>@g
first:year	:A8n
first:you	QE'v
first:you're	GA6d
first:you've	5@Wg
first:your	N:Df
first:zahlart	T=X8
first:zahlbar	B@;k
first:zahlbetrag	N"c3
first:zahlen	9CAd
first:zahlschein	=COY
first:zahlstatu	O?X3
first:zahlt	;Mj9
first:zahlteil	?A>c
first:zahlung	^1BN
first:zahlungen	@Df=
first:zahlungsart	R@MP
first:zahlungsaufforderung	8&eD
first:zahlungsbedingungen	??:d
first:zahlungseingang	a?C@
first:zahlungserinnerung	35ZN
first:zahlungsfrist	?E:e
first:zahlungsplan	33i=
first:zahlungsstatu	WFa3
first:zahlungsweise	G6E[
first:zahlungsziel	:A9i
first:zahlweg	VHS?
first:zahlweise	F=GZ
first:ze	D?;e
first:zeitraum	>EBa
first:zero	"2"~
first:ziekenhui	EC<c
first:ziff	CHEa
first:zinsen	BEBe
first:zit	]GP<
first:zlg	XG]5
first:zo	99@g
first:zonder	7:K_
first:zoomit	>@k5
first:zorg	PF^:
first:zorgverzekeraar	BCDa
first:zu	Y)LP
first:zuführung	63<h
first:zuiveringsheff	@?>j
first:zur	:1bU
first:zurückgezogen	5q6+
first:zuschlag	9?aW
first:zuwendungsbestätigung	;o53
first:zuzahlung	M7aC
first:zwei	6A_J
first:zweite	=GVW
first:zweitschrift	+_a@
first:zwemmen	FDHa
first:zwischensumme	B@?d
first:zähler	EGLa
first:zählerstand	DFFa
first:¤	S:"~
first:à	LK*u
first:änderungen	EB?a
first:è	Y<,h
first:échéance	20XX
first:échéancier	W8OR
first:éco	;CDh
first:école	DBDc
first:édité	=@;k
first:électricité	CBDc
first:élève	BACc
first:émis	>EKd
first:émise	;aAM
first:énergie	?==g
first:état	9e;=
first:étude	AACc
first:évacuation	DFFa
first:évitez	JE=b
first:öffnungszeiten	JI1o
first:último	4/QW
first:übertrag	7=ba
first:überweisen	DJ9h
first:überweisung	AE3k
first:částka	>?Ce
first:ब	AEEb
fiscal	5g?H
fiscale	8SOV
fiscale _ sensi	HCaA
fiscale ai	HCaA
fiscale ai sensi	HCaA
fiscali	</nC
fish	CEFa
fissa	98:l
fissa #	FBEb
fisso	DA=f
fit	CCBf
fitt	<[9U
five	?5YR
five days	??o4
fix	ACAb
fixe	=D@c
fixe de	=D@c
fixed	Z=4a
fixed penalty	EBAb
fixing	bIF@
fizetési	EHIa
fizetési határidő	EHIa
flat	=C5r
flat #	I@Cb
flat # #	ACGc
flat _ #	>ADi
fleet	@8g>
fleet account	D9i2
floor	>IAg
flue	BHJd
flue swept	BIKb
fly	;@Ed
foglio	/eHD
foglio #	>ABi
fognatura	@CCd
fois #	]E?T
fois :	8JVS
fois _ #	bH^0
fois _ septembre	aMDB
fois _ taux	GKBa
fois de	aMDB
fois de septembre	aMDB
fois le #	kJD6
fois le taux	GKBa
fois par	;DaJ
fold	DIa>
folgebeitrag	CHHa
folgende	GF;g
folgerechnung	0Ko;
folgt	8_HN
folio	Uc<A
folio #	Y@?W
follow	Ld<I
follow :	EJ?c
follow _ further	DIDb
follow once	Kb>?
follow without	DIDb
follow without further	DIDb
follow your	AZS?
foncière	4UIT
fond	<9RW
fond _ #	UC0g
fond de	CD@d
fond travaux	@:0s
fondi	[=UA
fondo	T3ZH
fondo _ #	9H;g
fondo _ reserva	FG9e
fondo de	FG;b
fondo de reserva	FG9e
fondo recibida	:H;g
fondo recibida #	:H;g
fondo sanitario	WDS?
fontanería belmarez	XIR?
fonte	OMX>
food	9=8j
foot	BGCa
for #	Q<SR
for # days	I?aK
for # has	aJa3
for # january	DKJa
for :	4:8n
for _ #	VJ;Y
for _ :	[Q/P
for _ ;	;a:Q
for _ above	G=UV
for _ account	=<^M
for _ and	Z:NS
for _ bill	C@k8
for _ bin	WLa9
for _ book	40,w
for _ busines	g9:@
for _ by	[G:Y
for _ custom	C;<d
for _ days	G=]K
for _ expir	CNd=
for _ february	<OOe
for _ file	Da??
for _ final	[F[:
for _ guarantee	<<f@
for _ half	cAN4
for _ has	hHa-
for _ house	DADa
for _ information	cF9M
for _ invoice	aDM4
for _ is	=HBh
for _ january	DKJa
for _ last	5]_<
for _ march	8LeI
for _ money	FcU0
for _ muddle	<aBF
for _ new	>XYF
for _ on	>5fH
for _ one	eF=A
for _ only	Pg98
for _ payment	T5_A
for _ please	aLY6
for _ policy	@Ce:
for _ purpos	O^V8
for _ record	R[X%
for _ refund	NNd<
for _ return	@M_H
for _ second	BEDa
for _ service	cEQ;
for _ swimm	XL]>
for _ tax	>eL9
for _ term	a>W6
for _ the	M[6S
for _ this	cD9M
for _ to	H?SV
for _ train	?i;9
for _ two	INCa
for _ up	KJ>[
for _ visit	Ta:=
for _ when	EJf?
for _ with	CJ>d
for _ your	>LfD
for a refund	NNd<
for any	LLh5
for april	<CfD
for autopay	DLj9
for autopay and	LLf9
for choos	?B>e
for collection	e;6D
for each	:Hi;
for ella's	XL]>
for ella's swimm	XL]>
for february	?LDc
for financial	GX@W
for information	aaN)
for information only	X_<>
for invoice	Kg7@
for invoice #	Kg7@
for it	Qb7O
for jan	?JJd
for may	aIP;
for mr	HHCa
for non	G8aP
for non payment	G8aP
for nov	bH<A
for nov #	bH<A
for one	HK@^
for paying your	=Mj6
for payment	IYX5
for taking	HKFa
for tax	V^A?
for tax purpos	W_A>
for the bin	WLa9
for the last	7]Z@
for the money	HJi7
for the muddle	<aBF
for this	rMA4
for this account	=<^M
for this bill	EAe>
for this half	aIS6
for this invoice	eDC@
for this month	VNW?
for this one	gK?;
for this order	aKO2
for this rent	WGO=
for this term	a>Y2
for this visit	Ta;;
for this year	CZ7Z
for train	DBEa
for warranty	DAaD
for warranty purpos	DAaD
for you	W?QL
for you expir	CNd=
for you please	aLY6
for your	CbW;
for your book	40,w
for your busines	g9:@
for your custom	C;<d
for your file	Da??
for your first	YL]=
for your guarantee	<<f@
for your information	fK>:
for your payment	X=Z9
for your record	R[X%
for your tax	@eI8
for ¤	HL=e
for ¤ #	HL=e
fordern	Bd@B
fordern sie	KGAa
fordern wir	Gf>;
forderung	5w>8
forderung _ an	B<g:
forderung _ weiter	F<g;
forderung _ wir	]LU0
forderung aus	EN@Y
forderung ausgebucht	Af@:
forderung besteht	F<g;
forderung besteht weiter	F<g;
forderung erledigt	:Wa9
forderung ist	aXG2
forderung ist an	CDb=
forderung wird	ZV?H
forderung wurde	AU];
forderungen	a8U1
forderungsmanagement	?<@g
forfait	F.R]
forfait _ payé	ZGQ?
forfait de	;CZN
forfaitaire	JM?a
forfaitaire :	FH@b
forfaitaire : #	FH@b
forfaitaire _ #	[D9Y
forfaitaire _ frai	HICa
forfaitaire de	^I@M
forfaitaire de #	^I@M
forfaitaire pour	HICa
forfaitaire pour frai	HICa
forfettario	G8?g
forge	BCAc
forgiven	<n66
form	L=LW
form #	;JAd
form _ #	?KGc
form below	HKb?
form of	hG;;
form overleaf	EMe;
forma	KbL>
forma #	+0sH
forma _ #	IBd@
forma _ a	am0G
forma _ dès	ECa@
forma _ is	Nd<N
forma _ pago	[=AS
forma _ pas	IaDM
forma _ we	JEd9
forma _ your	E_?J
forma de	[=AS
forma de pago	[=AS
forma destinée	Ga?E
forma diretta	gH9F
forma expédition	ECa@
forma expédition dès	ECa@
forma for	Da?F
forma for your	E_?J
forma geen	Jg8F
forma invoice	Af?J
forma invoice not	Af?J
forma ne	IaDM
forma ne pas	IaDM
forma niet	If:D
forma not	Mn2G
forma not a	Mn2G
forma this	Nd<N
forma this is	Nd<N
formafactuur	6rE1
formation	aIE@
former	18n>
former _ ¤	28p4
former balance	28p4
former balance ¤	28p4
formulaire	6AaN
formulaire _ verso	9Ki8
formulaire au	9Ki8
formulaire au verso	9Ki8
formular	7?ZN
formular umseitig	>Ee=
fornitura	5=Qh
foro	=AAc
forward	64_R
forward :	ZA[4
forward : nil	]BL;
forward _ bill	7FQX
forward _ nil	]BL;
forward _ zero	1=s5
forward this	6FVT
forward this bill	7FQX
forward ¤	1=s5
forward ¤ zero	1=s5
fosse	OC>a
foto	?A<f
fotografía	HHAb
found	:b;I
four	6A0x
four week	HNDa
fourniture	DC@c
fout	H[@K
foutje _ ons	EaBA
foutje van	EaBA
foutje van ons	EaBA
foyer	?@.r
fr	D;U[
fr #	H;VU
fr # #	PAd:
fr :	>G9l
fr : #	>G9l
fr _ #	NAaA
fraccionado	>J^P
fraccionado en	bN>J
fraccionamiento	P9e2
fractionnement	B?n1
fragen	DC=f
fragen zur	FECb
frai _ #	<CVR
frai _ :	EVW@
frai _ ce	]?W7
frai _ copropriété	EFCa
frai _ crèche	RB_7
frai _ dossier	7Rg5
frai _ déplacement	Va>;
frai _ gestion	B@ZP
frai _ la	?=>g
frai _ le	h=88
frai _ ne	aO@K
frai _ non	JRX8
frai _ port	;?XV
frai _ rappel	?9Dc
frai _ recouvrement	HICa
frai _ rejet	7T[K
frai _ retard	2_TD
frai _ séjour	XF;X
frai _ à	FLa@
frai au	Aa]5
frai d'annulation	?7t,
frai d'annulation :	HCbC
frai de #	=CWQ
frai de ce	]?W7
frai de copropriété	EFCa
frai de crèche	RB_7
frai de dossier	7Rg5
frai de déplacement	Va>;
frai de gestion	B@ZP
frai de la	?=>g
frai de non	JRX8
frai de port	;?XV
frai de rappel	?9Dc
frai de recouvrement	HICa
frai de rejet	7T[K
frai de retard	2_TD
frai de séjour	XF;X
frai du	;K>f
frai pour	_=U)
franchigia	S7i.
franchigia _ #	2Ln3
franchigia _ carico	8Fo/
franchigia a	0DSV
franchigia a carico	8Fo/
franchigia da	5Jj@
franchigia di	AMc>
franchise	58eL
franchise _ #	0@Ra
franchise _ selbstbehalt	?K_D
franchise de	3Mu.
franchise de #	3Mu.
franchise und	?K_D
franchise und selbstbehalt	?K_D
franchise à	>Hs+
franquicia	2;Ma
franquicia _ #	9<Bg
franquicia _ cargo	BHl3
franquicia a	BHl3
franquicia a cargo	BHl3
franquicia de	=NdC
franquicia de #	=NdC
frau	5:9y
fraud	HCAa
free	=CGc
free trial	NJb>
freehold	BIFa
frei	>>M^
freigabe	LCa?
freigegeben	F@i3
freitag #	JK=f
freiwillig	@ADa
freiwilligen	C?]F
fremdgeld	aFO<
fresh _ is	HaE<
fresh one	J_F?
fresh one is	J_F?
freuen	aJ@D
freuen _ auf	aJ@D
freuen uns	aJ@D
freuen uns auf	aJ@D
freundliche	CACa
freundliche grüsse	DBDa
freundlichen	@EBb
freundlichen grüßen	@EBb
freya	??>h
fri	6@YR
fri #	6@YR
fri # #	?Gd=
fri # jan	HMDa
fri _ #	?Gd=
fri _ jan	HMDa
friday	@CU[
friday #	BG2u
friday # march	DLJa
friday _ #	CLEc
friday _ march	DLJa
friday _ to	JJ<c
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friday so	DNaD
friedhofsverwaltung	CAAe
friend	CA?d
frist	7=Gd
frist _ #	EL@c
fristablauf	HE<f
fristgerecht	QM^8
fristgerecht gezahlt	X;XD
fristgerecht widerrufen	H^D@
fristlo	DC5j
from #	&OXj
from # #	=KCh
from # april	2YUQ
from # january	9K>n
from # july	CLa?
from # october	?IbB
from # to	FMGb
from :	:@;i
from _ #	^E2M
from _ account	LaNA
from _ april	2YUQ
from _ bank	aJU8
from _ benefit	LHe4
from _ bill	59M_
from _ check	RLa9
from _ course	B[Z;
from _ credit	cB?G
from _ deposit	{;).
from _ employer	@NbB
from _ escrow	YFN:
from _ estate	BFaB
from _ held	lH:5
from _ insurer	>Bj6
from _ invoice	8Gi?
from _ january	9K>n
from _ july	CLa?
from _ last	?IPW
from _ money	aL8I
from _ month	=J^L
from _ october	?IbB
from _ of	HK<f
from _ on	<GYa
from _ or	CMAa
from _ pay	Q=UM
from _ pension	iH8J
from _ salary	bIEC
from _ social	eL;B
from account	aGDB
from check	@GGb
from date	NMBa
from date of	NMBa
from escrow	bEG<
from last	9FaJ
from medicare	@IPW
from mr	bI<A
from my	=EVT
from next	3BN^
from now	@OaE
from now on	@OaE
from pension	V@YA
from retainer	iL7;
from the estate	BFaB
from the money	aL8I
from this	IXZ@
from us	@LDb
from you	L9XR
from your	gMO6
from your account	SbI9
from your bank	eJ['
from your benefit	LHe4
from your card	@KCc
from your check	WLY>
from your course	INa?
from your deposit	qF55
from your employer	@NbB
from your escrow	YFN:
from your insurer	>Bj6
from your last	?IPW
from your pension	eL=>
from your salary	bIEC
from your social	eL;B
front	P8/e
front _ ¤	DAAb
front back	BHCb
front desk	^L@G
frühere	?NZ8
früheren	5Fm=
frühesten	aF:V
frühesten _ #	hKC=
frühesten am	hKC=
frühesten am #	hKC=
frühstück	VH@a
ft	9LCi
fue	R[=P
fue _ el	KB7^
fue _ en	eC>A
fue _ por	@]MH
fue cancelada	aHI>
fuel	P9=a
fuera	;/kE
fuera _ garantía	@HaB
fuera _ plazo	G7l6
fuera de	</mB
fuera de garantía	@HaB
fuera de plazo	G7l6
fuga	;[KN
fuga interior	@^S>
fuite	?YBQ
full	cbA1
full #	?c@A
full # #	?c@A
full :	AdD8
full : ¤	AdE8
full _ #	=cOJ
full _ appli	A:f>
full _ credit	J^?L
full _ enthalten	WHS?
full _ is	ACAa
full _ of	WjF,
full _ or	GDBa
full _ thank	aI8F
full _ the	Kk['
full _ you	gIB;
full _ your	cI;I
full _ ¤	?bJ=
full amount	QaD@
full balance	<a[2
full balance of	I_L7
full by	Ra?F
full by #	7GBm
full by the	MhV,
full days	BBGd
full on	OX@P
full or	JNb=
full rate	B<f=
full see	XQX:
full service	WHS?
full service enthalten	WHS?
full settlement	h:G6
full settlement of	a;P:
full thank	aLG@
full thank you	aLG@
full time	=>K]
full with	aI8F
full with thank	aI8F
full ¤	ZG>O
full ¤ #	ZG>O
fully	Y@PC
fully _ up	aCQ7
fully paid	aCQ8
fully paid up	aCQ7
fumaria	BDGa
fund _ with	FFe7
fund _ ¤	Ba>D
fund by	cH<>
fund hour	N<8f
funeral director	X@BR
fuori	/0jG
fuori _ a	;IdB
fuori garanzia	;IdB
fuori garanzia a	;IdB
fuori termine	FCaA
furniture	?JF_
further	cX7D
further _ pay	fHE:
further _ will	5aTD
further action will	7aU:
further due	c:FD
further fees	=a?H
further notice	aHFF
further to	fFQ6
further to pay	fHE:
future	7DmA
future bill	<JgA
fußzeile	HAAa
fx	?D>e
fällig	L:KX
fällig #	T<CW
fällig # wird	cJ??
fällig :	_H,J
fällig : #	aI.G
fällig _ #	J1aG
fällig _ wird	cJ??
fällig am	@5[M
fällig am #	F3f@
fällig in	<MAe
fälligen _ werden	cK>E
fälligen beträge	RJU=
fälligen beträge werden	cK>E
fälligkeit	^6/W
fälligkeit #	_A4K
fälligkeit :	RH;U
fälligkeit : #	TH:S
fälligkeit _ #	MF7a
fälligkeit _ nachzahlung	:IAe
fälligkeit der	gB1B
fälligkeit der nachzahlung	:IAe
fälligkeiten	:A7j
fälligkeiten :	DL?b
fälligkeitstag	q?58
fälligkeitstag _ dem	eIF8
fälligkeitstag von	hHC7
fälligkeitstag von dem	eIF8
fälligkeitstermin	OJY@
fällt	We+M
fällt _ an	fH;<
fällt aus	7e;I
fällt nicht	fH;<
fällt nicht an	fH;<
février	VG?W
février #	PB(e
février : #	]N?G
février _ #	]E=N
février _ vous	[]=?
février et	Z^;:
förderverein	c]B1
förderverein _ die	ZAV;
förderverein übernimmt	ZAV;
förderverein übernimmt die	ZAV;
förderverein übernommen	bB??
fünf	:B9j
für #	Na)N
für # bis	Jg@9
für _ #	H-h;
für _ :	6;hF
für _ ab	ADf8
für _ ablage	Db@?
für _ am	CBk4
für _ auftrag	EG=c
für _ auftraggeber	JDa=
für _ bis	Hf9=
für _ deckung	[B@N
für _ entstehen	e>=F
für _ ist	M;I]
für _ jahr	UC>X
für _ keine	_O8C
für _ krankenkasse	8<3m
für _ ohne	;>dO
für _ pünktliche	DJb=
für _ rechnung	^6OF
für _ restlaufzeit	A?XS
für _ steuer	DZX6
für _ und	@E9f
für _ unterlagen	NcG2
für _ zeit	FC@c
für _ zoll	@a8P
für _ überweisung	Z@U?
für das	.?Ya
für deckung	cJB>
für den	DaV<
für den auftraggeber	JDa=
für den zoll	@a8P
für die	KeB=
für die restlaufzeit	A?XS
für die überweisung	dA8F
für dies	]AM?
für diese	V-a6
für diese rechnung	a7S5
für diesen	bc=3
für februar	7Li9
für ihr	XC6X
für ihre	8hQ?
für ihre ablage	Db@?
für ihre steuer	DZX6
für ihre unterlagen	NcG2
für ihre überweisung	>Jc?
für ihren	:E2m
für ihren auftrag	EG=c
für januar	PV<V
für sie	gL@<
für sie ab	ADf8
für sie entstehen	e>=F
für sie ist	ZH9Z
für zollzwecke	Bb=@
fürs	>f.O
fürs finanzamt	;i87
g	P75g
g #	=DBf
g _ #	@CDc
g motta	YIQ>
ga	BBdC
gaan	2ATa
gaan _ om	AGBb
gaan we	@JBb
gaat	d=:T
gaat _ #	fJ=C
gaat _ de	f:EB
gaat _ door	FdB9
gaat _ het	bC=@
gaat _ niet	?FZS
gaat _ op	8?Je
gaat _ uw	jF9B
gaat _ van	kL7A
gaat _ vanzelf	R@TK
gaat _ verhuizen	HG=b
gaat de	.Daa
gaat het	FK=a
gaat in	9HcV
gaat in op	=FT]
gaat naar	f:F;
gaat naar de	U?QK
gaat niet	1^IY
gaat niet door	FdB9
gaat niet vanzelf	9?YW
gaat om	>HDb
gaat op	hK@;
gaat op #	dKF=
gaat u	HG8f
gaat u verhuizen	HG=b
gaat van	mC66
gaat van de	dG@<
gaat vanzelf	kL7A
gaat vanzelf van	kL7A
gaat via	j>;:
gagnez	?JUR
gagnez #	>KE_
gagnez # ¤	>KE_
gagnez _ ¤	>KE_
gagnon	DDGa
gal	9CFk
galette	<JIe
ganz	0;^X
ganze	=D7l
gap	Z9e3
gap :	ZB]:
gap _ ¤	:Di:
garage	P4Ge
garage _ #	:FY^
garage directement	RJX?
garage rechtstreek	bJ=G
garant	0@u=
garant :	2FnA
garanti	M@KY
garantie :	?9]U
garantie : #	dN@>
garantie _ #	jN?8
garantie _ au	_4R8
garantie _ kosten	FaA@
garantie _ peut	LK^>
garantie _ zero	)fS=
garantie est	LE@a
garantie facturée	_4R8
garantie facturée au	_4R8
garantie ne	ABi9
garantie ne peut	LK^>
garantie non	9^U1
garantiebewij	R<:a
garantiefall	Y?S8
garantiefall _ mit	Y?S8
garantiefall abrechnung	Y?S8
garantiefall abrechnung mit	Y?S8
garantieleistung	=j8;
garantía _ cargo	^Y?4
garantía _ se	><j<
garantía a	b5F9
garantía a cargo	b5F9
garantía no	><j<
garantía no se	><j<
garantía sin	=c?A
garantía sin cargo	=c?A
garanzia	7UaF
garanzia _ carico	^:L8
garanzia _ di	KKAa
garanzia a	^:L8
garanzia a carico	^:L8
garden	??Dn
garder	JE0n
garderie	:KLa
garderie du	FA@d
gardez	TV[>
gardien	C8;g
gare	D@Ea
gas	8I0k
gas _ #	:<@k
gas bill	A@Ad
gas naturale	GDGa
gast	]<Y)
gastherme	8@Bh
gasto _ cancelación	;:w"
gasto _ de	7Hi>
gasto _ devolución	/HTS
gasto _ envío	;Df@
gasto _ notaría	aEH:
gasto común	L<VK
gasto de	N9US
gasto de cancelación	>>s)
gasto de devolución	0JRT
gasto de envío	;Df@
gasto de notaría	aEH:
gasto por	c>Q5
gasto por devolución	FAgC
gate	=<0n
gate code	EEAb
gave _ when	bMC?
gave us	dMB=
gave us when	bMC?
gaz	?>>h
gb	8>Sb
gb #	>C[R
gb # #	EIEa
gb # west	CIc<
gb _ #	@H;j
gb _ west	CIc<
geachte	@;<k
geachte mevrouw	EDEa
geannuleerd	%~9"
geannuleerd _ #	4Vj@
geannuleerd _ factuur	HlC2
geannuleerd de	JYS@
geannuleerd de factuur	K]H@
geannuleerd er	:i7A
geannuleerd op	:o0<
geb	7?;s
geb #	8B=q
geben	<?6p
geben _ bei	IK=c
geben _ diese	DDg:
geben sie	BCAe
geben sie bei	IK=c
geben sie diese	DDg:
geben wir	BD9g
gebitsreinig	=FFe
geboekt	aj2-
gebrauchte	EFDa
gebrauchte _ eur	EFDa
gebrauchte abrichthobelmaschine	EFDa
gebrauchte abrichthobelmaschine eur	EFDa
gebruik	;?aN
gebruiken	UFd;
gebruikt	c<D,
gebucht	bI]0
gebäudeversicherung	aHJ;
gebäudeversicherung ab	cIBA
gebühr #	<6dA
gebühr # ¤	D?j5
gebühr _ #	9;6m
gebühr _ erlassen	L6hB
gebühr _ ¤	D?j5
gebühr bleibt	F?c>
gebühr entfällt	?d@>
gebühr für	]8b1
gebühr ist	?SIU
gebühr kv	D>Bb
gebühr nach	;>L]
gebühr wird	C?_L
gebühr übernimmt	cD?>
gebühren	O58g
gebührenbescheid	.R^C
gebührenbescheid #	=7,p
gebührenbescheid _ #	CM8c
gebührenbescheid _ aufgehoben	EaAB
gebührenbescheid vom	EU;Y
gebührenbescheid vom #	EU;Y
gebührenbescheid wird	Bc=?
gecorrigeerde	6<q-
gecorrigeerde _ te	EId<
gecorrigeerde factuur	EGe<
gecorrigeerde factuur te	EId<
gecrediteerd	"~Z"
gecrediteerd _ creditnota	Ga9C
gecrediteerd _ moet	E;eE
gecrediteerd _ ¤	@>l4
gecrediteerd en	=WUC
gecrediteerd met	<gP3
gedeckt	g,R6
gedeckt _ überweisen	KMc=
gedeckt bitte	KMc=
gedeckt bitte überweisen	KMc=
gedeclareerd	^g/-
gedeclareerd _ uw	bHC:
gedeclareerd bij	bHC:
gedeclareerd bij uw	bHC:
gedeelte	D6l3
gedeelte _ uw	G7f?
gedeelte voor	G7f?
gedeelte voor uw	G7f?
gedeeltelijk	/<z)
gedeeltelijk gecrediteerd	@>f<
gedeeltelijke	?.s.
gedeeltelijke kwijtscheld	A1o2
gedekt	>@g8
gedekt door	>@g8
gedomicilieerd	{)8&
gedomicilieerd niet	i:76
gedrag	>@Dc
geef	0@^W
geeft	BCaK
geeft _ uitstel	HDaA
geeft geen	HDaA
geeft geen uitstel	HDaA
geehrte	FCDb
geehrter	EEAc
geehrter herr	EGBb
geel	?JIc
geen	Vk6D
geen _ bekend	@Hf<
geen _ de	@;j5
geen _ gelieve	MMd<
geen _ in	7S:^
geen _ incasso	6IUV
geen _ meer	?DXQ
geen _ nodig	G^G@
geen _ om	<9n2
geen _ ontlenen	Ld@;
geen _ u	8a]?
geen _ van	,7~&
geen achterstand	n4;6
geen automatische	6IUV
geen automatische incasso	6IUV
geen betaalverzoek	Fj1E
geen betal	0jN+
geen betal nodig	G^G@
geen domiciliër	1:z+
geen domiciliër gelieve	MMd<
geen factuur	E~"2
geen geld	HC:d
geen geldig	DM@Z
geen incasso	;MdG
geen kosten	Mr6)
geen les	9;=h
geen machtig	1=R[
geen machtig bekend	@Hf<
geen premie	Dd<E
geen reken	Gx(-
geen reken u	9gJN
geen uitstel	HDaA
geen uitstel van	HDaA
gefactureerd	@j?7
gefahrene	DHEb
gefahrene _ :	DHEb
gefahrene kilometer	DHEb
gefahrene kilometer :	DHEb
gegeben	f=3K
gegeben _ :	aJDA
gegeben bar	aJDA
gegeben bar :	aJDA
gegen	c,IL
gegen den	C@bF
gegen die	>CTT
gegenstandslo	3|<8
gegenstandslo _ posten	HZM?
gegenstandslo der	HZM?
gegenstandslo der posten	HZM?
gegenstandslo die	FbCE
gegeven	2Wk6
gegrond	:hL2
gegrond de	Cf<8
gehaald	dAT2
gehalt	c;N>
gehalt einbehalten	bKEF
gehalt nicht	@Fb>
gehalt verrechnet	PEY=
gehaltsabrechnung	cCD>
geheel	cKN#
geheel _ met	lF0D
geheel _ u	g4GK
geheel betaald	uJ.6
geheel kwijtgescholden	g4GK
geheel kwijtgescholden u	g4GK
geheel verrekend	aG=H
geheel verrekend met	aG=H
geheel voldaan	O7Y9
geholt	aJG@
geht	[[7K
geht _ an	VFU=
geht _ den	aCF;
geht _ geld	FD;c
geht _ haus	<kA5
geht _ immer	gKC8
geht an	_@N7
geht an den	aCF;
geht aufs	<kA5
geht aufs haus	<kA5
geht das	@?NZ
geht das geld	FD;c
geht der	FG<c
geht direkt	_K@E
geht direkt an	_K@E
geht es mit	FLd>
geht vom	aKH?
geht wie	gKC8
geht wie immer	gKC8
geht's	TCa;
geklappt	EKcA
gekozen	>GCa
gekregen	9e0U
gekündigt	9:Hc
geld _ #	2>aa
geld _ da	dGD8
geld _ niet	<Bh>
geld _ van	aEAA
geld _ wir	l=A3
geld bei	@IYM
geld bitte bis	KNf;
geld gaat	HAc-
geld ist	dGD8
geld ist da	dGD8
geld nicht	BC7g
geld terug	:<r7
geldbuße	IG@a
geldeingang	n267
gelden	48Qa
geldig	<Q7^
geldt	V2A_
geldt _ vanaf	ILb>
geldt _ voor	h4H*
geldt pas	ILb>
geldt pas vanaf	ILb>
gelegenheid	EB>f
geleistete	4?SU
geleisteter	ADi8
geleisteter abschläge	GGe:
geleverd	8:<l
geleverde	8I_J
geleverde _ blijven	8I_J
geliefert	AJLb
geliefert am	AJLb
gelieferte	KK3i
gelieferte _ bleibt	KK3i
gelieferte ware	KK3i
gelieferte ware bleibt	KK3i
gelieve	<TSR
gelieve #	ELaD
gelieve _ over	YKQ<
gelieve bij	GD;e
gelieve dit	?a?N
gelieve niet	aLAF
gelieve te	HI<g
gelieve zelf	KMo2
gelieve zelf over	LMf=
gelijke	=K>e
gelten	BCAa
geltend	;^FO
gelukt	w31H
gelukt :	iH5G
gelukt _ ¤	pF8+
gelöscht	Eg9I
gemaakt	Fc8F
gemachtigd	QH[9
gemachtigd _ schrijven	COaH
gemachtigd dan	>OcI
gemachtigd dan schrijven	>OcI
gemakkelijk	=Me@
gemakkelijk _ automatische	@MaF
gemakkelijk via	@MaF
gemakkelijk via automatische	@MaF
gemeente	W.RN
gemeente _ de	fD8C
gemeente _ dit	aCM4
gemeente _ uw	XKb6
gemeente betaalt	iA@7
gemeente betaalt de	fD8C
gemeente betaalt dit	UHU<
gemeentelijke	7NRY
gemeentelijke _ #	D>Bh
gemeentelijke belastingen	?Z7X
gemeentelijke belastingen #	F@Dd
gemeentelijke heffingen	G?Bb
gemeinde	T67d
gemeindeabgaben	?BGe
gemeindesteuern	FH@a
gemeindesteuern #	FH@a
gemeld	LH=d
gemiddeld	>H=d
gemiddeld #	>H=d
gemäs	C9h8
gemäß	X=.c
gemäß #	@>4j
gemäß # ustg	EA8d
gemäß _ ustg	EA8d
gen	<IDf
gen #	CKGa
genannte _ zu	IKa?
genehmigt	i?::
genera	KVa5
general	=?8k
generali	>?:g
generar	A@SP
genitori	Z0OO
genitori _ il	@I_C
gennaio	V9.b
gennaio #	PD/a
gennaio _ #	5HGk
gennaio _ la	6GPc
gennaio _ n	dLI;
genoeg	dE9F
genoeg saldo	aE<J
genoegen	C?Ba
gent	=>9i
gentile	A::k
gentile _ rossi	YLO>
gentile cliente	EE8i
gentile signora rossi	YLO>
genutzt	0Bo@
genügt	FC<d
geom	;?Bg
gepast	<G_H
gepind	~.@"
gepind _ #	s5=/
gepind _ de	hF8<
gepind aan	bH>B
gepind aan de	bH>B
gepind bij	gG8?
geplaatst	7FCi
geplatzt	SAa;
geplatzte	XKZ=
geplatzte _ reichen	XKZ=
geplatzte lastschrift	XKZ=
geplatzte lastschrift reichen	XKZ=
geprüft	??SU
gerechtsdeurwaarder	>?7j
gerechtskosten	c8i'
gereserveerd	>;XW
gerichtskosten	eF@:
gerichtsstand	?B;f
gerichtsstand ist	AB<d
gern	A[3S
gern auch	H?@a
geroyeerd	?Z]4
gesamt	>3=p
gesamt #	Q<IY
gesamt # eur	FFBa
gesamt _ eur	FFBa
gesamtbetrag	-31x
gesamtbetrag _ #	DCAa
gesamtkosten	8:;j
geschat	17hH
geschatte	52UY
geschickt	YW=I
geschillen	HE>b
geschillencommissie	FE>c
geschlossen	?8Pa
geschrapt	3wA"
geschrapt de	@>e<
geschuldet	;V];
geschwisterrabatt	<?g<
geschäftsbedingungen	A@Bb
geschäftsgebühr	7>Cf
geseponeerd	6w8+
gesetzliche	AAh;
gesetzliche _ :	DDc>
gesetzliche zuzahlung	AAh;
gesetzliche zuzahlung :	DDc>
geslaagd	uD71
gesloten	1o*C
gesloten _ #	>9Ch
gesloten op	>6Bi
gesloten op #	>9Ch
gesondert	8;W[
geste	6eX3
geste _ :	9g9B
geste commercial	6eX3
geste commercial :	9g9B
gesteld	C]@F
gestellt	4dR:
gestion	[8CT
gestion de	CE=a
gestione	@SI^
gestione pratica	@@fA
gestión	M2OX
gestión de	85k:
gestopt	6[PO
gestorneerd	"(z8
gestorneerd _ #	0,u,
gestorneerd maak	INaC
gestorneerde	[IR>
gestorneerde _ bieden	[IR>
gestorneerde contributie	[IR>
gestorneerde contributie bieden	[IR>
gestrichen	7YQI
gestrichen die	C@c@
gestructureerde	>HWZ
gestructureerde _ #	HJBf
gestructureerde mededel	>HWZ
gestructureerde mededel #	HJBf
gesture	?^R9
gestuurd	dF3>
get	8@<n
getekend	]I9M
getilgt	:B;g
gets	>=5l
gets _ on	GK?a
gett	@?J]
geven	14cP
gevraagd	Ea?D
geweigerd	"9~,
geweigerd _ de	9Lm8
geweigerd _ uw	>KeC
geweigerd door	>Kj:
geweigerd door uw	>KeC
gewend	9E^I
gewend bent	9E^I
gewesen	AF@a
gewohnt	gIM0
gewohnt ab	LKZ@
gewohnt von	hM@:
gewone	PC8_
gewoon	a9a<
gewoon _ van	bK=E
gewoon berekend	FEb>
gewoon door	ZLW;
gewoon weer	fG9D
gewoon weer van	bK=E
gewünscht	FJg6
gezahlt	Y(a>
gezahlt #	jGA3
gezahlt # ¤	[KS6
gezahlt _ betrachten	KFh6
gezahlt _ offen	WCY5
gezahlt _ ¤	OCa4
gezahlt haben	F@cC
gezahlt haben betrachten	KFh6
gezahlt ist	<E]K
gezahlt kann	LL<c
gezahlt zero	*@r6
gezahlt zero ¤	8EgD
gezahlte	2=aJ
gezahlte abschläge	=CNW
gezahlter	=G[H
gezahlter abschläge	=G[H
gezien	E@@c
geändert	F4_J
geïncasseerd	z//;
geïncasseerd _ #	YMV?
geïncasseerd op	aLG@
geïnd	x6./
geïnd _ #	k<>9
geïnd op	k<>9
geïnd op #	k<>9
gg	:EFb
gibt	EC?d
gift	iu""
gift _ ¤	Ao22
gift card	VGR<
gift in	;dEA
gift voucher	h6N6
gill	ABEb
gilt	0EcM
gilt _ #	@Vc:
gilt _ für	P;b?
gilt _ neue	L@a?
gilt auch für	GCaA
gilt bis	DAf=
gilt bis #	DAf=
gilt der	?/]T
gilt der neue	L@a?
gilt die	Fc5K
gilt erst	BHaF
gilt nur	F<k5
gimnasio	=9YZ
ginestre	FGGa
ging	ZaA?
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
giorni _ fattura	FKa@
giorni al	IHb?
giorni dalla	;CSU
giorni data	FKa@
giorni data fattura	FKa@
giorni di	^D5W
giorni prima	LL=c
giorni può	OO@a
giorno #	lHO5
giorno # #	>N;h
giorno _ #	:F]H
giorno utile	@JBb
giovedì	GH<c
gira	ZJ;U
girado	fF;>
girado _ su	fF;>
girado a	fF;>
girado a su	fF;>
girar	X<a5
girar el	a>O8
giraremo	kI7;
giraremo _ recibo	bIAA
giraremo el	bIAA
giraremo el recibo	bIAA
girará	ca>6
girl	?A:h
giro	M<<d
girocard	{1S"
girokonto	h97C
gita	SP<X
gita _ ravenna	YS@J
gita a	YS@J
gita a ravenna	YS@J
giudice	?VVF
giudice _ pace	?VVF
giudice di	?VVF
giudice di pace	?VVF
giugno	_^G6
giugno #	a89K
giulia	Z5LM
giulia m	dM@=
giusta	;]T=
giustizia	X?P@
giustizia _ carico	YAT6
giustizia a	YAT6
giustizia a carico	YAT6
give	<=UZ
given _ ¤	n>42
già	_<FI
già _ :	=EeC
già _ al	CEk6
già _ con	fC@:
già _ consideri	<=u,
già _ da	7Jk>
già _ dal	aHH:
già _ il	o>-N
già _ in	aLK/
già _ nel	ACj8
già _ nella	bK=E
già _ per	AKaK
già _ questa	_EG1
già _ suo	lM55
già _ ¤	3An@
già detratta	9DhC
già detratto	;GeC
già incassata	cD4K
già pagata	WA;R
già pagate	?FEa
già pagati	6MZY
già pagato	M6EW
già pagato consideri	??l7
già pagato non	HLd>
già pagato questa	RJW2
già provveduto	T>IV
già provveduto al	CEk6
già scadute	JEcA
già versati	7CTU
già versati :	CHl2
già versato	<8ZT
già versato ¤	3An@
gk	DCEa
glace :	aKR;
glaser	bG@=
glasschaden	c?W6
glasschaden _ #	=Fb@
gleichen	@CaC
gleichen _ ihr	>Ch8
gleichen sie	>Bd@
gleichen sie ihr	>Ch8
gli	-M]V
gli _ non	/AhF
gli altri	9HhA
gliene	GaF=
glisser	JK?a
gläubiger	?<_G
gläubiger _ de	A@bB
gläubigerin	FKCa
gmbh	G&9f
gmbh _ #	>IHe
go	DHAc
go _ #	AKLb
go _ but	H:_H
go _ on	E>?h
go _ the	FJ@c
go ahead	EcN5
go off	6ILk
go on	U@AX
go out	UF>W
go to	@IYS
gobierno	VE<W
gobierno _ estado	VE<W
gobierno del	VE<W
gobierno del estado	VE<W
gocardles	nK@2
godelieve	=BBd
goed	8:_O
goede	O_9K
goede _ ontvangen	UL@V
goede orde	UL@V
goede orde ontvangen	UL@V
goederen	:>s-
goes	u76A
goes _ on	aJDD
goes _ the	AIKc
goes _ your	a:Q=
goes off	j:T-
goes off your	_;W.
goes on	SJ>Z
goes out	oH=4
goes to	;H:n
goes to the	AIKc
goff	?<Af
going	AG@c
going to	AKDa
gold	DBDa
golf	CA=f
gomme	9;Z[
gone	FBBa
good	6QaL
good _ the	EI6g
good remain	@@NX
good to	MKaB
goodwill	<r>(
goodwill gesture	BZT<
gooi	?c;B
gooi _ maar	EW@L
gooi _ weg	FbF<
gooi deze	Eh@3
gooi deze maar	HbD9
gooi maar	FbF<
gooi maar weg	FbF<
got	=O2h
gouv	ELa@
gouv fr	ELa@
government	R;VM
government _ ¤	aGV9
goz	?FDd
gr	M?>b
gr #	RG@Z
graag	I+W^
graag _ #	:FR[
graag _ betalen	h1Z.
graag _ overmaken	CKaB
graag _ zelf	KOf:
graag gepast	>HaJ
graag nog	KOf:
graag nog zelf	KOf:
graag overmaken	CK>d
graag uiterlijk	ALAd
graag uiterlijk #	ALAd
graag zelf	@Ie?
graag zelf overmaken	CKaB
grab	?CHg
grabpflege	AG:j
grace	@@J_
gracia	_)XB
gracia :	-Ht0
gracia : #	4Jm8
gracia _ #	4Jm8
gracia _ belmarez	XIR?
gracia _ la	4G_W
gracia _ su	D8]I
gracia a	DF=d
gracia a su	FG>b
gracia fontanería	XIR?
gracia fontanería belmarez	XIR?
gracia por	84VX
gracia por su	F:^G
gracia y	NNaA
graciela	B<Bb
gracieuse	B[Z-
gracieuse accordée	Fd=>
gracieuse totale	L^>D
grade	8??m
grade #	>EAf
grado	7=Qc
gradska	DBEa
gradska plinara	DBEa
granada	ABCb
grand	CHAa
grant	+cKJ
grant :	<j=7
grappa	CFGb
grati	7h>@
grati _ de	L@;f
gratuit	A<Gc
gratuita	:]c*
gratuite	Ab<B
gratuitement	F?aF
gratuito	HF>a
gravat	EHGa
grave	CF=c
gravel	?FE_
graz	9:?m
grazie	X:DS
grazie !	[D-Q
grazie :	4Hm6
grazie : #	4Hm6
grazie _ #	4Hm6
grazie _ averci	AH@a
grazie _ il	ZJR>
grazie _ la	B=bB
grazie di	aK9T
grazie e	=G7g
grazie per	A:aJ
grazie per averci	AH@a
grazie per il	ZJR>
grazie per la	B=bB
great	=??g
green	H?<j
green _ garden	HGIa
green thumb	HGIa
green thumb garden	HGIa
green waste	CGHa
greift	=BaG
greta	9=Ae
griffierecht	W>b7
groene	=GAa
groep	<DBe
groep #	?HHc
groet	86>k
groetj	T8LX
groetj els	^GX6
groot	@<>h
gros	?G<f
grote	AEEa
ground	J@Ab
ground _ for	VLV9
ground rent for	VLV9
group	A:@f
groupe	ADDd
grund	98iB
grund :	:@U]
grundabgabenbescheid	>BDh
grundabgabenbescheid #	>BDh
grundbuchkosten	^@[5
grundprei	-3fG
grundprei _ #	;9i:
grundschule	BBCb
grundschule am	BBCb
grundsteuer	C4[U
grundsteuer b	BA?j
grundsteuerbescheid	:[:L
grupo	EBDa
gruß	:;<j
grâce	EKb8
grâce à	ELb7
grün	DBEb
grüsse	DBDa
grüße	A?Bd
grüßen	<C?f
grüßt	?@Cc
gs	FeI6
gs #	FeI6
gsm	BIGc
gsm #	BIJa
gsm # #	CJKa
gsm _ #	CJKa
gst	D82s
gst #	EHFd
gst _ #	HIHa
guarante	C@>g
guarante for	DFCc
guarantee	9V_:
guard	B=?h
guardada	V7Z+
guarde	QIb<
guarde el	FJe<
guardería	T@a5
guardería abonada	gA<>
guasto	:8^a
guest	_4V7
guest _ settle	1GgA
guest to	1GgA
guest to settle	1GgA
guichet	VA^=
guichet _ lundi	GMb>
guild	A>Ag
gunsten	3fKE
gunsten :	=l'V
gunsten _ #	;jO#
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
guthaben	^,FV
guthaben _ #	A:TY
guthaben _ dem	:LhC
guthaben _ der	]=>Q
guthaben _ es	I^>I
guthaben _ nicht	GIg;
guthaben _ verrechnet	@Ie>
guthaben _ wir	6BXa
guthaben aus	V29c
guthaben aus dem	:LhC
guthaben aus der	UC6_
guthaben bleiben	AKd@
guthaben bleiben #	AKd@
guthaben in	]DN9
guthaben in der	]DN9
guthaben ist	>DF^
guthaben nicht	3:t.
guthaben reicht	RDY;
guthaben verrechnet	]@NG
guthaben von	N>]3
guthaben von #	N>]3
guthaben wurde	@Ie>
guthaben wurde verrechnet	@Ie>
gutschein	c;V-
gutschein :	SLS=
gutschein : #	SLS=
gutschein _ #	UE]6
gutschein _ rest	P@[=
gutschein _ verrechnet	^JM?
gutschein eingelöst	a>O9
gutschein eingelöst rest	P@[=
gutschein nr	VF]<
gutschein nr #	VF]<
gutschrift	4jJ5
gutschrift #	HJaB
gutschrift # ¤	HJaB
gutschrift _ #	BYW,
gutschrift _ den	<dE@
gutschrift _ rechnung	Hg;;
gutschrift _ ¤	HJaB
gutschrift gs	K?cD
gutschrift gs #	K?cD
gutschrift neukundenbonu	H7m<
gutschrift zur	Fg;9
gutschrift zur rechnung	IaB=
gutschrift über	;k<2
gutschrift über #	Id?7
gutschrift über den	<dE@
gutschriften	/2w3
gutschriften _ ¤	E<aK
gutschriften zero	<3jG
gutschriften zero ¤	E<aK
gutter	>=?e
guy	CFCa
gwen	B@Db
gym	AB>i
gänze	Z]6@
général	S91Z
générale	@;<l
gérard	@>Df
gültig	=aFF
gültige	?>d6
gültiger	IaF?
h	G?Jf
h #	7FPl
h # au	AOc:
h _ #	AD2r
h _ au	AOc:
h avant	J=n1
ha	FFdG
ha #	;?<l
ha _ #	5;m:
ha _ al	FHaH
ha _ anulada	FaCG
ha _ cargada	gI:B
ha _ che	JKc>
ha _ con	fI>:
ha _ de	P?=^
ha _ domiciliazione	>Lg=
ha _ el	>^d5
ha _ esta	nF19
ha _ il	CCaH
ha _ in	ENbE
ha _ indietro	ELc?
ha _ la	JUY:
ha _ lo	=>P]
ha _ nada	7Gg5
ha _ pagato	F;YM
ha _ rechazada	?Dc<
ha _ sin	ES[@
ha _ su	ZBV:
ha _ todo	YIN@
ha abonado	cDC=
ha attivato	2InA
ha attivato l'addebito	=KbH
ha attivato la	:LjD
ha caducado	GMcB
ha caducado y	JMaB
ha cobrado	aNFB
ha condonado	6jB5
ha condonado el	;h8;
ha condonado la	@WS>
ha cubierto	YIN@
ha cubierto todo	YIN@
ha dado	BFo/
ha dado de	HIaA
ha dato	=FaL
ha devuelto	.?ZX
ha devuelto el	2ChG
ha già	S9KS
ha già pagato	F;YM
ha l'addebito	AMe9
ha l'addebito in	ENdC
ha la	>Lg=
ha la domiciliazione	>Lg=
ha pagado	U=YD
ha pagado la	cIA>
ha pagato	cCK3
ha pagato la	^EH:
ha potuto	A=g=
ha respinto l'addebito	]H7_
ha rimandato	ELc?
ha rimandato indietro	ELc?
ha rimborsato	WEW:
ha scelto	6H[U
ha sido anulada	FaCG
ha sido cargada	gI:B
ha sido rechazada	?Dc<
ha un	>IaE
ha valore	=E_K
haag	A?Cf
haar	UK3a
hab	6^8T
hab mich	EfA5
habe	?@@b
haben _ #	8FBd
haben _ am	8E9j
haben _ ausgebucht	=dC;
haben _ bei	]D7P
haben _ dankend	RB[8
haben _ die	JKbA
haben _ dies	DFe:
haben _ erhalten	DHl0
haben _ ihnen	?XGR
haben _ ihrer	aDBA
haben _ kein	WB=Y
haben _ mit	eA<?
haben _ nicht	]H=Y
haben _ rechnung	k<6<
haben _ schon	D=cA
haben _ sie	T7Ia
haben _ verbrauch	TBS=
haben _ von	T?W=
haben _ wir	LI_9
haben betrachten	B6Na
haben betrachten sie	B6Na
haben buchen	?NdC
haben buchen wir	?NdC
haben danken	@JbA
haben danken wir	@JbA
haben das	H]Q;
haben den	RYK8
haben den verbrauch	TBS=
haben die	]OV0
haben die rechnung	f<<A
haben im	hIC6
haben ist	BDs*
haben ist dies	DFe:
haben sie	N.[M
haben sie #	=HH^
haben sie bei	]D7P
haben sie nicht	eJ9S
haben sie schon	D=cA
haben uns	ZJ@U
haben wir ausgebucht	=dC;
haben wir dankend	RB[8
haben wir erhalten	DHl0
haben wir ihnen	?XGR
haben wir ihrer	aDBA
haben wir mit	dA=@
haben wir von	T?W=
haben zu	>HAc
haber	VF9V
habitación	<A;g
habitation	CDBa
habitual	cDK9
hace	o<?5
hace _ de	IC]<
hace _ del	eK<?
hace _ que	gE<8
hace cargo	]AN1
hace cargo de	IC]<
hace cargo del	eK<?
hace el	fH>=
hace falta	gE<8
hace falta que	gE<8
hacer	Q;VN
hacer _ :	_JF?
hacer _ ;	?McD
hacer el	BFe7
hacer nada	U=OP
hacer nada :	_JF?
hacer nada ;	?McD
hacerlo	ED6l
had	?R8i
had _ #	DIBa
had a	CKGa
had u	Fd?K
hafen	D?Da
haftpflicht	X?:Y
haftpflicht _ unfallgegner	bI>?
haftpflicht des	bI>?
haftpflicht des unfallgegner	bI>?
haftpflichtversicherung	WC=]
haga	a]I7
haga _ omiso	@_EI
haga _ transferencia	TB]<
haga caso	?bCH
haga caso omiso	@_EI
haga transferencia	i?D2
haga una	HCe>
haga una transferencia	HCe>
haie	CE>e
hairdresser	O@>]
hairdresser and	WH@U
halbjahr	T<HZ
halbprivat	6?eF
halen	wE21
halen _ ¤	fM=<
halen het	aLC>
halen we	jJA6
half	I?K_
half _ has	aIS6
half _ is	CKg8
half _ ¤	CK@d
half was	BLDa
half year has	VLV9
half yearly	>G>e
halfjaar	ID<a
hall	=S4c
hallam	P@WO
hallo	==Dh
hallo zusammen	EDGa
halloran	CC@d
halten	<I[R
halv	KH>a
hamburg	=@Ae
hammer	=><k
hammer _ #	FGAb
han	eB7U
hand	+A=u
hand to	CIFa
handen	B=g9
handl	??9h
handl _ ¤	EK@a
handset	>a<K
handteken	4<fE
handwerker	D>b@
handwerkskammer	?<7h
hann	@@Ef
hanno	TDZ8
happy	X?CU
harbour	:;<l
hard	T@<[
hardship	:d6D
hargreave	C@Dd
harmonie	^99T
hartelijk _ !	:K?f
hartelijk dank !	:K?f
hará	TIY;
has _ accept	Ca@J
has _ added	]GK:
has _ and	O<WL
has _ approv	<?Bg
has _ be	9FPa
has _ been	;3aT
has _ cancell	7lO6
has _ charg	iM8@
has _ credit	<aa7
has _ deduct	MJa?
has _ invoic	aHC>
has _ its	3I]N
has _ made	FL<a
has _ out	CJg9
has _ paid	[8KH
has _ please	CMaD
has _ receiv	O=UQ
has _ releas	EKd=
has _ replac	CU]<
has _ set	aFBL
has _ settl	jB;9
has _ supersed	BaAE
has _ taken	NQa.
has _ the	OBi.
has _ this	tD73
has _ to	C=WX
has _ up	eG==
has _ withdrawn	Cf>A
has _ your	:a?O
has agre	eK;C
has agre to	eK;C
has already	l=<A
has already been	Z?QD
has already paid	bL8K
has been	XX=N
has been accept	Ca@J
has been added	]GK:
has been approv	<?Bg
has been cancell	7lO6
has been charg	iM8@
has been credit	<]a<
has been deduct	MJa?
has been invoic	aHC>
has been made	FL<a
has been paid	U8QI
has been receiv	O=UQ
has been replac	CU]<
has been set	aFBL
has been settl	cBAC
has been supersed	BaAE
has been taken	NQa.
has been withdrawn	Cf>A
has chang	?J]O
has clear	lE86
has declin	8HeA
has ended	CKk6
has expir	8HdM
has expir and	HIa?
has finish	@JVR
has not	&5lM
has not been	)6cU
has paid its	4JXR
has paid the	eM<B
has paid this	lJ5G
has run	DJe;
has run out	CJg9
has settl	TH[?
has settl its	EMb@
has to	8FLa
has to be	9FPa
has waiv	4m:5
has waiv your	?d?<
hasn't	4@Le
hasn't _ up	HH@a
hast	aDS:
hasta	5?=w
hasta _ #	?F=p
hasta el	5B5z
hasta el #	:EAr
hat _ aufschiebende	<;UT
hat _ den	aa</
hat _ die	>IQZ
hat _ förderverein	bB??
hat _ geklappt	EKcA
hat _ ihre	JJi6
hat _ lastschrift	@KaL
hat _ rechnung	hM6C
hat den	aIK9
hat der	bB??
hat der förderverein	bB??
hat die	RAa@
hat die lastschrift	@KaL
hat ihnen	=[BP
hat ihre	]CS0
hat keine	<;UT
hat keine aufschiebende	<;UT
hat nicht	BZX?
hat nicht geklappt	EKcA
hat nur	CMaA
hat sich	6]OP
hat sich ihre	KJg8
hat uns	aD<K
hat unsere	^@V4
hatch	>FDd
hatchback	DGEa
hatten	G[@Q
határidő	EHIa
hauptforderung	<.o?
haus	Ga8F
haus !	BcE>
haushalt	=;Ak
hausrat	8<8n
hausratversicherung	A=8i
hausverwaltung	M0UU
hausverwaltung sie	dG?>
haut	=<>i
have _ #	2@Uf
have _ account	LMd:
have _ been	M_@L
have _ bill	9OfK
have _ by	EI@g
have _ card	aK7R
have _ debit	]JR;
have _ direct	4FZU
have _ file	aHT;
have _ money	JLCa
have _ not	CaO=
have _ off	Xd=1
have _ pay	AcK@
have _ payment	EH?c
have _ the	AaKF
have _ their	3MaT
have _ this	]Z;B
have _ to	ZN8W
have _ us	<MTW
have _ waiv	PU>P
have _ within	MMaA
have _ your	_SN=
have a	:DZS
have a direct	<LaL
have another	GJb>
have been	aa=8
have been waiv	QaD8
have bill	aEAC
have bill your	aEAC
have cancell	<]LL
have come	aGEC
have credit	CaAE
have credit this	CaAE
have decid	ET[=
have decid not	IUT@
have had	YGW;
have had your	ZIR?
have it	HKAh
have it by	KLCc
have left	8FbL
have left the	;F]P
have no	JD9d
have not been	M_@L
have noth	_R>D
have noth to	aR>@
have on	aHT;
have on file	aHT;
have paid	N2M[
have paid their	3MaT
have paid this	X6P?
have paid us	>NUV
have refund	cD@F
have refund this	cD@F
have settl	;FLa
have the	9AVX
have this	F@?d
have to	I[<Y
have to pay	AcK@
have waiv	?dC<
have waiv this	Ea=C
have written	Ac?C
have written off	Be@;
have your account	LMd:
have your card	bK>H
have ¤	=DXX
have ¤ #	=DXX
haven	>@?f
haven't	;D@h
haven't _ up	?H@c
having	6EVb
hay	:Q@c
hay _ pagarla	GI^>
hay que	;EQY
hay que pagarla	GI^>
haya	.Cd[
hb	ACGd
hb #	BDHd
hc	BEEc
hd	EFFa
he	<C=k
he's	AHFa
head	=@;h
health	c29W
health _ has	UMT@
health _ member	WLV9
health club	WLV9
health club member	WLV9
health fund	>FZN
health plan has	UMT@
hear	>D?j
hear from	CNHa
heat	>5<j
heathrow	@LGa
heb	::;l
heb ik	B?@d
hebben _ betal	_BR2
hebben _ geschrapt	=]W1
hebben _ ontvangen	=KfH
hebben de	6[I]
hebben je betal	^EN6
hebben uw	XFS<
hebben uw betal	XFS<
hebben we	58XX
hebben we geschrapt	@>e<
heben	Tc8B
heben wir	Tc8B
hebesatz	HFFa
hebt	;@aP
hebt _ #	@I;g
hebt _ de	Pa=O
hebt _ geen	@ESV
hebt _ pflicht	KJc7
hebt betaald	6Cs-
hebt die pflicht	KJc7
hebt ons	LI@a
hecho	/3Uf
hecho :	BKFc
hecho despué	GNf9
hecho en	<Fk=
heden	>=bJ
hedge	E?Af
hedge _ and	GAFb
hedge cut	GAEb
hedge cut and	GAFb
heeft	WFW@
heeft _ al	k@?2
heeft _ automatische	;MKa
heeft _ boete	Ja9V
heeft _ de	@4bF
heeft _ deel	9LhA
heeft _ incasso	=HUX
heeft _ nota	aGG?
heeft _ ons	;L^W
heeft _ openstaande	X8]/
heeft _ reken	jK5G
heeft _ tego	h=:A
heeft de	WaT4
heeft de boete	Ja9V
heeft de incasso	=HUX
heeft deze	gF?>
heeft deze nota	aGG?
heeft dit	_N>H
heeft een	]=[1
heeft een deel	>MeD
heeft een tego	h=:A
heeft geen	f=1U
heeft het	iI6B
heeft ons	_?8Y
heeft onze	G?b4
heeft op	A8aK
heeft u	O=a@
heeft u al	bAK7
heeft u ons	>OcI
heeft uw	=PE^
heeft zijn	:;o5
heel jaar	YKa;
heer	9=8p
heffingen	G?Bb
heimkosten	Z>g,
heizkosten	==<h
heizung	?A@f
heizöl	;>Ci
held	K.gH
held _ #	BKCa
held _ admission	aJS:
held _ and	BHc=
held _ zero	;Dg<
held for	;A[S
held in	kH>6
held on	^L?H
held once	GHaE
held since admission	aJS:
held ¤	;Dg<
held ¤ zero	;Dg<
hele	dEAF
hele _ is	6:hD
hele bedrag	eN9C
hele bedrag is	BDb?
helemaal	]=U1
helemaal bij	a=T5
helft	&2eT
hello	@:<i
help	9B=l
hem	5OXW
hem zelf	ALc@
hemo	Zq.;
hemo _ #	sI0=
hemo _ cargar	DJaH
hemo _ esta	:g?<
hemo _ la	Zd69
hemo _ su	S>FV
hemo cargado	eIE9
hemo cobrado	qG/G
hemo condonado	Cc?>
hemo enviado	ZE;a
hemo podido	<Dq1
hemo podido cargar	DJaH
hemo recibido	V<EU
hemo recibido su	S>FV
hemo retirado	;dC?
hemo retirado esta	;dC?
hen	?;UR
henk	PJ3b
her	CW=a
her _ for	:bBC
her _ on	?ILd
here	)DSd
here's	R=OX
here's the	K@UT
herencia	aM<S
herencia _ el	aM<S
herinner	/,O]
herinner _ #	@G2p
herinner _ niet	K;QX
herinner als	K;QX
herinner als niet	K;QX
herr	:=9s
herr j	@JKa
herrn	=6=m
herroep	4h><
herroep verwerkt	4h><
hersteller	hC3J
het _ #	:B@g
het _ :	>EBa
het _ ?	HKj5
het _ af	OA?V
het _ altijd	aGE>
het _ bedrag	UPS?
het _ betaald	PJW2
het _ betaalt	]AU)
het _ bij	RDa=
het _ blijft	9>aP
het _ dan	DI6i
het _ dat	aBQ<
het _ de	?HYU
het _ eerst	BLf7
het _ graag	BIaE
het _ heeft	?_GA
het _ het	>LaJ
het _ kan	7@l9
het _ krijgt	V:]C
het _ mijn	HLa>
het _ naar	?H<g
het _ niet	=*cS
het _ om	9GT_
het _ ons	]N@U
het _ op	X@AW
het _ over	<FaS
het _ papier	?a<H
het _ rechtstreek	bI@?
het _ risico	?Mh:
het _ rond	=NcI
het _ scheldt	Be<;
het _ staat	@GUU
het _ uw	A>YS
het _ van	YW4V
het _ veel	CHh5
het _ via	cG@@
het _ voor	?;M_
het _ wordt	aJ>M
het _ zit	bK@C
het aan	aOM@
het abonnement	@I^O
het bedrag	IEaI
het bedrag blijft	DKc>
het bedrag gaat	UF6]
het bedrag graag	BJbD
het bedrag in	_M>O
het bedrag rond	=NcI
het bedrag van	@FQX
het bedrag wordt	aKKA
het beroep	F?ZL
het bestuur	7N]I
het bestuur scheldt	Be<;
het betaalbewij	>Lf>
het betalingskenmerk	?ELY
het boeken	aCL5
het briefje	M^>L
het buitenland	:=TX
het cak	?aZ:
het cjib	E<k4
het collegegeld	SF_3
het collegegeld wordt	aM@G
het consult	]Ka/
het contract	<IDe
het eerst	gG?8
het eigen	?Mh:
het eigen risico	?Mh:
het factuurbedrag	aAM<
het factuurbedrag is	bL>J
het factuurnummer	:C:h
het gaat	UC<Z
het gaat om	>HDb
het geld	A?l/
het geld gaat	HAc-
het hele	ZL@O
het hele bedrag	^P>H
het huis	4q:.
het in	>JSV
het in mijn	HLa>
het jaar	FJ?c
het kantoor	?EN]
het leerlingenvervoer	TL[;
het lesgeld	_@X+
het lidmaatschap	AGe;
het loon	b<I;
het niet	>@YR
het nieuwe	d>GD
het nieuwe bedrag	bHF;
het ocmw	o5I.
het ophalen	OGa7
het ophalen van	[IO:
het oud	?a<H
het oud papier	?a<H
het oude	9J_H
het reisbureau	eC@6
het restant	>KiA
het restbedrag	;bS6
het saldo	:AW]
het saldo van	@DM^
het taxatieverslag	G;?c
het te	?>s+
het te veel	CHh5
het tego	hC:9
het verbruik	eAB4
het verbruik niet	MD[8
het verschil	CKaF
het volgende	?GBb
het werk	G=j6
het zelf	=KaI
het zelf over	BMaB
het ziekenfond betaalt	eL9D
het ziekenhui	J@a;
het ziekenhui betaald	;Ng:
het zoal	aGE>
het zoal altijd	aGE>
hetzelfde	B=j4
heuer	:^9V
heur	2[EM
heur _ l'avance	JFa>
heur de	?f@;
heur à	JFa>
heur à l'avance	JFa>
heute	>=PY
hexham	B@?b
hey	AA=i
hi	B:3t
hi all	CFKa
hi sue	[LW:
hi tom your	SN]:
hicap	ZB^:
hier	@4]X
hier _ mehr	GKa>
hier nicht	GJh0
hier nicht mehr	GKa>
hieraan	Ld@;
hieraan _ u	Ld@;
hieraan kunt	Ld@;
hieraan kunt u	Ld@;
hierbij	>CRZ
hiermit	7_Z;
hiermit _ und	@7k@
hiermit zurück	Dc?A
hieronder	?H:f
hierop	2Vb4
hierover	CGEa
high	=@N]
hij	DX9Z
hija _ la	UFR=
hija pagó	UFR=
hija pagó la	UFR=
hilfe	b;:F
hilft	B>Bb
hill	>??h
him	;@:k
hin	EC=a
hinfällig	1y52
hinfällig bitte	<j7<
hinterlegt	NBq(
hinterlegte	PA:]
hinterlegten	g?@:
hinterlegten _ verrechnet	cH<?
hinweise	B?=h
hire	G@6o
hire _ #	DGFa
hire _ ¤	:G9m
hire charge	:G8n
hire charge ¤	:G9m
his	B6De
historia	CC<g
hiver	=BFa
hizo	Ia>J
hkm	AHKa
hm	CB?f
hm revenue	EE@b
hnos	@?Bd
ho	@b*[
ho _ le	Cf@6
ho sbagliato	GaF=
hochachtungsvoll	@=Af
hoeft	fa;3
hoeft _ aanslag	@f:K
hoeft _ meer	Ra=;
hoeft _ niet	]Q<H
hoeft _ over	iC?@
hoeft _ te	eQ76
hoeft deze	Za29
hoeft deze aanslag	@f:K
hoeft dus	W@Z@
hoeft niet	lX40
hoeft niet meer	Ra=;
hoeft niet over	iC?@
hoeft niet te	dQ76
hoeft u	URT?
hoeft u niet	^UJ0
hoekstra	=:?n
hoeven	@J]L
hof	@<<e
hogar	O=PV
hogar #	BGAc
hoi	J<Bd
hoi marieke	[JM?
hoja	>B=o
hoja #	CKJa
hoja # de	CKJa
hoja _ de	CKJa
hola	A<Ff
hola carmen	YMR=
hola carmen :	YMR=
hold	B2aR
hold _ back	aM=Y
hold _ card	LAp.
hold _ us	YGW7
hold a card	OIe<
hold for	ZMW>
hold no	8:WV
hold with	YGW7
hold with us	YGW7
hold your	DKGa
holder	::<j
holen	jI;E
holen _ uns	eKC;
holen wir	mKB1
holen wir uns	eKC;
holiday	;@Gc
holiday :	NPaA
holli	Z>=Q
hollin	B@h=
hollinshaw	CDCb
hollow	BBCg
holm	><?g
home	J2@l
home #	:FBj
home insurance	BG=e
home on	@KLa
homeowner	9>@j
hon	?;?j
hond	=@Ci
hondenbelast	=:X]
hondenbelast #	FKDa
honor	C^@F
honorair	gB2G
honorar	aV6@
honorar #	iE:7
honorario	K;8e
honorario de	AEEa
honorarium	X?IR
honorarnote	-Mo+
honorarrechnung	<?Fj
honoré	IDb<
hoofdsom	>:aR
hoofdsom _ staan	HCb;
hoofdsom blijft	HCb;
hoofdsom blijft staan	HCb;
hoogachtend	@=Ae
hoor	[D?U
hora	C6[T
hora :	AIeA
hora : #	AIeA
hora _ #	<EUT
hora a	ML=b
hora a #	ML=b
horario	HLBa
horario de	HLBa
hors	".yC
hors _ :	6>h@
hors _ automatique	5Lq1
hors délai	J<f=
hors forfait	5>aX
hors prélèvement	3Iu+
hors prélèvement automatique	5Lq1
horst	?>@e
hospice	BEIa
hospital	QO1_
hospitalisation	;H_K
host	A@@f
hostel	DBFc
hot	GDIa
hotel	;9Bg
houd	:>m0
houden	eBW5
houden _ de	HJaA
houden _ in	eEC;
houden dit	bGG>
houden dit in	bGG>
houdt	SF@Y
hour	8VE]
hour : ¤	OHd>
hour _ are	ELd>
hour _ charg	HIc=
hour notice charg	HIc=
hous	O>>_
house	/]&X
household	S@6_
hoveniersbedrijf	C?Ea
how _ pay	@6RX
how _ read	Cd?;
how to	0YPP
how to pay	36U[
how to read	Cd?;
how your	C]@U
hoy	A]<Y
hr	>@Q^
hrb	BCCc
hrb #	BCCc
hrs	H5XV
hst	>=Bf
hst #	FFGc
ht	;1Bl
hu	9GCf
hu _ #	;JEd
huber	Y;8_
hubiera	D_L?
hugo	X=8a
huis	,j*H
huisdierplan	]GP:
huissier	C=aG
huitaine	:Ef@
hun	@AZM
hund	S9<_
hundesteuer	E7Oa
hut	;G=j
huur	IE@a
huur _ ontvangen	_GM:
huur _ op	GL=]
huur april	8Ei8
huur mei	eDF5
huur van	ZF7W
huurachterstand	9=[M
huurder	@G^H
huurdersnummer	ANAb
huurverhog	AK=b
huésp	GBb9
hw	G@@c
hw #	G@@c
hydro	?==h
hygienist _ #	YJU:
hygienist visit	XJT=
hygienist visit #	YJU:
hypothécaire	aGN0
hälfte	1AdP
hälfte der	=Jf=
hè	hA;=
héritier	;D[S
höchsten	AJ@d
höhe	XS:Q
höhe _ #	<@9i
höhe gutgeschrieben	;dCB
höhe von	FMBa
i # euro	LaFJ
i # ¤	RE^<
i _ #	@LK_
i _ :	WGT?
i _ con	6KjB
i _ delle	ILj3
i _ di	9Ft/
i _ euro	LaFJ
i _ non	[a=@
i _ pagamenti	ZFR4
i _ the	8YPS
i _ this	?FUW
i _ vanno	BL@c
i _ verranno	WJ>X
i _ you	_B?G
i _ ¤	RE^<
i consumi	VFT>
i conti	DZ<O
i d	f@U3
i diritti	XG^:
i e	HL9c
i e #	GM9j
i know	JGCa
i nostri	EGaF
i pagamenti delle	JMb<
i pedaggi	[IN>
i suoi	Z?LI
i suoi pagamenti	ZFR4
i termini	?=YQ
i'd _ the	GTZ?
i'd put	GTZ?
i'd put the	GTZ?
i'm	;=:l
i've	UT?S
i've _ you	IaV4
i've put	gFD6
iban	R5k:
iban :	:Gt+
iban _ #	UC"]
iban de	=JBc
iban de #	=JBc
iban errato	GHc9
iban es	9J>j
iban es #	9J>j
iban it	]G5I
iban it #	]G5I
iban nl	KL7i
iban nl #	KL7i
ibarlucea	=?6n
ibarlucea otal	DFDa
ibi se	eK>=
ich	9[0e
ich _ mich	EfA5
ich ermächtige	ELaA
ich ermächtige die	ELaA
ich hab	=_<M
ich hab mich	EfA5
ich mir	bFG=
ich nicht	H_@M
id	i,"L
id #	>LNd
id # #	>LNd
id _ #	TF'a
ideal	l>U(
ideal :	>JPT
ideal : scan	ILe8
ideal _ #	kLC5
ideal _ afgebroken	/A_Q
ideal _ betalen	JK;b
ideal _ scan	IKk2
ideal betaald	jM97
ideal betal	a;S(
ideal betal afgebroken	3Cl7
ideal of	DLj8
ideal te	JK;b
ideal te betalen	JK;b
idraulica	P<Ja
idrico	>EIa
ie	eI;A
ie #	eI<A
ie # zzz	^L?G
ie _ zzz	^L?G
ieder	@@_H
iets	R4WO
if	8ESe
if _ #	JN>c
if _ already	<CfG
if _ by	CKDd
if _ could	GL>e
if _ have	<FaJ
if _ is	BGBf
if _ isn't	FLEa
if _ paid	FL7j
if _ pay	.JaQ
if _ rather	HMa@
if a	MK@^
if it	?JGd
if not	LM@a
if this	<ER[
if this is	JIDa
if we	GFFa
if you	<DaP
if you already	>MfC
if you had	MNa@
if you have	;DbF
if you pay	.JaQ
if you'd	EIaC
if you'd rather	HMa@
if you've already	KNd9
if your	5GbK
ignore	8aPG
ignore _ bill	@l9/
ignore _ invoice	Hb;D
ignore _ one	JbD>
ignore if	CL9g
ignore the	QFb3
ignore this	5cLE
ignore this bill	@l9/
ignore this invoice	Hb;D
ignore this one	JbD>
igual	]0_<
ihn	Q<>]
ihnen	2eNK
ihnen _ #	;6Ra
ihnen _ betrag	DDeF
ihnen _ die	G8aS
ihnen _ gebühr	C^O6
ihnen _ uns	:@k9
ihnen alle	IIi7
ihnen am	@;YS
ihnen am #	@;YS
ihnen den	;WYG
ihnen den betrag	GJaG
ihnen die	?[_+
ihnen die gebühr	C^O6
ihnen erlassen	?eD3
ihnen in	Q^=>
ihnen irrtümlich	Ia=F
ihnen keine	HO>[
ihnen keine kosten	KaE>
ihnen liegt	<JXX
ihnen nach	ICj5
ihnen nicht	G@ZR
ihnen zu	aGN<
ihr	a<DW
ihr _ :	9@ZP
ihr _ abschlag	LM=[
ihr _ aus	G@RW
ihr _ bei	]GM@
ihr _ de	aMT<
ihr _ deckt	a:N3
ihr _ gilt	MM^?
ihr _ hat	U@[E
ihr _ im	XF:R
ihr _ ist	XYQ9
ihr _ kam	MMa>
ihr _ läuft	FHe:
ihr _ nicht	K=Ba
ihr _ reicht	RDY;
ihr _ weist	8aTI
ihr _ wird	a>b0
ihr _ wurde	91Ob
ihr _ zahlt	gJM;
ihr _ zum	gB<9
ihr abo	?HBb
ihr abschlag	aNI@
ihr anteil	J=Fa
ihr anteil :	@HNW
ihr arbeitgeber	o>D)
ihr austritt	>_Z4
ihr bisherig	8?i=
ihr dauerauftrag	a=R7
ihr dauerauftrag deckt	bAI9
ihr dauerauftrag läuft	FHe:
ihr eigenanteil	5CP^
ihr eigenanteil beträgt	>Kg8
ihr einspruch	BAm0
ihr guthaben	a2RD
ihr guthaben reicht	RDY;
ihr guthaben von	ZHO7
ihr guthaben wurde	@Ie>
ihr kartenkonto	:aS9
ihr konto	c5R>
ihr konto bei	]GM@
ihr konto de	aMT<
ihr konto ist	U9SH
ihr konto wird	eMF9
ihr kundenkonto	]AZ9
ihr kundenkonto ist	^Aa4
ihr lastschriftmandat	A@JZ
ihr neuer	HK9a
ihr neuer abschlag	LM=[
ihr rückstand	GL@_
ihr rückstand beträgt	GL@_
ihr verbrauch	9F?e
ihr widerruf	GaR9
ihre _ #	8@U[
ihre _ :	O;8e
ihre _ am	ZG9V
ihre _ aufbewahren	E?aD
ihre _ bereit	]CS0
ihre _ bezahlt	KB^7
ihre _ bis	CNBc
ihre _ bitte	;f?F
ihre _ bleiben	AKd@
ihre _ die	]J:Y
ihre _ erstattet	EGh<
ihre _ haben	E8l6
ihre _ hat	aBIH
ihre _ keine	Bp,E
ihre _ konnte	GKa<
ihre _ nicht	4Bl6
ihre _ rechnung	-IaY
ihre _ sie	kE5;
ihre _ vom	Y6d4
ihre _ von	:7[O
ihre _ zahlt	aMP6
ihre _ zahlung	>DWN
ihre _ zu	lJ4E
ihre _ zur	>Le@
ihre _ übernimmt	bDO/
ihre ablage	Db@?
ihre abschläge	a<CF
ihre abschläge haben	TBS=
ihre anschluss	D<[J
ihre anzahlung	;Ar.
ihre anzahlung haben	>Bd?
ihre freigabe	<Cd?
ihre guthaben	aHE?
ihre guthaben bleiben	AKd@
ihre hausverwaltung	dG?>
ihre hausverwaltung sie	dG?>
ihre konto	iG<8
ihre konto am	bM@A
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
ihre letzte rechnung	<JM[
ihre miete	dL?>
ihre neue	@AYM
ihre selbstbeteiligung	9GOZ
ihre steuer	DZX6
ihre unterlagen	NcG2
ihre unterlagen aufbewahren	E?aD
ihre unterlagen bitte	<dBG
ihre unterlagen keine	Ea=K
ihre versicherung	T5GZ
ihre versicherung hat	XDV8
ihre versicherung übernimmt	cEI5
ihre vorauszahlungen	:CXV
ihre zahlung	P7PT
ihre zahlung vom	Z;U8
ihre zahlung zu	cM<F
ihre zahlung zur	>Le@
ihre überweisung	:HP[
ihrem	_EM@
ihrem _ abbuchen	;JkP
ihrem _ abgebucht	hGC9
ihrem _ at	hKD8
ihrem _ aus	VGO?
ihrem _ bank	GMb@
ihrem _ bei	hND>
ihrem _ belastet	aGF@
ihrem _ de	hKL1
ihrem _ eingezogen	VH>[
ihrem _ nicht	;:l2
ihrem _ per	aJGD
ihrem _ verrechnet	V@QD
ihrem _ war	HK^?
ihrem arbeitgeber	aJH?
ihrem ausscheiden	=Ef>
ihrem e	GMb@
ihrem e bank	GMb@
ihrem gehalt	GC^>
ihrem girokonto	hIB;
ihrem guthaben	jA<?
ihrem guthaben aus	VGO?
ihrem guthaben verrechnet	aECM
ihrem gutschein	^JM?
ihrem konto abbuchen	;JkP
ihrem konto abgebucht	aGK:
ihrem konto at	hKD8
ihrem konto bei	hND>
ihrem konto de	dLM4
ihrem postkonto	aJDF
ihren _ !	EI=b
ihren _ :	7kE,
ihren _ an	@D^E
ihren _ die	UK^;
ihren auftrag	EG=c
ihren dauerauftrag	_?N@
ihren lasten	Q2QO
ihren lasten :	@Hb?
ihren vertrag	ONc>
ihren wunsch	GEa?
ihrer	]KO=
ihrer _ #	XD<R
ihrer _ ab	dCCE
ihrer _ abgerechnet	VBX?
ihrer _ abgezogen	fG;A
ihrer _ einbehalten	aG@N
ihrer _ ist	EaS8
ihrer _ nicht	<@j9
ihrer _ rechnen	=MaJ
ihrer _ rechnung	EWS?
ihrer _ vom	[?R7
ihrer _ von	Yc6E
ihrer _ wird	<BeA
ihrer _ zurückgewiesen	:MgF
ihrer bank nicht	=Ff=
ihrer bank zurückgewiesen	:MgF
ihrer bestellung	AFCa
ihrer bestellung #	AFCa
ihrer gebäudeversicherung	cIBA
ihrer gebäudeversicherung ab	cIBA
ihrer information	Ud;=
ihrer karte	7Fl/
ihrer kasse	fA>9
ihrer kaution	f=-N
ihrer kaution abgezogen	fI;B
ihrer krankenkasse	O@aD
ihrer krankenkasse abgerechnet	QC]?
ihrer krankenkasse ein	GKi5
ihrer kreditkarte	_@M9
ihrer kreditkarte ist	PDT<
ihrer rente	aF?M
ihrer rente einbehalten	aG@N
ihrer versicherung	CIi/
ihrer zahlung	W;S9
ihrer zahlung vom	UCR@
ii	R8>W
iii	S9:W
ik	0eBX
ik _ de	GO@]
ik _ het	XZ8L
ik had	HbD9
ik heb	?EEc
ik niet	Ef;<
ik nog	B9c?
il #	ZP@P
il # %	7CR[
il # agosto	_GK<
il # con	bNGG
il # del	_JR7
il # dicembre	@SEa
il # febbraio	a@,]
il # gennaio	U@:[
il # giugno	hDE9
il # luglio	?J[R
il # maggio	e1HD
il # marzo	l<A;
il # novembre	S?NP
il # ottobre	@E_J
il # settembre	DI?c
il :	-8eA
il : #	-8g@
il _ %	7CR[
il _ :	e@/M
il _ a	6dAV
il _ addebito	ZIT=
il _ agosto	_GK<
il _ al	@>aI
il _ appartient	KIe;
il _ archivio	BaO@
il _ assegno	VFT>
il _ cauzionale	EFaC
il _ cliente	GH@^
il _ con	?@i@
il _ conto	W@QF
il _ copre	AKd<
il _ credito	b9N6
il _ dal	eGA@
il _ debito	>G?d
il _ del	N4eF
il _ della	T.NW
il _ deve	@KVQ
il _ di	b>KH
il _ dicembre	@SEa
il _ documento	aI<B
il _ e	BD=e
il _ entro	KM4m
il _ era	IBa>
il _ faut	ADBa
il _ febbraio	a@,]
il _ gennaio	U@:[
il _ giugno	hDE9
il _ gli	@JaB
il _ il	_J:S
il _ in	J:XP
il _ la	;EdJ
il _ le	:l3=
il _ lo	U=QG
il _ luglio	?J[R
il _ maggio	e1HD
il _ manque	AD7f
il _ marzo	l<A;
il _ nella	B?@b
il _ novembre	S?NP
il _ onorario	XC=Q
il _ ordine	FX<^
il _ ottobre	@E_J
il _ paga	7HJ_
il _ per	;YBa
il _ premio	LKb@
il _ regalo	]BL9
il _ resta	O:Ga
il _ reste	VC_7
il _ rinuncia	<i;7
il _ saldo	;DbR
il _ sarà	8;j7
il _ settembre	DI?c
il _ si	4:Kf
il _ sollecito	E=f>
il _ tv	YHT6
il _ va	-7^X
il _ viene	MEb1
il _ ¤	bM=S
il bollettino	^<CW
il bollettino non	aEN8
il bonifico	L@YJ
il bonifico entro	NO@a
il buono	ZBR8
il buono regalo	]BL9
il canone	^9Z)
il canone di	MJ^=
il canone tv	YHT6
il canone è	XET@
il capitale	J;^S
il certificato	EG@a
il cliente	K;aI
il codice	9D]L
il comune	V0KU
il comune copre	AKd<
il condominio	_CZ1
il condominio non	@Fk7
il conguaglio	Z=V:
il consumatore	IJaD
il conto	Fh;;
il contributo	7Eq;
il corriere	>=l4
il corso	acE3
il corso di	acE3
il credito	e2:[
il credito di	T:T<
il creditore	>G^N
il danno	e>?=
il datore	cCB>
il datore di	cCB>
il debito	L[>X
il debitore	GKDa
il deposito	HAf:
il deposito cauzionale	EFaC
il dipendente	fC;<
il direttivo	8YRH
il direttivo le	;i5A
il direttivo non	J4kB
il diritto	FHAa
il disguido	Hb??
il finanziamento	@AaI
il giorno	nDV0
il giorno #	nHQ1
il mancato	BECa
il mandato	AIg6
il manque	2=[U
il manque #	=Jg<
il martedì	BH<d
il modulo	9IhC
il modulo allegato	JLe:
il ne	I=J^
il ne reste	aD@I
il nido	LCb=
il noleggio	_G>K
il nostro	T@8Z
il nous	2?Ua
il numero	;=Ib
il numero cliente	GH@^
il pagamento con	@Jf;
il pagamento della	8Gl6
il pagamento di	e>S+
il pagamento non	GZ@Z
il pagamento va	HHa?
il pagamento è	8KMe
il paziente	a>Q>
il posto	?E?d
il precedente	@^K<
il prelievo	BLg5
il premio	a;TB
il premio viene	UM[<
il presente documento	aI<B
il presente sollecito	F=g<
il preventivo	JEc?
il proprietario	N]F9
il proprio	E>aB
il proprio archivio	E>aB
il prossimo	SI7_
il pullman	=C[Q
il reclamo	IHi5
il reclamo non	IHi5
il reste	>@M_
il reste #	?AHb
il resto	2<iJ
il resto è	?CfB
il ricorso	;aR-
il ricorso al	I@[J
il rid	CLg6
il rimborso	9>{*
il rimborso al	CLaA
il rimborso del	GAdB
il saldo	E3XY
il saldo della	Q8aA
il servizio	>FYQ
il suo archivio	He:F
il suo assegno	VFT>
il suo bonifico	XBX6
il suo conto	W@QA
il suo credito	b9N6
il suo debito	>G?d
il suo ordine	GY>Z
il suo pagamento	YGW-
il suo versamento	OHT?
il tecnico	dEF:
il termine	>A=h
il ticket	9]QP
il totale	p(Z#
il veicolo	FCe:
il verbale	>aMC
il verbale è	Bd>C
il versamento	4VB_
il vous	DOb>
il vous appartient	KIe;
illustration	:lB5
illustration only	:lB5
ils	?=n5
im	F?RZ
im _ #	?EAe
im _ :	WF6a
im _ des	HH=d
im _ mit	ELl3
im _ nicht	AEi1
im _ service	WHS?
im _ sind	ED?b
im _ von	Sd6;
im _ zu	3>P^
im auftrag	GKd;
im betrag	CC9g
im betrag sind	FE@a
im februar	eD=D
im foyer	GK3l
im full	WHS?
im full service	WHS?
im rückstand	1DbI
im vereinsheim	EJ@b
im vorau	]@QC
im vorau zu	6BVU
imke	A>Af
immer	ZB;X
immeuble	^J<X
immobile	CIHb
immobiliare	?@8i
immobilière	DD?a
immondic	FEHa
immédiate	VDU>
immédiate _ par	DEaA
immédiate refusée	DEaA
immédiate refusée par	DEaA
immédiatement	F>f<
impaga	7:Hb
impagada	&<fQ
impagado	+ALa
impago	80fI
impago de	FFcE
impasse	CKKa
impayé	)4jG
impayé _ #	>I]N
impayé _ de	EK@a
impayé est	EK@a
impayé est de	EK@a
impayée	6<dQ
impfung	<DGe
impianti	_<5[
implante	PFAa
imponibile	:;Sa
imponible	D@Fb
import	?CQ_
import vat	DFEb
important	824q
important information	A<?e
importe # #	aB8O
importe # ¤	=QKW
importe :	43+x
importe : #	860s
importe _ #	@."}
importe _ :	1@aI
importe _ a	6bl(
importe _ abonar	M?a=
importe _ cargará	cOFC
importe _ de	R7@c
importe _ el	jDZ0
importe _ en	o:)A
importe _ la	Q9UQ
importe _ no	E?j-
importe _ pagar	a'W3
importe _ reducción	DH@a
importe _ zero	iA7C
importe _ ¤	;PF]
importe a	X#c,
importe a abonar	SNU@
importe a pagar	a'W3
importe completo	[IV;
importe completo de	[IV;
importe con	DH@a
importe con reducción	DH@a
importe de	I3VW
importe de #	@N?g
importe de la	S9RQ
importe declaración	F1Ge
importe declaración de	F1Ge
importe en	>JbG
importe para	>=eD
importe pendiente	EXb2
importe pendiente :	2@bF
importe pendiente zero	iA7C
importe que	eU=6
importe se	^FM;
importe se cargará	cOFC
importe sin	B?cH
importe sin abonar	B?cH
importe total	XSW)
importe total de	]V;L
importe ya	X]?L
importi _ sospeso	Z>V3
importi in	Y<V8
importi in sospeso	Z>V3
importo	QdI<
importo #	a"'Q
importo # #	68@l
importo :	W76b
importo _ #	0RUN
importo _ a	<[;Y
importo _ al	VL@Z
importo _ dovuto	c7H?
importo _ nuovo	<<gC
importo _ pagare	8:SY
importo _ più	Bb?B
importo _ sospeso	[7a7
importo _ versare	^?K=
importo _ zero	Gn(6
importo _ ¤	(YYN
importo chf	;d4@
importo da	Q3NS
importo da pagare	8:SY
importo da versare	^?K=
importo di	<<gC
importo di nuovo	<<gC
importo dovuto	.[d0
importo dovuto ¤	-_d-
importo in	^6Z6
importo in sospeso	[7a7
importo intero	CKAa
importo non	Bb?B
importo non più	Bb?B
importo residuo	c+Z/
importo residuo #	68o2
importo residuo zero	n72B
importo ¤	*a>d
importo ¤ #	>*P^
impos	HLBb
impossible	.9w)
imposta	F4Fg
imposta _ bollo	:>Q[
imposta _ debito	a@P;
imposta _ fonte	OMX>
imposta a	a@P;
imposta a debito	a@P;
imposta alla	OMX>
imposta alla fonte	OMX>
imposta di	7=Kd
imposta di bollo	:>Q[
imposte	J0Da
imposte :	>DBc
imposte _ onorari	aBV3
imposte e	[?U7
imposte e onorari	aBV3
impresa	=;<g
imprescindible	8?n/
impresión	AZS;
impresión mecánica	IH^?
impreso	7DM_
impuesto	>;6m
impuesto de	@FEe
impuesto predial	FHJa
impuesto sobre	CDAc
imputation	aES3
imputé	r9;5
imputé _ la	iD=9
imputé _ votre	i@<9
imputé sur	o=95
imputé sur votre	i@<9
impôt	La3O
impôt #	N<MZ
impôt # :	YLS?
impôt _ :	YLS?
in # giorni	@IXO
in # payment	APEa
in # termijnen	ZM?P
in # was	>I]K
in # will	aODH
in _ !	GGBb
in _ ;	?Em7
in _ a	h62O
in _ account	RNZ?
in _ al	aBQA
in _ all'isee	>e8=
in _ alle	NN;d
in _ amount	aAEH
in _ and	=NK_
in _ app	_=a8
in _ at	_M<K
in _ automatico	FJAa
in _ bestuurder	[DR4
in _ bite	BLFa
in _ but	EGg5
in _ c	XAV)
in _ card	]OU?
in _ con	N<f6
in _ da	@EYR
in _ dal	1AnB
in _ dalla	eI?;
in _ del	?FH]
in _ della	?HaA
in _ di	4:dM
in _ diretta	iG8C
in _ en	KNc<
in _ entro	Y>^=
in _ er	>b<R
in _ erhalten	bIF<
in _ favour	ABh9
in _ fino	?E@c
in _ for	aCJ7
in _ form	EMe;
in _ from	aK>M
in _ g	YIQ>
in _ gebracht	VSL/
in _ geheel	ZDL?
in _ giorni	@IXO
in _ grazie	aL<I
in _ hall	?IId
in _ huisdierplan	]GP:
in _ höhe	aW=A
in _ il	]MP@
in _ in	@JEa
in _ incasso	kF7;
in _ installment	EMAa
in _ insufficiente	AKe<
in _ j	JE^;
in _ jahr	UKa<
in _ keer	aE9W
in _ la	78mK
in _ le	?aO4
in _ nebenkosten	UEZ9
in _ nessun	Da@?
in _ no	a;:U
in _ non	/EkY
in _ now	=?WS
in _ nächsten	dT==
in _ o	EH3k
in _ of	4NQY
in _ or	JNb=
in _ orde	UL@V
in _ overzicht	J?c?
in _ paga	]AN9
in _ part	NM=^
in _ pay	?HaD
in _ payment	<MZV
in _ plaat	EBb>
in _ please	@dH=
in _ praxi	PFa@
in _ rate	SD]=
in _ raten	[M@N
in _ risparmia	CJh5
in _ school	aMJ@
in _ see	XQX:
in _ settlement	h:G5
in _ si	d@CI
in _ so	U<Z8
in _ summe	DL>d
in _ teilen	GLAa
in _ termijnen	f>J:
in _ thank	aLG@
in _ to	DICa
in _ uw	QEa6
in _ van	AAHa
in _ via	BJaD
in _ voordeel	8@QY
in _ was	>I]K
in _ wird	aO=O
in _ with	FGc5
in _ within	JGaA
in _ your	RE>^
in _ ¤	U:e4
in a	@B:j
in acconto	.Jo@
in addebito	e<2G
in addebito automatico	FJAa
in advance	9HHb
in agenzia	aJ9Z
in and	ZI=W
in anticipo	aAM8
in any	JKBa
in arrear	EH7h
in assemblea	Ea=X
in assenza	IKaB
in assenza di	IKaB
in attesa	.>v.
in attesa di	BHf9
in automatico	fFG?
in automatico dalla	eI?;
in autopay	RAb5
in autopay and	;ITT
in autotutela	EfL8
in banca il	dIG:
in bar	TEY7
in bar erhalten	bIF<
in base	>dE=
in base all'isee	>e8=
in bij	6Ht5
in bij de	HLc@
in bij uw	6Gn:
in bolletta	CFi4
in busta	]@CN
in busta paga	^AN3
in by	AHEc
in c	VEV,
in c c	VEV,
in cash	Q:e<
in cash at	aN@A
in caso	H>WQ
in caso di	>>ZQ
in contanti	[>c(
in contanti con	ANc?
in contanti g	YIQ>
in contanti grazie	bMA<
in conto	R9RO
in conto :	O<D[
in conto e	@MVR
in conto il	YFW8
in conto non	3Jq7
in conto risparmia	CJh5
in contract	[DQ7
in contract bestuurder	[DR4
in corso	aJCB
in court	eH?<
in credit	gK:B
in credit by	PW;U
in credit so	b=BJ
in data	^UJ>
in data #	_UK:
in de app	9EaM
in de incasso	kF7;
in de plaat	EBb>
in debit	.GlJ
in december	2==o
in den	UH7a
in den nebenkosten	UEZ9
in den nächsten	dT==
in der	J3L[
in der app	]DN9
in der praxi	PFa@
in dieci	@>^J
in diesem jahr	UKa<
in difetto	AG@a
in dit	E;NW
in dit overzicht	J?c?
in drei	RG>^
in drie	UB6Y
in drie keer	@MDa
in drie termijnen	^B=J
in each	NOaA
in ebill	T9b;
in einer	DL<f
in einer summe	DL>d
in en	GMa@
in ending	VLV?
in ending #	VLV?
in error	?s<1
in error please	Hf?9
in forma diretta	gH9F
in full	of:"
in full #	?c@A
in full :	AdD8
in full by	Ra?F
in full on	OX@P
in full or	JNb=
in full see	XQX:
in full settlement	h:G5
in full thank	aLG@
in full with	aI8F
in full ¤	[H?L
in garanzia	Cn)4
in giornata	G@c?
in goede	UL@V
in goede orde	UL@V
in het	P0aJ
in höhe	D>aI
in ihrem	>DaP
in ihrem e	GMb@
in ihrer	aD9X
in its	bI?@
in january	:GAj
in je	DKBa
in mancanza	F>Cc
in march	<TKa
in march please	@NbD
in meno	XI:_
in misura	??m3
in misura insufficiente	AKe<
in mora	HDBa
in natura	3l;5
in november	FDAa
in october	?C?e
in omaggio	<]]<
in one	GKAb
in ons	99aH
in ons voordeel	@ETQ
in op	a@BN
in op #	=FT]
in op uw	fK;A
in our	I=]H
in our favour	ABh9
in part	79q2
in parte	-=rB
in person	JJ@_
in più	a:a>
in place	P6b>
in place for	WGO=
in place of	?;]P
in questo	MNY=
in reception	IGh9
in rechnung	<@p0
in regola	W-d.
in reken	TRQ6
in reken gebracht	^Y<2
in ritardo	A=_J
in rosso	0;cF
in sachen	>><d
in scadenza	?L]N
in scadenza il	?L]N
in sede	>M^S
in segreteria	O>QR
in sospeso	a0])
in tabaccheria	[H1d
in termijnen	@HYX
in the account	cI?B
in the form	EMe;
in the hall	?IId
in the post	H_O<
in the school	aMJ@
in the ¤	LLd;
in three	=I7m
in tien	bBFC
in tien keer	UK>W
in tien termijnen	bDN5
in tre	6EVT
in tre rate	8H_I
in tutto	<HBh
in twee	PG4b
in twee keer	_ME@
in two	KJ:a
in undici	aICA
in undici rate	aICA
in unica	[GV>
in unica soluzione	[GV>
in unserem	EK4k
in uw	B8bA
in uw huisdierplan	]GP:
in via	A-fR
in vier	]G=S
in vijf	LIZ@
in vijf termijnen	LIZ@
in voller	aX@>
in voller höhe	aX@>
in with	UE@W
in your	U8NO
in your account	VF<V
in your app	SN]:
in your card	]OU?
in zijn	ZDL?
in zijn geheel	ZDL?
in zwei	^N=J
in ¤	B7aO
in ¤ #	B7aO
inactivo	+8v6
inail	aD?A
inbegrepen	GFBa
inc	;:=l
incassa	^FI>
incassant	cLL=
incassant id	cLL=
incassare	DCe3
incassare _ #	;He=
incassare _ consegna	EI]?
incassare alla	EI]?
incassare alla consegna	EI]?
incassare ¤	;He=
incassare ¤ #	;He=
incassata	r(27
incassata il	iIA7
incassata tramite	cK@A
incassato	z/K"
incassato _ corriere	aG:D
incassato con	h>:6
incassato dal	aG:D
incassato dal corriere	aG:D
incasseren	s1L/
incasseren _ #	hD9<
incasseren _ op	eGH9
incasseren _ weer	9E^I
incasseren deze	=Ef<
incasseren het	dD>B
incasseren wij	[B]1
incasseren ¤	hD9<
incasseren ¤ #	hD9<
incassi	f>9C
incassi del	gE>8
incasso	P6l:
incasso #	i>=<
incasso # #	VF]6
incasso :	JCo,
incasso : ja	nL::
incasso : nee	0GjK
incasso : ¤	:Ig>
incasso ?	BOe@
incasso ? dan	BOaJ
incasso _ #	a;M@
incasso _ :	5Fm4
incasso _ dan	BOaJ
incasso _ de	=Ko2
incasso _ gelukt	^J9Z
incasso _ in	DNbA
incasso _ ja	nL::
incasso _ nee	0GjK
incasso _ niet	0Kq?
incasso _ nog	NOa@
incasso _ u	9GfA
incasso _ vóór	[Kf2
incasso _ zero	2IoH
incasso _ ¤	:Ig>
incasso deze	;IPa
incasso en	ML_:
incasso gaat	DNd@
incasso gaat in	DNbA
incasso gestorneerd	AMc=
incasso is	THT6
incasso krijgt	>JYL
incasso krijgt u	>JYL
incasso loopt	NOa@
incasso loopt nog	NOa@
incasso mislukt	8?l;
incasso niet	S>MQ
incasso op	nJ?3
incasso op #	nJ?3
incasso stopgezet	;Mo/
incasso teruggeboekt	=HUX
incasso van	P=EX
incasso van #	/CLe
incasso vanaf	@Je9
incasso ¤	Y?U0
incasso ¤ #	iB=1
incasso ¤ zero	2IoH
incassobureau	49[Q
incassodatum	{>6'
incassodatum #	y>8*
incassodatum # #	n@76
incassodatum _ #	r@61
incassokosten	+,k=
incl	8@:p
includ	K6WR
includ #	CN?d
includ # #	GODa
includ _ #	GODa
includ _ your	ZIZ2
includ in	aE]0
includ in your	ZIZ2
incluida	r613
incluida en	r613
incluido	W9]<
incluido _ el	TGa-
incluido _ la	RIa1
incluido _ su	VIS?
incluido en	[>Y;
incluido en el	ZJX6
incluido en la	RIa1
incluido en su	VIS?
inclusief	6<ZS
incluye	@>SV
incombe	@?^J
income	=89l
income tax	GK9h
indemnité	?@Fc
indemnité _ pour	HICa
indemnité forfaitaire	BE>f
indemnité forfaitaire pour	HICa
indennizzo	9CcD
indennizzo automatico	9CdB
index	DC?c
indicada	X@Z8
indicada _ mota	VBV?
indicada j	VBV?
indicada j mota	VBV?
indicando	6HEb
indicare	GG?_
indicata	:BbK
indicati	G9n7
indicato	V^6J
indien	HB8g
indienen	;AGb
indietro	ELc?
indietro l'addebito	ELc?
indique	GI<a
indique _ número	IK>a
indiqué	?KIa
indirizzo	DBAa
ineen	6?dD
ines	DCBc
infantil	O::e
inferior	E[S:
inferiore	@Y^6
inferiore a	@Y^6
info	Oa2?
infolge	Fh89
información	AA6h
informamo	?LAg
informatie	FaT?
informatie _ betalen	BT^;
informatie over	<;m1
information	Vc@?
information :	>X^1
information ;	Qa;B
information _ no	DbCI
information _ this	GX?R
information au	cC<A
information only	]]9:
information only no	DbCI
informationen	B><e
informativa	_[0H
informativo	Xn7"
informativo no	?i;@
informazione	Qa?>
informazioni	58Lb
informe	;B]T
infortunio	j;?2
infracción	EJCc
infraction	;@@i
infraction :	BKLa
infringement	9TOR
infringement notice	>]QG
inférieur	JdB:
inférieur _ #	JdB:
inférieur à	JdB:
inférieur à #	JdB:
ingb	UG>U
ingb #	UG>U
ingb # #	UG>U
ingb _ #	UG>U
ingebrekestell	>?Ha
ingediend	bL>M
ingehouden	b.h"
ingehouden _ de	gB7;
ingehouden _ pensioen	_>P;
ingehouden _ salari	eF7>
ingehouden _ uw	tE;3
ingehouden op	~=1.
ingehouden op pensioen	_>P;
ingehouden op salari	eF7>
ingehouden op uw	tE;3
ingeleverd	=cBB
ingeschreven	:>ZX
ingeschreven _ de	ECBa
ingeschreven bij	ECBa
ingeschreven bij de	ECBa
ingetrokken	"~Y"
ingetrokken _ #	@Z_=
ingetrokken _ deze	CHe?
ingetrokken betaal	CHe?
ingetrokken betaal deze	CHe?
ingetrokken per	EIaA
ingetrokken per #	EIaA
ingevolge	dC<H
ingevolge de	dB=B
ingezetenen	@>Af
ingiuntivo	B>WP
inglé	F<Df
ingreep	FS=]
ingresada	JLg8
ingresado	AJg:
ingresar	5@nC
ingresar #	:9[O
ingresar # ¤	:9[O
ingresar : #	2F[O
ingresar _ #	2F[O
ingresar _ es	1Il8
ingresar _ la	>Mj3
ingresar _ ¤	:9[O
ingresar en	+Hu-
ingresar en es	1Il8
ingresar en la	>Mj3
ingresarla	6G^M
ingrese	<=l@
ingrese _ importe	>?l:
ingrese el	>?l:
ingrese el importe	>?l:
ingreso	::Sa
ingreso _ cuenta	=Jg7
ingreso _ del	FM>d
ingreso _ la	1KAq
ingreso _ transferencia	;Kj5
ingreso ante	FM>d
ingreso ante del	FM>d
ingreso de	YHO>
ingreso de #	YHO>
ingreso en	/J;v
ingreso en la	1KAq
ingreso o	;Kj5
ingreso o transferencia	;Kj5
ingresso	@J>c
inh	:<>g
inhoud	Z>W4
inhoud _ salari	]?N9
inhoud op	a?P9
inhoud op salari	]?N9
inhouden	GHaC
inicia	>J_Q
inicial	78]]
inicio	DGDd
inkasso	3;h;
inkl	3;:s
inkomen	=49n
inkomstenbelast	L@7f
inkomstenbelast #	=A>g
inleveren	41Qa
inmuebl	=E@d
innen	i8N*
innen _ aflever	X@T;
innen _ via	d>P6
innen bij	X@T;
innen bij aflever	X@T;
innerhalb	<@N^
innerhalb _ monat	LLAa
innerhalb eine	LLAa
innerhalb eine monat	LLAa
innert	=>Fa
innert #	?CLY
innert # tagen	?CLY
innert _ tagen	>AKZ
inning	]@S>
inoltre	BF=d
inps	J>YU
inquilino	R>MY
ins	7;Mg
inschrijfgeld	<Sc,
inschrijfgeld vervalt	@[X.
inscription	6Q6i
inscripto	DGIa
inscrit	C?]N
inside	CaG8
insieme	^6MN
insieme all'affitto	kD7:
insoluta	09u/
insolute	<EN[
insoluti	:HaL
insoluto	"Mv=
insoluto #	9Ge?
insoluto : #	EHaA
insoluto _ #	,>x/
insoluto _ ¤	8?XN
insoluto sdd	3?l7
inspection	=EWV
installment	D@5q
installment due	-NhF
installment due #	-NhF
installment of	CNDa
installment paid	]NU8
installment paid #	]NU8
installment ¤	EMGa
installment ¤ #	EMGa
instalment	FL@b
instalment #	KC.f
instalment # :	@MKa
instalment # may	ANMa
instalment # of	dF;A
instalment :	7NEm
instalment : #	6NFl
instalment _ #	/K;w
instalment _ :	=J@g
instalment _ be	aMGB
instalment _ may	ANMa
instalment _ of	dF;A
instalment _ out	gKD;
instalment _ ¤	JI:f
instalment is	GNBa
instalment of	GG<g
instalment of ¤	OI?_
instalment on	aO[?
instalment receiv	[Ja2
instalment will	aNJ@
instalment will be	aNJ@
instalment ¤	?KCg
instalment ¤ #	?KCg
instead	FaBI
institution	@>VV
instruct	;FEg
instruction	O<cB
instruction _ been	FIi=
instruction _ your	ANeG
instruction _ ¤	ZMY;
instruction for	VMa5
instruction for ¤	ZMY;
instruction has	FIi=
instruction has been	FIi=
instruction held	THW>
instruction to	ANeG
instruction to your	ANeG
insufficiente	14x-
insufficiente _ ¤	C@e<
insuffisant	3B{"
insuffisante	0Bo<
insuficiente	64i>
insur	>BAd
insurance	58[^
insurance #	9KaI
insurance :	N@f1
insurance : ¤	YM[/
insurance _ #	:M<j
insurance _ directly	aEAC
insurance _ finish	@JVR
insurance _ paid	>JL[
insurance _ ¤	VK[:
insurance company	eBH8
insurance company directly	aEAC
insurance has	8FTW
insurance has finish	@JVR
insurance has paid	?JQV
insurance on	BFcG
insurance paid	4JUX
insurance paid #	@N>d
insurance payment	:J9k
insurance premium	]E?L
insurance to	eL8R
insurer _ agre	eK;C
insurer _ declin	:Hl7
insurer _ settl	bJQ5
insurer _ the	ENaF
insurer has	S>TH
insurer has agre	eK;C
insurer is	?AYR
insurer pays	LI6a
int	Q9:j
int #	7CCn
intanto	@Df:
integralmente	Lh<G
interac	=IG^
interamente	w;/1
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
interessi	./Y]
interessi _ #	@MCe
interessi _ mora	@:WS
interessi di	>8UW
interessi di mora	@:WS
interest	&.^b
interest :	JJ=e
interest _ on	EL=d
interest free	LL9f
interest from	DL>a
interest of	aL>K
interest of #	LN@c
interest on	?A]K
interest rate	>K8k
interest rate on	EL>c
interest zero	)/z#
interior	@^S>
interne	/eBQ
internet	/3Sf
internet en	JM>a
internetbankieren	HKb?
interno	<=a[
intero	adG%
intero _ da	@@aG
intero dal	YA:Y
interruption	@DaL
intervention	7R]C
intervention _ #	85[Y
intervention _ votre	ZIU1
intervention de votre	ZIU1
intervention du	25m7
intervento	;T?c
interé	HH8h
intestatario	)4eO
intestatario :	AB6i
intestatario : eredi	EF>b
intestatario _ eredi	EF>b
intestato	<@[J
intestato a	>?aH
into	>Ck<
into _ #	MNc=
into _ account	CIc<
into account	MNc=
into account #	MNc=
into this	CIc<
into this account	CIc<
intrekken	:El6
intrekken van	:El6
intussen	FDAb
intussen betaald	NHaE
intégral	pCA?
intégral :	aO?M
intégralement	Cr=,
intérêt	7:?p
intérêt _ #	@D5k
intérêt de	>DPa
inutile	mG49
inv	"bGU
inv #	&VO[
inv # please	N<cG
inv _ please	N<cG
invece	<KS]
inviarci	7FaG
inviata	<VUM
inviato al	W?Y=
invita	CeJ6
invita _ casa	CeA5
invita la	CeA5
invita la casa	CeA5
invitiamo	DGBa
invoic	Y8c3
invoic _ this	VB_2
invoic _ your	aHC>
invoic for	gE;:
invoic to	MIa;
invoice #	9RRQ
invoice # #	0:cN
invoice # :	[JU9
invoice # in	Fb;C
invoice # which	G;e@
invoice :	aE;Y
invoice : #	IL@b
invoice : ¤	cNF:
invoice _ #	1HR]
invoice _ a	AW9a
invoice _ been	Wh98
invoice _ do	BdCH
invoice _ for	aCIM
invoice _ full	aX4@
invoice _ in	;eC@
invoice _ inv	D?a@
invoice _ invoice	B?f8
invoice _ issu	LV[@
invoice _ nil	e>:A
invoice _ not	J9j3
invoice _ remain	KH^@
invoice _ the	aYL8
invoice _ void	<k<>
invoice _ warranty	DAaD
invoice _ which	G;e@
invoice _ you	aHK=
invoice _ your	R:YK
invoice _ ¤	a[=N
invoice as	IGc=
invoice as the	NJa@
invoice date	2JJp
invoice date :	-KKw
invoice follow	F^[5
invoice for	HbBF
invoice for :	=BCa
invoice for warranty	DAaD
invoice for your	R:YK
invoice for ¤	K^:X
invoice has	WUL7
invoice has been	Yd;:
invoice has not	A:hA
invoice in	bT6A
invoice in full	bT6A
invoice inv	KbH9
invoice inv #	KbH9
invoice is for	c<GM
invoice is not	PC[8
invoice is void	<l0B
invoice no	<?Gf
invoice no #	<>If
invoice not	Cb@C
invoice of	<NXL
invoice of #	=P[F
invoice on	ZaB6
invoice on #	VaB8
invoice original	KH^?
invoice payable	E<f?
invoice payment	FJbC
invoice replac	B=h6
invoice sent	D@e>
invoice sent to	FEb@
invoice so	BJaB
invoice stand	NAg6
invoice statu	aZO(
invoice statu :	aZO(
invoice supersed	B:f=
invoice thank	ZIS>
invoice thank you	ZIS>
invoice total	:Y;U
invoice was	9Kk;
invorder	a>XH
invullen	:<q2
invullen _ en	DHaA
invullen en	CFd;
invullen in	B?_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	:9Ak
io	6APa
iron	BCDb
irpf	SS?S
irpf #	=B5m
irpf _ %	B>YW
irrtümlich	6{+*
irrtümlich _ bitte	Bi89
irrtümlich _ sie	Ka@C
irrtümlich an	Ka@C
irrtümlich an sie	Ka@C
irrtümlich erstellt	Fc@>
is #	N:4_
is # #	=KHa
is _ !	?J@c
is _ #	<@Cj
is _ :	]L:K
is _ ;	;aa9
is _ afgeschreven	;WP>
is _ an	Gk59
is _ as	DLIa
is _ be	?MFc
is _ before	DG?b
is _ betaal	?Fm6
is _ betaald	qC-G
is _ bij	q<27
is _ bill	+8qB
is _ but	OOc=
is _ by	E=k=
is _ credit	aV@3
is _ de	MU[7
is _ debit	AIh/
is _ december	7I>i
is _ demand	C>e:
is _ deze	6Ae?
is _ die	0ah-
is _ due	9=SV
is _ duplicate	FEb@
is _ easiest	GNe;
is _ eigen	5Fl8
is _ enough	9EcI
is _ er	aR98
is _ estimate	Jc?=
is _ factuur	Gh8@
is _ final	MKd@
is _ for	i85Q
is _ from	_I6T
is _ gecrediteerd	;ZQE
is _ gelukt	)CfO
is _ helemaal	:Bg?
is _ het	YYD?
is _ in	H;N[
is _ its	NfE4
is _ kwijtgescholden	UYK9
is _ laat	JEaB
is _ maak	CIl3
is _ meer	F^Q>
is _ met	aEIG
is _ mogelijk	=@k9
is _ niet	N8UQ
is _ no	99bT
is _ of	?Fc>
is _ once	ALh8
is _ ongeluk	=^JL
is _ op	f</Q
is _ opeisbaar	>@XS
is _ or	DK@a
is _ outstand	b@<J
is _ paid	fB<O
is _ pay	ALj7
is _ payable	DKaB
is _ payment	GMm3
is _ receipt	b;Q3
is _ reken	/nN/
is _ responsibility	@GK[
is _ separately	@G]I
is _ te	>_P@
is _ to	KS_<
is _ u	"sOE
is _ until	>G?e
is _ up	^CV5
is _ uw	NaR=
is _ verrekend	=JfI
is _ voldaan	a?BL
is _ voor	MBa4
is _ waarvoor	RG>X
is _ we	]@?O
is _ wij	CEdA
is _ your	f2CS
is _ ¤	S?QP
is a	J3[W
is a bill	1@q3
is a credit	F[_8
is a demand	C>e:
is a duplicate	FEb@
is actief	eK=:
is added	CH@e
is afgewezen	I<bA
is al	U>QI
is al verrekend	5NiJ
is an estimate	Jc?=
is at	=D5m
is being	bIE>
is belast	^J=I
is betaald	L8e?
is bij	^<HG
is bij het	^HG=
is bij ons	aII@
is bill	Q;XD
is bill for	h==8
is bill to	@Kd<
is binnen	c4S=
is book	CGHb
is cancell	FR>Z
is clear	iF5>
is clos	Za1I
is dan	JN?a
is dat	CG?a
is de	E5fQ
is done	@^HD
is door	C@_P
is door uw	9Hl9
is due	(hNI
is due #	EL>i
is due at	KNe<
is due by	@FYN
is due on	6V9h
is due within	MK:e
is een	<D^L
is enclos	LC@a
is fine	AG;e
is for	k,TF
is for you	DNi8
is for your	o36Q
is geannuleerd	7cCH
is gecrediteerd	?aDH
is geen factuur	Gi5A
is geen reken	0y*9
is gegrond	Cf<8
is gegrond de	Cf<8
is geheel	kH4D
is geheel kwijtgescholden	g4GK
is gelukt	lE5B
is gestopt	;EZS
is gestorneerd	>FdE
is geweigerd	,CjL
is given	FIa@
is held	?Hf>
is helemaal	gD:;
is helemaal bij	gD:;
is het	>7RY
is in	MH9i
is in credit	cT1B
is in debit	3Lo5
is ingehouden	aJC@
is ingehouden op	aJC@
is ingetrokken	6eCE
is ingetrokken betaal	CHe?
is just	gF;;
is komen	>_P@
is komen te	>_P@
is mislukt	RGb1
is need	UUO?
is niet	"@|<
is niet afgeschreven	;WP>
is niet gelukt	)CfO
is niet helemaal	:Bg?
is niet meer	F^Q>
is niet mogelijk	M@c>
is no	DR7^
is nog	78T]
is nog niet	78V[
is not	@LXN
is not an	Gk59
is noth	Z^.6
is noth outstand	b@?C
is noth to	Ob3;
is now	]6VC
is now a	?EWT
is now due	?@ZM
is now payable	DKaB
is now your	?Jd@
is nu	<>aM
is nu opeisbaar	BDb?
is off	*7[R
is off for	6DKa
is on	dT+E
is on #	GC@a
is on its	NfE4
is on the	CDJa
is ongegrond	A:US
is ontvangen	oI32
is ontvangen op	eNC7
is op	<-T[
is op #	F7]G
is open	<FbH
is owing	?b@A
is paid	[>TA
is paid up	jK97
is payable	3FbM
is payable by	GKd>
is paying	cL<K
is per	7g=H
is per ongeluk	=^JL
is receiv	DIAb
is reduc	KJh9
is reduc by	KJh9
is remov	Le9>
is requir	h9:V
is schedul for	[M>I
is settl	;;dI
is shown	9LcJ
is still	6CfF
is still due	ELb>
is taken	f@K8
is te laat	JEaB
is the	D@_I
is the easiest	GNe;
is to	?K>i
is to be	?MFc
is u	Ce;;
is unpaid	HMAa
is up	dA0O
is up to	fK6>
is uw	;]MI
is van	S^-R
is van #	>^CH
is vereffend	Z?V0
is verlopen	+:y/
is verlopen en	<IeD
is verrekend	]EW3
is verrekend met	eF<H
is vervallen	%Wi#
is vervallen u	:_R@
is verwerkt	?@UR
is void	4gPB
is voldaan	_DH<
is volledig	Qa6C
is volledig kwijtgescholden	=aBH
is voor	(PhC
is voor eigen	5Fh?
is voor u	@Ek5
is voor uw	@[Y6
is what	8E_R
is withdrawn	?g4B
is wrong	NM=b
is your	45t=
is your final	MKd@
is your responsibility	@GK[
is your to	CJm2
is ¤	Q3Aa
is ¤ #	Q3Aa
isapre	a77Y
iscritto	<@6l
isee	.QVW
isee sotto	:a?Q
isee valido	<;XV
isn't	/:=p
issu	=]-_
issu #	7AJq
issu # #	CGKb
issu _ #	O<Ba
issu _ error	HeD7
issu _ january	EJOa
issu against	ZUE@
issu for	Ia>J
issu in	HeD8
issu in error	HeD7
issue	>G?l
issue a	ILDa
issuer	ENd;
ist #	IB>b
ist _ abgeschlossen	c<=D
ist _ abgezogen	<EI^
ist _ am	<G8j
ist _ ausgeglichen	)>v)
ist _ beglichen	l@5;
ist _ bezahlt	OAZ/
ist _ bitte	:Nq0
ist _ danke	ZE?M
ist _ das	Bf8E
ist _ dem	aF;Q
ist _ den	WE<]
ist _ der	.8aT
ist _ die	EEaJ
ist _ eingegangen	O]9W
ist _ einspruch	?<XV
ist _ erste	8HdK
ist _ es	;Wc5
ist _ für	dH;:
ist _ ihr	S:FY
ist _ ihre	cX7@
ist _ lastschrift	HNa?
ist _ mahnung	HIi2
ist _ mehr	_=BW
ist _ nicht	.Rn/
ist _ offen	X8VD
ist _ rechnung	Rl+C
ist _ schreiben	CDaC
ist _ uns	VE[>
ist _ verfahren	6Bl5
ist _ weil	_HR<
ist _ wenn	;JSY
ist _ wir	XFS:
ist _ zahlung	^G=B
ist _ zu	ObG@
ist _ zum	KJ=c
ist _ überweisung	3>cV
ist abgelaufen	FKg9
ist abgelehnt	LGb>
ist alle	lF37
ist am	J:9f
ist am #	U=;]
ist an	/@bF
ist an die	CDb=
ist auf	aE9X
ist auf dem	aF@G
ist aufgehoben	Bk75
ist ausgeglichen	v?%3
ist bei	=7q<
ist bei uns	VE[>
ist bereit	E;WW
ist bereit beglichen	aFAI
ist bereit bezahlt	CBb:
ist bezahlt wir	aJ@D
ist binnen	JM@_
ist bis	A>Ah
ist bis zum	KJ=c
ist da	aBAI
ist da danke	dGD8
ist damit	^Z4A
ist damit abgeschlossen	c<=D
ist das	5?fF
ist das verfahren	6Bl5
ist der	17Fm
ist die	&QRb
ist die rechnung	6eBT
ist dies schreiben	CDaC
ist diese	fC@J
ist diese rechnung	hD5O
ist durch	YKR5
ist durch ihr	T;S=
ist durch ihre	cX8>
ist eingegangen	<FYU
ist eingestellt	?aG@
ist einzuzahlen	F=e<
ist erloschen	GIi7
ist erloschen bitte	JKh9
ist es	?A9i
ist fehlgeschlagen	4Fm@
ist fällig	=I=f
ist fällig am	=I=f
ist für	QF@[
ist gegenstandslo	6|',
ist gegenstandslo die	FbCE
ist hinfällig	:h:?
ist ihr	@COU
ist in	jC79
ist keine	VZ1G
ist keine rechnung	Dg=9
ist keine zahlung	^G=B
ist mit	5BgE
ist nicht	ZX=O
ist nicht ausgeglichen	)>v)
ist nicht mehr	a@ID
ist nicht möglich	EJc>
ist nicht zu	Vg88
ist noch	05mA
ist noch nicht	8:o=
ist noch zu	BAi7
ist nur für	dH;:
ist schon	^EK4
ist storniert	GO[@
ist trotz	E?[N
ist ungültig	B?d>
ist vollständig	hL9:
ist von	9Je?
ist weiterhin	E:f=
ist weiterhin offen	E:f=
ist zum	8]CS
istanza	B;j9
istanza _ autotutela	GD_@
istanza di	C<g=
istanza di autotutela	GD_@
istat	C98q
istituto	CCEa
istituto comprensivo	CCEa
it	ILCb
it #	aBc/
it # l	?<k4
it # t	9Jf=
it # w	ALd<
it # x	JK>a
it :	HMDa
it _ #	RF=X
it _ :	aMEE
it _ a	GI?e
it _ been	BDBa
it _ by	CH9l
it _ clear	aN=L
it _ declin	?EaD
it _ from	>Lg<
it _ i	aI?L
it _ in	OF?^
it _ it	aK=O
it _ l	?<k4
it _ not	_I<V
it _ on	cK@A
it _ paid	DNIa
it _ sent	Kc:A
it _ so	XN^>
it _ t	9Jf=
it _ the	N@MX
it _ to	bKMB
it _ us	=IWU
it _ w	ALd<
it _ x	JK>a
it _ ¤	DC7i
it again	dTN<
it again on	eMI<
it and	MI;]
it as	aEU=
it at	;LaW
it at the	;MdJ
it back	;CfG
it back from	>Lg<
it by	@GWW
it cost	aJID
it goes	DLGa
it is	^?:W
it is clear	aN>L
it is not	_I=U
it now	@Hg=
it off	?K=i
it on	bBNE
it on #	>MHe
it on the	_H@K
it out	?DNa
it over	bNBB
it so	;E8j
it this	F@^G
it to	OD@^
it up	8Y>e
it was declin	?EaD
it was sent	Kc:A
it with	:YQO
it within	NG6j
it within #	NG6j
it won't	AHBa
it'll	dJ?A
it's	G4:n
it's _ #	CIDa
it's ¤	CJDa
it's ¤ #	CJDa
item	?;[W
item :	=H<k
its _ ;	CMk/
its _ of	8Mk:
its _ the	FKf5
its part	@Lh7
its part ;	FNa?
its share	/J_L
its share the	JNf8
its way	LcBD
itself	L<[M
itself remain	BCg@
iuv	;c9N
iv	;<?i
iva #	:B4}
iva # %	@D9v
iva _ #	VA:e
iva _ %	>CNe
iva _ zero	35k<
iva art	FGFd
iva art #	FGFd
iva compresa	2CFo
iva esente	35k<
iva esente zero	35k<
iva zero	EG_@
iva zero %	EG_@
ivtm	W^O;
j	g-FH
j mot	RGY9
j mota	VBV?
j mott	XCV3
j pruett	dN>A
j'ai	7Y3a
ja	n8,I
jaar	=DHc
jaar :	:>m2
jaar _ de	W>WH
jaar aan	dFB=
jaar in	FIb=
jaar na	HI9g
jaarafreken	7Yd6
jaarnota	aC6Y
jahr	Q6VN
jahr #	:BaH
jahr :	;EPX
jahr : #	;EPX
jahr _ #	9DL^
jahr _ der	ZH_:
jahr _ nicht	IDaA
jahr hat	XG@Y
jahre	90P_
jahre aufbewahren	LH5i
jahren	IK7e
jahresabrechnung	P<Ca
jahresabrechnung _ sich	ZCW9
jahresabrechnung ergibt	ZCW9
jahresabrechnung ergibt sich	ZCW9
jahresbeitrag	R<SM
jahresbeitrag #	EI?c
jahresbeitrag _ #	PF;[
jahresbetrag	>B9l
jahresgebühr	9G9m
jahreshauptversammlung	AH>c
jahresrechnung	79k7
jamai	=[KM
jan	O;C^
jan #	V<UK
jan # #	S=)[
jan # :	8N<k
jan # and	HM@d
jan # to	COMa
jan :	8A8n
jan _ #	P='b
jan _ :	4L6q
jan _ and	HM@d
jan _ to	COMa
jan _ ¤	FNAa
jan mar	:HId
jan to	@MGd
januar	AI)u
januar #	L=9h
januar _ #	<GCc
januar _ wir	C_I?
januar an	GMaA
januari	PA@^
januari #	RB;Z
januari # :	bK>B
januari # op	BLBa
januari # ¤	cLF>
januari _ #	PC5]
januari _ :	aK=D
januari _ dan	JN@_
januari _ dank	8OgE
januari _ de	@M=e
januari _ niet	E?e<
januari _ op	?J>e
januari _ ¤	^H<I
januari de	?MIa
januari nog	F?f;
januari nog niet	F?f;
januari van	eK@>
januari ¤	RF:W
januari ¤ #	RF:W
january	RF;_
january #	WF:_
january # #	VB=S
january # :	9NDl
january # and	fIB=
january # balance	DOGc
january # march	3NOm
january # or	MNBa
january # so	JHFa
january # we	GLAc
january # your	?LHe
january # ¤	6JFo
january _ #	TA9V
january _ :	8LCn
january _ and	fIB=
january _ balance	DOGc
january _ for	ZJ@I
january _ is	[J<M
january _ march	2NMo
january _ or	MNBa
january _ please	FNEb
january _ so	JHFa
january _ the	AKFg
january _ this	EWX>
january _ we	GL@d
january _ you	^Jd2
january _ ¤	6JFp
january please	@GXR
january so this	EWX>
january thank	cJe.
january thank you	cJe.
janv	]H=G
janvier	[=8[
janvier #	UB+[
janvier # #	9MIh
janvier # :	=NHe
janvier _ :	9MBi
janvier _ le	_?V=
janvier et	cH8G
janvier et le	aK?G
janvier la	;Ei9
janvier pour	Q@]<
janvier pour le	R@_6
jardin	B@Cc
jaren	8A9k
je	V;4f
je #	WI>V
je # ¤	XK?T
je _ !	^L<J
je _ #	9GQ^
je _ afschrijven	9NLe
je _ bent	@K;e
je _ betaalt	_EI:
je _ contributie	DWX9
je _ door	WLY<
je _ gaat	DJbB
je _ in	EG?b
je _ is	d?K3
je _ le	FE>b
je _ les	BJ?e
je _ niet	FFg>
je _ van	cLBC
je _ voor	X=RA
je _ vous	?dD@
je _ worden	<@m0
je _ zelf	;HST
je _ ¤	XK?T
je abonnement	KF^@
je baas	ZFL<
je baas betaalt	ZFL<
je betaalt	@Lj7
je betal	ZBR?
je betal voor	^EN6
je creditcard	KEc7
je dat	@IcB
je de	DWX9
je de contributie	DWX9
je deze	;:Kc
je gewoon	WLV@
je gewoon door	WLY<
je hebt	9XaK
je kunt	DX?X
je licentie	RI[?
je machtig	cIE7
je ne	;V8^
je ne vous	AeE9
je rechnung	HKc<
je reken	Z>TC
je reken afschrijven	9NLe
je salari	^L=S
je vous	V?IS
je wel	YN:P
je werkgever	QJa9
jean	4<0t
jeanne	DABc
jede	aC2R
jede jahr	cI<C
jeden	FD>d
jeder	==9j
jederzeit	Y?o,
jederzeit im	aKX9
jene	BaK=
jene _ #	BaK=
jene vom	BaK=
jene vom #	BaK=
jens	8::m
jersey	:FCi
jeter	Ck49
jetez	>l17
jetzt	;9Hd
jetzt _ ihre	>Jc?
jetzt für	>I[O
jetzt für ihre	>Jc?
jeudi	EDGa
jeugdfond	r8E&
jeugdfond betaalt	XIW:
jeugdfond sport	q<20
jeweil	aC2M
jeweil #	XI@M
jeweil zum	BM@b
job	9T=a
jobcenter	f6i#
jobcenter _ die	RK>W
jobcenter zahlt	QK[8
jobcenter überweist	aLR7
jobcenter überweist den	aMEE
jobticket	_DN@
joe	X?XF
joignez	;>_M
joignez un	HCc>
join	SC@[
joindre	';aW
joindre un	1=p?
joint	F=Oa
jointe	BHBa
jona	97aX
joost	DEBa
jori	]==H
josiane	DBHb
josé	CDAb
jour	TC?^
jour #	aHE@
jour # ¤	bHE>
jour :	R>TH
jour : #	jF87
jour : zero	.ESe
jour _ #	fD7?
jour _ de	?J[K
jour _ vos	aIG<
jour _ vous	JJa@
jour _ zero	.ESe
jour _ ¤	TC=Y
jour _ à	[D5d
jour aprè	GK?b
jour de	SZ<O
jour de vos	aIG<
jour le	IIc>
jour même	JDe;
jour nous	MOp0
jour ouvré	aH;O
jour pour vous	JJd;
journal	ED>d
journey	ALIa
judgment	@FGb
judicial	ZG;V
judo	O=ZJ
juev	CHAb
juev _ #	EICa
jugendamt	Z;PH
jugendamt übernimmt	VIY?
juillet #	<LCg
juin	aGFE
juin #	KF9^
juin _ par	NWU:
juiste	<d@?
jul	1>Td
jul #	;EBi
jul sep	?BCb
juli	X+aA
juli #	4G?r
juli :	;H9i
juli _ #	DJ?a
julio	S@NP
julio _ #	RE=X
julio de	SF=W
julio de #	SF=W
july #	:G8x
july # #	AIHf
july # and	aHEB
july # ¤	KOAb
july _ #	AIHf
july _ and	aHEB
july _ ¤	KOAb
jun	g<7C
june #	FM/p
june # #	<ADk
june # :	<NEd
june : ¤	JN:e
june _ #	;CAk
june _ :	<NEd
june _ you	BLa@
june _ ¤	MM;b
june and	QK];
juni #	M61e
juni # :	DJ?b
juni :	@2_H
juni _ #	G<bH
juni _ :	DJ?b
juni _ die	7Fl9
juni _ is	>Dg9
juni _ op	J_M<
juni ist	UCR@
juni tot	GFa@
junio _ #	WA=V
junio de	=DDe
junio de #	=DDe
junio y	^XP0
junior	P;<]
junta	FKAd
junta #	CJCa
junta _ #	<HBf
junta _ le	Bf7B
junta _ no	H3iH
junta de	;DDg
junta directiva	;X]3
junta directiva le	Bf7B
junta directiva no	H3jD
junto	aJ=P
junto con	aJ=P
juridictionnelle	^:b3
juridictionnelle _ :	a@I?
juridictionnelle partielle	@Hf;
juridictionnelle totale	b@<C
juridictionnelle totale :	b@<C
jurídica	IAe9
jurídica gratuita	EDb>
jusqu'au	H<=g
jusqu'au #	K=5j
jusqu'au # #	LE>^
jusqu'au # février	@IBg
jusqu'au # janvier	HI8e
jusqu'au _ #	LE>^
jusqu'au _ février	@IBg
jusqu'au _ intégral	@H_D
jusqu'au _ janvier	HI8e
jusqu'au paiement	>FYK
jusqu'au paiement intégral	@H_D
jusqu'à	<@_G
jusqu'à #	@GRQ
jusqu'à # ¤	@GRQ
jusqu'à _ ¤	@GRQ
just	i@?H
just _ you	bHA?
just a	cK?C
just so	bHA?
just so you	bHA?
justice	BA>g
justificante	E0jC
justificante _ el	F@c=
justificante _ pago	^:V1
justificante de	^;S8
justificante de pago	^:V1
justificante sin	F>e<
justificatif	WEe2
justificatif _ paiement	[HY4
justificatif de	XFV=
justificatif de paiement	[HY4
justitie	E[R<
justitie _ de	K^@F
justitie heeft de	K^@F
juzgado de	AJ>e
jährlich	M96g
jänner	882v
jänner #	>?>j
jörg	><>h
k	4U6[
k #	G7@e
k _ #	8gC;
k:after	I=VY
k:after _ before	0HdP
k:after _ bill	9XZC
k:after _ can	GHBa
k:after _ cancel	K?^L
k:after _ contract	HJd<
k:after _ dated	BLAf
k:after _ deliver	IMb?
k:after _ goeson	dGS8
k:after _ if	<LbD
k:after _ insurance	@GaJ
k:after _ money	l<AA
k:after _ not	SA;c
k:after _ owed	>I@g
k:after _ pay	V5a5
k:after _ refund	^EQ2
k:after _ rent	MMa@
k:after _ send	>?r2
k:after _ starts	>IaJ
k:after _ subscri	OAa?
k:after _ tell	;_7P
k:after _ we	>9Ia
k:after _ year	?GQU
k:after amount	95fI
k:after before	iJ5J
k:after before money	iJ5J
k:after cancel	A9ZS
k:after dated	KB0m
k:after dated money	BNGa
k:after day	<;Cg
k:after debit	5?mB
k:after ends	B=<i
k:after instalment	;DDb
k:after insurance	;Nf<
k:after lateby	:GEd
k:after money	;:eF
k:after month	1GiH
k:after month pay	4Lm3
k:after not	<9]S
k:after owed	29[Z
k:after owed dated	BMHc
k:after paid	BIaG
k:after pay	e8]-
k:after pay money	vK*:
k:after pay you	eDE-
k:after premium	@1k?
k:after premium pay	I;g8
k:after price	9Du-
k:after price money	=Ik6
k:after received	:XH]
k:after received pay	]I6a
k:after received you	3bOO
k:after refund	UXX1
k:after refund money	PAW<
k:after send	>@gF
k:after visit	gAK5
k:after we	D,i@
k:after we if	<Ld@
k:after we you	=Ee=
k:after year	R;IY
k:after you	QQU>
k:after you before	0NkA
k:after you bill	I^?Q
k:after you debit	VNP>
k:after you deliver	IMc<
k:after you insurance	@Hm4
k:after you money	<FYQ
k:after you pay	_:P1
k:after you refund	_FI:
k:already _ already	;HbG
k:already _ amount	%:iK
k:already _ bill	a8FJ
k:already _ by	CJHa
k:already _ cancel	;DcG
k:already _ day	OJ8f
k:already _ debit	dII@
k:already _ deliver	_G8R
k:already _ from	[M>R
k:already _ instalment	RJi)
k:already _ insurance	eAC;
k:already _ money	-ai;
k:already _ must	AKe=
k:already _ not	[3Aa
k:already _ paid	Q@Z;
k:already _ pay	EMl0
k:already _ please	^<NH
k:already _ tell	:BVW
k:already _ valid	Ja@E
k:already _ we	;:Ka
k:already amount	/Xa@
k:already amount pay	;9k=
k:already apply	3=m:
k:already bill	j:9P
k:already by	HG=d
k:already cancel	S;a@
k:already contract	_L?H
k:already debit	Z@p"
k:already debit you	eI>C
k:already discount	YA^4
k:already dunning	@X[8
k:already ends	gBC=
k:already from	aDHA
k:already if	Y?VF
k:already insurance	Fc;=
k:already itself	^?O9
k:already itself not	E?h>
k:already lateby	;EdB
k:already money	+be1
k:already money amount	@ONV
k:already month	VCW?
k:already month debit	RJa1
k:already must	5GYT
k:already new	aGY2
k:already not	.r<Q
k:already not if	-SaP
k:already not money	J_I:
k:already not owed	]S<=
k:already not pay	EaKD
k:already not you	/c[6
k:already owed	2FnA
k:already paid	f:;T
k:already paid bill	a:V)
k:already paid can	DEh>
k:already paid money	6C]a
k:already paid not	a9CU
k:already paid please	aCHF
k:already paid tell	:EmH
k:already paid thanks	<JPZ
k:already paid you	aC>R
k:already pay	f-d"
k:already pay already	?Id;
k:already pay by	>MdH
k:already pay money	F<gC
k:already pay not	2JVX
k:already pay you	X@a/
k:already premium	5Aj=
k:already send	3=[Y
k:already tell you	LN@a
k:already we pay	SM7_
k:already year	@IXR
k:already you	q-G<
k:already you bill	=IL_
k:already you insurance	eAC;
k:already you money	5Fp4
k:already you not	l?76
k:already you pay	R?a2
k:already you we	R?aB
k:amount _ after	T@a+
k:amount _ already	pB,D
k:amount _ apply	>c9X
k:amount _ before	SCZ@
k:amount _ bill	KeY)
k:amount _ by	;CLb
k:amount _ can	:HeI
k:amount _ contract	FNc>
k:amount _ dated	dIP:
k:amount _ debit	[DY=
k:amount _ deliver	:IcG
k:amount _ from	lCK3
k:amount _ guarantee	C?c5
k:amount _ if	E@ZV
k:amount _ instalment	YF_1
k:amount _ lateby	6I^Q
k:amount _ month	G<^N
k:amount _ must	9IaP
k:amount _ new	VKV@
k:amount _ not	SWR9
k:amount _ owed	dD],
k:amount _ paid	dDJ<
k:amount _ period	fH<=
k:amount _ permit	RGY9
k:amount _ received	^6V-
k:amount _ refund	Yi;)
k:amount _ rent	NF^8
k:amount _ tell	g;?G
k:amount _ thanks	nI81
k:amount _ we	N1aC
k:amount _ week	JM@_
k:amount _ within	CH7j
k:amount _ year	:MP[
k:amount _ you	oGB;
k:amount after	SJ_0
k:amount after money	0G_N
k:amount after pay	nK2>
k:amount after you	Y?Q.
k:amount already	oGL'
k:amount apply	@CUZ
k:amount apply you	@KZT
k:amount before	*9aa
k:amount before money	8Fk?
k:amount before you	<=aS
k:amount bill	bY)S
k:amount bill if	cK?M
k:amount bill money	E>Bb
k:amount by	4UPT
k:amount cancel	;i8D
k:amount cancel bill	=d@J
k:amount closed	5BaG
k:amount dated	FLaD
k:amount day	cF;M
k:amount day you	fI?7
k:amount debit	{7>6
k:amount debit money	UF@S
k:amount debit not	i0?J
k:amount debit you	aLEG
k:amount deliver	;@r1
k:amount ends	cAIA
k:amount ends you	hLE9
k:amount form	ZJU7
k:amount goeson	^:P3
k:amount goeson owed	@?f?
k:amount guarantee	bK@@
k:amount if	XDT>
k:amount if already	hH5J
k:amount if debit	cOFC
k:amount if pay	6Dl;
k:amount itself	[JV7
k:amount itself you	bMCD
k:amount lateby	<CMa
k:amount leave	aLH=
k:amount leave you	aLH=
k:amount money	9YL]
k:amount money amount	:LgC
k:amount money debit	tI:4
k:amount money if	AN<g
k:amount money month	6LjE
k:amount money must	=KYV
k:amount money not	=Rd8
k:amount money paid	gCH7
k:amount money received	Y;^"
k:amount money rent	PMW?
k:amount money we	?GXS
k:amount month	0AgX
k:amount must	6EdK
k:amount must paid	9KcB
k:amount must pay	KJa?
k:amount new	?6QY
k:amount not	.XeF
k:amount not apply	?c@E
k:amount not can	=Lh;
k:amount not debit	6Bo;
k:amount not itself	9ETa
k:amount not owed	XVD=
k:amount not we	BI>e
k:amount not you	@>La
k:amount owed	e1_6
k:amount owed after	a@N0
k:amount owed before	=LaJ
k:amount owed by	HL5k
k:amount owed dated	^JY9
k:amount owed pay	aJZ7
k:amount owed you	iL;<
k:amount paid	m6G<
k:amount paid by	?NHd
k:amount paid money	9:WY
k:amount paid you	s=05
k:amount pay	a/MR
k:amount pay money	S>KW
k:amount pay not	dX?0
k:amount pay we	>MUT
k:amount pay you	3Ir9
k:amount period	BE:f
k:amount permit	mI65
k:amount please	H<cE
k:amount please amount	aLL:
k:amount please before	GLg5
k:amount please money	HIb;
k:amount please not	H@b@
k:amount please pay	6LkE
k:amount please you	NC=c
k:amount premium	@FaK
k:amount received	k7A=
k:amount refund	Mt0%
k:amount refund money	=p1/
k:amount refund you	[_88
k:amount rent	mH2D
k:amount send	M=QU
k:amount starts	-*v'
k:amount tell	VQ8R
k:amount thanks	r;22
k:amount unless	ZKU@
k:amount we money	==o6
k:amount we not	;BaM
k:amount we please	9CWQ
k:amount we received	cBDC
k:amount within	CK@c
k:amount within week	JM@_
k:amount year	^F2a
k:amount year we	gK:?
k:amount you	fS=B
k:amount you already	eF;@
k:amount you before	RN[?
k:amount you bill	IeP+
k:amount you contract	FNe;
k:amount you dated	fL<J
k:amount you deliver	>Lh:
k:amount you ends	aJAK
k:amount you from	fLC@
k:amount you guarantee	C?c5
k:amount you if	]GU6
k:amount you instalment	ZHS9
k:amount you money	WZ1Y
k:amount you month	>@Xa
k:amount you must	ELk3
k:amount you not	Ea7V
k:amount you owed	J:[M
k:amount you pay	Q:MT
k:amount you please	X]78
k:amount you refund	Yb@*
k:amount you rent	OG]:
k:amount you tell	a<KB
k:amount you we	aJ7W
k:apply	?FaL
k:apply _ amount	SLa;
k:apply _ bill	b??R
k:apply _ by	JKaA
k:apply _ debit	HLh8
k:apply _ if	HAg?
k:apply _ instalment	IG>c
k:apply _ month	FL:g
k:apply _ not	B_;W
k:apply _ owed	>9o4
k:apply _ pay	^=Z5
k:apply _ tell	E<_Q
k:apply after	@FJb
k:apply amount	TSS>
k:apply amount money	IaH7
k:apply amount owed	ABe<
k:apply amount pay	aLDG
k:apply by	;OTO
k:apply by dated	KZ=U
k:apply cancel	Ge@1
k:apply debit	?Eu,
k:apply ends	CDb>
k:apply from	g=CB
k:apply if	8^SA
k:apply money	E1eK
k:apply money amount	GNf6
k:apply month	FBc=
k:apply not	F3l>
k:apply notice	G>e<
k:apply pay	MWU/
k:apply premium	;Ra@
k:apply premium money	<A[K
k:apply refund	?@aK
k:apply refund you	DLbF
k:apply tell	Ma>T
k:apply you	B5aS
k:apply you money	NBd>
k:before _ before	5GTa
k:before _ bill	7Km6
k:before _ contract	MJ@a
k:before _ dated	6Im:
k:before _ debit	aON<
k:before _ ends	PZX=
k:before _ from	KJi:
k:before _ insurance	hG4?
k:before _ lateby	MN?_
k:before _ money	E-Sa
k:before _ month	cKO;
k:before _ not	Ja2Z
k:before _ owed	3cFM
k:before _ pay	Da[8
k:before _ premium	EhP8
k:before _ received	iG/K
k:before _ refund	BFi7
k:before _ tell	_;9Y
k:before _ we	OZW=
k:before _ within	6GZS
k:before _ you	EAgA
k:before already	S<b0
k:before amount	ga=3
k:before bill	GO_9
k:before bill money	/?t1
k:before bill we	aII@
k:before bill you	14s:
k:before cancel	HF=b
k:before closed	<Ld?
k:before cut	JJ?b
k:before dated	;>r4
k:before debit	R=o.
k:before dunning	VE;a
k:before ends	>QLW
k:before goeson	bH7N
k:before guarantee	B?Aa
k:before if	OB@a
k:before if you	^L8X
k:before instalment	B@QY
k:before instalment money	HHaC
k:before insurance	^G<L
k:before itself	>MSW
k:before itself debit	>MSW
k:before lateby	@^FE
k:before money	M3aE
k:before money before	@N<h
k:before money owed	<KbB
k:before money pay	KNa>
k:before month	:Fi@
k:before new	^=7[
k:before not	Id:O
k:before not cancel	IFb>
k:before not pay	U_6C
k:before not within	8G_M
k:before not you	E]7^
k:before owed	4;h@
k:before owed dated	@KTQ
k:before paid	K9[F
k:before pay	WDf(
k:before pay money	@Hh8
k:before pay not	aCCB
k:before pay you	@JXP
k:before period	[AV:
k:before received	U9<a
k:before received money	6CJ_
k:before renew	JOb=
k:before rent	8Aj<
k:before send	EZ>Y
k:before tell	R;TN
k:before thanks	6Lj<
k:before visit	8FaJ
k:before we	Oa7R
k:before we from	ZMV>
k:before we money	AHJa
k:before we not	GT5a
k:before we you	aD=J
k:before within	Y?U<
k:before you contract	MJ@a
k:before you dated	?No4
k:before you debit	aCD?
k:before you insurance	fH7?
k:before you money	]>IA
k:before you not	Kj1J
k:before you pay	IWX:
k:before you refund	FGb>
k:before you we	JNb@
k:bill _ after	>ZTE
k:bill _ amount	DMd<
k:bill _ before	8bIK
k:bill _ bill	:_V;
k:bill _ by	XYV7
k:bill _ can	WaM/
k:bill _ cancel	8@m=
k:bill _ closed	a:IR
k:bill _ dated	VW?J
k:bill _ day	EGj<
k:bill _ debit	T7e9
k:bill _ form	_Ba3
k:bill _ guarantee	8W[<
k:bill _ if	Q?p'
k:bill _ itself	9;iU
k:bill _ month	DDaN
k:bill _ new	NfE3
k:bill _ not	lX;/
k:bill _ owed	[+g:
k:bill _ paid	a3e6
k:bill _ pay	RCo*
k:bill _ permit	?I^L
k:bill _ please	cFAM
k:bill _ premium	@?N^
k:bill _ received	^SP)
k:bill _ rent	cL7F
k:bill _ send	<ci"
k:bill _ tell	aEQ8
k:bill _ thanks	VFQ;
k:bill _ valid	Df6O
k:bill _ we	VWL@
k:bill _ within	P?TN
k:bill _ year	??@g
k:bill _ you	P_U3
k:bill after	.9kF
k:bill after pay	>Ig9
k:bill already	^KL<
k:bill already amount	FFd@
k:bill already not	Va6>
k:bill already paid	m;9F
k:bill already received	;Eh<
k:bill already you	f;H5
k:bill amount	X]C0
k:bill amount already	YM=]
k:bill amount money	O^:Y
k:bill amount owed	17s3
k:bill amount pay	8<z-
k:bill amount you	_Z9;
k:bill apply	D9n<
k:bill apply refund	FLbF
k:bill before	=KaL
k:bill before amount	g@8O
k:bill before money	EMl2
k:bill before paid	2Hl@
k:bill born	@WY9
k:bill by	VPY:
k:bill by pay	bFL2
k:bill can	1jX#
k:bill can paid	@Jc>
k:bill can you	?XZ7
k:bill cancel	M|3%
k:bill cancel already	D@aE
k:bill cancel bill	Ii=A
k:bill cancel not	fQ'9
k:bill cancel please	>]L8
k:bill cancel premium	JCb?
k:bill cancel you	;bU3
k:bill closed	?L_A
k:bill closed pay	LJ_@
k:bill contract	CKcB
k:bill dated	2PFk
k:bill day	K5[Q
k:bill debit	y8?.
k:bill debit if	NL[>
k:bill debit not	i?B?
k:bill debit we	aL?F
k:bill debit you	UBa"
k:bill deliver	=FR]
k:bill discount	KM9g
k:bill ends not	@dW%
k:bill ends you	6dU7
k:bill from you	Hb?A
k:bill goeson not	GCb?
k:bill guarantee	.1Pd
k:bill if debit	ZHS:
k:bill if you	R?a4
k:bill instalment	;>Fa
k:bill insurance	eC=A
k:bill itself	N=cB
k:bill itself not	FDb@
k:bill lateby	EBdA
k:bill leave	KHa>
k:bill leave money	KHa>
k:bill money	D@Ej
k:bill money already	@=eG
k:bill money amount	fI@?
k:bill money can	aIBO
k:bill money day	MMi0
k:bill money debit	_M=O
k:bill money if	jLD7
k:bill money not	GE;g
k:bill money owed	ZE;S
k:bill money paid	]FW4
k:bill money pay	SE]8
k:bill month	VI.j
k:bill must	9DeE
k:bill must pay	?JXO
k:bill must you	HEo3
k:bill new	<Wh+
k:bill new amount	E?m1
k:bill new pay	@AfA
k:bill not apply	cGD4
k:bill not cancel	@;jD
k:bill not debit	E4o8
k:bill not if	5>o=
k:bill not itself	=CdF
k:bill not must	b6CW
k:bill not owed	f4EF
k:bill not paid	B4kD
k:bill not pay	PSQ<
k:bill not please	FJ_<
k:bill not received	5]V@
k:bill not valid	Df6O
k:bill not we	2k=M
k:bill not you	8aDZ
k:bill owed	B"nF
k:bill owed money	BC=e
k:bill paid	}2D&
k:bill paid can	a@R7
k:bill paid debit	_L@J
k:bill paid from	<Nf?
k:bill paid pay	bI>F
k:bill paid thanks	[FK;
k:bill paid you	SXI0
k:bill pay	m"f%
k:bill pay amount	ZGS@
k:bill pay by	UFf7
k:bill pay day	@KfB
k:bill pay money	4,~+
k:bill pay not	WVM6
k:bill pay owed	FJbC
k:bill pay received	VGQ<
k:bill pay we	h=A9
k:bill pay you	V7HX
k:bill period	6=?l
k:bill permit	>Me;
k:bill please	>fQ>
k:bill please amount	DDaE
k:bill please not	1iM<
k:bill please pay	EEt/
k:bill please we	Db@@
k:bill please you	RN@]
k:bill premium	SX:X
k:bill price money	GIk2
k:bill received	bPJ3
k:bill received you	@JYP
k:bill refund	&sR"
k:bill refund amount	6cK@
k:bill refund you	DBg7
k:bill rent	F:R_
k:bill send	BeM;
k:bill send we	QEa<
k:bill send you	R=QS
k:bill subscri	[??P
k:bill tell	Jb@K
k:bill tell you	<eA?
k:bill thanks	UIX<
k:bill thanks you	ZIS>
k:bill trial	>k;0
k:bill valid	:eF1
k:bill we	R[^*
k:bill we bill	I?aG
k:bill we can	GJaB
k:bill we paid	>KRZ
k:bill we received	UXN>
k:bill we send	;cP;
k:bill within	3=bL
k:bill within you	>@bG
k:bill year	_/RH
k:bill year insurance	fH<<
k:bill you	RNc3
k:bill you already	[[>?
k:bill you amount	#eYH
k:bill you bill	H[@V
k:bill you can	FgI4
k:bill you cancel	A3hT
k:bill you day	YLS8
k:bill you ends	SWR<
k:bill you from	dO<K
k:bill you guarantee	<<f@
k:bill you money	T8PT
k:bill you new	Sg;7
k:bill you not	i4P1
k:bill you owed	BAi=
k:bill you paid	V?R:
k:bill you pay	a8XD
k:bill you permit	?I^L
k:bill you please	Ca;W
k:bill you premium	BFAa
k:bill you tell	aLG?
k:bill you we	K7bF
k:born	-@It
k:born not	@Be;
k:by	HJKa
k:by _ before	=Je<
k:by _ bill	CVa?
k:by _ by	FK<i
k:by _ can	6YNT
k:by _ cut	HNCa
k:by _ dated	7ca7
k:by _ day	QA_9
k:by _ debit	^C_2
k:by _ deliver	IL=c
k:by _ dunning	MN?b
k:by _ if	RK?^
k:by _ instalment	WL;b
k:by _ insurance	@J8k
k:by _ itself	KMd=
k:by _ lateby	JKk6
k:by _ not	0oL>
k:by _ paid	5KU[
k:by _ pay	L@e?
k:by _ permit	]HW4
k:by _ please	<XEa
k:by _ premium	QEh6
k:by _ received	aK;M
k:by _ thanks	XK1S
k:by _ we	7DR[
k:by _ within	DMn3
k:by _ year	ALd>
k:by already	F==g
k:by already pay	PM>]
k:by amount	=E7j
k:by before	?IaG
k:by bill	7s;;
k:by bill not	Ie=<
k:by bill please	Lb<E
k:by can	aFT?
k:by can form	HLa@
k:by cancel	BC8h
k:by closed	JJ@b
k:by contract	EFbA
k:by dated	:WaA
k:by day	=DYR
k:by day tell	JG?b
k:by debit	NAbA
k:by debit day	TF],
k:by debit money	9E[[
k:by debit permit	NNb<
k:by debit thanks	rL:/
k:by discount	JN0q
k:by dunning	Yc?0
k:by ends	4D^M
k:by ends year	GNk5
k:by form	<IUV
k:by from	KM>d
k:by if	EM?g
k:by instalment	DEGa
k:by insurance money	]LW2
k:by itself pay	HOc=
k:by money	3HW[
k:by money not	;cFK
k:by money pay	N1m-
k:by month	NC?a
k:by month owed	dNF6
k:by must	AEk8
k:by not	aH&^
k:by notice	JXb9
k:by owed	eGS6
k:by owed dated	IMaA
k:by owed debit	^NO;
k:by owed instalment	XN>a
k:by owed money	kN:=
k:by owed please	<J^L
k:by owed we	-LaT
k:by paid	/>XR
k:by pay money	@NAc
k:by pay within	LMg9
k:by permit	bJU8
k:by please amount	@Oc@
k:by please pay	_JK;
k:by premium	IbO;
k:by price	F8g>
k:by refund	cTE:
k:by refund debit	WL^8
k:by send	GD;f
k:by tell	T9TN
k:by thanks	:JbB
k:by thanks you	DLi8
k:by unless	FK9f
k:by we	1OgH
k:by we discount	NM>b
k:by we money	@M=e
k:by we not	<af0
k:by we pay	DKbA
k:by we you	?BSX
k:by year	LB9h
k:by you	M@LY
k:by you amount	EKaC
k:by you can	:HaK
k:by you dated	>E_H
k:by you ends	_G_:
k:by you insurance	BL=e
k:by you month	YJU:
k:by you not	IX>Y
k:by you owed	6Ng@
k:by you pay	CN6l
k:by you permit	cHB:
k:by you we	GNbA
k:can	6C[d
k:can _ already	FG@c
k:can _ amount	@:l>
k:can _ can	Z?PI
k:can _ day	KK.r
k:can _ debit	E>j>
k:can _ dunning	3=q3
k:can _ from	4A_L
k:can _ if	G=^J
k:can _ instalment	<Jk;
k:can _ lateby	JLaE
k:can _ money	_F>S
k:can _ month	DH7l
k:can _ not	@Q<e
k:can _ pay	:Dj?
k:can _ premium	C4kA
k:can _ price	ICm2
k:can _ refund	LLi5
k:can _ send	JL_@
k:can _ we	>[LO
k:can _ within	KGf=
k:can _ you	2<lJ
k:can apply	A:Ae
k:can apply if	MK@^
k:can bill	:KTS
k:can bill you	C>US
k:can by	X?A[
k:can by before	LKg7
k:can cancel	95cK
k:can cancel by	KKaB
k:can cancel dunning	5@k:
k:can contract	NJ9g
k:can cut	IK:h
k:can debit	8E_J
k:can from	=ISU
k:can from you	@LNY
k:can goeson	JO=c
k:can instalment	;Fk9
k:can insurance	TF8a
k:can money must	OPa@
k:can money owed	ZKX@
k:can month	>GIa
k:can not	/3Eo
k:can not owed	AEh@
k:can not pay	IKi3
k:can not please	LNi5
k:can not you	4=ZU
k:can owed	6>n5
k:can paid	;FeE
k:can paid not	HLe<
k:can pay	+AaU
k:can pay amount	6Jr6
k:can pay debit	8Dh?
k:can pay you	BHe?
k:can please	XG^<
k:can premium	@FaD
k:can price	CHDa
k:can received	cJ>?
k:can refund	FCv&
k:can refund you	GFm1
k:can send	GFk8
k:can subscri	GLe<
k:can tell	GGCa
k:can visit	]GO=
k:can we	>LQU
k:can we by	MN?b
k:can we not	G;XX
k:can we you	F?ZL
k:can within day	ML<e
k:can within month	MM@a
k:can within you	GMe9
k:can year	=G^I
k:can you	8MZP
k:can you after	ML?a
k:can you before	JL@a
k:can you if	HAc?
k:can you instalment	<Ln1
k:can you not	DY@W
k:can you owed	E;]O
k:can you premium	J3m8
k:can you refund	LMd:
k:can you tell	E@US
k:can you we	Da5R
k:can you within	LHm5
k:cancel	6a_:
k:cancel _ already	^0YH
k:cancel _ amount	aa>5
k:cancel _ apply	@8cG
k:cancel _ bill	:hP6
k:cancel _ by	W9]C
k:cancel _ cancel	EK=_
k:cancel _ closed	Fc7R
k:cancel _ contract	H>UT
k:cancel _ dated	B=k:
k:cancel _ day	=SWH
k:cancel _ debit	FXn"
k:cancel _ discount	<8Oa
k:cancel _ if	;Wa<
k:cancel _ insurance	>bIE
k:cancel _ lateby	?OXJ
k:cancel _ money	=<~(
k:cancel _ month	5SWK
k:cancel _ must	/ap*
k:cancel _ new	?:iE
k:cancel _ not	7h1]
k:cancel _ notice	8BbJ
k:cancel _ owed	=Pc<
k:cancel _ paid	8N^F
k:cancel _ pay	3N{"
k:cancel _ period	D@h=
k:cancel _ please	MJc<
k:cancel _ premium	>Oj.
k:cancel _ price	LHh7
k:cancel _ send	AXX=
k:cancel _ subscri	?DVR
k:cancel _ tell	<6Q^
k:cancel _ visit	HEbC
k:cancel _ we	Uac)
k:cancel _ within	FIk5
k:cancel _ year	EWX?
k:cancel _ you	BAfH
k:cancel after	:,~%
k:cancel after debit	B@g<
k:cancel after premium	C<dA
k:cancel after you	HBl3
k:cancel already	0v5/
k:cancel amount	#_a"
k:cancel amount bill	Jd@@
k:cancel amount money	MCb@
k:cancel amount owed	BWP;
k:cancel apply	DB>e
k:cancel before	NpM'
k:cancel before bill	Gd?J
k:cancel before debit	ZId:
k:cancel before money	E;m7
k:cancel before owed	LEk6
k:cancel before you	KUa6
k:cancel bill	@^^"
k:cancel bill money	EIc5
k:cancel bill not	=bEK
k:cancel by	D9p;
k:cancel by day	LKn0
k:cancel by pay	F;l9
k:cancel by we	ICf:
k:cancel by you	A?H^
k:cancel can	S5NS
k:cancel closed	>o=,
k:cancel confirm	IEm1
k:cancel contract	D:TV
k:cancel dated	A[?Q
k:cancel day	83YT
k:cancel day if	CBe?
k:cancel debit	%Vg2
k:cancel debit contract	KEd=
k:cancel debit notice	>YY=
k:cancel dunning	V=a<
k:cancel ends	9AJ^
k:cancel from	7h?F
k:cancel if	=:aL
k:cancel if premium	ONe:
k:cancel if you	B?f@
k:cancel lateby	W4w,
k:cancel lateby premium	G;j<
k:cancel money	AC~"
k:cancel money owed	K:u,
k:cancel money pay	L>f@
k:cancel month	PG@a
k:cancel must	D;aI
k:cancel must pay	L=Ja
k:cancel new	IXT@
k:cancel not	LlA4
k:cancel not already	f7?U
k:cancel not amount	h6C9
k:cancel not bill	E=YU
k:cancel not cancel	LDf;
k:cancel not debit	Ce><
k:cancel not if	CcH5
k:cancel not owed	Di9E
k:cancel not paid	?aIM
k:cancel not pay	)V_;
k:cancel not tell	>7]R
k:cancel not you	=XR:
k:cancel notice	G9SS
k:cancel owed	=.}1
k:cancel pay	>=iA
k:cancel pay within	GKc=
k:cancel pay you	K8j>
k:cancel please	:^a)
k:cancel please not	@k@;
k:cancel please pay	BUa/
k:cancel premium	BHs,
k:cancel premium money	H>VM
k:cancel premium not	Lb>A
k:cancel premium owed	BEm4
k:cancel premium pay	JBi9
k:cancel received	]F?U
k:cancel received lateby	KJc8
k:cancel rent	@]OC
k:cancel starts	MIb;
k:cancel tell	X]L=
k:cancel visit	;G_K
k:cancel we	?85p
k:cancel we received	@EWP
k:cancel within	CaQ.
k:cancel within day	F]Q7
k:cancel within lateby	HaK?
k:cancel you	;ad;
k:cancel you amount	Kb?K
k:cancel you bill	HW]+
k:cancel you debit	DFo8
k:cancel you discount	<8Oa
k:cancel you insurance	>cEH
k:cancel you not	?XBT
k:cancel you pay	D3w1
k:cancel you subscri	?EYP
k:cancel you we	FYc3
k:closed	9QBe
k:closed _ already	EJ@b
k:closed _ by	IId=
k:closed _ money	EE3m
k:closed _ not	BSa>
k:closed _ paid	OOc=
k:closed _ premium	_@W<
k:closed _ we	HH=c
k:closed amount	C3]O
k:closed by	DX>[
k:closed day	>IEd
k:closed from	BF>f
k:closed from already	EJ@a
k:closed money	P@a;
k:closed new	]AW9
k:closed not	g[.7
k:closed pay by	LJ_@
k:closed tell	Eb<A
k:closed we	:@Cg
k:closed you	<V4h
k:confirm _ money	Sg8.
k:confirm money	<7_O
k:confirm pay	J8q0
k:confirm you	/fFF
k:confirm you money	9j93
k:contract	;LLc
k:contract _ before	La@N
k:contract _ bill	@FSV
k:contract _ by	GBcC
k:contract _ day	GK=d
k:contract _ ends	U=/X
k:contract _ money	5=]O
k:contract _ not	a?AS
k:contract _ owed	MFa@
k:contract _ pay	GJi8
k:contract _ please	OIc>
k:contract _ premium	D_Y2
k:contract _ send	LMb?
k:contract cancel not	LHaC
k:contract cancel owed	MFa@
k:contract cancel please	OIc>
k:contract cancel premium	HW]3
k:contract closed	IJf9
k:contract ends	6RBa
k:contract goeson	GMBa
k:contract if you	MLa?
k:contract instalment	f?A;
k:contract itself	@HH^
k:contract lateby	ONa?
k:contract money	P;[J
k:contract month	CK:h
k:contract not	=V[F
k:contract not bill	FN<_
k:contract owed	aJI>
k:contract pay	U>VB
k:contract premium	Hg:8
k:contract price	GH<e
k:contract renew	PE>[
k:contract tell	JHb>
k:contract year	FH=e
k:contract you	@XRN
k:cut	3FHo
k:cut _ amount	@GbD
k:cut _ cancel	D@WO
k:cut _ day	NN<c
k:cut _ ends	BJk8
k:cut _ if	Ba:X
k:cut _ money	FCe=
k:cut _ not	Ff5M
k:cut _ owed	>FTU
k:cut _ pay	A@h@
k:cut _ you	ABfC
k:cut after	FB>c
k:cut bill pay	MMa;
k:cut by	BIAa
k:cut from	?C9j
k:cut if	LJa@
k:cut if you	MLd<
k:cut money	DF@b
k:cut not	=PG]
k:cut not if	I_H>
k:cut not pay	F@RV
k:cut owed	;;K_
k:cut pay	7@q8
k:cut received	BAf8
k:cut we	D>I^
k:cut we pay	JHm2
k:cut you	>_YB
k:cut you amount	@HaL
k:cut you money	NEa@
k:cut you not	Ka8T
k:cut you owed	KK?_
k:cut you pay	DGcD
k:dated	IFIa
k:dated _ after	ONb?
k:dated _ amount	aN?C
k:dated _ bill	.B]X
k:dated _ debit	aKY<
k:dated _ money	Y?OI
k:dated _ month	CK+q
k:dated _ not	FW=^
k:dated _ owed	GMAa
k:dated _ pay	7OZU
k:dated _ premium	HLaB
k:dated _ we	KM@a
k:dated _ you	X>>a
k:dated amount	BL<j
k:dated bill	3?Qa
k:dated by	4DZW
k:dated can	=YCS
k:dated cut	=ITX
k:dated debit	~G5&
k:dated ends	bABD
k:dated ends debit	aM;F
k:dated form	9Eh;
k:dated lateby	<JHe
k:dated lateby pay	DMFa
k:dated leave	DLa?
k:dated money	5EbL
k:dated not	1JXT
k:dated notice	DL=j
k:dated owed	P5c@
k:dated pay	2BS^
k:dated please pay	MHc@
k:dated tell	GGAa
k:dated we	9GYV
k:dated you	[=8W
k:day	K@Kf
k:day _ already	]M7_
k:day _ amount	g?I>
k:day _ bill	eCIH
k:day _ contract	JGe=
k:day _ debit	6K]N
k:day _ deliver	HI:g
k:day _ discount	J=aI
k:day _ form	BMaB
k:day _ from	UM9b
k:day _ guarantee	DIk2
k:day _ insurance	fH<C
k:day _ premium	_XA>
k:day _ starts	KKc<
k:day _ tell	=GNY
k:day _ visit	[Lb6
k:day _ you	7V[J
k:day after	aE4^
k:day after bill	fI9F
k:day after received	JK@a
k:day after you	XO<Z
k:day already	:>I_
k:day amount money	=L]H
k:day bill	=dAF
k:day bill not	G]<T
k:day by	GK7l
k:day cancel	J>n5
k:day cancel contract	LLd9
k:day contract	IKm2
k:day dated	@GQR
k:day dated bill	@GQR
k:day debit	bELE
k:day deliver	IK?a
k:day from	EDAd
k:day if	7?bJ
k:day if you	BGe?
k:day lateby	HM7k
k:day money	N>5d
k:day month	SG^=
k:day must	HHj6
k:day must you	HHk6
k:day not	A6k@
k:day not pay	iD4R
k:day notice	IK<d
k:day paid	gKU2
k:day pay	2G=r
k:day pay you	<KbL
k:day period	U^D>
k:day we	DDf@
k:day year	ELEa
k:day you debit	<NL[
k:day you form	BMaB
k:day you from	MO?a
k:day you money	bN<U
k:day you not	FGaA
k:day you pay	TAW=
k:debit	bCVA
k:debit _ after	cGa(
k:debit _ already	MJa>
k:debit _ amount	8FaR
k:debit _ apply	-;r?
k:debit _ bill	ODc6
k:debit _ by	DQaE
k:debit _ can	VIu)
k:debit _ cancel	@SZF
k:debit _ contract	dH;G
k:debit _ day	YI>R
k:debit _ discount	?K[J
k:debit _ ends	O]K<
k:debit _ form	6IiE
k:debit _ from	?Dk:
k:debit _ instalment	dHD?
k:debit _ insurance	aDFG
k:debit _ itself	@Kc@
k:debit _ money	VHa7
k:debit _ month	gFL6
k:debit _ must	@HhC
k:debit _ owed	OOf(
k:debit _ paid	I@aG
k:debit _ pay	aAX2
k:debit _ period	CLc=
k:debit _ permit	_IY0
k:debit _ please	HFj8
k:debit _ rent	PFa9
k:debit _ send	8Is6
k:debit _ starts	HNaC
k:debit _ subscri	XK^:
k:debit _ tell	a<X&
k:debit _ thanks	aN:W
k:debit _ valid	R:VG
k:debit _ within	EIs-
k:debit _ year	jGG6
k:debit _ you	UGk+
k:debit after	LZM6
k:debit after you	;[R3
k:debit already	^@:X
k:debit already bill	iG7E
k:debit already send	:LhA
k:debit amount	EGq*
k:debit amount ends	@Mb?
k:debit amount money	ZKV8
k:debit amount owed	3Za=
k:debit amount pay	NHi+
k:debit amount you	aJDB
k:debit apply	>RVM
k:debit before	f;P<
k:debit before please	MNa>
k:debit bill paid	>McF
k:debit bill pay	bKF:
k:debit bill you	VKT7
k:debit by	NaT;
k:debit by you	YWJ>
k:debit can	>VOS
k:debit can we	GNe9
k:debit cancel please	IIj<
k:debit cancel you	D>LY
k:debit closed	Kb9C
k:debit contract	bCa3
k:debit cut	?IXR
k:debit dated	eC4E
k:debit day	eFX"
k:debit day after	hJB4
k:debit day pay	;Mi5
k:debit day you	^PO?
k:debit deliver	=LPY
k:debit discount	CHl1
k:debit discount you	=Ij7
k:debit ends	YOd*
k:debit ends money	7KiM
k:debit ends not	BBg7
k:debit ends please	GMb>
k:debit ends we	EHm-
k:debit ends you	;LhP
k:debit form	FJe>
k:debit from	;>r>
k:debit from you	]:Z2
k:debit goeson	RHb6
k:debit goeson not	HNj8
k:debit goeson please	]KQ;
k:debit goeson you	?IaI
k:debit guarantee	:dO0
k:debit guarantee not	;3o4
k:debit if	LEaB
k:debit if pay	9Lj6
k:debit if you	ALm:
k:debit instalment you	bMAL
k:debit insurance	DAaI
k:debit insurance money	2Lp8
k:debit insurance you	UOa@
k:debit itself	X?V=
k:debit itself money	-LU]
k:debit itself not	::]U
k:debit lateby	fAZ2
k:debit lateby day	aL<O
k:debit money	s;F;
k:debit money amount	;MT[
k:debit money apply	@Ih?
k:debit money debit	jNA9
k:debit money month	aMZ3
k:debit money not	7@XV
k:debit money please	@L_L
k:debit money you	XIX0
k:debit month	lA=E
k:debit month not	VHX1
k:debit month you	aMFB
k:debit must	@Hk7
k:debit new	aEb/
k:debit new bill	7GnB
k:debit not	E4lI
k:debit not apply	3>kF
k:debit not before	9G_H
k:debit not cancel	LDh6
k:debit not must	:Ip=
k:debit not pay	y;/I
k:debit not we	MJo)
k:debit not you	Y?KP
k:debit notice cancel	Ka@E
k:debit notice paid	W@W:
k:debit owed	2>bW
k:debit owed money	?Ke;
k:debit owed you	AMaD
k:debit paid	yB34
k:debit pay	J;h=
k:debit pay by	>IbD
k:debit pay can	3KbJ
k:debit pay discount	OOh7
k:debit pay itself	=LdF
k:debit pay money	jA9I
k:debit pay not	KEo6
k:debit pay owed	a@P;
k:debit pay you	?GUS
k:debit permit	V>CS
k:debit permit debit	IHc7
k:debit permit ends	OF]0
k:debit please	AC|%
k:debit please pay	:Gl<
k:debit please you	RIp)
k:debit premium	/BcR
k:debit received	;Iq/
k:debit refund	3Tq4
k:debit renew	jED4
k:debit rent	XEa"
k:debit send form	=Il8
k:debit send not	dI@;
k:debit send please	MOb>
k:debit send we	T@@a
k:debit starts	JLj3
k:debit subscri	N=j:
k:debit tell	k5FA
k:debit tell you	@KcG
k:debit thanks	iI7?
k:debit thanks you	iI7?
k:debit unless	MK[=
k:debit unless you	MK[=
k:debit we month	>KL[
k:debit we pay	aN<Y
k:debit we please	TI^4
k:debit within	QKf.
k:debit within day	DNb>
k:debit year	WQa4
k:debit year money	@]ID
k:debit you	bCW8
k:debit you already	OLU=
k:debit you bill	NCd3
k:debit you day	SN9W
k:debit you from	aM>U
k:debit you insurance	bC=J
k:debit you money	:>kF
k:debit you month	pI90
k:debit you must	KHf9
k:debit you not	aGKA
k:debit you owed	RM[8
k:debit you pay	.HhJ
k:debit you permit	^KR5
k:debit you please	ZMS7
k:debit you rent	PFa9
k:debit you send	=Jg@
k:debit you tell	a9O*
k:debit you valid	=@bK
k:deliver	=8Ol
k:deliver _ amount	?M]G
k:deliver _ by	FOAa
k:deliver _ money	;Ce>
k:deliver _ pay	5Ar3
k:deliver _ we	>^AO
k:deliver after	;?k>
k:deliver after pay	<Bo0
k:deliver bill	1ASd
k:deliver by	cI5G
k:deliver day	:KSV
k:deliver money	"?lN
k:deliver not	XB=]
k:deliver paid	RE/g
k:deliver pay	-?lE
k:deliver received	5AeH
k:deliver we	JG8b
k:deliver you pay	KG_>
k:discount	7M[S
k:discount _ amount	>ZQC
k:discount _ apply	IDd<
k:discount _ bill	>MdA
k:discount _ money	:SY?
k:discount _ month	<@w.
k:discount _ not	E<eG
k:discount _ owed	<b=R
k:discount _ pay	BKEb
k:discount _ within	NOc<
k:discount _ year	2Fy(
k:discount _ you	8:p3
k:discount already	7@aN
k:discount amount	7jA7
k:discount amount money	EXP7
k:discount apply	8kL/
k:discount bill	=?l3
k:discount by	SG:^
k:discount cancel	I8g@
k:discount debit	EBAa
k:discount free	GGf:
k:discount from	YL?a
k:discount if	GHaA
k:discount money	A(mA
k:discount money bill	?Jk6
k:discount money month	ALbF
k:discount money year	CMi6
k:discount not	E;_I
k:discount pay	%/jP
k:discount pay within	NOc<
k:discount pay year	;Gj6
k:discount you	QRa5
k:discount you amount	@aBD
k:dunning	H@Hb
k:dunning _ amount	O>UO
k:dunning _ can	JL=e
k:dunning _ not	FDBa
k:dunning _ pay	:<cD
k:dunning _ send	dM??
k:dunning _ we	dE6J
k:dunning _ year	?KaF
k:dunning _ you	SSW:
k:dunning amount	YXL7
k:dunning can	5CaI
k:dunning dated	eH8=
k:dunning dated send	dM??
k:dunning free	EDb>
k:dunning insurance you	]FR6
k:dunning money	@H8l
k:dunning not	U3NY
k:dunning premium	dFC;
k:dunning price	ENDa
k:dunning send	>bL8
k:dunning we	XH5^
k:dunning we you	_L9R
k:dunning you	RD2b
k:dunning you amount	UE=W
k:ends _ amount	Y[P4
k:ends _ before	ZK[?
k:ends _ contract	KM?a
k:ends _ debit	cBU3
k:ends _ ends	;Z^>
k:ends _ from	WHY:
k:ends _ insurance	S^=C
k:ends _ itself	nG9<
k:ends _ money	@DcB
k:ends _ must	KLi7
k:ends _ owed	=JDb
k:ends _ paid	9CVX
k:ends _ pay	FAi=
k:ends _ please	S[?N
k:ends _ received	dPI;
k:ends _ rent	aNZ<
k:ends _ subscri	>Gg=
k:ends _ tell	?LUS
k:ends _ we	PAg6
k:ends _ you	F8g@
k:ends amount	NI_<
k:ends bill	6*iV
k:ends by	CW>]
k:ends can	LJ<c
k:ends can you	MJ>a
k:ends cancel	B4fK
k:ends cancel not	C9i=
k:ends contract	UH8]
k:ends dated	CI?d
k:ends day	>H@h
k:ends debit	lP6D
k:ends debit itself	pK>.
k:ends debit not	=GM[
k:ends from	FJ?c
k:ends if	LH0f
k:ends instalment	W@FO
k:ends insurance	GD<a
k:ends lateby	<DTS
k:ends money	E;_I
k:ends money debit	cME=
k:ends money not	<Ef;
k:ends money pay	MOa>
k:ends month	G>XP
k:ends new	dH:@
k:ends not	:Dn=
k:ends not debit	CCa@
k:ends owed	?EWL
k:ends paid	:Lh;
k:ends pay	TBh0
k:ends pay money	JMa?
k:ends pay we	JMe;
k:ends period	?EWT
k:ends permit	@JYT
k:ends please	a3W=
k:ends please not	l44E
k:ends please pay	:Kn:
k:ends premium	>aCM
k:ends premium not	L[>U
k:ends renew	3HfD
k:ends rent	cND@
k:ends send	XH<U
k:ends subscri	Hf8@
k:ends subscri not	Hf8@
k:ends we	GDaK
k:ends we not	BFp-
k:ends year	FHaC
k:ends you amount	MFc;
k:ends you from	OJa=
k:ends you insurance	S^=C
k:ends you new	FX^9
k:ends you not	@^=_
k:ends you paid	@Dc@
k:ends you subscri	>Gg=
k:ends you we	ZAV;
k:first:after	?O8m
k:first:already	J7Fd
k:first:amount	EI8m
k:first:apply	7*Wc
k:first:before	?S?e
k:first:bill	CFJc
k:first:born	0=6{
k:first:by	BR,p
k:first:can	&=Nm
k:first:cancel	7^KF
k:first:closed	3I5r
k:first:confirm	&YPR
k:first:contract	1KBj
k:first:cut	'PKe
k:first:dated	>C0u
k:first:day	D69q
k:first:debit	D>Ii
k:first:deliver	@2@u
k:first:discount	5RRR
k:first:dunning	G94t
k:first:ends	)=Rk
k:first:form	?=>m
k:first:free	1QG[
k:first:from	:H9t
k:first:guarantee	2_TM
k:first:if	<?Lm
k:first:instalment	F:Ci
k:first:insurance	=C>p
k:first:itself	X7AX
k:first:lateby	7JCh
k:first:leave	@@VY
k:first:money	:H?v
k:first:month	678{
k:first:must	"6Hs
k:first:new	H;"}
k:first:not	0WIg
k:first:offer	)Y6[
k:first:owed	;7Ct
k:first:paid	]7+b
k:first:pay	J5Go
k:first:period	D<4p
k:first:permit	+KCp
k:first:please	9G=s
k:first:premium	I?>k
k:first:received	Z9;]
k:first:refund	"aSX
k:first:renew	@L<f
k:first:rent	F9/|
k:first:send	>EDh
k:first:starts	*IFp
k:first:subscri	IB;h
k:first:tell	3P?n
k:first:thanks	F8Gd
k:first:trial	.aJF
k:first:undefined	<G7w
k:first:unless	K84k
k:first:visit	/KCn
k:first:want	3AMg
k:first:we	DF;r
k:first:week	D;(q
k:first:within	FR<c
k:first:year	.7Mj
k:first:you	EGAp
k:form	A:V_
k:form _ bill	CLdA
k:form _ debit	AFh9
k:form _ form	EJb@
k:form _ from	8JaV
k:form _ month	LMa;
k:form _ not	ECh?
k:form _ tell	^C[4
k:form _ year	ZF[8
k:form apply	<H[V
k:form bill	a>DM
k:form by	CJ8k
k:form dated	8Jl4
k:form debit	>Hv*
k:form debit form	HKaC
k:form owed	PK>a
k:form pay	cCN=
k:form send	DGhA
k:form send we	KNc=
k:form send you	BKp2
k:form valid	H@PX
k:form we	>Gu+
k:form we not	NKk3
k:form within	BI=d
k:form you	H@g?
k:form you tell	^CU8
k:free	,VOX
k:free _ bill	NaD>
k:free _ day	KJ;e
k:free _ money	EBp/
k:free _ owed	Dab1
k:free _ year	MKa@
k:free by day	LJ<c
k:free money	Ea<B
k:free not	HdV0
k:free not bill	NaD>
k:free trial	NJb>
k:from _ already	BK5k
k:from _ amount	[JQ<
k:from _ bill	/@aT
k:from _ can	UK9c
k:from _ contract	YH>S
k:from _ day	bFBJ
k:from _ debit	7FAl
k:from _ ends	ELcI
k:from _ from	aKM9
k:from _ insurance	9=fI
k:from _ itself	GHa=
k:from _ lateby	>BPX
k:from _ money	k5X*
k:from _ new	6Er9
k:from _ notice	eLE;
k:from _ pay	TH^:
k:from _ period	.GkJ
k:from _ please	VDZ=
k:from _ premium	7Sj<
k:from _ refund	fC@=
k:from _ send	gI<E
k:from _ tell	VH9c
k:from _ we	aG[7
k:from _ year	2CeC
k:from _ you	S?g9
k:from already	9HKe
k:from amount	2JhR
k:from bill	R1VM
k:from bill year	:Fg;
k:from bill you	CHaC
k:from by	L;h9
k:from by we	GLa@
k:from by you	aMBA
k:from dated bill	NMBa
k:from deliver	KM?_
k:from dunning	dI?@
k:from instalment	XKi5
k:from insurance	_DQ:
k:from lateby	3DaU
k:from money	ZA1a
k:from money amount	SLZ<
k:from money pay	YLf7
k:from month	9>Xa
k:from new	.@oI
k:from new bill	5CaN
k:from new ends	8MhA
k:from new period	0Kp9
k:from not notice	fLH9
k:from not pay	8X]A
k:from owed	FL8g
k:from pay	9Pj:
k:from pay you	:Co5
k:from period	6Dn6
k:from period money	ANaE
k:from please	JIk.
k:from please pay	CKaA
k:from premium	Q=_@
k:from received not	LKi7
k:from refund	aDQ9
k:from refund you	eH:C
k:from rent	f>a2
k:from send	aE?C
k:from tell	GF<g
k:from we	N=TP
k:from we from	ENdH
k:from we please	JMbB
k:from we premium	8Hi<
k:from year new	GKd;
k:from you after	aNT:
k:from you before	^J<N
k:from you bill	<EXV
k:from you can	YL@[
k:from you contract	YH>S
k:from you debit	=J?i
k:from you from	gL;>
k:from you insurance	:=iC
k:from you itself	JI]:
k:from you lateby	>BPX
k:from you money	k?A9
k:from you new	0Hn>
k:from you not	aQ?Q
k:from you paid	TIZ9
k:from you please	NDb8
k:from you refund	fC@=
k:from you send	gI<E
k:from you tell	]J>Z
k:from you we	aHW6
k:goeson _ already	eL:H
k:goeson _ bill	CJ@d
k:goeson _ can	L^@R
k:goeson _ if	MKc=
k:goeson _ insurance	?E>c
k:goeson _ itself	:MiC
k:goeson _ money	ZXO:
k:goeson _ not	JY=Y
k:goeson _ owed	[_6G
k:goeson _ paid	aIN;
k:goeson _ pay	H8PY
k:goeson _ please	EHg9
k:goeson _ premium	8IWZ
k:goeson _ renew	aEC@
k:goeson _ year	AFbE
k:goeson bill	=hH:
k:goeson by	ME<]
k:goeson debit	eABB
k:goeson deliver	eC7A
k:goeson from	:I>g
k:goeson insurance	U=QI
k:goeson itself	[K8W
k:goeson lateby	aM:K
k:goeson money	Y[P3
k:goeson money owed	Ja<H
k:goeson month	bI<J
k:goeson new	dUI8
k:goeson not	P*jG
k:goeson not pay	A?dI
k:goeson not want	NOa@
k:goeson owed	19YW
k:goeson pay	GAe?
k:goeson pay you	CLe=
k:goeson please	VJV=
k:goeson received	=FcI
k:goeson we	H;RV
k:goeson we money	FDh4
k:goeson year	;G=g
k:goeson you	U<RL
k:goeson you insurance	?E>c
k:goeson you money	D^R6
k:goeson you paid	WIR>
k:goeson you pay	L;Ga
k:goeson you we	aIM:
k:guarantee _ bill	FVS;
k:guarantee _ can	LK^>
k:guarantee _ contract	CJd;
k:guarantee _ debit	QQP;
k:guarantee _ from	DHEa
k:guarantee _ if	I5^L
k:guarantee _ lateby	GDaE
k:guarantee _ money	DeL7
k:guarantee _ pay	W=X*
k:guarantee _ price	@g8<
k:guarantee _ send	@KRX
k:guarantee _ year	8HaR
k:guarantee _ you	_4UN
k:guarantee amount	U@NN
k:guarantee bill	LYR1
k:guarantee debit	>h:;
k:guarantee discount	Bb:P
k:guarantee free	@h:6
k:guarantee if	JGaC
k:guarantee insurance	@JZW
k:guarantee money	H7o)
k:guarantee month	?=<j
k:guarantee not	OaW"
k:guarantee not bill	3XV>
k:guarantee not can	LK^>
k:guarantee not debit	QQP;
k:guarantee not if	>;eD
k:guarantee not lateby	GDaE
k:guarantee not price	Fa@D
k:guarantee not you	f6V=
k:guarantee period	Y?S8
k:guarantee year	88.t
k:guarantee you pay	a?Q+
k:guarantee you send	@KRX
k:if _ after	DFdA
k:if _ already	+NoD
k:if _ apply	1Jk?
k:if _ before	=YQN
k:if _ bill	=E_M
k:if _ by	@HO[
k:if _ can	KJ6i
k:if _ dated	AJ:i
k:if _ day	hAKC
k:if _ debit	>D{(
k:if _ deliver	6LcP
k:if _ dunning	QJ=^
k:if _ ends	YDa5
k:if _ form	GO@a
k:if _ goeson	N<fA
k:if _ guarantee	bH=M
k:if _ instalment	3ClC
k:if _ lateby	AGdA
k:if _ leave	ZM;S
k:if _ month	TE2h
k:if _ must	@LRV
k:if _ new	WFe/
k:if _ not	DO+u
k:if _ owed	K@Cc
k:if _ paid	"=aa
k:if _ pay	+@]Y
k:if _ period	JMAa
k:if _ please	OH?a
k:if _ premium	J@[J
k:if _ received	Va?N
k:if _ refund	HAo'
k:if _ subscri	=I[P
k:if _ tell	D?Ae
k:if _ we	OBbC
k:if _ within	KM?a
k:if _ you	b?ME
k:if already day	pI,L
k:if already debit	=MdF
k:if already not	Ha6a
k:if already paid	">fT
k:if already pay	?Ji<
k:if amount	J:O]
k:if amount you	U@WE
k:if before	B?]L
k:if bill	&8~;
k:if bill already	0Ct4
k:if bill debit	;MeH
k:if by	8E<l
k:if by day	NO>b
k:if by ends	JNa?
k:if can	@?Ib
k:if cancel	5>dI
k:if cancel after	MKc=
k:if closed	IB:f
k:if confirm	C;d@
k:if confirm you	C;e=
k:if cut	C_S9
k:if cut you	FSY;
k:if debit	a>X<
k:if debit bill	;IVV
k:if debit day	:NfG
k:if debit money	iN<>
k:if debit pay	OOh7
k:if debit we	[N@Q
k:if debit you	aFGC
k:if deliver	?K9i
k:if discount	a=V0
k:if discount you	_@Q8
k:if dunning	aJ=J
k:if goeson	BLBa
k:if instalment	BH;c
k:if lateby	hFG:
k:if lateby day	^MU7
k:if money already	XJd7
k:if month	kB(S
k:if must we	NOb=
k:if not	<U*v
k:if not by	FJFa
k:if not paid	HK6h
k:if not pay	35=k
k:if not received	D_:T
k:if not we	FF>c
k:if owed you	dK@<
k:if paid	:FIa
k:if pay	"HmS
k:if pay already	9Ci@
k:if pay lateby	NOaB
k:if pay not	HG:g
k:if pay premium	CDaD
k:if pay we	INg5
k:if pay you	71gG
k:if premium	=DQX
k:if premium paid	EKd<
k:if received	7<@k
k:if refund	9;SY
k:if renew	T?7a
k:if renew if	cMEA
k:if renew you	GK_@
k:if send	=?z&
k:if send pay	IAl4
k:if tell	B;@f
k:if unless	VMa:
k:if we	@CAl
k:if we by	MN<e
k:if within	IGaB
k:if year	R=KS
k:if you already	%8Za
k:if you apply	>MbC
k:if you by	MN?c
k:if you can	LM:g
k:if you day	_KT>
k:if you debit	JDe7
k:if you ends	?KaF
k:if you instalment	BDdB
k:if you lateby	JN<d
k:if you new	_LM@
k:if you owed	M@VN
k:if you paid	:>ZP
k:if you pay	-LaM
k:if you please	LK<a
k:if you refund	HAo'
k:if you renew	^OT?
k:if you subscri	>MWR
k:instalment	I>WV
k:instalment _ after	oF79
k:instalment _ amount	e=N4
k:instalment _ before	HJc@
k:instalment _ by	PaJA
k:instalment _ can	ZLd3
k:instalment _ debit	iJD2
k:instalment _ ends	>FXZ
k:instalment _ from	EJg7
k:instalment _ if	UBc8
k:instalment _ instalment	PFa<
k:instalment _ itself	gL?=
k:instalment _ new	fK=<
k:instalment _ not	TG<a
k:instalment _ paid	/_TP
k:instalment _ pay	FBx"
k:instalment _ premium	;KaJ
k:instalment _ year	@JO[
k:instalment _ you	UDb7
k:instalment already	,BhG
k:instalment already ends	JEcA
k:instalment amount	a3X#
k:instalment apply	A<ZN
k:instalment before	:NJg
k:instalment bill	X><X
k:instalment by	cJ]7
k:instalment can	9IIh
k:instalment cancel	5Yo&
k:instalment cancel amount	I;j<
k:instalment contract	CJDa
k:instalment day	cH7E
k:instalment debit	jHS*
k:instalment debit itself	aNE@
k:instalment debit month	bMG<
k:instalment debit you	gM:E
k:instalment ends	e<Z1
k:instalment from	fJN6
k:instalment from you	_KW3
k:instalment goeson	BFbE
k:instalment if	?HYP
k:instalment if pay	@Lj6
k:instalment itself	cNAA
k:instalment leave	UNi3
k:instalment leave you	VOa<
k:instalment money	DAJg
k:instalment money amount	gLD;
k:instalment money by	HO@c
k:instalment money month	JM?a
k:instalment money owed	JM?a
k:instalment money paid	@MGb
k:instalment month	OM;_
k:instalment new	@OfC
k:instalment not from	@Ld>
k:instalment not paid	Ja:T
k:instalment not you	1DkJ
k:instalment notice	>a4I
k:instalment owed	/@Wa
k:instalment paid	UDb1
k:instalment paid instalment	SLc3
k:instalment paid money	GNc<
k:instalment paid you	MJa8
k:instalment pay	N=ZE
k:instalment pay you	INf8
k:instalment please pay	EId@
k:instalment premium	FF@_
k:instalment received	+AdP
k:instalment received money	5IXS
k:instalment received pay	SId-
k:instalment received you	@KQT
k:instalment tell	:C]O
k:instalment we	fH5K
k:instalment year	BGi;
k:instalment you	X>Z>
k:instalment you can	aNT<
k:instalment you new	fK=<
k:instalment you paid	7IeE
k:instalment you pay	ZJ<V
k:instalment you we	cL^0
k:insurance	MBGb
k:insurance _ already	TGY8
k:insurance _ amount	QCd,
k:insurance _ by	3Ks4
k:insurance _ debit	cFY%
k:insurance _ ends	>LCf
k:insurance _ from	Kb>@
k:insurance _ if	@B[Q
k:insurance _ insurance	]FT:
k:insurance _ money	6FgG
k:insurance _ must	N^;[
k:insurance _ not	e-SB
k:insurance _ owed	TDa;
k:insurance _ pay	QUZ7
k:insurance _ please	JOp1
k:insurance _ premium	Fl?:
k:insurance _ refund	?Em=
k:insurance _ renew	;K8i
k:insurance _ send	LD5h
k:insurance _ tell	<FeF
k:insurance _ we	fA0P
k:insurance _ year	ILbC
k:insurance _ you	]AZ8
k:insurance already	PG5_
k:insurance already we	SK8X
k:insurance amount	e8L=
k:insurance apply	F^@K
k:insurance apply premium	Ma?C
k:insurance before	D8_O
k:insurance bill	pLK"
k:insurance bill paid	eM8I
k:insurance bill you	;BfE
k:insurance by	m=EA
k:insurance by not	eHD8
k:insurance by pay	aKT8
k:insurance by you	^@W/
k:insurance cancel	Ba_1
k:insurance cancel from	Lb>>
k:insurance cancel if	NMc=
k:insurance cancel pay	LHn+
k:insurance cancel premium	GbH;
k:insurance dated	A]a9
k:insurance dunning	?JZO
k:insurance ends	<GN^
k:insurance from	;]IP
k:insurance if renew	>L8j
k:insurance itself	9EHe
k:insurance leave	TK?U
k:insurance money	8Bx4
k:insurance money debit	[JS8
k:insurance money pay	CGe=
k:insurance money please	JOp1
k:insurance money you	YJT9
k:insurance not	<LaP
k:insurance not owed	BDe;
k:insurance not pay	3?Z_
k:insurance owed money	KOe:
k:insurance paid amount	YLW0
k:insurance paid bill	qH.=
k:insurance paid by	:NdB
k:insurance paid debit	RM[8
k:insurance paid money	4LaF
k:insurance paid you	BMn*
k:insurance pay	X<^9
k:insurance pay bill	DCg%
k:insurance pay we	aD8M
k:insurance pay you	NH_4
k:insurance please pay	FLe:
k:insurance premium	Aa+Z
k:insurance premium pay	Qe91
k:insurance price	ZB<Q
k:insurance refund	B=I^
k:insurance refund you	UEY9
k:insurance renew	9D6m
k:insurance send	IFaC
k:insurance tell	JO@a
k:insurance we not	>Md=
k:insurance we paid	AOd<
k:insurance we pay	fJA>
k:insurance you	L?SW
k:insurance you debit	LKa8
k:insurance you insurance	aI>E
k:insurance you not	k=@A
k:insurance you refund	+HlG
k:itself	_?MN
k:itself _ amount	ILl2
k:itself _ before	IJ?a
k:itself _ by	;MZS
k:itself _ debit	gK;A
k:itself _ ends	WO?Z
k:itself _ from	XNO?
k:itself _ money	JIe;
k:itself _ paid	DLd5
k:itself _ permit	fM8C
k:itself _ send	]JU3
k:itself _ tell	bM?F
k:itself _ we	;DMa
k:itself _ year	HLaE
k:itself bill	@IaH
k:itself by	KO<b
k:itself can	DNaD
k:itself debit amount	:Mp2
k:itself debit money	JJf5
k:itself debit not	UHR4
k:itself debit we	>DI]
k:itself ends	cD9C
k:itself insurance	IM=c
k:itself must	GLe4
k:itself not	81kK
k:itself not pay	fC<@
k:itself not you	?IJ[
k:itself owed	cMP9
k:itself paid	dK=B
k:itself pay	SAo"
k:itself pay bill	>KeB
k:itself pay permit	fM8C
k:itself please	]FQ8
k:itself renew	aF7L
k:itself tell	iK6C
k:itself you debit	aM@I
k:last:after	EL+t
k:last:already	>@<u
k:last:amount	4T:n
k:last:apply	HGDa
k:last:before	4<@}
k:last:bill	1ODm
k:last:born	49<w
k:last:by	@G=r
k:last:can	6REc
k:last:cancel	6V-l
k:last:closed	2KAl
k:last:confirm	V1;c
k:last:contract	B7Ci
k:last:cut	G5-|
k:last:dated	=IDi
k:last:day	C<Do
k:last:debit	YD5c
k:last:deliver	N9?j
k:last:discount	F5:o
k:last:dunning	12Qk
k:last:ends	9MGd
k:last:form	>;Cl
k:last:free	*Q:f
k:last:from	MA/q
k:last:goeson	KI;e
k:last:guarantee	C?He
k:last:if	6KAn
k:last:instalment	6>Dq
k:last:insurance	G<+w
k:last:itself	W8;d
k:last:lateby	P9-o
k:last:leave	81>w
k:last:money	8I^[
k:last:month	ID=j
k:last:must	ODAa
k:last:new	-Q6u
k:last:not	4JAv
k:last:notice	;9Pa
k:last:offer	FU'Z
k:last:owed	:?V^
k:last:paid	V6<a
k:last:pay	CCIf
k:last:period	M93l
k:last:permit	D9Fd
k:last:please	BT9f
k:last:premium	"IJq
k:last:price	0ULZ
k:last:received	I1-|
k:last:refund	I?1s
k:last:renew	HG4g
k:last:rent	86Jr
k:last:send	@S9e
k:last:starts	"DTs
k:last:subscri	981{
k:last:tell	AC:s
k:last:thanks	T5NP
k:last:trial	)j"R
k:last:undefined	<G7w
k:last:unless	;BO]
k:last:visit	?:9t
k:last:want	02Kg
k:last:we	AP6l
k:last:week	%9;z
k:last:within	//Qk
k:last:year	<5Cr
k:last:you	IE:s
k:lateby	:ATd
k:lateby _ already	IIBa
k:lateby _ amount	WC]>
k:lateby _ before	E?Fa
k:lateby _ bill	[?IL
k:lateby _ can	LMAa
k:lateby _ closed	DJn3
k:lateby _ cut	KL=d
k:lateby _ day	HHd=
k:lateby _ ends	?K?f
k:lateby _ from	W@>]
k:lateby _ instalment	GMk4
k:lateby _ money	,@u>
k:lateby _ not	>Ih@
k:lateby _ paid	'EjH
k:lateby _ pay	=CEg
k:lateby _ price	GJ?a
k:lateby _ received	/HaK
k:lateby _ rent	LIk2
k:lateby _ tell	JG<e
k:lateby _ thanks	9Er0
k:lateby _ we	QkA8
k:lateby _ you	aS%d
k:lateby amount	B<_L
k:lateby bill	0'pM
k:lateby bill if	LHf;
k:lateby bill money	CIn6
k:lateby bill not	)/x7
k:lateby bill paid	)DdO
k:lateby bill thanks	:Kh>
k:lateby by	DL=h
k:lateby dated	AH;j
k:lateby dated pay	KLBb
k:lateby day before	MOc=
k:lateby day pay	AH7k
k:lateby day you	_IX6
k:lateby ends	>FcH
k:lateby money	BeBE
k:lateby money you	?aHJ
k:lateby month	DDj@
k:lateby month cancel	ONb>
k:lateby month owed	VMZ?
k:lateby month rent	LHg5
k:lateby not we	=aCI
k:lateby owed before	JC5k
k:lateby owed money	MJ<d
k:lateby owed send	OOh8
k:lateby paid	,E_M
k:lateby pay	(>Lj
k:lateby pay closed	DLj6
k:lateby pay money	'Ht6
k:lateby pay received	4JdE
k:lateby pay we	^L@J
k:lateby pay you	IN>b
k:lateby period	2;q8
k:lateby period pay	IFl2
k:lateby please	D?g>
k:lateby premium pay	IFdA
k:lateby received pay	=Ng:
k:lateby rent	;Am:
k:lateby tell	:2[I
k:lateby thanks	LN=c
k:lateby visit	Bf:>
k:lateby we	VY4S
k:lateby within	IIa?
k:lateby year	=DFc
k:lateby year money	KM=c
k:lateby you	Z;AU
k:lateby you bill	a@W6
k:leave	P>PT
k:leave _ bill	^HP?
k:leave _ by	cDa1
k:leave _ day	GLb>
k:leave _ form	6HiB
k:leave _ not	<>>h
k:leave _ pay	3Dy.
k:leave _ we	JK>c
k:leave _ you	LAaA
k:leave amount	:Ne>
k:leave can	]M;K
k:leave ends	@GCb
k:leave form	fFA>
k:leave from	cFW3
k:leave money	1BbP
k:leave money pay	DGm2
k:leave money you	;J[P
k:leave not	%AmJ
k:leave not form	6HiB
k:leave owed	h>=B
k:leave pay	>j2S
k:leave premium	?Ah8
k:leave we	8:jA
k:leave you by	_HV*
k:leave you debit	IOa>
k:money _ after	;J^L
k:money _ already	[G8O
k:money _ amount	k6X/
k:money _ before	?JAi
k:money _ bill	a>[-
k:money _ by	OJ8i
k:money _ closed	fM9C
k:money _ debit	^KR=
k:money _ deliver	7M[N
k:money _ discount	LJa@
k:money _ dunning	_c96
k:money _ ends	eQ,H
k:money _ from	gCV2
k:money _ guarantee	?LWU
k:money _ insurance	>@Af
k:money _ itself	]M;R
k:money _ leave	UL;Z
k:money _ money	GEfA
k:money _ month	jDD<
k:money _ must	;IdD
k:money _ new	gD_*
k:money _ not	MX>[
k:money _ paid	TR2g
k:money _ period	P3aC
k:money _ permit	aI<H
k:money _ please	Y>ZC
k:money _ received	8A*u
k:money _ refund	UKU;
k:money _ renew	aNL@
k:money _ send	CQj>
k:money _ tell	nC0>
k:money already	W;i+
k:money already amount	;9k=
k:money already bill	<KbG
k:money already month	TJa2
k:money already pay	5IkC
k:money already you	cMO9
k:money amount after	:Md@
k:money amount owed	ZX9Q
k:money amount pay	-GaV
k:money amount we	JJ8b
k:money amount you	ANd?
k:money apply	5>jB
k:money apply amount	HIaA
k:money before bill	TJS?
k:money before money	BN<g
k:money bill money	.bR1
k:money bill not	ZG@X
k:money by owed	aMEA
k:money by pay	INBa
k:money by we	EKaA
k:money cancel	P8VT
k:money cancel bill	YHO>
k:money closed money	LHd,
k:money dated	_J<J
k:money debit	cM+O
k:money debit ends	kJ?3
k:money debit money	9IZ[
k:money debit not	[I;K
k:money debit refund	KV[>
k:money deliver	/DU_
k:money deliver money	FN@a
k:money discount	@IUS
k:money dunning	FLDb
k:money ends	ZF4X
k:money ends you	jJ@:
k:money form	VL9]
k:money from	eDQ<
k:money from we	hI?:
k:money from you	ZH?Q
k:money goeson	AJ:g
k:money if	gH.T
k:money if not	LH?b
k:money if pay	=K4n
k:money if you	hJ9B
k:money instalment money	6M^X
k:money insurance	GB<g
k:money itself	@JBc
k:money itself debit	@JBd
k:money lateby	?J@j
k:money lateby money	HKCa
k:money leave	iFT2
k:money leave money	@Gf?
k:money leave you	mJ?9
k:money month	gPL6
k:money month lateby	DNEa
k:money month not	Qb2B
k:money month pay	4LjB
k:money month you	TMa8
k:money must	4HbO
k:money must pay	<LQ[
k:money new	P2XO
k:money new amount	8Ij<
k:money new debit	bNE@
k:money new money	=KXQ
k:money not	:q@J
k:money not amount	^?=Q
k:money not debit	:SaK
k:money not dunning	JeC8
k:money not from	<IcB
k:money not if	LaBC
k:money not owed	F]=Q
k:money not paid	>Z6a
k:money not pay	JYT<
k:money not received	IH>c
k:money not we	KL?c
k:money not you	@Y]:
k:money notice	BM@f
k:money owed amount	8J5q
k:money owed by	EK5o
k:money owed debit	Y_=A
k:money owed insurance	EMaC
k:money owed money	aGT8
k:money owed not	DIGa
k:money owed pay	ENIa
k:money paid amount	iIH6
k:money paid money	OEa>
k:money paid pay	aOH=
k:money paid thanks	AOBa
k:money pay amount	aJ[7
k:money pay by	<IQY
k:money pay day	JOBa
k:money pay debit	RL8_
k:money pay not	TbC@
k:money pay period	S3^8
k:money pay premium	LNaA
k:money pay received	;M@h
k:money period	>KJa
k:money permit	]H9M
k:money permit you	bMA@
k:money please	6YWK
k:money please by	IL=e
k:money please pay	?GPZ
k:money please send	HGk3
k:money please you	<]RE
k:money premium	>;iC
k:money premium apply	MNa@
k:money premium money	>?u+
k:money price	QJ9_
k:money price money	HJ=c
k:money received	M;YI
k:money received money	V:]-
k:money received thanks	6OfJ
k:money received you	;JaO
k:money refund	]6DP
k:money refund you	?K[R
k:money rent	;Bj>
k:money rent money	1Cn:
k:money send	a@LK
k:money send after	FNf:
k:money send owed	6J]I
k:money send we	bJ>A
k:money starts	:NDi
k:money subscri	<HAh
k:money tell	aM5N
k:money thanks	VFX@
k:money thanks you	<L?f
k:money visit	=B8m
k:money we	RdBD
k:money we by	KLBb
k:money we from	dG=@
k:money we lateby	IN?c
k:money we not	<FYU
k:money we pay	aJ9W
k:money we send	>XRQ
k:money we you	eHCE
k:money week	]DW=
k:money week by	fL<=
k:money within	?HPZ
k:money year	eFQ:
k:money year debit	iJ?;
k:money year you	_NR6
k:money you	dBQ?
k:money you amount	lDB/
k:money you bill	JJc;
k:money you by	HMAb
k:money you from	mN>4
k:money you if	^G?J
k:money you insurance	<M8j
k:money you lateby	<Oe?
k:money you money	"DZh
k:money you month	aLBC
k:money you must	=KaG
k:money you new	PHj5
k:money you not	;LYa
k:money you paid	uG/=
k:money you permit	gJD=
k:money you please	V?c;
k:money you refund	V>T4
k:money you tell	gC7D
k:month	SABc
k:month _ already	@HaN
k:month _ amount	^GL<
k:month _ before	eB:B
k:month _ by	ZM<V
k:month _ can	HJ;f
k:month _ cancel	LM;e
k:month _ contract	MO?a
k:month _ dated	ZN?N
k:month _ day	RM?]
k:month _ form	aLDE
k:month _ from	UHb9
k:month _ money	Y<OL
k:month _ new	aMJA
k:month _ owed	HDeB
k:month _ paid	BK<b
k:month _ pay	[>^:
k:month _ year	IMCa
k:month after	FG>g
k:month already	]E9V
k:month before	KE?b
k:month bill	6CO]
k:month by	>KNc
k:month by owed	DNb@
k:month closed	C6Ma
k:month ends	ID.m
k:month free	EJd?
k:month goeson	YH;P
k:month if not	OM=b
k:month instalment	WJ?W
k:month itself	eL]&
k:month lateby	a@X>
k:month money	U9TH
k:month money pay	VId8
k:month money you	WN>N
k:month new	dJ9E
k:month not	TL@Y
k:month not debit	=GRW
k:month not pay	iGCA
k:month not you	9bVB
k:month notice	<GN[
k:month owed we	VMZ?
k:month paid	XKR<
k:month pay	(DnO
k:month pay debit	ULW3
k:month pay money	=JDc
k:month please pay	BMaG
k:month premium	U>MM
k:month price	CEDa
k:month rent	RHd7
k:month send	];9S
k:month subscri	:K^P
k:month tell	RJ@[
k:month we	bT8B
k:month we before	dC>>
k:month within	HHc=
k:month you amount	LM^8
k:month you bill	ZIU@
k:month you form	]MK>
k:must _ before	AIm5
k:must _ bill	6XVO
k:must _ by	;ISa
k:must _ debit	dI<R
k:must _ ends	LPh8
k:must _ instalment	JLg9
k:must _ money	<AcH
k:must _ month	>Kg;
k:must _ not	]?AY
k:must _ paid	>LQ[
k:must _ please	?KbA
k:must _ premium	BAbD
k:must _ week	IMd<
k:must _ within	HH:f
k:must _ year	6A^K
k:must _ you	<JSZ
k:must amount	<LaM
k:must amount pay	ANg9
k:must before not	aDY9
k:must by	@H2s
k:must cancel	:FQ[
k:must money	Y7HT
k:must month	:b@X
k:must not	lS.6
k:must not pay	fKB7
k:must paid	4@nB
k:must paid before	FNa>
k:must paid by	@J'y
k:must pay	GAeD
k:must pay bill	<Gi7
k:must pay money	<@y)
k:must pay not	hA;K
k:must pay owed	ZM?X
k:must pay you	:SOV
k:must price	CFf;
k:must refund	C@ST
k:must tell we	^MX>
k:must tell within	NL@_
k:must unless	?KbA
k:must unless please	?Kc@
k:must we	8DJd
k:must within	>D^H
k:must within week	LMf9
k:must you	6=]V
k:new _ already	bH;N
k:new _ amount	TYN>
k:new _ before	]G@M
k:new _ can	@QAb
k:new _ debit	mCS*
k:new _ ends	fI;B
k:new _ if	MCg9
k:new _ instalment	SL?W
k:new _ leave	fMJ:
k:new _ money	Z9[C
k:new _ month	=G_G
k:new _ must	?IUX
k:new _ not	5i<M
k:new _ owed	Z5^=
k:new _ paid	=KN[
k:new _ pay	FS_;
k:new _ please	;aMO
k:new _ starts	eKH=
k:new _ tell	@CPY
k:new _ year	LHg9
k:new amount	M-o<
k:new amount money	:7r9
k:new amount owed	BNn0
k:new amount pay	@<m1
k:new bill	AeW1
k:new bill money	UNa:
k:new bill not	Fg;H
k:new bill paid	>KNZ
k:new bill please	E^K?
k:new bill we	ELaH
k:new bill you	0TYW
k:new dated	3;cE
k:new day	aQ;M
k:new debit	~A%&
k:new debit money	nME1
k:new ends	Q@QI
k:new from	IFb?
k:new goeson	CCDa
k:new if	RE:Z
k:new instalment	I@bK
k:new instalment money	UK7V
k:new instalment not	EKa@
k:new instalment pay	<IeA
k:new lateby	<L@h
k:new money	f2QA
k:new month	.BWa
k:new not pay	8a[;
k:new owed	WAc9
k:new owed starts	]MK@
k:new pay	E3L[
k:new pay money	:@Ra
k:new pay owed	AHAb
k:new period	-FiP
k:new permit	7H?i
k:new premium	YCY?
k:new premium from	<L^O
k:new price	cA4G
k:new price from	?FAd
k:new refund	eD>A
k:new renew	cN@@
k:new rent	UD]@
k:new tell	JDaA
k:new visit	0V6e
k:new visit you	;DBg
k:new we	7VJZ
k:new we you	AMbD
k:new year	AJDc
k:new year money	PM?^
k:new you	YL=U
k:new you pay	7LAc
k:not	<VYQ
k:not _ already	<JgB
k:not _ amount	lKD7
k:not _ before	G4eJ
k:not _ bill	;PaF
k:not _ by	#>fW
k:not _ can	D<aJ
k:not _ cancel	B;cO
k:not _ closed	DH@a
k:not _ contract	IL=b
k:not _ cut	>G3m
k:not _ dated	;@aF
k:not _ day	=?[Q
k:not _ debit	I/iE
k:not _ discount	6=p;
k:not _ dunning	>FTU
k:not _ form	I@QU
k:not _ from	3=hT
k:not _ goeson	QJa?
k:not _ guarantee	3jI8
k:not _ if	F;QZ
k:not _ instalment	SUa.
k:not _ insurance	V8f/
k:not _ itself	Z9JP
k:not _ lateby	<=gB
k:not _ leave	>KYW
k:not _ money	CHeB
k:not _ month	<:m>
k:not _ must	cT?4
k:not _ new	3fGN
k:not _ not	TN<W
k:not _ notice	Sc?C
k:not _ owed	dV9?
k:not _ paid	%.oR
k:not _ pay	L[S:
k:not _ period	BR_>
k:not _ permit	2AcX
k:not _ please	+GoA
k:not _ premium	*0~<
k:not _ price	>Za0
k:not _ received	;?W]
k:not _ refund	a8<c
k:not _ renew	C@?c
k:not _ rent	.<r<
k:not _ starts	MJb<
k:not _ subscri	F;gB
k:not _ tell	HV>^
k:not _ valid	@3bS
k:not _ visit	E]Q@
k:not _ within	:@m=
k:not _ year	<WaC
k:not _ you	4NiK
k:not already	X6IZ
k:not already day	@MVS
k:not already not	=VCZ
k:not already pay	L4iK
k:not amount	TWU9
k:not amount debit	iI9C
k:not amount owed	fP:'
k:not amount pay	ZWM<
k:not amount you	0AhL
k:not apply	Ug3G
k:not apply money	W=e5
k:not apply pay	^m"8
k:not apply you	@?[O
k:not before	=EZR
k:not before paid	7FfH
k:not before you	NW_,
k:not bill	9qQ'
k:not bill already	6:jB
k:not bill not	LH;]
k:not bill pay	7CaK
k:not bill we	GFc;
k:not bill year	4Fm6
k:not bill you	VZQ"
k:not by	2@Za
k:not by day	KLc=
k:not by paid	=JCa
k:not by pay	I]Q=
k:not by we	EG>d
k:not by you	HDj;
k:not can	(4dV
k:not can cancel	I8m6
k:not can debit	@JYP
k:not can you	8E]L
k:not cancel	>"sU
k:not cancel money	NIa@
k:not cancel owed	FFdA
k:not cancel premium	NJd;
k:not closed	jS70
k:not confirm	=@iC
k:not contract	8kO=
k:not contract cancel	LaCK
k:not contract not	M[>Z
k:not cut	S7SS
k:not cut pay	DAdD
k:not cut you	KGaD
k:not dated	-QZO
k:not day	:>_Q
k:not debit	"VzB
k:not debit amount	CIbC
k:not debit bill	8@UZ
k:not debit can	KKi4
k:not debit guarantee	Ik43
k:not debit itself	U>LT
k:not debit money	@?S[
k:not debit must	FLa?
k:not debit pay	77SX
k:not debit please	HGbC
k:not debit send	CDe<
k:not debit tell	<?iH
k:not debit we	@IYO
k:not deliver	ma-2
k:not discount	2:aN
k:not dunning	AY6R
k:not ends	3?>o
k:not ends you	>EGa
k:not form	88V[
k:not form bill	BEcE
k:not form valid	H@PX
k:not form we	NJi5
k:not free	MK?Z
k:not from	:8eK
k:not from new	BIg8
k:not from pay	<AaP
k:not from please	DKt/
k:not from you	8>aR
k:not goeson debit	aM>N
k:not goeson money	Fe<?
k:not goeson pay	>DQW
k:not goeson you	<VUL
k:not guarantee	,@eP
k:not guarantee you	CJd;
k:not if	"aXN
k:not if already	C^S9
k:not if bill	C:^N
k:not if can	L@eB
k:not if cancel	I9r)
k:not if debit	"4tS
k:not if discount	6=p;
k:not if must	JZV;
k:not if not	<YY4
k:not if pay	BaLC
k:not if refund	K??c
k:not if you	9i7P
k:not instalment	10w5
k:not instalment pay	6>u2
k:not insurance	"LeN
k:not insurance amount	GMf8
k:not insurance by	*DaJ
k:not insurance pay	CIf6
k:not itself	"3]h
k:not itself debit	%EcV
k:not itself you	6>aY
k:not lateby	>O_G
k:not lateby bill	MCb;
k:not lateby rent	B@f>
k:not leave	7CN_
k:not leave you	>Lc@
k:not money	)Tp7
k:not money from	;MW[
k:not money owed	=GaF
k:not money pay	B;WP
k:not money you	YAe/
k:not month	;AU[
k:not must	mQ76
k:not must not	UVG?
k:not must pay	jU8=
k:not must send	aKEE
k:not must tell	fMB9
k:not new	<:Ie
k:not notice	]6Eb
k:not owed	op(-
k:not owed bill	@D[O
k:not owed dated	CJn2
k:not owed from	XD9^
k:not owed please	EMc>
k:not owed you	SH=^
k:not paid	";~F
k:not paid cut	LL>a
k:not paid day	=FaE
k:not paid money	c?:V
k:not paid not	;AWV
k:not paid please	>GI[
k:not paid you	CDCf
k:not pay	gn5,
k:not pay amount	fOC>
k:not pay before	==cH
k:not pay by	19nE
k:not pay day	HIaA
k:not pay debit	}4/&
k:not pay from	2Fo@
k:not pay if	M<3e
k:not pay instalment	>DTT
k:not pay itself	dHA@
k:not pay lateby	CDh8
k:not pay money	7=O_
k:not pay month	H=e8
k:not pay must	]W.G
k:not pay new	Hj9:
k:not pay not	N?,k
k:not pay owed	Mi4G
k:not pay please	<HfC
k:not pay premium	GHc<
k:not pay received	.;o6
k:not pay rent	:JcE
k:not pay send	XL@Z
k:not pay tell	Na?G
k:not pay we	cG:R
k:not pay within	EFg;
k:not pay you	F?bI
k:not please	1NXN
k:not please pay	4>p>
k:not please send	KLh6
k:not please you	=d=S
k:not premium	1t0E
k:not premium owed	Eo:+
k:not premium you	<FdD
k:not price	LoJ-
k:not price before	Y>a7
k:not received	%GbU
k:not received money	8Dk7
k:not received month	KLh5
k:not received new	IaA@
k:not received not	GaG>
k:not received you	2@aL
k:not refund	?)_a
k:not refund cancel	F?i-
k:not refund you	IBg8
k:not renew by	=JUU
k:not renew you	@Lf?
k:not rent	8:fL
k:not send	S.XO
k:not send not	?=n,
k:not send owed	CJi8
k:not send pay	iG1S
k:not send we	YLR6
k:not send you	_=c+
k:not subscri	A=_T
k:not subscri you	KBaC
k:not tell	@%fV
k:not tell if	?9XV
k:not tell you	JJh8
k:not thanks	gC9J
k:not valid bill	Hg9@
k:not valid not	D]M<
k:not valid pay	^c<(
k:not valid you	;[7]
k:not visit money	HDg7
k:not want you	JMf;
k:not we amount	oB-<
k:not we bill	5ZRM
k:not we debit	AEe7
k:not we money	)Ev9
k:not we must	dN@&
k:not we not	8aJL
k:not we pay	+9gP
k:not we tell	L]?L
k:not we you	F9]N
k:not within	-=Ie
k:not within you	;NUU
k:not year	Oa<V
k:not year bill	@j@8
k:not year we	:Hk5
k:not you amount	M=b@
k:not you before	@=]K
k:not you cancel	LE@a
k:not you cut	?K=e
k:not you dated	FJ>d
k:not you day	HJg9
k:not you ends	Ec=L
k:not you form	BIaE
k:not you from	HG?^
k:not you if	DHaC
k:not you instalment	Q=e3
k:not you insurance	e6IJ
k:not you must	?Al>
k:not you new	?CTY
k:not you owed	97ZX
k:not you pay	LaL@
k:not you permit	;G^S
k:not you please	8<m>
k:not you premium	.8~/
k:not you tell	<[SP
k:not you visit	>]@O
k:not you we	Q[X)
k:not you within	@Ig5
k:not you year	I_:P
k:notice	=HIa
k:notice _ bill	@GVU
k:notice _ insurance	IGCa
k:notice _ money	eE7@
k:notice _ not	HX6_
k:notice _ pay	>a>J
k:notice _ year	JMc?
k:notice by	@d[7
k:notice can	HGAa
k:notice cancel not	MT?[
k:notice cancel you	N^F@
k:notice cut	HH@a
k:notice debit	b=N0
k:notice month	CF8i
k:notice not	@a/Z
k:notice owed	:L^G
k:notice paid	W@W:
k:notice tell	IK>f
k:notice we	LNa@
k:notice year	Ba<I
k:notice you insurance	IGCa
k:notice you pay	>aAF
k:offer	6]FR
k:offer _ not	Ae=A
k:offer not	HaC;
k:offer pay	:El4
k:offer price	@d<L
k:offer you	Ba;N
k:owed	M?[R
k:owed _ amount	E<VX
k:owed _ bill	O0[S
k:owed _ by	5IaK
k:owed _ can	IR7f
k:owed _ cancel	H?R[
k:owed _ cut	:@k8
k:owed _ dated	]F]9
k:owed _ dunning	PI:a
k:owed _ form	3Jp7
k:owed _ from	bJ=K
k:owed _ if	S^J<
k:owed _ instalment	<NYU
k:owed _ insurance	@=l7
k:owed _ lateby	>M[J
k:owed _ money	Y;VE
k:owed _ month	iH6G
k:owed _ not	K?L_
k:owed _ pay	_M3]
k:owed _ period	@MXR
k:owed _ premium	LC>d
k:owed _ received	9e6N
k:owed _ refund	^;P:
k:owed _ send	e[1B
k:owed _ tell	=KaH
k:owed _ thanks	?KHa
k:owed _ unless	?K]H
k:owed _ year	W=aB
k:owed after	Z@KJ
k:owed after refund	^?K:
k:owed amount	N7[E
k:owed amount after	RMV?
k:owed amount money	k1G<
k:owed amount pay	YI;a
k:owed before	3ULY
k:owed before money	=LaJ
k:owed bill	K>YL
k:owed bill not	b>H6
k:owed by	,E][
k:owed by day	HLa@
k:owed by money	8Laa
k:owed can	N7[J
k:owed can you	?EG^
k:owed cancel	3DdH
k:owed cancel by	MOa?
k:owed cancel owed	LIk1
k:owed cancel please	FEeC
k:owed cancel you	AO]7
k:owed closed	Ia?B
k:owed dated not	>K^H
k:owed day	EI7h
k:owed debit	SIf'
k:owed debit you	WMQ?
k:owed discount	;Jq2
k:owed discount money	>Kj9
k:owed discount you	ELf;
k:owed dunning	II>b
k:owed ends	[9JK
k:owed form	DMn7
k:owed free	FF8f
k:owed from	V:MP
k:owed from period	ANaE
k:owed from you	Z;VD
k:owed goeson	R5g7
k:owed guarantee	CNbB
k:owed if	I4bE
k:owed instalment	9>o9
k:owed instalment you	EIh1
k:owed insurance	cJX5
k:owed insurance money	FMq.
k:owed itself	oI:8
k:owed lateby	W>f9
k:owed money	U:NT
k:owed money must	@Lk6
k:owed money owed	5JAh
k:owed money pay	WL6b
k:owed money refund	QLV@
k:owed money send	cM6E
k:owed money you	@GK]
k:owed month	_I7Z
k:owed must	@K^G
k:owed not	pO*L
k:owed not cancel	H@g.
k:owed not must	MaB@
k:owed not pay	eV@2
k:owed not received	GJ>c
k:owed not send	bGBP
k:owed not year	JLc;
k:owed not you	aGN-
k:owed notice	HF4i
k:owed paid	JDb>
k:owed pay	R5e=
k:owed pay by	?Nd=
k:owed pay money	jL1^
k:owed pay premium	FH:f
k:owed pay we	?OdA
k:owed period	XY:N
k:owed please	VNZ:
k:owed please form	HMa?
k:owed please not	kG6;
k:owed please pay	@INY
k:owed please you	BYV:
k:owed premium	=:aM
k:owed premium money	.>eL
k:owed price	ADaC
k:owed received	@NEa
k:owed refund	EHd?
k:owed refund debit	INbA
k:owed rent	G@_A
k:owed send owed	EKm:
k:owed starts bill	[LL@
k:owed tell	:K_O
k:owed tell we	HKaA
k:owed thanks	>Hj3
k:owed unless	>MaE
k:owed visit	KC^<
k:owed we amount	7Nj>
k:owed we bill	C:aP
k:owed we money	7G4r
k:owed we not	<<_P
k:owed we pay	9OgG
k:owed we please	RJ7a
k:owed week	JMf:
k:owed week before	KOa?
k:owed within	KJ4i
k:owed year	5<Pa
k:owed you	Tb8G
k:owed you amount	a?8Y
k:owed you debit	AaT6
k:owed you from	aIEE
k:owed you insurance	<=fF
k:owed you money	6HTa
k:owed you not	8FSa
k:owed you send	PJ>X
k:owed you tell	>MYR
k:owed you we	aR;@
k:owed you year	X=Z?
k:paid	h9QG
k:paid _ already	jG>.
k:paid _ bill	2B_O
k:paid _ by	UI@W
k:paid _ can	]Gc0
k:paid _ closed	>Hr(
k:paid _ day	9cU9
k:paid _ deliver	iH89
k:paid _ dunning	;KaU
k:paid _ instalment	>KVY
k:paid _ must	VEa9
k:paid _ new	Z>R7
k:paid _ not	s:1C
k:paid _ owed	DCv%
k:paid _ paid	aJBG
k:paid _ pay	UA^2
k:paid _ please	^-SA
k:paid _ premium	EFf9
k:paid _ received	EL=d
k:paid _ refund	cLL@
k:paid _ subscri	ZLV=
k:paid _ tell	';Za
k:paid _ thanks	=LDc
k:paid _ visit	U<^5
k:paid _ we	5Ej?
k:paid _ year	[C>Z
k:paid _ you	fBb'
k:paid after	>DcD
k:paid already	Y>AS
k:paid amount	^HU4
k:paid amount money	bM-[
k:paid amount you	IMd5
k:paid bill	_.R<
k:paid bill please	Q-]4
k:paid bill you	XMN=
k:paid by	dC;O
k:paid by can	aL=C
k:paid by day	LJd=
k:paid by money	EOGa
k:paid by owed	]KQ?
k:paid can	U<b2
k:paid can you	EBl;
k:paid closed	V@Y1
k:paid cut	YBW>
k:paid dated	4FaQ
k:paid day	1CcW
k:paid day money	2Ia^
k:paid debit	sD,E
k:paid debit already	dN?H
k:paid debit please	cJ<E
k:paid debit you	RL_/
k:paid deliver	jL7C
k:paid dunning	8IhE
k:paid ends	5JfE
k:paid form	mM?.
k:paid from	h?R&
k:paid from you	>Ml1
k:paid goeson	dH@>
k:paid if	YKR9
k:paid if you	bM>C
k:paid instalment	EGn7
k:paid instalment owed	&Mr6
k:paid insurance	VA4P
k:paid itself	WKa6
k:paid lateby	EI@b
k:paid money	=?gJ
k:paid money closed	FLb3
k:paid money not	bJ9H
k:paid money paid	?OGa
k:paid money pay	NHc-
k:paid money you	TMa;
k:paid month	3JdH
k:paid new	1Es0
k:paid not	a5KL
k:paid not deliver	iH89
k:paid not must	eH>A
k:paid not owed	PC_3
k:paid not pay	eI>>
k:paid not tell	?ITS
k:paid not you	V>W=
k:paid owed	QJc*
k:paid pay	mBX"
k:paid permit	mN=3
k:paid please	w?<:
k:paid please not	aKAM
k:paid please owed	EKe=
k:paid please pay	cF?=
k:paid please tell	HLaC
k:paid premium	8L^a
k:paid price	FL@a
k:paid send	_G@L
k:paid subscri	[AR;
k:paid tell	p8<=
k:paid thanks	jE6F
k:paid thanks you	]J7S
k:paid unless	hFB6
k:paid unless you	hFB6
k:paid visit	_C[6
k:paid we	M?TQ
k:paid we by	IO?a
k:paid we you	Y>e,
k:paid within	F?j;
k:paid you	aBR@
k:paid you bill	3BWW
k:paid you insurance	TD5Y
k:paid you money	aIS<
k:paid you must	>Ke>
k:paid you not	cG<J
k:paid you owed	UKZ/
k:paid you subscri	ZLV=
k:paid you tell	C<PX
k:pay _ after	aCO@
k:pay _ already	R@YF
k:pay _ amount	aGL@
k:pay _ apply	[^?B
k:pay _ before	:<aY
k:pay _ bill	G@l;
k:pay _ can	"Ev>
k:pay _ cancel	B5ZN
k:pay _ closed	[@BV
k:pay _ contract	TIe6
k:pay _ cut	IL9g
k:pay _ day	BHcI
k:pay _ debit	GBeB
k:pay _ discount	7INY
k:pay _ dunning	5e6Z
k:pay _ ends	::o<
k:pay _ from	PJ_;
k:pay _ if	OFd>
k:pay _ instalment	:AcL
k:pay _ insurance	c@MD
k:pay _ itself	cGGG
k:pay _ lateby	=GO]
k:pay _ leave	SG5a
k:pay _ money	]@PH
k:pay _ month	WVV<
k:pay _ new	<Ye:
k:pay _ not	VHY?
k:pay _ offer	EGl1
k:pay _ pay	?BaO
k:pay _ period	_EK@
k:pay _ permit	TFZ=
k:pay _ please	>CaP
k:pay _ premium	F>aH
k:pay _ received	[@a6
k:pay _ refund	(?pD
k:pay _ rent	X@[<
k:pay _ send	BMh:
k:pay _ subscri	;CJb
k:pay _ tell	_.SJ
k:pay _ thanks	WBk%
k:pay _ valid	CXY;
k:pay _ visit	=AaJ
k:pay _ week	:KYM
k:pay _ you	b:X<
k:pay after	X@X=
k:pay after not	>Ff>
k:pay after you	PEX<
k:pay already	V_Z%
k:pay already before	1IfE
k:pay already money	FJf:
k:pay already not	?g:;
k:pay already paid	DLe>
k:pay already pay	<8o3
k:pay amount	a8SH
k:pay amount already	cD<K
k:pay amount before	<FXW
k:pay amount bill	gK=C
k:pay amount by	CH0q
k:pay amount debit	P@ZG
k:pay amount itself	aL@L
k:pay amount money	bI=N
k:pay amount not	@GWT
k:pay amount we	<]IV
k:pay amount year	_M?J
k:pay amount you	QDa:
k:pay apply	UGw"
k:pay before amount	3EgB
k:pay before money	fJ%[
k:pay before not	3DiB
k:pay before pay	JM=c
k:pay before we	JJ?a
k:pay before you	K>aD
k:pay bill	e5NE
k:pay bill before	8Eo2
k:pay bill debit	aLAG
k:pay bill if	TI=[
k:pay bill not	J:p"
k:pay bill pay	IKaA
k:pay bill we	cOL2
k:pay bill you	f7:U
k:pay by after	:JaH
k:pay by already	=M;i
k:pay by can	BJg<
k:pay by day	DIaD
k:pay by debit	<EOY
k:pay by discount	JN0p
k:pay by money	?KYK
k:pay by month	dNE7
k:pay by pay	EMAd
k:pay by please	]JP:
k:pay by refund	HMb>
k:pay by tell	9Ie>
k:pay can by	JO;d
k:pay can from	IL@a
k:pay can you	DEm5
k:pay cancel	9H[O
k:pay closed	?EZJ
k:pay contract	V9]@
k:pay cut	DN?b
k:pay dated by	<Kf<
k:pay day	'GaU
k:pay day if	HNd>
k:pay day you	>MST
k:pay debit	q>K3
k:pay debit can	5E[Q
k:pay debit cancel	?Gd=
k:pay debit from	;NdC
k:pay debit itself	kJ8?
k:pay debit money	e0O"
k:pay debit not	6=dQ
k:pay debit owed	@NSU
k:pay debit pay	BKi:
k:pay debit please	EHb6
k:pay debit send	mC3O
k:pay debit we	8FcJ
k:pay deliver	)Fv8
k:pay dunning	>H=f
k:pay ends	^"QH
k:pay ends you	OFZ@
k:pay form	OE?_
k:pay from	/@qH
k:pay from not	JLa>
k:pay from you	M@_>
k:pay goeson	Z>PD
k:pay goeson money	SHU=
k:pay goeson you	4JS_
k:pay guarantee	eC<>
k:pay if	N4^I
k:pay if cancel	>?YR
k:pay if debit	kK6I
k:pay if refund	=Dj4
k:pay if we	MP=c
k:pay instalment	S=NQ
k:pay instalment money	iF;L
k:pay instalment you	=DPZ
k:pay insurance	l@E7
k:pay insurance you	[K?P
k:pay itself	nGO"
k:pay itself debit	hKE3
k:pay itself pay	eN3Z
k:pay lateby	4HSc
k:pay lateby bill	9Il8
k:pay lateby month	DGg9
k:pay leave	a=P<
k:pay money	a?X<
k:pay money after	OJW<
k:pay money already	CLd9
k:pay money before	IIBc
k:pay money bill	eL7U
k:pay money by	MHaC
k:pay money cancel	YHO>
k:pay money leave	eOH8
k:pay money month	4LWa
k:pay money new	IOf9
k:pay money not	9F@i
k:pay money owed	^J/d
k:pay money paid	iN8@
k:pay money pay	bLGH
k:pay money received	3LW_
k:pay money thanks	3Mq0
k:pay money within	FNaB
k:pay money you	fGM7
k:pay month	h9E?
k:pay month we	Z>O;
k:pay month you	LM]>
k:pay must	UU6Y
k:pay must by	HNCa
k:pay must pay	KO>b
k:pay must we	EK<g
k:pay must within	?MWN
k:pay new	W]V/
k:pay new instalment	SO_<
k:pay not	S>g7
k:pay not apply	AaBC
k:pay not before	R=MQ
k:pay not bill	=FeH
k:pay not by	EI6l
k:pay not can	0F[P
k:pay not debit	+C~&
k:pay not from	bK<L
k:pay not itself	/LaN
k:pay not money	,CdF
k:pay not must	bE@L
k:pay not owed	9bL9
k:pay not received	9Iz%
k:pay not send	CIaG
k:pay not tell	C5bJ
k:pay not valid	CXY;
k:pay not we	0^^;
k:pay not you	aa>6
k:pay notice	AaAU
k:pay owed	DPaA
k:pay owed amount	DOBe
k:pay owed by	>Gj8
k:pay owed dated	CJ=e
k:pay owed debit	<Nh@
k:pay owed instalment	>Dk3
k:pay owed money	;L7s
k:pay owed month	^N>I
k:pay owed premium	FDi9
k:pay owed thanks	>Hj3
k:pay owed within	MK:e
k:pay paid	wEA"
k:pay period	[-i.
k:pay permit	nD<5
k:pay please	I:^K
k:pay please before	KN@a
k:pay please by	=JQW
k:pay please not	]?AR
k:pay premium money	=E_I
k:pay premium you	@DJ^
k:pay price	8Aj9
k:pay received	R;a?
k:pay received amount	sE24
k:pay received bill	KBf+
k:pay received by	cKB>
k:pay received from	ZIP9
k:pay received money	8G]T
k:pay received please	;JaK
k:pay received you	bEK6
k:pay refund money	5EN]
k:pay rent	CBcE
k:pay rent year	TLS>
k:pay send	9Qk>
k:pay send we	BDcA
k:pay starts	aL>T
k:pay subscri	@<n:
k:pay tell	G2bI
k:pay tell money	nL/D
k:pay tell you	[4XH
k:pay thanks	@A]K
k:pay unless	@MaE
k:pay unless you	@ObA
k:pay valid	a=>S
k:pay visit	:;k;
k:pay we	_@SE
k:pay we amount	^GR;
k:pay we bill	^KL<
k:pay we by	=K6n
k:pay we from	GJh:
k:pay we money	?HZK
k:pay we not	dBM;
k:pay we please	XFa:
k:pay we received	-Hq=
k:pay we send	GFd=
k:pay we within	AOcD
k:pay we you	g@L;
k:pay week	@IVN
k:pay within	FEk>
k:pay within apply	aL<I
k:pay within day	CHcF
k:pay within week	IL=_
k:pay year	_<[3
k:pay year debit	?J]J
k:pay year we	_J>L
k:pay year you	5@l8
k:pay you	Q?]N
k:pay you already	QFX9
k:pay you before	8Co7
k:pay you bill	?Bn?
k:pay you cancel	F?WN
k:pay you dated	]IS8
k:pay you debit	?=[P
k:pay you deliver	MKZ4
k:pay you ends	dK;L
k:pay you from	BIcA
k:pay you if	ULd5
k:pay you insurance	g?CI
k:pay you money	"GbY
k:pay you month	5KaN
k:pay you not	uS"[
k:pay you pay	5?aR
k:pay you period	bEN1
k:pay you please	8EYU
k:pay you received	f=F9
k:pay you refund	6AP[
k:pay you send	=?t3
k:pay you tell	c;CL
k:pay you visit	CHn1
k:pay you within	[FX5
k:period	G;Ig
k:period _ already	=EEh
k:period _ amount	WI_>
k:period _ debit	_KX3
k:period _ if	aV6Q
k:period _ insurance	9NhC
k:period _ money	@FAf
k:period _ not	JKa@
k:period _ owed	U<RK
k:period _ premium	IIaC
k:period _ received	4FaQ
k:period _ year	HJBa
k:period amount	F@PY
k:period bill	;D7o
k:period by	FJDe
k:period from	]F?J
k:period insurance	WK?S
k:period money	P7LU
k:period not	0Gp@
k:period not if	aV6P
k:period not received	6FbK
k:period owed	@MG^
k:period pay	6GfE
k:period please	9Ki>
k:period send	GIaC
k:period we	Da;P
k:period you	N>aI
k:period you insurance	9NhC
k:period you pay	OJd;
k:permit	M>@b
k:permit _ by	aKBB
k:permit _ money	:CbD
k:permit _ not	<Ve5
k:permit _ owed	DIa@
k:permit _ premium	BF@d
k:permit _ renew	GOa@
k:permit _ you	KGh6
k:permit debit	WG^3
k:permit debit not	IHc7
k:permit ends	F@aG
k:permit ends money	=Gh7
k:permit from	8EfG
k:permit from you	=Gh;
k:permit money	na)2
k:permit must	HH?b
k:permit not	>ASX
k:permit owed	GIAa
k:permit premium	>DWU
k:permit you	R>ZD
k:please	?J_S
k:please _ amount	-=eO
k:please _ before	VE6]
k:please _ bill	KPa<
k:please _ by	DI6v
k:please _ can	]MM=
k:please _ dated	DKe;
k:please _ day	7GaI
k:please _ ends	EJf<
k:please _ from	?Df@
k:please _ guarantee	DAaD
k:please _ lateby	@IIa
k:please _ money	a?X<
k:please _ month	VIV?
k:please _ new	KZW;
k:please _ not	^Y9F
k:please _ owed	XTV9
k:please _ pay	bHCI
k:please _ permit	HKe7
k:please _ premium	:KeC
k:please _ refund	?BUP
k:please _ send	aQM8
k:please _ tell	UT@R
k:please _ thanks	4Bs1
k:please _ we	<dY:
k:please _ within	?B4q
k:please _ you	>OSW
k:please amount	D3l;
k:please amount by	KK=e
k:please amount pay	NC^5
k:please amount we	JG^@
k:please before	@CWU
k:please bill	Xd4O
k:please bill guarantee	DAaD
k:please bill not	g=9B
k:please bill you	aF8_
k:please by	;FWX
k:please by pay	:GZM
k:please cancel	ICk3
k:please form	DJfA
k:please form send	HKj7
k:please goeson	KIe;
k:please itself	7IQY
k:please itself pay	CJg;
k:please lateby	=I=i
k:please leave	@IId
k:please money	B6~"
k:please money by	KM?e
k:please money pay	:Li<
k:please new	6Qm0
k:please not	lR3A
k:please not amount	8GaX
k:please not bill	6La6
k:please not owed	EIdG
k:please not pay	rO5)
k:please not send	iC6E
k:please not we	Hd:C
k:please not you	W_F2
k:please notice	KDaF
k:please owed	@H_E
k:please pay	8BiR
k:please pay amount	=DK_
k:please pay before	BK@d
k:please pay bill	HEdA
k:please pay by	EIBh
k:please pay form	aJC=
k:please pay lateby	HM>g
k:please pay money	aES?
k:please pay new	MDaF
k:please pay not	@_K6
k:please pay thanks	8In3
k:please pay we	8GeE
k:please pay within	IG1n
k:please pay you	?NLa
k:please permit	6IdI
k:please refund	EGh3
k:please send	1:lD
k:please send money	ILa@
k:please send we	JI>b
k:please send you	6ChB
k:please unless	FGa@
k:please visit	DHd?
k:please we	<]XF
k:please we bill	I^S;
k:please we you	?FaH
k:please within	GH3l
k:please year we	JMb>
k:please you	>R]J
k:please you amount	DIk6
k:please you before	aGCB
k:please you by	KK<f
k:please you can	aM@B
k:please you day	:Ke>
k:please you pay	LBDa
k:please you send	G]@I
k:please you we	KdW&
k:premium _ after	HJ;f
k:premium _ already	RXZ.
k:premium _ amount	?CQW
k:premium _ apply	aD=G
k:premium _ bill	K9ZK
k:premium _ can	>D6m
k:premium _ cancel	@_CR
k:premium _ contract	a^2D
k:premium _ day	YMT>
k:premium _ debit	lAJ9
k:premium _ ends	>I@f
k:premium _ from	M:^D
k:premium _ goeson	cF@A
k:premium _ if	KWZ=
k:premium _ instalment	PK8d
k:premium _ insurance	^A>L
k:premium _ leave	bOM?
k:premium _ money	MZT?
k:premium _ month	dGY+
k:premium _ new	7a]9
k:premium _ not	?@^Q
k:premium _ owed	KgAE
k:premium _ paid	iAJC
k:premium _ pay	D;|)
k:premium _ please	MYa)
k:premium _ premium	6JaU
k:premium _ received	?BUZ
k:premium _ refund	=Ig;
k:premium _ send	C_9S
k:premium _ we	f@W2
k:premium _ you	g?K?
k:premium after	Q:F[
k:premium already	P?aA
k:premium already money	:JaM
k:premium amount	5o<E
k:premium amount money	DaV,
k:premium before	M<XL
k:premium before period	WDV7
k:premium bill	a4j,
k:premium bill tell	_]<>
k:premium by owed	IJc8
k:premium can	GCf@
k:premium cancel	Gm@1
k:premium day	dDA;
k:premium debit	nAN*
k:premium ends	]Y9B
k:premium ends you	Y^==
k:premium from	g<[%
k:premium from you	cER/
k:premium if	VD]=
k:premium if pay	AJbE
k:premium if you	cN>Q
k:premium instalment	3C^W
k:premium insurance	C>Na
k:premium itself	@Gg8
k:premium lateby	DIDc
k:premium leave	[I;K
k:premium money	3TN_
k:premium money by	DKaC
k:premium money debit	kJ:=
k:premium money ends	2K3s
k:premium money if	YL?U
k:premium money leave	bOM?
k:premium money month	gN=>
k:premium money not	<:P^
k:premium money owed	?=Ei
k:premium money paid	bN@@
k:premium money pay	_J[3
k:premium money you	bM<I
k:premium new	_A8Z
k:premium not	%caD
k:premium not bill	L@d;
k:premium not debit	AEe<
k:premium not from	=BcE
k:premium not if	Ja?L
k:premium not money	:Cl7
k:premium not owed	Uq*5
k:premium not paid	;DFe
k:premium not pay	>6aY
k:premium not received	=Gi9
k:premium not we	MLh9
k:premium not you	-:bV
k:premium notice	=JI^
k:premium paid	g7Z#
k:premium pay already	Y]9>
k:premium pay by	EL<e
k:premium pay money	C:OX
k:premium pay we	^LS=
k:premium pay you	CD<f
k:premium period	M8UR
k:premium period not	%?v9
k:premium please	DMj:
k:premium price	<AQY
k:premium received	P@OT
k:premium refund	a=LL
k:premium rent	?Ci8
k:premium send	AaW8
k:premium subscri	bb24
k:premium tell	Qa=;
k:premium tell from	bJC>
k:premium we	aJ>N
k:premium we debit	@LI_
k:premium we from	EMb=
k:premium we send	C_I?
k:premium year	Wb8E
k:premium year money	S:OQ
k:premium year please	>bH<
k:premium you	y=L"
k:premium you from	EDa>
k:premium you money	Z=IM
k:premium you month	aLAB
k:premium you not	hF=3
k:premium you pay	?E_J
k:premium you we	jN6G
k:price _ apply	MKa@
k:price _ bill	Rl>2
k:price _ by	VI=X
k:price _ dunning	e=D;
k:price _ ends	I_>I
k:price _ from	fJE:
k:price _ insurance	aH?E
k:price _ money	(9Nc
k:price _ month	[K<O
k:price _ not	<Hj<
k:price _ pay	b_B3
k:price _ subscri	FJ;d
k:price _ tell	7^[:
k:price _ within	@EaM
k:price _ you	C<bK
k:price after	HLa@
k:price amount	/7Fk
k:price amount money	BG;g
k:price before	h0O7
k:price before you	:A_L
k:price bill	8aRM
k:price by	g8X8
k:price debit	]G]6
k:price debit money	AJaA
k:price discount	IJ<a
k:price from	<FO_
k:price from you	=FP^
k:price if	5HdM
k:price if you	6Kl?
k:price money	I0Af
k:price money month	]M>L
k:price money you	WK^>
k:price month	FGb?
k:price not	0a[<
k:price not bill	Bp-=
k:price not pay	>l49
k:price owed	2@Ch
k:price paid	CGl3
k:price pay	q8@5
k:price rent	L?a;
k:price year	TE_>
k:price you money	AECa
k:price you not	3JkC
k:price you pay	V:Z@
k:price you subscri	FJ;d
k:price you tell	9aW7
k:received	X@NO
k:received _ after	<Gl4
k:received _ already	:FEe
k:received _ amount	f?]"
k:received _ apply	a<@U
k:received _ before	DIc>
k:received _ bill	iV8<
k:received _ by	XH5a
k:received _ can	5Dt.
k:received _ cancel	<DYR
k:received _ closed	UET@
k:received _ dated	6Gp2
k:received _ day	?Y?]
k:received _ ends	DLc=
k:received _ insurance	6EFi
k:received _ lateby	<JgC
k:received _ money	s@+P
k:received _ month	8Ep2
k:received _ new	5MdE
k:received _ owed	_BW-
k:received _ paid	SEX/
k:received _ pay	D>bH
k:received _ please	,@y,
k:received _ premium	?aOF
k:received _ price	UGQ<
k:received _ send	/p>:
k:received _ thanks	VHX;
k:received _ you	:GcN
k:received after	A9UY
k:received amount	r1W"
k:received amount money	bKI>
k:received amount owed	=Le=
k:received amount please	?Jj7
k:received amount you	ZDO?
k:received bill money	eMF6
k:received by pay	6N;j
k:received by premium	JbT3
k:received by you	JOa@
k:received closed	_=U6
k:received dated	9Kf?
k:received day	Q=SL
k:received day money	NA7a
k:received debit	@LbB
k:received form	9Jh8
k:received from	R@NQ
k:received from lateby	CMb>
k:received from pay	MG[<
k:received goeson	[LO9
k:received instalment	6JcU
k:received lateby	<FgB
k:received money	UNU:
k:received money amount	fKW#
k:received money bill	^;U6
k:received money new	8Lk<
k:received money thanks	gH1L
k:received new	8r67
k:received new amount	?NaE
k:received new bill	Dl5A
k:received not owed	jE4<
k:received owed	D:_H
k:received pay	V8_:
k:received pay bill	oE0C
k:received pay money	VMU;
k:received pay you	DCbF
k:received please	+;_X
k:received please pay	KKa@
k:received refund	K^O;
k:received rent	<Ge>
k:received tell	^:9Q
k:received thanks amount	TEW:
k:received thanks money	SL;T
k:received thanks you	'JgT
k:received within	GJ<c
k:received year	GF?a
k:received you	_CZ6
k:received you after	>Jk5
k:received you amount	fAA5
k:received you bill	M>VR
k:received you money	mB5L
k:received you new	GKe;
k:received you not	TXS@
k:received you owed	GIaA
k:received you paid	SEX/
k:received you pay	X?_7
k:received you please	3Aq/
k:received you price	UGQ<
k:received you send	5e=Z
k:refund	9aa?
k:refund _ after	=DXR
k:refund _ already	4<fR
k:refund _ amount	aZ?;
k:refund _ apply	I=j:
k:refund _ by	B?j:
k:refund _ can	=bNA
k:refund _ cancel	Zc;F
k:refund _ from	8:_X
k:refund _ insurance	7@hE
k:refund _ leave	KHa>
k:refund _ money	?e_%
k:refund _ new	>Ei<
k:refund _ not	TGc.
k:refund _ owed	9=jB
k:refund _ paid	CKl8
k:refund _ pay	SWU9
k:refund _ permit	L]T:
k:refund _ please	CU^=
k:refund _ premium	BEo1
k:refund _ received	[DO=
k:refund _ refund	>FbG
k:refund _ subscri	aJ]5
k:refund _ we	W/ZB
k:refund _ you	7Fo@
k:refund after	D?m5
k:refund after you	IFd9
k:refund already	?Gn2
k:refund amount	Rj?7
k:refund amount bill	=fD:
k:refund amount you	X[F:
k:refund apply	F<f:
k:refund apply money	DEdD
k:refund bill	PpD&
k:refund bill amount	GcD?
k:refund bill apply	KAaF
k:refund bill leave	KHa>
k:refund bill money	8_a-
k:refund bill pay	A3mF
k:refund by	HQc<
k:refund by money	VY?>
k:refund cancel	BDh+
k:refund cancel you	Gd<G
k:refund contract	DHc=
k:refund day	LJa=
k:refund debit	3m:O
k:refund deliver	W:T9
k:refund from	SG]9
k:refund lateby	4@UV
k:refund leave	=Kh8
k:refund money	.^s%
k:refund money already	7Kh>
k:refund money apply	KGe=
k:refund money from	BCg;
k:refund money owed	HKh;
k:refund money pay	Q@h'
k:refund money we	L3e3
k:refund money week	^L=K
k:refund money you	A<p0
k:refund new	<1s3
k:refund new money	H7m<
k:refund not	7bX@
k:refund not money	;>p2
k:refund not pay	Mm@(
k:refund not you	HA7h
k:refund owed	EdF2
k:refund owed money	HeB3
k:refund paid	7EhB
k:refund paid you	?FcC
k:refund pay	Z1a3
k:refund pay money	]=M:
k:refund pay you	3Bs4
k:refund please	HBk3
k:refund please pay	IGe9
k:refund received	<El3
k:refund received you	@Kg:
k:refund send	H[W/
k:refund tell	G>MV
k:refund visit	=ZR?
k:refund we	59dW
k:refund we you	M?e:
k:refund within	KIb>
k:refund year	KD<b
k:refund you	OGn)
k:refund you after	=DXR
k:refund you amount	XOI@
k:refund you bill	=FVX
k:refund you by	G?m3
k:refund you insurance	5@gH
k:refund you not	U6a4
k:refund you permit	L]T:
k:refund you premium	FIc?
k:refund you received	[DO=
k:refund you we	_BL5
k:renew	a?:X
k:renew _ by	>@aD
k:renew _ cancel	VE?Z
k:renew _ debit	UHV?
k:renew _ money	iF3D
k:renew _ not	NCf=
k:renew _ pay	^=W:
k:renew _ permit	@Lh;
k:renew _ subscri	VG]<
k:renew _ year	YM>U
k:renew _ you	o@=;
k:renew bill	>?=f
k:renew if	aLAJ
k:renew itself	aFKE
k:renew itself money	dMB?
k:renew itself not	:HfA
k:renew money	n<+N
k:renew money pay	iF;7
k:renew money you	aNI?
k:renew not	N@PS
k:renew not paid	@JHa
k:renew not pay	LFd2
k:renew notice	>_<J
k:renew paid	@@c>
k:renew paid by	@@c>
k:renew premium	NB@a
k:renew premium money	CIEa
k:renew we	aGFD
k:renew we money	aMD?
k:renew year	[D5W
k:renew you	?>u6
k:renew you debit	EJc6
k:renew you permit	@Lh;
k:renew you subscri	VG]<
k:rent	M;UY
k:rent _ already	_]8;
k:rent _ amount	?IaD
k:rent _ before	;IfB
k:rent _ contract	8FaM
k:rent _ from	RL[<
k:rent _ goeson	QLa>
k:rent _ lateby	HLa@
k:rent _ money	o@@?
k:rent _ not	V@X;
k:rent _ owed	S?OI
k:rent _ paid	fL8B
k:rent _ pay	cH6Q
k:rent _ period	ZM=Z
k:rent _ received	cK<A
k:rent _ rent	6Gj>
k:rent _ year	jI/D
k:rent _ you	BFl6
k:rent already	VHQ=
k:rent amount	fA6G
k:rent amount money	aM<G
k:rent apply	DD>d
k:rent before	@IaF
k:rent bill	_3OM
k:rent bill you	AKaA
k:rent by	>K>j
k:rent can	aIP;
k:rent can received	dJ?>
k:rent contract	cI9G
k:rent debit	DKf2
k:rent form	=NaP
k:rent from	[IX5
k:rent from you	UNQ@
k:rent money	7?YX
k:rent money owed	:M6m
k:rent month	jV-C
k:rent new	:IZW
k:rent not	1<iL
k:rent not lateby	HLa@
k:rent owed	^=MF
k:rent owed amount	?IaJ
k:rent owed money	AOEg
k:rent paid	<bS<
k:rent pay	VGa9
k:rent please	QH]?
k:rent received	[6]6
k:rent received money	dB[)
k:rent received not	aBM3
k:rent received owed	X>Y1
k:rent received rent	<Gf<
k:rent visit	f?@;
k:rent we	6Fn3
k:rent year	I>aA
k:rent year we	WKQ>
k:rent you	>@Bi
k:send _ amount	X7Z@
k:send _ before	:YCX
k:send _ by	?FUX
k:send _ can	fBP0
k:send _ dated	cCQ5
k:send _ day	=DYN
k:send _ debit	bBCJ
k:send _ form	OK[?
k:send _ from	aB=S
k:send _ if	HJc@
k:send _ lateby	@Ii6
k:send _ money	*ac*
k:send _ month	VE]?
k:send _ new	:dM=
k:send _ not	P<LX
k:send _ owed	J6Fc
k:send _ paid	?Ld:
k:send _ pay	FBi?
k:send _ please	URX6
k:send _ premium	=Kp0
k:send _ received	5=gK
k:send _ send	;<p8
k:send _ tell	;[HO
k:send _ we	O=QQ
k:send after	>9dJ
k:send already	De@B
k:send amount	C>aM
k:send apply	f?C;
k:send bill you	.bTN
k:send by	:?@j
k:send cancel	;:aI
k:send cancel by	JGa>
k:send dated	cER8
k:send debit	gIK2
k:send dunning	]2^2
k:send ends	AdW,
k:send form	@@fE
k:send goeson	F=aD
k:send if	<?u0
k:send if you	IGc=
k:send instalment	9eE:
k:send lateby	JOa@
k:send money	aSK8
k:send month	;FI_
k:send new	Ah9B
k:send not pay	aWA<
k:send not you	VSO;
k:send owed	LQ]>
k:send owed can	^EM5
k:send owed pay	INf;
k:send pay	I6ZM
k:send pay premium	BMk4
k:send pay received	BDb@
k:send permit	JL_@
k:send please	7Sg7
k:send please bill	@Ej6
k:send please pay	HGp-
k:send received	7DFc
k:send refund	E=t*
k:send we	PADa
k:send we amount	QJY6
k:send we by	JL@_
k:send we from	?ND_
k:send we pay	QIa<
k:send we within	bKL;
k:send we you	B;ZR
k:send within	D@I]
k:send year	=[b9
k:send you	BLgA
k:send you bill	E=Cb
k:send you can	aJ@F
k:send you debit	aLC@
k:send you money	4@s3
k:send you new	;aN@
k:send you not	Q@l4
k:send you owed	G8bI
k:send you paid	?Ld:
k:send you pay	H;[N
k:send you permit	CGbJ
k:send you please	GVW<
k:send you tell	=a;Q
k:starts	">^o
k:starts _ bill	=Ip8
k:starts _ instalment	@Mf>
k:starts _ new	NIi6
k:starts _ pay	;Jh@
k:starts _ please	CNcB
k:starts bill	[LL@
k:starts instalment	BNg;
k:starts money	KNBa
k:starts new	RF]>
k:starts new instalment	DLaD
k:starts owed	IJc;
k:starts you	1CiH
k:starts you bill	@Mk9
k:starts you new	EIl8
k:starts you premium	?NbE
k:subscri _ amount	<Al8
k:subscri _ bill	5XMP
k:subscri _ by	_FU@
k:subscri _ cancel	TC]@
k:subscri _ ends	CBbD
k:subscri _ goeson	Ja<G
k:subscri _ if	dKR:
k:subscri _ lateby	?Ho3
k:subscri _ money	o:e#
k:subscri _ must	?Kc@
k:subscri _ not	TNa)
k:subscri _ paid	HIb>
k:subscri _ pay	X7TL
k:subscri _ premium	NXM=
k:subscri _ renew	ZD]9
k:subscri _ tell	VEa8
k:subscri _ we	aWR/
k:subscri _ you	cIP3
k:subscri bill	o,C9
k:subscri by	OJb@
k:subscri can	-DdP
k:subscri cancel	8Dm=
k:subscri cancel amount	LCb@
k:subscri debit	J>[L
k:subscri debit you	_EL9
k:subscri discount	8>]T
k:subscri ends	4JdE
k:subscri goeson	ICbD
k:subscri goeson we	MF_;
k:subscri if	d=Q9
k:subscri instalment	DHb>
k:subscri itself	UNV@
k:subscri money	G-_M
k:subscri money amount	DOaB
k:subscri month	8IV[
k:subscri not bill	F_4V
k:subscri not debit	ZHU7
k:subscri not pay	_8MD
k:subscri not you	AIg:
k:subscri owed	<?cC
k:subscri paid you	UMT@
k:subscri pay	X5WC
k:subscri pay by	HLb?
k:subscri pay if	ZNa8
k:subscri pay you	aHCE
k:subscri premium	Lq80
k:subscri premium not	I[L@
k:subscri renew	X>HM
k:subscri renew money	qH<0
k:subscri renew we	^KO=
k:subscri renew you	AIf7
k:subscri send	=h<7
k:subscri we	O=RR
k:subscri you bill	>Ed=
k:subscri you cancel	TC]@
k:subscri you month	aM7V
k:subscri you premium	NXM;
k:tell	CKHb
k:tell _ after	BGMa
k:tell _ already	D^5a
k:tell _ amount	Y9IO
k:tell _ apply	=aAM
k:tell _ before	D:VW
k:tell _ bill	?Dh9
k:tell _ by	a@T>
k:tell _ can	MM=c
k:tell _ cancel	EU@a
k:tell _ day	DFCb
k:tell _ debit	@[ZC
k:tell _ deliver	ML>a
k:tell _ ends	YA9^
k:tell _ form	GC3l
k:tell _ from	aP<K
k:tell _ goeson	F@QW
k:tell _ instalment	aA<L
k:tell _ itself	=BhE
k:tell _ month	Jb5E
k:tell _ new	:EfA
k:tell _ not	Oc9Q
k:tell _ owed	1Ud;
k:tell _ paid	cSC2
k:tell _ pay	AiKE
k:tell _ please	>FTS
k:tell _ received	AaBG
k:tell _ refund	IaR?
k:tell _ renew	EGk6
k:tell _ send	6>]R
k:tell _ subscri	HK=e
k:tell _ tell	9<TZ
k:tell _ valid	XLZ=
k:tell _ visit	B;f:
k:tell _ we	7DKb
k:tell _ within	KJ:g
k:tell after	IE=d
k:tell already	m:8>
k:tell amount not	Ja<G
k:tell before	;9ZT
k:tell before pay	KKl5
k:tell before you	KIAa
k:tell bill	.;ab
k:tell by	=ZY@
k:tell can	8A[W
k:tell cancel	LU8[
k:tell cancel before	L<bF
k:tell cancel not	Mb@I
k:tell cut	FI?a
k:tell dated	EKAb
k:tell debit	aU<A
k:tell ends debit	BRd9
k:tell if	@5Dg
k:tell money	]XR6
k:tell month before	FHCa
k:tell new	R;c3
k:tell not	/fHJ
k:tell not form	KD9c
k:tell not money	E8h<
k:tell not owed	Cj9B
k:tell not paid	MZ@T
k:tell not pay	1t@3
k:tell not valid	>L[C
k:tell owed	q(8?
k:tell paid	S?LR
k:tell pay	LGb;
k:tell pay amount	^A1S
k:tell pay not	A^Y1
k:tell price	SD^>
k:tell price you	JLa@
k:tell received	;fKQ
k:tell received you	JgP0
k:tell renew	9Fj9
k:tell rent	eH>>
k:tell send	6hN:
k:tell valid	HCa>
k:tell we pay	^N?O
k:tell we within	KJ;d
k:tell we you	;E[M
k:tell within	?>4o
k:tell within day	LM=b
k:tell year	>UOP
k:tell you	,F]a
k:tell you after	BOJa
k:tell you bill	@9k9
k:tell you by	MN?c
k:tell you from	Ca@T
k:tell you instalment	]N@Q
k:tell you lateby	HKb;
k:tell you month	Ke>6
k:tell you new	FJ<d
k:tell you not	-fOU
k:tell you owed	?A[J
k:tell you pay	LFi6
k:tell you please	?HZK
k:tell you send	6@eG
k:tell you we	@JJ]
k:thanks	V:MT
k:thanks _ amount	@HaF
k:thanks _ bill	KDa*
k:thanks _ debit	iJ:9
k:thanks _ money	EiH;
k:thanks _ new	IMaA
k:thanks _ owed	qK6.
k:thanks _ pay	[5l"
k:thanks _ we	?H?f
k:thanks _ you	D:WS
k:thanks amount	TEV=
k:thanks amount money	TEW:
k:thanks before	A7QZ
k:thanks before pay	;Fd>
k:thanks before you	K;I[
k:thanks pay	I@]E
k:thanks received	jH;<
k:thanks we	5>s8
k:thanks we you	=Il3
k:thanks you amount	@HaF
k:thanks you bill	LD_,
k:thanks you debit	iJ:9
k:thanks you money	0kDA
k:thanks you new	IMaA
k:thanks you pay	X4m"
k:thanks you we	>H>f
k:trial	(gGI
k:trial _ cancel	L;i3
k:trial _ month	FBm2
k:trial _ paid	DaN:
k:trial _ pay	>:o0
k:trial _ subscri	Hf8@
k:trial _ you	R?WN
k:trial ends	FdT1
k:trial ends subscri	Hf8@
k:trial not	;FaE
k:trial not cancel	L;i3
k:trial not you	B@XS
k:trial pay	I@b?
k:unless	I8Ie
k:unless _ bill	WEa:
k:unless _ money	aLZ;
k:unless _ not	LMAa
k:unless _ you	II@a
k:unless cancel	QD?]
k:unless pay	=KaK
k:unless please	:JeB
k:unless we bill	KHa>
k:unless we you	BJ<g
k:unless you	S?WH
k:unless you money	@ObA
k:valid	;^ER
k:valid _ already	DLHa
k:valid _ amount	U7_9
k:valid _ new	>Z@a
k:valid _ not	=DM[
k:valid _ pay	Kj5G
k:valid _ you	7Za;
k:valid bill	Hg9@
k:valid by	J;5e
k:valid debit	H=_F
k:valid from	@LG_
k:valid leave pay	Lh6H
k:valid not	?aKI
k:valid not you	Ja=J
k:valid pay	Xa==
k:valid within	?Ff:
k:valid you not	>>OY
k:visit	5TQY
k:visit _ amount	:KPX
k:visit _ before	IGc?
k:visit _ bill	DWV>
k:visit _ cancel	I8aI
k:visit _ day	EAl4
k:visit _ debit	a=;Y
k:visit _ if	G]Q:
k:visit _ not	SRW7
k:visit _ notice	LL@a
k:visit _ owed	Aa9Y
k:visit _ tell	F@aM
k:visit _ within	XKZ?
k:visit amount	?8ZV
k:visit bill	al+0
k:visit by	JG?c
k:visit cancel	B9x*
k:visit cancel day	E@o1
k:visit cancel money	JHe>
k:visit cancel not	KDd;
k:visit day	FEj:
k:visit if	GCDc
k:visit insurance	dJ:?
k:visit money	A<aJ
k:visit money not	LNa>
k:visit not	8gS:
k:visit not cancel	I;]J
k:visit pay	N=TN
k:visit pay you	MOc=
k:visit price	A;aA
k:visit refund	FXU?
k:visit we	>aU>
k:visit you not	A@^L
k:visit you tell	IFb@
k:want	6<Ph
k:want _ amount	LN>b
k:want _ must	GKd?
k:want _ you	P<f=
k:want by	@JXV
k:want debit	@IXL
k:want debit pay	KM^?
k:want if	G=YP
k:want if you	H>]J
k:want must	KGa?
k:want not	TH9]
k:want pay	?KL^
k:want send	KNe:
k:want send you	KNe:
k:want tell	LMBa
k:want we	:ZRM
k:want we not	H]=U
k:want we you	?IbC
k:want you	A@XW
k:want you amount	LN>b
k:want you if	HCaE
k:we _ after	4AaT
k:we _ already	?D_M
k:we _ apply	O:MT
k:we _ before	=ONZ
k:we _ bill	/MhG
k:we _ by	AAaM
k:we _ can	C9T[
k:we _ cancel	=6He
k:we _ contract	AA.q
k:we _ dated	>JMa
k:we _ day	]D>T
k:we _ debit	;MaR
k:we _ discount	V[9Q
k:we _ dunning	HI@a
k:we _ ends	V;QL
k:we _ from	YEZ@
k:we _ goeson	FG9g
k:we _ if	[>EU
k:we _ insurance	j<@D
k:we _ itself	DCbJ
k:we _ not	L?YU
k:we _ owed	IT=^
k:we _ paid	<@WP
k:we _ pay	A:x5
k:we _ period	7JeI
k:we _ permit	gL@<
k:we _ premium	R[T>
k:we _ price	@TKP
k:we _ received	U9QP
k:we _ refund	X8XB
k:we _ rent	[G:S
k:we _ send	DGbE
k:we _ subscri	[F4Y
k:we _ thanks	AIfD
k:we _ visit	PG;b
k:we _ want	?E?d
k:we _ year	Za1H
k:we after	?=ZO
k:we already you	G@ZO
k:we amount by	PM=^
k:we amount from	aIM8
k:we amount money	La:D
k:we amount not	=UMT
k:we amount owed	GH<b
k:we amount pay	DOaB
k:we amount you	_C<O
k:we before	J_.Z
k:we bill	Pa^'
k:we bill money	;<Qa
k:we bill not	3Rk9
k:we bill owed	]?V:
k:we bill pay	UCb8
k:we by	<FS^
k:we by day	FM8i
k:we by money	OO>a
k:we by paid	;Bf>
k:we by pay	=H[J
k:we by thanks	DLi8
k:we by we	HLBb
k:we can	=AEi
k:we can amount	GIf<
k:we can cancel	MK=a
k:we can you	=PZI
k:we closed	E:Bg
k:we contract	;@_K
k:we cut	;IBg
k:we day from	KNb>
k:we debit	]8^7
k:we debit money	gN9J
k:we debit send	Q<^7
k:we debit we	hJF8
k:we debit you	b@a"
k:we dunning	6R_I
k:we dunning amount	G_>E
k:we ends	NQ:Y
k:we ends debit	=XBZ
k:we ends you	VJ?V
k:we form	J?F]
k:we form you	=MbK
k:we from	a@TE
k:we from already	@J^H
k:we from new	ZOK@
k:we from pay	;Ko2
k:we goeson	iEC?
k:we goeson you	fL7E
k:we if	a@NB
k:we if debit	eGG8
k:we if from	VJU9
k:we if year	eK?:
k:we insurance you	>MbA
k:we itself you	NOd;
k:we lateby	[5ON
k:we lateby pay	D8f<
k:we leave	?J<h
k:we money bill	[L@U
k:we money by	N>WO
k:we money debit	?H]W
k:we money from	eI4H
k:we money month	aL@C
k:we money not	C?cD
k:we money owed	>@UW
k:we money pay	?MPV
k:we money permit	bMA@
k:we money you	[D3W
k:we month	j;AD
k:we must	aG4a
k:we must by	EMHa
k:we must money	f?AD
k:we must not	gO/+
k:we must we	=KaF
k:we must you	BL?e
k:we new instalment	RIY@
k:we new you	@YGV
k:we not	6IT_
k:we not amount	7Li<
k:we not before	2YSQ
k:we not bill	4?q2
k:we not can	K@]J
k:we not cancel	I@SV
k:we not debit	6FXU
k:we not from	4D[Q
k:we not goeson	UI@Y
k:we not lateby	LaC?
k:we not money	6;P_
k:we not owed	[U2P
k:we not pay	QEe8
k:we not please	;WLQ
k:we not received	6BZQ
k:we not send	9BXP
k:we not tell	F@[M
k:we not we	>QNS
k:we not year	aA5[
k:we not you	#ZWX
k:we owed	Y>f6
k:we owed cancel	EIaD
k:we owed money	fGN6
k:we owed not	@BdF
k:we owed you	]8KK
k:we paid	K=d=
k:we paid money	@NXP
k:we pay	U=VL
k:we pay amount	aL7a
k:we pay bill	5EaS
k:we pay debit	CJj9
k:we pay from	aNBK
k:we pay month	>N[U
k:we pay not	6EZX
k:we pay subscri	eK:A
k:we pay within	LO:g
k:we pay you	NTW;
k:we period	e@8A
k:we permit	%?gY
k:we please money	6Fv.
k:we please not	eF8M
k:we please pay	8IUX
k:we please we	GJaB
k:we please you	dE7S
k:we premium	LZ]7
k:we premium refund	cA=L
k:we premium you	UJR=
k:we price	e;?H
k:we received amount	BIaD
k:we received by	@Jl4
k:we received money	0IcZ
k:we received pay	NH^/
k:we received you	T<F[
k:we refund	JGl/
k:we refund amount	bEJ?
k:we refund you	KGg:
k:we rent	QR]:
k:we send	?m?J
k:we send amount	@LYU
k:we send money	Rg:2
k:we send within	GFj6
k:we send you	=]RL
k:we starts	EJ?a
k:we subscri	@E7l
k:we tell	.dOM
k:we tell before	JLc>
k:we tell within	PMaB
k:we tell you	07iJ
k:we thanks pay	@BaJ
k:we thanks you	^H4R
k:we visit	@=<h
k:we want	=<:i
k:we want you	F?Aa
k:we week	FH;e
k:we within	YB5a
k:we year	):cQ
k:we year you	:HbF
k:we you after	=MdH
k:we you amount	FSAb
k:we you apply	<?]U
k:we you bill	MSZ@
k:we you by	CF<g
k:we you day	CLCc
k:we you discount	XaF?
k:we you ends	8KaJ
k:we you insurance	k>?=
k:we you lateby	JE?d
k:we you money	R4GX
k:we you not	I@O[
k:we you owed	CdEP
k:we you please	aJW4
k:we you premium	7aBP
k:we you price	FUU:
k:we you refund	:Bm:
k:we you subscri	DLBa
k:we you want	@FBb
k:we you we	Q7VQ
k:we you year	<>aT
k:week	>>Ap
k:week _ debit	HMb?
k:week _ not	^K>V
k:week _ owed	CKd?
k:week before	:C]M
k:week by	cJ5I
k:week from	PH<Y
k:week month	XO]<
k:week rent	JOc?
k:week you	VG>]
k:within _ after	CHGa
k:within _ before	_GO;
k:within _ bill	Xa.E
k:within _ can	NFg9
k:within _ contract	XK_>
k:within _ debit	KNc<
k:within _ from	FJ4j
k:within _ instalment	aNN:
k:within _ month	MM@^
k:within _ must	HHk6
k:within _ pay	?H?e
k:within _ tell	IG>d
k:within _ we	=^^=
k:within _ you	8KZP
k:within after	ONAa
k:within amount	C<YS
k:within apply	_D7Q
k:within cancel	Ba=R
k:within dated	NN;e
k:within day	>HZR
k:within day after	AIFa
k:within day bill	H]?O
k:within day from	IL=c
k:within day must	HHk6
k:within day pay	LN:e
k:within day we	IKh8
k:within day you	GH9i
k:within debit	ML]@
k:within guarantee	ba',
k:within guarantee bill	Ya3;
k:within guarantee not	eJ8<
k:within lateby month	MM@^
k:within month	>BAj
k:within month after	KL:f
k:within month not	DMc=
k:within month you	HGe?
k:within not	8Uh4
k:within owed	Ba=E
k:within received	JJc;
k:within received you	JJd9
k:within tell	NH<d
k:within thanks	?E_G
k:within thanks you	?E_G
k:within we	W;l,
k:within week	@CHb
k:within week from	KN@_
k:within year	EK:f
k:within you	I9XQ
k:within you instalment	aNN:
k:within you not	CGaB
k:within you pay	@LTU
k:year	FAJc
k:year _ apply	Jc=A
k:year _ before	JM@b
k:year _ by	[D_:
k:year _ cancel	LNBa
k:year _ debit	kIL2
k:year _ from	cK@A
k:year _ if	ZJ<X
k:year _ instalment	HIl2
k:year _ itself	DL>b
k:year _ lateby	IK<d
k:year _ must	JOa@
k:year _ new	SBa=
k:year _ not	QZ3_
k:year _ owed	ZUO?
k:year _ pay	9;aN
k:year _ please	<RSN
k:year _ renew	=HP^
k:year _ send	G1Na
k:year _ we	N@>a
k:year after	AF.r
k:year already	5FdH
k:year amount	T3KU
k:year amount money	<EUa
k:year before	1@VT
k:year bill	GiGA
k:year by	?Bi;
k:year debit	Z=a9
k:year debit money	=L@f
k:year dunning	8Ak6
k:year ends	6b-R
k:year form	@KMX
k:year from	I@XP
k:year from you	6>dL
k:year guarantee	@<2n
k:year insurance	bD=N
k:year itself	:@XV
k:year money	ZB5]
k:year money owed	gLI:
k:year month	9GOa
k:year not	/Xb?
k:year not apply	Jc?=
k:year not owed	@ZOG
k:year paid	lE2?
k:year pay	O=JY
k:year please	=aQ=
k:year premium	X;TJ
k:year premium money	IL@a
k:year price	V>5X
k:year rent	ZI-a
k:year subscri money	aMIC
k:year tell	BCEa
k:year unless	JM?a
k:year we by	@KbB
k:year we paid	aL[3
k:year you not	Y^D;
k:year you owed	EKc>
k:year you please	?ROP
k:you _ after	T6aC
k:you _ bill	RO^6
k:you _ can	K@RU
k:you _ cancel	@GdJ
k:you _ confirm	LGe9
k:you _ cut	>@T[
k:you _ dated	=Tc>
k:you _ debit	Q@WK
k:you _ dunning	09q?
k:you _ free	>NaD
k:you _ from	?GiF
k:you _ goeson	P7NX
k:you _ instalment	@?dN
k:you _ insurance	]=CS
k:you _ itself	TE[@
k:you _ lateby	>@aQ
k:you _ must	McBN
k:you _ new	8Z[E
k:you _ notice	Fa8a
k:you _ paid	aGKA
k:you _ pay	GJbF
k:you _ please	JSb8
k:you _ premium	P5aJ
k:you _ refund	S>e=
k:you _ send	MGc?
k:you _ starts	CGfI
k:you _ subscri	[@c7
k:you _ tell	]RN?
k:you _ thanks	GD/f
k:you _ unless	2C^V
k:you _ visit	aP;O
k:you _ want	EJaE
k:you _ week	QHf;
k:you _ within	@KVR
k:you after	K@g?
k:you after pay	WEa)
k:you after send	ICj5
k:you after week	INaA
k:you after you	;FGa
k:you already	T8QT
k:you already debit	@Nf9
k:you already ends	eO;F
k:you already month	aN8U
k:you already not	*OaP
k:you already owed	3HkC
k:you already paid	n8FB
k:you already we	cN<N
k:you already you	;5u/
k:you amount	aKS8
k:you amount after	aIH=
k:you amount already	ZSL1
k:you amount before	=FaI
k:you amount bill	eH3P
k:you amount itself	PJ_8
k:you amount lateby	@CcC
k:you amount money	^5NE
k:you amount paid	gO?8
k:you amount pay	>MFc
k:you amount please	cC?T
k:you amount we	8Js1
k:you amount you	9aQR
k:you apply	@RQR
k:you apply amount	GaH8
k:you apply if	BEaD
k:you apply money	MAcO
k:you apply not	C:bD
k:you apply pay	EV;_
k:you apply premium	NKd<
k:you apply you	@G[N
k:you before bill	N<VL
k:you before ends	NOa@
k:you before if	^L<Y
k:you before insurance	dI?;
k:you before money	cHL6
k:you before pay	V<TD
k:you before we	_]+J
k:you before year	VCg/
k:you before you	R6Ca
k:you bill after	=HPY
k:you bill apply	FLbF
k:you bill before	6JeL
k:you bill by	8Kj>
k:you bill day	D>aJ
k:you bill ends	aVH;
k:you bill from	S>GX
k:you bill goeson	<Dm4
k:you bill if	]F;[
k:you bill lateby	KHf;
k:you bill money	]?+f
k:you bill owed	+=t:
k:you bill paid	N9b2
k:you bill pay	R9a@
k:you bill please	EIKa
k:you bill refund	FGh6
k:you bill subscri	aFC?
k:you bill tell	V@SI
k:you bill we	7_VB
k:you bill year	=CYM
k:you bill you	RAm2
k:you by	=QUS
k:you by amount	CK>d
k:you by ends	DN;g
k:you by pay	DI7k
k:you by we	>bQC
k:you by you	II@c
k:you can	>NaN
k:you can not	D=H_
k:you can pay	3=dK
k:you can premium	@FaC
k:you can send	IJn0
k:you can subscri	GLe<
k:you can visit	]GO=
k:you can we	EfI9
k:you can you	7NIZ
k:you cancel	6X^C
k:you cancel after	C6m6
k:you cancel before	Ua=?
k:you cancel by	DDk4
k:you cancel not	=[PG
k:you cancel you	@W_=
k:you closed	-VYP
k:you closed you	CE:e
k:you contract	2OYZ
k:you contract cancel	D?i@
k:you contract ends	FZ?U
k:you contract not	OK_@
k:you contract renew	FH@a
k:you contract you	B_V6
k:you cut	J3VR
k:you cut you	P>QP
k:you dated cut	HOaA
k:you dated ends	aNH9
k:you dated you	4CBj
k:you day	bP@L
k:you day cancel	KKf8
k:you day we	@Hf=
k:you day you	aDQ@
k:you debit	QBaC
k:you debit already	aDM3
k:you debit amount	KId4
k:you debit before	QL@[
k:you debit bill	5JeM
k:you debit can	FHk4
k:you debit day	hL;?
k:you debit ends	EDi?
k:you debit form	[NP6
k:you debit from	8IfP
k:you debit itself	BEl"
k:you debit money	dCW,
k:you debit new	EIcA
k:you debit not	O>^G
k:you debit notice	LaAE
k:you debit permit	eJ7G
k:you debit please	GKa?
k:you debit premium	@KNW
k:you debit starts	EMaD
k:you debit tell	_9CL
k:you debit we	a>KG
k:you deliver	WCZ=
k:you deliver pay	HMd<
k:you deliver you	aIG;
k:you dunning	e5DK
k:you dunning free	EDb>
k:you ends pay	DMaC
k:you ends please	>Kj;
k:you ends you	7HZT
k:you form money	=Nf>
k:you form you	CLg;
k:you free trial	NJb>
k:you from day	]I>X
k:you from you	eCHE
k:you goeson	68Oe
k:you goeson not	HIa?
k:you goeson owed	=GG^
k:you goeson you	<J[N
k:you guarantee	W9MS
k:you guarantee money	dNG9
k:you guarantee not	Z;OC
k:you guarantee you	cE:L
k:you if already	<G^K
k:you if bill	@Fg:
k:you if debit	dKM8
k:you if money	FM?a
k:you if not	=UMT
k:you if pay	;DG_
k:you if send	ICg<
k:you if you	]<RC
k:you instalment	d?b-
k:you instalment amount	BGc=
k:you instalment debit	^LK>
k:you instalment from	TJX<
k:you instalment itself	cNAA
k:you instalment money	C@aD
k:you instalment not	Z>T?
k:you instalment you	aG9T
k:you insurance already	RG5a
k:you insurance bill	b8T*
k:you insurance cancel	ALaF
k:you insurance dunning	@J[L
k:you insurance from	Kb<A
k:you insurance if	8IId
k:you insurance instalment	aMH>
k:you insurance leave	UK?S
k:you insurance money	)DFi
k:you insurance not	;Dl5
k:you insurance pay	Y=Z9
k:you insurance renew	AKAd
k:you insurance tell	JO@a
k:you itself	W@NO
k:you itself bill	?Jc?
k:you itself debit	CLk0
k:you itself money	eN;@
k:you itself pay	NM^;
k:you lateby	*AZb
k:you lateby bill	"<sG
k:you lateby by	GO@a
k:you lateby if	ONe;
k:you leave from	AKaD
k:you money	@_VF
k:you money already	GNe@
k:you money bill	M;a<
k:you money by	HM<h
k:you money debit	aK?I
k:you money ends	EMEa
k:you money from	CEl1
k:you money instalment	FMc@
k:you money month	P_Y6
k:you money not	cX?E
k:you money owed	1?SZ
k:you money paid	>M]Q
k:you money pay	JXa0
k:you money please	E[a2
k:you money price	HK>c
k:you money refund	a;W1
k:you money send	^IO?
k:you money we	M=d?
k:you money week	]O@G
k:you money year	ZK9S
k:you money you	Q@k8
k:you month	TN<X
k:you month after	DJbA
k:you month itself	^Mb*
k:you month lateby	;Ic?
k:you month money	9DaV
k:you month not	SC3a
k:you month paid	YKM>
k:you must	F:YT
k:you must amount	ANg9
k:you must money	4AaJ
k:you must not	hK8<
k:you must pay	6:TZ
k:you must refund	C@TS
k:you must we	;GUP
k:you must you	@AbF
k:you new amount	7I^Q
k:you new bill	-TaJ
k:you new debit	jHC1
k:you new ends	NK[<
k:you new from	OGc7
k:you new month	5INc
k:you new not	_@?U
k:you new owed	aDU=
k:you new pay	:EPa
k:you new premium	XF>Z
k:you new refund	fE?=
k:you new visit	=DDd
k:you new we	BJ?b
k:you new year	SB9a
k:you new you	aAPA
k:you not apply	[S@C
k:you not before	TS8]
k:you not bill	2^V?
k:you not can	ABGa
k:you not cancel	O@k9
k:you not closed	XNR0
k:you not cut	F@z"
k:you not dated	7Hf>
k:you not debit	)0iM
k:you not from	AIaF
k:you not goeson	KE=b
k:you not if	7W[A
k:you not instalment	IJa@
k:you not insurance	>?M^
k:you not itself	<D@b
k:you not must	OlF=
k:you not owed	cW<C
k:you not paid	2NKa
k:you not pay	2aXF
k:you not permit	IMe;
k:you not please	?Dn8
k:you not premium	<>gA
k:you not price	WXI>
k:you not refund	B;l/
k:you not rent	?KLa
k:you not send	@EaG
k:you not subscri	MNb@
k:you not tell	?CWS
k:you not visit	W_C>
k:you not we	M<[P
k:you not year	IFb>
k:you offer	X9QK
k:you owed	>SZM
k:you owed bill	8aDM
k:you owed by	5LeL
k:you owed cancel	E<]M
k:you owed dated	aLDB
k:you owed from	MO]@
k:you owed if	ZF<a
k:you owed money	F@Ma
k:you owed not	.q5P
k:you owed pay	aL9[
k:you owed please	aGW3
k:you owed refund	INg;
k:you owed starts	BJk:
k:you owed we	]5PF
k:you owed you	G<cC
k:you paid	e:R7
k:you paid already	PJU?
k:you paid bill	S5[.
k:you paid by	bI?F
k:you paid can	NHaE
k:you paid not	3Bo3
k:you paid subscri	aJQ@
k:you paid you	dU=C
k:you pay after	bDE<
k:you pay already	bH:Q
k:you pay amount	O?RQ
k:you pay bill	r><;
k:you pay by	dH?O
k:you pay can	aL@D
k:you pay dated	<Kf<
k:you pay debit	R<SJ
k:you pay ends	cCDB
k:you pay form	CLg;
k:you pay from	[L7a
k:you pay goeson	X?PF
k:you pay if	aKS=
k:you pay instalment	/HaT
k:you pay itself	jM9A
k:you pay lateby	6IGc
k:you pay month	cLG:
k:you pay must	@KEb
k:you pay not	dAFG
k:you pay permit	cKA=
k:you pay please	9=VW
k:you pay premium	bA>R
k:you pay received	pCJ'
k:you pay send	8]]7
k:you pay subscri	?LXP
k:you pay tell	T3TL
k:you pay we	d?ME
k:you pay within	FIcB
k:you pay you	^>]6
k:you period	F><m
k:you period money	DMCa
k:you period not	bFD7
k:you permit	kB<F
k:you permit from	;HbI
k:you please amount	H>ZQ
k:you please before	IEh9
k:you please bill	fP8@
k:you please money	9:o>
k:you please not	Fn.L
k:you please pay	4AaU
k:you please send	G>YP
k:you please year	EKj9
k:you please you	JXa+
k:you premium	]RQ7
k:you premium already	YAT9
k:you premium bill	hD;9
k:you premium day	fDC6
k:you premium debit	XCX1
k:you premium money	H?Gc
k:you premium owed	CA:h
k:you premium pay	UHb8
k:you premium period	Z8RA
k:you premium we	?EF_
k:you premium year	aaA)
k:you premium you	[<JM
k:you price	3YRR
k:you price money	FJ;e
k:you price not	@)x/
k:you price year	FIh7
k:you received	UdF>
k:you received before	CMaF
k:you received bill	]98^
k:you received money	>B?e
k:you received new	=j8B
k:you received not	?_CL
k:you received pay	>Dm2
k:you received refund	K^O;
k:you received tell	jD2=
k:you received we	Se3@
k:you received year	GF?a
k:you received you	N<^E
k:you refund	RGb3
k:you refund already	CNaC
k:you refund amount	aBQ?
k:you refund bill	M=TR
k:you refund by	OUV?
k:you refund debit	^JL9
k:you refund money	TbL0
k:you refund not	>Qi2
k:you refund pay	h:H+
k:you refund received	@Ge=
k:you refund year	KD<b
k:you refund you	@=o=
k:you renew	f>9K
k:you rent before	KN_?
k:you rent debit	PNY@
k:you rent from	TMS?
k:you rent money	RK=^
k:you rent owed	AKcA
k:you send bill	FbJ9
k:you send money	?A[L
k:you send owed	>BI]
k:you send pay	?@p/
k:you send please	@Yf*
k:you send you	X:TK
k:you starts	XF@W
k:you subscri by	GNaA
k:you subscri cancel	EI<b
k:you subscri debit	<L^J
k:you subscri ends	DNCc
k:you subscri not	XA<]
k:you subscri pay	MEb7
k:you subscri year	>]TA
k:you subscri you	RAa1
k:you tell already	XHV=
k:you tell before	AGd>
k:you tell debit	>aZ=
k:you tell ends	FEaG
k:you tell money	:=i>
k:you tell new	BIbA
k:you tell not	<8gI
k:you tell please	IXV7
k:you tell premium	XHW@
k:you tell price	GEc>
k:you tell year	GG?b
k:you tell you	U6=g
k:you thanks	<=S]
k:you trial	A=[R
k:you valid	K1ZU
k:you visit money	FM<e
k:you want	<@Fd
k:you want we	AMcA
k:you we	aHIG
k:you we before	>e<?
k:you we bill	=cNF
k:you we by	AI6k
k:you we closed	VI=a
k:you we debit	@>T[
k:you we dunning	D>j5
k:you we form	:KcK
k:you we money	V<QN
k:you we month	aNIA
k:you we must	V;?Z
k:you we new	9YZK
k:you we not	k99K
k:you we owed	8Kt(
k:you we paid	aKBD
k:you we pay	iD@;
k:you we please	;GQX
k:you we tell	1dX9
k:you we thanks	hLF8
k:you we year	;EPW
k:you week	KC9e
k:you within day	>Tb?
k:you within we	]@OD
k:you year	OL;a
k:you year amount	cAF@
k:you year instalment	GMBa
k:you year new	KKd:
k:you year not	6U_=
k:you year owed	[MX<
k:you year premium	_DR9
k:you year subscri	aKBC
k:you year you	6AYT
kaart	1j>R
kaltmiete	:A>g
kam	53^N
kam nach	IHf7
kamer	K8YQ
kamp	85aU
kampgeld	=3cI
kan	09Pd
kan _ aan	@LCa
kan _ de	<>^I
kan _ mijn	?EZI
kan binnen	MM<d
kan het	DJaA
kan in	4G[X
kan je	I@m/
kan niet	:>K_
kan ook	:H@c
kan tot	[H]<
kan tot en	XN?N
kan u	LI@a
kan via	9@LX
kan via mijn	?EZI
kann	6CLa
kann _ angeordnet	LK@_
kann auch	>Gr,
kann erzwingungshaft	LK@_
kann erzwingungshaft angeordnet	LK@_
kann nicht	CI9g
kann nur	NOf:
kanton	AAh:
kantoor	B;Md
kantoor _ op	GCFa
kantoor is	BCCd
kapper	=>Af
karim	?@Bg
karte :	^A3]
karte : #	^A3]
karte _ #	Vg,H
karte _ am	WK6U
karte bezahlt	nL29
karte bezahlt am	iM;;
karte die	aL>Q
karte in	FM1n
kartenkonto	:aS9
kartenzahlung	n0E%
kas	a:KD
kas #	aB[1
kassa	Y9]8
kassa #	MAa8
kasse	Oa](
kasse #	Vs0%
kasse nicht	@Af5
kassel	=??k
kassenwart	J:SW
kassenzeichen	5O=k
kassenzeichen #	;>Aj
kassier	Z>IM
kassierer	?H@b
kassiert	{6+,
kater	8:7o
kauf	;ABb
kauf _ rechnung	<ACa
kauf auf	<ACa
kauf auf rechnung	<ACa
kaufbetrag	FA@a
kaufbetrag #	FA@a
kaufbetrag # ¤	FA@a
kaufbetrag _ ¤	FA@a
kaufprei	C??d
kaufprei #	GBAa
kaufprei # ¤	GBAa
kaufprei _ ¤	GBAa
kaufvertrag	<@XT
kaution	V+e3
kaution :	+ChQ
kaution : #	2IRT
kaution _ #	.HM[
kaution abgezogen	fI;B
kaution einbehalten	aG?B
kaution verrechnet	t;F(
kaution wird	:BcI
kaution wurde	FD_8
kd	><Ch
keep _ #	^L@E
keep _ invoice	S;Y@
keep _ part	D;f>
keep _ portion	B6m=
keep _ us	]JQ;
keep _ you	YKR?
keep _ your	FUa4
keep for you	YKR?
keep for your	FUa4
keep it	SXQ;
keep this	4QYR
keep this invoice	S;Y@
keep this part	D;f>
keep this portion	B6m=
keep with	]JQ;
keep with us	]JQ;
keep your	@JCb
keep ¤	^L@E
keep ¤ #	^L@E
keer	X7UH
keer _ te	^>>U
keer af	aG>I
keer niet	]>R:
kehrung	9>>h
kein _ fällig	dZ1.
kein _ lastschriftmandat	LMm1
kein _ mandat	0?UX
kein bankeinzug	4Ij9
kein einziehungsauftrag	?Cp*
kein gültiger	IaF?
kein lastschriftmandat	@@8i
kein sepa	1@[S
kein sepa lastschriftmandat	LMm1
kein sepa mandat	0?UX
keine	XaR*
keine _ berechnet	F9>f
keine _ erforderlich	Di9D
keine _ mehr	YOQ9
keine _ nötig	YR<G
keine _ rechnung	Kf6C
keine _ wirkung	<;UT
keine abbuchung	HFi;
keine aufschiebende	<;UT
keine aufschiebende wirkung	<;UT
keine einzahlung	b>@F
keine erneute	@j4C
keine forderung	KiH4
keine gültige	?>d6
keine kosten	Zb84
keine lastschrift	DMcB
keine nachzahlung	w=)/
keine rechnung	;~"3
keine zahlung	DLh"
keine zahlung erforderlich	1l;F
keine zahlungsaufforderung	=|"?
keinen	,5kH
keinen _ mehr	<HaL
keinen termin	FLc=
keinen termin mehr	FLc=
keinen zahlungseingang	D<aK
keiner	p<.4
keller	:=<j
kenmerk	S94X
kenmerk :	:CCe
kenmerk _ #	]C:H
kenntni	i>;=
kennzeichen	59Ll
kenteken	2:aU
kenteken _ #	@I?b
kept	gB6G
kept _ from	eI==
kept back	eI==
kept back from	eI==
kerb	BFEa
kerbrat	:?>m
kerosene	CFHa
keuken	F=Fe
kevin	A>Cf
key	=B<h
key deposit	AHBa
kfz	<<1q
kg	2:9r
kiel	A@Dd
kilometer	DHEb
kilometer :	DHEb
kilometer : #	DHEb
kilometer _ #	DHEb
kilométrage	AC@b
kim	BFAa
kind	Lm"9
kind :	=;Ch
kinderopvang	M;:a
kindly _ by	7BcC
kindly _ the	^F;O
kindly _ this	IKBa
kindly _ to	K^I@
kindly disregard	aZ?;
kindly do	^H?R
kindly pay	KMAa
kindly settle	7B]K
kindly settle by	9D_G
kirchensteuer	a=DC
kit	a84T
kita	T5PT
kita gebühr	UBa8
kitchen	=??h
kittiwake	@KKc
kl	:DCm
klaar	A4^O
klaar _ de	@BNa
klaar op	@ICa
klaar voor	YKS;
klacht	@EQU
klage	@BJa
klant	'L][
klant #	BA@f
klanten	:DcG
klanten met	?HaN
klantnr	@A@g
klantnr #	BEBc
klantnummer	8@Df
klantnummer _ #	;GCj
klarna	8>z%
klasse	@?@h
klavier	@BGc
klein	<<?j
kleine	C@Cc
kleingartenverein	BADc
kliko	XL_6
klinikum	B?@c
klm	>IDa
klm #	?JE_
klopt	J@PV
klus	>s54
km	;B=q
km #	DGFd
km _ #	CDGd
km h	EHDc
knippen	Z?AR
knock	X>=V
know	N<4i
koffie	?D>g
komen	8]5a
komen _ vervallen	>eG9
komen te	>eG9
komen te vervallen	>eG9
kommt	LQ7^
komt	%V_L
komt _ #	;=:j
komt _ de	><cG
komt _ vervallen	HbD<
komt _ ¤	JM@_
komt er	JJ>b
komt er ¤	JM@_
komt in	B@e;
komt in de	EBb>
komt nog	D^a.
komt te	HbD<
komt te vervallen	HbD<
komt voor	:Je@
kon	2=gK
kon _ #	:EXa
kon niet	=Be<
konden	7GdK
konden _ #	CNaD
konden _ bedrag	BIc?
konden dit	DLcC
konden dit bedrag	DLcC
konden ¤	CNaD
konden ¤ #	CNaD
konijn	>;@h
konnte	8<bI
konnte _ #	DGc;
konnte _ belastet	CJe8
konnte am	DGc;
konnte am #	DGc;
konnte nicht	;=VS
konnte nicht belastet	CJe8
konnten	4;m@
konnten _ keinen	8>o3
konnten wir	@?aN
kontant	aB[1
konten	bHD:
konto	i<MA
konto #	gBC<
konto _ an	>K:f
konto _ bitte	aFEE
konto _ der	dMDM
konto _ eltern	bIC<
konto _ gedeckt	=KcD
konto _ nicht	&>aT
konto _ uns	]GM@
konto _ werden	AKGa
konto ab	XDU>
konto abbuchen	5Ic[
konto abgebucht	fGF7
konto am	CK6a
konto am #	CK6a
konto at	dDc/
konto at #	dDc/
konto aus	=A]O
konto bei	bFIA
konto bei der	dMDM
konto bei uns	]GM@
konto de	iIE>
konto de #	iIE>
konto der	SG];
konto eingezogen	UG@Z
konto erloschen	;Cj0
konto ist	T9OO
konto ist ausgeglichen	iF69
konto ist nicht	&>aT
konto nicht	0BW^
konto nicht ausgeglichen	4GPa
konto wird	eMF9
konto zahlbar	>K:f
konto zahlbar an	>K:f
kontoauszug	6<Ra
kontoführungsentgelt	aLFB
kontoführungsentgelt #	aLFB
kontoinhaber	CIk5
kontostand	)5jV
kontostand #	9A@h
koos	;Bl7
koper	<@OZ
kopie	DcY2
kopie _ betalen	:k::
kopie _ de	=3q4
kopie _ deze	GJd<
kopie _ een	HEg4
kopie _ eigen	Kc=B
kopie _ ihre	8YVG
kopie _ noch	FCd;
kopie _ uw	6nK3
kopie der	C=m5
kopie des	ICaC
kopie für	3PMZ
kopie für ihre	8YVG
kopie niet	:k::
kopie niet betalen	:k::
kopie van	4#|B
kopie van de	=3s/
kopie van deze	GJd<
kopie van een	HEg4
kopie voor	7u.>
kopie voor eigen	Kc=B
kopie voor uw	7o4B
kopiefactuur	?2x+
kopiefactuur nog	CFk5
kopiefactuur origineel	II_?
kopiergeld	@DDf
korrekturrechnung	>*s2
korrigierte	8Ik1
korrigierte fassung	:Od4
korrigierte rechnung	FAaE
kort	#Xd;
kort #	?jD0
kort # %	?jD0
kort :	XG4e
kort _ %	BfL/
kort _ maand	?Kd@
kort _ zero	6-nA
kort per	?Kd@
kort per maand	?Kd@
kort ¤	6-nA
kort ¤ zero	6-nA
kost	26XU
kost _ #	?FQU
kosteloo	1qI0
kosteloo geannuleerd	Id:B
kosten #	?F]G
kosten _ de	a<S5
kosten _ die	^>7W
kosten _ het	:;Ha
kosten _ ihre	]AQ-
kosten _ incasso	AJaA
kosten _ reken	]V;>
kosten _ verfahren	Z?W3
kosten _ von	WIU;
kosten _ voor	6=m6
kosten _ ¤	AB;g
kosten daarvan	@<7h
kosten des	^?S2
kosten des verfahren	Z?W3
kosten mislukte	AJaA
kosten mislukte incasso	AJaA
kosten niet	J/dU
kosten te	KJ?a
kosten trägt	Q?a2
kosten trägt ihre	UIS:
kosten van	85WY
kosten van het	:;Ha
kosten voor	j9D1
kosten voor de	Z?W9
kosten werden	DBg0
kosten werden von	WIU;
kosten zijn	I[W;
kosten zijn voor	;De?
kosten übernimmt	e<I4
kosten übernimmt ihre	aCO6
kostenberechnung	;c4F
kostenlo	@_P<
kostennote	Z9FQ
kostenrechnung	:65j
kostenstelle	422p
kostenträger	p212
kostenträger :	p212
kostenvoranschlag	4kZ+
kostenvoranschlag _ rechnung	Ib>G
kostenvoranschlag keine	Ib>G
kostenvoranschlag keine rechnung	Ib>G
kostenübernahme	K=c3
kostenübernahme durch	5ChA
kostet	;?7k
kostet #	CC?c
kostet # ¤	CC?c
kostet _ ¤	CC?c
kowalchuk	B<Bc
kowalczyk	CCDb
kr	L=8a
kr #	XD;P
kr # #	>FFb
kr _ #	9EGf
kr by	AMOa
kr by #	AMOa
kraftfahrzeugsteuer	P>XS
krankenhau	?FUS
krankenkasse	K*YU
krankenkasse _ den	XNT>
krankenkasse _ diese	NI[6
krankenkasse _ für	d?>G
krankenkasse _ übernommen	6Dp-
krankenkasse abgerechnet	QC]?
krankenkasse bezahlt	KB^7
krankenkasse ein	?F[N
krankenkasse erstattet	GGcA
krankenkasse hat	aLJ>
krankenkasse nicht	;AKa
krankenkasse nicht übernommen	BGi2
krankenkasse zahlt	^ML8
krankenversicherung	<;K^
kredietkaart	d-c5
kredietkaart #	D4g=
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
kreditkarte _ paypal	?Kd9
kreditkarte _ wurde	UE[<
kreditkarte _ xxxx	WBQ>
kreditkarte abgelehnt	8FbE
kreditkarte belastet	hG7G
kreditkarte ist	ODV:
kreditkarte konnte	GKa=
kreditkarte konnte nicht	GKa=
kreditkarte mit	WHT@
kreditkarte oder	?Kd9
kreditkarte oder paypal	?Kd9
kreditkarte visa	WBQ>
kreditkarte visa xxxx	WBQ>
kregen	:@TY
krijgen	Eg>K
krijgt	aHP@
krijgt _ #	]EX:
krijgt _ een	MO<d
krijgt _ geen	_?W4
krijgt _ kwijtscheld	B^L;
krijgt _ nieuwe	Ba>N
krijgt _ ons	=JBa
krijgt _ terug	=BaI
krijgt _ zelf	>McD
krijgt deze	e>@D
krijgt dit	c:EE
krijgt een	@ZPO
krijgt een nieuwe	Ba>N
krijgt geen	A?VT
krijgt u	D>g@
krijgt u een	MO<d
krijgt u geld	LOd<
krijgt u terug	=BaI
krijgt u zelf	>McD
krijgt van	=JBa
krijgt van ons	=JBa
krijgt ¤	aJF=
krijgt ¤ #	aJF=
kroon	Q>@W
ksh	/6/{
ksh #	8C7u
ksh # :	=OOc
ksh _ :	=OOc
kulanz	+qM%
kulanz _ berechnung	IbB;
kulanz erlassen	Ic=C
kulanz ohne	IbB;
kulanz ohne berechnung	IbB;
kunde	<<V^
kunde #	@CAh
kunden	);nH
kunden _ bankeinzug	?Fe:
kundenkonto	[;RG
kundenkonto _ #	>GCe
kundenkonto ist	^Aa4
kundennr	;AFe
kundennr #	;AFe
kundennummer	9<La
kundennummer #	;GGi
kundennummer bei	IJAa
kundenportal	9Mi6
kunnen	7:L_
kunnen _ uw	LNaA
kunnen we uw	LNaA
kunt	:ZZD
kunt _ betalen	NNa@
kunt _ binnen	ONa@
kunt _ de	@9_K
kunt _ deze	FCo7
kunt _ geen	Ld@;
kunt _ nota	EBcC
kunt _ weggooien	EfI2
kunt deze	B]Y.
kunt ook	ADd<
kunt u binnen	ONa@
kunt u de	J=SS
kunt u deze	FCo7
kunt u geen	Ld@;
kunt u weggooien	IXU9
kunt uw	IDaC
kurs	O3TS
kurs _ bezahlt	OJ[:
kurs _ dein	VHQ;
kurs ist	OJ[:
kurs ist bezahlt	OJ[:
kurs zahlt	VHQ;
kurs zahlt dein	VHQ;
kursbeginn	D?[Q
kursgebühr	SIc6
kurtaxe	EGJa
kv	=9<j
kv _ #	F@Be
kva	E?Ec
kvg	C@9h
kvk	9;<o
kvk #	>ECe
kw	?C@i
kw #	EGGa
kwam _ laat	DHb?
kwam te	DHb?
kwam te laat	DHb?
kwartaal	G=ZO
kwartaal is	WCV7
kwh	9B<u
kwh :	GJDa
kwh : #	GJDa
kwh _ #	HJDa
kwh teruggeleverd	FIaB
kwh used	LI9c
kwijt	.lF2
kwijtgescholden	;~S"
kwijtgescholden _ hoeft	[BS>
kwijtgescholden u	[BS>
kwijtgescholden u hoeft	[BS>
kwijtscheld	"dk(
kwijtscheld _ afgewezen	I<bA
kwijtscheld _ de	CaO<
kwijtscheld _ het	G1m;
kwijtscheld _ u	IV@a
kwijtscheld _ voor	7m54
kwijtscheld afgewezen	B.o3
kwijtscheld is	GP^8
kwijtscheld is afgewezen	I<bA
kwijtscheld u	@Vd7
kwijtscheld van	CaO<
kwijtscheld van de	CaO<
kwijtscheld verleend	*z;4
kwitantie	N?_@
kx	BDGd
kx #	BDGd
käufer	VEU=
können _ der	HIb=
können _ leider	O=i3
können _ steuerlich	G?QT
können sie	S_6O
können sie steuerlich	G?QT
können wir	C1dK
können wir leider	O=i3
küche	>AFf
küchenstudio	:@>f
kümmern	XIR=
kündigen	<7Eg
kündigen _ den	GC>c
kündigen wir	B@:g
kündigung	I3Bi
kündigung _ unbezahlter	KAaA
kündigung _ wir	@EPV
kündigung _ zahlungsrückstand	HCc<
kündigung wegen	G<h8
kündigung wegen unbezahlter	KAaA
kündigung wegen zahlungsrückstand	HCc<
künftig	9F^Q
künftig bequem	>Hh3
künftig den	FLa?
künftige	QMY;
kč	9FJk
l	8Y<^
l #	2fJE
l # #	7aW>
l # täglich	J@Fa
l _ #	5_VA
l _ täglich	J@Fa
l'abbonamento	[?NI
l'abbonamento _ è	?GSU
l'abbonamento si è	?GSU
l'abonnement	X;[>
l'acconto	X9UA
l'acconto _ #	2Fk9
l'accueil	=;aI
l'acompte	2Gi=
l'acompte versé	?Ie=
l'action	@En4
l'addebito	G@q-
l'addebito _ #	COo3
l'addebito _ conto	BCaI
l'addebito _ da	[II@
l'addebito _ insoluto	aHL>
l'addebito _ non	>NdA
l'addebito _ sul	6JhD
l'addebito _ suo	:Jk?
l'addebito _ ¤	WGW8
l'addebito automatico	8Lk<
l'addebito del	DLh4
l'addebito del #	HOk5
l'addebito della	<JXS
l'addebito di ¤	WGW8
l'addebito diretto	/Ew4
l'addebito diretto sul	:KfE
l'addebito non	bLB;
l'addebito parte	[II@
l'addebito parte da	[II@
l'addebito sul	9Hl;
l'addebito sul suo	8KnA
l'addebito tornato	aHL>
l'addebito tornato insoluto	aHL>
l'addizionale	PIa?
l'administration	Ha[;
l'agence	XBW@
l'agrafer	ILCa
l'aide	M>ZJ
l'aide _ logement	=FYS
l'aide au	=FYS
l'aide au logement	=FYS
l'altra	1>r/
l'altra metà	9Ej3
l'amende minorée	FHm2
l'amministratore	];5W
l'an	V?6a
l'anno	bJV;
l'app	8CZQ
l'app io	=JeA
l'apparecchio	VEW8
l'apparecchio _ giulia	VEW8
l'apparecchio di	VEW8
l'apparecchio di giulia	VEW8
l'application	aFY6
l'application _ #	cK<?
l'appoint	.?n<
l'arrivée	PHX>
l'artisan	^>b2
l'assicurazione	P;^C
l'assicurazione _ rimborsa	7FWa
l'assicurazione _ rimborsato	WEW:
l'assicurazione copre	GOaA
l'assicurazione ha	UEZ9
l'assicurazione ha rimborsato	WEW:
l'association	H_@C
l'assurance	G;XR
l'assurance maladie	HFbD
l'assureur	Q?GQ
l'assuré	7Dq4
l'atelier	FGBa
l'attendon	CMa@
l'attente	@M[N
l'attestation	;EdJ
l'auto	eL>>
l'avance :	LKi7
l'avance _ facturée	JFa>
l'avance est facturée	JFa>
l'avis	:R7e
l'avis :	CKBc
l'avis : #	CKBc
l'avis _ #	CKBc
l'avis est	GX=Z
l'avoir _ #	8WLN
l'avviso	?YOK
l'azienda	dWE,
l'eau	3[:_
l'employeur	n5>1
l'enfant	EL@b
l'entrée	[G>V
l'envoi	<ICg
l'esenzione	AiE1
l'esenzione _ ticket	HaP;
l'est	CK;g
l'est pas	CK;g
l'expert	XC^9
l'expédition	aE<B
l'f	BI<c
l'f #	BI<c
l'ha	i7;G
l'ha _ il	d9AJ
l'hiver	>J?a
l'hébergement	UHX=
l'hébergement _ mme	UHX=
l'hébergement de	UHX=
l'hébergement de mme	UHX=
l'hôpital	eFG>
l'ignorer	DQa7
l'importo	QKe*
l'importo _ cui	YIQ>
l'importo _ da	>NdD
l'importo _ già	OFW?
l'importo _ il	KK9h
l'importo _ stato	hC6H
l'importo _ ¤	aM@I
l'importo della	X?XA
l'importo di	cFI;
l'importo di cui	YIQ>
l'importo di ¤	aM@I
l'importo entro	KK:f
l'importo non	6Dm;
l'importo verrà addebitato	_N@M
l'importo è	]@M;
l'importo è già	OFW?
l'importo è stato	hC6H
l'imposta	T@b6
l'imposta è	@Bf8
l'impôt	NFa5
l'impôt _ à	NFa5
l'impôt restant	NFa5
l'impôt restant à	NFa5
l'incasso	6?N[
l'indemnité	BWZ<
l'indemnité forfaitaire	BWZ<
l'infraction	;<Ja
l'inps	]B=X
l'intera	[@=W
l'interno	CaD?
l'intero	b?P8
l'intero _ è	EE_<
l'intero debito	CEa<
l'intero debito è	CEa<
l'intero importo	iC=B
l'intégralité	dD8K
l'intégralité _ cette	eF><
l'intégralité de	eF><
l'intégralité de cette	eF><
l'obbligo	LK^?
l'obbligo di	LK^?
l'obligation	KFc<
l'obligation de	KFc<
l'ordre	L<QQ
l'ordre _ :	EJs,
l'ordre _ la	FN:e
l'ordre _ trésor	4EPW
l'ordre de	6CXN
l'ordre de :	EJs,
l'ordre de la	FN:e
l'ordre du	2DJ]
l'ordre du trésor	4EPW
l'original	4a[?
l'original _ resté	<>]N
l'original est	:eE?
l'original étant	<>[R
l'original étant resté	<>[R
l'originale	;Rg.
l'originale _ stato	=:j6
l'originale è	=:j6
l'originale è stato	=:j6
l'ufficio	<<XR
l'ultima	cY5@
l'université	ZCT9
l'urssaf	VDU>
l'utilizzo	OJW<
l'utilizzo _ buono	OJW<
l'utilizzo del	OJW<
l'utilizzo del buono	OJW<
l'échéance	nI/H
l'échéance :	GI>c
l'échéance _ le	XM[<
l'échéance _ somme	ZKT>
l'échéance la	ZKT>
l'échéance la somme	ZKT>
l'électricité	:=?h
l'élève	W8KW
l'énergie	CEAb
l'établissement	>?j5
l'état	_>AJ
l'étude	R=E]
la #	7Ef<
la # #	;4k9
la _ #	-e_<
la _ ;	U0m)
la _ ?	5CS[
la _ a	*XQ_
la _ abona	^<X.
la _ adverse	a>RC
la _ al	[;OJ
la _ alla	^GI6
la _ annuelle	[ER9
la _ ante	CC;j
la _ anterior	-9w=
la _ antigua	;Nh@
la _ arrive	?h>8
la _ assicurazione	R>LV
la _ associativa	aIBC
la _ así	DCfB
la _ au	=Ue6
la _ banca	jD:G
la _ bancaria	;D]N
la _ c'est	<FRW
la _ carta	=EMa
la _ casa	aLH@
la _ che	bEI=
la _ ci	C;@g
la _ come	aG;P
la _ completa	aJQ<
la _ con	W[?L
la _ condominiale	aN>K
la _ cubre	4DcQ
la _ da	E9YW
la _ dalla	]BV;
la _ dei	OD9c
la _ dell'idraulico	>Ci5
la _ della	C>M_
la _ delle	>=aI
la _ des	NT>]
la _ devient	@;TZ
la _ directamente	eI=A
la _ directiva	;X]3
la _ domiciliada	HKb@
la _ e	4@gH
la _ el	pFP-
la _ electrónica	>=Eb
la _ emisora	EE<d
la _ en	AQf9
la _ energia	HF@_
la _ este	aTE4
la _ et	VZ@G
la _ f	DR>V
la _ fa	IaK?
la _ factura	8EiA
la _ fattura	;_R@
la _ fija	VKV@
la _ foncière	CKbA
la _ fue	a]A9
la _ grati	JFj7
la _ guardada	a@K9
la _ haga	=XVE
la _ il	d<@I
la _ in	QFd-
la _ judicial	ZG;V
la _ junta	?HEc
la _ jurídica	EDb>
la _ la	W4ZH
la _ le	GAf>
la _ lettera	<ZLM
la _ limite	ILc@
la _ lo	gE2M
la _ malati	aI=X
la _ merci	J:c<
la _ mitad	=IbD
la _ n	<fR5
la _ n'a	JJc<
la _ n'est	9UaD
la _ ne	68aY
la _ no	9Rt"
la _ o	EK9e
la _ paga	i<D(
la _ pagada	3HlB
la _ pagado	XEM@
la _ para	;;V[
la _ parte	=HPX
la _ pas	BJ<_
la _ pendiente	9a^3
la _ per	H^(_
la _ periódica	9Ak<
la _ posizione	X:]=
la _ pour	<T6g
la _ precedente	7JfH
la _ prend	fE;C
la _ prima	GH?a
la _ précédente	.>x7
la _ présentée	dK>>
la _ pure	FaC?
la _ può	EJc?
la _ pública	Z^<9
la _ qr	9DTV
la _ que	_<>U
la _ quedará	AKbI
la _ qui	N@LV
la _ quietanzata	<Ie@
la _ r	<cGL
la _ rata	O@XI
la _ regalo	PAa*
la _ registrata	G=fA
la _ resta	.2kG
la _ restant	KFc>
la _ reste	2@cH
la _ richiesta	6aGJ
la _ risulta	i>A2
la _ règle	fKB8
la _ sans	l;3E
la _ santé	IGa?
la _ scuola	XLV8
la _ se	b=EP
la _ será	BEc>
la _ si	FI?b
la _ sigue	;?o8
la _ siguiente	=?UT
la _ sin	B>q0
la _ sociale	XAX<
la _ solde	^A@L
la _ structurée	EKf9
la _ su	aB7W
la _ suivante	D@aL
la _ sur	R<RT
la _ tiene	:CCe
la _ usted	7KdG
la _ va	Q4WQ
la _ verrà	a<KC
la _ versée	TGe2
la _ via	AX=Y
la _ viene	lD1B
la _ votre	NJg/
la _ y	SW=Y
la _ ya	Q<QP
la _ à	VG@a
la _ è	caA2
la _ échéance	PLW@
la _ íntegra	fH;;
la administración	aD=M
la anterior	C9o3
la anulación	GGfC
la anulación de	GGfC
la app	@F>d
la art	ZCY2
la aseguradora	Z>=S
la aseguradora del	TFX8
la aseguradora el	hIE9
la asistencia	:W_>
la asistencia jurídica	EDb>
la autorización	=MaL
la avería	FKb<
la ayuda	:AYR
la baja	G>US
la banca	W?g"
la banca a	BId9
la banca ha	XFV=
la banda	Y<W6
la banque	GF<d
la bici	?C:j
la boleta	=cO5
la boleta del	=cO5
la bolletta	[OU3
la bolletta :	bM>N
la bolletta di	OIa:
la bolletta non	GFe9
la bolletta resta	EKaE
la bolletta è	bR<>
la bonne	;b[-
la bonne arrive	?h>8
la butti	6aW9
la caf	K@g4
la caisse	Z<FP
la caisse ne	<CRZ
la cantidad	Q?OS
la cantidad arriba	VBV?
la cantine est	bF>J
la caparra	P>i6
la carrozzeria	ZDQ8
la carrozzeria la	TJW=
la carta	O5aH
la carta di	=JbG
la carta registrata	G=fA
la carte	V<MO
la carte #	WKS>
la carte présentée	dK>>
la carte que	O>Z@
la cartella	Hf?2
la casa	2o56
la cassa	^C8Y
la cassa malati	aI=X
la caution	:Hi?
la cauzione	CBj6
la cauzione non	HFb>
la charge	NDa8
la charge de	BIf5
la clinica	bF>E
la clínica	aJC?
la cnesst	e9R,
la cobertura	5?Ih
la cobraremo	]KH@
la cobro	Ga@R
la colegiatura	]H8T
la comida	AB;d
la comisión	B]M?
la commission	Ba?D
la commissione	C^N7
la commune	WaT*
la communication	EKc@
la communication structurée	EKf9
la compagnia	i8<;
la compagnia di	VEW:
la compagnie	FS?Y
la compañía	eCE>
la complémentaire	IGa?
la complémentaire santé	IGa?
la compra	LIb>
la comunidad :	=Mh7
la comunidad de	hE>6
la comunidad ya	cHD;
la condonación	E=d=
la condonación de	E=d=
la consegna	IMc<
la consejería	a:P7
la consejería abona	[HP<
la consignation	bBI8
la consommation	f:M5
la consulta	bBL5
la consultation	^Jc,
la contestation	DAk5
la contravention	JVU@
la copia	SCa;
la copia della	EHc<
la cotisation	bMCC
la cotisation de	bD?M
la cotisation n'est	>[Z@
la couleur	aCS9
la coupe	aCS9
la créance	?[HL
la créance est	@_IE
la cuenta	X4EX
la cuenta :	1Hi@
la cuenta del	:JCd
la cuenta es	LM/a
la cuenta que	aK?H
la cuota	a;a<
la cuota #	>IaO
la cuota domiciliada	HKb@
la cuota fija	VKV@
la cuota por	<LdD
la cuota se	aL@C
la date	>FeH
la date limite	ILc@
la de	<KaU
la declaración	M_P+
la delega	<MH_
la demande	==WP
la dependencia	>HSV
la derrama	_;KH
la derrama de	S?QK
la derrama del	ZIb>
la detrazione	99TU
la deuda	6r8G
la devolución	[>DT
la devolución de	XHR=
la dichiarazione	=MaN
la differenza	;Kk4
la différence	:@l8
la ditta	jA91
la domiciliación	.@~-
la domiciliation	8FiL
la domiciliazione	J@i1
la domiciliazione bancaria	=GVR
la domiciliazione e	DHk5
la domiciliazione è	[@R?
la douane	HaA@
la décision	AEj7
la empresa	Y5Z8
la empresa paga	AOaI
la entidad	72fI
la entrega	THZ8
la entrega de	THZ8
la escuela	^H@F
la espera	ALe9
la factura #	9]a%
la factura :	_@J8
la factura a	<s<&
la factura anterior	4CoB
la factura de	aA:M
la factura en	FMj8
la factura f	H^E?
la factura n	Ge<>
la factura que	GCb?
la factura siguiente	C@VQ
la facture	DLaB
la facture #	Ha@R
la facture :	Q:?a
la facture est	X?QC
la facture fa	J[L?
la facture n	=dR0
la facture précédente	.>x7
la facture restant	KFc>
la facture reste	BMg<
la falta	HIaE
la falta de	HIaE
la famiglia	^C<T
la famiglia non	^C<T
la familia	TOT3
la famille	,EaO
la fattura e	BHbF
la fattura n	GMa>
la fattura precedente	7JfH
la fattura quietanzata	<Ie@
la fattura risulta	c>G4
la federación	WEP?
la federazione	YFQ:
la fianza	h;R1
la fianza :	[EM<
la fianza no	JAi7
la fianza que	aK@A
la fiducia	EF:a
la finca	_>4Z
la firma	AHaF
la fornitura	AIDa
la franchigia	/Jt4
la franchigia di	AMc>
la franchise	1HS]
la franchise de	8No0
la franquicia	=NdC
la franquicia de	=NdC
la galette	;JIe
la garantie est	LE@a
la gita	WV=N
la gita a	aY@7
la ha	XEM@
la ha pagado	XEM@
la invitiamo	DGBa
la junta directiva	;X]3
la ley	FD<e
la licence de	aLBE
la licencia	WEP?
la licenza	ZLV7
la liquidación	1ZcB
la livraison	ALbB
la llave	AACa
la luz	8EZW
la línea	[?TE
la línea de	?Ed?
la mairie	e@O6
la maison	@]@P
la majoration	?aFA
la mano	>CaH
la materia	HF@_
la materia energia	HF@_
la matrícula	a?S=
la matrícula en	GOg8
la mañana	GC>a
la mensa	ZAY.
la mensa di	ZBP8
la mensilità	aH@F
la mensualidad	bFF8
la mensualisation	6Jl6
la mercancía	R9HZ
la minuta	LH]@
la mitad	;>v0
la mitad del	6An6
la moitié	,:t6
la moitié de	?IcC
la mora	<7n>
la multa	K_O<
la multa resta	>=j5
la multa è	YY?C
la mutua	j<S(
la mutua no	@Gb?
la n	BHq2
la n #	GEo3
la nonna	VEW8
la nostra	:dDH
la nostra fattura	C^=R
la nostra lettera	?]R:
la note	L]?V
la notification	I?ZL
la nueva	>Hi7
la nómina	_FQ9
la obra	NG^8
la oferta	LJa@
la oficina	8AaP
la orden	FGi7
la ortodoncia	SGX@
la otra	CGaE
la otra mitad	=IbD
la paga	lD:E
la paga il	jJ5I
la paga la	bN@C
la paga su	eL=A
la paghi	7IhA
la paghiamo	TJW=
la paghiamo noi	TJW=
la pague	Cf;G
la paie	eE?>
la part	MMe;
la parte	9Ds5
la participación	aFI:
la participación en	aFI:
la partie	a>RC
la partie adverse	a>RC
la pensión	oB=/
la permanencia	DEDe
la polizza di	jF=/
la polizza qr	9DTV
la polizza è	F_>U
la porti	=Df:
la poste	?L8j
la pratica	:d>K
la precedente	</r6
la preghiamo	@S[E
la preghiamo di	@S[E
la première	RD9b
la prenotazione	C>^J
la presentación de	HHaA
la presente	1aBV
la presente fattura	?X]4
la prestación	FFa<
la prima	aMN>
la prima anual	ZH]7
la prima en	GLi8
la prime	1>[Q
la primera	SB>_
la prise	=Kf=
la prise en	=Kf=
la prochaine	JGa>
la prochaine facture	=HdE
la prochaine échéance	PLW@
la proforma	9<o3
la prossima	aB3a
la provision versée	TGe2
la prueba	JFj7
la prueba grati	JFj7
la précédente	?:p1
la présente	RS>[
la présente facture	_^8O
la próxima factura	DMaL
la próxima junta	?HEc
la puntualità	HAi3
la période	?FO]
la póliza	0^TK
la que	fK<;
la quietanza	=HXY
la quota	[H_"
la quota a	8JfL
la quota associativa	aIBC
la quota di	ZNN7
la rata condominiale	aN>K
la rata di	JL;_
la rata non	?LVP
la reclamación	;aN6
la reclamación no	EEb=
la rectificativa	<cGL
la rectificativa r	<cGL
la regularización	^HK<
la regularización es	YIN@
la remise	=R^B
la renta	5]>Y
la renta #	F1Ge
la renta de	FaAG
la rentrée	?FcB
la reserva	C?aV
la restitution	ZJO?
la restitution du	ZJO?
la retta	R5e0
la revoca	>Ge<
la revoca del	>Ge<
la ricevuta	L9YL
la ricevuta del	?Gf;
la richiesta	JY9]
la réception	c?:M
la régularisation	^[A@
la régularisation annuelle	[ER9
la régularisation de	aFF<
la réservation	P>a7
la saisie	aHR8
la sanción	BcU5
la sanción se	cM<I
la scadenza	I@g>
la scaliamo	aJE?
la scaliamo dalla	aJE?
la seconda	K>SQ
la sera	ACCb
la señal	a9Y,
la señal que	aEN;
la signature	@KaK
la siguiente	GMbD
la société	WHR4
la sola	BaU<
la somma	dL>D
la somma verrà	aCCA
la somme	D<ZQ
la somme de	QKV?
la somme reste	?Gg>
la somme sera	?JdF
la sortie	JaR:
la sortie au	J_@E
la sospensione	AAf>
la sospensione delle	BBk4
la source	EFb=
la spesa	M?^7
la stessa	7Lh?
la struttura e	>JaH
la sua	O5JY
la sua assicurazione	R>LV
la sua banca	iF9I
la sua carta	>FQW
la sua posizione	X:]=
la sua richiesta	E:Ja
la suite	WCX9
la suite de	_L@G
la suma	IK?a
la suspension	HK<d
la tari	X6a=
la tarjeta	p=>?
la tarjeta guardada	a@K9
la tarjeta que	eIAC
la tarjeta regalo	YES6
la tasa	]XT%
la tasa de	VAa/
la tasa se	7Fi;
la taxe	8=i?
la taxe est	@G_E
la taxe foncière	ELc<
la terza	AEAd
la tienda	B>^Q
la titulaire	dHA:
la totalidad	Wd5I
la totalité	kM:;
la totalité de	VX<L
la totalité des	hI=>
la totalité du	b<M2
la transferencia	><]P
la trattenuta	=Kh=
la trésorerie	KL>a
la trésorière	YE8X
la tua	R=C_
la tua scuola	XLV8
la tva	F@cC
la veille	@;g<
la vie	BFf?
la visita	XaM5
la vía	XD;W
la web	[K?S
laag	=MQ[
laat	(Qp9
laat _ deze	BGe=
laat _ ¤	I?c?
laat afgezegd	?;g<
laat dan	JM<c
laat geannuleerd	D6k9
laat voor	DHb?
laat voor deze	DHb?
laatst	4IWZ
laatst _ betal	=Ng:
laatst ontvangen	6JWY
laatst ontvangen betal	=Ng:
laatste _ #	0g1D
laatste _ :	TKi3
laatste aanman	6/ZJ
laatste maand	HHb?
laatste op	=D>g
laatste op #	>D>g
laatste termijn	aF=C
lab	c?3C
label	?FBb
labor	;=Pb
laboral	]KL=
laboral _ la	]KL=
laboratorio	=?Ai
laboratory	<6<k
labour #	B<=i
lacombe	BAAa
lacroix	O?QU
lacroix est	UHX=
lads	?@Bb
lage	B?@f
lager	D8;f
lago	BCDa
lake	M@E_
lakshmi	=9?e
lamal	<A@d
lambert	=C>g
lamp	=EKd
land	;>9n
landesjustizkasse	A=?g
landkrei	@=>h
landlord	V8]:
landlord _ the	CId>
landlord _ this	fEG6
landlord pays	KIa8
landlord pays this	jJ6B
landlord settl	aG@A
lane	58Tb
lane _ club	GGd@
lang	<?RX
langer	1ao*
langer _ u	<hG1
laps	9G<o
larch	N>C]
large	A=:h
large print	B>:g
larkmobile	A>Bd
las	=OTY
las #	KE?b
las # :	CN@d
las _ #	@EZQ
las _ :	?JYP
las _ cuota	M?a<
las _ de	6GLa
las _ del	?_LB
las _ empiezan	@IHa
las _ en	9Ek9
las _ fija	YIN@
las _ las	[<a9
las _ no	gC>7
las _ que	ED;f
las _ se	VI7_
las _ semana	IMaA
las _ y	JYa9
las cita	KKaD
las clas	<;eC
las contribucion	[KS7
las costa	fHT'
las cuota	G=TV
las cuota de	EK9f
las cuota fija	YIN@
las familia	V8^2
las familia no	gD;9
las molestia	>[8Z
las obra	4T;a
las ocho	HLaE
las ocho semana	IMaA
las tasa	DHaD
las tres	P@V@
las tres cuota	P@V@
las última	KMb>
lascia	9fM5
lasciare	A@5j
lasciato	U<f5
last # days	MM>b
last _ #	>V_C
last _ :	:L^H
last _ debit	bKa2
last _ for	GKCc
last _ month	HNc>
last _ on	DLDa
last _ receiv	8Ln8
last _ rent	=Ne@
last _ so	a_J7
last _ was	5HbI
last _ you	KN?a
last _ zero	CIi7
last _ ¤	6F]P
last bill	.A[S
last bill zero	JJc=
last bill ¤	CJm3
last date	AI@i
last date #	DLKc
last direct	aMX9
last direct debit	aMX9
last five	NNaA
last invoice	<Kg<
last month	<KdB
last month's	ILh8
last month's debit	VMZ?
last month's rent	=Ne@
last one	<AQZ
last paid	-GdF
last payment receiv	AMr0
last statement	?HLa
last time	_B;L
last year	@G?i
last:!	C1Jl
last:%	KJ?^
last::	>"Gn
last:;	S<&i
last:?	<6"~
last:a	9Q2f
last:aan	KDBa
last:aandeel	C>Ea
last:aangetekend	CAEa
last:aanman	0*aG
last:aanslag	6WYP
last:aanslagbiljet	55m4
last:ab	[<GO
last:abandonnée	8u9+
last:abbuchen	5@Ub
last:abbucher	n?:-
last:abbuchungsauftrag	rG-7
last:abgebucht	q5M&
last:abgelehnt	"-~*
last:abgerechnet	SI<^
last:abgesagt	GEc<
last:abgeschlossen	l8J6
last:abgesetzt	6pN0
last:abgezogen	o.D9
last:ablageexemplar	7p80
last:abona	k@88
last:abonada	Q<[7
last:abonar	;@bP
last:abonnement	3@Sa
last:abono	LX*T
last:abrechnung	:UD^
last:abschläge	6@.p
last:abwasser	?CDe
last:acceptgiro	-;s7
last:accolta	F>TR
last:acconto	=<=g
last:accordée	Hg9;
last:account	EHAf
last:aceptada	mD3=
last:acompte	cH=F
last:acquittée	d-HF
last:actief	3KnD
last:action	=TDZ
last:activo	gJ6J
last:activé	@d8X
last:actual	4:8o
last:addebitata	d=Y(
last:addebitati	JIm1
last:addebitato	ADbE
last:addebito	:cM5
last:added	3C^Z
last:adempiere	HBEa
last:adeudo	X2S>
last:adicional	??O_
last:adjunta	GNdA
last:adjustment	6U*^
last:administrador	??@c
last:administratie	:HPV
last:administratiekosten	EIf>
last:advice	>B=d
last:advocaat	S?CZ
last:af	d:;M
last:afgeboekt	Se57
last:afgebroken	1B]S
last:afgegeven	XDV6
last:afgelopen	.EkA
last:afgerekend	d@W*
last:afgesproken	dD@=
last:afgewezen	B*r1
last:aflever	[?U5
last:afschrijven	B@cM
last:after	B@;e
last:afvalstoffenheff	:?ZT
last:ag	>@>g
last:again	7JI^
last:agency	^;9Y
last:agent	BCAa
last:agenzia	cL<P
last:agosto	R>WH
last:agreement	VD>Y
last:agua	>C0k
last:aktiv	h9A6
last:alcantarillado	>CBb
last:alguna	a^:H
last:all	@EFd
last:alle	jE59
last:allegata	7=?k
last:allegati	UH?X
last:allegato	&@Oe
last:alquiler	;CP[
last:alta	A?^H
last:altro	R]D?
last:alumno	DF9f
last:alway	[E@K
last:am	)8&~
last:amount	?'9v
last:amt	_@?E
last:an	C:Ef
last:angeben	?6SZ
last:angelastet	ZI@V
last:angenommen	ADb>
last:angerechnet	?Ag8
last:annahmestelle	B?Fa
last:anneli	AIHa
last:anni	88XS
last:anno	EI=c
last:annuleringskosten	@9[X
last:annullamento	G=dB
last:annullata	"uD1
last:annullato	@m9A
last:annulliert	El9=
last:annulé	2[#X
last:annulée	1iI;
last:année	@FBc
last:ans	05Pa
last:ante	A=aN
last:anteil	>C@c
last:anterior	3)?w
last:anticipé	F@bE
last:antérieur	<5-q
last:anula	JCa?
last:anulada	1w?&
last:anulado	Au0:
last:anyth	rA<0
last:anzahlung	1A1p
last:aow	bL?I
last:août	TAj3
last:aparte	TYW:
last:app	I>E_
last:appeal	Da9M
last:appli	Je?F
last:approv	aKI7
last:apremio	A@[K
last:april	XN>M
last:aprile	_NW<
last:arbeit	=@Bd
last:arbeitgeber	n@33
last:archiv	@g9;
last:archiviato	CgC9
last:archivio	BaR9
last:archivo	?n<:
last:arrear	<@,r
last:arrendador	_F8M
last:arriv	D>[Q
last:arrive	?h>8
last:art	gG8M
last:ascensor	=?>g
last:asegurado	B@aA
last:aseguradora	G;9c
last:assessment	>;_D
last:association	?=;j
last:assuranc	DI@b
last:assurance	D99d
last:assuré	D?C_
last:atentamente	@<Af
last:attach	?G;c
last:attendu	DdC;
last:attente	)Av7
last:attiva	g<L9
last:attivo	^9EI
last:auf	?VZA
last:aufbewahren	?4fF
last:aufgehoben	-|80
last:aufgerechnet	o793
last:auftrag	E=>h
last:auftraggeber	:G[S
last:august	_P:F
last:aus	A+bR
last:ausgebucht	:h?<
last:ausgeführt	XP?S
last:ausgeglichen	q,L"
last:ausgeschlossen	@JTR
last:auslagen	1>Bk
last:auszugleichen	4:aZ
last:authority	M95]
last:auto	B=5j
last:automatica	<CWW
last:automatically	/>[c
last:automatico	K;[D
last:automatique	gC+O
last:automático	a>T0
last:autopay	]G[#
last:autorizzata	_:L;
last:autorizzato	9Bk4
last:autotutela	EX>T
last:autumn	A@Ae
last:av	>;Ah
last:avancer	aICE
last:avant	GG?b
last:avenu	FcA;
last:avenue	Gc@G
last:avis	<=.p
last:aviso	*Qq1
last:avoir	Im9"
last:avril	RD@U
last:avv	B@Cc
last:avvenuto	1FlD
last:avviso	.<^_
last:away	:WAY
last:ayuntamiento	XW<Y
last:año	DO=d
last:años	BC3i
last:b	:Q6j
last:baan	E]>Q
last:back	8<Hd
last:baja	@HRW
last:bajío	FECa
last:bakker	C?H_
last:balance	@="~
last:balie	6E<k
last:banca	L9WL
last:bancaire	eJ<H
last:bancaria	iAQ*
last:bancario	d7R;
last:banco	U"XI
last:bancontact	k?89
last:bank	K<OY
last:bankeinzug	u3A,
last:bankgebühr	H@QV
last:bankverbindung	EAAc
last:banque	3DaV
last:bar	XR5H
last:barn	CBAb
last:barra	FJ8g
last:base	DAGa
last:basisverzeker	AA@a
last:beachten	D[8Q
last:bedankt	c="T
last:bedrag	C0WX
last:beermann	>Ab@
last:before	BB<j
last:begleichen	<@VU
last:beglichen	p2F,
last:behandel	3D_X
last:beheer	aB8P
last:bei	@1[T
last:beitrag	R:3e
last:beitragsrechnung	>7m3
last:beiträge	D=SV
last:bekend	@He>
last:bekommen	a9?G
last:belast	o>25
last:belasten	jI96
last:belastet	z9?(
last:belastingen	@^BI
last:beleg	CA:g
last:bell	CDBb
last:belmarez	XIR?
last:below	E7ZQ
last:benefit	E>SZ
last:bent	I>]C
last:berechnen	HH@c
last:berechnet	,'fR
last:berechnung	IbB;
last:berekend	<a^)
last:berücksichtigt	6<e?
last:bescheid	8HbD
last:beschouwen	CeAD
last:bestaan	G;^G
last:bestehen	?7m4
last:bestemd	HaM?
last:bestimmt	YX:?
last:betaalbewij	>Lf>
last:betaald	W6BU
last:betaaldatum	>@G^
last:betaalt	i65G
last:betaalverzoek	1Za,
last:betaalwijze	S<8W
last:betalen	@UMV
last:betalingsachterstand	>;L]
last:betalingskenmerk	>DH^
last:betrachten	I[>V
last:betrag	.3Se
last:bezahlen	:Xa@
last:bezahlt	X65V
last:bezorger	YEX;
last:bezwaar	Dh?5
last:beëindigd	HA9e
last:bien	CHAa
last:bientôt	CI?a
last:bij	J:NZ
last:bijdrage	>=]G
last:bill	L9>k
last:bimestre	9EWe
last:bins	CBFe
last:bis	V@"a
last:bitte	2AWS
last:bitten	8HaG
last:bizum	I@VM
last:block	DIDa
last:boek	aE;F
last:boeken	3GhP
last:boekhoud	@c?>
last:bolletta	:aX;
last:bollettini	FHd9
last:bollettino	?.u.
last:bollo	65Ma
last:bonificación	C;I^
last:bonifici	kC7;
last:bonifico	/9S_
last:book	X(7Y
last:borg	dE7@
last:borrador	;m?3
last:bozza	8p;0
last:branch	HECa
last:brandt	BBBd
last:brief	<??f
last:brutto	1;[Q
last:brömmelkamp	WC@U
last:btw	=4<p
last:buchhaltung	3i09
last:bureau	E6_O
last:busines	h;;@
last:bußgeldstelle	DA@c
last:bv	@>Bd
last:by	C*"~
last:bénéficiaire	^E>Y
last:c	P5,q
last:cabinet	SEY;
last:caisse	:[d,
last:caissier	g@.A
last:caja	N2cD
last:cajero	=FTU
last:cake	CCFa
last:call	HF;d
last:callum	GDGa
last:camp	BDEa
last:cancelada	"a=]
last:cancelado	i:,U
last:cancell	1Y;V
last:cancellata	@h:;
last:cancellation	C@OZ
last:cantidad	FV@W
last:card	0/"~
last:care	477p
last:cargo	+ZGd
last:carico	0=V]
last:carta	WC3a
last:carte	;@UU
last:casa	2s05
last:cash	S3]H
last:cassa	0HRa
last:cat	BDEa
last:cauzionale	a@P>
last:cena	:JGh
last:centre	;CCg
last:cero	Vp"8
last:cerrado	aFa<
last:certificate	ZD=N
last:cgi	DX"h
last:chang	@BaP
last:change	:<]K
last:charg	(7Wm
last:charge	..>x
last:check	N>HZ
last:checkout	iMC7
last:cheque	-=jN
last:chf	,26w
last:chiamata	DB:e
last:child	AEGa
last:chiusa	^T5L
last:chiuso	?Y<Y
last:choir	DBEa
last:chose	@K[U
last:chèque	H;Ja
last:ci	6sE(
last:circulación	HIDa
last:circular	C?<c
last:claim	3:XU
last:claire	@Ba@
last:clas	G<Fd
last:classe	FFAa
last:clear	J5QY
last:client	87eL
last:cliente	:"vF
last:clinic	a95R
last:clos	_^5>
last:close	Y=6[
last:clínica	aH9P
last:clôturé	I?SP
last:co	?=Cd
last:cobertura	?AaA
last:cobra	]b1D
last:cobrada	PA]1
last:cobrado	m1%;
last:cobranza	P@NU
last:cobrar	:;g6
last:cobro	"]a>
last:coche	PIV5
last:code	<Cj=
last:col	B@De
last:colaboradora	?<aF
last:colle	@B?c
last:collect	W98_
last:collection	U:-a
last:collector	FDFa
last:come	?C_I
last:commande	VB?[
last:commission	Ba@B
last:committee	?PNT
last:commune	Bb=K
last:communication	EGKa
last:compagnia	dI:F
last:company	6S?Z
last:compensation	f;9=
last:complaint	;NUQ
last:complet	kA,O
last:completado	jBG:
last:completato	rC./
last:completion	7HfA
last:completo	;>X[
last:comprador	;CK]
last:compresa	W<4Z
last:comprobante	5AcG
last:comptabilité	<j?6
last:comptable	I_@G
last:comptant	H<]J
last:compteur	H]9K
last:comptoir	B<dB
last:comune	QY>G
last:comunidad	=CS]
last:concept	6r7.
last:concepto	FA=d
last:condominiali	:C:h
last:condominio	aB5Y
last:condonada	/m75
last:condonado	1s,1
last:conductor	QBf6
last:confiance	R>LR
last:confianza	CE4d
last:conforme	XG>W
last:conguaglio	8FXY
last:conoscenza	m?2<
last:consegna	a@T*
last:consejería	g?5C
last:consulta	N[R1
last:consultation	EECa
last:consumido	MIg7
last:consumo	<>5n
last:contabilidad	Bl28
last:contant	e/Z/
last:contanti	c9T5
last:contatore	GHBb
last:conto	Ya=H
last:contrat	CIc>
last:contrato	=?=f
last:contratto	>8h<
last:contravention	@8=i
last:contributie	#Id;
last:contribution	?BUV
last:contribuyente	C;[N
last:controparte	gA=9
last:copia	E97i
last:copy	Ns/.
last:corona	9B@h
last:corrente	DFaB
last:correo	JCj1
last:corriente	bD;O
last:corriere	^6a3
last:corso	[>EK
last:corte	BD>d
last:cost	/9/u
last:coste	N_U;
last:così	W^A7
last:council	653y
last:counter	WJW;
last:county	DDEa
last:coupon	=ECc
last:cour	a88a
last:courant	5;Mg
last:courrier	9SQR
last:court	]@9O
last:cover	3>8q
last:cr	;BhB
last:credit	=,6r
last:creditcard	MFa9
last:creditfactuur	=i>7
last:crediti	@?aJ
last:creditnota	<t"/
last:credito	BnIA
last:creditore	@ULS
last:crou	E9g<
last:crèche	a<>M
last:crédit	:]SO
last:crédito	Hp,9
last:cta	<?Bc
last:cuota	D=SZ
last:cupón	?GbH
last:current	DDEa
last:custom	A:;g
last:customer	a)EP
last:cvf	DCJa
last:d	178u
last:d'annulation	=<h;
last:d'avoir	:n30
last:d'essai	Ai=3
last:d'habitude	[I@Q
last:d'honorair	W;<a
last:d'imposition	84l6
last:d'imposta	Q<g2
last:d'octobre	?E]M
last:d'échantillon	3>9k
last:d'échéance	0.Ua
last:da	B>8j
last:daarna	>FAe
last:dag	?JZP
last:dagen	1DNa
last:dagteken	D@Af
last:dal	<@Cd
last:dank	W6Z0
last:data	<@Na
last:date	H8Bj
last:datum	:7Y^
last:day	BAPa
last:days	7RKU
last:dd	dBR7
last:de	L=@a
last:debit	g7"a
last:debito	bC8W
last:debt	?;?h
last:dec	1E>v
last:december	U1-]
last:declin	%2hI
last:deduction	4D=j
last:deel	8<L_
last:del	;52r
last:delivery	HD9c
last:dell'assicurato	7C[Q
last:dell'assistito	8IdE
last:dell'inquilino	7Ef<
last:dell'ospite	3Dl9
last:dell'ufficio	>aT;
last:deltour	bCBH
last:delà	EGBb
last:demand	*CYQ
last:demande	>CJ]
last:demandé	Ve;7
last:demeure	8:e=
last:demora	EI0n
last:denegada	/6u0
last:denuncia	EC=c
last:deposit	Y9,b
last:dept	C@Ea
last:derrama	bD3X
last:description	@=Ag
last:descuento	<JWN
last:desk	&=[X
last:dessou	C4aI
last:dessu	AF@b
last:destinatario	J8b<
last:destroy	DeC7
last:detail	?@?f
last:dette	;_EM
last:deuda	*Sa?
last:devolución	E6*u
last:devuelto	2%aT
last:dgn	dJI;
last:dh	<D?h
last:dhr	DACb
last:dic	AHCd
last:dicembre	88<o
last:diciembre	;AHc
last:difference	:>WZ
last:diffida	EE@a
last:différence	A<O_
last:digital	KMb?
last:direct	c?I@
last:directement	iG><
last:directly	r@04
last:direkt	fM6I
last:diretto	X4:P
last:discapacidad	F[S?
last:disguido	Hb??
last:disponibile	cH7[
last:disponible	KL4e
last:disposal	DAFa
last:disregard	@i3O
last:dm	A[Y?
last:do	C?>g
last:document	9hR0
last:documento	J2U[
last:doganale	IaB?
last:domestici	97k5
last:domiciliación	=/9n
last:domiciliada	hK?6
last:domiciliado	z)B"
last:domiciliar	C:k9
last:domiciliata	m3L'
last:domiciliation	W=>Z
last:domicilié	G6cL
last:domiciliër	s?3:
last:don't	bI;U
last:done	d?6C
last:donné	8H>g
last:door	?B@e
last:doorgehaald	3x3)
last:dorthin	?AYO
last:dossier	9PC^
last:douane	Be?A
last:dovuta	2]FS
last:dovute	JCb?
last:dovuto	?VQG
last:dr	)32~
last:dra	C@Ea
last:drinkwater	A<[W
last:driver	VF2V
last:droit	GDr,
last:dropp	EV?Q
last:du	2K[Y
last:due	"SVY
last:dues	aF>J
last:duplicidad	Ic@C
last:durch	O98Z
last:durchgeführt	aBH7
last:durée	<?^S
last:débit	<V;a
last:débité	>a^:
last:débitée	@9i7
last:déc	BDMc
last:décembre	H;2j
last:déduit	A=YS
last:département	aG?E
last:déplacement	N7Bb
last:désignation	A@Cc
last:détruire	Fe?<
last:día	8YDV
last:días	BDbF
last:dû	"+Du
last:e	E6Je
last:each	.9YO
last:efectivo	W1XC
last:efecto	>n?8
last:effectuer	eG,L
last:effectué	lD96
last:effetto	@h<8
last:eigenaar	V=<_
last:ein	W3EX
last:einbehalten	jA:8
last:eindafreken	.2w+
last:eingegangen	K3VR
last:eingeht	;;aK
last:eingelangt	>8Ya
last:eingelöst	^BJ<
last:eingezogen	jDJ,
last:einkommensteuer	D@Eb
last:einschreiben	?>Ae
last:einzahlen	WJd3
last:einzahlungsschein	GZ;a
last:einziehungsauftrag	lE6/
last:einzuzahlen	9YLN
last:einzuziehen	WIW7
last:el	??<d
last:electricity	AADe
last:electrónica	A>=d
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Be
last:elettronico	[A=T
last:eliminata	:k86
last:els	^GX6
last:else	JL@_
last:eltern	>BAd
last:email	EDCb
last:emessa	FT@T
last:emil	A>Fe
last:emisión	AADc
last:emitida	A;Fe
last:employeur	VCQ7
last:empresa	p;%H
last:encaissement	5An9
last:encaissé	R4aA
last:encaissée	[']6
last:enclos	J@<a
last:endbetrag	:/dQ
last:ene	;IJf
last:energie	A>Ua
last:energiebelast	@="x
last:energy	><>j
last:enfant	Ha=C
last:enregistré	8=aF
last:enregistrée	hH8E
last:enroll	6BOW
last:entfällt	Iq6)
last:enthalten	Q4WQ
last:entidad	UC>]
last:entnommen	r3,2
last:entrate	;F_Q
last:entregada	dD8G
last:entrichten	9AdH
last:entrichtet	e>8I
last:entro	L8"{
last:envelope	AB?c
last:er	9JNi
last:erfolgt	nI2>
last:erforderlich	]QI1
last:erhalten	d5>H
last:erhoben	La/W
last:erlassen	1~0#
last:erledigt	[i00
last:erloschen	-6o6
last:erreur	KaAA
last:error	6d.N
last:errore	=Ic5
last:ersetzt	4AcR
last:erstattet	:;^K
last:escrow	ZC<Z
last:esigibile	>%~*
last:especial	FLa<
last:espèc	KE_<
last:esta	>eH7
last:estado	N;6b
last:estimada	HA6k
last:estinto	=aBA
last:eur	?GaL
last:euro	-*_X
last:even	DD<f
last:examen	?8cB
last:example	999n
last:exces	AGDb
last:excus	Ch;5
last:executor	B@bB
last:exemption	E@@c
last:exigible	"Rv"
last:expediente	LJ>b
last:expir	3@Qa
last:expirée	6=m5
last:extra	EE:g
last:f	88,x
last:facsimile	7r6.
last:factura	L:^J
last:facturado	<CEa
last:facturatie	H^>H
last:facture	AFc@
last:facturé	4ZXG
last:facturée	3Jj%
last:factuur	?Fc@
last:factuurdatum	RC<]
last:fahrt	DG=c
last:fam	9:>k
last:famiglia	<DcF
last:familia	*Yg1
last:familiar	@?Ab
last:famille	@EXR
last:family	<CVX
last:fattura	;*Z]
last:faveur	A:cC
last:favor	g9#k
last:feb	Y=6Q
last:febbraio	bG<B
last:febrero	ZM:R
last:februar	aF:R
last:februari	h5W6
last:february	T57Y
last:fecha	<ADd
last:fee	I.=n
last:fees	*L0n
last:fehlgeschlagen	(;x6
last:fehlt	0:q4
last:ferri	_?7G
last:festgesetzt	D9^R
last:festsetzung	A=Dd
last:feststellen	7AVT
last:fianza	c=/N
last:fidélité	?B?e
last:fijo	=7>e
last:file	?NPV
last:fils	9BCg
last:final	3G_Y
last:finance	@A>e
last:finanziario	?B@c
last:fine	96X_
last:firma	<Ae?
last:firme	=Ge<
last:first	9DLa
last:fiscale	H=SX
last:fiscali	</q<
last:fissa	?@>d
last:fitt	?]:Q
last:flat	D@Ha
last:fois	,ARk
last:folgt	FcE8
last:follow	Ga:K
last:foncière	=_DH
last:fond	A:f;
last:fondi	@?i7
last:fondo	@<p0
last:for	>CWT
last:forderung	@eN4
last:forderungen	^9R2
last:forderungsmanagement	A?Bc
last:forfait	=A0p
last:forfaitaire	@A;h
last:forgiven	Ag<>
last:form	?FJa
last:forma	EaP7
last:fornitura	F@?g
last:forward	;B2m
last:frai	9NF_
last:franchise	V?,j
last:frau	FDHa
last:free	E;6h
last:freigabe	<Cd?
last:friday	@Cm9
last:frist	EG?e
last:from	R?DR
last:full	fLH>
last:fund	K64l
last:future	EIa?
last:fußzeile	HAAa
last:fällig	DDEa
last:fälligkeit	(?<j
last:fälligkeiten	>A>c
last:fälligkeitstag	fB=;
last:février	e:5E
last:g	D?@c
last:gaan	CKc9
last:gal	FEHa
last:garage	a<:V
last:garantie	IH.i
last:garantiebewij	R<:a
last:garantía	0[FZ
last:garanzia	E's'
last:garden	GFHb
last:gardien	C8;g
last:gas	?19q
last:gast	-Dq9
last:gasto	/aSF
last:gate	JH>a
last:gb	BC=e
last:geannuleerd	5v-/
last:geboekt	bJE>
last:gebracht	-Zd-
last:gebühr	8T1a
last:gebühren	@@PX
last:gebührenbescheid	?2e@
last:gecrediteerd	8kJ3
last:gedeckt	U2WE
last:geen	o3.>
last:gegenstandslo	5tB=
last:gehaald	a@W3
last:geld	BBa?
last:geltend	>a6W
last:gelukt	U=FU
last:gelöscht	Eg7J
last:gemeente	NJ@a
last:genehmigt	i?::
last:genitori	[8RF
last:gennaio	b3AM
last:genoegen	D@C_
last:geom	;?Bg
last:gepind	_>T7
last:gern	FdA=
last:gesamt	76<m
last:geschlossen	?8Pa
last:geschrapt	<t),
last:geschuldet	=W^9
last:geschäftsbedingungen	A@Bb
last:geseponeerd	<s<,
last:gesloten	8s/7
last:gestellt	KXQ:
last:gestopt	;]9Z
last:gestorneerd	;KW]
last:gestrichen	?c4H
last:getilgt	=B<e
last:geweigerd	":z=
last:gezahlt	X>JM
last:geïncasseerd	q.1E
last:geïnd	iB8<
last:giné	_=<D
last:giorni	@BAg
last:girocard	JBe+
last:giugno	Z^T/
last:given	=?LY
last:gmbh	X:;S
last:go	BJAb
last:goff	C@Ea
last:grace	HG@a
last:gracia	l=2=
last:grant	CFc>
last:grati	Bl2:
last:gratuita	Al82
last:gratuito	I@C^
last:groet	<AAf
last:grundsteuerbescheid	?]>F
last:grüsse	DBDa
last:grüßen	<D?e
last:gst	BAEc
last:guarantee	=WZ:
last:guard	FEFa
last:guardada	a@K9
last:guichet	_AY:
last:gunsten	CC4k
last:gutgeschrieben	2k8<
last:gutschrift	Fi:*
last:général	^@9H
last:générale	@BEb
last:gültig	Ac:K
last:haben	E:eA
last:habitual	aDL;
last:hall	8;>m
last:hand	=XWH
last:hasta	>C7j
last:hat	N9^G
last:hauptforderung	C?L^
last:haus	<aAM
last:heat	CADb
last:heeft	<BVW
last:heizung	CCDb
last:held	0AiD
last:here	CM;a
last:herinner	57]K
last:heur	=6Ag
last:hinfällig	;_S<
last:hinterlegt	DIh8
last:hire	@CFc
last:hnos	@?Bd
last:hochachtungsvoll	B?Cd
last:hoekstra	C?Ed
last:hogar	>BaJ
last:holm	?>@e
last:home	U77a
last:hon	?;?j
last:honorair	&6>s
last:hoofdsom	B?=d
last:hoogachtend	@=Ae
last:hora	M>TQ
last:hospital	S8=a
last:hour	H56l
last:house	6b1I
last:hr	>@@e
last:hrs	5FDi
last:ht	;:Me
last:huber	^C9T
last:huis	/m0>
last:huissier	F>g8
last:huitaine	:Fh:
last:huur	:B_T
last:héritier	;D[S
last:höhe	i84E
last:i	@=Bb
last:iban	T?l3
last:id	R9?U
last:igual	A2l:
last:ihnen	=BPZ
last:ii	7?Cj
last:il	62'{
last:impagada	4Bj<
last:impagado	,ASY
last:impago	D<[V
last:impayé	26k@
last:impayée	:=bN
last:imponibile	;;Z[
last:imponible	D@Fb
last:importe	*+:~
last:importo	O"0v
last:impossible	3:p2
last:imposte	7AR]
last:in	.NFg
last:inbegrepen	GFBa
last:inc	>@?g
last:incassata	j-7?
last:incasso	S13d
last:incassobureau	B=c?
last:incassokosten	25g<
last:incl	;A?j
last:includ	;EO^
last:incluido	IK?b
last:incombe	@@j6
last:indicada	RK[<
last:indicata	:Fi=
last:indicato	cJ?D
last:info	Wc5:
last:informatie	c<7X
last:information	SM6]
last:informativo	aa03
last:informazione	W^>?
last:ingebrekestell	D@Bb
last:ingehouden	RM?W
last:ingetrokken	+u82
last:ingezetenen	@>Af
last:ingiuntivo	C>XO
last:ingreso	e59Z
last:inh	B>Bb
last:inkassobüro	GGa?
last:inkl	@>;j
last:inmuebl	?FCa
last:inscripto	DGIa
last:insoluta	3:p4
last:insoluto	-<eO
last:installment	5H=n
last:instalment	.8]W
last:instead	9aBK
last:insuffisante	0Bo<
last:insuficiente	>A]I
last:insur	@BDa
last:insurance	2>Hh
last:insurer	HOa@
last:interes	>?<i
last:interesado	H@aB
last:interessi	?A6k
last:interest	BC7h
last:internet	@A;i
last:intero	KbT)
last:intervention	9=aS
last:intégral	hCP=
last:intérêt	A@=f
last:invoice	6?aU
last:invorder	:W<^
last:inès	A?Hb
last:irpf	UYD@
last:is	H0aG
last:ist	05V^
last:it	1gET
last:itself	U?NP
last:iva	-Y/[
last:j	-=;t
last:ja	j?2G
last:jaar	=<?h
last:jaarafreken	9Ya8
last:jahr	>HNY
last:jahresbeitrag	AH=f
last:jahresbetrag	BF>f
last:jan	A@2l
last:januar	U::a
last:januari	Q9:]
last:january	8YI]
last:janvier	[A7V
last:jeter	De;=
last:jobcenter	n824
last:joint	G4UT
last:jour	N=XN
last:journée	@GSW
last:juillet	WIX8
last:juin	hBD?
last:juli	WC?R
last:july	b>](
last:jun	a=8K
last:june	W=SM
last:juni	aWH=
last:junior	9AEd
last:juzgado	aFK=
last:k	:7An
last:kaart	J8:a
last:kantoor	UHW>
last:kapper	=>Af
last:karte	UEW7
last:kas	XET>
last:kassa	UBa8
last:kasse	S(B_
last:kassel	FDFa
last:kassenwart	4=aT
last:kassenzeichen	B=Cg
last:kassiert	r?0/
last:kaution	UF9[
last:keine	i<1K
last:keiner	n=14
last:kenntni	j>5@
last:kg	>@Ej
last:kiel	DCEa
last:kind	>4Am
last:kl	BGHe
last:klant	+W_A
last:klantnummer	@CGa
last:km	BGGa
last:know	EA@b
last:konto	h</J
last:koper	@BWQ
last:kort	7Bp2
last:kosten	.K"s
last:kowalchuk	C=Cb
last:kr	9ADh
last:krankenkasse	Z@5^
last:krijgt	@F^I
last:kunden	/?fP
last:kundennummer	E@=c
last:kva	E?Ec
last:kw	DFEb
last:kwh	=E;r
last:kwijt	2nB0
last:kwijtgescholden	+}-(
last:kümmern	VJT>
last:kündigen	C>Cb
last:kč	;FKi
last:l	P./m
last:l'accueil	4<_J
last:l'amministratore	I?8a
last:l'année	AGAe
last:l'arrivée	PHX>
last:l'assicurazione	fJ=;
last:l'assureur	>DO^
last:l'assuré	;Ei<
last:l'ignorer	DQa7
last:l'importo	=dP2
last:l'incasso	=AF^
last:l'inscription	^EX5
last:l'échéance	t;1>
last:l'état	b@<C
last:la	Da;L
last:labor	@EBc
last:labour	>:Di
last:landlord	T@OO
last:lane	EGEa
last:larkmobile	A>Bd
last:last	d@7E
last:lasten	3C;j
last:lastschrift	l7>0
last:lastschrifteinzug	T4e-
last:lastschriftmandat	:?T[
last:late	DG<d
last:latest	BJEd
last:lavoro	wC%G
last:le	"%Lx
last:left	V=OM
last:legale	HG:c
last:legali	LK?_
last:lei	,Pu&
last:leihinstrument	@@@e
last:leistung	AC?c
last:les	aQ4?
last:lesson	<?^[
last:letter	A;Qa
last:lettera	?aNI
last:letting	B?Cd
last:lever	^C=K
last:levy	:CHf
last:library	?,>q
last:licence	H?E_
last:lieferung	=NJb
last:lift	D?Bd
last:ligne	:CYR
last:like	Ca<I
last:limit	HACa
last:linde	CBEc
last:lindenhof	D>Db
last:lindqvist	C=Ba
last:line	=C=f
last:link	6=Za
last:liquidación	;.r/
last:liquidada	k<:8
last:list	FG;e
last:litr	?HCh
last:liva	IHHa
last:livreur	_5S.
last:llav	4Mn;
last:llc	DDFa
last:llp	A?Cc
last:loan	@B@e
last:locale	DF=a
last:locataire	U@Z9
last:lohn	2?YW
last:loon	OHa8
last:lost	GAEa
last:loto	?a5V
last:loyer	R>UF
last:ls	v7)1
last:lsv	aFCI
last:ltd	N74k
last:luc	ECFa
last:luce	aD;P
last:lucia	<Dc?
last:lugano	DCFa
last:luglio	AFe?
last:lunch	C=Fe
last:luz	FB=d
last:légal	GKBa
last:línea	_?9K
last:m	8?5z
last:maand	@CDd
last:maanden	AG8i
last:maart	Y]9B
last:machtig	h:/a
last:madame	AABd
last:madre	e;9P
last:mag	B6<k
last:maggio	Ff?@
last:mahngebühr	570q
last:mahnkosten	:C3l
last:mahnspesen	>C6i
last:mahnung	)&bE
last:mai	fO99
last:mail	8:ZQ
last:maintenance	CBAa
last:maintenu	=&hB
last:maintenue	B:d>
last:mairie	Q?HT
last:maison	D_F=
last:majorée	GD?d
last:maken	V<C[
last:maladie	C@@c
last:management	CCCa
last:manager	;M<_
last:mancante	<Ai5
last:mandat	.>Nb
last:mandate	gE<;
last:mano	:HVV
last:mar	GD>g
last:march	C8Lc
last:marchetti	ECFa
last:marisol	DBDa
last:marito	TE@U
last:mars	Sa/T
last:martedì	GJ@_
last:marzo	Q?^G
last:material	>=:l
last:matin	Y<9Z
last:matter	>FCa
last:may	[cB6
last:mañana	FA<c
last:mc	AB@c
last:me	E;@f
last:medicare	6>Gc
last:mee	0AnB
last:meer	>U7d
last:mehr	Ql1J
last:mei	bP-E
last:melden	DC;g
last:member	M_+N
last:membership	dV:5
last:memo	GgA0
last:mensa	@D>c
last:mensualidad	3aU9
last:merce	C?Ce
last:merci	i*7P
last:mes	Q<TM
last:mesi	;>1q
last:message	?=7i
last:meter	F><e
last:method	c=.K
last:mevr	>:?h
last:middagtoezicht	DCEa
last:midi	GH7i
last:mieter	PA]6
last:min	2FBr
last:minorée	EB7g
last:mislukt	":uN
last:mit	9>Ag
last:mitglieder	CFCa
last:ml	?EIc
last:mm	DCGa
last:mobile	P4>g
last:molestia	AcFO
last:monat	ED?d
last:monday	]H;O
last:monsieur	DADa
last:montage	BDGa
last:montant	%"Mz
last:monteur	ALaD
last:month	LN>]
last:mora	@77m
last:more	@KWS
last:morel	SAa>
last:morosità	DDa>
last:moss	aB8I
last:mostrador	^HN8
last:mota	VBV?
last:motor	=>Cf
last:motorrijtuigenbelast	:87i
last:mott	XCV3
last:motta	YIQ>
last:ms	@CDc
last:much	VF<W
last:muestra	7t7,
last:mulhearne	EAEa
last:municipal	?LBc
last:muster	9s:-
last:musterrechnung	6q6/
last:mutua	a>MC
last:mutual	:EGh
last:mutuelle	F=>a
last:mw	K<;b
last:mwst	?=<o
last:märz	?D]Q
last:même	7@]O
last:mínimo	BG<b
last:móvil	^?@N
last:möglich	&3oM
last:n	%2aj
last:nachgesehen	?h>7
last:nachzahlung	]2.[
last:nada	pS41
last:name	B?@f
last:namur	a79M
last:nee	*>mP
last:need	o1-F
last:nein	+;s:
last:nessuno	dX=D
last:net	?G<g
last:netto	"0^P
last:neu	=A8f
last:niedergeschlagen	?l;4
last:niederschlagswasser	>CFd
last:niente	Sf99
last:niet	lCH;
last:nietig	4q20
last:night	.8RZ
last:nihil	_s:"
last:nil	k@U(
last:ninguno	aZ&'
last:no	"%Yv
last:noch	AFGa
last:noche	HCf8
last:nodig	WP;T
last:nog	>Si*
last:noi	d=5V
last:noleggio	]GJ?
last:nom	BHk5
last:nome	;AeJ
last:non	/=~"
last:none	c<K.
last:noord	@><g
last:nord	G@B^
last:nota	T%jC
last:notanummer	DE@a
last:note	0ETS
last:noth	|4%1
last:notice	?"TZ
last:notifica	DE5j
last:notte	B?9h
last:nov	L??d
last:november	M@;^
last:noviembre	F<J]
last:now	5=Df
last:nr	7:9l
last:nsf	ECf6
last:nueva	?S7a
last:nuevo	4;iB
last:nuit	DFBb
last:nul	v;,,
last:nula	5t6+
last:nulfactuur	7p80
last:nulla	{4%=
last:nullo	7r41
last:number	;9S]
last:nummer	>6WX
last:nuovo	Jd:E
last:néant	]GS0
last:nécessaire	iF:;
last:nómina	k2O#
last:nötig	WO=T
last:o	FCAa
last:obermoser	^@CF
last:objet	=p;3
last:obra	8C[Z
last:ocmw	lB;2
last:october	O@8a
last:octubre	gI@;
last:of	9C9l
last:off	"ZYN
last:offen	,<^Z
last:offence	BC=b
last:offert	;f;;
last:offerte	=o*5
last:office	.A>v
last:oficina	6=dL
last:oficio	IcAG
last:oktober	f?HB
last:omaggio	8l66
last:ombudsman	MN@a
last:on	j@"U
last:onbetaald	84k=
last:once	IGCa
last:one	8aSC
last:ongeldig	6s7-
last:online	D<UR
last:only	Tf"H
last:onorario	]=>Q
last:ons	hJ>A
last:ontlenen	Ld@;
last:ontoereikend	;9l;
last:ontvangen	^:CO
last:oost	A?Bd
last:oosterwaard	aH=F
last:op	0)7t
last:opdracht	bCAC
last:opeisbaar	>@XS
last:open	D+aQ
last:openstaand	01Ia
last:opgehaald	D>Eb
last:oplever	?KaA
last:opnieuw	9EaR
last:option	?CDc
last:opzeggen	G@LY
last:opzegtermijn	[A;L
last:order	^32Q
last:ordinaria	>??h
last:ordre	aD8E
last:ore	FDIc
last:original	<R2j
last:ort	N=6d
last:orthodontic	8=Ai
last:other	>CCe
last:otra	Ec<F
last:ottobre	ZBW>
last:oui	jH;=
last:out	432v
last:outstand	"4^U
last:over	T:aA
last:overboek	7HZO
last:overdue	+,eF
last:overgemaakt	l@D(
last:overleaf	:;_K
last:overmaken	L@NT
last:overschrijv	/?NZ
last:overschrijven	a:O,
last:overschrijvingsopdracht	B@Cb
last:owe	*74s
last:owed	=@<f
last:owing	1R@e
last:p	;@?g
last:pac	gD=8
last:pace	GZW8
last:paciente	"OU^
last:paga	WW"]
last:pagada	U4a>
last:pagado	[3W=
last:pagamento	5N^G
last:pagar	>W:i
last:pagare	3aYI
last:pagarla	@i9<
last:pagarlo	0Zh/
last:pagata	ZR@K
last:pagato	VB]9
last:page	CABb
last:pagopa	8HfH
last:paid	D2Ga
last:paiement	:OE_
last:panel	:GGj
last:papier	?;0l
last:parcella	1.n7
last:parcialmente	KHa>
last:parent	C8Q_
last:pari	hC?8
last:park	<BEi
last:parkeerbelast	:"@|
last:part	U69d
last:parte	M:]C
last:partner	CAEb
last:pas	?GA_
last:passage	BAAb
last:patiënt	3XJV
last:pauline	iD<5
last:pauschal	BDIa
last:payable	%IPa
last:payant	FCa?
last:payer	"NLp
last:payeur	aaC<
last:paying	@IfC
last:payment	ADIa
last:paypal	{A*7
last:payroll	VF>S
last:payé	X:6O
last:payée	aB>M
last:paziente	Y2CW
last:penalty	=@Bi
last:pendient	d*M<
last:pendiente	"6_b
last:penney	JKJa
last:penningmeester	A;Ta
last:pension	a?AR
last:pensione	fA9>
last:pensión	a=7Q
last:period	:@Ag
last:periode	@@>f
last:periodo	)HaN
last:permanente	g60G
last:perrin	>D?d
last:person	FGAa
last:persona	FK<e
last:personen	EFGa
last:pervenuto	X;X5
last:phone	?A4l
last:physiotherapy	A>Be
last:piano	8=WW
last:pianol	-?Eq
last:pin	XBS<
last:pintura	F?;d
last:plan	?6_J
last:planilla	g>:<
last:plaza	?=ZU
last:plazo	:=Ka
last:please	:;=l
last:plinara	DBEa
last:plus	H?<c
last:pm	BFGe
last:point	=FEd
last:policy	A<[Q
last:polisnummer	CADa
last:polizza	X=WD
last:port	=@?f
last:porta	1:[S
last:portal	4C[P
last:portion	BA9h
last:porto	?AEf
last:pos	[@7M
last:posizione	6=cK
last:post	GH?b
last:posta	@EaN
last:postale	BJn,
last:poste	?Ci5
last:posten	1;_I
last:postma	CAEb
last:power	@<Bf
last:pratica	CU?W
last:praxi	<Hi7
last:precedente	J/G^
last:precetto	FG?d
last:precio	?==g
last:prelevato	JHa>
last:premie	89@g
last:premio	JEi4
last:premium	959m
last:prenotazione	a@Q:
last:prepagato	aH?G
last:prescripción	1aAT
last:presente	<8<k
last:prestazione	5=]T
last:previo	<@f=
last:price	8:7l
last:prima	=[-^
last:principal	<>?e
last:priv	A>Ca
last:process	@X@Z
last:proforma	2qJ&
last:program	AaR7
last:property	@@@f
last:propietario	DaX8
last:proprietario	J<a9
last:propriétaire	<]AT
last:prova	Gi?0
last:provider	eG<=
last:provision	:?W^
last:pruett	aE@H
last:précédent	A9:h
last:précédente	;DNa
last:prélevé	T=EW
last:prélevée	aM?C
last:prélèvement	Q5>Y
last:présente	>EaL
last:public	dC(U
last:pueda	KFb8
last:purchas	:>>k
last:purpos	D?^N
last:période	<OF]
last:périscolaire	:k26
last:póliza	Y:LL
last:público	F@>b
last:qty	A@Bd
last:qté	B@Cb
last:quartal	(B=u
last:quarter	P1M]
last:questa	C:t%
last:quietanza	L5g2
last:quietanzata	v<0+
last:quietanzato	p46/
last:quillamar	[DS@
last:quitt	eBC9
last:quittance	h3QY
last:quitte	[W:<
last:quittung	DDh:
last:quota	1VK[
last:québec	>AEe
last:r	+7?s
last:rag	;;?k
last:rappel	3,_I
last:rata	D6G]
last:rate	92Ji
last:ratenplan	DBAb
last:rawcliffe	ED@c
last:ray	BCGb
last:rd	3EGn
last:read	?=Ig
last:ready	:E[S
last:real	DQ9c
last:rebate	A?;e
last:recargo	<UKQ
last:receipt	V8aC
last:receiv	A:/n
last:recepción	L;[F
last:reception	09jB
last:rechazada	2;u"
last:rechnung	;NWK
last:rechnungen	;@j6
last:rechnungsbetrag	S63i
last:rechnungsdatum	TA<Y
last:rechnungsstorno	7q4-
last:rechtsbehelfsbelehrung	A?Bd
last:rechtstreek	eA=@
last:recibo	E?L^
last:reclamación	[X??
last:record	HSY>
last:recouvrement	'TZK
last:recoveri	A?Da
last:ref	4??j
last:refund	@@I^
last:refus	8FR]
last:refuse	;@Af
last:refusé	<.gC
last:refusée	"4{;
last:regalo	@fK4
last:regard	B:I_
last:register	CD>b
last:registrada	gL:F
last:registrata	_F>G
last:regola	l<?.
last:regolari	GJ?b
last:rehm	h=5B
last:rejeté	1APa
last:rejetée	H?e;
last:rekeningen	X8]/
last:relance	2%g?
last:remain	a&SD
last:remboursera	8Lj?
last:remboursé	H<p/
last:remi	CdR1
last:reminder	09XN
last:remit	aHO,
last:remittance	[DY6
last:remov	FW8[
last:render	B]=O
last:renewal	7?Ee
last:rent	W@JQ
last:renta	=?_Q
last:rental	:HU[
last:rente	DH4m
last:repartidor	i<B2
last:replac	AA>e
last:request	3=l>
last:requir	X]7L
last:reserva	@6eN
last:reservar	UES9
last:reservefond	C=Bf
last:residuo	8;0l
last:respinta	C:g=
last:responsibility	2>Dk
last:rest	9>Hh
last:resta	;8M]
last:restbetrag	1V*g
last:reste	4DZY
last:resto	=AcF
last:restzahlung	:A?i
last:retainer	YB2^
last:retard	HC:g
last:retirada	GdB;
last:retirado	7a5H
last:retour	JKaB
last:retro	<EQ]
last:retta	=:^R
last:return	>Q3g
last:revers	=h0:
last:reverse	7GaO
last:revient	@NbD
last:revisión	2a<N
last:revocato	09j:
last:rib	HKaC
last:ricevuta	N<:d
last:ricevuto	)9hV
last:richiamo	:AXZ
last:richiesta	:CJ^
last:richiesto	Xa>"
last:ricordo	>fB4
last:ricorso	=a6J
last:rid	Y>X0
last:rien	rA+E
last:rifiutata	.7o7
last:rifiutato	'?x>
last:right	]@>S
last:rimborsa	?KXR
last:rioolheff	;@Df
last:riscaldamento	AD<e
last:riscossione	HCCa
last:riscosso	bS-U
last:rise	BGJa
last:risico	T8NO
last:ritirata	=l73
last:riuscito	RBZ5
last:road	DBBd
last:roof	@@Be
last:room	CFEa
last:rosario	?ABc
last:row	DGIb
last:rs	EDIc
last:rubinetto	9BFg
last:ruiz	@@<f
last:run	WH@R
last:règlement	V/]E
last:réception	G<aL
last:réclamé	2a;K
last:réclamée	Fd8?
last:réel	GC@b
last:référence	GACa
last:régler	.UK[
last:réglé	FC(d
last:réglée	N?=V
last:réparation	[?3S
last:réservation	XHR;
last:résiduell	@EGa
last:rückseite	S=DX
last:rückstand	GCaB
last:s	5@Cm
last:sa	ACDa
last:saisie	IbAS
last:salaire	T?KQ
last:salari	aBAM
last:saldada	n@05
last:saldare	%;iC
last:saldata	b7R1
last:saldato	aAT3
last:saldo	"&@~
last:sale	GKEa
last:saluti	S98^
last:samen	<?Eg
last:sample	?hA7
last:sanción	6_QE
last:sarl	II8g
last:scadenza	Y50i
last:scaduta	15r/
last:scadute	JEcA
last:scannen	7BaN
last:schedul	3Ko:
last:scheme	:a>P
last:schlussrechnung	:8e<
last:school	6;9q
last:schors	HMc<
last:schreiben	=R;^
last:schrijven	P<UK
last:schuldig	i62K
last:scolaire	CDCb
last:scolastica	<@<f
last:scolastico	@DXT
last:scout	=EGd
last:sdd	y:@*
last:season	@CCe
last:secretary	B?Cc
last:secretaría	;AeJ
last:secrétariat	Y@TJ
last:section	>>Cb
last:sede	>IcK
last:segreteria	G6I^
last:segundo	3FmA
last:seguro	O]2P
last:sein	7?Nf
last:sekretariat	@?_N
last:selbst	JJaB
last:selbstbeteiligung	[=+_
last:selbstzahler	.0~%
last:semesterticket	@FD_
last:semestre	cE?A
last:sempre	X?=S
last:sep	YB@R
last:sepa	k?B;
last:separately	86P^
last:sept	Ce>=
last:september	]]L7
last:septembre	9?i@
last:septiembre	dN;H
last:servic	B=Bb
last:service	+6Nh
last:servicekosten	7U:_
last:servicio	C9WV
last:settl	G>ZT
last:settlement	aC<Q
last:sewer	ECDa
last:sewerage	A@=f
last:share	0ACk
last:short	@I[P
last:show	H9[T
last:shown	BCl8
last:sie	U>c*
last:siempre	iA?G
last:sig	;:?h
last:sign	IH;e
last:signature	1>:l
last:signer	ALe<
last:signora	?DD_
last:sigue	DC@a
last:siguiente	DBd>
last:simile	>m>3
last:sincerely	@AAd
last:sind	7;_P
last:siniestro	>KRZ
last:sister	FHEa
last:site	;AcM
last:skip	DADc
last:skonto	>D^G
last:slip	9IM[
last:smc	CHJa
last:smt	DBDa
last:snc	DG<c
last:so	IGDa
last:social	eA4T
last:sociale	_9=V
last:società	cK?A
last:sofort	HCa;
last:soin	:@SZ
last:soir	BCFc
last:solde	+#1z
last:soldé	f7Q6
last:solicitor	<AH^
last:solicitud	V<^1
last:solidaritätszuschlag	C@Ec
last:solito	bHB>
last:sollecito	.2XQ
last:solo	a:6Z
last:sommatie	11f=
last:somme	/L]R
last:son	=A?g
last:sons	DAEa
last:sospesa	<GLa
last:sospeso	a0[/
last:souffrance	BGaH
last:spa	EBFa
last:sparen	?FRQ
last:specimen	;o:0
last:spese	M4Ec
last:spesen	BC<f
last:sportello	^@S9
last:spring	=<?j
last:spätesten	?C8j
last:spécimen	7x5)
last:square	_@@G
last:sr	>;?h
last:sra	<9<n
last:srl	W?7X
last:ssn	aE8K
last:st	O;4i
last:staan	55[Q
last:staat	aB5K
last:staff	?DEa
last:stamp	@E_N
last:stampa	Fa?L
last:stand	07jF
last:statement	G5Ia
last:statt	@C<f
last:statu	:.0t
last:stay	VC@U
last:std	DBIb
last:steuer	@9>g
last:steueramt	??Ag
last:stimata	BGKb
last:stipendio	m</6
last:stopgezet	=KF_
last:stornata	<r72
last:storniert	2})H
last:storno	Fm2A
last:stornorechnung	Ig@@
last:storten	97n3
last:strada	H@A_
last:straight	_H@G
last:stralciato	Ae3>
last:straßenreinigung	AEHc
last:street	ECGa
last:strom	:D:i
last:stroom	@CEa
last:student	?CWS
last:studio	ac+>
last:stück	FIJa
last:sua	QCW>
last:subito	?>dF
last:subscription	95?i
last:subtotaal	<DIe
last:sue	I^F?
last:suite	Ff5D
last:sull'originale	JHAa
last:sum	<<YW
last:summe	62Am
last:summer	EACd
last:supplément	9BYY
last:supprimée	9p30
last:sur	47;o
last:surcharge	>>9g
last:surtaxé	KC>_
last:séjour	8=aV
last:sì	aC3V
last:t	?;=h
last:ta	@BDa
last:tag	7G;j
last:tage	XD-Z
last:tagen	XDo,
last:taken	4ZPP
last:taller	aG7X
last:tard	DJ<i
last:tardar	;KEf
last:tarde	AGDb
last:tarifa	Aa<E
last:tariff	IDEb
last:tarjeta	M6c#
last:tassa	HZK=
last:tax	-J)r
last:taxe	C>;i
last:team	E?D^
last:tegen	?H>d
last:tego	aA2a
last:teil	S9KS
last:telepas	l?6<
last:temp	J9aG
last:tenant	CIAb
last:tercero	B>SX
last:term	>>,r
last:termijn	87Wf
last:termijnen	*;Nh
last:termin	9;_M
last:terug	?9eC
last:teruggeboekt	2>o=
last:terugsturen	FEb>
last:tesorero	ZGT3
last:tesoriere	?^[4
last:th	h@3A
last:than	>E=i
last:thank	B;[S
last:that	MF=c
last:them	CD9f
last:themselv	:A^J
last:then	9CJc
last:this	X>a=
last:ti	XFP>
last:ticket	e#4U
last:tienda	:<=i
last:tier	<HAe
last:tilleul	CH@c
last:time	'/Yb
last:tip	DJd>
last:titular	99Lf
last:tjeerd	LF^<
last:tl	?ILc
last:to	R@AT
last:today	U=b;
last:together	<BDe
last:tom	YB@Q
last:totaal	-39v
last:total	:>?s
last:totale	,X)a
last:totalidad	h,PC
last:totalité	IfK+
last:tour	C@Cd
last:tout	e=<@
last:tps	AAEd
last:trabajo	Z5SJ
last:tragen	1>cI
last:train	?a8D
last:traitement	Z=;N
last:transferencia	7:Ie
last:travaux	>U>Y
last:treasurer	9*Xa
last:treatment	>9>i
last:treviso	A?Cd
last:tributi	@CM^
last:trimestre	DB<f
last:trip	@;Dg
last:trust	O?TR
last:tráfico	A:XW
last:trésorier	0cX<
last:trésorière	X@7^
last:ttc	+0]_
last:tuition	1>5t
last:tun	qC50
last:tva	CFBa
last:tvq	@ACd
last:twice	RR>X
last:twint	fJA:
last:ueberweisen	_=a6
last:uhr	L@IX
last:uit	]=;[
last:uiterlijk	S?7W
last:uitgevoerd	:]6K
last:uitker	aF_1
last:umseitig	>Ee=
last:unbezahlt	40w)
last:ungültig	7fZ0
last:uniquement	GdM8
last:unit	DBDd
last:unpaid	0.kE
last:uns	U<MO
last:unten	:<bP
last:unterlagen	6h:=
last:unterschrift	^E3X
last:up	P[1Y
last:us	N=:c
last:use	RC?]
last:used	=</q
last:ust	BCBe
last:usted	E8aJ
last:usual	aF;N
last:usuario	>@aG
last:uur	32Cr
last:v	W',j
last:valable	=Ua:
last:valeur	KaE@
last:valida	BW]1
last:valido	?bAS
last:validé	II@[
last:valle	FDCb
last:valor	:Z?R
last:value	;[<M
last:valve	>EHe
last:van	5;:k
last:variabile	@BD_
last:vat	9@={
last:vecht	@B=d
last:vecino	L6B_
last:vehicle	?BaK
last:vehículo	EC;a
last:vence	C>9e
last:vencido	11^Q
last:vencimiento	Q6#y
last:vendredi	FLc>
last:venerdì	EIj6
last:ventanilla	b8GE
last:veranlassen	fF;@
last:verbrauch	:@>i
last:verbruik	=A>f
last:verbucht	i>F2
last:vercelli	EFm0
last:verde	=>^N
last:vereffend	p731
last:vereffenen	<:l3
last:vereinbart	dB7M
last:vereist	@DgD
last:verenig	;Fp0
last:vergo	c?1[
last:vergoedt	?@Ga
last:verlangen	C:i;
last:verleend	C]S8
last:verlegd	GE)p
last:verlopen	5<j?
last:verlängert	:A?h
last:vermelden	GD;e
last:vernichten	<aM4
last:vernietigd	Dj86
last:verrechnet	^5JE
last:verrekend	?AaK
last:versamento	_=IK
last:versandt	@]Z4
last:versare	DS2g
last:versate	a]=6
last:versati	i='P
last:versato	M;FZ
last:verschil	DKb?
last:verschuldigd	.^c5
last:versement	H=N]
last:verser	QYX"
last:versicherer	fFA8
last:versichert	DG@b
last:versicherung	D?<d
last:verso	2?W^
last:verstrekt	?_L<
last:verstuurd	<KaD
last:versé	:A9h
last:vervaldag	88?k
last:vervaldatum	>9(u
last:vervallen	9~?"
last:vervalt	:j"Q
last:verven	aD^7
last:verwacht	?a>I
last:verwarnungsgeld	BCAa
last:verwenden	^N?:
last:verwerkt	@DMY
last:verzekeraar	%^]M
last:verzendkosten	FB7g
last:verzichtet	Ak36
last:verzonden	De7@
last:vets	A>@e
last:via	:X?a
last:vic	ABGc
last:vidange	<FJd
last:virement	@AO]
last:virtuale	KH"{
last:visa	bB6L
last:visit	[I(Z
last:visita	/6]]
last:void	4u"1
last:voldaan	o8K"
last:voldoen	,:a_
last:volgt	:hC6
last:vollständig	n;9.
last:volte	AO<b
last:vom	A=?f
last:voor	@B7j
last:voorbeeld	4u5+
last:voorbeeldfactuur	:m;2
last:voorbeeldnota	7r9.
last:voorrijkosten	C>Hd
last:voorschot	8@6l
last:vor	^6EQ
last:vorauszahlung	A@@e
last:vorauszahlungen	8=1o
last:vorhanden	?FRT
last:vorlegen	CDi6
last:vorliegt	GKh4
last:vos	;?bH
last:voucher	;B5j
last:vous	K2ZQ
last:vóór	FB8j
last:w	<?Cf
last:waarborgsom	Y:IL
last:waarde	@kA3
last:wage	R7PT
last:waiv	7d@I
last:war	B=<g
last:warn	>=9f
last:warranty	<p:/
last:waste	FC>e
last:wastewater	@@Cd
last:water	6<;s
last:way	9YPN
last:web	VG_:
last:website	@BL[
last:wechseln	@@aK
last:week	9EYP
last:weg	Ai7@
last:weggooien	DgI0
last:wegwerfen	Aj?5
last:weiter	=7aT
last:wel	<CS_
last:well	5@Ak
last:werden	,:fQ
last:werkdagen	BD>d
last:werkgever	o?.9
last:wert	Jh@5
last:wessl	WHT@
last:weten	GE=a
last:when	C@;f
last:whitlock	ECCa
last:will	@KS[
last:winterthur	BCEc
last:wir	>hU-
last:wit	RB@Z
last:withdrawn	2pH.
last:wohnfläche	@@Bc
last:wolter	DBDb
last:work	C;Ag
last:wurde	@Dh=
last:x	CDDb
last:xxx	AEHb
last:y	nB*K
last:year	>3Ap
last:yes	eJ4V
last:yet	6TQR
last:you	V0I[
last:your	9CaW
last:yourself	?EI^
last:zahlbetrag	"Um;
last:zahlen	4IFe
last:zahlschein	'<[Y
last:zahlscheingebühr	CId;
last:zahlteil	@A;e
last:zahlung	*KP_
last:zahlungsaufforderung	1id&
last:zahlungseingang	7=QX
last:zahlungserinnerung	65^H
last:zahlungsfrist	?DCa
last:zahlungspflicht	<n9>
last:zahlungsrückstand	HCc<
last:zahlungsweise	M>5[
last:zahlungsziel	;D;g
last:zahnreinigung	FAEb
last:zeitraum	<FEa
last:zelf	%@fP
last:zero	jIa"
last:ziekenfond	-:Tj
last:ziekenhui	aFBC
last:zien	]:[5
last:zijn	;BV]
last:zn	?;Ag
last:zoll	Di?6
last:zollzwecke	Ca>@
last:zone	CFCa
last:zorgkosten	FT]6
last:zorgverzekeraar	G:RU
last:zu	N9NZ
last:zugestellt	SA[:
last:zulässig	?;_T
last:zum	6C=d
last:zurück	3ZFQ
last:zurückgegeben	3@R^
last:zurückgenommen	Ad=:
last:zurückgezogen	9l:-
last:zusammen	6>Fh
last:zwolle	CAFc
last:échéance	O5"z
last:énergie	;?>h
last:íntegra	J@?]
last:íntegro	_I=O
last:ögk	Y9S8
last:übernommen	S8_D
last:überweisung	":Ke
laste	R.DY
laste _ de	_>U9
laste _ het	aB=C
laste _ uw	bJE>
laste van	a2GM
laste van de	_>U9
laste van het	aB=C
laste van uw	bJE>
lasten	U1VF
lasten :	@Hb?
lasten : chf	@Hb?
lasten _ chf	@Hb?
lastschrift	]3a.
lastschrift :	ZCY.
lastschrift _ #	S8RH
lastschrift _ ihrem	cO?M
lastschrift _ von	:GYV
lastschrift _ wir	NIh1
lastschrift _ zum	jK=6
lastschrift ein	TI>Z
lastschrift eingezogen	bGEH
lastschrift mandat	eI?;
lastschrift reichen	XKZ=
lastschrift reichen wir	XKZ=
lastschrift vom	0EV[
lastschrift vom #	3FQ]
lastschrift von	cO?M
lastschrift von ihrem	cO?M
lastschrift wurde	<EXT
lastschrift wurde von	@Hf<
lastschrifteinzug	o2R&
lastschriftkunden	=Gj:
lastschriftmandat	*7Sd
lastschriftmandat :	>DXO
lastschriftmandat : liegt	UKi,
lastschriftmandat _ bitte	LIj6
lastschriftmandat _ haben	aM?O
lastschriftmandat _ liegt	UKi,
lastschriftmandat _ sie	5Gn3
lastschriftmandat erteilt	ZI<X
lastschriftmandat erteilt haben	aM?O
lastschriftmandat liegt	AKBb
lastschriftmandat vor bitte	MNa>
lastschriftmandat wurde	KK_=
lastschriftverfahren	M@c9
lastschriftverfahren !	DGa>
lastschriftverfahren _ der	GFa<
lastschriftverfahren teil	^@R/
lastschriftzahler	b1K&
lastschriftzahler :	FB_9
late	%FWd
late _ #	:=^K
late _ attract	LM>c
late _ brengen	GL3j
late _ charg	8HiB
late _ charge	A/jF
late _ fee	H?WN
late _ is	KK8f
late _ of	Ga-P
late _ pre	aJQ@
late _ rekenen	HLf;
late _ waiv	H.p4
late _ warn	OO=c
late _ ¤	7/r0
late betal	8?aP
late betal brengen	GL3j
late betal is	KK8f
late betal rekenen	HLf;
late cancellation	H9g=
late cancellation fee	K@TQ
late charg	0H.u
late charge	D?7f
late collection	CL8h
late fee	7X]D
late fee of	Hb3G
late fee waiv	H.p4
late fees	==aJ
late fees ¤	>=g9
late mother's	VXO=
late mother's pre	aJQ@
late payment	/,Uh
late payment attract	NN>b
late payment charge	A/jF
late payment warn	OO=c
laten	EBeC
later	MD6i
later _ #	LJ>b
later _ the	GIh7
later than	SF8]
later than #	LJ>b
latest	AI>m
laufzeitende	I?d=
laut	M4VX
laut agb	DBb5
lavoratori	:8l3
lavoratori domestici	:8l3
lavori	5UTP
lavoro	Sg=>
lavoro :	<Dc?
lavoro : bianchi	<Dc?
lavoro _ bianchi	<Dc?
lavoro eseguito	79Im
lavoro non	Kg@2
law	=C>i
layout	@bA@
lcr	GFj6
ld	EEHa
le #	aSCE
le # août	WAa2
le # autr	DNc=
le # avril	l>4=
le # comme	bH?C
le # de	SKa8
le # du	aIP7
le # décembre	EKBf
le # février	T>;a
le # janvier	ME9e
le # juin	l@@<
le # mai	STT5
le # novembre	5]a@
le :	ZM6O
le : #	ZM8M
le _ !	;EdF
le _ :	-6Pf
le _ addebitato	[Z=H
le _ al	gI=;
le _ août	WAa2
le _ automatique	9GeI
le _ autr	DNc=
le _ avec	JHb@
le _ avis	V:f0
le _ avril	l>4=
le _ c'est	8gDC
le _ cada	aLC@
le _ cadeau	aCS9
le _ ci	UD?a
le _ comme	bH?C
le _ condominiali	V@T;
le _ condonado	8iB6
le _ de	a2RI
le _ devient	ICaA
le _ di	Va=@
le _ direct	CJaD
le _ directement	RJX?
le _ doit	CIbB
le _ du	D7_O
le _ décembre	EKBf
le _ définitif	98h>
le _ el	FMe6
le _ en	F@WR
le _ est	:7cS
le _ este	Z^=6
le _ et	CDHa
le _ famille	YL=Z
le _ fr	ZFT4
le _ février	T>;a
le _ il	=BNa
le _ indiqué	@JIa
le _ janvier	ME9e
le _ joint	?GVV
le _ jour	aLBB
le _ juin	l@@<
le _ la	Dc7W
le _ las	KLp/
le _ mai	STT5
le _ montant	GGaA
le _ même	JDe;
le _ n	HHc?
le _ n'a	6Zf-
le _ n'est	ACk3
le _ n'intervient	ABc;
le _ nada	>d@?
le _ ne	EGf2
le _ non	IDg8
le _ novembre	5]a@
le _ on	aHE?
le _ otra	Fg<3
le _ paie	YBU1
le _ par	=@Ja
le _ part	HH@a
le _ per	:@h<
le _ perçu	cB>>
le _ peut	LH:f
le _ por	^B4a
le _ pour	;DcB
le _ prend	fF@;
le _ prévoyance	RG[=
le _ public	@CEb
le _ que	?_3a
le _ qui	]E=Q
le _ rejeté	cM@>
le _ renonce	>g<:
le _ restano	RCa@
le _ reste	Q:v%
le _ rien	RL@[
le _ risultano	i<;9
le _ règle	i<<7
le _ résilié	ONa@
le _ se	UL@X
le _ sepa	=ENY
le _ si	NN:f
le _ su	Aa>R
le _ total	R@_6
le _ un	CE8k
le _ una	GaO5
le _ universitarie	RFa?
le _ veuillez	FAd:
le _ votre	7KaS
le _ vous	<eFK
le _ à	L<MW
le abbiamo	6fBF
le addebiteremo	ZJa9
le altre	@IaE
le bailleur	9j:8
le bailleur renonce	>g<:
le bollette	9>WW
le bon	a@U9
le bon cadeau	aCS9
le bonificamo	KNg6
le bonificamo el	KNg6
le bulletin	L:ZL
le bulletin de	G<YN
le cahier	@HPX
le cahier de	@HQW
le caissier	g@.A
le cargaremo	eN;F
le cargaremo #	eN;F
le cargará	CNaD
le carrossier	_FF>
le chantier	@e@8
le chiediamo	ED@d
le chèque	0EgE
le cliché	LI?a
le cliché peut	LI?a
le client	N@^D
le cobrará	aZD@
le code	@JaA
le complément	XH_;
le compte	N@TN
le compte de	<F9g
le compte du	DNd;
le compte fr	ZFT4
le condonamo	?TX@
le contrat	H=RW
le contrat prévoyance	RG[=
le contrat résilié	ONa@
le coupon	>LTV
le cpas	h8J2
le cpas n'intervient	ABc;
le cpas prend	fF@;
le crédit	CAh9
le cse	aHO<
le dans	<HYP
le dernier	[Aa4
le descontará	gJE:
le descontará de	gJE:
le descuenta	aCCB
le dossier	M:L[
le dossier de	WBY7
le débit	7Dj=
le débit direct	CJaD
le département	VG[;
le dépôt	i?N,
le dépôt de	mF<4
le enviaremo	7aO<
le exime	C>f<
le fatture	>I=j
le forfait	9Hj9
le forfait de	BHc=
le garage	gGP,
le garage directement	RJX?
le ginestre	FGGa
le goff	?<Af
le ha	1gED
le ha condonado	<cK8
le hemo	Ph.H
le hemo condonado	EaAB
le jour	PAcB
le jour de	?LVU
le jour du	]KW:
le jour même	JDe;
le lezioni	K'R[
le livreur	W:T9
le locataire	CKaG
le locataire :	GKd=
le loyer	Q@SK
le loyer est	<Gl2
le lundi	AG@d
le mandamo	BbE;
le mandat	39_R
le mandiamo	Ma=U
le mercredi	=CAe
le mois	ACm4
le montant	H4d@
le montant de	TI>W
le montant total	R@_6
le nouveau montant	GGaA
le numéro	CG7g
le paga	gA<:
le paiement	:WaC
le papa	dL@:
le papa de	dL@:
le pasaremo	l??7
le pasaremo el	dDA>
le pasaremo la	dDH?
le patient	=Ai:
le pedimo	=d?<
le perdonamo	7gL9
le perdonamo la	8iA=
le plier	IJa?
le portail	VL=Y
le portail famille	[M@U
le premier	Y?XA
le principal	=Td-
le principal reste	K?d@
le prix	]@Y8
le propriétaire	Ka:5
le prélèvement	I>cF
le prélèvement automatique	9GeI
le prélèvement du	>JHa
le prélèvement n'est	NNa@
le prélèvement rejeté	cM@>
le prélèvement à	aJO;
le présent	PHd/
le présent avis	V:f0
le queda	BJBb
le queda por	BJDa
le querce	DEBa
le rate	eY:D
le recouvrement	GHe;
le remboursement	<GUT
le reste	HHbB
le restituiamo	DMaK
le restituiamo il	DMaK
le rogamo	K4TY
le règlement	JB<d
le samedi	C?>h
le saranno	[K^;
le sarà	J;h0
le sarà addebitato	_M@J
le service	?<Ce
le solde	a;RH
le solde de	jL6@
le solde devient	ICaA
le solde est	]HI?
le somme	CIc;
le spese	J]W7
le spese condominiali	V@T;
le spese di	MeQ1
le spese restano	DDaD
le syndic	a>MM
le système	^N?R
le séjour	DBaH
le talon	AE7i
le talon ci	IN>b
le tasse	P@d9
le tasse universitarie	RFa?
le taux	GKBa
le tip	AKe:
le toca	?Jf;
le toca a	EKa?
le trop	cB>>
le trop perçu	cB>>
le va	?UX9
le va a	?UX9
le verrà	Se<?
le è	Ai:6
lea	?Cf=
lead	=ADi
leak	>Q>e
learn	>ACe
lease	EI>e
leaseauto	[DR4
leasingfahrzeug	WHS?
leasingfahrzeug :	WHS?
least _ busines	IMc>
least three	IMc>
least three busines	IMc>
leav	SG:a
leav _ #	.@fP
leav _ account	VI:R
leav _ bank	=J@f
leav noth	k@58
leav your	IG4a
leav your account	VI:R
leav your bank	=J@f
leav ¤	3BgI
leav ¤ #	3BgI
leave	W=QJ
leave _ account	VHa5
leave _ bank	aNG@
leave it	XC9Y
leave your	_IV5
leave your account	VHa5
leave your bank	aNG@
leclerc	;<=j
lectura	*7cS
lectura _ :	:AcD
lectura actual	AD0n
lectura anterior	FFDf
lectura estimada	=2cD
lectura real	@>f>
leden	SEg2
leden _ automatische	BNbH
leden met	BNaK
leden zonder	IIm0
ledenvergader	8<@i
ledenvergader is	ADBb
ledger	]^8;
ledger _ #	3c@C
leed	CDFb
leeg	1Jn6
leek	GGBa
leergut	>;P^
leerlingenvervoer	aKK8
lees	88>h
leest	Qb?:
leest u	Qb?:
left	C8T]
left #	=KCg
left _ #	<MFf
left _ pay	U<TD
left _ you	?IAc
left for	?IAc
left for you	?IAc
left the	:F[R
left to	V<SD
left to pay	U<TD
left with	GDBa
legal	a>:W
legal _ cover	]FR6
legal expens	]FR6
legal expens cover	]FR6
legale	M:Da
lege	O8E[
lege _ de	]HR6
lege aan	]HR6
lege aan de	]HR6
legen	IEe:
legen sie	IEe:
legge	Rb3S
leggen	?CUR
lehnt	:Fg;
lehnt ab	:Fg;
lehrbetrieb	VHQ;
lei	^9DR
lei _ deve	gG<?
lei _ il	7DOZ
lei _ in	PJ;X
lei non	b>HF
lei non deve	bIAC
lei paga	_IJ7
lei è	nD1I
leider	%9a]
leider _ erlassen	I@e:
leider _ möglich	HKa;
leider nicht	,'qJ
leider nicht erlassen	I@e:
leider nicht möglich	HKa;
leider noch	JFaC
leidingwater	>H?g
leihfrist	><;i
leihinstrument	@@@e
leistung	/<Vh
leistungen	98XY
leistungsdatum	>E@d
leistungsdatum #	AIDc
leistungszeitraum	=AFf
lekker	aIEA
lena	>@<g
lender	FGaE
lenen	D?]G
lening	K?E]
lent	?CAb
leo	EHFb
les	D9aX
les # jour	DT0f
les _ #	.7h>
les _ :	aDI9
les _ de	VN>W
les _ du	7@8l
les _ el	@d8T
les _ en	CLn2
les _ enregistré	JK^@
les _ jour	DR3h
les _ restent	BFj6
les _ seront	M<_D
les _ sont	:7XP
les _ voté	ML]@
les autr	[EP=
les chèqu	7AaK
les chèqu sont	;Ge;
les compt	GG@a
les droit	@=_L
les famill	=KaQ
les frai	UWR>
les frai de	ZZU3
les frai du	?NBa
les paiement enregistré	JK^@
les parent	N@VK
les petit	@GD]
les règlement	>Fm4
les tilleul	]B8R
les travaux voté	ML]@
les vacanc	BE@a
lesen	D_B@
lesen _ ihre	D_B@
lesen sie	D_B@
lesen sie ihre	D_B@
lesgeld	U=e6
lesgeld _ in	ZDL?
less	R4VM
less _ credit	S@U7
less _ note	J>g;
less _ paid	aMI5
less _ receiv	GLo#
less _ ¤	OHm*
less credit	8=SY
less credit note	J>g;
less deposit	1Dn;
less deposit ¤	;Lk6
less payment	h@U"
less payment receiv	JMj(
less payment ¤	YKO<
less than	DGeA
less your	P@Z1
less your credit	S@U7
lessen	0e:G
lesson	P5XU
lesson #	>JCf
lesson _ #	6F?n
lesson _ with	EFc?
lesson _ ¤	AH<d
lesson cancell	EFc?
lesson cancell with	EFc?
let	6<U[
let op	;?YN
let's	BLJc
letter	6CKc
letter _ #	DIEb
letter _ claim	KZ7Y
letter of	M]@K
lettera	9TGY
letting	??@g
lettre	@;=i
lettura	:SE^
lettura _ #	AFJd
lettura _ :	F_@R
lettura _ contatore	HFEb
lettura del	HFEb
lettura del contatore	HFEb
lettura rilevata	EIJa
letzte	J*UR
letzte _ ist	GLd>
letzte _ wurde	>Jj2
letzte frist	<G5l
letzte mahnung	;6SP
letzte rate	ZJc7
letzte rechnung	<JM[
letzte rechnung wurde	>Jj2
letzte zahlung	<G]H
letzten	6?P]
letzten _ verrechnet	HNaA
letzten rechnung	>Bm9
letzter	X9NI
leur	BDaF
level	CADc
lever _ #	<N6k
leverancier	;I;f
leverancier _ de	;I:f
levi	DIBd
levy	P;.m
levy _ #	=FCc
levy notice	EF;h
levy ¤	@GCa
levy ¤ #	@GCa
ley	ED<e
lezione	X8h8
lezioni	:UBV
lezioni di	K^2D
lg	R;H[
li	:bCO
liability	O9NX
liable	:>[S
liable _ the	GHa>
liable for	>De>
liable for the	GHa>
libellé	B@e@
liberado	;LdM
liberale	=j67
libero	DB?c
librairie	IH8h
librari	EDCb
library	2]6U
library fine	GcE>
libro	VE9Y
libérée	:LeE
licence	EDAd
licence #	AGAb
licence de	aLBF
licens	?CJa
license	<G9i
licentie	UG]7
licht	EBAb
lid	7:4n
lidmaatschap	DFaK
liebe	J:<k
liebe _ brandt	VO^<
liebe _ der	aGD>
liebe _ von	ILaI
liebe eltern	<C=g
liebe frau brandt	VO^<
liebe mitglieder	CFCa
liebe sangesfreunde	^DN=
lieber	GH:f
lief	iD==
lieferung	JF?^
lieferung :	AMCb
lieferung : #	AMCb
lieferung _ #	=K;i
lieferung nach	DFaD
liegen	CK;e
liegenschaft	7:<m
liegt	j=ID
liegt _ kein	MMi6
liegt _ keine	OEa@
liegt _ nicht	;CQT
liegt _ vor	0]PP
liegt _ zahlschein	d>>D
liegt bei	0,gU
liegt nicht	2=TV
liegt nicht vor	2=TV
liegt uns	.aWH
liegt uns kein	MMi6
liegt uns nicht	;CQT
liegt vor	~5"%
liegt vor zahlschein	d>>D
lien	=C5l
lieu _ #	]X:C
lieu _ la	FGc;
lieu de	C5aQ
lieu le	Y=@N
lieu le #	Z=@L
lieu les	J_@E
lieu les #	J_@E
lieu à	=Jg0
life	3c8H
lift	0V,b
liggeld	C@Ad
light	GAAa
ligne	B;VY
ligne #	;HJd
ligne # #	;HKh
ligne _ #	[H?U
ligne _ le	9KOb
ligne _ transaction	YFa1
ligne de	dNA7
ligne de #	dNA7
ligne par	ENe:
ligne sera	CJCa
ligplaat	AB@c
like	IO=^
limit	=:6n
limit _ #	D9=e
limitation	IAaA
limitation _ durée	IAaA
limitation de	IAaA
limitation de durée	IAaA
limite	9HLc
limite _ #	GOaC
limpieza	=<Dg
limpieza de	ECBa
lin	C?Ba
linde	;5:n
lindenhof	;9?k
lindenhof #	ABGb
lindenweg	CFHb
lindenweg #	CFHb
lindqvist	;7;i
line	C<9l
line _ #	;KHh
linea	4.Rh
linea #	AICd
linea # #	CJDb
linea _ #	?,iR
linge	8:<j
link	>8ZY
link in	BId=
liquida	o6O1
liquida el	CEh:
liquidación	'Nm4
liquidación _ de	Fc@C
liquidación _ expensa	JGBa
liquidación anulada	Ci;D
liquidación anulada de	Ee@F
liquidación complementaria	NIa@
liquidación de	7:4s
liquidación de expensa	JGBa
liquidada	z,0*
liquidado	{/.(
liquidar	4.z&
liquidato	k>4<
list	<6.u
list _ #	=ENd
list on	BFMa
lista	@DBb
liste	FE?a
lite	_7X<
liter	?CBh
litige	EF>b
litigio	ECDb
litoral	?>=c
litr	:G@m
litre	BC;f
little	9<;n
little acorn	DEEa
liva	IHHa
live	FH@d
livraison	5ILa
livraison _ #	:J9j
livreur	_5S.
livré	:E@d
livré _ #	@HBb
livré le	AHCa
livré le #	AHCa
liège	49Cj
llamada	7;P_
llamada a	?BSX
llame	9<R[
llame _ #	;?aK
llame al	:?aP
llame al #	;?aK
llav	3AUZ
llave	=:5n
llc	ACCc
llegado	NLa@
lleve	4<Z^
lleve este	5<_Z
llp	<9;k
lo _ a	R<ZC
lo _ al	2CfL
lo _ ante	KF9g
lo _ de	fF8G
lo _ della	?;aT
lo _ directamente	aHED
lo _ en	mMG7
lo _ entro	HN?c
lo _ il	dH=@
lo _ la	d=:U
lo _ nullo	HT@X
lo _ pagado	aH:[
lo _ por	X<3Y
lo _ su	^?N4
lo abona	_EL=
lo abona el	ZIN@
lo abonado	eI?@
lo cargamo	cMC?
lo cargaremo	eMB=
lo cargaremo en	eMB=
lo consideri	HT@X
lo consideri nullo	HT@X
lo contrario	BCDa
lo de	2Ei:
lo faccia	;DaQ
lo ha pagado	^K@Q
lo paga	p<H%
lo paga la	iK8;
lo pagó	mE>-
lo paso	QKa?
lo paso por	QKa?
lo puede	NKa?
lo que	L<NY
lo que la	AMbI
lo riceve	:MaU
lo sconto	E;Oa
lo spurgo	PJa1
lo stesso	<EdB
lo studente	KMh8
lo studio	I@@a
lo volveremo	a@IG
lo volveremo a	a@IG
loan	C8Ib
loan #	EGEa
loan _ #	>IBd
loan company	_IL9
local	Y9CQ
locale	@?;d
locataire	>aON
locataire :	=GXV
locataire : #	GKd=
locataire : m	@JDa
locataire _ #	>ISU
locataire _ m	@JDa
location	GD5g
location de	AG?c
locative	;D=f
locative cadastrale	AGCa
locatore	Ma?M
lock	GA@a
locker	OE?a
lockout	DCBa
lockridge	<?Be
loft	CBDc
logement	J=L[
logi	TFY9
logiciel	Ba?Q
logs	AA>f
lohn	a5GM
lohnabzug	p,C1
lohnanteil	D?YM
loket	?D9h
long	OH0g
longer	"gZC
longer _ a	OIe<
longer _ it	?RMT
longer accept	G?NV
longer be	EGj5
longer hold	I=SQ
longer hold a	OIe<
longer pays	?Dg=
longer stand	Ig::
loodgietersbedrijf	K@SY
look	5MPa
look _ your	EB<e
look again	MIa@
look at	A?XS
look like	JaD?
loon	]8JK
loon _ uitker	@MST
loon of	=LKZ
loon of uitker	@MST
loop	GG:d
loopt	]<6V
loopt _ de	fIA5
loopt _ en	ZK=L
loopt _ niet	NOa@
loopt het	ZLa6
loopt nog	ZNa<
loopt nog niet	NOa@
loopt via	cB4L
loopt via de	fIA5
lopende	_G@H
loredana	B@Cd
loro	AKm3
lors	bABH
lors _ la	aDM8
lors de	bABH
lors de la	aDM8
los #	UcC>
los # días	=HLY
los # mese	aMb9
los # ¤	OfC4
los _ #	71aR
los _ ;	CDg7
los _ con	/ImJ
los _ de	^f+G
los _ domiciliado	;MM^
los _ en	1FgJ
los _ hecho	GMj4
los _ le	VM@[
los _ no	a:L@
los _ por	VD_9
los _ que	?F@c
los _ recibo	:MM]
los _ se	GAHa
los _ seis	JO?a
los _ ¤	NfB6
los abono	EDaD
los dato	Mb?L
los daño	?Lh:
los demá	9NgG
los gasto	ZXU2
los gasto de	aZM4
los inquilino	BKFa
los material	>Ck3
los mese	dL@A
los otro	>DbJ
los pago	CNh8
los pago hecho	GNf9
los peaj	fL=>
los pedido	JJb<
los primero	EKg9
los que	?K_H
los recibo	+<8u
los recibo domiciliado	;MM^
los servicio	XBS:
los socio	DKaB
los vecino	e><E
los vehículo	E>d=
los último	JHe<
loss	BCDc
lost	;<8m
lot	<C>p
lot #	=BBo
lote	<FAe
lote y	AGBb
loto	>a5W
lots	?FG_
lotte	C@Ef
lou	?BAc
love	=B@e
low	<?cJ
lower	?D@j
loyer :	FEc7
loyer _ #	PL@]
loyer _ charg	aKC?
loyer _ dû	YCT9
loyer _ février	WL;O
loyer _ janvier	?LG^
loyer _ mai	aJL<
loyer de février	WL;O
loyer de janvier	?LG^
loyer de mai	OLY>
loyer du	ANDa
loyer est	<Gl2
loyer et	aKC?
loyer et charg	aKC?
lpt	SHa>
lpt :	SIa=
ls	e1P5
ls #	<BGf
lsv	}"b"
lsv :	YHU6
lsv ?	HIq.
lsv _ #	tC/2
lsv _ ebill	ELaA
lsv _ les	BKb?
lsv _ nicht	cA=J
lsv _ pas	cD<@
lsv _ per	cH8@
lsv _ prossima	?JdF
lsv _ usare	[HU9
lsv am	aHAD
lsv belastung	YAi4
lsv belastung per	cH8@
lsv bitte	cA=J
lsv bitte nicht	cA=J
lsv dalla	?JdF
lsv dalla prossima	?JdF
lsv fini	BKb?
lsv fini les	BKb?
lsv ne	cD<@
lsv ne pas	cD<@
lsv non	oI1=
lsv oder	BKd?
lsv oder ebill	ELaA
lsv votre	iM;;
ltd	L50j
luc	>=>h
luce	T91j
lucia	<Dc?
lucie	A@Be
lucía	aFN@
luego	1AjD
lugano	DBFa
lugar	6?Ja
lugar _ la	HFd:
lugar a	HFd:
lugar a la	HFd:
lugar de	:LJ]
lui	/CoQ
lui _ ce	FMd>
luis	9:@h
luka	>l91
lukt	IH@_
lukt _ niet	IH@_
lun	<AXS
lun _ #	=CZP
lun ven	=CZP
lun ven #	=CZP
luna	A??g
lunch	:a0W
lundi	R8UO
lundi #	?G=g
lune	U?1c
lune _ viern	IMEa
lune a	GLBd
lune a viern	IMEa
lunedì	V<BY
luogo	E?]M
lupe	@EFa
luz	19Ni
luz del	DG>c
lycée	CADb
là	=>:i
längsten	AG>c
lässt	>D[N
läuft	W6AV
läuft noch	FHe:
läuft über	dC@:
légal	GK@b
légale	PJ@Z
léo	aCHE
lì	>CCh
lì #	>EIf
lì _ #	CJKa
límite	=7?n
límite _ pago	EMBa
límite de	@7:o
límite de pago	EMBa
línea	V4D[
línea _ #	<JJf
línea _ :	A@dC
línea de	7EaF
m	V><a
m # :	DOBa
m :	4DYO
m : #	DM7k
m : ¤	AJf<
m _ #	JD:d
m _ :	<M?g
m _ ¤	=F_E
ma	'7Sh
ma facture	A[_.
ma il	LK>b
ma la	=7Y[
ma vr	DJa@
ma vr #	DJa@
maak	<@hI
maak _ bedrag	<IgG
maak _ binnen	FNaA
maak het	0AaW
maak het bedrag	<HgF
maak je	HJq,
maakt	V>MN
maakt _ nog	DOb?
maakt _ u	LKd5
maakt _ zelf	;F]O
maakt de	]C>P
maakt dit	aH=R
maakt moet	LKd5
maakt moet u	LKd5
maakt u	5In;
maakt u nog	DOb?
maakt u zelf	@Ie;
maaltijden	_3CD
maaltijdkaart	j>O+
maand :	VER7
maand _ de	5IYW
maand _ ¤	EKg<
maand niet	8d<R
maand zelf	aKP>
maandag	X53_
maandag gesloten	C7Cd
maandbedrag	WbI4
maandbijdrage	PI<V
maandelijk	fC:<
maanden	7?5t
maanden ;	BMaA
maanden _ het	BLd=
maar	+WMT
maar _ de	H_P9
maar de	D:aR
maar we	:FXS
maar weg	A]>G
maart #	O<BZ
maart # :	aL9A
maart # en	?NIb
maart _ #	dG<C
maart _ :	dL<?
maart _ en	?NIb
maart _ nog	<Lf=
maart is	a7S;
maart schrijven	IGa>
machine	oIC6
macht	8A<j
macht #	>HFc
machtig	Z(i2
machtig #	aJ?B
machtig :	aBQ9
machtig : ja	gF=>
machtig _ #	n0P%
machtig _ afgegeven	8DVU
machtig _ de	BJk3
machtig _ het	ZFN@
machtig _ ingetrokken	CHe?
machtig _ ja	gF=>
machtig _ niet	BFcB
machtig _ pas	IJa@
machtig _ per	EIaA
machtig _ u	VFc.
machtig af	@JTU
machtig bekend	@Hf<
machtig die	[J<U
machtig gaat	IKc>
machtig gegeven	LI?]
machtig geldt	aDC;
machtig heeft	@LK[
machtig heeft afgegeven	@LK[
machtig ingetrokken	14q4
machtig ingetrokken per	EIaA
machtig is	_:EM
machtig is ingetrokken	CHe?
machtig ons	BGaC
machtig sepa	4FjA
machtig voor	AMf?
machtigingsformulier	45y(
machtigingsformulier _ invullen	CJc<
machtigingsformulier bijgevoegd	=>g9
machtigingsformulier invullen	A@f:
machtigingskenmerk	dEC?
machtigingskenmerk _ #	cFD?
madame	?5>o
madame perrin	[KZ:
made : ¤	FJf:
made _ #	4CaW
made _ the	GIe=
made _ ¤	FJf:
made after	<HdC
made after #	=Ie@
made in the	KOf;
madre	Z:U@
maes	<==k
maestro	Q6c:
maestro #	oE23
mag	.OTT
mag u	GD_@
mag weg	CEb?
maggio	a[A<
maggio #	c91J
maggio _ di	;=hB
magistrat	=??i
magistrat court	?EAd
mahngebühr	,KUU
mahngebühr _ #	=B/q
mahngebühr _ hauptforderung	D4u%
mahngebühr _ wir	BOa2
mahngebühr ausgebucht	I]S;
mahngebühr erlassen	D:k2
mahngebühr haben	BTW8
mahngebühr haben wir	BTW8
mahngebühr nicht	J3kD
mahngebühr storniert	E@i2
mahngebühren	2;]W
mahngebühren _ ¤	4=o7
mahngebühren zero	4=o7
mahngebühren zero ¤	4=o7
mahnkosten	0'@p
mahnspesen	44P]
mahnung	"QTQ
mahnung _ #	9[2a
mahnung _ androhung	IH:f
mahnung _ gegenstandslo	Dh;8
mahnung _ wir	IJ;e
mahnung berechnen	IJ;e
mahnung berechnen wir	IJ;e
mahnung ist	=]NE
mahnung ist gegenstandslo	GbA;
mahnung und	MJ>b
mahnung und androhung	MJ@a
mahnung vom	<^8W
mahnung vom #	<^9V
mahnungen	>^4a
mai	dRS.
mai #	^07R
mai # :	aLN;
mai # erhalten	eI<>
mai # ¤	_BJ;
mai _ #	@@ZQ
mai _ :	aLN;
mai _ d'approvisionner	aK?K
mai _ erhalten	eI<>
mai _ facture	EHaD
mai _ sie	=:_V
mai _ ¤	_BJ;
mai attivato	Fa?B
mai bezahlt	YGP>
mai merci	aK?K
mai merci d'approvisionner	aK?K
mai solde	U7XB
mail	<FDf
mail _ #	:b9J
mail _ check	^CT5
mail _ your	HK=c
mail a	^CT5
mail a check	^CT4
mail it	JK:f
mail to	FHAb
main	983u
main d'œuvre	GB>f
maintain	AFBa
maintenance	9:3p
maintenant	?K^J
maintenu	=&hB
maintenue	?5j<
mairie	L>@b
mairie de	?D>h
mais	31cY
mais les	;EaR
maison	9X=[
majoration	<];[
majoration _ #	EQ?a
majoration de	EEAe
majoration de #	EEAe
majorée	DC9i
make	>GaS
make _ there	bLH>
make _ we	DNc=
make check	FI<b
make check payable	GK=a
make sure there	bLH>
make sure we	DNc=
make up	=GaF
make your	@G=g
maken	Y8ZD
maken _ binnen	bK@@
maken _ geen	HDaA
maken _ niet	A>XP
maken _ nl	EKj2
maken betekent	A>XP
maken betekent niet	A>XP
maken de	HK_@
maken geeft	HDaA
maken geeft geen	HDaA
maken op	EKj2
maken op nl	EKj2
making	C<4k
makkelijk	WHa8
mal zum	@NeP
maladie	M@RP
malati	NB?d
malattia	fG<:
malerbetrieb	S=;a
malgré	?=4m
malgré nos	FE>b
malgré notre	ED=b
mama	DFGa
man	>?7n
management	=<<i
manager	8L:b
manca	4?^R
manca il	5El0
mancano	11eI
mancano #	38^N
mancano # ¤	=ELZ
mancano _ #	G?aC
mancano _ ¤	=ELZ
mancano ¤	H@aA
mancano ¤ #	H@aA
mancante	;>h=
mancanza	:MQY
mancanza _ fondi	BAeA
mancanza di	A[X6
mancanza di fondi	BAeA
mancata	C9YS
mancato	7OXM
mancato arrivo	EfF-
mancato pagamento	C5aV
mancato versamento	?DOZ
mandaat	i>?6
mandaat _ #	i>?6
mandamo	>a:Y
mandantin	><8h
mandat	V<LN
mandat #	bHE>
mandat :	TB7_
mandat _ #	tP4)
mandat _ am	<=ZN
mandat _ enregistré	dCI,
mandat _ erloschen	JKa@
mandat _ erst	MM]@
mandat _ haben	?Nh;
mandat _ wir	NL8_
mandat bitte	CDk4
mandat erteilt haben	?Nh;
mandat hinterlegt	AGo0
mandat ist	JKa@
mandat ist erloschen	JKa@
mandat rum	@Cc>
mandat sepa	:CSU
mandat vorhanden	?FRT
mandat widerrufen	<<aM
mandat widerrufen am	<=ZN
mandate	e6o"
mandate #	bAE>
mandate _ #	qC06
mandate held	%@x.
mandato	n3_"
mandato #	x;-0
mandato _ #	}>"4
mandato n	g;?7
mandato revocato	BGj1
mandato sdd	:Dq/
mandato sepa	[Da3
mandatsref	fBB<
mandatsref _ #	fBB<
mandatsreferenz	eJB>
mandatsreferenz _ #	eJB>
mandiamo	I]<Y
mandir	?;@c
mando	8VAa
mangel	9;q2
mangel _ zurückgegeben	HMd;
mangel deckung	9;q2
mangel deckung zurückgegeben	HMd;
mann	cMG;
mano	<JTX
mano _ obra	9NNX
mano de	9NNX
mano de obra	9NNX
manodopera	CBAf
manodopera #	EFDb
manquant	@DaO
manque	18Ke
manque #	=Jg<
manque # ¤	=Jg<
manque _ #	FJa?
manque _ ¤	=Jg<
manque encore	@FWP
mantenere	aL:[
mantenimiento	a>6W
mantiene	F:eA
mantiene _ sanción	H<aC
mantiene la	F;bB
mantiene la sanción	H<aC
manufacture	DG?c
many	N@4]
many thank	PB8Y
maple	C?Ba
mar	K:@a
mar #	P=GW
mar # #	@G<k
mar _ #	4F:q
marca	>A>h
march	U@MQ
march #	aC@M
march # #	LB@[
march # ¤	0LHr
march :	RM4a
march : ¤	CO<d
march _ #	LC<^
march _ :	9MeF
march _ and	IK?^
march _ pay	AKdC
march _ your	XNS?
march _ ¤	.L8v
march please	AKdC
march please pay	AKdC
marchandis	??bF
marchandise	7=O^
marchetti	B?@e
marco	7<cF
marcu	?=<j
mardi	ACDd
margaret	<@@e
marie	@=Be
marieke	[JM?
marina	B@Cd
marisol	A??d
marito _ sportello	WIY9
marito allo	WIY9
marito allo sportello	WIY9
mark	@EaM
market	9?=k
markt	:<?h
marktgemeinde	BBCa
mars #	J=0g
mars :	aHU4
mars : #	XLV>
mars _ le	@>aN
mars _ à	7LbP
mars à	6Ei;
marsh	CDDa
mart	DBDe
mart #	EBGc
marta	a8DT
marta la	dEG1
martedì	;C;k
martedì e	DI@b
martina	=?Af
marzo #	Z@2P
marzo :	QB^>
marzo : #	ZBW?
marzo _ #	a;JK
marzo _ las	;HcH
marzo _ retta	7eY1
marzo cargaremo	BHb?
marzo de	]B6M
marzo de #	]B6M
marzo la	X>ZG
marzo no	2Dn3
marzo y	aE<F
marzo è	fD>?
mas	CCb>
maschinell	G?PX
maschinell erstellt	G?PX
mascota	@DYW
mason	>?Df
massima	I?e<
massimo	9<W[
master	R8NT
master account	YGU<
mastercard	e7a1
mastercard #	sFL,
mastercard _ #	g>P7
mastercard ending	_ET:
mastercard ending #	_ET:
match	@K@e
mateo	=>>e
materia	FC@a
materia energia	HF@_
materiaal	<=Ah
material	+VWL
material _ #	?e:>
material und	GDCa
math	BDFa
matin	X75_
matièr	>CDc
matièr résiduell	>CDc
matricola	9<?j
matricule	;FDg
matricule :	BMHb
matricule : #	BMHb
matricule _ #	<JFh
matron	<GHf
matrícula	_J9_
matrícula #	7AAj
matrícula :	?JDe
matrícula : #	?JDe
matrícula _ #	=HCg
matrícula _ el	>NaH
matrícula a	bL?I
matrícula en	GOg8
matrícula gratuita	CX^,
matter	<C;g
maturity	EKDb
maureen	<FAg
mav	@Ei5
may #	S>9a
may # #	JA4h
may # :	9NFh
may # ¤	_I9Q
may _ #	a8FP
may _ :	9NFh
may _ added	MO>c
may _ be	OKg9
may _ the	3H^P
may _ this	<>dK
may _ to	HI?d
may _ ¤	^I9R
may apply	JI9d
may be added	MO>c
may follow	<:Ma
may have to	OO?_
may make	>Gh:
may not be	OLaA
may pay	MO?b
may please	_MQ8
may then	ONa?
may ¤	ZKX@
may ¤ #	ZKX@
mayo	YPQ<
mayo ;	[HM6
mayo _ #	V:3U
mayo _ se	CFg9
mayo de	V:4T
mayo de #	V:4T
mayo y	CFg9
mayo y se	CFg9
mayor	;B?g
mazda	?FIa
mazda #	?FIa
maître	@<Ag
mañana	FA<c
mc	N<:b
mdm	ECHa
me	3[=j
me _ #	FH@d
me _ a	@A=d
me _ de	EfA5
me _ el	9BUU
me _ nada	]aC2
me _ porti	=De;
me by	HKEb
me debe	D[<W
me equivoqué	EfA5
me equivoqué de	EfA5
me faire	NNa?
me ha	KGf7
me hace	FLaC
me la	8:aR
me la porti	=Df:
meal	M@aI
mean :	WLQ>
mean : #	WLQ>
mean _ #	WLQ>
mecánica	B>UV
mecánica _ la	FCc8
mecánica de	FCc8
mecánica de la	FCc8
med	CADb
mede	>J?d
mededel	8BPg
mededel #	BI?l
mededel # #	BI?l
mededel :	FJCa
mededel _ #	@I=p
medewerker	d:B9
media	:>Bh
mediante	W_J9
mediante la	8Yk4
medical	95>q
medical _ pays	SLU9
medical aid	CB>a
medical center	BBAc
medical scheme pays	SLU9
medicare	]4Y:
medicare _ your	eA<L
medicare and	gA?9
medicare and your	gA?9
medicare no	eFA5
medicare rebate	=Ij5
medico	AA>e
medidor	>B0q
medien	;C;h
medio	46Ji
mee	74fO
mee _ de	aF=I
mee in	aHAE
mee in de	bHB@
meer	@TWL
meer _ betalen	;eAI
meer _ het	GEl2
meer _ op	<EdB
meer _ over	CEj1
meer _ te	TBZ:
meer _ uw	=Ee>
meer en	>F^J
meer ingehouden	<EdB
meer ingehouden op	<EdB
meer open	bDI2
meer te	IaDH
meer te betalen	;eAI
meer verschuldigd	a[47
meer via	=Ee>
meer via uw	=Ee>
meer zelf	;Gk1
meet _ #	=FVZ
meet _ whole	aL>E
meet on	=HIf
meet on #	DHJa
meet the	]K=L
meet the whole	aL>E
mehr _ bitte	;Bp3
mehr als	=9aM
mehr bezahlen	[Q@@
mehr einbehalten	>EaL
mehr möglich	?;m2
mehr offen	aZ<5
mehrwertsteuer	FCAe
mei	aKJ=
mei #	H=:i
mei _ door	?KcF
mei _ niet	8Ei8
mei _ van	<HdI
mei betaald	W<S7
mei is	?KcF
mei is door	?KcF
mei niet	8FeG
mei nog	@Ef7
mei nog niet	8Ei8
meine	@JTW
meinem konto	BIbF
melden	6=Ff
melden _ sich	=MdB
melden sie	=MdB
melden sie sich	=MdB
member	7NKa
member #	=A9j
member _ pay	FKf<
member on	?Kc@
member who	FKd>
member who pay	GLf;
membership #	MD<[
membership _ #	DBOa
membership cancell	IAf<
membr	>E9i
membre	0fFD
membre d'honneur	;l64
membresía	^C@N
memo	0t.C
memo _ non	Bd;K
men	CGCc
mend	EGKa
menge	?>Ae
meno	G;dG
meno _ #	I>n(
meno _ scorso	XJ;a
meno de	DFc?
meno de #	DFc?
meno la	=M_X
mensa	W/a=
mensa #	?J?h
mensa _ marzo	cEB@
mensa _ ottobre	UIX1
mensa _ scalata	aIA>
mensa di	_>Y+
mensa di marzo	cEB@
mensa di ottobre	UIX1
mensile	T@SF
mensili	aKAC
mensual	oI0:
mensualisation	A?v%
mensualisé	m?Z%
mensualisé :	YJd1
mensualité	eBR;
mensualité #	FG@a
mensualité # sur	>JGc
mensualité :	cI9@
mensualité : #	cI9@
mensualité _ #	gH3?
mensualité _ sur	>JGc
mensualité de	ZN?N
mensuel	P=]C
mention	C>WV
menu	DJGa
menuiserie	87cH
meramente	Md8=
meramente informativo	Md8=
mercado	]D?S
mercancía	f7L;
mercato	DB?c
mercato libero	DB?c
merce _ a	<9Df
merce _ pagata	dL=@
merce già	dL=@
merce già pagata	dL=@
merce spedita	C4i>
merci	_9VC
merci !	x:"<
merci :	9Kt)
merci : #	9Kt)
merci _ #	9Kt)
merci _ faire	DJc>
merci _ le	EF>c
merci _ nous	=FaP
merci _ régler	9Jj?
merci _ verser	DIaB
merci _ votre	aJX2
merci d'approvisionner	hE:=
merci d'approvisionner votre	hE:=
merci de	6MaS
merci de faire	DJc>
merci de nous	=FaP
merci de régler	9Jj?
merci de verser	DIaB
merci de votre	P>IV
merci pour	5Th-
merci pour votre	5Th-
mercoledì	NG>W
mercredi	:C9k
mes _ garantía	aCQ9
mes _ paga	gL5I
mes _ se	EGf;
mes _ zero	P>[9
mes cuota	_AL7
mes de	V?HS
mes de garantía	aCQ9
mes no	bDMC
mes no paga	gL5I
mes no se	EGf;
mes pasado	:HeB
mes zero	iE9<
mese	K;PZ
mese :	lK5I
mese _ :	7IhA
mese _ addebito	WMS=
mese _ el	GLDa
mese _ la	]H>K
mese di	>CUY
mese la	9Ih?
mese sin	[E>N
mese va	@JaE
mese ¤	bEK<
mesi	89:q
mesi _ #	ECd=
mess	?IEa
messa	@DBc
message	>=<g
met	f@LB
met #	IE@f
met # #	>MAg
met _ #	[:RH
met _ :	5Fx'
met _ aanslag	LI?a
met _ af	dGE@
met _ borg	aH@H
met _ c	Bj39
met _ factuur	BHEa
met _ gegeven	AGBb
met _ incasso	HLd7
met _ jaar	CK=a
met _ koper	FIaA
met _ laatste	GNe<
met _ nota	@AcH
met _ op	[I?U
met _ te	JK;b
met _ teruggaaf	]@[5
met _ the	hE6:
met _ van	>=>f
met _ waarborgsom	iE7C
met _ ziekenhui	aFBC
met automatische	HLd7
met automatische incasso	HLd7
met bancontact	ZL;a
met betalen	Z1a7
met by	l@85
met creditcard	QFf.
met dank	pJ33
met de koper	FIaA
met de laatste	GNe<
met de waarborgsom	eG<E
met deze	;;dM
met domiciliër	;H_Q
met een	;AUV
met het ziekenhui	aFBC
met ideal	YG[=
met ideal te	JK;b
met incasso	<GaO
met je	_?3M
met ons	YE;U
met ons af	dGE@
met uw	s9H.
met uw teruggaaf	]@[5
met vriendelijke	<B?e
meter	1L:p
meter #	DEGe
meter _ #	FGHc
meter _ read	ICDa
meter read	>KIa
meter was	H>@d
meter was read	ICDa
meterstand	.J^Q
meterstand #	?ILe
meterstand # #	?ILe
meterstand _ #	>FDk
meterstand _ door	=:<f
method	f?N<
method :	YC],
method : cash	>Nh;
method : dd	aCJ<
method : direct	fK@@
method : none	,Gq8
method : paypal	SFT6
method : visa	hO7D
method _ cash	>Nh;
method _ dd	aCJ<
method _ direct	fK@@
method _ none	,Gq8
method _ payment	?IMY
method _ paypal	SFT6
method _ visa	hO7D
metodo	L:LV
metodo _ pagamento	L=HZ
metodo di	L=HZ
metodo di pagamento	L=HZ
mettez	WGa<
mettez vos	WGa<
metton	FIBa
mettre	4GaG
metà	5@o5
metálico	m?H/
metálico _ por	ZGT3
mevr	=7<k
mevrouw	47Fi
mevrouw de	KLc>
mezzo	>AIa
mg	@CBg
mg l	EHCa
mi	AD/q
mi dispiace	GY=T
mi fa	MGaA
mia	=C=h
mich	Kb4L
middagtoezicht	BCCb
midi	DG7j
midnight	>LHf
midnight _ #	>LKe
midnight on	>LHf
midnight on #	>LKe
mientra	IGc>
mientra _ resuelve	EIa?
mientra se	EIa?
mientra se resuelve	EIa?
miete	k>R-
miete :	:N:i
miete : #	:N:i
miete _ #	dDP:
miete _ an	TLS>
miete _ die	SHX<
miete april	7Jf>
miete april #	7Jf>
miete direkt	TLS>
miete direkt an	TLS>
miete für	eCAB
miete mai	_HN;
miete mai #	eI<>
mieter	R;UF
mieterin	@M>f
mietprei	@DH^
mietrückstand	?F]M
mietzin _ #	7H_I
miglia	_?V:
mijn	19UZ
mijn reken	@JVW
mijnheer	><@g
mil	CF@c
mile	a:[7
mileage	9@Bh
mileage _ #	?EBc
mileage in	AGBa
mileage in #	AGBa
mileage out	AGBa
mileage out #	AGBa
milk	;@Fd
mill	<@Cj
millesimi	?:9i
min	R3OO
min _ ¤	TIY8
min zero	6<k7
min ¤	;Df<
mind	=S;X
minder	:9f;
mindestbetrag	BFbG
mindesten	HGcE
minibar	,=nH
minimum	9<6p
minimum _ due	EB;d
minimum amount	FJAa
minimum amount due	FJAa
minimum payment	@B9h
minimum payment due	JE@_
ministerio	mJ3A
minoré	GAFa
minorée	??dC
minsten	@LaA
minuta	V^B9
mio	<CX^
mir	T>8f
mis	3YYD
mis _ recouvrement	JeC8
mis en	>e9K
mis en recouvrement	JeC8
mise	B6TQ
mise _ demeure	;;TP
mise _ recouvrement	BE>d
mise _ service	ZO[?
mise en	B9TP
mise en demeure	;;TP
mise en recouvrement	BE>d
mise en service	ZO[?
mislukt	"6~=
mislukt :	4Ei=
mislukt : ¤	8Gj8
mislukt _ #	aI6a
mislukt _ het	CKaA
mislukt _ ¤	8Gj8
mislukt maak	IMg5
mislukt zelf	6HaU
mislukte	@Jh7
mislukte _ :	AJaA
mislukte incasso	AJaA
mislukte incasso :	AJaA
mismo	55Y[
miss	-6Cq
miss _ due	CKo0
miss _ payment	BHp(
miss a	;@TU
miss a due	CKo0
miss a payment	BHp(
miss appointment	KJd<
missen	<E:i
mistake	4lQ6
mistake please	DaEA
misura	:3ZY
misura insufficiente	AKe<
mit	c7VB
mit # ¤	F@SS
mit _ :	?E_J
mit _ anzahlung	nF06
mit _ bank	DH7f
mit _ brauchen	=JbF
mit _ des	=GQY
mit _ gebäudeversicherung	cIBA
mit _ grüßen	<C?f
mit _ guthaben	jA<?
mit _ gutschein	^JM?
mit _ hinterlegten	cH<?
mit _ karte	NE[+
mit _ kasse	gF99
mit _ kaution	_HJ?
mit _ krankenkasse	aCY8
mit _ lastschrift	?MFa
mit _ miete	SIV=
mit _ nächsten	d=N5
mit _ oder	=Il3
mit _ qr	9IaC
mit _ rechnung	DCe7
mit _ sepa	=IRY
mit _ sparen	@Gf<
mit _ versicherung	IK_9
mit _ vom	DaA>
mit _ wirkung	IIa?
mit _ zahlung	G:e/
mit _ ¤	F@SS
mit _ ögk	S?W:
mit bankeinzug	BHd?
mit befreiender	IIa?
mit befreiender wirkung	IIa?
mit beiliegendem	;?<j
mit dem	dIJ:
mit dem nächsten	aCI;
mit der	n/>C
mit der hinterlegten	cH<?
mit der miete	MJ[?
mit der nächsten	MC_=
mit der ögk	S?W:
mit ebill	DOaB
mit ec	NE[+
mit ec karte	NE[+
mit einzugsermächtigung	:NfC
mit freundlichen	@EBb
mit freundlichen grüßen	@EBb
mit girocard	IGe3
mit ihrem	a>N>
mit ihrem gehalt	DEa@
mit ihrem guthaben	jA<?
mit ihrem gutschein	^JM?
mit ihrer	[7V>
mit ihrer gebäudeversicherung	cIBA
mit ihrer krankenkasse	aCY8
mit ihrer versicherung	IK_9
mit ihrer zahlung	H;a:
mit kreditkarte	SJZ<
mit lastschrift	0Hr1
mit lsv oder	BKd?
mit twint	JId7
mit uns	j?F7
mit verwarnungsgeld	ACAa
mitad	;>v0
mitad _ la	=HaI
mitad del	6An6
mitbringen	<>aR
mitgeben	@>@b
mitgli	>?Df
mitglieder	:CgI
mitglieder mit	?L_G
mitgliedsbeitrag	FX@S
mitgliedsbeitrag wird	Ga@:
mithin	;DAe
mithin _ zu	CECa
mithin sind	CECa
mithin sind zu	CECa
mitigeur	AEBc
mittagessen	T9]B
mittagessen märz	^Cb.
mitte	U;>X
mittel _ von	fL:<
mittel einziehungsauftrag	lG56
mittel einziehungsauftrag von	fL:<
mittel lastschrift	BJaF
miércol	?EEa
ml	=BGg
mm	=>Ch
mm _ #	DFIa
mme	O<-j
mme _ est	fDL3
mme _ la	PMW?
mme fauvignac	PMW?
mme fauvignac la	PMW?
mme lacroix	UHX=
mme lacroix est	UHX=
mo	7DUS
mo _ #	8FYM
mo fr	>E]G
mo fr #	?G_E
mobil	;C=j
mobile	WJ)g
mobilfunkrechnung	h<=G
mod	^A<F
modalité	@?<d
mode :	GE6h
mode _ paiement	[=AO
mode de paiement	[=AO
modello	N@JX
modelo	;a8]
modelo #	CGDd
modelo de	IdB<
modem	:@SY
modem _ #	@GbJ
modifier	:IcF
modo	V;GP
modulo	0Dv8
modulo _ adesione	GJaC
modulo allegato	JLe:
modulo di	8Dm;
modulo di adesione	GJaC
modulo sdd	@McA
modérateur	5@VW
modérateur _ régler	KMb9
modérateur à	?Li6
modérateur à régler	KMb9
moet	+4Re
moet _ aanslag	KFc>
moet _ bedrag	ANg9
moet _ bijbetalen	LOd<
moet de	H8fG
moet de aanslag	KFc>
moet dit	?LOV
moet nog	DGaC
moet nog ¤	FIaA
moet u bijbetalen	LOd<
moet u de	LJa9
moet u nog	HKd<
moet u wel	KG_@
moeten	Ld:S
mogelijk	B9m>
mogen	DD7e
moi	=CDe
moi _ le	=NU[
moin	O7QS
moin _ #	W;[B
moin de	B<YO
moin de #	B;aK
mois :	@@i>
mois _ :	KNa?
mois _ mars	VFU9
mois _ zero	H9g4
mois _ à	8FaK
mois ci	LaM7
mois de	T@KS
mois de mars	VFU9
mois gratuit	IKd:
mois précédent	<NdE
mois précédent :	<NdE
mois sans	LGa=
mois suivant	JGc@
mois sur	@LEa
mois à	XK:]
moitié	*5aZ
moitié de	>GbI
moitié le	EC_@
mokoena	@A=f
molenstraat	?EFd
molenstraat #	@HHc
molestia	>[7[
momento della	XFX9
mon	-:S^
mon #	>IEa
mon _ #	:A_G
mon fri	@Ie;
mon fri #	@Ie;
monat	WD1g
monat der	<JZS
monat nach	KM=d
monate	RC1e
monaten	CE9i
monatlich	b>T8
monatlicher	>JZP
monatsende	aM?P
monatsersten	nJA0
monday #	CHBf
monday # january	FJFd
monday _ #	?LHc
monday _ january	FJFd
money _ #	?FMa
money _ hold	YGW7
money _ not	:Fh=
money _ reach	DLr-
money _ up	[M@R
money _ us	fKD;
money _ your	UF:V
money _ ¤	=DQW
money by	<FDc
money for	WF<a
money is	MZY<
money leav	MK?Z
money leav your	MK?Z
money must	FMm3
money must reach	FMm3
money on	ZC?O
money on the	aHE@
money order	8>Bc
money reach	hLF8
money reach us	hLF8
money to	?I]L
money we	EIcD
money you hold	YGW7
moni	lEC4
monitor	AADa
monnaie	J;]N
monnaie famille	XLV>
monsieur	;8;n
mont	GIGa
montag	O<?e
montage	7@Bi
montant	Ka=S
montant :	W-2a
montant : #	W-2a
montant _ #	Y),_
montant _ :	W<Z4
montant _ carte	=GVX
montant _ de	_@V4
montant _ dû	?CWV
montant _ encaissé	n>;4
montant _ l'impôt	NFa5
montant _ le	eG>G
montant _ payer	69P]
montant _ prélevé	THU@
montant _ régler	EMa>
montant _ sera	a=L7
montant _ votre	JI@_
montant _ à	IeK+
montant de	K@LZ
montant de l'impôt	NFa5
montant de votre	>JGa
montant débité	eJ:F
montant débité de	gK:G
montant déjà	m>96
montant déjà encaissé	j@=6
montant dû	F1P[
montant dû :	W<Z4
montant est	9BeN
montant est à	>Fi:
montant ht	@=Hc
montant intégralement	Jl?0
montant minoré	GAFa
montant par	=GVX
montant par carte	=GVX
montant prélevé	q=<3
montant prélevé le	gJH:
montant sera	TIU?
montant sera prélevé	OJX@
montant total	H7YS
montant total de	R@_6
montant ttc	[>>P
montant à	;fAQ
montant à payer	69P]
montant à régler	EMa>
monte	?@Cf
monte grappa	CGIa
monterrey	TE?a
monteur	<A^M
month :	CO@b
month _ #	;FXT
month _ on	aN^;
month _ you	FNc?
month _ zero	XJS;
month end	CFBa
month is	WM>V
month left	DFaA
month to	EIAe
month until	HOBa
month when	FNc?
month when you	FNc>
month ¤ #	4E_O
month ¤ zero	XJS;
month's	:;l=
month's _ bounc	VMZ?
month's charg	:;n+
month's debit	VMZ?
month's debit bounc	VMZ?
month's rent	=Ne@
monthly	[><U
monthly _ :	AM9g
monthly _ debit	cJDC
monthly _ from	:Mg<
monthly _ of	XL?M
monthly bill	<I]N
monthly direct	cJDC
monthly direct debit	cJDC
monthly payment	GF9f
monthly payment :	AM9g
monthly premium	?MZV
monto	M7G_
moor	3>9q
moos	T^A>
mora	'iO;
mora :	HK9i
mora : #	HK9i
mora _ #	B>0m
mora _ al	G]>I
mora _ ¤	D@d<
mora stornata	CGd;
moran	6a=D
more	RC>_
more than	EG<g
more to	VMX>
moreau	@Ba@
moreau claire	@Ba@
morel	P;_C
morn	?B@i
moroso	;A3n
mortgage	Z>;T
moss	^?3T
mostrador	^HN8
mot	J?QW
mot _ #	DIEa
mota	VBV?
mother is	aLEA
mother's _ paid	aJQ@
mother's pre	aJQ@
mother's pre paid	aJQ@
motivo	77Pa
motivo :	78P_
moto	<<?g
motor	M89b
motorrijtuigenbelast	C4R]
mott	XCV3
motta	YIQ>
moulin	@B=h
moulin _ #	EI@c
moved	78WS
moved to	=>aC
moyen	8<Lb
moyen _ paiement	=?I^
moyen de	=?I^
moyen de paiement	=?I^
mozzarella	FCGa
mp	cA?F
mp #	cA?F
mp # bonifico	<JXW
mp _ bonifico	<JXW
mq	>CCi
mq #	>CCi
mr	:;1|
mrs	:88y
mrs hallam	WLa9
ms	E6-q
ms #	WE6a
msc	?=Ba
much	Q@@]
mucha gracia	OKa7
muddle	<aBF
muebl	9=7l
muestra	/t50
muestra _ valor	IcE;
muestra sin	IcE;
muestra sin valor	IcE;
mulhearne	7=:n
multa	:sB2
multa _ #	GD=f
multa _ los	?Ap4
multa _ stata	YY?C
multa non	JaG7
multa resta	>=j5
multa è	YY?C
multa è stata	YY?C
mum	a=FG
mum has	hH>6
mumbai	FDCa
municipal	R=5j
municipal de	ABCb
municipale	?@=f
municipale de	GGBa
municipalidad	ECEa
municipality	;68o
museo	=ETV
music	a@T@
music service	_DV6
musikschule	:6P_
muss	;@Fd
muss _ #	HI:d
muss am	HI:c
muss am #	HI:c
musst	aKBC
must	7HdR
must _ ask	KKaA
must _ made	LN?b
must _ paid	7IgD
must _ the	?Ie:
must _ you	LIBa
must _ your	KO?c
must be	9HT^
must be made	LN?b
must be paid	7IgD
must have	INEa
must not	LJ?_
must now	HIh9
must now ask	KKaA
must pay	:Lg@
muster	0{.+
muster _ gültiger	IaF?
muster kein	IaF?
muster kein gültiger	IaF?
muster keine	Bb@@
musterrechnung	7u9+
mutter	]KM8
mutua	Z8NM
mutua no	@Gb?
mutual	7=<m
mutualiteit	dGL8
mutualiteit betaalt	[LS;
mutualité	PF^;
mutuelle	P<MU
mutuelle #	fEI.
mutuelle # ¤	8Lk8
mutuelle :	bE[.
mutuelle : #	eF_%
mutuelle _ #	WE^=
mutuelle _ pris	[NL@
mutuelle _ refusé	?Ke<
mutuelle _ remboursera	CMe?
mutuelle _ règle	aLDC
mutuelle _ ¤	2Es3
mutuelle a	VHU1
mutuelle a pris	[NL@
mutuelle a refusé	?Ke<
mutuelle déduite	<EKZ
mutuelle nous	aLDC
mutuelle nous règle	aLDC
mutuelle vous	>ISU
mutuelle vous remboursera	CMe?
mutuelle zero	9FgA
mutuelle zero ¤	9FgA
mutuo	gGC;
muy	9@=h
muy tarde	?GCb
muziekschool	DCDa
muziekschool de	DCDa
mw	F:9h
mwst	98Fp
mwst #	BB;l
mwst # %	CD?j
mxn	hH:<
my	/QP^
my _ bill	=MaG
málaga	=LAe
más	S:>a
más _ #	<M8i
más _ el	2H?q
más de	JM<d
más en	LNd=
más tardar	WF;Q
más tardar el	2H?q
máximo	?J;h
märz	C2^X
märz #	:A@f
märz :	fC8>
märz _ wir	EM]@
märz buchen	EM]@
märz buchen wir	EM]@
märz im	EHAa
mètasalute	[Ag)
médiateur	FE;e
médiateur _ la	GI?a
médiateur de	GI?a
médiateur de la	GI?a
médiation	EI;g
médico	II?a
ménage	@A<h
ménage de	DG@d
même	5BTa
mínimo	8<:l
móvil	R=PQ
möbelhau	@>>g
möchte	H_@I
möchten _ künftig	LN^@
möchten sie	LN^@
möchten sie künftig	LN^@
möglich	%3kR
müll	?FAa
müllabfuhr	DADa
müllgebühr _ #	9GbL
müssen _ mehr	aOA@
müssen nicht	iJ?4
müssen nicht mehr	aOA@
müssen sie	==RU
müssen uns	;HaP
müssen wir	DF:g
müsst	bGC?
müssten	:ASX
müssten sie	;J_J
n # #	?P:f
n # a	a[3=
n # del	abG4
n # du	@ZDV
n # rejeté	<KRT
n # revenu	?Jb@
n :	:?bE
n _ #	KY2^
n _ a	c[3:
n _ de	>?XS
n _ del	abG4
n _ du	@ZDV
n _ rejeté	<KRT
n _ revenu	?Jb@
n a	Rc=E
n a #	Je??
n all	:f@:
n av	Dg<;
n av #	Dg<;
n c	;d:?
n de	<;6q
n v	<=Pa
n º de	B@Dc
n'a	-KlC
n'a _ pu	8=^P
n'a _ que	:Gi:
n'a couvert	:Gi:
n'a couvert que	:Gi:
n'a pas	*PeH
n'a pas pu	8=^P
n'acquitte	;JeD
n'acquitte plus	;JeD
n'avez	[T;N
n'avez _ rien	CaDE
n'avez _ à	fW76
n'avez pas	7]>[
n'avez pas à	Bh86
n'avez plus	CaDE
n'avez plus rien	CaDE
n'avez rien	fAK2
n'avez rien à	jB>?
n'avon	1@aN
n'avon _ pu	DEp+
n'avon pas pu	IHj1
n'ayant	BR_=
n'ayant pas	BR_=
n'en	JJf9
n'envoyez	mC48
n'envoyez _ de	mC48
n'envoyez pas	mC48
n'envoyez pas de	mC48
n'est	/dQH
n'est _ effectuer	gT59
n'est _ précomptée	;DeG
n'est _ réclamée	Fd8?
n'est _ soldé	9@aU
n'est _ sur	>E[P
n'est _ une	DaCD
n'est _ valable	=@bL
n'est _ à	@YX;
n'est accordé	JDf:
n'est attendu	;eCC
n'est demandé	BaAB
n'est jamai	H?f=
n'est nécessaire	jI9;
n'est pas	-SIa
n'est pas soldé	9@aU
n'est pas une	DaCD
n'est pas à	BFc>
n'est plus	,Zn0
n'est plus précomptée	;DeG
n'est plus réclamée	Fd8?
n'est plus valable	=@bL
n'est à	gT59
n'est à effectuer	gT59
n'intervient	ABc;
n'ont	1Jj?
n'ont _ à	AIc?
n'ont _ été	6E_J
n'ont pas	5KdC
n'ont pas été	6E_J
n'ont rien	ALbD
n'ont rien à	ALbD
n'y	3bf4
n'étant	EGc>
n'êtes	@Jl0
n'êtes _ mensualisé	IJa@
n'êtes pas	@Ao0
n'êtes pas mensualisé	IJa@
na #	80n@
na _ :	Q?a2
na _ betal	]EH3
na _ en	A<aB
na _ van	08y4
na _ ¤	fJ-e
na aanbetal	eAE;
na aanbetal :	OC^<
na aftrek	[>V4
na aftrek van	8Fj>
na betal	2CSY
na bezwaar	Dh?5
na de	>EZP
na een	JL?a
na het	DD>c
na ontvangst	=9eC
na ontvangst van	FDc<
na uw betal	OFU:
na verreken	NCb3
na verreken :	RFX:
na verzend	GK>b
naam	*5_S
naam van	?D:i
naar	g+II
naar _ verzekeraar	]KJ>
naar _ zorgverzekeraar	VI]9
naar de	I2Pb
naar het	cB9D
naar uw	XHY1
naar uw verzekeraar	TLU@
naar uw zorgverzekeraar	VI]9
naast	KMAa
nabestaanden	>IYP
nach	;:aT
nach #	7SG[
nach # a	HK>b
nach # sgb	@]:M
nach _ #	BEdA
nach _ :	W?SA
nach _ a	HK>b
nach _ der	??ZO
nach _ des	@A[M
nach _ eur	WBU9
nach _ ihre	aHE?
nach _ ihrer	HcP@
nach _ ohne	KN>a
nach _ sgb	@]:M
nach _ und	GLaA
nach _ zahlung	lF9:
nach ablauf	GF?c
nach abzug	[@Y/
nach abzug ihre	aICA
nach anmeldung	GB>b
nach anzahlung	_BN9
nach anzahlung eur	WBU9
nach dem	1<cM
nach dem #	HIa?
nach der	5BgG
nach der zahlung	AMcD
nach dieser	]=6a
nach dieser zahlung	cG??
nach eingang	2d8b
nach einreichung	FGd@
nach erhalt	FJ;d
nach rechnungsdatum	aLCA
nach verrechnung	FIe<
nach zahlung	EJf7
nach zahlungseingang	;>r-
nachforderung	3]VE
nachgesehen	?h>7
nachnahme	i5S%
nachnahme :	V?ZA
nachnahme _ beim	V@[2
nacht	?=cD
nachwei	FM@a
nachzahlung	eA>N
nachzahlung :	7D[N
nachzahlung : #	7D[N
nachzahlung _ #	9;bK
nachzahlung von	B?_J
nachzahlung von #	B?_J
nachzahlungen	=Ij8
nada	~N'*
nada :	bID;
nada ;	?L^N
nada _ pagar	s983
nada _ pasaremo	aHIA
nada más	aHDC
nada pendiente	[DO<
nada por	bC?I
nada por pagar	bC?I
nada que	r<90
nada que pagar	n>>4
nadat	9EYY
nadat u	;FaN
nadie	@h.T
nagekomen	D?WQ
naheff	8aND
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z:K
naidoo	C@Eb
nail	DFFa
nairobi	C>Dc
name	0L7n
named	8CO]
named _ :	>G=d
namen	9=;h
namur	a68U
namur _ #	;HJh
namur le	<HMe
namur le #	<HMe
nant	AGFa
napoli	?CFb
national	C=?g
natura	3l;5
natural	;@Ag
natural _ a	FMb@
natural para	JEg;
natural se	NN9g
natural siguient a	FMb@
naturale	DCGd
nature	@^BG
nazionale	bH>D
nc	:TNU
nc #	:XGU
nd _ #	7LGi
nd _ on	:MEf
nd installment	YLU?
nd part	=NNe
nd payment on	:MEf
ne #	C@=b
ne # #	C@=b
ne _ #	87bQ
ne _ compte	>gC8
ne _ devez	Ra:,
ne _ dispense	KEg:
ne _ en	DcBP
ne _ envoyer	hC:@
ne _ est	VGZ9
ne _ occupez	aEDC
ne _ pas	.NaP
ne _ payer	aSF)
ne _ plus	?>eL
ne _ qu'à	BiA6
ne _ que	==O^
ne _ régler	Cj:>
ne _ tenir	9aV:
ne _ utiliser	_^63
ne _ verser	aU85
ne _ être	:A[N
ne couvre	;Ff<
ne dispense	E>US
ne dispense pas	E>US
ne fait	YG@W
ne fait pas	YG@W
ne figurent	@FcA
ne figurent pas	@FcA
ne l'est	CK;g
ne l'est pas	CK;g
ne la	BJ<_
ne nous devez	_O<9
ne nous est	<@cG
ne paie	4?l<
ne pas	kU3=
ne pas en	Ge9R
ne pas envoyer	fF:B
ne pas payer	aSF)
ne pas régler	Cj:>
ne pas tenir	9aV:
ne pas utiliser	_^63
ne payez	@WJS
ne payez pas	B[>W
ne peut	8Gq.
ne peut être	=Hi4
ne pouvon	J@_G
ne reste	gD9D
ne reste rien	aD@I
ne riceverà	IaA@
ne rien	aQ5G
ne rien verser	aU85
ne règle	UDX8
ne sera	0W9b
ne sera pas	=aO4
ne sont	GCaI
ne sont pas	HEbC
ne tenez	DfCL
ne tenez pas	DeDL
ne vaut	>YDS
ne vous	W^A:
ne vous compte	>gC8
ne vous dispense	KEg:
ne vous est	[KB<
ne vous occupez	aEDC
neben	:AbH
nebenkosten	L<QS
nebenkosten enthalten	UEZ9
nebenkostenabrechnung	AY@Q
nebst	CD=e
necesario	]b2?
necesidad	HFf;
necesidad de	HFf;
necesita	PB4h
nee	)8_b
need #	ALIa
need _ noth	PKb:
need _ pay	<Q[K
need _ ring	_M^6
need _ send	aKEE
need a	EG<e
need do	PKb:
need do noth	PKb:
need paying	GIaH
need the	BK?d
need this	;cGL
need to pay	<Q[K
need to ring	_M^6
need to send	aKEE
need your	DNCa
neem	DF@a
neemt	e;/R
negata	%5s=
negativo	<FaN
nehmen	KdU.
nehmen _ am	>Fg9
nehmen _ lastschriftverfahren	fG:?
nehmen _ nicht	EIb:
nehmen _ zurück	Fb?>
nehmen am	fG:?
nehmen am lastschriftverfahren	fG:?
nehmen nicht	=CaQ
nehmen wir	0lR.
nehmen wir zurück	Fb?>
nei	>O@c
neige	Y?AQ
neighbour	@9Cf
nein	+;q@
neither	KG<b
neither _ nor	RI@[
nel	]3RF
nel _ d'affitto	WHQ;
nel _ fattura	Z?V9
nel canone	WHQ;
nel canone d'affitto	WHQ;
nel noleggio	Z?V9
nel noleggio fattura	Z?V9
nel prossimo	WEa;
nell'addebito	ADg<
nell'addebito automatico	ADg<
nella	L/XT
nella _ del	aC<U
nella _ della	bH;G
nella bolletta	aHK8
nella bolletta della	cI<B
nemen	eF>>
nemen _ mee	bHB@
nemen we	bHB@
nemen we mee	bHB@
neo	C@Dg
nessun	Lv6,
nessun _ da	Ua33
nessun _ dovuto	Xq(9
nessun _ per	aS=<
nessun _ richiesto	a[&5
nessun _ sdd	2Im<
nessun _ è	C[=Z
nessun addebito	5gI3
nessun costo	aS=<
nessun costo per	aS=<
nessun importo	ka">
nessun importo da	e>=G
nessun importo dovuto	Bj5K
nessun mandato	2Im<
nessun mandato sdd	2Im<
nessun pagamento	KD_,
nessun pagamento richiesto	gF-A
nessun premio	<k83
nessun versamento	aU8E
nessuna	Jp>"
nessuna _ da	9q0*
nessuno	dW=C
nest	?BEb
net	R@5n
net #	:EEl
net _ payer	[A@V
net à	[A@V
net à payer	[A@V
netball	>JFd
netbeheerder	A=@b
netto	L+QT
netto #	>E=e
netto :	AH?a
netto _ #	FN8h
netto _ imposte	@HXS
netto _ pagare	M<OR
netto a	M<MU
netto a pagare	M<OR
nettoyage	;CHh
netz	>HFe
neu	0*Za
neu #	<C^K
neue	>hAF
neue _ #	;b=F
neue _ ab	aJ7X
neue _ bitte	K]@S
neue _ folgt	FcE8
neue betrag	L@a?
neue miete	aKL;
neue rechnung	Df9B
neuer	R3F[
neuer _ #	>?l7
neuer abschlag	HJ:a
neuer betrag	>Ck8
neuer betrag :	@FdE
neuer saldo	a@3Y
neuer zahlbetrag	@AfA
neuer zahlbetrag #	@AfA
neuf	>BCd
neukundenbonu	H7m<
never	1_PN
never _ a	:@VT
never _ for	IABa
never ask	IABa
never ask for	IABa
never miss	:@YQ
never miss a	;AUT
new	E[7[
new _ are	@IaH
new _ debit	]MK@
new _ in	M[@P
new _ is	dF[;
new _ on	GMAa
new _ ¤	5DN_
new balance	4<Lc
new charg	+A^X
new charg are	IMj5
new charg ¤	6KXU
new direct	]MK@
new direct debit	]MK@
new one	Ab;O
new price	iLF8
new purchas	HI?b
new total	NCaK
new year	:GBh
news	C@Da
next _ #	hC7B
next _ :	[G:M
next _ day	?MTW
next _ debit	4Kk;
next _ due	;G=h
next _ is	:IAd
next _ not	HaD:
next _ payment	_I;I
next _ please	GJaC
next _ read	<IG_
next bill	:YEX
next bill not	HaD:
next busines	@NYR
next busines day	@NYR
next charge	oGB2
next charge #	aHCA
next debit	fL>;
next direct	4Kk;
next direct debit	4Kk;
next instalment	aJR@
next invoice	YCf:
next one	aJ?B
next payment	8G:m
next payment due	AHAb
next read	=HDe
next statement	WGe8
next year	FMh:
ng	BGJb
nhs	c<8I
ni	0-cV
ni _ pago	<Ce8
nicht	7JlE
nicht _ !	a;a2
nicht _ #	<CQ[
nicht _ :	";{>
nicht _ ab	:LUX
nicht _ abgebucht	BFd>
nicht _ auf	J9aS
nicht _ bezahlen	[T>@
nicht _ bitte	;C^I
nicht _ den	>VHU
nicht _ der	H8UU
nicht _ die	C1Za
nicht _ ein	>AJ]
nicht _ einbehalten	>EaL
nicht _ es	7AXS
nicht _ gedeckt	,>s=
nicht _ geltend	Cc?=
nicht _ ihrem	7CaR
nicht _ ihrer	8V4j
nicht _ ist	H?WR
nicht _ konto	6Ji?
nicht _ kümmern	XIR=
nicht _ lastschriftverfahren	>E^K
nicht _ möglich	?;m2
nicht _ nur	J3g=
nicht _ offen	aZ<5
nicht _ sperren	JL?a
nicht _ tun	aFJ@
nicht _ und	=:l7
nicht _ veranlassen	_EL8
nicht _ werden	;:dF
nicht _ wir	ZC>U
nicht _ wird	DHAa
nicht _ wurde	DGd<
nicht _ zahlen	AY[(
nicht _ zahlung	Sa.9
nicht _ überweisen	^PU%
nicht ab	;CYL
nicht ab bitte	GKq0
nicht aber	J<dE
nicht aber auf	J<eA
nicht abgebucht	;2aS
nicht abgesagter	J@c=
nicht am	>E]M
nicht am lastschriftverfahren	>E^K
nicht an	Y6AW
nicht auf	A4oA
nicht aufgehoben	A-XR
nicht aus	4FaS
nicht ausgeführt	EaN6
nicht ausgeglichen	":mP
nicht beglichen	#7cU
nicht belastet	2@^K
nicht belastet werden	@HMX
nicht berechnet	Cb+f
nicht bezahlen	Nn&=
nicht bezahlt	:8u.
nicht bis	IG;e
nicht bis #	IH?a
nicht bitte	=H{)
nicht bitte überweisen	EJx*
nicht der	KJe9
nicht ein	49i>
nicht eingegangen	7:aL
nicht eingelöst	BGm3
nicht eingezogen	DGf3
nicht einzahlen	cO6G
nicht enthalten	<Cm+
nicht entschieden	KHp-
nicht erhoben	Ah>5
nicht erlassen	G'v0
nicht erstattet	@BG_
nicht ganz	5@n9
nicht gedeckt	6;aK
nicht gedeckt bitte	KMc=
nicht geklappt	EKcA
nicht genutzt	0Bo@
nicht mehr	NeE<
nicht mehr bezahlen	[Q@@
nicht mehr einbehalten	>EaL
nicht mehr möglich	?;m2
nicht mehr offen	aZ<5
nicht mit	5AiK
nicht mit der	<K]R
nicht möglich	:B[O
nicht nochmal	TI^>
nicht offen	lB59
nicht rechtzeitig	@:^L
nicht statt	=_?V
nicht storniert	F;gC
nicht verbucht	5In:
nicht verrechnet	9Eg<
nicht verrechnet werden	IK]@
nicht verwenden	aI@D
nicht von	-3Lk
nicht von der	EAn.
nicht von ihrem	;HWT
nicht vor	Q9LU
nicht weiter	aW;D
nicht zahlen	f:3U
nicht zu	ma+9
nicht zu veranlassen	^EM8
nicht zu zahlen	f[0=
nicht zur	Sa.>
nicht zur zahlung	Sa.9
nicht übernommen	:@p,
nicht überweisen	y>.<
nicht überweisen !	oB7<
nicht überweisen wir	aGBC
nichtzahlung	=D:g
nido	H2Md
niedergeschlagen	;r51
niederschlagswasser	;?Ah
niemand	DG<d
niente	fW"W
niente _ pagare	o;73
niente _ versare	WZ@C
niente da	pC20
niente da pagare	o;73
niente da versare	WZ@C
niet	ERa@
niet _ #	@C8g
niet _ :	B4aL
niet _ ?	aH@M
niet _ afgeschreven	DKa@
niet _ als	DCg7
niet _ automatische	/LbN
niet _ betaald	@Me:
niet _ betal	71;k
niet _ betalen	mW&(
niet _ bij	:AbL
niet _ dan	BD=h
niet _ de	75YS
niet _ deze	0<fM
niet _ die	;Gf>
niet _ doen	YGW>
niet _ domiciliër	f?=C
niet _ door	3:x"
niet _ dus	GaGB
niet _ een	=@j8
niet _ en	@[=Z
niet _ gebruiken	CFaE
niet _ het	BC=d
niet _ in	J?MY
niet _ ingehouden	9DP]
niet _ je	4?p6
niet _ loopt	LKaA
niet _ met	%KaV
niet _ ons	6CaT
niet _ ontvangen	]GK=
niet _ op	7Tc;
niet _ open	bDI2
niet _ over	Z=8a
niet _ overmaken	jJ:3
niet _ reken	-q4K
niet _ saldo	8GRW
niet _ te	p^.3
niet _ u	RNX=
niet _ uw	%8nO
niet _ van	7eb(
niet _ verschuldigd	a[47
niet _ via	=Ee>
niet _ voldaan	,9t=
niet _ voor	5[OM
niet _ wordt	ZH<[
niet _ ¤	9;jC
niet aan	1@eK
niet aan de	AKj4
niet aan ons	6CaM
niet afgeschreven	5S[;
niet alle	LJ>a
niet automatisch	9Bj=
niet automatisch afgeschreven	DKa@
niet betaald	*IVY
niet betal	G:]S
niet betalen	cp"/
niet betalen domiciliër	f?=C
niet bij	F6e,
niet binnen	7EUV
niet dan	;=Ag
niet dan loopt	LKaA
niet dat	A>XP
niet dat u	A>XP
niet door	;e:S
niet door dus	GaGB
niet eens met	HDCa
niet gecrediteerd	C7j8
niet gedekt	>@g8
niet gedekt door	>@g8
niet gelukt	%?Md
niet geïncasseerd	CJaG
niet helemaal	8Bk8
niet helemaal bij	:Bg?
niet het	3YQR
niet in	,KHd
niet in reken	Db?C
niet in uw	AFe:
niet langer	5cR<
niet mee	:>UW
niet meer ingehouden	<EdB
niet meer open	bDI2
niet meer te	IaDH
niet meer verschuldigd	a[47
niet meer via	=Ee>
niet met	=@dF
niet mogelijk	8;r1
niet na	hH6F
niet of	JJBa
niet onder	0=Hf
niet ontvangen	%CrI
niet op	#aNT
niet op de	?>q*
niet over	|A';
niet over te	oC9>
niet overmaken	mG6:
niet overschrijven	fA6<
niet te	mS(;
niet te betalen	fZ*+
niet te doen	YGW>
niet van	@/V]
niet van je	4>o2
niet van u	i>5J
niet van uw	/CeQ
niet vanzelf	9?YW
niet vereffend	>>cC
niet vergo	5?aR
niet vergo door	<Ap*
niet verrekenen	GCf9
niet verrekenen met	GCf9
niet verschenen	E?i9
niet verschuldigd	){+.
niet verwerkt	F=h9
niet verzekerd	B=d?
niet verzonden	Bu4.
niet via	+Cn@
niet via automatische	/LbN
niet voldaan	"'|Q
niet voor	D/s0
niet voor te	eE<@
niet voor u	4Ko8
niet wil	NOa@
niet wil je	NOa@
niet zelf	s:)L
niet zelf betalen	e?==
niet zelf overmaken	jJ:3
nietig	.x1+
nieuw	D@SQ
nieuw _ ¤	TCg4
nieuwe	Pg-O
nieuwe adre	BBFa
nieuwe bedrag	bHF;
nieuwe factuur	Bf?;
nieuwe reken	BeE9
nieuwe termijnbedrag	AKAb
nieuwe volgt	:hC6
nif	GGcD
night	Q6FX
night _ #	8J@l
nihil	^v9"
nil	liE"
nil _ pay	[b86
nil to	[b86
nil to pay	[b86
nine	@B8h
ninguna	j6-T
ninguno	aZ*'
ningún	jZ(I
ningún ingreso	e@<N
ningún trámite	aGCF
nix	aKBD
nl	U;XF
nl #	Q?aE
nl # #	QF9Y
nl # ingb	QI?X
nl # rabo	?HaC
nl # trio	>Jc@
nl _ #	aA4P
nl _ ingb	QI?X
nl _ rabo	?HaC
nl _ trio	>Jc@
no	;SOZ
no #	Y71j
no # #	[5-X
no # was	JKg4
no # which	H@aA
no :	9>Ib
no _ !	<B:e
no _ #	U8QO
no _ :	c;=U
no _ a	%Jaa
no _ abonar	[a<F
no _ accept	G?NV
no _ admiten	G:PZ
no _ al	Z2WL
no _ anula	JCa?
no _ appli	gW@3
no _ be	EGj5
no _ by	EGAa
no _ cobra	9s3-
no _ cobrará	If=;
no _ cobro	@k;1
no _ como	=Ta:
no _ con	BFh6
no _ cuota	Hc;I
no _ debe	YY?1
no _ debit	.BWa
no _ derecho	;KVS
no _ descuenta	7@kA
no _ diferencia	9LgA
no _ done	FT<U
no _ due	=|)"
no _ el	+:mL
no _ esta	?_PC
no _ este	T:YD
no _ exime	C>f<
no _ factura	EOa3
no _ falta	gE<8
no _ fee	Ec6L
no _ from	BEcA
no _ given	A?n*
no _ goes	1=eO
no _ ha	33jK
no _ hace	6BeU
no _ hacer	PE[9
no _ has	6Lf;
no _ hizo	KaA?
no _ hold	I=SQ
no _ importe	=f;A
no _ is	a]C:
no _ la	":Pi
no _ las	<9x#
no _ le	CfB6
no _ nada	v4"M
no _ necesario	]b2?
no _ need	bDE=
no _ ningún	_d.C
no _ no	<85l
no _ on	;Td8
no _ order	3IgP
no _ paga	5>XZ
no _ pagada	@DbB
no _ pagado	;Dd?
no _ pago	5o::
no _ pague	Ei=2
no _ pasará	C@Ka
no _ pays	?Dg=
no _ podido	<Dq1
no _ por	;8jI
no _ pudo	:Em7
no _ recibido	6]OL
no _ recibo	m47(
no _ reclama	K[@X
no _ requir	]e8.
no _ se	J>PV
no _ sin	II=_
no _ stand	Ig::
no _ su	9Z^<
no _ tenga	HaA@
no _ than	VF9Y
no _ this	PbJ4
no _ to	wF*3
no _ transferencia	oA46
no _ un	F]9M
no _ una	F_:M
no _ volveremo	6G]T
no _ válida	EZO:
no _ válido	Z=?]
no _ was	E@OX
no _ which	H@aA
no abona	m<87
no abona la	<HcI
no abona nada	jF3A
no abonar	iY1A
no abonar en	iM7N
no action	a;[+
no adherido	"Ag[
no alcanza	/;t1
no alcanzó	7Ji@
no balance	Zb88
no cancela	GIe<
no card	8;k<
no cash	?>7i
no change	@Bk3
no charge	Uy"?
no charge to	jL1:
no check	aC:J
no check need	aG?=
no claim	@IQW
no completado	<@e:
no conducía	KMaA
no consta	9Cg>
no constituye	Fj76
no corresponde	?a@N
no cubierta	;@e=
no cubierta por	;@e=
no cubre	)9v?
no cubre este	;Di:
no de	AD7g
no debe	aP50
no debe abonar	[a<F
no debe nada	cBD3
no devuelta	CE9e
no direct	.BWa
no direct debit	.BWa
no domiciliado	+4u9
no es	;hGI
no es necesario	]b2?
no es un	F]9M
no es una	F_:M
no es válida	EZO:
no es válido	]?6a
no está	"@~5
no está al	"E~4
no exception	LF@a
no fee	JS;X
no fee is	L]@M
no further	P^E>
no gap	aCBB
no ha	'6}(
no ha pagado	;Dg7
no hace	gE7F
no hace falta	gE<8
no hacerlo	FD>d
no haga	tL.3
no haga transferencia	oA46
no hay	D[:S
no hemo	0=iK
no hemo podido	<Dq1
no hemo recibido	8@TV
no incluido	*:w7
no incluido en	3?iF
no incluye	@>SV
no la	=cI3
no la pague	Gg=4
no later	VF:X
no later than	VF:X
no le	1ZW4
no le exime	C>f<
no lo	4ZKW
no lo volveremo	6G]T
no longer	"iYA
no longer accept	G?NV
no longer be	EGj5
no longer hold	I=SQ
no longer pays	?Dg=
no longer stand	Ig::
no mandate	>Aj1
no me ha	KGf7
no money	E^<K
no money is	I_H@
no necesita	XK@W
no need	kJ@3
no need to	kJ@3
no nos debe	_M>:
no paga	_:Z6
no paga la	<Ap2
no paga nada	iG3F
no pagado	09XO
no pagar	sf"(
no pagar en	dI:H
no pague	ca(P
no pague esta	Gf9C
no pague este	bE;G
no paso	;Ck:
no pasó	?Lg<
no payment	SqA#
no payment due	=u1&
no payment is	bV64
no payment requir	CaEC
no podrá	54aY
no proceda	fC8C
no procede	>eH3
no procede su	Ab>D
no pudimo	/>t0
no queda	bV3=
no queda nada	f>;A
no refund	D@KZ
no regularizar	KKd:
no regularizar su	KKd:
no requiere	Od6=
no requiere pago	:i@C
no se	"aYN
no se admiten	G:PZ
no se anula	JCa@
no se cobra	Dk<3
no se cobrará	If=;
no se descuenta	7@kA
no se ha	4AYU
no se hace	6Dl?
no se hizo	KaA?
no se la	FbF9
no se le	CfB6
no se pasará	C@Ka
no se pudo	:Em7
no se reclama	K[@X
no show	>Ls#
no show #	H@e;
no sirve	DaN<
no sirve para	GaCE
no stand	3IgP
no stand order	3IgP
no suspende	B?NX
no suspende la	LHb@
no te	hU3C
no tenemo	@=QT
no tenemo su	FAl0
no tenga	<XVI
no tenga en	<XVI
no tien	aF:S
no tien que	eF:;
no tiene	rM"D
no tiene que	V]:G
no tienen	3In?
no tienen que	3In?
no una	_^:9
no use	^H?R
no volveremo	<@J]
no volveremo a	<@J]
no válida	Kc>I
no válido	Vg2*
no válido para	^Q9?
nobody	DDAd
noch	2CaZ
noch #	?BMZ
noch :	HK?c
noch _ beglichen	;AfB
noch _ bezahlt	DDj2
noch _ bitte	]MO;
noch _ entrichten	C>RV
noch _ verbucht	JLa>
noch _ zahlung	5=p/
noch _ ¤	@BLZ
noch einmal	[Q4X
noch immer	FG?c
noch keine	9aZ7
noch mal	GLaH
noch nicht	*VaI
noch nicht beglichen	;AfB
noch nicht bezahlt	DDj2
noch nicht verbucht	JLa>
noch offen	.@XX
noch offene	REa6
noch zu	U6NQ
noch zu entrichten	C>RV
noch zu zahlen	Y;DU
noche	ECf9
nochmal _ bitte	XKZ=
nochmal ein	XKZ=
nochmal ein bitte	XKZ=
nocturna	>9=e
nodig	VO7W
nog	?BcM
nog #	a=<L
nog _ #	8CTX
nog _ :	i:K/
nog _ betaald	=3ZS
nog _ betalen	J-WO
nog _ binnen	8FZQ
nog _ dagen	DL:f
nog _ domiciliër	HIc;
nog _ ontvangen	0Hs>
nog _ open	@Kd;
nog _ over	aAP8
nog _ overmaken	INf9
nog _ verwerkt	J?c?
nog _ via	KOc<
nog _ voldaan	/5gP
nog _ voldoen	aDJ@
nog _ wil	NOa@
nog _ ¤	@<J_
nog een	@c?Z
nog even	ZNa<
nog geen	E>VT
nog geen domiciliër	HIc;
nog iets	4=fB
nog niet	"RkN
nog niet betaald	=3ZS
nog niet binnen	8FZQ
nog niet ontvangen	0Hs>
nog niet verwerkt	J?c?
nog niet voldaan	/5gP
nog niet wil	NOa@
nog open	R7RO
nog open :	bAW1
nog te	V.XD
nog te betalen	J,WO
nog te voldoen	aDJ@
nog twee	7DcF
nog verschuldigd	u7*6
nog zelf	<KVS
nog zelf over	DNc?
nog zelf overmaken	INf9
nog ¤	9AXR
nog ¤ #	9AXR
nog één	JI@_
noleggio	S7G[
noleggio fattura	Z?V9
nom	5?UX
nom de	=I;f
nombre	3M=i
nombre _ propietario	B[:U
nombre de	>9VW
nombre del	<X<Z
nombre del propietario	B[:U
nome	79Lh
non	+TfM
non _ #	F8fJ
non _ :	%HYV
non _ a	F9d>
non _ accettano	L;j9
non _ addebitato	?Ef;
non _ alcun	aL9@
non _ allegato	]FK=
non _ allo	mH4E
non _ ancora	6EO]
non _ andato	*F^X
non _ bonifici	lB5;
non _ chiedo	AfA9
non _ come	A_R:
non _ compreso	=?YR
non _ conto	5YRQ
non _ da	:;]Q
non _ dalla	7=i<
non _ deve	aQ:6
non _ domiciliata	GFe9
non _ dovuta	Cn3:
non _ dovuto	Z]<C
non _ en	-bXE
non _ essere	BIhB
non _ fare	_=@L
non _ fattura	Lf:E
non _ gli	JKh5
non _ ha	B8k=
non _ il	a83f
non _ in	[6W9
non _ l'obbligo	LK^?
non _ la	bKBL
non _ le	?aQ?
non _ nel	-@r7
non _ nell'addebito	ADg<
non _ niente	f<?I
non _ nulla	l%H5
non _ paga	@b@L
non _ pagare	Rd9A
non _ pagata	Uf-W
non _ pagato	8Rg.
non _ par	<@o2
non _ passata	JDd:
non _ per	2[T?
non _ più	+TVT
non _ potuto	A<h<
non _ questa	5[_1
non _ richiesta	Je<F
non _ richiesto	8k9?
non _ rinunciare	K<f>
non _ ripresentato	IMa@
non _ risulta	3=hG
non _ saldata	HBe>
non _ saranno	H=n.
non _ stata	-6Y^
non _ stato	?GeG
non _ sul	<HaO
non _ ticket	;EiB
non _ una	Kk7=
non _ valido	La@B
non _ verrà	9fAD
non _ versare	aGBF
non _ à	BEe>
non _ è	Kd;K
non abbiamo	=EXR
non abbiamo ancora	DLaA
non accettati	;;UY
non acquittée	"0~"
non acquittée à	II_?
non ancora	26gF
non ancora saldata	JFfB
non andato	XHP7
non andato a	XHP7
non attiva	">[Y
non attiva :	>N>d
non attivo	"@Pa
non autorizzato	BFaA
non avenu	FcA;
non avenue	Gc@G
non basta	6<o5
non c'è	b6:[
non cambia	E?fA
non chiediamo	gB@4
non ci	hEB>
non ci deve	aQ:6
non ci risulta	3=hG
non compreso	/Ds2
non coperta	?De;
non copre	DBb<
non copre questa	ECa<
non costituisce	Io2A
non costituisce fattura	Lh9E
non costituisce richiesta	Je<F
non deve	dE;G
non deve fare	Y=EO
non deve versare	aGBF
non disdetta	K>g=
non domiciliata	=De?
non dovuto	=eC5
non débitée	@8i7
non décommandé	G>VS
non effettuare	?dAN
non effettui	YX;F
non eseguito	Hd=?
non esente	63r.
non faccia	qB/:
non faccia bonifici	lB5;
non facciamo	KMd>
non facciamo addebiti	KMd>
non ha	2:oB
non ha potuto	A=g=
non hanno	-Fs<
non il	a>K0
non la	B<cG
non le	5aP9
non le verrà	9fAD
non mis	?[=V
non mis en	?[=V
non occorre	d]9=
non oltre	FJ=e
non oltre il	FK=f
non paga	[0LN
non paga il	5OjN
non paga più	7?m9
non pagare	cv"(
non pagare allo	nH0K
non pagata	10hE
non pagato	27n?
non paghi	GeB9
non paghi questa	Kf:C
non paiement	MG=c
non payment	C6ZV
non payé	=LAc
non più	-kG7
non più valido	La@B
non possiamo	K<f>
non possiamo rinunciare	K<f>
non pris	9@l<
non pris en	9@l<
non prise	@GRR
non prise en	@GRR
non présentation	JRX8
non présentée	EFc<
non può	?CK]
non può essere	CJi8
non refundable	MKBa
non remboursé	IAf:
non resta	k?5G
non resta nulla	k?5G
non richiede	aN9>
non riconosciuto	9=l4
non riscosso	26V]
non risulta	-?T[
non risulta pagato	:Gk4
non riuscito	*<z4
non riuscito :	7IgC
non saldata	>=h<
non sarà	=GaS
non sarà ripresentato	IMa@
non serve	cJ=N
non si	?WOL
non si accettano	L;j9
non si è	Kd;K
non soldé	>Ao3
non sono	MI[>
non sono in	2Jj@
non sospende il	GDg:
non sospende l'obbligo	LK^?
non surtaxé	KC>_
non tenerne	M_H>
non tenerne conto	M_H>
non tenga	6NYQ
non tenga conto	6NYQ
non trattenuto	:Fg@
non une	GZT7
non usi	gJ<:
non utilizzare	je(3
non utilizzare il	jE6A
non utilizzare la	cK=F
non utilizzare per	;h:;
non utilizzi	ZIQ>
non va	hk%-
non va pagata	Zj.5
non vale	A_R:
non vale come	A_R:
non valido	F_K6
non valido per	Hf;A
non validé	II@[
non vanno	=k86
non versare	aF>W
non viene	0=nC
non è	*^TO
non è allegato	]FK=
non è andato	*F^X
non è compreso	=?YR
non è domiciliata	GFe9
non è dovuta	Ce=;
non è passata	JDd:
non è più	=WY9
non è richiesto	:g<@
non è stata	-6Y^
non è stato	?GeG
non è una	Kk7=
none	G;Il
none #	.?*~
none _ #	?KEd
none on	9KcE
nonna	VEW8
nonostante	FF;f
nonpayment	IH@^
nooit	>XGU
nooit meer	GGe:
noon	DJCd
noor	<=?j
noord	;;8k
nor	LH>a
nord	@=?d
noreen	DCCa
norma	<D2n
normal	a@>K
norte	B@Ce
northbound	:DCg
northern	;<Cf
northfield	n>76
northfield _ trust	n@71
northfield school	TFV;
northfield school trust	TFV;
nos	PC<d
nos _ devuelto	7>VW
nos _ directamente	bE=@
nos _ el	7EQa
nos _ nada	^J<J
nos _ paga	dL<D
nos _ que	FKe;
nos abona	_JL;
nos consta	=Fl5
nos debe	]L:M
nos debe nada	_M>:
nos ha	U?JU
nos ha devuelto	7>VW
nos lo	aH1Q
nos lo paga	dL<D
nos servic	=>e=
nos soin	[F:V
nosotro	HE2i
nostra	:cCL
nostra fattura	Ca<U
nostra lettera	?]R:
nostri	A@E^
nostro	@7WV
nostro _ :	?DTP
nostro _ chf	DFk.
nostro credito	BW5c
nostro favore	<?_I
nostro favore chf	DFk.
not	1LaZ
not _ :	<HFa
not _ a	lE1?
not _ ahead	JYT=
not _ as	LBaE
not _ bill	S}0#
not _ by	&AeP
not _ cancell	NAaC
not _ cash	4CSa
not _ charg	;^^0
not _ deduct	MLd=
not _ demand	In1=
not _ direct	_:MH
not _ from	aX;D
not _ in	*4a_
not _ invoice	Gh@6
not _ it	?RUQ
not _ paid	2:O[
not _ pay	MEa>
not _ payment	ae0I
not _ place	E]S<
not _ real	M_@D
not _ receiv	<Eh=
not _ request	fS.=
not _ settl	6;i:
not _ tax	DCc3
not _ than	GJAc
not _ the	(EfN
not _ this	2?v;
not _ to	2OVV
not _ twice	TV@R
not _ up	9B@f
not _ vat	@=f8
not _ with	LI@_
not _ yet	7UVH
not _ you	lK67
not _ your	CAh@
not _ ¤	4aQR
not a	UfA7
not a bill	W~"(
not a demand	In1=
not a real	M_@D
not a request	fS.=
not a tax	DCc3
not a vat	@=f8
not an	Gk5:
not an invoice	Gk59
not answer	MJc>
not approv	<<n/
not be	9B]P
not be deduct	MLd=
not been	(AZ[
not been cancell	NAaC
not been charg	;_Z1
not been paid	9EH_
not been receiv	<F]L
not bulk	AFe=
not bulk bill	AFe=
not charge	HLb>
not charge it	HLb>
not clear	>>i4
not collect	XHM=
not cover	"?nE
not cover by	*EbH
not cover the	ILc;
not cover this	CKh6
not currently	<FgA
not currently pay	<FgA
not enroll	0?RV
not enroll in	>G^G
not for	Ug1H
not for payment	=j;5
not go	=WMS
not go ahead	JYT=
not have	FXU<
not have to	FYW9
not in	E@:g
not includ	9GZU
not issu	Dn:.
not later	GJAc
not later than	GJAc
not leave	<KaM
not mail	_JB@
not mail a	_JB@
not paid	>>y.
not paid for	GL?a
not paid on	MMa>
not paid yet	GDb@
not pay by	;Fs/
not pay this	Caa3
not pay your	aHH@
not receiv	@BYO
not receive	ILa@
not receive your	ILb@
not remit	bI82
not return	I>8h
not send	a@;Q
not send a	jI6:
not send cash	5DU_
not send payment	eI>9
not send us	RMY9
not settl	<=fF
not take	9]^B
not the	=>VT
not valid	FbA>
not valid for	FaCB
not write	J?b@
not yet	1LTS
not yet paid	>=YL
not yet receiv	MLk5
nota #	/;/q
nota # #	=B?e
nota :	bFO5
nota _ #	/RCZ
nota _ aan	UMU?
nota _ afreken	_AL=
nota _ credito	=cP/
nota _ crédito	7tI"
nota _ de	Q9bE
nota _ in	=EaM
nota _ niet	FcAE
nota _ ons	BLd?
nota _ u	6d[3
nota _ uw	<=La
nota _ vergo	VGS?
nota _ vervallen	CP]?
nota _ wij	<aHC
nota _ zelf	FIb@
nota betaalt	?MfA
nota betaalt u	?MfA
nota de	0nL1
nota de crédito	7tI"
nota di	;hO)
nota di credito	=cP/
nota is	_ZA>
nota is vervallen	CP]?
nota komt	IG_?
nota komt in	IG_?
nota maar	FGb/
nota niet	4@jE
nota op	9@dH
nota spese	^@@L
nota van	W3XL
nota van #	D7ZT
nota van afreken	_AL=
nota vergo	bB?A
nota volledig	aIBE
nota voor	RG?[
nota zelf	7?L]
nota's	::Kb
notadatum	:CEj
notaio	[<S:
notaire	EFCa
notanummer	DE@a
notarial	A=Df
notariskosten	_AL=
notarkosten	VEU=
notaría	]<DK
note	1eDI
note #	=50n
note :	Da:H
note _ #	9JaL
note _ crédit	>u@)
note _ invoice	Bn62
note _ the	EZ<a
note cn	?X]6
note cn #	?X]6
note d'honorair	MO,c
note de	>u@)
note de crédit	>u@)
note du	EG^=
note du #	EG^=
note for	FV9T
note that	d>:F
noth	~g""
noth _ before	@B_H
noth _ due	]a;7
noth _ is	Yb@8
noth _ on	b@?C
noth _ pay	ga)+
noth _ to	pF50
noth _ you	bJCE
noth for	]j>/
noth for you	dKE@
noth further	lV39
noth further due	c:FD
noth further to	gHE9
noth is	Nk57
noth is due	Cg>:
noth left	fJ8>
noth left to	fJ8>
noth outstand	Z;_1
noth outstand on	b@?C
noth to	i_'0
noth to pay	ga)+
notic	CA@e
notice	3QJ]
notice #	>C=l
notice # #	DCAf
notice :	@;O]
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
notice date	FKFa
notice fee	LG@^
notice for	FHDd
notice has	Kd>>
notice has been	Kd>>
notice hw	G@@c
notice hw #	G@@c
notice in	NN@a
notice is	Ka6U
notice no	HI=a
notice of	<6QY
notice of assessment	A;_C
notice of cancellation	LE9e
notice of fine	LJ?b
notice of termination	LJa?
notice quash	;q*2
notice stand	G3k6
notice to	BDHa
notice tw	W@W:
notice tw #	W@W:
notice will	E>YP
notice wk	A][9
notice wk #	A][9
notifica	?=QW
notifica _ #	HGBa
notifica ¤	HGBa
notifica ¤ #	HGBa
notificada	I^R>
notification	W>UI
notificato	==6o
notificato _ #	BBFb
notificato il	?>?h
notificato il #	BBFb
notre	-TaI
notre _ :	=@Ch
notre _ client	LL_?
notre _ d'honorair	_I?P
notre _ de	HY9S
notre _ du	<FUZ
notre _ est	Cd<=
notre compte	>HP^
notre facture	CL?a
notre facture du	GR<X
notre faveur	-8_O
notre huissier	F>g8
notre note	Y=ZF
notre note d'honorair	_I?P
notre passage	aGC@
notre relance	Ee<;
notre service client	LL_?
notre site	:Fh@
notte	C?Db
nous _ #	^A8U
nous _ annulé	[?Z:
nous _ au	>h8;
nous _ aux	IaK:
nous _ directement	iH<=
nous _ donc	6a[@
nous _ encore	>GZO
nous _ la	b?GJ
nous _ metton	FIBa
nous _ par	CMaA
nous _ parvenir	FL@d
nous _ plus	UV@H
nous _ pouvon	J@_G
nous _ prion	>IPZ
nous _ que	<B]O
nous _ rembourseron	?Ff;
nous _ revenu	BJa@
nous _ rien	]7LW
nous _ réglé	ZMN@
nous _ zero	n?29
nous _ à	4m9>
nous a réglé	ZMN@
nous avon	S:@_
nous avon annulé	[?Z:
nous devez	bMB;
nous débiteron	aJH@
nous débiteron votre	aJH@
nous en	=YVF
nous encaisseron	aI@K
nous encaisseron #	dI@=
nous est	Q;_=
nous est bien	aHJ8
nous est revenu	BJa@
nous faire	GL?a
nous faire parvenir	FL@d
nous l'attendon	CMa@
nous n'avon	1@aN
nous ne	<,lL
nous ne pouvon	J@_G
nous parvenir	FJCa
nous renonçon	/z6)
nous renonçon au	?i98
nous renonçon aux	IaK:
nous renonçon à	4m:;
nous retiron	=u,.
nous retourner	DEl8
nous règle	iE1P
nous règle directement	bLCC
nous régler	BH8f
nous réglon	RJX?
nous réglon le	RJX?
nous un	@Dg9
nous verse	bE@F
nous verser	]@R6
nous versera	eK?>
nous vous metton	FIBa
nous vous prion	>IPZ
nous vous rembourseron	?Ff;
nouveau	G5lC
nouveau _ est	GGbA
nouveau montant	RCj/
nouveau montant est	GGbA
nouvel	>XMP
nouvel avis	La>N
nouvelle	Bc>G
nov	;INa
nov # #	?FBe
nov # :	BO=f
nov # ¤	_Aa6
nov _ #	;FAi
nov _ :	BO=f
nov _ ¤	]>X?
november	*><|
november #	CF7n
november :	IIAa
november _ #	=F9m
november _ december	AFf=
november _ wir	?E^N
november _ ¤	JI>c
november bill	?Mg9
november haben	@DSX
november haben wir	@G_J
november ¤	@L>e
november ¤ #	@L>e
novembre	;N+w
novembre #	;<3t
novembre _ #	KF;e
novembre _ :	HM:g
novembre e	IFAb
noviembre	A:;k
noviembre y	HL?b
now	8LTZ
now :	?KOV
now : ¤	?KOV
now _ #	AI:i
now _ by	5Do7
now _ the	@CG^
now _ to	2AjA
now _ up	YIW@
now _ you	@HWP
now _ ¤	a;BS
now a	?EWT
now ask	KKaA
now due	67Va
now fall	?Gc@
now fall to	?Gd?
now for	?IE_
now nil	<m25
now on	@OaE
now owing	5AYP
now payable	U7b0
now payable by	5Jm7
now that	AS>[
now your	?Jd@
noé	DDBa
noël	CEAc
nr	@R<^
nr #	CV@V
nr # #	/[GO
nr # bitte	CBdB
nr # h	JAGa
nr # vom	CaHC
nr _ #	/ZDR
nr _ bitte	CBdB
nr _ h	JAGa
nr _ vom	CaHC
ns	aa=<
nsf	>Ao/
nsw	CBDa
nu	/QDd
nu niet	I[;P
nu opeisbaar	BDb?
nuestra _ del	Gd>@
nuestra _ le	_?@O
nuestra _ o	LO>b
nuestra cuenta	@KZU
nuestra empresa	_?@O
nuestra empresa le	_?@O
nuestra factura	Hd?<
nuestra factura del	Hd?<
nuestro	0'bY
nuestro abogado	B/fP
nuestro favor	9CWQ
nuevamente	0:gQ
nuevo	02fJ
nuevo _ #	@EaF
nuit	6<[g
nul	ie%0
nul _ non	FcA;
nul et	FcA;
nul et non	FcA;
nula	5t6+
nulfactuur	7p80
nulla	~J"(
nulla :	aJDG
nulla _ dovuto	Fg<B
nulla _ nostra	?]R:
nulla _ pagare	^_6;
nulla _ versare	g?;0
nulla a	eA;=
nulla da	nM/)
nulla da pagare	^_6;
nulla da versare	g?;0
nulla la	?]R:
nulla la nostra	?]R:
nulla è	Tc9=
nulla è dovuto	Fg<B
nulle	Fb:Q
nulle _ non	Gc@G
nulle et	Gc@G
nulle et non	Gc@G
nullo	4pR+
nullo _ presente	FJi6
nullo il	FJi6
nullo il presente	FJi6
number	*E9v
number #	>L;c
number :	CFCf
number _ #	=W=[
number _ payment	=L=f
number _ you	JIBa
number and	ILf9
number of	<L=h
number of payment	=L=f
number with	HJ?a
numero	27Ap
numero _ #	EKGa
numero cliente	GH@^
numerosa	8aHN
numerosa _ categoría	FLa<
numerosa de	FLa<
numerosa de categoría	FLa<
nummer	3DMa
nummer #	>UUH
nummerplaat	=CCf
nummerplaat #	>EDd
numéro	84Hm
numéro _ commande	DKAa
numéro de	>B6k
numéro de commande	DKAa
numéro fiscal	D@>d
numéro spéciaux	=Ab@
nun	C=aF
nuora	e;S/
nuoto	aa8:
nuova	Bg>E
nuova _ non	La?H
nuova fattura	Ka@F
nuovo	2Rk8
nuovo _ ¤	H?c?
nuovo importo	96t+
nuovo importo ¤	H?c?
nur	2ai9
nur _ alte	;MeB
nur _ den	JY=U
nur _ die	FBaE
nur _ diese	MCh5
nur _ erste	EW?V
nur _ ihre	X]4:
nur _ ihrer	Ud;=
nur _ information	Lk27
nur _ kenntni	i>;=
nur _ teil	8Gl7
nur _ zollzwecke	Bb=@
nur an	IIa?
nur die	1X_L
nur die alte	;MeB
nur diese	K0pD
nur dorthin	B<f<
nur einen	FIa@
nur einen teil	FIa@
nur für	Qg78
nur für ihre	X]4:
nur für zollzwecke	Bb=@
nur mit	?<7j
nur nach	A?RT
nur noch	IAdC
nur teilweise	2Bm=
nur zu	Ud;=
nur zu ihrer	Ud;=
nur zum	9HWY
nur zur	[m01
nur zur information	Ng5<
nur zur kenntni	eA??
nuria	?>@c
nurs	Z4:U
nurs home	^?@I
nursery	A?@f
nutzen	BBg6
nutzen _ das	DGa>
nutzen sie	CGb=
nutzen sie das	DGa>
nv	T;<X
nº	Y75Q
nº #	_;=F
nächste	^61S
nächste _ #	hG8A
nächste _ :	]E7K
nächste abbuchung	gJB8
nächste abbuchung #	dJC;
nächste hu	;JFd
nächste rate	=JWV
nächsten	aAc*
nächsten _ eine	9XWE
nächsten _ von	aKAE
nächsten rechnung	DCi;
nächsten tagen	dT==
nächster	BEGa
nächster _ :	FHBa
né _ #	CGHa
né le	CGHa
né le #	CGHa
néant	]GS0
nécessaire	pA1<
née	9?_[
née _ #	?JHb
née le	>IFd
née le #	?JHb
nómina	s0Q"
nómina :	bCD5
nómina _ #	bIC<
nómina _ en	;Ii=
nötig	WO=T
número	7<V[
número _ cliente	JGAa
número _ cuenta	ABk2
número _ factura	KJ@^
número de	4=V]
número de cliente	JGAa
número de cuenta	ABk2
número de factura	KJ@^
o	"8Qz
o _ al	?HZO
o _ cualquier	MNh6
o _ dall'area	BIbA
o _ en	6J[U
o _ in	@M[Q
o _ la	CKBc
o _ mecánica	FBe8
o _ poste	@Og9
o _ transferencia	2HDe
o _ tre	<Hh9
o a	HIg7
o alle	@Og9
o alle poste	@Og9
o bonifico	:Ee@
o cajero	@Lg6
o carta	KGc<
o con	8GXY
o conto	=MDa
o d	DIc?
o e	IF?a
o en	9CCf
o en cualquier	MNh6
o en la	EMEa
o in	<GcC
o in tre	<Hh9
o parcialmente	KHa>
o por	1EBg
o por transferencia	2HDe
o tarjeta	@M4h
o transferencia	9Ke@
o transferencia en	;Kj5
oak	JEEa
obbligato	@=Af
oben	>F<e
ober	B@=e
oberaabach	=CIc
obermoser	V;:Q
obigen	MFY@
obigen betrag	MFY@
objection	B@:i
objekt	;ACj
objekt :	@EEe
objet	1t"S
objet :	8S,i
objeto	FCGa
obligación _ pago	F^M>
obligación de pago	F^M>
obligatoire	CDBb
obra #	EE?f
obra # hora	KFAc
obra _ #	:KYU
obra _ el	f>7@
obra _ hora	KFAc
obra social	]=M;
obsèqu	[F>U
occorre	aaK4
occulta	?YR;
occupanti	>A=i
occupanti #	BCBb
occupez	aEDC
occupez _ rien	aEDC
occupez de	aEDC
occupez de rien	aEDC
occupier	=eB=
ocho	HLd@
ocho semana	IMaA
ochoa	?CAe
ocmw	e%j*
ocmw _ de	]=R6
ocmw komt	B@j5
oct	UE8]
oct #	[F<R
oct # #	?JLc
oct _ #	?JLc
october	<>Co
october #	6E?q
october you	aOH@
octobre	P=PS
octobre #	RC3Y
octobre # :	0M<l
octobre :	UBV7
octobre : prélèvement	JF_2
octobre _ #	^J?I
octobre _ :	-LUZ
octobre _ prélèvement	JF_2
octubre : #	+HaY
octubre _ #	*HaZ
od	BE>b
oder	,2^X
oder _ ?	FJa>
oder _ karte	:GXQ
oder _ können	_Fa4
oder _ überweisung	EMaB
oder beihilfestelle	FIb@
oder ebill	ELaA
oder lsv	HOa?
oder mit	:GXQ
oder mit karte	:GXQ
oder paypal	?Kd9
oder per	EMaB
oder per überweisung	EMaB
oder überweisung	:GDa
odette	[F?K
odile	CCDa
oelze	ALIb
of # #	a;MF
of # :	:NCe
of # april	XB^<
of # february	b^><
of # may	e8Q6
of _ :	T@;W
of _ account	S@JT
of _ april	_B]8
of _ balance	GGaB
of _ bij	:KUa
of _ bill	Af^*
of _ by	eMN;
of _ charge	:Ti1
of _ cheque	CGi8
of _ cost	AKb>
of _ de	XF_9
of _ donat	?i?6
of _ february	b^><
of _ for	@E8h
of _ from	?AcD
of _ het	DK@c
of _ invoice	aK?Q
of _ is	H[[>
of _ late	IHCa
of _ may	e8Q6
of _ next	GaK5
of _ no	@ObH
of _ notice	EK<h
of _ order	M:e5
of _ original	MJ7i
of _ pay	aIX<
of _ payment	Q<e8
of _ placement	VKW>
of _ rent	lJG-
of _ so	EI@e
of _ student	a?:I
of _ to	dK8J
of a	?]RE
of a bill	BZ[:
of account	66iG
of assessment	?=]F
of assessment #	HKBd
of bill	;EKa
of book	d<c/
of cancellation	LE9e
of cancellation for	MI<a
of claim	HZ8[
of completion	LK=b
of december	@LIc
of earning	PLa:
of earning order	ULY=
of een	:Ei<
of fine	LJ?b
of grace	GJ>d
of hour	>d<B
of in	8JeH
of invoice	DbV8
of invoice #	HdJ;
of issue	CMGd
of it	=I@g
of january	AJIe
of january #	BMMa
of met	>Jf=
of met de	>Jf=
of our	GEb@
of overmaken	@FWQ
of payment	aABC
of payment :	eF5?
of per	5L_T
of per bank	5L_T
of rs	WH;S
of rs #	WH;S
of service	;Cj<
of service #	ENFa
of service :	FOFa
of ten	aAW8
of termination	LJa?
of termination :	LJa?
of the	U;OU
of the deposit	aLEA
of the late	IHCa
of this bill	JJa>
of this invoice	fS1Q
of this notice	FL=h
of this placement	VKW>
of this rent	eJH6
of uitker	@MST
of up	NN?b
of up to	NN?b
of via	?K>d
of which	EN>b
of work	IBIa
of you	@H=e
of your	_KU:
of your #	ZKN?
of your account	ZC:S
of your bank	aNJ?
of your cheque	DHd=
of your pay	aIX<
off	;Yi5
off #	/_2R
off _ #	Za]1
off _ card	fEL:
off _ so	EY[7
off _ the	;c9Q
off _ this	.:Nc
off _ wage	R:SP
off _ ¤	7Ta@
off agreement	WMX=
off by	@b8E
off enroll	@Kh7
off for	5CKb
off for this	6DKa
off leav	EGaE
off leav ¤	EGaE
off on	^B9K
off on #	bF>C
off or	LKa>
off pay	1Kv+
off period	FYW<
off period so	GZQ@
off so	?^6W
off this	C^P@
off to	EIFa
off what	aAZ2
off your	n<C;
off your card	eK>@
off your wage	R:SP
offen	L?PV
offen #	"AfN
offen # eur	EI4i
offen # ¤	0Ln6
offen :	*?WO
offen : #	-@d@
offen _ #	*8^I
offen _ eur	BH0m
offen _ ¤	lCA-
offen ist	@iA3
offen zero	|A"6
offen zero ¤	uD*:
offence	5?9k
offence :	AMBd
offence _ #	@EKd
offene	T0YA
offene posten	S8WE
offenen	c:C2
offener	Q9WE
offener _ :	MDd8
offener _ nach	RMV?
offener _ zero	uD)8
offener betrag	K;aC
offener betrag :	-Hk<
offener betrag nach	RMV?
offener betrag zero	uD)8
offer	=48o
offer to	DACb
offert	DxC*
offert _ #	Fa3S
offert _ la	D_F=
offert par	D_F=
offert par la	D_F=
offerta	8U4Y
offerte	)zi"
offerte _ factuur	Ld<H
offerte geen	Ld<H
offerte geen factuur	Ld<H
offerto	<k94
office	3WA^
office _ #	@DGf
office _ at	HMf9
office _ the	GBBa
office _ to	MOb?
office before the	ONb>
office clos	FBMc
office copy	;o=1
office monday	OOf;
office monday to	OOf;
office notarial	F>Ed
office or	WJ[>
office or at	HMf9
office visit	EDBc
officier	E[R<
officier _ justitie	E[R<
officier van	E[R<
officier van justitie	E[R<
officina	@?7j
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
og link	GFAa
oggetto	9R2k
oggetto :	;:4q
oggi	FBaD
ogni	N:H[
ogni anno	XJ?V
ogni mese	eIL/
ohne	(PDa
ohne _ gültig	H@PX
ohne bankeinzug	<Dm1
ohne berechnung	IbB;
ohne unterschrift	H@PX
ohne unterschrift gültig	H@PX
ohne weitere	CE:f
ohne wert	Jh@5
ok	a9(N
okafor	?@6m
oktober	?<O_
oktober #	=DEd
oktober :	RHX4
ola	AHFa
olave's	EIFa
olbia	9FGh
old	4,hE
old _ :	>Bm2
old forge	EGBa
olivier	>AFf
ollerenshaw	gGDG
olmedo	;=Ah
olmo	<<Ak
olmo #	ACHc
oltmann	BD>f
oltre _ #	EI?c
oltre _ termini	ICf:
oltre i	GBd=
oltre i termini	ICf:
oltre il	FK=f
olvídese	HKaB
olvídese de	HKaB
om	D9Na
om #	BF@f
om _ betalen	Q?;_
om _ ideal	JK;b
om _ u	=@cA
om de	DLAa
om deze	hC=2
om dit	aI;Q
om dit bedrag	aK>H
om het	>K[W
om kwijtscheld	EP^>
om met	?E7i
om met ideal	JK;b
om te	J<8e
om te betalen	Q?;_
om uw	JI:d
oma	kE<5
omaggio	2~E"
ombudsman	GJ<g
omdat	9:>g
omgev	EF:e
omiso	@_EI
omiso de	B]P:
omschrijv	?9>g
omstreek	tC61
omstreek #	fEC;
omstreek # maart	aKH=
omstreek _ #	eK;>
omstreek _ maart	aKH=
on	[M@S
on #	aN>O
on # #	EEDc
on # april	@NaR
on # august	aHa0
on # december	LO/b
on # feb	QD>V
on # february	S[7M
on # jan	LD>a
on # january	XC6U
on # july	bF?F
on # june	aCV:
on # mar	>LHd
on # may	hWM"
on # nov	AJFd
on # november	QF@Y
on # september	Vc?>
on :	II=b
on _ #	aD<X
on _ :	X?>V
on _ ;	:JcG
on _ after	eKF=
on _ already	FJf:
on _ amount	S9a3
on _ and	aKCG
on _ april	@NaR
on _ as	aMGA
on _ august	aHa0
on _ back	?FUS
on _ before	AJCk
on _ bill	]4JU
on _ card	_E2O
on _ charg	pJ1=
on _ check	XJ=T
on _ date	eJL8
on _ day	K?UQ
on _ debit	PG^9
on _ december	JN/d
on _ document	BbA@
on _ due	iK:=
on _ ending	aHK6
on _ expir	9Di5
on _ feb	QD>V
on _ february	S[7M
on _ first	BJDa
on _ has	VJV7
on _ house	<jC8
on _ jan	KD>]
on _ january	YC5T
on _ july	bF?F
on _ june	aCV:
on _ last	]K;P
on _ late	AS?Z
on _ mar	>LHd
on _ may	hWM"
on _ next	9I>j
on _ nov	AJFd
on _ november	QF@Y
on _ of	S7f;
on _ own	^CV7
on _ payment	@LK]
on _ phone	<FYW
on _ please	IMaA
on _ property	YJQ>
on _ september	Vc?>
on _ shelf	HgF9
on _ so	<K^M
on _ statement	PHb;
on _ tariff	BJaA
on _ this	]AZ>
on _ to	A;k4
on _ usual	fGE9
on _ visa	sG10
on _ way	Ja@H
on _ with	7C@i
on account	->Ks
on account already	FJf:
on account for	@MEc
on anyth	EJ@b
on card ending	aHL8
on collection	?I^G
on completion	7Jp0
on delivery	aEX4
on delivery :	aIN8
on direct	PG^9
on direct debit	PG^9
on est	^D?N
on february	a@?C
on february #	a@?C
on file	X4h.
on file charg	pJ1=
on file expir	9Di5
on file for	YD^:
on file has	VJV7
on file please	IMaA
on for	eJ>?
on friday as	aMGA
on hold	:<V[
on it	4eU@
on its	LcBC
on its way	LcBC
on jan	@M@b
on jan #	@M@b
on january	SB>S
on january #	SB>S
on june	cL@B
on june #	cL@B
on march	bII?
on march #	bII?
on monday	_F9M
on no	ZF=R
on or	cJCH
on or after	fLG<
on or before	AJCk
on oublie	@d@@
on our	7dOA
on overdue	?Cd9
on passe	cGC=
on payment of	aKG@
on purchas	JL;e
on receipt	76fG
on receipt of	99aM
on request	7>UV
on sunday	>EHb
on the	XN:T
on the #	cGS;
on the back	?FUS
on the card	TL9Y
on the day	M>SR
on the due	jK9<
on the first	BJDa
on the house	<jC8
on the phone	@I_L
on the visa	bMA@
on their	aE<M
on this	WQY6
on this account	^UE=
on this bill	f3Q9
on this document	BbA@
on this property	YJQ=
on this tariff	BJaA
on thursday	CIBc
on time	+Bo=
on top	YL@O
on vous	^I<R
on we	aOLA
on your account	J;Ja
on your card	_F?G
on your statement	QIc:
onbetaald	60o7
once	%EjO
once _ charge	@J_H
once _ has	=DeB
once _ have	:DjB
once the	0Ql:
once you	;JeD
once you have	;Jf@
onder	BfDL
onder _ #	Jl6:
onder _ eigen	8?[O
onder _ reken	W?V;
onder _ van	AICb
onder fabrieksgarantie	W?V;
onder fabrieksgarantie reken	W?V;
onder garantie	FaA@
onder rembour	S<f0
onder uw	8?[O
onder uw eigen	8?[O
onder vermeld	AICb
onder vermeld van	AICb
onderhoud	b:2W
onderlinge	@;@c
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	<@7k
onderwerp :	<@7k
one	>PH^
one #	EMFa
one ?	JDcA
one _ and	FFBb
one _ on	]TD?
one _ the	Xd:E
one _ ¤	>EEi
one and	IDaG
one at	aME@
one at the	aME@
one instead	H8RW
one is	EaU=
one off	?Jp+
one time	H?O]
one to	>JJ]
one up	@]W:
one yourself	KIf=
oneri	?;7n
oneri di	A@;g
ongedaan	KeO3
ongegrond	=+kB
ongegrond _ boete	H?h8
ongegrond de	FBf8
ongegrond verklaard	I8j7
ongeldig	4u4,
ongeluk	<cCG
ongeluk _ u	=^JL
ongeluk verstuurd	=^JL
ongeluk verstuurd u	=^JL
oninbaar	*n@5
online	9>aQ
online _ phone	JN8h
online _ the	FK@a
online betaald	rN-A
online bezahlt	VEW?
online by phone	JN8h
only	Is6=
only ;	^@?W
only _ a	Lk3A
only _ for	@O=]
only _ is	Ja@F
only _ payment	BcCE
only _ the	e@GA
only no	<c?J
only no payment	BcCE
only not	Fp19
only not a	Lk3A
only the	A;s0
only this	Ja@F
only this is	Ja@F
onmiddellijk	H>]H
onorari	[?T8
onorario	La;H
onrechte	:l<7
onrechte _ u	>dAG
onrechte verstuurd	CeB;
onroerende	VIa5
onroerende voorheff	VIa5
onroerendezaakbelast	7<Kd
ons :	=aY=
ons _ #	.=aa
ons _ :	,dIR
ons _ ;	ULU=
ons _ dan	>OcI
ons _ het	>HaV
ons _ is	a>3Z
ons _ meer	j4B@
ons _ verschuldigd	.m:=
ons _ zijn	LPb>
ons _ ¤	?KRU
ons af	[DU=
ons binnen is	CO=e
ons binnen zijn	LPb>
ons dan	HI>a
ons en	6Gn9
ons gemachtigd	QH[9
ons gemachtigd dan	>OcI
ons honorarium	^IM?
ons kantoor	M?PZ
ons kenmerk	=CEc
ons niet	cQ.A
ons niet meer	j4B@
ons niet verschuldigd	.m:=
ons nog	3:cJ
ons op	b>8G
ons over	eH:D
ons voordeel	@ETQ
ons voordeel :	@ETQ
ons ¤	Q>KY
ons ¤ #	6>Za
ont	Z[@B
ont changé	DBaD
ont été	^f%=
ontario	FECa
ontlenen	Ld@;
ontoereikend	25|'
ontoereikend _ te	AFh9
ontoereikend bij	AFh9
ontoereikend bij te	AFh9
ontvangen	e9R9
ontvangen #	>C)j
ontvangen # #	3J8o
ontvangen :	bF>G
ontvangen : ¤	bF>G
ontvangen _ #	V?IN
ontvangen _ :	=Ng:
ontvangen _ bedrag	BIaC
ontvangen _ de	fK:=
ontvangen _ graag	FMCa
ontvangen _ mei	VHZ;
ontvangen _ staat	UET@
ontvangen _ u	3No;
ontvangen _ ¤	hF8D
ontvangen betal	XNU6
ontvangen betal :	=Ng:
ontvangen dank	3Np5
ontvangen dank u	3Np5
ontvangen dit	DNDa
ontvangen er	YEV;
ontvangen hartelijk	SMR;
ontvangen hartelijk dank	SMR;
ontvangen het	?Hf>
ontvangen het bedrag	EJc?
ontvangen op	QGZ?
ontvangen op #	RH[=
ontvangen uw	cO9S
ontvangen ¤	a@O-
ontvangen ¤ #	a@O-
ontvanger	=B@b
ontvangst	:8aJ
ontvangst _ uw	FDc<
ontvangst van uw	FDc<
ontvangt	4[^D
ontvangt _ een	>?F_
ontvangt _ nota	O<<a
ontvangt deze	O<<a
ontvangt deze nota	O<<a
ontvangt een	=aQJ
ontvangt u	4<t=
onze	/^5i
onze _ is	CE=f
onze _ van	7ba:
onze factuur	J^M=
onze factuur van	J^G@
onze reken	@a7Z
onze reken van	Ka=C
ook	7/=t
ook _ aan	>BXO
ook _ u	IEl,
ook als	IEl,
ook als u	IEl,
ook een	9F]L
ook voor	_<9Z
oost	A?Bd
oostende	=CHf
oosterwaard	aH=F
op	SRY>
op #	aUI<
op # #	RcGA
op # april	;A__
op # augustu	SI:X
op # december	U6,Z
op # februari	^7%R
op # geweigerd	;JaG
op # is	5IaV
op # januari	]8FK
op # juli	?BdB
op # juni	bFG>
op # maart	N;4a
op # november	@A9i
op # wordt	aN@I
op :	Z>2X
op : #	bL>B
op _ #	DpCB
op _ :	QD:_
op _ april	;A__
op _ augustu	SI:X
op _ betalen	Be?L
op _ borg	jI5@
op _ december	U6,Z
op _ eerste	bJH<
op _ en	A@=f
op _ februari	^7%R
op _ geld	CBb=
op _ geweigerd	;JaG
op _ is	5HYY
op _ januari	]8FK
op _ juli	?BdB
op _ juni	dDC?
op _ kaart	2As%
op _ lening	BIaG
op _ loon	PF_?
op _ maart	U;1a
op _ niet	->n8
op _ nl	7Fi;
op _ nota	g@@4
op _ november	@A9i
op _ reken	A=Hg
op _ uitker	hE?;
op _ van	[IW3
op _ verkoopopbrengst	^IM?
op _ vervaldag	]CV?
op _ verzoek	CBe=
op _ wordt	aN@I
op aanvraag	?C^G
op afbetal	?H@b
op de	Z2UI
op de #	ZC_(
op de eerste	bJH;
op de nota	a@L>
op de verkoopopbrengst	^IM?
op de vervaldag	aIFG
op deze	cED4
op heden	B@d@
op het	3NaT
op leidingwater	>H?g
op maandag	AACa
op naam	5@^[
op nl	CKi5
op nl #	CKi5
op of	eJ:B
op onze	:>El
op onze reken	AC?h
op pensioen	_>P;
op reken	O2g4
op reken nl	7Fi;
op reken van	i7F-
op salari	l<A3
op salari niet	>GdB
op te	@h6B
op tijd	9AJa
op uw	^<c)
op uw borg	jI5@
op uw lening	BIaG
op uw loon	PF_?
op uw reken	VGU>
op uw uitker	aJAD
op uw verzoek	CBe=
op vrijdag	C@Bd
op vrijdag #	D@Db
op woensdag	AA=f
op woensdag #	CGDa
opdracht	R8FX
opdrachtgever	=6ZX
opdrachtgever :	C@?c
opeisbaar	>@XS
open	D+aS
open #	@HDf
open :	aAN<
open : ¤	'Hj>
open _ #	"@nO
open _ the	NOa?
open _ to	JI=c
open _ zero	d;M)
open _ ¤	&EZR
open again	<Ke?
open balance	07eJ
open monday	KJ>a
open monday to	KJ>a
open van	IGd;
open ¤	aDQ:
open ¤ #	"Fs@
open ¤ zero	}K";
openstaand	VBZ:
openstaand :	^>X7
openstaand : ¤	)HdG
openstaand _ #	?6h;
openstaand _ :	VBb(
openstaand _ zero	g])>
openstaand _ ¤	h7N6
openstaand bedrag	CYi#
openstaand saldo	a6<W
openstaand saldo :	aDQ3
openstaand saldo ¤	k;H+
openstaand van	;5l1
openstaand ¤	dW?5
openstaand ¤ #	?6h;
openstaand ¤ zero	g])>
openstaande	S,f3
openstaande _ :	X>Y2
openstaande factuur	ABc;
openstaande nota	>Ec>
openstaande rekeningen	X8]/
openstaande schuld	X>Y2
openstaande schuld :	X>Y2
operación	X6a)
operación _ visa	U?]2
operación aceptada	mD3=
operador	i=5D
operazione	@59o
operazione _ iva	HKGa
operazione esente	HKGa
operazione esente iva	HKGa
opgehaald	2;:r
opgeheven	49t(
opgemaakt	09Ar
opgenomen	=:<f
opgezegd	7F^L
opgezegd _ #	@d]'
opgezegd per	?<SY
opgezegd per #	CHj3
ophalen	MCc7
ophalen _ de	[IO:
ophalen van	[IO:
ophalen van de	[IO:
oplever	?KaA
opname	>AaI
opname :	7Jh=
opname : #	7Jh=
opname _ #	4DgF
opnieuw	N@YI
opnieuw _ maak	[IR>
opnieuw aan	[IR>
opnieuw aan maak	[IR>
oportuno	?F<d
oppure	:EJe
oppure _ il	AOaE
oppure con	AOaF
optez	CFm5
optez _ le	CEl5
optez pour	CFm5
optez pour le	CEl5
option	=C=h
optique	>D@d
opvang	<5Y^
opvang _ #	FKBc
opzegg	73Gh
opzeggen	d6?R
opzegtermijn	W:4X
opzegvergoed	@>Fb
opérateur	l:5/
or	9DOk
or #	<MfA
or # th	<Nf?
or _ #	cJ>H
or _ a	XJ6_
or _ account	?KQZ
or _ by	[M:Z
or _ card	GNh;
or _ may	HKc>
or _ no	@Ki4
or _ of	KOa?
or _ office	MM:f
or _ on	=O[Q
or _ order	;?MZ
or _ payment	HOb@
or _ phone	KNAa
or _ reception	CKa@
or _ society	BNeF
or _ th	<Nf?
or _ the	AJ,t
or _ us	BMe>
or a	GI=c
or after	fLG<
or after #	fLG<
or at	=GPY
or at reception	CKa@
or at the	GK4l
or before	AJCk
or before #	AKFh
or build	BNeF
or build society	BNeF
or by	DM4m
or by phone	KNAa
or call	AJg?
or card	:GaQ
or cash	?H?d
or cheque	9JOZ
or credit	INbA
or credit card	INbA
or go	KNa?
or money	?AXR
or money order	?AXR
or online	=HbD
or pay	XE6a
or post	[H4a
or post office	MM:f
or transfer	:GNZ
or we	JNAa
or your	?L>f
ora	6>Z[
ora esigibile	CEa<
orari	BG;e
orchard	AEFc
orde	TK?Z
orde ontvangen	UL@V
orden	F6bD
orden _ domiciliación	/GcQ
orden de	/FaT
orden de domiciliación	/GcQ
orden permanente	b8G2
order #	H@>_
order _ #	e88F
order _ by	8@fF
order _ cancell	Le><
order _ disregard	aIN8
order _ place	WGO=
order _ set	ENf;
order _ that	?LaE
order _ to	L;a>
order _ ¤	G@ZL
order can	LIa>
order cancell	E]W6
order cover	PH=W
order for	<IaO
order in	WGO?
order in place	WGO=
order is	UF];
order number	CG>b
order or	DL=d
order receiv	eFO1
order receiv #	kI85
order so	?LaE
order so that	?LaE
order total	JB>b
order total ¤	JB>b
order was	CcK9
order was cancell	Le><
ordinaria	;A;o
ordinarie	:;TZ
ordine	BeBQ
ordine annullato	9dAE
ordine disdetto	=bCE
ordine permanente	YCa1
ordine ¤	JKa>
ordine ¤ #	JKa>
ordine è	XZC@
ordnungsamt	CACa
ordre	Z5NI
ordre _ couvre	fJ:=
ordre _ domiciliation	]IP6
ordre _ enregistré	RES>
ordre _ ne	@Hb@
ordre de domiciliation	]IP6
ordre des	<D@e
ordre permanent	U=W?
ordre permanent couvre	fJ:=
ordre permanent enregistré	RES>
ordre permanent ne	@Hb@
ordur	=EBf
ordur ménagèr	CFCc
ore	.O@l
ore #	9A7r
ore _ #	EECa
ore di	3aW5
oreste	>AAe
original	.7sA
original _ #	<^5R
original _ of	H3i?
original _ offen	KFb;
original _ unpaid	KH^?
original noch	H@e;
original noch offen	KFb;
original wurde	>8l3
origineel	;9n6
origineel _ nog	IKb<
origineel staat	IKb<
origineel staat nog	IKb<
ornella	A>>h
ort	K;^F
orthodontic	Z55X
ortodoncia	e_>4
ortodoncia _ #	g>6A
ortodoncia cuota	g>6A
ortodoncia cuota #	g>6A
os	Lh<2
ostheim	??Bd
otal	DFDa
other	C;Oa
other _ #	9KMc
other _ insurer	bGB=
other driver's	bGB=
other driver's insurer	bGB=
other side	ZMR>
other ¤	:KNc
other ¤ #	:KNc
otherwise	MC2d
otherwise we'll	WH@Q
otra	>QKS
otra factura	DaAC
otra mitad	=IbD
otra vez	YIZ:
otro	>m;M
otro #	=E]Q
otro conductor	WCU:
ottobre	B4Qa
ottobre #	;;9k
ottobre :	UIX1
ou	#9Wf
ou _ chèque	>MUP
ou _ en	HN?a
ou _ espèc	CK7f
ou _ la	BGe>
ou _ sepa	@KOW
ou chèque	6JaL
ou de	HLd>
ou en	<EG_
ou en espèc	CK7f
ou espèc	JM8f
ou par	6HN]
ou par chèque	>MUP
ou tip	=IYP
ou tip sepa	@KOW
ou virement	5JUW
oublie	@d@@
oubliez	::eD
oud	5_b3
oud papier	?a<H
oude	&-gS
ouder	G>]O
ouderbijdrage	aBL6
ouderbijdrage voor	bFJ4
oui	h@9F
our	,Y_P
our _ :	@C@f
our _ account	TK@U
our _ debit	?JVT
our _ for	9ZTI
our _ forma	MEa@
our _ in	]F:S
our _ is	BBg<
our _ of	LUh/
our _ show	@BRX
our _ until	@CTQ
our account	>RBa
our automat line	NOd;
our bank	BJBc
our bill	ZaR-
our client	O@3f
our cost	VI@V
our direct	?JVT
our direct debit	?JVT
our estimate	E;h;
our estimate of	E;h;
our favour	ABh9
our fee	EJ?b
our letter	Ja?O
our letter of	M]@H
our office	JE?a
our previou	M@aC
our pro	MEa@
our pro forma	MEa@
our property	@CRS
our property until	@CTQ
our record	=BO[
our ref	BGDa
our ref :	BGDa
our request	<GaH
our request for	<GaH
our solicitor	KLb=
ours	CF<c
out	]N/V
out #	Y>8M
out _ #	I<>^
out _ the	^?4Q
out _ your	qA?4
out and	FKFa
out charge	D[Y8
out for	>JLa
out in	CB?c
out of	t;1;
out of the	dE;E
out of your	wE@+
out on	3a<W
out on #	6HJk
out on the	>KL^
out the	A@_I
out to	>A@e
outside	CI@e
outstand	a,OG
outstand :	VA[;
outstand : #	?L>i
outstand : ¤	"Dp<
outstand _ #	5K7p
outstand _ this	a;Q<
outstand _ your	QLV3
outstand _ ¤	"Dp<
outstand nil	g?5?
outstand on	c?9G
outstand on this	d?;C
outstand ¤	gB5R
ouvert	@<1r
ouvré	aH;O
ove	DD@a
over #	8]8]
over _ factuur	<=ZU
over _ het	FLc>
over _ jaar	Ea9Q
over _ maken	V?OO
over _ month	DH=e
over _ year	@MXQ
over de	CI;g
over deze	=<]O
over deze factuur	==aI
over het	O>UR
over te maken	V?OO
over the	@GJa
over to	SK=Y
overblijven	U7^4
overblijven _ :	RHX4
overblijven oktober	RHX4
overblijven oktober :	RHX4
overboek	N8f6
overboek _ machtig	BJdC
overboek bij	@Mg9
overboek geen	?Ih@
overboek geen machtig	BJdC
overboek in	=Dc?
overdue	#E[S
overdue :	@F9g
overdue account	JI>^
overdue amount	?DaA
overgemaakt	a5[>
overige	=Bi7
overleaf	:;]N
overmaken :	]N<Y
overmaken _ de	EL>c
overmaken _ machtig	BLd@
overmaken geen	@Kc<
overmaken geen machtig	BLd@
overnight	aJAF
overpayment	G>G^
overschrijv	=7cJ
overschrijv _ #	XDO=
overschrijv van	XDO=
overschrijv van #	XDO=
overschrijven	a8O)
overschrijvingsformulier	ZCQ3
overschrijvingsopdracht	B@Cb
overstappen	HF;e
overzicht	?[HT
overzicht _ uw	:JS]
overzicht van	:JS]
overzicht van uw	:JS]
owe #	6JaN
owe # #	BK<g
owe :	1Nr1
owe : ¤	1Nr1
owe _ #	?COc
owe _ for	a?U7
owe _ noth	iZ@.
owe _ zero	qM/:
owe _ ¤	&IfQ
owe noth	eI:F
owe us	aX:@
owe us noth	iZ@.
owe us ¤	8KBg
owe you	aAZ2
owe you for	aAZ2
owe ¤ zero	qM/:
owed	BT'o
owed :	AJBa
owed _ #	bN<I
owen	EB=d
owes	d[26
owing	RH2h
owing :	M;QT
owing : nil	S=Z1
owing _ nil	S=Z1
owing _ zero	lC84
owing ¤	kC8:
owing ¤ zero	lC84
own	S=XH
own card	aICA
owner	B:UZ
owner :	@DaG
owner _ pay	VMU=
owner to pay	VMU=
oxxo	hI3O
oyelaran	DCGb
ozb	??WT
où	@?WV
p	G:?j
p a	=?P[
pac	n2Y"
pac _ el	KJaE
pac _ por	;:dB
pac _ se	bF??
pac activo	bD@?
pac no	aBT9
pac rechazado	;:dB
pac rechazado por	;:dB
pacchetto	[@S@
pacchetto _ #	[DT<
pacchetto da	[DT<
pacchetto da #	[DT<
pace	:VVI
pacht	X=CT
paciente	2CaV
paciente :	;:4n
pack	,4Sb
pack #	?C@b
pack :	;Bd>
package	W=j+
padr	XK>T
padre	S;a?
pads	A@@e
pag	c84B
pag #	Z=<J
pag # #	Z=<J
pag :	aB<C
pag _ #	Z=<J
paga	u6F3
paga :	mI;9
paga _ #	VFc5
paga _ a	eI8P
paga _ con	2GU_
paga _ deposito	5OjN
paga _ empresa	fE>9
paga _ fattura	9Gh8
paga _ il	6AZa
paga _ l'assicurazione	cMA>
paga _ la	k.L8
paga _ le	?C]P
paga _ licencia	XFP>
paga _ luz	:Nj4
paga _ mano	@JcB
paga _ mese	3Jn>
paga _ mitad	ANaI
paga _ mutua	dN?@
paga _ su	iJ>5
paga _ transferencia	]L=U
paga a	M;Ca
paga alla	@@e;
paga comunque	;Io4
paga con	9@kA
paga direttamente	aOED
paga el	D@aN
paga en	.Ep?
paga en mano	@JcB
paga entro	>FbB
paga entro il	BM3n
paga esta	cJ>B
paga este	q=4.
paga il	TFZ/
paga il deposito	5OjN
paga in	e=D*
paga la	k;M,
paga la luz	:Nj4
paga la mitad	ANaI
paga la mutua	dN?@
paga nada	iG3F
paga non	9KN[
paga ogni	6Ik8
paga più	7?m9
paga por	gJ8K
paga por transferencia	]L=U
paga solo	;MeD
paga su	_JH8
paga tu	eDB9
paga tu licencia	XFP>
paga tutto	iH=7
paga ¤	eN6M
paga ¤ #	eN6M
pagabile	*Vp2
pagabile _ al	AE=g
pagabile _ contanti	<Cc?
pagabile entro	>7^G
pagabile fino	AE=g
pagabile fino al	AE=g
pagabile in	<Cc?
pagabile in contanti	<Cc?
pagada	X5a?
pagada #	3IaY
pagada # de	?JZS
pagada # ¤	ALb?
pagada _ #	NH:V
pagada _ de	?JZS
pagada _ su	_IE?
pagada _ ¤	ALb?
pagada el	_H:F
pagada el #	_H:F
pagadera	-=t.
pagadera _ #	-=t.
pagadera el	-=t.
pagadera el #	-=t.
pagado	f6NA
pagado #	?JZZ
pagado # ¤	NL^3
pagado :	iG=1
pagado _ #	4KJj
pagado _ bizum	hKC9
pagado _ de	+Fu1
pagado _ efectivo	fM@;
pagado _ este	NEd+
pagado _ la	YB5V
pagado _ tarjeta	gL;B
pagado _ ¤	dFI*
pagado con	kL<<
pagado con tarjeta	gL;B
pagado el	:DSa
pagado el #	=M=g
pagado en	nJ55
pagado en efectivo	fM@;
pagado la	bI<L
pagado no	gJ;G
pagado por	wA2&
pagado por bizum	cKC>
pagado por la	eE>C
pagamenti	@;]M
pagamenti _ bollette	JMb<
pagamenti _ in	eG@9
pagamenti _ sono	2IaS
pagamenti _ zero	0ApA
pagamenti delle	JMb<
pagamenti delle bollette	JMb<
pagamenti non	2Jj@
pagamenti non sono	2Jj@
pagamenti sono	eG@9
pagamenti sono in	eG@9
pagamenti ¤	0ApA
pagamenti ¤ zero	0ApA
pagamento	V<YC
pagamento : #	RO:b
pagamento : addebito	pM5<
pagamento : bollettino	/H]O
pagamento : bonifico	#EaY
pagamento : contanti	aFO9
pagamento : domiciliazione	dN:G
pagamento : mp	TLV:
pagamento : paypal	[JM2
pagamento : rid	qK/;
pagamento : sdd	aEF4
pagamento _ #	<P9n
pagamento _ :	eE?I
pagamento _ addebito	pN4=
pagamento _ bollettino	/H]O
pagamento _ bonifico	#EaY
pagamento _ carta	UEV4
pagamento _ ci	]I>V
pagamento _ con	cM??
pagamento _ contanti	aFO9
pagamento _ domiciliazione	dN:G
pagamento _ eseguito	HHa?
pagamento _ il	:MeA
pagamento _ in	bJ>A
pagamento _ la	aN:X
pagamento _ mp	TLV:
pagamento _ paypal	[JM2
pagamento _ polizza	HAm0
pagamento _ questa	b?J0
pagamento _ ricevuto	pE13
pagamento _ rid	sI-7
pagamento _ riuscito	BKaD
pagamento _ sdd	aEE4
pagamento _ è	EV?Z
pagamento a	ZA;a
pagamento a #	=K1q
pagamento avvenuto	1FlD
pagamento con	TEX1
pagamento con carta	UEV4
pagamento contestuale	aJ?B
pagamento contestuale in	aJ?B
pagamento del	5Wj1
pagamento del #	7Zc6
pagamento della	8Gl6
pagamento di	d=V+
pagamento di questa	b?J0
pagamento entro	=L=g
pagamento già	nE8/
pagamento in	CAeA
pagamento la	A<_K
pagamento la polizza	HAm0
pagamento n	DE:e
pagamento n #	DE:e
pagamento non	8PcB
pagamento non riuscito	BKaD
pagamento paypal	Z>U;
pagamento registrato	DKg9
pagamento registrato :	DKg9
pagamento ricevuto	8<q"
pagamento richiesto	gF-A
pagamento va	HHa?
pagamento va eseguito	HHa?
pagamento ¤	fL7L
pagamento è	5VIc
pagan	M8_H
pagando	0AUa
pagando entro	NI-s
pagano	;ISU
pagante	_9a+
pagante :	N;a5
pagante : il	G<d7
pagante _ il	G<d7
pagar #	47hJ
pagar # ¤	46hJ
pagar :	Ha8N
pagar : #	7<P]
pagar : ninguno	Hf2/
pagar : ¤	>HTT
pagar _ #	%6gS
pagar _ bizum	BG*r
pagar _ caja	EHc7
pagar _ cualquier	MM<d
pagar _ del	7AH_
pagar _ factura	ABdB
pagar _ mes	^DN6
pagar _ ninguno	Hf2/
pagar _ tarjeta	<DYM
pagar _ teléfono	BHa@
pagar _ ventanilla	fC<F
pagar _ zero	uF.-
pagar _ ¤	X6ZD
pagar _ último	EFb?
pagar ante	7CN[
pagar ante del	9ETU
pagar con	;DTS
pagar con tarjeta	<DYM
pagar el	EFb?
pagar el último	EFb?
pagar en caja	EHc7
pagar en cualquier	MM<d
pagar en ventanilla	fC<F
pagar este	[?W3
pagar este mes	^DN6
pagar hasta	HNEa
pagar la	7Ks1
pagar por	O>PQ
pagar por bizum	BG*r
pagar por el	^GJ9
pagar por teléfono	BHa@
pagar tras	TGS<
pagar zero	uE2+
pagar zero ¤	sG4,
pagar ¤	b;O8
pagar ¤ #	.>lF
pagar ¤ zero	uF.-
pagare #	3>La
pagare # ¤	3>M^
pagare :	(?z1
pagare : #	4Hr1
pagare : ¤	6Cz"
pagare _ #	"@{>
pagare _ banca	NN;d
pagare _ bonifico	CIaA
pagare _ contanti	AKn/
pagare _ di	?JJ]
pagare _ euro	_N>T
pagare _ il	?GYP
pagare _ la	GLf:
pagare _ posta	LM<d
pagare _ zero	~G":
pagare _ ¤	X:SF
pagare al	aDAJ
pagare alla	?LaC
pagare con	1DnA
pagare con bonifico	CIaA
pagare con il	AKm1
pagare entro	CF?g
pagare in	0BWZ
pagare in banca	NN;d
pagare in contanti	AKn/
pagare la	FSe6
pagare le	CKf<
pagare questo	oK0H
pagare zero	~C#)
pagare zero ¤	rG03
pagare ¤	fB=O
pagare ¤ #	#AgV
pagare ¤ zero	~G":
pagarla	2Rl%
pagarla usted	IKa=
pagarlo	/WcF
pagarse	@Br.
pagará	bD@?
pagaré	0Ct.
pagaré _ #	9Lh:
pagata #	;GPc
pagata :	j>/[
pagata _ #	=>Qb
pagata _ bonifico	aLJ@
pagata _ comune	I?_F
pagata _ di	L?_2
pagata _ il	_=HB
pagata _ non	TK<a
pagata con	^HP4
pagata con bonifico	aLJ@
pagata con il	RIX;
pagata entro	@JWR
pagata entro il	@JWR
pagata il	C?Ra
pagata il #	=?W_
pagate #	QKW:
pagate # su	QKW:
pagate _ su	QKW:
pagati	+KX[
pagato	l4O1
pagato #	@KaB
pagato # :	BLa<
pagato _ :	UJ^0
pagato _ carta	jD3H
pagato _ cassa	WKa6
pagato _ contanti	RLR@
pagato _ fattura	YIP0
pagato _ parte	=MWW
pagato _ sportello	aFH4
pagato _ tenga	HLd>
pagato a	>KRZ
pagato alla	cIN5
pagato alla cassa	WKa6
pagato allo	aFH4
pagato allo sportello	aFH4
pagato con	mE2C
pagato con carta	jD3H
pagato consideri	??l7
pagato dal	eK?=
pagato entro	CIaC
pagato in	fE?;
pagato in contanti	RLR@
pagato non	HLd>
pagato non tenga	HLd>
pagato questa	YIP0
pagato questa fattura	YIP0
page	8=;q
page #	<CCn
page # #	FHKa
page # of	DHFa
page _ #	FHKa
page _ of	DHFa
paghi	'KfM
paghi _ bolletta	B^K<
paghi _ carta	BIbA
paghi _ con	>LIa
paghi _ questa	GEb?
paghi con	<GO[
paghi con carta	BIbA
paghi entro	B?e=
paghi entro il	FBaC
paghi questa	@aS0
paghi questa bolletta	B^K<
paghi solo	GEb?
paghi solo questa	GEb?
paghiamo noi	TJW=
pagina	<HCg
pagina #	@IKe
pagina # di	@IKe
pagina _ di	@IKe
pago	N>TR
pago !	bNH9
pago #	RG4h
pago :	]CX;
pago : adeudo	hN7D
pago : del	ENCa
pago : domiciliación	kN3@
pago : en	QFb*
pago : giro	fN;@
pago : paypal	UJR4
pago : recibo	nM48
pago : tarjeta	eO8S
pago : transferencia	"AfS
pago : ventanilla	;Jh9
pago ?	KMa<
pago _ #	PG7d
pago _ :	-GeN
pago _ adeudo	hN7D
pago _ con	gL6K
pago _ contado	RKb5
pago _ cuenta	DLe>
pago _ de	~2"F
pago _ del	7CVX
pago _ domiciliación	kN3@
pago _ domiciliado	P@[@
pago _ débito	m<4A
pago _ efectivo	;LTZ
pago _ el	bDBK
pago _ en	SAY?
pago _ esta	^BM2
pago _ giro	fN;@
pago _ le	;dQ2
pago _ los	OFi4
pago _ paypal	UJR4
pago _ recibo	jFD1
pago _ reducción	KLp0
pago _ su	6Mr1
pago _ tiene	CJaA
pago _ transferencia	"@gT
pago _ un	OOh7
pago _ ventanilla	2Jo5
pago _ ya	=Ih6
pago _ zero	;LgG
pago _ ¤	aB7W
pago a cuenta	DLe>
pago anterior	@M:f
pago automático	_5R"
pago automático con	iM7B
pago con reducción	KLp0
pago de	I7SW
pago de #	aO;X
pago de esta	^BM2
pago de los	OF]>
pago de su	8Mp2
pago de ¤	:NCd
pago del	0CcY
pago del #	3JYa
pago del recibo	EEb=
pago domiciliado	dF=D
pago domiciliado en	^O@I
pago en efectivo	CMh1
pago en el	@HG^
pago fraccionado	5KdR
pago gracia	RFZ9
pago gracia :	6Il5
pago hecho	9Gp5
pago hecho despué	GNf9
pago mínimo	>>Ae
pago no	R;RO
pago no tiene	CJaA
pago oportuno	?F<d
pago por	[:PR
pago por transferencia	@KaK
pago que	>J]M
pago recibido	0Kr;
pago recibido :	=Ng;
pago recibido zero	;LgG
pago se	^K<X
pago sin	D^?S
pago tardío	1?_Z
pago tendrá	OOh7
pago tendrá un	OOh7
pago total	ZBU9
pago total de	eG>>
pago y	H^_3
pago zero	uL+C
pago zero ¤	uL+C
pagopa	R3NU
pagopa #	DHHa
pagopa # #	DHHa
pagopa :	^AQ-
pagopa : zahlung	aBH7
pagopa _ #	DHHa
pagopa _ zahlung	aBH7
pagopa allegato	@C]M
pague	5S_K
pague _ bizum	AGi5
pague _ cualquier	GK@a
pague _ el	8Jm8
pague _ este	>:iC
pague _ factura	A]P:
pague _ presente	=Hj<
pague _ tarjeta	;J_J
pague _ tienda	=K]O
pague ante	A>^K
pague con	2?aQ
pague con tarjeta	;J_J
pague en cualquier	GK@a
pague en el	9Jn5
pague en tienda	=K]O
pague esta	8^V6
pague esta factura	@]O:
pague este	bE;G
pague la	>JdE
pague la presente	>JdF
pague por	AGi5
pague por bizum	AGi5
pague usted	H@iA
pagá	9Ah=
pagó	n1@=
pagó _ #	Q>^:
pagó el	Q>^:
pagó el #	Q>^:
pagó la	UFR=
paid	@>[^
paid #	:@aV
paid # #	@EaM
paid # %	UKZ1
paid # :	/LhA
paid # december	AOKa
paid # nd	]NU8
paid :	SK6X
paid _ #	O@LV
paid _ %	UKZ1
paid _ :	(Jba
paid _ a	INg8
paid _ at	jN?5
paid _ bill	^6Q0
paid _ by	UK@X
paid _ card	BF8d
paid _ cash	pM8.
paid _ credit	eL><
paid _ date	4GeJ
paid _ december	AOKa
paid _ direct	]M;W
paid _ escrow	WM[:
paid _ far	=GaH
paid _ for	FMbC
paid _ full	j:EF
paid _ ignore	BIq.
paid _ member	aCQ7
paid _ nd	]NU8
paid _ or	FMm3
paid _ part	ENa>
paid _ share	(IZX
paid _ stand	gK>:
paid _ thank	]I/K
paid _ the	cALE
paid _ this	eJ?C
paid _ to	COc?
paid _ whole	VM?V
paid _ zero	&;iR
paid _ ¤	<KXS
paid and	aC=E
paid and the	aC=E
paid at	SA.a
paid at the	_L>G
paid balance	?MZO
paid before	ENaA
paid by	hC7L
paid by #	7FHh
paid by :	CO@c
paid by direct	_N?L
paid by stand	gK>:
paid by your	YD0T
paid cheque	kJ]"
paid chq	fK?8
paid chq #	fK?8
paid first	KNa=
paid for this	kKB-
paid from	XJV8
paid from your	<NfD
paid in	a>9T
paid in cash	pM8.
paid in full	j:EF
paid in the	fI>R
paid its	4JXR
paid its part	ENa>
paid its share	7KPY
paid on	;=Nc
paid on #	Z=CS
paid on the	@NBa
paid online	ON?a
paid please	FFg;
paid please ignore	BIq.
paid september	?NGa
paid september #	?NGa
paid since	KPdB
paid so	=GaH
paid so far	=GaH
paid straight	JNa;
paid the whole	VM?V
paid their	3MaT
paid this	a0]"
paid this account	bD[*
paid this bill	^6M7
paid through	=NZ[
paid to	)Bd[
paid to date	4GeJ
paid to the	KM_@
paid to your	9KPa
paid up	r<@+
paid up member	aCQ7
paid us	8KjA
paid when	aJX;
paid when you	aJY8
paid with	zJL"
paid with thank	{J3'
paid within	JJg:
paid within #	JJb?
paid yet	ACj5
paid you	AI;e
paid ¤	)<Wc
paid ¤ zero	&;iR
paie	o6M"
paie _ carrossier	_FF>
paie _ mars	eH><
paie _ taxe	FMd>
paie ce	SBY;
paie cette	kJ4<
paie de	fF<@
paie de mars	eH><
paie directement	hG9>
paie le	_FF>
paie le carrossier	_FF>
paie vos	FMd>
paie vos taxe	FMd>
paiement :	aB/]
paiement : #	DM=d
paiement : chèque	?KZL
paiement : néant	jF1C
paiement : paypal	SGU5
paiement : prélèvement	sM3.
paiement _ #	8USR
paiement _ :	OCBb
paiement _ aprè	EJb=
paiement _ avant	=N^J
paiement _ cette	aJF@
paiement _ chèque	?KZL
paiement _ dans	aM:G
paiement _ de	cB0_
paiement _ demandé	BaAB
paiement _ la	>@f>
paiement _ le	8FNc
paiement _ néant	jF1C
paiement _ par	<EQX
paiement _ paypal	SGU5
paiement _ proximité	CKj5
paiement _ prélèvement	eLI.
paiement _ votre	4Lp1
paiement _ zero	7HjC
paiement _ à	O=b4
paiement accepté	sG)4
paiement anticipé	??Ka
paiement attendu	hG8?
paiement carte	XLM>
paiement de	8:m?
paiement de #	EN<d
paiement de la	@?i4
paiement de proximité	CKj5
paiement de votre	4Lp1
paiement en	W=VD
paiement en ligne	aEL>
paiement enregistré	JK^@
paiement enregistré aprè	JK^@
paiement et	a5W9
paiement intégral	@HYI
paiement n'est	V_7>
paiement n'est demandé	BaAB
paiement ne	HKd=
paiement par	P@JS
paiement paypal	]H]4
paiement préautorisé	PF[<
paiement reçu	4@[]
paiement reçu :	VGQ<
paiement reçu le	8ISa
paiement reçu zero	7HjC
paiement à	<LeA
paient	BIi5
palermo	>EHf
palestra	P?C[
panadería	BCAb
panda	:E:h
panier	bFB@
paolo	a?;Z
papa	a8c,
papa _ léo	aIN7
papa de	aIN7
papa de léo	aIN7
papa's	]EW=
papel	5f*M
paper	0:Pc
paperles bill	JMa@
papier	:N5f
papier _ ¤	ZKa7
par	aUO5
par #	_HM5
par _ #	[De/
par _ :	9Yh5
par _ acompte	cH>A
par _ assurance	IC;^
par _ assureur	SJ8]
par _ au	cL8R
par _ avant	CI?b
par _ bancaire	^FU=
par _ banque	"CWg
par _ caisse	^@W4
par _ contrat	_?X6
par _ cse	pM<1
par _ de	B_?M
par _ du	ElJ6
par _ effectué	bG?B
par _ employeur	XCO7
par _ et	aGAI
par _ facture	>l8K
par _ famille	;GVQ
par _ le	hF:>
par _ les	<GZN
par _ locataire	CKaG
par _ mairie	i@>7
par _ maison	D_F=
par _ merci	H[Y3
par _ même	@Ff;
par _ n	Yi70
par _ ou	6I=k
par _ parent	XD=Y
par _ patient	@Bf<
par _ possible	=Kj0
par _ société	WHR4
par _ soin	?:SZ
par _ sur	eB8N
par _ total	9_TA
par _ vous	IaO<
par _ à	OQ<^
par avoir	7cCG
par bancontact	eDB:
par carte #	HHb9
par carte au	cL8Q
par carte bancaire	^FU=
par carte merci	JFa5
par cb	mC8;
par cb effectué	bG?B
par cb à	aKBE
par celui	Ge;@
par celui du	Ge;@
par chèque	<@Fe
par chèque n	dG@9
par chèque ou	ELAa
par chèque à	CL+t
par compensation	f;9=
par domiciliation	iG::
par décision	Ad==
par erreur	;t86
par erreur merci	GaED
par jour	?MEa
par l'assureur	BE@b
par l'assuré	9Dn6
par l'avoir	;j>9
par l'employeur	e<G:
par l'urssaf	DEaA
par l'état	a?DC
par la	AeBM
par la banque	9I6k
par la facture	ElA1
par la famille	;GVQ
par la mairie	i@>7
par la maison	D_F=
par la mutuelle	5IoZ
par la n	?bCD
par la société	WHR4
par le	]UQ'
par le locataire	CKaG
par le patient	@Bf<
par les	XD=Y
par les parent	XD=Y
par lsv	aLCC
par mandat	HaEB
par nos	S;[F
par nos soin	[F:V
par prélèvement	jHS*
par prélèvement le	bM>B
par prélèvement à	ZM=a
par téléphone	NB^?
par virement	A<Ja
par virement du	R=Z9
par vos	(=eX
par vos soin	1<XX
par votre	a?KD
par votre acompte	cH>A
par votre assurance	IC;^
par votre assureur	SJ8]
par votre banque	%EjR
par votre carte	TNZ>
par votre employeur	sC,9
par votre mutuelle	nJ<A
par vous	+=lP
para	3X]H
para _ #	MA8f
para _ al	?K]J
para _ archivo	@dG9
para _ banco	93[N
para _ cliente	BH_=
para _ con	BAaG
para _ contribuyente	G>a@
para _ de	F6n7
para _ el	=?h@
para _ en	^B7_
para _ entidad	>6VQ
para _ factura	aBW8
para _ la	AD@d
para _ pago	TRO>
para _ piso	WAT6
para _ por	?Cs-
para _ recibo	5:W[
para _ reembolso	IIf<
para _ repartidor	;BfA
para _ se	:HeF
para archivo	Gn(A
para archivo no	IaCD
para cualquier	7=]P
para domiciliar	CIbE
para efectuar	EHk3
para el #	<C>h
para el banco	93[N
para el cliente	BH_=
para el contribuyente	G>a@
para el pago	XTG@
para el reembolso	IIf<
para el repartidor	;BfA
para esta	aBW8
para esta factura	aBW8
para este	5:aU
para la entidad	>6VQ
para los	8h0G
para pagar	VPV>
para pagar en	aEAK
para que	.aMP
para socio	=De>
para su	C]X)
para su archivo	A_K:
para su piso	WAT6
para ti	XFP>
paramaribo	>CDc
parcel	9?<m
parcel #	BHKe
parcel # #	BHKe
parcel _ #	<DGk
parcela	<HBg
parcella	>Hf9
parcial	*"y@
parcial aplicada	I?bE
parcialmente	KHa>
pareggiato	[<a3
parent	Y.KY
parent _ le	BId<
parent account	eAA9
parent's	^CS<
parentpay	UG^:
parentpay balance	VG^9
pari	a>FE
pari a	YFS>
parish	M=>e
parish of	FEFa
park	B0?m
park #	?JIa
park # #	@OLb
park _ #	?MDe
park _ a	CHDa
park charge	?C>b
park permit	aKH=
parkeerbelast	8X:O
parken	5=^T
parkeren	F8XW
parkschein	F??d
parque	EFCa
part	21ia
part #	G@2q
part :	B;Kg
part : #	CM?c
part ;	FNa?
part ; the	FNa?
part _ déduite	AMf9
part _ la	<GWU
part _ premium	KJ[?
part _ prise	@GRR
part _ the	@HVQ
part _ this	,EjM
part _ your	B<gA
part _ zero	cBG4
part _ ¤	<Mg:
part b premium	KJ[?
part de	BIf8
part de la	BJb?
part directement	TNX;
part for	D<h<
part for your	D<h<
part la	ZJ>X
part mutuelle	Y@Y6
part mutuelle #	gDG/
part mutuelle zero	9FgA
part non	@GRR
part non prise	@GRR
part of	,EkM
part of this	,EjM
part paid	9Om2
part patient #	BJe;
part à	4IQX
part à la	>KMZ
part à votre	>MTQ
parte	L:w'
parte _ #	]K:Q
parte _ conservare	==h<
parte _ la	3En=
parte _ solo	gK:D
parte _ su	F8d@
parte da	g5X.
parte da conservare	==h<
parte da solo	gK:D
parte de	0Et6
parte de la	3En=
parte para	F8d@
parte para su	F8d@
partecipazione	?EHd
partenza	;dH;
parti	9Z9a
partial	:DbB
participación _ beneficio	aFI:
participación en	aFI:
participación en beneficio	aFI:
participation	h64Q
participation _ frai	EFCa
participation aux	eA@A
participation aux frai	EFCa
particulière	>:PY
partie	:Pu%
partie _ conserver	?4m7
partie adverse	a>RC
partie de	8>j7
partie des	EMaA
partie à	;We.
partie à conserver	?4m7
partiel	19z5
partiel _ #	@Kp0
partiel _ il	FKd:
partiel _ à	>MdB
partiel de	BADc
partiel de #	KMd<
partiel reste	:Kn4
partiel reste à	>MdB
partiel reçu	BDn-
partielle	46mA
partir _ #	Ya)L
partir _ día	gO:G
partir _ próximo	5Kg?
partir de	AERa
partir del #	HH=b
partir del día	gO:G
partir del próximo	5Kg?
partir du	]^/C
partir du #	^_1@
partirà	=JOY
partirà dalla	=JOY
partita	]@AK
partita iva	?EGe
partner	:L>d
party	O:OV
party _ #	@CBe
party _ :	UBZ1
party payer	UBZ1
party payer :	UBZ1
parvenir	?IMa
parvenir le	CK>e
parvenu	X>X7
parviendra	BZ?Z
parviendra sous	C[?X
parzelle	:?Bk
parzelle #	:?Cj
parziale	'0~3
parziale _ da	FJbG
parziale residuo	DCaD
pas	?JaP
pas _ au	HCe;
pas _ cette	D5l7
pas _ chèque	kBD-
pas _ ci	Gg<9
pas _ compte	9aV:
pas _ de	S_P7
pas _ demande	Kk2E
pas _ domiciliation	Y@RG
pas _ en	G^[<
pas _ facture	Gx-,
pas _ het	KMd<
pas _ jour	CFc?
pas _ la	EEDa
pas _ le	U;3j
pas _ les	@dL2
pas _ lieu	9fAB
pas _ merci	GJf>
pas _ ne	II@^
pas _ paiement	A=aM
pas _ par	:Cj6
pas _ payer	EaT5
pas _ pour	9[4b
pas _ prélever	KIg:
pas _ prélèvement	CEd6
pas _ retenue	4DZT
pas _ tenir	Ge9R
pas _ tier	7@i:
pas _ virement	eK=C
pas _ vous	M>f<
pas _ être	:Hn7
pas ce	5@_N
pas celle	Gg<9
pas celle ci	Gg<9
pas cette	39p1
pas compri	LLc;
pas compri dans	LLc;
pas compte	CbKI
pas compte de	EfAM
pas couvert	JNb>
pas d'escompte pour	JE:c
pas de	].JU
pas de chèque	qC/>
pas de payer	MHc<
pas de prélèvement	:Fh6
pas de retenue	9ESY
pas de tier	;Gd?
pas de virement	eK=C
pas demande	Lh6B
pas demande de	Lh6B
pas en	=_ER
pas en tenir	Ge9R
pas encore de	JKe;
pas encore en	NNa@
pas envoyer	fF:B
pas envoyer de	fF:B
pas eu	9fAB
pas eu lieu	9fAB
pas facture	Ju2+
pas l'amende	HAm1
pas l'obligation	KFc<
pas l'obligation de	KFc<
pas la	BPc6
pas le	@Al/
pas lieu	J_@E
pas lieu les	J_@E
pas mensualisé	IJa@
pas payer	aSF)
pas prélevé	@GcC
pas prélevée	@CaG
pas pu	7<eI
pas pu prélever	KIg:
pas pu être	:Hn7
pas quittance	>7_X
pas régler	Cj:>
pas réglé	B>ZN
pas soldé	9@aU
pas sur	=BWS
pas tenir	9aV:
pas tenir compte	9aV:
pas un	]A=[
pas une demande	Ll49
pas une facture	Gx-,
pas utiliser	_^63
pas utiliser le	cE=@
pas utiliser pour	8fC:
pas vanaf	ILb>
pas à	@Od1
pas à jour	CFc?
pas été	4B[Q
pas être	@Jf<
pasa	Z<UJ
pasa _ el	_HY/
pasa a	<GeF
pasa por	_HY/
pasa por el	_HY/
pasada	]@>K
pasado	68aP
pasado #	J>XN
pasado # días	L>_E
pasado _ días	I<h:
pasado el	EE.k
pasamo	VE@U
pasamo _ cuota	YIR?
pasamo _ el	aJD@
pasamo la	YIR?
pasamo la cuota	YIR?
pasamo por	aJD@
pasamo por el	aJD@
pasar	M>E_
pasar _ recibo	>EI^
pasar el recibo	>EI^
pasaremo	~9*3
pasaremo _ recibo	nC<3
pasaremo _ su	lC97
pasaremo el	oC;3
pasaremo el recibo	nC<3
pasaremo la	dDH?
pasará	a>@S
pasará _ cobro	fL?:
pasará _ el	Y@a7
pasará al	WJ>P
pasará al cobro	fL?:
pasará por	Y@a7
pasará por el	Y@a7
pase	M@b;
pase por	NAc8
pasivo	BABc
paso	>;TZ
paso _ el	QKa?
paso por el	QKa?
pass	b8@L
pass _ on	aOOA
pass _ the	YE>Q
pass to the	:HDa
pass'sport	]>O=
pass'sport _ solde	W@W@
pass'sport déduit	W@W@
pass'sport déduit solde	W@W@
passa	a4)d
passag	^C=J
passage	M8UT
passage en	aDX9
passare	^K:]
passare in	cL=N
passata	c;X-
passato	a@=Y
passe	dCGF
passe votre	cGB;
passen	>DdA
passen _ ihn	LLe:
passen sie ihn	LLe:
passer	>FM]
passer au	BJc<
passera	aK?O
passera _ #	aK?O
passez	5AbK
passez _ prélèvement	=JWR
passez au	8G]N
passez au prélèvement	=JWR
passi	6@fL
passport	?B?b
passé	T?:a
passé _ date	QI@a
passé _ délai	GHAa
passé ce	FG>d
passé ce délai	GHBa
passée	0mF6
passée _ #	<e?<
passée en	;i87
passée le	<e?<
passée le #	<e?<
past	"5_R
past _ after	FLBa
past _ ¤	"=pN
past due	"5_R
past due after	FLBa
past due ¤	"=pN
pasti	T:KT
pasti _ dal	cFB>
pasti scalati	cFB>
pasti scalati dal	cFB>
pasto	?DKc
pasó	RKd<
pat	^?OE
patente	CEGa
patient	L?XR
patient #	6Jo3
patient # ¤	6Jo3
patient :	'?Ok
patient : #	2Ir:
patient _ #	1Fo@
patient _ :	.Fu0
patient _ pay	gFC7
patient _ ¤	a?W.
patient account	@EAc
patient aprè	<Ke@
patient balance	8?Qa
patient responsibility	X9TB
patient responsibility :	4Gn6
patient responsibility ¤	b@F>
patient statement	?C=g
patient to	gFC7
patient to pay	gFC7
patient zero	gHG.
patiente	XD=]
patientenabrechnung	@:Bg
patientennummer	?FaK
patientin	DDGb
patiënt :	%<jN
patiënt : ¤	CLd;
patiënt _ #	"G~/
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
pay #	+H"~
pay :	Z?NJ
pay : #	FO?b
pay : direct	PNd7
pay : ¤	"C{?
pay _ :	[E<U
pay _ ?	MN8g
pay _ account	SH@X
pay _ and	=Ii9
pay _ at	9Lh@
pay _ balance	HPCa
pay _ banker's	aIN8
pay _ bill	0PeG
pay _ bpay	aL?Q
pay _ by	:HVT
pay _ cash	7=Z]
pay _ charge	5Dl:
pay _ direct	IGn/
pay _ february	?MJc
pay _ full	<E]N
pay _ in	TL@a
pay _ invoice	LI[7
pay _ month	fM:E
pay _ monthly	cNF:
pay _ off	9GdG
pay _ on	kJ67
pay _ one	@QVM
pay _ overleaf	@;c?
pay _ part	BGDa
pay _ penalty	FaQ?
pay _ phone	AMg9
pay _ quarter	Y1Y;
pay _ this	@_IN
pay _ time	aDCL
pay _ way	DMe>
pay _ you	:FQZ
pay _ your	EK3l
pay _ zero	~B"&
pay _ ¤	"BmI
pay a	@FTW
pay after	GO>c
pay another	DMe>
pay another way	DMe>
pay at	8GZN
pay at the	7HUR
pay before	DJ:j
pay before #	HMDb
pay by	OEe>
pay by :	<L;k
pay by banker's	aIN8
pay by bpay	aL?Q
pay by direct	JGg7
pay by phone	AMg9
pay by the	KNb>
pay direct	]4U7
pay each	VH:^
pay for the	aGZ5
pay in	,:Qd
pay in full	?FZO
pay in the	?KaA
pay into	CIc<
pay into this	CIc<
pay it	@cHT
pay method	aFH:
pay method :	aFH:
pay monthly	;LVZ
pay of	hMJ8
pay of #	hMJ8
pay off	K?aB
pay off the	cM;L
pay on	Hg.N
pay on this	UZ4O
pay online	9F=k
pay or	HMCa
pay the	6EhI
pay the amount	EHl5
pay the balance	HPCa
pay the first	JO>e
pay the penalty	NMd=
pay the ¤	GL8l
pay this amount	EEAb
pay this bill	7TYO
pay this charge	5Dl:
pay this invoice	LI[7
pay this quarter	Y1Y;
pay this time	aDCL
pay today	AFe=
pay us and	HMb>
pay us first	BLd<
pay when	BOaE
pay with your	IL8g
pay within	JI:g
pay within #	KI=e
pay your bill	DLaC
pay zero	[A6[
pay ¤	iC8N
pay ¤ #	1D^[
pay ¤ zero	~B"&
payable	3;^Y
payable #	;L=i
payable :	Z>=[
payable : ¤	@IN[
payable _ #	O?EY
payable _ :	BNDa
payable _ advance	EJ@c
payable _ carte	5GSa
payable _ espèc	9Gj6
payable _ full	9;_L
payable _ policyholder	GMe<
payable _ the	AGm7
payable _ virement	=L^G
payable _ zero	jK7<
payable _ ¤	@IN[
payable at	IL?a
payable au	DL9f
payable by	NDf9
payable by policyholder	GMe<
payable by the	GIi7
payable en	6FdB
payable en espèc	9Gj6
payable in	,;l?
payable in advance	EJ@c
payable in full	9;_L
payable jusqu'au	-GRV
payable jusqu'au #	.IVQ
payable le	aA5D
payable le #	aA5D
payable on	5KVa
payable on #	;MJg
payable par	F?VQ
payable par carte	5GSa
payable par virement	=L^G
payable to	:EUS
payable with	GNg;
payable ¤	cI1]
payable ¤ #	=M?d
payable ¤ zero	jK7<
payable à	7DDc
payant	a=X3
payant :	kI6?
payant : ihre	eN;D
payant _ ihre	eN;D
payant _ reste	INa>
payant intégral	tF->
payant intégral :	aO?M
payant partiel	<NdC
payant refusé	:GQY
paybill	@G>c
payer	N>TT
payer #	"AmG
payer # ¤	.CkE
payer :	a?S1
payer : #	"BwI
payer : néant	pI/7
payer : zero	rM.E
payer _ #	"BzE
payer _ cette	_H@J
payer _ en	:NhB
payer _ la	OIa3
payer _ le	[I=V
payer _ mois	ZDM?
payer _ même	8Ak:
payer _ néant	pI/7
payer _ téléphone	;Lf:
payer _ virement	@Mf<
payer _ votre	7FaY
payer _ zero	zI)1
payer _ ¤	aDL@
payer au	6F_Q
payer avant	aI@I
payer avant le	aI@I
payer ce	nU,/
payer du	<NdE
payer du mois	<NdE
payer par	:Fj=
payer par la	XMM;
payer par téléphone	;Lf:
payer par virement	@Mf<
payer pour	?JAd
payer pour le	?JAd
payer sur cette	_H@J
payer sur votre	7FaY
payer vous	@FaO
payer vous même	@FaO
payer zero	yG';
payer zero ¤	sI.<
payer ¤	eJF2
payer à	@Ke?
payer à la	AKd?
payerne	3A<l
payeur	mY9.
payez	6RXT
payez _ celle	@aT,
payez cette	7MeN
payez par	XGU,
payez pas	>a<W
payez pas celle	Gg<9
paying	J8TS
paying _ direct	TI2a
paying _ november	:KTU
paying _ repairer	^GL;
paying by direct	UJ6]
paying the repairer	^GL;
paying this	aFAK
paying your	=Mj6
payment #	-EFn
payment # #	<J>i
payment # :	?NJa
payment :	VDe3
payment : #	>IhH
payment : cash	_JU0
payment : ¤	5JVa
payment _ account	4HKg
payment _ after	>IYO
payment _ approv	;LUW
payment _ at	UIU9
payment _ been	3Cj?
payment _ cash	_JU0
payment _ clear	aGF8
payment _ collect	aLCB
payment _ credit	DFDa
payment _ date	BJ;g
payment _ due	@W[E
payment _ full	bGE>
payment _ is	N=:a
payment _ made	JFg;
payment _ need	S]D7
payment _ of	DL<e
payment _ one	ELaE
payment _ pay	@CaA
payment _ reach	DN>h
payment _ receiv	:Mm8
payment _ requir	i:>E
payment _ since	CMb>
payment _ thank	@LE^
payment _ the	EIk;
payment _ this	hF:I
payment _ to	;N_I
payment _ up	[Ha/
payment _ with	JIg4
payment _ you	+FZS
payment _ zero	==g2
payment _ ¤	@@^O
payment accept	ZDV8
payment and	P;NW
payment and credit	DFDa
payment approv	r>,6
payment are	YB^7
payment are up	_IR8
payment attract	NN>b
payment by	UG;]
payment can	5KRZ
payment can be	5LWU
payment card	:L;g
payment charge	;.ZY
payment credit	6JjD
payment credit ¤	6JjD
payment date	0MYZ
payment declin	;EMX
payment due	&d.q
payment due #	.HRa
payment due :	3M3x
payment due date	CJ=e
payment fee	?Kh:
payment for	GACc
payment for the	=KaF
payment from	SGa?
payment from you	GHh6
payment has	S@[3
payment has been	3Cj?
payment has clear	aGF8
payment in	bGE?
payment in full	bGE>
payment is	mQ3I
payment is due	@W[D
payment is need	S]D7
payment is requir	i:>E
payment made	f>E0
payment made after	>Jf<
payment mean	WLQ>
payment mean :	WLQ>
payment method	N@LV
payment method :	QFc%
payment must	JM>e
payment must reach	LN@b
payment not	9Kw*
payment of	a?IJ
payment of #	jK:8
payment of ¤	L?RR
payment on	BJHb
payment on account	5IOc
payment plan	3Bh?
payment receiv for	cNF:
payment receiv since	CMb>
payment receiv thank	@LE^
payment requir	7[KR
payment thank	,JQ[
payment thank you	,JQ[
payment through	bN>D
payment to	>M>e
payment warn	LO;e
payment warn :	LO;e
payment was	GKCa
payment we	aH;N
payment will	_MN;
payment will be	_MN;
payment ¤	@@fA
payment ¤ zero	==g2
paynow	?J=e
paypal	q8Q"
paypal :	3@Jb
paypal _ #	jKK4
paypal _ il	Z>U;
paypal abgebucht	eL8E
paypal abgeschlossen	nK0A
paypal bezahlt	hL@6
paypal complet	nI->
paypal en	/Er7
paypal has	TJb7
paypal in	.Hq8
paypoint	@HJ[
paypoint or	KN@^
payroll	c79M
payroll deduction	o@E'
pays	g9?@
pays _ #	7Mf?
pays _ charge	lK4B
pays _ clinic	SLU9
pays _ home	oF>.
pays _ taxe	DKaC
pays _ water	6Nl?
pays for	WI^9
pays the	XDV2
pays the clinic	SLU9
pays this	vB2/
pays this charge	lK4B
pays us	[G;M
pays your	CKf;
pays your taxe	DKaC
pays ¤	9MaF
pays ¤ #	9MaF
payslip	BIj2
payé #	;JUa
payé # ¤	DNf9
payé :	0Gd[
payé ?	E@OX
payé _ #	dK@>
payé _ carte	aI?F
payé _ ce	/=jF
payé _ espèc	cLB?
payé _ facture	^BM>
payé _ l'employeur	ZGQ?
payé _ la	m9=3
payé _ le	4b<_
payé _ ¤	DNf9
payé cette	^BM>
payé cette facture	^BM>
payé en	gI:>
payé en espèc	cLB?
payé le	mJ=1
payé par	QZ1K
payé par carte	aI?F
payé par l'employeur	ZGQ?
payé à	T8h"
payé à ce	2Bt+
payé à la	j=?6
payée	e0DH
payée _ #	H9aN
payée le	J9aB
payée le #	J9aB
payée par	e>?A
paziente	U1FZ
pd	q@40
pd _ #	fB>:
pdr	@CGe
pdr #	@CGe
peaj	bD<V
pecan	DEEa
pedaggi	j@<:
pedaggio	HEm2
pedido	?MLX
pedido # ¤	JEa<
pedido _ ante	Ki9@
pedido _ ¤	JEa<
pedido cancelado	Ic?B
pedido cancelado ante	LaBG
pedimo	<i6>
pedir	>cA>
pedrazzini	B>Eb
peeter	C<?f
peildatum	;EHe
peinture	<A@h
pellet	AEFc
penale	5R^8
penale _ annullamento	D:i8
penale _ cancellazione	ICaA
penale di	F8m8
penale di annullamento	I=h=
penale di cancellazione	ICaA
penale per	AQX3
penalización	H=i@
penalización _ cancelar	MFg;
penalización por	I=o7
penalización por cancelar	MFg;
penalty	8YRN
penalty _ #	B=:i
penalty _ added	GLDa
penalty _ is	?YJR
penalty and	KL?b
penalty charge is	?YJR
penalty fare	:PQP
penalty fare notice	=VRI
penalty is	CF?f
penalty is added	GLDa
penalty notice	3ae1
penalty ¤	B<<g
penalty ¤ #	B<<g
pend	.HmJ
pendant	45U[
pendant _ ans	8=ZO
pendant _ vacanc	BE@a
pendant cinq	<@L[
pendant cinq ans	<@L[
pendant les	BE@a
pendant les vacanc	BE@a
pendient	fY<5
pendiente	L=]F
pendiente #	"=cT
pendiente # ¤	)FfL
pendiente :	X3Z:
pendiente : #	"9lD
pendiente _ #	"2iI
pendiente _ cobro	W*a%
pendiente _ factura	>HaB
pendiente _ pago	I<e8
pendiente _ ¤	w=2?
pendiente de	TU](
pendiente de cobro	W*a%
pendiente de factura	>HaB
pendiente de pago	I<h3
pendiente el	C=bB
pendiente zero	~?"5
pendiente zero ¤	~?"5
penney	JKJa
penningmeester	H7Ic
pensa	eCF4
pensa _ banca	aEI9
pensa la	eCF4
pensa la banca	aEI9
pensez	2?t7
pensez _ prélèvement	@Ld;
pensez _ à	IMaB
pensez au	@Ld;
pensez au prélèvement	@Ld;
pensez plus	CCk5
pensez à	7C]Q
pensiamo	YJ<X
pensioen	a?O;
pension	v=9:
pension :	eA9K
pension : #	bCD9
pension _ #	mB@/
pension _ de	<DeF
pension credit	L]T:
pensione	o7E0
pensione _ undici	aICA
pensione in	aICA
pensione in undici	aICA
pensione inps	]H@G
pensione non	4Gp;
pensioner	BC>e
pensionista	GFaE
pensión	e8?J
people	59]O
per #	O5I[
per # #	6=jN
per _ #	QT-]
per _ :	NO]=
per _ allo	?JOX
per _ am	gFC:
per _ anni	>@Be
per _ anticipato	KEj8
per _ bezahlt	rI32
per _ bolletta	3_[E
per _ cliente	@?f7
per _ con	=J_M
per _ corriere	6?j;
per _ d	b>EC
per _ dal	Fd56
per _ del	?i88
per _ dello	_HH9
per _ di	3Q_L
per _ disguido	Hb??
per _ e	<jE8
per _ ein	ZF<R
per _ eingezogen	dFCF
per _ erhalten	fK>;
per _ fattura	U:XP
per _ fiducia	EF:a
per _ gita	[B?R
per _ ha	4Ik<
per _ il	aT5D
per _ in	49p1
per _ la	fS44
per _ lastschrift	hI<D
per _ mail	@aN;
per _ materia	HF@_
per _ mesi	9AWR
per _ non	HbAC
per _ op	dKG>
per _ per	4Fk7
per _ proprio	E>aB
per _ puntualità	HAi3
per _ r	e?6<
per _ rinnovo	>FYU
per _ scelto	AH@a
per _ si	HX<X
per _ sua	BA=d
per _ suo	He:F
per _ verstuurd	<dAD
per _ voldaan	tE,6
per _ zahlen	:Kj9
per _ è	YA:Y
per abui	Gd=A
per addebito	?J_H
per archivio	Gi5>
per averci	AH@a
per averci scelto	AH@a
per bank	W>MN
per birba	Da@G
per chi	2FaM
per chi ha	4Ik<
per cinque	?DEa
per cinque anni	?DEa
per conoscenza	kU/;
per conto	a@>V
per day	GLDa
per e	@aN;
per e mail	@aN;
per errore	>t35
per errore si	N]J?
per gli	Ic>=
per i	6ac4
per il	?WLV
per il #	9Z#r
per il cliente	@?f7
per il corriere	6?j;
per il disguido	Hb??
per il pagamento	En2K
per il proprio	E>aB
per il rinnovo	>FYU
per il suo	He:F
per incasso	PAg/
per informazione	@bCA
per informazioni	@?^F
per insoluto	ABg8
per intero	aeB"
per iscritto	EC<b
per isee	9a>T
per kas	gE8>
per kreditkarte	WGV<
per l'addebito	;Bj4
per la	)aTV
per la fiducia	EF:a
per la gita	[B?R
per la materia	HF@_
per la puntualità	HAi3
per la sua	BA=d
per lastschrift	aDP>
per lastschrift eingezogen	aHHH
per le	:?Ce
per legge	Ch>5
per lei	]_9@
per lo	]H<W
per lsv	eGF;
per mancanza	=Ua6
per mancanza di	BaP<
per mancato	=S^0
per mancato pagamento	J9hG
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
per questa fattura	]:TP
per questo	]>GQ
per quietanza	l(^"
per quietanza #	bBE?
per recesso	KEj8
per recesso anticipato	KEj8
per restare	HGc<
per ricordo	>fB4
per sepa	kF:?
per sepa lastschrift	hI<D
per telefono	HAe1
per twint	YG_7
per überweisung	CGh0
percentuale	8JXP
perché	W7-n
perché il	?FaN
perdere	8e7C
perdere il	<f9<
perderá	FD<d
perdita	3OCg
perdita occulta	?YR;
perdona	>iA1
perdonamo	7gL9
perdonamo _ deuda	8iA=
perdonamo la	8iA=
perdonamo la deuda	8iA=
period	?KIc
period #	@LFe
period # #	CLKa
period _ the	J@aK
period of	DK@f
period so	GZQ@
periode	2=Mj
periode _ #	BLHb
periodico	>BeA
periodieke	a8S9
periodieke _ in	=Dc?
periodieke overboek	a8S9
periodieke overboek in	=Dc?
periodo #	ALKb
periodo # #	ALKb
periodo :	>K?k
periodo : #	FNCb
periodo _ #	<K?m
periodo _ :	ALAe
periodo voluntario	XL8Z
periodo voluntario :	ENDc
periódica	U=a1
periódica _ #	dBP4
periódica _ la	<G^M
permanencia	CCIb
permanent	c5_'
permanent _ #	^GP:
permanent _ couvre	@Hb@
permanent _ pour	RES>
permanent _ vous	a?<C
permanent couvre	fJ:=
permanent enregistré	RES>
permanent enregistré pour	RES>
permanent ne	@Hb@
permanent ne couvre	@Hb@
permanent à	.Hs0
permanente	s);3
permanente _ ci	aGB?
permiso	:HaW
permit	M62g
pero	60aW
pero la	A3jF
perrot	B?Ed
pers	BEEd
person	;<;l
person _ #	GGAa
persona	=<SZ
personal	;<?l
personalizado	YGa4
personally	GHa>
personally _ for	GHa>
personally liable	GHa>
personally liable for	GHa>
personen	EECb
personn	A<f>
personne	^?:S
personnel	a:9G
pertanto	8?aQ
pertanto il	;Dh9
pervenuto	S9WK
perçu	q8C.
perçu de	[@U9
período	P>ZI
período _ de	DK?d
período de	EGd;
período voluntario	:D^L
período voluntario de	DK?d
peso	9A:j
pet _ club	WLV9
pet health club	WLV9
pet insurance	ULW<
petersen	DAGa
petición	;Gf<
petición del	<Gg9
petit	8E8g
peut	4@ZW
peut être	7BVW
peuvent	EFBd
peuvent être	IHEa
peux tu	KOf:
pflegekasse	l=A<
pflicht	B?PV
pflicht zur	B?PV
pharmacy	ABCd
phon	=?>e
phone	E9RZ
phone #	aL@B
phone _ #	6Fj>
phone call	AMg9
photo	==>g
physiotherapy	A>Be
piano	K3<d
piano di	<EJ^
piano tuition	EN;f
pianol	b>;E
pick	d<4M
pick up	a=7U
pida	<:Nb
piega	Y8EP
piera	ECFa
pieza	JC<a
pike	BBAb
pilar	?9@f
pin	_2R<
pin of	:MeD
pina	?<Be
pinbetal	o-a"
pinbetal _ #	[8m*
pinbetal _ :	p@6.
pinbetal _ de	WFP<
pinbetal aan	WFP<
pinbetal aan de	WFP<
pink	=GBd
pinnen	4;y%
pinnen kan	AGb>
pintura	8;XU
pis	TF;Z
piso	>NK^
piso #	>FBe
piso # º	>GCd
piso _ º	>GCd
pitch	ACGe
pièc	GGDa
pièce	;i69
più	3bJO
più _ scadenze	KIa>
più alle	KIa>
più alle scadenze	KIa>
più dovuta	Kh7B
più dovuto	Ee:B
più il	BHaE
più la	@=l9
più le	=@^S
più valida	D1n9
più valido	La@B
plaat	M4[N
plaat _ de	C@c?
plaat van	??aI
plaat van de	C@c?
plac	>A>e
placa	9CEj
place	I7YR
place _ the	@@aG
place _ this	WGO=
place for this	WGO=
place merci	ZNU>
place of	?;]P
placement	VKW>
plan	A?R[
plan #	1CCo
plan :	>F9i
plan _ #	RG?S
plan _ :	?I:f
plan _ de	aIL>
plan _ paid	UMT@
plan _ se	]DT4
plan _ ¤	5MjA
plan de	HD=]
plan for	EI@a
plan has	UMT@
plan has paid	UMT@
plan no	aH?U
plan paid	>JUV
plan renew on	YLR?
planilla	l<>0
planilla :	_HM4
plant	CHLa
plaque	@HFd
plas	B>Cd
plataforma	GDGa
plate	0:5u
plate :	>EBd
plate _ #	AGEa
platz	Z;1Z
play	B@E_
plaza	J3If
plaza _ #	?IBb
plazo	+]RR
plazo #	?8N_
plazo _ de	bKB=
plazo _ exigirá	HI>a
plazo _ pago	IK:h
plazo _ que	<[X>
plazo _ un	FDe>
plazo así	<[X>
plazo así que	<[X>
plazo de	@IHa
plazo de pago	IK:h
plazo pendient	Gi58
plazo se exigirá	HI>a
please	@J[Q
please _ #	@KCf
please _ :	7HNV
please _ a	:Ei@
please _ at	HKCa
please _ fund	FH_@
please _ not	Y:W@
please _ our	KXZ=
please _ pay	GaAM
please _ send	aLCB
please _ that	b=7U
please _ the	;>r=
please _ this	;bV?
please _ up	>UZD
please _ us	<FL_
please _ with	BJaC
please _ within	LI3l
please _ your	0<gI
please _ ¤	kD4M
please bin	KaCH
please bring	7?n7
please bring the	FHe:
please bring your	CFk4
please change	@Oc@
please change the	@Oc@
please complete	INaA
please complete the	JN_@
please destroy	DdG:
please disregard	@i0R
please do	W:Z?
please do not	Y:W@
please don't	^K2V
please don't pay	GaBI
please don't send	aLD@
please have	ALd<
please ignore	OkH;
please ignore this	9nL:
please let	KL=c
please make	BHl6
please pay	F?WT
please pay :	7HNV
please pay it	@GTZ
please pay this	I:]P
please pay us	=KcB
please pay with	CJaA
please pay within	LI4k
please pay ¤	iD:H
please quote	GD8g
please quote your	GG<e
please remit	<GTT
please remit by	LK@c
please retain	DAaD
please retain this	DAaD
please see	EIg:
please send	-9bN
please send a	DGf;
please send it	HFi7
please send us	JI>b
please settle	-<qB
please settle it	I@VY
please settle the	4Fm9
please settle this	<Kc@
please tear	Bg;;
please update	IMaA
please update your	IMaA
please use	?IdC
plein	@BDb
plier	IJa?
plinara	DBEa
plomberie	A>De
plombier	@@U[
plot	@C:n
plot #	FEFd
plot _ #	FJEa
plow	ACCd
pls	=E@e
plumb	@?@g
plumber's	CFb@
plus	9T^K
plus _ #	WD5R
plus _ ne	7fDG
plus _ sur	>DdE
plus _ vos	JIaB
plus _ à	]U9?
plus de #	NN@^
plus en	9cP;
plus précomptée	;DeG
plus précomptée sur	;DeG
plus rien	Qa?6
plus rien ne	7fDG
plus rien à	]U9?
plus réclamée	Fd8?
plus simple	AJc>
plus tard	CJ>l
plus valable	=@bL
pm	9;Du
pm _ #	EMIa
pneu	=HKd
po	@DCh
po _ #	EFGb
po box	EFGb
po box #	EFGb
poco	?a?Z
pod	CDEc
poda	>CAe
podido	:Br2
podido _ el	AEcG
podido _ en	?Fn2
podología	;HAe
podrá	1/bX
poi	E9Na
poi _ la	?Mb>
point	05+y
point #	IBKa
point _ :	FHBa
point fidélité	FHBa
point fidélité :	FHBa
poli	0WXS
poli geroyeerd	?Z]4
police	2X,k
policy	4QJc
policy #	@EBf
policy _ #	8@Pf
policy _ :	ELEa
policy _ at	L_H<
policy _ on	BMCd
policy cancell	LZX;
policy laps	MN@a
policy no	GE?d
policyholder	>@VW
policyholder :	@DYP
policyholder : ¤	GMe<
policyholder _ ¤	GMe<
policía	DK?a
polish	AECc
polisnummer	BACb
polizza _ #	>@Ed
polizza _ annullata	HAk6
polizza _ defunto	[IU5
polizza _ il	?DYZ
polizza _ in	<GbA
polizza _ versamento	fD;I
polizza _ è	aICH
polizza del	YHS>
polizza del defunto	[IU5
polizza di	fD;I
polizza di versamento	fD;I
polizza qr	9DSW
polizza è	F_>U
política	@B=e
política de	@B=e
pone	=FdC
ponga	3FbV
pons	DBEa
pont	FKBa
por	L[S;
por #	7F@h
por # mese	=JHb
por _ :	V=AW
por _ ;	>_K=
por _ a	:CcG
por _ al	-?fC
por _ alumno	aND>
por _ ante	EFh9
por _ anticipada	JBcD
por _ ayuntamiento	cBA<
por _ cliente	Ig9D
por _ con	>aN>
por _ confianza	CE4d
por _ de	6GaP
por _ del	X3^7
por _ el	aZ;C
por _ empresa	e=G8
por _ factura	:ZQ@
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
por _ parte	fB7F
por _ permanente	WE=W
por _ puede	Fg::
por _ póliza	M@a9
por _ repartidor	bD=G
por _ se	5Cj>
por _ sin	G[R@
por _ su	bD<L
por _ taller	@J^L
por _ tardío	1?_Z
por _ total	Sh/=
por _ y	<K;e
por _ ¤	]:=[
por abonar	S<GZ
por abonar #	8Jl5
por anulación	DTQ5
por anulación de	GF^5
por avería	>@[P
por banco	v;B#
por bizum	T9]B
por bizum al	8B]I
por bizum el	gK;=
por bizum gracia	aMDA
por cancelación	FDd8
por cancelar	MFg;
por cancelar la	MFg;
por correo	B;YV
por cuenta	V?ML
por cuenta de	FJa=
por cuenta del	^FN6
por demora	85X[
por devolución	FAgC
por domiciliación	p0K"
por duplicidad	4t83
por débito	f=>?
por día	?7?g
por el	[r66
por el alumno	aND>
por el cliente	Ig9D
por el repartidor	bD=G
por el taller	@J^L
por el total	Uf18
por error	=oH+
por error en	DYS;
por error no	Ce?A
por escrito	JL>d
por esta	<<bP
por falta	5;aO
por falta de	5;aO
por familia	:W2_
por familia numerosa	:W2_
por favor	4PIa
por fuga	@^S>
por fuga interior	@^S>
por impago	>4s0
por la	Kp4A
por la empresa	^?P=
por la factura	Fm:1
por la mañana	GC>a
por la mutua	Y@W?
por las	9c0Q
por las obra	=U>V
por lo que	IFa?
por mora	ET<V
por no	C@aG
por nómina	VCP@
por nómina :	BGaE
por otra	DaAC
por otra factura	DaAC
por otro	;aKP
por pagar	H3SV
por pagar #	>Lk?
por pagar ¤	UHX4
por pago	M2aH
por pago tardío	1?_Z
por planilla	l<>0
por planilla :	_HM4
por pronto	4;YX
por pronto pago	4;YX
por resolución	BfA;
por secretaría	=@f<
por su	=BbK
por su banco	:9][
por su confianza	CE4d
por su pago	dM7V
por su parte	fB7F
por teléfono	HCk6
por transferencia	V>NN
por transferencia ante	HJi7
por transferencia del	[DN9
por transferencia el	dFG:
por un	DKAc
por usted	qD1-
por vado	?EI^
por vado permanente	?EI^
por ventanilla	_I@H
por ¤	UG:X
por ¤ #	UG:X
porch	EABa
porfa	AC=c
porque	B9X[
port	H4Ig
port _ mercancía	^JQ2
port _ ¤	;Ci7
port zero	;Ci7
port zero ¤	;Ci7
porta	/7YX
portail	GK9b
portail famille	IL;_
portal	0;[X
portato	Q?YI
porte	N>H[
porte _ famille	XLV>
porte monnaie	XLV>
porte monnaie famille	XLV>
porti	<CcF
portion	;6bQ
portion _ #	KNe9
portion _ your	B7hE
portion for	B5n;
portion for your	B5n;
portion ¤	KNe9
portion ¤ #	KNe9
porto	5?;p
porté	l;E.
porté _ débit	aMAF
porté _ votre	cM@C
porté au	aMAF
porté au débit	aMAF
porté à	cL9N
porté à votre	cM@C
portée	aC:T
portée _ débit	bJ@B
portée au	bJ@B
portée au débit	bJ@B
pos	i+EH
pos :	X8ZJ
pos : transazione	_:^8
pos _ transazione	_:^8
pose	;<Qa
pose de	CKCa
position	C@e=
position #	C@e=
posizione	dMEA
posizione contabile	cD<L
possiamo	K<dD
possiamo rinunciare	K<f>
possibile	)BiP
possibile _ la	ENg9
possible	O?aB
possible _ #	YD=W
possible _ demande	KNf9
possible jusqu'au	YD=W
possible jusqu'au #	YD=W
possible sur	CKdA
possible sur demande	KNf9
possono	=HQU
possono essere	=IaC
post	=Z<U
post _ or	FLaB
post _ us	SGd6
post and	?FbF
post office by	MKaA
post office or	FLaB
post to	JHg7
post to us	JHg7
posta	>BMa
postage	8;ZP
postage _ pack	;@^G
postage and	;@^G
postage and pack	;@^G
postal _ #	fM?>
postal le	fM?>
postal le #	fM?>
postale	19iF
postbu	?=Ad
postbu #	?=Ad
poste	-;W]
posten	JaY5
postfach	@DDg
postfach #	@DDg
postfach # #	BHIc
postfach _ #	BHIc
postfinance	h@;:
postkonto	dHAA
postma	B@Dd
postmark	?@Bi
posto	RX;Q
posto auto	F?bH
posto così	W^A7
posé	::Ci
posé _ #	@BFb
posé le	@BFb
posé le #	@BFb
potatura	DCGa
potencia	D@Be
potenza	GG>b
potenza _ #	IHCa
pottery	CFGa
potuto	A<h<
pound	BFBa
pour	@WPQ
pour _ #	3<*~
pour _ :	Y<5[
pour _ anticipé	@@;i
pour _ archiv	Dd@?
pour _ au	a;Y4
pour _ de	U;]G
pour _ dossier	Ea=D
pour _ douane	HaA@
pour _ facture	U<^0
pour _ impayée	JCb?
pour _ la	>C?d
pour _ le	QTa:
pour _ loyer	ZDN8
pour _ montant	P@a5
pour _ ne	Ac@C
pour _ paiement	3cHO
pour _ question	AG=b
pour _ rétracter	JJd;
pour _ totalité	Ec>C
pour _ échéance	@IST
pour acquit	c5a)
pour acquit le	[7d,
pour archiv	@d9?
pour ce	RES>
pour ce loyer	RES>
pour cette	ZDW,
pour cette facture	a<T6
pour charg	DHCa
pour cotisation	JCb?
pour cotisation impayée	JCb?
pour défaut	KBaF
pour défaut de	KBaF
pour frai	HICa
pour frai de	HICa
pour information	adD%
pour information au	cC<A
pour la	&XVZ
pour la douane	HaA@
pour la facture	1Jp<
pour la totalité	Ec>C
pour le	EHEh
pour le #	'F7~
pour le montant	P@a5
pour le paiement	8fC:
pour les	:>Li
pour non	E;SX
pour paiement	/>=o
pour paiement anticipé	@@;i
pour passer	AIc@
pour payer	1>^N
pour rester	=M]K
pour tout	@K_D
pour tout paiement	@K_D
pour toute	<AFc
pour toute question	AG=b
pour un	CD<e
pour une	aIDE
pour vos	<r60
pour vos archiv	Dd@?
pour vos dossier	Ea=D
pour votre	1Ra?
pour vous	a7OI
pour vous rétracter	JJd;
pour être	FLh9
pourra	?GKa
poursuit	@IBa
poursuite	;aU<
pouvez	>WOR
pouvez _ ce	WLY=
pouvez _ faire	NNd;
pouvez _ une	MEf:
pouvez _ à	MLf;
pouvez la	I]>T
pouvez payer	;NWY
pouvez résilier	MLe8
pouvon	J?SW
power	=<?i
pozzo	BBFa
practice manager	>XAQ
practice ¤	VMU=
practice ¤ #	VMU=
prairie	E?6h
praktijk	H28m
praktijk is	A;Ed
pratica _ al	@@aD
pratica chiusa	cS:;
praxi	_2UB
praxi bezahlt	eM?>
praxi dr	d?A?
pre	a7IK
pre _ debit	SDc3
pre _ payment	cJI;
pre _ plan	aJQ@
pre authoriz	^C],
pre authoriz debit	SDc3
pre authoriz payment	cJI;
pre paid	_IP>
pre paid plan	aJQ@
preavviso	U0XQ
preavviso _ annullamento	DDa>
preavviso di	[<FQ
preavviso di annullamento	DDa>
precedente	08y<
precedente :	5DdE
precedente _ #	H=d>
precedente _ in	I@f9
precedente _ stata	B:fC
precedente _ zero	EJaE
precedente _ ¤	?JdB
precedente già	5HiE
precedente saldata	5JiB
precedente zero	1<o<
precedente ¤	<IeD
precedente ¤ zero	=JeD
precedente è	B:fC
precedente è stata	B:fC
precedenti	"2nD
precedenti :	2@bE
precedenti _ regolare	DKp/
precept	FH=d
precetto	;A8m
precio	SH:^
precio de	^]8:
predial	>=[Q
predial _ #	FF@b
prega	8SE_
prega _ saldare	<KaK
prega di	8SE_
prega di saldare	<KaK
preghiamo	@SZF
preghiamo _ non	CaEK
preghiamo _ pagare	DOi<
preghiamo di	@SZF
preghiamo di non	CaEK
preghiamo di pagare	DOi<
prei	M;LX
prelevata	oFF0
prelevata _ conto	WFV;
prelevata _ suo	_M?J
prelevata dal	^FO:
prelevata dal conto	WFV;
prelevata dal suo	_M?J
prelevati	aJAA
prelevati _ paypal	aJAA
prelevati da	aJAA
prelevati da paypal	aJAA
prelevato	]>U7
prelevato dal	cCA>
prelevement	a4m(
prelevement _ #	a4m(
preleveremo	kAA5
preleveremo _ #	aH@B
preleveremo il	eL?A
preleveremo ¤	aH@B
preleveremo ¤ #	aH@B
preleviamo	hD:;
preleviamo noi	cJ@=
prelievo	g4BB
prelievo #	iG78
prelievo # #	iG78
prelievo _ #	lG57
prelievo automatico	hH;7
premi	DJ@d
premie _ meer	<ZTB
premie _ op	hD5>
premie _ ¤	XLV9
premie basisverzeker	AA@a
premie kan	KLk2
premie niet	;YXC
premie niet meer	<ZTB
premie van ¤	OMa;
premie verschuldigd	H]L6
premie wordt	gG?<
premie ¤	IIc>
premie ¤ #	IIc>
premienota	BS?Z
premier	X9IR
premier _ de	=JcA
premier rappel	AA8g
premier trimestre	>J_G
premio :	FJ?c
premio : ¤	FJ?c
premio _ #	BCAd
premio _ dal	eB?<
premio _ dovuto	Id=?
premio _ pagare	@=e?
premio _ ¤	TH;^
premio _ è	VBb8
premio a	]L;[
premio da	7cV0
premio da pagare	@=e?
premio netto	@E@a
premio viene	UM[<
premio è	YaC?
premis	Ch5G
premium :	FJ=d
premium : ¤	GJ=c
premium _ #	PB=_
premium _ due	HXW:
premium _ from	fEJ4
premium _ longer	7Z^7
premium _ your	@M[T
premium by	>Kn3
premium collect	aL@@
premium is	dTJ;
premium is due	HXW:
premium no	7Z^7
premium no longer	7Z^7
premium notice	BT5c
premium now	AIg:
premium unpaid	LJa?
premium withheld	VJS:
premium withheld from	VJS:
premium ¤	AIDb
premium ¤ #	AIDb
première	a8LN
première mensualité	aJZ8
prend	b=ID
prend _ en	JMb>
prend _ le	@F^M
prend _ à	_GO:
prend effet	EJc?
prend effet le	EJc?
prendra	DJbH
prendra effet	EKi8
prenotazione	Q[P=
prepagato	U:a?
prepagato esaurito	:=bC
prepaid	w0Z"
prepaid package	[Da5
prepar	:IIe
prepar _ #	=JJa
preparado	98Sd
prepare	EFbD
prepayment	O@UP
prepayment certificate	UG@R
prepayment meter	@FaG
prescripción	1aAT
prescription	R@>Y
prescrita	?i95
prescritti	<^]:
present	X?EQ
present _ again	aHQ@
present it	aGLE
present it again	aHQ@
presenta	:TC_
presentación de	HHaA
presentar	c?5^
presentar el	bF7T
presentare	<Bj;
presentaremo	bO@G
presentaremo _ recibo	bO@G
presentaremo el	bO@G
presentaremo el recibo	bO@G
presentarsi	MFAa
presentata	a<OI
presentato	C<aF
presentazione	EGb>
presente	4WQX
presente _ annulla	J5l=
presente _ documento	CFe>
presente _ factura	=IdE
presente _ sostituisce	>3l:
presente _ è	7w9.
presente atto	KK>a
presente avviso annulla	J9i=
presente documento	aI<B
presente esta	IHc?
presente este	FGk2
presente este documento	FGk2
presente fattura	RVX2
presente fattura è	Hb@=
presente la	2BZ[
presente sollecito	F=g<
presidente	9<;j
presso	a>CI
presso _ banca	aLH7
presso _ sua	]KJ@
presso il	_C5M
presso la	eIF5
presso la sua	]KJ@
presso qualsiasi	HLe<
prestación	dAR-
prestation	<Z6c
prestazione	a-RI
prestazione _ carico	fF8D
prestazione _ coperta	?De;
prestazione a	fF8D
prestazione a carico	fF8D
prestazione in	aJBG
prestazione non	9<v#
prestazione non coperta	?De;
prestazioni	BACb
presupuesto	(bDO
presupuesto _ compromiso	IBCa
presupuesto _ de	Ab>D
presupuesto _ no	Ji;7
presupuesto aceptado	/0ZX
presupuesto de	IfE6
presupuesto no	ET8]
presupuesto sin	IBCa
presupuesto sin compromiso	IBCa
preventivo	4nE>
preventivo #	D:Ag
preventivo _ non	MaEC
preventivo accettato	?1l8
preventivo di	?f;@
preventivo non	Ii8?
previa	;:o:
previo	i3O;
previou	"#wW
previou _ :	;L^J
previou _ and	KAc?
previou _ nil	;9l1
previou _ was	=HgA
previou _ ¤	3B~"
previou balance	-1cX
previou balance nil	;9l1
previou balance ¤	8B{"
previou bill	B2UY
previou invoice	/Ev.
previou invoice was	=HgA
previou read	LK6g
previsto	a;7V
previsto _ il	aHD@
previsto per il	aHD@
prezzo	a7/T
pric	:?<i
price	Y15[
price :	dI<A
price _ #	cE:C
price _ ¤	aK<F
price for	GGaC
price is	bLE?
price ¤	:F=j
price ¤ #	:F=j
prij	PA>]
prijzen	AE@d
prima _ #	SN@W
prima _ :	JH3g
prima _ del	aKB?
prima _ la	GKaA
prima della	6Qh7
prima di	<E^Y
prima en	GLi8
primary	?>@h
prime :	EBc<
prime : #	EBc<
prime _ #	I@XM
prime _ de	fE?<
prime _ due	Hc7U
prime annuelle	WK;N
prime due	JCc@
primer	T8UH
primer _ #	@GYO
primer pago	=M?d
primer trimestre	1HYa
primera	O<=c
primero	T?b>
primo	O@MU
principal	1;eS
principal #	HGBc
principal :	FG?c
principal _ exigible	K5i>
principal reste	K?d@
print	6YDW
print #	?HHf
print _ #	CHKc
print on	IKa@
prion	=WJQ
prion _ nous	?TVI
prion de	=WJQ
prion de nous	?TVI
prior	IK=c
pris _ charge	[9JI
pris en	[9JI
pris en charge	[9JI
pris fin	CWa8
prise	@5aR
prise _ charge	I>WP
prise en	F5]L
prise en charge	I>WP
priv	A>Ca
priva	AbT4
priva _ effetto	EaA@
priva _ valore	J>d>
priva di	AbT4
priva di effetto	EaA@
priva di valore	J>d>
private	>;Hg
privatperson	HFb@
privatrechnung	?7i<
privo	=jK4
privo _ effetto	De?<
privo _ valenza	HCaA
privo di	=jK4
privo di effetto	De?<
privo di valenza	HCaA
prix	HH5j
prix _ litre	EF>c
prix _ vente	_GQ:
prix de	^FP=
prix de vente	_GQ:
prix du	CJ:g
priya	>E<g
prière	>[PA
prière de	>[PA
prlv	aFK0
pro	(jDB
pro _ #	@2^U
pro _ :	FBf6
pro _ destinée	Ga?E
pro _ expédition	ECa@
pro _ for	Da?F
pro _ geen	Jg8F
pro _ invoice	Af?J
pro _ ne	IaDM
pro _ niet	Ej7?
pro _ not	Mn2G
pro _ t	KcF=
pro _ this	Nd<N
pro bono	<g;<
pro forma	7nU(
pro forma #	@2^U
pro forma destinée	Ga?E
pro forma expédition	ECa@
pro forma for	Da?F
pro forma geen	Jg8F
pro forma invoice	Af?J
pro forma ne	IaDM
pro forma niet	If:D
pro forma not	Mn2G
pro forma this	Nd<N
pro formafactuur	6rE1
probate	<9ZS
probeer	?IaH
probeer _ opnieuw	?JaC
probeer het	?IaH
probeer het opnieuw	?JaC
proberen het	@EPW
proceda	fC8C
procede	<dDD
procede _ cobro	@f:=
procede su	Ab>D
procedere	AGl7
procedere _ fermo	KKc=
procedere _ tale	BJb=
procedere a	FJi:
procederá	CK?a
procedimento	<_>M
procedimiento	98YP
procedimiento _ apremio	EEa@
procedimiento de	EEa@
procedimiento de apremio	EEa@
process	KQ?]
prochain	b;HG
prochain _ :	jM=8
prochain _ le	cNN=
prochain contrôle	7EEf
prochain factur	@KaJ
prochain prélèvement	iL>9
prochain prélèvement :	dM@=
prochaine	7<^a
prochaine _ :	2LAl
prochaine _ vers	4AGi
prochaine facture	5CfS
prochaine relève	:HIc
prochaine échéance	PLW@
procédure	ADAa
producto	BA@c
professional	ED@d
professionelle	CGGa
professionelle zahnreinigung	CGGa
professionnelle	;=@g
profilo	]G=S
profit	E^;L
proforma	"~Q"
proforma #	65iR
proforma _ #	E=o1
proforma _ den	EK>]
proforma _ für	He5E
proforma _ la	;f?<
proforma _ non	Kd<I
proforma _ nur	JaBJ
proforma _ pagar	@d?E
proforma _ válida	Kc>I
proforma aceptada	B9g9
proforma del	LNa?
proforma del #	LNa?
proforma documento	Ma?K
proforma documento non	N_@L
proforma für	EK>]
proforma für den	EK>]
proforma no	Ai3D
proforma no pagar	@d?E
proforma no válida	Kc>I
proforma non	Gi7I
proforma per	=f<<
proforma per la	=f<<
proforma rechnung	6Qd3
proforma rechnung nur	JaBJ
proforma sin	If;F
proformarechnung	,qP+
proformarechnung _ den	GaE?
proformarechnung für	GaE?
proformarechnung für den	GaE?
program	AaR7
programado	^H8F
programado _ #	^H8F
programme	>?Ba
promedio	F=<f
promedio #	I=Da
promemoria	;B9i
prompt	5;j;
promptly	@NS[
pronto	:7Ih
pronto pago	49Ob
proof	89aU
propane	DCHa
properti	>?d=
property	BEJa
property :	CICe
property : #	DICd
property tax	Q:TO
property tax :	PG]?
property until	@CTQ
property until paid	@DWN
propietario	Ha<[
propietario _ a	A]=Y
proposta	LI@_
proprietario	SYN.
proprio	B;PY
proprio archivio	E>aB
propriétaire	?W=a
propriétaire :	BCEb
propriété	<BTQ
prospetto	AP7a
prossima	B9V]
prossima _ :	8I;k
prossima _ ci	;LNY
prossima _ questa	BLcF
prossima bolletta	:GTW
prossima bolletta questa	BLcF
prossima fattura	;IgD
prossima rata	,JnB
prossima revisione	AHFa
prossima volta	;LNY
prossima volta ci	;LNY
prossimo	[9QE
prossimo _ #	ZF=O
prossimo _ :	cLI>
prossimo _ in	ZM=X
prossimo addebito	gKC<
prossimo addebito :	cLI>
prossimo prelievo	gE9<
prossimo trimestre	8JaV
prot	:AFi
protect	HBDb
protection	FG@a
prova	5ZUF
prova _ pagamento	I@b?
prova _ stampa	IaD;
prova _ va	Ca<O
prova dell'avvenuto	I@b?
prova dell'avvenuto pagamento	I@b?
prova di stampa	IaD;
prove	<AFg
provid	Z:Ba
providencia	FF@a
providencia _ apremio	FF@a
providencia de	FF@a
providencia de apremio	FF@a
provider	dF<A
provinciale	??5n
provincie	@<Bh
provinciebelast	;a:S
provision	13fW
provision _ #	=G]G
provision _ charg	@D>f
provision insuffisante	0Bo<
provision pour	DHCa
provision pour charg	DHCa
provision sur	CH@b
provision versé	QH^>
provision versée	TGe2
provisión	[@MF
provisión _ fondo	[@MF
provisión de	[@MF
provisión de fondo	[@MF
provveda	8Hm<
provvede	mF9.
provvedere	4@bL
provvedere entro	MM=c
provvederà	dM>>
provvedimento	2cP=
provvedimento del	;d<?
provveduto	T>IV
provveduto _ pagamento	CEi7
provveduto al	CEk6
provveduto al pagamento	CEi7
proximité	CKj5
prozesskostenhilfe	MEh6
prueba	>eO6
prueba grati	JFj7
prueba no	B@XS
pruett	XB/a
prämie	e]:7
prämie _ #	?FCg
prämie wird	T]?C
prämienverbilligung	ABh9
préautorisé	f6e"
préautorisé :	TCa2
préautorisé : #	iN8;
préautorisé _ #	uB/1
préautorisé _ votre	dJC=
préautorisé dpa	hK9=
préautorisé le	iB:9
préautorisé le #	iB:9
précomptée	OA[@
précomptée _ votre	OA[@
précomptée sur	OA[@
précomptée sur votre	OA[@
précédent	+0dW
précédent :	.:p<
précédent : zero	7Dj>
précédent _ zero	7Dj>
précédente	"&~N
précédente :	KHbC
précédente : #	KHbC
précédente _ #	KHbC
précédente _ de	M@_L
précédente _ est	ANaI
précédente merci	3Jn?
précédente nous	ANaI
précédente nous est	ANaI
prélever	jFA%
prélever votre	KIg:
prélevé	p?X%
prélevé :	>Ng:
prélevé _ #	tD<0
prélevé _ le	RM]<
prélevé _ quatre	aMDB
prélevé d'office	bMC>
prélevé en	hL@;
prélevé en quatre	aMDB
prélevé le	tD<0
prélevé le #	tD<0
prélevé sur	KI]>
prélevée	sDN%
prélevée _ #	fJV1
prélevée en	eH?>
prélevée le	fJV1
prélevée le #	fJV1
prélevée par	iJ@:
prélève	iG<6
prélèvement	X=aA
prélèvement #	TIa<
prélèvement :	TCa?
prélèvement : non	AFm.
prélèvement _ !	@Ld;
prélèvement _ :	dBU5
prélèvement _ c'est	HJa;
prélèvement _ en	EMp/
prélèvement _ et	<G[N
prélèvement _ l'échéance	_A8S
prélèvement _ la	=Mg?
prélèvement _ le	^>^"
prélèvement _ montant	XJj+
prélèvement _ ne	cFF:
prélèvement _ non	7E_M
prélèvement _ novembre	jM9<
prélèvement _ pas	NNa@
prélèvement _ rum	gN=A
prélèvement _ sera	^F8X
prélèvement _ somme	<Mf?
prélèvement _ votre	4NgN
prélèvement _ vous	F?g5
prélèvement _ à	?IXS
prélèvement _ été	DKbB
prélèvement a	DKbB
prélèvement a été	DKbB
prélèvement automatique !	@Ld;
prélèvement automatique c'est	HJa;
prélèvement automatique et	?HTS
prélèvement automatique ne	eF<B
prélèvement d'échantillon	3>9k
prélèvement de	HK7c
prélèvement de #	<NGe
prélèvement de novembre	jM9<
prélèvement du	3DJe
prélèvement du #	3DJe
prélèvement impossible	6=m3
prélèvement la	<Mf?
prélèvement la somme	<Mf?
prélèvement le	lA3F
prélèvement le #	~B2"
prélèvement mensuel	P=]C
prélèvement n'est	NNa@
prélèvement n'est pas	NNa@
prélèvement ne	?DD_
prélèvement rejeté	37jE
prélèvement rejeté le	3Ar+
prélèvement sepa	yE<"
prélèvement sepa rum	eN>A
prélèvement sur	hE>;
prélèvement suspendu	GMo(
prélèvement à l'échéance	_A8S
présenc	LDCa
présent avis	V:f2
présentation	8LbE
présentation _ cette	@GNZ
présentation _ la	DAf>
présentation de	9?^P
présentation de cette	@GNZ
présentation de la	DAf>
présente	OP9c
présente _ reste	;MMX
présente facture	_^8O
présente facture reste	>MHa
présentée _ comptoir	dK>>
présentée au	dK>>
présentée au comptoir	dK>>
prévoyance	I@QY
prévoyance _ défunt	RG[=
prévoyance du	RG[=
prévoyance du défunt	RG[=
prévu	_>4I
prévu _ #	a?<H
prévu le	T@AP
prévu le #	T@AP
prêt	M=F_
próxima	N<[J
próxima _ #	WGe3
próxima _ :	ND<Z
próxima _ ;	?MbK
próxima _ de	9EAg
próxima cuota	5Hi>
próxima cuota #	@Mf;
próxima junta	6DBk
próximo	b9X5
próximo _ #	hDB7
próximo _ :	jF,>
próximo _ automático	cJ>@
próximo _ se	NEb9
próximo cobro	iB<9
próximo cobro automático	aKD@
próximo recibo	b@])
ps	AC:h
pse	b?Y3
pu	,7eU
pu _ prélevée	;Kj6
pu prélever	KIg:
pu prélever votre	KIg:
pu être	3Gs4
pu être prélevée	;Kj6
public	R5<d
public library	GDJa
publicado	G=F^
publicité	I;g?
pudimo	/>t0
pudo	9;r5
pudo _ en	>HeD
pudo cargar	@MaL
pudo cargar en	@MaL
pueda	KFb8
puede	4NSV
puede _ con	;DTR
puede _ el	D;WP
puede _ en	9?eB
puede _ hasta	KM@a
puede _ la	DKaD
puede _ por	HJ>e
puede abonarse	FEk6
puede abonarse en	FEk6
puede consultar	YG@W
puede pagar	:CIb
puede pagar con	<DYM
puede pagar en	ML7h
puede pagar la	IMg9
puede pagar por	HJ?d
puerta	49V^
puerto	=>Ah
pugh	FDGa
puis	3=dK
puis _ la	HGe;
puis envoyez	HGe;
puis envoyez la	HGe;
puissance	E?Ec
pulizia	6;Ao
pulizia scale	EFDa
pullman	6AJb
pump	=:@k
pune	ABCc
punti	6<:l
punto	5-Cm
puntualità	HAi3
pupil	?BBd
purchas	7>:q
purchase	[A8W
purchase _ #	DGIa
purchase of	BFAe
purchase of #	DGIa
pure	+u59
pure questo	<k?4
purpos	N]T;
purpos only	Sc@:
purse	aK@J
put	aFCM
put _ bill	FAe9
put _ one	]WE;
put _ wrong	GTZ?
put it	DHCa
put the	aSV8
put the wrong	GTZ?
put this	ZJV8
put this one	]WE;
può	/@X[
può _ a	MMa=
può _ con	@LMY
può _ il	?DZM
può _ l'addebito	CKg6
può _ la	>G^G
può _ pagato	HKh8
può chiedere	@JaJ
può chiedere la	@JaD
può essere	@G^H
può essere pagato	HKh8
pv	AEAc
pyjama	:KAf
pym	DDCc
páguela	>Go0
páguelo	2Fo=
páguelo en	<HdH
págueno	3Dl8
páguese	EF?e
páguese ante	JJ@c
pénalité	?8_Q
pénalité _ retard	@:aR
pénalité de	@:YV
pénalité de retard	@:aR
période _ #	>L@l
période du	HM@e
période du #	HM@e
périscolaire	9k27
póliza #	bF??
póliza :	>F@i
póliza _ #	;>?i
póliza _ de	C_=U
póliza _ el	9^^9
póliza anulada	K[R7
pública	Wa;D
público	<ZHN
pünktlich	<AFf
pünktliche zahlung	DJb=
q	@DDa
qm	>@Ed
qr	"6Uh
qr _ im	FH5g
qr code	=E?h
qr einzahlungsschein	>GQW
qr rechnung	5AaL
qty	@?Ae
qté	B@Cb
qu'il	FM9e
qu'une	5?n2
qu'à	@gH6
quadrimestre	LG=d
quai	EGHa
quale	><XP
qualora	>?Ga
qualora _ già	?AK]
qualora avesse	@BI^
qualora avesse già	@BI^
quand	=@R[
quand même	>EbE
quando	5<V_
quanto	^3]9
quanto dovuto	X5a6
quarry	HHAa
quartal	^0FE
quartal #	a?7D
quarter	K:=h
quarter :	BNJa
quarter : due	BNJa
quarter _ #	=LHa
quarter _ due	BNJa
quarter ¤	>NaF
quarterly	?GEb
quash	;q*2
quatorze _ pour	IIf9
quatorze jour	IIf9
quatorze jour pour	IIf9
quatre	G;3j
quatre _ de	ZI?T
quatre fois	YK;X
quatre fois de	aMDB
quay	DEGa
quayside	DAEa
que	SH8e
que _ #	CH9h
que _ a	bA=M
que _ al	_?GI
que _ avez	X[W2
que _ cancelada	YHO>
que _ de	?LaW
que _ el	W=9b
que _ la	A:XT
que _ ningún	g?B?
que _ no	D]7X
que _ nos	;a=O
que _ pagar	<Hk7
que _ por	fD?A
que _ registrada	gL:F
que _ se	TE=a
que _ sin	D@M[
que _ tú	=?aG
que _ usted	=GQZ
que _ vous	_?^6
que abonar	VA=_
que abone	JL;e
que cargaremo	eN?E
que cargaremo en	eN?E
que corre	;KbS
que debe	8FcH
que debe pagar	<Hl6
que deberá	AEr/
que dejó	cBH6
que depositó	aK@A
que el	2GYf
que ha	DGj6
que hacer	R=QQ
que hacer nada	R=QQ
que ingresar	aQ:Q
que ingresarla	8IZP
que je	aFBD
que je vous	aGE@
que la	H;XT
que le	]@OE
que lo	Aa6X
que me	DX@X
que no	,N6k
que no nos	;a>N
que nous	aH8S
que pagar	nE9:
que pagarla	4Ta0
que pagarlo	Ea<Q
que pasaremo	lC97
que queda	eM7U
que realizar ningún	aGCF
que sigue	=AQ[
que sigue sin	GCb?
que tenía	RIT?
que tiene	hL9E
que vous avez	X[W2
que ya	Ia=I
que ya no	La?A
queda _ abonar	>C=f
queda _ cargo	GZ@Y
queda _ efecto	CdO,
queda _ el	D=g<
queda _ la	La@E
queda _ pendiente	ZZ8@
queda _ por	U=_8
queda _ resto	?DTU
queda anulada	FTX6
queda anulada la	La@E
queda cerrado	aFa<
queda nada	f>;A
queda nada por	bC?I
queda pendiente	D=i:
queda pendiente el	D=g<
queda por	9<?g
queda por abonar	>C=f
queda sin	BeJ3
queda sin efecto	CdO,
quedamo	@Lc>
quedan	HAf?
quedan #	PAd7
quedan # ¤	3Dn=
quedan _ pagar	?OcL
quedan _ ¤	1ChI
quedan por	?OcL
quedan por pagar	?OcL
quedará	)9kY
quedará anulada	JDq,
quede	;Lm2
quedó _ al	OHV:
quel	FLaA
quel giorno	GLb?
quella	)TjL
quella di	;He>
quella giusta	;]T=
quello	%RV[
quello di	2EaP
querce	DEBa
querflöte	ABBd
queri	?FFd
quest'anno la	?A^R
questa	ZLZ,
questa _ :	_@H@
questa _ annulla	DAaJ
questa _ ci	bGAA
questa _ il	<EfG
questa _ la	S@UI
questa _ non	QTQ2
questa _ pagata	:IQY
questa _ risulta	PJX>
questa _ va	<[XD
questa _ è	o[%9
questa bolletta	cVD0
questa bolletta :	_@H@
questa bolletta annulla	DAaJ
questa bolletta non	ZNF@
questa bolletta va	?JaG
questa bolletta è	a^5B
questa fattura	^HO5
questa fattura la	fM9N
questa fattura non	6]Z>
questa fattura risulta	PJX>
questa fattura è	gW.D
questa rata	SFZ1
questa somma	C^I=
questa va	:ISX
questa va pagata	:IQY
questa volta	@K=e
questa è	9<gK
question	G<=i
question sur	CF?b
questo	^b?:
questo _ :	i9I5
questo _ non	GYX4
questo _ risultano	V@T;
questo avviso	FXZ@
questo avviso risultano	V@T;
questo bimestre	P@WA
questo bollettino	NaH>
questo documento	Ek6K
questo foglio	9cO:
questo mese	T@T5
questo sollecito	DHh4
questo trimestre	V?V9
qui	a24]
qui _ ce	aH@D
qui _ à	8LIa
qui paie	gF;9
qui reste	8LIa
qui reste à	8LIa
qui sera	i>?5
qui sotto	DLdB
qui vous	a@GB
quien	R;3j
quien no	AA;f
quietanza	g&f"
quietanza #	bBE?
quietanza # giugno	bBE?
quietanza :	aDJ?
quietanza _ giugno	bBE?
quietanzata	~8F"
quietanzata _ #	j:^/
quietanzata il	j:^/
quietanzata il #	j:^/
quietanzato	t26+
quietanze	CCg9
quillamar	[DS@
quimper	BJKa
quincenal	fH::
quindi la	CGaE
quindici	CKb<
quindici giorni	CKb<
quintanilla	@@Ee
quinze	FFAd
quinze jour	FFAd
quiroga	<>Fe
quispe	=:=i
quitt	c=:L
quittance	p0UI
quittance _ loyer	iDJ1
quittance de	aGP:
quittance de loyer	aGP:
quitte	[W:<
quittung	h2a*
quittung _ #	gG<7
quittung über	b=B9
quoi	DCGa
quot	;I_F
quot _ #	<Kc@
quota #	7W^:
quota # da	=9k6
quota _ #	S>UJ
quota _ carico	6JiE
quota _ da	59q3
quota _ di	XL?W
quota _ già	OIY@
quota _ quest'anno	[Y<8
quota _ questo	V?V9
quota _ trattenuta	cI<F
quota a	6IhG
quota a carico	6JiE
quota associativa	aIBC
quota di quest'anno	[Y<8
quota di questo	V?V9
quota fissa	;=<g
quota non	?aJ?
quota sindacale	aDO7
quota variabile	@BD_
quota è	e?;?
quotation	?j=6
quote _ #	86_J
quote _ :	CM?c
quote only	Kn0?
quote part	<<[R
quote part :	CM?c
quotient	GaDB
quotient familial	GaDB
qué	8=Pa
qué _ un	>Bh8
qué es	>Bh8
qué es un	>Bh8
québec	>ADe
r	ZI-X
r #	=Z-g
r # #	GR:a
r # a	EALd
r :	?MLb
r : #	?MLb
r _ #	BQ;b
r _ a	EALd
r _ d	f@U3
r i	f@U3
r i d	f@U3
r ¤	CIJa
r ¤ #	CIJa
ra	MK5^
rabatt	G[P9
rabatt _ %	DaEA
rabatt _ ¤	5:nC
rabatt zero	9=eF
rabatt zero ¤	5:nC
rabo	PE]?
rabo #	PE]?
rabo # #	LF_@
rabo _ #	LF_@
raccomandata	AB5m
raccomandata _ r	EEIa
raccomandata a	EEIa
raccomandata a r	EEIa
raccordement	Mc?G
radiator	D>[O
radiologist	D@>d
rag	;;?k
rahmen	VE>U
rais	;^KH
rais _ error	Ce@=
rais a	C@ZV
rais in	Ce@=
rais in error	Ce@=
ramené	6n;2
ramené à	6n;2
ramonage	=;@h
ran	YLW;
randonneur	VFX4
randonneur _ trésorier	VFX4
randonneur le	VFX4
randonneur le trésorier	VFX4
rappel	"EO^
rappel _ #	EE4l
rappel _ le	C<t&
rappel _ vous	=f@9
rappel de	?A3m
rappel est	@?RZ
rappeler	@C8h
rappeler votre	BE9e
rapport	1@W_
rapporto	>=aQ
rata	R=GZ
rata #	B?Fc
rata # #	aG]4
rata # di	]J;I
rata : #	NK1Y
rata _ #	e?T8
rata _ :	;N<h
rata _ da	<Lj<
rata _ di	]J:I
rata _ il	[G0b
rata _ prelevata	aOBE
rata _ viene	?LVP
rata condominiale	kI7A
rata di	@HRT
rata entro	AMJd
rata entro il	AMJd
rata in	9MeD
rata la	CLaA
rata n	k@=7
rata n #	k@=7
rata non	>KZN
rata non viene	?LVP
rata scaduta	?LaC
rata unica	@JQW
rate	>QH]
rate #	MC:c
rate :	:DGc
rate : #	?K7k
rate _ #	=;Jg
rate _ :	8KcA
rate _ this	YJQ=
rate _ ¤	CJ9h
rate da	CN=c
rate for	BM>g
rate già	JEcA
rate già scadute	JEcA
rate ist	AIn/
rate notice	<b3G
rate nr	CEEd
rate nr #	CEEd
rate on	PH@^
rate on this	YJQ=
rate pagate	QKW:
rate pagate #	QKW:
rate residue	;fE7
rateale	@G>b
rateazione	DECb
rateizzata	JMa>
rateizzazione	>>cD
raten	S<BY
raten _ gezahlt	aEZ.
raten sind	]>R=
raten sind gezahlt	aEZ.
raten zu	EL<e
ratenplan	@<Hd
ratenvereinbarung	;?=i
ratenzahlung	:9[X
rather	7GQX
rather we	IMc=
rauchfangkehrermeister	E@Ab
ravalement	:?8p
ravenna	XS@L
rawcliffe	@?8l
ray	6=?o
raymond	A<@b
rc	@BO]
rd	K@Aa
rd #	?MIc
rd _ #	=KGe
rd part	<NNe
re	6MBj
re :	;A7o
re _ #	9[@W
re mensualité	?MGc
reach _ #	cNF=
reach _ on	eIB>
reach us on	eIB>
read	(OQa
read #	??=h
read :	8>g=
read _ #	6GBn
read by	HBBd
read date	FJGb
read you	JFbA
read your	>d=@
reading	;;bS
ready	?4Ia
ready and	JJg8
reagiert	JD>b
real	7SOS
real _ tax	@B@c
real invoice	M_@D
realizado	l^;0
realizado _ #	oB25
realizado el	mBB4
realizado el #	oB25
realizar	aFCB
realizar _ trámite	aGCF
realizar ningún	aGCF
realizar ningún trámite	aGCF
realizó	ECd@
realizó _ pago	ECd@
reason	8:Ka
rebate	-;nC
rec'd	d>2S
rec'd _ thank	iA7I
recall	=c?F
recargo	,J]S
recargo _ #	E=Ab
recargo _ la	E4q-
recargo _ mora	GU>S
recargo _ principal	J6o6
recargo anulado	M8j;
recargo condonado	Ecb0
recargo de	E;3p
recargo pero	JEa=
recargo pero la	KFb>
recargo por	3Q]G
recargo por mora	GU>S
recaudación	??Cf
recd	^?_7
receipt	OH_@
receipt _ be	@Kc>
receipt _ bill	=FL^
receipt and	a=W;
receipt for	EGaA
receipt of	42R^
receipt of bill	=FL^
receipt will	@Kc>
receipt will be	@Kc>
receiv	F=R[
receiv # april	^L[5
receiv # dec	?M_G
receiv # may	ZLY>
receiv :	9L]O
receiv : ¤	>Mj7
receiv _ #	DF<l
receiv _ :	>JaS
receiv _ april	^L[5
receiv _ cheque	^GS:
receiv _ dec	?M_G
receiv _ fee	BGAc
receiv _ full	jBP.
receiv _ january	eMD;
receiv _ last	CMb>
receiv _ left	[I]0
receiv _ may	ZLY>
receiv _ payment	6FaG
receiv _ to	?MaD
receiv _ you	@LE^
receiv _ zero	5Bn4
receiv _ ¤	8HdD
receiv after	IM<d
receiv for	XDT6
receiv in	SAg"
receiv in full	jBP.
receiv on	8L_Y
receiv since	CMb>
receiv since last	CMb>
receiv thank	@LE^
receiv thank you	@LE^
receiv the	dK2R
receiv this	JLh6
receiv up	?MaD
receiv up to	?MaD
receiv your	E>RU
receiv your payment	6FaG
receiv ¤ zero	5Bn4
receive	BUd9
receive _ good	GLe:
receive _ payment	JMc>
receive your	CJm5
receive your good	GLe:
receive your payment	JMc>
recepción	O:FY
receptie	aEZ1
reception	96dJ
recesso	0DNZ
recesso anticipato	G@aD
recett	Eb<E
recett _ par	FaAB
recett annulé	Ec=B
recett annulé par	FaAB
recette	8Hb4
recette _ annulé	Jc?J
recette annulé	Ir,D
recette est	Jc?J
recette est annulé	Jc?J
rechazada	"2}@
rechazada _ #	.CiK
rechazado	"X}#
rechazado _ el	7aP?
rechazado _ su	7IiD
rechazado el	=Gh6
rechazado en	:IgG
rechazado en su	:IgG
rechazado por	5_Z:
rechazado por el	7aP?
rechazó	9FaL
rechnen ?	KNAa
rechnen _ mit	bLFA
rechnen direkt	eK;B
rechnen direkt mit	eM?C
rechnen wir	GDe0
rechnet	lD=4
rechnung #	"P^L
rechnung # #	'[XG
rechnung # vom	DN<b
rechnung :	fC2M
rechnung ?	GEAc
rechnung _ #	1QGb
rechnung _ am	UDa2
rechnung _ an	d2U.
rechnung _ beglichen	6Co:
rechnung _ bei	aDJ<
rechnung _ bereit	q;/B
rechnung _ bezahlt	_IH<
rechnung _ bitte	DaE=
rechnung _ die	CKa8
rechnung _ direkt	dC<C
rechnung _ durch	1Jh9
rechnung _ es	hG7L
rechnung _ frühere	E:eA
rechnung _ für	DH;b
rechnung _ gegenstandslo	;k;?
rechnung _ hinfällig	=c?C
rechnung _ ihrer	>?aX
rechnung _ irrtümlich	FbA@
rechnung _ jahre	FF=b
rechnung _ nicht	[<W=
rechnung _ noch	FCcE
rechnung _ nur	aCS<
rechnung _ sie	3bIN
rechnung _ storniert	0eEG
rechnung _ unsere	D=cD
rechnung _ vom	DN<b
rechnung _ wir	9hR2
rechnung _ zahlen	JCaJ
rechnung _ zahlung	;2mD
rechnung _ zero	=Ai3
rechnung an	RD^:
rechnung bei	GLaA
rechnung bereit	[DP<
rechnung bereit beglichen	NDa=
rechnung bezahlt	XMM?
rechnung bitte	>aDX
rechnung bitte zahlen	JCaJ
rechnung des	CGb7
rechnung die	C5k=
rechnung die frühere	E:eA
rechnung erledigt	WJQ8
rechnung ersetzt	?-t5
rechnung ersetzt die	E5k<
rechnung ersetzt unsere	D=cD
rechnung für	<c1_
rechnung geht	c=M1
rechnung geht an	_@N7
rechnung geht direkt	_K@E
rechnung ging	bU><
rechnung hinfällig	Ck55
rechnung in	DDg:
rechnung ist	Z[K-
rechnung ist bei	[KO<
rechnung ist bereit	m>3C
rechnung ist gegenstandslo	;j<@
rechnung ist hinfällig	=c?C
rechnung ist nicht	c<?I
rechnung ist noch	FCcF
rechnung können	?aV/
rechnung können sie	?aV/
rechnung nach	JOc?
rechnung nicht	2DkA
rechnung nur	1_a?
rechnung nur für	JaBJ
rechnung schon	KIa8
rechnung schon bezahlt	QJX?
rechnung selbst	FDb@
rechnung und	ILbA
rechnung vollständig	Pc=5
rechnung vom	9AAi
rechnung vom #	;DCe
rechnung wartet	<Cd?
rechnung weg	Fc?>
rechnung wurde	Y^M*
rechnung wurde am	UDa2
rechnung wurde durch	Ed=F
rechnung wurde storniert	3bGG
rechnung zu	AFCa
rechnung zu ihrer	AFCa
rechnung zwei	FF=b
rechnung zwei jahre	FF=b
rechnungen	4:bW
rechnungen _ wir	XGZ8
rechnungen sind	=L<h
rechnungsbetrag	p2-V
rechnungsbetrag #	F@Ga
rechnungsbetrag # ¤	J@NW
rechnungsbetrag :	7G8j
rechnungsbetrag : #	7G8j
rechnungsbetrag _ bereit	cK<E
rechnungsbetrag _ ¤	J@NW
rechnungsbetrag chf	ZEa;
rechnungsbetrag chf #	fJh%
rechnungsbetrag wurde	PVP7
rechnungsdatum	R9(e
rechnungsdatum #	UA2X
rechnungsdatum :	;D@d
rechnungsdatum : #	;D@d
rechnungsdatum _ #	;D@d
rechnungskopie	7:bK
rechnungskopie _ noch	FHm,
rechnungskopie betrag	DJa=
rechnungskopie original	LLf9
rechnungskorrektur	2t>&
rechnungskorrektur :	=YY;
rechnungsnummer	<<7m
rechnungsnummer #	@EF_
rechnungsnummer # #	@EF_
rechnungsnummer _ #	@EF_
rechnungsstatu	YG]1
rechnungsstatu :	YG]1
rechnungsstorno	7q4-
rechnungszeitraum	?G=e
rechnungszeitraum :	?G=e
rechnungszeitraum : #	?G=e
rechnungszeitraum _ #	?G=e
recht	5*Tf
rechter	B@UT
rechtsanwältin	DBEa
rechtsbehelf	??aM
rechtsbehelfsbelehrung	B?Bd
rechtsbijstandverzekeraar	UHW>
rechtsbijstandverzekeraar _ deze	UHW>
rechtskräftig	CEi7
rechtsschutzversicherung	g@J1
rechtsschutzversicherung _ unsere	bBO5
rechtstreek	~6.%
rechtstreek _ bij	bHC:
rechtstreek _ de	jH6>
rechtstreek _ het	REX?
rechtstreek _ ons	pA28
rechtstreek _ uw	k>;9
rechtstreek aan	fEF6
rechtstreek aan de	jH6>
rechtstreek aan ons	jG7>
rechtstreek bij	dB>A
rechtstreek bij uw	dB>A
rechtstreek gedeclareerd	bHC:
rechtstreek gedeclareerd bij	bHC:
rechtstreek met	dDA>
rechtstreek met het	aFBC
rechtstreek u	bK<L
rechtstreek van	d@?B
recibamo	CHc;
recibe	LC:f
recibida	AW=g
recibida #	:H;g
recibida _ señal	UGQ<
recibida la señal	UGQ<
recibida no	AaEG
recibido	]1SD
recibido #	aI2^
recibido :	=Ng;
recibido : #	=Ng;
recibido _ #	a=NC
recibido _ pago	T;YB
recibido _ ¤	1CbS
recibido el	L<YL
recibido el #	RH8U
recibido el pago	O@TL
recibido por	qJ/=
recibido su	S>FV
recibido su pago	V?Z>
recibido zero	2Es0
recibido zero ¤	2Es0
recibido íntegramente	VFS<
recibimo _ pago	iM7F
recibimo su pago	iM7F
recibir	9?<j
recibirá	6Yi-
recibo #	E5?e
recibo # ¤	KGa@
recibo :	]5OF
recibo : #	bAR7
recibo _ #	[5PI
recibo _ a	Y?HW
recibo _ al	5Mn<
recibo _ alquiler	GF:a
recibo _ cargará	dJ=M
recibo _ de	Ja=W
recibo _ domiciliado	8BeI
recibo _ el	W7JW
recibo _ en	iN7J
recibo _ enero	M@:_
recibo _ favor	DaE=
recibo _ la	>A[T
recibo _ no	UD],
recibo _ pasará	QK?W
recibo _ por	2fIN
recibo _ se	>Pc>
recibo _ su	e?EE
recibo _ y	D@aE
recibo _ ¤	4>u/
recibo a	^AK=
recibo a su	^AK<
recibo anterior	>NVX
recibo anula	D@aE
recibo anula y	D@aE
recibo anulado	Ic=K
recibo anulado por	Ic=K
recibo bancario	[KX.
recibo dado	Gm86
recibo dado de	Gm86
recibo de	?O"t
recibo de su	WJ<Z
recibo del	Q?[F
recibo devuelto	>"w7
recibo devuelto #	FAi6
recibo devuelto el	aHI<
recibo domiciliado	Y@Y1
recibo domiciliado :	EHb9
recibo domiciliado en	bN@K
recibo emitido	Fd<?
recibo emitido por	Fd<?
recibo en	TGX7
recibo fue	Oa=?
recibo girado	fK<@
recibo girado a	fK<@
recibo impagado	EG9f
recibo lo	hF=8
recibo no	43b]
recibo no domiciliado	8BeI
recibo no se	FCaA
recibo pendient	j3I'
recibo pendiente	7:WT
recibo pendiente de	7>QY
recibo por	US7[
recibo por el	P:A_
recibo por favor	DaE=
recibo por su	aLDA
recibo que	YV8Z
recibo rellene	CIbE
recibo se cargará	dJ=M
recibo se pasará	QK?W
recibo sin	CaO>
recibo y	DFw%
recibí	u8C.
recibí _ efectivo	fI>:
recibí _ importe	RCa8
recibí conforme	hC2B
recibí el	RCa8
recibí el importe	RCa8
recibí en	mD72
recibí en efectivo	fI>:
reckon	EFCa
reclaim	=Lg<
reclama	?YWF
reclamación	HXW@
reclamación _ deuda	<6^I
reclamación _ suspende	LLa@
reclamación de	4XTH
reclamación de deuda	<6^I
reclamación no	BBg8
reclamación no suspende	LLa@
reclamado	CD=e
reclamar	8QYB
reclamar _ importe	?UX9
reclamar este	?UX9
reclamar este importe	?UX9
reclame	9He?
reclami	EI6j
reclami :	IM>a
reclamo	84Tb
reclamo _ #	<:_U
reclamo _ sospende	IHi5
reclamo non	IHi5
reclamo non sospende	IHi5
recoger	CEf9
recoger el	HE_<
recogida	<6Hd
recommandé	BAAa
reconduction	eBB?
reconduit	NF9]
reconexión	<A9j
reconexión :	AF?c
reconexión : ¤	DG?b
reconexión _ ¤	CF<e
reconnaissance	><LZ
reconnection	CGCb
record	DdKB
record _ #	?c:P
record _ stub	H@j4
record for	IBDa
record only	Ya:>
record return	H@j4
record return stub	H@j4
recordamo	OI?a
recordatorio	8>_F
recordatorio de	:Af=
recour	FECa
recouvrement :	GJBa
recouvrement : #	GJBa
recouvrement _ #	GIBa
recouvrement _ cette	EZS=
recouvrement _ clôturé	WBY7
recouvrement _ lsv	_CV/
recouvrement de	EZS=
recouvrement de cette	EZS=
recouvrement direct	_CV/
recouvrement direct lsv	_CV/
recouvrement est	bE=B
recover	o8T&
recover _ payroll	lG>1
recover _ pension	V@YA
recover _ your	eH@=
recover from	a=R8
recover from pension	V@YA
recover from your	eH@=
recover this	CFb>
recover via	hH?6
recover via payroll	hH?6
recoveri	A?Da
recovery	@BAd
rectificativa	-ia%
rectificativa :	HDf9
rectificativa _ #	<l5F
rectificativa _ a	DEi;
rectificativa _ anulación	Kh7J
rectificativa _ la	:Q[:
rectificativa por	6q6<
rectificativa por anulación	Kh7J
rectificativa r	<l5F
rectificativa r #	<l5F
rectificativa total	DFg;
rectificativa total a	DFg;
rectificative	<Bq,
rectificative _ à	CLm2
rectificative à	DJa?
recuerde	ADaK
recuerde _ la	CEbC
recupero	1_CR
recupero crediti	;6SY
recupero ticket	<a:J
recurr	^HW8
recurr _ payment	LNa=
recurr card	LNa=
recurr card payment	LNa=
recurrente	e6M(
recurrente _ :	E;b6
recurrente _ su	kH5F
recurrente a	|B"=
recurrente a su	kH5F
recurrente activo	eI9A
recurso	7YWE
recurso :	CaM7
recurso : se	CaM7
recurso _ la	E<e>
recurso _ se	@aP3
recurso _ suspende	LHa@
recurso desestimado	KAe8
recurso no	LHa@
recurso no suspende	LHa@
red	GH=e
reddito	MLe;
redeem	c;K;
reden	89]P
redenen	IFd?
redevance	V=>]
reduc	CHi;
reduc _ of	HNCb
reduc by	KJh:
reducción	8:N_
reducción :	BH>d
reducción : #	BH>d
reducción _ #	=AHa
reducido	JI=c
reed	a3U2
reed _ voorschotten	*Gp5
reed _ ¤	EEf4
reed betaald	I<f"
reed betaald ¤	EEf4
reed betaalde	1Lk=
reed betaalde voorschotten	1Lk=
reed voldaan	lC2A
reembolsará	<Lm4
reembolso	C;fA
reembolso :	HBa?
reembolso _ #	/Dr;
reembolso _ su	BKd?
reembolso a	EKbA
reembolso a su	EKbA
reembolso de	CHe7
reemplaza	;8Fa
reemplaza la	;8Fa
reemplazado	8OZ5
reemplazado por	8OZ5
ref	p25C
ref #	h;B@
ref # #	%BB{
ref :	5E@m
ref : #	;KFg
ref _ #	X97[
ref mandato	jD>6
refaite	Aa?T
refer	7Ei?
refer _ payer	:HcD
refer to	8Ej<
refer to payer	:HcD
reference	7?7q
reference _ #	;FBg
referencia	I;Dh
referencia #	GMAb
referencia # #	GMAb
referencia _ #	CKAf
referencia de	aCJ>
referr	eB9<
referto	;BaQ
refund	D_W:
refund _ amount	bEJ?
refund _ full	?dA=
refund _ your	d?@H
refund _ zero	?(rL
refund in	?dA=
refund in full	?dA=
refund this	cD@F
refund this amount	cD@F
refund to	Xa0:
refund to your	e=>H
refund you	<CdC
refund ¤	?(rL
refund ¤ zero	?(rL
refundable	BE>f
refus	"'~6
refus _ #	<EaK
refus _ direct	@LOX
refus _ pay	7Ll7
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
refusé _ la	=EaR
refusé _ prise	BKaC
refusé _ régler	@Kc;
refusé la	8KeO
refusé la prise	BKaC
refusée	"#~=
refusée _ #	08eF
refusée _ l'urssaf	DEaA
refusée _ la	>?i4
refusée _ votre	5FWZ
refusée le	08eF
refusée le #	08eF
refusée par	+.jN
refusée par l'urssaf	DEaA
refusée par votre	5FWZ
reg	;BBk
reg #	AKLb
regalo	cRO+
regant	GADa
regard	:9Ag
regatta	JYT=
regatta _ not	JYT=
regatta did	JYT=
regatta did not	JYT=
regel	9GGc
regel het	HLa>
regel het in	HLa>
regelen	bK>D
regelt	i?6D
regelt dit	bIB=
regime	G8?g
regime forfettario	G8?g
region	AFAa
regional	?A=e
regionale _ la	[LZ9
regione	a>:Z
register	0;5w
register _ :	IHDa
registra	BC:e
registrada	gL9C
registrata	d3V5
registrata _ scaduta	<IcE
registrata è	<IcE
registrata è scaduta	<IcE
registrati	GEc=
registratie	@c6S
registration	PS2W
registration _ #	?<Ff
registration _ on	<EKg
registration fee	e^;0
registration renewal	C?E_
registrato	BkD4
registrato :	DKg9
registrazione	Je?A
reglamento	<@?h
regler	_4m)
regler _ le	k827
rego	?@@h
rego #	FHJa
regola	V-c2
regolamento	GH=b
regolare	b2a9
regolata	bD6H
regolata _ consegna	hF77
regolata alla	hF77
regolata alla consegna	hF77
regularización	G;^K
regularización _ de	YIN@
regularización es	YIN@
regularización es de	YIN@
regularizar	KKd:
regularizar su	KKd:
rehearsal	=GGe
rehm	h=5B
reichen	;CYQ
reichen sie	5DVU
reichen wir	XKZ=
reicht	J>VQ
reicht nicht	;Ei:
rein	99e>
rein netto	99e>
reisbureau	eC@6
reisebüro	eHJ5
reisebüro hat	eHJ5
reissu	>ab3
reizen	QaK>
reizen _ reken	QKY@
reizen op	QKY@
reizen op reken	QKY@
reject	37m=
rejet	;Q]H
rejet _ prélèvement	@Bk-
rejet de	9Ai@
rejet de prélèvement	9Bo,
rejeté	":qN
rejeté _ #	1Al@
rejeté _ votre	9Gy"
rejeté le	1Al@
rejeté le #	1Al@
rejeté par	7FiI
rejeté par votre	9Gy"
rejetée	<0r0
reken	eJW.
reken :	MKa@
reken : ¤	MKa@
reken _ #	:RM]
reken _ :	?ATV
reken _ betaald	aLO:
reken _ bij	fJ27
reken _ de	[5EL
reken _ helemaal	gD:;
reken _ hoeft	5gHE
reken _ je	ZEX-
reken _ naar	[@R:
reken _ niet	ESa0
reken _ per	<^JK
reken _ te	4Bq1
reken _ van	h@>7
reken _ vereffend	dC=@
reken _ ¤	MKa@
reken af te	;Jh=
reken afgeschreven	hM=B
reken afschrijven	-Jk[
reken al	iK>8
reken al betaald	_LK;
reken bij	ZM?Y
reken deze	=aRD
reken dus	]GJ?
reken en	=4bV
reken gaat	]?Q7
reken gaat naar	[@R:
reken geboekt	bJE>
reken gebracht	^Y<2
reken gehaald	hJ@:
reken ik	Ef;<
reken ik niet	Ef;<
reken is	_M;M
reken is helemaal	gD:;
reken is niet	:Bg?
reken is per	<^JK
reken is vereffend	dC=@
reken maar	Ff6@
reken niet	'5w%
reken nl	M?]B
reken nl #	M?]B
reken staat	g?7L
reken te	BGj4
reken u	9gJN
reken u hoeft	9gJN
reken van	^G>J
reken van #	Aa<N
reken van de	X5GN
reken van je	gG?6
reken werkgever	[>O=
reken worden	D;f8
rekenen	W;B[
rekenen wij	@GSQ
rekeningen	X8a2
rekeninghouder	66o7
rekeningnummer	;DUV
rekent	Fk=+
relance	,MaB
relance :	E]5[
relance _ #	D?;g
releas	::eI
releas on	D=f8
release	<FaH
release the	@Ic;
relevé	7PMa
relevé _ #	AKHc
relevé _ carte	D@7e
relevé _ compteur	CA9i
relevé _ votre	:>n:
relevé de	4PSa
relevé de carte	D@7e
relevé de votre	:>n:
relevé du	<C>l
relevé du #	AKHc
relevé du compteur	EEAb
relevé réel	ADCb
rellenar	CGh5
rellenar _ el	FG_@
rellenar _ entregar	ILc:
rellenar por	FG_@
rellenar por el	FG_@
rellenar y	HLd:
rellenar y entregar	ILc:
rellene	AHh<
rellene _ impreso	CIbE
relève	7DBh
remain	?FiA
remain _ #	J@@c
remain _ is	IMd5
remain _ property	;@MY
remain _ to	GMk5
remain _ your	EKcB
remain _ ¤	O0a"
remain balance	K2];
remain balance is	IMd5
remain balance ¤	P.Z"
remain from	EKcB
remain from your	EKcB
remain on	;Je?
remain our	@CRS
remain our property	@CRS
remain outstand	;Eh8
remain payable	?<t/
remain responsible	HNc>
remainder	74lC
remainder _ #	ELf:
remainder ¤	ELf:
remainder ¤ #	ELf:
remblokken	ACCa
remblokken voor	ACCa
rembour	F8q(
rembourse	:FTV
remboursement	O2UP
remboursement :	W:T9
remboursement de	>MM[
rembourser	/iI(
remboursera	/Jx5
remboursera _ partie	ELaE
remboursera ensuite	HNa=
remboursera sur	>McJ
remboursera une	ELaE
remboursera une partie	ELaE
rembourseron	?Ff;
rembourson	LJd<
remboursé	6Ww"
remboursé par	DBg9
remboursée	>Dh=
remboursée par	>Dh=
reme	]HT7
remedio	8A7l
remedio :	AH@b
remettre _ livreur	^CO8
remettre au livreur	^CO8
remgeld	"1t4
remgeld _ laste	CLd;
remgeld ten	CLd;
remgeld ten laste	CLd;
remi	Hc8N
remi en	<_<Q
remi à	]AP;
reminder	'4Gf
reminder _ #	DA=d
reminder notice	LI<a
remise	'dSE
remise #	AaJ5
remise # %	AaJ5
remise _ %	B^O4
remise _ accordée	8q26
remise _ de	FaA?
remise _ sur	H9j8
remise _ totale	L^>D
remise gracieuse	B[Z-
remise gracieuse accordée	Fd=>
remise gracieuse totale	L^>D
remise totale	9m67
remise totale accordée	:i9=
remise totale de	I_D@
remit _ #	>HI]
remitt	/mE.
remittance	U;?Y
remov	,wG6
remov _ #	;Di9
remov from	=f5N
removal	B=Ad
remplace	@-qE
remplace _ du	L?aF
remplace _ facture	E4]S
remplace _ précédente	B=k5
remplace celui	K>aH
remplace la	A0kJ
remplace la facture	E4]S
remplace la précédente	B=k5
remplacement	9<>n
remplacé	8da5
remplacé _ celui	Ge;@
remplacé par	9]b1
remplacé par celui	Ge;@
remplacée	<t90
remplacée _ la	=s:0
remplacée par	<t90
remplacée par la	=s:0
rend	9ChE
rend _ la	<Ck1
render	B]=P
rendez	O:WR
rendez _ annulé	LBe?
rendez _ non	JAi6
rendez vous	O:WR
rendez vous annulé	LBe?
rendez vous non	JAi6
rendre	=;;k
rendu	^M/L
rendu #	eHA<
rendu _ le	<CHg
rendu exécutoire	@DIe
rendu exécutoire le	AGKb
renew	fG>D
renew _ #	cIN<
renew _ and	bOJ@
renew on	fKP9
renew on #	^KP@
renewal	QF@U
renewal _ void	A@c>
renewal is	A@c>
renewal is void	A@c>
renewal notice	>_<J
renonce	>f;>
renoncer	KBb?
renoncer au	KBb?
renonciation	KWP?
renonçon	.nP%
renonçon _ cette	Cd<>
renonçon _ frai	J_M;
renonçon _ recouvrement	G_>E
renonçon au	?i98
renonçon au recouvrement	G_>E
renonçon aux	IaK:
renonçon aux frai	J_M;
renonçon à	4m:;
renonçon à cette	Cd<>
renouvellement	fNF<
renovable	DEBa
renovable _ %	EEBa
renovación	eEa.
renovación _ #	jJC6
renovado	KK?]
rent	H:Q^
rent #	ALBb
rent _ #	8K9o
rent _ :	7M7o
rent _ april	6Lj7
rent _ be	>OaM
rent _ for	^M@P
rent _ from	BNa>
rent _ may	aIP;
rent _ the	>JYP
rent _ this	ZLR;
rent _ ¤	IM;d
rent account	@K@b
rent arrear	>MZQ
rent charg	<N;i
rent demand	EF@a
rent due	UK8f
rent due #	AOLa
rent for	ZFX=
rent for april	6Lj7
rent for may	aIP;
rent for the	DMBc
rent for this	ZLR;
rent is	PJ5f
rent please	UIY?
rent ¤	CL>g
rent ¤ #	CL>g
renta	,YBa
renta #	E1Ff
renta de	FaAH
renta del	>KDd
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
renuncia	?a>W
renuncia a	?a>W
renunciamo	=k95
renunciamo a	Ef=9
renvoyez	>C^P
renvoyez _ mandat	AId:
renvoyez le	@EXS
renvoyez le mandat	AId:
renvoyé	=K8j
reopen	BLf9
rep	<E;h
repa	==;o
repa _ #	CF>i
repa annulé	HDk4
repair	W7DW
repairer	^GL;
repairer direct	^GL;
reparación _ de	7=ZZ
reparación _ garantía	]QL.
reparación en	]QL.
reparación en garantía	]QL.
reparación fuera	@HaB
reparación fuera de	@HaB
reparatie	WNS>
repartidor	i<B2
repayment	DE>f
replac	0Rq1
replac _ #	>8hC
replac _ invoice	AKd.
replac _ one	J@aE
replac by	9t?.
replac by invoice	Hm/9
replac invoice	?4o3
replac invoice #	G;dC
replac our	E@e<
replac the	I=dB
replac the one	J@aE
replace	??;h
replace _ ¤	EF<d
replacement	9Y/h
replacement :	EC9g
replacement : ¤	FC:f
replacement _ ¤	AB6k
replacement cost	CHAb
reply	BB:i
report	.:S^
report _ #	FK@e
report _ solde	HIaB
report and	HH;f
report du	9Ej7
report du solde	HIaB
reporté	a9:X
reporté sur	hD?6
reposición	=S:e
reposición _ el	IL?b
reposición en	FY?W
representación	@?>c
representation	DLa>
reprint	:<l4
reprise	7A:g
reprise des	DMMa
représenté	aD8T
représenté _ #	gK8D
représenté le	gK8D
représenté le #	gK8D
requerimiento	*MLZ
requerimiento _ pago	8QXH
requerimiento de	8QXH
requerimiento de pago	8QXH
request	C?m<
request _ a	JFc;
request _ payment	WJU0
request for	RC_=
request for payment	WJU0
request premium	L_H<
requiere	Nc0T
requiere pago	:i@C
requir	aO/^
requir to	AOJa
reserva	3IWX
reservar	Q;]?
reserve	DGBa
reservefond	C=Bf
reserver	1SW]
reserver is	K]H@
reserviert	ABaM
resi	?;aa
residencial	DEFa
resident	0TWL
residente	9<S_
residente :	=I_L
residential	DFGa
residentie	>@Cg
residue	;fE7
residuo	a"g,
residuo #	"/}&
residuo # ¤	57q1
residuo :	]5].
residuo _ #	">~2
residuo _ zero	~E"C
residuo _ ¤	a*b&
residuo zero	}3">
residuo zero ¤	s5+B
residuo ¤	c?R1
residuo ¤ #	"A~3
residuo ¤ zero	~E"C
resign	=VSR
resign _ #	EWX>
reso	AE<g
resolución	:_2b
resolución _ #	BfA;
respect	97Ya
respinta	<2r2
respinto	"-~H
respinto _ banca	1EPg
respinto _ sua	AKaE
respinto dalla	"Cja
respinto dalla banca	1EPg
respinto dalla sua	AKaE
respinto il	;Hr/
respinto l'addebito	]H7_
respinto la	D?aC
responsabile	>??e
responsabile del	BDBa
responsable	P?5d
responsibility	N7VN
responsibility :	4Gn6
responsibility : ¤	4Gn6
responsibility _ zero	mD/E
responsibility _ ¤	4Gn6
responsibility ¤	b@F>
responsibility ¤ zero	mD/E
responsible	@?]R
responsible _ the	C@i7
responsible for	@?eC
responsible for the	C@i7
rest	;3pA
rest #	"Au9
rest # ¤	8Li<
rest :	8MYV
rest : #	8MZT
rest _ #	#?cW
rest _ oplever	?KaA
rest _ sie	=Ni;
rest _ voor	<If@
rest _ ¤	8Li<
rest bij	?KaA
rest bij oplever	?KaA
rest is	CIbA
rest ist	8KSV
rest komt	;@l5
rest on	RM]1
rest zahlbar	@In2
rest zero	pG+I
rest ¤	a@L=
rest ¤ #	,@o@
resta	Q"]K
resta #	"B~%
resta :	2HSa
resta : #	6Kn7
resta _ #	%D{0
resta _ a	?Jg8
resta _ da	k?5G
resta _ pagar	7DWT
resta _ pagare	</bO
resta _ saldare	aH5]
resta _ suo	<Jj:
resta a	5FGa
resta a suo	<Jj:
resta da	Z.BZ
resta da pagare	</bO
resta da saldare	aH5]
resta dovuto	C9hA
resta la	3Ml=
resta nulla	k?5G
resta nulla da	k?5G
resta por	/AeI
resta por pagar	7DWT
resta sospesa	=HOW
resta zero	~K"?
resta zero ¤	cL:K
resta ¤	ZG]0
resta ¤ #	0Gs1
restado	>Di7
restamo	bAO:
restamo _ la	bAO:
restamo de	bAO:
restamo de la	bAO:
restano	'/~6
restano #	/Eq7
restano # euro	?Jb>
restano _ #	=5u3
restano _ a	AJaG
restano _ euro	?Jb>
restano _ pagare	AIcB
restano da	<EXT
restano da pagare	AIcB
restano dovute	JCb?
restano ¤	>6s4
restano ¤ #	>6s4
restant _ #	)5w6
restant _ :	X7^*
restant _ aanbetal	eAE;
restant _ payer	HDCa
restant _ u	@NcG
restant _ zero	~3"3
restant due	F>l8
restant dû	[;DS
restant dû :	Z?W,
restant dû zero	dL=?
restant na	eAE;
restant na aanbetal	eAE;
restant van	;Fk4
restant ¤	K4d5
restant ¤ #	)5w6
restant ¤ zero	rI-F
restant à	HDCa
restant à payer	HDCa
restante	7;bD
restante _ #	8;ZK
restauration	BAFb
restauration scolaire	FCGa
restbedrag	@Za>
restbetrag	_JS6
restbetrag #	"9sJ
restbetrag # ¤	'Es=
restbetrag :	a7Z+
restbetrag : #	19o5
restbetrag : keiner	g?:9
restbetrag _ #	+Xk2
restbetrag _ anzahlung	_BN9
restbetrag _ keiner	g?:9
restbetrag _ ¤	aAN;
restbetrag bis	IFe;
restbetrag nach	^?P4
restbetrag nach anzahlung	_BN9
restbetrag von	?]MC
restbetrag von #	?]MC
restbetrag zero	xE%B
restbetrag zero ¤	sG)G
reste	Q6UP
reste #	#BqB
reste # ¤	)BmE
reste _ #	'9UZ
reste _ par	;I^I
reste _ régler	aC@V
reste _ sur	OFZ5
reste _ verser	BMb?
reste _ votre	WF@W
reste _ zero	rH0:
reste due	3,q>
reste dû #	);WV
reste dû par	DLd>
reste dû sur	OFZ5
reste dû zero	rH0:
reste exigible	J>f=
reste impayée	IN>a
reste rien	aD@I
reste rien à	_H@J
reste zero	sJ-8
reste zero ¤	sJ-8
reste à régler	aC@V
reste à verser	BMb?
reste à votre	WF@W
resteert	I<UQ
resteert _ #	)@x9
resteert ¤	V?U9
resteert ¤ #	)@x9
restent	'7u>
restent _ votre	9Ni;
restent dus	?:bJ
restent à	<Km4
restent à votre	<Oj8
restentgelt	B?^G
restentgelt bis	B?^G
rester	<IXS
rester à	=J]L
restera	=NbK
resterend	Y:a;
resterende	4]VA
resterende schuld	D^T:
resterende termijnen	B]S:
restforderung	],RF
restituiamo	DMaK
restituiamo _ deposito	DMaK
restituiamo il	DMaK
restituiamo il deposito	DMaK
restituire	@I^L
restituire firmato	AIcC
restituito	:gB9
restitutie	BJi6
restitution	ZJO?
restitution _ véhicule	ZJO?
restitution du	ZJO?
restitution du véhicule	ZJO?
restituzione	BIj7
restituzione del	BIj7
restituée	:h</
restlaufzeit	A?XS
restlichen #	GMl3
restlichen # ¤	GMl3
restlichen _ ¤	GMl3
restmüll	GEJb
restmüll #	GEJb
restmüll # l	GEJb
restmüll _ l	GEJb
resto	Y2];
resto #	Y>[B
resto # ¤	4@eL
resto :	aKB@
resto : #	aKB@
resto _ #	aD8J
resto _ a	@McA
resto _ pagar	?KZN
resto _ precio	UGQ<
resto _ ¤	N@XI
resto a	*?mF
resto al	:HWX
resto de	6EcO
resto del	SFT:
resto del precio	UGQ<
resto lo	>MaN
resto por	aFF5
resto zero	tC(<
resto è	?CfB
resto è a	@MbB
restock	FAf:
restock charge	FAf:
restsaldo	n83:
restschuld	N]6I
restschuld _ dieser	V?>X
restschuld nach	V?>X
restschuld nach dieser	V?>X
restzahlung	A>Na
resté	58iE
resté _ suite	FCe:
resté impayé	ICd9
resté sans	=?UV
resté sans suite	FCe:
restée	GDe7
restée impayée	KG^?
resuelve	EIa?
result	AB>d
resultado	h-<D
resultado _ ingresar	4Kr0
resultado a	i-B"
resultado a ingresar	4Kr0
resultante	U?Z4
resultante _ la	U?Z4
resultante de	U?Z4
resultante de la	U?Z4
resumen	GA7a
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
retard de	@IXO
retard de #	@JaE
retard zero	AFf4
retención	B>YW
retención irpf	B>YW
retenido	l@97
retenido _ la	cFD>
retenido _ su	cF>@
retenido de	gC@:
retenido de la	cFD>
retenu	h:7B
retenu _ la	bG>C
retenu _ le	fG;=
retenu _ sur	aLK=
retenu _ votre	eBT.
retenu sur	q>F+
retenu sur le	fG;=
retenu sur votre	eBT.
retenue	o:G4
retenue _ la	ZKS=
retenue _ salaire	ZEX2
retenue _ votre	YIR;
retenue sur	s:A/
retenue sur salaire	ZEX2
retenue sur votre	YIR;
retiene	g=F8
retiene _ la	aHD@
retiene _ su	a?O7
retiene de	h=G2
retiene de la	aHD@
retiene de su	a?O7
retira	Dd9D
retirada	?a=H
retirada de	DCAb
retirado	6p+7
retirado esta	;dC?
retiramo	8t3(
retiramo _ factura	Dg@7
retiramo esta	Dg@7
retiramo esta factura	Dg@7
retiro	GEGa
retiron	<t,1
retiré	7o*>
retirée	Ki/9
retour	?8hG
retour # #	?CBb
retour _ #	:C;h
retoure	;cE_
retouren	F<RX
retourner	DEl8
retourniert	:>Gc
retourné	9<t*
retourné _ provision	B?i5
retourné sans	BAf8
retourné sans provision	BAf8
retrait	l4J9
retrait _ #	jEA7
retrait _ le	dC>=
retrait de	oI91
retrait de #	oI91
retrait préautorisé	n;P)
retrait préautorisé le	dC>=
retributie	ACCf
retro	<EQ]
retta	IdV3
retta _ #	BEGa
retta _ nido	PCW@
retta del	PCW@
retta del nido	PCW@
retta gennaio	2AHo
retta massima	I?f;
rettifica	>Fh;
rettificata	/l=/
return	+:Rf
return _ #	6EQ^
return _ fee	?Mj7
return _ to	@KbC
return _ with	C?^H
return _ you	KKb=
return _ your	AF<f
return and	G@YO
return it with	HKk2
return nsf	@Gl2
return payment	:I]I
return payment fee	@Ml3
return stub	F?QT
return stub with	F?QT
return this	EGaC
return to you	KKb=
return unpaid	0Ht5
return unpaid #	ALc?
return with	HJ8g
return with your	KL9f
reus	AJLa
reus #	AJLa
reus # #	AJLa
reus _ #	AJLa
rev	CEFa
revenu	/:[Y
revenu impayé	;El4
revenue	252s
revers	"ze"
revers #	9u2,
revers # #	?l<4
revers _ #	?l<4
revers _ full	8i6?
revers in	8i6?
revers in full	8i6?
revers see	Hh=;
reversal	1u/,
reverse	5AaZ
revient	5Cl9
review	9aJN
review _ the	K@aF
revis	4Ta:
revis bill	6/hI
revisione	AHFa
revisión	*b4X
revoca	8Dl6
revoca _ mandato	>Ge<
revoca del	>Ge<
revoca del mandato	>Ge<
revoca della	BJd@
revocare	@Kg:
revocata	#mu"
revocato	"^o9
revocato _ #	9GV^
revocato il	9GV^
revocato il #	9GV^
reward	2:5r
rezeption	iKB5
reçu :	]>P@
reçu : #	[@ME
reçu _ #	L9?b
reçu _ :	:ab0
reçu _ ce	5D9j
reçu _ jour	gHC7
reçu _ le	=GaI
reçu _ mme	PMW?
reçu _ paiement	NGa7
reçu _ règlement	hFF#
reçu _ somme	^JF>
reçu _ titre	BcB=
reçu _ ¤	6Ho7
reçu aprè	:Ek6
reçu aprè le	>GcB
reçu au	BcB=
reçu au titre	BcB=
reçu ce	gHC7
reçu ce jour	gHC7
reçu de	>JU_
reçu de mme	PMW?
reçu en	rA48
reçu la	]:R.
reçu la somme	^JF>
reçu le	I?;e
reçu le #	B?9i
reçu le paiement	aIK9
reçu merci	3=ZW
reçu par	PI8^
reçu votre règlement	ZKY#
reçu vous	VF[=
reçu zero	7HjC
reçu zero ¤	7HjC
reçu à	/A=j
reçu à ce	5D9j
reçu à la	@KQT
reçue	R@UK
reçue dans	@Bd=
rg	9TUQ
rg #	:XVK
rhône	Z<AN
rhône énergie	<@?f
ri	R=a2
ri _ insoluta	BJc=
ri ba	S>b.
ri ba insoluta	BJc=
rib	6;q7
ribera	T@=a
ricalcolo	:>s*
riceve	6DdS
riceve un	HFaB
riceverà	Ff:E
riceverà _ nuova	Ff;@
riceverà una	Ed:K
riceverà una nuova	Ff;@
ricevimento	3BcQ
ricevimento _ presente	LN<a
ricevimento del	;Eh<
ricevimento della	IL8e
ricevimento della presente	LN<a
ricevuta	E@eB
ricevuta _ #	2:]O
ricevuta _ erogazione	@g89
ricevuta _ il	=Hd:
ricevuta _ versamento	>>i9
ricevuta bancaria	HIi4
ricevuta del	?Gf;
ricevuta di	-]i"
ricevuta di erogazione	@g89
ricevuta di versamento	D?d>
ricevuta saldo	7Fm>
ricevute	E]N@
ricevute _ il	E]N@
ricevuti	s;24
ricevuto	^6MC
ricevuto #	@MOX
ricevuto _ #	=H^S
ricevuto _ di	PHY>
ricevuto _ suo	kH;:
ricevuto grazie	{K*,
ricevuto il #	>H[U
ricevuto il suo	kH;:
ricevuto ¤	<Kg@
ricezione	8Mg<
richiamo	7=Fg
richiede	aN9>
richiedere	AIf>
richiedere l'addebito	ELaB
richiesta	&^UI
richiesta _ pagamento	@YX)
richiesta di	=U^+
richiesta di pagamento	@YX)
richiesta è	7h8J
richiesto	N_M+
richiesto alcun	AaCH
riconosciuta	?WVE
riconosciuto	8<gB
riconsegna	=J^M
ricordi	HIaF
ricordiamo	?DFa
ricordiamo _ il	GMa@
ricordiamo che il	GMa@
ricordo	=e@C
ricorrente	aDL4
ricorso	5aS;
ricorso _ dal	DTa;
ricorso _ la	I_H:
ricorso _ prefetto	G:MZ
ricorso accolto	Fn/?
ricorso al	I@[J
ricorso al prefetto	I@[J
ricorso respinto	F:k3
ricovero	=IaH
rid	r*j"
rid _ attivo	<Lj5
rid attivo	kD57
rid bancario	gD,@
rid non	<Lj5
rid non attivo	<Lj5
ridge	@?Ae
ridotta	C3Oa
ridotta _ #	I?PT
riduzione	:7ZS
riduzione del	>Am3
rien	~X"4
rien _ cette	:j=B
rien _ la	fI:F
rien _ le	<_ER
rien _ payer	dIC5
rien _ régler	sG-=
rien _ verser	c_,1
rien _ vous	ZS?:
rien n'est	:=Ma
rien ne	XP1Z
rien ne vous	ZS?:
rien pour	8m<8
rien pour cette	:j=B
rien pour le	EaG=
rien verser	aU85
rien à	~J&.
rien à la	fI:F
rien à payer	dIC5
rien à régler	sG-=
rien à verser	c_,1
rientra	CcD9
riesgo	:=QZ
rifiutata	&7u5
rifiutato	%?{<
rifiuti	V?KO
rifiuti #	aGS<
rifiuti # :	]HT9
rifiuti _ :	]HT9
right	P2aL
right one	H;e?
right to	>BOZ
rijden	@A=d
rilasciata	VFU6
rilevata	;GJg
rilevato	I99g
rimandato	ELc?
rimandato _ l'addebito	ELc?
rimandato indietro	ELc?
rimandato indietro l'addebito	ELc?
rimangono	>>Y[
rimborsa	)6oO
rimborsa solo	>GG_
rimborsabile	??]L
rimborsare	DJh8
rimborsato	IaG=
rimborseremo	9Cn,
rimborso	Z9W:
rimborso _ fondo	CLaA
rimborso _ sua	AJcA
rimborso al	CLaA
rimborso al fondo	CLaA
rimborso alla	AJcA
rimborso alla sua	AJcA
rimborso del	i=B/
rimessa	A?f<
rimessa diretta	A?f<
rinaldi	=9Ah
ring	F?J_
ring _ on	AFHa
ring _ or	_M^6
ring _ with	ILj6
ring us or	_M^6
rinnova	cE@H
rinnova da	XG>V
rinnovo	T>b4
rinnovo _ :	^J8N
rinnovo _ automatico	bN?E
rinnovo _ suo	7Em3
rinnovo automatico	ZGX5
rinnovo automatico :	eL<?
rinnovo non	AKbF
rinuncia	8k::
rinuncia _ studi	HFcC
rinuncia agli	HFcC
rinuncia agli studi	HFcC
rinuncia al	:l5;
rinunciamo	7v/-
rinunciamo _ di	Ac>@
rinunciamo al	?d=C
rinunciamo all'incasso	Ac>@
rinunciamo all'incasso di	Ac>@
rinunciare	K;VU
rioolheff	K;9i
ripam	WET?
riparazione _ garanzia	YUE9
riparazione fuori	;IdB
riparazione fuori garanzia	;IdB
riparazione in	_W7=
riparazione in garanzia	_W7=
riparto	0?@m
riporto	%6uQ
ripresentato	ZHO>
riscaldamento	7>6n
riscatto	a@<G
rischio	<;6l
riscontro _ #	KMd<
riscossi	d@7F
riscossione	=SQO
riscossione _ tassa	HZK=
riscossione della	HZK=
riscossione della tassa	HZK=
riscosso	o3X*
rise	>FGc
riserva	@GBd
riservata	>EYR
riservato	8M_Z
risico	@7eF
risico #	;D^G
risico door	8IK]
risico van	MI]>
risico van ¤	MI]>
risolto	IJ;d
risparmia	4FZW
risparmia #	=NVT
risparmia # ¤	=NVT
risparmia _ ¤	=NVT
ristorante	CDHb
risulta	@+Qc
risulta _ alla	=IK[
risulta _ pagamento	HCa<
risulta _ pagata	D?g=
risulta _ saldata	^I=Z
risulta _ suo	;DJ_
risulta ancora	:=VY
risulta già pagata	PJX>
risulta il	EKe;
risulta non	;@hA
risulta non pagata	<CeD
risulta pagata	^E9Z
risulta pagato	:Fi:
risultano	Z/DV
risultano _ pagate	eC*g
risultano pagate	><z"
risultava	<HaK
ritardo	>:Kb
ritardo _ #	F?b?
ritardo _ applicati	LL@^
ritardo saranno	LL@^
ritardo saranno applicati	LL@^
ritenuta	7G^M
ritenute	9;j7
ritirata	%~A"
ritirato	Zn>'
ritirato _ #	EAdD
ritiriamo	Gb>A
ritprij	T@VH
ritprij _ #	YHX4
ritprij ¤	YHX4
ritprij ¤ #	YHX4
ritten	@J^I
riuscito	g;I&
riuscito :	kD;0
riuscito : ¤	hH=3
riuscito _ ¤	kF;1
river	@?=h
rivolga	>?>e
road	88Lg
road _ #	FKEa
roam	E2kJ
rochat	A<?f
rocío	AABe
rodari	B?Dd
rodrigo	=?@g
rogamo	+][I
rogamo _ abone	GK;g
rogamo _ el	J@aE
rogamo _ la	0Pl4
rogamo _ tenga	I]L@
rogamo haga	G_<U
rogamo no	HaG=
rogamo no tenga	I]L@
rohrreinigung	aHN=
rol	??;h
roll	OC?Z
roll #	8GIh
roll # #	9GIh
roll _ #	7CGe
roma	=BGf
roma #	@IKb
rompa	:k96
rompa _ factura	>dA>
ronan	@LAd
rond	jE@=
rond #	eB<C
rond # februari	eKK<
rond _ #	eJN4
rond _ februari	eKK<
rond de	cKN7
rond de #	cJO6
rood	<DBg
roof	99;o
room	G;Ff
room #	HJFa
room _ rout	YGU<
room tax	YGU<
room tax rout	YGU<
rosa	O78a
rosario	=>:k
rose	HIHf
rose penney	JKJa
rossi	YLO>
rosso	08aI
rosso _ #	8=j8
round	>GDf
roussel	EEGa
rout	YGU<
rout _ master	YGU<
rout to	YGU<
rout to master	YGU<
route	@@Fg
row	?DAf
roy	DBCc
royal	DADb
royalti	ZAS?
royalty's	TDa;
rozeboom	=:?i
rp	BGEe
rs	99Pa
rs #	:;Pa
rs # bal	1Ei9
rs # for	8MGi
rs _ bal	1Ei9
rs _ for	8MGi
rsa	aFL:
rt	8@@k
rt #	7BCk
rubinetto	9BFg
rubén	=ACc
rue	;>8s
rue des	CBCd
rue du	BG?g
ruitenwisser	>CDd
ruitschade	c?L:
ruitschade :	c?L:
ruiz	<;[P
ruiz _ elena	DEa?
ruiz cano	DEa?
ruiz cano elena	DEa?
rule	94V_
rule #	G9_I
rum	rDL*
rum #	iKC7
rum _ #	kDR/
rum cop	FCa=
rum cop #	FCa=
run	E=Cd
run _ on	aKBB
run for	=LFf
run out	=FeE
rundfunkbeitrag	VNc5
rundfunkbeitrag _ #	a>?K
runn	?ZFR
runs	ZD2U
runs _ #	@MIc
runs _ the	aM:K
runs on	eN;@
ruolo	AI<e
rural	@GBb
russo	@ECb
russo vincenzo	BFAa
rut	=B@e
ruth	><Bg
règle	|:74
règle cette	i?:;
règle directement	nF:4
règle par	<Kh9
règle rien	TE:_
règlement #	WI:[
règlement : #	*IiP
règlement : chèque	<KbE
règlement : espèc	XHa-
règlement : prélèvement	jM?=
règlement : virement	<HNZ
règlement _ #	&A]j
règlement _ cb	bG?B
règlement _ chèque	5CaS
règlement _ croisé	I>SS
règlement _ effectuer	a>P5
règlement _ espèc	XHa-
règlement _ la	R:PQ
règlement _ le	;E?h
règlement _ nous	gG<=
règlement _ par	bL>H
règlement _ plus	JNBb
règlement _ prélèvement	mL::
règlement _ virement	<HNZ
règlement attendu	;^BP
règlement au	=I:l
règlement au plus	JNBb
règlement de	R:WC
règlement de la	U:T9
règlement du	9MM]
règlement du #	9MM]
règlement le	;NeJ
règlement par	_@EN
règlement par cb	bG?B
règlement par chèque	>BNY
règlement par prélèvement	aL?C
règlement à	]<JD
règlement à effectuer	a>P5
réception	B4jD
réception _ de	;Hd@
réception _ votre	>CXT
réception de	:BaS
réception de votre	>CXT
réception du	@Eg6
réclamation	87YU
réclamation _ la	KJg8
réclamation ne	G?bD
réclamation ne vous	MHc<
réclamé	2b:J
réclamée	Fd8?
récépissé	<<aM
réel	>A=g
réell	8BaN
réf	I?7b
réf #	mE=5
référence	A?Fg
référence client	>L_M
régie	=6Bi
régimen	>=4k
régl	aFK0
régl :	aFK0
régler	>FaN
régler # ¤	DLg4
régler :	nD95
régler : #	FObE
régler _ ci	M@_L
régler _ facture	:Gk4
régler _ l'arrivée	PHX>
régler _ somme	7KU[
régler _ vos	GMj2
régler _ ¤	DLg4
régler au	ALf=
régler avant	>IMZ
régler avant le	>IMZ
régler celle	M@_L
régler celle ci	M@_L
régler cette	9CdK
régler cette facture	:Gk4
régler cette somme	IL<e
régler en	7EcH
régler la	9Gl<
régler la somme	:NeB
régler par la	GJk4
régler par le	aJCA
régler par vos	GMj2
régler pour	FM;f
régler à	IGb;
régler à l'arrivée	PHX>
réglez	,FkF
réglez _ la	<NdC
réglez avant	>NZN
réglez la	@KaN
réglez nous	>Gk9
réglon	RJX?
réglon _ garage	RJX?
réglon le	RJX?
réglon le garage	RJX?
réglé	]7GJ
réglé #	QI^-
réglé # ¤	TIZ1
réglé :	:Hj9
réglé : #	:Hj9
réglé _ #	5In5
réglé _ carte	dM>E
réglé _ cb	aJAD
réglé _ espèc	gL9<
réglé _ facture	V<a/
réglé _ temp	MBaC
réglé _ ¤	EEg.
réglé cette	a?R;
réglé cette facture	a?R;
réglé directement	gK8C
réglé en	gL9<
réglé en espèc	gL9<
réglé entre	MBaC
réglé entre temp	MBaC
réglé la	aIR5
réglé par	tF18
réglé par carte	dM>E
réglé par cb	aJAD
réglé votre	EGa@
réglé zero	5IkB
réglé zero ¤	5IkB
réglé à	eLQ3
réglée	P6YE
réglée #	:J_M
réglée # e	:J_M
réglée _ #	LBa=
réglée _ e	:J_M
réglée le	E?d7
réglée le #	LBa=
réglée par	oC5:
régularisation	JHa?
régularisation _ charg	W^Q9
régularisation _ fait	[ER9
régularisation annuelle fait	[ER9
régularisation de	aFF<
régularisation des	;_W<
régularisation des charg	;_W<
réjean	EDFa
réparation	Y.XH
réparation _ garantie	_4R8
réponse	8B8l
répétition	?F@c
réseau	:>Cg
réservation	J8YP
réserve	=DaG
réservé	:CaS
résidence	A=>f
résidence les	CEEd
résiduell	>CDc
résiliation	I3VV
résiliation _ cotisation	JCb?
résiliation _ défaut	KBaF
résiliation anticipée	JHm4
résiliation pour	H=h<
résiliation pour cotisation	JCb?
résiliation pour défaut	KBaF
résilier votre	LKf9
résilié	=ZWC
résilié _ de	IJaH
résilié le	D>XU
résilié le #	D>XU
résilié merci	IJaH
résilié merci de	IJaH
rétractation	/rA4
rétractation enregistrée	?j5?
rétracter	JJaA
révisé	EE=e
révoqué	8@aZ
révoquée	6?m5
révoquée _ #	8?j:
révoquée le	8?j:
révoquée le #	8?j:
rééditée	@9hB
rôle	:A:q
rôle _ #	BJ?f
rôle _ exécutoire	DHJa
rôle rendu	DHJa
rôle rendu exécutoire	DHJa
rückforderungsbeleg	@aXD
rückfragen	GB7h
rückgabe	9<h>
rückgeld	c<a.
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
rücklastschriftgebühr	-=~"
rücklastschriftgebühr _ #	@Wc6
rückmeldefrist	aG:H
rückmeldung	;?^O
rückseite	J6OY
rückstand	99Hc
rückstand _ #	A?ZL
rückstand beträgt	GL@_
rückstand beträgt #	GL@_
rückstand von	E@e=
rückstand von #	E@e=
rückstände	2:q4
rückzahlung	9Fh8
s	K99q
s #	I3Ka
s _ #	:_7d
s _ a	?@aK
s _ c	DBEa
s a	38Tj
s l	a9/a
s n	DBEa
s n c	DBEa
s p	??[L
s p a	?@aK
s v	aHDD
s v p	aGDD
s ¤	=F;m
s ¤ #	=F=k
s'en	aG;U
s'est	F@YM
s'est _ avec	F@XN
s'est croisé	F@XN
s'est croisé avec	F@XN
s'il	:CEd
s'occupe	d?>>
s'occupe _ tout	d?>>
s'occupe de	d?>>
s'occupe de tout	d?>>
s'élève	EIDa
s'élève _ #	EIDa
s'élève à	EIDa
s'élève à #	EIDa
sa	L2Ea
sa #	AK>f
sa charge	kBB/
sabato	@E<g
sabato #	CGAc
sacco	AEGa
sache	AA?b
sachen	>><d
sachspende	0w0+
safe	A@PY
sage	;BAf
sagl	BA@b
said	4;Bo
said no	>LOa
saint	:9;m
sainte	=>>h
saisie	VU<Y
saisie administrative	dK=@
saisir	HH=c
saison	:8:o
saison #	CEDe
sala	:75p
salaire	a=R<
salaire de	bJA?
salari	j5B?
salari _ #	iB99
salari _ mogelijk	>GdB
salari niet	>GdB
salari niet mogelijk	>GdB
salari van	fJ=>
salario	e;:C
salarié	_AM>
salda	r?81
salda _ cuenta	bGG)
salda la	lCA"
salda la cuenta	bGG)
saldada	~9-%
saldada _ transferencia	[DN9
saldada por	[DN9
saldada por transferencia	[DN9
saldare	>;gC
saldare _ #	AMDd
saldare entro	JL=d
saldata	m5L.
saldata _ bonifico	]HI=
saldata con	bFD;
saldata con bonifico	]HI=
saldata grazie	YIQ6
saldata non	cE>L
saldate	lG5N
saldato	r>@7
saldiert	rE70
saldo	Y;[A
saldo :	a/k-
saldo : #	2Fc?
saldo : ¤	"@dI
saldo _ #	"+tA
saldo _ :	R6n"
saldo _ consegna	7Mj;
saldo _ da	RFU?
saldo _ de	C[^*
saldo _ el	hG:>
saldo _ favor	R=Z@
saldo _ il	a=@J
saldo _ la	_F;T
saldo _ nostro	=;L[
saldo _ nuestro	9CWQ
saldo _ ons	@ETQ
saldo _ pagar	hK9F
saldo _ presente	YDZ4
saldo _ su	X]78
saldo _ suo	fE=E
saldo _ unseren	84ZO
saldo _ uw	P?NS
saldo _ voldoen	UIT3
saldo _ zero	TbF"
saldo _ ¤	N4a?
saldo a favor	S?_3
saldo a nostro	=;L[
saldo a nuestro	9CWQ
saldo a pagar	hK9F
saldo a su	X]78
saldo a suo	fE=E
saldo actual ¤	aLG6
saldo alla	7Mj;
saldo alla consegna	7Mj;
saldo anterior	-9Wa
saldo anterior zero	19r3
saldo ausgeglichen	t6)0
saldo chf	f@9F
saldo chf zero	f@9F
saldo con	iK;C
saldo da	W>BT
saldo de	:XGW
saldo del	>IbC
saldo della	Z5a0
saldo della presente	YDZ4
saldo despué	QAZ-
saldo despué de	RCW2
saldo deudor	_4U1
saldo di	PL;a
saldo dopo	[GH?
saldo dopo il	[GH?
saldo dovuto	f4O+
saldo dovuto :	GDh*
saldo dovuto ¤	_@HF
saldo en	aEM2
saldo era	2;pE
saldo finale	XDW6
saldo in	6@UW
saldo in ons	@ETQ
saldo insuficiente	64i>
saldo na	OFU:
saldo na uw	OFU:
saldo nihil	XV@=
saldo ontoereikend	;9l;
saldo pendiente	WEY2
saldo pendiente :	,Ku1
saldo pendiente zero	lH2H
saldo precedente	8Fk?
saldo precedente ¤	=JeD
saldo residuo	aDG;
saldo te	DAEe
saldo te voldoen	UIT3
saldo van	@DM^
saldo van uw	CFBa
saldo zero	O4i3
saldo zero ¤	-:u;
saldo zu	Z/PK
saldo zu unseren	84ZO
saldo ¤	M=WI
saldo ¤ #	"2cO
saldo ¤ zero	_GG7
sale	F4Oc
sale _ #	>E;j
sale _ :	7=h?
sale tax	8<h<
salida	7b2a
salida _ #	AEFf
salió	<J[Y
salle	=<@f
saludo	D==d
salut	EABa
salutation	@?Bd
saluti	L74f
salvatore	<<?i
salvo	KAh9
salvo _ fine	HKc8
salvo buon	HKc8
salvo buon fine	HKc8
salón	D?Ce
same _ charg	CE@b
same day charg	CE@b
samedi	@;5o
samedi #	FB=i
samen	?9-r
samen _ #	CI=f
samira	C??d
sample	.~'"
sample bill	;p9-
samstag	EFBa
samt	HF;c
san	519r
sancion	AAaL
sancionador	?e?<
sanción	@_OC
sanción de	BL?c
sanción se	cM<I
sandra	88:k
sandrine	AG=d
saneamiento	CBCa
sangesfreunde	^DN=
sangre	B?Bd
sanita	_Ca/
sanitaria	<<>h
sanitario	PZQ7
sanitario nazionale	bH>D
sankt	AB>c
sans	@k=K
sans _ :	:_7W
sans _ ;	MKAa
sans _ avis	FC9f
sans _ comptable	JbB>
sans _ de	L7[K
sans _ ni	?E^I
sans _ plier	IJa?
sans _ veuillez	IZV>
sans action	QMZ@
sans action de	QMZ@
sans autre avis	GC<c
sans effet	F^U6
sans frai	eF4P
sans intervention	fK=>
sans intervention de	fK=>
sans le	IJa?
sans le plier	IJa?
sans limitation	IAaA
sans limitation de	IAaA
sans objet	>~1"
sans provision	?@j5
sans règlement	7<aZ
sans suite	@mL(
sans ticket	>BRY
sans valeur	Ek?2
sans valeur comptable	JbB>
santa	9:8m
santi	EB?c
santé	:>S^
santé solidaire	IGa?
sanzione	0[MI
sanzione _ #	D@5k
sanzione confermata	E7g:
sanzioni	>EAh
sapere	BF>a
sara	F>i@
saranno	P6h=
saranno applicati	LL@^
sarl	>>2o
sarr	CCGb
sarà	J6fB
sarà _ a	@J[R
sarà _ al	AHf;
sarà _ dalla	UHT@
sarà _ dopo	<Ge?
sarà _ il	[G>Z
sarà _ in	^>Y1
sarà addebitata	aNDF
sarà addebitato in	_M@J
sarà ripresentato	ZHO>
sarà scalato	RKZ=
sarà scalato dal	RKZ=
sarà trattenuta	YB[4
sat	8W6b
sat #	9=9n
sat # jan	EKDa
sat _ jan	EKDa
satisfecho	bDH:
satisfi	gJA=
satispay	Z?YA
satispay o	BHk3
saturday	BD?h
saturday #	>LJc
sauer	BBEb
sauf _ franchise	@ObA
sauf la	@ObA
sauf la franchise	@ObA
save	2B[R
save #	=FPU
save _ #	:JcE
save ¤	:JcE
save ¤ #	:JcE
saved	JDe>
saved _ your	SN]:
saved card	eND>
saved in	aMZ5
saved in your	SN]:
saving account	WLY>
say	YE>R
says	9CJa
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
scadenza #	V:=R
scadenza # #	a=HC
scadenza # marzo	8MHh
scadenza :	KE1a
scadenza : #	KE1a
scadenza _ #	^=GH
scadenza _ :	VL8N
scadenza _ marzo	8MHh
scadenza il	?L]N
scadenza il #	?L]N
scadenza rata	_B:E
scadenza rata :	YM?I
scadenze	D@H_
scadenze !	KLb@
scaduta	"/lI
scaduta _ #	2ECi
scaduta _ non	EFaE
scaduta il	0@=m
scaduta il #	2ECi
scaduto	%:g_
scaduto il	CGCa
scala	BCCa
scalata	s2;1
scalata dal	o;06
scalati	gE?9
scalati dal	cFB>
scalato	m6W*
scalato _ credito	fC:>
scalato dal	h>H5
scalato dal credito	fC:>
scalato dal suo	eK7I
scale	?>:j
scaliamo	cJE<
scaliamo _ carta	aJE?
scaliamo dalla	aJE?
scaliamo dalla carta	aJE?
scan	8M_I
scan the qr	KN;b
scannen	6@]M
scarico	INe?
scartata	EYS=
scartata _ sdi	EYS=
sceglie	FJi3
scelto _ in	aGL:
scelto l'addebito	aGL:
scelto l'addebito in	aGL:
schade aan	XI9_
schadenersatz	>:Ha
schadevergoed	:49j
schalter	WDe6
scheck	T9f4
scheck _ #	^BJ<
scheck _ nur	ADb>
scheck nr	^BJ<
scheck nr #	^BJ<
scheck werden	ADb>
scheck werden nur	ADb>
schedul	c=^3
schedul #	hF3<
schedul # #	aH4C
schedul # february	aLI@
schedul _ #	j@L5
schedul _ date	<LDf
schedul _ february	aLI@
schedul for	hF3=
schedul for #	_K;E
schedul withdrawal	ZCY:
schedul withdrawal #	ZCY:
schedule	6>De
schein	AD=d
schelden	5eR-
schelden _ de	B^O6
schelden u	FUV9
schelden u de	FUV9
schelden we	8gH7
scheldt	Be<;
scheldt _ de	Be<;
scheme	R^B<
scheme _ the	SLU9
scheme pays	SLU9
scheme pays the	SLU9
schick	GaC>
schijf	AAAc
schildersbedrijf	A@Cd
schilderwerk	EB>d
schlichtungsstelle	I?@b
schlussrechnung	/+v/
schlüsselübergabe	HLi7
schon	b+CS
schon _ :	[M<U
schon _ betrachten	F=YQ
schon _ für	>Jc?
schon _ haben	=Ck6
schon bezahlt	bECK
schon bezahlt :	[M<U
schon bezahlt haben	?If;
schon gezahlt	C:h:
schon jetzt	>Jc?
schon jetzt für	>Jc?
school	N3Ga
school app	aLCH
school bus	aJB@
school fees	S>=Y
school meal	JHg8
school trust	TFV;
schoolreken	V;>X
schoonmaak	A<<f
schort	=<WR
schort _ betal	?>LZ
schort _ betalingsverplicht	IHg:
schort de	>;US
schort de betal	?>LZ
schreiben	JN=_
schreiben _ als	JBj6
schreiben _ maschinell	KD9c
schreiben als	@PTM
schreiben als gegenstandslo	C=RT
schreiben bitte	IXV7
schreiben bitte als	JBj6
schreiben gegenstandslo	CDaC
schreiben ist	e<?A
schreiben vom	EU@U
schreiben wurde	KC6f
schreiben wurde maschinell	KD9c
schreinerei	<>Bg
schriftelijk	7BJc
schriftelijk of	>K^G
schriftelijk te	NH<d
schriftlich	FC9e
schrijf	KIaA
schrijft	SEa?
schrijft de	IFa?
schrijven	t?R(
schrijven _ #	fGC;
schrijven _ af	cEV6
schrijven _ bedrag	PH8Z
schrijven _ de	AHm3
schrijven _ elke	cNJ>
schrijven _ gewoon	bID@
schrijven _ het	SL_<
schrijven _ rond	dN>I
schrijven _ vanaf	SMW9
schrijven de	gH@:
schrijven dit	SE9V
schrijven dit bedrag	KI=[
schrijven het	eG=@
schrijven het bedrag	aMBJ
schrijven met	KNd;
schrijven met de	KNd;
schrijven we	s@I/
schrijven we elke	cNJ>
schrijven we vanaf	BMb?
schrijven wij	LFf-
schrijven wij af	GLa>
schrijven wij het	?McD
schuld :	X>Y2
schuld is	C]9O
schuldeiser	@<:g
schuldeiser :	AB?e
schulden	^79a
schuldig	f61N
schule	NB?[
schulgeld	=7<j
schuljahr	FD>e
schutt	@JDa
schäden	CF;c
schön	@B@c
schüler	AA6h
schülerin	@B@c
schülerin :	@B@c
science	D<Ec
scolair	aKN9
scolaire	:=5q
scolarité	;@Ef
scolastica	J;G^
sconto	-CaQ
sconto #	DXO@
sconto # %	DXO@
sconto _ %	DWO@
sconto _ ¤	>=eE
sconto zero	><fE
sconto zero ¤	>=eE
scoperta	@<K_
scoperto	bFEN
scorso	FDaC
scout	6?Al
scratch	@H?e
screen	<EEf
scritto	?;Fb
scuola	B8Cj
scusiamo	AdH7
scusiamo _ il	BaM:
scusiamo per	BaM:
scusiamo per il	BaM:
sdd	s2k"
sdd _ #	]?b0
sdd _ attivo	_JL9
sdd a	gM9<
sdd attivo	TKS=
sdd da	EIa?
sdd del	KJa?
sdd del #	KJa?
sdd il	_H=E
sdd il #	_H=E
sdd in	ANb@
sdd insoluto	)=z+
sdd mandato	e9G0
sdd mandato #	gI<;
sdd non	;Jm/
sdd non attivo	?Ke:
sdd respinto	7Dab
sdi	9YQL
se _ #	5JcH
se _ al	a=M=
se _ ante	HJ@a
se _ aparte	<IcB
se _ attivato	3KkH
se _ automáticamente	lL4?
se _ cada	VN:]
se _ cancelar	@IYR
se _ cargamo	cMC?
se _ cargar	@MaL
se _ cargaremo	TLT>
se _ cargará	@MR[
se _ cargo	_AL1
se _ chequ	KBr%
se _ cobrado	aNFB
se _ cobrará	aZD@
se _ con	[F1e
se _ de	tE/?
se _ del	aE?S
se _ descontará	gJE:
se _ descuenta	aCCB
se _ devolucion	K@D_
se _ el	ZHV?
se _ en	F?cJ
se _ fattura	9JaO
se _ già	'<hM
se _ igual	FAd:
se _ l'addebito	@NH[
se _ la	Aaa2
se _ nada	Di=5
se _ non	CD:g
se _ paso	QKa?
se _ por	;RNV
se _ reembolsará	@Mk5
se _ si	<HSV
se _ sin	Fb?F
se _ sola	ZF@J
se _ solo	jZ35
se _ un	>GFb
se _ una	?@ZP
se _ y	Ea9T
se _ ¤	iM;=
se _ è	F=aK
se abona	6Hj<
se abona en	<Kf?
se abonará	0Fn;
se adeudará	dK@<
se adeudará en	dK@<
se admite	7AgD
se admiten	E;OZ
se anula	I@e;
se aplicará un	MK<b
se archiva	EcB>
se archiva el	EcB>
se carga	kE89
se cargan	PJ^9
se cargará	aE>O
se cobra	S]Y4
se cobra el	IFj6
se cobra igual	FAd:
se cobra nada	IdE<
se cobrará	UaK-
se cobrará en	Q@Z5
se cobrará por	aKBF
se compensa	fI;A
se confirma	C;e=
se confirma la	C;e=
se debita	a>9Q
se debita de	R><Z
se debitará	jL@;
se debitará de	bNBE
se deja	FdB;
se deja sin	FdB;
se descontará	aI;N
se descontará de	cJ?B
se descuenta	]@T7
se descuenta de	aDK;
se desestima	HCaE
se desestima su	HCaE
se devolverá	IKb=
se emitió	Cf?A
se emitió por	Dd@A
se encuentra	nL0>
se estima	IYa6
se exige	<Q^8
se exigirá	HI;d
se factura	J@h8
se fait	:@aI
se girará	_]A9
se ha	?8gH
se ha attivato	3KkH
se ha cobrado	aNFB
se ha già	'<hM
se hace	f>H4
se hace cargo	]AN1
se han	gG>=
se hará	TIY;
se hizo	Ia>J
se il	49aT
se la	DZ3c
se le	nU:8
se le cargará	CNaD
se le cobrará	aZD@
se le descontará	gJE:
se le descuenta	aCCB
se les	aG6W
se lo	aEO@
se lo cargamo	cMC?
se lo cargaremo	eMB=
se lo paso	QKa?
se mantiene	F:eA
se mantiene la	F;bB
se non	97Lf
se paga	)@nK
se paga al	=JaN
se paga en	3In;
se pagan	9MY^
se pagó	a<P3
se pagó el	Q>^:
se pasa	aEM>
se pasa por	_HY/
se pasará	P@HX
se pasará al	WJ>P
se pasará por	?Cg=
se procederá	CK?a
se pudo	:Em7
se pudo cargar	@MaL
se puede	BAIb
se reclama	K[@X
se renueva	bMBD
se resuelve	EIa?
se retiene	g>I2
se retiene de	g>I2
se retira	Dd9D
se règle	<Kg:
se règle par	<Kh9
se suspendió	EaN4
se sustituye	K^?H
se sustituye por	K^?H
se terminant	ZHO:
se terminant par	ZHO:
season	/]PH
season ticket	?a]-
seat	M@>e
sech	-AZ]
sech monate	CKDa
sech teilbeträge	BMh7
sech wochen	GG<a
second	6A5}
second _ of	HL<e
second _ on	CMDc
second half	DHBe
second payment	CLDa
seconda	26Pe
seconda _ #	<E;g
seconda _ scaduta	@LaB
seconda rata	2AWX
seconda rata scaduta	@LaB
secondary	6?aH
seconde	Bk3B
seconde fois	Bk3B
secondo	[C7b
secretary	>>Af
secretaría	5>_X
secrétariat	S?NT
section	14Bo
section #	DIDb
secure	H@b@
security	Q?ZF
security benefit	eL;B
security deposit	VJb;
sede	9?Tb
see	QrJ-
see #	=jA6
see _ #	2s-4
see _ invoice	Hn/4
see _ on	P=aG
see cn	=e:?
see cn #	=e:?
see credit	FXU?
see overleaf	B;f:
see you	[>5R
see you on	aA6K
seen	8D@k
sega	AE<f
segreteria	R2GX
segue	4<n4
seguir	>ETW
seguirà	K=]W
seguito di	PEa8
segunda	=BCf
segundo	98Fn
segundo _ #	>J<g
segundo _ de	AM:h
segundo pago	;N;k
segundo trimestre	aG9V
segundo vencimiento	?J=f
segundo vencimiento #	?J=f
seguridad	ADCa
seguro #	HH<e
seguro _ cubre	@@d=
seguro _ ha	@MSW
seguro _ la	UG]1
seguro a	]M?T
seguro colectivo	^JN:
seguro cubre	JDf1
seguro de hogar	WN;[
seguro del	kAD1
seguro del hogar	SGa6
seguro no	89VZ
seguro no cubre	@@d=
seguro paga	YKM>
seguro para	JIaF
según	.EYZ
según el	E<?d
sehr	CB?h
sehr _ herr	EFBb
sehr geehrte	FCDb
sehr geehrter	EEAc
sehr geehrter herr	EGBb
sei	@F7j
sei mesi	AG:g
sein	0<<s
seis	:E_J
seis _ :	GJaA
seit	/8Lk
seit #	=?4n
seite	><Bm
seite #	>;Cm
seite # von	BHKa
seite _ von	BHKa
seizoen	6SAa
sekretariat	;=TZ
selber	@?cF
selbst wir	KM@a
selbst zahlen	CJg;
selbstbehalt	B=r,
selbstbehalt _ ihren	@Hb?
selbstbehalt zu	@Hb?
selbstbehalt zu ihren	@Hb?
selbstbeteiligung	_6NF
selbstbeteiligung _ #	6GaE
selbstbeteiligung von	6GaE
selbstbeteiligung von #	6GaE
selbstzahler	-0~#
select	<IaC
self	B>@d
self _ statement	GEEa
self assessment	EBBd
self assessment statement	GEEa
sello	Q4NW
sello del	D>SX
sello o	DAf4
selon	aJDL
selon le	_N>U
sem	X]G8
semain	DFEa
semester	9BEb
semesterbeitrag	W>WD
semesterticket	@FD_
semestre #	;I?i
semestriel	?JSW
semi	AKJa
sempre	P5SO
send	P?OV
send _ anyth	cLB;
send _ cheque	Y>LK
send _ money	WK7f
send _ other	GIk2
send _ the	R>FZ
send _ this	NGa5
send _ your	INc?
send a	gRF4
send a cheque	hFC1
send anyth	aH@W
send cash	4CaZ
send in	JNe:
send it by	INb>
send no	aIAA
send payment	bEBE
send the	>=XR
send the money	JL;e
send the other	GIk2
send us anyth	cLB;
send us this	RJV@
send you	aC@O
senden	79fE
senden _ ihnen	D;ZQ
senden wir	?;M[
senden wir ihnen	D;ZQ
senior	A=>d
sent	@QSP
sent #	9AGe
sent _ #	9?Gd
sent _ payment	ELh5
sent _ the	;<[V
sent _ you	GeC?
sent _ your	W7]B
sent at	IDa@
sent this	^I<V
sent to	WVa&
sent to the	BAa@
sent to you	GeC?
sent to your	^9X:
senza	:YRL
senza _ di	]D<[
senza commissioni	HLe<
senza pagamento	CKa?
sep	^>;I
sepa	b@Z8
sepa :	aHP6
sepa _ #	VC/W
sepa _ :	:JP]
sepa _ bitte	CDk5
sepa _ dater	BJe:
sepa _ debit	eM<?
sepa _ del	HObA
sepa _ en	eFL/
sepa _ hinterlegt	AGo0
sepa _ mandat	gE=:
sepa _ mandate	aLAG
sepa _ mandato	aGDD
sepa _ von	cO?M
sepa _ vorhanden	?FRT
sepa basislastschrift	jB<6
sepa basislastschrift mandat	_GF?
sepa dd	bK=E
sepa dd mandate	aLAG
sepa direct	eM<?
sepa direct debit	eM<?
sepa incasso	fJ=7
sepa invullen	BJb>
sepa lastschrift mandat	aL@A
sepa lastschrift von	cO?M
sepa lastschriftmandat	?DhD
sepa lastschriftmandat vor	YLe/
sepa mandat	B6Ia
sepa mandat bitte	CDk4
sepa mandat hinterlegt	AGo0
sepa mandat vorhanden	?FRT
sepa mandato	aBAC
sepa ref	aGDD
sepa ref mandato	aGDD
sepa rum	eN>A
sepa à	BJg;
sepa à dater	BJe:
separately	34YZ
sept	Rc;?
september #	A9*o
september # #	9GAk
september :	0JiH
september _ #	9G@l
september _ december	AHJa
september _ we	eKD>
septembre	8OdC
septembre _ décembre	aMDB
septembre à	aMDB
septembre à décembre	aMDB
septiembre	FGaJ
ser	W@_4
sera	a@KH
sera _ aprè	+=y*
sera _ au	]G8[
sera _ automatiquement	aM<T
sera _ de	lH?G
sera _ en	lE>4
sera _ et	GJAa
sera _ gratuitement	IEaD
sera _ le	lFD4
sera _ sous	IGh7
sera _ une	9GYP
sera _ à	X?IU
sera adressé	:IPU
sera adressée	6VaD
sera débité	hAI3
sera débité de	kI8@
sera débitée	eEG4
sera débitée de	cMEC
sera encaissée	BMaA
sera encaissée à	BMaA
sera facturé	IXX@
sera pas	=aO4
sera portée	bJ@B
sera portée au	bJ@B
sera prélevé	[JP9
sera prélevé en	aMCA
sera prélevée	qI@7
sera prélevée le	bLE?
sera remise	D@RU
sera représenté	bD5W
sera représenté le	gK8D
sera retenue	OI@X
sera retenue sur	OI@X
sera résilié	A@RX
serait	DG@c
serena	D<Fb
serez	S]:T
seront	DCBc
seront _ à	]C?O
seront débité	NJ]9
seront pas	J[>V
serv	9@Bf
serve	aF8Y
servi	dB=@
servi _ solder	dB=@
servi à	dB=@
servi à solder	dB=@
servic	2=En
service	G2Gh
service #	^E?J
service # #	CMEd
service :	NK=a
service _ :	VI=Q
service _ la	?BBe
service _ rechnung	WHS?
service _ ¤	CMGb
service charg	4JFm
service charge	<K5k
service de	@CCe
service de la	ACHa
service du	GDaE
service enthalten	WHS?
service enthalten rechnung	WHS?
service on	AMLa
service recouvrement	FF?_
servicekosten :	>G_I
servicezeiten	LMAb
servicio _ #	=GCc
servicio de	A@N^
servicio no	CCf9
servicio social	dCO)
servir	RM]?
servizi	M2[P
servizi di	;Ak8
servizi sociali	aAN9
servizio	G6Hd
servizio _ nazionale	bH>D
servizio di	HA=b
servizio sanitario	PEV@
servizio sanitario nazionale	bH>D
será	Z7a:
será _ como	IH^?
será _ de	aB7W
será _ el	:?p7
será debitada	eNA=
será válido	:Di9
será válido como	IH^?
serán	@I@c
sesión	a8b1
session	Q8NR
session #	7CAl
session _ #	;G@i
set	H1WV
set _ #	FAAb
set _ up	?KXQ
set _ your	fF><
set against	f<S-
set against the	^CL@
set against your	fF><
set off	E@_I
set one	GLe9
set one up	GLe9
set up	1A]S
sett	@F@b
settembre	M9_L
settembre :	1GgL
settembre _ #	aK@N
settembre _ pagato	9Jh>
settembre va	9Jh>
settembre va pagato	9Jh>
settl	~2L&
settl #	;_<K
settl ;	X@VG
settl _ #	8ICn
settl _ account	aJ?D
settl _ bank	oFH'
settl _ card	aEX-
settl _ full	W7a2
settl _ further	U3a7
settl _ part	EMb@
settl _ your	aGC@
settl by	s?O"
settl by #	>LGe
settl by bank	oFH'
settl by card	aEX-
settl from	aGC@
settl from your	aGC@
settl in	W7a2
settl in full	W7a2
settl its	EMb@
settl its part	EMb@
settl no	X5]9
settl no further	X5]9
settl this	lDA4
settl this account	aJ?D
settle	E1nD
settle _ #	FG8i
settle _ bank	?Kk4
settle _ the	>Id<
settle at	>Id<
settle at the	>Id<
settle by	6BdD
settle by #	HH;e
settle by bank	?Kk4
settle it	H@Ta
settle the	4Ek@
settle this	DGe?
settle up	AJBa
settle with	?EcC
settlement	]5:a
settlement _ invoice	T>a>
settlement date	8JIc
settlement of	a;P:
settlement of invoice	T>a>
settore	EEDb
setzen	@@?f
seul	GC4l
seule	=7q<
seule la	F9p*
seven	DF?d
severn	EEHa
sevilla	X@:a
sewer	>>N^
sewerage	4?ea
sezione	:=4m
señal	K7^I
señal _ #	8H]V
señal _ dejó	aEN;
señal _ el	ZG=W
señal entregada	6GPa
señal pagada	ALb?
señal pagada #	ALb?
señal que	aEN;
señal que dejó	aEN;
señor	>D@d
señor _ :	ADBa
señora	?E=c
sf	:A>k
sf #	:A>k
sgb	>[QF
sgb v	>[QF
sgravata	3n46
sgravio	6oa%
sgravio _ della	@e?>
sgravio parziale	B?f>
sgravio totale	9u3-
sgravio totale della	@e?>
shall	Y;3_
shall _ the	CGBa
shall _ to	aL?K
shall not	=GCb
shan't	E_?H
shanti	DBGa
shar	@G>e
share	0APg
share _ #	ELAb
share _ remain	JNf8
share _ the	OKc?
share of	;KVW
share of the	;LYS
share the remain	JNf8
she	;?@h
she's	<A=g
shed	BCHa
sheet	D@>e
sheila	O?C]
shelf	HgF9
shipp	5=^Z
shipp _ zero	:@l2
shipp ¤	:@l2
shipp ¤ zero	:@l2
shire	A>7o
shire of	B?Ag
shop	3<Bk
shopp	>G9h
short	9DbJ
shortly	aLAN
should	7TZM
should be	:YRI
should have	@HDe
show	6SbD
show #	G@b@
show # nacht	H@e;
show _ #	@:e@
show _ nacht	H@e;
show _ the	RaR>
show no	@DXQ
show on	WH@W
show you	@^CJ
shown	WK]:
shown _ this	@IcA
shown _ your	ZU?L
shown below	<IbI
shown for	cP><
shown for your	[UE?
shown on this	@IcA
shri	@=Ae
shut	EJJa
si	%;dc
si _ a	@DYO
si _ alla	:?aO
si _ allo	:G^L
si _ assegni	KFc9
si _ avez	)4jU
si _ con	6KeJ
si _ di	:QG]
si _ el	:EgD
si _ entro	IN;f
si _ gli	KK>a
si _ ha	?EXP
si _ hubiera	H_O9
si _ le	IGaB
si _ lo	HIAa
si _ paga	BDfA
si _ pagare	ONb>
si _ pagó	CA;f
si _ per	GCCc
si _ realizó	ECd@
si _ rinnovato	?GSU
si _ règlement	I>SS
si _ te	GG=d
si _ êtes	7HlD
si abona	GNb>
si accettano	K9l6
si accettano assegni	KFc9
si aggiungono	IHa@
si applicano	ML@^
si el	8G]K
si ha	LNm2
si le	J=TS
si liquida	JFj6
si liquida el	JFj6
si lo	BKb@
si no	9U=c
si no paga	BDfA
si paga	.XUP
si paga alla	@@e;
si paga in	?Li6
si paga la	NO8h
si pagano	;ISU
si prega	;SE]
si prega di	;SE]
si può pagare	ONb>
si ricordi	IKe8
si rinnova	cE@H
si rinnova da	XG>V
si rivolga	>?>e
si se	FFCb
si tiene	9Kj@
si tiene el	;MeH
si trova	LK@_
si usted	<Kh?
si usted no	KMaA
si votre	55ZS
si votre règlement	I>SS
si vous	"9uK
si vous avez	)4jU
si vous êtes	7HlD
si ya	28T^
si ya ha	@HUQ
si ya pagó	CA;f
si ya realizó	ECd@
si è	8a9a
si è rinnovato	?GSU
sia	@DBb
siamo	O[?J
siamo _ posto	J_D=
siamo a	I_<J
siamo a posto	J_D=
sibl	>T9c
sibl discount	G]<X
sich	F?L_
sich _ #	^KQ=
sich _ den	?EN[
sich _ sie	ZCW9
sich bitte	@LXP
sich der	H=e<
sich für	T>XF
sich für sie	ZCW9
sich ihr	FE@b
sich künftig	FLa?
sich künftig den	FLa?
sich nach	AC@a
sich um	]IQ>
sicherheitsleistung	S>]A
sichtbar	=66j
side	IAFa
sido _ con	gI:B
sido _ y	FV@Z
sido anulada	FaCG
sido cargada	gI:B
sido cargada con	gI:B
sido rechazada	?Dc<
sie	FIGb
sie #	>DHa
sie # ¤	>FVU
sie _ #	B?N]
sie _ als	LY@Z
sie _ am	cF7P
sie _ an	A<eD
sie _ at	JLBa
sie _ auch	EK=f
sie _ auf	KH@b
sie _ bequeme	DGa>
sie _ betrag	>RPS
sie _ bitte	<=M]
sie _ danach	LNa?
sie _ das	DHe?
sie _ dauerauftrag	?AYL
sie _ deckung	cJB>
sie _ den	97iD
sie _ der	V;b:
sie _ diese	a5aH
sie _ ein	@RaJ
sie _ eine	Ca>W
sie _ einen	aHF=
sie _ einer	HD>e
sie _ es	DK@a
sie _ für	^UJ;
sie _ gezahlt	B7p0
sie _ ihre	DA=e
sie _ im	l?7?
sie _ jederzeit	JCh;
sie _ keine	^=O@
sie _ konto	>Bd@
sie _ kopie	FIaD
sie _ lastschriftverfahren	UMS<
sie _ mahnung	DZa3
sie _ nachzahlung	ZCV;
sie _ nicht	yJ&E
sie _ per	;HAb
sie _ rechnung	7_MM
sie _ schreiben	>]R?
sie _ sich	PA;_
sie _ termin	IIh5
sie _ tragen	6CZS
sie _ uns	Z;@Y
sie _ unser	Da<F
sie _ vernichten	@M]>
sie _ vertrag	KFe;
sie _ von	UaK?
sie _ ware	JEAa
sie _ weiter	GX^7
sie _ zahlen	F?aD
sie _ zahlung	HMAa
sie _ zu	]C7[
sie _ zum	?E1o
sie _ ¤	>FVU
sie ab	>Dk4
sie als	CRh/
sie am #	LD7]
sie am lastschriftverfahren	UMS<
sie auf	P9IV
sie auf at	JLBa
sie auf der	VG]@
sie bei	P>JV
sie bei der	Y?MF
sie bequem	8EEe
sie bezahlen	:6Bd
sie bis zum	NN?b
sie bitte	@CSW
sie bitte an	INf:
sie bitte vernichten	@M]>
sie bitte zum	?E7i
sie brauchen	k?3J
sie brauchen nicht	mD5=
sie daher	NJaB
sie das bequeme	DGa>
sie den	7>VX
sie den betrag	?BUT
sie die	5>Na
sie die ware	JEAa
sie dies	?YGR
sie dies schreiben	@[QE
sie diese	.WTT
sie diese mahnung	LJb@
sie diese rechnung	8ZLQ
sie direkt	WB^3
sie ein	JMq/
sie eine	3Dl:
sie eine kopie	FIaD
sie einen	;DaL
sie entstehen	e>=F
sie entstehen keine	e>=F
sie erhalten	Lf:D
sie erhalten eine	La?E
sie erst	JLaB
sie es	E?Ea
sie es bitte	G@J[
sie für deckung	cJB>
sie haben	UL7^
sie haben im	hIC6
sie haben uns	ZJ@U
sie haben zu	>HAc
sie ihn bitte	ILaA
sie ihr	<Cm2
sie ihr konto	>Ch8
sie ihre	B^S8
sie in	QH4e
sie innerhalb	HHg:
sie ist	]Q-Y
sie keine	aCS6
sie kostenlo	@_T9
sie können	D@_G
sie mir	MO=d
sie mit	@IIa
sie müssen	fK<?
sie müssen nicht	hK93
sie nach	;BN[
sie nach der	BMaG
sie nehmen	aAR1
sie nehmen am	fG:?
sie nicht	d_7I
sie nicht von	L?J[
sie nicht zu	fH=;
sie nur	W1aA
sie schon	>9m4
sie schon gezahlt	C:h:
sie schulden	a>=N
sie selbst	:DOY
sie sich das	HMa@
sie sind	Ij=9
sie steuerlich	G?QT
sie uns den	BFh<
sie uns ein	DIaH
sie uns einen	bH@>
sie unser	GV^6
sie unsere	AfM9
sie unsere mahnung	EaZ7
sie unsere rechnung	Lc=@
sie zahlen	fH3V
sie zahlen nicht	gJ8B
sie zahlungen	:Mi8
sie zu	6BVW
sie zu tragen	6CZS
sie zum	<D@f
sie über	??;g
siehe	%c_<
siehe _ vom	Ba:H
siehe fußzeile	HAAa
siehe neue	HdC:
siempre	V:4a
siepe	FECa
siete	]CV>
sig	C4:k
sig ra	O<?]
sign	[@EN
sign _ for	;JbH
sign up	HJcB
sign up for	;JbH
signant	DKf=
signant _ formulaire	KMb>
signant ce	DKf=
signant ce formulaire	KMb>
signature	M>C^
signez	JM_@
signor	=B>d
signora	@T8c
signora rossi	YLO>
signé _ #	AFBc
signé le	?CBc
signé le #	AFBc
signée	IA?b
sigu	[>a=
sigue	*6mK
sigue _ pagar	D@l3
sigue pendiente	7EYR
sigue sin	B?eD
sigue sin pagar	D@l3
siguient	;BBc
siguient _ la	DLbA
siguient a	CIaC
siguient a la	DLbA
siguiente	U:XG
siguiente :	_H<T
siguiente _ #	gL=9
siguiente _ de	@Fd@
silke	@<Bd
silla	DFFa
sim	TE=Y
similar	LK;f
simile	9r:1
simple	2aMI
simple !	EIa@
simple information	GL]>
simplifiez	BFf?
simplifiez _ la	BFf?
simplifiez vous	BFf?
simplifiez vous la	BFf?
simulación	=n43
simulación _ factura	Bf:;
simulación de	=n43
simulación de factura	Bf:;
sin	CcKC
sin _ #	@@;g
sin _ de	4fZ2
sin _ despué	F=US
sin _ en	6>m;
sin _ la	Dh:F
sin _ no	GQ<U
sin _ por	ac8-
sin _ se	C?aN
sin _ sello	D=OZ
sin abonar	B?cH
sin adeudo	k37G
sin aviso	@<SW
sin cargo	+n-S
sin compromiso	FQ@U
sin coste	N_U;
sin descuento	8HRX
sin deuda	Z6k'
sin domiciliar	B9k:
sin efecto	;{<*
sin efecto la	Ei>7
sin el	G?aL
sin interes	?GaP
sin la	H=>f
sin necesidad	HFf;
sin necesidad de	HFf;
sin obligación	Fc<I
sin obligación de	Fc<I
sin pagar	/'hS
sin validez	CaW/
sin valor	Fo:0
sin valor de	Lc=E
since	=ARb
since #	7G7p
since _ ¤	aHS<
since admission	aJS:
since admission ¤	aJS:
since last	@I]K
since the	?M]H
since you	;ER^
sincerely	?>Bb
sind	:LR[
sind #	N@DY
sind # eur	KIa=
sind # ¤	FJ@a
sind _ #	EA1q
sind _ eur	KIa=
sind _ im	LLf:
sind _ von	GF9f
sind _ zum	CDf<
sind _ ¤	FJ@a
sind bezahlt	MK7Y
sind bis zum	DDh:
sind gezahlt	aEZ.
sind im	3Ap.
sind noch nicht	JLa>
sind wir	@;Eb
sind wir nicht	LE?a
sind zu	5A8m
sindacale	aDO7
single	@AFa
singola	BAEb
siniestro	@;_S
sinistre	7E<i
sinistro	X0IM
sinistro #	e2.O
sink	8><o
sink fund	@C?h
sinon	MC@a
sint	;<>i
siphon	:AEf
sir	FBEc
sirve	DaN<
sirve para	GaCE
sistema	;=If
sister	CEAe
sit	jJ>8
sit back	nL>/
site	<?YY
sito	=DVX
sitt	?JBe
situation	79eK
situazione	:@K[
situazione pagamenti	>EOV
sitz	FGAa
six	9<Gg
ski	^@;N
ski :	bGB>
skifreizeit	=LCa
skip	;6Gg
skonto	6>^K
skonto _ ¤	;@dM
slecht	:Jl2
sleutel	7>Xa
slip	DBCc
slip below	ZI9a
slot	BECe
sluiten	=B;g
sluiten wij	?C?c
small	79Je
smaltimento	EAEa
smarrito	@Ch6
smc	CGJb
smile	C@Dd
sms	D?La
smt	DBDa
sn	>DDg
sn #	CDEc
snc	DG<c
sneek	>BFe
snow	9@?h
so #	CD>e
so _ #	BHIc
so _ :	DKc=
so _ bill	AJc>
so _ can	dE<C
so _ could	HLb?
so _ don't	]Z=E
so _ full	H@bB
so _ have	NG[@
so _ ignore	aa8;
so _ it	>HCc
so _ money	?MaE
so _ must	LKaA
so _ need	EKaD
so _ one	K[V?
so _ one's	]B>R
so _ pay	>[MP
so _ payment	IaC@
so _ sie	8Ya9
so _ subscription	JaN=
so _ the	aG>N
so _ us	LOa?
so _ wir	M@h6
so _ year's	EWX>
so _ you	?Ki;
so _ your	aMA@
so _ ¤	7aMR
so could	EJl5
so could you	DKh:
so don't	:a9b
so far	:=VV
so far :	DKc=
so i	HHCa
so lesen	D_B@
so lesen sie	D_B@
so no	Me<E
so no payment	IaC@
so please do	WMY9
so please don't	Z[?E
so please ignore	aa8;
so please pay	?JVT
so the	5Xl0
so the full	H@bB
so there's	YTR>
so this	DaKF
so this is	[JP6
so this one	K[V?
so this year's	EWX>
so verhindern	=@aD
so verhindern sie	=@aD
so we	=CYR
so we could	HLb?
so we must	LKaA
so we'll	_B8Q
so we're	bD@@
so you	eBS0
so you can	dE<A
so you have	NGa<
so your	B[Y>
sobald	5=l@
sobre	=@YQ
soccorso	DD>b
soccorso stradale	EEFa
soci	<:aT
social	T,GY
social :	9@_L
social _ #	:CfC
social _ benefit	eL;B
social el	gA7;
social paga	LJ_3
social security	PIY:
social security benefit	eL;B
sociale	T.VM
sociale #	N@IU
sociale # incassata	aJ^4
sociale _ :	/AlA
sociale _ incassata	aJ^4
sociale applicato	^NK7
sociale il	>If:
sociali	]=LF
sociaux	?b8H
society	8OJa
society _ pay	COaH
society to	COaH
society to pay	COaH
società	b@3P
socio	1Z]L
socio #	569q
socio :	C6Kc
socio : el	ZBV:
socio _ de	B[Z=
socio _ el	ZBV:
socio _ honor	FaC?
socio _ quota	ZZ>A
socio con	@FbH
socio de	FaC?
socio de honor	FaC?
socio onorario	Ai96
socio sin	G;eA
sociétaire	E@Fe
société	K@Ca
sofa	?GIc
sofern	BIi;
sofern der	IId=
sofern sie	ENaC
sofort	3.u5
sofort fällig	=5dE
soggiorno _ carico	ZHS=
soggiorno a	ZHS=
soggiorno a carico	ZHS=
soglia	>c;P
sohn	A@Bd
soin	;1Kd
soir	@ACe
soit	DM:g
soit #	HQ;a
soit # ¤	LR>[
soit _ #	@LHa
soit _ ¤	LR>[
sola	_S:D
solange	B@@e
sold	9]OL
sold _ #	=bBC
solde	RQV?
solde #	*EZ]
solde # #	>ICf
solde # ¤	1KbM
solde _ :	N&n'
solde _ dû	J@SQ
solde _ immédiatement	I>d?
solde _ la	<Hl3
solde _ le	J=7d
solde _ notre	A:QV
solde _ paiement	WHT=
solde _ payer	a9U4
solde _ règlement	XAR3
solde _ régler	aIG3
solde _ verser	7Kg@
solde _ votre	S<_&
solde _ ¤	9%q9
solde _ à	2LFd
solde antérieur	.-aR
solde antérieur :	5:t0
solde aprè	d;M(
solde aprè paiement	WHT=
solde aprè règlement	XAR3
solde de	OaV9
solde de #	2aSB
solde de votre	PHa0
solde devient	ICaA
solde dû	SB5b
solde en	?7VQ
solde en notre	A:QV
solde exigible	:.fK
solde nul	mB16
solde précédent	41_U
solde précédent :	7:i;
solde reporté	F?@a
solde restant	_.4a
solde restant dû	J@SQ
solde zero	Z;R:
solde zero ¤	Z;R:
solde à	U&_8
solde à la	<Hl1
solde à payer	a9U4
solde à régler	aIG3
solde à verser	7Kg@
solde à votre	3@p8
solder	J>c8
solder cette	dB=@
soldé	~-7"
soldé _ #	cA=@
soldé par	e=;=
soldée	pCC'
soldée _ virement	X=a0
soldée par	aVN)
soldée par virement	X=a0
soldée vous	]>YF
soler	BCEc
solfège	AJaB
soli	CaAD
soli _ doganali	CaAD
soli fini	CaAD
soli fini doganali	CaAD
solicitada	:;YQ
solicitor	:@Dc
solicitud	LDe9
solicitud de	<Nb@
solidaire	IGa?
solidaritätszuschlag	B?Dd
solito	aF>K
sollecito	"FSY
sollecito _ #	A?9h
sollecito _ il	B:^R
sollecito _ pagamento	>A[I
sollecito del	IHBa
sollecito del #	IHBa
sollecito di	>A[I
sollecito di pagamento	>A[I
sollten	?8cI
sollten _ bereit	JCo-
sollten _ den	JCh<
sollten sie	@8m=
sollten sie bereit	JCo-
sollten sie den	JCh<
solo	AcV7
solo #	7D]]
solo _ efecto	AfD9
solo _ il	<:j8
solo _ informazione	Qa?>
solo _ la	M<fE
solo _ parte	+Et;
solo _ prima	A_H>
solo _ socio	=De>
solo _ su	N_?B
solo a	?cL;
solo a efecto	AfD9
solo come	[BY6
solo con	<9TY
solo il	aM?K
solo informativo	^W66
solo para	9q?8
solo para socio	=De>
solo per	[d/C
solo per informazione	@bCA
solo questa	GEb?
solo se	7>gH
solo una	?Jd?
solo una parte	?Jd?
soluzione	S?EY
soluzione _ #	[G=M
soluzione _ il	FM?a
soluzione entro	FM?a
soluzione entro il	FM?a
some	5=p3
someth	8MeF
somm	5_EV
somm _ payer	>BTQ
somm à	>BTQ
somm à payer	>BTQ
somma	OZ3V
somma da	=]8W
somma verrà	aCCA
sommatie	11f=
sommation	ABAc
somme	U8OO
somme _ avec	aEC@
somme _ débitée	AMaE
somme _ encaissée	BMaA
somme _ exigible	;>O[
somme _ intervention	aLAA
somme _ le	eA6F
somme _ payer	=KTV
somme _ sur	bK@=
somme _ à	4B@i
somme _ été	bEFA
somme a	bEFA
somme a été	bEFA
somme compensée	aEC@
somme compensée avec	aEC@
somme de	RKV?
somme de #	QKV?
somme due	"2[Q
somme encaissée	kJL5
somme encaissée le	kJL5
somme est	R?7f
somme reste	?Gg>
somme sans	aLAA
somme sans intervention	aLAA
somme sera	JIaA
somme sera débitée	AMaE
somme sera encaissée	BMaA
somme sous	LM=c
somme à	^?=R
somme à payer	=KTV
sommersemester	@>Dg
sommersemester #	ADEd
son	G2Oa
son #	<F:i
son # ¤	?F;g
son _ ¤	?F;g
sondern	04bT
sonderrufnummern	@Ff5
sonderumlage	ABAd
sono #	.9kC
sono # euro	FF>d
sono # ¤	OIb>
sono _ dal	?H^G
sono _ euro	FF>d
sono _ in	i?.Q
sono _ regola	ZFR4
sono _ ¤	OIb>
sono allegati	UH?X
sono in	ZFR4
sono in regola	ZFR4
sono state	Wi60
sons	89=m
sonst	R?/f
sonst _ wir	FJBa
sont _ compri	LLc;
sont _ en	O_;C
sont _ facturé	GH_@
sont _ sous	F>b?
sont _ à	aFc4
sont de	?EN[
sont exonéré	E6p0
sont pas	HEbC
sont pas compri	LLc;
sont prélevé	KJb7
sont réglé	mL;3
sont à	]?:R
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
sorry	6ZAW
sorry _ bill	F^G?
sorry _ your	GGcC
sorry we	B[@R
sorry we bill	F^G?
sort	K?M[
sort code	?CVW
sort it	EHEa
sortie	>UJa
sortie _ zoo	J_@E
sortie au	I_>J
sortie au zoo	J_@E
sosa	GF@a
sospende _ di	LK^?
sospende _ pagamento	GDg:
sospende il	GDg:
sospende il pagamento	GDg:
sospende l'obbligo	LK^?
sospende l'obbligo di	LK^?
sospensione	@@US
sospensione delle	BBk4
sospesa	1AY[
sospeso	_/Z3
sosta	@C?c
sostituisce	:@o-
sostituisce _ fattura	K/n<
sostituisce _ n	=3n?
sostituisce _ precedente	9YS6
sostituisce il	@^K<
sostituisce il precedente	@^K<
sostituisce la	=%}5
sostituisce la fattura	K/n<
sostituisce la n	=3n?
sostituisce la precedente	@BcB
sostituita	5v72
sostituita _ bolletta	?eE:
sostituita _ fattura	Bm?2
sostituita _ n	@bH?
sostituita dalla	6x;*
sostituita dalla bolletta	?eE:
sostituita dalla fattura	Bm?2
sostituita dalla n	@bH?
sostitutiva	HL_<
sostituzione	3]0n
sotto	-b3b
sotto la	?b;O
sottoscritto	=F_T
souffrance	:=SY
soumission	=EaB
source	Z=e*
source by	aH?A
sous #	<;aJ
sous # heur	C<:f
sous # jour	AEbC
sous _ heur	C<:f
sous _ jour	>AaI
sous garantie	ba',
sous huitaine	:Ef@
sous réserve	CFn/
sous total	B<Da
souscrite	BGHa
soy	@?Bb
sozialamt	gJ=;
spa	>::i
sparen	5BdE
sparen _ sich	?Hh:
sparen sie	;Fn5
sparen sie sich	?Hh:
spart	GLb=
spazzacamino	:=>i
special	8>Rg
special assessment	;CWb
specimen	0{3(
specimen bill	=eC9
specimen not	KaBB
spedita	>aQ3
spedito	:8YV
spedito _ #	<9aN
spedito il	:9ZT
spedito il #	<9aN
spedizione	:Pa:
speed	CHIa
spend	B:=f
sperren	GI;b
sperren wir	HI>a
sperrmüll	EB=d
spesa	N=WO
spesa _ carico	aI@C
spesa _ dalla	QJS=
spesa _ è	6VcB
spesa a	aI@C
spesa a carico	aI@C
spesa coperta	QJS=
spesa coperta dalla	QJS=
spesa non	5Uf=
spesa non è	6VcB
spesa per	:@Ta
spesa per la	HF@_
spese _ #	M?j/
spese _ :	;MNZ
spese _ a	P=e/
spese _ di	V@T;
spese _ diffida	DH=b
spese _ e	?IQZ
spese _ gestione	=JVY
spese _ giustizia	YAT6
spese _ incasso	>Kg=
spese _ insoluto	:_U2
spese _ lite	_7X<
spese _ notifica	ECBa
spese _ saldate	lH64
spese _ sollecito	;AKa
spese _ stato	VEX<
spese _ ¤	1Ek[
spese a	_D=H
spese condominiali	a:IJ
spese condominiali #	[KU:
spese condominiali di	V@T;
spese del	?H:g
spese dello	VEX<
spese dello stato	VEX<
spese di diffida	DH=b
spese di gestione	=JVY
spese di giustizia	YAT6
spese di lite	_7X<
spese di notifica	ECBa
spese di sollecito	;AKa
spese incasso	2IoH
spese incasso ¤	2IoH
spese per	7Bm4
spese per insoluto	FEb<
spese restano	DDaD
spese straordinarie	Y?N7
spesen	>4cL
spett	B?<f
spett le	B?<f
spetta	<FH]
spital	X@=]
splatnosti	FGFa
split	BG>f
sponsor	q0E1
sponsor's	DZ[>
sport	f2U9
sport _ ¤	>LaC
sportello	W<[;
sportello :	dD8T
spot	>ICc
spread	<IHa
sprechzeiten	HJGa
spring	3;:v
spring term	AHDe
spurgo	OHa6
spät	44fE
spät storniert	>=Fa
spätesten	6AJb
spätesten #	GL;d
spätesten _ #	=G9k
spätesten am	=I9k
spätesten am #	>I=h
spéciaux	=Ab@
spécimen	3~C"
spécimen _ chèque	DBb@
spécimen de	DBb@
spécimen de chèque	DBb@
squad	a?@L
square	_@@H
sr	;8:n
sra	F8Lj
srd	De@O
srd #	M%[M
srd # kontant	aB[1
srd _ kontant	aB[1
srl	U=6a
ssa	>@>g
st	F?Fh
st #	<NeB
st # th	<Nf?
st _ :	@NIb
st _ paid	]NU8
st _ th	<Nf?
st february	?MLd
st half	9LLj
st installment paid	]NU8
st olave's	EIFa
st payment	=MGc
staan _ nog	@M]E
staan quitte	dW:.
staat	X=KS
staat _ #	7a?S
staat _ de	XD:W
staat _ gemeindesteuern	FH@a
staat _ meer	iI.9
staat _ op	IFg4
staat _ open	P8a@
staat _ ¤	IK6i
staat dan	bNB@
staat het	@J8h
staat niet	qD'2
staat niet meer	iI.9
staat nog	*?^U
staat nog open	/?dI
staat nog ¤	IK6i
staat op	RDZ9
staat open	?HaB
staat und	FH@a
staat und gemeindesteuern	FH@a
staat ¤	9cBG
staat ¤ #	9cBG
stad	@AVY
stadlbauer	=>?g
stadt	695q
stadtbücherei	B?Cc
stadtwerke	;<@i
staff	[64U
staff park	cKH;
stage	1YQV
stall	FCBc
stamp	K8Aa
stampa	9a9O
stand #	/>7t
stand _ #	]H>O
stand _ cover	PH=W
stand _ in	WGO=
stand _ is	>L_D
stand _ receiv	eFO1
stand _ ¤	/AUY
stand at ¤	3HaJ
stand charg	9C0l
stand charge	;;:h
stand order	c>k"
stand order cover	PH=W
stand order in	WGO=
stand order is	>L_D
stand order receiv	eFO1
start #	CLDc
start _ #	TI>S
start _ the	<Ip6
start _ your	EIj8
start again	GM?^
start with	LFo,
start with the	<Ip6
start with your	EIj8
startgeld	PaR/
startgeld wird	WHa:
stata	B^U@
stata _ il	KA]?
stata _ per	E]N;
stata addebitata	^;O<
stata annullata	C_>V
stata incassata	V?V9
stata pagata	R4SN
stata revocata	ACe@
stata rifiutata	6El>
state	L_0L
statement _ #	XX0I
statement _ :	>JCg
statement _ account	D:>i
statement _ ¤	HCj6
statement balance	UI>a
statement date	9A?t
statement date #	DKNa
statement date :	?MHh
statement for	8^AG
statement is	U=NM
statement no	Ac=@
statement no #	Ac=@
statement of	[W2I
statement of #	d=A>
statement of account	D:>i
stati	aI@N
station	BBDa
stationnement	=B<h
stationärer	KFBa
statnik	EBCb
stato	PPa;
stato :	W[Z"
stato : annullata	Hd6G
stato : eliminata	9g8>
stato _ annullata	Hd6G
stato _ dal	WY=G
stato _ dalla	YBX7
stato _ eliminata	9g8>
stato _ il	?<cA
stato _ non	;QVO
stato archiviato	Bd>C
stato inviato	DSX@
stato prelevato	aH@K
stato respinto	=Ek9
stato respinto dalla	=Ek9
statt	HU2d
statu	C[R?
statu :	Io]"
statu : annulliert	IaAJ
statu : geannuleerd	E^?E
statu : ingetrokken	G_:E
statu : paid	r6-6
statu : revers	<f5>
statu : storniert	De=?
statu : void	=j6:
statu _ annulliert	IaAJ
statu _ geannuleerd	E^?E
statu _ ingetrokken	G_:E
statu _ paid	r6-6
statu _ revers	<f5>
statu _ storniert	De=?
statu _ void	=j6:
statut	TVX2
statut :	TZX-
statut : annulé	Af<C
statut : annulée	Eg:F
statut : payée	cF@C
statut _ annulé	Af<C
statut _ annulée	Eg:F
statut _ la	aEL9
statut _ payée	cF@C
statut de	aEL9
statut de la	aEL9
stavolta	=IbH
stay _ us	BIGa
stay with	BIGa
stay with us	BIGa
std	=R=Z
std _ #	EV>R
std à	DU>S
std à #	EV>R
steht	*8^[
steht _ aus	@GXO
steht aus	>Cf=
steht unten	:C]U
stel	=Dc?
stel _ periodieke	=Dc?
stel een	=Dc?
stel een periodieke	=Dc?
stellen	:9Nb
stellen wir	@@]Q
stellplatz	>E>f
stempel	]H@I
step	>F>h
sterbegeldversicherung	aIP:
sterilizzazione	W<TG
stern	C?De
stessa	7Lh?
stesso	G?_B
stet angeben	IF?b
steuer	3YUJ
steuerabzug	;B]M
steuerabzug _ lohn	;B]M
steuerabzug vom	;B]M
steuerabzug vom lohn	;B]M
steueramt	;7<n
steuerlich	F?PU
steuernummer	=?Eg
steuernummer #	=GJd
steuernummer # #	=GJd
steuernummer _ #	>FJd
sticker	N@A_
still	D2dN
still _ come	>EQZ
still _ on	BMCc
still _ pay	U@UB
still _ to	IIl1
still due	C5o5
still has	JLk3
still has to	JLk3
still open	>KSU
still owe	ALCa
still owing	cC-W
still stand	@6m7
still to	S=VE
still to come	?DSX
still to pay	U@UB
still unpaid	CAcH
stimata	<VLW
stimati	9:i:
stipendio	n4J-
stipendio _ versare	5Bl>
stitch	;FIf
stock	A=Cf
stond	7RZK
stone	ADFc
stop at	BOCb
stopgezet	):Z^
stopgezet _ over	ILn1
stopgezet _ zelf	>Li3
stopgezet gelieve	GKw(
stopgezet gelieve over	ILn1
stopp	R?WF
stopp _ your	SF]2
stopp from	mI75
stopp from your	dM@<
stopp the	@LKX
stopt	;G[L
stor	>AaE
storage	;<:k
store	V8@S
stornata	2uA/
stornata _ #	>g?8
stornata _ con	Kc;L
stornata il	>g?8
stornata il #	>g?8
stornata in	?NjA
stornata integralmente	Lh<G
stornato	0Z^-
stornato _ #	6fJ3
stornato il	6fJ3
stornato il #	6fJ3
stornato la	@8j@
storneringskosten	0@aQ
storneringskosten _ #	51y#
storneringskosten ¤	D>f<
storneringskosten ¤ #	D>f<
storniert	Ha^1
storniert #	=gJ+
storniert # ¤	M?dB
storniert _ #	-UPM
storniert _ entstehen	LaE@
storniert _ ¤	M?dB
storniert am	/Y-U
storniert am #	/Y-U
storniert der	F@k5
storniert es	KUY8
storniert es entstehen	LaE@
stornierte	<4W^
stornierte rechnung	F<eD
stornierung	K@cB
storno	:nR"
storno _ #	FFf6
storno _ fattura	Ka@@
storno _ rechnung	Me:C
storno della	FFc6
storno totale	Ld@B
storno zu	Me:C
storno zu rechnung	Me:C
stornogebühr	8*}"
stornogebühr #	E9l1
stornogebühr # ¤	MDaC
stornogebühr _ #	H;gA
stornogebühr _ ¤	MDaC
stornokosten	44bT
stornorechnung	Av4.
stornorechnung _ #	GaEA
stornorechnung _ re	IaF?
stornorechnung _ rechnung	JbCA
stornorechnung zu	Bq:1
stornorechnung zu #	GaEA
stornorechnung zu re	IaF?
stornorechnung zu rechnung	JbCA
stort	^8HN
stort het	a;Y?
storten	+3s;
storten _ #	GK:e
storten _ reken	?HaC
storten op	>F_G
storten op reken	?HaC
storten tegen #	JLAa
storten voor	HF;e
storten wij	KLg7
str	H>@c
str #	H>@c
strada	H@A_
stradale	EEFa
strafe	DV:a
straight	dCFA
straight _ us	dKK6
straight to	dKK6
straight to us	dKK6
stralciato	1s+1
straordinarie	Y?N7
strata	^D;N
strata _ #	AGFa
strata levy	gJ>>
strata plan	AGFa
strata plan #	AGFa
straßenreinigung	89?k
street	;==n
stretch	KLj4
stretch to	KLj4
strictly	?@_F
strictly #	BCaA
strictly # days	BCaA
strictly _ days	BCaA
string	BCFa
strippenkaart	V4q)
strom	.7?w
stroom	5?6l
struck	8a;P
struck off	C?Db
struck out	=d?;
structurée	>GaU
structurée :	FMFa
structurée : #	FMFa
structurée _ #	CJEe
struttura	R@b/
struttura e	>JaH
stub	><XN
stub _ payment	F?QT
stub with	?=^H
stub with payment	F?QT
student	U@NQ
student #	>E>f
student :	?K>f
student _ #	AICe
student _ company	_IL9
student copy	^68W
student loan	_IL9
student loan company	_IL9
student whose	IOb>
studente	_EQ=
studenti	;@]N
studentnummer	A?Cd
studi	K;I_
studi non	HFcC
studiedag	BCIa
studierendensekretariat	A@Ec
studierendenwerk	C@Fc
studio	HX0a
studio con	aI@U
stufe	=AAi
stufe #	?FCf
stuk	DCaD
stunde	09m8
stunden	3aOB
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	=<i<
sturen	DHBa
stuur	=AXQ
stuur _ kopie	GJd<
stuur een	GJd<
stuur een kopie	GJd<
stuur het	GJq-
stuur je	LNa?
stuurt	@DbG
style	EB:d
stérilisation	YE@Z
stück	E@Dc
su # :	QKW:
su _ #	,if3
su _ :	@UaC
su _ ;	G^N;
su _ ?	7FU[
su _ a	jG?B
su _ abone	?@k=
su _ al	=Je?
su _ anterior	2IFf
su _ atenderá	hG6B
su _ bancaria	^I9[
su _ con	D?ZN
su _ de	[9KP
su _ del	>ChD
su _ di	sI&Q
su _ el	HEEa
su _ es	SF2c
su _ este	cDBC
su _ está	aU>E
su _ factura	2EfL
su _ fija	TA]9
su _ fue	?JUZ
su _ gracia	RFZ9
su _ habitual	eIB:
su _ it	VK?N
su _ junto	^M?Q
su _ la	]LY5
su _ le	?MaI
su _ no	;Vf1
su _ nos	;GKa
su _ pagó	UFR=
su _ para	6?n5
su _ periódica	_GJ4
su _ permanente	b8G2
su _ por	Fg;<
su _ quedan	aHD@
su _ quedará	FDdI
su _ quedó	:K_S
su _ se	XF=a
su _ sin	j2@0
su _ tiene	KLa<
su _ y	QP[6
su _ ya	a?CU
su _ zero	rG.C
su abono	iG6L
su archivo	A_K:
su archivo no	L_?J
su aseguradora	S9NO
su aseguradora ha	]EH@
su aseguradora no	@DbA
su banco	O6TS
su banco ;	BNaH
su banco atenderá	aK?H
su banco el	4AXc
su banco ha	8H[S
su banco no	Y;^2
su banco nos	;GKa
su bono	iE3?
su caja	WKW<
su caja de	SLY=
su cargo	-5Pe
su carta	S]O(
su carta #	>aa,
su carta di	wJ&K
su compañía	[DW0
su compañía de	_FL8
su comunidad	aKAH
su confianza	CE4d
su consumo :	QC^6
su conto	UDP=
su contrato	DHBc
su cuenta	a@_"
su cuenta :	aN?K
su cuenta a	aO@J
su cuenta bancaria	aN?E
su cuenta de	mM<2
su cuenta el	iCB>
su cuenta es	iL:A
su cuenta habitual	cIC=
su cuenta terminada	lO4L
su cuenta tiene	KLa<
su cuota	XBa1
su cuota de	ZBU<
su cuota en	ANaB
su declaración	QN;a
su deuda	>DO[
su domiciliación	FGp3
su empresa	]=Z,
su empresa le	?Nd?
su empresa no	8IiA
su entidad	aE<U
su entidad atenderá	aI>F
su factura	I6bL
su factura anterior	>NgB
su favor	QYH6
su favor :	4a^C
su fianza	cH@?
su hija pagó	UFR=
su iban it	VK?N
su it	?<k4
su it #	?<k4
su línea	B@aM
su mandato	<M]W
su nómina	C;e0
su número	DBaC
su número de	DBaC
su orden	X8BZ
su orden permanente	b8G2
su padre	gC>;
su pago !	bNH9
su pago :	HDa3
su pago de	XM:Z
su pago del	3JYa
su pago en	XH?R
su pago gracia	RFZ9
su parte	b@0[
su patrón	aHF7
su pedido	aWE>
su pensión	_EO;
su permiso	=I_M
su piso	T?Y6
su próxima	[I=R
su póliza	O:^C
su questa	a>I=
su recibo	@GTX
su recibo anterior	>NVX
su recurso	EaJ=
su saldo a	YFT:
su seguro	T>a?
su seguro de	<LQ^
su seguro del	SGa6
su seguro no	@@d=
su seguro para	JIaF
su suscripción	VN?Y
su tarjeta #	>g78
su tarjeta :	]NR8
su tarjeta el	KG<[
su tarjeta ha	PBX8
su totalidad	RZL.
su transferencia	R@WA
su transferencia periódica	_GJ4
su vencimiento	hHB3
su vencimiento la	aM_5
su visa	nI=-
su última	3C^Q
su última factura	4Gl8
su último	:N[M
su último pago	:N[M
sua	Z0UH
sua _ a	xE'2
sua _ contabile	dF?E
sua _ di	Q?PU
sua _ e	>Kl3
sua _ fattura	9F_S
sua _ ha	X<PJ
sua _ non	8FgC
sua _ è	9?Pa
sua assicurazione	V=OM
sua assicurazione ha	dL<=
sua banca	gD=L
sua banca e	>Kl3
sua banca ha	?O@c
sua nuora	e;S/
sua pensione	aJAE
sua posizione	U8XE
sua posizione contabile	dF?E
sua richiesta	E:Ja
sua ultima	8Jl2
sub	JA>a
subito	=;M_
subject	68Dh
subject :	;>8k
subject : your	CL?a
subject _ a	GFf;
subject _ your	CL?a
subject to	@@XR
subject to a	GFf;
submitt	d5=D
submitt #	;GHd
submitt to	k8A1
subs	K:PX
subs are	FL@b
subs for	XHZ@
subs for #	ZJ[<
subscription	YXL=
subscription #	I9?]
subscription _ #	CLFa
subscription _ this	EaQ>
subscription _ year	?S]=
subscription for	>aDP
subscription renew	kLA5
subscription this	?S]=
subscription this year	?S]=
subtotaal	;ABh
subvención	>EWX
succession	C<O_
successivo	_I5M
sueldo	H?9b
sueldo y	<@=e
suelta	59q1
suit	:DQ]
suite	8]PK
suite _ la	[L;S
suite _ votre	<8aG
suite au	IE=^
suite de	ZBa6
suite de la	_L@G
suite à	7QUR
suite à votre	?<WO
suivant	W>MI
suivant seront	8IWX
suivante	Z?a@
suivra	Cb=K
sujeto	BABc
sujeto pasivo	BABc
sul	g4EI
sul _ #	;@;i
sul _ :	UOX?
sul _ iban	BIb@
sul _ il	cJ??
sul _ it	SHa4
sul cedolino	[CU@
sul conto	O@[E
sul conto del	9HK^
sul conto iban	BIb@
sul conto il	cJ??
sul conto it	SHa4
sul retro	<EQ]
sul sito	=FUX
sul suo	aFEI
sul suo conto	aGI?
sull'originale	JHAa
sulla	r;C2
sulla _ carta	aK<H
sulla _ inps	]H@G
sulla _ lasciata	cB>I
sulla _ non	9Gl8
sulla carta	e?N1
sulla carta lasciata	cB>I
sulla pensione	gAM4
sulla pensione inps	]H@G
sulla pensione non	:Jj;
sulla sua	^M=M
sulla sua carta	^M=M
sullo	fA;:
sullo stipendio	fA;:
sum	E6W[
sum _ be	@MaK
sum _ ¤	I@=h
sum is	>JbE
sum please	OLX@
sum will	cN=E
suma	2<He
suma a	:Kf@
suministro	Z7LO
summary	7eEL
summe	FT'f
summe #	:g;>
summe _ #	>EAe
summe eur	=9@j
summer	8;<o
summer term	FLEb
summon	EMFa
sunday	??<j
sunday _ #	AIMb
sunny	B@Cd
suo _ :	4^]K
suo _ a	dN<L
suo _ allo	WIY9
suo _ corrente	_IH@
suo _ da	NO=a
suo _ il	[J>S
suo _ non	HRU9
suo _ residuo	eL7I
suo _ restano	AKbA
suo _ ricorrente	UMY6
suo _ ¤	]?S7
suo archivio	He:F
suo assegno	VFT>
suo bonifico	XBX6
suo bonifico a	dN<L
suo bonifico ricorrente	UMY6
suo carico	E:TS
suo carico :	=L^K
suo carico ¤	]?S7
suo conto	hDH<
suo conto corrente	_IH@
suo conto è	SAV@
suo credito	V4Y4
suo credito copre	dK=M
suo credito residuo	eL7I
suo credito restano	AKbA
suo datore	PHU>
suo datore di	PHU>
suo debito	PF1e
suo debito è	@GDa
suo figlio	e@8L
suo marito allo	WIY9
suo ordine	GY>Z
suo ordine è	XZC@
suo pagamento	YGW-
suo versamento	OHT?
suoi	c>EE
suoi _ non	0CaU
suoi _ sono	eG@9
suoi pagamenti	]FP3
suoi pagamenti non	2Jj@
suoi pagamenti sono	eG@9
supera	[H7c
superficie	CBCe
superior	?=aF
supersed	1Wp"
supersed _ #	4&x-
supersed _ invoice	E^X;
supersed by	>w+0
supersed by invoice	Gd=?
supplement	a2GU
supplement _ paid	SBT@
supplement have	SBT@
supplement have paid	SBT@
supply	4::r
supplément	5:p;
supprimé	.s1.
supprimé par	8h8=
supprimée	9p30
sur	fHBG
sur _ #	Gg6E
sur _ avoir	aDAC
sur _ carte	WGX5
sur _ de	Q>XI
sur _ dépôt	wG*/
sur _ gouv	ELa@
sur _ mois	9?Wa
sur _ n	Ci9<
sur _ pension	a=KB
sur _ portail	VL=Y
sur _ reçu	U=[1
sur _ salaire	aDS=
sur _ site	:FfC
sur carte	Cc89
sur cette	]7V=
sur cette facture	]7V=
sur deux	U=[1
sur deux reçu	U=[1
sur facture	aIR(
sur facture #	JbH<
sur facture n	Ci9<
sur la	[N8S
sur la facture	UZ?I
sur le	_@MG
sur le dépôt	mG47
sur le portail	VL=Y
sur les	96Ue
sur notre	5ChJ
sur notre compte	?JUY
sur notre site	:Fh@
sur présentation	9?_M
sur présentation de	9?_M
sur salaire	a@T4
sur simple	I7:g
sur ta	cID>
sur ta carte	cID>
sur vos	SA8[
sur votre	l?D=
sur votre avoir	aDAC
sur votre carte	@Ld<
sur votre compte	aE9R
sur votre dépôt	kL69
sur votre pension	]=X/
sur votre prochain	UJZ:
sur votre salaire	aDS=
surcharge	*:Wb
surcharge _ #	DF>f
surcharge ¤	FF@c
surcharge ¤ #	FF@c
sure _ is	bLH>
sure there	bLH>
sure there is	bLH>
sure we	DNc=
surgeon	@DAe
surgery	@@Bb
surrender	Dl54
surtaxé	KC>_
sus _ de	c>S8
sus _ recibo	ELaF
sus _ se	C^@H
sus _ y	GJb@
sus alegacion	B_[6
sus dato	CC>f
sus derecho	bAAA
sus pago	MEa2
sus próximo	ELaF
sus próximo recibo	ELaF
suscripción regalo	VFY0
suscrito	YAX7
suscrito _ pac	aBT9
suscrito a	aBT9
suscrito a pac	aBT9
suspend	B=aL
suspend _ l'obligation	KFc<
suspend pas l'obligation	KFc<
suspende	B?MZ
suspende _ obligación	LHb@
suspende la	LHb@
suspende la obligación	LHb@
suspendió	EaN4
suspendu	?FVS
suspendue	9?_K
suspendue _ vous	MHb?
suspendue le	?GXO
suspension	=DIb
suspensión	;?Jb
suspenso	@LXT
sustitución	PBb:
sustituida	<t36
sustituida _ la	Cq9.
sustituida _ otra	DaAC
sustituida por	?u5,
sustituida por la	Cq9.
sustituida por otra	DaAC
sustituye	<@x+
sustituye _ la	@Ar0
sustituye a	?5v0
sustituye a la	?5v0
sustituye al	@:l;
sustituye por	K^?H
suva	f;Q,
suya :	AOaI
suya : #	AOaI
suya _ #	AOaI
sw	dKB;
sw #	dKB;
sweep	BACb
swept	?FGg
swimm _ the	XL]>
swimm on	XL]>
swimm on the	XL]>
switch	0?U[
switch _ direct	:IYN
switch off	?@>d
switch to	9IZM
switch to direct	:IYN
symptombezogene	BJLa
symptombezogene untersuchung	BJLa
syndic	H9Qa
syndic :	DNd;
syndic : fr	DNd;
syndic _ fr	DNd;
syndic _ paie	U@Z9
syndic de	RH>[
syndicat	HI?^
syndicu	cC>N
system	@@9i
système	^N?R
szf	aAN5
számla	CAEe
sábado	=F?g
sábado #	=F?g
säumni	HFAa
säumniszuschlag	2=p2
séanc	=B9l
séanc _ #	GG>c
séance	86bJ
sécurité	6<Oa
sécurité sociale	;?Q[
séjour	Y:MQ
séjour _ #	AI>g
séjour _ en	WHR4
séjour du	EL?g
séjour du #	EL?g
séjour pris	WHR4
séjour pris en	WHR4
sì	[=._
sólo	8Dm9
söhne	cF9J
süd	>C@d
t	3JAk
t #	;:Ua
t # #	8EbK
t _ #	B@aK
t _ v	:bKF
t b	KcF=
t b v	KcF=
t m	M@KV
t n	=?P[
t n v	=?P[
t w	FdC:
t w v	FdC:
ta	W7,g
ta _ enregistrée	VJ]<
ta carte	cGT:
ta carte enregistrée	VJ]<
tab	@HUY
tabaccaio	@N[L
tabaccheria	[H1d
table	:C>j
taeg	D;=m
tag	O:SQ
tag _ entlassung	XJQ=
tag balance	VJ^>
tag bei	XJQ=
tag bei entlassung	XJQ=
tage	Q?7f
tage _ #	AJ>g
tage nach	aHCC
tage netto	3IN]
tage à	EKCa
tage à #	EKCa
tagen #	MNe:
tagen # %	MNe:
tagen _ %	MNe:
tagen _ abzug	KL-m
tagen ab	UK>a
tagen nach	IK?c
tagen netto	MNi8
tagen ohne	JH9h
tagen ohne abzug	KL-m
tagliando	ZA=T
taglio	2<Va
taille	;D>i
taille _ haie	CE>e
take	M@QS
take _ #	aIT>
take _ by	KNa>
take _ money	gFF6
take _ of	aL;K
take _ to	?DVQ
take card	<BaL
take care	aL;K
take care of	aL;K
take it	@EJ]
take no	=CaN
take place	=[DX
take the	aFCD
take the money	gFF6
take this	YKX<
take this by	KNa>
take your	HJ;h
take ¤	bH[6
take ¤ #	bH[6
taken	~EH#
taken #	~8-"
taken _ #	bC9D
taken _ leav	EGaE
taken _ of	aB;H
taken _ the	P;SP
taken _ your	qB87
taken at	g@F2
taken at the	g@F2
taken automatically	T>YB
taken from	SB?X
taken from the	?GAe
taken from your	dECD
taken off	PMZ>
taken off leav	EGaE
taken off the	5H]O
taken off your	jE97
taken on	fEO:
taken on #	eF9@
taken out	fGB:
taken out of	fGB:
taking	@EXW
tale	>ANa
tale addebito	BJb=
talk	DI>f
talk _ us	EKDa
talk to	DI?d
talk to us	EKDa
taller	IM:e
taller de	G]>K
talon	0<YS
talon #	3B;r
talon _ dessou	HM:f
talon _ à	CG;c
talon ci	HM:f
talon ci dessou	HM:f
talón	5@YT
tamarack	>DIb
también	:>+o
tan	;><k
tandart	=:;f
tandartspraktijk	B?>e
tandartspraktijk de	DA@b
tanguy	RD?]
tanjong	GGEa
tank	?C<j
tantièm	;D?k
tantièm _ #	<F@k
tap	BB?e
tard	;ICk
tardar	WF:Q
tardar _ #	5K?o
tardar el	2H>q
tardar el #	8L@l
tarde	<A=h
tardi	:DTa
tardío	1?_Z
targa	<@Bl
targa _ #	@CDh
tari	JT:Z
tari #	Y=2b
tarief	A83q
tarief _ #	@F?h
tarief per	:=>i
tarif	4aIH
tarifa	4T0a
tarifa #	HEGa
tariff	;:Bl
tariffa	<9_G
tariffa agevolata	JHBc
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	C?bI
tarjeta #	SaM-
tarjeta # denegada	ACb<
tarjeta # operación	W?P9
tarjeta :	RDZ0
tarjeta : activo	gJ6J
tarjeta _ #	a3;S
tarjeta _ :	UEU+
tarjeta _ activo	gJ6J
tarjeta _ caja	aMN,
tarjeta _ del	@Gm1
tarjeta _ denegada	?Ce:
tarjeta _ el	Af.]
tarjeta _ en	P=SN
tarjeta _ la	[M8^
tarjeta _ operación	U=U1
tarjeta _ pasó	?Lg<
tarjeta _ recepción	AFf+
tarjeta _ sido	QAV7
tarjeta _ teléfono	FMc>
tarjeta _ terminación	E?H]
tarjeta _ tiene	^L:T
tarjeta _ ¤	cN@@
tarjeta al	KM=a
tarjeta ante	@Gm1
tarjeta ante del	@Gm1
tarjeta con	_FH9
tarjeta de	<LaM
tarjeta el	TF:R
tarjeta el #	QG;U
tarjeta en	?>Qa
tarjeta en caja	aMN,
tarjeta en recepción	AFf+
tarjeta guardada	V7Z+
tarjeta ha	PBX8
tarjeta ha sido	QAV7
tarjeta no	>HAd
tarjeta no pasó	?Lg<
tarjeta o	?JXR
tarjeta por	FMc>
tarjeta por teléfono	FMc>
tarjeta que	eIAC
tarjeta rechazada	9=XU
tarjeta regalo	YES6
tarjeta terminación	M7Z5
tarjeta terminación #	M7Z5
tarjeta terminada	WFR=
tarjeta terminada en	WFR=
tarjeta visa	aGC;
tarjeta visa #	gK8=
tasa :	?DPU
tasa : #	?DPU
tasa _ #	:BM[
tasa _ basura	P?[I
tasa _ en	iB?9
tasa _ vado	?EI^
tasa de	J<]P
tasa de basura	P?[I
tasa por	9Z2^
tasa por vado	?EI^
tasa se	7Fi;
tasker	CBAh
tassa	@NGa
tassa automobilistica	A=Ce
tassa rifiuti	V?KO
tassa rifiuti #	aGS<
tassazione	;e9@
tasse	e/Z5
tasse universitarie	j;D5
tasso	FE9c
tatzeit	AEEa
taux	BB;h
taux de	FDCa
tavole	FDHa
tax	9DSa
tax #	V=JS
tax # #	DC>b
tax # :	]NU8
tax :	;V]H
tax _ #	EJ.m
tax _ for	D[<Q
tax _ inv	K^K:
tax _ notice	JG-p
tax _ only	W_A>
tax _ so	VL^;
tax _ to	^B]+
tax bill	B?_G
tax code	^L[8
tax code so	VL^;
tax demand	HC,p
tax invoice	->cI
tax invoice #	>T8a
tax invoice inv	K^K:
tax on	RE@U
tax payable	EJ<c
tax purpos	W_A>
tax purpos only	W_A>
tax return	Aa?T
tax rout	YGU<
tax rout to	YGU<
tax still	aGa2
tax still to	aGa2
tax year	FJBa
tax ¤	EG=f
tax ¤ #	EG=f
taxatieverslag	G;?c
taxe	F@Fe
taxe #	5@El
taxe _ #	HAEa
taxe _ this	LOb=
taxe d'habitation	FGBa
taxe est	@G_E
taxe foncière	5VIQ
taxe forward	LOb=
taxe forward this	LOb=
taxe reste	FJi7
taxe scolair	aKN9
taxpayer	3B;p
taxpayer :	GFCb
tb	?<>j
tb #	DCBc
tc	CDDa
td	>X2]
td #	>X2]
te _ #	]M8U
te _ :	[<NF
te _ aan	+Bt1
te _ afgezegd	?;g<
te _ bedrag	a>KI
te _ betaalde	LMb;
te _ betaalt	INb;
te _ betal	8?aP
te _ bij	Q:VG
te _ dan	UL;a
te _ door	Z?IM
te _ geannuleerd	D6k9
te _ het	aHAB
te _ met	8ECf
te _ na	dDE6
te _ naar	HMd?
te _ op	P8IS
te _ pasamo	aJD@
te _ per	6Gh=
te _ premie	CGaG
te _ tegen	=EKa
te _ ten	@I=e
te _ uiterlijk	CKBa
te _ uw	aDFJ
te _ voor	<BL^
te _ wij	[DV:
te _ zero	q[%.
te _ ¤	W]I;
te betalen :	P=UH
te betalen bedrag	a>KI
te betalen door	Z?KJ
te betalen na	dDE6
te betalen voor	IN<d
te betalen vóór	CJ:j
te betalen zero	ga,6
te betalen ¤	SaJ9
te doen	bAM?
te doen het	aGAB
te gaan	CKc9
te innen	X@T;
te innen bij	X@T;
te la	bE=I
te laag	=MQ[
te laat	5+p=
te laat afgezegd	?;g<
te laat dan	JM<c
te laat geannuleerd	D6k9
te laat voor	DHb?
te late	8?aP
te late betal	8?aP
te lo	7bOF
te maken	V?OO
te maken op	EKj2
te ontvangen	^E@G
te passen	DKe<
te rekenen	>ESX
te schrijven met	KNd;
te storten	44dI
te storten voor	HF;e
te veel	<?WS
te veel betaalde	LMb;
te vereffenen	47l=
te vermelden	FC:g
te verrekenen	<EMa
te vervallen	=kA7
te voldoen	F;ZO
te voldoen binnen	KMc>
te voldoen op	VL;^
te voldoen per	6Gj7
te voldoen vóór	HDc>
te voldoen ¤	aBHK
te worden	B@S]
tea	BE;i
teacher	FFIa
team	202s
tear	?k<9
tear _ up	BdC9
tear this	Ef?8
techniek	[><M
tecnico	]7BJ
tegemoet	@EIa
tegemoetkom	9_T8
tegen	K)]U
tegen #	5D-u
tegen # #	>H2n
tegen _ #	4GIh
tegen de	<Ay%
tegen het	j1C:
tegen uiterlijk	NOb>
tegen uiterlijk #	NOb>
tegengeboekt	+x3*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	1s70
tegengeboekt op	9fA<
tegengeboekt op #	9fA<
tegenpartij	cH?@
tegenpartij betaalt	aMAF
tego	[0_9
tego _ betalen	aLAO
tego _ uw	hC:9
tego _ verrekend	ILe6
tego _ ¤	V>X<
tego is	?HUT
tego is verrekend	ILe6
tego op	i=;;
tego te	aLAO
tego te betalen	aLAO
tego van	g;I3
tego van ¤	X=T>
teil	73hJ
teil der	?Fh7
teil des	FFf7
teilbetrag	=AJg
teilbetrag #	6KYa
teilbetrag # :	9MIi
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	9MIi
teilbeträge	<CNZ
teilen _ uns	JIb?
teilen sie uns	JIb?
teilgutschrift	?Mi8
teilgutschrift _ #	?Mi8
teilhabe	dFB;
teilkasko	]:6S
teilnahme	:CfK
teilnahme _ lastschriftverfahren	ALe7
teilnahme am	;Jk3
teilnahme am lastschriftverfahren	ALe7
teilnehmer	=A_Q
teilnehmer _ lastschriftverfahren	AFg8
teilnehmer am	AFg8
teilnehmer am lastschriftverfahren	AFg8
teilweise	"8yJ
teilzahlung	:;h:
tejado	6A=j
tekort	BCi6
tel	BHDe
tel #	BHDe
tel # #	BHDe
tel _ #	BHDe
telecom	B@Dd
telefon	66Kf
telefonisch	E@ZL
telefonisch _ kreditkarte	NJ[>
telefonisch per	NJ[>
telefonisch per kreditkarte	NJ[>
telefono	D=c<
telefono _ #	HAe1
telefoon	@a:N
telepas	o>3:
telepeaje	KJh5
television	CC=b
television licence	DG?a
telken	SL@T
tell	[?NG
tell _ in	OLaC
tell _ the	IMc=
tell us	U@RJ
tell us the	IMc=
telt	3WWK
telt niet	9dH:
teléfono	A@h?
teléfono _ #	[MZ;
temp	H7_M
tempo	DCAb
ten	L_0V
ten #	cH>>
ten _ of	AGLa
ten _ op	=D>g
ten _ van	WU@G
ten _ verstuurd	CeB;
ten days	BD7l
ten instalment	<E?d
ten laatste	5<7r
ten laatste op	=D>g
ten laste	Y/FR
ten laste van	a2GM
ten onrechte	:l<7
ten onrechte verstuurd	CeB;
tenancy	d>H?
tenancy deposit	f?T7
tenant	=GNa
tender	u=O(
tender _ #	s@?,
tender ¤	s@?,
tender ¤ #	s@?,
tendrá	BCBd
tenemo	?<QU
tenemo su	FAl0
tenerne	M_H>
tenerne conto	M_H>
tenez	2nG>
tenez _ compte	9dKJ
tenez pas	DdME
tenez pas compte	DdME
tenga	GdN>
tenga _ cuenta	=aNE
tenga _ solo	Ff>7
tenga conto	4fKB
tenga conto solo	Ff>7
tenga en	=aNE
tenga en cuenta	=aNE
tenga la	_KL3
tenga saldo	cD6W
tengo	=JCc
tenir	:fFH
tenir _ de	9aV:
tenir compte	:fFH
tenir compte de	9aV:
tenni	88j;
tenni club	>?aH
tenuta	g@<Y
tenuto	:B[R
tenuto a	@Ld;
tenzij	8IZa
tenzij u	9JaU
tenía	JG]=
ter _ :	@e>:
ter _ van	;8l4
ter info	_c92
ter informatie	La0F
ter vervang	=:m0
ter vervang van	=:m0
tercero	H<WT
teresa	C?Ed
term	P<Cb
term #	2B?o
term : #	8FQX
term : dd	mJ24
term : net	BMHa
term : strictly	CEc>
term _ #	7ENa
term _ been	gG6<
term _ dd	mJ24
term _ net	BMHa
term _ strictly	CDb@
term are	JKCa
term has	aAW.
term iii	CKJa
term's	gIC6
terme	CHBd
termijn	Q.[P
termijn #	U=UI
termijn # #	QEd9
termijn # :	*ONv
termijn # juni	ANNa
termijn # van	cC;B
termijn :	4J9r
termijn _ :	*ONv
termijn _ er	YEV;
termijn _ juni	ANNa
termijn _ mei	<KJa
termijn _ uiterlijk	>MEd
termijn _ van	cC;B
termijn ontvangen	PCe/
termijn ontvangen er	YEV;
termijn van	aI>L
termijnbedrag	QB@[
termijnbedrag _ ¤	?K=f
termijnbedrag op	RLe8
termijnbedrag van	XI?Y
termijnbedragen	Y;BU
termijnbedragen :	2JXO
termijnbedragen : ¤	2JXO
termijnbedragen _ het	pH/<
termijnbedragen _ ¤	2JXO
termijnen :	?HXS
termijnen : geef	AMaA
termijnen _ #	E/eE
termijnen _ :	jI<>
termijnen _ geef	AMaA
termijnen _ ¤	bG<H
termijnen betaald	II]9
termijnen betaald #	II]9
termijnen van	gG8E
termijnen van ¤	bG<H
termin	*/aV
termin :	AH<g
termin : #	BH=f
termin _ #	@FJa
termin _ spät	LIg7
termin am	CCf7
termin mehr	FLc=
termin zu	>?XR
termin zu spät	LIg7
termina con #	]IO=
terminación	BbYB
terminación #	CbUC
terminada	[ET6
terminada _ #	[ET6
terminada en	[ET6
terminada en #	[ET6
terminado	J4aD
terminado _ #	UB9a
terminado en	dG:G
terminado en #	dG:G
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
termine :	<EMd
termine : #	<LCh
termine _ #	PK>Y
termine _ pagamento	FJ<d
termine di	@E5k
termine di pagamento	FJ<d
termine ultimo	BMAb
termini	9HTT
terminé	:Cj6
terminó	9=aO
terminó _ #	:A]R
terminó el	:A]R
terminó el #	:A]R
termo	DIBb
termo _ #	DIBb
terpstra	A=Da
terug	HMb@
terug :	[f62
terug ?	OOa@
terug _ #	Y>7W
terug _ de	79hE
terug _ het	>DfA
terug op	=ARY
terug van	ADi9
terug voor	GIi7
terug zodra	=Ag=
terugbetal	;>PX
terugbetalen	EC?a
terugboeken	HLa=
teruggaaf	]@[5
teruggeboekt	-if3
teruggebracht	>C>d
teruggebracht :	>C>d
teruggedraaid	)pb&
teruggeleverd	@A]M
teruggestort	2pE"
terugvragen	HLd;
terza	>?:g
terza rata	AMEa
terzo	gFB6
terzo pagante	iF<7
tesorero	YFQ>
tesoriere	?^[4
tessera	P>CV
test	7F+l
test #	F>Dc
test print	Gj?2
testa	AFDa
tevoren	D@UR
tevoren _ afgezegd	IEc;
tevoren zijn	IEc;
tevoren zijn afgezegd	IEc;
text	Q?5d
textform	CB@b
th #	<Nf?
th # th	<Nf?
th _ #	)G[i
th _ th	<Nf?
th _ usual	aNL?
th and	MOa?
th as	aNL?
th as usual	aNL?
th february #	>IJc
th instalment	BMKa
th january	?IFi
th january #	CLId
th or	<Nf?
th or #	<Nf?
th quarter	CNEa
than	HC@d
than # #	CKAi
than # days	LI?c
than # hour	FGaC
than # january	JMHa
than _ days	LI?c
than _ hour	FGaC
than _ january	JMHa
than your	HM@^
thank #	PI=S
thank # #	:OJe
thank :	aMR6
thank _ !	WI;Y
thank _ #	XK5T
thank _ :	7Kk7
thank _ sum	TEW:
thank _ visa	aM5P
thank _ your	2HlD
thank _ ¤	AOb@
thank and	NNd;
thank cash	mL:1
thank for	5UJa
thank for your	9KcK
thank the	TEW:
thank the sum	TEW:
thank you !	>MEd
thank you :	7Kk7
thank ¤	_L>D
thank ¤ #	_L>D
that	M:3r
that _ #	DG@c
that _ is	c>M;
that _ remain	MLa@
that _ ¤	>H6k
that date	?GaH
that is	GKBb
that money	?MaB
that the	VB3^
that this	b9K;
that's	U<5_
that's #	ANKa
that's _ #	@A?i
that's _ right	aMK<
that's all	aMK<
that's all right	aMK<
that's ¤	BFCc
that's ¤ #	BFCc
the # day	GZQ@
the _ !	[@HM
the _ #	R_=N
the _ account	P<SO
the _ amount	;@fF
the _ and	K9[N
the _ annual	GIaB
the _ app	[K>T
the _ are	X@5a
the _ at	6A>n
the _ automatically	1OpD
the _ below	AAi>
the _ bill	^9QE
the _ busines	@NYR
the _ by	RE3j
the _ cancel	YM^<
the _ change	DHe:
the _ charg	;_=T
the _ clean	aKX5
the _ clear	=C>f
the _ code	@Dd?
the _ come	M>QW
the _ cost	X8IU
the _ council	dIR7
the _ days	=bAD
the _ debit	=FYQ
the _ did	CaQ:
the _ direct	jE@0
the _ does	0D[W
the _ door	>GGa
the _ driver's	bGB=
the _ ending	RC?R
the _ fee	C4mC
the _ fees	DaT=
the _ filing	IZU8
the _ five	NNaA
the _ for	N1Ka
the _ forge	EGBa
the _ fund	[a>9
the _ go	DIKa
the _ has	aEDI
the _ have	IM@_
the _ hire	cKH9
the _ hour	FZY?
the _ if	IMBa
the _ in	O=d>
the _ instalment	8K]M
the _ into	MNc=
the _ invoice	?aR?
the _ isn't	DL<f
the _ itself	K?d?
the _ just	bNE>
the _ leav	QG=X
the _ line	GK@^
the _ list	TC7b
the _ man	BHBd
the _ may	>HVS
the _ money	ELCa
the _ month's	>OaK
the _ music	aFW4
the _ must	GM=e
the _ named	GLa>
the _ not	HB9g
the _ notice	KBa@
the _ number	@E4j
the _ on	aOS;
the _ once	BBaD
the _ one	J1[S
the _ online	JNe:
the _ only	=?R[
the _ or	HFa?
the _ pass	aJGB
the _ payment	]D1W
the _ pays	aLMB
the _ plan	ZL[;
the _ portal	<Hg:
the _ premium	ZJa=
the _ price	aNK@
the _ rate	bJ:J
the _ remain	GIr,
the _ saved	SN]:
the _ sent	=<cD
the _ shall	8G;g
the _ shown	]AW=
the _ side	ZMR>
the _ slip	aG?P
the _ so	]?a/
the _ stand	P3p&
the _ sum	SFY@
the _ that	DMCa
the _ the	BC>g
the _ this	P[8P
the _ to	8CXV
the _ under	cGC@
the _ until	<JK^
the _ up	]L<W
the _ value	K^>W
the _ visit	KaC@
the _ was	SaO9
the _ way	CLc@
the _ we	aBY?
the _ year	[A6Y
the _ you	e>FH
the _ ¤	Ta,^
the above	cCDJ
the above sum	ZGU:
the account is	S9ZA
the account stand	YHS8
the amount	[@c4
the amount due	]N9R
the amount has	X>UC
the amount into	MNc=
the amount is	NMd=
the amount leav	^LI@
the amount to	?MPU
the amount you	_M7X
the annual	DMBd
the app or	ALf:
the arrear	HNd=
the association	IH=a
the attach	Ib9Y
the back	;<N^
the balance	9OaK
the balance is	=H]T
the balance of	=TG^
the bank	PI8]
the bar	8V;_
the bill	6;bO
the bin clean	WLa9
the board	<A;j
the book	1D;p
the brace	C^<K
the camp	GMBa
the car	VaM3
the card	ZB[?
the card ending	cLG>
the card on	GEi4
the card saved	SN]:
the card we	dGP4
the card you	]FU@
the caretaker	DG>b
the case	^RP7
the case is	hV3?
the case will	?Gf=
the charg	X1a:
the charge	P=aE
the charge for	^H@J
the charge stand	ACc?
the check off	WMX=
the cheque	MMa?
the claimant	ALCa
the clean	HLg9
the club	?c@C
the club's	VAW9
the club's account	XAY3
the committee	;[[9
the company	>N_F
the cost	9HYP
the cost of	BIc>
the council	aCY2
the council meet	VKW>
the council pays	cMP<
the counter	aEY2
the county	eAN:
the county music	aFW4
the course	?Y?[
the court	KaNA
the court may	=LXQ
the court on	7fL@
the credit	a<KH
the credit on	[?S5
the customer	4EhJ
the cut	aGU:
the damage	CRg5
the date	EIaF
the date shown	PJh3
the day	R?SM
the debt	FFCa
the department	^H<V
the deposit	[=PG
the desk	S>SJ
the desk by	aBDG
the difference	XI_>
the direct debit	=FYQ
the draft	??eA
the draw	AJLa
the due	aIY:
the due date	aIY:
the easiest	GNe;
the easiest way	GNe;
the estate	S[V:
the estate has	aAU<
the exact	?Fh6
the exces	aJBE
the executor	8hK/
the family	AKe=
the fee	W;FX
the fee for	YAV?
the fee of	JD=c
the final	jKQ2
the final balance	fL><
the financial	FCDa
the fine	]H^5
the fine is	_L@H
the firm you	TLW?
the first instalment	>Ld?
the first of	:MFi
the first ¤	LM=Z
the form	CJg;
the form overleaf	EMe;
the front	^K=J
the front desk	_L@G
the full	5OYO
the full amount	=:Q]
the full balance	DY]4
the funeral	?[TB
the gate	EI<d
the government	@JQT
the half	]D?L
the hall	NaBB
the handset	DaD?
the holiday	ELCa
the house	5g2D
the invoice	9<YZ
the invoice date	NM7i
the job	GcC8
the last day	MOa@
the last five	NNaA
the last month's	>OaK
the late	<QYK
the late fee	C:k9
the late filing	IZU8
the law	CLFa
the mandate	VLZ@
the matter	@G@b
the moment	BMdA
the money	U=[D
the money leav	MK?Z
the muddle	<aBF
the new	eKL=
the next	bBJC
the next busines	@NYR
the night	CIBa
the november	CMAa
the office	EENa
the old	N>C^
the old forge	EGBa
the original	>^_3
the other driver's	bGB=
the other side	ZMR>
the other ¤	:KNc
the overdue	Ba<E
the park	J<bH
the payment	PJt(
the payment of	aNH<
the payslip	CIj0
the penalty	@Qf6
the phone	>HYU
the place	F@_D
the plumber's	CFb@
the policy	IW:a
the post	<aa6
the premium	U@n.
the premium of	=Gf<
the price	[Ja:
the property	EI6g
the qr	IM;d
the rate	YJP@
the rate on	YJQ=
the receipt	DGo-
the regatta	JYT=
the regatta did	JYT=
the remain balance	GLb<
the rent	S<_E
the rental	VN]=
the repairer	^GL;
the repairer direct	^GL;
the right	:9gA
the right one	H;e?
the right to	?HH_
the same	MR<]
the school	YJ=S
the school app	aLCH
the second	@F>i
the shop	BIHa
the slip	>KaL
the society	B]@O
the statement	KG>c
the student	FIh6
the subscription	BKd=
the sum	A<bF
the sum is	AKd<
the surcharge	4Ji:
the tax	GL9h
the tenant	CLa?
the term	ENAa
the third	GKDa
the time	>LaL
the tin	GMBa
the toll	LCe<
the total shown	cG<C
the tour	CHDc
the treasurer	@FaH
the trial	Z]C@
the tuition	CEaC
the tuition fee	GHa>
the university	_JL:
the upper	IHa@
the usual	aFEA
the vehicle	ONa?
the visa	]KS9
the visa you	VLV?
the water	?BcN
the week	BIDa
the whole	aLBJ
the whole bill	hI;7
the whole of	WSQ?
the whole ¤	KO@b
the work	>iS2
the wrong	C^V7
the year #	aIIB
the year :	2Lj:
the year ¤	][4I
the yearly	WK<R
the zoo	EcF?
the ¤	MaBK
the ¤ #	MaBK
their	D9Fe
their share	4MkA
them	K=Da
them _ once	LOb=
them at	LOb=
them at once	LOb=
themselv	S@]@
then	;;Mf
then #	BKFe
then # of	CMHb
then _ it	BMaA
then _ of	BLCd
then _ on	ELAa
then _ the	NLcD
then claim	:EfB
then claim it	CMb@
there _ no	>?P[
there _ noth	TZI<
there is no	DBBa
there is noth	Z^.6
there was	:@cJ
there was noth	:@cJ
there's _ #	AGf?
there's a	EDBe
there's no	H[@W
there's noth	dHDB
there's ¤	AGf?
there's ¤ #	AGf?
thereafter	G;:e
therefore	1?Kd
these	U;1j
they	I?4f
they're	@FCd
thibodeau	?CGb
thing	^@=P
third	O9Ga
third _ payer	UBZ1
third instalment	KE>]
third party	UBZ1
third party payer	UBZ1
this	[TX2
this _ #	?@Ma
this _ :	d>0_
this _ ?	CDdA
this _ an	:gDK
this _ and	KeY'
this _ are	kI78
this _ at	aK>I
this _ be	@FAb
this _ been	aJCA
this _ charg	:;n+
this _ charge	Y]M6
this _ directly	gI;A
this _ fall	CaDE
this _ for	R7k.
this _ from	aAKN
this _ has	aaC8
this _ have	aO@>
this _ in	e]4A
this _ instead	H8RW
this _ invoice	aG?D
this _ it	lJ:3
this _ my	Fc??
this _ need	IIdC
this _ no	AcK;
this _ notice	Df?9
this _ now	?EWT
this _ off	jVK'
this _ on	PT]:
this _ open	:FcA
this _ payable	?Ff@
this _ please	U7a-
this _ replac	C8n3
this _ subscription	EWX>
this _ supersed	B:g<
this _ thank	aL9Z
this _ the	U5WL
this _ through	gF?9
this _ to	R>RM
this _ was	gPG/
this _ what	9CdN
this _ will	gEK<
this _ with	aVU6
this _ within	AKbA
this _ year	SHa8
this _ you	IEgD
this _ your	f9a3
this _ ¤	]I9a
this account	_DW6
this account :	CIc<
this account in	WW@C
this account with	[IQ=
this amount	YT>S
this amount to	cD@F
this amount was	e=>H
this assessment	iM6G
this at	fN?;
this bill	VQa3
this bill :	kD3K
this bill by	SHa@
this bill has	Bg9D
this bill in	bGBD
this bill please	W6R@
this bill replac	K?cB
this bill to	7FQX
this bill was	YNQ7
this by	7ANh
this by #	BG8q
this charge	G[[-
this charge has	>bCD
this copy	X?V@
this date	IEb>
this debt	CaS4
this debt off	F[Y5
this document	;g?<
this doesn't	AHaB
this fee	8Sh+
this for	NMa@
this half	YFY4
this half year	SHa7
this invoice	gJO2
this invoice :	jJ3J
this invoice for	Y6[<
this invoice has	_VA=
this invoice in	bT6A
this invoice is	OaL8
this invoice on	ZaB6
this invoice replac	B=h6
this invoice supersed	B:f=
this is	<HZQ
this is a	I6dJ
this is not	SXN9
this is now	?EWT
this is your	;<aK
this letter	@@TW
this money	Kd:A
this month's	:9cE
this month's charg	:;n+
this must	JN@c
this no	1>j<
this notice	=QEa
this notice is	VF?]
this one	BgS>
this one by	FMaD
this one instead	H8RW
this one yourself	KIf=
this one's	=DUT
this order	bHO2
this part	D;f>
this part for	D;f>
this payment	bKD>
this penalty	a^O/
this penalty charge	_La4
this placement	VKW>
this policy	>?i;
this portion	B6^O
this portion for	B6m=
this premium	Z]@?
this property	YJQ=
this quarter	_2T8
this renewal	<_a5
this rent	aDJ7
this slip	BIe?
this statement	a<[4
this statement is	_>T6
this sum please	OLX@
this sum will	aN?F
this tariff	BJaA
this term	a>X6
this term has	aCZ0
this term's	aLI@
this through	gE:<
this through your	gE:<
this time	N]Q=
this visit	Na8H
this year's subscription	EWX>
thoma	==Aj
those	/4aV
those who	FG<f
three	KN1c
three _ of	DK@d
three busines	IMc>
three busines days	IMc>
three days	cEK<
three month	@H?e
through	n:G;
through #	EH@a
through # #	EH@a
through :	PL;[
through _ #	NF8Y
through _ bank	aD;K
through _ tax	^L[8
through _ the	bNAB
through on	gE:?
through on the	bNAB
through payroll	VG]7
through your	a?NG
through your tax	^L[8
thru	<EFb
thu	FJHa
thu #	FJHa
thumb	HGIa
thumb garden	HGIa
thur	=JAg
thur #	CLGa
thur _ #	DKCb
thursday	:D:o
thursday #	CHIc
thwaite	FDHa
ti	[3GU
tick	FF;g
ticket	V?KO
ticket #	?;;n
ticket _ #	/m0<
ticket _ carico	/Ei?
ticket _ per	KEd<
ticket _ à	?Li6
ticket a	/Ei?
ticket a carico	/Ei?
ticket da	HLc<
ticket dovuto	F[M8
ticket modérateur	5@VW
ticket modérateur à	?Li6
tidwell	?;?d
tiempo	FFBa
tien	^5BZ
tien _ :	AMaA
tien _ hacer	eF:;
tien _ van	eG?=
tien keer	UK>W
tien que	a;V:
tien que hacer	eF:;
tien termijnen	_DS1
tien termijnen :	AMaA
tien termijnen van	eG?=
tienda	0:Fm
tienda _ conveniencia	<KRZ
tienda de	:GNa
tienda de conveniencia	<KRZ
tiene	^D9Z
tiene #	/AeC
tiene _ el	LH^@
tiene _ hacer	L>PW
tiene _ pagarla	?dB=
tiene _ pagarlo	Ga<P
tiene _ recibo	,DhH
tiene _ saldo	WJT;
tiene domiciliado	<L^O
tiene domiciliado el	<Li:
tiene el	9MdN
tiene el recibo	;MeH
tiene que	OZ8W
tiene que hacer	L>PW
tiene que pagarla	?dB=
tiene que pagarlo	Ga<P
tiene un saldo	WJT;
tienen	2EfR
tienen _ hacer	?McD
tienen que	3In?
tienen que hacer	?McD
tienrittenkaart	^<]0
tier	L<]H
tier _ :	XFT<
tier _ intégral	tF->
tier _ partiel	<NdC
tier _ refusé	:GQY
tier garant	0Fr?
tier garant :	2FnA
tier payant	a=V7
tier payant :	kI6?
tier payant intégral	tF->
tier payant partiel	<NdC
tier payant refusé	:GQY
tijd	6>La
tijden	D?Aa
tijdig	?A^R
tijdvak	FN@c
tijdvak _ #	FN@c
tikkie	l9b"
tikkie _ #	kI;4
tikkie is	a>U>
till	8@4t
tilleul	Z?6W
timbro	>:YU
time _ may	JLf8
time and	ILa?
time of	dAX4
time so	aOBD
time ¤ #	ZJY?
tin	CI@e
tip	.@cP
tip _ à	BJe:
tip sepa	5GfI
tip sepa à	BJe:
tipo	26XT
tipo de	;8d?
tischlerei	c52K
title	QD<Y
title _ the	RF=W
titolare	e4I6
titolare del	@GUW
titolo	7E1i
titolo di	D?:g
titre _ #	Aa;Z
titre _ dons	BcB=
titre _ nous	8k9D
titre _ recett	Ec=B
titre _ recette	8Hb4
titre d'information	aS@C
titre de	5R]6
titre de recett	Ec=B
titre de recette	8Hb4
titre des	BcB=
titre des dons	BcB=
titre exécutoire	??QT
titre n	B]=W
titre n #	B]=W
titulaire	[@SC
titulaire _ compte	?He<
titulaire du	?He<
titulaire du compte	?He<
titular	R.H[
titular :	7=3p
titular _ la	UE]=
titular de	UE]=
titular de la	UE]=
titular del	YE>Y
tjeerd	LF^<
tl	?ILc
to #	4JAx
to # jan	DNJa
to # january	BNMa
to # jun	>LHf
to # march	6LaJ
to # september	?LGf
to :	EF>k
to : rose	JKJa
to _ !	fH2O
to _ #	8CV]
to _ :	;BaU
to _ about	FFBb
to _ account	l4L5
to _ and	Y>4]
to _ are	GLAa
to _ bank	?M]R
to _ banker	]JR@
to _ bill	CLdA
to _ branch	KM_@
to _ by	LFaC
to _ card	xCD'
to _ club	HcG;
to _ club's	XAY3
to _ collect	jMC=
to _ date	LIf:
to _ debit	aGX@
to _ draft	gM?:
to _ ending	Q^4F
to _ for	lO?3
to _ from	:J<h
to _ future	=NdG
to _ good	TG>U
to _ if	FDj7
to _ in	CZ;a
to _ includ	CN?d
to _ invoice	a:[9
to _ jan	DNJa
to _ january	BNMa
to _ jun	>LHf
to _ lane	LKf;
to _ march	6LaJ
to _ my	>NaE
to _ no	_IF@
to _ not	5Dh<
to _ off	bM:N
to _ one	FLaD
to _ or	GNDa
to _ paid	*GdR
to _ payment	EIe?
to _ rent	GLa@
to _ rose	JKJa
to _ september	?LGf
to _ settl	%Fv<
to _ so	FH?_
to _ taken	aM7^
to _ tenant	BJaA
to _ the	6@XZ
to _ to	SM@Z
to _ until	;KdA
to _ up	UHk6
to _ with	2HU^
to _ you	:WFW
to _ your	1Sq8
to an	FNBc
to and	CN?d
to and includ	CN?d
to avoid	QE4c
to be	P@ZL
to be collect	jMC=
to be debit	cM@@
to be draft	gM?:
to be paid	*GdR
to be settl	%Fw<
to be taken	aM7^
to cancel	_>c:
to cancel your	LKaB
to card	Ka:F
to card ending	Fa;L
to change	;MaH
to charge	DMc:
to clear	DGl4
to collect	7?kA
to collect your	=LeB
to collect ¤	5CaH
to collection	3?j8
to come	<DYR
to customer	=g6D
to date	R;a9
to date :	-AfR
to do	b=MC
to do a	bLF=
to do so	FH@_
to enroll	IJb=
to follow	;b8E
to get	AJ>e
to go	WF<T
to hand	ANc?
to have	/HbZ
to have your	?Mf<
to hold	DLBf
to hold the	GNFb
to it	9A]W
to keep	@I>h
to late	IK=d
to make	@LZN
to master	YGU<
to master account	YGU<
to mastercard	aKE@
to me	HJFa
to medicare	aG@C
to our	@ANa
to our solicitor	KLb=
to parent	Z>X>
to patient	X7d3
to pay by	SGj0
to pay in	IO?a
to pay off	bM:N
to pay on	Fc3Q
to pay the	?GWT
to pay your	TK]>
to pay ¤	Z><a
to payer	:HcD
to reach	<JM]
to reach us	<JNa
to read	Cd?;
to read your	Cd?;
to renew	;IBe
to ring	^Ma9
to ring us	_M^6
to schedule	MNb?
to secure	H@b@
to see	DDCd
to send	aGPG
to set	@Hk5
to set up	ILe8
to settle	[8U?
to settle this	RL_;
to show	@^;P
to start	MK<e
to stay	;IaF
to stay on	?IXO
to switch	BMe@
to take	>MFd
to that	LIe<
to that date	LIf:
to the branch	KM_@
to the card	rH9/
to the club	HcG;
to the club's	XAY3
to them at	LOb=
to this	X7RN
to this invoice	a:a7
to us and	_LF@
to us by	@J<m
to us for	INb?
to visa	eLA>
to visa ending	cLA@
to waive	E:g;
to withhold	HIaD
to you	RQZ8
to you for	bX5?
to you in	@_>N
to your	p6U,
to your account	V;e,
to your bank	?M]R
to your banker	]JR@
to your card	eER8
to ¤	CGGa
to ¤ #	CGGa
tobia	??Cf
toca	6GOa
toca _ usted	EKa?
toca a	EKa?
toca a usted	EKa?
toch	A?^F
tochter	RB<_
toda	_:CR
toda _ cuota	fCE1
toda la	T=NQ
toda la cuota	[IR5
todavía	<JLa
today	=3N]
today _ #	AHAc
today _ claim	ACi4
today and	;Fk5
todo	X<AZ
todo _ consumo	cHD:
todo _ mese	dL@A
todo _ recibo	=HXV
todo el	VI9a
todo los mese	dL@A
todo los recibo	=HXV
todo pagado	gN<9
todo su	YIN@
todo su consumo	YIN@
toegekend	2kO-
toegepast	^0^.
toegezonden	CSi2
toeristenbelast	?>Bg
toernooi	A_K9
toernooi afgelast	A_K9
toeslag	9>fJ
toestemm	EKj6
together	_=9L
together with	fMH;
told	9I>j
told us	>K@c
toll	K6M^
toll _ #	?G@b
toll _ ¤	cES>
toll notice	FI?d
toll of	gH]/
toll of ¤	gH]/
tolto	gK<1
tom the	IY[7
tom your	SN]:
tom's	YKd1
toma	P=4Y
toma :	YE>M
toma de	8F=i
tomador	BU:b
tombe	?d=>
ton	G=1j
toneel	:CCi
toneel #	;GEg
tonelli	a;2K
tonte	^CN<
too	E;aO
too late	_NN>
too low	?Hk5
took	aE5L
took _ #	UL;]
took _ of	_F<J
took care	_F<J
took care of	_F<J
top	R9Aa
top #	7@2s
top up	5EYR
topp	[GV9
topp _ automatically	[GV9
topp up	[GV9
topp up automatically	[GV9
torino	<CFg
tornato	D<n/
tornato insoluto	G?i4
torneo	@RTN
torneo _ suspendió	FSY;
torneo se	FSY;
torneo se suspendió	FSY;
torre	FEJa
tort	9b7R
tot	-GiI
tot #	9A?p
tot # #	AH;j
tot # januari	DI;j
tot # uur	HEaE
tot _ #	=D6p
tot _ heden	B@d@
tot _ januari	DI;j
tot _ van	KEaB
tot de	79s.
tot nihil	=e8@
tot op heden	B@d@
totaal	J1<g
totaal #	iE98
totaal _ :	hDJ6
total	IW1c
total #	D)cN
total # #	2=?p
total # :	L>h*
total # votre	NE[:
total # ¤	P2NX
total :	W0FR
total : #	[4MD
total : ¤	<D:j
total _ #	aNG@
total _ :	BqQ.
total _ by	LN5l
total _ chf	RMd8
total _ de	nC0J
total _ due	7D7r
total _ esta	aI@G
total _ facture	DcE?
total _ ingresar	ZK=V
total _ la	XcA3
total _ n'avez	5jEH
total _ on	aG=G
total _ pagar	J4Oa
total _ parcialmente	KHa>
total _ payer	AJGa
total _ régler	aD?K
total _ verser	E>]R
total _ votre	L@VO
total _ ¤	PR8d
total _ à	:a?J
total a ingresar	ZK=V
total a pagar	J4Oa
total amount	8I4q
total amount due	DJ?f
total appelé	EDHa
total charge	;HDe
total charge :	;HDe
total chf	C;aF
total chf #	KDc<
total de	Xf6A
total de esta	aI@G
total de la	^_F(
total del	aM7>
total due	i8<A
total due by	LN5l
total due ¤	UE7a
total dû	KGa@
total dû chf	RMd8
total en	>D[P
total for	BHJd
total ht	>:Ce
total now	DB=g
total now due	FF?d
total o	KHa>
total o parcialmente	KHa>
total of	bH?E
total payable	?J;f
total payable :	AL<d
total pedido	JEa<
total pedido #	JEa<
total pendiente	g=)e
total rs	BEKf
total shown	cG<C
total sur	:iC:
total sur facture	DcE?
total sur la	?aHD
total ttc	8=>p
total ttc #	DEEa
total ttc :	BHDd
total vous	5jEH
total vous n'avez	5jEH
total zero	Qa>G
total zero ¤	Oa?G
total ¤	V.DY
total ¤ #	W3HS
total à	Z5DO
total à payer	AJGa
total à régler	aD?K
total à verser	E>]R
totale	Ha>M
totale #	;4Ve
totale # :	BLa<
totale # ¤	E>;g
totale :	W>JR
totale _ #	GeU9
totale _ :	BLa<
totale _ cartella	EaE@
totale _ da	C[=[
totale _ pagare	T;IP
totale _ ¤	=RI]
totale accordée	:j7<
totale bolletta	<<>g
totale chf	a>Z<
totale chf #	a>Z<
totale da	O8EX
totale da pagare	T;IP
totale de	I_D@
totale della	Cj<=
totale della cartella	EaE@
totale documento	9RKZ
totale documento ¤	EXP7
totale euro	BFDc
totale fattura	@QAY
totale iva	BDGb
totale ordine	JKa>
totale ordine ¤	JKa>
totale ¤	>fBD
totale ¤ #	>fBD
totalidad	Wc<-
totalidad _ la	?k:<
totalité	oa8"
totalité _ frai	eK?@
totalité _ le	bF;H
totalité _ loyer	SGV?
totalité de	VX<L
totalité des	hI=>
totalité des frai	eK?@
totalité du	b<M2
totalité du loyer	SGV?
totalité par	fG6C
totalité par le	bF;H
totalmente	m<7:
toujour	*:kL
tour	5=<q
tour to	>KFf
tous	@><g
tout _ de	==l3
tout _ entraîne	GD=c
tout les	CKl5
tout paiement	<Gh<
tout retard	?>[T
toute	a4HT
toute _ consommation	lB74
toute _ de	@Ch5
toute demande	KGf7
toute question	AG=b
toute réclamation	DJ8g
tovaglie	DAGd
town	;=>n
town council	GDFa
tps	<==m
tps #	DEAf
tps # %	JIGa
tps _ %	JIGa
tra	>_<W
trabajador	aB<P
trabajo	Pe7G
trade	?GXW
traer	???c
traffico	<:aT
traffico _ non	?>h?
tragen	0>gE
train	(p-9
train #	9FLj
traitement	^=:K
tramitada	?<ZV
tramitada _ cuota	IFdA
tramitada última	IFdA
tramitada última cuota	IFdA
tramite	tB35
tramite _ il	cEE?
tramite addebito	aL@F
tran	DCBb
tranch	ACBb
tranche	?DFd
tranche _ #	CJLa
tranne	7Jj:
tranne _ franchigia	7Jj:
tranne la	7Jj:
tranne la franchigia	7Jj:
tranquila	iD:3
tranquillo	gG?9
transacción	b?[0
transaction	a6M=
transaction #	pJ-4
transaktion	CEg5
transazione	n-]#
transazione negata	%5s=
transcurrido	?=M[
transcurrido _ plazo	HI=b
transcurrido el plazo	HI=b
transfer	@DEg
transfer #	WG7V
transfer :	@O@b
transfer _ direct	MKa>
transfer _ one	JIj2
transfer _ ref	OKf5
transfer by	BN9j
transfer no	@L^K
transfer no direct	ALaE
transfer quot	=Kc>
transfer this	IIaB
transfer this one	JIj2
transfer to	AM@e
transfer within	LMg9
transfer within #	LMg9
transferencia	69Z]
transferencia ?	FMh4
transferencia _ #	P>PQ
transferencia _ cuenta	8Il4
transferencia _ del	[Bd1
transferencia _ el	CM<f
transferencia _ la	bJ1_
transferencia a	2K0u
transferencia al	6CZQ
transferencia ante	5Fo4
transferencia ante del	5Fo4
transferencia del	RCZ6
transferencia del #	RCZ6
transferencia domiciliación	<Hi7
transferencia el	WD;T
transferencia en	;KaE
transferencia en cuenta	;Kj5
transferencia no	?Kg=
transferencia o	GN6g
transferencia periódica	YBY)
transferencia recibo	<Mj5
transferr	7KWU
transfiera	NE>^
transmettez	4Ap=
transmi	[8V@
transmi _ votre	aK?M
transmi au	S9a9
transmi à	[J:T
transmi à votre	aK?M
transmise	;>^M
transport	JG:b
transport _ #	;IJh
transporte	R=Ca
tranter	ACHc
tras	j>B+
tras _ su	TGS<
trascorsi	>AcA
trascorsi #	GDf;
trascorsi # giorni	GDf;
trascorsi _ giorni	@Bm4
traslado	Ce@8
trasloco	BBaJ
trasporto	B;Mc
trasporto e	DB>f
tratamiento	)7iA
tratamiento de	9F6k
trattenuta	l5V%
trattenuta _ busta	SAW6
trattenuta _ pensione	d=O0
trattenuta _ stipendio	bA??
trattenuta _ sua	aJAE
trattenuta dalla	cBE8
trattenuta dalla pensione	]CL;
trattenuta dalla sua	aJAE
trattenuta in	PAa2
trattenuta in busta	SAW6
trattenuta sulla	aAR8
trattenuta sulla pensione	aAR8
trattenuti	iC99
trattenuto	{2;(
trattenuto _ busta	gH;>
trattenuto _ caparra	a>CE
trattenuto _ cedolino	[CU@
trattenuto _ deposito	bI:D
trattenuto _ pensione	fE?:
trattenuto _ stipendio	Y>VB
trattenuto dal	bI:D
trattenuto dal deposito	bI:D
trattenuto dalla	k8=;
trattenuto dalla caparra	a>CE
trattenuto dallo	Y>VB
trattenuto dallo stipendio	Y>VB
trattenuto in	eH;@
trattenuto in busta	eH;@
trattenuto sul	[CU@
trattenuto sul cedolino	[CU@
trattenuto sulla	aJF?
trattenuto sulla pensione	aJF?
travail	R==]
travaux	1NTa
travaux _ #	:@h9
travaux voté	ML]@
travel	W<PM
travel account	[KN<
tre	N:NV
treasurer	2WHS
treat	>]:T
treatment	XX.M
treatment _ #	b<<C
treatment estimate	If?;
tree	?@Ac
trekken	:j=4
trekken _ in	=f@8
trekken wij	=f@8
trekken wij in	=f@8
tremblay	B?Fa
trenta	OO=c
trenta giorni	OO=c
treppenhau	<<>j
treppenhau _ #	EEEa
tres	H9>l
tres _ están	RAX9
tres cuota	O@SL
tres cuota están	RAX9
tres mese	=B6j
treviso	>>5o
trial ended	FdO5
tribunal	49R^
tributaria	DB@c
tributario	DGGa
tributi	;@R^
tributo	>5Xa
tributo _ dovuto	E>k8
tributo provinciale	AB>d
tried	.>aY
tried _ charge	DMc:
tried to	3GaW
tried to charge	DMc:
trier	ED:c
trier vos	GD:b
trim	:<;m
trimestre	J5S[
trimestre #	8J7q
trimestre :	=MCb
trimestre _ #	6H=h
trimestre _ a	bH8U
trimestre _ la	BFc<
trimestre _ pas	5FaH
trimestre de	4EWW
trinkwasser	?IFa
trio	>Jc@
trio #	>Jc@
trio # #	>Jc@
trio _ #	>Jc@
trip	CM:f
trip _ #	<KJg
tritt	@:WZ
troi	D88q
troi _ :	FI@b
troi ans	@EdA
troi fois	QD9e
troi versement	DIDb
troisième	S@:b
trombone	?COZ
trop	URT<
trop _ de	[@U9
trop perçu	b:O:
trop perçu de	[@U9
trop tard	;KWT
trotz	88Eh
trotz mahnung	<CF_
trotzdem	>@ST
trouverez	<FEc
trova	<C5l
trova in	<F:h
truck	C@@b
trust	a50Z
try	D?8g
try _ card	?OJa
try again	UB=Z
try your	>KGb
tráfico	A:VX
tránsito	9<u3
trägt	X2a>
trägt _ arbeitgeber	cG??
trägt _ hausverwaltung	LAb8
trägt _ krankenkasse	UIS:
trägt _ pflegekasse	;CRU
trägt der	SHV>
trägt die	M8MX
trägt die pflegekasse	;CRU
trägt ihr	cG??
trägt ihr arbeitgeber	cG??
trägt ihre	aFO3
trägt ihre krankenkasse	UIS:
trésor	W?AW
trésor public	W?AW
trésorerie	HF=d
trésorière	T=6a
tsa	BDEb
ttc	?-Rb
ttc #	aD>M
ttc :	=E@e
ttc : #	=E@e
ttc _ #	ZC:T
tu	l4-V
tu _ de	;BId
tu _ el	fMH:
tu empresa	eDB9
tu licencia	XFP>
tu peux	KM;c
tu tarjeta	jDY#
tu visa	^MU?
tua	W:KR
tua _ non	=Ij4
tua carta	aHS8
tua scuola	XLV8
tuesday	=E@l
tuesday # january	EJMa
tuesday _ #	BLGb
tuesday _ january	EJMa
tuin	MD;]
tuin #	AFEc
tuin _ #	FLCa
tuition	];4Y
tuition :	f?3@
tuition _ #	9UAb
tuition _ ¤	WH9Y
tuition fee	ZD[7
tuition invoice	@QCZ
tuition is	>HDb
tun	mC=7
tunde	GCEa
tuned	<CAi
tuner	CBEb
tuning	9><i
tuo	P@JT
turismo	A?Ce
turn	E6ZQ
turn _ and	F@]J
turn down	49bF
turn on	GMaE
turn up	JJBa
turnen	CEDa
turnhout	@BHd
tus	;=rB
tussen	6=dL
tussenkomst	/:o1
tussentijdse	BA;d
tutela legale	VEW:
tutta	_N@P
tutte	i7<I
tutte _ rate	hH4?
tutte le	m:=4
tutte le rate	hH4?
tutte pagate	>EE_
tutto	m*7L
tutto _ a	f3JN
tutto il	?FBa
tuttora	B?SY
tv	B9Le
tv _ già	NLa;
tv non	HDc>
tv è	VIT9
tv è già	NLa;
tva	B2Qb
tva #	BE9t
tva # %	BD9t
tva _ #	A@Dj
tva _ %	@CVX
tva à	GLGa
tvac	>EJe
tvq	==<k
tvq #	GEBd
tvq # %	IIGa
tvq _ %	IIGa
tw	W@W:
tw #	W@W:
tw # has	W@W:
tw _ has	W@W:
twee	98Jf
twee jaar	BB>b
twee keer	aKCB
tweede	:(Sr
tweede _ #	QG9V
tweede termijn	=:cS
tweepersoonskamer	?<Dj
twice	Di3E
twice _ mistake	FbE=
twice by	FbE=
twice by mistake	FbE=
twint	m0U,
twint #	h84:
twint :	>Gl2
twint _ #	AD?d
twint _ :	kAG/
two	/8@u
two _ :	EN@a
two _ to	;Mg:
two halv	LI?]
type	fV</
type :	iZ6,
typklasse	EJ@a
täglich	J@Fa
técnico	=@P]
técnico :	=C@d
télé	>EBd
téléphone	L:[K
téléphone _ #	TCc/
télépéage	WEh1
término	@CJb
título	6[>S
tösstalstrasse	EGIa
tösstalstrasse #	EGIa
tösstalstrasse # #	EGIa
tösstalstrasse _ #	EGIa
tú	3>n<
u	?QP[
u #	:CSY
u _ #	/<cM
u _ :	:G>f
u _ aan	<Aj?
u _ alleen	W:Z<
u _ automatische	BOaJ
u _ bedrag	HM>c
u _ betaald	8<v+
u _ betaalt	INe8
u _ betalen	M<l4
u _ bij	g1CA
u _ dan	F?5k
u _ de	=AgD
u _ dit	QV8[
u _ dus	^?R?
u _ een	NXY9
u _ eerst	EMi4
u _ en	;aL=
u _ geen	c7BM
u _ gemachtigd	=KhA
u _ herinner	J;PZ
u _ het	3=qA
u _ in	@C7h
u _ kosten	FUV9
u _ kwijtscheld	8j:6
u _ laat	JM<c
u _ nog	:@YO
u _ onze	Kb@>
u _ ook	=AST
u _ op	:@Z[
u _ over	>_T8
u _ per	bM;R
u _ premie	ILe7
u _ reken	1Uk4
u _ restant	KMf:
u _ te	2Qv(
u _ u	aQ<T
u _ uw	8;L^
u _ van	/aHL
u _ via	fM?@
u _ voor	Q>IY
u _ vóór	MO=d
u aan	PD@a
u al	cA>J
u al betaald	IGbC
u alle	?G_I
u apart	C@i8
u bent	aPM6
u bent ons	[IS=
u betaalde	<HVT
u betaalt	5BQb
u betaalt de	:EjB
u betaalt deze	3NlI
u betaalt eerst	EMi4
u betaalt via	hM;A
u betaalt zelf	=JUU
u betaalt ¤	CKf<
u bij	G?_F
u bij het	1Ho:
u bijbetalen	LOd<
u dat	EGBa
u dat niet	JK=a
u de	FPb:
u de kosten	FUV9
u de premie	ILe7
u de reken	8Cj7
u deze	CCaJ
u deze herinner	KEgA
u dient	=GcR
u dient deze	>Mg@
u dit	GJ;f
u een	<HO^
u een machtig	@MaE
u geen	9aDO
u geld	LOd<
u geld terug	LOd<
u hebt	T9SK
u hebt ons	LI@a
u heeft de	84aP
u heeft een	d<T3
u heeft geen	f=1U
u heeft ons	fK;A
u heeft uw	@MLZ
u het	:EeH
u het restant	KMf:
u hoeft	bU3J
u hoeft deze	[[8H
u hoeft dus	W@Z@
u hoeft niet	jQ8:
u hoeft zelf	aNEG
u in	<V8g
u intussen	NHaE
u intussen betaald	NHaE
u krijgt	aY1P
u krijgt deze	e>@D
u krijgt een	AaIJ
u krijgt van	=JBa
u krijgt ¤	aJF=
u kunt	5af1
u kunt de	FHaD
u kunt deze	GZa.
u kunt ook	ADd<
u kunt uw	IDaC
u maakt	KA;b
u met	XGW=
u moet	85Ch
u moet de	I8k:
u moet dit	?LOV
u moet nog	FIaA
u niet	KO9e
u niet dan	EE?a
u niet te	<Ya=
u niet voor	_G@J
u nog	?KcH
u nog zelf	BNg<
u nu	NNa@
u ons	O6j&
u ons gemachtigd	=KhA
u ons ¤	^BO<
u ontvangen	Q8OT
u ontvangt	Ie9L
u ontvangt deze	O<<a
u ontvangt een	=]V<
u op	T>QN
u staat	Q[T<
u te	H8Bb
u te betalen	T=[B
u te laat	JM<c
u terug	<AXR
u uw	@_c2
u vergo	Da;H
u verhuizen	HG=b
u verhuizen ?	HG=b
u voor	LCbA
u voor de	ELm0
u voortaan	@Kd<
u weer	6GXP
u weggooien	IXU9
u wel betalen	KG_@
u wordt	6;m6
u zelf	3BdK
u zelf aan	KJe:
u zelf over	@Ie;
u ¤	Z<CY
u ¤ #	7DNa
udo	DCIb
ueberweisen	_=a6
uf	QA@X
uf #	7BHk
ufficio	98+z
ufficio crediti	JIAa
ufficio tributi	FE:e
uhr _ #	?KDc
uhr im	EJEa
ui	M@E^
ui #	M@E^
uit	AcM@
uit _ de	KF^;
uit coulance	;n07
uit dan	ENBa
uit de	b97S
uit dienst	=Ee>
uit handen	B=g9
uiterlijk	CE,p
uiterlijk #	;J7r
uiterlijk # #	FL8g
uiterlijk # februari	>J?h
uiterlijk # januari	BL;j
uiterlijk _ #	GI1l
uiterlijk _ februari	>J?h
uiterlijk _ januari	BL;j
uiterlijk betalen	CMCd
uiterlijk op	8FOc
uiterlijk op #	:IAk
uiterste	3AFd
uiterste _ :	<NCh
uiterste betaaldatum	7CJ_
uitgekeerd	7ETa
uitgevoerd	?[KC
uitker	cB@M
uitsluitend	EbC>
uitsluitend _ de	EbC>
uitsluitend voor	EbC>
uitsluitend voor de	EbC>
uitstel	A@aG
uitvaart	[I<S
uitvoer	eC=A
uitvoer _ #	fF><
ultima	6Am=
ultimo	M4WI
ultimo _ registrato	DKg9
ultimo _ utile	@JBb
ultimo giorno	:H8k
ultimo giorno utile	@JBb
ultimo pagamento	DKg9
ultimo pagamento registrato	DKg9
ultimo sollecito	F=^D
um	A@:o
um #	IF?a
um # uhr	DJIa
um _ bis	JL?a
um _ uhr	BFDd
um _ überweisung	<IXO
umlage	@>?g
umsatzsteuer	08_T
umsatzsteuer #	8?i7
umseitig	>Ee=
umsätze	;<cN
umzug	FLi8
un	(?^e
un #	<DXR
un # %	<DXR
un _ !	JEh7
un _ %	<DXR
un _ :	^KJ;
un _ ?	D?i<
un _ a	MW8b
un _ di	1C[P
un _ en	0;^^
un _ est	?GDb
un _ et	Ji4I
un _ gratuit	KLc:
un _ in	0Bg>
un _ interac	FMj5
un _ ne	LMb@
un _ no	Ib=L
un _ per	HEg8
un abono	FDk4
un adeudo	>Ie;
un altro	SaT5
un an	FE<i
un anno	EJ>b
un autre	DMbA
un año	HI;b
un bizum	GHaC
un bizum de	HId;
un bonifico	8BcD
un buraliste	BK>c
un chèque	F6j=
un cobro	JbA<
un délai	JM?a
un familiare	>Mo3
un ingreso	-Fq<
un justificante	f9=>
un justificante de	f9=>
un justificatif	[HY4
un justificatif de	[HY4
un mes	>DBe
un mois	CD=h
un paiement	EJe<
un saludo	KF=d
un sms	?Hg:
un solde	M<E[
un solde de	;HWP
un spécimen	DBb@
un spécimen de	DBb@
un versement	1BdG
un virement	VGX?
un virement interac	FMj5
un'altra	JT^9
una	-VN_
una _ de	7OUZ
una _ fattura	Ka@F
una _ in	aMb7
una _ llame	LB>a
una _ para	ONa@
una _ recibido	BIi5
una _ si	G?H]
una factura	Cv2:
una fattura	Mh<=
una nuova	Dh6I
una nuova fattura	Ka@F
una parte	5@jD
una parte de	:GhC
una penale	DIb@
una reclamación	aCL>
una richiesta	La@E
una richiesta di	La@E
una spesa	HLd;
una vez	?4_S
una vez recibido	BIi5
una volta	=CaH
unabhängig	>AH_
unabhängig davon	FF?a
unable	;;m:
unable _ collect	>Me>
unable to	;;m:
unable to collect	>Me>
unbedingt	IK@_
unbezahlt	40w)
unbezahlter	KAaA
unbezahlter beiträge	KAaA
und	G6Hi
und # ¤	8L^J
und _ #	UC4[
und _ :	_A<J
und _ auf	aa7C
und _ den	;Ig<
und _ gegenstandslo	HaCJ
und _ hier	H<bA
und _ ihre	<Hf<
und _ in	@M]N
und _ keine	FY?T
und _ mit	DOFa
und _ ohne	G>QW
und _ sind	fL9I
und _ zahlen	<H^J
und _ zu	?CaE
und _ ¤	8L^J
und aufbewahren	JD_@
und die	W6SO
und gemeindesteuern	FH@a
und gemeindesteuern #	FH@a
und ist	;KZO
und ist gegenstandslo	HaCJ
und machen	Bc?>
und nur	DGaB
und selbstbehalt	?K_D
und sind nicht	IZ@O
und teilhabe	dFB;
und wird	aQ;?
und zwar	LK=c
under	ajD%
under #	W)h5
under # hrs	B;h;
under _ #	^SN;
under _ direct	YIR?
under _ hrs	B;h;
under mandate	c?>?
under our	Bb<A
under rule	J;aE
under rule #	J;aE
under the	a>8W
under the direct	YIR?
under your	iG>9
undici	aICA
undici rate	aICA
une	2VIb
une _ de	6NaO
une _ des	EMaA
une _ fois	=c5W
une _ gracieuse	JUY?
une _ la	?Mi8
une _ par	<E[N
une _ sur	?E9g
une _ votre	=J_L
une _ à	K;g<
une année	bHEC
une copie	==fC
une copie de	==fC
une demande	FaR5
une demande de	FaR5
une facture	4_IL
une fois	9?aM
une fois par	<E[N
une majoration	ID6k
une majoration de	KK=d
une nouvelle	Ac>C
une partie	=Lm3
une partie des	EMaA
une question	CE;e
une question sur	CF?b
une remise	JUY?
une remise gracieuse	JUY?
une réclamation	I@RS
une seconde	Bk3B
une seconde fois	Bk3B
unfallgegner	^FM9
unfallgegner zahlt	KJa@
ungültig	2{J"
ungültig _ neue	HaE;
ungültig falscher	@e:<
unica	F=J^
unidad	A?=i
union	b99Y
union subscription	WMX=
uniquement	8Sk1
uniquement le	>5m3
unit	9=:u
unit #	>CCp
unit _ #	DGCc
universal	WE?X
universitarie	j;D5
universiteit	OMa<
university	M7I]
university of	=B>f
universität	X@?W
unles	>>W]
unles _ by	>@c@
unles _ is	=KJd
unles _ pay	<LYT
unles the	=JAg
unles you	aJU@
unles you pay	<LYT
unmittelbar	x=)*
unmittelbar _ uns	hI<9
unmittelbar an	fI;;
unmittelbar an uns	dL?>
unmittelbar mit	gGD7
unpaid	06W^
unpaid #	@KaF
unpaid # #	@KaC
unpaid _ #	<JVV
unpaid _ are	=?>f
unpaid _ to	DNaJ
unpaid after	HM?b
unpaid after #	INAa
uns	W>QO
uns _ an	:HcD
uns _ betrag	bDLE
uns _ die	Va2E
uns _ einziehungsauftrag	^FR6
uns _ einzugsermächtigung	ZLL=
uns _ jetzt	>Jc?
uns _ kein	KNr.
uns _ lastschriftmandat	@IZP
uns _ sie	SHU<
uns _ vor	3BUV
uns auf	aJ@D
uns auf sie	aJ@D
uns bekannten	@LI_
uns bekannten konto	@LI_
uns bis	?N?c
uns bitte	EHBa
uns den	k@[,
uns den betrag	bDLE
uns die	<FP[
uns die #	EMd=
uns dies	=FVW
uns ein lastschriftmandat	DMe<
uns einen	cG?F
uns einen einziehungsauftrag	bH@>
uns für	dA=@
uns für die	dA=@
uns ihre	ENe;
uns ist	TA]4
uns keine	]A[*
uns liegt	KNr.
uns liegt kein	KNr.
uns nicht	Y:JR
uns nicht vor	;CQT
uns schon	>Jc?
uns schon jetzt	>Jc?
uns zu	EF@b
unser	=W@a
unser _ :	C=Ac
unser honorar	aFO<
unser konto	BB;g
unsere	Q;_G
unsere _ als	Kb>E
unsere _ vom	BX<_
unsere forderung	KMa>
unsere kostennote	bBO5
unsere mahnung	AVY@
unsere praxi	QG^:
unserem	<A.r
unserem konto	FF@b
unseren	43VW
unseren _ chf	B@m/
unseren gunsten	84YP
unseren gunsten chf	B@m/
unserer	;;_R
unserer rechnung	MHd9
unten	49dN
unten _ konto	PM@_
unter	B@Ha
unter _ der	II:g
unter _ mandatsreferenz	aKFA
unter angabe	HI;g
unter angabe der	II:g
unter der mandatsreferenz	aKFA
unterbrechung	==UX
unterlagen	KaL7
unterlagen _ nicht	<dBG
unterlagen aufbewahren	E?aD
unterlagen bitte	<dBG
unterlagen bitte nicht	<dBG
unterlagen keine	Ea=K
unterricht	CV>Z
unterschrift	V:c=
unterschrift gültig	H@PX
untersuchung	8J?l
untersuchung :	@NNa
untersuchung : #	@NNa
untersuchung _ #	>JKe
until	0=Of
until #	7G8z
until # march	HNFa
until _ #	SL7a
until _ for	@AQU
until _ have	FIaB
until _ is	UH:X
until _ march	HNFa
until it is	ZN=N
until paid	:?MY
until paid for	@AQU
until the	;FUX
until this	6FaM
until we have	FIaB
unverbindlich	9s.-
up #	?CBg
up :	PKe7
up _ and	AIbH
up _ autopay	DLj9
up _ date	kAQ.
up _ her	aJD>
up _ please	CHg6
up _ stand	WJ^:
up _ the	=FXW
up _ ¤	=MP_
up a direct	TKc4
up automatically	[GV9
up by	>JSZ
up for	:IaK
up for autopay	DLj9
up front	EGBb
up member	aCQ7
up on	TE;Z
up on #	BNKa
up online	JLb>
up the	=@L_
up this	aDX0
up to	aBS>
up to #	=HTV
up to and	CN?d
up to date	kAQ.
up ¤	[E=M
up ¤ #	[E=M
update	=HM^
update _ payment	FLaF
update your	=HM^
update your payment	FLaF
upheld	<@l0
upheld and	GaO;
upi	QFh3
upi mandate	aOFC
upload	GJaC
upon	<B6i
upon receipt	=E:f
upper	A=T]
upper _ for	IHa@
upper left	HICa
upto	CLHa
upto #	CLHa
ur	@<Ah
uren	?Z<O
urgence	BHBa
urgence _ #	FLGa
urgencia	AD;h
us :	;N=g
us : ¤	AN?b
us ;	_H<R
us _ #	FHHa
us _ claim	HMb>
us _ days	MMe;
us _ it	KMAa
us _ jan	FM?a
us _ no	hJB8
us _ not	;Hd@
us _ pay	aL;U
us _ receipt	EGd;
us _ sum	OLX@
us _ the	X<VE
us _ then	?Fl0
us _ this	_JP@
us _ we	KN@a
us _ your	OHa?
us _ ¤	@M=d
us and claim	HMb>
us anyth	cLB;
us at check	VLV?
us direct	mGD6
us directly	eI@?
us first	AHaG
us first then	CMb@
us for	YH^?
us has	?HLa
us if	MI_@
us is	9F^R
us noth	iZ@.
us on	UG6Y
us on #	_I@G
us or	WKa;
us or go	KNa?
us the	>BOZ
us this sum	OLX@
us to	9HGc
us when	bMC>
us with	JLk6
us with your	LOa@
us within	NL<e
us within #	NL=c
us you	SN[?
us ¤	5H=l
us ¤ #	5H=l
usage	F>=e
usare _ polizza	LGa5
usare la	LGa5
usare la polizza	LGa5
usaremo	fF:A
usaremo _ tarjeta	fF:A
usaremo la	fF:A
usaremo la tarjeta	fF:A
usato	P:b4
usato differenza	U>a9
uscita	DBFc
usd	;=^S
usd #	QF:_
use	C=XV
use the	>GQX
use your	HFAa
used	04nJ
used _ this	9Ch;
used for	?Bi:
used up	,Fp7
used ¤	S=a*
used ¤ #	[LO8
user	;Y:N
usi	V3f1
usi _ pagopa	BIf9
usi _ polizza	WHR:
usi il	UHZ7
usi la	WHR:
usi la polizza	WHR:
using the	NM=a
uso	2b=R
uso doganale	IaB?
ust	8>=p
ust #	GGEb
ust # %	GGEb
ust _ %	GGEb
usted	A1Rb
usted _ en	?JQ[
usted _ la	EGe;
usted _ recibo	D=QW
usted _ transferencia	;Dm7
usted en	aEP=
usted la	;Ck8
usted mismo	ABj7
usted no	bGJN
usted no conducía	KMaA
usted puede	ML=c
usted tiene	aK=N
ustg	16aV
usual	jA7A
usuario	58]S
usuario #	@FcG
utenza	Q??b
utenza #	?GGd
utenza _ #	BHKa
utile	>JIa
utilice	G^I@
utiliser	MV^&
utiliser _ bulletin	ZAS7
utiliser _ le	8fC:
utiliser le	TCa8
utiliser le bulletin	TDY8
utiliser pour	8fC:
utiliser pour le	8fC:
utilisez	;;m0
utilisé	e9I9
utilizzare	ad<&
utilizzare _ bollettino	_CC>
utilizzare _ il	;h:;
utilizzare _ polizza	cK=F
utilizzare il	^CG1
utilizzare il bollettino	_CC>
utilizzare la	cK=F
utilizzare la polizza	cK=F
utilizzare per	;h:;
utilizzare per il	;h:;
utilizzato	k6?6
utr	@DGd
utr #	@DGd
uur	0ReD
uur _ ¤	S@k5
uur à	KG>c
uur à ¤	LI?a
uw _ !	=H6g
uw _ #	CECb
uw _ :	8hLK
uw _ ?	=KaP
uw _ administratie	=VV?
uw _ afgeboekt	n446
uw _ afgeschreven	fM<J
uw _ afschrijven	TDc.
uw _ altijd	FG=b
uw _ betaald	WIR>
uw _ betaalt	b>S0
uw _ betal	5Cr-
uw _ bij	C;^C
uw _ de	>FeI
uw _ dekten	ZCN6
uw _ dus	aJ@O
uw _ eindigend	TGX:
uw _ en	A8[R
uw _ factuur	3GhM
uw _ gaat	GHe;
uw _ geboekt	bJE>
uw _ geen	fJ:=
uw _ gegrond	C[[5
uw _ geldt	aDC;
uw _ gestorneerd	AKdB
uw _ graag	;GVW
uw _ heeft	S?a%
uw _ houdt	XK?V
uw _ in	VI9V
uw _ ingehouden	EIbF
uw _ is	RRU>
uw _ kaart	QA?X
uw _ moet	>LQa
uw _ niet	8MgB
uw _ nog	@KRT
uw _ of	8HaH
uw _ om	<URT
uw _ ontvangen	oM0>
uw _ op	O:?a
uw _ overboek	_;FF
uw _ regelt	cGA<
uw _ reken	9?h9
uw _ risico	B>^I
uw _ staat	[LS:
uw _ te	I>G_
uw _ termijnbedrag	CKBa
uw _ teruggeboekt	?Lg@
uw _ u	aF;R
uw _ van	U;TH
uw _ vergoedt	/;gK
uw _ voert	fD>9
uw _ voldoet	aMAJ
uw _ voor	ZAT:
uw _ werd	=HNY
uw _ worden	J@RW
uw _ wordt	oF2C
uw aandeel	:D>f
uw aanslag	KTY?
uw aanslag is	KTY?
uw abonnement	SH>_
uw account	^4^*
uw administratie	7aj&
uw aov	[HR9
uw bank	SC_=
uw bank gestorneerd	AKdB
uw bank heeft	5?q+
uw bank op	ALaG
uw bank regelt	aJD>
uw bank teruggeboekt	?Lg@
uw bank voert	fD>9
uw belastingaangifte	=f:@
uw beroep	BaT3
uw beroep is	C[S7
uw bestell	UW1[
uw bestell is	]Z9C
uw betal	a?JL
uw betal :	9Gj:
uw betal graag	?HQY
uw betal is	^LY+
uw betal nog	BMaD
uw betal ontvangen	oM0>
uw betal van	]CQ+
uw betal voor	aII@
uw betalingsregel	?HI]
uw bewindvoerder	l=;.
uw bezwaar	:WML
uw bezwaar is	@ZBQ
uw bijbetal	_HF@
uw borg	kF3G
uw creditcard	_CT0
uw creditcard eindigend	TGX:
uw creditcard is	SCZ7
uw deel	5HRa
uw dochter	]L:S
uw domiciliër is	XO>]
uw domiciliër werd	=HNY
uw domiciliër wordt	gF@A
uw eigen	6VYE
uw eigen administratie	=VV?
uw eigen risico	B>^I
uw gegeven	;9_M
uw geld	;8k=
uw hospitalisatieverzeker	PHa6
uw huisdierplan	]GP:
uw kaart	H3d*
uw loon of	=LKZ
uw maandbedrag	;cW7
uw machtig	_=AR
uw machtig geldt	aDC;
uw machtig is	V>EW
uw meterstand	DF>a
uw nieuwe	5@Mc
uw nieuwe termijnbedrag	CKBa
uw periodieke	_;FF
uw periodieke overboek	_;FF
uw poli	Q:QQ
uw rechtsbijstandverzekeraar	UHW>
uw reken	Z<ZA
uw reken afgeschreven	dM=J
uw reken afschrijven	9Jn5
uw reken bij	ZM?Y
uw reken geboekt	bJE>
uw reken is	d;J1
uw reken van	;EZQ
uw salari	[BU5
uw salari van	bJ>E
uw saldo	Y;a-
uw tego is	?HUT
uw tego te	aLAO
uw termijnbedrag	SM?Y
uw termijnbedragen	hF;7
uw teruggaaf	]@[5
uw uitker	gI:B
uw vaste opdracht	RHa>
uw verbruik	CJ=b
uw verhuurder	XGX9
uw verzeker	Z[:E
uw verzeker is	D_=L
uw verzekeraar heeft	LHa<
uw verzekeraar vergoedt	;@v(
uw verzoek	ARd8
uw voorschotten	WEP;
uw voorschotten dekten	WEP;
uw vorige	E>c@
uw vorige factuur	9KaR
uw waarborgsom	^;J-
uw werkgever	lBK'
uw werkgever betaalt	[KJ@
uw werkgever houdt	aN>J
uw woning	8B]W
uw ziekenfond	<Lf@
uw zoon	_?X1
uw zorgkosten	FT]6
uw zorgverzekeraar	Q5JU
uw zorgverzekeraar betaalt	^AL@
uw zorgverzekeraar heeft	[HM=
uw zorgverzekeraar u	[EW?
uw zorgverzekeraar vergoedt	=EHa
uwe	O><^
v	HQ9a
v #	:=@n
v _ verenig	EKj2
v de verenig	EKj2
v p	aGDD
v ¤	FdC:
v ¤ #	FdC:
va _ :	f?;F
va _ a	:HCe
va _ al	CD@_
va _ con	2Cs<
va _ el	gC9>
va _ entro	0A[R
va _ in	4JfU
va _ pagata	:NfF
va _ per	@8cQ
va _ reclamar	?UX9
va a	:^N<
va a reclamar	?UX9
va al	F]=O
va comunque	;L]_
va eseguito	HHa?
va fatto	=?[J
va in	_J?M
va pagata	HaGG
va pagata con	8KjB
va pagata entro	@KZN
va pagato	(Qp?
va pagato a	>KRZ
va pagato entro	DJf=
va pagato in	<L_Q
va presentata	BGaE
va versata	7Il>
va versato	HHd;
vacacion _ #	@EHd
vacanc	Z;;Y
vacant	Gh6A
vaccin	AJGa
vacuna	>BAf
vado	5@Fg
vado permanente	6DHd
vakbondscontributie	^HK<
val	^9,_
valdarno	CFCa
vale	aNGC
vale #	AEaA
vale _ come	TC_9
vale _ devolución	QLV@
vale _ esta	aBW8
vale _ fattura	>l28
vale come	]ML5
vale de	QLV@
vale de devolución	QLV@
vale la	>_N9
vale para	aBW8
vale para esta	aBW8
vale solo	TC_9
vale solo come	TC_9
valenza	HCaA
valenza _ ai	HCaA
valenza fiscale	HCaA
valenza fiscale ai	HCaA
valeur	7s5<
valeur _ cadastrale	AGCa
valeur comptable	JbB>
valeur locative	AGCa
valeur locative cadastrale	AGCa
valid	7f/F
valid _ #	AGEc
valid _ payment	FaCB
valid for	EaBD
valid for payment	FaCB
valida	EJs#
valida solo	=4l7
validation	ea)D
valider	?Fc@
valider dans	?Ff:
validez	=_OF
valido	7aOH
valido _ il	Hf;A
valido per	Hf9J
valido per il	Hf;A
validé	II@[
valle	A<Be
valley	9;<j
valoir	JEa9
valoir _ le	TIS>
valoir sur	JEa9
valoir sur le	TIS>
valor	Nk#I
valor #	7b@C
valor # ¤	?e@=
valor _ a	iB?8
valor _ cobro	Kf;A
valor _ ¤	>d?>
valor catastral	@@Bd
valor de	Jf;D
valor de cobro	Kf;A
valor total	D:_Q
valore	B~>"
valore _ #	8o43
valore di	bB=E
valore fiscale	J>d>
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
valuation	9ADg
value	8l.F
value _ #	=a>N
value _ for	BbC;
value of	Ga@E
value ¤	<a?F
value ¤ #	<a?F
valuta	h/%J
valuta #	a>1I
valuta # #	dF9@
valuta _ #	jA:8
valuta _ addebito	aME?
valuta di	aME?
valuta di addebito	aME?
valve	6>@o
van # #	@2U^
van # :	II]9
van # april	JMl3
van # december	=:S]
van # euro	KC:c
van # februari	<VWF
van # januari	Ma2P
van # juli	dB6P
van # maart	5^b1
van # oktober	EG@a
van :	>9<h
van _ :	CTa6
van _ aanslag	>:m4
van _ af	O;g4
van _ april	JMl3
van _ bedrag	?Hh5
van _ beheer	bC;F
van _ belastingdienst	DKdC
van _ betaalbewij	>Lf>
van _ betal	?9hE
van _ borg	gB7;
van _ buren	?PBZ
van _ creditcard	hAE6
van _ de	>9T]
van _ december	=:S]
van _ en	=<Ga
van _ euro	KC:c
van _ factuur	Y*]@
van _ februari	<VWF
van _ gaat	aE=E
van _ gemeentelijke	=Z[7
van _ huis	=hA7
van _ huur	;aU=
van _ is	8ChN
van _ jaar	Q>PS
van _ januari	Ma2P
van _ juli	dB6P
van _ kaart	e<9P
van _ kredietkaart	aKGB
van _ loon	_<AK
van _ maand	jD7K
van _ maart	5^b1
van _ machtig	:El6
van _ nl	fD9C
van _ nota	<;l=
van _ ocmw	iC@4
van _ oktober	EG@a
van _ ontvangen	Q8OT
van _ oude	;Dm0
van _ ouder	aHM:
van _ patiënt	7E[S
van _ poli	cC@O
van _ premie	;Ig;
van _ reken	g<L>
van _ saldo	aHN8
van _ schrijven	P>d9
van _ staat	^C8J
van _ tego	d>I8
van _ terug	>h8B
van _ verenig	d>A/
van _ verzekeraar	;cM=
van _ vindt	N>c9
van _ voor	[[F8
van _ vorder	BV@Y
van _ vorige	J?d2
van _ waarborgsom	??e8
van _ werkgever	gE7>
van _ ziekenfond	<CbW
van _ zijn	B=aS
van _ zorgkosten	FT]6
van _ ¤	@A6k
van afreken	_AL=
van betal	:<Ic
van btw	H7De
van contributie	Ea?@
van creditcard	aI@D
van dalen	cA>@
van de	^DR@
van de auto	[IO:
van de belastingdienst	DKdC
van de borg	gB7;
van de buren	?PBZ
van de creditcard	bG=G
van de factuur	E;j8
van de gemeentelijke	=Z[7
van de huur	A]K@
van de maand	hG=@
van de ouder	ZJP@
van de patiënt	7E[S
van de premie	;Ig;
van de reken	dFB9
van de staat	_C<G
van de verenig	d>A/
van de vorige	:OgI
van de werkgever	bF?@
van december	CJ9h
van der	;8>g
van deze	^MH@
van deze factuur	^2KN
van dit	HU^6
van dit jaar	aGCF
van drinkwater	FBbA
van een	<<aN
van factuur	>d7H
van factuur #	>d7H
van februari	_J?X
van het	PS^?
van het bedrag	?Hh5
van het betaalbewij	>Lf>
van het huis	=hA7
van het loon	b<I;
van het ocmw	iC@4
van het ziekenfond	<CbW
van januari	aE7J
van je	c;T:
van je creditcard	MFa9
van je reken	Z>TB
van jullie	XG@W
van justitie	E[R<
van nl	jF<@
van nl #	dH>F
van november	9H:k
van ons	>j3K
van reken	fD9C
van reken nl	fD9C
van sem	]EW=
van tevoren	D@UR
van tevoren zijn	IEc;
van u	Z[.V
van u ontvangen	Q8OT
van uw betal	FDc<
van uw creditcard	hI:H
van uw tego	]CO<
van uw verzekeraar	=dH?
van uw vorige	T>[3
van uw waarborgsom	??e8
van uw zorgkosten	FT]6
van vorige	>EfB
van vorige nota	@Fg;
vanaf	;@aO
vanaf #	T>MM
vanaf # februari	^J9L
vanaf _ #	?J;i
vanaf _ februari	^J9L
vanaf _ schrijven	9JgA
vanaf _ volgende	HLc=
vanaf de	?JYQ
vanaf het	CMe9
vanaf ¤	IL>c
vanaf ¤ #	IL>c
vandamme	CAEb
vanno	7h=I
vanzelf	d>AJ
vanzelf _ uw	Q>QN
vanzelf van	T@NL
vanzelf van uw	Q>QN
variabile	@BD_
variable _ debit	ZLX9
variable direct	ZLX9
variable direct debit	ZLX9
vasseur	==;l
vast	BBCe
vaste opdracht	^FO9
vastgesteld	Fa>F
vastrecht	AC=d
vat	L4Nb
vat #	@D<s
vat # %	DF=o
vat _ #	dB9C
vat _ %	9;aQ
vat at	?D=l
vat at #	EGBi
vat invoice	W=b5
vat ¤	BI@e
vat ¤ #	BI@e
vaut	8VBY
vaut _ demande	Lh6B
vaut _ facture	Ju2+
vaut _ quittance	>7_X
vaut pas demande	Lh6B
vaut pas facture	Ju2+
vaut pas quittance	>7_X
vd	EI9k
ve	BdCA
vecchia	:FdJ
vecchio	)2nB
vecchio _ ¤	38oE
vecchio saldo	.6r5
vecchio saldo ¤	38oE
vece	6i4C
vecht	=>;g
vecina	HGDa
vecino	UU<W
vecino :	:CdM
veel	79Q]
veel betaalde	LMb;
vega	;?@f
vehicle	9:bQ
vehicle :	DHBb
vehicle _ #	FHGc
vehicle _ :	PLe<
vehículo	R2NV
vehículo _ rent	SDV=
vehículo de rent	SDV=
veicolo	8;m9
veille	>;f=
veit	=>Ae
ven	=CZP
ven #	=CZP
ven # #	=CZP
ven _ #	=CZP
vence	<7Ak
vence #	XJ;W
vence # #	aK>P
vence _ #	C=R^
vence el	/@Rf
vence el #	/@Se
vencida	9?4l
vencida el	BE<b
vencido	*-Ra
vencido _ #	<A0n
vencido el	HM?a
vencimiento	W6KS
vencimiento #	^>(N
vencimiento # #	a@-M
vencimiento :	H?j;
vencimiento : #	@?i>
vencimiento _ #	M;c?
vencimiento la	[L]8
venció	;DbN
vendeur	JJ8d
vendredi #	BD?f
venerdì #	XB4X
venerdì # gennaio	UI=T
venerdì _ #	EJ;d
venerdì _ gennaio	UI=T
vengono	T>WF
venta	CBBa
ventana	FCDa
ventanilla	U;]=
ventanilla _ de	ZKU8
ventanilla de	HLaA
ventanilla o	@LWO
vente	O:7e
veranlassen	ZDY4
veranlassen _ übrigen	CJe<
veranlassen alle	=Ih<
veranlassen alle übrigen	CJe<
verbale	5kEB
verbale _ #	F8]S
verbale _ stato	Bd>C
verbale archiviato	BgA8
verbale è	Bd>C
verbale è stato	Bd>C
verbeterde	B9i7
verbindungen	<FFf
verbleibende	=Ao=
verbleibende _ #	BEl6
verbleibende nachzahlung	@Gj8
verbleibender	e9@6
verbleibt	XGX=
verblijfkosten	FGEa
verblijfskosten	b:;J
verbrauch	@2bQ
verbrauch im	:H?f
verbrauchsstelle	><>h
verbruik	X5OL
verbruik :	OCg5
verbruik _ #	FM=b
verbruik niet	MD[8
verbucht	c>O.
verbucht konto	NJX?
vercelli	EFm0
verde	:<S^
verder	jC8E
vereffend	s.J)
vereffend _ dank	kF4?
vereffend waarvoor	kF4?
vereffend waarvoor dank	kF4?
vereffenen	47l=
verein	L8QY
verein _ diesen	W=T;
verein übernimmt	W=T;
verein übernimmt diesen	W=T;
vereinbaren	HKaC
vereinbart	a?IE
vereinsbeitrag	Z8FK
vereist	@DgD
verenig	[3NG
verfahren _ abgeschlossen	=De=
verfahren _ damit	c<=D
verfahren _ eingestellt	:h@?
verfahren damit	=De=
verfahren damit abgeschlossen	=De=
verfahren ist	ZT8D
verfahren ist damit	c<=D
verfahren ist eingestellt	?aG@
verfügung	?Q<X
vergader	DC?c
vergeet	67^S
vergeet niet	DKe<
vergiss	Ej<3
vergleich	V?<Z
vergo _ #	;ES[
vergo _ de	aGC@
vergo _ uw	<ATX
vergo _ verzekeraar	P>SL
vergo door	I6YM
vergo door uw	<ATX
vergo door verzekeraar	P>SL
vergoed	3;Y[
vergoedt	.1mK
vergoedt _ #	FGh8
vergoedt _ behandel	EHb<
vergoedt _ niet	@AQV
vergoedt _ nota	AHbF
vergoedt deze	:An3
vergoedt deze behandel	EHb<
vergoedt deze nota	AHbF
vergoedt dit	@AQV
vergoedt dit niet	@AQV
vergoedt ¤	FGh8
vergoedt ¤ #	FGh8
vergütung	YZC@
verhindern	=@aD
verhindern sie	=@aD
verhoeven	DBEa
verhoogde	9_T8
verhoogde tegemoetkom	9_T8
verhuisd	<>>f
verhuiz	=A]L
verhuurder	TWV*
verhuurder _ deze	d==G
verhuurder betaald	ZJS<
verhuurder betaalt	a:O9
verhuurder betaalt deze	d==G
verkeerde	Bi86
verkeersboete	A>dI
verklaard	HP^7
verkoopopbrengst	^IM?
verlangen	C8f@
verleend	)qK1
verlegd	8:dJ
verlengd	XC6W
verlopen	);w3
verlopen en	<IeD
verlängert	W@8X
vermeld	3=;o
vermeld _ uw	;GAd
vermeld bij	=F<f
vermeld van	=D=i
vermelden	8@8l
verminder	48hA
verminder energiebelast	9:bF
verminderd	7^f-
verminderd _ nihil	=e8@
verminderd tot	=e8@
verminderd tot nihil	=e8@
vernichten	;iG.
vernichten sie	Ic@>
vernietigd	#~/,
verona	AKLa
verpflichtet	FC;e
verplicht	;EK[
verranno _ in	=IaJ
verrechnen	B<VU
verrechnen _ mit	RHZ:
verrechnen wir	E=XT
verrechnen wir mit	RHZ:
verrechnet	h;Y'
verrechnet _ #	';u.
verrechnet _ bleiben	?Ed?
verrechnet _ bleibt	cBD?
verrechnet _ ist	a?DL
verrechnet _ verbleibt	XGX=
verrechnet _ zero	cK<K
verrechnet es	d8M3
verrechnet es bleibt	cBD?
verrechnet es ist	a?DL
verrechnet es verbleibt	XGX=
verrechnet restbetrag	cK<K
verrechnet restbetrag zero	cK<K
verrechnet und	B_O<
verrechnet werden	DIg5
verrechnung	=Dr0
verrechnung der	ELa?
verrechnung mit	EHc<
verreken	L:l'
verreken :	RFX:
verreken _ uw	DJb?
verrekend	_8p"
verrekend :	9Bn3
verrekend _ de	i<C9
verrekend _ uw	fCE<
verrekend _ ¤	:Bk7
verrekend met	y<?%
verrekend met de	r>*=
verrekend met uw	fCE<
verrekend resteert	>FcB
verrekend resteert ¤	>FcB
verrekend u	FNf7
verrekenen	B:_N
verrekenen met	<AVT
verrekenen wij	OEb<
verrà	eTB>
verrà _ il	fE7M
verrà _ in	aLCD
verrà _ sul	aLAJ
verrà addebitata	gJ=<
verrà addebitato	ZKR:
verrà prelevata	aJ?D
vers	J:6d
vers _ #	N98a
vers le	P;8]
vers le #	P;8]
versa	a@GO
versa entro	IL?a
versa il	PKZ:
versamento :	3Ffa
versamento _ conservare	D?d>
versamento _ iban	7OLi
versamento con	?NWV
versamento da	[<R:
versamento da conservare	D?d>
versamento in	@MaB
versamento non	Lg75
versamento su	7OLi
versamento su iban	7OLi
versand _ zahlungseingang	AHaD
versand nach	AHaD
versand nach zahlungseingang	AHaD
versandkosten	:@i:
versandkosten _ ¤	:@i:
versandkosten zero	:@i:
versandkosten zero ¤	:@i:
versandt	6[UH
versare :	cFI&
versare : ¤	&Lw<
versare _ #	%?~+
versare _ conto	5Hn4
versare _ il	?8XP
versare _ it	?<k4
versare _ parte	<GdE
versare _ zero	oM1I
versare _ ¤	SCV+
versare a	1@p=
versare a parte	<GdE
versare al	-?y.
versare con	@FCa
versare entro	>8XQ
versare entro il	?8XP
versare in	<G]J
versare l'intero	>JYN
versare su	?<k4
versare su it	?<k4
versare sul	5Hn4
versare sul conto	5Hn4
versare ¤	R?^1
versare ¤ #	%>~2
versare ¤ zero	oM1I
versata	e-GD
versata il	a6@O
versate	jQB1
versate _ intero	]=R>
versate per	]=R>
versate per intero	]=R>
versati	b4R:
versati #	7Af=
versati :	CHl2
versati : ¤	CHl2
versati _ ¤	CHl2
versato	M2aH
versato _ #	YG6g
versato _ zero	3An@
versato dal	bH@C
versato entro	IM9g
versato il	0I5r
versato il #	0I6q
versato in	^EV=
versato ¤	ZAP9
versato ¤ #	jK?<
versato ¤ zero	3An@
verschenen	E?i9
verschickt	Am92
verschickt bitte	Ch;8
verschil	CKaF
verschuldigd	]ZG9
versehentlich	C_9I
versehentlich doppelt	GdB:
versement #	2?;x
versement _ #	@MJb
versement _ :	CGh8
versement _ deux	U=[1
versement _ la	;FZX
versement _ le	>DWX
versement _ votre	lC49
versement de	aI7J
versement de votre	fK9?
versement n'est	?_BT
versement reçu	?MZU
versement sur	U=[1
versement sur deux	U=[1
verser	:Is4
verser _ compte	6Hg<
verser _ la	>Ki9
verser _ le	%BnE
verser _ somme	;DcK
verser au	QB_=
verser au compte	6Hg<
verser la	?Hj2
verser la somme	?Hj2
verser par	;EZR
verser sur	0Ct4
verser sur le	&Eu6
verser à	5HZS
verser à la	AMc>
versera	hK>=
versera _ somme	aLAA
versez	>EVO
versi	.7o=
versicherer	sE.8
versichert	CD>c
versicherten	=?e>
versicherten zu	@Cf:
versicherung	D5S[
versicherung _ #	7LMa
versicherung _ die	]J<Y
versicherung _ sie	aH?V
versicherung hat	VDb+
versicherung übernimmt	cEI5
versicherungsnummer	GJBb
versicherungsschein	@?Ae
versicherungsschein nr	EBFa
versicherungsschutz	DH:f
versicherungssteuer	AE:e
versicherungsteuer	WC<T
version	EV>Y
verso	+7Mj
verso _ la	;?=d
verspäteter	CF:e
verspäteter zahlung	FL=b
verstraete	BEEb
verstreicht	DFBa
verstrekt	?_L<
verstuurd	4]Y6
verstuurd _ kunt	HaAC
verstuurd u	=cCF
versuchen	XE@W
versäumen	DKb@
versäumen sie	DKb@
versé	R2f?
versé # #	>Hc>
versé :	DFh3
versé : #	WNR>
versé : zero	2Ep9
versé _ #	I@UR
versé _ la	9J^S
versé _ zero	2Ep9
versé _ ¤	?@aI
versé par	:IYW
versé par la	>LSX
versé à	L>h1
versée	_8OD
vert	aF?Q
vertrag	:VLS
vertrag _ #	HI>d
vertrag _ einer	ONa?
vertrag aufgehoben	@cW4
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragsende	QEa@
vertragsende #	QEa@
vertragskonto	7AdF
vertrek	BBb@
vervaldag	d4?Q
vervaldag # #	:CZN
vervaldag :	9L?i
vervaldag : #	<MAg
vervaldag _ #	1BWV
vervaldatum	C5ZL
vervaldatum :	@=p3
vervaldatum : #	@=p3
vervaldatum _ #	>;o5
vervallen	@rY"
vervallen _ #	<9=k
vervallen _ hoeft	6aJO
vervallen de	=Cl5
vervallen op	=:?j
vervallen op #	=:?j
vervallen u	6bQA
vervallen u hoeft	6aJO
vervalt	#WQT
vervalt #	D@?d
vervalt # #	D@?d
vervalt _ #	:66n
vervalt op	5:dR
vervang	=:m0
vervang van	=:m0
vervangen	1k:C
vervangen _ factuur	EjC6
vervangen _ nota	HcG>
vervangen door	6w=)
vervangen door factuur	EjC6
vervangen door nota	HcG>
vervangt	4%~%
vervangt #	F8j8
vervangt # #	JK_=
vervangt # die	I9eD
vervangt _ #	95u*
vervangt _ die	I9eD
vervangt de	B4i<
vervangt factuur	=7p/
vervangt factuur #	=7p/
verven	aD^7
verwacht	<_:[
verwachten	8KJe
verwachten _ op	>MK_
verwachten wij	:LKc
verwachten wij op	>MK_
verwaltung	AEBg
verwarnung	?BRX
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld _ #	;P2l
verwarnungsgeld ist	LRa9
verwendungszweck	:<<k
verwendungszweck :	>EAf
verwerkt	+Ri<
verwerkt in	D;k5
very	Q>6b
verzeker	@UWO
verzeker _ de	:Ih;
verzeker is	D_=L
verzekeraar	aNN<
verzekeraar _ de	]>S2
verzekeraar _ een	GMb@
verzekeraar heeft	WAW4
verzekeraar heeft de	PAa5
verzekeraar heeft deze	fK;K
verzekeraar van	eH:A
verzekeraar vergoedt	;@v(
verzekerd	_8Y=
verzekerde	3e:@
verzekeringen	>=Ac
verzend	F[=Y
verzendkosten	14e[
verzendkosten _ zero	38o6
verzendkosten ¤	38o6
verzendkosten ¤ zero	38o6
verzicht	@j:5
verzicht auf	@j:5
verzichten	9lI(
verzichten auf	?gE1
verzichten wir	=hB:
verzichtet	Ak36
verzilverd	XCQ;
verzilverd _ te	XCQ;
verzilverd nog	XCQ;
verzilverd nog te	XCQ;
verzoek	9Tf3
verzoek _ betal	FZU5
verzoek _ kwijtscheld	EP^>
verzoek om	EP^>
verzoek om kwijtscheld	EP^>
verzoek tot	FZU5
verzoek tot betal	FZU5
verzoeken	@D[O
verzoeken u	@D[O
verzonden	5o0H
verzonden #	DGLa
verzonden _ #	==Jg
verzonnen	>h;7
verzug	AF:h
verzugszin	B;?c
verzugszinsen	)/YX
vessel	DBEb
veterinario	K@TV
veterinary	:=@i
vets	?><i
veuillez	8ROV
vez	@D^M
vez _ el	9ARV
vez el	Q?a8
vez recibido	BIi5
vez recibido el	BIi5
vhi	aDa1
vi	aM3K
vi #	h>A9
via	d=EL
via _ #	-A;v
via _ :	R.JU
via _ ?	HOb@
via _ deze	;IPa
via _ en	GKc:
via _ link	<Hh;
via _ op	bGCA
via _ reken	cDB=
via _ salari	VBZ7
via bancontact	kM8<
via besso	>IIc
via de	e>:Q
via de bank	aKDA
via dei	6V>a
via domiciliër	sH83
via domiciliër op	fHE=
via een	:@f?
via ideal :	?JF]
via incasso deze	;IPa
via internetbankieren	HKb?
via l'application	QGa:
via mijn	=DWM
via payroll	hH?6
via tikkie	MIi/
via uw	e;U/
via uw salari	VBZ7
viaje	Y0SG
viaje _ #	X:a2
viaje de	W9a4
viaje de #	X:a2
vic	ABFe
victim	CDAb
vidange	?<=k
vie	?CWU
viel	>?cD
vielen	Q;]9
vielen _ !	FH;c
vielen _ für	>EO]
vielen dank	Q;]9
vielen dank !	FH;c
vielen dank für	>EO]
viene	b7V6
viene _ dal	_IK=
viene _ dalla	fF;A
viene addebitato	QH]<
viene prelevata	aJN=
viene prelevata dal	[KS?
viene trattenuta	aJ@G
vient	9A][
vier	>5VR
vier weken	;I;h
vierde	:gB:
viern	CF?g
viern # de	<KCi
viern _ #	JMEa
viern _ de	<KCi
viern de	IMEa
viern de #	IMEa
vierzehn	HEf9
vierzehn tagen	HEf9
vieux	:=>k
view	GEDa
vigencia	?JId
vigente	a85e
vijf	P=QP
vijf dagen	YJY8
vijf jaar	DD=e
vijf termijnen	LIZ@
villa	BCCa
village	C?Ad
villarreal	AA@f
ville	E?:e
vincenzo	BFAa
vindt	U6c9
vindt _ op	]Da7
vindt plaat	[=a4
violation	EG>f
violazione	?8RY
violin	EIHa
violon	CI=d
violon #	FJBa
violín	]>AU
virement	E9Kb
virement :	?MQY
virement _ #	b9X1
virement _ au	@K5j
virement _ est	^HT3
virement _ le	dF5W
virement _ mandat	AKc<
virement _ nous	;AbO
virement aucun	AKc<
virement aucun mandat	AKc<
virement du	h9O-
virement du #	h9O-
virement interac	DLcA
virement permanent	]Fe.
virement reçu	rG23
virement reçu le	rG23
virement à	*Co>
virer	=DGc
visa	_6X:
visa #	v8W"
visa # on	SJ[@
visa :	@KUT
visa _ #	g;N7
visa _ en	NG[=
visa _ in	SKa:
visa _ left	VLV?
visa _ on	SJ[@
visa ending in	SKa:
visa mastercard	1?cQ
visa terminada	NG[=
visa terminada en	NG[=
visa xxxx	U?U:
visa xxxx #	U?U:
visa you	VLV?
visa you left	VLV?
visit	JJ4f
visit #	P>MY
visit _ ¤	HJ8h
visit at	JK@a
visit at ¤	JK@a
visit of	CJIb
visita _ disdetta	M>bD
visita a	FJ@^
visita cardiologica	<A8f
visita non	IWY9
visita non disdetta	M>bD
visite	BQ<a
vista	1?Ua
vitale	EGc=
vitale _ présentée	EFc<
vitale non	EFc<
vitale non présentée	EFc<
vitesse	CIHa
vivienda	RC<b
vme	<A?f
vocal	?DaM
voce	7<dY
voert	fD>9
voert _ betal	fD>9
voert de	dF@:
voert de betal	dF@:
voertuig	1=]W
vogel	EC?b
voici	59_S
voici la	;;l3
void	#~a"
void #	1t2.
void # #	8l65
void _ #	6Wi0
void _ paid	@<n2
void _ to	C]X<
void by	=kA5
void check	FFb@
voile	HH?c
voir	<g=B
voisin	GF>d
vol	GFh>
voldaan	y,T"
voldaan #	i8O.
voldaan # #	WDa8
voldaan _ #	T:e*
voldaan _ de	kD68
voldaan _ overschrijv	XDO=
voldaan _ pin	hC;;
voldaan _ u	iH6>
voldaan december	;JfA
voldaan januari	<JgN
voldaan op	P@a4
voldaan op #	P@a4
voldaan per	n:=/
voldaan per overschrijv	XDO=
voldaan per pin	hC;;
voldaan uit	fE<9
voldaan uit de	fE<9
voldoen	B:[Q
voldoen : ¤	%K}&
voldoen _ #	&@pB
voldoen _ pin	6Gj7
voldoen _ zero	tK,=
voldoen _ ¤	%K}&
voldoen binnen	EKf;
voldoen binnen #	EKg:
voldoen op	VL;^
voldoen per	6Gj7
voldoen per pin	6Gj7
voldoen vóór	HDbA
voldoen vóór #	HDc>
voldoen ¤	aBHK
voldoen ¤ #	0D_O
voldoen ¤ zero	tK,=
voldoet	aMAJ
voldoet deze	aMAJ
volgen	H<NZ
volgende	G>]P
volgende _ #	:HdG
volgende _ :	[F2M
volgende termijn	7HcM
volgt	DkK8
volgt _ de	FJa<
volgt _ een	Lh5E
volgt een	FE9h
voll	k9U&
voll berechnet	<?j6
volle	<VXF
volle _ von	D]@K
volledig	JnK+
volledig _ op	W^8=
volledig betaald	iL8A
volledig gecrediteerd	7o1:
volledig kwijtgescholden	=aBH
volledig vergo	cFA=
volledige	Xg77
volledige _ van	AgC7
volledige _ voor	d?;A
volledige kwijtscheld	Bd9?
vollen	Q^E>
voller	a[<=
voller _ gutgeschrieben	;dCB
voller höhe	aX@>
voller höhe gutgeschrieben	;dCB
vollkasko	3BGd
vollständig	uc)"
vollständig _ sie	Ua<9
vollständig bezahlt	lD6:
vollständig gedeckt	Z?Q>
vollständig gutgeschrieben	3p07
volta	-=M^
volta ci	:KRV
volte	7a<R
volume	Ea?H
voluntario :	ENDc
voluntario : #	FODb
voluntario _ #	DNDc
voluntario _ pago	CL>e
voluntario de	AJ;i
voluntario de pago	CL>e
volveremo	[7HT
volveremo _ girar	XDQ?
volveremo _ pasar	SC;_
volveremo a	[7HT
volveremo a girar	XDQ?
volveremo a pasar	SC;_
vom #	)TR]
vom # aufgehoben	DaA>
vom # ausgeglichen	^DH:
vom # bis	B7WT
vom # haben	6CWa
vom # ist	Kh>R
vom # januar	_^;5
vom # juni	NeD3
vom # mai	=T_7
vom # restbetrag	E>cA
vom # wird	ATX<
vom # über	KNd@
vom _ #	G@2l
vom _ ab	PFb7
vom _ abgezogen	i@19
vom _ aufgehoben	DaA>
vom _ ausgeglichen	^DH:
vom _ bis	B7WT
vom _ haben	5B^X
vom _ ist	AeQK
vom _ januar	_^;5
vom _ juni	NeD3
vom _ kassiert	eD7>
vom _ mai	bQM1
vom _ nicht	?AdE
vom _ restbetrag	E>cA
vom _ wird	ATX<
vom _ zu	@Bd>
vom _ über	KNd@
vom gehalt	d>E@
vom konto	rD6.
vom lohn	a5GM
vom none	@D:i
vom none #	@D:i
vom rundfunkbeitrag	J[V;
vom versicherten	@Cf:
vom versicherten zu	@Cf:
von # bis	IFBe
von # eur	RZ8L
von # euro	S@3_
von # ¤	G[Z=
von _ #	na@-
von _ arbeitgeber	dMD?
von _ bank	@?fK
von _ bis	HE=f
von _ eur	RZ8L
von _ euro	S@3_
von _ fristgerechten	IHaB
von _ karte	KM];
von _ kaution	dA0L
von _ krankenkasse	6>Be
von _ kreditkarte	PDT<
von _ liegt	<JXX
von _ monaten	FI@b
von _ pension	VDa>
von _ raten	.Dp3
von _ rente	gC?9
von _ versicherung	@Lc>
von _ zahlung	IEh4
von _ zuzahlung	A^P<
von _ ¤	G[Z=
von chf	cEE=
von chf #	cEE=
von den	;@TW
von der	aVS8
von der bank	?DPX
von der fristgerechten	IHaB
von der kaution	aG?B
von der krankenkasse	;AKa
von der pension	VDa>
von der rente	bGB>
von der zahlung	IEh4
von der zuzahlung	A^P<
von drei	7Gg=
von eur	=dL<
von eur #	=dL<
von ihnen	P6D[
von ihnen liegt	<JXX
von ihnen zu	aGN<
von ihrem arbeitgeber	dMD?
von ihrer	X;VC
von ihrer bank	JCk2
von ihrer kaution	ZD4U
von ihrer kreditkarte	PDT<
von ihrer rente	_GH?
von meinem	CKc@
von meinem konto	CKc@
von uns	@VD]
von zwei	KL:f
voor #	4<?w
voor # #	<K7m
voor # februari	SJ:a
voor # januari	<HTY
voor _ #	e>#S
voor _ :	.:s0
voor _ administratie	<iJ2
voor _ belastingaangifte	=f:@
voor _ bestell	V?>Z
voor _ betal	iB;G
voor _ betalen	5?k;
voor _ bezorger	DIc=
voor _ buren	Ea>M
voor _ douane	EbC>
voor _ eerst	gG?8
voor _ eigen	=^O<
voor _ factuur	i@;2
voor _ februari	SJ:a
voor _ hele	=_O8
voor _ helft	8Di=
voor _ incasso	;Gj;
voor _ januari	<HTY
voor _ kwartaal	WCV7
voor _ laatste	E^G?
voor _ machtig	ZM=V
voor _ met	>H]Q
voor _ nieuwe	a?=P
voor _ reken	H+s4
voor _ staat	;JNY
voor _ van	U>[5
voor _ volledige	EbAA
voor _ werkgever	[>O=
voor _ ¤	e?:N
voor automatische	ANcE
voor automatische incasso	ANcE
voor betalen	=EUQ
voor de betal	cCAI
voor de bezorger	DIc=
voor de buren	Ea>M
voor de douane	EbC>
voor de helft	8Di=
voor deze	nOE"
voor deze factuur	i@;2
voor dit	RiG%
voor dit kwartaal	WCV7
voor een	UE>X
voor eigen	2^^6
voor eigen administratie	Kc=B
voor eigen reken	2Dl;
voor het	JlD:
voor het eerst	gG?8
voor het hele	=_O8
voor het volledige	EbAA
voor je	>K?d
voor maart	bFJ4
voor reken	[5Y/
voor reken van	U>[5
voor reken werkgever	[>O=
voor te	dCN2
voor u	V5ZB
voor uw	9kGB
voor uw administratie	<cQ4
voor uw belastingaangifte	=f:@
voor uw eigen	=^O<
voor uw machtig	ZM=V
voor uw reken	19hM
voor voldaan	R2f-
voor ¤	bJ>A
voor ¤ #	bJ>A
vooraankondig	lC47
vooraf	^EK7
vooraf betaald	bFG2
voorbeeld	4u5+
voorbeeldfactuur	5s3-
voorbeeldnota	2z1'
voordeel	8@QY
voordeel :	@ETQ
voordeel : #	BHb@
voordeel _ #	BHb@
voorgelegd	IG=b
voorheff	VIa5
voorlopige	9?eK
voorlopige aanslag	9?eK
voorrijkosten	,]+d
voorschot	,2jS
voorschotten	@9O^
voorschotten :	LEc4
voorschotten : ¤	PHW:
voorschotten _ #	;Il4
voorschotten _ het	WEP;
voorschotten _ ¤	PHW:
voorschotten dekten	WEP;
voorschotten dekten het	WEP;
voortaan	6CjH
voortaan _ via	@MaF
voortaan gemakkelijk	@MaF
voortaan gemakkelijk via	@MaF
voortaan zelf	?Nf;
voortijdig	H;p2
vooruitbetaald	n9>2
voorwaarden	C>Ab
vor _ einzahlung	N@h1
vor _ wird	VEc4
vor _ überweisen	MNa>
vor bitte	MNa>
vor bitte überweisen	MNa>
vor dem	=G<i
vor gast	bEI;
vor ort	N=6d
vor zahlschein	d>>D
vorau	]@QC
vorau zu	6BVU
vorauszahlung	;=Eb
vorauszahlungen	82aQ
vorauszahlungen #	FJBa
vorauszahlungen :	OEZ>
vorauszahlungen wurden	:CaD
vorbei	BHbG
vorder	GbR9
vorder _ komen	EZ;X
vorder ingetrokken	?g9;
vorder is	cQB9
vorgang	;a6X
vorgelegt	@7i9
vorgelegten	aF@G
vorher	>@Hb
vorheriger	6:k9
vorheriger _ zero	6:k9
vorheriger saldo	>FcF
vorheriger saldo zero	>FcF
vorig	%3lO
vorig _ :	:>m2
vorig _ ¤	.6s@
vorig jaar	4;[Q
vorig jaar :	:>m2
vorig saldo	.6s@
vorig saldo ¤	.6s@
vorige	"&~R
vorige _ :	;Fk:
vorige _ is	7Im7
vorige _ ontvangen	:NNb
vorige _ u	G4l6
vorige _ ¤	:Fi;
vorige factuur	"ExP
vorige factuur is	7Im7
vorige maand	9HPe
vorige nota	=Fk9
vorige rechnung	%JyD
vorige reken	7<Q_
vorjahr	U4]?
vorjahr _ ¤	0An9
vorjahr zero	0An9
vorjahr zero ¤	0An9
vorkasse	};;"
vorlage	?cC<
vorlegen	CDi6
vorlesungsbeginn	?D^J
vorliegende	L^K=
vormonat	"'yA
vorschreibung	DZ4S
vorschus	87ZW
vorstand	:T@a
vorstand hat	CbB<
vos _ !	HH?a
vos _ couvrent	jB>2
vos _ de	bEE?
vos _ factur	@KaJ
vos _ ne	8ZX8
vos _ seront	GH=e
vos _ à	>Dd?
vos acompt	a5Z?
vos archiv	Dd@?
vos coordonné	BFf;
vos cotisation	bB7G
vos document	E=aF
vos donné	7B<i
vos dossier	Ea=D
vos dossier ne	H_@K
vos droit	U>GR
vos frai	YC_7
vos frai de	aECC
vos mensualité	TK_8
vos paiement	aIG<
vos papier	JB5g
vos prochain factur	@KaJ
vos prélèvement	SN[;
vos soin	*<Ra
vos taxe	=Ki;
vos trajet	OIa1
voto	?M@c
votre	]?TH
votre _ #	;@XX
votre _ :	L=H[
votre _ ;	>LG^
votre _ a	cGFE
votre _ annuelle	7IaQ
votre _ au	5ac0
votre _ avant	aHL?
votre _ bancaire	^HO:
votre _ chèque	jHN0
votre _ datant	DWZ9
votre _ directement	aNBG
votre _ du	Y@^;
votre _ enregistrée	dH@A
votre _ est	iJ7H
votre _ facture	,@pN
votre _ fibre	LNaA
votre _ hypothécaire	aGN0
votre _ la	VKU@
votre _ maladie	aH@J
votre _ merci	dJ@;
votre _ n'est	8>cK
votre _ ne	><y&
votre _ nous	mKC2
votre _ part	BH;b
votre _ permanent	b@KC
votre _ perçu	bDDF
votre _ prend	5GkA
votre _ protection	]KJ>
votre _ préautorisé	EIa@
votre _ précédente	<KRZ
votre _ qui	dKC<
votre _ reste	VMQ@
votre _ rien	S>>a
votre _ règle	eN=B
votre _ s'est	F@YM
votre _ sans	aI[0
votre _ sera	T>ZB
votre _ sur	?^6a
votre _ veuillez	ELaA
votre _ votre	HLd?
votre _ vous	><Ie
votre _ zero	yH(5
votre _ à	HFl/
votre _ étant	UY:;
votre abonnement	<AaQ
votre aide	BcJ7
votre amende	YJ]8
votre apl	PH[=
votre apl est	PH[=
votre assurance	?B^U
votre assurance nous	RLZ=
votre assureur	aDEE
votre assureur protection	]KJ>
votre avis	EcAF
votre avoir	d9K4
votre avoir #	NE[:
votre banque	J@bC
votre banque a	LL;^
votre banque le	:HFb
votre banque nous	b>P0
votre banque à	NI[@
votre bien	?GWW
votre bon	[>a9
votre caisse	WZL@
votre caisse maladie	aH@J
votre carte	T8[>
votre carte bancaire	YHS8
votre carte de	9@k?
votre carte enregistrée	dH@A
votre carte le	aNFB
votre carte n'est	LMe=
votre charge	C?^O
votre charge #	3Nn7
votre charge :	VI]4
votre charge zero	nL46
votre chèque	K?YH
votre chèque de	VHZ7
votre coli	7>p=
votre commande	?bX7
votre compte	j?S,
votre compte :	gI4U
votre compte est	f7O)
votre compte le	kK:A
votre compte n'est	<@j4
votre compte par	aMAF
votre compte à	LH^;
votre compte étant	UY:;
votre compteur	?BQZ
votre confiance	O=GZ
votre conseiller	CG:d
votre consommation	;f:U
votre contestation	>Z_3
votre contestation est	BYY:
votre contrat	9JRa
votre contrat de	9JUb
votre cotisation	7BeP
votre créancier hypothécaire	aGN0
votre crédit	b@R4
votre crédit de	cC?>
votre demande	08dN
votre demande de	;?aQ
votre dernière	/AqC
votre dernière facture	/AqC
votre dette	TaK<
votre dette est	iC7:
votre domiciliation	bI^%
votre dossier	W8aB
votre démission	DWZ9
votre démission datant	DWZ9
votre dépôt	V@QH
votre dépôt de	V@QH
votre employeur	l=I'
votre employeur ne	CEaA
votre employeur vous	>MdI
votre entreprise	QE[=
votre facture	J1;f
votre facture de	DM=c
votre facture précédente	<KRZ
votre fils	jF5?
votre impayé	EK@a
votre impayé est	EK@a
votre ligne	<J=g
votre mandat	fC<H
votre mensualisation	>Nr-
votre mutualité	@Lg7
votre mutuelle a	VHU1
votre mutuelle nous	aLDC
votre mutuelle vous	?IQV
votre numéro	?C<f
votre numéro de	FE>a
votre paiement	X98a
votre paiement en	_L=O
votre paiement préautorisé	EIa@
votre part	[6=X
votre part votre	HLd?
votre pension	e=S'
votre prochain	WJZ9
votre prélèvement	^GT-
votre prélèvement du	GMc;
votre quote	EH=a
votre quote part	EH=a
votre relevé	@?7g
votre relevé de	D@7e
votre règlement	<;iI
votre règlement de	KM[=
votre règlement du	9MM]
votre référence	>LZT
votre régularisation	[I7W
votre résiliation	FLb@
votre taxe	DU?_
votre trop	bDDF
votre trop perçu	bDDF
votre versement	YE[4
votre virement permanent	aGR7
voté	@JYU
voucher	b-WB
voucher #	6B5r
voucher _ #	aFT9
voucher _ the	YGa:
voucher sport	PCe2
vous	@ZSO
vous :	DCAb
vous _ annulé	NMa>
vous _ au	FMaH
vous _ choisi	O@OR
vous _ compté	g6AN
vous _ d'un	=[FX
vous _ du	?BEc
vous _ décommandé	J@f:
vous _ déjà	G6Ha
vous _ désormai	AGcA
vous _ en	LIGe
vous _ enregistrée	O>Z@
vous _ et	GAd>
vous _ jusqu'au	@HBf
vous _ la	:PJX
vous _ le	B;Na
vous _ les	@@h=
vous _ me	8fY8
vous _ mensualisé	iE>?
vous _ nous	^N7D
vous _ par	a@N3
vous _ pas	5WUO
vous _ payer	8K[R
vous _ payé	@:WQ
vous _ plus	AdF>
vous _ pour	cIF:
vous _ prélevé	cL=K
vous _ remboursé	JFb=
vous _ remi	<aII
vous _ remise	=SPS
vous _ rien	bQH,
vous _ réclamé	8fCM
vous _ réglé	MBaC
vous _ résilier	MLe8
vous _ sous	C[?X
vous _ sur	<J]U
vous _ un	9D8k
vous _ une	X?OM
vous _ vie	BFf?
vous _ votre	QfR7
vous _ à	X?MN
vous _ été	?m;1
vous a	;WHY
vous adressera	HCaC
vous annulé	LBe?
vous appartient	KIe;
vous appartient de	KIe;
vous autorisez	DKf=
vous avez choisi	O@OR
vous avez déjà	W8D]
vous avez enregistrée	O>Z@
vous avez réglé	MBaC
vous avez une	aGO9
vous bénéficiez	>Xa@
vous compte	>gC8
vous compte rien	>gC8
vous devez	3<aM
vous dispense	F_L9
vous dispense pas	KEg:
vous disposez	@FXQ
vous est	]OD;
vous et	9>f@
vous gardez	[Mg4
vous incombe	@@j6
vous la	@DdF
vous la vie	BFf?
vous metton	FIBa
vous même	3BZT
vous n'avez	[T;N
vous n'avez pas	7]>[
vous n'avez plus	CaDE
vous n'avez rien	fAK2
vous n'êtes	@Jl0
vous n'êtes pas	@Ao0
vous ne	Ta(L
vous ne nous	_O<9
vous non	JAi6
vous non décommandé	J@f:
vous nous	K@XN
vous occupez	aEDC
vous occupez de	aEDC
vous ont	Df=7
vous ont été	Df=7
vous parviendra	BZ?Z
vous parviendra sous	C[?X
vous payez par	fG@4
vous pouvez	?XQO
vous pouvez la	I]>T
vous pouvez payer	;NWY
vous pouvez résilier	MLe8
vous prion	=WJQ
vous prion de	=WJQ
vous rembourse	?HMZ
vous remboursera	/Jx5
vous remboursera ensuite	HNa=
vous remboursera sur	>McJ
vous remboursera une	ELaE
vous rembourseron	?Ff;
vous revient	@NbD
vous rétracter	JJd;
vous sera	2KaN
vous sera adressé	:IPU
vous sera adressée	6VaD
vous sera facturé	IXX@
vous sera remise	D@RU
vous sont	8dI>
vous trouverez	<FEc
vous êtes	kAU"
vous êtes mensualisé	iE>?
vous êtes prélevé	cL=K
vr	QI^>
vr #	QI^>
vr # #	DJa@
vr _ #	DJa@
vraag	9DaK
vraag _ aan	EJj4
vraag de	AIl2
vraagt	8BYV
vragen	9[5[
vragen _ de	JKAa
vragen _ ¤	BKIa
vragen over	EH>d
vriendelijke	:A=g
vrijdag	R<7_
vrijdag #	@A?g
vrijgesteld	0lC<
vrijgesteld _ btw	H7De
vrijgesteld _ contributie	Ea?@
vrijgesteld van	1nF7
vrijgesteld van btw	H7De
vrijgesteld van contributie	Ea?@
vrijstell	=Ag=
vroom	9?7n
vs	Mh75
vto	F7]H
vto #	M7a@
vto # #	R:b;
vto _ #	R:b;
vu	<[7c
vuelve	]8a7
vuelve a	[9c8
vul	DJaC
vul de	GNa?
vuoi	TE@]
vve	=NRX
vve #	Q6f9
vve # a	Q6f9
vve _ a	Q6f9
vve de	G_>G
vvg	DF?a
vw	GFHa
válida	CbG9
válido	Ta<C
válido _ el	^Q9?
válido para	eO4<
válido para el	^Q9?
véhicule	9?]T
véhicule :	GH?a
vétérinaire	EDFa
vía	h?2K
vía nómina	hE<6
vóór	6RLa
vóór #	6VNY
vóór # #	@F9k
vóór # januari	<AFb
vóór # juni	=DPY
vóór # maart	6C^I
vóór # oktober	LLf:
vóór _ #	PE9a
vóór _ datum	BHaA
vóór _ januari	<AFb
vóór _ juni	=DPY
vóór _ maart	6C^I
vóór _ oktober	LLf:
vóór die	AHaD
vóór die datum	BHaA
w	LP?V
w #	:>^U
w # #	ALd<
w _ #	ALd<
w _ ¤	<dC>
w v	FdC:
w v ¤	FdC:
wa	>A?e
waarborg	I:?a
waarborg _ u	aI=P
waarborgsom	a.W0
waarborgsom _ u	7Gm;
waarde	:n0<
waarde op	BCFa
waardepeildatum	BCCa
wacht	0:bO
wage	a6QI
wage _ #	cMJ=
wagen	=E@f
wait	>A;h
waiv	'~C"
waiv _ a	CUX?
waiv _ fee	7gM8
waiv _ late	IRa?
waiv _ subscription	?d?<
waiv _ the	HaN>
waiv _ you	]9TG
waiv as	CUX?
waiv as a	CUX?
waiv the	DXY=
waiv the late	IRa?
waiv this	Ea=C
waiv this fee	Ea=C
waiv your	?d?<
waiv your subscription	?d?<
waive	=2r-
waive _ subscription	E:g;
waiver	@?aG
waiver _ #	CF?c
walk	EBEa
wall	BDDa
want	@E8o
war	2SFa
war _ möglich	HId8
war _ nicht	HKa;
war leider	HKa;
war leider nicht	HKa;
war nicht	A=^Q
war nicht möglich	HId8
ware	F?OW
waren	:=ZR
warm	DE?e
warme	^6K@
warme maaltijden	a8M8
warmtenet	@?Ad
warn	;<0k
warn :	HE7i
warrant	CB4k
warranty	PgI1
warranty purpos	DAaD
wartet	<Cd?
wartung	U=1a
was	9P]Q
was #	FI>c
was _ #	G>M[
was _ and	EhD-
was _ at	V?a8
was _ back	[JP>
was _ before	Fg?9
was _ by	N@YK
was _ de	Fc@:
was _ done	DdF<
was _ down	E<YK
was _ for	8Jj<
was _ in	C_:U
was _ nsf	GIi4
was _ on	L:NW
was _ outstand	=Dh5
was _ unpaid	CLaF
was _ when	_LN;
was _ ¤	gJ:>
was a	C<Bb
was approv	HaB@
was cancell	?SLR
was charg	jK;6
was charg ¤	jK;6
was declin	0Bt3
was declin for	BLd>
was declin so	EMe:
was due	>I9n
was due #	AJ<i
was ist	DLg8
was never	Aj><
was not	<9n:
was noth	:@cJ
was noth outstand	=Dh5
was paid	]3>U
was paid on	b<JB
was read	ICDa
was refund	e=>H
was refund to	e=>H
was refus	,AoM
was return	@Ig?
was return nsf	GIi4
was return unpaid	CLaF
was sent	Je8A
was settl	PM]>
was too	DGk5
was turn	E<YK
was turn down	E<YK
was voor	Fc@:
was voor de	Fc@:
was wrong	M@^L
was ¤	M?TO
was ¤ #	M?TO
wash	?EHc
wasser	5;Rb
wasser _ #	EHHa
wassergebühr	?WBM
wassergeld	<=Ch
wasserhahn	GI@a
wasserverband	A>Bd
waste	7;8r
wastewater	<@>i
wat	5CId
water	85Kp
water #	AKFd
water _ #	GJCa
water _ is	7MgN
water bill	>FN[
water sewerage	7MiE
waterbedrijf	?@Ya
waterschap	<;;k
waterschapsbelast	@6Jf
watersysteem	>>Ch
watersysteemheff	BB>g
watersysteemheff ingezetenen	FDGa
wattle	@EBe
way _ pay	CMg:
way to	CLg;
way to pay	CMg:
ways	;AFa
ways _ pay	<CI]
ways to	<CI]
ways to pay	<CI]
wc	XHR?
wc #	XHR?
wc # #	XHR?
wc _ #	XHR?
we _ #	a?MC
we _ accept	?aHH
we _ af	TFY=
we _ ask	GD?e
we _ be	?gH5
we _ bedrag	LF@a
we _ bill	ZAd.
we _ cancel	FJ<d
we _ cancell	>^a7
we _ card	<Ch8
we _ charg	^L>L
we _ credit	CaAE
we _ de	UBg*
we _ debit	aML@
we _ decid	ET[=
we _ dit	PC@V
we _ have	AF9j
we _ het	T;QL
we _ hold	[L]<
we _ in	W;X@
we _ it	=FSa
we _ januari	ZIO9
we _ longer	C[a2
we _ maand	aL?J
we _ no	9RXG
we _ not	19hO
we _ noth	BaCG
we _ op	bD2Q
we _ opnieuw	ZHT;
we _ pass	KMc;
we _ paying	^GL;
we _ present	eMI<
we _ quitte	dW:.
we _ refund	bDM>
we _ send	;Z=T
we _ the	JJ.f
we _ this	Ua3O
we _ to	9AV^
we _ unable	>Me>
we _ waiv	?dC<
we _ you	>aKL
we _ your	;OXQ
we _ ¤	jE5E
we accept	<I5j
we agre	;JIg
we are	KF6j
we are paying	^GL;
we ask	@H;h
we ask for	FJEa
we bill	McM1
we bill you	Bf>:
we bill your	?Cf?
we can't	@CK]
we cannot	87l5
we charg	WMb7
we charge	AJ8l
we charge ¤	LO=c
we collect	uH9/
we collect ¤	bNAC
we could	6HiJ
we could not	7In<
we couldn't	9CTX
we couldn't charge	=HSS
we de	F[^8
we did	YG@U
we do not	FHbA
we don't	=?RY
we eerst	?H]G
we elke	cNJ>
we elke maand	cNJ>
we geschrapt	@>e<
we geschrapt de	@>e<
we give	E@aM
we had	CH>b
we have	^aA<
we have bill	aEAC
we have cancell	>^a7
we have credit	CaAE
we have decid	ET[=
we have had	ZIS>
we have on	aHT;
we have refund	cD@F
we have to	FFDe
we have waiv	?dC<
we have your	aT=A
we het	dF:M
we hold	QBi0
we hold for	ZMW>
we houden	cGG=
we keep for	YKR?
we may	KJ>b
we mee	bHB@
we mee in	bHB@
we need	9H?i
we niet	:>>f
we no	C[a2
we no longer	C[a2
we ontvangen	DOd>
we op	lDG4
we op #	qF:1
we paid	=J=e
we proberen	@EPW
we proberen het	@EPW
we ran	YLW;
we receiv	-F5t
we receiv your	5K;k
we schrijven	a@4H
we schrijven de	eGB;
we schrijven het	cH?B
we send	ZK:]
we shall	hE<?
we staan	dW:.
we staan quitte	dW:.
we still	EH=d
we take	F@bC
we took	_O:Q
we tried	/DbP
we tried to	3GaW
we tried your	EIc>
we u	<c=G
we used	[LO8
we used ¤	[LO8
we vanaf	BMb?
we were	>LeA
we were unable	>Me>
we will accept	FL@g
we will collect	TL]5
we will not	@;XU
we will pass	KMc;
we will send	@]CK
we will take	gOF;
we withdrew	:Z[<
we'd	DH?h
we'll	u76B
we'll _ the	a<CO
we'll _ this	iL<?
we'll _ to	EJCb
we'll _ you	BGf?
we'll _ your	XK7S
we'll _ ¤	yL<)
we'll ask	aMA@
we'll charge	uI4.
we'll charge the	aL9H
we'll collect	cMU8
we'll collect the	QOdA
we'll collect this	aMG@
we'll debit	mK72
we'll give	FMaC
we'll give you	FMc>
we'll have	BLFc
we'll have to	EMFa
we'll take	pC<8
we'll take the	aKN;
we'll take this	cN>K
we'll take ¤	oL@3
we're	F95l
we're _ for	DIJa
we've	CS7c
we've _ your	?D?d
we've had	_MI@
we've written	Ei:9
we've written off	KaH>
wear	DA<h
weather	=BDi
website	7=Ic
webspace	AA>e
wechsel	AIh6
wechseln	@@aK
wed	@B>h
wed #	DK@b
wedd	8;?k
wederpartij	MGZ=
week _ #	RH@V
week _ it	aL?J
week ¤	?MKc
week ¤ #	?MKc
weekend	HLDa
weer	K)gA
weer _ bent	7Hh9
weer _ je	TK9Z
weer _ uw	cI>@
weer automatisch	8LdG
weer op	aJHA
weer open	<3fG
weer van	hH9?
weer van uw	cI>@
weer zoal	9E^I
weg	;kC@
weg _ bank	HKb>
weg en	E=aD
weg zur	HKb>
weg zur bank	HKb>
wegen	"gY8
wegen _ beiträge	KAaA
wegen _ betal	J;fI
wegen betalingsachterstand	H>e<
wegen dubbele	Fl52
wegen niet	J;fI
wegen niet betal	J;fI
wegen unbezahlter	KAaA
wegen unbezahlter beiträge	KAaA
wegen voortijdig	H;p2
wegen widerspruch	F=e<
wegen zahlungsrückstand	HCc<
wegen zahlungsverzug	E@>b
wegenbelast	BeP7
weggooien	DgI0
wegwerfen	AkC/
weil	U@?a
weist	8aTI
weiter	a@NF
weiter _ #	aMEB
weiter zu	YJ[7
weitere	6;Ci
weitere aufforderung	CE>c
weiteren	YI5R
weiterer	IOaD
weiterhin	70i@
weiterhin offen	>:gA
weiß	>CCe
weken	FD=f
weken na	LKAa
wel	F1aR
wel !	mN37
welcome	8>:h
welfare	l8@7
welfare aziendale	XC^0
well	e04A
well done	j7?6
wels	CAEb
wenig	?GDa
weniger	3Cr0
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	5;aR
wenn _ am	KOa?
wenn _ nicht	MK@_
wenn das	@JTV
wenn der	>DVQ
wenn die	=Gr1
wenn sie	==De
wenn sie am	KOa?
went	YZK>
went _ so	aZ>6
went out	=XBZ
went through	lI97
went through on	bMBB
went up	BNc<
wer	38M^
wer den	;Im4
werd	5DJe
werd _ door	INj:
werd _ gelieve	JMn0
werd geweigerd	HNk8
werd geweigerd door	INj:
werd stopgezet	@GDa
werd stopgezet gelieve	KNm2
werden	E1cL
werden _ #	dB3N
werden _ ihrem	fM:E
werden bitte	JBh4
werden die	?LS[
werden nach	CDb@
werden nicht	=LOa
werden nur	@DaA
werden von	eHG7
werden von ihrem	fM:E
were	I;WX
were _ on	;LHh
were _ to	=KdE
were unable	>Me>
were unable to	>Me>
werfen	Ef=9
werfen _ diese	Fc?>
werfen sie	Ef=9
werfen sie diese	Fc?>
werk	>IYP
werkbon	A@]P
werkdag	[H=V
werkdagen	??M_
werkelijke	<?aR
werkelijke kosten	<?aR
werkgever	~,J"
werkgever _ de	RKT?
werkgever _ deze	eJ;G
werkgever _ dit	dI>D
werkgever betaalt	a9N*
werkgever betaalt deze	cJ<G
werkgever houdt	aN>J
werkgever is	9Hh;
werkgever vergoedt	<JeA
werkstatt	D?OY
wert	,t90
wert der	7kE+
wessl	WHT@
west	<=[U
west #	CIc<
west # #	CIc<
west _ #	CIb<
western	CEDa
wet	6@=l
weten	CDFa
wettelijk	>==e
wettelijke	AB)w
wettelijke _ verschuldigd	KK8f
wettelijke rente	CG2m
wexcombe	?DAd
wh	A=@e
what _ do	AEaC
what _ have	@HYQ
what _ owe	aBDL
what is	AGbE
what to	AEaC
what to do	AEaC
what you	@CBe
what you have	@HYQ
what's	CH=b
whatever	EEAa
whatsapp	;@8g
when _ book	aJY8
when i	BMHa
when the	VW:N
when you	R;SM
when you book	aJY8
when your	AJcB
whenever	HMAa
whenever you	HMAa
where	7:Ra
where _ appli	JJaA
where a	HIa>
whether	HL?c
which	M2^P
which _ the	aFBR
which _ ¤	:KcF
which is	FKaH
which leav	9K_K
which leav ¤	;LdD
which pays	gH;?
which we	>AXS
which you	@EbE
whitcomb	CDBb
whitlock	DCBa
who	CAJa
who _ by	HLb?
who _ pay	VM>Z
who pay	GLf;
who pay by	HLb?
whole	aLBJ
whole _ #	KO@b
whole _ and	^ML@
whole _ this	[VE>
whole bill	hI;7
whole of	WSQ?
whole of this	[VE>
whole ¤	KO@b
whole ¤ #	KO@b
wholesale	DAFc
whose	9HTX
why	AJcD
why _ pay	AJcD
why not	AJcD
why not pay	AJcD
widerruf	3oG4
widerruf _ #	Kf<H
widerruf _ nach	KEg6
widerrufen	:IdA
widerrufen _ #	;;[M
widerrufen _ überweisen	MGh=
widerrufen am	;;[M
widerrufen am #	;;[M
widerrufen bitte	GBc>
widerrufen bitte überweisen	MGh=
widersprochen	<Ij7
widerspruch	68aO
widerspruch _ die	B=k3
widerspruch _ keine	@ANX
widerspruch _ nicht	C9OX
widerspruch gegen	HCs(
widerspruch hat	@ANX
widerspruch hat keine	@ANX
wie	k18S
wie _ ab	NJY?
wie _ heeft	?7cD
wie _ jahr	cI<C
wie _ per	eGG8
wie _ von	kM>8
wie besprochen	gB7E
wie gewohnt	gIM0
wie gewohnt ab	LKZ@
wie gewohnt von	hM@:
wie immer	kF7A
wie jede	cI<C
wie jede jahr	cI<C
wieder	>1^S
wieder _ gewohnt	<Ld@
wieder offen	AAg@
wieder wie	<Ld@
wieder wie gewohnt	<Ld@
wien	9@Eg
wien _ #	CKLa
wiesner	DAFc
wij _ af	Ue23
wij _ bedrag	>LYU
wij _ betal	?DVT
wij _ de	a9GI
wij _ deze	FXa5
wij _ dit	aX2E
wij _ geen	25q.
wij _ het	aAO@
wij _ rente	HL8e
wij _ tien	eH<A
wij _ u	9NUT
wij _ uw	^<KB
wij _ van	Z==a
wij _ voor	DLaD
wij _ zelf	h<?8
wij _ ¤	aHH;
wij af	GLa>
wij de	8?ZX
wij declareren	gAC4
wij declareren deze	]JM?
wij een	G>OV
wij gaan	=HAc
wij geen	CCaG
wij geven	7@f>
wij hebben de	=IM^
wij hebben uw	ZHQ/
wij het	?C^O
wij het bedrag	?MYT
wij in	a_6=
wij in tien	eH<A
wij incasseren	h=I0
wij incasseren deze	=Ef<
wij incasseren het	dD>B
wij innen	m<94
wij konden	=Ih<
wij konden dit	DLcC
wij kunnen	?AL[
wij ontvangen	9GaN
wij ontvangen het	EJc?
wij op	BEaS
wij op #	9JJg
wij op de	VIe.
wij regelen	cL?=
wij schelden	FUV9
wij schelden u	FUV9
wij schrijven	rG;1
wij schrijven dit	uH;3
wij u	>DLZ
wij uw	FIBa
wij verzoeken	@D[O
wij verzoeken u	@D[O
wij vragen	Ah7@
wij wettelijke	HL8e
wij wettelijke rente	HL8e
wij zien	5a]2
wij zien af	<f=:
wij zijn	=><f
wijzigen	EE:c
wil	ELAb
wil _ deze	NOa@
wil je deze	NOa@
will	aEBQ
will _ at	CNFb
will _ be	=DO[
will _ charg	yKG,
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
will _ sent	6=Mc
will _ taken	OXW?
will _ the	WE@T
will _ this	kJ>>
will _ us	fK>>
will _ waiv	DDc@
will _ with	FMbA
will _ withdrawn	fK><
will _ you	6?UZ
will _ your	aHU=
will _ ¤	rJ57
will accept	FL@g
will be charg	yKG,
will be clos	>Gf?
will be collect	^JZ0
will be credit	@Lc>
will be debit	tI:4
will be deduct	kM1B
will be draft	hHD:
will be sent	6=Mc
will be taken	OXW?
will be waiv	DDc@
will be withdrawn	fK><
will begin	GMaA
will charge	bND@
will charge ¤	bND@
will collect	WKa5
will collect on	?O_O
will collect ¤	lL?7
will deduct	aOCA
will follow	Cb5Q
will get	HKb?
will have	@HIa
will leave	hJ@:
will leave your	hJ@:
will not	3:^Z
will pass	KMc;
will pay	oI*T
will pay this	hL4S
will pay us	bMB?
will refund	=G^I
will refund you	=GZM
will send	Na>J
will take ¤	gOF;
willow	FEBa
wim	<<@g
win	EHEa
win a	EHEa
wind	GFEc
window	G=0l
windscreen	aAAM
winkel	a2UE
winkel is	A?Bb
winter	538t
winterthur	:=>l
wir #	67T]
wir # %	@CNY
wir # ¤	;=ZU
wir _ #	U8FS
wir _ %	@CNY
wir _ :	8C_Q
wir _ ;	bJU1
wir _ alle	IIi7
wir _ am	xA4(
wir _ auf	9PA[
wir _ betrag	NI^5
wir _ dann	CEAa
wir _ dem	_[G0
wir _ den	fO?G
wir _ die	SR_.
wir _ direkt	TIX8
wir _ eine	cI;H
wir _ erhalten	RB[8
wir _ erlassen	C]N8
wir _ erst	TNaB
wir _ es	W=;_
wir _ für	>@]M
wir _ geld	FMBa
wir _ gewohnt	aM@I
wir _ ihn	aG=G
wir _ ihnen	<YMN
wir _ ihrer	nF74
wir _ leider	G@d?
wir _ mit	gF8M
wir _ nicht	1/aN
wir _ nächsten	OK]?
wir _ rechnung	YGW>
wir _ sie	CE:h
wir _ taken	dFC<
wir _ um	FJ6g
wir _ und	EY?W
wir _ uns	Y;UB
wir _ verpflichtet	GD>b
wir _ wie	HK_>
wir _ zurück	Dc?A
wir _ ¤	W=RK
wir ab ;	NPb=
wir ab diesen	MOaA
wir am	aBLA
wir auf	;PZG
wir ausgebucht	=dC;
wir bedanken	Z@X9
wir bedanken uns	Z@X9
wir bekommen	e=B<
wir belasten	fFB;
wir belasten ihre	aJEA
wir bereit	9A_R
wir bis	IL=b
wir bitten	;HI^
wir bitten um	HK8e
wir buchen	fBQ:
wir buchen den	jIB9
wir buchen nicht	=EVO
wir danken	<?WU
wir danken für	>@]M
wir dankend	RB[8
wir dankend erhalten	RB[8
wir das	]D?Q
wir das geld	FMBa
wir den beitrag	UG_;
wir den betrag	NI^5
wir die	C?UY
wir die nächsten	OK]?
wir dir	F?XQ
wir direkt	eH;=
wir erhalten	DHl0
wir erlauben	PG?W
wir erlauben uns	PG?W
wir ersuchen	BKBb
wir fordern	KGAa
wir fordern sie	KGAa
wir freuen	aJ@D
wir freuen uns	aJ@D
wir haben die	bR=>
wir hiermit	Dc?A
wir hiermit zurück	Dc?A
wir ihnen alle	IIi7
wir ihnen erlassen	C]N8
wir ihrem	j;B4
wir ihrer	aDBA
wir in	WIa>
wir konnten	8Bs)
wir können	I6ZX
wir leider	N<]L
wir mit	eZA-
wir mit dem	_[G/
wir nicht	0^JW
wir nur	BCf:
wir rechnen	gJ>=
wir rechnen direkt	eK;B
wir setzen	BCCc
wir sind	WB?Y
wir uns	^B9S
wir uns am	aNG?
wir verzichten	AaN2
wir verzichten auf	AaN2
wir von	Z:SC
wir von ihrer	hI=9
wir wie	hK;;
wir wie gewohnt	aM@I
wir wieder	<Ld@
wir wieder wie	<Ld@
wir ziehen	Z:g.
wir ziehen den	aFO;
wir ziehen die	[HT>
wir zum	aLH@
wir zur	bB>G
wir zurück	;k68
wird	aMFD
wird _ #	lA7F
wird _ abgebucht	A4f4
wird _ am	fKA=
wird _ betrag	BKf=
wird _ dem	cE4I
wird _ den	[G=P
wird _ der	N<NP
wird _ die	Kb<P
wird _ eine	Ha?H
wird _ erhoben	;a6Y
wird _ forderung	<?cG
wird _ fälligkeitstag	aMFE
wird _ gewohnt	bJBA
wird _ ihrem	qA3=
wird _ ihrer	iC;>
wird _ konto	aH@M
wird _ mehr	CQg6
wird _ mit	DAd<
wird _ nicht	G8g=
wird _ pflicht	D@I[
wird _ rechnung	UX8[
wird _ sobald	@>j1
wird _ und	K;_J
wird _ vertrag	B=aC
wird _ von	a=5X
wird _ zum	@>e@
wird abgebucht	y=1-
wird am	nE@6
wird am #	mDA7
wird auf	:]6b
wird aufgehoben	<mK%
wird aufgehoben eine	Ha?H
wird automatisch	cJ>@
wird das	;DR[
wird der	9:fM
wird der betrag	BKf=
wird der vertrag	B=aC
wird die	10Nc
wird die forderung	<?cG
wird die pflicht	D@I[
wird diese	aNAK
wird diese rechnung	aNAK
wird eingezogen	aK<H
wird erst	E?m0
wird hiermit	CM^=
wird ihnen	<eG<
wird ihrer	aGCH
wird in	[]F4
wird mit	n>=;
wird mit dem	lF67
wird mit ihrem	hG:C
wird mit ihrer	aG@I
wird mittel	aHAB
wird nicht	+abJ
wird nicht erhoben	Ah>5
wird nicht mehr	CQg6
wird nicht mit	=Ag?
wird verzichtet	Be=;
wird vom	bG@=
wird von	f=2S
wird von der	ZB8X
wird von ihrem	hC=B
wird von ihrer	^IJ@
wird wie	dJ@@
wird wie gewohnt	bJBA
wird zum	hI>?
wirksam	<^JK
wirkung	::YQ
wisselgeld	S?c8
with	O@K]
with _ and	>FdF
with _ bank	ENf:
with _ by	WI=Y
with _ card	=IK]
with _ cash	mL:1
with _ cheque	XJa;
with _ direct	cLAK
with _ for	LLd5
with _ has	?HLa
with _ interest	LLe;
with _ is	9FZW
with _ may	KNg:
with _ next	;AcG
with _ of	DMJa
with _ on	3DVa
with _ pay	hMJ8
with _ rest	?Ml0
with _ thank	F]>R
with _ the	TEV=
with _ ¤	aL<D
with a	YG9V
with it	EKCa
with no interest	LLe;
with our	F]>R
with our thank	F]>R
with payment	D@NX
with thank	^=b/
with thank #	^J?E
with thank :	aMR6
with thank cash	mL:1
with thank the	TEW:
with thank ¤	_L>D
with us	]?GP
with us direct	fLC9
with us has	?HLa
with us is	:F^Q
with your bank	ENf:
with your check	FGaB
with your next	=CaH
with ¤	?NAe
with ¤ #	?NAe
withdraw	:LYV
withdraw from	INa?
withdraw from your	INa?
withdrawal	XSP>
withdrawal #	ZCY:
withdrawal # #	ZCY:
withdrawal _ #	ZCY:
withdrawn	>~4"
withdrawn _ #	]L?K
withdrawn _ your	K_B>
withdrawn and	Eg9?
withdrew	:Z[<
withheld	U9DR
withheld from	^=NB
within _ days	ANaE
within five	HGi6
without	K7/r
without _ :	LEc>
without _ notice	aHEG
without a	CE<d
without further	^E?N
without further notice	aHFF
wk	=PKX
wk #	:SOR
wlz	^K@H
wochen	9>Hc
wochen _ und	GNaB
wochen vor	FIb?
woensdag	X@;Y
wohnbau	<?Cf
wohnfläche	=??f
wohnung	?R5i
wohnung #	?@Aj
wohnung _ #	BABb
wollen	GF>c
wolter	;==k
won't	7a;[
won't _ charg	KcA<
won't _ you	LW^;
won't be	@a8U
won't be charg	KcA<
woning	36Ij
woningcorporatie	aLQ9
woningcorporatie betaalt	aLQ9
wood	A:Ch
woonsticht	@@Ad
word	AEFa
worden	5FfG
worden _ aan	HG?a
worden gemeld	LH=d
worden ingehouden	=FUT
worden ingehouden op	=GSU
worden niet	GTV8
worden u	EAg:
worden verrekend	EKd;
worden voldaan	4Bk?
worden voorgelegd	IG=b
wordt	g3]/
wordt _ #	NJ:a
wordt _ automatisch	=Gf=
wordt _ bedrag	AMg9
wordt _ berekend	FEb>
wordt _ bij	=H^I
wordt _ de	hL8A
wordt _ in	dG5T
wordt _ jaar	cE?G
wordt _ met	U?XA
wordt _ niet	VIO@
wordt _ op	gDH7
wordt _ uw	hJ6A
wordt _ van	U:[<
wordt _ vijf	aM@G
wordt afgeschreven	oB68
wordt automatisch	gK;G
wordt automatisch afgeschreven	aL@L
wordt belast	bF<@
wordt de	QK>^
wordt dit	M;QX
wordt door	bJ?@
wordt gewoon	FEb>
wordt gewoon berekend	FEb>
wordt geïncasseerd	kI;?
wordt geïnd	eG<=
wordt het	9KYY
wordt het bedrag	AMg9
wordt in	gK8F
wordt in vijf	aM@G
wordt ingehouden	cJ8L
wordt ingehouden op	gK<A
wordt maandelijk	fC:<
wordt niet	)=~3
wordt niet automatisch	=Gf=
wordt niet geïncasseerd	CJaG
wordt op	SL=Y
wordt op de	cN@C
wordt rond	aMBA
wordt uw	@Dm0
wordt van	aN?L
wordt van uw	aN?L
wordt verrekend	FDa>
work	3S7n
work _ #	@GIc
work out	CC8j
worker	V?V=
worker compensation	XHR?
worth	?_?H
would	7BAn
woz	6<;n
woz _ op	BCFa
woz waarde	9>?j
woz waarde op	BCFa
wrist	BBCd
writ	A?Ed
write	=*mA
write _ account	EKaB
write the	GN:e
write to	FE>f
write your	IJaB
write your account	LLk4
written	=~"%
written _ #	;iC8
written _ by	CcC?
written _ the	DeE;
written _ this	GaB>
written off	?~%%
written off by	CcC?
written off the	DeE;
written off this	GaB>
wrong	;ZNO
wrong _ on	GTZ?
wrong and	KVW=
wrong vat	OFb?
wt	DM^?
wt #	DM^?
wunsch	6Ax#
wurde	K_S<
wurde _ #	F/XP
wurde _ am	@;YS
wurde _ beglichen	fD<G
wurde _ der	YRY-
wurde _ die	<dP8
wurde _ es	7fU5
wurde _ ihrer	DCf;
wurde _ rechnung	?Ua@
wurde _ und	Ca>Z
wurde abgelehnt	@DWM
wurde abgewiesen	B<c@
wurde am	G2[L
wurde am #	G2[L
wurde bei	iA9C
wurde bei der	iA9C
wurde belastet	bB;B
wurde bereit	gE9G
wurde die	>KRX
wurde durch	Ed=F
wurde durch die	Eb>G
wurde eingestellt	>m4:
wurde ihnen	1_QG
wurde ihnen am	@;YS
wurde ihrer	c@>D
wurde irrtümlich	BcC;
wurde mit	k[-8
wurde mit der	aB@J
wurde nicht	F8gF
wurde storniert	3dEF
wurde verrechnet	@Ie>
wurde vollständig	d>AI
wurde von	;Ao:
wurde von der	=Ji<
wurde von ihrer	DCf;
wurden	X>_;
wurden aus	Z,e5
während	?GH^
währung	@B?c
wären	4IgF
x	;@:x
x #	CEEg
x _ #	JG5h
x _ à	GGBd
x ¤	PF8a
x ¤ #	PF8a
xcg	9G?g
xcg #	9G?g
ximena	>?Ah
xx	Z@=O
xx xxx	AKIa
xxx	3=>q
xxx xx	@JIb
xxxx	WaD;
xxxx #	W]E9
xxxx _ #	ACCa
y	GCAl
y #	aC7T
y # de	aKAC
y _ #	>?TZ
y _ a	B=YQ
y _ al	;;WW
y _ cargará	bNEA
y _ de	L<K]
y _ del	1>bF
y _ despué	CIc<
y _ deuda	bM<O
y _ el	P>]F
y _ en	@Jn7
y _ esta	JFaA
y _ expediente	aFa<
y _ la	J>dD
y _ lo	8D]V
y _ no	M[>W
y _ paga	YLR=
y _ por	Ee:?
y _ que	FJAa
y _ requiere	^=DK
y _ resto	bH=G
y _ se	Rk65
y _ su	KM]@
y _ un	FCr+
y _ ¤	@A?d
y a	MC?c
y ahorre	CFd>
y ahorre un	IHa=
y el	]?BQ
y el expediente	aFa<
y el resto	bH=G
y entregar	ILc:
y entregar en	KM^?
y evite	>HaQ
y fecha	5De?
y firme	=Ge<
y hasta	IBd?
y la deuda	bM<O
y le	?o-C
y lo	a?:V
y no se	Ak:3
y olvídese	HKaB
y olvídese de	HKaB
y pague	GHf:
y retirada	B=Af
y se cargará	bNEA
y sigue	DCAa
y sustituye	E<iA
y sustituye a	KCaF
y sustituye al	D>cD
y transferencia	BL>b
y ya	S[;S
ya _ :	4Fn5
ya _ en	aI?N
ya _ ha	bBDD
ya _ lo	cFL2
ya _ paga	4?p7
ya _ pagada	fI@:
ya _ por	WC=Z
ya _ se	-T^K
ya abonado	DLe>
ya abonado :	DLe>
ya descontada	>HNZ
ya está	U>0]
ya está pagada	gKB9
ya fue	eF:D
ya lo	eB4J
ya lo ha	^K@Q
ya no	"c^C
ya no paga	4?p7
ya no se	-T^K
ya nos	tI.6
ya nos ha	jL5C
ya pagó	CA;f
ya realizó	ECd@
ya restado	DGb@
ya se ha	>LbK
yann	><>j
yannick	@=Ad
yape	d<;E
yard	?G>g
yd	?BFd
year	BF?l
year #	MD:b
year :	.I_O
year : ¤	.I_O
year ;	IMaB
year _ #	OF9a
year _ assessment	HK@_
year _ been	aJM;
year _ the	GIAc
year _ you	WIb<
year _ your	XO^>
year _ zero	^a7<
year _ ¤	)BVZ
year and	BJ=j
year ended	EGFa
year ended #	EGFa
year has	TI^4
year has been	aJM;
year is	PG@]
year of	=KVV
year of assessment	HK@_
year ¤	a[4L
year ¤ #	JNCa
year ¤ zero	^a7<
year's subscription	?WWC
yellow	FJFa
yes	XE-c
yet	%OWT
yet _ in	8:j5
yet paid	>=YL
yet receiv	MLk5
yildiz	AACb
yo	5B;j
you	KGIa
you !	9GAj
you #	EM:h
you :	FIk5
you : #	8Nk6
you : ¤	5K^K
you _ #	%?jM
you _ :	KFa<
you _ a	6D_O
you _ after	89o6
you _ and	HIaF
you _ any	NNa@
you _ be	FV?a
you _ before	Uc:>
you _ by	iHE4
you _ charg	BKi4
you _ cover	aK=G
you _ do	dLCB
you _ down	INd=
you _ enroll	gI9<
you _ error	Ia@C
you _ for	VV<U
you _ had	aLV>
you _ has	:CcP
you _ in	P>TQ
you _ information	Z[9D
you _ it	@T8f
you _ late	ON?a
you _ left	8FbL
you _ longer	Gc<A
you _ make	KIa@
you _ me	EIGa
you _ need	_G?H
you _ new	=hA7
you _ not	1ZXP
you _ noth	oP27
you _ notice	KMaC
you _ on	;IYW
you _ our	HFAb
you _ paid	J7L^
you _ pay	1FaU
you _ pension	L]T:
you _ requir	AOJa
you _ responsible	DGf:
you _ see	aG@B
you _ settl	?HM[
you _ the	]@KL
you _ this	5aZE
you _ to	,>[Z
you _ up	:KYS
you _ us	c9FG
you _ with	a?ID
you _ within	H^<S
you _ you	8DVR
you _ your	Fa[9
you a new	HbF:
you about	IIAa
you already	7ZRT
you already pay	>MfC
you and	HF>d
you are	J=dB
you are enroll	gI9<
you are not	6E^M
you are requir	AOJa
you at	HMd>
you book	aJY8
you can see	aG@A
you cancell	AYZ:
you cancell your	FJfA
you chang	@a>F
you chose	<ITa
you do not	:Ue:
you don't	a@;T
you don't need	_G?H
you don't pay	;GOZ
you drop	;EhC
you drop in	KLc=
you expir	CNd=
you expir #	CNd=
you for	PaO<
you for information	Z[9D
you for the	cME<
you for your	LaV=
you gave us	dMB=
you had	V@IR
you have	<ATa
you have a	?K_J
you have left	8FbL
you have no	MG?^
you have not	I]6_
you have noth	aR>@
you have paid	M6PW
you have settl	?HM[
you have ¤	=FaR
you haven't	@H?b
you hold with	YGW7
you in	=^<T
you in error	Ia@C
you keep with	]JQ;
you like	CL=d
you may	=BYQ
you miss	LH@a
you must	=LVT
you must pay	>McD
you never	>MTS
you new	MNd;
you new charg	MNd;
you no	Ec<C
you no longer	Gc<A
you on	]5MK
you on #	>B^O
you on the	c@7H
you only	aKL<
you order	fA8<
you owe	N6Ia
you owe #	6JaN
you owe :	1Nr1
you owe noth	eI:F
you owe us	d4=C
you owe ¤	[G@V
you owed	WF9Z
you paid	6JS]
you pay	cFDK
you pay :	XLR6
you pay by	kHG,
you pay this	<Ik7
you receive	JaW;
you resign	EWX>
you said	@IDb
you should	EDAa
you still	GKAa
you take	GJbC
you the	TX5U
you this	gF@5
you to do	aNKA
you to pay	@EOZ
you to settle	^KI?
you transfer this	IIaB
you twice	FaE?
you used	GJ?a
you were	C@8k
you when	LKa?
you will	=HCe
you will get	HKb?
you work	TLW@
you work for	TLW@
you would	@GWW
you your	=KcB
you ¤	9BMa
you ¤ #	9BMa
you'd	8GYS
you'd _ we	IMc=
you'd rather	:J[N
you'd rather we	IMc=
you'll	7EN]
you're	U;&h
you're _ up	gM3I
you're all	kM3<
you're not	>D:f
you're on	<JI^
you've	6?]]
you've _ paid	HMbA
you've _ your	:BdR
you've already	KNd9
you've already paid	KNd9
you've been	@I>e
you've had	AG@b
you've made	BOcE
you've paid	=KIa
your # refund	[LO8
your _ !	6=4o
your _ #	V9CV
your _ :	5APh
your _ ;	?V]K
your _ account	kEN4
your _ after	[LY2
your _ again	XI;S
your _ agreement	ALDa
your _ at	NG:a
your _ away	aNBA
your _ back	HGe;
your _ balance	^=V?
your _ before	MDg6
your _ bounc	FLcG
your _ came	<GaQ
your _ certificate	SE<X
your _ check	?@WV
your _ claim	@IQW
your _ code	ZG_:
your _ company	]>HH
your _ credit	_L<J
your _ debit	NBi:
your _ deposit	cIV0
your _ did	BNg:
your _ direct	Z@AQ
your _ does	?Gl5
your _ dropp	=JgJ
your _ each	dJ@A
your _ fee	d[B=
your _ fund	SL=X
your _ goes	FL@_
your _ have	O@a:
your _ instalment	gIY6
your _ insurer	jIB1
your _ invoice	5Jn4
your _ is	]>BU
your _ isn't	=DOZ
your _ licence	MMc>
your _ mandate	hD;9
your _ monthly	aIP5
your _ mother's	VXO=
your _ must	CLl5
your _ no	O<SM
your _ number	@AaK
your _ of	Q_P>
your _ once	?Mf:
your _ only	[_77
your _ or	<KTa
your _ paid	gL)L
your _ pay	IHs1
your _ payment	T=JT
your _ plan	bFX2
your _ please	WL]>
your _ premium	>F^O
your _ reach	eKM;
your _ read	:Lo/
your _ record	<aQ=
your _ refund	[LO8
your _ refus	<LTU
your _ renew	aJJA
your _ return	:TQR
your _ said	?LQ[
your _ scheme	;KZ]
your _ security	eL;B
your _ settl	iF8>
your _ so	6BfO
your _ statement	7GWT
your _ tax	EFGa
your _ tell	<HaM
your _ the	LEfB
your _ this	TWT9
your _ to	,@pA
your _ trial	NJb>
your _ turn	VIe3
your _ under	dK@=
your _ until	CLaF
your _ up	;IYM
your _ we	O?XQ
your _ went	cK>A
your _ will	_@ND
your _ within	DaR=
your _ you	FbT5
your _ ¤	n3<@
your account	YMa3
your account as	?LaP
your account ending	gJF=
your account for	@GaC
your account from	LEb>
your account has	DNd?
your account is	hAQ3
your account number	FGs-
your account on	cES:
your account to	?FXP
your account up	<IYL
your account will	gD;C
your agent	KK?a
your annual debit	ZMY;
your app	RN[@
your appeal	:iM/
your appeal has	IZU8
your appeal was	GWZ9
your application	;NQS
your application for	;NMX
your autopay	eIP4
your autopay payment	eKL8
your balance	n4=B
your balance ¤	x@."
your bank	JGdD
your bank #	WI7Q
your bank account	]LX2
your bank again	^K<L
your bank has	BLAb
your bank or	BNeF
your bank refus	<LTU
your bank said	@MUY
your bank to	@NcD
your bank turn	VIe3
your bank will	OI>]
your banker	]JR@
your banker for	]JR@
your benefit	OHl+
your bill	+?qH
your bill until	DLaC
your book	31,x
your busines	g9:@
your cancell	F@aR
your car	BF?e
your card ending	NJ;Z
your card has	>LdD
your card so	:Hj3
your card was	cIP/
your check	RHh5
your check account	bMM<
your cheque	G6n9
your cheque for	S>[@
your cheque has	YHS8
your cheque to	=Hm/
your child	EH@a
your child's	:_@S
your claim	SX>T
your complaint	7Ua-
your cost	HMa?
your course after	INa?
your cover	@LOa
your credit	V7MQ
your credit card	YKS;
your credit of	FKaD
your credit ¤	S@U7
your current account	bJF<
your custom	C;<d
your daughter	eNA<
your deductible	>JP]
your denplan	YJU:
your denplan monthly	YJU:
your deposit	c:W7
your deposit of	E?US
your direct	CBiB
your direct debit	CBiB
your electricity	@BBa
your electricity bill	ACBa
your employer	l:P-
your employer has	dGF7
your employer no	?GNY
your employer pays	gH;>
your employer settl	_J@J
your employer's	HMa<
your enrolment	aKD>
your escrow	YFN:
your escrow account	YFN:
your family	eF=?
your fees	?Jc>
your file	Da?@
your final bill	[HT;
your first	N=>b
your first payment	SM?Z
your free	PKb>
your free trial	NJb>
your fund	CJf:
your gas	BE@c
your gift	Q[N=
your good	GLe:
your ground	VLV9
your ground rent	VLV9
your guarantee	<<f@
your half	BIAa
your health plan	[IO8
your hospital	D_?F
your information	fK>:
your instalment will	aNKA
your insurance	I<PX
your insurance company	eBH8
your insurance has	8FPa
your insurer is	?AYR
your insurer pays	;N=h
your invoice	b=>D
your january	^H5L
your landlord	V>b#
your landlord pays	KIa8
your landlord settl	aG@A
your last bill	/FfF
your last direct	aMX9
your last payment	_LU7
your late mother's	VXO=
your lender	IGa0
your lender will	QGT;
your licence	?WDa
your loan	@Og?
your membership	dDGH
your meter	CO>a
your mind	BW?P
your minimum	ON?[
your minimum payment	ON@[
your money	aJf0
your money must	FMm3
your money reach	hLF8
your mother is	aLEA
your name	=EBg
your new balance	>KUT
your new direct	]MK@
your next bill	?]IN
your next statement	;HeD
your no	@IQW
your no claim	@IQW
your november	=I]L
your old	>9dN
your order was	Le><
your own	A?dB
your part	9KfB
your pay	oGO/
your payment	J7^I
your payment detail	IMaA
your payment for	ZIS>
your payment has	aGF:
your payment is	?HTR
your payment of	5<gF
your pension	mH5=
your phone	@K9f
your plan	;HPa
your plan by	GNaA
your policy	<EP_
your previou	5Jl8
your previou invoice	5Jl8
your purse	aK@J
your receipt	DBg>
your record	N[Q9
your record only	Ya:>
your record return	H@j4
your registration	@KDa
your rent is	XM;Y
your request	C<m6
your responsibility	:COa
your return	C@?c
your right	@BSY
your right to	NEaD
your salary	bIEC
your saved	eND>
your saved card	eND>
your security	ZLY=
your security deposit	ZLY=
your share	ND?]
your sincerely	@CDa
your social	eL;B
your social security	eL;B
your sponsor's	DZ[>
your statement	HYa=
your stay	YH>Q
your subscription	ZZP7
your subscription renew	kLA5
your subscription this	?S]=
your supplement	gA?9
your supplement have	SBT@
your supply	EJEa
your tariff	FF@d
your tax	ObK<
your tax code	^L[8
your tax return	C]?O
your taxe	NF^7
your tenancy deposit	RMZ@
your to	<Hw+
your to pay	>Hy&
your total	aH@D
your tv	SO_<
your tv licence	SO_<
your union	WMX=
your union subscription	WMX=
your universal	aLD?
your universal credit	aLD?
your visa	ZF^8
your visa ending	SNY@
your wage	W8RL
your yearly	XId>
your ¤	:HKa
your ¤ #	:HKa
yourself	<BPZ
z	=@aG
za	:=>m
zaak	3OYZ
zaal	@AAd
zahlart	j:S,
zahlart :	S<W<
zahlart : ls	NFX7
zahlart : sepa	_K@F
zahlart : überweisung	<Hl3
zahlart _ ls	NFX7
zahlart _ sepa	_K@F
zahlart _ überweisung	<Hl3
zahlbar	5<gK
zahlbar _ #	R=c<
zahlbar _ :	CK<c
zahlbar an	>K:f
zahlbar auch	8GZO
zahlbar bis	U@KO
zahlbar bis #	Z@VA
zahlbar durch	4A8m
zahlbar in	@L8i
zahlbar mit	<Ke;
zahlbar sofort	9>t-
zahlbetrag	MPY6
zahlbetrag #	3@n?
zahlbetrag # ¤	3@n?
zahlbetrag _ ¤	r839
zahlbetrag zero	w@(B
zahlbetrag zero ¤	w@(B
zahlen	F@TU
zahlen #	)6[T
zahlen # eur	@F.n
zahlen # ¤	-9iC
zahlen :	Z:a"
zahlen : #	"F{3
zahlen : nicht	z?"4
zahlen _ #	"DoL
zahlen _ :	8KaM
zahlen _ eur	jA"e
zahlen _ nicht	yd"1
zahlen _ nur	I4p<
zahlen _ ¤	e;NA
zahlen bis	@J?i
zahlen bis #	DKBe
zahlen haben	bLAB
zahlen haben sie	bLAB
zahlen nicht	gJ8B
zahlen sie	+OXV
zahlen sie nicht	Ck6B
zahlen sie nur	I4p<
zahlen zero	zF'7
zahlen zero ¤	vK)=
zahlender	SE<_
zahlender _ zero	dHB7
zahlender betrag	UF?V
zahlender betrag zero	dHB7
zahler	mA:6
zahlschein	:-WZ
zahlschein nicht	=Fg;
zahlscheingebühr	-Cu1
zahlst	4MiD
zahlst du	4MiD
zahlstatu	O?X3
zahlstatu :	O?X3
zahlt	w9H%
zahlt #	2HWR
zahlt # ¤	;IOW
zahlt _ an	aL?C
zahlt _ die	>Lg;
zahlt _ lehrbetrieb	VHQ;
zahlt _ ¤	;IOW
zahlt das	=Ml9
zahlt dein	VHQ;
zahlt dein lehrbetrieb	VHQ;
zahlt der	UFY8
zahlt die	hI5?
zahlt direkt	aL?C
zahlt direkt an	aL?C
zahlt nicht	^GH:
zahlt nur	6Co3
zahlteil	<?7h
zahlung	Y>Y@
zahlung #	WKR=
zahlung # ¤	WKR=
zahlung :	lDN.
zahlung : #	>L[I
zahlung : bar	XLU5
zahlung _ #	E6Ma
zahlung _ am	hE0L
zahlung _ auf	HHn+
zahlung _ aufgehoben	@:PW
zahlung _ aus	BEc=
zahlung _ automatisch	aO?K
zahlung _ bar	XLU5
zahlung _ die	8AZV
zahlung _ dieser	bLBC
zahlung _ ebill	ZKL>
zahlung _ lastschrift	XLY6
zahlung _ letzten	DLc>
zahlung _ nicht	IUY;
zahlung _ paypal	fJ=8
zahlung _ uns	@MMZ
zahlung _ ¤	gJ@;
zahlung an	@MMZ
zahlung an uns	@MMZ
zahlung bestimmt	7fAD
zahlung bis	BL8k
zahlung bis #	IM9h
zahlung bitte	IJ<b
zahlung der	HKb;
zahlung des	>JbD
zahlung eingegangen	N?a2
zahlung erfolgt	p548
zahlung erforderlich	1l;F
zahlung frei	DDg:
zahlung ist	YQP=
zahlung ist nicht	]Y:J
zahlung mit	3EiJ
zahlung nicht	=9[O
zahlung nicht auf	HHn+
zahlung nicht aufgehoben	@:PW
zahlung noch	6Dj<
zahlung noch nicht	6Dj<
zahlung per	pC="
zahlung per paypal	fJ=8
zahlung steht	BEc=
zahlung steht aus	BEc=
zahlung verwenden	[T3:
zahlung vom	a6T2
zahlung vom #	a6T2
zahlung von	>FXO
zahlung von #	@GaC
zahlung wird	ACd6
zahlung wurde	dF=?
zahlung wurde am	dF=?
zahlung zero	kN4L
zahlung zero ¤	kN4L
zahlung zu	cM<F
zahlung zu dieser	cM<F
zahlung zur	>Le@
zahlung über	VI:Z
zahlungen	09q>
zahlungen _ dem	JLa>
zahlungen _ meinem	CKc@
zahlungen ab	JLa>
zahlungen ab dem	JLa>
zahlungen von	CKc@
zahlungen von meinem	CKc@
zahlungsart	d?KA
zahlungsart :	R@RI
zahlungsart : paypal	?Bf0
zahlungsart : sepa	eL9B
zahlungsart : vorkasse	]MP;
zahlungsart : überweisung	3CXS
zahlungsart _ paypal	?Bf0
zahlungsart _ sepa	eL9B
zahlungsart _ vorkasse	]MP;
zahlungsart _ überweisung	3CXS
zahlungsaufforderung	-f]5
zahlungsbedingungen	??:d
zahlungsbefehl	:<<g
zahlungsbefehl _ #	;??e
zahlungseingang	P1ZK
zahlungseingang :	NJX?
zahlungseingang _ nicht	4Ik;
zahlungseingang _ verbucht	jB5<
zahlungserinnerung	03XR
zahlungsfrist	5>Bg
zahlungsfrist :	CJ:e
zahlungsfrist : #	EK>b
zahlungsfrist _ #	EK>b
zahlungspflicht	8m6K
zahlungsplan	33i=
zahlungsrückstand	HCc<
zahlungsstatu	WFa3
zahlungsstatu :	WFa3
zahlungstermin	9@@e
zahlungsverzug	==9k
zahlungsverzug berechnen	EK?a
zahlungsverzug berechnen wir	EK?a
zahlungsweise	R6KN
zahlungsweise :	X?IM
zahlungsweise : bankeinzug	fI;:
zahlungsweise : rechnung	5BHa
zahlungsweise : selbstzahler	@Id9
zahlungsweise _ bankeinzug	fI;:
zahlungsweise _ rechnung	5BHa
zahlungsweise _ selbstzahler	@Id9
zahlungsziel	.>1u
zahlungsziel #	?HAb
zahlungsziel :	>K?e
zahlungsziel : #	>K?e
zahlungsziel _ #	>K?e
zahlweg	VHS?
zahlweg :	VHS?
zahlweise	Y<GI
zahlweise :	XHV8
zahn	7B<o
zahn #	8D>l
zahnreinigung	@ADg
zahnspange	]KM8
zahnärzte	@@Bd
zahnärztin	@;Bg
zal	_F:[
zanchetta	=CBe
zanon	E@Eb
zaragoza	ABCc
zat	@a=L
zaterdag	8;>l
zaterdag #	>EBd
ze	N<@a
ze aan	GMa@
zeggen	DI@b
zehn	AAcD
zehn jahre	ECaE
zeit	::8m
zeitraum	8DAf
zeitraum _ #	BJEb
zelf	:6hQ
zelf _ #	FKaB
zelf _ betalen	EKc8
zelf _ bij	9Bv(
zelf _ geen	@Kc<
zelf _ over	aLW7
zelf _ reken	aCM9
zelf _ te	9CSZ
zelf aan	HIk6
zelf af	ZJ?R
zelf betaalt	HNb:
zelf betalen	Z<QF
zelf de	>KRU
zelf geen	gB<;
zelf in	7IQa
zelf in bij	;Jh>
zelf indienen	;BOY
zelf niet	W;^9
zelf over	/CaS
zelf over te	@D]M
zelf overmaken geen	@Kc<
zelf overschrijven	M;a,
zelf te	7Eo1
zelf te betalen	EKc8
zelf via	f>@9
zelf vóór	GKaA
zelf vóór #	GKaA
zelle	@DEc
zero	yHS"
zero #	%?7|
zero # #	3A:n
zero %	%.fO
zero % zero	24l<
zero : #	9M.s
zero _ #	;:WZ
zero _ :	cBD>
zero _ by	eM;?
zero _ on	MM=a
zero _ zero	%,~/
zero _ ¤	-7w,
zero balance	W4;U
zero eur	iF]"
zero min	/8t/
zero min zero	6<k7
zero ¤	~FK"
zero ¤ :	cBD>
zerreißen	9r3*
zes _ na	MLAa
zettel	?ZIQ
zetten	F@;f
zeven	FIa>
zeven jaar	GIb=
zgraggen	@4Am
zich	:8ZT
zie	@o59
ziehen	dLU5
ziehen _ #	bK?J
ziehen _ am	fE@<
ziehen _ betrag	ZHS?
ziehen _ ein	7@r/
ziehen _ nicht	=FSY
ziehen _ pacht	[HT>
ziehen den	aFO;
ziehen den betrag	ZHS?
ziehen die	[HT>
ziehen die pacht	[HT>
ziehen sie	DHd=
ziehen wir	dU'K
ziehen wir am	fE@<
ziehen wir zum	aLH@
zieht	:CRX
zieht _ betrag	DLh6
zieht den	DLh6
zieht den betrag	DLh6
ziekenfond	P7J]
ziekenfond betaalt	aJD?
ziekenhui	H<YX
ziekenhui betaald	;Ng:
zien	?]RB
zien _ van	<f=:
zien af	<f=:
zien af van	<f=:
zien geen	@8aG
ziet	Ga=C
ziff	CHDa
ziff #	CHDa
ziffer	>?TZ
ziffer #	<@XT
zijn _ #	:A@j
zijn _ de	cJD;
zijn _ niet	IaH9
zijn _ zijn	GAb@
zijn afgezegd	IEc;
zijn geheel	ZDL?
zijn nog	IaH9
zijn nog niet	IaH9
zijn op	;F@g
zijn voor	:A_L
zijn voor u	:A_L
zimmer	AEGb
zinsen	6;UY
zinsen _ #	>JEf
zit	[6;a
zit _ in	AFe:
zit _ uw	lL77
zit bij	NC<a
zit in	oE64
zit niet	AFe:
zit niet in	AFe:
zitten	5f<C
zlg	XG]5
zlg _ :	XG]5
zlg bed	XG]5
zlg bed :	XG]5
zn	?;Ag
zo	<d6P
zo _ u	Eb@F
zoal	e;L<
zoal _ gewend	9E^I
zoal _ in	aHAB
zoal altijd	kC<5
zoal u	OFb5
zodat	[F?V
zodra	12t3
zolang	C?QW
zoll	5Y0Y
zollzwecke	Bb=@
zon	D@?d
zondag	@H=e
zonder	.AeN
zonder _ kosten	JI@a
zonder _ worden	@;aP
zonder betal	:<WU
zonder kosten	I^X;
zonder machtig	HJa=
zone	3@:r
zoo	Bi<;
zoo _ pas	J_@E
zoomit	7;t*
zoomit :	>@k5
zoon	a<RD
zorg	PEa9
zorg _ er	dL>=
zorg _ het	BMBb
zorg dan	UJV=
zorg dat	OF[@
zorg dat er	dL>=
zorg dat het	BMBb
zorgproduct	?DHf
zorgt	b?4T
zorgt voor	dB8G
zorgverzeker	??RW
zorgverzekeraar	O2IZ
zorgverzekeraar _ deze	TDY6
zorgverzekeraar _ ons	dBA@
zorgverzekeraar betaalt	^AL@
zorgverzekeraar betaalt ons	dBA@
zorgverzekeraar heeft	[HM=
zorgverzekeraar heeft deze	_GH?
zorgverzekeraar u	[EW?
zorgverzekeraar vergoedt	=EHa
zorgverzekeraar vergoedt deze	CIe;
zou	HI<e
zu #	IU>[
zu _ #	)lU9
zu _ :	n7N)
zu _ alle	9Ij>
zu _ beitrag	FH>d
zu _ bestellung	AFCa
zu _ betrag	UF?V
zu _ bis	;I)y
zu _ entrichtet	<DBc
zu _ gunsten	3fKE
zu _ haben	bLAB
zu _ information	Ud;=
zu _ ist	JFCa
zu _ lasten	Q2QO
zu _ nr	Ga=K
zu _ rechnung	cM<F
zu _ storniert	>=Fa
zu _ zero	zF'7
zu _ ¤	cK9[
zu begleichen	?FDa
zu bezahlen	"9x6
zu den	TC8a
zu dieser	cM<F
zu dieser rechnung	cM<F
zu entrichten	2?YW
zu entrichten :	DJDa
zu ihren	OeA@
zu ihren lasten	Q2QO
zu ihrer	Hd6J
zu ihrer bestellung	AFCa
zu ihrer information	Ud;=
zu je	FLAa
zu je #	FLAa
zu re	IaF?
zu re #	IaF?
zu rechnung	<mR/
zu rechnung #	>fW-
zu rechnung nr	If@<
zu spät	44fE
zu spät storniert	>=Fa
zu tragen	2>dG
zu tun	dGF>
zu unseren	84YP
zu unseren gunsten	84YP
zu veranlassen	^EM8
zu veranlassen alle	?Ke@
zu verlangen	E>]G
zu viel	@@dA
zu zahlen	V@?Y
zu zahlen #	*6]R
zu zahlen :	_:Z#
zu zahlen bis	GM2n
zu zahlen haben	bLAB
zu zahlen zero	zF'7
zu zahlender	SE<_
zu zahlender betrag	UF?V
zu überweisen	bF@A
zuführung	43:k
zugang _ rechnung	UN@a
zugestellt	PR_0
zuiver	>;@g
zuiveringsheff	?>=k
zulässig	99jK
zum	e8>V
zum #	aHMF
zum # auf	IK=d
zum # von	?NJb
zum # wirksam	>_Z4
zum # zu	JIEa
zum _ #	ID0e
zum _ :	eK=<
zum _ auf	IK=d
zum _ wirksam	>_Z4
zum _ zu	GA<d
zum fälligkeitstag	dCB:
zum fälligkeitstag von	bMEC
zum monatsersten	eJC:
zum pay	@L9i
zum pay #	@L9i
zunächst	FEfB
zur	Nz:-
zur _ #	5B:f
zur _ :	:PTS
zur _ ?	GEDc
zur _ bestimmt	7fAD
zur _ der	BU9Z
zur _ nicht	@:_I
zur _ rechnung	>Le@
zur _ verwenden	[T3:
zur _ vom	GYX9
zur bank	HKb>
zur deckung	G?QX
zur gänze	Z]6@
zur information	F^X,
zur information :	?Rc1
zur kenntni	eA??
zur last	eC9?
zur rechnung	D]>P
zur zahlung bestimmt	7fAD
zur zahlung frei	DDg:
zur zahlung nicht	A;aL
zur zahlung verwenden	[T3:
zurück	3VOU
zurück an	BJa@
zurückgegeben	0;Ej
zurückgegeben _ überweisen	JNq/
zurückgegeben bitte	JNq/
zurückgegeben bitte überweisen	JNq/
zurückgenommen	;i;5
zurückgewiesen	3:lE
zurückgezogen	(~6"
zusammen	W<3f
zusammen #	HIAa
zusammen mit	aJAA
zusatzbeitrag	:2WR
zuschlag	4>Y[
zusteller	a>S.
zustellung	IK?b
zuster	A?@c
zusätzlich	aH?L
zuwendungsbestätigung	;o53
zuwendungsbestätigung über	Ad@?
zuzahlung	JIg5
zuzahlung # eur	XJQ=
zuzahlung :	BDbB
zuzahlung : #	BDbB
zuzahlung _ #	85k?
zuzahlung _ eur	XJQ=
zuzahlung _ ihre	V@a)
zuzahlung nach	E;WQ
zuzahlung nach #	E;WQ
zwar	LK=c
zwei	;8Jd
zwei _ #	FFAa
zwei _ aufbewahren	LH5i
zwei _ lang	DEf;
zwei _ nach	JM?a
zwei jahre	A<Cb
zwei jahre aufbewahren	LH5i
zweibettzimmer	ZD:V
zweite	E?Ea
zweitschrift	)]e:
zweitschrift _ das	DFe4
zweitschrift _ die	BeD8
zweitschrift _ ihre	Ec=?
zweitschrift _ ihren	HDaA
zweitschrift _ rechnung	G=aL
zweitschrift auf	HDaA
zweitschrift auf ihren	HDaA
zweitschrift da	B5n3
zweitschrift der	H@WO
zweitschrift der rechnung	H@WO
zweitschrift für	>p/3
zweitschrift für ihre	Ec=?
zweitschrift zahlung	FDa?
zwemmen	<CHf
zwischen	KDj8
zwischensumme	B@?d
zwischensumme netto	CB?c
zwischenzeitlich	KDbD
zwischenzeitlich _ haben	KDbD
zwolle	<:8o
zzgl	EBbA
zzgl # %	HI?c
zzgl # ¤	II_@
zzgl _ %	HI?c
zzgl _ ¤	II_@
zzz	P?a?
zzz #	P?a?
zähler	4Z@a
zähler #	<FKh
zähler abgelesen	@YET
zählerstand	<;Hb
zéro	Sa5G
zł	8FKh
¤ # #	d5%H
¤ # :	SL^9
¤ # aanmaningskosten	HJ>b
¤ # administratiekosten	>E^J
¤ # af	mC:5
¤ # after	>Hb@
¤ # alla	@Ia@
¤ # already	A@]Q
¤ # amount	TJ<b
¤ # and	MT<X
¤ # appli	;?XU
¤ # as	?LCb
¤ # balance	]EW:
¤ # behind	CLEa
¤ # bij	0C_L
¤ # binnen	EJ@a
¤ # blijft	B8j<
¤ # cash	aJW3
¤ # charg	fME:
¤ # charge	@bRA
¤ # check	eK7@
¤ # come	cKB?
¤ # copay	VLV?
¤ # could	>Ic@
¤ # current	8K_K
¤ # da	HAn1
¤ # day	HLBa
¤ # de	CFi8
¤ # debit	fE?:
¤ # del	?FTU
¤ # deposit	DIBa
¤ # dopo	7LeI
¤ # e	@LId
¤ # each	C?[M
¤ # eigen	?M^H
¤ # en	[<RF
¤ # entro	JL=c
¤ # er	>JcJ
¤ # exces	>JYQ
¤ # fee	PIf7
¤ # gaat	aODB
¤ # già	TEY1
¤ # goes	dL<C
¤ # has	:MWS
¤ # have	hH?8
¤ # hebben	@c=N
¤ # hoeft	EdC9
¤ # i	FIEa
¤ # importo	;aBE
¤ # incasseren	jD<;
¤ # invoice	DJ@d
¤ # iva	eH9D
¤ # konden	?LPX
¤ # kort	EEaC
¤ # la	WJR@
¤ # leav	bLD@
¤ # less	M?M^
¤ # may	8H_F
¤ # minimum	IM@b
¤ # mxn	hH:<
¤ # new	8DaN
¤ # niet	:ZHX
¤ # no	^a<;
¤ # nog	9?Ib
¤ # noth	_a?7
¤ # on	bQG?
¤ # op	V6ZE
¤ # outstand	>BTS
¤ # over	2FkK
¤ # owner	VMU=
¤ # paga	]H_9
¤ # pago	HM<d
¤ # paid	:LN_
¤ # past	EIc>
¤ # pay	EMCb
¤ # payable	8G^J
¤ # payment	BJ9m
¤ # penalty	EH=c
¤ # per	?=Hd
¤ # plus	NG=^
¤ # receiv	AOCe
¤ # remain	L1TS
¤ # remainder	ELj4
¤ # rent	GOCa
¤ # residuo	ZJR;
¤ # rest	bFBG
¤ # restant	[@JM
¤ # resteert	2KbW
¤ # return	2IdC
¤ # saldo	aJ?V
¤ # sarà	aNDG
¤ # schuldig	9D=i
¤ # short	;Ji7
¤ # spese	@DTU
¤ # stand	D2aU
¤ # still	4HaS
¤ # su	@J^P
¤ # te	CAcF
¤ # ter	8f==
¤ # terug	aI>B
¤ # that	@LDe
¤ # through	KMa?
¤ # to	R@WM
¤ # today	gK:@
¤ # totale	FGaH
¤ # unpaid	E^N<
¤ # uw	^CI>
¤ # van	dA'R
¤ # vat	GIGc
¤ # verschuldigd	A=M[
¤ # voor	LD>d
¤ # was	WE;^
¤ # went	aHBC
¤ # will	kH7A
¤ # with	bI>B
¤ # x	DLGb
¤ # y	cMD>
¤ # your	QI<[
¤ # zelf	AJaF
¤ # ¤	UF7V
¤ : #	"E"~
¤ : bezahlt	,O?t
¤ : gezahlt	[KS6
¤ : noch	RMa4
¤ : offen	JIBf
¤ : pagado	VLX6
¤ : pendiente	RL[6
¤ : resta	JEa<
¤ : reste	aJX.
¤ : reçu	aBV,
¤ : réglé	TIZ1
¤ : zahlung	RMa4
¤ ;	R>g6
¤ ; vous	[?Z:
¤ _ #	e6GD
¤ _ ;	ALEa
¤ _ aanmaningskosten	HJ>b
¤ _ abgezogen	JFbA
¤ _ abonar	HKf9
¤ _ administratiekosten	>E^J
¤ _ af	mC:5
¤ _ after	>Hb@
¤ _ al	?IaI
¤ _ alla	@Ia@
¤ _ already	A@]Q
¤ _ am	[B.U
¤ _ amount	TJ<b
¤ _ and	MT<X
¤ _ appli	;?XU
¤ _ as	?LCb
¤ _ au	WJ?U
¤ _ balance	R>VG
¤ _ behind	CLEa
¤ _ betrag	KL=a
¤ _ bezahlt	)N>v
¤ _ bij	/C]O
¤ _ bis	GK4j
¤ _ bitte	>JaP
¤ _ blijft	B8j<
¤ _ carta	dMC;
¤ _ cash	aJW3
¤ _ charg	eLB>
¤ _ charge	@bRA
¤ _ check	eK7@
¤ _ come	cKB?
¤ _ con	?FL^
¤ _ copay	VLV?
¤ _ could	>Ic@
¤ _ current	8K_K
¤ _ d'achat	LNZ;
¤ _ da	A8UW
¤ _ day	HLBa
¤ _ de	J?G_
¤ _ debe	=LUV
¤ _ debit	fE?:
¤ _ del	;AFe
¤ _ deposit	?H@e
¤ _ der	aGAA
¤ _ diese	^;U6
¤ _ du	HE:b
¤ _ due	UT?O
¤ _ día	ANj7
¤ _ e	=JFh
¤ _ each	C?[M
¤ _ eigen	?M^H
¤ _ el	a?a7
¤ _ en	Y<FT
¤ _ entro	IL<e
¤ _ er	>JcJ
¤ _ erhalten	9K9j
¤ _ exces	>JYQ
¤ _ frai	=QSR
¤ _ fällig	9Ai=
¤ _ gaat	aODB
¤ _ gasto	FDe:
¤ _ gezahlt	[KS6
¤ _ già	]EO0
¤ _ goes	dL<C
¤ _ guthaben	[J=N
¤ _ has	:MWS
¤ _ have	hH?8
¤ _ hebben	@c=N
¤ _ hoeft	EdC9
¤ _ hors	BKg8
¤ _ i	FIEa
¤ _ ihnen	?]<V
¤ _ il	J[:R
¤ _ impayée	AM<e
¤ _ importo	;aBE
¤ _ incasseren	jD<;
¤ _ ingresar	@D]J
¤ _ invoice	DJ@d
¤ _ iva	gH9A
¤ _ konden	?LPX
¤ _ kort	EEaC
¤ _ kosten	HJ:f
¤ _ la	GCaG
¤ _ le	dB/L
¤ _ leav	bLD@
¤ _ less	M?M^
¤ _ lo	fM:G
¤ _ may	8H_F
¤ _ mes	OKa9
¤ _ minimum	IM@b
¤ _ mit	KG;_
¤ _ mois	cG@H
¤ _ mxn	hH:<
¤ _ más	[L?M
¤ _ new	1?YV
¤ _ nicht	I^=T
¤ _ niet	:ZHX
¤ _ no	][:?
¤ _ nog	9?Ib
¤ _ non	FDBb
¤ _ noth	_a?7
¤ _ notre	2Hn9
¤ _ nous	A=YX
¤ _ offen	H>aD
¤ _ on	bQG?
¤ _ op	V6ZE
¤ _ outstand	>BTS
¤ _ over	2FkK
¤ _ owner	VMU=
¤ _ paga	XFa?
¤ _ pagar	H9b?
¤ _ pago	HL;e
¤ _ part	=NV]
¤ _ past	EIc>
¤ _ patient	>F]I
¤ _ pay	EMBc
¤ _ payable	8G^J
¤ _ payer	AIEd
¤ _ payment	BJ9m
¤ _ penalty	EH=c
¤ _ pendiente	MJZ?
¤ _ per	R=GZ
¤ _ plus	MH>_
¤ _ por	;APa
¤ _ prélevé	bOJ>
¤ _ prélevée	aNFC
¤ _ que	XG[9
¤ _ receiv	AOCe
¤ _ rechnung	FKaC
¤ _ remain	L1TS
¤ _ remainder	ELj4
¤ _ remettre	@KaB
¤ _ rent	?OCg
¤ _ residuo	YIQ>
¤ _ rest	aEDG
¤ _ resta	[?SA
¤ _ restado	DGb@
¤ _ restant	[@JM
¤ _ reste	XIa-
¤ _ resteert	2KbW
¤ _ return	2IdC
¤ _ reçu	V@RB
¤ _ règlement	Q_5K
¤ _ régler	;FVV
¤ _ réglé	TIZ1
¤ _ saldo	VI@a
¤ _ sarà	aNDG
¤ _ schon	7MhD
¤ _ schuldig	TC5f
¤ _ se	X];G
¤ _ sepa	aKBE
¤ _ short	;Ji7
¤ _ sie	;E_J
¤ _ sin	^=L>
¤ _ sind	BK=c
¤ _ solde	OEj1
¤ _ staat	>JWQ
¤ _ stand	D2aU
¤ _ still	4HaS
¤ _ su	G>ZP
¤ _ sur	eLD;
¤ _ taken	dKF;
¤ _ te	CAcF
¤ _ ter	8f==
¤ _ terug	aI>B
¤ _ that	@LDe
¤ _ the	TI>V
¤ _ through	KMa?
¤ _ to	R@WM
¤ _ today	gK:@
¤ _ um	:Ke>
¤ _ unpaid	E^N<
¤ _ uw	^CI>
¤ _ vale	JDb8
¤ _ valoir	0MoE
¤ _ van	a@=Q
¤ _ vat	GIGc
¤ _ verschuldigd	A=M[
¤ _ verser	?HdB
¤ _ versé	WI=b
¤ _ voor	LD>d
¤ _ votre	RK^<
¤ _ was	WE;^
¤ _ went	aHBC
¤ _ will	kH7A
¤ _ wir	b^@8
¤ _ with	bI>B
¤ _ x	AKFd
¤ _ y	cLCA
¤ _ your	QI<[
¤ _ zahlen	<ESY
¤ _ zahlung	RM[7
¤ _ zelf	AJaF
¤ _ zero	uD'J
¤ _ zu	SBAa
¤ _ zum	WF6X
¤ _ ¤	UD4W
¤ _ à	0HVa
¤ _ è	N@UO
¤ _ été	:HdH
¤ _ überweisen	_K9U
¤ a	a>CT
¤ a ingresar	@D]J
¤ a saldo	>OSR
¤ a été	:HdH
¤ ab	KH<Z
¤ acompte	?MEb
¤ al	FGl0
¤ al mes	OKa9
¤ am	6DSa
¤ am #	"FWd
¤ an	INk3
¤ ante	HHCa
¤ ante del	HHCa
¤ aplicado	QLV@
¤ aplicado vale	QLV@
¤ au	bKCA
¤ aucun	EaGA
¤ aucun règlement	FaH>
¤ auf	DDh8
¤ bankgebühr	JJb>
¤ bei	9EdB
¤ bis	DL6n
¤ bis #	LN@b
¤ bis zum	FN?d
¤ bitte überweisen	MO?b
¤ bon	LNZ;
¤ bon d'achat	LNZ;
¤ brutto	CKc>
¤ buchen	pMA6
¤ buchen wir	pMA6
¤ con el	YHO>
¤ consommation	AGAe
¤ cotisation	BEe>
¤ de frai	=QSR
¤ de gasto	FDe:
¤ débité	dM=A
¤ en	R?c8
¤ en el	MMe9
¤ en notre	2Hr1
¤ en su	OEX2
¤ erhalten	hDI4
¤ est	UK9Z
¤ frai	=D=h
¤ frai de	HH@a
¤ fällig	RC"a
¤ fällig :	ZM?K
¤ fällig am	UI']
¤ für	PR>Y
¤ für diese	^;U6
¤ gasto	AG@b
¤ ihre	=K@c
¤ ils	EBh8
¤ im	IDo3
¤ in	T;GX
¤ ist	5BSa
¤ ist schon	8Mi>
¤ iva	]D<O
¤ iva #	CMJa
¤ je rechnung	HKc<
¤ la	NLl3
¤ mahnkosten	DJ@a
¤ monatlich	>KaC
¤ montant	@E<e
¤ nachzahlung	6FFf
¤ ne	;Ta7
¤ ne vous	J_@E
¤ nicht	=Fc?
¤ no	J^T<
¤ no se	LaBC
¤ non	=S^F
¤ paiement	XK9]
¤ par	^A;R
¤ par mois	cG@H
¤ pendient	?IJ]
¤ por	Y@LO
¤ por pagar	@Gh<
¤ pour	YB6^
¤ pour la	8NaV
¤ pour le	UJ7a
¤ provision	CLEa
¤ prélevé	eLC;
¤ prélevé le	cME=
¤ que debe	=MUU
¤ restano	FNf8
¤ restbetrag	YFO?
¤ reste #	;Lq/
¤ reste dû	<J^K
¤ reste à	)IOa
¤ restent à	FKa?
¤ resto	=Kj7
¤ resto #	ALb?
¤ sarà	bMDA
¤ scadenza	ANIa
¤ se	]I5U
¤ sera	pL?3
¤ sera prélevée	aNFC
¤ seront	aNDB
¤ si	YL7S
¤ si vous	MO@a
¤ sin	=Zb3
¤ solde à	6MiB
¤ su	YL<U
¤ sulla	aKAA
¤ summe	DIIb
¤ sur	aF@G
¤ total	:AFf
¤ total à	DLAa
¤ totale	==?f
¤ tps	AGEb
¤ ttc	?;aI
¤ tva	CJEa
¤ tvq	CHFb
¤ vence	>I]K
¤ vence el	>I]K
¤ von	aJ;V
¤ vous	;CGb
¤ wir	fF>D
¤ wird	aY;@
¤ wird am	aJLA
¤ ya	UDa8
¤ ya restado	DGb@
¤ zahlbar binnen	MNc=
¤ zahlbar bis	HM9f
¤ zero	pJF*
¤ zero :	[Ga-
¤ ziehen	aJDC
¤ ziehen wir	aJDC
¤ zu	8DIe
¤ zu zahlen	;GQ[
¤ à	0CfT
¤ à nous	G>aO
¤ à payer	AIEd
¤ à remettre	@KaB
¤ à régler	;FVV
¤ à valoir	0MoE
¤ à verser	?HdB
¤ à votre	;MfB
¤ échéance	-K=s
¤ échéance :	5M>n
¤ überweisen	bJEA
¤ überweisen sie	EKbB
ª	6BCo
ª _ entro	AMJd
ª rata	@LFb
ª rata entro	AMJd
º # #	@fI8
º _ #	<dHD
º _ :	YF@V
º b	DIIb
º de	N@C]
à #	KP@Y
à # %	kF6A
à # :	aM>B
à # h	AI>j
à # jour	8FYP
à # ¤	6VIU
à _ #	"@__
à _ %	kF6A
à _ :	f<J=
à _ aprè	^DQ%
à _ au	;6o?
à _ avec	>]O?
à _ badge	]JX8
à _ caisse	5[NS
à _ carte	bII5
à _ ce	_TH3
à _ cette	[@Y3
à _ chaque	>E>b
à _ charge	N?bA
à _ commande	O=NT
à _ créancier	]E;U
à _ d'ici	GM?b
à _ d'information	aS@C
à _ dans	=E^J
à _ demande	67_L
à _ domiciliation	DKd6
à _ en	.@gE
à _ et	8D_N
à _ frai	BLh;
à _ h	@I>j
à _ huissier	F>d=
à _ il	>LRZ
à _ jour	"=mN
à _ la	bGAG
à _ le	?GIb
à _ les	@Le@
à _ livraison	AMe;
à _ merci	:Hl2
à _ ne	@f;E
à _ nom	?Fe?
à _ on	aIAB
à _ paiement	BU8a
à _ par	9PWQ
à _ pas	;CaK
à _ payer	GbD:
à _ place	aMBG
à _ pour	;F5q
à _ prélèvement	aJS.
à _ que	>KcA
à _ restitution	ZJO?
à _ retourner	FGi;
à _ réception	e@><
à _ régler	AI>c
à _ réservation	ZER6
à _ sans	C@f>
à _ sortie	LH[=
à _ source	EFb=
à _ sous	8Fp5
à _ sur	a;Q=
à _ trésorerie	KL>a
à _ verser	eB=B
à _ virement	@Ke<
à _ vos	HG:d
à _ votre	QC]>
à _ vous	:Gj<
à _ zero	{H%;
à _ ¤	8aBT
à _ à	7CcJ
à acquitter	;BaH
à acquitter avant	CNe<
à avancer	aICE
à bientôt	?G=d
à ce	"R[W
à ce jour	"=mN
à cette	@R[?
à cette somme	BJc4
à charge	P<HU
à charge de	bE5M
à charge du	P@PM
à compléter	DKe=
à compléter et	CKe;
à compter	AEHe
à compter de	9IT^
à compter du	PI;_
à conserver	RZ[-
à conserver avec	E=aF
à conserver ne	@f;E
à conserver par	E>]G
à conserver sans	IAaA
à domicile	=B<d
à débiter	<Fl5
à débiter votre	DId9
à décembre	QC<Z
à déduire	8Cp0
à déduire :	:Dk2
à défaut	:9Di
à défaut de	JAbC
à détacher	BDq-
à effectuer	aER=
à envoyer	XJa5
à faire les	BLaD
à jour	q:T"
à jour de	aIG<
à l'accueil	=;aI
à l'arrivée	PHX>
à l'atelier	FGBa
à l'avance :	LKi7
à l'eau	@d:D
à l'hôpital	eGO*
à l'inscription	aFN:
à l'ordre	-BTU
à l'ordre de	8DZK
à l'ordre du	2DJ]
à l'université	^LJ=
à l'échéance	n<7B
à l'échéance :	GI>c
à l'échéance la	ZKT>
à l'étude	N@UQ
à la	W>OQ
à la charge	NDa8
à la commande	O=NT
à la demande	@@MW
à la livraison	AMe;
à la restitution	ZJO?
à la réception	e@><
à la réservation	ZER6
à la sortie	LH[=
à la source	EFb=
à la trésorerie	KL>a
à les	Ic=>
à midi	KNAa
à notre	=<[O
à notre huissier	F>g8
à nous	X7ZC
à nous retourner	FGi;
à nous régler	CI@a
à nous verser	cC>C
à part	8AWT
à partir	a^0D
à partir du	]^1A
à payer	M;PW
à payer #	"AnG
à payer :	eBH;
à payer au	6E]U
à payer avant	bI=J
à payer ce	dX18
à payer du	<NdE
à payer pour	?KAc
à payer zero	yG';
à payer à	ALaB
à rendre	B;@f
à réception	-@t5
à réception de	>Lk2
à régler	H=^M
à régler :	nD95
à régler au	ALg=
à régler avant	>K=h
à régler en	7EcH
à régler pour	FM;f
à régler à	IGd6
à sa	jC@3
à sa charge	kBB/
à solder	K?f.
à solder cette	dB=@
à son	EJk3
à titre	Km0<
à titre d'information	aS@C
à tort	:b:N
à un	HIf?
à valider	?Fc?
à valider dans	?Ff:
à valoir	JEa9
à valoir sur	JEa9
à verser	8Ni>
à verser au	KDb=
à verser par	;EZR
à verser à	7IbL
à virer	@GAe
à vos	@FaK
à vos frai	BLh;
à votre	D:_O
à votre banque	OHa7
à votre caisse	?aVA
à votre carte	cM@C
à votre charge	C?^O
à votre créancier	]E;U
à votre demande	;=fC
à votre prélèvement	bKG:
à votre virement	@Ke<
à vous	3h.Y
à zero	1aET
à zero ¤	1aES
à zéro	Sa5G
à ¤	:D/r
à ¤ #	:D/r
à échéance	nE1=
änderungen	EB?a
ça	I70k
è _ #	EFAa
è _ :	<J_N
è _ a	W<IS
è _ addebitata	^;O<
è _ al	a@X,
è _ alcun	W_<F
è _ alla	1CkF
è _ annullata	C_>V
è _ archiviato	Bd>C
è _ bolletta	LJ_@
è _ carico	?@h9
è _ con	Ud@?
è _ credito	g7>G
è _ dal	i=@:
è _ dalla	fI;;
è _ detratto	<KbG
è _ di	G_;U
è _ dovuta	=Wa1
è _ dovuto	3][=
è _ e	HBdB
è _ esigibile	CEa<
è _ fattura	Mh<=
è _ fino	@IaF
è _ il	8@7n
è _ in	MQ4d
è _ incassata	V?V9
è _ insoluto	>FdB
è _ inviato	DSX@
è _ nella	^HS4
è _ pagare	>Nk9
è _ pagata	O7VN
è _ pagato	UFY5
è _ possibile	FId<
è _ quindi	@EWT
è _ regola	e=-P
è _ respinto	=Ek9
è _ revocata	ACe@
è _ richiesta	La@E
è _ rifiutata	6El>
è _ stata	7C]Y
è _ suo	9HJ^
è _ versato	aBS9
è _ ¤	>GEb
è a	G3YR
è a carico	?@h9
è a credito	g7>G
è a suo	9LH_
è addebitato	aJ@E
è ammesso	:CP^
è ancora	/Cn@
è annullata	2hBG
è annullata non	?aIM
è annullato	HSY?
è arrivata	Ba;[
è automatico	PHT>
è compreso	=?YR
è da	=Ll9
è da pagare	>Nk9
è di	AC7i
è di ¤	>GBc
è domiciliata	Z@X6
è dovuta	>aCH
è dovuta per	G>]Q
è dovuto	ec61
è già	Q>RN
è già detratto	<KbG
è già stato	OFW?
è il	MG@^
è in	m5"Z
è in regola	f=-M
è interamente	fC=>
è la	::SY
è la bolletta	LJ_@
è liquidato	gD7A
è ora	@A[R
è ora esigibile	CEa<
è pagata	f@=H
è passata	JDd:
è pervenuto	ZBP;
è più	=WY9
è priva	HaC>
è priva di	HaC>
è richiesto	Qd8;
è richiesto alcun	AaCH
è rinnovato	=EQX
è scaduta	:GaM
è sempre	=?d?
è stata	HaQ=
è stata addebitata	^;O<
è stata annullata	C_>V
è stata incassata	V?V9
è stata pagata	S7WC
è stata revocata	ACe@
è stata rifiutata	6El>
è stato	KZW8
è stato archiviato	Bd>C
è stato inviato	DSX@
è stato respinto	=Ek9
è tornato	>FdB
è tornato insoluto	>FdB
è una	Ji6G
è una fattura	Mh<=
è una richiesta	La@E
è valida	F@aN
è versata	hF;7
échec	7BcK
échue	:?@k
échue _ #	<DCg
échue le	<DCg
échue le #	<DCg
échéanc	5f:I
échéance	e.KH
échéance #	]<"V
échéance # #	aE/M
échéance :	*?n;
échéance : #	*?n;
échéance _ #	V6g8
échéance _ le	[L?P
échéance au	[I8J
échéance du	aA-E
échéance du #	aA-E
échéance le	^?NC
échéance le #	^?NC
échéance à	RFZ@
échéancier	Q6E_
éco	;CDh
école	B?@f
écrite	KL@a
édité	7;aY
édité _ #	;=_Q
édité le	7;aY
édité le #	;=_Q
égaux	CFj4
électricité	@ACe
élève	@@Bd
élève :	BCDa
émis	LM;Z
émis _ #	P9@Z
émis le	5<Bq
émis le #	6=Cp
émise	5d<Q
émise _ #	87Fm
émise _ erreur	Ah?<
émise le	87Fm
émise le #	87Fm
émise par	Ah?<
émise par erreur	Ah?<
énergie	G4Uc
énergie déduit	eA>?
érabl	FHGa
établie	EM=[
était	7NT[
étant _ sans	>@VT
étant _ à	ZD<[
étant débité	e?<?
étant resté	<>[R
étant resté sans	>@VT
état	8e8B
état de	@?@e
éteinte	S_78
étienne	BEIa
étude	@@=g
étude de	EEAb
étudiante	CD?e
été _ de	lD8?
été _ il	LMb?
été _ la	@LZX
été _ le	<8bY
été _ sur	m@:5
été _ vous	Re88
été _ à	d=:R
été annulée	AcAE
été débité	dJC?
été débitée	dJ=E
été débitée de	dJ=E
été déduit	AHg:
été encaissé	]?W7
été facturé	Ia=@
été imputé	aGI>
été imputé sur	bGBA
été payée	I8WU
été payée le	J9aB
été refusé	<NH_
été refusée	6DZV
été rejeté	;HdM
été rejeté par	AHl.
été réglée	WK=a
été versée	dJ?A
évacuation	@B<i
évacuation des	DFFa
évitez	JE=b
évitez _ frai	JE=b
évitez des	JE=b
évitez des frai	JE=b
één	8<Ai
één jaar	BJCa
één maand	DHAa
êtes	kAU"
êtes _ automatiquement	cL=K
êtes _ aux	04n4
êtes mensualisé	iE>?
êtes prélevé	cL=K
êtes prélevé automatiquement	cL=K
être	&<gW
être _ le	FKl4
être _ sur	/C_U
être prélevée	;Kj6
être prélevée le	JMc:
être remboursé	JBf9
être retenu	;If<
être retenu sur	;If<
índice	G=F^
índice publicado	G=F^
íntegra	Z>6V
íntegramente	Nt+%
íntegramente por	Ec90
íntegro	^b*J
íntegro de	[_:6
öffnungszeiten	JI1o
ögk	X7Y1
última	A:dG
última _ por	IFdA
última cuota	GDcA
última cuota por	IFdA
última factura	G?i0
último	G/YP
último _ :	:NaO
último _ de	ANAc
último _ del	ZL7]
último _ para	XJ@T
último _ recibido	=Ng;
último aviso	@:d>
último día	XH1]
último día del	[M>M
último día para	XJ@T
último mes	EFb?
último pago	+FDj
último pago :	:O^L
último pago recibido	=Ng;
über	nR-E
über #	:a>Q
über # dm	:^^<
über # ¤	=[3d
über _ #	a9CE
über _ abgebucht	eL8E
über _ dauerauftrag	cB@<
über _ dm	:^^<
über _ vollen	@bDD
über _ ¤	3e/_
über den	ZR=H
über den vollen	@bDD
über die	D?VX
über einkommensteuer	DAFa
über einkommensteuer #	GEJa
über ihr	iG><
über ihre	7;bF
über ihren	cB@<
über ihren dauerauftrag	cB@<
über paypal	lI3<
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
übernimmt _ hälfte	9Ii;
übernimmt _ jugendamt	_D;R
übernimmt _ krankenkasse	RIV<
übernimmt _ versicherung	@BTW
übernimmt das	_E;P
übernimmt das jugendamt	_D;R
übernimmt den	bBC>
übernimmt die	X@_2
übernimmt die hälfte	9Ii;
übernimmt diesen	W=T;
übernimmt diesen betrag	W=T;
übernimmt ihr	aF=G
übernimmt ihr arbeitgeber	aF=G
übernimmt ihre	I?VQ
übernimmt ihre krankenkasse	RIV<
übernimmt ihre versicherung	@BTW
übernommen	S8_D
überschussguthaben	g:U1
übersehen	GBf;
übertrag	7=ba
übertrag aus	:FgA
überweisen	]>QK
überweisen !	E2j)
überweisen :	nI15
überweisen _ bis	>Ig>
überweisen _ bitte	;EQX
überweisen _ daher	NJaB
überweisen _ den	@EJ]
überweisen _ ihnen	lI5?
überweisen _ selbst	?MJ]
überweisen _ ziehen	QD^>
überweisen bis	BMLa
überweisen bitte	;LhB
überweisen bitte bis	@LdB
überweisen der	XFV>
überweisen sie	@HEf
überweisen sie auf	JLBa
überweisen sie bitte	;EQX
überweisen sie daher	NJaB
überweisen sie den	@EJ]
überweisen wir	eAM2
überweisen wir ziehen	QD^>
überweist	bIV:
überweist den	aMEE
überweist du	GNm4
überweisung	-5dU
überweisung _ #	f>=J
überweisung bis	CM7h
überweisung bis #	BN>f
überweisung bitte	JM<c
überweisung kein	DLf6
überweisung vom	h=B5
überweisung vom #	h=B5
überwiesen	c>>X
überwiesen _ betrachten	KFf=
überwiesen haben	KFf=
überwiesen haben betrachten	KFf=
übrigen	/:n;
übrigen zahlen	CJe<
částka	>?Be
द	4K@o
ब	AEEb
ब ल	AEEb
ल	AEEb`,
};
