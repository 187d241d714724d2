// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06469,
  lines: `!	GBJa
! !	<@0p
! #	@FKZ
! _ #	dG5G
! _ wessl	UGU@
! _ ¤	<HUY
! dachdeckerei	UGU@
! dachdeckerei wessl	UGU@
! ¤	_>2U
! ¤ #	fH6D
! è	DFi9
#	QDDf
# #	YI?T
# # #	X><Z
# # %	@HGe
# # :	N6VQ
# # ;	;I6q
# # ?	IM:g
# # account	Bc9H
# # al	EG:i
# # am	BMKa
# # amount	AL@d
# # apr	>LOb
# # april	]D?G
# # au	>AQ]
# # b	BILa
# # balance	,Da^
# # betaalwijze	jLH6
# # by	B^>G
# # cash	aC=B
# # chq	SEe0
# # con	JM7d
# # cover	aL;F
# # cuota	8>>l
# # da	BMa@
# # days	6CJj
# # debe	HFe7
# # dec	8KCi
# # del	<=7p
# # dernier	HM?c
# # do	aJ;R
# # du	<78r
# # e	BJ@c
# # ersetzt	Fa@G
# # eur	1=fA
# # euro	aA@K
# # f	=C?g
# # feb	,LDs
# # ferretería	]A@N
# # grazie	3K^]
# # h	<KGi
# # instalment	<LIh
# # is	WC:[
# # jan	8MEk
# # june	:JAf
# # kr	2IMo
# # kwh	EJEd
# # la	;CPa
# # m	DMGa
# # mandate	mK95
# # march	gE?;
# # may	?NIc
# # no	Ja=H
# # non	a?6]
# # not	9IRV
# # op	bG=A
# # openstaand	6aY<
# # or	@J@d
# # pagare	@G_M
# # par	K>VP
# # patient	[IZ=
# # pay	>L]L
# # per	EJ>d
# # periodo	>LHf
# # please	@FOa
# # por	bML9
# # prima	=DVY
# # prime	A:cE
# # prélèvement	UH2R
# # quote	JMa?
# # se	a@6V
# # second	BLHa
# # solde	>aDX
# # t	;HBj
# # te	XL>Q
# # this	JbB>
# # ticket	@L[Q
# # tot	EKHa
# # u	AKDc
# # uhr	8FFe
# # und	=MBh
# # uur	O9?]
# # van	IDAa
# # via	aF@E
# # vom	CB7g
# # was	ILaA
# # we	DIDb
# # will	AKIa
# # wordt	aF7C
# # zero	-G@t
# # ¤	g>+G
# # è	@_Z3
# %	@O[M
# % #	BJFd
# % :	<ACf
# % a	A>YX
# % de	6BZS
# % del	?Ki7
# % der	MEf8
# % des	BDh5
# % mwst	EFCe
# % of	D@k7
# % on	:FaT
# % over	JK@_
# % p	KL=b
# % par	cE1O
# % penalty	?I?k
# % per	??UT
# % por	_Aa0
# % receiv	>OJa
# % resto	9?k8
# % skonto	=BUR
# % totale	DVR8
# % van	GEa=
# % zu	GFi8
# % à	FMBa
# :	d8FO
# : #	];-]
# : :	>N>i
# : al	[GJ@
# : balance	MJc3
# : betaald	YJQ3
# : change	pA21
# : da	@Hm2
# : declin	BL:f
# : gracia	:OeB
# : le	@M?c
# : less	YKO=
# : n	?NMc
# : online	_M_3
# : open	YJQ3
# : paiement	WGO>
# : payment	aJW;
# : recibido	QC]0
# : residuo	[GO>
# : resta	VLU5
# : resteert	[GJ@
# : resto	iJ4=
# : solde	eJ8E
# : somme	ZLP>
# : versamento	7cR5
# : ¤	AFEf
# ;	<HBl
# ; le	bO>M
# ; the	?LaG
# ?	DIBd
# _ !	NE4b
# _ #	]B9c
# _ %	@HGe
# _ :	A>Ih
# _ ?	YH>P
# _ a	U4WL
# _ ab	HF8a
# _ abgebucht	^EN9
# _ abona	fJ8>
# _ abonnement	@JGc
# _ abril	X9GP
# _ abzug	@G8k
# _ acconto	6?iF
# _ account	8_LL
# _ acompt	=OUa
# _ acompte	8DaF
# _ addebito	dE4E
# _ af	iHK7
# _ after	4IRa
# _ agosto	];QE
# _ al	;@[Y
# _ alla	]>JD
# _ alleen	BKaF
# _ als	DWd9
# _ am	^01[
# _ amount	8NYV
# _ annullata	IZS;
# _ annulé	M>]T
# _ ante	E=[P
# _ anterior	@MGa
# _ anual	FL>b
# _ aplicado	;MZS
# _ appli	>CbO
# _ apr	?I@i
# _ april	]B5K
# _ aprè	^A2a
# _ as	Pc<@
# _ at	=J8q
# _ au	?=S]
# _ aucun	FaG?
# _ auf	B?Hd
# _ aufgehoben	CdI3
# _ auto	>MAd
# _ automatico	cMF>
# _ automatique	HL:a
# _ automático	GM=a
# _ autorizzata	a9J:
# _ avant	A<YT
# _ avec	EJ>b
# _ avoid	EICb
# _ avril	dID?
# _ b	:ABn
# _ balanc	BMJa
# _ balance	Hgd&
# _ bankgebühr	IJb>
# _ bar	8JcG
# _ be	aJ:N
# _ because	IKaE
# _ been	RM^>
# _ begleichen	EFk1
# _ bei	1?dH
# _ beitrag	9G@g
# _ bekommen	XI<U
# _ belast	bM>G
# _ belastet	f@==
# _ belastung	XJY@
# _ bereit	>AK^
# _ betaald	E;Sa
# _ betaalt	_M>O
# _ betaalwijze	jLH6
# _ betalen	L?Ga
# _ bezahlt	MB_?
# _ bij	;CRX
# _ bill	X?LL
# _ bin	>KL_
# _ binnen	?D[W
# _ bis	_:X=
# _ blijft	CLe;
# _ brutto	@IaB
# _ buchen	sC70
# _ by	OUX?
# _ c	AC=k
# _ cada	gLA<
# _ cambio	iFA9
# _ card	YC>O
# _ cargo	WI0Z
# _ carta	aL=F
# _ cash	aC8D
# _ cet	G6eD
# _ cfa	FJDa
# _ change	pA21
# _ chaque	LLa>
# _ charge	WV:M
# _ che	FaFG
# _ chf	QB2f
# _ chq	SEe0
# _ chèque	EJ4j
# _ claim	c><?
# _ client	@JaJ
# _ cliente	IK?b
# _ clos	<[DN
# _ come	bEQ?
# _ compresa	8HHi
# _ consommation	;D?j
# _ conto	aH>D
# _ contributie	<IY]
# _ cool	G[Q@
# _ cost	ALGa
# _ cotisation	?@WT
# _ cottag	DGGa
# _ courant	4DCj
# _ couvert	XA<Q
# _ cuota	,_BV
# _ d	dG6K
# _ da	7PbJ
# _ daarna	GK<e
# _ damit	bE>E
# _ dan	EI?c
# _ das	XH=V
# _ date	SH8[
# _ days	2?Ar
# _ dd	RLa;
# _ debe	GDc=
# _ debit	P[;O
# _ dec	GF>a
# _ december	=HCe
# _ declin	)>oA
# _ del	92Re
# _ della	>JXQ
# _ dem	FMCa
# _ den	7M9j
# _ deposit	DI;d
# _ der	>1O_
# _ dernier	FM>d
# _ dernière	@F^I
# _ des	5=Y]
# _ deze	IO^9
# _ di	YP>O
# _ diciembre	6BHd
# _ die	9KR[
# _ diferencia	<KbN
# _ differenza	6Li;
# _ direct	kL:<
# _ discount	8m-:
# _ do	^H:[
# _ domiciliër	bME>
# _ dopo	@?ZL
# _ dovuto	T[;H
# _ du	=2Le
# _ due	P;aH
# _ durch	;CaS
# _ dès	;IaR
# _ débit	c?O=
# _ débité	iI;=
# _ déduit	;=Na
# _ e	QW(g
# _ each	KI@_
# _ ein	b?9M
# _ ella's	XL[@
# _ emitida	EGHa
# _ en	K<M]
# _ ending	vH3-
# _ enero	XG;T
# _ enfant	=cG>
# _ enthalten	=>8i
# _ entro	8EGc
# _ erhalten	O?p%
# _ ersetzt	:V9a
# _ est	2;aS
# _ esta	7hQ3
# _ este	DU>]
# _ estg	HK>b
# _ et	Y]4N
# _ eur	*-cL
# _ euro	a?=J
# _ every	>KdE
# _ exigible	UB:T
# _ f	B:Hf
# _ faccia	kF6?
# _ factura	Za;C
# _ facture	8GZ]
# _ factuur	a1TD
# _ falta	3HeN
# _ fattura	B@?b
# _ febrero	_E0T
# _ february	e?CA
# _ fecha	[L4R
# _ fehlt	CEDa
# _ ferretería	]A@N
# _ fin	:HaK
# _ fine	3Cf>
# _ first	WC>Q
# _ for	K9V[
# _ forfait	<KAf
# _ frai	<B;j
# _ from	XD;R
# _ full	VUS:
# _ further	lA9;
# _ fällig	A<Ka
# _ für	eE1W
# _ gas	BFBh
# _ gasto	49WS
# _ geen	UB;Z
# _ gelöscht	KbG:
# _ genoeg	bNB@
# _ gesamt	?HDd
# _ geweigerd	<KeB
# _ geïncasseerd	cK;D
# _ già	.dAY
# _ gracia	IFfH
# _ grazie	6IfI
# _ h	WF6Z
# _ ha	;CX[
# _ haben	5UbG
# _ haga	dFD;
# _ has	<^IO
# _ hasta	BKCf
# _ have	5CPj
# _ heathrow	=KFc
# _ het	QB4a
# _ hiermit	GIb7
# _ hold	INFa
# _ holen	aMBA
# _ house	GC?c
# _ hábil	BK=d
# _ i	>F7k
# _ ich	O?;a
# _ id	fK<>
# _ ihnen	_C9L
# _ ihr	OI>Z
# _ ihre	KJ=b
# _ ihrem	XI7S
# _ il	N.I]
# _ ils	EBg8
# _ im	T<a<
# _ impayé	?Ja@
# _ importo	@6Qc
# _ in	L8M]
# _ incasso	W@9Y
# _ ingetrokken	5_b4
# _ insoluto	3GEi
# _ instalment	0a5Y
# _ invoice	[UN;
# _ is	4SaN
# _ isapre	aK;L
# _ issu	>SH[
# _ ist	<KO^
# _ iva	cA4J
# _ jan	=JAk
# _ january	HC<a
# _ janvier	DJEb
# _ jour	BLAf
# _ juillet	DKDa
# _ july	>L=h
# _ june	TI<Y
# _ juni	>MaS
# _ jusqu'au	DL7j
# _ karte	a>R4
# _ keine	GfG:
# _ komt	GYO?
# _ kosten	.QaO
# _ kr	2IMo
# _ ksh	BKKa
# _ kwh	?D=j
# _ l	FABf
# _ l'importo	AAg<
# _ la	4SIe
# _ lane	?HHf
# _ lastschrift	NE?V
# _ le	Y*JX
# _ leave	fIA@
# _ los	6DdR
# _ m	8D^Q
# _ maak	@N_H
# _ mahnkosten	?H=f
# _ mai	8HVU
# _ mandate	oBK/
# _ mandato	fIB>
# _ march	nA;7
# _ may	TJ=V
# _ mehr	8DP]
# _ mei	7IdC
# _ mensualité	ZNV>
# _ mese	]IP?
# _ met	?LVV
# _ miete	;LTX
# _ mill	AKMa
# _ mislukt	;GCb
# _ mode	lDB4
# _ moet	@Lm1
# _ mois	aHL7
# _ monatlich	<JbC
# _ money	?[DN
# _ montant	OC7^
# _ mwst	DF@g
# _ n	K<Af
# _ n'a	;J^R
# _ na	>J/s
# _ nach	aH8N
# _ nachzahlung	:GGb
# _ natural	@DPV
# _ ne	;Pd5
# _ neuer	TE]@
# _ new	3Bp8
# _ next	aCBD
# _ nicht	X@KT
# _ niet	6_LT
# _ no	Ck4F
# _ noch	M5Ka
# _ non	NT6^
# _ none	EJIa
# _ nostro	<Kj5
# _ noth	Ba>J
# _ notice	KCaE
# _ nous	F^Q?
# _ nov	?FFa
# _ novembre	GJFa
# _ now	1;jC
# _ o	EG6i
# _ octubre	bIE=
# _ oder	6G?l
# _ off	[D<N
# _ office	AG=e
# _ ohne	KG,o
# _ om	AI=f
# _ on	Z>KO
# _ onderhoud	aLE@
# _ one	Ga>F
# _ online	aM_4
# _ ons	BN?e
# _ ontvangen	+HTj
# _ op	V2&b
# _ openstaand	-ca8
# _ opnieuw	_I<M
# _ order	hL5?
# _ ou	ZM9T
# _ our	@HUX
# _ out	QS6T
# _ outstand	<DaD
# _ overmaken	@HZN
# _ owing	XF=P
# _ p	FH<f
# _ pagabile	DDg<
# _ pagamento	lHJ4
# _ pagar	7IWa
# _ pagare	2>]X
# _ pagata	XLT8
# _ pagati	/Lk?
# _ pago	]@0N
# _ pague	HCd9
# _ paid	?HQa
# _ par	[9<U
# _ para	47Ci
# _ park	CMHa
# _ part	]B7V
# _ past	EI=e
# _ pay	8;bT
# _ payable	2DRa
# _ payer	LIAa
# _ paypal	_ID@
# _ penalty	>I?m
# _ pendient	-@hA
# _ per	?9Lf
# _ plan	RJ=T
# _ plazo	JMCa
# _ plus	XG:a
# _ por	^7U@
# _ pour	RH:d
# _ preleveremo	dK=?
# _ premium	?CbC
# _ prima	4=VW
# _ prime	@:cF
# _ pro	=a<R
# _ property	BIFa
# _ prossima	4LhB
# _ provision	<D?l
# _ prélevé	fLB:
# _ prélèvement	CC,e
# _ prévu	TC;S
# _ próxima	4KfA
# _ quarter	@M:j
# _ que	4]F_
# _ queda	E8]N
# _ questa	PXP>
# _ quota	3XaG
# _ quote	JLa@
# _ r	;EFh
# _ rata	TE=P
# _ rate	=I?i
# _ read	7HKk
# _ rechnung	;BXY
# _ recibido	QC]0
# _ recibo	XGd:
# _ refus	=LVW
# _ rejeté	:FJa
# _ reken	9JhL
# _ remain	Df9<
# _ rendu	hG>9
# _ rent	<NFg
# _ residuo	U>RK
# _ rest	B@cE
# _ resta	PFZ>
# _ restano	>JbD
# _ restant	mL0O
# _ restbetrag	_DH>
# _ resteert	WDO>
# _ resto	W>a:
# _ risico	@M[M
# _ risulta	BM?a
# _ row	>DHh
# _ règlement	bL?C
# _ s	FE7g
# _ saldo	]9HL
# _ sans	=ETZ
# _ sarà	aI>O
# _ scadenza	<HX]
# _ schadevergoed	=48j
# _ schriftelijk	MH=c
# _ sdd	@L]V
# _ se	X:8]
# _ second	ALGa
# _ segunda	ECCc
# _ segundo	AICa
# _ semestre	;HBh
# _ septiembre	eL5K
# _ sera	oJ8:
# _ seront	eL<D
# _ si	UI,c
# _ sich	Nb7J
# _ sind	CI:f
# _ skonto	=BUR
# _ solde	S8MU
# _ sont	HI@_
# _ spätesten	ALDd
# _ st	@JId
# _ staan	HBf<
# _ staat	CG@d
# _ stato	ZFS8
# _ still	=L:l
# _ stop	aOJB
# _ street	?FDg
# _ student	*InE
# _ su	M=4g
# _ sulla	cL@>
# _ suma	:J_M
# _ summe	CFJa
# _ suo	VE^=
# _ sur	_@CL
# _ t	7GCf
# _ taxe	aD?F
# _ te	6QZO
# _ ten	9HCj
# _ teruggeleverd	GJbA
# _ that	JMEb
# _ then	PD>X
# _ there	T4WI
# _ through	PN?Y
# _ ticket	8ALb
# _ tier	<HBe
# _ today	HGbB
# _ top	kI:3
# _ tornato	7Jh?
# _ tot	O>PT
# _ total	0R8q
# _ totale	=>eN
# _ toujour	MGi7
# _ tps	AGDb
# _ trimestre	EI@a
# _ ttc	UE@Y
# _ tva	BIFa
# _ tvq	BHEb
# _ tweede	RK?S
# _ u	0<eR
# _ uhr	2EFi
# _ uitgevoerd	9?cF
# _ un	GK7j
# _ und	CH:f
# _ unpaid	2>bH
# _ us	RF@]
# _ ust	EGDa
# _ uur	O9?]
# _ uw	Q;NP
# _ v	9WNO
# _ van	f;NE
# _ vanzelf	kNH2
# _ vehicle	BNMa
# _ vence	=GeA
# _ vencimiento	)F7s
# _ verbleibende	@Dm4
# _ verrechnet	KAd6
# _ verrekend	CEe<
# _ versamento	2bPC
# _ versare	72aP
# _ versato	dN:D
# _ versement	5C:r
# _ vervallen	dF:E
# _ via	bE9H
# _ vidange	=JDa
# _ vielen	6K]O
# _ visa	lKH4
# _ visit	?HJb
# _ visita	<IEd
# _ voldoen	:ITY
# _ vom	>;h=
# _ von	DCl1
# _ voor	O?aA
# _ vorher	IEa@
# _ votre	a>ID
# _ vóór	IK<e
# _ waarvoor	CJa9
# _ water	@LHe
# _ we	Ra8G
# _ we'll	DICe
# _ week	]HW<
# _ weer	ZF?S
# _ were	<I]K
# _ which	4;dP
# _ wij	da3=
# _ wir	]e.C
# _ wird	U_.M
# _ wordt	X>YF
# _ x	HG=d
# _ xx	:GFh
# _ y	Q<Ba
# _ yard	HHGa
# _ year	:JVX
# _ zahlbar	2GXV
# _ zahlen	;FM[
# _ zelf	@IaD
# _ zero	a1&Y
# _ ziehen	cT?:
# _ zijn	:;XV
# _ zu	/2Rb
# _ zum	oD56
# _ ¤	^>7]
# _ º	Z=@K
# _ à	I>OY
# _ è	6UMY
# _ échue	AFHa
# _ échéance	I:WT
# _ último	>KFd
# _ über	?NE_
# _ überweisen	_H?T
# _ überweisung	eC;;
# a #	+>]S
# a estg	HK>b
# a m	@K@g
# a month	]JX8
# a pagar	?LEb
# a saldo	e@AA
# a suo	QHb>
# a week	]HX:
# aan	;L;i
# aanmaningskosten	HJ=c
# abgebucht	dL<B
# abgelaufen	;Df;
# abgelehnt	1Bi?
# abgelesen	EGKa
# abr	AG>g
# acconto	>K7i
# account	;b8Q
# account #	BFAk
# acompte	<EdE
# actual	DNJa
# addebito	XH<M
# admin	DLGc
# administratiekosten	?GZN
# af	mB:7
# afgeschreven	aKBK
# afschrijv	oHA2
# after	6GaG
# afvalstoffenheff	EKHa
# al	4FFr
# al #	:F@r
# al betaald	5MS[
# alla	=Ic?
# alle	BIFb
# alle #	BIFa
# already	B@^N
# altdorf	DEIb
# am	LG<b
# am #	dG<C
# amount	MF2g
# amount due	OJ=b
# an	L?8f
# and	QP;Z
# and #	<HGj
# and is	CKDd
# and the	YF>Q
# and we'll	@LKb
# and you	?a?K
# anni	FFaC
# annual	CMHc
# annulé	LPV;
# ans	=A7l
# ante	DG@f
# ante del	FJ@d
# août	P=[E
# aplicada	E9g:
# appel	LJDa
# appli	74[X
# apr	aS1F
# apr #	WT?H
# apr :	bJ8F
# april #	Y>5V
# aprile	_LR?
# aprile #	DF7i
# are	8B[V
# assessment	CK@b
# at	<L@j
# at #	BNKb
# au	;@[W
# au #	A>VW
# auf	SX7V
# aufgehoben	Ca>@
# aug	_H?D
# aug #	_H?D
# august #	SD0a
# augustu	F<Q[
# aus	?E7g
# ausgeglichen	eC:>
# automatische	UH@T
# autr	DLaC
# autr client	DNb>
# avril	L<;]
# avril #	HC6_
# avviso	YA?O
# b	CZ=V
# b #	@HLc
# back	GKAa
# bags	;EAg
# balance	O9SM
# balance due	aF>V
# balance ¤	aMY*
# bank	?KBg
# bar	k?59
# base	?IMc
# bedrag	8CDj
# before	FMDa
# bei	:A3n
# beitrag	=>Dd
# belast	kA*<
# belastet	_E?D
# betaalwijze	qKH/
# betalen	>GQU
# bezahlt	pK8L
# bij	"B]Y
# bill	X?BM
# bis	7VHX
# bis #	7WIU
# bitte	R9YO
# bitte nicht	d<CC
# blijft	B7h?
# blijft staan	HBf<
# bonifico	8HOc
# bridge	;KGg
# btw	BIJc
# bus	CIMa
# bus #	CIMa
# busines	KN@a
# by #	8JOa
# by card	CKaO
# by direct	bMCA
# c	9=:r
# c c	LJAa
# call	=U=_
# card	dJB>
# cargo	RF?V
# carta	dE<=
# cash	gBR7
# charg	dI4D
# charge	5aON
# charge is	CbCB
# check	eJ5C
# chf	W?9S
# chf #	W@:P
# chq	SEe0
# chq #	SEe0
# collection	aL>B
# come	mFA4
# comme	cG>C
# como	cF5R
# con	PB>a
# con addebito	bMF@
# consumo	<JJh
# contanti	gC?;
# copay	UKU@
# cost	>MIc
# could	>IbB
# could not	>Ic@
# cover	eD7F
# cr	;CUW
# cuota	9>=l
# cuota #	?EHd
# current	4H_O
# current charg	6JaL
# d	CCIa
# da	))gS
# da pagare	8AWY
# da versare	72aP
# dagen	@BHc
# dagen :	IN@a
# dagen na	DK9i
# dagen over	aIK?
# dat	@M]R
# dated	Ag7>
# dated #	Ag7>
# day	?WFW
# day cool	G[Q@
# days	1VOX
# days #	FKCc
# days after	MK;f
# days and	C_U@
# days for	GK?a
# days in	LG9g
# days net	FM=b
# days of	GFEa
# de	_H=R
# de #	37Si
# de abril	X9GP
# de agosto	];QE
# de cada	cMBA
# de chaque	LLa>
# de diciembre	6BHd
# de enero	XG;T
# de febrero	aE0R
# de octubre	bIE=
# de rest	=JbC
# de septiembre	eL5K
# debit	mC=3
# debit #	fE?;
# dec	JD=_
# dec #	UE=R
# dec thank	INe9
# december	HJ2g
# december #	LC:a
# december and	>BGi
# declin	6>p/
# del	RR5V
# del #	PU:P
# del mese	[IR@
# den	<FCf
# denegada	<?j1
# deposit	>HAh
# dernier	GM?c
# des	cCG<
# dgn	cJH<
# dh	=C=g
# di	U:8^
# di #	UC:U
# dic	0D4w
# dic #	9H=l
# dicembre	CL=f
# dicembre quota	I]R5
# die	T2VQ
# disdetta	==<f
# dm	=Wb<
# do	PV4^
# do not	aZ7>
# door	@DSS
# du	MP<_
# du #	5F9o
# du mois	^HO4
# due #	GK8o
# due by	OO7j
# durch	hB:9
# débitée	p=/6
# débitée de	dH<>
# déc	4GMn
# décembre	;EAm
# décembre #	<G<n
# décembre nous	Ge7A
# déduit	@<Bc
# días	3;Of
# días a	EM>c
# días de	JM>b
# días hábil	BK=d
# días natural	@DPV
# días para	JL>a
# días y	KIaA
# e #	BGIb
# e genoeg	bNB@
# e geïncasseerd	cL;E
# e mensualité	ZNV>
# e semestre	AJEb
# e termijn	AKCe
# e versement	AD<h
# e échéance	a@U5
# each	=?XS
# each and	@L^J
# each on	CPFa
# eigen	@M[M
# eigen risico	@M[M
# ein	[B6S
# eingegangen	aDAD
# eingezogen	hGA<
# einzug	nC?.
# el	Ge>F
# el #	AgC8
# en	P8?b
# en #	DFCc
# en moet	?Lj4
# en ¤	>NbD
# encaissée	XFd5
# ene	O@6X
# ene #	QC<S
# entro	DJ7j
# entro il	JK>b
# er	G>Ka
# er avril	dID?
# er janvier	DJEb
# er juillet	DKDa
# er karte	a>R4
# er mai	DK;g
# er trimestre	AKCc
# er versement	:LJg
# erlassen	DbA;
# ersetzt	Af:D
# es	=LCc
# eseguito	eF5O
# estimat	=GEj
# et	P>QR
# et #	ELDa
# eur #	]7+J
# eur :	aM>C
# eur au	IKi7
# eur fällig	?J5k
# eur le	aKAC
# eur tag	XIR<
# eur zahlbar	HO6j
# eur zu	CL@c
# eur zum	lG:5
# euro bitte	FMb@
# euro che	MbG9
# euro da	@D8g
# euro non	Cc<G
# euro voor	WLa8
# exces	;HTW
# expirée	8Ak6
# extra	GKDa
# f	6]IN
# f #	Ic9>
# f cfa	FJDa
# factura	S><c
# facture	;MBc
# fail	GNDb
# fail which	GNDb
# fall	@LZN
# fall to	ANaC
# fattura	<[3Z
# favor	GDb@
# favor de	GDb@
# feb	RB3Z
# feb #	PI3W
# febbraio	bN&H
# febbraio #	Y=2S
# febbraio e	L]@F
# februar	^V?B
# februar von	bJB?
# februari	]?4R
# februari #	Q<2Z
# februari en	=LBd
# february	ZJ8R
# february #	]G9N
# february and	2bDJ
# fecha	aJBB
# fecha de	bIB?
# fee	GDcA
# ferretería	]A@N
# final	=AW]
# first	LG7d
# for #	_HZ:
# for ella's	XL[@
# for you	8JZS
# for your	>XCX
# for ¤	YJ?S
# forfait	@NDc
# forma	rI@-
# forma de	rI@-
# frai	CB?f
# frai de	CB@e
# from #	:OaJ
# full	@TBa
# fällig	_E6J
# fälligkeit	[L>S
# février	VM)a
# février #	BD4n
# février et	Z_::
# für	dFBD
# gaat	dK@B
# gaat op	cL@D
# gal	:GJg
# gb	@C@g
# gebühr	<Ad?
# gennaio	c<2Q
# gennaio #	RD-[
# gesamt	AJMa
# geschlossen	EB=c
# geweigerd	4Cg?
# gewähren	NN>b
# gewähren wir	NN>b
# geïncasseerd	iJP0
# gg	;EFb
# giorni	:>YU
# giorni :	DN>a
# giorni al	HGc>
# giorni data	EJaB
# giorni di	XJ9^
# giorni prima	JK=c
# giorni può	OO?a
# giugno	aa@6
# giugno #	^99H
# già	^?O9
# go	ZI@L
# goes	iH==
# graag	@JYU
# gracia	bEDB
# gracia !	]I=K
# grazie	3K^]
# grazie !	=NFd
# h	:>Z_
# h #	;IUd
# h avant	K>l4
# ha	;C>k
# haben	8AUa
# haben wir	9CWY
# half	]K@H
# has been	NNa?
# hasta	HKDb
# have	cG@?
# hebben	=d9S
# heur	3_ID
# heur à	JFa?
# hoeft	DdD9
# hoeft niet	DdD9
# hoja	G@Df
# honorair	?DH^
# hora	J?_H
# hour	<<dI
# hour :	OHa@
# hrs	I7[S
# hst	EGFb
# i	TD;a
# iban	cJD?
# if	FLCf
# ihre	DG;f
# il	aE3W
# importe	:ECh
# importo	Pa8J
# in	RS?X
# in #	=LDe
# in full	aaC;
# in the	ZI@P
# incassata	fGV/
# incasseren	gD<?
# incasseren we	aGF@
# incasso	_@=G
# incassokosten	=FWN
# instalment	7IeA
# instalment #	?MKe
# insurance	BMEc
# interessi	?KIa
# interest	BLCg
# invoice	GF=g
# is	>@Nb
# is due	7EYS
# is for	J;j8
# is geweigerd	<KeB
# is now	>BYO
# is open	:KbA
# is paid	NN9f
# is still	JM>d
# issu	E_@M
# ist	8JUT
# ist noch	E=XM
# iva	bD8I
# iva #	?KKg
# j	aG<F
# jaar	:G9m
# jahre	F>;e
# jan	T=SO
# jan #	Z@e=
# jan :	6A6p
# januar	FbV4
# januari	RE%f
# januari #	RB*^
# januari de	;LJb
# januari van	cKD?
# january	RI?Y
# january #	WG>Z
# janvier	_=7S
# janvier #	PC0]
# janvier et	hME9
# janvier pour	R@Z?
# jour	'G1|
# jour :	<McA
# jour aprè	GM9g
# jour de	JLCa
# juillet	RK@[
# juillet #	CMCb
# juin #	ND8a
# jul	9DXZ
# jul #	?GCc
# juli	S/RL
# juli :	<H9h
# july #	?H=q
# jun	pA:4
# june #	?P1n
# june and	SKa;
# juni	aUX1
# juni #	R95]
# juni :	C2]K
# juni tot	GEa@
# k	9>@j
# kassenzeichen	@^GK
# kd	BDDd
# kg	5@?i
# kl	>FGh
# km	<C=l
# km h	FHCb
# komt	BcF<
# konden	=JN[
# kort	6CiB
# kosten	?D@g
# kr	S?8X
# kr #	aI:B
# kr by	AMOa
# ksh	>OOb
# ksh #	>OOb
# kva	E=Dd
# kw	AE?g
# kwh	;CIh
# kwh :	GJDa
# kwh teruggeleverd	GJbA
# kwijt	Bf::
# kč	9EJk
# l	2a/l
# l #	=d2S
# la	IBFa
# labour	AGHc
# last	WJ?P
# late	<FRW
# late payment	HNaC
# le	Sa=B
# le #	Hc::
# leav	aHT>
# lectura	DKIb
# left	Z@NH
# left to	NCa?
# less	AH<d
# lesson	:H@k
# liter	?BBg
# litr	=EAk
# loopt	dNE=
# luglio	>F^S
# m	G@Ee
# m #	0JIr
# m :	9FaD
# maanden ;	CMc>
# maart #	T>DU
# maart is	A7cC
# maggio	Z_@B
# maggio #	T?>P
# mahngebühr	CI>c
# mahnung	:Bw(
# mai #	F41f
# mai bezahlt	VDS9
# mai merci	aJ>K
# mai solde	V5XB
# mandat	dHE<
# mandate	mK95
# mar	V;PN
# mar #	U<TK
# march	X@PM
# march :	SM4a
# mars #	M<4e
# marzo	f2GB
# marzo #	YA:M
# matrícula	JL<e
# may	a[E;
# may #	S=%h
# may please	_MN8
# mc	>B>j
# mei	aS9D
# mei #	7>?q
# mei betaald	T<U>
# mei is	>JdF
# member	CNMa
# mensualidad	7E^M
# mese	BB9d
# mesi	A@.n
# method	rJD/
# mg	CEBe
# mg l	DHBb
# mile	g9=A
# min	0DDr
# minimum	BJ>f
# minimum payment	IM?b
# mit	YJ9X
# mit #	RN?^
# mode	sED.
# mois	0=Oc
# montant	OI@X
# month	9BT^
# ms	BHDa
# mwst	FLMa
# mxn	iH:<
# märz	ABhD
# n	@FFc
# nacht	E>e=
# nd installment	YLT?
# nd part	<NNe
# net	BLGa
# netto	<HR[
# new	2>YW
# new balance	:@fC
# next	e?@?
# nicht	19_^
# nicht mehr	9FaR
# nicht von	AJd:
# niet van	=He?
# night	[6QI
# no	ba&B
# no balance	Xb<6
# no haga	dFD;
# noch	P@;e
# nog	8=Hc
# nog open	JM>b
# nog te	;FeE
# non	J1TY
# non faccia	kF6?
# not	8ETT
# not cover	8Kk9
# noth	ka90
# noth further	dCBB
# notice	HJ3n
# notice of	KL5j
# nov	2S0i
# nov #	0U3c
# november	AB/t
# november #	>H<q
# novembre #	>;5p
# novembre e	LHCa
# nr	@?Ce
# nr #	@?Ce
# o	GEDa
# occupanti	DIHa
# oct	HHDa
# october #	9HDk
# octobre #	;G9l
# octobre :	_H?I
# of	;>a[
# of #	A>XT
# of the	>KYQ
# of this	ANh:
# of which	FO>c
# of your	P@JX
# of ¤	CLGa
# off	LKa@
# offen	5AdC
# ohne	CF<g
# ohne abzug	HH=f
# oktober	C?Gb
# oktober #	CEAd
# om	BJ?c
# omstreek	dFI<
# on	hVC9
# on account	8IbK
# on or	iJ@>
# on the	WD4[
# ontvangen	J<j/
# op	M4ST
# op #	U<TJ
# open ¤	RH[8
# openstaand	6aY<
# openstaand ¤	6aY<
# operación	W>O:
# oppure	JL?b
# or	DJ5n
# ore	;7Oe
# ore #	HIAb
# ottobre	<CaK
# ottobre #	AE<d
# outstand	9BO[
# over	G;eC
# over te	DMAb
# owner	VMU>
# owner to	VMU=
# p	>FMa
# paga	dFY6
# pagamento	eBW6
# pagamento a	5EfB
# pagare	@G_M
# pagare con	?Hj5
# pago	[F=L
# pague	=>i:
# pague ante	H?d=
# paid	9M?l
# par	L=RS
# par carte	OLc9
# par chèque	SL?[
# pari	BGFa
# patient	Q<ZF
# patient balance	6C]U
# pay	9JQ^
# pay by	GNGa
# payable by	]IX8
# payment	WF-X
# payment due	7H7u
# payment of	:OEg
# payment plan	AL?c
# penalty	CH=e
# per	:=Kd
# per il	8?h=
# periodo	6J;s
# personen	FDDa
# personn	CGEa
# please	A@S^
# please pay	D?[Q
# plus	FF=c
# pm	;IFm
# point	<JDd
# por	LXb5
# por pagar	AMaC
# pour	Ta@K
# previou	CLIb
# previou balance	CLIb
# prima	9DVa
# prime	?:cF
# prélèvement	aG1L
# prélèvement automatique	GM<]
# prélèvement le	jKF4
# punto	aDDE
# qm	<=Ag
# quota	4CUa
# r	:GIg
# r #	=KNc
# rang	AGCc
# rata	0MEp
# rate	7IaH
# rd part	;NNf
# re	3@aQ
# receiv #	QIa>
# rechazada	8Fk8
# rechnungsbetrag	5FAi
# recibo	+<gF
# refund	[KO7
# refusée	:<j8
# rejeté	=K;f
# remain	^XF?
# remain balance	gM=E
# remit	JJd<
# rent	@NCg
# repa	DEBb
# residuo ¤	YIS:
# rest ¤	^FI;
# resta	aJ7V
# restano	T>RR
# restano ¤	ZAR@
# restant ¤	SDX@
# restbetrag	I:aL
# restbetrag #	1=nA
# restbetrag zero	nG4<
# reste à	[E[<
# resteert	4EnB
# resteert ¤	4EnB
# resto	PAaB
# return	/CaK
# revenu	?Ja@
# revenu impayé	?Ja@
# reçu	sA.6
# ricevuto	_>N2
# rioolheff	CKLa
# rp	GLFa
# rue	EJDc
# s	=FAf
# saldo	Q;2l
# scadenza	V?GU
# scadenza #	>J]]
# scaduta	0?bJ
# scaduta il	7HPa
# schrijven	eM??
# schrijven wij	aN?J
# schuldig	=E;g
# se	W<RM
# second	@LGe
# seconda	@NDb
# seconda rata	@NDb
# send	aJAA
# sepa	ZF4V
# sepa direct	dM<B
# sept	Ve<7
# september #	N95_
# session	CIBd
# settembre	bB1F
# sgb	?]T@
# sgb v	?]T@
# si	HM?b
# sig	GBCc
# sind	GE8h
# smc	CGHb
# so there	V3Y=
# so your	J]O<
# solde	:aD[
# spese	+3aM
# spese di	BE@d
# st #	=Oe@
# st february	?MNb
# st half	:KLh
# st payment	>MFc
# staat	:HN[
# staat nog	;LPY
# stand	7._a
# std	;R<[
# std à	BV>S
# still	/>aU
# still to	0LfO
# still unpaid	NBaB
# storniert	D<Sa
# stunden	2[a>
# stunden vorher	IEd:
# stück	C@Fc
# su #	MJY;
# subscription	0DBp
# sul	NH;]
# summe	7g;@
# summe #	Ai>9
# sur	GZ=Z
# sur #	>HEd
# sur facture	JbH>
# sur votre	bMKA
# t	47_S
# t m	.BdF
# t n	BJMa
# tage	V@/g
# tage netto	4IL_
# tage à	EJCa
# tagen	=APZ
# tagen #	MNe9
# tagen ab	KOAa
# tagen nach	JM?b
# tagen netto	MNh9
# tagen ohne	LJ-n
# te	<>Y]
# te betalen	O?H]
# te voldoen	:ITY
# ten	9IJi
# ter	8f==
# termijnen	;Gd?
# th #	=Oe@
# th and	LOb=
# th as	aNL?
# th instalment	CMJa
# th january	>HFj
# th of	aHIA
# th or	=Oe@
# thank	WJ<Q
# thank you	AOBf
# the	FI=c
# this	A_:Q
# through	]K];
# thru	>FHa
# ticket	?IWV
# tl	@ILc
# to #	6KFu
# to be	WM:S
# to hold	INFa
# to pay	?;cK
# tot	@BKb
# totaal	9FEn
# total	Q9B^
# totale	/*Dx
# totale da	?ISX
# transazione	^=M;
# u	;@6l
# uhr	HD>a
# uhr im	DJGa
# uiterlijk	8LCg
# und	H@>e
# und #	LC1d
# under	W?PM
# unles	8LEj
# up	?MJd
# up to	@NMb
# ustg	?:?g
# uur	2WTO
# uur van	HDa@
# uur à	JG<e
# uw	[@DR
# uw voorschotten	WEP;
# v	>>Dg
# van	T7Ca
# van #	N8PT
# van uw	]D6M
# vat	FHFd
# vencimiento	UF/W
# verbrauch	@JHa
# verlopen	?FaC
# verrechnet	B@5f
# vervallen	51iG
# verzichten	C_?J
# verzichten wir	C_?J
# via	aF@C
# visa	LGa=
# visit	AKHd
# vom	AP3g
# vom #	6Q3h
# von	UA-^
# von #	H=Eb
# von ihnen	cIAA
# von ihrem	TI7V
# voor de	aIHE
# votre	?F6l
# vous	DLCa
# vvg	CF=c
# w	e<7A
# was	9BfI
# was declin	8En4
# was paid	UG>[
# was refus	=LVW
# water	CKJb
# wattle	DJIa
# we	GE@f
# we will	ZM?N
# we'll collect	bNG?
# week	?IAc
# week ¤	AMKb
# weken	JL>b
# went	aHBC
# werkdagen	AE?b
# when	aH@L
# which	T>aF
# wieder	;EcI
# wien	;EFb
# will	bG7L
# will be	cI;G
# will leave	hJC:
# wird	gQG<
# wird am	aMIF
# wird aufgehoben	CdI3
# wirksam	<_Y3
# with thank	YI4N
# without	cJB?
# without further	eLC<
# wordt	bF1F
# wurde	Q<KV
# wurde von	:JhC
# x	C@Df
# x ¤	;F8n
# xxx	?CEg
# y	f=3O
# year	^F8M
# your	FEBb
# your card	WM?O
# your new	8Kk9
# zahlung	YJS@
# zelf	>GbG
# zelf overmaken	@Hb@
# zero	#B<}
# zero #	3JOn
# zero :	<NJc
# ziehen	fC>;
# ziehen wir	fC>;
# zu	28Nf
# zu #	@BJf
# zu zahlen	?IaK
# zzz	O>a?
# zzz #	O>a?
# zł	8FJh
# ¤ #	eF:H
# ¤ :	IN_@
# ¤ ;	T=f5
# ¤ acompte	=LDc
# ¤ al	AFn0
# ¤ am	4CPd
# ¤ an	GNi6
# ¤ aucun	FaG?
# ¤ bankgebühr	IJb>
# ¤ bei	6DcD
# ¤ bis	GL:g
# ¤ brutto	BJb@
# ¤ buchen	rL?4
# ¤ cotisation	>CeA
# ¤ débité	fM<?
# ¤ en	Q=c8
# ¤ erhalten	iCD4
# ¤ est	BL:f
# ¤ frai	=B=g
# ¤ fällig	7G*w
# ¤ für	[RK;
# ¤ il	?K^F
# ¤ ils	EBg8
# ¤ im	IDl/
# ¤ in	U:HW
# ¤ ist	2@Pa
# ¤ iva	aD;T
# ¤ la	MLl4
# ¤ mahnkosten	CJ?b
# ¤ montant	FFAb
# ¤ nachzahlung	:GGb
# ¤ ne	;Ra7
# ¤ nicht	<FaD
# ¤ no	J]O@
# ¤ non	@SaB
# ¤ paiement	CMCa
# ¤ pendient	@HJ]
# ¤ por	]>RC
# ¤ pour	ZA@S
# ¤ provision	CLEa
# ¤ prélevé	fLB:
# ¤ que	7_LS
# ¤ qui	NM[@
# ¤ restano	@Mi6
# ¤ restbetrag	ZFO?
# ¤ resto	ALc>
# ¤ sarà	bMDB
# ¤ se	[J7V
# ¤ sera	oL?2
# ¤ si	ZL7T
# ¤ sin	;Yb3
# ¤ su	^M?Q
# ¤ sulla	aL@A
# ¤ summe	EJKa
# ¤ sur	aF?G
# ¤ total	=AFe
# ¤ totale	FCJd
# ¤ tps	AGDb
# ¤ ttc	XF@V
# ¤ tva	CIFa
# ¤ tvq	BHEb
# ¤ wir	eE;H
# ¤ wird	][<A
# ¤ ziehen	aIDD
# ¤ zu	:BZW
# ¤ à	-@lO
# ¤ échéance	1K<p
# ¤ überweisen	bIDG
# ª	7EDk
# ª rata	>LFb
# º	M;9^
# º b	EIKa
# à #	?GCh
# à votre	]G_5
# è annullata	IZS;
# è già	=KaI
# è stato	ZFS8
# échéance	RF8X
# échéance du	[H8I
# último	<KIc
%	?OYP
% #	BJFd
% :	<ACf
% : #	JH9h
% : ¤	KL=c
% _ #	5:0}
% _ a	9@_R
% _ descuento	3HWR
% _ documento	DVR8
% _ l'assurance	lI<0
% _ la	_AV8
% _ month	AJ:i
% _ to	I?aB
% _ with	>OJa
% _ your	>IdC
% _ zero	=e:C
% _ ¤	EH<f
% _ à	>:eE
% a	A>YX
% a month	DLDa
% de	6BZS
% de descuento	3HWR
% de la	9Jk:
% del	?Ki7
% der	MEf8
% des	BDh5
% mwst	EFCe
% of	D@k7
% on	7EW_
% over	JK@_
% p	KL=b
% p a	KL=b
% par	cE1O
% par l'assurance	lI<0
% penalty	?I?k
% per	??UT
% per month	HL?b
% por	_Aa0
% receiv	>OJa
% receiv with	>OJa
% resto	9?k8
% resto a	9?k8
% skonto	=BUR
% totale	DVR8
% totale documento	DVR8
% van	GEa=
% van de	GEa=
% zu	GFi8
% à	FMBa
: #	I=gK
: # #	Q=UO
: # %	R;LQ
: # :	[D+R
: # a	2IXa
: # am	>OMc
: # apr	:JHj
: # aug	aI@B
: # dagen	CL9h
: # days	;EMa
: # de	5?-y
: # dec	aJ>C
: # december	BL9l
: # días	EM#z
: # ene	EL?a
: # eur	[/_;
: # euro	=>WO
: # f	IGAc
: # feb	<N@j
: # februari	NH@Y
: # february	,ICz
: # février	]G4K
: # gennaio	:L:j
: # gg	DI?e
: # h	IL;g
: # jan	)F}'
: # januari	ZJ?K
: # janvier	:LGh
: # jour	?I1p
: # june	JM<f
: # kw	EKBb
: # m	:I1s
: # maart	eH0H
: # mars	EM@c
: # may	9E=l
: # mese	6H@l
: # nov	CNBb
: # on	=MEe
: # pm	BOJb
: # rp	GLFa
: # st	]NT8
: # tage	2HYS
: # to	9LIk
: # x	KK8a
: # zero	<NJc
: # zu	FJBa
: :	13fJ
: : #	=Cf;
: _ #	G?[T
: _ %	R;LQ
: _ :	L6NY
: _ a	R2]E
: _ actual	IJ;e
: _ adherido	,EZa
: _ al	X>V:
: _ am	Ga5c
: _ amount	AcU5
: _ and	?IaH
: _ apr	:JHj
: _ at	UB[@
: _ attente	3@kA
: _ attiva	1GM]
: _ au	:L[T
: _ aug	aI@B
: _ automatico	aOAF
: _ automatique	gN6G
: _ automático	nM5:
: _ avant	FGl7
: _ año	=IaM
: _ balance	E][9
: _ bancaria	kM8>
: _ bedrag	_M@L
: _ bereit	gN6F
: _ betaald	P7W3
: _ betaalt	Z?T8
: _ bij	3Dl;
: _ bis	KLAa
: _ bolletta	9EfE
: _ brandt	BDBc
: _ by	<KkC
: _ caisse	aLD@
: _ cancelada	@P0a
: _ card	;JGa
: _ charge	P:SU
: _ chf	dM7P
: _ cobrado	aOAD
: _ compte	:DdE
: _ con	ED;a
: _ county	aIC?
: _ cuota	7Lm4
: _ da	?F[Q
: _ dagen	CL9h
: _ dal	<a:Q
: _ datum	FIl4
: _ days	;EMa
: _ de	>aKQ
: _ debit	dKJ4
: _ dec	aJ>C
: _ december	BL9l
: _ dei	@D]L
: _ demande	IFbA
: _ der	8Ae@
: _ des	>_H>
: _ deve	^D7Y
: _ di	SF7h
: _ direct	nK56
: _ diretto	hM:F
: _ domiciliación	;Hj5
: _ domiciliado	fO8H
: _ du	Z4b5
: _ déjà	dN>B
: _ démarche	TJT;
: _ días	EM#z
: _ dû	RL[:
: _ el	9WTR
: _ en	LBfB
: _ ending	XJ;P
: _ ene	EL?a
: _ engineer	fK;;
: _ enroll	7FUR
: _ est	a=LA
: _ et	bG9K
: _ eur	[/_;
: _ euro	=>WO
: _ f	GD@c
: _ fattura	;Dg>
: _ feb	<M@k
: _ februari	NH@Y
: _ february	,ICz
: _ for	>@:k
: _ from	6HeJ
: _ full	@HOa
: _ février	]G4K
: _ geen	AHaC
: _ geht	8IaU
: _ gennaio	6JBi
: _ gg	DI?e
: _ h	IL;g
: _ het	FOg<
: _ huésp	QB[<
: _ i	KMc>
: _ il	GDaG
: _ im	aHL=
: _ in	bML;
: _ incasso	[FY+
: _ ingresar	5IXV
: _ interessi	CH<b
: _ jan	%Cy.
: _ januari	ZJ?K
: _ janvier	:LGh
: _ jour	;G0r
: _ june	HL=b
: _ kein	:H~"
: _ kosten	KId<
: _ krankenkasse	hN9B
: _ kw	EKBb
: _ la	Za9<
: _ le	J<<e
: _ left	9MHg
: _ lesen	DaB@
: _ life	=j?7
: _ m	[E,X
: _ maart	eH0H
: _ mandato	]KM7
: _ manque	?H]M
: _ mars	EM@c
: _ mastercard	FFg3
: _ may	8DN]
: _ mese	5EWY
: _ mit	U?NO
: _ mois	BO:g
: _ mokoena	DECc
: _ n	3DbX
: _ naar	aBV2
: _ nicht	3FSa
: _ no	2CfO
: _ noch	ILCa
: _ non	4dV/
: _ not	fKC=
: _ nov	CNBb
: _ o	<M:i
: _ ontoereikend	F;cC
: _ op	ZF[?
: _ or	AKbA
: _ ou	1Hq6
: _ overmaken	BKaE
: _ padre	QDX@
: _ paga	RJ[7
: _ pagar	gB=5
: _ pagare	I]T@
: _ paghi	=^NF
: _ paiement	Y>FQ
: _ par	Fa"k
: _ payment	QE]=
: _ pays	jFV+
: _ penalty	H8cA
: _ penney	JKKa
: _ pm	BOJb
: _ por	^_D6
: _ postale	;Ke9
: _ prélèvement	:Gh;
: _ póliza	gG=:
: _ questa	9Tb:
: _ rata	1Ko5
: _ receipt	>BQZ
: _ recibo	1E[X
: _ reken	dE;B
: _ return	>GYS
: _ reçu	WGO>
: _ risico	@EVO
: _ rp	GLFa
: _ salda	=NaR
: _ sans	Fc@C
: _ sdd	HM^@
: _ sepa	oL:<
: _ sie	ALe>
: _ sin	AeR5
: _ somma	UZC@
: _ sort	JMa?
: _ st	]NT8
: _ t	U??R
: _ tage	2HYS
: _ tax	Ba@M
: _ termijn	AKa;
: _ the	AD3m
: _ titulaire	eI@;
: _ to	hP4I
: _ total	aGBF
: _ totale	Ga?N
: _ unpaid	E9m2
: _ untersuchung	>NMd
: _ up	^A=U
: _ uw	7Hm4
: _ van	<=:i
: _ ventanilla	@M[I
: _ verde	@F@e
: _ versamento	_Z9@
: _ versare	?Mj6
: _ versati	2>f?
: _ versé	OF^=
: _ volta	=MQR
: _ voorschotten	QDZ:
: _ votre	CLj4
: _ vous	6AW^
: _ wird	T<VK
: _ wordt	SL[>
: _ x	KK8a
: _ you	4gC:
: _ zahlen	YMN?
: _ zahlung	_?Z4
: _ zero	~<"7
: _ ziekenfond	cL;F
: _ zu	J<Ha
: _ ¤	ZUU8
: a	S2BZ
: a ingresar	5IXV
: abbuchung	bLC<
: acceptgiro	1?o3
: account	AY@Z
: activo	gL6J
: addebito	oK@2
: addebito diretto	hM:F
: addebito in	hN==
: adeudo	hN7E
: al	[GJ@
: al betaald	[GJ@
: am	:JGh
: amex	OLbA
: annullata	Ga9H
: annulliert	Ja@J
: annulé	@g;C
: annulée	Ff<I
: anulada	Df;J
: au	@I?d
: aucun	A;aA
: aucune	TJT;
: aucune démarche	TJT;
: automatische	nN4B
: automatische incasso	nN4B
: balance	[FZ/
: balance ¤	YKO=
: bankeinzug	{E"1
: bedrag	EI?b
: betaald	eAK'
: betaald ¤	JL]9
: betaalde	QDZ:
: betaalde voorschotten	QDZ:
: betal	WCR7
: betrag	@?<f
: bezahlt	UI(b
: bezahlt #	<O>f
: biscuit	@CBc
: bitte	;9o<
: bollettino	6Jj6
: bollettino postale	;Ke9
: bonifico	"DaY
: bonifico bancario	4HXQ
: bonifico sdd	HM^@
: by	XKm-
: by #	^Lg/
: c	X;2d
: call	;NeM
: cancelado	3t13
: card	JGcB
: cargo	QHW5
: cash	<Ni:
: change	pA21
: chf	F8bA
: chf #	2;gB
: chf zero	fF9B
: chèque	1GkB
: chèque ou	;IeA
: chèque prélèvement	BMaA
: claim	a:[1
: cobro	B1h:
: current	HK:e
: d	?CEc
: da	9Fl=
: da versare	DMh5
: dal	AG;f
: dd	s@>-
: dd #	fM9<
: dec	DJIa
: dec #	DJIa
: declin	BL:f
: declin jan	BL:f
: deduct	aH>A
: deduct at	aH>A
: del	:L@g
: del #	:L@g
: der	?Z;Z
: description	@EAa
: deze	9FhF
: die	??]L
: direct	dKJ4
: direct debit	dKJ4
: do	gLC:
: domiciliación	fN;A
: domiciliación bancaria	dN<C
: domiciliazione	cNAA
: domiciliazione bancaria	cNAA
: dr	?EDa
: du	]L4O
: du #	]L4O
: due	>FUT
: débit le	9LVa
: eigen	=DXN
: eigen risico	@EVO
: el	N7f=
: el huésp	QB[<
: eliminata	;g6>
: elle	AIdB
: elle vous	AIdA
: en	/?hG
: en attente	3@kA
: en ventanilla	@M[I
: enero	7C<h
: entro	AN?f
: es	S?_9
: este	<DbP
: este año	>Je?
: eur	JK=b
: eur #	JK=b
: euro	U5Y9
: f	AF9f
: f #	AF9f
: facture	ZTM3
: factuur	[=R@
: factuur naar	aBV2
: feb	:JFh
: february	@NLb
: february #	@NLb
: fr	_G=F
: fr #	_G=F
: full	?bM8
: fällig	7DYO
: garage	CAAb
: geannuleerd	<h5?
: geef	AMaC
: geen	f83O
: gezahlt	[JT5
: gezahlt #	[JT5
: giro	eN=@
: giulia	fJC:
: gracia	_MI<
: gracia por	aMI6
: grazie	8Mf=
: hasta	JOAa
: het	bECC
: het ziekenfond	cL;F
: iban	9Gp1
: iban :	9Gp1
: ihre	fM7L
: ihre krankenkasse	hN9B
: il	_Z-W
: il manque	?H]M
: impayée	8Bk9
: importo	QY@V
: in	:CQf
: incasso	a9L"
: ingetrokken	G_9F
: insoluta	7>g>
: ja	rA07
: jan	;MEg
: jan #	;MEg
: january	DMEd
: january #	DMEd
: k	GHBb
: keiner	h=98
: l'addebito	aJ9W
: l'importo	aFEB
: la	f=GE
: la caisse	aLD@
: la fattura	;Dg>
: la somma	UZC@
: lastschrift	rL.B
: les	?UUJ
: less	YKO=
: less payment	YKO=
: loyer	_G:P
: ls	g6S.
: m	d<<?
: machtig	iJ9;
: mai	ZLP>
: mai #	ZLP>
: march	?LFc
: march #	?LFc
: mastercard	OMa6
: merci	GKaA
: merci de	GKaA
: mise	KH@a
: mise en	KH@a
: mme	:AAe
: monday	ILHa
: montant	Y@?R
: monthly	aK>H
: monthly direct	fM@8
: mp	ULS>
: mp #	ULS>
: mr	@DCc
: mrs	BEDb
: ms	>FCc
: n	,@kO
: n a	@NOa
: nada	c;R)
: ne	BN?^
: nee	+Dt6
: nein	+<u7
: nessuno	gAM2
: net	BLHa
: net #	BLHa
: neu	8<o1
: new	AMe@
: next	bHH>
: nicht	t=)1
: niet	~63+
: nihil	x/&3
: nil	o)P"
: ninguno	n@15
: no	-QcQ
: no adherido	,EZa
: noch	SL[3
: noch zu	SL[3
: non	/;aY
: non attiva	1GM]
: non deve	cD>G
: none	P6]9
: none #	BE.o
: not	1<Ge
: not enroll	9FRS
: nov	:JeB
: nulla	p531
: nuria	ABBa
: néant	pIB'
: off	.Bn8
: offen	5:dL
: offen #	1LYW
: office	HI=c
: on	aB=M
: online	VGa5
: open	YJQ3
: open ¤	YJQ3
: oui	jG;<
: overboek geen	DKaG
: overschrijv	/AYS
: paga	aL@G
: pagada	KF4h
: pagado	aEM8
: pagamento	MFZ?
: pagata	jDB-
: paghi	I@eA
: pago	jH8:
: pague	3Dn5
: paid	c;L=
: paid #	WJX;
: paid by	FMaI
: paiement reçu	WGO>
: park	BJEa
: part	NIZ<
: pay	:K<h
: payment	MG=_
: payé	hJ<;
: payé par	kKB3
: payée	lB6<
: pendiente	RLa5
: per	ROa1
: per questa	>^OE
: premium unpaid	LJa>
: preventivo	E><d
: provision	GFd:
: provision versé	OF^=
: prélèvement	jJH-
: prélèvement automatique	gN6G
: prélèvement sepa	oN/D
: questa	1DRY
: questa bolletta	9EfE
: quota	39V_
: r	H?D_
: r ¤	CIJa
: rechnung	@;P[
: recibido	QC]0
: recibido ¤	QC]0
: recibo	gD,^
: recibo domiciliado	_O@I
: remplissez	MKc=
: remplissez le	MKc=
: residuo	[GO>
: residuo ¤	[GO>
: resta	UC^.
: resta #	0Cp2
: resta zero	fM:A
: reste	aIV2
: reste dû	RL[:
: resteert	[GJ@
: resto	iJ4=
: resto :	aKA@
: revers	8m,;
: reçu	[BV,
: reçu :	[BV,
: rid	v@(5
: rien	i@;8
: rose	JKKa
: rose penney	JKKa
: rs	AKDc
: rs #	AKDc
: réglé	RI[3
: réglé #	RI[3
: réglée	aDM+
: s	[6SA
: s #	P9^<
: s ¤	DKBa
: saldo	:9q1
: saldo ontoereikend	F;cC
: scan	KNa>
: sdd	lI48
: sdd mandato	aL@E
: se	QWT9
: see	37Rg
: selbstzahler	1As,
: sepa	hI6C
: sepa lastschrift	dK9E
: sie	CGGa
: sin	_22f
: so	5aWA
: so lesen	DaB@
: solde	dEG5
: somme	ZLP>
: storniert	Fe=@
: strictly	BEb?
: strictly #	BEb?
: su	Z;AU
: sì	kJ77
: taken	kI?6
: taken #	kI?6
: tarjeta	aO<S
: tenga	4]_2
: this	9GgD
: ticket	A=g:
: transferencia	"AbT
: transferencia domiciliación	;Hj5
: transferencia recibo	9Lm2
: transferencia sin	BKc?
: u	J?J_
: u betaalt	OAY;
: un	<AQa
: una	ILa@
: uw	_K;R
: vale	:dV2
: ventanilla	;Jf;
: versamento	7cR5
: versare	?Aj4
: via	DLEa
: virement	<Kg?
: visa	bBQ>
: visa #	dF)L
: visa ending	aM@H
: visa mastercard	FFg3
: void	=j49
: void #	>e==
: voor	YDQ:
: vorkasse	^LO;
: votre	DJ:g
: votre compte	aO@M
: vous	aGQ@
: we'll	_J]7
: wird	]D9T
: wohnfläche	>BAd
: yes	^H0a
: you	8HgB
: your	_@0Y
: zahlung	aJP0
: zelf	=II]
: zelf overmaken	BKaD
: zero	NaI7
: zero ¤	P]K"
: ¤	=FdJ
: ¤ #	>FeI
: ¤ :	>L7k
: à	%CrD
: überweisung	-A_P
: überweisung kein	CKd;
;	GCcK
; _ #	#ErJ
; _ account	^HM>
; _ are	]E]2
; _ balance	AOaA
; _ caso	ZM?T
; _ de	*Hw9
; _ debe	CMcA
; _ demá	9NgG
; _ deuda	EDbD
; _ else	AMe=
; _ is	YW?M
; _ la	F9YV
; _ premium	Na@R
; _ recibo	7NiF
; _ reste	GMd9
; _ resto	CLaD
; _ se	AMaF
; _ zahlen	aBK4
; _ ¤	9Lj@
; _ überweisen	KOe;
; a	_E=U
; bitte	FMe<
; copia	cF?@
; de	a_<<
; el	[DZ1
; el resto	CLaD
; everyone	AMe=
; everyone else	AMe=
; het	<HaK
; if	XOa;
; il	WA]?
; in	W=AZ
; in caso	ZM?T
; la deuda	EDbD
; le reste	GMd9
; los	8MeL
; los demá	9NgG
; no	Ua;P
; noth	ZW>M
; noth is	ZW>M
; per	=HaJ
; the	R@f4
; the balance	AOaA
; this	aH@K
; u	9Ub6
; votre	eHC@
; vous	a=RF
; you	?N_M
; zu	aBH6
; zu zahlen	aBH6
; ¤	)Ht9
; ¤ #	)Ht9
?	)7fe
? _ #	JNBa
? _ dan	DLr)
? _ de	CJcB
? _ el	:Hh:
? _ het	?Gj;
? _ hoeft	@Jq3
? _ in	:Ik6
? _ kunt	LGaH
? _ la	B@s(
? betaal	MOb=
? chieda	EKf7
? dan	>Fu1
? dan hoeft	AKeB
? dan kunt	LGaH
? dann	;Hs-
? regel	HLc=
? regel het	HLc=
? u	KLn0
? votre	8IaO
? vraag	LLa>
? vul	DKd9
? you	KMa;
a # #	W:aJ
a # :	CNCc
a # días	IGl.
a # euro	Ie7B
a # giorni	@I^G
a :	7@6n
a _ #	M,[U
a _ :	O"c@
a _ ;	CKaC
a _ a	=Ai8
a _ account	aCU>
a _ al	@g3O
a _ and	Z7WK
a _ annulée	DbBF
a _ aplicado	=Ng;
a _ arriva	cI?A
a _ aseguradora	Q>b2
a _ automático	WBU=
a _ avvenuto	2ClD
a _ banco	b;S%
a _ bill	?aQ=
a _ by	aG5^
a _ card	HM@b
a _ cargo	15U_
a _ carico	=;XU
a _ charge	FJ>c
a _ clínica	eK9D
a _ compañía	>Gl5
a _ con	?IaR
a _ cost	DLaB
a _ così	Ra?8
a _ cubre	gH8B
a _ cuenta	bC@H
a _ data	UD_<
a _ date	BJn1
a _ de	a<?S
a _ debit	>HaH
a _ debito	hC9<
a _ del	LDc7
a _ dell'assicurato	6C^M
a _ dell'assistito	DBg9
a _ dell'azienda	d@?;
a _ dell'ente	jF>2
a _ dell'inquilino	7Dg;
a _ dell'ospite	4Dl8
a _ della	Z9RD
a _ dello	VDY<
a _ dependencia	=GRW
a _ di	K9[I
a _ débité	eH@A
a _ débitée	cK>F
a _ días	IGl.
a _ e	9=bB
a _ el	B/Qi
a _ en	9<fJ
a _ entro	IK9f
a _ esta	Cf=5
a _ este	?TX9
a _ euro	Ie7B
a _ factura	C=aN
a _ fattura	A]7a
a _ favore	:CaF
a _ fin	FHc?
a _ fine	P@QN
a _ for	UUU1
a _ form	GMcA
a _ gesture	BaQ;
a _ giorni	@I^G
a _ giorno	EJf:
a _ il	H@K^
a _ in	ADJa
a _ invoice	:Jd)
a _ l'intero	>HWP
a _ la	Z6a7
a _ les	aIM@
a _ letter	IOc<
a _ los	:_IB
a _ may	L@D_
a _ medicare	XAN?
a _ mese	cJB?
a _ n	C>cF
a _ no	^6RH
a _ non	VT0a
a _ notice	HL>c
a _ o	EFh8
a _ of	5CaU
a _ on	>F^I
a _ one	Ac;I
a _ order	@I_F
a _ paga	CHb<
a _ payée	P7Z;
a _ poi	?K]N
a _ por	I>f9
a _ quedan	>Bf@
a _ refusé	:MGa
a _ refusée	5EeO
a _ rejeté	AHg;
a _ ricevuto	ACe:
a _ sa	@MYP
a _ seguro	>Ge>
a _ so	<IYW
a _ suspensión	LI_?
a _ tardar	WF9Q
a _ tarjeta	la%"
a _ terminación	E9a7
a _ to	>>0t
a _ totale	NaBL
a _ until	]N;L
a _ vencimiento	fH??
a _ votre	@DZP
a _ was	JGc?
a _ will	HXa>
a _ y	KK?a
a _ ya	EMcA
a _ your	]GP2
a _ zero	~4+)
a _ ¤	G6TU
a _ à	cD=A
a abonar	DMbE
a abonar :	4NmG
a balance	BGHa
a bien	cD2T
a bill	Cz:J
a bill :	<Ih9
a bill medicare	XAN?
a bill your	WGU5
a buon	P@QN
a buon fine	P@QN
a c	TA:a
a cancelar	9?n-
a cancelar en	;@j2
a card	>FO[
a card for	NIe<
a cargo	c.M@
a cargo de	m;<=
a cargo del	>0_O
a carico	l,['
a carico del	_8P;
a carico dell'assicurato	7EaN
a carico dell'assistito	DBg9
a carico dell'azienda	d@?;
a carico dell'inquilino	7Dg;
a carico dell'ospite	4Dl8
a carico della	Z9HO
a cero	8m=2
a chara	FBFa
a charge	@GeC
a charge of	@HaH
a check	Y@QH
a check for	<Eg;
a cheque	gFH9
a chi	7K[b
a cobrar	IbE5
a complaint	?8^T
a copy	DFbE
a copy of	DFh<
a correct	Hd8D
a courtesy	EdO8
a couvert	e=G8
a couvert la	j>6;
a credit	<Ph;
a credit of	ABh;
a credito	H>m.
a cubrir	DCf:
a cuenta	(8vI
a cuenta #	MCf,
a cuenta :	=<K^
a cuenta del	;Iv'
a cuenta el	/Lch
a cuenta ya	EMcA
a cura	a9FQ
a debit	bLJ8
a debito	S@^1
a debt	FE:f
a demand	?fJ6
a demand for	BVT>
a devolver	ld+&
a direct	>HaH
a direct debit	>HaH
a due	@Jh<
a due date	BJn1
a duplicate	CBi8
a duplicate of	EFb@
a débito	WBU=
a débito automático	WBU=
a efecto	@j?5
a estg	HK>b
a estg :	HK>b
a expiré	@Lj9
a favor	R:b1
a favor aplicado	=Ng;
a favor cubre	gH8B
a favor no	:EfE
a favor quedan	@LbB
a febbraio	ZC<Q
a final de	]M@J
a fine	Q9;d
a fine mese	cJB?
a fresh	HaE?
a further	XL>W
a gennaio	XD=Y
a girar	WCR@
a giugno	D?aF
a goodwill	BaQ;
a goodwill gesture	BaQ;
a house	HE@c
a ingresar	(2_W
a ingresar #	<9XQ
a ingresar :	7HXP
a la clínica	eK9D
a la compañía	KJa8
a la cuenta	ZI8W
a la dependencia	=GRW
a la factura	C=aN
a la n	C>cF
a la suspensión	LI_?
a la tarjeta	gM=?
a las	V@0k
a las #	8J:l
a late	HHEa
a late fee	LI;i
a lei	U8TG
a los	=;Aj
a m	@J@h
a mano	>KfB
a member	=IZW
a miss	MKa?
a mistake	FCd@
a month when	GNc>
a más	WF:P
a más tardar	WF:P
a new	9i4M
a new one	F_@J
a noi	=FdI
a nombre	<[RF
a nombre de	?;^N
a nostro	:CaF
a nostro favore	:CaF
a nuestro	9DVR
a nuestro favor	9EVQ
a otro	Ia<M
a pac	l<K-
a pac no	aAV8
a pagamento	/=s6
a pagamento avvenuto	2ClD
a pagamento ricevuto	ACe:
a pagar	G4_K
a pagar #	;7aR
a pagar :	YA<Y
a pagar en	5LgC
a pagar por	]HI:
a pagar zero	pD<'
a pagar ¤	IAe6
a pagare	_?:W
a pagare con	HNbA
a pagarlo	:DdE
a parte	>G]K
a partir de	AFRa
a pasar	SC<^
a pasar el	SC<^
a payment plan	LN<d
a payé	bKDC
a penalty	FG>c
a petición	;Hg8
a petición del	<Hg9
a place	EE?a
a posto	Ya;6
a posto così	Ra?8
a pris	XHZ:
a pris en	aNK>
a pris fin	FHc?
a quella	C>i6
a ravenna	WT>O
a read	LNCa
a real	La@C
a real invoice	La@C
a receipt	a;]2
a receipt and	a<Y;
a receipt will	AKc>
a reclamar	?TX9
a reclamar este	?TX9
a refund	HJk5
a refusé la	ALaE
a request	eS/<
a request for	eS/<
a review	KH:f
a réglé	MJk&
a saldare	JM?a
a saldo	t6Z"
a saldo della	RCa5
a saldo zero	h<>?
a seguito	PD[8
a seguito di	PD[8
a servi	cD=A
a servi à	cD=A
a spese	VDY<
a spese dello	VDY<
a sponsor	HNb=
a stand	AJb?
a stand order	AJb?
a statement	F^@W
a storno	Me7K
a storno totale	NaBL
a su	_WF;
a su aseguradora	aAK6
a su banco	b:T%
a su cargo	15U_
a su compañía	9KfF
a su cuenta	_DN4
a su favor	L_B>
a su seguro	>Ge>
a su tarjeta	_b-&
a su vencimiento	hHA4
a suo	C8XR
a suo carico	?<XS
a tarjeta	N4_+
a tarjeta #	fJ<?
a tarjeta :	NGZ:
a tarjeta terminación	E9a7
a tax	@Bc;
a tax invoice	ACd2
a te	]I?P
a tu	ZE>P
a uso	Fh8B
a usted	3Ct9
a vat	><g8
a vat invoice	><g8
a versare	;BK]
a versare l'intero	>HWP
a viern	GMEa
a vista	6CaU
a void	CFe>
a void check	GFaA
a vs	Mj/7
a warrant	GIBa
a week	ZHe2
a zero	0n77
a ¤	X9FT
a ¤ #	X9FT
a été annulée	DbBF
a été débité	eH@A
a été débitée	cK>F
a été payée	P7Z;
a été refusé	:MGa
a été refusée	5EeO
a été rejeté	AHg;
aalst	@?Af
aan	N7aJ
aan :	<@=f
aan _ #	>G?f
aan _ balie	W;VD
aan _ de	CKaA
aan _ en	?McG
aan _ het	:DXS
aan _ kas	>I]R
aan _ kassa	c?T2
aan _ monteur	@Jg9
aan _ over	^M^3
aan _ passen	DKc@
aan _ vergo	a^56
aan _ ziekenhui	;Nf?
aan bij	@GaG
aan bij de	CKaA
aan de	aCMC
aan de balie	W;VD
aan de kas	>I]R
aan de kassa	c?T2
aan de monteur	@Jg9
aan een	GK<b
aan hen	G?p2
aan het	6FlD
aan het ziekenhui	;Nf?
aan huis	:54l
aan maak	ZGQ?
aan ons	U=a2
aan ons en	?McG
aan ons over	aM>H
aan te	DKc@
aan te passen	DKc@
aan u	7]Y7
aan uw	;JTV
aanbetal	D%w+
aanbetal _ #	X@TA
aanbetal _ het	ELa?
aanbetal _ ¤	*Ew1
aanbetal ontvangen	%FwN
aanbetal ontvangen het	ELa?
aanbetal ontvangen ¤	.Jn>
aanbetal ¤	]?W/
aanbetal ¤ #	]?W/
aandeel	:;<i
aangeboden	G_<F
aangerekende	9@_L
aangetekend	@<Ae
aangetekende	EDDa
aangifte	7IBh
aankoop	_Dd.
aankopen	>8Ae
aanman	3GVP
aanman _ ¤	MO?a
aanmaningskosten	,[OL
aanmaningskosten _ hoofdsom	FBf7
aanmaningskosten _ we	F=f=
aanmaningskosten geschrapt	F[X9
aanmaningskosten vervallen	DDd;
aanmaningskosten vervallen hoofdsom	HH_?
aanmaningskosten zijn	EaB>
aanslag	1ac>
aanslag :	[GJ@
aanslag : ¤	[GJ@
aanslag _ #	B2R^
aanslag _ geheel	i1EJ
aanslag _ heffingen	F>@d
aanslag _ te	/r3K
aanslag _ ¤	[GJ@
aanslag betalen	KFaD
aanslag gemeentelijke	C9>j
aanslag gemeentelijke heffingen	F>@d
aanslag is	GaDH
aanslag is geheel	i1EJ
aanslag niet	6bS1
aanslag niet te	=h9L
aanslag verminderd	<Lk1
aanslag vernietigd	2p58
aanslagbiljet	++k:
aanslagbiljet #	=?-r
aanslagbiljet _ belastingen	HB@d
aanslagbiljet gemeentelijke	HB@d
aanslagbiljet gemeentelijke belastingen	HB@d
aanslagnummer	:@Dn
aanslagnummer #	<DIj
aansluit	:MK]
aantal	BA?b
aanvaard	gG3G
aanvraag	>AaA
aanvrager	k52M
aanvullend	<=O^
aanvullende	CMBa
aanvullende verzeker	CMBa
aardga	IIAb
ab	B;aU
ab #	2>Mg
ab _ buchen	BMa>
ab _ nächsten	?Md?
ab _ rechnung	?FcD
ab _ sie	WL]9
ab _ zweiten	JK?a
ab bitte	SLd4
ab dem	<JTX
ab der	DHaC
ab die	PFa>
ab märz	8<Pa
ab sie	cJ@B
abajo	DI>a
abandon	/qE0
abandon _ frai	?j96
abandon de	3s82
abandon de frai	?j96
abandonnée	6v7*
abbiamo	H^?N
abbiamo _ #	S<WK
abbiamo _ il	nH0G
abbiamo _ la	=4iL
abbiamo _ una	IXT<
abbiamo ricevuto	nH0A
abbiamo ricevuto il	nH0A
abbiamo stornato	A6iC
abbiamo stornato la	A6iC
abbonamento regalo	f>O(
abbonato	A]>T
abbuchen	2>gK
abbucher	r55,
abbuchung	a5KD
abbuchung #	y?5%
abbuchung :	MJ?V
abbuchung _ #	gA3@
abbuchung _ ihrem	8LUe
abbuchung _ ihrer	PDS=
abbuchung _ konto	fJB6
abbuchung _ nicht	BGj9
abbuchung _ taken	bLD>
abbuchung am	pE60
abbuchung am #	oF61
abbuchung hat	FKbB
abbuchung hat nicht	FKbB
abbuchung vom	fJB6
abbuchung vom konto	fJB6
abbuchung von	:AZa
abbuchung von ihrem	8LUe
abbuchung von ihrer	PDS=
abbuchungsauftrag	U5b"
abbuchungsauftrag _ vor	fG8?
abbuchungsauftrag liegt	aA]%
abbuchungsauftrag liegt vor	fG8?
abbuchungsverfahren	?KeA
abbuonato	5xJ'
abbuono	/sN)
abbuono totale	8p49
abend	GDAb
aber	<0Oj
aber auf	J8i;
abfallwirtschaft	@;?g
abgaben	FAaK
abgabenbescheid	DEEc
abgebucht	~)W"
abgebucht _ #	fB5=
abgebucht am	fB5=
abgebucht am #	fB5=
abgebucht werden	9<l:
abgeholt	8DAj
abgelaufen	4:s3
abgelehnt	"*~"
abgelehnt _ #	;Dq3
abgelehnt bitte	;Io4
abgelesen	3I;n
abgelesen #	CFHb
abgerechnet	f;DB
abgerufen	_=]6
abgesagt	3Rd<
abgesagte	D?h7
abgesagten	D>h:
abgesagten termin	D>h:
abgesagter	70~"
abgesagter _ ausfallhonorar	I@c=
abgeschlossen	X6d3
abgesetzt	5pT/
abgetreten	>:o/
abgetreten _ befreiender	IIa@
abgetreten mit	IIa@
abgetreten mit befreiender	IIa@
abgezogen	p0H-
abholung	V2[B
ablage	>e??
ablage _ nicht	AaCK
ablage bitte	AaCK
ablage bitte nicht	AaCK
ablageexemplar	7p80
ablauf	BB@d
ablauf des	HG:e
able	BDDa
able to	BDDa
ablesung	-;5s
ablesung durch	5>9l
abmeldung	E=aH
abmeldung nach	F=bB
abn	=FBj
abn #	=FBj
abn # #	=FBj
abn _ #	=FBj
abo _ sich	LE?Z
abogada	>D<g
abogado	B.bS
abona	x.X"
abona #	;FdC
abona # ¤	;FdC
abona _ en	QB[<
abona _ licencia	WEO>
abona _ paciente	7Di9
abona _ ¤	;FdC
abona el	NAa6
abona el paciente	7Di9
abona en	<Kg>
abona la	x;A#
abona la licencia	WEO>
abona nada	jE3C
abonada	jY="
abonada _ su	Ob87
abonada en	Yb4/
abonada en su	Ob87
abonado	^5BJ
abonado :	3JIi
abonado : #	3JIi
abonado _ #	ACBa
abonado _ parte	;NcJ
abonado el	eG?>
abonado el #	eG?>
abonan	SCW=
abonar	>CdD
abonar #	9FaG
abonar # ¤	9FaG
abonar :	4NmG
abonar : #	4NmG
abonar _ #	3KmF
abonar _ factura	BIe<
abonar _ la	GECa
abonar _ ventanilla	RHT@
abonar en ventanilla	RHT@
abonar la	@FH[
abonar nada	dC@A
abonarla	,iGY
abonarlo	=T_A
abonarse en	GEaC
abonará	0Ds2
abone	/N^M
abone _ factura	?HRS
abone en	CAg<
abone la	@HNW
abone la factura	@JQS
abone por	?JbB
abonen	1Oe=
abonnement	V,PR
abonnement #	?IJc
abonnement :	@L9h
abonnement _ #	LF4e
abonnement _ :	[Na;
abonnement _ door	MF]=
abonnement _ à	BLg=
abonnement du	EM>e
abonnement du #	EM>e
abonnement is	@F[S
abonnement offert	]>R4
abonnement renouvelé	^N@Q
abono	%p^+
abono _ #	*lT'
abono _ de	=o09
abono _ la	Cj98
abono _ ¤	0*t5
abono a	BHd6
abono a #	BHd6
abono aplicado	KJf9
abono de	BiA7
abono de la	Fj69
abono parcial	EAi4
abono por	=Sd1
abono total	@h6>
abono total de	@h6>
abono zero	0*t5
abono zero ¤	0*t5
abono íntegro	Fd:?
about	2EAo
about _ #	CL?f
about it	JCCa
about our	LCAc
about your	EDAa
above _ be	_Ja2
above must	<Mc@
above sum	ZFW9
above sum in	XJO?
abr	AG>g
abrechnung _ dem	Y?Q8
abrechnung _ die	JBk5
abrechnung _ direkt	GF]<
abrechnung _ wir	DaAB
abrechnung erfolgt	aLAE
abrechnung erfolgt direkt	aLAE
abrechnung mit	c<M/
abrechnung mit dem	Y?Q8
abrechnungszeitraum	ILFb
abreise	9?V^
abril	TZW>
absage	GBj4
abschaltung	DE5k
abschlag	Q?=a
abschlag _ #	KF7e
abschlagszahlungen	6;y&
abschläge	J2XT
abschläge #	8Dm8
abschläge # ¤	@Fe=
abschläge :	:CSR
abschläge : #	:CSR
abschläge _ den	UCS<
abschläge _ wir	?Gj:
abschläge _ ¤	@Fe=
abschläge haben	UCS<
abschläge haben den	UCS<
abschnitt	D?g:
abschnitt _ für	F>aD
abschnitt bitte	F>aD
abschnitt bitte für	F>aD
absence	;?ZV
abteilung	56Y^
abtrennen	E:QW
abtrennen _ aufbewahren	JBa=
abtrennen und	JBa=
abtrennen und aufbewahren	JBa=
abtretungserklärung	FG^@
abuela	NC?a
abuela lupe	AEFa
abui	Ge;B
abui _ u	Hf<>
abwassergebühr	DDBa
abwassergebühr vorauszahlung	DDBa
abzgl	L9_G
abzgl _ #	YEQ=
abzgl anzahlung	ZFO?
abzgl anzahlung #	ZFO?
abzgl gutschrift	F?aA
abzug	5<YQ
abzüglich	E8t-
abzüglich _ #	WDa=
abzüglich _ abschläge	@DWO
abzüglich _ vom	6Cl3
abzüglich anzahlung	2Dh:
abzüglich anzahlung #	9Fc?
abzüglich geleisteter	ACg:
abzüglich geleisteter abschläge	GFa?
abzüglich gutschrift	IGaC
academia	A<?f
academy	@=@e
acc	?FGf
acc #	?FGf
acc # #	AIJb
acc _ #	AIJb
accept #	D7k5
accept _ #	=?J_
accept _ thank	MLc:
accept and	BaT9
accept our	KQa:
accept our thank	MLc:
accept ¤	BMMa
accept ¤ #	BMMa
acceptgiro	,<w)
accepté	^-QF
accepté :	hM;?
accepté _ #	q9N0
accepté le	?>aD
accepté le #	?>aD
acceptée	8a].
acceptée _ #	=6m5
accertamento	>FG^
accettano	K9l5
accettano assegni	KFc8
accettato	>_U7
accettato _ #	B2l7
accident	OH<^
accidente	ZJP<
accise	<=Cg
accolta	D9aO
accolto	?t+:
accolto la	Kc;L
accompagné	BGj8
accompagné _ talon	BGh9
accompagné du	BGh9
accompagné du talon	BGh9
acconti	;2aL
acconti _ versati	7BRV
acconti già	5AZQ
acconti già versati	7BRV
acconto	=(kA
acconto #	A9ZM
acconto _ il	:G8i
acconto _ saldo	hBB.
acconto _ versato	:IaJ
acconto _ zero	'<y2
acconto _ ¤	PKZ=
acconto già	:IaJ
acconto già versato	:IaJ
acconto ricevuto	0KaT
acconto ricevuto #	<LOZ
acconto versato	8CaF
acconto versato ¤	YLQ?
acconto ¤	><p*
acconto ¤ #	YKV4
acconto ¤ zero	'<y2
accordé	8V^C
accordé _ #	>DVW
accordé le	>DVW
accordé le #	>DVW
accordé pour	G[Z<
accordée	6p>.
account #	;I7r
account # #	/U?f
account :	X80Z
account : ¤	TJ?U
account ;	4Im7
account _ #	DFJb
account _ :	KLZ@
account _ a	AEaG
account _ and	IKf9
account _ at	PcL8
account _ be	kC7E
account _ full	SV;Q
account _ gave	cOB?
account _ in	WOV/
account _ itself	_HP1
account _ made	HKc<
account _ month	@NaJ
account _ not	4Cm5
account _ of	5Kg?
account _ the	aGFK
account _ ¤	)I9p
account already	HKc<
account already made	HKc<
account and	JTi2
account as	?EZS
account balance	'K3r
account balance ¤	'L,s
account by #	FMAf
account by itself	_HP1
account clos	1ja)
account ending	E>;d
account ending #	E>;d
account for	2<Ki
account for #	?MHb
account from	KDb@
account from #	KDb@
account has	DNaE
account in	ST=S
account in full	SV;Q
account is	l6K6
account is in	RQY2
account is paid	kJ95
account j	]?AG
account no	FB<a
account not	gFE8
account number	=VaA
account number and	IKf9
account of #	JYU?
account office	?gA:
account on	jGA<
account on #	dCQ:
account on the	jK=>
account or	?KbE
account stand	XGU9
account stand at	XGU9
account statu	PN]2
account statu :	PN]2
account up	<JUP
account up to	<JUP
account will	lC8=
account will be	lC8=
account with us	aIR;
account you	cOB?
account you gave	cOB?
accountant	?L;d
accreditato	AKd;
accredito	2tL#
accru	KL;b
acct	J=>a
acct #	5>@n
acct # #	;FIg
aceptación	FaO:
aceptada	e2S.
aceptado	3aEN
aceptado no	Ci8;
aceptamo	@K@a
aceptamo efectivo	@K@a
acequia	A<?e
ach	^Ja5
achat	d83M
achter	E?5f
achteraf	2;[Q
achteraf betalen	6=RV
achterhaald	?Xa7
achterstand	d0NL
achterstand van	<KaI
achterzijde	<CaM
acknowledgement	EZ?N
acompt	G3cI
acompt _ :	=He=
acompt _ versé	?Ei9
acompt déjà	2GXa
acompt déjà versé	?Ei9
acompt réglé	=He=
acompt réglé :	=He=
acompte	F3WS
acompte # ¤	]La%
acompte _ #	>BZQ
acompte _ :	+>YY
acompte _ solde	b:D6
acompte _ ¤	]La%
acompte de	<Dn4
acompte de #	<Dn4
acompte payé	FMd:
acompte payé #	FMd:
acompte reçu	;F4o
acompte versé	?<SZ
acompte versé #	^L?W
acompte versé :	-?v3
acorn	AACc
acqua	<@Ag
acque	EDAa
acque del	EDAa
acquedotto	@@Bb
acqui	LJa>
acqui à	LJa>
acquit	[<h-
acquit _ #	kD17
acquit le	[<h-
acquit le #	kD17
acquitte	v64,
acquitter	BCi<
acquitter #	GMaC
acquitter # ¤	GMaC
acquitter _ ¤	GMaC
acquitté	jZ/1
acquittée	v(H"
acquittée _ #	lA=8
acquittée le	lA=8
acquittée le #	lA=8
acquittée par	p=38
acreedor	=Hg:
act	081v
act #	;@9k
act _ #	AGBb
acting	9^=Y
action	iFW+
action _ be	5]U;
action _ follow	>EXX
action may	>EXX
action may follow	>EXX
action need	f@9>
action requir	a=BG
action will	5]U;
action will be	5]U;
activado	uD*6
active	r980
active :	iF8?
active : #	aL@B
active _ #	gG7>
activity	DEBc
activo	r@/5
activé	@c8Y
acto	?=Dk
actual	>.aT
actual :	<JRZ
actual _ #	GJ>f
actual read	A>l5
actualización	G=F^
acuda	FDaE
acuda a	FDaE
acudir	:KaV
acuerdo	?[7W
ad	2_Y@
ad adempiere	F@Cb
ad uso	Di7=
add	;BEi
add _ #	GI<f
add ¤	GI<f
add ¤ #	GI<f
addebitare	@CdB
addebitata	u7J"
addebitate	a=]+
addebitati	m?J)
addebitati _ carta	cN>B
addebitati sulla	cN>B
addebitati sulla carta	cN>B
addebitato	k@N(
addebitato _ #	bL>J
addebitato _ carta	nA3E
addebitato _ conto	RAW?
addebitato _ sua	aOAO
addebitato il	bL>J
addebitato il #	bL>J
addebitato in	[EQ<
addebitato su	nB0H
addebitato su carta	nB0H
addebitato sulla sua	aOAO
addebiteremo	fGP5
addebiteremo il	aK=F
addebiti	=9<g
addebitiamo	fLB7
addebito	jVE*
addebito #	n@>1
addebito :	w=4)
addebito : #	cKI>
addebito _ #	m?-A
addebito _ :	RCa0
addebito _ a	BEg0
addebito _ banca	aLBA
addebito _ c	MHX9
addebito _ carta	U<Q7
addebito _ conto	X;JL
addebito _ dalla	<Ij;
addebito _ del	QLW=
addebito _ il	RF[@
addebito _ in	hG<8
addebito _ insoluto	9Eg;
addebito _ lsv	dI<D
addebito _ riuscito	;@hC
addebito _ sepa	OG]9
addebito _ su	sJ-J
addebito _ sul	eMJ<
addebito al	aK?B
addebito al #	aK?B
addebito automatico	fCG2
addebito automatico :	CDc3
addebito automatico su	nJ2K
addebito diretto	a:@O
addebito diretto lsv	dI<D
addebito diretto non	9IL[
addebito diretto sepa	OG]9
addebito il	_JP8
addebito il #	_JP8
addebito in	[;DN
addebito in banca	aLBA
addebito in c	MHX9
addebito in conto	[;<T
addebito non	;@hC
addebito non riuscito	;@hC
addebito respinto	>Ah5
addebito respinto dalla	FMd<
addebito sdd	W;LK
addebito sdd del	QLW=
addebito sdd il	_H?E
addebito sdd insoluto	9Eg;
addebito sepa	?J=e
addebito su	M9[2
addebito su carta	T<S8
addebito su conto	HE[=
addebito sul	_DM<
addebito sul conto	WIT<
added	]:CO
added _ your	n<E(
added to	m<>5
added to your	n<E(
additional	BG?d
addres	HO;d
adempiere	F@Cb
adeudado	bDKI
adeudado en	fM??
adeudará	eK?;
adeudará _ la	aLD?
adeudará en	eK?;
adeudará en la	aLD?
adeudo	nQC+
adeudo anterior	9>9i
adeudo directo	UEW9
adeudo domiciliado	cM=H
adeudo en	eCJ6
adeudo sepa	YA^2
adeyemi	FBGa
adherido	[>KH
adherido _ débito	bCI<
adherido a	WBU=
adherido a débito	WBU=
adherido al	hL8G
adherido al débito	hL8G
adherite	=JbA
adherite _ débito	=JbA
adherite al	=JbA
adherite al débito	=JbA
adhiérase	5Hl@
adhiérase _ débito	5HkA
adhiérase al	5HkA
adhiérase al débito	5HkA
adhérent	<AX[
adhérer	DAc?
adhérer au	DAc?
adhérez	7Cj8
adhérez au	<Fd=
adicional	<?Hd
adjunta	HOaF
adjuntamo	QF[@
adjustment	%Vk>
adjustment :	Ga@J
adjustment _ zero	1-q;
adjustment and	E9r,
adjustment note	EaJ=
adjustment ¤	1-q;
adjustment ¤ zero	1-q;
admin	9<Dj
administración	Q=4e
administración :	?FHd
administración _ finca	AFDb
administrador	>=>f
administratie	-SaI
administratiekosten	88[T
administration	;QTO
administration charge	@XVF
administrative	aCT=
admise	BcR7
admission _ #	aIT:
admission ¤	aIT:
admission ¤ #	aIT:
admiten	J<TT
adre	TX<O
adresse	@A=d
adressez	?<RZ
adressez vous	?=Pa
adressé	RJZ=
adressée	dFF2
adressée au	a@J9
adressée à	bB>D
aduana	J^@F
adult	=CAd
advance	6FTZ
advance _ #	>MId
adverse	e9E@
advice	<>9h
advocaat	T>C[
aeroportuali	G=ZU
af	iKU&
af _ #	a@6G
af _ de	8aLK
af _ rekenen	=EaP
af _ schrijven	NHa9
af _ u	ZEa7
af _ uw	lA8:
af op #	WF=L
af op de	9GWX
af te	L2k8
af te rekenen	=EaP
af te schrijven	NHa9
af van	Mi1.
af van de	Fd8:
afbetal	?H?c
afbetalingsplan	FF<c
afdel	>:Bb
affitto	M9ZG
affitto di	_>N2
afgeboekt	wv""
afgeboekt _ #	s5=-
afgeboekt _ de	cG@@
afgeboekt van	j?::
afgeboekt van de	cG@@
afgebroken	7>n1
afgegeven	aEP:
afgelast	B_K8
afgelopen	4@r-
afgerekend	~'8"
afgerekend _ de	i>99
afgerekend _ uw	fE@9
afgerekend bij	hF<9
afgerekend met	bE:A
afgerekend via	fE@9
afgerekend via uw	fE@9
afgeschreven	pEF/
afgeschreven _ #	bLE?
afgeschreven _ creditcard	aI@A
afgeschreven _ nl	bHF@
afgeschreven _ uw	fD=:
afgeschreven van	v;4+
afgeschreven van creditcard	aI@A
afgeschreven van nl	bHF@
afgeschreven van uw	fD=:
afgesloten	46;p
afgesproken	YC>O
afgetrokken	;Fg<
afgevoerd	DDIa
afgewezen	,(}+
afgezegd	8Kq*
afgezegd :	HFi8
afgezegd : ¤	IGh9
afgezegd _ in	=;e?
afgezegd _ ¤	IGh9
afgezegde	E:r+
afgezegde afspraak	E@k2
afhoud	b<K;
afhoud _ het	b<K;
afhoud van	b<K;
afhoud van het	b<K;
afiliado	_?J4
aflever	[?Q7
afloss	9BAg
afreken	IAaK
afreken servicekosten	FDc;
afrekenen	4?s1
afrekenen bij	>Ah9
afschrijv	|9Q"
afschrijv #	hJS3
afschrijv :	bI@?
afschrijv : #	bI@?
afschrijv _ #	vAE&
afschrijv _ uw	iJ8D
afschrijv in	aLH<
afschrijv op	aI?E
afschrijv op #	aI?E
afschrijv van	S;QK
afschrijv van uw	iJ8D
afschrijven	B@hC
afschrijven _ het	FNbA
afschrijven is	ELn2
afsluit	>=aJ
afspraak	:4t8
afspraak ¤	IFa@
afspraak ¤ #	IFa@
after # #	;I4r
after # april	PIa:
after # days	JEd=
after # february	RL:Y
after # march	bL<I
after # th	eMM;
after _ #	?BHg
after _ :	M<ZI
after _ april	PIa:
after _ date	HL<h
after _ days	F>aI
after _ february	RL:Y
after _ march	bL<I
after _ payment	PIa-
after _ th	eMM;
after _ the	EH@b
after _ ¤	aIBP
after credit :	XAU;
after due	GNEa
after due date	GNEa
after each	gJ>8
after it	WLa>
after that	EC,q
after the	?DQZ
after this	NC=[
after week	JNa?
after your	RGU>
after your payment	SIV8
aftrek	=Bi<
aftrek _ uw	>NaI
aftrek van	>GeB
aftrek van uw	>NaI
afvalstoffenheff	B3Sa
afvalstoffenheff #	@?=i
ag	566q
ag #	EDHc
again	S?@]
again #	>IGb
again _ #	dF7K
again on	hH7B
again on #	iI7@
against	q^)*
against _ credit	aG@E
against _ invoice	aQD;
against _ on	a=BC
against invoice	?l74
against the	d>G<
against the credit	aG@E
against your	p095
agb	FBa?
agence	A:De
agence de	DCFa
agencia	A7Eh
agencia :	QB[<
agencia : el	QB[<
agencia _ el	M@YH
agency	f91X
agent	K?A_
agenzia	O</i
agevolata	C?<e
aggiornamento	JG<f
aggiungono	HGa@
aggiuntivo	CECb
agli	HFbD
agli _ non	HFbD
agli studi	HFbD
agli studi non	HFbD
agm	:IFh
agm _ #	>JJd
agosto	a^<?
agotado	2<o1
agre	;:<m
agreement	E<?h
agreement _ #	@DCc
agréé	?HTR
agua	35Sk
agua de	BCCa
ahead	=aFH
ahead so	FcD8
ahora	7@[T
ahorre	<<aJ
ai	=RRS
ai _ del	Hg6R
ai _ dell'art	D@VS
ai _ di	BD=d
ai _ fiscali	J1lD
ai fini del	Kg7H
ai fini fiscali	J1lD
ai genitori	]@EO
ai sensi	D@VS
ai sensi dell'art	D@VS
aid	Na.R
aid _ :	2d2N
aide	aPN<
aide _ partielle	@He<
aide _ totale	c?;B
aide juridictionnelle	_<[6
aide juridictionnelle partielle	@He<
aide juridictionnelle totale	c?;B
aide sociale	aDK<
akela	A=@f
akkoord	:)gD
aktenzeichen	<ACh
aktiv	s5)/
al #	GY>Y
al # #	N@SR
al # %	FiE7
al # aprile	AIBa
al # de	-A=t
al # gennaio	EK?c
al _ #	H>SV
al _ %	FiE7
al _ :	>bS7
al _ ?	GHn4
al _ a	U?ZC
al _ aprile	AIBa
al _ automático	LFe3
al _ con	:Lh;
al _ crediti	BBc<
al _ credito	?b?E
al _ dan	EHaC
al _ del	4>R_
al _ della	P6SP
al _ delle	JLd;
al _ di	<]Y6
al _ e	K=[K
al _ el	N<]A
al _ gennaio	EK?c
al _ het	>BWV
al _ la	Q8UL
al _ no	1aJR
al _ o	<JWV
al _ per	WZM2
al _ por	[KP>
al _ sin	d=<G
al banco el	UH>T
al betaald	Z>EO
al betaald :	WFQ4
al betaald dan	EHaC
al cliente	Af7H
al cobro	e[85
al cobro en	bNF?
al cobro por	aMAA
al contado	dAN0
al corriente	a4M?
al dar	?Ff@
al dar de	?Ff@
al de	>DJa
al destinatario	eIF4
al débito	MG_<
al débito automático	MG_<
al día en	LDa7
al final	?f@<
al final no	?fA:
al fondo	CMaA
al hospital	jK;6
al ingreso	?MST
al mes	OKa9
al mese	HIb<
al momento	TWR6
al momento della	[EV8
al museo	=DVU
al netto	HGf:
al paciente	>CXW
al pagamento	aDV-
al pagamento la	FFd>
al pago	h5BK
al pago de	RLY@
al patrocinio a	VDY<
al prefetto	H@ZK
al recoger	EC_@
al recoger el	GBa9
al recupero	@X[7
al recupero crediti	BBc<
al reservar	VDR;
al ritiro	TIV<
al sistema	?@WW
al solito	aHBB
al taller	aHC?
al van	;Fg<
al vencimiento	jH79
al verrekend	2Bo7
al versamento	;JiC
alarm	BF?d
albergo	i94N
alcantarillado	BEEc
alcanza	/;q6
alcanzó	8Ii@
alcun	pR&0
alcun pagamento	T_9F
alcun versamento	pD-1
alcuna	JJf:
alegacion	9^FI
algemene	A:@e
algemene voorwaarden	D?Ca
alguna	]^9I
alicante	CHLa
aliquota	>EeA
all	aM'Z
all _ are	a[5>
all _ for	WMX?
all _ kindly	JMaA
all _ this	dI>A
all _ up	dKH7
all fees	XMX>
all fees for	XMX>
all of	_GR?
all of this	dI>A
all paid	dKH7
all paid up	dKH7
all right	aLK>
all the	@IH_
all'affitto	kC79
all'agenzia	c8G)
all'incasso	Y^@6
all'incasso _ la	cM>B
all'incasso _ questa	CQW@
all'incasso di	=_I;
all'incasso di questa	CQW@
all'incasso presso	cM>B
all'incasso presso la	cM>B
all'inquilino	eCF4
all'isee	>e8>
all'ufficio tributi	EIb=
alla	h1S>
alla _ automatica	VKa6
alla _ banca	aMBB
alla _ del	?CeD
alla _ di	M@RR
alla _ il	EIe:
alla _ malati	;LeK
alla _ rata	?MYO
alla _ sociale	WGS?
alla _ ¤	iL?:
alla banca	@Gj7
alla banca il	EIe:
alla cassa	aGL8
alla cassa automatica	VKa6
alla cassa malati	;LeK
alla cena	WGS?
alla cena sociale	WGS?
alla compagnia	[LW=
alla consegna	TAc'
alla data	9IHa
alla famiglia	TFX9
alla fonte	MLZ>
alla prenotazione	QDX?
alla scadenza	kED+
alla società	dG:=
alla sua banca	aMBB
allacciamento	@YPE
alle	]*LP
alle #	<GAh
alle _ betaald	CKg8
alle _ in	?DV^
alle _ is	FI>_
alle _ sind	h>=>
alle _ zahlen	DJd=
alle _ zijn	aHH:
alle _ überweisen	:MeE
alle anderen	8KiB
alle anderen überweisen	:MeE
alle beiträge	aC[0
alle beiträge sind	aC[0
alle betaald	?H_H
alle ineen	:C_E
alle poste	@MTS
alle scadenze	JIb<
alle übrigen	DJd=
alle übrigen zahlen	DJd=
alleen	@?dJ
alleen _ automatische	@NOU
alleen _ de	I@XQ
alleen _ informatie	Ii9;
alleen als	C,Z^
alleen de	:>hH
alleen ter	Se7:
alleen ter informatie	Ii9;
allegata	3:<p
allegati	N?5f
allegato	U;>c
allen	FA9c
allgemeine	;9aW
allgemeine haftpflichtversicherung	GECa
allo	_#OL
allo _ :	fJ<:
allo _ del	?9ZR
allo sportello	a=V-
allo sportello :	fJ<:
allo studio	T15b
allotment	?;=l
allow	1aDU
allow #	FK?a
allowance	7K<f
almansa	;AEf
almendro	GIFa
almendro #	GIFa
almeno	A?WN
almeno #	JFAb
alor	5_NQ
alquiler	O;C_
alquiler _ abril	4Gj=
alquiler _ contador	AG=e
alquiler _ mayo	iF89
alquiler de	^@S0
alquiler de abril	4Gj=
alquiler de mayo	iF89
alquiler del	@G<g
alquiler del contador	AG=e
already	G;]N
already _ balance	B@_L
already _ by	?NdE
already _ please	LLa<
already _ thank	@OB_
already _ your	LNg8
already been	f@L3
already made	FDg;
already made :	HKc<
already paid	3GLa
already paid please	LLa<
already paid thank	@OB_
already pay	?NdE
already pay by	?NdE
als	<ZVF
als #	@>Ka
als # stunden	IEb>
als _ bezwaar	KJa:
als _ müssen	KJ@_
als _ stunden	IEb>
als _ verzonden	DbG:
als de	>0jA
als gegenstandslo	?VLR
als het	:@T[
als hinfällig	E[R;
als niet	DbG:
als niet verzonden	DbG:
als privatperson	GEaD
als u	97ZT
als u bezwaar	KJa:
als uw	9AaX
alsnog	@GaF
also	S;1f
alt	ADAc
alt #	DFHa
alta	3:cP
altdorf	BDGb
alte	?:O^
altijd	[;>Y
alto	CA<e
altre	<D[T
altri	O8K[
altri _ entro	?IYR
altri canali	=D^K
altri eredi	ZBR<
altrimenti	FI=d
alumna	>B?g
alumna :	DHHa
alumno	U:7j
alumno :	>GW[
alway	Q=f6
am #	bTN9
am # #	SK6U
am # :	YI?P
am # bitte	BDcC
am # des	dC=>
am # ein	VG@Q
am # eingegangen	aDAD
am # eingezogen	bHF?
am # februar	dFA?
am # mai	_BN6
am # nicht	>CgA
am # september	kE?5
am # und	7L>i
am # vielen	YNa2
am # von	]I7N
am # zahlung	YJS@
am :	8Ak;
am : #	aE8G
am _ #	[>'b
am _ bar	aK:I
am _ bitte	BDcC
am _ des	dC=>
am _ ein	VE?R
am _ eingegangen	aDAD
am _ eingezogen	bHF?
am _ februar	dFA?
am _ für	fHB9
am _ mai	_BN6
am _ mit	OMa:
am _ nicht	=Ci@
am _ september	kE?5
am _ tag	MDb6
am _ teil	a?S1
am _ und	7L>i
am _ vielen	YNa2
am _ von	cH7H
am _ zahlung	YJS@
am abbuchungsverfahren	?KeA
am besten	DDBb
am fälligkeitstag	pD82
am lastschriftverfahren	O?a5
am lastschriftverfahren teil	]@Q2
am monatsersten	eNJ9
am none	;FCk
am none #	<GDj
am pay	5F:o
am pay #	5F:o
am taken	r@9.
am taken #	r@9.
amalgamat	EFEc
ambulatorio	??Ja
ambulatorio veterinario	EDBa
amend	9hG7
amende	D6ZL
amende _ :	CG@d
amende forfaitaire	BEAc
amende forfaitaire :	DGBa
amende majorée	EFBb
amende minorée	DE9h
amis	O9SP
amis _ le	UEX5
amis randonneur	UEX5
amis randonneur le	UEX5
amm	D@Db
amministrazioni	AEFa
amount #	69Ar
amount # #	BJKa
amount :	>@6l
amount : ¤	?B6j
amount _ #	3<>u
amount _ :	Pa.^
amount _ after	XAU;
amount _ be	pG<5
amount _ by	XD<V
amount _ due	@9Bh
amount _ february	FLFa
amount _ in	EY>R
amount _ must	<Mc@
amount _ or	>OaG
amount _ owe	<IaH
amount _ owed	YH<V
amount _ pay	<I5j
amount _ refund	e;=H
amount _ to	hIL%
amount _ was	]IM=
amount _ your	WBV=
amount _ ¤	N4NU
amount and	CaP9
amount by february	FLFa
amount credit	=p3-
amount due	M+QP
amount due #	ANEd
amount due :	IC"~
amount due after	XAU;
amount due ¤	_@MH
amount enclos	ECAa
amount enclos ¤	ECAa
amount has	X?TB
amount of	>e5?
amount on	>OaG
amount on or	>OaG
amount overdue	<@,q
amount owing	Z0R@
amount owing :	N9]?
amount owing ¤	jA;4
amount paid	67]T
amount paid ¤	66aT
amount payable	^6.^
amount payable by	_G@I
amount shown	a@QA
amount still	gCW"
amount still to	hIL%
amount to	eA9K
amount to be	pIA0
amount to pay	>I:f
amount to your	cDAF
amount to ¤	?K_G
amount was	e;=H
amount was refund	e;=H
amount will	UI@W
amount will be	UI@W
amount you owe	<IaH
amount you owed	YH<V
amount ¤	BBAd
amount ¤ #	BBAd
ampa	a6SA
amrani	A@@e
amt	T8?X
amtsgericht	>=;j
an	Q@QS
an _ abgetreten	G>c@
an _ bitte	JaAB
an _ kasse	b:O1
an _ of	5=fH
an _ praxi	QF^9
an _ rezeption	iLA6
an den	V5RH
an der	f3DD
an der kasse	b:O1
an der rezeption	iLA6
an die	I3YS
an einem	IE=b
an estimate	FaU0
an ihre	SAb8
an invoice	?o5:
an patient	2Gj<
an sie	1Wj3
an sie bitte	JaAB
an uns	^Da0
an unsere praxi	QF^9
anbei	;<Ce
anche	02Sb
anche se	A9aJ
ancora	2(uF
ancora _ il	=Ho,
ancora _ pagare	??h;
ancora da	@@i9
ancora da pagare	??h;
ancora dovuto	37v.
and	GLGa
and #	>A<q
and # #	BMHb
and # april	@GEc
and # december	MDLa
and _ #	O?JW
and _ :	<6Ja
and _ a	[P9P
and _ any	KFd?
and _ april	@GEc
and _ are	7@^Q
and _ been	F]M<
and _ bill	OXX;
and _ by	?FCd
and _ case	j>H4
and _ charge	O;a<
and _ december	MDLa
and _ deposit	EKFa
and _ fee	fX<6
and _ fees	L>O_
and _ first	bNL>
and _ for	Pf89
and _ fresh	I^F@
and _ full	H^P5
and _ have	Z_:;
and _ is	?LIc
and _ it	RIf8
and _ letter	M^@F
and _ may	ID>c
and _ miss	?CRU
and _ month	XN>S
and _ never	KKa?
and _ not	@J]L
and _ on	O?CZ
and _ owe	UMY8
and _ payable	DGcB
and _ penalty	F^?R
and _ refund	DCk5
and _ run	aLEB
and _ since	IJa?
and _ supplement	XAN?
and _ this	K;f?
and _ to	aJ:G
and _ us	>^W=
and _ was	@Hg8
and _ with	EH:h
and _ write	JHf:
and _ yet	JJa>
and _ your	KZ_;
and _ ¤	7DYZ
and a	AW=^
and a fresh	I^F@
and allow	JKaA
and are	DZX?
and bank	?HE_
and claim	CHe;
and claim the	IMa@
and cover	aJGA
and credit	@5]J
and credit :	F;UP
and credit since	IJa?
and do	ENa?
and has	?aKJ
and has been	F]M<
and have	Bd@@
and includ	DN@b
and includ #	DN@b
and interest	GL<f
and is	N9Fc
and it	;=fE
and it was	AHg7
and keep	JLd=
and mail	JM8g
and never	?BZN
and never miss	?CRU
and no	@[JN
and not	^M.W
and not a	bS57
and owe	DbD>
and pack	;@Ec
and paid	dK<R
and pay	T=MU
and pay this	D<VS
and payment	HKe;
and remov	FAFb
and return	@DRT
and return it	GLd=
and return this	EGaB
and return with	HJ7h
and save	@Kj8
and save ¤	ENc?
and send	HGj6
and should	I_?F
and should be	I_?F
and the account	XGU9
and the case	j>H4
and the first	bNL>
and the full	H^P5
and then	YF?P
and this	>e9K
and void	FaB@
and was	>KUZ
and we'll	MB8b
and will	iPP4
and will be	XJ^=
and you	I[W=
and you are	<Hi6
and you have	[a<<
and you owe	UMY8
and you're	aOKA
and your supplement	XAN?
and ¤	ZG[?
and ¤ #	ZG[?
andato	P@QN
andato _ buon	P@QN
andato a	P@QN
andato a buon	P@QN
ander	Q:LV
ander _ u	BNaD
andere	<>aM
anderen	I?dB
anderen _ bitte	:LgF
anderen überweisen	:MeE
anderen überweisen bitte	<MdG
anderkonto	Z8RG
andernfall	FC:h
androhung	C@Ka
androhung der	E@RV
andré	ADBb
anfahrt	9^=O
anfrage	D=<e
angabe	GE=g
angabe der	II:f
angaben	DA=e
angeben	;5Kb
angekommen	@=O]
angelastet	XH@X
angenommen	7/m6
angeordnet	LK@a
angeordnet werden	LK@a
angerechnet	8=k5
anhang	DG9e
anil	BCEb
animal	?=@h
anke	=DEg
ankündigung	IJ?a
anlage	:=9k
anmeldung	E?7j
anmietung	aDN=
anneli	I:;e
annexe	E>@c
anni	22Q[
annika	9>@k
anno	B:TX
anno #	@K?f
anno _ #	HJAb
anno _ :	DKf9
anno a	WJ<Y
annual	?A?o
annual _ :	DJ;g
annual _ instruction	aMY9
annual assessment	HKBd
annual debit	aMY9
annual debit instruction	aMY9
annual fee	DH@b
annuale	UH?X
annuelle	J7M[
annuelle _ apparaître	YDS9
annuelle est	8KaO
annuelle fait	YDS9
annuelle fait apparaître	YDS9
annulation	D=g9
annule	@WRA
annule _ remplace	G2r@
annule et	G2r@
annule et remplace	G2r@
annuler	H8]S
annuler _ niet	K;fG
annuler wegen	K;fG
annuler wegen niet	K;fG
annuleren	KBi5
annuleren _ tot	MJb=
annuleren kan	MJb=
annuleren kan tot	MJb=
annuleringskosten	7,mJ
annuleringskosten #	@2jB
annuleringskosten # %	B3w"
annuleringskosten _ #	H?g;
annuleringskosten _ %	B3w"
annuleringskosten ¤	H?g;
annuleringskosten ¤ #	H?g;
annulla	F5r6
annulla _ sostituisce	H6n:
annulla e	H6n:
annulla e sostituisce	H6n:
annullamento	<0{(
annullamento :	JHaG
annullamento : #	JHaG
annullamento _ #	IEdD
annullamento _ autotutela	NFa?
annullamento _ morosità	EDa?
annullamento in	NFa?
annullamento in autotutela	NFa?
annullamento per	EDa?
annullamento per morosità	EDa?
annullata	6^O;
annullata _ effettuare	;dCM
annullata non	9g>L
annullata non effettuare	;dCM
annullati	KCf9
annullato	3~4.
annullato _ autotutela	EiA:
annullato dal	Gb>C
annullato e	AaCG
annullato in	EiA:
annullato in autotutela	EiA:
annulliert	<v1(
annulliert #	@h?2
annulé	>_O9
annulé _ de	H:gB
annulé _ frai	@]R9
annulé _ mandat	GaDC
annulé _ non	ESY2
annulé et	Ji8<
annulé la	N@aE
annulé le	W:n&
annulé par	C]R:
annulé par mandat	GaDC
annulé vous	KaBM
annulée	3{=<
annulée _ ne	GdAD
annulée _ remplacée	KaAH
annulée avant	Hb@@
annulée et	EW:]
annulée et remplacée	KaAH
année	SZ%a
another	AEdI
another method	EOb@
another way	?Hm7
anpassen	=Gj6
anrufen	B?8h
ans	YR3S
anschlus	DJ?d
anschluss	C;ZK
anschluss _ #	D;[K
ansonsten _ sie	MPd<
ansonsten überweisen	MPd<
ansonsten überweisen sie	MPd<
answer	D?L]
ante	(GaV
ante _ #	'8[a
ante _ día	DHg;
ante _ envío	Kj8?
ante _ la	DFb?
ante _ vencimiento	LMc<
ante de	5>^M
ante de la	DFb?
ante del	*EaY
ante del #	'7X^
ante del día	DHg;
ante del envío	Kj8?
ante del vencimiento	LMc<
anteil	?4S[
anteil :	?FJZ
anteil : #	?FJZ
anteil _ #	?FJZ
anteil an	<Ef:
anteilig	67i<
anteilig _ #	67h=
antelación	DCaH
anterior	"%fi
anterior :	9CaL
anterior _ #	<KMc
anterior _ ¤	/5lI
anterior zero	/5t/
anterior zero ¤	/5t/
anticipada	J@f=
anticipada :	KBc?
anticipare	aJ?E
anticipato	a:PD
anticipato _ #	KDaB
anticipato ¤	KDaB
anticipato ¤ #	KDaB
anticipo	Q+cC
anticipo _ #	bD>F
anticipo _ ¤	&4lG
anticipo cubrió	_:T3
anticipo zero	-5v(
anticipo zero ¤	-5v(
anticipé	C?XP
anticipée	KIl5
antigua	:MhC
antrag	=6m=
antrag _ der	E@f8
antrag auf	H@i7
antragstellung	cF<B
antwoord	<@>e
antérieur	-+aa
antérieur :	11p;
antérieur : zero	11p;
antérieur _ zero	11p;
anual	H<?d
anual de	]F?P
anula	>8r;
anula _ sustituye	D:i@
anula la	D@_N
anula y	D:i@
anula y sustituye	D:i@
anulación	CN^.
anulación de	C=l-
anulada	Eu@)
anulada _ #	JCj:
anulada _ aviso	@?La
anulada _ duplicidad	Ia@L
anulada _ la	LQa>
anulada _ meno	EGbA
anulada _ oficio	Ff?F
anulada con	EEf>
anulada con meno	EGbA
anulada de	Ff?F
anulada de oficio	Ff?F
anulada el	HCk7
anulada la	K_@E
anulada no	]Q5@
anulada por	Hk7@
anulada por duplicidad	Ia@L
anulada sin	>8YV
anulada sin aviso	@?La
anulada y	MUZ>
anulado	<WX'
anulado por	=fD<
anwalt	YD@V
any	3=Xa
any _ by	KNBa
any _ or	LM@^
any _ paid	LOe;
any _ return	NOc=
any _ to	HLc?
any _ with	<M?i
any branch	AL>e
any time	?C;h
anyth	j@<@
anzahlung	@"mB
anzahlung #	B-f@
anzahlung _ erhalten	CMb?
anzahlung _ ¤	<3iD
anzahlung dankend	=Jd=
anzahlung dankend erhalten	CMb?
anzahlung ist	bEG>
anzahlung vom	QF];
anzahlung vom #	QF];
anzahlung zero	*5x(
anzahlung zero ¤	*5x(
aov	aIN=
août	N=XJ
aparecerán	INd:
aparecerán _ el	INd:
aparecerán en	INd:
aparecerán en el	INd:
apart	11k?
apartado	@DFa
aparte	@>WW
apertura	B?Fb
apl	QF[=
apl est	RGY?
aplazada	@H0q
aplicada	9%}+
aplicada _ a	I8k?
aplicada saldo	G<dE
aplicado	F;RX
aplicado :	BDGa
aplicado : #	HMa@
aplicado _ de	QKV@
aplicado _ pagar	aHI6
aplicado a	9C_H
aplicado por	]D1f
aplicado vale	QKV@
aplicado vale de	QKV@
aplicará _ recargo	MK<a
aplicará un	MK<a
aplicará un recargo	MK<a
aportación	LLa@
apoyo	<>g>
app	Y8KR
app scannen	CG:e
apparaître	YDS9
apparaître _ solde	YDS9
apparaître un	YDS9
apparaître un solde	YDS9
apparecchio	][>A
appartement	?<:n
appartement #	ACEh
appartient	KIc?
appartient de	KIc?
appeal	3fS6
appeal _ been	GYV7
appeal _ the	JBe=
appeal has	FYV8
appeal has been	GYV7
appel	*9_S
appel _ #	59bK
appel _ cotisation	>O^>
appel _ fond	=C^F
appel _ surtaxé	KB>a
appel de	6Id=
appel de cotisation	>O^>
appel de fond	=C^F
appel du	D>cA
appel non	KB>a
appel non surtaxé	KB>a
apple	x:7&
appli	=aPC
appli _ your	?HcC
appli _ ¤	KHd=
appli after	IM=d
appli to	;EeD
appli to your	?HcC
applicano	LL?^
applicata	9Dm7
applicati	LK@]
application	,?aR
application _ financial	H[@S
application for	8KK]
application for financial	H[@S
applicato	W=_6
apply	J<5j
apply _ you	;JaJ
apply _ your	aM@C
apply for	HF:e
apply to you	;JaJ
apply to your	aM@C
appointment	9:s7
appointment #	IMe;
appointment _ #	HLk4
appointment _ charg	<>eA
appointment are	<>eA
appointment are charg	<>eA
approv	kV94
approv #	lI:5
approv # :	lI:5
approv _ #	CZ>J
approv _ :	lI:5
approv and	>a>X
approv at	D[>J
approv at #	D[>J
approval	ec63
approvare	;dO9
approvare in	H]N<
approvato	9@VU
appuntamento	A@aF
appuntamento _ in	HBb=
appuntamento disdetto	HBb=
appuntamento disdetto in	HBb=
apr	TI*[
apr #	UP8O
apr # #	=H?k
apr :	bJ8F
apr : #	?MNc
apr _ #	6F?p
apr jun	4@Fg
apremio	==TT
april #	P=NT
april # #	9@8p
april # :	4MDo
april # erhalten	7Jf=
april # to	COHb
april # ¤	5MEn
april _ #	-;Xa
april _ :	4MDo
april _ erhalten	7Jf=
april _ to	=a=P
april _ ¤	GL=h
april's	KPd=
aprile	^CR?
aprile #	7BX_
aprile _ #	0=:p
aprobada	EFFa
aprobada en	EFFa
aprobado	aEF@
aprobar	6ba4
aprè	B=YW
aprè _ #	>DdB
aprè _ :	a:U-
aprè _ de	6F^M
aprè _ du	;Ch<
aprè _ paiement	eG=D
aprè encaissement	6?l=
aprè le	5;gJ
aprè le #	>DdB
aprè mutuelle	7Jj:
aprè mutuelle :	7Jj:
aprè paiement	XA^+
aprè paiement :	fF6E
aprè paiement de	=Jk2
aprè règlement	U=QH
aprè règlement :	VAV5
aprè réception	>C^I
aprè réception du	?Cg6
aprè votre	_EP=
aquí	BW@Z
arbeidsloon	G>>h
arbeidsloon #	JEBa
arbeidsloon # uur	JEBa
arbeidsloon _ uur	JEBa
arbeidsongeval	T?_7
arbeit	=?Ad
arbeitgeber	u7D"
arbeitgeber _ den	ZHW5
arbeitgeber _ die	NCb5
arbeitszeit	<Q9]
arbeitszeit #	C=Ce
arbeitszeit # std	ECIa
arbeitszeit _ std	ECIa
archiv	=n68
archiv _ pas	Da@F
archiv ne	Db?F
archiv ne pas	Da@F
archivado	<i>9
archiviato	8v3+
archiviato nessuna	Bg@5
archivio	?n@7
archivio non	Dl4B
archivo	@q;8
archivo no	Ff:A
are	@8Pf
are _ #	?Z<[
are _ be	@LaL
are _ due	B;i9
are _ enroll	=F_F
are _ for	ZP9X
are _ from	:=l6
are _ in	_:VA
are _ liable	?EbC
are _ on	CGAb
are _ up	?]S<
are accept	FNd:
are charg	5<bT
are charg in	:>i;
are enroll	gH9<
are enroll in	gH9<
are exempt	>?b@
are in	AIDc
are includ	@LaD
are made	DaS9
are not	U9OR
are not enroll	=F_F
are now	3CeC
are on	FI@a
are payable	>IWO
are payable by	EMc>
are payable in	EJBb
are paying	^GK<
are paying the	^GK<
are shown	WTU6
are shown for	[Y>?
are still	B7aP
are still due	K<c@
are subject	IMaA
are subject to	IMaA
are to	@LaL
are to be	@LaL
are up	aFL;
are up to	aIM9
are ¤	@HBf
are ¤ #	@HBf
area	BDHb
aren't	@AQ[
around	WD:a
around #	aH>S
arrangement	aI;V
arrear	6>Ag
arrear _ #	FGb@
arrear ¤	GHc=
arrear ¤ #	GHc=
arreglo	>BAd
arretrati	.7lN
arretrati _ zero	.9s5
arretrati ¤	.9s5
arretrati ¤ zero	.9s5
arriba	R@KV
arriba _ j	VAU>
arriba indicada j	VAU>
arriendo	=;XZ
arriv	7=Qb
arriv _ #	AMKa
arriva	dB6N
arriva solo	cI?A
arrivata	<Y7b
arrive	7V,a
arrivo	5a@K
art	=88t
art #	4<+|
art # :	<H=i
art _ :	<H=i
articl	LM;e
article	:U?[
article #	<UBY
article # #	I@Mb
article _ #	IALc
artikel	>TTL
as _ #	;FDh
as _ :	CDCb
as _ as	C@VV
as _ by	IJj5
as _ courtesy	EdO8
as _ goodwill	BaQ;
as _ payment	DFf7
as a	5fP9
as a courtesy	EdO8
as a goodwill	BaQ;
as alway	aD@J
as bill	H:k4
as of	7IXY
as of #	BJIa
as soon	:B]O
as soon as	:B]O
as the	9d<R
as usual	dG<F
as we	DFEa
as you	XO<T
as your	BEbB
as your payment	DFf7
ascenseur	>CBc
ascensor	/7Aq
ascensor #	?K>f
ascensor no	CBbN
asegurado	5;o6
asegurado :	6F_S
asegurado : #	GNaE
asegurado _ #	GNaE
asegurado _ ¤	?Lh8
aseguradora	X4KP
aseguradora :	.FPc
aseguradora _ otro	KG]=
aseguradora del	SGX8
aseguradora del otro	KG]=
aseguradora el	iHE9
ash	BDFa
asiento	2_>P
asilo	X;:O
asistencia _ gratuita	DCb?
asistencia jurídica	DCb?
asistencia jurídica gratuita	DCb?
ask	<N?h
ask _ bank	^LJ>
ask _ for	IiE2
ask _ to	DG<f
ask for	<6Ff
ask the	JN@a
ask you	Ag;M
ask you for	IiE2
ask you to	DG<f
ask your bank	^LJ>
asked	Q;;^
asked _ to	@MCb
asked for	XC:R
asked us to	@MCb
asociación	;h:C
assegni	KFc8
assegno	G:r&
assegno _ ¤	RCa5
assegno di	RCa5
assegno di ¤	RCa5
assegno tornato	@Be;
assemblea	BY9a
assemblée générale	DDDa
assenza	DCf?
assenza _ riscontro	JLb@
assenza di	DCf?
assenza di riscontro	JLb@
assess	V-;a
assess value	96Cn
assessment	<CQW
assessment #	@==l
assessment # #	FEKa
assessment _ #	BAFh
assessment _ your	RET<
assessment from	RFT:
assessment from your	RFT:
assessment is	AbAG
assessment statement	GFFa
assicurata	BAEb
assicurativa	C_?M
assicurazione	c;J@
assicurazione _ #	CFf:
assicurazione ¤	CFf:
assicurazione ¤ #	CFf:
assicurazioni	;<?h
assistance	JdDB
assistenza	GS@T
association	97Bk
associativa	aIBD
associazione	>B@e
assolta	?DXQ
assolta _ modo	?F[L
assolta in	?F[L
assolta in modo	?F[L
assunta	EAAd
assuranc	A?>b
assurance	65Kj
assurance nous	SKX?
assurantiebelast	FDCb
assurantiebelast #	FDCb
assurantiebelast # %	FDCb
assurantiebelast _ %	FDCb
assureur	fDJ,
assuré	_^'K
asume	c;<I
asume la	gDB5
asunto	7?4m
asunto :	<A5i
así _ la	EGa@
así que	>^TB
así que la	EGa@
at #	CK3m
at # #	DJBc
at # :	>NFf
at _ #	@?O_
at _ %	>SA[
at _ :	>NFf
at _ bank	GO=d
at _ branch	KM?a
at _ by	aH>A
at _ counter	XEQ<
at _ desk	W?UG
at _ in	QEb:
at _ moment	CNc@
at _ of	f@C9
at _ on	>HFd
at _ post	CGm6
at _ request	BQ^<
at _ the	=__4
at _ three	HMc>
at a	CK7i
at and	BAf9
at any	?GOY
at any branch	KM?a
at any post	KJm3
at check	VKU?
at check in	VKU?
at checkout	pG;2
at least	@JUQ
at least three	HMc>
at reception	>E^K
at source	e?^,
at source by	aH>A
at the	X>KT
at the counter	YFQ:
at the desk	W?UG
at the end	aMBD
at the moment	CNc@
at the time	FNaB
at time	f@C9
at time of	f@C9
at your	9?ZV
at your request	F@_I
at zero	dG9S
at ¤	G?ST
at ¤ #	G?ST
atelier	A@Dd
atención	:@Cg
atención al	>C9h
atención de	DHAc
atender	?ASW
atenderá	lE2A
atenderá _ recibo	hG6B
atenderá el	bH=D
atenderá el recibo	bH=D
atentamente	>;@h
att	@E@a
attach	5JWY
attach _ void	GFaA
attach a	GDf<
attach a void	GFaA
attachment	PL_:
attachment _ earning	PL_:
attachment of	PL_:
attachment of earning	PL_:
attend	/BdN
attendiamo	/?fV
attendiamo _ suo	2CeQ
attendiamo il	0?aa
attendiamo il suo	2CeQ
attendu	Gh0M
attendu _ #	AECb
attendu le	AECb
attendu le #	AECb
attente	)Yd*
attente _ paiement	@4fA
attente de	8aS0
attente de paiement	@4fA
attesa	2<s/
attesa di	?Gi7
attestation	EHb?
attestato	FFBa
attiva	_5CQ
attiva :	WM8a
attiva _ domiciliazione	HJc<
attiva _ utilizzare	gF<6
attiva dalla	?GbB
attiva la	HJc<
attiva la domiciliazione	HJc<
attiva non	VDM>
attivata	?B_V
attivato	WWL2
attivato _ domiciliazione	dAA5
attivato _ in	BMaH
attivato l'addebito	<KcG
attivato l'addebito in	BMaH
attivato la	dAA5
attivato la domiciliazione	dAA5
attivazione	J=^R
attivazione _ #	3DdI
attivi	6E^N
attivi _ domiciliazione	BHbD
attivi l'addebito	:JRV
attivi la	BHbD
attivi la domiciliazione	BHbD
attivo	c3HE
atto	FD8h
attorney	?BCd
attract	GH9h
attract _ at	LM>a
attract interest	LM>a
attract interest at	LM>a
au # er	aLEC
au # février	DFIa
au # janvier	<G:i
au _ automatique	;Im/
au _ avant	FH=c
au _ de	?eDH
au _ des	?aL>
au _ er	aLEC
au _ février	DFIa
au _ janvier	<G:i
au _ montant	YF]6
au _ par	i?8G
au _ préautorisé	<DcA
au _ tard	BIGc
au bailleur	X?S?
au bailleur :	@CdA
au cabinet	^AW7
au capital	@JIb
au capital de	@JIb
au client	GB_=
au comptoir	Q@OM
au comptoir #	cL=D
au delà	9=Dh
au delà de	ILd?
au débit	YAU8
au débit de	fJ9D
au débit du	bJ@A
au débit préautorisé	<DcA
au gardien	@9<h
au guichet	=DaE
au lieu	TJa?
au lieu de	TJa?
au livreur	]AR7
au locataire	O?a7
au logement	;DTX
au loyer	D^J?
au loyer de	D^J?
au moin	JL>a
au nouveau	YF]6
au nouveau montant	YF]6
au plus	BIGc
au plus tard	BIGc
au prélèvement	QF^(
au prélèvement automatique	;Im/
au recouvrement	2Qn+
au recouvrement de	DXX<
au solde	Ab>A
au titre	Rc;<
au titre des	BcA=
au trésorier	=GeA
au verso	5C]Y
aubry	a>>E
auch	)-Li
auch _ die	IEi5
auch _ im	;Gt)
auch bar	BH?a
auch für	GCaB
auch wenn	BJd?
aucun	DlM6
aucun _ attendu	a^69
aucun _ de	gJ<:
aucun _ enregistré	;<i8
aucun _ n'est	AiJ2
aucun _ à	g@8=
aucun avoir	DDc@
aucun escompte	HEb=
aucun escompte n'est	HEb=
aucun paiement	d^.7
aucun paiement n'est	V^9?
aucun règlement	ab34
aucun règlement attendu	FaG?
aucun règlement à	g@8=
aucun versement	V[4P
aucun versement de	gJ<:
aucune	^R6O
aucune _ n'est	cX4I
aucune _ à	RC:X
aucune démarche n'est	iG7?
aucune somme	dG=C
aucune somme à	dG=C
auf	*hIR
auf #	B6_Q
auf # ¤	E9bI
auf _ #	Wd9:
auf _ forderung	EVU9
auf _ ist	7TB_
auf _ konto	88Ob
auf _ mahngebühr	J8i;
auf _ rechnung	[?W;
auf _ rückseite	P>[G
auf _ schreiben	@FBa
auf _ wunsch	FDb>
auf _ zeit	C@J]
auf _ ¤	8aK@
auf antrag	D=aD
auf das	=Z8Y
auf dem	Q;RP
auf dem konto	=ESU
auf den	,aIU
auf der	L3eC
auf der rückseite	P>[G
auf die	,a_6
auf die forderung	EVU9
auf die mahngebühr	J8i;
auf diesem	?CAb
auf einmal	F?:i
auf es	8VBZ
auf es ist	8VBZ
auf firma	SEY:
auf ihre	56^^
auf ihren	ABcC
auf ihren wunsch	FDb>
auf sie	d?8T
auf unsere	GC>d
auf unserem	@CCd
auf unserem konto	FFDa
auf wunsch	7Fs)
auf zero	;i7:
auf zero ¤	;i7:
aufbewahren	?2cL
aufgehoben	)zR"
aufgehoben die	Kf9C
aufgehoben eine	Ga>G
aufgehoben und	H/q5
aufgerechnet	p673
aufgrund	eA>;
aufnahme	@BFf
aufnahme #	DHJa
aufs	6j9<
aufs haus	=kB5
aufschiebende	=>YP
aufschiebende wirkung	=>YP
aufsichtsrat	B?@h
auftrag	1ZMV
auftrag _ ausgeführt	IbB;
auftrag nicht	IbB;
auftrag nicht ausgeführt	IbB;
auftraggeber	46dV
auftraggeber bitte	IDa=
aug	[B=K
aug #	[B=K
aug # :	:MHd
aug _ :	:MHd
august	SG@W
august #	OB1a
august # #	BGJb
august _ #	AFFc
augustu	6PgD
aunque	?=aK
auprè	==UX
auprè _ votre	NHa=
auprè de votre	NHa=
auprè du	FD;b
aus	]KS7
aus _ #	E-l:
aus _ abrechnung	Ca=F
aus _ erlassen	Id;C
aus _ jahresabrechnung	_?L=
aus _ letzten	FGaD
aus _ nicht	?fA<
aus _ vorjahr	<KeF
aus dem	e6A=
aus dem vorjahr	<KeF
aus der jahresabrechnung	_?L=
aus der letzten	FGaD
aus dieser	aN9<
aus dieser abrechnung	DbA@
aus kulanz	'hV'
aus kulanz erlassen	Id;C
aus unseren	>C:g
aus vorjahr	T5b"
aus wird	B:ZR
ausdruck	=l<2
ausfallhonorar	/-t7
ausfallhonorar _ #	<DG]
ausfallhonorar für	EBe;
ausfertigung	dC;B
ausfüllen	>Hh9
ausfüllen und	?Hi8
ausgebucht	+x>)
ausgebucht _ #	6hT4
ausgebucht _ machen	Bd?;
ausgebucht am	5j48
ausgebucht am #	5j48
ausgebucht und	?i99
ausgebucht und machen	Bd?;
ausgeführt	GO@b
ausgeführt am	7=@i
ausgefüllt	9Aq.
ausgefüllt _ an	@Jd;
ausgefüllt zurück	@Jd;
ausgefüllt zurück an	@Jd;
ausgeglichen	}8L"
ausgeschlossen	>IVP
ausgestellt	5jZ/
ausgleich	=Xg.
auslagen	a1;G
ausscheiden	=Df>
aussi	?@5n
austritt	<_U9
auswei	@C>i
auswei #	@B@g
ausweis	@?_G
auszug	>AW[
auszug aus	ACAc
auszugleichen	4<hR
authorisation	ZCV=
authority	W4)Z
authority :	DMBa
authority : ¤	DMBa
authority _ ¤	DMBa
authoriz	Z;a=
authoriz _ :	PFY:
authoriz _ of	dMF=
authoriz debit	RDc4
authoriz debit :	GG_<
authoriz payment	bJK;
authorize	:Lh>
auto	?3Kf
auto #	VE<S
auto _ :	U=Y1
auto _ on	dNF=
auto collect	PEa-
auto collect :	PEa-
auto pay	a<^"
auto pay :	^CN4
auto ¤	>N^I
auto ¤ #	>N^I
autobú	R<YJ
automatic	eBFG
automatic _ on	cNF?
automatic payment	_KS5
automatic payment on	cNF?
automatica	I@XM
automatically	V=TG
automatically _ the	cLA@
automatico	d:W*
automatico :	RCa3
automatico : no	6Ek5
automatico _ #	oH;0
automatico _ carta	fK:G
automatico _ conto	lJ4G
automatico _ no	6Ek5
automatico _ ¤	YM@S
automatico con	NF:a
automatico dalla	fI=:
automatico non	7Il6
automatico per	8DdH
automatico su	nJ2K
automatico su conto	kK5K
automatique	a>@H
automatique !	?Kc@
automatique : #	OOZ=
automatique : non	4CWY
automatique _ #	ZMU7
automatique _ non	4CWY
automatique _ pas	eE<A
automatique et	LH_<
automatique ne	eE<A
automatique ne pas	eE<A
automatiquement	dECG
automatisch	P=PN
automatisch _ ?	GJe7
automatisch afschrijven	;KaI
automatisch betalen ?	GJe7
automatisch bezahlt	aM@D
automatische _ :	>Gg6
automatische _ ?	AOaJ
automatische _ is	7Jm6
automatische incasso :	>Gg6
automatische incasso ?	AOaJ
automatische incasso is	7Jm6
automática	aD<T
automáticamente	uK,;
automáticamente _ su	iM6B
automáticamente de	aNF@
automático	h&c"
automático !	@LaD
automático :	e:AJ
automático : no	I=NY
automático _ #	mG/;
automático _ de	@=i;
automático _ no	I=NY
automático _ su	aBFF
automático _ tarjeta	MEY;
automático a	T>S6
automático a su	sG0J
automático a tarjeta	JD[;
automático con	jM5C
automático con tarjeta	aP?L
automático dado	@=i;
automático dado de	@=i;
automático vto	^L:J
automático vto #	^L:J
automático y	:Gl6
autopay	i*y"
autopay :	7BdA
autopay : not	9FRS
autopay : off	7Fg;
autopay _ #	U@d3
autopay _ begin	GMaB
autopay _ for	eG:?
autopay _ not	b9HM
autopay _ of	hME9
autopay _ off	%7fI
autopay _ on	oA35
autopay and	;EcD
autopay do	k<91
autopay do not	k<91
autopay is	U5ON
autopay is off	+9]P
autopay is on	nA36
autopay off	28k8
autopay on	k?O.
autopay payment	cLP8
autopay payment of	hME9
autopay schedul	mC17
autopay schedul #	dH;>
autopay schedul for	eG:?
autopay will	VL]<
autopay will begin	GMaB
autor	a?X4
autorisation	a?9J
autorisation _ #	eB<=
autorisez	EKe=
autorización	d^J"
autorización #	l?D*
autorizza	:Bo3
autorizza il	DGf;
autorizzata	a9J:
autorizzato	W?b<
autorizzo	BGaA
autorizzo _ banca	BGaA
autorizzo la	BGaA
autorizzo la banca	BGaA
autotutela	?T[B
autotutela respinta	FAb>
autr	N:YO
autr _ :	;Mk7
autr client	DNb>
autr client :	DNb>
autre	O@aL
autre avis	GC;d
autumn	:<=l
aux _ de	>ZSJ
aux dépen	J1i1
aux frai	BaR;
aux frai de	BaR;
außerordentlich	@D@a
av	:PHa
available	108s
available in	FB?b
available to	@8;g
avance	TAa7
avance _ refusée	DFaB
avance immédiate	VEU?
avance immédiate refusée	DFaB
avant	:DT[
avant _ #	(@[[
avant _ aucun	Hb@@
avant _ date	=Jm:
avant l'échéance	Ja?O
avant la	:GcI
avant la date	BNm6
avant le	6?ZV
avant le #	'@^X
avec _ de	CD5j
avec _ document	E>aF
avec la	CKaC
avec le	V=8a
avec vos	a8Z<
avec vos document	E>aF
avec votre	j=N0
avenu	EdA:
avenue	Gc?H
aver	aJA>
averci	@F;d
averci scelto	@F;d
avería	G;SY
avesse	@BF_
avesse già	@BF_
avez _ le	MBa8
avez _ réglé	GEaK
avez choisi	PHV@
avez choisi le	THQ?
avez déjà	X>UC
avez déjà réglé	GEaK
avez une	aGK;
avez vous	8<p1
avis	>DLY
avis _ :	NNa@
avis _ contravention	?P>a
avis _ cotisation	EZ?T
avis _ est	X><a
avis _ prélèvement	s?2&
avis _ résiliation	JCa?
avis _ somm	>AOT
avis d'échéance	&HQV
avis de	aR(Z
avis de contravention	?P>a
avis de cotisation	EZ?T
avis de prélèvement	s?2&
avis de résiliation	JCa?
avis des	>AOT
avis des somm	>AOT
avis ne	>V6W
avisar	G@_G
aviso _ #	>A9h
aviso _ cobro	=95j
aviso _ de	o:/8
aviso _ pago	4;m6
aviso de	=+Oe
aviso de cobro	=95j
aviso de pago	4;m6
aviso previo	n90:
avoid	?B8k
avoir	CjL+
avoir _ #	<HMZ
avoir _ a	<k;>
avoir _ av	Ia@@
avoir _ de	EaB=
avoir _ sur	;gC?
avoir _ ¤	=#wH
avoir déduit	I>iC
avoir n	@m;3
avoir n #	C^J@
avoir n a	Ld?@
avoir n av	Ia@@
avoir pour	B?h;
avoir total	0s63
avoir total sur	;gC?
avoir zero	=#wH
avoir zero ¤	=#wH
avon	X8IV
avon _ reçu	ZFM6
avon annulé	]>W9
avon bien	ZFM6
avon bien reçu	ZFM6
avril	Q<8Z
avril #	HC6_
avv	@?Bd
avvenuto	M=^9
avviene _ #	[IT9
avviene in	KKa=
avviso	;]KQ
avviso _ #	;CEk
avviso _ e	G@l5
avviso _ in	FdD<
avviso _ pagamento	31[Q
avviso _ scadenza	QT8P
avviso annulla	KDa?
avviso annulla e	KDa?
avviso annullato	Fh<;
avviso annullato in	FdD<
avviso del	>ACc
avviso di	E@TT
avviso di pagamento	31[Q
avviso di scadenza	QT8P
avviso pagopa	[>U6
avviso risultano	U?T;
away	IF9g
ax	mB<4
axle	EADb
axs	EL=c
ayant	?a[A
ayuda	4=TZ
ayuda _ la	=GRW
ayuda a	=GRW
ayuda a la	=GRW
ayuntamiento	dE.X
ayuntamiento _ el	b@EB
ayuntamiento _ esta	dF=A
ayuntamiento asume	f=C9
ayuntamiento de	U-:g
az	U34^
az #	aA=I
azienda	4NE[
aziendale	P=ZN
azul	?FUY
año	AEIb
años	B=8i
aún	-<u4
aún no	<Bg?
b	GH7k
b #	[D>Q
b :	CG>f
b : #	DH@c
b _ #	IA:g
b _ withheld	KJ[>
b premium	KJ[>
b premium withheld	KJ[>
b v	aZ;;
ba	6@dN
baas	[EK<
baas _ de	[EK<
baas betaalt	[EK<
baas betaalt de	[EK<
back	D?Ma
back _ #	=W<Z
back _ credit	HEaD
back _ the	@GVR
back _ your	YF[=
back by	HJDb
back from	_GQ@
back from your	_GQ@
back on	>DDf
back the	dJ>>
back to	<I[N
bacs	p'56
bad	B=<i
badge	LBd?
badge _ désactivé	FLb@
bags	;EAg
bailleur	UeA0
bailleur :	@CdA
bailleur : #	@CdA
bailleur _ #	@CdA
bailleur et	cJ<E
bailleur renonce	?g<:
baja	.fFL
baja _ #	5w45
baja _ :	D?=g
baja _ impago	L<bA
baja _ la	=f?E
baja _ última	LHaB
baja a	C^?T
baja comunicada	JCh5
baja de	J_:[
baja el	=aGI
baja el #	Fg5L
baja en	=fP+
baja en la	AaO9
baja por	IQW:
baja por impago	L<bA
baja tramitada	A=WW
baja tramitada última	LHaB
bajío	CCAb
bakker	@<Db
balanc	6BAk
balanc _ #	BMGa
balanc _ for	@JCa
balanc payment	9G?h
balanc payment #	BNIa
balanc payment for	@JCa
balance #	3IfB
balance :	B@@f
balance : ¤	B@@f
balance _ #	"B_a
balance _ :	_Ae"
balance _ after	dMH9
balance _ by	Bc;A
balance _ due	F?Ia
balance _ forward	O9YG
balance _ low	=Gm3
balance _ nil	g[-8
balance _ now	CJf:
balance _ on	QKa6
balance _ pay	b7N7
balance _ payable	>@i8
balance _ this	IX=U
balance _ to	4?m5
balance _ you	hJ@4
balance _ zero	Q;G[
balance after your	SIV8
balance brought	/=dM
balance brought forward	/=dM
balance by	EI9k
balance by #	FL>h
balance clear	Bd@<
balance clear by	Bd@<
balance due	T/ZB
balance due #	:N;m
balance due :	-H~"
balance due after	dMH9
balance due ¤	kB3V
balance for	ELBa
balance forgiven	>h79
balance forward	/:q7
balance forward ¤	/:q7
balance in	EI=e
balance is now	CJf:
balance is your	IMb8
balance nil	HKe)
balance now	:]b1
balance now payable	>@j6
balance on	QM;[
balance outstand	q6?)
balance outstand :	gGE0
balance outstand nil	h=6<
balance owing	4=2o
balance remain	X@_8
balance to	c7J:
balance to pay	b7N7
balance too	=Gm3
balance too low	=Gm3
balance ¤	>7Ta
balance ¤ #	"Bd[
balance ¤ zero	R;GY
balie	Y;UA
balie _ #	rE+<
balie van	EMa@
ball	FFJa
banca	V<ZE
banca _ #	_?9J
banca _ ha	DKg:
banca _ la	fI>8
banca _ non	fK=D
banca _ respinto	XH=Y
banca a	RGW:
banca ci	>JcB
banca con	RNR?
banca e	?Kl4
banca ha	XH=Y
banca ha respinto	XH=Y
banca il	X<SI
banca il #	Z>8M
banca l'addebito	dL=E
bancair	C@Eb
bancaire	ZB]4
bancaire #	KH_2
bancaire _ #	dKCA
bancaire _ par	DMi5
bancaire le	cKCA
bancaire le #	cKCA
bancaire ou	?KZO
bancaire ou par	DMi5
bancaire à	aKDG
bancaria	m<O8
bancaria #	8Gm3
bancaria :	P?IV
bancaria : no	3FaM
bancaria : non	1GM]
bancaria _ no	3FaM
bancaria _ non	1GM]
bancaria attiva	gJ9?
bancaria en	aMDA
bancaria non	0GTW
bancaria non attiva	0GTW
bancarie	?>Oa
bancario	]1TF
bancario finanziario	?CAb
banco	_0UF
banco :	c?Z/
banco ;	@LaF
banco _ #	S6RL
banco _ :	AIf9
banco _ devolvió	:GYY
banco _ devuelto	8H]P
banco _ día	cKA?
banco _ el	Eb3R
banco _ enero	^DV;
banco _ este	bG>H
banco _ ha	6>UY
banco _ siempre	bCBD
banco a	lJ5<
banco atenderá	aK>I
banco como	gC<A
banco como siempre	bCBD
banco el #	C>UY
banco el día	cKA?
banco en	eBK4
banco ha	8H]P
banco ha devuelto	8H]P
banco junto	bLA>
banco junto con	bLA>
banco me	=Dh<
banco no	Z6^6
banco nos	2=S]
banco nos ha	6>UY
banco pague	KOaA
bancomat	d:=Q
bancontact	u2D5
bancontact :	WCR7
bancontact : betal	WCR7
bancontact _ #	rAC.
bancontact _ betal	WCR7
band	=<Jg
band d	CBGd
banda	Y;W7
bank	Q:YS
bank #	^A5K
bank # #	YC=M
bank :	CDbH
bank _ #	L;_I
bank _ :	@N?b
bank _ before	IKAa
bank _ build	?Mi@
bank _ customer	iB<7
bank _ de	T@JO
bank _ die	HMd<
bank _ dit	mJ<3
bank _ do	f=B<
bank _ einbehalten	aAI6
bank _ on	gLA<
bank _ or	EL<a
bank _ pay	^NJ>
bank _ please	@KKa
bank _ scannen	CG:e
bank _ to	:IT[
bank _ within	HLi7
bank _ ¤	HOd>
bank a ¤	HOd>
bank account on	aMIB
bank again	]J;O
bank and	HNb?
bank app	BG9f
bank app scannen	CG:e
bank detail	?CGb
bank die	FO?a
bank draft	k7W-
bank draft customer	iB<7
bank draft do	f=B<
bank gestorneerd	>KfB
bank hat	HMc<
bank hat die	HMc<
bank heeft	7Bl6
bank mandate	W;_&
bank nicht	;Dh>
bank om	@LL^
bank on or	IN;a
bank op	RH^@
bank op #	RH^@
bank or	ANdG
bank or build	ANdG
bank refus	<IaG
bank regelt	aIC>
bank sent	BL;e
bank tell	FJcF
bank tell us	FJcF
bank teruggeboekt	>KgA
bank to	ANbE
bank transfer #	SH1X
bank transfer :	?O@b
bank transfer to	CNCb
bank transfer within	HLi7
bank turn	WIe3
bank voert	eD>:
bank voert de	dE@;
bank will	DJ?f
bank will pay	bN@B
bank zurückgegeben	=JeD
bank zurückgewiesen	:MfJ
bankeinzug	|+c"
bankeinzug #	aES6
bankeinzug :	8Be>
bankeinzug : nein	:Cb@
bankeinzug _ #	i>B6
bankeinzug _ nein	:Cb@
bankeinzug _ sie	FIb?
bankeinzug _ wir	IMb=
banker	]JR@
banker _ ¤	WJY@
banker for	]JR@
banker for ¤	WJY@
banker's	aIN9
banker's order	aIN9
bankgebühr	G?SV
bankomat	i?7B
banksia	EDHb
bankspesen	JEb<
bankverbindung	<:S[
banque	L@VN
banque _ #	PA@[
banque _ a	ZIP@
banque _ le	VHT;
banque _ refusé	QM<Z
banque _ versera	cK@A
banque a	QL;Z
banque a refusé	QM<Z
banque du	YF;P
banque le	:GCd
banque le #	:GCd
banque nous	^?U2
banque nous a	ZIP@
banque nous versera	cK@A
baobab	DAFa
bar	a3Y<
bar _ #	jDN1
bar _ am	nLF1
bar _ danke	UGU@
bar _ mit	CM?a
bar bezahlt	rFG"
bar bezahlt #	WIS:
bar bezahlt am	nLF1
bar erhalten	cGF:
bar oder	CM?a
bar oder mit	CM?a
barn	?@@e
barra	@FRT
barrio	@LGa
barzahlung	:AXO
base	.V9Z
base all'isee	>e8>
base imponible	D@Eb
basislastschrift	l@:6
basislastschrift _ #	dGC<
basislastschrift mandat	aFE?
basisschool	=>Ag
basisschool de	=>Ag
basisverzeker	=<Dc
basso	7>hA
basta	H7QZ
battery	@EEc
bau	[CT<
bay	J5aW
baz	C>Aa
baño	;U;X
be #	@C@j
be # #	;EAn
be _ #	LB5f
be _ :	hJ9>
be _ at	1JQ^
be _ automatically	H:ZN
be _ before	<LWS
be _ by	XG<]
be _ debit	]NW>
be _ first	KMb=
be _ for	/PZX
be _ from	ZF_;
be _ if	GJbC
be _ in	X8.d
be _ off	KB6e
be _ on	jGI:
be _ our	?HCd
be _ over	ANLa
be _ please	KL^@
be _ the	KJAa
be _ this	FaC=
be _ through	aLU@
be added	DF7e
be added to	aN=M
be cancell	DCl<
be cancell if	NLm2
be charg	u^C'
be charg for	C_a5
be charg on	jNB9
be charg to	aNFA
be claim	hKQ7
be clear	BMDa
be clos	>Gf>
be collect	aFW4
be collect #	UL@Z
be collect by	dM:K
be collect from	@H^I
be collect on	eNQ8
be collect through	YNa<
be credit	?J^M
be credit to	?J^M
be debit	zF2.
be debit :	cL?@
be debit on	cNK=
be deduct	ZEa3
be deduct from	ZEa3
be disconnect	IMCa
be draft	oH=4
be draft from	aMAD
be draft on	fMG:
be given	CFGa
be in	=IDg
be oblig	KNBa
be paid	6GjI
be paid before	GNaA
be paid by	QG:e
be paid first	KMb=
be paid in	<JCg
be paid on	5Ma^
be put	NK@a
be sent	6<Gg
be settl	;JbE
be settl by	HMe<
be taken automatically	8AaX
be taken on	lI3;
be used	EFg9
be used for	EEf:
be waiv	DDb@
be withdrawn	aKL:
beachten	Aa7P
beanstandungen	D?o.
beat	:?8k
beatriz	C8<i
beca	Y2b1
beca _ #	Y9f/
beca _ :	bKD=
beca _ comedor	OFW:
beca de	OFW:
beca de comedor	OFW:
beca denegada	>Db>
beca no	ILi8
because	7:Gf
bed :	YG]5
bed _ #	6Jg;
bedankt	b1^/
bedankt !	:Br-
bedankt _ de	CGCa
bedankt _ je	BI@a
bedankt _ uw	V>TI
bedankt voor	N:LW
bedankt voor de	CGCa
bedankt voor uw	V>TI
bedenktijd	;eY-
bedenktijd opgezegd	EaK?
bedrag	ECiC
bedrag #	DFEa
bedrag _ #	42]Y
bedrag _ automatisch	bM?M
bedrag _ de	OLZ<
bedrag _ geïncasseerd	bKDG
bedrag _ niet	8?Qa
bedrag _ nog	FDa=
bedrag _ nu	ACb@
bedrag _ onder	@@j=
bedrag _ ontvangen	cJ2P
bedrag _ op	aI9N
bedrag _ open	<FVP
bedrag _ overmaken	ANbC
bedrag _ te	bL<I
bedrag _ u	MAa8
bedrag _ uw	JDg4
bedrag _ vanzelf	aNBK
bedrag _ verschuldigd	??k3
bedrag _ via	NJa>
bedrag _ ¤	-?o;
bedrag af	kJ79
bedrag automatisch afgeschreven	ANaI
bedrag blijft	FJa@
bedrag er	9IbF
bedrag gaat	TF5^
bedrag gaat vanzelf	aNBK
bedrag graag	/GeN
bedrag in	_M<R
bedrag is	]9TA
bedrag is nu	ACb@
bedrag niet	=EUV
bedrag over	8>Ed
bedrag rond	:LaZ
bedrag rond de	=NcI
bedrag staat	7@m3
bedrag staat nog	FDa=
bedrag te	<@O]
bedrag van	9T[M
bedrag van uw	EFi5
bedrag van ¤	?BSa
bedrag wordt	_IL@
bedrag wordt automatisch	bM?M
bedrag wordt geïncasseerd	bKDG
bedrag wordt niet	>Ff<
bedrag wordt van	aN>K
bedrag zelf	>KbG
bedrag zelf overmaken	ANbC
bedrag ¤	b/KG
bedrag ¤ #	92aH
bedragen	1dIG
been	WT@P
been _ ;	U>a<
been _ and	]aA:
been _ by	I_Q=
been _ for	A8W_
been _ from	i>O-
been _ in	8aIa
been _ off	.aMN
been _ please	DOg3
been _ the	<UcC
been _ this	JGb=
been _ to	h38P
been _ with	DOaE
been accept	Da?N
been added	^GK:
been approv	;?Ah
been cancell	;cV6
been charg	]ZS&
been charg to	aIE?
been credit	;[XH
been credit in	>aEN
been debit	dI@?
been deduct	REa7
been deduct from	REa7
been in	cJDA
been invoic	bHB>
been paid	R8IT
been paid and	bC<E
been paid in	EHAa
been paid please	PHf7
been receiv	I:]O
been replac by	CU]<
been settl	_>Q?
been settl ;	X?WH
been supersed	Ba@F
been supersed by	Ba@F
been taken	TR[1
been taken from	aDBL
been taken off	9Vd3
been waiv	Ka?7
bees	CCDa
before	9JIc
before #	<YUK
before # #	?F@p
before # april	FcB<
before # february	RG>W
before # january	FY:W
before # march	8Km3
before _ #	OF=_
before _ april	FcB<
before _ february	RG>W
before _ first	HNa?
before _ invoice	7Ob8
before _ is	KOa?
before _ january	FY:W
before _ march	8Km3
before dispatch	LbAB
before the first	HNa?
before then	GE?b
before you	?FAc
befreiender	IIa@
befreiender wirkung	IIa@
befreit	>]]<
befreit _ von	GEb=
befreit nicht	GEb=
befreit nicht von	GEb=
befreiung	<Vf+
befreiung _ der	A^P<
befreiung _ rundfunkbeitrag	FCh7
befreiung von	A^P<
befreiung von der	A^P<
beförderungsentgelt	?bU;
begin	6BIg
begin #	?FHe
beginn	N<C^
begint	>C8j
begleichen	L?UQ
begleichen _ #	JNBa
begleichen _ die	GLbA
begleichen _ direkt	]FT-
begleichen bis	JNBa
begleichen bis #	JNBa
begleichen sie	@H_I
begleichen sie die	GLbA
begleicht	eH:L
beglichen	^a?2
beglichen _ #	?gP(
beglichen _ dank	OIU>
beglichen _ überweisen	cF@=
beglichen am	@g20
beglichen am #	@g20
beglichen bitte	eF?=
beglichen bitte überweisen	cF@=
beglichen vielen	OIU>
beglichen vielen dank	OIU>
begrot	5_W7
begrot _ #	A7e?
begunstigde	?EIa
behalf	HFb<
behalve	5FiD
behandel	>9T_
behandel _ bij	[JP@
behandel niet	@Dg7
behandlung	=3Nk
behandlung _ #	=FCf
behandlung am	?KJa
behandlung wurde	QAa@
behandlungskosten	0BPb
beheer	X>LK
beheerder	Z>>K
behind	J?4i
bei	/8qN
bei _ abholung	aGU;
bei _ am	7DeN
bei _ antragstellung	cF<B
bei _ bank	YM>Y
bei _ berechnen	EK?a
bei _ bis	GM8i
bei _ buchung	[>R:
bei _ durch	bER1
bei _ innerhalb	MNe9
bei _ ist	S?a.
bei _ mit	]KK9
bei _ nicht	2HiA
bei _ stet	KJaB
bei _ zahlung	BM;e
bei _ überweisung	HM=b
bei abholung	Q>h0
bei allen	HD<a
bei anmietung	aDN=
bei bankeinzug	GHe6
bei den	Y^B;
bei der abholung	aGU;
bei der antragstellung	cF<B
bei der buchung	[>R:
bei der überweisung	IM?a
bei entlassung	XIR<
bei erteiltem	;JH^
bei ihrer	_?QF
bei lieferung	aF9D
bei lieferung am	CL?b
bei mir	BL;d
bei rückfragen	IF>a
bei teilnahme	?MbD
bei teilnahme am	?MbD
bei uns	R2QQ
bei uns ist	T@]3
bei verspäteter	CE<c
bei zahlung	<IVP
bei zahlung bis	NN>b
bei zahlungsverzug	@E@d
bei zahlungsverzug berechnen	EK?a
bei überweisung	FHl7
beihilfe	7<q0
beihilfestelle	NaO5
beiliegend	d=0a
beiliegendem	9=;k
beiliegender	6>aP
beim	a;NC
beim zusteller	U@a0
being	R@2b
beitrag	OV8[
beitrag #	3O]K
beitrag :	@I=e
beitrag _ #	LR3b
beitrag _ bis	LKbC
beitrag _ dem	>LHa
beitrag _ ist	D=ZL
beitrag _ nicht	?Ya2
beitrag _ sie	aE;]
beitrag _ von	i@=4
beitrag _ wir	M?ZM
beitrag für	SR7W
beitrag nicht	8AP[
beitrag von	DD:h
beitrag von #	VE=a
beitrag von dem	>LHa
beitrag wird	aZ9:
beitrag wird von	eD@D
beitragsbescheid	74n3
beitragseinzug	Z>9[
beitragsforderung	=i7:
beitragsfrei	,~/"
beitragsnummer	5><l
beitragsrechnung	-J]D
beitragsrechnung _ #	DZ9R
beitragsrechnung vom	DZ9R
beitragsrechnung vom #	DZ9R
beitragsrechnung zur	B?6g
beitragsrückerstattung	K?c3
beitragsrückerstattung _ es	TGS?
beitragsrückerstattung verrechnet	TGS?
beitragsrückerstattung verrechnet es	TGS?
beitragssatz	<?8j
beiträge	>3_Q
beiträge sind	aC[0
bekannte	<BTZ
bekannte konto	=DTX
bekannten _ abbuchen	>LHa
bekannten konto abbuchen	>LHa
bekommen	eB1E
bel	66<m
bel ons	?CDa
belast	y/11
belast _ de	JKa@
belast met	ZM>U
belast op	KK4i
belasten	}C'.
belasten _ kreditkarte	aKF@
belasten ihre	aKF@
belasten ihre kreditkarte	aKF@
belasten wir	bK@E
belastet	~5<"
belastet _ #	o>/6
belastet am	i>1=
belastet am #	i>1=
belastet werden	CJb?
belastingaangifte	9j5?
belastingdienst	5PQW
belastingen #	GAEc
belastingkantoor	@=?h
belastung	n9a(
belastung _ #	bG7B
belastung _ bitte	>Dj5
belastung _ konto	aMB@
belastung ihre	eJ?<
belastung ihre konto	aMB@
belastung per	cE7B
belastung per #	bG7B
belastungsdatum	bDE<
belastungsermächtigung	=Dq-
beleg	0iDC
beleg _ #	=f@<
beleg _ den	IDa=
beleg _ ihre	@@UV
beleg für	>;aK
beleg für den	IDa=
beleg für ihre	@@UV
beleg gs	?bC@
beleg gs #	?bC@
belegart	5o82
belegart :	5o82
belege	IE=d
belege können	KH?a
belkosten	ZJR6
bell	>:<k
bellen	6B5n
bellinzona	8FGg
belmarez	YIQ>
belmonte	AFAa
below	96nD
below _ #	>L@d
below _ return	JNa@
below and return	JNa@
below are	[GY>
below was	>KcB
ben	?;>e
benali	ABCc
beneficio	]DO<
benefit	P6^H
benefit _ straight	aLD@
benefit _ ¤	YMa6
beni	eM_8
bent	QK[:
bent _ niet	iP1;
bent _ ¤	;]6a
bent met	6Fi>
bent ons	ZKP>
bent ons niet	iP5,
bent ons ¤	>H=d
bent u	=<Gd
bequem	-AbZ
bequem per	<H=e
bequem von	<Ii2
bequeme	DGa?
bequeme _ !	DGa?
bequeme lastschriftverfahren	DGa?
bequeme lastschriftverfahren !	DGa?
bequemer	6Bi<
berechnen	83Ua
berechnen _ #	@>UT
berechnen _ ihnen	FBaD
berechnen wir	95YW
berechnen wir #	@>UT
berechnen wir ihnen	FBaD
berechnet	/aSH
berechnet _ zurückgenommen	G^C@
berechnung	Aa:J
berechtigt	C;g>
bereikbaar	HE7j
bereikbaar _ werkdagen	KI>d
bereikbaar op	KI>d
bereikbaar op werkdagen	KI>d
bereit	b2j(
bereit _ :	TDX9
bereit _ abschläge	9Et.
bereit _ haben	E=l6
bereit _ zero	4BjC
bereit abgezogen	7:jA
bereit beglichen	bAH>
bereit bezahlt	wD03
bereit getilgt	8@8i
bereit gezahlt	3>p8
bereit gezahlt zero	4BjC
bereit gezahlte	:Dq/
bereit gezahlte abschläge	BGi7
bereit im	BRZ8
berekend	>a]+
bergsig	CDIa
bericht	;;3m
bernasconi	:9Gc
beroep	;D[Q
beroep gegrond	FZU9
berth	5<9q
berth #	DIHa
berufsgenossenschaft	^>P=
berücksichtigt	CGb?
berücksichtigt werden	HLg7
bescheid	)aNS
bescheid _ #	=RWH
bescheid _ aufgehoben	Fj77
bescheid _ den	H:c@
bescheid ersetzt	H:c@
bescheid ersetzt den	H:c@
bescheid gilt	I?WO
bescheid ist	Ba7R
bescheid ist aufgehoben	HcA9
bescheid vom	=QVJ
bescheid vom #	>SWE
bescheid wird	JTY9
bescheid über	6[<]
beschikk	6YSI
beschlossen	BD@a
beschouwen	DbG:
besprochen	dB8I
best	8=;j
bestaan	G=]G
bestattungskosten	[IP;
beste	>60u
beste _ de	NH>a
bestehen	W0i*
besteht	@Pc5
besteht _ mehr	GaAA
besteht nicht	GaAA
besteht nicht mehr	GaAA
besteht weiter	E<g:
bestell	Ck1P
bestell !	;D3j
bestell is	][9D
bestellung	:Mf8
besten	F@3f
besten dank	HG9^
bestimmt	WS:O
bestuur	4J_M
bestuur _ je	EU[6
bestuur scheldt	Be<:
bestuurder	ZCN>
bestuurder betaalt	[CP5
bestätigt	IEi6
besuch	;b>J
betaal	"Cy?
betaal _ deze	GAbB
betaal _ gemakkelijk	@MaF
betaal _ het	E;eF
betaal _ met	EJg5
betaal _ via	:Fh9
betaal dan	JKaC
betaal deze	?[U=
betaal je	;I]M
betaal met	:9w,
betaal voortaan	>MbF
betaal voortaan gemakkelijk	@MaF
betaald	X6[B
betaald #	UHT6
betaald # van	GJ];
betaald :	WFQ4
betaald : ¤	WFQ4
betaald ? dan	LGaH
betaald _ #	YG9a
betaald _ creditcard	aO@G
betaald _ dan	LGaH
betaald _ dank	OM=W
betaald _ het	[FL=
betaald _ ideal	kH6?
betaald _ je	gN5@
betaald _ kunt	EEcB
betaald _ pin	aIEA
betaald _ van	GJ];
betaald _ voor	PIZ:
betaald _ zero	/FpG
betaald _ ¤	WFQ4
betaald bij	mD35
betaald dan	EEaG
betaald dan kunt	EEcB
betaald de	FJc8
betaald door	cG@=
betaald heeft	;GWW
betaald met	lI4<
betaald met creditcard	aO@G
betaald met ideal	dI<C
betaald op	/Bd[
betaald op #	<LCe
betaald via	gL;C
betaald via ideal	dM>E
betaald waarvoor	OM=W
betaald waarvoor dank	OM=W
betaald zijn	>LU[
betaald ¤	@EaM
betaald ¤ zero	/FpG
betaaldatum	1A@j
betaaldatum _ #	=MAe
betaalde	S=VB
betaalde _ #	8EcA
betaalde _ :	MGc+
betaalde voorschotten	X=GN
betaalde voorschotten :	PIV@
betaalmethode	]CP9
betaalmethode :	]CP9
betaalt	c<T@
betaalt _ #	FEh7
betaalt _ automatische	eN=G
betaalt _ bij	MJX;
betaalt _ cursu	[EK<
betaalt _ de	EHu%
betaalt _ dus	>IdB
betaalt _ een	>LF^
betaalt _ garage	THV=
betaalt _ het	9Ip.
betaalt _ niet	0DNb
betaalt _ reken	dD??
betaalt _ te	LO?a
betaalt _ via	1Mr<
betaalt _ voor	fKE9
betaalt _ zelf	DMaB
betaalt _ ¤	;IF_
betaalt de	b<Z%
betaalt de cursu	[EK<
betaalt de garage	THV=
betaalt deze	o7:9
betaalt deze reken	dD??
betaalt dit	XGQ;
betaalt eerst	EMf9
betaalt het	@Bh8
betaalt niet	eH@7
betaalt niet via	4Nn=
betaalt nog	HKg8
betaalt nog ¤	ILa>
betaalt ons	lC>3
betaalt u	.GW]
betaalt u de	KLj2
betaalt u het	AJm6
betaalt u niet	@G;e
betaalt u te	LO?a
betaalt uw	ZOY8
betaalt via	mM5?
betaalt via automatische	eN=G
betaalt zelf	7FZS
betaalt ¤	AKf=
betaalt ¤ #	4Lm=
betaaltermijn	>C:f
betaalverzoek	@Ya*
betaalwijze	a=MJ
betaalwijze :	]AV@
betaalwijze : automatische	nN4B
betaalwijze : incasso	nL34
betaalwijze : machtig	iJ9;
betaalwijze : overschrijv	/AYS
betaalwijze : zelf	BKaD
betaalwijze _ automatische	nN4B
betaalwijze _ incasso	nL34
betaalwijze _ machtig	iJ9;
betaalwijze _ overschrijv	/AYS
betaalwijze _ zelf	BKaD
betal	P?QS
betal : #	-Lf]
betal : ¤	3Nn;
betal _ #	H=_@
betal _ :	lBD#
betal _ de	;>fI
betal _ deze	X5PK
betal _ domiciliër	aLBC
betal _ hartelijk	RMQ?
betal _ incasso	fJD2
betal _ niet	>KdC
betal _ wij	8HTT
betal _ ¤	CGf1
betal afgebroken	=Ec@
betal brengen	FK4i
betal brengen wij	FK4i
betal graag	BHbH
betal het	AJAa
betal in	@Jg:
betal is	82<l
betal nog	@KcD
betal nog niet	@KcD
betal ontvangen hartelijk	RMQ?
betal op	RJ9b
betal rekenen	FKe<
betal rekenen wij	FKe<
betal uit	aE=O
betal van	X4[;
betal van #	bEH8
betal van de	HKb>
betal van deze	N6TS
betal van ¤	SHU:
betal via	aLBC
betal via domiciliër	aLBC
betal voor	[HK=
betal ¤	qL+G
betala	>D?c
betalen :	6BYP
betalen : ¤	3DXP
betalen ?	6CfD
betalen ? regel	HLc=
betalen ? vul	DKd9
betalen _ #	"#wG
betalen _ het	DIi4
betalen _ op	@BH_
betalen _ patiënt	]EQ3
betalen _ regel	HLc=
betalen _ u	8?aQ
betalen _ uw	>Em0
betalen _ verreken	]CO8
betalen _ vul	DKd9
betalen _ zero	mg"0
betalen _ ¤	3B]L
betalen als	@Ek3
betalen bij	<@s,
betalen domiciliër	g><A
betalen door patiënt	]EQ3
betalen dus	DFaN
betalen in	AL>d
betalen kan	@IDa
betalen na	]CO8
betalen na verreken	]CO8
betalen tegen	;G=g
betalen voor	BG7i
betalen vóór	DF7m
betalen vóór #	GIAd
betalen zero	_^18
betalen ¤	T]L6
betalen ¤ #	""|=
betalen ¤ zero	mg"0
betalingen	<:dG
betalingsachterstand	;7UY
betalingsfrist	?I?c
betalingsfrist :	?I?c
betalingsfrist : #	?I?c
betalingsfrist _ #	?I?c
betalingskenmerk	;ATV
betalingskort	?Ch9
betalingsregel	3>m:
betalingstermijn	FL=a
betalingsverplicht	HGf:
betalingsverplicht _ op	HGf:
betalingsverplicht niet	HGf:
betalingsverplicht niet op	HGf:
betekent	A<TV
betekent _ dat	@>WQ
betekent niet	@>WQ
betekent niet dat	@>WQ
betrachten	;^KK
betrachten _ dies	B8YR
betrachten _ diese	KId>
betrachten _ unser	FVT@
betrachten _ unsere	Ie;?
betrachten sie	=aPI
betrachten sie dies	B8YR
betrachten sie diese	KId>
betrachten sie unser	FVT@
betrachten sie unsere	Ie;?
betrag	a8ON
betrag #	1;If
betrag # ¤	>IOV
betrag :	+;fM
betrag : #	+Bm<
betrag _ #	=NYN
betrag _ ab	hM8A
betrag _ abgebucht	fH<B
betrag _ bei	W>Y7
betrag _ bis	HK>c
betrag _ den	XKY=
betrag _ durch	V:QC
betrag _ eingezogen	dJ>;
betrag _ erhalten	V?KL
betrag _ eur	a=6N
betrag _ in	REX:
betrag _ konto	_K>O
betrag _ liegt	INs-
betrag _ mit	pD24
betrag _ nicht	3aPZ
betrag _ offen	;Gi8
betrag _ per	aJD=
betrag _ sie	nE-K
betrag _ von	ZEW/
betrag _ wir	L[8R
betrag _ zum	TJ9d
betrag _ ¤	gA9L
betrag abgebucht	AMb?
betrag bei	?Df=
betrag bereit	fI9A
betrag bis	@CJa
betrag bis zum	FL;g
betrag bitte	:GQa
betrag dankend	^>EH
betrag dankend erhalten	V?KL
betrag dankend in	aK??
betrag eur	;73k
betrag haben	S^=<
betrag haben wir	F_C@
betrag in	dHC<
betrag in den	XKY=
betrag ist	FaJG
betrag ist durch	V:QC
betrag ist nicht	@j6;
betrag nach	CIh;
betrag nicht	+]a?
betrag nicht von	EJi2
betrag von	YX8T
betrag von #	YZ4V
betrag von ihrem	PO[@
betrag wird	X8Y1
betrag wird abgebucht	fH<B
betrag wird mit	aMBI
betrag wurde	kA3D
betrag zero	u>/+
betrag zero ¤	mD54
betrag zu	_G<S
betrag zwischenzeitlich	KDbD
betreff	@D>a
betreff :	@D>a
betreft	;=8m
betreft :	<C:i
betreibung	<ZNN
betriebskosten	;@]Q
betriebskostenabrechnung	=FaV
beträge	?M[K
beträgt	J9Cd
beträgt #	G=Ia
beträgt _ ¤	R>KW
between	>B@g
between #	BHIa
between _ and	BJLa
beugel	a^F+
beugel _ sem	aEW=
beugel van	aEW=
beugel van sem	aEW=
bewaar	5DSY
bewaar _ deel	J;bB
bewaar _ gedeelte	G6f@
bewaar dit	>Q^.
bewaar dit deel	J;bB
bewaar dit gedeelte	G6f@
bewaren	=6k3
bewindvoerder	h>?9
bewindvoerder _ deze	aCCC
bewindvoerder betaalt	aCCC
bewindvoerder betaalt deze	aCCC
bewoner	<ALa
bewoner :	@CO]
bez	f@A9
bez #	f@A9
bez # bar	f@A9
bez _ bar	f@A9
bezahlen	2UbI
bezahlen sie	:Hm7
bezahlt	b69N
bezahlt # :	<O>f
bezahlt # ¤	WIS:
bezahlt : #	RMa;
bezahlt _ :	<O>f
bezahlt _ direkt	aEAJ
bezahlt _ ec	aHDA
bezahlt _ freuen	aIAE
bezahlt am	BB-d
bezahlt am #	BB-d
bezahlt haben	=Dq4
bezahlt mit	pJ9.
bezahlt sind	@D]L
bezahlt wir	aIAE
bezahlt wir freuen	aIAE
bezahlt über	gHH7
bezahlte	=Hm1
bezahlung	M:aH
bezahlung bei	CIg?
bezeichnung	?ABc
bezirk	X9X<
bezirksschornsteinfeger	D>@c
bezorgd	FKCb
bezorger	a9a*
bezwaar	2_]1
bezwaar _ betekent	@>WQ
bezwaar _ de	;Hh8
bezwaar _ geeft	HDa@
bezwaar _ kan	KM@a
bezwaar _ moet	KJa:
bezwaar maakt	IFe6
bezwaar maakt moet	KJa:
bezwaar maken	>9XV
bezwaar maken betekent	@>WQ
bezwaar maken geeft	HDa@
bezwaar ongegrond	G=g8
bezwaar schort	D@LZ
bezwaar schort de	D@LZ
bezwaar tegen	IIi3
bezwaar tegen de	IIi3
bezwaarschrift	EDm1
bezwaarschrift _ de	EDm1
beëindig	H=f;
beëindig _ betalingsachterstand	H=f;
beëindig wegen	H=f;
beëindig wegen betalingsachterstand	H=f;
beëindigd	F;Na
beëindigen	JEbB
bg	[CT<
bg bau	[CT<
biblioteca	BAFa
bic	;>?i
bici	?B8j
bieden	ZGQ?
bieden we	ZGQ?
bien	V65j
bien _ votre	jH87
bien reçu	ZFM6
bien reçu votre	ZKK=
big	D@Aa
biglietto	ab6=
bij _ #	7_3Q
bij _ betal	7E0r
bij _ betalen	[-IP
bij _ binnen	M<c<
bij _ boeken	[CM5
bij _ brief	>CAb
bij _ factuur	B?bB
bij _ gemeente	BLaF
bij _ in	=]ZC
bij _ incasso	>Nf>
bij _ op	f:W1
bij _ ophalen	OFZ8
bij _ per	>FXU
bij _ uw	:<aJ
bij _ van	8b:J
bij _ verzekeraar	TKT;
bij _ zorgverzekeraar	Y<KN
bij aflever	[?Q7
bij automatische	>Nf>
bij automatische incasso	>Nf>
bij betal	=GUW
bij de	]*NJ
bij deze	9;W^
bij deze brief	>CAb
bij factuur	Gf=8
bij factuur #	Gf=8
bij het boeken	[CM5
bij het ophalen	OFZ8
bij lever	_J4M
bij met	a5Q-
bij met betalen	a5Q-
bij niet	=3:j
bij ons	c39W
bij oplever	@KaC
bij opname	@Ge8
bij te	>;Ha
bij te betalen	F<@d
bij u	:XL]
bij u in	@^ET
bij uw	T.[D
bij uw betal	;G9i
bij uw verzekeraar	UKR>
bij uw zorgverzekeraar	Y<KN
bijbetal	fC?:
bijbetal _ ¤	dEA<
bijbetal van	dEA<
bijbetal van ¤	dEA<
bijbetalen	ZBQ-
bijbetalen :	EDb9
bijbetalen : ¤	EDb9
bijbetalen _ ¤	EDb9
bijdrage	G*UW
bijdrage _ dit	XBT8
bijdrage _ ingehouden	aM?L
bijdrage _ ¤	ZG8^
bijdrage voor	SA^+
bijdrage voor dit	XBT8
bijdrage wlz	_K?G
bijgevoegd	V9a6
bildung	dFB;
bildung _ teilhabe	dFB;
bildung und	dFB;
bildung und teilhabe	dFB;
bill #	<CDa
bill :	Z9PG
bill _ #	"b=Y
bill _ :	2B?n
bill _ a	=AWU
bill _ and	SSY4
bill _ at	J?_H
bill _ been	aY7>
bill _ for	Ef9J
bill _ from	2dFU
bill _ full	eD=C
bill _ hold	EAe9
bill _ insurance	L<[O
bill _ issu	Hc?<
bill _ it	CJd<
bill _ keep	WQH@
bill _ on	HRa?
bill _ our	DHg:
bill _ paid	_>L=
bill _ pay	I@g@
bill _ the	>WYF
bill _ this	_7],
bill _ to	7WTN
bill _ twice	EaD?
bill _ visa	JI_>
bill _ you	6Lo6
bill _ zero	;aI:
bill as	GLd<
bill but	=?i9
bill come	>JaI
bill date	-9=r
bill date #	AGLd
bill date :	;KHj
bill for	_c-A
bill for #	A=Fg
bill for the	;aBJ
bill for this	h@=7
bill has	Pc;M
bill has been	Te7?
bill in	h:L5
bill in full	eD=C
bill is	GXZ?
bill look	D]?L
bill medicare	aAM>
bill medicare and	XAN?
bill no	_M3T
bill no #	?]:L
bill number	>M=a
bill number #	EQ?Z
bill of	>J@f
bill on	=?hE
bill on hold	EAe9
bill paid	<Nf>
bill patient	:Ce;
bill pay	EHa?
bill payment	>FU[
bill period	DEEa
bill please	SVL:
bill please keep	WQH@
bill please pay	JFg@
bill replac	F=i;
bill replac the	H?e?
bill the	UXX<
bill to	x+;3
bill to :	@HH_
bill until	CLaC
bill was	UPQ<
bill was paid	Z?R=
bill withdrawn	0b]%
bill you	Ab7S
bill you twice	EaD?
bill your	U8c/
bill your insurance	X=^2
bill zero	IJa?
bill ¤	:aJM
bill ¤ zero	;aI:
bill's	=FI^
biller	;CDi
biller #	@FGc
billete	[l13
bimestre	F2Ll
bin	7Q>d
bin clean	VKa:
binnen #	B?ZP
binnen # uur	B?_D
binnen # weken	KN@a
binnen _ bedenktijd	Fa@G
binnen _ maanden	FI:f
binnen _ monat	JJ<d
binnen _ tagen	DBd@
binnen _ uur	B?_D
binnen _ weken	EG@e
binnen _ werkdagen	AFAa
binnen _ wochen	MO=c
binnen de	:ZQL
binnen de bedenktijd	Fa@G
binnen drie	GJ=c
binnen eine	JJ<d
binnen eine monat	JJ<d
binnen en	aE:U
binnen is	9DeJ
binnen vierzehn	IEg8
binnen vierzehn tagen	IEg8
bins	@@@g
biotonne	<89h
birba	Ia@C
birch	CDGa
bird	DAAb
bis	@8Em
bis # #	JJGa
bis # auf	JKCa
bis # bei	IJAa
bis # eur	B=f<
bis # gewähren	NN>b
bis # mit	KO@a
bis # märz	GKg7
bis # ohne	KM?b
bis # zu	GCcA
bis _ #	9?Md
bis _ auf	JKCa
bis _ bei	IJAa
bis _ ende	;DaJ
bis _ eur	B=f<
bis _ gewähren	NN>b
bis _ januar	MM@_
bis _ mit	KO@a
bis _ märz	GKg7
bis _ nicht	GE;e
bis _ ohne	KM?b
bis _ pay	FK7i
bis _ zahlung	LLh6
bis _ zu	GCcA
bis ende januar	MM@_
bis freitag #	MM?b
bis längsten	GLBa
bis pay	@J4p
bis pay #	BK6m
bis spätesten	JI9f
bis spätesten #	MO=c
bis zum	3@SZ
bis zum #	8AUV
bis zum ende	;DaJ
bis zum pay	LM:d
biscuit	5A=m
bise	B>Cb
bisher	%7Ua
bisher nicht	AHd7
bisherig	6=k?
bisogno	dK<F
bit	TD;]
bite	8D>l
bite _ :	?HDd
bitte	9S^L
bitte _ #	=>Na
bitte _ an	IF@_
bitte _ angeben	G<<e
bitte _ anpassen	=Gj6
bitte _ bar	)2v-
bitte _ beachten	DR@U
bitte _ betrag	DCaE
bitte _ bezahlen	EaS:
bitte _ die	E[[2
bitte _ einzahlen	a?NB
bitte _ gegenstandslo	E9VS
bitte _ ihre	F>aD
bitte _ kopie	JEe8
bitte _ qr	>If=
bitte _ selbst	FNj:
bitte _ wir	AGc?
bitte _ zahlen	ZBW<
bitte _ zum	>HI_
bitte _ überweisen	w=2:
bitte _ überweisung	B=k<
bitte abtrennen	JBa=
bitte abtrennen und	JBa=
bitte als gegenstandslo	E9VS
bitte an	FKh;
bitte an die	GLk3
bitte ausgefüllt	BCh8
bitte bar	6GfD
bitte betrachten	Jg8@
bitte betrachten sie	Jg8@
bitte bis	?GM]
bitte bis zum	?KJ]
bitte den	;:=g
bitte die	:?]L
bitte diesen	DCaE
bitte diesen betrag	DCaE
bitte eine	JEe8
bitte eine kopie	JEe8
bitte für	F>aD
bitte für ihre	F>aD
bitte gleichen	=Bd@
bitte gleichen sie	=Bd@
bitte in	8Ej8
bitte mit	=ENZ
bitte nicht	iX<)
bitte nicht bezahlen	Oc1@
bitte nicht einzahlen	cD=I
bitte nicht überweisen	x<.:
bitte noch	CKj<
bitte noch selbst	HObD
bitte nur	EO]>
bitte selber	BDd>
bitte selbst	9HTW
bitte selbst zahlen	AIg>
bitte sorgen	bA;K
bitte sorgen sie	bA;K
bitte stet	HE>b
bitte stet angeben	HE>b
bitte vernichten	<gE1
bitte vernichten sie	Hb?@
bitte wegwerfen	D_O7
bitte werfen	K_@H
bitte werfen sie	K_@H
bitte zahlen	?WB^
bitte zahlen sie	?WB^
bitte überweisen wir	AGc?
bitten	5EUW
bitten sie	IM@_
bitten um	HL@_
bizum	[4_A
bizum _ #	X@=R
bizum _ completado	??g6
bizum _ este	GMl1
bizum _ me	KGh5
bizum de	GHf8
bizum el	lKE2
bizum el #	lKE2
bizum gracia	aME>
bizum no	?<r)
bizum no completado	??g6
bizum no me	KGh5
bizum recibido	tE4)
black	CAEb
blad	>@Di
blad #	AGIc
blad # van	AGIc
blad _ van	AGIc
blatt	;ZA[
blatt #	>?Jg
bleiben	.'p@
bleiben #	<Di9
bleiben # ¤	<Di9
bleiben _ ¤	<Di9
bleibt	>'gG
bleibt _ #	HI>a
bleibt _ offen	gE7I
bleibt bestehen	A?g9
bleibt der	HHp0
bleibt die	>;dE
bleibt ein	<@QY
bleibt fällig	;6|"
bleibt nicht	gE7I
bleibt nicht offen	gE7I
blijft	K"hC
blijft bestaan	G=]G
blijft staan	53aL
blijft u	?Il2
blijft verschuldigd	?'z3
blijft voor	9EVa
blijven	2<_P
blk	@HKb
blk #	@HKb
blk # #	@HKb
blk _ #	@HKb
block	U:PN
block _ ten	aBa3
block of	aBa3
block of ten	aBa3
blue	<<8m
bluey	ECCa
board	1:8y
boat	9G?j
body	CB>d
body corporate	DCBa
boedel	Y>a7
boek	aC6Q
boeken	W=QD
boekhoud	?c?>
boete	=^V;
boete _ na	G]@H
boete ingetrokken	Hb<B
boiler	a=;M
boiler service	bFE>
bois	O27d
boleta	@bBD
boleta _ #	5]KJ
boleta del	?cM7
boleta del #	?cM7
bolletta #	??Ad
bolletta :	X?RD
bolletta : non	aCBJ
bolletta _ #	0N6h
bolletta _ a	]=IH
bolletta _ chiusura	IHh7
bolletta _ da	?DeA
bolletta _ di	AKaD
bolletta _ domiciliata	Q=[?
bolletta _ e	CBcE
bolletta _ luce	cH<B
bolletta _ non	cN<G
bolletta _ pagata	a>W8
bolletta _ va	]@GB
bolletta _ ¤	<BQ[
bolletta _ è	27v7
bolletta ancora	BEaC
bolletta da	?>i5
bolletta della	cH<B
bolletta della luce	cH<B
bolletta di	5WUN
bolletta di chiusura	IHh7
bolletta domiciliata	t:21
bolletta già	dKB8
bolletta già pagata	dKB8
bolletta n	3O;a
bolletta n #	7U?[
bolletta non	JI_.
bolletta non domiciliata	;BeC
bolletta non pagata	FBbE
bolletta non è	2@r8
bolletta precedente	]<J:
bolletta va	=JaI
bolletta va pagata	=JaI
bolletta è	mO1<
bollette	2>o?
bollette _ sono	JMa=
bollette precedenti	9Ev)
bollette precedenti sono	JMa=
bollettino	JHh8
bollettino _ :	WL@W
bollettino _ c	>;]Q
bollettino _ l'importo	cL<L
bollettino _ non	eD?6
bollettino _ più	La@B
bollettino allegato	]A=Y
bollettino di	<<RX
bollettino non	ZaE7
bollettino non più	La@B
bollettino postale	8JbJ
bollo	)TaK
bollo _ #	9i3E
bollo _ in	?F[L
bollo _ zero	-.u.
bollo assolta	?F[L
bollo assolta in	?F[L
bollo auto	_C9T
bollo ¤	,-q=
bollo ¤ zero	-.u.
bolzano	?AAd
bomba	gF6B
bon _ #	:HcE
bon _ a	[AS@
bon _ déduit	TLS;
bon cadeau	aCT9
bon d'achat	TA_0
bon d'achat a	[AS@
bon d'achat déduit	TLS;
bond	P;JX
bond _ je	RI[?
bonifica	;?Q[
bonificación	&lEE
bonificación #	;l?1
bonificación # %	;l?1
bonificación _ #	GcJ7
bonificación _ %	;l?1
bonificación del	GcJ7
bonificación del #	GcJ7
bonificación por	@=j6
bonificado	9l=1
bonificado _ #	9l=1
bonificado al	9l=1
bonificado al #	9l=1
bonificamo	KNi5
bonificamo el	KNi5
bonifici	hB=9
bonifico	/9]^
bonifico _ entro	BMe<
bonifico _ il	;F7m
bonifico _ it	@OKa
bonifico _ non	@Kc=
bonifico _ rid	AKj3
bonifico _ è	UL[6
bonifico a	KLg9
bonifico bancario	4HXQ
bonifico del	bHP2
bonifico del #	bHP2
bonifico entro	DK7l
bonifico entro il	EKAc
bonifico per	?II]
bonifico ricorrente	aLS6
bonifico sdd	?Kf8
bonifico sdd non	@Kc=
bonjour	I;Bg
bonne	@_S?
bonne année	FE<d
bonne arrive	?g?7
bono	YTZ9
bono _ #	h<J5
bono _ :	6Bp1
bono de	a@S;
bono de #	a@S;
bono social	0?QZ
bonu	A6O[
bonu _ :	=A<f
bonu _ applicato	^MH<
bonu sociale	E<WP
bonu sociale applicato	^MH<
book _ #	4AAs
book _ on	HgF8
book for	AFGa
book for #	HIHa
book show	@GRW
bookkeep	D>Ca
booster	BJ@d
booster due	DL@a
boot	ABAd
borehole	FDCb
borg	l5I/
borg _ niet	JJc@
borg terug	A?j6
borgo	?ACc
borne	Y9>P
borough	98Le
borrador	3}'+
borrow	A?@b
borrower	=D@h
borrower :	=D@h
borsa	CJn0
borsa regionale	ELk3
borsellino	^7d)
both	9?6t
bought	8<6n
bounc	I?n2
boursier	=_M=
bovenstaand	QF[7
bovenstaand bedrag	QF[7
bowl	9<_M
bowl club	9<_M
box	X12e
box #	:@>k
box _ #	?N?d
bozza	4w-,
brace	K_3M
brake	DBAc
brake pads	DBAc
bramble	GaAD
branch	38W^
branch #	CDCe
brandl	^:8a
brandstof	=:^Q
brandt	<<>o
brauchen	a<DM
brauchen _ nicht	XF?V
brauchen _ zu	aDK>
brauchen nicht	eDD=
brauchen nicht zu	aDK>
breakfast	DKGb
bremsbeläge	<=Bg
brendan	>GFa
brengen	36fH
brengen we	89s.
brengen wij	DF?f
brengen wij ¤	IM5h
bridge	8BBj
brief	5H3p
brief _ u	H_=S
brief is	Da;H
briefje	L^=O
bright	BACb
bring	1;Gj
bring _ account	;CYN
bring a	EF<d
bring the	CL@e
bring your	<CZM
bring your account	=CaJ
bringen	=B@d
bris _ glace	ZKR=
bris de	ZKR=
bris de glace	ZKR=
broadband	46La
broadband :	KDb@
broken	CDAb
broker	DB?b
bronze	CEFa
brother	?>@i
brought	'5Vb
brought _ :	5DdB
brought _ ¤	ADg4
brought forward	*9Ya
brought forward :	5DdB
brought forward ¤	ADg4
brouillon	:z,.
brutto	44Qa
brändli	AAEc
brömmelkamp	XB?U
bso	HE?d
btw	>&5~
btw #	FFBc
btw # %	FFBc
btw _ %	FFBc
btw vrijgesteld	G?Gb
buchen	YA^5
buchen # ¤	HM@[
buchen _ betrag	gK<>
buchen _ die	:Kf?
buchen _ wie	gL<;
buchen _ wieder	<Kd?
buchen _ ¤	HM@[
buchen den	kJ;:
buchen den betrag	gK<>
buchen nicht	=EWN
buchen nicht ab	=EWN
buchen wir	NBa;
buchen wir die	:Kf?
buchen wir wie	gL<;
buchen wir wieder	<Kd?
buchhaltung	3lG5
buchung	EbA<
budget	RaB@
buen	B?[O
build	=HXW
build _ to	CNaI
build society	>IYV
build society to	CNaI
buiten	-:iU
buiten _ bundel	<MUT
buiten de	2;nE
buiten de bundel	<MUT
bulb	HJEa
bulk	k3@7
bulk _ no	h99=
bulk bill	l4A/
bulk bill no	h99=
bulletin _ versement	QRV@
bulletin ci	aG;U
bulletin de versement	QRV@
bulletin qr	GD9d
bundel	<MUT
buon	L?UN
buon fine	M@[C
buona	3;Wa
buongiorno	>ABd
buono	Y5Y?
buono _ differenza	V<^8
buono regalo	]AR2
buono usato	V<^8
buono usato differenza	V<^8
bupa	ZBW?
buraliste	>HQV
buraliste agréé	?HTR
bureau	5EUY
bureau _ poste	>Aj4
bureau de	>Aj4
bureau de poste	>Aj4
buren	<Z;V
burial	E@Ad
bursar	AAEd
bus	M:4b
bus #	;CFd
busines	U6GW
busines _ before	HMc>
busines days before	HMc>
busse	Ca;E
busta	^>CN
busta _ la	:IfL
busta paga	_AN3
busta paga la	:IfL
busy	CCDa
busy bees	CCDa
but	+2eW
but _ bank	@MVU
but _ still	KLc;
but _ the	C?cD
but not	C?bE
but not the	C?cC
but the	8I]O
but your	>MUX
but your bank	@MWT
butti	-kN;
butti pure	6g?>
button	DAEc
buurt	HN?_
bußgeldstelle	;;aZ
bv	98<l
by #	:HKl
by # april	AL2v
by # august	GM9i
by # dec	EG=e
by # feb	@J:o
by # february	7I:}
by # jan	CM1s
by # january	@KFk
by # june	<?o5
by # march	<J4s
by # th	KLCa
by :	NG/i
by : #	6K7r
by _ :	LGe7
by _ april	AL2v
by _ at	aLb/
by _ august	GM9i
by _ bank	.FdM
by _ before	:Lm2
by _ credit	cFG:
by _ date	=H^L
by _ debit	dGO<
by _ dec	EG=e
by _ denplan	ZJR<
by _ direct	fNE7
by _ due	IMaA
by _ feb	?J:p
by _ february	7I:}
by _ invoice	DaDJ
by _ jan	CM1s
by _ january	?KEl
by _ june	<?o5
by _ landlord	dK;B
by _ march	<J4s
by _ method	EOb@
by _ mortgage	hH9=
by _ no	ak8/
by _ on	aa7C
by _ or	=GcE
by _ order	kFO+
by _ owner	IKn2
by _ th	KLCa
by _ to	=JXQ
by _ under	_7]6
by _ with	WG_;
by _ ¤	F?2l
by adjustment	Ah>8
by another	EOb@
by another method	EOb@
by banker's	aIN9
by banker's order	aIN9
by bpay	[L>R
by card :	:Nn1
by card on	EK:g
by card ¤	'J<u
by cash	MOc=
by cash or	MOc=
by check	:KUZ
by cheque	<KeA
by council	@eB=
by credit	[ZJ:
by credit card	aNQ;
by customer	HEc>
by direct	dGO<
by direct debit	dGO<
by february	4H>s
by february #	4H>s
by friday	?DSW
by friday #	EH3q
by insurance :	^NM;
by invoice	Er-4
by invoice #	GbA>
by itself on	aMI?
by jan	DK7l
by jan #	DK7l
by january	<G;l
by january #	<G;l
by mail	>GZN
by march	FNGa
by march #	FNGa
by medicare	dC;I
by mistake	7h<@
by our	C?_J
by patient	YM[8
by payer	J:hA
by phone	>CXP
by policyholder	HMc=
by policyholder :	HMc=
by post	@B5n
by stand	dJQ4
by stand order	dJQ4
by telephone	DJaC
by the	RaS>
by the #	8DDl
by the due	IMaA
by then	=B5o
by transfer	ELbB
by vhi	aD@A
by you	M<F]
by your bank	.FdM
by your denplan	ZJR<
by your landlord	dK;B
by your mortgage	hH9=
bénéficiaire	^D=a
bénéficiez	=W^=
bücher	3KfP
büro	BB>d
c	=QDc
c #	2ZFV
c # #	?PaI
c _ d	CIb?
c c	Q7[F
c o d	CIb?
c'est	ES>_
c'est la	9F:g
c'est le	aF=P
c'est votre	aKG>
c'è	b1;_
c'è _ da	f5@H
ca	_HG@
cabe	HLAa
cabe recurso	HLAa
cabin	=H>g
cabinet	T8LW
cabinet _ mutuelle	JOaB
cabinet votre	HNc<
cabinet votre mutuelle	JOaB
cada	T?>_
cada mes	oJ57
cadastrale	@ECa
cadeau	dYD-
cadeau abonnement	h;D0
cadeaubon	]5a*
cadeaubon _ nog	YBP=
cadeaubon verzilverd	YBP=
cadeaubon verzilverd nog	YBP=
caducada	;@g9
caducado	8Hn<
caducado y	HLaB
caf	V>_3
cahier	=FM[
cahier de	>GOX
caisse	aK?H
caisse #	cF?A
caisse d'allocation	;AK_
caisse maladie	aGAI
caja	f'GP
caja #	iB66
caja _ #	bKD?
caja el	bKD?
caja el #	bKD?
cajero	2BjD
cajero o	;KaO
cak	=aY:
cak _ de	DbX5
cake	CBFa
calculée	EJ?a
calendario	9?=m
call	=JL_
call #	IFdB
call # #	9GgG
call _ #	6?n@
call _ automat	MNf:
call _ charge	EU^;
call _ with	KOaA
call _ you	JH@c
call _ your	ZW=I
call _ ¤	?C?b
call from	aJ?H
call off	IgB6
call our	MNf:
call our automat	MNf:
call out	9PKW
call out charge	EU^;
call the	JJ@^
call to	?DR[
call us	9I_L
call us with	KOaA
calle	?BFd
calle _ #	AEId
calloway	@A?g
callum	B@Ce
cambia	44fa
cambiar	>REZ
cambie	@Dm2
cambio	]6/X
cambio _ #	hGB8
cambio de	8B@k
came	<;Gh
came _ ¤	FI?c
came to	HJBa
came to ¤	HJBa
camera	<:@h
camp	N94f
camper	@C>g
campo	?GCb
campu	;B4k
campu _ #	BG?c
campu noord	DD?a
can	@BTa
can _ cancell	OOj6
can _ drop	LMd;
can _ it	XG9Y
can _ longer	<BM[
can _ made	KO:e
can _ this	KNf:
can _ to	FNd=
can be	2EUY
can be cancell	OOj6
can be made	KO:e
can ignore	HNr-
can ignore the	KOg:
can no	<BM[
can no longer	<BM[
can see	aG@A
can you drop	LMd;
can't	9;@j
can't _ it	IHCa
can't _ the	BJBa
canada	?DFd
canali	=D^K
cancel	W9VO
cancel _ order	MKe<
cancel _ penalty	H=l5
cancel any	JNk4
cancel it	XM[?
cancel the	HaY=
cancel this	C?k6
cancel your order	MLe;
cancela	EDaE
cancelación	=2cK
cancelación : #	IKaB
cancelación _ #	IKaB
cancelada	Md9K
cancelada _ factura	YGP=
cancelada _ se	MAf;
cancelada esta	YGP=
cancelada esta factura	YGP=
cancelada no	MAf;
cancelada no se	MAf;
cancelada por	7jF6
cancelada sin	Gg>>
cancelado	aa'A
cancelado _ #	7iU1
cancelado _ el	>eDB
cancelado ante	Fg:B
cancelado en	o42.
cancelado por	Ae=J
cancelar	39p;
cancelar el	=GTR
cancelar en	;@j2
cancelar la	MDh;
cancelaremo	ME=d
cancell	5lT6
cancell #	Aea'
cancell # #	BgO.
cancell :	Jk55
cancell _ #	<Tc<
cancell _ are	69l8
cancell _ customer	HEc>
cancell _ despatch	KQ[@
cancell _ dispatch	LbAB
cancell _ do	Bg=E
cancell _ is	F?j5
cancell _ less	HIb@
cancell _ no	Kb?C
cancell _ not	>f>?
cancell _ payer	J:hA
cancell _ you	CV?W
cancell after	I=h<
cancell and	H^;W
cancell and you	N_@I
cancell appointment	<>eA
cancell appointment are	<>eA
cancell before	Kb@B
cancell before dispatch	LbAB
cancell by	?9]P
cancell by customer	HEc>
cancell by payer	J:hA
cancell do	>f>?
cancell do not	>f>?
cancell from	LZ[:
cancell if	NLm2
cancell if the	OMd;
cancell please	>aL;
cancell see	Lg;:
cancell so	E]?X
cancell the	F]K?
cancell with	FFaC
cancell within	H^I@
cancell your	C?]M
cancellata	Bi:9
cancellati	:h@3
cancellation	5-aU
cancellation _ non	G8cL
cancellation charge	@6VO
cancellation fee	I=aF
cancellation for	G8[U
cancellation for non	G8cL
cancellazione	ICb?
canna	BCFb
canna fumaria	BCFb
cannot	03z)
cannot _ it	LEa?
cannot _ used	MOa@
cannot be	>Nf?
cannot be used	MOa@
canone #	<EKn
canone _ #	:DCe
canone _ non	B9k9
canone _ è	VHV8
canone di	>ZGS
canone tv	P=UO
canone tv non	HDb?
canone tv è	VHV8
canone è	N>OV
cantidad _ indicada	VAU>
cantidad arriba	VAU>
cantidad arriba indicada	VAU>
cantidad que	>CWY
cantine	V3HV
cantine _ :	N<ZA
cantine _ fermée	AHFa
cantine _ mars	XLU>
cantine _ mois	XKO<
cantine d'octobre	VGU3
cantine d'octobre :	VGU3
cantine de	OG^3
cantine de mars	XLU>
cantine du	XKO<
cantine du mois	XKO<
cantine est	cD=H
cantine et	EId@
cantine octobre	GEa3
cantine octobre :	GEa3
cap	VB?T
capaciteitstarief	?A?g
caparra	a,Z9
caparra _ il	WJ@V
caparra _ saldo	R:a8
capital	289p
capital _ #	:DCi
capital de	@JIb
capital de #	@JIb
capitale	S,_K
captain's	BC@e
car	?JJ[
car insurance	FJCa
card	A;Dl
card #	FB;_
card :	;BgP
card : visa	2J]W
card ;	:MTV
card _ #	HPaH
card _ be	]L>I
card _ been	?b@C
card _ can	7Jf@
card _ declin	=Lh:
card _ file	d7W2
card _ hand	DNb?
card _ have	aHT;
card _ in	^Ja4
card _ keep	XLS@
card _ not	<J_Q
card _ reception	BLcB
card _ that	_IS8
card _ the	TD6a
card _ visa	2J]W
card _ you	nJJ0
card _ ¤	ANe>
card by	BIbA
card cheque	-L^c
card cover	YIM?
card detail	LCm/
card ending in	aKW4
card for	aFHL
card has	:Jj=
card have	?aCB
card issuer	DNc=
card machine	pJD4
card on	Z8TF
card on file	d7W2
card or	=KAf
card payment	fEa#
card payment can	7LaK
card saved	TN[<
card saved in	TN[<
card so	GCj-
card so that	_IS8
card statement	C7=f
card to hand	DNb?
card was declin	CMb?
card we	aFV1
card we have	aHT;
card we keep	XLS@
card you	_Ha0
card ¤	'J<u
card ¤ #	'J<u
cardiologica	=@9f
care	cC_6
care #	eI=<
care _ the	cGC=
care approv	Bb?A
care of	]A6Q
care of the	cGC=
carencia	CGf9
carer	@DDb
caretaker	BB=e
carga	k70H
carga _ mes	cL>@
carga cada	cL>@
carga cada mes	cL>@
cargado	sA25
cargado _ cuenta	cFA=
cargado _ su	iG2E
cargado en	mB79
cargado en cuenta	cFA=
cargado en su	lI8D
cargamo	hL;<
cargan	RI^9
cargar	)Ev>
cargar _ recibo	>Kh8
cargar _ su	@JbI
cargar en	@JbI
cargar en su	@JbI
cargaremo	cEL1
cargaremo #	kM5E
cargaremo # ¤	kM5E
cargaremo _ cuenta	AMaF
cargaremo _ recibo	fK<F
cargaremo _ su	eL=A
cargaremo _ ¤	kM5E
cargaremo el	eK=E
cargaremo en	[JP9
cargaremo en cuenta	AMaF
cargaremo en su	eL=A
cargará _ la	oN?5
cargará en la	oN?5
cargo #	fDA?
cargo # #	fDA?
cargo :	iK@8
cargo : #	iK@8
cargo _ #	kCL3
cargo _ :	gK7E
cargo _ a	e<C6
cargo _ asegurado	=Kl5
cargo _ cliente	=Dl2
cargo _ cuenta	n@L0
cargo _ en	<Dg@
cargo _ huésp	?MbE
cargo _ la	g<AB
cargo _ paciente	4CBf
cargo _ quien	aLAD
cargo _ su	dEL-
cargo _ tarjeta	K=c4
cargo a	a<U"
cargo a la	nJ4@
cargo a su	aFU/
cargo a tarjeta	I=d5
cargo automático	S<Y.
cargo automático a	UAQ;
cargo de	i8H8
cargo de la	a:KE
cargo de quien	aLAD
cargo del	<0dO
cargo del asegurado	=Kl5
cargo del cliente	=Dl2
cargo del huésp	?MbE
cargo del paciente	4CBf
cargo el	?Nd:
cargo en	|@<'
cargo en cuenta	n@L0
cargo en su	bM@F
cargo fijo	98/n
cargo por	.j;S
cargo rechazado	;KeI
cargo rechazado en	;KeI
cargo recurrente	Z5Q,
cargo recurrente a	|A"?
carico	d/]3
carico _ #	<Dk6
carico _ :	6Kg>
carico _ cliente	:GCb
carico _ comune	n>:0
carico _ dipendente	<Kf@
carico _ ditta	ZHS<
carico _ famiglia	;MbE
carico _ paziente	TGW>
carico _ ssn	jF79
carico del	_8P;
carico del cliente	:GCb
carico del comune	n>:0
carico del dipendente	<Kf@
carico del paziente	TGW>
carico del ssn	jF79
carico dell'assicurato	7EaN
carico dell'assistito	DBg9
carico dell'azienda	d@?;
carico dell'inquilino	7Dg;
carico dell'ospite	4Dl8
carico della	Z9HO
carico della ditta	ZHS<
carico della famiglia	;MbE
carico ¤	CDf;
carico ¤ #	CDf;
carmen :	YMU<
carnet	cEQ3
carnet _ #	dFT0
carnet de	dFT0
carnet de #	dFT0
carnevale	<D?f
caro socio	WGS?
carpintería	CADa
carretera	@1Ef
carri	]<-a
carrossier	_FF=
carrozzeria	YDS6
carrozzeria _ paghiamo	THY:
carrozzeria la	THY:
carrozzeria la paghiamo	THY:
carrozziere	TG[9
carry	AJ9j
carry on	CL?e
carta	i6f"
carta #	ZMa"
carta # scaduta	?Ac>
carta # transazione	^=M;
carta _ #	s@/4
carta _ addebito	=KfA
carta _ al	aDJ:
carta _ alla	?Kf;
carta _ credito	N6b:
carta _ il	V;j/
carta _ pago	-QOV
carta _ scaduta	8=k9
carta _ termina	VHY<
carta _ transazione	^=M;
carta _ è	AAk5
carta a	XA=U
carta che	bGR;
carta che termina	VHY<
carta come	dHD:
carta de	-QOV
carta de pago	-QOV
carta di	Y3_0
carta di credito	N6b:
carta non	A@m/
carta non è	FBg8
carta o	>NdA
carta registrata	b@R7
carta registrata scaduta	@FaC
carta è	HF_@
carte #	N[^"
carte # débitée	iC;6
carte _ #	T>WC
carte _ a	JHc6
carte _ crédit	:8]S
carte _ débitée	oB54
carte _ en	;9XX
carte _ expirée	<;fB
carte _ le	Ja.N
carte _ non	EGa?
carte _ ou	?KXP
carte _ pas	HKl4
carte _ refusée	8:Wa
carte _ se	gL;C
carte _ terminant	NIW@
carte _ à	dM=F
carte bancaire	VAa6
carte bancaire #	KH_2
carte bancaire le	bKCB
carte bancaire ou	?KZO
carte de	46Wa
carte de crédit	:8]S
carte enregistrée	i8Q.
carte enregistrée a	RLa:
carte enregistrée expirée	=?fD
carte enregistrée le	fA?@
carte expirée	?Ff=
carte le	nK;5
carte le #	nK;5
carte merci	KDa4
carte n'a	JOd;
carte n'a pas	JOd;
carte n'est	KKd?
carte n'est pas	KKd?
carte o	BBBd
carte ou	?J7i
carte présentée	cJ>?
carte présentée au	cJ>?
carte se	NIW@
carte se terminant	NIW@
carte visa	@?L_
carte vitale	EGa@
carte vitale non	EGa?
cartella	8lV,
cartella _ pagamento	<;e@
cartella di	<;e@
cartella di pagamento	<;e@
cas	75bM
cas _ paiement	JJh6
cas de	==[N
cas de paiement	JJh6
casa	Ce'R
casa #	?@=h
casa de	B=?d
case #	@CHb
case _ be	>Gg=
case _ clos	aY8>
case is	fT1D
case is clos	aY8>
case will	>Gf=
case will be	>Gg=
casero	?iE/
casero _ perdona	@i?1
cash	Z*HS
cash #	eIA:
cash # #	eIA:
cash _ #	_IY4
cash _ cheque	:JPa
cash _ mott	XJO?
cash _ the	<F_K
cash _ this	UBg0
cash cheque	;NXX
cash j	XJO?
cash j mott	XJO?
cash or	4@Q]
cash please	B@]H
cash through	ENd:
cash through the	ENd:
casilla	;<W^
caso _ de	>]Q7
caso _ ritardo	JJ5g
caso di	<=YS
caso di ritardo	JJ5g
caso omiso	=aKI
caso omiso de	>]Q7
cassa	[96d
cassa automatica	VKa6
cassa malati	MAAd
casse	;IHg
cassiere	WGS?
cat	:5:m
catastral	=<?i
catastral #	FGEc
categoría	?GS[
categoría especial	EMY@
causale	@A9g
causale :	CFBa
cauzionale	V=a3
cauzionale :	[JN>
cauzionale non	DEaF
cauzione	h;J4
cauzione non	GEc<
cave	?@Be
cb	]0k%
cb #	a<U:
cb # débitée	eC8?
cb _ débitée	eC8?
cbu	dJ<@
cbu _ en	^K<H
cbu terminada	^K<H
cbu terminada en	^K<H
cc	CBBb
cdmx	>;?h
ce #	9?Ek
ce _ :	eCI5
ce _ ci	:^a;
ce _ de	Yj94
ce _ est	JUa4
ce _ je	bGD>
ce _ la	IF9g
ce _ le	FD3k
ce _ merci	XKU=
ce _ ne	D=]R
ce _ sera	bIHA
ce _ vous	;FcD
ce compte	<Kh=
ce contrat	BaAD
ce courrier	;PSQ
ce document	^G7W
ce délai	DCDa
ce dépannage	O?a7
ce formulaire	LMb?
ce jour	Z9X?
ce jour :	gG<8
ce loyer	dCC;
ce mois	;eQ7
ce mois ci	:^a;
ce montant	BKBd
ce montant sera	bIHA
ce que vous	@IaI
ce rappel	B=eA
ce titre	D[1g
ce titre de	Jd?J
ce trimestre	]=U8
ceci	Jg8F
ceci _ pas	LY?P
ceci n'est	LY?P
ceci n'est pas	LY?P
cedar	:CBb
ceduto	CDa@
celle	7aOG
celle _ #	?Ig8
celle ci	=iK,
celle de	=Ge>
cello	c=AG
celui	<X_9
celui _ #	E^M>
celui du	E^M>
celui du #	E^M>
cemetery	D?Cd
cena sociale	WGS?
center	@BCa
centraal	Z@O:
centraal beheer	Z@O:
centre	O7+f
centre _ du	FIDa
centre de	AFDa
centre hospitalier	DG<f
centrepay	_CU5
centrepay deduction	WC[<
centro	]D6[
ceramic	?ACe
cero	Tp"9
cerrada	@JKb
certifi	FD@_
certificado	9n?/
certificado _ donativo	BcC:
certificado de	:o71
certificado de donativo	BcC:
certificat	EF=d
certificate	A@Ga
cessata	=N]X
cessato	G?g8
cession	WEc6
cestini	?eC;
cestini pure	?eC;
cet _ d'échéance	KaBA
cet _ de	CWX:
cet _ ne	>V6W
cet appel	CWX:
cet appel de	CWX:
cet avis	>a9Q
cet avis d'échéance	KaBA
cet avis ne	>V6W
cette	iZ::
cette _ ?	9?aK
cette _ a	dX*P
cette _ annule	JCbH
cette _ comme	a<U0
cette _ est	][9F
cette _ la	7eL;
cette _ merci	K]N5
cette _ n'est	ICg5
cette _ pour	aK@R
cette _ sera	aJIA
cette _ sous	LM>b
cette _ vous	YW@B
cette année	Ee6O
cette cotisation	e?>=
cette date	N>aG
cette dernière	XVI@
cette dette	DaF@
cette facture	jVD+
cette facture ?	:FeA
cette facture a	^]0B
cette facture annule	JCbH
cette facture est	[^>=
cette facture merci	V>WD
cette facture n'est	ICg5
cette licence	SD[>
cette note	Na=M
cette relance	A4v+
cette réparation	YEa4
cette somme	TP=Y
cette somme a	aCGD
cette somme est	WG@Z
cette somme sera	gKJ>
cette somme sous	LM>b
cette échéance	a<S4
cfa	FJDa
cfdi	+v]*
cfdi cancelado	7s:2
cfdi que	LEaB
ch	?DId
ch #	@GKb
ch # #	@GKb
ch _ #	@GKb
chair	7@De
chambre	97M_
chambre particulière	=9OZ
chang	<VMP
chang _ #	BJIb
chang _ mind	BW@O
chang on	BJIb
chang on #	BJIb
chang your	@V?S
chang your mind	BW@O
change	a/EO
change :	jI77
change _ #	aF@C
change _ amount	<Ng<
change the	<Nf=
change the amount	<Ng<
chantier	:g=M
chapa	5>gA
chapel	EDGc
chaque	X37a
chaque mois	cHQ4
chara	FBFa
charg	b;TA
charg #	M^9Q
charg : #	5K;l
charg : ¤	eKD3
charg _ #	^B;U
charg _ :	N9n2
charg _ card	f?]3
charg _ full	_:V=
charg _ in	IZ@R
charg _ on	[I_5
charg _ the	dV>=
charg _ this	e8CJ
charg _ you	4Dg?
charg _ your	Za<2
charg _ ¤	YBT@
charg at	AFb>
charg at ¤	5IaG
charg by	EKf;
charg courant	5DSb
charg for	6RHY
charg for the	K_=F
charg from	BLaB
charg from #	BLaA
charg in	Z:VG
charg in full	_:T>
charg on	RZ9K
charg on #	hKA;
charg revers	ARd8
charg the	aMH>
charg to	~4A"
charg to card	hA?:
charg to the	g@?@
charg to your	gG><
charg ¤	dD3O
charg ¤ #	dD3O
charge	9b:b
charge #	<3^Q
charge # #	@IGd
charge # night	A=ZI
charge # ¤	3Nn7
charge :	<BLa
charge : #	9NL_
charge : ¤	4A5q
charge _ #	L8Fa
charge _ :	6aIO
charge _ as	CWU>
charge _ been	Fg:?
charge _ cancell	DZS>
charge _ de	YK?R
charge _ has	Jd;B
charge _ hw	GA?b
charge _ l'assurance	2HdS
charge _ la	N@b?
charge _ le	mD75
charge _ night	A=ZI
charge _ not	I?h<
charge _ paid	aENB
charge _ par	?Kl/
charge _ patient	b=P*
charge _ stand	HCe;
charge _ the	7fC?
charge _ time	Dc=F
charge _ totalité	jF6@
charge _ tw	W@V:
charge _ votre	mH4P
charge _ wk	@]Y<
charge _ you	YEV1
charge _ zero	<<h8
charge _ ¤	S68h
charge and	SEa5
charge and you	UMY7
charge cpas	SFY3
charge de	bEO)
charge de la	_FS+
charge du patient	LJf.
charge en	cF;G
charge en totalité	cF;G
charge for the	8aGJ
charge for you	XFP?
charge has	FbE=
charge has been	Fg:?
charge is	5dEK
charge is ¤	?BBg
charge la	dLB<
charge my	FFg3
charge notice has	Ka?E
charge notice hw	GA?b
charge notice tw	W@V:
charge notice wk	@]Y<
charge of #	IN@_
charge par	H<TS
charge par l'assurance	2HdS
charge par le	mD75
charge par votre	mH5N
charge refusée	AIBa
charge still	HCe;
charge still stand	HCe;
charge the	TH_9
charge the card	UI]:
charge this	Dc=F
charge this time	Dc=F
charge to	aO:@
charge waiv	CWU>
charge waiv as	CWU>
charge was	[[P/
charge zero	rJ3.
charge zero ¤	rJ3.
charge ¤	82^[
charge ¤ #	J6J^
charge ¤ zero	1<p8
charge à	lI<0
charge à #	lI<0
chargeback	=Kb?
charity	:Th.
charity _ approv	Bb?A
charity care	:Th.
charity care approv	Bb?A
chat	AA<g
chauffage	>BFe
che	RJ/h
che _ a	:JH_
che _ con	cGK;
che _ ha	VBX@
che _ versa	aC?L
che _ è	CC8i
che ci	bH>H
che ha	bJ=K
che le	aME@
che non	FE@a
che resta	4FYU
che resta a	:JH_
che termina	]HO=
che termina con	]HO=
check	M:Oa
check # on	cOM>
check _ #	Q>CV
check _ :	YM>S
check _ agreement	YLT?
check _ ending	VKU?
check _ on	pI;3
check _ the	9>ZT
check _ to	;IMa
check account	aLW8
check account on	dMAB
check by	JKBa
check for	<Eg;
check in ending	VKU?
check is	=?bH
check need	bG><
check off	YLT?
check off agreement	YLT?
check or	:G]M
check out	AW?X
check payable	CJ<c
check payable to	CJ<c
check to	>CUY
check up	VD9Y
check up on	aIC@
checkout	f?I;
cheer	Z9:X
chemin	?CDb
chequ	H(kA
chequ _ not	A=j;
chequ _ to	<CaD
chequ are	;6]L
chequ payable	@J[H
chequ payable to	@J[H
chequ to	BF;g
cheque	0/{C
cheque _ bank	XOQ@
cheque _ debit	>Nd@
cheque _ it	PHa>
cheque _ the	?KPY
cheque _ transfer	@LLa
cheque _ ¤	U>YB
cheque for	R<a<
cheque for ¤	U>YB
cheque has	XGU:
cheque or	=JH^
cheque to	6A^N
cheque with	BLaC
cher	K9Kc
cher _ randonneur	UEX5
cher amis randonneur	UEX5
cher parent	=H:h
chez	6>7o
chez _ buraliste	CK@a
chez un	CK?b
chez un buraliste	CK@a
chf #	9JeH
chf # #	B@OY
chf # :	[Ap%
chf # zahlbar	*KaL
chf :	NC;[
chf : #	NC;[
chf _ #	I>D_
chf _ :	_Ao"
chf _ zahlbar	*KaL
chf zero	}9";
chi	:6Jr
chi _ l'addebito	@Jk3
chi _ la	;GUV
chi _ pagato	@KZL
chi ha	0DhO
chi ha l'addebito	BMb=
chi ha la	>Lf>
chi ha pagato	@KZL
chi non	GH5k
chi paga	6IVd
chi è	6FQa
chiamate	;BDi
chiami	<<t)
chiami il	EEk1
chieda	7<RX
chieda _ rimborso	CJg=
chieda il	CJg=
chieda il rimborso	CJg=
chiede	9=XX
chiede _ rimborso	CNaC
chiede il	>JUT
chiede il rimborso	CNaC
chiedere	9@NW
chiedere la	@H[I
chiediamo	aa4D
chiediamo di	JM=d
chiedo	@g@8
chiedo niente	@g@8
chien	9M@b
child	1DDh
child's	8a@T
childcare voucher	TF^:
chimney	ABEb
chipguthaben	_Ba.
chiropody	=@8k
chitarra	X4DY
chiusa	ao+-
chiuso	=X1a
chiuso il	K?B]
chiusura	=>dF
chiusura _ pagare	MJ_@
chiusura da	MJ_@
chiusura da pagare	MJ_@
choir	A@Ce
choisissez	DHcA
choos	<?:h
choose	>MZL
chose	=FPd
chq	u@a"
chq #	kB_"
christma	:DBg
church	DFAc
chèqu	V:OM
chèqu sont	;Gb?
chèque	P5fA
chèque _ #	l@Z+
chèque _ déduit	d@@>
chèque _ en	?M@b
chèque _ est	9Lg>
chèque _ l'ordre	0@RW
chèque _ mars	VGZ7
chèque _ par	KLc>
chèque _ tip	?Kl.
chèque _ virement	?KFa
chèque de	PCl,
chèque de #	@Jm2
chèque de mars	VGZ7
chèque encaissé	WBX9
chèque n	bBFK
chèque n #	bBFK
chèque ou	6HP_
chèque ou tip	?Kl.
chèque ou virement	?KFa
chèque prélèvement	BMaA
chèque retourné	FEi5
chèque à	=>M[
chèque à l'ordre	0@RW
chèque énergie	W@a-
chèque énergie déduit	d@@>
ci _ #	.Dl<
ci _ ancora	FKb=
ci _ la	^6OG
ci _ per	EaS;
ci _ à	HFaG
ci dessou	A4YX
ci deve	VQ8P
ci joint	99gF
ci pensa	fCE4
ci pensa la	fCE4
ci risulta	3<aQ
ci risulta il	EKd<
ci scusiamo	EaS;
ci scusiamo per	EaS;
ci sono	S8UH
ci è	R@JW
ci è pervenuto	TBV9
ciao	L;<d
ciclo	FH@a
cierra	0?Bn
cierra _ #	>DKa
cierra el	>DKa
cierra el #	>DKa
cierre	6BBh
cinco	?AH_
cinq	:<Ga
cinq ans	:>M[
cinque	K<^E
cinque anni	<:^J
circulación	EG?b
circular	@<9g
cita	B;aQ
cita _ sin	KCe:
cita anulada	KId;
cita cancelada	KDa@
citation	3g5<
city	W33^
city of	7BDh
civic	>J?f
civile	B?Bd
cjib	?5aT
cl	BKNa
clabe	@D?j
clabe #	ADIe
clae	@=Be
claim	N<eD
claim #	<C@h
claim :	cM:T
claim _ back	>Ki9
claim _ been	@AVV
claim _ full	_D:J
claim _ medicare	@HRV
claim _ pay	INa>
claim from medicare	@HRV
claim has	?AbO
claim has been	@AVV
claim in	_D:J
claim in full	_D:J
claim it	>Ki9
claim it back	>Ki9
claim please	INa>
claim please pay	INa>
claim the	?Me>
claim was	Wa=@
claim wc	WHQ@
claim wc #	WHQ@
claim your	IO^@
claimant	>JAb
clas	%YKZ
clas _ all	:gA:
clas de	A]>L
clas n	:gA:
clas n all	:gA:
clase	[4[?
class	Q=Bf
class vert	^HF=
classe	8=6p
classé	Ge@9
classé _ suite	Ge@9
classé sans	Ge@9
classé sans suite	Ge@9
classée	Gg>:
classée _ suite	Gg>:
classée sans	Gg>:
classée sans suite	Gg>:
clause	CDDc
clean	I6Cd
clean _ #	CGCd
clear	|HB)
clear _ #	m?=6
clear _ by	:DFf
clear _ five	GFi7
clear _ the	kF,I
clear by	=b;D
clear by #	JNEa
clear the	AC=f
clear this	VL>W
clear this by	;EHc
clearance	IFBa
clerk	:?>i
clerk _ the	?EDa
cliché	KH@a
cliché _ être	KH@a
cliché peut	KH@a
cliché peut être	KH@a
client	45ae
client #	@EBi
client # #	BIHc
client :	?EN^
client _ #	@HFe
client _ :	DMbB
cliente	9>cO
cliente #	;??m
cliente :	4^2e
cliente : #	4f?@
cliente _ #	/e>H
cliente no	8Pa2
cliente non	[BQ8
clienti	07Zb
clinic	X52Z
clinica	aDAD
clinique	F<>g
cliënt	@?>e
cliënte	>?<i
clos	BaIK
clos #	:?Eo
clos # #	CEGd
clos _ #	7;Bt
clos _ account	DgA6
clos at	DbB>
clos balance	>_;G
clos february	DILa
clos february #	DILa
clos the	DaBA
close	C?Bh
close of	HLGa
club	@:?m
club member	WLU9
club's	VAW9
club's account	XAX2
clínica	S:7f
clínica dental	DBGa
clôturé	E@f5
cm	=FJf
cn	=dX2
cn #	=dX2
cn # appli	K@aH
cn _ appli	K@aH
cnd	MI]?
cnd #	MI]?
cnesst	e9Q-
co	769p
coach	@:9o
coal	CDDb
cobertura	W2ZD
cobertura _ en	@LXT
cobra	ZfG.
cobra el	BDh@
cobra igual	E@e9
cobrada	f8P-
cobrado	~.4"
cobrado #	hDO8
cobrado _ #	fH=;
cobrado _ banco	aFCA
cobrado _ caja	aJ?D
cobrado _ cuenta	5Dk:
cobrado _ tarjeta	cJ:H
cobrado a	5Dk:
cobrado a cuenta	5Dk:
cobrado en	hG3C
cobrado en caja	aJ?D
cobrado por	l;6<
cobrado por banco	aFCA
cobramo	r:/6
cobramo _ su	j@76
cobramo por	jB78
cobranza	9A7j
cobrar	ODg%
cobrar esta	Bb>L
cobrar la	:>h?
cobraremo	mE,L
cobraremo el	aG:T
cobrarle	AaK7
cobrará	]^L)
cobrará _ la	RAY4
cobrará en	RAY4
cobrará en la	RAY4
cobrará nada	EdD9
cobrará por	cJ@E
cobro	NnQ%
cobro #	^;:M
cobro # #	eDA<
cobro :	M2d6
cobro _ #	Ep01
cobro _ a	Va;;
cobro _ automático	aDR:
cobro _ de	WD@U
cobro _ domiciliación	l296
cobro _ el	G7UZ
cobro _ su	eD8J
cobro automático	eFC;
cobro de	?e9M
cobro en	bNF?
cobro no	77^[
cobro por	p3;/
cobro por domiciliación	l296
cobro por su	aMAA
cochera	?6Wc
cod	AAAb
code	6ANf
code #	:QSV
code _ #	?BUZ
code _ the	VG?X
code so	VL_:
codice	?M9f
codice _ #	>CFj
codice avviso	@=Bg
codice cliente	CE:f
coefficient	:@=l
coeficiente	GFEa
col	>9@j
colaboradora	;9aM
colaboradora con	HL?_
cold	ECEa
colectivo	]JR9
colegiatura	S8TL
colegiatura _ cubre	_I7R
colegio	R>3i
coli	E5WX
colin	B@Da
colle	<?=g
collect	t9_"
collect #	MF>Z
collect # #	@IBg
collect :	SDY,
collect _ #	aCR@
collect _ amount	DIb?
collect _ direct	VKS@
collect _ from	QL_>
collect _ on	^D?M
collect _ payment	9OaT
collect _ your	SHb4
collect by	lE7:
collect by direct	fM:H
collect from	_?K@
collect from your	BJa?
collect on	aIS9
collect on #	hO@;
collect rent	@G^K
collect this	TGa2
collect through	VE]2
collect through your	YNa<
collect your	GLc=
collect your direct	>Me?
collect ¤	eEX8
collect ¤ #	eEX8
collectif	YA>P
collection	_5OH
collection #	B?d@
collection # #	H?f8
collection _ #	[=d3
collection date	fG6=
collection date #	bH?@
collection order	?G=d
collector	BA@g
collegato	dJ>?
college	;5;k
collegegeld	H7^R
collegegeld _ in	aM@I
collegegeld wordt	aM@I
collegegeld wordt in	aM@I
colli	B6=h
collège	DEAa
color	IMe:
colour	cFW6
combustible	M9@c
come	k91Q
come _ e	b<EH
come _ la	<a=N
come _ mese	aMAC
come _ of	pHA1
come _ on	;KLf
come _ solito	aHBB
come _ you	@K^J
come _ your	aB:H
come _ ¤	@I;i
come al	aHBB
come al solito	aHBB
come back	EEDa
come da	WI>a
come in	?FEd
come off	a<4O
come off your	aB:H
come ogni	[J;U
come ogni mese	aMAC
come out	qF>2
come out of	pHA1
come out on	<LMd
come sempre	gHC7
come to	4EMf
come to ¤	@I;i
comedor	W2RM
comedor _ octubre	VGY3
comedor de	]@]"
comedor de octubre	VGY3
comercializadora	CB?c
comercializadora de	CB?c
coming	D>7i
comision	;B^K
comisión _ mantenimiento	fEC;
comisión de	cF@E
comisión de mantenimiento	fEC;
comitato	TCY6
comitato genitori	TCY6
comité	DBBa
commande	Kc@L
commande _ avant	Hb@@
commande _ été	[[B?
commande a	[[B?
commande a été	[[B?
commande annulée	Ee>>
commande annulée avant	Hb@@
commande et	?]Q@
comme	~E)=
comme _ ne	cJF?
comme _ à	dI=?
comme convenu	^J;N
comme d'habitude	pD=.
comment	:IVW
commercial	1hU3
commercial :	:g8A
commercialista	D?Fb
commission	A]<P
commissione	'TaM
commissione per	9Gf@
commissioner	DE@b
commissioni	HKd=
committee	4S[H
committee has	D]@N
communale	A>;e
commune _ le	<BeA
commune de	;:=j
communication	1@Jn
communication _ #	<HEi
communication _ :	FMFa
communication structurée	=FaW
communication structurée :	FMFa
community	<?Ah
como _ los	bLAD
como _ no	IaBG
como _ para	VAT7
como _ tarde	>ECc
como garantía	>A9g
como justificante	A?g8
como muy	>ECc
como muy tarde	>ECc
como siempre	mD:8
como todo	bLAD
como todo los	bLAD
comp	MEY@
comp carrier	MEY@
compagnia	f>M/
compagnia _ tutela	VEV;
compagnia di	VEV;
compagnia di tutela	VEV;
compagnie	ES>Z
compani	JJc=
company	p@?9
company _ pays	_JP>
company account	dL==
company directly	aE?D
company to	n<D,
compare	@J9i
compañía	e<J=
compañía _ seguro	ZH=U
compañía de	Q@KU
compañía de seguro	ZH=U
compensación	oAH+
compensación _ seguro	=HTU
compensación de	=HTU
compensación de seguro	=HTU
compensada	fA:?
compensado	w78+
compensado _ el	gA=B
compensado _ su	eJ<F
compensado con	|=*/
compensado con el	gA=B
compensado con su	eJ<F
compensar	79m5
compensata	gC?;
compensata con	gC?;
compensation	b7O?
compensato	x66+
compensato _ credito	EDaE
compensato _ il	jH5F
compensato _ la	aFE@
compensato con	}7(-
compensato con il	jH5F
compensato con la	aFE@
compensazione	U;Y7
compensazione _ il	eE7M
compensazione con	bDO1
compenso	O_F7
compensé	p:<1
compensé _ votre	m=@5
compensé avec	p:<1
compensé avec votre	m=@5
compensée	gA>:
compensée _ vos	bAD?
compensée avec	gA>:
compensée avec vos	bAD?
competente	;@?e
compilare	?GeA
compilare e	@JcC
complaint	8EaM
complementare	AAhA
complementaria	MFc>
completa	dD>B
completado	??g6
complete	=AbF
completion	DCi<
completo	G8Jd
completo de	^GP>
compliance	CGBa
complément	GCi4
complément _ #	FJc9
compléter	EJaD
compléter _ à	EKaD
compléter et	EKaD
compléter et à	EKaD
componenti	EDEb
comporta	@Cn8
composition	@G@b
compra	L<=d
comprador	:CLa
comprar	HH@_
comprendre	7[4[
compresa	f=,L
compreso	^8MD
compreso _ bolletta	WC[5
compreso nel	bG7L
compreso nella	UJV=
compression	@EAf
compri dans	LLe8
compris	LD@[
comprise	fF3W
comprise dans	iL:8
comprobante	UTO<
comprobante _ pago	a6K+
comprobante de	a6K+
comprobante de pago	a6K+
compromiso	AQ8]
compt	<b/K
comptabilité	<j?6
comptable	G[>U
comptant	a9U8
compte	YKV<
compte :	ZE1c
compte : #	aH7X
compte _ :	aB8N
compte _ au	dCB@
compte _ ce	?UWA
compte _ créditeur	UZ5>
compte _ de	aD?H
compte _ débiteur	9Dj7
compte _ débité	c?G>
compte _ jour	REa:
compte _ la	NXN8
compte _ le	gCE=
compte _ notre	aY<<
compte _ pas	?Cf;
compte _ pour	?gB:
compte _ prélèvement	:Ag;
compte _ taxe	Z?9W
compte _ à	_B2V
compte clôturé	:GgA
compte de ce	?UWA
compte de la	DYO=
compte de taxe	Z?9W
compte des	cDAG
compte débité	hD?9
compte est	^6V-
compte est créditeur	j<9F
compte est débiteur	9Dj7
compte est à	iI8:
compte fr	VG[<
compte fr #	VG[<
compte le	kJ5I
compte le #	kJ5I
compte n'est	?Cf;
compte n'est pas	?Cf;
compte par	bM>F
compte postal le	fM<A
compte rien	KeA9
compte rien pour	?gB:
compte soldé	yA2*
compte à	9=u'
compte à jour	REa:
compte étant	XX6<
compte étant débité	g>9B
compter	>CLd
compter _ #	QJ=a
compter _ la	8IV^
compter de	8GY[
compter de la	8IV^
compter du	OH9a
compter du #	QJ=a
compteur	6aAQ
comptoir	O;MR
comptoir #	cL=D
comptoir # ¤	cL=D
comptoir _ ¤	cL=D
compulsory	9A=g
comunale	OJ@_
comune _ metà	>Jd=
comune _ vicenza	VHW;
comune copre	?Je;
comune di	R4@d
comune di vicenza	VHW;
comuni	HGBa
comunica	@J[M
comunica la	@J^G
comunicada	JCh5
comunicazione	BZ>R
comunichi	<E:j
comunidad	NBAb
comunidad _ consta	VAT7
comunidad _ de	Cc=H
comunidad _ propietario	^?9Q
comunidad _ regant	HAEa
comunidad de	a85]
comunidad de propietario	^?9Q
comunidad de regant	HAEa
comunidad ya	cHD<
comunque	'0~7
común	R:OM
con	b@RA
con #	f<7J
con # días	GN=c
con # il	cMF>
con # è	AJaG
con _ !	=H:f
con _ #	f8DJ
con _ :	.:Md
con _ a	hCE+
con _ al	fH;>
con _ bancaria	:Li8
con _ bollettino	(BZa
con _ che	aF=V
con _ cupón	@LaH
con _ código	EF3l
con _ de	H;G]
con _ del	Vb=C
con _ deposito	fJ9G
con _ depósito	dJA:
con _ devolución	cC?>
con _ di	:fRH
con _ diretto	9LgJ
con _ documento	=@_W
con _ domiciliado	<MdE
con _ domiciliazione	,LsG
con _ día	JGb?
con _ días	DK7h
con _ e	GOa@
con _ en	M=OU
con _ entro	8;g;
con _ factura	>BAb
con _ fattura	a@J=
con _ il	XHa5
con _ ingiuntivo	HLe;
con _ io	=M_K
con _ n	bg7*
con _ o	7Lu2
con _ pagamento	YFP7
con _ pago	aL:T
con _ por	FMd<
con _ que	eB@B
con _ saldo	nA5@
con _ spese	a??I
con _ sul	PGY=
con _ suo	mD3?
con _ terminada	bN:H
con _ è	AJaG
con addebito	JCc5
con addebito diretto	=MdK
con addebito in	fI@:
con addebito sul	PGY=
con bancomat	aIF>
con bollettino	4Ik=
con bonifico	JAf:
con bonifico del	bHP2
con cargo	]GO0
con cargo a	]GO0
con carta	R7m"
con carta #	^N@I
con carta di	C;d@
con carta o	>NdA
con cheque	_FU6
con decreto	HLe;
con decreto ingiuntivo	HLe;
con domiciliación	:Li8
con domiciliación bancaria	:Li8
con domiciliazione	LJa7
con el	UV4_
con el código	EF3k
con el depósito	dJA:
con el que	YGP=
con el saldo	eA?C
con este	3=W]
con este cupón	@LaH
con este documento	=@_W
con f	7?bO
con f #	7?bO
con fecha	]@5P
con fecha #	]@5P
con il	V?MR
con il bollettino	(BZa
con il deposito	fJ9G
con il pagamento	YFP7
con il suo	mD3?
con l'addebito	DHe4
con l'addebito in	>Jj7
con l'app	8DWV
con l'app io	=M_K
con la	kLD4
con la cuota	MLb4
con la domiciliazione	,LsG
con la fattura	a@J=
con la que	aM@D
con le	<BaG
con lectura	??m5
con lo	TCa7
con meno	;>o2
con meno de	DEd?
con nota	Zh*4
con nota di	?p);
con recibo	>McE
con recibo domiciliado	>McE
con reducción	7<Ah
con su	];;a
con su factura	@B=c
con su saldo	eJ<F
con tarjeta	TB_;
con tarjeta #	aKAE
con tarjeta o	FLl8
con tarjeta por	FMd<
con tarjeta terminada	bN:H
con un	>>aK
con un día	JGb?
concept	5r6-
concepto	8<Ak
concepto :	@G@e
concepto de	JJ>a
concert	=D@e
concession	7:8k
condicion	@@:h
condition	48aS
condition de	E@c>
condition général	<B>f
condition of	DHEa
condizioni	L<6g
condizioni economiche	BBIb
condominiali	X7IQ
condominiali #	YJW:
condominiali # :	YJW:
condominiali _ :	YJW:
condominiali _ questo	U?T;
condominiali di	U?T;
condominiali di questo	U?T;
condominio	Q5<c
condominio le	EDFa
condominio non	=El:
condominio via	@JKa
condominium	@DDb
condomino	AD<c
condonación	A:k5
condonación de	F<d>
condonada	/r2/
condonada por	=e<>
condonado	"~@"
condonado _ cuota	BVR@
condonado _ deuda	EaD?
condonado el	:l49
condonado la	@^L;
condonado la cuota	BVR@
condonan	JLb>
condonan los	JLb>
condonato	5x1'
condono	-al%
conducteur	?I@e
conductor	Z9UE
conductor _ #	FM=b
conductor _ paga	kC4@
conductor adicional	AD<d
confermata	C-s.
confiance	O=KV
conforme	E.Me
conformément	9GOa
conformément au	<J?d
conguaglio _ suo	QHX=
conguaglio a	KMY@
conguaglio spese	C^[0
congé	;EBe
conoscenza	mB2;
consegna	P;aA
consegnato	=J4l
conseiller	BD7g
consejería	a9O7
consejería _ la	RDX=
consejería abona	YGR=
conservancy	<FCd
conservancy charg	<FCd
conservare	.VIa
conservare _ cura	@If9
conservare _ il	F?aB
conservare a	@If9
conservare a cura	@If9
conservare per	:;XX
conservare per il	F?aB
conservatoire	^>AR
conservatory	EF>d
conserve	'-cZ
conserve _ factura	6;La
conserve _ justificante	@JTU
conserve _ parte	B6p1
conserve el	@JTU
conserve el justificante	@JTU
conserve esta	41[X
conserve esta factura	6;La
conserve esta parte	F:c?
conserve su	:FVX
conserver	Pa[-
conserver _ limitation	HBaC
conserver _ pas	?f<C
conserver _ vos	E>aF
conserver avec	E>aF
conserver avec vos	E>aF
conserver ne	?g:D
conserver ne pas	?f<C
conserver par	E?]H
conserver sans	HBaC
conserver sans limitation	HBaC
conservez	8?RX
conservi	F>e>
conservi _ ricevuta	EHd:
conservi la	MGa;
conservi la ricevuta	EHd:
consideri	;_T6
consideri _ la	=aT9
consideri nulla	=aT9
consideri nulla la	=aT9
considérer	J^>Y
considérez	D:aL
consignation	aBH;
consommation	JG;d
consorcio	:<Be
consorcio _ compensación	=HTU
consorcio de	=FSW
consorcio de compensación	=HTU
consorzio	EE>a
consorzio _ bonifica	EE>a
consorzio di	EE>a
consorzio di bonifica	EE>a
consta	66nE
consta como	O=e*
consta que	CIaC
constat	8^]3
constat d'infraction	8^]3
constituye	Dj76
consulta	KWZ*
consultation	84Ya
consumati	<EaR
consumato	@I^H
consumatore	IJaD
consumer	<AFc
consumi	I6WP
consumi stimati	=:h8
consumida	HBaN
consumido	>>XW
consumo	PHBa
consumo #	BIKa
consumo :	M@a4
consumo _ #	=JLe
consumo _ :	H@aL
consumo _ no	J_B@
consumo de	]:4a
consumo medio	A@?e
consumption	:GBh
contabile	bC8Q
contabilidad	Bl28
contabilità	?n.4
contable	9s<-
contact	?DYR
contactles	o/P#
contactles _ #	f@>=
contactles payment	g7G0
contado	Z?a+
contado _ en	aJ?D
contado cobrado	aJ?D
contado cobrado en	aJ?D
contador	8a3a
container	C>;g
contant	~-Y"
contant :	eE?=
contant : #	eE?=
contant _ #	hD=9
contant _ bedankt	jL2C
contant _ de	6LiB
contant _ kan	EMa@
contant betalen	6Dx)
contant betalen kan	EMa@
contant ontvangen	mC=*
contant voldaan	rI68
contanti	m,L<
contanti :	aKA@
contanti : #	aKA@
contanti _ #	eFG:
contanti _ motta	YHR>
contanti con	CNaC
contanti g	YHR>
contanti g motta	YHR>
contanti grazie	dL?;
contatore	:?8l
contatore #	DCFb
conteggio	AB>f
content	<CGe
contestation	5Tp(
contestation _ acceptée	Ed6B
contestation est	A]U8
contestation est acceptée	Ed6B
contestato	7Gi;
contester	EA<c
conti	;U>V
continu	F_=O
continue _ pay	CLc@
continue to	CLc@
continue to pay	CLc@
continuou	aCBC
conto	^RR6
conto :	]D3[
conto : la	<KdF
conto _ #	qC/C
conto _ :	[K3V
conto _ a	L>K[
conto _ addebito	=?f>
conto _ dalla	;MeB
conto _ deve	BMaF
conto _ di	XKT@
conto _ il	PF8^
conto _ la	8Dp2
conto _ non	1HPc
conto _ previsto	bGC?
conto _ questa	?Z;a
conto _ scadenza	dK@>
conto _ è	@LeE
conto canoni	LJa>
conto che	WDa9
conto come	fI==
conto corrente	QF^,
conto corrente il	gLG?
conto del	+CKh
conto della	AAHa
conto di	@JIa
conto e	7JcK
conto estinto	;>h=
conto estinto addebito	=?f>
conto iban	@Hb@
conto il	jGK1
conto il #	oH=3
conto it	bIH=
conto it #	bIH=
conto la	:McR
conto non	7Fr.
conto non deve	BMaF
conto non è	@LeE
conto risparmia	BJg8
conto si	JDf;
conto solo	Ef=7
conto va	@Jd?
conto è	VVN3
conto è a	O?YB
conto è previsto	bGC?
contra	k/I6
contra _ :	4Ij@
contra la	B?VT
contra reembolso	V;X4
contra reembolso :	4Ij@
contract	H1Kd
contract :	JGaC
contract _ #	?<aM
contract _ betaalt	[CP5
contract _ ¤	JFaD
contract bestuurder	[CP5
contract bestuurder betaalt	[CP5
contract cancell	J@j6
contract cancell #	J@j6
contract price	IICa
contractor	>G?e
contractual	HGh8
contraente	;?Ae
contrario	k=.P
contrassegno	Z5e.
contrassegno _ dal	h@1?
contrat	He>O
contrat #	@DCb
contrat # #	@DCb
contrat _ #	_7.U
contrat _ du	RGY?
contrat _ le	I=XQ
contrat _ n	Z?CL
contrat _ résilié	E>]M
contrat de	8ENf
contrat prévoyance	RGY?
contrat prévoyance du	RGY?
contrat résilié	IdL7
contrat résilié le	K?aH
contrat sera	E@VS
contrat sera résilié	E@[N
contrato	25Em
contrato #	BHCa
contrato _ #	DI@c
contrato de	EC=c
contrato se	IH>c
contratto	1EXR
contratto :	DD@a
contratto _ #	A=9m
contratto _ attivato	Fa@B
contratto mai	Fa@B
contratto mai attivato	Fa@B
contravention	;Z>X
contravention est	Ch=4
contre	P^U7
contre #	bFA@
contre _ #	ZAc:
contre _ le	>c?>
contre passée	>c?>
contre passée le	>c?>
contribucion	ZKS7
contribuente	;?[Z
contribuente :	DEDb
contributie	^FW9
contributie #	RA7a
contributie _ #	=aV<
contributie _ ons	^H?I
contributie _ we	TGY<
contributie bieden	ZGQ?
contributie bieden we	ZGQ?
contributie van	Ba9[
contribution	T26e
contributo	70a]
contributo di	=IJb
contribuyente	86aT
contribuyente :	BE?c
control	L@JZ
controle	50ZV
controllo	T86W
controparte	l2G0
contrôle	@<Fm
contrôle de	@K]S
convenience	EKc?
conveniencia	:JRa
convenio	=MYP
convenu	aD7U
convenu au	[F@Q
convenzionato	eE>@
convenzione	Y8c.
convenzione _ salda	aKBB
convenzione diretta	fE<<
convenzione diretta salda	aKBB
cool _ period	FYW=
cool off	FYW=
cool off period	FYW=
coolabah	BA>c
cooperativa	@@Ac
coordinate	?=U]
coordonné	;<_S
coordonné bancair	C@Eb
cop	LF[>
cop #	LF[>
cop # #	HF^>
cop _ #	HF^>
copago	I0v-
copago _ #	M:e4
copago a	?G;e
copago del	=?l2
copago ¤	S?a8
copago ¤ #	S?a8
copay	:3p3
copay _ zero	.4q=
copay ¤	.4q=
copay ¤ zero	.4q=
coperta	o8C-
coperta dal	lD48
coperto	[3X)
copi	8Bp8
copia	0_d5
copia _ archivio	Gi5>
copia _ archivo	Ib:B
copia _ cortesia	F8UU
copia _ el	=ZS1
copia _ factura	I;d@
copia _ fattura	BS_/
copia _ il	2X[0
copia _ la	2YA]
copia _ su	Id8E
copia cliente	?+x'
copia conforme	E;J]
copia de	D6p4
copia de factura	I;d@
copia de la	FCbA
copia del	78l8
copia della fattura	BWX3
copia di	F6ZR
copia di cortesia	F8UU
copia di fattura	LGa@
copia fattura	E@bA
copia para	7s<-
copia para archivo	Ib:B
copia para el	=ZS1
copia para su	Id8E
copia per	+rG4
copia per archivio	Gi5>
copia per il	2X[0
copia per la	?@?d
copie	9pb"
copie _ au	?bJ=
copie _ la	DCFa
copie _ notre	C<h6
copie _ vos	?[RG
copie _ à	LJa:
copie de	:2bR
copie de la	DCFa
copie de notre	C<h6
copie de vos	B@YN
copie envoyée	LJa:
copie envoyée à	LJa:
copie pour	Sb1=
copre	]5[1
copre _ #	9Jk5
copre i	GMaB
copre il	8Gk8
copre il #	AKc>
copre solo	>OK^
copropriétair	EI<e
copropriétaire	WH@U
copropriété	?CGc
copy	<qO.
copy _ a	AbBJ
copy _ as	EGh7
copy _ for	Wa::
copy _ not	BaFD
copy _ original	KH^@
copy _ payment	FIbB
copy _ your	3Wa@
copy bill	GLd<
copy bill as	GLd<
copy do	BaFD
copy do not	BaFD
copy for	?]FI
copy for your	?]FI
copy invoice	C7RT
copy invoice original	KH^@
copy invoice payment	FIbB
copy not	;i;9
copy not a	AbBJ
copy not for	Bc@:
copy of	64u0
cordiali	?AFc
cordiali saluti	ADGa
cork	B?Ae
corn	<LNe
corner	>BDf
corona	8?<k
corp	DEEb
corporate	@BWX
corporation	?EDf
corre	(WeI
corre _ cuenta	<Kg<
corre _ su	0Fq@
corre de	0Er<
corre de su	1EpA
corre por	=KaL
corre por cuenta	?Mc@
correct	;Qe)
correct _ please	KXQ@
correct bill	FaM=
correct invoice	=Ge0
correctie	<Al4
correction	@G=b
corrente	QF^,
corrente _ #	iKA?
corrente il	gLG?
corrente il #	gLG?
correo	98Ra
corresponde	+aMS
corresponde _ #	BGaI
corriente	a6KB
corriente _ adeudo	O<[6
corriente el	aN@I
corriere	d7^+
corrispettivo	YAa+
corsa	aCN@
corso	aM(Q
corso _ nuoto	Vd@6
corso di	Y]7F
corso di nuoto	Vd@6
corte	F;QX
corte _ #	DOIa
corte _ suministro	GHaC
corte de suministro	GHaC
cortesia	F9UU
cortesia _ #	KC?a
cortesia _ di	J>d>
cortesia _ fattura	HGaC
cortesia della	HGaC
cortesia della fattura	HGaC
cortesia priva	J>d>
cortesia priva di	J>d>
cortile	CCAa
cosa	7<Fi
cost	O+La
cost _ #	J?TP
cost _ be	d>C>
cost _ the	VM@V
cost _ this	VKW>
cost _ ¤	aE:I
cost of	Y@VC
cost of this	VKW>
cost ¤	*?VW
cost ¤ #	*?VW
costa	NF<^
coste	WaJ2
costituisce	Gm5>
costituisce _ di	Ic>D
costituisce fattura	Kg;C
costituisce richiesta	Ic>D
costituisce richiesta di	Ic>D
costo	gDY3
costo _ gestione	J?d?
costo di	J?d?
costo di gestione	J?d?
costo per	[U?C
costume	B?<i
così	Jc5E
cotisation #	Q-XM
cotisation # encaissée	XFd5
cotisation # ¤	XCa9
cotisation _ #	B<Pa
cotisation _ :	AC=e
cotisation _ encaissée	XFd5
cotisation _ plus	:HeF
cotisation _ prélevée	dI@?
cotisation _ sur	dG:D
cotisation _ un	@^>Y
cotisation _ ¤	XCa9
cotisation _ à	fEB5
cotisation annuelle	4?R_
cotisation est	ZIX<
cotisation est prélevée	bLBD
cotisation impayée	JCa?
cotisation n'est	:HeF
cotisation n'est plus	:HeF
cotisation précomptée	dG:D
cotisation précomptée sur	dG:D
cottag	DGGa
cottage	>>?j
cough	BFBa
cough up	BFBa
coulance	7p15
coulance _ in	BbAA
coulance niet	BbAA
coulance niet in	BbAA
could	-EtD
could _ be	<Hg<
could _ drop	FLc<
could _ take	<NeI
could _ transfer	GIaB
could not	0Eu6
could not be	<Hg<
could not take	<NeI
could you drop	FLc<
could you transfer	GIaB
couldn't	9CSZ
couldn't _ the	?Le=
couldn't _ your	HJAc
couldn't charge	=HST
couldn't charge the	?Le=
couleur	Z?NF
council _ #	6b:D
council _ :	?_:Q
council _ bill	;Ed@
council _ the	aI<P
council _ this	eL8J
council meet	VKW>
council on	?eD<
council on #	?eD<
council pays	aIZ/
council tax	9DWS
council tax #	C@Ai
council tax :	?_:Q
council tax bill	;Ed@
count	?a=a
counter _ #	fK8E
county	V0@_
county _ service	aEX4
county council	[<AQ
county music	aEX4
county music service	aEX4
county tax	FGDa
county treasurer	@A<g
coupe	[AQ>
coupe la	:F_L
coupon	<B8m
coupon à	<JEa
coupure	FE>c
cour	@DL_
cour _ #	AGAf
cour _ :	A=f<
cour _ de	f?5B
cour _ la	?AbB
cour _ à	AIi6
cour annulé	K>l4
cour d'année	?;YM
cour d'année :	A=f<
courant	D2Dh
couronne	=A?g
courrier	8M]K
course	9PAd
course _ week	JNa?
course _ ¤	DF?c
course after	JNa?
course after week	JNa?
course fee	DF>b
court _ #	4fCD
court at	?HE^
court book	C;bD
court may	=LYO
court on	7fK@
court on #	8fL>
courtesy	BhD7
couvert	V6ON
couvert _ totalité	h?9?
couvert la	j>6;
couvert la totalité	bB>E
couvert que	:Fi9
couverture	<C:h
couvre	j5F.
couvre _ la	ZDP;
couvre _ totalité	aG@I
couvre la	aG@I
couvre la totalité	aG@I
couvrent	e:T-
cover	^9SG
cover _ #	ELgD
cover _ bill	aECD
cover _ invoice	aCDB
cover _ service	FKa@
cover _ the	gE@>
cover _ your	TEa6
cover by	g@R3
cover by the	hEA:
cover by your	VFa2
cover for	EJGa
cover has	GMaA
cover the	YFa4
cover this	f8AG
cover this bill	aECD
cover this invoice	aCDB
cover this service	FKa@
cover ¤	?Mi9
cover ¤ #	?Mi9
coverage	@GRX
coût	=<K]
cpam	bBJ7
cpam _ rhône	bBJ7
cpam du	bBJ7
cpam du rhône	bBJ7
cpas	i.L1
cpas de	hD;9
cpas n'intervient	A?e9
cr	,=bU
cream	CCBc
credit #	BO<X
credit :	PdK7
credit : ¤	'k@G
credit ?	KJj5
credit _ #	60nH
credit _ account	]RC9
credit _ and	KLe:
credit _ cn	=Y[7
credit _ cover	aDDD
credit _ for	IHd+
credit _ full	8m4>
credit _ last	IJa?
credit _ statement	F7?c
credit _ you	aDU<
credit _ your	R:f'
credit _ zero	7'{:
credit _ ¤	FgCF
credit agreement	NMaD
credit balance	]AP?
credit by	TU:S
credit by ¤	YW>=
credit card	M.G^
credit card statement	F7?c
credit in	8m4>
credit in full	8m4>
credit limit	>;:j
credit memo	6o:,
credit note	9zC"
credit note cn	=Y[7
credit note for	KaAB
credit of	?<s1
credit of ¤	?<s1
credit on	d5L0
credit on your	a=R5
credit request	L<b?
credit since	IJa?
credit since last	IJa?
credit so	a<BK
credit this	DaDE
credit to	:Dk=
credit to your	:Do0
credit union	>9<g
credit you	]F9X
credit ¤	4(~1
credit ¤ #	DNf;
credit ¤ zero	7'{:
creditcard	e*o"
creditcard #	b<a1
creditcard # belast	fB3=
creditcard # geweigerd	?FaB
creditcard # verlopen	?FaC
creditcard _ #	FLg7
creditcard _ belast	fB3=
creditcard _ geweigerd	=Bd?
creditcard _ op	]DP?
creditcard _ verlopen	7Cg?
creditcard die	YBP>
creditcard eindigend	aDQ?
creditcard eindigend op	aDQ?
creditcard is	8@l6
creditcard is verlopen	=GfA
creditcard op	bM@E
crediter	9hg#
crediter van	=iR+
creditfactuur	+|.%
crediti	1-iA
creditnota	){a"
creditnota #	8a[5
creditnota # #	;j*9
creditnota _ #	7jO3
creditnota _ factuur	Gf=8
creditnota _ het	EaCC
creditnota _ ¤	HBc>
creditnota bij	Gf=8
creditnota bij factuur	Gf=8
creditnota voor	EaCC
creditnota voor het	EaCC
creditnota's	>8l4
credito	Ola"
credito #	Y=V?
credito _ #	%^k&
credito _ a	?@n2
credito _ al	D>O]
credito _ bolletta	a@BA
credito _ esaurito	;<bC
credito _ il	@h89
credito _ insufficiente	??cC
credito _ o	@LbF
credito _ restano	E<bD
credito _ storno	MbAK
credito _ ¤	cRE<
credito a	Mb>J
credito a storno	MbAK
credito dell'app	aCN@
credito della	h<=<
credito della bolletta	a@BA
credito di	_SF:
credito di ¤	fT==
credito n	FDbD
credito n #	FDbD
credito non	JJa;
credito per	DK]8
credito prepagato	W9a>
credito prepagato esaurito	;<bC
credito residuo	XIU<
credito restano	@FcB
credito stralciato	2q.3
credito telefonico	R@UE
creditor	ZC8R
creditore	4FVa
creditore :	DC@a
creek	?<Cg
crete	??<g
cristalli	a<X4
cristalli :	a<X4
croisé	B4Ea
croisé avec	E@TQ
cros	A@Cf
cross	>BEa
crou	D:g<
crown	3M4r
crown _ #	>ELf
crèche	d,FJ
créance	.{:-
créance _ le	Oe>;
créance abandonnée	=e?<
créance est	@]JH
créancier	a<CR
créancier hypothécaire	bGL/
crédit	BeY<
crédit #	FgA9
crédit _ #	GaEA
crédit de	dE>=
créditeur	SXA9
créditeur de	c;I?
crédito	HcI?
crédito #	<[>O
crédito # #	<[>O
crédito _ #	aZ/F
crédito _ :	jF68
crédito _ aplicada	J?aG
crédito _ el	Bd>D
crédito aplicada	F8gH
crédito parcial	J?aG
crédito parcial aplicada	J?aG
crédito por	>YV=
crédito por el	Bd>D
créditée	2k69
cse	dEH5
ct	QC?a
cta	R=6^
cta _ #	dG8D
cualquier	2:Ld
cualquier _ colaboradora	EHBa
cualquier entidad	EHBa
cualquier entidad colaboradora	EHBa
cualquier oficina	IMaB
cualquier oxxo	IJ?a
cuando	%9yA
cuando _ la	MH[@
cuando presente	<JdF
cuando pueda	JEc6
cuanto	@Dg8
cuanto recibamo	BHd;
cuatro	EH9c
cuatro años	FI:a
cubierta	I>b;
cubierta _ la	<Ad?
cubierta por	<Ad?
cubierta por la	<Ad?
cubierto	a9M>
cubierto _ #	[@EK
cubierto al	aAG@
cubierto al #	aAG@
cubre	V+]B
cubre #	5Fm8
cubre # ¤	5Fm8
cubre _ #	:J^O
cubre _ el	gM==
cubre _ factura	cJ<K
cubre _ importe	dE>D
cubre _ una	FEd@
cubre _ ¤	5Fm8
cubre el	_?LA
cubre el #	?N_F
cubre el importe	dE>D
cubre esta	a6Q3
cubre este	a?F3
cubre hasta	WMa>
cubre la	3?_R
cubre su	JG8]
cubren	DJe=
cubrir	BBaD
cubrió	_:T3
cuenta	^>RF
cuenta #	;?aS
cuenta # #	2C?o
cuenta # :	VLU5
cuenta # ¤	4Dl8
cuenta :	P9UM
cuenta : #	aH1X
cuenta _ #	aA?P
cuenta _ a	uA9*
cuenta _ abonado	EMcA
cuenta _ aviso	?Bp5
cuenta _ con	?AbN
cuenta _ corriente	O<[6
cuenta _ el	aKOD
cuenta _ en	dM@@
cuenta _ factura	EaL=
cuenta _ no	>Ta(
cuenta _ partir	bO?J
cuenta _ siempre	]HV:
cuenta _ su	>7m3
cuenta _ un	PLZ:
cuenta _ usted	ENb<
cuenta _ ¤	4Dl8
cuenta a	bO?J
cuenta a partir	bO?J
cuenta al	Q;Z2
cuenta al corriente	O<[6
cuenta bancaria	aN?F
cuenta cancelada	;2Ua
cuenta cancelada no	MAf;
cuenta corriente	WM=V
cuenta corriente el	aN@I
cuenta de	C8R]
cuenta de la	;CT[
cuenta de siempre	aHX:
cuenta del	UAd2
cuenta es	YG:Q
cuenta es #	YG:Q
cuenta esta	HY<]
cuenta este	;Bq5
cuenta este aviso	?Bp5
cuenta habitual	cHB<
cuenta la	aBM=
cuenta que	SI:X
cuenta tiene un	PLZ:
cuenta y	ND>_
cuenta ya	B]S4
cuenta ya abonado	EMcA
cuenta ya no	H^I9
cuesta	;C7l
cui _ in	YHR>
cui sopra	YHR>
cui sopra in	YHR>
cuneo	AMNa
cuneo #	AMNa
cuneo # gennaio	AMNa
cuneo _ gennaio	AMNa
cuota #	P-PR
cuota # #	cBX+
cuota # de	T<RK
cuota :	/T3h
cuota : #	1;<j
cuota _ #	fAGC
cuota _ abonada	RAX9
cuota _ al	]]76
cuota _ de	b3P>
cuota _ diciembre	DFbD
cuota _ el	@LWU
cuota _ en	bBF:
cuota _ este	WQQ2
cuota _ la	RE]<
cuota _ no	1Dp<
cuota _ se	ZZ=A
cuota _ socio	_X@9
cuota _ ¤	a?Q5
cuota a	CEaL
cuota de	a>HN
cuota de diciembre	DFbD
cuota de este	WQQ2
cuota de socio	eCD;
cuota domiciliada	HLaC
cuota en	7Hl7
cuota están	a=Q2
cuota están abonada	RAX9
cuota fija	S?QN
cuota fija de	dM>E
cuota fija no	3Gm>
cuota pagada	LKa9
cuota pagada #	LKa9
cuota pendiente	E8K^
cuota por	>Gg@
cuota por pagar	LHaB
cuota resultante	S>a3
cuota resultante de	S>a3
cuota se	aMCA
cuota zero	Ee64
cups	?DBc
cups _ #	?DBc
cups es	?DBc
cups es #	?DBc
cupón	Q4QZ
cura	V4TH
current	B9If
current _ :	9L^L
current account	bJE<
current charg	1E[Y
currently	9D[[
currently _ by	<FfA
currently pay	<FfA
currently pay by	<FfA
curso _ paga	IH]:
curso lo	IH]:
curso lo paga	IH]:
cursu	Y;PG
custom	:R:a
customer #	@?Eg
customer # #	DFLa
customer :	@?YS
customer _ #	6f7L
customer _ be	=MbE
customer _ direct	:HSZ
customer on	9Gm4
customer will	=MbE
customer will be	=MbE
cut	V?DV
cut _ remov	FAFb
cut and	Z?AS
cut and remov	FAFb
cut off	BIAg
cylinder	=>>f
cylindre	::@g
código	7>QZ
código _ barra	@FRT
código de	?GQV
código de barra	@FRT
cómo	@ECe
d	YJ,a
d #	>a;Q
d # #	Ef?=
d _ #	@b<L
d d	Wd=7
d d #	De=C
d'abord	5GP]
d'abord le	?NdF
d'accè	EEAa
d'achat	TA_0
d'achat _ couvert	[AS@
d'achat a	[AS@
d'achat a couvert	[AS@
d'achat déduit	TLS;
d'acompte	?A>b
d'acqua	dD>B
d'aide	@IUT
d'allocation	;AK_
d'annulation	A6t.
d'annulation :	HCcA
d'annulation : #	HCcA
d'annulation _ #	HCcA
d'année	<;YN
d'année :	A=f<
d'approvisionner	iD9=
d'approvisionner _ compte	iD9=
d'approvisionner votre	iD9=
d'approvisionner votre compte	iD9=
d'aprè	B4[R
d'assurance	?F8e
d'auteur	VIa<
d'autore	[C_9
d'avoir	8j>,
d'avril	aGC@
d'eau	Cd<D
d'envoi	>DCe
d'escompte	<?Bc
d'escompte _ paiement	HD5g
d'escompte pour	HD5g
d'escompte pour paiement	HD5g
d'essai	?mH0
d'habitation	BD@f
d'habitude	kD7E
d'honneur	;m62
d'ici	2C2s
d'ici _ #	2C2r
d'ici au	8K<i
d'ici au #	8K<i
d'ici le	?E;h
d'ici le #	?E;g
d'imposition	65l6
d'imposta	Q;d5
d'impôt	@Z9Y
d'information	U]>=
d'information _ paiement	;aEC
d'information aucun	;aEC
d'information aucun paiement	;aEC
d'infraction	8^]3
d'inscription	dRL,
d'octobre :	VGU3
d'office	h@H4
d'office _ le	IGaA
d'un	(KZY
d'un _ sans	GEd<
d'un _ total	>cCE
d'un _ à	GA8h
d'un avoir	;Kc4
d'un dégrèvement	@aFI
d'un dégrèvement total	@aFI
d'une	=@^M
d'une _ de	JNc>
d'échantillon	4>9k
d'échéance :	?Lh:
d'œuvre	EEAb
da :	hJA9
da _ #	?;Bi
da _ :	+@mD
da _ a	65bI
da _ al	1Do6
da _ alla	ADe6
da _ entro	?ESW
da _ erste	[AW?
da _ firmato	QHZ>
da _ il	l;97
da _ in	/Vh6
da _ la	;6aU
da _ non	F_;Q
da _ per	>=^P
da _ su	a53Z
da _ uns	hF7D
da _ zero	oC31
da _ ¤	bBS-
da approvare	;dO9
da approvare in	H]N<
da compilare	?GeA
da compilare e	@JcC
da conservare	6]X6
da conservare a	@If9
da conservare per	F?aB
da der	HGa>
da die	[AW?
da die erste	[AW?
da gennaio	=Dd@
da incassare	FI^>
da incassare alla	FI^>
da inviare	ZMQ@
da lei	]>X1
da ottobre	:Kf?
da pagare	IFb=
da pagare #	8@O[
da pagare :	5As3
da pagare entro	EFBc
da pagare in	;Jg>
da pagare zero	oC31
da pagare ¤	fAG7
da parte	jD9B
da paypal	bI?A
da presentare	ECk2
da restituire	EIaD
da restituire firmato	EIaD
da saldare	1>jA
da sie	hF7D
da sie uns	hF7D
da sola	g<3=
da solo	hG6L
da solo il	aM?J
da un	:IVW
da versare	3URS
da versare a	9BiA
da versare entro	CIEb
da versare in	?Kg7
da versare ¤	MFc3
da ¤	EI>c
da ¤ #	EI>c
daan	Z@@W
daarna	0;aX
daarna _ bij	CMaD
daarna _ u	IJAa
daarna _ uw	<KOZ
daarom	/;X^
daarom _ u	<AP]
daarom niet	;Dg:
daarom ontvangt	<Cg;
daarom ontvangt u	<Cg;
daarvan	<<1p
daarvoor	=;TW
daarvoor een	B=YO
dabei	JM@^
dach	?A@d
dachdeckerei	UGU@
dachdeckerei wessl	UGU@
dad	BId=
dada	Ej:4
dada _ baja	Ej:4
dada de	Ej:4
dada de baja	Ej:4
dado	7YZ:
dado _ baja	;ZR@
dado de	:ZU<
dado de baja	;ZR@
dafür	H?,l
dag	J=J[
dag nadat	IM?a
dag van	WHZ>
dagen	CBIb
dagen :	IN@a
dagen _ #	FNEa
dagen _ de	<HaF
dagen _ factuurdatum	[K@N
dagen na de	IJe9
dagen na factuurdatum	[K@N
dagen over	aIK?
daghospitaal	>EJf
daghospitaal #	>EJf
dagli	f=:=
dagopvang	@GaK
dagteken	:@=p
dagteken :	@LCh
dagteken : #	@LCh
dagteken _ #	?KCi
daher	9Om&
daher _ sie	>EaB
daher an	>EaB
daher an sie	>EaB
daher direkt	;Ff<
dahin _ sie	LLl3
dai	h<2P
dai _ sociali	aDB?
dai servizi	aDB?
dai servizi sociali	aDB?
daily	PA1c
dal	iJ@@
dal #	-@9z
dal # #	CK@d
dal # gennaio	CKAb
dal _ #	@K=g
dal _ :	%EnR
dal _ al	:G[T
dal _ cauzionale	n<0=
dal _ che	eA;E
dal _ come	aJ?C
dal _ conto	lBE6
dal _ credito	T4U;
dal _ da	^X9=
dal _ dei	gGO5
dal _ del	@K_J
dal _ della	RC0d
dal _ di	hLH7
dal _ gennaio	CKAb
dal _ prepagato	aG?D
dal _ spese	eJ8C
dal borsellino	fD>8
dal cliente	RGi;
dal comune	Nb56
dal conto	X@_2
dal conto come	aJ?C
dal contributo	[Aa7
dal corriere	h@1?
dal credito	jA7:
dal credito prepagato	aG?D
dal datore	eG??
dal datore di	eG??
dal deposito	n<0=
dal deposito cauzionale	n<0=
dal giudice	A[R=
dal giudice di	AaS:
dal mese	>CDb
dal ricevimento della	HL6g
dal suo	]7P7
dal suo conto	kG6B
dal suo credito	P7W<
dal tabaccaio	@NaJ
dal tuo	aGAC
dale	>BCe
dalen	];<V
dall'addebito	6Gk6
dall'area	@Hd@
dall'assicurazione	b@L6
dall'assicurazione _ controparte	eBA9
dall'azienda	X=a2
dall'ente	K^?H
dall'inquilino	DDc<
dalla	bNR0
dalla _ #	;k@8
dalla _ bolletta	=IcK
dalla _ carta	WIZ7
dalla _ del	dIP@
dalla _ fattura	6?iB
dalla _ il	AM@a
dalla _ n	<nA1
dalla _ pensione	aJAC
dalla _ per	dK;D
dalla _ rata	AMh9
dalla banca	9BQb
dalla bolletta	<aU7
dalla bolletta n	?eE:
dalla caparra	c<AC
dalla carta	pD91
dalla cauzione	j@6>
dalla compagnia	RLU;
dalla data	FLAb
dalla fattura	@k@2
dalla fattura #	CcC=
dalla fattura n	EhE8
dalla n	>cF@
dalla n #	>cF@
dalla pensione	c=K7
dalla polizza	aCV6
dalla prossima	0Gu8
dalla prossima bolletta	=IcK
dalla prossima rata	DMe:
dalla rata	BKaB
dalla sua pensione	aJAC
dalla tua	WIZ7
dalla tua carta	WIZ7
dalle	AH>e
dallo	UkI&
dallo _ da	:Va@
dallo stipendio	]=T@
dallo studio	Jn9-
damage	8FWX
damit	TaH:
damit abgeschlossen	]7[9
damit ist	ZEP>
damo	BaJ?
dan	*5Pn
dan _ #	<HBe
dan _ de	>AK]
dan _ een	GL;d
dan _ er	HLAa
dan _ het	8HTU
dan _ ik	BFBa
dan _ jaar	LLAa
dan _ u	B<_M
dan _ uw	CF8g
dan _ wij	D?P[
dan _ zelf	AF=d
dan blijft	@GdA
dan een	;LH^
dan hoeft	AIf>
dan hoeft u	AJl1
dan in	FMbA
dan is	@MfB
dan kunt	E@aN
dan kunt u	E@aN
dan niet	@C;e
dan schrijven	GM^=
dan schrijven wij	IN]>
dan voor	YHT>
dan wordt	?KLa
dan wordt het	@MPV
danach	R4<d
danach bei	IKaA
danach buchen	<Kd?
danach buchen wir	<Kd?
daniel	<CBh
dank	[7OG
dank !	>E5l
dank :	0Mm;
dank : #	0Mm;
dank _ #	0Mm;
dank _ ihren	BF5g
dank _ wel	aLP1
dank für	<CMa
dank für ihren	BF5g
dank u wel	RLa4
danke	P=AX
danke !	hFL.
danke ! dachdeckerei	UGU@
danke _ dachdeckerei	UGU@
danken	4<iD
danken _ ihnen	>Hd?
danken für	>?aH
danken wir	>Hd?
danken wir ihnen	>Hd?
dankend	P=k:
dankend _ #	nK;1
dankend _ :	5KXa
dankend _ am	CHl&
dankend _ bar	hHJ/
dankend erhalten	J=jA
dankend erhalten #	nK;1
dankend erhalten :	5KXa
dankend erhalten am	CHl&
dankend in	ZIP<
dankend in bar	ZIP<
dann	?-Ua
dann _ sie	RGi7
dann _ wir	>DdI
dann versäumen	EKaD
dann versäumen sie	EKaD
danno	a=2Z
dans _ #	@U?^
dans _ cahier	>GNY
dans _ mensualité	bNL7
dans _ mois	LHe;
dans _ à	_AX9
dans le	;?Na
dans le cahier	>GNY
dans le mois	LHe;
dans les	>WC[
dans les #	@U?^
dans les délai	GYS8
dans un	LL<a
dans un délai	MM?_
dans vos	^MJ?
dar	6AfG
dar _ baja	;B]N
dar de	;B]N
dar de baja	;B]N
darf	FKc@
dará	IGb?
dará _ a	JGc<
dará lugar	JGc<
dará lugar a	JGc<
das _ #	;?8l
das _ bei	4Cp-
das _ bis	AK3l
das _ damit	>Ed=
das _ die	=GWV
das _ entfällt	EdA9
das _ für	Ra;F
das _ geht	bJE>
das _ hat	>Eb@
das _ ist	Qe0B
das _ jahr	5C^N
das _ lastschriftverfahren	DGa?
das _ mit	FNf:
das _ nicht	?K:g
das _ rechnet	eG@;
das _ von	IW>a
das _ wird	E^W4
das _ wurde	TaK/
das _ zahlt	<Mg;
das _ übernimmt	UI_;
das _ überweist	aLJ>
das bequeme	DGa?
das bequeme lastschriftverfahren	DGa?
das essensgeld	dFE?
das finanzamt	aTG<
das geld	b5AP
das geld nicht	BC6h
das jahr	GCAa
das jobcenter	b8U6
das jobcenter zahlt	<Mg;
das jobcenter überweist	aLJ>
das jugendamt	a>QD
das jugendamt übernimmt	VIZ?
das konto	@D;h
das lastschriftmandat	8Fp2
das original	A4m3
das sepa	EMi1
das startgeld	DaY1
das verfahren	KYY7
das verfahren damit	>Ed=
das verfahren ist	ZT5F
das verwarnungsgeld	VKa4
das war	HZ?P
das wasser	MNb>
dass	83Jc
dass sie	LB/k
dat	D/9s
dat _ #	@F;f
dat _ de	8AYS
dat _ op	dBK?
dat _ zo	]F?I
dat er	eL==
dat er op	eL==
dat kan	CL>b
dat u	76^R
dat u de	=CaH
dat wij	_CM@
data _ emissione	6E_X
data addebito	cHH>
data addebito #	cHH>
data di emissione	6E_X
data fattura	=DaJ
data scadenza	3LLm
data scadenza #	3LLm
datant	CWX:
datant _ le	CWX:
date	MBHe
date #	JHDb
date # #	HHFc
date : #	YI@Q
date _ #	XH>W
date _ :	<EBh
date _ facturation	AMAe
date _ facture	FJ:e
date _ issue	DMMa
date _ jan	<MFe
date _ pay	HJaB
date _ payment	FH>c
date _ prélèvement	sL8.
date _ service	;B_I
date _ this	:KXS
date and	AM<h
date by	HOCb
date d'envoi	>DCe
date d'échéance	[Da<
date de	a?.U
date de facturation	AMAe
date de facture	FJ:e
date de prélèvement	sL8.
date du	gL:B
date for	CE?f
date for payment	GI@a
date indiquée	@JZM
date of	4EOd
date of issue	DMMa
date of service	;B_I
date of this	LO>d
date on	GI=d
date shown	RIg4
date with	;NaF
dated	4bHI
dated #	4gK>
dated # june	H_?H
dated _ #	JFCa
dated _ june	H_?H
dated chequ	JKa?
dater _ signer	BNcA
dater et	BNcA
dater et signer	BNcA
datez _ signez	NMaA
datez et	NMaA
datez et signez	NMaA
dati	;?:i
dato	(S:l
datore	c@I9
datore _ lavoro	c@I9
datore di	c@I9
datore di lavoro	c@I9
datum	/BU[
datum #	EJKa
datum :	@F<k
datum : #	AH?h
datum _ #	>F>l
datum _ :	@Gj8
datum splatnosti	FFEb
datum unterschrift	<Bf<
datum vystavení	DFDa
dauer	HGBa
dauerauftrag	a+j)
dauerauftrag _ diesen	aAF=
dauerauftrag _ noch	FFe:
dauerauftrag deckt	aAF=
dauerauftrag deckt diesen	aAF=
dauerauftrag läuft	FFe:
dauerauftrag läuft noch	FFe:
dauerfreigabe	cG7C
dauerfreigabe _ ebill	aMAE
dauerfreigabe aktiv	_G>E
daughter	69>p
daughter _ director	<DFd
daughter funeral	<DFd
daughter funeral director	<DFd
davanti	:@7g
davon	:@UW
davon unabhängig	@G[N
davon unberührt	LMf:
day	GGFb
day #	@JDb
day _ march	CMDc
day _ off	G[Q@
day _ receive	IKf;
day _ the	@J@h
day _ ¤	DIBb
day as	aHH@
day charg	B@>d
day cool	G[Q@
day cool off	G[Q@
day for	DJAf
days	8LQ[
days #	ADBh
days _ #	@A?m
days _ :	HMFa
days _ grace	IJ?c
days _ on	>Kd=
days _ this	JM?b
days after	dE2I
days ahead	ECEa
days before	EJe?
days from	FIFa
days in	FD7h
days net	FM=b
days of	FEBf
days of grace	IJ?c
days of invoice	HMb?
days of the	ML-s
days please	FEe@
daño	?Pg9
dbc	?DHf
dbc zorgproduct	?DHf
dd	t:l"
dd #	n@U,
dd # #	hBZ/
dd _ #	p?T*
dd _ date	hL<9
dd _ refer	>IaC
dd _ unpaid	@Lc?
dd collection	hL<9
dd collection date	hL<9
dd on	dH^2
dd ref	aIP>
dd ref #	aIP>
dd return	9Ii=
dd return unpaid	@Lc?
de # #	d>:E
de # %	:<_N
de # :	:HQ_
de # a	BJ=g
de # ab	eNC<
de # abgebucht	eN?H
de # de	XV1T
de # e	bDW.
de # euro	]K@N
de # f	AMaC
de # h	C;^K
de # mois	AMDb
de # recibido	YIQ=
de # se	;MdC
de # y	aHBI
de # zzz	@?cB
de :	3=eC
de _ !	<YFX
de _ #	OI9a
de _ %	:<_N
de _ :	RFd9
de _ ;	^=KJ
de _ ?	CEAb
de _ a	BSBc
de _ ab	eNC<
de _ abgebucht	eN?H
de _ abonnement	HJg9
de _ af	I8aG
de _ al	N>7]
de _ annulé	Bx?&
de _ anterior	8Bk5
de _ anticipé	JJh6
de _ aplicada	F8gH
de _ art	dE9Q
de _ aseguradora	KI0h
de _ así	:YWB
de _ au	8[NK
de _ aviso	@=aI
de _ banque	FId>
de _ belastingen	BaE?
de _ betaald	KGa;
de _ betaalt	a;X+
de _ betal	:LYa
de _ betalen	H8^N
de _ bij	<?i8
de _ binnen	@JVQ
de _ blijft	:/^K
de _ cargaremo	CHa?
de _ carte	[>W:
de _ casa	8cAC
de _ celle	M@aL
de _ cette	D_5]
de _ ci	;J^H
de _ commande	aS<?
de _ commune	Be9L
de _ compañía	WI=Z
de _ compte	YBa*
de _ con	Y5EZ
de _ confiance	O=KV
de _ consommation	6>aa
de _ consulta	dBAC
de _ contributie	ZGQ?
de _ cotisation	P<FW
de _ courrier	?XOO
de _ cuando	2EaV
de _ cubre	dFB<
de _ cuenta	QN[=
de _ cuota	=2^X
de _ daarvan	?<7h
de _ dag	aLY9
de _ dan	<Hh=
de _ declaración	S>LS
de _ dekt	>If<
de _ del	(.[c
de _ derecho	aA@F
de _ dernier	_C>L
de _ descontado	gE=8
de _ dette	<aBM
de _ deuda	A>bN
de _ die	k;7I
de _ directo	=LdH
de _ domiciliación	ILj:
de _ dossier	?INa
de _ dus	CJbA
de _ días	>EYN
de _ e	bDV0
de _ el	1YTT
de _ en	7^;c
de _ es	;9aa
de _ especial	EMY@
de _ est	OW_"
de _ esta	<:k:
de _ estimado	JAeB
de _ et	T>;a
de _ euro	]K@N
de _ exercice	HC@c
de _ f	AMaC
de _ factura	YZR"
de _ factuur	:HdK
de _ familia	;Kh>
de _ famille	3Jk?
de _ fauvignac	PLV@
de _ fecha	=EYN
de _ fianza	q;5;
de _ firma	ALk4
de _ geen	7Z]:
de _ ging	Ha?E
de _ gracia	7MbN
de _ gracieuse	G?c?
de _ h	C;^K
de _ hacerlo	EG@b
de _ halen	bKD@
de _ hebben	?=f<
de _ helaa	J<_H
de _ het	3?iD
de _ hora	JHe9
de _ incasso	@DfE
de _ int	jK@4
de _ kan	KLg8
de _ komt	4W]H
de _ krijgt	c4X/
de _ kunt	L6fI
de _ la	P.NX
de _ laat	7fAA
de _ lacroix	WGT?
de _ las	EI@b
de _ le	T<NS
de _ les	DCAa
de _ loi	IJAa
de _ loyer	TF@_
de _ mag	C;h8
de _ matrícula	]DQ?
de _ mededel	FLbD
de _ mutuelle	aF7O
de _ n	0H^Y
de _ naar	[G?M
de _ nadat	IM?a
de _ ne	6a^9
de _ neemt	^G=L
de _ ni	DA@a
de _ nota	K@b:
de _ note	?>Sa
de _ notification	H@aI
de _ nómina	_DM:
de _ o	^H<M
de _ of	<KWZ
de _ offert	9e_3
de _ om	EFBa
de _ op	QK@X
de _ ou	GLc?
de _ over	=dC;
de _ paga	kG;6
de _ pago	S@U7
de _ paie	iG9<
de _ paiement	_AO6
de _ parcial	J?aG
de _ part	f8CM
de _ pasada	aDD?
de _ pasado	KJa?
de _ payant	<Gc@
de _ payer	;BQY
de _ pendiente	@_M-
de _ pensión	r>D(
de _ pinnen	@Fj5
de _ plaza	:KaL
de _ por	@gAI
de _ pour	9;ZZ
de _ prochaine	9KhA
de _ précédente	;HdA
de _ présentation	HPY7
de _ póliza	GPf1
de _ público	ED;c
de _ que	a4T?
de _ rappel	JGaH
de _ recibido	[AV2
de _ regularizar	JJe9
de _ relance	E;aN
de _ renta	:S9a
de _ restant	PE[5
de _ reste	8Bj>
de _ règlement	>BT]
de _ saldo	fED8
de _ sans	Gj6=
de _ schort	IIi3
de _ schrijven	QG^8
de _ schuld	D^S;
de _ seguro	OI7^
de _ sera	?HaO
de _ servicekosten	Ga<@
de _ será	dNC=
de _ si	B0fA
de _ signée	TF=a
de _ sin	Gq50
de _ somme	=ZCT
de _ sont	_C7a
de _ sous	LKf>
de _ su	EI@a
de _ succession	JC^8
de _ sur	4=eT
de _ tarjeta	H<MW
de _ tasa	DeB>
de _ te	BAl<
de _ termijn	Y:f5
de _ terug	;>i=
de _ terugvragen	IMd:
de _ tot	HDj5
de _ totalité	KUP>
de _ transferencia	:I]O
de _ trimestre	]7V5
de _ tussen	DIaB
de _ u	f@3V
de _ uit	dA<K
de _ un	^IJ9
de _ une	ED:f
de _ va	mC53
de _ vergoedt	J@d4
de _ verser	BIc<
de _ vervaldag	EMi6
de _ vervalt	=dH5
de _ volledig	JC4e
de _ voor	]F1a
de _ voorheff	UIa6
de _ vos	@I[P
de _ vous	0aY>
de _ was	?Df?
de _ werkdag	aG;W
de _ worden	eDQ4
de _ wordt	g9EF
de _ y	T?IW
de _ ya	<BHa
de _ zelf	B5gD
de _ zero	T8T@
de _ ziet	>a?E
de _ zijn	DkH'
de _ zit	dD<B
de _ zona	NM_=
de _ zonder	HGaE
de _ zzz	@?cB
de _ à	D?Q]
de _ última	GJaB
de aanmaningskosten	AaP6
de aanmaningskosten zijn	EaB>
de aanslag betalen	KFaD
de aanslag is	IaEA
de abono	9w.?
de abril	R[a<
de achterzijde	>Lf9
de adeudo	o8E,
de adeudo directo	=LdH
de afreken	VH_:
de afschrijv	a>JE
de afvalstoffenheff	RBe0
de agua	9DXY
de alquiler	>E?b
de antelación	DCaH
de app	3CaL
de apremio	==TT
de automatische	6HdP
de automatische incasso	9IaQ
de autor	a?X4
de baja	5]DS
de baja a	C^?T
de baja el	=aGI
de balie	Y;UA
de balie van	EMa@
de banco	LJa;
de bank	aJ[<
de barra	@FRT
de bedenktijd	@[Q:
de bedenktijd opgezegd	EaK?
de bedragen	Ba;M
de begrot	@7e@
de behandel	KKAa
de beheerder	aEDA
de belast	OMa9
de belastingdienst	;aUE
de beschikk	B_V;
de bestell	C@h9
de betal	L5OV
de betal uit	dE@;
de betal van	M8c)
de beugel	aEW=
de beugel van	aEW=
de bewindvoerder	bGA>
de bezorger	c@M8
de bijdrage	XBT8
de bijdrage voor	XBT8
de boedel	Y>a7
de boete	L[S9
de borg	_7a/
de borg terug	A?j6
de bulletin	eA:A
de bulletin de	eA:A
de bundel	<MUT
de buren	<Z;V
de cada	]L<P
de cada mes	aMAE
de cadeaubon	e9T1
de caja	gJ:B
de cancelación	@;YO
de cancelación :	IKaB
de cargo	aHb)
de cargo :	eLA=
de cargo en	bMI>
de carte	=/Bg
de carte de	B>5g
de categoría	EMY@
de categoría especial	EMY@
de ce	_RG@
de ce courrier	?XOO
de ce mois	L^C@
de ce rappel	JGaH
de ce trimestre	]=U8
de cette	_^F2
de cette dette	DaF@
de cette facture	MaV%
de cette relance	F;eC
de chaque	ZJW8
de chaque mois	ZJW8
de chf	Y?[<
de chf #	Y?[<
de chèque	q==1
de circulación	EG?b
de client	@L_G
de cliente	Bd@D
de cobranza	AG=f
de cobro	4CaR
de cobro #	SB<U
de code	EFb>
de combustible	7:Di
de comedor	K>G^
de commande	BIDa
de compensación	=HTU
de compensación de	=HTU
de compte	T<:a
de consumo	I?ZR
de contravention	=U;Y
de contravention est	EeA5
de contributie	ZTN:
de contributie van	Ba9[
de conveniencia	:JRa
de corte	;HM^
de cotisation	5aZ3
de cotisation est	GJ_?
de creditcard	YBP>
de creditcard die	YBP>
de crèche	QA];
de créance	JdK:
de crédit	7nT>
de crédit #	FgA9
de crédito	-mM5
de crédito aplicada	F8gH
de crédito parcial	J?aG
de crédito por	?ZW8
de cuenta	D^?U
de cuota	?^[4
de cursu	Y;PG
de dag	9IK^
de dag nadat	IM?a
de dag van	EMd<
de dagteken	GLCa
de dato	C:=f
de deceso	]KN@
de demora	CG<e
de denuncia	C>7h
de derde	GJ=b
de descuento	3HWR
de desistimiento	JLi5
de deuda	:9o2
de deurwaarder	FJ=c
de deux	GG6h
de devolución	<IQT
de devolución #	JFh6
de devolución del	GCj4
de diciembre	:<Ci
de diciembre :	EJaA
de domiciliación	;Il=
de domiciliación :	FMaC
de domiciliación de	=LdH
de donación	;[:M
de donativo	BcC:
de door	fH<D
de door u	fH<D
de dos	DCj7
de dos cuota	CDdD
de dossier	8MaD
de dossier offert	E?g7
de douane	DbC=
de durée	HBaC
de décembre	@C<e
de déplacement	V[>;
de eerste	dAGC
de eerste op	jI><
de eindafreken	>GbB
de empresa	gK;?
de enero	aF9T
de enero a	?KKc
de enero de	MG9_
de enero el	LNe;
de enero se	cMC?
de enero y	HHAa
de envío	2?hI
de envío zero	8?j:
de esta	hP99
de esta factura	hHA3
de este	_^@?
de este año	WWL9
de este trimestre	TCS<
de expensa	G7Y_
de factura	._a/
de factura en	JI>_
de facturation	AMAe
de facture	5eS8
de factuur	6.bZ
de factuur van	?8R_
de factuur zelf	H@UU
de faire	_II8
de faire un	_II8
de familia	H6eN
de febrero de	^D2P
de fondo	W>MJ
de formation	bICB
de frai	7j@>
de frai de	?]Y0
de garage	OFa9
de garage rechtstreek	aI>G
de garantie	T3UM
de garantie ne	><m6
de garantía	P?]D
de garantía a	@HbA
de gast	TCT9
de gasto	EDe:
de gemeente	e3R4
de gemeente betaalt	hB@7
de gemeente neemt	_H?E
de gemeentelijke	=[Y6
de gestion	A@WT
de gestorneerde	ZGQ?
de gestorneerde contributie	ZGQ?
de gestructureerde	FLbD
de gestructureerde mededel	FLbD
de glace	ZKR=
de glace :	ZKR=
de hacer	6Ji@
de heer	:?9m
de hele	9B_H
de helft	-Ar;
de helft tussen	DIaB
de hogar	UM:]
de honor	EaC@
de hugo	dE;D
de huur van	[E:V
de incasso	QDg'
de incasso gaat	CNbB
de incasso van	d@L5
de janvier	;G?d
de juin	aJC=
de juiste	9eA?
de julio	W@<R
de julio de	^G>K
de junio	UUT?
de junio de	=CEe
de junio y	^XN1
de justice	AABf
de kas	>I]R
de kassa	c?T2
de klant	*Ph9
de kliko	WLa8
de kosten	-LcI
de kosten daarvan	?<7h
de kosten van	FAn/
de kosten zijn	8^Y9
de kroon	aIDB
de l'aide	?>h8
de l'an	aE@H
de l'association	F_@D
de l'avis	?DI^
de l'avis :	BKAd
de l'eau	B=>h
de l'impôt	PE[5
de l'impôt restant	PE[5
de l'élève	CJ@a
de la #	>Fa;
de la aseguradora	KI0h
de la carte	ZI?X
de la casa	8cAC
de la compañía	WI=Z
de la consommation	9Ae=
de la consulta	dBAC
de la cuenta	8IbC
de la cuota	8;m:
de la declaración	S>a3
de la entidad	CBc<
de la factura	J^V'
de la facture	H=XR
de la familia	;Kh>
de la famille	3Jk?
de la fecha	AJaC
de la fianza	l<9A
de la firma	ALk4
de la matrícula	^EQ<
de la mutuelle	lI95
de la notification	H@aI
de la nómina	YDS=
de la pensión	oA<.
de la prochaine	:NgE
de la póliza	=TZ>
de la renta	:S9a
de la succession	JC^8
de la tarjeta	RCW=
de la tasa	DeB>
de la totalité	KUP>
de laatste	Ede-
de las	%MhS
de le	H]J@
de lectura	<:cL
de ledenvergader	<?Ce
de ledenvergader is	ADDb
de linde	CBDa
de llav	3CKe
de lo	AAGa
de los	>/aM
de los que	>K_H
de loyer	_DT8
de lune	FMFa
de lune a	FMFa
de léo	bHL6
de maand	gG;E
de machtig	H7aJ
de mai	MF[>
de mantenimiento	c>9M
de mars	d?X"
de mars :	aHQ4
de marzo cargaremo	CHa?
de marzo de	aA;L
de marzo y	aE;F
de mayo	^XF8
de mayo de	U98S
de mayo y	CFf:
de mes	aKI;
de mme fauvignac	PLV@
de mme lacroix	WGT?
de mois	VJ[>
de monteur	@Jg9
de multa	C>T_
de mutualiteit	aHV=
de más	E9cD
de naheff	:jJ0
de namur	e==?
de nieuwe	_>BO
de no	76Na
de no hacerlo	EG@b
de no regularizar	JJe9
de non	HPY7
de non présentation	HPY7
de nota	[6IU
de nota is	^U<P
de nota van	Y5TN
de notaría	bED;
de notre	@GaM
de notre facture	KYR>
de notre note	B?d>
de nous	0NcN
de nous en	B[X8
de nouveau	D=n6
de novembre	OH5a
de noviembre	I?Aa
de nuevo	=BUS
de obra	0NNa
de officier	D[Q;
de officier van	D[Q;
de oficio	a^8;
de oficio con	cC?>
de onroerende	UIa6
de onroerende voorheff	UIa6
de onroerendezaakbelast	@IaF
de opdrachtgever	D<_L
de ortodoncia	:d;L
de oude	@;]L
de ouder	SEa7
de ouderbijdrage	aEN0
de ouderbijdrage voor	aEL5
de overige	=@f;
de pagar	18p@
de pago	K:XP
de pago :	]E]6
de pago la	IIb@
de pago no	[E9X
de pago que	@Mh5
de pago y	X@>W
de paiement :	gHCD
de paiement anticipé	JJh6
de paiement du	GaU9
de participación	HFGa
de participación #	HFGa
de patiënt	4=cJ
de patiënt :	BKb?
de payer	7>J^
de plaat	BAaC
de plaat van	BAc>
de plazo	;Os*
de plazo :	IIbB
de plazo así	;ZX>
de plus	?b>H
de port	8>hB
de port zero	9@i6
de poste	>Aj4
de praktijk	SD;b
de premie	L9g=
de premie kan	KMj2
de premie wordt	iE@8
de proforma	KLaA
de propietario	[<8Y
de proximité	AJg9
de prueba	Ha;J
de prélèvement	]?b-
de prélèvement #	RHa<
de prélèvement :	fJ_-
de prélèvement à	8KUa
de punto	0AUX
de quatorze	IIe9
de quatorze jour	IIe9
de que	:E7q
de quien	aLAD
de rappel	BDAb
de receptie	aM]8
de recett	Ed<B
de recett annulé	Ed<B
de recette	8Hb3
de recette annulé	Is+E
de recette est	Jd?J
de rechter	A?SW
de recibo	0a;V
de recibo pendiente	IGe:
de recouvrement :	GIBa
de regant	HAEa
de rejet	7U]H
de rejet de	;Cm0
de reken	W0JR
de reken van	]C5O
de relance :	I]>N
de remise gracieuse	G?c?
de rent	TCV=
de rent :	TCV=
de reserva	?5dT
de rest	.@iG
de rest komt	;Ak6
de resterende	=ZHN
de resterende schuld	D^S;
de retard	4RLX
de retard :	FK.o
de rien	aDCD
de règlement	K<ZL
de référence	G@@c
de régler	7?hM
de régler #	GN_>
de régler celle	M@aL
de régler la	7Hm=
de résiliation	E?QW
de résiliation pour	JCa?
de rôle	EEGa
de sancion	EDdC
de sangre	B?Ad
de scolarité	>EAc
de seguro #	FG;f
de septembre	?If<
de servicekosten	[DO>
de servicio	AD>c
de ski	dG?<
de socio	fB:E
de soin	ACGa
de sortie	:B@f
de staat	]C<I
de su	f6DI
de su cuenta	cCT#
de su declaración	QM;a
de su factura	<NfE
de su fianza	cGA?
de su pago	T@V1
de su pensión	_DP:
de su póliza	P@c6
de su seguro	OI7^
de suministro	@B]M
de sus	Y7]A
de sus derecho	aBAC
de sustitución	WN>X
de séjour	RC8a
de tarifa	@_;H
de taxe	VW4P
de tegenpartij	dH?>
de tegenpartij betaalt	aMBG
de termijnen	MJ]?
de tier	:Ai7
de tier payant	<Gc@
de tout	EH8g
de travaux	:@e?
de tráfico	@9T[
de tu	mD63
de tva	];CO
de tweede	R9k:
de universiteit	PL]=
de vecino	DIaC
de venta	BAAb
de verenig	b=F.
de vergoed	:Em/
de verhuurder	OYT1
de verhuurder betaalt	c<?I
de verkoopopbrengst	^IK@
de versement	NN_9
de verser	>D[S
de vervaldag	bHEG
de verzeker	:Ar4
de verzekeraar	bCN6
de verzekeraar van	fH9?
de viaje	_CI?
de virement	BDAc
de volledige	h>;8
de vorder	U3YG
de vorige	@3p9
de vorige factuur	9IhC
de vos	M5I^
de vos paiement	bIE<
de votre	e6MC
de votre abonnement	HJg9
de votre banque	FId>
de votre carte	U@g%
de votre compte	YBa*
de votre confiance	O=KV
de votre part	j8E@
de votre règlement	CCaB
de waarborg	]I<U
de waarborgsom	U;[:
de website	>J?d
de wederpartij	MD[9
de werkgever	cG?=
de wit	R?KT
de woningcorporatie	aLQ8
de woningcorporatie betaalt	aLQ8
de zaak	4S^R
de ¤	J[:a
de ¤ #	J[:a
deadline	-ICo
deal	kBA4
dear	?>?v
dear _ and	HFCb
dear customer	CEHa
dear mr	HHJa
dear parent	DGGa
dear tenant	DJDa
debe _ en	CMDa
debe _ usted	EHf9
debe abonar	NVa+
debe abonarlo	?Id@
debe nada	kJ7&
debe pagar	<Ip/
debe pagarla	IKa>
debe pagarla usted	ILa>
debeka	_FQ;
deberá	<<fD
deberán	FLg:
debit	y@Q)
debit #	iE;9
debit :	e@Q7
debit : ¤	oK38
debit _ #	~B9"
debit _ :	SCi,
debit _ be	bO>E
debit _ bill	cH;R
debit _ cheque	2NmE
debit _ credit	HNbA
debit _ do	aDQ6
debit _ first	bOJ=
debit _ for	ULb4
debit _ has	FJcE
debit _ held	MF^=
debit _ not	H9>a
debit _ on	aLc2
debit _ return	GLl3
debit _ save	ENa@
debit _ set	GJm/
debit _ the	iK])
debit _ up	GIh5
debit _ us	;L_L
debit _ will	4MiC
debit _ with	WK[5
debit _ you	BLbB
debit _ your	fGL<
debit account	eL>@
debit and	ENa@
debit and save	ENa@
debit call	JMa?
debit call us	JMa?
debit cancell	EJi;
debit cancell by	MNa@
debit card	>Kp2
debit card cheque	2NmE
debit customer	V;Y;
debit customer will	=MbE
debit date	fJ?<
debit date :	bJ@A
debit direct	aEM>
debit does	LIk9
debit does not	LIk9
debit for	eL=>
debit from	aLIA
debit from your	_LO>
debit guarantee	CNaC
debit held	=Me>
debit instruction	REi-
debit instruction for	ULb4
debit instruction has	FJcE
debit instruction held	RGY?
debit is	?LXN
debit is the	GNd=
debit of	cB9P
debit on	eJJ;
debit on #	_IY4
debit on the	dOAB
debit or	HNbA
debit or credit	HNbA
debit order	pJD1
debit payer	SDU,
debit payer :	GJ]3
debit please do	cH<D
debit return	=JPU
debit so you	JN^<
debit start with	WK[5
debit the	eM=C
debit to	jI>7
debit to your	gIC8
debit was return	GLl3
debit we	8MK^
debit we'll	8Ol=
debit will	bMEA
debit with	=NWV
debit with us	=NWV
debit you	HNaD
debit your	dNG?
debit ¤	aK<T
debit ¤ #	aK<T
debita	a>9R
debita _ su	bMG;
debita de	S?<Y
debita de su	bMG;
debitada	dMA?
debitará	hLD;
debito _ #	VAa=
debito _ di	>FCb
debito _ ora	BGa@
debito di	;KaV
debito zero	f=:H
debito è	S>IW
debito è di	>FCb
debito è ora	BGa@
debitore	8FO_
debt	-RZI
debt _ #	@HBf
debt and	L^@H
dec	EA8i
dec #	N>9]
dec # #	<DBj
dec _ #	;EAk
dec _ you	HMd;
dec thank	INe9
dec thank you	INe9
decade	Gk4P
decaduto	BGa@
december	@D7q
december #	IB:g
december # #	KCDa
december # and	BKMb
december :	_J=L
december : ¤	TJ>Y
december _ #	L>2k
december _ and	BKMb
december _ is	K<aI
december _ we	BLaE
december _ ¤	PI<_
december and	<?El
december ¤	;H<h
december ¤ #	;H<h
deceso	]KN@
decid	DT[>
decid _ to	HVT@
decid not	HVT@
decid not to	HVT@
deckt	r3<#
deckt _ beitrag	ZAO?
deckt die	>Dk5
deckt diesen	aAF=
deckt diesen beitrag	ZAO?
deckung	W6d9
declan	C?@a
declar	F=Id
declaración	FU@a
declaración :	5IXV
declaración _ la	=Z<Y
declaración de	=Z<Y
declaración de la	=Z<Y
declaratie	P_Q0
declareren	a@Q1
declareren _ behandel	[JP@
declareren deze	[JP@
declareren deze behandel	[JP@
declin	"4~;
declin _ #	+?jA
declin for	BKd=
declin jan	BL:f
declin jan #	BL:f
declin so	FMf9
decorsi #	JLb>
decorsi # giorni	JLb>
decorsi _ giorni	JLb>
decorso	DGCa
decreto	6cAH
decreto ingiuntivo	A>WQ
dedotta	=;i<
dedotto	b8S7
dedotto dal	j:89
deducible	^Ba4
deducido	_:S?
deduct	n<^"
deduct _ source	aH>A
deduct _ the	KGf6
deduct _ your	rCA-
deduct at	aH>A
deduct at source	aH>A
deduct from	mBT%
deduct from the	KGf6
deduct from your	rCA-
deductible	=HLc
deduction	d6].
deduction :	dI7@
deduction _ #	2JJ]
deduction _ source	9Dj8
deduction at	9Dj8
deduction at source	9Dj8
deduction cover	[D^7
deel	"(~F
deel _ de	:Lh>
deel _ u	CFb@
deel _ uw	J;bB
deel betaald	2:o6
deel gecrediteerd	A8k8
deel terug	JLd:
deel voor	J;bB
deel voor uw	J;bB
default	@E?e
defaulter	@KIc
defendant	@ABd
defendant :	ABCc
definitieve	>4j?
definitiva	88hD
defunto	R<PP
degenza	CAEa
degli	:2Z[
dei	>QUS
dei _ #	9;Cn
dei _ :	BDaC
dei genitori	a<FI
dei lavori	@[_0
dein	W;:]
dein _ die	CLd<
dein lehrbetrieb	VHQ<
deja	=cN@
deja _ efecto	BdH:
deja sin	BdH:
deja sin efecto	BdH:
dejada	GcA?
dejada _ efecto	GcA?
dejada sin	GcA?
dejada sin efecto	GcA?
dejó	YAX,
dejó de	7Lj;
dekk _ en	MKaB
dekken	gF@/
dekt	l:>.
dekten	ZCM8
dekten _ verbruik	WEP;
dekten het	aEF:
dekten het verbruik	WEP;
del #	9UMX
del # %	;RYH
del # al	?DOa
del # de	;OaM
del # dicembre	FCAb
del # febbraio	Ef:F
del # gennaio	aCN=
del # giugno	8i?;
del # maggio	[SO8
del # marzo	3EfO
del # novembre	EB?c
del _ %	;RYH
del _ al	?DOa
del _ conductor	WDU:
del _ copre	8M^U
del _ de	dPEA
del _ del	XB_/
del _ di	V:B[
del _ dicembre	FCAb
del _ en	VF;]
del _ febbraio	Ef:F
del _ gennaio	aCN=
del _ giugno	8i?;
del _ importe	D>cF
del _ in	8FhB
del _ la	HL@^
del _ le	Bf9A
del _ maggio	[SO8
del _ marzo	3EfO
del _ no	>_],
del _ non	:Dm9
del _ nos	aGA>
del _ novembre	EB?c
del _ per	[FO;
del _ por	LE?_
del _ que	_C@O
del _ recibo	G]=S
del _ regalo	OKV>
del _ s	GGDa
del _ salvo	EEk5
del _ se	WIT;
del _ sin	ETV7
del _ social	@GBa
del _ trimestre	E?aM
del _ va	:MdO
del _ voluntario	]M@H
del _ y	?b4a
del _ ¤	)Gx7
del ascensor	?HNY
del asegurado	8Bi9
del asegurado :	>Mn5
del ayuntamiento	[FJ@
del año	JOd>
del bajío	CCAb
del bono	c>=B
del bono social	@GBa
del buono	OKV>
del buono regalo	OKV>
del campo	AHFb
del canone	E?UZ
del cliente	.USV
del comprador	:CLa
del comune	i8K/
del comune di	[D=Q
del condominio	QB7a
del contador	AG=e
del contatore	ED@f
del conto	aCd.
del contrario	bMD<
del contratto	>7n6
del costo	DAe=
del credito	Q7QU
del defunto	[IV5
del deposito	<Hg:
del dipendente	<Kf@
del día	PEo"
del día #	QFm"
del envío	Kj8?
del estado	aGa1
del hogar	SGa7
del huésp	?MbE
del irpf	UY5U
del litoral	BDCa
del mandato	=Gf;
del mes	H:OZ
del nido	OCW@
del otro	WDU:
del otro conductor	WDU:
del paciente	->P[
del pagamento	0Yc,
del periodo	SGe6
del periodo voluntario	]M@H
del plan	eF@8
del precio	cAI4
del primer	1HY[
del primer trimestre	1HY[
del propietario	4]UN
del próximo	3Jj=
del puerto	@ECb
del recibo	H8m2
del recibo :	T=]%
del saldo	:Cj8
del segundo	]F8a
del segundo trimestre	bH;N
del seguro	f;1I
del semestre	cH@=
del servizio	ZFS<
del ssn	jF79
del sur	=?@e
del titular	_82V
del trabajo	]=T2
del tratamiento	BG?b
del tratamiento de	BG?b
del valle	EFEb
del vehículo	eF?:
del veicolo	:Eh:
delega	aD@N
delen	E<Ab
delen :	FL@_
delet	<fC:
delinquent	BD;h
delinquent after	CDEa
deliver	7G>i
deliver #	?MKb
deliver # #	?MJb
deliver _ #	=KHc
delivery	;ALb
dell'addebito	?Bg?
dell'agenzia	BGf8
dell'anno	YH:]
dell'app	aCN@
dell'art	D@US
dell'art #	D@US
dell'art # c	LMAa
dell'art # dpr	HBaA
dell'art _ c	LMAa
dell'art _ dpr	HBaA
dell'assicurato	6C^M
dell'assicurazione	iG94
dell'assistito	DBg9
dell'assistito _ #	9IeB
dell'assistito ¤ #	9IeB
dell'autorità	<B<f
dell'avvenuto	G>e<
dell'avvenuto pagamento	G>e<
dell'avviso	A@PY
dell'azienda	d@<@
dell'ente	jF>2
dell'idraulico	=Dh7
dell'inquilino	7Dg;
dell'intero	=gK5
dell'ospite	3Dj=
della	B?^R
della _ #	FV@Z
della _ :	Z>MP
della _ banca	;KgC
della _ di	2F]Y
della _ elettronica	GEe@
della _ n	GbAD
della _ non	A@f?
della _ per	:KaR
della _ precedente	[:S0
della _ verrà	cM=J
della bolletta	W5QL
della bolletta precedente	]<J:
della cartella	EbE?
della controparte	dJ?>
della famiglia	;MbE
della fattura elettronica	GEe@
della fattura n	NaEH
della luce	cH<B
della polizza	_B<H
della prenotazione	aEK@
della presente	D@]K
della prestazione	CDn/
della retta	;aZC
della ricevuta	@CQX
della spesa	<H]S
della sua	5DbI
della tari	IJ_=
della visita	:Ak5
delle	80pA
delle _ già	IJaB
delle _ precedenti	DKe8
delle bollette	=Jm/
delle bollette precedenti	DKe8
delle entrate	9E^Q
delle rate	E@f=
delle tasse	cIA<
dello	[<HQ
dello stato	VDY<
delma	k?+T
delta	S<a=
delà	9=Dh
delà _ #	JOk3
delà de	ILd?
delà de #	JOk3
dem	a7SD
dem #	=B_O
dem _ :	AFr1
dem _ am	aL@F
dem _ der	>Eb@
dem _ des	ZVF8
dem _ die	HKaB
dem beiliegenden	JIf6
dem ihnen	aIDG
dem konto	=ESU
dem konto der	BJd;
dem nächsten	[CR7
dem uns bekannten	>LHa
dem vorjahr	<KeF
demand	"XOQ
demand _ money	ACa=
demand _ payment	CM^5
demand for	;Hc7
demand for money	ACa=
demand for payment	CM^5
demand notice	G?c>
demande	7Nj8
demande _ de	EOaF
demande _ la	GHaA
demande _ paiement	?eZ'
demande _ remise	G?c?
demande de	9aa3
demande de paiement	?eZ'
demande de remise	G?c?
demande montant	F?aD
demander	?CaI
demandez	?EfB
demandé	PbBC
demandé _ la	ML@^
demeure	52WR
demeure de	FJ;e
demora	8=3o
demora _ #	<@<g
demá	9NgG
den #	6>Ao
den _ am	G?>a
den _ auf	;TPR
den _ bereit	]I?R
den _ betrag	_QL<
den _ bitte	@DSS
den _ buchen	QL?T
den _ der	?Cl:
den _ diesmal	JNa@
den _ enthalten	VDY8
den _ fristlo	JJ<c
den _ für	STU8
den _ haben	a[A4
den _ im	@EI]
den _ in	XKY=
den _ nicht	-XcE
den _ rechnungsbetrag	@aDC
den _ rechtzeitig	aHU;
den _ so	M@g8
den _ tagen	aT?F
den _ trägt	TC^3
den _ vollständig	m@2:
den _ von	lR4?
den _ zahlen	BLaC
den _ zahlschein	<BPZ
den _ zahlt	VHQ<
den _ ziehen	aMG@
den _ zur	CIc@
den _ zwischenzeitlich	KDbD
den auftraggeber	IDa=
den auftraggeber bitte	IDa=
den beitrag	^RI>
den beitrag für	SY<J
den bescheid	BV[6
den bescheid vom	EWU=
den betrag haben	S^=<
den betrag in	XKY=
den betrag nicht	=a].
den betrag zu	_G<S
den betrag zwischenzeitlich	KDbD
den eigenanteil	JNa?
den hund	Y;>[
den jahresbeitrag	IGf7
den kredit	JDfB
den kurs	VHQ<
den kurs zahlt	VHQ<
den mieter	g??:
den mindestbetrag	CGd@
den monatsbeitrag	[JR7
den monatsbeitrag von	QMZ<
den nebenkosten	VDY8
den nebenkosten enthalten	VDY8
den nächsten	cV<=
den nächsten tagen	cV==
den rechnungsbetrag	Y=ZP
den rest	@Ig7
den strom	@ITY
den verbrauch	UCS<
den versicherer	aJ:Y
den vertrag	G>F_
den vollen	VaE>
den vorgang	E_>M
den weg	GJaA
den weg zur	GJaA
den zoll	Dc??
denegada	)3~'
denegada por	>Ch4
deni	)8w4
deni claim	0Ek?
denise	?E<j
denplan	ZJR<
denplan _ payment	ZJR<
denplan monthly	ZJR<
denplan monthly payment	ZJR<
dent	@@Ef
dentaire	@L<_
dental	:E<s
dentistry	DEEa
dentro	3VFZ
dentro _ los	?D8i
dentro _ plazo	=_a6
dentro de	4[NQ
dentro de los	?D8i
dentro de plazo	=_a6
denuncia	67Sb
departamento	@;;j
department	W9=a
department for	CIbK
department of	Y:7a
dependencia	=GRW
deportivo	>b<F
deposit	B9Za
deposit #	<MGd
deposit # %	>OJa
deposit :	aG4_
deposit : ¤	aG4_
deposit _ #	0HaS
deposit _ %	>OJa
deposit _ balance	AJf8
deposit _ hold	XM[=
deposit _ with	<IdB
deposit _ ¤	87aR
deposit held	L<f:
deposit held ¤	7?k6
deposit paid	=KN[
deposit receiv	+@hU
deposit receiv ¤	2>s(
deposit we hold	XM[=
deposit ¤	3IbG
deposit ¤ #	3IbG
deposito	L7m7
deposito _ :	[JN>
deposito _ non	DEaF
deposito cauzionale	V=a3
deposito cauzionale :	[JN>
deposito cauzionale non	DEaF
depositó	aK@A
depot	GM?a
dept	A;Cb
depto	>CDg
depto #	?CEf
depui	09[e
depui _ #	?D<g
depui _ la	<GeC
depui le	>C;h
depui le #	?D<g
depósito	ZC[1
der #	[86X
der _ #	aH0T
der _ :	Te/I
der _ ab	bHK9
der _ abgebucht	AMb?
der _ abgezogen	eG=<
der _ am	J@2f
der _ anmietung	TIY?
der _ auf	@BPY
der _ befreit	Gd^1
der _ bei	?CUV
der _ beitrag	XD;[
der _ betrag	NTT<
der _ bezahlt	V@VA
der _ bleibt	:DVW
der _ der	88Kd
der _ die	<9k@
der _ einbehalten	iA9;
der _ eingegangen	GJc=
der _ für	>A>g
der _ geht	dGO2
der _ hat	5aRF
der _ ihr	AJh8
der _ in	]A?O
der _ ist	SHd2
der _ konnte	@KFa
der _ liegt	eGA7
der _ läuft	@B?b
der _ möglich	/Dh=
der _ nicht	*2V]
der _ rechnung	A<u0
der _ unserer	EJ?a
der _ verrechnet	Q<[/
der _ vollständig	TB_9
der _ vom	<UPN
der _ von	Z;8_
der _ wegen	HBbD
der _ werden	?MaL
der _ wieder	:M_O
der _ wird	RaG?
der _ wurde	UPV=
der _ zu	A;m5
der _ zur	cA=F
der _ zurück	DJd:
der _ übernimmt	R5RN
der abbuchung	LM]@
der abholung	aGU;
der antrag	FEbA
der antragstellung	cF<B
der app	]CL;
der arbeitgeber	:En3
der bank	;>[U
der bei	TIY?
der bei anmietung	TIY?
der beitrag wird	V]@<
der bescheid	?ZU<
der bescheid ist	IZ@Q
der bescheid vom	BUZ0
der bescheid wird	JTY9
der betrag abgebucht	AMb?
der betrag bei	?Ce>
der betrag ist	FaJG
der betrag wird	S6[2
der betrag wurde	kA3D
der bis	MKb@
der buchung	[>R:
der einspruch	<3cI
der einzug	>Ki7
der erste	SF;a
der fahrer	A@VS
der frist	JId=
der förderverein	i6>8
der förderverein übernimmt	YAV<
der gebührenbescheid	Db?>
der hinterlegten	cH;@
der jahresabrechnung	_?L=
der jahresabrechnung ergibt	YCT=
der jahresbeitrag	aE:K
der kasse	h3O(
der kassier	[?>R
der kaution	_CR8
der kaution einbehalten	aG@D
der krankenkasse	9@O[
der krankenkasse nicht	:@La
der kurs	PJ[:
der kurs ist	PJ[:
der käufer	VEW;
der kündigung wegen	HCd<
der letzten	=DTW
der letzten rechnung	FGbB
der mandatsreferenz	aLFA
der mieter	2Fk9
der mitgliedsbeitrag	M_M2
der mitgliedsbeitrag von	OH^>
der mitgliedsbeitrag wird	FaA:
der neue	K@b=
der neue betrag	K@b=
der nächsten	G;m1
der nächsten rechnung	DBh=
der pension	WE]@
der posten	EXT8
der praxi	EGj5
der rechnung	I9aG
der rechnung vom	J>OW
der rechnungsbetrag	_SA8
der rechnungsbetrag wird	aHBF
der rechnungsbetrag wurde	Wa6>
der rente	bFB>
der rest	8KTX
der rezeption	iLA6
der rückseite	P>[G
der semesterbeitrag	?En/
der verein	V<V:
der verein übernimmt	V<V:
der vereinsbeitrag	YHS?
der vertrag	?;Fc
der volle	AZW6
der vorstand	=X;X
der vorstand hat	Cb@=
der wasserhahn	FH>a
der werkstatt	8ARX
der widerspruch	@:RT
der zahlung	8@N]
der zuzahlung	A^P<
der ögk	R>Z6
der überweisung	IM=b
derde	DA:g
derdebetaler	m>75
derdebetaler :	m>75
derdebetaler : het	aN@H
derdebetaler _ het	aN@H
derdebetalersregel	P-h*
derdebetalersregel toegepast	lC1>
derecho	C8Ia
derecho _ autor	a?X4
derecho de	E9I_
derecho de autor	a?X4
deren	9Hh=
dernier	N3WP
dernier _ reçu	AL>e
dernier avis	IF4k
dernier jour	^K<O
dernier paiement	BI6k
dernier rappel	@9b@
dernière	9GfM
dernière _ à	DGa?
dernière facture	?BdG
dernière échéance	@F^I
derrama	]2>R
derrama _ #	V?:P
derrama _ ascensor	CIbC
derrama _ la	VAT8
derrama ascensor	=LJb
derrama de	Q?OR
derrama de la	VAT7
derrama del	>E_K
derrama del ascensor	CIbC
derzeit	FEDa
des	B>T^
des #	CF=e
des _ #	4X>e
des _ :	0Se<
des _ d'inscription	=_M=
des _ de	9@Nb
des _ der	E9h9
des _ haben	8Ei7
des _ vor	JEe8
des _ à	>CUR
des ausweis	@?_G
des charg	<Yb3
des class	^HF=
des class vert	^HF=
des copropriétair	IM>b
des dons	BcA=
des droit	=_M=
des droit d'inscription	=_M=
des frai de	?HUU
des jahr	GNaA
des somm	=ASR
des somm à	=ASR
des tanneur	FKHa
des troi	FHFa
des unfallgegner	^FM9
des verfahren	W;a-
des widerruf	MCk5
des érabl	DGEb
desatasco	SG[7
descontada	m7H2
descontada _ ayuda	=Ko/
descontada de	jE3<
descontada la	/Gw+
descontada la ayuda	=Ko/
descontado	u8K#
descontado :	<KaF
descontado : #	<KaF
descontado _ #	<KaF
descontado _ la	kB97
descontado _ planilla	aBAA
descontado _ saldo	>NcJ
descontado _ su	bK?A
descontado de	vA/0
descontado de la	kB97
descontado de su	bK?A
descontado por	aBAA
descontado por planilla	aBAA
descontado su	>NcJ
descontado su saldo	>NcJ
descontamo	@HXV
descontar	6Il6
descontará	eE;G
descontará _ la	aHD>
descontará _ su	aKFD
descontará de	gF@:
descontará de la	aHD>
descontará de su	aKFD
description	8::l
description _ price	?D@b
descrizione	A==d
descuenta	b>N5
descuenta _ su	ZFQ>
descuenta de	_BN9
descuenta de su	ZFQ>
descuento	a+CQ
descuento _ #	H<[L
descuento _ la	;Ki<
descuento _ nómina	n@:)
descuento _ planilla	d>E/
descuento de	=G@b
descuento en	_HK<
descuento por	]9["
descuento por planilla	d>E/
descuento vía	hB=5
descuento vía nómina	hB=5
desde	7PCe
desde _ #	F[8S
desde _ fecha	LOb=
desde el	EN2b
desde el #	G]9P
desde enero	7Ko1
desde la fecha	LOb=
desea	>I^M
desestimada	DEj3
desestimado	D3j=
deshalb	6aQA
deshpande	DAFa
desistimiento	;jU)
desistimiento _ no	;n46
desistimiento aceptado	Ci8;
desistimiento aceptado no	Ci8;
desististe	;ZX>
desististe _ de	;ZX>
desk	T7MR
despacho	CE=c
despatch	KQ[@
desplazamiento	?=Bf
despué	?0]Y
despué _ #	D9bF
despué _ su	R=PM
despué de	M=F^
despué de su	R=PM
despué del	>9hB
despué del #	D9g@
despué el	BHc=
dessou	A4YX
destinatario	U;=[
destinatario :	<C?h
destinée	?i2=
destinée au	Dc7?
destroy	Ah@7
detach	>?QV
detach _ return	GE?c
detach and	GE?c
detach and return	GE?c
detail	56Mc
detail _ you	JAd?
detalle	S<8c
detratta	'?w8
detratto	1Cq;
detratto _ questa	=KaI
detratto il	@GaD
detrazione	34bK
detrazione fiscale	?CMY
dettaglio	D;:b
dette	Md@C
dette est	hD6<
deuda	Wf@8
deuda :	.3WR
deuda : ¤	25[L
deuda _ :	e9E6
deuda _ de	NY;X
deuda _ en	EDbD
deuda _ por	Qh50
deuda _ ¤	25[L
deuda condonada	/r2/
deuda condonada por	=e<>
deuda es	>G=d
deuda extinguida	Wa=6
deuda extinguida por	Wa=6
deuda pendiente	a'a"
deuda pendiente :	e9E6
deuda sigue	HEaB
deudor	Q:e5
deudor :	_@<J
deurwaarder	FJ=c
deutsche	9DDi
deux	>=Jm
deux _ :	KN@a
deux ans	II>a
deux fois	2Ha?
deux fois :	KN@a
deux mois	DH7h
deux reçu	V?Y/
deuxième	fI>?
devant	HBaA
devant _ tribunal	HBaA
devant le	HBaA
devant le tribunal	HBaA
deve _ niente	XZ?F
deve _ ¤	><dB
deve anticipare	aJ?E
deve fare	R6c5
deve incassare	UIW@
deve pagare	OX>V
deve versare	Y9FX
deve versare ¤	D>hI
devez	J]R=
devez _ #	:BaG
devez _ rien	Na<A
devez payer	KNa>
devez plus	VU@G
devez plus rien	VU@G
devez rien	SXC2
devi	7WNT
devi _ #	99eB
devi _ le	>=aF
devi _ ne	Li>5
devi _ vaut	Lb?@
devi accepté	=<aH
devi accepté le	?>aD
devi gratuit	I@9c
devi ne	Lb?@
devi ne vaut	Lb?@
devient	Q5XN
devient exigible	?9RY
devolucion	D9La
devolucion de	F@n/
devolución	E=PX
devolución #	?:ZT
devolución # ¤	JFh6
devolución _ #	56dF
devolución _ irpf	aAF:
devolución _ recibo	B<q1
devolución _ ¤	JFh6
devolución de	O:i1
devolución del	W=a/
devolución del recibo	F@m2
devolver	ab="
devolver el	9En;
devolverá	GCh7
devono	2Kt:
devono utilizzare	2Kt:
devuelta	7C0q
devuelto	"ar;
devuelto #	EAi5
devuelto _ #	A.j:
devuelto _ por	AEe:
devuelto _ recibo	1CdM
devuelto _ su	"da]
devuelto el	@:aR
devuelto el #	X;?a
devuelto el recibo	2CeJ
devuelto por	&7_f
devuelto por su	):da
devuelto vto	1:l7
devuelto vto #	1:l7
deze	]XN3
deze _ :	9FdP
deze _ al	]IM=
deze _ alleen	j8=C
deze _ als	>EC_
deze _ betaalt	AMcH
deze _ en	>LF_
deze _ in	Sj43
deze _ is	_p,1
deze _ komt	BAc>
deze _ niet	2Qf;
deze _ nog	6LkJ
deze _ rechtstreek	iC6<
deze _ staat	k<71
deze _ te	o56=
deze _ u	aPC@
deze _ vervangt	9*y1
deze _ volledig	aGAF
deze _ zelf	9Ds2
deze aanslag	>UaB
deze aanslag is	PS;W
deze aanslag niet	6bS1
deze afreken	I]S=
deze behandel	ICf0
deze behandel niet	@Dg7
deze brief	9S?a
deze brief is	Da;H
deze eindafreken	aa<1
deze factuur	aFGH
deze factuur als	>I8c
deze factuur is	ab7/
deze factuur rechtstreek	aD@A
deze factuur vervangt	>.t3
deze herinner	LFaI
deze herinner als	LFaI
deze keer	Q>i.
deze keer niet	]?M@
deze kosten	^DP<
deze les	c6X,
deze maand	Haa'
deze maar	GaD;
deze mag	FaG=
deze nota	aWD5
deze nota betaalt	AMcG
deze nota is	Z[:D
deze nota volledig	aGAF
deze nota zelf	<Fl7
deze reken al	^LK=
deze reken is	WX=E
deze termijn	>IaE
deze vorder	A[R>
dezelfde	@CaL
dezember	52*~
dezember #	;B9p
dezember :	SI>a
dezember : #	SI>a
dezember _ #	PC:a
dgn	cJH<
dh	=C=g
dhr	><?i
di	ANGc
di #	K9YT
di # euro	:<Bg
di # mesi	CI>e
di # ¤	[D[;
di _ a	NS=_
di _ addebito	aG^1
di _ al	<S;c
di _ alla	?D[P
di _ assolta	?F[L
di _ avviso	U=MO
di _ c	D=aC
di _ che	IAd=
di _ con	@LCc
di _ considerare	JaM5
di _ da	)_d4
di _ dal	:NaM
di _ del	DZ;V
di _ della	W@VI
di _ di	;;YW
di _ e	X@(s
di _ euro	9<Bh
di _ fattura	aK7Z
di _ fiscale	F:j9
di _ giorni	MM8g
di _ già	WDR@
di _ ha	=FdA
di _ il	;>^U
di _ importo	_@M9
di _ in	=?]M
di _ l'importo	<GYR
di _ la	,?]W
di _ le	J]_/
di _ legale	VEV;
di _ liberale	@g98
di _ lo	]G<S
di _ mese	XH:a
di _ mesi	@F<i
di _ n	9OYI
di _ nessun	E_7P
di _ non	>NLV
di _ per	<E_M
di _ pratica	A@f?
di _ priva	J>d>
di _ rata	f<R7
di _ respinta	B<f;
di _ sanzione	C4]O
di _ saranno	LK@]
di _ si	5KcH
di _ sollecito	IL_@
di _ somma	>ZW2
di _ sono	^Z?5
di _ sopra	YHR>
di _ sul	AHEa
di _ tenerne	M^I>
di _ trimestre	X=T9
di _ versamento	^K6_
di _ ¤	f:DI
di _ è	<G[S
di accredito	>[^4
di addebito	gCG3
di adesione	HJaB
di allacciamento	@YPE
di annullamento	A6s/
di annullamento :	JHaG
di annullamento in	NFa?
di annullamento per	EDa?
di aprile	IFe?
di attivazione	?MSa
di autotutela	GCa?
di autotutela respinta	GCa?
di bolletta	=fB6
di bollo	<=Ja
di bollo assolta	?F[L
di bonifica	=BHa
di cancellazione	ICb?
di chitarra	X4DY
di chiusura	IHh7
di chiusura da	MJ_@
di cortesia	F8UU
di cortesia della	HGaC
di cortesia priva	J>d>
di credito	E[[-
di credito #	Y=V?
di credito a	Mb>J
di credito n	FDbD
di cui sopra	YHR>
di dicembre	AC:g
di diffida	:?aF
di effetto	>l95
di emissione	6E_X
di emissione :	EJ@c
di erogazione	@g98
di erogazione liberale	@g98
di fattura	HAh7
di febbraio	2Bm9
di fondi	D@dA
di gestione	=[OE
di gestione pratica	A@f?
di giulia	VEW8
di giustizia	W>R?
di giustizia a	X@V4
di incasso	HGaC
di lavoro	_4TA
di lite	_7X<
di maggio	b?P+
di marzo	b_H%
di marzo è	hC:?
di mora	9[JJ
di non	CV:U
di non considerare	JaM5
di non tenerne	M^I>
di notifica	>?@f
di novembre	DH8h
di nuoto	Vd@6
di nuovo	7<jE
di ottobre :	WHW2
di pace	>WUF
di pagamento	><XU
di pagamento :	aE[6
di pagare	>FGa
di parcella	:_S@
di preavviso	>@^I
di prova	?o63
di provvedere	FDJa
di questa	bUE*
di questa fattura	aT;H
di questa rata	YFP7
di questa somma	B[M9
di questo	W5VA
di questo avviso	U=MO
di questo sollecito	IL_@
di questo trimestre	X=T9
di riscontro	JLb@
di ritardo	C?3k
di ritardo saranno	LK@]
di saldare	<D]L
di scadenza	dT5@
di scadenza rata	iBB:
di segreteria	dEP6
di settembre	2DdR
di sgravio	D;j5
di sospensione	JK?a
di stampa	;_@M
di tenuta	g@=Z
di tutela legale	VEV;
di un	KM<d
di valenza	HBaA
di valenza fiscale	HBaA
di valore	FX[=
di valore fiscale	J>d>
di versamento	Z87[
di versamento da	C?d<
di vicenza	N@SS
diario	===f
dic	)CSn
dic #	8F=n
dice	A@VV
dicembre	<D.x
dicembre :	BA>e
dicembre _ #	>YJP
dicembre quota	I]R5
dicembre quota #	I]R5
dich	GJ?a
dichiarazione	2?Tg
diciembre	171|
diciembre #	DG>d
diciembre : #	HLd=
diciembre _ #	<FJ]
diciembre de	EI=b
diciembre de #	EI=b
did _ cover	HMf9
did not	:^LP
did not cover	HMf9
didn't	;XPL
die #	]=TB
die # euro	N@]C
die # ¤	aGEG
die _ #	GS^?
die _ abbuchung	dI@<
die _ abgelehnt	6GeD
die _ am	VAZ<
die _ an	CF>d
die _ angeben	FIo.
die _ auf	a5II
die _ aus	6aSE
die _ bei	_GN:
die _ beträge	RHZ:
die _ bij	VDR?
die _ bitte	=6m8
die _ bleibt	<<[K
die _ das	CIk5
die _ de	=G_O
die _ der	-QUV
die _ des	e6L9
die _ die	dI=D
die _ direkt	JJ^;
die _ ein	EH>b
die _ eine	@DcD
die _ entfällt	=l53
die _ erfolgt	bH?A
die _ erstattet	D?cC
die _ euro	N@]C
die _ fassung	Ga?B
die _ forderung	a@V:
die _ für	aC<X
die _ fürs	bDFD
die _ gilt	:AL]
die _ haben	MdC5
die _ hat	j@E3
die _ hinfällig	JGe>
die _ ihr	=KaH
die _ ihrer	.:r8
die _ in	]A9Y
die _ komen	J;QY
die _ kommt	Y@PI
die _ lastschrift	WKX?
die _ leider	I6cP
die _ mit	<?Oa
die _ nach	JCj9
die _ nicht	+,uB
die _ noch	;AEb
die _ nr	>[X0
die _ ons	=Ak0
die _ op	LF@Z
die _ rechnung	C=l=
die _ schon	cLS0
die _ selbst	=AcE
die _ sind	=@h?
die _ storniert	GAbH
die _ trägt	^DM4
die _ vom	5aKP
die _ von	6iZ4
die _ ware	JK6e
die _ wird	<aQJ
die _ wurde	Xa=B
die _ wurden	bE=C
die _ zahlen	JMa@
die _ zahlt	fIC3
die _ ziehen	WY6L
die _ zu	;?ZT
die _ zum	<E@e
die _ zur	?9XQ
die _ ¤	aGEG
die _ übernimmt	t0A,
die aan	3Fm4
die abbuchung	FFh5
die abbuchung von	9KjA
die abschläge	PGb8
die behandlung wurde	QAa@
die beitragsforderung	=i7:
die beitragsrechnung	GbF;
die beitragsrechnung vom	GbF;
die bestattungskosten	[IP;
die betreibung	A@]O
die beträge	:JKa
die datum	;aNO
die erstattung	=>p4
die erste abbuchung	dI@<
die folgenden	JEb=
die forderung	DeL6
die forderung ist	aXF2
die forderung wird	ZV?H
die forderung wurde	BTa?
die frist	FH=d
die frühere	E:eA
die fälligen	SJS>
die fälligen beträge	SJS>
die gebühr	]RK;
die gebühr ist	B?UP
die geldstrafe	aD<Q
die gelieferte	JK6e
die gelieferte ware	JK6e
die geplatzte	WKX?
die geplatzte lastschrift	WKX?
die gerichtskosten	dF>=
die grundsteuer	Y:b9
die haftpflicht	bI>?
die haftpflicht des	bI>?
die heimkosten	]@Z:
die hundesteuer	E6aW
die hälfte	3FjA
die hälfte der	<Ie?
die is	D;g@
die karte	ZH:Z
die kaution	A<e@
die kaution wird	:@bI
die kosten	d0T1
die kosten der	JEb6
die kosten des	a?T2
die kosten trägt	RHV9
die kosten übernimmt	k=99
die kraftfahrzeugsteuer	S@aC
die krankenkasse	@@Cb
die kundennummer	KIaA
die kursgebühr	SJa7
die kündigung	?=9h
die lastschrift	>JXM
die lastschrift vom	GMb>
die letzte	YIa:
die letzte rate	YId6
die mahngebühr	9W]*
die mahngebühr haben	@SX;
die mahnung	;iF6
die miete	Z?LI
die na	G?bA
die na #	G?bA
die nachnahme	U@a0
die nachzahlung	bZ?4
die nachzahlung ziehen	_K@F
die niet	EDaB
die nog	MGc;
die notarkosten	VEW;
die nächsten	OKa>
die pflegekasse	ZBS8
die pflicht	B?RT
die pflicht zur	B?RT
die prämie	jNB:
die prämie wird	T]?E
die rechnung	OaEG
die rechnung ist	NMZ2
die rechnung nr	>[X0
die rechnung selbst	DCc>
die rechnung und	ILaD
die rechnung vom	C@O[
die rechnung wurde	Y[;@
die rechtsschutzversicherung	aBQ6
die restlaufzeit	B>VT
die restlichen #	GMk4
die rohrreinigung	aHL?
die schlussrechnung	EFl4
die schule	NE@Z
die sicherheitsleistung	6ChG
die sie	X:QW
die steuer	>bH9
die stornierte	J@aH
die stornierte rechnung	J@aH
die u	c?CF
die u bij	VES;
die van	)4mJ
die versicherung	BEm0
die verwarnung	GKe:
die ware	@B^F
die wir	E?p/
die zahlung	P6_@
die zahlung ist	B@e<
die zeit	M@[Q
die ögk	^@Q@
die übrigen	DGc<
dieci	;5VW
dieci _ dalla	MLd=
dieci giorni dalla	MLd=
dienen	:X6d
dienst	33Oj
dienstag	AGBb
diensten	>DH_
dient	DjC3
dient _ nota	?KcD
dient deze	?NdF
dient nur	b@>H
dies	HaGD
dies _ als	D?aM
dies _ bitte	IWS=
dies _ ist	e2K;
dies _ keine	FaB>
dies _ wurde	JC9d
dies halbjahr	XBQ@
dies halbjahr ist	XBQ@
dies ist	Da;R
dies ist keine	FaB>
dies schreiben als	D?aM
dies schreiben bitte	IWS=
dies schreiben wurde	JC9d
diese	ZOY1
diese _ bitte	7Hk9
diese _ erhalten	WG@Y
diese _ ersetzt	?,w1
diese _ ist	Bw(:
diese _ schon	MHZ>
diese _ weg	Fc=B
diese _ wurde	gg25
diese _ zwei	KJ@_
diese abrechnung	;aT8
diese hier	ILb5
diese mahnung	KId>
diese rechnung	gRQ'
diese rechnung ersetzt	@.t7
diese rechnung ist	<k5B
diese rechnung schon	MHZ>
diese rechnung weg	Fc=B
diese rechnung wurde	bj47
diese rechnung zwei	KJ@_
diesem	D:L[
diesem _ :	@KZJ
diesem jahr	TJc9
diesem schreiben	:@OY
diesen	RO_4
diesen _ bitte	E?aC
diesen _ nicht	-Tg5
diesen abschnitt	F>aD
diesen abschnitt bitte	F>aD
diesen beitrag	XAR>
diesen beitrag nicht	:Eh?
diesen betrag	VMV8
diesen betrag nicht	4W^<
diesen vertrag	KHc>
dieser	dIGA
dieser _ ersetzt	H:c@
dieser _ gilt	I?WO
dieser _ ist	kM1<
dieser _ nicht	8FfC
dieser _ wurde	Ca>@
dieser abrechnung	DbA@
dieser bescheid ersetzt	H:c@
dieser bescheid gilt	I?WO
dieser gebührenbescheid	Bc;@
dieser rechnung	n-F1
dieser rechnung ist	m96@
dieser rechnung nicht	8FfC
diesmal	F?[L
diesmal _ sie	DNe<
diesmal müssten	CMd<
diesmal müssten sie	CMd<
diferencia	2DfS
diferencia a	:Lg@
difetto	AG?a
difference	S<E[
differenza	I2d=
diffida	48Sa
différence	2>gH
digital	A@QZ
digitale	H=VV
digitale machtig	QD^9
dimissioni	H]R5
dimissioni ricevute	I]R5
dinero	K0J^
dinero _ más	D9fB
dinero de	A9jC
dinero en	=A@d
dinner	S:YI
dinner money	ZAa6
dinsdag	SB>X
dinsdag #	UE?T
dipendente	e=F/
dir	;_KG
dirección	@@;h
dirección de	CDBb
direct	n@Q5
direct _ :	;E[V
direct _ and	ENa@
direct _ call	JMa?
direct _ cancell	EJi;
direct _ card	2NkK
direct _ customer	V;Y;
direct _ date	bNH=
direct _ does	LIk9
direct _ guarantee	CNaC
direct _ held	=Me>
direct _ instruction	MEh5
direct _ is	?LXN
direct _ payer	SDU,
direct _ please	bEI=
direct _ we	8MK^
direct _ we'll	8Ol=
direct _ will	bMEA
direct _ with	=NWV
direct _ you	ANaH
direct _ your	[OZ:
direct claim	bN?I
direct debit	^@UA
direct debit :	8EXZ
direct debit and	ENa@
direct debit call	JMa?
direct debit cancell	EJi;
direct debit card	2NkK
direct debit customer	V;Y;
direct debit date	bNH=
direct debit does	LIk9
direct debit guarantee	CNaC
direct debit held	=Me>
direct debit instruction	MEh5
direct debit is	?LXN
direct debit payer	SDU,
direct debit the	^N>P
direct debit we	8MK^
direct debit we'll	8Ol=
direct debit will	bMEA
direct debit with	=NWV
direct debit you	ANaH
direct debit your	cOIC
direct lsv	[AZ0
direct postfinance	f>8=
directamente	}8/(
directamente _ la	aF@C
directamente a	l>88
directamente a la	aF@C
directamente al	h@B3
directamente la	dL=D
directement	~97(
directement _ l'hôpital	SIX=
directement _ votre	dJ?@
directement par	h@7@
directement à	fEB4
directement à l'hôpital	SIX=
direction	GA@b
directiva	>V[5
directiva _ ha	BbB@
directiva le	Dg7C
directiva le ha	Dg7C
directiva no	H2kD
directly	p9@2
directo	m8E1
directo _ la	lK4;
director	X?@R
direkt	l<O"
direkt _ dem	JBa>
direkt _ ihrer	jJ8@
direkt _ uns	[JN=
direkt ab	JJ]=
direkt an	q>74
direkt an uns	[JN=
direkt in	@Io.
direkt mit	XCR8
direkt mit dem	JBa>
direkt mit ihrer	jK7A
direktverrechnung	S?W:
direktverrechnung _ der	S?W:
direktverrechnung mit	S?W:
direktverrechnung mit der	S?W:
diretta	X:V*
diretta :	eE<@
diretta salda	aKBB
direttamente	}+7(
direttamente _ lei	OH^>
direttamente al	e?>@
direttamente dalla	bD?@
direttamente la	aEAF
direttivo	=YPG
direttivo _ ha	?e@;
direttivo le	@h4?
direttivo le ha	@h4?
direttivo non	J3kB
diretto	[:OE
diretto _ conto	aKT8
diretto _ non	^HI=
diretto da	dIC8
diretto lsv	dI<D
diretto non	4IP[
diretto non attivo	9IL[
diretto sepa	OG]9
diretto sul	YK^8
diretto sul conto	YK^8
diritti	a3LH
diritti _ segreteria	dEP6
diritti d'autore	[C_9
diritti di	]7GM
diritti di segreteria	dEP6
diritto	;:Jc
diritto allo	FE=d
diritto di	?>^N
disattivazione	EHg=
disc	GEHa
discapacidad	?Xb7
discharg	>@Bg
discharg _ #	?EFe
discharge	]F7X
disconnect	9K^N
disconnection	FA=e
discount	"ZWO
discount _ #	@;Cc
discount of	GFb>
discount of #	GFb>
discount zero	)"~"
disculpe	8]AW
disculpe _ molestia	@DN]
disdetta	<;^U
disdetta _ dovuto	M>aG
disdetta _ mancato	J8iF
disdetta in	B<j=
disdetta per	I8m=
disdetta per mancato	J8iF
disdetta ricevuta	9:Cc
disdetto	=<i=
disdetto _ ritardo	HF_?
disdetto in	FAe:
disdetto in ritardo	HF_?
disguido	Ak63
dismiss	1pW,
dispatch	LbAB
dispense	@L_A
dispense _ cotisation	EVU;
dispense _ de	G?n2
dispense de	CUW7
dispense de cotisation	EVU;
dispense pas	F<^L
dispense pas de	G?n2
dispiace	FX=U
dispone _ #	HGaC
dispone de #	HGaC
disponibile	Y>;f
disponibile #	;BHg
disponible	6?>r
disposal	CAFb
disposez	@EWR
disposez _ quatorze	JKa>
disposez de quatorze	JKa>
dispositivo	M;d9
disregard	PaK=
disregard _ bill	9Db:
disregard the	aGG:
disregard this	6CeF
disregard this bill	9Db:
distacco	@J@d
distinti	X><V
distinti saluti	X><V
district	7:;n
district council	FCEa
dit	W]G;
dit _ #	hHO1
dit _ ;	;HaT
dit _ aan	mD76
dit _ binnen	LN>b
dit _ de	S<KS
dit _ geen	6[S1
dit _ is	WWO3
dit _ niet	3b6N
dit _ ons	JG@^
dit _ te	AG<f
dit _ u	gK4D
dit _ uiterlijk	DNHa
dit _ uw	YBP=
dit _ van	dD=D
dit _ voor	2.v8
dit _ wordt	[GM@
dit bedrag	V6B_
dit bedrag binnen	LN>b
dit bedrag niet	@L_P
dit binnen	aIQ7
dit binnen #	aIQ7
dit deel	J;bB
dit deel voor	J;bB
dit gedeelte	G6f@
dit gedeelte voor	G6f@
dit graag	CKFa
dit is	,Ta<
dit is geen	6[S1
dit is uw	?MaJ
dit jaar	b^4@
dit kwartaal	SBY6
dit kwartaal is	XBT8
dit met de	aFV6
dit met ons	JG@^
dit niet	-;^V
dit overzicht	@dK0
dit voor	aCM9
ditta	f=>F
ditta non	fC;?
dividendo	ZKS7
dix	=CJ_
dix ans	EE?_
dkv	VA]9
dlamini	A@Cc
dm	=Wb=
do	dB:V
do #	9DEj
do _ #	;BGf
do _ :	;JKg
do _ ;	INaA
do _ collect	aF<Q
do _ currently	<FfA
do _ have	FZU;
do _ pay	__-E
do _ remit	bH:2
do _ send	_B7P
do _ thing	bMH?
do a	]KU9
do it	IJDa
do not	iL;A
do not currently	<FfA
do not have	FZU;
do not pay	__-E
do not remit	bH:2
do not send	_B7P
do noth	AKc>
do so	EF?a
dob	=FJf
dob #	=FJf
dob # #	=FJf
dob _ #	=FJf
doble	;@:j
doce	M@>a
docket	<DCg
doctor	Ea/a
document	BfD>
document _ conserver	HBaC
document non	JaC<
document à	HBaC
document à conserver	HBaC
documento	ZcB8
documento :	6c;b
documento _ #	E%g_
documento _ di	B_T<
documento _ es	[]>?
documento _ informativo	dK<8
documento _ un	f<<>
documento _ valido	FYO;
documento _ válido	Hg;C
documento de	8f0L
documento en	@CSS
documento es	i8;<
documento es un	f<<>
documento informativo	@_GG
documento no	QeC4
documento no es	[]>?
documento no válido	Hg;C
documento non	F_J9
documento non valido	FYO;
documento privo	B_T<
documento privo di	B_T<
documento solo	e3G:
documento ¤	DVR8
doe	X?QM
doen	Z9DY
doen het	_EO7
doen we	IC;b
does	+9cQ
does _ cover	GJa@
does _ pay	8Eh@
does not	,;gK
does not cover	GJa@
does not pay	8Eh@
doesn't	1;a[
doesn't _ this	@@]Q
doesn't _ to	?Ii6
doesn't put	EAe9
doet	?FQW
doet u	@HVQ
dog	?=Eb
dogana	<d=?
doganale	I_C@
doganali	BaBD
doit	=;ZR
doit être	@<^J
dolor	DDCa
domain	L<9f
domanda	89P^
domestico	C=:h
domicile	9>9h
domicilia _ pago	OOg7
domicilia el pago	OOg7
domiciliación	O9ZJ
domiciliación :	FMaC
domiciliación _ #	qEQ(
domiciliación _ a	>KaH
domiciliación _ adeudo	=LdH
domiciliación _ de	YDQ7
domiciliación _ en	WMT?
domiciliación _ rellenar	DIbC
domiciliación bancaria	mB>B
domiciliación de	=LdH
domiciliación de adeudo	=LdH
domiciliación ha	K?hD
domiciliada	mFC/
domiciliado	j1Y&
domiciliado :	4Bw&
domiciliado : no	IBe3
domiciliado ;	KL3c
domiciliado _ #	]FO;
domiciliado _ cargo	IKa:
domiciliado _ es	bBGE
domiciliado _ la	hMK6
domiciliado _ no	IBe3
domiciliado _ pago	=MdD
domiciliado _ su	dN9H
domiciliado _ tienen	3LmC
domiciliado cargo	eE@@
domiciliado el	LJa;
domiciliado el pago	=MdD
domiciliado en	zA/.
domiciliado en es	bBGE
domiciliado en su	dN9H
domiciliado no	aFH@
domiciliado no tienen	3LmC
domiciliar	<5z(
domiciliar _ recibo	IId<
domiciliar el	EGl0
domiciliar el recibo	IId<
domiciliata	_/GL
domiciliation	d9X3
domiciliation :	Z@>V
domiciliation : oui	aICC
domiciliation : votre	aO@M
domiciliation _ #	nEU,
domiciliation _ :	TGR<
domiciliation _ active	gG9A
domiciliation _ le	8>j:
domiciliation _ oui	aICC
domiciliation _ par	4Jw(
domiciliation _ votre	aO@M
domiciliation active	oA41
domiciliation est	_N@M
domiciliation est active	_N@M
domiciliation européenne	gE<>
domiciliation le	jK<<
domiciliation le #	jK<<
domiciliation refusée	8Gn/
domiciliation refusée par	AJo+
domiciliation révoquée	6>l7
domiciliation révoquée le	8>j:
domiciliato	l3<6
domiciliazione	R2j(
domiciliazione _ attiva	_AO(
domiciliazione _ dalla	=IeG
domiciliazione _ deve	GMaC
domiciliazione _ non	J>WM
domiciliazione _ stata	@CeA
domiciliazione attiva	i?=3
domiciliazione attiva non	VDM>
domiciliazione bancaria	^>LF
domiciliazione bancaria attiva	gJ9?
domiciliazione bancaria non	0GTW
domiciliazione e	DGj6
domiciliazione non	2Cv(
domiciliazione non attiva	6Fm1
domiciliazione non deve	GMaC
domiciliazione è	Z?Q@
domiciliazione è stata	@CeA
domicilie	=Dt-
domicilie _ cuota	CMa?
domicilie _ recibo	EIaC
domicilie su	AIe<
domicilie su cuota	CMa?
domicilie sus	FJc@
domicilio	16-u
domicilié	^2a*
domiciliée	cGBA
domiciliër	h8X0
domiciliër :	cEN8
domiciliër _ #	u@G)
domiciliër _ de	bLE?
domiciliër _ door	>KcD
domiciliër _ geweigerd	HNi;
domiciliër _ het	QIY@
domiciliër _ op	H@1f
domiciliër gelieve	MMa>
domiciliër geweigerd	>KcD
domiciliër geweigerd door	>KcD
domiciliër is	XN=^
domiciliër op	nD=7
domiciliër op #	iF??
domiciliër stopgezet	9<]X
domiciliër uitvoer	hE=9
domiciliër van	aNJ@
domiciliër werd	?IUV
domiciliër werd geweigerd	HNi;
domiciliër wordt	gE@B
dominio	CA=d
domizilierung	i4Y/
don	/O0i
don _ nature	BdC:
don _ no	HT>W
don en	BdC:
don en nature	BdC:
don julián	G]U5
don't	RE1i
don't _ a	WH?Z
don't _ by	=GVS
don't _ it	Ca>N
don't _ this	Dd@A
don't _ to	aBNC
don't pay	3j=N
don't pay by	=GVS
don't pay it	Cc@A
don't pay this	EdC9
don't send	_JR:
donación	8e4B
donación _ especie	Gd@;
donación en	Gd@;
donación en especie	Gd@;
donat	7r7/
donat _ the	HcG;
donat to	HcG;
donat to the	HcG;
donativo	BcC:
donc	5H]R
donc facturé	G>g;
donc rien	6dBR
done	[K-O
done #	BEIe
done _ #	;EGi
donne _ à	JSX?
donne lieu	JSX?
donne lieu à	JSX?
donné	5><j
donné sont	;J?d
dons	BcA=
dont	e@)a
dont quittance	nL0;
door _ #	/t4?
door _ :	=Kd?
door _ bank	3IgH
door _ de	YU4W
door _ te	N:Fa
door _ verhuurder	ZJS>
door _ verzekeraar	I@9a
door _ we	MF]=
door _ werkgever	bG=A
door _ zorgverzekeraar	BHi2
door _ ¤	[FS5
door de	mJ3A
door dus	GbFA
door en	XM]9
door factuur	DiB6
door factuur #	DiB6
door het	VVW-
door maar	NFa;
door nota	GcF>
door nota #	GcF>
door ons	9BQ]
door patiënt	]EQ3
door patiënt ¤	XFT7
door u te	P<RO
door uw	I>ZN
door uw bank	3IeK
door uw zorgverzekeraar	BHi2
door verzekeraar	R=OO
door ¤	@BCd
door ¤ #	@BCd
doorgehaald	3x2)
doorlopend	gA:6
doorlopende	K>a?
doorlopende _ :	UDR?
doorlopende _ sepa	3FjB
doorlopende machtig	H@b8
doorlopende machtig :	UDR?
doorlopende machtig sepa	3FjB
dopo	:TaD
dopo _ #	@4k9
dopo _ consegna	JMd;
dopo _ del	OKV>
dopo _ pagamento	[<V2
dopo il	MaV"
dopo il pagamento	[<V2
dopo l'utilizzo	OKV>
dopo l'utilizzo del	OKV>
dopo la	COa>
dopo la consegna	JMd;
doppelt	;x,(
doppelt _ bitte	Bj97
doppelt berechnet	Ec?;
doppelt verschickt	Ib@=
doppia	7p36
doppione	>eX,
doreen	<EBg
dort	:GQ_
dorthin	>:^L
dos	-[Ga
dos cuota	CDdD
dos mese	AG;f
dos plazo	_CZ3
dos vece	:i5?
dossier	SeK6
dossier #	98=p
dossier # #	?AEf
dossier :	>=7k
dossier _ #	9<;p
dossier _ au	==d<
dossier _ recouvrement	WDV:
dossier clos	eO;6
dossier de	S<b2
dossier de recouvrement	WDV:
dossier en	_CG?
dossier est	c>;C
dossier gesloten	Dd?<
dossier offert	E?g7
dossier transmi	>?c<
dossiernummer	C>>d
dott	@=>h
dott ssa	A@?f
douane	?h;>
double	6u16
double emploi	<f@:
douze	E<^J
douze mois	R=OQ
dovuta	@FaG
dovuta per	?7hM
dovute	HCe9
dovuto	JUV<
dovuto :	U1TF
dovuto : euro	V6Y4
dovuto : ¤	2GUW
dovuto _ #	-#z.
dovuto _ euro	V6Y4
dovuto _ zero	Vf-B
dovuto _ ¤	2GTX
dovuto dal	fCA=
dovuto per	>9]P
dovuto ¤	C[_+
dovuto ¤ #	-#z.
dovuto ¤ zero	Vf-B
down	88XY
down _ #	@LCd
down _ the	;BdE
down _ time	aMDD
down as	HNd?
down for	BKCb
doña	A=Je
doña marta	NL]<
dpa	e<T4
dr	N?.g
dr med	C@Ga
draft	g_V%
draft #	TI]=
draft # #	TI]=
draft _ #	eGc,
draft _ not	f=B<
draft customer	iB<7
draft do	f=B<
draft do not	f=B<
draft not	Al>1
draft of	FGaC
draft on	jLE6
draft on #	fMG:
dragen	AUa8
drauf	9j5?
draw	[=HO
drawn	e=9F
drawn _ #	?JaR
drawn _ the	jLA6
drawn _ your	?OMa
drawn from	lD-=
drawn from the	jLA6
drawn from your	?OMa
drawn on	;F]X
drei	7?Kg
drei jahre	JK9g
drei monate	IL=c
drei monaten	EMBa
drei raten	6GcD
drie	O<0l
drie _ ¤	BMGa
drie keer	ALFa
drie keer ¤	BMGa
drie maanden	?D7k
drie termijnen	eJ?>
drinkwater	@=YX
drip	BFEb
drive	FE@e
driver	55hO
driver :	:@4m
driver _ collect	8Gl5
driver to	16w(
driver to collect	8Gl5
driver's	cG?@
driver's _ has	cG@<
driver's insurer	cG@<
driver's insurer has	cG@<
droit _ à	<Gh9
droit d'auteur	VIa<
droit d'inscription	dRK-
droit de	>D@c
drop	@9WX
drop _ the	TGa@
drop in	FHaD
drop in the	GIcA
drop the	ELaB
dropp	1OYY
dry	B8Bi
dt	@F@h
dt #	AHCg
du #	EfRA
du # #	4BaY
du # :	B;RV
du # au	D@]J
du # décembre	BE=i
du # e	Hc@>
du # février	>a>Q
du # janvier	V7[C
du # juin	<Rd5
du # mai	^Z?B
du # mars	R]S8
du # novembre	EX4]
du _ #	0=Xc
du _ :	a7JH
du _ a	8Ji@
du _ au	C@TW
du _ de	K8PY
du _ die	FMp2
du _ décembre	BE=i
du _ e	Gb??
du _ février	>a>Q
du _ janvier	V7[C
du _ juin	<Rd5
du _ mai	^Z?B
du _ mars	R]S8
du _ novembre	EX4]
du _ précédent	<LeA
du _ public	aBDO
du _ vous	^G<P
du _ à	BHa?
du bureau	>?^K
du client	0G}+
du compte	]DZ7
du compteur	GFGa
du judo	aGF@
du loyer	ND^:
du lundi	GHBa
du matin	K@?c
du mois	aAR:
du mois de	XKO>
du mois précédent	<LeA
du montant	HDc@
du paiement	AAj4
du patient	HEBa
du patient :	9Jr/
du port	CIBb
du présent	IH>a
du rhône	bBJ7
du solde	HIf;
du syndicat	HJ?]
du talon	BGh9
du tier	cL<B
du trésor	aBDO
du trésor public	aBDO
du val	AC@c
du vieux	DBBa
du véhicule	DDh;
dubbel	3{1(
dubbel gefactureerd	?j@6
dubbele	=VRC
duches	CCBb
duda	>?9f
due	<NM]
due # april	CM3r
due # february	8JBk
due # jan	FMAb
due # january	GM@j
due # july	IFe:
due # march	<L>m
due :	D<^I
due : #	H<]E
due : ¤	@AVN
due _ #	5EU]
due _ :	1[Fa
due _ april	CM3r
due _ completion	FLc=
due _ credit	XAU;
due _ february	5GAn
due _ jan	DM?d
due _ january	GM?k
due _ july	IFe:
due _ march	<L>m
due _ payment	fI2a
due _ the	CKaD
due _ week	LOa@
due _ you	X@W=
due _ zero	y8>"
due _ ¤	28De
due after	d?J;
due after credit	XAU;
due amount	GJ;d
due at	BKf=
due at the	EMbA
due by	BHBj
due by #	CHFe
due date	LHDa
due date #	9LHn
due date :	6LGp
due dt	HKBa
due from	QH^9
due from you	QH^9
due in	AH@c
due jan	aMBB
due jan #	aMBB
due january	>NGe
due january #	>NGe
due may	GKc>
due may #	GKc>
due on	/JS^
due on #	3EAn
due on completion	FLc=
due on receipt	KFa>
due par	HJc<
due rate	7Dk<
due to	WeE4
due today	39Cc
due volte	8j>@
due within	MK8f
due within #	MK8f
due ¤	X9LP
due ¤ #	"=Ya
due ¤ zero	y8>"
dues	YA6Z
dunmore	@CAc
duo	F@VX
duplicaat	*Rm%
duplicaat _ verzoek	J6hF
duplicaat op	>1k>
duplicaat op verzoek	J6hF
duplicaat voor	:m1A
duplicado	8_^3
duplicado _ a	G?aB
duplicado _ factura	E;j6
duplicado _ recibo	>Gi7
duplicado a	CMa:
duplicado de	A6^Q
duplicado de factura	E;j6
duplicado de recibo	IGe:
duplicado del	@M^F
duplicado del recibo	@M^F
duplicata	)Ck>
duplicata _ facture	CBh5
duplicata _ impayée	JI_:
duplicata _ non	HBb?
duplicata _ vos	@l37
duplicata de	CCg6
duplicata de facture	CCg6
duplicata facture	C=n+
duplicata facture impayée	JI_:
duplicata facture non	HCb?
duplicata pour	<q/5
duplicata pour vos	@l37
duplicate	*ln"
duplicate _ your	=i4;
duplicate bill	:^O:
duplicate for	:k1:
duplicate for your	=i4;
duplicate of	BdT2
duplicate original	B=_P
duplicato	%Sv"
duplicato _ bolletta	C?bC
duplicato _ non	D>d=
duplicato _ uso	Ck2>
duplicato ad	Gf:?
duplicato ad uso	Gf:?
duplicato di	ICaF
duplicato l'originale	B@g7
duplicato richiesto	1*s1
duplicidad	6s74
duplikat	6^l,
dura	>;9k
durante	9A8l
durante #	BJ?b
durata	<@:i
durata _ contratto	HH@_
durata del	HH@_
durata del contratto	HH@_
durata di	DLCb
durch	oS:2
durch _ #	;p.9
durch _ einspruch	D@KZ
durch _ guthaben	V:QC
durch _ mieter	^EG?
durch _ nr	EaBA
durch _ rechnung	Da?I
durch _ versicherung	>CPZ
durch _ vom	]g-4
durch den	P*aI
durch den mieter	^EG?
durch die	NOa>
durch die rechnung	Da?I
durch ihr	a6J:
durch ihr guthaben	V:QC
durch ihre	[K3a
durch ihre versicherung	>CPZ
durch rechnung	>o17
durch rechnung #	Bj5;
durch rechnung nr	EaBA
durch überweisung	T4e)
durchschlag	>j;7
durchschlag für	>j;7
during	YJ:[
during the	ZK:Z
durée	<>Ta
dus	LYS>
dus _ #	5LU_
dus _ over	dI5L
dus niet	r@-C
dus niet over	eI6H
dus nog	DFbA
dus zelf	AHbH
duty	Y71a
duty _ #	aA<K
duty ¤	aA<K
duty ¤ #	aA<K
dwangbevel	985k
dà	HDc=
dès	M2PX
dès _ de	A:f<
dès réception	??PY
dès réception de	CCaB
débit	j?W-
débit _ :	SBa8
débit _ compte	bJ@A
débit _ dpa	iJ6<
débit _ le	bL>D
débit _ votre	aHI@
débit de	bHG?
débit de votre	aHI@
débit direct	_=IB
débit du	bJ@A
débit du compte	bJ@A
débit préautorisé	T:f0
débit préautorisé :	CCc>
débit préautorisé dpa	iJ6<
débit préautorisé le	bL>D
débiter	9Dj=
débiter _ compte	?I^L
débiter votre	?I^L
débiter votre compte	?I^L
débiteur	U:MN
débiteur :	^A:G
débiteur _ #	8Di>
débiteur de	ECb<
débiteur de #	8Di>
débito	x&X"
débito _ !	@LaD
débito _ :	X=FT
débito _ dado	C?bI
débito _ vto	^L:J
débito _ y	=Hd@
débito automático	c.Z3
débito automático !	@LaD
débito automático :	X=FT
débito automático dado	C?bI
débito automático vto	^L:J
débito automático y	=Hd@
débito en	dAT6
débité	~<<"
débité :	n;=4
débité _ #	r:@-
débité _ la	bK>F
débité _ votre	aEH>
débité de	mD=:
débité de #	eK>F
débité de votre	aEH>
débité le	eDL7
débité le #	eDL7
débité sur	cED@
débitée	|2H"
débitée _ #	^DQ3
débitée _ le	lI97
débitée de	oE2:
débitée de #	mF2<
débitée le	>Ih:
débitée le #	>Ih:
débitée à	cF<C
débutera	FNg<
débutera à	GNbA
déc	3GFk
décembre	@?8t
décembre #	9E8r
décembre _ la	GGb@
décembre nous	Ge7A
décennale	BBDa
déchet	AFFa
décision	<^a0
décision de	CaA@
décision du	KYX?
déclarez	:J:g
décommandé	=8_O
décompte	:CDi
déduction	17r8
déduire	9Bo0
déduire :	;Ci4
déduit	])h-
déduit :	9Lm;
déduit : #	9Lm;
déduit _ #	9Lm;
déduit _ dû	IDbH
déduit _ la	7=n3
déduit _ reste	JBk8
déduit _ à	JEc5
déduit de	X9g,
déduit de la	7=n3
déduit il	JBk8
déduit il reste	JBk8
déduit net	AEm5
déduit net à	AEm5
déduit reste dû	IDbH
déduit solde	W?Y>
déduit solde à	=MaG
déduite	W6i.
déduite _ à	9Mi;
déduite de	g>?@
déduite reste	8@p4
déduite reste à	9Mi;
défaut	:6Ta
défaut _ paiement	E=p6
défaut de	C=l@
défaut de paiement	E=p6
définitif	99fA
définitive	IEaC
défunt _ #	5LX[
dégrèvement	.ml"
dégrèvement _ vous	5iDG
dégrèvement partiel	IKe;
dégrèvement total	1~"%
dégrèvement total vous	5iDG
déjà	N5]J
déjà _ #	>B^I
déjà _ ?	9>_V
déjà _ cette	X>UC
déjà _ zero	/Ep?
déjà payé	P9QT
déjà payé ?	??UY
déjà réglé cette	GEaK
déjà réglé zero	/Ep?
déjà versé	>Ej7
déjà versé #	?Ei9
délai	6FDh
délai _ paiement	FH<d
délai cotisation	LWQ?
délai de	?E:i
délai de paiement	FH<d
démarche	ZB@Q
démarche _ nécessaire	jH9<
démarche n'est	nD48
démarche n'est nécessaire	jH9<
démission	CWX:
démission datant	CWX:
dépannage	O?a7
départ	0aLS
départ #	@F>d
département	i?<5
dépen	f+a"
dépen nous	a@U;
déplacement	@e:D
déposer	IJ7h
dépôt	V4SN
dépôt _ garantie	Z7OI
dépôt de	Z7KM
dépôt de garantie	Z7OI
désactivé	FLa@
désignation	E;Ab
désormai	6AjA
détachable	@DWN
détacher	GDq,
détruire	Fc@>
día #	iGV'
día # ;	SNS@
día # se	INc?
día _ #	>JO_
día _ ;	SNS@
día _ la	AMd?
día _ pago	GNCa
día _ que	cIB=
día _ sus	LD]1
día de	ECh?
día de pago	GNCa
día del	aL8N
día en	LDa7
día en sus	LD]1
días	7:Rb
días _ #	CM<e
días _ de	LM@a
días _ para	JEg;
días _ se	KIBa
días _ sin	I;l3
días a	EM>c
días de	AJ5k
días natural	@DG_
días natural para	JEg;
días natural se	NN9g
días para	JK;d
días se	FHh8
días sin	?El4
días y	KIaA
dû	I4UV
dû #	*8t@
dû # ¤	*8t@
dû :	RU[6
dû : #	#@cJ
dû : chf	Q?a5
dû : néant	aa5:
dû _ #	"<kD
dû _ chf	Q?a5
dû _ le	@Ae=
dû _ néant	aa5:
dû _ ¤	d9O6
dû chf	TMc9
dû en	=E^G
dû le	<E<f
dû le #	AH>c
dû par	<Ak6
dû par le	@Ae=
dû zero	uF-1
dû zero ¤	uF-1
dürfen	?B7i
e	;?Mj
e #	<E:o
e # #	JMEa
e # jan	JO@b
e _ #	H;XO
e _ :	9V9h
e _ a	0FcH
e _ da	5Te:
e _ de	ZH@Q
e _ il	?AaM
e _ jan	JO@b
e _ la	9FiB
e _ le	aUR6
e _ non	G=l1
e _ pensi	MLaA
e _ scusiamo	EaS;
e _ sur	_B?M
e a	7Ak9
e a #	ABj6
e bank	@H[L
e ci scusiamo	EaS;
e genoeg	bNB@
e geïncasseerd	cL;E
e i	[J=T
e i #	[J@P
e il	:@?i
e il #	DLEa
e imposte	EGCa
e la	ESa:
e mail	:aGC
e mensualité	ZNV>
e non pensi	MLaA
e onorari	^AS3
e poi	TE^=
e può	JEd=
e rate	KGf<
e saldo	t7.-
e se	MH>c
e semestre	AJEb
e sostituisce	H6n:
e sostituisce la	H8i@
e spese	DDCa
e termijn	AKCe
e transfer	AM?d
e v	CBGf
e va	=DUU
e versement	AD<h
e échéance	a@U5
e échéance le	a@U5
each	Z>QK
each _ the	CLFa
each _ to	DI?c
each and	@L^J
each month	aIDF
each on	CPFa
ean	B>Ak
earlier	HBaD
early	;9dD
early _ charge	E@l3
early termination	EAf8
early termination charge	EAf8
earning	PK^=
earning order	ULY=
easiest	GNd=
easiest _ to	GNd=
easiest way	GNd=
easiest way to	GNd=
east	EEIb
easy	7>T_
eau	G<5h
eaux	?>Ed
ebill	b(q"
ebill :	KBd6
ebill : paiement	VLO@
ebill _ aktiv	_G>E
ebill _ freigegeben	TG_8
ebill _ lsv	FOaC
ebill _ paiement	VLO@
ebill _ sie	DLaA
ebill dauerfreigabe	_G>E
ebill dauerfreigabe aktiv	_G>E
ebill mit	aO@J
ebill oder	FOaC
ebill oder lsv	FOaC
ec	ZBT-
ec _ bezahlt	iM7>
ec karte	ZDP2
ec karte bezahlt	iM7>
ecco	BE;e
economiche	BBIb
ed	ABAc
edificio	<BBi
education	a<N<
een	"9Ov
een _ die	LFc=
een _ en	Ij.H
een _ is	>DWW
een _ jaar	[LZ>
een _ kunt	LGt(
een _ met	?W8c
een _ nota	HGb9
een _ op	FECa
een _ reken	=b<O
een _ tot	F1l7
een _ van	N:Ka
een _ wordt	<I^Q
een aanman	JL9f
een achterstand	<KaI
een achterstand van	<KaI
een afbetalingsplan	GF?a
een bedrag	@LbE
een besluit	MIa?
een bezwaarschrift	EDm1
een deel	<KQT
een domiciliër	JMd=
een dwangbevel	IGAa
een heel	[LZ>
een heel jaar	[LZ>
een incassobureau	JH<a
een jaar	OH<]
een kopie van	EGk3
een kwitantie	;Dg=
een machtig	3Bs8
een nieuwe	8o4B
een nieuwe reken	AfD7
een openstaande	EHf8
een tego	i>9B
een tego van	i>9B
eenpersoonskamer	65Rc
eens	EB9j
eens met	HD@b
eerder	?=YP
eerst	LBc;
eerst _ #	VMa:
eerst _ op	GG_@
eerst af	JF_>
eerst af op	GG_@
eerst de	MNa@
eerst zelf	>JaN
eerste	S)=d
eerste _ #	]B2R
eerste afschrijv	dLB;
eerste halfjaar	GD<a
eerste op	jI><
eerste op #	lJ@7
eerste termijn	8Gh>
eerstvolgende	jF[.
efectivo	[,TM
efectivo #	aIC?
efectivo _ #	h==2
efectivo _ tarjeta	;M:f
efectivo el	cB@?
efectivo el #	dBB9
efectivo o	<GMa
efecto	5|F'
efecto _ #	FEfD
efecto _ sanción	KaAE
efecto la	Eh>;
efecto la sanción	KaAE
efecto no	Hb>@
efectuado	gC]0
efectuar	EHj2
effective	@LCd
effectué	EHc7
effet	>Xa;
effet _ #	EIc?
effet le	EJd=
effet le #	EJd=
effetto	;iE9
effettuare	Na>Q
effettuare _ pagamento	;dCM
effettuato	mA7:
effettui	VY<F
eft	i58O
ehrenmitgli	>p7.
eigen	6Mk:
eigen _ #	<D]H
eigen _ door	7IGa
eigen _ wlz	_K?G
eigen administratie	>_M;
eigen bijdrage	O8d9
eigen bijdrage wlz	_K?G
eigen reken	1Ap8
eigen risico	?7eF
eigen risico #	<D]H
eigen risico door	7IGa
eigenaar	:7]_
eigenanteil	H2YR
eigenanteil _ #	:Jl3
eigenanteil _ abzug	FHk6
eigenanteil _ ¤	Z<6_
eigenanteil beträgt	;Kh9
eigenanteil beträgt #	;Kh9
eigenanteil nach	FHk6
eigenanteil nach abzug	FHk6
eigenanteil von	:Cj7
eigendom	.EZU
eigentum	=ART
eight	<;9m
ein	E5ZX
ein _ auf	;aKG
ein _ befreit	GEb=
ein _ gegen	KGh5
ein _ lastschriftmandat	ZI6a
ein _ liegt	7AaJ
ein _ mandat	SIg&
ein _ nicht	eJ:Q
ein _ von	;<Gd
ein bitte	cDQ4
ein bitte nicht	fJ;E
ein die	BDg<
ein erlagschein	TEb2
ein guthaben	7aUF
ein mandat	NOd;
ein sepa lastschriftmandat	ZI6a
ein sepa mandat	SIg&
ein wird	FE;b
einbehalt	r3F,
einbehalt _ gehaltsabrechnung	aBBA
einbehalt vom	b>J:
einbehalt über	l:=3
einbehalt über gehaltsabrechnung	aBBA
einbehalten	~%0"
einbehalten :	eD=<
einbehalten : #	eD=<
einbehalten _ #	a?H8
eind	aA6R
eind _ de	eIC9
eind van	dHA@
eind van de	eIC9
eindafreken	OCg<
eindafreken _ #	@I[R
einde	DC>c
eindigend	aCM>
eindigend _ #	aCM>
eindigend op	aCM>
eindigend op #	aCM>
eindigt	:JBi
eine	4OTV
eine _ abrechnung	@WSF
eine _ der	;?t*
eine _ des	G>bD
eine _ für	@7eE
eine _ lastschriftmandat	EFb=
eine _ rechnung	X_:C
eine _ von	-;fN
eine einzugsermächtigung	CKcC
eine kopie	=0v.
eine kündigung	B@=d
eine monat	HI5k
eine nachzahlung	2CjB
eine nachzahlung von	2CjB
eine neue	Df<B
eine neue rechnung	Hb>G
eine sepa	EFb=
eine sepa lastschriftmandat	EFb=
eine verrechnung	>Fi8
eine verrechnung der	BLb=
eine verrechnung mit	EHaA
eine zahlung	TVU5
eine zahlung ist	]X;K
einem	??XP
einen	KK@_
einen _ der	DIaA
einen _ erteilt	dG?=
einen einziehungsauftrag	aGG<
einen einziehungsauftrag erteilt	bG@>
einen teil der	DIaA
einer	63R_
einer summe	CL>d
einfacher	7L_U
eingang	NS3c
eingang _ #	d:Q7
eingang von	]:U6
eingang von #	]:U6
eingegangen _ #	LG7Y
eingegangen am	LG7Y
eingegangen am #	LG7Y
eingegangen die	E^a1
eingeht	HG>c
eingelöst	W:a7
eingelöst rest	Y>W;
eingelöster	TKS;
eingelöster _ :	TKS;
eingelöster gutschein	TKS;
eingelöster gutschein :	TKS;
eingereicht	cA@A
eingestellt	5r15
eingezogen	hCG>
einhebung	_Z>8
einkauf	DF=b
einkommensteuer	>9;k
einkünfte	;?Ae
einmal	XT)d
einreichung	HFcA
einschließlich	fA0R
einschreiben	;<<j
einspruch	*Fj>
einspruch _ die	C?PU
einspruch ist	JH:f
einspruch wird	:_HO
einspruch wird die	D@KZ
einwände	@DQV
einzahlen	Y=XD
einzahlung	@6f@
einzahlung bis	FNBb
einzahlung bis pay	FNBb
einzahlungsschein	IK>e
einzahlungsschein _ bei	>EBc
einzahlungsschein liegt	>EBc
einzahlungsschein liegt bei	>EBc
einzel	B?De
einziehungsauftrag	n.a%
einziehungsauftrag _ haben	bG@>
einziehungsauftrag _ vor	d?=C
einziehungsauftrag erloschen	29k8
einziehungsauftrag erteilt	bG@>
einziehungsauftrag erteilt haben	bG@>
einziehungsauftrag liegt	d?=C
einziehungsauftrag liegt vor	d?=C
einziehungsauftrag von	eL:?
einzug	o6C9
einzug _ #	UA7U
einzug am	qG;/
einzug zum	gFC6
einzug zum #	bGF;
einzugsermächtigung	C8l/
einzugsermächtigung _ nicht	;Ir,
einzugsermächtigung _ vor	cH=>
einzugsermächtigung _ wir	QMV9
einzugsermächtigung liegt vor	cH=>
einzuzahlen	2OYI
einzuziehen	SH_4
ejecutivo	F30r
ejemplar	NdU/
ejemplar _ el	=Gh4
ejemplar _ la	@6VR
ejemplar para	/Va7
ejemplar para el	A*n9
ejemplar para la	@6VR
ejemplo	9q9(
ejemplo _ recibo	Bh@2
ejemplo de	;s0*
ejemplo de recibo	Bh@2
el #	YO=S
el # %	5;cJ
el # de	bP,S
el _ #	aM;P
el _ %	5;cJ
el _ :	:Df>
el _ ;	AGcC
el _ a	m3I=
el _ abona	6Dh?
el _ adeudado	KKaB
el _ al	>DAc
el _ ante	<<YR
el _ asume	f=C9
el _ automático	?Dl5
el _ cierra	5ADj
el _ como	aACK
el _ con	LG{"
el _ corre	:Kh@
el _ cuando	2Dm;
el _ cubrió	_:T3
el _ debe	GLc=
el _ del	cM=H
el _ devuelto	e?F3
el _ domiciliado	/Lr?
el _ durante	HI9a
el _ día	WEa;
el _ el	hR3A
el _ en	E<OZ
el _ es	VA4a
el _ está	=KZN
el _ ha	@d=>
el _ la	EIi4
el _ le	<fM5
el _ lo	LcY*
el _ mayo	4Gj=
el _ me	=BcI
el _ mes	:Fj:
el _ mínimo	GCm/
el _ no	aCLH
el _ nos	??^Q
el _ nuevo	HG_?
el _ paga	aAP)
el _ para	8YQN
el _ pero	GCe<
el _ por	aS4T
el _ que	C:Ka
el _ queda	]:[A
el _ quedará	5FcQ
el _ recibo	aRN6
el _ sale	aHI5
el _ se	a?BR
el _ será	Q=SO
el _ su	IFfC
el _ tendrá	OOg7
el _ total	RSV>
el _ voluntario	FFb=
el _ y	K>RS
el _ ya	S7YI
el _ íntegro	a@CD
el administrador	@@?c
el agua	@=T^
el alumno	eFE:
el ampa	a6[-
el anticipo	_:T3
el anticipo cubrió	_:T3
el ascensor	@?@d
el asegurado	JDf6
el ayuntamiento	cZA+
el ayuntamiento asume	f=C9
el banco	K>]J
el banco a	aLAA
el banco como	gC<A
el banco el	nH?0
el banco en	ZJO=
el banco me	=Dh<
el banco nos	;@[U
el bizum	HCaB
el bizum no	KGh5
el bono	?GJZ
el cargo	OaU"
el cargo automático	HEaC
el cargo de	KIb>
el cargo por	CeA2
el casero	@i?1
el cliente	:Qa6
el cliente no	8XU:
el cobro de	G]>R
el comedor	U@]*
el comedor de	YDV0
el comprobante	.=jH
el concepto	GG;b
el conductor	TCV=
el consumo	^Y;>
el contrato se	IH>c
el contribuyente	F>c>
el curso	?D[Y
el curso lo	IH]:
el de	0Mt,
el de mayo	4Gj=
el depósito	ZER?
el desatasco	SG[7
el descuento	R7i-
el deudor	CJd?
el dinero	:E@g
el dispositivo	<<m;
el dividendo	ZKS7
el débito	?Jf9
el débito automático	?Jf9
el día	lG>=
el día #	lH>9
el empleado	^EJ=
el expediente	RcJ3
el expediente queda	ZGa>
el huésp	QB[<
el impago	F?bD
el importe	_<a-
el importe completo	^GP>
el importe de	T;]1
el importe se	]GO5
el importe total	[Z:B
el justificante	;IZT
el justificante de	<Mh8
el juzgado	aFK>
el lune	VE?U
el mes	BHbC
el mismo	DEcD
el mismo día	GGb@
el paciente	<9u&
el pago	JCaC
el pago ?	KM_?
el pago con	FG{#
el pago de	M9k-
el pago mínimo	GCm/
el pago no	=LcG
el pago por	b<?N
el pago tendrá	OOg7
el plazo	?CI_
el plazo se	JI<d
el portal	AC@d
el precio	DaI=
el precio de	Da?E
el presupuesto	88Ya
el procedimiento	<@XN
el procedimiento de	FFb=
el próximo	RBc6
el próximo recibo	YES=
el que	YGP=
el recargo	@HdF
el recargo pero	JDa@
el recibo a	iI5G
el recibo de	Z[:Q
el recibo del	SAa=
el recibo devuelto	e?F3
el recibo domiciliado	/Lr?
el recibo lo	fF>:
el recibo por	Y?AY
el recibo se	@C^Q
el recurso	A<r.
el reembolso	>D[N
el reembolso a	EKaC
el repartidor	a=G8
el resto del	TFS;
el resto lo	@NZN
el saldo	[NR0
el saldo a	a?GC
el saldo de	@XPB
el seguro	M8f:
el seguro de	XF[3
el seguro del	aH;L
el servicio	CE8g
el suministro	BHbG
el taller	9_LE
el titular	aBM6
el torneo	FRY<
el torneo se	FRY<
el total de	aJIB
el trabajo	KaA?
el tránsito	G>o5
el usuario	FHf7
el vencimiento	KL@_
el último	aCN;
el último día	[M>N
el último mes	EFb?
electric	:9;o
electricidad	8:9k
electricity	77Ci
electricity bill	=>>e
electronic	AKh9
electrónica	<D<g
electrónica _ #	?G5c
electrónica n	JV>X
electrónica n #	JV>X
elektriciteit	@?=f
elektrizitätsabgabe	@>Af
elektro	>?Ae
elemento	:=Cm
elena	><@h
elettrica	:@a[
elettrico	<Bp/
elettronica	FCaE
elettronica _ a	KIh5
elettronica _ saldare	ML]@
elettronica da	ML]@
elettronica da saldare	ML]@
elettronico	Y@?U
eliminata	8p23
elk	:EAd
elke	d8AL
elke maand	lL=7
ella's	XL[@
ella's _ on	XL[@
ella's swimm	XL[@
ella's swimm on	XL[@
elle	76T^
elle _ jamai	N?NU
elle _ à	=EgB
elle est	DCaO
elle est à	=EgB
elle vous	>IdF
ello	aJ=N
elphin	ACDe
els	aGT:
else	7IdJ
else _ pay	BNaA
else _ use	ALc@
else please	ALd?
else please use	BMaE
eltern	Q=^F
elternbeitrag	Z8FS
eléctrico	=FE_
em	AAAc
email	B?SU
embargo _ su	XIS;
embargo de	XIR=
embargo de su	XIS;
embrague	>=Af
emergency	<<>k
emessa	-^FT
emessa _ errore	Bj<<
emessa il	:;Ei
emessa per	Bj<<
emessa per errore	Bj<<
emesso _ #	S=>Y
emesso il	7ACl
emesso in	=Cd?
emil	;9<p
emisión	7A?l
emisión :	=LFg
emisión : #	=LFg
emisión _ #	=LFg
emisora	<><m
emisora #	?@?i
emissione	1aWA
emissione :	EJ@c
emissione : #	EJ@c
emissione _ #	CH?e
emitida	5^4V
emitida _ #	9Y;^
emitida _ error	If?8
emitida el	A];V
emitida el #	A];V
emitida por	If?8
emitida por error	If?8
emitido _ #	V>GM
emitió	De@@
emitió _ error	EcC@
emitió por	EcC@
emitió por error	EcC@
empaste	?@Eg
empfangsschein	57[T
empfänger	<UKQ
emplacement	CAAe
empleado	^EJ=
emploi	<f@:
employer	q<I'
employer _ this	dD@@
employer has	cFE9
employer pays	gG:>
employer pays this	dI=D
employer's	HLb;
employeur	f<R'
employeur ne	BDb@
employeur vous	=MdJ
empresa	h7P2
empresa _ de	9G_R
empresa _ la	aJP=
empresa _ no	>EeF
empresa le	W?TD
empresa no	?Md@
empresa paga	ZJL@
empresa paga la	@NbJ
empresa ya	>EeF
empresa ya no	>EeF
en # #	HG6b
en # días	EEaB
en # el	eM<F
en # rechazada	8Fk8
en _ #	r2"O
en _ :	U:a=
en _ ;	?L]R
en _ a	f2;R
en _ al	bFC=
en _ ante	;MaM
en _ avant	>Ei;
en _ brief	CaM4
en _ cajero	IM>b
en _ ce	UKY;
en _ compte	Ge9R
en _ concepto	GG;b
en _ cpas	SFY3
en _ cuenta	[@SD
en _ cuota	eFB;
en _ d'année	?;YM
en _ december	AKJb
en _ desde	>2Eg
en _ deze	][:7
en _ días	DCbA
en _ el	n>9:
en _ empresa	CGaH
en _ es	hG<9
en _ esta	HY<]
en _ este	5Cs5
en _ factura	Q7NW
en _ faveur	C?[P
en _ fecha	_M:Z
en _ fois	Z@<]
en _ hem	?LcE
en _ juzgado	cJ?B
en _ la	[;RG
en _ merci	3Ho4
en _ met	T=o4
en _ ne	I]a:
en _ niet	@HaQ
en _ no	9[SF
en _ o	<FVT
en _ oficina	5?_S
en _ op	cC?=
en _ oxxo	IJ?a
en _ pague	<>h@
en _ par	O=UJ
en _ plan	WIT;
en _ plazo	UDj3
en _ rechazada	8Fk8
en _ recibamo	BHd;
en _ recibo	[>RC
en _ refusée	AIBa
en _ siguiente	<Ml8
en _ sin	Bc>@
en _ sur	1l59
en _ tienda	CC=c
en _ totalidad	H^T/
en _ u	9ZYE
en _ un	GI>a
en _ uw	;7g=
en _ valeur	?i@5
en _ van	<<;j
en _ vece	BB=e
en _ voor	4GfN
en _ y	HL?b
en _ zijn	XF@X
en _ ¤	B_S:
en _ à	cFR+
en attente	)Yd*
en attente de	8aS0
en beneficio	aFH=
en betaal	<<n:
en betaal met	F=k9
en caja	h1Y-
en cas	9:aP
en cas de	==[N
en charge	X9QI
en charge cpas	SFY3
en charge en	cF;G
en charge la	dLB<
en charge par	H<TS
en charge refusée	AIBa
en charge à	lI<0
en compte	JLaE
en cour	=7WS
en cour d'année	?;YM
en cualquier	?CK]
en cualquier oficina	IMaB
en cualquier oxxo	IJ?a
en cuanto	BHd;
en cuanto recibamo	BHd;
en cuenta	rUF*
en cuenta #	bNL>
en cuenta :	fLA=
en cuenta el	eHQ6
en cuenta es	aHF?
en cuenta esta	HY<]
en cuenta este	5Cs5
en cuenta la	]BS>
en curso	ZM@Q
en dan	BL>e
en de	6U/n
en demeure	9:TQ
en demeure de	FJ;e
en deux	HH>b
en deux fois	KN@a
en deze	>X]5
en deze brief	CaM4
en dient	@IcF
en dos	a=EJ
en dos plazo	_CZ3
en déduction	6<k<
en een	IG@_
en efectivo	j4U8
en efectivo #	aIC?
en efectivo el	dBB9
en el	85Gp
en el banco	1DWW
en el concepto	GG;b
en el juzgado	cJ?B
en el plazo	@IcC
en enero	aDCB
en es	lBB8
en es #	lBB8
en especie	Gd@;
en espèc	c=LB
en espèc au	PGa>
en este	>?k;
en fin	YKU@
en fin de	YKU@
en garantía	]RN+
en garantía sin	Bc>@
en geen	LV6X
en het	@D>c
en hoeft	Xa<<
en hoeft deze	Ta<<
en julio	:Mf>
en junta	?a@F
en kunt	HaF>
en la factura	]<V;
en la fecha	_M:Z
en la oficina	9BfF
en la tarjeta	iE=F
en ligne	J>cC
en ligne de	cNC8
en ligne par	FMg8
en línea	FC@b
en mano	UHW=
en met	IB@b
en met #	/H7v
en metálico	hB>9
en moet	?Kn/
en nature	BdC:
en notre	1@_T
en notre faveur	1@_T
en nuestra	;AS[
en nómina	n9F+
en ordre	aD9D
en pago	iC;4
en prélèvement	J?d3
en quatre	VI=W
en recepción	^>JH
en recouvrement	Ac8J
en règlement	X:P9
en règlement de	X:P9
en signant	EKe=
en signant ce	EKe=
en souffrance	99PZ
en su	QQ]-
en su cuenta	]?Y/
en su plan	WIT;
en su totalidad	H^T/
en sus	JBd-
en sus pago	LD]1
en suspenso	@LXT
en tenir	Ge9R
en tenir compte	Ge9R
en tienda	4IHh
en tienda de	:JSZ
en totalité	UaM)
en totalité par	gG6A
en tres	SH5g
en troi	LB4k
en troi fois	PF9d
en tu	hMC8
en u	4JiB
en un	>DHa
en une	bK9Q
en une fois	cK<L
en ventanilla	O8a:
en ventanilla o	@LaA
en vermeld	GJaA
en vermeld het	GJaA
en vervalt	<aAN
en voor	J?[L
en vraagt	HNc;
en worden	D_I9
en wordt	4HIg
en ¤	:N_P
en ¤ #	:N_P
encaissement	e7U#
encaissement _ #	_JI=
encaissement le	_JI=
encaissement le #	_JI=
encaisseron	]I?K
encaisseron #	cJ??
encaissé	y%K"
encaissé _ #	c97F
encaissé dossier	m627
encaissé le	c97F
encaissé le #	c97F
encaissée	a%c-
enclos	C8@h
enclos ¤	ECAa
encore	,8Za
encore # ¤	CCi9
encore _ ¤	CCi9
encuentra	nF,T
end	H??g
endbetrag	3^FI
endbetrag zero	>m3;
ende	W<HU
ende der	a?CQ
ende januar	MM@_
ended	3^k-
ended _ #	?IcB
ended _ month	MGi5
endet	??9i
endete	22o7
endete _ #	22o7
endete am	22o7
endete am #	22o7
ending #	aI>K
ending # :	BL:f
ending # declin	BBi,
ending # on	U^:@
ending # was	:HYW
ending _ #	[G^2
ending _ :	BL:f
ending _ declin	BBi,
ending _ on	U^:@
ending _ was	:HYW
ending in	aI_.
ending in #	aI_.
ends	1>=s
ends #	@F:h
ends _ #	?IHd
ends on	=EBg
ends on #	?IId
endziffern	TFY>
endziffern #	TFY>
ene	H<OW
ene #	P>;U
energia	;:6o
energia _ #	EC?c
energie	;7Gi
energiebelast	77aI
energy	61Jl
energía	7:2r
enero	U?;a
enero #	4DBn
enero _ #	MD7a
enero _ el	PD@X
enero a	?KKc
enero de	MG9_
enero de #	MG9_
enero el	LNe;
enero se	cMC?
enero y	HHAa
enfant	DX;V
enfant :	::Aj
enforcement	>F;j
engineer	Z29Y
engineer ltd	fK;;
english	=A=h
enough	PE?X
enpav	FCAa
enpav #	FCAa
enpav # %	FCAa
enpav _ %	FCAa
enregistré	T6l)
enregistrée	Zj@%
enregistrée _ #	Ya<;
enregistrée _ expiré	?Ni<
enregistrée a	RLa:
enregistrée a expiré	?Ni<
enregistrée expirée	=?fD
enregistrée le	Ya<;
enregistrée le #	Ya<;
enroll	L6^D
enroll _ autopay	R@b5
enroll in	V8[=
enroll in autopay	R@b5
enroll today	DKd<
enrollment	7HcM
enrolment	U@LR
ensuite	D7Be
entbindet	KHe9
ente	A>9h
ente creditore	E@Ac
enter	AJEf
entera	aCH@
entfallen	I>aM
entfällt	)nb:
enthalten	Q.f@
enthalten _ an	XGR?
enthalten rechnung	XGR?
enthalten rechnung an	XGR?
enthaltene	2@5n
entidad	N0RY
entidad _ con	HL?_
entidad _ el	aI?D
entidad atenderá	aI?D
entidad atenderá el	aI?D
entidad colaboradora	;9aM
entidad colaboradora con	HL?_
entire	I]<L
entire balance	I]<K
entitlement _ #	DHHa
entièrement	eD8N
entlassung	P=OW
entlassung #	AGIc
entnommen	r3,2
entonc	@<MZ
entonc no	BACa
entrada	6A=m
entrada de	ADFa
entrance	DDBb
entrate	9C^S
entraîne	??@g
entre	9@_Q
entre _ #	9KHh
entre el	9KHh
entre el #	9KHh
entrega	BDaI
entrega :	4N:m
entrega de	UHY8
entregada	_E?F
entregado :	aL>A
entregado : #	aL>A
entregado _ #	XH8L
entregue	bHCA
entreprise	SD[>
entreprise _ paie	SD[>
entretien	6=>i
entri	@FJe
entrichten	5FgD
entrichtet	h8Q8
entro	/<Rh
entro #	>DQY
entro _ #	-BY[
entro _ giorni	@DSW
entro _ scadenza	KGg9
entro il	&A]X
entro il #	&CaT
entro la	?Bn2
entro la scadenza	KGg9
entro venerdì #	HMBa
entry	<MBb
entry fee	Ea4a
entschieden	A@kI
entstehen	TZ-Y
entstehen _ kosten	[W8<
entstehen keine	[W8<
entstehen keine kosten	[W8<
entwurf	5y0,
entwurf _ nicht	Ef;9
entwurf noch	Dk57
entwurf noch nicht	Ef;9
envelope	<@8j
enviado	?eO3
enviado por	:m3>
enviamo	9QaM
enviamo la	;=eH
enviaremo	7aP8
environmental	98=g
envoi	6F8j
envoyer	iCH4
envoyer _ chèque	dG<E
envoyer de	fF:C
envoyer de chèque	dG<E
envoyez	>@p/
envoyez la	GFc=
envoyé	=]7]
envoyé _ erreur	Hb?=
envoyé par	Hb?=
envoyé par erreur	Hb?=
envoyée	D[V5
envoyée _ erreur	E^D@
envoyée _ votre	LJa:
envoyée par	E^D@
envoyée par erreur	E^D@
envoyée à	LJa:
envoyée à votre	LJa:
envíeno	1Io9
envío	/^PW
envío _ ¤	8?j:
envío zero	8?j:
envío zero ¤	8?j:
equal	OJ5d
equipo	:B9j
equivoqué	EfA6
equivoqué _ cliente	EfA6
equivoqué de	EfA6
equivoqué de cliente	EfA6
er	NK4g
er _ #	GD>f
er _ :	=MCb
er _ de	dL=D
er _ een	IcF:
er _ einen	JEb?
er _ geen	ZRF/
er _ niet	fa*D
er _ ¤	-@oM
er avril	dID?
er blijft	EGf7
er février #	>LDd
er geen	TIa<
er is	bCO9
er is niet	?VP>
er janvier	DJEb
er juillet	DKDa
er karte	a>R4
er komt	IbE>
er mai	DK;g
er op	bJ:K
er op de	eL==
er staat	aM6I
er staat niet	bP96
er trimestre	AKCc
er versement	:LJg
er ¤	IL@_
er ¤ #	IL@_
era	+_7^
era per	<^<L
erelid	Ea>?
erelid _ van	Ea>?
erelid vrijgesteld	Ea>?
erelid vrijgesteld van	Ea>?
erf	CBFe
erf #	CBFe
erfolgt	|03B
erfolgt _ #	]L@R
erfolgt _ mit	aLAE
erfolgt am	aMEB
erfolgt am #	aMEB
erfolgt automatisch	aL>F
erfolgt direkt	aLAE
erfolgt direkt mit	aLAE
erfolgt erst	DIa?
erfolgt per	_HB@
erforderlich	^PI0
ergibt	V<QN
ergibt _ für	YCT=
ergibt sich	V<QN
ergibt sich für	YCT=
erhalt	EI7g
erhalten	fGP6
erhalten #	eE1F
erhalten :	2HBj
erhalten : #	4II^
erhalten _ #	mD@G
erhalten _ nach	?Ih8
erhalten _ neue	Lb?E
erhalten am	CHl&
erhalten eine	Lb?E
erhalten eine neue	Lb?E
erhalten rest	<Ie<
erhalten sie	H@VO
erhalten sie nach	?Ih8
erhoben werden	KKaB
erhält	TDa4
erhöht	=bFB
erhöht beförderungsentgelt	?bU;
erinnerung	<;,s
erlagschein	ZAY:
erlassen	*xg"
erlassen die	G5m9
erlauben	NB;^
erlauben uns	UG?S
erledigt	jd-&
erloschen	*Rr,
erloschen _ überweisen	KKe>
erloschen bitte	KKe>
erloschen bitte überweisen	KKe>
erläuterungen	@<Cd
ermächtige	CKc?
ermächtige die	EKb@
ermächtigung	XHW>
erneuert	;:Af
erogazione	<j76
erogazione liberale	<j76
errato	FHb9
errato _ non	FHb9
erreur	3x.B
erreur de	=[>^
error	-x98
error _ disregard	FcA@
error _ la	FaF?
error _ lectura	E=g6
error _ lo	FaAD
error de	E=g6
error de lectura	E=g6
error en	F[N:
error no	Bd@?
error no lo	FaAD
error please	Gf?9
error puede	L_E>
error rogamo	J_D@
errore	>q88
errore _ prega	M]J?
errore _ preghiamo	HaDF
errore la	GaCC
errore la preghiamo	HaDF
errore si	M]J?
errore si prega	M]J?
ersetzt	(Tt'
ersetzt _ #	A4o2
ersetzt _ bescheid	H:c@
ersetzt _ rechnung	=[a2
ersetzt _ stornierte	J@aH
ersetzt _ vom	FFa?
ersetzt den	H:c@
ersetzt den bescheid	H:c@
ersetzt die	B2q4
ersetzt die rechnung	E7g>
ersetzt die stornierte	J@aH
ersetzt durch	/{"/
ersetzt durch rechnung	@l38
ersetzt rechnung	C8f;
ersetzt rechnung #	C8f;
ersetzt unsere	F@aG
erst	8;u8
erst _ #	C?c@
erst _ der	BGcA
erst _ wenn	BHm/
erst ab	BIj4
erst ab der	EHg5
erstatten	A<OV
erstattet _ die	GHdA
erstattet ihnen	?:m:
erstattet ihnen die	GHdA
erstattet sie	aAE9
erstattung	6Dk4
erstattung _ ihre	>CPZ
erstattung durch	>CPZ
erstattung durch ihre	>CPZ
erstbeitrag	DKf5
erste	ZF:[
erste _ :	FN=d
erste abbuchung	dI@<
erste miete	FN=d
erste miete :	FN=d
erstellt	4UCa
ersten	@G>f
ersuchen	BL@b
erteilen	8HfF
erteilen _ uns	=If@
erteilen sie	=If@
erteilen sie uns	=If@
erteilt	^L<R
erteilt _ buchen	QLY:
erteilt haben	^GM<
erteilt haben buchen	?NeB
erteiltem	;JH^
erteilter	OKZ>
erteilung	EFb=
erteilung _ sepa	EFb=
erteilung eine	EFb=
erteilung eine sepa	EFb=
erwarten	?MAd
erzwingungshaft	LK@a
erzwingungshaft _ werden	LK@a
erzwingungshaft angeordnet	LK@a
erzwingungshaft angeordnet werden	LK@a
es	[I8[
es #	b:Q=
es # #	XE2P
es _ #	M<VR
es _ :	=LXV
es _ als	H@LY
es _ cobro	>aW3
es _ de	<n7L
es _ dem	GLc>
es _ der	<0[W
es _ ein	NF^:
es _ factura	Af?G
es _ informativo	Ke8=
es _ justificante	f<<>
es _ kein	UH:a
es _ keine	jH-@
es _ nicht	yH%5
es _ noch	%>y,
es _ nur	I@bB
es _ para	P:_3
es _ que	^?GL
es _ sie	BJBa
es _ ¤	<CgA
es automático	Y9[5
es bestehen	^8T0
es bitte	G?Ia
es bitte als	H@LY
es bleiben	>Ld=
es bleiben #	>Ld=
es bleibt	a@F<
es bleibt nicht	gE7I
es de	G<Bd
es de #	/FQb
es el	I@YW
es entstehen	8k?8
es fehlen	39cH
es fehlen #	5=]O
es gilt	8SXF
es gilt der	<0[W
es ihnen	_E>N
es ist	nA=?
es ist keine	^G?C
es ist nicht	qK-5
es liegt	PK>a
es mit	GLc>
es mit dem	GLc>
es necesario	]^8=
es solo	Wd04
es solo informativo	Fg:?
es suya	@NbJ
es suya :	@NbJ
es un	YZJ9
es un cobro	IbA;
es un justificante	f<<>
es una	C[=O
es una factura	DjA9
es válido	a@;[
esame	?Q]7
esaurito	2;k8
esclusa	8Fi=
escluso	8BbS
escolaridad	9>a[
escompte	%({,
escompte _ accordé	HEb=
escompte n'est	HEb=
escompte n'est accordé	HEb=
escompte zero	&*x1
escrito	IL>c
escrow	[;OF
escrow account	YEN8
escuela	Y9;Y
escuela de	W??V
ese	:>6n
ese _ se	DLaL
esecutivo	A?9k
esecutivo _ #	CGGa
esecuzione	?^:K
eseguita	<EWZ
eseguito	9NDi
eseguito _ #	I:2m
eseguito il	Y;4^
eseguito il #	Y;4^
esempio	>h;7
esempio _ bolletta	>h;7
esempio di	>h;7
esempio di bolletta	>h;7
esente	Ohi"
esente ticket	m+A5
esente zero	02n7
esenti	@Bj7
esenzione	P9]G
esigibile	<%~.
especial	A_K8
especie	Gd@;
espera	:BUY
espèc	g:K?
espèc _ #	r?92
espèc _ comptoir	RHa1
espèc au comptoir	RHa1
essen	VK@T
essensgeld	[9EU
essensgeld _ vom	aIB?
essensgeld september	SGa7
essere	17bQ
essere _ in	LJe9
essere pagato	HKg9
est _ #	?F9g
est _ au	P93l
est _ dans	aK;S
est _ de	J6aB
est _ depui	BHAa
est _ directement	dJ?@
est _ en	B>SY
est _ et	eE/W
est _ jour	iI8:
est _ jusqu'au	aJC@
est _ l'indemnité	AaV9
est _ la	9W_?
est _ le	5=^[
est _ objet	Fc@?
est _ par	OaM'
est _ payer	]?[+
est _ pour	X:ET
est _ régler	<Hg@
est _ sans	?]V:
est _ sur	fIE7
est _ votre	7ALa
est _ vous	CDe?
est acceptée	Dg3?
est active	_N@M
est active :	_N@M
est annulé	AhE4
est annulée	4GUP
est calculée	EJ?a
est créditeur	j<9F
est de	@FWP
est de #	DK@a
est donc	>Jj8
est débiteur	9Dj7
est débiteur de	9Dj7
est débitée	mF>.
est déjà	IJ?[
est désormai	8DgF
est facturée	G>h8
est fermée	CFBa
est le	@>_L
est ouvert	HH@a
est passé	fI:>
est payé	BbA:
est pour	6Gg>
est pour vous	6Gg>
est prélevée	gI=@
est prélevée en	aLBF
est rejetée	C2j<
est resté	CHb<
est revenu	@IaA
est réglée	hJ<?
est résilié	LGaB
est sans objet	Fc@?
est soldée	eB?D
est suspendue	AHaB
est transmise	C>aF
est un	ag48
est à	B8gG
est à jour	iI8:
est à la	:LeB
est à payer	8@q7
est à régler	<Hg@
est à votre	8BOa
esta	WaG6
esta _ :	J?a6
esta _ a	CEbM
esta _ aún	>Bd?
esta _ de	[GL@
esta _ directamente	cG>E
esta _ el	8;fM
esta _ en	@F8e
esta _ está	bJ>K
esta _ ha	JaDJ
esta _ la	bGG:
esta _ para	E9bE
esta _ sustituye	>9j>
esta _ ya	aa:;
esta boleta	W=Z7
esta carta	BFCd
esta consulta	7^U1
esta cuenta	6fK7
esta cuota	[U@@
esta factura	_NL@
esta factura :	J?a6
esta factura está	bJ>K
esta factura ha	JaDJ
esta factura no	CAgD
esta factura se	gI0P
esta factura sustituye	>9j>
esta parte	F:c?
esta parte para	F:c?
esta vez	8O]F
establish	GJ=c
estacionar	BD=e
estacionar en	BD=e
estado	SS].
estado :	Jaa"
estado : anulada	Df;J
estado _ anulada	Df;J
estado _ cuenta	59Ah
estado _ la	b=D?
estado _ recibo	ZDO9
estado de	W2>c
estado de cuenta	59Ah
estado de la	b=D?
estado del	WaF3
estado del recibo	ZDO9
estancia _ cargo	MK_0
estancia a	MK_0
estancia a cargo	MK_0
estar	=EAa
estate	6QFa
estate _ no	CbA>
estate of	GBDc
este	WaS-
este _ ;	mA82
este _ a	D:UZ
este _ ante	KLb?
este _ anula	DAaE
este _ de	^>CO
este _ es	a_05
este _ la	;IPY
este _ le	ADd@
este _ no	7:kI
este _ por	9fK1
este _ se	fP>?
este _ ya	@e7P
este aviso	(Xq-
este cupón	DKaB
este documento	m9B@
este documento es	i8;<
este documento no	WSN7
este extracto	aLO?
este importe	KYR3
este mes no	dHK>
este papel	<k3@
este periodo	BW?T
este período	aGDA
este páguelo	;LbL
este recibo	SUS&
este recibo a	HA]@
este recibo anula	DAaE
este recibo no	A>ZV
este trimestre	a>I6
estg	HK>b
estg :	HK>b
estg : #	HK>b
estg _ #	HK>b
estima	HX]2
estimada	8S_>
estimada _ :	I>?i
estimada sra	D;@e
estimado	5a3d
estimado :	JWW?
estimado _ #	8>aa
estimado _ :	Fa9W
estimado cliente	EA@b
estimado socio	ZBV:
estimado socio :	ZBV:
estimat	3=aT
estimat bill	GQd6
estimat tax	E?:i
estimate	6kO:
estimate for	CT:^
estimate of	D<h;
estimate only	HaEC
estimée	<Y]5
estingue	4BYW
estinto	O]P<
estinto addebito	=?f>
esto	[k90
esto _ es	JcE<
esto es	^a<7
esto no	JcE<
esto no es	JcE<
estrato	=D?i
estrato #	=D?i
estratto	9MB_
estratto conto	?ZY=
estudio	AE=d
está	X:OP
está _ corriente	]CQ#
está _ el	1B][
está _ pagado	fOA:
está al	ZBU"
está al corriente	]CQ#
está cobrada	TCS<
está domiciliada	aKEH
está en	TI9a
está pagada	aHO6
está pagado	VET2
están	T2^1
están abonada	RAX9
estándar	BHDb
esté	]F>Q
et	G>Q^
et #	GC9i
et _ :	5KZW
et _ avenu	EdA:
et _ avenue	Gc?H
et _ celui	J=aH
et _ dossier	aF9N
et _ la	W6cB
et _ le	;Hg>
et _ les	;Gl5
et _ par	Ie:G
et _ pensez	DEj6
et _ reconnaissance	CAk:
et _ un	JK_=
et _ à	1NnJ
et charg	cK=A
et de	:7?n
et gagnez	HK_=
et joignez	KKh8
et la	Z5GR
et le	[9FP
et le dossier	aF9N
et les	TE=Z
et ne	GBg?
et non	;w70
et non avenu	EdA:
et non avenue	Gc?H
et nous	TE8a
et remplace	G2r@
et remplace celui	J=aH
et remplace la	H7lB
et remplacée	KaAH
et remplacée par	KaAH
et sans	B>Ab
et se	=MXW
et signer	BNcA
et signez	NMaA
et votre	@IYS
et vous	Za8E
et à	ECaF
eu	8eBC
eu lieu	8eBC
eur	>HSX
eur #	BFn>
eur # by	DMKa
eur :	[J;Q
eur : #	;KCh
eur _ #	d7+K
eur _ am	BL8g
eur _ bei	XIR<
eur _ bis	FM6k
eur _ by	DMKa
eur _ plus	IKi7
eur _ wir	dW:2
eur au	IKi7
eur au plus	IKi7
eur fällig	?J5k
eur fällig am	BL8g
eur le	aKAC
eur le #	aKAC
eur tag	XIR<
eur tag bei	XIR<
eur zahlbar	HO6j
eur zahlbar bis	IO6i
eur zu	CL@c
eur zum	lG:5
eure	C?@e
euren	aF?E
euro	BGFc
euro #	6<:r
euro :	>aAR
euro : #	FJDb
euro _ #	QF=a
euro _ il	A[@T
euro _ paga	@HaA
euro bij	FBb?
euro bitte	FMb@
euro che	MbG9
euro da	@D8g
euro in	XKV>
euro non	Cc<G
euro voor	WLa8
européenne	gE<>
even	A5Pa
even _ ?	@JYN
even _ you	NOb>
even if	KIl4
even if the	MIf9
even if you	NOb>
evening	@DCe
every	@CVa
everyone	5EjE
everyone _ please	ALd?
everyone else	6Im<
everyone else please	ALd?
everyth	FI:j
evite	9BV]
exam	4<Ik
examen	?<7k
examination	;?>i
example	07:r
except	[E@R
exception	KE@a
exces	S9@^
exces _ by	<JVM
exces payable	<JVM
exces payable by	<JVM
excluido	6=o1
excluido de	6=o1
excursión	FY=R
excus	?m7/
executor	>aN>
exemplaar	4t5,
exemplaire	Cp-6
exemplaire _ conserver	?d>?
exemplaire pour	YX??
exemplaire à	;^:L
exemplaire à conserver	?d>?
exemple	?i85
exemple _ facture	?i85
exemple de	?i85
exemple de facture	?i85
exempt	-aW<
exempt _ n	:gA:
exempt clas	:gA:
exempt clas n	:gA:
exempt from	:a[8
exemption	5<Tb
exención	>>h9
exención denegada	C?e<
exento	*tN,
exento _ cuota	EaC@
exento de	:kH5
exento de cuota	EaC@
exercice	@=:l
exercice #	EHAd
exhaust	1?r3
exige	;BSW
exige _ la	GBg:
exigibl	EcG<
exigible	:Hl9
exigible _ #	a>?C
exigible le	V1*X
exigible le #	a?@B
exigirá	H^;Q
exime	89k5
exit	1DT^
exonération	DV_<
exonéré	#uV%
exonéré _ droit	=_M=
exonéré des	=_M=
exonéré des droit	=_M=
expect	AKHa
expediente	@l8:
expediente _ #	?<Bh
expediente _ cerrado	ZGa>
expediente queda	ZGa>
expediente queda cerrado	ZGa>
expediente sancionador	;i98
expens	[@OD
expens cover	]ES6
expensa	I@Pa
expir	"9af
expir #	8EfC
expir # #	:Fg@
expir _ #	1EbU
expir and	FHb>
expir on	>KDd
expir on #	>KDd
expire	>H8g
expiry	CHBa
expiré	@Lj9
expirée	+4{(
expirée _ #	>Hf>
explain	<]=Y
expte	<DFf
expte #	<DFf
expédition	=L[M
expédition _ réception	CCaB
expédition dès	A:f<
expédition dès réception	CCaB
expédié	;Id>
extension	;B@d
extinguida	Wa=6
extinguida por	Wa=6
extornado	6r;0
extornado #	6m<3
extornado # #	6m<3
extornado _ #	6m<3
extourne	*~."
extourné	*z6)
extournée	.~5"
extournée _ #	3o93
extournée le	3o93
extournée le #	3o93
extra	"4h]
extra _ op	GHc?
extra bijdrage	ABDb
extraction	EFJb
extrait	7A6o
extraordinaria	>@>c
exécutoire	:>PX
exécutoire le	@FJb
f	/QUY
f #	:XaG
f # a	Yd<9
f # da	EFk3
f _ #	@ML_
f _ a	Yd<9
f _ da	?Co/
f cfa	FJDa
fa #	?SIX
fa # #	?SIX
fa _ #	?SIX
fabbri	DACd
fabio	@>Ce
fabrieksgarantie	W?T>
fabrieksgarantie _ gaat	W?T>
fabrieksgarantie reken	W?T>
fabrieksgarantie reken gaat	W?T>
fac	8r:1
fac simile	8r:1
faccia	Z;R9
faccia _ bonifico	MEa0
faccia bonifici	kB6=
faccia il	RGT>
faccia il bonifico	RGT>
faccia un	DKk7
faccia un bonifico	DKk7
facciamo	LMd>
facciamo _ in	LMd>
facciamo addebiti	LMd>
facciamo addebiti in	LMd>
faccio	Be@:
fach	ECCa
facsimile	7p80
factor	88bO
factur	=IaO
factura	EQ]@
factura #	'B%v
factura # #	8IHa
factura :	a5T0
factura _ #	1V,e
factura _ :	5:_P
factura _ a	GKb5
factura _ abono	9w1&
factura _ cargo	R:X6
factura _ de	N1k2
factura _ del	:[^?
factura _ domiciliada	bL?J
factura _ el	:8g>
factura _ en	Hg69
factura _ gracia	]EI@
factura _ ha	eH;G
factura _ la	VJZ7
factura _ no	YX9;
factura _ paga	bM>K
factura _ pagó	P;^8
factura _ pida	GLCa
factura _ por	<m<;
factura _ que	>]S?
factura _ r	Li7H
factura _ sido	JaDJ
factura _ sigue	FCbA
factura _ sin	Gf:G
factura _ total	CIj9
factura _ º	Ic>?
factura a	EaLB
factura a #	5_2W
factura a cargo	R:X6
factura al	l@5>
factura anterior	%<}3
factura anulada	Xk"7
factura anulada no	^L7C
factura de	Ue0H
factura de abono	9w1&
factura definitiva	9:n1
factura del	B^<M
factura del #	B^<M
factura en	9BO^
factura en el	JI>_
factura es	XCP?
factura está	dI=G
factura está domiciliada	bL?J
factura ha	JaDJ
factura ha sido	JaDJ
factura la	^=TF
factura la paga	bM>K
factura le	B^L<
factura n	DV:U
factura n º	Ic>?
factura no	@Ih;
factura no se	9HhL
factura pagada	mDA*
factura pagadera	-<s/
factura pagadera el	-<s/
factura por	5@g0
factura proforma	6~"2
factura proforma sin	If;H
factura que sigue	FCbA
factura rectificativa	4aa%
factura rectificativa :	GBf:
factura rectificativa por	<q4=
factura rectificativa r	Li7H
factura rectificativa total	CIj9
factura saldada	o<03
factura se ha	eH;G
factura se pagó	P;^8
factura siguiente	E@UQ
factura sustituye	>9j>
factura sustituye a	>9j>
factura y pida	GLCa
facturado	_B-Z
facturado a	iE9:
facturatie	BZ;S
facturation	8RB[
facture #	&?0s
facture # #	8QDa
facture # du	>;Bh
facture :	Q7=b
facture ?	8?VU
facture _ #	=O6j
facture _ :	@AVY
facture _ acquittée	/9m?
facture _ annulée	:gFK
facture _ de	>>gH
facture _ du	>;Ah
facture _ due	AIk8
facture _ en	hH7C
facture _ est	dD<D
facture _ et	DEn3
facture _ forma	>l;9
facture _ impayée	=Bl2
facture _ la	<@f?
facture _ le	?aX:
facture _ ne	Uc=I
facture _ nouveau	L>bJ
facture _ objet	I_E?
facture _ par	^a@,
facture _ pas	HOc5
facture _ payée	hB;<
facture _ réglée	cJF@
facture _ sans	EbF@
facture _ soldée	S=aN
facture _ votre	aCF;
facture _ à	O6]E
facture _ été	HVT@
facture a	G[R=
facture a été	HVT@
facture acquittée	{9(,
facture adressée	j>74
facture annule	JCbH
facture annule et	JCbH
facture annulée	5q89
facture d'acompte	?A>b
facture d'avoir	9n3/
facture d'eau	Gd=?
facture de	>5a[
facture de #	PM<a
facture du	-T=d
facture du #	.U8d
facture définitive	IEaC
facture en	HD@]
facture est	WXN?
facture est annulée	:gFK
facture est à	BHaH
facture estimée	<Y]5
facture impayée	JI_:
facture merci	U>XE
facture merci de	>>gH
facture n'est	ICg5
facture n'est pas	ICg5
facture non	,5qE
facture non acquittée	/9m?
facture payable	REc6
facture payable par	REc6
facture payée par	aA>H
facture pro	>l;9
facture pro forma	>l;9
facture précédente	&<~8
facture rectificative	=Bl5
facture restant	KEc>
facture reste	8JMZ
facture reste due	ALg>
facture reste à	@MF^
facture réglée	pF.6
facture sans	GcB<
facture sans objet	I_E?
facture sera	bHB@
facture soldée	;e=E
facture soldée par	;e=E
facture supprimée	9q2/
facture vous	X[?I
facture à	G=g+
facturen	:AGb
facturé #	N?VS
facturé _ #	?Ig;
facturé _ ¤	2gBP
facturé à	a92Z
facturée	W9g(
facturée au	a2Q6
factuur	EUX@
factuur #	*V<a
factuur # #	8R8a
factuur _ #	/LCe
factuur _ al	_>EI
factuur _ betalen	IJe;
factuur _ bij	[HK=
factuur _ de	H4gD
factuur _ factuur	CAd<
factuur _ geannuleerd	AaFK
factuur _ gecrediteerd	=h8@
factuur _ komen	AaDN
factuur _ niet	IDi.
factuur _ nog	76bN
factuur _ op	T<U>
factuur _ te	KEa;
factuur _ u	=JcE
factuur _ vervallen	1gBI
factuur al	HGdA
factuur als	>I8c
factuur de	K5hD
factuur en	KNd<
factuur is	WaE-
factuur is al	_>EI
factuur is bij	[HK=
factuur is geannuleerd	AaFK
factuur is gecrediteerd	>aCJ
factuur is komen	AaDN
factuur is nog	97p2
factuur is op	T<U>
factuur is vervallen	1gBI
factuur naar	Z9a,
factuur naar de	T?_7
factuur niet	QX@V
factuur rechtstreek	aD@A
factuur staat	b;DQ
factuur te	FId<
factuur te betalen	IJe;
factuur van	8PGb
factuur van #	:QUQ
factuur vervangt	>.t3
factuur vervangt #	E8i>
factuur vervangt factuur	C@d;
factuur zelf	C?YS
factuurbedrag	YAS=
factuurbedrag is	bL>J
factuurdatum	JB7e
factuurdatum #	>EKc
factuurdatum # #	@FKa
factuurdatum :	?J?e
factuurdatum : #	?J?e
factuurdatum _ #	7C=l
factuurnr	:>:f
factuurnummer	4;4q
factuurnummer vermelden	<G>d
factuurstatu	TRS4
factuurstatu :	TRS4
faellig	?@Db
fahrer	2>bP
fahrprei	Pg>)
fahrprei #	]CL;
fahrprei # ¤	]CL;
fahrprei _ ¤	]CL;
fahrt	A>5j
fahrten	TCX?
fahrtkosten	YAV<
fail	4CYP
failure	@FBc
failure to	@FBc
faire	R?XK
faire _ autr	ALbC
faire _ le	2EhA
faire les	ALbC
faire les autr	ALbC
faire parvenir	HKEa
faire un	[IX:
fait _ un	VCX6
fait apparaître	YDS9
fait apparaître un	YDS9
fait le	<@Ef
faite	@[OA
faktor	DACb
faktura	;SC]
faktura #	=?Gj
fakturadatum	@GLd
fakturadatum #	@GLd
fakturadatum # #	@GLd
fakturadatum _ #	@GLd
falegnameria	86:l
fall	8G?q
fall _ #	BLLb
fall _ the	@LVQ
fall _ uns	?Ne@
fall _ you	;Fg>
fall due	BE.w
fall sie	7Hk9
fall sie uns	?Ne@
fall to	4CiF
fall to the	@L]J
fall to you	;Fg>
fallen	a@;O
falscher	?f9<
falta	8,fL
falta _ pago	F<OW
falta de	59dH
falta de pago	F<OW
falta la	88r+
falta que	gF;8
faltan	+;aV
faltan #	0FoB
faltan # ¤	0FpA
faltan _ ¤	0FpA
fam	89<l
famiglia	a>X9
famiglia non	^F=W
famili	8?Ia
familia	=YZ=
familia _ #	7?k7
familia _ de	EMY@
familia no	gC:=
familia numerosa	A_K8
familia numerosa de	EMY@
familial	C^O?
familiar	aAN8
familiari	?Ke=
familie	895r
familienbeitrag	CCFc
famill	6CjK
famille	K7RV
famille :	_B<H
family	H4TZ
far	9=UW
far :	CKc>
far _ #	=?g=
fare _ bonifico	^N=Z
fare il	^N=Z
fare il bonifico	^N=Z
fare notice	:]KI
farm	EFCa
farmacia	A9@g
fassung	8Ji1
fassung _ #	FbE<
fassung vom	FbE<
fassung vom #	FbE<
father	BEAa
fatto	<cND
fatto _ il	De:J
fattura #	&R-m
fattura # a	ET?^
fattura # del	9<@h
fattura _ #	-M7k
fattura _ a	ET?^
fattura _ ancora	;>h=
fattura _ approvare	=<h<
fattura _ ci	0a_:
fattura _ con	M]@N
fattura _ da	ML^@
fattura _ del	59:l
fattura _ già	]CI=
fattura _ insoluta	;Df<
fattura _ la	4<kB
fattura _ non	6dO<
fattura _ pagata	k<A4
fattura _ per	Eb>?
fattura _ saldata	=Eg>
fattura _ stata	UKR5
fattura _ è	T9XK
fattura a	@@i8
fattura al	29n4
fattura alla	k?03
fattura ancora	MHa?
fattura annullata	=i;9
fattura da	=<k8
fattura da approvare	=<h<
fattura del	<U7a
fattura del #	<U7a
fattura e	=IdG
fattura e la	<LeL
fattura elettronica	FCaE
fattura elettronica da	ML]@
fattura già	Ni4,
fattura già pagata	aHD;
fattura n	8PJX
fattura n #	8PJX
fattura non	-Oh4
fattura non ancora	;>h=
fattura precedente	+Du4
fattura proforma	;u(4
fattura quietanzata	s16&
fattura risulta	W;V4
fattura risulta già	]CI=
fattura ritirata	.v4+
fattura stornata	Bk9A
fattura stornata con	M]@N
fattura è	ZaF.
fattura è stata	UKR5
fatturato	?H^L
fatture	;B*u
fatura	@IHc
faut	=A@c
fauvignac	PLV@
fauvignac _ somme	PLV@
fauvignac la	PLV@
fauvignac la somme	PLV@
faveur	A=UV
favor :	;a<^
favor _ #	J9v#
favor _ la	O?9c
favor _ no	?bCG
favor _ pagar	GDc?
favor aplicado	=Ng;
favor cubre	gH8B
favor de	C;cH
favor de la	>HI]
favor de pagar	GDc?
favor no	:EfE
favor quedan	@LbB
favore	8AaK
fdo	aF<H
fdo :	aF<H
feb	V<DT
feb #	V?MN
feb # #	N:8Z
feb # :	3Gh=
feb _ #	M:6]
feb _ :	3Gh=
febbraio	_E8K
febbraio #	Y=2S
febbraio e	L]@F
febrero	V=>[
febrero #	?NKb
febrero _ #	[D1R
febrero de	^D2P
febrero de #	^D2P
februar	[:._
februar #	;@9s
februar von	kH=5
februari	]>9P
februari #	Q<2Z
februari _ de	XM_>
februari _ door	INaA
februari _ ¤	@OKa
februari en	=LBd
februari is	9Rf8
februari is door	INaA
february	YF7X
february #	]C9R
february # #	W>;R
february # :	8LLj
february # and	;HGn
february # to	>LLc
february # you	JP=d
february # ¤	FA9_
february _ #	T><W
february _ :	8LLj
february _ and	:HFo
february _ to	>LLc
february _ you	JO=d
february _ ¤	L@8[
february and	2aDK
february fees	@GBc
fecha	R<FZ
fecha :	.Gh?
fecha : #	6LEl
fecha _ #	JD:^
fecha _ cargo	kJA7
fecha _ corte	>KWU
fecha _ factura	CIaF
fecha _ vencimiento	TN;a
fecha de	d>:L
fecha de cargo	kJA7
fecha de corte	>KWU
fecha de factura	CIaF
fecha de vencimiento	TN;a
fecha límite	>GK^
federación	WEO>
federal	@ICa
federazione	YFQ9
fee #	967o
fee :	5:OZ
fee : ¤	69K]
fee _ #	BR:c
fee _ been	_JM:
fee _ due	L]T:
fee _ in	@_@F
fee _ out	aNGA
fee _ taken	cFD<
fee _ the	WE^<
fee _ this	VX](
fee _ to	_AZ5
fee _ total	FaA?
fee appli	DEcB
fee appli to	EJf=
fee for	ZXG?
fee for this	XZR*
fee is due	L]T:
fee note	1=n2
fee notice	EE3j
fee on	DDb@
fee on this	DDb@
fee waiv	3ja%
fee will	LN_@
fee will be	LN_@
fee ¤	M5MX
fee ¤ #	M5MX
fees	C=Ua
fees #	>FFh
fees _ #	?F<h
fees _ be	?IbA
fees _ still	J<]J
fees _ this	QZS;
fees _ zero	97m2
fees are	8:k?
fees are still	J<]J
fees for this	XMX>
fees ¤	45dM
fees ¤ #	BG<e
fees ¤ zero	97m2
fehlen	..WY
fehlen #	4;TX
fehlen # ¤	5;L^
fehlen _ ¤	5;L^
fehler	GQe0
fehlgeschlagen	%<x;
fehlt	)1oM
fehlt noch	BC8j
fehlt uns	FNaA
fehlte	E@g6
feliz	@ICa
fence	AB@g
fenland	DBCb
fera	jB6G
fera le	gG<9
ferme	>;Aj
fermo	<AWO
fermo _ o	JLb>
fermé	C>Da
fermé le	E@G^
fermée	?EBd
fermée _ #	DJGa
fernhill _ insurance	VMU=
fernhill pet	VMU=
fernhill pet insurance	VMU=
ferrante	477r
ferretería	M8H_
ferretería quillamar	]@W:
ferry	<GEg
fertig	9=@g
festgesetzt	='Pd
festgesetzt _ #	I4aP
festgesetzt werden	DE8g
festgestellt	;<eL
festsetzung	>9?g
feststellen	6@^O
feuille	?VQS
fianza	e5P;
fianza :	[EM<
fianza _ #	VE>Y
fianza _ depositó	aK@A
fianza no	KAg9
fianza que	aK@A
fianza que depositó	aK@A
fiat	DDBa
fibra	+6Ct
fibre	7:Gl
fibre #	AFEb
fibre # #	CKHb
fibre _ #	<IP^
fidélité	9<Aj
field	CEDa
figur	Qb=<
figura	:GZW
figure au	MK^=
figurent	?Dg;
figurent _ sur	ADcA
figurent pas	?Dg;
figurent pas sur	ADcA
fija	P:ZH
fija :	A@cD
fija _ #	UAZ;
fija de	dM>E
fija no	3Gm>
fijo	53,t
fila	D;J^
file	SfL9
file _ do	BaFD
file _ not	:aR?
file _ update	HMaA
file charg	oJ2=
file copy	3s64
file copy do	BaFD
file copy not	AaBG
file expir	7Dj6
file for	YD^:
file has	TJW7
file please	HMaA
file please update	HMaA
filiale	C=Cf
filing	?QJV
filing _ of	GYV7
filing penalty of	GYV7
fill	;DaQ
fill _ the	CKl6
fill in	BLm5
fill in the	CKl6
fils	[<6[
fin	.KTa
fin _ #	?DYO
fin _ la	>GaU
fin _ mois	PI_=
fin de	ADk:
fin de la	>GaU
fin de mois	SK_9
fin del	CN9j
fin le	CI@b
fin le #	CI@b
final _ before	HH9e
final _ for	>G>i
final _ mes	]M@J
final _ ¤	TN@Z
final balance	_D4P
final date	BICd
final de	]H?O
final de mes	]M@J
final demand	?:TQ
final invoice	F=f;
final no	?fA:
final notice	6>aG
final payment	KL7f
finale	Q>TN
finance	I.ZY
finance _ ¤	1<p8
finance charge	1<oA
finance charge ¤	1<p8
financial	8XEU
financial assistance	?eI>
financière	KKf9
financiële	@G]L
finanzamt	7b:W
finanziamento	9;Y^
finanziario	?CAb
finca	S3/o
finden	N:LU
finden _ auf	T?TK
finden sie	N:LU
finden sie auf	T?TK
findet	=C;g
fine	>QD_
fine _ #	Z>=_
fine _ ¤	=D9j
fine and	J=Gd
fine if	HN?b
fine is	aL@G
fine of	GLCa
fine office	I=ZP
fine ¤	@@Oa
fine ¤ #	@@Oa
fini	9UZ;
fini _ bulletin	@KbA
fini _ pagamento	Kg7H
fini del	Kg7H
fini del pagamento	Kg7H
fini doganali	BaBD
fini fiscali	J1lD
fini les	@KbA
fini les bulletin	@KbA
finisce	]M:S
finish	<FO_
finito	@HaF
fino	@FO_
fino a	<RRP
fino a #	DY<]
fino al	H:Fa
fino al #	K<J[
fioul	C>Ab
fire	<A:g
fire _ :	DMBa
fire authority	DMBa
fire authority :	DMBa
firm _ work	TLX>
firm you	TLX>
firm you work	TLX>
firma	84^M
firma y	<Gb?
firmato	XGR>
firme	8Gl6
firmenfitnes	[KL>
first	N9JZ
first _ #	]>7M
first _ :	_M7F
first _ claim	=K]K
first _ due	ENEd
first _ each	?OOa
first _ of	LJ;_
first _ on	UH?Q
first _ property	@K]G
first _ ¤	@DTV
first half	;ERV
first instalment	/In:
first instalment ¤	DLGb
first lesson	=LZO
first month ¤	LHa?
first of	6MFm
first of each	?OOa
first on	jNL6
first on #	jNL6
first payment	BJ6k
first payment :	;OBm
first payment due	HOFa
first payment on	<KBf
first then	<JdE
first then claim	>LZN
first ¤	GN>^
first ¤ #	GN>^
first:#	y&"X
first::	:=8j
first:a	6B;s
first:aan	9?9k
first:aanbetal	K@a>
first:aangetekend	@<Ae
first:aanman	=:^F
first:aanmaningskosten	.RSN
first:aanslag	8aNF
first:aanslagbiljet	/,e@
first:aanslagnummer	?@Ei
first:aantal	BA?b
first:ab	9GYZ
first:abandon	4jS4
first:abbonamento	]Z7C
first:abbucher	j5;7
first:abbuchung	T2GL
first:abbuchungsauftrag	K:^/
first:abbuono	6mR/
first:abgerechnet	bEC?
first:ablageexemplar	7p80
first:ablesung	2<7o
first:abmeldung	F=bB
first:abn	CIKb
first:abo	R^Q?
first:abonado	U:2R
first:abone	@HJ]
first:abonnement	T79a
first:abonné	<ABd
first:abono	+BcQ
first:abrechnung	K@:a
first:abschläge	<A:g
first:abtretungserklärung	FG^@
first:abzgl	T;a4
first:abzüglich	G9x%
first:acconti	7>ZO
first:acconto	M3YF
first:accord	HH?a
first:account	EJ9c
first:accredito	8s,-
first:acct	4=@o
first:aceptamo	@K@a
first:achteraf	?FJY
first:acompt	2DiJ
first:acompte	I4LZ
first:acque	EDBa
first:acquittée	mB>8
first:actualización	G=F^
first:addebitato	u>):
first:addebito	_.=S
first:adeudo	^[:<
first:adherido	vG"D
first:adherite	=JbA
first:adhiérase	5HkA
first:adhérez	8Ch<
first:adjustment	+7sB
first:admin	=<Ff
first:administración	@BDa
first:administratiekosten	A>M[
first:advance	EMaB
first:afdel	?;?b
first:affitto	R=IT
first:afgeboekt	3n;2
first:afgerekend	~,(&
first:afgeschreven	eC@:
first:afschrijv	UGa5
first:afspraak	FCm4
first:after	K;1j
first:afvalstoffenheff	8<:n
first:agence	D=:d
first:aggiornamento	JG<f
first:agua	?>?g
first:ai	BAAc
first:aide	R5]G
first:akela	FDDa
first:al	8OId
first:algemene	DBDa
first:all	r?.>
first:alla	@<TX
first:alle	h=,J
first:alleen	*lKS
first:allgemeine	C@<g
first:allotment	GDIa
first:almansa	;AEf
first:alquiler	U=KR
first:als	;8S^
first:also	>CI_
first:alumno	=BDe
first:am	U8GS
first:amalgamat	EFEc
first:ambulatorio	A?>d
first:amende	;=6o
first:amount	M?0k
first:amtsgericht	DBDa
first:an	J68j
first:anbei	==Ia
first:and	:BMa
first:ander	;<?h
first:andernfall	FC5j
first:androhung	HCd<
first:anfahrt	B6Dh
first:anno	ACBa
first:annual	?@2n
first:annulation	D?c=
first:annule	D_H+
first:annuler	K;fG
first:annuleringskosten	7,mJ
first:annulla	M=bD
first:annullata	Gx-+
first:annullato	IcA6
first:annulliert	?n9-
first:annulé	Ht7'
first:annulée	Hn67
first:anticipo	%6Rb
first:anulación	I8j>
first:anulada	Dl.M
first:anulado	Aw0+
first:any	9?7k
first:anzahlung	*1Si
first:aplicado	ANcD
first:appartement	CDHd
first:appeal	?1cL
first:appel	14aL
first:appuntamento	FAe:
first:apr	3<Gi
first:april	+45u
first:aprè	<<@h
first:arbeidsloon	G>>h
first:arbeidsongeval	T?_7
first:arbeitszeit	CT;V
first:arrear	@B;e
first:arretrati	.9s5
first:art	8B:n
first:article	@:Ei
first:as	IQ-g
first:asilo	X;:O
first:ask	7;Nf
first:assegno	@Be;
first:assess	[1?V
first:assessment	@D?a
first:assicurazioni	AFFb
first:associazione	>B@e
first:assurance	CB@c
first:assurantiebelast	FDCb
first:asunto	:?5j
first:at	@H@f
first:atención	?B:h
first:atentamente	@=Ag
first:attach	GFaA
first:attendiamo	6EZ^
first:attiva	?CVW
first:attivi	;Fl:
first:au	?>L_
first:auch	:BaO
first:aucun	L+aN
first:auf	/bKJ
first:auftrag	BO=a
first:august	:?Eg
first:aunque	?=j:
first:aus	_ZN,
first:ausfallhonorar	63l;
first:auslagen	.=@r
first:auswei	ACIc
first:auszug	ACAc
first:auto	F=^M
first:automatische	h;6H
first:autopay	l&l%
first:autorisation	:CEb
first:autorizzo	BGaA
first:autumn	DCDa
first:avance	VEU?
first:avec	3AlD
first:avez	8<p1
first:avis	F5XR
first:aviso	cMCI
first:avoir	0nG5
first:avv	CADa
first:avviso	DbNA
first:ayuntamiento	3;<n
first:az	6?Di
first:azienda	<O0^
first:b	BA7n
first:baja	=>RZ
first:balanc	>F;g
first:balance	V-@a
first:bancomat	aAL:
first:bancontact	g8X5
first:band	B?Ee
first:bank	[.<Z
first:bankeinzug	s1H,
first:bankomat	a>=K
first:bankverbindung	???e
first:baobab	DAFa
first:bar	d;>E
first:barzahlung	=BYL
first:base	=0.t
first:be	AEIc
first:beanstandungen	D?o.
first:beca	S3f0
first:bedankt	/5q8
first:bedrag	5&"z
first:before	EIDb
first:beglichen	x(:2
first:begrot	<h::
first:behandlung	@C@e
first:bei	B1U[
first:beim	FKbD
first:beitrag	H,Dl
first:beitragsbescheid	74n3
first:beitragsfrei	5k<7
first:beitragsrechnung	2(fE
first:bel	<@Bd
first:belastet	k;4>
first:belastung	lC89
first:beleg	</a[
first:belegart	5o82
first:bellen	?H=d
first:bequemer	6Bi<
first:bereit	O5k4
first:berth	ABCc
first:bescheid	@/3s
first:beste	B86n
first:bestell	?k7;
first:betaal	'AmH
first:betaald	oBM"
first:betaalde	:FL[
first:betaalmethode	]CP9
first:betaaltermijn	AE>b
first:betaalverzoek	G.f0
first:betaalwijze	E=MZ
first:betal	k<@:
first:betalen	<C3n
first:betalingen	HFb>
first:betalingsfrist	?I?c
first:betalingsregel	7?s-
first:betalingstermijn	FL=a
first:betrag	R%3c
first:betreff	@E?a
first:betreft	=A:i
first:bewaar	5DSY
first:bez	f@A9
first:bezahlen	=JaO
first:bezahlt	H;'^
first:bezirksschornsteinfeger	D>@c
first:bezwaar	8>gA
first:beëindig	H=f;
first:biblioteca	BAFa
first:bien	B@Ba
first:bij	#%Nj
first:bijbetalen	WEP;
first:bijdrage	9=3l
first:bill	UH"i
first:billete	[i44
first:bis	??;h
first:bise	B>Cb
first:bitte	AS;e
first:bizum	a=_4
first:blad	@DFf
first:bleibt	A:OX
first:blijft	@F9g
first:block	>Hd=
first:board	EBEb
first:boete	5[7L
first:boleta	/_7L
first:bolletta	PJ<]
first:bollettino	,?l9
first:bollo	8(gT
first:bon	48;o
first:bonificación	,mC@
first:bonificado	;fB7
first:bonifico	6>Na
first:bonjour	K;Bf
first:bonne	AC>d
first:bono	13n?
first:bonu	D:XP
first:book	49<o
first:booster	DL@a
first:borough	FCCa
first:borrador	3}'+
first:borrower	@ECe
first:both	BH>g
first:bourse	:EZX
first:bovenstaand	QF[7
first:box	>=Cg
first:bozza	4w-,
first:bpay	?ELc
first:bright	BACb
first:bring	A@Bc
first:bris	ZKR=
first:brother	CAEb
first:brouillon	:z,.
first:brutto	C=6h
first:btw	A:>m
first:buchung	-g:@
first:budget	@dH<
first:bulk	o726
first:bulletin	F[:X
first:buongiorno	>ABd
first:buono	U:WF
first:busy	CCDa
first:by	U33k
first:c	17Lc
first:c'est	W@2a
first:cabinet	8;=k
first:cadeaubon	YBP=
first:caisse	<?@d
first:call	7K)m
first:calloway	FHFa
first:camera	BADb
first:camp	X<<V
first:can	LKCa
first:cancelada	6v;*
first:cancelado	o42.
first:cancell	2a*Y
first:cancellation	?4Oa
first:canone	[76a
first:cantine	T6KU
first:caparra	P7^A
first:capital	><1o
first:capitale	@CBc
first:card	=.Ra
first:care	aEW7
first:cargaremo	lJ7B
first:cargo	<QP]
first:carpintería	CADa
first:carta	T1b8
first:carte	5W_B
first:cartella	><f=
first:casa	@<Cd
first:case	=?De
first:cash	_96V
first:cassa	=BCc
first:causale	BD@b
first:cb	W2o%
first:ceci	Jb:I
first:centre	?B8k
first:centrepay	VC_9
first:cerrado	7@Ik
first:certificado	<o8-
first:cet	YU2S
first:cette	aL@L
first:cfdi	7qG/
first:chambre	?9QX
first:charg	^(;Y
first:charge	#m*[
first:chargeback	=Kb?
first:charity	BXX>
first:check	5<Fi
first:cheer	7;@i
first:chequ	14Dj
first:cheque	51^Q
first:cher	L:M_
first:chf	5/"~
first:chi	-;Mp
first:chiamate	ADFc
first:chiropody	DD=d
first:chèque	_4]=
first:ci	4;dL
first:ciao	L;<d
first:cita	JCi8
first:citation	4h59
first:city	[67U
first:clabe	ADIe
first:claim	3;UW
first:clas	?X<U
first:clase	b;R9
first:classe	<C>k
first:clear	q:65
first:client	<DQ_
first:cliente	Z+@b
first:clinique	><?h
first:clos	0&7|
first:club	A:Ec
first:clínica	<<?i
first:coach	BAFa
first:cobertura	b?G4
first:cobrado	z3G"
first:cobro	Wm01
first:code	DA>e
first:codice	P41h
first:colegio	ABFa
first:collect	b;5D
first:collection	@EN^
first:come	9<6n
first:comisión	_==O
first:commande	aX8L
first:comment	:IVW
first:commissione	9Gf@
first:commune	768o
first:communication	8@6p
first:como	_F7^
first:company	^GT9
first:compensado	w>.1
first:compensata	gC?;
first:compensato	k8G/
first:compensé	jAA7
first:comprobante	hV*B
first:compte	Z*SC
first:comune	48=n
first:comunichi	=F<g
first:comunidad	/:@p
first:con	:2W_
first:concept	5r6-
first:concepto	<?^T
first:condicion	AD=e
first:condition	?G5k
first:condizioni	ED<e
first:condominio	8<@m
first:condono	-al%
first:conductor	AD<d
first:conguaglio	I7RL
first:consegna	AD?c
first:conservare	@:4k
first:conservatoire	^>AR
first:conserve	//Td
first:conservez	8?RX
first:conservi	ICk3
first:consommation	57?q
first:consorcio	EB:g
first:consorzio	EE>a
first:constat	8^]3
first:consultation	=:@i
first:consumi	B?b?
first:consumo	979q
first:contactles	f4T'
first:contado	EHf8
first:contant	y@9.
first:contanti	^@3W
first:contestation	@@c=
first:conto	X3HY
first:contra	Z:CZ
first:contract	:BSa
first:contraente	<?Ae
first:contrassegno	Z6g+
first:contrat	[X:F
first:contrato	@=8i
first:contratto	?O4b
first:contre	8aa7
first:contribuente	CAAe
first:contributie	a#YE
first:contribution	N=6b
first:contributo	B5?g
first:controllo	?EAf
first:convenzione	dF=>
first:cooperativa	BCBb
first:copago	N0v)
first:copay	33q9
first:coperto	H5^<
first:copia	*f^2
first:copie	1ch+
first:copy	.N]E
first:cordiali	ADGa
first:correct	?9k3
first:corrispettivo	[7c-
first:corso	9:Fh
first:corte	3?[O
first:cost	F5&k
first:costo	Y;RK
first:cotisation	JJ7_
first:could	II7m
first:council	0?Ra
first:county	@BBd
first:coupon	CH:f
first:cour	[TO:
first:couronne	?DIf
first:course	DD=c
first:court	:;bJ
first:courtesy	H[?J
first:cover	u=&;
first:credit	*ZEX
first:creditcard	Z(k0
first:crediter	9hg#
first:creditfactuur	+|.%
first:creditnota	/{S"
first:creditnota's	>8l4
first:credito	"hs%
first:crete	??<g
first:cristalli	a<X4
first:cross	HO@b
first:crown	<>Ak
first:crèche	a>8M
first:créance	:k:6
first:crédito	[4AY
first:cubierto	jE2D
first:cuenta	_"2Z
first:cuneo	AMNa
first:cuota	R')r
first:cups	?DBc
first:cupón	V4J]
first:current	<><j
first:customer	12Mj
first:cut	FJEa
first:d	<E?g
first:da	3"Pb
first:daarna	D=LY
first:dag	<F<e
first:dagteken	;DAk
first:dal	;<<h
first:dan	L>4h
first:danach	W6A[
first:dank	LH4e
first:danke	CA5e
first:dann	?;=j
first:dans	<BM_
first:das	]W7H
first:dat	C?/m
first:data	N5+b
first:date	K;"n
first:datum	74%{
first:dauerauftrag	;?p/
first:dbc	?DHf
first:dd	Y?q,
first:de	[N>P
first:dear	=?@x
first:debe	@C6h
first:debit	bD@I
first:debito	8S0g
first:debt	;h5=
first:dec	7BIr
first:december	BILe
first:declan	C?Cd
first:decorso	EGCa
first:dedotto	b8S7
first:deducible	^Ba4
first:deduct	mD49
first:deel	A8k8
first:default	GG=b
first:defendant	@ACd
first:dein	A>9e
first:del	W96Y
first:delinquent	CC<f
first:deliver	?IDa
first:delivery	7E?f
first:demand	3PUI
first:demande	>+iA
first:den	m6L1
first:denuncia	>ABd
first:department	=DDd
first:deposit	"<]k
first:deposito	@Kd=
first:depui	=FaS
first:depósito	8Ki6
first:derdebetaler	m>75
first:derdebetalersregel	_/a/
first:derecho	<CW[
first:dernier	59i<
first:derrama	T95U
first:des	@KZN
first:descontado	j:@9
first:description	A>Ce
first:descrizione	D@@a
first:descuento	f2.[
first:desde	OA<a
first:desistimiento	;lC6
first:desististe	;ZX>
first:desplazamiento	D>Ec
first:destinatario	?>Da
first:detach	>>QV
first:detratto	@GaD
first:dettaglio	>>>c
first:deuda	^dH"
first:deutsche	EDFa
first:deux	j=*S
first:deve	7<aD
first:devi	;UGX
first:devuelto	0aRS
first:deze	H^R8
first:dezember	67-y
first:diciembre	IE9e
first:die	jK7H
first:dienst	?:;g
first:dies	Da4T
first:diese	E_Y0
first:diesen	F>aD
first:dieser	;aV;
first:dimissioni	I]R5
first:dinner	aER8
first:dirección	?A=g
first:direct	d5:J
first:direction	CACa
first:diritti	_8-Q
first:diritto	A?ZP
first:disconnection	JACa
first:discount	'"rL
first:disdetta	4-Y_
first:distinti	,@Em
first:dit	KO^7
first:do	M9(p
first:dob	=FJf
first:document	<aM6
first:documento	0bT>
first:doet	IK=a
first:domiciliación	^6+U
first:domiciliado	n=A?
first:domiciliation	R8a8
first:domiciliazione	X'Z0
first:domicilie	@Dr.
first:domiciliër	M<aF
first:domizilierung	i4Y/
first:don	:K<a
first:don't	>U8Y
first:donación	Gd@;
first:done	/;Dm
first:door	5E;k
first:doorlopende	H@b8
first:dopo	J[<W
first:doppelt	Ai;5
first:dos	+8gX
first:dossier	,,^V
first:double	3s;0
first:dr	1R>c
first:draft	4r4B
first:driver	E>@c
first:droit	](DW
first:drop	FIGa
first:du	?F[Q
first:dubbel	5w2*
first:due	11@r
first:duplicaat	*Rm%
first:duplicado	*1pD
first:duplicata	*Dl=
first:duplicate	-fh#
first:duplicato	%Sv"
first:duplikat	6^l,
first:durata	ED?a
first:durch	a7JF
first:durchschlag	>j;7
first:débit	c7_*
first:débiteur	^A:G
first:débito	i.R6
first:déduit	gD;;
first:dégrèvement	/gm"
first:déjà	_AY2
first:dépôt	9AUU
first:early	A=ZK
first:ebill	g1_%
first:ecco	BE;e
first:een	65@m
first:eerste	??XP
first:eigen	27~%
first:eigenanteil	N3RS
first:ein	B4]P
first:einbehalt	p5G-
first:eindafreken	G4dD
first:eine	5.[a
first:einfacher	8L_T
first:eingelöster	TKS;
first:einkünfte	@?Ac
first:einschreiben	DAEa
first:einspruch	=:b@
first:einzahlung	;M^H
first:einzahlungsschein	@H5i
first:einziehungsauftrag	Q3i3
first:einzug	k;4D
first:einzugsermächtigung	K=k"
first:ejemplar	NdU/
first:ejemplo	;s0*
first:electricity	?@>e
first:elektro	BAEb
first:elle	UI;_
first:elternbeitrag	W>9W
first:emergency	B>Ae
first:emessa	;T?W
first:emisora	ADLe
first:emitida	;V<W
first:empaste	?@Ef
first:empfangsschein	58_O
first:empfänger	A;@f
first:en	(2Lj
first:energia	B@?f
first:energía	EBBb
first:enfant	73?p
first:enroll	G>UQ
first:ensuite	P;>_
first:ente	B>9g
first:entrada	BGFc
first:entrega	0I_R
first:entro	>=5m
first:entwurf	5y0,
first:er	^18f
first:erelid	Ea>?
first:erf	DCFd
first:erläuterungen	@<Cd
first:erreur	F^J@
first:ersetzt	/iQ+
first:erteilen	@KaC
first:erteilung	EFb=
first:es	W(Dc
first:esame	?Q]7
first:escompte	&*x1
first:escrow	@DRY
first:escuela	S<>^
first:esempio	>h;7
first:esente	^n('
first:esenzione	R@^B
first:espèc	gE]3
first:essensgeld	S?RQ
first:esta	aBZ1
first:estado	QTU6
first:estate	GBEb
first:este	8^RR
first:estimada	9a1N
first:estimado	Cb2[
first:estimat	<6]N
first:estimate	BO9b
first:esto	Ii>9
first:estrato	=D?i
first:está	wH(5
first:eur	/+)~
first:euro	899t
first:even	AC@c
first:exam	<BBg
first:examination	BDAa
first:exces	/<?j
first:exemplaar	4t5,
first:exemplaire	9q18
first:exemple	?i85
first:exempt	?ODZ
first:exención	>>h9
first:exento	.sB3
first:exigible	W74R
first:exonéré	*s5;
first:expediente	>WCX
first:expte	?FHb
first:expédition	E;YU
first:extornado	6m<3
first:extourne	,~0"
first:extournée	:fA;
first:extra	8@O]
first:extrait	EK?c
first:f	H;aJ
first:fac	8r:1
first:facsimile	7p80
first:factura	B>]O
first:facturado	kA1M
first:facturation	A@J[
first:facture	O=JY
first:facturé	a=.Y
first:factuur	L@M[
first:factuurdatum	8D@d
first:factuurnr	:>:f
first:factuurnummer	@C?c
first:factuurstatu	TRS4
first:fail	?FQW
first:failure	AFBb
first:fait	=BIe
first:faktura	:6?p
first:fakturadatum	@GLd
first:fall	2AIo
first:fam	FCFa
first:familia	Aa2S
first:family	@@=d
first:fatura	@IHc
first:feb	U68P
first:februar	055y
first:february	P2>V
first:fecha	T>.^
first:federal	AICa
first:fee	76T]
first:fees	@=.t
first:fenland	DBCb
first:fernhill	7GdI
first:festgesetzt	A<6j
first:fibra	CEFb
first:fibre	AIFe
first:file	3p87
first:fin	5FEk
first:final	B)WS
first:finance	1<p8
first:financial	E<VT
first:finanzamt	9*;u
first:fine	1V,i
first:fire	BF@d
first:first	@;Ah
first:flat	??Fe
first:foglio	@CKg
first:fognatura	BGEb
first:follow	@ETX
first:fond	E=Gb
first:fondo	8D_J
first:for	:H[R
first:forderung	/k0A
first:forfait	^7<S
first:form	a@5G
first:forma	M=?a
first:fr	*>7~
first:fraccionamiento	?:j=
first:frai	;&ga
first:franchigia	a>]2
first:franchise	48i?
first:franquicia	98@d
first:frau	@=Ch
first:free	C6[U
first:freundliche	BACb
first:from	;7Hf
first:front	CCAd
first:fuel	VC=U
first:full	8:R_
first:fully	X@PB
first:fund	<>Be
first:funeral	aJ<O
first:fällig	D-LY
first:fälligkeit	Z8%]
first:für	2@Y]
first:ga	EKbA
first:gaat	YA6Z
first:gap	XBa9
first:garage	7>@j
first:garantie	@e1[
first:garantieleistung	=i97
first:garanzia	6(v+
first:garden	CCEb
first:garderie	EC?a
first:gas	6_7G
first:gaslucht	FICa
first:gasto	V"aN
first:geachte	A>>g
first:geannuleerd	.~&,
first:geb	DFKa
first:geben	IK?a
first:gebühr	0W=W
first:gebührenbescheid	7&bK
first:gecorrigeerde	5;q-
first:gecrediteerd	0{?)
first:gedeeltelijk	<=h:
first:gedeeltelijke	>,s/
first:gedomicilieerd	z(8'
first:geef	:DFa
first:geen	5)Sg
first:gefahrene	DHEb
first:gegen	g>6@
first:geheel	Ra8>
first:geht	?_<N
first:geld	@COX
first:geleverd	;@>h
first:gelieve	6[(w
first:gemeente	-83u
first:gemeinde	8=Bi
first:gemäß	^B=W
first:gentile	C:;i
first:gepind	{/5+
first:gerechtsdeurwaarder	@@@d
first:gesamt	F2Ee
first:gesamtbetrag	5:)v
first:geschatte	:7K_
first:geschwisterrabatt	:?g<
first:gesetzliche	BAg=
first:geste	6dV4
first:gestión	<6fC
first:gestorneerd	2+t-
first:gestructureerde	?IDi
first:geïnd	h;D;
first:gift	mW,#
first:gimnasio	A>;f
first:giraremo	bIA@
first:già	+;]c
first:glasschaden	b?Z3
first:gli	C=[N
first:gläubiger	/Ah>
first:gocardles	aMDB
first:good	1JSU
first:gooi	EcA:
first:government	Y?a?
first:goä	FBEa
first:graag	8D1p
first:gracia	).Sa
first:gradska	DBDa
first:grazie	20Q^
first:green	ABDi
first:groet	DADb
first:groetj	9<<j
first:ground	LD:b
first:grundabgabenbescheid	ACGd
first:grundprei	=A?g
first:grundsteuer	=>=j
first:grundsteuerbescheid	?2>l
first:gst	==;k
first:guarde	aL<W
first:guthaben	_3DM
first:gutschein	Y:]4
first:gutschrift	7v;%
first:gutschriften	83o=
first:ha	R9/g
first:haben	=7^N
first:half	9E2s
first:hallo	@@Na
first:handschuhe	CEFa
first:harbour	=??g
first:hargreave	EDFa
first:hasta	BILc
first:hat	aIa5
first:hausverwaltung	97;l
first:hb	BDHc
first:he	AIGc
first:he's	CHEa
first:health	@H_K
first:hebesatz	GEEa
first:hecho	@D=e
first:hedge	F@Ed
first:heeft	:AhE
first:hello	@9=i
first:hemo	g^1,
first:herinner	?>f=
first:herr	C@Ed
first:herrn	?<@h
first:herroep	3j==
first:hey	@A<j
first:hi	<8>r
first:hinweise	DB<f
first:hire	9E7q
first:ho	=a:N
first:hochachtungsvoll	@<Af
first:hoekstra	DBEb
first:hoi	K<Cd
first:hoja	AGGd
first:hola	H>La
first:hold	CLGa
first:home	AF<c
first:hon	CADa
first:hondenbelast	>CBf
first:honorair	a9:I
first:honorar	a54J
first:honorario	L<:d
first:honorarnote	.*s.
first:hoogachtend	@=Af
first:hors	@E_F
first:hotel	A@Cf
first:household	WC@Q
first:how	C6,o
first:hst	DACd
first:huur	Y;DN
first:hygienist	ZJR<
first:i	H2Di
first:i'd	FI>b
first:i'm	EDCa
first:i've	O>NW
first:iban	"7Ky
first:ibi	[C<U
first:ich	>?Ta
first:ideal	j?d+
first:idraulica	=<@g
first:if	:FNd
first:ignore	=B3i
first:ihre	-+ac
first:im	?<@f
first:imke	A?Ce
first:impayé	@>t*
first:imponibile	FF@a
first:import	CEEb
first:important	B?Fa
first:importo	@RNV
first:imposta	H5Hc
first:imposte	V5HO
first:impuesto	K=8g
first:imputé	g@==
first:in	L38n
first:incassato	{39(
first:incasso	G8PT
first:incassodatum	u?F+
first:incassokosten	74j7
first:incluido	cL>@
first:income	LL9g
first:indemnité	DE@d
first:indique	FI:c
first:information	D=Db
first:informationen	HCAb
first:infortunio	j;@0
first:infraction	=KKf
first:infringement	9Z-f
first:ingehouden	R,l'
first:ingeschreven	CABb
first:ingetrokken	CU6O
first:ingreso	9M?k
first:inhoud	a>N<
first:ins	=D=e
first:inscription	9B=h
first:instalment	K;%m
first:instruction	@NdH
first:insurance	9?Df
first:interessi	>>;h
first:interest	""jP
first:internet	A@Ah
first:intervention	2YVP
first:intestatario	78bH
first:intérêt	>A<i
first:inv	7V:^
first:invita	EcE9
first:invoic	@CYQ
first:invoice	0"5~
first:irrtümlich	<o:1
first:is	<=YY
first:issu	2KCf
first:ist	E=I]
first:istanza	A9j:
first:it	5;/{
first:it's	8>9n
first:item	==?h
first:iv	ADDb
first:iva	,*b[
first:j'ai	;[5Z
first:jaarafreken	8*cA
first:jahresabrechnung	>E;f
first:jahresbetrag	AB<g
first:jahresrechnung	9:o0
first:jan	Q54Z
first:januar	?30x
first:january	R8?U
first:jeugdfond	SCe4
first:job	=9Bh
first:jobticket	aEAB
first:joignez	BD>c
first:juli	AEAb
first:july	DIIb
first:june	?BJe
first:juni	5>=g
first:jusqu'au	:GHg
first:just	CIDa
first:jänner	8:6q
first:kamer	P;^D
first:kan	=@M[
first:karim	EDFa
first:karte	@Ce?
first:kartenzahlung	h:J-
first:kassenzeichen	=9Ah
first:kaution	J8VM
first:keep	(NZ[
first:kehrung	>DDc
first:kein	C-l<
first:keine	1Fa1
first:kennzeichen	CABe
first:kilométrage	BIBa
first:kind	81@o
first:kinderopvang	B?Ad
first:kindly	;=Dg
first:kita	<A?f
first:kitchen	HIBa
first:klanten	?Hc@
first:klantnummer	>ABe
first:klarna	AKo1
first:klein	=<Ai
first:kleine	B?Cc
first:kleingartenverein	A@Cd
first:km	BBFf
first:knock	a@@L
first:konto	;GJa
first:kontoauszug	==YX
first:kontoführungsentgelt	aLFB
first:kopie	@nK/
first:kopiefactuur	>1x*
first:korrekturrechnung	>+r4
first:korrigierte	9.o4
first:kort	+_e.
first:kosteloo	9o50
first:kosten	SD*a
first:kostenträger	p212
first:kostenvoranschlag	;iU7
first:kostenübernahme	O>_4
first:kredietkaart	a/h0
first:kreditkarte	B<m8
first:krijgt	KNa>
first:ksh	9:@l
first:kulanz	IcA;
first:kunde	>AAh
first:kundenkonto	;C@h
first:kundennummer	?B?h
first:kurtaxe	EFIa
first:kvk	AEId
first:kwijtgescholden	5n,5
first:kwijtscheld	%Z_>
first:kündigung	D=p1
first:l'addebito	N?g*
first:l'addizionale	OH^>
first:l'agence	GBaE
first:l'amende	dD@>
first:l'assicurazione	G;f;
first:l'assureur	hC?6
first:l'avviso	FaE@
first:l'azienda	@[T:
first:l'importo	g>H:
first:l'ufficio	BD@a
first:laatste	/'UO
first:lab	bA<?
first:labour	:U9V
first:larkmobile	@>Ae
first:las	i07W
first:last	);Ph
first:lastschrift	a+N@
first:lastschriftkunden	9Em8
first:lastschriftzahler	c0J%
first:late	#JZX
first:laut	_I?G
first:lavoro	/i8B
first:le	HR>_
first:leaseauto	[CP5
first:leasingfahrzeug	XGR?
first:leave	@G@b
first:lectura	5+XY
first:leden	CJk5
first:left	<D;f
first:legal	aF;N
first:lege	O:NT
first:lei	aG8Q
first:leistung	BBGb
first:less	W2VI
first:lesson	i=<>
first:let	A>c>
first:letter	HC=a
first:lettura	9U<l
first:letzte	A3WN
first:lever	5>aJ
first:levy	>A>i
first:lezione	]5f<
first:lezioni	/a1H
first:library	;a:K
first:licence	ADCa
first:liebe	L9<h
first:lieferung	8=Ka
first:lien	AE>c
first:lift	C=>f
first:liggeld	B@?f
first:limpieza	A?>f
first:lindqvist	B?Dc
first:line	DIKa
first:liquidación	2El/
first:liquidada	u33*
first:liquidado	t12-
first:little	?>@g
first:llamada	8BYb
first:lleve	4;Z^
first:lo	T4IW
first:loan	6?5p
first:local	B?WU
first:locataire	@JE^
first:location	?EBb
first:lockridge	B@Bb
first:logi	SEY:
first:los	P5aE
first:lost	BCEa
first:lot	AABk
first:love	DDFa
first:loyer	O>/^
first:lpt	UHa=
first:lsv	o"k(
first:lukt	IH@_
first:lunch	GBCb
first:luz	C@Bb
first:límite	B2<l
first:línea	VF>a
first:m	=C@h
first:maak	7;8m
first:maandag	?6Ei
first:machtig	Y,QE
first:machtigingsformulier	45w*
first:madame	:8Fj
first:mag	?[<N
first:mahngebühr	5EK^
first:mahnkosten	8)Gf
first:mahnspesen	:5SW
first:mahnung	5*Ae
first:mai	*2<r
first:mail	=@?i
first:main	GEBc
first:maintenance	@ABc
first:mairie	@BCd
first:make	F@6f
first:malerbetrieb	<<Bh
first:malgré	@>9h
first:mancato	JLb:
first:mandat	=?}"
first:mandato	M;l&
first:mandatsref	aGG@
first:mano	ES0b
first:manodopera	CE@f
first:mar	@F;k
first:march	(?Cx
first:margaret	=BAc
first:marktgemeinde	BABa
first:material	?13r
first:math	BCFa
first:matricule	?FFd
first:matrícula	_&Gh
first:may	<>;l
first:me	A[8W
first:mededel	EC?b
first:medical	A@:f
first:medicare	K?TQ
first:meer	:@h9
first:member	-4Oj
first:membership	=6Qa
first:membre	8[IO
first:meno	WJY6
first:mensa	V<KP
first:mensualisation	aBL@
first:menuiserie	;81n
first:mercato	DCDa
first:merce	SZJ=
first:merci	;-@r
first:met	K3NW
first:meter	<:Bq
first:meterstand	=Q?]
first:meubl	@ECa
first:mevr	B>Cb
first:mevrouw	EBEa
first:mi	@ACa
first:middagtoezicht	DCCa
first:miete	WE[7
first:mileage	<AAf
first:millesimi	A<<e
first:min	c?9N
first:minimum	79@i
first:minuta	^6?M
first:mise	::bA
first:miss	>>>g
first:mit	U.UN
first:mitglieder	GKg7
first:mittagessen	]?9M
first:mme	::Al
first:modalité	@>;e
first:mode	A8Q[
first:modelo	IfA:
first:modo	6>4l
first:modulo	8Co9
first:moin	Y@MJ
first:monday	DJIa
first:monsieur	>:Ah
first:montant	F^%[
first:monthly	2E8m
first:mora	9pP1
first:mot	CCAa
first:moved	IF;f
first:mp	kB84
first:mr	>;Cj
first:mrs	?<@m
first:ms	><?f
first:muestra	5t8/
first:multa	9d>>
first:municipal	BDGa
first:musikschule	:6R]
first:must	FJ@a
first:muster	2~1%
first:musterrechnung	6u8+
first:mutuelle	9?;g
first:mwst	C=Aj
first:my	B?=f
first:märz	5;4o
first:ménage	EFDa
first:müllabfuhr	DADa
first:müllgebühr	8EaP
first:n	/V.Z
first:na	18aQ
first:naam	CBaB
first:naar	>AK^
first:nach	0ZNU
first:nachnahme	_DI9
first:nachzahlung	*:>r
first:nadie	Cj-P
first:naheffingsaanslag	:X9O
first:name	D@Dc
first:named	?E9f
first:namen	A@>d
first:namur	=GMd
first:ne	pH"I
first:nessun	^(W3
first:nessuna	<Gj;
first:net	E?=m
first:netto	==4m
first:neue	CC>b
first:new	.2"~
first:next	K6H_
first:nhs	c=:G
first:nicht	"aq3
first:nido	TC:W
first:niederschlagswasser	ACEa
first:niet	C"cM
first:nil	&_)S
first:no	D5]]
first:noch	T2MT
first:nog	j">N
first:noleggio	9C>f
first:nombre	D6Ch
first:non	b"XM
first:none	BD>l
first:nonostante	KL@a
first:northern	@>Fb
first:nos	I6I_
first:not	""sJ
first:nota	"NUS
first:note	5N"a
first:noth	T-AV
first:notice	4(Fh
first:notre	=]9R
first:nous	aU9J
first:nov	AAFg
first:november	;A?e
first:nr	D4Gi
first:nuestra	^?BM
first:nueva	A;bU
first:nulfactuur	7p80
first:null	FaB@
first:nulle	IeD7
first:number	6A=k
first:numero	B=?d
first:numéro	BCAb
first:nur	8cIA
first:nutzen	DGa?
first:nächste	O?;a
first:número	:I6j
first:obigen	NFY@
first:objection	FC>f
first:objekt	<CGh
first:objet	;)0{
first:objeto	ECGa
first:ocmw	+.m8
first:offen	0*Co
first:offence	9A?d
first:offene	V6NO
first:offener	V6[>
first:offert	;s42
first:offerta	@V@Z
first:offerte	<Yg*
first:office	9a<J
first:offre	>Y4R
first:offset	f9>>
first:oficina	GGCa
first:og	BD?a
first:oggetto	>;6l
first:ohne	::3n
first:okafor	D@Eb
first:ola	CGFa
first:old	HH@a
first:omaggio	9z4)
first:on	KX1R
first:once	98fP
first:onder	Y9a.
first:onderwerp	?D8k
first:one	;9If
first:oneri	B==h
first:ongeldig	4u4+
first:ons	N>EY
first:onze	9c7N
first:op	L-Ie
first:open	32P_
first:openstaand	d"NF
first:openstaande	X:JM
first:operazione	>-;t
first:opgezegd	<LIR
first:opname	<G>j
first:optez	AEq0
first:opvang	IH=e
first:opzeggen	S@>^
first:opzegvergoed	H@N^
first:orden	;Il<
first:order	<P?b
first:ordine	R[3U
first:ore	8a?H
first:other	BA@b
first:otherwise	9FCd
first:oubliez	A<d@
first:our	70@u
first:out	;BBd
first:outstand	[9>a
first:over	=@@h
first:overblijven	_9Q0
first:overdue	66SR
first:overschrijvingsopdracht	B?Cc
first:overzicht	>5Ae
first:owed	=A=g
first:owing	=;;f
first:owner	@A:j
first:pac	XBX:
first:pacht	TC=W
first:paciente	=:8l
first:pack	?D@e
first:pag	Y==K
first:paga	b8M/
first:pagabile	31gA
first:pagada	GA(_
first:pagado	^@)O
first:pagamenti	*;iW
first:pagamento	n60N
first:pagando	7FJb
first:pagar	AH6k
first:pagata	N70X
first:pagato	~B""
first:page	@BDh
first:paghi	9CQa
first:pagina	BIKb
first:pago	I5ZK
first:pagopa	?CKZ
first:pague	,=Ta
first:paid	O9"c
first:paiement	S6YF
first:palestra	??Cd
first:papieren	BGe:
first:par	=C.o
first:para	-4Og
first:parcel	<@@l
first:parcella	F&j:
first:parent	;H]H
first:parish	DDCb
first:park	?>;f
first:part	E5m>
first:parte	a4]1
first:partial	<DbA
first:participation	ZA9]
first:partie	?5m6
first:partita	]>BK
first:parzelle	BCHa
first:pas	A4W[
first:pasado	C:ZQ
first:pass'sport	Y@V?
first:passez	8Ah?
first:passé	J>2m
first:passée	7l76
first:past	"7jE
first:pasti	U;<W
first:pat	aE<X
first:patente	DFGa
first:patient	E.>p
first:patiënt	554r
first:pay	)CAw
first:payable	*<<u
first:payez	3Gn@
first:payment	*7aa
first:paypal	_5Z"
first:payroll	X88U
first:payé	]4)M
first:pd	r?6/
first:pdr	@CHd
first:pedaggi	gB:E
first:pedido	8N/g
first:penale	?6lH
first:penalización	J=o7
first:pendiente	Z&;b
first:pensez	:IfD
first:pensioner	EDBb
first:per	_>OC
first:period	?IGc
first:periode	@JGa
first:periodo	4C4s
first:permit	@B?b
first:período	DJ?d
first:petit	@I?d
first:piano	N=:a
first:pin	8JbP
first:pinbetal	e0i"
first:plan	6;Nb
first:plate	8>@l
first:plaza	]>7^
first:plazo	:?2t
first:please	>=Hg
first:po	AEIc
first:poda	DDBb
first:poi	D>8j
first:poli	9bFP
first:police	<]6X
first:policy	?Y>[
first:polizza	0YTR
first:ponga	4HcS
first:por	+K]=
first:port	Z@MJ
first:porté	iL8C
first:pos	4>Pd
first:posizione	dN5B
first:postfach	DFJa
first:potatura	ECFa
first:potencia	C;Ch
first:pour	G'cK
first:poursuite	<aW3
first:prairie	@@Cd
first:pratica	64aP
first:pre	O<KU
first:preavviso	^?X0
first:preleveremo	bI>@
first:prelievo	X7<U
first:premie	Y7?X
first:premio	T4.b
first:premium	Q.;g
first:prenotazione	8e:M
first:prepaid	e:S6
first:presente	4>q>
first:prestation	D@Cc
first:prestazione	X5LS
first:presupuesto	4uD/
first:preventivo	:lO0
first:previou	"*i^
first:pric	DAAc
first:price	<B;d
first:prima	Q8+l
first:prime	l83F
first:primer	[CR@
first:principal	??5o
first:pris	Z>%Y
first:prix	8;3o
first:pro	0z?2
first:prochain	Y@5U
first:prochaine	,==q
first:proforma	*z@-
first:proformarechnung	,s:3
first:property	P6@b
first:propriétaire	C<Bg
first:prossima	8G:j
first:prot	>@Hf
first:prova	F_U7
first:provision	>B:j
first:provisión	4EUV
first:prueba	AaR3
first:prämienverbilligung	ABf;
first:prélevé	h@@:
first:prélèvement	O,:b
first:próxima	D?:b
first:próximo	k?(A
first:pued	AG>b
first:puede	49]P
first:pulizia	@==i
first:pupil	ABBc
first:purchas	CCDc
first:può	>CZM
first:págueno	3Dl8
first:páguese	IEBa
first:pénalité	D@WQ
first:póliza	4^ON
first:qr	CG:e
first:qty	C@Db
first:qualora	>?Ea
first:quartal	>H?d
first:quarter	9IEc
first:queda	@^.a
first:questa	c;KC
first:questo	=W[H
first:quietanzato	u15+
first:quittance	kJ76
first:quittung	i:Y*
first:quota	[(3b
first:quotation	@j>5
first:quote	8bGM
first:qué	=AWV
first:r	N0IY
first:rabatt	D4n>
first:raccomandata	CAGa
first:rag	FCFa
first:rais	>aW6
first:rappel	3RYG
first:rata	Z62T
first:rate	8T.k
first:rateizzazione	=>dD
first:ratenzahlung	B=TZ
first:re	:>:o
first:read	==>o
first:reason	BB=e
first:recargo	3STO
first:receipt	^><S
first:receiv	>=(m
first:recesso	3HAa
first:rechnung	T"Hj
first:rechnungsbetrag	>9Bf
first:rechnungsdatum	N<0c
first:rechnungskopie	59dK
first:rechnungskorrektur	4t='
first:rechnungsstatu	[Fa1
first:rechnungszeitraum	AH@c
first:rechtsanwältin	DBFa
first:rechtsbehelfsbelehrung	B@Cc
first:rechtstreek	aIB=
first:recibida	VGP=
first:recibimo	YFW-
first:recibí	u:D2
first:reclami	EK9f
first:recommandé	A?Cd
first:reconexión	?D?d
first:reconnection	BGBc
first:recordatorio	9Ae?
first:recouvrement	f;>H
first:recuerde	?D_P
first:recupero	7^/Y
first:recurr	]GX8
first:recurso	D?TX
first:redevance	T?>[
first:reed	N7g&
first:ref	;:9p
first:reference	EHKa
first:referencia	9D?i
first:refund	+jN*
first:refuse	EADa
first:reg	>CEg
first:registration	6a3V
first:rego	CFIa
first:reissu	I[V@
first:relance	81k7
first:relevé	75dT
first:remain	"+kZ
first:remgeld	(3w/
first:reminder	?A5k
first:remise	5aY(
first:remplacée	Ak=4
first:rendez	H;q0
first:renewal	17;p
first:renonciation	LWQ?
first:rent	CBAf
first:renta	=E6j
first:rente	L@B^
first:renunciamo	?k84
first:repa	CBDa
first:reparación	]O@M
first:replac	7]a/
first:replacement	@@8h
first:report	@?XR
first:requerimiento	9GZJ
first:reserver	>B<i
first:residuo	Y0l-
first:rest	?;2m
first:resta	<C7i
first:restant	:>bM
first:restbetrag	T2XP
first:reste	[/7a
first:restschuld	?_7J
first:resultado	j07I
first:retainer	+;m<
first:retenido	gCA9
first:retenu	kB99
first:retenue	_>K7
first:retiramo	?o9-
first:retrait	[8LI
first:retta	N-2q
first:return	M;D_
first:revenu	E>>f
first:revers	9n05
first:reversal	1u.-
first:revis	70q5
first:revisión	C6Bj
first:reçu	NfA@
first:rg	B>Ef
first:rhône	;@?f
first:ri	AEf7
first:ricevuta	,aXD
first:ricevuti	aKG;
first:ricevuto	lG37
first:ricorso	;UTF
first:rid	m.a%
first:rimborso	ABBa
first:ring	AC7h
first:rinnovo	YCU4
first:rinunciamo	7s1/
first:rioolheff	9=Aj
first:riscaldamento	@FAd
first:ritenute	9<j7
first:ritiro	4JHn
first:ritprij	]@:P
first:rogamo	"aaE
first:roll	?EI^
first:rompa	:k95
first:roof	CBBd
first:room	P>OR
first:royal	CDGa
first:rs	=>Fq
first:rufnummer	CIIa
first:ruitschade	b?N;
first:rum	kI?6
first:rut	CDHa
first:ruth	@?Ce
first:réclamation	=?dA
first:récépissé	?<aN
first:réf	@DCa
first:référence	QD@[
first:régie	@6>i
first:régl	aEM1
first:réglez	?E_L
first:réglé	a<%J
first:régularisation	:E_F
first:réparation	Y0OT
first:résidence	DFGb
first:résiliation	F?p4
first:rétractation	=hG6
first:rücklastschrift	52g>
first:rücklastschriftgebühr	+)}#
first:rückmeldung	FFDa
first:s	8C@k
first:sa	AKIa
first:sachspende	:i89
first:saldata	nF26
first:saldato	pA41
first:saldo	Y,VG
first:sale	@DEb
first:same	BFcA
first:samen	@>=h
first:sample	-~&"
first:sans	6[;Z
first:sanzione	9a:Q
first:satispay	cD;H
first:save	8H_I
first:scad	3BAj
first:scade	8>e@
first:scadenza	L4%d
first:scalato	j=R1
first:scan	CEAb
first:schade	[?X5
first:scheck	>@_D
first:schlussrechnung	1.k:
first:school	];5N
first:schoolreken	W<>V
first:schoonmaak	CACa
first:schreinerei	B@Cc
first:sconto	-Ej>
first:scontrino	?U>W
first:scuola	@@Ae
first:sdd	a5e%
first:se	]E?S
first:season	@a_-
first:second	?C8l
first:secretary	A@Cc
first:section	BE=d
first:seen	BHIa
first:segundo	4A5q
first:seguro	690s
first:sehr	BB=h
first:seit	;Fh<
first:selbstbehalt	;?n2
first:self	FDCb
first:sello	A?QZ
first:semester	@IBc
first:semesterbeitrag	]B;R
first:send	AG=e
first:sent	,IbH
first:senza	@;]S
first:sepa	w53C
first:september	:EDi
first:service	.90y
first:servicio	4AaY
first:servizi	<>[Q
first:servizio	<<9i
first:session	_>4N
first:settl	~8""
first:settle	BFAb
first:settlement	ADEa
first:severn	EEHa
first:sewer	@A=g
first:sezione	;<8h
first:señal	8GaW
first:sgravio	;rQ(
first:shipp	0;aW
first:shire	B>Cf
first:si	"5]k
first:sie	VT;W
first:sig	>=Ch
first:sign	=KiB
first:signora	T9NR
first:simple	;l.6
first:simplifiez	AFdA
first:simulación	<o21
first:sin	%PXR
first:siniestro	D?a<
first:sink	FDAc
first:sinon	HE9e
first:skip	GC<g
first:so	=A7j
first:socio	/i7N
first:sofern	DOaE
first:soggiorno	ZHS<
first:soin	Q>OP
first:solde	@]MI
first:soldée	s<3&
first:sollecito	;;XO
first:sollten	B8ZR
first:solo	BdA;
first:sommatie	42h:
first:somme	X*MJ
first:son	JB8c
first:sono	LAbC
first:sorry	<ZUG
first:sort	DB=l
first:sostituita	8t>.
first:sostituzione	6a:^
first:soumission	>BbA
first:sous	?M1h
first:sparen	GMb?
first:spazzacamino	?BGb
first:specimen	1{4(
first:spedita	Ed=;
first:spesa	Y<8a
first:spese	K)R[
first:spett	C?<e
first:sponsor	a8LK
first:sportello	@F;g
first:spring	FBDf
first:spécimen	3~-"
first:sr	BAAd
first:sra	DDEa
first:st	<<Ak
first:staat	CACd
first:stadt	B<Ae
first:stadtwerke	?<Be
first:staff	aB<K
first:stamp	Q?DX
first:stand	F/PX
first:state	<:Ef
first:statement	%M.|
first:stato	ORY>
first:statu	<YPG
first:statut	XVY+
first:steueramt	EDGa
first:steuernummer	@GLe
first:still	,@*x
first:stornata	>n?2
first:storneringskosten	96dT
first:storniert	1s*>
first:storno	7pJ"
first:stornogebühr	;)}#
first:stornokosten	44aU
first:stornorechnung	Bu50
first:strata	aE;L
first:straßenreinigung	@?Ff
first:strippenkaart	/:s/
first:stroom	DBEa
first:student	.:Ua
first:studentnummer	@>Ce
first:studio	94@o
first:stuur	;?LZ
first:stérilisation	ZE?[
first:su	T1Ma
first:sub	NB@]
first:subject	;><h
first:subs	Q=LU
first:subscription	*a8N
first:subtotaal	DBEa
first:suite	@<Ff
first:sujeto	AAAb
first:sum	<;9i
first:suma	A?@c
first:suministro	;E<g
first:summe	:+9s
first:summer	DCDd
first:sunny	B?Be
first:superficie	EDHa
first:supersed	8]d%
first:supplement	;?^O
first:supply	D>Cb
first:supplément	=B;g
first:surcharge	FD@b
first:sustituida	Dm:2
first:sustituye	CFj7
first:suva	WF]9
first:swimm	ACJa
first:syndic	@DBc
first:számla	BADf
first:t	E6Ei
first:ta	;>Ed
first:tag	@I^E
first:tagliando	aA>Q
first:take	FM9j
first:taken	TF>R
first:taller	<4@l
first:talon	BAfA
first:talón	@EMW
first:tan	FEFa
first:tandartspraktijk	DBDa
first:tantièm	9D?l
first:targa	@BFf
first:tari	B?@c
first:tarief	<7@i
first:tarif	;4/n
first:tarifa	?<@d
first:tariffa	BC<g
first:tarjeta	8#dO
first:tasa	F7(v
first:tassa	M?Fa
first:tasse	S6XI
first:taux	CACb
first:tax	=(VY
first:taxe	:8/u
first:taxpayer	7C>k
first:te	<"Jh
first:team	AA>b
first:tegengeboekt	7o<3
first:tego	19i?
first:teilbetrag	;CSa
first:teilnehmer	>EUX
first:telefoon	Ec?=
first:telepeaje	aM^9
first:tell	AC>e
first:ten	KU/Z
first:tenancy	:LCi
first:tender	eB==
first:tenga	b<4a
first:term	Q7FZ
first:termijn	Y;'U
first:termijnen	GJ];
first:termin	6<O^
first:termine	7A?g
first:terzo	UJR@
first:test	Gl?/
first:thank	46Eo
first:that	SB:U
first:that's	UE@S
first:the	TD;a
first:then	AI>c
first:there	R1VV
first:there's	UI@[
first:they	FG@a
first:they're	CHGb
first:third	T?QJ
first:those	?G>d
first:three	E[;O
first:ti	7>aR
first:tiene	B;OW
first:tier	U@a3
first:tikkie	iCP/
first:time	>b?A
first:tipo	37ZT
first:title	=I@b
first:titulaire	=D^H
first:titular	=:TW
first:to	#=2~
first:toda	bF;B
first:toeristenbelast	@>Bg
first:toernooi	B_K8
first:toeslag	4?iH
first:toll	a;+c
first:toma	>DAe
first:tomador	;;Fd
first:top	AC=f
first:tot	:53o
first:totaal	a+DN
first:total	J1/x
first:totale	D"Hy
first:tout	T0NV
first:toute	;:aQ
first:tovaglie	CAGe
first:town	CD@e
first:tps	C?@g
first:trabajo	4h6D
first:trade	GMd@
first:train	4k;7
first:transcurrido	?>OX
first:transferencia	8A6l
first:transport	9>Ek
first:trascorsi	?Bh;
first:trasporto	G;TY
first:tratamiento	,;k:
first:trattenuta	nB;5
first:trattenuto	t532
first:treasurer	=66p
first:treatment	?_<H
first:treppenhau	F@Bc
first:tributo	?>9h
first:trip	8ABn
first:trop	;?e@
first:trotz	AF9f
first:tu	MA9g
first:tuesday	GJLa
first:tuition	b52Q
first:tutte	h;:;
first:tv	BCAb
first:tva	B@>h
first:tvq	C>Ae
first:tweede	?F=c
first:twint	p6;1
first:two	A?7m
first:u	a1GW
first:ufficio	B>8k
first:uit	1ZYD
first:uiterlijk	BHGa
first:uiterste	4A8l
first:ultimo	05XO
first:un	"-aa
first:under	JNAa
first:une	.JWa
first:ungültig	3~&"
first:unica	7D<j
first:unidad	FCBc
first:unit	@BDf
first:university	?DBc
first:universität	@AEb
first:unpaid	;<6l
first:unser	Ia/Q
first:unsere	7,X_
first:usage	=ACe
first:usaremo	fF9B
first:use	?=Q[
first:usted	F@6f
first:utenza	;AEh
first:utr	ADHc
first:uw	S?MT
first:v	=;@i
first:vacuna	DAEa
first:valeur	?W=X
first:valor	L?4g
first:valt	P>]6
first:valuation	?CAe
first:value	EaI?
first:valuta	[A>Q
first:van	SL'_
first:vanaf	9D]T
first:vastrecht	BC<c
first:vat	U89[
first:vehicle	?90r
first:vence	<<6i
first:vencimiento	=0_L
first:verbale	?Y6V
first:verbeterde	@8h9
first:verbindungen	<HId
first:verblijfkosten	FGEa
first:verbrauch	AC8h
first:verbruik	<B;i
first:vereinsbeitrag	_<=K
first:vergeet	48[W
first:vergo	I;JZ
first:vermeld	<C9h
first:verminder	::bF
first:verrekend	n>B-
first:versamento	<JaM
first:versandkosten	6=l6
first:versehentlich	Fc@;
first:versicherungsschein	DDFa
first:verstreicht	CEAa
first:versé	X>CR
first:vertrag	HgC6
first:vervaldag	a7+V
first:vervaldatum	+6aG
first:vervallen	.~%+
first:vervangen	5v=)
first:vervangt	A?g6
first:verwarnungsgeld	;=/o
first:verwendungszweck	;>>j
first:verzekerde	DEBa
first:verzendkosten	-0kU
first:verzonden	90Ds
first:via	P7-o
first:viaje	aJ=F
first:vidange	?==g
first:vielen	%?sK
first:virement	Y9QI
first:visa	H5eD
first:visit	7EQa
first:voce	8@eX
first:void	*~,%
first:vol	?Q>[
first:voldaan	~2"'
first:volgende	OF<a
first:volledig	@p12
first:vollständig	;k6<
first:von	i55I
first:voor	:aJP
first:vooraankondig	mC25
first:voorbeeld	4v5*
first:voorbeeldfactuur	5s2-
first:voorbeeldnota	2z0'
first:voorrijkosten	B7Bh
first:voorschot	9AHi
first:vooruitbetaald	p>,7
first:vorauszahlungen	>:8l
first:vorder	EbB>
first:vorig	9HeM
first:vorschreibung	5T8a
first:vos	X1QK
first:voucher	.;fK
first:vous	a7MT
first:vraag	=FTW
first:vragen	DE;g
first:vrijgesteld	:g6A
first:vroom	CD;i
first:vóór	>G>h
first:waarborg	A@NY
first:want	@KM]
first:warme	g:.B
first:was	7:Ra
first:wasser	CACe
first:wassergebühr	>WBM
first:wastewater	DDBa
first:wat	=EJ_
first:water	C;;i
first:waterschap	B?=e
first:watersysteemheff	CC>f
first:ways	;BJ^
first:we'd	EJBc
first:we'll	a?/O
first:we're	4ACn
first:we've	AM8f
first:wegen	AXV>
first:wenn	@H=g
first:wer	6?RX
first:wert	7c5I
first:what	86S^
first:when	"8gh
first:where	?>Ra
first:whitcombe	DBFa
first:widerruf	?c<T
first:wie	1/YW
first:wij	YP@K
first:window	BCCb
first:winter	CCEb
first:wir	Z@FR
first:wird	j2>K
first:with	8F8i
first:without	CE?_
first:woonsticht	@?Bc
first:wordt	sA:6
first:worker	0Ek?
first:woz	@?Ae
first:write	D/n8
first:written	:o@2
first:x	A@7l
first:ya	]5KL
first:yann	@>@e
first:year	:@8m
first:you	TF&u
first:you're	K@4b
first:you've	5?Wg
first:your	K8Bj
first:zahlart	S@Y0
first:zahlbar	@?9j
first:zahlbetrag	G"f4
first:zahlen	9BJ^
first:zahlschein	;BOZ
first:zahlstatu	L?Z5
first:zahlteil	>A>c
first:zahlung	|3(7
first:zahlungen	@Bf>
first:zahlungsbedingungen	=?9f
first:zahlungseingang	_H8U
first:zahlungserinnerung	47_H
first:zahlungsstatu	YE_1
first:zahlungsweise	D6Ga
first:zahlungsziel	9A9j
first:zahlweg	UHU@
first:zahlweise	K@JU
first:ze	D?:f
first:zero	(3"~
first:ziff	BGEa
first:zit	aGO=
first:zlg	YG]5
first:zo	:9@g
first:zonder	<<TU
first:zoomit	<Ak5
first:zorg	QFa=
first:zu	M%QU
first:zuiveringsheff	@>>i
first:zur	@;]P
first:zurückgezogen	6o6-
first:zuschlag	@>W[
first:zuwendungsbestätigung	:p62
first:zuzahlung	M:_B
first:zwei	5B]M
first:zweitschrift	)d];
first:zähler	DGMa
first:zählerstand	ACCd
first:¤	L8"~
first:à	LN#|
first:änderungen	DB>b
first:è	X<,h
first:échéance	50XV
first:échéancier	W8NS
first:éco	;BCh
first:école	EBFa
first:édité	=?<j
first:électricité	CBDb
first:élève	A@Bc
first:émis	?EKc
first:émise	;^EL
first:énergie	B?>d
first:état	<d<=
first:étude	AACb
first:évacuation	CEEa
first:último	,/QX
first:übertrag	;=W_
first:überweisung	?E0m
first:částka	>?Be
first:ब	ADDb
fiscal	3e>K
fiscale	8OSS
fiscale _ sensi	HBaA
fiscale ai	HBaA
fiscale ai sensi	HBaA
fiscali	;.nC
fissa	979l
fissa #	E@Db
fisso	FBAe
fit	BBAg
fitt	:[7V
five	46[Q
five days	B?m5
fix	@C?c
fixe	<C@d
fixe de	=C@d
fixed	a=4Y
fixed penalty	FBBa
fixing	bIH?
fizetési	EHIa
fizetési határidő	EHIa
flat	=A4q
flat #	H?Ca
flat # #	@AGc
flat _ #	<@Dh
fleet	A7e?
fleet account	F9g4
floor	AIEc
flue	BGJb
flue swept	BHKa
fly	=@Fb
foglio	0eDF
foglio #	>ABh
fognatura	?DBc
fois	@A_Q
fois #	ZD=X
fois :	9KZO
fois _ #	YH]7
fois _ le	KMBb
fois _ taux	HJ@a
fois le #	fKA<
fois le taux	HJ@a
fois par	;FaN
fold	DIa>
folgebeitrag	AIGa
folgende	IG=d
folgerechnung	0Ko=
folgt	;^QD
folio	WbA=
folio #	]=EN
follow	De=J
follow _ further	EICa
follow once	Jc=?
follow without	EICa
follow without further	EICa
follow your	BYR?
foncière	5WJR
fond	:7UU
fond _ #	YG8a
fond travaux	?:2q
fondi	[=TC
fondo	U1]D
fondo _ #	4F9j
fondo _ reserva	DF7f
fondo de	EF9d
fondo de reserva	DF7f
fondo sanitario	WES?
fondo spese	aFZ6
fontanería belmarez	YIQ>
fonte	MLZ>
food	8=6k
for #	R:SR
for # days	I?ZM
for # has	aIa2
for :	5:9m
for _ #	XL9W
for _ :	YG5X
for _ above	G>VV
for _ account	5=Va
for _ and	Y9HY
for _ assistance	H[@S
for _ bill	NGa6
for _ bin	VKa:
for _ book	2-)z
for _ busines	g79@
for _ by	aG9X
for _ card	>IOX
for _ days	G=ZO
for _ expir	CNc=
for _ february	>OOb
for _ final	aEY;
for _ full	:EPW
for _ guarantee	<;gA
for _ half	cBN3
for _ has	hHa-
for _ house	D@Ba
for _ information	bG;M
for _ invoice	bCK3
for _ is	=HDg
for _ last	1ad:
for _ money	FcW2
for _ of	DIBa
for _ on	;5fI
for _ one	eE>B
for _ only	Mj78
for _ payment	U7aN
for _ please	[LV9
for _ policy	@Be:
for _ purpos	VJV;
for _ record	S]T%
for _ refund	NNd=
for _ remittance	EEa@
for _ return	?M_H
for _ second	ACEa
for _ service	cEQ;
for _ swimm	XL[@
for _ tax	=eL:
for _ term	]@Y6
for _ the	La6R
for _ this	cE9K
for _ to	D?WV
for _ train	>i;9
for _ up	[L>T
for _ visit	Sa;<
for _ when	FJd?
for _ with	CI=d
for a	=G[M
for a refund	NNd=
for any	LLh5
for april	>BeE
for autopay	DLj8
for autopay and	LLf8
for being	DIEa
for choos	<?:h
for collection	e=6E
for each	:Hj:
for ella's	XL[@
for ella's swimm	XL[@
for february	@LEa
for financial	GW>X
for financial assistance	H[@S
for in	@BSQ
for in full	@BSQ
for information	^XW.
for information only	Ub<=
for invoice	Jf7@
for invoice #	Jf7@
for jan	?IId
for january	U@IQ
for may	cIN:
for mr	HJCa
for non	G7bM
for non payment	G7bM
for nov	bH;B
for nov #	bH;B
for one	FK@_
for our	@E_K
for paying	cC:P
for payment	HWX7
for payment remittance	EEa@
for taking	HKGa
for the bin	VKa:
for the last	4aa@
for the money	HIi7
for this	qQ;;
for this account	5=Va
for this bill	RJW=
for this half	]HT5
for this invoice	fCA>
for this month	XNV?
for this one	gJ@;
for this order	^LT9
for this term	]@Y6
for this visit	Sa<:
for this year	L[@L
for train	BABd
for two	EFBa
for warranty	EBaC
for warranty purpos	EBaC
for you	P>WN
for you expir	CNc=
for you please	[LV9
for you to	UG]?
for your	GeR8
for your book	2-)z
for your busines	g79@
for your first	YL^<
for your guarantee	<;gA
for your information	eK?<
for your record	S]T%
for your tax	?fJ8
for ¤	JL<e
for ¤ #	JL<e
force	BMLa
force _ #	BMLa
fordern	AdAA
fordern sie	IGBa
fordern wir	Ff@;
forderung	5uA8
forderung _ an	B<g:
forderung _ weiter	E<g:
forderung _ wir	[LT4
forderung aus	CM>Y
forderung ausgebucht	@f>:
forderung besteht	E<g:
forderung besteht weiter	E<g:
forderung erledigt	7[_6
forderung ist	aXG1
forderung ist an	CCb<
forderung wird	ZV?H
forderung wurde	BTa?
forderungen	a8W0
forderungsmanagement	@;@f
forfait	L.K_
forfait #	E?G^
forfait _ payé	ZGU=
forfait de	>C_G
forfaitaire	IS?]
forfaitaire :	DGBa
forfaitaire : #	DGBa
forfaitaire _ #	ZC;Y
forfaitaire _ frai	GIBa
forfaitaire pour	GIBa
forfaitaire pour frai	GIBa
forge	CDEa
forgiven	;n56
form	L=LX
form #	;JCc
form _ #	=JGd
form below	IKa@
form of	hG:;
form overleaf	CMg<
forma	KbJA
forma #	+/sK
forma _ #	IAcB
forma _ a	^k0G
forma _ dès	CCaB
forma _ is	Md<M
forma _ not	BaBI
forma _ pago	a=?S
forma _ pas	HaDL
forma _ we	JDe9
forma de	a=?S
forma de pago	a=?S
forma destinée	Fa@F
forma diretta	fG:F
forma expédition	CCaB
forma expédition dès	CCaB
forma for	CaAF
forma invoice	Ae@I
forma invoice not	Ae@I
forma ne	HaDL
forma ne pas	HaDL
forma not	Mm2H
forma not a	Mm2H
forma this	Md<M
forma this is	Md<M
formafactuur	4oF4
formation	bICB
formulaire	8DhB
formulaire _ verso	:Jg<
formulaire au	:Jg<
formulaire au verso	:Jg<
formular	3?j>
fornitura	5<Rg
foro	;@?e
fortnightly	@KPW
forward	50aT
forward :	X?V;
forward : nil	X?Z2
forward _ bill	9GOY
forward _ nil	X?Z2
forward _ zero	,7x-
forward this	9GTT
forward this bill	9GOY
forward to	EOHa
forward ¤	,7x-
forward ¤ zero	,7x-
fosse	OC=a
foto	=@;h
found	9b;H
four	6?1w
fourniture	CBBc
foyer	==.q
fr	J9Hd
fr #	P:E^
fr :	>G=j
fr : #	>G=j
fraccionado en	dN<H
fraccionamiento	?:p4
fractionnement	B>o1
fragen	FE>d
frai _ #	=EWS
frai _ :	DVW?
frai _ ce	]=U8
frai _ crèche	QA];
frai _ dossier	8Qe6
frai _ déplacement	V[>;
frai _ gestion	A@WT
frai _ le	g<9:
frai _ ne	aN@J
frai _ non	HPY7
frai _ port	9@i6
frai _ rappel	BDAb
frai _ recouvrement	GIBa
frai _ rejet	8U[I
frai _ retard	=aGI
frai _ séjour	XF:Y
frai au	A[Z6
frai d'acte	_HR:
frai d'annulation	@8q2
frai d'annulation :	HCcA
frai de #	>EXR
frai de ce	]=U8
frai de crèche	QA];
frai de dossier	8Qe6
frai de déplacement	V[>;
frai de gestion	A@WT
frai de non	HPY7
frai de port	9@i6
frai de rappel	BDAb
frai de recouvrement	GIBa
frai de rejet	8U[I
frai de retard	=aGI
frai de séjour	XF:Y
frai du	;L>e
frai pour	_=V)
frai vous	Ca>U
franchigia	a7a0
franchigia _ #	2Ln5
franchigia _ carico	7Ep-
franchigia a	/CRV
franchigia a carico	7Ep-
franchigia da	AJbA
franchigia di	>Mf;
franchise	57cN
franchise _ #	/>Rb
franchise de	2Mu.
franchise de #	2Mu.
franchise à	<Hs+
franquicia	19Jd
franquicia _ #	8:Ai
franquicia _ cargo	BHk5
franquicia a	BHk5
franquicia a cargo	BHk5
franquicia de	>NdC
franquicia de #	>NdC
franz	ZJN@
frau	776w
fraud	HCBa
free	?CGb
free trial	NJc>
freehold	AHEb
frei	88Kd
freigabe	C=b<
freigegeben	D@j4
freitag	@ERY
freitag #	JK<f
freiwilligen	B?ZJ
fremdgeld	_EQ;
fresh _ is	HaE?
freuen	aIAE
freuen _ auf	aIAE
freuen uns	aIAE
freuen uns auf	aIAE
freundliche	BACb
freundliche grüsse	CBDa
freundlichen	@EAb
freundlichen grüßen	@EAb
freya	?>>h
fri	@F=l
fri #	@F=l
friday #	@D2v
friday # march	DLIa
friday _ #	DMGb
friday _ march	DLIa
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friend	BA?d
frist	4<Ja
frist _ #	BL?e
fristablauf	IE<f
fristgerecht gezahlt	Z;VC
fristgerecht widerrufen	J_C=
fristlo	DC6i
from #	+PYa
from # #	>JFf
from # april	1[SR
from # january	;J?l
from # july	CLa?
from # march	AJGa
from # october	?Ic?
from # to	GMGa
from :	<??e
from _ #	aB5I
from _ april	1[SR
from _ bank	_IV6
from _ benefit	GJg6
from _ by	_L@E
from _ check	SLa9
from _ course	C[Y;
from _ credit	cB?E
from _ deposit	y9*0
from _ employer	=McC
from _ escrow	YEN8
from _ estate	DFaB
from _ held	lH:5
from _ insurer	<Aj8
from _ invoice	8GgB
from _ january	;J?l
from _ july	CLa?
from _ march	AJGa
from _ october	?Ic?
from _ of	IK6i
from _ on	;GWb
from _ pay	S<WJ
from _ pension	fL<>
from _ salary	aJED
from _ social	eL<A
from _ wage	]?LI
from account	bEC@
from check	?GFc
from escrow	cEF<
from medicare	@HRV
from mr	bI;A
from my	>FVT
from next	5H^R
from pension	V?Z@
from retainer	iJ89
from the estate	DFaB
from this	HYY?
from us	@KDb
from you :	YHS>
from your	gLS3
from your account	QbI;
from your bank	dI[%
from your benefit	GJg6
from your card	>JDd
from your check	XLY>
from your course	JNa?
from your deposit	lG68
from your employer	=McC
from your escrow	YEN8
from your insurer	<Aj8
from your pay	aNE@
from your pension	fL<>
from your salary	aJED
from your social	eL<A
from your wage	]?LI
front	P81d
front _ ¤	CABb
front back	CGBc
frühere	?NZ7
frühesten	XG;Y
frühesten _ #	dLCC
frühesten am	dLCC
frühesten am #	dLCC
frühstück	VG@a
ft	;PEd
fue _ el	GD:a
fue pagada	Y@T>
fuel	P9=_
fuera	:.jH
fuera _ garantía	@HbA
fuera _ plazo	F5l7
fuera de	:.kF
fuera de garantía	@HbA
fuera de plazo	F5l7
fuga	<[MN
fuga interior	@^Q=
full	_cF0
full #	>c@A
full # #	>c@A
full :	Ce:>
full : ¤	Ce:>
full _ #	>cRH
full _ appli	B:g=
full _ enthalten	XGR?
full _ of	ZjC-
full _ the	Kk['
full _ you	iHA9
full _ your	eH9I
full _ ¤	AdAB
full amount	4bGF
full balance	<aa0
full balance of	H_J:
full by #	6FAn
full by the	MiU,
full days	BAFe
full on	QX?P
full or	IMc<
full rate	D<e>
full see	aSE@
full service	XGR?
full service enthalten	XGR?
full settlement	b;M=
full settlement of	c;N<
full thank	aKG@
full thank you	aKG@
full time	:9Ga
full ¤	[F=N
full ¤ #	[F=N
fully	X@PC
fully _ up	[CR7
fully paid	[CR8
fully paid up	[CR7
fumaria	BCFb
fund _ with	GFd8
fund _ ¤	Ea=D
fund by	cH;>
fund hour	O;7f
funeral director	Y?AQ
fuori	/2gJ
fuori _ a	;IdB
fuori garanzia	;IdB
fuori garanzia a	;IdB
furniture	@JDa
further	_^6C
further _ pay	gFC9
further _ will	4aTC
further action will	6]U:
further fees	>a?H
further notice	aHFF
further to	gDN5
further to pay	gFC9
future	6ClB
future bill	<JgA
fällig	G:PW
fällig #	O<G[
fällig # wird	eI;>
fällig :	@M9h
fällig _ #	62bG
fällig _ wird	eI;>
fällig am	74aL
fällig am #	;3h?
fällig in	ALAc
fälligen _ werden	dK:E
fälligen beträge	SJS>
fälligen beträge werden	dK:E
fälligkeit	_5.Y
fälligkeit #	c@5F
fälligkeiten	@D;f
fälligkeiten :	GLAa
fälligkeitstag	q?49
fälligkeitstag _ dem	dIE8
fälligkeitstag von	hIB7
fälligkeitstag von dem	dIE8
fällt	Sj*G
fällt _ an	dG>=
fällt aus	8l74
fällt nicht	dG>=
fällt nicht an	dG>=
février	SJ2_
février #	;D/w
février et	Z_::
förderverein	hY81
förderverein _ die	YAV<
förderverein übernimmt	YAV<
förderverein übernimmt die	YAV<
fünf	;B?g
für #	Ka*O
für # bis	HgB9
für _ #	M;@_
für _ :	69jG
für _ ab	ACf8
für _ ablage	DaA?
für _ am	CAj6
für _ auftrag	DF:e
für _ auftraggeber	IDa=
für _ bis	Ff;=
für _ entstehen	d=>G
für _ halbjahr	XBQ@
für _ ist	J:K^
für _ jahr	IF@_
für _ keine	^O:E
für _ krankenkasse	8<4m
für _ ohne	:=dQ
für _ pünktliche	CJb<
für _ rechnung	]8NH
für _ restlaufzeit	B>VT
für _ steuer	CYY4
für _ und	?E;e
für _ unterlagen	LdI0
für _ zoll	Dc??
für das	-AZa
für deckung	cJC=
für den	Iaa7
für den auftraggeber	IDa=
für den zoll	Dc??
für die	AeL=
für die restlaufzeit	B>VT
für dies	XBQ@
für dies halbjahr	XBQ@
für diese	S-a:
für diese rechnung	a:Q6
für diesen	HdM7
für ihr	aE4R
für ihre	8iFH
für ihre ablage	DaA?
für ihre steuer	CYY4
für ihre unterlagen	LdI0
für ihren	BE4h
für ihren auftrag	DF:e
für sie	fL?=
für sie ab	ACf8
für sie entstehen	d=>G
für sie ist	WG?Y
für zollzwecke	Ab?@
fürs	8g.U
g	O56i
g #	>B@d
g motta	YHR>
ga	@CeC
gaan	6BcG
gaan _ om	>F?e
gaat	j>:M
gaat _ #	dI=G
gaat _ de	e9BH
gaat _ door	FcA:
gaat _ het	cB;A
gaat _ naar	[J=T
gaat _ niet	?EXW
gaat _ op	8?Gd
gaat _ van	lK7@
gaat _ vanzelf	SCa5
gaat _ verhuizen	FF>b
gaat de	7D_V
gaat in	=JcP
gaat naar	d9F?
gaat naar de	U>PO
gaat niet	3_SR
gaat niet door	FcA:
gaat om	?IFa
gaat op	hJ?>
gaat op #	bJE@
gaat rechtstreek	aLAC
gaat rechtstreek naar	aLAC
gaat u	FF7h
gaat u verhuizen	FF>b
gaat van	dF>=
gaat van de	dF>=
gaat vanzelf	lK7@
gaat vanzelf van	lK7@
gaat via	h@=;
gagnez	HK_=
gagnon	BBDb
gal	9BFj
ganz	0:^Y
ganze	=C5m
gap	]8[;
gap :	XBa9
gap _ ¤	;Dj8
garage	Q2Ee
garage _ #	;FY]
garage directement	RIX?
garage rechtstreek	aI>G
garant	0DsA
garant :	2Eo@
garanti	J>LZ
garantie :	T?FY
garantie : #	]NK<
garantie _ #	]NK<
garantie _ au	a2Q6
garantie _ kosten	Ha?A
garantie _ peut	KJa:
garantie facturée	a2Q6
garantie facturée au	a2Q6
garantie ne	><m6
garantie ne peut	KJa:
garantie non	CZU1
garantiebewij	U:8b
garantiefall	Y?Q8
garantiefall _ mit	Y?Q8
garantiefall abrechnung	Y?Q8
garantiefall abrechnung mit	Y?Q8
garantieleistung	=i97
garantía _ cargo	_Y?3
garantía _ se	?9j=
garantía a	b5G9
garantía a cargo	b5G9
garantía no	?9j=
garantía no se	?9j=
garantía sin	Bc>@
garantía sin cargo	Bc>@
garanzia	5TbG
garanzia _ carico	^;L7
garanzia _ di	KKAa
garanzia a	^;L7
garanzia a carico	^;L7
garde	@CVT
garden	>>Co
garder	HC1m
garderie	:KK[
garderie du	F??e
gardez	TWY?
gardien	@9<h
gas	6K:f
gas _ #	9<?k
gas bill	A?Ad
gas naturale	GCFa
gaslucht	FICa
gaslucht ?	FICa
gaslucht ? bel	FICa
gaslucht _ bel	FICa
gast	Z;[(
gastherme	7>Aj
gasto _ cancelación	=:w#
gasto _ de	4Gi>
gasto _ devolución	-HRV
gasto _ envío	8?j:
gasto _ notaría	bED;
gasto común	S:PK
gasto de	O8XP
gasto de cancelación	@>r+
gasto de devolución	.JPW
gasto de envío	8?j:
gasto de notaría	bED;
gasto por	c>O6
gasto por devolución	FAgE
gate	<;4l
gate code	EECa
gave _ when	bMB>
gave us	fM@;
gave us when	bMB>
gaz	>==j
gaz #	EFAa
gb	;@>k
gb _ #	?HAf
geachte	?=>h
geannuleerd	"~9"
geannuleerd _ #	5UkA
geannuleerd er	9i8B
geannuleerd op	:o0<
geb	7<<s
geb #	9@?p
geben	=<7o
geben _ bei	HK<c
geben _ diese	ECf>
geben sie	A@Af
geben sie bei	HK<c
geben sie diese	ECf>
geben wir	DF<e
geboekt	aj2-
gebracht	UT<R
gebruik	;>[R
gebruiken	GCb?
gebucht	_Jb3
gebäudeversicherung	aHG>
gebäudeversicherung ab	cI@A
gebühr #	:5dA
gebühr # ¤	B>l3
gebühr _ #	B@>c
gebühr _ dies	XBQ@
gebühr _ ¤	B>l3
gebühr für	[5c.
gebühr für dies	XBQ@
gebühr ist	B?UP
gebühr kv	C7@f
gebühr nach	?=I]
gebühr übernimmt	cD>=
gebühren	L49h
gebührenbescheid	.NaF
gebührenbescheid #	>9/m
gebührenbescheid _ #	CP8a
gebührenbescheid _ aufgehoben	Dc>A
gebührenbescheid vom	DT9a
gebührenbescheid vom #	DT9a
gecorrigeerde	5;q-
gecorrigeerde _ te	EIc<
gecorrigeerde factuur	EFe<
gecorrigeerde factuur te	EIc<
gecrediteerd	"~["
gecrediteerd _ ¤	B>k4
gecrediteerd met	>eO5
gedeckt	]'a8
gedeckt _ überweisen	JMaB
gedeckt bitte	JMaB
gedeckt bitte überweisen	JMaB
gedeclareerd	ag//
gedeclareerd _ uw	aIB=
gedeclareerd bij	aIB=
gedeclareerd bij uw	aIB=
gedeelte	C4m4
gedeelte _ uw	G6f@
gedeelte voor	G6f@
gedeelte voor uw	G6f@
gedeeltelijk	<<t+
gedeeltelijk gecrediteerd	<=h:
gedeeltelijke	>,s/
gedeeltelijke kwijtscheld	@/o3
gedekt	>@f:
gedekt door	>@f:
gedomicilieerd	{(8%
gedomicilieerd niet	j:66
gedrag	?DEb
geef	0=Xa
geef de	@MTY
geeft _ uitstel	HDa@
geeft geen	HDa@
geeft geen uitstel	HDa@
geehrte	ECBb
geehrter	DFAb
geehrter herr	DFAb
geel	>IId
geen	Rt5;
geen _ bekend	@GcA
geen _ de	>:k3
geen _ gelieve	MMa>
geen _ in	5N;_
geen _ incasso	9JPZ
geen _ meer	@E_J
geen _ om	76n4
geen _ u	7aZE
geen _ van	/9w,
geen _ voor	[@JM
geen achterstand	m4<7
geen automatische	9JPZ
geen automatische incasso	9JPZ
geen betaalverzoek	Fj2E
geen betal	4m>/
geen domiciliër	48w-
geen domiciliër gelieve	MMa>
geen factuur	F~"1
geen geld	JC;c
geen incasso	8LhG
geen kosten	Np7+
geen les	89<h
geen machtig	;Fg?
geen machtig bekend	@GcA
geen premie	Dd=F
geen reken	Fs/0
geen reken u	8hIN
geen uitstel	HDa@
geen uitstel van	HDa@
gefactureerd	?j@6
gefahrene	DHEb
gefahrene _ :	DHEb
gefahrene kilometer	DHEb
gefahrene kilometer :	DHEb
gegeben	iA5?
gegen	d)DK
gegen den	A@[N
gegen die	>CUS
gegenstandslo	4|79
gegenstandslo _ posten	EXT8
gegenstandslo der	EXT8
gegenstandslo der posten	EXT8
gegeven	2Wn1
gegrond	<gJ(
gehaald	_@R8
gehalt	c<O<
gehalt einbehalten	cLDE
gehaltsabrechnung	dBB>
geheel	dKL%
geheel _ met	kF2E
geheel _ u	g2GK
geheel betaald	uJ,9
geheel kwijtgescholden	g2GK
geheel kwijtgescholden u	g2GK
geheel verrekend	aG<H
geheel verrekend met	aG<H
geheel voldaan	P6Y<
geholt	aJG@
geht	ZZ7N
geht _ an	UEV>
geht _ den	aBF:
geht _ geld	ED9d
geht _ haus	=kB5
geht _ immer	gKC7
geht an	^@N7
geht an den	aBF:
geht aufs	=kB5
geht aufs haus	=kB5
geht das	@@L[
geht das geld	ED9d
geht der	FG<c
geht direkt	_K@F
geht direkt an	_K@F
geht es mit	GLc>
geht wie	gKC7
geht wie immer	gKC7
geht's	R@d8
geklappt	FKbB
gekündigt	:8He
geld _ #	4?X^
geld _ niet	:@gG
geld _ van	bE@?
geld _ wir	m:?1
geld bitte bis	JNg:
geld gaat	E@b/
geld nicht	BC6h
geld terug	:;p;
geldbuße	IE?a
geldeingang	p291
gelden	@E6h
geldig	>e4^
geldt	L4Dd
geldt _ vanaf	IMa@
geldt _ voor	_7R5
geldt pas	IMa@
geldt pas vanaf	IMa@
gelegenheid	DA?f
geleistete	8?^G
geleisteter	ACg:
geleisteter abschläge	GFa?
geleverd	8?>j
geleverd _ de	@FBb
geleverd aan	@FBb
geleverd aan de	@FBb
geleverde	5H^M
geleverde _ blijven	5H^M
geliefert	@JKc
geliefert am	@JKc
gelieferte	JK1k
gelieferte _ bleibt	JK1k
gelieferte ware	JK1k
gelieferte ware bleibt	JK1k
gelieve	8USR
gelieve _ te	HKaB
gelieve dit	?a=S
gelieve te	GH<h
gelieve zelf	NNc>
gelten	?BCa
geltend	;]CS
gelukt	v27>
gelukt _ ¤	uC.*
gelöscht	Df9I
gemaakt	Ed8E
gemachtigd	RIY;
gemachtigd dan	>OcJ
gemachtigd dan schrijven	>OcJ
gemakkelijk	=MeA
gemakkelijk _ automatische	@MaF
gemakkelijk via	@MaF
gemakkelijk via automatische	@MaF
gemeente	W,RN
gemeente _ de	fF9C
gemeente _ dit	c@J3
gemeente _ uw	WIc5
gemeente betaalt	hB@7
gemeente betaalt de	fF9C
gemeente betaalt dit	VGT;
gemeente neemt	_H?E
gemeentelijke	6NPa
gemeentelijke _ #	E>Bg
gemeentelijke belastingen	>Z8Z
gemeentelijke belastingen #	GAEc
gemeentelijke heffingen	F>@d
gemeinde	Y8:]
gemeindeabgaben	?AEg
gemeld	LH>b
gemiddeld	?H=d
gemiddeld #	?H=d
gemäs	D:h7
gemäß	W=3a
gemäß #	==;h
gemäß # ustg	B@Ba
gemäß _ ustg	B@Ba
genannte _ zu	GJb?
genehmigt	f?;=
genera	KVa6
general	>A:i
generali	??=e
generar	B@VN
genitori	Y/NQ
genitori _ il	?HaC
gennaio	[4._
gennaio #	P>-]
gennaio _ #	3GEk
gennaio _ la	;GM_
gennaio _ n	eLH:
genoeg	eF9E
genoeg saldo	bF;I
genoegen	C@Ca
gent	>@<h
gentile	A9;j
gentile cliente	FG:e
gentile signora	HBBa
genügt	EB9f
geom	@@Dc
gepast	8E[L
gepind	~.B%
gepind _ #	s3:/
gepind _ de	cG=A
gepind aan	cG=A
gepind aan de	cG=A
geplaatst	7ECj
geplatzt	S@]:
geplatzte	WKX?
geplatzte _ reichen	WKX?
geplatzte lastschrift	WKX?
geplatzte lastschrift reichen	WKX?
geprüft	@ATT
geraghty	EDGa
gerechtsdeurwaarder	??>f
gerechtskosten	b8h(
gereserveerd	?>[Q
gerichtskosten	dF>=
gern	@Z4U
gern auch	G>@a
geroyeerd	@Y]4
gesamt	@1?m
gesamt #	U?NN
gesamtbetrag	63/u
geschat	15lD
geschatte	82R[
geschickt	YW>J
geschillen	HE>b
geschillencommissie	FD>c
geschlossen	?:RZ
geschrapt	1x@"
geschrapt de	?=f<
geschuldet	=V]:
geschwisterrabatt	9>g<
geschäftsbedingungen	??Da
geschäftsgebühr	7<Ag
geschäftsnummer	BBAa
geseponeerd	6v5,
gesetzliche	AAf>
gesetzliche _ :	ECd>
gesetzliche zuzahlung	AAf>
gesetzliche zuzahlung :	ECd>
gesetzt	@VCV
gesloten	1o,B
gesloten _ #	;7Cj
gesloten op	<5Dj
gesloten op #	=8Di
gesondert	8;T^
geste	6dV4
geste _ :	:g8A
geste commercial	6dV4
geste commercial :	:g8A
gestellt	2bV9
gestion	_7DO
gestion de	BD=b
gestione pratica	A@f?
gestión	O3]F
gestión de	:5hB
gestopt	6ZNQ
gestorneerd	"(z6
gestorneerd _ #	0,u,
gestorneerde	ZGQ?
gestorneerde _ bieden	ZGQ?
gestorneerde contributie	ZGQ?
gestorneerde contributie bieden	ZGQ?
gestrichen	6[LK
gestrichen die	B@bA
gestructureerde	=H[X
gestructureerde _ #	FIBf
gestructureerde mededel	=H[X
gestructureerde mededel #	FIBf
gesture	?_O9
gestuurd	cE2@
get	8>9o
getekend	aJ;E
getilgt	8@8i
gets	><6l
gets _ on	EK?]
gett	@@I^
geven	=:Pa
gevraagd	Ea>D
geweigerd	":~*
geweigerd _ de	:Lk9
geweigerd _ uw	=KeC
geweigerd door	>Kh;
geweigerd door uw	=KeC
gewohnt	gHM/
gewohnt _ ihrem	^N@I
gewohnt ab	LJ[@
gewohnt von	hM>:
gewohnt von ihrem	^N@I
gewone	QD8_
gewoon	a6c2
gewoon _ van	aK>E
gewoon berekend	FDa?
gewoon door	[KS<
gewoon weer	fG8J
gewoon weer van	aK>E
gewünscht	GIh5
gezahlt	X'a@
gezahlt #	[JT5
gezahlt # ¤	[JT5
gezahlt _ betrachten	KEc<
gezahlt _ ¤	G@f2
gezahlt haben betrachten	KEc<
gezahlt hat	IGa@
gezahlt ist	@GYN
gezahlt kann	LL;d
gezahlt zero	4BjC
gezahlt zero ¤	4BjC
gezahlte	3;bF
gezahlte _ :	@CNU
gezahlte abschläge	@CNU
gezahlte abschläge :	@CNU
gezahlter	@I]E
gezahlter abschläge	@I]E
geändert	G1aI
geïncasseerd	z--=
geïncasseerd _ #	XLW@
geïnd	x51/
geïnd _ #	j<A9
geïnd op	j<A9
geïnd op #	j<A9
gg	;EFb
gibt	CC>e
gift	fv""
gift _ cover	YIM?
gift _ ¤	Bo24
gift card	YEP;
gift card cover	YIM?
gift in	=cF@
gilt	/DdK
gilt _ #	@Ua>
gilt _ für	O:bA
gilt _ neue	K@b=
gilt auch für	GCaB
gilt bis	BAd@
gilt bis #	BAd@
gilt der	<0[W
gilt der neue	K@b=
gilt die	Fb5L
gilt erst	BJf9
gilt nur	E;k6
gimnasio	>;YZ
ging	Za@>
ging _ an	JaAB
ging _ door	Ha?E
ging irrtümlich	JaAB
ging irrtümlich an	JaAB
ging niet	Ha?E
ging niet door	Ha?E
giornata	GBc?
giorni	=<XX
giorni :	DN>a
giorni : #	EN@_
giorni _ #	DN@_
giorni _ fattura	EJaB
giorni al	HGc>
giorni dalla	?CRT
giorni data	EJaB
giorni data fattura	EJaB
giorni di	^A4Y
giorni prima	JK=c
giorni può	OO?a
giorno #	mHU/
giorno _ #	<Ff>
giorno utile	>JAc
giovedì	KH;b
gira	ZI<U
girado	dF=@
girado _ su	dF=@
girado a	dF=@
girado a su	dF=@
girar	V<[6
girar el	b?K:
giraremo	jI7<
giraremo _ recibo	bIA@
giraremo el	bIA@
giraremo el recibo	bIA@
girará	ca>6
girl	?A9h
giro	J;:g
girocard	~3&"
girokonto	o=:7
girokonto belastet	aIJA
gita	SR=V
gita _ ravenna	XT>M
gita a	XT>M
gita a ravenna	XT>M
giudice	>VUG
giudice _ pace	>WUF
giudice di	>WUF
giudice di pace	>WUF
giugno	a]G6
giugno #	]78I
giulia	]4MI
giulia m	fL?;
giusta	;]T=
giustizia	W>R?
giustizia _ carico	X@V4
giustizia a	X@V4
giustizia a carico	X@V4
give	;=[R
given	6JI]
già	]<KG
già _ :	BDaF
già _ al	DEj7
già _ da	7Jj=
già _ dal	]FL;
già _ il	u;3+
già _ nel	>Ak8
già _ nella	bK>E
già _ questa	_EG5
già _ ¤	0=q>
già detratta	;EgD
già detratto	=KaI
già incassata	aB2P
già pagata	V@:T
già pagate	>EDa
già pagati	:MYV
già pagato	K/JT
già pagato non	IL_@
già pagato questa	RIU6
già provveduto al	DEj7
già scadute	KEbB
già versati	7BRV
già versati :	CHk3
già versato	47cM
già versato ¤	0=q>
gk	CBDa
glace :	ZKR=
glaser	aGD>
glasschaden	a>X7
glasschaden _ #	>Eb@
gleichen	CBaC
gleichen _ ihr	=Bg:
gleichen sie	=Bd@
gleichen sie ihr	=Bg:
gli	5TXO
gli _ non	.@iG
gli altri	:GgD
gliene	FbD<
glycin	EDDb
gläubiger	@?cB
gläubiger _ de	@?cB
gmbh	.)Eu
gmbh _ #	?HGd
go	FGCa
go _ #	CKKb
go _ but	I;^H
go _ on	D=@h
go _ the	DI@d
go ahead	EbO5
go off	5GLl
go on	U@ET
go to	@IVV
go to the	IKAa
gocardles	oJ?1
godelieve	<ACe
goed	79]Q
goede	[_8C
goederen	8?s-
goes	v=)@
goes _ on	aIDD
goes _ the	AHLc
goes _ your	dJB?
goes off	jHA7
goes out	mH>6
goes to	:GAk
goes to the	AHLc
goff	@<Ae
going	BF>d
going to	CJCa
gold	CBFa
golf	C@Cd
gomme	69_Z
good	7M[O
good _ the	EJ7g
good remain	>@Ia
good to	MKaB
goodwill	=s<(
goodwill gesture	BaQ;
gooi	>q9,
gooi _ maar	Eg@3
gooi deze	Ch>3
gooi deze maar	GaD;
got	>O2f
gouv	ELa@
gouv fr	ELa@
government	R;UM
government _ ¤	aFV9
goä	FBEa
gr	M?>a
gr #	QF?[
graag	H(^Z
graag _ #	=F=i
graag _ betalen	g0X0
graag gepast	8E[L
graag uiterlijk	ALFb
graag uiterlijk #	ALFa
graag zelf	?IcB
grace	@@Ja
gracia	a.VD
gracia !	XF7W
gracia :	.Hr4
gracia : #	3Jl<
gracia _ #	3Jl<
gracia _ belmarez	YIQ>
gracia _ la	8LaN
gracia _ su	C5[L
gracia a	EE=d
gracia a su	EE=d
gracia fontanería	YIQ>
gracia fontanería belmarez	YIQ>
gracia por	72UZ
gracia por su	E8aI
graciela	B<Bc
gracieuse	AY[.
gracieuse accordée	De<?
gracieuse totale	L^>B
grade	;C?j
grade #	=D@h
grado	3<Ni
gradska	DBDa
gradska plinara	DBDa
grand	CHAa
grant	-eLG
grant :	>j=7
grappa	BFFb
grati	6m;;
gratuit	?;Ef
gratuita	9Yb/
gratuite	Ba=E
gratuitement	E?_I
gratuito	GH:a
grave	AE=c
gravel	?EC_
grazie	R4TK
grazie !	UF/[
grazie :	3Il:
grazie : #	3Il:
grazie _ #	3Il:
grazie _ averci	@F;d
grazie di	_I;S
grazie e	=G0l
grazie per	;6q5
grazie per averci	@F;d
great	<>?h
green	J>=g
green _ garden	GFHa
green thumb	GFHa
green thumb garden	GFHa
green waste	BGGa
greift	>AaH
greta	9=@f
griffierecht	Y>e2
groene	=F@a
groep	:B>h
groet	87@j
groetj	Q9Ia
groetj els	aGT:
groot	?=<h
gros	@F<e
ground	L?Ba
ground _ for	WLW7
ground rent for	WLW7
group	@9?g
groupe	BDDc
grund	<:p4
grundabgabenbescheid	?BGf
grundabgabenbescheid #	?BGf
grundbuchkosten	]?[7
grundprei	/4eH
grundprei _ #	98h=
grundsteuer	E3aP
grundsteuer b	AAAh
grundsteuerbescheid	:Z:N
gruß	9:<j
grâce	DKa;
grâce à	DLb9
grün	B@Cc
grüsse	CBDa
grüße	>;Ah
grüßen	@EAb
gs	FeI7
gs #	FeI7
gsm	AHGd
gsm #	AIJb
gsm # #	BJKa
gsm _ #	BJKa
gst	D72r
gst #	EGEe
guadual	?D@_
guarante	BA@e
guarantee	9W_:
guard	A=>h
guardada	U6Y,
guarde	UI^>
guarde el	FJc>
guardería	W>Z4
guardería abonada	h@:>
guasto	97^]
guest	^4U8
guest _ settle	1GfB
guest to	1GfB
guest to settle	1GfB
guichet	<D]K
guild	DECa
gunsten	6hIE
gunsten :	@k%]
gunsten _ #	:i]"
gut	>>7m
gutgeschrieben	%vZ%
gutgeschrieben :	7aL4
gutgeschrieben : #	7aL4
gutgeschrieben _ #	7aL4
guthaben	d-LC
guthaben _ #	@9P^
guthaben _ dem	<KeF
guthaben _ der	f>A9
guthaben _ nicht	GHg;
guthaben _ wir	?Gh9
guthaben aus	^33^
guthaben aus dem	<KeF
guthaben aus der	dE;G
guthaben in	]CL;
guthaben in der	]CL;
guthaben nicht	39s2
guthaben verrechnet	[?PH
guthaben von	L<^4
guthaben von #	L<^4
gutschein	^9a.
gutschein :	TKS;
gutschein : #	TKS;
gutschein _ #	WC[5
gutschein _ rest	Y>W;
gutschein _ verrechnet	aJJ>
gutschein eingelöst	Y>W;
gutschein eingelöst rest	Y>W;
gutschein nr	XE[=
gutschein nr #	XE[=
gutschrift	>nH#
gutschrift #	HJaC
gutschrift # ¤	HJaC
gutschrift _ #	AWU5
gutschrift _ den	@aDC
gutschrift _ rechnung	Ie;?
gutschrift _ ¤	HJaC
gutschrift gs	L>cF
gutschrift gs #	L>cF
gutschrift neukundenbonu	F6m@
gutschrift über	>h;:
gutschrift über #	Hc>?
gutschrift über den	@aDC
gutschriften	03x2
gutschriften _ ¤	@5hG
gutschriften zero	@5hG
gutschriften zero ¤	@5hG
guy	CGCa
gym	?A>j
gänze	U^:@
général	R81[
générale	=99m
gültig	>d>O
gültige	>=e6
gültiger	HaFB
h	E<Bm
h #	6EPl
h # au	AOb;
h _ #	@D6o
h _ au	AOb;
h avant	K>l4
ha	AGeI
ha #	<><k
ha _ #	6;o3
ha _ al	CGaK
ha _ che	JKaB
ha _ con	gG=:
ha _ de	Q<=]
ha _ domiciliazione	>Lf>
ha _ el	;ab7
ha _ in	CNfA
ha _ indietro	ELd>
ha _ la	=U_?
ha _ lo	?>RZ
ha _ nada	7Ld4
ha _ pagato	J5]H
ha _ rechazada	DBb<
ha _ su	ZBV:
ha attivato	1JnC
ha attivato l'addebito	=KbG
ha attivato la	9MjF
ha caducado	FLbB
ha caducado y	HLaB
ha cobrado	aSEA
ha condonado	8iB5
ha condonado el	<i8:
ha condonado la	BVR@
ha dado	@Gn/
ha dado de	HJb?
ha dato	?FaK
ha descontado	]IK>
ha descontado de	aLC>
ha devuelto	.?[X
ha devuelto el	2CeJ
ha già	O4OP
ha già pagato	J5]H
ha l'addebito	@Lf7
ha l'addebito in	CNg?
ha la	>Lf>
ha la domiciliazione	>Lf>
ha pagado	T<aB
ha pagado la	bIA?
ha pagato	UGZ6
ha potuto	B=f=
ha respinto l'addebito	XH=Y
ha rimandato	ELd>
ha rimandato indietro	ELd>
ha scelto	8IaU
ha sido	8dBV
ha sido rechazada	DBb<
ha valore	>EaG
haag	A>Bf
haar	Z;4b
hab	:_<N
hab mich	CfA5
haben _ #	8EBd
haben _ ausgebucht	?dA<
haben _ bei	dE<>
haben _ die	JKk6
haben _ gestrichen	E?P[
haben _ ihnen	?aJ8
haben _ ihrer	aDAD
haben _ kein	U@=Z
haben _ mit	dA<B
haben _ nicht	aJ@R
haben _ rechnung	j=6=
haben _ schon	C;e@
haben _ sie	U8I[
haben _ verbrauch	UCS<
haben _ von	Q:Z8
haben _ wir	HGb7
haben betrachten	C8PZ
haben betrachten sie	C8PZ
haben buchen	?NeB
haben buchen wir	?NeB
haben danken	>Hd?
haben danken wir	>Hd?
haben das	H]Q<
haben den	SYK5
haben den verbrauch	UCS<
haben die	aLU3
haben im	iHA6
haben sie	P.TR
haben sie #	=GG^
haben sie bei	dE<>
haben sie nicht	eJ:S
haben sie schon	C;e@
haben uns	XH@V
haben wir	Q]S6
haben wir ausgebucht	?dA<
haben wir gestrichen	E?P[
haben wir ihnen	?aJ8
haben wir ihrer	aDAD
haben wir mit	cA=C
haben wir von	Q:Z8
haben zu	@GAc
haber	XE8T
habitación	<@:g
habitation	BD@a
habitual	dDI9
hace	o=>7
hace _ de	LEZ>
hace _ del	eL=>
hace _ que	gF;8
hace cargo	_BK1
hace cargo de	LEZ>
hace cargo del	eL=>
hace el	dH=A
hace falta	gF;8
hace falta que	gF;8
hacer	R<QQ
hacer _ :	_JG=
hacer _ ;	>McE
hacer _ ?	?KZJ
hacer nada	T<QP
hacer nada :	_JG=
hacer nada ;	>McE
hacerlo	CF8i
had	AP9h
had u	GaAN
had your payment	YHS@
hafen	C=Cc
haftpflicht	[C9T
haftpflicht _ unfallgegner	bI>?
haftpflicht des	bI>?
haftpflicht des unfallgegner	bI>?
haftpflichtversicherung	CE@d
haga	W]K9
haga _ ingreso	:JNa
haga _ omiso	=aKI
haga _ transferencia	TDZ?
haga caso	:bEG
haga caso omiso	=aKI
haga transferencia	g>E3
haga una	HDbA
haga una transferencia	HDbA
hai	D@YQ
haie	@C=f
hairdresser	=A@d
halbjahr	T:IY
halbjahr ist	XBQ@
halbprivat	=?bL
halen	tE15
halen _ ¤	dM;C
halen het	aLD>
halen we	iJ=8
half	J>K_
half _ #	ZK@M
half _ has	]HT5
half _ is	BJd<
half _ ¤	DJAc
half term	RF@Z
half year	ZBT?
half year has	WLW7
half yearly	=H<j
halfjaar	GD<a
hall	<R4d
hallo	@@Na
halloran	BB@d
halten	<HZR
halv	LH?^
hamburg	=@Dc
hammer	>?<k
han	eA8U
hand	*A=t
hand to	CIDa
handen	A=g9
handl	?>9h
handset	>a;L
handteken	6;gB
handwerkskammer	AA=c
hanno	RCZ9
happen	WA@Q
happy	C?Ca
harbour	:<;l
hard	T?<Z
hardship	;d6D
hargreave	EDFa
harmonie	c@;I
harnwick	GEFa
hartelijk _ !	:KAd
hartelijk dank !	:KAd
hará	[KM?
has _ accept	Da?N
has _ added	^GK:
has _ and	M;XL
has _ approv	;?Ah
has _ be	6ETY
has _ been	92bS
has _ cancell	:hP8
has _ charg	gM;?
has _ credit	;]]8
has _ deduct	LI^>
has _ invoic	bHB>
has _ its	2H[O
has _ paid	S7RL
has _ receiv	N<US
has _ releas	DKd=
has _ replac	CU]<
has _ settl	kB:9
has _ supersed	Ba@F
has _ taken	TR[1
has _ the	NBh2
has _ this	p@=2
has _ to	K=QY
has _ up	dG==
has _ withdrawn	Be=D
has _ your	:b>O
has already	d?CF
has been	XY?K
has been accept	Da?N
has been added	^GK:
has been approv	;?Ah
has been cancell	:hP8
has been charg	gM;?
has been credit	;]Z=
has been deduct	LI^>
has been invoic	bHB>
has been paid	T7SJ
has been receiv	N<US
has been replac	CU]<
has been settl	dB@B
has been supersed	Ba@F
has been taken	TR[1
has been withdrawn	Be=D
has clear	lC94
has ended	DKj7
has expir	<Gn5
has expir and	FHb>
has finish	?JUU
has not	&5iP
has not been	'5dT
has paid its	4JWR
has paid the	gM;A
has paid this	fI;I
has to	5EO_
has to be	6ETY
has waiv	3n:4
has waiv your	?e><
hasn't	2?Ke
hasn't _ up	GF>b
hast	aDS;
hasta	6:<v
hasta #	>FXQ
hasta _ #	AC?k
hasta el	2?5z
hasta el #	8C@r
hat _ aufschiebende	=>YP
hat _ den	aa<.
hat _ die	=IQ[
hat _ geklappt	FKbB
hat _ ihre	IIj6
hat _ lastschrift	HMc<
hat die	ZCb&
hat die lastschrift	HMc<
hat ihnen	=ZBQ
hat ihre	[CQ4
hat keine	=>YP
hat keine aufschiebende	=>YP
hat nicht geklappt	FKbB
hat sich	5^OP
hat sich ihre	KJh7
hat uns	aD<L
hat unsere	]?V4
hatch	=FBe
hatchback	BFCc
határidő	EHIa
hauptforderung	<,q9
haus	De3B
haus !	DcE>
haushalt	;:@l
hausratversicherung	A<7i
hausverwaltung	P0ST
hausverwaltung sie	eF==
haut	;;>j
have _ #	0?Te
have _ account	LMe8
have _ bill	9OfJ
have _ by	CHAg
have _ card	aJ8S
have _ debit	]JR;
have _ direct	3FYV
have _ file	aHT;
have _ not	HVT@
have _ off	Wd>2
have _ pay	@dK?
have _ payment	FG=c
have _ receiv	NM>c
have _ the	<bS8
have _ their	4LaS
have _ this	^[8B
have _ to	^N7T
have _ us	@N^J
have _ waiv	PV=P
have _ your	aRHA
have a	9D[S
have a direct	:MaM
have already	<HSR
have already paid	@JXM
have another	GIaA
have been	][<9
have been waiv	QaC8
have bill	aE?D
have bill your	aE?D
have cancell	<]LL
have come	aJG?
have credit	DaDE
have credit this	DaDE
have decid	DT[=
have decid not	HVT@
have had	XGX9
have had your	YGS>
have it	GJAg
have it by	KLDa
have left	AJf:
have left the	GJc<
have no	HC9d
have not receiv	NM>c
have noth	aO<E
have noth to	bP=A
have on	aHT;
have on file	aHT;
have paid	T1KY
have paid their	4LaS
have paid this	Y5N>
have receiv	^B9X
have receiv your	^B9X
have refund	cDAF
have refund this	cDAF
have the	=AKa
have this	G??d
have to	G[<Z
have to pay	@dK?
have waiv	?dB<
have waiv this	Ea<C
have written	Bb@C
have written off	DeA:
have you	FKaC
have your account	LMe8
have your card	bK>I
have ¤	;DWX
have ¤ #	;DWX
haven	>?>g
haven't	;CCf
haven't _ up	?G?c
having	6DWb
hay	?PF^
hay _ pagarla	GLa?
hay _ que	Ua@A
hay que	>HYN
hay que pagarla	GLa?
haya	/Bda
hb	@BFe
hb #	ACGd
hd	DEFa
he	:C;l
he's	BGEb
head	<@;h
health	c1?P
health _ has	TMU@
health _ member	WLU9
health club	WLU9
health club member	WLU9
health fund	@FZM
health plan has	TMU@
hear	?E@h
hear from	CNHa
heat	>6<j
heathrow	=KFc
heb	:=?i
hebben _ betal	ZFU+
hebben _ geschrapt	;^S4
hebben de	6YMX
hebben uw	ZFU+
hebben uw betal	ZFU+
hebben we	46YY
hebben we geschrapt	?=f<
hebben wij	Dc6X
heben	Tc9B
heben wir	Tc9B
hebesatz	GEEa
hebt	>Bk@
hebt _ geen	HIa?
hebt betaald	9Cm/
hecho	-3Pg
hecho :	AJEa
hecho despué	INd:
hecho en	<Gk=
hedge	E?@g
hedge _ and	FAFb
hedge cut	FAEc
hedge cut and	FAFb
heeft	V>WF
heeft _ al	l?<1
heeft _ boete	Ja7X
heeft _ de	@6aF
heeft _ deel	:NfE
heeft _ een	IJBa
heeft _ nota	aFFA
heeft _ ons	;M^W
heeft _ openstaande	X<]-
heeft _ tego	i>9B
heeft de	OaX4
heeft de boete	Ja7X
heeft deze	gE?A
heeft deze nota	aFFA
heeft dit	aM<H
heeft een	^>X1
heeft een deel	@NbH
heeft een tego	i>9B
heeft geen	d?1X
heeft het	cJ=E
heeft ons	^@7Z
heeft onze	K>^6
heeft op	A:aK
heeft u	O=]E
heeft u al	b@H<
heeft u ons	>OcJ
heeft zijn	:<m6
heel jaar	[LZ>
heer	7;6r
heffingen	F>@d
heimkosten	U<g/
heizkosten	;=9j
heizöl	@@Fc
helaa	I<^K
held	L.iE
held _ #	BKBa
held _ admission	aIT:
held _ zero	7?k6
held for	:>aM
held in	kH?5
held on	^L>G
held once	GIaF
held since admission	aIT:
held ¤	7?k6
held ¤ zero	7?k6
hele _ is	59iB
hele bedrag	dP:D
hele bedrag is	ACb@
helemaal	_;S0
helemaal bij	a<S7
helft	&2eT
helft tussen	DIaB
hello	@:<i
help	8B<l
hem	7a[<
hem zelf	AMbD
hemo	ag4<
hemo _ #	rJ0?
hemo _ cargar	CJaI
hemo _ esta	3k<9
hemo _ la	Wd68
hemo _ su	_@JF
hemo cargado	eIF9
hemo cobrado	qG/I
hemo condonado	Bd?=
hemo enviado	YG<[
hemo podido	;Dn7
hemo podido cargar	CJaI
hemo recibido	^9FO
hemo recibido el	T>JV
hemo recibido su	_@JF
hen	<;XP
henk	VM=Z
her	BW<a
her _ for	:bBC
her _ on	?HLe
here	*BSd
here's	R<OX
here's the	J@VS
herinner	1/P^
herinner _ #	?H3o
herinner _ niet	LFaI
herinner als	LFaI
herinner als niet	LFaI
herr	9;8s
herr j	BJKa
herrn	=6=m
herroep	3j==
herroep verwerkt	3j==
hersteller	gB3L
het _ #	;CCd
het _ ?	CKm2
het _ bedrag	TPS@
het _ betaald	QIU7
het _ betaalt	ZBW-
het _ bij	QEa=
het _ blijft	9A^R
het _ dan	CH9f
het _ dat	_CQ=
het _ de	=GUY
het _ eerst	ALe9
het _ heeft	?aFA
het _ het	=KcG
het _ kan	7:o7
het _ komt	DIaB
het _ krijgt	V9aG
het _ mijn	HLc=
het _ niet	@,]W
het _ om	:GT^
het _ ons	]N>W
het _ op	S=DZ
het _ over	;FaU
het _ papier	?a>G
het _ rechtstreek	bIA@
het _ risico	?Mf=
het _ rond	=NcI
het _ scheldt	Be<:
het _ seizoen	?FSV
het _ staat	?HXQ
het _ uw	@=aS
het _ van	]W9M
het _ veel	CIe9
het _ via	bF@@
het _ voor	J=aL
het _ vóór	@KaE
het _ wordt	_J;Q
het _ zit	bJ@E
het _ ¤	[MW=
het abonnement	>H^S
het bedrag blijft	FJa@
het bedrag gaat	TF5^
het bedrag in	_M<R
het bedrag is	]>KF
het bedrag rond	=NcI
het bedrag van	@EUU
het bedrag wordt	bKHF
het beroep	E@[M
het bestuur	6L_I
het bestuur scheldt	Be<:
het betaalbewij	?Kf=
het betalingskenmerk	=CJ]
het boeken	[CM5
het briefje	L^=O
het cak	=aY:
het cjib	D;k4
het collegegeld	TF_3
het collegegeld wordt	aM@I
het dak	CJaA
het eerst	fG>:
het eigen	?Mf=
het eigen risico	?Mf=
het factuurbedrag	YAQ>
het factuurbedrag is	bL>J
het factuurnummer	:B9i
het gaat	UB>Z
het gaat om	?IFa
het geld	?>l6
het geld gaat	E@b/
het hele bedrag	ZS?J
het huis	2r;.
het in	<IQW
het in mijn	HLc=
het kantoor	@FTY
het leerlingenvervoer	TMa:
het lesgeld	_BT0
het lidmaatschap	AEcB
het loket	HI@^
het loon	b<K;
het niet	@?aJ
het nieuwe	b<FI
het nieuwe bedrag	bHG<
het nieuwe seizoen	?FSV
het ocmw	o5G1
het ocmw komt	DIaB
het ophalen	OFZ8
het ophalen van	[IM:
het oud	?a>G
het oud papier	?a>G
het oude	9IZN
het reisbureau	dC@9
het restant	ELj:
het restbedrag	;bT5
het saldo	;@Va
het te	CIe9
het te veel	CIe9
het tego	j>:5
het verbruik	e@B3
het verbruik niet	LC[7
het verschil	CJbF
het volgende	BGCa
het werk	G=j5
het zelf	<JaJ
het zelf over	ALaB
het ziekenfond	^CJ?
het ziekenfond betaalt	dL:D
het ziekenhui	K>^B
het ziekenhui betaald	;Nf?
hetzelfde	B?i5
heuer	9^9X
heur	2^HG
heur _ l'avance	JFa?
heur à	JFa?
heur à l'avance	JFa?
hey	@A<j
hi	B87r
hi sue	YLW=
hi tom	TNZ@
hi tom your	TN[<
hicap	XBa9
hier _ mehr	EI_<
hier nicht	EI_<
hier nicht mehr	EI_<
hierbij	>CQ[
hiermit	;V^=
hiermit _ und	B7k@
hiermit zurück	Fb<B
hierover	CHGa
high	:@N^
hij	Fa9S
hilfe	b<;F
hilft	?;Bd
hill	=>?h
him	;@9l
hin	EB>a
hinfällig	1{60
hinfällig bitte	<k7<
hinterlegt	MBo+
hinterlegten	g>D9
hinterlegten _ verrechnet	cH;@
hinweise	B?;i
hire	H?5o
hire _ #	CFEa
hire _ ¤	:G9m
hire charge	:G8n
hire charge ¤	:G9m
hire ¤	IJFa
hire ¤ #	IJFa
his	5:Mb
hiver	=CDa
hizo	Ia>L
hm	B?@g
hm revenue	DBBc
hnos	AACb
ho	?c)a
ho _ le	Eg?5
ho sbagliato	FbD<
hochachtungsvoll	@<Af
hoeft	e]:4
hoeft _ aanslag	=h9L
hoeft _ meer	He@@
hoeft _ niet	^P;J
hoeft _ over	hAA<
hoeft _ te	dQ56
hoeft deze	Zb0;
hoeft deze aanslag	=h9L
hoeft dus	Y?XB
hoeft niet	jY11
hoeft niet meer	He@@
hoeft niet over	hAA<
hoeft niet te	dQ56
hoeft u niet	aTH2
hoekstra	<:>m
hof	?;<f
hogar	N=OX
hogar #	AFBc
hogar # #	BIJa
hogar _ #	BIJa
hoi	K<Cd
hoja	><@o
hoja #	BJKb
hoja # de	BJKb
hoja _ de	BJKb
hola	H>La
hola carmen	YMU<
hola carmen :	YMU<
hold	B1^U
hold _ back	^K<X
hold _ card	L@o/
hold a card	NIe<
hold for	[MV>
hold no	7:YT
hold your	DLGa
holder	:=Dg
holen	jI<E
holen _ uns	dKB=
holen wir	mJ@2
holen wir uns	dKB=
holiday	:BHc
holiday :	MPaA
holli	Y?=R
hollinshaw	BCCb
hollow	CABf
home	I0=m
home #	9EBk
home insurance	BG=e
home on	@KLa
homeowner	9=@k
hon	>;?i
hond	;?Ak
hondenbelast	=:]W
honor	EaC@
honorair	aB5Q
honorar	bU7?
honorario	I<8f
honorario de	ADEa
honorarium	X>RJ
honorarnote	0Mo)
honoré	JCb>
hoofdsom	=7^R
hoofdsom _ staan	GBc:
hoofdsom blijft	GBc:
hoofdsom blijft staan	GBc:
hoogachtend	@=Af
hoor	ZC?W
hora	B5[V
hora :	>IdE
hora : #	>IdE
hora _ #	9EQY
hora _ el	HNa>
hors	"0vH
hors _ :	>GaH
hors _ automatique	6Lm5
hors délai	I<f=
hors forfait	=FDc
hors prélèvement	2Gs.
hors prélèvement automatique	6Lm5
hospice	@DIa
hospital	SM3]
hospitalisation	=G_J
host	??>h
hostel	DBFc
hot	GCIa
hotel	::>n
houd	<>j4
houden	UHa;
houden _ de	GHc>
houdt	SE?Z
hour	8VHZ
hour : ¤	OHa@
hour _ are	DMb@
hour _ charg	IJaA
hour notice charg	IJaA
hous	P==_
house	-^'W
household	T?:[
how _ pay	A5TV
how _ read	Bd?<
how to	/ZRO
how to pay	25WY
how to read	Bd?<
how your	A_>U
hr	>@Q^
hrb	AAAd
hrb #	AAAd
hrs	H5ZV
hst	<<De
hst #	FEFd
ht	@1Aj
hu	:GDe
hu _ #	<IEc
huber	N:>b
hubiera	E^M?
hugo	X;8a
huis	*k+F
huisdierplan	]HP:
huissier	C=aG
huitaine	<Ef@
hun	>@[N
hund	S8>^
hundesteuer	B6Pb
hut	;HAh
huur :	YH>N
huur _ #	RFZ<
huur _ ontvangen	aGJ9
huur _ op	GK=]
huur april	8Ei9
huur mei	gDC4
huur van	]E8T
huurder	?E_I
huurdersnummer	ANAa
huurverhog	?J<b
huésp	DAf9
hw	GA?b
hw #	GA?b
hydro	><<h
hygienist	YJR>
hygienist _ #	ZJR<
hygienist visit	YJR>
hygienist visit #	ZJR<
hypothécaire	bGL/
hälfte	3FjA
hälfte der	<Ie?
hè	jA;;
höchsten	AJ>e
höhe	YUJ?
höhe gutgeschrieben	:dDC
i	G?Qa
i # euro	8aGP
i # ¤	RE]?
i _ #	@LJa
i _ :	UGV?
i _ ?	IJa@
i _ con	5KkD
i _ delle	ILi4
i _ di	8Fu-
i _ euro	8aGP
i _ non	X]>@
i _ pagamenti	[FQ4
i _ the	8YNV
i _ this	?FTX
i _ vanno	EL@a
i _ verranno	XJ=Y
i _ you	_B?F
i _ ¤	RE]?
i consumi	VGV8
i d	g@V3
i diritti	YG^9
i e	HL:b
i e #	GM:j
i know	IHCa
i pagamenti delle	JMa=
i pedaggi	aIO;
i suoi	Z>MI
i suoi pagamenti	[FQ4
i termini	><[P
i'd	@ONW
i'd _ the	GT[>
i'd put	GT[>
i'd put the	GT[>
i'm	:=:m
i've	TT?S
i've _ you	FaV4
i've put	fFD8
iban	S3n7
iban :	8Ew)
iban _ #	TC3V
iban de	>LKc
iban de #	>LKc
iban errato	FHb9
iban it	aF7E
iban it #	aF7E
ibi se	eK=>
ich	>]4^
ich _ mich	CfA5
ich ermächtige	EKb@
ich ermächtige die	EKb@
ich hab	=a<J
ich hab mich	CfA5
ich mir	bFF?
ich nicht	H_?N
id	h+"L
id #	=KNd
id # #	=KNd
id _ #	SE&b
ideal	k>e"
ideal _ #	qK:/
ideal _ afgebroken	=Ec@
ideal _ betalen	IK:d
ideal betaald	lM4;
ideal betal	8Dh;
ideal betal afgebroken	=Ec@
ideal te	IK:d
ideal te betalen	IK:d
idraulica	N;Ja
idrico	?GL]
ie	eH:A
ie #	fH:@
ie # zzz	_K>F
ie _ zzz	_K>F
iets	A6VY
if	8FUc
if _ #	KN>b
if _ already	>Ll7
if _ are	GJBa
if _ by	DKCd
if _ had	NNa@
if _ is	FGEc
if _ isn't	FLEa
if _ paid	GL2m
if _ pay	/K_O
if _ rather	IMa@
if a	LK?_
if it	AIGb
if not	LMAa
if paid	@HOX
if this	:DUZ
if this is	JIFa
if you	<D_P
if you already	?NdE
if you had	NNa@
if you pay	/K_O
if you'd	FIaD
if you'd rather	IMa@
if you're	BIFa
if you've already	KMc:
if your	7JhC
ignore	9^RF
ignore _ bill	?k90
ignore _ invoice	Ib:E
ignore _ one	IcD=
ignore if	DL9g
ignore the	PFb4
ignore this	6cIF
ignore this bill	?k90
ignore this invoice	Ib:E
ignore this one	IcD=
igual	a0]?
ihn	R?AZ
ihnen	6eHO
ihnen _ #	;7Ra
ihnen _ betrag	FBeE
ihnen _ die	G7_V
ihnen _ uns	9@k<
ihnen alle	KJi8
ihnen am	?;VV
ihnen am #	?;VV
ihnen den	<WXI
ihnen die	ECl6
ihnen eine	NNBa
ihnen erlassen	>dC5
ihnen in	Q^=?
ihnen irrtümlich	Ha>G
ihnen liegt	<IZW
ihnen nach	HBi7
ihnen nicht	E@UX
ihnen zu	aGR9
ihr	_=IN
ihr _ :	1A[O
ihr _ auf	KHb=
ihr _ aus	VAX?
ihr _ de	aMR?
ihr _ deckt	a>N6
ihr _ hat	S@WK
ihr _ im	QE7Z
ihr _ ist	UXQ<
ihr _ läuft	FFe:
ihr _ nicht	H<OX
ihr _ weist	;b>X
ihr _ wird	^:b5
ihr _ wurde	A8M^
ihr _ zahlt	gHK;
ihr _ zum	gB;8
ihr abo	>GAc
ihr abschlag	aNH@
ihr anteil	J=I[
ihr anteil :	?FJZ
ihr antrag	KHb=
ihr antrag auf	KHb=
ihr arbeitgeber	o;C,
ihr austritt	<_Y3
ihr beitrag	YD?Z
ihr bisherig	6=k?
ihr dauerauftrag	a;V2
ihr dauerauftrag deckt	aAF=
ihr dauerauftrag läuft	FFe:
ihr eigenanteil	4CZ[
ihr eigenanteil beträgt	;Kh9
ihr guthaben	d2Q%
ihr guthaben von	[GN7
ihr kartenkonto	:aS=
ihr konto	^5PD
ihr konto de	aMR?
ihr konto ist	S8UI
ihr konto wird	eMF:
ihr kundenkonto	a@X:
ihr kundenkonto ist	]@[4
ihr lastschriftmandat	JHa=
ihr neuer	?K:f
ihr verbrauch	8C:g
ihr widerruf	G[P<
ihre _ #	@D=g
ihre _ :	:=Oa
ihre _ am	ZE7V
ihre _ aufbewahren	F>aD
ihre _ bereit	[CQ4
ihre _ bezahlt	aEAJ
ihre _ bis	@N>g
ihre _ bitte	9f>E
ihre _ die	aI8[
ihre _ erstattet	FEg=
ihre _ für	KE>a
ihre _ haben	D5k8
ihre _ keine	@q*C
ihre _ rechnung	+JcY
ihre _ sie	lD5:
ihre _ vom	Z5d2
ihre _ von	;7_K
ihre _ zu	bL=E
ihre _ zur	<LeA
ihre _ übernimmt	WMW=
ihre ablage	DaA?
ihre abschläge	c;BE
ihre abschläge haben	UCS<
ihre anschluss	C;ZK
ihre anzahlung	:=q,
ihre bank hat	HMc<
ihre hausverwaltung	eF==
ihre hausverwaltung sie	eF==
ihre karte	SNZ@
ihre konto	iG>7
ihre konto am	aMB@
ihre kosten	EC?c
ihre krankenkasse	Y7SG
ihre krankenkasse bezahlt	aEAJ
ihre krankenkasse erstattet	HEd@
ihre krankenkasse zahlt	aNAE
ihre kreditkarte	aFR7
ihre kündigung	<]RH
ihre kündigung haben	?DYN
ihre letzte	<KFd
ihre letzte rechnung	>MNa
ihre miete	eL=?
ihre steuer	CYY4
ihre unterlagen	LdI0
ihre unterlagen aufbewahren	F>aD
ihre unterlagen keine	Da>J
ihre versicherung	X:8a
ihre versicherung hat	XCT>
ihre vorauszahlungen	?FaM
ihre zahlung	T6KU
ihre zahlung vom	a:U5
ihre zahlung zu	bL=E
ihre zahlung zur	<LeA
ihrem	]AR?
ihrem _ abbuchen	AIo,
ihrem _ abgebucht	cGH;
ihrem _ at	iKG8
ihrem _ bank	EMaE
ihrem _ bei	gNC@
ihrem _ belastet	bGE@
ihrem _ de	cKN1
ihrem _ eingezogen	UI=a
ihrem _ per	aJFD
ihrem _ verrechnet	aDCL
ihrem ausscheiden	=Df>
ihrem e	EMaE
ihrem e bank	EMaE
ihrem girokonto	iH@<
ihrem girokonto belastet	aIJA
ihrem guthaben	i@=B
ihrem gutschein	aJJ>
ihrem konto abbuchen	AIo,
ihrem konto abgebucht	cGH;
ihrem konto at	iKG8
ihrem konto bei	gNC@
ihrem konto de	aLO3
ihrem postkonto	bJBE
ihren _ !	EH:c
ihren _ :	>k@/
ihren _ an	9@^H
ihren auftrag	DF:e
ihren dauerauftrag	c;J=
ihren lasten	<9_J
ihren vertrag	ONb>
ihren wunsch	FDb>
ihrer	aLS7
ihrer _ ab	kFG.
ihrer _ abgerechnet	VAW?
ihrer _ abgezogen	bG=H
ihrer _ ist	GaR:
ihrer _ nicht	<=j;
ihrer _ verrechnet	TGS?
ihrer _ vom	b=I;
ihrer _ von	Zb6E
ihrer _ wird	:@fC
ihrer _ zurückgewiesen	:MfJ
ihrer bank	K@YN
ihrer bank nicht	>Ed@
ihrer bank zurückgewiesen	:MfJ
ihrer beitragsrückerstattung	TGS?
ihrer beitragsrückerstattung verrechnet	TGS?
ihrer gebäudeversicherung	cI@A
ihrer gebäudeversicherung ab	cI@A
ihrer information	Rc;>
ihrer karte	6Dk7
ihrer kasse	f@>;
ihrer kaution	k@4;
ihrer krankenkasse	TAd1
ihrer krankenkasse abgerechnet	QAa@
ihrer krankenkasse ein	IJc;
ihrer kreditkarte	a?L9
ihrer kreditkarte ist	PDS=
ihrer versicherung	BJf8
ihrer zahlung	Y9R0
ii	R6>W
iii	S;:W
ik	,dA]
ik _ de	FN@_
ik _ het	W[;I
ik had	GaD;
ik niet	Ef<:
ik nog	A:bB
il # #	JaHK
il # %	9CLa
il # agosto	_FJ=
il # del	_JT7
il # febbraio	a>+]
il # gennaio	G?;i
il # giugno	hBD;
il # luglio	>IZU
il # maggio	e3J?
il # marzo	l<C:
il # ottobre	>DdF
il :	.8eA
il : #	.8f@
il _ %	9CLa
il _ :	fB1J
il _ addebito	YIW9
il _ agosto	_FJ=
il _ al	?=aK
il _ appartient	KIc?
il _ archivio	CYQ@
il _ assegno	UEU=
il _ cauzionale	BEdD
il _ con	FEl-
il _ conto	U?SF
il _ copre	?Je;
il _ credito	_7S7
il _ debito	=F?e
il _ del	Q8aG
il _ della	Z-C^
il _ di	[@W@
il _ documento	aH=A
il _ e	DG?b
il _ entro	LN5k
il _ era	H@b>
il _ febbraio	a>+]
il _ gennaio	G?;i
il _ giugno	hBD;
il _ gli	@IaA
il _ il	aI7T
il _ in	N:YK
il _ la	:EdJ
il _ le	=l39
il _ luglio	>IZU
il _ maggio	e3J?
il _ manque	@D8f
il _ marzo	l<C:
il _ nella	C@@b
il _ ordine	Va@F
il _ ottobre	>DdF
il _ paga	=IbH
il _ per	;XAa
il _ premio	KKb@
il _ regalo	^CK8
il _ resta	R9E]
il _ reste	TCc1
il _ rinuncia	;i;6
il _ si	4CPb
il _ sollecito	DFcA
il _ tv	XHU5
il _ va	/8aS
il _ verde	FFd:
il _ viene	EGf5
il _ ¤	cK<R
il _ è	ONX?
il bollettino	_;?[
il bollettino allegato	_B@T
il bollettino non	aFM<
il bonifico entro	NO?a
il buono	^CK8
il buono regalo	^CK8
il canone	^9Y*
il canone di	NJa?
il canone tv	XHU5
il canone è	WDT@
il capitale	K<]S
il cassiere	WGS?
il cliente	S9h6
il codice	:CZO
il comune	M7KZ
il comune copre	?Je;
il comune di	EL_@
il condominio	aBY1
il condominio non	=El:
il conguaglio	[<T>
il consumatore	IJaD
il conto	8aHJ
il contratto	BCCd
il contributo	1Dq<
il corriere	F=i2
il corso	[cE3
il corso di	[cE3
il credito	f2<V
il credito di	W8R=
il creditore	?H]P
il danno	d?@<
il debito	NY>W
il deposito	D@l7
il deposito cauzionale	BEdD
il dipendente	hB:9
il direttivo	=YPG
il direttivo le	@h4?
il direttivo non	J3kB
il diritto	FH@a
il finanziamento	B?aJ
il giorno	oDW.
il giorno #	oIV,
il manque	1>U^
il manque #	8Fh>
il martedì	BG=d
il modulo	=IbH
il modulo allegato	HMf:
il ne	Q@7a
il nido	NCb=
il nostro	aG?E
il nous	6>S[
il numero	<?Ha
il numero verde	FFd:
il pagamento della	9Gj7
il pagamento di	f=Q,
il pagamento in	D@ZM
il pagamento è	7LLf
il precedente	GFa?
il premio	^:W@
il premio non	GAaF
il premio viene	TMa<
il presente documento	aH=A
il presente sollecito	FFd=
il preventivo	JFaB
il proprietario	TZF7
il proprio	F?aB
il proprio archivio	F?aB
il prossimo	RI9^
il pullman	?G^H
il reclamo	HGi4
il reclamo non	HGi4
il reste	<?Ja
il reste #	>@Ec
il resto	?Ke<
il ricorso	<bT,
il ricorso al	H@ZK
il rid	DLd;
il rimborso	9=z)
il rimborso al	CMaA
il rimborso del	G@cB
il saldo	F1XY
il saldo della	O7b?
il servizio	<HXS
il suo assegno	UEU=
il suo bonifico	VBZ=
il suo conto	V?TB
il suo credito	_7S7
il suo debito	=F?e
il suo ordine	Va@F
il suo pagamento	WGY/
il tecnico	bEE<
il termine	9@=i
il termine di	CHAa
il ticket	:aOQ
il totale	[M@N
il veicolo	IAe8
il verbale	@aV9
il verbale è	Ba@E
il versamento	5W@a
il vous	DPg6
il vous appartient	KIc?
il vous reste	FLf;
ilaria	EDGa
illustration	7lA5
illustration only	7lA5
ils	==p2
im	>>XZ
im _ #	?C@e
im _ :	TF9]
im _ des	HHBa
im _ nicht	ADg2
im _ service	XGR?
im _ von	Ue6:
im _ zu	5?Ta
im betrag	C@9g
im foyer	FK5j
im full	XGR?
im full service	XGR?
im rückstand	1DbI
im vereinsheim	DJAa
im vorau	_?T<
im vorau zu	9CaM
imke	A?Ce
immer	WA=[
immeuble	aH;Z
immobilière	CB>c
immondic	CDFd
immédiate	VEU?
immédiate _ par	DFaB
immédiate refusée	DFaB
immédiate refusée par	DFaB
immédiatement	D=g;
impaga	89Ib
impagada	&:gS
impagado	-AJa
impago	:2o?
impago de	FGbF
impayé	)4mD
impayé _ #	>HZR
impayé _ de	DK@a
impayé est	DK@a
impayé est de	DK@a
impayée	4<bT
impfung	;CGf
impianti	a;5[
implante	OE>c
imponibile	<:U_
imponible	D@Eb
import	?CU^
import vat	CDEc
important	815q
important information	B<Bc
importe #	3HL_
importe :	4//v
importe : #	700s
importe _ #	*)'~
importe _ :	6Ak;
importe _ a	Dc[5
importe _ abonar	N=aC
importe _ cargará	dODD
importe _ de	W5B_
importe _ en	h@;A
importe _ la	O=a3
importe _ pagar	aGV1
importe _ zero	c?>C
importe a	_FT0
importe a pagar	aGV1
importe completo	^GP>
importe completo de	^GP>
importe de	T6SM
importe de #	@OCd
importe de la	R=^2
importe declaración	E/Hf
importe declaración de	E/Hf
importe pendiente	DUh(
importe pendiente :	6Bq/
importe pendiente zero	c?>C
importe que	fT:6
importe se	aFM5
importe se cargará	dODD
importe sin	D>cI
importe sin abonar	D>cI
importe total	[Z:B
importe total de	aS?I
importe ya	]a<L
importi	SIX?
importi _ sospeso	X?W3
importi in	X?W3
importi in sospeso	X?W3
importo	LaO=
importo #	R"2_
importo :	]?8V
importo _ #	2OXN
importo _ :	U4NP
importo _ al	WK?[
importo _ nuovo	<=gA
importo _ pagare	<?j8
importo _ più	EaB@
importo _ sospeso	a5]5
importo _ versare	i<@;
importo _ zero	Hm*2
importo _ ¤	+YaG
importo chf	<c3B
importo da	b4R/
importo da pagare	<?j8
importo da versare	i<@;
importo di	<=gA
importo di nuovo	<=gA
importo dovuto	3Uj)
importo dovuto :	U4NP
importo dovuto ¤	/^b.
importo in	^5[5
importo in sospeso	a5]5
importo non	EaB@
importo non più	EaB@
importo residuo	d(Z-
importo residuo #	88n2
importo residuo zero	n23>
importo ¤	*^Fa
importo ¤ #	A0WU
impos	JLCa
impossible	,8v/
imposta	H6Hc
imposta _ bollo	<=Ja
imposta _ debito	[CP;
imposta _ fonte	MLZ>
imposta a	[CP;
imposta a debito	[CP;
imposta alla	MLZ>
imposta alla fonte	MLZ>
imposta di	8;Fg
imposta di bollo	<=Ja
imposte	K0Ba
imposte _ onorari	^AS3
imposte e	]>R7
imposte e onorari	^AS3
imprescindible	:?m0
impresión	>ZT;
impresión mecánica	FF_@
impreso	<F]V
impuesto	D<6l
impuesto de	?FFe
impuesto sobre	ACAc
imputation	_DV3
imputé	o<>.
imputé _ la	hC>;
imputé _ votre	fA==
imputé sur	m=97
imputé sur votre	fA==
impôt	Nb2L
in # giorni	?IYO
in # payment	CPFa
in # termijnen	ZM?R
in # was	>H]L
in # will	bOCH
in _ :	^W;I
in _ ;	AEl3
in _ a	h62P
in _ account	ROY?
in _ all'isee	>e8>
in _ alla	SG=^
in _ alle	NN>a
in _ amount	b@ED
in _ and	@PJ^
in _ app	V?XC
in _ bestuurder	[CP5
in _ bite	BKEa
in _ but	DGg6
in _ c	X@V(
in _ canoni	LJa>
in _ card	^OU?
in _ con	O:e7
in _ dal	-ArC
in _ dalla	fI=:
in _ del	>GH]
in _ della	=Gc?
in _ di	6:jE
in _ diretta	hG8C
in _ en	JNe:
in _ entro	Y>^=
in _ envelope	ELCa
in _ er	=c;R
in _ erhalten	cGF:
in _ for	bHDA
in _ form	CMg<
in _ from	aK<M
in _ g	YHR>
in _ gebracht	^W=7
in _ geheel	XCO@
in _ giorni	?IYO
in _ grazie	aL>G
in _ hall	>HJe
in _ huisdierplan	]HP:
in _ höhe	[W=C
in _ il	aQS;
in _ incasso	jE8;
in _ insufficiente	AJe;
in _ j	ID_9
in _ jahr	TJc9
in _ keer	aC6Z
in _ la	87lJ
in _ le	=aN6
in _ nebenkosten	VDY8
in _ nessun	Ca?@
in _ no	SC;^
in _ non	,BpW
in _ nächsten	cV==
in _ o	EG5k
in _ of	6UUO
in _ or	IMc<
in _ overzicht	I<d?
in _ paga	^@M:
in _ payment	<M[U
in _ per	@KYT
in _ plaat	BAc>
in _ please	@eH7
in _ praxi	EGj5
in _ raten	aL?N
in _ risparmia	BJg8
in _ see	aSE@
in _ settlement	c;N<
in _ so	T:a7
in _ summe	CL>d
in _ termijnen	l@I+
in _ thank	aKG@
in _ uw	MHa>
in _ virtuale	?F[L
in _ was	>H]L
in _ wird	aO=Q
in _ within	IFc@
in _ ¤	R3p*
in a	>A:j
in acconto	0Jn@
in addebito	s=3(
in advance	9HM_
in agenzia	aK9W
in and	aH<P
in arrear	EG9g
in assenza	GKaA
in assenza di	GKaA
in attesa	2<s/
in attesa di	?Gi7
in automatico	eEGA
in automatico dalla	fI=:
in autopay	R@b5
in autopay and	<IRV
in autotutela	FeN6
in banca il	cHF<
in bar	UCX6
in bar erhalten	cGF:
in base	=dE=
in base all'isee	>e8>
in bij	8Ip<
in bij uw	7Hl>
in bolletta	CDi4
in busta	^?DK
in busta paga	_AN3
in by	>GDe
in c	VCV*
in c c	VCV*
in cash	G=K]
in cash j	XJO?
in caso	H=VR
in caso di	<=YS
in contanti	a>]+
in contanti con	CNaC
in contanti g	YHR>
in contanti grazie	dL?;
in conto	Q:OQ
in conto :	VE0a
in conto canoni	LJa>
in conto e	@MUT
in conto il	YFW8
in conto non	0Hu1
in conto risparmia	BJg8
in contract	[CP8
in contract bestuurder	[CP5
in corso	dKD?
in court	fH?<
in credit	bM9J
in credit by	TU:S
in credit so	a<BK
in data	aVI?
in data #	^WJ;
in de	aS>K
in de app	8D_L
in de incasso	jE8;
in de plaat	BAc>
in debit	-GnE
in december	>AAd
in den	RG5d
in den nebenkosten	VDY8
in den nächsten	cV==
in der	G1PY
in der app	]CL;
in der praxi	EGj5
in dieci	A=]K
in diesem jahr	TJc9
in difetto	AG?a
in dit	D9NX
in dit overzicht	I<d?
in drei	UH?a
in drie	aG:K
in ebill	U9b;
in einer	BK<f
in einer summe	CL>d
in en	DLa?
in ending	VKU?
in ending #	VKU?
in error	At17
in error please	Gf?9
in force	BMLa
in forma diretta	fG:F
in full	ne>"
in full #	>c@A
in full :	Ce:>
in full on	QX?P
in full or	IMc<
in full see	aSE@
in full settlement	c;N<
in full thank	aKG@
in full ¤	aH>K
in garanzia	Cn+2
in giornata	GBc?
in het	a@:L
in höhe	C=aD
in ihrem	3<fN
in ihrem e	EMaE
in its	bI>A
in january	9FAk
in mancanza	E>Dc
in mancanza di	JFaA
in march	<VKa
in march please	ANaH
in meno	WH;]
in misura	>>n0
in misura insufficiente	AJe;
in modo	?F[L
in modo virtuale	?F[L
in mora	HDBa
in natura	4m;4
in november	EC@a
in october	?C@e
in omaggio	:a^;
in one	IKCa
in ons	;9[R
in op uw	aN?J
in our	MC8c
in parte	(=tD
in più	]9^<
in place	??k7
in place of	DBc=
in question	HHa@
in questo	LN[>
in rechnung	??p.
in regola	W,c0
in reken	TOT/
in reken gebracht	^W>.
in ritardo	A=aM
in sachen	>>;d
in scadenza	>K]O
in scadenza il	>K]O
in sede	=M_T
in segreteria	8AR[
in sospeso	a/^(
in studio	^IV4
in tabaccheria	FH9f
in termijnen	=IX[
in the account	dH?A
in the form	CMg<
in the hall	>HJe
in the post	GaO=
in the ¤	LLd;
in three	>H8l
in tien	c@BF
in tien keer	SK=Y
in tien termijnen	cBK6
in tre	6ETU
in tre rate	8G]K
in twee	NH2e
in twee delen	FL@_
in two	LJ=_
in undici	aHC@
in undici rate	aHC@
in unica	[HW=
in unica soluzione	[HW=
in unserem	BK=c
in uw	A8m/
in uw huisdierplan	]HP:
in vier	]F<T
in voller	[XA>
in voller höhe	[XA>
in your	U8PN
in your account	VF>T
in your app	TN[<
in your card	^OU>
in zijn	XCO@
in zijn geheel	XCO@
in zwei	aN?H
in zwei raten	aNCE
in ¤	C7dE
in ¤ #	C7dE
inactivo	)9w4
inbegrepen	EA;f
inc	;:=k
incassa	^FI@
incassant	cLM=
incassant id	cLM=
incassare	FCf3
incassare _ #	;Gd=
incassare _ consegna	FI^>
incassare alla	FI^>
incassare alla consegna	FI^>
incassare ¤	;Gd=
incassare ¤ #	;Gd=
incassata	{'/*
incassata _ #	aI]3
incassata il	iIA7
incassata tramite	bKAB
incassato	~-0"
incasseren	r/X&
incasseren _ #	kD77
incasseren _ op	cGE;
incasseren deze	8CgB
incasseren het	bDCA
incasseren we	_GR;
incasseren wij	X>_3
incasseren ¤	kD77
incasseren ¤ #	kD77
incassi	g=9A
incassi del	hD>7
incasso	O4l=
incasso #	h=B:
incasso # #	UE^5
incasso :	JDk,
incasso : ja	fM<B
incasso : nee	1Go9
incasso : ¤	;If>
incasso ?	AOaJ
incasso ? dan	AOaJ
incasso _ #	a:M?
incasso _ :	:Fh9
incasso _ dan	AOaJ
incasso _ de	<Km6
incasso _ in	CNaD
incasso _ ja	fM<B
incasso _ nee	1Go9
incasso _ u	=Ho1
incasso _ vóór	ZK^5
incasso _ zero	-EtB
incasso _ ¤	;If>
incasso deze	:IOa
incasso en	MLa>
incasso gaat	CNbD
incasso gaat in	CNaD
incasso is	6Jn7
incasso krijgt	BKb@
incasso krijgt u	BKb@
incasso mislukt	9?fG
incasso niet	T?S3
incasso op	pJ>3
incasso op #	pJ>3
incasso van	P<BY
incasso van #	2CHf
incasso vanaf	@Kb=
incasso ¤	U;Y.
incasso ¤ #	hA?0
incasso ¤ zero	-EtB
incassobureau	48[R
incassodatum	y=9)
incassodatum #	y=9)
incassodatum # #	o@95
incassodatum _ #	o@95
incassokosten	/2h;
incl	9@=n
inclu	EK>a
includ	L8YO
includ #	DN@b
includ _ this	@L]G
includ _ your	XIa0
includ in	^E]2
includ in this	@L]G
includ in your	XIa0
incluida	q523
incluida en	q523
incluido	Q8^A
incluido _ el	MJ^;
incluido _ la	RI_1
incluido _ su	WIT;
incluido en	U>XD
incluido en la	RI_1
incluido en su	WIT;
inclusief	9>^M
incluye	?>PX
incombe	>>_K
income	?78k
indemnité	>>Bg
indemnité _ pour	GIBa
indemnité forfaitaire	@C@f
indemnité forfaitaire pour	GIBa
indennizzo	9DaI
indennizzo automatico	9DbF
index	ABCb
indicada	X@X8
indicada _ mota	VAU>
indicada j	VAU>
indicada j mota	VAU>
indicando	8J;j
indicati	H9n7
indicato	V^9A
indien	G@8h
indienen	>ACe
indietro	ELd>
indietro l'addebito	ELd>
indique	FI:c
indique _ número	HJ<b
indiqué	@JMa
indiquée	@JZM
indirizzo	CABb
ineen	4<cE
ines	DCBc
infantil	O::c
inferior	FZS;
inferiore	?Z[9
inferiore a	?Z[9
info	Ma1A
infolge	Gh88
información	BB<c
informamo	<LBi
informatie _ betalen	@Ua8
information	Ya7G
information _ no	DaEG
information au	cD<A
information only	Za:9
information only no	DaEG
informationen	C?>c
informativa	aV2J
informativo	[r&&
informativo no	<f@A
informazioni	68R^
informe	=C[U
infortunio	j;@0
infracción	DMBb
infraction	8>?j
infraction :	BKLa
infringement	8VNR
infringement notice	>_OG
inférieur	IdB:
inférieur _ #	IdB:
inférieur à	IdB:
inférieur à #	IdB:
ingebrekestell	>>Ha
ingehouden	c,f"
ingehouden _ de	eC7=
ingehouden _ pensioen	a>P:
ingehouden _ salari	cE8@
ingehouden _ uw	sC:3
ingehouden op	~:00
ingehouden op pensioen	a>P:
ingehouden op salari	cE8@
ingehouden op uw	sC:3
ingeleverd	>cH=
ingeschreven	<=V]
ingeschreven _ de	CABb
ingeschreven bij	CABb
ingeschreven bij de	CABb
ingetrokken	"~V"
ingetrokken _ #	@Z^>
ingetrokken _ deze	DHaG
ingetrokken betaal	DHaG
ingetrokken betaal deze	DHaG
ingevolge	eA;J
ingevolge de	eA=C
ingezetenen	?=?g
ingiuntivo	A>WQ
ingreep	FQ?^
ingresa	aHJ=
ingresada	JKj4
ingresado	AHi8
ingresar	A@aQ
ingresar #	89_K
ingresar # ¤	89_K
ingresar :	7HXP
ingresar : #	7HXP
ingresar _ #	7HXP
ingresar _ ¤	89_K
ingresarla	;Hq0
ingrese	<7lA
ingrese _ importe	>:m;
ingrese el	>:m;
ingrese el importe	>:m;
ingreso	=6Rc
ingreso _ cuenta	<Jf9
ingreso _ la	0LMn
ingreso de	YGP=
ingreso de #	YGP=
ingreso en	/KKp
ingreso en la	0LMn
inh	;<;i
inhoud	Z=T9
inhoud _ salari	a>N<
inhoud op	a>N<
inhoud op salari	a>N<
inhouden	JLm0
inicia	=FaQ
inicio	DFGc
inkasso	2;g<
inkl	4::q
inkomen	<3<l
inkomstenbelast	O?9d
inkomstenbelast #	>@@e
inleveren	41R^
inmuebl	=D?e
innen	h7O*
innen _ aflever	W@U:
innen _ via	d=S5
innen bij	W@U:
innen bij aflever	W@U:
innerhalb	=>M^
innerhalb _ monat	LLAa
innerhalb eine	LLAa
innerhalb eine monat	LLAa
innert	@AG^
inning	_?T<
inoltre	DF=d
inquilino	=?S_
ins	6;Jj
inschrijfgeld	;Qc+
inschrijfgeld vervalt	?ZX.
inscripción	EQY@
inscription	3=<n
inscrit	G=ZM
inside	DaE<
insieme	^5MN
insieme all'affitto	kC79
insoluta	59q/
insolute	>FNZ
insoluto	"M~7
insoluto #	:Fd?
insoluto _ #	-=v0
insoluto _ ¤	;Bj7
insoluto sdd	4?j:
inspection	<EYV
installment	E@4r
installment due	.MhE
installment due #	.MhE
installment paid	]NT8
installment paid #	]NT8
installment ¤	GMFa
installment ¤ #	GMFa
instalment	FK?c
instalment #	MB.d
instalment # :	?MIb
instalment # may	@NLa
instalment # of	cF:C
instalment :	9NDk
instalment : #	8NDj
instalment _ #	1J9v
instalment _ :	<J?h
instalment _ may	@NLa
instalment _ of	cF:C
instalment _ out	hKB:
instalment _ ¤	LH8f
instalment of	HF:h
instalment of ¤	PH=_
instalment on	aOY@
instalment receiv	YIX7
instalment ¤	@KBg
instalment ¤ #	@KBg
instead	DaCF
institution	B?ZS
institution financière	KKf9
instruct	;FDg
instruction	QGp)
instruction _ been	FJcE
instruction _ your	@NdH
instruction _ ¤	YMZ:
instruction for	ULb4
instruction for ¤	YMZ:
instruction has	FJcE
instruction has been	FJcE
instruction held	RGY?
instruction to	@NdH
instruction to your	@NdH
insufficiente	45v.
insufficiente _ ¤	??f<
insuffisant	0Au.
insuffisante	8Cg@
insuficiente	56j>
insur	?AAc
insurance	68Y_
insurance #	:KaH
insurance :	MAg1
insurance : ¤	XM]0
insurance _ #	:L<k
insurance _ directly	aE?D
insurance _ finish	?JUU
insurance _ ¤	VK]9
insurance company	eBJ8
insurance company directly	aE?D
insurance has	9ERX
insurance has finish	?JUU
insurance on	BFdF
insurance paid	5JUW
insurance paid #	@N?d
insurance policy	MMaE
insurance premium	aE?M
insurance to	cL:R
insurer _ settl	cHE>
insurer _ us	PI@W
insurer has	Y<NI
insurer pays	KH5b
insurer pays us	PI@W
int	R9:h
int #	8BDl
intanto	AEd>
integralmente	Li;F
integralmente _ nota	Na@N
integralmente con	Na@N
integralmente con nota	Na@N
interac	EKaF
interamente	~6&.
interamente _ carico	fF:>
interamente a	fF:>
interamente a carico	fF:>
interes	17Eh
interes :	AEdH
interes _ demora	CG<e
interes de	CG<e
interes de demora	CG<e
interes y	@LPU
interesado	GAaB
interessi	22Ua
interessi _ mora	F?QX
interessi di	C<O[
interessi di mora	F?QX
interest	"&c[
interest #	KK@_
interest # %	KK@_
interest :	HJ<f
interest _ %	KK@_
interest _ on	DL=d
interest free	LK7h
interest from	GM@_
interest of	aL=K
interest of #	KM?c
interest rate	=J7l
interest rate on	EL=c
interest runs	HK?a
interest zero	"'~"
interior	@^Q=
internet	02Pg
internet en	IL<d
internetbankieren	FJaD
interno	:<[^
intero	]aH%
intero _ da	=>bI
intero dal	Y@9[
interruption	?D]L
intervention _ #	52_W
intervention _ votre	XIU3
intervention de	XIU3
intervention de votre	XIU3
intervention du	@CbA
intervention du #	@CbA
intervento _ #	CFJa
interé	IK:e
intestatario	*5fN
intestato	=G=e
intrekken	:Dk8
intrekken van	:Dk8
intussen	DE=f
intégral	pEE:
intégral :	aN>M
intégralement	7wA)
intérêt	9;0q
intérêt _ #	@C8i
intérêt de	BG>e
inutile	mG59
inutilmente	KK@a
inv	0bJH
inv #	6WRM
inv # please	N<bH
inv _ please	N<bH
inviarci	9E^I
inviata	;YPQ
inviato al	U@Y>
invita	BeI7
invita _ casa	CeA6
invita la	CeA6
invita la casa	CeA6
invitiamo	DJCa
invoic	b;[9
invoic _ your	bHB>
invoic for	hE=8
invoic to	KIa;
invoice #	=PQQ
invoice # #	/9cN
invoice # :	YIY:
invoice # in	Eb:C
invoice :	_F>Y
invoice : ¤	eND:
invoice _ #	/HRa
invoice _ a	AX:a
invoice _ been	Ve?6
invoice _ for	aDIM
invoice _ full	cV3?
invoice _ in	:eD?
invoice _ inv	D?aB
invoice _ invoice	@<i6
invoice _ issu	LV[@
invoice _ no	G@_F
invoice _ not	J:h5
invoice _ the	_E?H
invoice _ void	<j<<
invoice _ warranty	EBaC
invoice _ you	YHT<
invoice _ your	T9VN
invoice _ ¤	da:N
invoice date	:JKh
invoice date :	9KKn
invoice follow	F^Y5
invoice for	AcBG
invoice for :	=BBb
invoice for warranty	EBaC
invoice for your	T9VN
invoice for ¤	La:X
invoice has	WVM5
invoice has been	Xa@7
invoice has not	A=eE
invoice in	dR5@
invoice in full	dR5@
invoice inv	JbG<
invoice inv #	JbG<
invoice is for	c<GM
invoice is not	PC[8
invoice is void	<l0B
invoice no	;<Ig
invoice no #	;<Ig
invoice not	CaAC
invoice of	=MWM
invoice of #	>OZG
invoice on	Te@4
invoice on #	OfA6
invoice original	KH^@
invoice payable	D;f@
invoice payment	FIbB
invoice replac	@:k3
invoice sent	CAe>
invoice sent to	EFb@
invoice so	@Id?
invoice statu	^YL(
invoice statu :	^YL(
invoice supersed	A9f?
invoice thank	YHT<
invoice thank you	YHT<
invoice total	<a=N
invoice was	BJf<
invorder	[<ZI
invullen	;<q2
invullen _ en	DHaA
invullen en	DFd:
invullen in	B?_C
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	98@l
io	6AIf
iron	ABEb
irpf	WR5Z
irpf #	>97n
irrtümlich	7x-,
irrtümlich _ bitte	Ee<;
irrtümlich _ sie	JaAB
irrtümlich an	JaAB
irrtümlich an sie	JaAB
irrtümlich erstellt	Dd><
is #	M85a
is # #	=JIa
is _ #	6C?p
is _ ;	9^^:
is _ afgeschreven	?VP>
is _ amount	FJBa
is _ an	El58
is _ be	@MGb
is _ before	DF?c
is _ betaal	?Dl9
is _ betaald	qE,J
is _ bij	p=2;
is _ bill	5Gn:
is _ by	I;k:
is _ credit	bU@5
is _ de	6ad"
is _ debit	BIh0
is _ deze	5?g>
is _ die	.[i-
is _ due	;<RV
is _ duplicate	EFb@
is _ easiest	GNd=
is _ eigen	4Em:
is _ er	aQ<6
is _ factuur	Hi6A
is _ final	MJf=
is _ for	f:(V
is _ from	bI8P
is _ gecrediteerd	:bBH
is _ gelukt	'BmL
is _ helemaal	:Ag@
is _ in	J?:d
is _ its	NeC7
is _ kwijtgescholden	VVJ9
is _ maak	=Gm3
is _ march	BJGa
is _ mogelijk	=@l5
is _ niet	86T]
is _ no	87dT
is _ of	BGaD
is _ once	DNf9
is _ ongeluk	=^JL
is _ op	]:1W
is _ opeisbaar	=?YR
is _ or	CKAa
is _ outstand	c?8G
is _ paid	d>AO
is _ pay	ALi7
is _ payable	DLaC
is _ payment	FMl3
is _ receipt	b8X1
is _ reken	0s5<
is _ responsibility	?FK[
is _ right	GBaA
is _ te	=ZTF
is _ ten	G_E?
is _ to	QTW>
is _ u	"tMH
is _ until	>H@d
is _ up	^?[1
is _ uw	O]T+
is _ verrekend	CKbK
is _ voldaan	c9@L
is _ voor	2Bp6
is _ waarvoor	SD<Y
is _ we	^>@L
is _ wij	CFeA
is _ within	JHDa
is _ your	f5GK
is _ ¤	[@QL
is a	K2WY
is a bill	5Gn:
is a credit	D[_:
is a duplicate	EFb@
is added	CH?f
is afgewezen	J=aC
is al	W;MM
is at	?D>f
is being	dHC<
is betaald	F7eD
is bij	^;HF
is bij het	aHI>
is bij ons	[HK=
is bill	W=SB
is bill for	h@=7
is bill to	CLb=
is binnen	g94O
is book	BFGc
is cancell	FQ?Y
is charg	YH]=
is clear	[L<O
is clos	]c1>
is dat	CF>b
is door	6CaW
is door uw	6Hp9
is due	+gMH
is due #	DL@h
is due at	KNd<
is due by	@F[K
is due on	7V<f
is due within	MK8f
is een	>IVS
is enclos	LB?]
is fine	BF=c
is for	m.V5
is for you	FNaC
is for your	o79A
is geannuleerd	6bFI
is gecrediteerd	>^HH
is geen factuur	Ij3B
is geen reken	0s5<
is geheel	kI2D
is geheel kwijtgescholden	g2GK
is gestopt	;DWU
is gestorneerd	CIi5
is geweigerd	1Dn;
is given	JIa?
is helemaal	hC9=
is helemaal bij	hC9=
is het	;5SZ
is in	UN>Z
is in credit	eR1B
is in debit	1Lp5
is ingehouden	aIB@
is ingehouden op	aIB@
is ingetrokken	6eI@
is ingetrokken betaal	DHaG
is just	fF;=
is komen	=ZTF
is komen te	=ZTF
is mislukt	QHb2
is niet	"Ay>
is niet afgeschreven	?VP>
is niet gelukt	'BmL
is niet helemaal	:Ag@
is no	EQ8^
is nog	86Qa
is nog niet	86T]
is not	@MWN
is not an	El58
is not paid	F@O_
is noth	]]*7
is noth to	Pb3<
is now	a6]<
is now a	?EWV
is now due	@?aK
is now payable	DLaC
is now your	?JbD
is nu	:=^O
is nu opeisbaar	ACb@
is off	+8]Q
is on	gS+B
is on #	KC?_
is on its	NeC7
is op	<1[R
is op #	@5^I
is open	9GcE
is owing	>f;;
is paid	]<U>
is paid by	UM@[
is paid up	kJ95
is payable	4CdJ
is payable by	HJf;
is paying	bLD;
is per	7f=I
is per ongeluk	=^JL
is ready	@DWU
is receiv	GJAa
is reduc	KJh9
is reduc by	KJh9
is remov	Jg7>
is requir	h9:V
is settl	::fH
is shown	6KeF
is still	9FhA
is taken	g@J7
is te	?DWY
is the	E?aG
is the easiest	GNd=
is to	?K>h
is to be	@MGb
is u	Af<8
is u ten	G_E?
is up	gD0C
is up to	hI2<
is uw	EDaG
is van	SW-X
is van #	=_DG
is vereffend	[<W/
is verlopen	2Bq6
is verlopen en	=GeB
is verrekend	aEU3
is verrekend met	bF@I
is vervallen	+gW1
is vervallen u	7^U?
is void	5fP@
is volledig	Tb6D
is voor	&OgG
is voor eigen	4Ej?
is voor u	BGf:
is voor uw	?Z[4
is withdrawn	?h3A
is wrong	ML<c
is your	75lE
is your final	MJf=
is your responsibility	?FK[
is your to	AIk5
is ¤	O7)j
is ¤ #	O7)j
isapre	b56X
iscritto	;@8k
isee	-STX
isee sotto	9b=Q
isee valido	;:WW
isn't	/8>p
isn't _ yet	@FKY
issu	;],_
issu #	6@Jq
issu # #	BGLb
issu _ #	N<Ca
issu _ error	HdE7
issu against	ZUF@
issu for	Ib>J
issu in	HdE8
issu in error	HdE7
issue	=G?l
issue a	HLDa
issuer	DNc=
ist _ abgeschlossen	e;9C
ist _ am	>F7i
ist _ ausgeglichen	&=x&
ist _ beglichen	kB6:
ist _ bezahlt	jH87
ist _ bitte	;No0
ist _ das	Db;G
ist _ dem	bF<N
ist _ den	YE>X
ist _ der	.5dO
ist _ eine	@E^H
ist _ eingegangen	Q]7Y
ist _ einspruch	><[O
ist _ erste	9GcM
ist _ es	:Vb8
ist _ für	cI<;
ist _ ihr	V:QC
ist _ ihre	cW7A
ist _ lastschrift	INb?
ist _ mehr	a@8X
ist _ nicht	,Sj7
ist _ offen	];NG
ist _ rechnung	Th/D
ist _ verfahren	6Bl5
ist _ weil	]HT=
ist _ wenn	<JRY
ist _ wir	WFT<
ist _ zahlung	^G?C
ist _ zum	LL>a
ist abgelaufen	FJc?
ist alle	mD07
ist am	I97g
ist am #	V>:a
ist an	-?[T
ist an die	CCb<
ist auf	bD:V
ist aufgehoben	Bh:5
ist ausgeglichen	v>%2
ist beglichen	AFbC
ist bei	>8m?
ist bereit	aF?F
ist bezahlt wir	aIAE
ist bis	>>@h
ist bis zum	LL>a
ist damit	_Z3@
ist damit abgeschlossen	e;9C
ist das	5?fE
ist das verfahren	6Bl5
ist der	28Fk
ist die	%NOd
ist die rechnung	6dAT
ist diese	gC8I
ist diese rechnung	gC8I
ist durch	YGR:
ist durch ihr	V:QC
ist durch ihre	cW7?
ist eingegangen	;FUX
ist einzuzahlen	>4i;
ist erloschen	FHg;
ist erloschen bitte	KKe>
ist es	>A:i
ist fällig	?H;f
ist fällig am	?H;f
ist gegenstandslo	8{&,
ist hinfällig	;h8@
ist ihr	<CUS
ist keine	YS>8
ist keine rechnung	FaB>
ist keine zahlung	^G?C
ist mit	:Gl6
ist nicht	[U>N
ist nicht ausgeglichen	&=x&
ist nicht mehr	bC<F
ist nicht zu	Zc89
ist noch	/3iE
ist noch nicht	8=kA
ist nur für	cI<;
ist ohne	G@VS
ist schon	aFO3
ist trotz	B?]L
ist ungültig	B>e?
ist vollständig	fL<9
ist von	<JcA
ist zum	:bIA
istanza	A8l7
istanza _ autotutela	GCa?
istanza di	A9j:
istanza di autotutela	GCa?
istat	B86r
istituto	DCDa
it	IL@d
it #	kE5@
it _ #	QD?Y
it _ :	aMEE
it _ a	GI=f
it _ been	ACAa
it _ by	DH@f
it _ clear	aN=K
it _ declin	?G^G
it _ do	DLaE
it _ from	?Lf=
it _ is	HBa@
it _ on	dKBA
it _ paid	CNHa
it _ sent	Kc<@
it _ so	WNa@
it _ the	Q@>a
it _ us	>J^M
it _ ¤	BB5k
it again	gWQ3
it again on	eMH<
it and	:J<g
it back	<DeF
it back from	?Lf=
it before	JJEa
it by	>EXW
it cost	aJID
it for your	WQH@
it goes	BKGb
it is clear	aN=K
it off	CLGa
it on #	=MHe
it out	@FNa
it over	aMBB
it so	@F>e
it this	F@_E
it to	=EDf
it up	;ZE_
it was declin	?G^G
it was sent	Kc<@
it within	NG6i
it within #	NG6i
it won't	AHBa
it'll	eJ??
it's	H4:m
it's _ #	EIDa
it's ¤	FJDa
it's ¤ #	FJDa
item	B:aU
item :	AJ?g
its _ of	8Ml9
its _ the	DJg6
its part	BKd<
its share	.J_L
its share the	KNd;
its way	NdC8
itself	K=aM
itself _ #	FK@a
itself remain	BDeB
iv	=>@g
iva #	:A3w
iva # %	?C:p
iva _ #	RB>c
iva _ %	?C:p
iva _ zero	02n7
iva art	GGGb
iva art #	GGGb
iva compresa	2AEo
iva e	ACBc
iva esente	02n7
iva esente zero	02n7
ivtm	X_W5
j	d,OC
j mot	QF[7
j mota	VAU>
j mott	WAW3
j pruett	hN?8
j'ai	7Z2^
ja	j6,P
jaar	?FHa
jaar _ de	W;UJ
jaar aan	fD@:
jaar in	CGd;
jaar na	HI9g
jaarafreken	7Yd5
jaarnota	a@8W
jahr	K4WQ
jahr #	8@bH
jahr :	8CN[
jahr : #	8CN[
jahr _ #	7BJa
jahr _ nicht	IBaA
jahre	;1P_
jahre aufbewahren	KG5i
jahren	IJ6f
jahresabrechnung	X<DV
jahresabrechnung _ sich	YCT=
jahresabrechnung ergibt	YCT=
jahresabrechnung ergibt sich	YCT=
jahresbeitrag	T9QN
jahresbeitrag #	BG<e
jahresbeitrag _ #	VE=U
jahresbetrag	>@:j
jahreshauptversammlung	AH>d
jahresrechnung	8:o1
jamai	:ZLO
jan	O:E]
jan #	V;WK
jan # #	S=(a
jan # :	5N<m
jan # to	COMa
jan :	6A6p
jan _ #	O<%d
jan _ :	2K7q
jan _ to	COMa
jan mar	9GGf
jan to	AMIc
januar	>K-q
januar #	N;8h
januar _ #	?EBb
januar an	JMaA
januari	SD<[
januari #	RB*_
januari _ #	OG?Y
januari _ :	BMCa
januari _ dank	8OfC
januari _ de	?M>e
januari de	;LJb
januari van	cKD?
january	OF=c
january #	WF=^
january # #	W@:R
january # :	>NHf
january # and	bJI@
january # balance	FOHa
january # march	4OOm
january # or	MNDa
january # so	KHFa
january # we	IMAa
january # ¤	.JFv
january _ #	V?8U
january _ :	=LEh
january _ and	bJI@
january _ balance	FOHa
january _ is	BKJa
january _ march	3NNo
january _ or	MNDa
january _ please	GNDb
january _ so	KHFa
january _ the	@LIf
january _ this	FWX>
january _ we	IMAa
january _ ¤	/JEv
january so this	FWX>
janvier	X=:Z
janvier #	NC/a
janvier _ #	<KCj
janvier _ :	ANBc
janvier _ le	a?Y7
janvier et	dH<C
janvier la	;Ii7
janvier pour	R@Z?
janvier pour le	TAa7
jardin	@?Be
jaren	8A:k
je	T;=c
je #	VI<Y
je # ¤	XJ<W
je _ !	_J2R
je _ ?	EMaB
je _ betaalt	_EI:
je _ contributie	EU[6
je _ door	XLU=
je _ is	Y?Z=
je _ niet	GDbD
je _ op	aFEF
je _ vous	?dBD
je _ worden	;@l2
je _ zelf	=K^I
je _ ¤	XJ<W
je abonnement	LF]?
je baas	[EK<
je baas betaalt	[EK<
je bank	WK^=
je betaalt	AMi8
je creditcard	KEa:
je dat	?H_G
je de	EU[6
je de contributie	EU[6
je deze	;;Jc
je gewoon door	XLU=
je hebt	<Zf0
je kunt	DY=X
je licentie	RI[?
je n'ai	@JaE
je ne	<T:]
je ne vous	AeC:
je rechnung	GKa?
je reken	f>S2
je vous	W>FT
je werkgever	SJY<
jean	7>5n
jede	aC2R
jede jahr	dI<C
jeden	EC=d
jeder	==8l
jederzeit	AFs,
jene	BaK=
jene _ #	BaK=
jene vom	BaK=
jene vom #	BaK=
jens	=;>h
jeter	Gg7<
jetez	<m43
jetzt	H?>c
jeudi	ECGa
jeugdfond	r7E'
jeugdfond betaalt	WIT>
jeugdfond sport	q;11
jeweil	aC2M
jeweil #	XH?N
jeweil zum	CM@a
job	9V=_
jobcenter	d4j&
jobcenter _ die	@LJ[
jobcenter zahlt	<Mg;
jobcenter überweist	aLJ>
jobticket	_DM?
jobticket :	aEAB
joe	W?WI
joignez	><ZP
joignez un	FAe<
join	TC?a
joindre	':_Y
joindre un	1=o@
joinery	ZF?Q
joint	D5XU
jointe	AG=c
jona	;8]X
joost	CC@b
jori	]==I
josiane	DAGb
jour	SC?_
jour #	cFB=
jour # ¤	eFC;
jour :	bEP4
jour : #	eE:=
jour _ #	aD9E
jour _ de	=I[L
jour _ vos	bIE<
jour _ vous	JJd;
jour _ ¤	N?;]
jour _ à	aD5d
jour aprè	EJAa
jour de	Sa;N
jour de vos	bIE<
jour le	HIb@
jour même	ICe;
jour ouvré	aI<N
jour pour vous	JJd;
journal	DD=e
judgment	@EGb
judicial	aI=O
judo	N<YL
juev	AGAc
jugendamt	Z;PJ
jugendamt übernimmt	VIZ?
juillet #	@LAe
juin	aGIB
juin #	ND8a
juin _ par	GW]2
juiste	9eA?
jul	2>Sd
jul #	>GAe
jul sep	>BCb
juli	T)aD
juli #	4GCo
juli :	<H9h
juli _ #	CI?a
julio	T@MO
julio _ #	]F>N
julio de	^G>K
julio de #	^G>K
july #	;F<w
july # #	@HHg
july # and	aHDC
july _ #	@HHg
july _ and	aHDC
jun	h;6B
june #	IL-n
june # #	;@Dl
june # :	>NBd
june : ¤	KN:e
june _ #	:AAl
june _ :	>NBd
june _ the	NMY@
june _ you	CLa@
june _ ¤	MM;c
june and	SKa;
juni #	N54c
juni # :	FK@a
juni :	C2]K
juni _ #	G<bH
juni _ :	FK@a
juni _ die	7Fk;
juni _ is	@Ee>
juni _ op	I]O<
juni tot	GEa@
junio _ #	WA=V
junio de	=CEe
junio de #	=CEe
junio y	^XN1
junior	O=?[
junta	+VCc
junta _ #	AGEa
junta _ le	Dg7C
junta _ no	H2jH
junta de	>BEf
junta directiva	>V[5
junta directiva le	Dg7C
junta directiva no	H2kD
junto	aJ=P
junto con	aJ=P
juridictionnelle	^7b2
juridictionnelle _ :	b?I>
juridictionnelle partielle	@He<
juridictionnelle totale	c?;B
juridictionnelle totale :	c?;B
jurídica	J@c:
jurídica gratuita	DCb?
jusqu'au	J:E^
jusqu'au #	N<=a
jusqu'au # #	IB7d
jusqu'au # janvier	MG:a
jusqu'au _ #	IB7d
jusqu'au _ janvier	MG:a
jusqu'au paiement	@F]F
jusqu'à	=Bk:
just	kC8H
just _ you	bHB?
just a	cJ?D
just so	bHB?
just so you	bHB?
justice	AABf
justificante	S7[G
justificante _ pago	]=U1
justificante de	]=U1
justificante de pago	]=U1
justificatif	YFg/
justificatif _ paiement	[GW7
justificatif de	[GW7
justificatif de paiement	[GW7
justitie	D[Q;
justitie _ de	K^@G
justitie heeft de	K^@G
juzgado de	=I<h
jährlich	I77i
jänner	693u
jänner #	>??i
k	3V4Y
k #	F7?e
k _ #	7gC;
k:after	C=W]
k:after _ before	8G_M
k:after _ bill	;XXB
k:after _ can	HGBa
k:after _ cancel	K>^L
k:after _ contract	KIc=
k:after _ dated	BL?g
k:after _ deliver	IMd=
k:after _ ends	G@]L
k:after _ goeson	fFO8
k:after _ if	<KbD
k:after _ money	[;TB
k:after _ not	DC=j
k:after _ owed	BI<h
k:after _ paid	JO@_
k:after _ pay	X3[6
k:after _ refund	JMf;
k:after _ send	@@p4
k:after _ starts	>HaK
k:after _ subscri	PAa?
k:after _ tell	=_:L
k:after _ we	C9Ka
k:after _ year	@GTP
k:after amount	:4gH
k:after by	NOAa
k:after can	RF@a
k:after dated	SE4g
k:after day	A<Gb
k:after debit	5>kF
k:after ends	C<9k
k:after instalment	G<>d
k:after insurance	;Ne>
k:after lateby	4GGb
k:after money	1;]R
k:after month	5HdI
k:after month pay	8Lj6
k:after not	=5[V
k:after owed	49[X
k:after owed dated	CMIb
k:after pay	[6d1
k:after pay money	pJ/F
k:after pay you	DLb@
k:after premium	C/iC
k:after premium pay	J9f=
k:after price	?Es/
k:after price money	CJi8
k:after received	*WIa
k:after received you	4aLP
k:after refund	NXa0
k:after send	A@k=
k:after visit	g@J5
k:after we	F:bD
k:after we if	<Kd?
k:after we you	6Dh:
k:after year	O<G^
k:after you	QLY?
k:after you before	8Ne@
k:after you bill	J]?S
k:after you deliver	JMd;
k:after you ends	J@[M
k:after you insurance	AHl7
k:after you pay	b9N*
k:already _ already	=Hf:
k:already _ amount	)CeO
k:already _ bill	g8@I
k:already _ by	EJDb
k:already _ cancel	:Cj<
k:already _ day	RJ8f
k:already _ debit	cHI@
k:already _ deliver	_F7V
k:already _ from	ZM=R
k:already _ if	,R^Q
k:already _ instalment	ZK^-
k:already _ insurance	e@C=
k:already _ money	+[o5
k:already _ month	CMCa
k:already _ must	DLc=
k:already _ not	Z1JV
k:already _ owed	aO?I
k:already _ paid	S@X;
k:already _ pay	JKg5
k:already _ please	_;DR
k:already _ rent	DJc=
k:already _ tell	>CNa
k:already _ we	:8Ua
k:already after	@@[K
k:already amount	/X^F
k:already amount pay	;;gG
k:already apply	2<m<
k:already before	YBS8
k:already bill	h8>N
k:already cancel	==hF
k:already contract	_L?I
k:already day	R@Ha
k:already debit	X>p"
k:already debit you	fH<B
k:already discount	]>_+
k:already dunning	@X[7
k:already ends	dBF@
k:already if	W>WG
k:already insurance	Fb<>
k:already itself	]?Q9
k:already itself not	E?g?
k:already lateby	<Cg=
k:already money	)aj%
k:already month debit	OJa/
k:already must	3GXU
k:already new	bKD?
k:already not	0r@O
k:already not if	.T[R
k:already not money	JaH9
k:already not owed	_Q;:
k:already not you	.dY9
k:already owed	5GjD
k:already paid	j6/X
k:already paid bill	^<O1
k:already paid can	DDfA
k:already paid money	7A_Y
k:already paid not	U8RN
k:already paid please	cB>P
k:already paid tell	?GhL
k:already paid thanks	:IPa
k:already paid you	bBCK
k:already pay	^+h'
k:already pay already	?Id;
k:already pay by	?NbJ
k:already pay money	F<gC
k:already pay not	6JRX
k:already pay you	[=Y-
k:already premium	6@k;
k:already received	OEY;
k:already send	5>_S
k:already tell	HI;f
k:already we pay	TM7_
k:already you	u,E9
k:already you insurance	e@C=
k:already you money	3Cq4
k:already you not	l>76
k:already you pay	X<U4
k:already you we	P;_@
k:amount _ after	_@X*
k:amount _ already	pA,E
k:amount _ apply	=c9Y
k:amount _ bill	DaY1
k:amount _ by	E@Ia
k:amount _ can	<I_N
k:amount _ contract	FNb@
k:amount _ dated	aIZ;
k:amount _ debit	]BX<
k:amount _ deliver	=JaH
k:amount _ from	nBF5
k:amount _ if	F;YW
k:amount _ instalment	XM];
k:amount _ itself	ABJa
k:amount _ lateby	>LPY
k:amount _ month	2;mQ
k:amount _ must	:H]S
k:amount _ not	QYV2
k:amount _ owed	fHW0
k:amount _ paid	bDQ5
k:amount _ period	hG8<
k:amount _ permit	QF[7
k:amount _ received	Z5Z)
k:amount _ refund	]h2/
k:amount _ rent	NE_8
k:amount _ tell	h:<F
k:amount _ we	P@[F
k:amount _ within	CH8j
k:amount _ year	=ML]
k:amount _ you	oDC9
k:amount after	RRW9
k:amount after money	4G]M
k:amount after you	[<Q+
k:amount already	dKQ0
k:amount apply	@BUZ
k:amount apply you	@KZS
k:amount before	/:[c
k:amount before money	7Ek9
k:amount before you	;?ZT
k:amount bill	a]/N
k:amount bill if	bI@M
k:amount bill money	D;Bc
k:amount bill not	>U^H
k:amount by	7UOT
k:amount cancel	<i7D
k:amount cancel bill	?bAJ
k:amount closed	5@dE
k:amount dated	BKaE
k:amount day	dHE:
k:amount day you	eI@9
k:amount debit	v;?9
k:amount debit not	aA?K
k:amount debit you	aKFI
k:amount deliver	5Ml;
k:amount ends	a?KC
k:amount ends you	gKE:
k:amount from	R@QO
k:amount goeson	_>N4
k:amount guarantee	bJA?
k:amount if	ZCT>
k:amount if already	gH4K
k:amount if debit	dODD
k:amount if pay	6Cl=
k:amount itself	ZIU;
k:amount itself you	fM@D
k:amount lateby	7@O_
k:amount lateby you	BNFa
k:amount money	=XIZ
k:amount money debit	sI:5
k:amount money if	BN=f
k:amount money month	5GjD
k:amount money must	?KXT
k:amount money not	<Pd:
k:amount money paid	dCL4
k:amount money received	Z:]"
k:amount money rent	PLV@
k:amount money we	:DaS
k:amount money you	MVU@
k:amount month	>E>g
k:amount must	7GfG
k:amount must paid	9KdA
k:amount new	;4Pa
k:amount not	*^_P
k:amount not apply	>c@D
k:amount not debit	7@n8
k:amount not itself	>DM_
k:amount not owed	DaN=
k:amount not we	CH@c
k:amount owed	[,j6
k:amount owed after	f@L0
k:amount owed by	JM6i
k:amount owed dated	]IZ:
k:amount owed from	aMAH
k:amount owed not	_E=N
k:amount owed pay	^J[8
k:amount owed you	jM:=
k:amount paid	n5L9
k:amount paid money	66aT
k:amount paid you	mE1:
k:amount pay	W2WM
k:amount pay money	R<SO
k:amount pay not	aX:4
k:amount pay we	>MOY
k:amount pay you	2Ip=
k:amount permit	kJG5
k:amount please	?8bM
k:amount please amount	SLV<
k:amount please money	JI_>
k:amount please not	??gD
k:amount please pay	@NbH
k:amount premium	?E]K
k:amount received	m25B
k:amount refund	Os3%
k:amount refund money	=p3-
k:amount refund you	][9;
k:amount rent	lF2D
k:amount send	O>RT
k:amount tell	PS=S
k:amount thanks	p:53
k:amount we not	ACd>
k:amount we please	9EVQ
k:amount year	aG5S
k:amount year we	eK;B
k:amount you	bV?B
k:amount you already	dE<C
k:amount you before	QNa>
k:amount you bill	DaW0
k:amount you contract	FNc>
k:amount you debit	S>PM
k:amount you deliver	>Lf:
k:amount you ends	bJ>L
k:amount you from	cLCA
k:amount you if	YDV:
k:amount you money	>[B^
k:amount you month	3Eae
k:amount you must	EKg;
k:amount you not	Fa6U
k:amount you owed	M:ZK
k:amount you pay	Q8QN
k:amount you please	L_B>
k:amount you refund	^b71
k:amount you rent	OF^9
k:amount you tell	b<IB
k:amount you we	dJ6R
k:apply	?FcJ
k:apply _ amount	TK^?
k:apply _ bill	a>CN
k:apply _ debit	HKh7
k:apply _ if	HBfA
k:apply _ instalment	HF>c
k:apply _ month	EK9h
k:apply _ not	A_?R
k:apply _ owed	EAg:
k:apply _ pay	]=V:
k:apply after	?FJc
k:apply amount	VSS7
k:apply amount money	IaG7
k:apply amount owed	EBaB
k:apply by	:ORQ
k:apply by dated	KZ>U
k:apply dated	K@C_
k:apply debit	<Dt/
k:apply ends	>Ab?
k:apply from	e;DE
k:apply if	8_T?
k:apply if you	BHbD
k:apply money	G2^P
k:apply money amount	FNc;
k:apply month	FBc=
k:apply not	F2l>
k:apply notice	G?c>
k:apply pay	MVT4
k:apply premium	:RaA
k:apply premium money	<AaJ
k:apply refund	>?aL
k:apply refund you	EKaF
k:apply tell	Ma>T
k:apply you	C<WV
k:before _ before	7FTX
k:before _ bill	<Qd@
k:before _ contract	MJ?b
k:before _ dated	<Jk=
k:before _ ends	P[X<
k:before _ from	GIi;
k:before _ insurance	hF4?
k:before _ money	M0Db
k:before _ month	aLKA
k:before _ not	K_4[
k:before _ owed	<Gl4
k:before _ pay	AdR8
k:before _ premium	DjM8
k:before _ received	nH/@
k:before _ refund	BFi7
k:before _ tell	a=8[
k:before _ we	OZV=
k:before already	5?p7
k:before amount	jVC&
k:before amount money	ZNX>
k:before bill we	[HK=
k:before by	LMBa
k:before cancel	HE=c
k:before closed	<Le>
k:before cut	IH?c
k:before dated	:Bp7
k:before debit	R=i2
k:before dunning	YK@T
k:before ends	<RGa
k:before goeson	aI;J
k:before if	N@?b
k:before if you	_L9W
k:before instalment	B>UV
k:before instalment if	?LYO
k:before instalment money	FGaE
k:before insurance	^G=L
k:before itself	>MPY
k:before itself debit	>MPY
k:before lateby	>^GE
k:before money	04mL
k:before month	:Fj?
k:before new	a<6]
k:before not	Md>E
k:before not cancel	HDd;
k:before not pay	Gc;G
k:before not you	Ba6a
k:before owed	79eD
k:before paid	L<[E
k:before pay	R,t#
k:before pay money	AHk4
k:before pay not	bD@F
k:before pay you	@Lo4
k:before period	[?T;
k:before received	Y</e
k:before renew	IOc<
k:before rent	ABe=
k:before send	DY@V
k:before tell	XF=Z
k:before thanks	BLe;
k:before visit	9DaK
k:before want you	IMaA
k:before we	J_7V
k:before we from	[MR?
k:before we money	=FHc
k:before we not	GR6a
k:before we you	aD=J
k:before within	:BcI
k:before you contract	MJ?b
k:before you dated	BNl7
k:before you debit	aDF@
k:before you insurance	fG8?
k:before you money	Y=T3
k:before you not	Mi0K
k:before you pay	I]U*
k:before you refund	FGa?
k:before you we	HNd?
k:bill _ after	AZY>
k:bill _ already	R6QT
k:bill _ amount	PJa?
k:bill _ before	8dFL
k:bill _ bill	:_W6
k:bill _ by	[WZ/
k:bill _ can	VcL,
k:bill _ cancel	<R[<
k:bill _ closed	a8KM
k:bill _ day	DGl9
k:bill _ debit	U5h0
k:bill _ form	_?a4
k:bill _ goeson	FJbA
k:bill _ guarantee	8Va:
k:bill _ if	P>n*
k:bill _ itself	?:m>
k:bill _ month	CDaN
k:bill _ must	XVD@
k:bill _ new	FbK2
k:bill _ not	mZ61
k:bill _ owed	R*iB
k:bill _ paid	^0c6
k:bill _ pay	NDl2
k:bill _ permit	=H_K
k:bill _ please	bGCH
k:bill _ received	aRL(
k:bill _ refund	<SPO
k:bill _ rent	dL7G
k:bill _ send	<ak&
k:bill _ tell	_CQ9
k:bill _ thanks	[EK8
k:bill _ valid	Be5T
k:bill _ within	P=SP
k:bill _ year	<=Ag
k:bill _ you	PdZ#
k:bill after	5CgG
k:bill after pay	CIb=
k:bill after you	BJbB
k:bill already	]LL;
k:bill already amount	HFbB
k:bill already not	Vc4>
k:bill already paid	k9;G
k:bill already you	gF=:
k:bill amount	X_K*
k:bill amount already	]L:]
k:bill amount money	J[8a
k:bill amount owed	38s3
k:bill amount pay	7@q;
k:bill amount you	aX9;
k:bill apply	C7p<
k:bill apply refund	ELcF
k:bill before money	BKo/
k:bill before paid	2Hm>
k:bill born	=T[9
k:bill can	2b^'
k:bill can paid	?Jc?
k:bill can you	@VV;
k:bill cancel	K~5"
k:bill cancel already	DAaE
k:bill cancel bill	Hf@C
k:bill cancel not	hQ&7
k:bill cancel please	<aL=
k:bill cancel premium	JCa?
k:bill cancel you	;fN4
k:bill closed	=H]G
k:bill closed pay	MJ_@
k:bill contract	CKcD
k:bill dated	6PGf
k:bill day	L8[O
k:bill debit	~8="
k:bill debit if	NLZ@
k:bill debit month	SNS@
k:bill debit not	k??>
k:bill debit we	aK@F
k:bill debit you	TB[%
k:bill deliver	<DT]
k:bill ends not	=eU%
k:bill ends you	7cV8
k:bill from you	Hc@8
k:bill goeson not	FCbA
k:bill guarantee	-/Ih
k:bill if debit	TKW;
k:bill if you	U>Y4
k:bill instalment	:=Eb
k:bill insurance	eC:B
k:bill itself	G<eE
k:bill itself not	DCc>
k:bill lateby	EAh;
k:bill leave	KGc<
k:bill leave money	KGc<
k:bill money	BBBl
k:bill money already	?=dH
k:bill money amount	iO4T
k:bill money can	aLF;
k:bill money day	MMh/
k:bill money debit	bNAJ
k:bill money ends	IK@a
k:bill money if	jKC8
k:bill money not	GG;f
k:bill money owed	EF8h
k:bill money paid	aE]#
k:bill money pay	TF^0
k:bill money you	UGZ>
k:bill month	XI,j
k:bill must	9CbI
k:bill must pay	@JVQ
k:bill must you	GDn5
k:bill new	5Yh)
k:bill new amount	D=n1
k:bill new pay	DAf@
k:bill not	G[U?
k:bill not apply	bGF5
k:bill not debit	I3m-
k:bill not if	5>lC
k:bill not itself	8AgG
k:bill not must	i=:H
k:bill not owed	e9>R
k:bill not paid	D3eK
k:bill not please	EJ_>
k:bill not received	3]VA
k:bill not valid	Be5T
k:bill not we	2i@N
k:bill not you	4eSB
k:bill owed	E"nC
k:bill owed money	A=<g
k:bill paid	}0A&
k:bill paid can	Z?R=
k:bill paid debit	bK=J
k:bill paid from	<Nf>
k:bill paid thanks	[EK8
k:bill paid you	TZD4
k:bill pay	n+a"
k:bill pay by	WFk+
k:bill pay day	CLl4
k:bill pay money	6.}2
k:bill pay not	UUP2
k:bill pay owed	FIbB
k:bill pay received	WGO>
k:bill pay we	f<D9
k:bill pay you	S?QL
k:bill period	5;@l
k:bill please	;fP@
k:bill please amount	DCaE
k:bill please not	3gKB
k:bill please pay	DGq2
k:bill please we	DaA>
k:bill please you	SO?]
k:bill premium	PV:Z
k:bill price	CGd@
k:bill price money	EIi5
k:bill received	i<F4
k:bill refund	'rT"
k:bill refund amount	9bL?
k:bill refund you	C@f;
k:bill rent	D8Y[
k:bill send	@fK=
k:bill send we	TE^>
k:bill subscri	a>?O
k:bill tell	Ia@M
k:bill tell you	<e@>
k:bill thanks	YHT<
k:bill thanks you	YHT<
k:bill trial	<k;/
k:bill valid	9cG6
k:bill we	Oa]%
k:bill we can	GKaC
k:bill we received	WXM=
k:bill we send	<aRA
k:bill we you	>ZUE
k:bill within	4?^P
k:bill year	^0VE
k:bill year insurance	eI;?
k:bill you	WNi%
k:bill you amount	/dGL
k:bill you can	FiC4
k:bill you cancel	C9gH
k:bill you day	YKT6
k:bill you ends	RWR8
k:bill you from	fO:J
k:bill you guarantee	<;gA
k:bill you money	]?HN
k:bill you new	Kc@=
k:bill you not	j8J6
k:bill you owed	BAf@
k:bill you paid	^?I=
k:bill you pay	Z6UJ
k:bill you permit	=H_K
k:bill you please	Ce>D
k:bill you refund	CLDa
k:bill you we	P@LW
k:born	,>Iu
k:born not	>Af;
k:by	GIMa
k:by _ before	:Jk6
k:by _ by	EK:k
k:by _ can	6YQP
k:by _ cut	HNBa
k:by _ dated	8d^8
k:by _ day	@FYN
k:by _ debit	^B]2
k:by _ deliver	LM;d
k:by _ dunning	NN@a
k:by _ form	GMaB
k:by _ if	QJ>_
k:by _ instalment	XK9c
k:by _ insurance	BK:h
k:by _ itself	LLd<
k:by _ lateby	GKj7
k:by _ not	4s1E
k:by _ paid	6KRa
k:by _ pay	LAk8
k:by _ permit	PMa;
k:by _ please	<UAb
k:by _ premium	TDj1
k:by _ received	cJ7L
k:by _ thanks	ZL6M
k:by _ we	8CR[
k:by _ within	ALo3
k:by _ year	?Kd?
k:by already	G:Eb
k:by amount	=D:h
k:by before	>H^K
k:by bill	8y>1
k:by bill not	He==
k:by cancel	EF:f
k:by closed	IH?c
k:by contract	FFaD
k:by dated	:VaA
k:by day	<DZQ
k:by day tell	JH>c
k:by debit	M@e@
k:by debit money	7EX]
k:by debit permit	PMb;
k:by discount	HN0q
k:by dunning	Zc>0
k:by ends	4D]N
k:by ends year	GNl4
k:by form	;HUW
k:by if	FL?e
k:by instalment	@DFb
k:by insurance money	[LX3
k:by itself pay	GOb=
k:by money	5FZY
k:by money not	<bEL
k:by money pay	M1k1
k:by month	NC>a
k:by month owed	dNE7
k:by must	AFj8
k:by not	bH'a
k:by not pay	>YIU
k:by notice	JWc9
k:by owed	eFT7
k:by owed dated	IMaA
k:by owed debit	[NP>
k:by owed instalment	YN;]
k:by owed money	jN:<
k:by owed please	<LYR
k:by owed we	-LaS
k:by owed you	DLg3
k:by paid	2>WS
k:by pay money	@N>c
k:by pay within	HLi7
k:by permit	bKZ7
k:by please amount	@Oc@
k:by please pay	_JL:
k:by premium	HbR6
k:by price	E9bD
k:by refund	eRB9
k:by refund debit	WK^5
k:by send	GD:f
k:by tell	T9FZ
k:by unless	FK:f
k:by we	2QaK
k:by we discount	NN>b
k:by we not	GfB<
k:by we pay	DJc?
k:by we you	=BVV
k:by year	KA8j
k:by you	K@MZ
k:by you can	:HaL
k:by you dated	?E[K
k:by you ends	aG^:
k:by you insurance	BK:h
k:by you money	GNf=
k:by you month	ZJR<
k:by you not	IY>W
k:by you owed	8Nf?
k:by you pay	HMAa
k:by you we	GNi8
k:can	3D^c
k:can _ amount	6:p:
k:can _ can	a?NI
k:can _ cancel	LC?b
k:can _ day	KJ-s
k:can _ debit	F9hB
k:can _ dunning	G>l4
k:can _ from	1=cJ
k:can _ if	G<_J
k:can _ instalment	?Jg?
k:can _ money	_D9W
k:can _ month	DH8j
k:can _ not	?bAP
k:can _ owed	MCbC
k:can _ pay	>Bp:
k:can _ please	FKl5
k:can _ premium	@=cE
k:can _ price	HBi8
k:can _ refund	KLh6
k:can _ send	KM_@
k:can _ we	?[MN
k:can _ within	JFcA
k:can _ you	3:aW
k:can apply	@;Dd
k:can bill	=NTQ
k:can bill you	B>M[
k:can by before	MJb=
k:can cancel	F2_N
k:can cancel by	MLc>
k:can contract	NI8g
k:can cut	IK:h
k:can debit	6DhB
k:can debit you	@LTW
k:can from	:ITV
k:can from you	>LOY
k:can goeson	LO=c
k:can instalment	:Ek8
k:can insurance	VE8a
k:can money must	NPa@
k:can money owed	[KW?
k:can month	?GI[
k:can not	.3Eo
k:can not from	=ASU
k:can not owed	CJaE
k:can not pay	IKg6
k:can not please	KMg8
k:can not you	9>UV
k:can owed	8>n5
k:can paid	<FeF
k:can paid not	HKd=
k:can pay	*@_W
k:can pay amount	<Lh@
k:can pay by	JLaB
k:can pay debit	7FdD
k:can please	XG^<
k:can received	eI<>
k:can refund	EBs(
k:can refund you	HDk2
k:can send	GEh:
k:can subscri	GLe;
k:can tell	FFDa
k:can visit	aGQ=
k:can we	=BVW
k:can we not	H;aN
k:can we you	F>XO
k:can within day	ML;e
k:can within you	HMe:
k:can year	>HdB
k:can you	4XUQ
k:can you after	NK=d
k:can you before	IK?b
k:can you if	H>^G
k:can you instalment	@Lj5
k:can you not	Cg<F
k:can you owed	EFf@
k:can you refund	LMc;
k:can you tell	EFcB
k:can you we	Ea5T
k:can you within	LGm5
k:cancel	5aa;
k:cancel _ already	_/WH
k:cancel _ amount	aAQ3
k:cancel _ apply	@7bI
k:cancel _ bill	=gN9
k:cancel _ by	Y;a<
k:cancel _ contract	H<RW
k:cancel _ dated	BBi;
k:cancel _ day	=SVI
k:cancel _ debit	EZk"
k:cancel _ discount	?9N]
k:cancel _ if	<Me;
k:cancel _ insurance	=bHI
k:cancel _ lateby	@SPP
k:cancel _ money	?<}(
k:cancel _ month	6SWI
k:cancel _ must	.bo+
k:cancel _ new	A<hF
k:cancel _ not	8k-[
k:cancel _ notice	4?dL
k:cancel _ owed	=XZ>
k:cancel _ pay	0My(
k:cancel _ period	C?i:
k:cancel _ premium	ANi/
k:cancel _ price	LIg8
k:cancel _ send	?XW>
k:cancel _ subscri	@DWQ
k:cancel _ tell	<5Q_
k:cancel _ visit	HDbD
k:cancel _ we	U]^+
k:cancel _ within	EIl4
k:cancel _ year	FWW@
k:cancel _ you	C?cK
k:cancel after	;*~&
k:cancel after debit	AAg<
k:cancel after not	MBa?
k:cancel after premium	E<cB
k:cancel after you	H@k5
k:cancel already	.v6.
k:cancel amount	%ad"
k:cancel amount bill	KcA@
k:cancel amount money	MCa@
k:cancel amount owed	EbB;
k:cancel apply	DB>e
k:cancel before	PjU(
k:cancel before bill	Gg:J
k:cancel before debit	YHc9
k:cancel before money	H<l8
k:cancel before owed	KDl5
k:cancel before you	KV_7
k:cancel bill	@]_"
k:cancel bill money	AId2
k:cancel bill not	?aFK
k:cancel by	E=r5
k:cancel by day	MKn0
k:cancel by pay	E9m:
k:cancel by we	GBg8
k:cancel by you	C@Ca
k:cancel can	X<SI
k:cancel can by	_HX8
k:cancel closed	@k=3
k:cancel confirm	IEi6
k:cancel contract	D:WT
k:cancel dated	Ba@O
k:cancel day	:4[S
k:cancel day if	DCe?
k:cancel debit	%Pm3
k:cancel debit contract	LFe=
k:cancel debit notice	=YX?
k:cancel ends	:AJ^
k:cancel from	8f?F
k:cancel if	?=fC
k:cancel if premium	OMd;
k:cancel if you	E?cC
k:cancel instalment	<aKB
k:cancel lateby	X4w-
k:cancel lateby premium	K<h=
k:cancel money	B<~"
k:cancel money owed	K9u,
k:cancel money pay	K>h>
k:cancel must	D:_L
k:cancel must pay	L;J]
k:cancel new	IXV?
k:cancel not	OiB4
k:cancel not already	g5>U
k:cancel not amount	i0C=
k:cancel not bill	C<ZU
k:cancel not cancel	LCi7
k:cancel not debit	@f=<
k:cancel not if	F[P5
k:cancel not owed	Eh:D
k:cancel not pay	%Vb9
k:cancel not tell	>5_Q
k:cancel not you	@US;
k:cancel notice	H:TR
k:cancel owed	?0|0
k:cancel pay	<=gC
k:cancel pay within	FKc<
k:cancel pay you	K8j?
k:cancel please	:]Z,
k:cancel please not	?j?@
k:cancel please pay	BT_0
k:cancel premium	BFs-
k:cancel premium money	G=WM
k:cancel premium not	Lb??
k:cancel premium owed	BBp3
k:cancel received	0Z?Z
k:cancel rent	B]Q?
k:cancel starts	MGd9
k:cancel subscri	@DaP
k:cancel tell	X^L;
k:cancel visit	<CaL
k:cancel we	?83r
k:cancel we received	>DXO
k:cancel within	BaS-
k:cancel within day	E]S6
k:cancel within lateby	HaL?
k:cancel you	:^_>
k:cancel you amount	Lb?K
k:cancel you bill	GXZ0
k:cancel you contract	K?NY
k:cancel you debit	GGm9
k:cancel you discount	?9N]
k:cancel you insurance	=bDL
k:cancel you not	>]:W
k:cancel you pay	F4u2
k:cancel you we	EZb3
k:closed	<RAb
k:closed _ already	BG>c
k:closed _ by	HHf;
k:closed _ money	CD7i
k:closed _ not	<Pi5
k:closed _ paid	OOd<
k:closed _ premium	_@V=
k:closed amount	V=KS
k:closed by	CY>Y
k:closed day	;HDg
k:closed from	?C<h
k:closed from already	CH>c
k:closed money	N=Z@
k:closed new	^AU:
k:closed not	fa-:
k:closed pay	MJ_@
k:closed pay by	MJ_@
k:closed tell	Eb=A
k:closed we	8?Dg
k:closed you	?V8c
k:confirm	KRa8
k:confirm _ money	Rd>/
k:confirm money	B7eD
k:confirm pay	I6o2
k:confirm you	0eCN
k:confirm you money	7gA0
k:contract	7KKg
k:contract _ before	Ka@N
k:contract _ bill	?ETW
k:contract _ by	FAdD
k:contract _ day	FK;f
k:contract _ ends	W=/Y
k:contract _ money	5<ZR
k:contract _ month	HJdA
k:contract _ not	a>BS
k:contract _ owed	MEb?
k:contract _ pay	HJj7
k:contract _ please	NHf<
k:contract _ premium	D^[1
k:contract _ send	MMa?
k:contract bill	I[@M
k:contract cancel not	KGbA
k:contract cancel owed	MEb?
k:contract cancel please	NHf<
k:contract cancel premium	IV_1
k:contract closed	KIe:
k:contract ends	=S?_
k:contract goeson	FLBa
k:contract if you	MLa@
k:contract instalment	g?B:
k:contract itself	@HH_
k:contract lateby	ONa?
k:contract money	@;aO
k:contract month	DK<f
k:contract not	>UaE
k:contract not bill	FM;_
k:contract owed	aJH>
k:contract pay	V=TE
k:contract premium	Hh88
k:contract price	GG;e
k:contract renew	CD?c
k:contract tell	JGc>
k:contract year	FG=e
k:contract you	@XQO
k:contract you bill	NJaB
k:cut	3EHo
k:cut _ amount	>GaF
k:cut _ cancel	D?WP
k:cut _ day	NN?a
k:cut _ ends	CIj7
k:cut _ if	?_9U
k:cut _ money	GBd>
k:cut _ not	De5P
k:cut _ owed	@FSU
k:cut _ pay	D?i=
k:cut bill pay	MLa<
k:cut day	MNaA
k:cut from	>B9j
k:cut if you	NLa?
k:cut not	<TE[
k:cut not if	GaF<
k:cut not pay	G?TS
k:cut owed	:;Ka
k:cut pay	4?o>
k:cut received	BAe:
k:cut we	A>Ga
k:cut we pay	IIl3
k:cut you	>]ZB
k:cut you amount	?GaL
k:cut you money	MDb?
k:cut you not	K^9V
k:cut you owed	KK?_
k:cut you pay	JHe7
k:dated	GGIa
k:dated _ after	ONb?
k:dated _ apply	LMAa
k:dated _ bill	3C]S
k:dated _ debit	XMb=
k:dated _ money	YK5X
k:dated _ month	DK,q
k:dated _ not	EZ;]
k:dated _ pay	4NaU
k:dated _ premium	GLaB
k:dated _ we	KL?a
k:dated _ you	X<A]
k:dated amount	DL<i
k:dated bill	1>N_
k:dated by	7D_O
k:dated can	=ZIN
k:dated cut	;HOa
k:dated debit	|F5)
k:dated ends	b@Q>
k:dated form	;Ch:
k:dated lateby	=HKb
k:dated lateby pay	AKEa
k:dated leave	ELb>
k:dated money	:DaO
k:dated not	6NPW
k:dated notice	HN?e
k:dated owed	Y4d9
k:dated pay	;AWV
k:dated please	E]R?
k:dated please pay	MIc@
k:dated thanks	<ObA
k:dated we	8FWZ
k:dated you	]<7V
k:day	L>Ke
k:day _ already	aM8_
k:day _ amount	e>IB
k:day _ bill	fAFK
k:day _ contract	JFg;
k:day _ debit	4K]O
k:day _ deliver	LM=c
k:day _ discount	L=aD
k:day _ from	WL8c
k:day _ guarantee	DIl2
k:day _ insurance	fH;C
k:day _ premium	]Y@A
k:day _ starts	JIe:
k:day _ tell	<FLZ
k:day _ visit	[La6
k:day _ you	2V]K
k:day after	cD4[
k:day after bill	gI7E
k:day already	;>I^
k:day amount money	<LaD
k:day bill	=dFA
k:day bill not	F]@O
k:day by	FJ4o
k:day cancel	I=l9
k:day cancel contract	LLe8
k:day contract	IKo0
k:day dated	@FNU
k:day dated bill	@FNU
k:day debit	cEIG
k:day deliver	JM>a
k:day from	GEAc
k:day if	7@aK
k:day if you	CGcA
k:day lateby	LM4l
k:day money	X=.c
k:day money amount	aHD?
k:day month	OG_>
k:day must	GHm4
k:day must you	GHm3
k:day not	A4l?
k:day not pay	iD2T
k:day notice	IL;e
k:day paid	gKU2
k:day pay	1F>s
k:day pay you	<LbM
k:day period	U_D?
k:day please	^JL<
k:day send	X@PJ
k:day we	FCm6
k:day you	[@FS
k:day you debit	;NKa
k:day you from	MO?a
k:day you money	hN6W
k:day you not	EGaD
k:debit	bCW?
k:debit _ after	dGZ(
k:debit _ amount	4EbR
k:debit _ apply	9DbM
k:debit _ before	QFa@
k:debit _ bill	SB_5
k:debit _ by	ERbC
k:debit _ can	PHq,
k:debit _ contract	bH<R
k:debit _ day	YJ@Q
k:debit _ discount	@KZL
k:debit _ ends	NaK>
k:debit _ form	5IfI
k:debit _ from	;Bm=
k:debit _ instalment	cGBF
k:debit _ insurance	aBDH
k:debit _ itself	@KcB
k:debit _ money	TH]7
k:debit _ month	fFH:
k:debit _ must	@GhC
k:debit _ owed	T?h*
k:debit _ paid	N@YI
k:debit _ pay	]?[4
k:debit _ period	ELc=
k:debit _ permit	_IV4
k:debit _ please	GFo4
k:debit _ premium	O@^B
k:debit _ rent	OEa<
k:debit _ send	7Ip>
k:debit _ subscri	YJ_9
k:debit _ tell	b<V&
k:debit _ within	FJr.
k:debit _ year	fFM7
k:debit _ you	ZFk&
k:debit already	^=:X
k:debit already bill	lA6:
k:debit already send	:LhB
k:debit amount	H=w%
k:debit amount ends	@MaA
k:debit amount money	WKX8
k:debit amount owed	9LjC
k:debit amount pay	QIe.
k:debit amount you	cJ@E
k:debit apply	?Ra=
k:debit before	h:W/
k:debit bill	GYa=
k:debit bill pay	LNf9
k:debit bill you	WKR9
k:debit by	=S]D
k:debit by you	@[NJ
k:debit can	>WaB
k:debit can we	HNa?
k:debit cancel please	IIf@
k:debit cancel you	D=J[
k:debit closed	Jd9?
k:debit contract	UEd;
k:debit cut	CKcC
k:debit dated	bA<D
k:debit day	iHL,
k:debit day after	iJB2
k:debit day pay	;Nh6
k:debit day you	]PP?
k:debit deliver	<LNZ
k:debit discount	CHi5
k:debit discount you	=Ig:
k:debit ends	XNg"
k:debit ends money	6JiO
k:debit ends not	BAd?
k:debit ends please	DKd=
k:debit ends we	AGk4
k:debit ends you	=LiL
k:debit from	C=m7
k:debit from you	a:Q5
k:debit goeson	UH_8
k:debit goeson not	HNi9
k:debit goeson please	]LO<
k:debit goeson you	?I]M
k:debit guarantee	<cP.
k:debit guarantee not	>0q4
k:debit if	NEa=
k:debit if pay	8Kk6
k:debit if you	INc@
k:debit instalment you	aMCK
k:debit insurance money	7Ll<
k:debit insurance you	VO[@
k:debit itself	a?U9
k:debit itself money	2NkD
k:debit itself not	:8]V
k:debit lateby	fBY2
k:debit lateby day	aL=M
k:debit money	q9E>
k:debit money amount	9LVa
k:debit money apply	@IgA
k:debit money month	_MY6
k:debit money not	7@VW
k:debit money please	>L_O
k:debit money you	XIX0
k:debit month	lB;F
k:debit month not	WHU4
k:debit month you	bMCB
k:debit must	@Jh;
k:debit new	cE_.
k:debit new bill	7HkJ
k:debit not	C4iM
k:debit not before	9IXO
k:debit not cancel	LBf9
k:debit not ends	@DGa
k:debit not must	:Hp<
k:debit not pay	x80I
k:debit not please	EGj<
k:debit not tell	EMaA
k:debit not we	LHf1
k:debit notice cancel	Ka?E
k:debit notice paid	W@V:
k:debit owed	2>bX
k:debit owed money	@Kd<
k:debit owed you	AMbD
k:debit paid	wC34
k:debit pay	C:o:
k:debit pay by	BJg;
k:debit pay can	5KaI
k:debit pay discount	OOg7
k:debit pay itself	<MdI
k:debit pay money	kJ1S
k:debit pay not	LDl:
k:debit pay owed	[CP;
k:debit pay you	BHaJ
k:debit permit	S;MN
k:debit permit debit	FFg3
k:debit permit ends	NE_.
k:debit please	>B|'
k:debit please pay	:Fj?
k:debit please you	SIm+
k:debit premium	1CkL
k:debit received	;Iq/
k:debit refund	3Sr1
k:debit renew	jED3
k:debit rent	TDd"
k:debit send form	>Ih>
k:debit send not	gG;>
k:debit send we	Q@?b
k:debit starts	GLj6
k:debit subscri	VM^;
k:debit tell	j5DD
k:debit tell you	AKbG
k:debit thanks	gJ=?
k:debit thanks you	gJ=?
k:debit we month	>KPY
k:debit we pay	[N>X
k:debit we please	TI^4
k:debit we you	_HL?
k:debit within	?Mr/
k:debit within day	EOc=
k:debit year	[T^1
k:debit you	cCZ4
k:debit you already	QLS@
k:debit you bill	PAb-
k:debit you day	SN8X
k:debit you insurance	bB<K
k:debit you money	<=hJ
k:debit you month	oI;0
k:debit you must	KId:
k:debit you owed	UMY7
k:debit you pay	5JaL
k:debit you permit	]KQ:
k:debit you please	ZMP;
k:debit you rent	OEa<
k:debit you send	;JhB
k:debit you tell	b8M+
k:debit you we	]HO7
k:deliver	@4Kj
k:deliver _ by	BN@b
k:deliver _ money	4Cf@
k:deliver _ pay	5@v)
k:deliver _ you	QK]<
k:deliver after	;@iA
k:deliver after pay	;Bo0
k:deliver day	9LN[
k:deliver money	"9pG
k:deliver not	UA:b
k:deliver paid	QG1b
k:deliver pay	.AhJ
k:deliver we	LJ9_
k:deliver you pay	JG_>
k:discount	6OZR
k:discount _ amount	CaAE
k:discount _ apply	IDc=
k:discount _ bill	=MdC
k:discount _ if	BJaH
k:discount _ money	?TUD
k:discount _ month	;?y-
k:discount _ owed	<b<S
k:discount _ within	MOb=
k:discount _ year	0Dz'
k:discount _ you	87q3
k:discount already	7?cJ
k:discount amount	7iC9
k:discount amount money	DVR8
k:discount apply	7nI*
k:discount bill	A@j4
k:discount by	UH;Z
k:discount debit	C@Aa
k:discount free	FFd=
k:discount if	HIe<
k:discount money	F,eF
k:discount money bill	>Kk7
k:discount money month	AKcE
k:discount money year	CMi4
k:discount not	D:^K
k:discount pay	"4kK
k:discount pay within	MOb=
k:discount pay year	9Ek5
k:discount you	RS]1
k:discount you amount	CaAE
k:dunning	J@Ga
k:dunning _ amount	T@Z8
k:dunning _ can	IK<e
k:dunning _ not	FCAa
k:dunning _ send	dM>>
k:dunning _ we	eD5I
k:dunning _ year	?J_H
k:dunning _ you	TSZ7
k:dunning amount	YVN8
k:dunning can	5BeD
k:dunning dated	fG6=
k:dunning dated send	dM>>
k:dunning free	DCb?
k:dunning insurance you	]ES6
k:dunning money	@G:j
k:dunning not	_@6]
k:dunning premium	cGB=
k:dunning price	DMBc
k:dunning send	>[V;
k:dunning we	WF5a
k:dunning you	VF5_
k:ends _ amount	Y[P3
k:ends _ before	aL^9
k:ends _ contract	LM?b
k:ends _ debit	fAU+
k:ends _ ends	9[[C
k:ends _ from	XGX:
k:ends _ insurance	S]=D
k:ends _ itself	mI8=
k:ends _ money	AEf>
k:ends _ must	LKf;
k:ends _ owed	>JDb
k:ends _ paid	8BVZ
k:ends _ pay	F@u1
k:ends _ please	Ra=O
k:ends _ received	eOI:
k:ends _ rent	[NZ<
k:ends _ subscri	>Fg>
k:ends _ we	N=g9
k:ends _ you	E6i@
k:ends amount	NH]?
k:ends bill	=8dJ
k:ends by	AY>]
k:ends can	LI<b
k:ends can you	MJ?a
k:ends cancel	C4gI
k:ends cancel not	D9i<
k:ends contract	EH:e
k:ends dated	DH?d
k:ends day	@H<l
k:ends debit	fP<D
k:ends debit itself	oK=/
k:ends debit not	<GN[
k:ends from	FJ>d
k:ends if	LH0e
k:ends instalment	S@JP
k:ends insurance	IG>]
k:ends money	F8]K
k:ends money debit	dMD<
k:ends money not	;Dc?
k:ends month	H>aM
k:ends new	dG:@
k:ends not	5Dm@
k:ends not debit	ABb?
k:ends owed	@EWN
k:ends paid	:Lf>
k:ends pay	V?g/
k:ends pay we	JMd<
k:ends please	a2W>
k:ends please not	m43I
k:ends please pay	<Jk>
k:ends premium	>aCM
k:ends premium not	Ka=T
k:ends renew	1GhC
k:ends rent	dNC?
k:ends subscri	If9<
k:ends subscri not	If9<
k:ends we not	AFh;
k:ends year	DGcB
k:ends you amount	MGd;
k:ends you from	PJ[=
k:ends you insurance	S]=D
k:ends you new	GWa:
k:ends you not	E^@Z
k:ends you paid	@DbB
k:ends you pay	Z@QF
k:ends you subscri	>Fg>
k:ends you we	[?V;
k:first:after	'R=o
k:first:already	O9>g
k:first:amount	BO1o
k:first:apply	9,^Z
k:first:before	IX4c
k:first:bill	BDKd
k:first:born	0;6z
k:first:by	ES)l
k:first:can	"FEs
k:first:cancel	1^NF
k:first:closed	6J4p
k:first:confirm	/aRF
k:first:contract	6LCf
k:first:cut	%PKf
k:first:dated	?D0r
k:first:day	D4;p
k:first:debit	B>Ki
k:first:deliver	<)Fq
k:first:discount	3VNR
k:first:dunning	H71v
k:first:ends	%<Tk
k:first:form	A>Aj
k:first:free	1RGZ
k:first:from	8J6u
k:first:goeson	SP=V
k:first:guarantee	3^RO
k:first:if	<>Kn
k:first:instalment	F9Ch
k:first:insurance	8C@r
k:first:itself	Y5BW
k:first:lateby	:KDe
k:first:leave	E@SX
k:first:money	<J>s
k:first:month	/7>z
k:first:must	"5Kn
k:first:new	H>"|
k:first:not	2TJf
k:first:notice	B;UW
k:first:offer	&_3S
k:first:owed	;7Cs
k:first:paid	a6'_
k:first:pay	O1Dn
k:first:period	@=4v
k:first:permit	&MCr
k:first:please	8H:v
k:first:premium	J?;l
k:first:received	Z9;X
k:first:refund	"aSR
k:first:renew	@O>c
k:first:rent	@:0~
k:first:send	>GAh
k:first:starts	%L?r
k:first:subscri	LC3j
k:first:tell	3LAo
k:first:thanks	C8Oa
k:first:trial	.^KH
k:first:undefined	<G7v
k:first:unless	I8.n
k:first:visit	2JHi
k:first:want	3?Mg
k:first:we	GD:q
k:first:week	D:)q
k:first:within	@U6i
k:first:year	+6Nj
k:first:you	DG@q
k:form	>8Z]
k:form _ bill	DLcB
k:form _ debit	AFh8
k:form _ form	FJb@
k:form _ from	7K^U
k:form _ month	KLa<
k:form _ not	FCdC
k:form _ tell	^BZ4
k:form _ year	YD[9
k:form apply	<H[V
k:form bill	_?DN
k:form by	CJ9j
k:form dated	9Il3
k:form debit	>Gu*
k:form debit form	HKaC
k:form deliver	IMa@
k:form not	S@MS
k:form owed	NJ?]
k:form pay	cBZ5
k:form send	EHq3
k:form send you	AKn4
k:form valid	G>QX
k:form we	>Hp2
k:form we not	NKg8
k:form within	LK?b
k:form you	K?aD
k:form you tell	^BT8
k:free	+VLZ
k:free _ bill	MaF=
k:free _ day	KI9g
k:free _ money	EBp/
k:free _ owed	Faa1
k:free _ year	MKa?
k:free by day	KJ:e
k:free money	Hb>@
k:free not	GeV-
k:free not bill	MaF=
k:free trial	NJc>
k:free you	P@NU
k:from _ already	BK4l
k:from _ amount	YIR?
k:from _ bill	0DjM
k:from _ can	XK8c
k:from _ contract	YH>S
k:from _ dated	QFa@
k:from _ debit	6ECm
k:from _ ends	DLdH
k:from _ from	aIDA
k:from _ insurance	7;eL
k:from _ itself	=HdB
k:from _ lateby	@GSV
k:from _ money	p2P/
k:from _ new	<Fm7
k:from _ notice	eLE<
k:from _ pay	aJY4
k:from _ period	7GcK
k:from _ premium	6Tn1
k:from _ refund	gC?<
k:from _ send	bI=K
k:from _ tell	UH;a
k:from _ we	NGa=
k:from _ year	0Ak>
k:from _ you	V>j2
k:from after	QM?]
k:from already	7FMe
k:from amount	5LiK
k:from bill	W2NS
k:from bill year	8Eg;
k:from bill you	CGaC
k:from by	N:i7
k:from by we	GLaA
k:from deliver	LN?_
k:from dunning	gI@;
k:from instalment	WKc7
k:from insurance	^DP;
k:from lateby	:EP]
k:from lateby bill	IJa?
k:from money	]A9V
k:from money amount	TK[:
k:from money pay	YKe9
k:from month	JA5g
k:from new	4Cr?
k:from new bill	6Gk@
k:from new ends	6MjA
k:from new period	:Kg;
k:from not	P_>M
k:from not notice	fLH:
k:from not pay	8XaA
k:from owed	KL=b
k:from pay	6Ph?
k:from pay you	:Bi<
k:from period	;DgB
k:from please	JJh1
k:from premium	P>_A
k:from received not	LJi7
k:from refund	_DP;
k:from refund you	dH:C
k:from rent	j=?7
k:from send	bD?A
k:from tell	FF=f
k:from we	H?ZP
k:from we premium	7Gj=
k:from year new	JKd;
k:from you after	dNT8
k:from you can	[L@Z
k:from you contract	YG>S
k:from you debit	;J@j
k:from you from	fI=;
k:from you insurance	9;hE
k:from you itself	?Ic>
k:from you lateby	@GSV
k:from you money	n=?8
k:from you new	7HgB
k:from you paid	UIX<
k:from you pay	iC=F
k:from you please	PEa8
k:from you refund	gC?<
k:from you send	bI=K
k:from you tell	[J@Y
k:from you we	TJa1
k:goeson _ already	cM;I
k:goeson _ bill	CICb
k:goeson _ goeson	?DJa
k:goeson _ if	NLa@
k:goeson _ itself	8MjA
k:goeson _ money	[WO6
k:goeson _ not	DX=^
k:goeson _ owed	Z^8G
k:goeson _ paid	[HO=
k:goeson _ pay	J6SU
k:goeson _ please	EGf:
k:goeson _ premium	8JT[
k:goeson _ renew	aECB
k:goeson _ we	[C@W
k:goeson _ year	AFbF
k:goeson bill	<fI;
k:goeson by	OH>Y
k:goeson debit	dACC
k:goeson from	7H=j
k:goeson insurance	W<NK
k:goeson itself	QM;a
k:goeson lateby	aL8L
k:goeson money	aYP0
k:goeson money owed	Ja>G
k:goeson month	bJ:J
k:goeson new	aUJ?
k:goeson not	P)lF
k:goeson not pay	??i@
k:goeson owed	4=_P
k:goeson pay	IDk0
k:goeson pay you	BLcA
k:goeson please	VKU>
k:goeson received	<FcI
k:goeson we	F;RY
k:goeson we money	CDh5
k:goeson year	=L?e
k:goeson you	a:LL
k:goeson you money	C^P8
k:goeson you not	=EM_
k:goeson you pay	N:Fa
k:goeson you we	aHK:
k:guarantee _ bill	GOY;
k:guarantee _ can	KJa:
k:guarantee _ contract	CId;
k:guarantee _ day	PNa?
k:guarantee _ debit	=RW=
k:guarantee _ from	DGEa
k:guarantee _ if	K4fC
k:guarantee _ lateby	GDaE
k:guarantee _ money	?eM-
k:guarantee _ pay	V=X/
k:guarantee _ price	@g7<
k:guarantee _ send	?KQY
k:guarantee _ year	8HbR
k:guarantee _ you	@C[T
k:guarantee amount	a?;U
k:guarantee bill	OUT/
k:guarantee cut day	PNa?
k:guarantee debit	=h=<
k:guarantee discount	Ca=I
k:guarantee free	Bg=5
k:guarantee if	KHaC
k:guarantee insurance	:KaW
k:guarantee money	[MZ1
k:guarantee month	==<j
k:guarantee not	*a^"
k:guarantee not bill	6Q]<
k:guarantee not can	KJa:
k:guarantee not debit	=RW=
k:guarantee not if	?7eG
k:guarantee not lateby	GDaE
k:guarantee not price	Ha>F
k:guarantee pay you	FLaE
k:guarantee period	Y?Q8
k:guarantee year	7;/r
k:guarantee you	aSE;
k:guarantee you pay	a?O1
k:guarantee you send	?KQY
k:if	DCUa
k:if _ after	DGdA
k:if _ already	.Po@
k:if _ amount	4CgH
k:if _ apply	0Jl=
k:if _ before	=XNS
k:if _ bill	:EYR
k:if _ by	@GRW
k:if _ can	LJ8g
k:if _ cut	LM@^
k:if _ dated	AJ;h
k:if _ day	iAL@
k:if _ debit	?Bv.
k:if _ deliver	5LcQ
k:if _ dunning	QI;_
k:if _ ends	ZEa5
k:if _ goeson	N<fB
k:if _ guarantee	aFAL
k:if _ instalment	2BkG
k:if _ lateby	CGe?
k:if _ leave	ZL;T
k:if _ month	RD1i
k:if _ must	>KQW
k:if _ new	XJa9
k:if _ not	DO-t
k:if _ owed	IADc
k:if _ paid	"<__
k:if _ pay	*@cR
k:if _ period	KN@a
k:if _ received	>aFR
k:if _ refund	JAk)
k:if _ subscri	<HaO
k:if _ tell	C?>h
k:if _ within	LM?a
k:if _ you	a?OD
k:if already day	qI+L
k:if already debit	<MdE
k:if already not	I^8Z
k:if already paid	";lO
k:if already pay	?Ig>
k:if already you	Z?KL
k:if amount	M9PX
k:if amount you	Y?SC
k:if apply	?EVP
k:if before	@<]N
k:if bill	';~5
k:if bill already	.Av4
k:if bill debit	;MeI
k:if by	=E<k
k:if by day	NO=c
k:if by ends	JNa?
k:if can	>AN^
k:if cancel	8=bJ
k:if cancel after	MLc=
k:if closed	KG?a
k:if confirm	E6fD
k:if cut	B_P;
k:if cut you	FRY<
k:if debit	d>KA
k:if debit day	9NgH
k:if debit money	gN>?
k:if debit not	@L_M
k:if debit pay	OOg7
k:if debit we	[N?S
k:if discount	a?Z1
k:if discount you	aBL8
k:if dunning	aI=K
k:if goeson	BLBa
k:if instalment	CI;c
k:if lateby	gFE=
k:if lateby day	]MS9
k:if money already	XJd7
k:if month	jB(R
k:if must we	NOc<
k:if not	=X,s
k:if not by	FIFa
k:if not paid	GJ4k
k:if not pay	66Hb
k:if not received	F_8W
k:if not we	FF?b
k:if owed you	eK?;
k:if paid	9EEe
k:if paid before	LI?a
k:if paid by	GMAa
k:if pay	"InP
k:if pay already	8BhD
k:if pay you	8/dJ
k:if premium	=DNZ
k:if premium paid	EMc<
k:if received	7<Aj
k:if refund	?=M]
k:if renew	S?9a
k:if renew if	dMD@
k:if renew you	FJa>
k:if send	>Ez%
k:if unless	UL]9
k:if want	N5YM
k:if want you	D6gC
k:if we	8CBn
k:if within	IFaB
k:if within day	MMa@
k:if year	R<IV
k:if you already	,;ZX
k:if you apply	>McB
k:if you bill	@KYL
k:if you by	MN=d
k:if you can	MM=c
k:if you day	aJT>
k:if you debit	NCa;
k:if you ends	EKaD
k:if you instalment	BBbE
k:if you insurance	GJaD
k:if you paid	=@RW
k:if you pay	,LaK
k:if you please	LJ<a
k:if you refund	JAk)
k:if you renew	^OS>
k:if you subscri	>MXQ
k:if you we	?JH_
k:instalment	F>YW
k:instalment _ after	oE7:
k:instalment _ amount	a=S6
k:instalment _ before	HKaC
k:instalment _ by	QaDD
k:instalment _ can	KMg9
k:instalment _ debit	lJ?1
k:instalment _ from	GIf7
k:instalment _ if	UBb7
k:instalment _ instalment	PE_<
k:instalment _ itself	gL=@
k:instalment _ money	3HR^
k:instalment _ new	fK<=
k:instalment _ not	TF:a
k:instalment _ paid	4_W?
k:instalment _ pay	O@m*
k:instalment _ premium	;K^L
k:instalment _ year	?JTX
k:instalment _ you	VBb5
k:instalment already	,AeJ
k:instalment already ends	KEbB
k:instalment amount	g4I(
k:instalment apply	B;ZN
k:instalment bill	V>8]
k:instalment by	bI]8
k:instalment can	7HJh
k:instalment cancel	6Yp&
k:instalment cancel amount	I;j<
k:instalment day	bH5I
k:instalment debit	lHP+
k:instalment debit itself	bND@
k:instalment debit month	bMF<
k:instalment debit you	gM:D
k:instalment ends	e;Y2
k:instalment from	iJK5
k:instalment from you	cLT3
k:instalment goeson	BDaH
k:instalment if	>GXS
k:instalment if pay	?Lj5
k:instalment leave	WO]<
k:instalment leave you	XOW@
k:instalment money	3?Ue
k:instalment money amount	cKI=
k:instalment money by	CO=g
k:instalment money month	ANGa
k:instalment money owed	WM=Z
k:instalment month	PM8a
k:instalment new	@O^Q
k:instalment not from	?Kd=
k:instalment not paid	Ia8U
k:instalment not you	1ChM
k:instalment notice	>a4I
k:instalment owed	1@XZ
k:instalment paid	VDf*
k:instalment paid instalment	RLc3
k:instalment paid money	FMd:
k:instalment paid you	MJY;
k:instalment pay	2=hJ
k:instalment pay you	KNa?
k:instalment please pay	CGg=
k:instalment premium	FF>a
k:instalment received	*@kG
k:instalment received money	;LKY
k:instalment received pay	PIb1
k:instalment we	dH4R
k:instalment year	BFg<
k:instalment you	W?a>
k:instalment you new	fK<=
k:instalment you pay	[I;W
k:instalment you we	cL]/
k:insurance	LBHa
k:insurance _ already	VHW6
k:insurance _ amount	]DV,
k:insurance _ bill	PT>Z
k:insurance _ by	4Kt2
k:insurance _ debit	hFR%
k:insurance _ ends	>LCe
k:insurance _ from	Kb>A
k:insurance _ if	DEaI
k:insurance _ insurance	aET<
k:insurance _ money	5FfH
k:insurance _ must	M^;[
k:insurance _ not	_+_6
k:insurance _ owed	SBd4
k:insurance _ pay	YTN=
k:insurance _ please	KOp1
k:insurance _ premium	Fk@:
k:insurance _ refund	@Cj?
k:insurance _ renew	<L7l
k:insurance _ tell	=FaJ
k:insurance _ we	e?4O
k:insurance _ you	^?T?
k:insurance already	OF4b
k:insurance already we	RK8X
k:insurance apply	E^@L
k:insurance apply premium	Ma>D
k:insurance before	A7aO
k:insurance bill	iON#
k:insurance bill paid	eM8I
k:insurance bill you	<AdJ
k:insurance by	l<L4
k:insurance by pay	aJN=
k:insurance by you	VFa9
k:insurance cancel	@_b0
k:insurance cancel from	Lb>?
k:insurance cancel if	NMd<
k:insurance cancel pay	KHo*
k:insurance cancel premium	GaI:
k:insurance dated	Aaa8
k:insurance dunning	?JaK
k:insurance ends	=FKa
k:insurance from	:aHR
k:insurance if renew	=L7k
k:insurance itself	8GFf
k:insurance leave	;MDg
k:insurance money	>A~%
k:insurance money debit	[JP9
k:insurance money pay	AEeA
k:insurance money please	KOp1
k:insurance money you	[IT4
k:insurance not owed	?Cd@
k:insurance owed money	JOd;
k:insurance paid amount	_KP.
k:insurance paid bill	cJ?J
k:insurance paid by	;NdA
k:insurance paid debit	UMY7
k:insurance paid money	6LaE
k:insurance paid you	CNn*
k:insurance pay	];a4
k:insurance pay we	aD:K
k:insurance pay you	QHa3
k:insurance please	FLc>
k:insurance please pay	FLc>
k:insurance premium	N_/M
k:insurance premium pay	Sd93
k:insurance price	ZB:R
k:insurance refund	D;Ca
k:insurance renew	9C4n
k:insurance send	IFaD
k:insurance tell	IN?a
k:insurance we not	=McB
k:insurance we paid	BOc=
k:insurance we pay	cICA
k:insurance within	aKEG
k:insurance year	S?GW
k:insurance you	L<QY
k:insurance you debit	RKa;
k:insurance you insurance	aI=G
k:insurance you not	c<GG
k:insurance you refund	+FmH
k:insurance you we	QF]@
k:itself	a>NM
k:itself _ amount	GMh8
k:itself _ before	FJ>a
k:itself _ bill	aFL@
k:itself _ by	<MVU
k:itself _ debit	bL@B
k:itself _ ends	WO?Z
k:itself _ from	WNO@
k:itself _ money	@In;
k:itself _ paid	BLe5
k:itself _ permit	eM9C
k:itself _ send	^IU1
k:itself _ tell	cM>F
k:itself _ we	<AJ^
k:itself _ year	GLaH
k:itself bill	BIb=
k:itself can	ENaC
k:itself debit amount	:Mk<
k:itself debit money	7Jq2
k:itself debit not	cKA@
k:itself debit we	?BE_
k:itself ends	dE<>
k:itself insurance	DM?b
k:itself money	TCk1
k:itself must	FLc8
k:itself not	6/lM
k:itself not pay	fB<?
k:itself not you	>GH]
k:itself owed	aMQ;
k:itself paid	dK<B
k:itself pay	QAm%
k:itself pay bill	>JeA
k:itself pay permit	eM9C
k:itself please	aFM9
k:itself renew	_E6N
k:itself tell	gK8D
k:last:after	@N/o
k:last:already	<A:v
k:last:amount	3T9o
k:last:before	<9>y
k:last:bill	/OCm
k:last:born	37;x
k:last:by	=EAo
k:last:can	6PEe
k:last:cancel	0Y+l
k:last:closed	2KBj
k:last:confirm	a>LH
k:last:contract	96Fm
k:last:cut	H4-|
k:last:dated	9KBk
k:last:day	C:Dn
k:last:debit	ZE4a
k:last:deliver	R:5j
k:last:discount	C/@n
k:last:dunning	/2Si
k:last:ends	<MDc
k:last:form	<<El
k:last:free	*O;g
k:last:from	L?2o
k:last:goeson	IK<d
k:last:guarantee	E>Gd
k:last:if	8M=o
k:last:instalment	4?Eq
k:last:insurance	E;,w
k:last:itself	Z7;b
k:last:lateby	X3*j
k:last:leave	01Dv
k:last:money	9Ja[
k:last:month	L@<k
k:last:must	SD?a
k:last:new	.R1v
k:last:not	4K@u
k:last:notice	<(S^
k:last:offer	C[%S
k:last:owed	3AX_
k:last:paid	U78d
k:last:pay	ECGe
k:last:period	I88o
k:last:permit	J;9f
k:last:please	@V:f
k:last:premium	"HNn
k:last:price	1SRV
k:last:received	G/4w
k:last:refund	JA.r
k:last:renew	PH6a
k:last:rent	@6Cn
k:last:send	9V=d
k:last:starts	/K4u
k:last:subscri	965z
k:last:tell	@B<r
k:last:thanks	S4JV
k:last:trial	(f"S
k:last:undefined	<G7v
k:last:unless	<ASZ
k:last:valid	C[<U
k:last:visit	:<4w
k:last:want	12Jk
k:last:we	@O8j
k:last:week	%7=x
k:last:within	)-Ti
k:last:year	<5Br
k:last:you	HE;r
k:lateby	=AQc
k:lateby _ already	FLAa
k:lateby _ amount	XC]=
k:lateby _ before	D?G_
k:lateby _ bill	[@U<
k:lateby _ by	GKaE
k:lateby _ can	LMAa
k:lateby _ closed	@Gp1
k:lateby _ cut	KM<d
k:lateby _ day	FHc>
k:lateby _ ends	=J?g
k:lateby _ from	[>AW
k:lateby _ money	2Bw9
k:lateby _ not	=VYC
k:lateby _ owed	MBaB
k:lateby _ paid	(DnG
k:lateby _ pay	>BBi
k:lateby _ received	0JTY
k:lateby _ rent	KHm1
k:lateby _ tell	HG>d
k:lateby _ we	OiA;
k:lateby _ you	aT#a
k:lateby amount	A;_K
k:lateby bill	85nF
k:lateby bill if	GFh:
k:lateby bill money	@Ei?
k:lateby bill paid	*DgP
k:lateby by	BL<i
k:lateby dated	?G:k
k:lateby dated pay	JK@c
k:lateby day before	MOa?
k:lateby day pay	?G7k
k:lateby day you	_IZ6
k:lateby ends	=Ji8
k:lateby money	>c=J
k:lateby money you	>]GJ
k:lateby month	HEdE
k:lateby month cancel	ONb?
k:lateby month rent	KHh5
k:lateby not we	<aBJ
k:lateby owed before	IC4k
k:lateby owed send	NOh8
k:lateby paid	.FfC
k:lateby pay	%>Dq
k:lateby pay closed	@Il4
k:lateby pay day	MO@_
k:lateby pay money	"Gy4
k:lateby pay received	6KWS
k:lateby pay we	]L>L
k:lateby period	FEj6
k:lateby period pay	GEn0
k:lateby please	D?q/
k:lateby premium	TRW>
k:lateby premium pay	LHaB
k:lateby received	6IMa
k:lateby rent	8?q5
k:lateby tell	80ZK
k:lateby thanks	LN:f
k:lateby visit	@f9@
k:lateby we	YZ7O
k:lateby we you	aNEB
k:lateby within	HHb>
k:lateby year	>AIb
k:lateby you	X8@X
k:lateby you bill	[@X5
k:leave	T>LV
k:leave _ bill	_HO>
k:leave _ by	eCa2
k:leave _ day	EKc>
k:leave _ form	5HjB
k:leave _ not	9<=i
k:leave _ pay	5Cx0
k:leave _ you	NA_@
k:leave amount	@Nc?
k:leave form	fF??
k:leave from	bFV3
k:leave money	1AeN
k:leave money pay	EFj7
k:leave money you	9J[P
k:leave not	/GXa
k:leave not form	5HjB
k:leave owed	g>>B
k:leave pay	<i3T
k:leave premium	=@j7
k:leave we	89k=
k:leave you	G@WR
k:leave you by	_HP1
k:money _ after	<J]M
k:money _ already	XG9Q
k:money _ amount	k5Z.
k:money _ apply	XL^>
k:money _ before	?HBg
k:money _ bill	_<]'
k:money _ by	NI?d
k:money _ closed	cL<H
k:money _ debit	cJQ9
k:money _ deliver	;NXO
k:money _ dunning	ad;1
k:money _ ends	aR0J
k:money _ from	dCW5
k:money _ goeson	;JUW
k:money _ insurance	A?@f
k:money _ itself	aNB?
k:money _ leave	WL:X
k:money _ money	ICf@
k:money _ month	iCC?
k:money _ must	@Jn6
k:money _ new	fBa'
k:money _ not	@Z?e
k:money _ owed	[YP=
k:money _ paid	YS2d
k:money _ period	T3a>
k:money _ permit	^I<J
k:money _ please	R=ZJ
k:money _ received	1D4v
k:money _ renew	aMK@
k:money _ rent	PI>]
k:money _ send	JQe;
k:money _ tell	pC0>
k:money _ we	aBCM
k:money _ you	aKEF
k:money already	_:b(
k:money already amount	;;gG
k:money already bill	=KaI
k:money already month	SJa2
k:money already pay	6IkC
k:money already you	eMJ8
k:money amount	L?I^
k:money amount after	:Md?
k:money amount money	a@M@
k:money amount not	D@PU
k:money amount owed	[X6P
k:money amount pay	.GY]
k:money amount we	>H=e
k:money amount you	>Nf?
k:money apply	7>hG
k:money apply amount	JIa@
k:money before	P>SQ
k:money bill money	,aV8
k:money bill please	aLBI
k:money by owed	bMC@
k:money by we	EKb@
k:money cancel	Q8XQ
k:money cancel bill	YGP=
k:money closed	C@aG
k:money closed money	LGd-
k:money debit	aL/P
k:money debit ends	jIA3
k:money debit money	9HZa
k:money debit month	aMDE
k:money debit not	UH=P
k:money debit refund	JVa=
k:money deliver	,BU]
k:money deliver money	FN>b
k:money discount	?HRW
k:money dunning	CKBd
k:money ends	[D.Y
k:money ends you	kJ?8
k:money from	dCL@
k:money from we	cI??
k:money goeson	AI;f
k:money if	dF+Z
k:money if debit	ZK@L
k:money if not	LF?c
k:money if pay	BL9i
k:money if you	aK9P
k:money instalment money	9M^T
k:money insurance	HB;f
k:money lateby	=I=m
k:money lateby money	HJDa
k:money leave	hEV3
k:money leave money	?Fg>
k:money leave you	kJ>:
k:money month	jPS-
k:money month lateby	CNEa
k:money month money	JGaA
k:money month not	Ta2C
k:money month pay	5LjA
k:money month you	UM_8
k:money must	3HeL
k:money must pay	@LQW
k:money new	S1]H
k:money new amount	AIq1
k:money new debit	aNEA
k:money new money	=LGa
k:money not	9qAJ
k:money not amount	]?>R
k:money not debit	:R[M
k:money not dunning	JeB7
k:money not from	>Ic?
k:money not if	KaAF
k:money not owed	F_@I
k:money not paid	>[7a
k:money not pay	HWU@
k:money not we	KK@b
k:money not you	?Za0
k:money notice	FMAb
k:money owed	@IUW
k:money owed amount	@J9k
k:money owed by	FL3p
k:money owed debit	Y^>?
k:money owed insurance	FMaC
k:money owed money	aGP=
k:money paid amount	bHQ5
k:money paid money	PE[@
k:money paid pay	aNH=
k:money pay amount	^KX9
k:money pay by	;GXP
k:money pay lateby	JNCa
k:money pay not	=aAP
k:money pay owed	HMGa
k:money pay period	T3]9
k:money pay received	@L?e
k:money pay within	LNa?
k:money period	?KH]
k:money permit	[G;O
k:money permit you	bLAA
k:money please	5ZUL
k:money please pay	BIHa
k:money please send	HGi6
k:money please you	:]RF
k:money premium	;:iE
k:money premium money	=>v+
k:money price	RI9a
k:money price money	HI>c
k:money received	T9WD
k:money received money	V:].
k:money received thanks	7OfG
k:money received you	=JbO
k:money refund	a<BT
k:money refund you	?KZT
k:money rent	:Ak>
k:money rent money	0Bo:
k:money send after	FNf;
k:money send owed	4I_G
k:money send we	bI;D
k:money starts	8NGj
k:money subscri	<G?h
k:money tell	cN6I
k:money thanks	VFW@
k:money thanks you	<K>g
k:money visit	=A?g
k:money we	VdC>
k:money we by	HLBd
k:money we from	eF=@
k:money we not	;GaR
k:money we pay	]H:V
k:money we you	fG@F
k:money week	^HX:
k:money week by	gL;<
k:money year	cEP=
k:money year debit	iI<:
k:money year you	[NT4
k:money you	cBS>
k:money you amount	pG22
k:money you bill	HIf0
k:money you debit	^@[6
k:money you from	mN=4
k:money you if	]F?K
k:money you insurance	?M<f
k:money you lateby	=NbC
k:money you money	"Cag
k:money you month	aLBB
k:money you must	BLk7
k:money you new	LFo.
k:money you not	>L[U
k:money you paid	wF/8
k:money you permit	fJD=
k:money you please	D>fA
k:money you tell	gB6G
k:month	Q?Bg
k:month _ amount	ZGS>
k:month _ before	cC;E
k:month _ by	ZM;U
k:month _ can	HK;f
k:month _ cancel	LM<d
k:month _ contract	MO>b
k:month _ day	SM>]
k:month _ form	aKCC
k:month _ from	WJe4
k:month _ money	V<PM
k:month _ not	Q@UM
k:month _ owed	@Fi=
k:month _ paid	AL=b
k:month _ pay	Z@]<
k:month after	HG@d
k:month before	JE=d
k:month bill	6CO]
k:month by	?KKd
k:month by owed	ENbA
k:month closed	E5Rb
k:month ends	HC.n
k:month goeson	OI<Z
k:month guarantee	Y@TD
k:month if not	ON=b
k:month instalment	XI<Z
k:month itself	cLZ)
k:month lateby	bC7G
k:month money	B:_M
k:month money pay	WJc8
k:month money we	QMZ<
k:month new	fK<D
k:month not	WJ=[
k:month not debit	<GO[
k:month not pay	kFA@
k:month not you	<aRB
k:month notice	>HNZ
k:month owed	ZC@U
k:month paid	VKU:
k:month pay	-CiP
k:month pay debit	ULV3
k:month pay money	<IGc
k:month please pay	BMaG
k:month premium	X@RF
k:month price	BE@b
k:month rent	QHe6
k:month rent from	QNa@
k:month send	PA>a
k:month subscri	8K[U
k:month tell	SJ@[
k:month we	ZU<G
k:month we before	cE@>
k:month within	GEc=
k:month you amount	?Of:
k:month you bill	ZHU@
k:month you form	]LI>
k:must _ before	BHl6
k:must _ bill	9FZS
k:must _ by	=IMd
k:must _ debit	fK=?
k:must _ ends	KOg9
k:must _ instalment	JLf:
k:must _ money	>@cH
k:must _ month	@Jg:
k:must _ not	_:AY
k:must _ paid	>LRZ
k:must _ please	AKc?
k:must _ premium	BAaG
k:must _ we	ZHZ@
k:must _ week	JMe:
k:must _ within	MK<b
k:must _ year	5@ZQ
k:must _ you	5LYX
k:must amount	>LaS
k:must amount pay	ANbC
k:must before not	]BY7
k:must by	?G1t
k:must money	?8M[
k:must month	;a@V
k:must not	mQ/7
k:must not by	GMaC
k:must not pay	fL@8
k:must paid	6Hl?
k:must paid before	HNa?
k:must paid by	?J)y
k:must pay	FCk:
k:must pay bill	:Ik6
k:must pay by	CIf<
k:must pay money	>>x+
k:must pay not	i=7O
k:must pay owed	XM?Z
k:must pay you	9UPT
k:must price	CEe<
k:must tell we	^LZ9
k:must tell within	NL?_
k:must unless	AKc>
k:must unless please	AKc>
k:must we	4CEh
k:must week	KL^@
k:must within week	LMg8
k:must you	5=YY
k:must you bill	KJ@_
k:must you not	@GTR
k:new _ already	gC:H
k:new _ amount	VOW?
k:new _ bill	?TXD
k:new _ can	ARBa
k:new _ debit	jDW*
k:new _ ends	fG9C
k:new _ goeson	<J[T
k:new _ if	MCi7
k:new _ instalment	SL=Z
k:new _ leave	fMJ9
k:new _ money	U7YI
k:new _ month	9F_I
k:new _ must	@IVW
k:new _ not	8i:N
k:new _ owed	a4]=
k:new _ pay	KTe0
k:new _ please	>]GT
k:new _ starts	eJI=
k:new _ tell	?BPY
k:new _ year	NHh7
k:new amount	F-s>
k:new amount money	:6o<
k:new amount pay	@=k6
k:new bill	DhX*
k:new bill not	Ei89
k:new bill you	2XcG
k:new dated	4<bF
k:new day	aS?I
k:new debit	~>)"
k:new debit money	cOG<
k:new ends	R?RH
k:new from	GFc?
k:new goeson	DCFa
k:new if	UD:Y
k:new instalment	K?aI
k:new instalment money	ZL9V
k:new instalment not	EKaA
k:new instalment pay	@IbE
k:new lateby	8L?j
k:new money	d0ME
k:new money leave	_ML@
k:new month	.CVa
k:new not pay	7_[<
k:new owed	UAd5
k:new owed starts	^KK?
k:new pay	43Jg
k:new pay money	>@Q^
k:new pay owed	AHAa
k:new period	4FaR
k:new permit	8G?i
k:new premium	WC[?
k:new premium debit	SJW>
k:new price	c@2G
k:new price from	?D>e
k:new refund	eD<A
k:new renew	cM>@
k:new tell	JDaA
k:new visit	4V6a
k:new visit you	>CAe
k:new we	=YKT
k:new we you	CMaC
k:new year	B@Fe
k:new year money	RL?]
k:not	<WXQ
k:not _ already	FIaA
k:not _ amount	oDE7
k:not _ before	G3cM
k:not _ by	%<fW
k:not _ can	D<eF
k:not _ cancel	A8gL
k:not _ closed	DG@a
k:not _ contract	JL=b
k:not _ cut	AG7i
k:not _ dated	:?eB
k:not _ day	7=cL
k:not _ debit	G,hG
k:not _ discount	:?l?
k:not _ dunning	=EQX
k:not _ ends	SaCF
k:not _ from	6=iR
k:not _ goeson	DJaA
k:not _ guarantee	2kI9
k:not _ if	I;VT
k:not _ instalment	KXl%
k:not _ insurance	N8n*
k:not _ itself	a9JO
k:not _ lateby	8:gE
k:not _ leave	>KYW
k:not _ money	?GfC
k:not _ month	9:m@
k:not _ must	aU>4
k:not _ new	1bJQ
k:not _ not	TL?W
k:not _ notice	Qb=C
k:not _ owed	dV8B
k:not _ paid	&4lS
k:not _ pay	O^T2
k:not _ period	2EhE
k:not _ permit	3AdV
k:not _ please	/Ky3
k:not _ premium	(.~:
k:not _ price	?aa-
k:not _ received	=1Xa
k:not _ refund	E7Hb
k:not _ renew	BBBa
k:not _ rent	4=lA
k:not _ starts	LHd:
k:not _ subscri	F;fC
k:not _ tell	FN?a
k:not _ valid	B9aS
k:not _ visit	IaGB
k:not _ within	8@l?
k:not _ year	<VaB
k:not _ you	6NkG
k:not already	R7WR
k:not already not	@WGV
k:not already pay	M3fM
k:not amount	XaL:
k:not amount debit	iI8E
k:not amount owed	fR5(
k:not amount pay	aUH=
k:not amount you	6?aN
k:not apply	ab&O
k:not apply money	V=f4
k:not apply pay	^k"7
k:not before	>?UZ
k:not before paid	5EeM
k:not before we	ECaF
k:not before you	KWa.
k:not bill	<sL+
k:not bill already	28n?
k:not bill if	GaCF
k:not bill not	KD<_
k:not bill pay	8QaC
k:not bill we	HFa=
k:not bill year	3Eo3
k:not bill you	XXM*
k:not by	1FU]
k:not by day	KMb>
k:not by paid	>IBa
k:not by pay	IdH<
k:not by we	DF@d
k:not by you	GCj;
k:not can	)/aY
k:not can cancel	F6n7
k:not can debit	?JYQ
k:not cancel	>"nW
k:not cancel money	NHb?
k:not cancel owed	EDeB
k:not cancel premium	NHh6
k:not closed	iY(8
k:not confirm	<?hG
k:not contract	7kM?
k:not contract cancel	LbBK
k:not contract not	L]=Y
k:not cut	S5SS
k:not cut not	G?TT
k:not cut pay	DAeD
k:not cut you	JGaD
k:not dated	1UXN
k:not day	:>YW
k:not debit	"V~>
k:not debit amount	AHdB
k:not debit before	LMp.
k:not debit bill	>BP]
k:not debit can	KKh6
k:not debit guarantee	Hl40
k:not debit itself	T>IW
k:not debit money	?>WY
k:not debit not	>YSG
k:not debit pay	:7P[
k:not debit please	GEaF
k:not debit send	ACg:
k:not debit tell	;?iI
k:not debit we	?IZO
k:not debit you	1WaK
k:not deliver	lZ-2
k:not discount	/8p?
k:not dunning	EZ:Q
k:not ends	5=@l
k:not form	78T^
k:not form bill	@EcE
k:not form valid	G>QX
k:not form we	MJe:
k:not free	LL=Z
k:not from	96iG
k:not from new	?Jf8
k:not from pay	;@[Q
k:not from please	HMo2
k:not from you	4;_P
k:not goeson bill	ILY@
k:not goeson debit	aM>N
k:not goeson money	Gd==
k:not goeson you	:VTN
k:not guarantee	-@eP
k:not guarantee you	CJd;
k:not if	%aYK
k:not if already	C^Q:
k:not if bill	LAaB
k:not if can	MBl3
k:not if cancel	H8q+
k:not if debit	&5mW
k:not if discount	:?l?
k:not if must	JXX;
k:not if not	=aV1
k:not if refund	K>Ba
k:not if you	9i8N
k:not instalment	61r9
k:not instalment pay	;>s1
k:not insurance	"IkH
k:not insurance by	1DhB
k:not insurance pay	DHe8
k:not itself	"0dg
k:not itself debit	'FnQ
k:not itself you	5<[a
k:not lateby	=N^H
k:not lateby rent	B@f>
k:not leave	4BKb
k:not leave you	<LcE
k:not money	+Yo1
k:not money from	;MXZ
k:not money owed	?FaH
k:not money pay	A;eC
k:not money you	T>d4
k:not month	;@U[
k:not must	nO67
k:not must before	aJ?E
k:not must not	VRJ?
k:not must pay	iW6A
k:not must tell	eNB:
k:not new	:9Kb
k:not notice	[3Gd
k:not owed	ps"0
k:not owed bill	<C[S
k:not owed dated	BJm3
k:not owed from	XB>[
k:not owed please	FMb>
k:not owed you	SH<^
k:not paid	"=~J
k:not paid cut	LL?a
k:not paid day	6CeD
k:not paid money	a>;Y
k:not paid not	:@XS
k:not paid we	DAaA
k:not paid you	ABBh
k:not pay	eo5-
k:not pay amount	lA?F
k:not pay before	<=[P
k:not pay bill	a<RH
k:not pay by	18jH
k:not pay day	EJaA
k:not pay debit	|30+
k:not pay from	2HjL
k:not pay if	P<7a
k:not pay instalment	EId:
k:not pay itself	dI?B
k:not pay lateby	@Af;
k:not pay money	:=N_
k:not pay month	<=i=
k:not pay must	ZY0G
k:not pay not	O=4h
k:not pay owed	Li4H
k:not pay please	>HdF
k:not pay premium	GGc=
k:not pay received	-<p5
k:not pay rent	:IcE
k:not pay we	gG;M
k:not pay within	DFg;
k:not pay you	Q=XL
k:not please	5NaF
k:not please pay	9@~"
k:not please send	KLf8
k:not please you	Ee@F
k:not premium	1w,E
k:not premium owed	Ep9+
k:not premium you	<EdD
k:not price	KmK/
k:not price before	X=]5
k:not received	"JfV
k:not received amount	DMf<
k:not received money	8DeC
k:not received month	KLg6
k:not received new	Ic@<
k:not received not	IaEA
k:not received you	1?aL
k:not refund	@)]a
k:not refund cancel	I>l)
k:not refund you	IBe;
k:not renew by	<ITU
k:not renew you	?LeA
k:not rent	I;a@
k:not send	T/[J
k:not send before	@KKX
k:not send not	@9o.
k:not send owed	DJe;
k:not send pay	iH/X
k:not send we	aLB>
k:not send you	_<a,
k:not subscri	B;]T
k:not subscri you	JBbB
k:not tell	C+aZ
k:not tell if	>8YV
k:not tell you	JIg7
k:not thanks	hI;8
k:not valid bill	Gf9A
k:not valid pay	]b:*
k:not valid you	@_:T
k:not visit	JTX@
k:not visit money	HDe9
k:not want you	KMb?
k:not we amount	oC-<
k:not we bill	>aDP
k:not we money	(Dt?
k:not we must	cO?'
k:not we not	9a@S
k:not we pay	+=kH
k:not we tell	L]?L
k:not we you	I9_J
k:not within	C>Bd
k:not year	J]>V
k:not year bill	?j@7
k:not year we	8Hl5
k:not you amount	H>e?
k:not you before	@=YN
k:not you bill	B9aZ
k:not you cancel	NE@a
k:not you cut	CJ?b
k:not you day	EIg:
k:not you ends	Cc=K
k:not you instalment	;Ao6
k:not you insurance	^7U>
k:not you must	B@hC
k:not you new	>AQa
k:not you owed	96XX
k:not you pay	O_P.
k:not you permit	;HaR
k:not you please	<CdM
k:not you premium	/7~*
k:not you tell	;[RN
k:not you visit	@^HI
k:not you we	UZR/
k:not you within	?Ig6
k:not you year	I_9R
k:notice	<EJa
k:notice _ bill	<D[R
k:notice _ insurance	KHBb
k:notice _ money	eF8?
k:notice _ not	HX5_
k:notice _ pay	=a=K
k:notice _ year	KMb@
k:notice before	MI@_
k:notice by	@da6
k:notice can	IHAa
k:notice cancel not	MT?[
k:notice cut	GH?a
k:notice debit	b=L2
k:notice month	CH8h
k:notice not	@^.Z
k:notice owed	5P^C
k:notice paid	W@V:
k:notice tell	IK?e
k:notice we	LNa@
k:notice year	@a;L
k:notice you	<XNV
k:notice you insurance	KHBa
k:notice you pay	=aAG
k:offer	2aEN
k:offer _ not	Bd=C
k:offer not	GaB<
k:offer pay	9Cl5
k:offer price	Ab<N
k:offer you	Ca<N
k:owed	K>[S
k:owed _ amount	G;Q[
k:owed _ bill	G.eN
k:owed _ by	5H^L
k:owed _ can	IG:f
k:owed _ cut	;?j:
k:owed _ dated	]FZ<
k:owed _ dunning	YL>W
k:owed _ form	5Kl=
k:owed _ from	bJ;N
k:owed _ goeson	G@c@
k:owed _ if	L_L=
k:owed _ instalment	9MXW
k:owed _ insurance	CAj8
k:owed _ lateby	9L^I
k:owed _ money	Y8OP
k:owed _ month	aN@L
k:owed _ not	R?H[
k:owed _ pay	aN.a
k:owed _ received	DH;f
k:owed _ refund	[;Y0
k:owed _ send	aa4C
k:owed _ tell	=KhA
k:owed _ thanks	>KJ_
k:owed _ year	V>ZE
k:owed _ you	RAaB
k:owed after	_?JH
k:owed after refund	XAU;
k:owed already	UL@[
k:owed amount	H7^G
k:owed amount money	m+?G
k:owed amount pay	IO>c
k:owed before	1UNV
k:owed bill	R+TT
k:owed bill money	>H[R
k:owed bill not	d>H,
k:owed by	-E[a
k:owed by day	HLa@
k:owed by money	8L[]
k:owed can	P8_C
k:owed cancel	3<gJ
k:owed cancel by	MNa@
k:owed cancel owed	LHl/
k:owed cancel please	FGcE
k:owed cancel you	FAe9
k:owed closed	G_?C
k:owed dated money	FMa@
k:owed dated not	=J_G
k:owed day	DH5j
k:owed debit	XIa"
k:owed debit you	XNO>
k:owed discount	<Jp3
k:owed discount money	>Lj9
k:owed discount you	GLd=
k:owed dunning	HH=b
k:owed ends	Y8KN
k:owed form	DMm7
k:owed free	DD7f
k:owed from	bBBI
k:owed goeson	K7h7
k:owed guarantee	CNaC
k:owed if	N8ZJ
k:owed instalment	8=q7
k:owed instalment you	DHi1
k:owed insurance	cJX5
k:owed insurance money	FMr.
k:owed itself	nH::
k:owed lateby	W;h7
k:owed money	U:RO
k:owed money must	=Lk7
k:owed money owed	7I:l
k:owed money pay	DNAd
k:owed money refund	QKV@
k:owed money send	cM9C
k:owed money you	=GLa
k:owed month	XJ=Z
k:owed new	aIDG
k:owed not	nN)P
k:owed not goeson	G@c@
k:owed not must	aMD@
k:owed not pay	gU=4
k:owed not received	HK=c
k:owed not year	ILd9
k:owed not you	aHL4
k:owed notice	HH4h
k:owed paid	MCc=
k:owed pay	R5f;
k:owed pay by	@Nc>
k:owed pay money	fJ5a
k:owed pay we	@OdB
k:owed please not	kG5=
k:owed please you	FMb>
k:owed premium	I=XO
k:owed premium money	2EZP
k:owed price	@DbB
k:owed received	>NEa
k:owed refund	FHg:
k:owed refund debit	HNbA
k:owed rent	?HaK
k:owed send owed	DKl;
k:owed starts bill	aLBD
k:owed tell	9KiC
k:owed tell we	GKaB
k:owed thanks	;Gn1
k:owed unless	=MbE
k:owed visit	KC^<
k:owed we amount	4Nk@
k:owed we bill	A;aQ
k:owed we money	6G3r
k:owed we not	@=WV
k:owed we pay	9OfH
k:owed we please	SJ6c
k:owed week	JMe;
k:owed week before	LOa@
k:owed within	KI3k
k:owed within bill	ONAa
k:owed year	B>8m
k:owed you	Xa7K
k:owed you amount	b>5[
k:owed you debit	?aT6
k:owed you from	aIDI
k:owed you insurance	>AeD
k:owed you money	5JXa
k:owed you not	?FN]
k:owed you tell	@McG
k:owed you we	_U<=
k:owed you year	W>VC
k:paid	h7RD
k:paid _ already	aJM3
k:paid _ amount	bM7Q
k:paid _ bill	7GaS
k:paid _ can	UHg4
k:paid _ closed	@Gm-
k:paid _ day	<cS8
k:paid _ deliver	hH98
k:paid _ dunning	;KZV
k:paid _ lateby	MNa>
k:paid _ must	WF^:
k:paid _ new	X>S8
k:paid _ not	t90C
k:paid _ owed	=Au-
k:paid _ paid	aJBH
k:paid _ pay	U@b.
k:paid _ permit	cMG=
k:paid _ please	a,S=
k:paid _ premium	CEf:
k:paid _ refund	dKM=
k:paid _ subscri	[LT=
k:paid _ tell	)=Z^
k:paid _ visit	6An:
k:paid _ we	3Dl>
k:paid _ year	ZD>[
k:paid _ you	e?c'
k:paid after	>DdC
k:paid already	a>DJ
k:paid amount	^FZ.
k:paid amount money	WL6a
k:paid amount you	IMb8
k:paid before	=BfE
k:paid bill	[-^1
k:paid bill please	T.Y<
k:paid by	eA<M
k:paid by day	KJd=
k:paid by money	EOEa
k:paid by owed	]KR>
k:paid by permit	cMG=
k:paid can	T:_8
k:paid can you	EBhA
k:paid closed	hG<=
k:paid cut	YBV>
k:paid day	CCbC
k:paid debit	rE3A
k:paid debit already	fN=G
k:paid debit please	cI;G
k:paid debit you	ULa0
k:paid dunning	9IfF
k:paid ends	5JeH
k:paid from	j7Q'
k:paid from you	:Mm3
k:paid goeson	cG@=
k:paid if	BLaA
k:paid instalment	KIq+
k:paid instalment owed	'Ms4
k:paid insurance	W@3P
k:paid itself	VKa6
k:paid lateby please	NNa?
k:paid money	0>pJ
k:paid money closed	JL]9
k:paid money not	cI9F
k:paid money paid	>ODb
k:paid money pay	LGf-
k:paid money you	VMa:
k:paid month	3LdM
k:paid new	/Fr5
k:paid not	]4PK
k:paid not deliver	hH98
k:paid not must	dI=E
k:paid not owed	QBZ8
k:paid not pay	fH<@
k:paid not tell	?ITT
k:paid not you	U;X<
k:paid owed	QIc-
k:paid pay	pBL(
k:paid please	v<?3
k:paid please not	aK?L
k:paid please owed	DJf;
k:paid please pay	cF@=
k:paid premium	8L[a
k:paid price	EK?a
k:paid subscri	ZAS<
k:paid tell	h9@A
k:paid thanks	jB;B
k:paid thanks you	jI1M
k:paid we	P?b=
k:paid we by	JO?a
k:paid we you	Y>c/
k:paid within	E?h>
k:paid year	SGa;
k:paid you	dDM>
k:paid you amount	aQ9B
k:paid you bill	8GZW
k:paid you insurance	TB1a
k:paid you money	ZHT>
k:paid you must	AKd?
k:paid you not	eH=?
k:paid you subscri	[LT=
k:paid you tell	D?YQ
k:pay _ after	YDV<
k:pay _ already	S>]>
k:pay _ amount	cFO:
k:pay _ apply	_Z@A
k:pay _ before	>:]S
k:pay _ bill	P9g;
k:pay _ by	:GT^
k:pay _ can	"CvA
k:pay _ cancel	B7ZN
k:pay _ closed	U?QL
k:pay _ contract	VHb7
k:pay _ cut	HL:f
k:pay _ dated	4GiG
k:pay _ day	@HhD
k:pay _ debit	DBi?
k:pay _ deliver	8MMa
k:pay _ discount	8JSV
k:pay _ dunning	6f<Q
k:pay _ ends	YDY8
k:pay _ form	KIj7
k:pay _ from	FJe>
k:pay _ instalment	7@aP
k:pay _ insurance	_=RB
k:pay _ itself	cHEH
k:pay _ lateby	@GOa
k:pay _ leave	UI:]
k:pay _ money	I?aK
k:pay _ month	SUa:
k:pay _ new	:Yk4
k:pay _ offer	DHk1
k:pay _ paid	^JT4
k:pay _ pay	A@dK
k:pay _ period	aDJ@
k:pay _ permit	TE^4
k:pay _ please	>EiC
k:pay _ premium	E>_L
k:pay _ price	@AZQ
k:pay _ received	Z?]:
k:pay _ refund	)@iK
k:pay _ rent	T?b6
k:pay _ send	CNd=
k:pay _ subscri	9BLb
k:pay _ tell	b=NE
k:pay _ thanks	XAk"
k:pay _ visit	<@XV
k:pay _ week	9JZM
k:pay _ year	@XTO
k:pay _ you	Z9_;
k:pay after	IAe=
k:pay after not	@Gd?
k:pay after you	4Kj<
k:pay already	T^Z)
k:pay already money	HKc<
k:pay already paid	EMcA
k:pay already pay	;7p2
k:pay amount	d1SF
k:pay amount already	eE9K
k:pay amount before	=HXV
k:pay amount bill	aLEE
k:pay amount by	CH/q
k:pay amount itself	aM@L
k:pay amount you	RD^:
k:pay apply	TEv"
k:pay before	:@[Y
k:pay before money	IN'w
k:pay before pay	IN?a
k:pay before thanks	EM_@
k:pay before we	LK@a
k:pay before you	N>^B
k:pay bill	k1KB
k:pay bill before	6En5
k:pay bill if	TI=[
k:pay bill not	C:t"
k:pay bill pay	IKaB
k:pay bill we	eAL2
k:pay bill you	f7@L
k:pay by after	=J_I
k:pay by can	DKd?
k:pay by day	DId@
k:pay by debit	;FXQ
k:pay by discount	HN0q
k:pay by month	cND8
k:pay by please	]JN=
k:pay by refund	GLd=
k:pay by tell	?JYL
k:pay can by	KO:e
k:pay can from	JL@a
k:pay can you	CCg>
k:pay cancel	:J^K
k:pay closed	=BaH
k:pay contract	W9[@
k:pay dated	_ER:
k:pay dated by	;Kf=
k:pay day	)FaR
k:pay day if	INc?
k:pay debit	r=H8
k:pay debit can	5DYS
k:pay debit cancel	>Gd>
k:pay debit from	9NdG
k:pay debit itself	iK8D
k:pay debit money	n/F)
k:pay debit not	6>dR
k:pay debit pay	AJl6
k:pay debit send	oC2M
k:pay debit we	8GhH
k:pay deliver	2Fs-
k:pay dunning	?H=f
k:pay ends	d9GD
k:pay ends you	NBa?
k:pay form	OD;b
k:pay from	2@mL
k:pay goeson	S?PM
k:pay goeson money	XFT7
k:pay goeson you	7KQa
k:pay guarantee	bC>C
k:pay if	S7[H
k:pay if cancel	=>YR
k:pay if debit	jK5K
k:pay if tell	JOe:
k:pay if we	NP=c
k:pay if you	Q?JU
k:pay instalment	1>fS
k:pay instalment money	1JeG
k:pay insurance	k@B=
k:pay insurance you	[K=R
k:pay itself	oGM"
k:pay itself debit	gKF4
k:pay itself pay	bN4Z
k:pay lateby	-EWb
k:pay lateby bill	5Gn7
k:pay lateby month	CFg9
k:pay leave	eA4G
k:pay money	]=a;
k:pay money after	OKV>
k:pay money already	RL[/
k:pay money bill	fL;E
k:pay money cancel	YGP=
k:pay money closed	YJZ6
k:pay money leave	cOI9
k:pay money month	5LUa
k:pay money must	@GXM
k:pay money new	HOe;
k:pay money not	:F?i
k:pay money owed	]J2c
k:pay money paid	jL6@
k:pay money pay	bKFF
k:pay money received	3KRa
k:pay money thanks	2Mq1
k:pay money you	fGBG
k:pay month	Q>b<
k:pay month money	7OfO
k:pay month owed	aNBA
k:pay month you	>Nd@
k:pay must	UX>O
k:pay must we	GLEa
k:pay new	WV_.
k:pay new instalment	SO_<
k:pay not	RCh2
k:pay not already	ACc?
k:pay not before	R=FX
k:pay not bill	<EaQ
k:pay not by	FK8j
k:pay not can	/E[R
k:pay not debit	*B~*
k:pay not from	cJ;O
k:pay not itself	5Nn>
k:pay not money	5F{(
k:pay not must	bE@L
k:pay not owed	;aL7
k:pay not received	9Et-
k:pay not send	BJdA
k:pay not we	7cT@
k:pay notice	?a@W
k:pay owed	NQ[>
k:pay owed by	>Fi9
k:pay owed dated	CJ<e
k:pay owed debit	;Nh@
k:pay owed instalment	9Dk5
k:pay owed money	9L2x
k:pay owed month	^N=I
k:pay owed premium	FEj9
k:pay owed thanks	;Gn1
k:pay owed within	MK8f
k:pay paid	dGS"
k:pay period	R0k2
k:pay permit	lD?5
k:pay please	F8bI
k:pay please by	>ILa
k:pay please not	a@@T
k:pay premium	HZZ?
k:pay premium money	>E^I
k:pay premium pay	T?FY
k:pay price	5>j:
k:pay received	E8kA
k:pay received amount	rD26
k:pay received bill	MBc,
k:pay received money	9DaO
k:pay received please	;J^L
k:pay received you	RFZ=
k:pay refund	:CTU
k:pay refund from	IJa?
k:pay refund money	?EJ]
k:pay rent	'EpG
k:pay send	@U_C
k:pay send we	EFcA
k:pay subscri	>;o:
k:pay tell	M'cC
k:pay tell you	[3[E
k:pay unless	?MaG
k:pay unless you	?ObA
k:pay valid	a<=U
k:pay visit	9:k:
k:pay we	]@RH
k:pay we amount	]GQ<
k:pay we bill	]JL>
k:pay we by	<K4o
k:pay we from	IIi8
k:pay we money	>GVP
k:pay we new	>VIZ
k:pay we not	_AQ>
k:pay we please	WEd.
k:pay we received	3Ku.
k:pay we send	FFb@
k:pay we within	AOaI
k:pay we you	[AR@
k:pay within	IEk=
k:pay within apply	cL:G
k:pay within day	AHdE
k:pay within week	IL?^
k:pay year	e;Z-
k:pay year money	YGY8
k:pay year we	eKA;
k:pay year you	6?l8
k:pay you	Q>aP
k:pay you already	PG[4
k:pay you before	?Eu'
k:pay you bill	M;aB
k:pay you dated	AJg<
k:pay you debit	:<]S
k:pay you ends	cK=N
k:pay you from	AIbC
k:pay you if	UK]<
k:pay you insurance	d=JC
k:pay you money	"GbX
k:pay you month	6KfE
k:pay you new	MaW7
k:pay you not	sR"^
k:pay you pay	6@cP
k:pay you period	bDN1
k:pay you permit	TDX:
k:pay you please	<GaM
k:pay you price	@FQW
k:pay you received	gC?=
k:pay you refund	4?Qa
k:pay you send	;?m<
k:pay you tell	a=CM
k:pay you we	?VNU
k:pay you within	aFX4
k:period	F;Hi
k:period _ already	=DHf
k:period _ amount	UHa<
k:period _ debit	^JY2
k:period _ if	ZX5Q
k:period _ money	@DAf
k:period _ owed	?<RU
k:period _ pay	CFh:
k:period _ received	4EbN
k:period _ year	FIBa
k:period amount	F?RX
k:period bill	>B=i
k:period by	DIAg
k:period from	aC<G
k:period insurance	WJ?S
k:period money	WB/b
k:period not	-HqB
k:period not if	[X5P
k:period not received	4EbN
k:period pay	6EhE
k:period please	:Kg?
k:period we	Ca@L
k:period you	Z;RK
k:period you pay	PIa@
k:permit	P?:c
k:permit _ by	aJBB
k:permit _ money	9CaG
k:permit _ not	<Tg3
k:permit _ owed	DIa>
k:permit _ premium	ADAc
k:permit _ you	KGe9
k:permit debit	UEc/
k:permit debit not	FFg3
k:permit ends	;?eH
k:permit ends money	=Fe;
k:permit from	9EeJ
k:permit from you	=Gh<
k:permit money	lb)3
k:permit not	=@VW
k:permit owed	GG?a
k:permit premium	=CXT
k:permit you	T>YD
k:please	>KaQ
k:please _ amount	0@_U
k:please _ before	UE5^
k:please _ bill	HOd0
k:please _ by	CH:s
k:please _ can	]LO=
k:please _ dated	DKd<
k:please _ day	8FbG
k:please _ ends	EJe=
k:please _ form	aJG<
k:please _ from	ADeC
k:please _ guarantee	EBaC
k:please _ money	UD^=
k:please _ month	VIU>
k:please _ new	KZW<
k:please _ not	bV4N
k:please _ owed	[TS8
k:please _ pay	aGEI
k:please _ permit	GJg5
k:please _ premium	:JeD
k:please _ refund	=?SR
k:please _ send	^SM9
k:please _ thanks	8IdE
k:please _ we	:ea.
k:please _ within	>B3q
k:please _ you	<PUV
k:please amount	G3i>
k:please amount pay	DBe7
k:please amount we	HDd:
k:please before	?AZR
k:please bill	Rd7P
k:please bill guarantee	EBaC
k:please bill not	h<8C
k:please bill you	_E7a
k:please by	;EUZ
k:please by pay	>HUQ
k:please cancel	JJf:
k:please form send	IKe=
k:please goeson	KHe;
k:please itself	:KXS
k:please itself pay	AIg>
k:please lateby	<HCh
k:please leave	BHHd
k:please money	I9{%
k:please money by	KMAc
k:please money pay	<MfA
k:please new	4Ql1
k:please not	kR6?
k:please not amount	=EWX
k:please not bill	6I^7
k:please not pay	qO7'
k:please not send	gC7G
k:please not we	He:C
k:please not you	F_O5
k:please pay	7AkP
k:please pay amount	>EGd
k:please pay before	AK=g
k:please pay bill	HEdA
k:please pay by	EIEe
k:please pay form	aJB>
k:please pay lateby	HMBd
k:please pay money	ZDW=
k:please pay new	MCaE
k:please pay not	DaA?
k:please pay we	8GdG
k:please pay within	IG/p
k:please pay you	?NL]
k:please permit	4HeH
k:please send	3:u9
k:please send money	JLaA
k:please send you	8DeF
k:please unless	HFa@
k:please visit	CGc@
k:please we	;^XD
k:please we amount	@KWS
k:please we bill	IaS=
k:please we you	=FbI
k:please within	GH2m
k:please year we	IMa@
k:please you	?Q^H
k:please you amount	CIh:
k:please you before	aGBB
k:please you bill	>WZ@
k:please you by	JL>c
k:please you can	aM?C
k:please you day	;Kd?
k:please you pay	K@Ea
k:please you refund	A?LW
k:please you send	G]?J
k:please you we	JeT'
k:premium _ after	IJ=e
k:premium _ already	RZW-
k:premium _ apply	^E?K
k:premium _ bill	J9aK
k:premium _ by	C@VR
k:premium _ can	>E9k
k:premium _ cancel	?^DR
k:premium _ contract	]^1D
k:premium _ day	YMU=
k:premium _ debit	fEO:
k:premium _ ends	CI?d
k:premium _ from	K9^F
k:premium _ if	HWa4
k:premium _ insurance	]B<N
k:premium _ money	NWW>
k:premium _ month	fGW+
k:premium _ new	6_a8
k:premium _ not	>B_Q
k:premium _ owed	Lh<H
k:premium _ pay	?:~"
k:premium _ please	MZY)
k:premium _ premium	<McD
k:premium _ received	7D]W
k:premium _ refund	=Ie?
k:premium _ send	E^:S
k:premium _ tell	aR1O
k:premium _ we	d@X5
k:premium _ year	aBT>
k:premium _ you	h?Q7
k:premium after	?9M]
k:premium already	O>[G
k:premium already money	9IaQ
k:premium amount	5oC?
k:premium amount money	BaZ.
k:premium before	N=^@
k:premium before period	XBT9
k:premium bill	a4k,
k:premium bill tell	_]=>
k:premium by owed	IJc9
k:premium can	GBf@
k:premium cancel	Gn?2
k:premium day	dEA;
k:premium debit	lAO+
k:premium ends	aX9E
k:premium ends you	Y]=>
k:premium from	g<]"
k:premium from you	bFT-
k:premium if	TC]?
k:premium if pay	CKbA
k:premium instalment	=KAe
k:premium insurance	B=O[
k:premium itself	@Ge=
k:premium lateby	GIDa
k:premium money	<SCc
k:premium money by	BJaB
k:premium money debit	lK>4
k:premium money ends	8K5o
k:premium money month	hN<?
k:premium money not	<9Na
k:premium money owed	A@Ic
k:premium money paid	cN??
k:premium money pay	aJ^-
k:premium money you	bMDD
k:premium month	T@TI
k:premium new	]A8a
k:premium not	"dWJ
k:premium not bill	K@e:
k:premium not debit	AEe;
k:premium not from	<AdE
k:premium not if	J[>S
k:premium not money	7Ao4
k:premium not owed	Vp*2
k:premium not paid	:CFd
k:premium not pay	<7]X
k:premium not received	?Fg;
k:premium not we	MLj7
k:premium not you	+8bW
k:premium notice	<JG_
k:premium paid	e6Z%
k:premium paid you	_@EF
k:premium pay already	W^:<
k:premium pay by	FL8h
k:premium pay money	C;K[
k:premium pay we	^LR=
k:premium pay you	KIAa
k:premium period	O6UP
k:premium period not	#>w:
k:premium please	DMh:
k:premium price	<APZ
k:premium refund	[<LN
k:premium subscri	ac34
k:premium tell	Pa?<
k:premium tell from	aKB?
k:premium we	_J>J
k:premium we debit	>LHa
k:premium we not	ZGQ?
k:premium year	Kh?A
k:premium year money	Q5LT
k:premium year please	>cE;
k:premium you	}<J"
k:premium you from	DCb<
k:premium you money	];KC
k:premium you month	bL?@
k:premium you not	hE=3
k:premium you pay	AGcA
k:premium you we	hN9G
k:price _ apply	LJa@
k:price _ bill	Ql?4
k:price _ by	UG;Z
k:price _ can	GEj6
k:price _ dunning	e>D<
k:price _ from	fJE:
k:price _ money	'8Nd
k:price _ month	[L<R
k:price _ pay	[_C:
k:price _ subscri	FH>b
k:price _ tell	6^Z;
k:price _ within	@C]K
k:price _ year	@FaN
k:price _ you	F:aK
k:price after	HLa>
k:price amount	-5Gl
k:price amount money	@E:h
k:price before	j.M6
k:price before you	;B_L
k:price bill	8H[U
k:price by	f7U:
k:price debit	aF]4
k:price debit money	AJb@
k:price discount	HJ<a
k:price from	=DLa
k:price from you	=ELa
k:price if	4FaR
k:price if you	5Km?
k:price money	I-<i
k:price money month	]M=O
k:price money you	YL^=
k:price month	EDc>
k:price not	.oX,
k:price not bill	Bq-=
k:price not pay	>l3;
k:price owed	2>Ai
k:price paid	AEm2
k:price pay	u9B-
k:price rent	LAa;
k:price year	UD^@
k:price you money	@CCb
k:price you pay	T;[?
k:price you subscri	FH>b
k:price you tell	8aW7
k:received	V>PN
k:received _ after	=Ej5
k:received _ already	;EOa
k:received _ amount	a@a"
k:received _ apply	b;@W
k:received _ before	BHaC
k:received _ bill	iR8C
k:received _ by	VG:[
k:received _ can	7Ct-
k:received _ cancel	>DYQ
k:received _ dated	9Fp1
k:received _ ends	?Lc@
k:received _ insurance	5DFj
k:received _ lateby	DLdB
k:received _ money	r=2H
k:received _ month	7Fk7
k:received _ new	5LaI
k:received _ not	>WJV
k:received _ owed	a@V,
k:received _ paid	TFW/
k:received _ pay	D<aL
k:received _ please	CLe<
k:received _ premium	@aQE
k:received _ price	VGP=
k:received _ send	-n<<
k:received _ thanks	YHX8
k:received _ you	?IaP
k:received after	F8RZ
k:received amount	m.Z"
k:received amount money	aJN<
k:received amount owed	?Ld>
k:received before	MNaA
k:received bill	WOV:
k:received bill money	gLB7
k:received by pay	8N;h
k:received by premium	JbV/
k:received can	[LW>
k:received dated	9Ig<
k:received day	G=[J
k:received day money	OA;a
k:received form	;Ii7
k:received from pay	MF]:
k:received instalment	8KfK
k:received lateby	8F_R
k:received money amount	eKT*
k:received money bill	]:U6
k:received money new	9Lh@
k:received money thanks	hH2J
k:received new	9r38
k:received new bill	Di8D
k:received not owed	jC49
k:received owed	N;UL
k:received pay	W3VG
k:received pay bill	oE.E
k:received pay you	I@XP
k:received please	5EcM
k:received please pay	GIc>
k:received refund	L^N<
k:received rent	=Gd?
k:received tell	c9?J
k:received thanks	b@?K
k:received thanks amount	TEX;
k:received thanks money	RL?S
k:received thanks you	,K]V
k:received within	HK?a
k:received you	]A_4
k:received you after	?Ih8
k:received you amount	aHL8
k:received you bill	>BWX
k:received you money	m?9=
k:received you new	FKd<
k:received you not	IVZ>
k:received you owed	EId>
k:received you paid	TFW/
k:received you pay	V=^<
k:received you please	GLf8
k:received you price	VGP=
k:received you send	5d=Z
k:refund	8ab=
k:refund _ after	@Ff<
k:refund _ already	3:hQ
k:refund _ amount	VaD;
k:refund _ apply	I<k:
k:refund _ bill	TNa3
k:refund _ by	D>h<
k:refund _ can	=cL@
k:refund _ contract	FJa@
k:refund _ from	><o2
k:refund _ insurance	5>hH
k:refund _ lateby	IJa?
k:refund _ leave	KGc<
k:refund _ money	=ec"
k:refund _ new	?Df?
k:refund _ not	RHc/
k:refund _ owed	:<j@
k:refund _ paid	DKj9
k:refund _ pay	N]U/
k:refund _ permit	L]T:
k:refund _ please	AU_=
k:refund _ premium	AEo1
k:refund _ received	ZEN@
k:refund _ subscri	aI]5
k:refund _ we	U.WG
k:refund _ you	;Kk?
k:refund after	E>n5
k:refund after you	JFd9
k:refund already	>Hn2
k:refund amount	Vg;=
k:refund amount bill	AdD?
k:refund amount money	>^GJ
k:refund amount you	XZE=
k:refund apply	J<d;
k:refund bill	Rt9)
k:refund bill amount	IaE@
k:refund bill apply	K@aH
k:refund bill leave	KGc<
k:refund bill money	6]^0
k:refund by	JOd:
k:refund by money	YW>=
k:refund cancel	EAk'
k:refund cancel you	Id<G
k:refund contract	CGf9
k:refund day	LJb=
k:refund debit	.k;T
k:refund from	QF]=
k:refund from lateby	IJa?
k:refund insurance	YD]:
k:refund leave	;Ji8
k:refund money	'Vw+
k:refund money already	7Ij;
k:refund money apply	LGg;
k:refund money from	ABh;
k:refund money owed	IKj8
k:refund money pay	T?_-
k:refund money we	J4c8
k:refund money week	_L=I
k:refund money you	K>i7
k:refund new	;0s6
k:refund new money	F6m@
k:refund not	,_ZE
k:refund not money	><o3
k:refund not pay	;mA2
k:refund not you	G@9f
k:refund owed	GeB5
k:refund owed money	Ie@5
k:refund paid	:I_L
k:refund pay	U1d8
k:refund pay money	JAb@
k:refund pay you	4Ar5
k:refund please	H?k4
k:refund please pay	JFc=
k:refund received	=El3
k:refund received you	AKg:
k:refund send	IH_8
k:refund tell	E=LW
k:refund we	>An:
k:refund within	LHb=
k:refund you	PLp"
k:refund you after	@Ff<
k:refund you amount	BYT@
k:refund you bill	FWV<
k:refund you by	H>l3
k:refund you insurance	2>gJ
k:refund you not	S5a6
k:refund you permit	L]T:
k:refund you premium	EJb@
k:refund you received	ZEN@
k:refund you we	aAI6
k:renew	a@:X
k:renew _ by	=>cA
k:renew _ cancel	VD=a
k:renew _ debit	UHV@
k:renew _ itself	aHKD
k:renew _ money	lF6?
k:renew _ not	MCf?
k:renew _ pay	cAV+
k:renew _ permit	@Lh;
k:renew _ subscri	XF]:
k:renew _ year	YM>W
k:renew _ you	o@<<
k:renew before	@F[R
k:renew bill	>><f
k:renew by	YG[?
k:renew if	cL?K
k:renew itself	cGN>
k:renew itself money	cM@?
k:renew itself not	9HfA
k:renew money	m:*Q
k:renew money pay	hE;9
k:renew money you	aNH@
k:renew month	HJ@]
k:renew not	D>NX
k:renew not paid	>HIa
k:renew not pay	OEb4
k:renew notice	@a;H
k:renew pay	VK@U
k:renew premium	>CAd
k:renew we	bGEC
k:renew we money	aMD?
k:renew year	[E8V
k:renew you	A=t7
k:renew you debit	DJc6
k:renew you permit	@Lh;
k:renew you subscri	XF]:
k:rent	K;T[
k:rent _ already	_]7:
k:rent _ before	<JeC
k:rent _ contract	7EYV
k:rent _ money	j@J;
k:rent _ not	W>W>
k:rent _ owed	U>PE
k:rent _ paid	fL7A
k:rent _ pay	aG:Q
k:rent _ period	EMEa
k:rent _ received	dJ;@
k:rent _ rent	6Hj:
k:rent _ we	[HS7
k:rent _ year	kI/B
k:rent _ you	>Fp2
k:rent amount	d@9G
k:rent amount money	_M?F
k:rent apply	DD?c
k:rent before	AJcB
k:rent bill	a2PM
k:rent bill you	AKaC
k:rent by	DKFb
k:rent can	cIN:
k:rent can received	eJ==
k:rent cancel	Ba@T
k:rent contract	cI:F
k:rent debit	DJf5
k:rent form	<MaQ
k:rent from	VKa9
k:rent money	=@QZ
k:rent money owed	DM9g
k:rent money you	8KfF
k:rent month	ZY9H
k:rent new	:I[U
k:rent not	&=w=
k:rent owed	4CP_
k:rent owed money	FOGa
k:rent paid	<bQ<
k:rent pay	OGa>
k:rent received	^5a4
k:rent received money	f@Z'
k:rent received not	bAL2
k:rent received owed	X=Z0
k:rent received rent	=Ge=
k:rent send	_L@H
k:rent visit	g>A:
k:rent we	7En2
k:rent you	>>Ff
k:send _ amount	Y5YB
k:send _ before	:aCT
k:send _ bill	K5YQ
k:send _ by	>EUX
k:send _ can	gBL1
k:send _ dated	c@O5
k:send _ day	<BYO
k:send _ debit	aDCL
k:send _ form	OK[?
k:send _ from	YA=W
k:send _ if	HJaC
k:send _ lateby	:Gl5
k:send _ money	-_^+
k:send _ month	UF]?
k:send _ new	?dD>
k:send _ not	Q=UN
k:send _ owed	KH>b
k:send _ pay	HFg=
k:send _ please	VNa6
k:send _ premium	>Ko1
k:send _ received	5=fK
k:send _ send	;8o?
k:send _ tell	E>RV
k:send _ we	M;PT
k:send _ within	aDLF
k:send _ you	8MZR
k:send after	=8cL
k:send already	EeC?
k:send amount	E<f@
k:send apply	d>CC
k:send bill you	/aOS
k:send by	;?Cf
k:send cancel	:8]M
k:send dated	bER9
k:send debit	hIO(
k:send dunning	a4]4
k:send ends	Xd<-
k:send form	BBi<
k:send goeson	E<bC
k:send if	<?u1
k:send if you	IGb>
k:send instalment	:eE9
k:send lateby	JOa?
k:send money	aXA<
k:send month	;EJ_
k:send new	Cf<B
k:send not	Y?ZC
k:send not before	@HWO
k:send not pay	_W@>
k:send not you	BJbC
k:send owed can	aEI6
k:send owed pay	HNbA
k:send pay	H8VR
k:send pay premium	DMk3
k:send pay received	CDb@
k:send permit	JL_@
k:send please	6Xj*
k:send please bill	?Fj7
k:send please pay	HKe:
k:send received	:EPZ
k:send refund	C<p0
k:send we amount	RLV=
k:send we by	JM?a
k:send we from	?MC_
k:send we pay	THX?
k:send we within	bJI:
k:send we you	D<ZQ
k:send within	D?Ga
k:send year	=Hh;
k:send you	FHbD
k:send you bill	P@E[
k:send you can	aK?E
k:send you debit	aMBB
k:send you money	6Ap6
k:send you new	Bb@@
k:send you not	Q?i7
k:send you permit	DKaG
k:send you please	ES^9
k:starts	.BNo
k:starts _ bill	=Lo7
k:starts _ instalment	ALe@
k:starts _ money	aLI;
k:starts _ new	LIh9
k:starts _ pay	;JfC
k:starts _ please	ANeA
k:starts bill	aLBD
k:starts by	LN@_
k:starts instalment	?Mh;
k:starts new	SIZ@
k:starts owed	IIc:
k:starts you	1CiH
k:starts you bill	AMl8
k:starts you new	CIi;
k:starts you premium	@NaI
k:subscri _ amount	:@n7
k:subscri _ bill	4VPP
k:subscri _ cancel	VB]=
k:subscri _ ends	=@g@
k:subscri _ from	aHR?
k:subscri _ goeson	Ja>E
k:subscri _ if	dJQ<
k:subscri _ lateby	AGp1
k:subscri _ money	t?^"
k:subscri _ must	AKc>
k:subscri _ not	VN^*
k:subscri _ paid	HHaB
k:subscri _ pay	W5WH
k:subscri _ premium	QWK;
k:subscri _ renew	ZCa:
k:subscri _ tell	VD_5
k:subscri _ we	aXO0
k:subscri _ you	dIM4
k:subscri bill	p,?>
k:subscri by	OIc?
k:subscri can	-DdP
k:subscri cancel	9Dn<
k:subscri cancel amount	KBc?
k:subscri dated	=JaC
k:subscri debit	K?aJ
k:subscri debit you	dF@=
k:subscri ends	3JdE
k:subscri goeson we	LGa?
k:subscri if	e=I=
k:subscri instalment	CJcA
k:subscri money	X@>V
k:subscri month	8JUa
k:subscri not bill	D]5T
k:subscri not debit	LKa=
k:subscri not pay	_7OA
k:subscri not you	AIf<
k:subscri owed	=>dC
k:subscri paid you	TMU@
k:subscri pay	X8WC
k:subscri pay by	HMc?
k:subscri pay if	[Na8
k:subscri pay you	aGEE
k:subscri premium	Kp:0
k:subscri premium not	H[N>
k:subscri renew	W=GN
k:subscri renew money	pG<0
k:subscri renew we	_KO;
k:subscri renew you	@Je7
k:subscri send	>h=6
k:subscri we	N=PT
k:subscri year	>aPI
k:subscri you bill	>EcA
k:subscri you cancel	VB]=
k:subscri you month	[M7X
k:subscri you premium	RWK9
k:tell	DJGb
k:tell _ after	BELa
k:tell _ already	FJ;d
k:tell _ amount	a;EN
k:tell _ by	aAQ?
k:tell _ day	DGBc
k:tell _ debit	;a]B
k:tell _ deliver	ML>b
k:tell _ ends	aA8^
k:tell _ form	HD6h
k:tell _ from	MZ>Q
k:tell _ instalment	bB<I
k:tell _ itself	:AgI
k:tell _ month	TH:]
k:tell _ new	=:cO
k:tell _ not	Qb8R
k:tell _ owed	1Xe8
k:tell _ paid	cSD0
k:tell _ pay	@jK@
k:tell _ please	>FRU
k:tell _ premium	CaX;
k:tell _ received	?d@C
k:tell _ refund	IaR@
k:tell _ renew	@Em4
k:tell _ send	7@YU
k:tell _ subscri	GK?c
k:tell _ tell	A=TU
k:tell _ valid	YYI@
k:tell _ visit	B<f:
k:tell _ we	7DId
k:tell _ within	KI9g
k:tell after	IE<d
k:tell already	m:6@
k:tell before	;9XU
k:tell before pay	KLj6
k:tell before you	KJCa
k:tell bill	1ISf
k:tell by	=ZXA
k:tell can	2?^W
k:tell cancel	LX3a
k:tell cancel not	Lc@H
k:tell cut	EH@a
k:tell debit	_T>A
k:tell ends debit	ARd9
k:tell ends pay	@JaE
k:tell if	@6Hd
k:tell money	aWS0
k:tell money you	XX@D
k:tell month before	EHBa
k:tell new	R=b8
k:tell not	-gFK
k:tell not form	KD<b
k:tell not owed	@j9A
k:tell not pay	0t=1
k:tell owed	p-<=
k:tell owed not	^?EP
k:tell paid	R?JX
k:tell pay	O@d:
k:tell pay amount	aA4M
k:tell pay not	BdM4
k:tell pay you	BEf:
k:tell price	SBa;
k:tell price you	JLa@
k:tell renew	7Fi:
k:tell rent	eH>>
k:tell send	9iG=
k:tell valid	GBa<
k:tell we pay	^M>O
k:tell we within	KI;d
k:tell we you	;EZN
k:tell within	>?3p
k:tell within day	LM=b
k:tell year	?POT
k:tell you	/@Wd
k:tell you from	E[@S
k:tell you instalment	^N?Q
k:tell you new	EL>c
k:tell you not	+fNW
k:tell you owed	@AaG
k:tell you pay	LFj6
k:tell you please	>HXM
k:tell you send	7BcK
k:tell you we	@KJ]
k:thanks	W8PQ
k:thanks _ bill	SCW1
k:thanks _ debit	iJ9<
k:thanks _ lateby	FLbB
k:thanks _ money	DhM8
k:thanks _ owed	mJ90
k:thanks _ pay	X7j&
k:thanks _ we	?G=f
k:thanks _ you	B9YS
k:thanks amount	SEW=
k:thanks amount money	TEX;
k:thanks before	I8Fa
k:thanks before you	L:I[
k:thanks pay	G?a@
k:thanks received	hJ;9
k:thanks we	5@jI
k:thanks we you	=Hm0
k:thanks you bill	TCU3
k:thanks you debit	iJ9<
k:thanks you money	1jJ>
k:thanks you pay	O4q%
k:thanks you we	?G=f
k:trial	&cGL
k:trial _ cancel	L:j1
k:trial _ month	IDl2
k:trial _ paid	CaM:
k:trial _ pay	=:n/
k:trial _ subscri	If9<
k:trial _ you	T?UP
k:trial ends	HdU0
k:trial ends subscri	If9<
k:trial not	;CaL
k:trial not cancel	L:j1
k:trial not you	B@VU
k:trial pay	G>e<
k:unless	F6Ig
k:unless _ bill	UE^:
k:unless _ money	aKZ;
k:unless _ not	KLAa
k:unless _ we	FIAa
k:unless _ you	CJ@b
k:unless cancel	RC>^
k:unless pay	>KaK
k:unless please	;IfA
k:unless we	IBFa
k:unless we you	EL>d
k:unless you	P;XK
k:unless you money	?ObA
k:valid	=_DO
k:valid _ already	CLGa
k:valid _ amount	R7a:
k:valid _ by	IKDa
k:valid _ pay	Ji6F
k:valid _ you	9JgA
k:valid bill	Gf9A
k:valid by	G93i
k:valid by already	DLGa
k:valid debit	F=_G
k:valid leave pay	Kg7H
k:valid pay	Xb?1
k:valid within	BFc=
k:visit	6VNY
k:visit _ amount	:KM[
k:visit _ before	IGc?
k:visit _ by	_H>O
k:visit _ cancel	H7aJ
k:visit _ day	EAl4
k:visit _ debit	a=9Z
k:visit _ if	G^O9
k:visit _ money	@@SU
k:visit _ not	VRT9
k:visit _ owed	Ba<V
k:visit _ tell	E@aM
k:visit _ within	LL]@
k:visit amount	C=QZ
k:visit bill	ak,1
k:visit by	IF>d
k:visit cancel	B9|%
k:visit cancel day	EAo1
k:visit cancel money	JId?
k:visit cancel not	KCe:
k:visit day	FDk9
k:visit if	E@Cd
k:visit insurance	gH9<
k:visit money	C;^K
k:visit not	7gR;
k:visit not cancel	I9^J
k:visit pay	R@SI
k:visit pay amount	IL@_
k:visit pay you	LOb>
k:visit premium	?FQX
k:visit price	A<aA
k:visit we	>_T@
k:visit you not	H>^K
k:visit you tell	GEaA
k:want	37Pk
k:want _ if	E6fD
k:want _ must	GKf=
k:want _ premium	BLaA
k:want _ you	L6h>
k:want by	@JXU
k:want debit pay	JM^?
k:want if	E7^M
k:want if you	F8aG
k:want must	KH^@
k:want not	SG8_
k:want pay	?JK_
k:want send	KMe:
k:want send you	KMe:
k:want tell	LL@b
k:want we	<ZSL
k:want we not	F]<V
k:want we you	BKcA
k:want you	>7ZW
k:we _ after	0A_Y
k:we _ already	>D_M
k:we _ apply	W>QL
k:we _ before	<IPa
k:we _ bill	#LmG
k:we _ by	B?cK
k:we _ can	C8T[
k:we _ cancel	@6Jc
k:we _ contract	AA/p
k:we _ day	aD<X
k:we _ debit	<KaN
k:we _ discount	Ta9Q
k:we _ dunning	JJBa
k:we _ ends	U:UJ
k:we _ free	IMCa
k:we _ goeson	FF=d
k:we _ if	]E7Y
k:we _ insurance	i;?G
k:we _ itself	DAbK
k:we _ not	N>]O
k:we _ owed	OV<Y
k:we _ paid	<B_I
k:we _ pay	@=x4
k:we _ period	9KbM
k:we _ permit	_L@H
k:we _ premium	O4_G
k:we _ price	FJDa
k:we _ received	S9NW
k:we _ refund	X7XD
k:we _ rent	aF:R
k:we _ subscri	[E5Y
k:we _ visit	SG:a
k:we _ want	?E>d
k:we _ year	ZZ7K
k:we after	>=XR
k:we already	F=6f
k:we amount by	QN?]
k:we amount debit	?C[O
k:we amount from	^JP8
k:we amount money	Ja:F
k:we amount not	?WNQ
k:we amount owed	GH;b
k:we amount pay	COaD
k:we amount send	FEaH
k:we amount you	aA<M
k:we before	I^,^
k:we before you	aCM@
k:we bill	Lb_'
k:we bill money	>?[P
k:we bill not	.NgF
k:we bill owed	aAW:
k:we bill pay	UBd7
k:we by	@EO_
k:we by day	GN8i
k:we by paid	?Ch:
k:we by pay	@Ib?
k:we by we	GLBc
k:we by you	@HSX
k:we can	=FEe
k:we can amount	FGg;
k:we can cancel	MK=a
k:we can you	=YMM
k:we cancel you	BAGa
k:we closed	F>Fa
k:we contract	=@^L
k:we cut	>KBd
k:we day	aCGL
k:we day from	LNb=
k:we debit	a6[=
k:we debit money	bOCB
k:we debit send	Q;a9
k:we debit we	iJD9
k:we debit you	Y?g"
k:we deliver	@BQZ
k:we dunning	9Qe>
k:we ends	RQ6W
k:we ends debit	<WB[
k:we ends you	UH>X
k:we form	S=@]
k:we from	a@T>
k:we from pay	:Kl8
k:we from you	LIaG
k:we goeson	hDCA
k:we goeson you	eL7E
k:we if	c@P:
k:we if debit	dGG9
k:we if from	VIV9
k:we if year	fK?9
k:we insurance you	?Md;
k:we itself you	MNf:
k:we lateby	]B<W
k:we leave	>I=h
k:we money	aIHF
k:we money bill	]L=U
k:we money by	L>TR
k:we money debit	>E^W
k:we money from	cI4I
k:we money month	aLAC
k:we money not	DBn3
k:we money owed	B?TW
k:we money permit	bLAA
k:we money you	gD8G
k:we month	h;DC
k:we must	SH:^
k:we must by	DLFb
k:we must money	?HZR
k:we must not	fO/,
k:we must we	=KaG
k:we must you	BL?e
k:we new you	@WGX
k:we not	7LS[
k:we not amount	5]]D
k:we not before	3ZWM
k:we not bill	ABj4
k:we not can	H>^J
k:we not cancel	I?UV
k:we not debit	5EXV
k:we not from	3D[S
k:we not goeson	UH>[
k:we not lateby	KaC@
k:we not money	5:Oa
k:we not owed	^V4E
k:we not please	9TJS
k:we not received	4@_M
k:we not send	=BXN
k:we not we	<QNT
k:we not year	_D:V
k:we not you	%XYT
k:we owed	];a?
k:we owed money	fFI:
k:we owed not	?3gR
k:we owed you	]9LK
k:we paid	P;_?
k:we pay	Q>WO
k:we pay amount	bK7Z
k:we pay bill	2B^R
k:we pay debit	CIj9
k:we pay from	bMAG
k:we pay month	?NXV
k:we pay not	2IhH
k:we pay subscri	bJ;F
k:we pay you	NTX9
k:we period	h=5?
k:we permit	>G7g
k:we please	L@Ka
k:we please money	9Io3
k:we please not	dG7Q
k:we please pay	8J[T
k:we please we	FIaA
k:we please you	cD5W
k:we premium	H]a0
k:we premium refund	bA=O
k:we premium you	SJR?
k:we price	g;@D
k:we received by	DHo0
k:we received money	3GcT
k:we received thanks	WMV:
k:we received you	T;C_
k:we refund	JEl1
k:we refund amount	bDJ@
k:we refund you	KGe<
k:we renew	?FIa
k:we rent	QQ[<
k:we send	Ej<M
k:we send money	Pg:2
k:we send within	HEl4
k:we send you	BaV?
k:we subscri	@D9j
k:we tell	0aVI
k:we tell before	KMb?
k:we tell within	PMaA
k:we tell you	29jF
k:we thanks pay	@AaA
k:we thanks you	FJ9d
k:we visit	?<?g
k:we want	>>;h
k:we week	GI>c
k:we within	[A7^
k:we year	+:fL
k:we year you	9GbH
k:we you after	?MaM
k:we you apply	DEaI
k:we you bill	3Th?
k:we you by	DGAb
k:we you day	CLCc
k:we you discount	VaF?
k:we you ends	;LbF
k:we you insurance	i=?B
k:we you lateby	IEBc
k:we you money	T4EW
k:we you owed	CdDO
k:we you please	_KT6
k:we you premium	;>P[
k:we you refund	<Am;
k:we you send	ZQ?U
k:we you subscri	DKBa
k:we you want	@FAb
k:we you we	P7UT
k:we you year	?=aQ
k:week	==@q
k:week _ debit	IMb?
k:week _ money	EOFa
k:week _ owed	ELj4
k:week before	9C[Q
k:week by	cJ3I
k:week from	PH=W
k:week month	YOa<
k:week owed	SH@Y
k:week rent	INd>
k:week you	OI?_
k:within _ before	aGJ?
k:within _ bill	a]17
k:within _ can	NDg:
k:within _ debit	KMd<
k:within _ from	IM7h
k:within _ instalment	bNL7
k:within _ month	LM@^
k:within _ must	GHm3
k:within _ not	?[PK
k:within _ pay	@H>f
k:within _ tell	HG>e
k:within _ we	<_^>
k:within _ you	9KaM
k:within amount	G:ZS
k:within apply	aC6O
k:within cancel	Fa@G
k:within dated	NM9g
k:within day	>H[Q
k:within day from	JM>a
k:within day must	GHm3
k:within day pay	LN8f
k:within day we	IKg8
k:within day you	GG>d
k:within debit	LL_>
k:within guarantee	Zg).
k:within guarantee bill	]X29
k:within lateby month	LM@^
k:within month	>B?k
k:within month after	KL9f
k:within month not	EMe;
k:within month you	HGbB
k:within not	;Y[A
k:within owed	Bb>B
k:within received	JKd:
k:within received you	JKe9
k:within tell	NH>b
k:within thanks	@CaE
k:within thanks you	@CaE
k:within we	X9k-
k:within week	@AHb
k:within week by	JN?a
k:within year	EJ:f
k:within you	D8[S
k:within you instalment	bNL7
k:year	F@Jd
k:year _ amount	SH]<
k:year _ apply	Hc=A
k:year _ by	aELB
k:year _ debit	jHK3
k:year _ from	dLC9
k:year _ if	YJ@T
k:year _ instalment	GIm1
k:year _ itself	?LAd
k:year _ lateby	JL@a
k:year _ must	JOd<
k:year _ new	SBa>
k:year _ not	P^7[
k:year _ pay	9:aP
k:year _ please	<RRO
k:year _ renew	9IPa
k:year _ send	J-R[
k:year _ we	G>?f
k:year after	BF.r
k:year already	7Fh<
k:year amount	V1NO
k:year amount money	9DV^
k:year before	0CUU
k:year bill	DhO5
k:year by	>Ai<
k:year debit	V@f4
k:year debit money	>MEc
k:year debit you	[J[:
k:year dunning	8Ak6
k:year ends	5a0R
k:year from	H>ZP
k:year from you	4=dN
k:year guarantee	?;2n
k:year insurance	aD=Q
k:year itself	:@YV
k:year money	aC8[
k:year money owed	^NL=
k:year month	9GNa
k:year new	BAaH
k:year not	(Vh;
k:year not owed	@ZPF
k:year paid	nD0@
k:year pay	F=La
k:year please	=^M=
k:year premium	W:RM
k:year premium money	GM@b
k:year price	Y@7T
k:year rent	YH,^
k:year unless	JM?a
k:year we paid	aLX4
k:year you not	W^E?
k:year you owed	GLc>
k:year you please	@SNQ
k:year you send	SAb8
k:you _ after	I6i?
k:you _ already	^DN@
k:you _ bill	JRc4
k:you _ cancel	?KcH
k:you _ confirm	E6j:
k:you _ cut	@>aO
k:you _ dated	1Th?
k:you _ day	_@UB
k:you _ debit	V@XE
k:you _ dunning	08q?
k:you _ free	=N_F
k:you _ from	HGbD
k:you _ goeson	L6J_
k:you _ guarantee	QC@[
k:you _ instalment	B>dL
k:you _ insurance	a;>U
k:you _ itself	SEa=
k:you _ lateby	?>ZT
k:you _ leave	<D]R
k:you _ must	CaLN
k:you _ new	5[ZH
k:you _ not	ZRN@
k:you _ notice	Fa7b
k:you _ paid	YKT;
k:you _ pay	CIdI
k:you _ permit	dA;L
k:you _ please	ESc<
k:you _ premium	R7aC
k:you _ refund	NAe=
k:you _ rent	UAa:
k:you _ send	TJa?
k:you _ starts	FEdJ
k:you _ subscri	]>c6
k:you _ tell	[SP>
k:you _ thanks	3C1p
k:you _ unless	1BZZ
k:you _ visit	[N<P
k:you _ we	aSQ<
k:you _ week	RGf:
k:you _ within	>MZN
k:you _ you	XE_>
k:you after	M@h<
k:you after pay	aFW(
k:you after send	HBi7
k:you after week	JNaA
k:you after you	>HKa
k:you already	R2UR
k:you already debit	@Nc?
k:you already ends	cO=K
k:you already month	_N8V
k:you already not	+:gR
k:you already owed	6KhD
k:you already paid	r7F:
k:you already pay	MI]>
k:you already we	dM:O
k:you already you	>3t0
k:you amount	_IX5
k:you amount already	ZSM0
k:you amount bill	_V6R
k:you amount debit	<O^L
k:you amount itself	PJ[?
k:you amount lateby	@BdC
k:you amount money	f:AG
k:you amount paid	dOB=
k:you amount pay	@MM^
k:you amount we	B:t"
k:you apply amount	FaF:
k:you apply not	@7dC
k:you apply pay	DY8_
k:you apply premium	NJe;
k:you apply you	@HYQ
k:you before ends	NOa@
k:you before if	_L=X
k:you before insurance	dIA:
k:you before money	ZL[?
k:you before pay	9C]J
k:you before we	^^*J
k:you before year	VCe0
k:you before you	S6C^
k:you bill after	>HbG
k:you bill apply	ELcF
k:you bill by	CLaC
k:you bill cancel	BeN(
k:you bill day	B;^N
k:you bill ends	ZVJ=
k:you bill from	T?FX
k:you bill goeson	ECc?
k:you bill if	^F9[
k:you bill lateby	KEe=
k:you bill money	a96h
k:you bill owed	(=y.
k:you bill paid	E6h;
k:you bill pay	O4aE
k:you bill please	7OT^
k:you bill refund	EGg7
k:you bill tell	U@SJ
k:you bill we	5bSA
k:you bill year	=CWP
k:you bill you	Q?p/
k:you by	:NXR
k:you by amount	DJ?c
k:you by ends	DM<g
k:you by itself	]GM<
k:you by pay	CH4m
k:you by we	DbV;
k:you by you	KJ@a
k:you can	?L]N
k:you can not	C>?e
k:you can pay	6>gG
k:you can send	JJk2
k:you can subscri	GLe;
k:you can visit	aGQ=
k:you can within	OLAa
k:you can you	9PNU
k:you cancel	4]XE
k:you cancel after	E6m7
k:you cancel before	Wa<=
k:you cancel by	EDj5
k:you cancel not	=]MI
k:you cancel we	I@JY
k:you cancel you	?Ta?
k:you closed	0U[M
k:you closed you	EC>b
k:you contract	/NU_
k:you contract cancel	E>fB
k:you contract ends	HZ?U
k:you contract not	OKa>
k:you contract you	A_T8
k:you cut	I1UT
k:you cut you	P=RO
k:you dated	P@XJ
k:you dated ends	aNG<
k:you dated you	<E@g
k:you day	aN?N
k:you day cancel	KJf8
k:you day we	?Gg<
k:you debit	UBd;
k:you debit already	[DM5
k:you debit amount	MJa8
k:you debit bill	:Kk9
k:you debit can	FIj6
k:you debit cancel	@NLV
k:you debit day	hK:?
k:you debit ends	GDbF
k:you debit form	aML:
k:you debit from	>Kf;
k:you debit itself	EEh&
k:you debit money	[CX:
k:you debit new	FJaE
k:you debit not	N<]H
k:you debit notice	LaAE
k:you debit pay	@KKa
k:you debit permit	fI7D
k:you debit please	GKa@
k:you debit starts	DMaF
k:you debit tell	^8BN
k:you debit we	a>NE
k:you deliver	[Ba7
k:you deliver pay	IMe;
k:you deliver you	aII6
k:you discount you	XSO5
k:you dunning	g4FH
k:you dunning free	DCb?
k:you ends	>WWL
k:you ends please	>Ji<
k:you ends you	:JgG
k:you form money	<McD
k:you form you	BLh:
k:you free trial	NJc>
k:you from day	aI<X
k:you from you	fBGF
k:you goeson	85Ub
k:you goeson not	GIa?
k:you goeson owed	?ITT
k:you goeson we	DE?a
k:you goeson you	AJf>
k:you guarantee	^=LI
k:you guarantee money	]NS7
k:you guarantee you	dE>=
k:you if already	;D_N
k:you if bill	@Eg:
k:you if debit	cJP6
k:you if money	GM>a
k:you if not	;WIX
k:you if pay	=DG^
k:you if you	^;KJ
k:you instalment	e?]0
k:you instalment amount	CGb?
k:you instalment debit	^MJ?
k:you instalment from	UJX=
k:you instalment not	Z>T=
k:you instalment you	dF7T
k:you insurance already	QF5^
k:you insurance bill	W8Z2
k:you insurance cancel	?JcF
k:you insurance dunning	?JaK
k:you insurance from	Jb<B
k:you insurance if	7IKc
k:you insurance instalment	aMG@
k:you insurance money	6JZW
k:you insurance not	KGf%
k:you insurance pay	a<O?
k:you insurance renew	AJ?e
k:you insurance tell	IN?a
k:you insurance we	]DR7
k:you insurance you	O>TR
k:you itself	X>JP
k:you itself bill	?Ib@
k:you itself debit	HMa=
k:you itself pay	OMa=
k:you lateby	)A^_
k:you lateby bill	"@wD
k:you lateby by	GO@a
k:you lateby if	NNd<
k:you leave from	>JaF
k:you money	=_XF
k:you money already	JNb@
k:you money before	EICa
k:you money bill	M:b:
k:you money by	HL:i
k:you money debit	aJ=L
k:you money ends	DLCa
k:you money from	HFc?
k:you money month	Q^O>
k:you money not	bWAC
k:you money owed	2EaP
k:you money paid	>LaT
k:you money pay	NXa"
k:you money please	E[a2
k:you money price	IJ>c
k:you money refund	TGY<
k:you money send	_HK@
k:you money we	S=d1
k:you money week	]O@H
k:you money year	[K9R
k:you money you	LCj;
k:you month	WC7_
k:you month after	EKb@
k:you month itself	aNa,
k:you month not	RE4_
k:you month paid	XKO<
k:you month we	D]=Q
k:you must	F<TW
k:you must amount	ANbC
k:you must money	:@aH
k:you must not	hL8@
k:you must pay	9:[S
k:you must tell	GLa@
k:you must we	?G?e
k:you new amount	;JaO
k:you new bill	2WcB
k:you new day	aJK;
k:you new debit	kC@0
k:you new ends	MK[>
k:you new from	MGc7
k:you new month	6JKc
k:you new not	_??U
k:you new owed	aCT>
k:you new premium	TG>^
k:you new refund	gD=<
k:you new visit	=CCc
k:you new we	@I?b
k:you new year	TD7a
k:you not before	SS;Z
k:you not bill	4][,
k:you not cancel	N=h=
k:you not closed	bP96
k:you not cut	E>v&
k:you not dated	5Di:
k:you not day	?CaI
k:you not debit	+1jK
k:you not from	AJaC
k:you not goeson	ID>c
k:you not if	@WWA
k:you not instalment	HIa@
k:you not insurance	?>Ed
k:you not money	SVR?
k:you not must	MiI@
k:you not owed	cIBF
k:you not paid	/VUU
k:you not pay	,^ZM
k:you not permit	HKd=
k:you not please	HGf=
k:you not premium	<EdD
k:you not refund	B=j7
k:you not renew	@P]F
k:you not rent	;Ie?
k:you not subscri	PNb?
k:you not tell	?BWS
k:you not visit	WaG<
k:you not we	N;ZO
k:you not year	HFa?
k:you offer	U8QN
k:you owed	@JZO
k:you owed bill	>FVT
k:you owed by	5KdN
k:you owed cancel	C9^N
k:you owed goeson	HEaB
k:you owed if	aG=W
k:you owed money	DBFc
k:you owed not	3n7K
k:you owed pay	aL9a
k:you owed please	_IO9
k:you owed refund	HMl6
k:you owed send	LO^@
k:you owed starts	FNg>
k:you owed we	]5QE
k:you owed you	F=dB
k:you paid	]:X:
k:you paid already	PJT@
k:you paid bill	L5c2
k:you paid by	bJ@F
k:you paid not	=DcB
k:you paid subscri	[JR?
k:you paid we	EJc;
k:you pay after	aCN>
k:you pay already	eI7O
k:you pay amount	.C]Y
k:you pay before	@@_L
k:you pay bill	s;9B
k:you pay by	dHCJ
k:you pay dated	;Kf=
k:you pay ends	bCF@
k:you pay form	CLcB
k:you pay from	_L8V
k:you pay instalment	3HaU
k:you pay itself	gM:E
k:you pay lateby	0GO_
k:you pay month	VL[:
k:you pay not	g>AH
k:you pay permit	aJD=
k:you pay please	9>WU
k:you pay premium	Z@?W
k:you pay received	kAK*
k:you pay send	7aS>
k:you pay subscri	?LXP
k:you pay tell	U3[D
k:you pay we	b>OE
k:you pay within	GHg=
k:you pay you	Y?^;
k:you period	L==i
k:you period not	bFC9
k:you permit	eBAH
k:you permit ends	@NUZ
k:you permit from	<HbL
k:you please amount	G=YS
k:you please before	IEh:
k:you please money	FLc?
k:you please not	Hl.M
k:you please pay	4AZW
k:you please send	E=UV
k:you please year	DJj9
k:you please you	LX_)
k:you premium	^MS8
k:you premium already	XAS:
k:you premium bill	hD;;
k:you premium day	fFB5
k:you premium debit	XDW3
k:you premium money	G?Fd
k:you premium owed	CB9h
k:you premium pay	XNY=
k:you premium period	[7PD
k:you premium year	ThC.
k:you premium you	b?L?
k:you price	5WWM
k:you price money	GL?b
k:you price year	DIg8
k:you received	UaG@
k:you received bill	h?=C
k:you received new	<k8C
k:you received pay	EEk1
k:you received refund	L^N<
k:you received tell	hB5@
k:you received we	Zf42
k:you received you	C@bG
k:you refund	QGd1
k:you refund already	CNaC
k:you refund amount	]AP?
k:you refund bill	;ESW
k:you refund by	RRV=
k:you refund debit	ZKS;
k:you refund money	ScC=
k:you refund not	=Nl1
k:you refund pay	d;J1
k:you refund received	AGd=
k:you refund you	G;gA
k:you renew	f<5N
k:you rent before	KNa?
k:you rent bill	@H]K
k:you rent money	SL=_
k:you rent owed	EJc@
k:you send	IEaI
k:you send bill	JbG4
k:you send debit	[LN?
k:you send money	>@]K
k:you send not	[D[=
k:you send owed	?@H]
k:you send pay	>>r-
k:you send please	@Y_/
k:you send you	W:KS
k:you subscri by	GNaA
k:you subscri cancel	HI<a
k:you subscri ends	DNDb
k:you subscri not	BBBb
k:you subscri pay	NFa8
k:you subscri premium	aGRC
k:you subscri renew	Q@SL
k:you subscri year	4^SE
k:you subscri you	RAb1
k:you tell already	XHV<
k:you tell before	BHc?
k:you tell day	@KZK
k:you tell debit	<[[?
k:you tell money	9<k=
k:you tell new	@Ib@
k:you tell not	;AbK
k:you tell please	IWS=
k:you tell premium	XFX?
k:you tell price	ECe<
k:you tell year	EE>c
k:you tell you	W7<f
k:you thanks	6@Hc
k:you trial	?=VV
k:you valid	U3WQ
k:you visit	@UGZ
k:you visit pay	BIEa
k:you want	7@Ef
k:you want we	DMc@
k:you we amount	[@GR
k:you we before	@d=9
k:you we bill	>bOE
k:you we by	FJ>c
k:you we closed	TH<^
k:you we debit	F?SW
k:you we dunning	E>m0
k:you we money	K;]L
k:you we month	aNIA
k:you we must	9ASa
k:you we new	7X[N
k:you we not	p9;@
k:you we owed	<Oc<
k:you we paid	eK<F
k:you we pay	eCAD
k:you we please	=GPW
k:you we tell	1eY6
k:you we year	<EPW
k:you week	ED9h
k:you within day	>Th9
k:you within we	^?ND
k:you year	OM=]
k:you year amount	f?J/
k:you year new	JJe8
k:you year not	2U^A
k:you year owed	[MX;
k:you year premium	^DP=
k:you year subscri	aKBD
k:you year you	6AaN
kaart	1j:T
kaltmiete	9A?g
kam	96hC
kam nach	IGf7
kamer	J8ZQ
kamp	A5_K
kampgeld	?4cI
kan	+7Ng
kan _ aan	AKBa
kan _ de	B<aG
kan _ mijn	@CXK
kan binnen	MM>b
kan in	4G^T
kan je	J;n/
kan niet	;EUT
kan ook	:G>f
kan tot	VG]?
kan u	LF?a
kan via	:ASQ
kan via mijn	@CXK
kann	6BS[
kann _ angeordnet	LK@a
kann auch	=Gr,
kann die	BLc?
kann erzwingungshaft	LK@a
kann erzwingungshaft angeordnet	LK@a
kann nur	MOd;
kanton	AAg<
kantoor	C=Pa
kapper	=>@f
karim	?>Ah
karte	ZVJ<
karte _ #	Zg1+
karte bezahlt	iM7>
karte die	_K>R
kartenkonto	:aS=
kartenzahlung	h:J-
kas	_@ED
kassa	a>QA
kasse	TdQ'
kasse #	Vs1%
kassel	AFBc
kassenwart	9;Ya
kassenzeichen	5O<k
kassenzeichen #	<>Bg
kassier	Y>FQ
kassierer	=G?c
kassiert	y6/0
kater	8:7n
kaufbetrag	F@@b
kaufbetrag #	F@@b
kaufbetrag # ¤	F@@b
kaufbetrag _ ¤	F@@b
kaufprei	B=?e
kaufprei #	EA@b
kaufprei # ¤	EA@b
kaufprei _ ¤	EA@b
kaufvertrag	@F_G
kaution	f-a,
kaution :	=HRR
kaution : #	=HRR
kaution _ #	<HQS
kaution einbehalten	aG@D
kaution verrechnet	q9H*
kaution wird	:@bI
kaution wurde	HCa<
kd	<8?l
keep	?MKb
keep _ #	_L@E
keep _ invoice	V:WA
keep _ part	C9g?
keep _ portion	A5n>
keep _ you	XLS@
keep _ your	C[V2
keep for you	XLS@
keep for your	C[V2
keep it	UNU:
keep this	6RWT
keep this invoice	V:WA
keep this part	C9g?
keep this portion	A5n>
keep your	>JCc
keep ¤	_L@E
keep ¤ #	_L@E
keer	X7QL
keer af	dG>?
keer niet	]?M@
kehrung	:>Af
kein _ fällig	c[2-
kein _ lastschriftmandat	LMg8
kein _ mandat	0=Qa
kein bankeinzug	3Ik9
kein gültiger	HaFB
kein lastschriftmandat	B@=e
kein sepa	0>UY
kein sepa lastschriftmandat	LMg8
kein sepa mandat	0=Qa
keine	Y[Q'
keine _ erforderlich	Ig8D
keine _ mehr	XOQ:
keine _ rechnung	Jf7C
keine _ wirkung	=>YP
keine abbuchung	HGf@
keine aufschiebende	=>YP
keine aufschiebende wirkung	=>YP
keine forderung	JiG3
keine gültige	>=e6
keine kosten	Xb75
keine lastschrift	CLbD
keine nachzahlung	v<*.
keine rechnung	;~"6
keine zahlung	KUS4
keine zahlung erforderlich	0l>F
keine zahlungsaufforderung	;|"=
keinen	*7hO
keinen _ mehr	=HaL
keinen termin	FLd<
keinen termin mehr	FLd<
keiner	o<03
keller	>ADe
kenmerk	a>7M
kenmerk _ #	a@9J
kenntni	i>:>
kennzeichen	68Jl
kenteken	:>gF
kept	dC9H
kept _ from	fI>;
kept back	fI>;
kept back from	fI>;
ker	DFCa
ker voaz	DFCa
ketel	YA?T
kettle	FEGa
kevin	?=Bg
key	=B;h
key deposit	AHBa
keys	@EFa
kfz	@?6j
kg	1:<o
ki	AHJa
kilometer	DHEb
kilometer :	DHEb
kilometer : #	DHEb
kilometer _ #	DHEb
kilométrage	@F>c
kim	AEFa
kind	Ml%8
kind :	<:Ch
kinderopvang	B?Ad
kindly _ by	:CbD
kindly _ the	^F;Q
kindly _ to	K_I@
kindly disregard	aY><
kindly do	^H=T
kindly pay	KMBa
kindly settle	:BaL
kindly settle by	<D]I
kirchensteuer	aAI6
kit	^65S
kita	U6MT
kita gebühr	TC[:
kitchen	<?>i
kittiwake	>IJf
kl	;CEj
klaar	E6_K
klaar op	AIEa
klacht	@EOV
klant	%L]a
klanten	9DcI
klanten met	?H[O
klantnr	=AGg
klantnummer	8>Ch
klarna	<>x%
klasse	><Aj
klavier	?AGd
klein	:9>m
kleine	B?Cc
kleingartenverein	A@Cd
kliko	WLa8
klm	:IBc
klm #	:IBc
klopt	J@RV
klus	=s2<
km	9?;r
km #	FFGb
km _ #	CBEf
km h	FHCb
knippen	d68H
knock	Y>>U
know	L<2j
koffie	>B<h
komen	6Z4f
komen _ vervallen	=cJ:
komen te	=cJ:
komen te vervallen	=cJ:
kommt	LO7_
komt	%X^L
komt _ #	;==h
komt _ de	;<eE
komt _ vervallen	FaE<
komt er	IK@_
komt in	BAc>
komt in de	BAc>
komt nog	D^^0
komt te	FaE<
komt te vervallen	FaE<
komt voor	:JdB
kon	2=fP
kon _ #	;EX]
kon niet	<Bd@
konden	3EcP
konden _ bedrag	@HcA
konijn	=:@i
konnte	7:_N
konnte _ #	CFe:
konnte _ belastet	CJb?
konnte am	CFe:
konnte am #	CFe:
konnte nicht	:<TV
konnte nicht belastet	CJb?
konnten	3?mB
konten	bHB;
konto	k9EE
konto #	e?D>
konto _ #	K?9_
konto _ an	=L;e
konto _ ausgeglichen	_A/U
konto _ bitte	aEDE
konto _ der	gNC@
konto _ eltern	aIB?
konto _ gedeckt	<LcD
konto _ nicht	%=bT
konto _ sie	RMW?
konto _ werden	@KFa
konto ab	WDV=
konto abbuchen	8HfQ
konto abgebucht	hGD7
konto am	DK6a
konto am #	DK6a
konto at	kID3
konto at #	kID3
konto aus	<A^P
konto bei	bFJ=
konto bei der	gNC@
konto de	hIL1
konto de #	hIL1
konto der	TH]9
konto eingezogen	SH?[
konto erloschen	:Bh7
konto ist	R7QO
konto ist ausgeglichen	hF98
konto ist nicht	%=bT
konto nicht	<G@b
konto wird	eMF:
konto zahlbar	=L;e
konto zahlbar an	=L;e
kontoauszug	7;Sa
kontoführungsentgelt	aLFB
kontoführungsentgelt #	aLFB
kontoinhaber	FHl3
koos	@Cj7
kopie	FgY-
kopie _ betalen	;h<>
kopie _ de	=5m8
kopie _ deze	FJbA
kopie _ een	GDg4
kopie _ eigen	Jb>C
kopie _ ihre	=QYH
kopie _ noch	DCe:
kopie _ uw	5lI4
kopie für	7HOa
kopie für ihre	=QYH
kopie niet	;h<>
kopie niet betalen	;h<>
kopie van	0#{F
kopie van de	=5o1
kopie van deze	FJbA
kopie van een	GDg4
kopie voor	7s/=
kopie voor eigen	Jb>C
kopie voor uw	8n4A
kopiefactuur	>1x*
kopiefactuur nog	BEk5
kopiefactuur origineel	II^?
kopiergeld	?CCf
korrekturrechnung	>+r4
korrigierte	7Gk1
korrigierte fassung	:Nd4
korrigierte rechnung	EAaD
kort	"Wk8
kort #	@jC0
kort # %	@jC0
kort _ %	@jC0
kort _ zero	1&s;
kort ¤	1&s;
kort ¤ zero	1&s;
kost	23[R
kosteloo	0pL(
kosteloo annuleren	LCg9
kosten #	8A_I
kosten # ¤	HKAa
kosten _ de	a9R4
kosten _ die	]?7W
kosten _ het	9;Ia
kosten _ ihre	]CP0
kosten _ incasso	AJb@
kosten _ reken	]W;?
kosten _ verfahren	W?W4
kosten _ voor	6<m5
kosten _ ¤	DI>c
kosten daarvan	?<7h
kosten des	a?T2
kosten des verfahren	W?W4
kosten mislukte	AJb@
kosten mislukte incasso	AJb@
kosten te	JI?a
kosten trägt	O?b2
kosten trägt ihre	RHV9
kosten van	75WY
kosten van het	9;Ia
kosten voor	l9A/
kosten voor de	Z?V9
kosten zijn	H]X5
kosten zijn voor	<De?
kosten übernimmt	k=99
kosten übernimmt ihre	dF@;
kostenberechnung	;d3G
kostenlo	>_O<
kostennote	W9FU
kostenrechnung	942l
kostenstelle	310q
kostenträger	p212
kostenträger :	p212
kostenvoranschlag	8aa0
kostenvoranschlag _ rechnung	Id=F
kostenvoranschlag keine	Id=F
kostenvoranschlag keine rechnung	Id=F
kostenübernahme	K<c2
kostenübernahme durch	5DgB
kostet	>?6l
kowalchuk	B<Bd
kr	L<6a
kr #	XB8P
kr # #	<FFc
kr _ #	8EGg
kr by	AMOa
kr by #	AMOa
kraftfahrzeugsteuer	S@aC
krankenkasse	L)VV
krankenkasse _ für	e>=F
krankenkasse _ übernommen	5Do/
krankenkasse abgerechnet	QAa@
krankenkasse bezahlt	aEAJ
krankenkasse erstattet	HEd@
krankenkasse nicht	:@La
krankenkasse nicht übernommen	BFi1
krankenkasse zahlt	aNAE
krankenversicherung	A<QX
kratten	EKJa
kredietkaart	c,e5
kredietkaart #	A2i;
kredit	HDdE
kreditinstitut	2@m2
kreditkarte	b5a1
kreditkarte #	j@P8
kreditkarte _ #	aFJ?
kreditkarte _ am	SCZ<
kreditkarte _ paypal	>Kd:
kreditkarte _ xxxx	UAT>
kreditkarte abgelehnt	8EbE
kreditkarte belastet	hG5G
kreditkarte ist	OCV;
kreditkarte mit	WGT?
kreditkarte oder	>Kd:
kreditkarte oder paypal	>Kd:
kreditkarte visa	UAT>
kreditkarte visa xxxx	UAT>
kregen	:C_P
krijgt	aKR9
krijgt _ een	MO?a
krijgt _ geen	_=V5
krijgt _ kwijtscheld	B_H=
krijgt _ nieuwe	@a>P
krijgt _ terug	<B_L
krijgt _ zelf	=MdE
krijgt deze	e??D
krijgt dit	c7DI
krijgt een	?XRP
krijgt een nieuwe	@a>P
krijgt geen	@>YR
krijgt u	C=l;
krijgt u een	MO?a
krijgt u geld	MOa?
krijgt u terug	<B_L
krijgt u zelf	=MdE
krijgt ¤	aID=
krijgt ¤ #	aID=
kroon	P<?Z
ksh	/63z
ksh #	8B9t
ksh # :	>OOb
ksh _ :	>OOb
kulanz	'mS#
kulanz _ berechnung	IcA;
kulanz erlassen	Id;C
kulanz ohne	IcA;
kulanz ohne berechnung	IcA;
kunde	<;Y]
kunde #	@CFe
kunden	);nK
kunden _ bankeinzug	>Ef9
kundenkonto	Z;PI
kundenkonto _ #	>FCe
kundenkonto ist	]@[4
kundennummer	7=Sa
kundennummer #	:FFj
kundenportal	9Mj5
kunnen	6:Ra
kunt	7_XA
kunt _ betalen	NNb?
kunt _ binnen	OMaA
kunt _ de	@@g=
kunt _ deze	FCi?
kunt _ weggooien	DcL4
kunt deze	A_L9
kunt ook	ADd;
kunt u binnen	OMaA
kunt u deze	FCi?
kunt u weggooien	HUW:
kurs	N6UP
kurs _ bezahlt	PJ[:
kurs _ dein	VHQ<
kurs ist	PJ[:
kurs ist bezahlt	PJ[:
kurs zahlt	VHQ<
kurs zahlt dein	VHQ<
kursbeginn	F?ZR
kursgebühr	SIf2
kurtaxe	EFIa
kv	@6?i
kva	E=Dd
kvg	B@7h
kvk	;<Al
kvk #	@DHe
kw	>B>k
kwam _ laat	DJb@
kwam te	DJb@
kwam te laat	DJb@
kwartaal	G=ZP
kwartaal is	XBT8
kwh	8@;v
kwh :	GJDa
kwh : #	GJDa
kwh _ #	GIDa
kwh teruggeleverd	GJbA
kwh used	LI8d
kwijt	/o::
kwijtgescholden	:~S"
kwijtgescholden _ hoeft	ZEQ@
kwijtgescholden u	ZEQ@
kwijtgescholden u hoeft	ZEQ@
kwijtscheld	"^o*
kwijtscheld _ afgewezen	J=aC
kwijtscheld _ de	BaM<
kwijtscheld _ het	F1n:
kwijtscheld _ u	IV@a
kwijtscheld afgewezen	A.n5
kwijtscheld is	GR]7
kwijtscheld is afgewezen	J=aC
kwijtscheld u	=[]>
kwijtscheld van	BaM<
kwijtscheld van de	BaM<
kwijtscheld verleend	*{;2
kwitantie	MCe5
kx	DEGb
kx #	DEGb
käufer	VEW;
können	<KaH
können _ der	JFe9
können _ leider	N;h8
können _ steuerlich	H<PW
können sie	<^BQ
können sie steuerlich	H<PW
können wir	D1iF
können wir leider	N;h8
küche	>@Ee
kümmern	XIS=
kündigen	<6Fg
kündigen _ den	GD?b
kündigen wir	B@9h
kündigung	K1Ai
kündigung _ unbezahlter	KAaB
kündigung _ wir	>DRU
kündigung _ zahlungsrückstand	HCd<
kündigung haben	?DYN
kündigung haben wir	?DYN
kündigung wegen	G<h9
kündigung wegen unbezahlter	KAaB
kündigung wegen zahlungsrückstand	HCd<
künftig	<Gm-
künftig bequem	@Jd8
kč	9EJk
l	8W6_
l #	3dDI
l # #	7a3G
l _ #	3^4K
l'abbonamento	W;QL
l'abbonamento _ è	>FTU
l'abbonamento si è	>FTU
l'abonnement	bF=F
l'acconto	/9eF
l'acconto _ #	6Fj9
l'acompte	9Gf?
l'acompte versé	=Hg:
l'action	@Dn3
l'addebito	I@p,
l'addebito _ #	BNk9
l'addebito _ conto	?BbH
l'addebito _ insoluto	aGK>
l'addebito _ non	>MdB
l'addebito _ suo	7Il?
l'addebito _ ¤	WGW9
l'addebito automatico	:Mh>
l'addebito del	CLd<
l'addebito del #	GNe<
l'addebito della	;KdF
l'addebito di ¤	WGW9
l'addebito diretto	7Gp1
l'addebito non	cL@@
l'addebito sul	6Gm9
l'addebito sul suo	8Jl?
l'addebito tornato	aGK>
l'addebito tornato insoluto	aGK>
l'addizionale	OH^>
l'administration	HaZ:
l'agrafer	JLAd
l'aide	L:_F
l'aide _ logement	;F[Q
l'aide au	;F[Q
l'aide au logement	;F[Q
l'altra	6Bn4
l'altra metà	BId:
l'amende minorée	EHn2
l'amministratore	M>8a
l'an	Z?;Y
l'anno	aJS=
l'apl	Q@XC
l'apl versée	Q@XC
l'app	8DWV
l'app io	=M_K
l'apparecchio	VEW8
l'apparecchio _ giulia	VEW8
l'apparecchio di	VEW8
l'apparecchio di giulia	VEW8
l'arrivée	RHW=
l'assemblée	EBCb
l'assicurazione	N7^E
l'assicurazione _ rimborsa	6EX]
l'assicurazione _ solo	CMa@
l'assicurazione copre	FOaA
l'association	F_@D
l'assurance	H;UT
l'assurance maladie	IEaE
l'assureur	Q>FQ
l'assuré	6Do9
l'atelier	EGAa
l'attestation	<EfG
l'auto	eL>=
l'autorizzazione	ZKK>
l'avance :	LKh7
l'avance _ facturée	JFa?
l'avance est facturée	JFa?
l'avis	>NEa
l'avis :	BKAd
l'avis : #	BKAd
l'avis _ #	BKAd
l'avoir	6fK;
l'avoir _ #	?dE=
l'avviso	>XOL
l'azienda	dXB0
l'eau	4Z<_
l'employeur	p2;/
l'entrée	[F?T
l'envoi	=JEe
l'esecuzione	?DTV
l'esenzione	?hH/
l'esenzione _ ticket	G[Q9
l'esercizio	FE@a
l'expert	XC[<
l'expédition	bD:A
l'hiver	<H>c
l'hébergement	WGT?
l'hébergement _ mme	WGT?
l'hébergement de	WGT?
l'hébergement de mme	WGT?
l'hôpital	eDF?
l'ignorer	AXV2
l'importo	QJd+
l'importo _ cui	YHR>
l'importo _ già	NGX=
l'importo _ stato	iB4H
l'importo _ ¤	bM?I
l'importo della	Y?Y?
l'importo di	dFH;
l'importo di cui	YHR>
l'importo di ¤	bM?I
l'importo entro	LK7h
l'importo non	5Cn9
l'importo verrà addebitato	aM?L
l'importo è	a@M;
l'importo è già	NGX=
l'importo è stato	iB4H
l'imposta	TAa7
l'imposta è	?Ce9
l'impôt	PE[5
l'impôt _ à	PE[5
l'impôt restant	PE[5
l'impôt restant à	PE[5
l'incasso	7Ej9
l'indemnité	A[V:
l'indemnité forfaitaire	A[V:
l'infraction	:<I]
l'inps	_C?O
l'intera	]<<X
l'intero	cAL;
l'intero _ è	FF^?
l'intero debito	BGa@
l'intero debito è	BGa@
l'intero importo	eG@F
l'intégralité	cB6O
l'intégralité _ cette	eD><
l'intégralité de	eD><
l'intégralité de cette	eD><
l'obbligo	LK^?
l'obbligo di	LK^?
l'ordre	.@UT
l'ordre _ la	EN9f
l'ordre _ trésor	4DOX
l'ordre de	8BYL
l'ordre de la	EN9f
l'ordre du	3DLa
l'ordre du trésor	4DOX
l'original	8aa8
l'original _ resté	@>d=
l'original est	<aIH
l'originale	>9m2
l'originale _ stato	><k4
l'originale è	><k4
l'originale è stato	><k4
l'ufficio	<<XR
l'ultima	cY5A
l'université	[CR9
l'urssaf	VEU?
l'utilizzo	OKV>
l'utilizzo _ buono	OKV>
l'utilizzo del	OKV>
l'utilizzo del buono	OKV>
l'échéance	oI0E
l'échéance :	HI>b
l'échéance _ somme	[KV=
l'échéance la	[KV=
l'échéance la somme	[KV=
l'électricité	:;>i
l'élève	V<OT
l'énergie	CEAb
l'établissement	:<m4
l'état	a==M
l'étude	R;D^
la #	6Cf;
la # #	:3k<
la _ #	-j]8
la _ ;	CEl,
la _ ?	4BO^
la _ a	.WT[
la _ abona	]:Z,
la _ adverse	[=OH
la _ al	W;PO
la _ alla	[HN7
la _ annuelle	YDS9
la _ ante	BG6l
la _ anterior	*8x=
la _ antigua	:MhC
la _ anual	ZHa7
la _ arrive	?g?7
la _ assicurazione	a?6V
la _ associativa	aIBD
la _ así	DEeC
la _ au	=TXG
la _ banca	jC;E
la _ bancaria	=Dj9
la _ c'est	@FXP
la _ carta	=CM]
la _ casa	aLHA
la _ che	aDJ>
la _ ci	F=@e
la _ come	[G;Q
la _ completa	[JS<
la _ con	Ya;M
la _ condominiale	aN=I
la _ cubre	4AcP
la _ da	E8YW
la _ dalla	]AU;
la _ dell'idraulico	=Dh7
la _ della	C=Hb
la _ delle	>=_M
la _ des	IT=c
la _ devient	@;P[
la _ directamente	fI<B
la _ directiva	>V[5
la _ domiciliada	HLaC
la _ e	/?lD
la _ el	lGP2
la _ emisora	FE=c
la _ en	:Sg;
la _ energia	GE?_
la _ es	H@aP
la _ este	aRE8
la _ et	Z>FP
la _ f	GaE@
la _ factura	=LdJ
la _ fattura	;_PB
la _ fue	[^A:
la _ grati	HGk7
la _ guardada	a>K9
la _ il	a9CK
la _ in	QD^2
la _ indicata	GHaA
la _ indiquée	@JZM
la _ judicial	aI=O
la _ junta	AGEb
la _ jurídica	DCb?
la _ la	a0VJ
la _ le	E@g?
la _ lettera	;ZOL
la _ lo	fD2O
la _ límite	LNc<
la _ malati	]I=X
la _ mitad	@Hc=
la _ n	9cT9
la _ n'a	JJa=
la _ n'est	9@gK
la _ ne	D<[R
la _ no	?Fw"
la _ non	=S]C
la _ o	DJ8f
la _ paga	j<A,
la _ pagada	4HkC
la _ para	::U]
la _ parte	?IRW
la _ pas	BM>^
la _ pendiente	6a_1
la _ per	I]'a
la _ periódica	7?l;
la _ por	]Y?D
la _ posizione	V:]>
la _ pour	?U<a
la _ prend	gE:D
la _ précédente	0=v=
la _ présentée	cJ>?
la _ puede	E@MX
la _ pure	DaB>
la _ può	FJaC
la _ pública	Y_<;
la _ qr	<B^K
la _ que	a89W
la _ quedará	@JaK
la _ qui	YA6[
la _ quietanzata	<GeD
la _ r	;cGL
la _ rata	S?WG
la _ regalo	PD_)
la _ resta	12jE
la _ restant	KEc>
la _ reste	1@dH
la _ richiesta	6a?Q
la _ risulta	b=H9
la _ sans	l:4F
la _ sarà	P@VN
la _ scuola	YLU8
la _ se	_=ER
la _ será	AFc?
la _ si	FI?a
la _ sigue	<Ap1
la _ siguiente	@@TT
la _ sin	B=p2
la _ sociale	Z@T=
la _ solde	_C?L
la _ structurée	DKf;
la _ su	]A7Z
la _ sur	F@fB
la _ te	GI_>
la _ usted	8KcI
la _ va	Q3US
la _ verrà	V=SG
la _ versée	UG_9
la _ viene	kE1E
la _ votre	OIj+
la _ y	RV<Z
la _ ya	P=PQ
la _ è	ae:1
la _ íntegra	eH;<
la administración	bI?I
la anterior	D9n3
la anulación	HFeC
la anulación de	HFeC
la app	HK>b
la art	XB[1
la aseguradora	Z>>S
la aseguradora del	SGX8
la aseguradora el	iHE9
la asistencia	9Za6
la asistencia jurídica	DCb?
la avería	EJa>
la ayuda	9@[R
la baja	I@UQ
la banca	Y?c"
la banca a	@Ie<
la banca ha	bGE8
la banda	Y;W7
la banque	HF9f
la bici	?B9i
la boleta	?cM7
la boleta del	?cM7
la bolletta	XMW6
la bolletta di	OIa:
la bolletta non	FEe:
la bolletta è	aR=A
la bonne	:a[,
la bonne arrive	?g?7
la butti	8]Y:
la butti pure	F_C@
la caf	N>e5
la caisse	dBH9
la cantidad	R=MS
la cantidad arriba	VAU>
la cantine	[@DO
la cantine est	cD=H
la caparra	U>g.
la carrozzeria	YDS6
la carrozzeria la	THY:
la carta	R>VK
la carte #	SIX>
la carte présentée	cJ>?
la cartella	Di:1
la casa	0q36
la cassa	bC8V
la cassa malati	]I=X
la caution	9Gj=
la cauzione	BAj5
la cauzione non	GEc<
la charge	LC]?
la charge de	DIb<
la clinica	aDAD
la clínica	cJA=
la cnesst	e9Q-
la cobertura	5?Ih
la cobro	Ga?S
la colegiatura	_H5T
la comisión	AaO>
la commission	Ca@A
la commissione	A_K9
la commune	YaP*
la communication	CKcB
la communication structurée	DKf;
la compagnia	i8<=
la compagnia di	VEV;
la compagnie	ES>Z
la compañía	hBC=
la compra	LIa?
la comunidad de	hE>5
la comunidad ya	cHD<
la condonación	F<d>
la condonación de	F<d>
la consegna	JMd;
la consejería	a9O7
la consejería abona	YGR=
la consignation	aBH;
la consommation	e:P0
la consulta	aBHB
la contestation	C@k6
la copia	WFW=
la cotisation	]>HK
la couleur	aCT9
la coupe	aCT9
la créance	>XHO
la créance est	@]JH
la cuenta	Y1CW
la cuenta :	2Gi@
la cuenta del	;IEc
la cuenta es	GN@]
la cuenta que	aK<M
la cuota	Z;a3
la cuota #	>JcG
la cuota domiciliada	HLaC
la cuota por	?MaI
la date	:GbJ
la date indiquée	@JZM
la de	=KVX
la declaración	L^O-
la delega	<NG^
la demande	>=VQ
la dependencia	=GRW
la derrama	V;TE
la derrama de	R?QL
la derrama del	CIbC
la detrazione	;8SV
la deuda	Ef=L
la deuda sigue	HEaB
la devolución	W=DW
la devolución de	LId@
la dichiarazione	;M^L
la différence	9In3
la domiciliación	-@~,
la domiciliation	;Fj8
la domiciliazione	K?k&
la domiciliazione bancaria	@He=
la domiciliazione e	DGj6
la domiciliazione non	GMaC
la domiciliazione è	Z?Q@
la douane	HaB@
la décision	AAj7
la empresa	Y5W<
la empresa paga	@NbJ
la entidad	70fJ
la entrega	UHY8
la entrega de	UHY8
la espera	@Lf9
la factura #	AeJ5
la factura :	b=D?
la factura a	<p@*
la factura anterior	0@pE
la factura de	_@9Q
la factura en	DLj9
la factura la	U=^G
la factura n	Ic>?
la factura que	FCbA
la factura siguiente	E@UQ
la facture	DPc9
la facture :	Q7=b
la facture est	K@ZN
la facture n	:aR4
la facture précédente	0=v=
la facture restant	KEc>
la facture reste	ALg>
la falta	FHbC
la falta de	FHbC
la familia	2aX;
la famille	-FkI
la fattura #	@^K@
la fattura e	=IdG
la fattura n	EMa@
la fattura quietanzata	<GeD
la fattura risulta	Y>R<
la fecha límite	LNc<
la federación	WEO>
la federazione	YFQ9
la feuille	DWX@
la fianza	g:T2
la fianza :	[EM<
la fianza no	KAg9
la fianza que	aK@A
la finca	[=4_
la firma	AKm3
la fornitura	BHAc
la franchigia	6Lo5
la franchigia di	>Mf;
la franchise	1HP_
la franchise de	8No/
la franquicia	>NdC
la franquicia de	>NdC
la gita	VX>I
la gita a	[Z?8
la inscripción	FRY<
la invitiamo	DJCa
la junta	8RQU
la junta directiva	>V[5
la ley	EC<e
la licence de	aMCE
la licencia	WEO?
la licenza	[KT6
la liquidación	2[aB
la livraison	ALaC
la llave	@ABa
la luz	7DWY
la línea	a?U@
la mairie	a@X.
la maison	?a?R
la mano	<CaK
la materia	GE?_
la materia energia	GE?_
la matrícula	a>Y8
la matrícula en	GOe:
la mañana	HC?a
la mensa	Z>X-
la mensa di	[?Q6
la mensilità	bH?F
la mensualidad	bEF8
la mensualisation	7Jk8
la mercancía	R8G[
la minuta	MH[@
la mitad	E@o2
la mitad del	<Fj;
la moitié	:?j8
la moitié de	=IcD
la mora	<6o?
la multa	J]O?
la multa resta	@<h8
la multa è	ZW@C
la mutua	j;S'
la mutua no	:Ee?
la n	G=p4
la n #	M4n6
la nonna	VEW8
la nostra	9bGH
la nostra fattura	Da=S
la nostra lettera	=aT9
la note	K^>U
la notification	H@ZM
la nueva	=Ih9
la nómina	YDS=
la obra	OGa:
la oficina	8AaS
la orden	BEk4
la otra	CFaD
la otra mitad	@Hc=
la paga	hB<H
la paga la	bM?C
la paga su	cL>D
la paghi	;IfA
la paghiamo	THY:
la paghiamo noi	THY:
la pague	Cd=H
la paie	fD>>
la part	MMe<
la parte	=Cr2
la participación	aFH=
la participación en	aFH=
la partie	[=OH
la partie adverse	[=OH
la pensión	oA<.
la permanencia	EDEd
la polizza di	qH/8
la polizza qr	<B^K
la polizza è	E^?U
la pose	EK9e
la poste	AL<f
la potenza	LNAa
la pratica	:d>O
la precedente	?2p8
la preghiamo	?QaE
la preghiamo di	?QaE
la première	OB8d
la prenotazione	E>_I
la presente	/a?Y
la presente fattura	?Y[6
la prima	cMJ=
la prima anual	ZHa7
la prima en	GLi9
la prime	3>aO
la primera	OB>a
la prise	ALaE
la prise en	ALaE
la proforma	8<m6
la prossima	ZB3a
la provision versée	UG_9
la prueba	HGk7
la prueba grati	HGk7
la précédente	>9l7
la présente	RO<a
la présente facture	_[8Q
la próxima junta	AGEb
la póliza	1_PN
la póliza por	L@_H
la que	fK<>
la quota	VLa"
la quota a	8KeO
la quota associativa	aIBD
la quota di	STS0
la rata condominiale	aN=I
la rata di	HK<_
la rata non	>LVQ
la reclamación	CGa@
la reclamación no	CGa@
la rectificativa	;cGL
la rectificativa r	;cGL
la regularización	aHL<
la remise	@RaD
la renta	7a@W
la renta #	E/Hf
la rentrée	=GaJ
la reparación	aFDD
la restitution	aJK@
la restitution du	aJK@
la retta	U2c/
la revoca	=Gf;
la revoca del	=Gf;
la ricevuta	27_T
la ricevuta del	EHd:
la richiesta	Ha7a
la réception	b@;K
la régularisation	_[E0
la régularisation annuelle	YDS9
la régularisation de	aEE?
la réservation	N?aB
la saisie	[GP;
la sanción	IeU"
la sanción de	DQY>
la sanción se	bL=H
la sanzione	G;d@
la scadenza	H=h>
la scaliamo	aJD?
la scaliamo dalla	aJD?
la seconda	M=NV
la sera	ABBc
la señal	[8Z+
la señal que	ZDP:
la signature	@K^H
la siguiente	HMaE
la société	XGP5
la sola	BaS>
la somma	_R?L
la somme	I;UQ
la somme de	QKV@
la somme reste	?Fg>
la sortie	K[S8
la sospensione	BAe?
la sospensione delle	CAk4
la source	HF_@
la spesa	M?^9
la stessa	:LeA
la struttura e	=IbI
la sua	O2E]
la sua assicurazione	a?6V
la sua banca	hE;H
la sua carta	?DQW
la sua posizione	V:]>
la succession	JC^8
la suite	WCT>
la suite de	_L?J
la suspension	GK;d
la tari	X4a=
la tarjeta	p==@
la tarjeta guardada	a>K9
la tarjeta que	dIBC
la tarjeta regalo	YGQ5
la tasa	[ZT"
la tasa de	VAa.
la tasa se	6Dj9
la tassa	MLb9
la taxe	=Bm7
la taxe foncière	FLa@
la terza	AE?e
la tienda	A>aS
la totalidad	^b3F
la totalité	cP@?
la totalité de	R_9N
la totalité des	gJ=>
la totalité du	d9L/
la transferencia	>=gE
la trattenuta	;Jj<
la trésorerie	KL>a
la tua	U=A_
la tua scuola	YLU8
la tva	D@aH
la veille	A;h7
la vie	AFdA
la visita	6dV<
la vía	^E=Q
laag	>LP[
laat	&Qo9
laat _ deze	AFf<
laat _ krijgt	MO?a
laat _ ¤	H>d>
laat afgezegd	=:i;
laat dan	LN>a
laat dan krijgt	MO?a
laat geannuleerd	C6j9
laat voor	DJb@
laat voor deze	DJb@
laatst	:JR[
laatst ontvangen	=KRY
laatste	K]V@
laatste _ #	/e0H
laatste _ :	SIk1
laatste aanman	=0VN
laatste maand	HGc>
laatste op	>D=f
laatste op #	?D=f
lab	f?3>
label	?FBb
labor	=>Qa
laboral	aJL>
laboral _ la	aJL>
laboratorio	;<Ch
laboratory	=5<k
labour #	A;@h
lacombe	B@Bb
lacroix	P?MW
lacroix est	WGT?
lads	>@Dc
lage	B?Be
lago	CCEa
lake	K?E_
lakshmi	>7?e
lamal	;A@d
lamp	>EKc
land	:<:o
landesjustizkasse	A?@f
landkrei	A>?f
landlord	W9]=
landlord _ the	GIb>
landlord _ this	SIa<
landlord pays	8Nj?
landlord settl	aG@A
lane	47[[
lang	>?O[
langer	0ao,
langer _ u	<hJ1
laps	:F<o
larch	Q=B[
large	?;6k
large print	A=6j
larkmobile	@>Ae
las	>NUX
las # :	ENAa
las _ cuota	M?a<
las _ de	5HFd
las _ del	D_M=
las _ en	9Fj=
las _ las	Z<]8
las _ no	gA=:
las _ que	ED;f
las _ se	UI5a
las _ semana	IMaA
las _ y	IXb8
las cita	KKaD
las clas	::dI
las contribucion	ZKS7
las costa	eGU&
las cuota	F=SW
las cuota de	DK9f
las familia	X6]4
las familia no	gC:=
las molestia	>[:Y
las obra	1T9^
las ocho semana	IMaA
las tres	P@UA
las tres cuota	P@UA
las última	JLb=
lasciato	T<e6
last # days	NM;e
last _ #	:V_D
last _ :	6K_H
last _ debit	bKZ3
last _ for	EKBe
last _ month	HNb?
last _ receiv	9MVU
last _ rent	=Mf>
last _ so	[_O5
last _ to	QK@Y
last _ was	6G_O
last _ zero	IJa?
last _ ¤	@HaL
last bill	1BlD
last bill zero	IJa?
last bill ¤	CIf<
last date	AH>j
last date #	CKKd
last day for	FLEa
last direct	aMW8
last direct debit	aMW8
last invoice	7Ik9
last month's	HKg8
last month's rent	=Mf>
last one	9?TX
last statement	DJ>c
last time	^B9N
last year	@F<j
last:!	=2Jo
last:%	HI@_
last::	"'=~
last:;	R;%l
last:?	93%~
last:a	8O.i
last:aandeel	B=Da
last:aangetekend	C@Da
last:aanman	6.aE
last:aanslag	7;e^
last:aanslagbiljet	44m5
last:ab	];IL
last:abandonnée	8u7+
last:abbuchen	8?T^
last:abbucher	m?:-
last:abbuchungsauftrag	oH19
last:abgebucht	n3N%
last:abgelehnt	%,~'
last:abgerechnet	UM>[
last:abgesagt	DEb@
last:abgeschlossen	]7[9
last:abgesetzt	5pT/
last:abgezogen	s1=.
last:ablageexemplar	7p80
last:abona	l@78
last:abonada	Q;[8
last:abonar	@Dg:
last:abonnement	4@Rb
last:abono	MY(U
last:abrechnung	;UD^
last:abril	W?XI
last:abschläge	:B7k
last:acceptgiro	-=s.
last:accolta	D9aO
last:acconto	8?Cb
last:accordée	Hg9;
last:account	BI;k
last:aceptada	nC2=
last:acquittée	e-N%
last:activo	gL6J
last:activé	@c8Y
last:actual	8:7m
last:addebitata	d<V(
last:addebitati	JIm1
last:addebitato	AEbF
last:addebito	8dM4
last:added	2C_[
last:adeudo	N<YB
last:adicional	>?Oa
last:adjunta	HOaF
last:adjustment	7U,^
last:administrador	???c
last:administratie	9INV
last:administratiekosten	EIbD
last:advice	=A;e
last:advocaat	T>C[
last:af	h?BA
last:afgeboekt	Rf67
last:afgebroken	=Ec@
last:afgegeven	[EN?
last:afgerekend	^?W.
last:afgesproken	dD?>
last:afgewezen	A+p3
last:aflever	[?Q7
last:afschrijven	H>bC
last:after	EA8e
last:afvalstoffenheff	<?ZU
last:ag	>@>g
last:again	3LI]
last:agency	^;9Z
last:agenzia	cM;P
last:agosto	O>XK
last:agua	=B/l
last:alcantarillado	BEFb
last:alguna	]^9I
last:all	ADDd
last:allegata	8=Cj
last:allegati	SG?Y
last:allegato	*BaS
last:alta	??]K
last:altro	Q^B>
last:alumno	DE:f
last:alway	aD@J
last:am	+5%~
last:amount	-(Ez
last:amt	^@?G
last:an	?8He
last:angeben	=5P]
last:angelastet	XH@X
last:angenommen	CCa?
last:angerechnet	;@e;
last:anneli	@IHa
last:anni	;7WS
last:anno	HI@a
last:annuleringskosten	C8[X
last:annullamento	I<dA
last:annullata	<~+7
last:annullato	Dh;F
last:annulliert	Gl9=
last:annulé	3Z#Y
last:annulée	7sD'
last:année	BFBb
last:ans	15Na
last:ante	A=]P
last:anterior	659p
last:anticipé	C?ZN
last:antérieur	?91l
last:anual	=EIa
last:anula	JCa?
last:anulada	5qB&
last:anulado	Es1@
last:anyth	sB;/
last:anzahlung	<C4j
last:aow	bL?J
last:août	RAh5
last:appli	Dh;G
last:approv	eJE2
last:apremio	B@ZL
last:april	YN=L
last:aprile	aMV;
last:arbeit	=?Ad
last:arbeitgeber	mA45
last:archiv	@g9;
last:archivio	CaQ9
last:archivo	CfG<
last:arrear	<?3k
last:arriv	C>[R
last:arrive	?g?8
last:art	gG8M
last:ascensor	D@>d
last:asegurado	AAaA
last:aseguradora	F=;c
last:assessment	==_D
last:association	?<<j
last:assuranc	DH@b
last:assurance	C96f
last:assuré	D>F^
last:atentamente	?;@g
last:attach	?;=e
last:attendu	BeB;
last:attente	2Cl<
last:attiva	g:J:
last:attivo	W9KK
last:aufbewahren	?2cL
last:aufgehoben	-y9.
last:aufgerechnet	p673
last:auftrag	C<=i
last:august	_P:F
last:aus	H0aJ
last:ausgebucht	;h<;
last:ausgeführt	VQ?S
last:ausgeglichen	o+M%
last:ausgeschlossen	>IVP
last:auslagen	2>Di
last:auszugleichen	4<hR
last:authority	L94^
last:auto	A>3k
last:automatica	;BWW
last:automatically	-=]b
last:automatico	N=^#
last:automatique	fB'R
last:automatisch	T@VB
last:automático	]=T.
last:autopay	]Fa"
last:autorizzata	a9J:
last:autorizzato	8Cj8
last:autotutela	DW=T
last:autumn	@??f
last:av	@=Cf
last:available	>MaQ
last:avant	CF>c
last:avenu	EdA:
last:avenue	Gc?H
last:avis	;<-o
last:aviso	(Ps/
last:avoir	Im:"
last:avril	XC>P
last:avv	B@Cb
last:avvenuto	2ClD
last:avviso	0<Xb
last:away	:LCb
last:año	BN>e
last:años	BB2i
last:b	9Q9f
last:back	8<Ge
last:badge	^H?W
last:bakker	B>G_
last:balance	E="y
last:balie	@IBc
last:banca	H:[K
last:bancaria	uA;7
last:bancario	c5L>
last:banco	V"TO
last:bancontact	eAA;
last:bank	G:SY
last:bankeinzug	t2B,
last:bankgebühr	G?PX
last:bankverbindung	C@>f
last:banque	8FZW
last:bar	VR4J
last:barn	CBDb
last:barra	EI9f
last:base	DAIa
last:basisverzeker	@A@a
last:beachten	Aa7P
last:bedankt	n>.6
last:bedrag	53X[
last:before	?@<k
last:begleichen	=@UV
last:beglichen	l8D1
last:beheer	aB9P
last:bei	@3VU
last:beitrag	W>5_
last:beitragsrechnung	>8m3
last:beiträge	E=RW
last:bekend	@GbB
last:bekommen	a7=F
last:belast	p=14
last:belasten	jJ97
last:belastet	u8D-
last:beleg	C?8h
last:bell	BCDb
last:belmarez	YIQ>
last:below	E8UV
last:benefit	D>TZ
last:bent	K<e6
last:berechnen	HG@b
last:berechnet	2-eM
last:berechnung	IcA;
last:berekend	>a]+
last:bescheid	7GbF
last:beschouwen	DbG:
last:bestaan	G=]G
last:bestehen	><k5
last:bestimmt	XX<?
last:betaalbewij	?Kf=
last:betaald	a8AM
last:betaaldatum	?BH^
last:betaalt	l972
last:betaalverzoek	/Ya,
last:betaalwijze	U=6V
last:betal	(DZW
last:betalingsachterstand	=;L]
last:betrachten	G[=V
last:betrag	"7[_
last:bezahlen	>YXH
last:bezahlt	Z32U
last:bezwaar	Fh>6
last:beëindigd	I@9e
last:bij	O9WK
last:bill	K6=m
last:bimestre	7DXd
last:binnen	[HK=
last:bins	BAEf
last:bis	W?"a
last:bitte	6Fs4
last:block	DHCb
last:boek	aD;F
last:boekhoud	?c?>
last:bolletta	=cZ.
last:bollettini	EHd9
last:bollettino	A.t/
last:bollo	75If
last:bonificación	C:H^
last:bonifici	jB8=
last:bonifico	28Jg
last:book	Z'6W
last:borg	cE8B
last:borrador	:n>2
last:bozza	8p;0
last:branch	GDCa
last:brandt	CDDb
last:brief	<??e
last:brutto	4<ZQ
last:brömmelkamp	XB?U
last:btw	>,@s
last:buchhaltung	4k06
last:bureau	D4aR
last:busines	h:;?
last:bv	@>Bd
last:by	D)"~
last:bénéficiaire	^D=a
last:c	R6/l
last:cabinet	PF[<
last:caisse	B]T9
last:caja	R/aE
last:cajero	>FaL
last:cake	CBFa
last:camp	ACEb
last:cancelada	0Z,_
last:cancelado	5R4]
last:cancell	4Y1Y
last:cancellata	Bi:9
last:cancellation	E@NZ
last:canoni	LJa>
last:cantidad	FW?X
last:card	.-"~
last:care	363q
last:cargo	.ZG_
last:carico	6?TZ
last:carta	aE5a
last:carte	=@RX
last:casa	1r26
last:cash	W70V
last:cassa	,HUa
last:cauzionale	X=T>
last:centre	=DDe
last:cero	Tp"9
last:cerrado	ZGa>
last:chang	@H^K
last:change	>=WS
last:chara	FBFa
last:charg	(6Wk
last:charge	,.Av
last:check	Q=GY
last:checkout	kMA5
last:cheque	.<nH
last:chf	/17u
last:child	@EFa
last:chiusa	a^5?
last:chiuso	?Z:Y
last:chèque	T:EZ
last:ci	7nC-
last:circulación	HIDa
last:circular	C>;d
last:claim	4;VW
last:clas	G<Ed
last:classe	FFAa
last:clear	E9YU
last:client	76jG
last:cliente	8"sH
last:clienti	@?QY
last:clinic	[98Q
last:clos	aa3?
last:close	O?Aa
last:clínica	bG8Q
last:clôturé	KBa8
last:co	@=Bd
last:cobertura	@@aA
last:cobra	aa1F
last:cobrada	O?^-
last:cobrado	u1+/
last:cobranza	CF@a
last:cobrar	::h5
last:cobro	+_S>
last:coche	QIU6
last:code	<DdD
last:col	@?Cf
last:colaboradora	D<aE
last:colle	@B?c
last:collect	W:9a
last:collection	V9,c
last:collector	FDFa
last:college	D@@a
last:commande	KB?b
last:commission	Ba?C
last:committee	?:ZW
last:commune	De<?
last:communication	DFIa
last:compagnia	dJ9G
last:company	5S>[
last:compensation	e;:=
last:completion	6HgA
last:completo	=>Wa
last:comprador	:CLa
last:compresa	W>6Y
last:compreso	G@aK
last:comprobante	4@cH
last:compromiso	FM@X
last:comptabilité	<j?6
last:comptant	L;ZK
last:compteur	Ga;K
last:comptoir	?BaL
last:comune	OaF;
last:comunidad	;@Rb
last:concept	5r6-
last:concepto	FA<d
last:condominiali	=D@d
last:condominio	>E@c
last:condonada	6j95
last:condonado	0t,1
last:conductor	PBg5
last:confiance	O=KV
last:conguaglio	<KTW
last:conoscenza	mB2;
last:consegna	Y@V4
last:consejería	g?4D
last:consulta	NYU+
last:consumido	MIh6
last:consumo	;;7m
last:contabilidad	Bl28
last:contanti	k?S+
last:contatore	FHCb
last:conto	a_F9
last:contrat	CIc=
last:contrato	>?@d
last:contratto	@8i;
last:contravention	A;>g
last:contributie	"Hd=
last:contribution	=BTW
last:contribuyente	C;[N
last:controparte	gB=8
last:copia	@98k
last:copy	Mt/.
last:corona	9@@h
last:corrente	BGbA
last:correo	ICk1
last:corriente	aD;O
last:corriere	a9a1
last:corso	[=DJ
last:corte	@D=e
last:cost	-8-v
last:coste	N]T<
last:così	Ra?8
last:council	442y
last:counter	IJa>
last:county	BCDc
last:coupon	=I<e
last:cour	><>h
last:courant	4:Mh
last:courrier	;U]C
last:court	aA9P
last:cover	3=5q
last:cr	:DfD
last:credit	=/6p
last:creditcard	MF]=
last:creditfactuur	=j=6
last:crediti	@>aK
last:creditnota	<q"2
last:credito	AkL?
last:crou	D:g<
last:crédit	9aWK
last:crédito	Fo.8
last:ct	@HHa
last:cta	<?Ac
last:cuota	B:XY
last:cupón	@LaH
last:current	CDEa
last:customer	a*CR
last:d	068t
last:d'annulation	C:j(
last:d'avoir	9n3/
last:d'essai	Ak<1
last:d'habitude	ZI?R
last:d'imposition	65l6
last:d'imposta	P=g2
last:d'échantillon	4>9k
last:d'échéance	)/U]
last:da	B>7j
last:daarna	AC?f
last:dag	@K]L
last:dagen	0DIg
last:dagteken	C?@g
last:dal	<@Bd
last:dank	X6Z1
last:data	<?Pa
last:date	O5Dd
last:datum	:6X^
last:day	2FBo
last:days	7RIV
last:dd	cBS7
last:debit	n8"^
last:debito	cC8W
last:debt	@;>h
last:dec	1E<u
last:december	S20]
last:declin	'6kD
last:deduction	6D=i
last:deel	:;M_
last:del	950s
last:delivery	ND:a
last:dell'assicurato	7C[P
last:dell'assistito	9IcE
last:dell'inquilino	7Dg;
last:dell'ospite	4Dl8
last:delà	HHDa
last:demand	(DYR
last:demande	=BI^
last:demandé	Tf:3
last:demeure	7:e=
last:demora	DH=b
last:denegada	.6v/
last:denuncia	FD<c
last:deposit	W9/c
last:dept	C?F_
last:description	A>Bf
last:descuento	<KXM
last:desk	,>YR
last:dessou	D4aH
last:destinatario	eIF4
last:destroy	CdE8
last:detail	>A?f
last:dette	>]EN
last:deuda	*Pa@
last:deurwaarder	IL@_
last:devolución	E4(v
last:devuelto	3%[V
last:deze	GAbB
last:dgn	cJH<
last:dh	=C=g
last:dic	>G@f
last:dicembre	99:n
last:diciembre	;@Ka
last:difference	@BTa
last:diffida	CDAa
last:digital	IKaA
last:direct	a>KA
last:directement	kF<<
last:directly	o>36
last:diretto	V49R
last:discapacidad	E[S>
last:disponible	KL5c
last:disposal	CAFb
last:disregard	>l2K
last:dlamini	EDGa
last:dm	A[X?
last:do	I?<b
last:document	8fR5
last:documento	M4aP
last:doganale	I_C@
last:domicile	=D?c
last:domiciliación	@-=i
last:domiciliada	fJC4
last:domiciliado	{(=(
last:domiciliar	B9l7
last:domiciliata	j1O*
last:domiciliation	^=@T
last:domicilié	S7c1
last:domiciliër	p?3?
last:done	f39F
last:donné	9G=f
last:door	FEAa
last:doorgehaald	3x2)
last:dorthin	?AYO
last:dossier	8P?a
last:douane	BaBC
last:dovuta	4XLP
last:dr	'28}
last:drinkwater	@=YX
last:droit	HDr-
last:dropp	EU>R
last:du	2JaY
last:due	%SQT
last:dues	aF?K
last:duplicidad	Jc@@
last:durée	??aS
last:débité	<[^<
last:débitée	B8i7
last:décembre	S:5f
last:déduit	G<RV
last:département	aF>D
last:déplacement	S:Ca
last:détruire	Fc@>
last:día	9W@Y
last:días	=DdG
last:dû	")Br
last:e	H6L_
last:each	/9ZO
last:efectivo	M:]F
last:efecto	@r2<
last:effectuer	cH.Q
last:effetto	?i<7
last:eigenaar	V<:a
last:ein	T1GY
last:einbehalten	l?77
last:eindafreken	02w*
last:eingegangen	L4VR
last:eingeht	HG>c
last:eingezogen	hDK,
last:einkommensteuer	EAEa
last:einschreiben	>=Ae
last:einzahlen	^=QA
last:einzahlungsschein	HZ<a
last:einziehungsauftrag	cG?:
last:einzuzahlen	6S]9
last:einzuziehen	VHW9
last:el	?=:f
last:electricity	@@Cf
last:elektriciteit	@@>e
last:elektrizitätsabgabe	@>Af
last:elettronico	ZA<V
last:eliminata	:k76
last:els	aGT:
last:eltern	>B@d
last:email	DCAc
last:emessa	FS@S
last:emil	A<Eg
last:emisión	BADb
last:emitida	@;Ef
last:employeur	SES>
last:empresa	l:&L
last:encaissement	6?l=
last:encaissé	S;b1
last:encaissée	['_5
last:enclos	J?;b
last:endbetrag	:0cS
last:ene	<IId
last:energie	@>T^
last:energiebelast	@="w
last:energy	><>j
last:enfant	Ha>C
last:enregistré	7<j8
last:enregistrée	dK=H
last:enroll	7AMY
last:ensuite	CLaH
last:entfällt	9q8*
last:enthalten	R2VQ
last:entidad	XB<]
last:entnommen	r3,2
last:entrate	9E^Q
last:entrichten	7IbF
last:entrichtet	e>7L
last:entro	K9%{
last:envelope	CB@b
last:erfolgt	qH/>
last:erforderlich	^PI0
last:erhalten	a6FK
last:erhoben	P_2S
last:erlassen	/~&#
last:erledigt	Uh52
last:erloschen	.5o6
last:erreur	Jb?B
last:error	7c.O
last:ersetzt	7H]U
last:erstattet	<<ZN
last:escrow	XC=Z
last:esigibile	<%~.
last:especial	EMY@
last:esta	>gC7
last:estado	X=5[
last:estinto	<aCA
last:eur	+N^R
last:euro	-%^X
last:even	CD=e
last:example	79:m
last:excus	@i:4
last:executor	BAaF
last:exemption	D@@d
last:exigible	"Pt"
last:expensa	CAKa
last:expir	4ATa
last:expirée	6;n3
last:extra	ED:h
last:f	:7,v
last:facsimile	7p80
last:facturado	;CEa
last:facturatie	H^>H
last:facturé	9P]F
last:facturée	3Hj'
last:factuur	/E^J
last:factuurdatum	XF?U
last:fahrt	EF:e
last:fam	89<l
last:famiglia	=BaI
last:familia	,Wf2
last:family	9CXX
last:fattura	D-Q_
last:faveur	C?[P
last:favor	f6"n
last:feb	Q?7a
last:febbraio	aH@B
last:febrero	ZL>M
last:februar	aI>F
last:februari	h2P:
last:february	T18Y
last:fecha	=AEb
last:fee	G->o
last:fees	,L/m
last:fehlgeschlagen	%<x;
last:fehlt	39m:
last:festgesetzt	E9_R
last:festgestellt	??RY
last:festsetzung	@<Dd
last:feststellen	6AaK
last:fianza	]<6R
last:fidélité	?>Ce
last:fijo	=7>e
last:file	1RSU
last:fils	:B@g
last:final	5F]Y
last:finance	>@=f
last:finanziario	?CAb
last:fine	84Ya
last:firma	9Ag=
last:firme	>Gd=
last:first	7CKb
last:fiscale	H>_M
last:fiscali	;.q;
last:fissa	AA?c
last:fitt	>]8R
last:flat	D@Ga
last:fois	-5ca
last:folgt	GbE8
last:follow	Aa:K
last:foncière	:Z?O
last:fond	@9e<
last:fondi	>@h8
last:fondo	A<p/
last:for	<CPZ
last:forderung	?jE8
last:forderungen	^8T0
last:forderungsmanagement	A>Bc
last:forfait	;@7m
last:forfaitaire	@C>f
last:forgiven	Ag;?
last:form	@HI[
last:forma	DaO7
last:fornitura	E?@f
last:forward	=B3k
last:frai	8MAc
last:franchise	V?/g
last:franz	ZJN@
last:frau	EDHc
last:free	F=8g
last:friday	ACl:
last:frist	BI?f
last:from	;AEb
last:full	hJL7
last:fund	899q
last:future	DH_@
last:fälligkeit	)?<j
last:fälligkeitstag	gB<;
last:février	f83E
last:g	CADa
last:gal	FEHa
last:garage	X<:a
last:garantie	EL4d
last:garantiebewij	U:8b
last:garantía	1YDa
last:garanzia	D't%
last:garden	FEHc
last:gardien	@9<h
last:gas	?.Cm
last:gast	.Dq9
last:gasto	3aTD
last:gb	BD@d
last:geannuleerd	4v*0
last:geboekt	aJH?
last:gebracht	0_W8
last:gebühr	:7=h
last:gebühren	>@QX
last:gebührenbescheid	>2eA
last:gecrediteerd	6jL2
last:gedeckt	<,gF
last:geen	f83O
last:gegenstandslo	7u:?
last:gehaald	]@U8
last:geld	@?c>
last:geltend	=a7V
last:gelukt	K<MV
last:gelöscht	Dg7I
last:gemeente	PI>a
last:genehmigt	f?;=
last:genitori	Z7NJ
last:gennaio	a5>N
last:geom	@@Dc
last:gepind	a>P7
last:gern	FdA>
last:gesamt	84<l
last:geschlossen	?:RZ
last:geschrapt	;u(.
last:geschuldet	=W^9
last:geschäftsbedingungen	??Da
last:geseponeerd	;r9-
last:gesetzt	@VCV
last:gesloten	;t2.
last:gestellt	JWU7
last:gestopt	;a8[
last:gestorneerd	:K^]
last:gestrichen	>e0H
last:getilgt	8@8i
last:geweigerd	"=z8
last:gezahlt	]>P?
last:geïncasseerd	r-/F
last:geïnd	m?59
last:giorni	?BDd
last:giugno	Y_S1
last:gmbh	CAAe
last:go	BIAc
last:goff	C?Db
last:grace	HG@a
last:gracia	n;;8
last:grado	?B8g
last:grant	DFb>
last:grati	Bp06
last:gratuita	@k67
last:gratuito	I@C_
last:grazie	RB@V
last:groep	FH@a
last:groet	:@@g
last:grundsteuer	EGaA
last:grundsteuerbescheid	?]>G
last:grüsse	CBDa
last:grüßen	@EAb
last:guarantee	<XY:
last:guard	FDFa
last:guardada	a>K9
last:guichet	CEd>
last:gutgeschrieben	1l8;
last:gutschrift	Ee;8
last:général	]>8J
last:générale	ABDb
last:gültig	Dg/P
last:h	C@Ib
last:haben	E7eD
last:habitual	aDK;
last:hall	6;=n
last:hand	<XXG
last:hasta	AE=e
last:hat	N9ZK
last:hauptforderung	D?TX
last:haus	7];N
last:heat	B@Db
last:heeft	<>Q[
last:held	/@iE
last:here	CM;a
last:herinner	;;[K
last:heur	<4@h
last:hinfällig	9_W:
last:hinterlegt	CHh9
last:hire	@DFb
last:hnos	AACb
last:hochachtungsvoll	A>Bd
last:hoekstra	C?Dd
last:hogar	>BaK
last:home	T77a
last:hon	>;?i
last:honorair	+6?o
last:hoogachtend	@=Af
last:hora	P?RO
last:hospital	R6<a
last:hour	H46l
last:house	6b2H
last:hr	?@@e
last:hrs	4EBj
last:ht	=<Ob
last:huis	-n0=
last:huissier	E>f8
last:huitaine	<Ff:
last:huur	@DVW
last:höhe	g86F
last:iban	VDg8
last:id	P8@V
last:ideal	SDW@
last:igual	A3l:
last:ihnen	:?O^
last:il	:3%{
last:impagada	3Ai@
last:impagado	-BO[
last:impago	E<aR
last:impayé	46p:
last:impayée	9=^R
last:imponibile	>;[Y
last:imponible	D@Eb
last:importe	,(E~
last:importo	V"%y
last:impossible	5:o1
last:imposte	6AP^
last:in	,NCj
last:inbegrepen	EA;f
last:inc	>@@f
last:incassata	o,4;
last:incasso	Q10f
last:incassobureau	B=c>
last:incassokosten	03o4
last:incl	:@?j
last:includ	;CN_
last:incombe	>=j6
last:indicada	SKZ=
last:indicata	GHaA
last:indicato	dJ>C
last:info	Ub4:
last:informatie	d88T
last:information	PU%^
last:informativo	aZ53
last:ingebrekestell	C@Bc
last:ingehouden	RL>X
last:ingetrokken	*u92
last:ingezetenen	?=?g
last:ingiuntivo	B>XO
last:ingreso	b5@U
last:inh	@?@f
last:inkl	C><g
last:inmuebl	>EBb
last:insoluta	59p2
last:insoluto	.<cR
last:installment	6G=l
last:instalment	-7]X
last:instead	8aCH
last:insuffisante	8Cg@
last:insuficiente	@EaH
last:insur	@BCa
last:insurance	2?Hh
last:insurer	IO_@
last:interes	=>;j
last:interesado	GAaB
last:interessi	@A:g
last:interest	BB2k
last:intero	JaS(
last:intégral	gDV6
last:intérêt	C??d
last:invoice	;>aT
last:invorder	:W;_
last:inès	C>Hb
last:io	LJ?a
last:is	:/cM
last:ist	/3Xa
last:it	1cMR
last:itself	W?JR
last:iva	5[-a
last:j	):6w
last:ja	g@2P
last:jaar	>@Ae
last:jaarafreken	8Z_8
last:jahr	@GNY
last:jahresbeitrag	>F9h
last:jahresbetrag	DF?c
last:jan	B?0l
last:januar	@EJd
last:januari	[3=S
last:january	=ZHX
last:janvier	d>3O
last:jobcenter	o713
last:joint	:;_N
last:jour	L;VP
last:juin	jB@>
last:juli	WB<S
last:july	a>a*
last:jun	b<8K
last:june	N=WR
last:juni	aYJ:
last:junio	RO?U
last:junior	;CFc
last:juzgado	aEK=
last:k	:8Al
last:kaart	I78^
last:kapper	=>@f
last:karte	LE[>
last:kassa	VBa7
last:kasse	Z7IM
last:kassenwart	=A^T
last:kassenzeichen	B<Ah
last:kassiert	nA6/
last:kaution	NE8]
last:kd	ADAc
last:keer	TLc8
last:keine	f=4N
last:keiner	o<03
last:kenntni	j>5A
last:kennzeichen	DABb
last:kg	=?Dk
last:kl	BFGe
last:klant	*WaA
last:klantnummer	ACFa
last:km	AEFa
last:know	E@?c
last:konto	j=0H
last:kort	<Ch:
last:kosten	/N"q
last:kowalchuk	B=Cb
last:kr	8ADh
last:kunden	/@fR
last:kva	E=Dd
last:kw	CGBc
last:kwh	<D;q
last:kwijt	3q/7
last:kwijtgescholden	,}.(
last:kümmern	VJU?
last:kündigen	E>Bb
last:kč	;FJi
last:l	Q/3j
last:l'amministratore	N?9^
last:l'année	DJCa
last:l'arrivée	RHW=
last:l'assicurazione	eJ==
last:l'assureur	>CN^
last:l'assuré	;EgB
last:l'ignorer	AXV2
last:l'importo	>cT3
last:l'inscription	]FV7
last:l'échéance	s;3:
last:l'état	c?;B
last:labor	@DBc
last:labour	<9Bi
last:landlord	^B5Q
last:lane	BECd
last:larkmobile	@>Ae
last:last	c@6J
last:lastschrift	n7<"
last:lastschrifteinzug	Q4e/
last:lastschriftmandat	:=P]
last:latest	DJEb
last:lavoro	_C?O
last:le	"#Ju
last:left	V;NO
last:legali	KK>a
last:lei	,Pu'
last:leihinstrument	A??f
last:les	aU39
last:lesson	;=aV
last:letter	E=Ec
last:lettera	=[PJ
last:lever	]G>K
last:levy	9BHf
last:library	?,>q
last:licence	G>J^
last:lift	C>Ad
last:ligne	?CQZ
last:like	Ca;I
last:limit	G?Bb
last:linde	BCFa
last:lindenhof	ECHa
last:lindqvist	B=Ba
last:line	>B@e
last:link	7AaZ
last:liquidada	l:88
last:list	FE9g
last:litr	BGAf
last:livreur	]AR7
last:llav	3Mo;
last:llc	CCFa
last:llp	@?Cc
last:loan	?A@f
last:locale	CE=a
last:locataire	O?a7
last:lock	EHKa
last:lohn	7?ZT
last:loon	NGa9
last:loyer	Z?MD
last:ls	v7(1
last:ltd	N55k
last:luc	ECGa
last:luce	aC:Q
last:luglio	?Ge@
last:lunch	C=Fe
last:luz	EB<c
last:légal	HJ@a
last:línea	a?:G
last:m	<=4u
last:ma	H@B^
last:maand	ADBe
last:maanden	CH9g
last:maart	Y];C
last:machtig	kB84
last:madame	DCDa
last:madre	e;9P
last:mag	A4;m
last:maggio	FfE4
last:mahngebühr	970q
last:mahnkosten	<C6j
last:mahnspesen	?B6i
last:mahnung	,%g?
last:mai	eN9:
last:mail	7<L^
last:maintenance	A@Ab
last:maintenu	>&n:
last:maintenue	@9e<
last:mairie	K@NU
last:maison	D_E>
last:maken	S<JX
last:maladie	D?@c
last:malati	GLaF
last:management	CCBa
last:manager	:M:_
last:mancante	<Bi5
last:mandat	4=O]
last:mano	>KfA
last:mar	GEAe
last:march	D8Kc
last:marchetti	ECFa
last:marisol	DBCa
last:mars	Wa:I
last:martedì	GJ@_
last:marzo	S?WJ
last:material	@>:j
last:matin	_C9P
last:may	ad@5
last:mañana	FA=b
last:mc	BB?a
last:me	GCEb
last:mededel	@EXY
last:medicare	7?Na
last:medio	?F^P
last:mee	/?mD
last:meer	?X;a
last:meerpersoon	CDEa
last:mehr	Ol0M
last:mei	aP.F
last:melden	DGCa
last:member	Oa,L
last:membership	eV:5
last:memo	Eg?0
last:mensa	=B:f
last:mensualidad	3aT7
last:merce	@>>g
last:merci	h1CB
last:mes	U=UI
last:mesi	;?1q
last:message	>=7i
last:meter	F?;f
last:method	c?1K
last:mevr	A:?g
last:middagtoezicht	CCEa
last:midi	HHBa
last:mieter	M@a5
last:min	1EEp
last:minorée	FEBa
last:mislukt	%9wC
last:mit	<>@g
last:mobile	P4=i
last:molestia	AcFO
last:monatlich	^HQ=
last:money	VVP@
last:monsieur	C?Be
last:montant	)"Oz
last:month	MN>a
last:mora	@79k
last:morosità	EDa?
last:mota	VAU>
last:motor	=>Bf
last:mott	WAW3
last:motta	YHR>
last:ms	@BBc
last:much	VE<W
last:muestra	7u6+
last:mulhearne	DAEa
last:multa	BR@^
last:muster	8r9/
last:musterrechnung	6q6/
last:mutua	d>JB
last:mutual	9EFi
last:mutuelle	E<;d
last:mw	K;;c
last:mwst	?=Al
last:märz	>D^P
last:même	:@j;
last:mínimo	?E6g
last:móvil	]@>Q
last:möglich	*4hP
last:n	%3ch
last:nachgesehen	?h>6
last:nachzahlung	^2.a
last:nada	mT91
last:name	A??f
last:namur	_9;M
last:nee	+?pH
last:need	k4-K
last:nein	*;t;
last:nessuno	e@EC
last:net	CG;e
last:netto	-/[Q
last:nicht	eG=P
last:niedergeschlagen	=k75
last:niederschlagswasser	@DHa
last:niente	Wd9:
last:niet	m:HD
last:nietig	4q00
last:night	.7RZ
last:nihil	aw""
last:nil	lDJ1
last:ninguno	n@15
last:no	(#Wt
last:noch	@EFb
last:noche	GCd;
last:nodig	AP=^
last:nog	>Ti(
last:noi	e=4W
last:noleggio	]FK>
last:nom	CHl4
last:nome	9AfI
last:non	-=~"
last:none	]<R1
last:nota	[&i=
last:notanummer	DE?a
last:note	.BYR
last:noth	s414
last:notice	@"UV
last:notifica	CE8g
last:notte	C>9g
last:nov	H?@f
last:november	P?9_
last:noviembre	D;Ia
last:now	8<Ce
last:nr	789m
last:nsf	EBg5
last:nueva	?S6a
last:nuevo	>?aL
last:nuit	BD>e
last:nul	v=++
last:nula	5u5+
last:nulfactuur	7p80
last:nulla	y3(:
last:nullo	7s5.
last:number	:8S^
last:nummer	>6XW
last:néant	rIB%
last:nécessaire	jG8@
last:nómina	t:8,
last:o	DBBa
last:objet	:m?5
last:obra	8CZa
last:ocmw	kB:3
last:october	N@9a
last:octubre	iI=:
last:of	:C:k
last:off	"Y_H
last:offen	7:V_
last:offence	BB<c
last:offert	;e;<
last:offerte	<o)4
last:office	2@+w
last:oficina	8?_R
last:oficio	Id?G
last:oktober	a@JH
last:omaggio	8l66
last:ombudsman	MN@a
last:on	j@"V
last:onbetaald	52m<
last:one	9^QE
last:ongeldig	5t7,
last:online	N>Bb
last:only	[d"E
last:onorario	[<=V
last:ons	i>=E
last:ontoereikend	;:l9
last:ontvangen	c90S
last:oosterwaard	aG;F
last:op	1':r
last:opdracht	cB@C
last:opeisbaar	=?YR
last:open	G*]Q
last:openstaand	76QX
last:opgehaald	B>Ec
last:oplever	@KaC
last:option	?CCd
last:opzeggen	G>L[
last:opzegtermijn	aC;L
last:order	L:;a
last:ordinaria	>>>h
last:ordre	aD9D
last:original	F<7k
last:ort	N>6d
last:orthodontic	7=Ai
last:other	>BBf
last:otra	Ae<D
last:ottobre	ZCX@
last:oui	jG;<
last:out	723u
last:outstand	#4aU
last:over	W8a@
last:overboek	<Ip/
last:overdue	-+hC
last:overgemaakt	k??/
last:overleaf	9;aI
last:overmaken	UC[2
last:overschrijv	4BOX
last:overschrijven	^:O3
last:overschrijvingsopdracht	B?Cc
last:overzicht	[>PF
last:owe	,82s
last:owed	>A;f
last:owing	8W:b
last:p	>@Ad
last:pace	F[X5
last:paciente	"OS^
last:padre	WC?Z
last:paga	PY"a
last:pagada	V1a<
last:pagado	c5;I
last:pagamenti	^G^)
last:pagamento	4M]L
last:pagar	GX9c
last:pagare	<dX>
last:pagarla	?i8<
last:pagarlo	.[h.
last:pagato	WB^7
last:page	B@Cb
last:pagopa	7Il:
last:paid	F0M[
last:paiement	6OI^
last:papier	;;.l
last:parcella	34p0
last:parcialmente	KGa>
last:parent	D7T]
last:pari	gB?:
last:park	:BDi
last:parkeerbelast	9"?}
last:part	Q11k
last:parte	Q;YC
last:pas	>GAa
last:patiënt	;WMP
last:pauschal	BCHa
last:payable	)SQZ
last:payer	#W@o
last:paying	?IeF
last:payment	@DGa
last:paypal	vC2+
last:payroll	TF=U
last:payé	[98J
last:payée	c@9O
last:paziente	S5Fa
last:penalty	;EEd
last:pendient	c+M=
last:pendiente	"5a^
last:penney	JKKa
last:penningmeester	6=S]
last:pension	aAGD
last:pensione	dC:@
last:pensión	^=6S
last:period	;AAf
last:periode	C@Ac
last:periodo	*9aL
last:permanente	f51F
last:perrin	CECa
last:person	FFAa
last:persona	BJ=d
last:personen	FEDa
last:pervenuto	R<a4
last:phone	CB9h
last:physiotherapy	A?Cd
last:piano	;?VV
last:pianol	+>Dr
last:pin	aHBB
last:pintura	F?:e
last:plan	?4aI
last:planilla	h=9=
last:plaza	><ZV
last:plazo	;9Hd
last:please	;:;n
last:plinara	DBDa
last:plus	G?=b
last:pm	AGHd
last:point	<FDd
last:poli	D@K[
last:policy	B=ZQ
last:polizza	W=XD
last:port	=B>e
last:portal	4BaO
last:portion	B@7i
last:porto	<@Dg
last:pos	a?:H
last:posizione	6<bK
last:post	FG>d
last:posta	@E^M
last:postale	BJc:
last:poste	>Cj2
last:posten	.:aI
last:postma	DBFb
last:power	A<Bf
last:pratica	BU>X
last:praxi	;Hi8
last:precedente	69Ga
last:precio	=<:h
last:prelevato	KH[?
last:premie	78>h
last:premio	JGf6
last:premium	:6:l
last:prenotazione	a?M:
last:prepagato	aH?G
last:prescripción	2^@U
last:presente	;<:l
last:prestazione	29_R
last:prestazioni	DBDa
last:previo	:?e>
last:price	6:5m
last:prima	@e0T
last:principal	;AAd
last:priv	@>Ca
last:process	?Y>Z
last:proforma	1pM&
last:program	BbQ8
last:property	?@@f
last:propietario	DaW:
last:proprietario	M4_9
last:propriétaire	<a@O
last:prova	Gk?.
last:provider	fF:=
last:provision	9>W_
last:prueba	I_@D
last:pruett	dC@B
last:préautorisé	QDaA
last:précédent	D=<e
last:précédente	3GjA
last:prélevée	cL=A
last:prélèvement	L7?]
last:présente	;BaP
last:public	eE'V
last:pueda	JEc6
last:purchas	:>?k
last:pure	EaC?
last:purpos	D<ZU
last:période	;NG]
last:périscolaire	:l15
last:póliza	V8OK
last:público	FE>a
last:qty	@?Be
last:quartal	;F?g
last:quarter	K3Sa
last:questa	@9u"
last:quietanza	O4f0
last:quietanzata	}92%
last:quillamar	]@W:
last:quitt	eAB:
last:quittance	g2QZ
last:quitte	[W:;
last:quittung	DDh:
last:quota	2UJ[
last:québec	=AEe
last:r	*7>s
last:rag	<:?k
last:rappel	60cC
last:rata	D4>a
last:rate	<-Jh
last:rawcliffe	DC?c
last:ray	BCFb
last:rd	3CEn
last:read	==Gh
last:real	CP8d
last:rebate	A?>d
last:recargo	>TGS
last:receipt	Z8XH
last:receiv	E<2i
last:recepción	_?T1
last:reception	;?VV
last:rechazada	5;t"
last:rechnung	3J[L
last:rechnungen	<>l5
last:rechnungsbetrag	[33f
last:rechnungsdatum	VB<W
last:rechnungsstorno	7r3,
last:rechtsbehelfsbelehrung	B?Cc
last:rechtstreek	dA>@
last:recibo	F8Ka
last:record	IRY>
last:recouvrement	'SZL
last:ref	4><k
last:refund	@@Ga
last:refuse	<@De
last:refusée	)4s<
last:regalo	OKV>
last:regard	B;I^
last:register	FE>a
last:registrada	gL:E
last:regola	m;>.
last:rehm	i=6@
last:rejeté	1@T]
last:rejetée	G?c?
last:rekeningen	X<]-
last:relance	3*k9
last:remain	e)JF
last:remboursement	_GR7
last:remboursé	G=o0
last:remi	AcS2
last:reminder	07VO
last:remit	bH:2
last:remittance	YCZ7
last:remov	EX6[
last:render	Aa<Q
last:renewal	8>Ee
last:renta	=@_Q
last:rental	7HW[
last:rente	HL;f
last:repartidor	i;?/
last:replac	@@>e
last:request	0=gE
last:requir	]]9E
last:reserva	@5eQ
last:reservar	VDR;
last:reservefond	B<Bg
last:residuo	483n
last:respinta	C>b@
last:responsibility	3>Di
last:rest	6?Fd
last:resta	?8Ma
last:restbetrag	:U1]
last:reste	5DZY
last:restzahlung	:@>h
last:retainer	X@4a
last:retard	GD>c
last:retirada	FeA;
last:retirado	7c3G
last:retro	>FEb
last:retta	;9^T
last:return	=I4j
last:revers	=i/:
last:reverse	6FaP
last:revisión	1_;R
last:revocato	09j:
last:reçu	Q:VI
last:rib	GKaD
last:ricevuta	;<Cd
last:ricevuto	*;nR
last:richiamo	@FIa
last:richiesta	:HST
last:richiesto	aa'0
last:ricordo	=f@6
last:ricorso	?_6J
last:rid	X<Y1
last:rien	sC+:
last:rifiutata	17l8
last:rifiutato	%By@
last:rimborsa	>JYS
last:rioolheff	>@Cd
last:riscaldamento	?C<e
last:riscosso	dR/R
last:rise	@GIb
last:risico	R8MS
last:ritirata	=l82
last:riuscito	a@N1
last:road	DBCc
last:roof	DAEa
last:room	DEEa
last:rosario	>AAd
last:rs	EDKb
last:rubinetto	9AFg
last:run	XG?S
last:règlement	^/d8
last:réception	G=[M
last:réclamé	8]:K
last:réglé	CA(g
last:réglée	N==W
last:réparation	^?3Q
last:réservation	XFQ<
last:résiduell	@EGa
last:rückseite	T=DU
last:rückstand	HBaB
last:s	4ABl
last:sa	CAEa
last:salaire	U@<T
last:saldada	q;-3
last:saldare	3=dE
last:saldata	TAX?
last:saldato	]BU8
last:saldo	""Jz
last:sale	EKGa
last:saluti	P98b
last:samen	<?Ef
last:sample	?hA8
last:sanción	?bL5
last:sanzione	BT?Q
last:scadenza	Z49c
last:scaduta	14r0
last:scadute	KEbB
last:scannen	CG:e
last:schedul	4Ln:
last:scheme	<a?M
last:schlussrechnung	98g:
last:school	498r
last:schors	FMc<
last:schreiben	;R9a
last:schrijven	PHX@
last:schuldig	b76P
last:scolaire	BDAb
last:scolastica	;@<g
last:scolastico	>DYT
last:scout	>DFd
last:sdd	r9F.
last:season	ABBd
last:secretary	B>Bc
last:secretaría	:BdK
last:secrétariat	FCBa
last:section	B?Ea
last:sede	=JdL
last:segreteria	4:Kb
last:segundo	2Em@
last:seguro	Oa3P
last:sein	4<Mi
last:sekretariat	A?^Q
last:selbstbeteiligung	^=/Z
last:selbstzahler	,/~%
last:semestre	bE>B
last:sempre	X?>P
last:sepa	m=@;
last:separately	67Ta
last:september	a]L7
last:septembre	9>hC
last:septiembre	fN:G
last:servic	B<Ac
last:service	,5Mh
last:servicekosten	7T8a
last:servicio	?BN[
last:settl	E>ZU
last:settle	1Gi?
last:sewer	ECDa
last:sewerage	@?<f
last:share	0@Al
last:show	H;XW
last:shown	CCl7
last:sie	a>X-
last:siempre	gAE>
last:sig	<:@g
last:sign	QK=a
last:signature	;G=f
last:signer	ALc@
last:signora	>BBa
last:sigue	CC@a
last:siguiente	EBd>
last:simile	>n=3
last:sincerely	AABc
last:sind	9;dI
last:siniestro	>KSZ
last:sister	EGFa
last:site	9AaP
last:skonto	>D]H
last:slip	<JI]
last:smc	CGIa
last:smt	CABa
last:so	GFBb
last:social	bA6W
last:sociale	_:>S
last:society	D@Ja
last:società	bJ?B
last:sofort	GBa<
last:soin	@CTW
last:soir	ADGc
last:solde	+"2|
last:soldé	d8S7
last:soldée	bCP<
last:solicitor	<AI]
last:solicitud	V;[2
last:solidaritätszuschlag	B@Dc
last:solito	bHC>
last:sollecito	17bE
last:solo	[:5Z
last:somma	?OLW
last:sommatie	42h:
last:somme	3PXT
last:son	<A?g
last:sons	DAEb
last:sospesa	>GI]
last:sospeso	_/a.
last:souffrance	ADcD
last:souscrit	?DK[
last:sparen	@FQR
last:specimen	9p90
last:spese	O5I_
last:spesen	DC9g
last:sportello	aAQ>
last:spring	=;?j
last:spätesten	=D8i
last:spécimen	6x3)
last:square	_@@F
last:sr	=:=j
last:sra	;6:o
last:srl	ZA8T
last:ssn	aC5M
last:st	Q;4g
last:staan	43aP
last:staat	aB6L
last:stamp	@D_O
last:stampa	IaD<
last:stand	05lE
last:statement	G6J_
last:statt	>C;g
last:statu	8-,v
last:stay	VB?V
last:std	A?He
last:steueramt	>?Ag
last:stipendio	o:.5
last:stopgezet	?NUR
last:stornata	@o83
last:storniert	5z+G
last:storno	Ik4@
last:stornorechnung	Kg@>
last:storten	88n4
last:strada	G>>b
last:straight	^H@I
last:stralciato	Ae3>
last:strom	9D=i
last:stroom	ACEa
last:student	@CVT
last:studio	Yc+A
last:stück	DHHa
last:sua	SBW<
last:successiva	CHaA
last:sue	I^F@
last:suite	Fd5G
last:sum	=<VY
last:summe	63Al
last:summer	D@Be
last:supprimée	9q2/
last:sur	;<Bg
last:surcharge	==8h
last:surtaxé	KB>a
last:séjour	8;aV
last:sì	_C4U
last:t	?:@f
last:ta	@ABa
last:tag	6F:j
last:tage	ZE-X
last:tagen	YBp)
last:taken	6]U:
last:taller	ZF6Z
last:tard	EI<h
last:tardar	4ICi
last:tarde	?ECc
last:tarifa	@_;H
last:tariff	ICAe
last:tarjeta	F7g#
last:tax	.J+o
last:taxe	C??f
last:team	C>Ca
last:tegemoet	?FZV
last:tegen	>H>e
last:tego	WB1]
last:teil	T:KQ
last:telepas	l?5=
last:tenant	BIBb
last:tercero	B>RZ
last:term	A=-o
last:termijn	36Xh
last:termijnen	.?Nf
last:termin	9:aQ
last:terpstra	D@Ea
last:terug	>8aI
last:teruggeboekt	3@kG
last:terugsturen	EEb?
last:tesoriere	6aY>
last:th	hA3B
last:than	AD>i
last:thank	I>RU
last:that	ME;d
last:them	BD;d
last:themselv	:B^J
last:then	7GKb
last:this	_?R>
last:ti	WFQ?
last:ticket	f&<O
last:tienda	8<Bh
last:tier	<HBe
last:tilleul	AG=e
last:time	%+[a
last:tip	BId>
last:titular	78Ii
last:tl	@ILc
last:today	;>hF
last:together	;BDe
last:tom	YA@Q
last:totaal	#.1~
last:total	*=Js
last:totale	0W-_
last:totalidad	g-NC
last:totalité	NaO.
last:tour	CACc
last:tps	@@Dd
last:trabajo	Z4RJ
last:tragen	1>dI
last:train	?a8B
last:traitement	[=>M
last:transfer	4FU[
last:transferencia	4:R_
last:trasporto	BBAa
last:travaux	<T:a
last:treasurer	:-X_
last:treatment	=9=j
last:treviso	@?Ad
last:tributi	@CZX
last:trimestre	8H?f
last:trip	@;Dg
last:trotzdem	GHAa
last:trust	N?UR
last:tráfico	@9T[
last:trésorier	3cQ>
last:ttc	37?m
last:tuition	0=6t
last:tun	rB41
last:tva	AEFa
last:tvq	?@Cd
last:ueberweisen	_=]6
last:uhr	MC>[
last:uit	]=<]
last:uiterlijk	O>3a
last:uitgevoerd	:]5M
last:uitker	VLa6
last:unbezahlt	40x)
last:ungültig	6fZ0
last:uniquement	HaM<
last:unit	EFEb
last:unpaid	--oC
last:uns	]<UD
last:unten	9<cN
last:unterlagen	8g;=
last:unterschrift	bC/T
last:up	U[%Z
last:us	><Eg
last:use	TB;]
last:used	<9-s
last:ust	ABAe
last:usted	D8aK
last:usual	aG=J
last:usuario	<?aF
last:uur	52?t
last:v	W+0d
last:valeur	JaEA
last:valida	AaV2
last:valido	>aAT
last:validé	HH?a
last:valle	FECb
last:valor	=Y?R
last:value	;Z<N
last:valve	>DGe
last:van	4:5m
last:vat	6??|
last:vecino	K5@a
last:vehicle	=AaN
last:vence	C>:d
last:vencido	21^S
last:vencimiento	O5#w
last:venerdì	FIj5
last:ventanilla	X6OG
last:veranlassen	gF:?
last:verbrauch	;A?g
last:verbruik	;BAe
last:verde	=AaI
last:vereffend	p511
last:vereffenen	;9l3
last:vereist	ADhC
last:verlangen	C9h>
last:verleend	A^Q7
last:verlängert	9@=i
last:vernichten	>_M6
last:vernietigd	Dg99
last:verrechnet	Z4IJ
last:verrekend	=?cK
last:versamento	]=JL
last:versandt	@aY5
last:versare	Ea3]
last:versate	_a=7
last:versati	hA,M
last:versato	K>B^
last:verschuldigd	4_c1
last:versement	G:Jd
last:verser	h<T)
last:versicherer	eF?;
last:versicherung	FA=b
last:verso	5CaY
last:verstrekt	>aJ<
last:verstuurd	:IaB
last:vervaldag	68=m
last:vervaldatum	?:0n
last:vervallen	<~7"
last:vervalt	6o%L
last:verven	e9T1
last:verwacht	=a;Q
last:verwarnungsgeld	ACAa
last:verwenden	^N?;
last:verwerkt	HFb>
last:verzekeraar	%]aQ
last:verzendkosten	EB4i
last:verzichtet	Al35
last:verzonden	Cd6F
last:vets	A??e
last:vic	@BGd
last:vidange	<FJe
last:virtuale	KH%v
last:visa	dD9G
last:visit	^I)Y
last:visita	05_Z
last:void	5p"8
last:voldaan	f=N+
last:voldoen	:;Wa
last:volgt	9hC6
last:vollständig	k;:9
last:volte	@L<f
last:voorbeeld	4v5*
last:voorbeeldfactuur	9n;2
last:voorbeeldnota	7r9.
last:voorrijkosten	=6Ak
last:voorschot	=A8h
last:vor	_6EP
last:vorauszahlung	@?=f
last:vorauszahlungen	=<5j
last:vorhanden	>EQU
last:vorliegt	BHm.
last:voucher	8?2l
last:vous	P2VQ
last:vroom	CBEa
last:vvg	DG@a
last:vóór	E@;h
last:w	<?Ef
last:waarborgsom	iB5?
last:waarde	>iA7
last:wage	3?WW
last:waiv	5f>H
last:war	B<;i
last:warn	?<9g
last:warrant	GF@^
last:warranty	=p:-
last:waste	ECBb
last:wastewater	ABDb
last:water	3;<v
last:way	7VTO
last:web	VHa.
last:website	?CWS
last:wechseln	@@ZM
last:week	8EXQ
last:weg	@n6<
last:weggooien	CeJ2
last:wegwerfen	BfB9
last:weiter	;6[V
last:wel	5DaY
last:well	3?@l
last:werden	+9iM
last:werkdagen	AD?c
last:werkgever	p?-9
last:wert	Ih?5
last:wessl	UGU@
last:weten	GE=a
last:when	FD<d
last:whitlock	ECCa
last:wir	>i:7
last:wit	U@@Y
last:withdrawn	1rH*
last:wohnfläche	@@Bc
last:work	C@Be
last:wurde	DGd?
last:x	CCCb
last:xxx	ADHb
last:y	nB)P
last:year	A6Am
last:yes	gJ3V
last:yet	;Z=]
last:you	Q2G_
last:your	8AaX
last:yourself	>EI^
last:zahlbetrag	"Tl<
last:zahlen	3QDa
last:zahlschein	';ZW
last:zahlscheingebühr	DJd;
last:zahlteil	@B;d
last:zahlung	5ORY
last:zahlungsaufforderung	,__'
last:zahlungseingang	7<QY
last:zahlungserinnerung	87bB
last:zahlungsfrist	<B@c
last:zahlungspflicht	:m7D
last:zahlungsrückstand	HCd<
last:zahlungsweise	L>3a
last:zahlungsziel	:C9i
last:zeitraum	=EDa
last:zelf	,AjI
last:zero	oRM"
last:ziekenfond	+8Uj
last:ziekenhui	aFBD
last:zien	Z7_3
last:zijn	9ARa
last:zn	@=Be
last:zoll	Dc??
last:zollzwecke	Ba?@
last:zone	BFCa
last:zorgverzekeraar	J<TS
last:zu	P:KZ
last:zugestellt	TBX=
last:zurück	(]NL
last:zurückgegeben	:@XV
last:zurückgenommen	G^C@
last:zusammen	6@Ge
last:zwolle	BAEc
last:º	V@DO
last:échéance	I6#x
last:énergie	9>=i
last:íntegra	I??^
last:ögk	W9U9
last:übernommen	]4d/
last:überweisen	V;TK
last:überweisung	'=P_
laste	Q-FY
laste _ de	dAX,
laste _ het	fC@7
laste _ uw	aJH?
laste van	a3IL
laste van de	dAX,
laste van het	fC@7
laste van uw	aJH?
lasten	L6d=
lastschrift	_0c&
lastschrift :	ZCV-
lastschrift _ #	S7KN
lastschrift _ ?	LO]@
lastschrift _ wir	MJg2
lastschrift _ zum	iK=6
lastschrift ein	aJDF
lastschrift eingezogen	cGCI
lastschrift mandat	eI>=
lastschrift reichen	WKX?
lastschrift reichen wir	WKX?
lastschrift vom	3ELa
lastschrift vom #	3ELa
lastschrift zahlen	LO]@
lastschrift zahlen ?	LO]@
lastschrifteinzug	n2P(
lastschriftkunden	9Em8
lastschriftmandat	*8Tc
lastschriftmandat :	8FM^
lastschriftmandat _ bitte	LIh8
lastschriftmandat _ haben	aM>P
lastschriftmandat _ sie	5Gn4
lastschriftmandat erteilt	YH;Z
lastschriftmandat erteilt haben	aM>P
lastschriftmandat vor	XMd2
lastschriftverfahren	L>g0
lastschriftverfahren !	DGa?
lastschriftverfahren _ der	BGc?
lastschriftverfahren teil	]@Q2
lastschriftzahler	c0J%
lastschriftzahler :	FA_7
late	-GQd
late _ #	><bF
late _ attract	LL=e
late _ brengen	FK4i
late _ charge	@/kF
late _ fee	I?[J
late _ is	KK<c
late _ of	Ea.Q
late _ pre	[JR?
late _ rekenen	FKe<
late _ waiv	G0n6
late _ warn	OO=c
late _ ¤	87k8
late betal brengen	FK4i
late betal is	KK<c
late betal rekenen	FKe<
late cancellation	G7h<
late cancellation fee	J?UP
late charg	-I5u
late charge	D=6g
late collection	AK8h
late fee	<YVG
late fee of	Gb5G
late fee waiv	G0n6
late fees	77gB
late fees ¤	97m2
late mother's	WWP<
late mother's pre	[JR?
late payment	<.Jh
late payment attract	NN=c
late payment charge	@/kF
late payment warn	OO=c
laten	EBaH
later	KC7j
later _ #	DJAj
later _ the	GHj4
later than	QF;^
later than #	DJAj
latest	AI>l
laufzeitende	I>e=
laut	B3aU
laut agb	GBa7
lavori	4UXK
lavoro	Uh3>
lavoro eseguito	68In
lavoro non	Jg?2
law	<B=j
lcr	HEl4
le #	aUCD
le # #	OaP>
le # août	WBa0
le # autr	DNb>
le # avril	g=4A
le # comme	cG>C
le # de	NL[>
le # du	[HR5
le # décembre	CJBf
le # février	]<;S
le # janvier	NB7h
le # juin	m?;=
le # mai	QTV0
le # novembre	5aZB
le :	ZL8M
le : #	ZL;J
le _ !	7ChD
le _ :	;CWT
le _ ;	@ISU
le _ a	aLGJ
le _ addebitato	X[>H
le _ al	gI<;
le _ août	WBa0
le _ au	HEaA
le _ automatique	<EcH
le _ autr	DNb>
le _ avant	EMBa
le _ avec	JGb@
le _ avis	W8f/
le _ avril	g=4A
le _ c'est	8gCD
le _ cada	bLA?
le _ cadeau	aCT9
le _ ci	TD>a
le _ comme	cG>C
le _ condominiali	U?T;
le _ condonado	:iB6
le _ copia	C@^O
le _ de	a+VI
le _ devient	IDa@
le _ di	UaA?
le _ directement	RIX?
le _ doit	GKb?
le _ du	G4XS
le _ débutera	KNaB
le _ décembre	CJBf
le _ définitif	99g@
le _ el	CMg7
le _ en	H?VP
le _ est	0AgM
le _ este	[^>5
le _ et	BFDb
le _ famille	XL>Y
le _ fino	IEaC
le _ fr	iL>6
le _ février	]<;S
le _ il	<BNa
le _ indiqué	@KLa
le _ janvier	NB7h
le _ jour	aMCA
le _ juin	m?;=
le _ la	Hg5M
le _ las	KJs+
le _ mai	QTV0
le _ montant	GGbB
le _ même	ICe;
le _ n	HHd>
le _ n'a	6]]8
le _ n'est	>Aj5
le _ n'intervient	A?e9
le _ nada	>e@?
le _ ne	ADh5
le _ non	IDf9
le _ novembre	5aZB
le _ on	bHD>
le _ otra	Ci<1
le _ paie	aHG@
le _ par	9?Kb
le _ part	GG?b
le _ payant	@BaB
le _ per	:?h<
le _ perçu	dA>=
le _ peut	KG<d
le _ por	aH;W
le _ prévoyance	RGY?
le _ que	H?;j
le _ qui	ZD=S
le _ rejeté	cL@>
le _ renonce	?g<:
le _ reste	S@r%
le _ rien	VL?[
le _ risultano	h;:;
le _ règle	dCB;
le _ résilié	ONaA
le _ se	RL?Z
le _ si	MN<d
le _ stata	H_@E
le _ su	Ba=R
le _ total	TAa7
le _ un	BD8k
le _ una	FaQ3
le _ universitarie	QF]>
le _ veuillez	F>e:
le _ votre	<Oi:
le _ vous	8]ON
le _ à	K<LY
le abbiamo	7fEF
le addebiteremo	YKa9
le altre	=H_J
le bailleur	<i:8
le bailleur renonce	?g<:
le bon	a>T;
le bon cadeau	aCT9
le bonificamo	KNi5
le bonificamo el	KNi5
le bulletin	I9aK
le bulletin ci	aG;U
le bulletin de	F;YN
le cahier	>GNY
le cahier de	>GOX
le cargaremo	fN:F
le cargaremo #	fN:F
le cargará	COaE
le carrossier	_FF=
le chantier	AdB9
le chèque	1EaP
le cliché	KH@a
le cliché peut	KH@a
le club	aA@H
le cobrará	^XD@
le complément	RGa<
le compte	N@EZ
le compte de	=F>d
le compte fr	iL>6
le contrat	I=SV
le contrat prévoyance	RGY?
le contrat résilié	ONaA
le corresponde	@CPX
le coupon	=KVU
le cpas	_7O=
le cpas n'intervient	A?e9
le crédit	D@h9
le cse	aFO<
le damo	MNaB
le dernier	[?c3
le descontará	aHEA
le descontará de	aHEA
le dossier	N;Fa
le dossier de	WDV:
le débit	?KaD
le dépôt	h=R,
le dépôt de	lE?4
le enviaremo	7aP8
le forfait	7Fi;
le forfait de	AGb?
le garage	dFN/
le garage directement	RIX?
le goff	@<Ae
le ha	5fCD
le ha condonado	=bJ8
le hemo	Og/E
le hemo condonado	DaBA
le jour	P@cB
le jour de	@LUU
le jour du	]KW9
le jour même	ICe;
le lezioni	O%Ra
le locataire	GKc?
le locataire :	GKc?
le loyer	V@^/
le loyer est	=Fj4
le lundi	AF@e
le mandamo	?dD8
le mandat	;AfD
le mandiamo	L_=V
le mercredi	8CAg
le mois	ACn2
le montant	P3c9
le montant de	aG<P
le montant total	TAa7
le nouveau montant	GGbB
le paga	f@=;
le paiement	;ZaF
le paiement de	K@WN
le papa	eKA9
le papa de	eKA9
le pasaremo	m@=9
le pasaremo el	dFAA
le pasaremo la	eDF@
le patient	<@i:
le perdonamo	;j@,
le portail	TK=Z
le portail famille	ZM@V
le principal	I:f>
le prix	]?[7
le prélèvement automatique	<EcH
le prélèvement débutera	KNaB
le prélèvement rejeté	cL@>
le prélèvement à	aIK@
le présent	OGd/
le présent avis	W8f/
le rate	bZ;E
le recouvrement	GGe:
le remboursement	<ESU
le reste	<Hj=
le rogamo	M3SY
le rogamo que	ECIa
le samedi	B><i
le sarà	G9k-
le service	>;Ce
le solde	T;VK
le solde de	lK4?
le solde devient	IDa@
le somme	EHc<
le spese	I]]0
le spese condominiali	U?T;
le spese di	KcS3
le syndic	X=UG
le système	^M@R
le talon	?D6j
le talon ci	IN>b
le tasse	O?d8
le tasse universitarie	QF]>
le taux	HJ@a
le tier	@BaB
le tier payant	@BaB
le tip	@Kc?
le toca	=If<
le toca a	DJa?
le trop	dA>=
le trop perçu	dA>=
le va	?TX9
le va a	?TX9
le verrà	V]?F
le è	@j:4
lea	@Cd?
lead	CCEd
leak	?Q?c
learn	>ABf
lease	FICa
leaseauto	[CP5
leasingfahrzeug	XGR?
leasingfahrzeug :	XGR?
least	@INW
least _ busines	HMc>
least three	HMc>
least three busines	HMc>
leav	RF=[
leav _ #	.?jM
leav _ account	ZJ;O
leav _ bank	4LAl
leav noth	j?77
leav your	GH5c
leav your account	ZJ;O
leav your bank	4LAl
leav ¤	3AkG
leav ¤ #	3AkG
leave	R=TL
leave _ account	WH[8
leave _ bank	aNF@
leave it	9F?m
leave your	aIT7
leave your account	WH[8
leave your bank	aNF@
leclerc	:<?j
lectura	)5cP
lectura _ :	>@f>
lectura actual	DC2j
lectura anterior	IG5j
lectura estimada	F4h8
lectura real	<=eB
leden	VGa1
leden zonder	HIh5
ledenvergader	9<Bh
ledenvergader is	ADDb
ledger	_b:4
leeg	.Im9
leergut	>9Na
leerlingenvervoer	aKM7
lees	78=i
leest	Pc=8
leest u	Pc=8
left	E9ZU
left #	BLCc
left _ #	:MEi
left _ pay	Y?^-
left _ the	@V]@
left _ you	?I>d
left for	?I>d
left for you	?I>d
left the	CIaC
left to	Z@]-
left to pay	Y?^-
legal	_=:Z
legal _ cover	]ES6
legal expens	]ES6
legal expens cover	]ES6
legale	N9H_
lege	O:NT
lege _ de	YFV1
lege aan	YFV1
lege aan de	YFV1
legen	JEe8
legen sie	JEe8
legge	Rb4R
lehnt	8Eg;
lehnt ab	8Eg;
lehrbetrieb	VHQ<
lei	]8DV
lei _ deve	cH=C
lei _ il	5CQ[
lei _ in	RH8W
lei non	b=HH
lei non deve	cH=C
lei paga	]IL9
lei è	mB0J
leider	-8^a
leider _ erlassen	I?e:
leider nicht	6%jM
leider nicht erlassen	I?e:
leider noch	JJb<
leihinstrument	A??f
leistung	7=9q
leistungen	97aY
leistungsdatum	;DDc
lekker	aIEB
lening	I@D^
lent	>B@c
leo	CGFc
les	C;_T
les #	Ha=W
les # jour	CW1c
les _ #	.7i=
les _ :	aDG9
les _ du	7F9k
les _ en	DKl4
les _ jour	BU3g
les _ le	CKDa
les _ pour	FEBa
les _ restent	?Eg9
les _ seront	J;_F
les _ sont	=:eA
les autr	ZDQ>
les bulletin	?H[M
les chèqu	5AXQ
les chèqu sont	;Gb?
les droit	A<^K
les famill	=IaS
les frai	W[M;
les frai de	a[W"
les frai du	?NAa
les glycin	GFEa
les petit	=FC^
les règlement	>Do2
les tilleul	]A7R
les vacanc	AC?b
lesen	DaB@
lesen _ ihre	DaB@
lesen sie	DaB@
lesen sie ihre	DaB@
lesgeld	]>e%
lesgeld _ in	XCO@
less	S3WM
less _ #	EHcC
less _ note	J>h:
less _ paid	aMK5
less _ receiv	JMk(
less _ ¤	PHl*
less credit	<<P[
less credit note	J>h:
less deposit	3Ek>
less deposit ¤	;Ll5
less payment	g@W"
less payment receiv	JMk(
less payment ¤	YKO=
less than	EHi:
less than #	HHd@
lessen	.f9G
lesson	P3aR
lesson #	=JBg
lesson :	IMCa
lesson _ #	6E?o
lesson _ with	GFaC
lesson _ ¤	DG@a
lesson cancell	GFaC
lesson cancell with	GFaC
let	8:]P
let op	A>c>
let's	BLJc
letter	6DGe
letter _ #	BJEb
letter _ claim	JZ8X
letter of	L]@J
lettera	8UHY
letting	@?Bf
lettre	A?7j
lettura	7TJ[
lettura _ #	?EIe
lettura _ :	G_@P
lettura rilevata	CHIa
letzte	K2NV
letzte _ ist	FKe=
letzte frist	<I<h
letzte mahnung	93RR
letzte rate	YId6
letzte rechnung	>MNa
letzte zahlung	?MXL
letzten	3@O_
letzten _ zero	FGaD
letzten rechnung	?Fi;
letzten rechnung zero	FGaD
letzter	aD>H
level	B@Dd
lever	N<VJ
lever _ #	;N3m
lever na	IIaA
leverancier	9I:g
leverancier _ de	9I8h
levi	BIAe
levy	P9-m
levy _ #	<ECd
levy notice	FI=f
levy ¤	?ECb
levy ¤ #	?ECb
ley	DC<e
lezione	X4k7
lezioni	<TCU
lezioni di	I^4E
lg	V@JR
lg franz	ZJN@
lhr	CMKa
li	:bAQ
liability	N9NY
liable	9>]R
liable _ the	FHb>
liable for	<Cf>
liable for the	FHb>
liberado	;KbS
liberale	<j76
libero	CBCa
librari	FDCa
library	1]6V
library fine	FcD>
libérée	:KfD
licence	DCCd
licence #	AFDb
licence de	aLCF
licens	?BMa
license	>G:h
licentie	UG[9
lid	682o
lidgeld	aHV=
liebe	K8<j
liebe _ brandt	WOX@
liebe eltern	@FBa
liebe frau brandt	WOX@
lieber	KJ=b
lief	kA<<
lieferung _ #	CL?c
lieferung am	CL?b
lieferung am #	CL?b
liegen	@J:f
liegt	gDJ@
liegt _ kein	LNc<
liegt _ nicht	<DTR
liegt _ vor	/[KV
liegt _ zahlschein	d?=C
liegt bei	/3iI
liegt kein sepa	@KNV
liegt nicht	0<Pa
liegt nicht vor	0<Pa
liegt uns	/a]?
liegt uns kein	LNc<
liegt uns nicht	<DTR
liegt vor	~8"&
liegt vor zahlschein	d?=C
lien	<C5l
lieu _ #	aZ9D
lieu _ la	EGb=
lieu de	B6cP
lieu le	X??N
lieu le #	Y@?L
lieu à	<Hh0
life	4b7J
lift	/V-b
liggeld	B@?f
ligne	<:Xa
ligne #	:FJf
ligne # #	;GKi
ligne _ le	<N[U
ligne de	cNC8
ligne de #	cNC8
ligne par	FMg8
ligne sera	BICa
ligplaat	?B?d
like	IT>[
limit	;96o
limit _ #	A9>e
limitation	HBaC
limitation _ durée	HBaC
limitation de	HBaC
limitation de durée	HBaC
limite	<IO_
limite _ #	GOd?
limpieza	>;Dh
limpieza de	DC@c
linde	:5;m
lindenhof	97?n
lindenhof #	?>De
lindenweg	CEGb
lindenweg #	CEGb
lindqvist	;7;i
line	C>8m
line _ #	:KGi
line rental	CMIa
linea	2,Rl
linea #	?HDe
linea # #	BJEb
linea _ #	?+kS
linge	79;k
link	@=Le
liquida	o6P1
liquida el	JFk3
liquidación	'Is,
liquidación _ de	Gc>C
liquidación _ expensa	JF@a
liquidación anulada	Ci:E
liquidación anulada de	Ff?F
liquidación de	6<3s
liquidación de expensa	JF@a
liquidada	x2/*
liquidado	y0/(
liquidar	3-z&
liquidato	k>5;
lis	CMKa
list	;5,x
liste	DE>b
lite	_7X<
liter	?BBg
litige	EF=c
litigio	DBDc
litoral	>=<d
litr	=EAk
litre	BB<f
little	;<;m
live	EHAc
livraison	5IMa
livraison _ #	:L<h
livreur	]AR7
livré	:ECc
livré _ #	=FEa
livré le	=FEa
livré le #	=FEa
llamada	7ATe
llamada a	>EAh
llame	=<Bf
llame _ #	?BSa
llame al	>AO^
llame al #	?BSa
llav	2CVY
llave	;94o
llc	ACBd
llegado	NKc=
lleve	3;Z_
lleve este	4;^a
llp	<8<j
lo _ a	Q;a>
lo _ al	7FY[
lo _ ante	JE<d
lo _ de	fG8G
lo _ el	b@EH
lo _ en	gNJ:
lo _ il	gG=:
lo _ la	[>>[
lo _ pagado	[I;Z
lo _ por	[<9S
lo _ su	_AN3
lo cargamo	cMA?
lo cargaremo	dMB>
lo cargaremo en	dMB>
lo contrario	ACDa
lo faccia	;F_S
lo ha pagado	^K@R
lo paga	o<N"
lo paga la	iJ8<
lo pagó	iE?1
lo paso	QKa>
lo paso por	QKa>
lo que	N<RT
lo que la	AMaK
lo riceve	:MbT
lo spurgo	OJ[1
lo stesso	?Dd@
lo studente	KLh7
lo studio	E?@b
lo volveremo	a?M4
lo volveremo a	a?M4
loan	C6Jb
loan #	EGEa
loan _ #	=HBe
loan company	_IM:
local	[7IM
local _ tax	MG_?
local property	MG_?
local property tax	MG_?
locale	A@<c
locataire	;aSM
locataire :	=GVW
locataire : #	GKc?
locataire : m	@JE_
locataire _ #	@HQX
locataire _ m	@JE_
location	IB4h
location de	?E?c
locative	@ECa
locative cadastrale	@ECa
locatore	U^A;
locazione	?GbI
lock	JC@^
locker	ND>a
lockout	CBCa
lockridge	=>Ae
loft	CBCd
logement	H<N[
logi	SEY:
logs	A@=g
lohn	^3GK
lohnabzug	p-C0
lohnanteil	E<UR
loket	FE=b
long	OH/g
longer	%kV@
longer _ a	NIe<
longer accept	F>OU
longer hold	I<RR
longer hold a	NIe<
longer pays	?Bf?
longer stand	Ig::
look	2LVY
look again	LEb>
look at	@AaE
look like	IaBA
loon	a7KJ
loon _ uitker	?MLY
loon of	?MLY
loon of uitker	?MLY
loopt	[=4Z
loopt _ de	dHA8
loopt _ en	ZK>K
loopt het	YL^5
loopt nog	aNa<
loopt via	bC5N
loopt via de	dHA8
lopende	_F?K
loredana	B@Be
loro	BKk5
lors	a?CH
lors _ la	aCO4
lors de	a?CH
lors de la	aCO4
los #	SdD>
los # días	=GMX
los # mese	aLa8
los # ¤	JgC6
los _ #	7/]R
los _ con	/InK
los _ de	]f,E
los _ domiciliado	:LM_
los _ en	1FfL
los _ hecho	HLj4
los _ le	UM?[
los _ no	a:JB
los _ por	WC]9
los _ que	>F>e
los _ recibo	:LQ[
los _ ¤	IfB:
los daño	?Lh9
los demá	9NgG
los gasto	YYU1
los gasto de	aZJ4
los inquilino	BJEa
los material	=Cl3
los mese	dL@A
los otro	=EaM
los pago	ENf9
los pago hecho	INd:
los peaj	fK;?
los primero	FJi8
los que	>K_H
los recibo	*<7v
los recibo domiciliado	:LM_
los servicio	WCU:
los vecino	e=<F
los vehículo	C<c@
los último	NEl4
loss	EGDa
lost	;=8m
lot	;B=o
lot #	=AAn
lote	;E?f
lote y	>F?c
lots	?EG_
lotte	C@Ef
love	=ACd
lovely	GFAa
low	<AdI
lower	EEDc
loyer :	[IP=
loyer _ #	KJ>a
loyer _ janvier	@KF]
loyer _ mai	ZIN=
loyer de	=YGZ
loyer de janvier	@KF]
loyer de mai	NKY>
loyer du	ANDa
loyer est	=Fj4
lpt	UHa=
lpt :	UHa=
ls	e2Q3
lsv	~"c"
lsv :	RJZ;
lsv ?	GIm2
lsv _ #	sB.2
lsv _ ebill	DLaA
lsv _ les	@KbA
lsv _ nicht	aE>J
lsv _ pas	cC>>
lsv _ per	bG7B
lsv _ prossima	?JcJ
lsv _ usare	SHX:
lsv am	bH@C
lsv belastung	Y@g7
lsv belastung per	bG7B
lsv bitte	aE>J
lsv bitte nicht	aE>J
lsv dalla	?JcJ
lsv dalla prossima	?JcJ
lsv fini	@KbA
lsv fini les	@KbA
lsv ne	cC>>
lsv ne pas	cC>>
lsv non	kI5C
lsv oder	AKd@
lsv oder ebill	DLaA
ltd	K41j
luc	<<>i
luce	U91i
luego	0AkD
lugar	3?VZ
lugar _ la	JGc<
lugar a	JGc<
lugar a la	JGc<
lui	2DaV
lui _ ce	EMd>
luis	89@i
luka	>l91
lukt	IH@_
lukt _ niet	IG@_
lun	=CDg
luna	BA@e
lunch	9[1Y
lundi	H6SY
lundi #	@FAf
lune	KA6e
lune #	TE@R
lune _ viern	GMEa
lune a	EMAd
lune a viern	GMEa
lunedì	<>Q^
luogo	C>^M
lupe	@EDb
luz	08Li
luz del	DH>b
là	>>Ac
längsten	@D<e
lässt	>CZQ
läuft	]5BO
läuft der	?OaG
läuft noch	FFe:
läuft über	i>;4
légal	HJ?a
légale	OH?[
léo	aFHB
lì	>CBh
lì #	>DJf
lì _ #	BJKb
límite	:4Bk
límite _ pago	DLBa
límite de	>59o
límite de pago	DLBa
línea	X3GW
línea _ :	B@cF
m	X;;_
m # #	aM@F
m :	3EVQ
m : #	?L5m
m : ¤	:FaB
m _ #	PB,c
m _ ¤	7CZL
ma	&7Nn
ma _ tua	EJaB
ma facture	@Za-
ma il	LK>b
ma la	=6ZZ
maak	=<hG
maak _ bedrag	9HjE
maak _ binnen	FNaA
maak dit	DMaB
maak het	,=cT
maak het bedrag	9HjD
maak je	HJp-
maakt _ nog	CNbB
maakt _ u	KJa:
maakt _ zelf	DIc>
maakt dit	aM@B
maakt moet	KJa:
maakt moet u	KJa:
maakt u	4HiG
maakt u nog	CNbB
maaltijden	e6F?
maaltijdkaart	h=Q-
maand :	HG_@
maand : ¤	HG_@
maand _ de	=L_H
maand _ ¤	DGf;
maand niet	8c;U
maand zelf	aKO?
maandag	Q36b
maandag #	YJ@N
maandbedrag	aBS9
maandelijk	gC<;
maandelijkse	BEaJ
maanden	7>3v
maanden ;	CMc>
maanden _ het	DLe:
maanden na	LMAa
maar	-VUN
maar _ de	G^Q9
maar de	F:aV
maar weg	@k<2
maart #	T>DU
maart # en	>NIb
maart _ #	bE<F
maart _ en	>NIb
maart _ nog	;Kg=
maart is	a4V<
machine	oIC7
macht	AFBa
machtig	X+v%
machtig #	aI?C
machtig :	aAO:
machtig : ja	gE<>
machtig _ #	n2J+
machtig _ afgegeven	<Fg@
machtig _ dan	?KTT
machtig _ de	AIj5
machtig _ ingetrokken	DHaG
machtig _ ja	gE<>
machtig _ niet	AFbF
machtig _ u	WG^2
machtig af	>IRV
machtig bekend	@GcA
machtig ingetrokken	03q6
machtig is	V;X3
machtig is ingetrokken	DHaG
machtig sepa	3FjB
machtig voor	AMf?
machtigingsformulier	45y(
machtigingsformulier _ invullen	EId<
machtigingsformulier bijgevoegd	==h9
machtigingsformulier invullen	@?g9
machtigingskenmerk	eEB?
machtigingskenmerk _ #	dFC?
madame	?4>r
madame perrin	[KY:
made : ¤	HKc<
made _ #	4B_X
made _ the	HKf:
made _ ¤	HKc<
made after	<HcE
made after #	>IdA
made in the	JOe;
madre	[:T@
maes	;>=k
maestro	i93<
mag	1QUP
mag u	FCb9
mag weg	BDb@
maggio	a[B:
maggio #	b81J
maggio _ di	=>gB
magistrat	<>?h
magistrat court	>DAc
mahngebühr	+NUT
mahngebühr _ #	>@.r
mahngebühr _ hauptforderung	A2v%
mahngebühr _ wir	@Lc0
mahngebühr ausgebucht	HZU<
mahngebühr erlassen	?8m0
mahngebühr haben	@SX;
mahngebühr haben wir	@SX;
mahngebühr storniert	E?i3
mahnkosten	1(@n
mahnspesen	64O]
mahnung	"PUP
mahnung _ #	:Z2c
mahnung _ androhung	HH;e
mahnung _ gegenstandslo	Dg=5
mahnung _ wir	GJ:e
mahnung berechnen	GJ:e
mahnung berechnen wir	GJ:e
mahnung ist	=]JJ
mahnung und	LJ>b
mahnung und androhung	MJ@a
mahnung vom	=]7Z
mahnung vom #	=]8X
mahnungen	<^4]
mai	gPP.
mai #	_05S
mai # :	ZLP>
mai # erhalten	fH:=
mai # ¤	^BI=
mai _ #	B?YP
mai _ :	ZLP>
mai _ d'approvisionner	aJ>K
mai _ erhalten	fH:=
mai _ sie	?:]Z
mai _ ¤	^BI=
mai attivato	Fa@B
mai bezahlt	VDS9
mai merci	aJ>K
mai merci d'approvisionner	aJ>K
mai solde	V5XB
mail	DKAc
mail _ #	7c8K
mail _ check	aAP3
mail _ your	HL>b
mail a	aAP3
mail a check	aAQ2
mail to	FHBb
main	7;5r
main d'œuvre	EEAb
maintenance	893p
maintenu	>&n:
maintenue	@9e<
mairie	H<Ga
mairie de	@BCd
mais	;=U[
maison	?a?R
majorée	EFBb
make	@GZR
make _ #	EFAa
make _ payable	EJcB
make _ there	bLJ>
make check	EJ>a
make check payable	FK?a
make sure there	bLJ>
make your	AH?d
maken	Z6VI
maken _ binnen	bJ>?
maken _ geen	HDa@
maken _ niet	@>WQ
maken betekent	@>WQ
maken betekent niet	@>WQ
maken geeft	HDa@
maken geeft geen	HDa@
making	B=5k
makkelijk	UGZ;
mal zum	@NbS
maladie	N>RQ
malati	MAAd
malerbetrieb	S<:b
malgré	?=5k
malgré nos	EE=b
mama	DEGa
man	>>5o
management	;<<i
manager	8L7b
manca	7?]Q
manca il	9Ej5
mancano	30dJ
mancano #	67aP
mancano _ #	F=aB
mancano ¤	G>b@
mancano ¤ #	G>b@
mancante	;?h<
mancanza	;JSX
mancanza _ fondi	D@dA
mancanza di	BY[4
mancanza di fondi	D@dA
mancata	A7ZS
mancato	9OaG
mancato arrivo	DfB0
mancato pagamento	A4aV
mandaat	i>@6
mandaat _ #	i>@6
mandamo	<b9X
mandantin	>;9h
mandat	T>RJ
mandat #	dGC<
mandat :	VJ=Y
mandat _ #	uO1*
mandat _ am	;;YP
mandat _ enregistré	cCC5
mandat _ erloschen	HJaB
mandat _ haben	>Nh<
mandat _ vor	aK>I
mandat _ wir	NL8_
mandat bitte	DCj6
mandat erteilt haben	>Nh<
mandat hinterlegt	BFq.
mandat ist	HJaB
mandat ist erloschen	HJaB
mandat liegt	^IZ0
mandat liegt vor	aK>I
mandat rum	AFa?
mandat sepa	AKbA
mandat vor	@KKX
mandat vorhanden	>EQU
mandat widerrufen	;:[O
mandat widerrufen am	;;YP
mandate	e4q"
mandate _ #	rA14
mandate held	'>x'
mandato	w2X"
mandato #	w;.1
mandato _ #	u<04
mandato _ cnd	MI]?
mandato n	e:D6
mandato n cnd	MI]?
mandato revocato	?Fj0
mandato sdd	7Dt.
mandato sepa	XBd3
mandatsref	fAB=
mandatsref _ #	fAB=
mandatsreferenz	dJB?
mandatsreferenz _ #	dJB?
mandiamo	G[;[
mandir	?9?d
mando	6W=_
mangel	::o5
mangel deckung	::o5
mann	cLF=
mano	?JYS
mano _ obra	7NNX
mano de	7NNX
mano de obra	7NNX
manodopera	BB=g
manodopera #	FIAb
manquant	>CaR
manque	/9Bl
manque #	8Fh>
manque # ¤	8Fh>
manque _ ¤	8Fh>
mantenere	]L;Y
mantenimiento	c>9M
mantiene	F5fA
manufacture	DF?c
many	P@4[
many thank	SA8W
maple	B?Bb
mar	L8F]
mar #	O;LU
mar # #	>F;m
mar _ #	5E9p
marca	=B=h
march	W?JR
march # #	LB?[
march # ¤	0LFs
march :	SM4a
march : ¤	CO<d
march _ #	LB<]
march _ and	JJ?^
march _ pay	AKbE
march _ your	WNU>
march _ ¤	.L6v
march please	AKbE
march please pay	AKbE
marchandis	<?_I
marchetti	A?Cd
marco	8<f@
marcu	@??g
mardi	@DEd
margaret	;@@f
marie	A?Db
marina	A?Be
marisol	@>?d
mark	EEbF
mark _ to	GJe9
mark refer	GJe9
mark refer to	GJe9
market	8>@j
marktgemeinde	BABa
mars #	J:1h
mars :	[HU3
mars : #	XLU>
mars _ le	?@bL
mars _ à	5KdO
marsh	ABCa
mart	DDFe
mart #	EDHc
marta	a8CV
marta la	dEF1
martedì	=BBf
martedì e	DI>c
martina	>?Bf
marzo #	Y?6P
marzo :	PD_>
marzo : #	XDY?
marzo _ #	[<PJ
marzo _ las	<HbK
marzo _ retta	6ea0
marzo cargaremo	CHa?
marzo de	aA;L
marzo de #	aA;L
marzo la	V;]G
marzo no	1Ap0
marzo y	aE;F
marzo è	gC>?
mas	@BaA
maschinell	F>QX
maschinell _ und	G@WR
maschinell erstellt	F>QX
maschinell erstellt und	G@WR
mascota	?DYX
massima	H@g:
massimo	?<ZU
master	Q7MU
master account	YHV<
mastercard	p5M4
mastercard #	sFL,
mastercard _ #	i<:;
mastercard ending	aJEA
mastercard ending #	aJEA
match	BKBb
mateo	=>>e
materia	EB?c
materia energia	GE?_
material	,VZH
material _ #	>e:>
material und	HCAa
math	ACEb
matin	^;4Y
matièr	=BDc
matièr résiduell	=BDc
matricola	=?Bd
matricule	=FEf
matricule :	AMHc
matricule : #	AMHc
matricule _ #	>KGf
matron	<GFf
matrícula	^E;b
matrícula #	<CBc
matrícula :	>JCe
matrícula : #	>JCe
matrícula _ #	<GAg
matrícula _ el	=N]M
matrícula a	bK@I
matrícula en	GOe:
matrícula gratuita	BT^0
matter	>E>d
maturity	DKDc
maureen	?HHb
mav	<Gk2
may #	W<9]
may # #	L@5e
may # :	<NFf
may # ¤	^H9V
may _ #	S8IX
may _ :	<NFf
may _ added	LN=d
may _ be	OKf9
may _ the	1H]Q
may _ this	==dJ
may _ to	HI>d
may _ ¤	^H9W
may apply	LK<a
may be added	LN=d
may follow	=9Ma
may have to	OO?_
may make	>Fh9
may pay	MO@a
may please	_MN8
may then	ONa@
may ¤	[KW?
may ¤ #	[KW?
mayo	ZPN=
mayo ;	^HI8
mayo _ #	U97U
mayo _ se	CFf:
mayo de	U98S
mayo de #	U98S
mayo y	CFf:
mayo y se	CFf:
mayor	<B@e
mazda	AFIa
mazda #	AFIa
maître	?;@h
mañana	FA=b
mc	N;9a
mdm	DBGa
me	0^5l
me _ #	HG>e
me _ a	??>e
me _ de	EfA6
me _ el	7@XT
me by	IKDb
me debe	F[;W
me equivoqué	EfA6
me equivoqué de	EfA6
me faire	NNa?
me ha	KGh5
me la	?;UY
meal	CBd@
mecánica	><VX
mecánica _ la	CBc<
mecánica de	CBc<
mecánica de la	CBc<
med	C@Ga
mede	>J?d
mededel	5APh
mededel #	AH=n
mededel # #	AH=n
mededel _ #	?H<p
medewerker	b;F:
media	9;@j
mediante	NcI>
mediante la	7Xk3
medical	144v
medical aid	CBAa
medical center	CABc
medicare	d4FH
medicare and	XAN?
medicare and your	XAN?
medicare no	eF@3
medico	B@@c
medidor	<A.s
medien	:A9i
medio	26Ki
mee	93bQ
mee _ de	aD=J
mee als	B@^K
mee in	bGB?
mee in de	bGB?
meer	9YYK
meer _ betalen	:g>H
meer _ op	<DdD
meer _ over	BDm.
meer _ uw	<Df>
meer en	>F]J
meer ingehouden	<DdD
meer ingehouden op	<DdD
meer open	aK;;
meer te	IaAH
meer te betalen	:g>H
meer verschuldigd	bZ38
meer via	<Df>
meer via uw	<Df>
meer zelf	;Fn/
meerpersoon	CDEa
meet #	AMMa
meet _ #	<FU[
meet _ whole	aK=D
meet is	ALPa
meet on	=HIe
meet on #	DIKa
meet the	_J;L
meet the whole	aK=D
mehr _ bitte	;Cn8
mehr als	=9YP
mehr bezahlen	]PA?
mehr einbehalten	?FZR
mehr möglich	;>j3
mehr offen	^Y84
mei	bIF>
mei #	H=:i
mei _ door	>JdF
mei _ niet	8Ei9
mei _ van	=HcJ
mei betaald	T<U>
mei is	>JdF
mei is door	>JdF
mei niet	8FdH
mei nog	CFd8
mei nog niet	8Ei9
meine	?IRX
meinem	AGaJ
meinem konto	CKc?
melden	5@Gd
melden _ sich	=LbF
melden sie	=LbF
melden sie sich	=LbF
member	;OF[
member #	=@=f
member _ pay	GLf<
member on	AKc>
member who	FLd>
member who pay	GLf<
membership #	LD<[
membership _ #	CAPa
membership _ of	aGRC
membership cancell	G@f<
membership fee	aGRC
membership fee of	aGRC
membre	1fFE
membre d'honneur	;m62
memo	0s-F
memo _ non	@c:N
men	CFAd
mend	DFJa
meneer	FGFa
menge	A@Cc
meno	G:eG
meno _ #	K>n)
meno _ scorso	WI=Z
meno de	DEd?
meno de #	DEd?
mensa	Q,bA
mensa #	?J?h
mensa _ marzo	fD??
mensa _ ottobre	WHW2
mensa _ scalata	aI??
mensa di	a<Y'
mensa di marzo	fD??
mensa di ottobre	WHW2
mensile	U?QG
mensili	bJ@C
mensilità	aAMD
mensual	pL29
mensualidad	S[J@
mensualisation	E?r&
mensualisé	p?R'
mensualisé :	[Ka1
mensualisé : vous	YLV@
mensualisé _ vous	YLV@
mensualité # sur	>HEd
mensualité _ #	WK;V
mensualité _ sur	>HEd
mensualité de	]N?M
mensuel	N;ZH
mention	B=YU
menu	DJFa
menuiserie	97m9
meramente	Va?A
meramente informativo	Va?A
mercancía	f7L<
mercato	CBCa
mercato libero	CBCa
merce _ pagata	cK<D
merce già	cK<D
merce già pagata	cK<D
merce spedita	A4j>
merci	a8U?
merci !	z;";
merci :	:Jq,
merci : #	:Jq,
merci _ #	:Jq,
merci _ faire	EKg>
merci _ la	>KaF
merci _ le	DE?b
merci _ nous	=F]O
merci _ payer	INaC
merci _ régler	7IjB
merci _ verser	DJc>
merci _ votre	aJX-
merci d'approvisionner	iD9=
merci d'approvisionner votre	iD9=
merci de	4KaU
merci de faire	EKg>
merci de la	>KaF
merci de nous	=F]O
merci de payer	INaC
merci de régler	7IjB
merci de verser	DJc>
merci de votre	R>LP
merci pour	3Sf-
merci pour votre	3Sf-
mercredi	6C9l
mes :	>LZT
mes _ garantía	^CU9
mes _ paga	gL5I
mes _ se	DGf:
mes cuota	_BN7
mes de	S?LS
mes de garantía	^CU9
mes no	bDO@
mes no paga	gL5I
mes no se	DGf:
mese	J<Oa
mese :	UMa?
mese _ #	FGbB
mese _ addebito	VLT;
mese _ el	FLCa
mese _ la	^H?I
mese di	<BWX
mese la	<IeB
mese sin	[E?N
mesi	98;p
mesi _ #	ECd<
mesi dalla	SJ@Y
mess	@IEa
message	><<g
met	e>NA
met #	MC?e
met # #	?M?i
met _ #	X9QM
met _ :	?Gt*
met _ af	dFC@
met _ borg	_H@J
met _ c	Ai4;
met _ gegeven	>F?e
met _ incasso	?Mf=
met _ jaar	AI=b
met _ laatste	IMf;
met _ nota	>?dI
met _ op	YI>X
met _ te	IK:d
met _ teruggaaf	aAX8
met _ van	><?e
met _ waarborgsom	eE=D
met _ ziekenhui	aFBD
met automatische	?Mf=
met automatische incasso	?Mf=
met betalen	Y0Y;
met creditcard	WFa2
met dank	pJ41
met de laatste	IMf;
met de waarborgsom	bG@F
met deze	88aS
met domiciliër	:G_S
met een	<ASX
met het	]SI@
met het ziekenhui	aFBD
met ideal te	IK:d
met incasso	<Fk3
met je	^>0M
met ons	YC9X
met ons af	dFC@
met uw	s8H-
met uw teruggaaf	aAX8
met vriendelijke	<B@e
meter	0N9o
meter #	CCGe
meter _ #	FFHb
meter _ read	JABa
meter read	?JK^
meter was	JABa
meter was read	JABa
meterstand	/K]R
meterstand #	>GLf
meterstand # #	>GLf
meterstand _ #	>GLf
meterstand _ door	<9;g
method	h?L<
method :	^C[.
method : cash	<Ni:
method : dd	aBK=
method : direct	dLBA
method : none	*Gq9
method : visa	dO;D
method _ cash	<Ni:
method _ dd	aBK=
method _ direct	dLBA
method _ none	*Gq9
method _ payment	?JMZ
method _ visa	dO;D
metodo	8:Q[
metodo _ pagamento	;?Ha
metodo di	;?Ha
metodo di pagamento	;?Ha
mettez	TFZ=
mettez vos	TF[<
mettre	8Hi<
metà	@BeB
metálico	hB>9
meubl	@ECa
mevr	>6<k
mevrouw	45Ej
mevrouw de	LMa>
mg	@CAg
mg l	DHBb
mi	FB2m
mi dispiace	FX=U
mi fa	LFaC
mia	=C;i
mich	Ib5M
middagtoezicht	BBBc
midi	CFAc
midnight	@LHe
midnight _ #	?LJd
midnight on	@LHe
midnight on #	?LJd
mientra	EGd>
mientra _ resuelve	CHb?
mientra se	CHb?
mientra se resuelve	CHb?
miete	a>[8
miete :	FN=d
miete : #	FN=d
miete april	7Jf=
miete april #	7Jf=
miete für	_EQ6
miete mai	aGL:
miete mai #	fH:=
miete von	]M?T
mieter	P;XE
mietzin _ #	<H^H
miglia	_?S;
mijn	3;VX
mijnheer	>;@h
mil	CF>d
mile	_9V<
mileage	8?Bh
mileage _ #	>ECd
mileage in	@GDa
mileage in #	@GDa
mileage out	@GDa
mileage out #	@GDa
milk	=?Fc
mill	:@Ci
mille	CBDa
millesimi	A;9h
min	^:8Y
min _ ¤	RH[8
mind	=S:X
mindestbetrag	CGd@
minibar	,=nJ
minimum	9:6p
minimum _ due	EA;d
minimum amount	GJAa
minimum amount due	GJAa
minimum payment	?B9h
minimum payment due	ID@_
ministerio	lI5D
minorée	>BfA
minsten	@KaC
minuta	W_A7
mio	@GZY
mir	S>7f
mis	5[YB
mis _ recouvrement	JeB7
mis en	=e8L
mis en recouvrement	JeB7
mise	@5UP
mise _ demeure	::VN
mise _ recouvrement	BF>d
mise _ service	ZOZ?
mise en	A8VO
mise en demeure	::VN
mise en recouvrement	BF>d
mise en service	ZOZ?
mislukt	"6~=
mislukt :	2IeC
mislukt _ #	ZI7^
mislukt maak	HMf6
mislukt zelf	7I[W
mislukte	AIg9
mislukte _ :	AJb@
mislukte incasso	AJb@
mislukte incasso :	AJb@
mismo	76T]
miss	-6Cp
miss _ due	BJn1
miss _ payment	BHk0
miss a	;CVS
miss a due	BJn1
miss a payment	BHk0
miss appointment	LIa?
mistake	2jT8
misura	92^W
misura insufficiente	AJe;
mit	f5TB
mit #	L@IU
mit # ¤	E?OW
mit _ :	:BeE
mit _ anzahlung	nE/6
mit _ bank	CG:e
mit _ beitragsrückerstattung	TGS?
mit _ des	<GVV
mit _ gebäudeversicherung	cI@A
mit _ grüßen	@EAb
mit _ guthaben	i@=B
mit _ gutschein	aJJ>
mit _ hinterlegten	cH;@
mit _ karte	VGS6
mit _ kasse	fE9<
mit _ kaution	^IK@
mit _ krankenkasse	ZBX:
mit _ miete	SIU>
mit _ nächsten	c<N7
mit _ oder	;Ik5
mit _ qr	9IaD
mit _ rechnung	CBf6
mit _ sepa	<JQY
mit _ sparen	?Gf<
mit _ versicherung	GK^=
mit _ vom	Ca>@
mit _ wirkung	IIa@
mit _ zahlung	D8h(
mit _ ¤	E?OW
mit _ ögk	S?W:
mit bankeinzug	BHd?
mit befreiender	IIa@
mit befreiender wirkung	IIa@
mit beiliegendem	9=;k
mit dem	aJU.
mit dem nächsten	bCF=
mit der	n2D:
mit der hinterlegten	cH;@
mit der nächsten	MB^=
mit der ögk	S?W:
mit ebill	AOcA
mit ec	VGS6
mit ec karte	VGS6
mit einzugsermächtigung	:NgB
mit freundlichen	@EAb
mit freundlichen grüßen	@EAb
mit ihrem	d>IA
mit ihrem guthaben	i@=B
mit ihrem gutschein	aJJ>
mit ihrer	a4U>
mit ihrer beitragsrückerstattung	TGS?
mit ihrer gebäudeversicherung	cI@A
mit ihrer krankenkasse	ZBX:
mit ihrer versicherung	GK^=
mit ihrer zahlung	E:d1
mit kreditkarte	TKW?
mit lastschrift	.Hr2
mit lsv oder	AKd@
mit uns	h?H6
mit verwarnungsgeld	ACAa
mitad	E@o2
mitad _ la	@GaB
mitad del	<Fj;
mitbringen	>AaI
mitgli	=>Cg
mitglieder	<DaR
mitgliedsbeitrag _ #	OH^>
mitgliedsbeitrag von	OH^>
mitgliedsbeitrag von #	OH^>
mitgliedsbeitrag wird	FaA:
mithin	<B@f
mithin _ zu	BDBa
mithin sind	BDBa
mithin sind zu	BDBa
mittagessen	U8YG
mittagessen märz	_Ba.
mitte	^;;N
mittel _ von	eL:?
mittel einziehungsauftrag	kF68
mittel einziehungsauftrag von	eL:?
mittel lastschrift	BJaG
miércol	?EDa
ml	>CId
mm	>AEc
mme	M?.m
mme _ est	gDH4
mme _ la	PLV@
mme fauvignac	PLV@
mme fauvignac la	PLV@
mme lacroix	WGT?
mme lacroix est	WGT?
mo	@HEa
mobil	<B>i
mobile	VG)g
mobilfunkrechnung	kCA2
modalità _ :	PLW@
modalità pagamento :	PLW@
modalité	@>;e
mode	bSJ=
mode :	=G9h
mode _ paiement	Y>>R
mode _ règlement	MJb:
mode de paiement	Y>>R
mode de règlement	MJb:
modello	P@ZI
modello _ #	P@ZI
modello f	Q@aG
modello f #	Q@aG
modelo	=b;X
modelo de	IfA:
modem	9?Pa
modem _ #	?GcK
modem rata	@MG_
modem rata #	@MG_
modifier	=I[O
modo	T:GQ
modo virtuale	?F[L
modulo	3Cs;
modulo _ adesione	HJaB
modulo allegato	HMf:
modulo di	8Dm;
modulo di adesione	HJaB
modérateur	;?QZ
modérateur _ régler	IL_=
modérateur à	IL_=
modérateur à régler	IL_=
moet	-8Ua
moet _ aanslag	KFaD
moet _ bedrag	ANbC
moet _ bijbetalen	MOa?
moet de	H7eI
moet de aanslag	KFaD
moet u	DCbF
moet u bijbetalen	MOa?
moet u nog	IJb@
moet u wel	JEa@
moeten	M[7[
mogelijk	C:m>
mogen	EB4g
moi	9BGe
moin	M6QU
moin _ #	V;[C
moin de	@<XP
moin de #	@;aL
mois _ :	JLa=
mois _ le	aDID
mois _ mars	TFX7
mois _ à	<FaN
mois avant	ELGa
mois ci	:^a;
mois de mars	TFX7
mois précédent	<LeA
mois précédent :	<LeA
mois suivant	IGc@
mois sur	BKFa
mois à	IM9f
moitié	69T]
moitié de	<HaK
mokoena	@@>f
molenstraat	@GHd
molenstraat #	@GHd
molestia	=[9Z
momento della	[EV8
mon	4>;n
mon #	>IFa
monat	ND7i
monat der	?JXT
monat nach	MM=c
monate	SB1d
monaten	BF9i
monatlich	g>S2
monatlicher	>ITW
monatlicher abschlag	DL@a
monatsbeitrag _ #	QMZ<
monatsbeitrag von	QMZ<
monatsbeitrag von #	QMZ<
monatsende	ZM=T
monatsersten	oJA.
monatsersten _ ihrem	aLGA
monatsersten von	aLGA
monatsersten von ihrem	aLGA
monday	ADMa
monday #	FG?d
monday # january	HIEb
monday _ #	BLGb
monday _ friday	LMaB
monday _ january	HIEb
monday to	LMaD
monday to friday	LMaB
money _ #	@EJb
money _ not	9FgA
money _ up	ZM?T
money _ your	WE8T
money _ ¤	=BRV
money by	<FJ_
money is	MX^;
money leav	OK>Z
money leav your	OK>Z
money on	aB@L
money on the	bHH>
money order	8?I^
money to	>I^K
money we	EIcC
moni	lEC3
monitor	@ACa
monnaie	P>PT
monnaie famille	XLU>
monsieur	869q
mont	GHGa
montag	@;Cf
montant	H[?P
montant :	^26S
montant : #	^26S
montant _ #	^--Z
montant _ :	Q?a5
montant _ de	[@W5
montant _ l'impôt	PE[5
montant _ le	dE;K
montant _ payer	:6UY
montant _ sera	e<D8
montant _ votre	OI<^
montant _ à	HdL,
montant de	T>JS
montant de l'impôt	PE[5
montant débité	_K?G
montant dû	@2Q[
montant dû :	Q?a5
montant est	:AbR
montant est à	?Fg=
montant prélevé	q::5
montant prélevé le	gHF;
montant sera	THY=
montant total	K6UU
montant total de	TAa7
montant ttc	Y<AT
montant à	/eCO
montant à payer	:6UY
monte	??Cg
monte grappa	CFIa
monterrey	RE@a
monteur	=GaH
month :	EN?b
month _ #	8GWS
month _ on	aN^;
month _ you	FNb?
month after	DMHa
month end	BEAb
month is	XM=U
month to	EI@e
month until	IOBa
month when	FNc>
month when you	GNc>
month ¤	>F]I
month ¤ #	>F]I
month's	;;j>
month's charg	9;o+
month's rent	=Mf>
monthly	ZA@S
monthly _ :	@M:f
monthly _ debit	bJCE
monthly _ from	9Mg=
monthly _ of	RM@S
monthly bill	<I]N
monthly direct	bJCE
monthly direct debit	bJCE
monthly payment	JF:e
monthly payment :	@M:f
monthly premium	;O]T
monto	P8Da
moor	5B?l
moos	S^B>
mora	(jK=
mora :	FJAd
mora : #	FJAd
mora _ #	D>:i
mora _ al	F]@I
mora stornata	CAh>
moran	5a<D
more	UB:_
more than	DF<g
more to	YMX<
morn	@F@g
moroso	:@3m
mortgage	[><S
most	DE@a
mot	J>TU
mot _ #	EIEa
mota	VAU>
mother's _ paid	[JR?
mother's pre	[JR?
mother's pre paid	[JR?
motivo	:8R]
motivo :	;9Sa
moto	:<>h
motor	K89c
motorrijtuigenbelast	Q1VY
mott	WAW3
motta	YHR>
moulin	>B@f
moved	59XQ
moved to	=Ab?
moyen	:;Kd
moyen _ paiement	??H_
moyen de	??H_
moyen de paiement	??H_
mozzarella	EAGb
mp	f@=B
mp #	f@=B
mp # bonifico	<IU[
mp _ bonifico	<IU[
mq	>CEi
mq #	>CEi
mr	9:0}
mrs	95;x
mrs hallam	VKa:
ms	F56l
ms a	DFEa
much	Q??^
mucha gracia	LJa;
muebl	<=<h
muestra	0t50
muestra _ valor	JcE:
muestra sin	JcE:
muestra sin valor	JcE:
mulhearne	6<:n
multa	8qA6
multa _ #	FC;h
multa _ los	>?q2
multa _ stata	ZW@C
multa non	IaG7
multa resta	@<h8
multa è	ZW@C
multa è stata	ZW@C
mum	a<CI
mum has	iH<6
municipal	O=4l
municipal de	BACb
municipale	AA;g
municipale de	EEAb
municipality	967p
museo	=DVU
music	a?TA
music service	_DW7
musikschule	96P_
muss	@BGa
muss _ #	FG;d
must	7GbU
must _ ask	KJaB
must _ made	LM>c
must _ paid	7IgC
must _ the	?Ie;
must _ you	LIAa
must be	8HU^
must be made	LM>c
must be paid	7IgC
must have	JNDa
must now	HHf<
must now ask	KJaB
must pay	<MeB
muster	2~1%
muster _ gültiger	HaFB
muster kein	HaFB
muster kein gültiger	HaFB
muster keine	AaAA
musterrechnung	6u8+
mutter	]JL8
mutua	a7MM
mutua no	:Ee?
mutual	6><m
mutualiteit	eGJ7
mutualiteit betaalt	]LR:
mutualité	PD^<
mutuelle	O9NV
mutuelle #	fCK/
mutuelle # ¤	:Lj9
mutuelle :	aBS3
mutuelle : #	eDX%
mutuelle _ pris	aNK>
mutuelle _ ¤	.Bu2
mutuelle a	RLV:
mutuelle a pris	aNK>
mutuelle zero	4Ck>
mutuelle zero ¤	4Ck>
mutuo	gHH8
muy	9>>h
muy tarde	>ECc
mw	K;;c
mwst	<:;v
mwst #	ABAg
mwst # %	DDFf
mwst _ %	DDFf
mxn	iH:<
my	.PSa
my _ bill	>M_G
más	Z9CT
más _ el	0I?t
más de	HL8h
más en	LOb?
más tardar	WF:P
más tardar el	1I?s
máximo	<H<j
märz	I0Q_
märz #	?EBf
märz :	gC8=
märz im	DHAa
mètasalute	[Ab,
médiateur	JH=b
médiation	EI:f
ménage	@BAe
même	94^U
mínimo	9<Df
móvil	P<RT
möbelhau	>=<i
möchte	G_@K
möglich	'3mM
müll	?EAa
müllabfuhr	DADa
müllgebühr _ #	8EaQ
müssen _ diese	KJ@_
müssen _ mehr	]PA?
müssen nicht	jK>3
müssen nicht mehr	]PA?
müssen sie	<<MZ
müssen sie diese	KJ@_
müssen uns	:H^P
müssen wir	CE:g
müsst	bGB@
müssten	:@RY
müssten sie	=J_K
n # #	DL8e
n # :	WGO>
n # a	a[5=
n # del	^dI/
n # revenu	?Ja@
n _ #	LX0[
n _ a	c[49
n _ de	C@Fb
n _ del	^dI/
n _ revenu	?Ja@
n a	Rc=F
n a #	Je?A
n all	:gA:
n av	Ff;?
n av #	Ff;?
n c	=e:>
n cnd	MI]?
n cnd #	MI]?
n de	><?m
n v	>>Ff
n º	?NH_
n º de	EAGa
n'a	+Nt9
n'a _ pu	=Bl;
n'a _ que	:Fi9
n'a couvert	:Fi9
n'a couvert que	:Fi9
n'a pas	+RlA
n'a pas pu	=Bl;
n'acquitte	9JeE
n'acquitte plus	9JeE
n'ai	@JaE
n'avez	ZP<Q
n'avez _ de	?HUO
n'avez _ rien	DaCD
n'avez _ à	hQ79
n'avez aucune	MD?Z
n'avez pas	9W>_
n'avez pas de	?HUO
n'avez plus	DaCD
n'avez plus rien	DaCD
n'avez rien	cCN0
n'avez rien à	jE<?
n'avon	9@ZQ
n'avon _ pu	ADl3
n'avon pas	@BWP
n'avon pas pu	IGd:
n'ayant	CS_=
n'ayant pas	CS_=
n'envoyez	iF8=
n'envoyez _ de	iF8=
n'envoyez pas	iF8=
n'envoyez pas de	iF8=
n'est	4fGO
n'est _ effectuer	gT6=
n'est _ encore	JIf3
n'est _ passée	IJh9
n'est _ précomptée	:HeF
n'est _ sur	?EXS
n'est _ un	K@J^
n'est _ une	Cf6G
n'est _ à	?Cf;
n'est accordé	HEb=
n'est attendu	;fA@
n'est jamai	H?f=
n'est nécessaire	jH9<
n'est pas	'TJ]
n'est pas encore	JIf3
n'est pas passée	IJh9
n'est pas un	K@J^
n'est pas une	Cf6G
n'est pas à	?Cf;
n'est plus	6_TH
n'est plus précomptée	:HeF
n'est à	gT6=
n'est à effectuer	gT6=
n'intervient	A?e9
n'ont	1CjD
n'ont _ à	@JcA
n'ont _ été	6DaJ
n'ont pas	5CbJ
n'ont pas été	6DaJ
n'ont rien	@KcC
n'ont rien à	@KcC
n'y	BCj7
n'étant	FFaA
n'êtes	?Kl/
n'êtes _ mensualisé	HIa@
n'êtes pas	?@o/
n'êtes pas mensualisé	HIa@
na #	>/jF
na _ :	]CO8
na _ betal	QCU6
na _ en	B<b@
na _ van	58w5
na aftrek	=Bi<
na aftrek van	>GeB
na betal	8CTV
na bezwaar	Fh>6
na de	?DWS
na deze	<J^J
na een	KL?a
na factuurdatum	[K@N
na het	GC>c
na ontvangst	?9eC
na ontvangst van	HDc:
na uw betal	QCU6
na verreken	ZAY2
na verreken :	]CO8
na verzend	FK=c
naam	*4aQ
naar	i*LC
naar _ zorgverzekeraar	WIY<
naar de	N5S[
naar het	a@;E
naar uw	THa7
naar uw zorgverzekeraar	WIY<
nabestaanden	>IWR
nach	4;aW
nach #	;VLR
nach # a	IK@a
nach # tagen	GIc;
nach _ #	DDd@
nach _ :	A?dB
nach _ a	IK@a
nach _ der	B>TT
nach _ des	D@VP
nach _ ohne	LM=b
nach _ tagen	GIc;
nach _ zahlung	fJ>D
nach ablauf	HE>d
nach abzug	FHk6
nach dem	8:aM
nach dem #	HGb>
nach der	6@eF
nach eingang	2d6c
nach einreichung	HFcA
nach erhalt	HJ:d
nach rechnungsdatum	bLB@
nach verrechnung	JHe<
nach zahlung	HKd9
nach zahlungseingang	=?s,
nachforderung	2aTH
nachgesehen	?h>6
nachnahme	i9L%
nachnahme _ beim	U@a0
nacht	>;cF
nachzahlung	gBAG
nachzahlung #	@GOX
nachzahlung # ¤	@GOX
nachzahlung _ #	@=p5
nachzahlung _ wir	_K@F
nachzahlung _ ¤	@GOX
nachzahlung von	B@i<
nachzahlung von #	B@i<
nachzahlung ziehen	_K@F
nachzahlung ziehen wir	_K@F
nachzahlungen	=Hj7
nada	}Q.*
nada :	cIE9
nada ;	>L^N
nada _ pagar	q991
nada _ pasaremo	fEF:
nada por	aB?H
nada por pagar	aB?H
nada que	q=:.
nada que pagar	l?@3
nadat	=FO_
nadat u	?FVV
nadie	Ai+T
nagekomen	B>VS
nagekomen _ ¤	IFa@
nagekomen afspraak	IFa@
nagekomen afspraak ¤	IFa@
naheff	4bEK
naheffingsaanslag	9W9P
naheffingsaanslag parkeerbelast	<Z:L
naidoo	C?Ec
nairobi	C>Dc
name	.L6o
named	;CNa
named _ :	@G:e
namen	:?;j
namur	[69U
namur _ #	;FFh
namur le	=GMd
namur le #	=GMd
napoli	=BEc
national	B=>h
natura	4m;4
natural	:?Ag
natural _ a	GMd=
natural para	JEg;
natural se	NN9g
natural siguient a	GMd=
naturale	CBFd
nature	?]AI
nazionale	bI>E
nd _ #	9KIh
nd _ on	<MId
nd installment	YLT?
nd part	<NNe
nd payment on	<MId
ne _ #	56_Z
ne _ compte	?gB:
ne _ devez	Ra8.
ne _ dispense	KFg;
ne _ en	EcBO
ne _ envoyer	hC9B
ne _ occupez	aDCD
ne _ pas	+P_N
ne _ payer	_PK%
ne _ plus	18iN
ne _ qu'à	Ah?9
ne _ que	<>UZ
ne _ rien	bB>J
ne _ régler	Dh9E
ne _ tenir	<[TA
ne _ utiliser	^]72
ne _ verser	e@>?
ne couvre	:Hf?
ne dispense	F?UT
ne dispense pas	F?UT
ne figurent	ADcA
ne figurent pas	ADcA
ne la	BM>^
ne nous	aO:?
ne nous devez	^O:=
ne paie	0>n9
ne pas	jS7;
ne pas en	Ge9R
ne pas envoyer	fF:C
ne pas payer	_PK%
ne pas régler	Dh9E
ne pas tenir	<[TA
ne pas utiliser	^]72
ne payez	@WON
ne peut	IJd8
ne pouvon	H>aG
ne reste	eC<A
ne riceverà	Ic@<
ne rien	c;9P
ne rien verser	e@>?
ne sera	/V8c
ne sera pas	?aN3
ne sont pas	IEaD
ne suspend	G@US
ne suspend pas	G@US
ne tenez	@dK8
ne tenez pas	@dK8
ne vaut	?YHO
ne vaut pas	?YFP
ne vous	Ih?E
ne vous compte	?gB:
ne vous dispense	KFg;
ne vous occupez	aDCD
nebenkosten	O?PQ
nebenkosten enthalten	VDY8
nebenkostenabrechnung	?Z>T
nebenkostenabrechnung #	A_@L
nebst	DF?b
necesario	]^8=
necesidad	FEe=
necesidad de	FEe=
necesita	CB8h
nee	*8b_
need _ noth	AKc>
need _ pay	;QYM
need _ ring	_Ma7
need a	FG;e
need do	AKc>
need do noth	AKc>
need the	EK@c
need this	;bGL
need to pay	;QYM
need to ring	_Ma7
need your	DNBa
neemt	g9/Q
negata	&1s:
negativo	=F]R
negozio	?IVQ
nehmen	JeV(
nehmen _ am	<Fg;
nehmen _ lastschriftverfahren	eG:A
nehmen _ nicht	CIa>
nehmen _ zurück	Fa@?
nehmen am	eG:A
nehmen am lastschriftverfahren	eG:A
nehmen wir	2kR.
nehmen wir zurück	Fa@?
nei	>NAc
neighbour	@9Di
nein	*:r@
neither	<G=g
nel	P3[J
nel _ fattura	Y=Y6
nel noleggio	Y=Y6
nel noleggio fattura	Y=Y6
nel prossimo	VE[=
nell'addebito	@DeB
nell'addebito automatico	@DeB
nella	M/ZR
nella _ del	aB:V
nella _ della	cG;G
nella bolletta	aGJ8
nella bolletta della	cH<B
nemen	eE?>
nemen _ mee	bGB?
nemen we	bGB?
nemen we mee	bGB?
neo	B?Ch
nessun	Kv7"
nessun _ da	X_25
nessun _ dovuto	]q(8
nessun _ per	[U?C
nessun _ richiesto	aZ,7
nessun _ sdd	2Hn<
nessun _ è	B[>Z
nessun addebito	6dP2
nessun costo	[U?C
nessun costo per	[U?C
nessun importo	pa"A
nessun importo da	e;>I
nessun mandato	2Hn<
nessun mandato sdd	2Hn<
nessun pagamento	IH^2
nessun pagamento richiesto	eJ1C
nessun premio	>i85
nessun versamento	gA9H
nessuna	Kq:%
nessuna _ da	9q/,
nessuno	e@EC
net	K@>l
net #	;DCm
netball	9HDh
netbeheerder	@<@c
netto	-+aW
netto #	BL@c
netto :	>G@b
netto _ imposte	=GSW
netto bis	KL?_
netz	?GFd
neu	,(Xa
neu #	9BaJ
neue	5jCF
neue _ #	<b=G
neue _ bitte	K]?T
neue _ folgt	GbE8
neue betrag	K@b=
neue rechnung	De:C
neuen	UYU;
neuer	96P]
neuer _ #	B?k7
neuer _ :	@EdE
neuer betrag	?Bj9
neuer betrag :	@EdE
neuer zahlbetrag	DAf@
neuer zahlbetrag #	DAf@
neuf	>ADd
neukundenbonu	F6m@
never	6USR
never _ a	:BVS
never miss	:AZO
never miss a	;CVS
new	IZ3[
new _ :	aJM?
new _ are	@IYP
new _ debit	^KK?
new _ in	L[?Q
new _ is	cFa9
new _ on	GMAa
new _ ¤	6ECh
new balance	1:S^
new charg	,CQc
new charg ¤	8LGd
new direct	^KK?
new direct debit	^KK?
new one	C^=Q
new price	jLE6
new purchas	HJ>b
new total	NAbJ
new year	9GBh
next	aDJG
next _ #	eB8D
next _ :	YK6O
next _ debit	6Kj;
next _ due	;F=g
next _ is	:HBc
next _ payment	_I;I
next _ please	GJaE
next _ read	:IFa
next bill	=]NH
next charge	fGD:
next charge #	aGDB
next debit	hK<9
next direct	6Kj;
next direct debit	6Kj;
next instalment	aJQ?
next invoice	WBd;
next one	aJ>C
next payment	7G:m
next payment due	AHAa
next read	;GDf
next schedul	BLFa
next schedul read	BLFa
next statement	YGe6
next year	FMh9
ng	BFJb
nhs	c<8K
ni	.*gQ
nicht	?IhD
nicht #	J@TS
nicht _ !	a:a2
nicht _ #	=BP[
nicht _ ab	:LT[
nicht _ auf	J5aR
nicht _ bezahlen	]PA?
nicht _ bitte	GGy(
nicht _ den	?SGV
nicht _ der	A6XV
nicht _ die	D>J]
nicht _ ein	<@Fa
nicht _ einbehalten	?FZR
nicht _ es	4>aQ
nicht _ gedeckt	-?q?
nicht _ geltend	Bd?;
nicht _ ihrem	9FVX
nicht _ ist	F<XT
nicht _ kümmern	XIS=
nicht _ lastschriftverfahren	<DaN
nicht _ möglich	;>j3
nicht _ nur	I3h<
nicht _ offen	^Y84
nicht _ sperren	IL?a
nicht _ tun	aFL>
nicht _ und	AEc9
nicht _ uns	?GJ[
nicht _ veranlassen	aDJ9
nicht _ werden	;:iD
nicht _ wir	XA<X
nicht _ wird	DGAa
nicht _ zahlen	5[_(
nicht _ zahlung	Qa0:
nicht _ überweisen	cAO.
nicht ab	=EXM
nicht aber	J8h@
nicht aber auf	J8i;
nicht abgebucht	5/gQ
nicht abgesagter	I@c=
nicht am	<D[Q
nicht am lastschriftverfahren	<DaN
nicht an	U7BW
nicht auf	DAe@
nicht aufgehoben	@+aQ
nicht ausgeführt	EaM8
nicht ausgeglichen	"9kR
nicht beglichen	*=]W
nicht belastet	8Dj7
nicht belastet werden	CJb?
nicht berechnet	@]/b
nicht bezahlen	Ln';
nicht bezahlt	;7s/
nicht bis	GF;e
nicht bis #	HG@a
nicht bitte	DJr2
nicht bitte überweisen	DJr2
nicht der	JIe9
nicht ein	28h@
nicht eingegangen	89^O
nicht eingezogen	DGg1
nicht einzahlen	cD=I
nicht enthalten	;Cm+
nicht entschieden	KFp-
nicht erhoben	?g=9
nicht erlassen	G-r0
nicht erstattet	AE;e
nicht ganz	5?o9
nicht gedeckt	75bH
nicht gedeckt bitte	JMaB
nicht geklappt	FKbB
nicht gezahlt hat	IGa@
nicht mehr	MeC>
nicht mehr bezahlen	]PA?
nicht mehr einbehalten	?FZR
nicht mehr möglich	;>j3
nicht mehr offen	^Y84
nicht mit	4AeL
nicht mit der	;K]S
nicht möglich	9At*
nicht nochmal	SI]?
nicht offen	n@38
nicht rechtzeitig	>9^N
nicht statt	>^>W
nicht verrechnet	8Ei;
nicht verwenden	aH>E
nicht von	34Sa
nicht von der	EAm0
nicht von ihrem	9FVX
nicht vor	P9JY
nicht weiter	aW9F
nicht zahlen	f93V
nicht zu	ja.<
nicht zu tun	aGP?
nicht zu veranlassen	_EL9
nicht zu zahlen	X^;=
nicht zur	Qa/@
nicht zur zahlung	Qa0:
nicht übernommen	5?q+
nicht überweisen	y=.:
nicht überweisen !	qA5<
nicht überweisen wir	aFBB
nichtzahlung	=C:g
nido	H2Oc
niedergeschlagen	9q42
niederschlagswasser	<??h
niemand	DG<d
niente	hS%U
niente _ pagare	n<86
niente da	r862
niente da pagare	n<86
niet	FS^=
niet _ #	CF?e
niet _ :	B/fF
niet _ ;	Fa:M
niet _ ?	aD?P
niet _ afspraak	IFa@
niet _ als	CAg6
niet _ automatische	5Nn>
niet _ betaald	;Li8
niet _ betal	:1:l
niet _ betalen	lW%-
niet _ bij	:?aO
niet _ dan	AC8l
niet _ de	69y*
niet _ deze	<DQ[
niet _ die	9Fh;
niet _ doen	YHW>
niet _ domiciliër	g><A
niet _ door	3:u&
niet _ dus	GbFA
niet _ een	>Al0
niet _ en	Ea7S
niet _ in	I=NY
niet _ ingehouden	9CN^
niet _ je	3?m=
niet _ loopt	LJaB
niet _ met	"KYZ
niet _ ons	9CeI
niet _ ontvangen	^GI;
niet _ op	9Za8
niet _ open	aK;;
niet _ overmaken	jJ:4
niet _ reken	+q7M
niet _ saldo	:EUT
niet _ te	n_+8
niet _ uw	)8nL
niet _ van	6dd*
niet _ verschuldigd	bZ38
niet _ via	<Df>
niet _ voldaan	,9s=
niet _ voor	>;TS
niet _ wordt	^I?T
niet aan	3?kF
niet aan de	?Kh9
niet aan ons	9Dl2
niet afgeschreven	<RZ;
niet alle	KH<d
niet automatisch	7@l>
niet betaald	'JS]
niet betal	G:aS
niet betalen	dp"3
niet betalen domiciliër	g><A
niet bij	G5e-
niet dan	::Ah
niet dan loopt	LJaB
niet dat	@>WQ
niet dat u	@>WQ
niet door	9d<S
niet door dus	GbFA
niet eens met	HD@b
niet gedekt	>@f:
niet gedekt door	>@f:
niet gelukt	%?Y[
niet geïncasseerd	BIaG
niet helemaal	:?l4
niet helemaal bij	:Ag@
niet het	3XQS
niet in	*HJe
niet in reken	BbAA
niet in uw	@Fe;
niet langer	3bS?
niet mee	B@PY
niet meer	EaAS
niet meer ingehouden	<DdD
niet meer open	aK;;
niet meer te	IaAH
niet meer verschuldigd	bZ38
niet meer via	<Df>
niet met	;>fG
niet mogelijk	6;r2
niet na	hH6H
niet nagekomen	IFa@
niet nagekomen afspraak	IFa@
niet of	HJ>d
niet ontvangen	#AkT
niet op	'aNS
niet op de	??l3
niet over	~@%:
niet over te	lB>:
niet overmaken	kG7@
niet overschrijven	g@6;
niet te	nS%=
niet te betalen	eY*/
niet te doen	YHW>
niet van	G1aI
niet van je	4>m8
niet van u	h<5L
niet van uw	.Es;
niet vergo	<Am-
niet vergo door	<Am-
niet verrekenen	FCd<
niet verrekenen met	FCd<
niet verschuldigd	-z+1
niet verwerkt	E;h;
niet verzekerd	A9h9
niet verzonden	Bs6%
niet via	/Cu3
niet via automatische	5Nn>
niet voldaan	"%{T
niet voor	G7gA
niet voor te	eD<@
niet voor u	3Kp8
niet zelf	n:,S
niet zelf betalen	e?<?
niet zelf overmaken	jJ:4
nietig	.x0+
nieuw	RCb;
nieuw _ ¤	RDc:
nieuwe	Pi,P
nieuwe bedrag	bHG<
nieuwe factuur	Bf?=
nieuwe reken	AfD7
nieuwe seizoen	?FSV
nieuwe termijnbedrag	BJAa
nieuwe volgt	9hC6
night	S4GW
night _ #	;I@j
nihil	ay""
nil	ml8"
nil _ pay	ab75
nil to	ab75
nil to pay	ab75
nine	AD?c
ninety	JH@a
ninguna	j5-T
ninguno	n@15
ningún	gY,G
ningún ingreso	_?EJ
ningún trámite	aGCG
nix	aJBE
nl	a:<L
nl #	a?>N
nl _ #	ZA?M
no	<UKa
no #	V46j
no # #	[5.W
no # which	G>bA
no :	8>Ja
no _ !	<A<d
no _ #	T7TO
no _ :	b:9Y
no _ a	&Oa^
no _ abonar	aa;F
no _ accept	F>OU
no _ admiten	K?E_
no _ al	Y1YK
no _ anula	JCa?
no _ appli	fW@6
no _ by	FGBa
no _ cobra	;s2,
no _ cobro	@m90
no _ como	9Pf8
no _ con	BEl/
no _ cuota	Hc:I
no _ debe	[X:1
no _ debit	-AV^
no _ derecho	9JTT
no _ descuenta	:BhB
no _ diferencia	;LeC
no _ done	EX;S
no _ due	<|,"
no _ el	,>iJ
no _ esta	8[X?
no _ este	T9YD
no _ factura	EN^3
no _ falta	gF;8
no _ fee	Ec5K
no _ ha	47kH
no _ hace	9CaV
no _ has	4Me@
no _ hizo	KaA?
no _ hold	I<RR
no _ importe	?f:A
no _ is	V^E@
no _ la	%AY]
no _ las	<8x#
no _ le	EeC6
no _ nada	y,"P
no _ necesario	]^8=
no _ need	cCD<
no _ ningún	Ze3B
no _ no	:77l
no _ nuestro	@FMY
no _ on	6Rg7
no _ paga	4=X[
no _ pagada	>Bd?
no _ pagado	;Bf;
no _ pago	6n;7
no _ pague	Ef@3
no _ pays	?Bf?
no _ podido	;Dn7
no _ por	39r0
no _ pudo	>Dj<
no _ que	T^@D
no _ recibido	6aMP
no _ recibo	n56)
no _ requir	[e82
no _ se	M=RS
no _ stand	Ig::
no _ su	8Z[?
no _ tenga	GaA>
no _ than	SF<[
no _ this	ObJ4
no _ to	pG16
no _ transferencia	oA47
no _ un	FZ=O
no _ una	C[=O
no _ válido	Y?GW
no _ was	E?K[
no _ which	G>bA
no abona	k;89
no abona la	;IcJ
no abona nada	jE3C
no abonar	iT4F
no action	_;a-
no adherido	"AkW
no alcanza	/;q6
no alcanzó	8Ii@
no balance	Xb:8
no cancela	EGi9
no card	9;j:
no cash	A@:f
no change	HBd<
no charge	Ky"?
no charge to	aO:@
no check	aC9J
no check need	bG><
no claim	@IQW
no completado	??g6
no consta	7Bm3
no constituye	Dj76
no corresponde	=^@M
no cubierta	<Ad?
no cubierta por	<Ad?
no cubre	*2sC
no cubre este	<De<
no de	?D8g
no debe	dO51
no debe abonar	aa;F
no debe nada	h9E4
no devuelta	AD9f
no direct	-AV^
no direct debit	-AV^
no domiciliado	+5y)
no es	Oj4H
no es necesario	]^8=
no es un	FZ=O
no es una	C[=O
no es válido	a@;[
no está	"@~7
no está al	"E~2
no exception	KE@a
no fee	JS;X
no fee is	L]?N
no further	QaG?
no gap	aAB@
no ha	)>v,
no ha pagado	;Bh6
no hace	gE7E
no hace falta	gF;8
no hacerlo	EG?b
no haga	pU/2
no haga transferencia	oA47
no hay	IY;T
no hemo	/=gP
no hemo podido	;Dn7
no hemo recibido	8@RZ
no incluido	-9t=
no incluido en	7?eM
no incluye	?>PX
no la	=^O4
no later	SF=Z
no later than	SF=Z
no le	.[W3
no lo	2aQR
no longer	%lV@
no longer accept	F>OU
no longer hold	I<RR
no longer pays	?Bf?
no longer stand	Ig::
no mandate	=@j1
no me	9RQV
no me ha	KGh5
no money	Fa>L
no need	jJA5
no need to	jJA5
no nos debe	aL=9
no paga	^9Z5
no paga la	;Co3
no paga nada	hG4G
no pagar	tf"%
no pagar en	dI:G
no pague	da(Q
no pague esta	Ef:D
no pague este	cE:H
no paso	=Eh?
no pasó	>Lf=
no payment	Lt9+
no payment due	<u4#
no payment is	[Z8=
no payment requir	AbDC
no podrá	86cP
no proceda	gC7E
no procede	<eH1
no procede su	?b?B
no pudimo	.As:
no queda	aZ6B
no queda nada	aB?H
no refund	F@JZ
no regularizar	JJe9
no regularizar su	JJe9
no requiere	Pb8<
no requiere pago	<fCB
no se	%aYL
no se admiten	K?E_
no se anula	JDa?
no se cobra	Fj>2
no se descuenta	:BhB
no se ha	5EXU
no se hizo	KaA?
no se la	FcD7
no se le	EeC6
no se pudo	>Dj<
no show	<Lt"
no show #	G@f:
no sirve	B[P<
no suspende	B?NY
no suspende la	KHaA
no te	gU3E
no tendrán	@KH[
no tenemo	E@i3
no tenemo su	E@i3
no tenga	<WWJ
no tenga en	<WWJ
no tien	aE9S
no tien que	eF:<
no tiene	rM"B
no tiene que	W^9F
no tienen	2Ho@
no tienen que	2Ho@
no una	__;9
no use	aMCE
no válido	Ud3.
no válido para	^O;C
nobody	DDAc
noch	.E]Z
noch #	?CTT
noch :	HJ>d
noch _ beglichen	:BfA
noch _ bezahlt	CCj1
noch _ bitte	]LL>
noch _ entrichten	A;PY
noch _ rechnung	EaP>
noch _ zahlen	UR>W
noch _ zahlung	5>p-
noch _ zahlungseingang	HDg6
noch _ ¤	@BQV
noch einmal	V_1T
noch immer	EF>c
noch keine	9]X5
noch keinen	HDg6
noch keinen zahlungseingang	HDg6
noch nicht	/YUL
noch nicht beglichen	:BfA
noch nicht bezahlt	CCj1
noch offen	=?PY
noch selbst	HObD
noch vor	BH=b
noch zu	V0JU
noch zu entrichten	A;PY
noch zu zahlen	X8@X
noche	DBd>
nochmal _ bitte	WKX?
nochmal ein	WKX?
nochmal ein bitte	WKX?
nodig	@P9a
nog	:>jK
nog #	c?3N
nog _ #	5BSZ
nog _ :	o1H)
nog _ betaald	<3aM
nog _ betalen	P.SO
nog _ dagen	EM:f
nog _ ontvangen	/IpB
nog _ over	a@Q8
nog _ verwerkt	I<d?
nog _ voldaan	/3fR
nog _ voldoen	_DR+
nog _ ¤	B<I_
nog even	[Na;
nog geen	F>TW
nog iets	7>g>
nog niet	"VfM
nog niet betaald	<3aM
nog niet ontvangen	/IpB
nog niet verwerkt	I<d?
nog niet voldaan	/3fR
nog open	Q6NT
nog open :	dBV.
nog te	Y.Z?
nog te betalen	P,SO
nog te voldoen	_DR+
nog twee	9DcC
nog zelf	=Ml<
nog zelf over	CNbB
nog ¤	6@XS
nog ¤ #	6@XS
nog één	IF?a
noi _ la	>K_I
noleggio	Q5LZ
noleggio fattura	Y=Y6
nom	8@]O
nom de	AJ:f
nombre	5PI_
nombre _ propietario	A[:W
nombre de	=9WW
nombre del	;W;]
nombre del propietario	A[:W
nome	67Tg
non	-UdM
non _ #	F7fK
non _ :	(8cN
non _ a	D8dB
non _ accettano	L;j9
non _ addebitato	?Df<
non _ alcun	aM:?
non _ allo	lH6A
non _ ancora	?HNY
non _ andato	*E_Y
non _ anticipare	aJ?E
non _ bonifici	kB6=
non _ chiedo	@g@8
non _ come	A_T:
non _ compreso	>>YR
non _ con	@ENY
non _ conto	5YSN
non _ da	@@l-
non _ dalla	6<j:
non _ deve	ZR=7
non _ domiciliata	FEe:
non _ dovuta	Fg9A
non _ dovuto	]Z<B
non _ en	,bWF
non _ essere	?HkB
non _ fare	a;>M
non _ fattura	Kf<C
non _ gli	JKh5
non _ ha	C7k?
non _ il	a:4e
non _ in	[5W;
non _ l'obbligo	LK^?
non _ le	?aPA
non _ nell'addebito	@DeB
non _ niente	e<?J
non _ nulla	u./<
non _ paga	AcC2
non _ pagata	Wh%]
non _ pagato	8Ri-
non _ par	:Ao3
non _ passata	FBg8
non _ per	5k?G
non _ più	+WUS
non _ potuto	A<h=
non _ questa	?^V4
non _ questo	YB>Z
non _ richiesta	Ic>D
non _ richiesto	8h=>
non _ ripresentato	HMaA
non _ risulta	4AcL
non _ saldata	G@g?
non _ saranno	I<n.
non _ stata	,4Ya
non _ stato	?FdH
non _ ticket	<DiB
non _ una	Kj9;
non _ valido	La@B
non _ versare	aDAJ
non _ à	FHc;
non _ è	Jd:K
non abbiamo	:CXS
non acquittée	"0~*
non ancora	;9m8
non ancora saldata	KEdC
non andato	XHP8
non andato a	XHP8
non attiva	">Z[
non attiva :	=N=e
non attivo	"?Oc
non autorizzato	?FaD
non avenu	EdA:
non avenue	Gc?H
non basta	7<l<
non c'è	f5>P
non cambia	E?fB
non chiediamo	f@@5
non ci	gK<B
non ci deve	ZR=7
non ci risulta	4AcL
non coperta	?Ce;
non copre	@?f6
non costituisce	Gm5>
non costituisce fattura	Kg;C
non costituisce richiesta	Ic>D
non deve	dG7I
non deve anticipare	aJ?E
non deve fare	Y<EP
non deve pagare	UZ?G
non deve versare	aDAJ
non disdetta	K=i:
non domiciliata	;BeC
non dovuto	?dD3
non débitée	C7i7
non décommandé	F>VT
non effettuare	;dCM
non effettui	VY<F
non eseguito	Hc>?
non esente	54r.
non faccia	pA1=
non faccia bonifici	kB6=
non facciamo	LMd>
non facciamo addebiti	LMd>
non ha	39mD
non ha potuto	B=f=
non hanno	-Et<
non il	b=I/
non la	@;bL
non le	9^R<
non mis	>Z<W
non mis en	>Z<W
non occorre	fGD?
non oltre	HI=d
non oltre il	GJ=e
non paga	]4HM
non paga il	2NlN
non paga più	7>m8
non pagare	er",
non pagare allo	nH0J
non pagata	2/s6
non pagato	36lA
non paghi	FeA:
non paghi questa	Ig9C
non payment	B5aU
non pensi	MLaA
non pensi più	MLaA
non più	-jG9
non più valido	La@B
non pris	8?l;
non pris en	8?l;
non présentation	HPY7
non présentée	EGa?
non può	<AMa
non può essere	AIk5
non remboursé	IAd>
non richiede	aO8=
non riconosciuto	8;l4
non riscosso	24]Z
non risulta	,?Na
non risulta pagato	:Fj4
non riuscito	);{2
non riuscito :	=JbF
non sarà	=FaT
non sarà ripresentato	HMaA
non serve	cM>F
non si	@XQG
non si accettano	L;j9
non si è	Jd:K
non sono	KIa@
non sono in	3JiA
non sospende	D@_I
non sospende il	FDg:
non sospende l'obbligo	LK^?
non souscrit	>CF_
non surtaxé	KB>a
non tenerne	L_H>
non tenerne conto	L_H>
non tenga	6K]O
non tenga conto	6K]O
non usi	hI;8
non utilizzare	ef,5
non utilizzare il	jE6@
non utilizzare per	;h;:
non utilizzi	ZIQ>
non va	jl#+
non va pagata	[j-4
non vale	A_T:
non vale come	A_T:
non valido	D^K6
non valido per	Ge<A
non validé	HH?a
non vanno	<k76
non versare	^E>X
non viene	.<nF
non è	+XYP
non è andato	*E_Y
non è compreso	>>YR
non è domiciliata	FEe:
non è passata	FBg8
non è più	>^S<
non è richiesto	:e@@
non è stata	,4Ya
non è stato	?FdH
non è una	Kj9;
none	C9Oi
none #	/>*~
none _ #	?KEe
none on	8JcF
nonna	VEW8
nonostante	HE<e
nonpayment	GH?_
nooit	=XKR
nooit meer	HFd;
noon	EJCc
noor	<>Cf
noord	@@=e
nord	A<Bb
noreen	CBBa
norma	<D2n
normal	_?=L
norte	CAFd
northbound	8EEg
northern	:;Cg
northfield	m=86
northfield _ trust	n?81
northfield school	SEX9
northfield school trust	SEX9
nos	TE5d
nos _ devuelto	6>UY
nos _ directamente	cF<@
nos _ el	4BVa
nos _ nada	^J;I
nos _ paga	dL;E
nos _ que	DJc>
nos abona	_JJ<
nos consta	8Co/
nos debe	ZL;L
nos debe nada	aL=9
nos ha	W?GW
nos ha devuelto	6>UY
nos lo	mI39
nos lo paga	dL;E
nos soin	_I:R
nosotro	GE1i
nostra	9aFM
nostra fattura	CZ<W
nostra lettera	=aT9
nostri	A@Ca
nostro favore	:CaF
not	3N[X
not _ a	kE3?
not _ ahead	JXU=
not _ and	IFa?
not _ bill	S|5"
not _ by	-@fO
not _ cash	7EV]
not _ charg	8ag(
not _ deduct	LLd>
not _ demand	Ho2:
not _ direct	];LK
not _ from	aY:E
not _ in	-8a]
not _ invoice	Di@5
not _ it	@VTP
not _ money	VH@U
not _ on	F[];
not _ paid	7ADc
not _ pay	ND[?
not _ payment	ab1J
not _ place	F]O?
not _ real	La@C
not _ receiv	>Dp3
not _ request	eS/<
not _ settl	49k7
not _ tax	ACd2
not _ than	IJBa
not _ the	(GhI
not _ this	3>w6
not _ to	+OYS
not _ up	8B?h
not _ vat	><g8
not _ with	LH?_
not _ yet	B]M9
not _ you	fM:;
not _ your	C@aI
not _ ¤	;_IT
not a	Ug@7
not a bill	X~"'
not a demand	Ho2:
not a real	La@C
not a request	eS/<
not a tax	ACd2
not a vat	><g8
not an	Ek5:
not an invoice	El58
not be	8CaL
not be deduct	LLd>
not been	&@aW
not been charg	9]d)
not been paid	8DI_
not been receiv	?F_I
not bulk	AEf;
not bulk bill	AEf;
not collect	TGP=
not cover	#@|4
not cover by	1Ej?
not cover the	IKc;
not cover this	FKa@
not currently	<FfA
not currently pay	<FfA
not enroll	0>RV
not enroll in	=F_F
not for	>d7O
not for payment	Af=9
not go ahead	JXU=
not had	MICa
not have	FZU;
not have to	FZV8
not in	JD@a
not includ	8FYV
not issu	Bo:-
not later	IJBa
not later than	IJBa
not leave	;K_P
not paid	=;x/
not paid on	MMa>
not paid yet	F@aD
not pay by	?Gq1
not pay this	BZa5
not receive	JLaA
not receive your	JLaA
not remit	bH:2
not renew	FXa7
not return	G=7i
not send	_B7P
not send a	gL;<
not send cash	8FX[
not send money	VH@U
not send payment	dJ>:
not settl	G?b@
not take	9aaA
not the	;=WU
not to	SD[@
not valid	EaA>
not valid for	DaBB
not yet	3JTU
not yet receiv	LJm2
nota	NSU@
nota #	4=4k
nota _ #	;XMI
nota _ betaald	bM>M
nota _ credito	<bP/
nota _ crédito	7rG#
nota _ de	R9aI
nota _ in	>ITT
nota _ niet	DdAF
nota _ ons	ALeB
nota _ u	7dR<
nota _ uw	FIaC
nota _ zelf	FIaA
nota _ zero	>HdA
nota aan	BMaK
nota aan ons	BMaK
nota betaalt	AMcG
nota betaalt u	AMcG
nota de	2qL"
nota de crédito	7rG#
nota di	9hN*
nota di credito	<bP/
nota maar	DIa0
nota op	6>eJ
nota van	V3[I
nota van #	G7^O
nota volledig	aGAF
nota voor	RF>[
nota zelf	8@RW
nota ¤	>HcB
nota ¤ zero	>HdA
nota's	::Lb
notaio	^AS3
notanummer	DE?a
notarial	B;Ff
notarkosten	VEW;
notaría	a>BF
note	3eCG
note #	;72l
note :	Cb9I
note _ #	5IaN
note _ crédit	?u?(
note _ invoice	@m63
note cn	=Y[7
note cn #	=Y[7
note d'honorair	MS.a
note de	?u?(
note de crédit	?u?(
note du	DG^<
note du #	DG^<
note for	ET<U
note that	d>;G
noth	{g&"
noth _ due	Rg<8
noth _ is	Xf:4
noth _ pay	ea)-
noth _ to	rD11
noth _ you	cJBD
noth for	aa?6
noth for you	eLD?
noth further	fa07
noth further to	hFC8
noth is	Nk57
noth is due	Fh=:
noth left	gJ5C
noth left to	gJ5C
noth outstand	Z8]4
noth to	i_&1
noth to pay	ea)-
notic	BAAe
notice	3OJ_
notice #	AEAh
notice # #	CEBf
notice :	A=M_
notice : #	GLCb
notice _ assessment	A?_C
notice _ been	Kc>@
notice _ cancellation	KD6g
notice _ fine	LL?b
notice _ on	=f;;
notice _ termination	LJa>
notice before	MI@_
notice charg	IJaA
notice date	FKFa
notice fee	LI?^
notice for	GHDc
notice has	Kc>@
notice has been	Kc>@
notice hw	GA?b
notice hw #	GA?b
notice in	NN@a
notice is	J]5T
notice no	GI<a
notice of	=:PY
notice of assessment	A?_C
notice of cancellation	LF8e
notice of fine	LL?b
notice of termination	LJa>
notice stand	G4j7
notice to	BFHa
notice tw	W@V:
notice tw #	W@V:
notice will	D?YO
notice wk	@]Y<
notice wk #	@]Y<
notifica	==OX
notifica _ #	GGBa
notifica ¤	GGBa
notifica ¤ #	GGBa
notificación	?BSU
notificada	GaO=
notification	X>TI
notificato	BC;h
notre	/QbK
notre _ d'honorair	^I>T
notre _ de	HY=N
notre _ du	;FS[
notre _ est	Bd<<
notre compte	@ISY
notre facture	@IF]
notre facture du	DS;Y
notre faveur	1@_T
notre huissier	E>f8
notre note	W=YK
notre note d'honorair	^I>T
notre passage	bGB@
notre relance	Dd<;
notre site	9EfC
notte	C>Ac
nous _ #	Z?7Z
nous _ annulé	]>W9
nous _ au	<h9;
nous _ aux	Ic<@
nous _ bien	aBO5
nous _ directement	iG==
nous _ donc	6aXE
nous _ encore	@HWP
nous _ la	b?L7
nous _ parvenir	HKEa
nous _ plus	VT@I
nous _ pouvon	H>aG
nous _ prion	?IQZ
nous _ que	?FaB
nous _ rembourseron	AEf;
nous _ revenu	@IaA
nous _ rien	_:_;
nous _ votre	T@DT
nous _ à	<dAC
nous avon	X8IV
nous avon annulé	]>W9
nous avon bien	ZFM6
nous devez plus	VU@G
nous en	<ZRI
nous encaisseron	]I?K
nous encaisseron #	cJ??
nous est revenu	@IaA
nous faire parvenir	HKEa
nous n'avon	9@ZQ
nous n'avon pas	@BWP
nous ne	>7bN
nous ne pouvon	H>aG
nous renonçon	3v1-
nous renonçon au	=h<7
nous renonçon aux	Ic<@
nous renonçon à	<eD>
nous retiron	@o/6
nous retourner	EDk9
nous règle	lG;9
nous régler	?F=d
nous réglon	RIX?
nous réglon le	RIX?
nous un	=Bh9
nous verse	bE@E
nous verser	AHe9
nous versera	cK@A
nous vous prion	?IQZ
nous vous rembourseron	AEf;
nouveau	S4l6
nouveau _ est	GGbB
nouveau montant	UBf1
nouveau montant est	GGbB
nouvel	A];Z
nouvel avis	Ja?M
nouvelle	Ad<F
nov	<IP_
nov # #	?FBf
nov # :	CO<f
nov # ¤	^@^8
nov _ #	;E@j
nov _ :	CO<f
nov _ ¤	]@]:
november	-;6y
november #	DE:l
november _ #	CE9l
november _ december	>Dh:
novembre	;N(z
novembre #	<;5r
novembre _ #	KF<d
novembre _ :	HL<e
novembre e	HE>d
noviembre	@99m
noviembre y	GL>c
now	1LWY
now _ #	BH9h
now _ by	:Dl9
now _ to	/AkA
now _ you	HJf=
now _ ¤	@<QY
now a	?EWV
now ask	KJaB
now due	96R_
now fall	=GdA
now fall to	=Gd@
now nil	<l34
now owing	7>VS
now payable	9?o2
now payable by	:Kj9
now your	?JbD
noé	DCCa
nr	@W<[
nr #	C[@R
nr # #	.ZEQ
nr # bitte	BAdC
nr # h	JAGa
nr _ #	.X@U
nr _ bitte	BAdC
nr _ h	JAGa
ns	aa<?
nsf	=@p.
nsw	CBDa
nu	0OFa
nu niet	GY8T
nu opeisbaar	ACb@
nuestra _ del	Gc?A
nuestra _ le	^?BM
nuestra empresa	^?BM
nuestra empresa le	^?BM
nuestra factura	Hd@<
nuestra factura del	Hd@<
nuestro	2&fW
nuestro favor	9EVQ
nuestro recibo	@FMY
nueva _ de	D=dK
nuevamente	29dR
nuevo	55[U
nuevo _ #	@EaH
nuit	6=Zd
nul	oW%5
nul _ non	EdA:
nul et	EdA:
nul et non	EdA:
nula	5u5+
nulfactuur	7p80
null	FaB@
null _ void	FaB@
null and	FaB@
null and void	FaB@
nulla	~Z"+
nulla :	aJDD
nulla _ dovuto	Ie>?
nulla _ nostra	=aT9
nulla _ pagare	jc%>
nulla da	hf"<
nulla da pagare	jc%>
nulla la	=aT9
nulla la nostra	=aT9
nulla è	Ua;;
nulla è dovuto	Ie>?
nulle	Eb8U
nulle _ non	Gc?H
nulle et	Gc?H
nulle et non	Gc?H
nullo	6qE,
number	(D;v
number #	>L<b
number :	FFDc
number _ #	>V?Y
number _ payment	<M>f
number and	HKf9
number of	<L=h
number of payment	<M>f
number with	GJ=b
numero	05>r
numero _ #	EKHa
numero verde	@B[Q
numerosa	A_K8
numerosa _ categoría	EMY@
numerosa de	EMY@
numerosa de categoría	EMY@
nummer	5IEc
nummer #	A]?O
numéro	;7(x
numéro _ commande	BIDa
numéro de	=A<g
numéro de commande	BIDa
numéro fiscal	DCCa
nun	C;cE
nuora	b:T/
nuoto	aa8:
nuova	BeAH
nuova _ non	Kb>H
nuovo	3JfF
nuovo _ ¤	G?d=
nuovo importo	A9i:
nuovo importo ¤	G?d=
nur	<ai4
nur _ die	E@bG
nur _ diese	LCg6
nur _ ihre	W]6:
nur _ ihrer	Rc;>
nur _ information	Pf88
nur _ kenntni	i>:>
nur _ teil	7Gl7
nur _ wenn	EDb?
nur _ zollzwecke	Ab?@
nur an	IIa@
nur die	:ZTJ
nur diese	J0oF
nur dorthin	B<f;
nur einen	DIb@
nur einen teil	DIb@
nur für	Of:8
nur für die	G@^O
nur für ihre	W]6:
nur für zollzwecke	Ab?@
nur mit	?>;f
nur nach	A;MX
nur noch	F@cG
nur zu	Rc;>
nur zu ihrer	Rc;>
nur zum	9HV[
nur zur	]h51
nur zur information	Rb=<
nur zur kenntni	eA??
nuria	?=@c
nurs	Y4:V
nurs home	^?@I
nursery	@>@f
nutzen	BBd:
nutzen _ das	DGa?
nutzen sie	DGa?
nutzen sie das	DGa?
nv	T==X
nº	^5:K
nº #	_8<I
nächste	^:5T
nächste _ #	hG7D
nächste _ :	[F>L
nächste abbuchung	gI?9
nächste abbuchung #	dJA=
nächste hu	;JFd
nächste rate	=IVV
nächsten	Z@b-
nächsten _ eine	;XTI
nächsten _ von	cL@E
nächsten rechnung	DBh=
nächsten tagen	cV==
né _ #	CFHa
né le	CFHa
né le #	CFHa
néant	rIB%
nécessaire	oA/@
née	9>_a
née _ #	?IGb
née le	?HEc
née le #	?IGb
nómina	x6?"
nómina :	cF@7
nómina _ en	:Hi<
número	6<Pb
número _ cuenta	ABj3
número _ factura	JI>_
número de	2=Ta
número de cuenta	ABj3
número de factura	JI>_
o	"6Ly
o _ cualquier	MNd:
o _ dall'area	@Hd@
o _ en	=MAc
o _ in	>L[T
o _ l'app	ML;e
o _ mecánica	C@e<
o _ poste	ANg8
o _ transferencia	@K:h
o _ tre	;Hi8
o a	GIg7
o alle	ANg8
o alle poste	ANg8
o cajero	ALg6
o con	8FMd
o con l'app	ML;e
o d	CIb?
o e	HG?a
o en	?CNZ
o en cualquier	MNd:
o in	:FbD
o in tre	;Hi8
o parcialmente	KGa>
o por	?G4n
o por transferencia	@K:h
o tarjeta	=M9f
obbligato	><Af
ober	A>=f
oberaabach	<BId
obigen	NFY@
obigen betrag	NFY@
objection	EB<h
objekt	:BFj
objekt :	?HHd
objet	4s'L
objet :	=V0b
objeto	ECGa
oblig	KNBa
obligación _ pago	GaM?
obligación de pago	GaM?
obligatoire	BB@c
obra _ #	;JUW
obra _ el	e>7B
obra social	^=J;
obsèqu	XE<X
occorre	cFW5
occulta	>ZP=
occupanti	DIDd
occupez	aDCD
occupez _ rien	aDCD
occupez de	aDCD
occupez de rien	aDCD
occupier	>eB<
ocho	GKdA
ocho semana	IMaA
ochoa	BBBd
ocmw	d%j,
ocmw _ de	^<R5
ocmw komt	A@j4
oct	XE<W
oct #	YD=T
oct # #	=ILd
oct _ #	=ILd
october	<<Bp
october #	6E?p
october you	aOG@
octobre	G>Pa
octobre #	:G9l
octobre # :	CM<e
octobre :	T@U9
octobre : prélèvement	GEa3
octobre _ #	aI=H
octobre _ :	=LQW
octobre _ prélèvement	GEa3
octubre : #	,IaZ
octubre _ #	,Ha[
od	GE@_
oder	"1fV
oder _ karte	CM?a
oder ebill	DLaA
oder lsv	FOaC
oder mit	CM?a
oder mit karte	CM?a
oder paypal	>Kd:
odile	BACd
oelze	>KGd
of # #	a9MF
of # :	<NCc
of # april	XA_;
of # february	Y^?A
of # june	JYU?
of # may	e9P7
of _ :	T<:Y
of _ april	_@]8
of _ balance	GHa@
of _ bank	KL>a
of _ bill	Fc_,
of _ by	eMM;
of _ charge	:Th2
of _ cheque	CGi7
of _ cost	@Kb>
of _ de	[DX=
of _ deposit	aLFA
of _ donat	=i?6
of _ february	Y^?A
of _ for	AF8h
of _ from	=@cG
of _ het	DK>d
of _ invoice	eLDE
of _ is	H[Z?
of _ june	JYU?
of _ may	e9P7
of _ next	DbK7
of _ no	>OdF
of _ notice	FL=h
of _ order	Q;c3
of _ original	ML5k
of _ pay	^IT<
of _ payment	P;d9
of _ placement	VKW>
of _ rent	fLU1
of _ so	CH=h
of _ student	_?;H
of _ to	cK7M
of account	67fL
of assessment	>@]F
of assessment #	GKAe
of bill	:EIa
of book	e<c.
of cancellation	LF8e
of cancellation for	MI<b
of claim	G[7Z
of completion	LK=b
of december	?LHd
of earning	PL_:
of earning order	ULY=
of een	=Fi8
of fine	LL?b
of grace	GI>d
of hour	>d@;
of in	7IeI
of invoice	Ed]-
of invoice #	JfN2
of issue	DMGc
of january	@JHf
of january #	BMMa
of met	>He>
of met de	>He>
of other	KKaA
of our	GEbA
of payment :	eG5@
of service	;Cj<
of service #	ENFa
of ten	[@Z7
of termination	LJa>
of termination :	LJa>
of the	T:PU
of the deposit	aLFA
of this	aOR@
of this bill	MH^?
of this invoice	lU1=
of this notice	GL=g
of this placement	VKW>
of this rent	ZLW=
of uitker	?MLY
of up	MN>c
of up to	MN>c
of us	EJDa
of via	=K9h
of which	EN=c
of you	DG>b
of your	aLU8
of your #	ZJN?
of your account	[D=P
of your bank	aNI?
of your cheque	CHd=
of your pay	^IT<
off	6ai7
off #	/_2R
off _ #	[a]0
off _ card	iH>;
off _ late	KDa?
off _ so	EZY9
off _ the	;c7Q
off _ ¤	7SaA
off agreement	YLT?
off by	Bc>@
off enroll	AJh7
off for	8E3m
off leav	DFbD
off leav ¤	DFbD
off on	aA9H
off on #	bD>B
off or	KLa?
off pay	3Ku,
off period	FYW=
off period so	G[Q@
off so	>_6W
off the late	KDa?
off this	B]S>
off to	DIFb
off what	aAZ3
off your	nH,=
off your card	eI?>
offen	2?^W
offen #	/K]S
offen # ¤	5Kl6
offen :	2?WO
offen : #	5Bk8
offen _ #	18_H
offen _ ¤	p=?'
offen ist	>hA4
offen sind	EEAa
offen zero	w=)0
offen zero ¤	w=)0
offence	6>:j
offence _ #	?DKd
offene	R1[@
offene posten	X7UD
offenen	c:E0
offener	T5XC
offener _ :	PDa:
offener _ zero	p@32
offener betrag	L6^@
offener betrag :	0Hg>
offener betrag zero	p@32
offer	<17q
offer to	B>Bd
offert	BzE"
offert _ la	D_E>
offert par	D_E>
offert par la	D_E>
offerta	9P4]
offerte	,xk"
offerte _ factuur	Md<H
offerte geen	Md<H
offerte geen factuur	Md<H
offerto	;j;4
office	7W;^
office _ #	?BFf
office _ at	FMf9
office _ phone	NMb>
office _ the	EABb
office _ to	NOb?
office before the	ONb>
office by phone	NMb>
office clos	FAMd
office copy	9o<0
office monday	OOc=
office monday to	OOc=
office or	UJa>
office or at	FMf9
office visit	FD<e
officier	D[Q;
officier _ justitie	D[Q;
officier van	D[Q;
officier van justitie	D[Q;
officina	=>7k
offre	2W_D
offre _ casa	HaF<
offre la	HaF<
offre la casa	HaF<
offset	f9>>
offset against	f9>>
oficial	A?@d
oficial de	B@Cc
oficina	1=Wa
oficio	a^8;
oficio con	cC?>
og	??<e
oggetto	;R3h
oggetto :	=;5n
ogni	R:NT
ogni anno	XL@T
ogni mese	fII0
ohne	)SHa
ohne _ gültig	G>QX
ohne bankeinzug	;Cl2
ohne berechnung	IcA;
ohne unterschrift	G>QX
ohne unterschrift gültig	G>QX
ohne weitere	IG=a
ohne wert	Ih?5
ok	:?9l
okafor	?>9i
oktober	L:J^
oktober #	?B@f
oktober :	SHX7
ola	CGFa
olave's	DIFa
olbia	9FGi
old	;5Di
olmedo	<=Bg
olmo	;;Ak
olmo #	ABIc
oltmann	@B;h
oltre	A?P^
oltre _ #	GG>c
oltre _ termini	GBg8
oltre i	GAf<
oltre i termini	GBg8
oltre il	GJ=e
om	?5Ta
om #	AE=g
om # uur	EHCa
om _ betalen	A?Cb
om _ ideal	IK:d
om _ u	=Ad@
om _ uur	DHCa
om deze	fA=<
om dit	aG:T
om dit bedrag	aL=J
om het	>JZX
om kwijtscheld	EP]@
om met	<D4m
om met ideal	IK:d
om te	<<=g
om te betalen	A?Cb
oma	mF>0
omaggio	2~D"
ombudsman	GJ;h
omdat	A@G_
omiso	=aKI
omiso de	>]Q7
omschrijv	=9=g
omschrijv _ prij	BA?b
omstreek	uB5/
omstreek #	eED=
omstreek # maart	aJG?
omstreek _ #	hK:9
omstreek _ maart	aJG?
on #	ZO?O
on # august	aH^3
on # december	JN2a
on # feb	LD>[
on # february	Q^7M
on # jan	GE<b
on # january	TA8X
on # july	aE=H
on # mar	=LGe
on # march	U@QL
on # may	jVJ"
on # nov	AIEe
on # november	SE@X
on # october	XH@O
on # september	Uc?>
on :	HH=a
on _ #	aB=W
on _ :	NA<a
on _ ;	9JcF
on _ after	eKE=
on _ already	HKc<
on _ and	aLEF
on _ as	aMGA
on _ august	aH^3
on _ back	>DUS
on _ before	@JBk
on _ bill	N6QY
on _ card	_D3N
on _ charg	oJ2=
on _ check	ZI<Q
on _ date	fJI8
on _ day	;CIb
on _ debit	RG]9
on _ december	HM2c
on _ document	Bc@@
on _ due	gL9@
on _ ending	JNa@
on _ expir	7Dj6
on _ feb	LD>[
on _ february	Q^7M
on _ first	BJDa
on _ has	TJW7
on _ house	;iB9
on _ jan	GE<c
on _ january	UA8W
on _ july	aE=H
on _ last	]K?M
on _ mar	=LGe
on _ march	U@QL
on _ may	jVJ"
on _ next	=I?h
on _ not	aG=C
on _ nov	AIEe
on _ november	SE@X
on _ october	XH@O
on _ of	T5e=
on _ own	^AS:
on _ payment	@KJ^
on _ phone	=FaS
on _ please	HMaA
on _ property	[JN>
on _ september	Uc?>
on _ shelf	GgE8
on _ so	=J^M
on _ statement	OHb<
on _ tariff	BIaA
on _ to	A;k5
on _ usual	fFE9
on _ visa	tG2.
on _ way	LaA@
on _ with	7C@i
on account	.=Qp
on account already	HKc<
on account for	>LBf
on and	YJ^?
on collection	?I^H
on completion	6Ir.
on delivery	SH]:
on direct	RG]9
on direct debit	RG]9
on est	_C;P
on february	a@?D
on february #	a@?D
on file	]2e-
on file charg	oJ2=
on file expir	7Dj6
on file for	YD^9
on file has	TJW7
on file please	HMaA
on friday as	aMGA
on hold	:;YZ
on it	3fV>
on its	NeC7
on its way	NeC7
on jan	@M@b
on jan #	@M@b
on january	QA=U
on january #	QA=U
on june	bLAC
on june #	bLAC
on march	bIH?
on march #	bIH?
on monday	RG>X
on no	[E=Q
on or	dJBH
on or after	eLF=
on or before	@JBk
on oublie	@cBB
on our	8dR?
on passe	dFB>
on payment of	aKFA
on purchas	KL;d
on receipt	65eI
on receipt of	88_O
on request	7;M[
on sunday	=DHb
on the	XN7V
on the #	cGS;
on the back	>DUS
on the card	VK9W
on the day	=C>h
on the due	gL9@
on the first	BJDa
on the house	;iB9
on the phone	@IaL
on the visa	bLAA
on their	_E<N
on this	OSa6
on this bill	X7a?
on this document	Bc@@
on this property	[JN=
on this tariff	BIaA
on thursday	CHCc
on time	+Bo=
on top	YL@N
on vous	_K>O
on your account	N:H[
on your card	]F@H
on your statement	PIc:
onbetaald	2/q5
once	%EiP
once _ charge	@I_H
once _ has	?DdD
once _ have	?HcF
once the	.Pm;
onder	JfQ;
onder _ #	Ik6;
onder _ eigen	8?XR
onder _ reken	W?T>
onder _ van	AIDc
onder fabrieksgarantie	W?T>
onder fabrieksgarantie reken	W?T>
onder garantie	Ha?A
onder rembour	Y9a.
onder uw	8?XR
onder uw eigen	8?XR
onder vermeld	AIDc
onder vermeld van	AIDc
onderhoud	a92[
onderlinge	C@B_
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	>B7l
onderwerp :	>B7l
one #	CMEa
one ?	IDbB
one _ and	HGEa
one _ on	aTD@
one _ the	Xf@2
one and	GBaG
one at	aLGA
one at the	aLGA
one instead	G8RX
one off	?Io+
one time	H?O]
one to	>JL]
one up	@^X8
one yourself	KIcA
oneri	>;8n
oneri di	AA=g
ongedaan	KfM0
ongegrond	D/q2
ongegrond verklaard	H8h=
ongeldig	4u4+
ongeluk	;bDG
ongeluk _ u	=^JL
ongeluk verstuurd	=^JL
ongeluk verstuurd u	=^JL
oninbaar	*n?5
online	==aP
online _ or	DNd<
online _ phone	JO:f
online _ the	BK>c
online at	]MW=
online betaald	sM+@
online by phone	JO:f
only	No;;
only _ a	Kl2A
only _ is	Ha@E
only _ payment	AcDD
only _ the	dBFC
only no	<c@H
only no payment	AcDD
only not	Kl2A
only not a	Kl2A
only the	@9s0
only this	Ha@E
only this is	Ha@E
onmiddellijk	G=^I
onorari	^AS3
onorario	Ra?=
onrechte	:l<6
onrechte _ u	@bDL
onrechte verstuurd	BeC;
onroerende	UIa6
onroerende voorheff	UIa6
onroerendezaakbelast	8<Ua
ons _ #	3;[a
ons _ :	0f0a
ons _ ;	VLS>
ons _ dan	>OcJ
ons _ het	=IaV
ons _ is	^A7S
ons _ meer	k2?@
ons _ verschuldigd	3k=A
ons _ zijn	IPaB
ons _ ¤	=KTU
ons af	aCS=
ons binnen zijn	IPaB
ons dan	HJ=a
ons de	RF@]
ons en	7Gl<
ons gemachtigd	RIY;
ons gemachtigd dan	>OcJ
ons honorarium	^IK@
ons niet	eN,E
ons niet meer	k2?@
ons niet verschuldigd	3k=A
ons nog	6<_M
ons op	a@7I
ons over	dG8H
ons ¤	;=XZ
ons ¤ #	;=XZ
ont	_]3>
ont été	bg'0
ontoereikend	14}'
ontoereikend _ te	?Eh9
ontoereikend bij	?Eh9
ontoereikend bij te	?Eh9
ontvangen	^4W<
ontvangen #	FB)c
ontvangen # #	4I5o
ontvangen _ #	G=SY
ontvangen _ dank	RMQ?
ontvangen _ mei	XHY;
ontvangen _ u	4Ml=
ontvangen dank	4Mm7
ontvangen dank u	4Mm7
ontvangen dit	AMIa
ontvangen hartelijk	RMQ?
ontvangen hartelijk dank	RMQ?
ontvangen op	CJa9
ontvangen op #	CJa9
ontvangen ¤	c?O)
ontvangen ¤ #	c?O)
ontvangst	<8_L
ontvangst _ uw	HDc:
ontvangst van uw	HDc:
ontvangt	4ac;
ontvangt een	=]NM
ontvangt u	3;t@
onze	.Z<f
onze _ is	@F?e
onze _ van	8ba7
onze factuur	I_K<
onze factuur van	I_E?
onze reken	A[;U
ook	%.9z
ook _ aan	>BXO
ook _ u	IFe6
ook als	IFe6
ook als u	IFe6
oostende	<BGg
oosterwaard	aG;F
op	RTX=
op #	_TL;
op # #	RbN>
op # december	S3.[
op # februari	Z6&]
op # geweigerd	9IbG
op # is	:JgA
op # januari	W8:W
op # juli	=@dC
op # juni	cFH?
op # maart	Y>9T
op # november	@C<f
op # oktober	HG<c
op # wordt	bM>G
op :	WA=a
op _ #	Bp@D
op _ :	QJ3g
op _ betalen	Ae=S
op _ borg	lH4@
op _ de	aIW:
op _ december	S3.[
op _ eerste	cIE;
op _ en	??<g
op _ februari	Z6&]
op _ geld	@?d<
op _ geweigerd	9IbG
op _ is	9IcL
op _ januari	W8:W
op _ juli	=@dC
op _ juni	dDDA
op _ kaart	3Bs&
op _ loon	QFg,
op _ maart	^=7P
op _ niet	+>m<
op _ nota	[@L?
op _ november	@C<f
op _ oktober	HG<c
op _ reken	@8Pe
op _ salari	bJ7T
op _ uitker	aI@E
op _ van	ZJX6
op _ verkoopopbrengst	^IK@
op _ vervaldag	[@W?
op _ verzoek	DAi6
op _ wordt	bM>G
op afbetal	?H?c
op de	W1VL
op de #	WA_*
op de eerste	cIE;
op de nota	[@L?
op de verkoopopbrengst	^IK@
op de vervaldag	bHEG
op het	7SVS
op naam	3>^a
op onze	9:=o
op onze reken	C@Bf
op pensioen	a>P:
op reken	W2^;
op reken van	g7J+
op salari	j;A7
op salari niet	=HbI
op te	?g6K
op tijd	@@OW
op uw	b:c"
op uw borg	lH4@
op uw loon	QFg,
op uw reken	SGX<
op uw uitker	aI@E
op uw verzoek	DAi6
op verzoek	DUW@
op vrijdag	A?Be
op vrijdag #	B?Cc
op woensdag	??=f
op woensdag #	AEEb
opdracht	P8IW
opdrachtgever	>7aU
opeisbaar	=?YR
open	I)]R
open #	=FCh
open :	c@M;
open : ¤	+Gg?
open _ #	"=hX
open _ the	MOb>
open _ zero	wJ&>
open _ ¤	)DaN
open again	8JdB
open balance	BA>c
open on	CMFa
open van	BBl3
open ¤	YCR?
open ¤ #	%FnE
open ¤ zero	wJ&>
openstaand	PG];
openstaand :	0FaE
openstaand : ¤	0FaE
openstaand _ #	?4h;
openstaand _ vorige	>HdA
openstaand _ zero	dY09
openstaand _ ¤	i2J?
openstaand bedrag	UVd"
openstaand saldo	O97g
openstaand saldo ¤	_9LA
openstaand van	>HdA
openstaand van vorige	>HdA
openstaand ¤	bSE3
openstaand ¤ #	?4h;
openstaand ¤ zero	dY09
openstaande	T-f1
openstaande _ :	Z=X.
openstaande factuur	@Ae6
openstaande nota	=Fd=
openstaande rekeningen	X<]-
openstaande schuld	Z=X.
openstaande schuld :	Z=X.
operación	W;U0
operación aceptada	nC2=
operador	h<3K
operazione	>-;t
opgehaald	<9Dh
opgeheven	58r.
opgemaakt	49Ap
opgenomen	<9;g
opgezegd	6E^M
opgezegd _ #	>eU+
opgezegd per	=;Q[
opgezegd per #	@Gh8
ophalen	MCc5
ophalen _ de	[IM:
ophalen van	[IM:
ophalen van de	[IM:
oplever	@KaC
opname	<AaN
opname :	5JhB
opname : #	5JhB
opname _ #	3DgK
opnieuw _ maak	ZGQ?
opnieuw aan	ZGQ?
opnieuw aan maak	ZGQ?
oppure	8CKf
oppure _ il	?NaK
oppure con	?OaJ
optez	ADq0
optez _ le	ADp/
optez pour	ADq0
optez pour le	ADp/
option	=B=i
opvang	>8]V
opvang _ #	CG=h
opzegg	82Ei
opzeggen	e5:U
opzegtermijn	W=3Y
opzegvergoed	B>Fb
opérateur	l971
or	=BMk
or #	=MeB
or # th	=Oe@
or _ #	eJ<F
or _ a	VJ8_
or _ account	?KRZ
or _ by	[M9Z
or _ card	FNi<
or _ may	HKb>
or _ of	LOa?
or _ office	MM8g
or _ on	?OaO
or _ order	=@QV
or _ payment	HOaA
or _ phone	LNAa
or _ reception	EJd;
or _ society	ANdG
or _ th	=Oe@
or _ the	>I.s
or _ us	AMcA
or _ you	NNa@
or a	IIBa
or after	eLF=
or after #	eLF=
or at	<FTU
or at reception	EJd;
or at the	FK6k
or before	@JBk
or before #	@KEi
or build	ANdG
or build society	ANdG
or by	GN8i
or by phone	LNAa
or call	AJfA
or card	DL?a
or cheque	>JYN
or credit	HNbA
or credit card	HNbA
or go	JMa?
or money	?BaO
or money order	?BaO
or online	?KWS
or pay	YJ9Z
or pay by	_O@O
or post	YK5a
or post office	MM8g
or transfer	=HCf
or your	@L@e
ora	8@_U
ora esigibile	BGa@
ora è	@HWS
orchard	@DFc
orde	bM=M
orden	L6g3
orden _ domiciliación	;Il=
orden de	;Ik?
orden de domiciliación	;Il=
orden permanente	b9H6
order	Z>QJ
order #	HA>^
order # #	NN@U
order _ #	j<9?
order _ by	8@eE
order _ cancell	Ld@=
order _ disregard	aIN9
order _ set	FNe;
order _ still	DLg9
order _ that	?LaE
order _ to	P;^>
order cancell	E_U6
order for	<IaO
order is	aF^0
order is still	DLg9
order number	CH=c
order on #	aKDA
order receiv	jH96
order receiv #	jH96
order so	?LaE
order so that	?LaE
order total	QD?^
order total ¤	QD?^
order was	Jd@?
order was cancell	Ld@=
ordinaria	7?;p
ordinarie	::T[
ordine	Q]7T
ordine annullato	9d@C
ordine è	Va@F
ordre	^9LC
ordre _ domiciliation	^II;
ordre de	NE>Y
ordre de domiciliation	^II;
ordre permanent	UA^3
ordur	=FEc
ore	+P?m
ore #	9>7r
ore di	2aW4
original	21v?
original _ #	=_5R
original _ of	F4i?
original _ offen	KEb<
original _ unpaid	KH^@
original noch	H@d;
original noch offen	KEb<
original wurde	?<i5
origineel	;9m6
origineel _ nog	HKd:
origineel staat	HKd:
origineel staat nog	HKd:
ornella	A>Bg
ort	K<aD
orthodontic	Y55Z
ortodoncia	da=6
ortodoncia _ #	f=7C
ortodoncia cuota	f=7C
ortodoncia cuota #	f=7C
os	Ki;1
ostheim	>=Ae
other	E;R^
other _ #	9J^^
other _ insurer	cG@<
other driver's	cG@<
other driver's insurer	cG@<
other side	YMQ@
other ¤	9K_]
other ¤ #	9K_]
otherwise	JB4f
otherwise we'll	SH@V
otra	>PMT
otra mitad	@Hc=
otra vez	YHX;
otro #	=G]P
otro conductor	WDU:
ottobre	A1Qa
ottobre #	::6m
ottobre :	WHW2
ou	&7Om
ou _ chèque	>LPV
ou _ espèc	CK8e
ou _ prélèvement	CNi4
ou _ sepa	>JPW
ou chèque	5J]R
ou de	GLc?
ou en	AH;g
ou en espèc	CK8e
ou par	6HJa
ou par chèque	>LPV
ou tip	:H[O
ou tip sepa	>JPW
ou virement	>KFb
oublie	@cBB
oubliez	69hB
oud	?a=H
oud papier	?a>G
oude	,4lD
ouder	H<^M
ouderbijdrage	]BM>
ouderbijdrage voor	aEL5
oui	h@9H
our	-[[Q
our _ :	?C@f
our _ detail	IGBa
our _ for	9ZTH
our _ forma	NDaA
our _ in	bI>B
our _ line	FKaL
our _ of	KVk+
our _ show	?CDa
our account	=SC_
our account of	JYU?
our automat line	MNf:
our bank	CIBb
our bill	ZaT-
our client	N?3f
our estimate	D<h;
our estimate of	D<h;
our invoice	BLaB
our letter	J]?M
our previou	L>bB
our pro	NDaA
our pro forma	NDaA
our record	@DG_
our record show	EF=b
our ref	BFDa
our ref :	BFDa
our request	=HaH
our request for	=HaH
our solicitor	KLd;
our website	BEaF
ours	CG6g
out	]O0U
out #	W=9O
out _ #	H<>_
out _ the	^?5P
out _ your	r@B1
out charge	D[X9
out of	u959
out of the	cE<E
out of your	yEC%
out on	2a>X
out on #	5GIl
out on the	?KL^
out the	@?_I
out to	=@?f
outside	BI@f
outstand	e&NF
outstand :	bAS8
outstand : ¤	"Cn>
outstand _ #	8N@i
outstand _ this	Z8]4
outstand _ ¤	"Cn>
outstand nil	h=6<
outstand on	c?8H
outstand ¤	c@:P
ouvert	C>9j
ouvré	aI<N
ove	==8h
over #	>];T
over _ factuur	EH<d
over _ maken	V?HW
over _ month	BG:g
over _ year	@LXR
over de	EJ;e
over het	P?ZJ
over te maken	V?HW
over the	@HRX
over to	SK>X
over voor	CKaC
overblijven	U8[<
overblijven _ :	SHX7
overblijven oktober	SHX7
overblijven oktober :	SHX7
overboek	L5y"
overboek _ machtig	CJaG
overboek geen	AIdE
overboek geen machtig	CJaG
overdue	&FWU
overdue :	@E9g
overdue account	JI@]
overgemaakt	b6[1
overige	=@f;
overleaf	9;]M
overmaken :	]M<Y
overmaken _ de	DM@a
overmaken _ machtig	BKaD
overmaken geen	BKaD
overmaken geen machtig	BKaD
overnight	aI@F
overpayment	F>G^
overschrijv	(8iG
overschrijven	_9P/
overschrijvingsformulier	ZBO7
overschrijvingsopdracht	B?Cc
overzicht	DZ?Z
owe #	7JaJ
owe # #	CK?f
owe :	2Nq2
owe : ¤	2Nq2
owe _ #	2DKk
owe _ for	a?T9
owe _ noth	i[?.
owe _ zero	oM27
owe _ ¤	'IgM
owe noth	eI9E
owe us	aY:?
owe us noth	i[?.
owe us ¤	8KDf
owe you	aAZ3
owe you for	aAZ3
owe ¤	ZE=a
owe ¤ #	5EQb
owe ¤ zero	oM27
owed	ET'n
owed :	AIBa
owed _ #	bM=G
owes	dZ44
owing	JN9e
owing :	L8UP
owing : nil	P:a.
owing _ nil	P:a.
owing _ zero	jA;4
owing ¤	j@::
owing ¤ zero	jA;4
own	T<ZE
own card	aIAB
owner	A9V[
owner :	@DbG
owner _ pay	VMU>
owner to pay	VMU=
oxxo	eH8N
oyelaran	CBGc
ozb	@@XU
où	??WW
p	D8Bk
p #	BFHa
p a	<>RY
pa	CKGa
pac	q7U"
pac _ el	KIbC
pac _ por	=DaB
pac _ se	bG?>
pac activo	cD@>
pac no	aAV8
pac rechazado	=DaB
pac rechazado por	=DaB
pacchetto	[>S@
pacchetto _ #	aCS<
pacchetto da	aCS<
pacchetto da #	aCS<
pace	9VUJ
pacht	X<AV
paciente	2CaU
paciente :	:95n
pack	298p
pack #	=BFa
package	X=k)
padr	YL=R
padre	T;aC
pads	A?@f
pag	c62B
pag #	Y==K
pag # #	Y==K
pag :	bA9B
pag _ #	Y==K
paga	u5H/
paga :	kI<9
paga _ #	UFc7
paga _ a	hK8<
paga _ deposito	2NlN
paga _ empresa	mF2<
paga _ il	3?aZ
paga _ l'assicurazione	bLA@
paga _ la	l-P)
paga _ licencia	WFQ?
paga _ luz	;Nj3
paga _ mano	?JcD
paga _ mese	7Jj?
paga _ mitad	@NaI
paga _ mutua	dN=@
paga _ su	iJ<6
paga a	J:E^
paga alla	?Af<
paga comunque	;Jn4
paga con	:Ao/
paga direttamente	aNDF
paga el	B>f9
paga en	+DmD
paga en mano	?JcD
paga entro	>Gi;
paga esta	bJ@B
paga este	q>4-
paga il	aEO1
paga il deposito	2NlN
paga in	e<E)
paga la	m8K+
paga la luz	;Nj3
paga la mitad	@NaI
paga la mutua	dN=@
paga nada	hG4G
paga non	7JP[
paga ogni	8Hi:
paga più	7>m8
paga por	_K<S
paga solo	9LhA
paga su	hK:=
paga tu	dDC:
paga tu licencia	WFQ?
paga tutto	gG<:
paga ¤	dM5O
paga ¤ #	dM5O
pagabile	+[j4
pagabile _ al	?F>g
pagabile entro	?8aE
pagabile fino	?F>g
pagabile fino al	?F>g
pagada	X3]>
pagada #	3GbY
pagada # de	>I]S
pagada _ #	MG8X
pagada _ de	>I]S
pagada _ su	aID@
pagada el	]F8I
pagada el #	]F8I
pagadera	-<s/
pagadera _ #	-<s/
pagadera el	-<s/
pagadera el #	-<s/
pagado	d5AK
pagado #	=I[a
pagado # ¤	OL_2
pagado _ #	;L[a
pagado _ bizum	fLH9
pagado _ de	,Eu0
pagado _ efectivo	gMB9
pagado _ este	PEf*
pagado _ la	Y@5U
pagado _ tarjeta	hK:A
pagado _ ¤	OL_2
pagado con	lK:;
pagado con tarjeta	hK:A
pagado el	7EcL
pagado en	mI65
pagado en efectivo	gMB9
pagado la	bI=K
pagado no	eJ?H
pagado por	v?0&
pagado por bizum	_LH?
pagado por la	fC=?
pagamenti	>:fG
pagamenti _ bollette	JMa=
pagamenti _ in	fG@8
pagamenti _ sono	3IaS
pagamenti _ zero	+<u<
pagamenti delle	JMa=
pagamenti delle bollette	JMa=
pagamenti non	3JiA
pagamenti non sono	3JiA
pagamenti sono	fG@8
pagamenti sono in	fG@8
pagamenti ¤	+<u<
pagamenti ¤ zero	+<u<
pagamento	]<RC
pagamento : addebito	qM4;
pagamento : bollettino	6Jj6
pagamento : bonifico	"EaW
pagamento : domiciliazione	aOAF
pagamento : mp	ULS>
pagamento : rid	sJ.:
pagamento : sdd	lI48
pagamento _ #	:U9l
pagamento _ :	gE<H
pagamento _ addebito	rM4;
pagamento _ bollettino	6Jj6
pagamento _ bonifico	"EaW
pagamento _ carta	XGP5
pagamento _ con	bM?B
pagamento _ domiciliazione	aOAF
pagamento _ il	:MdF
pagamento _ in	aJ@A
pagamento _ la	aN<S
pagamento _ mp	ULS>
pagamento _ polizza	F@m0
pagamento _ questa	c>H1
pagamento _ ricevuto	oG15
pagamento _ rid	uH-6
pagamento _ sdd	mI48
pagamento a	X@;]
pagamento a #	@K2o
pagamento avvenuto	2ClD
pagamento con	WFS1
pagamento con carta	XGP5
pagamento del	5Zh/
pagamento del #	7]a5
pagamento della	9Gj7
pagamento di	d<S.
pagamento di questa	c>H1
pagamento entro	;K=g
pagamento già	mE9/
pagamento in	D@cB
pagamento la	@<cH
pagamento la polizza	F@m0
pagamento non	8>fG
pagamento paypal	Z?U>
pagamento ricevuto	8=o%
pagamento richiesto	eJ1C
pagamento ¤	fJ8K
pagamento è	4UId
pagan	K8_K
pagando	-AU]
pagando entro	NI-r
pagano	;GSU
pagar #	49iI
pagar # ¤	49iH
pagar :	]A:Y
pagar : #	1DP]
pagar _ #	'<hN
pagar _ bizum	?G9f
pagar _ caja	CJd8
pagar _ cualquier	MM<c
pagar _ del	;BI^
pagar _ factura	;<i:
pagar _ tarjeta	<GTR
pagar _ ventanilla	fC<E
pagar _ zero	eI<>
pagar _ ¤	Z7a>
pagar _ último	EFb?
pagar ante	:DNZ
pagar ante del	<EVS
pagar con	<GOY
pagar con tarjeta	<GTR
pagar el	EFb?
pagar el último	EFb?
pagar en caja	CJd8
pagar en cualquier	MM<c
pagar en ventanilla	fC<E
pagar este	=Hi8
pagar hasta	ENDa
pagar la	8Mm6
pagar por bizum	?G9f
pagar por el	]HI:
pagar zero	pD<'
pagar zero ¤	pD<'
pagar ¤	W<[/
pagar ¤ #	4?q4
pagar ¤ zero	eI<>
pagare #	7APZ
pagare # ¤	7ASV
pagare :	5As3
pagare : #	<IbE
pagare : ¤	?Bp.
pagare _ #	"?uH
pagare _ banca	NN>a
pagare _ bonifico	BIaA
pagare _ contanti	JKk1
pagare _ il	?G]L
pagare _ la	HLf;
pagare _ posta	LL>b
pagare _ zero	~E"?
pagare _ ¤	a7MA
pagare al	@IVS
pagare con	,DkG
pagare con bonifico	BIaA
pagare con il	@Km0
pagare entro	CE<i
pagare in	3CYW
pagare in banca	NN>a
pagare in contanti	JKk1
pagare le	BJf=
pagare zero	oC31
pagare zero ¤	oC31
pagare ¤	fACF
pagare ¤ #	#BrL
pagare ¤ zero	~E"?
pagarla	0Rl'
pagarla usted	ILa>
pagarlo	.XcF
pagarse	ABp1
pagará	cD@>
pagaré	.Ar1
pagaré _ #	9Lg<
pagata #	=HPb
pagata # #	XLT8
pagata :	i=/]
pagata _ #	B=Oa
pagata _ comune	N6]B
pagata _ di	0Dq2
pagata _ il	a=FF
pagata _ non	UK;[
pagata con	^IL9
pagata con il	UJR@
pagata entro	@JVS
pagata entro il	@JVS
pagata il	C=Ra
pagata il #	==W_
pagate #	MJY;
pagate # su	MJY;
pagate _ su	MJY;
pagati	.KVY
pagato	g4T3
pagato _ carta	mA/H
pagato _ cassa	VKa6
pagato _ contanti	KKY>
pagato _ fattura	RIU6
pagato _ parte	?MUW
pagato _ sportello	cEF2
pagato _ tenga	IL_@
pagato a	?LQ[
pagato alla	^IT5
pagato alla cassa	VKa6
pagato allo	cEF2
pagato allo sportello	cEF2
pagato con	nA0D
pagato con carta	mA/H
pagato dal	dK?=
pagato in contanti	KKY>
pagato la	:IYV
pagato non	IL_@
pagato non tenga	IL_@
pagato questa	RIU6
pagato questa fattura	RIU6
page	7::p
page #	<@Am
page # #	DFKb
page # of	DIFa
page _ #	DFKb
page _ of	DIFa
paghi	%KgN
paghi _ bolletta	A]L<
paghi _ carta	@Hd@
paghi _ con	=KIa
paghi _ il	@APW
paghi _ questa	FCb?
paghi con	:FSY
paghi con carta	@Hd@
paghi entro	B>f<
paghi questa	>]Q2
paghi questa bolletta	A]L<
paghi solo	FCb?
paghi solo questa	FCb?
paghiamo noi	THY:
pagina	=HEd
pagina #	BIKb
pagina # di	BIKb
pagina _ di	BIKb
pago	M=XO
pago !	aMI6
pago #	SH8b
pago :	aCY;
pago : adeudo	hN7E
pago : del	FOCa
pago : domiciliación	fN;A
pago : giro	eN=@
pago : recibo	mM49
pago : tarjeta	aO<S
pago : transferencia	"AbT
pago : ventanilla	;Jf;
pago ?	KM_?
pago _ #	QE<a
pago _ :	/Hw,
pago _ adeudo	hN7E
pago _ con	hL4K
pago _ contado	PKb5
pago _ cuenta	EMcA
pago _ de	~1"@
pago _ del	<CPa
pago _ domiciliación	fN;A
pago _ domiciliado	L@^@
pago _ débito	m<6C
pago _ el	bBAN
pago _ esta	]>M8
pago _ giro	eN=@
pago _ los	NFi4
pago _ no	Z=LO
pago _ recibo	hHE4
pago _ su	8Nm6
pago _ tarjeta	XI5a
pago _ tiene	CJaC
pago _ transferencia	"@dU
pago _ un	OOg7
pago _ ventanilla	1Jo7
pago _ ya	>Hh5
pago _ zero	9Hj?
pago _ ¤	fH1Z
pago a cuenta	EMcA
pago automático	[7T"
pago automático con	jM5C
pago con tarjeta	TH:a
pago de	G5UX
pago de #	aO:Z
pago de esta	]>M8
pago de la	CMcC
pago de los	NF]@
pago de su	:Nl:
pago del	0FdV
pago del #	4K[]
pago del recibo	CGa@
pago domiciliado	dE<D
pago en	K@VJ
pago en el	@EG]
pago fraccionado	7K_U
pago gracia	TGX6
pago gracia :	7Ij8
pago hecho	9Ho6
pago hecho despué	INd:
pago mínimo	>>M]
pago no tiene	CJaC
pago por	Z9QS
pago por transferencia	;JcK
pago que	;J_O
pago recibido	3Hr7
pago recibido :	?Ne<
pago recibido zero	9Hj?
pago se	_K=U
pago tardío	:FQa
pago tendrá	OOg7
pago tendrá un	OOg7
pago total	]AR7
pago total de	gG;@
pago y	O=e9
pago zero	qJ09
pago zero ¤	qJ09
pagopa	I4QZ
pagopa allegato	@DXS
pague	5R^M
pague _ cualquier	FJ?a
pague _ el	6HiB
pague _ este	?9iF
pague _ factura	?]O;
pague _ presente	;Gl9
pague _ tarjeta	:HdF
pague _ tienda	;JaR
pague ante	B=aN
pague con	4?kD
pague con tarjeta	:HdF
pague el	D@PX
pague en cualquier	FJ?a
pague en tienda	;JaR
pague esta	>aN:
pague esta factura	?]O;
pague este	cE:H
pague hasta	JL@a
pague la	>LeD
pague usted	G?hB
pagá	8?i<
pagó	f0HB
pagó _ #	P;^8
pagó el	P;^8
pagó el #	P;^8
paid	@<Xa
paid #	:@aW
paid # #	EEbC
paid # :	2LeD
paid # nd	]NT9
paid :	@K7f
paid _ #	K?OW
paid _ :	)Ja]
paid _ a	HNh8
paid _ bill	[5R7
paid _ by	VJ?X
paid _ card	HF7_
paid _ credit	eL=;
paid _ direct	]L:V
paid _ escrow	[MT;
paid _ far	=GbF
paid _ full	l<BC
paid _ ignore	DJf;
paid _ in	@BSQ
paid _ member	[CR7
paid _ nd	]NT9
paid _ share	)IZW
paid _ stand	gJ<:
paid _ thank	^J8F
paid _ to	EOb@
paid _ whole	YN=U
paid _ you	bGGG
paid _ zero	#7pJ
paid and	bC<E
paid and the	bC<E
paid at	GC2h
paid balance	>MZO
paid by	hB9J
paid by #	;ELb
paid by :	AOFa
paid by direct	_M>L
paid by stand	gJ<:
paid by your	WE2V
paid first	KMb=
paid for	J?F]
paid for in	@BSQ
paid from	YJU7
paid from your	<NfD
paid in	N>Ba
paid in full	l<BC
paid its	4JWR
paid its share	6KQW
paid on	<:Pb
paid on #	a<BR
paid online	TM>Z
paid please ignore	DJf;
paid september	>NGb
paid september #	>NGb
paid since	JOaG
paid so	=GbF
paid so far	=GbF
paid straight	KNa;
paid thank	RM?[
paid thank you	RM?[
paid the whole	YN=U
paid their	4LaS
paid this	_2Q?
paid this bill	[5R7
paid through	>NWa
paid to	;IbL
paid to your	>K]Q
paid up	s:A(
paid up member	[CR7
paid us	<Ln3
paid when	^JW:
paid when you	^JY7
paid with	vKP%
paid with thank	wK:)
paid within	JJg:
paid within #	JKc>
paid yet	@@i:
paid you	@I<e
paid ¤	(:Wb
paid ¤ #	KH@b
paid ¤ zero	#7pJ
paie	u6C&
paie _ carrossier	_FF=
paie _ mars	eH>=
paie _ taxe	EMd>
paie ce	WCW<
paie cette	aKG>
paie de	fG>;
paie de mars	eH>=
paie directement	hF9<
paie le	_FF=
paie le carrossier	_FF=
paie vos	EMd>
paie vos taxe	EMd>
paiement :	cD2W
paiement : #	CL<d
paiement : chèque	>J^I
paiement : néant	fF6E
paiement : prélèvement	rM13
paiement _ #	:WVM
paiement _ :	SDU:
paiement _ aprè	DIa?
paiement _ carte	S>PL
paiement _ cette	cHC?
paiement _ chèque	>J^I
paiement _ dans	cM8D
paiement _ de	eA3Z
paiement _ la	>>j3
paiement _ le	7FJf
paiement _ ligne	^L?M
paiement _ néant	fF6E
paiement _ proximité	AJg9
paiement _ prélèvement	dLH3
paiement _ zero	6Fl=
paiement _ à	M>a7
paiement a	Z?AZ
paiement accepté	{F"2
paiement anticipé	C?ZN
paiement attendu	fD:C
paiement de	=8iB
paiement de #	DNAa
paiement de la	>>j3
paiement de proximité	AJg9
paiement du	@ZW@
paiement en #	PCa9
paiement en ligne	aM@J
paiement n'est	V^9?
paiement ne	FId=
paiement par	S<IR
paiement par carte	S>PL
paiement paypal	XEc2
paiement préautorisé	DKaE
paiement reçu	5?]a
paiement reçu :	WGO>
paiement reçu le	7HPc
paiement reçu zero	6Fl=
paiement à	?LaE
paient	AHh6
palermo	<EIf
palestra	O?Ba
panadería	BCAb
panier	dD@>
paolo	a>9]
papa	a9b,
papa _ léo	aIN6
papa de	aIN6
papa de léo	aIN6
papa's	aEW=
papel	8k+G
paper	:@Oa
paperles bill	IMa?
papier	:J4g
papier _ ¤	[K]8
papieren	AFaC
par	aVT.
par #	ZHM<
par _ #	X@f.
par _ assurance	HB:a
par _ assureur	dM<J
par _ au	bL8R
par _ avant	AG=d
par _ bancaire	_EV:
par _ banque	"C_c
par _ caf	Q@XC
par _ client	HGaA
par _ contrat	a?W6
par _ cse	mM=7
par _ de	Ba@D
par _ du	Gl-?
par _ employeur	VDO>
par _ facture	Bk=5
par _ famille	?Ij:
par _ le	tE81
par _ locataire	GKc?
par _ maison	D_E>
par _ merci	IXZ3
par _ même	BEe;
par _ n	We;5
par _ ou	6G?i
par _ parent	UH=[
par _ patient	?Af<
par _ possible	<Jj0
par _ société	XGP5
par _ sur	f@3R
par _ total	<]U@
par _ vous	I]N<
par _ à	NV9_
par avoir	:cBE
par bancontact	fBA9
par carte	U>ON
par carte #	CFe6
par carte au	bL8R
par carte bancaire	_EV:
par carte merci	KDa4
par cb	hE>?
par celui	Fe<@
par celui du	Fe<@
par chèque	<AM_
par chèque ou	ELAa
par chèque à	CL,t
par compensation	e;:=
par domiciliation	hG;=
par décision	Ad==
par erreur	:x./
par jour	?LEa
par l'assureur	BD?b
par l'assuré	9Dl;
par l'avoir	=g?<
par l'employeur	e<H9
par l'urssaf	DFaB
par l'état	b>CB
par la	;aIQ
par la banque	8I5l
par la caf	Q@XC
par la facture	Bk=5
par la famille	?Ij:
par la maison	D_E>
par la mutuelle	6Hka
par la société	XGP5
par le	UVX"
par le client	HGaA
par le locataire	GKc?
par le patient	?Af<
par les	UH=[
par les parent	UH=[
par lsv	aKAC
par mandat	GaDC
par mois	XD]=
par nos	V:a?
par nos soin	_I:R
par prélèvement	iHW"
par prélèvement le	cM=E
par téléphone ou	HMaA
par virement	H@F[
par vos	(FgR
par vos soin	3FaS
par votre	a?LG
par votre assurance	HB:a
par votre assureur	dM<J
par votre banque	&EkR
par votre carte	TNX?
par votre employeur	mD1?
par votre mutuelle	jJ;I
par vous	,@u0
para	,a]H
para _ #	@B;g
para _ al	@KaL
para _ archivo	B_L<
para _ banco	:._P
para _ cliente	AYT@
para _ con	BAbF
para _ contribuyente	F>c>
para _ de	G4r1
para _ el	;?h@
para _ en	^C?U
para _ entidad	@6VR
para _ la	@D@d
para _ pago	XTM-
para _ piso	VAT7
para _ por	FIj6
para _ recibo	4:W[
para _ reembolso	HHf=
para _ se	:HeF
para archivo	Fl-@
para archivo no	GaCC
para cualquier	9>]P
para domiciliar	CHbE
para efectuar	EHj2
para el #	@C=e
para el banco	:._P
para el cliente	AYT@
para el contribuyente	F>c>
para el pago	[UF.
para el reembolso	HHf=
para este	4:eR
para la	8YNN
para la entidad	@6VR
para los	8i/G
para pagar	YT;Y
para que	,aOQ
para socio	<Df>
para su	CYa+
para su archivo	D[P<
para su piso	VAT7
para ti	WFQ?
paramaribo	?CGa
parcel	9?@k
parcel #	AHKe
parcel # #	AHKe
parcel _ #	;DHm
parcela	<HBg
parcella	=Mh4
parcial	-*w/
parcial aplicada	J?aG
parcialmente	KGa>
parent	X-LZ
parent _ le	AHc=
parent account	fAA8
parent's	]BT<
parentpay	UF^:
parentpay balance	VF^8
pari	a<GE
parish	L<?e
parish of	FEDa
park	C-Am
park #	>JHa
park # #	?OKc
park _ #	?ODf
park _ a	AGDa
park charge	CB?a
park permit	aJG>
parkeerbelast	7X9O
parken	4>^W
parkeren	G=^J
parque	DDBb
part	94da
part #	C=2r
part _ déduite	AMe;
part _ la	;FTW
part _ premium	KJ[>
part _ the	CH?c
part _ this	+DiN
part _ votre	RLd3
part _ your	A:gB
part _ zero	a>N2
part _ ¤	;Ki8
part b premium	KJ[>
part de	BHe:
part de la	AJa@
part directement	UNW<
part for	C:h=
part for your	C:h=
part la	YK>X
part mutuelle	W<a7
part mutuelle #	gCH/
part mutuelle zero	4Ck>
part of	*DjN
part of this	+DiN
part paid	8Ok6
part patient #	BKb?
part à	8I_J
part à la	=JJa
parte	N:v(
parte _ #	aK:R
parte _ conservare	=>g<
parte _ la	3Cp:
parte _ solo	eK<D
parte _ su	F:c?
parte da	e4W0
parte da conservare	=>g<
parte da solo	eK<D
parte de	1Cu4
parte de la	3Cp:
parte del	DHcA
parte il	^MK<
parte para	F:c?
parte para su	F:c?
partenza	:dG?
parti	:A<k
partial	<DbA
participación	^@EH
participación #	HFGa
participación # %	HFGa
participación _ %	HFGa
participación _ beneficio	aFH=
participación en	aFH=
participación en beneficio	aFH=
participation	e46Q
particulier	@CPa
particulière	=9OZ
partie	;Ns'
partie _ conserver	?5m6
partie adverse	[=OH
partie de	7=h>
partie des	BLc?
partie à	:We/
partie à conserver	?5m6
partiel	4@mI
partiel _ #	?Jq0
partiel _ à	>MdA
partiel de	BAEa
partiel reste	9Jq/
partiel reste à	>MdA
partielle	6<gE
partir _ #	Wa(M
partir _ día	iO8G
partir _ próximo	3Jj>
partir de	@EPd
partir del #	IH<c
partir del día	iO8G
partir del próximo	3Jj>
partir du	Z^/C
partir du #	a^0A
partita	[>CM
partner	9J>e
party	O8NV
party _ #	@BAe
party _ :	WBY1
party payer	WBY1
party payer :	WBY1
parviendra	C[=[
parviendra sous	Da>X
parzelle	8>@l
parzelle #	8>Ak
parziale	*1~8
parziale _ ¤	A?cE
parziale residuo	F@aC
pas	@I[Q
pas _ au	GBg9
pas _ chèque	gDF1
pas _ ci	Fg=9
pas _ compte	<[TA
pas _ de	SaT/
pas _ demande	Ke;E
pas _ en	G^Z<
pas _ facture	Eq?)
pas _ het	JMe<
pas _ jour	?Df;
pas _ le	V;<b
pas _ les	@eI1
pas _ lieu	8eBC
pas _ merci	FHg>
pas _ ne	IK>^
pas _ paiement	IBi0
pas _ par	8Bj7
pas _ payer	MJa?
pas _ pour	7[0e
pas _ prélever	JHd>
pas _ prélèvement	HEa:
pas _ tenir	Ge9R
pas _ tier	6>j:
pas _ votre	B@[L
pas _ vous	M?cC
pas _ être	=Hi<
pas ce	7A]R
pas celle	Fg=9
pas celle ci	Fg=9
pas compri	LLe8
pas compri dans	LLe8
pas compte	?aHG
pas compte de	AeG8
pas d'escompte	E@I]
pas d'escompte pour	HD5g
pas de	W.QP
pas de chèque	nF39
pas de domiciliation	?HUO
pas de payer	MJa?
pas de prélèvement	?Ec:
pas de régler	MIaE
pas de tier	<Gc@
pas demande	Kh6C
pas demande de	Kh6C
pas du paiement	LG_?
pas en	;[JQ
pas en tenir	Ge9R
pas encore	CDbD
pas envoyer	fF:C
pas envoyer de	fF:C
pas eu	8eBC
pas eu lieu	8eBC
pas facture	Iv2+
pas l'amende	IAk3
pas le	=>j6
pas mensualisé	HIa@
pas passée	IJh9
pas payer	_PK%
pas prélevée	=AbH
pas pu	<@r3
pas pu prélever	JHd>
pas pu être	=Hi<
pas quittance	>7aW
pas régler	Dh9E
pas réglé	B>WQ
pas sur	?D^K
pas tenir	<[TA
pas tenir compte	<[TA
pas un	a@AZ
pas une	Cf6G
pas une facture	Eq?)
pas utiliser	^]72
pas utiliser le	cD?>
pas utiliser pour	8fD;
pas vanaf	IMa@
pas à	D[U>
pas à jour	?Df;
pas été	4AZS
pasa	Y:TN
pasa _ el	^HY/
pasa a	:FeJ
pasa por	^HY/
pasa por el	^HY/
pasada	Z@>P
pasado	=7R[
pasado #	J<ZM
pasado # días	K<_F
pasado _ días	H;i9
pasado el	BC-m
pasamo	bECH
pasamo _ el	bJCA
pasamo por	bJCA
pasamo por el	bJCA
pasar	K=Fa
pasar _ recibo	;CH_
pasar el	P@Ea
pasar el recibo	;CH_
pasaremo	~7)6
pasaremo _ recibo	mD>4
pasaremo _ su	m@95
pasaremo el	mD<5
pasaremo el recibo	mD>4
pasaremo la	eDF@
pasará	]@GJ
pasará _ cobro	eK>=
pasará _ el	XAZ9
pasará al	WJ;R
pasará al cobro	eK>=
pasará por	XAZ9
pasará por el	XAZ9
pase	M@c<
pase por	MAc8
pasivo	AAAb
paso	B=VW
paso _ el	QKa>
paso por el	QKa>
pass	]8BP
pass _ the	ZD?O
pass to the	;HDb
pass'sport	a?R=
pass'sport _ solde	Y@V?
pass'sport déduit	Y@V?
pass'sport déduit solde	Y@V?
passa	b3*b
passage	S9aD
passage en	aCT:
passare	_K:]
passata	a9a+
passato	aC<Y
passe	fAGD
passe votre	cFA;
passen	?CcA
passen _ ihn	KLf9
passen sie ihn	KLf9
passer	MOBa
passera	]J>P
passera _ #	]J>P
passez	6@fF
passez _ prélèvement	FL_?
passez au	:Hg<
passez au prélèvement	FL_?
passi	>DU[
passé	a<1a
passé _ date	VH>a
passé _ délai	GHBa
passé ce	FG>c
passé la	KM?b
passée	.pK-
passée _ #	>c?>
passée le	>c?>
passée le #	>c?>
past	"4_R
past _ after	ELBa
past _ ¤	";~,
past due	"4_R
past due after	ELBa
past due ¤	";~,
pasti	R:NT
pasti _ dal	cEB=
pasti scalati	cEB=
pasti scalati dal	cEB=
pasto	>DN_
pasó	PJc<
pat	P@aH
patente	DFGa
patient	G>ZS
patient #	8Jl6
patient # ¤	8Jl6
patient :	)>Gp
patient : #	4HmB
patient _ #	3EkG
patient _ :	/Fu/
patient _ pay	]KS=
patient _ ¤	_=U6
patient account	@E@d
patient balance	9>U^
patient responsibility	X9U@
patient responsibility :	5Gm7
patient responsibility ¤	a>I<
patient statement	CE@c
patient to	]KS=
patient to pay	]KS=
patient zero	MM]<
patiente	TD?]
patientennummer	>EZO
patientin	CCGb
patiënt	@LTT
patiënt :	4>Wa
patiënt : ¤	BKb?
patiënt _ #	"Gx9
patiënt _ ¤	BKb?
patiënt ¤	XFT7
patiënt ¤ #	"Gx9
patrocinio _ spese	VDY<
patrocinio a	VDY<
patrocinio a spese	VDY<
patron	>@Bf
patrón	_HH8
pauschal	BCHa
paws	AADd
pay	KFHa
pay #	+F"~
pay :	]=OH
pay : #	DO@b
pay : direct	NNd7
pay : ¤	"ArC
pay _ :	YE>U
pay _ ?	LN8g
pay _ amount	ACaJ
pay _ and	<Hj9
pay _ banker's	aIN9
pay _ bill	6DaK
pay _ bpay	[L>R
pay _ by	9GWT
pay _ cash	:@aY
pay _ direct	IGn-
pay _ february	@MJb
pay _ full	=E^L
pay _ monthly	cNF9
pay _ off	9FdI
pay _ on	lJ48
pay _ one	?TaC
pay _ overleaf	@<d?
pay _ penalty	FaQ?
pay _ quarter	T3]9
pay _ this	9c>N
pay _ way	CMe=
pay _ you	:FL]
pay _ your	FL<d
pay _ zero	~?"%
pay _ ¤	+AcN
pay a	?HTV
pay after	JO>c
pay another	CMe=
pay another way	CMe=
pay at	<GWR
pay at the	;KMa
pay before	DJ8k
pay before #	INEa
pay by	PEb@
pay by #	UF[@
pay by :	<L:l
pay by banker's	aIN9
pay by bpay	[L>R
pay by direct	KGh4
pay by the	KNc=
pay direct	a4V9
pay each	WH:]
pay for the	ZGY9
pay in	1=<p
pay in full	@FZO
pay it	Pc:S
pay it by	EGaF
pay method	^FJ<
pay method :	^FJ<
pay monthly	;LTZ
pay off	K?]A
pay off the	cM;J
pay on	Ch6J
pay on this	A]@Q
pay online	6FBi
pay or	IMCa
pay the	8EbO
pay the amount	EHf;
pay the first	MO=e
pay the penalty	NMd=
pay the ¤	JN9j
pay this	IU]<
pay this one	@T]B
pay this quarter	T3]9
pay today	AEf;
pay us and	HMa?
pay us first	BLd=
pay within	JI8i
pay within #	KJ:g
pay your bill	CLaC
pay ¤	iB:L
pay ¤ #	7CZa
pay ¤ zero	~?"%
payable	/?Ya
payable :	Z=9_
payable : ¤	BL@b
payable _ #	.CO_
payable _ advance	DIAc
payable _ carte	5FWY
payable _ full	A=h=
payable _ policyholder	HMc=
payable _ the	BGj:
payable _ ¤	BL@b
payable at	KK=b
payable au	GL?a
payable by	SCd7
payable by policyholder	HMc=
payable by the	HJg:
payable in	:=ZS
payable in advance	DIAc
payable in full	A=h=
payable jusqu'au	:JVN
payable jusqu'au #	;K[H
payable on	8KWa
payable on #	?MKc
payable par	H>aI
payable par carte	5FWY
payable to	;EQW
payable with	ENf<
payable ¤	TL:^
payable ¤ #	AL>d
payable à	9CF_
payant	]<['
payant :	jJ6B
payant : ihre	bN?D
payant _ ihre	bN?D
payant intégral	sH,A
payant intégral :	aN>M
payant partiel	<NeB
paybill	>F<d
payer	J<RZ
payer #	0Cp?
payer # ¤	0Eo@
payer :	[>U7
payer : #	"DnJ
payer : néant	lH3<
payer : zero	uI,>
payer _ #	"CqH
payer _ en	=NfA
payer _ la	LJ_9
payer _ le	AHFb
payer _ ligne	DJe;
payer _ mois	<LeA
payer _ même	9Am4
payer _ néant	lH3<
payer _ virement	?Lf=
payer _ vos	HN@a
payer _ zero	uI,>
payer _ ¤	eDK9
payer au	:EfB
payer ce	fI<:
payer du	<LeA
payer du mois	<LeA
payer en ligne	DJe;
payer par	>FaL
payer par la	UMQ@
payer par virement	?Lf=
payer par vos	HN@a
payer pour	DJAb
payer pour le	DJAb
payer sous	GNe;
payer sur	VI?[
payer zero	tF-5
payer zero ¤	tF-5
payer à	BKcB
payer à la	CKbB
payerne	3B=k
payeur	oD?1
payez	5QWY
payez _ celle	>_T.
payez cette	4LhN
payez par	XHS/
payez pas	>a@R
payez pas celle	Fg=9
paying	L7ST
paying _ direct	UI4]
paying _ repairer	^GK<
paying by direct	UI4]
paying the repairer	^GK<
payment #	.EAo
payment # #	;K@i
payment :	ZD]:
payment : #	AIhF
payment _ account	4HOc
payment _ after	?IYO
payment _ been	2Dk>
payment _ clear	bFG6
payment _ collect	aLCB
payment _ credit	EECa
payment _ date	BI9g
payment _ due	@VZF
payment _ full	bGF>
payment _ is	N>:a
payment _ made	IFf<
payment _ need	DaFE
payment _ one	DLaD
payment _ receiv	?Mn1
payment _ requir	i:>D
payment _ thank	DN9g
payment _ the	FHdC
payment _ this	hE9H
payment _ to	;NaG
payment _ up	aH[1
payment _ with	GGk1
payment _ you	-ISY
payment _ zero	06t+
payment and	M=LY
payment and credit	EECa
payment are	ZAZ8
payment are up	aIM9
payment attract	NN=c
payment by	9G=k
payment can	7KUT
payment can be	7LVS
payment card	:L;g
payment charge	:.ZX
payment credit	@Id?
payment credit ¤	@Id?
payment declin	5COW
payment detail	AHCa
payment due	%d/p
payment due #	/GQa
payment due :	<M3t
payment due date	CJ<e
payment fee	AMl3
payment for	G?Fb
payment for #	AKEa
payment for the	9IbG
payment has	S@]1
payment has been	2Dk>
payment has clear	bFG6
payment in	bGF>
payment in full	bGF>
payment is	dTC@
payment is due	@VZF
payment is need	DaFE
payment is requir	i:>D
payment made	e>G0
payment made after	?Je=
payment method :	UGa)
payment not	DMl3
payment of	iB6L
payment of #	jK<7
payment of ¤	XE?U
payment on account	6IT^
payment option	?GE^
payment plan	2Ai?
payment plan for	HM@^
payment receiv for	eND:
payment receiv thank	DN9g
payment remittance	EEa@
payment requir	@_PA
payment thank	-IQY
payment thank you	-IQY
payment through	aO@G
payment warn	MO;e
payment warn :	MO;e
payment was	GJCa
payment we	aIDC
payment will	aML;
payment will be	aML;
payment ¤	8;pA
payment ¤ zero	06t+
paynow	>J;g
paypal	|8J"
paypal :	1@Pa
paypal _ #	dLK;
paypal _ il	Z?U>
paypal abgebucht	fL7E
paypal bezahlt	fL=:
paypal has	QIa;
paypoint	?HLZ
payroll	b6:K
payroll deduction	nAE'
pays	h:B<
pays _ #	6Mf@
pays _ home	oF>.
pays _ water	8Nj?
pays for	WH^8
pays the	[EO;
pays this	qB71
pays us	[F:N
pays your	CKe<
pays ¤	9M_G
pays ¤ #	9M_G
payslip	BIh4
payé	bJ<F
payé #	:JWa
payé # ¤	CMf9
payé ?	??UY
payé _ #	fJ@;
payé _ carte	bH>E
payé _ cb	bJGB
payé _ ce	6?aI
payé _ l'employeur	ZGU=
payé _ la	m=76
payé _ le	>b8Q
payé _ ¤	CMf9
payé le	kI<5
payé par	KZ4Q
payé par carte	bH>E
payé par cb	bJGB
payé par l'employeur	ZGU=
payé à	T>a,
payé à la	eG;A
payée	f-DE
payée _ #	I8]C
payée le	I8]C
payée le #	I8]C
payée par	e><C
paziente	N3I^
pd	r?6/
pd _ #	hB@9
pdr	?CGe
pdr #	?CGe
peaj	aD:[
peaj de	UEBc
pecan	EDEa
pedaggi	k@<9
pedaggio	FDn2
pedido	@HOX
pedido #	C@aI
pedido # ¤	JDa;
pedido _ ante	Kj8?
pedido _ ¤	JDa;
pedido cancelado	Id=B
pedimo	Ja<K
pedir	>bC>
peeter	B;=h
peildatum	=EIc
pellet	@DFc
penale	5R^8
penale _ annullamento	F9j7
penale _ cancellazione	ICb?
penale di	E7n6
penale di annullamento	I<i<
penale di cancellazione	ICb?
penale per	APY4
penalización	J=iA
penalización _ cancelar	MDh;
penalización por	J=o7
penalización por cancelar	MDh;
penalty	9MUR
penalty _ #	C@;g
penalty _ added	GLCa
penalty _ is	?YMN
penalty and	LM?b
penalty charge is	?YMN
penalty fare	8ZLK
penalty fare notice	;]NE
penalty is	DGBb
penalty is added	GLCa
penalty notice	:9i8
penalty ¤	C@=e
penalty ¤ #	C@=e
pendant	34R^
pendant _ ans	8<YR
pendant _ mois	GBaD
pendant _ vacanc	AC?b
pendant cinq	;?OY
pendant cinq ans	;?OY
pendant les	AC?b
pendant les vacanc	AC?b
pendient	eX=5
pendiente	L>^E
pendiente #	#=^V
pendiente # ¤	-FaN
pendiente :	a0S7
pendiente : #	"7lE
pendiente _ #	"0iJ
pendiente _ cobro	;.u*
pendiente _ pago	K<d7
pendiente _ ¤	r87@
pendiente de	9Xf/
pendiente de cobro	;.u*
pendiente de pago	K<d7
pendiente el	B=f>
pendiente zero	|:&.
pendiente zero ¤	|:&.
penney	JKKa
penningmeester	E8Gd
pensa	fCE4
pensa _ banca	bFH8
pensa la	fCE4
pensa la banca	bFH8
pensez	2Bv2
pensez _ prélèvement	?Kc@
pensez au	?Kc@
pensez au prélèvement	?Kc@
pensez plus	DEj6
pensez à	7FbJ
pensi _ alle	MLaA
pensi più	MLaA
pensi più alle	MLaA
pensiamo	XI=X
pensioen	a>P:
pension	r=@5
pension :	gA=8
pension : #	cAB;
pension _ #	i@=6
pension _ de	;DdJ
pension credit	L]T:
pensione	o7D1
pensione _ undici	aHC@
pensione in	aHC@
pensione in undici	aHC@
pensione inps	]G@G
pensione non	6Fn:
pensioner	BC>e
pensionista	GEaE
pensión	d7?L
people	49]O
per #	R6GZ
per # #	=Cn2
per _ #	WV/T
per _ allo	<JSW
per _ am	gEB;
per _ anni	A@Db
per _ anticipato	KEk6
per _ bezahlt	fKB7
per _ cliente	A<h9
per _ con	<KaM
per _ d	b<ED
per _ dal	Fd66
per _ del	?h9:
per _ dello	aFG9
per _ di	4LaM
per _ e	;kD6
per _ ein	bD??
per _ eingezogen	dFBH
per _ erhalten	dJA;
per _ ha	5Ik=
per _ il	cF9?
per _ in	49q/
per _ la	fV13
per _ lastschrift	bIBG
per _ mail	>bK<
per _ materia	GE?_
per _ mesi	:AYP
per _ non	GaCC
per _ op	cKDB
per _ proprio	F?aB
per _ r	f?5:
per _ scelto	@F;d
per _ sua	?@?d
per _ verstuurd	<d@E
per _ voldaan	rC33
per _ zahlen	JM_?
per _ è	W?:Z
per abui	Ge;B
per addebito	@J^I
per archivio	Gi5>
per averci	@F;d
per averci scelto	@F;d
per bank	a?HH
per chi	3F]P
per chi ha	5Ik=
per conoscenza	mB2;
per conto	a?;Y
per e	>bK<
per e mail	>bK<
per errore	>r85
per errore la	GaCC
per errore si	M]J?
per gli	Hi:7
per i	6[k6
per il	3UOY
per il #	=[%n
per il cliente	A<h9
per il pagamento	Dn2L
per il proprio	F?aB
per incasso	N@f3
per insoluto	BAf8
per intero	caD"
per iscritto	GD=a
per isee	9a<U
per kas	gC8@
per l'addebito	:Bk3
per la	*[aH
per la materia	GE?_
per la sua	?@?d
per lastschrift	cDX+
per lastschrift eingezogen	aHGJ
per lastschrift zahlen	LO]@
per le	=CMa
per legge	Eh>3
per lei	__8>
per lo	aG<W
per lsv	fG??
per mancanza	?S^4
per mancanza di	D^R:
per mancato	<S^1
per mancato pagamento	J8iF
per month	GL?b
per morosità	EDaA
per ogni	?D=c
per ongeluk	;bDG
per ongeluk verstuurd	=^JL
per paypal	]E1^
per pin	w9,.
per post	B==d
per questa	7aaD
per questo	]=HR
per quietanza	i*a"
per quietanza #	aBD@
per recesso	KEk6
per recesso anticipato	KEk6
per restare	FFd;
per ricordo	=f@6
per sepa	hE?>
per sepa lastschrift	bIBG
per überweisung	7Ho6
percentuale	<KTR
perché	V7-n
perché il	>EaT
perderá	FD:e
perdita	4PJb
perdita occulta	>ZP=
perdona	@i?1
perdonamo	;j@,
period	AKHb
period #	@LGe
period # #	CLLa
period _ the	K@aK
period of	DK@f
period so	G[Q@
periode	;?9m
periode :	CJBa
periodico	<Bg?
periodieke	a6c.
periodieke overboek	a6c.
periodo #	BLKa
periodo # #	BLKa
periodo :	?LBh
periodo _ #	<KAj
periodo _ :	=L?k
periodo facturado	FHFa
periodo voluntario	ZL;V
periodo voluntario :	ENDc
periódica	W;_1
periódica _ #	e?O2
periódica _ la	<H^N
permanencia	DBIb
permanencia _ #	DIFa
permanent	]=e&
permanent à	2Gp3
permanente	t)2<
permiso	:HZZ
permit	M73f
pero	:1_W
pero la	A4gK
perrot	B>Ed
person	;;;k
persona	;:WY
personal	2<Ap
personalizado	YEb2
personally	FHb>
personally _ for	FHb>
personally liable	FHb>
personally liable for	FHb>
personen	EDBc
personn	A<g=
personne	]>;V
personnel	_:=I
pertanto	9>[T
pertanto il	=Cg8
pervenuto	N:[I
perçu	k2C7
perçu de	[?V8
período	V>[D
período _ de	CJ?c
período de	DFd<
período voluntario	;CaN
período voluntario de	CJ?c
peso	:A9i
pet	M@PU
pet _ club	WLU9
pet health	WLU9
pet health club	WLU9
pet insurance	TMW<
petersen	B@Fa
petición	:Hf;
petición del	<Hf9
petit	6D8h
peut	;ALa
peut être	?CUV
peuvent	CE>g
peuvent être	HHBb
peux tu	KOc>
pflegekasse	l=I,
pflicht	B?RT
pflicht zur	B?RT
pharmacy	@BBe
phon	=??d
phone	>:Nb
phone _ #	>GWX
photo	A@Dd
physiotherapy	A?Cd
piano	B2=j
piano di	;EH_
piano tuition	FN>c
pianol	e=:C
pick	e<4K
pick up	]=6U
pida	99Ob
piega	Y8DP
pieza	MB;a
pike	AAAc
pin	i6>A
pina	><Ag
pinbetal	a0h%
pinbetal _ #	b6j(
pinbetal _ de	aDK:
pinbetal aan	aDK:
pinbetal aan de	aDK:
pink	<G@e
pinnen	8<u)
pintura	8<XV
piso	BQAc
piso #	<DCf
piso # º	=ECd
piso _ º	=ECd
pista	DFaA
pitch	ABFe
più	.fIO
più _ scadenze	JIb<
più alle	JIb<
più alle scadenze	JIb<
più dovuta	Kh8?
più dovuto	Id<A
più il	BHaE
più la	A<l9
più le	??]S
più valido	La@B
plaat	U6_?
plaat van	BAc>
plac	@GCc
placa	<DIh
place	3;gM
place _ la	XNQ@
place _ the	A@]K
place of	DBc=
placement	VKW>
plan	><T[
plan #	0CDp
plan :	>F9i
plan _ #	RG?T
plan _ :	AH:e
plan _ de	aHM=
plan _ paid	TMU@
plan _ se	aCV4
plan _ ¤	3Ll=
plan de	IE;]
plan for	DI?a
plan has	TMU@
plan has paid	TMU@
plan paid	>JVU
plan renew on	ZLS>
plan veterinario	OI[=
planilla	j:?3
planilla :	aEO6
plant	BHLa
plas	B=Cd
plataforma	ECFb
plate	/85v
plate :	>DBe
platz	6<1p
plaza	I1Ih
plaza _ #	?HCb
plazo	9]UD
plazo #	[A]8
plazo _ de	bKA>
plazo _ pago	HJ:h
plazo _ que	;ZX>
plazo _ un	ECd@
plazo así	;ZX>
plazo así que	;ZX>
plazo de	<GIa
plazo de pago	HJ:h
plazo pendient	Fj48
please _ #	@JAg
please _ :	:ISP
please _ a	<FfB
please _ not	S;[B
please _ our	KVX@
please _ pay	FaBM
please _ send	aLCA
please _ that	b=7W
please _ the	>=lC
please _ this	=bY9
please _ up	BXX?
please _ us	<HS[
please _ within	LI3l
please _ your	1:eK
please _ ¤	jC6M
please bin	KcF9
please bring	;AfB
please bring your	CCl2
please change	@Oc@
please change the	@Oc@
please complete	HNaA
please destroy	CbI:
please disregard	Ai1U
please do	R;]A
please do not	S;[B
please don't	^K5V
please don't pay	FaDI
please don't send	aLD>
please ignore	PlF:
please ignore this	:oJ8
please keep it	WQH@
please let	KL?b
please make	FKl4
please pay	F=WU
please pay :	:ISP
please pay this	I;iC
please pay us	>K_I
please pay within	LI4k
please pay ¤	gC<I
please quote	GD7g
please quote your	GH;e
please remit	DJ4n
please remit by	LLCa
please retain	EBaC
please retain this	EBaC
please see	DHf<
please send	-;mB
please send a	DHd=
please send it	HGf:
please settle	,<qB
please settle it	H?WX
please settle the	4Fm:
please settle this	:Kd?
please tear	@h;:
please update	HMaA
please update your	HMaA
plein	@CDa
plinara	DBDa
plombier	C@XV
plot	?A9n
plot #	EDGd
plot _ #	GJEa
plow	BCCd
pls	AGBa
plumb	??@g
plumber's	FGa@
plus	3VWU
plus _ #	@J@f
plus _ ne	>_FL
plus _ que	<JaE
plus _ sur	>HdD
plus _ vos	JIaE
plus _ à	ZW:=
plus en	:cK=
plus la	@K]N
plus précomptée	:HeF
plus précomptée sur	:HeF
plus rien	S^>9
plus rien ne	>_FL
plus rien à	ZW:=
plus tard	BI?j
pm	7:Ev
pm _ #	FLIa
pneu	>GJc
po	?CBh
po _ #	DFFb
po box	DFFb
po box #	DFFb
poco	?a>[
pod	BDEc
poda	>DBe
poder	?C_L
podido	9Bp7
podido _ el	?EeF
podido _ en	@Gi8
podido cobrar	AGaH
podrá	2/bV
poi	H8O^
poi _ la	?Mb@
point	15,w
point #	H?Jc
poli	0VVV
poli geroyeerd	@Y]4
police	2Y+k
policy	4PKb
policy #	@DAg
policy _ #	9?Og
policy _ :	EKCb
policy _ at	L_I;
policy _ on	AMCd
policy cancell	LYY:
policy laps	NN@a
policyholder : ¤	HMc=
policyholder _ ¤	HMc=
polish	AEBc
polizza _ #	@AEb
polizza _ annullata	F@k7
polizza _ defunto	[IV5
polizza _ in	<FbC
polizza _ versamento	hF.O
polizza _ è	aH>O
polizza del defunto	[IV5
polizza di	hF.O
polizza di versamento	hF.O
polizza qr	;B[O
polizza è	E^?U
pone	<CbH
poner	^I@P
ponga	4HcS
pons	DBDa
por	IZT>
por #	7H?h
por # mese	<KGb
por _ :	W@AY
por _ a	9CfD
por _ alumno	aOD>
por _ ante	DEk6
por _ anticipada	LCbE
por _ ayuntamiento	cC@<
por _ con	@aIE
por _ de	:FgH
por _ del	T7_>
por _ el	gWB6
por _ empresa	h<E3
por _ factura	:UVB
por _ interior	@^Q=
por _ mañana	FA=b
por _ medio	>FbD
por _ mese	<KEc
por _ mutua	Z?W?
por _ n	GAc<
por _ no	@j9A
por _ obra	>U=V
por _ parte	fA7C
por _ puede	L_E>
por _ póliza	N?_=
por _ rogamo	J_D@
por _ se	4Dj=
por _ su	dD;L
por _ tardío	:FQa
por _ total	Il4=
por _ y	<J<e
por _ ¤	P:E]
por abonar	6F^K
por abonar #	;Jn1
por anulación	EUP4
por anulación de	GE^5
por avería	>AXS
por banco	u:B%
por bizum	a@FP
por bizum el	hKF7
por cancelación	HDd8
por cancelar	MDh;
por cancelar la	MDh;
por correo	B;YV
por cuenta	W?MJ
por cuenta de	CJd;
por cuenta del	aFM5
por devolución	FAgE
por domiciliación	q/D#
por duplicidad	6s74
por débito	f<>@
por el	Zm>6
por el alumno	aOD>
por el total	Kk78
por error	>qB+
por error en	F[N:
por error no	Bd@?
por error puede	L_E>
por error rogamo	J_D@
por escrito	IL>c
por esta	9<dK
por falta	7:aJ
por falta de	7:aJ
por favor	5M@d
por fuga	@^Q=
por fuga interior	@^Q=
por impago	@6p3
por la	?u8B
por la empresa	a?M;
por la factura	Fj>3
por la mañana	HC?a
por la mutua	Z?W?
por las	:c1O
por las obra	>U=V
por lo que	JGa?
por mora	ES=V
por no	A?dD
por otro	>IYU
por pagar	C4TZ
por pagar #	?Ll<
por pagar ¤	[FS3
por pago	T2YJ
por pago tardío	:FQa
por planilla	j:?3
por planilla :	aEO6
por pronto	5HJ[
por pronto pago	5HJ[
por resolución	CeA<
por secretaría	<Af?
por su	:@aP
por su banco	99Z_
por su pago	eL?H
por su parte	fA7C
por transferencia ante	GIl3
por transferencia el	hCF6
por un	DL?d
por usted	rD0-
por whatsapp	AA>b
por ¤	VF;Y
por ¤ #	VF;Y
porch	FBCa
porfa	AA>c
porque	A:X[
port	F1Qd
port _ mercancía	^JR3
port _ ¤	9@i6
port zero	9@i6
port zero ¤	9@i6
porta	9>5i
portail	FJ8b
portail famille	HL;_
portal	)5bW
portato	R@UK
porte _ famille	XLU>
porte monnaie	XLU>
porte monnaie famille	XLU>
portion	<6eO
portion _ #	KNf8
portion _ your	B6q9
portion for	A5o<
portion for your	A5o<
portion with	JMaA
portion ¤	KNf8
portion ¤ #	KNf8
porto	:>Bj
porté	l:I.
porté _ débit	aM>I
porté au	aM>I
porté au débit	aM>I
porté à	bL9S
portée	aC:S
portée _ débit	bJ@A
portée au	bJ@A
portée au débit	bJ@A
pos	a06O
pose	>@5m
position	D@c>
position #	D@c>
posizione	bMDB
posizione contabile	cD;L
possiamo	J;bI
possibile	%AkQ
possibile _ la	EMe=
possible	QCi3
possible _ demande	JMd<
possible sur	CKaD
possible sur demande	JMd<
possono	<GST
possono essere	<HcB
post _ chequ	JKa?
post _ or	DKaA
post _ us	UGd5
post and	@FaI
post dated	JKa?
post dated chequ	JKa?
post office	@BST
post office by	MLa@
post office or	DKaA
post to	IHh6
post to us	IHh6
posta	>BP]
postal _ #	fM<A
postal le	fM<A
postal le #	fM<A
postale	3;p9
postbu	><Ae
postbu #	><Ae
poste	/<^U
posten	PaY3
postfach	@EIe
postfach #	@EIe
postfach # #	AGJb
postfach _ #	AGJb
postfinance	f>8=
postkonto	eH?A
postma	C@Dc
postmark	FLJa
posto	P[<K
posto auto	F?aK
posto così	Ra?8
posé	:9Aj
posé _ #	@AEc
posé le	@AEc
posé le #	@AEc
potatura	ECFa
potencia	B;Bi
potenza	II?a
potenza _ #	IICa
pottery	CEFa
potuto	A<h=
pound	AEBa
pour _ #	"<+~
pour _ :	@CEa
pour _ anticipé	E@Ia
pour _ archiv	Dc@?
pour _ au	a<Q:
pour _ de	W8[H
pour _ dossier	Ea<C
pour _ douane	HaB@
pour _ facture	SFS=
pour _ impayée	JCa?
pour _ le	P3c=
pour _ montant	RA_5
pour _ ne	=e>B
pour _ paiement	1cJM
pour _ prélèvement	@?XT
pour _ question	EG@a
pour _ rétracter	JJd;
pour _ totalité	Ga@D
pour acquit	[<h-
pour acquit le	[<h-
pour archiv	?f9>
pour cette	][E4
pour cette facture	iG6C
pour cotisation	JCa?
pour cotisation impayée	JCa?
pour défaut	KAaF
pour défaut de	KAaF
pour frai	GIBa
pour frai de	GIBa
pour fuite	HaQ@
pour information	db4*
pour information au	cD<A
pour la	%UZY
pour la douane	HaB@
pour la facture	3LmF
pour la totalité	Ga@D
pour le	MI8i
pour le #	%B8~
pour le montant	RA_5
pour le paiement	8fD;
pour le prélèvement	@AaL
pour les	=IX]
pour non	F;RX
pour paiement	6AS[
pour paiement anticipé	E@Ia
pour régler	BIEa
pour toute	>?Fc
pour toute question	EG@a
pour un	DD<e
pour une	aIEE
pour vos	:r02
pour vos archiv	Dc@?
pour vos dossier	Ea<C
pour votre	2Rb9
pour vous	^8OG
pour vous rétracter	JJd;
pour être	FKg:
pourra	=FP[
poursuite	:aQ?
pouvez	9[MQ
pouvez _ faire	NNd;
pouvez _ tout	IIe<
pouvez _ une	MEg:
pouvez _ à	MMc=
pouvez la	I]=S
pouvez payer	=NYU
pouvez résilier	NLf8
pouvez à	IIe<
pouvez à tout	IIe<
pouvon	G=VW
power	=;?i
pozzo	BAEa
practice manager	>X>Q
practice ¤	VMU=
practice ¤ #	VMU=
prairie	J>9h
praktijk	L<7h
pratica _ al	@@aD
pratica chiusa	dQ:;
praxi	]0]<
praxi dr	e>A=
pre	b7IJ
pre _ debit	RDc4
pre _ payment	bJK;
pre _ plan	[JR?
pre authoriz	aC^-
pre authoriz debit	RDc4
pre authoriz payment	bJK;
pre paid	aIO<
pre paid plan	[JR?
preavviso	T-_L
preavviso _ annullamento	EDa?
preavviso di	Z>MK
preavviso di annullamento	EDa?
precedente	0"}?
precedente :	6JdF
precedente _ in	JGa=
precedente _ stata	@8hB
precedente _ zero	>Eh:
precedente ¤	6El;
precedente ¤ zero	7Ek9
precedente è	@8hB
precedente è stata	@8hB
precedenti	5BVT
precept	EG=e
precetto	;>;k
precio	QE:a
precio de	_]79
predial	>=[S
prega	9TG]
prega _ saldare	=J[L
prega di	9TG]
prega di saldare	=J[L
preghiamo	?P[F
preghiamo _ pagare	DOf@
preghiamo di	?P[F
preghiamo di pagare	DOf@
prei	P;Fa
prelevata	mEG2
prelevata _ conto	WEV:
prelevata _ suo	^M@J
prelevata dal	^FO:
prelevata dal conto	WEV:
prelevata dal suo	^M@J
prelevati	aJAC
prelevati _ paypal	aJAC
prelevati da	aJAC
prelevati da paypal	aJAC
prelevato	^=S7
prelevato dal	dC@>
prelevement	a3m)
prelevement _ #	a3m)
preleveremo	mC<6
preleveremo _ #	aHB@
preleveremo ¤	aHB@
preleveremo ¤ #	aHB@
preleviamo	gJ@7
prelievo	j4.G
prelievo #	iF78
prelievo # #	iF78
prelievo _ #	lF57
prelievo automatico	eI@8
premi	CI@c
premie _ meer	<YUA
premie _ op	hD6=
premie _ ¤	XKR>
premie basisverzeker	@A@a
premie kan	KMj2
premie niet	;XZB
premie niet meer	<YUA
premie verschuldigd	I^L4
premie wordt	iE>9
premie ¤	IHd?
premie ¤ #	IHd?
premier	V:IT
premier _ de	;JbF
premio :	DH>d
premio : ¤	DH>d
premio _ #	GD@a
premio _ dal	dCA<
premio _ dovuto	Id=>
premio _ pagare	?;f?
premio _ ¤	RG:a
premio _ è	UAd7
premio da	7aV2
premio da pagare	?;f?
premio netto	=D=d
premio viene	TMa<
premio è	WaD@
premis	Cj3E
premium :	GI>c
premium : ¤	GI>c
premium _ #	GC?i
premium _ due	JXW:
premium _ from	fDI5
premium _ longer	5Ya6
premium by	?Jm3
premium collect	bL?@
premium is	fTH<
premium is due	JXW:
premium no	5Ya6
premium no longer	5Ya6
premium notice	BT7c
premium now	?Hj7
premium of ¤	8GYT
premium unpaid	LJa>
premium withheld	UJS:
premium withheld from	UJS:
première	V7K]
prend	]<HK
prend _ le	@F]N
prend _ à	bDL7
prend effet	EJd=
prend effet le	EJd=
prendra effet	FJe?
prenotazione	U]M<
prepagato	W9a>
prepagato esaurito	;<bC
prepaid	n2b"
prepaid package	[C[4
prepar	;IIe
prepar _ #	=JJb
prepare	;Bi>
prepayment	;F]V
prepayment meter	?HaG
prescripción	2^@U
prescrita	>i;4
prescritti	>a]9
present	Z?JK
present _ again	dLW7
present it	bJO?
present it again	dLW7
presenta	9TCa
presentar	d=7a
presentar el	dD:P
presentare	<Bh=
presentarsi	ME@a
presentata	a;OI
presentato	B<aF
presentazione	EGb=
presente	2TQ[
presente _ annulla	KAd>
presente _ documento	ADdA
presente _ factura	=IcG
presente _ sostituisce	=:h<
presente _ è	6w;-
presente atto	KK;d
presente avviso annulla	KDa?
presente documento	aH=A
presente esta	HGd>
presente este	DEk1
presente este documento	DEk1
presente fattura	GX]3
presente fattura è	Hc?=
presente la	1AV]
presente sollecito	FFd=
presidente	8;;k
presso	_<DH
presso _ banca	^LI:
presso _ sua	^KI@
presso il	aC3M
presso la	eHF6
presso la sua	^KI@
presso qualsiasi	HKd=
prestación	_@U/
prestation	:a8a
prestazione	a+VF
prestazione _ carico	fF8E
prestazione _ coperta	?Ce;
prestazione a	fF8E
prestazione a carico	fF8E
prestazione non	9<s'
prestazione non coperta	?Ce;
prestazioni	A@Bc
presupuesto	*XNQ
presupuesto _ de	Ac>D
presupuesto _ no	Ij:8
presupuesto aceptado	75YX
presupuesto de	IgD5
presupuesto no	ET7^
preventivo	7eMD
preventivo _ non	LdB?
preventivo _ è	NaEF
preventivo accettato	B2l7
preventivo di	Ag9?
preventivo non	Hk5<
preventivo non è	NaEF
previa	88r8
previo	k1N:
previou	""yV
previou _ :	9L^L
previou _ and	KAc@
previou _ nil	97n.
previou _ ¤	6=|"
previou balance	*-kP
previou balance nil	97n.
previou balance ¤	6=|"
previou bill	B1T^
previou invoice	2Du,
previou read	LK6g
previsto	a;6X
previsto _ il	bGC?
previsto per il	bGC?
prezzo	c6.R
pric	DA?d
price	Y56Z
price :	_H=G
price _ #	eC8B
price is	cLG>
price ¤	9E<k
price ¤ #	9E<k
prij	O@;a
prima _ #	UN?W
prima _ :	KE8d
prima _ del	aKE?
prima _ la	GKa@
prima della	6Oh7
prima en	GLi9
primary	?=@i
prime :	DAc=
prime : #	DAc=
prime _ #	A@YM
prime _ due	Hd8T
prime due	JBaC
primer	T6TI
primer _ #	?E]M
primer trimestre	1HY[
primera	J;<e
primero	R>d=
primo	N?MV
principal	5*hW
print	4a=[
print #	>IIf
print _ #	CHLc
print on	IKb@
prion	=WJR
prion _ nous	?SUJ
prion de	=WJR
prion de nous	?SUJ
pris _ charge	a8HH
pris en	a8HH
pris en charge	a8HH
pris fin	CW_:
prise	C4]M
prise _ charge	F?WP
prise _ compte	JLaE
prise en	C4]M
prise en charge	F?WP
prise en compte	JLaE
priv	@>Ca
priva	AaU4
priva _ effetto	EaA@
priva _ valore	J>d>
priva di	AaU4
priva di effetto	EaA@
priva di valore	J>d>
private	>;Eh
privatperson	GEaD
privatrechnung	>6i>
privo	=jK3
privo _ effetto	Ce?;
privo _ valenza	HBaA
privo di	=jK3
privo di effetto	Ce?;
privo di valenza	HBaA
prix	HJ;f
prix _ litre	DF@a
prix _ vente	_HR:
prix de	_HR:
prix de vente	_HR:
prix du	AH=e
priya	CF?e
prière	=aKG
prière de	=aKG
prlv	aEM1
pro	)rF9
pro _ #	B0_W
pro _ :	GBf6
pro _ destinée	Fa@F
pro _ expédition	CCaB
pro _ for	CaAF
pro _ invoice	Ae@I
pro _ ne	HaDL
pro _ niet	FaCD
pro _ not	Mm2H
pro _ t	KbI>
pro _ this	Md<M
pro bono	;f=<
pro forma	5nT-
pro forma #	B0_W
pro forma destinée	Fa@F
pro forma expédition	CCaB
pro forma for	CaAF
pro forma invoice	Ae@I
pro forma ne	HaDL
pro forma not	Mm2H
pro forma this	Md<M
pro formafactuur	4oF4
probate	?@[M
proberen het	?KcJ
proceda	gC7E
procede	;eEB
procede _ cobro	?f;<
procede su	?b?B
procedere	?Gl8
procedere _ fermo	JLd=
procedere _ tale	AJb@
procedere a	FJj9
procedimento	?^=M
procedimiento	88VS
procedimiento _ apremio	FFb=
procedimiento de	FFb=
procedimiento de apremio	FFb=
proces	?IIa
proceskosten	Y?GO
process	JR=^
prochain	c:EG
prochain _ :	iL;8
prochain _ le	bNN>
prochain contrôle	6DFg
prochain prélèvement	hL>9
prochain prélèvement :	cMA>
prochaine	3:[e
prochaine _ :	?LBc
prochaine _ vers	3@Gj
prochaine facture	:AaU
prochaine relève	9HIc
procédure	@CAb
producto	BA@b
professional	EDBa
professionnelle	:9:i
profit	E^>K
proforma	"~M"
proforma #	44iU
proforma _ #	G<o0
proforma _ für	Hc8F
proforma _ la	;f=?
proforma _ non	Ja?I
proforma aceptada	?5j7
proforma no	>l0D
proforma non	Fh8I
proforma per	<f;?
proforma per la	<f;?
proforma rechnung	AfT6
proforma sin	Hh8F
proformarechnung	*pO,
program	BbQ8
programado	]I9G
programado _ #	]I9G
promedio	H:Bc
promedio #	H:Bc
prompt	69i;
promptly	@MWX
pronto	6B?g
pronto pago	7FF_
proof	78aV
propane	DBGa
properti	>?e=
property	CFJa
property :	BIBe
property : #	CICd
property _ :	MG_?
property tax	P8UO
property tax #	[IS>
property tax :	MG_?
propietario	Ea9^
propietario _ a	A]=Z
proposta	LI@a
proprietario	UWN.
proprio	B<QY
proprio archivio	F?aB
propriétaire	4ZEb
propriété	>BWM
prossima	A9YZ
prossima _ :	9J;i
prossima _ ci	:LNY
prossima bolletta	=IcK
prossima rata	+JnI
prossima revisione	@GFa
prossima volta	:LNY
prossima volta ci	:LNY
prossimo	_8HH
prossimo _ #	XE?O
prossimo _ :	aLKA
prossimo _ in	YM>X
prossimo addebito	eKD>
prossimo addebito :	aLKA
prossimo prelievo	eD=<
prot	:@Fi
protect	GADc
protection	FG>b
prova	3YVF
prova _ pagamento	G>e<
prova _ stampa	IaD<
prova _ va	Ba>M
prova dell'avvenuto	G>e<
prova dell'avvenuto pagamento	G>e<
prova di stampa	IaD<
provid	[:Ba
provider	eF9C
provinciale	>?5n
provinciebelast	?a?O
provision	61aY
provision _ #	9E_G
provision _ charg	AD>e
provision insuffisante	8Cg@
provision sur	BGAb
provision versé	OF^=
provision versée	UG_9
provisión	Z>GM
provisión _ fondo	Z>GM
provisión de	Z>GM
provisión de fondo	Z>GM
provveda	7Gm@
provvedere	@BVW
provvedere entro	LL<d
provvederà	eL<>
provvedimento	1cO=
provvedimento del	;d<?
provveduto _ pagamento	EFg;
provveduto al	DEj7
provveduto al pagamento	EFg;
proximité	AJg9
prozesskostenhilfe	LDd;
prueba	>gK8
prueba grati	HGk7
prueba no	B@VU
pruett	]@/W
prämie	d]:9
prämie _ #	BEGc
prämie wird	T]?E
prämienverbilligung	ABf;
préautorisé	b4j"
préautorisé :	SBa2
préautorisé : #	iM9:
préautorisé _ #	vA00
préautorisé _ votre	ZKT>
préautorisé dpa	iJ6<
préautorisé le	kB98
préautorisé le #	kB98
précomptée	OC[@
précomptée _ votre	OC[@
précomptée sur	OC[@
précomptée sur votre	OC[@
précédent	%/nN
précédent :	&5u6
précédent : zero	<LeA
précédent _ zero	<LeA
précédente	"2~1
précédente :	HEdB
précédente : #	HEdB
précédente _ #	HEdB
prélever	jDB&
prélever votre	JHd>
prélevé	s@Y"
prélevé :	=Nh:
prélevé _ #	tB;0
prélevé _ le	UM[<
prélevé _ votre	aMJD
prélevé en	gLA;
prélevé le	tB;0
prélevé le #	tB;0
prélevé sur	JL^>
prélevé sur votre	aMJD
prélevée	nCM-
prélevée _ #	^JT7
prélevée en	fI?>
prélevée le	^JT7
prélevée le #	^JT7
prélevée par	hI;B
prélève	jG:6
prélèvement	V=]E
prélèvement #	RHa<
prélèvement :	SBa@
prélèvement : non	AFn,
prélèvement _ !	?Kc@
prélèvement _ :	eAT4
prélèvement _ en	EMr-
prélèvement _ et	CGf6
prélèvement _ l'échéance	aA=M
prélèvement _ la	=Mg?
prélèvement _ le	V>j"
prélèvement _ montant	YKf,
prélèvement _ ne	cED;
prélèvement _ non	5DbK
prélèvement _ novembre	jL:=
prélèvement _ rum	hN;A
prélèvement _ sera	YC8Y
prélèvement _ somme	<Le>
prélèvement _ votre	9OiH
prélèvement _ vous	G?f5
prélèvement _ à	9GOZ
prélèvement automatique !	?Kc@
prélèvement automatique et	HIa<
prélèvement automatique ne	eE<A
prélèvement d'échantillon	4>9k
prélèvement de	IJ6a
prélèvement de #	=MEe
prélèvement de novembre	jL:=
prélèvement du	2CRb
prélèvement du #	2CRb
prélèvement débutera	KNaB
prélèvement impossible	7=l2
prélèvement la	<Le>
prélèvement la somme	<Le>
prélèvement le	n?0F
prélèvement le #	~@/"
prélèvement mensuel	N;ZH
prélèvement ne	@CI[
prélèvement rejeté	39kB
prélèvement rejeté le	5@q+
prélèvement sepa	|F3#
prélèvement sepa rum	fN=B
prélèvement sur	[DY6
prélèvement suspendu	GMg/
prélèvement à l'échéance	aA=M
présent avis	V8e2
présentation	7JbF
présentation _ cette	@FOX
présentation _ la	DAe@
présentation de	9?^P
présentation de cette	@FOX
présentation de la	DAe@
présente	NL7h
présente _ reste	>LHa
présente facture	_[8Q
présente facture reste	@MF^
présentée	]DQ7
présentée _ comptoir	cJ>?
présentée au	cJ>?
présentée au comptoir	cJ>?
prévoyance	I?N[
prévoyance _ défunt	RGY?
prévoyance du	RGY?
prévoyance du défunt	RGY?
prévu	]A4K
prévu _ #	YD=J
prêt	V?FZ
próxima	M:aJ
próxima _ #	SFf4
próxima _ :	MD;[
próxima _ de	;DBe
próxima cuota	,GkA
próxima junta	9CCi
próximo	_9Z6
próximo _ #	hDA7
próximo _ :	mE*<
próximo _ automático	dJ>?
próximo _ se	ODa9
próximo cobro	fF@;
próximo recibo	a?Y+
ps	IA9g
pu	-9nL
pu _ prélevée	;Kh9
pu _ votre	B@MY
pu prélever	JHd>
pu prélever votre	JHd>
pu être	4Go:
pu être prélevée	;Kh9
public	T4:e
public _ du	GJaA
public accompagné	GJaA
public accompagné du	GJaA
public library	GDJa
public ou	KN?^
publicado	G=F^
pudimo	.As:
pudo	=;p8
pudo _ en	=GfD
pudo cargar	@LaL
pudo cargar en	@LaL
pued	@FIa
pueda	JEc6
puede	7EXT
puede _ con	<GOW
puede _ el	F=[J
puede _ en	6<eC
puede pagar	9DM^
puede pagar con	<GTR
puede pagar en	LL7g
puerta	=?Ai
puerto	<<@i
pugh	ECFa
puis	:?TY
puis _ la	GFc=
puis envoyez	GFc=
puis envoyez la	GFc=
puissance	E=Dd
pulizia	7:An
pullman	7CGb
pump	=;Aj
pune	ABCb
punti	6;;k
punto	=2Ld
pupil	@BBd
purchas	7>7s
purchase	]?:S
purchase _ #	DFHa
purchase of	BFDc
purchase of #	DFHa
pure	+u3:
pure questo	=l=3
purse	^K?H
put	aFFK
put _ bill	EAe9
put _ on	QJ@_
put _ one	[WD<
put _ wrong	GT[>
put it	CGCb
put the	[RW7
put the wrong	GT[>
put this	YJV:
put this one	[WD<
può	2?V]
può _ con	@KLZ
può _ l'addebito	@Jh5
può _ la	@HTQ
può _ pagato	HKg9
può chiedere la	AJaC
può essere	>F[L
può essere pagato	HKg9
pyjama	;KAe
pym	DCDb
páguela	>Gn1
páguelo	2ElB
páguelo en	=GcE
págueno	3Dl8
páguese	BD?f
páguese ante	KI@a
pénalité	@5dJ
pénalité _ retard	C8aL
pénalité de	C7^O
pénalité de retard	C8aL
période _ #	;K@l
période du	IL@b
période du #	IL@b
périscolaire	:l15
póliza :	=F?j
póliza _ #	?@?f
póliza _ de	C_=T
póliza _ el	:][;
póliza _ falta	L@_H
póliza anulada	J[O8
póliza por	L@_H
póliza por falta	L@_H
pública	U];G
pünktlich	=HXZ
pünktliche	CJb<
pünktliche zahlung	CJb<
q	>CDa
qm	<=Ag
qr	"5Zd
qr _ im	EG5g
qr code	>F=h
qr einzahlungsschein	?FPW
qr rechnung	4@aL
qty	?>Ae
qu'une	5?o1
qu'à	?gF;
quai	CGGa
quale	<<VS
qualora	>?Ea
qualora _ già	@AI]
qualora avesse	@BF_
qualora avesse già	@BF_
quand	>?N_
quand même	>E^L
quando	:>Df
quanto	]1_7
quanto dovuto	W3b4
quarta	[M?O
quarta rata	]N@K
quartal	L4XM
quarter	=:=s
quarter #	>LGc
quarter _ #	?LJ]
quarterly	AGDa
quatorze	CDaF
quatorze _ pour	IIe9
quatorze jour	IIe9
quatorze jour pour	IIe9
quatre	B84k
quatre _ de	RF?Z
quay	DIHa
quayside	DAEa
que	PC<g
que _ #	CF8h
que _ a	f?7M
que _ al	b@I@
que _ cancelada	YGP=
que _ de	@M^T
que _ el	N==f
que _ la	@9YT
que _ ningún	h<B=
que _ no	D]6Y
que _ nos	:a>O
que _ pagar	>Ik6
que _ registrada	gL:E
que _ se	RC;]
que _ sin	D?Ma
que _ usted	?GO[
que _ vous	_>]7
que abonar	VB>_
que abone	IL:f
que cargaremo	dMBE
que cargaremo en	dMBE
que corre	=M]V
que debe	:FaJ
que debe pagar	>Ik6
que deberá	AEo4
que dejó	bAJ5
que depositó	aK@A
que el	2HYf
que ha	BGi8
que hacer	T<QP
que hacer nada	T<QP
que ingresar	[P9S
que ingresarla	<In3
que je	aE@E
que je vous	aFCA
que la	H:WT
que le	[6VB
que lo	@a3Y
que me	BY?V
que no	+P5j
que no nos	;a>M
que nous	eI9C
que pagar	kG9>
que pagarla	2Ta1
que pagarlo	Fb<N
que pasaremo	m@95
que queda	eM8T
que realizar ningún	aGCG
que sigue sin	FCbA
que tenía	TIR=
que tiene	iL8D
que vous	B;]O
que ya	Ja<J
que ya no	La>@
queda _ efecto	EkF1
queda _ el	B=c@
queda _ la	K_@E
queda _ por	V<a4
queda a	@MMZ
queda anulada	CNa8
queda anulada la	K_@E
queda cerrado	ZGa>
queda nada	aB?H
queda nada por	aB?H
queda pendiente	B=f?
queda pendiente el	B=c@
queda por	>BQX
queda sin	EjA:
queda sin efecto	EkF1
quedamo	>KaD
quedan	H?f@
quedan #	P?e6
quedan # ¤	4Bm>
quedan _ pagar	@OaL
quedan _ ¤	1AfK
quedan por	@OaL
quedan por pagar	@OaL
quedará	)8ga
quedará anulada	JDo/
quede	;Ll3
quedó _ al	OHU<
quel giorno	GLaA
quella	'RlM
quella di	:Ef<
quella giusta	;]T=
quello	%SWW
querflöte	?B@e
queri	=EDf
quest'anno	9[HU
quest'anno la	@@WW
questa	^LY&
questa _ ci	aGBE
questa _ la	;?dJ
questa _ non	KXS5
questa _ risulta	OIX?
questa _ va	:[WF
questa _ è	rJ+;
questa bolletta	_SJ2
questa bolletta non	TSK@
questa bolletta va	=JaI
questa bolletta è	jG6D
questa fattura	mP8(
questa fattura non	6]VD
questa fattura risulta	OIX?
questa fattura è	_S9I
questa rata	VDV2
questa somma	B[M9
questa volta	=I>d
questa è	9=fK
question	:;?m
question sur	CE>b
questo	OaQ6
questo _ :	R9a8
questo _ non	HZV4
questo _ risultano	U?T;
questo avviso risultano	U?T;
questo bimestre	O?YB
questo bollettino	Ta;=
questo foglio	:dL;
questo mese	1Cp@
questo sollecito	HJb>
questo trimestre	X=T9
qui	i2,[
qui _ ce	aI?D
qui _ à	6LIa
qui paie	fF=:
qui reste	6LIa
qui reste à	6LIa
qui sera	h<?6
qui sotto	FLf:
qui vous	_?HF
quien	S<8f
quien no	CB=e
quietanza	f&f"
quietanza #	aBD@
quietanza # giugno	aBD@
quietanza _ giugno	aBD@
quietanzata	{8=%
quietanzato	u15+
quietanze	BBg9
quillamar	]@W:
quincenal	fE;:
quindici	ELa=
quindici giorni	ELa=
quintanilla	=>Cg
quiroga	==Fe
quispe	;9<j
quitt	c<:L
quittance	p/SJ
quittance _ loyer	iEG1
quittance de	]FQ<
quittance de loyer	]FQ<
quitte	[W:;
quittung	c8[/
quittung _ #	hG:8
quot	?I]G
quot _ #	@Lb@
quota #	8Va;
quota # da	?7l5
quota _ #	T=UI
quota _ carico	6KiE
quota _ da	77q2
quota _ di	WL@W
quota _ questo	X=T9
quota _ trattenuta	dH;E
quota _ è	TXI>
quota a	5JhI
quota a carico	6KiE
quota associativa	aIBD
quota di questo	X=T9
quota fissa	;=<g
quota non	?aI=
quota sindacale	aCN7
quota sociale	X@TB
quota è	e>;A
quotation	>j>5
quote _ #	A4ZN
quote only	Io/>
quote part	==^O
quotient	GaDA
quotient familial	GaDA
qué	9=Na
qué _ un	?Bh8
qué es	?Bh8
qué es un	?Bh8
québec	=ADf
r	ZG-X
r #	>X-h
r # #	GQ8^
r # a	DALd
r :	>MLb
r : #	>MLb
r _ #	CO9c
r _ a	DALd
r _ d	g@V3
r i	g@V3
r i d	g@V3
r ¤	CIJa
r ¤ #	CIJa
ra	OO3]
rabatt	@V^4
rabatt _ ¤	14q<
rabatt zero	14q<
rabatt zero ¤	14q<
raccomandata	CB>f
raccomandata _ r	DDHa
raccomandata a	DDHa
raccomandata a r	DDHa
raccordement	Md?K
radiologist	D@?d
rag	<:?k
rahmen	TB;Z
rais	9bJC
rais _ error	DdB=
rais a	B?[W
rais in	DdB=
rais in error	DdB=
ramené	5k?5
ramené à	5k?5
ramonage	;;?i
ran	aLT<
randonneur	UEX5
randonneur _ trésorier	UEX5
randonneur le	UEX5
randonneur le trésorier	UEX5
rang	F?D^
rappel	"9Q]
rappel _ #	BC6j
rappel _ le	C>q(
rappel de	>B8h
rappel est	><S[
rappeler	CD9d
rappeler votre	CD9d
rapport	/?Vd
rapporto	<:bQ
rata	S;GX
rata #	N@JV
rata # #	XG[8
rata # di	ZI;M
rata : #	RL1T
rata _ #	e;Q9
rata _ da	@Mi;
rata _ di	ZI:M
rata _ il	[E.e
rata _ viene	>LVQ
rata di	@IG^
rata entro	BMId
rata entro il	BMId
rata in	8LfD
rata la	ELa@
rata n	k?;8
rata n #	k?;8
rata non	=JYP
rata non viene	>LVQ
rata scaduta	<JaF
rata unica	=HL[
rate	?QE^
rate #	LB9d
rate :	;DM]
rate : #	?J;g
rate _ #	>?Na
rate _ :	9Ld?
rate _ this	[JN=
rate _ ¤	EK:g
rate da	EN;e
rate for	BL<g
rate già	KEbB
rate già scadute	KEbB
rate ist	BHn/
rate notice	<b3G
rate on	RH?a
rate on this	[JN=
rate pagate	MJY;
rate pagate #	MJY;
rate residue	;fE7
rateizzazione	<<dE
raten	Y?AS
raten _ gezahlt	aCU/
raten sind	aCU/
raten sind gezahlt	aCU/
raten zu	GK;e
ratenplan	G@G_
ratenzahlung	98YZ
rather	:GQX
rather we	JNc=
ravalement	7=<p
ravenna	WT>O
rawcliffe	@>8l
ray	6;>o
raymond	A<@b
rd	L@A[
rd #	?MId
rd _ #	>KJd
rd part	;NNf
re	:LAi
re :	;?8n
re _ #	:ZAR
read	'NS[
read #	CBDb
read :	9=i;
read _ #	4F@p
read by	F@?f
read date	FJGb
read you	KEaE
read your	Bd?<
ready	-6El
ready and	JIg9
real	4RLW
real _ tax	?B?d
real invoice	La@C
realice	^TB@
realice ningún	^TB@
realizado	m]:1
realizado _ #	oC46
realizado el	mBC4
realizado el #	oC46
realizar	aFBC
realizar _ trámite	aGCG
realizar ningún	aGCG
realizar ningún trámite	aGCG
reason	=>UT
rebate	2<eO
rec'd	;H@h
recall	<c>G
recargo	+KaP
recargo _ #	H@LW
recargo _ apremio	KI@a
recargo _ la	E4p1
recargo _ mora	GT@S
recargo _ principal	J7o5
recargo anulado	M7j;
recargo condonado	Dcc0
recargo de	C85o
recargo de apremio	KI@a
recargo pero	JDa@
recargo pero la	KEaB
recargo por	6XKO
recargo por mora	GT@S
recaudación	?@Ag
receipt	RIa;
receipt _ be	AKc>
receipt _ bill	;FJ^
receipt and	a<Y;
receipt of	73YW
receipt of bill	;FJ^
receipt will	AKc>
receipt will be	AKc>
receiv	H>La
receiv # april	]La5
receiv # dec	>L]J
receiv # may	[LW>
receiv :	=NXS
receiv _ #	DF<k
receiv _ april	]La5
receiv _ cheque	_FW9
receiv _ dec	>L]J
receiv _ fee	CHCa
receiv _ full	_Fa1
receiv _ january	gL=:
receiv _ left	ZIY5
receiv _ may	[LW>
receiv _ payment	:GUQ
receiv _ to	>MaE
receiv _ you	DN9g
receiv _ zero	2>s(
receiv after	IM<d
receiv by	0FRd
receiv for	ZDR5
receiv in	]E]6
receiv in full	_Fa1
receiv on	9MaY
receiv thank	DN9g
receiv thank you	DN9g
receiv the	cK2Q
receiv this	JLg7
receiv up	>MaE
receiv up to	>MaE
receiv your	H>MZ
receiv your payment	:GUQ
receiv ¤	D=XR
receiv ¤ #	ZI@X
receiv ¤ zero	2>s(
receive	CUd:
receive _ good	GKe:
receive _ payment	JMb?
receive your	DIl6
receive your good	GKe:
receive your payment	JMb?
recepción	a<>Z
receptie	aM]8
reception	39aR
recesso	4DK[
recesso _ ¤	KDaB
recesso anticipato	HAaD
recesso anticipato ¤	KDaB
recett	Db;G
recett _ par	FaAB
recett annulé	Ed<B
recett annulé par	FaAB
recette	8Hb3
recette _ annulé	Jd?J
recette annulé	Is+E
recette est	Jd?J
recette est annulé	Jd?J
rechazada	(4lO
rechazado	"9~%
rechazado _ el	;EaE
rechazado _ su	8JgE
rechazado el	:Hi6
rechazado en	;KeI
rechazado en su	;KeI
rechazado por	9Dg=
rechazado por el	;EaE
rechazó	9DbI
rechnen _ mit	aMED
rechnen direkt	fK:B
rechnen direkt mit	dM>E
rechnen wir	FDc4
rechnet	jE<5
rechnung #	"M^P
rechnung # #	&aBT
rechnung # vom	DN<a
rechnung :	eC4J
rechnung _ #	6O<h
rechnung _ am	VDS9
rechnung _ an	c2T0
rechnung _ beglichen	3CpA
rechnung _ bei	_CL<
rechnung _ bereit	cC=H
rechnung _ bezahlt	]GK<
rechnung _ bitte	BaD>
rechnung _ die	BEc:
rechnung _ direkt	dB;D
rechnung _ durch	0Ud?
rechnung _ frühere	E:eA
rechnung _ gegenstandslo	=k9A
rechnung _ hinfällig	?b=F
rechnung _ ihrer	FBcD
rechnung _ irrtümlich	Dd??
rechnung _ jahre	KJ@_
rechnung _ noch	EDcC
rechnung _ nur	WDZ9
rechnung _ sie	<dW"
rechnung _ storniert	2aHH
rechnung _ unsere	F@aG
rechnung _ vom	DN<a
rechnung _ wir	8gP5
rechnung _ zahlen	JBaK
rechnung _ ¤	HGaD
rechnung an	QC^;
rechnung bitte	?]?a
rechnung bitte zahlen	JBaK
rechnung die	C5j=
rechnung die frühere	E:eA
rechnung erledigt	_a4C
rechnung ersetzt	@.t7
rechnung ersetzt die	D5k>
rechnung ersetzt unsere	F@aG
rechnung für	>_6^
rechnung geht	b=N2
rechnung geht an	^@N7
rechnung geht direkt	_K@F
rechnung ging	bU><
rechnung hinfällig	Bk64
rechnung in	ECf>
rechnung ist	OVX0
rechnung ist bei	YJR<
rechnung ist gegenstandslo	=j9B
rechnung ist hinfällig	?b=F
rechnung ist noch	EEbF
rechnung können	@aO0
rechnung können sie	@aO0
rechnung nicht	8FfC
rechnung nur	;cLF
rechnung schon	GGb9
rechnung schon bezahlt	MHZ>
rechnung selbst	DCc>
rechnung und	ILaD
rechnung vollständig	Mb<G
rechnung vom	8>He
rechnung vom #	;AKa
rechnung weg	Fc=B
rechnung weg sie	K_@H
rechnung wurde	aaD.
rechnung wurde am	VDS9
rechnung wurde durch	Cd>G
rechnung wurde storniert	2aHH
rechnung zero	FGaD
rechnung zero ¤	FGaD
rechnung zwei	KJ@_
rechnung zwei jahre	KJ@_
rechnungen	8:ZY
rechnungen _ wir	WH[8
rechnungen sind	=K;j
rechnungsbetrag	a76^
rechnungsbetrag #	H>Da
rechnungsbetrag # ¤	K?LX
rechnungsbetrag :	8E7j
rechnungsbetrag : #	8E7j
rechnungsbetrag _ bereit	dI;D
rechnungsbetrag _ ¤	K?LX
rechnungsbetrag chf	aGc7
rechnungsbetrag chf #	cHg&
rechnungsbetrag wird	aHBF
rechnungsbetrag wurde	Wa6>
rechnungsdatum	S9)c
rechnungsdatum #	WA8V
rechnungsdatum :	:C?e
rechnungsdatum : #	:C?e
rechnungsdatum _ #	:C?e
rechnungskopie	59dK
rechnungskopie _ noch	GHm,
rechnungskopie betrag	FJa>
rechnungskopie original	LKi6
rechnungskorrektur	4t='
rechnungskorrektur :	=ZX;
rechnungsnummer	8;8o
rechnungsstatu	[Fa1
rechnungsstatu :	[Fa1
rechnungsstorno	7r3,
rechnungszeitraum	?F=e
rechnungszeitraum :	?F=e
rechnungszeitraum : #	?F=e
rechnungszeitraum _ #	?F=e
recht	4+Tg
rechter	A?SW
rechtsanwältin	DBFa
rechtsbehelf	A>ZO
rechtsbehelfsbelehrung	B@Cc
rechtskräftig	BCg;
rechtsschutzversicherung	f@J3
rechtsschutzversicherung _ unsere	aBQ6
rechtstreek	~5-&
rechtstreek _ bij	aIB=
rechtstreek _ de	iH7>
rechtstreek _ het	VDU=
rechtstreek _ ons	o@28
rechtstreek _ uw	j><=
rechtstreek aan	fDF6
rechtstreek aan de	iH7>
rechtstreek aan ons	hF7?
rechtstreek bij	cC@D
rechtstreek bij uw	cC@D
rechtstreek gedeclareerd	aIB=
rechtstreek gedeclareerd bij	aIB=
rechtstreek met	dD@?
rechtstreek met het	aFBD
rechtstreek naar	aLAC
rechtstreek naar uw	aLAC
rechtstreek u	bJ<K
rechtstreek van	d>?C
recibamo	BHd;
recibe	LC8g
recibida	DY9d
recibida _ señal	VGP=
recibida la señal	VGP=
recibida no	@aCH
recibido	R>ZC
recibido #	ZG=Y
recibido :	?Ne<
recibido : #	?Ne<
recibido _ #	a:OC
recibido _ pago	S9TK
recibido _ ¤	6EZX
recibido el	N8VP
recibido el #	UF4U
recibido el pago	P>RP
recibido su	_@JF
recibido zero	9Hj?
recibido zero ¤	9Hj?
recibido íntegramente	VCV9
recibimo _ pago	gM;H
recibimo su pago	gM;H
recibir	:>Fe
recibirá	:Hn1
recibo #	C5Ae
recibo :	Z4OI
recibo : #	bAN9
recibo _ #	_4OF
recibo _ a	W?JW
recibo _ al	6Lm=
recibo _ alquiler	FE@]
recibo _ de	Od9S
recibo _ domiciliado	:Dj;
recibo _ el	T8RO
recibo _ en	gN9K
recibo _ favor	DaF;
recibo _ la	DBfC
recibo _ no	VDT=
recibo _ pasará	RK<W
recibo _ por	2^SP
recibo _ se	>QaA
recibo _ su	b>EK
recibo _ y	DAaE
recibo _ ¤	6=s5
recibo a	^AK?
recibo a su	]AK>
recibo anula	DAaE
recibo anula y	DAaE
recibo anulado	Hc=K
recibo anulado por	Hc=K
recibo bancario	WJ]+
recibo dado	Gm65
recibo dado de	Gm65
recibo de	CR(l
recibo de su	WJ9a
recibo del	P?]D
recibo devuelto	?#w9
recibo devuelto #	EAi5
recibo devuelto el	aGH<
recibo devuelto por	@A]M
recibo domiciliado	Z@X.
recibo domiciliado :	DHb9
recibo domiciliado en	aNAL
recibo en	SGW8
recibo girado	dK>C
recibo girado a	dK>C
recibo impagado	EG:e
recibo lo	fF>:
recibo no	64eX
recibo no domiciliado	:Dj;
recibo no se	ECaD
recibo pendient	j4J%
recibo pendiente	?<SV
recibo pendiente de	@?MZ
recibo por el	L<K[
recibo por favor	DaF;
recibo que	XW9Y
recibo rellene	CHbE
recibo se pasará	RK<W
recibo sin	D^T<
recibo y	BEo0
recibí	u:D2
recibí _ efectivo	aIC?
recibí en	jB<3
recibí en efectivo	aIC?
reckon	FEDa
reclaim	<Lg=
reclama	?XXG
reclamación	Q3f8
reclamación de	;8eA
reclamación no	@Ee;
reclamar	4M^@
reclamar _ importe	?TX9
reclamar este	?TX9
reclamar este importe	?TX9
reclame	9He?
reclami	EJ6i
reclami :	GM?b
reclamo	>4Wa
reclamo _ sospende	HGi4
reclamo non	HGi4
reclamo non sospende	HGi4
recoger	EC_@
recoger el	GBa9
recogida	;5Ie
recommandé	CAAa
reconduction	d?A@
reconduit	MF:^
reconexión	=D9i
reconexión :	@E=e
reconexión : ¤	EE>c
reconexión _ ¤	DE:g
reconnaissance	?<LZ
reconnection	BGBc
reconocida	[EQ?
record	EcJC
record _ #	>b=H
record _ stub	G>l2
record for	HAAc
record only	Y]8?
record return	G>l2
record return stub	G>l2
record show	EF=b
recordamo	MJ=^
recordatorio	8>^H
recordatorio de	9Ae?
recour	FECa
recouvrement :	FIBa
recouvrement : #	FIBa
recouvrement _ #	FIBa
recouvrement _ cette	DXX<
recouvrement _ clôturé	WDV:
recouvrement _ lsv	^AV2
recouvrement de	DXX<
recouvrement de cette	DXX<
recouvrement direct	^AV2
recouvrement direct lsv	^AV2
recouvrement est	aF<D
recover	o7T%
recover _ payroll	mF<0
recover _ pension	V?Z@
recover from	_>U8
recover from pension	V?Z@
recover this	EFb>
recover via	hG?5
recover via payroll	hG?5
recovery	ABAd
rectificativa	-hZ%
rectificativa :	GBf:
rectificativa _ #	;m5G
rectificativa _ a	CHk9
rectificativa _ anulación	Li6J
rectificativa _ la	;M];
rectificativa por	<q4=
rectificativa por anulación	Li6J
rectificativa r	;m5G
rectificativa r #	;m5G
rectificativa total	CIj9
rectificativa total a	CIj9
rectificative	=Bl5
rectificative _ à	ELj7
recuerde	?D_P
recuerde _ la	AEaI
recupero	0aCS
recupero crediti	;6S[
recupero ticket	<b=E
recurr	]GX8
recurr _ payment	LN_=
recurr card	LN_=
recurr card payment	LN_=
recurrente	a5Q%
recurrente _ :	B:e1
recurrente _ su	lG4G
recurrente a	|A"?
recurrente a su	lG4G
recurrente activo	dI;?
recurso	3V[E
recurso :	@^Q6
recurso : se	@^Q6
recurso _ la	D<f<
recurso _ se	<_V1
recurso _ suspende	KHaA
recurso desestimado	KCd9
recurso no	KHaA
recurso no suspende	KHaA
recurso y	DQY>
recurso y se	DQY>
red	GI<f
reddito	LLe:
reden	75aO
redenen	IGd?
redevance	W<?]
reduc	DHi:
reduc by	KJg:
reducción	47Gf
reducción _ #	8<Cd
reed	_2a%
reed _ voorschotten	+Gm8
reed _ ¤	/FpG
reed betaald	@<f,
reed betaald ¤	/FpG
reed betaalde	5LfB
reed betaalde voorschotten	5LfB
reed voldaan	p?.D
reembolsará	;Kn5
reembolso	I7cA
reembolso :	4Ij@
reembolso _ #	.@t7
reembolso _ su	BJd@
reembolso a	EKaC
reembolso a su	EKaC
reembolso de	CHe7
ref	h2AE
ref #	W=VF
ref # #	%C?{
ref :	8FAj
ref : #	?MGc
ref _ #	]:6T
ref mandato	jC<7
refaite	?a@U
refer	7Ek:
refer _ payer	;Hh9
refer to	9Em4
refer to payer	;Hh9
reference	7>8q
reference _ #	:EDf
referencia	H:Eg
referencia #	HMAb
referencia # #	HMAb
referencia _ #	CJAg
referr	dC:=
referti	ZI@W
referto	;BaS
refund	EaY9
refund _ amount	bDJ@
refund _ full	>d@>
refund _ your	d=@H
refund _ zero	;#xH
refund in	>d@>
refund in full	>d@>
refund this	cDAF
refund this amount	cDAF
refund to	X[0:
refund to your	e;=H
refund you	GGn0
refund ¤	;#xH
refund ¤ zero	;#xH
refundable	CE=g
refus	&'~.
refus _ #	;DaJ
refus _ the	:1p?
refus _ your	ANe<
refus by	ANe<
refus by your	ANe<
refus the	@DXM
refuse	8<Aj
refusé	%%x=
refusé _ la	:CaT
refusé _ prise	ALaE
refusé la	;Kh;
refusé la prise	ALaE
refusée	""~<
refusée _ #	.5eF
refusée _ l'urssaf	DFaB
refusée _ la	>?i4
refusée _ votre	6FMa
refusée le	.5eF
refusée le #	.5eF
refusée par	,.nK
refusée par l'urssaf	DFaB
refusée par votre	6FMa
reg	=CEh
reg #	AJLa
regalo	h%T1
regant	HAEa
regard	99@g
regatta	JXU=
regatta _ not	JXU=
regatta did	JXU=
regatta did not	JXU=
regel	7GKa
regel het	HLc=
regel het in	HLc=
regelt	i>6D
regelt dit	bHA=
regional	?A<f
regionale _ la	[KY9
regione	]?9Z
register	3<5s
registrada	gL9C
registrata	_?V6
registrata scaduta	@FaC
registrati	FFaA
registratie	Cd5R
registration	QS1V
registration _ #	>;Fg
registration _ on	;CIh
registration fee	d^91
registration renewal	C>Da
registrato	DjD3
registrazione	Kf>?
reglamento	9?>j
regler	_3m*
regler _ le	k728
rego	>@@i
rego #	EHIa
regola	V,b4
regolamento	GH>b
regolare	f3HB
regularización	T8a;
regularizar	JJe9
regularizar su	JJe9
rehearsal	<GHd
rehm	i=6@
reichen	@EbE
reichen sie	9G_I
reichen wir	WKX?
reicht	<?UQ
reicht nicht	=Ci:
rein	;9d?
rein netto	;9d?
reisbureau	dC@9
reisebüro	eHH6
reisebüro hat	eHH6
reissu	>aa4
reizen	PaK?
reject	47n;
rejet	;S^E
rejet _ prélèvement	@Ai1
rejet de	9Bn0
rejet de prélèvement	:Am1
rejeté	&;mN
rejeté _ #	1?l@
rejeté _ votre	8Gr,
rejeté le	1?l@
rejeté le #	1?l@
rejeté par	5FcP
rejeté par votre	8Gr,
rejetée	:,s0
reken	gLT,
reken :	KJ_=
reken : ¤	KJ_=
reken _ #	GW/_
reken _ betaald	^LK=
reken _ de	Y4HL
reken _ helemaal	hC9=
reken _ hoeft	5fHJ
reken _ je	WDW.
reken _ naar	W?T>
reken _ niet	5]Y8
reken _ op	CHaC
reken _ per	<^JK
reken _ te	4Bp3
reken _ van	i@?6
reken _ vereffend	f@:?
reken _ ¤	KJ_=
reken af te	;Jf?
reken afgeschreven	iM;F
reken afschrijven	6Il<
reken al	^LK=
reken al betaald	^LK=
reken bij	[L=[
reken deze	=[SF
reken gaat	Z?S;
reken gaat naar	W?T>
reken geboekt	aJH?
reken gebracht	^W>.
reken gehaald	eJA>
reken ik	Ef<:
reken ik niet	Ef<:
reken is	aK:M
reken is helemaal	hC9=
reken is niet	:Ag@
reken is per	<^JK
reken is vereffend	f@:?
reken niet	%4y#
reken staat	^K>N
reken u	8hIN
reken u hoeft	8hIN
reken van #	A_?L
reken van de	V4JN
reken van je	hF<7
reken werkgever	Y=S;
reken worden	B;e<
reken zelf	GFaC
rekenen	V:GX
rekenen _ de	MO?_
rekenen _ ¤	FJc>
rekenen vanaf	MO?_
rekenen vanaf de	MO?_
rekenen wij ¤	FJc>
rekeningen	X<a0
rekeninghouder	65p6
rekeningnummer	?FTV
rekent	Dj@-
relance	,Mh9
relance :	E]7X
releas	89eK
releas on	C;f9
release	;FZK
release the	@Ic<
relevé	8QMa
relevé _ #	BJHc
relevé _ carte	B>5g
relevé _ compteur	GFGa
relevé _ votre	:=n<
relevé de	3URZ
relevé de carte	B>5g
relevé de votre	:=n<
relevé du	>CCj
relevé du #	BJHc
relevé du compteur	GFGa
relevé réel	@A>e
rellenar	CId>
rellenar _ entregar	HMa@
rellenar y	GMb@
rellenar y entregar	HMa@
rellene	@Hg@
rellene _ impreso	CHbE
relève	6DBh
remain	9Fq<
remain _ #	K?@c
remain _ is	IMb8
remain _ property	@BNW
remain _ to	GNi7
remain _ ¤	<1p#
remain balance	92m<
remain balance is	IMb8
remain balance ¤	>0m'
remain on	:Je?
remain outstand	>Ef9
remain payable	=<s1
remain responsible	INb?
remain ¤	L@Aa
remain ¤ #	L@Aa
remainder	9<aK
remainder _ your	AEaG
rembour	E7r*
rembourse	:DVV
remboursement	M:[I
remboursement de	>JJa
rembourser	7j;3
remboursera	-Iy5
remboursera ensuite	GNc<
remboursera sur	=LdJ
rembourseron	AEf;
rembourson	KId<
remboursé	6Xs&
remboursé par	EBe<
remboursée	=Eh?
remboursée par	=Eh?
remettre	V@DU
remettre _ livreur	]AR7
remettre au livreur	]AR7
remgeld	(3w/
remgeld _ laste	BKb?
remgeld ten	BKb?
remgeld ten laste	BKb?
remi	O[>O
remi à	]BN;
reminder	(2Ic
reminder _ #	C@=e
reminder notice	LK=_
remise	*dOG
remise #	AbH4
remise # %	AbH4
remise _ %	AbH4
remise _ accordée	7q26
remise _ de	FaA?
remise _ sur	H9i:
remise _ totale	L^>B
remise gracieuse	AY[.
remise gracieuse accordée	De<?
remise gracieuse totale	L^>B
remise totale	9l76
remise totale accordée	:h:=
remise totale de	I_E?
remit _ #	?HNX
remit by	@HWQ
remitt	/mF.
remittance	R:BX
remov	,xH5
remov from	>f5K
removal	A=Ad
remplace	?.z7
remplace _ du	M>aG
remplace _ facture	G7lB
remplace _ précédente	A=g9
remplace celui	J=aH
remplace la	A2u7
remplace la facture	G7lB
remplace la précédente	A=g9
remplacement	::Cj
remplacé	6eX:
remplacé _ celui	Fe<@
remplacé par	8]a4
remplacé par celui	Fe<@
remplacée	@o95
remplacée _ la	Bo95
remplacée par	@o95
remplacée par la	Bo95
remplissez	MKc=
remplissez _ formulaire	MKc=
remplissez le	MKc=
remplissez le formulaire	MKc=
rend	<F_M
render	@a<R
rendez	P9UT
rendez _ annulé	LAd?
rendez _ non	I@j5
rendez vous	P9UT
rendez vous annulé	LAd?
rendez vous non	I@j5
rendre	><=h
rendu	aN2H
rendu _ le	6>Fl
rendu exécutoire	>BHe
rendu exécutoire le	@FJb
renew	dF?E
renew _ #	cIN<
renew on	fJP8
renew on #	_JP?
renewal _ void	A>d=
renewal is	A>d=
renewal is void	A>d=
renewal notice	@a;H
renonce	?f;>
renoncer	IAc=
renoncer au	IAc=
renonciation	LWQ?
renonçon	3v1-
renonçon au	=h<7
renonçon aux	Ic<@
renonçon à	<eD>
renouvellement	cNC?
renovación	dE[/
renovación _ #	jIB7
renovado	KK=_
rent	F8Ob
rent #	ALCa
rent _ #	;J:l
rent _ :	5N9n
rent _ april	9Lj7
rent _ be	>O_L
rent _ may	cIN:
rent _ the	@JZO
rent _ this	[KR:
rent _ ¤	JL=b
rent account	BKCa
rent charg	;N;i
rent demand	EF@a
rent due	DMAe
rent for	aFX;
rent for april	9Lj7
rent for may	cIN:
rent for the	DMCa
rent for this	[KR:
rent is	PJ7d
rent ¤	CL@f
rent ¤ #	CL@f
renta	-XD_
renta #	E/Hf
renta de	GaG:
renta del	>KEd
rental	a>CN
rental #	<L@g
rental _ :	?M;f
rental _ be	bNBA
rental will	bNBA
rental will be	bNBA
rente	]8,a
rente einbehalten	cDB=
rentrée	9AYU
renueva	eK@B
renuncia	?a@R
renuncia a	?a@R
renunciamo	?k84
renunciamo a	Hf<8
reopen	EMb>
repa	<<=m
repa _ #	CD=i
repa annulé	GDj4
repair	[7FT
repairer	^GK<
repairer direct	^GK<
reparación	cEJ?
reparación _ de	6=Z[
reparación _ garantía	_PK/
reparación en	_PK/
reparación en garantía	_PK/
reparación fuera	@HbA
reparación fuera de	@HbA
reparatie	WNR?
repartidor	i;?/
repayment	FD?e
replac	.Qq1
replac _ earlier	HBaD
replac _ invoice	@Ei0
replac by	9qA0
replac by invoice	Jk4;
replac our	D?e<
replac the	H=dB
replace	A?;h
replace _ ¤	ED;e
replacement	9Y.h
replacement :	EB9h
replacement : ¤	FB9g
replacement _ ¤	B@5k
replacement cost	BH@b
reply	CC<g
report	7;@m
report _ #	HLBa
report and	GH=c
reporté	a99Z
reporté sur	gC>9
reposición	>S9f
reposición _ el	IK<e
reposición en	HZ>W
representation	FLb9
reprint	<;l6
reprise	@DFc
reprise des	CLLa
représenté	aB7W
représenté _ #	gK9B
représenté le	gK9B
représenté le #	gK9B
requerimiento	0OKY
requerimiento _ pago	7RWI
requerimiento de	7RWI
requerimiento de pago	7RWI
request	A=l@
request _ a	JHf9
request _ payment	VJV0
request for	QDa<
request for payment	VJV0
request premium	L_I;
requiere	Nb0V
requiere pago	<fCB
requir	aP1Z
reserva	5JR_
reservar	R;a2
reserve	FGBa
reservefond	B<Bg
reserver	29dX
reserviert	@C_O
resi	@:aa
residencia	[GS6
resident	.VVL
residente	7<U_
residue	;fE7
residuo	Z"j3
residuo #	"/}&
residuo # ¤	87p0
residuo :	e@N2
residuo _ #	"=}5
residuo _ zero	~C"A
residuo _ ¤	Y'k&
residuo zero	x.(7
residuo zero ¤	n23>
residuo ¤	a;V/
residuo ¤ #	">~2
residuo ¤ zero	~C"A
resign	>VSP
resign _ #	FWX>
reso	EK@c
resolución	:^2b
resolución _ #	CeA<
respect	:7Xa
respinta	?:k7
respinto	"-~F
respinto _ banca	0EQf
respinto _ sua	@JbE
respinto dalla	"Cka
respinto dalla banca	0EQf
respinto dalla sua	@JbE
respinto l'addebito	XH=Y
respinto la	C=cA
responsabile	>??e
responsabile del	CDCa
responsable	Q>6a
responsibility	N6WM
responsibility :	5Gm7
responsibility : ¤	5Gm7
responsibility _ zero	kB2A
responsibility _ ¤	5Gm7
responsibility ¤	a>I<
responsibility ¤ zero	kB2A
responsible	@@]R
responsible _ the	CAi7
responsible for	A@eC
responsible for the	CAi7
rest	C3o;
rest #	"Au9
rest # ¤	8Lh>
rest _ #	'@_V
rest _ oplever	@KaC
rest _ voor	<JcB
rest _ ¤	8Lh>
rest bij	@KaC
rest bij oplever	@KaC
rest ist	>KLY
rest komt	;Ak6
rest on	OM^0
rest zahlbar	<Io1
rest ¤	a=R=
rest ¤ #	+>p@
resta	D"dN
resta #	0Cp2
resta _ #	+HmR
resta _ a	@Ig8
resta _ pagar	:ETU
resta _ pagare	@/aS
resta _ suo	:Jk9
resta _ ¤	aAV:
resta a	6GM^
resta a suo	:Jk9
resta da	@/]R
resta da pagare	@/aS
resta la	5Li>
resta por	3BcI
resta por pagar	:ETU
resta sospesa	>GMX
resta zero	nJ1A
resta zero ¤	eL7K
resta ¤	ZKK9
restado	@Fe;
restamo	bAP:
restamo _ la	bAP:
restamo de	bAP:
restamo de la	bAP:
restano	/,|7
restano #	9Fl7
restano # euro	CJb>
restano _ #	?2t3
restano _ a	AIaG
restano _ euro	CJb>
restano _ pagare	AIbD
restano da	=EWU
restano da pagare	AIbD
restano ¤	?2t3
restano ¤ #	?2t3
restant _ #	-3q7
restant _ payer	KCAa
restant _ zero	~,%/
restant due	H<m7
restant dû	TB>_
restant van	<Dj5
restant ¤	a1_5
restant ¤ #	-3q7
restant ¤ zero	pH.E
restant à	KCAa
restant à payer	KCAa
restante	59aF
restante _ #	69XM
restare	FFd;
restauration	AAEb
restauration scolaire	ECFa
restbedrag	DYZ=
restbetrag	[JY5
restbetrag #	(;t=
restbetrag # ¤	)FqA
restbetrag :	b6W,
restbetrag : #	17o6
restbetrag : keiner	h=98
restbetrag _ #	+Vk4
restbetrag _ keiner	h=98
restbetrag _ ¤	ZAP=
restbetrag bis	JFd<
restbetrag von	<aPD
restbetrag von #	<aPD
restbetrag zero	vB(;
restbetrag zero ¤	qE+F
reste	K7VS
reste #	+AmD
reste # ¤	+AnC
reste _ #	*8jK
reste _ charge	?CXT
reste _ par	BKf9
reste _ régler	4DUT
reste _ verser	@LaA
reste _ votre	YE5a
reste _ zero	oE29
reste _ ¤	Y@Z>
reste due	31kC
reste dû #	-9nE
reste dû par	DLd>
reste dû zero	oE29
reste zero	pI06
reste zero ¤	pI06
reste à charge	?CXT
reste à régler	4DUT
reste à verser	@LaA
reste à votre	YE5a
resteert	L<b5
resteert _ #	*?x:
resteert ¤	V=V9
resteert ¤ #	*?x:
restent	)9q@
restent _ votre	;Nj8
restent dus	C<ZP
restent à	;Km4
restent à votre	;Nj8
restentgelt	B>aK
restentgelt bis	B>aK
restera	=O_P
resterende	4aVC
resterende schuld	D^S;
resterende termijnen	B]T9
restforderung	<<n.
restituire	@I^K
restituire firmato	AIcD
restituito	9gG8
restitutie	BJh5
restitution	aJK@
restitution _ véhicule	aJK@
restitution du	aJK@
restitution du véhicule	aJK@
restituzione	AIk5
restituzione del	AIk5
restituée	:g=0
restlaufzeit	B>VT
restlichen #	GMk4
restlichen # ¤	GMk4
restlichen _ ¤	GMk4
restmüll	GFLa
restmüll #	GFLa
restmüll # l	GFLa
restmüll _ l	GFLa
resto	G5n<
resto #	<Gi:
resto # ¤	<Gi:
resto :	aKA@
resto : #	aKA@
resto _ #	aC8J
resto _ a	CMa@
resto _ precio	VGP=
resto _ ¤	XGX5
resto a	-?mE
resto de	5DdQ
resto del	TFS;
resto del precio	VGP=
resto lo	@NZN
resto zero	p?/6
restock	GAf;
restock charge	GAf;
restschuld	=]6L
restzahlung	A>Wa
resté	:8k<
resté _ suite	A?aC
resté impayé	KEa?
resté sans	A?aC
resté sans suite	A?aC
restée	GEf:
resuelve	CHb?
result	AA>e
resultado	g0<E
resultado _ ingresar	7Lq/
resultado a	h0A"
resultado a ingresar	7Lq/
resultante	S>a3
resultante _ la	S>a3
resultante de	S>a3
resultante de la	S>a3
resumen	F@8a
retain	?;j;
retain _ invoice	EBaC
retain this	@<g=
retain this invoice	EBaC
retainer	R6b=
retainer _ #	[E@S
retainer exhaust	3Iv+
retard	2LL^
retard :	FK.o
retard : #	GK0m
retard _ #	?GAf
retenido	l@:6
retenido _ la	cFD=
retenido _ su	dE??
retenido de	gCA9
retenido de la	cFD=
retenu	r;:/
retenu _ la	aG?C
retenu _ le	fG;<
retenu _ votre	^DP:
retenu sur	n>@2
retenu sur le	fG;<
retenu sur votre	^DP:
retenue	n8I0
retenue _ la	[JQ>
retenue _ salaire	VEZ6
retenue _ vos	SG@T
retenue sur	r9C*
retenue sur salaire	VEZ6
retenue sur vos	SG@T
retiene	f=I:
retiene _ su	a?Q6
retiene de	f=K2
retiene de su	a?Q6
retira	Bd7F
retirada	?b<G
retirada de	ECAb
retirado	0s(8
retiramo	?o9-
retiramo _ factura	Cg?7
retiramo esta	Cg?7
retiramo esta factura	Cg?7
retiro	FHFa
retiron	>o.9
retiré	Gj3:
retirée	Kg3:
retour	=4hJ
retour #	L@E]
retour # #	?CBb
retour _ #	;B;i
retoure	?cOE
retourner	EEk9
retourniert	:>Gb
retourné	7<p.
retourné _ provision	BAe:
retourné sans	BAe:
retourné sans provision	BAe:
retrait	i3N9
retrait _ #	kD<7
retrait _ le	fB=<
retrait de	pH9/
retrait de #	pH9/
retrait préautorisé	i;W)
retrait préautorisé le	fB=<
retro	>FEb
retta	MdW0
retta _ #	>DGb
retta _ nido	OCW@
retta del	OCW@
retta del nido	OCW@
retta gennaio	:DJg
retta massima	G?g9
rettifica	=Dh;
rettificata	/kF1
return	*5Se
return _ #	3ER_
return _ fee	AMj6
return _ to	?KcE
return _ with	B?^I
return _ you	KKa?
return _ your	AF<f
return _ ¤	?GQT
return and	F?ZM
return check	@HVN
return it with	HLi4
return nsf	@Gn0
return payment	;I]J
return payment fee	AMl3
return stub	E>RS
return stub with	E>RS
return this	EGaD
return to you	KKa?
return unpaid	,Hr8
return unpaid #	@Lc?
return with	HJ7h
return with your	JL8g
reus	@IMb
reus #	@IMb
reus # #	@IMb
reus _ #	@IMb
rev	ADEc
revenu	58hG
revenu impayé	:Ej8
revenue	364r
revers	"zf"
revers #	8u1+
revers # #	?k<5
revers _ #	?k<5
revers _ full	8i5?
revers in	8i5?
revers in full	8i5?
revers see	Hg?<
reversal	1u.-
reverse	5@]Y
review	:_IO
revis	4Pf7
revis bill	6.kE
revisione	@GFa
revisión	,b4Z
revoca	8Dm6
revoca _ mandato	=Gf;
revoca del	=Gf;
revoca del mandato	=Gf;
revoca della	CJcA
revocare	>Ki9
revocata	"lt"
revocato	"Zp;
revocato _ #	:GT_
revocato _ con	CHa@
revocato il	:GT_
revocato il #	:GT_
reward	0:6r
rezeption	iLA6
reçu :	]>LD
reçu : #	[@JH
reçu _ #	Q;@a
reçu _ :	8[_3
reçu _ la	=F[M
reçu _ le	?FcA
reçu _ mme	PLV@
reçu _ paiement	SGc%
reçu _ règlement	eEE-
reçu _ sera	>COV
reçu _ somme	_IE?
reçu _ titre	BcA=
reçu _ ¤	6Fl=
reçu aprè	;Dk5
reçu aprè le	?FcA
reçu au	BcA=
reçu au titre	BcA=
reçu de	=JTa
reçu de mme	PLV@
reçu en	pA3:
reçu la	_IE?
reçu la somme	_IE?
reçu le	I?Ac
reçu le #	EA9f
reçu votre règlement	WJU.
reçu vous	XEZ;
reçu zero	6Fl=
reçu zero ¤	6Fl=
reçu à	/ADg
reçue	S@UJ
reçue dans	@B_H
rg	7YQP
rg #	7YQP
rhône	Z;@O
rhône énergie	;@?f
ri	>Ch9
ri ba	@Ej3
rib	39q9
ribera	T?=a
ricalcolo	:Ak7
riceve	5CdT
riceve un	GDaC
ricevere	BHFa
riceverà	Fe<E
riceverà _ nuova	Hb?C
riceverà una	Ga>N
riceverà una nuova	Hb?C
ricevimento	9CbG
ricevimento _ presente	KN;b
ricevimento della	HL6g
ricevimento della presente	KN;b
ricevuta _ #	3:_M
ricevuta _ erogazione	@g98
ricevuta _ versamento	@>h7
ricevuta bancaria	HIj4
ricevuta del	EHd:
ricevuta di	+[k"
ricevuta di erogazione	@g98
ricevuta di versamento	C?d<
ricevuta saldo	7Fm=
ricevute	DaN?
ricevute _ il	DaN?
ricevuti	k:@2
ricevuto	c3K?
ricevuto #	<LOZ
ricevuto _ #	HM^;
ricevuto _ di	QGX>
ricevuto _ suo	kG:4
ricevuto grazie	{J+*
ricevuto il #	HM^;
ricevuto il suo	kG:4
ricezione	8Mf=
richiamo	8>;k
richiede	aO8=
richiedere	=Ih=
richiedere l'addebito	AKc?
richiesta	%^QL
richiesta _ pagamento	>VV-
richiesta di	;WV3
richiesta di pagamento	>VV-
richiesta è	7e6N
richiesto	P_K(
richiesto alcun	@aDH
riconosciuta	?WVD
riconosciuto	7;gD
riconsegna	:IaM
ricordi	FIcE
ricordiamo	?CH_
ricordiamo _ il	ELb?
ricordiamo che il	ELb?
ricordo	=f@6
ricorrente	cDG5
ricorso	4aU:
ricorso _ dal	CS[<
ricorso _ la	I^H:
ricorso _ prefetto	F9MZ
ricorso _ sospende	JFaC
ricorso accolto	Eo/=
ricorso al	H@ZK
ricorso al prefetto	H@ZK
ricorso non	JFaC
ricorso non sospende	JFaC
ricorso respinto	F8l2
ricovero	?H_H
rid	r)k"
rid _ attivo	=Ki8
rid _ valuta	aF@A
rid attivo	jD78
rid autorizzato	aGAA
rid bancario	gD,>
rid non	=Ki8
rid non attivo	=Ki8
ridge	??Ce
ridotta	C2Pa
ridotta _ #	H>LX
riduzione	<7eI
riduzione del	??m2
rien	~T"'
rien _ cette	AcGC
rien _ la	gI9G
rien _ le	=aCR
rien _ payer	fO49
rien _ régler	tH*=
rien _ verser	lF3<
rien _ vous	?cDA
rien ne	Qa9O
rien ne vous	?cDA
rien pour	=hB9
rien pour cette	AcGC
rien pour le	DaE>
rien verser	e@>?
rien à	~B"2
rien à la	gI9G
rien à payer	fO49
rien à régler	tH*=
rien à verser	lF3<
rientra	DcE8
riepilogo	[L@O
riesgo	9=Q[
rifiutata	'6s6
rifiutato	"@}=
rifiuti #	aHT:
rifiuti # :	aHT:
rifiuti _ :	aHT:
right	R4ST
right one	G:f=
right to	<ARX
rijden	?>=f
rilasciata	WEU4
rilevata	;GIg
rilevata _ #	CMLa
rilevato	H99g
rimandato	ELd>
rimandato _ l'addebito	ELd>
rimandato indietro	ELd>
rimandato indietro l'addebito	ELd>
rimborsa	(4qO
rimborsa solo	=FH_
rimborsabile	?@YQ
rimborsare	CJg9
rimborseremo	<Bo+
rimborso	Y8X:
rimborso _ fondo	CMaA
rimborso _ sua	BJc?
rimborso al	CMaA
rimborso al fondo	CMaA
rimborso alla	BJc?
rimborso alla sua	BJc?
rimborso del	i=E0
rimessa	AAh1
rimessa diretta	AAh1
ring	E>QZ
ring _ on	>EEc
ring _ or	_Ma7
ring _ with	JLj6
ring us or	_Ma7
rinnova	cIEB
rinnovo	V=d,
rinnovo _ :	fL:@
rinnovo _ automatico	bN?G
rinnovo _ suo	6Do2
rinnovo automatico	YGX6
rinnovo automatico :	fL:@
rinnovo non	=IfB
rinuncia	8k:9
rinuncia _ studi	HFbD
rinuncia agli	HFbD
rinuncia agli studi	HFbD
rinuncia al	9m5:
rinunciamo	7s1/
rinunciamo _ di	?f9@
rinunciamo al	?b?E
rinunciamo all'incasso	?f9@
rinunciamo all'incasso di	?f9@
rinunciare	J:VW
rioolheff	K:9h
ripam	^BL>
riparazione _ garanzia	YVD6
riparazione fuori	;IdB
riparazione fuori garanzia	;IdB
riparazione in	_X7:
riparazione in garanzia	_X7:
riparto	0>@l
ripresentato	ZGN?
riscaldamento	6=6o
riscatto	a@<G
rischio	BB?c
riscontro _ #	JLd<
riscossione	>AVP
rise	>FFc
riservata	<C[P
riservato	8LaY
risico	?7eF
risico #	<D]H
risico _ ¤	NHg2
risico door	7IGa
risk	FJBa
risolto	JJ;c
risparmia	7IaL
risparmia #	=NVV
risparmia # ¤	=NVV
risparmia _ ¤	=NVV
ristorante	CCFc
risulta	;-Rc
risulta _ alla	<ILZ
risulta _ pagata	E?d@
risulta _ saldata	aG:a
risulta _ suo	?JZQ
risulta ancora	A?SY
risulta già pagata	OIX?
risulta il	EKd<
risulta non	;@i;
risulta pagato	9Fi:
risultano	]1HN
risultano _ pagate	jD2C
risultano pagate	>>p-
risultava	>HaJ
ritardo	=8Jd
ritardo _ #	F?aB
ritardo _ applicati	LK@]
ritardo saranno	LK@]
ritardo saranno applicati	LK@]
ritenuta	;Nm3
ritenute	9<j7
ritirata	#~A"
ritirato	_RI7
ritirato _ #	EDcD
ritiriamo	Gd<>
ritprij	T@UJ
ritprij _ #	ZGW5
ritprij ¤	ZGW5
ritprij ¤ #	ZGW5
riuscito	h9G%
riuscito :	gE?1
riuscito : ¤	iH;2
riuscito _ ¤	lF81
river	?><i
rivolga	>?@c
road	87Ji
rocío	DCEb
rodrigo	<@@f
rogamo	+]WM
rogamo _ abone	FK=e
rogamo _ la	/Pm3
rogamo _ tenga	H]N>
rogamo haga	Fa:V
rogamo no	HaI;
rogamo no tenga	H]N>
rogamo que	ECIa
rohrreinigung	aHL?
roll	NB?[
roll #	8FIi
roll # #	8FJh
roll _ #	6CHf
roma	<BFg
roma #	>JKc
rompa	:k95
rompa _ factura	>d@>
rond	jD@=
rond #	eB<B
rond _ #	dJM6
rond de	bKN7
rond de #	bJO7
roof	<9=l
roof _ #	EECa
roof ¤	EECa
roof ¤ #	EECa
room	F:Eg
room _ rout	YHV<
room tax	YHV<
room tax rout	YHV<
rosa	N68b
rosario	>??f
rose	FHIf
rose penney	JKKa
rosso	19k:
rosso _ #	19k:
round	>JDe
roussel	EDGa
rout	YHV<
rout _ master	YHV<
rout to	YHV<
rout to master	YHV<
row	?CAe
royal	B@Dc
royalti	XBT@
rp	BFDe
rs	A>>r
rs #	B?>p
rs # for	:MIf
rs _ for	:MIf
rsa	XFT;
rt	9@@j
rt #	7ACk
rubinetto	9AFg
rubén	<BDf
rue	<@>m
rue des	CDDe
rue du	CHDb
rufnummer	CIIa
ruitschade	b?N;
ruitschade :	b?N;
ruiz	CGDb
rule	94Ta
rule #	H:_I
rum	sFJ+
rum #	gKD9
rum _ #	lEO0
rum cop	HF^>
rum cop #	HF^>
run	E<>f
run _ on	aKDA
run out	>IaK
rundfunkbeitrag	_Q^-
runn	?ZGQ
runs	ZC2U
runs _ #	ALIb
runs _ the	aM;K
runs on	eN<?
ruolo	AI;f
rural	>G@d
russo	?DBc
russo vincenzo	BE@a
rut	=A>g
ruth	=;Ah
règle	v<@'
règle cette	aH?C
règle directement	mD:6
règle par	:Kg;
règlement	Z@QF
règlement #	YI<V
règlement : #	-HaV
règlement : chèque	;KaN
règlement : prélèvement	hM?A
règlement : virement	>KdC
règlement _ #	.Aac
règlement _ attendu	?XFZ
règlement _ chèque	5CXW
règlement _ croisé	F:VP
règlement _ effectuer	a>R5
règlement _ la	T:MS
règlement _ le	:C<j
règlement _ par	bM<P
règlement _ prélèvement	lL8>
règlement _ virement	>KdC
règlement attendu	=^@P
règlement au	>I<f
règlement de	R9WD
règlement de la	X:P9
règlement le	;NcM
règlement par chèque	>BNY
règlement par prélèvement	aL=F
règlement à	]=JE
règlement à effectuer	a>R5
réception	C3gG
réception de	=BWX
réception du	?Cf9
réclamation	99aP
réclamation _ dispense	LG_?
réclamation _ la	KJg7
réclamation ne	HBl.
réclamation ne dispense	LG_?
réclamation ne vous	MJa?
réclamé	8_9I
récépissé	?<aN
réel	?@<g
réell	6A^N
réf	;B?g
réf :	AJEb
réf _ #	DIGa
référence	@=Eh
référence client	AMb?
régie	;5@k
régl	aEM1
régl :	aEM1
régler	8FbR
régler # ¤	GL_?
régler :	eAC7
régler _ #	JNb@
régler _ ci	M@aL
régler _ l'arrivée	RHW=
régler _ le	TH<a
régler _ somme	5JW]
régler _ vos	HLa;
régler _ ¤	GL_?
régler celle	M@aL
régler celle ci	M@aL
régler cette	9CcH
régler cette somme	HK<e
régler en	7EeD
régler la	6GcO
régler la somme	7NfD
régler par la	HJb?
régler par le	bJAB
régler par vos	HLa;
régler pour	GL9f
régler à	LF_=
régler à l'arrivée	RHW=
réglez	/DbN
réglez _ la	@MeA
réglez la	?JXP
réglez nous	?Fi:
réglon	RIX?
réglon _ garage	RIX?
réglon le	RIX?
réglon le garage	RIX?
réglé	V7PK
réglé #	OIa/
réglé # ¤	RI[3
réglé :	<Ih;
réglé : #	<Ih;
réglé _ #	7Il8
réglé _ carte	fL;F
réglé _ cb	aJCF
réglé _ espèc	fK9=
réglé _ facture	GEaK
réglé _ ¤	>Bn.
réglé cette	GEaK
réglé cette facture	GEaK
réglé directement	hJ7C
réglé en	fK9=
réglé en espèc	fK9=
réglé par	vF/5
réglé par carte	fL;F
réglé par cb	aJCF
réglé zero	/Ep?
réglé zero ¤	/Ep?
réglé à	eLO5
réglée	N5aE
réglée #	:JaQ
réglée # e	:JaQ
réglée _ #	IBa4
réglée _ e	:JaQ
réglée le	B@h/
réglée le #	IBa4
réglée par	mF9:
régularisation _ charg	U]Q9
régularisation _ fait	YDS9
régularisation annuelle fait	YDS9
régularisation de	aEE?
régularisation des	8_X;
régularisation des charg	8_X;
réjean	DBDb
réparation	Z,UK
réparation _ garantie	a2Q6
réponse	<E>g
réseau	9=Ch
réservation	N?aB
réserve	ACm4
réservé	;CaS
résidence	B??d
résidence les	CEEc
résiduell	=BDc
résiliation	K3XT
résiliation _ cotisation	JCa?
résiliation _ défaut	KAaF
résiliation anticipée	KIl5
résiliation pour	H<h<
résiliation pour cotisation	JCa?
résiliation pour défaut	KAaF
résilier votre	KKg8
résilié	?YWC
résilié le	F;XT
résilié le #	F;XT
rétractation	6mE3
rétractation enregistrée	>j5=
rétracter	JJaA
révoquée	6>l7
révoquée _ #	8>j:
révoquée le	8>j:
révoquée le #	8>j:
rééditée	=6k?
rôle	:>7p
rôle _ #	@I=g
rückforderungsbeleg	?aYC
rückfragen	IF>a
rückgabe	8:h>
rückgeld	q=80
rücklastschrift	-*p7
rücklastschrift #	B>k4
rücklastschrift _ #	:4u*
rücklastschrift _ deckung	EGa?
rücklastschrift mangel	EGa?
rücklastschrift mangel deckung	EGa?
rücklastschrift vom	A>l3
rücklastschrift vom #	A>l3
rücklastschriftgebühr	+;~"
rücklastschriftgebühr _ #	?Wc6
rückmeldefrist	aF:J
rückmeldung	;>[T
rückseite	J4PX
rückstand	=;Ah
rückstand _ #	EG>b
rückzahlung	9Eh7
s	M8:o
s #	O4LV
s _ #	9^6e
s _ a	>?aK
s _ c	ECCa
s _ p	ZE?U
s a	37Sk
s l	[92[
s n	ECCa
s n c	ECCa
s p	>>aL
s p a	>?aK
s ¤	<E:n
s ¤ #	=E<l
s'appliquent	CLa@
s'est _ avec	E@TQ
s'est croisé	E@TQ
s'est croisé avec	E@TQ
s'il	4?Gf
s'élève	CJAb
s'élève _ #	CJAb
s'élève à	CJAb
s'élève à #	CJAb
sa	M4Ca
sa charge	gCE3
sa part	@OZM
sabato	?C9h
sabato #	DFAb
sacco	@EFa
sachen	>>;d
sachspende	.w0,
safe	A@RW
said	8ACj
saint	959n
sainte	:<?h
saisie administrative	cK>B
saisir	HH<c
saison	979o
saison #	CDEe
sala	9;8q
salaire	_<MB
salari	p9>9
salari _ #	i@8:
salari _ mogelijk	=HbI
salari niet	=HbI
salari niet mogelijk	=HbI
salari van	bLE@
salario	d;<C
salarié	_@P<
salda	q@<(
salda _ cuenta	dGD,
salda la	fED)
salda la cuenta	dGD,
saldada	}8,+
saldare	*<jE
saldare entro	JK?c
saldata	e9Q2
saldata grazie	VHS4
saldata non	eD<K
saldate	jG5P
saldato	n=E5
saldiert	tD4/
saldo	b7W@
saldo :	a6a6
saldo : #	6Go2
saldo _ #	"%}6
saldo _ :	O>o"
saldo _ consegna	5Ml;
saldo _ de	M]V(
saldo _ el	fG:@
saldo _ favor	R9WE
saldo _ il	_;BM
saldo _ la	_D:U
saldo _ nuestro	9EVQ
saldo _ presente	RCa5
saldo _ su	L_B>
saldo _ unseren	;4YN
saldo _ uw	S=NO
saldo _ zero	SeD'
saldo _ ¤	a4?T
saldo a	NPY<
saldo a favor	S<^5
saldo a nuestro	9EVQ
saldo a su	L_B>
saldo alla	5Ml;
saldo alla consegna	5Ml;
saldo anterior	/5aY
saldo anterior zero	/5t/
saldo chf	c=?D
saldo chf zero	c=?D
saldo con	lI;A
saldo da	0HXT
saldo de	:WJV
saldo della	R3g0
saldo della presente	RCa5
saldo despué	S>Z,
saldo despué de	T@V1
saldo deudor	];X2
saldo dopo	[DI?
saldo dopo il	[DI?
saldo dovuto	W8[1
saldo dovuto :	QD^/
saldo dovuto ¤	Y<PC
saldo finale	[DU6
saldo in	=GFb
saldo insuficiente	56j>
saldo na	QCU6
saldo na uw	QCU6
saldo nihil	XUD?
saldo ontoereikend	;:l9
saldo op	C@TY
saldo pendiente	SCa5
saldo pendiente :	0Lp7
saldo pendiente zero	gH8G
saldo precedente	7Ek9
saldo precedente ¤	7Ek9
saldo te	:C:l
saldo zero	j<>>
saldo zu	;4YN
saldo zu unseren	;4YN
saldo ¤ #	00aR
saldo ¤ zero	^SD7
sale	V82l
sale _ #	>GCf
salida	7b3^
salió	;IaZ
salle	C>Bb
saludo	D>?c
salutation	?>Be
saluti	L73g
salvatore	;<?i
salvo	J@j7
salvo _ fine	FKe7
salvo buon	FKe7
salvo buon fine	FKe7
salón	C?Bf
same _ charg	DFBa
same day	>F^I
same day charg	DFBa
samedi	@:9l
samedi #	FABf
samen	@:-u
samira	B=>e
sample	-~&"
sample bill	:q9,
samstag	BDDa
samt	FE7f
san	61:q
sancion	@A]N
sancionador	;i98
sanción	EaN<
sanción _ #	DQY>
sanción de	=HL_
sanción de #	DQY>
sanción se	bL=H
sandra	679l
saneamiento	BBBa
sangre	B?Ad
sanita	_B[/
sanitaria	<:@g
sanitario	UAV:
sanitario nazionale	bI>E
sankt	??;e
sans	DiAD
sans _ :	JbAD
sans _ ;	MK@b
sans _ avis	EC9g
sans _ de	J8cG
sans _ ni	>E[N
sans autre avis	GC;d
sans effet	F_T7
sans frai	eF3T
sans intervention	eK>A
sans intervention de	eK>A
sans limitation	HBaC
sans limitation de	HBaC
sans objet	;~4"
sans provision	>?i7
sans règlement	6;[Z
sans suite	;jL/
sans valeur	Dh@7
santa	9::l
santi	DACa
santé	:>P_
sanzione	1YNG
sanzione confermata	D5f>
sara	F;iA
saranno	>6m=
saranno applicati	LK@]
sarl	>@&w
sarr	BBGb
sarà	V6ZI
sarà _ a	?J[R
sarà _ dal	VJY<
sarà _ dalla	THT@
sarà _ dopo	;Ef?
sarà _ il	[G=Z
sarà _ in	a=a0
sarà addebitata	aNEG
sarà ripresentato	ZGN?
sarà scalato	OJa<
sarà scalato dal	OJa<
sarà trattenuta	XA]3
sat	9W7a
sat #	:>:l
sat # jan	FLBa
sat _ jan	FLBa
satisfecho	aBI9
satisfi	gJ@>
satispay	]@MH
saturday	FC?f
sauer	@@Dc
sauf _ franchise	?ObA
sauf la	?ObA
sauf la franchise	?ObA
save	1BZS
save #	>FOV
save _ #	:JdD
save ¤	:JdD
save ¤ #	:JdD
saved	PHf.
saved _ your	TN[<
saved card	eMC?
saved in	_LW7
saved in your	TN[<
saving account	XMY=
say	YD<S
says	8BGc
sbagliato	6i@:
scad	T@;X
scad #	UC<R
scad # #	UC<R
scad _ #	UC<R
scade	-9]N
scade _ #	8@8m
scade _ :	:Bv)
scade il	/;k>
scade il #	8@8m
scade il :	:Bv)
scadenza	Z8:Z
scadenza #	S8BU
scadenza # #	_>MD
scadenza :	KD1[
scadenza : #	KD1[
scadenza _ #	]=LH
scadenza _ :	WM;M
scadenza il	>K]O
scadenza il #	>K]O
scadenza rata	]A8I
scadenza rata :	WM;M
scadenze !	JKd=
scaduta	".lI
scaduta _ #	3FIf
scaduta _ non	DEaE
scaduta il	/?Di
scaduta il #	3FIf
scaduto	0:S^
scaduto _ #	BFFa
scaduto il	BFFa
scaduto il #	BFFa
scalata	q2>3
scalata dal	p9/7
scalati	fE?9
scalati dal	cEB=
scalato	k4Y*
scalato _ credito	gB:<
scalato dal	a=P5
scalato dal credito	gB:<
scale	@=9j
scaliamo	cJC<
scaliamo _ carta	aJD?
scaliamo dalla	aJD?
scaliamo dalla carta	aJD?
scan	=SVQ
scannen	AD@c
scartata	EYT=
scartata _ sdi	EYT=
sceglie	FIj3
scelto _ in	[GL9
scelto l'addebito	[GL9
scelto l'addebito in	[GL9
schade aan	YH:^
schadenersatz	?:Ga
schadevergoed	=48j
scheck	<<i8
scheck _ nur	CCa?
scheck werden	CCa?
scheck werden nur	CCa?
schedul	f<a1
schedul #	iF3:
schedul # #	aH4C
schedul # february	bKI>
schedul _ #	j@N4
schedul _ date	<LEf
schedul _ february	bKI>
schedul for	hF5=
schedul for #	_K>D
schedul read	BLFa
schedul withdrawal	ZCY9
schedul withdrawal #	ZCY9
schedule	6=Ce
schelden	8gJ4
schelden we	8gJ4
scheldt	Be<:
scheldt _ de	Be<:
scheme	R_;?
schijf	BAAb
schilderwerk	DA=e
schlichtungsstelle	H=@c
schlussrechnung	/+t2
schlüsselübergabe	DJj6
schon	c,?T
schon _ :	]L<R
schon _ betrachten	D:ZQ
schon bezahlt	cD@L
schon bezahlt :	]L<R
school	O1Ha
school bus	aIE?
school fees	T=9[
school meal	HGf9
school trust	SEX9
schoolreisje	=^AT
schoolreken	V;=X
schoonmaak	A<<f
schors	@I]I
schort	=:UT
schort _ betal	?<K[
schort _ betalingsverplicht	HGf:
schort de	>9ST
schort de betal	?<K[
schreiben	IQ=^
schreiben _ als	JBe@
schreiben _ gegenstandslo	D?aM
schreiben _ hinfällig	FVT@
schreiben _ maschinell	KD<b
schreiben als	?P[C
schreiben als gegenstandslo	D?aM
schreiben als hinfällig	FVT@
schreiben bitte	IWS=
schreiben bitte als	JBe@
schreiben wurde	JC9d
schreiben wurde maschinell	KD<b
schreinerei	B@Cc
schriftelijk	6BJc
schriftelijk of	>K^G
schriftelijk te	MH=b
schriftlich	CB8f
schrijf	LIa@
schrijven	uBU"
schrijven _ #	eFC<
schrijven _ af	bCV6
schrijven _ bedrag	MG:[
schrijven _ de	=Ij:
schrijven _ elke	cNK>
schrijven _ gewoon	bIBA
schrijven _ het	TL_;
schrijven _ rond	fN=I
schrijven _ vanaf	RMT>
schrijven de	iG?9
schrijven dit	QC:X
schrijven dit bedrag	IH@a
schrijven het	dG=E
schrijven we	uCL%
schrijven we elke	cNK>
schrijven wij	JEe0
schrijven wij af	EKb?
schrijven wij het	;NeH
schuld :	Z=X.
schuld is	Ba9Q
schuldeiser	>;:h
schuldeiser :	@A?e
schulden	]68b
schuldig	a65R
schule	MB>a
schulgeld	<7<k
schuljahr	DC?d
schäden	DE:d
schäden die	GI@_
schön	?A>d
schüler	B@7h
schülerin	=A@e
schülerin :	=A@e
science	C<Ec
scolair	[KM;
scolaire	8<2s
scolarité	<CEc
scolastica	P=PT
sconto	+BaQ
sconto #	DVR8
sconto # %	DVR8
sconto _ %	DVR8
sconto _ ¤	64n<
sconto zero	64n<
sconto zero ¤	64n<
scoperta	B<L_
scoperto	aFEQ
scorso	aH<L
scout	7?Al
scratch	@HBb
screen	:DEf
scritto	@AL_
scrivi	D@E_
scuola	B8Bj
scusiamo	AbJ6
scusiamo _ il	EaS;
scusiamo per	EaS;
scusiamo per il	EaS;
sdd	u1j"
sdd _ #	[>c0
sdd _ attivo	@Kc=
sdd a	aMA?
sdd attivo	UKR=
sdd da	FIa?
sdd del	LI]<
sdd del #	LI]<
sdd il	_H?E
sdd il #	_H?E
sdd insoluto	+=w.
sdd mandato	s:01
sdd mandato #	fJ@<
sdd non	<Jl/
sdd non attivo	@Kc=
sdd respinto	7Daa
sdi	3XSQ
se _ #	4JdF
se _ al	_:N<
se _ aparte	<Jc@
se _ attivato	1KlH
se _ automáticamente	nL2>
se _ cada	WN9a
se _ cargamo	cMA?
se _ cargar	@LaL
se _ cargaremo	TLT?
se _ cargará	COaE
se _ cargo	aCJ1
se _ chequ	J@r&
se _ cobrado	aSEA
se _ cobrará	^XD@
se _ de	rE4>
se _ del	]C@U
se _ descontado	]IK>
se _ descontará	aHEA
se _ devolucion	K?G]
se _ el	ZMU<
se _ en	D>fI
se _ fattura	8IaP
se _ già	*:rE
se _ igual	E@e9
se _ l'addebito	?NJZ
se _ la	Ba^5
se _ nada	Ej@2
se _ non	DC9g
se _ paso	QKa>
se _ por	<SFa
se _ reembolsará	>Mk5
se _ sin	Ec=H
se _ sola	ZE@K
se _ solo	mB88
se _ un	GI/q
se _ una	A@eB
se _ y	L_<K
se _ ¤	hM=>
se _ è	E:aM
se abona	5Hl:
se abona en	<Kg>
se abonará	0Do9
se adeudará	eK?;
se adeudará en	eK?;
se admiten	K?E_
se anula	I?f:
se aplicará un	MK<a
se carga	mF78
se cargan	RI^9
se cargará	ZE@P
se cobra	T[]0
se cobra el	IEj6
se cobra igual	E@e9
se cobrará	WaP-
se cobrará en	RAY4
se cobrará por	aJCF
se debita	a>9R
se debita de	S?<Y
se debitará	hLD;
se deja	Ff@=
se deja sin	Ff@=
se descontará	aI?Q
se descuenta	_AR7
se descuenta de	_BN9
se devolverá	IJc<
se emitió	De@@
se emitió por	EcC@
se encuentra	oK0>
se estima	I[Z2
se exige	>S]7
se factura	J?f;
se fait	@GNX
se girará	_]A9
se ha	E9dI
se ha attivato	1KlH
se ha cobrado	aSEA
se ha descontado	]IK>
se ha già	*:rE
se hace	h@E4
se hace cargo	_BK1
se han	fF>>
se hará	[KM?
se hizo	Ia>L
se il	4>bL
se la	Da0c
se le	iU><
se le cargará	COaE
se le cobrará	^XD@
se le descontará	aHEA
se lo	_ES?
se lo cargamo	cMA?
se lo cargaremo	dMB>
se lo paso	QKa>
se mantiene	F5fA
se non	:6Od
se paga	'@z8
se paga al	=I_S
se paga en	2Io;
se pagan	9MX_
se pagó	_9S2
se pagó el	P;^8
se pasa	aDM@
se pasa por	^HY/
se pasará al	WJ;R
se pasará por	?Bf@
se pudo	>Dj<
se pudo cargar	@LaL
se renueva	aMAF
se resuelve	CHb?
se retiene	e=N3
se retiene de	e=N3
se retira	Bd7F
se règle	:Kf>
se règle par	:Kg;
se suspendió	EaM4
se terminant	XHO:
se terminant par	XHO:
season	/aPK
season ticket	@a_-
seat	L@?e
sech	.@Va
sech monate	CKCa
sech teilbeträge	DMg9
sech wochen	GG=a
second	3@9{
second _ on	ALBd
second half	DHAe
second payment	ALBb
second payment on	EMEa
seconda	6;Jd
seconda _ scaduta	>KaC
seconda rata	.?WY
seconda rata scaduta	>KaC
secondary	8@aI
secondo	^I;W
secretary	>>Af
secretaría	4=aW
secrétariat	CBAc
section	33Bn
section #	GIDa
secure	K?a@
security	Q>aE
security benefit	eL<A
security deposit	XJc8
sede	9?Ua
see	TuE,
see #	;jB6
see _ #	2v0-
see _ invoice	Fm25
see _ on	Q<aF
see cn	>e<?
see cn #	>e<?
see overleaf	B<f:
see the	A@aO
see you	a=4Q
see you on	a@6I
seen	6D@l
segreteria	P4JU
segue	6:m1
seguir	@CPZ
seguirà	J<ZY
seguito di	PD[8
segunda	=BCh
segundo	78Do
segundo _ #	?I;f
segundo pago	9N;l
segundo trimestre	aH;P
segundo vencimiento	?I;f
segundo vencimiento #	?I;f
seguro #	FG;f
seguro _ deceso	]KN@
seguro _ el	YDT?
seguro _ la	SG^0
seguro a	[M@U
seguro colectivo	]JR9
seguro cubre	KBh.
seguro cubre el	ZES@
seguro de deceso	]KN@
seguro de hogar	WN;[
seguro del	jAC2
seguro del hogar	SGa7
seguro no	64aZ
seguro paga	ZKL>
según	;I5j
según el	E;@c
sehr	AA=i
sehr _ herr	DFAc
sehr geehrte	ECBb
sehr geehrter	DFAb
sehr geehrter herr	DFAb
sei	@F7j
sei mesi	BG:g
seid	DH@_
sein	/9>s
seis	:CbI
seit	27Nh
seit #	@@6i
seite	>:Bm
seite #	>:Bm
seizoen	5S?a
sekretariat	;<Ra
selber	>>aJ
selbst	EAaK
selbst wir	KM@a
selbst zahlen	AIg>
selbstbehalt	N;k.
selbstbeteiligung	]6RD
selbstbeteiligung _ #	5FaG
selbstbeteiligung von	5FaG
selbstbeteiligung von #	5FaG
selbstzahler	+/~#
select	;HaB
self	B>@c
self _ statement	GFFa
self assessment	EBAe
self assessment statement	GFFa
sello	R9NU
sello o	A?g8
selon	aJCO
selon le	^N>V
sem	V_E5
semain	EEFa
semana	?DN_
semester	<CEa
semesterbeitrag	X=XC
semestre #	CKEa
semi	BJJa
sempre	W6VF
send	Q5NY
send _ #	KLa@
send _ anyth	bLC<
send _ cheque	X?PJ
send _ money	YL;a
send _ your	INb@
send a	eFN9
send a cheque	fHI4
send cash	7EaV
send in	INe:
send money	VH@U
send no	aI@B
send payment	bFAG
send the	?@XQ
send us anyth	bLC<
send you	VH?V
send ¤	KLa?
send ¤ #	KLa?
senden	8:aJ
senden _ ihnen	F<ZP
senden wir	A<I]
senden wir ihnen	F<ZP
senior	@=>e
sensi	D@VS
sensi _ #	D@VS
sensi dell'art	D@VS
sensi dell'art #	D@VS
sent #	:AGd
sent _ #	8@Gd
sent _ payment	FLi4
sent _ the	=<YU
sent _ your	Y<QJ
sent at	ICc?
sent this	ZI?V
sent to	ZMb*
sent to the	CBaC
senza	9TXJ
senza _ di	]C9]
senza commissioni	HKd=
senza pagamento	DKaA
sep	_=:G
sepa	^@a9
sepa :	_GP7
sepa _ #	VB-W
sepa _ :	9JRa
sepa _ bitte	DDi7
sepa _ dater	BJc?
sepa _ debit	dM<B
sepa _ del	IObA
sepa _ hinterlegt	BFq.
sepa _ liegt	XGV@
sepa _ mandat	gE<:
sepa _ mandate	aL@G
sepa _ mandato	aGCE
sepa _ vorhanden	>EQU
sepa basislastschrift	l@:6
sepa basislastschrift mandat	aFE?
sepa dd	cK;E
sepa dd mandate	aL@G
sepa direct	dM<B
sepa direct debit	dM<B
sepa incasso	hJ<5
sepa invullen	DJb=
sepa lastschrift	QAV5
sepa lastschrift mandat	aL@B
sepa lastschriftmandat	>DgE
sepa lastschriftmandat vor	YL]6
sepa mandat	05Ke
sepa mandat bitte	DCj6
sepa mandat hinterlegt	BFq.
sepa mandat liegt	^IZ0
sepa mandat vor	@KKX
sepa mandat vorhanden	>EQU
sepa mandato	aBBC
sepa ref	aGCE
sepa ref mandato	aGCE
sepa rum	fN=B
sepa à	CJd@
sepa à dater	BJc?
separately	57S^
sept	Td;:
september	FLaH
september #	D82k
september # #	8FBl
september :	2IfJ
september _ #	7E@m
september _ december	AJJa
september _ we	eKF>
septembre	9NbF
ser	]AQ>
sera	_?IL
sera _ aprè	-<u/
sera _ au	^G8Z
sera _ automatiquement	bM;T
sera _ de	nG>G
sera _ en	mF?1
sera _ le	kDB6
sera _ sous	IFh6
sera _ à	_@JM
sera adressée	7W[F
sera débité	k@E4
sera débité de	mI6?
sera débitée	dEH2
sera débitée de	bLDD
sera pas	?aN3
sera portée	bJ@A
sera portée au	bJ@A
sera prélevé	YJT8
sera prélevée	oH@:
sera prélevée le	cLE?
sera prélevée sur	]N@Q
sera remise	EDa@
sera représenté	]B5Y
sera représenté le	gK9B
sera résilié	C?SW
serena	D<Fa
serez	Ra<U
seront	IAHa
seront _ au	OI>]
seront _ le	JA@^
seront _ à	ZB@T
seront débité	NJa<
seront pas	K[>W
serv	8?Bg
serve	_I9X
servi	cD=A
servi _ solder	cD=A
servi à	cD=A
servi à solder	cD=A
servic	2=Gl
service	H2Gg
service #	]E?L
service # #	BLEe
service :	MJ>]
service _ :	WI>P
service _ la	>ACd
service _ rechnung	XGR?
service _ ¤	BLFc
service charg	3IEm
service charge	=J3l
service de	@BBf
service de la	ABGa
service du	FDaE
service enthalten	XGR?
service enthalten rechnung	XGR?
service recouvrement	FE@_
servicekosten :	7DaH
servicio	T2F^
servicio _ #	>GDa
servicio social	aER*
servir	PL^?
servizi	L0aP
servizi di	;@l6
servizi sociali	_@N:
servizio	F6Ic
servizio _ nazionale	bI>E
servizio di	G@>a
servizio sanitario nazionale	bI>E
será	a8a7
será _ como	FF_@
será _ de	bC6V
será _ el	:Ao8
será debitada	dMA?
será válido	9Ci:
será válido como	FF_@
serán	?HAb
ses	EFDa
sesión	_8d0
session	R7OP
session #	6B@m
session _ #	CHAd
set	K1VU
set _ #	F@Ba
set _ up	FLf8
set _ your	eE@;
set against	i>C5
set against your	eE@;
set off	D?^K
set one	FLf8
set one up	FLf8
set up	0@aT
settembre	P6ZM
settembre :	4GbN
settembre _ #	aK?O
settembre _ pagato	:Kf?
settembre va	:Kf?
settembre va pagato	:Kf?
settl	~0O%
settl #	;a<J
settl ;	X?WH
settl _ #	6IGn
settl _ account	bJ>B
settl _ bank	nEO+
settl _ full	P9_:
settl _ further	U2b7
settl _ your	bGB?
settl by	t=D,
settl by #	?LJd
settl by bank	nEO+
settl from	bGB?
settl from your	bGB?
settl in	P9_:
settl in full	P9_:
settl no	W4]9
settl no further	W4]9
settl this	nB77
settl this account	bJ>B
settle	C0t?
settle _ #	DG8i
settle _ bank	BKh7
settle _ by	EJ@a
settle at	=Hj5
settle by	8CbG
settle by #	GH;d
settle by bank	BKh7
settle it	G?V[
settle the	4Ek?
settle this	IFg:
settle up	AJAa
settle with	?EaE
settlement	[7AY
settlement _ invoice	V>Z?
settlement of	c;N<
settlement of invoice	V>Z?
settore	DDCc
setzen	@??f
seul	IC6h
seule	<:iE
seule la	J<k0
seven	CE>f
severn	EEHa
sevilla	W>>Z
sewer	==La
sewerage	4>ca
sezione	:=6j
señal	N7^D
señal _ #	;H]Q
señal _ dejó	ZDP:
señal _ el	UG<]
señal que	ZDP:
señal que dejó	ZDP:
señor	ADDa
señor _ :	ADDa
señora	@E>c
sf	>A=g
sf #	>A=g
sgb	?]T@
sgb v	?]T@
sgravio	9mf"
sgravio _ della	@f?>
sgravio parziale	D?e>
sgravio totale	<t5,
sgravio totale della	@f?>
shall	Y;3^
shall _ the	BGBa
shall _ to	]L?K
shall apply	_L@F
shall apply to	_L@F
shall not	=FBb
shan't	D^@I
shar	?G>g
share	2@Rc
share _ #	EK@c
share _ remain	KNd;
share _ the	PLg:
share of	;LWS
share of the	;M[N
share the remain	KNd;
she	<@?g
she's	;@<g
shed	BCGa
sheet	HBEa
sheila	O?B^
shelf	GgE8
shipp	/:aY
shipp _ zero	5<q,
shipp ¤	5<q,
shipp ¤ zero	5<q,
shire	@>8m
shire of	A?Ag
shop	4>Ci
shortly	aLAM
should	8SZL
should be	:XTG
should have	CKEa
show	9NcE
show #	E?d=
show # nacht	G@f:
show _ #	?;h<
show _ nacht	G@f:
show on	VH@W
shown	VK_8
shown _ this	BIcA
shown _ your	ZU?M
shown below	7FgB
shown for	cR=<
shown on this	BIcA
shri	@=Ae
si	"<ce
si _ a	?GaE
si _ alla	9Aj>
si _ allo	:G^K
si _ assegni	KFc8
si _ avez	.:y>
si _ con	5IdN
si _ desea	BLa@
si _ di	:QJZ
si _ el	9DeG
si _ ha	@DYP
si _ hubiera	J^P9
si _ la	<IRS
si _ le	HGaA
si _ lo	HIAa
si _ no	KLg9
si _ paga	ABf@
si _ pagó	CB:g
si _ per	ICAc
si _ rinnovato	>FTU
si _ règlement	F:VP
si _ te	JH>b
si _ êtes	6HmD
si abona	HMa@
si accettano	K9l5
si accettano assegni	KFc8
si aggiungono	HGa@
si applicano	LL?^
si el	8E^J
si fa	VNX<
si ha	LNo1
si liquida	JFk3
si liquida el	JFk3
si no	:T;e
si no paga	ABf@
si paga	,WPV
si paga a	@J_F
si paga alla	?Af<
si paga in	=Ki6
si paga la	NO7i
si pagano	;GSU
si prega	<TGZ
si prega di	<TGZ
si ricordi	HJg6
si rinnova	cIEB
si rivolga	>?@c
si se	EFDb
si tiene	9LiA
si tiene el	;MeI
si votre	22SY
si votre règlement	F:VP
si vous	%;~B
si vous avez	.:y>
si vous êtes	6HmD
si ya	04U]
si ya pagó	CB:g
si è	;a>W
si è rinnovato	>FTU
siamo a	;b<H
sibl	<S8c
sibl discount	Da<X
sich	E?La
sich _ #	^KP=
sich _ sie	YCT=
sich bitte	@N_J
sich der	G=bA
sich für	S>XH
sich für sie	YCT=
sich nach	CA>c
sich um	]IQ>
sicherheitsleistung	R<_A
sichtbar	;46k
sido	6c<^
sido _ y	GT@Y
sido rechazada	DBb<
sie	BIGe
sie #	=BFc
sie # ¤	=FTW
sie :	CLcA
sie _ #	9<Nb
sie _ als	KY?Z
sie _ am	bE7R
sie _ an	>;dG
sie _ auf	JF<e
sie _ bequeme	DGa?
sie _ betrag	@STN
sie _ bitte	;<Oa
sie _ das	EHbB
sie _ dauerauftrag	@AYK
sie _ deckung	cJC=
sie _ den	:8bK
sie _ der	T:_?
sie _ diese	]5aM
sie _ eine	Ea?U
sie _ einen	aGG<
sie _ einer	HE@c
sie _ es	DIAa
sie _ für	YVN?
sie _ gezahlt	E8i;
sie _ ihre	DA>d
sie _ im	gF?:
sie _ keine	^<MB
sie _ konto	=Bd@
sie _ mahnung	GaM;
sie _ mit	=IaW
sie _ nachzahlung	YCT=
sie _ nicht	yA(E
sie _ per	;HCa
sie _ rechnung	7aRD
sie _ schreiben	=aV8
sie _ sich	QA?^
sie _ termin	IIf8
sie _ tragen	6B[S
sie _ uns	X9AZ
sie _ vernichten	BN]?
sie _ vertrag	LEe<
sie _ von	U_K?
sie _ weiter	FW]9
sie _ zahlen	G=_G
sie _ zu	_B6Y
sie _ zum	IJ4l
sie _ ¤	=FTW
sie ab	>Bk5
sie als	BRf.
sie am #	DD7d
sie auf	Q<LS
sie bei	R<MR
sie bei der	W?MI
sie bequem	6EOd
sie bereit	JCf9
sie bezahlen	96Bd
sie bis zum	MN=c
sie bitte	;G]O
sie bitte an	HNg8
sie bitte vernichten	BN]?
sie brauchen	l>2K
sie brauchen nicht	nC4=
sie das bequeme	DGa?
sie den	8<WX
sie den betrag	@AZO
sie die	5@P^
sie die rechnung	FDh=
sie dies	@YLK
sie dies schreiben	@ZU>
sie diese	0YVP
sie diese mahnung	KId>
sie diese rechnung	8aMQ
sie direkt	VB_2
sie ein	ILl4
sie eine	4Dl:
sie einen	9D]L
sie entstehen	d=>G
sie entstehen keine	d=>G
sie erhalten	Mf:D
sie erhalten eine	Lb?E
sie es	E>Da
sie es bitte	G?Ia
sie für deckung	cJC=
sie haben	VK5^
sie haben im	iHA6
sie haben uns	XH@V
sie haben zu	@GAc
sie ihn bitte	HLaB
sie ihr	9Bl5
sie ihr konto	=Bg:
sie ihre	A^T7
sie in	RH5d
sie ist	]P.Z
sie keine	_CV4
sie kostenlo	?aR8
sie können	HAn6
sie künftig	FMc>
sie mir	MO<d
sie mit	?GIa
sie müssen	fK<?
sie müssen nicht	hL93
sie nach	=BQX
sie nehmen	[AQ5
sie nehmen am	eG:A
sie nicht	dX:M
sie nicht von	L>Ja
sie nicht zu	gG<9
sie nur	W/aB
sie schon	C;e@
sie schulden	a=>P
sie selbst	:EMa
sie sind	Fj>9
sie steuerlich	H<PW
sie uns	I@_I
sie uns den	DDg=
sie uns einen	bG@>
sie unser	EU]5
sie unser schreiben	FVT@
sie unsere	Dh5I
sie unsere rechnung	Kc>@
sie war	K_@H
sie zahlen	eI9E
sie zahlen nicht	eI9E
sie zahlungen	:Mi8
sie zu	6BXW
sie zu tragen	6B[S
sie zum	=C?f
sie über	@@>e
siehe	&c]<
siehe _ vom	Ba;I
siehe neue	HcC;
siempre	V8:Z
siepe	FECa
siete	^AU?
sig	D3;j
sig ra	Q;?[
sign	[@EN
sign _ for	;JaI
sign up	FJbC
sign up for	;JaI
signant	EKe=
signant _ formulaire	LMb?
signant ce	EKe=
signant ce formulaire	LMb?
signature	1AKa
signer	CId@
signor	>@<e
signora	AT5c
signé	<BR]
signé _ #	AFAc
signé le	@BAd
signé le #	AFAc
signée	H?<e
signée _ #	_J@I
signée le	_J@I
signée le #	_J@I
sigu	Z>a>
sigue	.9mK
sigue _ pagar	A?l5
sigue pendiente	:F^L
sigue sin	A?l5
sigue sin pagar	A?l5
siguient	<AEa
siguient _ la	DKc@
siguient a	CIcB
siguient a la	DKc@
siguiente	V;TK
siguiente :	aI;T
siguiente _ #	hL;9
siguiente _ de	@EdA
silla	DFFa
sim	WD;X
similar	KJ<e
simile	8r:1
simple	0ZKJ
simplifiez	AFdA
simplifiez _ la	AFdA
simplifiez vous	AFdA
simplifiez vous la	AFdA
simulación	<o21
simulación de	<o21
sin	@gDH
sin _ #	??;g
sin _ de	2d[4
sin _ despué	F=TU
sin _ en	6>l=
sin _ la	Ch:E
sin _ no	GQ=U
sin _ por	^a;,
sin _ se	D>aM
sin abonar	D>cI
sin adeudo	d=:K
sin aviso	?;UW
sin cargo	/m-U
sin compromiso	ES>T
sin coste	N]T<
sin domiciliar	A8m8
sin efecto	:{9-
sin efecto la	Eh>;
sin interes	>E^N
sin la	F<@e
sin necesidad	FEe=
sin necesidad de	FEe=
sin pagar	-'iT
sin que	]FN<
sin validez	A_U0
sin valor	Fp:,
sin valor de	Md=D
since	B?Jf
since #	7H<n
since _ bill	IJa?
since _ ¤	aGS<
since admission	aIT:
since admission ¤	aIT:
since last bill	IJa?
since you	;DS]
sincerely	@>Bb
sind	=KP[
sind #	P?CZ
sind # ¤	GI>b
sind _ #	F@:h
sind _ im	KLf:
sind _ von	EB6i
sind _ zum	BCb@
sind _ ¤	GI>b
sind bezahlt	LK8Y
sind bis	@AaH
sind bis zum	BCe>
sind gezahlt	aCU/
sind im	3@o.
sind nicht	JVS>
sind noch	JJ?_
sind wir	A;I_
sind wir nicht	KE?a
sind zu	6D<j
sindacale	aCN7
single	D@Fa
singola	AADb
siniestro	>=_U
sinistre	:L?d
sinistro	V/JQ
sinistro #	c0/S
sink	<==m
sink fund	CC>g
sinon	FBAe
sint	:;=j
siphon	;@Fe
sir	EAEd
sirve	B[P<
sistema	:<Hf
sister	CDCd
sit	bI>D
site	:>Va
site _ #	JMDa
sito	=BXV
sitt	FJCa
situation	78dN
sitz	BF>d
six	8;Gg
ski	cC:G
skifreizeit	;KC_
skip	:7If
skonto	=BXN
slip	HBAc
slip below	[I7[
slot	AECe
sluiten	:@:j
sluiten wij	<B=f
small	::<l
smaltimento	DADb
smart	FF@a
smc	CGHb
smile	B?Dd
sms	G9L[
smt	CABa
snow	9?>h
so #	AD=f
so _ #	BGGd
so _ :	CKc>
so _ bill	@Ic?
so _ can	dF:C
so _ don't	aY?D
so _ full	G@bC
so _ have	QCZ?
so _ ignore	_a8<
so _ is	_@O=
so _ it	>HCc
so _ money	?MaE
so _ need	EKaD
so _ pay	;ZQN
so _ payment	LaC>
so _ sie	9Ya8
so _ subscription	J^M<
so _ the	[G?N
so _ us	LOb>
so _ wir	M@g8
so _ year's	FWX>
so _ you	=Kl9
so _ your	bM?@
so _ ¤	:aLQ
so call	GOaC
so could	CIo2
so could you	CKk6
so don't	;[:a
so far	:=VV
so far :	CKc>
so i	HHCa
so lesen	DaB@
so lesen sie	DaB@
so no	Pe;D
so no payment	LaC>
so please do	WNW;
so please don't	Z[@D
so please ignore	_a8<
so please pay	=IXS
so that	QF_=
so the	4Ym.
so the full	G@bC
so there	aCR:
so there is	[BR:
so there's	TWT?
so this is	[JP7
so this year's	FWX>
so verhindern	?AaB
so verhindern sie	?AaB
so we	>CTV
so we'll	aA7S
so we're	bD@@
so you	g@S.
so you can	eF;@
so you have	QC[<
so your	C[W@
sobald	5<q-
sobre	;=ZQ
soccorso	EB>b
social	W-HT
social :	7>^P
social _ #	7AeG
social _ benefit	eL<A
social el	hA7:
social paga	MJ]4
social security	PIY9
social security benefit	eL<A
sociale	U-WJ
sociale #	P@IS
sociale # incassata	aI]3
sociale _ :	2@l>
sociale _ incassata	aI]3
sociale applicato	^MH<
sociale il	>Hg9
sociali	]<LH
sociaux	>b8H
society	8OKa
society _ pay	CNaI
society to	CNaI
society to pay	CNaI
società	eD7C
socio	;^IQ
socio #	:8>l
socio :	D8O_
socio : el	ZBV:
socio _ de	@aY<
socio _ el	ZBV:
socio _ honor	EaC@
socio _ quota	YZ?B
socio de	EaC@
socio de honor	EaC@
socio onorario	@h:6
socio sin	E:g?
sociétaire	C>Dg
société	P>Ka
sofa	?GIb
sofern	AHh=
sofern der	GHc>
sofern sie	DOaE
sofort	0,x1
sofort fällig	?4cH
soggiorno _ carico	ZHS<
soggiorno a	ZHS<
soggiorno a carico	ZHS<
soglia	@c;Q
soin	A7RZ
soir	>BCe
soit	<M8l
soit #	@R:e
soit # ¤	ES=_
soit _ #	@KFb
soit _ ¤	ES=_
sola	]R7F
solange	DB@d
sold	8^OL
sold _ #	<cBB
solde	URS?
solde #	3HYX
solde # ¤	4JaO
solde _ :	?"q0
solde _ immédiatement	H>d>
solde _ la	9Fl6
solde _ le	K;6e
solde _ paiement	YHQ@
solde _ payer	R6^>
solde _ règlement	VAV5
solde _ régler	IM^@
solde _ sur	GE@]
solde _ votre	R9a'
solde _ ¤	Z<NJ
solde _ à	6MBf
solde antérieur	-+aa
solde antérieur :	11p;
solde aprè	e:K.
solde aprè paiement	YHQ@
solde aprè règlement	VAV5
solde de	RaX0
solde de #	.aUE
solde de votre	PGZ1
solde devient	IDa@
solde dû	TB0d
solde en	D>MY
solde exigible	:-gK
solde nul	mC06
solde précédent	-1iL
solde reporté	H>@a
solde restant	b-)l
solde zero	g>:F
solde zero ¤	g>:F
solde à	E1p.
solde à la	9Fl6
solde à payer	R6^>
solde à régler	IM^@
solde à votre	4>o9
solder	H@g-
solder cette	cD=A
soldé	~.'%
soldé _ #	c?@@
soldé par	e<;<
soldée	sB8%
soldée par	cX:/
soldée vous	[?ZH
soler	CCGb
solfège	>IVQ
soli	BaBD
soli _ doganali	BaBD
soli fini	BaBD
soli fini doganali	BaBD
solicitada	9:XS
solicitor	:@Ea
solicitud	PEe2
solicitud de	COc8
solidaritätszuschlag	B>Cd
solito	aF>K
sollecito	"DR[
sollecito _ #	@>6i
sollecito _ pagamento	>C^E
sollecito del	HHAa
sollecito del #	HHAa
sollecito di	>C^E
sollecito di pagamento	>C^E
sollten	B8ZR
sollten _ bereit	JCf9
sollten _ den	JCj:
sollten sie	C8cH
sollten sie bereit	JCf9
sollten sie den	JCj:
solo	G_U9
solo #	5D^^
solo _ efecto	DcD<
solo _ la	J;gD
solo _ parte	/Go?
solo _ socio	<Df>
solo a	H]S?
solo a efecto	DcD<
solo come	YAW9
solo il	aM?J
solo informativo	Z[65
solo para	:iM9
solo para socio	<Df>
solo per	aa3=
solo questa	FCb?
solo se	B<_L
soluzione	S>EZ
soluzione _ #	YG>O
soluzione _ il	GM=b
soluzione entro	GM=b
soluzione entro il	GM=b
some	4=o4
someth	8MeG
somm	8aNJ
somm _ payer	=ASR
somm à	=ASR
somm à payer	=ASR
somma	L_7R
somma _ è	IaK@
sommatie	42h:
somme	V8PN
somme _ avec	cC@?
somme _ débitée	ALaC
somme _ intervention	aKBD
somme _ le	@B9i
somme _ payer	<KQW
somme _ sur	cJA;
somme _ à	<NU[
somme _ été	aCGD
somme a	aCGD
somme a été	aCGD
somme compensée	cC@?
somme compensée avec	cC@?
somme de	QKV@
somme de #	QKV@
somme due	(3aJ
somme est	^E<X
somme reste	?Fg>
somme sans	aKBD
somme sans intervention	aKBD
somme sera débitée	ALaC
somme sous	LM>b
somme à payer	<KQW
sommersemester	@>Dg
sommersemester #	BCFc
son	L0PY
son #	@E;f
sondern	03aU
sonderumlage	?A@d
sono #	.6iH
sono # ¤	OIc=
sono _ dal	>I^H
sono _ in	h?-S
sono _ regola	[FQ4
sono _ ¤	OIc=
sono allegati	SG?Y
sono i	GJa@
sono in	[FQ4
sono in regola	[FQ4
sono state	Vh80
sono stati	aIE?
sons	68<n
sonst	S>0e
sonst _ wir	EJAb
sont	M<QU
sont _ compri	LLe8
sont _ la	@LC_
sont _ sous	H?c=
sont _ à	aF_7
sont de	?EN[
sont exonéré	E7p/
sont pas	IEaD
sont pas compri	LLe8
sont prélevé	KJ_<
sont réglé	mK:2
sont à	b@9O
soon	4@YZ
soon _ your	DFf7
soon as	:B]O
soon as your	DFf7
sooner	EJ@b
sopra	P>TO
sopra _ contanti	YHR>
sopra in	YHR>
sopra in contanti	YHR>
sorgen	bA;K
sorgen _ am	fHB9
sorgen sie	bA;K
sorgen sie am	fHB9
sorry	7[ER
sorry _ bill	E_F@
sorry we	A[?S
sorry we bill	E_F@
sort	L>Ga
sort code	@CSZ
sort it	EHGa
sortie	@TJ[
sortie au	H_?K
sospende	D@_I
sospende _ di	LK^?
sospende _ pagamento	FDg:
sospende il	FDg:
sospende il pagamento	FDg:
sospende l'obbligo	LK^?
sospende l'obbligo di	LK^?
sospensione	A@SV
sospensione delle	CAk4
sospesa	3@Ua
sospeso	^/[2
sostituisce	<-|/
sostituisce _ fattura	K7i<
sostituisce _ n	<9j@
sostituisce _ precedente	?Ch;
sostituisce il	GFa?
sostituisce il precedente	GFa?
sostituisce la	=/v6
sostituisce la fattura	K7i<
sostituisce la n	<9j@
sostituita	4w;*
sostituita _ bolletta	?eE:
sostituita _ fattura	@k@2
sostituita _ n	>cF@
sostituita dalla	4w;*
sostituita dalla bolletta	?eE:
sostituita dalla fattura	@k@2
sostituita dalla n	>cF@
sostitutiva	FLa;
sostituzione	5a4d
sotto	.b4a
sotto la	Aa<O
sottoscritto	<EaS
souffrance	99PZ
soumission	>BbA
source	a=c*
source by	aH>A
sous	@R[H
sous #	=9^K
sous # heur	D;;f
sous _ heur	D;;f
sous _ jour	>@aI
sous garantie	Zg).
sous huitaine	<Ef@
sous réserve	CDn/
sous total	G:Db
souscrite	BFGa
soweit	EJ=b
soy	A?Ba
sozialamt	gJ;=
sparen	5BbG
sparen _ sich	?Gh:
sparen sie	:Fn5
sparen sie sich	?Gh:
spart	GKa>
spazzacamino	7<Bi
special	7=Sg
special assessment	:CXa
specimen	1{4(
specimen not	JaBB
spedita	=]T4
spedito	:7XW
spedito _ #	<9aO
spedito il	;8YU
spedito il #	<9aO
speed	BFIb
spend	@;=f
sperre	@AXS
sperren	EI:c
sperren wir	EH=a
sperrmüll	E>9h
spesa	L?VS
spesa _ è	6WbB
spesa non	5Ve=
spesa non è	6WbB
spesa per	8?Ua
spesa per la	GE?_
spese _ #	H<o)
spese _ :	?LRV
spese _ a	M;f0
spese _ di	U?T;
spese _ diffida	DG@a
spese _ e	?HP[
spese _ gestione	>JVX
spese _ giustizia	X@V4
spese _ incasso	=Ji=
spese _ insoluto	:_U1
spese _ lite	_7X<
spese _ notifica	DCDa
spese _ saldate	kH76
spese _ stato	VDY<
spese _ ¤	,ApX
spese a	bA<F
spese condominiali	Z:MG
spese condominiali #	YJW:
spese condominiali di	U?T;
spese del	>G?e
spese dello	VDY<
spese dello stato	VDY<
spese di	RY5[
spese di diffida	DG@a
spese di gestione	>JVX
spese di giustizia	X@V4
spese di lite	_7X<
spese di notifica	DCDa
spese incasso	-EtB
spese incasso ¤	-EtB
spese per	8Am5
spese per insoluto	FDb<
spese straordinarie	Z@M=
spesen	,4hM
spett	B?;g
spett le	B?;g
spetta	:DH^
spital	WA>]
splatnosti	FFEb
split	CG?e
sponsor	p1G2
sponsor's	DZZ=
sport	f2W7
sport _ ¤	<LbC
sportello	[<T=
sportello :	fI<>
spot	>IBc
spread	=IFa
spring	39:v
spring term	CHCe
spurgo	OJ[1
spät	64dG
spät storniert	>=Fa
spätesten	4?Kb
spätesten #	MO=c
spätesten _ #	<E8l
spätesten am	=G;j
spätesten am #	>H=g
spécimen	1~F"
spécimen _ chèque	DAc?
spécimen de	DAc?
spécimen de chèque	DAc?
squad	a@@M
square	_@AH
sr	978p
sra	E4Ll
srd	EfEC
srd #	T2]?
srl	Y>7X
ssa	A@?f
ssn	_@HF
st	C?Fk
st #	=Oe@
st # th	=Oe@
st _ #	ANJa
st _ :	CNHa
st _ paid	]NT8
st _ th	=Oe@
st february	?MNb
st half	:KLh
st installment paid	]NT8
st olave's	DIFa
st payment	>MFc
staan quitte	cW:-
staat	X=EY
staat _ #	7a=V
staat _ de	VC9Y
staat _ meer	aK;;
staat _ op	IEb?
staat _ open	O6aA
staat dan	bNB@
staat het	BJ;f
staat niet	jD25
staat niet meer	aK;;
staat nog	(?^V
staat nog open	,>cL
staat op	RCX:
staat open	>FaB
staat ¤	9c@L
staat ¤ #	9c@L
stad	>@XW
stadlbauer	;;>i
stadt	682q
stadtwerke	<;?i
staff	c64L
staff park	bJH<
stage	0WOY
stall	FCDb
stamp	J7@b
stamp duty	VB@V
stampa	:e=E
stand	JGaA
stand #	1<5t
stand _ #	aG=P
stand _ is	HNd=
stand _ receiv	jH96
stand _ ¤	/ATZ
stand at ¤	5HaK
stand charge	<97i
stand order	aAt"
stand order is	HNd=
stand order receiv	jH96
start #	BLHb
start _ the	=Nm8
start _ your	CHh<
start with	OGj0
start with the	=Nm8
start with your	CHh<
startgeld	QaS0
startgeld wird	WG[9
stata	?cQC
stata _ il	I@]A
stata _ per	D]M:
stata addebitata	^:O;
stata annullata	@^>V
stata incassata	X=T9
stata pagata	P0SQ
stata revocata	@CeA
stata rifiutata	4Cm<
state	J^2O
statement _ #	WX0I
statement _ :	BKEc
statement _ account	D<?g
statement _ ¤	HCk5
statement balance	UJ@[
statement date	9C>s
statement date #	CLMa
statement date :	CNIc
statement is	V=RJ
statement no	@d=?
statement no #	@d=?
statement of	aZ4D
statement of #	e<C<
statement of account	D<?g
stati	_H@I
stationnement	DEBb
stationärer	HB?b
stato	NUa3
stato :	PZ](
stato : annullata	Ga9H
stato : eliminata	;g6>
stato _ annullata	Ga9H
stato _ dal	WY=G
stato _ dalla	ZAU9
stato _ e	@aCU
stato _ eliminata	;g6>
stato _ il	A<bC
stato _ non	D[@V
stato _ per	EaD?
stato annullato	@_EI
stato archiviato	Ba@E
stato inviato	CVW=
stato prelevato	bG=K
stato respinto	<Ek:
stato respinto dalla	<Ek:
statt	KV3a
statu	BZU<
statu :	Ir["
statu : annulliert	Ja@J
statu : geannuleerd	F^>E
statu : ingetrokken	G_9F
statu : paid	m819
statu : revers	<f5?
statu : storniert	Fe=@
statu : void	=j49
statu _ annulliert	Ja@J
statu _ geannuleerd	F^>E
statu _ ingetrokken	G_9F
statu _ paid	m819
statu _ revers	<f5?
statu _ storniert	Fe=@
statu _ void	=j49
statut	XVY+
statut :	VXY-
statut : annulé	@g;C
statut : annulée	Ff<I
statut _ annulé	@g;C
statut _ annulée	Ff<I
statut _ la	]CK9
statut de	]CK9
statut de la	]CK9
stavolta	<HaL
std	;R<[
std _ #	EV>Q
std à	BV>S
std à #	EV>Q
steht	(7_Z
steht _ aus	@FXO
steht aus	<AeB
steht unten	9C]T
stellen	;9Na
stellen wir	?@aS
stellplatz	;D=h
stellplatz #	@JFa
stempel	aF=D
step	>F?h
sterbegeldversicherung	[IP;
sterilizzazione	^5OE
stern	B>Ce
stessa	:LeA
stesso	K>]D
stet angeben	HE>b
steuer	2VVN
steuerabzug	>C_K
steuerabzug _ lohn	>C_K
steuerabzug vom	>C_K
steuerabzug vom lohn	>C_K
steueramt	8;?k
steuerlich	G<OX
steuernummer	?FLf
steuernummer #	?GLe
steuernummer # #	?GLe
steuernummer _ #	?FLf
sticker	L?@a
still	<1lL
still _ come	BJAa
still _ on	AL@e
still _ pay	X@TB
still _ to	HIm/
still due	F8i<
still has	ILl2
still has to	ILl2
still not	MKb>
still open	=IZP
still outstand	GJaE
still owing	FK<c
still stand	B6m5
still to	V?QF
still to come	CK>c
still to pay	X@TB
stimata	;WNT
stimati	=:h8
stipendio	j5N2
stipendio _ versare	6?m:
stitch	9FIg
stop at	BOBc
stopgezet	/9[^
stopp	U?RH
stopp _ your	UFa2
stopp from	mH73
stopp from your	dLA;
stopp the	?LJY
stopt	=HdB
stor	<@g?
storage	9:9l
store	T7@U
stornata	5pD/
stornata _ #	@g?8
stornata _ con	Lc:L
stornata _ nota	M]@N
stornata con	M]@N
stornata con nota	M]@N
stornata il	@g?8
stornata il #	@g?8
stornata in	@JoA
stornata integralmente	Li;F
stornata integralmente con	Na@N
stornato	2Za/
stornato _ #	9eJ3
stornato il	9eJ3
stornato il #	9eJ3
stornato la	A6iC
storneringskosten	0@^Q
storneringskosten _ #	61z#
storneringskosten ¤	C>g;
storneringskosten ¤ #	C>g;
storniert	Ka[2
storniert #	@gI,
storniert # ¤	M>dC
storniert _ #	-TNN
storniert _ entstehen	LaEC
storniert _ ¤	M>dC
storniert am	/X,U
storniert am #	/X,U
storniert der	G@j6
storniert es	JU[8
storniert es entstehen	LaEC
stornierte	J@aH
stornierte rechnung	J@aH
storno	<rK"
storno _ #	BDi3
storno _ fattura	KaB@
storno _ rechnung	Md;C
storno totale	Lc@A
storno zu	Md;C
storno zu rechnung	Md;C
stornogebühr	;)}#
stornogebühr #	F8k3
stornogebühr _ #	I<fA
stornokosten	44aU
stornorechnung	Bu50
stornorechnung _ #	IaEA
stornorechnung _ re	IaE@
stornorechnung _ rechnung	IbCA
stornorechnung zu	Cp92
stornorechnung zu #	IaEA
stornorechnung zu re	IaE@
stornorechnung zu rechnung	IbCA
stort	a7IL
stort het	a:[>
storten	-5r<
storten _ #	EI7j
storten tegen #	JL?a
storten voor	IL=c
storten voor #	IL=c
storten wij	KLg6
strada	G>>b
straight	eBDA
straight _ us	fJH5
straight to	fJH5
straight to us	fJH5
stralciato	1s.2
straordinarie	Z@M=
strata	aD:M
strata _ #	BHFa
strata levy	gI=>
strata plan	BHFa
strata plan #	BHFa
straßenreinigung	78>m
street	;=<m
stretch	JKi5
stretch to	JKi5
strictly	?@aF
strictly #	BDb@
strictly # days	BDb@
strictly _ days	BDb@
string	@CFa
strippenkaart	U2p*
strom	,6;w
stroom	4>8l
struck	8a<Q
struck off	B>Dc
struck out	>dA;
structurée	=FaW
structurée :	FMFa
structurée : #	FMFa
structurée _ #	CIEf
struttura	S@c.
struttura e	=IbI
stub	=;XO
stub _ payment	E>RS
stub with	>;_H
stub with payment	E>RS
student	T?OQ
student #	>E?f
student :	<J;i
student _ #	CJEb
student _ company	_IM:
student copy	^68W
student finance	OF?[
student loan	_IM:
student loan company	_IM:
student whose	HOc=
studente	bIN0
studenti	=B^K
studentnummer	@>Ce
studi	P<JZ
studi non	HFbD
studierendensekretariat	A@Ec
studierendenwerk	B?Ed
studio	IY2Y
studio con	bH>V
studio legale	DCIa
stuk	DBaF
stunde	3<m6
stunden	3aOD
stunden _ abgesagt	IEd:
stunden vorher	IEd:
stunden vorher abgesagt	IEd:
stundung	;:i>
stuur	9?VS
stuur _ kopie	FJbA
stuur een	FJbA
stuur een kopie	FJbA
stuur het	DIr,
stuur je	KNb>
stuurt	?D_L
style	EA:d
stérilisation	ZE?[
stück	C@Fc
su # :	MJY;
su _ #	,i_?
su _ ;	?^R;
su _ a	cDEE
su _ abone	C@j=
su _ al	>Kc?
su _ anterior	8IL_
su _ atenderá	hG6B
su _ bancaria	^H:Z
su _ con	E?ZN
su _ corriente	aOAI
su _ cubre	XEU?
su _ de	d6LF
su _ del	ADgA
su _ di	uH#Q
su _ el	JEDa
su _ en	UCV@
su _ es	LF:a
su _ este	cECA
su _ está	aIEG
su _ factura	3DcQ
su _ fija	UAZ;
su _ fue	>KW[
su _ gracia	TGX6
su _ ha	AHbE
su _ habitual	fHA:
su _ junto	]M@Q
su _ la	aLU5
su _ le	?MaH
su _ no	;Wc1
su _ nos	:GK]
su _ para	5>o6
su _ periódica	aGE6
su _ permanente	b9H6
su _ por	Ff:=
su _ quedan	aHC?
su _ quedará	ECaN
su _ quedó	:J_T
su _ se	XF>a
su _ sin	d>D1
su _ tiene	PLZ:
su _ usted	aNGF
su _ veterinario	OI[=
su _ y	NL_3
su archivo	D[P<
su archivo no	Ka>J
su aseguradora	R:LR
su banco	P1RW
su banco ;	BNbG
su banco atenderá	aK>I
su banco el	5B[a
su banco ha	8H]P
su banco no	Z6^3
su banco nos	:GK]
su banco pague	KOaA
su bono	iD4=
su cargo	05Pc
su carta	VZQ'
su carta #	?]a+
su carta di	zI#J
su compañía	YCW1
su compañía de	]GL:
su comunidad	aJAH
su consumo :	M@a4
su conto	UDO>
su contrato	FHCa
su cuenta	_>a#
su cuenta :	aN?J
su cuenta a	bO?J
su cuenta bancaria	aN?F
su cuenta corriente	aOAI
su cuenta de	lM=3
su cuenta el	jC??
su cuenta es	eKB?
su cuenta habitual	cHB<
su cuenta tiene	PLZ:
su cuota	ZB_/
su cuota de	ZCU=
su cuota en	BNaA
su declaración	QM;a
su deuda	>CQZ
su domiciliación	FHo4
su empresa	^@Y/
su empresa le	?Ne=
su empresa no	?Md@
su entidad	bE;T
su entidad atenderá	aI?D
su factura anterior	<NfE
su favor	L_B>
su fianza	cGA?
su iban	XF_6
su línea	A@[O
su orden	b9H6
su orden permanente	b9H6
su padre	hC;<
su pago !	aMI6
su pago :	LA]2
su pago de	VL:[
su pago del	4K[]
su pago gracia	TGX6
su parte	a?/[
su patrón	_HH8
su pedido	]WF;
su pensión	_DP:
su permiso	>I^N
su piso	R>Y8
su plan veterinario	OI[=
su póliza	N9aA
su questa	a6F9
su recurso	B]N8
su recurso y	DQY>
su saldo a	YCT9
su seguro	Q7aA
su seguro cubre	XEU?
su seguro de	:KR_
su seguro del	SGa7
su suscripción	WM>[
su suscripción se	WN@W
su tarjeta :	]MQ8
su tarjeta el	LG8a
su tarjeta ha	BCe<
su totalidad	H^T/
su transferencia	U>QC
su transferencia periódica	aGE6
su vencimiento	hHA4
su vencimiento la	aL]5
su visa	nI@-
su última	4B_R
su último	<NZN
su último pago	<NZN
sua	Z+RL
sua _ a	pE08
sua _ contabile	dG@D
sua _ e	?Kl4
sua _ fattura	8EbR
sua _ ha	Y<SE
sua _ è	8<T_
sua assicurazione	a>@P
sua banca	gD=M
sua banca e	?Kl4
sua banca ha	;PCa
sua nuora	b:T/
sua pensione	aJAC
sua posizione	U9YE
sua posizione contabile	dG@D
sub	K@>a
subito	<;P]
subject	8:Ja
subject :	;><h
subject _ a	GFf;
subject to a	GFf;
submitt	c5<E
submitt #	;FHd
submitt to	j9@2
subs	L7OX
subs are	HK@a
subs for	ZFY@
subs for #	aIa9
subscription	XZN9
subscription _ this	D]R=
subscription _ year	?Ta<
subscription for	>]DO
subscription renew	lLA3
subscription this	?Ta<
subscription this year	?Ta<
subtotaal	:AEg
succession	G=ZT
successiva	CHaA
successivo	_I7L
sueldo	G>9c
sueldo y	<?=f
suelta	48r0
suit	;DRa
suite	8[UK
suite _ la	[L9V
suite _ votre	96o8
suite au	IE<^
suite de	U?Y>
suite de la	_L?J
suite à	9P_I
suite à votre	?<g?
suivant	a>P=
suivra	DaAJ
sujeto	AAAb
sujeto pasivo	AAAb
sul	i1?J
sul _ #	9@;i
sul _ :	UOV?
sul _ conto	aEP?
sul _ del	aD>D
sul _ e	@G]P
sul _ iban	@Hb@
sul _ il	dJ?>
sul _ it	fLH;
sul conto	S?VG
sul conto iban	@Hb@
sul conto il	dJ?>
sul conto it	fLH;
sul retro	>FEb
sul sito	>EXU
sul suo	dFDE
sul suo conto	cFI=
sulla	t;E+
sulla _ carta	bK9H
sulla _ inps	]G@G
sulla _ lasciata	cB=I
sulla _ non	9Dm5
sulla carta	d=Q.
sulla carta lasciata	cB=I
sulla pensione	hAK5
sulla pensione inps	]G@G
sulla pensione non	<Ij;
sulla sua	aM:L
sulla sua carta	aM:L
sullo	g?:9
sullo stipendio	g?:9
sum	I5N_
sum _ ¤	H>?h
sum in	XJO?
sum in cash	XJO?
sum is	ALaF
suma	0<Fh
suma a	9KfC
suministro	a7IP
summary	6fEJ
summe	LR)b
summe #	7f:A
summe _ #	?HCd
summe eur	@8Ci
summer	8:;o
summer term	KMDa
summon	EMEb
sunday	>?=k
sunday _ #	@IMc
sunny	B?Be
sunny tour	EBEa
suo _ :	7GbL
suo _ corrente	aJE>
suo _ di	aBEG
suo _ il	ZI;V
suo _ non	DYO:
suo _ restano	CJaC
suo _ ricorrente	aLS6
suo _ ¤	CDf;
suo assegno	UEU=
suo bonifico	VBZ=
suo bonifico ricorrente	aLS6
suo carico	?<XS
suo carico ¤	CDf;
suo conto	iBH9
suo conto corrente	aJE>
suo conto è	Q?XA
suo credito	Y/X2
suo credito restano	CJaC
suo debito	XF4_
suo debito è	>FCb
suo ordine	Va@F
suo ordine è	Va@F
suo pagamento	WGY/
suoi	b=FE
suoi _ non	1B^U
suoi _ sono	fG@8
suoi pagamenti	[FQ4
suoi pagamenti non	3JiA
suoi pagamenti sono	fG@8
supera	aF7c
superficie	BABf
superior	CBq.
supersed	0Vp"
supersed _ #	3&x,
supersed _ invoice	D_U;
supersed by	=w)2
supersed by invoice	Fe;?
supplement	Q2SZ
supplement _ paid	XAN?
supplement have	XAN?
supplement have paid	XAN?
supply	59:r
supplément	8;m=
supprimé	.r2/
supprimé par	9h7>
supprimée	9q2/
sur	fM<F
sur #	TD@P
sur _ #	Gf6G
sur _ avoir	d@?A
sur _ carte	WDX5
sur _ compte	ZB;Y
sur _ de	T=WJ
sur _ dépôt	rF/3
sur _ gouv	ELa@
sur _ mois	8?[^
sur _ n	Cf?<
sur _ pension	b=R1
sur _ portail	TK=Z
sur _ prochaine	EHaC
sur _ reçu	V?Y/
sur _ salaire	eG>E
sur _ site	9EdE
sur carte	Cc8<
sur cette	L8dC
sur cette facture	L8dC
sur deux	V?Y/
sur deux reçu	V?Y/
sur facture	cO;*
sur facture #	JbH>
sur facture n	Cf?<
sur la	_L6Q
sur la facture	ZZ>8
sur le	a??Q
sur le dépôt	mF47
sur le portail	TK=Z
sur les	85Ve
sur notre	5DhF
sur notre site	9EfC
sur présentation	9>_M
sur présentation de	9>_M
sur salaire	^?V6
sur simple	H7;g
sur ta	cIC>
sur ta carte	cIC>
sur vos	P@7_
sur vos prochain	SG@T
sur votre	k>@B
sur votre avoir	d@?A
sur votre carte	?Je<
sur votre compte	aC8S
sur votre dépôt	bL>A
sur votre pension	^=V2
sur votre prochain	SJ]:
sur votre salaire	eG>E
surcharge	*9Yb
surcharge _ #	DE>f
surcharge ¤	FE?d
surcharge ¤ #	FE?d
sure _ is	bLJ>
sure there	bLJ>
sure there is	bLJ>
surgeon	ACCd
surrender	Dl54
surtaxé	KB>a
sus _ de	b<T:
sus _ se	>d9A
sus _ y	FJc@
sus alegacion	>dQ3
sus dato	CC?d
sus derecho	aBAC
sus pago	LD]1
suscripción regalo	RH[/
suscripción se	WN@W
suscrito	X@[6
suscrito _ pac	aAV8
suscrito a	aAV8
suscrito a pac	aAV8
suspend	@;ZP
suspend pas	G@US
suspende	B?MZ
suspende _ obligación	KHaA
suspende la	KHaA
suspende la obligación	KHaA
suspendida	GaAE
suspendió	EaM4
suspendu	=DQY
suspendue	>Ah>
suspension	:BHc
suspension de	@HaE
suspensión	=AJa
suspenso	@LXT
sustitución	MBb;
sustituida	=s29
sustituida _ la	Bp:/
sustituida por	@s4.
sustituida por la	Bp:/
sustituye	;@w.
sustituye _ la	>?r4
sustituye a	>5u4
sustituye a la	>5u4
sustituye al	A;k;
suva	e;R-
suya :	@NbJ
suya : #	@NbJ
suya _ #	@NbJ
sw	eJA:
sw #	eJA:
sweep	BACb
swept	?DGf
swimm _ the	XL[@
swimm on	XL[@
swimm on the	XL[@
switch	/?Ta
switch _ direct	9IZN
switch off	>@=e
switch to	9I[M
switch to direct	9IZN
symptombezogene	@ILc
symptombezogene untersuchung	@ILc
syndic	I8Kb
syndic _ paie	O?a7
syndic de	QF<]
syndicat	GH=a
syndicat des	JL@a
syndicu	cC>P
system	?>:i
système	^M@R
szf	b?L6
számla	BADf
sábado	;C>h
sábado #	;C>h
säumni	GEAa
säumniszuschlag	=E8i
séanc	<?7m
séanc :	FFAa
séanc : #	FFAa
séanc _ #	EE<d
séance	96bK
séance annulée	H@RS
sécurité	8>Ub
sécurité sociale	=@W[
séjour	Z:MO
séjour _ #	HLBd
séjour _ en	XGP5
séjour du	HLBd
séjour du #	HLBd
séjour pris	XGP5
séjour pris en	XGP5
sì	Z=0a
sólo	9Bk@
söhne	cF:K
süd	?A?d
t	3L<m
t #	E?@g
t _ #	O?aC
t _ v	:c>J
t b	KbI>
t b v	KbI>
t m	N>RP
t m #	PAbA
t n	?AFd
t n v	?AFd
t w	EdD:
t w v	EdD:
ta	S75c
ta _ enregistrée	WJa;
ta carte	bFKC
ta carte enregistrée	WJa;
tab	@GTY
tabaccheria	FH9f
table	8C?k
taeg	C:<n
tag	N9SR
tag _ entlassung	XIR<
tag balance	VJ_<
tag bei	XIR<
tag bei entlassung	XIR<
tage	T?5d
tage _ #	?I>g
tage nach	bGBB
tage netto	4IL_
tage à	EJCa
tage à #	EJCa
tagen #	MNe9
tagen # %	MNe9
tagen _ %	MNe9
tagen _ abzug	LK-m
tagen _ rechnungsdatum	KOBa
tagen ab	VK?Z
tagen nach	JM?b
tagen nach rechnungsdatum	KOBa
tagen netto	MNh9
tagen ohne	KG9h
tagen ohne abzug	LK-m
tagliando	[A=S
taglio	2;Va
taille	9B=i
taille _ haie	@C=f
take _ #	aHU>
take _ from	=MP^
take _ money	hEE6
take _ to	>EUS
take no	=CbL
take place	>[DW
take the	aEDC
take the money	hEE6
take your	GJ:i
take ¤	aH^4
take ¤ #	aH^4
taken	~GF%
taken #	~8,%
taken _ #	dB7C
taken _ leav	DFbD
taken _ of	aA:H
taken _ the	U;PM
taken _ this	GBaF
taken _ your	q@;6
taken at	j@D.
taken at the	j@D.
taken automatically	T=XC
taken from the	?GCe
taken from your	bEFC
taken off	ULU@
taken off leav	DFbD
taken off the	5HaP
taken off this	GBaF
taken off your	kD:6
taken on	hDM9
taken on #	fE7?
taken out	fF@:
taken out of	fF@:
taking	EGFc
tale	?FP^
tale addebito	AJb@
talk	HL=e
talk to	IL?c
taller	IN:e
taller de	G]=M
talon	/;WU
talon #	3B;r
talon _ dessou	IN>b
talon ci	IN>b
talon ci dessou	IN>b
talon détachable	@DWN
talón	>CHa
talón _ el	@EMW
talón para	@EMW
talón para el	@EMW
tamarack	<CHc
también	9>+o
tan	:=;m
tandart	<:=f
tandartspraktijk	B>Ad
tandartspraktijk de	DBDa
tanjong	FGEa
tank	@C?h
tanneur	FKHa
tantièm	9D?l
tantièm _ #	:F@l
tap	AA@e
tard	=HFh
tard _ #	@HRW
tardar	WF9Q
tardar _ #	6K@n
tardar el	1I>s
tardar el #	6K@n
tarde	:A=h
tardi	>DT[
tardío	:FQa
targa	<?Bk
targa _ #	@AEh
tari	CY<W
tari #	Q>=b
tarief	B3;n
tarif	1_KK
tarifa	7W4Y
tarifa #	E@Fd
tariff	:8@n
tariffa	;9^H
tariffa agevolata	HE@c
tarihi	EIFa
tarihi :	EIFa
tarihi : #	EIFa
tarihi _ #	EIFa
tarjeta	DAaI
tarjeta #	RaM*
tarjeta # denegada	ACb=
tarjeta # operación	W>O:
tarjeta :	RFZ0
tarjeta : activo	gL6J
tarjeta _ #	Y3<U
tarjeta _ :	jG5@
tarjeta _ activo	gL6J
tarjeta _ caja	aMZ(
tarjeta _ del	@Gm2
tarjeta _ denegada	>Cd;
tarjeta _ el	>h/Z
tarjeta _ en	U:Y>
tarjeta _ la	[M7^
tarjeta _ operación	U;W-
tarjeta _ pasó	>Lf=
tarjeta _ sido	DBb<
tarjeta _ teléfono	FMd<
tarjeta _ tiene	^L:T
tarjeta _ ¤	cM@?
tarjeta al	KM>a
tarjeta ante	@Gm2
tarjeta ante del	@Gm2
tarjeta con	_EH;
tarjeta de	:K_P
tarjeta el	VF7Q
tarjeta el #	RF7U
tarjeta en	ECBd
tarjeta en caja	aMZ(
tarjeta guardada	U6Y,
tarjeta ha	BCe<
tarjeta ha sido	DBb<
tarjeta no	6IGc
tarjeta no pasó	>Lf=
tarjeta o	FLl8
tarjeta por	FMd<
tarjeta por teléfono	FMd<
tarjeta que	dIBC
tarjeta rechazada	9=[R
tarjeta regalo	YGQ5
tarjeta terminación	N6Y7
tarjeta terminación #	N6Y7
tarjeta terminada	XFP>
tarjeta terminada en	XFP>
tarjeta visa	_GF;
tarjeta visa #	gK8=
tasa :	>CJ[
tasa : #	>CJ[
tasa _ #	>CJ[
tasa _ basura	O?YK
tasa _ en	iC?9
tasa de	J<[R
tasa de basura	O?YK
tasa por	:]/_
tasa se	6Dj9
tassa	D2Qa
tassa rifiuti #	aHT:
tassazione	;e8A
tasse	e.W7
tasse universitarie	k:D5
taux	BA;g
tax	>AP^
tax #	W:NM
tax # :	]NT8
tax _ #	CK/n
tax _ be	IOaB
tax _ for	D[;Q
tax _ inv	J]J=
tax _ notice	KI.n
tax _ pay	]N?O
tax _ so	VL_:
tax _ to	]C].
tax bill	B@aE
tax code	]Ka6
tax code so	VL_:
tax demand	GB,q
tax invoice	+>eG
tax invoice #	=T7a
tax invoice inv	J]J=
tax payable	EI;d
tax return	@a>V
tax rout	YHV<
tax rout to	YHV<
tax still	ZG[5
tax still to	ZG[5
tax ¤	FF=f
tax ¤ #	FF=f
taxe	H=Ee
taxe #	8AGj
taxe _ #	BAHa
taxe _ séjour	@JG^
taxe _ this	KOb=
taxe d'habitation	EFAb
taxe de séjour	@JG^
taxe fait	CV_@
taxe foncière	6XKO
taxe forward	KOb=
taxe forward this	KOb=
taxe reste	HJf9
taxe scolair	[KM;
taxpayer	2B<p
taxpayer :	GFBb
tb	A?=h
tb #	CCAd
td	=X0]
td #	=X0]
te _ #	cM2U
te _ aan	:Jn.
te _ afgezegd	=:i;
te _ betaalt	JNa<
te _ bij	O;TL
te _ binnen	GIbA
te _ dan	WN=Z
te _ geannuleerd	C6j9
te _ het	aGAB
te _ met	?FIb
te _ na	]CO8
te _ naar	HMbA
te _ op	I7>a
te _ pasamo	bJCA
te _ tegen	>DFc
te _ vanaf	MO?_
te _ voor	=DaL
te _ vóór	BAEb
te _ zero	_^18
te _ ¤	TZM:
te betalen :	*CaI
te betalen na	]CO8
te betalen tegen	EJAa
te betalen vóór	GJ6m
te betalen zero	_^18
te betalen ¤	T]L6
te doen	b?M@
te doen het	aGAB
te gaan	?Jj1
te innen	W@U:
te innen bij	W@U:
te la	bD;L
te laag	>LP[
te laat	4+o=
te laat afgezegd	=:i;
te laat dan	LN>a
te laat geannuleerd	C6j9
te laat voor	DJb@
te maken	V?HW
te passen	DKc@
te rekenen	<EN]
te rekenen vanaf	MO?_
te schrijven	KHa:
te storten	46fF
te storten voor	IL=c
te veel	BFn.
te vereffenen	88iA
te vermelden	DAAb
te vervallen	;iC8
te voldoen	K=VN
te voldoen :	dJD/
te voldoen binnen	LMi7
te voldoen vóór	FBaB
te worden	B@Q^
tea	@D:j
teacher	FEHa
team	322s
tear	=l<7
tear _ up	@eC8
tear this	Df?7
techniek	a><L
tecnico	bDE>
tegemoet	?FZV
tegemoetkom	<aX6
tegen	I(^W
tegen #	5C0s
tegen # #	>H8i
tegen _ #	5GNf
tegen de	:Ay&
tegen het	k2C9
tegengeboekt	,y2*
tegengeboekt #	:k@6
tegengeboekt # #	:k@6
tegengeboekt _ #	0s70
tegengeboekt op	9f@<
tegengeboekt op #	9f@<
tegenpartij	dH?>
tegenpartij betaalt	aMBG
tego	a2a6
tego _ uw	j>:5
tego _ ¤	a>O@
tego van	k9C3
tego van ¤	]>LA
tego vorige	>GI]
teil	=3k?
teil der	6Fj;
teil des	FEg7
teilbetrag	=@Jh
teilbetrag #	6KY]
teilbetrag # :	9MIi
teilbetrag :	BIAe
teilbetrag : #	BIAe
teilbetrag _ #	BIAe
teilbetrag _ :	9MIi
teilbeträge	=BOY
teilen _ uns	JHa@
teilen sie uns	JHa@
teilgutschrift	DMi7
teilgutschrift _ #	DMi7
teilhabe	dFB;
teilkasko	_;8P
teilnahme	9CfM
teilnahme _ lastschriftverfahren	ALd8
teilnahme am	:Jk5
teilnahme am lastschriftverfahren	ALd8
teilnehmen	VMQ@
teilnehmer	<@^S
teilnehmer _ lastschriftverfahren	@Fe<
teilnehmer am	@Fe<
teilnehmer am lastschriftverfahren	@Fe<
teilweise	%=uK
tejado	9A<h
tekort	@@j5
tel	BHJc
tel #	BHJc
tel # #	BHJc
tel _ #	BHJc
telecom	B@Cd
telefon	87He
telefonico	R@UE
telefonisch	BD<g
telefoon	Aa;N
telepas	o=2;
telepeaje	LIh5
television	BC>b
television licence	DG@a
telken	PL@V
tell	]@OE
tell _ in	NLaB
tell _ the	IMa@
tell us the	IMa@
telt	<H[M
teléfono	A@]O
temp	I>Q[
tempo	@CAd
tempo fino	BJAc
ten	J^3V
ten #	cG>?
ten _ of	@GKa
ten _ op	>D=f
ten _ verstuurd	BeC;
ten days	BE:i
ten instalment	;E?e
ten laatste	4:4s
ten laatste op	>D=f
ten laste	X/HR
ten laste van	a3IL
ten onrechte	:l<6
ten onrechte verstuurd	BeC;
tenancy	d>I>
tenancy deposit	f>U6
tenant	=GMa
tender	d>W5
tendrá	FECb
tendrán	@JF^
tenemo	C@h7
tenemo su	E@i3
tenerne	L_H>
tenerne conto	L_H>
tenez	@dK8
tenez _ compte	@dK8
tenez pas	@dK8
tenez pas compte	@dK8
tenga	HdN=
tenga _ cuenta	<aOE
tenga _ della	LGaC
tenga _ solo	Ef=7
tenga conto	3fL=
tenga conto della	LGaC
tenga conto solo	Ef=7
tenga en	<aOE
tenga en cuenta	<aOE
tenga la	aJL2
tenga saldo	dD4[
tenir	=fDK
tenir _ de	<[TA
tenir compte	=fDK
tenir compte de	<[TA
tenni	BCDb
tenni club	DDEa
tenuta	g@=Z
tenuto	=Hh6
tenuto a	AKc<
tenzij	7HX_
tenzij u	8IaW
tenía	KGa;
ter _ van	=9j6
ter info	_c82
ter informatie	O]5P
ter vervang	?;k1
ter vervang van	?;k1
tercero	G<WV
teresa	B?De
term	O;Bc
term #	2A>p
term :	]@SC
term : #	8FPX
term : dd	nJ04
term : net	BLHa
term : strictly	BEb?
term _ #	7EM]
term _ been	hF6:
term _ dd	nJ04
term _ net	BLHa
term _ strictly	BDb@
term are	IJEa
term has	b@T.
term's	hIB5
terme	AEBe
termijn	P-aL
termijn #	Y8UD
termijn # #	REe7
termijn # van	aA5F
termijn :	9I6o
termijn _ mei	;JKa
termijn _ uiterlijk	;LDf
termijn _ van	aA5F
termijn van	cK<K
termijnbedrag _ ¤	AL=d
termijnbedrag op	RMd8
termijnbedrag van	XG=X
termijnbedragen	];DN
termijnbedragen _ het	pG/<
termijnen :	AMaC
termijnen : geef	AMaC
termijnen _ #	C/eH
termijnen _ :	gI<F
termijnen _ geef	AMaC
termijnen _ ¤	aD8M
termijnen betaald	GJ];
termijnen betaald #	GJ];
termijnen van	fD5I
termijnen van ¤	aD8M
termin	+0kI
termin _ spät	LIc;
termin am	CBf8
termin mehr	FLd<
termin zu	BFh9
termin zu spät	LIc;
termina	O@A]
termina con #	]HO=
terminación	IaZ8
terminación #	JbY4
terminada	ZDU7
terminada _ #	ZDU7
terminada en	ZDU7
terminada en #	ZDU7
terminado	H3aE
terminado _ #	TB8_
terminado en	dG9J
terminado en #	dG9J
terminant	ZHM;
terminant _ #	ZHM;
terminant par	ZHM;
terminant par #	ZHM;
termination	A;RR
termination :	LJa>
termination : premium	LJa>
termination _ premium	LJa>
termination charge	EAf8
termine	I59j
termine :	?MAf
termine _ #	SK>W
termine _ pagamento	EI<d
termine di	=D5l
termine di pagamento	EI<d
termini	:GVT
terminé	:Ci8
terminée	@HZR
terminó	9=_S
terminó _ #	:A[V
terminó el	:A[V
terminó el #	:A[V
terpstra	B=Dc
terra	D@F^
terug	ELe@
terug :	We85
terug ?	OOb>
terug _ #	V=9X
terug _ de	79jC
terug _ het	9Bj9
terug op	<@QZ
terug van	<Ai@
terug voor	HIj5
terug zodra	;@fB
terugbetal	:=OZ
terugboeken	IM^@
teruggaaf	aAX8
teruggeboekt	.fj0
teruggedraaid	(ob&
teruggestort	3pC"
terugvragen	IMd:
terza	>D=f
terzo	UJR@
terzo _ :	UJR@
tesoriere	6aY>
tessera	P=EV
test	7I)j
test #	F?Ec
test print	Gl?/
text	P@:c
textform	CA?c
th #	=Oe@
th # th	=Oe@
th _ #	+GZh
th _ it	GNaB
th _ th	=Oe@
th _ usual	aNL?
th and	LOb=
th as	aNL?
th as usual	aNL?
th february #	?JLb
th instalment	CMJa
th january	>HFj
th january #	CLHd
th of	aHIA
th or	=Oe@
th or #	=Oe@
than	EDBe
than # #	GLEd
than # days	LJ?b
than # hour	HHg:
than _ days	LJ?b
than _ hour	HHg:
thank #	RI@Q
thank # #	8OIg
thank _ !	YH:Y
thank _ #	XJ;P
thank _ :	5Kl6
thank _ sum	TEX;
thank _ your	8Jh=
thank _ ¤	FOa?
thank and	NNb=
thank cash	nK@-
thank for	HV2^
thank the	TEX;
thank the sum	TEX;
thank you !	>LCe
thank you :	5Kl6
that	M96p
that _ #	CG@c
that _ can	KMd<
that _ have	IT>]
that _ is	c>O:
that _ remain	LKa@
that _ ¤	@H:h
that date	>FaG
that is	HK@c
that money	@MaB
that the	[F:S
that this	a8O;
that we can	KMd;
that's	U@4]
that's #	ANKa
that's _ #	?C?h
that's _ right	aLK=
that's all	aLK=
that's all right	aLK=
that's ¤	BDBd
that's ¤ #	BDBd
the # day	G[Q@
the _ !	]>KJ
the _ #	J_?R
the _ :	+DUZ
the _ amount	<;k@
the _ and	O<_H
the _ are	VE9Y
the _ at	4@An
the _ automatically	0OpD
the _ balance	VVa4
the _ below	ACh>
the _ bill	=>^O
the _ by	RD9e
the _ cancel	XN^<
the _ charg	@aAJ
the _ child	FBaB
the _ clean	^JX6
the _ clear	?A>f
the _ come	O?OV
the _ cost	X9IU
the _ council	dIS6
the _ days	>bAH
the _ debit	:GVS
the _ did	DaR:
the _ direct	iF@2
the _ does	2Em?
the _ door	=GGa
the _ driver's	cG@<
the _ ended	Fa@Q
the _ ending	RB>R
the _ fee	N5p1
the _ fees	E[T<
the _ filing	GYV7
the _ for	F2Ta
the _ fund	GbC>
the _ go	BIKa
the _ half	HLGa
the _ has	a<IN
the _ hire	bKH;
the _ hour	D[Y>
the _ if	IMAa
the _ in	R@KX
the _ instalment	8JaL
the _ insurance	aLEA
the _ invoice	;bS>
the _ isn't	DL;f
the _ itself	L?d>
the _ just	cNF;
the _ leav	LF=_
the _ line	EJ>a
the _ list	TB4e
the _ man	BH@e
the _ may	>IWR
the _ money	ELEa
the _ month's	?ObF
the _ music	aEX4
the _ must	HM>d
the _ named	GLa?
the _ not	HA:f
the _ notice	KDa@
the _ number	>E4j
the _ once	CBaC
the _ one	J0YV
the _ online	INe:
the _ only	<?X[
the _ payment	]D5S
the _ pays	gKF@
the _ plan	[LZ<
the _ please	GLc?
the _ portal	;Hg:
the _ premium	[I]<
the _ price	aNKA
the _ rate	bJ;I
the _ remain	GHq-
the _ saved	TN[<
the _ sent	=>bE
the _ shall	8G;g
the _ shown	]@X=
the _ side	YMQ@
the _ slip	]F=R
the _ so	^>a1
the _ stand	Q5k,
the _ the	DLDa
the _ this	Ya?>
the _ to	6C_P
the _ under	cFB@
the _ until	=JJ^
the _ up	^K>S
the _ value	J]>X
the _ visit	JaCA
the _ was	TXW7
the _ way	CLcA
the _ we	aCW?
the _ will	K@I]
the _ year	ZC5Z
the _ you	eBBJ
the _ ¤	U[2Y
the above	cBQ9
the above sum	ZFW9
the account is	Q7aC
the account stand	XGU9
the amount	[?c4
the amount due	]N9Q
the amount has	X?TB
the amount is	NMd=
the amount to	?NRS
the amount you	_M7W
the annual	DMCd
the app	?FQW
the arrear	GNc>
the association	JH?_
the attach	Nd;M
the back	<DQX
the balance	:QIb
the balance is	<HaQ
the balance of	=TKY
the bank	SH7Z
the bar	6U:a
the bill	79cM
the bin clean	VKa:
the board	;G?k
the book	3D=n
the brace	Ca;J
the camp	FLBa
the car	XbK2
the card	aCW;
the card ending	cLF>
the card on	SL_>
the card saved	TN[<
the card we	dFP5
the card you	_Ha0
the caretaker	DF?b
the case	^RQ5
the case is	iU2=
the case will	>Gf=
the charg	X3_9
the charge	A=dD
the check off	YLT?
the cheque	MMa?
the claim	XJY>
the claimant	@LCa
the clean	GLe;
the club	@c>C
the club's	VAW9
the club's account	XAX2
the committee	;Pc=
the committee has	D]@N
the company	>N_G
the content	@JJ_
the cost	7HYQ
the cost of	@Jd>
the council	dAV1
the council meet	VKW>
the council pays	iLI:
the counter	YFQ;
the county	fAP9
the county music	aEX4
the course	?X?[
the court	LaMA
the court may	=LYO
the court on	7fK@
the credit	a:KG
the credit on	a=R5
the customer	3FjI
the cut	bFT9
the damage	CRd9
the date shown	RIh2
the debt	FDAa
the deposit	[@MI
the deposit of	LOa@
the desk	U?TJ
the direct debit	:GVS
the draft	?@cC
the draw	@KLb
the due	]IV=
the due date	]IV=
the easiest	GNd=
the easiest way	GNd=
the estate	;]PF
the exces	aI:L
the executor	?aQ4
the family	?Jd?
the fee	X;FW
the fee for	[@U=
the fee of	ID=c
the final	iJR3
the final balance	fL==
the financial	FDDa
the fine	]H^5
the fine is	aL@G
the firm you	TLX>
the first instalment	?Le>
the first of	8MGj
the first on	_OM@
the first ¤	GN>^
the form	AJh<
the form overleaf	CMg<
the full	8NZM
the full amount	@9P]
the full balance	DZ_1
the funeral	>[UB
the gate	DHBa
the half	]E?L
the hall	MaBB
the handset	DbC?
the holiday	EKBa
the home	aN@M
the hospital	^CT?
the house	4h4A
the invoice	8=S_
the invoice date	NM5k
the job	FdD7
the last	FWa?
the last day	MNa@
the last month's	?ObF
the last one	C@YN
the late	;P[K
the late fee	C:k9
the late filing	GYV7
the law	BKEb
the list	ADKa
the mandate	VLZ@
the matter	?F?c
the moment	BMbD
the money	V>c;
the money leav	OK>Z
the new	i8I>
the next	eCJ@
the night	BHAb
the november	ALBa
the office	SF>^
the old	O@LW
the original	GIh9
the other driver's	cG@<
the other side	YMQ@
the other ¤	9K_]
the overdue	Ab;H
the park	I;cH
the payment	OIs*
the payment of	aNJ<
the payslip	CIi2
the penalty	APe7
the penalty charge	BZV=
the phone	=GZT
the place	G?^E
the plumber's	FGa@
the policy	JW9a
the post	=aa7
the premium	L@n2
the premium of	=Hf<
the price	[J_:
the property	FJ7g
the rate	[IN@
the rate on	[JN=
the receipt	DGj4
the regatta	JXU=
the regatta did	JXU=
the remain balance	GMa=
the remainder	AEaG
the rent	a;TO
the rental	UNa=
the repairer	^GK<
the repairer direct	^GK<
the rest	;FFb
the right	;:^O
the right one	G:f=
the right to	=HKa
the same	KQ<_
the second	>E>j
the shop	CIHa
the society	B]@O
the student	FIh6
the subscription	BKc>
the sum	@BdA
the sum is	DMa>
the surcharge	4Jj9
the tax	FL8h
the tea	HIAa
the tenant	CKa@
the third	FKCb
the time	?M]I
the toll	KBh:
the total shown	cG<D
the treasurer	?EaH
the trial	Z^B?
the tuition	BEaD
the tuition fee	FHb>
the university	_IK;
the upper	IHaA
the usual	aDEB
the vehicle	ONa@
the visa	aJS9
the visa you	VKU?
the water	BAaN
the way	Z@AP
the whole of	[RM=
the wrong	C^V7
the year #	aGGC
the year :	4Ke@
the year ¤	[Z9D
the yearly	XK=P
the zoo	EcE>
the ¤	LaEJ
the ¤ #	LaEJ
their	E>P]
their share	5Lj@
them	L>>d
them _ once	KOb=
them at	KOb=
them at once	KOb=
then	;:Mf
then #	CLGb
then # of	CLGb
then _ it	BMb@
then _ of	AKCe
then _ on	CLCa
then claim	;Eg@
then claim it	BLb?
there _ no	>?R[
there _ noth	VWL;
there _ ¤	aKFD
there is	VS=O
there is noth	]]*7
there is ¤	aKFD
there was	5=dI
there was noth	5=dI
there's _ #	AFdA
there's a	DCBe
there's no	F[>Z
there's noth	bJEB
there's ¤	AFdA
there's ¤ #	AFdA
thereafter	L98e
therefore	2@Q^
these	X;.i
they	K?9b
they're	>EBe
thibodeau	>@Ed
thing	_@<O
third	O9E^
third _ payer	WBY1
third instalment	LE=]
third party	WBY1
third party payer	WBY1
this	YUX3
this _ :	j@(e
this _ ;	?VVK
this _ ?	CCe@
this _ an	:fEM
this _ and	LeR*
this _ are	fK;?
this _ at	bL?J
this _ be	AEAa
this _ been	bI@C
this _ charg	9;o+
this _ charge	Y]O1
this _ for	J6p-
this _ from	b>JK
this _ has	b_@.
this _ have	dM>=
this _ in	i[63
this _ instead	G8RX
this _ invoice	cF>C
this _ is	ZXI>
this _ my	Fc=@
this _ need	HIdD
this _ no	;aY5
this _ notice	Df>9
this _ now	?EWV
this _ on	RYa4
this _ payable	@FeB
this _ please	U6[1
this _ replac	@6p0
this _ subscription	FWX>
this _ supersed	A9h>
this _ thank	aK7Z
this _ the	J7[Q
this _ through	gF?9
this _ to	R=SM
this _ was	dS>;
this _ will	gEL<
this _ with	WXZ4
this _ within	@KbB
this _ year	SG]7
this _ you	@GhI
this _ your	j:U6
this _ ¤	PJ@_
this account in	XV@B
this account with	aIR;
this amount to	cDAF
this amount was	e;=H
this assessment	jL4I
this bill	US^-
this bill by	TIZ@
this bill has	Ag9E
this bill in	eD=C
this bill is	MYR:
this bill please	Y5P?
this bill replac	KAaC
this bill to	9GOY
this bill was	^RA?
this by	9@Jh
this by #	>F7s
this charge	LaR4
this charge for	XFP?
this charge has	?bCE
this claim	HJaA
this correct	JDb?
this date	IDc=
this document	;h?;
this doesn't	@JbA
this fee	9Rg+
this half	YEZ3
this half year	SG]5
this invoice	jKP+
this invoice for	R6_<
this invoice has	cW;?
this invoice in	dR5@
this invoice is	OaI9
this invoice on	Te@4
this invoice replac	@:k3
this invoice supersed	A9f?
this invoice was	BNa@
this is	@HTX
this is a	J6cK
this is not	RUR8
this is now	?EWV
this is your	A@RV
this letter	D@K]
this money	Jd:D
this month	?[NT
this month's	;9bF
this month's charg	9;o+
this notice	>RA^
this notice is	VG>]
this one	LgI=
this one instead	G8RX
this one yourself	KIcA
this order	_GP5
this part	C9g?
this part for	C9g?
this penalty	[^O0
this penalty charge	^K[5
this placement	VKW>
this policy	>?h;
this portion	A5]P
this portion for	A5n>
this premium	a]>?
this property	[JN=
this quarter	T3]9
this renewal	<aa3
this slip	BJbC
this statement	a<]/
this statement is	]>U9
this tariff	BIaA
this term	a@Y8
this term has	^BW0
this term's	aLH@
this through	iC9:
this through your	iC9:
this time	OaS;
this visit	Pa9E
this year's subscription	FWX>
this ¤	HKaB
this ¤ #	HKaB
thoma	=<@j
those	/3aU
those who	EF<g
three	KM3b
three _ of	EK?d
three busines	HMc>
three busines days	HMc>
three days	cEM;
three month	DJ@c
through	n:I8
through #	DGBa
through # #	DGBa
through :	PL;[
through _ #	NE:X
through _ bank	dC9G
through _ tax	]Ka6
through _ the	cN@@
through on	fE;@
through on the	cN@@
through payroll	WF]6
through your	]>NG
through your tax	]Ka6
thru	;DDd
thu	FIIa
thu #	FIIa
thumb	GFHa
thumb garden	GFHa
thur	<JCf
thur _ #	CKFa
thursday	9C9o
thursday #	BHHc
thwaite	FCHa
ti	Z0GU
ticket	U?NL
ticket #	E><k
ticket _ #	/l/?
ticket _ carico	0Ei?
ticket _ per	KEf9
ticket _ à	IL_=
ticket a	0Ei?
ticket a carico	0Ei?
ticket da	ILa>
ticket dovuto	FZO7
ticket modérateur	;?QZ
ticket modérateur à	IL_=
tidwell	@;?c
tiempo	FE@b
tien	^2DY
tien _ :	AMaC
tien _ hacer	eF:<
tien _ van	fD<<
tien keer	SK=Y
tien que	[9Y5
tien que hacer	eF:<
tien termijnen	aBR0
tien termijnen :	AMaC
tien termijnen van	fD<<
tienda	-9In
tienda _ conveniencia	:JRa
tienda de	8FNb
tienda de conveniencia	:JRa
tiene	]D8[
tiene #	0AdD
tiene _ hacer	N>OW
tiene _ pagarla	>dB=
tiene _ pagarlo	Fb<N
tiene _ recibo	,DgH
tiene _ saldo	[JQ9
tiene domiciliado	<L]P
tiene domiciliado el	<Lh=
tiene el	9MdN
tiene el recibo	;MeI
tiene que	OZ5X
tiene que hacer	N>OW
tiene que pagarla	>dB=
tiene que pagarlo	Fb<N
tiene un saldo	[JQ9
tienen	2EfT
tienen _ hacer	>McE
tienen que	2Ho@
tienen que hacer	>McE
tienrittenkaart	a<a2
tier	L9aG
tier _ :	UFW>
tier _ intégral	sH,A
tier _ partiel	<NeB
tier garant	0Ds?
tier garant :	2Eo@
tier payant	^;Y)
tier payant :	jJ6B
tier payant intégral	sH,A
tier payant partiel	<NeB
tijd	=?RU
tijdig	=@^T
tikkie	q7O(
tikkie is	[<Y;
till	8>4t
till #	HMDa
till the	BGFa
tilleul	[?5W
time _ may	KLe9
time and	IKa?
time of	eAV3
time on #	DLAa
time so	aO@F
time ¤ #	ZJZ>
tin	CI>f
tip	.BhM
tip _ à	BJc?
tip sepa	4GdL
tip sepa à	BJc?
tipo	16YV
tipo de	97d?
tischlerei	f<<@
title	RD<Y
title _ the	SF=V
title to	UF@S
title to the	UF@S
titolare	f3G8
titolare del	?FUW
titolo	A66k
titre _ #	@a>X
titre _ dons	BcA=
titre _ nous	=f<A
titre _ recett	Ed<B
titre _ recette	8Hb3
titre d'information	YY?>
titre de	4R]6
titre de recett	Ed<B
titre de recette	8Hb3
titre des	BcA=
titre des dons	BcA=
titre n	A]>U
titre n #	A]>U
titulaire	a@UB
titulaire _ compte	AGe;
titulaire du	AGe;
titulaire du compte	AGe;
titular	R,I[
titular :	6>8m
titular _ la	VD]=
titular de	VD]=
titular de la	VD]=
titular del	YE<Z
tl	@ILc
to #	5JDw
to # #	ALFb
to # jan	CNHc
to # january	CNNa
to # jun	=KHf
to # march	6MaJ
to # september	?KGf
to :	EFAi
to : rose	JKKa
to _ #	6DW]
to _ about	HGAb
to _ account	m3L3
to _ and	X=2_
to _ are	EK@b
to _ bank	?M[S
to _ banker	]JR@
to _ bill	CLd@
to _ card	wCF)
to _ club	HcG;
to _ club's	XAX2
to _ collect	iME<
to _ collection	CJGa
to _ date	KHg:
to _ debit	aGX@
to _ draft	hM@9
to _ ending	P^4G
to _ family	@M_F
to _ for	q1E,
to _ from	:J=i
to _ future	<NeF
to _ good	TF>U
to _ if	EDj6
to _ in	BZ>a
to _ includ	DN@b
to _ invoice	Z:a:
to _ jan	CNHc
to _ january	CNNa
to _ jun	=KHf
to _ lane	KJh9
to _ march	6MaJ
to _ my	>NaF
to _ next	?IZN
to _ no	^IG?
to _ not	3Ci<
to _ off	bM;L
to _ one	GLaC
to _ or	GNDb
to _ paid	+G_W
to _ payment	FIbB
to _ rent	GLa@
to _ rose	JKKa
to _ september	?KGf
to _ settl	;JbF
to _ so	FG@_
to _ tenant	CJaB
to _ the	7?ZX
to _ to	TM@Z
to _ until	:KdA
to _ up	VGk5
to _ used	EEa@
to _ who	HKaB
to _ with	2H[Y
to _ you	AEJa
to _ your	/Rq9
to _ ¤	I[?X
to a	?DWT
to an	ENBc
to and	DN@b
to and includ	DN@b
to avoid	BF9j
to be	[?KP
to be collect	iME<
to be debit	cL?@
to be draft	hM@9
to be in	BLJa
to be paid	+G_W
to be settl	;JbE
to be used	EEa@
to cancel	_=c:
to cancel your	LJaB
to card	La8F
to card ending	Ga8L
to change	?M_F
to charge	BMb=
to clear	EGl3
to collect	?>k:
to collect your	=LeC
to collect ¤	4AaF
to collection	3Aj7
to come	>IRW
to customer	=h5E
to date	W;a7
to do	d<KC
to do a	aLF@
to enroll	IJb>
to follow	<b8D
to friday	LMaB
to get	AI=e
to go	ZF;R
to hand	DNb?
to have	/GdY
to have your	?Mf<
to hold	FMCd
to hold the	INFa
to it	9A]V
to keep	AI?f
to late	HK=d
to master	YHV<
to master account	YHV<
to mastercard	aJG?
to our	?@SX
to our solicitor	KLd;
to parent	Z?Y=
to patient	Y6c3
to pay a	@JXR
to pay by	SGa7
to pay for	ZGY9
to pay off	bM;L
to pay on	>e=P
to pay your	TK[?
to pay ¤	Y<;^
to payer	;Hh9
to read	Bd?<
to read your	Bd?<
to renew	;H@f
to ring	^LZ;
to ring us	_Ma7
to schedule	LNa@
to secure	K?a@
to see	CCBe
to set	?Hk6
to set up	HKf7
to settle	Z:Y;
to settle this	VJ]:
to start	KJBa
to stay	<HaE
to stay on	@HYM
to switch	BMcD
to take	?MFd
to that	KHe<
to that date	KHg:
to the card	pI<1
to the club	HcG;
to the club's	XAX2
to the family	AMaE
to the good	UF@S
to them	@FI[
to them at	KOb=
to this	W7VL
to this invoice	Z:]9
to us and	aLD@
to us by	BKAh
to us for	INaA
to visa	bMEB
to waive	E:g;
to you	PFa<
to you for	f;<D
to you in	?a<N
to your	p7T.
to your account	U9d/
to your bank	?M[S
to your banker	]JR@
to your card	fEP:
to ¤	CFEb
to ¤ #	CFEb
toca	7GQa
toca _ usted	DJa?
toca a	DJa?
toca a usted	DJa?
toda	a;@S
toda _ cuota	fCB5
toda la	U>KS
toda la cuota	[IP;
today	.2YZ
today _ claim	ACi4
today and	<Ek4
todo	X9CY
todo _ consumo	cGD:
todo _ mese	dL@A
todo _ recibo	>HVW
todo el	ZK9X
todo los mese	dL@A
todo los recibo	>HVW
todo pagado	gN<9
toegekend	6jL,
toegepast	_/a/
toegezonden	CZa4
toeristenbelast	>=Bh
toernooi	B_K8
toernooi afgelast	B_K8
toeslag	<=hG
toestemm	EKh7
together	a=9L
together with	gMF:
told	9I>i
told us	?KAb
toll	J5N^
toll _ #	?G@b
toll _ ¤	bDS@
toll notice	FK>d
toll of	fG^.
toll of ¤	fG^.
tom the	HYZ9
tom your	TN[<
tom's	YKa3
toma	6?9m
toma de	:F=g
tomador	FV:^
tombe	@d>A
ton	=E;i
toneel	<BHg
tonelli	a:2J
tonte	aAK;
too	F;[O
too late	aMQ<
too low	=Gm3
took	bC4J
took _ #	VK9]
took _ of	aE;H
took care	aE;H
took care of	aE;H
top	X7BU
top #	5?1u
top up	5F]N
topp	aGS:
topp _ automatically	aGS:
topp up	aGS:
topp up automatically	aGS:
tornato	C;o-
tornato insoluto	F@h4
torneo	?QTP
torneo _ suspendió	FRY<
torneo se	FRY<
torneo se suspendió	FRY<
tort	Ab;J
tot	,JhG
tot #	5;>s
tot # #	BHAe
tot # januari	DHAf
tot _ #	=A:n
tot _ januari	DHAf
tot de	88q1
tot nihil	=d<?
totaal	U+CV
totaal #	nC72
totaal _ #	RJU=
totaal _ :	mAP0
totaal ¤	RJU=
totaal ¤ #	RJU=
total	HX-d
total #	X'NT
total # #	1<@p
total # ¤	Q1SS
total :	V.FT
total : #	[3MD
total : ¤	>A9k
total _ :	Vr%2
total _ by	MN5l
total _ chf	TMc9
total _ due	=C8n
total _ esta	dF<G
total _ facture	EaFB
total _ la	X_E8
total _ n'avez	5iDG
total _ on	aG=F
total _ pagar	Q?>c
total _ parcialmente	KGa>
total _ pay	T>AX
total _ payer	@JFa
total _ ¤	LO=c
total _ à	=]?N
total a	MQ?a
total a pagar	Q?>c
total amount	9I5p
total amount due	EKCc
total charge	>HGb
total charge :	>HGb
total chf	D>bB
total chf #	MId7
total de	Zc7B
total de esta	dF<G
total de la	_ZJ-
total del	aL7=
total des	IFLa
total due	i<>?
total due by	MN5l
total due ¤	:I7q
total dû chf	TMc9
total for	BGKd
total ht	B:Dc
total now	EA<g
total now due	HE>d
total o	KGa>
total o parcialmente	KGa>
total of	aG@E
total payable	?H>e
total payable :	BL@b
total pedido	JDa;
total pedido #	JDa;
total pendiente	>C6k
total rs	EGNb
total shown	cG<D
total sur	;gC?
total sur facture	EaFB
total sur la	?_GG
total to	S>AY
total to pay	T>AX
total ttc	4<Cq
total ttc #	BDHc
total ttc :	?GHb
total vous	5iDG
total vous n'avez	5iDG
total zero	PZ@F
total ¤	J3Dj
total ¤ #	K9Hb
total à	a77N
total à payer	@JFa
totale	6c;V
totale #	:8;m
totale # ¤	G@?d
totale :	W<NP
totale _ #	Dea4
totale _ cartella	EbE?
totale _ da	EX>a
totale _ pagare	X6GO
totale _ ¤	<PL]
totale accordée	:j8<
totale bolletta	D?Ca
totale chf	bC_5
totale chf #	bC_5
totale da	V4ET
totale da pagare	X6GO
totale de	I_E?
totale della	Cj=<
totale della cartella	EbE?
totale documento	;RNW
totale documento ¤	DVR8
totale euro	DFEa
totale ¤	>eFB
totale ¤ #	>eFB
totalidad	Sf>.
totalidad _ la	Ek6<
totalité	caB(
totalité _ cette	;aGG
totalité _ frai	cN?B
totalité _ le	cF;G
totalité _ loyer	RGX=
totalité de	R_9N
totalité de cette	;aGG
totalité de la	NY@T
totalité des	gJ=>
totalité des frai	cN?B
totalité du	d9L/
totalité du loyer	RGX=
totalité par	gG6A
totalité par le	cF;G
totalmente	aZ>?
toujour	*9mH
tour	2>;r
tous	=;:j
tout	V@GW
tout _ de	<;n2
tout _ entraîne	EC=d
tout les	CJj7
tout paiement	:Fk7
tout retard	B@YT
tout seul	KF?_
toute	a2LQ
toute _ annulée	H@RS
toute _ consommation	lA64
toute _ de	>Bh6
toute demande	JEc:
toute question	EG@a
toute réclamation	DI6i
toute séance	F@VO
toute séance annulée	H@RS
tovaglie	CAGe
town	9=<o
town council	FCEa
tps	;<<m
tps #	DDAf
tps # %	IIFa
tps _ %	IIFa
tra	?_=U
trabajo	Qd5H
trade	@GYV
traer	@>?c
tragen	/>gE
train	)p+:
train #	8DKj
train _ #	AGLb
train and	K@Ba
traitement	Y==Q
tramitada	?<ZV
tramitada _ cuota	LHaB
tramitada última	LHaB
tramitada última cuota	LHaB
tramite	rA54
tramite _ il	cDD?
tran	DBCb
tranche	=CEe
tranche _ #	BHKa
tranquila	kC91
tranquillo	hG<8
transaction	^=<P
transaktion	CDg6
transazione	U.[5
transazione negata	&1s:
transcurrido	?>L[
transfer	;EIf
transfer #	SH1X
transfer :	?O@b
transfer _ direct	LJ^=
transfer _ one	JIg6
transfer _ ref	VJb7
transfer by	BN9j
transfer no	ALaB
transfer no direct	ALaB
transfer quot	@Lb@
transfer this	GIaB
transfer this one	JIg6
transfer to	?MAe
transfer within	HLi7
transfer within #	HLi7
transferencia	88Ua
transferencia ?	ELi3
transferencia _ #	G@WU
transferencia _ del	a@e.
transferencia _ la	bI1^
transferencia a	3J;o
transferencia ante	1Es1
transferencia ante del	1Es1
transferencia domiciliación	;Hj5
transferencia el	XA;R
transferencia o	EN7f
transferencia periódica	[BS-
transferencia recibo	9Lm2
transferencia sin	BKc?
transferr	7K[T
transmettez	F@d=
transmettez la	GBaB
transmi	a8W>
transmi _ votre	aK?M
transmi au	T9a8
transmi à	[J<S
transmi à votre	aK?M
transmise	?>]M
transport	LH9a
transport _ #	9HJi
transporte	U?Ea
tranter	ABGc
tras	7Hm5
trascorsi	?AbB
trascorsi #	FCf;
trascorsi # giorni	FCf;
trascorsi _ giorni	@Bm4
traslado	Dg<8
trasloco	BBaK
trasporto	B:Ma
trasporto e	EC@c
tratamiento	%6kA
tratamiento de	6F6l
tratteniamo	XK]@
trattenuta	l5W%
trattenuta _ busta	VAU7
trattenuta _ pensione	f<M0
trattenuta _ sua	aJAC
trattenuta dalla	e@D6
trattenuta dalla pensione	_AL9
trattenuta dalla sua	aJAC
trattenuta in	RA[2
trattenuta in busta	VAU7
trattenuta sulla	bAO9
trattenuta sulla pensione	bAO9
trattenuto	{/6)
trattenuto _ busta	eH;?
trattenuto _ caparra	c<AC
trattenuto _ cauzione	aBBB
trattenuto _ deposito	bI=C
trattenuto _ pensione	fD?9
trattenuto _ stipendio	]=T@
trattenuto dal	bI=C
trattenuto dal deposito	bI=C
trattenuto dalla	m59:
trattenuto dalla caparra	c<AC
trattenuto dalla cauzione	aBBB
trattenuto dallo	]=T@
trattenuto dallo stipendio	]=T@
trattenuto in	eH;?
trattenuto in busta	eH;?
trattenuto sulla	aJF>
trattenuto sulla pensione	aJF>
travail	N=>a
travaux	2KU_
travaux _ #	:@g:
travel	X;PL
travel account	[JO;
tre	L8MX
treasurer	1XGR
treat	?^:Q
treatment	YY-M
treatment _ #	d><?
treatment estimate	Hf>;
tree	?@Ac
trekken	8j<6
trekken _ in	<f?9
trekken wij	<f?9
trekken wij in	<f?9
tremblay	B>Eb
trenta	OO=c
trenta giorni	OO=c
treppenhau	?<@h
treppenhau _ #	EDDa
tres	J:>k
tres _ están	RAX9
tres cuota	O?RM
tres cuota están	RAX9
tres mese	@G7i
treviso	@?Ad
trial ended	HdP3
tribunal	48R^
tributaria	GDBa
tributario	BGGb
tributario :	DLJa
tributi	:>YY
tributo	@5YZ
tributo _ dovuto	G@j8
tributo provinciale	AB=d
tried	1>[W
tried _ charge	BMb=
tried to	3E^Q
tried to charge	BMb=
trim	9;;m
trimestre	R3OW
trimestre _ #	9H=f
trimestre _ a	bG8V
trimestre _ pas	5EaJ
trimestre de	3EXY
trinkwasser	@HDa
trip	CM:g
trip _ #	<KJg
trip to	XC@T
tritt	B:W[
troi	F63s
troi _ :	DF?d
troi ans	ADbD
troi fois	QC5g
troi séanc	FFAa
troi séanc :	FFAa
troisième	Q@=a
troisième chèque	UJX?
trombone	>CM[
trop	USW3
trop _ de	[?V8
trop perçu	_5R<
trop perçu de	[?V8
trotz	68=l
trotzdem	@?MZ
trouverez	?ECa
trova	:C7k
trova in	:E9i
truck	C@@b
trust	a30a
try	E?;f
try _ card	>NJb
try again	UA?Z
try your	=JFd
tráfico	@9T[
tránsito	:<v1
trägt	V1a:
trägt _ arbeitgeber	dF=?
trägt _ hausverwaltung	LBa9
trägt _ krankenkasse	RHV9
trägt der	TGU@
trägt die	J8TT
trägt ihr	dF=?
trägt ihr arbeitgeber	dF=?
trägt ihre	ZEQ5
trägt ihre krankenkasse	RHV9
trésor	Y>?X
trésor _ accompagné	GJaA
trésor _ ou	KN?^
trésor public	Y>?X
trésor public accompagné	GJaA
trésor public ou	KN?^
trésorerie	KL>a
trésorière	@;Ad
tsa	CDFb
ttc	M/4l
ttc #	]D@K
ttc :	:BBd
ttc : #	:BBd
ttc _ #	WA=Y
tu	q6)S
tu _ de	@HQa
tu _ el	gMG9
tu empresa	dDC:
tu licencia	WFQ?
tu peux	JM;c
tu tarjeta	nKR(
tu visa	aMV?
tua	W:JT
tua _ non	<Hk2
tua carta	[GT7
tua scuola	YLU8
tuesday	=D@m
tuesday # january	GJLa
tuesday _ #	AKEd
tuesday _ january	GJLa
tuin	MB:]
tuin #	BFJa
tuition	]:6X
tuition :	f?2B
tuition _ #	9T@c
tuition _ ¤	WG8Z
tuition fee	ZD[6
tuition invoice	@QCZ
tuition is	DIDa
tun	mC<8
tuned	<C@i
tuner	CBDb
tuning	9=<j
turn	=:_N
turn down	7AeA
tus	;=t@
tussen	5<dM
tussenkomst	/:p0
tutela legale	VEV;
tutte	l9?5
tutte _ rate	gG5@
tutte le	l9?5
tutte le rate	gG5@
tutto	m4=>
tuttora	B?VX
tv	@6Ig
tv _ già	MK]:
tv non	HDb?
tv è	VHV8
tv è già	MK]:
tva	K3Fh
tva #	BE?m
tva # %	BE?m
tva _ #	A?Hj
tva _ %	BE?m
tva à	FLIa
tvq	<<;l
tvq #	GDBd
tvq # %	IHFa
tvq _ %	IHFa
tw	W@V:
tw #	W@V:
tw # has	W@V:
tw _ has	W@V:
twee	76Nb
twee delen	FL@_
twee keer	aLF@
tweede	51Mq
tweede _ #	ME9Z
tweede termijn	<:cW
tweepersoonskamer	>;Dk
twice	9i6E
twint	o5;3
twint #	m694
two	-5Fs
two _ to	9Le>
two halv	MI@a
type	fU<0
type :	iY5,
typklasse	FJ@_
télé	=DBe
téléphone	J?LZ
téléphone ou	HMaA
télépéage	WGi2
término	?CJc
tú	2<p7
u	?RPZ
u #	>GTX
u _ #	/=dM
u _ :	<J@c
u _ ?	DEDa
u _ aan	;AfE
u _ aanman	MO?a
u _ alleen	Y;Y<
u _ automatische	AOaJ
u _ betaald	9<r0
u _ betaalt	JNd9
u _ betalen	M;m3
u _ bij	j4G2
u _ dan	F=7i
u _ de	=BdH
u _ deze	ZZE3
u _ dit	UY;R
u _ dus	_>OA
u _ een	PX].
u _ eerst	EMf9
u _ en	=aF?
u _ geen	a9AM
u _ gemachtigd	=KgA
u _ het	/:sE
u _ in	>D7i
u _ laat	LN>a
u _ maakt	KJa:
u _ machtig	NH[<
u _ niet	aH@W
u _ nog	<A_J
u _ of	@JPU
u _ onrechte	G_E?
u _ ons	^?FK
u _ ook	=AaK
u _ op	;DbQ
u _ over	CaJ>
u _ per	bM<R
u _ premie	GLg6
u _ reken	2Rl3
u _ restant	LMd>
u _ te	0Pu)
u _ uw	><Ga
u _ van	2fJC
u _ via	cNAE
u _ voor	Q=F[
u _ ¤	KY[<
u aan	QD?b
u al	lAA2
u alle	?H_I
u apart	B@h9
u bent	aPN3
u bent ons	[BU?
u betaalt	;AV[
u betaalt de	7CfL
u betaalt deze	4MkK
u betaalt eerst	EMf9
u betaalt niet	ZKK:
u betaalt nog	HKg8
u betaalt via	eN=G
u betaalt ¤	AKf=
u bezwaar maakt	KJa:
u bij	D>aH
u bij het	.Gq:
u bijbetalen	MOa?
u dat	EG@c
u dat niet	IK=a
u de premie	GLg6
u de reken	8@k6
u deze	CCeG
u deze herinner	LFaI
u dient	=G_W
u dient deze	?NdF
u dit	DG:h
u dit bedrag	IN@a
u een	;IVX
u een aanman	MO?a
u een machtig	@NaG
u geen	?l@8
u geld	MOa?
u geld terug	MOa?
u hebt	M;aB
u heeft	]'HS
u heeft de	76UW
u heeft een	d>R2
u heeft geen	d?1X
u heeft ons	eL;B
u het	8@gH
u het restant	LMd>
u hoeft	aW3I
u hoeft deze	Za7I
u hoeft dus	Y?XB
u hoeft niet	gR6>
u hoeft zelf	aMEG
u in	>T2j
u krijgt	ba1E
u krijgt deze	e??D
u krijgt een	?_KJ
u krijgt geen	ECi7
u krijgt ¤	aID=
u kunt	4Vf8
u kunt deze	F]N;
u kunt ook	ADd;
u maakt	UJ@[
u met	WGW=
u moet	:4O]
u moet de	I7j>
u niet	JI?c
u niet te	<X[?
u nog	?J]P
u nog zelf	BMe@
u nu	NMaA
u ons	I;h5
u ons gemachtigd	=KgA
u ontvangt	Jf<E
u ontvangt een	>]S>
u op	T=RM
u te	K7D_
u te betalen	T=aA
u te laat	LN>a
u ten	G_E?
u ten onrechte	G_E?
u terug	<AWU
u tot	LIAa
u tot #	MIAa
u uw	?aa1
u verhuizen	FF>b
u verhuizen ?	FF>b
u voor de	HMm0
u weer	5GXQ
u weggooien	HUW:
u wel betalen	JEa@
u wordt	9;l5
u zelf	2AmD
u zelf aan	KJf:
u ¤	X;CZ
u ¤ #	9CL_
ueberweisen	_=]6
uf #	9AJh
ufficio	961u
uhr	EC>e
uhr im	DJGa
ui	M?E_
ui #	M?E_
uit	EcH@
uit _ de	JF_:
uit coulance	9n46
uit dan	FNAa
uit de	_99V
uit dienst	<Df>
uit handen	A=g9
uiterlijk	DA)p
uiterlijk #	8I:q
uiterlijk # #	DL9f
uiterlijk # februari	>JBf
uiterlijk # januari	DLAf
uiterlijk _ #	LH/g
uiterlijk _ februari	>JBf
uiterlijk _ januari	DLAf
uiterlijk op	=GNa
uiterlijk op #	AKDc
uiterste	1@Dg
uiterste betaaldatum	2CGd
uitgevoerd	=[KD
uitsluitend	DbC=
uitsluitend _ de	DbC=
uitsluitend voor	DbC=
uitsluitend voor de	DbC=
uitstel	A?_I
uitvaart	[I<R
uitvoer	gB;@
uitvoer _ #	hE=9
ultima	8@l7
ultimo	O2WI
ultimo _ utile	>JAc
ultimo giorno	8G9l
ultimo giorno utile	>JAc
ultimo sollecito	E<]F
um	A?<n
um _ bis	HK=b
um _ uhr	BFGb
um überweisung	HM@_
umsatzsteuer	<>?d
umzug	FLj7
un	%AYk
un #	:C[O
un # %	:C[O
un _ !	JFh7
un _ %	:C[O
un _ :	^KI<
un _ ?	D>i<
un _ a	MY9a
un _ di	3AYR
un _ en	1<^^
un _ est	AFCc
un _ et	Ii<<
un _ in	1@g<
un _ interac	DLh8
un _ ne	LMaC
un _ no	Hc>I
un _ per	HDg8
un _ y	LGBa
un abono	GDj5
un adeudo	?Ie:
un altro	R]T5
un an	EE<h
un anno	EI>b
un autre	AKdB
un año	HI:c
un bizum	FHe;
un bizum de	GHf8
un bonifico	8Bj<
un buraliste	CK@a
un chèque	F6o3
un cobro	IbA;
un délai	KM>a
un ingreso	-Dq<
un justificante	f<<>
un justificante de	f<<>
un justificatif	[GW7
un justificatif de	[GW7
un mes	?DBd
un mois	CE:l
un paiement	FKd<
un rib	HJaB
un saldo a	O[@U
un saludo	LHAa
un sms	?If=
un solde	L;Fa
un solde de	9FWR
un spécimen	DAc?
un spécimen de	DAc?
un versement	/CgF
un virement	XGV>
un virement interac	DLh8
un'altra	IT^8
una	-VQa
una _ de	:POZ
una _ in	aMa8
una _ llame	MB?a
una _ recibido	DHd;
una _ si	G=F^
una factura	As5;
una fattura	Kh:<
una nuova	Ef8L
una parte	<?dG
una parte de	=Eh@
una penale	CJaA
una reclamación	aDK?
una spesa	GLd;
una vez	<@eH
una vez recibido	DHd;
una volta	?Di>
unabhängig	<@Eb
unabhängig davon	EE>a
unable	;;m:
unable _ collect	>Me?
unable to	;;m:
unable to collect	>Me?
unbedingt	HK?_
unbezahlt	40x)
unbezahlter	KAaB
unbezahlter beiträge	KAaB
und	H4Gk
und # ¤	9L]L
und _ #	XD1^
und _ :	_A;M
und _ auf	[a:D
und _ binnen	GGaA
und _ den	:Ig=
und _ hier	E;d?
und _ ihre	<Ie=
und _ keine	FY>V
und _ mit	DOFa
und _ ohne	F=RX
und _ sind	eL<J
und _ zahlen	;GaN
und _ zu	@BaK
und _ ¤	9L]L
und aufbewahren	JBa=
und die	W4SP
und ist	=GcE
und machen	Ad?=
und teilhabe	dFB;
und wird	bN;>
und zwar	KI=d
under	akD#
under #	V*g6
under # hrs	C;i9
under _ #	TUT?
under _ hrs	C;i9
under our	Bb<A
under rule	K<aE
under rule #	K<aE
under the	a=9U
under your	iG<:
undici	aHC@
undici rate	aHC@
une	5PMa
une _ de	9TTS
une _ des	BLc?
une _ gracieuse	JUX?
une _ la	?Mh9
une _ le	OHb5
une _ ne	KDd8
une _ par	<FYQ
une _ sur	@D:g
une _ votre	>J[Q
une année	bHDB
une copie	B>aK
une copie de	B>aK
une facture	3bEO
une fois	<BfE
une fois le	OHb5
une fois par	<FYQ
une majoration	JE<f
une majoration de	LK@a
une nouvelle	Ae=B
une partie	?Lk2
une partie des	BLc?
une question	CE:e
une question sur	CE>b
une remise	JUX?
une remise gracieuse	JUX?
une réclamation ne	KDd8
unfallgegner	^FM9
ungültig	1{J"
ungültig _ neue	IaE<
ungültig falscher	?f9<
unica	E?Ka
unidad	@??h
union	b87a
union subscription	YLT?
unique	@IIa
uniquement	7Ol2
uniquement le	>5m1
unit	8<9u
unit #	=BCp
unit _ #	DFCc
universal	[F>V
universal credit	aHCL
universitarie	k:D5
universiteit	PL]=
university	M6H^
university of	;B>h
universität	W@?X
unles	A=WZ
unles _ by	?>d?
unles _ is	<LIe
unles _ pay	:LYU
unles the	>IAg
unles you	aJT@
unles you pay	:LYU
unmittelbar	w<),
unmittelbar _ uns	iH:8
unmittelbar an	fJ:;
unmittelbar an uns	eL>>
unmittelbar mit	gFB7
uno	FV>Z
unpaid	.4Xa
unpaid #	?KaD
unpaid # #	?KbC
unpaid _ #	<JWU
unpaid _ are	=?=g
unpaid after	IM>c
unpaid after #	INAa
unpaid debit	@^DT
uns	Y>SK
uns _ #	LMa=
uns _ an	:HdA
uns _ betrag	bCII
uns _ die	>d8P
uns _ einziehungsauftrag	]C[.
uns _ einzugsermächtigung	ZLL>
uns _ kein	JNq/
uns _ lastschriftmandat	@HUT
uns _ sie	UHS=
uns _ vor	4CZT
uns auf	aIAE
uns auf sie	aIAE
uns bekannten	>LHa
uns bekannten konto	>LHa
uns den	l?a-
uns den betrag	bCII
uns die	<FM]
uns die #	FMb@
uns dies	?EVT
uns ein lastschriftmandat	EMc=
uns einen	cF>F
uns einen einziehungsauftrag	bG@>
uns ihre	DNc=
uns ist	T@]3
uns kein	=DQW
uns keine	]CP5
uns liegt	JNq/
uns liegt kein	JNq/
uns nicht	Y;NL
uns nicht vor	<DTR
unser	=Z@Y
unser _ als	FVT@
unser honorar	_EQ;
unser schreiben	FVT@
unser schreiben als	FVT@
unsere	P@PT
unsere _ als	Ia?C
unsere _ ist	D?bI
unsere forderung	JMa=
unsere kostennote	aBQ6
unsere praxi	QF^9
unserem	9@8l
unserem konto	FFDa
unseren	41UW
unseren gunsten	;4YN
unserer	<:Mb
unserer rechnung	LFd8
unten	27dP
unten _ konto	OL?a
unter	@@Dc
unter _ der	II:f
unter _ mandatsreferenz	aLFA
unter angabe	HI9h
unter angabe der	II:f
unter der mandatsreferenz	aLFA
unterbrechung	>=ZS
unterlagen	JbO2
unterlagen aufbewahren	F>aD
unterlagen keine	Da>J
unterricht	BT<^
unterschrift	a7c;
unterschrift gültig	G>QX
untersuchung	6M=l
untersuchung :	>NMd
untersuchung : #	>NMd
untersuchung _ #	<IKg
until	2;Of
until #	5F6{
until # march	GNDa
until _ #	SK5a
until _ for	?@LY
until _ have	EIbC
until _ is	UH:Y
until _ march	GNDa
until it is	[N<N
until paid	?@LY
until paid for	?@LY
until the	;FUX
until this	5F_N
until we	@C^O
until we have	EIbC
unverändert	DAd?
up #	<A@i
up :	9Le=
up _ #	I@D_
up _ and	AHbG
up _ autopay	DLj8
up _ date	c>],
up _ her	aIC>
up _ please	DIf7
up _ the	=FXV
up _ your	@KRT
up _ ¤	=MQ_
up a direct	SJc4
up automatically	aGS:
up by	=IQ[
up for	:IaL
up for autopay	DLj8
up front	DGAb
up member	[CR7
up on	UE9[
up on #	DNJa
up the	ACBd
up this	^CY0
up to	X?[?
up to #	<FRY
up to and	DN@b
up to date	c>],
update	=GL_
update _ payment	ELaG
update your	=GL_
update your payment	ELaG
upheld	CaP6
upheld and	E[U8
upload	EKaB
upon	AE;e
upon receipt	EI?a
upper	@<R^
upper _ for	IHaA
upper left	HHAb
upto	CLJa
upto #	CLJa
ur	@<Bg
uren	>Y;Q
urgence _ #	ELGa
urgencia	?B8j
us ;	_I<S
us _ #	@H7t
us _ claim	HMa?
us _ days	MMe;
us _ jan	EL>a
us _ no	fJC;
us _ pay	[K9W
us _ receipt	FGc=
us _ the	V:YB
us _ then	?Fl1
us _ you	aH^.
us and	YI]8
us and claim	HMa?
us anyth	bLC<
us at check	VKU?
us direct	kGJ*
us directly	eH>>
us first	@H^I
us first then	BLb?
us for	YKc:
us if	LHa?
us noth	i[?.
us on	LG8d
us or	WKd7
us or go	JMa?
us so	HKBa
us the	=DVT
us to	9GHb
us when	cMA>
us with	JLi8
us with your	LOa@
us within	NL<d
us within #	NL>c
us ¤	4H>l
us ¤ #	4H>l
usage	G><i
usage #	DHKa
usare _ polizza	SHX:
usare la	SHX:
usare la polizza	SHX:
usaremo	fF9B
usaremo _ tarjeta	fF9B
usaremo la	fF9B
usaremo la tarjeta	fF9B
usato	R9d2
usato differenza	V<^8
uscita	CAEe
usd	PF;_
usd #	PF;_
use	C<[S
use your	HFBa
used	46kI
used _ payment	EEa@
used for	EEf:
used for payment	EEa@
used up	*Eq6
used ¤	[KO7
used ¤ #	[KO7
user	;Y9O
usi	U1g5
usi _ pagopa	AIg7
usi _ polizza	YGQ:
usi il	THX9
usi la	YGQ:
usi la polizza	YGQ:
using the	NM=b
uso	4a<T
uso doganale	I_C@
ust	B==j
ust #	GFDa
ust # %	GFDa
ust _ %	GFDa
usted	?1Qe
usted _ en	>JSZ
usted _ la	ADg9
usted _ recibo	A=RW
usted _ reembolso	KNBa
usted _ transferencia	>Fk<
usted el reembolso	KNBa
usted en	[EO>
usted la	>Eg=
usted no	aFOJ
usted nos	@JHa
usted puede	LL>b
usted tiene	]K>M
ustg	?:?g
usual	m@8=
usuario	37aT
usuario #	>FdH
utenza	R>@_
utenza #	?GJa
utenza _ #	@GKb
utile	;IJa
utile _ #	BOHa
utiliser	LW[*
utiliser _ bulletin	aAP9
utiliser _ le	8fD;
utiliser le	UCY9
utiliser le bulletin	WDU:
utiliser pour	8fD;
utiliser pour le	8fD;
utilizzare	[d@(
utilizzare _ bollettino	_CC>
utilizzare _ il	;h;:
utilizzare il	^CF4
utilizzare il bollettino	_CC>
utilizzare per	;h;:
utilizzare per il	;h;:
utr	ADHc
utr #	ADHc
uur	0Uh@
uur _ tevoren	HDa@
uur _ ¤	T=k5
uur van	HDa@
uur van tevoren	HDa@
uur à	JG<e
uur à ¤	JG<e
uw _ :	8gKN
uw _ administratie	@UV?
uw _ afgeboekt	n466
uw _ afgeschreven	iM:J
uw _ afschrijven	QDc2
uw _ altijd	FF=b
uw _ betaalt	d=O-
uw _ betal	3Bq/
uw _ bij	C;^D
uw _ de	=EaP
uw _ dekten	ZCM8
uw _ door	TMW?
uw _ dus	aJ@P
uw _ eindigend	VGT?
uw _ en	A7aQ
uw _ factuur	1Go=
uw _ gaat	HHb>
uw _ geboekt	aJH?
uw _ geen	eK:@
uw _ gegrond	B[V8
uw _ gestorneerd	>KfB
uw _ graag	=HfG
uw _ heeft	P>_0
uw _ het	?LYP
uw _ houdt	XJ>W
uw _ in	UI9X
uw _ is	QXZ1
uw _ kaart	P@=Z
uw _ niet	6GmD
uw _ nog	=JOW
uw _ of	9GbF
uw _ om	?WPT
uw _ ontvangen	mL2A
uw _ op	KGIa
uw _ overboek	a>J5
uw _ regelt	dFA;
uw _ risico	D=ZL
uw _ schort	B@PV
uw _ staat	aLP;
uw _ te	R@7d
uw _ termijnbedrag	DJBa
uw _ teruggeboekt	>KgA
uw _ u	YF=T
uw _ van	S8QN
uw _ vergoedt	09eL
uw _ voert	eD>:
uw _ voldoet	aLAI
uw _ voor	]@P:
uw _ werd	?IUV
uw _ worden	I@PZ
uw _ wordt	oF2D
uw aandeel	<D?d
uw aanslag	JVU@
uw aanslag is	JVU@
uw abonnement	RH>_
uw account	_2])
uw administratie	6ai'
uw aov	aIN=
uw bank	VCa:
uw bank gestorneerd	>KfB
uw bank heeft	7Bl6
uw bank om	@LL^
uw bank op	ALaF
uw bank regelt	aIC>
uw bank teruggeboekt	>KgA
uw bank voert	eD>:
uw belastingaangifte	9j5?
uw beroep	FR[;
uw bestell	TW/_
uw bestell is	][9D
uw betal	];LF
uw betal :	9Ek7
uw betal graag	BHbH
uw betal nog	>LbF
uw betal ontvangen	mL2A
uw betal van	aAN.
uw betal voor	[HK=
uw bewindvoerder betaalt	aCCC
uw bezwaar	@cD3
uw bijbetal	aGEA
uw borg	lE1I
uw creditcard	YBW7
uw creditcard eindigend	VGT?
uw creditcard is	ACb?
uw deel	6HQ[
uw domiciliër is	XN=^
uw domiciliër werd	?IUV
uw domiciliër wordt	gE@B
uw eigen	9UWG
uw eigen administratie	@UV?
uw eigen risico	D=ZL
uw gegeven	::aI
uw geld	=8iC
uw hospitalisatieverzeker	QHa4
uw huisdierplan	]HP:
uw kaart	I4d)
uw klacht	@FRT
uw loon of	?MLY
uw machtig	ZAR>
uw machtig is	[>P8
uw meterstand	EE>a
uw nieuwe	6@Lc
uw nieuwe termijnbedrag	DJBa
uw periodieke	a>J5
uw periodieke overboek	a>J5
uw poli	S8LU
uw reken	W:[C
uw reken afgeschreven	gM;J
uw reken afschrijven	6Il<
uw reken bij	[L=[
uw reken geboekt	aJH?
uw reken is	b:L4
uw reken staat	aM@C
uw reken van	9DaQ
uw salari	_CP8
uw saldo	a>a1
uw tego	SFa2
uw termijnbedrag	QL>Z
uw termijnbedragen	iE::
uw teruggaaf	aAX8
uw uitker	gI:C
uw vaste	@CPW
uw verbruik	CI>a
uw verhuurder	WGX;
uw verzeker	YZ:J
uw verzeker is	C^>N
uw verzekeraar	MWS?
uw verzekeraar heeft	PGX@
uw verzekeraar vergoedt	=@o,
uw verzoek	ASe3
uw voorschotten	WEP;
uw voorschotten dekten	WEP;
uw vorige	ME^6
uw vorige factuur	8KhD
uw waarborgsom	lE5<
uw werkgever	lAI(
uw werkgever betaalt	aJJ>
uw werkgever houdt	aN?J
uw woning	=BaS
uw ziekenfond	:Lg?
uw zoon	a@R.
uw zorgverzekeraar	X5JQ
uw zorgverzekeraar betaalt	cCAB
uw zorgverzekeraar heeft	[HK@
uw zorgverzekeraar vergoedt	?EI^
uwe	O?>]
v	KT6^
v #	@:Fj
v _ #	AaBC
v ¤	EdD:
v ¤ #	EdD:
va _ :	e?<F
va _ a	=JJ_
va _ con	3Dp@
va _ el	hD8?
va _ entro	1AXS
va _ in	5JeR
va _ pagata	:NfF
va _ per	?6eP
va _ reclamar	?TX9
va a	:^O:
va a reclamar	?TX9
va comunque	;KZb
va fatto	>?XN
va pagata	KaH8
va pagata con	:MfI
va pagata entro	@KZO
va pagato	+Qn>
va pagato a	?LQ[
va pagato entro	EJg;
va pagato in	=L^O
va versata	5Ho9
vacacion _ #	?CGd
vacanc	W::]
vacant	Gj4?
vaccin	@IGa
vacuna	>A@f
vado	7@Ff
vado permanente	8DHc
vakbondscontributie	]HM=
val	]9.a
valable	NJ7]
vale #	ACa@
vale _ come	QB^<
vale _ devolución	QKV@
vale _ fattura	<n/6
vale come	^LN5
vale de	QKV@
vale de devolución	QKV@
vale la	=bJ7
vale solo	QB^<
vale solo come	QB^<
valenza	HBaA
valenza _ ai	HBaA
valenza fiscale	HBaA
valenza fiscale ai	HBaA
valeur	6t5<
valeur _ cadastrale	@ECa
valeur locative	@ECa
valeur locative cadastrale	@ECa
valid	5d.J
valid _ #	@FEc
valid _ payment	DaBB
valid for	CaBE
valid for payment	DaBB
valida	IJn&
validation	h[-.
valider	BFc>
valider dans	BFc=
validez	>_S:
valido	4aOK
valido _ il	Ge<A
valido per	Fe8Q
valido per il	Ge<A
validé	HH?a
valle	@:@g
valley	8<?h
valoir	HDc9
valoir _ le	RIV>
valoir sur	HDc9
valoir sur le	RIV>
valor	9i&O
valor #	?d@?
valor # ¤	?d@?
valor _ cobro	Jh9?
valor _ ¤	>c?@
valor catastral	A?Ae
valor de	Jh9B
valor de cobro	Jh9?
valore	@}?"
valore _ #	6n44
valore di	aB>D
valore fiscale	J>d>
valore ¤	6n44
valore ¤ #	6n44
valt	9V]I
valt _ de	>@m*
valt _ uw	8?XR
valt buiten	5?gP
valt buiten de	>@m*
valt niet	,cX/
valt onder	_<JM
valt onder uw	8?XR
valuation	8AEg
value	8l-G
value _ #	<a=O
value _ for	BcC9
value of	G_@F
value ¤	;_?G
value ¤ #	;_?G
valuta	f/'K
valuta #	bC1E
valuta # #	bE>@
valuta _ #	h?>9
valve	5=?o
van #	>SQT
van # #	+4_]
van # :	GJ];
van # april	JMc>
van # december	=:Ua
van # euro	K@<a
van # februari	9UWG
van # januari	La3N
van # juli	cB7R
van # maart	3ad/
van # mei	[U<K
van # oktober	AE>c
van :	A;=f
van _ :	D=i+
van _ aanslag	<8n3
van _ af	L8i2
van _ april	JMc>
van _ beheer	bB;H
van _ belastingdienst	CKcE
van _ betaalbewij	?Kf=
van _ betal	?6jE
van _ borg	eB7?
van _ creditcard	j@B9
van _ de	?9XZ
van _ december	=:Ua
van _ en	<=Fa
van _ euro	K@<a
van _ factuur	[+^A
van _ februari	9UWG
van _ gaat	^E;F
van _ gemeentelijke	=[Y6
van _ huis	<iB7
van _ huur	:aU?
van _ is	6AiO
van _ jaar	>;aG
van _ januari	La3N
van _ juli	cB7R
van _ kaart	e=:Q
van _ kredietkaart	aKFA
van _ loon	^;@O
van _ maand	kD6L
van _ maart	3ad/
van _ machtig	:Dk8
van _ mei	[U<K
van _ nl	aEDB
van _ nota	9<hH
van _ ocmw	fC@7
van _ oktober	AE>c
van _ oude	<Cl1
van _ ouder	aHK:
van _ patiënt	BKb?
van _ poli	eAAK
van _ premie	<Ig;
van _ reken	h?N7
van _ saldo	aHM9
van _ staat	]C8M
van _ tegenpartij	aHC@
van _ terug	<g9B
van _ verenig	b=F.
van _ verzekeraar	<cT-
van _ vindt	P=d9
van _ voor	Z[E8
van _ vorder	BW@Z
van _ vorige	bGD:
van _ werkgever	hF8<
van _ zijn	A=XV
van _ ¤	:E8l
van betal	:;Id
van contributie	Ea>?
van creditcard	aI@A
van dalen	cA?@
van de	^@SA
van de auto	[IM:
van de belastingdienst	CKcE
van de borg	eB7?
van de creditcard	dF=F
van de gemeentelijke	=[Y6
van de maand	hH=@
van de ouder	aJN?
van de patiënt	BKb?
van de premie	<Ig;
van de reken	eEA8
van de staat	]C<I
van de tegenpartij	aHC@
van de verenig	b=F.
van de werkgever	cG?=
van december	FJ:f
van der	:7>h
van deze factuur	_5HQ
van dit	B[P@
van drinkwater	FDaD
van een	;;]O
van factuur	<b2N
van factuur #	<b2N
van februari	bKFB
van het	WRW?
van het betaalbewij	?Kf=
van het huis	<iB7
van het loon	b<K;
van het ocmw	fC@7
van je	m:X%
van je creditcard	MF]=
van je reken	g>T0
van justitie	D[Q;
van nl	iEA=
van nl #	dGCB
van november	8I6l
van ons	Ci8I
van reken	aEDB
van reken nl	aEDB
van sem	aEW=
van u	V_&Y
van uw	aR=I
van uw betal	HDc:
van uw creditcard	iI9F
van uw verzekeraar	>cO/
van uw vorige	bGD:
van vorig	B=e@
van vorig jaar	B=e@
van vorige	;GbP
van vorige nota	>HdA
van ¤	GT]?
van ¤ #	GT]?
vanaf	;?aP
vanaf #	R=JP
vanaf # februari	]I8P
vanaf _ #	@I<i
vanaf _ februari	]I8P
vanaf _ schrijven	:IgD
vanaf _ volgende	GKc>
vanaf de	>IVT
vanaf het	BLf8
vanaf ¤	IL>b
vanaf ¤ #	IL>b
vandamme	BAEb
vanno	8h;I
vanzelf	e@EB
vanzelf _ uw	P<PP
vanzelf van	S?MO
vanzelf van uw	P<PP
variable _ debit	ZLW;
variable direct	ZLW;
variable direct debit	ZLW;
vasseur	==;k
vast	BBBf
vaste opdracht	aGR9
vastgesteld	Hb??
vastrecht	BC<c
vat	N3Kb
vat #	?CBo
vat # %	EFDh
vat _ #	d@:B
vat _ %	EFDh
vat at	>DBm
vat at #	DGCi
vat invoice	U;d5
vat ¤	BH@e
vat ¤ #	BH@e
vaut	8VEW
vaut _ demande	Kh6C
vaut _ facture	Iv2+
vaut _ quittance	>7aW
vaut pas	?YFP
vaut pas demande	Kh6C
vaut pas facture	Iv2+
vaut pas quittance	>7aW
vd	DG8k
ve	EeB@
vecchia	<DaN
vecchio	=>L_
vece	8i3C
vecino	TV<X
vecino :	;DdM
veel	=<^Q
vega	:>@g
vehicle	89bR
vehicle :	DHBb
vehicle _ #	EGFd
vehicle _ :	NLf<
vehículo	Y3NN
vehículo _ rent	TCV=
vehículo de rent	TCV=
veicolo	9<p/
veille	>;h9
veit	<<@e
vence	;7@l
vence #	XJ<W
vence # #	aK>P
vence _ #	C<Na
vence el	0>Qg
vence el #	1?Qf
vencida	;A6j
vencido	*,Rb
vencido _ #	<A1m
vencido el	IL?a
vencimiento	U4MS
vencimiento #	a>*L
vencimiento # #	_B1I
vencimiento :	>>l<
vencimiento : #	2>l?
vencimiento _ #	G;f?
vencimiento la	aL[8
venció	;L[X
vendeur	IJ7f
vendredi	OB@a
vendredi #	ABAe
venerdì	T?WJ
venerdì #	X@1Z
venerdì # gennaio	TI>U
venerdì _ gennaio	TI>U
vengono	S=WG
venta	BAAb
ventana	EBFa
ventanilla	N9^C
ventanilla _ de	ZJU7
ventanilla o	@L]H
vente	P9:c
veranlassen	[CW5
veranlassen _ übrigen	DJd=
veranlassen alle	>Jg=
veranlassen alle übrigen	DJd=
verbale	5fKB
verbale _ #	E9_O
verbale _ stato	Ba@E
verbale archiviato	DbB>
verbale è	Ba@E
verbale è stato	Ba@E
verbeterde	@8h9
verbindungen	9FFh
verbleibende	<@q@
verbleibende _ #	@Dm4
verbleibende nachzahlung	AEj9
verblijfkosten	FGEa
verblijfskosten	b9<K
verbrauch	@0aT
verbrauchsstelle	>;>h
verbruik	X2SH
verbruik :	OAj2
verbruik niet	LC[7
verde	:>VZ
verder	lB8E
vereffend	p0K,
vereffenen	88iA
verein	K6SY
verein _ diesen	V<V:
verein übernimmt	V<V:
verein übernimmt diesen	V<V:
vereinbart	dAK;
vereinsbeitrag	a7DK
vereinskonto	HEEa
vereist	ADhC
verenig	]3AW
verfahren	PRW;
verfahren _ abgeschlossen	>Ed=
verfahren _ damit	e;9C
verfahren _ eingestellt	9g@?
verfahren damit	>Ed=
verfahren damit abgeschlossen	>Ed=
verfahren ist	ZT5F
verfahren ist damit	e;9C
vergader	DCAc
vergeet	46_S
vergeet niet	DKc@
vergiss	Dh<6
vergleich	Q=:^
vergo _ de	bEB?
vergo _ uw	:?N^
vergo _ verzekeraar	R=OO
vergo door	H4UT
vergo door uw	:?N^
vergo door verzekeraar	R=OO
vergoed	7>^V
vergoedt	02rF
vergoedt _ #	EGe;
vergoedt _ behandel	AFc<
vergoedt _ niet	<=QY
vergoedt deze	=Bh7
vergoedt deze behandel	AFc<
vergoedt dit	<=QY
vergoedt dit niet	<=QY
vergoedt ¤	EGe;
vergoedt ¤ #	EGe;
vergütung	YZB@
verhindern	?AaB
verhindern sie	?AaB
verhog	H@YP
verhoogde	<aX6
verhoogde tegemoetkom	<aX6
verhuiz	>?]O
verhuurder	SWW+
verhuurder _ deze	c<?I
verhuurder betaald	ZJS>
verhuurder betaalt	^:O;
verhuurder betaalt deze	c<?I
verkeerde	Aj84
verkeersboete	A@eF
verklaard	FR[;
verkoopopbrengst	^IK@
verlangen	C7cF
verleend	)rK0
verlengd	UA6Z
verlopen	/@q6
verlopen en	=GeB
verlängert	W>5Z
vermeld	4>:o
vermeld _ uw	<HAd
vermeld bij	<D9g
vermeld van	=D>h
vermelden	8?:k
verminder	57gB
verminder energiebelast	::bF
verminderd	5ae/
verminderd _ nihil	=d<?
verminderd tot	=d<?
verminderd tot nihil	=d<?
vernichten	<gE1
vernichten sie	Hb?@
vernietigd	%~2-
verona	@JId
verpflichtet	EB;e
verplicht	;EH^
verranno _ in	<H^M
verrechnen	D<TW
verrechnen _ mit	UIU>
verrechnen wir	F=UW
verrechnen wir mit	UIU>
verrechnet	d:Y.
verrechnet _ #	'8t0
verrechnet _ bleiben	>De>
verrechnet _ bleibt	a@F<
verrechnet _ ist	a@CL
verrechnet _ zero	aJ=J
verrechnet es	b6P1
verrechnet es bleibt	a@F<
verrechnet es ist	a@CL
verrechnet restbetrag	aJ=J
verrechnet restbetrag zero	aJ=J
verrechnet und	@_P;
verrechnet werden	EIj5
verrechnung	=Cq0
verrechnung der	BLb=
verrechnung mit	EHaA
verreken	X6g%
verreken :	]CO8
verreken _ uw	FJa@
verrekend	c4n"
verrekend :	9@n2
verrekend _ de	f<G:
verrekend _ uw	fAE=
verrekend _ ¤	8Al7
verrekend met	y;?%
verrekend met de	p>,>
verrekend met uw	fAE=
verrekend resteert	=EcC
verrekend resteert ¤	=EcC
verrekend u	JMg5
verrekenen	B<l8
verrekenen met	FCd<
verrà	aSI=
verrà _ il	jK;=
verrà _ in	bLB@
verrà addebitata	gJ=>
verrà addebitato	WMR:
verrà prelevata	dJ<@
vers	J86e
vers _ #	M87b
vers le	P97_
vers le #	P97_
versa	]>FO
versa il	OI[9
versamento :	;IhA
versamento _ conservare	C?d<
versamento con	>NQZ
versamento da	[=T8
versamento da conservare	C?d<
versamento non	Jg88
versand _ zahlungseingang	@GaD
versand nach	@GaD
versand nach zahlungseingang	@GaD
versandkosten	6=l6
versandkosten _ ¤	6=l6
versandkosten zero	6=l6
versandkosten zero ¤	6=l6
versandt	;[SD
versare	1N[U
versare _ #	+<~0
versare _ il	B5WR
versare _ ¤	:Gm6
versare a	9BiA
versare al	/=v.
versare entro	A5WS
versare entro il	B5WR
versare in	>F]J
versare l'intero	>HWP
versare ¤	G;j4
versare ¤ #	+;{5
versata	d9L:
versate	iPC2
versate _ intero	]=S=
versate per	]=S=
versate per intero	]=S=
versati	^2W8
versati #	2>f?
versati :	CHk3
versati : ¤	CHk3
versati _ ¤	CHk3
versato	N/]G
versato _ #	WG>^
versato _ zero	0=q>
versato entro	IL6i
versato il	7J<l
versato il #	7J?k
versato in	^DV=
versato ¤	T=Y4
versato ¤ #	fKD9
versato ¤ zero	0=q>
verschickt	Bj:4
verschickt bitte	Ce<:
verschil	CJbF
verschuldigd	NYV8
versehentlich	Cg=8
versehentlich doppelt	HbB<
versement _ #	@MJa
versement _ deux	V?Y/
versement _ le	?DXX
versement _ votre	lB5:
versement de	^G:L
versement de votre	eJ<?
versement n'est	@_BP
versement sur	V?Y/
versement sur deux	V?Y/
verser	G:hA
verser _ la	>Ki7
verser _ le	CJ>e
verser _ somme	<EeF
verser au	^J@L
verser la	?Hh5
verser la somme	?Hh5
verser à	4I[T
verser à la	AMc=
versera	gK?>
versera _ somme	aKBD
versez	@EfC
versi	.7n>
versicherer	sD,8
versicherten	=>e>
versicherten zu	@Bf9
versicherung	C7VY
versicherung _ #	HOd;
versicherung _ die	aLCD
versicherung hat	UC_1
versicherungsschein	??@e
versicherungsschein nr	FBGa
versicherungsschutz	FH;d
versicherungssteuer	CF:e
versicherungsteuer	XC<V
versino	BLaD
version	CT6a
verso	,7Oi
verso _ la	;=;e
verspäteter	CE:e
verstraete	BDEb
verstreicht	CEAa
verstrekt	>aJ<
verstuurd	2^X7
verstuurd _ kunt	HaAC
verstuurd u	=aDJ
versäumen	DJbA
versäumen sie	DJbA
versé	Y1a?
versé #	P@aB
versé # #	:Gd?
versé :	@@l1
versé : #	WNP>
versé : zero	->t7
versé _ la	7I^U
versé _ zero	->t7
versé par	:IWY
versé par la	=LRZ
versé à	IDe7
versée	Z<X;
vertrag	9VIU
vertrag _ #	HI=d
vertrag _ einer	ONa?
vertrag aufgehoben	@cT3
vertrag mit	ONa?
vertrag mit einer	ONa?
vertragskonto	9AbI
vertrek	BBb@
vervaldag	b3AR
vervaldag #	YB]8
vervaldag _ #	3B]N
vervaldatum	<4[H
vervaldatum :	+<r2
vervaldatum : #	+<r2
vervaldatum _ #	+<r2
vervallen	AwO"
vervallen _ #	<9>l
vervallen _ hoeft	5bJO
vervallen de	<@m6
vervallen hoofdsom	HH_?
vervallen op	=:?j
vervallen op #	=:?j
vervallen u	3bT?
vervallen u hoeft	5bJO
vervalt	"ZMT
vervang	?;k1
vervang van	?;k1
vervangen	0h9F
vervangen _ factuur	DiB6
vervangen _ nota	GcF>
vervangen door	4w=)
vervangen door factuur	DiB6
vervangen door nota	GcF>
vervangt	4&~'
vervangt #	E8i>
vervangt # die	H9eF
vervangt _ #	;7r,
vervangt _ die	H9eF
vervangt de	A5h=
vervangt factuur	;8o/
vervangt factuur #	;8o/
verven	e9T1
vervuilingseenheden	EEHa
verwacht	=a;Q
verwachten	9LKc
verwachten wij	<LLa
verwaltung	IHFa
verwarnung	>BXU
verwarnung _ verwarnungsgeld	ACAa
verwarnung mit	ACAa
verwarnung mit verwarnungsgeld	ACAa
verwarnungsgeld _ #	>P6g
verwarnungsgeld ist	LR[9
verwenden _ den	?GJ[
verwenden sie	BF@b
verwendungszweck	9;;l
verwendungszweck :	>DAe
verwerkt	,Tp*
very	SA:a
verzeker	@TUR
verzeker _ de	;Ig=
verzeker is	C^>N
verzekeraar	XPO=
verzekeraar _ de	VDY7
verzekeraar heeft	KF];
verzekeraar heeft de	9Jh<
verzekeraar heeft deze	dI<K
verzekeraar van	fH9?
verzekeraar van de	aHC@
verzekeraar vergoedt	=@o,
verzekerd	_4[:
verzekerde	4f9?
verzekerde :	DEBa
verzekeringen	@?Ab
verzend	EZ;]
verzendkosten	,/hX
verzendkosten _ zero	/3s0
verzendkosten ¤	/3s0
verzendkosten ¤ zero	/3s0
verzicht	>k;5
verzicht auf	>k;5
verzichten	6kL'
verzichten _ die	Ga=E
verzichten auf	@j86
verzichten auf die	Ga=E
verzichten wir	;gG6
verzichtet	Al35
verzilverd	YBP=
verzilverd _ te	YBP=
verzilverd nog	YBP=
verzilverd nog te	YBP=
verzoek	8Ve.
verzoek _ betal	FaR3
verzoek _ kwijtscheld	EP]@
verzoek om	EP]@
verzoek om kwijtscheld	EP]@
verzoek tot	FaR3
verzoek tot betal	FaR3
verzoeken	>EaM
verzoeken u	>EaM
verzonden	5o3E
verzonden #	BELb
verzonden _ #	<<Jh
verzonnen	>h:8
verzug	AE9i
verzugszinsen	?>-q
vessel	CBEc
veterinario	K>TV
veterinary	:;@i
vets	A??e
veuillez	6UJZ
veuillez nous	AIaH
vez	?IbF
vez _ el	DHd;
vez el	K=b8
vez recibido	DHd;
vez recibido el	DHd;
vhi	_DZ7
vi	bO2I
vi #	h>@9
via	e9GJ
via _ #	.?;s
via _ ?	GOb@
via _ deze	:IOa
via _ en	FJb>
via _ op	gGD=
via _ reken	cDB>
via _ salari	TBa8
via bancontact	lL5>
via de	e>AE
via de bank	aKBE
via dei	5V=^
via domiciliër	mG?6
via domiciliër op	gGD=
via een	<Am0
via incasso deze	:IOa
via internetbankieren	FJaD
via mijn	=CUO
via payroll	hG?5
via uw	c<U3
via uw salari	TBa8
viaggio	CCFa
viaje	[2X@
viaje _ #	U9a3
viaje de	T9a5
viaje de #	U9a3
vic	@BFd
vicenza	I?RX
victim	CC@c
vidange	?;=k
vie	=CUW
viel	A?dB
vielen	P:]<
vielen _ !	HG9c
vielen _ für	=CN_
vielen dank	P:]<
vielen dank !	HG9c
vielen dank für	=CN_
viene	^6W;
viene _ dal	_HJ<
viene _ dalla	aJAE
viene addebitato	OHa=
viene pagata	YK>Z
viene prelevata	aJR>
viene prelevata dal	aJR>
viene trattenuta	cH>E
viene trattenuta dalla	aJAE
vient	7=aZ
vier	;4TV
vier weken	:I:i
vierde	8fA<
viern	CE?f
viern #	KJ@^
viern # de	:KBi
viern _ de	:KBi
vierzehn	IEg8
vierzehn tagen	IEg8
vieux	:<>k
vigente	]87b
vijf	P=NS
vijf dagen	YJY6
vijf dagen na	^LE@
vijf jaar	EC=e
villa	ABCa
village	B?@e
villarreal	BAAf
ville	E?:d
vincenzo	BE@a
vindt	U5e8
vindt _ op	aC_4
vindt plaat	a<b4
vindt u	BCaD
violation	DH<g
violazione	D9]N
violin	CHFa
violín	^?AT
virement	I=Ma
virement _ #	bAQ:
virement _ la	@MNV
virement _ le	aF4U
virement du	mC44
virement du #	mC44
virement interac	DLh8
virement permanent	aDa2
virement reçu	pG43
virement reçu le	pG43
virement à	)BmC
virtuale	?F[L
visa	f5M=
visa #	v9Q%
visa # on	TG]=
visa :	>JZS
visa _ #	p:R"
visa _ en	KF];
visa _ in	PJ]<
visa _ left	VKU?
visa _ on	TG]=
visa ending	]G^0
visa ending #	aHU8
visa ending in	PJ]<
visa mastercard	<BVV
visa terminada	KF];
visa terminada en	KF];
visa xxxx	R>Y:
visa xxxx #	R>Y:
visa you	VKU?
visa you left	VKU?
visit	LH0h
visit #	Q=JY
visit _ #	O@H[
visit _ ¤	FI8h
visit at	IK@b
visit at ¤	IK@b
visit of	CIIa
visita	6TOV
visita _ disdetta	L=cC
visita a	EI>a
visita cardiologica	=@9f
visita non	IWZ8
visita non disdetta	L=cC
visite	9P=a
vista	/=Wc
vitale	EGa@
vitale _ présentée	EGa?
vitale non	EGa?
vitale non présentée	EGa?
vitesse	@HGb
vivienda	SF=_
voaz	DFCa
vocal	?DaN
voce	5=da
voert	eD>:
voert _ betal	eD>:
voert de	dE@;
voert de betal	dE@;
voertuig	3FgE
vogel	A@<f
voici	5:bP
voici la	;;l2
void	"~d"
void #	1t1.
void # #	7m55
void _ #	5Xi/
void _ paid	A;n1
void _ to	A^X;
void by	=k@5
void check	GFaA
voir	=]DJ
vol	FEgA
voldaan	~2V"
voldaan _ de	gD:;
voldaan _ hoeft	X>RE
voldaan _ u	jE4@
voldaan per	g:>=
voldaan u	X>RE
voldaan u hoeft	X>RE
voldaan uit	cE>=
voldaan uit de	cE>=
voldoen	H;YN
voldoen :	dJD/
voldoen : ¤	*Ms5
voldoen _ #	0=p;
voldoen _ zero	iN8>
voldoen _ ¤	*Ms5
voldoen binnen	DKk6
voldoen binnen #	DKl4
voldoen vóór #	FBaB
voldoen ¤ #	3C[Q
voldoen ¤ zero	iN8>
voldoet	aLAI
voldoet deze	aLAI
volgen	H9]L
volgende	:<^Y
volgende _ #	8HcL
volgende _ :	QH=Y
volgende termijn	9HdJ
volgt	EbR=
volgt _ de	GIa=
volgt een	FE8i
voll	_:a*
voll berechnet	=>i7
volle	<VYD
volle _ von	B^@L
volledig	BnI1
volledig betaald	iK8C
volledig gecrediteerd	7o1:
volledig vergo	cE@?
volledige	Xg68
volledige _ van	@gB9
volledige kwijtscheld	Ae9?
vollen	VaE>
voller	Z[<=
voller _ gutgeschrieben	:dDC
voller höhe	[XA>
voller höhe gutgeschrieben	:dDC
vollkasko	3@Ee
vollständig	pc+"
vollständig _ sie	V_<9
vollständig bezahlt	kC89
vollständig gedeckt	a>O=
vollständig gutgeschrieben	3q17
volta	+=R[
volta ci	:KQW
volte	7a=P
volume	Ea?H
voluntario :	ENDc
voluntario : #	EODc
voluntario _ #	EODc
voluntario _ pago	EL?c
voluntario de	CJ=f
voluntario de pago	EL?c
volveremo	];DT
volveremo _ girar	WCR@
volveremo _ pasar	SC<^
volveremo a	];DT
volveremo a girar	WCR@
volveremo a pasar	SC<^
vom #	#VZV
vom # aufgehoben	Ca>@
vom # bis	?4TY
vom # haben	8AV[
vom # ist	Jh>R
vom # januar	GbF;
vom # juni	MfC3
vom # mai	?U^8
vom # restbetrag	E>cC
vom # wird	ATW>
vom _ #	J@3i
vom _ ab	QGa7
vom _ abgezogen	h>-<
vom _ aufgehoben	Ca>@
vom _ bis	?4TY
vom _ haben	8AV[
vom _ ist	HfFN
vom _ januar	GbF;
vom _ juni	MfC3
vom _ mai	aQJ3
vom _ nicht	;De;
vom _ restbetrag	E>cC
vom _ wird	ATW>
vom _ zu	@Ad?
vom gehalt	a<U<
vom konto	qD8-
vom lohn	^3GK
vom none	?C:i
vom none #	?C:i
vom rundfunkbeitrag	J[Q@
vom versicherten	@Bf9
vom versicherten zu	@Bf9
von # eur	WY7L
von # euro	W?7Z
von _ #	la@/
von _ bank	??cN
von _ bis	JGFa
von _ eur	WY7L
von _ euro	W?7Z
von _ karte	IMa@
von _ kaution	eD9B
von _ krankenkasse	:@La
von _ kreditkarte	PDS=
von _ liegt	<IZW
von _ monaten	EI?b
von _ pension	WE]@
von _ raten	-Cp4
von _ rente	fB?;
von _ versicherung	AKb@
von _ zahlung	HEg4
von _ zu	aFN<
von _ zuzahlung	A^P<
von chf	bDD?
von chf #	bDD?
von den	=?SX
von der	WTU<
von der bank	@EMY
von der kaution	aG@D
von der krankenkasse	:@La
von der pension	WE]@
von der rente	bFB>
von der zahlung	HEg4
von der zuzahlung	A^P<
von drei	4Gg?
von eur	<eN;
von eur #	<eN;
von ihnen	R:GW
von ihnen liegt	<IZW
von ihnen zu	aGR9
von ihrem	K=aK
von ihrer	X;],
von ihrer bank	HBi7
von ihrer kreditkarte	PDS=
von meinem	CKc?
von meinem konto	CKc?
von zwei	LL;d
von zwei wochen	MM?a
voor #	;46v
voor _ #	b>.J
voor _ :	0;r.
voor _ administratie	:jI2
voor _ belastingaangifte	9j5?
voor _ bestell	;C0m
voor _ betal	aJBU
voor _ buren	F[@P
voor _ douane	DbC=
voor _ eerst	fG>:
voor _ eigen	?]O;
voor _ factuur	aEB?
voor _ hele	<bI8
voor _ helft	:Di>
voor _ incasso	;Ij<
voor _ is	_DK;
voor _ kwartaal	XBT8
voor _ laatste	D^H=
voor _ met	=H]R
voor _ nieuwe	a><T
voor _ reken	L.i:
voor _ staat	;JL[
voor _ van	T>[5
voor _ volledige	DaBB
voor _ werkgever	Y=S;
voor _ ¤	c?>G
voor automatische	ANbF
voor automatische incasso	ANbF
voor de	;L_G
voor de betal	?LLW
voor de buren	F[@P
voor de douane	DbC=
voor de helft	:Di>
voor deze	p563
voor deze factuur	aEB?
voor dit	ShC(
voor dit kwartaal	XBT8
voor een	YE>U
voor eigen	1]^6
voor eigen administratie	Jb>C
voor eigen reken	2Cn:
voor het	Jo<?
voor het eerst	fG>:
voor het hele	<bI8
voor het volledige	DaBB
voor maart	aEL5
voor reken	X5[-
voor reken van	T>[5
voor reken werkgever	Y=S;
voor te	dCL2
voor u	V4XF
voor uw	4iJE
voor uw administratie	;bR5
voor uw belastingaangifte	9j5?
voor uw eigen	?]O;
voor uw reken	-8kM
voor voldaan	U3h*
vooraankondig	mC25
vooraf	aDN9
vooraf betaald	aEJ1
voorbeeld	4v5*
voorbeeldfactuur	5s2-
voorbeeldnota	2z0'
voorgelegd	IF=b
voorheff	UIa6
voorrijkosten	1^:R
voorschot	23lG
voorschotten	J8QT
voorschotten :	LEc6
voorschotten : ¤	PIV@
voorschotten _ het	WEP;
voorschotten _ ¤	PIV@
voorschotten dekten	WEP;
voorschotten dekten het	WEP;
voortaan	9BfK
voortaan _ via	@MaF
voortaan gemakkelijk	@MaF
voortaan gemakkelijk via	@MaF
voortijdig	I=p1
vooruitbetaald	o9=0
voorwaarden	A>Ab
vor _ wird	GDj2
vor gast	bCK8
vor ort	N>6d
vor zahlschein	d?=C
vorau	_?T<
vorau zu	9CaM
vorauszahlung	;=O]
vorauszahlungen	-1cP
vorauszahlungen #	FI@b
vorauszahlungen # ¤	HKAa
vorauszahlungen _ ¤	HKAa
vorbei	CJk9
vorder	GaR<
vorder ingetrokken	?h;:
vorder is	d:H;
vorgang	<a6W
vorgelegt	?7i:
vorher	B?Ga
vorig	/8aP
vorig jaar	8:ZQ
vorige	%)xV
vorige _ is	3Gp<
vorige _ u	E1m7
vorige _ ¤	>HcB
vorige factuur	2Ds6
vorige factuur is	3Gp<
vorige nota	<HeB
vorige nota ¤	>HcB
vorjahr	M4bD
vorkasse	~;9"
vorlage	>cB<
vorlesungsbeginn	>C_I
vorliegende	K^F?
vorschreibung	DY6S
vorschus	=:[S
vorstand	;U?[
vorstand hat	Cb@=
vos	JQ_=
vos _ couvrent	jB=3
vos _ de	bDE@
vos _ ne	6YY9
vos _ seront	GF>c
vos _ à	=CcA
vos acompt	Z3SG
vos archiv	Dc@?
vos coordonné	ADg:
vos cotisation	fE7B
vos document	E>aF
vos donné	8A;i
vos dossier	Ea<C
vos droit	aEK?
vos frai	ZB]7
vos frai de	aDCC
vos mensualité	VKY<
vos paiement	bIE<
vos soin	3FaS
vos taxe	<Kh=
vos trajet	QIZ6
votre	_=UF
votre _ #	>CWS
votre _ :	K=@b
votre _ ;	?ME^
votre _ annuelle	6H_S
votre _ au	6b_3
votre _ avant	aHL=
votre _ bancaire	^HN<
votre _ chèque	gGP0
votre _ datant	CWX:
votre _ de	H?UU
votre _ directement	aMAF
votre _ du	W?a8
votre _ enregistrée	dH?A
votre _ est	kH7F
votre _ et	]GO@
votre _ facture	5EjJ
votre _ fibre	LNaA
votre _ hypothécaire	bGL/
votre _ merci	cIA<
votre _ montant	F?aD
votre _ n'est	:Am7
votre _ ne	38}'
votre _ nous	fNA>
votre _ par	YK>S
votre _ permanent	e>L/
votre _ peut	@LbA
votre _ prend	5Em?
votre _ qui	bKD>
votre _ règle	eM=C
votre _ sans	aIX1
votre _ sera	S=WH
votre _ sur	>^6a
votre _ votre	FLe@
votre _ vous	9@Va
votre _ zero	wD,,
votre _ à	DEo-
votre _ étant	XX6<
votre abonnement	<A^S
votre aide	DeG7
votre amende	[J^5
votre apl	RGY?
votre apl est	RGY?
votre assurance	>AZY
votre assurance nous	SKX?
votre assureur	fDJ,
votre avoir	j7?:
votre banque	H@dB
votre banque a	QL;Z
votre banque le	:GCd
votre banque nous	b?M3
votre bien	>DSZ
votre bon	W?]:
votre carte	T6Y?
votre carte bancaire	[IP<
votre carte de	8?iD
votre carte enregistrée	dH?A
votre carte n'est	KKd?
votre charge	C<]P
votre charge #	3Nn7
votre charge :	=NZJ
votre charge zero	oJ6.
votre chèque	R>VF
votre chèque de	VGZ7
votre coli	5=lI
votre commande	?aZ6
votre compte	j?O1
votre compte :	dG3X
votre compte est	b6Q.
votre compte le	kJ8D
votre compte n'est	?Cf;
votre compte par	bM>F
votre compte à	DIb=
votre compte étant	XX6<
votre compteur	>BQ[
votre confiance	O=KV
votre conseiller	CF9e
votre consommation	:e9X
votre contestation	=]Z3
votre contestation est	A]U8
votre contrat	0JSb
votre contrat de	:JTa
votre cotisation	7BcS
votre créancier	_@DM
votre créancier hypothécaire	bGL/
votre crédit	cAL6
votre crédit de	dE>=
votre demande	67fH
votre demande de	GBb>
votre demande montant	F?aD
votre dernière	7FeO
votre dernière facture	7FeO
votre dette est	hD6<
votre domiciliation	dKJ5
votre domiciliation est	_N@M
votre dossier	Y6[A
votre démission	CWX:
votre démission datant	CWX:
votre dépôt	a=R>
votre dépôt de	a=R>
votre employeur	u;?+
votre employeur ne	BDb@
votre employeur vous	=MdJ
votre entreprise	SD[>
votre facture	L3@a
votre facture de	BL<e
votre fils	dF<C
votre impayé	DK@a
votre impayé est	DK@a
votre impôt	ZC@R
votre ligne	<I=f
votre mandat	eC@6
votre mensualisation	ANo0
votre mutualité	?Lh5
votre mutuelle a	RLV:
votre numéro	=A>e
votre ordre	aDO8
votre ordre permanent	aDO8
votre paiement	[75b
votre paiement a	Z?AZ
votre paiement en	cNC8
votre part	Y6;Z
votre part votre	FLe@
votre pension	^=V2
votre prochain	UJa:
votre prélèvement	^GQ4
votre relevé	@=5h
votre relevé de	B>5g
votre règlement	?6kD
votre réclamation	IFe8
votre référence	>LYU
votre régularisation	WH8X
votre résiliation	FKd>
votre salaire	WE=S
votre troisième	UJX?
votre troisième chèque	UJX?
votre versement	PK_;
votre virement	aDO6
votre virement permanent	bEL:
voté	@IYT
voucher	b3Z=
voucher _ #	dDS7
voucher _ the	ZG[:
voucher sport	NBe3
vous	=YZK
vous :	GBAa
vous _ adressé	TBY?
vous _ annulé	NMa=
vous _ au	DMaI
vous _ aucune	MD?Z
vous _ choisi	PHV@
vous _ d'un	=aDX
vous _ du	@BFb
vous _ décommandé	I@g9
vous _ déjà	Q=UN
vous _ désormai	?GcC
vous _ en	KJId
vous _ et	FAcA
vous _ jusqu'au	CJ>e
vous _ la	=THV
vous _ le	E;Ka
vous _ les	@?i>
vous _ me	8fX9
vous _ mensualisé	kE<=
vous _ nous	^O:?
vous _ par	a?K9
vous _ pas	6QTT
vous _ payer	<MaJ
vous _ payé	A<TT
vous _ plus	AeC?
vous _ pour	dHE:
vous _ prélevé	dM<L
vous _ remboursé	KEa@
vous _ remise	AS]?
vous _ rien	_RK,
vous _ résilier	NLf8
vous _ sous	Da>X
vous _ sur	;I]V
vous _ un	9E9j
vous _ une	Z@IQ
vous _ vie	AFdA
vous _ votre	ReP7
vous _ à	X@OK
vous _ été	=o71
vous annulé	LAd?
vous appartient	KIc?
vous appartient de	KIc?
vous autorisez	EKe=
vous avez choisi	PHV@
vous avez déjà	X>UC
vous avez une	aGK;
vous bénéficiez	=W^=
vous compte	?gB:
vous compte rien	?gB:
vous devez	:BaO
vous devez payer	KNa>
vous dispense	FaH9
vous dispense pas	KFg;
vous disposez	@EWR
vous et	;Bh=
vous gardez	aMf4
vous incombe	>=j6
vous la	@DbJ
vous la vie	AFdA
vous même	7Cl<
vous n'avez	ZP<Q
vous n'avez aucune	MD?Z
vous n'avez pas	9W>_
vous n'avez plus	DaCD
vous n'avez rien	cCN0
vous n'êtes	?Kl/
vous n'êtes pas	?@o/
vous ne	S^*Q
vous ne nous	^O:=
vous non	I@j5
vous non décommandé	I@g9
vous nous	?DbM
vous occupez	aDCD
vous occupez de	aDCD
vous ont	Be>9
vous ont été	Be>9
vous parviendra	C[=[
vous parviendra sous	Da>X
vous payez par	eH?7
vous pouvez	8aOO
vous pouvez la	I]=S
vous pouvez payer	=NYU
vous pouvez résilier	NLf8
vous pouvez à	IIe<
vous prion	=WJR
vous prion de	=WJR
vous rembourse	@GNY
vous remboursera	-Iy5
vous remboursera ensuite	GNc<
vous remboursera sur	=LdJ
vous rembourseron	AEf;
vous reste	FLf;
vous reste #	ILc=
vous réglez	>IWR
vous réglez la	?JWQ
vous rétracter	JJd;
vous sera	)KlA
vous sera adressée	7W[F
vous sera remise	EDa@
vous sont	A[T>
vous trouverez	?ECa
vous êtes	e@Y"
vous êtes mensualisé	kE<=
vous êtes prélevé	dM<L
vraag	8CgC
vraag _ aan	CJg7
vraag de	BIl0
vraagt	7@WY
vragen	3[5^
vragen _ de	JL@a
vragen _ ¤	=IIc
vragen over	DG=d
vriendelijke	:A>f
vrijdag	N:3d
vrijdag #	>@=i
vrijgesteld	1iI<
vrijgesteld _ contributie	Ea>?
vrijgesteld van	3lJ7
vrijgesteld van contributie	Ea>?
vrijstell	?Af?
vroom	=>7n
vs	Li36
vto	U:c6
vto #	^;d0
vto # #	^;d0
vto _ #	^;d0
vu	;];]
vuelve	]8a6
vuelve a	[9c7
vul	AIbB
vve	9NQa
vve #	P8f9
vve # a	P8f9
vve _ a	P8f9
vve de	E^>L
vvg	CF=c
vw	GEIa
vystavení	DFDa
válido	S_A=
válido _ el	^O;C
válido _ justificante	FF_@
válido como	CWX<
válido como justificante	FF_@
válido para	dM7@
válido para el	^O;C
véhicule	9=aQ
vía	i>3G
vía nómina	hB=5
vóór	4SLa
vóór #	2WNY
vóór # #	?F:j
vóór # januari	=@Ia
vóór # juni	?DK^
vóór # maart	5BaL
vóór # oktober	KLg:
vóór _ #	NE;a
vóór _ datum	AHaB
vóór _ eerste	INa>
vóór _ januari	=@Ia
vóór _ juni	?DK^
vóór _ maart	5BaL
vóór _ oktober	KLg:
vóór de eerste	INa>
vóór die	AGaG
vóór die datum	AHaB
w	NP+[
w #	@@Fb
w _ ¤	?dD=
w v	EdD:
w v ¤	EdD:
waarborg	H:>b
waarborg _ u	_I<S
waarborgsom	k6F/
waarde	?l/>
waardepeildatum	=BAd
wage	Z=JO
wait	=@;i
waiv	)~P"
waiv _ a	CWU>
waiv _ fee	6gO7
waiv _ late	HQ[@
waiv _ subscription	?e><
waiv _ you	^9RH
waiv as	CWU>
waiv as a	CWU>
waiv the	DXY>
waiv the late	HQ[@
waiv this	Ea<C
waiv this fee	Ea<C
waiv your	?e><
waiv your subscription	?e><
waive	<1r-
waive _ subscription	E:g;
waiver	@?aG
waiver _ #	CE?d
walk	DAFa
wall	BFCa
want	9E7q
war	/X?a
war _ möglich	GGa?
war nicht	GGd9
war nicht möglich	GGa?
waren	<>XO
warm	EEDa
warme	b9O:
warme maaltijden	h=Q-
warn	=</l
warn :	HF7h
warrant	CA4l
warranty	FhN1
warranty purpos	EBaC
wartung	S=1a
was	:Q[R
was #	EIBa
was _ #	M@Fa
was _ and	Ci@/
was _ at	T=a6
was _ back	[IP?
was _ before	Eg@8
was _ by	G@SW
was _ for	6Ik;
was _ in	B_;U
was _ nsf	GIj3
was _ on	J8RV
was _ unpaid	AKaG
was _ when	bLI;
was _ ¤	aMDA
was a	B<Bb
was approv	GaAC
was cancell	C_?U
was declin	1Bu1
was declin for	BKd=
was declin so	FMf9
was due	CI:l
was due #	FJ>f
was ist	DMh7
was never	Fa?L
was not	:6p9
was noth	5=dI
was paid	^2@R
was paid on	b;L?
was read	JABa
was refund	e;=H
was refund to	e;=H
was refus	4JaT
was return	>Hi=
was return nsf	GIj3
was return unpaid	AKaG
was sent	He;@
was wrong	M?_K
wash	>CFe
wasser	5:Qb
wassergebühr	>WBM
wassergeld	<<Ch
wasserhahn	FH>a
waste	6:;p
wastewater	?B@e
wat	;DHa
water	:3Io
water #	AKGd
water _ is	8MfL
water bill	>FNZ
water sewerage	8MgE
waterschap	>>;h
waterschapsbelast	E>WY
watersysteem	?>Bh
watersysteemheff	CB=g
wattle	ADBc
way _ pay	CMg;
way to	CLf=
way to pay	CMg;
ways	:@Fb
ways _ pay	;BJ^
ways to	;BJ^
ways to pay	;BJ^
wc	WHQ@
wc #	WHQ@
wc # #	WHQ@
wc _ #	WHQ@
we _ #	e?K>
we _ accept	>aHI
we _ af	SEa;
we _ apply	_L@F
we _ ask	HD>f
we _ be	>gJ5
we _ bill	[@b0
we _ cancel	GI<c
we _ cancell	>^Y:
we _ credit	DaDE
we _ de	U@f+
we _ debit	aML?
we _ decid	DT[=
we _ have	CF:h
we _ het	U>YB
we _ hold	]La<
we _ in	V<W@
we _ it	@GOa
we _ januari	YIM>
we _ longer	CZd.
we _ look	KEb>
we _ maand	aK>K
we _ no	8PaC
we _ not	/;eS
we _ op	aB3R
we _ opnieuw	WHW<
we _ pass	KMe9
we _ paying	^GK<
we _ present	eMH<
we _ quitte	cW:-
we _ receiv	^B9X
we _ refund	bDM>
we _ the	JJ.f
we _ this	Qa3I
we _ to	:@YZ
we _ unable	>Me?
we _ waiv	?dB<
we _ you	?ZLN
we _ your	;PVT
we _ ¤	lE:=
we accept	<H9g
we agre	:IIh
we are	L97k
we are paying	^GK<
we ask	AH<g
we ask for	GKCc
we bill	MaM4
we bill you	Cd?=
we bill your	?CdA
we cannot	85k7
we charg	XMb6
we charge	EKIa
we collect	uG9/
we collect ¤	cN?B
we could	6HlA
we could not	6Hm>
we couldn't	9CSZ
we couldn't charge	=HST
we de	<Z]:
we did	XE@V
we do	DGaF
we do not	EGbB
we don't	=>Pa
we eerst	?H^G
we elke	cNK>
we elke maand	cNK>
we geschrapt	?=f<
we geschrapt de	?=f<
we give	C?bD
we had	CG@a
we have	[d@9
we have bill	aE?D
we have cancell	>^Y:
we have credit	DaDE
we have decid	DT[=
we have had	YHT<
we have on	aHT;
we have receiv	^B9X
we have refund	cDAF
we have to	EFDf
we have waiv	?dB<
we have your	aT=B
we hebben	=aFZ
we het	eE:L
we hold	SAh0
we hold for	[MV>
we keep for	XLS@
we may	JJ=b
we mee	bGB?
we mee in	bGB?
we need	;H=h
we niet	9=Bd
we no	CZd.
we no longer	CZd.
we ontvangen	@NbB
we op	hGG4
we op #	kG98
we paid	<J>f
we proberen	?KcJ
we proberen het	?KcJ
we ran	aLT<
we receiv	.G=q
we receiv your	5LBi
we schrijven	c>3H
we schrijven de	fFB:
we schrijven het	dG=E
we send	[L<Z
we shall	hD;@
we shall apply	_L@F
we staan	cW:-
we staan quitte	cW:-
we took	aO8R
we tried	2EbL
we tried to	3E^Q
we u	;c>F
we used	[KO7
we used ¤	[KO7
we were	=LeB
we were unable	>Me?
we will	^@MJ
we will accept	FM?h
we will collect	XLZ3
we will take	aOFB
we'd	CH@h
we'll	r67F
we'll _ the	[=AO
we'll _ this	cLC@
we'll _ to	DKBc
we'll _ you	BGg>
we'll _ your	ZJ6R
we'll _ ¤	wK:,
we'll ask	aM@A
we'll charge	qK53
we'll charge the	aL8H
we'll collect	aMU:
we'll collect the	SOdA
we'll debit	mK82
we'll give	ELaC
we'll give you	FMd=
we'll have	AKEd
we'll have to	DMEa
we'll take	nB?7
we'll take the	^KM>
we'll take ¤	pK@2
we're	E95k
we've	CJ;f
we've _ your	@G?d
we've written	JaF?
we've written off	JaG=
wear	DA@f
weather	;@Cj
website	6>R^
webspace	=>>g
wechsel	@Hj4
wechseln	@@ZM
wed	@A>h
wed #	EJ@b
wedd	:<?j
wederpartij	MD[9
week _ #	SH>W
week _ it	aL?K
week by	aL@C
week ¤	AMKb
week ¤ #	AMKb
weekend	GLCa
weer	N*m6
weer _ bent	7Hh;
weer _ uw	cH?@
weer automatisch	<L^J
weer open	>3j<
weer van	hH9?
weer van uw	cH?@
weg	:r@:
weg _ bank	GJaA
weg _ war	K_@H
weg en	E=^F
weg sie	K_@H
weg sie war	K_@H
weg zur	GJaA
weg zur bank	GJaA
wegen	'fQ<
wegen _ beiträge	KAaB
wegen _ betal	K;fG
wegen betalingsachterstand	H=f;
wegen dubbele	Em5/
wegen niet	K;fG
wegen niet betal	K;fG
wegen unbezahlter	KAaB
wegen unbezahlter beiträge	KAaB
wegen voortijdig	I=p1
wegen widerspruch	E=f<
wegen zahlungsrückstand	HCd<
wegen zahlungsverzug	DA?b
wegenbelast	AhN4
weggooien	CeJ2
wegwerfen	AgE2
weil	S>?c
weist	;b>X
weiter	a?JI
weiter zu	ZIX9
weitere	9=Kc
weiterer	HOaF
weiterhin	82m8
weiterhin offen	@>dB
weiß	<AAd
weken	DC=f
weken na	LJ@a
wel	J.XR
wel !	nM.<
welcome	7<;h
welfare	i8C<
welfare aziendale	XB]1
well	d13B
well done	j8?7
wenig	@FCa
weniger	2Bs/
weniger _ #	IEb>
weniger als	IEb>
weniger als #	IEb>
wenn	+:aV
wenn der	>DVQ
wenn die	<Gm9
wenn sie	?<Fb
went	a[4G
went _ so	aZ=7
went out	;YCZ
went through	kI:8
went through on	aMDB
wer	5?P[
wer den	;Hk5
werd	5CLe
werd _ door	INh;
werd geweigerd	HNi;
werd geweigerd door	INh;
werden	D/cM
werden _ #	dL8C
werden _ gewohnt	aO@I
werden bitte	IAh5
werden die	>LO]
werden nach	GDb@
werden nicht	=LQ[
werden nur	CCa?
werden von	RI^6
werden wie	aO@I
werden wie gewohnt	aO@I
were	C<ZX
were _ on	<KHg
were _ to	=LdF
were unable	>Me?
were unable to	>Me?
werfen	Ee;=
werfen _ diese	Fc=B
werfen sie	Ee;=
werfen sie diese	Fc=B
werk	=GYS
werkdag	aE9Y
werkdagen	==N_
werkgever	~*J"
werkgever _ de	RJU=
werkgever _ deze	eI;G
werkgever _ dit	fH<C
werkgever betaalt	_8O,
werkgever betaalt de	RNT@
werkgever betaalt deze	cJ<G
werkgever houdt	aN?J
werkgever is	:If>
werkgever vergoedt	<JdB
werkstatt	@?Na
wert	+s72
wert der	5jB+
wessl	UGU@
west	B?Db
western	ADBa
wet	5A<l
weten	DDEa
wettelijk	>=>e
wettelijke	?@-u
wettelijke _ verschuldigd	KK<c
wettelijke rente	BF7k
wexcombe	?CAe
wh	@<?f
what _ do	@DaD
what _ have	FHaG
what _ owe	aB@O
what is	?GcE
what to	@DaD
what to do	@DaD
what you	EB?d
what you have	FHaG
what's	DG>a
whatever	CE@a
whatsapp	;@6h
when	=9Ta
when _ book	^JY7
when _ collect	aK]8
when the	YA;Z
when you	<>XY
when you book	^JY7
when your	CJaC
where	69Ra
where _ appli	HIaA
where a	JIa?
which	O8VT
which _ ¤	:K^L
which is	GJaG
which leav	9KZP
which leav ¤	:LaI
which pays	fG=@
which we	BNCa
which you	BEbE
whitcomb	ECBb
whitcombe	DBFa
whitlock	DBAa
who _ by	HMc?
who _ paid	HJBa
who _ pay	UM>[
who pay	GLf<
who pay by	HMc?
who will	SM^9
whole _ and	aMFD
whole _ this	aUA<
whole of	[RM=
whole of this	aUA<
wholesale	C@Ec
whose	8GWU
whose _ are	ALaE
whose fees	HOc=
widerruf	=nH-
widerruf _ nach	KDh6
widerruf ist	I]K7
widerrufen	<IaD
widerrufen _ #	;9ZO
widerrufen _ überweisen	LGf?
widerrufen am	;9ZO
widerrufen am #	;9ZO
widerrufen bitte	GAc@
widerrufen bitte überweisen	LGf?
widersprochen	=Ki9
widerspruch	4,aR
widerspruch _ die	A>l2
widerspruch _ nicht	C@I[
widerspruch gegen	GAr(
wie	l09R
wie _ ab	NJZ>
wie _ heeft	>9cD
wie _ jahr	dI<C
wie _ per	dGG9
wie _ von	kL<8
wie besprochen	fC8F
wie gewohnt	gHM/
wie gewohnt ab	LJ[@
wie gewohnt von	hM>:
wie immer	jG9D
wie jede	dI<C
wie jede jahr	dI<C
wieder	>0aW
wieder _ gewohnt	<Kd?
wieder offen	BAfB
wieder wie	<Kd?
wieder wie gewohnt	<Kd?
wien	9@Ef
wiesner	@=Df
wij _ af	Qe26
wij _ bedrag	;MZV
wij _ de	V7XD
wij _ deze	@Wa:
wij _ dit	ZV4K
wij _ het	a?FG
wij _ rente	GK;c
wij _ tien	eH;C
wij _ u	8=Oa
wij _ uw	c?K4
wij _ zelf	i<A7
wij _ ¤	cGH6
wij af	EKb?
wij de	:?[W
wij declareren	f@C6
wij declareren deze	[JP@
wij een	G?YP
wij gaan	>GAd
wij hebben de	>GQY
wij hebben uw	[FO5
wij het	<BaS
wij het bedrag	;M[U
wij in	Uc<3
wij in tien	eH;C
wij incasseren	h;O.
wij incasseren deze	8CgB
wij incasseren het	bDCA
wij innen	n<74
wij konden	:Gh>
wij kunnen	?B]P
wij ontvangen	AKEb
wij op de	VHc1
wij schrijven	nF<4
wij schrijven dit	qH>5
wij u	?DJa
wij verzoeken	>EaM
wij verzoeken u	>EaM
wij vragen	@g:?
wij wettelijke	GK;c
wij wettelijke rente	GK;c
wij zien	2_b,
wij zien af	:g<;
wil	EL@b
will	aCCQ
will _ at	CNFb
will _ be	=DP[
will _ charg	yKG+
will _ clos	>Gf>
will _ collect	aJY0
will _ credit	?Ld=
will _ debit	qI:6
will _ deduct	cN<D
will _ draft	gIE;
will _ in	?Q<a
will _ it	eE8J
will _ off	4KCo
will _ out	aLGA
will _ sent	6<Kd
will _ taken	JXW@
will _ this	pJ=6
will _ us	cM@@
will _ waiv	DDb@
will _ withdrawn	dL@=
will _ you	>GYR
will _ your	aHV;
will _ ¤	oJ3;
will accept	FM?h
will be charg	yKG+
will be clos	>Gf>
will be collect	aJY0
will be credit	?Ld=
will be debit	qI:6
will be deduct	cN<D
will be draft	gIE;
will be sent	6<Kd
will be taken	JXW@
will be waiv	DDb@
will be withdrawn	dL@=
will begin	GMaB
will charge	cNC>
will charge ¤	cNC>
will collect	[KY3
will collect on	?O^P
will collect ¤	mM?6
will follow	Cb4Q
will get	IKaB
will have	>HIa
will leave	iJ?:
will leave your	iJ?:
will not	2?[]
will pay	rJ*L
will pay us	cM@@
will refund	HMh7
will take ¤	aOFB
willen	HNaB
wilt _ dit	LN@a
wilt u dit	LN@a
wind	GEDd
window	H<0l
windscreen	bHCB
winkel	a8a;
winter	326u
wir #	96WW
wir # ¤	@<[N
wir _ #	S7DW
wir _ ;	bHW/
wir _ alle	KJi8
wir _ am	s?22
wir _ auf	=T5W
wir _ betrag	MI^8
wir _ dann	CEAa
wir _ dem	_ZC1
wir _ den	dO?G
wir _ der	E=]F
wir _ die	RQ^1
wir _ direkt	SJV;
wir _ eine	aH>J
wir _ erlassen	AaM<
wir _ es	W?>a
wir _ für	>?aH
wir _ geld	GMBa
wir _ ihn	[G=H
wir _ ihnen	A?O^
wir _ ihrer	kE2>
wir _ leider	FBg6
wir _ mit	gF7N
wir _ nicht	/.dK
wir _ nächsten	OKa>
wir _ rechnung	XFX>
wir _ sie	BD9i
wir _ um	EK<c
wir _ und	DY@W
wir _ uns	V@PJ
wir _ verpflichtet	FC=b
wir _ wie	IK_=
wir _ zurück	Fb<B
wir _ ¤	_<RE
wir ab ;	NPb=
wir auf	:P[G
wir ausgebucht	?dA<
wir bekommen	g;?;
wir belasten	gGB:
wir belasten ihre	aKF@
wir bereit	8?aT
wir bitten	8HMa
wir bitten sie	IM@_
wir bitten um	HL@_
wir buchen	cBQ=
wir buchen den	kJ;:
wir buchen nicht	=EWN
wir danken	<>[P
wir danken für	>?aH
wir das	aD>T
wir das geld	GMBa
wir den beitrag	SFa=
wir den betrag	MI^8
wir die nächsten	OKa>
wir dir	E>WR
wir direkt	bH??
wir erlauben	UG?S
wir erlauben uns	UG?S
wir ersuchen	BL@b
wir fordern	IGBa
wir fordern sie	IGBa
wir freuen	aIAE
wir freuen uns	aIAE
wir gestrichen	E?P[
wir haben die	_O?=
wir hiermit	Fb<B
wir hiermit zurück	Fb<B
wir ihnen	@bW6
wir ihnen alle	KJi8
wir ihnen erlassen	AaM<
wir ihrem	i<@6
wir ihrer	aDAD
wir in	WH[=
wir konnten	6Am3
wir leider	M;]M
wir mit	gZ</
wir mit dem	_ZC1
wir nicht	5]QN
wir nur	BCh9
wir rechnen	hJ<>
wir rechnen direkt	fK:B
wir setzen	@BCd
wir sind	WB@X
wir uns	aD:T
wir verzichten	Ae?7
wir verzichten auf	Ae?7
wir von	O7XH
wir von der	=>aI
wir wie	hK;:
wir wieder	<Kd?
wir wieder wie	<Kd?
wir ziehen	W9h0
wir ziehen den	[GR?
wir ziehen die	ZHT>
wir zum	aLGA
wir zurück	:k6<
wird	aNGA
wird _ #	j@<G
wird _ am	gJ>=
wird _ betrag	CLd?
wird _ dem	aD2O
wird _ der	P;LP
wird _ eine	Ga>G
wird _ einziehungsauftrag	aHD@
wird _ erhoben	:a;Q
wird _ forderung	;=dH
wird _ fälligkeitstag	aMEE
wird _ gewohnt	cJB@
wird _ ihrem	mA7=
wird _ ihrer	iC9B
wird _ mehr	BSc;
wird _ mit	HCc<
wird _ nicht	E5i<
wird _ pflicht	D@KZ
wird _ rechnung	VW8[
wird _ sobald	=<l0
wird _ und	J:aK
wird _ vertrag	C=bB
wird _ von	b?;O
wird abgebucht	{=.-
wird am	nD?7
wird am #	lDA8
wird auf	=^6_
wird aufgehoben	9pG#
wird aufgehoben eine	Ga>G
wird das	>DQZ
wird der	::eN
wird der betrag	CLd?
wird der vertrag	C=bB
wird die	/.Qd
wird die forderung	;=dH
wird die pflicht	D@KZ
wird diese	bM>L
wird diese rechnung	bM>L
wird erst	C=p,
wird ihnen	<fE>
wird ihrer	aGAH
wird in	Z^F/
wird mit	i<B?
wird mit dem	iE4>
wird mit ihrem	aHBE
wird mit ihrer	bG>H
wird mittel	bHA@
wird mittel einziehungsauftrag	aHD@
wird nicht	,UiA
wird nicht erhoben	?g=9
wird nicht mehr	BSc;
wird per	aKCJ
wird verzichtet	Ce=<
wird vom	eE=9
wird von	e<2U
wird von der	ZB8X
wird von ihrem	hD<B
wird wie	fJ??
wird wie gewohnt	cJB@
wird zum	hJ>?
wirksam	;^OD
wirkung	;<]M
wit	R?KT
with	M?K_
with _ :	@KaJ
with _ and	=FdF
with _ bank	FNf;
with _ by	TI?Z
with _ card	?JOX
with _ cash	nK@-
with _ direct	aL?N
with _ interest	LKe;
with _ may	KNf<
with _ next	>Hk:
with _ on	4DV_
with _ rest	>Ml/
with _ thank	F]?O
with _ the	SEW=
with _ ¤	aL@D
with a	YG8W
with it	DKDa
with no interest	LKe;
with our	F]?O
with our thank	F]?O
with payment	C?OX
with thank	_>Z9
with thank cash	nK@-
with thank the	TEX;
with us	[>NM
with us direct	dLB;
with your	PDaD
with your bank	FNf;
with your next	AIh;
with ¤	?NGd
with ¤ #	?NGd
withdraw	:LVW
withdraw from	JNa?
withdraw from your	JNa?
withdrawal	XQO>
withdrawal #	ZCY9
withdrawal # #	ZCY9
withdrawal _ #	ZCY9
withdrawn	@~:"
withdrawn _ #	aK@M
withdrawn and	Gc;B
withheld	T8DS
withheld from	_<NA
within # days	@OZL
within _ days	@MbD
within _ week	JJ?^
within five	IFj5
without	H6.s
without _ #	ENHa
without _ :	LEb>
without _ notice	aHEG
without a	CF<d
without further	]E>O
without further notice	aHFF
wk #	@]Y<
wlz	_K?G
wochen	8>Hc
wochen _ und	FMbB
wochen vor	GIb@
woensdag	X>:Z
wohnfläche	<??g
wohnung	9R4k
wohnung #	AABg
wohnung _ #	A>?e
wollen	GE<c
won't	5[<a
won't _ charg	JcA<
won't _ you	LW_:
won't be	>a7W
won't be charg	JcA<
woning	86Hh
woningcorporatie	aLQ8
woningcorporatie betaalt	aLQ8
wood	@9Aj
woonruimte	FCHa
woonsticht	@?Bc
worden	6DdI
worden _ aan	HF>a
worden _ op	S@GX
worden gemeld	LH>b
worden ingehouden	<ERV
worden ingehouden op	=EQW
worden niet	FPX:
worden u	DAg;
worden verrekend	GKd;
worden voldaan	4AkB
worden voorgelegd	IF=b
wordt	g1Z2
wordt _ #	NJ=[
wordt _ automatisch	=He>
wordt _ bedrag	@Mg:
wordt _ berekend	FDa?
wordt _ bij	>H^H
wordt _ de	hL7B
wordt _ door	aLAC
wordt _ in	aF6W
wordt _ jaar	eC>E
wordt _ met	U=YA
wordt _ op	oE99
wordt _ uw	gI6B
wordt _ van	R;];
wordt _ vijf	aM@I
wordt afgeschreven	nB85
wordt automatisch	hK:F
wordt automatisch afgeschreven	aM@L
wordt belast	cF;?
wordt dit	O:PW
wordt door	aJ?B
wordt gewoon	FDa?
wordt gewoon berekend	FDa?
wordt geïncasseerd	lI;>
wordt het	7KVa
wordt het bedrag	@Mg:
wordt in	gK8H
wordt in vijf	aM@I
wordt ingehouden	aJ9N
wordt ingehouden op	eJ@@
wordt maandelijk	gC<;
wordt niet	.;w=
wordt niet automatisch	=He>
wordt niet geïncasseerd	BIaG
wordt op	RL=Z
wordt op de	dN@C
wordt uw	ADl0
wordt van	aN>K
wordt van uw	aN>K
wordt verrekend	FDa>
work	87:v
work _ #	@JIc
work out	CD7k
worker	U?V>
worker _ carrier	MEY@
worker comp	MEY@
worker comp carrier	MEY@
worker compensation	WHQ@
worth	@_?G
would	9BAm
woz	98;n
woz waarde	<:?j
wrist	@@Bd
writ	A?Dd
write	>,jD
write _ account	EKaC
write the	GN:e
write to	GE>e
write your account	LLj4
written	2~"%
written _ #	<iD8
written _ by	DcA>
written _ the	EfD9
written _ this	HaC>
written off	2~##
written off by	DcA>
written off the	EfD9
written off this	HaC>
wrong	<YPL
wrong _ on	GT[>
wrong and	KVX=
wrong vat	NCd>
wt	DM]@
wt #	DM]@
wunsch	5@x%
wurde	M^V7
wurde _ #	<1[T
wurde _ am	?;VV
wurde _ der	UJ_0
wurde _ es	3fW4
wurde _ ihrer	GBb>
wurde _ rechnung	?V^C
wurde abgelehnt	KH_@
wurde am	:4_P
wurde am #	:4_P
wurde bei	kA7D
wurde bei der	kA7D
wurde bereit	gD9F
wurde die	?JOY
wurde durch	Cd>G
wurde durch die	Da?I
wurde eingestellt	=m3;
wurde ihnen	/_QH
wurde ihnen am	?;VV
wurde ihrer	c?>E
wurde maschinell	G@WR
wurde maschinell erstellt	G@WR
wurde mit	fa.<
wurde mit der	^E@J
wurde storniert	3bGG
wurde von	=?gF
wurde von der	>KdD
wurde von ihrer	GBb>
wurden	Z>^9
wurden aus	Y,d6
während	=FJ^
währung	A?>d
wären	2IiE
x	;<;v
x #	ACFh
x _ #	QF7b
x _ à	FF@e
x ¤	PF8b
x ¤ #	PF8b
xcg	8G@g
xcg #	8G@g
ximena	>>Ah
xx	Y?<P
xx xxx	AKIa
xxx	4>@n
xxx xx	@IHb
xxxx	UYG?
xxxx #	VZG<
xxxx _ #	@DEa
y	GACl
y #	ZD;S
y # de	^K@F
y _ #	=AYV
y _ :	JHf7
y _ a	A;YR
y _ al	<?YU
y _ cargará	dNC?
y _ de	K;Fa
y _ del	2AaF
y _ despué	BHc=
y _ deuda	aM=R
y _ el	O>^E
y _ en	?Jh?
y _ esta	HBc>
y _ expediente	ZGa>
y _ la	G=eD
y _ lo	>DaH
y _ no	M[>U
y _ paga	XMQ>
y _ por	Ee;?
y _ que	HKAa
y _ requiere	]@AO
y _ resto	cH;I
y _ se	Ri86
y _ su	JM]@
y _ un	FBt*
y _ ¤	??>f
y a	JD?d
y ahorre	CFh9
y el	^>AS
y el expediente	ZGa>
y el resto	cH;I
y entregar	HMa@
y evite	;FbQ
y fecha	5Cf?
y firme	>Gd=
y hasta	JBcA
y la	?RM[
y la deuda	aM=R
y le	Gh2Q
y lo	_A9X
y no	Na:R
y no se	Ci<4
y retirada	C=Ce
y se cargará	dNC?
y sigue	CCAa
y sustituye	D:j?
y sustituye a	K@cD
y sustituye al	D?cC
y transferencia	@LAa
y ya	R[<S
ya _ :	3Eo4
ya _ ha	eAAD
ya _ lo	eEL0
ya _ paga	4Ao8
ya _ pagada	jF<6
ya _ por	YB;Z
ya _ se	.V^J
ya abonado	EMcA
ya abonado :	EMcA
ya descontada	>HOY
ya está	QC7a
ya está pagada	gJB7
ya fue	dH:F
ya lo	jE8?
ya lo ha	^K@R
ya no	"aaF
ya no paga	4Ao8
ya no se	.V^J
ya nos	uH-6
ya nos ha	kK4E
ya pagó	CB:g
ya se ha	?KbK
yann	@>@e
yannick	A=Bd
yard	?F@k
yd	?AEe
year	CF@j
year #	NB:a
year :	1JbF
year : ¤	1JbF
year ;	IMaC
year _ #	PC;]
year _ assessment	GJ?_
year _ been	aJK<
year _ the	HIBb
year _ you	XIc;
year _ zero	a[:>
year _ ¤	*AXV
year and	CJ<j
year ended	DFFa
year ended #	DFFa
year has	TH^4
year has been	aJK<
year is	QE@a
year of	=JVW
year of assessment	GJ?_
year to	@GUW
year ¤	ZZ9H
year ¤ zero	a[:>
year's subscription	>WWE
yearly	R@DW
yes	YE,d
yet	(PTU
yet receiv	LJm2
yildiz	@@Dc
yo	4B;k
you	HFHd
you !	;G@k
you #	GN;f
you # days	MNAa
you :	IGk2
you : #	6Nj7
you : ¤	6JaG
you _ #	%?jK
you _ :	FGd>
you _ a	6DaR
you _ after	;:m7
you _ already	<HSR
you _ and	HHaF
you _ be	FV?a
you _ before	Xd9;
you _ being	DIEa
you _ by	iHD6
you _ charg	CLa?
you _ days	MNAa
you _ down	HNf<
you _ enroll	gH9<
you _ error	Hb>C
you _ for	VV=S
you _ had	ZMU@
you _ in	P=PT
you _ it	AT9d
you _ left	AJf:
you _ longer	Gc<A
you _ make	JHc>
you _ me	FHFa
you _ need	aF>H
you _ new	FbD;
you _ not	.ZYO
you _ noth	qN16
you _ on	<IZR
you _ our	HG@b
you _ paid	N6L[
you _ pay	6G_O
you _ paying	cC:P
you _ pension	L]T:
you _ responsible	DHf9
you _ see	aG@A
you _ the	_@JL
you _ this	=aRH
you _ to	(=^X
you _ up	<KYR
you _ us	d9DG
you _ with	cDGA
you _ within	H_:T
you _ your	CcZ8
you a	A_R@
you a new	FbD;
you about	JIAa
you already	<MUY
you already pay	?NdE
you and	HF=e
you are	J=cC
you are enroll	gH9<
you are not	6D^M
you book	^JY7
you by	FJBb
you can see	aG@A
you cancell	BZT@
you cannot	NNb?
you chang	Ab?E
you chose	=IRb
you do not	6Wg8
you don't	a@@U
you don't need	aF>H
you don't pay	;GOZ
you drop	@EgA
you drop in	KLb>
you expir	CNc=
you expir #	CNc=
you for	S_N>
you for being	DIEa
you for paying	cC:P
you for the	cOF9
you for your	I^W<
you gave us	fM@;
you have	=@WY
you have a	>K^L
you have already	<HSR
you have left	AJf:
you have no	KG>_
you have not	La8]
you have noth	bP=A
you have paid	P6PU
you have ¤	;E[S
you haven't	@G?c
you in	;a:U
you in error	Hb>C
you like	CL=e
you may	<AXS
you must	>LTV
you must pay	BMaF
you no	Fc<B
you no longer	Gc<A
you on	^4LK
you on #	>C^N
you on the	d>6G
you only	aKJ?
you owe	Q7F[
you owe #	7JaJ
you owe :	2Nq2
you owe noth	eI9E
you owe us	e4?A
you owe ¤	^J7[
you owed	XF:X
you paid	;IQZ
you pay	hH=L
you pay by	kHF/
you pay this	KOa@
you receive	JaW:
you resign	FWX>
you ring	MJCa
you said	AICb
you should	EC?a
you still	HL@a
you take	FJc@
you the	TE9a
you this	jE<7
you to do	aNJ@
you transfer	GIaD
you transfer this	GIaB
you twice	EaD?
you were	H@8i
you when	MKa@
you will	?HFb
you will get	IKaB
you work	TLX?
you work for	TLX?
you would	?GUY
you your	8Jh>
you ¤	ABCe
you ¤ #	ABCe
you'd	9FXS
you'd _ we	JNc=
you'd rather	=J[M
you'd rather we	JNc=
you'll	7DLa
you're	E:/m
you're _ for	aNKA
you're not	>C8g
you're on	>IH^
you've	8>Z^
you've _ paid	HMaA
you've _ your	9BeR
you've already	KMc:
you've already paid	KMc:
you've been	>I<g
you've had	BGAa
you've made	AObF
you've paid	>KEc
your # refund	[KO7
your _ !	5:2r
your _ #	V5GS
your _ :	5@Oh
your _ about	F@XQ
your _ account	kCN2
your _ after	BNh9
your _ again	WH:U
your _ at	ZJ;R
your _ away	aNAA
your _ back	HEd<
your _ balance	^;V?
your _ bounc	ELbH
your _ came	;GZT
your _ can	KK>a
your _ card	V@DQ
your _ certificate	@JDa
your _ check	<=ZU
your _ claim	@IQW
your _ code	ZGa8
your _ company	]>IH
your _ cover	6BaQ
your _ credit	aL<I
your _ debit	LCh=
your _ deposit	cHX.
your _ direct	X@BS
your _ does	CHdA
your _ dropp	>JfJ
your _ fee	dZB?
your _ fund	UL>V
your _ has	YEW@
your _ have	T?X8
your _ instalment	hHZ4
your _ insurer	hIB4
your _ invoice	7Im4
your _ is	aC@U
your _ isn't	>COZ
your _ licence	LLb>
your _ mandate	gC9<
your _ membership	L^C@
your _ monthly	bIN6
your _ mother's	WWP<
your _ no	;Bj<
your _ number	>@bJ
your _ of	Ta@F
your _ on	O?LW
your _ once	=Mf=
your _ only	]a6;
your _ or	;KUa
your _ paid	KN@Z
your _ pay	FFq4
your _ payment	Q:OQ
your _ plan	_GY5
your _ please	WK[@
your _ policy	CCcI
your _ premium	9GaI
your _ read	@Lr*
your _ record	<aQ=
your _ refund	[KO7
your _ refus	=NL[
your _ renew	cIK?
your _ rent	SLW@
your _ return	9TPT
your _ scheme	;KZa
your _ security	eL<A
your _ settl	fC;?
your _ so	7BeP
your _ statement	6FZP
your _ tell	@IbD
your _ the	PEh;
your _ this	QXU9
your _ to	/@q>
your _ trial	NJc>
your _ turn	WIe3
your _ under	dL@=
your _ until	BLaF
your _ up	=IXM
your _ was	?_NN
your _ we	P>XP
your _ will	_@MF
your _ within	DaR<
your _ you	EaU4
your _ ¤	t51A
your account	[O_1
your account as	FNb>
your account by	[HQ3
your account ending	hJF;
your account from	KDb@
your account has	DOc@
your account is	eHL:
your account number	EFs.
your account on	bDQ;
your account to	@FZN
your account up	>JYL
your account will	hD:C
your agent	KK>a
your annual debit	YMZ:
your appeal	=fN-
your appeal has	GYV7
your application	9LTS
your application for	9LPW
your autopay	cJS6
your autopay payment	cLP8
your balance	m4=D
your balance ¤	z<4"
your bank	NFaE
your bank #	WI6Q
your bank account	XK[3
your bank again	]J;O
your bank or	ANdG
your bank refus	=NL[
your bank tell	FJcF
your bank to	ANbE
your bank turn	WIe3
your bank will	KJ@_
your banker	]JR@
your banker for	]JR@
your benefit	JJm-
your bill	.BfU
your bill until	CLaC
your book	2.)z
your busines	g79@
your car	@E>f
your card ending	OI=Y
your card has	:Jj=
your card so	:Hj2
your card was	[L]4
your check	RHg6
your check account	aLM>
your cheque	O5l5
your cheque for	U>YB
your cheque has	XGU9
your cheque to	?Hk0
your child	FG?_
your child's	8a@T
your claim	QZ>U
your complaint	>Ue4
your cost	HMa@
your course after	JNa?
your credit	[;BW
your credit balance	^@KD
your credit card	ZKS;
your current account	bJE<
your deductible	=IQ^
your denplan	ZJR<
your denplan monthly	ZJR<
your deposit	^:RB
your deposit of	G?YN
your direct	=CgF
your direct debit	=CgF
your electricity	ABBa
your employer	n<M&
your employer has	cFE9
your employer pays	gG:>
your employer's	HLb;
your enrolment	aKD>
your escrow	YEN8
your escrow account	YEN8
your family	eD;A
your fees	?Ic>
your file	G_?B
your final bill	aGU8
your first	L;E]
your free	QKb=
your free trial	NJc>
your fund	DJe;
your gas	BD@c
your gas bill	EEBa
your gift	W[J;
your gift card	YFO?
your good	GKe:
your ground	WLW7
your ground rent	WLW7
your guarantee	<;gA
your half	DLEb
your health plan	YHR7
your hospital	C^=H
your information	eK?<
your insurance	J<PX
your insurance company	eBJ8
your insurance has	9EM]
your insurer pays	<N<h
your invoice	c:=C
your landlord	WAc(
your landlord pays	8Nj?
your landlord settl	aG@A
your last	QCf7
your last bill	3Gu0
your last direct	aMW8
your last payment	^KZ4
your late mother's	WWP<
your lender	LF^1
your lender will	RFT:
your licence	?WD[
your loan	BOf>
your mastercard	[I=T
your membership	dCIG
your membership fee	aGRC
your meter	GO@a
your mind	AW=Q
your minimum	ON?[
your minimum payment	ON?[
your new balance	;KZQ
your new direct	^KK?
your next statement	<Ie@
your no	@IQW
your no claim	@IQW
your old	A@XV
your order was	Ld@=
your own	B>eA
your part	:KaM
your pay	fHK7
your payment	H6aM
your payment by	FLCa
your payment detail	HMaA
your payment for	YHT<
your payment has	aFF8
your pension	nF3;
your phone	BKCa
your plan	=HP^
your plan by	GNaA
your policy	<EP^
your purse	^K?H
your receipt	B?i<
your record	NZQ:
your record only	Y]8?
your record return	G>l2
your rent is	VM=X
your request	B<n5
your responsibility	9CN]
your right to	NDaD
your salary	aJFE
your saved	eMC?
your saved card	eMC?
your security	ZKa:
your security deposit	ZKa:
your share	QC?Z
your social	eL<A
your social security	eL<A
your sponsor's	DZZ=
your stand	XH_9
your stand order	UHa:
your statement	GY[>
your stay	[G?O
your subscription	[[P6
your subscription renew	lLA3
your subscription this	?Ta<
your supplement	XAN?
your supplement have	XAN?
your supply	FJDa
your tariff	FFBb
your tax	NbK=
your tax code	]Ka6
your tax return	C]>Q
your taxe	OGa;
your to	:Gu/
your to pay	;Gv*
your total	aH@C
your tv	SO_=
your tv licence	SO_=
your union	YLT?
your union subscription	YLT?
your universal	bLD>
your universal credit	bLD>
your visa	TE_;
your wage	a?LK
your yearly	XHc?
your ¤	=IR]
your ¤ #	=IR]
yourself	;BNa
yourself by	JLAa
z	==aH
za	9==m
zaak	4S]U
zaal	>@?e
zahlart	j>U)
zahlart :	S@Y0
zahlart : ls	MEY:
zahlart : paypal	@IaB
zahlart _ ls	MEY:
zahlart _ paypal	@IaB
zahlbar	7;^T
zahlbar _ #	V?a@
zahlbar _ abzug	MMAa
zahlbar an	=L;e
zahlbar bis	U?NM
zahlbar bis #	Z?Y@
zahlbar in	HM>a
zahlbar mit	<Je;
zahlbar ohne	MMAa
zahlbar ohne abzug	MMAa
zahlbar sofort	5<v,
zahlbetrag	GN]7
zahlbetrag #	8@m>
zahlbetrag # ¤	8@m>
zahlbetrag _ ¤	l596
zahlbetrag zero	q=/?
zahlbetrag zero ¤	q=/?
zahlen #	-8^P
zahlen # ¤	-8aL
zahlen :	]7]'
zahlen : #	#JkB
zahlen : nicht	t=)1
zahlen _ #	"EiJ
zahlen _ :	;J]J
zahlen _ nicht	se"/
zahlen _ nur	I3p<
zahlen _ ¤	_:LJ
zahlen bis	?HL]
zahlen haben	bLAC
zahlen haben sie	bLAC
zahlen nicht	eI9E
zahlen sie	/OVW
zahlen sie nicht	Ck6C
zahlen sie nur	I3p<
zahlen zero	y>+1
zahlen zero ¤	qL/@
zahlender	^G<U
zahler	lB;7
zahlschein	?,UX
zahlscheingebühr	-Dt5
zahlst	4MiF
zahlst du	4MiF
zahlstatu	L?Z5
zahlstatu :	L?Z5
zahlt	w9B'
zahlt #	=HNX
zahlt # ¤	=HNX
zahlt _ an	_L@E
zahlt _ die	AMe;
zahlt _ lehrbetrieb	VHQ<
zahlt _ ¤	=HNX
zahlt das	?Mk8
zahlt dein	VHQ<
zahlt dein lehrbetrieb	VHQ<
zahlt der	TFZ9
zahlt direkt	_L@E
zahlt direkt an	_L@E
zahlt nicht	^HH9
zahlt nur	>Bk4
zahlteil	;?8h
zahlung	]BT?
zahlung #	XKS6
zahlung # ¤	XKS6
zahlung :	cMa2
zahlung _ #	U4UK
zahlung _ auf	GHo*
zahlung _ aufgehoben	@:QW
zahlung _ aus	@Cb>
zahlung _ die	6?ZX
zahlung _ dieser	aKCA
zahlung _ ebill	XKP@
zahlung _ lastschrift	RM^7
zahlung _ letzten	BLc?
zahlung _ nicht	ZVF?
zahlung _ paypal	bK@=
zahlung _ ¤	hI@5
zahlung bestimmt	6eBE
zahlung bis	=L<i
zahlung bis #	NN>b
zahlung bitte	HI<c
zahlung der	HKa<
zahlung des	>JaF
zahlung eingegangen	S@_2
zahlung erfolgt	q537
zahlung erforderlich	0l>F
zahlung frei	ECf>
zahlung ist	VQR;
zahlung ist nicht	]X;K
zahlung mit	>EZM
zahlung nicht	<7^M
zahlung nicht auf	GHo*
zahlung nicht aufgehoben	@:QW
zahlung per	lD=+
zahlung per paypal	bK@=
zahlung steht	@Cb>
zahlung steht aus	@Cb>
zahlung verwenden	ZT5;
zahlung vom	a5U1
zahlung vom #	a5U1
zahlung von	<EXQ
zahlung von #	=F_F
zahlung zu	bL=E
zahlung zu dieser	bL=E
zahlung zur	<LeA
zahlung über	RI9a
zahlungen	1Aw2
zahlungen _ meinem	CKc?
zahlungen von	CKc?
zahlungen von meinem	CKc?
zahlungsart	lBDC
zahlungsart : sepa	bL;F
zahlungsart : vorkasse	^LO;
zahlungsart : überweisung	.AaQ
zahlungsart _ sepa	bL;F
zahlungsart _ vorkasse	^LO;
zahlungsart _ überweisung	.AaQ
zahlungsaufforderung	,^^*
zahlungsbedingungen	=?9f
zahlungseingang	A3[U
zahlungserinnerung	26^K
zahlungsfrist	5=Ed
zahlungspflicht	8o:D
zahlungsrückstand	HCd<
zahlungsstatu	YE_1
zahlungsstatu :	YE_1
zahlungsverzug	;<9l
zahlungsverzug berechnen	EK?a
zahlungsverzug berechnen wir	EK?a
zahlungsweise	P5LO
zahlungsweise :	V>IN
zahlungsweise : bankeinzug	gI:9
zahlungsweise : rechnung	4AFc
zahlungsweise : selbstzahler	?Id9
zahlungsweise _ bankeinzug	gI:9
zahlungsweise _ rechnung	4AFc
zahlungsweise _ selbstzahler	?Id9
zahlungsziel	/>1t
zahlungsziel :	=K@d
zahlungsziel : #	=K@d
zahlungsziel _ #	=K@d
zahlweg	UHU@
zahlweg :	UHU@
zahlweise	a?JD
zahlweise :	XGS:
zahn	6C=n
zahn #	7C>m
zahnreinigung	AFGd
zahnspange	]JL8
zal	^G:^
zaragoza	CBCa
zat	@c=E
zaterdag	7;>l
zaterdag #	>DBc
ze	M;Aa
ze aan	DMa?
zeggen	BH?d
zehn	FFe=
zeit	:97n
zeitraum	;EAc
zelf	;5mM
zelf _ ?	NNb:
zelf _ betalen	EKa<
zelf _ bij	8Cp5
zelf _ geen	BKaD
zelf _ over	]LV6
zelf _ reken	aBM;
zelf _ te	2BP_
zelf aan	HIj6
zelf af	ZK>T
zelf betaalt	FNa=
zelf betalen	a<S3
zelf de	=KNX
zelf geen	gA<=
zelf in	5HJa
zelf in bij	;JgC
zelf indienen	>BL[
zelf niet	W;_6
zelf over	0EcN
zelf over te	:C^N
zelf overmaken ?	NNb:
zelf overmaken geen	BKaD
zelf te	7Em4
zelf te betalen	EKa<
zelle	CEEc
zero	~S6(
zero #	(?=w
zero # #	5BCj
zero %	7A4p
zero :	a?O>
zero : #	5M;m
zero _ #	C=6h
zero _ :	a@J?
zero _ by	fM;=
zero balance	X4=R
zero eur	d_,9
zero ¤	~L9"
zero ¤ :	a@J?
zerreißen	9s1+
zes _ na	NK@a
zettel	=]HI
zetten	D?:f
zeven	CFc<
zeven jaar	CFc<
zgraggen	?3@o
zich	:9XW
zie	At83
ziehen	jN[%
ziehen _ am	dE@>
ziehen _ betrag	[GR?
ziehen _ den	REc7
ziehen _ ein	6@p1
ziehen _ pacht	ZHT>
ziehen den	[GR?
ziehen den betrag	[GR?
ziehen die	ZHT>
ziehen die pacht	ZHT>
ziehen wir	oW+6
ziehen wir am	dE@>
ziehen wir zum	aLGA
zieht	<CTU
zieht _ betrag	EKe9
zieht den	EKe9
zieht den betrag	EKe9
ziekenfond	M4Oa
ziekenfond betaalt	_JH>
ziekenhui	J9aO
ziekenhui betaald	;Nf?
zien	=aZ9
zien _ van	:g<;
zien af	:g<;
zien af van	:g<;
zien geen	<7dE
ziet	Ha=B
ziff	BGCc
ziff #	BGCc
ziffer	>?TZ
ziffer #	=@XU
zij	@EQY
zijn _ de	aID@
zijn _ niet	I_I8
zijn _ zijn	G?bA
zijn geheel	XCO@
zijn nog	I_I8
zijn nog niet	I_I8
zijn op	AFBb
zijn voor	;B_L
zijn voor u	;B_L
zinsen	99aR
zit	X5:_
zit _ in	@Fe;
zit _ uw	lL86
zit bij	MC<]
zit in	nF74
zit niet	@Fe;
zit niet in	@Fe;
zitten	6e<D
zlg	YG]5
zlg _ :	YG]5
zlg bed	YG]5
zlg bed :	YG]5
zn	@=Be
zo	?Y9[
zo _ u	Ec?D
zoal	d:V2
zoal _ in	aH@C
zoal altijd	iC<7
zoal u	ICd7
zodat	^D?T
zodra	12r7
zoll	6a2T
zollzwecke	Ab?@
zon	D@?d
zondag	BF=e
zonder	1BjH
zonder _ kosten	HF?a
zonder _ worden	@8cR
zonder betal	@@aH
zonder kosten	J]V=
zonder machtig	GJa@
zone	2@;r
zoo	Bi<;
zoomit	6;r.
zoomit :	<Ak5
zoon	^=LI
zorg	QDa7
zorg _ er	eL==
zorg dan	SJX>
zorg dat	QFa=
zorg dat er	eL==
zorgproduct	?DHf
zorgt	@EC_
zorgtoeslag	ABHc
zorgverzeker	>=QY
zorgverzekeraar	U2HW
zorgverzekeraar _ deze	aEP9
zorgverzekeraar _ ons	bCBB
zorgverzekeraar betaalt	cCAB
zorgverzekeraar betaalt ons	bCBB
zorgverzekeraar heeft	[HK@
zorgverzekeraar vergoedt	?EI^
zorgverzekeraar vergoedt deze	DIb>
zou	EH:f
zu #	MV=Y
zu _ #	,kY3
zu _ :	Z5W8
zu _ alle	9Ji@
zu _ beitrag	DE:g
zu _ bis	=H4n
zu _ entrichtet	<CAd
zu _ gunsten	6hIE
zu _ haben	bLAC
zu _ information	Rc;>
zu _ ist	JEBa
zu _ lasten	<9_J
zu _ nr	Ea>L
zu _ rechnung	bL=E
zu _ storniert	>=Fa
zu _ zero	y>+1
zu begleichen	AEBa
zu bezahlen	%2rB
zu den	XH?Y
zu dieser	bL=E
zu dieser rechnung	bL=E
zu entrichten	5G^O
zu ihren	7iE9
zu ihren lasten	<9_J
zu ihrer	Mf7A
zu ihrer information	Rc;>
zu je	GLAa
zu je #	GLAa
zu re	IaE@
zu re #	IaE@
zu rechnung	<lW*
zu rechnung #	=eZ,
zu rechnung nr	HfA=
zu spät	64dG
zu spät storniert	>=Fa
zu tragen	1>eG
zu tun	cFF>
zu unseren	;4YN
zu unseren gunsten	;4YN
zu veranlassen	_EL9
zu veranlassen alle	@LcB
zu verlangen	D=]H
zu viel	DAf>
zu zahlen	S>DW
zu zahlen #	-8aL
zu zahlen :	]7]'
zu zahlen bis	EK@a
zu zahlen haben	bLAC
zu zahlen zero	y>+1
zu zahlender	^G<U
zu überweisen	C;N^
zugang _ rechnung	UN?^
zugestellt	RAc0
zuiver	=:?h
zuiveringsheff	?=<k
zulässig	<8k?
zum	c7>X
zum #	bINA
zum # auf	HK=c
zum # von	>NHc
zum # wirksam	<_Y3
zum _ #	3E1u
zum _ :	eK;=
zum _ auf	HK=c
zum _ wirksam	<_Y3
zum fälligkeitstag	eCA9
zum fälligkeitstag von	bMDB
zum monatsersten	gJB9
zum pay	LM:d
zum pay #	LM:d
zunächst	GEdE
zur	O{6.
zur _ #	-73n
zur _ :	><[Q
zur _ bestimmt	6eBE
zur _ nicht	A;l1
zur _ rechnung	<LeA
zur _ verwenden	ZT5;
zur _ vom	HWX9
zur bank	GJaA
zur gänze	U^:@
zur information	M^V3
zur kenntni	eA??
zur rechnung	F]@M
zur zahlung	LaJ8
zur zahlung bestimmt	6eBE
zur zahlung frei	ECf>
zur zahlung nicht	A<i5
zur zahlung verwenden	ZT5;
zurück	,XVR
zurück an	?Jf:
zurückgegeben	5;Eh
zurückgegeben _ buchen	ENBa
zurückgegeben _ überweisen	KNe<
zurückgegeben bitte	KNe<
zurückgegeben bitte überweisen	KNe<
zurückgenommen	:g?8
zurückgewiesen	69u2
zurückgezogen	&~6"
zusammen	W=2g
zusammen mit	aJAC
zusatzbeitrag	69]I
zuschlag	:=Ra
zuschlag _ #	NM?b
zusteller	b=R-
zuster	A>>c
zusätzlich	aH>Q
zuwendungsbestätigung	:p62
zuwendungsbestätigung über	Bd>@
zuzahlung	@Nc@
zuzahlung # eur	XIR<
zuzahlung :	CBbC
zuzahlung : #	CBbC
zuzahlung _ #	:=p2
zuzahlung _ eur	XIR<
zwar	KI=d
zwei	:8Kc
zwei _ aufbewahren	KG5i
zwei _ lang	DEd>
zwei jahre	B?Cb
zwei jahre aufbewahren	KG5i
zwei raten	aNBJ
zweibettzimmer	UC9^
zweite	MC@]
zweitschrift	'be6
zweitschrift _ das	EFb9
zweitschrift _ die	CcF:
zweitschrift _ ihre	Ed;?
zweitschrift _ ihren	HBaA
zweitschrift _ rechnung	E<YO
zweitschrift auf	HBaA
zweitschrift auf ihren	HBaA
zweitschrift da	A4l8
zweitschrift der	F?SS
zweitschrift der rechnung	F?SS
zweitschrift für	?p.5
zweitschrift für ihre	Ed;?
zweitschrift zahlung	D@b=
zwemmen	<AGh
zwischen	KBi9
zwischenzeitlich	KDbD
zwischenzeitlich _ haben	KDbD
zwolle	A@Dd
zzgl	DAbB
zzgl # %	HH?d
zzgl # ¤	IH_@
zzgl _ %	HH?d
zzgl _ ¤	IH_@
zzz	O>a?
zzz #	O>a?
zähler	4Z=b
zähler #	<ELh
zéro	V_5J
zł	8FJh
¤ # #	a6%M
¤ # :	ZJZ8
¤ # ;	BOaG
¤ # aanmaningskosten	HJ=c
¤ # administratiekosten	?GZN
¤ # af	mD;5
¤ # after	>Hc?
¤ # al	=IUW
¤ # alla	=Ic?
¤ # amount	TJ;b
¤ # and	OT<V
¤ # appli	;?[T
¤ # balance	]DX9
¤ # bij	/CYR
¤ # blijft	B7h?
¤ # cash	aJa1
¤ # charg	eMD;
¤ # charge	>aSA
¤ # check	gJ5?
¤ # come	aJAB
¤ # copay	VKU?
¤ # could	>IcA
¤ # current	6KaK
¤ # da	H@k6
¤ # de	CFk4
¤ # debit	gE>:
¤ # del	@FTT
¤ # deposit	DHBc
¤ # due	HHLa
¤ # e	@MIc
¤ # each	@>[N
¤ # eigen	@M[M
¤ # en	[=OI
¤ # entro	KM=b
¤ # er	>KeG
¤ # exces	=IaM
¤ # fall	@LZN
¤ # fee	PJf7
¤ # gaat	aOBD
¤ # già	YDS1
¤ # goes	dK>B
¤ # has	7NXS
¤ # have	gGA9
¤ # hoeft	DdD9
¤ # i	EHEb
¤ # importo	;b?D
¤ # incasseren	gD<?
¤ # iva	eH8D
¤ # konden	=JN[
¤ # kort	=Ei;
¤ # late	@GaK
¤ # leav	aLDB
¤ # less	BH9k
¤ # may	9JbB
¤ # minimum	IM?b
¤ # mxn	iH:<
¤ # new	9DZQ
¤ # niet	9[KV
¤ # no	aa>:
¤ # nog	:?Gd
¤ # non	EDDa
¤ # noth	aa=5
¤ # off	LKa@
¤ # on	aQI@
¤ # op	96X_
¤ # outstand	=BUR
¤ # over	/DmI
¤ # owner	VMU=
¤ # paga	^H^9
¤ # paid	<N?h
¤ # past	EIa?
¤ # pay	FLBc
¤ # payable	8E^J
¤ # payment	BJ<j
¤ # penalty	FH=c
¤ # per	?=Na
¤ # plus	MG>^
¤ # receiv	AOAf
¤ # remain	P0RR
¤ # rent	HODa
¤ # residuo	YIS:
¤ # rest	^EI@
¤ # resta	bL9Q
¤ # resteert	4KkH
¤ # return	0HeB
¤ # schuldig	=E;g
¤ # staat	@M[J
¤ # stand	D0cS
¤ # still	5G]R
¤ # te	?>h=
¤ # ter	8f==
¤ # that	BMFd
¤ # through	JMb>
¤ # to	P@UQ
¤ # uw	^BH@
¤ # van	aB5N
¤ # vat	GIFc
¤ # was	VE>a
¤ # we	WK?S
¤ # went	aHBC
¤ # will	lH:=
¤ # with	UL@R
¤ # y	cLC>
¤ # zelf	@I^J
¤ # ¤	GH8g
¤ : #	#D"~
¤ : bezahlt	)N<x
¤ : gezahlt	[JT5
¤ : noch	SL[3
¤ : offen	HI:m
¤ : pagado	VLY5
¤ : pendiente	RLa5
¤ : resta	JDa;
¤ : reste	aIV2
¤ : reçu	[BV,
¤ : réglé	RI[3
¤ : zahlung	SL[3
¤ ;	T=f5
¤ ; vous	]>W9
¤ _ #	c2LD
¤ _ :	^GQ@
¤ _ a	@B[U
¤ _ aanmaningskosten	HJ=c
¤ _ abgezogen	HEaE
¤ _ administratiekosten	?GZN
¤ _ af	mD;5
¤ _ after	>Hc?
¤ _ al	=IUW
¤ _ alla	=Ic?
¤ _ am	SB3^
¤ _ amount	TJ;b
¤ _ and	OT<V
¤ _ appli	;?[T
¤ _ au	YJ?U
¤ _ balance	R>WF
¤ _ betrag	HN@_
¤ _ bezahlt	'N;y
¤ _ bij	.CVU
¤ _ bis	GJ4j
¤ _ bitte	>KfE
¤ _ blijft	B7h?
¤ _ cash	aJa1
¤ _ charg	dKA?
¤ _ charge	>aSA
¤ _ check	gJ5?
¤ _ come	aJAB
¤ _ con	@ITY
¤ _ copay	VKU?
¤ _ could	>IcA
¤ _ current	6KaK
¤ _ d'achat	TLS;
¤ _ da	C5TW
¤ _ de	E<Bf
¤ _ debe	?LQW
¤ _ debit	gE>:
¤ _ del	;@Hb
¤ _ deposit	?HAf
¤ _ diese	]:U6
¤ _ dopo	OKV>
¤ _ du	GD;c
¤ _ due	ETDa
¤ _ día	BNi7
¤ _ e	<IEh
¤ _ each	@>[N
¤ _ eigen	@M[M
¤ _ el	]8c4
¤ _ en	X<DW
¤ _ entro	IM<d
¤ _ er	>KeG
¤ _ exces	=IaM
¤ _ fall	@LZN
¤ _ frai	?SSP
¤ _ fällig	CEm4
¤ _ gaat	aOBD
¤ _ gasto	EDe:
¤ _ gezahlt	[JT5
¤ _ già	gDD0
¤ _ goes	dK>B
¤ _ has	7NXS
¤ _ have	gGA9
¤ _ hoeft	DdD9
¤ _ hors	BJb@
¤ _ i	EHEb
¤ _ il	P^;K
¤ _ impayée	CM<d
¤ _ importo	;b?D
¤ _ incasseren	gD<?
¤ _ ingresar	?CaM
¤ _ iva	hH8A
¤ _ konden	=JN[
¤ _ kort	=Ei;
¤ _ kosten	HH:f
¤ _ la	E@aP
¤ _ late	@GaK
¤ _ le	f?,J
¤ _ leav	aLDB
¤ _ less	BH9k
¤ _ lieferung	CL?b
¤ _ lo	fM:H
¤ _ may	9JbB
¤ _ mes	OKa9
¤ _ minimum	IM?b
¤ _ mois	cIQ8
¤ _ mxn	iH:<
¤ _ más	[L?M
¤ _ new	1@XX
¤ _ nicht	H^<V
¤ _ niet	9[KV
¤ _ no	a[>=
¤ _ noch	K@G_
¤ _ nog	:?Gd
¤ _ non	ED@c
¤ _ noth	aa=5
¤ _ notre	2Fn;
¤ _ nous	I@]N
¤ _ off	LKa@
¤ _ offen	F=aI
¤ _ on	aQI@
¤ _ op	96X_
¤ _ outstand	=BUR
¤ _ over	/DmI
¤ _ owner	VMU=
¤ _ paga	[Ga;
¤ _ pagado	QK^3
¤ _ pagar	L8e/
¤ _ paid	PM>^
¤ _ part	=MS_
¤ _ past	EIa?
¤ _ patient	?F]H
¤ _ pay	EL@d
¤ _ payable	8E^J
¤ _ payer	@GK]
¤ _ payment	BJ<j
¤ _ penalty	FH=c
¤ _ pendiente	NI[>
¤ _ per	Q<MU
¤ _ plus	MG?^
¤ _ por	=GVY
¤ _ prélevé	aNJ@
¤ _ prélevée	bNG@
¤ _ que	WGX;
¤ _ receiv	AOAf
¤ _ rechnung	GKa?
¤ _ remain	P0RR
¤ _ rent	?OCg
¤ _ residuo	YIQ@
¤ _ rest	]DL<
¤ _ resta	_BN>
¤ _ reste	WH[0
¤ _ resteert	4KkH
¤ _ return	0HeB
¤ _ reçu	T@QF
¤ _ règlement	T^9F
¤ _ régler	:ERZ
¤ _ réglé	RI[3
¤ _ schon	8LhC
¤ _ schuldig	=E;g
¤ _ se	Ya<G
¤ _ sepa	aKAE
¤ _ sie	:DTV
¤ _ sin	a=P;
¤ _ sind	CJ<d
¤ _ solde	TDf/
¤ _ staat	@M[J
¤ _ stand	D0cS
¤ _ still	5G]R
¤ _ su	F>ZQ
¤ _ sur	bKC>
¤ _ taken	eKF:
¤ _ te	?>h=
¤ _ ter	8f==
¤ _ that	BMFd
¤ _ the	FKAb
¤ _ through	JMb>
¤ _ to	P@UQ
¤ _ um	9Kf>
¤ _ uw	^BH@
¤ _ vale	KBb7
¤ _ valoir	1LoF
¤ _ van	aB5N
¤ _ vat	GIFc
¤ _ verser	=Jn3
¤ _ versé	ZJ=a
¤ _ was	VE>a
¤ _ we	WK?S
¤ _ went	aHBC
¤ _ will	lH:=
¤ _ wir	]^E.
¤ _ with	UL@R
¤ _ x	AJCe
¤ _ y	cLBB
¤ _ zahlen	<CaT
¤ _ zahlung	SLY8
¤ _ zelf	@I^J
¤ _ zero	o?'P
¤ _ zu	P@D_
¤ _ zum	XE7V
¤ _ ¤	FF5j
¤ _ à	3FPd
¤ _ è	P?RQ
¤ _ été	?NXS
¤ _ überweisen	aJ9V
¤ a ingresar	?CaM
¤ a pagar	aMI?
¤ a été	?NXS
¤ acompte	=LDc
¤ al	AFn0
¤ al mes	OKa9
¤ am	4CPd
¤ am #	"ETg
¤ an	GNi6
¤ aplicado	QKV@
¤ aplicado vale	QKV@
¤ aucun	FaG?
¤ aucun règlement	FaG?
¤ bankgebühr	IJb>
¤ bei	6DcD
¤ bei lieferung	CL?b
¤ bis	GL:g
¤ bis #	NN@a
¤ bitte überweisen	NO@a
¤ bon	TLS;
¤ bon d'achat	TLS;
¤ brutto	BJb@
¤ buchen	rL?4
¤ buchen wir	rL?4
¤ con el	YGP=
¤ cotisation	>CeA
¤ de frai	?SSP
¤ de gasto	EDe:
¤ de la	NCY?
¤ débité	fM<?
¤ en	Q=c8
¤ en el	MMc:
¤ en notre	2Fq1
¤ en su	NEY3
¤ erhalten	iCD4
¤ est	BL:f
¤ frai	=B=g
¤ frai de	FF?a
¤ fällig	7G*w
¤ fällig am	>K-q
¤ für	[RK;
¤ für diese	]:U6
¤ il	?K^F
¤ ils	EBg8
¤ im	IDl/
¤ in	U:HW
¤ ist	2@Pa
¤ ist schon	9Lj<
¤ iva	aD;T
¤ je rechnung	GKa?
¤ la	MLl4
¤ mahnkosten	CJ?b
¤ montant	>B<g
¤ nachzahlung	:GGb
¤ ne	;Ra7
¤ nicht	<FaD
¤ no	J]O@
¤ no se	KaAF
¤ non	@SaB
¤ pagado	GMBa
¤ paiement	CMCa
¤ par mois	cIQ8
¤ pendient	@HJ]
¤ por	]>RC
¤ por pagar	?Fi<
¤ pour	ZA@S
¤ pour la	5NaX
¤ pour le	TJ6a
¤ provision	CLEa
¤ prélevé	fLB:
¤ prélevé le	dMD<
¤ que	7_LS
¤ que debe	@LQW
¤ qui	NM[@
¤ restano	@Mi6
¤ restbetrag	ZFO?
¤ reste #	=Lq.
¤ reste dû	>JaL
¤ reste à	+IN_
¤ restent à	DKb?
¤ resto	ALc>
¤ sarà	bMDB
¤ se	[J7V
¤ sera	oL?2
¤ sera prélevée	bNG@
¤ si	ZL7T
¤ sin	;Yb3
¤ solde à	9MbG
¤ su	^M?Q
¤ sulla	aL@A
¤ summe	EJKa
¤ sur	aF?G
¤ total	:?Ch
¤ total à	BKAa
¤ totale	<<@f
¤ tps	AGDb
¤ ttc	XF@V
¤ tva	CIFa
¤ tvq	BHEb
¤ wir	eE;H
¤ wird	][<A
¤ wird am	aIK@
¤ zahlbar binnen	MNc=
¤ zahlbar bis	IM9f
¤ zero	yL>+
¤ zero :	_CW1
¤ ziehen	aIDD
¤ ziehen wir	aIDD
¤ zu	:BZW
¤ zu zahlen	;C_P
¤ à	-@lQ
¤ à nous	J@aH
¤ à payer	@GK]
¤ à régler	:ERZ
¤ à valoir	1LoF
¤ à verser	=Jn3
¤ à votre	;MaI
¤ échéance	1K<p
¤ échéance :	6M=m
¤ überweisen	bIDG
ª	6BCn
ª _ entro	BMId
ª rata	>LFb
ª rata entro	BMId
º	FF?b
º # #	BcN9
º _ #	?aMD
º b	EIKa
à # %	hF7D
à # :	cM;?
à # h	@H@g
à # jour	7EYQ
à # ¤	3UKU
à _ #	,@^X
à _ %	hF7D
à _ :	a:S:
à _ aprè	;Jk3
à _ au	F3eI
à _ avant	.CfI
à _ avec	<aO@
à _ badge	]IQ=
à _ caisse	;[PL
à _ carte	kI89
à _ cette	Z@^/
à _ charge	L<aE
à _ commande	?FNY
à _ créancier	aD;V
à _ d'information	YY?>
à _ dans	AFb@
à _ demande	54^N
à _ domiciliation	CLc9
à _ en	0Ao;
à _ et	=FiC
à _ frai	CLg<
à _ h	?H@h
à _ huissier	E>c?
à _ il	@NTW
à _ jour	"=kO
à _ la	cGD?
à _ le	@FM^
à _ les	?Le@
à _ livraison	AMd;
à _ ne	?g:D
à _ nom	AEg=
à _ on	aI@D
à _ paiement	@T6c
à _ par	=NcB
à _ pas	7AaQ
à _ payer	Fb@;
à _ pour	=C3q
à _ prélèvement	aJO4
à _ que	CLb?
à _ restitution	aJK@
à _ retourner	GGh=
à _ réception	eA?<
à _ réservation	WDV7
à _ sans	BAcB
à _ sortie	MGa;
à _ source	HF_@
à _ sous	;Fp3
à _ sur	]=R:
à _ trésorerie	KL>a
à _ votre	QBa@
à _ vous	:GeE
à _ zero	vG,6
à _ ¤	-aHQ
à _ à	:BbI
à acquitter	EEp*
à ce	%GZa
à ce jour	'>kO
à charge	[?KI
à compléter	EJaD
à compléter et	EKaD
à compter	?DHg
à compter de	8IU^
à compter du	OH9a
à conserver	Pa[-
à conserver avec	E>aF
à conserver ne	?g:D
à conserver par	E?]H
à conserver sans	HBaC
à domicile	9>9h
à débiter	>Ek5
à débiter votre	DIc;
à déduire	9Bo0
à déduire :	;Ci4
à défaut	==>k
à détacher	GDq,
à envoyer	YJa9
à faire	OA^<
à faire les	ALbC
à jour	p8R"
à jour de	bIE<
à l'arrivée	RHW=
à l'atelier	EGAa
à l'avance :	LKh7
à l'eau	@d<F
à l'hôpital	eEM*
à l'inscription	_FN;
à l'ordre	.@UT
à l'ordre de	8BYL
à l'ordre du	3DLa
à l'université	_LG>
à l'échéance	o;9<
à l'échéance :	HI>b
à l'échéance la	[KV=
à l'étude	O?UO
à la	U<NT
à la charge	LC]?
à la commande	?FNY
à la demande	@@MX
à la livraison	AMd;
à la restitution	aJK@
à la réception	eA?<
à la réservation	WDV7
à la sortie	MGa;
à la source	HF_@
à la trésorerie	KL>a
à les	Gd<=
à notre	?<[P
à notre huissier	E>f8
à nous	B;eG
à nous retourner	GGh=
à part	6@TX
à partir	Y^1D
à partir du	Z^0A
à payer	C:Sa
à payer #	/EmB
à payer au	:DdE
à payer du	<LeA
à payer pour	DJBa
à payer sur	VI?[
à payer zero	tF-5
à payer à	BLaE
à rendre	E<Dc
à réception	-@s4
à régler	?;dM
à régler :	eAC7
à régler avant	GL;h
à régler en	7EeD
à régler pour	GL9f
à régler à	LFa9
à sa	fCC7
à sa charge	gCE3
à solder	H@g-
à solder cette	cD=A
à son	DIm2
à titre	Oh68
à titre d'information	YY?>
à tort	Bb>D
à un	GHaG
à valider	BFc=
à valider dans	BFc=
à valoir	HDc9
à valoir sur	HDc9
à verser	CAj=
à verser à	5JcL
à vos	@F^O
à vos frai	CLg<
à votre	?=^R
à votre banque	NGa8
à votre caisse	<[RH
à votre charge	C<]P
à votre créancier	aD;V
à votre demande	::eG
à votre prélèvement	bLF=
à vous	5g0V
à zero	;cB=
à zéro	V_5J
à ¤	EB8i
à ¤ #	EB8i
à échéance	mD4<
änderungen	DB>b
ça	K7/l
ça _ le	NL?_
è _ #	@C@d
è _ a	X:RE
è _ addebitata	^:O;
è _ al	X@a.
è _ alcun	W_:E
è _ alla	1BlF
è _ annullata	@^>V
è _ annullato	@_EI
è _ archiviato	Ba@E
è _ bolletta	MJ_@
è _ carico	B>e;
è _ con	WeA8
è _ credito	f5@H
è _ dal	i=@<
è _ dalla	gI9<
è _ detratto	=KaI
è _ di	G_:X
è _ dovuta	<Uc3
è _ dovuto	6]X>
è _ e	GDf?
è _ esigibile	BGa@
è _ fattura	Kh:<
è _ fino	>IaF
è _ il	7B:m
è _ in	NT5b
è _ incassata	X=T9
è _ insoluto	=GeA
è _ inviato	CVW=
è _ la	BWR>
è _ nella	_HQ5
è _ pagare	=Nk8
è _ pagata	N3VP
è _ pagato	RE[6
è _ per	RW@T
è _ possibile	DHe<
è _ prelevato	aH@L
è _ regola	e<-Q
è _ respinto	<Ek:
è _ revocata	@CeA
è _ rifiutata	4Cm<
è _ stata	7C[Z
è _ stato	NGX=
è _ suo	;IEa
è _ versato	]@R8
è _ ¤	>FCb
è a	I1VV
è a carico	B>e;
è a credito	f5@H
è a suo	<MCc
è addebitato	aJ?E
è ammesso	9BO_
è ancora	3Fm;
è arrivata	@Z9]
è compreso	>>YR
è da	<Ll8
è da pagare	=Nk8
è di	AC8g
è di ¤	>FCb
è domiciliata	X?Y7
è dovuto	fe20
è già	O@YD
è già detratto	=KaI
è già stato	NGX=
è il	LF?a
è in	p6%M
è in regola	g<-O
è interamente	dF=A
è la	;:QZ
è la bolletta	MJ_@
è liquidato	gC7B
è ora	BGa@
è ora esigibile	BGa@
è pagata	eC>I
è passata	FBg8
è pervenuto	TBV9
è più	>^S<
è priva	IaC>
è priva di	IaC>
è richiesto	Oa<<
è richiesto alcun	@aDH
è rinnovato	<DRW
è sempre	<?bC
è stata	EdN?
è stata addebitata	^:O;
è stata annullata	@^>V
è stata incassata	X=T9
è stata pagata	Q4XF
è stata revocata	@CeA
è stata rifiutata	4Cm<
è stato	NZS:
è stato annullato	@_EI
è stato archiviato	Ba@E
è stato inviato	CVW=
è stato prelevato	aH@L
è stato respinto	<Ek:
è tornato	=GeA
è tornato insoluto	=GeA
è una	Jh9G
è una fattura	Kh:<
è valida	C>aK
è versata	iD98
échec	3@hH
échue	>CBe
échue _ #	>CCe
échue le	>CCe
échue le #	>CCe
échéanc	5e;I
échéance	e*MF
échéance #	a;"X
échéance # #	aE/M
échéance :	*?p8
échéance : #	*?p8
échéance _ #	Y5j2
échéance du	b@,C
échéance du #	b@,C
échéance le	]?PA
échéance le #	]?PA
échéance à	SE[>
échéancier	O7E_
éco	;BCh
école	=<>g
écrite	IKAa
édité	6:Za
édité _ #	:=^T
édité le	6:Za
édité le #	:=^T
égaux	ADj4
électricité	AACe
élève	=>@g
élève :	@ABc
émis	NK:Y
émis _ #	T;>V
émis le	9>@m
émis le #	:@Bl
émise	5c?O
émise _ #	;9Ij
émise _ erreur	@fA?
émise le	;9Ij
émise le #	;9Ij
émise par	@fA?
émise par erreur	@fA?
énergie	H4Ub
énergie déduit	d@@>
érabl	DGEb
établie	DM;[
était	CZ?Z
étant	NRT?
étant débité	g>9B
état	;g<<
éteinte	Ra78
étienne	ACHa
étude	A@>f
étude de	GEBc
étudiante	AC?d
été	IaBO
été _ de	kC8B
été _ en	<J]H
été _ il	KMd=
été _ la	>L[Y
été _ le	;6a]
été _ merci	?MP]
été _ sur	k?;8
été _ vous	Te76
été _ à	c;8U
été annulée	DbBF
été débité	eH@A
été débitée	cK>F
été débitée de	cK>F
été encaissé	]=U8
été facturé	Ge8<
été imputé	aFH?
été imputé sur	bFC@
été payée	G6WW
été payée le	I8]C
été refusé	:MGa
été refusée	5EeO
été rejeté	AHg;
été rejeté par	AHg;
été reçu	XH@Y
été réglée	ZJ;a
évacuation	?A;i
évacuation des	CEEa
één	8?>k
één keer	@DAc
één maand	DHBa
êtes	e@Y"
êtes _ automatiquement	dM<L
êtes mensualisé	kE<=
êtes prélevé	dM<L
êtes prélevé automatiquement	dM<L
être	+:dW
être _ le	GKi7
être _ sur	8FU]
être prélevée	;Kh9
être prélevée le	JMa=
être remboursé	JBf9
índice	G=F^
índice publicado	G=F^
íntegra	Y=6X
íntegramente	Os3%
íntegramente por	Ed8/
íntegro	c]08
íntegro _ esta	a@CD
íntegro de	_Y::
íntegro de esta	a@CD
ögk	V7Z2
última	A<dI
última _ por	LHaB
última cuota	IEaC
última cuota por	LHaB
última factura	HCd5
último	D,ZO
último _ :	=N]K
último _ de	>M?e
último _ del	YL7a
último _ recibido	?Ne<
último aviso	?9aA
último día	TJ5_
último día de	GNCa
último día del	[M>N
último mes	EFb?
último pago	,FFh
último pago :	=ObC
último pago recibido	?Ne<
über	iV2C
über #	:b?O
über # dm	;^]=
über # eur	P?NU
über # ¤	?^4a
über _ #	b;AB
über _ abgebucht	fL7E
über _ dm	;^]=
über _ eur	P?NU
über _ vollen	CaDD
über _ ¤	3f2[
über den	;aPH
über den vollen	CaDD
über gehaltsabrechnung	aBBA
über ihr	gF@=
über ihre	8<aG
über paypal	lH2>
über paypal abgebucht	fL7E
übergabe	6>i8
übergabe an	6>i8
überholt	>X_4
übernahme	CDa@
übernahme _ kita	CDa@
übernimmt	q)I3
übernimmt _ arbeitgeber	aE=G
übernimmt _ betrag	V<V:
übernimmt _ hälfte	7Hj=
übernimmt _ jugendamt	aD:Q
übernimmt das	aD:O
übernimmt das jugendamt	aD:Q
übernimmt den	cAC?
übernimmt die	W?a4
übernimmt die hälfte	7Hj=
übernimmt diesen	V<V:
übernimmt diesen betrag	V<V:
übernimmt ihr	aE=G
übernimmt ihr arbeitgeber	aE=G
übernimmt ihre	dF@;
übernommen	]4d/
überschussguthaben	f:V2
übertrag	;=W_
übertrag _ der	FGaD
übertrag aus	FGaD
übertrag aus der	FGaD
überweisen	S:QU
überweisen !	H0i)
überweisen _ bis	?IeA
überweisen _ bitte	?GYQ
überweisen _ ihnen	lH4@
überweisen _ selbst	?MH_
überweisen _ ziehen	PC]=
überweisen bis	DMKa
überweisen bitte	<KhA
überweisen bitte bis	ALeA
überweisen sie	CIDe
überweisen sie bitte	?GYQ
überweisen wir	e?M1
überweisen wir ziehen	PC]=
überweist	bHMB
überweist du	FMp2
überweisung	)2hS
überweisung _ #	cC3P
überweisung bis	BM8h
überweisung bis #	@M;i
überweisung bitte	JM9f
überweisung kein	CKd;
überwiesen	c>?W
überwiesen _ betrachten	KFg<
überwiesen haben	KFg<
überwiesen haben betrachten	KFg<
übrigen	/9t1
übrigen zahlen	DJd=
částka	>?Bf
द	4K@p
ब	ADDb
ब ल	ADDb
ल	ADDb`,
};
