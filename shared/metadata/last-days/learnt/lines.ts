// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06257,
  lines: `! !	:>0v
! #	>FK[
! _ #	fF7E
! _ ¤	=H^M
! ¤	b=2S
! ¤ #	hG6@
! è	DFj7
#	PDEe
# # #	U@3b
# # %	?GGg
# # :	W4ZI
# # ;	;J?l
# # ?	JM>c
# # a	ZD.P
# # account	Bc8H
# # al	FF?e
# # amount	@LCd
# # apr	:LNg
# # au	B>Q[
# # balance	3E]V
# # betaalwijze	fKJ:
# # by	Aa?E
# # cover	cL8E
# # cuota	8==n
# # da	?JaA
# # days	8CJh
# # debe	HEg8
# # dec	9K@k
# # del	D<5o
# # do	aJ:R
# # du	>78o
# # e	=J=l
# # ersetzt	Hb@G
# # eur	3<g@
# # f	AC>h
# # feb	*LEr
# # final	G?aJ
# # grazie	2Ka]
# # h	BJGc
# # instalment	@MMc
# # is	YC8Z
# # jan	6MMl
# # june	<JBf
# # kr	0IMq
# # kwh	DIIb
# # la	;Aa[
# # le	cKW:
# # mandate	iIA7
# # march	fEC<
# # may	@NJb
# # nd	aJJB
# # niet	WDb8
# # no	P]9G
# # non	bG;U
# # not	;HTW
# # nous	HNaC
# # op	aHB@
# # openstaand	2_Y>
# # or	AJBe
# # pagare	=G^K
# # par	J?;[
# # patient	ZIZ<
# # pay	=K]M
# # per	DH@a
# # periodo	=LJh
# # por	aLW2
# # prima	<A[U
# # prime	A9g@
# # prélèvement	TH4R
# # quote	KMa?
# # r	CKLa
# # rent	COLa
# # saldo	^<?J
# # se	ZA9W
# # service	aFGB
# # t	<HFh
# # te	VL>T
# # this	IaB>
# # ticket	@M]P
# # uhr	9EHg
# # uur	Q7AX
# # van	HBCa
# # via	^F?G
# # vom	C?1l
# # we	EJGa
# # will	?KIc
# # with	6LUW
# # wordt	_E=E
# # y	W?BU
# # zero	3F?q
# # ¤	n>*D
# # º	[@AJ
# # è	Ea[3
# %	=M]L
# % #	BJFd
# % :	:@@l
# % a	B@VX
# % de	>AYQ
# % del	;Ko3
# % der	MEb=
# % des	DBh7
# % is	HHCd
# % mwst	CHDe
# % of	E>m5
# % on	8FaQ
# % p	KMAa
# % par	aG1T
# % penalty	AICh
# % per	=>VS
# % por	_?]0
# % receiv	9NJe
# % resto	>?l4
# % skonto	:BRX
# % totale	DWR:
# % ust	GICc
# % van	FCf9
# % zu	GFo3
# % à	FLCa
# :	W7>a
# : #	m91I
# : :	DNEb
# : addebito	aNAC
# : declin	CL>b
# : paid	8M_L
# : payment	EOaC
# : resta	XIX3
# : ¤	@GRZ
# ;	=ILf
# ; the	CKaB
# ?	EICb
# _ !	MD6c
# _ #	^B7d
# _ %	?GGg
# _ :	E<Ke
# _ ?	WG=R
# _ a	W0WL
# _ ab	FF;b
# _ abbuchung	FH=^
# _ abgebucht	]DW;
# _ abona	hJ:>
# _ abonnement	AKKa
# _ abril	U7MO
# _ abzug	AG>h
# _ acconto	A?aF
# _ account	Db6O
# _ acompte	7D^K
# _ addebito	cD2D
# _ af	eHG=
# _ after	4HSa
# _ agosto	a:QD
# _ al	8>a[
# _ alle	DGFa
# _ alleen	CKbA
# _ als	EVa9
# _ am	H2Ah
# _ amount	4P]N
# _ annulé	M>aV
# _ ante	F=]N
# _ anual	FL>c
# _ appli	=CfP
# _ apr	AICf
# _ april	]B9I
# _ aprè	]?1_
# _ as	Uc9A
# _ assessment	FLJa
# _ at	?I7q
# _ au	C9R^
# _ aucun	HaE?
# _ auf	@>Id
# _ aufgehoben	EfG6
# _ august	BNLa
# _ auto	@LCc
# _ automatico	bMF?
# _ automatique	GL@Z
# _ autorizzata	a;K<
# _ avant	A=[R
# _ avril	fH?@
# _ b	:?Ar
# _ balanc	BMNa
# _ balance	"kg.
# _ bankgebühr	JIa@
# _ be	aJ@K
# _ begleichen	DFl3
# _ bei	6>dG
# _ beitrag	=G?f
# _ belast	bM=H
# _ belastet	h?:=
# _ belastung	XIY?
# _ berechnen	J@_D
# _ bereit	=@Jb
# _ berlin	HEJa
# _ betaald	:FEg
# _ betaalwijze	fKJ:
# _ bij	;ATT
# _ bill	Y>QG
# _ bin	>KLe
# _ bis	d7O@
# _ brutto	@Hb@
# _ buchen	rC61
# _ but	@L^L
# _ c	@A>l
# _ cada	cLC@
# _ cancelar	IHd<
# _ cargo	SH/a
# _ carta	aL>D
# _ cash	FM=d
# _ ce	MK^=
# _ cet	H5fB
# _ cfa	FJCb
# _ chaque	LLa=
# _ charg	Z@OD
# _ charge	WW=I
# _ che	CcDG
# _ chf	VD>Y
# _ chèque	TI7a
# _ claim	d?;>
# _ close	BHKc
# _ collect	aJFB
# _ come	bET<
# _ compresa	8HIg
# _ consommation	AHBc
# _ conto	bH@@
# _ cool	GaR>
# _ cotisation	;?YR
# _ cottag	CGGa
# _ courant	BLIa
# _ court	DLAb
# _ couvert	_>5L
# _ cuota	-^FW
# _ d	^I:N
# _ damit	g;:=
# _ das	IH=f
# _ day	DJDf
# _ days	4>Bm
# _ dd	TJa6
# _ debe	HEg8
# _ debit	Sa;K
# _ dec	KE<b
# _ december	<ICd
# _ declin	'>p@
# _ del	90Uc
# _ della	>IVS
# _ den	5O:h
# _ deposit	DJ@g
# _ der	A-Q]
# _ dernier	ELDa
# _ dernière	=DbF
# _ des	6<W_
# _ desde	YG]@
# _ deze	ARa8
# _ diciembre	6@Hd
# _ die	<JTV
# _ diferencia	;JbR
# _ differenza	4Lk:
# _ direct	lL;9
# _ discount	3o,7
# _ do	aH9Z
# _ dovuto	[_@7
# _ du	>0Ra
# _ due	:9eL
# _ dès	?IXR
# _ débit	e=N9
# _ débité	kH::
# _ déduit	CGg<
# _ e	TV(b
# _ ein	e?<L
# _ ella's	XLa>
# _ en	H<N^
# _ ending	yI3*
# _ enero	YF3V
# _ enfant	;cE?
# _ enthalten	:<3n
# _ entro	=ENZ
# _ ersetzt	:V9a
# _ es	^?S@
# _ est	2=^V
# _ esta	5hQ6
# _ estg	II<c
# _ et	^]5J
# _ eur	(*cM
# _ euro	_??J
# _ every	?Ig>
# _ exigible	DH=e
# _ extra	JJ=c
# _ f	A:Ob
# _ faccia	hH7G
# _ factura	_[6F
# _ facture	7JW^
# _ factuur	i0U:
# _ falta	3DgK
# _ fattura	FBCa
# _ febrero	aB5U
# _ february	]?BI
# _ fee	OB6^
# _ final	G?aJ
# _ fine	?ICe
# _ for	L9WW
# _ forfait	>KGa
# _ frai	?A;i
# _ friday	FKGa
# _ from	[D;M
# _ full	:WZ@
# _ further	mD:8
# _ fällig	P7NY
# _ février	JIAc
# _ für	=L9i
# _ gas	BFBc
# _ gasto	39XS
# _ gelöscht	MgE9
# _ gesamt	AGFb
# _ geïncasseerd	bK<E
# _ già	1f0a
# _ gracia	LCcI
# _ grazie	;GhC
# _ h	AFAh
# _ ha	8AV[
# _ haben	6U]H
# _ haga	bHE?
# _ has	<^JN
# _ hasta	ELHa
# _ have	7FUj
# _ heathrow	?JFb
# _ het	OB2f
# _ hiermit	HIa8
# _ hold	INGa
# _ house	E@=f
# _ hábil	BK;e
# _ i	;D8n
# _ iban	>MBd
# _ ich	S?;_
# _ ihnen	dC<B
# _ ihre	DKBb
# _ ihrem	VI5U
# _ il	H0OZ
# _ ils	DBi7
# _ im	U=XE
# _ immer	DJCa
# _ importo	<6Xb
# _ in	[58a
# _ incasso	V@8a
# _ ingetrokken	3^a2
# _ inkl	CBFc
# _ insoluto	2EFi
# _ installment	AMKa
# _ instalment	2a8R
# _ invoice	^QT<
# _ is	3RaI
# _ isapre	cJ:L
# _ issu	>SJZ
# _ ist	4TF]
# _ iva	b?6J
# _ j	@JMa
# _ jan	9JHl
# _ january	NB<]
# _ janvier	DHDa
# _ je	<?M_
# _ juillet	FKBa
# _ july	<K@h
# _ june	UI<[
# _ juni	?MaP
# _ karte	a<R2
# _ keine	JdD=
# _ komt	IYO?
# _ kosten	0PaQ
# _ kr	0IMq
# _ ksh	AJKa
# _ kwh	?C=k
# _ l	H@Ee
# _ l'importo	U@a?
# _ la	4QNc
# _ lane	AHLd
# _ las	aK?I
# _ lastschrift	XF?M
# _ late	HLEa
# _ le	Z)LQ
# _ leave	fHA?
# _ left	9CaM
# _ les	;ETY
# _ los	6BeP
# _ m	;CaS
# _ mahnkosten	?G;i
# _ mai	AJ<e
# _ mandate	oAM.
# _ mandato	dJC>
# _ march	o@:5
# _ mastercard	aMBA
# _ mayo	a]<A
# _ mehr	:B_S
# _ mensualité	[NV@
# _ mese	_IS:
# _ meter	CKNa
# _ mislukt	<H@c
# _ mit	aH6T
# _ mode	mCC4
# _ moet	LNg8
# _ mois	aHO7
# _ monatlich	8HbC
# _ money	@aEJ
# _ montant	QC8[
# _ mwst	BG@j
# _ n	N;@d
# _ n'a	;H^U
# _ na	BH1o
# _ nach	bH8K
# _ nachzahlung	9GDf
# _ nd	aJJB
# _ ne	DNb2
# _ new	9?dG
# _ nicht	_=NM
# _ no	Kh4G
# _ noch	P7TQ
# _ non	UR:X
# _ noth	?c<G
# _ notice	KBaF
# _ nous	6_W>
# _ nov	>DCj
# _ november	DLFb
# _ noviembre	T?GV
# _ now	?<UY
# _ o	FH6j
# _ octubre	bHG=
# _ oder	5FAm
# _ off	[D9L
# _ offen	3>dK
# _ office	BG<g
# _ ohne	KE;e
# _ om	@G>g
# _ on	_=@O
# _ one	Ha@D
# _ online	>Ml5
# _ ons	FN?c
# _ ontvangen	0Jac
# _ op	X.'a
# _ openstaand	,c]6
# _ opnieuw	aH=L
# _ ou	]M<P
# _ our	;GWa
# _ out	KS9V
# _ outstand	F@b@
# _ over	3FSa
# _ overmaken	>HaL
# _ owing	GIGa
# _ p	EHAc
# _ pagamento	kGK4
# _ pagar	6IVc
# _ pagare	.>hK
# _ pago	R?8U
# _ pague	ICd7
# _ paid	/KRe
# _ paiement	FL?a
# _ par	]7*[
# _ para	/5Je
# _ park	DMIa
# _ part	^?:T
# _ pas	RA[>
# _ past	FI=e
# _ pay	79cS
# _ payable	4DBm
# _ penalty	?ICj
# _ pendiente	DC7i
# _ per	?;Nb
# _ plazo	GMEa
# _ plus	PJ=c
# _ por	T<^<
# _ pour	0N1u
# _ premium	<AcC
# _ prima	8<N]
# _ prime	@9g@
# _ pro	?a<P
# _ property	AIKa
# _ provision	:C@j
# _ prélevé	jKB7
# _ prélèvement	BC-e
# _ prévu	TC9R
# _ purchas	NNa?
# _ quarter	AM9l
# _ que	5^?a
# _ queda	L7aI
# _ questa	=aU@
# _ quota	5]UD
# _ quote	JLaB
# _ r	8EGn
# _ rate	=IDh
# _ read	7HMm
# _ rebate	EJCc
# _ receiv	4LGl
# _ rechnung	>>YW
# _ recibo	XGc:
# _ rejeté	7EKe
# _ reken	8IhN
# _ remain	Dg8;
# _ rent	:NFk
# _ rental	BKDb
# _ residuo	R;SK
# _ rest	,AeH
# _ resta	SC^0
# _ resto	<?q;
# _ reçu	c<D@
# _ risulta	CK>b
# _ row	=CIb
# _ règlement	dL?B
# _ s	HC7e
# _ saldo	a7<M
# _ sans	=AUY
# _ sarà	cH=P
# _ scadenza	;GY_
# _ schadevergoed	D56l
# _ schriftelijk	LH@_
# _ sdd	>L]T
# _ se	U94b
# _ second	DLHa
# _ segunda	ECCe
# _ semestre	:G@h
# _ septiembre	bL<G
# _ sera	nI9;
# _ seront	jL8B
# _ share	FJHa
# _ si	TI-d
# _ sich	Pa4I
# _ skonto	:BRX
# _ solde	I;ZQ
# _ solo	?LUa
# _ spätesten	BLCe
# _ staan	KCb@
# _ stato	[CT9
# _ still	CL9i
# _ stop	aOKB
# _ street	?EEg
# _ student	)HqD
# _ su	P;,f
# _ sulla	cL@>
# _ suma	7I_M
# _ summe	FEJa
# _ suo	TJo1
# _ sur	aBHI
# _ t	0E@o
# _ taxe	^B>G
# _ te	:PaG
# _ ten	7G@n
# _ teruggeleverd	FIc?
# _ thank	0GaO
# _ that	ILEa
# _ then	ND=Z
# _ this	P^<O
# _ through	UN>V
# _ ticket	9AJc
# _ today	IFbB
# _ top	jH<4
# _ tornato	6Ih@
# _ tot	L<OX
# _ total	4Q>m
# _ totale	??aO
# _ toujour	MHb=
# _ tps	?FDb
# _ trimestre	GHCc
# _ ttc	TD@a
# _ tva	BHEa
# _ tvq	AGEc
# _ u	4<iL
# _ uhr	2DGm
# _ uiterlijk	aHEA
# _ uitgevoerd	:=cJ
# _ un	JK:g
# _ und	EK:f
# _ unpaid	3?eD
# _ ust	CGBc
# _ uur	Q7AX
# _ uw	O9MS
# _ v	7YOM
# _ van	e8KF
# _ vence	>GcC
# _ vencimiento	'FFs
# _ verbleibende	@Cm4
# _ verrechnet	L?e7
# _ verrekend	BCf;
# _ versamento	>b@E
# _ versare	7/dO
# _ versement	9D>n
# _ via	bE7I
# _ vidange	<IDc
# _ vielen	3HcI
# _ visit	>HKe
# _ visita	?IGf
# _ voldoen	6H]W
# _ vom	B9k:
# _ von	DEi6
# _ voor	P=aB
# _ vorher	HEb=
# _ votre	Y@OG
# _ vóór	II>c
# _ waarvoor	AHbA
# _ water	@LJc
# _ we	Ha8M
# _ we'll	EHDb
# _ week	^GW<
# _ weer	YE?V
# _ were	BKHb
# _ which	3;eO
# _ wij	[c<<
# _ will	=CP_
# _ wir	df38
# _ wird	V]1L
# _ wordt	Y=[C
# _ x	GG8g
# _ xx	:FHi
# _ y	S:CZ
# _ year	<JWW
# _ zahlbar	@IMX
# _ zahlen	8FRW
# _ zero	P7)q
# _ ziehen	bV@:
# _ zijn	;>[S
# _ zu	21Z]
# _ zum	oC25
# _ ¤	_=2a
# _ º	Z<>L
# _ à	R<MW
# _ è	8UTR
# _ échéance	Q7XO
# _ último	?KIe
# _ über	?OF^
# a #	5=aJ
# a estg	II<c
# a m	?KCi
# a month	^KX;
# a pagar	@LNa
# a suo	TJo1
# a week	]HW<
# abgebucht	nL9<
# abgelaufen	<Df;
# abgelehnt	3Bk=
# abgelesen	CDHc
# abr	BE>f
# acconto	DL=c
# account	=b7P
# account #	CDDg
# acompte	=DbK
# addebito	WH;M
# admin	BKGa
# administratiekosten	>F^J
# af	oB:4
# afschrijv	mHA3
# after	5G_H
# afvalstoffenheff	DJGa
# against	FY?W
# al	;DAr
# al #	9ECq
# al betaald	ENBa
# alle	CIFc
# alle #	CIFc
# altdorf	FEJa
# am	KG@a
# am #	gF<B
# amount	SF4c
# amount due	XJ<Z
# amount payable	>MId
# an	L=1f
# and	SO:[
# and #	;HIl
# and is	EJAf
# and we'll	?KK_
# and you	E^>L
# annual	EMJa
# annulé	MOX<
# ans	<C9i
# ante	DHBd
# ante del	HKBa
# août	I=ZK
# aplicada	B9h:
# appli	65ZY
# apr	TR?K
# apr #	VS?I
# april #	X>?Q
# aprile	_MT:
# aprile #	FD9h
# are	=DOb
# assessment	BLDd
# at	>LDk
# au	>=^R
# au #	D;WU
# auf	UX:R
# auf das	LIAb
# aufgehoben	Fa=A
# aug	aH@C
# aug #	aH@C
# august #	OE3a
# augustu	K;US
# autr client	HMb>
# avril	O:=Y
# avril #	N@<X
# avviso	CCEa
# años	ELCb
# b	@^8T
# b #	?FMd
# back	IJBa
# bags	<EAh
# balance	R7YH
# balance due	=I5l
# balance ¤	kLO*
# bank	=IFe
# base	AINb
# before	FMGa
# beglichen	ZCZ<
# bei	8?3p
# beitrag	;<Dj
# belast	kA-:
# belastet	aD@B
# belastet am	^G@D
# betaalwijze	lJJ4
# betalen	=DQW
# bij	4@XY
# bill	Z?DK
# bis	3UGY
# bis #	4VHV
# bitte	a=D[
# bitte nicht	c=JA
# blijft	E6g@
# blijft staan	KCb@
# bonifico	6FNb
# bridge	<JHh
# btw	AHJb
# bus	AHMb
# bus #	AHMb
# by #	9IT]
# by card	FOg;
# by direct	eME=
# by friday	FKGa
# c	8;;r
# c #	FGJc
# c c	LJBa
# call	:TB^
# card	dKD=
# cargo	RF?V
# carta	fB=:
# cash	bFT8
# charg	aI6J
# charge	=_PN
# charge is	CbBC
# che	?LZN
# check	fJ4C
# chf	W>8T
# chf #	X?:Q
# collection	aK;B
# come	oE?2
# comme	cG=D
# como	VF=W
# con addebito	eLC@
# consumo	8KMh
# cost	AMKa
# could	=IcB
# could not	=Id@
# cover	gA4E
# cover this	aDDC
# cr	:BVV
# cuota	8==n
# cuota #	=DIf
# d	ECKa
# da	*%pG
# da pagare	7BeF
# da versare	7/dO
# dagen	8AHe
# dagen :	JNAa
# dagen na	FI7j
# danach	HLAd
# dat	<L_R
# dated	Bg9=
# dated #	Bg9=
# day	>XDW
# day cool	GaR>
# days	6TQW
# days #	EJEb
# days after	MK9g
# days and	Ea[9
# days at	KKDa
# days for	IK?]
# days i	LMAb
# days in	KG8i
# days net	BM=g
# days of	JFCc
# days to	NN@a
# de	aG<V
# de #	15Np
# de abril	U7MO
# de agosto	a:QD
# de cada	bMD@
# de chaque	LLa=
# de diciembre	6@Hd
# de enero	YF3V
# de febrero	]C5S
# de la	FGGa
# de mayo	a]<A
# de noviembre	V?HT
# de octubre	bHG=
# de rest	=IaD
# de septiembre	bL<G
# debe	DCcD
# debit	nB=2
# debit #	gC>9
# dec	LB?]
# dec #	WC?P
# dec thank	GLg7
# december	KH1g
# december #	JB:b
# december and	?FFg
# december en	HN@a
# declin	.=r2
# del	?W8_
# del #	/[<[
# del mese	]IT;
# den	=FEd
# denegada	<?j1
# deposit	>GDf
# des	eBA<
# dgn	dJK:
# dh	>B>g
# di	Y8;]
# di #	YA:R
# dic	3A<p
# dic #	5G@o
# dicembre	?L;g
# dicembre quota	HaS6
# die	U3UP
# disdetta	9=<f
# dm	?Vc:
# do	PX5_
# do not	c]7<
# door	;BOZ
# du	NO<a
# du #	5H9o
# du mois	^IP7
# due #	IJ?k
# due by	NN9i
# due on	IDaB
# débitée	o;+9
# débitée de	hG9;
# déc	4GNo
# décembre	=CDm
# décembre #	:F;n
# décembre nous	Fd8@
# días	7:Md
# días a	GM?a
# días de	JM=b
# días desde	KMb?
# días hábil	BK;e
# días y	KJa@
# e #	ADIf
# e geïncasseerd	eM<D
# e mensualité	[NV@
# e provision	FLHa
# e semestre	AJBc
# e termijn	=KBh
# e versement	AEAi
# each	CCGa
# each and	<JbC
# ein	VC<W
# eingezogen	fGC;
# einzug	qB=-
# einzug am	dIF?
# el	EeFH
# el #	AgL8
# en	8>>p
# en ¤	@NcB
# ene	I@:^
# entro	BI:i
# entro il	JJAb
# er	I:Na
# er avril	fH?@
# er février	JIAc
# er janvier	DHDa
# er juillet	FKBa
# er karte	a<R2
# er mai	AJ<e
# er versement	=KKd
# erlassen	Ac?>
# ersetzt	Db=F
# es	;LCe
# eseguito	eE2N
# estimat	<FCk
# et	L>QT
# eur	@JXQ
# eur #	a5'H
# eur au	HKe<
# eur fällig	BIBc
# eur le	aJ@C
# eur seront	aM=J
# eur tag	YHP=
# eur zahlbar	FO7i
# eur zu	BLAc
# eur zum	mF66
# euro	IS=]
# euro bitte	CMe@
# euro che	NeE7
# euro in	GKaB
# euro non	?a>J
# euro voor	XL_8
# exces	;ITW
# expirée	5?m5
# extra	GKCa
# f	:aJQ
# f #	Id><
# f cfa	FJCb
# factura	Y@9c
# facture	=LEc
# fall to	BNaD
# fattura	?Y4U
# favor	FDc?
# favor de	FDc?
# feb	OC6a
# feb #	OJ3V
# febbraio	cN*J
# febbraio #	W;3T
# febbraio e	N_E?
# februar	]W>E
# februar von	gKA>
# februari	_>3P
# februari #	M94[
# februari en	=K@e
# february	WJ9S
# february #	YG;P
# february and	4b?H
# fecha	bIDA
# fecha de	dJD>
# fee	HBf?
# final	<>aZ
# first	NG@[
# fois	aDBQ
# for ella's	XLa>
# for you	7I^P
# forma	pD?0
# forma de	pD?0
# frai	CAAc
# full	AV?_
# full days	FFGa
# fällig	WE9Y
# fälligkeit	^L>Q
# février	VK/[
# février #	AD3o
# février et	a_=9
# für	eEAD
# gaat	dKA@
# gaat op	aKBE
# gal	8FJe
# gb	=CBe
# gebühr	<Ae=
# gennaio	]:6R
# gennaio #	RC-Z
# gesamt	BJNb
# geweigerd	/Bj=
# gewähren	NN=c
# gewähren wir	NN=c
# geïncasseerd	cLJ=
# gg	:DGd
# giorni	>?O^
# giorni :	CNCa
# giorni al	HFd<
# giorni di	ZJ8^
# giorni prima	JK@a
# giugno	aa;:
# giugno #	^7>G
# già	c>IA
# goes	jH><
# gracia	cBK=
# gracia !	]H<J
# grazie	2Ka]
# grazie !	;MKe
# h	:=Z]
# h #	8HSa
# h avant	K?i6
# ha	=B=k
# haben	9=O^
# haben wir	:@SX
# half	aJBD
# has	7NVU
# has been	;P^I
# has not	MK@_
# hasta	HKHa
# have	eF=@
# hebben	Ce9M
# heur	4]IH
# heur à	KFb?
# hoeft	FdD9
# hoeft niet	FdD9
# hoja	G>Fd
# honorair	@CE_
# hora	F>fB
# hour	;@eF
# hrs	H6]P
# hst	DFFb
# i	UA<a
# i v	BDEa
# if	DLEe
# ignore	?aJK
# ihre	BG:h
# il	SH=X
# importe	?HDc
# importo	UZ=E
# in	QT3a
# in #	ALJa
# in full	Ea<D
# incasseren	hC;?
# incasseren we	aFFA
# incasso	]C@I
# incassodatum	aIJ@
# incassodatum #	aIJ@
# incassokosten	@H<h
# instalment	<LJf
# instalment #	BMNa
# insurance	CMGc
# interest	AKFa
# invoice	IF?g
# is	H>Hc
# is due	;CZQ
# is for	I9i>
# is open	EKa?
# is still	JM<f
# issu	Ea@K
# ist	:PZJ
# iva	aC6H
# iva #	?JKg
# jaar	;F:k
# jahre	E<:i
# jan	Y>6W
# jan :	9@;l
# januar	EaX4
# januari	RG&g
# januari #	OA+a
# januari van	aLH=
# january #	SG@_
# január	FJIa
# január #	FJIa
# janvier	c=3T
# janvier #	JB6b
# janvier et	hME8
# jour	3H4u
# jour :	BMe=
# jour aprè	EL9h
# jour de	LKBa
# juillet	TK?Z
# juillet #	CLCc
# juin #	IF@a
# jul	8DaY
# jul #	;GEg
# juli	A5aQ
# juli :	>H;g
# july	<BcM
# july #	.I>{
# july which	LEaC
# jun	nA77
# june #	?Q5o
# june and	QL[>
# juni	[V[3
# juni #	<AFi
# juni :	E-^I
# juni tot	EDc?
# k	7;>q
# kd	@DGd
# kg	5=Ap
# kl	=FHh
# km	=C<o
# km h	HHBa
# komt	FdB=
# konden	:JN[
# kort	5ChB
# kort per	BMaE
# kosten	@DAe
# kr	R<8X
# kr #	aH8C
# kr by	?MOb
# ksh	>OPc
# ksh #	>OPc
# kva	E;De
# kw	@D@g
# kwh	7ANf
# kwh :	EICa
# kwh teruggeleverd	FIc?
# kwijt	Cf::
# kč	8EKl
# l	/[-q
# l #	:c0V
# la	P?HZ
# labour	@FHd
# late	@GN[
# late fee	HJ<e
# late payment	INb@
# le	Xc@5
# le #	Ed9<
# leav	cEX9
# lectura	EJJa
# left	Y>NH
# left to	QB[<
# less	BGAd
# lesson	8G?m
# lift	@ELc
# liter	>ACh
# litr	<EBk
# loopt	aNI@
# m	6>Ki
# m #	4JJp
# m :	8F_F
# m n	aFII
# m à	HEBb
# maanden ;	CMaB
# maart	ZKV@
# maart #	V=,[
# maart is	A8eA
# maggio	ca>8
# maggio #	[6AH
# maggio residuo	W?U=
# mahnspesen	AKCc
# mai #	G6:a
# mai merci	aIAH
# mai solde	Z4YA
# mandate	iIA7
# mar	U:PN
# mar #	U<TK
# march	X?LN
# march #	]C7M
# march :	VM8Z
# mars	EP@^
# mars #	L:9f
# marzo	e1DD
# marzo #	XA8N
# may	Z]F=
# may #	T;'e
# may please	^MR8
# mc	8@>n
# mei	eR.D
# mei #	B;Bf
# mei is	>JcG
# mese	DB;d
# mesi	B?/m
# method	qJJ/
# mg	BEDe
# mg l	CHEc
# mile	f9;B
# min	9CEl
# minimum	FIBa
# mit	aJ@O
# mm	BDFa
# mode	pCD0
# moet u	MMb@
# mois	0@Oc
# month	7BW_
# month to	KOCa
# mq	CKIa
# mq #	CKIa
# mwst	EKMa
# mxn	jG7:
# más	VL?U
# märz	@ChB
# n	CFFa
# nacht	F<f=
# nd instalment	DMLa
# nd part	=NNe
# net	@LJ]
# netto	:IZS
# new	5?Ta
# next	h@A;
# next charge	aMFA
# nicht	16^^
# nicht mehr	:BaR
# niet	NWY?
# niet van	>HcA
# night	Z8SH
# no	ac%C
# no balance	Af@;
# no haga	bHE?
# noch	TA@a
# nog	8;Hc
# nog te	9FfD
# non	K6YT
# non faccia	hH7G
# not	:EaN
# not cover	;Kl6
# noth	fc:2
# noth further	bFAB
# nov	4S6i
# nov #	.V:a
# november	A@1u
# november #	<G?n
# novembre	9W=^
# novembre #	>85s
# nr	@>Ce
# nr #	@>Ce
# nächte	GFEb
# occupanti	CHIa
# october #	9HCl
# octobre	SC?a
# octobre #	9F8p
# octobre :	aG=E
# of	@?Kf
# of #	FA<d
# of the	>KZN
# of this	KNc<
# of which	DO?c
# of your	P@KX
# of ¤	BLIa
# off	LJe;
# offen	;>bD
# ohne	FFCd
# ohne abzug	JIDa
# oktober	B@La
# oktober #	CFDa
# om	AICb
# omstreek	fEI;
# on	gU@9
# on june	aOGD
# on the	WB1[
# op	S3TM
# op #	Y:UF
# open	KG@b
# openstaand	2_Y>
# openstaand ¤	2_Y>
# operación	]9K1
# oppure	JLBb
# or	GJ8k
# ore	<7Qb
# ore #	GHAa
# otherwise	BNFb
# ottobre	:@_M
# our	HKGa
# outstand	?@US
# over	a:V>
# owner	WLT=
# owner to	WMT<
# p	?ELa
# paga	fG]3
# pagamento	f@_0
# pagamento a	8CdD
# pagare	=G^K
# pagare con	@Hi9
# pague	<=m4
# pague ante	J?e9
# paid	=MDi
# par	P=8Y
# past	CFaA
# past due	CFaA
# patient	S:YE
# patient balance	:@[S
# pay	:JRa
# payable by	[I]<
# payment	WF6U
# payment due	;H>n
# payment of	;OIe
# payment plan	CMGa
# penalty	EG>b
# per	7;P_
# per il	0>k7
# periodo	7I=n
# personen	FDEb
# personn	BFEd
# please	@>V[
# please pay	D>^N
# plus	GE<c
# pm	:HHm
# pm on	BNNa
# point	>JCf
# por	HSh-
# previou	DKKa
# previou balance	DKKa
# prima	8A[X
# prime	?9gA
# property	DKJa
# prélèvement	ZG2M
# prélèvement le	jKC4
# punto	bADD
# qm	=>Dh
# quota	7DKl
# r	8GJj
# r #	;KNg
# rang	AGEd
# rata	1LHo
# rate	GJ?a
# rd part	9MMg
# re	ACId
# real	HEBb
# receiv	:MFi
# rechazada	8Fk8
# rechnungsbetrag	4GEf
# recibo	>@TU
# ref	>INd
# refund	aKO9
# refusée	9:l8
# rejeté	AJ9h
# remain	_[@C
# reminder	AMFa
# remit	IHd<
# rent	@MGg
# repa	BD@e
# residuo ¤	^HL8
# restano	R=SS
# restant	_>K<
# restant ¤	_>K<
# restbetrag	Q7aF
# restbetrag #	0<oB
# restbetrag zero	qB/8
# reste	[F=L
# resto	8LhG
# return	.AaK
# rue	CIBe
# s	;FAi
# saldo	T6/f
# scadenza	]>LL
# scaduta	8?dD
# scaduta il	?ISY
# schrijven	hM<F
# schrijven wij	hM<F
# se	R:QQ
# second	ALHc
# send	aKAB
# sepa	YF5U
# sepa direct	cM=B
# sept	Vf87
# september	=YYJ
# september #	0?<z
# septembre	7RM[
# session	AHBf
# settembre	bA5G
# sgb	=aUA
# sgb v	=aUA
# si	HNBa
# sig	FCDb
# sind	GC6j
# smc	BFHd
# so	8a9]
# so your	K]O>
# solde	:^KS
# spese	)0dE
# spese di	@E@g
# st #	?Od=
# st half	;LMg
# st march	aMC@
# st payment	@NJa
# staat	@GM[
# stand	7-aa
# start	@MZR
# std	:R<[
# std à	@V>T
# still	;=aL
# still to	<LgA
# still unpaid	OBaB
# storneringskosten	C?]I
# storniert	H=S_
# stunden	1aa@
# stunden vorher	HEd:
# stück	HAHa
# subscription	2EDp
# sul	UG@Y
# summe	=g:@
# summe #	Di=9
# t	07^S
# t m	'AcG
# tage	X>5_
# tage netto	3IVS
# tage x	FMBa
# tage à	EJCa
# tagen	@CI_
# tagen nach	JNBa
# tagen ohne	LJ=b
# te	N?H^
# te voldoen	6H]W
# ten	:JKh
# ter	5g;;
# termijnen	XM?X
# th #	?Od=
# th and	LOb=
# th as	eMK;
# th january	<HEl
# th march	AKHb
# th of	aHHB
# th or	?Od=
# thank	CNEe
# thank you	EOGb
# the	GI?c
# this	<a=N
# through	[Ka?
# thru	?DHc
# ticket	>IVX
# tl	@HLd
# to #	7KHt
# to hold	INGa
# to pay	B:^N
# tot	ADAj
# tot #	FFDd
# totaal	?EEg
# total	G;Hj
# totale	,(Nz
# totale da	=H[V
# transazione	]>M=
# tz	EEEa
# u	=C<k
# uhr	HC?a
# uhr im	EKHa
# uiterlijk	2LDn
# uiterlijk #	FMDa
# um	CJKa
# um #	CJKa
# und	L<Aa
# und #	R?7]
# under	W>QL
# unles	8LEk
# unpaid debit	@_AR
# ustg	?8=i
# uur	5XOR
# uur van	GDc?
# uur à	GD:g
# v	@=Di
# va	IM@a
# van	[52Y
# van #	W8>V
# van uw	aC:L
# vat	FHEf
# vencimiento	UF@O
# verbrauch	BJIb
# verlopen	<Dd=
# verrechnet	eF;E
# verschuldigd	G>aL
# vervallen	4.jG
# vervuilingseenheden	FDHa
# verzichten	C^>L
# verzichten wir	C^>L
# via	aF=E
# vielen	?K^N
# vielen dank	?K^N
# visa	MGa9
# visit	@KGe
# vom	EK3h
# vom #	8M3i
# von	Y?-X
# von #	Q=HW
# von ihrem	QI4Y
# voor	YD?Q
# votre	HI<d
# vous	BKDa
# vvg	DH@b
# was	9Ak?
# was declin	7Em5
# water	CKIa
# we	AEDi
# we will	SM<]
# we'll collect	bMH?
# week	=IBg
# week ¤	@LKa
# weken	ML:f
# went	aGAD
# werkdagen	EF>a
# when	_G?I
# which	Y?YG
# wieder	=CaP
# wien	9ELk
# will	bF8L
# will be	dI<E
# will leave	iIB:
# wir	<HFf
# wird	fNF:
# wird aufgehoben	EfG6
# wirksam	>^Z5
# without	dJE@
# without further	gLF:
# wordt	_C1I
# wurde	S:YA
# wurde von	;KdF
# x	A?Df
# x ¤	:E8n
# xxx	>CGd
# y	c<7S
# y el	BIGc
# year	aE7L
# your	?BM^
# your new	>Je>
# zahlbar	XJ2T
# zahlbar bis	[L>H
# zelf	;GbG
# zelf overmaken	>HbA
# zero	,@;y
# zero #	3JOn
# ziehen	iA>7
# ziehen wir	iA>7
# zu	27Ra
# zu #	@@Kg
# zu zahlen	=IaI
# zzz	P<d3
# zzz #	P<d3
# zł	6EKi
# ¤ #	eE8G
# ¤ :	.^1^
# ¤ a	Y?MK
# ¤ al	BHl2
# ¤ am	*CRa
# ¤ an	HMd:
# ¤ aucun	HaE?
# ¤ bankgebühr	JIa@
# ¤ bei	7CcB
# ¤ bereit	@AO^
# ¤ bis	KL<e
# ¤ brutto	BId=
# ¤ buchen	qL>3
# ¤ cotisation	>BeA
# ¤ die	DGdB
# ¤ débité	eL;@
# ¤ el	CMe9
# ¤ en	R=aB
# ¤ est	BK9e
# ¤ frai	?B<h
# ¤ fällig	;G<k
# ¤ ils	DBi7
# ¤ im	LGd<
# ¤ in	[8KK
# ¤ ist	9>Ia
# ¤ iva	XC>T
# ¤ la	KKj9
# ¤ lastschrift	WF?M
# ¤ mahnkosten	DI>d
# ¤ montant	IFDa
# ¤ nachzahlung	9GDf
# ¤ ne	@S]6
# ¤ nicht	>E_D
# ¤ no	B]O@
# ¤ non	>PdC
# ¤ nous	@HYT
# ¤ offen	5B]U
# ¤ part	@JYN
# ¤ per	aH?S
# ¤ por	T<VJ
# ¤ pour	;E@h
# ¤ provision	AKEa
# ¤ prélevé	jKB7
# ¤ que	7_CZ
# ¤ qui	QL[>
# ¤ rest	?CPV
# ¤ restano	CMf;
# ¤ reste	+FR^
# ¤ sarà	cMDB
# ¤ se	ZI9T
# ¤ sera	oK?0
# ¤ seront	bNBC
# ¤ si	ZL7R
# ¤ sin	<X_5
# ¤ solde	6ETa
# ¤ sulla	aL@A
# ¤ sur	cIDA
# ¤ total	B?Ka
# ¤ tps	?FDb
# ¤ ttc	WF@Z
# ¤ tva	AIEa
# ¤ tvq	AGEc
# ¤ wird	]a=>
# ¤ zu	=DUY
# ¤ à	9>fL
# ¤ échéance	2LIm
# ª	7DEk
# ª rata	?KFb
# º	P9:a
# º b	DGKb
# à #	@G@h
# à votre	]Ga6
# è stato	[CT9
# échéance	SE;U
# échéance du	_G=C
# último	;JId
%	<LaN
% #	BJFd
% :	:@@l
% : #	JH9h
% : ¤	KL?c
% : à	DJ>f
% _ #	180~
% _ a	=?aP
% _ added	CKJc
% _ bei	NO_@
% _ bonificación	LNaB
% _ de	C?^M
% _ descuento	9IQW
% _ documento	DWR:
% _ l'assurance	iI8:
% _ la	^<X/
% _ month	@J9k
% _ to	I@_C
% _ with	9NJe
% _ your	=JaG
% _ zero	>e8G
% _ ¤	CG<i
% _ à	;:cI
% a	B@VX
% a month	CLEa
% de	>AYQ
% de bonificación	LNaB
% de descuento	9IQW
% de la	7Im7
% del	;Ko3
% der	MEb=
% des	DBh7
% is	HHCd
% mwst	CHDe
% of	E>m5
% on	4E[^
% p	KMAa
% p a	KMAa
% par	aG1T
% par l'assurance	iI8:
% penalty	AICh
% per	=>VS
% per month	GL=f
% por	_?]0
% receiv	9NJe
% receiv with	9NJe
% resto	>?l4
% resto a	>?l4
% skonto	:BRX
% skonto bei	NO_@
% totale	DWR:
% totale documento	DWR:
% ust	GICc
% van	FCf9
% van de	FCf9
% zu	GFo3
% à	FLCa
: #	P<^N
: # #	^?/W
: # %	W:KO
: # :	&K1~
: # a	3G[^
: # am	:ONg
: # apr	AJGe
: # aug	cIA?
: # dagen	DL<f
: # days	7CQZ
: # de	3>8y
: # december	AL:k
: # días	CM<g
: # ene	EMEa
: # eur	X,d:
: # euro	;F?f
: # feb	?MGd
: # february	+ID{
: # février	^I=F
: # gennaio	:L?i
: # h	JK>e
: # jan	CMIa
: # januari	aI@H
: # január	FJIa
: # janvier	<LGe
: # jour	EI5i
: # june	IMDa
: # kw	DIAd
: # m	9I0u
: # maart	eH;@
: # may	<EAi
: # mese	7GAi
: # on	=MFg
: # pm	@OMb
: # rang	EHEa
: # tage	0HTY
: # to	9LMi
: # x	EK6f
: # zu	FJBa
: # ¤	UTW<
: :	01hG
: : #	<@j6
: _ #	L?TV
: _ %	W:KO
: _ :	(8Te
: _ a	X4RL
: _ account	BKEa
: _ actual	JJ@b
: _ adherido	)DZ[
: _ al	X@V;
: _ am	N[9Y
: _ amount	EdU6
: _ and	EIe>
: _ ante	GHb@
: _ apr	AJGe
: _ attiva	/EPZ
: _ au	8J]S
: _ aug	cIA?
: _ automatique	mO5J
: _ avant	HEe=
: _ año	>JbJ
: _ b	FEHc
: _ balance	Ia@A
: _ bancaria	lM9@
: _ banco	N@WL
: _ bedrag	aL=L
: _ bereit	dL5G
: _ betaald	F9a3
: _ betaalt	[BX;
: _ bij	9Bj9
: _ bis	JKAb
: _ brandt	CDBc
: _ by	.Ll=
: _ caisse	aJC=
: _ can	MOa@
: _ cancelada	DP0b
: _ card	8IJ_
: _ charge	R:NW
: _ compte	;BbD
: _ con	8C@e
: _ county	aGCA
: _ cuota	DNc<
: _ da	@F[M
: _ dagen	DL<f
: _ dal	<_9T
: _ datum	GIk6
: _ days	7CQZ
: _ de	AaOH
: _ debit	aKL4
: _ december	AL:k
: _ del	aG7[
: _ demande	HEd?
: _ der	9?dB
: _ des	?b@@
: _ deve	aB6Y
: _ di	RE7d
: _ direct	lK67
: _ diretto	jM6H
: _ domiciliación	<Gj6
: _ domiciliado	eO:H
: _ dovuto	G@UT
: _ du	^3c0
: _ démarche	WHQ8
: _ días	CM<g
: _ e	IIAa
: _ el	;aTG
: _ ending	XI<P
: _ ene	EMEa
: _ engineer	gJ7<
: _ enroll	6FUR
: _ entro	JJ=d
: _ est	b?;D
: _ eur	X,d:
: _ euro	;F?f
: _ f	GCCa
: _ fattura	8Bh>
: _ feb	>MGd
: _ february	+ID{
: _ for	>A=i
: _ from	4GeJ
: _ février	^I=F
: _ geen	CHaB
: _ geht	4JcR
: _ gennaio	6JHg
: _ h	JK>e
: _ het	GOg=
: _ huésp	QA[<
: _ i	LNa@
: _ im	_GK=
: _ incasso	XCY)
: _ interessi	EH>a
: _ jan	;J<l
: _ januari	aI@H
: _ január	FJIa
: _ janvier	<LGe
: _ jour	BG4k
: _ kein	?G~"
: _ kosten	JIa=
: _ krankenkasse	dN8E
: _ kw	DIAd
: _ la	TaA6
: _ lastschrift	W?TA
: _ le	B:Ge
: _ left	9MJh
: _ lesen	Da@@
: _ life	>k=5
: _ m	aC*T
: _ maart	eH;@
: _ mandato	_KF<
: _ mastercard	FFi2
: _ may	;CN]
: _ mese	6DWW
: _ mit	[?5Z
: _ mokoena	EDCd
: _ n'avez	aEEC
: _ naar	^@W2
: _ nicht	/FSZ
: _ no	0BgK
: _ noch	ILAb
: _ non	8bY/
: _ o	9L7k
: _ ons	AKa@
: _ ontoereikend	E<dA
: _ op	ZE^9
: _ or	BJb@
: _ ou	.Fm@
: _ padre	RBY?
: _ paga	QJ[7
: _ pagar	hD;3
: _ par	Gd"i
: _ pay	TG[>
: _ payment	5Fg?
: _ pays	kDV)
: _ penalty	G8bB
: _ pm	@OMb
: _ postale	;Kh:
: _ preghiamo	IOaA
: _ prima	VMZ?
: _ prélèvement	:Di9
: _ póliza	fE<;
: _ questa	AMf8
: _ rang	EHEa
: _ recibo	2BdN
: _ reken	eC:A
: _ return	?HaQ
: _ risico	?DSQ
: _ salda	=MaP
: _ sans	Hd<C
: _ santa	?KBa
: _ sepa	lL5=
: _ sin	AgP3
: _ somma	X[A?
: _ sort	JMa?
: _ t	X>=Q
: _ tage	0HTY
: _ the	BB8j
: _ titulaire	dH=?
: _ to	gM;?
: _ totale	H]?H
: _ und	WF@T
: _ uw	6En2
: _ ventanilla	>KaJ
: _ votre	DKl3
: _ vous	3?X_
: _ wird	U=XL
: _ wordt	TL]>
: _ x	EK6f
: _ you	:fI:
: _ zero	uA'=
: _ ziekenfond	cL<E
: _ zu	>=6l
: _ ¤	WWV9
: _ è	fB<N
: a	aB5N
: abbuchung	dK>=
: acceptgiro	/;p3
: activo	iK3J
: addebito	qK?4
: addebito diretto	jM6H
: addebito in	fN=?
: adeudo	eN9F
: am	=IHa
: amex	]C^8
: annullata	Fe7H
: annulliert	Ia?I
: annulé	Dk7A
: annulée	Ec;I
: anulada	Gd;I
: au	EJCa
: aucune	WHQ8
: aucune démarche	WHQ8
: automatische	mM4D
: automatische incasso	mM4D
: bankeinzug	zC"3
: bedrag	FI@a
: belastung	aLDB
: belastung ihre	aLDB
: betrag	>=@f
: bezahlt	AOIc
: biscuit	ACBa
: bitte	:9q6
: bollettino	6Im7
: bollettino postale	;Kh:
: bonifico	%CaT
: bonifico bancario	.ER[
: by	>NaD
: c	==7o
: call	:NfJ
: cancelado	<s02
: cancell	H[L:
: card	@Fi=
: cargo	THV:
: cash	:Li8
: chf	A4o4
: chf #	85p6
: chèque	-FjC
: chèque ou	8H^K
: chèque prélèvement	AMdA
: claim	_;Y1
: cobro	E.i=
: current	FK=f
: da	:I_U
: dal	AD<f
: dd	t>@+
: dd #	fM:;
: dec	CJIb
: dec #	CJIb
: declin	CL>b
: declin jan	CL>b
: deduct	bG=A
: deduct at	bG=A
: del	=KCf
: del #	=KCf
: der	?Z;Z
: direct	_JM5
: direct debit	_JM5
: domiciliación	fN=B
: domiciliación bancaria	gN>C
: domiciliazione	aNBG
: domiciliazione bancaria	aNBG
: dr	@CCa
: du	^L0Q
: du #	^L0Q
: débit	NI@a
: débit le	9LS_
: eigen	=CUP
: eigen risico	?DSQ
: el	M7i8
: el banco	N@WL
: el huésp	QA[<
: eliminata	;g5?
: elle	AIf?
: elle vous	@If?
: en	=H[M
: en ventanilla	>KaJ
: enero	8B?h
: entro	ENBc
: es	V=d1
: este	>C_T
: este año	?KeA
: f	DGAd
: f #	DGAd
: facture	aTC8
: factuur	a:R?
: factuur naar	^@W2
: feb	;JEg
: february	BOMa
: february #	BOMa
: fr	aF;B
: fr #	aF;B
: full	BeN9
: fällig	;H@g
: geannuleerd	?j87
: geef	?Lb@
: giro	gN<=
: giulia	eJA:
: grazie	<Kf<
: het	aDGC
: het ziekenfond	cL<E
: iban	:Fp0
: iban :	:Fp0
: ihre	bL6L
: ihre krankenkasse	dN8E
: il	X]1T
: importo	QV@R
: in	<ARd
: incasso	b<K"
: ingetrokken	G^9F
: ja	r?09
: jan	;MJe
: jan #	;MJe
: january	FMIa
: january #	FMIa
: l'addebito	bI9V
: l'importo	lD2F
: l'importo è	gE8F
: l'urssaf	aK@G
: la	m8D?
: la caisse	aJC=
: la fattura	8Bh>
: la preghiamo	IOaA
: la somma	X[A?
: lastschrift	oJ.B
: le	K@ZK
: les	?SUH
: ls	h3T,
: m	f:8=
: machtig	iI9:
: march	@LIb
: march #	@LIb
: mastercard	PLa5
: merci	EJcA
: merci de	EJcA
: mme	:@Ae
: montant	aNB?
: monthly	aK>F
: monthly direct	eL?9
: mp	VKS?
: mp #	VKS?
: mr	ADEb
: mrs	CCDg
: ms	@FEc
: n	,@hM
: ne	EN=_
: nee	)Dv6
: nein	*;u6
: net	BLHb
: net #	BLHb
: neu	6:n3
: next	aHG@
: nil	n576
: no	*OdQ
: no adherido	)DZ[
: non	(?]W
: non attiva	/EPZ
: non deve	eB>A
: none	"9xA
: none #	HF:h
: not	/:Dh
: not enroll	8FRT
: nov	?Je=
: nuria	BACb
: néant	nW.+
: off	.Co6
: offen	=>^W
: office	II<d
: on	dC7I
: online	;Fj8
: overschrijv	-;VV
: paga	aL@G
: paghi	JAf?
: paid	8M_L
: paid by	:McE
: paiement	@LI[
: pay	<L:j
: payment	5ICd
: paypal	H@NX
: payé	gLB7
: per	DPh4
: preventivo	I=>c
: provision	<Cl5
: prélèvement	jIE0
: prélèvement automatique	mO5J
: prélèvement sepa	lM.C
: quota	36[Y
: r	L>C_
: r ¤	BIJb
: rechnung	I4SV
: recibo	gD*_
: recibo domiciliado	dO>I
: remplissez	LJe:
: remplissez le	LJe:
: resta	XIX3
: revers	;m27
: rid	o=(9
: s	[7PH
: s #	a8W8
: saldo	;:n4
: saldo ontoereikend	E<dA
: scan	KNc;
: sdd	lH2<
: sdd mandato	bL>F
: se	NXV6
: see	36Xc
: selbstzahler	.>t.
: sepa	kI3C
: sepa lastschrift	gK7F
: sie	AFHa
: sin	C9>e
: so	3[]A
: so lesen	Da@@
: storniert	Hi9@
: strictly	AEb?
: strictly #	AEb?
: su	a73a
: sì	iJ96
: taken	lH=5
: taken #	lH=5
: tarjeta	[N<S
: this	@Ff@
: ticket	F=e;
: transferencia	"?aY
: transferencia domiciliación	<Gj6
: transferencia recibo	:Ln0
: transferencia sin	AJg>
: u	9BJ^
: un	??L_
: una	ILaB
: uw	_J=R
: ventanilla	?Jd>
: versare	>Ch5
: via	CKCb
: virement	;Ii:
: visa #	[H(W
: visa mastercard	FFi2
: void	<l48
: void #	>f<<
: voor	ZAR7
: votre	FH=c
: votre compte	eO=K
: vous	]EQ>
: vous n'avez	aEEC
: we'll	_J_8
: wird	^C;M
: wohnfläche	?ABe
: yes	^G2a
: you	=GbB
: you can	MOa@
: your	^A2Y
: zelf	@JG]
: zero	R^I.
: zero ¤	S^I%
: ¤	<DbL
: ¤ #	<DbK
: ¤ :	GL>d
: à	-AlC
: überweisung	.?^O
: überweisung kein	EJg;
; _ account	aFO=
; _ are	]E^3
; _ balance	BNaC
; _ de	2Hn@
; _ debe	ELb?
; _ demá	7MiG
; _ else	BMe<
; _ have	MUW>
; _ is	ZV>L
; _ la	C7^U
; _ premium	N[?T
; _ reste	FMh6
; _ resto	DLaC
; _ se	=LaH
; _ zahlen	MFg<
; _ überweisen	KOb>
; a	aD8V
; bitte	ENe>
; copia	dE>>
; de	]_<;
; diese	XF>Z
; el	YDa2
; el resto	DLaC
; everyone	BMe<
; everyone else	BMe<
; het	;HbK
; if	XO^;
; il	Y@Y@
; in	V9FX
; la	@?WY
; le reste	FMh6
; los	7MhJ
; los demá	7MiG
; no	JX@V
; noth	ZV>L
; noth is	ZV>L
; per	;IaI
; please	]VD?
; the	LDh6
; the balance	BNaC
; u	9Qe/
; votre	fFB?
; you	?MaQ
?	*6fe
? _ auf	H>[J
? _ dan	DLs)
? _ de	?IeC
? _ het	?Io-
? _ hoeft	BHn1
? _ in	6Ii:
? _ la	A?r*
? _ sie	GI@a
? bel	DAAb
? betaal	MOa?
? chieda	BKf9
? dan	=Ew.
? dan hoeft	CJc@
? dann	;Hs+
? demandez	HLc?
? regel	GKa>
? regel het	GKa>
? u	KLn1
? votre	9HaO
? vraag	KKc<
? vul	@Kh:
? you	KNe;
a #	8YRM
a # #	"<]e
a # :	ENFc
a # días	UF[=
a # euro	Jg6B
a :	<>:k
a _ #	I,YY
a _ :	+%nL
a _ ;	CJc@
a _ a	;@j6
a _ account	^?Z<
a _ al	Dj2J
a _ and	@=aL
a _ annulée	HaDB
a _ any	LO^@
a _ aplicado	:Mf>
a _ arriva	dF?=
a _ aseguradora	aAO8
a _ automático	XBT=
a _ avvenuto	3CjD
a _ banco	k@G3
a _ bill	@WZ=
a _ by	]F4_
a _ card	EMAa
a _ cargo	-4Sa
a _ carico	?9YS
a _ charge	FJ=d
a _ clínica	fK9B
a _ compañía	@Gh8
a _ con	@JcI
a _ cost	?Jc@
a _ così	Vb<6
a _ cubre	hH8A
a _ cuenta	dBCE
a _ data	UDa:
a _ date	DJn1
a _ de	a:DR
a _ debit	?GaH
a _ debito	n56=
a _ del	N<j7
a _ dell'assicurato	5C]O
a _ dell'assistito	FBd:
a _ dell'azienda	g?=<
a _ dell'ente	jC<1
a _ dell'inquilino	6Ee=
a _ dell'ospite	2Cj9
a _ della	X<GQ
a _ dello	VCX;
a _ di	G=ZK
a _ débitée	cI>G
a _ días	UF[=
a _ e	8<e@
a _ el	_/QU
a _ en	3?cR
a _ entro	JL8g
a _ esta	Bg<5
a _ euro	Jg6B
a _ factura	C>aP
a _ fattura	Ba9[
a _ favor	LaP7
a _ fin	DGd>
a _ for	F]Y9
a _ form	FMbC
a _ gesture	BaQ;
a _ giorno	HJg9
a _ hora	@D[N
a _ il	E=M[
a _ in	@CFd
a _ invoice	7Fg"
a _ l'intero	>GXP
a _ la	Q9f=
a _ le	aDU=
a _ letter	HOc=
a _ los	:_IE
a _ may	K@C_
a _ medicare	YBO=
a _ mese	bJC=
a _ n	E=aF
a _ no	a6VF
a _ non	_L*a
a _ notice	GLAa
a _ o	GEj4
a _ of	5CaT
a _ on	=E^J
a _ one	Be:H
a _ order	?HaC
a _ paga	BHe7
a _ poi	=J[P
a _ por	M<f8
a _ quedan	<CdD
a _ refusée	6CeN
a _ rejeté	@Hi<
a _ ricevuto	<?h9
a _ sa	@MYR
a _ seguro	9Fj<
a _ so	<IXW
a _ suspensión	KJaA
a _ tardar	UE<S
a _ tarjeta	lc&"
a _ terminación	G;a<
a _ to	=>4n
a _ total	^K@N
a _ totale	Ma@K
a _ until	]N?M
a _ vencimiento	fFE3
a _ was	KFc<
a _ with	@GPZ
a _ your	[HT5
a _ zero	u;4)
a _ ¤	D2ZO
a _ à	aDB@
a balance	BFHa
a bien	n?0=
a bill	Dw;H
a bill :	CHd;
a bill medicare	YBO=
a bill your	UHW9
a c	P>9a
a c #	GJHa
a card	>GM[
a card for	NKb>
a cargo	c/IE
a cargo de	k:@:
a cargo del	>0]S
a carico	m+a"
a carico del	_9Z*
a carico dell'assicurato	6EYR
a carico dell'assistito	FBd:
a carico dell'azienda	g?=<
a carico dell'inquilino	6Ee=
a carico dell'ospite	2Cj9
a carico della	Y8HO
a cero	;m:2
a charge	?HhA
a charge of	?IdE
a check for	?Dg<
a cheque	gFD<
a chi	3Kac
a cobrar	GbE4
a complaint	>9aS
a copy	CCcC
a copy of	DCg=
a courtesy	EdN6
a credit	=Me@
a credit of	BBi:
a credito	K9s+
a credito non	bI:D
a cubrir	BBi7
a cuenta	I8l2
a cuenta #	WHZ1
a cuenta :	9;Na
a cuenta del	?Ew'
a cura	^>@U
a debit	aKL7
a debito	UIa<
a debt	HE<c
a demand	Hk<6
a demand for	KaBG
a direct	?GaH
a direct debit	?GaH
a due	?Ik9
a due date	DJn1
a duplicate	GBg8
a débito	XBT=
a débito automático	XBT=
a efecto	<l;6
a estg	II<c
a estg :	II<c
a expiré	IMg9
a favor	Q8e2
a favor aplicado	:Mf>
a favor cubre	hH8A
a favor de	<KQZ
a favor no	8ChD
a favor quedan	@MaJ
a febbraio	ZC=N
a final de	]M?I
a fine	Q9<c
a fine mese	bJC=
a fresh	HaC>
a further	WK>U
a garanzia	FCdA
a gennaio	YD:[
a girar	WCR>
a giugno	C=bE
a goodwill	BaQ;
a goodwill gesture	BaQ;
a house	GD=d
a ingresar	:1XW
a ingresar #	A;l:
a la	bKBI
a la clínica	fK9B
a la compañía	LJ]:
a la cuenta	]H8W
a la factura	C>aP
a la n	E=aF
a la suspensión	KJaA
a la tarjeta	gM=>
a las	U@1k
a las #	7J;m
a late charge	HN@a
a late fee	LH;h
a lei	Y8QH
a los	::?m
a m	?JBi
a mano	@Jd>
a member	>HXV
a miss	MK_>
a mistake	ECcA
a month when	DNh;
a más	VE:R
a más tardar	VE:R
a new	9j6J
a new one	FaAJ
a noi	:DeI
a nombre	@?[O
a nombre de	@?[O
a otro	Ja;M
a pac	o:M)
a pac no	[AX:
a pagamento	.:t5
a pagamento avvenuto	3CjD
a pagamento ricevuto	<?h9
a pagar	D0dK
a pagar #	65aQ
a pagar :	3EGa
a pagar en	5Jk?
a pagar por	aIE;
a pagar zero	qA:(
a pagar ¤	D=i7
a pagare	aEDF
a pagarlo	8?hC
a parte	:F_J
a partir de	BFRa
a pasar	QA;a
a pasar el	QA;a
a payé	aLH?
a penalty	FF<f
a penalty of	JK@c
a petición	=Je:
a petición del	>Jd:
a place	DE>a
a posto	Vb<6
a posto così	Vb<6
a pris	DGd>
a pris fin	DGd>
a quella	>;l3
a ravenna	YS>Q
a read	JMBa
a real	La>C
a real invoice	La>C
a rebate	HKa?
a receipt	aC]8
a receipt and	IHe<
a refund	HKk7
a refusé la	?LdE
a rellenar	EJaH
a rellenar por	EJaH
a request	Wa>G
a request for	Wa>G
a review	JH8i
a réglé	LIi#
a s	FHDb
a saldare	KN<d
a saldo	h<a#
a seguito	M@[:
a seguito di	M@[:
a servi	aDB@
a servi à	aDB@
a spese	VCX;
a spese dello	VCX;
a sponsor	FNb>
a stand	AHc>
a stand order	AHc>
a storno	Mj4J
a storno totale	Ma@K
a su	_VI8
a su aseguradora	aAO8
a su banco	k?H3
a su cargo	-4Sa
a su compañía	<KdG
a su cuenta	_DP0
a su favor	L^E?
a su seguro	9Fj<
a su tarjeta	^d.%
a su vencimiento	fFE3
a suo	G6WQ
a suo carico	A:WR
a tarjeta	Q4a*
a tarjeta :	OE[7
a tarjeta terminación	G;a<
a tax	?Ad8
a tax invoice	?Ag.
a travé	^A?Q
a travé de	^A?Q
a tu	[D<O
a usted	0Cu6
a vat	=Ad2
a vat invoice	=Ad2
a versare	:AIa
a versare l'intero	>GXP
a viern	HMFa
a vista	5@]W
a void	EFc>
a void check	HGaA
a vs	Qj/4
a warrant	GJ?_
a week	YHf1
a zero	0m39
a ¤	R8CZ
a ¤ #	R8CZ
a été annulée	HaDB
a été débitée	cI>G
a été refusée	6CeN
a été rejeté	@Hi<
aalst	?<Bf
aan	J5dG
aan :	<>;i
aan _ balie	U<XE
aan _ en	>LeD
aan _ het	7D]O
aan _ kas	?I]Q
aan _ over	aL^4
aan _ passen	EJb@
aan _ vergo	^a55
aan _ ziekenhui	;Mf?
aan de	bDM@
aan de balie	U<XE
aan de kas	?I]Q
aan een	GJ?a
aan hen	I?p0
aan het	5EiE
aan het ziekenhui	;Mf?
aan huis	;42o
aan maak	ZFR=
aan ons	Q9a4
aan ons en	>LeD
aan ons over	]L@H
aan te	EJb@
aan te passen	EJb@
aan u	3aa7
aan uw	<HTY
aanbetal	H"z"
aanbetal _ #	^>O6
aanbetal ontvangen	2JkE
aanbetal ¤	Z=R7
aanbetal ¤ #	Z=R7
aandeel	9=?j
aangeboden	B^=J
aangerekende	7>eE
aangetekend	?<Bf
aankoop	^Bf.
aankopen	<8=e
aanman	;M.k
aanmaningskosten	,ZZ<
aanmaningskosten _ hoofdsom	G@e:
aanmaningskosten _ we	H=f;
aanmaningskosten geschrapt	IaS;
aanmaningskosten vervallen	FBb=
aanmaningskosten zijn	Fa@?
aanslag	&bf>
aanslag _ #	@1Ra
aanslag _ belastingen	ICHa
aanslag _ heffingen	G>@c
aanslag _ te	5o1E
aanslag gemeentelijke	D:=h
aanslag gemeentelijke belastingen	ICHa
aanslag gemeentelijke heffingen	G>@c
aanslag is	:h5L
aanslag niet	>^Y3
aanslag niet te	Ff4K
aanslag verminderd	ALi5
aanslag vernietigd	4p57
aanslagbiljet	77cL
aanslagbiljet #	@ACh
aanslagnummer	8?Dl
aanslagnummer #	;BIk
aansluit	8KHa
aanvraag	>?b@
aanvrager	k7/L
aanvullend	6:Uf
aanvullende	BMAa
aanvullende verzeker	BMAa
aardga	IHCb
ab	E:]W
ab #	.=Oi
ab _ buchen	AMa>
ab _ erstbeitrag	CMaA
ab _ nicht	CHaA
ab _ nächsten	>McA
ab _ rechnung	?FdD
ab _ selbst	GNaE
ab _ sie	UL[;
ab _ zweiten	JK?a
ab bitte	SKg3
ab dem	:JRX
ab der	AGaE
ab die	ME^:
ab märz	6;Pb
ab sie	gH;=
ab sofort	GNaE
ab sofort selbst	GNaE
abandon	0qE.
abandon _ frai	=k95
abandon de	2s81
abandon de frai	=k95
abandonnée	7s7.
abbiamo	Fa=L
abbiamo _ #	W;YC
abbiamo _ il	fF8I
abbiamo _ la	?4gN
abbiamo _ una	HZU?
abbiamo stornato	E8gC
abbiamo stornato la	E8gC
abbonamento regalo	c>N)
abbuchen	5>aP
abbucher	s05,
abbuchung	^5LE
abbuchung #	x@4&
abbuchung :	LJ@W
abbuchung _ #	i?7=
abbuchung _ ihrem	7LRe
abbuchung _ konto	hI@7
abbuchung _ nicht	>Gk8
abbuchung _ taken	dKD;
abbuchung am	sD1.
abbuchung am #	rE20
abbuchung hat	BJbB
abbuchung hat nicht	BJbB
abbuchung vom	hI@7
abbuchung vom konto	hI@7
abbuchung von	3H]b
abbuchung von ihrem	7LRe
abbuchungsauftrag	U4d"
abbuchungsauftrag _ vor	gG7=
abbuchungsauftrag liegt	aA^"
abbuchungsauftrag liegt vor	gG7=
abbuchungsverfahren	AKcD
abbuonato	4zM&
abbuono	-pV(
abbuono totale	8n78
abend	GDAa
aber	:,Sj
aber auf	J4l:
abfallwirtschaft	@:Dg
abgabenbescheid	DDFd
abgebucht	~%V"
abgebucht _ #	hA5:
abgebucht am	hA5:
abgebucht am #	hA5:
abgebucht werden	<=g<
abgeholt	6CCl
abgelaufen	56t2
abgelehnt	")~"
abgelehnt _ #	:Bn9
abgelehnt bitte	;Hh9
abgelehnt der	CGf=
abgelesen	2K>r
abgelesen #	BEHd
abgerechnet	dC6I
abgerufen	a=Z8
abgesagt	=>g?
abgesagt _ #	IFa@
abgesagt ausfallhonorar	IFa@
abgesagt ausfallhonorar #	IFa@
abgesagte	C=k5
abgesagten	D>i8
abgesagten termin	D>i8
abgesagter	7/~"
abgesagter _ ausfallhonorar	I?d;
abgesetzt	2qV-
abgetreten	?8p.
abgezogen	o-I+
abholung	a4TI
ablage	>dA=
ablage _ nicht	@aIJ
ablage bitte	@aIJ
ablage bitte nicht	@aIJ
ablageexemplar	7q9/
ablauf	@ABd
ablauf des	FF9h
able	>CJa
able to	>CJa
ablesung	0;6s
ablesung durch	4<:o
abmeldung	D=cG
abmeldung nach	D>dA
abn	@FJf
abn #	@FJf
abn # #	@FJf
abn _ #	@FJf
abo _ sich	MF?[
abogada	;B<i
abona	}*T"
abona _ en	QA[<
abona _ licencia	XFO@
abona _ paciente	7Eh9
abona el	IBc7
abona el paciente	7Eh9
abona la	z8=#
abona la licencia	XFO@
abona nada	fE6D
abonada	Wa:0
abonada _ su	<g;=
abonada en	<g;=
abonada en su	<g;=
abonado	U=PK
abonado _ #	TB>O
abonado el	gCB;
abonado el #	gCB;
abonan	TBV>
abonar	=?_N
abonar #	7E[L
abonar # ¤	7E[L
abonar _ #	1ImG
abonar _ factura	BFf7
abonar _ ventanilla	RFU;
abonar _ ¤	7E[L
abonar en ventanilla	RFU;
abonar nada	f>@<
abonarlo	?TaH
abonarlo en	EMaD
abone	+LeI
abone _ factura	?FSS
abone el	DKaA
abone en	>?g;
abone la	@FPV
abone la factura	@HRS
abone por	=Jh<
abonnement	U+PU
abonnement #	<IId
abonnement :	>K6k
abonnement _ #	RE:a
abonnement _ :	[Na;
abonnement _ door	NG]>
abonnement _ à	>Lk:
abonnement is	=E]R
abonnement offert	a<S5
abonnement renouvelé	aN@P
abonné	S?GR
abono	&rj"
abono _ #	/lX*
abono _ de	>k2>
abono _ el	D^@O
abono _ la	Dk99
abono _ ¤	3*s;
abono a	CFd8
abono a #	CFd8
abono aplicado	LJb>
abono de	AjA7
abono de la	Gl49
abono parcial	E<k5
abono por	9Sf3
abono total	Bf:>
abono total de	Bf:>
abono zero	3*s;
abono zero ¤	3*s;
abono íntegro	Fe6B
about	-EHm
about #	DD@d
about _ #	FL?e
about a	LKa?
about our	KEBa
about your	FD>b
above sum	WH]=
abr	BE>f
abrechnung _ dem	[>P9
abrechnung _ die	LDf;
abrechnung _ direkt	GF_=
abrechnung der	@E]L
abrechnung mit	g6K+
abrechnung mit dem	[>P9
abrechnungszeitraum	HKFb
abreise	?=Xa
abril	ZZJ=
absage	C@j6
abschlag	Q><b
abschlag _ #	MD8e
abschlagszahlungen	1:x'
abschläge	H0PZ
abschläge #	;Ej<
abschläge _ wir	?Gj9
abschnitt	G=g8
abschnitt _ für	H=aB
abschnitt bitte	H=aB
abschnitt bitte für	H=aB
absence	9<[X
abteilung	74[a
abtrennen	E=SX
abtrennen _ aufbewahren	JCa>
abtrennen und	JCa>
abtrennen und aufbewahren	JCa>
abtretungserklärung	DGa@
abuela	LA?]
abuela lupe	?CFa
abui	Ee>>
abui _ u	Fc?>
abwassergebühr	DCDb
abwassergebühr vorauszahlung	DCDb
abzgl	9<gA
abzgl gutschrift	J>aC
abzug	4>Ie
abzüglich	/8y+
abzüglich _ vom	7Bk3
abzüglich geleisteter	ECg8
academia	B:Dc
academy	A<?f
acc	?EHf
acc #	?EHf
acc # #	BIJb
acc _ #	BIJb
accept #	F6m2
accept _ #	A=K^
accept and	F_W6
acceptgiro	*9y'
accepté	N0dH
accepté _ #	@:g>
accepté le	B=^H
accepté le #	B=^H
acceptée	6^_/
acceptée _ #	<6o5
accertamento	;ID]
acces	ECBb
accettano	J8m5
accettano assegni	LGe8
accettato	@X]7
accettato _ #	A3k8
accident	WF:Y
accidente	ZJO=
accise	<<Ah
accolta	G7^P
accolto	Br(<
accolto la	Kc9I
accompagné	@Gk8
accompagné _ talon	AGj8
accompagné du	AGj8
accompagné du talon	AGj8
acconti	-0eH
acconti già	:BOY
acconto	/&jE
acconto #	C:ZK
acconto _ #	>JD_
acconto _ il	@F4j
acconto _ versato	<HYM
acconto _ zero	1=p5
acconto _ ¤	^HL8
acconto già	<HYM
acconto già versato	<HYM
acconto ricevuto	9Mk6
acconto versato ¤	^HL8
acconto ¤	1=o7
acconto ¤ zero	1=p5
accordé	8VaA
accordé _ #	>CXW
accordé le	>CXW
accordé le #	>CXW
accordé pour	H[Z;
accordée	;lD-
account #	CG;m
account # #	3T@d
account :	a71S
account _ :	E]<L
account _ and	HKf9
account _ are	J_F@
account _ at	?e@?
account _ be	kC7B
account _ full	VS=P
account _ gave	bOC@
account _ in	aPO0
account _ month	@NaJ
account _ of	5Lg@
account _ the	bEJE
account _ us	[HR;
account _ ¤	/D(t
account and	JTg3
account balance	&E4p
account balance ¤	'E+s
account by #	GLDb
account clos	.ig"
account ending	G:9b
account ending #	G:9b
account for	7;Me
account for #	ANMa
account from	MDa@
account from #	MDa@
account has	DNc@
account in full	VS=P
account is in	YQV2
account j	a?AC
account no	J@>c
account number	>UaA
account number and	HKf9
account number are	J_F@
account of	?YMP
account of #	IaV>
account office	FgG8
account on	nFI2
account on #	bBT9
account on the	iJC:
account or	@KaF
account to	G_L@
account up	MO@a
account up to	MO@a
account will	lC7>
account will be	lC7>
account with	]FN>
account with us	[HR;
account within	IAb@
account within #	IAb@
account you	bOC@
account you gave	bOC@
account ¤	FMBa
account ¤ #	FMBa
accountant	>ND^
accreditato	AJe:
accredito	3tY"
accru	JL?c
acct	I;=b
acct #	4=?p
acct # #	<EIh
aceptación	FaQ<
aceptada	f/O-
aceptado	0^GN
aceptado no	Fi7:
aceptamo	@J@a
aceptamo efectivo	@J@a
acequia	?=Bd
ach	_Jb4
achat	i47E
acht	@AKa
achter	:?Cd
achteraf	47^O
achteraf betalen	>9UT
achterberg	FFBa
achterhaald	=X^2
achterstand	>?ST
achterzijde	:CdL
acompt	A:bF
acompte	<4UZ
acompte #	aHN?
acompte # ¤	bLQ-
acompte _ #	=>RW
acompte _ :	1<UW
acompte _ ¤	bLQ-
acompte de	BCl5
acompte de #	BCl5
acompte du	IHGb
acompte du #	IHGb
acompte versé	-:U]
acompte versé :	3>q5
acorn	@?Dd
acqua	;@Ai
acquedotto	B@Cc
acqui	LJf;
acqui à	LJf;
acquitte	w46.
acquitté	ac72
acquittée	w%P"
acquittée _ #	k@@7
acquittée le	k@@7
acquittée le #	k@@7
acquittée par	o<.:
acreedor	<Hi9
act	193u
act #	:?;k
act _ #	?FBe
acting	:]<Y
action	jKW,
action _ be	DbC?
action requir	e8?B
action will	DbC?
action will be	DbC?
activado	yA%2
active	s79/
active :	jE4A
active : #	cL;D
active _ #	hG5=
activity	CCDb
activo	t>02
activé	>b8Y
acto	>BVY
actual	4+bT
actual #	IFAa
actual :	II:f
actual _ #	GI?e
actual read	A=l5
actualización	E;Ec
acudir	:KaW
acuerdo	B[8T
ad	0Z^C
ad addebitare	AGaE
ad uso	Ck2;
add	;BIi
add _ #	GI;e
add ¤	GI;e
add ¤ #	GI;e
addebitare	>CeB
addebitata	v5I"
addebitate	b=Z,
addebitati	k@K&
addebitati _ carta	aM?C
addebitati sulla	aM?C
addebitati sulla carta	aM?C
addebitato	iBN.
addebitato _ bolletta	aHEC
addebitato _ carta	m@4E
addebitato _ conto	R@X@
addebitato _ suo	cK@F
addebitato in	]DP<
addebitato nella	aI@F
addebitato nella bolletta	aI@F
addebitato su	n@.H
addebitato su carta	n@.H
addebitato sul suo	cK@F
addebiteremo	hEQ5
addebiteremo il	fK<E
addebiti	;8<g
addebiti _ conto	@AGa
addebiti in	@AGa
addebiti in conto	@AGa
addebitiamo	gMD6
addebito	jQE)
addebito #	oB?2
addebito # #	bKCB
addebito :	y>2&
addebito : #	dLJ<
addebito _ #	k?0A
addebito _ :	TBb/
addebito _ a	EDg0
addebito _ banca	aKCA
addebito _ c	QFU6
addebito _ carta	P;W5
addebito _ conto	W;IN
addebito _ dalla	9Im7
addebito _ del	SKX>
addebito _ il	OFa=
addebito _ in	gF>8
addebito _ insoluto	9Di9
addebito _ lsv	cI>B
addebito _ non	TH?Z
addebito _ riuscito	<CgD
addebito _ sepa	QFa8
addebito _ su	qK-K
addebito _ sul	cOL<
addebito al	eKD=
addebito al #	eKD=
addebito automatico	jCD2
addebito automatico :	BCd1
addebito automatico su	lK2K
addebito diretto	[;=M
addebito diretto lsv	cI>B
addebito diretto non	8ILa
addebito diretto sepa	QFa8
addebito il	_IT:
addebito il #	_IT:
addebito in	];?O
addebito in banca	aKCA
addebito in c	QFU6
addebito in conto	Z;9U
addebito non	<CgD
addebito non riuscito	<CgD
addebito respinto	=Aj2
addebito respinto dalla	EMf8
addebito sdd	V<NK
addebito sdd del	SKX>
addebito sdd il	iI>>
addebito sdd insoluto	9Di9
addebito sepa	?J<e
addebito su	G:a0
addebito su carta	N;Z6
addebito su conto	GF]=
addebito sul	]EM;
addebito sul conto	WIS:
added	[9HO
added _ your	p<J'
added to	m;C6
added to your	p<J'
additional	?G>e
addres	LL>c
adeudado	eCKG
adeudado en	hL?<
adeudará	fJ@9
adeudará _ la	aKF?
adeudará en	fJ@9
adeudará en la	aKF?
adeudo	rUG%
adeudo _ mandato	aFGA
adeudo directo	VEY;
adeudo domiciliado	aL?I
adeudo en	e@K;
adeudo sepa	X=_1
adeudo sepa mandato	aFGA
adeyemi	FAHa
adherido	^=GF
adherido _ débito	dBG:
adherido a	XBT=
adherido a débito	XBT=
adherido al	iK4F
adherido al débito	iK4F
adherite	?Jc@
adherite _ débito	?Jc@
adherite al	?Jc@
adherite al débito	?Jc@
adhiérase	7Hl>
adhiérase _ débito	7Hj@
adhiérase al	7Hj@
adhiérase al débito	7Hj@
adhérent	>AaV
adhérent _ n'ont	BJaD
adhérer	C?d>
adhérer au	C?d>
adhérez	5Bk9
adhérez au	:De=
adicional	;>He
adjuntamo	OE_>
adjuntamo _ de	FEaC
adjuntamo copia	FEaC
adjuntamo copia de	FEaC
adjustment	(Tl;
adjustment :	G_?H
adjustment _ zero	41m=
adjustment and	D:r,
adjustment note	HaR:
adjustment ¤	41m=
adjustment ¤ zero	41m=
admin	:9Gf
administración	S:0k
administración :	BGJa
administración _ finca	DGEa
administrador	:9=j
administratie	,RaE
administratiekosten	99[S
administratiekosten _ ¤	HIaA
administratif	FF@a
administration	;QaH
administration charge	@ZWA
administrative	a?W<
admise	CdO8
admission _ #	]HS8
admission ¤	]HS8
admission ¤ #	]HS8
admiten	J;NY
adre	SY:S
adresse	;B>f
adressera	HBaB
adressez	@<SX
adressez vous	@=O[
adressée	jF:8
adressée au	a@L<
adressée à	aB>F
aduana	I]=F
adult	<B@e
advance	6FUY
advance _ #	?NIa
adverse	e9E<
advice	HA=d
advocaat	W@BY
aeroportuali	H<WX
af	gNV%
af _ #	aA7H
af _ de	9_LG
af _ rekenen	=D]P
af _ schrijven	PEa6
af _ u	[C]6
af _ uw	kA76
af op	O@OQ
af op #	XF>L
af op de	7EWV
af te	K4j9
af te rekenen	=D]P
af te schrijven	PEa6
af van	Lk0,
af van de	Ge67
af van uw	bNN?
afbetalingsplan	HE<b
afdel	?:Ac
affitto	3BbP
afgeboekt	wt#"
afgeboekt _ #	t8?+
afgeboekt _ de	dF>A
afgeboekt _ oninbaar	BaE@
afgeboekt als	BaE@
afgeboekt als oninbaar	BaE@
afgeboekt van	m<89
afgeboekt van de	dF>A
afgebroken	9<n2
afgegeven	]CR7
afgelast	A^P7
afgelopen	:>r*
afgerekend	{.=&
afgerekend _ uw	hC=8
afgerekend bij	k@66
afgerekend met	dA8>
afgerekend via	hC=8
afgerekend via uw	hC=8
afgeschreven	qFC1
afgeschreven ;	EHaC
afgeschreven _ #	aLE@
afgeschreven _ creditcard	cI@@
afgeschreven _ nl	cHF?
afgeschreven _ uw	hE<9
afgeschreven op	bKE?
afgeschreven van	x<2,
afgeschreven van creditcard	cI@@
afgeschreven van nl	cHF?
afgeschreven van uw	hE<9
afgesloten	35?q
afgesproken	WB>P
afgetrokken	;Eh<
afgevoerd	FDJa
afgewezen	('~)
afgezegd	65u.
afgezegd :	IFh8
afgezegd : ¤	JGg9
afgezegd _ in	:;f=
afgezegd _ ¤	JGg9
afgezegde	?;v)
afgezegde afspraak	E?i2
afgifte	EJa=
afgifte van	EJa=
afhoud	a;L9
afhoud _ het	a;L9
afhoud van	a;L9
afhoud van het	a;L9
afiliado	_>K3
afloss	9@Aj
afreken	K@^L
afreken servicekosten	ICa<
afrekenen	6=l9
afrekenen bij	A?g;
afschrijv	~8Q"
afschrijv #	jJQ3
afschrijv :	aIA@
afschrijv : #	aIA@
afschrijv _ #	v@G%
afschrijv _ uw	jK7E
afschrijv in	bLJ;
afschrijv op	fJ<A
afschrijv op #	fJ<A
afschrijv van	Q:QM
afschrijv van #	OG^@
afschrijv van uw	jK7E
afschrijven	B?gD
afschrijven is	DLn0
afsluit	?<aD
afspraak	97t4
afspraak ¤	JFa@
afspraak ¤ #	JFa@
after # #	:J5u
after # april	QGa9
after # days	KGd=
after # february	SL>W
after # january	P@VN
after # march	aL=G
after # th	dMM;
after _ #	CBLb
after _ :	;FXO
after _ april	QGa9
after _ date	HK;e
after _ february	SL>W
after _ january	P@VN
after _ march	aL=G
after _ payment	GNl4
after _ th	dMM;
after _ the	EH>d
after _ ¤	7JQS
after credit	@a=O
after each	hI?7
after it	XLa=
after that	ED-o
after that the	GI@b
after the	@CSZ
after this	SB<a
after week	JNa>
aftrek	;@l9
aftrek _ uw	=LaF
aftrek van	=FfA
aftrek van uw	=LaF
afvalstoffenheff	F0Sa
afvalstoffenheff #	@>>i
ag	558p
ag #	DCHd
again	P>LV
again !	KKa?
again #	;IHg
again _ #	bE7J
again on	eH8G
again on #	gI9C
against	ua+,
against _ credit	bCAA
against _ invoice	aPE<
against _ on	a<FA
against invoice	=m45
against the	e;J;
against the credit	bCAA
against your	p.;7
agb	FAc<
agence	=9Ig
agence de	ECEa
agencia	F6Eg
agencia :	QA[<
agencia : el	QA[<
agencia _ el	O?ZC
agency	g42U
agent	K;Aa
agenzia	M;2n
agevolata	B>>f
aggiornamento	IE;d
aggiungono	IFc=
aggiuntivo	BDCb
agm	;IHh
agm _ #	?JJe
agosto	^YB<
agotado	-;s.
agre	<79r
agreement	F;?h
agreement #	BIGb
agreement # #	BIHa
agreement _ #	?DDd
agréé	>HZN
agua	*6Wj
ahead	=aJG
ahead so	GfB8
ahora	9BfK
ahorre	:;bK
ahorro	]K@N
ai	?OQV
ai _ del	Ii4Q
ai _ dell'art	C@UR
ai _ di	@A>e
ai _ fiscali	I2mB
ai fini	GJZ?
ai fini del	Kj5H
ai fini fiscali	I2mB
ai genitori	a;BK
ai sensi	C@UR
ai sensi dell'art	C@UR
aid	UX-L
aid _ :	7c2I
aide	aPU)
aide _ partielle	@Ge<
aide _ totale	c?;C
aide juridictionnelle	a<a7
aide juridictionnelle partielle	@Ge<
aide juridictionnelle totale	c?;C
aide sociale	]CM>
akela	C>@g
akkoord	:+hD
aktiv	v3(-
al #	KX5Z
al # #	Q>=[
al # %	IiF7
al # aprile	?HBd
al # de	.@>t
al # gennaio	FJ?d
al # giugno	JLDa
al _ #	K<Ha
al _ %	IiF7
al _ :	0fP?
al _ ?	GIj4
al _ a	V=a=
al _ aprile	?HBd
al _ automático	MFe.
al _ con	9Li;
al _ crediti	C?b>
al _ de	@IKa
al _ del	1:V^
al _ della	X7PN
al _ delle	MKh:
al _ di	=aW5
al _ e	O=XL
al _ el	W>RC
al _ gennaio	FJ?d
al _ giugno	JLDa
al _ het	<@[T
al _ il	BEaB
al _ la	=8_Q
al _ no	1aHO
al _ o	<IZT
al _ per	XZK4
al _ por	^KQ8
al aan	ZLT6
al banco el	UH?R
al betaald	[;=O
al cliente	Bi6F
al cobro	h[93
al cobro por	eLC;
al dar	ADdD
al dar de	ADdD
al de	@FL]
al débito	OF^9
al débito automático	OF^9
al día	UK;^
al final	?fA;
al final no	?fA9
al fondo	BMbB
al hospital	iH;2
al ingreso	@MQT
al mes	NJa9
al mese	IId<
al momento	bV@7
al museo	;BVU
al netto	HHi;
al paciente	>BYV
al pagamento	^CR,
al pago de	VIW?
al patrocinio a	VCX;
al recupero	BY]:
al recupero crediti	C?b>
al ritiro	UHV=
al sistema	A@YS
al solito	aHA@
al taller	aGD=
al van	;Eh<
al vencimiento	hH98
al verrekend	;<j6
al versamento	;Gk=
alarm	BE>e
albergo	h97K
alcantarillado	DEEa
alcanza	;Hi<
alcanzó	8Gj=
alcun	c_/:
alcun pagamento	Va<C
alcun versamento	eX5>
alcuna	IIf;
alegacion	9_JF
algemene	@;?d
algemene voorwaarden	@;?d
alguna	[[;J
alicante	CHLa
aliquota	>CeA
all	JP4a
all _ kindly	JMa@
all of	ZIZ@
all right	bLJ=
all'agenzia	c8J)
all'incasso	W]@7
all'incasso _ la	_L@F
all'incasso di	?_H:
all'incasso presso	_L@F
all'incasso presso la	_L@F
all'inquilino	fCF8
all'isee	<f9<
all'ufficio tributi	DId=
alla	d2]6
alla _ assicurazione	AIaD
alla _ automatica	[L^7
alla _ del	ACbE
alla _ di	S>VJ
alla _ il	DId=
alla _ malati	<KdJ
alla _ rata	<LaL
alla _ restano	>KaC
alla _ sociale	ZFP?
alla banca	>Fj:
alla banca il	DId=
alla cassa	PHd>
alla cassa automatica	[L^7
alla cassa malati	<KdJ
alla cena	ZFP?
alla cena sociale	ZFP?
alla compagnia	aLV?
alla famiglia	XDX7
alla famiglia restano	>KaC
alla fonte	OKY>
alla scadenza	kD?.
alla società	dF:?
alla sua assicurazione	AIaD
alle	3*Uh
alle #	?GAh
alle _ is	HH?^
alle _ zahlen	CJg;
alle _ überweisen	9LfC
alle anderen	7Jj?
alle anderen überweisen	9LfC
alle ineen	AAaB
alle poste	@LXP
alle scadenze	KHf9
alle übrigen	CJg;
alle übrigen zahlen	CJg;
alleen	G-lD
alleen _ automatische	?NNU
alleen _ informatie	[]<:
alleen als	F*]]
alleen de	;BbJ
alleen ter	aY99
alleen ter informatie	[]<:
allegata	27?o
allegati	N>9d
allegato	W<=a
allen	PA9a
allgemeine	<6^X
allgemeine haftpflichtversicherung	GEDb
allo	P#S^
allo _ del	A6ZS
allo studio	Z19a
allotment	?;@j
allotment #	GDIa
allow	4^CV
allow #	HK?^
allowance	6J=f
almansa	;@Gf
almeno	>>_D
almeno #	KFAa
alor	4]OP
alquiler	B@7j
alquiler _ contador	DE=d
alquiler del	DE=d
alquiler del contador	DE=d
already	J;aM
already _ by	?NdG
already _ please	JJi7
already _ your	KMg4
already been	]HT6
already paid	4FQ[
already paid please	JJi7
already pay	?NdG
already pay by	?NdG
als	=YVG
als #	@=N[
als # stunden	IEa@
als _ bezwaar	KJa<
als _ stunden	IEa@
als _ verzonden	EbG8
als de	:2lA
als gegenstandslo	@XMM
als het	;>YW
als niet	EbG8
als niet verzonden	EbG8
als oninbaar	BaE@
als privatperson	FDd=
als u	:5aU
als u bezwaar	KJa<
alsnog	DFaC
also	R;/f
alta	1;hL
altdorf	DBHc
alte	@9R^
altijd	a;<U
altre	8D_R
altri	K6MY
altri _ entro	>G[O
altri canali	=D]O
altri eredi	^AL:
altri versino	BKaD
altri versino entro	BKaD
altrimenti	GH<e
altro	LaY4
alumna	>A?h
alumna :	CGHa
alumno	a96e
alumno :	:FXa
alway	DH?d
am #	UUP=
am # #	VK:R
am # :	]I=I
am # auf	a?DJ
am # des	eB<=
am # eingezogen	cGF?
am # februar	iF@<
am # nicht	@Dj8
am # und	<LDh
am # vielen	YNb6
am # von	_I6L
am :	^E@H
am _ #	[=*a
am _ :	aBV?
am _ auf	a?DJ
am _ des	eB<=
am _ eingezogen	cGF?
am _ februar	iF@<
am _ für	fGC7
am _ mit	RLa<
am _ nicht	>Dl7
am _ tag	OCa;
am _ teil	a=S0
am _ teilnehmen	UMR@
am _ und	<LDh
am _ vielen	YNb6
am _ von	eH6F
am abbuchungsverfahren	AKcD
am besten	DC@c
am fälligkeitstag	mC=2
am lastschriftverfahren	K=d4
am lastschriftverfahren teil	a>P2
am monatsersten	fNJ9
am none	>D@i
am none #	?E@i
am pay	6E9p
am pay #	6E9p
am taken	q@90
am taken #	q@90
amalgamat	DEEc
ambiente	HJGa
ambulatorio	@?Gb
amend	7hK6
amende	44ZO
amende _ :	CF@b
amende forfaitaire	BCAb
amende forfaitaire :	DFBa
amende majorée	FFCa
amende minorée	ED8j
amex	[?VC
amis	N9VK
amis _ le	SDZ4
amis randonneur	SDZ4
amis randonneur le	SDZ4
amm	C@Fc
amministrazioni	BCGa
amministrazioni condominiali	BDHa
amount #	79Fr
amount :	?A8k
amount : ¤	@C9i
amount _ #	49Fr
amount _ :	Nc"K
amount _ be	qF@3
amount _ by	ZB>R
amount _ due	B:T[
amount _ in	EX@P
amount _ owe	=HbC
amount _ owed	aH;V
amount _ pay	<J=f
amount _ refund	f9>E
amount _ your	]DS=
amount _ ¤	V+RN
amount and	CaS8
amount credit	;q5-
amount due	U/Ca
amount due :	KB*e
amount due ¤	a9RA
amount enclos	DBAa
amount enclos ¤	DBAa
amount of	@e7>
amount owing	c7:K
amount owing ¤	k=>2
amount paid	,6_P
amount paid ¤	-5^P
amount payable	a56V
amount payable by	_F@F
amount shown	Y@XA
amount still	NIg9
amount to	j@6G
amount to be	qIE/
amount to pay	>JBb
amount to your	dDAG
amount was	f9>E
amount was refund	f9>E
amount you owe	=HbC
amount you owed	aH;V
amount ¤	A@Cf
amount ¤ #	A@Cf
ampa	a2V;
amrani	>>>g
amt	X5EP
amtsgericht	?;;l
an	N@]I
an _ abgetreten	F>f?
an _ bitte	Ja@B
an _ krankenkasse	aAAH
an _ of	6>fH
an _ praxi	VE]9
an _ rezeption	jI>5
an den	X2TE
an der	d>>M
an der rezeption	jI>5
an die	J1aH
an einem	KC>d
an estimate	HaV-
an ihre	Y>^6
an ihre krankenkasse	aAAH
an invoice	@n2<
an patient	-Fl<
an sie	6Xg5
an sie bitte	Ja@B
an uns	^D[1
an unsere praxi	VE]9
anbei	<:De
anche	11Qf
anche se	B8aL
ancora	;%y=
ancora _ il	BHh5
ancora da	EFd;
ancora dovuto	H7m4
and	FKIa
and #	>C<r
and # #	BMJc
and # april	@HGd
and _ #	I?K^
and _ :	<8Ka
and _ any	LDe>
and _ april	@HGd
and _ are	6@^O
and _ be	UaK?
and _ been	F]K>
and _ bill	ZVQ=
and _ by	>GAf
and _ fee	fX<4
and _ fees	K=O_
and _ first	eNK;
and _ for	Ze<6
and _ fresh	JaE?
and _ full	JaR7
and _ have	Gg;=
and _ is	@JDc
and _ it	SId9
and _ letter	M_?F
and _ may	HC<d
and _ miss	:BSU
and _ never	KK_>
and _ number	I_?J
and _ of	FHFc
and _ on	L@C]
and _ pay	aM?Q
and _ penalty	L_=O
and _ refund	ECm2
and _ remain	HFaC
and _ run	aLED
and _ send	ML_?
and _ since	GJc>
and _ supplement	YBO=
and _ this	J9dE
and _ up	@JCd
and _ us	?^a8
and _ was	@Ii6
and _ with	DG<h
and _ write	JGf:
and _ yet	LJe;
and _ your	IYa:
and _ ¤	5C[V
and a	@V>_
and a fresh	JaE?
and account	J_F@
and account number	J_F@
and allow	KJaA
and are	BZ]:
and bank	;GDa
and claim	BHg:
and claim the	IMaA
and cover	aIF@
and credit	@6bH
and credit :	E<UQ
and credit since	GJc>
and do	DMa?
and has	?aHL
and has been	F]K>
and have	BeC?
and i	GLGa
and includ	HNBa
and includ #	HNBa
and interest	HL=c
and is	R9?f
and it	:=cJ
and it was	AIi4
and keep	KKc@
and mail	JM9f
and may	?G_L
and never	:A[M
and never miss	:BSU
and not	BX;W
and not a	LbC7
and our	?[GR
and owe	JdA=
and pack	:@Bf
and paid	aI<O
and pay	S<NU
and pay this	B;YS
and payment	JKd:
and remov	E@Dd
and return	@EOX
and return this	DGbC
and return with	HJ6h
and save	@Ke9
and save ¤	DNd>
and send	FEl3
and should	Ha?D
and should be	Ha?D
and the first	eNK;
and the full	JaR7
and then	WF@R
and this	Bd:N
and void	EbB?
and we'll	Q?<b
and will	iQL3
and will be	YI];
and you	6aXB
and you are	<Hi6
and you have	Ge=>
and your supplement	YBO=
ander	Q:HX
ander _ u	FMbE
andere	=AYU
anderen	I@dE
anderen _ bitte	:KdE
anderen überweisen	9LfC
anderen überweisen bitte	=LbF
anderkonto	a7UE
andernfall	EC9h
androhung	FEBa
andré	BCBb
anfahrt	>_AM
anfrage	E<<e
angabe	GD<h
angabe der	IG9g
angaben	DB<e
angeben	;6Mb
angekommen	?=P[
angelastet	XH@X
angenommen	5-q2
angeordnet	LJ?a
angeordnet werden	LJ?a
angerechnet	7<l3
anhang	CF=c
anil	CBFb
animal	===h
anke	>CCg
ankündigung	HI@a
anlage	:;;i
anmeldung	D?7k
anmietung	]DM?
anmietung vorgelegten	_F@G
anneli	E:9j
annexe	B=@d
anni	2.TW
annika	:>Bj
anno	F<Fe
anno #	DLHa
anno a	XK;X
anno scolastico	@JaA
annual	@@Fh
annual _ :	EI?a
annual _ instruction	XLY:
annual debit	XLY:
annual debit instruction	XLY:
annual fee	HH@a
annuel	VA]>
annuelle	>8Kc
annuelle est	:KbJ
annulation	D;i9
annule _ remplace	F/s<
annule et	F/s<
annule et remplace	F/s<
annuleren	JBi6
annuleren _ tot	LIb>
annuleren kan	LIb>
annuleren kan tot	LIb>
annuleringskosten	6)nI
annuleringskosten #	?3jA
annuleringskosten # %	A4t'
annuleringskosten _ #	H>f<
annuleringskosten _ %	A4t'
annuleringskosten ¤	H>f<
annuleringskosten ¤ #	H>f<
annulla	I2s9
annulla _ sostituisce	J4q:
annulla e	J4q:
annulla e sostituisce	J4q:
annullamento	=/{%
annullamento :	JGaG
annullamento : #	JGaG
annullamento _ #	IDdD
annullamento _ autotutela	MG]?
annullamento in	MG]?
annullamento in autotutela	MG]?
annullata	:]P>
annullati	LBf9
annullato	;x1-
annullato _ autotutela	EgB7
annullato dal	Id>E
annullato e	Ba@H
annullato in	EgB7
annullato in autotutela	EgB7
annulliert	?v0(
annulliert #	@l<1
annulé	5^T:
annulé _ de	J:fB
annulé _ mandat	FaDD
annulé _ non	IRZ1
annulé et	Kh:;
annulé la	N?h=
annulé le	AAs%
annulé par	BYY8
annulé par mandat	FaDD
annulée	;{@3
annulée _ remplacée	J^@I
annulée avant	Jb?@
annulée et	J^@I
annulée et remplacée	J^@I
année	TU*a
another	@DdI
another method	EOd>
another way	>Hm6
anpassen	9Ek6
anrufen	C;4l
ans	[P7P
anschlus	HK>d
anschluss	H?c?
ansonsten _ sie	LOb=
ansonsten überweisen	LOb=
ansonsten überweisen sie	LOb=
answer	D>M^
ante	+Eaa
ante _ #	*9Se
ante _ día	CGd?
ante _ envío	Le;B
ante _ la	EGk6
ante _ sat	GaDC
ante _ vencimiento	LMf9
ante de	:=aI
ante de la	EGk6
ante del	+GUa
ante del #	*9Nj
ante del día	CGd?
ante del envío	Le;B
ante del vencimiento	LMf9
ante el sat	GaDC
anteil	H4Ib
anteil :	=ENZ
anteil : #	=ENZ
anteil _ #	=ENZ
anteil an	:Eg:
anteilig	57h>
anteilig _ #	57g@
antelación	DCbE
anterior	""dj
anterior :	KLBa
anterior _ #	?JFe
anterior _ ¤	01kE
anterior zero	21s,
anterior zero ¤	21s,
anticipada	J@g=
anticipada :	KBd?
anticipato	D;aM
anticipato _ #	KDb?
anticipato ¤	KDb?
anticipato ¤ #	KDb?
anticipo	R-^F
anticipo _ #	bC=C
anticipo _ ¤	,2iK
anticipo zero	.3v*
anticipo zero ¤	.3v*
anticipé	F?QW
anticipée	IGi9
antigua	:MdE
antrag	:5p8
antrag _ der	B>g;
antrag auf	H=f:
antwoord	G>?c
antérieur	-%fa
antérieur :	2,r7
antérieur : zero	2,r7
antérieur _ zero	2,r7
anual	L:Ca
anual _ su	^K@J
anual de	]E=R
anual de su	^K@J
anula	?@t:
anula _ sustituye	F9j@
anula el	KBcA
anula la	C<cK
anula y	F9j@
anula y sustituye	F9j@
anulación	AL^+
anulación _ la	HaJB
anulación de	A=l*
anulación de la	HaJB
anulada	<yE,
anulada _ #	IBg;
anulada _ aviso	D>Na
anulada _ duplicidad	Na@L
anulada _ la	LP^<
anulada _ meno	GFa@
anulada _ oficio	GaCE
anulada con	GEe=
anulada con meno	GFa@
anulada de	GaCE
anulada de oficio	GaCE
anulada el	GAg:
anulada la	Lb?E
anulada por	Lk5E
anulada por duplicidad	Na@L
anulada sin	@:]V
anulada sin aviso	D>Na
anulado	?VY)
anulado por	?dG:
anwalt	XC@U
any	.<Z^
any _ by	LNBa
any _ or	LM;d
any _ paid	LNd9
any _ return	NOe;
any _ to	ILaD
any branch	@L@e
any time	?A@f
anyone	DJFa
anyth	n?<<
anzahlung	+"qG
anzahlung #	02cF
anzahlung _ #	VA[9
anzahlung _ ¤	/3iJ
anzahlung vom	VA[9
anzahlung vom #	VA[9
anzahlung zero	24t(
anzahlung zero ¤	24t(
ao	KFAa
aov	aIT:
août	H<YN
apart	0/m<
apartado	ACDd
aparte	B>YV
apertura	F>Fa
apertura _ expediente	H@G^
apertura de	H@G^
apertura de expediente	H@G^
apl	RFZ<
apl est	SFX>
aplicada	8&},
aplicada _ a	H;hB
aplicada saldo	I=aF
aplicado	N7UN
aplicado :	ABGa
aplicado : #	HLb?
aplicado _ #	HLb?
aplicado _ de	UGW:
aplicado _ pagar	cFC<
aplicado a	7BeB
aplicado por	^A0d
aplicado vale	UGW:
aplicado vale de	UGW:
aportación	@Le?
apoyo	:=j:
app	X7MQ
app scannen	BG<c
apparecchio	]YC=
appartement	>;9q
appartement #	ABGf
appartient	IIa@
appartient de	IIa@
appeal	6eY3
appeal _ been	GZW8
appeal _ the	JAd=
appeal has	FYV:
appeal has been	GZW8
appel	1ISa
appel _ #	59bJ
appel de	>UPP
appel du	B=e>
apple	x85'
appli	BaPA
appli :	LKa?
appli : ¤	LKa?
appli _ your	>IeA
appli _ ¤	LHb>
appli after	IM?a
appli to	:FjA
appli to your	>IeA
applicano	LK?a
applicata	BCk6
applicati	KK>_
application	,;aR
application _ financial	J[<R
application for	<IM[
application for financial	J[<R
applicato	U=c4
apply	M;3k
apply _ you	@I_I
apply _ your	aL?C
apply for	IF:e
apply to you	@I_I
apply to your	aL?C
appointment	:9t6
appointment #	JLe;
appointment _ #	ILl3
appointment _ charg	9<h>
appointment are	9<h>
appointment are charg	9<h>
approv	]aM5
approv #	mG84
approv # :	mG84
approv _ #	FZ?J
approv _ :	mG84
approv and	@b:R
approv at	GZ?I
approv at #	GZ?I
approval	eb66
approvare	9bS7
approvare in	DaT9
approvato	<?WU
appuntamento	A@bG
appuntamento _ in	IBd<
appuntamento disdetto	IBd<
appuntamento disdetto in	IBd<
apr	NJ8Z
apr #	WO;M
apr # #	:GBk
apr _ #	7FBo
apr jun	2>Fk
apremio	=<UX
april #	T=;Y
april # #	8AAn
april # :	4MFn
april # ¤	3LHn
april _ #	2>=u
april _ :	4MFn
april _ to	<b<N
april _ ¤	HKAc
april's	JOd;
aprile	aGL@
aprile #	FD9h
aprile _ #	/==q
aprobada	CEFa
aprobada en	CEFa
aprobado	bFD=
aprobar	3c_2
aprè	C@XT
aprè _ #	ABbB
aprè _ :	a;S0
aprè _ de	9FaO
aprè le	<9i?
aprè le #	ABbB
aprè mutuelle	6Io7
aprè mutuelle :	6Io7
aprè paiement	Z9^(
aquí	?WB[
arbeidsloon	G??e
arbeidsongeval	V@a7
arbeit	<=Ce
arbeitgeber	t5J"
arbeitgeber _ den	[HV7
arbeitgeber _ die	RDa4
arbeitgeber führt	_J@G
arbeitgeber führt den	_J@G
arbeitszeit	=S8Z
arbeitszeit #	A:Ce
arbeitszeit # std	DAIa
arbeitszeit _ std	DAIa
archiv	<o66
archiv _ pas	Ca>E
archiv ne	Cb>E
archiv ne pas	Ca>E
archivado	>kA7
archiviato	4x0*
archiviato nessuna	>i=7
archivio	@lB8
archivio non	Ih8C
archivo	>q=5
archivo no	Df:B
are	?8Li
are _ #	?Z=X
are _ be	@L]K
are _ due	K<c@
are _ enroll	8EaE
are _ for	aM>R
are _ from	7<l5
are _ in	^7];
are _ liable	?EcB
are _ on	?FAd
are _ to	4DN_
are _ up	A^T<
are accept	JNd9
are added	@I^F
are added to	@J^F
are charg	48hN
are charg in	8;m;
are enroll	fF8=
are enroll in	fF8=
are exempt	;=e=
are in	BHCd
are includ	=Ld?
are made	G^V:
are not	T;JV
are not enroll	8EaE
are now	7C^L
are on	FI@b
are payable	?HWP
are payable by	EMb>
are paying	^GM<
are paying the	^GM<
are requir	BOJa
are requir to	BOJa
are shown	[SH>
are shown for	[W>@
are still	D9aK
are still due	K<c@
are to	@L]K
are to be	@L]K
are ¤	@GCf
are ¤ #	@GCf
area	ACIa
aren't	E>PZ
around	QC;]
around #	]H@T
arrangement	ZH:T
arrear	8=Ka
arrear _ #	EFaB
arrear _ ¤	FNaC
arrear of ¤	FNaB
arrear ¤	FFb?
arrear ¤ #	FFb?
arreglo	<ABe
arretrati	05lJ
arretrati _ zero	07q4
arretrati ¤	07q4
arretrati ¤ zero	07q4
arriendo	=;[X
arriv	5<S_
arriv _ #	?MLd
arriva	b?6N
arriva solo	dF?=
arrivata	:d4V
arrive	5T0^
arrivo	6_DI
art	<7?t
art #	4;-|
art # :	@I;g
art _ :	@I;g
articl	ML;d
article	:U?[
article #	<VBW
article # #	I@Mb
article _ #	H@La
artikel	>UQM
as _ #	<FEi
as _ :	DCEa
as _ by	HIk4
as _ courtesy	EdN6
as _ from	@N^K
as _ goodwill	BaQ;
as a	6iO6
as a courtesy	EdN6
as a goodwill	BaQ;
as bill	H8j8
as of	7IYV
as of #	BJJb
as soon	=A]M
as soon as	=A]M
as the	:c>Q
as usual	eF=E
as you	WN?S
as your	GEaB
ascenseur	?DGd
ascensor	,5Aq
ascensor #	>I=f
ascensor no	BBdH
asegurado	8:s2
asegurado #	GMaD
asegurado # ¤	GMaD
asegurado :	6D^R
asegurado _ ¤	@Mi8
aseguradora	W6BV
aseguradora :	.DVd
aseguradora el	kHI7
ash	BCGa
asilo	Y::O
asistencia _ gratuita	DCb?
asistencia jurídica	DCb?
asistencia jurídica gratuita	DCb?
asistencia se	GIaG
ask	<@Ie
ask _ bank	^LL=
ask _ for	J]W9
ask _ to	DH<e
ask for	>:Gd
ask the	KM@a
ask you for	J]W9
ask you to	DH=e
ask your	]IL@
ask your bank	^LL=
asked	S8?[
asked _ to	@LBa
asked for	YA:P
asked us to	@LBa
asociación	:g9D
asociada	aK@M
aspetta	@JXO
assegni	LGe8
assegno	::p/
assegno tornato	@?h7
assemblea	BX:W
assenza	BBg>
assenza _ riscontro	HKb?
assenza di	BBg>
assenza di riscontro	HKb?
assess	U+=_
assess value	;5Dm
assessment	?DAi
assessment #	A@Fe
assessment _ #	BDId
assessment _ your	PCU?
assessment from	QCW8
assessment from your	QCW8
assessment is	BbDB
assicurata	BAFa
assicurazione	f6N9
assicurazioni	9<@h
assistance	OcD>
assistenza	CQ@X
association	76Bl
associativa	cI@B
associativa _ addebitata	aKCC
associativa viene	aJBD
assolta	?BVR
assolta _ modo	?EZL
assolta in	?EZL
assolta in modo	?EZL
assunta	EAAc
assur	CDDa
assuranc	;A<i
assurance	75Jm
assurance _ :	?I_G
assurance nous	UIW>
assureur	mF:1
assuré	ca)G
asume	h7;B
asume la	gDA5
asunto	8>3m
asunto :	<A4i
así _ la	DFe:
así que	4^VA
así que la	DFe:
at	JAJa
at #	LK,k
at # #	EJAb
at # %	BT4a
at # :	?NGf
at _ #	G>G_
at _ %	@T3]
at _ :	?NGf
at _ branch	KM@_
at _ by	bG=A
at _ end	aL@D
at _ in	REc;
at _ moment	DNb@
at _ office	XJ@R
at _ on	;HEg
at _ post	GGh:
at _ request	BO_>
at _ the	IaN=
at _ three	IMc=
at a	@K9i
at any	@GM[
at any post	LLf:
at least	@JXO
at least three	IMc=
at reception	?E]K
at source	f>a-
at source by	bG=A
at the	R?NW
at the end	aL@C
at the moment	DNb@
at the office	XJ@R
at the time	INd=
at your	<=XW
at your request	G>_J
at ¤	O?MR
at ¤ #	O?MR
atelier	A?Ed
atención	:>@i
atención al	?A8i
atención de	EH@a
atender	B@SX
atenderá	oC1=
atenderá _ recibo	gE9@
atenderá el	cG=B
atenderá el recibo	cG=B
atentamente	?:Ag
att	?CBa
attach	<PKX
attach _ void	HGaA
attach a	HDd=
attach a void	HGaA
attachment	SK]:
attachment _ earning	SK]:
attachment of	SK]:
attachment of earning	SK]:
attend	3AeL
attendiamo	7>^Z
attendiamo _ suo	:B^T
attendiamo il	8?X_
attendiamo il suo	:B^T
attendu	3h6O
attendu _ #	ADDb
attendu le	ADDb
attendu le #	ADDb
attente	2[b,
attente de	7aY2
attesa	/8r0
attesa di	CEaA
attestation	AGf>
attestato	JF?]
attiva	a4?T
attiva :	TL9^
attiva _ domiciliazione	HIa>
attiva _ prossima	?J_L
attiva _ utilizzare	eF?8
attiva dalla	:Hg@
attiva dalla prossima	?J_L
attiva la	HIa>
attiva la domiciliazione	HIa>
attiva non	UCO<
attivata	?BaV
attivato	ZYG0
attivato _ domiciliazione	dB@2
attivato _ in	?LcI
attivato l'addebito	9JhF
attivato l'addebito in	?LcI
attivato la	dB@2
attivato la domiciliazione	dB@2
attivazione	D:aR
attivazione _ #	1BeK
attivi	7EaQ
attivi _ domiciliazione	?GhA
attivi l'addebito	@KKY
attivi la	?GhA
attivi la domiciliazione	?GhA
attivo	d1JB
atto	FC9g
attract	HH>f
au #	ADHa
au # #	9QSV
au # février	DFHa
au # janvier	=G:j
au _ #	6OM]
au _ :	I?TU
au _ automatique	8In2
au _ avant	HH@a
au _ de	@cHD
au _ des	@aJ@
au _ février	DFHa
au _ janvier	=G:j
au _ montant	ZE]8
au _ par	k>8@
au _ préautorisé	9Bf?
au _ tard	@IId
au _ votre	TLW@
au bailleur	[>R?
au bailleur :	>CeB
au cabinet	aAV4
au cabinet votre	GNa@
au capital	>IIc
au capital de	>IIc
au client	G?a<
au delà	;<Ef
au delà de	JLaA
au débit	Z?W7
au débit de	eI:D
au débit du	bJA@
au débit préautorisé	9Bf?
au guichet	:?aE
au lieu	RHa@
au lieu de	RHa@
au locataire	OAa8
au logement	>FXQ
au loyer	D]M=
au loyer de	D]M=
au moin	KJ@a
au nouveau	ZE]8
au nouveau montant	ZE]8
au plus	@IId
au plus tard	@IId
au prélèvement	NEa*
au prélèvement automatique	8In2
au recouvrement	=Ng2
au recouvrement de	CXZ<
au réseau	CDFa
au solde	Da?@
au titre	Vb<9
au titre des	BcC<
au trésorier	>Fe@
au verso	4FaT
au zoo	K^@F
aubry	a=>F
auch	)(Qh
auch _ die	JEi5
auch _ im	;Gu&
auch bar	BEDa
auch für	GCaC
auch wenn	BJc>
auction	CKLa
aucun	/j[8
aucun _ attendu	HaE?
aucun _ enregistré	@;g8
aucun _ n'est	6jR.
aucun avoir	EBf8
aucun escompte	JDd9
aucun escompte n'est	JDd9
aucun frai	JN?a
aucun paiement	<cA?
aucun règlement	Uf99
aucun règlement attendu	HaE?
aucun versement	RZ4V
aucune	^R6Q
aucune _ n'est	fV1L
aucune _ à	QC?W
aucune démarche	^A>S
aucune démarche n'est	lE6:
auf	(eLR
auf #	D5aT
auf # ¤	E8bI
auf _ #	Zc79
auf _ forderung	EUV8
auf _ ist	?Q@]
auf _ konto	87Qa
auf _ mahngebühr	J4l:
auf _ rechnung	a>V?
auf _ rückseite	P?YG
auf _ schreiben	AE>b
auf _ vom	MDaB
auf _ wunsch	ECc=
auf _ zeit	D@Ea
auf _ ¤	6cI@
auf antrag	B<_G
auf das	?[<U
auf dem	8<aR
auf dem konto	@DTT
auf den	-aES
auf der	M3dF
auf der rückseite	P?YG
auf die	._^6
auf die forderung	EUV8
auf die mahngebühr	J4l:
auf diesem	AB=d
auf einmal	G>7k
auf es	@RCY
auf es ist	@RCY
auf firma	SFZ:
auf ihre	54[^
auf ihren	BAf>
auf ihren wunsch	ECc=
auf sie	YC?Y
auf unsere	HB=d
auf unserem	>BDd
auf wunsch	4Fu*
auf zero	:i77
auf zero ¤	:i77
aufbewahren	@0eI
aufgehoben	(zV"
aufgehoben die	Ib:E
aufgehoben eine	Ga?D
aufgehoben und	H/q4
aufgerechnet	r661
aufgrund	h?:;
aufnahme	@AGg
aufnahme #	CGJb
aufs	5j::
aufs haus	:kB5
aufschiebende	?;ZM
aufschiebende wirkung	?;ZM
auftrag	:LPX
auftrag _ ausgeführt	JcA<
auftrag nicht	JcA<
auftrag nicht ausgeführt	JcA<
auftraggeber	7@k:
auftraggeber bitte	HCa@
aug	[A>J
aug #	[A>J
august #	KB4f
august # #	CGJb
august _ #	AEEd
aunque	>=bI
auprè	?=VU
auprè du	DD:e
aura	SD@R
aura _ le	SD@R
aura lieu	SD@R
aura lieu le	SD@R
aus	hMJ3
aus _ #	H+m;
aus _ abrechnung	F^@G
aus _ erlassen	Ic:E
aus _ letzten	DFbC
aus _ nicht	@f?>
aus dem	c6Q;
aus den	HJEa
aus der	FR:b
aus der letzten	DFbC
aus kulanz	&h[(
aus kulanz erlassen	Ic:E
aus unseren	@BF_
aus wird	>7[P
ausdruck	?l</
ausfallhonorar	.+v5
ausfallhonorar #	IFa@
ausfallhonorar # ¤	IFa@
ausfallhonorar _ #	9BEa
ausfallhonorar _ ¤	IFa@
ausfallhonorar für	E>e;
ausfertigung	fC6D
ausfüllen	=Fh<
ausfüllen und	>Gi7
ausgebucht	*z=*
ausgebucht _ #	7jX3
ausgebucht _ machen	Dd><
ausgebucht am	9k76
ausgebucht am #	9k76
ausgebucht und	Ai7:
ausgebucht und machen	Dd><
ausgeführt	GO?a
ausgeführt am	6<Di
ausgefüllt	9Bn/
ausgefüllt _ an	?Ie;
ausgefüllt zurück	?Ie;
ausgefüllt zurück an	?Ie;
ausgeglichen	l?N(
ausgeschlossen	@IWN
ausgestellt	8iY.
ausgleich	?^c+
auslagen	a05G
ausscheiden	@Be?
aussi	=>8k
austritt	>^V;
auswei	;@Ci
auszug	=@^R
auszug _ den	HJEa
auszug aus	BC@a
auszug aus den	HJEa
authorisation	[AW=
authority	S4+a
authoriz	[:a=
authoriz _ :	OFa9
authoriz _ of	eMF<
authoriz debit	TDb3
authoriz debit :	FGa=
authoriz payment	fKH8
authorize	:Li>
auto	>1Kh
auto #	WF9R
auto _ :	X;U0
auto _ on	gNE:
auto collect	QD[+
auto collect :	QD[+
auto pay	[=a"
auto pay :	aDN3
autobú	S?WK
automatic	bBEF
automatic _ on	cNH?
automatic payment	^KV4
automatic payment on	cNH?
automatica	O?UP
automatically	V?X@
automatically _ the	eLA>
automatico	e9V)
automatico :	RC]3
automatico : no	6Dl3
automatico _ #	oH;3
automatico _ carta	cK:I
automatico _ conto	kK5G
automatico _ no	6Dl3
automatico con	OF9[
automatico dalla	cI>=
automatico non	4Go3
automatico per	8CgE
automatico su	lK2K
automatico su conto	iK5K
automatique	b=BJ
automatique !	=Ke?
automatique : #	MOa?
automatique : non	0AYY
automatique _ #	ZMY9
automatique _ non	0AYY
automatique _ pas	eG;B
automatique et	KGa=
automatique ne	eG;B
automatique ne pas	eG;B
automatiquement	cECF
automatisch	O;TS
automatisch _ ?	EJf8
automatisch afschrijven	<JaI
automatisch betalen	CIaC
automatisch betalen ?	EJf8
automatisch bezahlt	aLAB
automatische _ :	AHc6
automatische _ is	8Hl2
automatische incasso :	AHc6
automatische incasso is	8Hl2
automática	[D=S
automáticamente	yJ(8
automáticamente _ su	jM6E
automático	i%g"
automático !	?LaD
automático :	d:?I
automático : no	K=MW
automático _ #	qG+:
automático _ de	B:fH
automático _ no	K=MW
automático _ tarjeta	QCU=
automático _ terminada	[K?I
automático a	W?R6
automático a su	pH0J
automático a tarjeta	MBX:
automático cbu	[K?I
automático cbu terminada	[K?I
automático con	gK6B
automático con tarjeta	[O>L
automático dado	B:fH
automático dado de	B:fH
automático fue	DGbD
automático vto	bM:I
automático vto #	bM:I
automático y	:Gp1
autopay	k(y"
autopay :	6AeB
autopay : not	8FRT
autopay : off	5Fh:
autopay _ #	T>g3
autopay _ begin	GMaA
autopay _ for	eF9>
autopay _ never	@EZI
autopay _ not	a;IO
autopay _ off	"7eH
autopay _ on	pC42
autopay and	>D]F
autopay and never	@EZI
autopay do	j@7/
autopay do not	j@7/
autopay is	T4MO
autopay is off	'9[Q
autopay is on	oC43
autopay off	/8m6
autopay on	m;O.
autopay payment	cMS4
autopay schedul	pA13
autopay schedul #	hG=:
autopay schedul for	eF9>
autopay will	XL^;
autopay will begin	GMaA
autor	^?X4
autorisez	DJc>
autorización	b^H"
autorización #	j?F&
autorizado	PFa8
autorizza	:Cp3
autorizza il	EGg:
autorizzata	a;K<
autorizzato	Q>g:
autorizzazione	aED@
autorizzo	AGaC
autorizzo _ banca	AGaC
autorizzo la	AGaC
autorizzo la banca	AGaC
autotutela	?TZA
autotutela respinta	F@b@
autr	0;jO
autr _ :	<Ml6
autr client	HMb>
autr client :	HMb>
autre	=AaJ
autre avis	KE<e
autumn	:<8n
autumn term	FJEa
aux _ de	=aV;
aux dépen	J0k1
aux frai	@]P;
aux frai de	@]P;
außerordentlich	?B<e
av	6OIe
available	36Ji
available in	DB?b
available to	E:<g
avance	XAZ8
avance _ :	aK@G
avance _ refusée	DFa@
avance immédiate	YDU=
avance immédiate :	aK@G
avance immédiate refusée	DFa@
avant	?ETW
avant _ #	1AWa
avant _ aucun	Jb?@
avant _ date	FJf>
avant l'échéance	I[@Q
avant la	?HYL
avant la date	KNg8
avant le	<>]Q
avant le #	0AX[
avec _ de	BD6h
avec _ document	G=aG
avec la	BKbB
avec le	[?;Z
avec vos	_6Y;
avec vos document	G=aG
avec votre	h?M0
avenu	Ee?:
avenue	Gc<J
aver	aGE<
avería	D9VX
avez _ entre	L@cB
avez _ le	PAY3
avez _ réglé	ICaI
avez choisi	TFQ:
avez choisi le	VFO;
avez déjà	ICaI
avez déjà réglé	ICaI
avez réglé	L@cB
avez réglé entre	L@cB
avez une	aGJ;
avis	HG+n
avis _ contravention	?N@[
avis _ est	T=@Z
avis _ prélèvement	r>=%
avis d'échéance	6LJZ
avis de	[S,T
avis de contravention	?N@[
avis de prélèvement	r>=%
aviso	[8HQ
aviso _ #	BA9g
aviso _ cobro	;>>e
aviso _ de	o<12
aviso de	I3-s
aviso de cobro	;>>e
aviso previo	m:/9
avoid	@A5n
avoir	GkO"
avoir _ #	EL_?
avoir _ a	@i9?
avoir _ av	Gc@A
avoir _ de	FbA>
avoir _ sur	<dCA
avoir _ ¤	@"vJ
avoir déduit	GCaG
avoir n	Bm6:
avoir n a	Kb=E
avoir n av	Gc@A
avoir pour	B<l8
avoir total	4r44
avoir total sur	<dCA
avoir zero	@"vJ
avoir zero ¤	@"vJ
avon	]A6V
avril	S:9W
avril #	N@;W
avv	A=Eg
avvenuto	,AnA
avviene _ #	]GQ6
avviene in	PJ_;
avviso	=b=R
avviso _ #	=CEi
avviso _ e	F>m3
avviso _ in	DhE:
avviso _ pagamento	:7<j
avviso annulla	KCb?
avviso annulla e	KCb?
avviso annullato	DfE9
avviso annullato in	DhE:
avviso del	D@J]
avviso di	4G3i
avviso di pagamento	:7<j
avviso pagopa	a>W9
away	NA3f
ax	m@=3
axle	FBHa
axs	CJ<e
ayant	=[[A
ayuda	2?^V
ayuntamiento	cL+Y
ayuntamiento _ el	b<E@
ayuntamiento _ esta	eE=?
ayuntamiento asume	g9C6
ayuntamiento de	65;p
az	T27]
az #	a@?H
azienda	8NF^
aziendale	W?_7
azul	>DV[
años	>:=i
aún	?FbA
aún no	?FbA
b	II8f
b #	aC<P
b :	@F@e
b : #	BFDb
b _ #	H>=i
b _ withheld	JK[?
b premium	JK[?
b premium withheld	JK[?
b v	^[9<
ba	5>fI
baas	aFK<
baas _ de	aFK<
baas betaalt	aFK<
baas betaalt de	aFK<
back	8?Rb
back _ #	<X?a
back _ credit	IDd>
back _ your	RFh+
back by	GJEa
back from	WG^.
back from your	WG^.
back into	JDc?
back on	=CFe
back to	?I[O
bacs	r&43
bad	B<;j
badge	P?e?
badge _ désactivé	EKaA
bags	<EAh
bailleur	XaB.
bailleur :	>CeB
bailleur : #	>CeB
bailleur _ #	>CeB
bailleur et	fK7E
bailleur renonce	?h:9
baja	-jEJ
baja _ #	8v67
baja _ :	B=@e
baja _ el	?EMa
baja _ la	=e@H
baja comunicada	KBh8
baja de	L^;a
baja el	?_IG
baja el #	Gd6N
baja en	<gR+
baja en la	@aR:
baja por	LaCA
baja tramitada	>:aV
bajío	CBAc
bakker	@=Cf
balanc	7@Hf
balanc _ for	@JHa
balanc payment	9EBf
balanc payment for	@JHa
balance :	G<L]
balance : ¤	G<L]
balance _ #	->]Z
balance _ by	Gd>>
balance _ due	J?L[
balance _ from	AFdB
balance _ low	@Gk5
balance _ now	CEf;
balance _ on	TJg2
balance _ pay	>@hA
balance _ payable	@>k5
balance _ this	PZ;P
balance _ to	6?m5
balance _ zero	Z4LU
balance _ ¤	TEAa
balance after	7F_L
balance by	IJ;h
balance by #	IL@e
balance clear	HeC;
balance clear by	HeC;
balance due	Y2GW
balance due ¤	b>&a
balance forgiven	Ah=7
balance in	EH>c
balance is	G>fC
balance is now	CEf;
balance is your	IMc;
balance nil	ZYC=
balance now	>[e/
balance now payable	@>l4
balance on	RO@T
balance owing	>>=f
balance remain	?Fl8
balance remain from	AFdB
balance to	O>^F
balance to pay	>@hA
balance too	@Gk5
balance too low	@Gk5
balance ¤	O2VV
balance ¤ #	%>aW
balance ¤ zero	a4LT
balie	U<ZB
balie van	DKb<
ball	EEJa
banca	W9_=
banca _ #	e:8E
banca _ ha	CKj6
banca _ la	dG>>
banca _ non	fJ<D
banca a	WEV;
banca ci	>IbB
banca e	>Kk6
banca il	]7NC
banca il #	a88H
banca l'addebito	bK?G
banca non	KNa@
bancaire	]?]2
bancaire #	KHa5
bancaire _ été	CIaA
bancaire a	CIaA
bancaire a été	CIaA
bancaire ou	?LNa
bancaire à	aJBF
bancaria	q<?@
bancaria :	Q=NP
bancaria : no	3E^K
bancaria : non	/EPZ
bancaria _ attiva	aL2a
bancaria _ no	3E^K
bancaria _ non	/EPZ
bancaria attiva	bL?A
bancaria en	bMC>
bancaria è	WH[=
bancario	_6RB
bancario finanziario	>AAc
banco	b0Z=
banco :	a?W9
banco ;	?KaF
banco _ #	P4]F
banco _ :	?H^D
banco _ con	]JJ@
banco _ devolvió	9F[W
banco _ devuelto	7G[Q
banco _ día	kK?;
banco _ el	Af7=
banco _ enero	]DU8
banco _ este	bD@D
banco _ ha	5>S[
banco _ no	KDl(
banco _ siempre	bCAE
banco a	jJ7=
banco como	eC=C
banco como siempre	bCAE
banco el	M?WM
banco el #	@<aU
banco el día	kK?;
banco en	eBM3
banco ha	7G[Q
banco ha devuelto	7G[Q
banco junto	cL@?
banco junto con	cL@?
banco me	=Cg>
banco no	]6c4
banco nos	1<Q_
banco nos ha	5>S[
bancomat	V?DX
bancomat _ ritiro	aJEA
bancomat al	aJEA
bancomat al ritiro	aJEA
bancontact	{0=1
bancontact _ #	s@F.
band	<;Ii
band d	DCHa
banda	]7S3
bank	Q9ZQ
bank #	c=5F
bank # #	]>;J
bank :	@CcG
bank _ #	J8aH
bank _ :	=M>d
bank _ build	@Mi@
bank _ customer	h>:8
bank _ de	T>IQ
bank _ die	HMd=
bank _ do	d?A;
bank _ einbehalten	bCH6
bank _ on	hMF5
bank _ or	AK;f
bank _ our	?EaH
bank _ please	@JMa
bank _ scannen	BG<c
bank _ to	9HUa
bank _ ¤	GOe>
bank a ¤	GOe>
bank account on	aNM9
bank and	JNb?
bank app	BF;d
bank app scannen	BG<c
bank detail	>BHa
bank die	CN?a
bank draft	i5T,
bank draft customer	h>:8
bank draft do	d?A;
bank gelieve	KN^?
bank gestorneerd	?KdD
bank hat	HMd=
bank hat die	HMd=
bank heeft	6Am5
bank nicht	5Bo;
bank on or	IM:^
bank op	PG^=
bank op #	PG^=
bank or	BNcI
bank or build	BNcI
bank refus	;G_L
bank sent	@K:g
bank teruggeboekt	?KdB
bank to	@McB
bank transfer :	>NBa
bank transfer to	ANGc
bank turn	UHf2
bank voert	gB<8
bank voert de	eD>9
bank will	CI@g
bank will pay	cMAA
bank zurückgegeben	<KfE
bank zurückgewiesen	9MfJ
bankeinzug	z(h"
bankeinzug #	aER7
bankeinzug :	7@f=
bankeinzug : nein	8Bc@
bankeinzug _ #	k;A4
bankeinzug _ nein	8Bc@
bankeinzug _ sie	GIa@
bankeinzug _ wir	JLg8
banker	]IR>
banker for	]IR>
banker's	aHQ9
banker's order	aHQ9
bankgebühr	B;SS
bankomat	eL<D
bankspesen	IDf:
bankverbindung	4:Na
banque	M@WL
banque _ le	SGX9
banque _ versera	gI<?
banque le	9HFb
banque le #	9HFb
banque nous	aAV3
banque nous versera	gI<?
baobab	G@Ea
bar	^?BP
bar _ am	rJI+
bar bezahlt	{GA#
bar bezahlt am	rJI+
barn	@?Cd
barra	?ERU
barzahlung	=FL[
base	,T=W
base all'isee	<f9<
base imponible	C?Fd
base rate	@EAe
basislastschrift	m?:4
basislastschrift mandat	eFC:
basisschool	=?Df
basisschool de	=?Df
basisverzeker	<=Bd
basso	5:hD
basta	H9SZ
battery	BDGc
bau	[CU<
bay	F4cX
baz	A>Dd
baño	?V>U
be #	?B@m
be # #	>EDj
be _ #	IB9g
be _ :	hI:=
be _ at	?L<k
be _ automatically	J=_0
be _ before	?MOa
be _ by	UG:a
be _ debit	aNV=
be _ first	IMb=
be _ for	*P^V
be _ from	WGa>
be _ if	JKaC
be _ in	W62a
be _ on	oF?:
be _ online	IMBa
be _ our	DIDc
be _ over	ANKa
be _ the	KIAa
be _ this	EbD<
be _ through	]KT>
be added	BF<d
be cancell	DCl=
be cancell if	MLk4
be charg	m^I)
be charg for	Ca]5
be charg on	hMC9
be claim	fIV9
be clear	GMDa
be collect	_D[3
be collect by	aM:J
be collect from	?GaJ
be collect on	dNQ8
be collect through	YNa<
be credit	?JaJ
be credit to	?JaJ
be debit	yE5.
be debit :	cLB?
be debit on	aNI?
be deduct	_JR:
be deduct from	_JR:
be disconnect	HMDa
be draft	oH?3
be draft from	bMAB
be draft on	hMH9
be in	AHEf
be issu	NNAa
be paid	8GgK
be paid by	LHBd
be paid first	IMb=
be paid in	9JGf
be put	OJ?]
be refund	BEaI
be sent	;>7m
be taken	QXY9
be taken on	lI78
be used	CDi8
be used for	CCh8
be withdrawn	bKN7
beachten	AW;Q
beanstandungen	F>o1
beat	8=>j
beatriz	B7;j
beca	Z1f1
beca _ #	W7f.
beca _ :	cJC?
beca _ comedor	NDZ8
beca comedor	ZBO?
beca comedor #	ZBO?
beca de	NDZ8
beca de comedor	NDZ8
beca denegada	>Bd<
beca no	GKh7
because	37Hf
because _ card	HMaA
bed :	aFZ7
bed _ #	6Jg;
bedankt	Y=:X
bedankt !	eJ==
bedankt voor	K?D^
bedenktijd	>fa,
bedenktijd opgezegd	IaK>
bedrag	G?fJ
bedrag #	BFFc
bedrag _ #	92^X
bedrag _ afschrijven	GIc@
bedrag _ automatisch	dL=L
bedrag _ de	>NbI
bedrag _ niet	?GXV
bedrag _ nog	IDa?
bedrag _ nu	BCb?
bedrag _ onder	>Ah<
bedrag _ op	eI:I
bedrag _ overmaken	EMc>
bedrag _ te	bI;K
bedrag _ u	bCK>
bedrag _ uw	CId=
bedrag _ van	aGDH
bedrag _ verschuldigd	A=n1
bedrag _ via	NJ_=
bedrag _ ¤	@AWX
bedrag af	nH74
bedrag er	7HcH
bedrag in	^M>Q
bedrag is	E8eC
bedrag is nu	BCb?
bedrag niet afschrijven	GIc@
bedrag over	7=Ed
bedrag rond	=LaY
bedrag rond de	>NbI
bedrag staat	@?j5
bedrag staat nog	IDa?
bedrag te	<?Q[
bedrag van	6V]M
bedrag van uw	>Ke?
bedrag van ¤	@AWX
bedrag vóór	>K_H
bedrag vóór #	>K_H
bedrag wordt	bHJ@
bedrag wordt automatisch	dL=L
bedrag wordt niet	?Hc@
bedrag zelf	>KcG
bedrag zelf overmaken	EMc>
bedrag ¤	;3dE
bedrag ¤ #	;3dE
bedragen	2cKD
been	WW?N
been _ against	aCBJ
been _ and	ShD7
been _ by	N^P9
been _ for	Q:9^
been _ from	d<V.
been _ in	OV>V
been _ off	2aRD
been _ this	JFa>
been _ to	i3>F
been accept	G_?M
been added	]GL<
been approv	?=@f
been cancell	@^Y5
been charg	]XU&
been charg to	cHC>
been credit	8^a?
been credit in	;cGN
been deduct	SEa6
been deduct from	SEa6
been in	aHG?
been invoic	bGA>
been paid	E<=h
been paid in	Y@CU
been receiv	BDBa
been replac by	DTa<
been set	aCBJ
been set against	aCBJ
been supersed	Db@E
been supersed by	Db@E
been taken	XQY/
been taken from	aB?J
been taken off	:Wc3
been waiv	=g?6
been written	CZ@R
been written off	CZ@R
bees	CBEa
before	@M;k
before #	C[5^
before # #	>FFm
before # april	GcC<
before # january	GZ;T
before _ april	GcC<
before _ is	KOc>
before _ january	GZ;T
before then	HD@a
before we	JJFa
before you	?DDb
befreit	=aa<
befreit _ von	EDd=
befreit nicht	EDd=
befreit nicht von	EDd=
befreiung	?Vg-
befreiung _ der	B^R?
befreiung _ rundfunkbeitrag	G?g8
befreiung von	B^R?
befreiung von der	B^R?
beförderungsentgelt	?bU8
begin	6@Je
begin #	>EIc
beginn	N;D_
beginn #	BGGc
begint	;C;h
begleichen	H>ZM
begleichen _ #	INAc
begleichen _ bitte	MNb=
begleichen _ die	ELaC
begleichen _ direkt	]EU.
begleichen bis	HM@d
begleichen bis #	INAc
begleichen sie	>GcE
begleichen sie bitte	MNb=
begleichen sie die	ELaC
begleicht	hE8K
beglichen	_]=-
beglichen _ #	BfN+
beglichen am	Dg1.
beglichen am #	Dg1.
begrot	7]Y4
begrot _ #	A7f>
begunstigde	?DJd
behalf	LFa>
behalve	2DjC
behandel	A3Wa
behandel _ bij	[JO@
behandel niet	?Cj7
behandlung	66Dp
behandlung _ #	?ECe
behandlung am	BKLa
behandlungskosten	1ARa
beheer	W=PK
beheerder	[>?K
behind	K?<c
bei	-8qO
bei _ #	CFd?
bei _ abholung	aCN7
bei _ am	8CfN
bei _ bank	^L>Y
bei _ berechnen	CJ=d
bei _ bis	GL6k
bei _ durch	aAW1
bei _ ist	@>i2
bei _ mit	]JJ6
bei _ nicht	.Em<
bei _ vorgelegten	_F@G
bei _ zahlung	CL;e
bei _ überweisung	HL>a
bei abholung	QEb9
bei allen	UE>Z
bei anmietung	]DM?
bei anmietung vorgelegten	_F@G
bei bankeinzug	EHm2
bei den	Y^@;
bei der abholung	aCN7
bei der überweisung	IM@_
bei entlassung	YHP=
bei erteiltem	;JG^
bei ihrer	a8PB
bei ihrer bank	bMF@
bei lieferung	aC7E
bei lieferung am	CL@d
bei mir	CL<d
bei rückfragen	IH@]
bei teilnahme	?NbJ
bei teilnahme am	?NbJ
bei uns	L1NZ
bei verspäteter	@E=d
bei zahlung	=INa
bei zahlung bis	NN;d
bei zahlungsverzug	<CBc
bei zahlungsverzug berechnen	CJ=d
bei überweisung	CIl3
beihilfe	;:p2
beihilfestelle	PbO5
beiliegend	a;4^
beiliegendem	6;Bi
beiliegenden	>EZI
beim	cBCD
being	Q?6a
beitrag	NU=X
beitrag #	2P]J
beitrag :	@I>e
beitrag _ #	JO1e
beitrag _ das	DCHa
beitrag _ dem	?LH_
beitrag _ ist	C<XO
beitrag _ nicht	>Y^3
beitrag _ sie	aC;a
beitrag _ von	h@?6
beitrag _ wir	N>YN
beitrag für	SQ5W
beitrag für das	DCHa
beitrag von	EC8i
beitrag von #	WD<b
beitrag von dem	?LH_
beitrag wird	_Y88
beitrag wird von	aDCD
beitragseinzug	Z=<V
beitragsforderung	?g<:
beitragsfrei	+~4"
beitragslauf	aN@L
beitragsnummer	6><k
beitragsrechnung	8V2d
beitragsrechnung zur	G@Ga
beitragsrückerstattung	U:_1
beitragsrückerstattung _ es	[AN<
beitragsrückerstattung verrechnet	[AN<
beitragsrückerstattung verrechnet es	[AN<
beitragssatz	=?:h
beiträge	06a]
bekannte	?AUX
bekannte konto	?DVV
bekannten _ abbuchen	?LH_
bekannten konto abbuchen	?LH_
bekommen	e@:?
bel	77;n
bel ons	>CFc
belast	{/+/
belast _ de	GKaC
belast met	XL=U
belast op	FK3k
belasten	|@(/
belasten _ kreditkarte	aJEA
belasten ihre	aJEA
belasten ihre kreditkarte	aJEA
belasten wir	aIBC
belastet	~2<"
belastet _ #	p<-5
belastet am	k</;
belastet am #	k</;
belastet werden	BIaA
belastingaangifte	9j7;
belastingdienst	3MVS
belastingen #	FAFe
belastingkantoor	C=Ff
belastung	o6_"
belastung _ #	cF7A
belastung _ bitte	;Bk4
belastung _ konto	bLC?
belastung _ lsv	aH>D
belastung ihre	fJ?=
belastung ihre konto	bLC?
belastung per	dE8?
belastung per #	cF7A
belastungsdatum	aCF;
belastungsermächtigung	=Dr+
beleg	1kDA
beleg _ #	;f?=
beleg _ den	HCa@
beleg für	B;_N
beleg für den	HCa@
beleg gs	<aCA
beleg gs #	<aCA
belegart	6p91
belegart :	6p91
belege	IE=c
belege können	JG?a
belkosten	[IP4
bell	?:@h
bellen	;@3m
bellinzona	9GJe
belmonte	DG@a
below	?4oC
below _ #	>K@e
below _ return	HNc>
below and return	HNc>
below are	ZFY<
below was	>KdA
ben	=<>g
benali	A@Cc
beneficio	^CO:
benefit	Q5^H
benefit _ straight	bJA>
benefit _ ¤	ZM_7
beni	dL]6
bent _ niet	FaAC
bent _ ¤	K^>R
bent ons	Aa>O
bent ons niet	FaAC
bent u	<9N_
bequem	0CY^
bequem per	8G<g
bequem von	9Ik0
bequeme	CGa>
bequeme _ !	CGa>
bequeme lastschriftverfahren	CGa>
bequeme lastschriftverfahren !	CGa>
bequemer	6Ai<
berechnen	51Ua
berechnen _ #	A>US
berechnen _ verzugszinsen	DJAa
berechnen wir	63YV
berechnen wir #	A>US
berechnen wir verzugszinsen	DJAa
berechnet	1_U?
berechnet _ zurückgenommen	E_B?
berechnung	Da;E
berechtigt	E=f?
bereikbaar	IF>d
bereit	k0i"
bereit _ haben	H>h8
bereit _ zero	7@hB
bereit abgezogen	:;gE
bereit beglichen	bE=A
bereit bezahlt	u=/6
bereit getilgt	6@4j
bereit gezahlt	6:o6
bereit gezahlt zero	7@hB
bereit im	DSV<
berekend	:ac*
bergsig	CCIa
bericht	:@6j
berlin	HEJa
bernasconi	89Fe
beroep	:A^Q
beroep gegrond	G[T9
berth	6;;n
berufsgenossenschaft	];V7
berücksichtigt werden	JKh8
bescheid	,YMU
bescheid _ #	=SUH
bescheid _ aufgehoben	Fh8:
bescheid _ den	I:c@
bescheid ersetzt	I:c@
bescheid ersetzt den	I:c@
bescheid gilt	J?WN
bescheid ist	D^9M
bescheid vom	<RUJ
bescheid vom #	>UVC
bescheid wird	GTZ8
bescheid über	8Z;[
beschikk	7ZTG
beschlossen	@CAd
beschouwen	EbG8
besluit	E@]I
besprochen	cB9K
best	::<i
bestattungskosten	^IO:
beste	A60t
beste _ van	CEJa
bestehen	=9l4
besteht	AMg3
besteht _ mehr	IaA@
besteht nicht	IaA@
besteht nicht mehr	IaA@
besteht weiter	E;f:
bestell	2h=J
bestellung	/Pk7
besten	VB;[
bestimmt	;a>S
bestuur	3GdL
bestuur _ je	BS^3
bestuur scheldt	Ae;;
bestuurder	^AK:
bestuurder betaalt	^AM4
bestätigt	JDk5
besuch	:b>J
betaal	"@y?
betaal _ deze	G?c@
betaal _ gemakkelijk	?MbE
betaal _ via	9Dg:
betaal alleen	>Bf@
betaal dan	IJb?
betaal deze	CY[:
betaal je	:H^M
betaal met	DBn2
betaal voortaan	>McD
betaal voortaan gemakkelijk	?MbE
betaalbewij	?H_L
betaald	V3[C
betaald _ #	<L9k
betaald _ het	aFL=
betaald _ ideal	gG5A
betaald _ kunt	JDcF
betaald _ pin	cHC@
betaald _ zero	3ClE
betaald dan kunt	JDcF
betaald door	eF=;
betaald met	hH4?
betaald met ideal	aI>E
betaald op	1FhV
betaald via	dK:D
betaald via ideal	eL;C
betaald zijn	?K]W
betaald ¤	2ChT
betaald ¤ zero	3ClE
betaaldatum	1AFg
betaaldatum _ #	=MBf
betaalde	6@x)
betaalde _ #	>DaB
betaalde voorschotten	BDc<
betaalmethode	]@Q5
betaalmethode :	]@Q5
betaalt	g;Q=
betaalt _ #	UFY;
betaalt _ automatische	fM;E
betaalt _ cursu	aFK<
betaalt _ de	HHv%
betaalt _ dus	9IfC
betaalt _ een	?KF_
betaalt _ garage	SHX<
betaalt _ het	8Hp/
betaalt _ niet	BF?d
betaalt _ reken	bBA@
betaalt _ te	KN@_
betaalt _ via	2Mq;
betaalt _ zelf	BMaC
betaalt _ ¤	=HH_
betaalt de	_<^%
betaalt de cursu	aFK<
betaalt de garage	SHX<
betaalt deze	p669
betaalt deze reken	bBA@
betaalt eerst	ELh:
betaalt niet	bEC6
betaalt niet via	3Mp;
betaalt nog	FJi6
betaalt nog ¤	HKf;
betaalt ons	lA?3
betaalt u	7FSa
betaalt u de	LLj4
betaalt u het	AKi8
betaalt u niet	BE:f
betaalt u te	KN@_
betaalt uw	aOY8
betaalt via	nM4?
betaalt via automatische	fM;E
betaalt zelf	3EaP
betaaltermijn	<H<i
betaalverzoek	AhK6
betaalwijze	f>R:
betaalwijze :	T?SD
betaalwijze : automatische	mM4D
betaalwijze : incasso	lL1;
betaalwijze : machtig	iI9:
betaalwijze : overschrijv	-;VV
betaalwijze _ automatische	mM4D
betaalwijze _ incasso	lL1;
betaalwijze _ machtig	iI9:
betaalwijze _ overschrijv	-;VV
betal	8?T_
betal :	hKGB
betal _ #	<CdC
betal _ de	><eF
betal _ deze	I=MZ
betal _ domiciliër	gL?:
betal _ incasso	gGE.
betal _ niet	;Ih?
betal _ wij	:J@h
betal _ ¤	<Np1
betal afgebroken	<Cd=
betal brengen	EK?c
betal brengen wij	EK?c
betal graag	GGaF
betal het	@IAa
betal in	AJg;
betal is	<2?k
betal nog	<JfA
betal nog niet	<JfA
betal op	TH:a
betal uit	cD;K
betal van	8:iB
betal van de	JJ^?
betal van deze	I=MZ
betal via	gL?:
betal via domiciliër	gL?:
betala	=BBb
betalen	@XIZ
betalen :	:BYP
betalen : ¤	4DVS
betalen ?	>BbE
betalen ? regel	GKa>
betalen ? vul	@Kh:
betalen _ #	""}C
betalen _ het	EHk4
betalen _ op	@AJ]
betalen _ patiënt	[ER4
betalen _ regel	GKa>
betalen _ vul	@Kh:
betalen _ zero	lk"2
betalen _ ¤	4B[P
betalen bij	@;m1
betalen domiciliër	g<<@
betalen door patiënt	[ER4
betalen dus	IEbM
betalen kan	?GHa
betalen niet	B@I]
betalen tegen	<E>f
betalen vóór	EE?g
betalen zero	b^07
betalen ¤	T_L4
betalen ¤ #	""~9
betalen ¤ zero	lk"2
betalingen	98eG
betalingsachterstand	B=VV
betalingsfrist	>HAc
betalingsfrist :	>HAc
betalingsfrist : #	>HAc
betalingsfrist _ #	>HAc
betalingskenmerk	<?UW
betalingsregel	8=l8
betalingsverplicht	JGf9
betalingsverplicht _ op	JGf9
betalingsverplicht niet	JGf9
betalingsverplicht niet op	JGf9
betekent	C@UU
betekent _ dat	@=YN
betekent niet	@=YN
betekent niet dat	@=YN
betrachten	>aIJ
betrachten _ dies	F9[N
betrachten _ diese	JHa>
betrachten _ unsere	Hd9@
betrachten sie	@aOH
betrachten sie dies	F9[N
betrachten sie diese	JHa>
betrachten sie unsere	Hd9@
betrag	]=JO
betrag #	38Md
betrag # ¤	>HSS
betrag :	.7gM
betrag : #	1=k;
betrag _ ab	lK4<
betrag _ abgebucht	dG<B
betrag _ den	YJY=
betrag _ eingezogen	aIE=
betrag _ erhalten	Z=(N
betrag _ ihrer	aIDI
betrag _ in	lIF4
betrag _ liegt	KMv)
betrag _ mit	gC;E
betrag _ nicht	3YYG
betrag _ offen	>Dg;
betrag _ per	aHF<
betrag _ sie	aG<L
betrag _ von	YEQ<
betrag _ wir	I]9V
betrag _ zum	TI7b
betrag _ ¤	n:7@
betrag ab	CLaF
betrag abgebucht	@La@
betrag bei	@Ag:
betrag bereit	jH6=
betrag bis	>ALa
betrag bis zum	FK9g
betrag bitte	GLBb
betrag dankend	c;'G
betrag dankend erhalten	Z=(N
betrag eur	668n
betrag haben	Y^9;
betrag in	YJY=
betrag in den	YJY=
betrag ist	Ef2M
betrag ist nicht	Gg4?
betrag nach	BGj9
betrag nicht	>aOF
betrag von	WX7Q
betrag von #	XY3S
betrag weiterhin	FGaB
betrag weiterhin offen	FGaB
betrag wird	[4V2
betrag wird abgebucht	dG<B
betrag wird ihrer	aIEI
betrag wurde	i@7G
betrag wurde mit	aCBL
betrag zahlen	CBaC
betrag zero	r<2+
betrag zero ¤	r<2+
betrag zu	_E=P
betrag zum	TMU@
betreff	@A=d
betreff :	@A=d
betreft	>=8k
betreft :	@E;g
betreibung	=YQJ
betriebskosten	=>XU
betriebskostenabrechnung	;EaW
beträgt	;;Dd
beträgt #	:>K^
between	=ADj
between #	BHId
between # and	CJMa
between _ and	CJMa
beugel	][G/
beugel _ sem	ZCV<
beugel van	ZCV<
beugel van sem	ZCV<
bewaar	9,U]
bewaar _ deel	I<aA
bewaar _ gedeelte	E:f<
bewaar dit	C2l7
bewaar dit deel	I<aA
bewaar dit gedeelte	E:f<
bewaren	:4m2
bewindvoerder	f@B7
bezahlen	4aOO
bezahlen sie	DIe?
bezahlt	b2>M
bezahlt #	oIC0
bezahlt :	^K<L
bezahlt _ #	AA5c
bezahlt _ direkt	aEAI
bezahlt _ paypal	aLGB
bezahlt am	AA5c
bezahlt am #	AA5c
bezahlt haben	HFj9
bezahlt mit	mJ;2
bezahlt sind	@D_H
bezahlt wird	ZI@Z
bezahlt über	dIH5
bezahlung	L9a@
bezahlung bei	FGa?
bezeichnung	@ABd
bezirk	X9Z;
bezirksschornsteinfeger	C=>d
bezorgd	EKCb
bezorger	_@V5
bezwaar	4ea/
bezwaar _ betekent	@=YN
bezwaar _ de	@Kd<
bezwaar _ geeft	HDa>
bezwaar _ moet	KJa<
bezwaar maakt	IEg7
bezwaar maakt moet	KJa<
bezwaar maken	>8YV
bezwaar maken betekent	@=YN
bezwaar maken geeft	HDa>
bezwaar ongegrond	I=f9
bezwaar schort	H>LZ
bezwaar schort de	H>LZ
bezwaar tegen	IIi3
bezwaar tegen de	IIi3
bezwaarschrift	HEm0
bezwaarschrift _ de	HEm0
beëindigd	C:P[
beëindigen	ICbC
bg	[CU<
bg bau	[CU<
bic	:=@i
bici	?A:i
bieden	ZFR=
bieden we	ZFR=
bien	[1+h
bien _ votre	rF,2
bien _ vous	BABa
bien à	BABa
bien à vous	BABa
big	A@?e
biglietto	^c6?
bij _ #	8^3P
bij _ betal	8D5m
bij _ betalen	G9K[
bij _ binnen	:=h<
bij _ brief	;AEc
bij _ gemeente	DKaD
bij _ in	=[XC
bij _ incasso	=Mg<
bij _ late	DH=d
bij _ ophalen	QF]6
bij _ per	@CVV
bij _ van	8e5K
bij _ verzekeraar	XHQ9
bij _ zorgverzekeraar	Z:MI
bij automatische	=Mg<
bij automatische incasso	=Mg<
bij betal	=DWU
bij de	Q(VS
bij deze	;AEc
bij deze brief	;AEc
bij factuur	Hf;9
bij factuur #	Hf;9
bij het ophalen	QF]6
bij lever	bF9@
bij niet	C48k
bij ons	R7Ab
bij opname	?Df7
bij te	A9?g
bij te betalen	G9K[
bij te late	DH=d
bij u	:VIa
bij uw	Z+a?
bij uw betal	=E:g
bij uw verzekeraar	YIO;
bij uw zorgverzekeraar	Z:MI
bijbetal	gB@:
bijbetal _ ¤	dDA=
bijbetal van	dDA=
bijbetal van ¤	dDA=
bijbetalen	LKg5
bijdrage	>*aM
bijdrage _ ingehouden	]L@K
bijdrage wlz	bK=G
bijgevoegd	Y7c6
bildung	cEA<
bildung _ teilhabe	cEA<
bildung und	cEA<
bildung und teilhabe	cEA<
bill #	;AEc
bill :	b7R@
bill _ #	"a8Z
bill _ :	1BDj
bill _ a	>AaR
bill _ and	SR]1
bill _ at	H=aF
bill _ been	Gh9D
bill _ for	Eh6K
bill _ from	2cGU
bill _ full	aCDC
bill _ hold	G?f7
bill _ insurance	M<[N
bill _ issu	Hc>>
bill _ it	CIe;
bill _ medicare	aE@B
bill _ now	BGdE
bill _ on	GS[=
bill _ pay	H>i;
bill _ this	a8Z*
bill _ to	9WVL
bill _ twice	CcB>
bill _ visa	KI_;
bill _ you	5Jo3
bill _ your	KDaA
bill _ zero	;aL6
bill _ ¤	S@MR
bill as	GKf9
bill but	<Aj8
bill by	GIaG
bill by #	MJaC
bill cancel	LAbF
bill cancel and	LAbF
bill come	>IaG
bill date	-6=z
bill date #	AFLe
bill date :	9KMi
bill dated	J]L?
bill dated #	J]L?
bill for	_a2;
bill for #	?<Hi
bill for the	8^CL
bill for this	g??5
bill has	Cg<O
bill has been	Gh9D
bill in	d9Q6
bill in full	aCDC
bill is now	BGdE
bill medicare	]AM:
bill medicare and	YBO=
bill no	bI2P
bill no #	<^7J
bill number	?K?a
bill of	@K@d
bill on	>=iG
bill on hold	G?f7
bill paid	<Nh=
bill patient	7Ce>
bill pay	DHg:
bill payment	?ET]
bill period	CDFa
bill please	IYS>
bill please pay	JEc?
bill replac	F?i;
bill replac the	KBbB
bill the	SXU<
bill to	x(:6
bill to :	=FH_
bill to medicare	aE@B
bill until	DLaC
bill withdrawn	.eZ%
bill you	?c4S
bill you twice	CcB>
bill your	T:c.
bill your insurance	X>]5
bill yourself	@DSQ
bill zero	GJc>
bill ¤	;aIN
bill ¤ zero	;aL6
bill's	=EFa
biller	9DHj
biller #	@FId
billete	ah40
bimestre	;C<j
bin	6O>c
bin clean	YJ]9
bin this	FbAG
binnen #	9>]Q
binnen # dagen	<C^L
binnen # uur	C?^F
binnen # weken	NN;e
binnen _ bedenktijd	Jb?F
binnen _ dagen	<C_J
binnen _ maanden	FH:f
binnen _ monat	KK@_
binnen _ tagen	FBh:
binnen _ uur	C?^F
binnen _ weken	GG?b
binnen _ werkdagen	EF?a
binnen _ wochen	NN?b
binnen de	:aRI
binnen de bedenktijd	Jb?F
binnen drie	GJ<c
binnen drie maanden	HK@a
binnen eine	KK@_
binnen eine monat	KK@_
binnen en	aC:R
binnen vierzehn	IEh6
binnen vierzehn tagen	IEh6
bins	A?@g
biotonne	:8;h
birba	JaB@
bird	CA?e
bis	=6Fk
bis #	I@H[
bis # auf	HJAb
bis # danach	HLAd
bis # eur	?<c@
bis # gewähren	NN=c
bis # märz	FKg9
bis # zu	GCc@
bis _ #	9=Kh
bis _ auf	HJAb
bis _ danach	HLAd
bis _ ende	8CaI
bis _ eur	?<c@
bis _ gewähren	NN=c
bis _ januar	MMAa
bis _ märz	FKg9
bis _ nicht	IC9h
bis _ pay	DK6k
bis _ zahlung	LMh9
bis _ zu	GCc@
bis dahin	B@QX
bis ende januar	MMAa
bis ends	JKBa
bis ends #	JKBa
bis freitag #	MN?a
bis längsten	DLCb
bis pay	>J7p
bis pay #	AK;l
bis spätesten	HH6j
bis spätesten #	KN;d
bis zum	5@Ma
bis zum #	<AP^
bis zum ende	8CaI
bis zum pay	LN:f
biscuit	7@<k
bise	B>Dd
bisher	+9Jg
bisher nicht	BGi4
bisherig	8>gB
bisogno	fK;@
bit	RE:]
bite	8D@l
bite _ :	@HEb
bitte	?QaI
bitte _ #	:=RZ
bitte _ an	EEAa
bitte _ angeben	E;>f
bitte _ anpassen	9Ek6
bitte _ beachten	AS@S
bitte _ betrag	DAbB
bitte _ bezahlen	HZP7
bitte _ die	ILi6
bitte _ einzahlen	^?PA
bitte _ gegenstandslo	C8UV
bitte _ ihre	H=aB
bitte _ kopie	HEf:
bitte _ mit	BFGa
bitte _ qr	<Hd<
bitte _ selbst	ENl9
bitte _ und	EAaE
bitte _ uns	IMa@
bitte _ wir	AEd>
bitte _ zum	<FLa
bitte _ überweisen	p<<9
bitte abtrennen	JCa>
bitte abtrennen und	JCa>
bitte als gegenstandslo	C8UV
bitte an	FKh:
bitte an die	ILi6
bitte auf	IDBa
bitte ausgefüllt	ADf8
bitte betrachten	Ja>D
bitte betrachten sie	Ja>D
bitte bis	>FNa
bitte bis zum	?JMY
bitte die	6=^J
bitte diesen	DAbB
bitte diesen betrag	DAbB
bitte eine	HEf:
bitte eine kopie	HEf:
bitte für	H=aB
bitte für ihre	H=aB
bitte geben	A?Ra
bitte geben sie	A?Ra
bitte in	HJa:
bitte mit	:BUU
bitte nicht	vU%0
bitte nicht bezahlen	N[>=
bitte nicht einzahlen	aC@I
bitte nicht überweisen	s<59
bitte noch	AKm9
bitte noch selbst	GNdA
bitte nur	D:f?
bitte qr	FBaK
bitte selber	CDc>
bitte selbst	<KOY
bitte sorgen	aA:J
bitte sorgen sie	aA:J
bitte vernichten	>gH1
bitte vernichten sie	Ib?@
bitte wegwerfen	CaP8
bitte überweisen	:I^R
bitte überweisen wir	AEd>
bitten	7DSY
bitten sie	IL@a
bitten um	GL@b
bizum	^3e5
bizum _ #	V=>S
bizum _ completado	@?h3
bizum _ este	DLi7
bizum _ me	JFj5
bizum _ transferencia	AKAa
bizum de	EHi7
bizum el	lJH3
bizum el #	lJH3
bizum gracia	aKG:
bizum no	><r(
bizum no completado	@?h3
bizum no me	JFj5
bizum recibido	tC4)
black	CAFb
blad	9@Gh
blatt	9YB^
blatt #	9=Kk
bleiben	+%r>
bleiben #	7Dh>
bleiben # ¤	7Dh>
bleiben _ ¤	7Dh>
bleibt	D"iC
bleibt _ #	GH=b
bleibt bestehen	><h8
bleibt der	FFo0
bleibt die	=9eD
bleibt ein	=AQX
bleibt fällig	>6w(
blijft	-"qI
blijft staan	;2]M
blijft u	CIl1
blijft verschuldigd	A(x3
blijft voor	;EUY
blijven	=>Dc
blk	AHLc
blk #	AHLc
blk # #	AHLc
blk _ #	AHLc
block	T;JT
block _ ten	_B[5
block of	_B[5
block of ten	_B[5
blue	<;>k
bluey	BCCc
board	188v
boat	;GBd
body	BA>e
body corporate	DBCa
boedel	Z?[6
boeken	_<KF
boekhoud	>b??
boete	<_V<
boete _ na	Ga@J
boete ingetrokken	Gc;@
boiler	U?AZ
bois	P12d
boleta	.dHA
boleta _ #	;_O@
boleta del	AaO8
boleta del #	AaO8
bolletta	aOS>
bolletta _ #	2N6f
bolletta _ :	Z@W<
bolletta _ a	d9BF
bolletta _ chiusura	JIg9
bolletta _ domiciliata	Q>a>
bolletta _ e	JBaF
bolletta _ il	?AN[
bolletta _ luce	cH;C
bolletta _ non	cJ;G
bolletta _ è	@5t7
bolletta da	=>i8
bolletta della	cH;C
bolletta della luce	cH;C
bolletta di	9:jD
bolletta di chiusura	JIg9
bolletta domiciliata	t:10
bolletta domiciliata non	aCBJ
bolletta n	2M8c
bolletta n #	7T>[
bolletta non	5Nf4
bolletta non domiciliata	;AfB
bolletta non è	BDi;
bolletta precedente	a;L;
bolletta stimata	GWQ<
bolletta è	iJ1>
bollette	0=s7
bollette :	?IaJ
bollette precedenti	<Gs*
bollettini	OBaA
bollettino :	Z?EU
bollettino _ :	WL?Y
bollettino _ c	>7aG
bollettino _ l'importo	cL<L
bollettino _ non	eF>8
bollettino _ più	Kd??
bollettino allegato	]A=Z
bollettino non	Y]H4
bollettino non più	Kd??
bollettino postale	8IaQ
bollo	/XZF
bollo _ #	7i0B
bollo _ in	?EZL
bollo _ zero	-.t4
bollo assolta	?EZL
bollo assolta in	?EZL
bollo ¤	--q@
bollo ¤ zero	-.t4
bomba	hD7@
bon _ déduit	SJU<
bon cadeau	_@R7
bon d'achat	SJU<
bon d'achat déduit	SJU<
bond	Q;QT
bond _ je	VGZ?
bonifica	;>SY
bonificación	)jJB
bonificación #	9l>1
bonificación # %	9l>1
bonificación _ #	GdD7
bonificación _ %	9l>1
bonificación del	GdD7
bonificación del #	GdD7
bonificación por	?:j6
bonificado	6k?2
bonificado _ #	6k?2
bonificado al	6k?2
bonificado al #	6k?2
bonificamo	KMj3
bonificamo el	KMj3
bonifici	hB:?
bonifico	-5a[
bonifico _ entro	;Li8
bonifico _ il	>F=i
bonifico _ non	AKc=
bonifico bancario	.ER[
bonifico del	bHR7
bonifico del #	bHR7
bonifico entro	@J>e
bonifico entro il	DJDa
bonifico o	<MYT
bonifico ricorrente	aLU4
bonifico sdd	?Je;
bonifico sdd non	AKc=
bonjour	J:Ch
bonne	@aU?
bonne arrive	Ah?5
bono	aT^1
bono _ #	k;E5
bono _ :	5@s.
bono de	a?T<
bono de #	a?T<
bono social	0@bQ
bonu	B4P[
bonu _ :	<A<g
bonu _ applicato	_MH<
bonu sociale	I:YM
bonu sociale applicato	_MH<
book	/JTY
book _ #	<?Bg
book _ on	HhH7
book for	DEEe
bookkeep	C<Dc
booster	CIFa
borehole	FDFa
borg	o5O-
borg _ niet	KId@
borg terug	B?j7
borne	X8@P
borough	98Rb
borrador	4~')
borrow	=?>f
borrower	<CDf
borrower :	<CDf
borsa	FIn.
borsa regionale	HKj1
borsellino	_8e)
both	:?7q
bought	9<6l
bounc	P>j2
boursier	<aK;
bowl	ABFa
bowl club	BBFa
box	P14l
box #	;@>l
box _ #	AM@c
bozza	4x4*
bpay	FAQb
brace	E_4K
braille	CDCa
brake	BB@e
brake pads	BB@e
bramble	GaAB
branch	28[[
branch #	BCDf
brandl	^89_
brandstof	<:_P
brandt	@;?o
brauchen	a;CP
brauchen _ zu	_CL@
brauchen nicht	cCG>
brauchen nicht zu	_CL@
breakfast	DJHb
bremen	CGHa
bremsbeläge	<<Eh
brendan	>GEb
brengen	37l?
brengen we	89q/
brennholz	W?EU
bridge	7BDn
brief	7M*q
brief _ niet	IEaE
brief _ u	Ia@Q
brief als	IEaE
brief als niet	IEaE
brief is	Bb;C
briefje	L^?M
bright	BAFa
bring	5=@l
bring a	CC;h
bring the	FLEb
bringen	<A@e
bris _ glace	WKQ;
bris de	WKQ;
bris de glace	WKQ;
broadband	56P_
broadband :	LDe<
broken	ECDa
broker	CAAd
bronze	CDIa
brother	?>@g
brought	7<>i
brought forward	<??c
brouillon	8z+.
brown	GCHa
brown bin	GCHa
brutto	10T[
brändli	B?Fe
bso	GD@b
btw	?#5~
btw #	FFAe
btw # %	FFAe
btw _ %	FFAe
btw vrijgesteld	G>He
buchen	[@a8
buchen #	LK>Y
buchen _ ab	O@VI
buchen _ betrag	gJ;?
buchen _ die	9Jh<
buchen _ wie	jK:9
buchen _ wieder	9Ke@
buchen den	jI:;
buchen den betrag	gJ;?
buchen nicht	;EXN
buchen nicht ab	;EXN
buchen wir	MAd=
buchen wir die	9Jh<
buchen wir wie	jK:9
buchen wir wieder	9Ke@
buchhaltung	3pH3
buchung	Ud4?
budget	PaFB
buen	C@YQ
build	<HYW
build _ to	BOaJ
build society	=HZU
build society to	BOaJ
building	Y?AS
buiten	-=lT
buiten _ bundel	?MYP
buiten de	2>o@
buiten de bundel	?MYP
bulb	FIDb
bulk	l2@5
bulk _ no	h88?
bulk _ to	aE@B
bulk bill	m3A0
bulk bill no	h88?
bulk bill to	aE@B
bulletin	W:HU
bulletin de	R@NP
bulletin qr	DF<c
bundel	?MYP
buon	I?VP
buon fine	K@aE
buona	7;_O
buongiorno	>@Da
buono	^?U2
buono regalo	^?U2
bupa	[AT?
buraliste	=GUS
buraliste agréé	>HZN
bureau	6>]V
bureau _ poste	A@j4
bureau de	A@j4
bureau de poste	A@j4
buren	:Y9V
burial	D?Ae
bursar	B?Ge
bus	R8:]
bus #	=DKg
busines	8?N^
busines _ before	IMc=
busines days before	IMc=
busse	Ab;C
busta	]<EQ
busta _ la	:JgJ
busta paga	_@O2
busta paga la	:JgJ
busy	CBEa
busy bees	CBEa
but	)2gW
but _ bank	?MYV
but _ still	KLd:
but _ the	D=bE
but not	D=bE
but not the	D=cD
but the	7J]N
but your	=MVY
but your bank	?MYT
butti	6hK7
butti pure	Cc><
button	C@Fc
bußgeldstelle	;9^Z
bußgeldverfahren	@B[O
bv	88=n
by #	;HMk
by # april	@L5v
by # august	IM;g
by # dec	DG?b
by # feb	>I:r
by # february	8H9~
by # jan	CM>j
by # january	BJFj
by # june	=@m6
by # march	<J8u
by # th	KKCa
by :	KF4m
by : #	5LCq
by _ :	LFj0
by _ april	@L5v
by _ at	jKa,
by _ august	IM;g
by _ bank	/EbL
by _ card	dLE@
by _ date	>FaP
by _ debit	fFN;
by _ dec	DG?b
by _ denplan	ZIR;
by _ feb	=I9s
by _ february	8H9~
by _ jan	CM>j
by _ january	BJFk
by _ june	=@m6
by _ landlord	gJ9?
by _ march	<J8u
by _ method	EOd>
by _ mortgage	fJ;?
by _ no	ak7,
by _ of	UG@V
by _ on	ca:9
by _ or	<GXP
by _ order	iEJ/
by _ owner	HJl5
by _ th	KKCa
by _ to	:JVT
by _ under	]6^6
by _ visa	bJG@
by _ with	VFe4
by _ ¤	*F8v
by a	@HVQ
by adjustment	FiA7
by another	EOd>
by another method	EOd>
by banker's	aHQ9
by banker's order	aHQ9
by bpay	]J>R
by card :	9Nu)
by card ¤	*I;s
by check	;KTa
by cheque	;Jg?
by council	@dC<
by credit	aaG6
by credit card	aMP7
by customer	HFe<
by direct	fFN;
by direct debit	fFN;
by email	FDCb
by february	3H?q
by february #	3H?q
by fri	MMBa
by fri #	MMBa
by friday	@CVT
by friday #	CH?g
by insurance :	]NN;
by invoice	Bs-4
by invoice #	Dc>A
by itself on	aMG?
by jan	CK8m
by jan #	CK8m
by january	?H;l
by january #	?H;l
by mail	=F[L
by march	EMHa
by march #	EMHa
by medicare	eA:I
by mistake	;h@A
by our	GJd=
by patient	[Mb6
by payer	H;h>
by payer #	KGc@
by phone	?BTU
by policyholder	FMb>
by policyholder :	FMb>
by post	@A8k
by stand	cJE9
by stand order	cJE9
by telephone	HJaB
by the	K_U?
by the #	7DGg
by then	@C5o
by transfer	DKj7
by vhi	aCA?
by you	O:D^
by your bank	/EbL
by your denplan	ZIR;
by your landlord	gJ9?
by your mortgage	fJ;?
by ¤	Ba@S
by ¤ #	Ba@R
bénéficiaire	]C=a
bénéficiez	>Ua=
böhm	ECFa
bücher	2KiP
büro	@B;h
c	6NAd
c #	3XOP
c # #	>Q^E
c _ pagare	KFY=
c c	S3XC
c'est	MP3b
c'est la	9E:h
c'est le	]F=P
c'è	b58a
ca	aHEA
cabe	GK@a
cabe recurso	GK@a
cabin	DGAc
cabinet	T6OU
cabinet votre	EMc<
cada	S?Ba
cada mes	nK5;
cadastrale	?FEb
cadeau	hXC)
cadeau abonnement	h:D2
cadeaubon	e4U*
cadeaubon _ nog	W@P=
cadeaubon verzilverd	W@P=
cadeaubon verzilverd nog	W@P=
caducada	8=l3
caducado	=Gh;
caf	X>^3
cahier	<FP[
cahier de	=GRX
caisse	jG<C
caisse #	eA==
caisse d'allocation	>AOa
caisse maladie	bE?I
caja	d*LI
caja _ #	cHA>
caja el	cHA>
caja el #	cHA>
caja ribera	aL?R
cajero	2Ds7
cajero o	<K_O
cak	>aY=
cak _ de	DcX5
cake	BBDb
calculée	HI@^
calendario	9>?l
call	:JP]
call #	EEgA
call # #	9FhG
call _ #	6>o?
call _ automat	LNf8
call _ charge	FU]:
call _ you	JHAc
call _ your	ZU?I
call _ ¤	AC<f
call from	_K?J
call off	IeC7
call our	LNf8
call our automat	LNf8
call out	8RKS
call out charge	FU]:
call to	@EQX
call us	9I^L
calle	?AFd
calle _ #	?CIf
calloway	FECb
callum	C@He
cambia	43e[
cambiar	=RIX
cambiar la	FOaD
cambie	CDm2
cambio	683q
cambio de	=DGc
came	A:Gd
came _ ¤	DH@b
came to	FJCa
camera	;9?l
camera _ #	DBFa
camera singola	BCFa
camp	R97h
camper	BBDc
campo	<ECd
campu	:=5n
campu _ #	BF>d
campu noord	E@Ba
can _ cancell	NNg8
can _ drop	LMd<
can _ it	YG;W
can _ made	KO>a
can _ this	INd;
can _ to	ENf;
can be	:EPZ
can be cancell	NNg8
can be made	KO>a
can ignore	FNo/
can ignore the	JOe;
can pay	FI?c
can see	aGA@
can you drop	LMd<
can't	:;>j
can't _ the	DIAa
canada	>DGd
canali	=D]O
cancel	S8ZK
cancel _ order	MKe<
cancel _ penalty	I;l6
cancel _ replac	LAbF
cancel and	LAbF
cancel and replac	LAbF
cancel any	KMk4
cancel it	XMY>
cancel the	G[Z9
cancel this	D=m5
cancel your	EFaE
cancel your order	MKe;
cancela	J@dB
cancelación	<2fL
cancelación _ falta	J@IZ
cancelación de	HCaG
cancelación por	J@IZ
cancelación por falta	J@IZ
cancelada	.c;P
cancelada _ mismo	LIaC
cancelada _ se	N@d;
cancelada el	LIaC
cancelada el mismo	LIaC
cancelada no	N@d;
cancelada no se	N@d;
cancelada por	:mJ3
cancelada sin	Lh>8
cancelado	a[.=
cancelado _ #	5hW1
cancelado _ el	=fD?
cancelado ante	Fi8@
cancelado ante el	GaDC
cancelado por	Df<I
cancelar	6:hE
cancelar el	:FTT
cancelar la	LCi:
cancelaremo	ME<f
cancell	8iY4
cancell #	>d[(
cancell # #	>gP-
cancell :	Ji;1
cancell _ #	;Rd9
cancell _ are	9<h>
cancell _ customer	HFe<
cancell _ despatch	KN]@
cancell _ do	EaBE
cancell _ is	H?j4
cancell _ less	GHa?
cancell _ not	>eC@
cancell _ payer	H;h>
cancell _ you	FU@Y
cancell after	J=h:
cancell and	H[;Z
cancell appointment	9<h>
cancell appointment are	9<h>
cancell before	KaBA
cancell by	@7]T
cancell by customer	HFe<
cancell by payer	H;h>
cancell do	>eC@
cancell do not	>eC@
cancell from	KZ[;
cancell if	MLk4
cancell if the	NMe:
cancell please	CaN@
cancell see	Kj<6
cancell the	L]M=
cancell with	EEe@
cancell with less	GJaB
cancell within	G_I?
cancell within the	Ga@D
cancell your	B?^N
cancellati	He?4
cancellation	6/bW
cancellation _ :	J@QR
cancellation charge	>7XO
cancellation fee	I:cD
cancellation fee :	J@QR
cancellazione	IBa@
canna	BBGa
canna fumaria	BBGa
cannot	.3~'
cannot _ it	KDd<
cannot _ used	KNa?
cannot be	;Mh>
cannot be used	KNa?
canone #	2DJp
canone _ #	9C@g
canone _ non	C:l8
canone _ è	THW9
canone di	?[FT
canone tv	Q=UO
canone tv non	IDc?
canone tv è	THW9
canone è	O=QT
cantidad	;SC^
cantine	M4LZ
cantine _ #	DJEa
cantine _ :	I>YK
cantine _ mars	WJV>
cantine de	WJV>
cantine de mars	WJV>
cantine est	hH=;
cantine et	AHcA
cantine octobre	KD_1
cantine octobre :	KD_1
cap	[@?Q
capaciteitstarief	=>>i
caparra	Y,g4
caparra _ il	XI@U
capital	16;m
capital _ #	6B?m
capital de	>IIc
capital de #	>IIc
capitale	:+bO
capitale sociale	BDEa
captain's	ECAc
car	=GJ^
car insurance	EIAa
card	?:Cm
card #	DC>a
card :	<AlK
card : visa	2JaS
card _ be	[L=K
card _ been	Ab?A
card _ declin	@Me:
card _ file	b6X1
card _ hand	GMc>
card _ have	]GR7
card _ in	]I_1
card _ keep	WLR@
card _ not	>J]R
card _ reception	BLbE
card _ that	_IP8
card _ the	IF@^
card _ visa	2JaS
card _ you	mJK0
card at	eIJ>
card balance	VLQ<
card balance :	VLQ<
card by	BHaC
card cheque	,Kaa
card detail	NHj2
card ending in	aJZ3
card has	=Jk<
card have	AbB>
card issuer	DNb>
card machine	qJE3
card on	X8WC
card on file	b6X1
card or	<LIa
card payment	[Gp(
card saved	SM[;
card saved in	SM[;
card so	FBh/
card so that	_IP8
card statement	A7:h
card to hand	GMc>
card we	aET1
card we have	]GR7
card we keep	WLR@
card will	^M?F
card will be	]L?G
card you	aHZ.
card ¤	*I;s
card ¤ #	*I;s
cardiologica	?>8i
care	bDc4
care #	fH=;
care _ the	cFB<
care approv	Eb>@
care of	a@7O
care of the	cFB<
carencia	CDf:
carer	@CEd
caretaker	B@>e
carga	k7.J
carga _ mes	dL=A
carga cada	dL=A
carga cada mes	dL=A
cargado	t@/5
cargado _ cuenta	dF@<
cargado _ su	nH3H
cargado en	mC5:
cargado en cuenta	dF@<
cargamo	cL;A
cargan	QJ_7
cargar	+DvA
cargar _ recibo	>Kf;
cargaremo	_EM8
cargaremo #	eL7F
cargaremo # ¤	eL7F
cargaremo _ cuenta	BLaE
cargaremo _ recibo	gN9L
cargaremo _ su	eL<C
cargaremo _ ¤	eL7F
cargaremo el	eO;L
cargaremo en	TIV?
cargaremo en cuenta	BLaE
cargaremo en su	eL<C
cargará _ la	oM@4
cargará en la	oM@4
cargo	YQ@M
cargo #	fEA?
cargo # #	fEA?
cargo :	hKD9
cargo : #	hKD9
cargo _ #	nBF5
cargo _ :	dK:G
cargo _ a	i;=8
cargo _ asegurado	=Km5
cargo _ cliente	<Dj8
cargo _ cuenta	m?O0
cargo _ en	:Cj>
cargo _ huésp	?MbD
cargo _ la	i><@
cargo _ paciente	5D?g
cargo _ quien	aL?D
cargo _ su	bEO0
cargo _ tarjeta	G=g0
cargo a	^;Z"
cargo a la	kJ7B
cargo a su	ZEW1
cargo a tarjeta	F<g2
cargo automático	V;Z+
cargo automático a	Z@M:
cargo de	i9E9
cargo de la	a=FC
cargo de quien	aL?D
cargo del	=1aR
cargo del asegurado	=Km5
cargo del cliente	<Dj8
cargo del huésp	?MbD
cargo del paciente	5D?g
cargo el	?Ne:
cargo en	|>@%
cargo en cuenta	m?O0
cargo en su	aL@F
cargo fijo	790p
cargo por	1h@Q
cargo rechazado	;KfI
cargo rechazado en	;KfI
cargo recurrente	]6Q.
cargo recurrente a	uA"B
carico	f,b.
carico :	@K]I
carico _ #	;Ck6
carico _ :	6Jl8
carico _ comune	pC*:
carico _ dipendente	<KcC
carico _ ditta	[GR:
carico _ famiglia	=LcC
carico _ ssn	jF1=
carico del	_9Z*
carico del comune	pC*:
carico del dipendente	<KcC
carico del ssn	jF1=
carico dell'assicurato	6EYR
carico dell'assistito	FBd:
carico dell'azienda	g?=<
carico dell'inquilino	6Ee=
carico dell'ospite	2Cj9
carico della	Y8HO
carico della ditta	[GR:
carico della famiglia	=LcC
carico ¤	@Cf<
carico ¤ #	@Cf<
carla	BIaG
carmen :	ZMR;
carnet	dFS4
carnet _ #	eFV/
carnet de	eFV/
carnet de #	eFV/
carnevale	>CEe
caro socio	ZFP?
carpintería	C@Ec
carretera	A1Ch
carri	KA7a
carrossier	_FF>
carrozzeria	ZDQ6
carrozzeria _ paghiamo	RHZ:
carrozzeria la	RHZ:
carrozzeria la paghiamo	RHZ:
carrozziere	TDa;
carry	@J:h
carry on	AK>c
carta	i9f"
carta #	UIe"
carta # scaduta	?Ad=
carta # transazione	]>M=
carta _ #	o>64
carta _ addebito	<KeC
carta _ al	aBI9
carta _ credito	S4^8
carta _ pago	=aVA
carta _ scaduta	7<k7
carta _ termina	UIZ?
carta _ transazione	]>M=
carta _ è	B@j6
carta che	bGS:
carta che termina	UIZ?
carta come	dGC<
carta de	=aVA
carta de pago	=aVA
carta di	]1]-
carta di credito	S4^8
carta non	>>o1
carta non è	EAg9
carta registrata	a?R:
carta registrata scaduta	?EaB
carta è	KG]@
carte #	K]c"
carte # débitée	kB:4
carte _ #	S:Z@
carte _ a	KGb5
carte _ au	aH@G
carte _ débitée	r@3/
carte _ en	=9XX
carte _ enregistrée	TIV>
carte _ expirée	;9i@
carte _ le	Hc8A
carte _ non	EGd@
carte _ ou	?LNa
carte _ pas	EIh4
carte _ refusée	67XY
carte _ se	dL>D
carte _ terminant	ENaB
carte _ à	hJ;>
carte au	9IaW
carte bancaire	X>a4
carte bancaire #	KHa5
carte bancaire a	CIaA
carte bancaire ou	?LNa
carte enregistrée	g5R-
carte enregistrée a	[KW:
carte enregistrée expirée	><eB
carte enregistrée le	fAAC
carte expirée	BDf=
carte le	nI>3
carte le #	nI>3
carte n'a	HMa<
carte n'a pas	HMa<
carte n'est	JIf=
carte n'est pas	JIf=
carte o	CBDa
carte ou	>J8h
carte présentée	cHA>
carte présentée au	cHA>
carte se	ENaB
carte se terminant	ENaB
carte visa	<>P_
carte vitale	DHe@
carte vitale non	EGd@
cartella	@q;2
cas	:8ZS
cas de	?;YQ
casa	Bf'S
casa #	??;j
casa _ #	CAKa
casa de	@;?e
case	4P;j
case #	DCKc
case is	H[>T
casero	AdG6
casero _ perdona	Ad@9
cash	K+R^
cash _ #	mK_)
cash _ cheque	7IMa
cash _ the	?FaJ
cash _ this	S@j.
cash cheque	<MaU
cash or	:@R_
cash please	>>aB
cash through	DMc=
cash through the	DMc=
casilla	7:Z^
caso _ de	>^S6
caso _ ritardo	JI6f
caso di	<<YS
caso di ritardo	JI6f
caso omiso	=aLJ
caso omiso de	>^S6
cassa	N57i
cassa automatica	[L^7
cassa malati	S=A_
casse	:IHi
cassiere	ZFP?
cat	948o
catastral	=9@j
catastral #	GFGb
categoría	?FSa
categoría especial	DMZ?
causale	AA@g
causale :	DEBb
caution	;EZX
cauzionale	U<d2
cauzionale :	aHP=
cauzionale non	EEaC
cauzione	e8U-
cauzione non	HDd:
cave	?ABg
cb	a0m%
cb #	a;X;
cb # débitée	fB4@
cb _ débitée	fB4@
cbu	dI;A
cbu _ en	^K:H
cbu terminada	^K:H
cbu terminada en	^K:H
cc	ABBd
ce #	=?Hj
ce _ ci	;][:
ce _ de	IgD3
ce _ est	8]a4
ce _ je	cGC>
ce _ la	IF:d
ce _ le	DD0l
ce _ merci	aIQ5
ce _ sera	aJLA
ce _ vous	9Di<
ce compte	?Jc>
ce contrat	@aAB
ce délai	DCDa
ce dépannage	OAa8
ce jour	U<XH
ce mois	>eO5
ce mois ci	;][:
ce montant	UD?a
ce montant sera	aJLA
ce que	Z@UE
ce que vous	>HaC
ce titre	DT1h
ceci	Hf9D
ceci _ pas	IY>O
ceci n'est	IY>O
ceci n'est pas	IY>O
cedar	<D@b
ceduto	BDb>
celle	8aJI
celle _ est	IDaE
celle ci	;fQ&
celle ci est	IDaE
cello	e=AF
celui	;Wa;
celui _ #	E]S<
celui du	E]S<
celui du #	E]S<
cemetery	C=Bc
cena sociale	ZFP?
center	>A>g
centraal	Y@S=
centraal beheer	Y@S=
central	FG@c
centre	R78^
centre hospitalier	BGFa
centrepay	^BY8
centrepay deduction	XBZ?
centro	aD7V
ceramic	?@Df
cero	5p.9
cerrada	@ILb
cerrado	7a9U
certifi	DC?c
certificación	CBDa
certificado	9o>-
certificado _ donativo	AcB8
certificado de	:o5/
certificado de donativo	AcB8
certificat	FF?a
cessata	<NaY
cessato	FAg8
cession	WDd5
cestini	>hE9
cestini pure	>hE9
cet _ d'échéance	Kb@A
cet _ de	CU]8
cet appel	CU]8
cet appel de	CU]8
cet avis	FQ<Y
cet avis d'échéance	Kb@A
cette	f^<;
cette _ a	Z]=>
cette _ annule	KBeD
cette _ est	aZ:>
cette _ la	6fM9
cette _ merci	:[V2
cette _ pour	_H?N
cette _ sera	cJJA
cette _ vous	ZX=B
cette année	Bc;G
cette cotisation	g>>:
cette date	R<ZI
cette dernière	VUO=
cette dette	DaEA
cette facture	bZI/
cette facture a	Bc?E
cette facture annule	KBeD
cette facture est	a^=7
cette facture merci	ICaI
cette licence	WD^:
cette note	Ed7M
cette relance	G:n3
cette somme a	bAGB
cette somme sera	bKK@
cette échéance	TF]<
cfa	FJCb
cfdi	+v]*
cfdi _ ante	GaDC
cfdi cancelado	5t91
cfdi cancelado ante	GaDC
cfdi que	KBg=
ch	<BJf
chair	5?@m
chambre	67Lb
chambre et	IIDa
chambre particulière	;:Oa
chang _ #	AIId
chang _ mind	DZ=L
chang on	AIId
chang on #	AIId
chang your	CX;Q
chang your mind	DZ=L
change	P5?_
change _ amount	COa@
change the	BNaC
change the amount	COa@
change to	@MQW
chantier	8g<N
chapa	7CeD
chapel	EDGb
chaque	[37_
chaque mois	dFP3
charg	f<U?
charg #	H^:Q
charg :	^@JI
charg : #	1JAj
charg _ #	[@=U
charg _ :	O8n0
charg _ card	i=]1
charg _ full	^8[;
charg _ on	[Hb5
charg _ the	YYM<
charg _ your	Va=1
charg _ ¤	_?KD
charg at	CEf:
charg at ¤	3HbD
charg by	HKd<
charg courant	5BTc
charg for	5QPU
charg for the	Ja>D
charg in	X7ZJ
charg in full	^7Z>
charg on	M_7I
charg on #	jJ@;
charg revers	@Qd6
charg the	bMG?
charg to	~41"
charg to your	cJB?
charg ¤	aB/S
charg ¤ #	aB/S
charge	9a7f
charge #	=3aR
charge # #	@IHc
charge # night	?<[J
charge # ¤	6Mo4
charge :	9BO_
charge : #	4MPa
charge : ¤	5A5o
charge _ #	G8Hd
charge _ :	5bKK
charge _ as	CXU=
charge _ been	Hf7<
charge _ cancell	I[S:
charge _ de	VJ>U
charge _ has	Jd<@
charge _ hw	J@Ba
charge _ l'assurance	6Jl4
charge _ la	N?c@
charge _ le	oG58
charge _ night	?<[J
charge _ not	H>j8
charge _ par	BKj-
charge _ patient	^<Q+
charge _ stand	JDc:
charge _ the	=f@>
charge _ time	Dd<F
charge _ totalité	dF9G
charge _ votre	bH-[
charge _ wk	GZW<
charge _ zero	?=g9
charge _ ¤	U66h
charge account	G@F_
charge and	KEb>
charge cpas	REZ.
charge de	dEP*
charge de la	aFV,
charge du patient	=Kq/
charge en	dF9G
charge en totalité	dF9G
charge for	4VG[
charge for the	=aEG
charge has	GbD9
charge has been	Hf7<
charge has not	NBaE
charge is	:e8O
charge is ¤	ACFa
charge my	FFi2
charge notice has	La@E
charge notice hw	J@Ba
charge notice wk	GZW<
charge of	HDDa
charge of #	HN>d
charge on	I]F@
charge par	H=WR
charge par l'assurance	6Jl4
charge par le	oG58
charge par votre	bH.Z
charge refusée	DICa
charge still	JDc:
charge still stand	JDc:
charge the	QH^6
charge the card	SIa8
charge this	Dd<F
charge this time	Dd<F
charge to	aP:?
charge waiv	CXU=
charge waiv as	CXU=
charge was	B^Q7
charge your	aJHM
charge zero	sH1/
charge zero ¤	sH1/
charge ¤	:3a]
charge ¤ #	I6Ia
charge ¤ zero	2<p9
charge à	iI8:
charge à #	iI8:
chargeback	BJc;
charity	<Uf.
charity _ approv	Eb>@
charity care	<Uf.
charity care approv	Eb>@
chat	A?=f
che	SE/h
che _ a	9IFa
che _ con	dHL:
che _ firmato	aNAK
che _ ha	YBW;
che _ versa	aC@M
che _ è	EC8h
che ci	aH>G
che ha	cG=G
che ha firmato	aNAK
che la	S@E[
che le	bMDA
che non	FDAa
che resta	3EXV
che resta a	9IFa
che termina	aHP?
che termina con	aHP?
check	L8Ra
check # on	dOM=
check _ #	Q>CZ
check _ :	ZM?R
check _ agreement	YLU@
check _ is	DICa
check _ on	nI=2
check _ the	7;ZU
check _ to	9IUW
check account	]LW9
check account on	bMD@
check for	?Dg<
check is	>?dG
check need	fC<9
check off	YLU@
check off agreement	YLU@
check or	:F^L
check out	@WEW
check payable	CK>b
check payable to	CK>b
check to	<AXX
check up	[C:W
check up on	aIB@
checkout	eAS9
cheer	T9A_
chemin	9C>l
chequ	K-cO
chequ to	CFBd
cheque	,.~A
cheque _ bank	XOV;
cheque _ debit	<NeA
cheque _ it	ODb:
cheque _ the	@JZL
cheque or	=IJa
cheque to	4>aK
cheque with	@KaC
cher	H8Id
cher _ randonneur	SDZ4
cher amis	Q?Y?
cher amis randonneur	SDZ4
cher parent	<F<j
chez	3?:n
chez _ buraliste	?KCa
chez un	?KCa
chez un buraliste	?KCa
chf #	5L]P
chf # #	<A[L
chf :	?F>k
chf : #	?F>k
chf _ #	7?S[
chf zero	sC.=
chi	83Jp
chi _ l'addebito	>In3
chi _ la	<HRX
chi ha	*BkN
chi ha l'addebito	@Kf<
chi ha la	?Kg<
chi non	JG5j
chi paga	2HXd
chi è	5DS]
chiamate	;@Eg
chiami	FEi6
chiami il	FEj4
chieda	>Fi?
chieda _ rimborso	DJbA
chieda il	DJbA
chieda il rimborso	DJbA
chiede	9>V[
chiede _ rimborso	BNcC
chiede il	>JUU
chiede il rimborso	BNcC
chiedere	:?OV
chiediamo	c]3=
chiedo	>hA7
chiedo niente	>hA7
chien	@LB]
chiesto	aFCA
child	3AFf
child's	:_@Q
childcare	SB]=
childcare voucher	TE_8
chipguthaben	^?e*
chiropody	@B9f
chitarra	W4CZ
chiusa	?t5(
chiuso	:X1b
chiuso _ #	BCFd
chiuso il	G?E^
chiusura	@>dG
chiusura _ pagare	MJa@
chiusura da	MJa@
chiusura da pagare	MJa@
choir	A?Df
choos	==Dg
choose	?L^I
christma	=C?i
church	DGCc
chèqu	Z=;W
chèque	P6dE
chèque _ #	aBh*
chèque _ déduit	h>=;
chèque _ en	=LAc
chèque _ est	9Jf@
chèque _ l'ordre	4BFb
chèque _ la	FAaC
chèque _ mars	UHZ:
chèque _ par	HKh8
chèque _ tip	;Ik4
chèque _ virement	@KFb
chèque de	NAo*
chèque de #	?Iq-
chèque de mars	UHZ:
chèque ou	3GOc
chèque ou tip	;Ik4
chèque ou virement	@KFb
chèque prélèvement	AMdA
chèque retourné	FEi4
chèque à	ABCb
chèque à l'ordre	4BFb
chèque énergie	a=Y-
chèque énergie déduit	h>=;
ci	?SKZ
ci _ ancora	EIc=
ci _ avec	HKaA
ci _ la	]5PH
ci _ à	IDbF
ci dessou	C2^Q
ci dessu	II;e
ci deve	B[>W
ci est	IDaE
ci est à	IDaE
ci joint	?>fJ
ci joint avec	HKaA
ci pensa	hE;;
ci pensa la	hE;;
ci risulta	5;aQ
ciao	M:=d
ciclo	EH@a
cierra	1?Bo
cierra _ #	>EMc
cierra el	>EMc
cierra el #	>EMc
cierre	6A@h
cinco	<@K^
cinco años	?ASV
cinq	8=Ja
cinq ans	;?PZ
cinque	M8c@
cinque anni	<7aE
circulación	CH>b
circular	B;Ae
cirugía	BJIa
cita	B8cO
cita _ sin	MCg7
cita anulada	LHa<
cita cancelada	MEc>
citation	2h4=
city	U14^
city of	8@Ei
civic	@J=g
civile	A>Dd
cjib	?6bS
cl	BJNa
clabe	@B@h
clabe #	@BIf
claim	N8g>
claim #	;B@h
claim :	cL8T
claim _ #	U?RJ
claim _ back	>Kg:
claim _ been	A@ZW
claim _ full	c@<F
claim _ medicare	@HTV
claim _ pay	IN_>
claim from medicare	@HTV
claim has	?AeM
claim has been	A@ZW
claim in	c@<F
claim in full	c@<F
claim it	>Kg:
claim it back	>Kg:
claim please	IN_>
claim please pay	IN_>
claim the	@Le?
claim was	Wc:?
claim wc	ZGP>
claim wc #	ZGP>
claim your	FNa>
claimant	?IAd
clas	&YLV
clas _ all	>f@9
clas de	>a;K
clas n	>f@9
clas n all	>f@9
clase	]7aA
class	Q<Dd
class _ #	AKMa
class vert	^FG<
classe	6;4v
classé	Gf?:
classé _ suite	Gf?:
classé sans	Gf?:
classé sans suite	Gf?:
classée	Fd?:
classée _ suite	Fd?:
classée sans	Fd?:
classée sans suite	Fd?:
clause	DIEa
clean	J4Be
clean #	>JId
clean _ #	GEDc
clear _ by	AEGa
clear _ the	cI9F
clear by	FbA@
clear the	GE@c
clear this	=NMZ
clearance	IFAb
clerk	9?=o
clerk _ the	>DBe
cliché	JH@^
cliché _ être	JH@^
cliché peut	JH@^
cliché peut être	JH@^
client	30aa
client #	ADCg
client :	?DKa
client _ #	DHHa
client _ :	GMa@
client con	FGaC
cliente	<?l>
cliente #	ADHf
cliente :	3_0d
cliente : #	3g<@
cliente _ #	0f;E
cliente no	>Na/
cliente non	^AN7
clienti	.7aa
clinic	W48W
clinique	J>>b
cliënt	?>Be
cliënte	@@>c
clock	DKDc
clos	3_VK
clos #	A<Gg
clos _ #	;>Eg
clos _ account	ChA6
clos at	KbG<
clos balance	B_>F
clos date	EGEa
clos the	CaCA
close	4AEm
club	G<9l
club de	CDFa
club member	XLT;
clínica	T:4i
clínica dental	ABGb
clínica santa	?JBa
clôture	DLaP
clôturé	:Eh:
cm	<EJg
cn	AaW.
cn #	AaW.
cn # appli	K@aG
cn _ appli	K@aG
cnd	MH]@
cnd #	MH]@
cnesst	e7O.
co	85:m
coach	?9:o
cobertura	W0YE
cobra	abI/
cobra el	AChD
cobra igual	FBe8
cobrado	~-)"
cobrado #	dGQ8
cobrado _ banco	bCC?
cobrado _ tarjeta	gK<A
cobrado en	kA+<
cobrado por	k;;<
cobrado por banco	bCC?
cobramo	u:3+
cobramo _ su	l?83
cobramo por	gB:7
cobranza	;B7i
cobrar	9YZ8
cobrar esta	Cb>K
cobrar la	@=h<
cobraremo	lA1J
cobraremo el	YG=U
cobrarle	<bJ6
cobrará	ha:.
cobrará _ la	bKAA
cobrará en	bKAA
cobrará en la	bKAA
cobrará nada	FeG8
cobrará por	aFBF
cobro	PkW"
cobro #	];9M
cobro # #	iDB9
cobro :	O7c3
cobro _ #	Aq0/
cobro _ automático	]CP8
cobro _ de	YD?R
cobro _ domiciliación	n177
cobro _ el	C7T]
cobro _ su	hA8L
cobro automático	dHC>
cobro de	?f8M
cobro no	77_Z
cobro por	r2<+
cobro por domiciliación	n177
cobro por su	eLC;
cochera	?7Zd
cod	>>?f
code	7CJg
code #	8QUT
code # #	@CXT
code _ #	=@VY
code _ the	WG?X
code so	YLa9
codice	DN<d
codice _ #	;AHl
codice avviso	<>Fe
codice cliente	=@5n
coefficient	8@?m
coeficiente	FDEc
col	>9Bh
colaboradora	<4_Q
colaboradora con	GL<c
colectivo	]JQ:
colegiatura	S7UH
colegiatura _ cubre	^H6R
colegio	R>4g
coli	?>UU
colin	D@Fa
colle	;>=i
collect	t8]"
collect #	KF?Z
collect # #	=ICi
collect :	VCW)
collect _ #	hC3G
collect _ amount	BMeB
collect _ direct	TKU?
collect _ from	UK_;
collect _ on	^D<L
collect _ payment	:OaS
collect _ your	RGb2
collect by	lE79
collect by direct	cL9G
collect from	^?M?
collect from your	AJa?
collect on	YLZ:
collect on #	fOC<
collect rent	?F^J
collect this	[Ja4
collect through	YD^0
collect through your	YNa<
collect your	BLd:
collect your direct	=Lf<
collect ¤	nG<<
collect ¤ #	nG<<
collecte	FNHa
collectif	^B>J
collection	]2PH
collection #	@@bC
collection # #	FAd;
collection _ #	Z=b6
collection date	eF4>
collection date #	aF<A
collection order	?F8f
collector	CBBe
collegato	cI><
college	:5:p
collegegeld	G6cN
colli	@3:j
color	JMe;
colour	cEU7
combustible	O8@b
come	h;7S
come _ la	8c>N
come _ of	qFA0
come _ on	;KLf
come _ solito	aHA@
come _ the	XF@S
come _ you	?J]K
come _ your	_B9J
come _ ¤	?I<l
come al	aHA@
come al solito	aHA@
come back	FCCc
come da	UH>]
come in	?EEc
come off	b;3M
come off your	_B9J
come out	pD?2
come out of	qFA0
come out on	<LMd
come sempre	iGB9
come to	4DOd
come to ¤	?I;l
comedor	U0LT
comedor # %	ZBO?
comedor _ %	ZBO?
comedor _ octubre	YIR@
comedor de	a@X1
comedor de octubre	YIR@
comercializadora	AB=d
comercializadora de	AB=d
coming	F=8j
comision	:A_I
comisión _ mantenimiento	cEC=
comisión de	aE@K
comisión de mantenimiento	cEC=
comitato	WBY4
comitato genitori	WBY4
comité	B@@e
commande	;g>O
commande _ avant	Jb?@
commande annulée	Jb?@
commande annulée avant	Jb?@
commande et	A[T?
comme	}G/:
comme _ au	aMH>
comme _ et	Ia=W
comme _ ne	eJE>
comme _ à	fI9>
comme convenu	_I=P
comme convenu au	aMH>
comme d'habitude	pD<.
comment	:HUV
commercial	6dY2
commercial :	Ae8A
commercialista	D>Fb
commission	?^=O
commissione	*R^K
commissione per	AEc>
commissioni	IJc:
committee	2R^G
committee has	B]?P
communale	A<:g
commune _ le	;Fh9
commune de	:9=j
communication	0>Lm
communication _ #	<GGh
communication structurée	>EaW
community	<>Ck
como _ no	KaAE
como _ tarde	?ECb
como garantía	>A8h
como justificante	D?e=
como muy	?ECb
como muy tarde	?ECb
como siempre	pC96
compagnia	fCG-
compagnia _ tutela	UDX<
compagnia di	UDX<
compagnia di tutela	UDX<
compagnie	AS@Z
compani	IId=
company	r<A5
company _ pays	]HS?
company account	cKC=
company directly	bD>C
company has	PGZ@
company to	o;B+
compare	KK<e
compañía	e;L8
compañía _ seguro	[H<V
compañía de	T@JP
compañía de seguro	[H<V
compensación	i@O2
compensada	gA:=
compensado	u8;-
compensado _ el	dA?C
compensado _ su	fJ:G
compensado con	z>(1
compensado con el	dA?C
compensado con su	fJ:G
compensar	?8m1
compensata	eDB<
compensata con	eDB<
compensation	e4N<
compensato	{35)
compensato _ credito	U@TF
compensato _ il	hF6E
compensato _ la	cEC<
compensato con	~4)+
compensato con il	hF6E
compensato con la	cEC<
compensazione	I>a9
compensazione _ il	dC5K
compensazione con	_BS3
compenso	X]B6
compensé	n<=3
compensé _ votre	k@A6
compensé avec	n<=3
compensé avec votre	k@A6
compensée	h?@8
compensée _ vos	d?C=
compensée avec	h?@8
compensée avec vos	d?C=
compilare	?GdA
compilare e	@JcC
complaint	>FXV
complementare	ACj;
complementaria	KAj6
completa	cC?B
completado	@?h3
complete	=@eD
complete the	HKbD
completion	IBi8
completo	1<Ne
complément	FCi4
complément _ #	DIg5
compléter	EKbD
componenti	ECHc
comporta	?Co8
composition	@F?f
composizione	GICa
compra	U>SL
comprador	?CNZ
comprendre	?V7Y
comprensivo	DCFa
compresa	a>2R
compreso	a7LE
compreso _ bolletta	VDY;
compreso nel	cF5L
compreso nella	UJU?
compression	?EEd
compri dans	KKe8
comprise	fE1X
comprise dans	hL8;
comprobante	7[WG
compromiso	F^:Z
compt	=a-N
comptabilité	8k?5
comptable	E];V
comptant	d?BB
compte :	[E2_
compte : #	bG9O
compte _ #	cC?L
compte _ ce	GWU>
compte _ créditeur	SY:?
compte _ de	eA:F
compte _ débité	^@N>
compte _ la	OXP4
compte _ le	bFM;
compte _ notre	aZ<;
compte _ pour	>hA8
compte _ prélèvement	=@f7
compte _ taxe	a=9Z
compte clôturé	:Eh:
compte de ce	GWU>
compte de la	CYQ:
compte de notre	L]@H
compte de taxe	a=9Z
compte des	bFAH
compte débité	jB97
compte est	E2i2
compte fr	SH[>
compte fr #	SH[>
compte le	lI5F
compte le #	lI5F
compte par	bL@E
compte postal	UEY6
compte postal le	bN?G
compte rien	Gg>8
compte rien pour	>hA8
compte à	GDc<
compte étant	YW87
compte étant débité	f@<>
compter	ACPb
compter _ la	8IX_
compter de	8H[[
compter de la	8IX_
compter du	UI@Z
compteur	7^BP
comptoir	H=?c
compulsory	7@:k
comunale	SI?a
comune _ metà	;Jf=
comune _ vicenza	[EW9
comune copre	=Ie=
comune di	R2>e
comune di vicenza	[EW9
comunica	@J[M
comunica la	@J]I
comunicada	KBh8
comunicazione	Ba;Q
comunidad	OB>e
comunidad _ de	Bd<L
comunidad _ propietario	a@9N
comunidad _ regant	FBDa
comunidad de	a;3^
comunidad de propietario	a@9N
comunidad de regant	FBDa
comunque	%,~.
común	Q:NQ
con	e?NE
con #	c:;I
con # días	GM<b
con _ !	>HFa
con _ #	g5CI
con _ :	35Lc
con _ a	dDG2
con _ al	nH=7
con _ bancaria	5Kk9
con _ bollettino	*@bS
con _ che	_E<Z
con _ cupón	>LbH
con _ código	BD2m
con _ de	M;IY
con _ del	VbC>
con _ deposito	dH:G
con _ depósito	dJ@;
con _ devolución	dB??
con _ di	CdOJ
con _ diretto	:MfJ
con _ documento	<>_W
con _ domiciliado	=MeE
con _ domiciliazione	(MxH
con _ día	JFf;
con _ días	DJ5i
con _ e	LN_?
con _ en	9=R]
con _ factura	;@G_
con _ fattura	Z@M>
con _ il	ZF[9
con _ ingiuntivo	JKd=
con _ io	:LaJ
con _ mese	KMa?
con _ n	gf3*
con _ o	6L{)
con _ pago	bJ8O
con _ por	FLd9
con _ que	eG:G
con _ saldo	nB4B
con _ spese	a?AH
con _ sul	OH[>
con _ suo	lC6>
con _ terminada	hN:I
con addebito	HCd0
con addebito diretto	=McK
con addebito in	aID;
con addebito sul	OH[>
con bancomat	fGB=
con bancomat al	aJEA
con bollettino	.Gn=
con bonifico	G>n5
con bonifico del	bHR7
con cargo	YGS2
con cargo a	YGS2
con carta	G9j.
con carta di	J7a=
con cheque	_FH<
con decreto	JKd=
con decreto ingiuntivo	JKd=
con domiciliación	5Kk9
con domiciliación bancaria	5Kk9
con domiciliazione	MHa3
con el	RY1_
con el código	CE5k
con el depósito	dJ@;
con el saldo	fB>D
con este	2;^]
con este cupón	>LbH
con este documento	<>_W
con f	3?hI
con f #	3?hI
con fecha	a>6P
con fecha #	a>6P
con i	VB;R
con il	Y=PK
con il bollettino	*@bS
con il deposito	dH:G
con il suo	lC6>
con l'addebito	DHd8
con l'addebito in	;Ii;
con l'app	6D[R
con l'app io	:LaJ
con la	lLA8
con la cuota	OK^<
con la domiciliazione	(MxH
con la fattura	Z@M>
con la que	aN@F
con lectura	>:l6
con lo	R@a=
con meno	=>n1
con meno de	FEb>
con nota	ak'3
con nota di	Cu%:
con recibo	>MdE
con recibo domiciliado	>MdE
con reducción	68@g
con su	Z;>[
con su factura	=A@b
con su saldo	fJ:G
con tarjeta en	?DJ_
con tarjeta o	ILr.
con tarjeta por	FLd9
con tarjeta terminada	hN:I
con un	>=dF
con un día	JFf;
concept	5s7,
concepto	8<Ak
concepto :	BGCf
concepto de	II@a
concert	>BAe
concession	6<4l
condicion	>?8j
condition	68^Q
condition de	G?e<
condition général	<CBd
condizioni	M<=e
condizioni economiche	?AIe
condizioni generali	ECBa
condominiali	P=9a
condominio	S4;a
condominio le	ECFa
condominio non	=Gj=
condominio via	AIJa
condominium	?BGe
condonación	@6n2
condonación de	E;d=
condonada	8p7.
condonada por	@d?=
condonado	#~D"
condonado _ deuda	EaD<
condonado el	:l37
condonado la	@]N9
condonan	JKe<
condonan los	JKe<
condono	+_o"
conducteur	DH?c
conductor	]:MH
conductor _ #	GM>a
conductor _ paga	kB5>
conductor adicional	AD=d
confermata	A*s4
confiance	ADDa
conforme	:-Re
conformità	FEGa
conformément	?FL]
conformément au	DH:b
conguaglio _ suo	TDY9
conguaglio spese	G]_.
congé	:DAj
conoscenza	nB.>
consegna	:<]N
conseiller	?B9g
conseiller vous	BEAb
consejería	b6O2
consejería _ la	SDX=
consejería abona	ZGQ>
conservancy	=EDd
conservancy charg	=EDd
conservare	.WNZ
conservare _ cura	<Hg9
conservare _ il	D>aB
conservare a	<Hg9
conservare a cura	<Hg9
conservare per	;;ZW
conservare per il	D>aB
conservatoire	a=>N
conservatory	DC?c
conserve	**_Y
conserve _ factura	59M^
conserve _ parte	A5q.
conserve esta	4.[W
conserve esta factura	59M^
conserve esta parte	D8e>
conserve su	<FXX
conserver	7[d-
conserver _ pas	Bg:C
conserver _ vos	G=aG
conserver avec	G=aG
conserver avec vos	G=aG
conserver ne	Aj7B
conserver ne pas	Bg:C
conserver par	F>^G
conservez	7@K_
conservi	>:j8
considerare	Ea]-
considerarsi	Ha@A
considerarsi _ emessa	Ha@A
considerarsi non	Ha@A
considerarsi non emessa	Ha@A
considérez	F8VQ
consignation	aAK9
consommation	.5:x
consorcio	=9Ha
consorzio	DD?a
consorzio _ bonifica	DD?a
consorzio di	DD?a
consorzio di bonifica	DD?a
consta	,9tC
constat	6^^2
constat d'infraction	6^^2
constituye	Fk:4
consular	DFDa
consulta	Ea^-
consultation	62Ya
consumati	;D^P
consumato	=GbD
consumatore	IIaA
consumer	<BEa
consumi	92aO
consumi stimati	>6j7
consumida	G@aJ
consumido	@>UV
consumo	Q;Ab
consumo #	>IKf
consumo _ :	E<dL
consumo de	^;4a
consumption	:FBi
contabile	HD;d
contabilidad	An65
contabilità	>n03
contable	9x>)
contact	?DaK
contact the	IIaA
contactles	^>g4
contado	a;V1
contador	:a0_
container	C@;g
contant	q@J%
contant _ bedankt	eJ==
contant _ kan	DKb<
contant betalen	DKb<
contant betalen kan	DKb<
contant ontvangen	nD?.
contant voldaan	kG?2
contanti	^8MK
contanti grazie	fI=9
contatore	??8h
conteggio	>A?g
content	;CGj
contest	KD@a
contestation	2Ro+
contestation _ acceptée	Ee7A
contestation est	?]T7
contestation est acceptée	Ee7A
contestato	6Hi9
contestazioni	GCaI
contester	DC<b
contestuale	bG@?
contestuale _ contanti	bG@?
contestuale in	bG@?
contestuale in contanti	bG@?
conti	<T?U
continu	Da>O
continue _ pay	DLd?
continue to	DLd?
continue to pay	DLd?
conto	bQS1
conto :	aB1V
conto _ #	pB/E
conto _ :	ZJ7Q
conto _ addebito	??d>
conto _ dalla	BOaI
conto _ deve	ALcF
conto _ di	XIU@
conto _ il	VC8X
conto _ la	>Dq1
conto _ non	0FMd
conto _ previsto	aGCC
conto _ scadenza	cLB?
conto _ è	AKcE
conto canoni	KI^>
conto che	UCa;
conto come	aIE=
conto corrente	PDb,
conto corrente il	fLF>
conto del	0DDi
conto della	@@L_
conto e	<K^N
conto estinto	<?g>
conto estinto addebito	??d>
conto iban	?HcC
conto il	hGL4
conto il #	mG<7
conto it	fJG:
conto it #	fJG:
conto la	9MdO
conto non	;Fr1
conto non deve	ALcF
conto non è	AKcE
conto partirà	BOaI
conto partirà dalla	BOaI
conto risparmia	@Id<
conto si	FAm6
conto va	;Kg>
conto è	X]?:
conto è previsto	aGCC
contra	p,@6
contra _ acto	JK@_
contra este	JK@_
contra este acto	JK@_
contra la	A?ZP
contra reembolso	^:L6
contract	I2O^
contract #	CGCc
contract :	JFc@
contract _ #	<;]N
contract _ betaalt	^AM4
contract bestuurder	^AM4
contract bestuurder betaalt	^AM4
contract cancell	JAh9
contract cancell #	JAh9
contractor	>F>d
contractual	HFg8
contraente	:>Ci
contrario	g:0S
contrassegno	a7a3
contrassegno _ dal	h@2<
contrat #	?CHc
contrat # #	?CHc
contrat _ #	b56J
contrat _ le	I;aN
contrat _ n	a>CK
contrat _ résilié	D:]M
contrat de	8EHg
contrat est	@^FE
contrat résilié	IeR5
contrat résilié le	J>_G
contrat sera	D=US
contrat sera résilié	D=ZO
contrato	44Fj
contrato _ #	CHCa
contrato de	DD>a
contrato se	GF?a
contratto	4MK^
contratto _ #	@=>i
contratto _ il	ELd>
contravention	<[>U
contravention est	Cj;3
contre	U^?@
contre #	aDAB
contre _ le	>d@=
contre passée	>d@=
contre passée le	>d@=
contribucion	aKP;
contribuente	:A[Y
contribuente :	DDCd
contributie	bLE@
contributie _ #	@[X:
contributie _ ons	^G@I
contributie _ we	TEZ9
contributie bieden	ZFR=
contributie bieden we	ZFR=
contributie van	?^6[
contribution	X/9b
contribution _ #	CFEb
contributo	6*aY
contributo di	:HKc
contribuyente	99^S
controle	72aY
controllo	W78R
controparte	m3F2
contrôle	>:Gm
convenience	GJb@
conveniencia	;IQ^
convenio	:M^J
convenu	[B8Y
convenu au	[D@Q
convenzionato	eB;C
convenzione	[6c-
convenzione _ salda	bI@>
convenzione diretta	hD:9
convenzione diretta salda	bI@>
conversion	?>Ji
cool _ period	EYY<
cool off	EYY<
cool off period	EYY<
coolabah	?@=f
cooperativa	???e
cop	LFa=
cop #	LFa=
cop # #	GG^>
cop _ #	GG^>
copago	K,x+
copago _ #	N9h3
copago a	:G:g
copago del	<?n1
copago ¤	S@a:
copago ¤ #	S@a:
copay	=4o8
copay _ zero	14p;
copay ¤	14p;
copay ¤ zero	14p;
coperta	q7D*
coperta dal	jD77
coperto	cBH2
copi	9Ct0
copi of	BJb@
copia	6_b4
copia _ archivio	Eh5=
copia _ archivo	Hc<A
copia _ cortesia	E7SW
copia _ el	9ZP8
copia _ factura	H7g?
copia _ fattura	C@l1
copia _ il	/YY0
copia _ la	3[=]
copia _ su	Ie8D
copia cliente	>(u-
copia conforme	E:N]
copia de	D2r2
copia de factura	H7g?
copia de la	FEaC
copia del	8EaN
copia della	@@RW
copia della fattura	DCg6
copia di	D4YT
copia di cortesia	E7SW
copia di fattura	KFa@
copia fattura	D@cA
copia para	8r92
copia para archivo	Hc<A
copia para el	9ZP8
copia para su	Ie8D
copia per	)pF4
copia per archivio	Eh5=
copia per il	/YY0
copia per la	=@Bc
copie	8^n%
copie _ au	>bG;
copie _ notre	C;f<
copie _ vos	?aV5
copie _ à	JJd=
copie de	84kD
copie de notre	C;f<
copie envoyée	JJd=
copie envoyée à	JJd=
copie pour	Si.;
copie pour vos	Fb<@
copre	e0[*
copre _ #	6Hm5
copre il	4Dn6
copre il #	BJc=
copropriétair	EH>d
copropriété	@BIb
copy	?qV%
copy _ as	FFj4
copy _ not	>aFC
copy _ our	KGa@
copy _ payment	FEb=
copy bill	GLf8
copy bill as	GLf8
copy do	>aFC
copy do not	>aFC
copy invoice	B3WQ
copy invoice payment	FEb=
copy of	C;q4
copy of our	KGa@
cordiali	<AFc
cordiali saluti	>CGa
core	P=NZ
cork	B>Cf
corn	<KMf
corner	?@Df
corona	;=>h
corp	EDHa
corporate	@AUa
corporation	@EHd
corre	(WgC
corre _ cuenta	>Kh;
corre _ su	/Fq@
corre de	.Es;
corre de su	/FpA
corre por	=KaL
corre por cuenta	AMc?
correct	5Ml'
correct invoice	7Ak,
correctie	:>p1
correction	CEMc
corrente	PDb,
corrente _ #	fJB>
corrente il	fLF>
corrente il #	fLF>
correo	=8eF
correspondant	MKa@
corresponde	9e9H
corriente el	]N@J
corriere	b8b-
corrispettivo	]<b*
corsa	aBL@
corso	_M1M
corso _ nuoto	Yd>8
corso di	Z^9E
corso di nuoto	Yd>8
corte	E;RW
corte _ #	COKa
corte _ suministro	GHd@
corte de suministro	GHd@
cortesia	E7SW
cortesia _ #	JA>b
cortesia _ di	J>d>
cortesia _ fattura	GFaB
cortesia della	GFaB
cortesia della fattura	GFaB
cortesia priva	J>d>
cortesia priva di	J>d>
cosa	59Hh
cost	Q.K^
cost _ be	b<G?
cost _ the	WL?W
cost _ this	VJY>
cost _ ¤	_D8H
cost of	X?VG
cost of this	VJY>
cost ¤	-CIk
cost ¤ #	-CIk
costa	P=;]
coste	ZYL,
costi _ disattivazione	GHaD
costi di disattivazione	GHaD
costituisce	Jh<<
costituisce _ di	KaDB
costituisce fattura	Lb@A
costituisce richiesta	KaDB
costituisce richiesta di	KaDB
costo	k*a5
costo _ gestione	J>e?
costo di	J>e?
costo di gestione	J>e?
costume	B@9k
così	Jd3I
cotisation	=_CO
cotisation #	H/VY
cotisation # ¤	YCb9
cotisation _ #	B;Qa
cotisation _ :	CB>d
cotisation _ plus	8HfF
cotisation _ prélevée	bH@@
cotisation _ sur	eE<@
cotisation _ un	@]@V
cotisation _ ¤	YCb9
cotisation annuelle	7>S_
cotisation est	ZHZ;
cotisation n'est	8HfF
cotisation n'est plus	8HfF
cotisation précomptée	eE<@
cotisation précomptée sur	eE<@
cottag	CGGa
cottage	@>@j
cough	CEAb
cough up	CEAb
coulance	9q03
coulance _ in	Bb?C
coulance niet	Bb?C
coulance niet in	Bb?C
could	6EjH
could _ be	;Gh;
could _ drop	DLf<
could _ transfer	HHbC
could not	9Fm5
could not be	;Hh;
could you drop	DLf<
could you transfer	HHbC
couldn't	7CRZ
couldn't _ the	>Kf>
couldn't _ your	HJAa
couldn't charge	:HST
couldn't charge the	>Kf>
couleur	[=ND
council _ #	:bBB
council _ :	?]<L
council _ the	_F<O
council meet	VJY>
council on	?dE=
council on #	?dE=
council pays	UJe1
council tax	=EP[
council tax #	F@Jd
council tax :	?]<L
count	@a>Z
county	V2Da
county _ service	aEX5
county council	]>?H
county music	aEX5
county music service	aEX5
county tax	FEFb
county treasurer	CCCa
coupe	_>P;
coupe la	6FbK
coupon	:A<m
coupon à	<MK]
cour	@?Na
cour _ #	>F@h
cour _ :	C<f=
cour _ de	f@:A
cour _ la	>@cA
cour _ à	BIk2
cour annulé	K?i6
cour d'année	A<aJ
cour d'année :	C<f=
courant	C6Hf
couronne	=>@h
courrier	<OZJ
course	9MEb
course _ week	JNa>
course after	JNa>
course after week	JNa>
course fee	DC@a
court	<QDa
court _ #	0hHB
court at	?F?d
court book	F=bB
court may	?KVR
courtesy	@hF6
couvert	V7KO
couvert que	6Fj:
couverture	CCCa
couvre	h3F4
couvre _ la	ZDS:
couvre _ totalité	bE<H
couvre la	bE<H
couvre la totalité	bE<H
cove	FCHa
cover	^7WE
cover _ #	EMcG
cover _ bill	aCDC
cover _ invoice	b@BA
cover _ on	DNHa
cover _ you	?I[J
cover _ your	TGa4
cover by	_CY6
cover by your	VIb/
cover for	EJFa
cover has	FMbA
cover the	CJj7
cover this	g6BE
cover this bill	aCDC
cover this invoice	b@BA
cover ¤	HNg:
cover ¤ #	HNg:
coverage	>GSY
coût	@<N[
cpam	dCI9
cpam _ rhône	dCI9
cpam du	dCI9
cpam du rhône	dCI9
cpas	j.M0
cpas de	hB<9
cpas n'intervient	=?g8
cr	*<aX
cream	CCDc
credit #	AO<Y
credit :	9gM<
credit : ¤	=l-J
credit ?	JJh5
credit _ #	61oI
credit _ :	LLa?
credit _ account	]OI9
credit _ and	LLe9
credit _ cn	?WZ7
credit _ cover	aCDC
credit _ for	IKd,
credit _ full	8l5>
credit _ last	GJc>
credit _ statement	E8=d
credit _ you	_>Q;
credit _ your	N=h2
credit _ zero	;)y9
credit _ ¤	Hg=F
credit agreement	MMaD
credit appli	LLa?
credit appli :	LLa?
credit balance	_@P<
credit by	=YBW
credit card	M-B_
credit card statement	E8=d
credit in	8l5>
credit in full	8l5>
credit limit	@;;h
credit memo	3r7*
credit note	:zI"
credit note cn	?WZ7
credit of	A<o6
credit of ¤	A<o6
credit on	h7?<
credit on your	aBBG
credit request	K=e9
credit since	GJc>
credit since last	GJc>
credit so	e7AF
credit this	DbDC
credit to	;Dl:
credit to your	;En3
credit union	98:h
credit you	]D;Z
credit ¤	9)|5
credit ¤ #	HMc<
credit ¤ zero	;)y9
creditcard	d&n%
creditcard #	c:a0
creditcard # belast	gB4<
creditcard # geweigerd	<Db?
creditcard # verlopen	<Dd=
creditcard _ belast	gB4<
creditcard _ geweigerd	9?g<
creditcard _ op	YES=
creditcard _ u	TET>
creditcard _ verlopen	7Ch;
creditcard die	[@P:
creditcard die u	TET>
creditcard eindigend	YES=
creditcard eindigend op	YES=
creditcard is	;?l3
creditcard is verlopen	AKcE
crediter	8hg"
crediter van	;iT*
creditfactuur	+|0%
crediti	3.h?
creditnota	){f"
creditnota #	9ba6
creditnota # #	;j(9
creditnota _ #	7kO5
creditnota _ factuur	Hf;9
creditnota _ ¤	F>d=
creditnota bij	Hf;9
creditnota bij factuur	Hf;9
creditnota's	=4n3
credito	Rhb"
credito #	]>R@
credito _ #	%]o#
credito _ :	aIBG
credito _ a	>@o/
credito _ al	E?N[
credito _ bolletta	]>G>
credito _ esaurito	=<dA
credito _ il	Bi87
credito _ insufficiente	@?bD
credito _ o	;JcC
credito _ restano	C;aE
credito _ storno	Mb?J
credito _ ¤	AaO@
credito a	La<J
credito a storno	Mb?J
credito dell'app	aBL@
credito della	g:A8
credito della bolletta	]>G>
credito di	9aQA
credito n	FEaC
credito n #	FEaC
credito non	S@a<
credito per	BGa4
credito prepagato	X7[;
credito prepagato esaurito	=<dA
credito residuo	XGY8
credito restano	>Ee?
credito stralciato	0r,1
credito telefonico	Q?WG
creditor	YD9R
creditore	4JT^
creek	>:Di
crete	>?;g
crew	FEHa
cristalli	^;R4
cristalli :	^;R4
croisé	D2L[
cros	B?Df
cross	>AGa
crou	C;g<
crown	3N9n
crown _ #	>CLg
crèche	e*DI
créance	0{5+
créance _ le	Ne<:
créance abandonnée	?h@9
créancier	_?GH
créancier hypothécaire	cFL,
crédit	KgT/
crédit #	Dg@9
crédit # #	GaG@
crédit _ #	EeD=
crédit de	bDD<
créditeur	PVK7
crédito	NaN9
crédito #	:[=R
crédito # #	:[=R
crédito _ #	aZ1G
crédito _ :	jE58
crédito _ aplicada	I?aF
crédito _ el	Fe:C
crédito aplicada	G9dH
crédito parcial	I?aF
crédito parcial aplicada	I?aF
crédito por	?WX;
crédito por el	Fe:C
créditée	8i58
cse	hDH1
ct	PC>_
cta	S=2_
cta _ #	eG7C
cualquier	17Rc
cualquier cajero	HMAa
cualquier duda	DFBa
cualquier oficina	IMaE
cualquier oxxo	II@^
cuando	:7kD
cuando _ la	MEa?
cuando presente	9GgA
cuando pueda	IDe6
cuanto	@Ge<
cuanto recibamo	@Ge<
cuatro	DG>a
cuatro años	DG?a
cubierta	8?h>
cubierta _ la	;@d@
cubierta por	;@d@
cubierta por la	;@d@
cubierto	]8MD
cubierto _ #	Y=GM
cubierto al	a?J=
cubierto al #	a?J=
cubre	M(g@
cubre #	6El8
cubre # ¤	6El8
cubre _ #	8J]P
cubre _ el	iM<<
cubre _ factura	cI<K
cubre _ importe	gB;@
cubre _ una	CCd?
cubre _ ¤	6El8
cubre el	b;I@
cubre el importe	gB;@
cubre esta	e3M1
cubre este	?Ee<
cubre hasta	XM]<
cubre la	2>cN
cubre su	KG7^
cubren	GJf<
cubrir	?@dC
cuenta	a<PF
cuenta # #	9DFh
cuenta # :	XIX3
cuenta :	M8UO
cuenta : #	VG4a
cuenta _ #	g@@C
cuenta _ :	TBU=
cuenta _ a	j@=7
cuenta _ aviso	GAm1
cuenta _ con	@?bO
cuenta _ en	dMA@
cuenta _ factura	D^O=
cuenta _ no	=Te(
cuenta _ partir	eN=G
cuenta _ su	=7m5
cuenta _ usted	BNe9
cuenta a	eN=G
cuenta a partir	eN=G
cuenta bancaria	aN@D
cuenta cancelada	?0T_
cuenta cancelada no	N@d;
cuenta corriente	YL<S
cuenta corriente el	]N@J
cuenta de	G5L_
cuenta de la	@AUV
cuenta de los	aMBA
cuenta del	T?f.
cuenta el	cBN8
cuenta el #	bGR.
cuenta es	[G7Q
cuenta es #	[G7Q
cuenta esta	GY<]
cuenta este	A@n1
cuenta este aviso	GAm1
cuenta habitual	dHA<
cuenta la	a?O?
cuenta que	UH<Y
cuenta se	MLZ@
cuenta y	QD@[
cuenta ya	H^I;
cuenta ya no	H^I;
cuesta	<?5n
cui	;FaT
cuneo	ALNa
cuneo #	ALNa
cuneo # gennaio	ALNa
cuneo _ gennaio	ALNa
cuota #	U)KR
cuota # #	m@43
cuota # de	Z:[>
cuota :	2R6g
cuota _ #	dD?H
cuota _ de	k6L9
cuota _ diciembre	CEaK
cuota _ el	@KZV
cuota _ en	aAJ:
cuota _ este	UWN=
cuota _ la	OAb:
cuota _ no	BBe?
cuota _ se	Z[>?
cuota _ socio	_TA6
cuota de	dBKB
cuota de diciembre	CEaK
cuota de este	UWN=
cuota de socio	cCE9
cuota domiciliada	FKbB
cuota en	8Hk9
cuota fija	O?WO
cuota fija de	aM?F
cuota pendiente	E7T]
cuota por	<EgA
cuota se	aMCB
cupón	R1WR
cura	V7PM
current	L5Dd
current account	aIE>
current charg	;GEe
currently	6DaY
currently _ by	:EgB
currently pay	:EgB
currently pay by	:EgB
curso _ paga	JHa:
curso lo	JHa:
curso lo paga	JHa:
cursu	Z:PG
custom	>Q=c
customer #	?=Fg
customer :	B@WW
customer _ #	6f7J
customer _ be	=McC
customer _ direct	;FVU
customer no	]?CL
customer on	<Em1
customer will	=McC
customer will be	=McC
cut	V>AY
cut _ remov	E@Dd
cut and	Z>@S
cut and remov	E@Dd
cut off	@JCb
cv	DCHb
cylinder	A=Ad
cylindre	<:@j
código	7<SX
código _ barra	?ERU
código de	?DQW
código de barra	?ERU
cómo	@DDe
d	YI%_
d #	@a:M
d # #	Fe>?
d _ #	@a;J
d d	Zc<7
d d #	Ed<B
d'abord	5EUZ
d'abord le	@MbF
d'accè	DC<d
d'achat	SJU<
d'achat déduit	SJU<
d'acqua	bE?E
d'aide	?HWS
d'allocation	>AOa
d'annulation	A4t3
d'annulation :	GAaC
d'annulation : #	GAaC
d'annulation _ #	GAaC
d'année	>;[L
d'année :	C<f=
d'approvisionner	iC=:
d'approvisionner _ compte	iC=:
d'approvisionner votre	iC=:
d'approvisionner votre compte	iC=:
d'aprè	D4^R
d'assurance	8C7k
d'auteur	YGa<
d'autore	]Ac5
d'avoir	9jB-
d'eau	E_@D
d'entrée	ECDc
d'envoi	AGEc
d'escompte	<@4k
d'escompte _ paiement	HE<b
d'escompte pour	HE<b
d'escompte pour paiement	HE<b
d'essai	@lI-
d'habitation	DEAb
d'habitude	iC7G
d'honneur	>m<0
d'ici	7B6o
d'ici _ #	7C6p
d'ici au	@JAd
d'ici au #	@JAd
d'ici le	>E<h
d'ici le #	>E<h
d'imposta	S:g6
d'impôt	>Z4^
d'information	X[A:
d'infraction	6^^2
d'inscription	^XN,
d'office	iBM/
d'un	,EaZ
d'un _ total	@cBE
d'un _ à	HA9g
d'un avoir	BLc5
d'un dégrèvement	AaFG
d'un dégrèvement total	AaFG
d'une	>?bI
d'une _ de	JNaA
d'échantillon	4>7l
d'échéance	1J]O
d'œuvre	EEAa
da #	Y@QE
da :	fH@9
da _ #	><Ge
da _ :	3=hF
da _ a	<7aL
da _ al	.Ao7
da _ entro	=BSX
da _ erste	YCW@
da _ firmato	QH[?
da _ il	m;:9
da _ in	>V^=
da _ la	9@VX
da _ non	F_:Q
da _ per	<<aP
da _ uns	iF7E
da _ zero	lB8.
da _ ¤	cAS0
da approvare	9bS7
da approvare in	DaT9
da bollo	GEBa
da compilare	?GdA
da compilare e	@JcC
da conservare	4aZ4
da conservare a	<Hg9
da conservare per	D>aB
da considerarsi	Ha@A
da considerarsi non	Ha@A
da der	HFb>
da die	YCW@
da die erste	YCW@
da gennaio	=Dc@
da lei	^@S1
da ottobre	7Jg>
da pagare	EFg:
da pagare #	7APX
da pagare :	:>s.
da pagare entro	BD?g
da pagare zero	lB8.
da pagare ¤	j@E:
da parte	nD4A
da paypal	cH<A
da presentare	DAi4
da restituire	DIcD
da restituire firmato	DIcD
da saldare	-9p:
da sie	iF7E
da sie uns	iF7E
da sola	g;5>
da solo	gG6M
da solo il	aM@I
da un	<GYU
da versare	3WQX
da versare ¤	8Fp5
da ¤	EHAa
da ¤ #	EHAa
daan	[>?Z
daarna	1;]T
daarna _ bij	ALbB
daarna _ uw	:JNZ
daarom	/8Wa
daarom _ u	<?S[
daarom niet	9Ci:
daarom ontvangt	=@h9
daarom ontvangt u	=@h9
daarvan	;=1o
daarvoor	<;YT
daarvoor een	B=aN
dach	@@Cd
dad	BHf<
dada	Fh:8
dada _ baja	Fh:8
dada de	Fh:8
dada de baja	Fh:8
dado	9XW?
dado _ baja	=ZPA
dado de	<ZT=
dado de baja	=ZPA
dafür	R>,i
dag	B=OX
dag van	?IaF
dagen	>AJc
dagen :	JNAa
dagen _ de	>H]F
dagen _ factuurdatum	[J@M
dagen _ u	JFb@
dagen na de	JJf9
dagen na factuurdatum	[J@M
daghospitaal	>DKf
daghospitaal #	>DKf
dagli	aA@G
dagteken	9>;q
dagteken :	?KFc
dagteken : #	?KFc
dagteken _ #	>JFd
daher	;Mp%
daher _ sie	>FaC
daher an	>FaC
daher an sie	>FaC
daher direkt	8Fh?
dahin	B@QX
dahin _ sie	KLk3
dai	b<3Z
dai _ sociali	cA@=
dai servizi	cA@=
dai servizi sociali	cA@=
daily	PB6^
dal	lK<>
dal #	+>@v
dal # #	BKEc
dal # gennaio	>JBc
dal _ #	BKEc
dal _ :	(FmP
dal _ al	=HSa
dal _ cauzionale	n;2;
dal _ che	bB=H
dal _ conto	i?I6
dal _ credito	cB=I
dal _ da	^W;=
dal _ dei	gFO4
dal _ del	>JaI
dal _ della	RD1d
dal _ di	hII5
dal _ gennaio	>JBc
dal _ prepagato	aE>C
dal _ spese	aJ?D
dal borsellino	gD=6
dal cliente	QEi7
dal comune	Nc08
dal comune di	^F>O
dal conto	Z@[1
dal contributo	ZA]8
dal corriere	h@2<
dal credito	kA69
dal credito prepagato	aE>C
dal datore	cG??
dal datore di	cG??
dal deposito	n;2;
dal deposito cauzionale	n;2;
dal giudice	@aT9
dal giudice di	@aT9
dal mese	AAEa
dal ricevimento della	HK6g
dal suo	pA4>
dal suo conto	iE8@
dal tabaccaio	AMaD
dalen	a:<W
dall'addebito	7Hk4
dall'app	HEAa
dall'area	>Gd?
dall'assicurazione	d>N5
dall'assicurazione _ controparte	eB@:
dall'azienda	Y?^4
dall'inquilino	D?i7
dalla	gMR-
dalla _ #	Aj=9
dalla _ bolletta	=IbK
dalla _ carta	VH[8
dalla _ del	eIP@
dalla _ di	?MaL
dalla _ fattura	9>j@
dalla _ il	>M<e
dalla _ n	;oB/
dalla _ per	cI;C
dalla _ rata	>Le<
dalla banca	?AP^
dalla bolletta	;cU6
dalla bolletta n	=fE9
dalla caparra	d;AA
dalla carta	qB81
dalla cauzione	j?7:
dalla compagnia	RMQ:
dalla fattura	Ak>6
dalla fattura #	Dc@@
dalla fattura n	GdI9
dalla n	FcE?
dalla n #	FcE?
dalla pensione	d=P6
dalla polizza	[DV7
dalla prossima	1Gp>
dalla prossima bolletta	=IbK
dalla prossima rata	@Lc=
dalla rata	=Lg>
dalla scadenza	?DOV
dalla tua	VH[8
dalla tua carta	VH[8
dalle	BH>f
dallo	WiD%
dallo sdi	FL^<
dallo studio	Im:+
damage	9GUZ
damit	Yb:;
damit ist	d:F:
damo	Ba<J
dan	*2Tm
dan _ #	<GGb
dan _ de	=BM[
dan _ een	HK:g
dan _ er	GL@a
dan _ het	6GXV
dan _ ik	BG@b
dan _ u	B:]P
dan _ uw	FH9f
dan _ zelf	@F;d
dan blijft	CGg:
dan een	<KH]
dan hoeft u	CJc@
dan in	FLaA
dan is	>LfA
dan komt	HLAa
dan kunt	H?ZP
dan kunt u	H?ZP
dan niet	AB8h
dan schrijven	GMa<
dan schrijven wij	HN^=
dan voor	XGY=
dan wordt	>KM[
dan wordt het	?MQX
danach	Q4:d
danach bei	HHe:
danach buchen	9Ke@
danach buchen wir	9Ke@
daniel	@ACg
dank	d9Q;
dank !	9DNc
dank :	0Ko5
dank : #	0Ko5
dank _ #	0Ko5
dank _ wel	[KW3
dank für	@GE_
dank u wel	[KW3
danke	X?JM
danken	;;]M
danken für	<<aH
dankend	[8g8
dankend _ #	mIG1
dankend _ :	5Hf]
dankend _ bar	wGE'
dankend erhalten	R:j?
dankend erhalten #	mIG1
dankend erhalten :	5Hf]
dann	:+Y_
dann _ sie	PFi1
dann _ wir	9CgJ
dann versäumen	FJaC
dann versäumen sie	FJaC
danno	c</[
dans _ #	AT?^
dans _ cahier	=GQZ
dans _ mensualité	aMK9
dans _ mois	KHc>
dans _ à	b?W7
dans l'attente	?MYR
dans le	8@Ra
dans le cahier	=GQZ
dans le mois	KHc>
dans les	?XAZ
dans les #	AT?^
dans les délai	G[T:
dans un	LL>a
dans un délai	MM@_
dans vos	_LK?
dar	;Am<
dar _ baja	@CgB
dar de	@CgB
dar de baja	@CgB
darf	EJb?
dará	HGc;
dará _ a	IGc:
dará lugar	IGc:
dará lugar a	IGc:
das	V?FW
das _ #	:?:l
das _ bis	@L7i
das _ die	=FWT
das _ entfällt	Fe@9
das _ für	Qb;D
das _ geht	aIF>
das _ hat	:Dh<
das _ in	R@FV
das _ ist	:k5B
das _ jahr	2A[Q
das _ lastschriftverfahren	CGa>
das _ mit	DNi9
das _ nicht	?I=e
das _ rechnet	iG<8
das _ wird	QaV5
das _ wurde	<dS4
das _ zahlt	=Mf<
das _ übernimmt	WHa<
das _ überweist	^KM<
das bequeme	CGa>
das bequeme lastschriftverfahren	CGa>
das essensgeld	cFDA
das finanzamt	_XC<
das geld	f44Q
das geld nicht	CG:e
das jahr	HBAa
das jobcenter	e7U8
das jobcenter zahlt	=Mf<
das jobcenter überweist	^KM<
das jugendamt	]<PD
das kassenzeichen	IL@a
das lastschriftmandat	:Fp0
das original	?2i:
das sepa	GMd5
das startgeld	CbX2
das verfahren	8bU=
das verfahren ist	B^>O
das war	Fa@N
das wasser	NNc>
dass	33Mf
dass der	BJaB
dass sie	IA0h
dat	J-5r
dat _ #	DLAa
dat _ de	6AaS
dat _ op	aCSB
dat bedrag	@N]O
dat er	cKC>
dat er op	cKC>
dat is	ZA@T
dat kan	AK;d
dat u	@7WX
dat u de	;CbE
dat wij	^ES=
data	O?B_
data _ emissione	>DaH
data addebito	dIH=
data addebito #	dIH=
data di	aA^9
data di emissione	>DaH
data scadenza	4LLl
data scadenza #	4LLl
datant	CU]8
datant _ le	CU]8
date	HBJg
date _ :	;DAk
date _ facturation	@MCf
date _ jan	<MKe
date _ prélèvement	sK7.
date _ this	HN?e
date and	GN@d
date d'envoi	AGEc
date d'échéance	>Hb@
date de	f@7J
date de facturation	@MCf
date de prélèvement	sK7.
date for	DCCb
date of	7DU_
date of this	LNCa
date on	HI>c
date shown	QHa9
date with	<Md?
dated	1bQC
dated #	2hK>
dated # july	LEaC
dated # june	Ha=E
dated _ #	JFDa
dated _ july	LEaC
dated _ june	Ha=E
dated chequ	IJa=
dater _ signer	BNaF
dater et	BNaF
dater et signer	BNaF
datez	ILaA
dati	<@7l
dato	2YA_
datore	d@G:
datore _ lavoro	d@G:
datore di	d@G:
datore di lavoro	d@G:
datum	/@XY
datum #	DHKa
datum :	AD@f
datum : #	?GCl
datum _ #	?FEa
datum _ :	?Fi;
datum splatnosti	EEEa
datum unterschrift	BCf;
dauer	IG@a
dauerauftrag	c*k'
dauerauftrag _ noch	EGf8
dauerauftrag ist	^?IC
dauerauftrag läuft	EGf8
dauerauftrag läuft noch	EGf8
dauerfreigabe	gF8?
dauerfreigabe aktiv	_G>E
daughter	68?p
daughter _ director	=CFb
daughter funeral	=CFb
daughter funeral director	=CFb
davon	6?VW
davon unberührt	JLh:
dawn	HCHa
day	AGHc
day #	?JEg
day _ march	FMGa
day _ off	GaR>
day _ receive	IJe<
day _ the	EJBa
day _ ¤	FIAc
day before	[NX@
day charg	EA?b
day cool	GaR>
day cool off	GaR>
day for	DJGc
day of	HMFa
day that	LO^@
days	=KP[
days #	@DEh
days :	GMHa
days _ #	@A>i
days _ :	GMHa
days _ e	LMBa
days _ on	=Jg:
days _ the	DAbD
days _ this	LMBa
days after	eD1I
days ahead	EBDb
days and	Ea[9
days at	KKDa
days before	FJd@
days i	LMAb
days i e	LMBa
days in	KG8i
days net	BM=g
days of	GE@e
days of the	MM2p
days please	EDbC
daño	HNh3
dbc	>CIf
dbc zorgproduct	>CIf
dd	z9k"
dd #	o@X)
dd # #	hA]-
dd _ #	q?X(
dd _ date	gK<:
dd _ refer	>HbB
dd _ unpaid	?LaB
dd collection	gK<:
dd collection date	gK<:
dd mandate	aEH@
dd on	bFa/
dd ref	aIQ?
dd ref #	aIQ?
dd return	7If@
dd return unpaid	?LaB
de # #	b>9F
de # %	:;ZS
de # :	0K4t
de # a	CI9i
de # ab	bND=
de # abgebucht	cN?H
de # de	WV1S
de # e	gGJ6
de # euro	aK@Q
de # f	BMaB
de # h	D;^I
de # mois	AMDa
de # personn	DGFa
de # se	9LbG
de # zzz	B=h6
de :	=D7k
de _ !	9aOQ
de _ #	VI5_
de _ %	:;ZS
de _ :	NEg<
de _ ;	]<LK
de _ ?	?D@d
de _ a	CSCa
de _ ab	bND=
de _ abgebucht	cN?H
de _ abonnement	EIg:
de _ af	N;h8
de _ al	T98[
de _ annulé	BiS%
de _ aplicada	G9dH
de _ art	dD9Q
de _ aseguradora	MG1g
de _ au	4aNM
de _ aviso	@>dC
de _ avoir	]>HM
de _ banco	_GN<
de _ banque	FIaB
de _ belastingen	AaC?
de _ betaald	^LQ6
de _ betaalt	^=X0
de _ betal	:K_a
de _ betalen	I6cI
de _ bijdrage	U@MO
de _ blijft	?6aL
de _ c	DKMa
de _ cargaremo	BHa?
de _ carte	aB7T
de _ casa	5c=C
de _ celle	K?aJ
de _ cette	E[:Z
de _ ci	ET@^
de _ code	@ELa
de _ commande	aY>C
de _ commune	@i8A
de _ compañía	ZI;[
de _ compte	iFM2
de _ con	^9GT
de _ confiance	ADDa
de _ contributie	ZFR=
de _ cotisation	P9DW
de _ cubre	fC@9
de _ cuenta	MOa;
de _ cuota	M/XP
de _ daarvan	>>8f
de _ dag	GNc@
de _ dan	?Ih;
de _ dekt	>Hf=
de _ del	-2cW
de _ derecho	a@@G
de _ descontado	iC<7
de _ dette	<aAL
de _ deuda	@>bK
de _ die	l98F
de _ directo	?LbH
de _ domiciliación	ILd9
de _ dus	DIa@
de _ días	?EYO
de _ e	gGH9
de _ el	(XYU
de _ en	6YE]
de _ es	<;aa
de _ especial	DMZ?
de _ est	;Wf'
de _ esta	=:n2
de _ estimado	G<i?
de _ et	C?@i
de _ euro	aK@Q
de _ f	BMaB
de _ factura	Ia[%
de _ facture	,NdM
de _ familia	;Ki=
de _ famille	2Kl@
de _ fianza	r;51
de _ firma	<Kk7
de _ gaat	XBX9
de _ geen	5V^=
de _ ging	If<D
de _ gracia	9KfC
de _ gracieuse	E<e?
de _ h	D;^I
de _ hacerlo	EFAb
de _ hebben	?=d=
de _ heeft	[<>W
de _ helaa	H;aH
de _ het	3?gG
de _ hora	JHc:
de _ incasso	ACgB
de _ int	hK@4
de _ is	>[UG
de _ kan	JLf<
de _ komt	4VaE
de _ krijgt	a3W1
de _ kunt	K7fG
de _ la	L-P]
de _ laat	2h@>
de _ las	EH?a
de _ le	X<KT
de _ les	@BCc
de _ maand	HIaB
de _ mag	B;j5
de _ matrícula	ZDW>
de _ mededel	GKaD
de _ merci	QI[>
de _ mese	ENBa
de _ mutuelle	^F6K
de _ n	0GcO
de _ naar	[E>P
de _ ne	6ab6
de _ neemt	aF?M
de _ ni	DA>b
de _ niet	5aNL
de _ non	?EaF
de _ nota	G?dA
de _ note	=<U[
de _ notification	G?^H
de _ nómina	aAQ8
de _ o	aF=O
de _ of	JKaA
de _ offert	8ca3
de _ om	FEBa
de _ op	UN0^
de _ ou	HLb@
de _ over	>dB=
de _ paga	jF<4
de _ parcial	I?aF
de _ part	X:MP
de _ pasado	MJ_@
de _ payant	9GdA
de _ payer	>AVV
de _ pendiente	AaQ3
de _ pensión	w>8+
de _ personn	DGFa
de _ piso	EIb<
de _ plaza	7JcK
de _ por	@aHH
de _ pour	4>U_
de _ prima	C@VP
de _ prochaine	:KgB
de _ précédente	=Fe@
de _ présentation	HQZ8
de _ présente	5ZEa
de _ póliza	IRc2
de _ que	a2T<
de _ rappel	KDfC
de _ regularizar	IIf9
de _ reken	WM_<
de _ renta	?Z:Z
de _ reste	BEaM
de _ ribera	aL?R
de _ règlement	?CWX
de _ saldo	iDA5
de _ sans	Me?>
de _ schort	IIi3
de _ schrijven	QF^9
de _ schuld	E^T8
de _ se	UQV>
de _ seguro	PJ:a
de _ servicekosten	Da<?
de _ será	bMD>
de _ si	@0fB
de _ sin	En62
de _ somme	=ZGQ
de _ sont	cA;V
de _ sous	KKd>
de _ su	EJBa
de _ succession	FAd1
de _ sur	38hT
de _ tarjeta	F<K[
de _ tasa	@dF>
de _ te	aE:J
de _ termijn	Z:g1
de _ terug	<>h?
de _ terugvragen	JLf8
de _ tot	IDg:
de _ transferencia	8H]P
de _ tussen	BHc?
de _ u	aB;U
de _ uit	e?:J
de _ un	aHK7
de _ va	mC55
de _ vergoedt	J@c4
de _ verschuldigd	IAc@
de _ vervaldag	DLf9
de _ vervalt	Ee9?
de _ volledig	TE9a
de _ voor	OG,o
de _ voorheff	UI^7
de _ vos	>IaQ
de _ vous	4cU=
de _ was	>Dg?
de _ weer	JFa@
de _ werkdag	^F:V
de _ worden	eCR4
de _ wordt	e8GF
de _ y	Q?LW
de _ ya	=BFa
de _ zelf	B5fD
de _ zero	a7J6
de _ ziet	>a?D
de _ zijn	GmD%
de _ zit	cE=C
de _ zona	OMd<
de _ zonder	GGaD
de _ zzz	B=h6
de _ à	@=TY
de _ última	EHc?
de _ último	IDd=
de aanmaningskosten	CaQ9
de aanmaningskosten zijn	Fa@?
de aanslag	@YSK
de aanslag is	/hEC
de abono	8s.F
de abril	XaP=
de achterzijde	<Ki9
de adeudo	m;K*
de adeudo directo	?LbH
de afreken	XHb5
de afschrijv	e<HE
de afvalstoffenheff	VAd/
de agosto	YSN?
de agua	:CWZ
de ahorro	]K@N
de alquiler	@F?a
de antelación	DCbE
de app	6AbK
de apremio	=<UX
de atención al	DI?b
de automatische	3FeN
de automatische incasso	7HaO
de autor	^?X4
de baja	9bGL
de baja el	?_IG
de balie	U<ZB
de balie van	DKb<
de banco	KJd<
de bank	[J[=
de barra	?ERU
de bedenktijd	E[U:
de bedenktijd opgezegd	IaK>
de bedragen	Ba<L
de begrot	A7f>
de beheerder	aEDA
de belast	MMc:
de belastingdienst	:XXC
de beschikk	BaV:
de bestell	GAl6
de betal	S8GY
de betal uit	eD>9
de betal van	HAf6
de beugel	ZCV<
de beugel van	ZCV<
de bewindvoerder	fE>:
de bezorger	_@V5
de bien	GJDa
de boedel	Z?[6
de boete	L[W:
de bonificación	LNaB
de borg	c7^.
de borg terug	B?j7
de bulletin	dE==
de bulletin de	dE==
de bundel	?MYP
de buren	:Y9V
de cada	[L@P
de cadeaubon	c9W/
de caja	aL?R
de caja ribera	aL?R
de cancelación	=;_M
de cancelación por	J@IZ
de cargo	_Ie)
de cargo :	eLD<
de cargo en	aMJ>
de carte	=6]V
de categoría	DMZ?
de categoría especial	DMZ?
de ce	aX:F
de ce mois	N^C?
de ce rappel	KDfC
de cette	N^P=
de cette dette	DaEA
de cette facture	4Wl&
de cette somme	BaS@
de chaque	YJX7
de chaque mois	YJX7
de chf	X<^;
de chf #	X<^;
de chèque	p<A1
de circulación	CH>b
de cliente	Ae;G
de cobranza	BG>c
de cobro	3DcN
de cobro #	RA;V
de combustible	88Ej
de comedor	J>H]
de compte	Y=:Y
de consumo	F:]Q
de contravention	>T<Y
de contravention est	Dj>3
de contributie	YTQ5
de contributie van	?^6[
de conveniencia	;IQ^
de corte	7GVX
de cotisation	7bW7
de cotisation est	GIa=
de creditcard	[@P:
de creditcard die	[@P:
de crèche	Q@a9
de créance	HeM9
de crédit	;rE)
de crédit #	Dg@9
de crédito	,lR6
de crédito aplicada	G9dH
de crédito parcial	I?aF
de crédito por	@WY7
de cuenta	K[8W
de cuota	?^[3
de cursu	Z:PG
de dag	6HIa
de dag van	FMd<
de dagteken	FLCb
de dato	B:>f
de deceso	[KR?
de definitieve	NNa?
de demora	BF>c
de denuncia	B>6i
de derde	GI;c
de descuento	9IQW
de descuento en	>LXO
de desistimiento	JLi6
de deurwaarder	DI=e
de deux	GF7i
de devolución	;JOW
de devolución #	JFj5
de devolución del	IDj4
de diciembre	8:Ci
de diciembre de	EL@e
de domiciliación	<Hk=
de domiciliación de	?LbH
de domiciliation	[Ec2
de donativo	AcB8
de door	aI?F
de door u	aI?F
de dos	B@p3
de dos cuota	BAh?
de dossier	CDbF
de dossier offert	F@g8
de douane	DcB=
de droit	MDaB
de décembre	>D:d
de déplacement	Xa@;
de eerste	c>HF
de eerste op	gI?A
de eindafreken	7Ah<
de empresa	gJ<;
de enero	ZE1V
de enero de	JE<]
de enero el	KNg9
de enero se	fNF<
de envío	0?iJ
de envío zero	7?j;
de esta	ZY@?
de esta factura	PUR9
de este	ac9A
de este año	UWN=
de expediente	H@G^
de expensa	E8^_
de factura	6_^2
de factura en	IH@^
de factura pendiente	KBaD
de facturation	@MCf
de facture	2ba4
de factuur	?.cQ
de factuur van	O9YR
de factuur zelf	I@TU
de faire	aHI6
de faire un	aHI6
de familia	H5eN
de febrero	aB3U
de febrero de	]C5O
de fondo	[AT5
de formation	eG=A
de frai	4k><
de frai de	<]W3
de garage	QGa8
de garantie	R4XM
de garantie ne	?;r5
de garantía	R;[D
de garantía a	?HaE
de gast	RCV:
de gasto	FEh8
de gemeente	d2Q7
de gemeente betaalt	gG6@
de gemeentelijke	>[Y6
de gestion	@?TW
de gestorneerde	ZFR=
de gestorneerde contributie	ZFR=
de gestructureerde	GKaD
de gestructureerde mededel	GKaD
de glace	WKQ;
de glace :	WKQ;
de hacer	;McH
de heer	8=:n
de hele	<@_F
de helft	1GiH
de helft tussen	BHc?
de hogar	TM9_
de honor	DaB?
de hugo	dE;C
de huur van	aE:U
de incasso	QDg)
de incasso gaat	BMaE
de incasso loopt	MOaA
de incasso van	c@M5
de irpf	ZAT<
de iva	GBJa
de janvier	=F>f
de juin	bJB>
de juiste	:g==
de julio de	ZJ=O
de junio de	>CDe
de junio y	^XO2
de kas	?I]Q
de klant	)=p<
de kliko	XL_8
de kosten	+PcL
de kosten daarvan	>>8f
de kosten van	FAn-
de kosten zijn	7bX6
de l'aide	==i:
de l'an	_FD?
de l'année	;G]P
de l'association	E_@D
de l'assurance	CHBa
de l'assureur	@MbC
de l'avis	?BM]
de l'avis :	AJGb
de l'eau	A==g
de l'infraction	A@PV
de l'élève	BI@a
de la #	;Cb9
de la aseguradora	MG1g
de la carte	]G@W
de la casa	5c=C
de la compañía	ZI;[
de la cuenta	6IbC
de la entidad	FBaA
de la factura	H_T-
de la facture	4DWY
de la familia	;Ki=
de la famille	2Kl@
de la fecha	EKaB
de la fianza	m=95
de la firma	<Kk7
de la matrícula	[DX:
de la mutuelle	mI82
de la notification	G?^H
de la nómina	ZBW<
de la pensión	p?=.
de la prochaine	;NeG
de la présente	5ZEa
de la póliza	<WX@
de la renta	?Z:Z
de la succession	FAd1
de la tarjeta	WBS=
de la tasa	@dF>
de la última	GIbB
de laatste	Ade*
de laatste maand	HIaB
de las	;PTS
de las #	HK?b
de le	IGbD
de lectura	;8aZ
de ledenvergader	<?Af
de ledenvergader is	ACEa
de linde	B@Da
de link	@JZT
de lo	A>Ib
de los	@-aL
de los que	<KcD
de loyer	T@b7
de léo	cHL3
de ma	IK?a
de maand	dG=H
de machtig	J4aF
de mantenimiento	a?:R
de mars	b>[%
de mars :	WJV>
de marzo cargaremo	BHa?
de marzo de	Z@8M
de marzo y	bE:E
de mayo	_]:>
de mayo de	S7=S
de mayo y	BDf:
de mes	aJK:
de multa	A>V_
de mutualiteit	^IU=
de más	E:aG
de naheff	8hP1
de namur	d<<A
de nieuwe	a>DJ
de no	:5Qa
de no hacerlo	EFAb
de no regularizar	IIf9
de non	HQZ8
de non présentation	HQZ8
de nota	a3LQ
de nota is	bU:K
de nota van	[6UK
de notaría	cCD:
de notre	<G_J
de notre facture	JYS?
de notre note	@>eB
de nous	5M_L
de nous en	A[Y8
de nouveau	B<m7
de novembre	dG8X
de noviembre	V?HT
de nuevo	>DVQ
de obra	:O<b
de officier	C[P9
de officier van	C[P9
de oficio	_[:;
de oficio con	dB??
de onroerende	UI^7
de onroerende voorheff	UI^7
de onroerendezaakbelast	BIbE
de opdrachtgever	D<aK
de ortodoncia	9b9T
de oude	@<^J
de ouder	ODc;
de ouderbijdrage	TKY7
de overige	=@f:
de pagar	17s=
de pago :	R@ZD
de pago la	IHe>
de paiement :	fF;P
de paiement du	E]T:
de participación	GEGa
de participación #	GEGa
de patiënt	7=fG
de patiënt :	AJc>
de payer	5?N^
de plaat	BAbA
de plaat van	BAd<
de plazo	@Ok3
de plazo así	CWZ=
de plus	Ka?C
de port	:<hF
de port zero	:@j9
de poste	A@j4
de praktijk	WB;^
de premie	R:i4
de premie kan	KLj6
de premie wordt	dFB<
de proforma	LLa>
de propietario	[;7Z
de propietario c	DKMa
de proximité	GJf9
de prueba	Ga:K
de prélèvement	b>g*
de prélèvement #	RIb:
de prélèvement :	gIX.
de prélèvement à	7JSa
de punto	0;WX
de póliza	FD@c
de qr	@ELa
de qr code	@ELa
de quatorze	IHe8
de quatorze jour	IHe8
de que	9F6r
de quien	aL?D
de recett	Fc?@
de recett annulé	Fc?@
de recette	GaBA
de rechter	D>NZ
de recibo	1];U
de recibo pendiente	JEa?
de recouvrement	GHBa
de recouvrement :	GHBa
de regant	FBDa
de rejet	3SaI
de rejet de	8Dl9
de reken	Z.OI
de reken van	iD7:
de relance :	G]=R
de remise gracieuse	E<e?
de rent	UBU<
de rent :	UBU<
de reposición	JK@_
de reposición en	JK@_
de reserva	>6fU
de rest	5Aq3
de rest komt	<Aj6
de resterende	=XJN
de resterende schuld	E^T8
de retard	6QMV
de retard :	EJ2k
de rien	aCCB
de règlement	K=ZK
de référence	F?>e
de régler	@;jG
de régler #	DNd>
de régler celle	K?aJ
de résiliation	E>JZ
de saint	BDDa
de sancion	CBeD
de scolarité	BD@b
de seguro #	AF;g
de septiembre	XI>S
de servicio	AFFa
de ski	dE??
de socio	cB;G
de soin	@BIa
de sortie	DCCd
de staat	aC:L
de su	h2IG
de su banco	_GN<
de su cuenta	aB["
de su fianza	cE?@
de su pensión	dHA>
de su póliza	O?b7
de su seguro	PJ:a
de suministro	?B_N
de sus	X5c;
de sus derecho	bAAB
de sustitución	WN>W
de séjour	SC:]
de tarifa	>a<G
de taxe	VX6N
de tegenpartij	cG>@
de tenue	aFDC
de tenue de	aFDC
de tier	8Aj7
de tier payant	9GdA
de tout	HI>a
de travaux	;>g;
de tráfico	@9Ua
de tu	mD65
de tva	[<GP
de tweede	a:dB
de universiteit	SKY>
de vecino	DFc@
de venta	??Ac
de vergoed	7Co/
de verhuurder	OYS1
de verhuurder betaalt	c=?H
de verkoopopbrengst	aHM@
de versement	U;a@
de verser	:CaP
de vervaldag	fGEE
de vervaldatum	aMX<
de verzeker	6As4
de verzekeraar	aCN7
de verzekeraar van	fH:A
de viaje	c@G;
de virement	ADGa
de volgende	H@La
de volledige	h>99
de vorige	B1o;
de vos	G8TY
de votre	e7HI
de votre abonnement	EIg:
de votre avoir	]>HM
de votre banque	FIaB
de votre compte	iFM2
de votre confiance	ADDa
de votre part	];R?
de votre règlement	BBcB
de waarborg	aH<V
de waarborgsom	T:^9
de website	>J>d
de wederpartij	W=V5
de werkgever	cG9B
de wit	=@Qa
de woningcorporatie	YKS6
de woningcorporatie betaalt	YKS6
de zaak	6TZR
de ¤	NY8a
de ¤ #	NY8a
deadline	-JGp
deal	i@>9
dear	;;>w
dear _ and	HEBa
dear _ your	BOKa
dear customer	AEIb
dear mr	GGIa
dear parent	BFDd
debe _ #	GKe;
debe _ usted	DHe>
debe abonar	RSc)
debe abonarlo	?If@
debe nada	Wb<8
debe pagar	EJj5
debe pagar #	LL^@
debeka	_GO<
deben	EMaC
deberá	;;dF
deberá abonar	B@[M
deberán	HLj6
debit	|>R#
debit #	kD:7
debit :	h?U3
debit : ¤	iK7=
debit _ #	~@>"
debit _ :	WAg5
debit _ be	fO>C
debit _ bill	aH=S
debit _ cheque	1NoA
debit _ credit	HNaA
debit _ do	XDU=
debit _ first	dOI;
debit _ for	SJb4
debit _ has	EJaG
debit _ held	OE_=
debit _ not	K9<c
debit _ on	aLb1
debit _ please	?GTW
debit _ return	DLp/
debit _ save	ENb@
debit _ set	HIk0
debit _ the	gKa-
debit _ this	aNGC
debit _ up	IIn1
debit _ us	>L]K
debit _ will	6Mj@
debit _ with	UIa2
debit _ you	<Kg>
debit _ your	bFP<
debit _ ¤	]E?M
debit account	fK=@
debit and	ENb@
debit and save	ENb@
debit cancell	BHk:
debit cancell by	LNa@
debit card	7Ks.
debit card cheque	1NoA
debit customer	Y>W6
debit customer will	=McC
debit date	cI??
debit direct	aDO:
debit does	KHl8
debit does not	KHl8
debit for	cL>@
debit from your	ZNW?
debit guarantee	AMdB
debit held	AMf<
debit instruction	SCk-
debit instruction for	SJb4
debit instruction has	EJaG
debit instruction held	TFX@
debit is	>KVO
debit is the	FNc<
debit of	_B5R
debit of ¤	LI<]
debit on	fJK8
debit on #	_Ia3
debit or	HNaA
debit or credit	HNaA
debit order	oJC1
debit payer	PDZ(
debit payer :	II^/
debit please	[GQ=
debit please do	dF?@
debit return	=KPW
debit so you	FMd9
debit start with	UIa2
debit the	fL>C
debit to	gH=:
debit to your	eHC;
debit was	@HTT
debit was return	DLp/
debit we	:LI_
debit we'll	9Ok>
debit will	aMI?
debit with	@NUW
debit with us	@NUW
debit you	@NbH
debit your	eMC>
debit ¤	[J;Q
debit ¤ #	[J;Q
debita	a>9Q
debita _ su	fMH4
debita de	T?<[
debita de su	fMH4
debitada	bMCA
debitará	hKD;
debitará _ su	aOEE
debitará de	aOEE
debitará de su	aOEE
debito _ a	DZW?
debito _ ora	BFa@
debito è	BFa@
debito è ora	BFa@
debitore	:FNa
debt	0PWN
debt _ #	BHDc
debt and	M_?H
dec	F?;h
dec #	Q=<a
dec # #	:DCl
dec _ #	9DBn
dec _ you	GLf8
dec thank	GLg7
dec thank you	GLg7
decade	Cj4P
decaduto	BFa@
december	@C7q
december #	GA;g
december # #	IACc
december # and	CJLc
december _ #	K?2j
december _ and	CJLc
december _ is	J=aK
december and	>BDj
december en	HN@a
december ¤	:H<h
december ¤ #	:H<h
deceso	[KR?
decid	CT[=
decid _ to	JUV>
decid not	JUV>
decid not to	JUV>
deckt	p1='
deckt die	;Bj4
deckung	U5g7
declan	?>Ai
declar	G<Ka
declaración	Kb;=
declaración de	Cb=>
declaratie	KcQ2
declareren	aAR/
declareren _ behandel	[JO@
declareren deze	[JO@
declareren deze behandel	[JO@
declin	"1~7
declin _ #	*?k@
declin for	<Ke>
declin jan	CL>b
declin jan #	CL>b
decoder	@ESR
decorsi #	IKd<
decorsi # giorni	IKd<
decorsi _ giorni	IKd<
decorso	CFBa
decreto	7fD@
dedotta	=9j:
dedotto	^8Y3
dedotto dal	i;79
deducible	]A[1
deducido	a:Q>
deduct	o=a"
deduct _ source	bG=A
deduct _ the	KGf5
deduct _ your	rF72
deduct at	bG=A
deduct at source	bG=A
deduct from	lDR&
deduct from the	KGf5
deduct from your	rF72
deductible	>GMd
deduction	e4a+
deduction :	fI>9
deduction _ #	9KMW
deduction _ source	9Dj8
deduction at	9Dj8
deduction at source	9Dj8
deduction cover	[C]7
deel	")~>
deel _ de	9Ki;
deel _ uw	I<aA
deel betaald	29o6
deel gecrediteerd	C9g=
deel terug	JKd;
deel voor	I<aA
deel voor uw	I<aA
default	?DDd
defendant	@?Bg
defendant :	CBDb
definitieve	=3n:
definitieve _ te	NNa?
definitiva	:8jA
definitiva a	EKaB
defunto	S:RM
degenza	CAEa
degli	:0[Z
dei	<QWP
dei _ #	8:Ck
dei _ :	BEa@
dei dati	ACBa
dei genitori	_:EK
dei lavori	>a]0
dein	W9>Z
dein _ die	?Lg:
dein lehrbetrieb	UGR;
deja	<dNA
deja _ efecto	AeI9
deja sin	AeI9
deja sin efecto	AeI9
dejada	HdA?
dejada _ efecto	HdA?
dejada sin	HdA?
dejada sin efecto	HdA?
dejó	W?Y,
dejó al	^GG@
dejó de	5Kk<
dekken	iD@*
dekt	k7D,
del	G@aT
del #	1XPW
del # #	?QLX
del # %	:QUK
del # al	@COa
del # de	<NZN
del # dicembre	GAAd
del # febbraio	Cg<B
del # giugno	6i:<
del # maggio	]PR3
del # marzo	7D_O
del # novembre	F@>d
del _ %	:QUK
del _ a	aE?M
del _ al	@COa
del _ copre	7LaN
del _ de	fLDB
del _ del	[@].
del _ di	T:Aa
del _ dicembre	GAAd
del _ el	aE>O
del _ en	YL>W
del _ febbraio	Cg<B
del _ giugno	6i:<
del _ importe	F<cD
del _ in	5EiA
del _ la	GK=d
del _ le	@e:@
del _ maggio	]PR3
del _ marzo	7D_O
del _ no	>^a,
del _ non	7Do<
del _ nos	cF?=
del _ novembre	F@>d
del _ por	ND=a
del _ que	]C?R
del _ recibo	F];U
del _ regalo	OKX>
del _ salvo	GGk4
del _ se	bJDB
del _ social	?F?d
del _ trimestre	6A_Q
del _ va	9MeM
del _ y	Fe6S
del _ ¤	,Gs>
del ascensor	<FMZ
del asegurado	7Bj9
del asegurado #	GMaD
del asegurado :	?Mi9
del ayuntamiento	]EI@
del año	IOg9
del bajío	CBAc
del bono	b<DC
del bono social	?F?d
del buono	OKX>
del buono regalo	OKX>
del campo	@GH_
del canone	E?Sa
del cliente	4Vh2
del comprador	?CNZ
del comune	l:E5
del comune di	ZD;S
del condominio	RA7^
del contador	DE=d
del conto	YBg*
del contrario	cME:
del contratto	BBeA
del costo	BAf=
del credito	N7TU
del defunto	ZHV6
del deposito	<Ie=
del dipendente	<KcC
del día	NCp"
del día #	ODn"
del envío	Le;B
del estado	aG^0
del hogar	QG^6
del huésp	?MbD
del irpf	S[3U
del litoral	ABBb
del mandato	<Gg<
del mes	H9K]
del nido	RBV?
del paciente	.;O[
del pagamento	4Xk(
del paziente	>E?d
del periodo	UDe7
del plan	gD=9
del precio	cCD:
del procedimento	EEEa
del propietario	:Ua>
del próximo	5Kk=
del recibo	69v7
del recibo :	CAk3
del regolamento	HH?a
del saldo	7Al6
del seguro	i:0G
del semestre	fEA:
del servizio	YDU<
del ssn	jF1=
del sur	:;>i
del taller	@FBa
del tratamiento	BF>c
del tratamiento de	BF>c
del vehículo	eF<;
del veicolo	;Ch9
delen	B9Ea
delen _ :	CHaB
delet	=fE9
delinquent	@E?h
delinquent after	BFCc
deliver	8HCb
deliver #	=LKe
deliver # #	=LKd
deliver _ #	;JFi
delivery	2A@j
dell'addebito	=?j>
dell'agenzia	CGc;
dell'anno	YG;X
dell'app	aBL@
dell'art	C?US
dell'art #	C?US
dell'art # del	II?a
dell'art # dpr	GAaA
dell'art _ del	II?a
dell'art _ dpr	GAaA
dell'assicurato	5C]O
dell'assistito	FBd:
dell'assistito _ #	8IeB
dell'assistito ¤ #	8IeB
dell'avvenuto	D>f:
dell'avvenuto pagamento	D>f:
dell'avviso	?CWY
dell'azienda	f?:B
dell'ente	jC<1
dell'idraulico	=Dh6
dell'inquilino	6Ee=
dell'intero	=hS5
dell'ospite	2Ci>
della	B;aN
della _ #	FV>Y
della _ banca	9KfD
della _ che	CCaI
della _ di	5IaT
della _ elettronica	FDd?
della _ non	?>h>
della _ per	;I_T
della _ precedente	a;K;
della _ verrà	aL?J
della bolletta	U3RL
della bolletta precedente	a;L;
della cartella	FcF<
della controparte	bI@@
della famiglia	=LcC
della fattura elettronica	FDd?
della luce	cH;C
della polizza	aA=F
della prenotazione	aBM8
della presente	@BRV
della prestazione	BCn0
della retta	:ZXF
della retta di	@T[K
della ricevuta	@BQV
della spesa	=F^S
della sua	3BdC
della tari	DJa>
delle	<,o?
delle _ già	KHf?
delle bollette	;Hl1
delle entrate	:D_N
delle rate	F@g:
delle tasse	bGB<
dello	Y:JO
dello stato	VCX;
delma	k=/V
delta	T;]7
delta _ patient	UDT>
delta dental	UDT>
delta dental patient	UDT>
delvaux	CEIb
delà	;<Ef
delà _ #	JNg7
delà de	JLaA
delà de #	JNg7
dem	]6WE
dem #	<AaP
dem _ :	CFp1
dem _ der	@Eb@
dem _ des	aXA9
dem _ die	HKaB
dem beiliegenden	JHg7
dem ihnen	aIAH
dem konto	@DTT
dem konto der	FJc;
dem nächsten	[DU9
dem uns bekannten	?LH_
demand	)_"g
demand _ payment	KaBG
demand for	Ha@O
demand for payment	KaBG
demande	:Rh;
demande _ de	CNaF
demande _ la	FHa@
demande _ paiement	Gn64
demande _ remise	E<e?
demande de	=bR<
demande de paiement	Gn64
demande de remise	E<e?
demande montant	HAbE
demander	>?dF
demandé	ObD@
demeure	:3Pe
demora	7<5m
demora _ #	<><h
demá	7MiG
den	YKW?
den #	3;Ar
den _ ab	RLW?
den _ am	L>@]
den _ auf	:UNS
den _ bereit	^H>R
den _ betrag	[RM<
den _ bitte	@BTS
den _ buchen	UK=Q
den _ der	@Cj=
den _ diesmal	HNb@
den _ enthalten	YDW9
den _ fristlo	IH;d
den _ für	USQ<
den _ haben	a[;3
den _ ihre	YH?T
den _ im	=CMZ
den _ in	YJY=
den _ nicht	>XTL
den _ rechnungsbetrag	?bEB
den _ rechtzeitig	aFS9
den _ so	N@b?
den _ tagen	]VI;
den _ trägt	XCa6
den _ vollständig	_BG?
den _ vom	@VPK
den _ von	dR@@
den _ zahlschein	@ARW
den _ zahlt	UGR;
den _ ziehen	aLF@
den _ zur	AGd?
den auftraggeber	HCa@
den auftraggeber bitte	HCa@
den beitrag	aPG?
den beitrag für	VY8J
den bescheid	CVY5
den bescheid vom	EWT=
den betrag ab	CLaF
den betrag haben	Y^9;
den betrag in	YJY=
den betrag nicht	BaZ7
den betrag zu	_E=P
den eigenanteil	INa?
den haag	FEFa
den jahresbeitrag	IGe9
den kredit	IBeD
den kurs	UGR;
den kurs zahlt	UGR;
den mieter	f??;
den mindestbetrag	FGa@
den monatsbeitrag	aIS:
den monatsbeitrag von	OMZ<
den nebenkosten	YDW9
den nebenkosten enthalten	YDW9
den nächsten	_W<C
den nächsten tagen	^W>C
den rechnungsbetrag	[:[O
den rechnungsbetrag von	aNIB
den rest	?Hh7
den restbetrag	K_A@
den versicherer	[I:W
den vertrag	F>Bb
den vollen	RaE>
den vorgang	F^=Q
den weg	DHb@
den weg zur	DHb@
den zoll	Da=B
denegada	"2~)
denegada por	>Ah4
deni	%5z/
deni claim	,Em>
denise	?E=h
denplan	ZIR;
denplan _ payment	ZIR;
denplan monthly	ZIR;
denplan monthly payment	ZIR;
dent	AAFb
dental	C@Ei
dental _ responsibility	UDT>
dental patient	UDT>
dental patient responsibility	UDT>
dentistico	DCFa
dentistry	DDFc
dentro	:R4i
dentro _ los	AE:g
dentro de	;W;_
dentro de los	AE:g
denuncia	56Ta
denunciado	JF@^
denunciado :	JF@^
departamento	=9;j
department	Z7AY
department for	CIaL
department of	a8:Y
deportivo	8e:@
deposit	I6Ta
deposit #	9LHg
deposit # %	9NJe
deposit :	_F5_
deposit : ¤	_F5_
deposit _ #	6IUa
deposit _ %	9NJe
deposit _ balance	ADl4
deposit _ hold	XM]<
deposit _ since	]HS8
deposit _ ¤	<4aP
deposit held	S<e1
deposit held since	]HS8
deposit held ¤	5@m8
deposit of	E?P]
deposit of ¤	E?R[
deposit paid	=JO[
deposit receiv	*=dR
deposit receiv #	@L[P
deposit receiv ¤	1=t,
deposit we	WL[?
deposit we hold	XM]<
deposit ¤	<JSW
deposit ¤ #	<JSW
deposito	N5n4
deposito _ :	aHP=
deposito _ non	EEaC
deposito cauzionale	U<d2
deposito cauzionale :	aHP=
deposito cauzionale non	EEaC
depot	EMBa
dept	B9Cb
depto	>CEh
depto #	?CFg
depui	.8ac
depui _ #	CECb
depui _ la	9GfC
depui le	BD@d
depui le #	CECb
depósito	]@W2
depósito _ dejó	^GG@
depósito que	^GG@
depósito que dejó	^GG@
der #	Y76Z
der _ #	PL@Z
der _ :	Xd.F
der _ ab	aHL:
der _ abgebucht	@La@
der _ abgezogen	cF<?
der _ am	NB.d
der _ anmietung	WIW=
der _ auf	@APX
der _ befreit	Ge]2
der _ beginnt	HMd?
der _ bei	>@WS
der _ beitrag	YD;Z
der _ bezahlt	W@XA
der _ bleibt	=@TX
der _ der	79Mb
der _ die	<:eE
der _ ein	XI@W
der _ einbehalten	j?99
der _ eingegangen	EHe<
der _ für	@??f
der _ geht	eHM3
der _ hat	3^TE
der _ ihr	=Ii7
der _ in	^??P
der _ ist	EBl8
der _ liegt	eFA5
der _ läuft	?B?c
der _ mahnung	KM@^
der _ nicht	)2W[
der _ rechnung	A:u/
der _ unserer	DH<c
der _ verrechnet	T>Z4
der _ vom	=UKQ
der _ von	_7:[
der _ werden	>MaL
der _ wieder	9KaK
der _ wird	SZD?
der _ wurde	TG[?
der _ zu	HEk6
der _ zur	cABD
der _ zurück	CIh5
der _ übernimmt	N>LU
der abholung	aCN7
der app	_CH?
der arbeitgeber	<Bm4
der bank	;@V[
der bei	WIW=
der bei anmietung	WIW=
der beitrag wird	U];<
der bescheid	?UY>
der bescheid vom	CVZ2
der bescheid wird	GTZ8
der betrag	MH^>
der betrag abgebucht	@La@
der betrag bei	@Ae;
der betrag ist	Ef2M
der betrag wird	T4Z4
der betrag wurde	i@7G
der bis	OKa@
der einspruch	?5cG
der einzug	?Kg:
der erste	SF;a
der fahrer	D?WP
der frist	JId=
der förderverein	k4?6
der förderverein übernimmt	Y?X@
der gebührenbescheid	Ea?A
der hinterlegten	aG;C
der jahresbeitrag	aD@E
der kasse	b<M4
der kassier	Z?>R
der kaution	^CQ4
der kaution einbehalten	aFAA
der krankenkasse	8@Na
der krankenkasse nicht	9ALa
der käufer	XC[;
der kündigung	MJ@b
der letzten	<EVS
der letzten rechnung	DFbC
der mandatsreferenz	aKEB
der miete	OIY@
der mieter	2Gm5
der mitgliedsbeitrag	L_M3
der mitgliedsbeitrag von	NFa>
der mitgliedsbeitrag wird	DaA;
der nächsten	H=l1
der nächsten rechnung	EAh;
der pension	WE]=
der posten	GYW9
der rechnung	K5_G
der rechnung vom	K<MX
der rechnungsbetrag	aP:;
der rechnungsbetrag wird	aIBE
der rechnungsbetrag wurde	TZ:A
der rente	bE@?
der rest	9LXV
der rezeption	jI>5
der rückseite	P?YG
der semesterbeitrag	CEm.
der vereinsbeitrag	aHU;
der vertrag	=9Ib
der volle	AYZ9
der vorschus	E?WN
der vorstand	=Y9U
der vorstand hat	Ab>?
der werkstatt	6?VX
der widerspruch	?:US
der zahlung	B?UT
der zuzahlung	B^R?
der zweiten mahnung	KM@^
der ögk	V=[5
der überweisung	IL>a
derde	GI;c
derdebetaler	n<56
derdebetaler :	n<56
derdebetalersregel	T-h&
derdebetalersregel toegepast	mC0>
derecho	A5La
derecho _ autor	^?X4
derecho de	E6Ja
derecho de autor	^?X4
deren	=HcA
dernier	U:IW
dernier _ reçu	AJ@d
dernier jour	aI>I
dernier paiement	BG<f
dernière _ à	ADd<
dernière échéance	=DbF
derrama	]27S
derrama _ #	X=<M
derrama _ ascensor	AHaC
derrama ascensor	<JKa
derrama del	<B_K
derrama del ascensor	AHaC
derrama se	aKDC
derzeit	FCAc
des	D:YY
des #	DE>c
des _ #	3V5g
des _ :	-Qi8
des _ d'inscription	<aK;
des _ de	7>Mb
des _ der	G:f;
des _ du	BICa
des _ haben	:Eh6
des _ vor	HEf:
des _ à	@EUS
des charg	=Ye/
des class	^FG<
des class vert	^FG<
des copropriétair	IM@a
des dons	BcC<
des droit	<aK;
des droit d'inscription	<aK;
des frai de	>FWS
des jahr	FMaA
des pénalité	HJEa
des tanneur	EJHa
des unfallgegner	_EL9
des verfahren	X<a0
des widerruf	NCi9
des érabl	EHHa
desatasco	SGa7
descontada	m6O+
descontada de	lE19
descontada la	)Fw1
descontado	w4J%
descontado :	;IeC
descontado : #	;IeC
descontado _ #	;IeC
descontado _ la	jB8;
descontado _ nómina	_D@B
descontado _ planilla	a?A@
descontado _ saldo	9NgH
descontado de	t@01
descontado de la	jB8;
descontado en	_D@B
descontado en nómina	_D@B
descontado por	a?A@
descontado por planilla	a?A@
descontado su	9NgH
descontado su saldo	9NgH
descontamo	<F[W
descontará	eD:G
descontará _ la	bHD>
descontará de	gFA;
descontará de la	bHD>
description	>;Ai
descrizione	D<@a
descuenta	c?I;
descuenta de	aFI?
descuento	c-DN
descuento _ #	F;aL
descuento _ la	8Kg;
descuento _ nómina	o@8,
descuento de	:E?c
descuento en	aGN=
descuento por	a<a&
descuento vía	hB<7
descuento vía nómina	hB<7
desde	6MFf
desde _ #	FZ:V
desde _ fecha	KNc>
desde el	EM.f
desde el #	G[:U
desde enero	5Kr.
desde la fecha	KNc>
desea	>Kc?
desestimada	BAn0
desestimado	D1k>
deshalb	5aND
deshkar	[@EQ
deshpande	D@Fb
desistimiento	=iW'
desistimiento _ no	?m45
desistimiento aceptado	Fi7:
desistimiento aceptado no	Fi7:
desististe	CWZ=
desististe _ de	CWZ=
desk	L=GY
despatch	KN]@
desplazamiento	?<Bg
despué	1/aZ
despué _ #	C:bG
despué de	AEAc
despué del	>8iA
despué del #	C:fB
despué el	BIe<
dessou	C2^Q
dessu	II;e
destinatario	3=>l
destinée	>k3;
destinée au	Bf6=
destroy	BgC5
detach	@?MY
detach _ return	HE?a
detach and	HE?a
detach and return	HE?a
detail	86Ra
detail _ you	JFaB
detalle	U:8f
detratta	*5{/
detratto	8Cn8
detratto il	BGdA
detrazione	1/iG
detrazione fiscale	<BL[
dettaglio	E;9a
dette	Lh4=
deuda	Bl6A
deuda _ de	YUD?
deuda _ por	:p8-
deuda condonada	8p7.
deuda condonada por	@d?=
deudor	?;p9
deurwaarder	DI=e
deutsche	BCFd
deux	,?Hr
deux _ à	GJBa
deux ans	HI?a
deux fois	1HaA
deux mois	DG8i
deuxième	fH<A
devant	EBb@
devant _ tribunal	EBb@
devant le	EBb@
devant le tribunal	EBb@
deve	WE:]
deve _ nulla	b8AJ
deve fare	T=MN
deve fare nulla	T=MN
deve pagare	VV<S
deve versare	a6KS
devez	5eY;
devez _ #	AFh8
devez payer	KNb?
devi	>eWB
devi _ #	88eD
devi _ le	A:^J
devi _ ne	Mh?:
devi accepté	B=^H
devi accepté le	B=^H
devient	S5[M
devient exigible	B;TZ
devolucion	E:H_
devolucion de	GBn-
devolución	E<OZ
devolución #	A;]T
devolución # ¤	JFj5
devolución _ #	54iC
devolución _ irpf	b?I6
devolución _ recibo	D;o3
devolución _ ¤	JFj5
devolución de	S8i2
devolución de irpf	ZAT<
devolución del	V=c0
devolución del recibo	H@j5
devolver	8hQ*
devolver el	:Do9
devolverá	DCm4
devon	EBaF
devono	0Iv8
devono utilizzare	0Iv8
devuelta	7B0r
devuelto	"ay4
devuelto #	FAj5
devuelto _ #	@,k8
devuelto _ por	?Af9
devuelto _ recibo	0BcO
devuelto _ su	"da]
devuelto el	>9]T
devuelto el #	W9>^
devuelto el recibo	0BdN
devuelto por	%7ag
devuelto por su	(:ca
devuelto vto	09m5
devuelto vto #	09m5
deze	[[O4
deze _ alleen	c@AE
deze _ als	>CBa
deze _ betaalt	AMcF
deze _ en	?KH_
deze _ in	>m<1
deze _ is	Up11
deze _ komt	BAd<
deze _ niet	9_b.
deze _ rechtstreek	jA5<
deze _ u	]PF?
deze _ vervangt	7*x/
deze _ volledig	bD>E
deze _ zelf	=Cm1
deze aanslag	GO[>
deze aanslag is	RQ;U
deze aanslag niet	>^Y3
deze afreken	9aT?
deze behandel	LBh1
deze behandel niet	?Cj7
deze brief	<T4e
deze brief als	IEaE
deze brief is	Bb;C
deze eindafreken	bb9,
deze factuur als	?H4f
deze factuur is	Yb96
deze factuur rechtstreek	aC@B
deze factuur vervangt	?.r5
deze keer	<Li9
deze kosten	^CM:
deze les	e2[)
deze maand	Qa])
deze maar	HbD:
deze nota	dUE2
deze nota betaalt	AMcF
deze nota is	Z[8D
deze nota volledig	bD>E
deze nota zelf	=Dj7
deze reken	AM;e
deze reken is	AaIK
deze telt	DD^@
deze termijn	>HaE
deze vorder	AZW:
dezelfde	@CaI
dezember	.1+}
dezember #	9>;m
dezember :	BJ@b
dezember : #	BJ@b
dezember _ #	AH@c
dgn	dJK:
dh	>B>g
dhr	=;@j
di	@MK_
di #	M1aQ
di # euro	;:Gd
di # giorni	NN@a
di # mesi	CH>c
di # ¤	Y?_;
di _ :	U@Ca
di _ addebito	aF_.
di _ al	@J9f
di _ alla	;CaR
di _ assolta	?EZL
di _ c	C:d>
di _ che	@@dE
di _ con	=KFb
di _ considerare	GbS4
di _ da	+]e4
di _ dal	8MaO
di _ del	D[@M
di _ della	V?VI
di _ di	89YZ
di _ e	V=/k
di _ euro	;:Gd
di _ fattura	KN?^
di _ fiscale	F9j:
di _ giorni	MM8g
di _ già	YCT?
di _ ha	=Cd@
di _ i	VF^<
di _ il	9?_T
di _ importo	_?N7
di _ in	?AcH
di _ la	5COa
di _ le	N]a.
di _ legale	UDX<
di _ liberale	@h:7
di _ lo	aG:T
di _ mese	WF9]
di _ mesi	?E;h
di _ n	<O[F
di _ nessun	Ua3P
di _ per	=GYR
di _ pratica	C?f?
di _ priva	J>d>
di _ rata	aDS@
di _ respinta	A:f;
di _ sanzione	C4aO
di _ saranno	KK>_
di _ sollecito	BIh7
di _ somma	=Za2
di _ sono	_X=5
di _ sul	@FFa
di _ tenerne	MaI?
di _ versamento	aJ7a
di _ ¤	d7FJ
di _ è	:JVW
di accertamento	@MQP
di accredito	?Xa2
di addebito	aDM5
di annullamento	E8o0
di annullamento :	JGaG
di annullamento in	MG]?
di attivazione	=KTZ
di autotutela	FAaA
di autotutela respinta	FAaA
di bolletta	=gA7
di bollo	<<Ja
di bollo assolta	?EZL
di bonifica	=AHa
di cancellazione	IBa@
di chitarra	W4CZ
di chiusura	JIg9
di chiusura da	MJa@
di conformità	FEGa
di cortesia	E7SW
di cortesia della	GFaB
di cortesia priva	J>d>
di credito	FW]+
di credito #	]>R@
di credito a	La<J
di credito n	FEaC
di diffida	:=aG
di disattivazione	GHaD
di effetto	?k<6
di emissione	>DaH
di emissione :	@I>g
di erogazione	@h:7
di erogazione liberale	@h:7
di fattura	G>m1
di febbraio	?IaG
di garanzia	W?LS
di gestione	=aOD
di gestione pratica	C?f?
di giulia	UCZ6
di giustizia	X?OC
di giustizia a	YBS9
di incasso	EDd?
di lavoro	_:RI
di lite	a8Y=
di maggio	^NI<
di marzo	^bC(
di mora	7[IK
di non	?RAV
di non considerare	GbS4
di non tenerne	MaI?
di notifica	>@=g
di nuoto	Yd>8
di nuovo	6=hE
di ogni	aL?G
di pace	=XUE
di pagare	=ELa
di parcella	7_W?
di preavviso	=A^J
di proprietà	EEEd
di prova	Fi:7
di questa	Z]E5
di questa somma	D]L;
di questo sollecito	BIh7
di riscontro	HKb?
di ritardo	HG5f
di ritardo saranno	KK>_
di scadenza	cVA<
di sgravio	F:j4
di stampa	9aAL
di tenuta	i>9Y
di tutela legale	UDX<
di un	IL>b
di una	??ZO
di valenza	GAaA
di valenza fiscale	GAaA
di valore	GYY9
di valore fiscale	J>d>
di versamento	a:EK
di versamento da	D=d=
di vicenza	M<OX
dic	.?Wa
dic #	3E@q
dice	??YV
dice que	BCcE
dicembre	:E.w
dicembre :	@><h
dicembre _ #	;aKJ
dicembre quota	HaS6
dicembre quota #	HaS6
dichiarazione	2=We
dichiarazione _ conformità	FEGa
dichiarazione di	FEGa
dichiarazione di conformità	FEGa
diciembre	-47{
diciembre #	CF@c
diciembre _ #	8ETW
diciembre de	CI>h
diciembre de #	CI>h
diciembre se	@NaO
did _ cover	HMh8
did not	8]PK
did not cover	HMh8
didn't	?YOM
didn't go	DaBF
die #	a;R@
die # euro	N>_B
die # ¤	dF?G
die _ abbuchung	cJA=
die _ abgelehnt	3GfD
die _ am	T@]<
die _ an	>E@d
die _ auf	b5FM
die _ aus	4aRA
die _ bei	^FQ8
die _ beträge	RHX>
die _ bij	UCT>
die _ bitte	;6p8
die _ bleibt	A>RZ
die _ buchen	WJU@
die _ das	FHk4
die _ der	+PVV
die _ des	c6O;
die _ die	bH?C
die _ direkt	VHT:
die _ eine	ACaC
die _ entfällt	;k:5
die _ erfolgt	dE>>
die _ erstattet	D>cD
die _ euro	N>_B
die _ fassung	GaB?
die _ forderung	]<V6
die _ für	cH5U
die _ fürs	cCFF
die _ gilt	;ANa
die _ haben	7eH7
die _ hat	k?C5
die _ hinfällig	IFd?
die _ ihr	?K_I
die _ ihrer	27s0
die _ in	]@;R
die _ kommt	Z@OL
die _ können	?SNQ
die _ lastschrift	WLY?
die _ leider	I3eO
die _ mit	;?Pa
die _ nach	JBk:
die _ nicht	.(|9
die _ noch	?@Ea
die _ nr	CZV2
die _ ons	>?j.
die _ rate	NAaA
die _ rechnung	E)sA
die _ richtet	DH@a
die _ schon	aKT1
die _ selbst	??aH
die _ sind	==l>
die _ storniert	H@bG
die _ trägt	eF<A
die _ unserer	C@[V
die _ vom	9^PF
die _ von	>hS7
die _ wird	?^QK
die _ wurde	Oc?4
die _ wurden	bE;F
die _ zahlen	INe:
die _ zahlt	eIB5
die _ ziehen	WZ9K
die _ zum	;E@g
die _ zur	?7ZQ
die _ ¤	dF?G
die _ übernimmt	t.C,
die aan	3En1
die abbuchung	EEi4
die abbuchung von	9KfD
die abschläge	OGd6
die beitragsforderung	?g<:
die beitragsrechnung	GaG;
die beitragsrechnung vom	GaG;
die bestattungskosten	^IO:
die betreibung	@>aN
die beträge	:ILa
die datum	<aY>
die erstattung	C=j=
die erste	W=DZ
die erste abbuchung	cJA=
die folgenden	KEa@
die forderung	?hE7
die forderung ist	CaR1
die forderung wurde	BVa?
die frühere	E5i>
die gebühr	[]5K
die gebühr für	eG;F
die geldstrafe	^A?L
die geplatzte	WLY?
die geplatzte lastschrift	WLY?
die gerichtskosten	bF??
die grundsteuer	^:d6
die haftpflicht	cI>?
die haftpflicht des	cI>?
die hausverwaltung	aEAD
die heimkosten	^?[7
die hundesteuer	C2cU
die hälfte	5Fl<
die hälfte der	<Ih;
die is	A<h>
die karte	XF:]
die kaution	2@kA
die kaution wird	6DaO
die kita	^@FK
die kosten	b4W5
die kosten der	IFa9
die kosten des	[?X4
die kosten übernimmt	f@=:
die kraftfahrzeugsteuer	T?]C
die krankenkasse	??Ea
die kündigung	>=9h
die lastschrift	;IWQ
die lastschrift vom	GL_@
die letzte	WHa:
die letzte rate	XHd6
die mahngebühr	9Z[*
die mahngebühr haben	CRX<
die mahnung	=bX5
die miete	X?RF
die na	IBa@
die na #	IBa@
die nachzahlung	aZ?4
die nachzahlung ziehen	dL>D
die niet	ECbC
die nog	LFc;
die notarkosten	XC[;
die nächsten	PI]<
die pflegekasse	]@P8
die pflicht	B=ST
die pflicht zur	B=ST
die prämie	gNI7
die prämie wird	T]?G
die rechnung	[b>>
die rechnung ist	UNU7
die rechnung nr	CZV2
die rechnung selbst	G@dA
die rechnung wurde	_W8A
die rechtsschutzversicherung	_BU5
die restlaufzeit	B>WV
die restlichen #	INg8
die schlussrechnung	DEl5
die schule	TE<Z
die sicherheitsleistung	8@g@
die sie	V8RV
die steuer	:bJ9
die stornierte	K<aH
die stornierte rechnung	K<aH
die u	c>DC
die u bij	VCU8
die van	66^T
die versicherung	GDj1
die verwarnung	GKc;
die wir	G?m3
die wohnung	Ja@Q
die zahlung	S7YE
die zahlungspflicht	LI]?
die zahlungspflicht nicht	LI]?
die zeit	M?YV
die übrigen	FHa=
dieci	=6[P
dieci _ dalla	MLe<
dieci giorni dalla	MLe<
dienen	8W9e
dienst	1/Qh
dienstag	AECc
diensten	>CFa
dient	JgA1
dient _ nota	AIdB
dient nur	a@>I
dies	1hEC
dies _ bitte	HVS?
dies _ keine	K_D>
dies _ wurde	LB6f
dies ist	JW?Q
dies ist keine	K_D>
dies schreiben bitte	HVS?
dies schreiben wurde	LB6f
diese	UO_.
diese _ bitte	2Fo7
diese _ erhalten	ZF@Z
diese _ ersetzt	@)w3
diese _ ist	Fv'7
diese _ nicht	HaBH
diese _ weg	Ea@A
diese _ wurde	]k87
diese abrechnung	;bP7
diese hier	JNa4
diese mahnung	JHa>
diese rechnung	^TU*
diese rechnung ersetzt	@*t8
diese rechnung ist	@j8?
diese rechnung weg	Ea@A
diese rechnung wurde	Tp;8
diesem	E7PV
diesem _ :	=I_E
diesem _ überschnitten	GEaB
diesem jahr	RHe6
diesem schreiben	;>OY
diesem schreiben überschnitten	GEaB
diesen	LV]7
diesen _ bitte	F=bA
diesen _ zahlen	DBaA
diesen abschnitt	H=aB
diesen abschnitt bitte	H=aB
diesen betrag	WPQ=
diesen betrag zahlen	DBaA
diesen vertrag	LHd=
dieser	0TYJ
dieser _ ersetzt	I:c@
dieser _ gilt	J?WN
dieser _ nicht	;CdD
dieser _ wurde	Fa=A
dieser bescheid	CFaC
dieser bescheid ersetzt	I:c@
dieser bescheid gilt	J?WN
dieser gebührenbescheid	Gc<?
dieser rechnung	87lC
dieser rechnung nicht	;CdD
diesmal	EFi:
diesmal _ sie	DMb>
diesmal müssten	DMa>
diesmal müssten sie	DMa>
diesmal nicht	CHc?
diez	@FXN
diferencia	1A_Y
diferencia a	9Kh?
difetto	AE=e
difference	R<IX
differenza	,?jI
diffida	34T^
différence	;>bM
dig	KIEa
digital	@?Q[
digitale	G;UW
digitale machtig	PC_;
dimissioni	GaS7
dimissioni ricevute	HaS6
dinero	72Wa
dinero de	@9iB
dinero en	?@>d
dinner	Y;YD
dinner money	aB[:
dinsdag	TB@V
dipendente	a@R:
dir	8aKE
dirección	=?:j
dirección de	CDDa
direct	p=Q2
direct :	[IQ@
direct _ :	@DXS
direct _ and	ENb@
direct _ cancell	BHk:
direct _ card	2NmK
direct _ customer	Y>W6
direct _ date	cNG>
direct _ does	KHl8
direct _ from	]N@T
direct _ guarantee	AMdB
direct _ held	AMf<
direct _ instruction	NCj4
direct _ is	>KVO
direct _ of	SK=X
direct _ payer	PDZ(
direct _ please	aCK;
direct _ was	@HTT
direct _ we	:LI_
direct _ we'll	9Ok>
direct _ will	aMI?
direct _ with	@NUW
direct _ you	@NbH
direct _ your	^NY8
direct claim	aNAJ
direct debit	a>V>
direct debit :	=FUW
direct debit and	ENb@
direct debit cancell	BHk:
direct debit card	2NmK
direct debit customer	Y>W6
direct debit date	cNG>
direct debit does	KHl8
direct debit from	]N@T
direct debit guarantee	AMdB
direct debit held	AMf<
direct debit instruction	NCj4
direct debit is	>KVO
direct debit of	SK=X
direct debit payer	PDZ(
direct debit please	[GQ=
direct debit the	^N?Q
direct debit was	@HTT
direct debit we	:LI_
direct debit we'll	9Ok>
direct debit will	aMI?
direct debit with	@NUW
direct debit you	@NbH
direct debit your	dOFA
direct lsv	^CV.
direct postfinance	f=9?
direct to	YOV;
directamente	|7-'
directamente _ compañía	aMAF
directamente _ la	aFAA
directamente a	j?;6
directamente a la	aFAA
directamente al	h>C3
directamente la	eL;D
directement	|98(
directement _ la	NNZ>
directement _ votre	aKC=
directement par	f>9A
directement à	dHD2
direction	G@>c
directiva	>Ta7
directiva _ ha	Be>@
directiva le	Dg6D
directiva le ha	Dg6D
directiva no	I5jD
directly	n8C1
directo	n6E2
directo _ la	nI36
director	W?AR
direkt	t9H"
direkt _ dem	NAY<
direkt _ ihrer	dJ?C
direkt _ uns	[KO?
direkt an	s;63
direkt an uns	[KO?
direkt in	@Ho/
direkt mit	ZBR7
direkt mit dem	NAY<
direkt mit ihrer	bK?C
direktverrechnung	V?V;
direktverrechnung _ der	V?V;
direktverrechnung mit	V?V;
direktverrechnung mit der	V?V;
diretta	T9Y*
diretta :	gE:>
diretta salda	bI@>
direttamente	~-5%
direttamente _ lei	OI]<
direttamente al	g?;>
direttamente dalla	dA??
direttivo	=YPE
direttivo _ ha	>eA9
direttivo le	@i4>
direttivo le ha	@i4>
direttivo non	J2nA
diretto	[9KA
diretto _ conto	aKS8
diretto _ non	aHJ>
diretto da	fIA5
diretto lsv	cI>B
diretto non	2IQa
diretto non attivo	8ILa
diretto sepa	QF]8
diretto sul	YK]7
diretto sul conto	YK]7
diritti	X9QO
diritti d'autore	]Ac5
diritti di	@>>d
diritto	<9Lb
diritto allo	GD=f
diritto di	?=aN
disattivazione	EGf>
disc	EDHb
discapacidad	@Yc4
discharg	=@Dj
discharg _ #	AEGe
discharge	_G6U
disconnect	7J_P
discount	"[SM
discount _ #	>:Cb
discount of	GGa@
discount of #	GGa@
discount zero	."{"
disculpe	8f9R
disdetta	A;ZU
disdetta _ dovuto	M;bE
disdetta in	D;dB
disdetta ricevuta	:5Hb
disdetto	=<j?
disdetto _ ritardo	IFc<
disdetto in	GAg9
disdetto in ritardo	IFc<
disguido	?l90
dish	HHDa
dismiss	5o[)
dispense	=Gc@
dispense _ cotisation	ATY7
dispense _ de	F?o1
dispense de	?T[5
dispense de cotisation	ATY7
dispense pas	E<^L
dispense pas de	F?o1
dispiace	DU=X
disponibile	X><b
disponibile #	9?Hj
disponible	<GLb
disposal	CAEb
disposez	@DTV
disposez _ quatorze	JJa=
disposez de quatorze	JJa=
dispositivo	O;e6
disregard	Sj8=
disregard the	aGL:
distinti	];9R
distinti saluti	];9R
district	9<>j
district council	DAEb
dit	WXM@
dit _ ;	<HaS
dit _ aan	sB3/
dit _ binnen	LN=a
dit _ de	C>TQ
dit _ een	Ea<X
dit _ geen	8ZS-
dit _ met	aHDD
dit _ niet	AR4]
dit _ te	@G;g
dit _ uiterlijk	BNHa
dit _ uw	]CL<
dit _ van	aFBD
dit _ voor	F1k9
dit _ wordt	]EM=
dit af	aFBD
dit af van	aFBD
dit bedrag	X3GW
dit bedrag binnen	LN=a
dit deel	I<aA
dit deel voor	I<aA
dit gedeelte	E:f<
dit gedeelte voor	E:f<
dit graag	CKGa
dit is	0V^<
dit is een	Ea<X
dit is geen	8ZS-
dit jaar	ba5B
dit niet	:<QY
dit overzicht	IAc=
dividendo	aKP;
dix	9AKa
dix ans	CCAb
dkv	VA[9
dm	>Vc;
do	dC8V
do #	8CEk
do _ #	:@Gh
do _ :	:IJi
do _ ;	JNaA
do _ collect	bF:O
do _ currently	:EgB
do _ have	E[T=
do _ pay	aZ2F
do _ remit	aI81
do _ send	^@<S
do _ thing	cMG>
do a	^JV3
do it	IJDa
do not	jO7@
do not currently	:EgB
do not have	E[T=
do not pay	aZ2F
do not remit	aI81
do not send	^@<S
do noth	CKc>
do you	HLBa
do zapłaty	BCIa
dob	=FLg
dob #	=FLg
dob # #	=FLg
dob _ #	=FLg
doble	:?;i
docket	=CDh
doctor	Bb+b
document	7hGA
document non	Hg@4
documento	Ti=7
documento :	8[>^
documento _ #	D"o]
documento _ di	C_V9
documento _ es	aZ;=
documento _ informativo	bQ>4
documento _ no	@aFH
documento _ valido	DWP9
documento _ válido	Ge<F
documento de	Cj:6
documento informativo	@_GG
documento informativo no	@aFH
documento no	SaB7
documento no es	aZ;=
documento no válido	Ge<F
documento non	E[M8
documento non valido	DWP9
documento privo	C_V9
documento privo di	C_V9
documento solo	b:H7
documento ¤	DWR:
dodici	B@_D
dodici mesi	B@_D
doe	U>TM
doen	X<BZ
doen het	^EP8
doen we	LB7c
does	79[T
does _ cover	FIb>
does _ end	LIaE
does not	9<_L
does not cover	FIb>
does not end	LIaE
doesn't	3<[a
doesn't _ this	A?ZT
doesn't _ to	DHk4
doesn't put	G?f7
doet	?DVS
doet u	@G[M
dogana	@cA=
doganale	Ge==
doganali	G_@D
doit	?7WS
doit être	@9ZM
doivent	FNGa
domain	J<<d
domanda	57Ua
domestico	C;6l
domicile	;A:g
domicilia _ pago	NNe7
domicilia el pago	NNe7
domiciliación	Q8[I
domiciliación _ #	qFU%
domiciliación _ a	;KfG
domiciliación _ adeudo	?LbH
domiciliación _ de	YCS9
domiciliación _ en	ZMU<
domiciliación bancaria	mAA<
domiciliación de	?LbH
domiciliación de adeudo	?LbH
domiciliación ha	J>iD
domiciliada	mDD0
domiciliado	n/X%
domiciliado :	:?w"
domiciliado : no	L@d1
domiciliado ;	IL4c
domiciliado _ #	aFQ;
domiciliado _ cargo	IJb7
domiciliado _ es	cAFC
domiciliado _ la	fMK7
domiciliado _ no	L@d1
domiciliado _ pago	?LdB
domiciliado _ tienen	3LmC
domiciliado cargo	fF@@
domiciliado el	JHb9
domiciliado el pago	?LdB
domiciliado en	~@.(
domiciliado en es	cAFC
domiciliado no	aDH?
domiciliado no tienen	3LmC
domiciliar	;5~'
domiciliar _ recibo	HHf;
domiciliar el	DFp/
domiciliar el recibo	HHf;
domiciliata	_/DO
domiciliata _ pagare	aCBJ
domiciliata non	aCBJ
domiciliata non pagare	aCBJ
domiciliation	b9Z1
domiciliation :	UG1e
domiciliation : votre	eO=K
domiciliation _ #	lDN0
domiciliation _ :	YEO;
domiciliation _ active	hF:?
domiciliation _ le	:>h:
domiciliation _ par	5Jp0
domiciliation _ votre	eO=K
domiciliation active	q@20
domiciliation est	aM?M
domiciliation est active	aM?M
domiciliation européenne	iE:<
domiciliation le	gI:@
domiciliation le #	gI:@
domiciliation refusée	9Fo-
domiciliation refusée par	CJf3
domiciliation révoquée	8>k4
domiciliation révoquée le	:>h:
domiciliato	j;;4
domiciliazione	P1j%
domiciliazione _ :	[@SA
domiciliazione _ attiva	^?R%
domiciliazione _ dalla	<HfF
domiciliazione _ deve	HKa@
domiciliazione _ non	O?G^
domiciliazione _ stata	??d@
domiciliazione attiva	j>>.
domiciliazione attiva non	UCO<
domiciliazione bancaria	a>HH
domiciliazione bancaria :	V@VC
domiciliazione bancaria attiva	bL?A
domiciliazione e	CEk5
domiciliazione e non	KHd=
domiciliazione non	/Bz%
domiciliazione non attiva	1Dv+
domiciliazione non deve	HKa@
domiciliazione è	_<P?
domiciliazione è stata	??d@
domicilie	=Dw,
domicilie _ cuota	BMd=
domicilie _ recibo	EHbC
domicilie su	?Hj9
domicilie su cuota	BMd=
domicilie su recibo	GJaF
domicilie sus	FIa@
domicilio	/3-v
domicilié	a/a'
domiciliée	gHC<
domiciliër	i6X4
domiciliër :	_CT6
domiciliër _ #	t@H(
domiciliër _ de	eLD=
domiciliër _ door	>KeC
domiciliër _ geweigerd	HMa<
domiciliër _ op	H@0h
domiciliër _ uw	aMEI
domiciliër geweigerd	>KeC
domiciliër geweigerd door	>KeC
domiciliër is	XM<^
domiciliër op	lC<8
domiciliër op #	eE?@
domiciliër stopgezet	8=_W
domiciliër uitvoer	kF::
domiciliër werd	>HTV
domiciliër werd geweigerd	HMa<
domiciliër wordt	jF=D
dominio	CB@c
domizilierung	i3Z.
don	4O5d
don _ nature	DdC:
don _ no	IS=X
don en	DdC:
don en nature	DdC:
don julián	GaU8
don't	UE/i
don't _ a	XH=X
don't _ by	>GST
don't _ card	@CC_
don't _ it	Cb<M
don't _ this	Ef@;
don't _ to	bAHB
don't pay	4k=P
don't pay by	>GST
don't pay it	Cc>B
don't pay this	EfB6
don't send	aIU8
donación	;o40
donación _ especie	Hc>>
donación en	Hc>>
donación en especie	Hc>>
donat	<p9.
donat _ the	HdF;
donat to	HdF;
donat to the	HdF;
donativo	AcB8
donc	9AaP
donc facturé	E?h=
done	2U2l
done #	FELb
done _ #	@EJf
donné	;AAf
donné sont	@I>b
dons	BcC<
dont	>A7k
door _ #	.s2?
door _ :	<Hf;
door _ bank	3IfJ
door _ de	aV3X
door _ te	O;OP
door _ verhuurder	ZHP<
door _ verzekeraar	F?8c
door _ we	NG]>
door _ werkgever	dF<>
door _ zorgverzekeraar	?Hi2
door _ ¤	ZFT5
door de	hM5D
door dus	HaGB
door en	YNa7
door factuur	Dj@6
door factuur #	Dj@6
door het	VRX+
door maar	NG]<
door nota	EbF?
door nota #	EbF?
door ons	<EaN
door patiënt	[ER4
door patiënt ¤	WFT8
door u te	O;OP
door uw	G=XQ
door uw bank	3HdM
door uw zorgverzekeraar	?Hi2
door verzekeraar	WAS;
door ¤	?BDc
door ¤ #	?BDc
doorgehaald	4x4)
doorlopend	j@75
doorlopende	J@b7
doorlopende _ :	VDQ?
doorlopende _ sepa	5FhC
doorlopende machtig	K@_9
doorlopende machtig :	VDQ?
doorlopende machtig sepa	5FhC
dopo	98cO
dopo _ #	?4k:
dopo _ consegna	ILa=
dopo _ del	OKX>
dopo il	>-r3
dopo l'utilizzo	OKX>
dopo l'utilizzo del	OKX>
dopo la	ASa<
dopo la consegna	ILa=
doppelt	:w+*
doppelt _ bitte	Bf?7
doppelt berechnet	De<;
doppia	4s32
doppione	:eZ*
doreen	>DCf
dort	5FMa
dorthin	@8aK
dos	@Z1a
dos _ hábil	NM^@
dos cuota	BAh?
dos días	NM^@
dos días hábil	NM^@
dos mese	>F<g
dos vece	7j:<
dossier	+hS;
dossier #	B=Ah
dossier :	A<6l
dossier _ #	><<m
dossier _ au	B=d<
dossier gesloten	Hc>>
dossier offert	F@g8
dossier transmi	C>d<
dossiernummer	C>?d
dott	@@>f
dott ssa	A@?e
douane	?g;>
douane uniquement	HaF@
double	3x/0
double emploi	>i@7
douze	C;]L
douze mois	O<OS
dovuta	ECc@
dovuta per	I8gL
dovute	FBh9
dovuto	AaV;
dovuto _ intero	G@ZN
dovuto per	=8aK
dovuto per intero	G@ZN
dovuto ¤	/b^4
down	54]V
down _ #	?KBd
down _ the	:BeB
down _ time	aNEB
down as	IMd>
download	HGaC
doña	B>La
doña marta	PL^;
dpa	e:T6
dr	/A<p
dr med	G@Fa
draft	gYX#
draft #	TIa<
draft # #	TIa<
draft _ #	gGa+
draft _ not	d?A;
draft customer	h>:8
draft do	d?A;
draft do not	d?A;
draft not	?o;0
draft of	DGaD
draft on	lLF5
draft on #	hMH9
dragen	?TZ6
drauf	;j5?
draw	;CXX
drawn	g;:D
drawn _ #	>JZU
drawn _ the	mLD2
drawn from	oB.9
drawn from the	mLD2
drawn on	;F^Y
drei	D@+p
drei jahre	IJ<c
drei monate	GL>b
drie	R</j
drie maanden	@D5k
drie termijnen	cJB?
drinkwater	>=aZ
drip	BFDc
dritte	BCbC
drive	HF>e
driver	:2_Q
driver :	CB2l
driver's	dG?=
driver's _ has	dG@<
driver's insurer	dG@<
driver's insurer has	dG@<
droit d'auteur	YGa<
droit d'inscription	^YL.
droit de	BCAc
drop	?9XX
drop _ the	UFa@
drop in	CFaF
drop in the	DGbC
drop the	ELbA
dropp	0OXZ
dry	B7Ck
dt	@EFg
dt #	AGIf
du #	AhU=
du # #	;BbO
du # :	<:TS
du # au	D>aL
du # décembre	@D=j
du # e	Fd=A
du # février	?]?O
du # janvier	V6XF
du # juin	>Td4
du # mai	aX>A
du # mars	QaT7
du # novembre	HX9U
du _ #	6<aa
du _ :	e5KE
du _ a	:Hh=
du _ au	B>SX
du _ de	L7MX
du _ die	DMn1
du _ décembre	@D=j
du _ e	Fc<B
du _ février	?]?O
du _ janvier	V6XF
du _ juin	>Td4
du _ mai	aX>A
du _ mars	QaT7
du _ novembre	HX9U
du _ précédent	<Kh>
du _ public	bBGL
du _ semestre	OF?[
du _ soit	DNJa
du _ vous	aG:Q
du _ à	AGb?
du bureau	C@ZO
du chantier	BFEa
du client	/Gy/
du compte	YD^7
du judo	aHE@
du loyer	SFW>
du lundi	FG@b
du matin	I@<g
du mois	a@V6
du mois précédent	<Kh>
du montant	HCdF
du paiement	KF_>
du patient	9EBe
du patient :	=Kq/
du premier	RG?X
du premier semestre	RG@X
du présent	GF;f
du rhône	dCI9
du solde	EFh8
du syndicat	EJ?a
du talon	AGj8
du tier	dK=@
du trésor	bBGL
du trésor public	bBGL
du val	<CDf
du véhicule	BCk9
dubbel	2|2%
dubbel gefactureerd	=l?5
dubbele	>SXC
duches	DBEd
duda	;><g
due #	8DX_
due # #	7EWX
due # april	DL7n
due # february	8IFl
due # january	HL@h
due # july	KCi6
due # march	<LBl
due :	R<2_
due : #	P=@U
due : ¤	MC1c
due _ #	2DTe
due _ :	0JPj
due _ april	DL7n
due _ completion	FJg9
due _ february	7FDn
due _ january	GL@h
due _ july	KCi6
due _ march	<LBl
due _ receipt	G@WO
due _ the	EKaC
due _ you	[>Y;
due _ zero	p2M"
due _ ¤	:80o
due after	CKf<
due amount	II;e
due at	GKaB
due at the	GLd>
due by	DFEe
due by #	FGHb
due date #	8LLp
due date :	4LJq
due from	TGa8
due from you	TGa8
due in	AH@c
due jan	bMI@
due jan #	bMI@
due may	EJg:
due may #	EJg:
due on	2HWV
due on #	5DAl
due on completion	FJg9
due on receipt	KDa@
due par	FJc=
due rate :	JLb>
due to	UdE2
due today	37Gb
due volte	;gM,
due within	MJ<e
due within #	MJ<e
due ¤	V1YF
due ¤ #	"9^_
due ¤ zero	p2M"
dues	]<6U
dunmore	ABCb
duo	I>R]
duplicaat	,Sq#
duplicaat op	=;e>
duplicaat voor	;l3>
duplicado	%Wk*
duplicado _ a	G?_C
duplicado _ factura	F=f9
duplicado _ recibo	>Ci:
duplicado a	DTZ?
duplicado de	D:k3
duplicado de factura	F=f9
duplicado de recibo	JEa?
duplicado del	@LcE
duplicado del recibo	@LcE
duplicata	)@p;
duplicata _ facture	CAf8
duplicata _ impayée	HEe9
duplicata _ non	IAi6
duplicata _ vos	Ci:5
duplicata de	DBd;
duplicata de facture	DBd;
duplicata facture	C9q+
duplicata facture impayée	HEe9
duplicata facture non	IAc?
duplicata pour	>n44
duplicata pour vos	Ci:5
duplicate	-fi"
duplicate _ at	KFa?
duplicate _ your	Ac:@
duplicate bill	<aR5
duplicate for	<h7;
duplicate for your	Ac:@
duplicate of	DdS1
duplicate original	>7eH
duplicate sent	KFa?
duplicate sent at	KFa?
duplicato	'M{#
duplicato _ bolletta	C@bE
duplicato _ non	F=d<
duplicato _ uso	Fh4=
duplicato ad	Fh4=
duplicato ad uso	Fh4=
duplicato l'originale	@?i7
duplicato richiesto	1(q4
duplicidad	9s:2
duplikat	ADm1
dura	?;<g
durante	6A=i
durante #	BJ<e
durante _ mese	@MaD
durata	<>;l
durata di	BKDb
durch	nX</
durch _ #	9r17
durch _ einspruch	C?LZ
durch _ mieter	_EE@
durch _ nr	HbB=
durch _ rechnung	Ga@H
durch _ vom	=h3=
durch den	W'YF
durch den mieter	_EE@
durch die	SJ]9
durch die rechnung	Ga@H
durch ihre	TK;X
durch rechnung	Aq34
durch rechnung #	Ck6<
durch rechnung nr	HbB=
durchschlag	>h:8
durchschlag für	>h:8
during	YJ<Y
during the	ZJ<X
durée	=<U_
dus	NXT@
dus _ over	eG5L
dus niet	lG3F
dus niet over	gG6G
dus zelf	?GeI
duty	X60a
duty _ #	a@>K
duty ¤	a@>K
duty ¤ #	a@>K
dwangbevel	8:4k
dà	ECd<
dès	Q.PR
dès _ de	@:h<
dès réception	<?UW
dès réception de	BBcB
débit	jAX)
débit _ :	V?a4
débit _ compte	bJA@
débit _ dpa	iJ8@
débit _ en	AEaB
débit _ le	aL?D
débit _ votre	_FM>
débit de	aGL>
débit de votre	_FM>
débit direct	_=U=
débit du	bJA@
débit du compte	bJA@
débit préautorisé	Y7e+
débit préautorisé :	GAa=
débit préautorisé dpa	iJ8@
débit préautorisé en	AEaB
débit préautorisé le	aL?D
débiter	<Dm4
débiter _ compte	CIb>
débiter votre	CIb>
débiter votre compte	CIb>
débiteur	V6OL
débiteur :	_@8F
débiteur _ #	5@i;
débiteur de	E>c9
débiteur de #	5@i;
débito	u%a"
débito _ !	?LaD
débito _ :	[<CQ
débito _ cbu	[K?I
débito _ dado	B:fH
débito _ fue	DGbD
débito _ por	EKa@
débito _ vto	bM:I
débito _ y	>Hf>
débito automático	b-]6
débito automático !	?LaD
débito automático :	[<CQ
débito automático cbu	[K?I
débito automático dado	B:fH
débito automático fue	DGbD
débito automático vto	bM:I
débito automático y	>Hf>
débito en	^AY8
débito rechazado	EKa@
débito rechazado por	EKa@
débité	~A<"
débité :	p9:2
débité _ #	r8C+
débité _ la	eH<A
débité _ votre	jH:<
débité de	tE-9
débité de #	eK=E
débité de votre	jH:<
débité le	dCP4
débité le #	dCP4
débité sur	bCF@
débitée	{0H"
débitée _ #	_CQ/
débitée _ le	kI99
débitée de	sD06
débitée de #	qD09
débitée le	<Jh9
débitée le #	<Jh9
débitée à	bE:B
débutera	EMd=
débutera _ la	FOaD
débutera à	FNaB
débutera à la	FOaD
déc	3FFo
décembre	=>;u
décembre #	6D6u
décembre _ la	FFc?
décembre nous	Fd8@
décennale	CBCa
déchet	@EEb
décision	9aa2
décision de	AaB?
décision du	K[X@
déclarant	DFFa
déclarez	;I:g
décommandé	<6aM
déduction	06n<
déduire	8As+
déduire :	:Ak4
déduit	Y+s"
déduit :	8Jj;
déduit : #	8Jj;
déduit _ #	8Jj;
déduit _ dû	G@bE
déduit _ la	5<l8
déduit _ reste	JIi9
déduit _ à	MG]:
déduit de	W9j0
déduit de la	5<l8
déduit il	JIi9
déduit il reste	JIi9
déduit net	BGh<
déduit net à	BGh<
déduit reste	Z@MD
déduit reste dû	G@bE
déduit solde	X;X;
déduit solde à	<McH
déduite	X4e*
déduite _ votre	]>HM
déduite _ à	;Mk8
déduite de	e;B=
déduite de votre	]>HM
déduite reste	8?r0
déduite reste à	;Mk8
défaut	99Ma
défaut _ paiement	E@l6
défaut de	B@i>
défaut de paiement	E@l6
définitif	69fE
définitive	HDbB
dégrèvement	0fp"
dégrèvement _ vous	8hEE
dégrèvement partiel	IIb<
dégrèvement total	4~#%
dégrèvement total vous	8hEE
déjà	I6aG
déjà _ ?	8LVY
déjà _ cette	ICaI
déjà _ zero	5Cl;
déjà réglé	b<]"
déjà réglé cette	ICaI
déjà réglé zero	5Cl;
délai	3EGi
délai _ paiement	EG?b
délai cotisation	KST@
délai de	;C;k
délai de paiement	EG?b
démarche	^A>S
démarche n'est	lE6:
démission	CU]8
démission datant	CU]8
dépannage	OAa8
départ	3cKQ
départ #	@F>f
départ # #	BGDa
départ _ #	BGDa
département	i=?7
dépen	f*a"
dépen nous	[@T<
déplacement	Gc<D
déposer	IK=c
dépôt	U3WK
dépôt _ garantie	W6SI
dépôt de	W6ON
dépôt de garantie	W6SI
désactivé	EKaB
désignation	E9Bb
désormai	4Al@
détacher	C?q.
día	dEGG
día #	mFU#
día # ;	NNX?
día _ #	<IT_
día _ ;	NNX?
día _ cobra	HHaB
día _ la	@McG
día de	DBgB
día del	dL7L
día se	HHaB
día se cobra	HHaB
días	;9Nc
días _ #	DL>b
días _ de	LN@a
días _ para	JDh8
días _ sin	K;m2
días a	GM?a
días de	BJ5k
días natural	@CDa
días natural para	JDh8
días natural se	MN7g
días para	KK;e
días se	HId=
días sin	DCi5
días y	KJa@
dû	P1SV
dû #	05nA
dû # ¤	05nA
dû :	<aAT
dû _ #	;AEe
dû _ le	DCb?
dû _ ¤	a2U5
dû en	=E^H
dû le	>DBb
dû le #	AIBc
dû par	?Bh8
dû par le	DCb?
dû zero	m@61
dû zero ¤	m@61
dürfen	?B9h
e	3@Vh
e #	;C=q
e _ #	G9XO
e _ :	AO7k
e _ a	1DaJ
e _ da	2Te:
e _ de	[G?Q
e _ del	GF<d
e _ e	GBaD
e _ il	=@aN
e _ la	;BjC
e _ le	dXB9
e a	5@m7
e a #	?Bj6
e bank	>GZM
e ci	H^>P
e geïncasseerd	eM<D
e i	YI?T
e i #	YI?T
e il	:@=j
e imposte	EGBb
e mail	7bHE
e mensualité	[NV@
e non	5aCT
e onorari	aAV4
e provision	FLHa
e può	HEd;
e rate	LGf;
e se	KI@_
e semestre	AJBc
e sostituisce	J4q:
e sostituisce la	K7l@
e termijn	=KBh
e v	C?Ei
e va	9FVW
e versement	AEAi
each	[@LO
each _ the	CLHa
each _ to	DHCa
each and	<JbC
each month	bIEB
ean	A<Bl
early	:8bG
early _ charge	E@m0
early termination	E@g6
early termination charge	E@g6
earning	SK]<
earning order	VKY=
easiest	FNc<
easiest _ to	FNc<
easiest way	FNc<
easiest way to	FNc<
east	EEIa
easy	:?V_
eau	F:8j
eaux	==Ec
eaux du	DECa
ebill	b%x"
ebill :	:Cg:
ebill _ aktiv	_G>E
ebill _ freigegeben	VE^9
ebill _ lsv	FOaB
ebill _ sie	CKa@
ebill dauerfreigabe	_G>E
ebill dauerfreigabe aktiv	_G>E
ebill mit	fO9H
ebill oder	FOaB
ebill oder lsv	FOaB
ec	iEM,
ec _ bezahlt	eM@=
ec karte	kI>5
ec karte bezahlt	eM@=
ecco	BE>d
economiche	?AIe
ed	EIAa
edificio	;BFh
education	a8O:
een	";Pu
een _ die	KFc=
een _ en	Gi1J
een _ is	@BVW
een _ jaar	aL[<
een _ kunt	LDn.
een _ met	?T7a
een _ nota	JFc;
een _ op	FEAb
een _ reken	?_>Q
een _ van	6BLe
een _ wordt	;HaP
een aanman	IL<d
een afbetalingsplan	IF?a
een bedrag	@Kg?
een bezwaarschrift	HEm0
een domiciliër	JMd<
een heel	aL[<
een heel jaar	aL[<
een jaar	RH>a
een kopie van	FFh6
een kwitantie	DFd;
een machtig	3@q>
een nieuwe	<m3D
een nieuwe reken	EeD2
een openstaande	FEg7
eenpersoonskamer	:4Vc
eens	D?7k
eens met	HBAa
eerder	=>ZO
eerst	MAg4
eerst _ #	WN[=
eerst _ de	VJX@
eerst _ op	GEa=
eerst af	LD_;
eerst af op	GEa=
eerst zelf	;I_K
eerste	W*/j
eerste _ #	TC9Z
eerste afschrijv	eLC9
eerste halfjaar	HD@a
eerste op	gI?A
eerste op #	iJ@=
eerstvolgende	hEa-
efectivo	i+HL
efectivo #	^HG@
efectivo _ #	m89&
efectivo _ tarjeta	9L:g
efectivo el	cNHC
efecto	5~?+
efecto _ #	FDeB
efecto _ sanción	K_?E
efecto del	Ea?O
efecto la	Dh>9
efecto la sanción	K_?E
efecto no	Hf;=
efectuado	cAP9
efectuar	DGk4
effective	ALFa
effectué	NF_=
effet	=Vb:
effet _ #	BHf;
effet le	CHf:
effet le #	CHf:
effetto	:jG7
effettuare	UZ>P
effettuato	n?69
eft	k38K
ehrenmitgli	=q:-
eigen	5Ku/
eigen _ #	;B[K
eigen _ wlz	bK=G
eigen administratie	EaI:
eigen bijdrage	I7l.
eigen bijdrage wlz	bK=G
eigen reken	/Ar8
eigen risico	@4j>
eigen risico #	;B[K
eigen risico van	OIZ@
eigenaar	84][
eigenanteil	K0TR
eigenanteil _ #	GLe8
eigenanteil _ abzug	DHo1
eigenanteil _ ¤	a:4]
eigenanteil nach	DHo1
eigenanteil nach abzug	DHo1
eigenanteil von	;Bi7
eigendom	4G<j
eigentum	AF@c
eigentümer	@HaI
eight	:;:p
ein	D1]Y
ein _ befreit	EDd=
ein _ gegen	LI]?
ein _ lastschriftmandat	YI6b
ein _ liegt	5Ai=
ein _ mandat	TJg'
ein _ nicht	cJ<N
ein _ von	<<Gd
ein bitte	fGI7
ein bitte nicht	cJ>E
ein bußgeldverfahren	@B[O
ein die	@Ch;
ein erlagschein	UE_5
ein guthaben	<aSE
ein lastschriftmandat	DMc?
ein mandat	NOb>
ein sepa lastschriftmandat	YI6b
ein sepa mandat	TJg'
einbehalt	t0B,
einbehalt _ gehaltsabrechnung	aBB@
einbehalt vom	f;G4
einbehalt über	l:>4
einbehalt über gehaltsabrechnung	aBB@
einbehalten	~%4"
einbehalten :	dC<?
einbehalten : #	dC<?
einbehalten _ #	b>D<
eind	fA;M
eind _ de	eIB7
eind van	eIB7
eind van de	eIB7
eindafreken _ #	CKaL
einde	EB@b
eindigend	aAN:
eindigend _ #	aAN:
eindigend op	aAN:
eindigend op #	aAN:
eine	;MSV
eine _ abrechnung	>Ya>
eine _ der	?@s(
eine _ des	D<h?
eine _ lastschriftmandat	CGa=
eine _ mit	BFaE
eine _ rechnung	Y^;?
eine _ von	<<TZ
eine einzugsermächtigung	CJaD
eine kopie	@9r2
eine kopie des	E?aE
eine kündigung	A??c
eine monat	GI:e
eine nachforderung	?BSY
eine nachzahlung	@CdA
eine nachzahlung von	@CdA
eine neue	Df<B
eine neue rechnung	Hb?G
eine sepa	CGa=
eine sepa lastschriftmandat	CGa=
eine verrechnung	>Fh7
eine verrechnung der	CKa>
eine verrechnung mit	CGc?
eine zahlung	aV?H
eine zahlung ist	aV?H
einem	B?RS
einen	IJ@a
einen _ der	BFf;
einen _ erteilt	dG><
einen einziehungsauftrag	_EI;
einen einziehungsauftrag erteilt	cG?>
einen teil	<?PU
einen teil der	BFf;
einer	86P_
einfacher	7LaU
eingang	HU0d
eingeht	IF9g
eingeleitet	@CRW
eingelöst	[AS=
eingereicht	e:A=
eingestellt	=o16
eingezogen	iBR,
einhebung	_a<6
einkauf	BDBc
einkommensteuer	;79p
einkünfte	;>Cf
einmal	b:*f
einschreiben	<9@i
einspruch	+Ig>
einspruch _ die	C>PX
einspruch ist	JG9f
einspruch wird	7aHL
einspruch wird die	C?LZ
einwände	>DSU
einwände _ die	@HVQ
einwände gegen	@HVQ
einwände gegen die	@HVQ
einzahlen	Y;ZB
einzahlung	A0j9
einzahlung _ pay	ENDa
einzahlungsschein	OI?a
einzahlungsschein _ bei	=CAc
einzahlungsschein liegt	=CAc
einzahlungsschein liegt bei	=CAc
einzel	C?Fe
einziehungsauftrag	k+a"
einziehungsauftrag _ abbuchung	^L>E
einziehungsauftrag _ haben	cG?>
einziehungsauftrag _ vor	b?>E
einziehungsauftrag erloschen	27o3
einziehungsauftrag erteilt	cG?>
einziehungsauftrag erteilt haben	cG?>
einziehungsauftrag liegt	b?>E
einziehungsauftrag liegt vor	b?>E
einziehungsauftrag von	fL:>
einzug	n6D8
einzug _ #	U?6Y
einzug am	qF>/
einzug am #	fIE>
einzug zum	jGB2
einzug zum #	gIE8
einzugsermächtigung	98n:
einzugsermächtigung _ wir	SLV9
einzuzahlen	7NaD
einzuziehen	RG^6
ejecutivo	F1/s
ejemplar	P_Y"
ejemplar _ el	?/m:
ejemplar para	,ae%
ejemplar para el	?/m:
ejemplo	;q='
ejemplo _ recibo	Ai=3
ejemplo de	<r1*
ejemplo de recibo	Ai=3
ejercicio	FIaH
el #	aP6T
el # %	58aK
el # de	]R,W
el # mar	aMDD
el _ #	dL3N
el _ %	58aK
el _ :	9DaE
el _ a	l0N>
el _ adeudado	JJb?
el _ al	?CBb
el _ ante	98ZQ
el _ asume	g9C6
el _ automático	DCj7
el _ cierra	6BCk
el _ con	NFv"
el _ corre	<Jh?
el _ cuando	9GgA
el _ debe	CLaE
el _ del	]T@M
el _ devuelto	d?G3
el _ domiciliado	/Kr?
el _ durante	GH>_
el _ día	WE[:
el _ el	kT5@
el _ en	E:RX
el _ es	V<3a
el _ ha	Dc;@
el _ importe	ZW@D
el _ la	BHh6
el _ le	;dQ6
el _ lo	M_Z*
el _ mar	aMDD
el _ me	=A_M
el _ mes	9Dk=
el _ mínimo	GCl,
el _ no	gFEG
el _ nos	>?]R
el _ paga	a?P)
el _ para	:ZRL
el _ pero	FDf9
el _ por	[M7U
el _ que	B<P^
el _ queda	@:cL
el _ recibo	aRL7
el _ sale	fGD3
el _ se	a>FO
el _ será	S<SM
el _ su	JFbF
el _ tendrá	NNe7
el _ total	aUD@
el _ voluntario	FGe9
el _ y	I<NW
el _ ya	V7RM
el abono a	FCaB
el agua	6AZ^
el alumno	hCD;
el ampa	a3a+
el ascensor	@@@e
el asegurado	OBl.
el ayuntamiento	hZ3+
el ayuntamiento asume	g9C6
el banco	N@aD
el banco a	aL@A
el banco como	eC=C
el banco el	sF=.
el banco en	[IS>
el banco me	=Cg>
el banco nos	:@ZV
el bizum	EBd>
el bizum no	JFj5
el cargo	M^X#
el cargo automático	GCaC
el cargo por	AdE1
el casero	Ad@9
el cliente	:R_4
el cliente no	<WT;
el cobro de	E_<S
el comedor	TC[6
el comedor de	ZIQ?
el comprobante	A=YM
el concepto	EF=c
el conductor	UBU<
el consumo	_]8:
el contrato	A@UU
el contrato se	GF?a
el contribuyente	D@c>
el curso	@B[Y
el curso lo	JHa:
el código	?CTR
el código de	@GYM
el de	QQ[?
el depósito	[DQ>
el desatasco	SGa7
el descuento	N5i2
el deudor	CIh<
el dinero	@EAd
el dispositivo	:;n8
el dividendo	aKP;
el débito	FLd;
el débito automático	FLd;
el día	pF<9
el día #	pG=4
el empleado	_GI>
el huésp	QA[<
el importe	d;a,
el importe de	d;T/
el importe se	aLL9
el importe total	_[6>
el juzgado	aFL>
el lune	UE?V
el mes	@Gf@
el mismo	CDbE
el mismo día	HGe>
el número	>CO[
el número de	>ETW
el paciente	>7v%
el pago	KCbC
el pago ?	KMa?
el pago con	GG{"
el pago de	=:z%
el pago mínimo	GCl,
el pago no	?KdC
el pago por	d9AL
el pago tendrá	NNe7
el pedido	I>aD
el plazo	>ARY
el plazo se	II?b
el precio	Ea@A
el precio de	Ea@A
el presupuesto	>5Y_
el procedimiento	<AYN
el procedimiento de	FGe9
el próximo	SAb7
el próximo recibo	]DP<
el recargo	AGcF
el recargo pero	IFa>
el recibo a	fJ;G
el recibo de	ZZ=N
el recibo del	U;b8
el recibo devuelto	d?G3
el recibo domiciliado	/Kr?
el recibo lo	iE:;
el recibo por	WA@X
el recurso	><w)
el reembolso	<BaO
el reembolso a	CJcB
el repartidor	^:L6
el resto	7IdH
el saldo	XPS2
el saldo a	_?JD
el sat	GaDC
el segundo	?DaD
el seguro	M8h8
el seguro de	WF_2
el seguro del	aG<K
el seguro nos	DNa@
el servicio	@C8g
el siguiente	aKZ?
el taller	:_LH
el titular	bAL8
el torneo	DRZ<
el torneo se	DRZ<
el total de	ZJR@
el trabajo	Ka@?
el tránsito	D<q4
el último	cBP9
el último día	aM?N
el último mes	BDcA
electric	;9=n
electricidad	7;>i
electricity	5;Eh
electricity bill	;B>c
electronic	AKj7
electrónica	9FBd
electrónica _ #	=H5b
electrónica n	KT=V
electrónica n #	KT=V
elektriciteit	A@Fd
elektrizitätsabgabe	@>Bf
elektro	A?Dd
elemento	9;Fn
elena	=:Bh
elettrica	;@a[
elettrico	9An2
elettronica	FBaD
elettronica _ a	JId4
elettronica _ saldare	NMa>
elettronica da	NMa>
elettronica da saldare	NMa>
elettronica pagamento	ONa@
elettronica pagamento a	ONa@
elettronico	Z>@V
eliminata	8r11
elk	?FO[
elke	d8=R
elke maand	iK9=
ella's	XLa>
ella's _ on	XLa>
ella's swimm	XLa>
ella's swimm on	XLa>
elle	75Re
elle _ jamai	N=PU
elle vous	>IeE
ello	bI:O
elphin	@ACd
els	]GZ9
else	6HeI
else _ pay	CMd?
else _ use	@LbB
else please	ALe@
else please use	BMaE
eltern	N<bB
elternbeitrag	Y6GU
elternbeitrag für	T@FV
eléctrico	=EFa
em	>@Bd
email	@>VU
embargo	R@TO
embargo _ su	UHW;
embargo de	UHV<
embargo de su	UHW;
embassy	EGCa
embrague	?;Dd
emergency	;;>l
emessa	-_GR
emessa _ errore	Bm=7
emessa il	::Bk
emessa per	Bm=7
emessa per errore	Bm=7
emesso _ #	U=BV
emesso il	8@Fk
emil	;7>o
emisión	7?Cm
emisión :	=LKf
emisión : #	=LKf
emisión _ #	=LKf
emisora	=AFj
emisora #	@CLf
emissione	5]Z?
emissione :	@I>g
emissione : #	@I>g
emissione _ #	@I>g
emitida	8a4T
emitida _ #	8V<_
emitida _ error	HeB6
emitida el	?Z<Y
emitida el #	?Z<Y
emitida por	HeB6
emitida por error	HeB6
emitido _ #	[;GH
emitió	Fc@@
emitió _ error	FcC?
emitió por	FcC?
emitió por error	FcC?
empaste	=@Fg
empfangsschein	66]R
empfänger	;ULO
emplacement	A?Dd
empleado	_GI>
emploi	>i@7
employer	u;D%
employer _ this	cE??
employer has	bDH8
employer pays	iC8:
employer pays this	eE:@
employer's	GLd:
employeur	a9Z%
employeur ne	ACc@
employeur vous	=LcJ
empresa	i6R,
empresa _ la	aJO=
empresa _ no	=GdI
empresa le	BKe;
empresa no	ALb@
empresa paga	YKN=
empresa paga la	ANaI
empresa ya	=GdI
empresa ya no	=GdI
en # #	LE6_
en # días	CEaD
en # fois	aECN
en # rechazada	8Fk8
en _ #	t,&F
en _ :	VBj/
en _ ;	?LaQ
en _ a	e2=T
en _ al	dE<@
en _ au	CG?b
en _ avant	DId?
en _ banco	YGS>
en _ bij	FK_@
en _ cajero	HL>c
en _ ce	]HW4
en _ compte	Ed:P
en _ concepto	EF=c
en _ cpas	REZ.
en _ cuenta	Y?VE
en _ cuota	bFC<
en _ d'année	A<aJ
en _ desde	>2Bh
en _ deze	?aM=
en _ días	BCcC
en _ el	iCA<
en _ empresa	>EeH
en _ entidad	aCDV
en _ es	mG:6
en _ esta	GY<]
en _ este	8@r2
en _ factura	V7KW
en _ fecha	_L8W
en _ fois	_?4]
en _ hem	>LeD
en _ junta	CHDa
en _ juzgado	bJ>C
en _ la	U>a7
en _ le	Q?]A
en _ merci	3Fp4
en _ met	SMk1
en _ ne	HY[;
en _ no	7YUD
en _ o	<GQX
en _ op	dB<=
en _ oxxo	II@^
en _ pago	KL>a
en _ pague	;=j=
en _ plan	WIV:
en _ plazo	TFf8
en _ rechazada	8Fk8
en _ recibamo	@Ge<
en _ recibo	[<X=
en _ refusée	DICa
en _ siguiente	9Lr3
en _ sin	Db>A
en _ sur	2l7;
en _ tarjeta	Q@MP
en _ totalidad	8fK:
en _ u	7X[A
en _ uw	<4h;
en _ valeur	?i?5
en _ van	::;l
en _ voor	7EeL
en _ y	HK@_
en _ zijn	XE?W
en _ ¤	B^T=
en _ à	]EV5
en attente	2[b,
en attente de	7aY2
en beneficio	aFH:
en betaal	CMd?
en caja	Z=a5
en cajero	GJd<
en cas	:8YS
en cas de	?;YQ
en caso	@DaP
en charge	V8QI
en charge cpas	REZ.
en charge en	dF9G
en charge par	H=WR
en charge refusée	DICa
en charge à	iI8:
en compte	JLbE
en cour	>7ZQ
en cour d'année	A<aJ
en cualquier	?AJ_
en cualquier cajero	HMAa
en cualquier oficina	IMaE
en cualquier oxxo	II@^
en cuanto	@Ge<
en cuanto recibamo	@Ge<
en cuenta	qUD0
en cuenta :	gLA;
en cuenta el	bHQ8
en cuenta es	eID=
en cuenta esta	GY<]
en cuenta este	8@r2
en cuenta la	]@V?
en dan	@LAd
en de	2S/q
en demeure	@BAe
en deux	HH>a
en deze	=YY8
en dient	?GeC
en dos	dF9K
en déduction	5;i>
en een	IG>a
en efectivo	v42'
en efectivo #	^HG@
en el	94Og
en el banco	@LaM
en el concepto	EF=c
en el juzgado	bJ>C
en el plazo	@HeB
en enero	aDG@
en es	mAB6
en es #	mAB6
en especie	Hc>>
en espèc	l;A<
en este	<=k9
en fin	YJY<
en fin de	YJY<
en garantía	ZSP)
en garantía sin	Db>A
en geen	MN=X
en het	>B=e
en hoeft	MaA?
en julio	9Mh>
en junta	>a?I
en kunt	HbD=
en la factura	a;S=
en la fecha	_L8W
en la junta	CHDa
en la tarjeta	dEAH
en las	ILaC
en ligne	==fH
en los próximo	QM@a
en línea	@B<h
en mayo	IFa@
en met	EA@e
en met #	/H6x
en moet	JMh5
en nature	DdC:
en nuestra	>CZS
en nómina	m7K)
en pago	k?:5
en place	IIaE
en prélèvement	J>d5
en quatre	SG=Z
en recepción	^<NE
en recouvrement	@d<D
en secretaría	@LUT
en segunda	DMHa
en signant	DJc>
en signant ce	DJc>
en souffrance	AEaH
en su	NT]0
en su cuenta	Y=[2
en su plan	WIV:
en su totalidad	8fK:
en sus	EIe:
en tarjeta	PDY@
en tenir	Ed:P
en tenir compte	Ed:P
en tienda	3HFj
en tienda de	;JSa
en totalité	McP-
en totalité par	hK3A
en tres	UH7a
en troi	LA7f
en troi fois	SE?a
en trámite	@H[L
en tu	fLE6
en un	?CI_
en une	^L;S
en une fois	_L>O
en ventanilla	L7^D
en ventanilla o	>KaE
en vermeld	KJ_@
en vermeld het	KJ_@
en vigueur	=DZW
en voor	I?]M
en vraagt	ENf<
en worden	A_I9
en wordt	6GFh
en ¤	>M]S
en ¤ #	>M]S
encaissement	p:M%
encaissement _ #	aIG?
encaissement le	aIG?
encaissement le #	aIG?
encaisseron	_I?L
encaisseron #	dI?=
encaissé	hC,T
encaissée	a%]1
enclos	C9Bh
enclos ¤	DBAa
encore	6:Od
encore de	HLc?
end	J=Ad
end _ membership	IIaK
end _ the	aIT@
end of the	aIT@
end your membership	IIaK
endbetrag	4^HH
endbetrag zero	An2<
ende	Y:MP
ende der	^>BS
ende januar	MMAa
ended	2]n'
ended _ #	=Ih<
ended _ month	MFj6
endet	=>;h
endete	/1q5
endete _ #	/1q5
endete am	/1q5
endete am #	/1q5
ending # :	CL>b
ending # declin	>Dn/
ending # on	O^;H
ending # was	@IaB
ending _ #	]G]2
ending _ :	CL>b
ending _ declin	>Dn/
ending _ on	O^;H
ending _ was	@IaB
ending in	]H_.
ending in #	]H_.
ends	-<@r
ends #	<E;k
ends _ #	?JIf
ends on	<FCg
ends on #	?IJe
endziffern	TF[=
endziffern #	TF[=
ene	E;S[
ene #	K?@Z
energia	977q
energia _ #	GEBa
energie	;7Lf
energiebelast	55cG
energy	:0Lg
energía	771s
enero	Y=7a
enero #	4DGn
enero _ #	MB:a
enero de	JE<]
enero de #	JE<]
enero el	KNg9
enero se	fNF<
enfant	EV8R
enfant :	;9@n
enforcement	@F?e
engineer	[8:S
engineer ltd	gJ7<
england	EDEa
english	9A=h
enjoy	>EDd
enough	PC=V
enpav	ECBc
enpav #	ECBc
enpav # %	ECBc
enpav _ %	ECBc
enregistré	W4k+
enregistré aprè	IJ^@
enregistrée	ZjC"
enregistrée _ #	_[;=
enregistrée a	[KW:
enregistrée expirée	><eB
enregistrée le	_[;=
enregistrée le #	_[;=
enroll	Q7aF
enroll _ autopay	V=c4
enroll in	]6Y=
enroll in autopay	V=c4
enroll today	EK]@
enrollment	7HbO
enrolment	T@KR
ensuite	M@LX
entbindet	JFe9
ente	@=<h
ente creditore	D@Ac
enter	CJGc
entera	aBI>
entfallen	H<[N
entfällt	-nc8
enthalten	S+i:
enthalten _ an	YFQ>
enthalten rechnung	YFQ>
enthalten rechnung an	YFQ>
enthaltene	1A6o
entidad	T/[L
entidad _ con	GL<c
entidad _ el	aH?C
entidad atenderá	aH?C
entidad atenderá el	aH?C
entidad colaboradora	<4_Q
entidad colaboradora con	GL<c
entire	Ha;L
entire balance	Ia;J
entitlement	BFFc
entitlement _ #	DGIa
entièrement	XE=V
entlassung	P=NX
entlassung #	@FIc
entnommen	r/,2
entonc	B:I[
entrada	4@<l
entrada de	?CFa
entrance	DCFa
entrate	9B^P
entraîne	?>Ec
entre	7=dP
entre _ #	:KHi
entre el	:KHi
entre el #	:KHi
entre temp	L@cB
entrega	%FhI
entreprise	WD^:
entreprise _ paie	WD^:
entretien	0;:o
entri	?DId
entrichten	8GfD
entrichtet	c8a0
entro	1<Ph
entro #	<CSW
entro # giorni	@DXP
entro _ #	3ER_
entro _ giorni	?CUU
entro _ scadenza	KGe9
entro il	*C[X
entro il #	-FZX
entro la	AEj6
entro la scadenza	KGe9
entry	=MI]
entry fee	Ha5[
entschieden	A@fL
entstehen	ZO1[
entstehen _ keine	JbB?
entstehen ihnen	F[@P
entstehen ihnen keine	JbB?
entwurf	6{/*
entwurf _ nicht	Gf;9
entwurf noch	Em44
entwurf noch nicht	Gf;9
envelope	=>6l
enviado por	Da?W
enviamo	<RXK
enviamo la	?;dH
enviaremo	Bf<>
environmental	99?e
envoi	8EBc
envoyer	hCL5
envoyer _ chèque	cH=D
envoyer de	eG<B
envoyer de chèque	cH=D
envoyez	CFh7
envoyez la	GFc<
envoyé	?H>b
envoyée	BaW7
envoyée _ erreur	DbA?
envoyée _ votre	JJd=
envoyée par	DbA?
envoyée par erreur	DbA?
envoyée à	JJd=
envoyée à votre	JJd=
envío	-[NW
envío _ ¤	7?j;
envío zero	7?j;
envío zero ¤	7?j;
equipo	=A:h
equivoqué	Fg@7
equivoqué _ cliente	Fg@7
equivoqué de	Fg@7
equivoqué de cliente	Fg@7
er	IM<d
er _ #	IBBa
er _ :	:NLg
er _ de	aKBB
er _ een	IbF;
er _ einen	KEb=
er _ geen	8dI4
er _ nog	@GaB
er _ ¤	7@aP
er avril	fH?@
er février	JIAc
er février #	?LDe
er geen	VH[:
er is	@UQ@
er is niet	CWN<
er janvier	DHDa
er juillet	FKBa
er karte	a<R2
er komt	IaE@
er mai	AJ<e
er op	aI@H
er op de	cKC>
er versement	=KKd
er ¤	IL?a
er ¤ #	IL?a
era	(b5_
era per	<]=N
eredi	]@KC
erelid	DaC=
erelid _ van	DaC=
erelid vrijgesteld	DaC=
erelid vrijgesteld van	DaC=
erf	BBGe
erf #	BBGe
erfolgt	j;CE
erfolgt _ #	_L=R
erfolgt am	aMDC
erfolgt am #	aMDC
erfolgt automatisch	gL9D
erfolgt erst	GIa?
erfolgt per	bD@@
erforderlich	_Z8?
ergibt	F?RV
ergibt _ eine	F@WR
ergibt sich	F?RV
ergibt sich eine	F@WR
erhalt	GI:d
erhalten	^FZ7
erhalten #	nGB/
erhalten :	3DHg
erhalten : #	8EJ[
erhalten _ #	bCHL
erhalten _ die	@KUO
erhalten _ neue	Ma?D
erhalten eine	Ma?D
erhalten eine neue	Ma?D
erhalten sie	M;YI
erhoben werden	JKaB
erhält	TCc5
erhöht	<aFA
erhöht beförderungsentgelt	?bU8
erinnerung	>:9h
erlagschein	[@X;
erlassen	+uj"
erlassen die	I3m<
erlauben	PA<]
erlauben uns	[F@O
erledigt	>l0:
erloschen	(Ot*
erloschen _ überweisen	MKc=
erloschen bitte	MKc=
erloschen bitte überweisen	MKc=
erläuterungen	?;Ef
ermächtige	CJc@
ermächtige die	FKa@
ermächtigung	WFW=
erneuert	;8Cg
erogazione	>k84
erogazione liberale	>k84
errato	GId:
errato _ non	GId:
erreicht	ILaA
erreur	9u3A
erreur _ de	EaFC
erreur merci	EaFC
erreur merci de	EaFC
error	.v1;
error _ disregard	GaEA
error _ la	F_F@
error _ lo	EbA@
error en	CaM<
error no	Be?<
error no lo	EbA@
error please	HgA7
error puede	K_G;
errore	>q82
errore _ prega	N^J?
errore si	N^J?
errore si prega	N^J?
ersetzt	*Sw(
ersetzt _ #	?3p2
ersetzt _ bescheid	I:c@
ersetzt _ rechnung	@U_0
ersetzt _ stornierte	K<aH
ersetzt _ vom	EDc=
ersetzt den	I:c@
ersetzt den bescheid	I:c@
ersetzt die	E,q9
ersetzt die rechnung	F5i?
ersetzt die stornierte	K<aH
ersetzt durch	2v%4
ersetzt durch rechnung	Cp44
ersetzt rechnung	A6i:
ersetzt rechnung #	A6i:
ersetzt unsere	EAcB
erst	89u7
erst _ #	B>cB
erst _ der	>FeB
erst ab	?Im4
erst ab der	BHi6
erstatten	@<NX
erstattet _ die	IHd@
erstattet ihnen	@7o:
erstattet ihnen die	IHd@
erstattet sie	b?C8
erstattung	9Dm*
erstbeitrag	CLl6
erstbeitrag bitte	CMaA
erste	d56X
erste abbuchung	cJA=
erstellt	5SDZ
ersten	?F@f
erstmal	_LG@
ersuchen	@K@d
erteilen	9HfH
erteilen _ uns	>Jf@
erteilen sie	>Jf@
erteilen sie uns	>Jf@
erteilt	_K>Q
erteilt _ buchen	QLY<
erteilt haben	^FO=
erteilt haben buchen	=NeD
erteiltem	;JG^
erteilter	NJY>
erteilung	CGa=
erteilung _ sepa	CGa=
erteilung eine	CGa=
erteilung eine sepa	CGa=
erwarten	ALAe
erzwingungshaft	LJ?a
erzwingungshaft _ werden	LJ?a
erzwingungshaft angeordnet	LJ?a
erzwingungshaft angeordnet werden	LJ?a
es	PJ=_
es #	^;RE
es # #	_C0K
es _ #	W;TJ
es _ :	?LVT
es _ als	H?J[
es _ cobro	>]]7
es _ de	<j7L
es _ dem	FLc<
es _ der	?3^R
es _ ein	PG_9
es _ factura	HcA;
es _ ihnen	JbB?
es _ kein	VG6a
es _ keine	D_>U
es _ nicht	lF0F
es _ noch	CCc@
es _ nur	J@_F
es _ para	T8e0
es _ que	aACF
es _ ¤	;AfC
es automático	Z:[5
es bitte	G?G^
es bitte als	H?J[
es bleibt	b?D=
es de	D=Gb
es entstehen	JbB?
es entstehen ihnen	JbB?
es fehlen	68cG
es fehlen #	:=YO
es fehlen noch	CCc@
es gilt	;PYE
es gilt der	?3^R
es ist	WP8V
es ist nicht	bN=H
es liegt	OJ>]
es mit	FLc<
es mit dem	FLc<
es necesario	a]8;
es solo	gE;:
es suya	ANaI
es suya :	ANaI
es un	<a[<
es una	GY>Q
es una factura	HcA;
es verbleibt	XDU@
es válido	_@9[
esame	?P]4
esaurito	4:m6
esclusa	5GhE
escluso	A>cG
escolar	?GFa
escolaridad	8?X]
escompte	'(z*
escompte _ accordé	JDd9
escompte n'est	JDd9
escompte n'est accordé	JDd9
escompte zero	(*u1
escrito	HL@b
escrow	]9OD
escrow account	XBQ5
escuela	Y8:Y
escuela de	X>?T
ese	;>9k
ese _ se	AKcH
esecutivo	@A<h
esecutivo _ #	CFHa
esecuzione	?_6K
eseguita	>BY[
eseguito	>NBi
eseguito _ #	M71o
eseguito il	_91]
eseguito il #	_91]
esempio	=h:8
esempio _ bolletta	=h:8
esempio di	=h:8
esempio di bolletta	=h:8
esente	Xdf"
esente ticket	m,A4
esente zero	.0m:
esenti	>Ai8
esenzione	N6aE
esigibile	;%~.
especial	@_J7
especie	Hc>>
espera	6AU[
espèc	c9FG
espèc _ #	m>84
espèc au	GM?a
essen	BMCc
essensgeld	Z:DX
essensgeld _ vom	dIA>
essensgeld september	RIX@
essere	74]R
essere _ in	JHc7
essere pagato	HIh4
est _ au	UG5c
est _ chaque	UF?W
est _ dans	_J9V
est _ de	?8h;
est _ directement	aKC=
est _ en	D;N[
est _ et	^O6Q
est _ l'indemnité	@[V7
est _ la	8Xa?
est _ le	?D_H
est _ objet	Hc@>
est _ par	aQP*
est _ payer	a>P.
est _ pour	V8DT
est _ régler	<Gj9
est _ sans	B]R:
est _ sur	fJA9
est _ votre	CGDa
est _ vous	2Mh=
est _ à	?YKM
est acceptée	Ci4>
est active	aM?M
est active :	aM?M
est annulé	CgJ0
est annulée	;Kc3
est calculée	HI@^
est de	GHb@
est donc	?Jh8
est débitée	mE;1
est déjà	OF<Y
est désormai	5DjE
est facturée	IAe9
est ouvert	HH@^
est passé	eF:>
est pour	2Gj=
est pour vous	2Gj=
est prélevée	eG=A
est rejetée	C0k:
est revenu	?GbA
est réglée	cJA9
est résilié	LEbA
est sans objet	Hc@>
est un	Jg=B
est à	(9hQ
est à la	:LfB
est à payer	>Cl<
est à régler	<Gj9
esta	TaM4
esta _ ante	GHaD
esta _ de	]DL?
esta _ directamente	bF>D
esta _ el	9;fM
esta _ en	>FAe
esta _ ha	KaBI
esta _ la	cHG:
esta _ para	D8dB
esta _ por	DaJ@
esta _ sustituye	>8j?
esta _ ya	]_:<
esta carta	?CBd
esta consulta	4cQ0
esta cuenta	:fI4
esta cuota	_OA;
esta factura ha	KaBI
esta factura la	_M@M
esta factura por	DaJ@
esta factura sustituye	>8j?
esta parte	D8e>
esta parte para	D8e>
esta vez	6OaH
establish	HJ<d
estacionar	AC>f
estacionar en	AC>f
estado	RVa.
estado :	Qac"
estado : anulada	Gd;I
estado _ anulada	Gd;I
estado _ cuenta	78De
estado de	78De
estado de cuenta	78De
estancia _ cargo	LKa1
estancia a	LKa1
estancia a cargo	LKa1
estar	;D?f
estate	7PHZ
estate _ no	JbE>
estate of	F@Cc
estatu	BS@]
este	N_X3
este _ ;	m@71
este _ ante	JKaA
este _ anula	FBaE
este _ de	]<EQ
este _ es	aFBC
este _ la	<HPW
este _ le	CEbB
este _ no	8BgI
este _ por	=fJ3
este _ se	hN;=
este _ y	A]Q@
este _ ya	Af5M
este acto	JK@_
este aviso	*Wy&
este cupón	CKaC
este documento	fCG?
este documento no	ZTK9
este extracto	^KO>
este importe	QXP<
este mes	>YHU
este papel	Cl70
este periodo	CX<T
este período	bFC?
este páguelo	:LeK
este recibo	VH^3
este recibo anula	FBaE
este recibo no	A>XU
este recibo se	bRE>
esterilización	]>@W
estg	II<c
estg :	II<c
estg : #	II<c
estg _ #	II<c
estima	GZb,
estimada	7S_?
estimada _ :	H=@g
estimada sra	E8Bh
estimado	?^7a
estimado :	HTY<
estimado _ :	F[<T
estimado _ recurso	Kb@B
estimado socio	WBV>
estimado socio :	WBV>
estimado su	Kb@B
estimado su recurso	Kb@B
estimado vecino	KCJa
estimado vecino :	KCJa
estimat	/;cP
estimat bill	GQd5
estimat tax	D>8h
estimate	7gR6
estimate for	CT9]
estimate of	B:i:
estimée	:Xa2
estinto	8^]<
estinto addebito	??d>
esto	Yl6+
esto _ es	KcC;
esto es	^d;1
esto no	KcC;
esto no es	KcC;
estrato	>CBj
estrato #	>CBj
estratto	>WUI
estratto conto	AYX=
estudio	@E<e
está	N9LY
está _ al	ELaC
está domiciliada	cHCD
está en	SH;]
está pagada	fDK2
están	99j?
estándar	CHGc
esté	aHBE
et	>=aZ
et #	HD7k
et _ :	4IaR
et _ avenu	Ee?:
et _ avenue	Gc<J
et _ celui	J9cF
et _ de	WX?P
et _ la	X3bF
et _ le	<Jg:
et _ les	@Gl4
et _ par	Ic:H
et _ pensez	DEo3
et _ reconnaissance	GAl:
et _ un	IK_?
et _ à	1NmI
et de	<6?l
et fils	CDCa
et gagnez	FKa>
et joignez	LKj6
et la	]<FL
et le	V;KR
et les	CD;g
et ne	EBf=
et non	?v61
et non avenu	Ee?:
et non avenue	Gc<J
et nous	VC3c
et nous la	dL>F
et par	>JWS
et remplace	F/s<
et remplace celui	J9cF
et remplace la	H5lB
et remplacée	J^@I
et remplacée par	J^@I
et sans	E==e
et se	?MWU
et signer	BNaF
et une	DMaE
et votre	>HYV
et vous	aa7H
et à	EAdC
eu	GaC@
eu lieu	GaC@
eur	:FZW
eur #	DCm?
eur # by	BMId
eur :	?KGd
eur : #	?KGd
eur _ #	g5+L
eur _ bei	YHP=
eur _ by	BMId
eur _ plus	HKe<
eur _ wir	dX;5
eur au	HKe<
eur au plus	HKe<
eur fällig	BIBc
eur le	aJ@C
eur le #	aJ@C
eur seront	aM=J
eur tag	YHP=
eur tag bei	YHP=
eur zahlbar	FO7i
eur zu	BLAc
eur zum	mF66
eure	C>Cc
euren	aE?H
euro	FJ?d
euro #	5>@o
euro :	>]BM
euro : #	CIEd
euro _ #	PD>]
euro _ il	G^@I
euro _ paga	>GbA
euro bij	GAb>
euro bitte	CMe@
euro che	NeE7
euro in	XKV<
euro non	?a>J
euro voor	XL_8
européenne	iE:<
even	C5Ra
even _ ?	>IZL
even _ you	NOc=
even if	KHl3
even if the	MHd:
even if you	NOc=
even overmaken	@KUQ
even overmaken ?	@KUQ
evening	@CDb
everybody	EFGa
everyone	5FiH
everyone _ please	ALe@
everyone else	6Hl>
everyone else please	ALe@
everyth	EH@d
evite	9@T]
exam	4;Gj
examen	?<7k
examination	<>Ag
example	66Ck
exception	KE@a
exces	V8A]
exces _ by	:IUO
exces payable	:IUO
exces payable by	:IUO
excluido	4=p/
excluido de	4=p/
excursión	LX?R
excus	=m90
executor	=aP=
exemplaar	4u6+
exemplaire	Rk2-
exemplaire _ conserver	?c:A
exemplaire pour	WX@A
exemplaire à	?c:A
exemplaire à conserver	?c:A
exemple	=j<4
exemple _ facture	=j<4
exemple de	=j<4
exemple de facture	=j<4
exempt	-bZ7
exempt _ n	>f@9
exempt clas	>f@9
exempt clas n	>f@9
exempt from	7^a7
exemption	5:Rb
exención	?;i9
exención denegada	D<f;
exento	,tM(
exento _ cuota	DaB?
exento de	7kJ5
exento de cuota	DaB?
exercice	A=>g
exercice #	FHGb
exhaust	.>t0
exige	?AUW
exige _ la	HDi5
exigibl	FeL6
exigible	"In8
exigible _ #	AHDc
exigible le	;9:o
exigible le #	BJFa
exigirá	Ga=Q
exime	;9l1
exit	2CUa
exit fee	@DVU
exonération	DV^;
exonéré	#rT#
exonéré _ droit	<aK;
exonéré des	<aK;
exonéré des droit	<aK;
expect	@KFf
expediente	1o0<
expediente _ #	A:Ee
expediente sancionador	<l93
expens	Z@PG
expens cover	aFX9
expensa	G<Ub
expir	"8ba
expir #	7EfC
expir # #	8Fg@
expir _ #	/DdP
expir _ we	KM^@
expir on	<JCg
expir on #	<JCg
expire	>F=g
expiry	BHCd
expiry date	EIGa
expiré	IMg9
expirée	*1})
expirée _ #	@Ff=
explain	:_<Y
expte	=DJg
expte #	=DJg
expédition	<PXM
expédition _ réception	BBcB
expédition dès	@:h<
expédition dès réception	BBcB
extend	FJCa
extension	?A?c
extornado	5r:1
extornado #	5n=2
extornado # #	5n=2
extornado _ #	5n=2
extourne	&~("
extourné	.y4(
extournée	2r90
extournée _ #	2r90
extournée le	2r90
extournée le #	2r90
extra	"4ga
extra _ op	GHaC
extra bijdrage	A@Eb
extract	BFDa
extract from	BFDa
extraction	DEJb
extrait	8@:l
extraordinaria	>>?g
exécutoire	:7QX
f	/OVa
f #	:X]D
f # :	EH?d
f # a	Td:8
f # da	DEh5
f _ #	@NMa
f _ :	;F>j
f _ a	Td:8
f _ da	?Bl2
f cfa	FJCb
fa #	=SHZ
fa # #	=SHZ
fa _ #	=SHZ
fabbri	EACc
fabio	A<Dg
fabrieksgarantie	VBU;
fabrieksgarantie _ gaat	VBU;
fabrieksgarantie reken	VBU;
fabrieksgarantie reken gaat	VBU;
fac	6r90
fac simile	6r90
faccia	]:O;
faccia _ bonifico	ND_3
faccia bonifici	jC4E
faccia il	SFR?
faccia il bonifico	SFR?
faccia un	DJg:
faccia un bonifico	DJg:
facciamo	KMc=
facciamo _ in	KMc=
facciamo addebiti	KMc=
facciamo addebiti in	KMc=
faccio	@gB8
fachada	AAFa
facsimile	7q9/
factor	86hF
factur	;GbP
factura	GP^=
factura #	#A/s
factura # #	8OJY
factura _ #	2Y3]
factura _ :	><VU
factura _ a	KJb5
factura _ abono	8u1-
factura _ cargo	R<W4
factura _ de	L/n1
factura _ del	;Z_=
factura _ domiciliada	fJ<F
factura _ el	c@:P
factura _ en	:h9>
factura _ la	aGY4
factura _ no	6hH>
factura _ paga	cM=K
factura _ pida	EJBa
factura _ por	=n=7
factura _ que	<]W<
factura _ r	Km4H
factura _ sido	KaBI
factura _ sigue	FEaC
factura _ sin	Hj6F
factura _ total	CHg:
factura _ un	NLaB
factura _ º	Jd??
factura a	CgJ;
factura a #	=a:L
factura a cargo	R<W4
factura al	bBBB
factura anterior	@?hJ
factura anulada	Dw&?
factura de	^f<9
factura de abono	8u1-
factura definitiva	<9m0
factura definitiva a	EKaB
factura del	A[>O
factura del #	A[>O
factura en	9BS[
factura en el	IH@^
factura está	fJ<F
factura está domiciliada	fJ<F
factura ha	KaBI
factura ha sido	KaBI
factura la	a<SF
factura la paga	cM=K
factura le	B]P6
factura n	DU;V
factura n º	Jd??
factura no	U;_>
factura pagada	jCI'
factura pendiente	H@dB
factura por	AVX:
factura proforma	5~"1
factura proforma sin	Jf:I
factura que sigue	FEaC
factura rectificativa	/ab"
factura rectificativa :	F?f<
factura rectificativa por	>s1;
factura rectificativa r	Km4H
factura rectificativa total	CHg:
factura se	WP@S
factura siguiente	A@XQ
factura sustituye	>8j?
factura sustituye a	>8j?
factura y pida	EJBa
facturado	bB0W
facturado a	hD8:
facturatie	Ba:Q
facturation	8PDZ
facture #	(>:v
facture # #	8PC_
facture # du	<9Bk
facture :	><<e
facture ?	FA>d
facture _ #	?N7j
facture _ :	<<fP
facture _ acquittée	0:l>
facture _ de	ICaI
facture _ du	<8@l
facture _ due	NFe:
facture _ en	hF3B
facture _ et	DDp2
facture _ exigible	HGaD
facture _ forma	<p<7
facture _ impayée	ICa;
facture _ la	7@f?
facture _ le	F^S;
facture _ nouveau	J>aH
facture _ objet	JdB>
facture _ par	^a38
facture _ pas	HU_7
facture _ prélevée	aJGH
facture _ réglée	^JI?
facture _ sans	GaH>
facture _ soldée	DBaL
facture _ votre	^EG>
facture _ à	L5aB
facture _ été	CaCI
facture a	Bc?E
facture a été	CaCI
facture acquittée	y:)1
facture adressée	i=87
facture annule	KBeD
facture annule et	KBeD
facture annulée	@t89
facture d'avoir	;l61
facture de	I5]R
facture de #	PL@a
facture du	,UAa
facture du #	-W=a
facture définitive	HDbB
facture est	VVO;
facture estimée	:Xa2
facture f	@MGZ
facture f #	@MGZ
facture impayée	HEe9
facture merci	ICaI
facture merci de	ICaI
facture non	.6qA
facture non acquittée	0:l>
facture non soldée	DBaL
facture payée	a?EA
facture payée par	c@=C
facture pro	<p<7
facture pro forma	<p<7
facture précédente	D;k<
facture rectificative	:>r2
facture restant	KDe;
facture reste	@HJ[
facture reste à	?LG]
facture sans	Ge@<
facture sans objet	JdB>
facture sera	cIAB
facture sera prélevée	aJGH
facture soldée	>eAA
facture soldée par	>eAA
facture supprimée	8r4/
facture vous	XZ?G
facture à	>AbD
facturen	<AL]
facturé	I[S@
facturé #	N>RW
facturé _ #	BIm4
facturé _ ¤	-g?Q
facturé à	a73W
facturée	T4m(
facturée au	b3R7
factuur #	)UIY
factuur # #	0Q?a
factuur _ #	)JKc
factuur _ al	aAAC
factuur _ betalen	HIb=
factuur _ de	I6jA
factuur _ factuur	E@b@
factuur _ gecrediteerd	@m5;
factuur _ niet	@R[<
factuur _ nog	>4aN
factuur _ te	N?b3
factuur _ u	<JcE
factuur _ vervallen	<bGH
factuur als	?H4f
factuur de	J5iA
factuur en	LMa>
factuur is	Ya<6
factuur is al	aAAC
factuur is gecrediteerd	Ag=H
factuur is nog	>7k7
factuur is vervallen	<bGH
factuur naar	a:c.
factuur naar de	V@a7
factuur niet	UT@U
factuur rechtstreek	aC@B
factuur te	EIe<
factuur te betalen	HIb=
factuur van #	:PXM
factuur vervangt	?.r5
factuur vervangt #	E9j9
factuur vervangt factuur	E?b@
factuur zelf	E?XQ
factuurbedrag	bDCA
factuurdatum	J=;g
factuurdatum #	>FLc
factuurdatum # #	@GMa
factuurdatum :	>KHe
factuurdatum : #	>KHe
factuurdatum _ #	6DFl
factuurnr	8?=d
factuurnummer	6;5o
factuurnummer vermelden	=G>d
faellig	>?Eb
fahrer	/=cL
fahrprei	[j9,
fahrprei #	_CH?
fahrprei # ¤	_CH?
fahrprei _ ¤	_CH?
fahrt	@>6i
fahrten	T?Y@
fahrtkosten	Y?X@
fail	5BdI
failure	?EBa
failure to	?EBa
faire	U>VJ
faire _ autr	BJaC
faire _ virement	[HQ@
faire les	BJaC
faire les autr	BJaC
faire parvenir	GKFb
faire un	[GY7
faire un virement	[HQ?
fait	-KXX
fait le	=>Gg
fait à	CIb?
faite	>[SC
faktor	E@Ca
faktura	8R?Y
faktura #	A?If
fakturadatum	@GMc
fakturadatum #	@GMc
fakturadatum # #	@GMc
fakturadatum _ #	@GMc
falegnameria	:6@h
fall	>DFi
fall _ #	ALMa
fall _ the	@LVP
fall _ uns	<Nh?
fall _ you	:Ff@
fall due	CC<i
fall sie	<Nh?
fall sie uns	<Nh?
fall to	1CgF
fall to the	@LaI
fall to you	:Ff@
fallen	a@=M
falscher	?g9:
false	FADb
falta	=-aS
falta _ pago	F?OW
falta de	4:fF
falta de pago	F?OW
falta la	;9l2
falta que	iE:8
faltan	-AiN
faltan #	5GfH
faltan # ¤	5GgG
faltan _ ¤	5GgG
fam	88=m
famiglia	^<U;
famiglia _ ¤	>KaC
famiglia non	aE;W
famiglia restano	>KaC
famiglia restano ¤	>KaC
famili	9?Ka
familia	=V[:
familia _ #	.=o8
familia _ de	DMZ?
familia no	hA:;
familia numerosa	@_J7
familia numerosa de	DMZ?
familial	B^O?
familiar	^?Q:
familiari	;Ig=
familie	:9>n
familienbeitrag	BBHd
famill	2AmE
famille	K5UT
famille :	a@;D
family	J2SY
far	?>=g
fare _ bonifico	_N@P
fare il	_N@P
fare il bonifico	_N@P
fare notice	;aZ<
fare nulla	Z<JJ
farm	DECc
farmacia	D8Fa
fassung	8Ij2
fassung _ #	GcB:
fassung vom	GcB:
fassung vom #	GcB:
father	AC@c
fatt	aBDB
fatt #	aBDB
fatto	=dM<
fattura #	'U1f
fattura # #	?IE^
fattura # a	DT?]
fattura # del	E?Ic
fattura _ #	/L8j
fattura _ a	DT?]
fattura _ ancora	7;j;
fattura _ approvare	<:j:
fattura _ con	Ma@N
fattura _ da	NMa>
fattura _ del	?:Ch
fattura _ la	8:m?
fattura _ non	8aOB
fattura _ pagamento	ONa@
fattura _ pagata	f?L3
fattura _ per	Cc>?
fattura _ stata	]N@D
fattura a	K<a9
fattura al	77n3
fattura alla	j=25
fattura ancora	LGa?
fattura annullata	DdA8
fattura da	<9l6
fattura da approvare	<:j:
fattura del	=U=[
fattura del #	=U=[
fattura e	<HcH
fattura e la	<KdK
fattura elettronica	FBaD
fattura elettronica da	NMa>
fattura elettronica pagamento	ONa@
fattura già	Se5+
fattura già pagata	fFA5
fattura n	>PFY
fattura n #	>PFY
fattura non	5Gg4
fattura non ancora	7;j;
fattura proforma	7t/3
fattura quietanzata	p0;-
fattura risulta	Y<R<
fattura ritirata	/w?(
fattura stornata	Ee=@
fattura stornata con	Ma@N
fattura è	a_67
fattura è stata	]N@D
fatturati	?FVN
fatturato	>I_J
fatture	>C1o
fatura	@HId
favor	EGe>
favor :	8a;]
favor _ #	;:s2
favor _ la	K=<c
favor _ pagar	GDc>
favor aplicado	:Mf>
favor cubre	hH8A
favor de	5:lH
favor de la	<GNa
favor de pagar	GDc>
favor no	8ChD
favor quedan	@MaJ
favor quedan #	@MaJ
favore	>EQa
feb	Y:ES
feb #	S?KP
feb # #	M::a
feb # :	6Gj9
feb _ #	L97_
feb _ :	6Gj9
febbraio	bG0K
febbraio #	W;3T
febbraio e	N_E?
febrero	Z</a
febrero #	@NMa
febrero _ #	aC6P
febrero de	]C5O
febrero de #	]C5O
februar	[;.a
februar #	;?;p
februar von	jI?5
februari	_=3O
februari #	M94[
februari _ de	aLa9
februari en	=K@e
february	YF8W
february #	aC:Q
february # #	V=<T
february # :	9KLg
february # and	9GGn
february # to	>MLe
february # you	KO@a
february # ¤	F@:a
february _ #	T<=W
february _ :	9KLg
february _ and	8GGo
february _ to	>MLe
february _ you	KO@a
february _ ¤	I@9_
february and	4b?H
february fees	AGAd
fecha	W;<^
fecha :	7MMj
fecha : #	7MMj
fecha _ #	KD@^
fecha _ cargo	jJD7
fecha _ corte	:IZR
fecha _ factura	BGdF
fecha _ vencimiento	VM>V
fecha de	b<CK
fecha de cargo	jJD7
fecha de corte	:IZR
fecha de factura	BGdF
fecha de vencimiento	VM>V
fecha límite	<FNa
fecha límite de	DKCb
federación	XFO@
federal	?J@b
federazione	]CM7
fee #	95<p
fee :	;9PY
fee : ¤	;8La
fee _ #	FP@]
fee _ be	JKb=
fee _ been	^IM=
fee _ due	MaT<
fee _ out	bNE?
fee _ taken	eEC;
fee _ the	UDa?
fee _ this	N^]3
fee _ to	b@a1
fee _ total	IbD=
fee _ ¤	7UKS
fee appli	DCi>
fee appli to	FJj9
fee for	V^7C
fee for this	QaF9
fee is due	MaT<
fee of	<[AT
fee of ¤	>]FM
fee waiv	6gi#
fee will	LMa>
fee will be	LMa>
fee ¤	P6LX
fee ¤ #	P6LX
fees	D:YY
fees #	=EGi
fees _ #	<F=i
fees _ be	?HbB
fees _ still	J<^I
fees _ zero	:8k7
fees are	5:l=
fees are still	J<^I
fees for	NE:b
fees ¤	56bQ
fees ¤ #	@F=f
fees ¤ zero	:8k7
fehlen	0,VY
fehlen #	9;PX
fehlen # ¤	:;I^
fehlen _ #	CCc@
fehlen _ ¤	:;I^
fehlen noch	CCc@
fehlen noch #	CCc@
fehler	GSc/
fehlgeschlagen	0:p<
fehlt	%.oK
fehlte	D?j2
fenc	GDGa
fence	DBDb
fenland	DAEa
fera	kA6E
fera le	gF=7
ferme	<:Aj
fermo	;AXO
fermo _ o	IKd<
fermé	D;Ae
fermé le	E<Cc
fermée	CHDb
fermée _ #	CHDb
fernhill _ insurance	WMT<
fernhill pet	WMT<
fernhill pet insurance	WMT<
ferrante	477r
ferry	?GIb
fertig	8;Ai
festgesetzt	9%Nf
festgesetzt _ #	H4]P
festgesetzt werden	CD3l
festgestellt	;9dM
festsetzung	@:Bd
feuille	=WTQ
few	FJAa
few days	HLDa
fianza	n5R%
fianza no	K?i8
fiat	DC@d
fibra	)5Iv
fibra _ #	FEHc
fibre	57Li
fibre #	?ECd
fibre # #	@JFb
fibre _ #	9GSa
fidélité	9<?j
field	BDBb
figur	Ub;<
figura	<FYV
figure au	NKa?
figurent	@@i6
figurent _ sur	AAe=
figurent pas	@@i6
figurent pas sur	AAe=
fija	L:aH
fija :	B>cD
fija _ #	U@[>
fija de	aM?F
fijo	23+x
fila	I;;e
file	QdO:
file _ do	>aFC
file _ not	:]X8
file _ please	@LYN
file _ update	IMaC
file charg	rH/5
file copy	3u61
file copy do	>aFC
file expir	5Dk7
file for	[D_:
file has	TIV6
file on	cLCG
file please	IMaC
file please update	IMaC
file so	@LYN
file so please	@LYN
filiale	C<De
filing	?QLS
filing _ of	GZW8
filing penalty of	GZW8
fill	>DbM
fill _ the	EKj6
fill in	CKl4
fill in the	EKj6
fils	^97X
fin	(IVd
fin _ #	>DaM
fin _ la	<HaO
fin de	@Ei>
fin de la	<HaO
fin del	BN<i
fin le	BIAb
fin le #	BIAb
final _ for	BGFa
final _ mes	]M?I
final balance	^C6L
final bill	5DcK
final de	]I=O
final de mes	]M?I
final invoice	E:h;
final no	?fA9
final notice	EF=b
final payment	PL?a
finale	V;MS
finance	M,WX
finance _ ¤	2<p9
finance charge	2=n?
finance charge ¤	2<p9
finance desk	DIDa
financial	:WBV
financial assistance	BdK;
financière	HIg5
financiële	>G]L
finanzamt	7a7U
finanzamt nicht	KXX<
finanziamento	89aY
finanziario	>AAc
finca	939q
finch	GFIa
finden	N:JV
finden _ auf	S@RK
finden sie	N:JV
finden sie auf	S@RK
findet	=A=e
fine	>Q>_
fine _ #	[<;b
fine _ paid	JNCa
fine _ ¤	>E;i
fine and	I<Hd
fine if	HN?c
fine if paid	JNCa
fine is	aL?D
fine of	HMCb
fine office	I;^N
fine ¤	@?K_
fine ¤ #	@?K_
fini	:TZ=
fini _ bulletin	?Kb@
fini _ pagamento	Kj5H
fini del	Kj5H
fini del pagamento	Kj5H
fini doganali	G_@D
fini fiscali	I2mB
fini les	?Kb@
fini les bulletin	?Kb@
finisce	^N?N
finish	:FPa
finito	>G_F
fino a	:PQS
fino a #	DX=[
fino al	K:Ka
fino al #	P<MV
fire	<@;h
firm _ work	TJX>
firm you	TJX>
firm you work	TJX>
firma	<5TV
firmare	CJaG
firmato	XGQ>
firme	:En2
firmenfitnes	]KJ@
first	S7IZ
first _ #	Y>:N
first _ claim	=L_K
first _ each	@OOa
first _ of	NJ;_
first _ ¤	@DWR
first half	9DVU
first instalment	9JcI
first lesson	ANMa
first month ¤	NGb?
first of	6LGj
first of each	@OOa
first on	iNM7
first on #	iNM7
first payment	@I@f
first payment :	6OHn
first payment on	;KIe
first then	;JcF
first then claim	=LaN
first ¤	FM@^
first ¤ #	FM@^
first:#	z""V
first::	A==g
first:a	6E5x
first:aan	9>8j
first:aanbetal	I=b5
first:aangetekend	?<Af
first:aanmaningskosten	-Q^@
first:aanslag	(^SF
first:aanslagbiljet	<98l
first:aanslagnummer	?@Ef
first:ab	6G[Z
first:abandon	6jS4
first:abbiamo	aGAS
first:abbonamento	[Y8C
first:abbucher	l0;5
first:abbuchung	T2BS
first:abbuchungsauftrag	L:].
first:abbuono	6i[-
first:abgerechnet	aDDA
first:ablageexemplar	7q9/
first:ablesung	1;7s
first:abmeldung	D>dA
first:abn	BHMc
first:abo	R^R:
first:abonado	=LAe
first:abone	>FI^
first:abonnement	U4>[
first:abonné	9@Bg
first:abono	4EhC
first:abrechnung	O?;^
first:abtretungserklärung	DGa@
first:abwassergebühr	FDFa
first:abzgl	@=h:
first:abzüglich	2:~"
first:acconti	>?OX
first:acconto	92bG
first:account	"Q%p
first:accredito	9s/-
first:acct	2;?q
first:aceptamo	@J@a
first:acompte	A7RY
first:acquittée	l?:9
first:actualización	E;Ec
first:addebitato	o@-G
first:addebito	a/<U
first:adeudo	aaA3
first:adherido	tG"C
first:adherite	?Jc@
first:adhiérase	7Hj@
first:adhérez	6Ai<
first:adjustment	.5sC
first:admin	?9Jb
first:administración	;>Ch
first:administratiekosten	C?L[
first:adresse	?DFd
first:adult	@ED_
first:advance	EMaB
first:afdel	?;@b
first:afgeboekt	2o:2
first:afgerekend	t7,0
first:afgeschreven	gD?8
first:afschrijv	aF_4
first:afspraak	GDk5
first:after	L;.n
first:afvalstoffenheff	5;;r
first:agence	@<?f
first:aggiornamento	IE;d
first:agua	F@Bc
first:ai	E?Da
first:aide	V<a6
first:akela	FCCc
first:al	:SHc
first:alle	8F6k
first:alleen	7_KQ
first:allgemeine	@=<i
first:allotment	FCHb
first:almansa	;@Gf
first:alquiler	BD=f
first:als	<8U^
first:also	>CFd
first:alumno	:@Dg
first:am	Y<6U
first:amalgamat	DEEc
first:ambulatorio	A?=d
first:amende	=<7n
first:amount	HA%x
first:amtsgericht	DBCb
first:an	P75b
first:anbei	<<Ia
first:and	<BMa
first:ander	A=:i
first:andernfall	EC2k
first:anfahrt	C;Fh
first:anno	BCFa
first:annual	??5o
first:annulation	D=g;
first:annule	C_H/
first:annuleringskosten	6*nI
first:annulla	M;gD
first:annullata	Fz+&
first:annullato	Ie=8
first:annulliert	>t6+
first:annulé	It5%
first:annulée	Hq0;
first:anticipo	'2Z[
first:anulada	Dp-N
first:anulado	?w/+
first:any	:>7l
first:anzahlung	&0Sg
first:apertura	H@G^
first:aplicado	@NaF
first:appartement	BCHe
first:appeal	@/fH
first:appel	?C>e
first:appuntamento	GAg9
first:apr	29Eo
first:april	+6;p
first:aprè	>=Cc
first:arbeidsloon	G??e
first:arbeidsongeval	V@a7
first:arbeitszeit	BU9W
first:arrear	CC;c
first:arretrati	07q4
first:art	:@7q
first:article	@:Fi
first:as	HQ*i
first:asilo	Y::O
first:ask	6<Vb
first:assegno	@?h7
first:assess	[/BT
first:assicurazioni	AFGa
first:assuranc	AGGb
first:assurance	CB<c
first:asunto	;?3k
first:at	BHHc
first:atención	@A:g
first:atentamente	>;Bi
first:attach	HGaA
first:attendiamo	CF=e
first:attiva	=BVY
first:attivi	?Fl;
first:au	B=K_
first:auch	:C]Q
first:aucun	0+cM
first:auf	+bNH
first:auftrag	?O=^
first:august	:>Dh
first:aunque	>>h<
first:aus	VaT/
first:ausfallhonorar	93m:
first:auslagen	0<Ap
first:auszug	BC@a
first:auto	H5_F
first:automatische	j92F
first:autopay	k&o"
first:autorizzo	AGaC
first:autumn	DBCb
first:avance	YDU=
first:avec	1BnE
first:avis	QA"l
first:aviso	g,'S
first:avoir	1qJ&
first:avviso	Ng6C
first:ayuntamiento	66<o
first:az	6?Di
first:azienda	@N7a
first:b	@@6o
first:baja	7@Oa
first:balanc	>E?e
first:balance	@9'~
first:bancontact	j:^3
first:band	B>Fg
first:bank	[.IO
first:bankeinzug	u0I)
first:baobab	G@Ea
first:bar	h;5F
first:base	=1=q
first:be	@EKc
first:beanstandungen	F>o1
first:beca	V3h/
first:bedankt	I?Da
first:bedrag	3'-w
first:before	FHFa
first:beglichen	w%:1
first:begrot	>k87
first:behandlung	BBAc
first:bei	D,YV
first:beitrag	H+Gh
first:beitragsfrei	8k=7
first:beitragsrechnung	>3>m
first:bel	;>Df
first:belastet	j:5?
first:belastung	nC67
first:beleg	?.^Z
first:belegart	6p91
first:bellen	FH8h
first:bequemer	6Ai<
first:bereit	N2k5
first:berth	B@Df
first:bescheid	=.2t
first:beste	G88j
first:bestell	Df9H
first:betaal	)AjJ
first:betaald	w=I"
first:betaalmethode	]@Q5
first:betaalt	@ENZ
first:betaalwijze	T?SD
first:betal	a@KF
first:betalen	<@4l
first:betalingen	HGe<
first:betalingsfrist	>HAc
first:betalingsregel	<?s,
first:betrag	U""a
first:betreff	AB>c
first:betreft	AB;h
first:bewaar	9,U]
first:bezahlt	K=,a
first:bezirksschornsteinfeger	C=>d
first:bezwaar	:?f@
first:bien	@?Bc
first:bij	)%Wc
first:bijdrage	;:7j
first:bill	RD"f
first:billete	af70
first:bis	@=6l
first:bise	B>Dd
first:bitte	MU0b
first:bizum	^;a4
first:blad	;DId
first:bleibt	@8SV
first:blijft	CG8h
first:blk	CHMa
first:block	=Hc>
first:board	ECCa
first:boete	6a;K
first:boleta	3]:H
first:bollettino	7LZJ
first:bollo	@&dS
first:bon	59>l
first:bonificación	,kH?
first:bonificado	8fD6
first:bonifico	4C7j
first:bonjour	J:Cg
first:bonne	@C?c
first:bono	-2n?
first:bonu	G7ZM
first:book	<:=k
first:borough	FBCc
first:borrador	4~')
first:borrower	?DEc
first:both	BH>h
first:bourse	:D_Z
first:box	@<Bg
first:bozza	4x4*
first:bpay	?DMd
first:bright	BAFa
first:bring	AAAb
first:bris	WKQ;
first:brother	B@Dc
first:brouillon	8z+.
first:brutto	C=6i
first:btw	A:>o
first:buchung	:f9?
first:budget	?cL>
first:bulk	p526
first:buongiorno	>@Da
first:busy	CBEa
first:by	U18k
first:c	387q
first:c'est	X?1^
first:cabinet	59:q
first:cadeaubon	W@P=
first:call	5H+l
first:camera	A?De
first:camp	Y<=Y
first:can	LKBc
first:cancelada	8t>&
first:cancell	4b%[
first:cancellation	A:Cb
first:canone	Y57a
first:cantine	T6HZ
first:caparra	29i=
first:capital	@:2l
first:capitale	BDEa
first:card	6/Ua
first:care	bDW8
first:cargaremo	iL5H
first:cargo	=SSY
first:carpintería	C@Ec
first:carta	[7h"
first:carte	7Y_?
first:casa	=:Df
first:case	B?Ie
first:cash	a:.^
first:cassa	>CEe
first:causale	AA@g
first:cb	Y0r%
first:ce	GQ<a
first:ceci	Ia<I
first:centre	;>Af
first:centrepay	WB^;
first:cerrado	<AIe
first:certificado	<o6,
first:cet	^>6^
first:cette	aLJC
first:cfdi	4qJ,
first:chambre	=:QZ
first:charg	]*,^
first:charge	)h._
first:chargeback	BJc;
first:charity	@W[>
first:check	.:Ij
first:cheer	8;Bi
first:chequ	872r
first:cheque	43jC
first:cher	J9La
first:chf	60+~
first:chi	)8Nm
first:chiamate	EBGa
first:chiropody	GE<c
first:chiuso	J@Ga
first:chèque	P6aD
first:ci	S@?^
first:ciao	M:=d
first:cita	LCk5
first:citation	2i6:
first:city	[47T
first:clabe	@BIf
first:claim	.;UZ
first:clas	=V9S
first:clase	d>Q<
first:classe	=B?l
first:clear	_A9S
first:client	=ANa
first:cliente	U/>g
first:clinique	@=Bd
first:clos	3&5y
first:club	==Cg
first:clínica	:;?k
first:coach	A@Fb
first:cobertura	b>E4
first:cobrado	{1-(
first:cobro	Tj/+
first:cod	AADb
first:code	D?@h
first:codice	P62k
first:collect	b<8C
first:collecte	FNHa
first:collection	?CYW
first:come	>:5o
first:comedor	XE9[
first:comisión	]<>T
first:commande	DX>W
first:comment	:HUV
first:commissione	AEc>
first:commune	97:l
first:communication	6>9r
first:como	^E7^
first:company	aGT:
first:compensado	v?,2
first:compensata	eDB<
first:compensato	k9G0
first:compensé	k@A6
first:comprobante	:]3O
first:compte	O/TR
first:comune	17:p
first:comunidad	);Ap
first:con	62Z^
first:concept	5s7,
first:concepto	=>_Y
first:condicion	?D;f
first:condition	@G9g
first:condizioni	DDDa
first:condominio	7:@o
first:condono	+_o"
first:conductor	AD=d
first:conguaglio	J4ZF
first:conservare	A>2j
first:conservatoire	a=>N
first:conserve	3,Qb
first:conservez	7@K_
first:consommation	?>Eh
first:consorcio	A@:i
first:consorzio	DD?a
first:constat	6^^2
first:consultation	;9Cg
first:consumi	B:e;
first:consumo	87:p
first:contado	XA]7
first:contant	wA6(
first:contestation	A>c>
first:conto	Y3IW
first:contra	a8BZ
first:contract	8@RY
first:contraente	:?Ch
first:contrassegno	a8d/
first:contrato	>=:i
first:contre	>d@=
first:contribuente	CCBa
first:contributie	a(>R
first:contribution	O<8b
first:contributo	@/Ef
first:controllo	=DDe
first:convenzione	iE9;
first:cooperativa	BBBc
first:copago	O,y&
first:copay	04p<
first:copia	)ha+
first:copie	0ed%
first:copy	=@aD
first:cordiali	>CGa
first:correct	90q0
first:corrispettivo	]4c,
first:corso	89Fk
first:corte	7AaM
first:cost	F6.h
first:costo	[;SJ
first:cotisation	FL,a
first:could	HH8i
first:council	4C/m
first:county	@ACb
first:cour	[SQ;
first:couronne	>BJg
first:course	CA?b
first:court	=;aM
first:courtesy	G]@H
first:cover	p>/>
first:credit	)VDX
first:creditcard	[%n.
first:crediter	8hg"
first:creditfactuur	+|0%
first:creditnota	0{S"
first:creditnota's	=4n3
first:credito	"eu"
first:crete	>?;g
first:cristalli	^;R4
first:cross	GOEa
first:crown	<=@n
first:crèche	]<8M
first:créance	=l94
first:crédito	]7DT
first:cubierto	mD1B
first:cuenta	O"Ad
first:cuneo	ALNa
first:cuota	S'"s
first:cupón	Y2LW
first:current	;>Bh
first:customer	(-Pp
first:cut	DHDa
first:d	<E?i
first:da	E"Be
first:daarna	C<OX
first:dag	>F<d
first:dagteken	:BEi
first:daily	WD?S
first:dal	9;;j
first:dan	M>/l
first:danach	V8?[
first:danke	D@?a
first:dann	D8<j
first:dans	@DM[
first:das	aV8K
first:dat	A<1n
first:data	O7/a
first:date	?;)|
first:datum	61#~
first:dauerauftrag	;@n1
first:dbc	>CIf
first:dd	a?n)
first:de	aN?O
first:dear	:<?w
first:debe	A?8i
first:debit	a@:F
first:debito	@P2b
first:debt	;d;@
first:dec	3AJu
first:december	CJNa
first:declan	D@Ed
first:decorso	CFCa
first:dedotto	^8Y3
first:deducible	]A[1
first:deduct	kD7:
first:deel	C9g=
first:defendant	B@Dd
first:dein	C=9f
first:del	[54V
first:delinquent	AE@f
first:deliver	@JG[
first:delivery	9D>g
first:demand	;U3]
first:den	m3Q+
first:dental	EFJa
first:denuncia	=ACe
first:department	9DCg
first:deposit	"9ae
first:deposito	@Ic>
first:depui	<EaR
first:depósito	8Jg;
first:derdebetaler	n<56
first:derdebetalersregel	c/]*
first:derecho	<@S^
first:dernier	8>QX
first:derrama	V78Q
first:descontado	l8C7
first:description	@<Cf
first:descrizione	H>D^
first:descuento	f50V
first:desde	M=>b
first:desistimiento	>kD2
first:desististe	CWZ=
first:desplazamiento	E=Gb
first:destinatario	@??d
first:detach	@?MY
first:detratto	BGdA
first:dettaglio	>><d
first:deuda	@{*%
first:deutsche	DCFa
first:devi	;kMI
first:devuelto	/aTS
first:deze	LW]2
first:dezember	861s
first:die	lH7J
first:dien	EKaF
first:dienst	>:=f
first:dies	I^5T
first:diese	Baa,
first:diesen	H=aB
first:dieser	@[Z8
first:dimissioni	HaS6
first:dinner	_ER5
first:dirección	@A?d
first:direct	c0>I
first:direction	@ACb
first:diritti	@>>c
first:diritto	B>aO
first:discount	+"kP
first:disdetta	71P_
first:distinti	#>Et
first:dit	OQ]5
first:do	K:*k
first:dob	=FLg
first:document	=bP4
first:documento	9cS5
first:doet	JK?a
first:domiciliación	a7(W
first:domiciliado	m=@<
first:domiciliation	Q9^?
first:domiciliazione	T&^1
first:domicilie	?Du-
first:domiciliër	O<aF
first:domizilierung	i3Z.
first:don	>K;_
first:don't	?V9Y
first:donación	Hc>>
first:done	E@Kd
first:door	3D=i
first:doorlopende	K@_9
first:dopo	H^<W
first:doppelt	@g>4
first:dossier	8+^T
first:double	7s:0
first:dr	7P>_
first:draft	7u2A
first:driver	C=Ae
first:droit	=<<g
first:drop	FHFc
first:du	>EZQ
first:dubbel	2u8,
first:due	>4+|
first:duplicaat	,Sq#
first:duplicado	+,w:
first:duplicata	)@p:
first:duplicate	/^_,
first:duplicato	'M{#
first:duplikat	ADm1
first:durata	ECAb
first:durch	d6JB
first:durchschlag	>h:8
first:débit	g4a+
first:débiteur	_@8F
first:débito	k,U5
first:dégrèvement	3dq"
first:déjà	^@R9
first:dépôt	<@PZ
first:e	??Gc
first:early	A=[I
first:ebill	h2c%
first:ecco	BE>d
first:een	44Am
first:eigen	25~"
first:eigenanteil	Q2PR
first:ein	D5^J
first:einbehalt	r3D,
first:eindafreken	W;7f
first:eine	60S_
first:einfacher	8LaU
first:einkünfte	?>Cd
first:einschreiben	C@Eb
first:einspruch	>7e=
first:einwände	?DTT
first:einzahlung	7KcA
first:einzahlungsschein	?E6i
first:einziehungsauftrag	P.f.
first:einzug	i=4F
first:einzugsermächtigung	<@o+
first:ejemplar	P_Y"
first:ejemplo	<r1*
first:electricity	?ABa
first:elle	VH;_
first:elternbeitrag	W=:Y
first:emergency	A=?g
first:emessa	;U@Y
first:emisión	DDIb
first:emisora	@CLf
first:emitida	;V=V
first:empaste	>@Fg
first:empfangsschein	78aN
first:empfänger	A:Ag
first:en	,/Nf
first:energia	C>Ad
first:energía	FAAc
first:enfant	81?r
first:enroll	T<MR
first:enrollment	@IVV
first:ente	A>;g
first:entrada	BFGd
first:entrega	+G_O
first:entro	@;;m
first:entwurf	6{/*
first:er	>:@l
first:erelid	DaC=
first:erf	CBGd
first:erläuterungen	?;Ef
first:ersetzt	0gY,
first:erteilen	BKbC
first:erteilung	CGa=
first:es	9<)v
first:esame	?P]4
first:escompte	(*u1
first:escrow	@DVZ
first:escuela	S:<^
first:esempio	=h:8
first:esente	dn-%
first:esenzione	R@_A
first:esta	^FY2
first:estado	HYY;
first:estate	GAEb
first:estatu	BS@]
first:este	1R[S
first:estimada	9a3O
first:estimado	B^3]
first:estimat	73_O
first:estimate	AO8c
first:esto	KfA5
first:estrato	>CBj
first:eur	0*,~
first:euro	89Aq
first:even	ABBd
first:exam	<AAj
first:exces	.=?j
first:excursión	@[FQ
first:exemplaar	4u6+
first:exemplaire	Ik7/
first:exemple	=j<4
first:exempt	CM@Z
first:exención	?;i9
first:exento	/sA0
first:exigible	C@Af
first:exonéré	*r89
first:expediente	?VEX
first:expédition	E<YV
first:extornado	5n=2
first:extourne	(~,"
first:extournée	;h?9
first:extra	7@R[
first:extract	BFDa
first:extrait	CJAc
first:f	J;a>
first:fac	6r90
first:facsimile	7q9/
first:factura	M@TM
first:facturado	g=5M
first:facture	JG8h
first:facturé	b44X
first:factuur	#K6h
first:factuurdatum	6@Dj
first:factuurnr	8?=d
first:factuurnummer	@CBb
first:fail	?FMa
first:failure	@EBa
first:fait	?BHc
first:faktura	94Aq
first:fakturadatum	@GMc
first:fall	5BGj
first:familia	@a3V
first:family	>>?g
first:fattura	XI?V
first:fatura	@HId
first:feb	W5:Q
first:februar	129}
first:february	P0=V
first:fecha	R=3^
first:federal	@J@a
first:fee	(B)s
first:fees	@=5p
first:fenland	DAEa
first:fernhill	7GcK
first:festgesetzt	?<4l
first:fibra	CCGb
first:fibre	?GDe
first:file	3r94
first:fin	1CTl
first:final	J.Ef
first:finance	2<p9
first:financial	D;WU
first:finanzamt	:'?w
first:fine	,Z2c
first:fire	EFAd
first:first	F;5i
first:flat	=>Ej
first:foglio	=BKi
first:fond	E>N_
first:fondo	8AaF
first:forderung	6q/9
first:forfait	^6?O
first:form	c?5C
first:forma	Z@CQ
first:fourniture	FCEa
first:fr	%=8~
first:fraccionamiento	@;k7
first:frai	;(nN
first:franchigia	[<]1
first:franchise	47p:
first:franquicia	87?f
first:frau	>;Bi
first:free	B5YV
first:freundliche	B@Db
first:from	<7Id
first:front	CBAd
first:fuel	XC<X
first:full	::Ta
first:fund	;>Bf
first:funeral	aI@K
first:further	@EUW
first:fällig	[/"b
first:fälligkeit	Y7%b
first:für	3C[Z
first:ga	EKc@
first:gaat	YB8[
first:gap	Y@a7
first:garage	6<?m
first:garantie	@e/Z
first:garantieleistung	Ai97
first:garanzia	/#u/
first:garden	CAGa
first:garderie	DB;d
first:gas	8[8I
first:gaslucht	EICa
first:gasto	V"[L
first:geachte	@=Ag
first:geannuleerd	*}2(
first:geb	DELa
first:geben	HJ?a
first:gebruik	@BF_
first:gebühr	4/U]
first:gebührenbescheid	?/>l
first:gecorrigeerde	/7u&
first:gecrediteerd	-|<(
first:gedeeltelijk	<<k6
first:gedeeltelijke	<+t.
first:gedomicilieerd	~)7%
first:geef	:E6k
first:geen	B)Nf
first:gefahrene	DGFb
first:gegen	g=6@
first:geht	B^0O
first:geld	<EXP
first:gelieve	:[&p
first:gemeente	072s
first:gemeinde	8;Bj
first:gemäß	aB=X
first:gentile	C:9i
first:gepind	~,.&
first:gesamt	>2?j
first:gesamtbetrag	@7:k
first:geschatte	95RX
first:geschwisterrabatt	8=h;
first:gesetzliche	A@g<
first:geste	:a[3
first:gestión	<;eB
first:gestorneerd	0)u+
first:gestructureerde	?HIf
first:geïnd	i9D9
first:gift	pT1%
first:gimnasio	A==g
first:già	0=fa
first:glasschaden	c=Z0
first:gli	)=^Q
first:good	7IUT
first:gooi	DeA:
first:government	Y>Y>
first:graag	>E2k
first:gracia	448p
first:gradska	DAEa
first:grazie	:<0r
first:green	CAEg
first:groet	D@Gc
first:groetj	:<>h
first:ground	OC?[
first:grundabgabenbescheid	@BGd
first:grundprei	9@<m
first:grundsteuer	<<>j
first:grundsteuerbescheid	=2;o
first:gst	=<=l
first:guthaben	a5W1
first:gutschein	]@Z7
first:gutschrift	8w=)
first:gutschriften	:4n=
first:ha	F6<f
first:haben	?CYO
first:half	8C7p
first:hallo	??Oa
first:harbour	B@Dd
first:hasta	@HK_
first:hat	aGb3
first:hausverwaltung	78?k
first:hb	BCId
first:he	CIGb
first:he's	BFEa
first:hecho	?D>e
first:hedge	E?De
first:heeft	;?kB
first:hello	?;;i
first:hemo	kb+)
first:herr	C?Gf
first:herrn	?<Ah
first:herroep	Df<:
first:het	QN?X
first:hey	A?=j
first:hi	>7Cr
first:hill	CEEb
first:hinweise	D@>f
first:hire	8E7t
first:ho	Ba>E
first:hochachtungsvoll	?<Ce
first:hoekstra	CAFb
first:hoi	L;De
first:hoja	@FHa
first:hola	I>N]
first:home	?D?e
first:hon	B?Ec
first:hondenbelast	?CDf
first:honorair	AAFa
first:honorario	K;<e
first:honorarnote	?=aP
first:hoogachtend	@<Bf
first:hors	@F^I
first:hotel	@?Ee
first:household	YC?O
first:how	P7=b
first:hst	E@Dc
first:huur	XA5U
first:hygienist	ZIR;
first:i	?2Dl
first:i'd	EJ>d
first:i'm	CCCd
first:i've	N=LX
first:iban	"8Rz
first:ibi	YF>U
first:ich	>>XZ
first:ideal	g=h(
first:idraulica	A=Cc
first:if	;EPb
first:ignore	>C6i
first:ihre	,%a_
first:im	?:Cf
first:imke	@?Df
first:impayé	D@p+
first:imponibile	EE>a
first:import	CDGd
first:important	@>Hb
first:importe	VV*S
first:importo	CN"g
first:imposta	>6Gf
first:imposte	X1LM
first:impuesto	L=:j
first:imputé	g?:>
first:impôt	=_?J
first:in	O-7p
first:incasso	G8UQ
first:incassodatum	u>E,
first:incassokosten	52n3
first:incluido	dL=A
first:indemnité	FFBa
first:index	HGGa
first:indique	CG9g
first:informationen	GDDa
first:infortunio	k8?1
first:infraction	AJLb
first:infringement	:O7b
first:ingehouden	O)o%
first:ingetrokken	BT3P
first:ingreso	5LBj
first:inhoud	_>N>
first:ins	=B<f
first:inscription	AA=g
first:instalment	P<-e
first:instruction	@NaI
first:insurance	5;De
first:interessi	=>9j
first:interest	%"eN
first:internet	C@Eh
first:intervention	0XTM
first:intestatario	68dG
first:intérêt	>??g
first:inv	5V9a
first:invita	FaF9
first:invoice	1""~
first:irrtümlich	<o61
first:is	@A_N
first:issu	.KFf
first:issue	EIHa
first:ist	G<MZ
first:istanza	@8j:
first:istituto	DCFa
first:it	681z
first:it's	;>;j
first:item	<?@k
first:iv	ACDb
first:iva	*'dT
first:j'ai	<]5W
first:jahresbetrag	CA?d
first:jan	N1?[
first:januar	>/1x
first:january	S9@T
first:jeugdfond	RBg2
first:job	?9Dg
first:jobticket	aCBA
first:joignez	BB<e
first:juli	<C?i
first:july	DHHa
first:june	?AJh
first:juni	7==g
first:jusqu'au	9GKh
first:just	BIEa
first:jänner	789q
first:kamer	S:^A
first:kan	ME@_
first:karim	DDGa
first:karte	BAc>
first:kassenzeichen	=;Bi
first:kaution	Q8QO
first:keep	1(aZ
first:kein	F+i=
first:keine	3Fc0
first:kennzeichen	C?Ef
first:kilométrage	CIAa
first:kind	72?p
first:kinderopvang	A>Ad
first:kindly	?=0s
first:kita	<@@f
first:klanten	@Gc@
first:klantnummer	<?Bg
first:klarna	CJl3
first:klein	;;Bh
first:kleine	C>Fa
first:km	AAGg
first:knock	_>CL
first:konto	9FPa
first:kopie	@nQ*
first:kopiefactuur	B=w(
first:korrekturrechnung	;+u/
first:korrigierte	8*p4
first:kort	,cf2
first:kosteloo	8o;-
first:kosten	U*6b
first:kostengutsprache	MC]?
first:kostenträger	r110
first:kostenvoranschlag	:ca/
first:kostenübernahme	N;c/
first:kredietkaart	a-j.
first:kreditkarte	D;r4
first:krijgt	KNa<
first:ksh	::>j
first:kulanz	Hd@:
first:kundenkonto	@DGa
first:kundennummer	ACIb
first:kurtaxe	DEJb
first:kvk	@EKd
first:kwijtgescholden	7q*2
first:kwijtscheld	(Wd;
first:kündigung	DBn2
first:l'acconto	JC@_
first:l'addebito	N>d.
first:l'addizionale	PI]?
first:l'agence	CBbF
first:l'amende	fC?=
first:l'assemblea	CFFa
first:l'assicurazione	9>h>
first:l'assurance	P@UM
first:l'assureur	hB=6
first:l'avviso	EbD?
first:l'azienda	?aU:
first:l'importo	m8B;
first:la	T@NU
first:laatste	7/]J
first:lab	c@A=
first:labour	;X8Q
first:larkmobile	@=Bd
first:las	X/I[
first:last	2>At
first:lastschrift	b+IE
first:lastschriftkunden	=Dl7
first:lastschriftzahler	d1K&
first:late	%I_P
first:laut	aI<J
first:lavoro	,i6?
first:le	JO@_
first:leaseauto	^AM4
first:leasingfahrzeug	YFQ>
first:leave	<G>f
first:lectura	5*aR
first:leden	DJm4
first:left	<E=e
first:legal	^F;P
first:leistungsdatum	@ED_
first:les	LH>a
first:less	I2YO
first:lesson	i;<:
first:let	<<g:
first:letter	FB>e
first:lettura	<W;h
first:letzte	B?RW
first:lever	7;dF
first:levy	@CF_
first:lezione	_3c<
first:lezioni	._3J
first:library	:[:J
first:licence	@CEa
first:liebe	K7=f
first:lieferung	<FMa
first:lien	@BBe
first:lift	@;;l
first:limpieza	A?=g
first:lindqvist	D>G^
first:liquidación	DaO;
first:liquidada	w05)
first:little	?>Be
first:llamada	<AX^
first:lo	M5L]
first:loan	8=:m
first:local	H>[K
first:locataire	@LBa
first:location	?DAb
first:lock	AGDb
first:lockridge	A>Bc
first:logi	SFZ:
first:los	Q2e@
first:lost	BBEa
first:lot	A@Dh
first:loyer	Z>,V
first:lpt	VI_>
first:lsv	p"n%
first:lukt	IG?a
first:lunch	F@De
first:luz	@@Cc
first:límite	@1;l
first:línea	UG<a
first:m	=B?f
first:maak	4:<k
first:maandag	>6Ej
first:machtig	[,OG
first:machtigingsformulier	11x)
first:madame	;6Fj
first:mag	A]=O
first:mahngebühr	7ARX
first:mahnkosten	8(Nc
first:mahnspesen	<4YQ
first:mahnung	@87k
first:mai	(2=t
first:mail	<@Bg
first:main	GDAd
first:maintenance	ABBa
first:mairie	@BBb
first:make	F?:d
first:malerbetrieb	A=Df
first:malgré	A=8g
first:mancato	JKf<
first:mandat	?Bq6
first:mandato	M;k'
first:mandatsref	eFF=
first:mano	DQ=a
first:manodopera	BC@f
first:maple	DDDa
first:mar	>D?g
first:march	(=Ey
first:margaret	:@Bi
first:marktgemeinde	ABBc
first:material	=/6s
first:math	ACFb
first:matricule	?EJd
first:matrícula	W/Hi
first:may	>=?g
first:me	AY=S
first:medical	=B=h
first:medicare	L>WO
first:member	/.Re
first:membership	/3Uc
first:membre	6ZKN
first:mensa	X>AX
first:mensualisation	aCR=
first:menuiserie	A?Ec
first:mercato	C@Cc
first:merce	;^NA
first:merci	F7%y
first:met	S0WI
first:meter	;8Co
first:meterstand	7G8c
first:mevr	C;Ea
first:mevrouw	DBDc
first:mi	@?@e
first:middagtoezicht	DCFa
first:mileage	<@Ed
first:millesimi	C:=f
first:minimum	=98i
first:minuta	_:<O
first:miss	@<=e
first:mit	R2TP
first:mitglieder	FKg9
first:mittagessen	^=8M
first:mme	=<Bi
first:mode	K6XP
first:modelo	JbB9
first:modulo	6Cp:
first:monsieur	=9Al
first:montant	F]"Z
first:monthly	1D6p
first:mora	6qR.
first:mot	EDEa
first:motor	BDCa
first:moved	IE=e
first:mp	m?92
first:mr	>9Do
first:mrs	=;Al
first:ms	=;Ai
first:muestra	6u8.
first:multa	;eA<
first:municipal	ACEe
first:musikschule	94XY
first:must	CIBc
first:muster	0~1#
first:musterrechnung	5u7,
first:mutuelle	2?7p
first:mwst	C<Ah
first:my	B>=j
first:märz	4;4m
first:müllabfuhr	D@Fb
first:müllgebühr	9DbN
first:n	/X.Z
first:na	17fJ
first:naam	C?d=
first:naar	=AK_
first:nach	6WE[
first:nachnahme	cAH7
first:nachzahlung	+9>r
first:naheffingsaanslag	:W9O
first:name	C@Ce
first:named	GF5h
first:namen	@A<c
first:namur	=FLe
first:ne	qF%F
first:nessuna	9Fl:
first:net	A=Dj
first:netto	@>3k
first:neue	BD>a
first:new	)3%~
first:next	N6GZ
first:nhs	e=8E
first:nicht	"ao4
first:nido	TB=X
first:niederschlagswasser	BAGa
first:niet	K"hG
first:nil	%]3L
first:no	6>[a
first:nog	b%<a
first:noleggio	9FBg
first:non	P(aN
first:none	EA@g
first:northern	><Dc
first:nos	F7O]
first:not	%+mM
first:nota	'SC_
first:note	=@3j
first:noth	],?P
first:notice	9/4z
first:notre	=a@L
first:nous	XX7Q
first:nov	@@Fj
first:november	9?Ak
first:nr	D2Ep
first:nueva	A;aX
first:nul	G_D@
first:nulfactuur	6q9/
first:null	EbB?
first:nulle	IeD5
first:number	2B@m
first:numero	A;Ad
first:numéro	EACd
first:nur	=aL?
first:nutzen	CGa>
first:nächster	@KHc
first:objection	GC@e
first:objekt	<AGh
first:objet	;'3z
first:objeto	ECHa
first:ocmw	*,q5
first:offen	=5"|
first:offence	<@@d
first:offener	W:OL
first:offert	7u3.
first:offerta	=WAZ
first:offerte	?Uk*
first:office	9Z<N
first:offre	>[2Q
first:offset	h8C9
first:oficina	DEDa
first:og	?E?d
first:oggetto	>;7j
first:ohne	;>4l
first:okafor	EAEb
first:old	GGAa
first:omaggio	:{2'
first:on	LW/R
first:onder	_@V5
first:onderwerp	?A:h
first:one	;9Jh
first:oneri	B>;h
first:ongeldig	4u7+
first:ons	X@HP
first:ontvangen	I=?_
first:onze	@g5A
first:op	E.Nd
first:open	A1?j
first:openstaand	b&1c
first:operazione	=-9t
first:opgezegd	=JJR
first:opname	:GDj
first:optez	@En3
first:opvang	HH?c
first:opzeggen	Q??^
first:opzegvergoed	G>N]
first:orden	<Hk<
first:order	3JAf
first:ordine	_S:S
first:ordre	J@QR
first:ore	?^>J
first:other	?@Ac
first:otherwise	9ECc
first:oubliez	@<e?
first:oups	B^M@
first:our	6-Iq
first:out	<BEc
first:outstand	BC2m
first:over	A=Cc
first:overdue	==7j
first:overmaken	EFFa
first:owed	>A>f
first:owing	>:?e
first:owner	@?9j
first:pac	Z@W9
first:paciente	<98l
first:pack	CBAb
first:paga	Y;Y+
first:pagabile	A>Dh
first:pagada	L=&]
first:pagado	^?0J
first:pagamenti	/:^Z
first:pagamento	c0@J
first:pagando	7FMa
first:pagar	>F8j
first:pagata	q><+
first:pagato	~C&#
first:page	ABHf
first:paghi	8CS[
first:pago	F-]M
first:pagopa	<CJa
first:pague	,:X^
first:paid	W6"]
first:paiement	W5^B
first:palestra	?>Ec
first:papieren	CFg:
first:par	>E2l
first:para	-38y
first:parcel	B?Bc
first:parcella	V5;d
first:parent	;FaD
first:parish	DCCa
first:park	>=?e
first:part	L1f>
first:parte	b3_3
first:partial	;Cc@
first:participation	Y?:^
first:partie	B5n4
first:pas	C3Lc
first:pasado	B9aP
first:pass'sport	Z<U=
first:passez	ABd@
first:passé	I=0o
first:passée	6l66
first:past	%:gW
first:pasti	U;>X
first:pat	aE<X
first:patente	BFHc
first:patient	3.1~
first:patiënt	624v
first:pay	*B8~
first:payable	1=(y
first:payez	-Ds8
first:payment	8:Ct
first:paypal	c3Y"
first:payroll	X68U
first:payé	_>0L
first:pdr	@BIf
first:pedaggi	fB<D
first:pedido	Kf:B
first:penale	@2nJ
first:penalización	I<q6
first:penalty	:J*l
first:pendiente	c":_
first:pensez	:IdE
first:pensioner	DDAa
first:per	fD:D
first:period	@IH]
first:periode	@IGc
first:periodo	4@6q
first:permit	BB@a
first:petit	>I=g
first:piano	L96c
first:pin	:IcN
first:pinbetal	a2u"
first:plan	37Q_
first:plate	8?Ai
first:plaza	a>7]
first:plazo	8=5s
first:please	GA1z
first:plot	IDJa
first:po	ADJe
first:pod	EEKa
first:poda	GCBa
first:poli	;cAU
first:police	=a3Y
first:policy	;aCX
first:polizza	.VXO
first:por	5a(d
first:port	FCDa
first:porté	gK;C
first:pos	5<Qe
first:post	E@_J
first:postfach	DFKa
first:potatura	FBFb
first:potencia	B:Dg
first:pour	a%XC
first:poursuite	<dS0
first:prairie	>@Ag
first:pratica	@5aK
first:pre	K:NS
first:preavviso	_=P4
first:prelievo	Y6=U
first:premie	W4FV
first:premio	X53]
first:premium	O.Bc
first:prenotazione	Cd;K
first:prepaid	M@a=
first:presente	:=p?
first:prestation	D?Bd
first:prestazione	]5LQ
first:presupuesto	0rF9
first:preventivo	?kQ/
first:previou	+.^_
first:pric	D@Ac
first:price	5><j
first:prima	U6-j
first:prime	n62?
first:primer	aCZ?
first:principal	@@2m
first:pris	_A(R
first:prix	;B7j
first:pro	5tI3
first:prochain	U@9U
first:prochaine	/<>o
first:proforma	,~J"
first:proformarechnung	-qB/
first:pronto	EG@c
first:property	=::l
first:propriétaire	CABd
first:prot	@@Hc
first:prova	FaU9
first:provision	=A;i
first:prueba	@aP2
first:prämienverbilligung	=>j6
first:prélevé	nA=6
first:prélèvement	N+8d
first:próxima	F@>a
first:próximo	o@79
first:puede	6<P_
first:pulizia	?=<i
first:pupil	DDEa
first:purchas	CCCb
first:può	9B^N
first:pénalité	C?UT
first:póliza	3]NO
first:qr	BG<c
first:qty	A@Dc
first:qualora	=??d
first:quarter	=GGb
first:queda	Gc0a
first:quien	D>MZ
first:quota	X%3d
first:quotation	>k<4
first:quote	;aJK
first:qué	=@YV
first:r	N.JZ
first:rabatt	E3n@
first:raccomandata	CCFa
first:rais	=aX5
first:rappel	<@@d
first:rata	S:7^
first:rate	9U&h
first:rateizzazione	>>aH
first:ratenzahlung	B;UY
first:re	<<<j
first:read	;<>k
first:reason	DA=c
first:recargo	5QYH
first:receiv	<=*n
first:recesso	;CGa
first:rechnung	1""~
first:rechnungsbetrag	+;3p
first:rechnungsdatum	M;2b
first:rechnungskopie	41fH
first:rechnungskorrektur	5v?"
first:rechnungszeitraum	@HCd
first:rechtsbehelfsbelehrung	B?Dd
first:rechtstreek	aHC<
first:recibimo	aHW-
first:recibí	u520
first:reclami	FJ<b
first:recommandé	DAGa
first:reconexión	;A8j
first:recouvrement	d:BH
first:recuerde	=BbL
first:recupero	:a/S
first:recurr	]GZ7
first:recurso	B>WX
first:redeem	VLQ<
first:redevance	X>>[
first:reed	O7l%
first:ref	@=?i
first:reference	DGKa
first:referencia	8DDg
first:refund	-lN)
first:refuse	E@Ea
first:reg	@BGf
first:registration	2]7Q
first:rego	CEJc
first:reissu	K[U?
first:reizen	SJZ?
first:relevé	=<?i
first:remain	+.a]
first:remgeld	(0x-
first:reminder	AC?a
first:remise	9^]%
first:remplacée	@k?1
first:rendez	J9v+
first:renewal	-4:r
first:renonciation	KST@
first:rent	@D1l
first:renta	:D>i
first:rente	N>B]
first:renunciamo	Ak74
first:repa	D@Dc
first:reparación	aS@;
first:replac	7aa0
first:replacement	=E9e
first:report	=<^O
first:reprise	DFIa
first:requerimiento	@R>a
first:reserver	=A?f
first:rest	D>6g
first:restauration	DAFb
first:reste	Y2-g
first:restschuld	?a7H
first:retainer	)9n;
first:retenido	cCD;
first:retenu	kB;8
first:retenue	a=K6
first:retiramo	@j<1
first:retrait	]:NF
first:retta	J.1r
first:return	O;@a
first:revenu	D=<h
first:revers	7q41
first:reversal	2w0)
first:revis	70q6
first:revisión	D6Eg
first:reçu	Gg@A
first:rg	@=Dh
first:rhône	9??i
first:ri	?Ch7
first:ricevuta	4_FL
first:ricorso	9aV?
first:rid	f)k"
first:rimborso	A@@b
first:ring	?B8i
first:rinnovo	aDT6
first:rinunciamo	:s2-
first:rioolheff	7<Bl
first:riscaldamento	BEBd
first:ritenute	9:k7
first:ritiro	3JJo
first:ritprij	^@>O
first:rogamo	=gK9
first:roll	>DFb
first:rompa	;m73
first:roof	EECa
first:room	R=QP
first:rs	<=El
first:ruitschade	c?M>
first:rum	lHC3
first:ruth	??De
first:règlement	Q@<^
first:réclamation	>>e?
first:réf	?BDb
first:référence	QC@[
first:régie	@7>i
first:régl	aBQ/
first:réglez	BDfC
first:réglé	]=(K
first:régularisation	;Bc@
first:réparation	a0OQ
first:résiliation	IEi7
first:rétractation	=hK4
first:rücklastschrift	40k=
first:rücklastschriftgebühr	)%~"
first:rückmeldung	EEEa
first:s	8A=q
first:sa	AKIa
first:sachspende	7i89
first:saldata	nA24
first:saldato	o>9.
first:saldo	V-LT
first:sale	@DFb
first:same	CEcB
first:samen	@=@h
first:sample	-~*"
first:sans	:Z:V
first:sanzione	@6Rh
first:satispay	dC=H
first:save	7H_H
first:scad	4BDk
first:scadenza	E1,j
first:scalato	c?D<
first:scan	CDEa
first:scartata	Ha@A
first:schade	a=X8
first:scheck	>?_E
first:schlussrechnung	;3bJ
first:schmutzwasser	HEDa
first:school	^:4Q
first:schoolreken	X=>W
first:schoonmaak	B@Db
first:schreinerei	B>Ee
first:sconto	0GgB
first:scontrino	>V;X
first:scuola	@@@e
first:sdd	b4e#
first:se	YJ=V
first:season	>aa.
first:second	?C?d
first:secretary	A@Dd
first:seen	CHLa
first:segundo	5C9l
first:seguro	4<2q
first:sehr	AA<k
first:seit	>Df;
first:selbstbehalt	:>m4
first:semester	AICd
first:semesterbeitrag	]@:Q
first:semesterticket	AEDa
first:send	?F=e
first:sent	,9eI
first:senza	?;aS
first:sepa	x61G
first:september	<EHh
first:service	052x
first:servicio	6A_a
first:servizi	<>aS
first:servizio	>:7k
first:session	_<5L
first:settl	y71*
first:settle	BECb
first:settlement	CDFb
first:sewer	@@<h
first:sezione	8<8j
first:sgravio	:rW#
first:shipp	/:aV
first:shire	B=Cg
first:si	"2]k
first:sie	OY@R
first:sig	??Ff
first:sign	<Kh>
first:signora	R6JU
first:simplifiez	@EdA
first:simulación	<q4.
first:sin	*TPS
first:single	@AK[
first:siniestro	BBb;
first:sink	EDBb
first:sinon	KE:d
first:skip	GB>f
first:so	7@5p
first:socio	,j8O
first:soggiorno	[GR:
first:soin	]BW;
first:solde	J_/G
first:soldée	pC=.
first:sollecito	DC?b
first:sollten	C7VT
first:somme	a/*_
first:son	HA8f
first:sono	P@e@
first:sorry	:[SH
first:sort	C@@k
first:sostituita	=t<-
first:sostituzione	4a:a
first:soumission	=Ab=
first:sous	=O2g
first:specimen	1z2'
first:spesa	W;4_
first:spese	K&WW
first:spett	B?;g
first:sponsor	a5NH
first:sportello	DGEa
first:spring	D@Bj
first:spécimen	5~3"
first:sr	BAAd
first:st	<<Bm
first:staat	F?Da
first:stadt	B=Be
first:stadtwerke	><Be
first:stamp	Q@@Z
first:stand	H-TV
first:state	::Dh
first:statement	'M5t
first:stato	LU^%
first:statu	FWV@
first:statut	UUa)
first:steueramt	ECHa
first:steuernummer	BHMa
first:still	9A2n
first:stornata	=k?3
first:storneringskosten	74eT
first:storniert	:s)?
first:storno	6qL"
first:stornogebühr	='~%
first:stornokosten	83aU
first:stornorechnung	Bt5/
first:strata	aD;N
first:straßenreinigung	@?Ge
first:strippenkaart	09s/
first:student	-9Va
first:studentnummer	@?Db
first:studio	72@s
first:stuur	:>JZ
first:stérilisation	aE?[
first:su	L3R[
first:sub	GACa
first:subject	>>?f
first:submitt	P@SJ
first:subs	@@>h
first:subscription	,b:L
first:subtotaal	DAGb
first:suite	>;Ig
first:sujeto	DBEa
first:sum	=9:j
first:suma	B?@a
first:suministro	;D>f
first:summe	A)=o
first:summer	ECDc
first:sunny	B>Ce
first:superficie	ECIa
first:supersed	5[i%
first:supplement	<@]R
first:supply	D<Bc
first:supplément	BA8k
first:surcharge	FE@a
first:sustituida	Ck?4
first:sustituye	BFg9
first:suva	WEa9
first:számla	B@Ff
first:t	D4Cj
first:ta	:=Fb
first:tag	@J_E
first:tagliando	[A=Q
first:take	EM<g
first:taken	UD=R
first:taller	<4Bl
first:talon	A@fB
first:tan	EDEa
first:tantièm	8CFl
first:targa	AAGg
first:tari	<<Af
first:tarief	=7Bi
first:tarif	;72l
first:tarifa	==Ce
first:tariffa	AB>f
first:tarjeta	9"cK
first:tasa	.55v
first:tassa	@B?d
first:tasse	8;bG
first:taux	AA@e
first:tax	3*?u
first:taxe	25)|
first:taxpayer	4A?k
first:te	1")~
first:team	@B>d
first:tegengeboekt	6o<2
first:tego	*5r6
first:teilbetrag	=DFh
first:teilnehmer	=DXX
first:telefoon	De@:
first:telepeaje	bMa8
first:tell	@B?e
first:ten	EW-Z
first:tenancy	:KDh
first:tender	g@=:
first:tenga	c:3X
first:ter	@CaV
first:term	S4HV
first:termijn	a;8L
first:termin	7:S[
first:termine	5?Be
first:terzo	[FR8
first:test	Fj=.
first:thank	>8Dm
first:that	S@<U
first:the	TD7d
first:then	?G?d
first:there	9;Lb
first:they're	CIIb
first:third	a<P>
first:those	@F@b
first:three	Ca>L
first:ti	8<dQ
first:ticket	A@^K
first:tiene	D@;h
first:tier	T=_2
first:tikkie	gCR/
first:time	Ab??
first:tipo	15[T
first:title	AJDa
first:titre	XP>L
first:titulaire	;BaF
first:titular	?4UU
first:to	#</~
first:toeristenbelast	@=Cf
first:toernooi	A^P7
first:toeslag	3=lD
first:toll	[9,a
first:toma	>CDg
first:tomador	99Eh
first:top	CC?b
first:tot	;55n
first:totaal	>2?j
first:total	D1"~
first:totale	C"<~
first:tout	85Jf
first:toute	:<^K
first:town	CCEd
first:tps	C>Af
first:trabajo	9h7E
first:trade	FMcA
first:train	3m=5
first:transcurrido	A@SU
first:transferencia	9A7j
first:transport	:<Fn
first:trascorsi	?Ah:
first:trasporto	L:YN
first:tratamiento	);n8
first:trattenuta	n@=7
first:trattenuto	s640
first:treasurer	>5Dg
first:treatment	@_AG
first:treppenhau	FABb
first:tri	DDGa
first:tributo	><<g
first:trip	7@Bl
first:trop	==f?
first:trotz	AE=c
first:tu	FA>h
first:tuesday	GJKa
first:tuition	c02O
first:tva	A@=k
first:tvq	C>Af
first:twint	r5=0
first:two	>?9j
first:u	OABb
first:ufficio	B<8i
first:uit	2aW?
first:uiterste	2?9n
first:ultimo	/<La
first:un	44<q
first:under	KN@c
first:une	;IL^
first:ungültig	0~""
first:unica	?D?e
first:unidad	EBBe
first:unit	>>Bi
first:university	<CBe
first:universität	?AFc
first:unpaid	=<7j
first:unser	K_:H
first:unsere	5)Uc
first:urgence	DIFa
first:usage	=@Ff
first:use	;>Oa
first:usted	TD<_
first:utenza	8AEk
first:utr	@CId
first:uw	W?OO
first:v	=9Ah
first:vacuna	DAFa
first:valeur	=V?Z
first:valor	LC4a
first:valt	O@^3
first:valuation	AB@e
first:value	DaG?
first:van	GL(d
first:vanaf	6C_X
first:vaste	CJEa
first:vastrecht	DB?c
first:vat	U68]
first:vehicle	C82q
first:vence	=;;g
first:vencimiento	I78a
first:verbale	<Z3U
first:verbeterde	=7i6
first:verblijfkosten	FFFa
first:verbrauch	CB9i
first:vereinsbeitrag	_;>I
first:vergeet	?AKY
first:vergo	J<PV
first:vermeld	=D<f
first:verminder	99dC
first:verrekend	s?:/
first:versamento	=G^K
first:versandkosten	7<k8
first:versehentlich	Fe>:
first:versicherungsschein	CCFb
first:versé	Z?IN
first:vertrag	GgJ3
first:vervaldag	a50R
first:vervaldatum	>>>c
first:vervallen	5z2)
first:vervangen	5u:+
first:vervangt	><i5
first:verwarnungsgeld	@;1q
first:verwendungszweck	>DCa
first:verzekerde	FEAa
first:verzendkosten	/0iU
first:verzonden	92Fq
first:via	R4+r
first:viaje	aI;E
first:vidange	=<>h
first:vielen	KD2c
first:virement	a<R=
first:visa	L4cD
first:visit	9ETa
first:visita	7JUP
first:vitesse	ALJa
first:voce	5@fV
first:void	*~0#
first:vol	@S=X
first:voldaan	~2&(
first:volledig	?n.4
first:vollständig	:k4<
first:von	k37E
first:voor	*e1_
first:vooraankondig	mB09
first:voorbeeld	4w6)
first:voorbeeldfactuur	5t4,
first:voorbeeldnota	1{6&
first:voorrijkosten	B7Bh
first:voorschot	@@8j
first:vorauszahlungen	?<9h
first:vorschreibung	;R>Y
first:vos	H6VQ
first:voucher	-;gJ
first:vous	Y<MT
first:vraag	:EZS
first:vragen	HG>a
first:vrijgesteld	9g4@
first:vroom	CB;i
first:waarborg	@?NY
first:want	BKGa
first:warme	g7-@
first:was	:9P]
first:wasser	D@Df
first:wassergebühr	?WBM
first:wastewater	DCDb
first:water	C:8l
first:waterschap	B?=e
first:watersysteemheff	CC>e
first:ways	@FPW
first:we'd	FIBc
first:we'll	a=0O
first:we're	4@Bl
first:we've	>L;e
first:wegen	AWV=
first:welkomstkort	CHaA
first:wenn	@I?g
first:wer	5@UT
first:wert	5c4K
first:what	;4Wa
first:when	5=Hh
first:where	@>T]
first:widerruf	Id;Q
first:wie	2/YY
first:window	ECDa
first:winter	AEDd
first:wird	i1;M
first:with	9F?f
first:without	EB<d
first:wordt	v@86
first:worker	,Em>
first:woz	??@h
first:write	@0m9
first:written	9q>0
first:x	A?8l
first:y	B@I]
first:ya	^-AK
first:yann	@>@g
first:year	;?@l
first:you	GJ-v
first:you're	C=4i
first:you've	3?Ue
first:your	H7Bp
first:zahlart	S?Z2
first:zahlbar	JB"s
first:zahlbetrag	j87>
first:zahlen	8F:i
first:zahlschein	=?VX
first:zahlstatu	O:]1
first:zahlung	x<*:
first:zahlungseingang	bD9J
first:zahlungsweise	M8PR
first:zahlungsziel	7?:j
first:zahlweg	TFT>
first:zahlweise	I>MU
first:ze	E?8h
first:zero	"2"~
first:zit	ZGS<
first:zlg	aFZ7
first:zo	98Ag
first:zonder	?;QW
first:zoomit	;@k4
first:zorg	_I?H
first:zu	G(Fa
first:zuiveringsheff	@=@h
first:zurückgezogen	7r4*
first:zuschlag	@=Va
first:zuwendungsbestätigung	8q50
first:zuzahlung	R9aB
first:zweitschrift	%cc9
first:zählerstand	CCCb
first:¤	M7"~
first:à	KQ"u
first:änderungen	BB>c
first:è	a:,i
first:échéance	D56h
first:échéancier	V9SU
first:éco	9ABj
first:école	CAGa
first:édité	>>@h
first:élève	B@Cc
first:émis	=BKf
first:émise	;_EK
first:énergie	B?Bb
first:état	;f<:
first:étude	DBFb
first:évacuation	CDDa
first:último	-4Am
first:übertrag	9;Z]
first:überweisung	@@3i
first:částka	>>Dh
first:ब	@CGa
fiscal	3fBK
fiscale	7QWM
fiscale _ sensi	GAaA
fiscale ai	GAaA
fiscale ai sensi	GAaA
fiscali	I2iO
fissa	75:m
fissa #	C?Fa
fisso	GBDe
fit	CBCb
fitt	;Z5X
five	49Oa
five days	GDd@
fix	>A>f
fixe	ABBb
fixe de	BBBa
fixed	[<7Y
fixed penalty	FBAd
fixing	bIG>
fizetési	EGJa
fizetési határidő	EGJa
flat	=C4s
flat #	J<Cc
flat # #	?AGd
flat _ #	;?Di
fleet	B/j7
fleet account	E0l,
floor	?HGa
flue	BGJb
flue swept	BHJa
fly	9BAg
foglio	/dGF
foglio #	;?Bj
fois :	IL@_
fois _ #	dJE@
fois le	aGBL
fois le #	eKE<
fois par	6E]L
fold	?De;
folgende	HD=d
folgerechnung	,JpA
folgt	;_TA
folio	TbD:
folio #	[:IL
follow	5c?N
follow once	JcA=
follow your	DYT<
foncière	3WJT
foncière générale	BCEc
fond	;<Cp
fond travaux	A=?f
fondi	_<^.
fondo	Z1a:
fondo _ reserva	CE7k
fondo de	AE:g
fondo de reserva	CE7k
fondo spese	XEa5
fonte	OKY>
food	6<7l
for #	O8KX
for # #	UE@R
for # days	H>]L
for :	:8Ak
for _ #	VN(_
for _ :	ZE8T
for _ above	J<YS
for _ and	Y8JW
for _ assistance	J[<R
for _ bill	@If:
for _ bin	YJ]9
for _ book	B-;s
for _ by	aD?O
for _ card	=HMV
for _ days	G;^N
for _ deposit	KFa@
for _ expir	ENb=
for _ february	@NO_
for _ final	[Da=
for _ full	>KFa
for _ guarantee	8<hB
for _ half	cB>?
for _ has	aLG?
for _ house	D>Fa
for _ information	cG=G
for _ is	>HFc
for _ last	>^RD
for _ money	IKh8
for _ of	EJCc
for _ on	A?S[
for _ one	eDA@
for _ only	Mn;1
for _ payment	:CXR
for _ please	ZLX:
for _ policy	@Bf8
for _ purpos	WGY<
for _ record	IcW%
for _ refund	MNd=
for _ remittance	DDa?
for _ return	ALaC
for _ review	JH>c
for _ second	@CDb
for _ stay	]F@H
for _ swimm	XLa>
for _ tax	=fM7
for _ the	Y]=@
for _ to	H=[O
for _ train	>i=9
for _ visit	PaB<
for _ when	HJc>
for _ with	AHAd
for _ ¤	J?TW
for a	@IaL
for a refund	MNd=
for a review	KK>b
for any	MLh7
for autopay	CLh8
for autopay and	LKe7
for choos	==Dg
for collection	h;3B
for custom	CaGA
for each	>Gk7
for ella's	XLa>
for ella's swimm	XLa>
for february	ALHa
for financial	IU;X
for financial assistance	J[<R
for information	__87
for information only	Va><
for invoice	Ig7>
for invoice #	Ig7>
for it	UV?O
for jan	AJOb
for january	V@FQ
for march	aKF@
for nov	bG:A
for nov #	bG:A
for one	GJ>^
for our	@EaG
for payment	HaGH
for payment remittance	DDa?
for the	G[X@
for the bin	YJ]9
for the last	>^RD
for the money	IKh8
for the second	CDDa
for the year	PS:W
for the ¤	<L_L
for this	oK8D
for this month	YNU;
for this one	fIB;
for this visit	PaC;
for this year	R[@F
for train	CADb
for two	EGEa
for warranty	DAbB
for warranty purpos	DAbB
for you expir	ENb=
for you please	ZLX:
for you to	VF^<
for your	AfU9
for your book	B-;s
for your first	XK^;
for your guarantee	8<hB
for your information	eK?<
for your payment	=IaD
for your record	IcW%
for your stay	]F@H
for your tax	>gJ6
for ¤	NR9a
for ¤ #	NR9a
fordern	BfC?
fordern sie	HDDa
forderung	5x;7
forderung _ an	D9i7
forderung _ weiter	E;f:
forderung _ wir	^LP2
forderung ausgebucht	@fA:
forderung besteht	E;f:
forderung besteht weiter	E;f:
forderung ist	CaT0
forderung ist an	E@d9
forderung wurde	BVa?
forderungsmanagement	?;Ag
forfait	I-O]
forfait #	A=Df
forfait _ #	CNDa
forfait _ payé	ZHW>
forfait de	;AaG
forfaitaire	KR?a
forfaitaire :	DFBa
forfaitaire : #	DFBa
forfaitaire _ #	YA:Z
forfaitaire _ frai	GHBa
forfaitaire de	^G?L
forfaitaire de #	^G?L
forfaitaire pour	GHBa
forfaitaire pour frai	GHBa
forge	DBDc
forgiven	?n35
fork	EEGa
form	Q:MS
form #	<JAf
form _ #	?IFc
form below	FJd>
form of	hG>:
form overleaf	FMb>
forma	SZW4
forma #	-0rG
forma _ #	H@d?
forma _ a	^j.F
forma _ dès	BBcB
forma _ not	Fc@E
forma _ pago	f>DF
forma _ we	ICj5
forma de	f>DF
forma de pago	f>DF
forma diretta	gG9D
forma expédition	BBcB
forma expédition dès	BBcB
forma for	GcCD
forma invoice	IaAF
forma invoice not	IaAF
forma not	Mk2G
forma not a	Mk2G
formafactuur	8mA7
formation	eG=A
formulaire	6CiB
formulaire _ verso	8Ig>
formulaire au	8Ig>
formulaire au verso	8Ig>
formular	5>h?
fornitura	6:Ve
fortnightly	@KUV
forward	.>Mb
forward _ bill	:GRX
forward this	:FYS
forward this bill	:GRX
forward to	DOIa
fosse	Q@?a
fosse septique	CGGa
foto	@@8j
found	9b9J
four	9A6p
fourniture	DABe
foyer	:</u
fr	J5Ka
fr #	O5Ha
fr # #	]BU?
fr :	;F?k
fr : #	;F?k
fr _ #	Z@PH
fraccionado en	aM<H
fraccionamiento	A;l5
fractionnement	B?n3
fragen	EE>d
frai _ #	=CVT
frai _ crèche	Q@a9
frai _ dossier	CIg8
frai _ déplacement	Xa@;
frai _ gestion	@?TW
frai _ le	h;9;
frai _ non	HQZ8
frai _ port	:@j9
frai _ recouvrement	GHBa
frai _ rejet	3SZJ
frai _ retard	AcA?
frai _ séjour	XF=V
frai _ tenue	aFDC
frai au	@aY5
frai d'acte	]FT5
frai d'annulation	A5q7
frai d'annulation :	GAaC
frai de #	>CWR
frai de crèche	Q@a9
frai de dossier	CIg8
frai de déplacement	Xa@;
frai de gestion	@?TW
frai de non	HQZ8
frai de port	:@j9
frai de recouvrement	GHBa
frai de rejet	3SZJ
frai de retard	AcA?
frai de séjour	XF=V
frai de tenue	aFDC
frai du	@MD_
frai pour	_;T.
frai vous	C[@T
franchigia	Y3a2
franchigia _ #	-Ls3
franchigia _ carico	4Er.
franchigia a	,BRW
franchigia a carico	4Er.
franchigia da	@GaB
franchigia di	>Lf;
franchise	76cP
franchise _ #	1=Y]
franchise _ selbstbehalt	AJaB
franchise de	3Lv'
franchise de #	3Lv'
franchise und	AJaB
franchise und selbstbehalt	AJaB
franchise à	;Fv(
franquicia	/7Jd
franquicia _ #	69=j
franquicia _ cargo	@Hl6
franquicia a	@Hl6
franquicia a cargo	@Hl6
franquicia de	=Ne@
franquicia de #	=Ne@
franz	[IN>
frau	:59t
free	?BEd
free and	Ca@O
free trial	NJc<
freehold	AGGb
frei	?@TX
freigabe	H=a9
freigegeben	E=i5
freitag	>CRZ
freitag #	HL;e
freiwilligen	C@^H
fremdgeld	^CP>
fresh _ is	HaC>
freundliche	B@Db
freundliche grüsse	CAEa
freundlichen	?DBb
freundlichen grüßen	?DBb
freya	C>@c
fri	@E<j
fri #	@E<j
friday	A@Q^
friday #	?D@m
friday _ #	CMGa
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friday so	FNa@
friend	B@Ac
frist	4;K_
frist _ #	?KAg
fristablauf	ID@c
fristgerecht widerrufen	J_D=
fristlo	HF:e
from #	+NVc
from # #	?JGe
from # :	BNJa
from # april	3aLV
from # january	<J@k
from # march	?JHa
from # october	?HbB
from # to	FMGa
from :	:>@f
from _ #	aB8I
from _ april	3aLV
from _ bank	aJU7
from _ benefit	GKi6
from _ card	IEDa
from _ check	SLa9
from _ course	D[Y:
from _ credit	f?=C
from _ deposit	x:-.
from _ employer	=McE
from _ escrow	XBQ5
from _ estate	DEaA
from _ held	mH=4
from _ insurer	:Ck9
from _ invoice	6Ej@
from _ january	<J@k
from _ last	AFdB
from _ march	?JHa
from _ october	?HbB
from _ of	JK7d
from _ on	=FUa
from _ or	DMAa
from _ pay	SA]=
from _ pension	eL>=
from _ social	eL=A
from _ ¤	_L>H
from account	bEC@
from check	;FFf
from escrow	cFC>
from gift	VLQ<
from gift card	VLQ<
from medicare	@HTV
from mr	aH;B
from my	<FVS
from next	5GaQ
from now	ANaH
from now on	ANaH
from pension	U>[?
from retainer	iH79
from the estate	DEaA
from this	HWU?
from us	?KDa
from you :	XGW>
from your	dKT0
from your account	LaL;
from your bank	fK["
from your benefit	GKi6
from your card	=IAg
from your check	XLZ>
from your course	JNa>
from your credit	aDBF
from your deposit	gI9?
from your employer	=McE
from your escrow	XBQ5
from your insurer	:Ck9
from your last	AFdB
from your pay	bODB
from your pension	eL>=
from your social	eL=A
front	R63b
front _ ¤	BACa
front back	BFBb
frühere	CM^5
frühesten	WH@W
frühstück	SG?]
ft	;NEd
fue	:XIZ
fue _ por	FMa>
fue cancelada	KMcB
fuel	P;=e
fuera	8.kJ
fuera _ garantía	?HaE
fuera _ plazo	C5m7
fuera de	8-mG
fuera de garantía	?HaE
fuera de plazo	C5m7
fuga	<YOO
fuga interior	C]T=
full	[gA5
full #	?cD@
full # #	?cD@
full :	Cf:=
full : ¤	Cf:=
full _ #	,b9T
full _ appli	E:e?
full _ enthalten	YFQ>
full _ of	An>3
full _ the	LmU(
full _ your	aG>G
full _ ¤	?eA?
full amount	5cGE
full balance	>ae+
full balance of	JaI=
full by	Q_8D
full by #	6FIm
full by the	NkD.
full days	A@Gf
full or	ILc<
full rate	G=e>
full service	YFQ>
full service enthalten	YFQ>
full time	::Ka
fumaria	BBGa
fund _ with	GGf8
fund _ ¤	Gd<B
fund by	dH:>
fund hour	R;3e
funeral director	X?AP
fuori	00iH
fuori _ a	?K^J
fuori garanzia	?K^J
fuori garanzia a	?K^J
further	]f,@
further _ will	Ba@F
further action	<a@O
further action will	EbC>
further fees	AaBG
further notice	eHG?
further to	gGO5
future	4Co?
future bill	;JfC
fällig #	V9DR
fällig # wird	aIB@
fällig _ #	/>5x
fällig _ wird	aIB@
fällig am	4?5u
fällig am #	7C:o
fälligen _ werden	cK<E
fälligen beträge werden	cK<E
fälligkeit	Y43]
fälligkeit #	LF;a
fälligkeiten	AC:h
fälligkeitstag	s<45
fälligkeitstag _ dem	dIE;
fälligkeitstag _ ihrem	aNGH
fälligkeitstag von	hHA9
fälligkeitstag von dem	dIE;
fälligkeitstag von ihrem	aNGH
fällt	Ql-C
fällt _ an	eG=>
fällt aus	8l:2
fällt nicht	eG=>
fällt nicht an	eG=>
février	WG,_
février #	:C1x
février _ #	NC@d
février et	a_=9
förderverein	jZ8/
förderverein _ die	Y?X@
förderverein übernimmt	Y?X@
förderverein übernimmt die	Y?X@
führt _ beitrag	_J@G
führt den	_J@G
führt den beitrag	_J@G
fünf	:A>h
für	=^MH
für #	Mc%K
für # bis	Ih>9
für _ #	O:@]
für _ :	2<jD
für _ ab	DAe6
für _ ablage	DaB>
für _ am	C?k5
für _ auftraggeber	HCa@
für _ bis	Ff8?
für _ ist	H7N^
für _ krankenkasse	9;2n
für _ ohne	:>cQ
für _ restlaufzeit	B>WV
für _ und	AF6i
für _ unterlagen	@bS1
für _ zoll	Da=B
für das	+8Wc
für deckung	cJB>
für den	RaX3
für den auftraggeber	HCa@
für den zoll	Da=B
für die	AjJ8
für die restlaufzeit	B>WV
für diese	N.^D
für diesen	JeK5
für ihr	dC5L
für ihre	-k>O
für ihre ablage	DaB>
für ihre unterlagen	@bS1
für januar	UV@I
für sie ab	DAe6
für sie ist	UG@Y
für zollzwecke	DbA?
fürs	7h-R
g	796o
g #	@BBd
ga	ACfA
gaan	=G>f
gaan _ om	>GDc
gaat	oA7F
gaat _ #	aIBG
gaat _ de	d9AI
gaat _ door	IbB<
gaat _ het	aB;F
gaat _ naar	[I;Y
gaat _ niet	?CUZ
gaat _ op	8@Ja
gaat _ vanzelf	cLE>
gaat de	7D^W
gaat in	:IbM
gaat naar	c;F@
gaat naar de	T@PN
gaat niet	IbB<
gaat niet door	IbB<
gaat op	aJ@E
gaat rechtstreek	aLBC
gaat rechtstreek naar	aLBC
gaat u	DG9f
gaat van	bF=@
gaat van de	bF=@
gaat via	e@?=
gagnez	FKa>
gagnon	BEDa
gal	6AGi
ganz	:=QZ
ganze	@A2n
gap	^6a;
gap :	Z@a7
gap _ ¤	:Dk8
garage	T2Da
garage _ #	?EVa
garage directement	UHV>
garant	,DqD
garant :	.EnC
garanti	I?MY
garantie :	W?A^
garantie _ au	b3R7
garantie _ kosten	Fa?@
garantie _ peut	LJe;
garantie facturée	b3R7
garantie facturée au	b3R7
garantie ne	?;r5
garantie ne peut	LJe;
garantie non	A[R3
garantiefall	[>P9
garantiefall _ mit	[>P9
garantiefall abrechnung	[>P9
garantiefall abrechnung mit	[>P9
garantieleistung	Ai97
garantía _ cargo	]a;8
garantía _ se	?6m:
garantía a	a4E=
garantía a cargo	a4E=
garantía no	?6m:
garantía no se	?6m:
garantía sin	Db>A
garantía sin cargo	Db>A
garanzia	7Rb@
garanzia _ carico	]:J<
garanzia _ di	JK=c
garanzia a	]:J<
garanzia a carico	]:J<
garden	==Cm
garderie	:KM[
garderie du	E>:i
gardez	XW]:
gare	C@Eb
gas	7G@a
gas _ #	9:>n
gas bill	?>Ce
gas naturale	FBEb
gaslucht	EICa
gaslucht ?	EICa
gaslucht ? bel	EICa
gaslucht _ bel	EICa
gast	Y:a%
gastherme	9=Ci
gasto	N=_C
gasto _ cancelación	=<u%
gasto _ de	4HfC
gasto _ devolución	+HRV
gasto _ envío	7?j;
gasto _ notaría	cCD:
gasto común	S:QM
gasto de	P8VP
gasto de cancelación	?@o,
gasto de devolución	,KMY
gasto de envío	7?j;
gasto de notaría	cCD:
gasto por	a=P4
gasto por devolución	GAaF
gate	982s
gave	]HQ@
gave _ when	cKB=
gave us	fK@;
gave us when	cKB=
gaz	<<<l
gaz #	CE?d
gb	:@@i
gb _ #	?H@i
geachte	@<Ah
geachte mevrouw	GBFa
geannuleerd	#~D"
geannuleerd _ #	2Yj;
geannuleerd er	>l6<
geb	6<<t
geb #	7?>r
geben	<;9o
geben _ bei	HK:e
geben _ diese	CAg<
geben sie	?>De
geben sie bei	HK:e
geben sie diese	CAg<
geben wir	FE<e
geboekt	^j/0
gebracht	ZP<J
gebruik	9>]T
gebruik het	@BMZ
gebruiken	GBb=
gebucht	aIb3
gebäudeversicherung	aIJ@
gebäudeversicherung ab	bJDB
gebühr #	98h<
gebühr # ¤	A>m3
gebühr _ #	@ABc
gebühr _ das	aGF>
gebühr _ ¤	A>m3
gebühr für	_:a2
gebühr kv	D=?g
gebühr nach	>CK[
gebühr übernimmt	dCA:
gebühren	Q6Ea
gebührenbescheid	4TMV
gebührenbescheid #	@;Af
gebührenbescheid _ #	EP?Y
gebührenbescheid _ aufgehoben	Ge?;
gebührenbescheid vom	ES@V
gebührenbescheid vom #	ES@V
gecorrigeerde	/7u&
gecorrigeerde _ te	EHe<
gecorrigeerde factuur	EFf;
gecorrigeerde factuur te	EHe<
gecrediteerd	"~a"
gecrediteerd _ creditnota	H_>F
gecrediteerd _ ¤	@@k4
gecrediteerd met	<gT3
gedeckt	_,n"
gedeclareerd	^h-2
gedeclareerd _ uw	aHC<
gedeclareerd bij	aHC<
gedeclareerd bij uw	aHC<
gedeelte	C8m2
gedeelte _ uw	E:f<
gedeelte voor	E:f<
gedeelte voor uw	E:f<
gedeeltelijk	<:v(
gedeeltelijk gecrediteerd	<<k6
gedeeltelijke	<+t.
gedeeltelijke kwijtscheld	?/o4
gedekt	<Ag7
gedekt door	<Ag7
gedomicilieerd	~)6%
gedomicilieerd niet	l734
gedrag	ADFa
geef	.;Qf
geef _ nieuwe	@D?b
geef de	@LWW
geef uw	CG=b
geeft	CCaI
geeft _ uitstel	HDa>
geeft geen	HDa>
geeft geen uitstel	HDa>
geehrte	EBBa
geehrter	DF?e
geehrter herr	DF?e
geel	@IJc
geen	;tB>
geen _ bekend	CGc@
geen _ de	>;k1
geen _ in	<L8a
geen _ incasso	9HLZ
geen _ meer	CDaD
geen _ om	<8l4
geen _ u	8a]=
geen _ van	39u,
geen automatische	9HLZ
geen automatische incasso	9HLZ
geen betaalverzoek	Ej5D
geen betal	7l<-
geen domiciliër	57w.
geen factuur	I}&,
geen geld	LC<a
geen incasso	7LjC
geen kosten	Qn5,
geen les	=;<g
geen machtig	?Eg=
geen machtig bekend	CGc@
geen premie	Fg7C
geen reken	Ps+/
geen reken u	8hHL
geen uitstel	HDa>
geen uitstel van	HDa>
gefactureerd	=l?5
gefahrene	DGFb
gefahrene _ :	DGFb
gefahrene kilometer	DGFb
gefahrene kilometer :	DGFb
gegen	b(HL
gegen _ rechnung	@HKY
gegen den	@>^L
gegen die	<CSU
gegen die rechnung	@HVQ
gegenstandslo	7z;3
gegenstandslo _ posten	GYW9
gegenstandslo der	GYW9
gegenstandslo der posten	GYW9
gegeven	5Yf8
gegrond	=hI)
gehaald	a?U8
gehalt	g9R3
gehaltsabrechnung	cAB>
geheel	Q_K:
geheel _ met	cC<F
geheel verrekend	cC<F
geheel verrekend met	cC<F
geht	_X1M
geht _ an	XES>
geht _ den	a@F8
geht _ geld	CH;d
geht _ haus	:kB5
geht _ immer	dKE8
geht an	]?O6
geht an den	a@F8
geht aufs	:kB5
geht aufs haus	:kB5
geht das	@E:f
geht das geld	CH;d
geht direkt	_J@E
geht direkt an	_J@E
geht es mit	FLc<
geht wie	dKE8
geht wie immer	dKE8
geht's	Q?g6
geklappt	BJbB
gekündigt	85If
gekündigt zum	@AVW
geld	T(ZM
geld _ #	=EAd
geld _ bis	@IYO
geld _ van	cF@>
geld bitte bis	INg8
geld nicht	CG:e
geld terug	7<r7
geldbuße	JD>c
geldeingang	x0=)
gelden	AH8d
geldig	C]6X
geldstrafe	a>MH
geldt	R2Bc
geldt _ vanaf	HNb?
geldt _ voor	a7R5
geldt pas	HNb?
geldt pas vanaf	HNb?
gelegenheid	E?Ae
geleistete	6<^H
geleisteter	ECg8
geleverd	;@Ig
geliefert	@JKc
geliefert am	@JKc
gelieve	7UWN
gelieve _ te	GJbA
gelieve dit	Ba:M
gelieve te	HHAa
geltend	<aCT
gelukt	l=FK
gelöscht	Eg:I
gemaakt	Ed:E
gemachtigd	QFa7
gemachtigd _ schrijven	CNaH
gemachtigd dan	>NbI
gemachtigd dan schrijven	>NbI
gemakkelijk	<Mf@
gemakkelijk _ automatische	?MbE
gemakkelijk via	?MbE
gemakkelijk via automatische	?MbE
gemeente	X(WJ
gemeente _ de	dH=A
gemeente _ dit	eD=;
gemeente _ uw	RIe3
gemeente betaalt	gG6@
gemeente betaalt de	dH=A
gemeentelijke	7JR[
gemeentelijke _ #	D=Ci
gemeentelijke belastingen	>X8V
gemeentelijke belastingen #	FAFe
gemeentelijke heffingen	G>@c
gemeinde	Z5@Z
gemeld	KH@_
gemiddeld	@H?c
gemiddeld #	@H?c
gemäs	A8j6
gemäß	Y:4a
gemäß #	<<:j
gemäß # ustg	A>?c
gemäß _ ustg	A>?c
genehmigt	g?<;
general	=@<i
generali	=>:h
generar	C@VN
genitori	Z+NO
genitori _ il	?Gb@
gennaio	W22^
gennaio #	P=+^
gennaio _ #	6GJk
genoeg	dE?F
genoeg saldo	aE@I
genoegen	A@Ca
gent	@@=g
gentile	A99j
gentile cliente	CD5h
gentile signora	IA@a
genügt	E@8h
geom	A?Ed
gepind	{,["
gepind _ #	t16/
geplaatst	5ECl
geplatzt	R@_:
geplatzte	WLY?
geplatzte _ reichen	WLY?
geplatzte lastschrift	WLY?
geplatzte lastschrift reichen	WLY?
gerechtsdeurwaarder	=@=g
gerechtskosten	e:i'
gereserveerd	B=ZQ
gerichtskosten	bF??
gern	>[6W
gern auch	F:Ac
geroyeerd	EXa2
gesamt	70:r
gesamtbetrag	B2Fi
geschat	.2q;
geschatte	7/XU
geschickt	aW6I
geschillen	FC=a
geschillencommissie	EC=b
geschlossen	C8R[
geschrapt	0yA"
geschrapt de	?=d=
geschuldet	<Ua:
geschwisterrabatt	8<g<
geschäftsgebühr	6=Ai
geschäftsnummer	BBAa
geseponeerd	;y6(
gesetzliche	A@f=
gesetzliche _ :	CAe>
gesetzliche zuzahlung	A@f=
gesetzliche zuzahlung :	CAe>
gesloten	5p*B
gesloten _ #	<5Am
gesloten op	=3An
gesloten op #	>6Bl
gesondert	68W^
geste	:a[3
geste _ :	Ae8A
geste commercial	:a[3
geste commercial :	Ae8A
gestellt	5aV9
gestion	_7DO
gestion de	@C<c
gestione	>TIY
gestione pratica	C?f?
gestionnaire	CICa
gestión	O6^D
gestión de	99hA
gestopt	;[X=
gestorneerd	#&{5
gestorneerd _ #	0+u+
gestorneerde	ZFR=
gestorneerde _ bieden	ZFR=
gestorneerde contributie	ZFR=
gestorneerde contributie bieden	ZFR=
gestrichen	2[LL
gestrichen die	D=bB
gestructureerde	>HaW
gestructureerde _ #	EIAh
gestructureerde mededel	>HaW
gestructureerde mededel #	EIAh
gesture	?aO8
gestuurd	f@1=
get	7?:q
getilgt	6@4j
gets	;=9n
gets _ on	FJ?]
gett	C?J]
geven	;:Sa
gevraagd	Aa?F
geweigerd	"8~,
geweigerd _ de	3Km;
geweigerd _ uw	=KfB
geweigerd door	=Kj:
geweigerd door uw	=KfB
gewohnt	kHM/
gewohnt _ ihrem	_N?J
gewohnt ab	IJa?
gewohnt von	jM=9
gewohnt von ihrem	_N?J
gewoon	a5f/
gewoon _ van	_K@F
gewoon berekend	FDb=
gewoon door	aLS;
gewoon weer	dG6L
gewoon weer van	_K@F
gewünscht	EHk3
gezahlt	12]X
gezahlt _ betrachten	JAd:
gezahlt _ ¤	7@hB
gezahlt haben	I@]I
gezahlt haben betrachten	JAd:
gezahlt hat	HFa?
gezahlt kann	LK9e
gezahlt zero	7@hB
gezahlt zero ¤	7@hB
gezahlte	5:]K
gezahlter	?F]E
gezahlter abschläge	?F]E
geändert	E1cH
geïncasseerd	z+*@
geïnd	u67.
geïnd _ #	l:A7
geïnd op	l:A7
geïnd op #	l:A7
gg	:DGd
gibt	DA?f
gift	gw""
gift _ balance	VLQ<
gift _ ¤	=o10
gift card	VLQ<
gift card balance	VLQ<
gift in	>cE@
gift of	Q_C?
gift of ¤	Q_C?
gilt	6>dJ
gilt _ #	=Vb>
gilt _ für	T7a@
gilt auch für	GCaC
gilt bis	?=d@
gilt bis #	?=d@
gilt der	?3^R
gilt die	Gd6K
gilt erst	FJe8
gilt nur	E;l5
gimnasio	>9Y[
ging	aaD7
ging _ an	Ja@B
ging _ door	If<D
ging irrtümlich	Ja@B
ging irrtümlich an	Ja@B
ging niet	If<D
ging niet door	If<D
giornata	HAc>
giorni	A>Ma
giorni :	CNCa
giorni : #	DODa
giorni _ #	DODb
giorni al	HFd<
giorni dalla	>BTR
giorni di	bJ4R
giorni prima	JK@a
giorno	b?Z9
giorno #	nGV)
giorno _ #	<Fh;
giorno utile	>JAf
giovedì	KG;d
gira	XI:W
girado	cE<C
girado _ su	cE<C
girado a	cE<C
girado a su	cE<C
girar	V<a5
girar el	b?L9
giraremo	jI7:
girará	c]=6
girl	A>?e
giro	R?B^
girocard	~2%"
girokonto	o;97
girokonto belastet	aHJA
gita	UR>T
gita _ ravenna	ZT>N
gita a	ZT>N
gita a ravenna	ZT>N
giudice	=VWD
giudice _ pace	=XUE
giudice di	=XUE
giudice di pace	=XUE
giugno	a[G8
giugno #	]5=H
giulia	a3QI
giulia m	fK@:
giusta	=^T<
giustizia	X?OC
giustizia _ carico	YBS9
giustizia a	YBS9
giustizia a carico	YBS9
give	>@Pa
given	6HPZ
già	_6KI
già _ al	HDk6
già _ da	;If=
già _ dal	YFR:
già _ il	s:10
già _ la	XC@Y
già _ nel	??k7
già _ nella	_K?F
già _ non	X>KO
già _ ¤	2>o@
già detratta	<DdE
già incassata	PI=a
già pagata	OD;W
già pagate	@FG_
già pagato	F4J[
già pagato non	BIh7
già provveduto	B?Ja
già provveduto al	HDk6
già versato	=7dH
già versato ¤	2>o@
glace :	WKQ;
glas	D@MZ
glaser	aGE>
glasschaden	b<X5
glasschaden _ #	;Dc?
gli	%X]N
gli _ versino	BKaD
gli altri	9Ek>
gli altri versino	BKaD
gli interessi	D?YR
gliene	EcD:
glycin	DCDb
gläubiger	B=h6
gläubiger _ de	B=h6
gmbh	/(Jt
gmbh _ #	?GGd
go	CEDa
go _ #	BJLa
go _ but	K<aE
go _ on	D=Bh
go _ so	HaDA
go _ the	EH?c
go ahead	GbR5
go off	5EKn
go to the	JJ@_
gocardles	mK?1
godelieve	<@Df
goed	97bM
goes	v<)A
goes _ on	aHCB
goes _ your	eIA?
goes off	iH@:
goes on	aJ@P
goes out	lG<7
goes to	<F@h
goff	?=Bd
going	BH=d
gold	D@Ea
golf	C@Ge
gomme	67^Z
gone	?ASZ
good	1N]N
good remain	DGCa
goodwill	9u<%
goodwill gesture	BaQ;
gooi	=r9+
gooi _ maar	Fh@4
gooi _ weg	EaDA
gooi deze	Bi>3
gooi deze maar	HbD:
gooi maar	EaDA
gooi maar weg	EaDA
got	;M1h
gouv	CLb?
gouv fr	CLb?
govern	IICa
government	R8SM
government _ ¤	aEW6
graag	-6X_
graag _ #	?H@g
graag _ betalen	?=o/
graag uiterlijk	DKFa
graag zelf	EHa@
gracia	a1DV
gracia !	XE9S
gracia :	+Et1
gracia : #	0Gl;
gracia _ #	0Gl;
gracia _ la	9JbK
gracia _ su	>=@d
gracia por	88;k
graciela	C9Cb
gracieuse	>Z[-
gracieuse accordée	Ce8A
gracieuse totale	Kd;@
grade	;B?l
grade #	<C@j
grado	4:Rh
gradska	DAEa
gradska plinara	DAEa
grant	.dMD
grant :	@i>8
grati	)sF4
gratuit	>KTW
gratuita	6Wc1
gratuite	@_?E
gratuitement	F>_K
gratuito	GA:e
gravat	DFGa
grave	KD=a
gravel	?CBc
grazie	X8MN
grazie !	[E3Q
grazie :	2Fn8
grazie : #	2Fn8
grazie _ #	2Fn8
grazie di	]F=N
grazie e	@G>a
great	<=@h
green	?>?m
green _ garden	GEHa
green thumb	GEHa
green thumb garden	GEHa
green waste	EGGa
greift	9AaK
greta	BAHd
griffierecht	Z=g1
groene	;@@f
groep	:E@d
groet	76<m
groetj	N:K^
groetj els	]GZ9
groot	?<=g
gros	@F<f
ground	I?<b
ground rent	LE<^
group	>6>k
grund	;9o8
grundabgabenbescheid	>AGf
grundabgabenbescheid #	>AGf
grundbuchkosten	_>_8
grundprei	,5eL
grundprei _ #	7:h<
grundsteuer	C1aP
grundsteuer b	E@@b
grundsteuerbescheid	:[7I
gruß	99>k
grâce	BIb?
grâce à	BJb<
grün	B>Fa
grüsse	CAEa
grüße	>;Ch
grüßen	?DBb
gs	DeH7
gs #	DeH7
gsm	AHKb
gsm #	AHLb
gsm # #	AIMa
gsm _ #	AIMa
gst	F52q
gst #	FEHb
guadual	?A>b
guarante	CA?f
guarante for	FJGa
guarantee	3X]7
guard	A=Cg
guardada	N7a,
guarde	FIe;
guarde el	FIe;
guardería	Z:Y3
guardería abonada	j<<9
guasto	;8fa
guest	a3T9
guest _ settle	1GgA
guest to	1GgA
guest to settle	1GgA
guichet	9?aF
gunsten	8k.G
gunsten :	8k.G
gut	>>9j
gute	BC?b
gutgeschrieben	"ta%
gutgeschrieben :	6_M5
gutgeschrieben : #	6_M5
gutgeschrieben _ #	6_M5
guthaben	h)]"
guthaben _ #	6<j@
guthaben _ der	i;:<
guthaben _ nicht	FGc>
guthaben _ wir	<Gg=
guthaben aus	g4D5
guthaben aus der	dA;H
guthaben in	_CH?
guthaben in der	_CH?
guthaben verrechnet	[?NK
guthaben von	6<iB
guthaben von #	6<iB
gutschein	]@Z7
gutschein _ #	]@Z7
gutschein nr	]@Z7
gutschein nr #	]@Z7
gutschrift	?oJ(
gutschrift #	MJc>
gutschrift # ¤	MJc>
gutschrift _ #	EUX6
gutschrift _ den	?bEB
gutschrift _ rechnung	He8A
gutschrift _ ¤	MJc>
gutschrift gs	M?aG
gutschrift gs #	M?aG
gutschrift neukundenbonu	F6n=
gutschrift zur	I_@C
gutschrift zur rechnung	I_@C
gutschrift über	<m76
gutschrift über #	Hd=<
gutschrift über den	?bEB
gutschriften	24t5
gutschriften _ ¤	B4kH
gutschriften zero	B4kH
gutschriften zero ¤	B4kH
guy	DFBb
gym	=?>j
gänze	V]==
général	R8/]
générale	>8<i
gültig	?d>K
gültige	>?d3
h	7:Hq
h #	6CQf
h # au	?Oc>
h _ #	BC9i
h _ au	?Oc>
h _ à	KLBa
h avant	K?i6
ha	?FgG
ha #	;=<m
ha _ #	::o4
ha _ a	UJ>[
ha _ al	FEaI
ha _ attivato	GNbA
ha _ con	fG<<
ha _ de	O<:a
ha _ domiciliazione	?Kg<
ha _ el	8a^>
ha _ in	FMaC
ha _ indietro	DLe<
ha _ l'addebito	GDa=
ha _ la	7Qc?
ha _ lo	@>UV
ha _ pagato	Q>RN
ha _ rechazada	E@b9
ha _ sin	ER_=
ha _ su	WBV>
ha attivato	-HtA
ha attivato l'addebito	;JfF
ha attivato la	7LkF
ha caducado	GJaB
ha cobrado	ZOL@
ha condonado	8iB5
ha condonado el	<i79
ha dado	@Gj2
ha dado de	FJe<
ha dato	<D]K
ha devuelto	->ZZ
ha devuelto el	0BdN
ha firmato	aNAK
ha già	V8EW
ha già pagato	Q>RN
ha l'addebito	>Ki8
ha l'addebito in	FMaB
ha la	?Kg<
ha la domiciliazione	?Kg<
ha pagado	U=UH
ha pagado la	g@>8
ha pagato	TGY:
ha podido	BFf?
ha potuto	@:h=
ha respinto	YDO?
ha rimandato	DLe<
ha rimandato indietro	DLe<
ha scelto	6IXW
ha sido	;b?[
ha sido rechazada	E@b9
ha valore	=CaI
haag	A=Cg
haar	X=4c
hab	9a;N
hab mich	BgA5
haben	XMW9
haben _ #	CC<f
haben _ ausgebucht	<e@=
haben _ die	JKi7
haben _ gestrichen	C;Na
haben _ ihnen	@aH:
haben _ kein	W?<]
haben _ mit	f>;B
haben _ sie	V8Fa
haben _ von	Q9a8
haben _ wir	RKV@
haben betrachten	D8O[
haben betrachten sie	D8O[
haben buchen	=NeD
haben buchen wir	=NeD
haben das	L]L:
haben die	]KN;
haben im	hDB6
haben sie	B2ZV
haben uns	[G@X
haben wir	Y[T(
haben wir ausgebucht	<e@=
haben wir gestrichen	C;Na
haben wir ihnen	@aH:
haben wir mit	d><C
haben wir von	Q9a8
haber	cG:E
habitación	9@:i
habitual	dCI8
hace	t>68
hace _ del	cLA=
hace _ que	iE:8
hace cargo	hI?6
hace cargo del	cLA=
hace el	eH??
hace falta	iE:8
hace falta que	iE:8
hacer	U7KU
hacer _ :	aJFA
hacer _ ;	>MdE
hacer nada	U9RO
hacer nada :	aJFA
hacer nada ;	>MdE
hacerlo	BF;g
had	?N=h
had _ #	EHDa
haftpflicht	]B:T
haftpflicht _ unfallgegner	cI>?
haftpflicht des	cI>?
haftpflicht des unfallgegner	cI>?
haftpflichtversicherung	DDBe
haga	[XL;
haga _ ingreso	9GN_
haga _ omiso	=aLJ
haga _ transferencia	WCZ<
haga caso	=aLJ
haga caso omiso	=aLJ
haga transferencia	g>E4
haga una	GDh>
haga una transferencia	GDh>
hai	P<VE
haie	AA>e
hairdresser	;BAb
halbprivat	><cK
halen	mE5<
halen _ ¤	dMA?
halen we	cJG;
half	K<Na
half _ #	_J=H
half _ is	DIf;
half _ to	@GWR
half _ ¤	DJ>f
half term	WE=a
half was	ELGa
half yearly	?GAc
halfjaar	HD@a
hall	=R2d
hallam	Q@WN
hallo	??Oa
halten	>IaI
hammer	>><k
han	f@5T
hand	.@>p
hand to	DJEd
handen	=9h8
handl	;>:l
handset	Ab;F
handteken	5:i?
handwerkskammer	@BAb
hanno	BGc=
happen	WD@P
happy	B?Bc
harbour	<;<l
hard	T>9[
hardship	;e8A
harmonie	f@;D
harnwick	FDFa
hartelijk _ !	:JDd
hartelijk dank !	:JDd
hará	YJO=
has _ accept	G_?M
has _ added	]GL<
has _ and	=<XU
has _ approv	?=@f
has _ be	7ET[
has _ been	57aY
has _ cancell	@cS8
has _ charg	hK:>
has _ credit	8^a:
has _ deduct	MI^;
has _ due	LMaA
has _ in	AJIa
has _ invoic	bGA>
has _ its	8HXQ
has _ paid	G<S]
has _ releas	AJd=
has _ replac	DTa<
has _ set	aCBJ
has _ supersed	Db@E
has _ taken	XQY/
has _ the	L@l/
has _ this	k?F6
has _ to	L<PY
has _ up	eD<<
has _ withdrawn	Eg;D
has _ your	=bEA
has already	_EL?
has been accept	G_?M
has been added	]GL<
has been approv	?=@f
has been cancell	@cS8
has been charg	hK:>
has been credit	8^a?
has been deduct	MI^;
has been invoic	bGA>
has been paid	H<T[
has been replac	DTa<
has been set	aCBJ
has been supersed	Db@E
has been taken	XQY/
has been withdrawn	Eg;D
has ended	EMk5
has expir	<Fm6
has fallen	LMaA
has fallen due	LMaA
has finish	=IST
has not	67fR
has not been	88][
has paid its	:KSU
has paid this	cE?B
has run	FLaB
has to	7ENa
has to be	7ET[
has waiv	6m;4
has waiv your	>e<>
hasn't	8>Ie
hasn't _ up	KE<d
hast	aCU7
hasta	58@v
hasta #	>FZR
hasta _ #	BACi
hasta el	1=6|
hasta el #	7@Dp
hat _ aufschiebende	?;ZM
hat _ den	]a:1
hat _ die	?JRZ
hat _ geklappt	BJbB
hat _ ihre	IHl6
hat _ lastschrift	HMd=
hat _ wir	>EJ[
hat die	YAe&
hat die lastschrift	HMd=
hat ihnen	<Z?S
hat ihre	ZES5
hat keine	?;ZM
hat keine aufschiebende	?;ZM
hat nicht	?[U@
hat nicht geklappt	BJbB
hat sich	4]QN
hat sich ihre	KHi8
hat uns	_C=K
hat unsere	_=R5
hatch	:ECi
hatchback	CEEd
határidő	EGJa
hauptforderung	=,r8
haus	Hf:=
haus !	AcF>
haushalt	;:?o
hausratversicherung	@<>g
hausverwaltung	R0QT
hausverwaltung sie	eF==
have _ #	.<Xa
have _ account	JLg7
have _ bill	8OgJ
have _ by	CHDf
have _ card	aJ7S
have _ charg	[D?Q
have _ debit	aIT=
have _ direct	6DYV
have _ file	]GR7
have _ not	JUV>
have _ off	Ve>0
have _ pay	?dKA
have _ payment	HG@d
have _ receiv	MM=d
have _ the	;eS8
have _ their	5IaR
have _ this	]c)E
have _ to	ZW5T
have _ waiv	B[=P
have _ ¤	JMDa
have a	;CYU
have a direct	=L_M
have already	=FVO
have been	X_?7
have bill	bD>C
have bill your	bD>C
have cancell	@[IM
have come	cJF<
have credit	DbDC
have credit this	DbDC
have decid	CTa;
have decid not	JUV>
have it	FJCh
have left	BIh9
have left the	FJd<
have no	OA:b
have not receiv	MM=d
have noth	]X;D
have noth to	]Y<C
have on	]GR7
have on file	]GR7
have paid	S=KW
have paid their	5IaR
have receiv	HHBa
have refund	dDAG
have refund this	dDAG
have the	=?La
have this	G@?e
have to	H[=Y
have to pay	?dKA
have waiv	?h:9
have written	Cd@?
have written off	DeA9
have your account	JLg7
have your card	bK=K
have ¤	7A[T
have ¤ #	7A[T
haven't	=BBe
haven't _ up	AG@a
having	5EZ[
hay	>PC^
hay _ pagarla	DNZ>
hay _ que	Sa@A
hay que	<KYM
hay que pagarla	DNZ>
haya	AA>f
hb	@AGf
hb #	ABHd
hb _ #	DFJa
hd	DEHa
he	?C:k
he's	@FDc
head	:?9m
health	a0EQ
health _ has	VKT=
health _ member	XLT;
health club	XLT;
health club member	XLT;
health fund	?FZO
health plan has	VKT=
hear	?D=l
hear from	BMHa
heat	859p
heathrow	?JFb
heb	<=Bf
hebben _ betal	_GM2
hebben _ geschrapt	<aS6
hebben de	8XOU
hebben uw	_GM2
hebben uw betal	_GM2
hebben we	46XX
hebben we geschrapt	?=d=
hebben wij	Ac5[
heben	Tc:B
heben wir	Tc:B
hebt	<AmA
hebt _ de	ZaD@
hebt _ geen	IH_>
hebt _ zahlungspflicht	LI]?
hebt die zahlungspflicht	LI]?
hecho	.3Wb
hecho :	?JEf
hecho _ :	JF@^
hecho denunciado	JF@^
hecho denunciado :	JF@^
hecho en	;Fl=
hedge	D>Bg
hedge _ and	E@Dd
hedge cut	E@Dd
hedge cut and	E@Dd
heeft	V@SJ
heeft _ al	r;9)
heeft _ boete	Ja:W
heeft _ de	A6cF
heeft _ deel	<NcH
heeft _ een	LJBa
heeft _ nota	bD>E
heeft _ ons	>LaP
heeft de	P_Z.
heeft de boete	Ja:W
heeft deze	bD>E
heeft deze nota	bD>E
heeft dit	jL8:
heeft het	eH:H
heeft ons	a>7X
heeft onze	R9[2
heeft op	B:_H
heeft u	Q:]B
heeft u al	a=J9
heeft u ons	>NbI
heeft zijn	99o4
heel jaar	aL[<
heer	6:6r
heffingen	G>@c
heimkosten	U:j-
heizkosten	<;=i
heizöl	@@Fc
helaa	G;_L
held	Z/_F
held _ admission	]HS8
held _ zero	5@m8
held in	mG>3
held since	]HS8
held since admission	]HS8
held ¤	5@m8
held ¤ zero	5@m8
hele _ is	88hB
hele bedrag	cQ;B
hele bedrag is	BCb?
helft	(2eS
helft tussen	BHc?
hello	?;;j
help	9A=p
hem	6_YA
hem zelf	@LbE
hemo	bi36
hemo _ #	mH3?
hemo _ cargar	BJcG
hemo _ el	EZ<T
hemo _ esta	3j=8
hemo _ la	[f47
hemo _ su	Y=PF
hemo cargado	dIE:
hemo cobrado	mG2D
hemo condonado	Be?9
hemo enviado	YI>Z
hemo podido	=DhA
hemo podido cargar	BJcG
hemo recibido	X9GT
hemo recibido su	Y=PF
hen	<<aL
henk	SH?Z
her	FW:Z
her _ for	=bF?
her _ on	=GKg
here	/BV_
here _ #	JLHa
here's	P=QY
herinner	803u
herinner _ #	IJ@_
herr	9:7u
herrn	=6?n
herroep	Df<:
herroep verwerkt	Df<:
hersteller	gB5J
het _ #	9@Fd
het _ ?	EJn0
het _ altijd	aHBC
het _ bedrag	TOT>
het _ betaald	;Mf?
het _ betaalt	aBQ/
het _ bij	RDa?
het _ blijft	9@aR
het _ dan	?H7i
het _ dat	aET=
het _ de	=FSZ
het _ eerst	?Le<
het _ gaat	[X@F
het _ heeft	>aEA
het _ het	<JdE
het _ is	?E_M
het _ komt	BHc?
het _ krijgt	Q;aK
het _ mijn	GKa>
het _ niet	]*TT
het _ om	9FYa
het _ ons	]M>W
het _ op	H:Dc
het _ over	9E_S
het _ papier	@a>K
het _ rechtstreek	aHE?
het _ risico	;Mj>
het _ rond	>NbI
het _ saldo	@FMY
het _ scheldt	Ae;;
het _ seizoen	>GSW
het _ uw	@>^T
het _ van	aU<E
het _ veel	EHf9
het _ via	aGAA
het _ vóór	>J_H
het _ wordt	aH<N
het _ zelf	@KZQ
het _ zit	aJCB
het _ ¤	aLX:
het abonnement	<H^W
het bedrag	FBbJ
het bedrag in	^M>Q
het bedrag is	I?[I
het bedrag rond	>NbI
het bedrag wordt	cJGD
het bestuur	4HdH
het bestuur scheldt	Ae;;
het betaalbewij	?Kg>
het betalingskenmerk	=AJ]
het briefje	L^?M
het cak	>aY=
het cjib	E<l4
het collegegeld	TDb2
het eerst	gH>8
het eigen	;Mj>
het eigen risico	;Mj>
het factuurbedrag	eE>A
het factuurnummer	<A9h
het gaat	QC@a
het geld	AHcD
het hele bedrag	YS?J
het huis	1s;,
het in	:IVV
het in mijn	GKa>
het leerlingenvervoer	TKX;
het lesgeld	_J[5
het lidmaatschap	EEaC
het loon	a;L9
het niet	@>aK
het nieuwe	b;GH
het nieuwe bedrag	aGJ;
het nieuwe seizoen	>GSW
het ocmw	o4J0
het ocmw komt	BHc?
het ophalen	QF]6
het ophalen van	^IL:
het oud	@a>K
het oud papier	@a>K
het oude	8I[P
het reisbureau	dAC8
het restant	ELd=
het saldo	:>Y]
het te	EHf9
het te veel	EHf9
het tego	m:83
het volgende	EGDa
het volledige	9]QG
het volledige bedrag	?XOO
het werk	H=i4
het zelf	8IaI
het zelf over	>Lf@
het ziekenfond	aDHA
het ziekenfond betaalt	cL<E
het ziekenhui	M@]A
het ziekenhui betaald	;Mf?
het zoal	aHBC
het zoal altijd	aHBC
hetzelfde	@@g5
heuer	:a9S
heur	3[GK
heur _ l'avance	KFb?
heur à	KFb?
heur à l'avance	KFb?
hey	A?=j
hi	D7=o
hi sue	XLU>
hi tom	SMZ;
hi tom your	SM[;
hicap	Y@a7
hier	I=M]
hier _ mehr	FF_>
hier nicht	FF_>
hier nicht mehr	FF_>
hierbij	;BXY
hiermit	7U]B
hiermit _ und	?5l=
hiermit zurück	Ec=?
hieronder	?GI]
hiervoor	@EYU
high	;@N_
hij	Ga;S
hilfe	b<<E
hilft	@8>i
hill	==?k
him	;?:k
hin	BB>b
hinfällig	6y73
hinfällig bitte	Ak98
hinterlegt	MAm)
hinterlegten	e;B=
hinterlegten _ verrechnet	aG;C
hinweise	B==i
hire	J?5o
hire _ #	?FEh
hire _ ¤	9G9p
hire charge	9G9p
hire charge ¤	9G9p
hire ¤	IIEa
hire ¤ #	IIEa
his	46P_
hiver	;@Dd
hizo	Ja<L
hm	B?Bd
hm revenue	EBDa
hnos	CAFa
ho	@c+Y
ho _ le	Eg?6
ho sbagliato	EcD:
hoa	BBAa
hochachtungsvoll	?<Ce
hoeft	ga44
hoeft _ aanslag	Ff4K
hoeft _ meer	?g?>
hoeft _ niet	Wa?H
hoeft _ over	fCD9
hoeft _ te	kH78
hoeft deze	Il0=
hoeft deze aanslag	Ff4K
hoeft niet	oR,2
hoeft niet meer	?g?>
hoeft niet over	fCD9
hoeft niet te	jI75
hoeft u niet	aSK0
hoeft zelf	aMAG
hoeft zelf niet	aMAG
hoekstra	;9@k
hoeven niet	DMbA
hoeven niet te	DMbA
hof	<:=j
hogar	L=RV
hogar #	?EAe
hoi	L;De
hoja	>;Bj
hoja #	AJLc
hoja # de	AJLc
hoja _ de	AJLc
hola	I>N]
hola carmen	ZMR;
hola carmen :	ZMR;
hold	<2bS
hold _ card	MGl2
hold a card	NKb>
hold for	ZLT@
hold no	79YS
hold the	ELEa
holder	:;Id
holen	gH>G
holen _ uns	dJD<
holen wir	mJB2
holen wir uns	dJD<
holiday	:AJa
holiday :	LOa@
holli	X=BR
hollinshaw	EBFa
hollow	CCCa
home	I.?k
home #	6DFi
home insurance	@F?f
homeowner	;=Bj
homeowner association	EDEa
hon	?9Ah
hond	:>@k
hondenbelast	<;_X
honor	DaB?
honorair	U=>a
honorario	J;:f
honorario de	@CEa
honorarium	X>SJ
honorarnote	8bW<
honoré	GCe:
hoofdsom	A9aJ
hoofdsom _ staan	H@c<
hoofdsom blijft	H@c<
hoofdsom blijft staan	H@c<
hoogachtend	@<Bf
hoor	^A<W
hope _ all	aJHB
hora	E3aO
hora :	FIe?
hora : #	FIe?
hora _ #	=DYQ
hora _ el	HNb<
hors	"1vI
hors _ :	?G[L
hors _ automatique	4Ln7
hors délai	G=g:
hors forfait	=EFa
hors prélèvement	1Hs/
hors prélèvement automatique	4Ln7
hospice	BCKb
hospital	VN9Y
hospitalisation	>GbC
host	@?>h
hostel	BBGc
hot	FCIa
hotel	;9@m
houden	TFd9
houden _ de	DGe;
houdt	SE<[
hour	;UHY
hour _ are	DMb?
hous	T:?^
house	.a+X
household	U=;[
how	^a+C
how _ pay	WL<Z
how _ read	BcA;
how to	>c8J
how to read	BcA;
how your	?a<V
hr	A=O[
hrb	BCDb
hrb #	BCDb
hrs	G4aS
hst	<=@g
hst #	ECFe
ht	A/Ak
hu	7FFf
hu _ #	8GGg
huber	X59X
hubiera	C^O@
hugo	Y:9a
huis	*k,H
huisdierplan	ZGT9
hun	;AYP
hundesteuer	B2Ra
hut	=GCd
huur :	]G>J
huur _ door	XMR=
huur _ niet	IGaC
huur _ op	IL=a
huur van	^E8T
huur wordt	aMB>
huurdersnummer	ANAb
huurverhog	=I:f
huésp	E@d8
hw	J@Ba
hw #	J@Ba
hydro	A<Dg
hygienist	YIR<
hygienist _ #	ZIR;
hygienist visit	YIR<
hygienist visit #	ZIR;
hypothécaire	cFL,
hälfte	5Fl<
hälfte der	<Ih;
hè	j?<;
höchsten	>HBc
höhe	YTL:
höhe gutgeschrieben	;g@@
i	F=Ta
i # euro	3aFN
i _ #	?KNa
i _ ?	II_@
i _ con	4JkE
i _ di	CFo3
i _ euro	3aFN
i _ non	Y^><
i _ the	:YUM
i _ this	>EWU
i _ verranno	WJ?X
i _ you	_A<F
i d	f?W0
i e	HM>c
i e #	GL?b
i pagamenti	?HYP
i pedaggi	aHN:
i termini	@:[Q
i v	BDEa
i'd	@NOV
i'd _ the	EU[=
i'd put	EU[=
i'd put the	EU[=
i'll	CJFc
i'm	7=9o
i've	TR?T
i've _ the	]E@P
i've _ you	G]U2
i've put	gED8
iban	Q3o9
iban :	;Dw)
iban _ #	VC3T
iban de	=LMd
iban de #	=LMd
iban errato	GId:
iban it	aF6D
iban it #	aF6D
ibi se	fJ<>
ich	>_2_
ich _ die	FKa@
ich _ mich	BgA5
ich _ um	LMBa
ich ermächtige	FKa@
ich ermächtige die	FKa@
ich hab	=b;I
ich hab mich	BgA5
ich mir	bGGD
ich nicht	K^@M
id	j-&H
id #	<KOe
id # #	<KOe
id _ #	cH3N
ideal	k<e"
ideal _ #	rJ=.
ideal _ afgebroken	<Cd=
ideal _ betalen	IJ:d
ideal betaald	nL0>
ideal betal	8Bi8
ideal betal afgebroken	<Cd=
ideal te	IJ:d
ideal te betalen	IJ:d
idraulica	A=Cc
ie	eG6B
ie #	eG7A
ie # zzz	]K<I
ie _ zzz	]K<I
iets	L=7g
if	8EWc
if _ #	LM:g
if _ already	=Ko6
if _ are	EJ>b
if _ by	EJ?b
if _ had	ONb>
if _ is	FEDc
if _ isn't	DLEa
if _ paid	FJ1n
if _ pay	1KaL
if _ rather	HMa@
if a	KJ@_
if it	BIEd
if paid after	GIaB
if this	AF@g
if we have	ILDa
if you	>CaO
if you already	?NdG
if you are	FLAa
if you had	ONb>
if you pay	1KaL
if you'd	CIbD
if you'd rather	HMa@
if you're	@IDa
if you've already	ILh8
if your	8JdE
ignore	>[TD
ignore _ bill	Cj:4
ignore _ invoice	Ig8B
ignore _ one	HcC=
ignore if	FK;c
ignore the	aHW7
ignore this	6aMB
ignore this bill	Cj:4
ignore this invoice	Ig8B
ignore this one	HcC=
igual	^3^:
ihn	R?AX
ihnen	/fNI
ihnen _ #	@8YP
ihnen _ betrag	FAdF
ihnen _ die	I4eP
ihnen _ kosten	F[@P
ihnen _ uns	7?l=
ihnen alle	MJe;
ihnen den	DXY:
ihnen die	HHaG
ihnen erlassen	<fB7
ihnen irrtümlich	Ig:F
ihnen keine	JbB?
ihnen keine kosten	JbB?
ihnen liegt	7HYV
ihnen nach	IDc;
ihnen nicht	F?RZ
ihnen zu	dFO9
ihr	b<GN
ihr _ :	3@]P
ihr _ auf	MGd=
ihr _ aus	^A@P
ihr _ beträgt	SM^;
ihr _ deckt	aAM0
ihr _ führt	_J@G
ihr _ hat	V?RL
ihr _ im	MF:]
ihr _ ist	WbA9
ihr _ läuft	EGf8
ihr _ mandat	VEV@
ihr _ nicht	XA=W
ihr _ weist	B^?W
ihr _ wird	b8c*
ihr _ wurde	E6Ec
ihr _ zum	i?<8
ihr abo	=G>e
ihr anteil	T<:a
ihr anteil :	=ENZ
ihr antrag	MGd=
ihr antrag auf	MGd=
ihr arbeitgeber	i<L-
ihr arbeitgeber führt	_J@G
ihr austritt	>^Z5
ihr beitrag	ZA>Z
ihr bisherig	8>gB
ihr dauerauftrag	f;M3
ihr dauerauftrag läuft	EGf8
ihr eigenanteil	:CQa
ihr guthaben	W9a3
ihr kartenkonto	BaR<
ihr konto wird	gMG:
ihr neuer	:J;h
ihr verbrauch	7AAf
ihr widerruf	G[O;
ihre	aCHK
ihre _ #	AB=d
ihre _ :	==O_
ihre _ am	aH9P
ihre _ an	MM>b
ihre _ aufbewahren	H=aB
ihre _ bereit	ZES5
ihre _ bezahlt	aEAI
ihre _ bis	BNCd
ihre _ die	XI;^
ihre _ erstattet	ECh>
ihre _ für	KEDa
ihre _ haben	05m@
ihre _ hat	P?TP
ihre _ ist	EHaG
ihre _ keine	Cj7:
ihre _ sie	eF==
ihre _ vom	;;l8
ihre _ von	>7aG
ihre _ übernimmt	ULZ=
ihre ablage	DaB>
ihre abschläge	b=0J
ihre anschluss	H?c?
ihre anzahlung	9=i:
ihre bank hat	HMd=
ihre hausverwaltung	eF==
ihre hausverwaltung sie	eF==
ihre konto	hG@5
ihre konto am	bLC?
ihre kosten	DC:g
ihre krankenkasse	Z3TG
ihre krankenkasse bezahlt	aEAI
ihre krankenkasse erstattet	GCe@
ihre krankenkasse zahlt	^N?H
ihre kreditkarte	aDS8
ihre kundennummer	HG@^
ihre kündigung	?aPG
ihre kündigung haben	?BXO
ihre miete	cL>?
ihre neue	;AaG
ihre unterlagen	@bS1
ihre unterlagen aufbewahren	H=aB
ihre versicherung	[8:_
ihre versicherung hat	_AN>
ihre vorauszahlungen	>DXS
ihre zahlung	5=RW
ihrem	_AS@
ihrem _ ab	BHaN
ihrem _ abbuchen	BJc9
ihrem _ abgebucht	hI=?
ihrem _ at	eKH8
ihrem _ bei	hNA@
ihrem _ belastet	fFD?
ihrem _ de	cKN3
ihrem _ per	aJFD
ihrem _ verrechnet	aCAK
ihrem ausscheiden	@Be?
ihrem girokonto	hG?=
ihrem girokonto belastet	aHJA
ihrem guthaben	g?>F
ihrem guthaben verrechnet	aDAM
ihrem konto ab	BHaN
ihrem konto abbuchen	BJc9
ihrem konto abgebucht	hI=?
ihrem konto at	eKH8
ihrem konto bei	hNA@
ihrem konto de	aLN6
ihrem postkonto	cIAE
ihren	HXT=
ihren _ :	<jF,
ihren _ an	6?]J
ihren dauerauftrag	c:K;
ihren lasten	<8_J
ihren vertrag	OMb>
ihren wunsch	ECc=
ihrer	dKK6
ihrer _ ab	dFO0
ihrer _ abgezogen	eG;G
ihrer _ belastet	aJHK
ihrer _ ist	7^Q;
ihrer _ nicht	6>n8
ihrer _ verrechnet	[AN<
ihrer _ vom	fAA@
ihrer _ von	[c6E
ihrer _ zurückgegeben	CLaJ
ihrer _ zurückgewiesen	9MfJ
ihrer bank	H?^I
ihrer bank ab	bMF@
ihrer bank nicht	9Dj=
ihrer bank zurückgegeben	CLaJ
ihrer bank zurückgewiesen	9MfJ
ihrer beitragsrückerstattung	[AN<
ihrer beitragsrückerstattung verrechnet	[AN<
ihrer gebäudeversicherung	bJDB
ihrer gebäudeversicherung ab	bJDB
ihrer information	Pc;=
ihrer karte	7Cm1
ihrer kasse	g9?:
ihrer kaution	m;56
ihrer krankenkasse	UFe1
ihrer krankenkasse ein	GId<
ihrer kreditkarte	kE<;
ihrer kreditkarte belastet	aJHK
ihrer versicherung	IKbB
ii	R69X
iii	U8=T
ik	%cCa
ik _ de	GK>_
ik _ het	^a><
ik had	HbD:
ik niet	Ef>:
ik nog	?7g<
il #	UZ=N
il # %	6ALb
il # agosto	_FG@
il # aprile	UUV=
il # del	_IV5
il # dicembre	?UDX
il # febbraio	];-[
il # gennaio	:>;p
il # giugno	dA=G
il # maggio	r1?6
il # marzo	k;E:
il # ottobre	;BdF
il :	?E=h
il : #	@FCd
il _ %	6ALb
il _ :	aF;^
il _ addebito	[IU<
il _ agosto	_FG@
il _ al	>>_L
il _ alla	cBAI
il _ appartient	IIa@
il _ aprile	UUV=
il _ archivio	BaP>
il _ bonifico	QA]@
il _ cauzionale	DEfA
il _ ci	aABF
il _ con	BEm1
il _ copre	=Ie=
il _ credito	]8Y6
il _ del	S6bC
il _ della	a34g
il _ di	KDg>
il _ dicembre	?UDX
il _ e	DF@a
il _ entro	LM>e
il _ era	E?bA
il _ febbraio	];-[
il _ gennaio	:>;p
il _ giugno	dA=G
il _ gli	?Hd?
il _ il	_K<O
il _ in	O:[H
il _ la	5CaM
il _ le	>m0:
il _ lo	S@QK
il _ maggio	r1?6
il _ manque	<A9g
il _ marzo	k;E:
il _ nella	C?>c
il _ ottobre	;BdF
il _ paga	=HcF
il _ pagamento	a>IF
il _ per	8X?a
il _ premio	HIe<
il _ regalo	_AN9
il _ residuo	@J_D
il _ resta	F9J_
il _ reste	8Ip3
il _ rinuncia	9j98
il _ si	C@Cb
il _ sollecito	CCe<
il _ tv	XGU7
il _ va	4;aO
il _ verde	FFc<
il _ viene	AHi5
il bollettino	]8FQ
il bollettino allegato	_C>V
il bollettino non	ZFN;
il bonifico	P>YE
il buono	_AN9
il buono regalo	_AN9
il canone	^9Z-
il canone di	QIY>
il canone tv	XGU7
il canone è	XDS@
il capitale	L:aP
il cassiere	ZFP?
il cliente	T8j6
il codice	9AWS
il comune	R5NQ
il comune copre	=Ie=
il comune di	ELa?
il condominio	aDT2
il condominio non	=Gj=
il conguaglio	_<PD
il consumatore	IIaA
il conto	3aFJ
il contratto	ABDc
il contributo	0Cr7
il corso	ZbD6
il corso di	ZbD6
il credito	d7=V
il credito di	<GcE
il creditore	<G^Q
il danno	f==<
il debito	>[:a
il deposito	E@l6
il deposito cauzionale	DEfA
il direttivo	=YPE
il direttivo le	@i4>
il direttivo non	J2nA
il diritto	FGAa
il finanziamento	?=aI
il giorno	pBY'
il giorno #	pHV'
il lunedì	J@Ga
il manque	;AVW
il manque #	?Je>
il martedì	AG=e
il me	FHCb
il modello	KLaA
il modulo	9HeF
il modulo allegato	FLf=
il noleggio	_H=O
il nostro	aF?B
il nous	9FaN
il numero	>CNZ
il numero verde	FFc<
il pagamento	4]TL
il pagamento in	DAaF
il pagamento è	4LKe
il precedente	EDb?
il premio	];[@
il premio viene	UMa<
il presente sollecito	DDf;
il preventivo	HEf=
il proprietario	Y]B6
il proprio	D>aB
il proprio archivio	D>aB
il prossimo	TH8^
il pullman	>FaC
il reclamo	GFg4
il reclamo non	GFg4
il responsabile	CEDa
il reste	9AM]
il reste #	<DJ^
il resto	CJe;
il ricorso	E:ZR
il rimborso	8=y-
il rimborso al	BMbB
il rimborso del	GAdB
il saldo	J6aM
il saldo della	T>a@
il servizio	;HZS
il suo bonifico	QA]@
il suo credito	]8Y6
il suo pagamento	aAM&
il termine	9B:k
il termine di	GG@b
il tesseramento	aB@W
il ticket	M]8^
il totale	aN?O
il veicolo	F@f9
il verbale	?_Z9
il verbale è	BaAD
il versamento	5XLT
il vous	DOf:
il vous appartient	IIa@
il vous reste	GKe;
ilaria	EAGa
illustration	6jD6
illustration only	6jD6
ils	;=l9
im	E?XW
im _ #	@BCa
im _ nicht	ACk0
im _ service	YFQ>
im _ von	Ud48
im betrag	E?9h
im foyer	GK6i
im full	YFQ>
im full service	YFQ>
im vereinsheim	EJCa
im vorau	fB9?
imke	@?Df
immer	X@AV
immeuble	_F;V
immondic	CCEc
immédiate	YDU=
immédiate :	aK@G
immédiate : l'urssaf	aK@G
immédiate _ l'urssaf	aK@G
immédiate _ par	DFa@
immédiate refusée	DFa@
immédiate refusée par	DFa@
immédiatement	F<d>
impaga	=?QY
impagada	=DNa
impago	:6dJ
impago de	FDb@
impayé	14s5
impayé _ #	<GaR
impayée	7<aP
impfung	>CGa
impianti	b:5[
implante	MC;d
imponibile	99Za
imponible	C?Fd
import	@BTa
import vat	BCGe
important	6/=r
important information	@;Ee
importe	SL[@
importe #	9IQY
importe :	2+0w
importe : #	4-2t
importe _ #	)%*~
importe _ :	8=m4
importe _ a	Gab2
importe _ abonar	F>aH
importe _ cargará	dODE
importe _ del	>RKY
importe _ en	j?:@
importe _ la	Z>[1
importe _ no	ZZ?D
importe de	_6GI
importe de #	?OBd
importe de la	^=X1
importe pendiente	MXa3
importe que	cTA8
importe se	cJI9
importe se cargará	dODE
importe sin	F>aH
importe sin abonar	F>aH
importe total	_[6>
importe total de	_Q<E
importo #	X">V
importo :	]?BM
importo _ #	9TOM
importo _ al	[J=[
importo _ nuovo	;>fB
importo _ pagare	:>i:
importo _ zero	.n9:
importo _ ¤	6a7a
importo chf	<d7?
importo da	Z2^9
importo da pagare	:>i:
importo di	;>fB
importo di nuovo	;>fB
importo dovuto	0m2J
importo ¤	*YLZ
importo ¤ #	@/_Q
impossible	06t+
imposta	=6Gf
imposta _ bollo	<<Ja
imposta _ fonte	OKY>
imposta alla	OKY>
imposta alla fonte	OKY>
imposta di	89Cg
imposta di bollo	<<Ja
imposte	P/Ga
imposte _ onorari	aAV4
imposte e	_>T9
imposte e onorari	aAV4
imposto	FEHa
imprescindible	:=m0
impresión	<]R=
impreso	:E_T
impuesto	F:6r
impuesto _ vehículo	DIEb
impuesto de	@FEa
impuesto sobre	>C@i
imputation	^Ca0
imputé	p:?-
imputé _ la	j@>7
imputé _ votre	gA:?
imputé sur	n;77
imputé sur la	bBE>
imputé sur votre	gA:?
impôt	Kc0K
in # giorni	>HXP
in # termijnen	XM?X
in # was	>H]L
in # will	bOCH
in _ ;	GFk8
in _ a	i31R
in _ account	aP9L
in _ all'isee	<f9<
in _ alla	SG>^
in _ alle	MM;a
in _ amount	_@FF
in _ app	X=YA
in _ bankapp	BGaB
in _ bestuurder	^AM4
in _ bite	BKGa
in _ but	BGh8
in _ by	Ma3H
in _ c	YAU)
in _ canoni	KI^>
in _ card	^OU>
in _ con	Q>aB
in _ dal	;LfC
in _ dalla	cI>=
in _ del	?DJ^
in _ di	88jD
in _ diretta	iE7C
in _ en	JMd:
in _ entro	X:b<
in _ envelope	GKBa
in _ er	?b;R
in _ fino	DB@b
in _ form	FMb>
in _ from	aI@G
in _ gebracht	aS=3
in _ giorni	>HXP
in _ grazie	cH<@
in _ hall	>GJf
in _ huisdierplan	ZGT9
in _ höhe	[W<@
in _ il	gPF;
in _ in	@IK]
in _ incasso	jD98
in _ insufficiente	?He<
in _ jahr	RHe6
in _ keer	[A9U
in _ la	54pH
in _ le	:bN6
in _ nebenkosten	YDW9
in _ nessun	B_B@
in _ no	UC;^
in _ non	+AmV
in _ nächsten	^W>C
in _ o	DF9h
in _ of	8WUK
in _ on	JTa<
in _ or	ILc<
in _ overzicht	IAc=
in _ paga	^?O8
in _ partirà	BOaI
in _ pay	BHaC
in _ payment	>L]P
in _ per	>IaS
in _ plaat	BAd<
in _ please	?fM6
in _ rate	_F;K
in _ risparmia	@Id<
in _ si	W@SK
in _ so	[5^4
in _ termijnen	sA=-
in _ to	FKEa
in _ uw	PE^:
in _ virtuale	?EZL
in _ was	>H]L
in _ ¤	61v.
in a	?A:j
in addebito	u=0*
in advance	9GN^
in agenzia	aJ?X
in and	aF?J
in arrear	EG=f
in assenza	FJbA
in assenza di	FJbA
in attesa	/8r0
in attesa di	CEaA
in automatico	cFF@
in automatico dalla	cI>=
in autopay	V=c4
in autopay and	@GLX
in autotutela	EbN3
in banca	VD[@
in banca il	aGG@
in base	:bQ:
in base all'isee	<f9<
in bij	8Gp9
in bij uw	7Eo;
in bolletta	DDf8
in busta	]>GM
in busta paga	_@O2
in by	BGDe
in c	YAU)
in c c	YAU)
in caso	H<VS
in caso di	<<YS
in contanti	d:W,
in contanti grazie	fI=9
in conto	S8ON
in conto :	UB:[
in conto canoni	KI^>
in conto il	WFX<
in conto non	0Hw3
in conto partirà	BOaI
in conto risparmia	@Id<
in contract	^AM5
in contract bestuurder	^AM4
in corso	eJE=
in court	eGB=
in credit	aK?I
in credit by	=YBW
in credit so	e7AF
in data	aWL>
in data #	^WM:
in de app	8C^J
in de incasso	jD98
in de plaat	BAd<
in debit	5GfE
in den	LA;g
in den nebenkosten	YDW9
in den nächsten	^W>C
in der	H2Cf
in der app	_CH?
in dieci	B;_H
in diesem	RG^?
in diesem jahr	RHe6
in difetto	AE=e
in dit	D9PU
in dit overzicht	IAc=
in drie	cH@A
in due	aL;U
in ebill	P4f8
in en	BMaA
in error	@t26
in error please	HgA7
in forma	aAAO
in forma diretta	gG9D
in full	ik1*
in full #	?cD@
in full :	Cf:=
in full by	Q_8D
in full or	ILc<
in garanzia	Hm)/
in giornata	HAc>
in het	_A;M
in höhe	E=aB
in ihrem	3:hK
in its	aJ=D
in january	8FAk
in june	?L]L
in mancanza	C<Be
in mancanza di	HDd@
in march	;XRW
in meno	VF<Z
in misura	=>n1
in misura insufficiente	?He<
in modo	?EZL
in modo virtuale	?EZL
in natura	7k=2
in negozio	DKb@
in november	ADAa
in october	<B@g
in omaggio	:[e1
in one	IKDa
in ons	78^R
in op uw	cN=J
in our	PB<_
in person	KJ@_
in più	a9_=
in place	@>j9
in place of	CAe<
in posta	@GRX
in reception	?I_L
in rechnung	<=s,
in regola	>FXR
in reken	YJa(
in reken gebracht	aS>,
in ritardo	C<[N
in sachen	=?@c
in sede	>M^T
in segreteria	<@P[
in studio	^IX4
in tabaccheria	DG9f
in termijnen	9HXa
in the account	eHC>
in the app	GNAb
in the form	FMb>
in the hall	>GJf
in the post	HaS;
in the ¤	LLd=
in this	SE_<
in three	@H;i
in tien	a?DE
in tien keer	PI=Y
in tien termijnen	cAM4
in tre	DI?a
in twee	SG5_
in two	KI@_
in undici	_GG?
in undici rate	_GG?
in unserem	CJ?a
in uw	L@a<
in uw bankapp	BGaB
in uw huisdierplan	ZGT9
in vier	^E;V
in voller	[X?;
in voller höhe	[X?;
in writ	?@Na
in your	X5RL
in your app	SM[;
in your card	^OV>
in ¤	B7cF
in ¤ #	B7cF
inactivo	)9w2
inbegrepen	EA:d
inc	?:Bh
incassa	]FH>
incassata	z,"5
incassata tramite	cJC?
incassato	v33)
incasseren	r/[%
incasseren _ #	iD88
incasseren _ op	hGA9
incasseren deze	:Ci>
incasseren het	bEEB
incasseren we	^FS:
incasseren wij	V?d2
incasseren ¤	iD88
incasseren ¤ #	iD88
incasso	R1k<
incasso #	g<A;
incasso # #	UD]5
incasso :	LCl)
incasso : nee	0Gq7
incasso : ¤	:Ig<
incasso _ #	c9O=
incasso _ :	8Fj7
incasso _ de	=Im3
incasso _ nee	0Gq7
incasso _ niet	?Li=
incasso _ nog	MOaA
incasso _ u	<Ho4
incasso _ vóór	ZK^5
incasso _ zero	/FqD
incasso _ ¤	:Ig<
incasso en	JLa<
incasso gaat	CMaF
incasso is	8Hl3
incasso krijgt	CKc@
incasso krijgt u	CKc@
incasso loopt	MOaA
incasso loopt nog	MOaA
incasso mislukt	8<iA
incasso niet	S;W0
incasso op	gI>7
incasso op #	gI>7
incasso van	Q=A]
incasso van #	2CIh
incasso vanaf	AKc<
incasso ¤	Z<W4
incasso ¤ #	gA@5
incasso ¤ zero	/FqD
incassobureau	45aJ
incassodatum	z<:(
incassodatum #	z<:(
incassodatum # #	q?;3
incassodatum _ #	q?;3
incassokosten	/1j9
incl	:@Aj
inclu	FKCa
includ	L3bG
includ #	HNBa
includ _ your	YIY1
includ in	_Ec*
includ in your	YIY1
incluida	q354
incluida en	q354
incluido	S8_@
incluido _ el	MI_9
incluido _ la	RJ_1
incluido _ su	WIV:
incluido en	V?WG
incluido en la	RJ_1
incluido en su	WIV:
inclusief	>=]K
incluye	<?O]
incombe	9<aM
income	;8<m
indemnité	?=Cf
indemnité _ pour	GHBa
indemnité forfaitaire	AC?f
indemnité forfaitaire pour	GHBa
indennizzo	8BaI
indennizzo automatico	8CcF
index	@ACe
indicando	;I:l
indicando _ número	HN_?
indicando el número	HN_?
indicati	G7n6
indicato	V]9>
indienen	=BFa
indietro	DLe<
indietro l'addebito	DLe<
indique	CG9g
indique _ número	FH:d
indiquez	@ISW
indiqué	=GNZ
indirizzo	CABa
ineen	:9eB
ines	EACc
infantil	N96d
inferior	C[Y8
inferiore	>[^4
inferiore a	>[^4
info	La4B
infolge	Hf:9
informamo	<LAj
informatie	WQ7Q
information	]b(I
information au	dC<A
information only	[^<9
informationen	A>?e
informativa	aU3J
informativo	cb/,
informativo no	=dC?
informazioni	=A?b
informe	<A[W
infortunio	k8?1
infracción	CMCc
infraction	<?@f
infraction :	AJLb
infringement	8J^I
infringement notice	>Wa<
inférieur	KeC;
inférieur _ #	KeC;
inférieur à	KeC;
inférieur à #	KeC;
ingebrekestell	?@Ja
ingehouden	a)i"
ingehouden _ de	gC5;
ingehouden _ pensioen	^>R9
ingehouden _ salari	gC8=
ingehouden _ uw	tD,=
ingehouden op	~:-)
ingehouden op pensioen	^>R9
ingehouden op salari	gC8=
ingehouden op uw	tD,=
ingeleverd	?cG9
ingeschreven	;6Ya
ingetrokken	"~U"
ingetrokken _ #	>Y_<
ingetrokken _ deze	EGaE
ingetrokken betaal	EGaE
ingetrokken betaal deze	EGaE
ingevolge	f<8H
ingevolge de	h<:>
ingezetenen	@<@g
ingrassia	DCGa
ingreep	FS>^
ingresa	]GL:
ingresa en	FOaC
ingresado	AGg8
ingresar #	=;r3
ingresar # ¤	=;r3
ingresar _ ¤	=;r3
ingresarla	9Gq2
ingrese	<5k>
ingrese _ importe	@:i:
ingrese el	@:i:
ingrese el importe	@:i:
ingreso	18Vc
ingreso _ cuenta	@Gf9
ingreso _ la	+JKp
ingreso en	+JIo
ingreso en la	+JKp
inh	49:o
inhoud	^>T;
inhoud _ salari	_>N>
inhoud op	_>N>
inhoud op salari	_>N>
inhouden	IJl3
inicia	?D]S
inicio	DFFa
inkasso	/8m8
inkl	4;?m
inkomen	:29o
inkomstenbelast	T?7f
inkomstenbelast #	>@?h
inleveren	5/Q_
inmuebl	?C?c
innen	i=E4
innen _ via	d>S6
innerhalb	>?Ed
innerhalb _ #	EGCa
innert	>@LY
inning	aAV?
inoltre	AD>c
inquilino	<>P^
ins	7:Gg
inschrijfgeld	;Oh)
inschrijfgeld vervalt	=Y^,
inscripción	CQY?
inscription	8<<n
inscrit	G=aJ
inside	IaMA
insieme	R3ZO
insoluta	64p1
insoluto	"J~-
insoluto #	8Cg;
insoluto _ #	*:w/
insoluto _ ¤	7=m5
insoluto sdd	1<k9
inspection	=CXU
installment	5A)|
instalment	EK:h
instalment #	RB4]
instalment # :	?LJa
instalment # may	>MMd
instalment # of	eGA>
instalment :	DOJa
instalment _ #	8K;q
instalment _ :	;I>i
instalment _ may	>MMd
instalment _ of	eGA>
instalment _ out	gKG9
instalment _ was	LMaA
instalment _ ¤	LH7f
instalment of	HE9h
instalment of ¤	PH<_
instalment on	aOa=
instalment premium	EFBc
instalment ¤	>KEf
instalment ¤ #	>KEf
instead	DaGA
institution	>=_P
institution financière	HIg5
instruct	;EFg
instruction	VFq'
instruction _ been	EJaG
instruction _ your	@NaI
instruction _ ¤	VLZ:
instruction for	SJb4
instruction for ¤	VLZ:
instruction has	EJaG
instruction has been	EJaG
instruction held	TFX@
instruction to	@NaI
instruction to your	@NaI
insufficiente	35t1
insufficiente _ ¤	?>f<
insuffisant	/@x.
insuffisante	;Cf>
insuficiente	66j=
insur	>B@h
insurance	86Z]
insurance #	@K_E
insurance :	P@h/
insurance : ¤	ZL]1
insurance _ #	:LDi
insurance _ directly	bD>C
insurance _ finish	=IST
insurance _ ¤	YK^7
insurance company	fAF6
insurance company directly	bD>C
insurance has	9GTV
insurance has finish	=IST
insurance on	?EdE
insurance paid	3JVU
insurance policy	LNaE
insurance premium	[F@N
insurance to	cL9P
insurer	W>LN
insurer _ paid	]F<S
insurer _ settl	cDD@
insurer _ us	OJ@W
insurer has	Z:FN
insurer has paid	]F<S
insurer pays	LI6b
insurer pays us	OJ@W
int	Q7<e
int #	:?Di
intanto	=Ff>
integralmente	Kd>D
integralmente _ nota	N_@N
integralmente con	N_@N
integralmente con nota	N_@N
interac	EKd@
interamente	jB5<
interamente _ carico	dF9B
interamente a	dF9B
interamente a carico	dF9B
interes	46Kd
interes :	DBj@
interes _ demora	BF>c
interes de	BF>c
interes de demora	BF>c
interesado	G?_D
interessi	3/Xa
interessi _ mora	E=Q[
interessi di	E=Q[
interessi di mora	E=Q[
interest	%#cX
interest #	KK@b
interest # %	KK@b
interest :	JJ<c
interest _ #	GL=d
interest _ %	KK@b
interest _ on	EL<e
interest free	LK9b
interest from	EL?a
interest of	^M@H
interest of #	KNCa
interest rate	=I6n
interest rate on	FL<d
interest zero	"%~"
interior	C]T=
internet	-0Ud
interno	;>Y_
intero	X_P%
intero _ da	==aH
intero dal	Y@=Y
interposición	LIaC
interposición _ recurso	LIaC
interruption	=BaL
intervention _ #	61^a
intervention _ votre	YFW3
intervention de	YFW3
intervention de votre	YFW3
intervention du	ACaB
intervention du #	ACaB
interé	JJ:g
intestatario	,3hJ
intestato	<F?c
into	B@^O
intrekken	<Dj8
intrekken van	<Dj8
intussen	EC@c
intégral	kE0J
intégral _ à	dN=M
intégral reste	dN=M
intégral reste à	dN=M
intégralement	7xB*
intérêt	7<0q
intérêt _ #	?@;i
intérêt de	AE>f
inutile	mF37
inutilmente	HI@a
inv	-aNF
inv #	5UVK
inv # please	N;aG
inv _ please	N;aG
invece	@JYT
inviato al	V?X=
invita	AdJ6
invita _ casa	Cf@5
invita la	Cf@5
invita la casa	Cf@5
invitiamo	DJFa
invoic	d8V:
invoic _ your	bGA>
invoic for	iC=7
invoic to	KIb=
invoice	<SWK
invoice #	:RZH
invoice # #	3;fJ
invoice # in	Ha<B
invoice :	DGDb
invoice _ #	-M[Q
invoice _ :	=UCa
invoice _ a	JR=^
invoice _ been	Wg2<
invoice _ due	GCc@
invoice _ full	dW6;
invoice _ in	;aP=
invoice _ inv	B<e@
invoice _ invoice	C<h8
invoice _ not	>>i;
invoice _ the	aC?D
invoice _ void	BgC:
invoice _ warranty	DAbB
invoice _ your	V9RN
invoice _ ¤	M]9[
invoice date	AKFm
invoice date :	?LMh
invoice follow	Ga[5
invoice for	GcEA
invoice for :	BAFa
invoice for warranty	DAbB
invoice for your	V9RN
invoice for ¤	N^<V
invoice has	YUI=
invoice has been	Yc4?
invoice in	eQ9<
invoice in full	eQ9<
invoice inv	JaH>
invoice inv #	JaH>
invoice is	?aGM
invoice is void	Bj3B
invoice no	B8Ih
invoice no #	B8Ih
invoice not	Hc?A
invoice on	IfA9
invoice payable	C7i;
invoice payment	FEb=
invoice replac	B9n1
invoice sent	G?d>
invoice statu	Jc<>
invoice statu :	Jc<>
invoice supersed	A9f>
invoice total	Ba?J
invorder	]<aF
invullen	89s/
invullen _ en	DHaB
invullen en	DEe;
invullen in	>>c>
invullen ondertekenen	DHaB
invullen ondertekenen en	DHaB
inès	:6Bm
io	2>Ig
iron	AAFc
irpf	XP6Y
irpf #	=85r
irrtümlich	7y(,
irrtümlich _ bitte	Cj79
irrtümlich _ sie	Ja@B
irrtümlich an	Ja@B
irrtümlich an sie	Ja@B
irrtümlich erstellt	Cd?=
is #	P66a
is # #	?JI_
is _ #	8?>r
is _ ;	<^a6
is _ afgeschreven	CWN<
is _ amount	FJCa
is _ an	Dn46
is _ and	F_O?
is _ as	DLHa
is _ be	BMHa
is _ before	DE?e
is _ betaal	>Ap4
is _ betaald	a@?L
is _ bij	hC9D
is _ bill	6Dn7
is _ by	J:j=
is _ credit	aUL3
is _ de	8Zc&
is _ debit	UI]4
is _ deze	@<h:
is _ due	C:YN
is _ easiest	FNc<
is _ eigen	4Em:
is _ factuur	Lm3@
is _ final	MJa?
is _ for	k6.Q
is _ from	gH7M
is _ gecrediteerd	Ca?F
is _ gelukt	6DaL
is _ het	@ZUC
is _ in	N>7e
is _ its	OfB7
is _ kwijtgescholden	@f==
is _ maak	=Fk1
is _ mogelijk	?Al2
is _ niet	:6Q^
is _ op	c;6N
is _ opeisbaar	=>WS
is _ open	EIb?
is _ paid	YG<W
is _ pay	CKg:
is _ payable	EKd@
is _ payment	HKm0
is _ reken	4p5;
is _ right	ECaA
is _ te	?XSD
is _ ten	G^G@
is _ to	L?]K
is _ u	*rDJ
is _ until	=GBc
is _ uw	/]c+
is _ voor	+Bs6
is _ we	]=<O
is _ wij	GEcA
is _ within	MJ9g
is _ ¤	]>PI
is a	;?W]
is a bill	6Dn7
is a credit	FY^9
is added	BH@i
is afgewezen	I@aC
is al	b=F;
is al betaald	aAAC
is at	>CBf
is being	fEC:
is betaald	9>ZT
is bij	:?XU
is bill	[=R=
is bill for	g??5
is bill to	EKa?
is binnen	g75K
is book	FFGa
is cancell	JQ<Y
is charg	[H^<
is clear	[L@L
is clos	Hh8?
is dan	IM?_
is door	7Hm=
is door uw	7Hm=
is due	2hT<
is due #	DKCf
is due at	LMe;
is due on	<U:e
is due within	MJ<e
is enclos	NB?_
is fine	EE:f
is for	a8_7
is for your	bIB@
is free	Ca?O
is free and	Ca@O
is geannuleerd	>aAF
is gecrediteerd	BbKF
is geen	1QI[
is geen factuur	Lm3@
is geen reken	4p5;
is geheel	VY>E
is gestopt	CIf<
is gestorneerd	GHf7
is geweigerd	1Cn9
is given	JHa?
is het	:4R]
is in credit	aR>?
is includ	aF@F
is ingehouden	aHB@
is ingehouden op	aHB@
is ingetrokken	8iK9
is ingetrokken betaal	EGaE
is just	fD=;
is komen	?XSD
is komen te	?XSD
is mislukt	LGc1
is niet	/JfA
is niet afgeschreven	CWN<
is niet gelukt	6DaL
is no	GT:a
is nog	:5Nb
is nog niet	:6Q^
is not an	Dn46
is not paid	NN=c
is now	H5cE
is now a	>DTV
is now due	E<]H
is now payable	EKd@
is now your	?JeB
is nu	:<aP
is nu opeisbaar	BCb?
is off	'8ZQ
is on	gS-B
is on #	PA@Y
is on its	OfB7
is op	27aU
is op #	7>aJ
is open	DFdA
is over	PI@W
is owing	Bf?;
is paid	H?aI
is paid by	UL?a
is payable	6EdI
is payable by	GKe=
is paying	bLE;
is per	:g=G
is reduc	OMc=
is remov	Jh5=
is requir	bA<T
is schedul	^LW<
is schedul for	aLFB
is shown	9Ih@
is still	<Ch>
is still open	EIb?
is taken	a?K?
is the	J>cD
is the easiest	FNc<
is to	AK>h
is to be	BMHa
is u	Ch=6
is u ten	G^G@
is unpaid	JLCa
is uw	<EeC
is van	UW.Y
is van #	>aDB
is verlopen	3Co3
is verrekend	_DX4
is verrekend met	bE@I
is vervallen	4cW2
is vervallen u	?aEI
is void	7cRB
is voor	*MdE
is voor eigen	4Ej>
is voor u	DGg7
is voor uw	?W[3
is withdrawn	=k2>
is wrong	ML;d
is your	?4nF
is your final	MJa?
is your second	KH_@
is your to	AIl4
is ¤	Q5+k
is ¤ #	Q5+k
isapre	a56[
iscritto	8?4s
iscrizione	EKa4
isee	.OUV
isee sotto	=_?M
isee valido	::WY
isn't	09Al
isn't _ yet	=ELY
issu	<_,_
issu #	7@Mp
issu # #	CFMb
issu _ #	N;G_
issu _ error	HgE4
issu against	^UE@
issu in	HgE5
issu in error	HgE4
issue	<FBl
issue date	FIIa
issuer	DNb>
ist	6YMW
ist _ #	QQ3a
ist _ beglichen	fA:>
ist _ bitte	:Jq2
ist _ das	Dc:G
ist _ es	;W]5
ist _ ihre	MaAF
ist _ mit	JI?a
ist _ nicht	5Ph5
ist _ offen	F?YL
ist _ rechnung	Wb8=
ist _ unterschrift	I?WP
ist _ weil	bFO;
ist _ wenn	CL<c
ist _ wir	LI_>
ist _ zum	MM>b
ist abgelaufen	EHbA
ist alle	aE>E
ist am	Q5:e
ist am #	Z9<[
ist an	B>QY
ist an die	E@d9
ist aufgehoben	Gg<6
ist bei	>AeC
ist bereit	e?<?
ist bis	B=Bf
ist bis zum	MM>b
ist damit	Cc@C
ist das	=@eE
ist der	46Fi
ist die	3HIc
ist die rechnung	=aBQ
ist durch	^X=?
ist einzuzahlen	A6h<
ist erloschen	GHg9
ist erloschen bitte	MKc=
ist es	B?9j
ist für	ZK>Y
ist gegenstandslo	9{+*
ist hinfällig	=i<<
ist ihr	=C[P
ist keine	BdD;
ist keine rechnung	K_D>
ist nicht	aa:F
ist nicht möglich	DJaC
ist nicht zu	ac82
ist noch	:3gB
ist noch nicht	@<l5
ist ohne	I?WQ
ist ohne unterschrift	I?WP
ist ungültig	C9h=
ist von	9Ih?
ist zum	:aK?
istanza	@8l8
istanza _ autotutela	FAaA
istanza di	@8j:
istanza di autotutela	FAaA
istat	B66o
istituto	CCCb
istituto comprensivo	DCFa
it	KGAf
it #	hE4C
it _ #	VC>U
it _ :	aMCE
it _ a	FI@b
it _ been	?CBb
it _ by	DH?g
it _ declin	?HaG
it _ from	@Lc@
it _ is	FCa@
it _ on	eKD?
it _ paid	CNIa
it _ sent	Jd;?
it _ so	WN]?
it _ the	T?=a
it _ us	>J]O
it _ ¤	?B7j
it again	gZP2
it again on	fMH;
it and	>G?b
it back	<EaJ
it back from	@Lc@
it by	<DZW
it cost	aJJC
it for	S[>S
it now	HGcA
it on #	=MHd
it out	@GOa
it over	aMBD
it so	AF?c
it this	D@^F
it to	:EIh
it up	=[E]
it was declin	?HaG
it was sent	Jd;?
it with	@JUS
it within	NF9h
it within #	NF8i
it'll	dJAD
it's	E0<p
it's _ #	DIDa
it's ¤	DIDa
it's ¤ #	DIDa
item	D;aT
item :	CIEb
its _ the	DJi6
its part	@Jh9
its share	5JaL
its share the	JN_@
its way	NeB9
itself	D=]O
itself _ #	IJ?]
itv	>FE_
iv	=;Ai
iva	U@JR
iva #	7@6y
iva # %	<B:s
iva _ #	U?;_
iva _ %	<B:s
iva _ zero	.0m:
iva compresa	7DGe
iva esente	.0m:
iva esente zero	.0m:
ivtm	X_W6
j	d/3P
j pruett	gLF5
j'ai	8[3a
ja	j6+P
jaar	AG>f
jaar _ de	U9ZG
jaar aan	eDB@
jaar in	EGg:
jaar na	HI;f
jaarafreken	<aO?
jaarnota	a?:M
jahr	G1ZO
jahr #	5?cG
jahr :	7@OY
jahr : #	7@OY
jahr _ #	5@L]
jahre	8.Ra
jahre aufbewahren	IE6h
jahren	GJ7g
jahresabrechnung	Z=<[
jahresbeitrag	Y;X@
jahresbetrag	@A?e
jahreshauptversammlung	BI@c
jamai	@[JJ
jan	T;.c
jan #	Z=9S
jan # #	S;3U
jan # :	7NFm
jan :	9@;l
jan _ #	P;2[
jan _ :	1K=q
jan mar	8FJi
jan to	?MMc
januar	=K0q
januar #	N77h
januar _ #	@D?e
januar _ wir	E]H>
januari	RE>a
januari #	OA+a
januari _ de	CM?c
januari _ u	?L_H
januari af	@LYQ
januari van	aLH=
january	OF?b
january #	UE?a
january # #	V?<R
january # :	=OIg
january # and	bIH@
january # balance	EOIa
january # march	4OPm
january # so	JGFa
january # we	IN>f
january # ¤	+JH}
january _ #	U>8W
january _ :	<LFj
january _ and	bIH@
january _ balance	EOIa
january _ march	3NNn
january _ please	GMFa
january _ so	JGFa
january _ the	@LIf
january _ this	GXX?
january _ we	IN>f
january _ ¤	-JGx
january so this	GXX?
january ¤	RE?V
january ¤ #	RE?V
január	FJIa
január #	FJIa
janvier	a<<Y
janvier #	GA6f
janvier _ #	=KDd
janvier _ :	@MEa
janvier et	eG:D
janvier la	8Ij7
jardin	@??g
jaren	5@=n
je	Q6Cd
je #	VI?S
je # ¤	XK?Q
je _ #	BHaK
je _ ?	EMaC
je _ betaalt	_EH:
je _ contributie	BS^3
je _ door	WLV;
je _ is	X=Z=
je _ niet	ICcA
je _ op	bEIC
je _ vous	=f@C
je _ worden	<>m2
je _ zelf	>J[K
je _ ¤	XK?Q
je baas	aFK<
je baas betaalt	aFK<
je bank	XI_:
je bent	][B?
je betaalt	>Lk7
je creditcard	MDa:
je dat	=GbE
je de	BS^3
je de contributie	BS^3
je deze	:9Jd
je gewoon door	WLV;
je hebt	:Yh+
je kunt	CZ:W
je licentie	VGZ?
je n'ai	?JaE
je ne	9U:_
je ne vous	?fB9
je rechnung	HJc=
je reken	h=P3
je vous	X>ER
je werkgever	TIU;
jean	;?Ad
jede	[C8W
jede jahr	aK@I
jeden	D@@f
jeder	<=:j
jederzeit	@Du+
jene	C_N<
jene _ #	C_N<
jene vom	C_N<
jene vom #	C_N<
jens	>:?i
jeter	Gh6<
jetez	:l64
jetzt	H<=e
jeudi	EDEb
jeugdfond	p5R#
jeugdfond betaalt	WIT>
jeugdfond sport	o8<-
jeweil	aB1O
jeweil #	ZG?M
jeweil zum	?LBe
job	:W<a
jobcenter	e3m)
jobcenter zahlt	=Mf<
jobcenter überweist	^KM<
jobticket	_BL?
jobticket :	aCBA
joe	X=YE
joignez	?:XR
joignez un	E?g;
join	SB>_
joindre	4EYU
joint	P;ST
joint _ un	HKaA
joint avec	HKaA
joint avec un	HKaA
jointe	AGAc
jona	;8]Z
joost	BB@d
jori	^??G
josiane	DAIa
jour	BHAi
jour :	AMbA
jour _ #	GKBa
jour _ vous	JJc:
jour _ ¤	<B>e
jour _ à	EI<f
jour de	8_DQ
jour le	GGd>
jour même	KDa=
jour ouvré	_H<K
jour pour vous	JJc:
journal	DC?b
judgment	ADJd
judicial	bKA<
judo	N;]I
juev	AFCa
juev #	BFDa
juev _ #	DGDc
jugendamt	a9OH
juillet #	@K@g
juin #	IF@a
juin _ par	IWa4
juiste	:g==
jul	2=We
jul #	;GDi
jul sep	=ABe
juli	Q-_C
juli #	5EEk
juli :	>H;g
juli _ #	EH<c
julio _ #	XI=S
julio de	ZJ=O
julio de #	ZJ=O
july	T@YD
july #	-F<~
july # #	AFGf
july # ¤	KOBa
july _ #	AGGf
july _ you	LEaC
july _ ¤	KOBa
july which	LEaC
july which you	LEaC
jun	g95B
june #	DL2r
june # #	;?Dl
june # :	BNGb
june : ¤	LN>c
june _ #	;ABi
june _ :	BNGb
june _ please	PL]@
june _ ¤	GM>g
june and	QL[>
juni #	7;Dp
juni :	E-^I
juni _ #	H9^J
juni _ op	G^P<
juni tot	EDc?
junio _ #	V@:U
junio de	>CDe
junio de #	>CDe
junio y	^XO2
junior	P<=a
juniper	CABa
junta	'WHd
junta _ #	=FDf
junta _ le	Dg6D
junta _ no	H4gM
junta de	;?Ff
junta directiva	>Ta7
junta directiva le	Dg6D
junta directiva no	I5jD
junto	aJ<Q
junto con	aJ<Q
juridictionnelle	Y6b3
juridictionnelle _ :	^?L>
juridictionnelle partielle	@Ge<
juridictionnelle totale	c?;C
juridictionnelle totale :	c?;C
jurídica	M@b:
jurídica gratuita	DCb?
jusqu'au	L;.k
jusqu'au #	M<1f
jusqu'au # #	JB>a
jusqu'au _ #	JB>a
jusqu'à	C@i:
just	lA:B
just _ you	bHC=
just a	bGA@
just so	bHC=
just so you	bHC=
justificante	?<[U
justitie	C[P9
justitie heeft	F_F@
juzgado de	<I;g
jährlich	I56k
jänner	564u
jänner #	>>Af
k	0X4X
k #	F9>f
k _ #	8hD:
k:after	B:Z]
k:after _ bill	?YY>
k:after _ can	HG@e
k:after _ cancel	L?^K
k:after _ contract	MIc=
k:after _ dated	BK>f
k:after _ deliver	HKa?
k:after _ ends	E@YP
k:after _ goeson	fFN:
k:after _ if	9KdB
k:after _ instalment	DLaB
k:after _ insurance	@F]K
k:after _ money	L?aC
k:after _ not	GEDb
k:after _ owed	CIBe
k:after _ pay	V5h/
k:after _ refund	KMe;
k:after _ send	@Bh<
k:after _ starts	>F]M
k:after _ subscri	RAa@
k:after _ tell	=_:K
k:after _ we	H9PX
k:after amount	<:dE
k:after can	OFBa
k:after dated	WG9_
k:after day	B>@g
k:after debit	<CdH
k:after ends	B;9k
k:after instalment	H==e
k:after insurance	<Me>
k:after lateby	=FPV
k:after money	?:]L
k:after month	6IdK
k:after month pay	8Li7
k:after not	B3^R
k:after owed	54[W
k:after paid	BKaI
k:after pay	N4l1
k:after pay you	BKh>
k:after premium	@0l?
k:after premium pay	I8f>
k:after price	>Cu,
k:after price money	DJj6
k:after received	4OPV
k:after received you	:[LP
k:after refund	<aa7
k:after send	ABf>
k:after tell	>AWP
k:after visit	gBH6
k:after we	G:aF
k:after we if	9Ke@
k:after we you	5Ei8
k:after year	M;E_
k:after you bill	I_=R
k:after you deliver	ILa=
k:after you ends	I@ZN
k:after you insurance	@Ik8
k:after you pay	d@G:
k:already _ already	?Ej8
k:already _ amount	(@gO
k:already _ before	>AaJ
k:already _ bill	_:?V
k:already _ by	EIGb
k:already _ cancel	9AhA
k:already _ closed	Ma@E
k:already _ day	RK9e
k:already _ debit	cHGD
k:already _ from	aL=O
k:already _ if	9RST
k:already _ instalment	aJ_/
k:already _ insurance	f=F9
k:already _ money	%[k:
k:already _ month	BLAa
k:already _ not	^1IS
k:already _ pay	NEg0
k:already _ please	S:NT
k:already _ rent	BJc>
k:already _ tell	>CSY
k:already _ we	@I_N
k:already amount	0V_A
k:already amount money	C[M?
k:already amount pay	?<gD
k:already apply	==eA
k:already before	VAX6
k:already bill	n6;J
k:already cancel	<;jG
k:already day	YF.h
k:already debit	Y?p"
k:already debit not	COaI
k:already debit you	bI>B
k:already discount	f>J4
k:already dunning	BY]:
k:already ends	^AL?
k:already if	T<YD
k:already insurance	Fc8?
k:already itself	J?d;
k:already itself not	F@c>
k:already lateby	=Bj8
k:already money	4hU1
k:already month	RBa@
k:already month debit	QJa2
k:already must	0FXT
k:already new	fKA>
k:already not	(o>P
k:already not if	;UOS
k:already not money	HaE:
k:already not you	/fV6
k:already paid	i01U
k:already paid bill	ICaI
k:already paid can	HDdD
k:already paid money	,Baa
k:already paid not	U>QJ
k:already paid tell	?GiJ
k:already pay	I9s/
k:already pay already	?Gh:
k:already pay by	?NdG
k:already pay money	H=aG
k:already pay not	;HRV
k:already pay you	^DO1
k:already premium	4>l:
k:already received	OC[<
k:already rent	YJO@
k:already send	5<^T
k:already tell	IJ<d
k:already we	iD,U
k:already we pay	ZM:]
k:already you	q,H<
k:already you insurance	f=F9
k:already you money	2Cv,
k:already you not	l<84
k:already you pay	a=H=
k:amount _ already	dB9K
k:amount _ apply	A^:W
k:amount _ bill	Qc=A
k:amount _ by	M?LZ
k:amount _ contract	HNa@
k:amount _ dated	_HY9
k:amount _ debit	ZA]9
k:amount _ from	rA<7
k:amount _ if	D:bK
k:amount _ instalment	]OW?
k:amount _ month	=<gM
k:amount _ not	AY^;
k:amount _ owed	aDa1
k:amount _ pay	O>[K
k:amount _ period	kF99
k:amount _ price	EHDa
k:amount _ refund	]h,-
k:amount _ rent	OF]<
k:amount _ tell	g9@F
k:amount _ we	_?:U
k:amount _ within	BH8j
k:amount _ year	@LNX
k:amount _ you	dG:L
k:amount after	,Vi?
k:amount after money	3DcF
k:amount already	_LI=
k:amount apply	?D[[
k:amount apply you	?K[U
k:amount before	59Xa
k:amount before money	:Ci:
k:amount bill	^b(G
k:amount bill money	E:Fc
k:amount by	?V?a
k:amount cancel	Ie;@
k:amount closed	@>c@
k:amount dated	DJbB
k:amount debit	{6D2
k:amount debit you	aJHD
k:amount ends	O?SR
k:amount from	V;OM
k:amount from you	O@PS
k:amount goeson	BCf<
k:amount goeson owed	FGaB
k:amount guarantee	aHB>
k:amount if	aHJF
k:amount if debit	cODE
k:amount itself	[IR?
k:amount itself you	aLCL
k:amount lateby	:DMc
k:amount money	<ZMU
k:amount money debit	rG?2
k:amount money if	BN?d
k:amount money must	LM;h
k:amount money not	=Nc<
k:amount money owed	A?ZR
k:amount month	@FBd
k:amount must	BGaH
k:amount must pay	JJa?
k:amount new	E5N]
k:amount not	#^aK
k:amount not debit	8Am7
k:amount not owed	IaQ=
k:amount not we	FGBa
k:amount owed	S:g?
k:amount owed by	JL:i
k:amount owed dated	_HY9
k:amount owed money	eAHF
k:amount owed you	lK9:
k:amount paid	V3a@
k:amount paid money	-5^P
k:amount pay	M0Lb
k:amount pay by	VB=a
k:amount pay money	a9CT
k:amount pay we	>LVT
k:amount please	N6VP
k:amount please amount	SKW>
k:amount please money	=MdF
k:amount please not	=<kA
k:amount please pay	:MgG
k:amount premium	>C^I
k:amount received	b;'H
k:amount refund	Tt6#
k:amount refund money	;q5-
k:amount refund you	bY99
k:amount send	P?NV
k:amount we you	H?[N
k:amount year	bF7Q
k:amount year we	eJ<A
k:amount you	eTC:
k:amount you already	bD=D
k:amount you amount	P@LU
k:amount you before	RMa<
k:amount you bill	McG6
k:amount you contract	HNa?
k:amount you debit	O<WL
k:amount you from	cKDA
k:amount you if	UCa7
k:amount you money	EY/a
k:amount you month	4Caa
k:amount you must	DIj7
k:amount you not	?a;V
k:amount you owed	Q:^C
k:amount you pay	<BWY
k:amount you please	L^E?
k:amount you refund	Zc13
k:amount you rent	PF^9
k:amount you tell	a<KD
k:amount you we	cJ9P
k:apply	>JbJ
k:apply _ amount	SK^<
k:apply _ bill	b<@N
k:apply _ debit	GKa>
k:apply _ if	D>i:
k:apply _ instalment	IE@a
k:apply _ month	DK8i
k:apply _ new	KJa@
k:apply _ not	?^BN
k:apply _ owed	F<n5
k:apply _ pay	a;X9
k:apply _ you	EEaG
k:apply after	<EIc
k:apply amount	XUX4
k:apply amount money	JaI?
k:apply amount owed	F>h<
k:apply by	=NTO
k:apply debit	9Dt.
k:apply ends	>@c?
k:apply from	e:?E
k:apply if	5_W>
k:apply if you	AIaF
k:apply money	J/^M
k:apply money amount	CNf;
k:apply month	C@d=
k:apply not	K2iA
k:apply pay	@m8I
k:apply please	LKaA
k:apply premium	:RaB
k:apply premium money	<@]J
k:apply refund	;=aK
k:apply refund you	AIbG
k:apply tell	N^?O
k:apply you	I;UU
k:before _ contract	LJ?a
k:before _ cut	IKAb
k:before _ dated	BIh>
k:before _ debit	UPU>
k:before _ from	@Ik8
k:before _ insurance	hG6?
k:before _ lateby	KM@a
k:before _ money	T*JX
k:before _ not	Ta%a
k:before _ owed	JJb=
k:before _ pay	6dNA
k:before _ premium	ChN7
k:before _ refund	CFi7
k:before _ tell	]=;V
k:before _ we	8YaB
k:before already	1=r5
k:before amount	f^>.
k:before amount money	ZMY=
k:before dated	<@k;
k:before debit	T<g7
k:before deliver	BVa;
k:before ends	>SJX
k:before goeson	bH<L
k:before if	J@D_
k:before instalment	B@P[
k:before instalment if	;M[N
k:before instalment money	DFaE
k:before insurance	^G>K
k:before itself	>LTV
k:before itself debit	>LTV
k:before lateby	?^GE
k:before money	81lH
k:before month	8El=
k:before new	]<6[
k:before not	X_B=
k:before not cancel	FCe:
k:before not pay	Ib=G
k:before not you	D^6_
k:before owed	8:bJ
k:before owed money	=@NY
k:before paid	:IGc
k:before pay	R2p'
k:before pay money	?Fl2
k:before pay not	cB@?
k:before pay you	CMl3
k:before premium	A?SU
k:before received	:?8i
k:before renew	HNc=
k:before rent	BBf:
k:before send	A[>X
k:before tell	VG:]
k:before we	M[3X
k:before we from	YMU?
k:before we money	;EFf
k:before we not	GQ9a
k:before we you	^D>I
k:before year subscri	M]@G
k:before you can	KKa>
k:before you contract	LJ?a
k:before you dated	KNf9
k:before you insurance	fG:>
k:before you money	_9M2
k:before you not	>h:J
k:before you pay	;aG9
k:before you refund	GFa<
k:before you we	HMcA
k:bill _ already	L5XT
k:bill _ amount	?Hi>
k:bill _ apply	?VRM
k:bill _ before	;dMC
k:bill _ bill	=[[9
k:bill _ by	][J9
k:bill _ can	SgK.
k:bill _ cancel	@Q];
k:bill _ day	GEh;
k:bill _ debit	Z4c1
k:bill _ form	b=Z2
k:bill _ from	SFW?
k:bill _ goeson	FIaB
k:bill _ guarantee	5X]9
k:bill _ if	Y=j%
k:bill _ itself	9;p;
k:bill _ money	WGa<
k:bill _ month	ECaK
k:bill _ must	YOL<
k:bill _ new	Hg;9
k:bill _ not	caE,
k:bill _ owed	7-u=
k:bill _ paid	a0a9
k:bill _ pay	NCm3
k:bill _ permit	>H_N
k:bill _ please	RWN?
k:bill _ received	KaN7
k:bill _ refund	:OTR
k:bill _ rent	cK8G
k:bill _ send	>_c&
k:bill _ tell	aDU6
k:bill _ thanks	dA@=
k:bill _ valid	Dd5S
k:bill _ we	aRED
k:bill _ within	D=UT
k:bill _ year	:;Df
k:bill _ you	Qaa#
k:bill after	:CbJ
k:bill after pay	BGg;
k:bill after you	AHeA
k:bill already	aHS9
k:bill already amount	HFbA
k:bill already not	Z[9?
k:bill already paid	l52J
k:bill already you	_II<
k:bill amount	V]V&
k:bill amount money	WV8Y
k:bill amount owed	=6n7
k:bill amount pay	5?s7
k:bill amount you	bX99
k:bill apply	@5t8
k:bill apply money	KCaI
k:bill apply refund	BJaG
k:bill born	FN^9
k:bill by	8KdB
k:bill can	6b^-
k:bill can you	?TY<
k:bill cancel	=~:#
k:bill cancel already	FBaE
k:bill cancel bill	IfBC
k:bill cancel not	@d?F
k:bill cancel you	AgP2
k:bill closed pay	MJa@
k:bill contract	BJdB
k:bill dated	=RDe
k:bill dated you	LEaC
k:bill day	W:_;
k:bill debit	~7="
k:bill debit month	QNT@
k:bill debit not	n==;
k:bill debit we	aL>H
k:bill debit you	R?^%
k:bill ends	:YTL
k:bill ends not	?c_%
k:bill ends you	:bW:
k:bill from	9aWD
k:bill from you	;bE9
k:bill goeson not	FEaC
k:bill guarantee	,-Ih
k:bill if	aR:O
k:bill if cancel	JWO?
k:bill if debit	UHX8
k:bill if you	mD9:
k:bill instalment	;9Ja
k:bill insurance	gE0C
k:bill itself	I<dE
k:bill itself not	G@dA
k:bill lateby	E@j9
k:bill money	8@@r
k:bill money already	D>cG
k:bill money can	aKG9
k:bill money day	OLj.
k:bill money if	kJB8
k:bill money not	GE:h
k:bill money owed	GE?c
k:bill money pay	XHY?
k:bill money we	bMHA
k:bill month	[J;Z
k:bill must	=AiE
k:bill must you	GCk5
k:bill new	1Zo(
k:bill new amount	A8r1
k:bill new pay	DAd@
k:bill not	@a[>
k:bill not apply	FWX<
k:bill not debit	K2l*
k:bill not if	D@aC
k:bill not itself	:BgF
k:bill not must	c@?D
k:bill not paid	09}.
k:bill not please	GGa:
k:bill not valid	Dd5S
k:bill not we	F_@L
k:bill owed	=+x;
k:bill owed money	@<Ea
k:bill paid	y=?)
k:bill paid by	aK;T
k:bill paid debit	bJ=I
k:bill paid from	<Nh=
k:bill paid thanks	dA@=
k:bill paid you	aU;7
k:bill pay	o'd%
k:bill pay by	[Ha6
k:bill pay day	MMc=
k:bill pay money	41p>
k:bill pay not	XUS+
k:bill pay owed	FEb=
k:bill pay we	^<P<
k:bill period	59@m
k:bill please	;hO@
k:bill please amount	DAbB
k:bill please not	:hDB
k:bill please pay	FHh;
k:bill please we	Ec@<
k:bill please you	Ba9a
k:bill premium	RU@S
k:bill price	AFd@
k:bill price money	CHh8
k:bill refund	*pZ"
k:bill refund amount	:bR;
k:bill refund you	B?h;
k:bill rent	E6ZZ
k:bill send	DgP5
k:bill send we	RCa<
k:bill subscri	a=DN
k:bill tell	aV6K
k:bill tell you	<fA;
k:bill valid	:dL4
k:bill we	Eba-
k:bill we can	EHc@
k:bill we send	;^P@
k:bill we you	>[SF
k:bill within	0<_Q
k:bill year	d-U@
k:bill year insurance	dH=?
k:bill you	ZNi"
k:bill you amount	;aIH
k:bill you can	EjF3
k:bill you cancel	E:gH
k:bill you day	aJV4
k:bill you ends	NVS<
k:bill you from	eO;J
k:bill you guarantee	8<hB
k:bill you insurance	LP[@
k:bill you money	]<II
k:bill you new	KbA=
k:bill you not	h8L7
k:bill you owed	B@k9
k:bill you paid	a@H;
k:bill you pay	X>XE
k:bill you permit	>H_N
k:bill you please	Db?F
k:bill you refund	BKDa
k:bill you we	V@IW
k:born	,7Hu
k:born not	E@e<
k:by _ amount	[DV?
k:by _ bill	9Y^F
k:by _ by	FK>i
k:by _ can	5XUM
k:by _ dated	:eKA
k:by _ debit	cC_0
k:by _ deliver	NN@a
k:by _ form	FMc?
k:by _ if	OJ>a
k:by _ instalment	TJ>^
k:by _ insurance	AK>h
k:by _ itself	KLa<
k:by _ lateby	FJi:
k:by _ new	[F@S
k:by _ not	;p3C
k:by _ paid	;KWQ
k:by _ pay	IGn4
k:by _ permit	QLe5
k:by _ please	8QBd
k:by _ premium	VCg1
k:by _ received	fH5B
k:by _ tell	BBaF
k:by _ thanks	fK7C
k:by _ we	?FS[
k:by _ within	EMo1
k:by _ year	?Kd?
k:by already	J:J]
k:by amount	=B:j
k:by before	>G^M
k:by bill	?v15
k:by bill not	Hf:=
k:by cancel	FD:i
k:by closed	JH?_
k:by contract	JEd<
k:by dated	9Ve;
k:by day	:BaP
k:by day tell	JH?b
k:by debit	LBg?
k:by debit money	9EY_
k:by debit permit	RLe4
k:by discount	GM6k
k:by dunning	Yd@.
k:by ends	1CaM
k:by ends year	GMj6
k:by form	:HVW
k:by if	FL@a
k:by instalment	@DGc
k:by instalment money	EOCa
k:by insurance money	YKY4
k:by itself pay	GOe;
k:by lateby	BIDa
k:by money	1FaV
k:by money pay	;Fj7
k:by month	KB@b
k:by month owed	hND4
k:by must	@El6
k:by not	cF*Z
k:by not pay	>WMR
k:by notice	IYb8
k:by owed	eFQ:
k:by owed debit	[NW9
k:by owed discount	FOd?
k:by owed money	_N=H
k:by owed please	9LXT
k:by owed we	/L[S
k:by owed you	DKh7
k:by paid	<E;i
k:by pay	R9]K
k:by pay money	>N>e
k:by pay we	[G;U
k:by permit	eJ[3
k:by please pay	aKK<
k:by premium	HdQ7
k:by price	E:aF
k:by refund	aWN?
k:by refund debit	^JZ2
k:by send	HD?c
k:by tell	7<O_
k:by unless	FK8j
k:by unless we	NNBa
k:by we	5RXO
k:by we discount	NN=c
k:by we not	If=<
k:by we pay	FJc?
k:by we you	@FWV
k:by year	M?6k
k:by year after	MNAa
k:by you	R?PS
k:by you can	8HaI
k:by you ends	]F]7
k:by you insurance	AK>h
k:by you money	FNe?
k:by you month	ZIR;
k:by you not	I[?V
k:by you owed	;Ne>
k:by you we	FNh9
k:can	6DZc
k:can _ already	=EUS
k:can _ amount	5;nA
k:can _ bill	R>aA
k:can _ cancel	LC@b
k:can _ day	LJ0p
k:can _ debit	G9fD
k:can _ dunning	G=j6
k:can _ from	6@m;
k:can _ if	H=aH
k:can _ instalment	@If>
k:can _ money	WD<]
k:can _ month	AG9l
k:can _ owed	;AfE
k:can _ pay	;@s6
k:can _ please	EJn3
k:can _ premium	?;eC
k:can _ price	HBh9
k:can _ refund	KLj5
k:can _ we	>[FS
k:can _ within	IDh:
k:can _ you	89dQ
k:can apply	@;N^
k:can before	YBY>
k:can bill	<HXR
k:can bill you	@=M]
k:can by	V@NO
k:can by before	LIb>
k:can cancel	F1dJ
k:can cancel by	LKb>
k:can cancel you	ONa?
k:can contract	MI6g
k:can cut	GJ=f
k:can debit	5Bk?
k:can from	9HUU
k:can from you	=LM[
k:can goeson	IN<d
k:can guarantee	IK>a
k:can instalment	IJf:
k:can insurance	VD:a
k:can itself	?NNW
k:can itself debit	?NNW
k:can money must	MPb=
k:can month	?FJa
k:can not	66Ih
k:can not owed	DGd@
k:can not pay	GJh8
k:can not please	JMc;
k:can owed	E?d?
k:can paid not	IJc:
k:can pay	.=Za
k:can pay amount	=Kl<
k:can pay debit	8HcG
k:can please	XF]<
k:can premium	@C^H
k:can refund	BAx'
k:can refund you	ECn0
k:can send	GEm3
k:can subscri	HKd;
k:can tell	DEDa
k:can thanks	KNa?
k:can thanks you	KNa?
k:can visit	aFP<
k:can want	FDaD
k:can we	9?YW
k:can we not	M9dG
k:can we you	E=XQ
k:can within day	NK>b
k:can within you	EMe;
k:can year	?Fe@
k:can you	2W[M
k:can you after	MJ>b
k:can you before	KK@a
k:can you bill	H@YM
k:can you cancel	LDAa
k:can you if	K@ZK
k:can you instalment	BKf8
k:can you not	Eh=B
k:can you owed	EFf=
k:can you refund	KLf:
k:can you tell	IEaE
k:can you we	Bb5Q
k:can you within	LFo1
k:cancel	5cc7
k:cancel _ already	@:i@
k:cancel _ amount	:U_7
k:cancel _ apply	D8_L
k:cancel _ bill	?gP<
k:cancel _ by	Y9a<
k:cancel _ contract	G<UT
k:cancel _ dated	DBh:
k:cancel _ day	>SWI
k:cancel _ debit	DKx"
k:cancel _ goeson	ZMO@
k:cancel _ if	>Jh6
k:cancel _ instalment	IDaD
k:cancel _ insurance	;dEI
k:cancel _ lateby	>SPP
k:cancel _ money	C>|'
k:cancel _ month	6SVL
k:cancel _ must	FLn.
k:cancel _ new	><hD
k:cancel _ not	>h/X
k:cancel _ notice	?=hG
k:cancel _ owed	@Q^A
k:cancel _ pay	6Rq'
k:cancel _ period	C<k9
k:cancel _ premium	=Ij1
k:cancel _ send	:aT<
k:cancel _ subscri	@CWQ
k:cancel _ tell	<5T_
k:cancel _ visit	ICg@
k:cancel _ we	V]^&
k:cancel _ within	FIm2
k:cancel _ year	GXW@
k:cancel _ you	>>eL
k:cancel after	:)~"
k:cancel after debit	@Cg;
k:cancel after not	N@d>
k:cancel after premium	C<eA
k:cancel after you	G@s/
k:cancel already	2w43
k:cancel amount	+Wi"
k:cancel amount bill	Ld@B
k:cancel amount money	NCl6
k:cancel amount owed	JZK<
k:cancel apply	DA>e
k:cancel before	OiY"
k:cancel before bill	Fg<H
k:cancel before debit	ZHd3
k:cancel before money	F;q5
k:cancel before owed	KBi6
k:cancel before send	FaB@
k:cancel before you	JV^9
k:cancel bill	=__)
k:cancel bill money	AHc3
k:cancel bill pay	H@aH
k:cancel by	F@p7
k:cancel by day	MJo/
k:cancel by pay	C:n5
k:cancel by we	E?i6
k:cancel by you	E?Ba
k:cancel can	X:TJ
k:cancel can by	_H[7
k:cancel closed	Ld>:
k:cancel confirm	JDk5
k:cancel contract	E:aL
k:cancel dated	@^AQ
k:cancel day	<5ZW
k:cancel day if	EBi:
k:cancel debit	+Mn2
k:cancel debit contract	KFf<
k:cancel debit notice	DVX?
k:cancel ends	8=Ka
k:cancel from	4fCI
k:cancel if	A=gC
k:cancel if premium	NMe:
k:cancel if you	F@eA
k:cancel instalment	?ZOB
k:cancel lateby	Z3v.
k:cancel lateby premium	I=d@
k:cancel money	:=~"
k:cancel money owed	L9q1
k:cancel money pay	L>h=
k:cancel must	D4]O
k:cancel must pay	J6P[
k:cancel new	H^P@
k:cancel not	8w=5
k:cancel not cancel	KBg7
k:cancel not if	IYR6
k:cancel not owed	Kj5D
k:cancel not pay	9fG=
k:cancel not tell	@7dP
k:cancel not you	JMX<
k:cancel notice	G8VP
k:cancel owed	C1x1
k:cancel pay	>>bF
k:cancel pay within	FKe;
k:cancel pay you	LBjA
k:cancel please	<][.
k:cancel please not	CaDD
k:cancel please pay	BPc2
k:cancel premium	BIo/
k:cancel premium money	G<YK
k:cancel premium not	Ma=C
k:cancel premium owed	CEk8
k:cancel received	4VEV
k:cancel rent	C]P=
k:cancel starts	MFd=
k:cancel tell	WaM9
k:cancel visit	8@eJ
k:cancel we	A7.t
k:cancel we received	>BXP
k:cancel within	BcU.
k:cancel within day	E_U6
k:cancel within lateby	HaL@
k:cancel you	=__=
k:cancel you amount	La>J
k:cancel you bill	FV_1
k:cancel you contract	L?L[
k:cancel you debit	GHf:
k:cancel you insurance	:e;N
k:cancel you not	Aa<V
k:cancel you pay	G1v4
k:cancel you received	EaDI
k:cancel you refund	KCbB
k:cancel you we	K[X9
k:cancel you within	OLaA
k:closed	,T?h
k:closed _ by	IIg:
k:closed _ money	GD9h
k:closed _ paid	OOd;
k:closed _ premium	^<Z:
k:closed amount	E@M[
k:closed day	>GEf
k:closed from	BCDd
k:closed new	]AT<
k:closed not	Ea<H
k:closed pay	MJa@
k:closed pay by	MJa@
k:closed tell	Fb<A
k:closed you	AU6a
k:confirm	BQe;
k:confirm _ money	4fH0
k:confirm money	B7dD
k:confirm pay	K4k7
k:confirm you	2eFM
k:confirm you money	8gB1
k:contract	6JJe
k:contract _ bill	?JOW
k:contract _ by	FBcD
k:contract _ day	EK:f
k:contract _ ends	W;6S
k:contract _ money	3;ZR
k:contract _ month	HJf>
k:contract _ not	a:?R
k:contract _ owed	MCb>
k:contract _ pay	KJm5
k:contract _ please	MFf<
k:contract _ premium	D^[3
k:contract cancel not	IBcA
k:contract cancel owed	MCb>
k:contract cancel please	MFf<
k:contract cancel premium	HVa4
k:contract closed	MHe:
k:contract ends	;T@a
k:contract goeson	DK@b
k:contract if	D@H]
k:contract if you	MKc>
k:contract instalment	g=N5
k:contract lateby	OMa@
k:contract money	@8_L
k:contract month	BJ<h
k:contract not	>VZD
k:contract not bill	FO=]
k:contract owed	aJH?
k:contract pay	X;OF
k:contract premium	Gi77
k:contract price	FJ;d
k:contract renew	AD>f
k:contract tell	KGc=
k:contract we	AKFa
k:contract year	EG<i
k:contract you	@VRL
k:cut	6AJk
k:cut _ amount	<FaG
k:cut _ cancel	D?WP
k:cut _ day	NN>b
k:cut _ ends	AHm6
k:cut _ if	?a:S
k:cut _ money	F@c@
k:cut _ not	De4R
k:cut _ pay	B>k?
k:cut _ you	EDaF
k:cut bill	G@ZO
k:cut bill pay	MLg9
k:cut day	MMa@
k:cut from	;D9l
k:cut if you	MLaA
k:cut not	8TGY
k:cut not if	GcG<
k:cut not pay	F=TT
k:cut owed	>@NZ
k:cut pay	9@r3
k:cut received	@>f9
k:cut we	=<Ga
k:cut we pay	IHn0
k:cut you	B[a=
k:cut you amount	<GYP
k:cut you money	MCb?
k:cut you not	J_8T
k:cut you pay	HGk6
k:dated _ after	NNb?
k:dated _ amount	_N@D
k:dated _ debit	QMg7
k:dated _ money	FNGa
k:dated _ month	ELEa
k:dated _ not	G]:X
k:dated _ pay	=NXT
k:dated _ send	HIc<
k:dated _ we	JL=d
k:dated _ you	Z:FX
k:dated amount	FL<h
k:dated bill	4@Kf
k:dated by	HFGa
k:dated can	@[HL
k:dated cut	7FTY
k:dated debit	|F8(
k:dated ends	[AY@
k:dated form	?Cj8
k:dated lateby	<GNa
k:dated lateby pay	AJBf
k:dated leave	FKb=
k:dated not	7NPW
k:dated notice	IMEa
k:dated owed	a3c7
k:dated pay	<AZS
k:dated please	C^N?
k:dated thanks	=Ne<
k:dated we	HFbB
k:dated you	M>;c
k:day	J>Hk
k:day _ already	WL:]
k:day _ amount	W@OP
k:day _ bill	gA7L
k:day _ contract	KFj:
k:day _ day	JK4h
k:day _ debit	9Jh>
k:day _ deliver	LK>b
k:day _ discount	M;aC
k:day _ form	<L]J
k:day _ from	XL9a
k:day _ guarantee	BIm1
k:day _ insurance	hH9A
k:day _ month	aJ5Q
k:day _ paid	YHP=
k:day _ premium	^X>?
k:day _ starts	IIf9
k:day _ tell	=FNY
k:day _ visit	^Ka7
k:day _ you	5UZM
k:day after	cD2X
k:day after bill	hH8D
k:day already	=>K[
k:day amount	UGa@
k:day amount money	;KaF
k:day bill	@cJ?
k:day by	EI6l
k:day cancel	?<k<
k:day cancel contract	MKg9
k:day contract	KKo1
k:day dated	DJ>e
k:day dated bill	DJ?d
k:day debit	dEJ8
k:day deliver	JL=c
k:day from	HCCa
k:day from you	@FG^
k:day if	6?aR
k:day lateby	LL5i
k:day money	4>6s
k:day month	YK<Z
k:day not	63s<
k:day not pay	aJ8]
k:day notice	KL;f
k:day paid	gKR2
k:day pay	1D?u
k:day pay you	;LcG
k:day period	Y_C=
k:day please	bGP1
k:day we	NGu+
k:day you	W?KT
k:day you form	<L]J
k:day you money	cN7V
k:day you not	EGaE
k:debit	dBX=
k:debit _ after	bGa.
k:debit _ amount	1CcQ
k:debit _ apply	:E_N
k:debit _ before	TH_8
k:debit _ bill	WBa3
k:debit _ by	HRe?
k:debit _ can	SIq.
k:debit _ contract	cI:Q
k:debit _ discount	>J]I
k:debit _ ends	N]O8
k:debit _ form	7IdI
k:debit _ from	9CkB
k:debit _ guarantee	aBEC
k:debit _ if	JTY?
k:debit _ itself	CJaD
k:debit _ money	LHf6
k:debit _ month	hFH9
k:debit _ must	DDfF
k:debit _ new	U@[A
k:debit _ not	R]O=
k:debit _ owed	JAm2
k:debit _ paid	<KX]
k:debit _ pay	a=Z3
k:debit _ period	DLc>
k:debit _ permit	dIU2
k:debit _ please	HEr4
k:debit _ premium	OEaD
k:debit _ rent	RFY;
k:debit _ send	5Ip>
k:debit _ subscri	YKb6
k:debit _ tell	^;X&
k:debit _ valid	_C?P
k:debit _ within	ELp2
k:debit _ year	gEP2
k:debit _ you	[Gm"
k:debit already	b;:O
k:debit already bill	mA2>
k:debit already send	;Kg?
k:debit amount	K;t(
k:debit amount ends	?Mg;
k:debit amount money	aJT6
k:debit amount owed	9Il;
k:debit amount please	JNaC
k:debit amount you	dJ@F
k:debit apply	=U^A
k:debit before	f=EB
k:debit before please	NNa@
k:debit bill	CWb8
k:debit bill pay	MNj6
k:debit bill you	YJQ;
k:debit by	7Uc>
k:debit by you	?[LL
k:debit can we	@Lf9
k:debit can you	PFaB
k:debit cancel	UG_?
k:debit cancel please	HHeE
k:debit closed	Fe=<
k:debit contract	TEe;
k:debit cut	DKcD
k:debit dated	aC=E
k:debit day	kGN*
k:debit day after	hIA7
k:debit day pay	9Mk5
k:debit day you	XOQ?
k:debit discount	@Gk3
k:debit discount you	8Ij8
k:debit ends	UMl%
k:debit ends money	7IjN
k:debit ends not	C?d?
k:debit ends we	CFl2
k:debit ends you	?KgM
k:debit form	KJa>
k:debit from	?=s7
k:debit from please	ALa@
k:debit from you	Z<U;
k:debit goeson	VH^8
k:debit goeson not	IOi9
k:debit goeson please	[JP:
k:debit goeson you	?I]N
k:debit guarantee	8bP)
k:debit guarantee not	<-q5
k:debit if	QE[?
k:debit if you	HMd>
k:debit insurance	JCb>
k:debit insurance money	7Lm:
k:debit itself	a>T:
k:debit itself money	0NmC
k:debit itself not	89^V
k:debit lateby	fBV5
k:debit lateby day	ZM=P
k:debit leave	LV@T
k:debit money	q9E;
k:debit money apply	@JfD
k:debit money day	aMAC
k:debit money month	dLZ3
k:debit money not	8=UX
k:debit money owed	@M^L
k:debit money please	?K^K
k:debit money you	THZ5
k:debit month	m@;@
k:debit month not	[GQ6
k:debit month you	aKCA
k:debit must	@Ij8
k:debit new	cEa+
k:debit new bill	6GkJ
k:debit not	H1dN
k:debit not cancel	KBe9
k:debit not ends	>CL]
k:debit not must	<Er7
k:debit not pay	x42I
k:debit not please	BGk:
k:debit not tell	EKaC
k:debit not we	KFm.
k:debit not you	^@EM
k:debit notice cancel	La@E
k:debit owed	3;bX
k:debit owed money	:Kn9
k:debit owed you	@MaL
k:debit paid	lH88
k:debit pay	.8}<
k:debit pay by	DJj7
k:debit pay discount	NNe7
k:debit pay itself	ALbH
k:debit pay not	QCi:
k:debit permit	V9LH
k:debit permit debit	FFi2
k:debit permit ends	LDb-
k:debit please	9C~(
k:debit please pay	6Dp<
k:debit please you	RIp,
k:debit premium	7Eo3
k:debit received	9Ht-
k:debit refund	6Rl.
k:debit renew	kDD2
k:debit rent	DHm'
k:debit send	[U?J
k:debit send form	?If?
k:debit send not	hG:=
k:debit send we	TF:b
k:debit starts	EKo3
k:debit starts please	JLa@
k:debit subscri	XMa;
k:debit tell	i;DF
k:debit tell you	BJaE
k:debit thanks	fI@>
k:debit thanks you	fI@>
k:debit unless	VFU;
k:debit unless you	VFU;
k:debit we month	=INa
k:debit we not	HS=_
k:debit we pay	ZN@U
k:debit we please	UIa3
k:debit we you	aGHA
k:debit within	@Kn3
k:debit within day	FNb=
k:debit year	aV^/
k:debit you	aBa3
k:debit you already	QLS>
k:debit you amount	8J[U
k:debit you bill	N@f0
k:debit you day	QM>W
k:debit you if	aHMC
k:debit you insurance	[B=O
k:debit you money	@=iH
k:debit you month	pI81
k:debit you must	LId;
k:debit you pay	3KeM
k:debit you permit	aKO8
k:debit you please	VMV;
k:debit you rent	RFY;
k:debit you send	<JfD
k:debit you tell	^9Q-
k:debit you we	^GM4
k:deliver	=4Jj
k:deliver _ by	AN@d
k:deliver _ pay	9:y%
k:deliver _ you	8Om/
k:deliver after	@<eA
k:deliver after pay	B>l1
k:deliver day	:KPZ
k:deliver money	#6lF
k:deliver we	SM8^
k:deliver you	8BTY
k:deliver you pay	JFd:
k:discount	9MaN
k:discount _ amount	DbAB
k:discount _ apply	GCa>
k:discount _ bill	>Nc>
k:discount _ if	@IaH
k:discount _ money	=VSC
k:discount _ month	6>|(
k:discount _ owed	C^?N
k:discount _ pay	ELBb
k:discount _ within	NNh7
k:discount _ year	-D~&
k:discount _ you	88q4
k:discount already	5>cK
k:discount amount	:hE;
k:discount amount money	DWR:
k:discount apply	3pH*
k:discount by	VI<Y
k:discount debit	D@C^
k:discount free	FCg;
k:discount if	FId>
k:discount money	K+dG
k:discount money bill	?Hf;
k:discount money month	<LgB
k:discount money year	?Mn4
k:discount not	D8bG
k:discount pay	+2lF
k:discount pay within	NNh7
k:discount pay year	8Dk5
k:discount you	NS^3
k:discount you amount	DbAB
k:dunning _ amount	S>^6
k:dunning _ by	MMh8
k:dunning _ can	HI=b
k:dunning _ from	[J@S
k:dunning _ send	eM>=
k:dunning _ we	^D<P
k:dunning _ you	WN[9
k:dunning amount	CXZ<
k:dunning can	8@dD
k:dunning closed	Ma@C
k:dunning dated	eF4>
k:dunning dated send	eM>=
k:dunning free	DCb?
k:dunning insurance you	aFX9
k:dunning money	CG<g
k:dunning not	a?6^
k:dunning not we	aEAA
k:dunning premium	bGA>
k:dunning price	CMCb
k:dunning send	@ZZ6
k:dunning we	YE5_
k:dunning you	aC/_
k:ends _ amount	a[T2
k:ends _ before	YL^<
k:ends _ contract	LM?a
k:ends _ debit	fDS1
k:ends _ from	YGV<
k:ends _ insurance	S^>D
k:ends _ itself	nI>6
k:ends _ money	@DeA
k:ends _ must	LKf;
k:ends _ not	2YaG
k:ends _ owed	=ICb
k:ends _ paid	?HFb
k:ends _ pay	MBo4
k:ends _ please	Ta<L
k:ends _ received	cOH:
k:ends _ rent	ZMZ:
k:ends _ subscri	<Fj:
k:ends _ we	Q:h9
k:ends _ you	A1o<
k:ends bill	>5iB
k:ends by	=Y:a
k:ends can	KH=c
k:ends can you	MH@_
k:ends cancel	G5fJ
k:ends cancel not	I:i9
k:ends contract	FH;e
k:ends dated	DHCb
k:ends day	@FUU
k:ends debit	aNEE
k:ends debit itself	oKD.
k:ends debit not	>GM[
k:ends from	EI?a
k:ends if	MG5f
k:ends itself	ZKU9
k:ends money	J7e@
k:ends money debit	fME;
k:ends month	Q>OQ
k:ends must	LFaA
k:ends new	cG=@
k:ends not	9:t6
k:ends owed	A?[H
k:ends pay	U;r*
k:ends pay we	JLd;
k:ends period	:@YS
k:ends please	2Cp>
k:ends please pay	<Jj>
k:ends premium	?_HK
k:ends premium not	La=S
k:ends renew	2GkB
k:ends rent	cNB>
k:ends subscri	If<:
k:ends subscri not	If<:
k:ends we not	CEg=
k:ends year	CFeA
k:ends you amount	UDc7
k:ends you from	QI[>
k:ends you insurance	S^>D
k:ends you new	FV^8
k:ends you not	G]<Y
k:ends you subscri	<Fj:
k:ends you we	_<Z;
k:first:after	*IAr
k:first:already	L6@e
k:first:amount	?U'u
k:first:apply	E0V^
k:first:before	DZ4d
k:first:bill	BGEj
k:first:born	.;5{
k:first:by	DU%k
k:first:can	"HAu
k:first:cancel	3bLH
k:first:closed	1J,u
k:first:confirm	/aTF
k:first:contract	4M9l
k:first:cut	"NKd
k:first:dated	>F7n
k:first:day	A3?p
k:first:debit	C<Jk
k:first:deliver	:)Fn
k:first:discount	5TQT
k:first:dunning	H81u
k:first:ends	-=Hv
k:first:form	B<Ee
k:first:free	.VIV
k:first:from	7L1y
k:first:goeson	UO=V
k:first:guarantee	-aRM
k:first:if	:>Lp
k:first:instalment	=:Em
k:first:insurance	7C?t
k:first:itself	V4Ba
k:first:lateby	=J7l
k:first:leave	B?UX
k:first:money	:I<t
k:first:month	166}
k:first:must	)5@w
k:first:new	F=%z
k:first:not	/QKf
k:first:notice	K<?e
k:first:offer	'b4R
k:first:owed	>;;|
k:first:paid	d7"[
k:first:pay	R6>o
k:first:period	??2x
k:first:permit	+JFn
k:first:please	7L/~
k:first:premium	LC(v
k:first:price	LI0g
k:first:received	Y;6[
k:first:refund	"aSN
k:first:renew	@M;f
k:first:rent	;:+~
k:first:send	<H@j
k:first:starts	"J>s
k:first:subscri	NE6f
k:first:tell	2J:t
k:first:thanks	=C"y
k:first:trial	-^HJ
k:first:undefined	<I1z
k:first:unless	P9/l
k:first:visit	0HJf
k:first:want	4BJf
k:first:we	JD7q
k:first:week	;9-r
k:first:within	?R1l
k:first:year	&:Iv
k:first:you	FG=r
k:form	<8Xa
k:form _ bill	BKbB
k:form _ debit	8Fl:
k:form _ form	GIc@
k:form _ from	4LaX
k:form _ month	IMe9
k:form _ not	FCfB
k:form _ price	FKa?
k:form _ tell	aBW3
k:form _ year	[DY9
k:form apply	9FaS
k:form bill	^=DL
k:form by	DI:i
k:form debit	>Gq-
k:form debit send	FKaI
k:form not	T@OS
k:form owed	TI?Z
k:form pay	cB]5
k:form send	@In9
k:form send we	KNa@
k:form send you	BLcB
k:form valid	H=QW
k:form we	>Hs/
k:form we not	OLj7
k:form within	MJ?a
k:form you	F=aF
k:form you tell	]BR8
k:free	'XOX
k:free _ bill	NaEA
k:free _ day	LI:g
k:free _ money	DAp1
k:free _ owed	Hbb0
k:free _ year	LIb@
k:free by day	LJ;e
k:free money	Kd?=
k:free not	HaY/
k:free not bill	NaEA
k:free trial	NJc<
k:free you	Q>MX
k:from _ already	DK1l
k:from _ amount	]GQ=
k:from _ before	VB]>
k:from _ bill	-DkK
k:from _ can	XJ9a
k:from _ contract	YG>R
k:from _ dated	NEa>
k:from _ day	cDBH
k:from _ debit	7A@p
k:from _ dunning	ZG>Q
k:from _ ends	?LaM
k:from _ from	aHK=
k:from _ insurance	5=fK
k:from _ itself	<GcE
k:from _ lateby	:DZV
k:from _ money	n2T.
k:from _ new	9Dp7
k:from _ notice	gLG<
k:from _ pay	]HY7
k:from _ period	8FaN
k:from _ please	UBY>
k:from _ premium	3Tn3
k:from _ refund	iC=9
k:from _ rent	REW@
k:from _ send	aI=N
k:from _ tell	VG:a
k:from _ we	DHf?
k:from _ year	.An;
k:from _ you	V=l-
k:from after	QL>]
k:from already	:FFh
k:from amount	4JiJ
k:from bill	X3OQ
k:from bill year	6Dh;
k:from bill you	BFaC
k:from by	J8j6
k:from by we	FKa@
k:from contract	JMAa
k:from day	VG@Z
k:from debit	MD[?
k:from debit amount	VLQ<
k:from dunning	gH@=
k:from form	?KaM
k:from if	>LRX
k:from instalment	YKe7
k:from insurance	_CS8
k:from itself	GNaE
k:from lateby	;DPa
k:from lateby bill	GJc>
k:from money	a?;S
k:from money amount	WJY9
k:from money pay	ZKe8
k:from month	?@:h
k:from new	-Bv>
k:from new bill	3Gn>
k:from new ends	7MhC
k:from new period	:Lg;
k:from not	Ra=M
k:from not notice	hLK7
k:from not pay	7X^A
k:from owed	JL<b
k:from pay	8Qj8
k:from pay you	7Dj@
k:from period	;FfB
k:from please	FJm.
k:from premium	P<a<
k:from received not	LJk4
k:from refund	aAQ9
k:from refund you	fD;A
k:from rent	k=?7
k:from send	bD?E
k:from tell	DF>d
k:from we	D>[S
k:from we premium	7Fj:
k:from year new	IKb<
k:from you	_IM?
k:from you after	hMS4
k:from you by	DNEa
k:from you can	aK>Y
k:from you contract	YG>R
k:from you day	aEEH
k:from you debit	<H<l
k:from you from	eH?;
k:from you insurance	6=iE
k:from you itself	>HcA
k:from you lateby	:D[T
k:from you money	k=E:
k:from you new	7Fk@
k:from you paid	TGX;
k:from you pay	lA9I
k:from you please	NCc4
k:from you refund	iC=9
k:from you rent	REX?
k:from you send	aI=N
k:from you tell	YJ?Z
k:from you we	LLf5
k:goeson	T@LU
k:goeson _ bill	BHBb
k:goeson _ can	L_?T
k:goeson _ goeson	>CF_
k:goeson _ if	NKb?
k:goeson _ itself	8Mj>
k:goeson _ money	YVP7
k:goeson _ not	RZ/a
k:goeson _ owed	Y^:F
k:goeson _ paid	bGJ4
k:goeson _ pay	Q6XK
k:goeson _ please	EGi8
k:goeson _ price	^G?N
k:goeson _ renew	aD?C
k:goeson _ we	YC@Y
k:goeson bill	;gI9
k:goeson by	OG>Z
k:goeson debit	gBK2
k:goeson dunning	JI?a
k:goeson form	CKaH
k:goeson from	8H;k
k:goeson insurance	a@P7
k:goeson itself	EM>a
k:goeson lateby	aM:N
k:goeson money	_WP4
k:goeson money owed	Ja?D
k:goeson month	dI:H
k:goeson not	P*mB
k:goeson not pay	@?fF
k:goeson not want	MOaA
k:goeson owed	::aS
k:goeson pay	JBq+
k:goeson pay you	CKbA
k:goeson please	WHV<
k:goeson received	>BhA
k:goeson we	J>VR
k:goeson we money	BBj2
k:goeson year	<M<m
k:goeson you	W9OM
k:goeson you money	G]O;
k:goeson you paid	YGQ;
k:goeson you pay	O;OP
k:goeson you we	aGL:
k:guarantee _ bill	GNY<
k:guarantee _ can	LJe;
k:guarantee _ day	ONb>
k:guarantee _ debit	@TU>
k:guarantee _ from	BFAe
k:guarantee _ if	93jC
k:guarantee _ lateby	GDaF
k:guarantee _ money	DeM*
k:guarantee _ not	EBDa
k:guarantee _ pay	Y9X,
k:guarantee _ price	@i6;
k:guarantee _ send	?JNZ
k:guarantee _ year	4HcQ
k:guarantee amount	e=9S
k:guarantee bill	OSX0
k:guarantee cancel	LIa>
k:guarantee cut day	ONb>
k:guarantee debit	Ch:;
k:guarantee discount	Ea<J
k:guarantee free	>g=8
k:guarantee if	HEe?
k:guarantee insurance	:J_W
k:guarantee money	ZMX4
k:guarantee month	??>e
k:guarantee not	+b]#
k:guarantee not bill	7P[?
k:guarantee not can	LJe;
k:guarantee not debit	@TU>
k:guarantee not if	?5eG
k:guarantee not lateby	GDaF
k:guarantee not price	Fa=E
k:guarantee period	[>P9
k:guarantee year	38/u
k:guarantee you	aRF;
k:guarantee you pay	a<N.
k:guarantee you send	?JNZ
k:if _ after	CGe@
k:if _ already	8QfA
k:if _ amount	:HbJ
k:if _ before	?YMN
k:if _ bill	=CXT
k:if _ by	@GTT
k:if _ can	IJ7i
k:if _ cut	KL>b
k:if _ dated	AJ@e
k:if _ day	QAa?
k:if _ debit	;Ax1
k:if _ dunning	SJ=_
k:if _ ends	ZG^4
k:if _ goeson	M:fB
k:if _ guarantee	bD=K
k:if _ instalment	=BaL
k:if _ itself	;GZU
k:if _ lateby	?FbD
k:if _ leave	YL:W
k:if _ month	RD1j
k:if _ must	@KRU
k:if _ new	WHa9
k:if _ not	CL1s
k:if _ paid	,;Va
k:if _ pay	)@hO
k:if _ period	KMBa
k:if _ please	SG=a
k:if _ premium	L>a?
k:if _ refund	JCl*
k:if _ subscri	8G^R
k:if _ tell	C;>j
k:if _ we	I?YP
k:if _ within	LL=b
k:if _ you	aAOE
k:if already day	aK?W
k:if already debit	=LdC
k:if already not	Ia7a
k:if already paid	/B_O
k:if already pay	FEm5
k:if already you	]>LJ
k:if amount	K8PZ
k:if amount you	X?WB
k:if apply	>CSS
k:if before	::^O
k:if bill	.>{3
k:if bill already	@Ch:
k:if bill debit	:LfI
k:if by	>D9n
k:if by day	NO=c
k:if by ends	LNa@
k:if can	8AO_
k:if cancel	5<bL
k:if cancel after	KLb>
k:if confirm	H6eD
k:if cut	AaKA
k:if cut you	DRZ<
k:if debit	e=FF
k:if debit day	7NjF
k:if debit money	gM=@
k:if debit not	?KaJ
k:if debit pay	NNe7
k:if debit we	[M@T
k:if discount	Z?a3
k:if discount you	bGE>
k:if dunning	aI;M
k:if ends	^K@M
k:if goeson	?LBc
k:if lateby	dEDA
k:if lateby day	^MS;
k:if money already	VJd7
k:if month	nA'M
k:if must we	NNd;
k:if not	;U-q
k:if not by	DJFa
k:if not paid	LL<c
k:if not pay	66De
k:if not received	Ga9S
k:if not we	GF>d
k:if owed you	fJ@9
k:if paid	9FHb
k:if paid after	GIaB
k:if paid by	HL?_
k:if pay	"EkQ
k:if pay already	HIaA
k:if pay by	IMbA
k:if pay you	40kD
k:if premium	>DI^
k:if received	=7Ha
k:if received pay	H?LY
k:if refund	A<J^
k:if renew	VB9a
k:if renew if	dND@
k:if renew you	DIc?
k:if send	@D}"
k:if tell	A@J]
k:if unless	VL[9
k:if visit	@GSW
k:if want	O5ZL
k:if want you	F6fD
k:if we	@B9p
k:if year	G;Ia
k:if year from	aMBD
k:if you already	0<aT
k:if you amount	F@aG
k:if you by	KN=e
k:if you can	KM=c
k:if you day	bKU=
k:if you debit	GDd=
k:if you ends	CLaD
k:if you instalment	=BdE
k:if you insurance	HJaB
k:if you paid	=;SX
k:if you pay	+OgC
k:if you please	KJ;d
k:if you refund	JCl*
k:if you renew	_OS?
k:if you subscri	;MaQ
k:if you we	@JH_
k:instalment	G>[V
k:instalment _ after	qD66
k:instalment _ amount	G?dD
k:instalment _ by	RaI?
k:instalment _ can	KLf:
k:instalment _ debit	mI=1
k:instalment _ from	HHh7
k:instalment _ if	VCa6
k:instalment _ itself	hK:@
k:instalment _ new	cJ=A
k:instalment _ not	PE:d
k:instalment _ paid	Da>P
k:instalment _ pay	Q=l1
k:instalment _ premium	;J^L
k:instalment _ year	<IR[
k:instalment _ you	gB[1
k:instalment already	.?cL
k:instalment amount	<DbI
k:instalment amount you	SN>Z
k:instalment apply	E<_H
k:instalment bill	Z:;W
k:instalment by	aIa<
k:instalment can	6FOe
k:instalment cancel	9Xp%
k:instalment cancel amount	K>g<
k:instalment day	cF3J
k:instalment debit	nGO*
k:instalment debit itself	cM?A
k:instalment debit month	eND;
k:instalment debit you	cM;G
k:instalment ends	r9H-
k:instalment from	pMB1
k:instalment from you	nNC1
k:instalment goeson	ABeE
k:instalment if	=F[O
k:instalment if pay	;Ll5
k:instalment leave	VN_=
k:instalment money	@:Nb
k:instalment money by	GN@d
k:instalment money month	?NFa
k:instalment money owed	UM;[
k:instalment month	PL8^
k:instalment new	>O]T
k:instalment not from	>Lf<
k:instalment not paid	Jb8S
k:instalment not you	@EWT
k:instalment notice	<b=C
k:instalment owed	G?Cd
k:instalment owed instalment	HKb@
k:instalment pay	1<r>
k:instalment pay you	HNg8
k:instalment please	>D^J
k:instalment please pay	?Dk:
k:instalment premium	CD=f
k:instalment received	#>s=
k:instalment received money	?IIY
k:instalment received pay	?NaB
k:instalment we	eG4N
k:instalment year	AEj;
k:instalment you	X=XB
k:instalment you new	cJ=A
k:instalment you pay	TH@W
k:instalment you we	dK]1
k:insurance	O@Ha
k:insurance _ already	WF_/
k:insurance _ amount	aEY0
k:insurance _ by	3Js1
k:insurance _ contract	@IaJ
k:insurance _ debit	fFR&
k:insurance _ ends	=LAf
k:insurance _ from	Id=?
k:insurance _ if	ADcG
k:insurance _ insurance	aFV>
k:insurance _ itself	?MCa
k:insurance _ money	8DeG
k:insurance _ must	Ra=W
k:insurance _ not	j,Y4
k:insurance _ owed	WAa9
k:insurance _ pay	[VL>
k:insurance _ please	KNp0
k:insurance _ premium	Ik>9
k:insurance _ refund	2EnA
k:insurance _ renew	:K:j
k:insurance _ send	aJBG
k:insurance _ tell	:FcF
k:insurance _ we	g=4K
k:insurance _ you	]>U@
k:insurance already	VF4a
k:insurance already we	ZK9T
k:insurance amount you	]FK>
k:insurance apply	G_=N
k:insurance apply premium	Ma<F
k:insurance before	?9aL
k:insurance bill	iMQ"
k:insurance bill you	<@dM
k:insurance by	i=R5
k:insurance by pay	bJM<
k:insurance by you	VHa:
k:insurance can refund	LNa@
k:insurance cancel	>^a2
k:insurance cancel from	Ke==
k:insurance cancel if	MLd<
k:insurance cancel pay	LDt)
k:insurance cancel premium	I_L=
k:insurance dated	@[_8
k:insurance dunning	@I[J
k:insurance ends	;FL]
k:insurance from	0^ON
k:insurance goeson	aNGH
k:insurance if renew	;K:i
k:insurance instalment	aICF
k:insurance itself	5FFi
k:insurance leave	<MCf
k:insurance money	C>|%
k:insurance money debit	aHS7
k:insurance money pay	FBbA
k:insurance money please	KNp0
k:insurance money you	[HW-
k:insurance not owed	EAbH
k:insurance not you	BHFa
k:insurance owed money	HOd=
k:insurance paid amount	^KS1
k:insurance paid by	@Nc?
k:insurance paid money	7LbD
k:insurance pay	_9]4
k:insurance pay already	[GM>
k:insurance pay not	QIX@
k:insurance pay we	_C;J
k:insurance pay you	VGX5
k:insurance please	ELg=
k:insurance please pay	ELg=
k:insurance premium	N_4J
k:insurance premium pay	Td:2
k:insurance price	YB:U
k:insurance refund	7AIc
k:insurance renew	;F6o
k:insurance send	HFaD
k:insurance tell	HN?a
k:insurance we paid	COd9
k:insurance we pay	aHEC
k:insurance year	U?FV
k:insurance year premium	ECaH
k:insurance you	T;LW
k:insurance you debit	QKZ:
k:insurance you insurance	aJ<I
k:insurance you not	b<HE
k:insurance you refund	3FfI
k:insurance you we	SDZ@
k:itself	b>PL
k:itself _ amount	ILi6
k:itself _ before	EJ@b
k:itself _ bill	^EL<
k:itself _ by	<MVV
k:itself _ debit	dK?@
k:itself _ ends	XN>]
k:itself _ money	@Hj<
k:itself _ paid	?Kh8
k:itself _ permit	gM9@
k:itself _ send	]IW2
k:itself _ tell	aNBF
k:itself _ we	8@Fa
k:itself _ year	ELcD
k:itself bill	BHb?
k:itself can	BMaC
k:itself debit amount	<Mh:
k:itself debit money	8In3
k:itself debit not	cJB;
k:itself debit we	=ABa
k:itself ends	dF=?
k:itself insurance	BL=b
k:itself money	SBl0
k:itself must	DJe:
k:itself not	7/mN
k:itself not pay	eD;?
k:itself not you	@GH]
k:itself owed	bMQ9
k:itself paid	gJ;@
k:itself pay	RAn"
k:itself pay bill	<IgB
k:itself pay permit	gM9@
k:itself please	_FM5
k:itself renew	aD7M
k:itself tell	eJ8E
k:last:after	>G1v
k:last:already	;B:w
k:last:amount	:S8l
k:last:apply	IJ@_
k:last:before	>7:z
k:last:bill	5S7s
k:last:born	27?v
k:last:by	=E>p
k:last:can	<T0p
k:last:cancel	/X+n
k:last:closed	&MLb
k:last:confirm	a<EL
k:last:contract	;:;r
k:last:cut	N1.u
k:last:dated	9K>o
k:last:day	?9Eq
k:last:debit	ZD3d
k:last:deliver	Q:1j
k:last:discount	G5=k
k:last:dunning	/1Wd
k:last:ends	AP6l
k:last:form	8=Gj
k:last:free	&R;e
k:last:from	J?0r
k:last:goeson	EM?e
k:last:guarantee	E<Ee
k:last:if	.N=q
k:last:instalment	2>>u
k:last:insurance	E;-z
k:last:itself	Y7;a
k:last:lateby	U1*k
k:last:leave	54Bt
k:last:money	:JYa
k:last:month	N?4p
k:last:must	RF5f
k:last:new	.S+x
k:last:not	/O<x
k:last:notice	D/Dn
k:last:offer	CZ'S
k:last:owed	0FQi
k:last:paid	Q6Cc
k:last:pay	JF@h
k:last:period	C7<p
k:last:permit	G:3n
k:last:please	@TC^
k:last:premium	%K@w
k:last:price	4UEa
k:last:received	F*7r
k:last:refund	HC.t
k:last:renew	NH5a
k:last:rent	B6Co
k:last:send	9U<f
k:last:starts	/I3t
k:last:subscri	9:"~
k:last:tell	HA;o
k:last:thanks	L7La
k:last:trial	%i"R
k:last:undefined	<I1z
k:last:unless	<AN]
k:last:valid	LZ8T
k:last:visit	<=&}
k:last:want	/3Gi
k:last:we	AR3m
k:last:week	%77z
k:last:within	%-Sj
k:last:year	A84~
k:last:you	FE8v
k:lateby	EAKb
k:lateby _ amount	XB^?
k:lateby _ before	@>RT
k:lateby _ bill	[@V:
k:lateby _ by	DJbB
k:lateby _ closed	FGn1
k:lateby _ cut	JL@a
k:lateby _ day	GHe<
k:lateby _ ends	=J>i
k:lateby _ from	V>GU
k:lateby _ if	TG9]
k:lateby _ money	<>x1
k:lateby _ not	?aSA
k:lateby _ owed	M?g;
k:lateby _ paid	JNb:
k:lateby _ pay	?>ZT
k:lateby _ received	.GZR
k:lateby _ rent	GHp0
k:lateby _ tell	GF@a
k:lateby _ we	Ui3<
k:lateby _ you	[Q-a
k:lateby amount	C:cD
k:lateby bill	V3_B
k:lateby bill money	=Bj@
k:lateby by	AL>g
k:lateby dated	=G=m
k:lateby day before	MOa@
k:lateby day pay	@F7n
k:lateby day you	_I[6
k:lateby debit	ZIU@
k:lateby ends	AHi6
k:lateby money	<d?G
k:lateby money you	?]HI
k:lateby month	BDgE
k:lateby month cancel	OMc>
k:lateby month rent	GHk5
k:lateby month you	NNAa
k:lateby owed	Wa)P
k:lateby owed before	GD?d
k:lateby owed send	LOe9
k:lateby pay	&8Oh
k:lateby pay closed	FIl4
k:lateby pay day	MO@a
k:lateby pay money	/F{)
k:lateby pay received	6H]J
k:lateby pay we	^L@G
k:lateby period	DBm3
k:lateby period pay	ECn1
k:lateby please	NKc=
k:lateby premium	QOZ>
k:lateby received	5GTZ
k:lateby rent	8An5
k:lateby tell	>:5m
k:lateby visit	>f>?
k:lateby we	XW6O
k:lateby within	IIc=
k:lateby year	;@Oa
k:lateby you	Y6FU
k:lateby you amount	IEa?
k:lateby you bill	[@Y3
k:leave	N=QW
k:leave _ bill	aGP=
k:leave _ by	bG];
k:leave _ day	FKc>
k:leave _ form	2HmC
k:leave _ not	<==i
k:leave _ pay	8Dt2
k:leave _ you	RAa6
k:leave form	eE@@
k:leave from	hFV+
k:leave from you	aKJ;
k:leave money	2@cP
k:leave money pay	KHi7
k:leave money you	8I_M
k:leave not	.GiT
k:leave not form	2HmC
k:leave pay	Ej5S
k:leave premium	=Bh:
k:leave we	7<iA
k:leave you	G?WR
k:money _ after	>JaL
k:money _ already	aH=I
k:money _ amount	[7SH
k:money _ apply	XLc9
k:money _ before	;FHd
k:money _ bill	Z?e2
k:money _ by	OH?d
k:money _ can	aD[<
k:money _ debit	fJO9
k:money _ discount	OH_=
k:money _ dunning	dd;3
k:money _ ends	eS3E
k:money _ from	bBS8
k:money _ goeson	<JSW
k:money _ guarantee	@LbI
k:money _ insurance	D??g
k:money _ itself	bNA@
k:money _ money	CDcG
k:money _ month	cBKA
k:money _ must	AJo4
k:money _ new	n>]&
k:money _ not	A^9]
k:money _ paid	HU0j
k:money _ permit	_H:G
k:money _ please	=;nE
k:money _ received	?E<i
k:money _ refund	ZOU>
k:money _ renew	aMKA
k:money _ send	IPd:
k:money _ tell	nA4=
k:money _ thanks	>NbB
k:money _ you	aLEC
k:money after	SB]<
k:money already	k5^'
k:money already amount	?<gD
k:money already money	DCaF
k:money already month	SIa2
k:money already paid	?N@d
k:money already you	kN;9
k:money amount	:?Mi
k:money amount after	:Md?
k:money amount money	X>WA
k:money amount owed	MZ+c
k:money amount pay	7FXV
k:money apply	6?gF
k:money before	Q<VL
k:money bill	3UQV
k:money bill money	Cc>A
k:money by owed	eMD=
k:money by we	GJa@
k:money can	WE:a
k:money cancel	<7_P
k:money closed	=AXP
k:money dated	DLDb
k:money debit	aK(U
k:money debit ends	nI?2
k:money debit money	:GaZ
k:money debit not	TG=R
k:money debit refund	IV[8
k:money deliver	<H8l
k:money deliver money	BM>c
k:money discount	>GUW
k:money dunning	AJ@e
k:money ends	]B:R
k:money ends you	mH?5
k:money form	BONa
k:money from	eBHB
k:money from we	aI?A
k:money from you	[F<P
k:money goeson	@I?d
k:money if	cD-Y
k:money if debit	YJ@N
k:money if not	LEBa
k:money if pay	EK=d
k:money if you	aJ9P
k:money instalment	OF@^
k:money insurance	I?>b
k:money insurance bill	aDDC
k:money lateby	:G@n
k:money lateby money	GICa
k:money lateby pay	GNDa
k:money leave	kDO2
k:money leave money	DEaB
k:money leave you	kH=:
k:money month	pNR.
k:money month lateby	ANFa
k:money month money	aOBC
k:money month not	>aDD
k:money month pay	<NaG
k:money month you	TM_7
k:money new	I3XY
k:money not	"uGI
k:money not debit	8PaL
k:money not dunning	LfC9
k:money not from	=Id>
k:money not if	LaCE
k:money not owed	I^@K
k:money not paid	D[,f
k:money not pay	0Ua>
k:money not you	/ab.
k:money owed	;JYU
k:money owed amount	HN?c
k:money owed by	EK1s
k:money owed debit	U_<A
k:money owed insurance	DMaD
k:money owed you	@KRX
k:money paid	EH8n
k:money paid money	AOFd
k:money paid pay	^NJ?
k:money pay amount	JNe=
k:money pay by	9FXQ
k:money pay lateby	JNCa
k:money pay not	Ha8N
k:money pay received	EL>a
k:money pay we	:I^H
k:money pay within	MNb?
k:money pay you	?EUU
k:money period	?KK[
k:money permit	^G;K
k:money permit you	bL@A
k:money please	6XZJ
k:money please send	HHi6
k:money please you	<]UC
k:money premium	>7fF
k:money premium apply	MMd=
k:money premium money	B<v*
k:money price	PI=_
k:money received	.CQe
k:money received thanks	>Oc@
k:money received you	?IcM
k:money refund	[:EP
k:money rent	-Ao5
k:money rent money	7Bm5
k:money send after	HNf;
k:money send owed	4I_H
k:money starts	7MGj
k:money subscri	>GCi
k:money tell	cN6G
k:money thanks	WBb6
k:money thanks you	>JAh
k:money visit	<@?f
k:money we	ad9>
k:money we from	bE<C
k:money we not	:HiC
k:money we pay	FLBa
k:money we you	gE?E
k:money week	_HW;
k:money week by	gL=:
k:money within	HI@a
k:money year	cDR<
k:money year debit	iI;9
k:money year you	ZNU7
k:money you	eCR=
k:money you amount	lE65
k:money you before	>ETS
k:money you bill	7Hn;
k:money you debit	b=W8
k:money you from	oN=0
k:money you if	^E<N
k:money you insurance	<M<i
k:money you money	3DJf
k:money you month	cL@>
k:money you must	ALk8
k:money you new	VBg1
k:money you not	DZ;Z
k:money you paid	_J<P
k:money you pay	F@h;
k:money you permit	fIB:
k:money you please	B=i>
k:money you tell	gB9F
k:month	R=Bg
k:month _ amount	]DP<
k:month _ before	aD;I
k:month _ by	^N@P
k:month _ can	GI=b
k:month _ cancel	LL:e
k:month _ contract	NO>b
k:month _ day	TM<a
k:month _ form	aKDB
k:month _ from	aJe3
k:month _ money	U@PL
k:month _ month	SI<Z
k:month _ not	S?YF
k:month _ owed	AEi<
k:month _ pay	T=b;
k:month _ price	QO_@
k:month after	HG<f
k:month apply	MMAa
k:month before	KD?e
k:month bill	3DZZ
k:month by	>KMc
k:month by owed	FNaF
k:month closed	F4Qb
k:month ends	CA3m
k:month from you	NJc;
k:month guarantee	X?RG
k:month if not	NN<d
k:month instalment	UI<a
k:month itself	dKY)
k:month lateby	^D9I
k:month money	F8XR
k:month money pay	WJc:
k:month money we	OMZ<
k:month new	cJ>G
k:month not	VH@W
k:month not debit	;GM]
k:month not if	DFaD
k:month not pay	dFGC
k:month not you	Sa:B
k:month notice	?HOY
k:month pay	5BiM
k:month pay debit	SLY5
k:month pay money	EJ8d
k:month please pay	CMcD
k:month price	@D@e
k:month rent	SHi2
k:month send	Q@A_
k:month subscri	8J[S
k:month tell	SI=Y
k:month we	[S>H
k:month we before	cEA>
k:month within	HEa?
k:month you amount	@Ne;
k:month you bill	ZHV@
k:month you form	^LH@
k:month you owed	GOb@
k:month you premium	]DQ?
k:must _ before	FIe?
k:must _ bill	>EWR
k:must _ by	=IQa
k:must _ debit	hF=<
k:must _ ends	KOf7
k:must _ instalment	KKh8
k:must _ money	?;eF
k:must _ not	e88]
k:must _ paid	>IYT
k:must _ pay	UIZ=
k:must _ please	CKb?
k:must _ premium	F@i:
k:must _ we	[G[=
k:must _ week	JLd>
k:must _ within	MJ>b
k:must _ year	9>[O
k:must _ you	:MRY
k:must amount pay	EMc>
k:must before not	aAY5
k:must by	@F5r
k:must lateby	WK@R
k:must money	G9MY
k:must not	]g2?
k:must not by	HKa@
k:must not paid	BLaA
k:must not pay	cU@7
k:must paid	<Hj?
k:must paid by	?J,x
k:must pay	GCbF
k:must pay bill	@Hk3
k:must pay by	BKh;
k:must pay money	@:x-
k:must pay not	i98K
k:must pay owed	XM>Z
k:must pay you	8URP
k:must received	JJFa
k:must tell	]EY?
k:must tell we	]MY9
k:must tell within	ML@a
k:must unless	CKc?
k:must unless please	CKc>
k:must we	5BKd
k:must within week	LMf<
k:must you	9=ZY
k:must you before	OMb?
k:must you pay	ECaG
k:must you premium	JFb@
k:new _ already	j@6D
k:new _ before	_G@M
k:new _ bill	=TZB
k:new _ can	@QE^
k:new _ debit	hC[-
k:new _ ends	gF;?
k:new _ from	K?QV
k:new _ goeson	:GYX
k:new _ if	KBj9
k:new _ instalment	SL>Z
k:new _ leave	lLG4
k:new _ money	S5YJ
k:new _ month	5D_H
k:new _ not	;h?M
k:new _ owed	L7YN
k:new _ pay	NUi+
k:new _ please	>aFT
k:new _ starts	dHI=
k:new _ tell	@COZ
k:new _ year	KGj5
k:new amount	H*q?
k:new amount money	:3o:
k:new amount pay	<<m6
k:new before	KLb=
k:new bill	Ecb*
k:new bill if	QE[@
k:new bill not	Gj7:
k:new bill you	0WfF
k:new dated	9:aH
k:new debit	~<'"
k:new debit money	fOF9
k:new ends	aC_:
k:new from	JFd=
k:new goeson	ADBa
k:new if	QB;a
k:new instalment	Y?YD
k:new instalment money	WK=Y
k:new instalment pay	<JdF
k:new money	a+QG
k:new money leave	cLK<
k:new month	.DVa
k:new not	2MUZ
k:new not pay	5^X:
k:new owed	a@a1
k:new owed starts	]JL<
k:new pay	:2Kf
k:new pay money	?@UZ
k:new pay owed	BI@e
k:new period	4FaR
k:new permit	7GDg
k:new premium	bAU>
k:new premium debit	SJY=
k:new price	c?6E
k:new price from	=D>f
k:new refund	fA>>
k:new renew	bM?B
k:new tell	KDa@
k:new visit	2W8a
k:new visit you	=C@f
k:new we	>[@Y
k:new year	;?Ig
k:new year money	QL@]
k:new you tell	@ETT
k:not	9XZR
k:not _ already	+KdH
k:not _ amount	cAX3
k:not _ before	J2aP
k:not _ bill	6PaE
k:not _ by	"<fY
k:not _ can	@;fC
k:not _ cancel	C6hL
k:not _ contract	JL>d
k:not _ cut	DI=c
k:not _ dated	<>eA
k:not _ day	G?ZN
k:not _ debit	U*a@
k:not _ discount	EAeC
k:not _ dunning	=BRV
k:not _ ends	TaCC
k:not _ from	3EaU
k:not _ goeson	FHaA
k:not _ guarantee	*hH;
k:not _ if	J8WW
k:not _ instalment	RWj&
k:not _ insurance	O7i/
k:not _ itself	a5DU
k:not _ lateby	26gG
k:not _ leave	<JYX
k:not _ month	8:lA
k:not _ must	RbI:
k:not _ new	1bIT
k:not _ not	PQ>Z
k:not _ notice	Sc?E
k:not _ owed	CcJC
k:not _ paid	8<ZT
k:not _ pay	LaY4
k:not _ period	0DgE
k:not _ permit	2AcW
k:not _ please	1It5
k:not _ premium	.4~,
k:not _ price	Aac,
k:not _ received	@:De
k:not _ refund	E6Gb
k:not _ renew	D?Aa
k:not _ rent	5<lA
k:not _ starts	MGg6
k:not _ subscri	A9kC
k:not _ tell	FM=d
k:not _ valid	B8[S
k:not _ visit	NbJ9
k:not _ within	:Al<
k:not _ year	AT]@
k:not _ you	>LiB
k:not after	b@BM
k:not already	B=RZ
k:not amount	GfO<
k:not amount debit	hG9D
k:not amount owed	El@4
k:not amount pay	^UL8
k:not amount you	:=^Q
k:not apply	W]8N
k:not apply money	V=a8
k:not apply pay	Dm8?
k:not before	K<O[
k:not before we	FDd>
k:not before you	UVW+
k:not bill	1rR-
k:not bill already	76m=
k:not bill if	HaDE
k:not bill not	LE=_
k:not bill pay	<R^>
k:not bill we	GFc=
k:not bill year	1Cq4
k:not bill you	Y^F.
k:not by	3.aZ
k:not by day	KNa@
k:not by pay	JBd<
k:not by we	HGDa
k:not by you	IEg<
k:not can	(.aZ
k:not can cancel	I5l:
k:not can pay	HMaB
k:not can you	@GOX
k:not cancel	A"mX
k:not cancel money	NHc>
k:not cancel owed	MDcA
k:not cancel premium	MGj4
k:not cancel you	I?NX
k:not closed	Hi3O
k:not confirm	?>dF
k:not contract	1jK?
k:not contract cancel	LaBJ
k:not cut	V6RO
k:not cut not	F=SV
k:not cut pay	EBj5
k:not dated	BZ?X
k:not day	@AL^
k:not debit	"T~<
k:not debit amount	@Hh@
k:not debit before	LLn1
k:not debit bill	??Q[
k:not debit can	HJl5
k:not debit guarantee	Hl8,
k:not debit itself	V9HV
k:not debit money	<=ZZ
k:not debit not	=XSG
k:not debit pay	;6N]
k:not debit please	FEaE
k:not debit tell	7?jF
k:not debit we	<IYP
k:not debit you	1W]B
k:not deliver	Ia?C
k:not discount	B:eF
k:not dunning	D[9M
k:not ends	2<Bl
k:not form	95Ua
k:not form bill	@DfD
k:not form valid	H=QW
k:not form we	MJh7
k:not free	LF?]
k:not from	@6gF
k:not from new	=Ig6
k:not from pay	9>aQ
k:not from please	IMl4
k:not from you	;@fC
k:not goeson debit	aL?O
k:not goeson dunning	JI?a
k:not goeson money	Gd?<
k:not goeson you	7TUN
k:not guarantee	)=gL
k:not guarantee you	BJf9
k:not if	)_UJ
k:not if already	E^S7
k:not if bill	L@aA
k:not if cancel	H8r*
k:not if debit	38aY
k:not if discount	EAeC
k:not if must	LWZ9
k:not if not	>X^7
k:not if pay	=_KI
k:not if refund	L>@c
k:not if you	4i@N
k:not instalment	72o9
k:not instalment pay	;=o5
k:not insurance	"HlG
k:not insurance by	3DgD
k:not insurance pay	@Fh7
k:not itself	"7a_
k:not itself debit	'DhQ
k:not lateby	?L]I
k:not lateby rent	B?g=
k:not leave	>B?e
k:not money	0^m.
k:not money pay	C9eC
k:not money you	W<g2
k:not month	<?XX
k:not must	fV9=
k:not must not	NaI@
k:not must pay	cY9A
k:not must tell	eMA:
k:not new	7:Lf
k:not notice	^2N]
k:not owed	J~.6
k:not owed dated	DIl4
k:not owed pay	ZZ;M
k:not owed please	GMd=
k:not owed you	UG:]
k:not paid	";|G
k:not paid by	HI6k
k:not paid not	GF?a
k:not paid we	DBaD
k:not paid you	>GAf
k:not pay	hl4-
k:not pay amount	n=@B
k:not pay before	==TW
k:not pay by	,7lI
k:not pay day	DHb@
k:not pay debit	~4',
k:not pay from	-IlI
k:not pay if	N==b
k:not pay instalment	AGg9
k:not pay itself	gH<C
k:not pay lateby	;>i;
k:not pay money	:<RZ
k:not pay month	=>j9
k:not pay must	Z_1D
k:not pay not	Y<3g
k:not pay owed	Xb<F
k:not pay please	ALaD
k:not pay premium	HGe=
k:not pay rent	:IcF
k:not pay we	gD>J
k:not pay within	DEj8
k:not pay you	F?^M
k:not please	79jO
k:not please pay	9A~"
k:not please send	KLf:
k:not premium	5w*E
k:not premium owed	Gq4.
k:not premium you	>CcD
k:not price	RgM0
k:not price before	Y?]4
k:not received	)LcL
k:not received amount	GLa>
k:not received month	KKf:
k:not received new	Hc?=
k:not received pay	H@KZ
k:not received you	1;^P
k:not refund	A%Yc
k:not refund cancel	I<l)
k:not refund you	HAf<
k:not renew by	>JTS
k:not renew you	>LcD
k:not rent	Q=a1
k:not send	W1WL
k:not send not	?8q0
k:not send owed	CId?
k:not send pay	jF/U
k:not send we	aKB>
k:not send you	a:e*
k:not subscri	G9dN
k:not subscri you	J?dB
k:not tell	H+_W
k:not tell if	@:]V
k:not tell you	HHg9
k:not valid bill	Jh8>
k:not valid leave	GJZ?
k:not valid pay	]a:*
k:not valid you	A]<T
k:not visit	MQa>
k:not visit money	ICc<
k:not want you	LMh:
k:not we	>POY
k:not we bill	AcS4
k:not we money	<Dg>
k:not we must	MdI5
k:not we not	:[DR
k:not we pay	?<_L
k:not we tell	L^>K
k:not we you	M6aF
k:not within	B>Cd
k:not year	L^>W
k:not year bill	>lD6
k:not year we	<Hi8
k:not you amount	N?c>
k:not you before	>>YP
k:not you bill	?7]Z
k:not you cancel	MF?a
k:not you cut	EK@a
k:not you day	BHi9
k:not you debit	ACbI
k:not you ends	Fc=I
k:not you instalment	EBj9
k:not you insurance	^7T<
k:not you money	aX7N
k:not you must	E=h?
k:not you new	?APa
k:not you owed	;9ZV
k:not you pay	P]U1
k:not you permit	<H]T
k:not you please	;DeK
k:not you premium	29z1
k:not you tell	9aPQ
k:not you we	]PS5
k:not you within	<Hh7
k:not you year	Kb8R
k:notice	?FEe
k:notice _ amount	HDaE
k:notice _ bill	9DdH
k:notice _ money	fF;<
k:notice _ not	IU:[
k:notice _ pay	B^?M
k:notice by	AdY6
k:notice cancel	J[4a
k:notice debit	b=O2
k:notice from	KLBa
k:notice month	CH;e
k:notice not	CX>V
k:notice owed	=Pd<
k:notice we	LMb<
k:notice year	AaED
k:notice you	>UNU
k:notice you pay	B_@I
k:offer	0aAQ
k:offer _ money	EDaC
k:offer _ not	Bc>E
k:offer not	FaC;
k:offer pay	5An2
k:offer price	Ba>N
k:offer you	Da:O
k:owed _ after	QKb>
k:owed _ amount	M8RV
k:owed _ bill	M,^T
k:owed _ by	6GSZ
k:owed _ can	HE;g
k:owed _ cancel	KHAa
k:owed _ cut	=?j7
k:owed _ dated	]EY@
k:owed _ dunning	]M=P
k:owed _ form	7Jh?
k:owed _ from	bI<L
k:owed _ goeson	J@aB
k:owed _ if	LaK;
k:owed _ instalment	<LZT
k:owed _ insurance	F>h7
k:owed _ lateby	EKbA
k:owed _ money	X4UI
k:owed _ owed	MEdA
k:owed _ pay	WM=W
k:owed _ refund	a?[1
k:owed _ send	[^;D
k:owed _ tell	>KiA
k:owed _ thanks	>IN[
k:owed _ year	U=_>
k:owed _ you	PIa@
k:owed already	VK?[
k:owed amount	D:ZT
k:owed amount money	a)RA
k:owed amount pay	GN?d
k:owed before	>?RX
k:owed bill	)*mQ
k:owed bill money	@GaO
k:owed by	<D[S
k:owed by money	LM9h
k:owed can	T7a=
k:owed cancel	5?mB
k:owed cancel by	LNa?
k:owed cancel owed	LGm/
k:owed cancel please	CFfD
k:owed dated	bGEI
k:owed dated not	@I]H
k:owed day	DG>g
k:owed debit	SFi"
k:owed debit you	XNQ>
k:owed discount	:Iq0
k:owed discount money	=Kl5
k:owed discount you	FKa?
k:owed ends	_:RF
k:owed form	DNdA
k:owed free	DC:e
k:owed goeson	M7e;
k:owed guarantee	AMdB
k:owed if	L9aK
k:owed instalment	R?[E
k:owed insurance	eJa4
k:owed insurance money	EMr/
k:owed itself	kG9<
k:owed money	^;KN
k:owed money must	GNaA
k:owed money owed	DJ7j
k:owed money paid	bMH<
k:owed money pay	ENBd
k:owed money refund	UGW:
k:owed money send	bL@@
k:owed month	WJ<[
k:owed new	aI;J
k:owed not	VX=Q
k:owed not ends	LIaE
k:owed not goeson	J@aB
k:owed not must	bMAA
k:owed not pay	lS9/
k:owed not year	KKc;
k:owed not you	EZV8
k:owed notice	GG?c
k:owed paid	@Bf;
k:owed pay	Y7PJ
k:owed pay money	lH0V
k:owed pay we	?NaE
k:owed please not	kD89
k:owed please you	GMd=
k:owed premium	M9_J
k:owed premium money	:EYP
k:owed price	@DaG
k:owed received	@NH]
k:owed refund	DFj;
k:owed refund debit	HNaA
k:owed rent	@HbE
k:owed send owed	@Kt+
k:owed tell	;Ln8
k:owed tell we	HLi6
k:owed unless	=McC
k:owed visit	EEb>
k:owed we amount	8NhA
k:owed we bill	D9bN
k:owed we money	CG7i
k:owed we not	E=VW
k:owed we pay	9OfH
k:owed we please	SJ8d
k:owed week	LM_@
k:owed within	JJ6j
k:owed year	@>>j
k:owed you	aa9E
k:owed you amount	d:6X
k:owed you debit	@aS7
k:owed you from	aICG
k:owed you insurance	<?dB
k:owed you money	3H[U
k:owed you not	<EWZ
k:owed you tell	AMaK
k:owed you we	aT=<
k:owed you year	W=Z?
k:paid	g5LL
k:paid _ already	aNCF
k:paid _ amount	UU=R
k:paid _ bill	@JaE
k:paid _ by	]M=K
k:paid _ can	_JZ:
k:paid _ day	@aT9
k:paid _ dunning	>LZT
k:paid _ ends	DMAa
k:paid _ money	=H[T
k:paid _ must	>Ig>
k:paid _ not	n:0J
k:paid _ owed	X<a5
k:paid _ pay	KDl2
k:paid _ permit	dMH;
k:paid _ please	c<S=
k:paid _ refund	fJO:
k:paid _ subscri	]JT=
k:paid _ tell	?BGa
k:paid _ thanks	JM9i
k:paid _ unless	ZI?V
k:paid _ year	YC>Z
k:paid _ you	K?x.
k:paid already	V=PJ
k:paid amount	SIa3
k:paid amount money	GO@a
k:paid amount you	IMc;
k:paid bill	F5gF
k:paid bill please	ICaI
k:paid bill you	OKa?
k:paid by	g@@H
k:paid by day	JJd;
k:paid by permit	dMH;
k:paid can	HAfB
k:paid can you	HAfB
k:paid cut	^Aa0
k:paid debit	qD1B
k:paid debit already	aNCF
k:paid debit you	QLY=
k:paid from	l6Q%
k:paid from you	9Mo3
k:paid goeson	eF=;
k:paid insurance	WD3P
k:paid itself	[L^7
k:paid lateby please	NKd<
k:paid money	"<ja
k:paid money pay	7Mm5
k:paid money you	9Mr3
k:paid not	c9;Y
k:paid not owed	Y>X2
k:paid owed	:Jn0
k:paid pay	dCW1
k:paid please	z<;3
k:paid please owed	JJi7
k:paid premium	8J[[
k:paid price	FJAa
k:paid tell	a4RC
k:paid thanks	~@3-
k:paid we	=An:
k:paid we you	CAp1
k:paid year	WFa8
k:paid you	aIM=
k:paid you bill	@JaE
k:paid you insurance	UA5Y
k:paid you money	KGd;
k:paid you must	CJaC
k:paid you not	g@>8
k:paid you subscri	]JT=
k:pay _ after	aCT8
k:pay _ already	V9a9
k:pay _ amount	bHR>
k:pay _ apply	b[A:
k:pay _ before	L<MY
k:pay _ bill	G>gD
k:pay _ by	6GPb
k:pay _ can	%AuA
k:pay _ cancel	28mA
k:pay _ closed	?>aK
k:pay _ contract	VHc8
k:pay _ cut	GK9g
k:pay _ dated	7GjC
k:pay _ day	?GjA
k:pay _ debit	HCaH
k:pay _ deliver	=LOY
k:pay _ discount	DM9j
k:pay _ dunning	2h<O
k:pay _ ends	gDAC
k:pay _ form	JHm2
k:pay _ from	HEaF
k:pay _ goeson	?JYO
k:pay _ if	AEh@
k:pay _ instalment	>=_O
k:pay _ insurance	^=SC
k:pay _ leave	_J?W
k:pay _ money	=;eN
k:pay _ month	UOa6
k:pay _ must	W@MP
k:pay _ new	.^eB
k:pay _ notice	HGcA
k:pay _ offer	FKc<
k:pay _ owed	JOa>
k:pay _ pay	A=jF
k:pay _ period	aBL<
k:pay _ permit	WE^1
k:pay _ please	CDiD
k:pay _ premium	G<^L
k:pay _ price	>=aJ
k:pay _ received	^:i&
k:pay _ refund	(?lF
k:pay _ rent	RAa7
k:pay _ send	JMe;
k:pay _ subscri	<AM_
k:pay _ tell	_<T@
k:pay _ thanks	PDe-
k:pay _ unless	GJaC
k:pay _ visit	<AZW
k:pay _ we	@PRX
k:pay _ week	8J_F
k:pay _ you	U?c<
k:pay after	9Ai@
k:pay after not	EDc=
k:pay already	]^P/
k:pay already pay	:7o4
k:pay amount	a8SH
k:pay amount already	aF=J
k:pay amount by	EG3o
k:pay amount debit	W@MN
k:pay amount itself	cL>L
k:pay amount owed	RM]?
k:pay amount you	OFa;
k:pay apply	8Wa:
k:pay before	.@Zb
k:pay before money	IM)u
k:pay before we	KK@_
k:pay before you	5?hF
k:pay bill	X6UL
k:pay bill by	HJf>
k:pay bill debit	dL@J
k:pay bill not	9E~"
k:pay bill pay	JIc@
k:pay bill you	q>87
k:pay by after	:JcF
k:pay by can	CJd>
k:pay by day	?Ij7
k:pay by discount	GM6k
k:pay by insurance	EMa@
k:pay by month	hNC6
k:pay by pay	:LRX
k:pay by refund	GLc>
k:pay by tell	?J[J
k:pay by we	JK6l
k:pay can	F?K]
k:pay can by	JO>a
k:pay can from	IL=b
k:pay can you	EAl7
k:pay cancel	;DZQ
k:pay contract	X6a>
k:pay day	/FU]
k:pay day dated	FK@b
k:pay debit	s;F:
k:pay debit can	:DXX
k:pay debit cancel	?Gf?
k:pay debit from	:NeG
k:pay debit itself	lL9E
k:pay debit money	c,O7
k:pay debit not	;;aN
k:pay debit pay	@Ir4
k:pay debit send	hD6K
k:pay debit we	:FjE
k:pay deliver	<Bj5
k:pay dunning	AK;c
k:pay ends	j;F?
k:pay form	ND;b
k:pay from	1BoI
k:pay from you	S>VG
k:pay goeson	T=SH
k:pay goeson money	WFT8
k:pay goeson you	9KUV
k:pay guarantee	cB>A
k:pay if	R6bB
k:pay if cancel	:=[P
k:pay if debit	oK4H
k:pay if tell	JNc;
k:pay instalment	)>hP
k:pay instalment money	6JfA
k:pay instalment you	AGg9
k:pay insurance	i@H9
k:pay insurance you	ZK>Q
k:pay itself	rFO"
k:pay itself debit	gJI2
k:pay itself pay	aM3]
k:pay lateby	.CTe
k:pay lateby month	@Dg=
k:pay money	Z:_<
k:pay money after	OKX>
k:pay money closed	BKm2
k:pay money leave	iOH6
k:pay money month	2LYZ
k:pay money not	<E=h
k:pay money owed	;J?g
k:pay money pay	aN6Y
k:pay money received	:HRY
k:pay money thanks	6Ko1
k:pay month	W>a5
k:pay month you	?NcA
k:pay new	UWa-
k:pay new amount	CAbG
k:pay new instalment	RNa?
k:pay not	;Ct<
k:pay not already	B?d<
k:pay not apply	F^J@
k:pay not before	a><Z
k:pay not by	GK<f
k:pay not can	+D_L
k:pay not debit	+A~'
k:pay not from	cJ9O
k:pay not itself	4Mm>
k:pay not money	8Fx*
k:pay not must	aBCF
k:pay not owed	?aR7
k:pay not pay	^B7_
k:pay not received	9Cr0
k:pay not send	EIaB
k:pay not we	9bU>
k:pay not you	P]I9
k:pay notice	Aa@R
k:pay owed by	DFf<
k:pay owed dated	BJAh
k:pay owed debit	:Mk>
k:pay owed money	:K7t
k:pay owed month	_N>J
k:pay owed premium	EAk5
k:pay owed within	MJ<e
k:pay paid	sHE(
k:pay period	Q?d5
k:pay permit	lC?2
k:pay please	M6aG
k:pay please by	?HL[
k:pay please not	[>CT
k:pay premium	KXY=
k:pay premium money	>FdC
k:pay premium pay	R?@a
k:pay price	9>j8
k:pay received	U6d8
k:pay received amount	cMH=
k:pay received money	9@dL
k:pay received please	9FaP
k:pay refund	;AXT
k:pay refund from	GJc>
k:pay rent	'DoG
k:pay send	DVa7
k:pay subscri	D<aO
k:pay subscri by	JNb?
k:pay tell	D0q8
k:pay tell you	D>[J
k:pay thanks	D>bB
k:pay unless	>McF
k:pay unless you	?Od@
k:pay valid	c:@Q
k:pay we	]?QI
k:pay we after	EOaC
k:pay we amount	_DP<
k:pay we bill	[JN?
k:pay we by	=LCc
k:pay we money	>IAc
k:pay we new	>XI[
k:pay we not	a@N=
k:pay we please	XDa0
k:pay we received	7Ht-
k:pay we send	DFbA
k:pay we you	L?]D
k:pay within	PDl8
k:pay within apply	gJ4B
k:pay within bill	OO?a
k:pay within day	CGeC
k:pay within week	HM>e
k:pay year	f9U3
k:pay year we	eK@<
k:pay year you	9?k9
k:pay you	R>aN
k:pay you already	SFY2
k:pay you before	KMk3
k:pay you bill	I@bD
k:pay you can	@MUQ
k:pay you dated	BKh<
k:pay you debit	>>TV
k:pay you ends	bK?M
k:pay you from	AIfB
k:pay you if	SJa;
k:pay you insurance	f<EI
k:pay you money	*HaT
k:pay you month	4IhD
k:pay you new	5aa9
k:pay you not	aV1Y
k:pay you pay	6=fN
k:pay you period	bCO0
k:pay you permit	TEW9
k:pay you please	;EdL
k:pay you premium	F@XR
k:pay you received	l@;7
k:pay you refund	0?YU
k:pay you send	9Bt7
k:pay you tell	a<EK
k:period	F<Gi
k:period _ already	>CIe
k:period _ amount	SHa>
k:period _ debit	aJ[3
k:period _ if	WX6Q
k:period _ money	ADCb
k:period _ not	DHc@
k:period _ owed	B<TU
k:period _ pay	BDg;
k:period _ year	GHAa
k:period _ you	;WN[
k:period amount	H?SW
k:period apply	GGaC
k:period bill	>@Ah
k:period by	CHBh
k:period from	aC<G
k:period insurance	WJ?T
k:period money	VA/b
k:period not if	XY7O
k:period owed	DMIa
k:period pay	5Gm;
k:period please	9KfB
k:period send	EHaB
k:period you	[9QJ
k:period you pay	SIa?
k:permit	P@7e
k:permit _ money	:BcE
k:permit _ not	;Vg5
k:permit _ owed	DIa?
k:permit _ premium	BD?c
k:permit _ you	OFf9
k:permit debit	XDd.
k:permit debit not	FFi2
k:permit ends	=>eI
k:permit ends money	=Eg9
k:permit from	7EeK
k:permit from you	;Gi=
k:permit money	ja)6
k:permit not	;?WZ
k:permit premium	>AZT
k:permit you	R>[D
k:please	@MaT
k:please _ amount	,=eQ
k:please _ before	XD:Z
k:please _ bill	JX^2
k:please _ by	AHDk
k:please _ can	ZLT=
k:please _ ends	EJe>
k:please _ form	]JL=
k:please _ from	CGcF
k:please _ guarantee	DAbB
k:please _ money	YCX=
k:please _ new	IV]9
k:please _ not	R^6O
k:please _ owed	YPY6
k:please _ permit	FIh4
k:please _ premium	9JfE
k:please _ refund	<>VQ
k:please _ send	aQQ4
k:please _ we	>ca0
k:please _ within	<A<o
k:please _ year	@@L[
k:please _ you	>NYQ
k:please amount	O2bC
k:please amount pay	>@i7
k:please amount you	?EaG
k:please before	>A[Q
k:please bill	Kd?K
k:please bill guarantee	DAbB
k:please bill pay	BJaH
k:please bill you	bC6^
k:please by	=DXW
k:please cancel	HHg:
k:please form	FJaH
k:please form send	HKg<
k:please goeson	KHg@
k:please itself	=LUU
k:please lateby	;GCi
k:please leave	AHJb
k:please money	G8v.
k:please money by	KMCb
k:please money pay	?NbG
k:please new	0Qo2
k:please not	lZ+?
k:please not amount	;CZY
k:please not owed	IDaF
k:please not pay	qW/1
k:please not send	hA?B
k:please not tell	W@SK
k:please not we	Gf8D
k:please not you	C^U1
k:please notice	HBm?
k:please owed	CDbB
k:please pay	9AgV
k:please pay amount	=EM_
k:please pay before	DKAd
k:please pay bill	GDe?
k:please pay by	CHKa
k:please pay form	aJB@
k:please pay new	KCaB
k:please pay not	Gb>?
k:please pay we	8El>
k:please pay within	JF9k
k:please pay you	>ORY
k:please send	89w8
k:please send money	JLaA
k:please send pay	BHaJ
k:please we	9^YE
k:please we amount	@IXS
k:please we bill	GZX;
k:please we send	H[V>
k:please we you	;DbH
k:please within	HG/k
k:please year we	HMc?
k:please you	?SQU
k:please you amount	?Gj9
k:please you before	bFE?
k:please you bill	9S_?
k:please you pay	3?S]
k:please you refund	@>OU
k:please you send	G^?I
k:please you we	Qaa'
k:premium _ after	JI?d
k:premium _ already	U[T/
k:premium _ before	HFaD
k:premium _ bill	K7dF
k:premium _ by	D?dC
k:premium _ can	?E;j
k:premium _ cancel	D^V8
k:premium _ contract	^a6A
k:premium _ day	[MV=
k:premium _ debit	fCR:
k:premium _ ends	AIEa
k:premium _ from	L6_B
k:premium _ if	ESb7
k:premium _ insurance	]?7P
k:premium _ money	GW_:
k:premium _ month	gEV+
k:premium _ new	KaE?
k:premium _ not	S@NU
k:premium _ owed	Rg:D
k:premium _ pay	>6~"
k:premium _ please	LUa.
k:premium _ refund	=Hf?
k:premium _ send	E];V
k:premium _ tell	SX6T
k:premium _ we	c=Y7
k:premium _ year	aAX?
k:premium _ you	o9L7
k:premium after	?>Ma
k:premium already	??dL
k:premium already money	:I_N
k:premium amount	8nH>
k:premium amount money	B^Z4
k:premium apply	Z>LR
k:premium before	>CbF
k:premium bill	gGC@
k:premium bill tell	[[@@
k:premium by	7SJY
k:premium by owed	FKe9
k:premium can	F@h;
k:premium cancel	Go@/
k:premium debit	k?O,
k:premium ends	c[:7
k:premium ends you	Y]=>
k:premium from	j:^"
k:premium from you	cFT.
k:premium if	[Bc+
k:premium if pay	BKaC
k:premium instalment	8JAj
k:premium insurance	G;P[
k:premium itself	BEe9
k:premium money	8LN^
k:premium money by	GJaA
k:premium money debit	kJA6
k:premium money ends	:L<j
k:premium money month	eN<B
k:premium money not	>6Ie
k:premium money owed	@=Pa
k:premium money pay	aJa/
k:premium month	S?WJ
k:premium new	aK?E
k:premium not	7dTC
k:premium not bill	J>f:
k:premium not debit	@De=
k:premium not from	:AeE
k:premium not if	Ga?P
k:premium not owed	_o%5
k:premium not paid	IH>b
k:premium not pay	@6_S
k:premium not we	MLi7
k:premium not you	59ZX
k:premium notice	=GaO
k:premium paid	P<aG
k:premium paid you	a=EB
k:premium pay already	X]?=
k:premium pay money	F:QW
k:premium pay we	]LR;
k:premium pay you	IG?a
k:premium period	F?TW
k:premium price	;AUV
k:premium received	7I_X
k:premium refund	];JL
k:premium subscri	Ra;9
k:premium tell	R_=?
k:premium tell from	aKAD
k:premium we debit	?LH_
k:premium we not	ZFR=
k:premium we send	E]H>
k:premium year	MiCA
k:premium year money	V2PP
k:premium year please	=aJ;
k:premium you	{;L"
k:premium you from	G@a:
k:premium you month	bL?A
k:premium you not	gC?5
k:premium you pay	<Dh>
k:premium you we	iM8D
k:price _ apply	LIb>
k:price _ before	?B]L
k:price _ bill	RiI/
k:price _ by	RG:a
k:price _ can	EDi6
k:price _ dunning	d=G=
k:price _ from	dJF<
k:price _ money	)7Sa
k:price _ month	aL<P
k:price _ pay	RbS7
k:price _ subscri	DH@b
k:price _ tell	@bL;
k:price _ within	@BaL
k:price _ year	>F^P
k:price _ you	U5UK
k:price after	ILb>
k:price amount	)2Ml
k:price amount money	EF?e
k:price before	k2O1
k:price before you	:E_M
k:price bill	4HZU
k:price by	h6V8
k:price debit	_G_5
k:price debit money	@Jb?
k:price discount	FI<c
k:price from	:CLb
k:price from you	;DLa
k:price if you	MLa?
k:price money	K,6m
k:price money month	_M>L
k:price money you	WI_>
k:price month	FDaA
k:price not	.kY/
k:price not bill	Dn4:
k:price not pay	<n08
k:price owed	1>Gf
k:price paid	BFm3
k:price pay	w9?-
k:price rent	JA_9
k:price year	RBa=
k:price you money	>AG_
k:price you pay	=8g>
k:price you subscri	DH@b
k:received	Q@PR
k:received _ already	9FS^
k:received _ amount	[Hf#
k:received _ bill	;^LF
k:received _ by	VH=]
k:received _ can	HEh7
k:received _ cancel	?CZQ
k:received _ dated	FIaC
k:received _ ends	DJd<
k:received _ insurance	5DHh
k:received _ lateby	BKe?
k:received _ money	b=HF
k:received _ month	AJaI
k:received _ new	:VaM
k:received _ owed	BEl2
k:received _ pay	Q2a?
k:received _ please	HKb>
k:received _ send	4l<9
k:received _ thanks	WDg-
k:received _ we	CBFa
k:received _ you	,RXR
k:received after	E8SX
k:received amount	h(k"
k:received amount money	bIN;
k:received amount owed	DKc;
k:received before	MNb?
k:received bill	bPQ7
k:received by pay	8M9i
k:received by premium	IdV0
k:received day	;B=e
k:received discount	ELaB
k:received ends	WL]=
k:received from	F?VT
k:received from pay	ND[8
k:received lateby	:DcM
k:received money	WK@Q
k:received money amount	_Kc"
k:received money thanks	bF=A
k:received new	@s/8
k:received new bill	Ig7C
k:received not	4XQP
k:received owed	FC@a
k:received pay	K-eF
k:received pay money	HOe=
k:received pay you	@BLa
k:received please	3BeL
k:received please pay	DHd8
k:received premium	D]U;
k:received refund	L]O>
k:received tell	j6=A
k:received thanks	g=O3
k:received thanks you	4HfE
k:received we	N]N?
k:received within	FJAb
k:received you	EDl9
k:received you not	PS]7
k:received you owed	IHc8
k:received you pay	_7[5
k:received you please	HKb>
k:received you send	<_=Y
k:refund	;[e9
k:refund _ after	>Gf?
k:refund _ already	>A_R
k:refund _ amount	T]D;
k:refund _ apply	H=h=
k:refund _ bill	WLY3
k:refund _ by	C;f?
k:refund _ can	<cL?
k:refund _ contract	DHd>
k:refund _ dated	N_@P
k:refund _ day	@CaH
k:refund _ from	=<n3
k:refund _ insurance	@@m9
k:refund _ lateby	GJc>
k:refund _ money	6ch"
k:refund _ new	>Di>
k:refund _ not	ODh,
k:refund _ owed	=;eG
k:refund _ paid	GJh9
k:refund _ pay	MW_/
k:refund _ permit	MaT<
k:refund _ please	@S_>
k:refund _ premium	BEr2
k:refund _ received	[CL>
k:refund _ subscri	XIa4
k:refund _ we	V.WG
k:refund _ you	:Go;
k:refund after	CAm4
k:refund after you	IFe8
k:refund already	?Hq1
k:refund amount	Yd<:
k:refund amount bill	BaEA
k:refund amount you	XaE<
k:refund apply	I<i2
k:refund apply money	LLa?
k:refund bill	PqC(
k:refund bill amount	HaBC
k:refund bill apply	K@aG
k:refund bill money	9_Z0
k:refund by	1RiA
k:refund cancel	F@k(
k:refund cancel you	Je;G
k:refund contract	BGj7
k:refund day	MJa=
k:refund debit	-m6W
k:refund debit you	GKaD
k:refund from	QEa:
k:refund from lateby	GJc>
k:refund insurance	XC]:
k:refund leave	:Hk7
k:refund money	&Wv-
k:refund money apply	KGa?
k:refund money from	BBi:
k:refund money pay	>?u0
k:refund money we	97jB
k:refund money week	aL<I
k:refund money you	J<l4
k:refund new	:3r4
k:refund new money	F6n=
k:refund not	2ZVH
k:refund not money	B<q2
k:refund not pay	?lC/
k:refund not you	F?:g
k:refund owed	GbE6
k:refund owed money	IcA7
k:refund paid	@J]I
k:refund pay	M/e=
k:refund pay money	@BfC
k:refund pay you	3@o:
k:refund please	H@m4
k:refund please pay	KGd?
k:refund received	>El2
k:refund received you	AIf:
k:refund send	JHa:
k:refund tell	E>JY
k:refund we	;An<
k:refund within	KEg8
k:refund you	NPz"
k:refund you after	>Gf?
k:refund you bill	EUY9
k:refund you by	H<i8
k:refund you insurance	;Al>
k:refund you not	J5f9
k:refund you permit	MaT<
k:refund you premium	FJcC
k:refund you received	[CL>
k:refund you we	b?G6
k:renew	e>:T
k:renew _ bill	aK8a
k:renew _ by	=>bA
k:renew _ cancel	VD>a
k:renew _ debit	WHT<
k:renew _ money	lF5A
k:renew _ not	RAh9
k:renew _ pay	d?V+
k:renew _ permit	?Lf<
k:renew _ subscri	WE];
k:renew _ you	m?<<
k:renew before	>F[R
k:renew bill	>>Cb
k:renew if	cL>K
k:renew itself	cFQ;
k:renew itself money	bMA@
k:renew itself not	6Gh@
k:renew money	o7'K
k:renew money pay	iD89
k:renew money you	aMG@
k:renew not	B;OW
k:renew not paid	>GGa
k:renew not pay	NDh.
k:renew notice	>a=D
k:renew pay	UK@W
k:renew please	JMcA
k:renew premium	;AAe
k:renew premium money	DHCa
k:renew tell	aJAG
k:renew we	bHDC
k:renew we money	bMC=
k:renew year	[D9T
k:renew you	H>v,
k:renew you debit	HJa8
k:renew you permit	?Lf<
k:renew you subscri	WE];
k:rent	I8YZ
k:rent _ already	^^8:
k:rent _ before	9Gi;
k:rent _ contract	1DeN
k:rent _ money	ZG5X
k:rent _ owed	IMAc
k:rent _ pay	aF;J
k:rent _ rent	?Oc@
k:rent _ we	_HS6
k:rent _ year	kI0C
k:rent _ you	HGi2
k:rent amount	c@@D
k:rent before	BJcB
k:rent bill	g6T6
k:rent bill you	@KaB
k:rent cancel	C^;S
k:rent contract	eG8@
k:rent debit	GKf7
k:rent form	@MaQ
k:rent from	UJa7
k:rent from you	LNZ@
k:rent goeson	aGCB
k:rent money	@?RV
k:rent money owed	IMAc
k:rent month	aY8G
k:rent new	8H[S
k:rent not	#>w9
k:rent owed	5ANc
k:rent pay	TGd0
k:rent received	MJ@Y
k:rent send	^K?I
k:rent visit	h>B9
k:rent we	:Do-
k:rent you	B;N^
k:send _ amount	^;QC
k:send _ before	=CH^
k:send _ bill	I4ZS
k:send _ by	?DSY
k:send _ can	fBL/
k:send _ dated	eBP5
k:send _ day	;BXO
k:send _ debit	aC?Q
k:send _ form	OK^>
k:send _ from	[=;Z
k:send _ insurance	YGU@
k:send _ lateby	;El5
k:send _ money	;bY,
k:send _ month	SE]@
k:send _ new	?dC@
k:send _ not	S?TJ
k:send _ pay	L@k<
k:send _ permit	IMc?
k:send _ please	UF];
k:send _ premium	DKo/
k:send _ received	F@VV
k:send _ send	96r:
k:send _ tell	E=SW
k:send _ we	O:QR
k:send _ you	5E[R
k:send after	A>_I
k:send already	Kf@=
k:send amount	J:g<
k:send apply	e:B?
k:send bill	O^>R
k:send bill you	4[PR
k:send by	=@Ce
k:send by pay	DKd@
k:send cancel	A;k:
k:send dated	dER8
k:send debit	iHQ)
k:send dunning	^5Z3
k:send ends	Yc?,
k:send form	BBj=
k:send goeson	E<cA
k:send if	9?x1
k:send if you	IGe;
k:send instalment	7hG6
k:send lateby	HOd<
k:send money	D_W>
k:send month	;EI_
k:send new	Be=B
k:send not	Z:aB
k:send not before	@JSR
k:send not pay	aV??
k:send not you	AIe?
k:send owed	R8f7
k:send owed can	_EJ:
k:send owed pay	FNaB
k:send pay	I5ZK
k:send pay premium	KLj1
k:send please	4Kx,
k:send please bill	?Ek6
k:send please pay	HKf:
k:send received	@CPX
k:send refund	F>l1
k:send we	L@K[
k:send we amount	RLU=
k:send we by	HMAb
k:send we from	=NCa
k:send we pay	WHX=
k:send we you	F=Ca
k:send within	E>KZ
k:send year	=Gi<
k:send you	KM_@
k:send you apply	KFa?
k:send you bill	K@Ia
k:send you can	aJ?E
k:send you debit	aMCC
k:send you money	HIk3
k:send you new	Ab@A
k:send you not	W;e4
k:send you pay	S@UL
k:send you please	DLa8
k:starts	+@Pl
k:starts _ bill	:Ki9
k:starts _ instalment	>Lh?
k:starts _ money	aKI8
k:starts _ new	LIe9
k:starts _ pay	;Ij>
k:starts _ please	@Mc?
k:starts by	LM?a
k:starts instalment	;Mo4
k:starts new	TI[>
k:starts new instalment	DLaE
k:starts owed	GGc=
k:starts pay	VN]@
k:starts please	JLa@
k:starts please pay	JLa@
k:starts you	.BgL
k:starts you bill	>Kf9
k:starts you new	CIg<
k:starts you premium	?NbJ
k:subscri _ amount	<@n5
k:subscri _ bill	3TQM
k:subscri _ by	>F[N
k:subscri _ cancel	VAa;
k:subscri _ ends	C?dA
k:subscri _ from	aHV@
k:subscri _ goeson	Ja?C
k:subscri _ if	cIR9
k:subscri _ lateby	BEp0
k:subscri _ money	q@_"
k:subscri _ must	CKc>
k:subscri _ not	UPa+
k:subscri _ paid	HIaB
k:subscri _ pay	X6[?
k:subscri _ premium	VWI:
k:subscri _ tell	RFa8
k:subscri _ we	aWM/
k:subscri _ you	eKN/
k:subscri bill	o.@?
k:subscri by	NIe=
k:subscri can	=GYT
k:subscri cancel	4Ao;
k:subscri cancel amount	LAd:
k:subscri dated	BJaA
k:subscri debit	M>aG
k:subscri debit not	@KfA
k:subscri debit you	dF@=
k:subscri ends	4KfD
k:subscri if	h;I<
k:subscri instalment	BHb@
k:subscri leave	ZO@S
k:subscri money	[>BS
k:subscri money owed	SJ@]
k:subscri month	8IWY
k:subscri not bill	E^5Q
k:subscri not debit	LKa>
k:subscri not pay	]8ME
k:subscri not you	?If<
k:subscri owed	>?bF
k:subscri paid you	VKT=
k:subscri pay	Y6X?
k:subscri pay by	IMb?
k:subscri pay if	ZM[9
k:subscri pay you	aFDA
k:subscri premium	5p63
k:subscri renew	V=HR
k:subscri renew money	oF=0
k:subscri renew we	aKN8
k:subscri renew you	>Jf9
k:subscri send	<i:6
k:subscri we	Q<QP
k:subscri year	@aOI
k:subscri you bill	<EeB
k:subscri you cancel	VAa;
k:subscri you month	^M3a
k:subscri you premium	VXI9
k:tell	FJCc
k:tell _ after	CEIa
k:tell _ already	EI=c
k:tell _ amount	]7OD
k:tell _ bill	GP^@
k:tell _ by	a@R>
k:tell _ day	EFCa
k:tell _ debit	<ZZD
k:tell _ deliver	NLAa
k:tell _ ends	Y@9a
k:tell _ form	IC4j
k:tell _ from	R[<Q
k:tell _ guarantee	G?aQ
k:tell _ instalment	YF?]
k:tell _ itself	BGi7
k:tell _ lateby	LOAa
k:tell _ month	WG;Y
k:tell _ new	=9cM
k:tell _ not	ST=T
k:tell _ owed	<Ya;
k:tell _ paid	fQI0
k:tell _ pay	@jN8
k:tell _ please	<ERT
k:tell _ premium	DaX9
k:tell _ received	?aCH
k:tell _ refund	H]P?
k:tell _ renew	@Dm4
k:tell _ send	4?[V
k:tell _ tell	@?VT
k:tell _ want	HCaD
k:tell _ we	4GEf
k:tell _ within	KH9f
k:tell after	IF<e
k:tell already	o98:
k:tell apply	@RJU
k:tell before	::]Q
k:tell before pay	JLk5
k:tell bill	1MUa
k:tell by	B_*V
k:tell can	D=Oa
k:tell cancel	Mb9Q
k:tell debit	aS>E
k:tell ends	>LcF
k:tell ends debit	ERa9
k:tell ends pay	?HcD
k:tell from	LHAa
k:tell if	A9Oa
k:tell money	BWh/
k:tell money you	YW@D
k:tell month before	CGDb
k:tell new	T;d9
k:tell not	,fKI
k:tell not form	MC9d
k:tell not owed	Gd?=
k:tell not pay	'uB,
k:tell not we	CIaD
k:tell owed	q6E5
k:tell owed not	aADM
k:tell pay amount	a>:G
k:tell pay not	DaM;
k:tell price	SE_9
k:tell price you	HKa?
k:tell renew	5Ff@
k:tell rent	eI@=
k:tell send	@FU^
k:tell valid	G?g9
k:tell we pay	^N@N
k:tell we within	KI9h
k:tell we you	=EaH
k:tell within	IB9i
k:tell within day	NL<e
k:tell year	>OQT
k:tell you	1?Tf
k:tell you from	Ga@R
k:tell you new	DLBa
k:tell you not	C>OY
k:tell you pay	LEk2
k:tell you please	<GYM
k:tell you send	5BdK
k:tell you we	>MKX
k:thanks	[;ET
k:thanks _ amount	@Bh<
k:thanks _ debit	hG<:
k:thanks _ money	1hR:
k:thanks _ owed	nG;+
k:thanks _ pay	dEQ8
k:thanks _ we	>FFd
k:thanks before	K?D^
k:thanks money	_GQ;
k:thanks pay	?>d>
k:thanks received	oG;0
k:thanks we	AHFa
k:thanks you	NJ@a
k:thanks you amount	@Bh<
k:thanks you debit	hG<:
k:thanks you money	1hR9
k:thanks you pay	^GY7
k:thanks you we	>FFd
k:trial	&cGJ
k:trial _ cancel	M:j0
k:trial _ month	HCm4
k:trial _ not	JaAD
k:trial _ pay	?7o0
k:trial _ subscri	If<:
k:trial _ you	R>UP
k:trial bill	JaAB
k:trial bill not	JaAB
k:trial ends	HdU0
k:trial ends subscri	If<:
k:trial not	C?bM
k:trial not cancel	M:j0
k:trial not you	A?VU
k:trial pay	D>f:
k:unless	>7Ng
k:unless _ bill	XDa7
k:unless _ money	[KX=
k:unless _ pay	?F[O
k:unless _ we	IJ=d
k:unless _ you	CJ>d
k:unless cancel	UF>Z
k:unless please	;Ig@
k:unless we you	HL;d
k:unless you	B>]Q
k:unless you money	?Od@
k:valid	=^IM
k:valid _ already	DKFb
k:valid _ amount	L7c<
k:valid _ pay	Jk3G
k:valid _ you	7Li>
k:valid bill	Jh8>
k:valid by	1:5u
k:valid by already	DLFa
k:valid debit	H<aE
k:valid leave	GJZ?
k:valid leave pay	Kj5H
k:valid pay	WaA/
k:valid within	BCc;
k:valid you	=VPP
k:visit	7VMZ
k:visit _ amount	FK?b
k:visit _ before	JFh:
k:visit _ by	bI=I
k:visit _ cancel	I5bI
k:visit _ day	FAl4
k:visit _ debit	d<:Z
k:visit _ if	HaR;
k:visit _ money	A@UR
k:visit _ not	HWY:
k:visit _ owed	K^=R
k:visit _ tell	C?]J
k:visit _ you	CIcD
k:visit amount	A9TY
k:visit bill	ap'/
k:visit by	IF=e
k:visit cancel	D8}#
k:visit cancel day	FAo/
k:visit cancel not	MCg7
k:visit day	FCo2
k:visit if	D@Cb
k:visit money	9;aJ
k:visit money not	MNa?
k:visit month	@F=c
k:visit not	7dT:
k:visit not cancel	I7_K
k:visit pay	V@QG
k:visit pay amount	FK?b
k:visit pay you	LOb>
k:visit premium	?DOZ
k:visit price	?:d=
k:visit refund	H_H@
k:visit we	?aS?
k:visit you not	I<aK
k:want	47Nm
k:want _ amount	MN?a
k:want _ if	G6eD
k:want _ must	HKf<
k:want _ pay	?D[O
k:want _ premium	>KaA
k:want _ you	J4h>
k:want debit pay	JMa?
k:want if	D6_L
k:want if you	E6aG
k:want must	JFa?
k:want not	UF6b
k:want pay	@IEa
k:want send	KMb:
k:want send you	KMb:
k:want tell	JL@a
k:want we	?ZPK
k:want we not	La;U
k:want we you	BJaB
k:want you	>6[X
k:want you amount	MO?a
k:we _ after	0@_W
k:we _ apply	[>TF
k:we _ before	8KM^
k:we _ bill	&OlA
k:we _ by	D=gE
k:we _ can	D6WV
k:we _ cancel	A3Qa
k:we _ contract	>?-r
k:we _ day	JG9h
k:we _ debit	<LeE
k:we _ discount	U[<R
k:we _ ends	B<^O
k:we _ from	XDa=
k:we _ goeson	FE;e
k:we _ if	aE7Y
k:we _ insurance	f;@I
k:we _ itself	G>bG
k:we _ month	c?CJ
k:we _ not	G>aM
k:we _ notice	LNAa
k:we _ owed	VV=S
k:we _ paid	HG?a
k:we _ pay	::~0
k:we _ period	7JbK
k:we _ permit	aL?H
k:we _ premium	C7bK
k:we _ price	DIBb
k:we _ received	I?QV
k:we _ refund	W5TJ
k:we _ rent	^F8S
k:we _ send	5GcI
k:we _ subscri	[D8Y
k:we _ visit	UH?[
k:we _ want	@E?c
k:we _ year	Wa:K
k:we after	C@WR
k:we already	K=:a
k:we amount by	RM?a
k:we amount from	OI]8
k:we amount money	Ha9F
k:we amount owed	YL<]
k:we before	H^-^
k:we before you	bCM=
k:we bill	S^b"
k:we bill money	A>^O
k:we bill not	8BjA
k:we bill owed	a>Y:
k:we bill pay	T@e5
k:we by	CE>l
k:we by day	GL=b
k:we by we	GLFa
k:we by you	@HXR
k:we can	<EId
k:we can you	<ZIQ
k:we cancel	;KMa
k:we cancel you	ABCb
k:we closed	O<;d
k:we contract	=@aM
k:we cut	>KBc
k:we day from	KNc=
k:we debit	Z6_:
k:we debit money	aODC
k:we debit send	R;[:
k:we debit we	gJC8
k:we debit you	^?a"
k:we deliver	>AVV
k:we dunning	<X^?
k:we ends	PQ8Y
k:we ends debit	;WD^
k:we ends you	TG?X
k:we form	[>BT
k:we free	DHEa
k:we from	a?OC
k:we from pay	6Jm:
k:we goeson	gB@G
k:we goeson you	fL:D
k:we if	fAKB
k:we if debit	fHG7
k:we if from	VIV8
k:we insurance	S?_A
k:we insurance you	=Ne;
k:we itself you	LNf8
k:we lateby	^C?S
k:we lateby we	aNG@
k:we leave	<I>h
k:we money	dGEF
k:we money by	M>SR
k:we money debit	=DcS
k:we money from	]I>K
k:we money month	dLA@
k:we money not	FAl3
k:we money owed	C=ZR
k:we money permit	bL@A
k:we money you	mD=?
k:we month	_>EL
k:we must	DW;a
k:we must money	FKFa
k:we must not	Te8=
k:we must we	@JaE
k:we must you	CL=g
k:we new amount	V@ZA
k:we not	;FTa
k:we not amount	6]UD
k:we not before	-ZWL
k:we not bill	@Bn3
k:we not can	H<aN
k:we not cancel	J=XR
k:we not debit	2FaO
k:we not from	4DPX
k:we not goeson	TG>a
k:we not lateby	JaCA
k:we not money	98M_
k:we not owed	_Z4G
k:we not please	A?N[
k:we not received	?AZM
k:we not send	?AZL
k:we not we	<UMR
k:we not year	aE9X
k:we not you	'FaX
k:we owed	b@X;
k:we owed cancel	FEaG
k:we owed money	hBM6
k:we owed not	B1hN
k:we owed you	]8MJ
k:we paid	O;c;
k:we pay	M;_J
k:we pay amount	aK:Z
k:we pay before	KL>b
k:we pay debit	EIg;
k:we pay from	aLAH
k:we pay month	?O^T
k:we pay subscri	aIB?
k:we pay you	IU[;
k:we period	i<6<
k:we permit	<F7i
k:we please not	cF;P
k:we please pay	5I]Q
k:we please you	cD6T
k:we premium	IYa2
k:we premium not	JDbA
k:we premium refund	d?;N
k:we premium you	TJS>
k:we price	h7AD
k:we received by	CFp/
k:we received money	8DeL
k:we received you	T=9c
k:we refund	KDl4
k:we refund amount	bDI@
k:we refund you	LHc<
k:we renew	@DHa
k:we rent	UTZ8
k:we send	EiAJ
k:we send amount	JLa@
k:we send money	Bh=3
k:we send within	GCj6
k:we send you	CaU>
k:we starts	ILCa
k:we subscri	BF=e
k:we tell	/_YI
k:we tell before	KMa@
k:we tell you	18nB
k:we thanks	5QXO
k:we thanks pay	?>d=
k:we thanks you	FI9c
k:we visit	B>Fd
k:we want	?>8i
k:we want you	CB>c
k:we within	?EBe
k:we year	+9fN
k:we year you	<GbG
k:we you after	?MaL
k:we you amount	KO6e
k:we you apply	CBcD
k:we you before	EI>c
k:we you bill	4Si;
k:we you by	DG=g
k:we you discount	XaF@
k:we you ends	=KaH
k:we you insurance	g=>B
k:we you lateby	E@K]
k:we you money	U7OP
k:we you not	P>TQ
k:we you owed	EaCU
k:we you pay	J?g>
k:we you please	_JV5
k:we you premium	>=N[
k:we you refund	9@m>
k:we you send	@VB^
k:we you subscri	BJ?d
k:we you want	AEAa
k:we you we	V5]H
k:we you year	><_O
k:week	<<<t
k:week _ debit	HLe;
k:week _ paid	MO_?
k:week before	?DEc
k:week before you	KKaC
k:week by	bJ9I
k:week from	BH<f
k:week month	YO]:
k:week rent	JMf:
k:within _ before	aEG=
k:within _ bill	a]06
k:within _ can	MDh9
k:within _ dated	GKBg
k:within _ debit	KMc<
k:within _ from	JL9e
k:within _ instalment	aMK9
k:within _ month	LM?a
k:within _ not	@ZWB
k:within _ notice	IAaA
k:within _ pay	>HHa
k:within _ period	Ga@D
k:within _ tell	GEAc
k:within _ we	<aa;
k:within _ you	;ITW
k:within after	ONBa
k:within amount	F9]Q
k:within apply	cD4M
k:within bill	NM;g
k:within bill dated	NM;f
k:within cancel	Jb?F
k:within dated	NN=d
k:within day	>IaP
k:within day from	KM?a
k:within day pay	LN:f
k:within day period	Ga@D
k:within day we	HIh8
k:within day you	IFCa
k:within guarantee	Zg)1
k:within guarantee bill	_W39
k:within lateby	BU>_
k:within lateby month	LM?a
k:within month	>@Ef
k:within month after	KK8f
k:within month not	FMb=
k:within month you	HFbC
k:within not	@]PC
k:within owed	Gd=?
k:within received	KJe8
k:within received you	KJf6
k:within tell	LH@_
k:within we	W7l/
k:within week	ABGa
k:within week by	INCa
k:within year	IK<d
k:within you	F7]O
k:within you instalment	aMK9
k:within you not	DDaC
k:year	H@If
k:year _ amount	UHa;
k:year _ apply	KbC=
k:year _ by	aCMB
k:year _ debit	lIN0
k:year _ from	cLD;
k:year _ instalment	FHm3
k:year _ itself	AKEa
k:year _ lateby	KK@a
k:year _ money	RB8^
k:year _ must	JOd<
k:year _ new	SB_>
k:year _ not	9]@Z
k:year _ owed	ORY@
k:year _ pay	9:aO
k:year _ please	<TPP
k:year _ renew	5HPa
k:year _ send	S+MX
k:year _ we	H?Da
k:year after	@F.t
k:year already	:Eg<
k:year amount	S2UN
k:year amount money	BG@f
k:year apply	IGaB
k:year before	BB8k
k:year bill	OfN4
k:year by	=Ah>
k:year can	AFaF
k:year debit	T@f8
k:year debit money	;MBi
k:year debit you	]JZ;
k:year dunning	4>q0
k:year ends	2b2O
k:year from	K?]H
k:year from you	5>dM
k:year guarantee	=90r
k:year insurance	_D>R
k:year itself	9?YT
k:year month	9GMa
k:year new	@AcE
k:year not	2XSM
k:year not owed	CXU=
k:year paid	fA:?
k:year pay	G<NY
k:year please	<^P:
k:year premium	U9QJ
k:year premium money	IL?c
k:year price	U@5W
k:year renew	LJ@_
k:year rent	[G,a
k:year subscri	aTHA
k:year unless	IM=c
k:year we	U?HT
k:year we paid	[Ja7
k:year we you	?IWT
k:year you not	=aS@
k:year you owed	DKd?
k:year you send	Y>]6
k:you _ after	?8lD
k:you _ already	aCN9
k:you _ apply	YKO=
k:you _ bill	MX_4
k:you _ can	I?US
k:you _ cancel	AJcF
k:you _ confirm	H6m7
k:you _ cut	?=eK
k:you _ dated	HY=X
k:you _ debit	V@[C
k:you _ dunning	6AeH
k:you _ free	>MbC
k:you _ from	JGd>
k:you _ goeson	N6OY
k:you _ guarantee	RA>^
k:you _ if	T@Fa
k:you _ instalment	J=_J
k:you _ insurance	[<?W
k:you _ itself	RC[?
k:you _ lateby	F?ZR
k:you _ leave	;C^S
k:you _ new	4ZaE
k:you _ not	aNR;
k:you _ notice	F[6a
k:you _ paid	bGIE
k:you _ pay	EHeE
k:you _ permit	g>=I
k:you _ please	JOd:
k:you _ premium	P3g?
k:you _ refund	L@g@
k:you _ rent	[@Y8
k:you _ send	HKa@
k:you _ starts	ADeL
k:you _ subscri	a>f-
k:you _ tell	aSM>
k:you _ unless	5C]V
k:you _ visit	YN@P
k:you _ we	_RO7
k:you _ year	TPX@
k:you _ you	ZCa=
k:you after	N>h;
k:you after pay	cDM+
k:you after send	IDc;
k:you after tell	EEaB
k:you after you	=FK[
k:you already	V4XJ
k:you already debit	@MaA
k:you already month	]O9W
k:you already not	-<x5
k:you already paid	f;V:
k:you already pay	NG]>
k:you already we	bN=O
k:you already you	I;n4
k:you amount	_G[3
k:you amount already	SWU1
k:you amount bill	cP5P
k:you amount lateby	DJcA
k:you amount money	k93P
k:you amount not	8]RJ
k:you amount owed	SDc:
k:you amount we	2:|"
k:you amount within	MN@^
k:you amount you	<aPQ
k:you apply	3PaK
k:you apply amount	JbD>
k:you apply money	M?aT
k:you apply not	D:bE
k:you apply pay	DZ>X
k:you apply premium	NJc<
k:you apply you	@G^K
k:you before ends	OOe;
k:you before if	WL@X
k:you before insurance	dJA;
k:you before money	XJ_?
k:you before pay	9A_I
k:you before we	[].L
k:you before year	SEe/
k:you before you	T2Ha
k:you bill	TO[:
k:you bill apply	BJaG
k:you bill by	DLaC
k:you bill cancel	CjI(
k:you bill day	I@d=
k:you bill ends	ZUI>
k:you bill goeson	EEcA
k:you bill if	_D:Z
k:you bill lateby	KDi8
k:you bill money	[61i
k:you bill owed	NFe:
k:you bill paid	WDV7
k:you bill pay	N1cD
k:you bill refund	@Gj6
k:you bill we	1bP>
k:you bill year	;BXP
k:you bill you	LAq-
k:you by	5NWR
k:you by amount	EI@b
k:you by ends	DM:h
k:you by pay	CH9h
k:you by we	Gga2
k:you can	?K[N
k:you can bill	?RJW
k:you can not	?>Ce
k:you can pay	4;fI
k:you can please	]HU?
k:you can premium	@C^H
k:you can send	IIk3
k:you can subscri	HKd;
k:you can visit	aFP<
k:you can you	9QKY
k:you cancel	8ZWE
k:you cancel after	F4n6
k:you cancel before	Yb<=
k:you cancel by	CDl5
k:you cancel not	@[MK
k:you cancel we	K>JW
k:you cancel within	Ga@D
k:you cancel you	?U]?
k:you closed	5TUN
k:you closed you	EC@a
k:you contract	-JYZ
k:you contract cancel	E:iA
k:you contract ends	HZ>V
k:you contract not	OKe<
k:you contract renew	EG@a
k:you contract you	@_R9
k:you cut	O/TR
k:you cut you	S;NO
k:you dated	?BSZ
k:you dated bill	LMa@
k:you dated cut	IOb@
k:you dated ends	bMI7
k:you dated you	=D=i
k:you day	[P=S
k:you day cancel	MKj5
k:you day you	AFbB
k:you debit	WBe5
k:you debit already	[BL6
k:you debit amount	KHc6
k:you debit bill	;Jh;
k:you debit can	FIi6
k:you debit cancel	GVY=
k:you debit day	kK:=
k:you debit form	^MK7
k:you debit from	;Kj8
k:you debit itself	EAg*
k:you debit money	dAO5
k:you debit new	HJaF
k:you debit not	J;[H
k:you debit permit	jI8B
k:you debit please	DJbA
k:you debit premium	@MbE
k:you debit starts	BLeD
k:you debit tell	^7>V
k:you debit we	]<HH
k:you debit you	WCZ8
k:you deliver pay	HKa>
k:you discount you	ZTJ6
k:you dunning	Z4JQ
k:you dunning free	DCb?
k:you ends if	GKBa
k:you ends please	AJh<
k:you ends you	:JeG
k:you form money	9McE
k:you form you	DKd=
k:you free trial	NJc<
k:you from day	_H;[
k:you from itself	GNaE
k:you from you	cCIE
k:you goeson	/7]_
k:you goeson not	IHa@
k:you goeson you	<JhC
k:you guarantee	_7OF
k:you guarantee cancel	LIa>
k:you guarantee money	ZMX4
k:you guarantee you	gB<9
k:you if bill	=Cj9
k:you if debit	aJP5
k:you if not	9XMU
k:you if pay	<CLY
k:you if you	a;GM
k:you instalment	h;a+
k:you instalment amount	AFe;
k:you instalment debit	^MJ@
k:you instalment money	G?^E
k:you instalment not	e=J:
k:you instalment you	^E=S
k:you insurance already	ZF5a
k:you insurance bill	X4a1
k:you insurance cancel	<JaH
k:you insurance dunning	@I[J
k:you insurance from	>cAC
k:you insurance if	8IFe
k:you insurance instalment	aMG>
k:you insurance money	5JTY
k:you insurance not	X@h%
k:you insurance pay	a=K>
k:you insurance refund	DIAa
k:you insurance renew	>I@h
k:you insurance tell	HN?a
k:you insurance we	hEB;
k:you insurance you	V=MP
k:you itself	U=KR
k:you itself bill	>HcA
k:you itself debit	FMb<
k:you itself pay	QNa<
k:you lateby	>>Ua
k:you lateby bill	AFk8
k:you lateby by	FOAa
k:you lateby if	MMa>
k:you money	=aWF
k:you money by	GL<g
k:you money debit	aI<I
k:you money ends	CKDa
k:you money from	GFc=
k:you money month	VaQ>
k:you money not	6_LG
k:you money owed	8GOY
k:you money pay	4]n(
k:you money please	E[a4
k:you money price	IJ@a
k:you money refund	UFX>
k:you money we	^?S@
k:you money year	ZK:U
k:you money you	LDi;
k:you month	XA<Z
k:you month after	ELa@
k:you month itself	^M^*
k:you month money	:HTa
k:you month not	aF5X
k:you month we	G]<L
k:you must	@;]S
k:you must amount	EMc>
k:you must money	>?bF
k:you must not	eU7>
k:you must pay	:7_Q
k:you must tell	GLbB
k:you new amount	8GdD
k:you new bill	.Wj:
k:you new debit	iB>7
k:you new from	PFd7
k:you new money	aMJ@
k:you new month	4IKd
k:you new owed	bAV9
k:you new refund	fA?<
k:you new visit	<CCd
k:you new we	<F>e
k:you new year	SD:^
k:you not apply	_L>B
k:you not before	YT3[
k:you not bill	EeH/
k:you not can	?CI_
k:you not cancel	P<d@
k:you not cut	D=x)
k:you not debit	,1vD
k:you not from	?JaE
k:you not goeson	GD=d
k:you not if	@UW@
k:you not insurance	?@Ia
k:you not lateby	HEaA
k:you not money	OVR@
k:you not must	VaH:
k:you not new	HBAc
k:you not paid	3XJX
k:you not pay	0]YH
k:you not permit	IKe:
k:you not please	GHi;
k:you not premium	>CcD
k:you not refund	@<l6
k:you not renew	@N^F
k:you not subscri	QN^@
k:you not tell	9@ZS
k:you not visit	Z_H=
k:you not we	D6^S
k:you not year	ME^?
k:you offer	V8NO
k:you owed cancel	B9[S
k:you owed from	OO^?
k:you owed if	[H?W
k:you owed money	O@C_
k:you owed not	9n==
k:you owed pay	]L8Y
k:you owed please	^HO7
k:you owed refund	GMh8
k:you owed send	KOa?
k:you owed starts	FMc<
k:you owed we	;JU]
k:you paid	WD^8
k:you paid by	dL@A
k:you paid subscri	[HT?
k:you paid we	FJc=
k:you paid you	BYX<
k:you pay already	eH8K
k:you pay amount	1IRa
k:you pay before	4AaM
k:you pay bill	[=LL
k:you pay by	dGGD
k:you pay can	aJ@E
k:you pay ends	RHY@
k:you pay from	aL:S
k:you pay instalment	=MVQ
k:you pay itself	jM8@
k:you pay lateby	;K?g
k:you pay month	dLL:
k:you pay not	a<KM
k:you pay permit	dJE8
k:you pay please	;<ZS
k:you pay premium	Y><X
k:you pay received	l<B/
k:you pay send	9cM8
k:you pay tell	Z2a@
k:you pay we	e<FI
k:you pay year	VL^>
k:you pay you	S<c<
k:you period	K<?e
k:you period not	bED:
k:you permit	dDEF
k:you permit from	:HdL
k:you permit not	?IaF
k:you please amount	C<aL
k:you please before	HDg:
k:you please money	FLaB
k:you please not	Ob7L
k:you please pay	3@ZY
k:you please send	E<UV
k:you please year	DKj9
k:you please you	S]J<
k:you premium	YMX8
k:you premium bill	dE=?
k:you premium debit	WCW3
k:you premium from	PEa8
k:you premium if	TG_1
k:you premium money	G:Ja
k:you premium owed	ED>c
k:you premium pay	WN]=
k:you premium period	YD;T
k:you premium year	WhE,
k:you premium you	d<J@
k:you price	)UYO
k:you price money	HL>b
k:you price year	CHi6
k:you received	^a?@
k:you received bill	f;=?
k:you received from	D@^K
k:you received new	Cj6B
k:you received pay	HAo/
k:you received refund	L]O>
k:you received tell	l?19
k:you received we	]g60
k:you refund	UDd.
k:you refund already	BNcC
k:you refund amount	_@P<
k:you refund bill	;DWT
k:you refund by	:Wa@
k:you refund debit	]KS8
k:you refund money	@bHB
k:you refund not	KOc/
k:you refund pay	e9G3
k:you refund received	BGd<
k:you refund you	O6p0
k:you renew	f:0Q
k:you renew not	R@GX
k:you rent	Z=@Y
k:you rent before	KNa?
k:you rent goeson	XMR=
k:you rent money	RK>a
k:you rent owed	BKd>
k:you send	HCdE
k:you send bill	QaI4
k:you send debit	]MN>
k:you send not	[E];
k:you send owed	=?LZ
k:you send pay	@>p-
k:you send please	@Za/
k:you send you	Y8JS
k:you starts	aH?U
k:you subscri by	GNa@
k:you subscri cancel	EI;d
k:you subscri leave	ZO@S
k:you subscri not	ABAb
k:you subscri pay	KDc8
k:you subscri renew	O@SQ
k:you subscri year	2^TF
k:you subscri you	NAd0
k:you tell already	TGV;
k:you tell before	AGe?
k:you tell day	@KXN
k:you tell debit	:aa<
k:you tell money	;;i=
k:you tell new	@HbB
k:you tell not	8CcI
k:you tell please	HVS?
k:you tell premium	ZFX?
k:you tell price	FFe;
k:you tell year	EECb
k:you tell you	_61h
k:you thanks	:C>f
k:you trial	?<WX
k:you valid	;4aU
k:you visit pay	BJEa
k:you visit you	V?DY
k:you want	5?Ch
k:you want we	DMd=
k:you we amount	_@KD
k:you we before	>e>9
k:you we bill	<aSF
k:you we by	FIAa
k:you we closed	YE?Y
k:you we debit	D?VX
k:you we money	X;_<
k:you we month	aMH@
k:you we must	EFEa
k:you we new	6WZO
k:you we not	k>=G
k:you we pay	iC7K
k:you we please	:FRW
k:you we tell	6aU>
k:you we year	=EQW
k:you week	HC<f
k:you within day	CVa;
k:you within we	^>LG
k:you year	OL?Z
k:you year new	HJf;
k:you year not	1Q_>
k:you year owed	WLY<
k:you year premium	^BL=
k:you year you	7AaO
kaart	.m7U
kaltmiete	<A;k
kam	56mB
kam nach	GEg:
kamer	M7VS
kan	16Og
kan _ aan	AIGa
kan _ de	A:dE
kan _ en	GKaA
kan _ mijn	?CYK
kan binnen	MM>a
kan je	H:n.
kan ook	9ECd
kan tot	WFc8
kan tot #	LIa@
kan u	LD=c
kan via	9AUQ
kan via mijn	?CYK
kann	6AT[
kann _ angeordnet	LJ?a
kann die	ELd>
kann erzwingungshaft	LJ?a
kann erzwingungshaft angeordnet	LJ?a
kann nur	MNb<
kanton	<=j6
kantoor	D;P_
karen	CABb
karim	>=Bh
karte	YZH>
karte _ #	Zh/+
karte bezahlt	eM@=
kartenkonto	BaR<
kas	^?HA
kasse	UmS%
kassenwart	99[a
kassenzeichen	1M<l
kassenzeichen #	9>Bl
kassier	X=GQ
kassierer	FLGa
kassiert	z3,,
kater	79:l
kaufbetrag	D?@b
kaufbetrag #	D?@b
kaufbetrag # ¤	D?@b
kaufbetrag _ ¤	D?@b
kaufprei	B=?e
kaufprei #	E@@b
kaufprei # ¤	E@@b
kaufprei _ ¤	E@@b
kaution	a*a-
kaution _ #	FLBa
kaution einbehalten	aFAA
kaution verrechnet	l8F1
kaution wird	6DaO
kd	;6Ao
keep _ for	I[?X
keep _ invoice	X:SB
keep _ part	D<i>
keep _ portion	A1o;
keep _ you	WLR@
keep _ your	D]S2
keep for you	WLR@
keep for your	D]S2
keep it	EZY?
keep it for	Ja@V
keep this	F<[S
keep this invoice	X:SB
keep this part	D<i>
keep this portion	A1o;
keep your	CK;i
keer	T;NQ
keer af	dE>>
kehrung	><?i
kein	5TMY
kein _ lastschriftmandat	LMi6
kein _ mandat	3=O[
kein bankeinzug	4Hi9
kein sepa	4=RX
kein sepa lastschriftmandat	LMi6
kein sepa mandat	3=O[
keine	NZY,
keine _ erforderlich	W]:?
keine _ mehr	=_U>
keine _ wirkung	?;ZM
keine abbuchung	IGa@
keine aufschiebende	?;ZM
keine aufschiebende wirkung	?;ZM
keine forderung	LiD6
keine gültige	>?d3
keine kosten	_Y8>
keine nachzahlung	r<00
keine rechnung	>|%1
keine zahlung	<g<C
keine zahlung erforderlich	<d@D
keine zahlungsaufforderung	;m54
keinen	77aQ
keinen _ mehr	>F]M
keinen termin	FKd:
keinen termin mehr	FKd:
keinen zahlungseingang	D@aL
keller	<>Ed
kenmerk	_@7I
kenmerk _ #	_B:E
kenntni	i>:?
kennzeichen	45No
kenteken	:>iD
kept	eB9I
kept _ from	hG=8
kept back	hG=8
kept back from	hG=8
ker	CEBa
ker voaz	CEBa
kestrel	@ADb
kettle	EDGa
kevin	?<Dg
key	@D@b
keys	BDHc
kfz	AABb
kg	15=x
ki	BEKb
kilometer	DGFb
kilometer :	DGFb
kilometer : #	DGFb
kilometer _ #	DGFb
kilométrage	?E=e
kim	@DFb
kind	Pk'9
kind :	;9Aj
kinderopvang	A>Ad
kindly _ by	>DaH
kindly _ the	]F;O
kindly disregard	_Y==
kindly do	_G?P
kindly pay	ILCa
kindly settle	>DVX
kirchensteuer	bCH6
kit	a51T
kita	T4OT
kita gebühr	UB]7
kitchen	;@>k
kittiwake	>IKg
kl	:CFk
klaar	D5bH
klant	%8cW
klanten	<BcF
klanten met	?G[N
klantnr	<AIf
klantnummer	8>Gf
klarna	>;y"
klasse	=:Bl
klavier	>?Hd
klein	:8?l
kleine	C>Fa
kliko	XL_8
klm	:HBg
klm #	:HBg
klus	Co;6
km	:?:u
km #	FGJb
km _ #	BBEh
km h	HHBa
knippen	d6:G
knock	a=BQ
know	M<1m
koffie	?BGa
komen	9X8a
komen _ vervallen	@aI8
komen te	@aI8
komen te vervallen	@aI8
kommt	UO6Z
komt	%T^M
komt _ #	<<<h
komt _ de	:<fF
komt _ vervallen	HaF<
komt _ ¤	IM@a
komt er	IJ=c
komt er ¤	IM@a
komt in	BAd<
komt in de	BAd<
komt nog	Da]0
komt te	HaF<
komt te vervallen	HaF<
komt voor	9IeB
kon	;>[T
kon niet	<@f?
konden	7EaS
konden _ bedrag	GJbA
konden het	GJbA
konden het bedrag	GJbA
konijn	>:Bi
konnte	<;i>
konnte _ belastet	BIaA
konnte nicht	>=aH
konnte nicht belastet	BIaA
konnten	=BfE
konten	bGC<
konto	h7HD
konto #	c>C?
konto _ #	L><]
konto _ an	<K=d
konto _ der	hNA@
konto _ eltern	dIA>
konto _ gedeckt	;KeC
konto _ sie	ULU?
konto ab	WCX=
konto abbuchen	:H]W
konto abgebucht	jH;9
konto am	CJ6a
konto am #	CJ6a
konto at	iIE5
konto at #	iIE5
konto bei	hNA@
konto bei der	hNA@
konto de	gIL2
konto de #	gIL2
konto der	TH]9
konto eingezogen	WIQ@
konto erloschen	9Bl1
konto nicht	<FDa
konto wird	gMG:
konto zahlbar	<K=d
konto zahlbar an	<K=d
kontoauszug	=D[R
kontoinhaber	GIl4
koos	D?i0
kopie	FhX,
kopie _ de	E:f>
kopie _ deze	FIc@
kopie _ een	HAh5
kopie _ eigen	Ia>E
kopie _ ihre	@ZBX
kopie _ noch	G@e:
kopie _ uw	:kG0
kopie des	E?aE
kopie für	7L6f
kopie für ihre	@ZBX
kopie van	8"zH
kopie van de	F:h8
kopie van deze	FIc@
kopie van een	HAh5
kopie voor	;r/:
kopie voor eigen	Ia>E
kopie voor uw	=m5=
kopiefactuur	B=w(
kopiefactuur nog	F?o3
kopiefactuur origineel	IGa@
kopiergeld	>BCf
korrekturrechnung	;+u/
korrigierte	5El2
korrigierte _ bitte	HEaE
korrigierte fassung	8Mh3
korrigierte rechnung	E@cA
korrigierte rechnung bitte	HEaE
kort	"am9
kort #	@kF3
kort # %	@kF3
kort _ %	@kF3
kort _ maand	BMaE
kort _ zero	6'r<
kort per	BMaE
kort per maand	BMaE
kort ¤	6'r<
kort ¤ zero	6'r<
kost	06eG
kosteloo	2nW#
kosteloo annuleren	LCe:
kosten	T@LT
kosten #	=AaI
kosten _ de	e7N4
kosten _ die	]>8V
kosten _ het	8=Ia
kosten _ ihre	cFC:
kosten _ incasso	@Jb?
kosten _ reken	^V:@
kosten _ verfahren	X?Z5
kosten _ voor	6?m3
kosten _ ¤	CH=b
kosten daarvan	>>8f
kosten der	IFa9
kosten des	[?X4
kosten des verfahren	X?Z5
kosten mislukte	@Jb?
kosten mislukte incasso	@Jb?
kosten te	JI@^
kosten trägt	KBa5
kosten van	67X[
kosten van het	8=Ia
kosten voor	i<D1
kosten voor de	[CT<
kosten zijn	EaV2
kosten übernimmt	f@=:
kosten übernimmt ihre	cFC:
kostenberechnung	>c4E
kostengutsprache	MC]?
kostenlo	@aP9
kostenlo an	EIa@
kostennote	V9MQ
kostenrechnung	648m
kostenstelle	135q
kostenträger	r110
kostenträger :	r110
kostenvoranschlag	9Vk(
kostenvoranschlag _ rechnung	If;D
kostenvoranschlag keine	If;D
kostenvoranschlag keine rechnung	If;D
kostenübernahme	J:g-
kostenübernahme durch	2Bj?
kostet	<?5l
kowalchuk	A<Bd
kr	M96^
kr #	ZA5M
kr # #	>EFb
kr _ #	8DGh
kr by	?MOb
kr by #	?MOb
kraftfahrzeugsteuer	T?]C
krankenkasse	N'UX
krankenkasse _ für	cA<I
krankenkasse _ übernommen	3Cp/
krankenkasse bezahlt	aEAI
krankenkasse erstattet	GCe@
krankenkasse nicht	9ALa
krankenkasse nicht übernommen	AFh2
krankenkasse zahlt	^N?H
krankenversicherung	@<OY
kredietkaart	e*h1
kredietkaart #	G0j9
kredit	GBbG
kreditinstitut	<;r-
kreditkarte	b3c.
kreditkarte #	f?X6
kreditkarte _ #	bEI?
kreditkarte _ am	QB[8
kreditkarte _ belastet	cI?B
kreditkarte _ paypal	@If9
kreditkarte _ xxxx	TAS<
kreditkarte abgelehnt	:EfB
kreditkarte belastet	kH4H
kreditkarte mit	WHU?
kreditkarte oder	@If9
kreditkarte oder paypal	@If9
kreditkarte visa	TAS<
kreditkarte visa xxxx	TAS<
krijgt	]JV8
krijgt _ geen	_>U5
krijgt _ kwijtscheld	B]M:
krijgt _ nieuwe	A^=P
krijgt _ terug	=A]M
krijgt _ zelf	:McB
krijgt deze	aDBF
krijgt dit	_<FH
krijgt een	;YVG
krijgt een nieuwe	A^=P
krijgt geen	E<[P
krijgt u	F<m7
krijgt u geld	MNa=
krijgt u terug	=A]M
krijgt u zelf	:McB
kroon	N;>]
ksh	/5:w
ksh #	7@Cr
ksh # :	>OPc
ksh _ :	>OPc
kulanz	&nX#
kulanz _ berechnung	Hd@:
kulanz _ wir	@UTA
kulanz erlassen	Ic:E
kulanz ohne	Hd@:
kulanz ohne berechnung	Hd@:
kunde	><W[
kunden	&9nH
kunden _ bankeinzug	<Cj7
kundenkonto	HD@a
kundennummer	;>=j
kundennummer #	:DIj
kundenportal	7Lk4
kunnen	49XW
kunt	;_SG
kunt _ binnen	NLc=
kunt _ deze	IBh?
kunt _ nota	@B]L
kunt _ weggooien	BaM1
kunt deze	AaQ6
kunt u binnen	NLc=
kunt u deze	IBh?
kunt u weggooien	FUW8
kunt uw	JBaD
kurs	R7MZ
kurs _ dein	UGR;
kurs zahlt	UGR;
kurs zahlt dein	UGR;
kursbeginn	D@[Q
kursgebühr	FLl3
kurtaxe	DEJb
kv	A;>j
kva	E;De
kvg	A>=f
kvk	74<r
kvk #	@DJe
kw	?C@h
kwam _ laat	DIa@
kwam te	DIa@
kwam te laat	DIa@
kwartaal	2AaZ
kwh	5=Br
kwh :	EICa
kwh : #	EICa
kwh _ #	EICa
kwh teruggeleverd	FIc?
kwh used	LH:c
kwijt	/p<4
kwijtgescholden	*~Y"
kwijtscheld	"_q)
kwijtscheld _ afgewezen	I@aC
kwijtscheld _ de	BaM;
kwijtscheld _ u	KV>_
kwijtscheld afgewezen	?.p3
kwijtscheld is	GQ_5
kwijtscheld is afgewezen	I@aC
kwijtscheld u	BQd7
kwijtscheld van	BaM;
kwijtscheld van de	BaM;
kwijtscheld verleend	,y43
kwitantie	DFd;
kx	DEHd
kx #	DEHd
käufer	XC[;
können	;MaE
können _ der	JFd;
können _ leider	N:j8
können _ steuerlich	J=MX
können sie	<aFL
können sie steuerlich	J=MX
können wir	F/kB
können wir leider	N:j8
küche	>@Df
kümmern	XHU=
kündigen	=5Eh
kündigen _ den	FA>c
kündigen wir	C@9h
kündigung	N55m
kündigung _ wir	>BQV
kündigung haben	?BXO
kündigung haben wir	?BXO
künftig	;Gp-
künftig bequem	?Ke8
künftig den	GKaC
künftige	IL]:
kč	8EKl
l	8U7]
l #	1bEJ
l # #	5a2H
l _ #	1^2K
l'abbonamento	V:PN
l'abbonamento _ è	<EUU
l'abbonamento si è	<EUU
l'acconto	(7bS
l'acompte	;FaD
l'acompte versé	;Fe>
l'action	BDp2
l'addebito	H>s&
l'addebito _ #	BNaD
l'addebito _ conto	C@m8
l'addebito _ insoluto	]GJ?
l'addebito _ non	=Lf?
l'addebito _ suo	6Gn=
l'addebito _ ¤	XFW:
l'addebito automatico	8Kj;
l'addebito del	BKbC
l'addebito della	=JaH
l'addebito di ¤	XFW:
l'addebito diretto	6Fu0
l'addebito in	GAj9
l'addebito in conto	GAi:
l'addebito non	bKBA
l'addebito sul	3Eq9
l'addebito sul suo	7Hm=
l'addebito tornato	]GJ?
l'addebito tornato insoluto	]GJ?
l'addizionale	PI]?
l'administration	HZY7
l'agence	Z?UA
l'agrafer	HK@d
l'aide	R9d7
l'altra	8?m3
l'altra metà	@Ie;
l'amende minorée	HHp-
l'amministratore	L;;a
l'an	]?<W
l'anno	aIR?
l'annulation	DYU@
l'annulation _ votre	DYU@
l'annulation de	DYU@
l'annulation de votre	DYU@
l'année	7DcJ
l'apl	T?WC
l'apl versée	T?WC
l'app	6D[R
l'app io	:LaJ
l'apparecchio	UCZ6
l'apparecchio _ giulia	UCZ6
l'apparecchio di	UCZ6
l'apparecchio di giulia	UCZ6
l'arrivée	TEX=
l'article	?GNV
l'assemblea	CFFa
l'assemblée	DCBa
l'assicurazione	I9_I
l'assicurazione _ rimborsa	6GZ[
l'association	E_@D
l'assurance	L:VQ
l'assurance maladie	MGf'
l'assureur	P?ER
l'assuré	5Dl;
l'attente	?MYR
l'attestation	;DjB
l'auto	gK<;
l'autorizzazione	ZJJ>
l'autre	@K_D
l'autre _ est	@K_D
l'autre moitié	@K_D
l'autre moitié est	@K_D
l'avance :	MKe9
l'avance _ facturée	KFb?
l'avance est facturée	KFb?
l'avis	>MHa
l'avis :	AJGb
l'avis : #	AJGb
l'avis _ #	AJGb
l'avoir	<gJ:
l'avoir _ #	AdA>
l'avviso	=ZNM
l'azienda	eWA/
l'eau	7X@[
l'employeur	o7=.
l'entrée	aE?P
l'envoi	<IFd
l'esecuzione	<BUX
l'esenzione	@gN/
l'esenzione _ ticket	EWX6
l'esercizio	DD?a
l'expert	UA]3
l'ha	^H=R
l'hiver	;ICc
l'hôpital	cEL>
l'importo	VS^'
l'importo _ già	NCX=
l'importo _ stato	aB?H
l'importo _ ¤	aJ=G
l'importo della	Z=Z?
l'importo di	eI<D
l'importo di ¤	aJ=G
l'importo entro	JJBa
l'importo non	6Dj@
l'importo sarà	[?PA
l'importo è	^=K=
l'importo è già	NCX=
l'importo è stato	aB?H
l'imposta	T@_6
l'imposta è	BBe9
l'indemnité	?[V9
l'indemnité forfaitaire	?[V9
l'infraction	9:I]
l'intera	Y?>[
l'intero	f?J6
l'intero _ è	BFa@
l'intero debito	BFa@
l'intero debito è	BFa@
l'intero importo	eFBE
l'intégralité	e@7R
l'intégralité _ cette	hB=7
l'intégralité de	hB=7
l'intégralité de cette	hB=7
l'ordre	2BO[
l'ordre _ la	FM>b
l'ordre _ trésor	5DTS
l'ordre de	?FMY
l'ordre de la	FM>b
l'ordre du	5CPW
l'ordre du trésor	5DTS
l'original	A>e>
l'originale	=8o1
l'originale _ stato	>:k5
l'originale è	>:k5
l'originale è stato	>:k5
l'ultima	_Y<E
l'université	YDV:
l'urssaf	YDU=
l'urssaf _ votre	aK@G
l'utilizzo	OKX>
l'utilizzo _ buono	OKX>
l'utilizzo del	OKX>
l'utilizzo del buono	OKX>
l'échéance	mH5D
l'échéance :	JG>b
l'échéance _ somme	ZKX<
l'échéance la	ZKX<
l'échéance la somme	ZKX<
l'électricité	7;>l
l'élève	[;JR
l'énergie	DDBc
l'établissement	=<k4
l'état	^==N
l'étude	P8Ka
la #	2@j=
la # #	83l?
la _ #	-l_1
la _ ;	IEe1
la _ ?	5AP^
la _ a	'WSY
la _ abona	Z7_-
la _ adverse	a<OE
la _ al	a7FO
la _ alla	YFO;
la _ ante	DGBc
la _ anterior	56n?
la _ antigua	:MdE
la _ anual	VIa7
la _ arrive	Ah?5
la _ asociada	aM@G
la _ assicurazione	a?7R
la _ associativa	cI@B
la _ así	BGdD
la _ au	;T_=
la _ banca	mAA2
la _ bancaria	<Co6
la _ carta	=CPZ
la _ casa	bLH=
la _ che	eCH<
la _ ci	;=@k
la _ come	]F;S
la _ completa	[JS;
la _ con	[Y<M
la _ condominiale	aM=I
la _ cubre	2=gL
la _ cuota	GJaE
la _ da	B6^V
la _ dalla	_AU:
la _ dans	IJ@a
la _ dell'idraulico	=Dh6
la _ della	>=Ia
la _ delle	=;aL
la _ des	GQCa
la _ devient	C<SZ
la _ di	[O?P
la _ directamente	eI;A
la _ directiva	>Ta7
la _ domiciliada	FKbB
la _ e	/?fK
la _ el	tGE,
la _ en	4Ql=
la _ energia	FDAa
la _ es	B@cM
la _ este	aPG9
la _ et	_:CN
la _ factura	9LgI
la _ fattura	>aR@
la _ foncière	CKaE
la _ grati	IEj7
la _ guardada	TBU?
la _ il	c8BE
la _ in	WD^3
la _ junta	=EDc
la _ jurídica	DCb?
la _ la	^.PJ
la _ le	FAfB
la _ lo	cC7N
la _ límite	KMa?
la _ malati	cD9P
la _ mitad	@Gc;
la _ n	;iN8
la _ n'a	IKb=
la _ n'est	5AjJ
la _ ne	B<WU
la _ no	CAy"
la _ non	"VcD
la _ o	CJ9g
la _ paga	XDR;
la _ pagada	3GkB
la _ para	6:VZ
la _ parte	=HYT
la _ pas	DM<_
la _ pendiente	3ba,
la _ per	9a(e
la _ periódica	8?l:
la _ por	_a=A
la _ pour	<U;b
la _ prend	hC:G
la _ précédente	D;k<
la _ présentée	cHA>
la _ puede	KG=b
la _ pure	Da@=
la _ può	DHaF
la _ pública	Z^<:
la _ qr	8C^L
la _ que	d7:R
la _ qui	WA7]
la _ rata	R>[E
la _ rc	LKaB
la _ regalo	RC^(
la _ resta	17aQ
la _ restant	KDe;
la _ reste	A>n1
la _ richiesta	=a<P
la _ risulta	c:G:
la _ sans	j93G
la _ sarà	R@TN
la _ scuola	VLV8
la _ se	e>6V
la _ será	CFf:
la _ si	CH>d
la _ sigue	9Cp1
la _ siguiente	<?VU
la _ sin	D>n2
la _ sociale	]?U<
la _ solde	aA>M
la _ structurée	FKb<
la _ su	_C8Y
la _ te	EIa?
la _ unica	@JZN
la _ uniquement	HaF@
la _ usted	9JeG
la _ va	U5RQ
la _ vence	CEaO
la _ verrà	V:a6
la _ versée	VDb8
la _ viene	hE3G
la _ votre	SGl+
la _ vous	>SYL
la _ y	AZ>]
la _ ya	5?o?
la _ è	YbE4
la _ íntegra	eH:=
la administración	cH;H
la anterior	E7t-
la anulación	GEbA
la anulación de	GEbA
la app	HI?_
la art	VC^0
la aseguradora	Z@1Z
la aseguradora el	kHI7
la asistencia	8Za6
la asistencia jurídica	DCb?
la asistencia se	GIaG
la avería	DIb:
la ayuda	5?YX
la baja	H>VQ
la banca	[A^"
la banca a	@Id>
la banca ha	aHCD
la banda	]7S3
la banque	NE5d
la bici	?A;i
la boleta	AaO8
la boleta del	AaO8
la bolletta	]HZ5
la bolletta di	UI^>
la bolletta non	BDi;
la bolletta è	fL4A
la bonne	:_]*
la bonne arrive	Ah?5
la butti	:^S7
la butti pure	Fa@>
la caf	Q>c5
la caisse	g@E8
la cantine est	hH=;
la caparra	T>j/
la cargaremo	aO@L
la carrozzeria	ZDQ6
la carrozzeria la	RHZ:
la carta	P<UM
la carte	_@LD
la carte présentée	cHA>
la carte se	ENaB
la cartella	Hi;1
la casa	/r24
la cassa	i>4N
la cassa malati	cD9P
la cauzione	BAi6
la cauzione non	HDd:
la charge de	GHa:
la clínica	dJ><
la cnesst	e7O.
la cobertura	;=Gf
la cobro	Ha@T
la colegiatura	^G5V
la comisión	?aU:
la commande	M]N>
la commission	Aa@A
la commissione	@aJ<
la commune	ZdM%
la communication	EKaB
la communication structurée	FKb<
la compagnia	i5=9
la compagnia di	UDX<
la compagnie	AS@Z
la compañía	f@E;
la compra	KIa@
la comunidad de	iC=4
la condonación	E;d=
la condonación de	E;d=
la consegna	ILa=
la consejería	b6O2
la consejería abona	ZGQ>
la consignation	aAK9
la contestation	B?k6
la contravention	JXP@
la copia	YDT>
la cotisation	a?HK
la couleur	_@R7
la coupe	_@R7
la cuenta	P3JZ
la cuenta :	0Gj?
la cuenta del	>HNZ
la cuenta es	HM>^
la cuenta que	aK=K
la cuota	^@^/
la cuota #	;IcG
la cuota de	]NQ4
la cuota domiciliada	FKbB
la cuota por	=LaI
la date	>G_J
la de	=IZX
la delega	;MI]
la demande	;=VQ
la derrama del	AHaC
la derrama se	aKDC
la detrazione	:4[P
la devolución	U<DX
la devolución de	KIbD
la devolución del	aDM>
la dichiarazione	<L^K
la différence	FIj3
la disdetta	A?K[
la domiciliación	(@~,
la domiciliation	9Ej:
la domiciliazione	O>h%
la domiciliazione bancaria	>Hk9
la domiciliazione e	CEk5
la domiciliazione non	HKa@
la domiciliazione è	_<P?
la douane	GbC>
la douane uniquement	HaF@
la décision	A@j:
la empresa	[4U<
la empresa paga	ANaI
la entidad	80s4
la espera	>Ke=
la factura #	BeK5
la factura a	?iA3
la factura anterior	@?hJ
la factura de	eB?G
la factura en	DLm8
la factura la	V>]G
la factura n	Jd??
la factura que	FEaC
la factura siguiente	A@XQ
la facture	DQc?
la facture :	><<e
la facture est	L@ZM
la facture n	<dR9
la facture précédente	D;k<
la facture restant	KDe;
la falta	EGcB
la falta de	EGcB
la familia	-aZ:
la famille	,FlK
la fattura	IaR1
la fattura #	>_M7
la fattura e	<HcH
la fattura risulta	Y<R<
la fecha límite	KMa?
la federación	XFO@
la federazione	]CM7
la feuille	BYZ@
la feuille de	GEaC
la fianza	h7V(
la fianza no	K?i8
la firma	<Il7
la franchigia	3Ko9
la franchigia di	>Lf;
la franchise	0HR_
la franchise de	8Ns)
la franquicia	=Ne@
la franquicia de	=Ne@
la gita	YY?G
la gita a	^[?4
la inscripción	DRZ<
la interposición	LIaC
la invitiamo	DJFa
la junta	7RUQ
la junta directiva	>Ta7
la ley	EC>d
la licence de	aLBD
la licencia	XFO@
la licenza	ZLU7
la liquidación	3[f<
la llave	=AAc
la luz	9DUZ
la línea	a@T=
la mairie	e?U.
la maison	>a?R
la materia	FDAa
la materia energia	FDAa
la matrícula	_@U;
la matrícula en	INh6
la mañana	IB@a
la mensa	SJ^6
la mensilità	aI@E
la mensualidad	_DL8
la mensualisation	6Jl6
la mercancía	;9R]
la merce	EF@a
la minuta	LH^>
la mitad	E>m3
la mitad del	>Eg<
la moitié	6?m6
la moitié de	<IcD
la mora	?6lA
la multa resta	@;j7
la mutua	j;P&
la mutua no	=Ed@
la n	IEj5
la n #	P8k7
la nonna	UCZ6
la nostra	C]<S
la nostra fattura	C]<S
la note	KY@Q
la notification	G?[N
la nómina	ZBW<
la obra	ME_8
la orden	CEk4
la otra	BDbA
la otra mitad	@Gc;
la paga	iC;H
la paga la	cM?A
la paga su	cM>E
la paghiamo	RHZ:
la paghiamo noi	RHZ:
la paie	gB<;
la part	LMe9
la parte	E>r-
la participación	aFH:
la participación en	aFH:
la partie	a<OE
la partie adverse	a<OE
la pensión	p?=.
la permanencia	ECKc
la polizza di	oH36
la polizza qr	8C^L
la polizza è	H_<T
la pose	CK;e
la poste	AL;h
la pratica	:e<M
la precedente	?0u2
la première	PB9d
la prenotazione	F@ZK
la prenotazione non	F@ZK
la presente	4[FU
la presente fattura	CVZ2
la prima	aOP:
la prima anual	VIa7
la prima en	GLi8
la prime	2?j>
la prise	?LdE
la prise en	?LdE
la prochaine facture	CHfC
la proforma	;9p4
la prossima	WC5^
la provision versée	VDb8
la prueba	IEj7
la prueba grati	IEj7
la précédente	99l5
la présente	PN?_
la présente facture	[Z=P
la próxima junta	=EDc
la póliza	0aOI
la que	fM<A
la quota	PR]0
la quota a	:KbP
la quota associativa	cI@B
la quota di	B[S:
la quota non	>[OB
la rata condominiale	aM=I
la rata di	HK=a
la rata non	=KWP
la reclamación	FFa@
la reclamación no	FFa@
la renta	9aAO
la restitution	]JK@
la restitution du	]JK@
la retta	[1a/
la revoca	<Gg<
la revoca del	<Gg<
la ricevuta	33aR
la richiesta	G^9U
la réception	e=;D
la régularisation	]^:9
la régularisation de	aDD?
la saisie	]FL?
la sanción	EeV"
la sanción de	FRZ>
la sanción se	aM=I
la scadenza	G<j;
la scaliamo	aIF=
la scaliamo dalla	aIF=
la seconda	G;TR
la seconda rata	>?[K
la sera	@AEb
la señal	W7^1
la señal que	[CO:
la siguiente	HKcF
la société	YGM4
la sola	A[W<
la somma	_R?L
la somme	>:Q[
la somme reste	CCf:
la somme sera	@JaL
la sortie	I[R7
la sortie au	K^@F
la sospensione	AAe?
la sospensione delle	BBk3
la source	GE_=
la stessa	:Kf?
la struttura e	=IbI
la sua	Q8:h
la sua assicurazione	a?7R
la sua banca	kDB2
la sua carta	=CPZ
la succession	FAd1
la suite	WBT>
la suite de	aK>I
la suspension	EK<e
la suspensión	?GNX
la tari	a4[=
la tarjeta	j<C?
la tarjeta guardada	TBU?
la tarjeta regalo	aFO4
la tasa	a]N"
la tasa de	XBb.
la tassa	OKa9
la taxe	=Ak8
la taxe foncière	ELb?
la tenga en	IaD?
la terza	>FEa
la totalité	fQ@<
la totalité de	Mc2Q
la totalité des	aJCA
la totalité du	h8H0
la transferencia	@:hC
la trattenuta	:Jl:
la trésorerie	KK@_
la tua	Y:>a
la tua scuola	VLV8
la tva	C>aH
la veille	?<h6
la vie	@EdA
la visita	=dY(
la vivienda	aK?S
laag	;KLa
laat	"Qt4
laat _ deze	BDe<
laat _ ¤	I=c?
laat afgezegd	9:i:
laat dan	JN?a
laat geannuleerd	D8f<
laat voor	DIa@
laat voor deze	DIa@
laatst	:HYQ
laatst ontvangen	;IYP
laatste	Ja]<
laatste _ #	,e3J
laatste _ :	SIk2
laatste _ huur	HHaC
laatste maand	HGc?
laatste maand huur	HHaC
laatste op	@D=f
laatste op #	AD>e
lab	g@5<
labor	;?S^
laboral	[KL>
laboral _ la	[KL>
laboratorio	;<Bi
laboratory	=6>j
labour #	C?Ch
lacombe	C?Bb
lacroix	V>QP
lads	?@Cd
lage	DA>g
lake	K>Fa
lakshmi	=8?e
lamal	;@Cc
lamp	=DLc
land	;:=l
landesjustizkasse	B==g
landkrei	?>Af
landlord	W7^;
landlord _ the	KHa<
landlord _ this	SHZ<
landlord pays	7Mi>
landlord settl	aGA@
lane	79?o
lang	=<RY
langer	6?q4
laps	8EAn
larch	BBId
large	AAAd
large print	CDCa
larkmobile	@=Bd
las	=LWV
las # :	ENAc
las _ cuota	=HaE
las _ de	9DM_
las _ en	;FgB
las _ las	a6Y7
las _ no	g@=9
las _ que	EG=a
las _ se	UH8a
las _ semana	IMb=
las clas	99eH
las contribucion	aKP;
las costa	g?T%
las cuota	A>aO
las expensa	UX>R
las familia	X3[1
las familia no	hA:;
las molestia	>e5W
las obra	5a=O
las ocho	GJaC
las ocho semana	IMb=
las última	JKc=
lasciato	U:e7
last # days	LL9f
last _ #	KW?S
last _ :	?Jf=
last _ debit	_K]7
last _ month	INb>
last _ receiv	<MWR
last _ rent	;Ni>
last _ so	]a?9
last _ to	ILBc
last _ zero	GJc>
last _ ¤	?EaP
last bill	;AnA
last bill zero	GJc>
last bill ¤	AFdB
last date	@HDh
last date #	BLNa
last direct	]MZ<
last direct debit	]MZ<
last five	NLb?
last month's	CLk8
last month's rent	;Ni>
last one	=AVU
last payment	QGa?
last statement	@I>c
last time	_B=J
last year	?FAh
last:!	F1Do
last:#	aDFQ
last:%	IL@^
last::	##7~
last:;	Q9%n
last:?	:1%~
last:a	5P1i
last:aandeel	B>Db
last:aangetekend	DBFa
last:aanslag	5:ea
last:aanslagbiljet	@Bg;
last:ab	a:DN
last:abandonnée	7q8/
last:abbuchen	9?Qa
last:abbucher	lA:.
last:abbuchungsauftrag	rF.6
last:abgebucht	m0R(
last:abgelehnt	#-~"
last:abgelesen	@TE]
last:abgerechnet	UM>]
last:abgesetzt	2qV-
last:abgezogen	u/7,
last:ablageexemplar	7q9/
last:abona	l>87
last:abonar	CEf8
last:abonnement	3?Qe
last:abono	5j0G
last:abrechnung	@Q@a
last:abril	W?XH
last:abzug	JK=c
last:acceptgiro	-9t-
last:accolta	G7^P
last:acconto	??MX
last:accordée	Ei6;
last:account	FJ)q
last:acquittée	]+a"
last:activo	iK3J
last:activé	>b8Y
last:actual	::5l
last:addebitata	f<U,
last:addebitati	IIo.
last:addebito	8cJ8
last:added	3B_[
last:adicional	=>Oa
last:adjustment	8U+X
last:administratie	9IOa
last:advocaat	W@BY
last:af	d?EB
last:afgeboekt	Qe85
last:afgebroken	<Cd=
last:afgegeven	]CP<
last:afgerekend	a<X/
last:afgesproken	cC>>
last:afgewezen	>+r1
last:afschrijven	H>_G
last:after	H?7j
last:afvalstoffenheff	<=ZU
last:ag	@@Ac
last:again	9LJZ
last:agency	]9;Z
last:agent	CCAc
last:agosto	M>]H
last:agreement	YB?T
last:agua	BC<c
last:ahead	FCFa
last:alguna	[[;J
last:all	FFFa
last:allegata	7:Cj
last:allegati	TG?Y
last:allegato	&A_V
last:alta	ABaE
last:alumno	CC;f
last:am	046v
last:amount	/&Lx
last:amt	_>@F
last:an	>7Jd
last:angeben	;6Na
last:angelastet	XH@X
last:angenommen	BBb>
last:angerechnet	9?h9
last:anneli	AHIa
last:anni	:4[L
last:annuleringskosten	C7[X
last:annullamento	H;eA
last:annullata	;~,8
last:annullato	Ff5E
last:annulliert	Fj9=
last:annulé	5V-W
last:annulée	9t@)
last:année	AFDa
last:ans	/6T^
last:ante	D>[R
last:anterior	62Al
last:anticipé	F?ST
last:antérieur	?86i
last:anual	:FN^
last:anula	JCc>
last:anulada	<p@%
last:anulado	Cs16
last:anyth	s@;/
last:août	F@i8
last:app	S@NP
last:appli	Ee8I
last:approv	@T_=
last:apremio	A@]K
last:april	aN;H
last:aprile	_OT9
last:arbeit	<=Ce
last:arbeitgeber	o?23
last:archiv	Ah<9
last:archivio	AcQ9
last:archivo	AgH9
last:arrear	??6h
last:arriv	C=aM
last:arrive	Ah?6
last:art	hE7I
last:ascensor	A=;h
last:asegurado	@Ba@
last:aseguradora	K<@]
last:asked	J@A_
last:assessment	EGFc
last:association	@;;k
last:assurance	D9>f
last:assuré	>@Ef
last:atentamente	@;Bf
last:attach	@=;g
last:attendu	Gd@=
last:attente	ACd=
last:attestation	BIeA
last:attiva	h:DE
last:attivo	Y7HK
last:auf	G_L<
last:aufbewahren	@0eI
last:aufgehoben	-z<-
last:aufgerechnet	r661
last:august	^P:D
last:aus	K2YR
last:ausgebucht	8h=<
last:ausgeführt	XO>T
last:ausgeglichen	n%M*
last:ausgeschlossen	@IWN
last:auslagen	0>An
last:authority	M83]
last:auto	@@1g
last:automatica	=ASZ
last:automatically	0Aa_
last:automatico	O9a"
last:automatique	cA*V
last:automatisch	V@VA
last:automático	a=U5
last:autopay	]E_'
last:autorizzata	a;K<
last:autorizzato	7Bl8
last:autotutela	EU@S
last:autumn	@>@e
last:av	A=Cf
last:available	<M]Q
last:avant	AD@b
last:avenu	Ee?:
last:avenue	Gc<J
last:avis	9;=k
last:aviso	*Vw*
last:avoir	Ho4*
last:avril	VB<T
last:avvenuto	3CjD
last:avviso	B?Da
last:away	=I?c
last:año	DR=e
last:años	?A7i
last:b	6Q6e
last:back	;;Ia
last:badge	dG<T
last:bakker	C?Ed
last:balance	R9"l
last:balie	KI4e
last:banca	H8YM
last:bancaria	u@;3
last:bancario	j=E;
last:banco	Z"RS
last:bancontact	f>?9
last:bank	G8YS
last:bankeinzug	u0A+
last:bankgebühr	B;QU
last:banque	6ETZ
last:bar	=W>U
last:barn	DAEa
last:barra	FI8e
last:base	DAJb
last:basisverzeker	AADa
last:beachten	AW;Q
last:bedrag	C=>m
last:before	>?Ah
last:begleichen	>>WR
last:beglichen	n5D/
last:behandel	@CBc
last:beheer	_B:P
last:bei	<;T[
last:beitrag	@A?c
last:bekend	CGbA
last:bekommen	f7;@
last:belast	q=*3
last:belasten	jH88
last:belastet	v5D+
last:belastingen	@^AH
last:beleg	DG>d
last:bell	BCHa
last:below	L8TT
last:benefit	C=UY
last:bent	T8e4
last:berechnen	HF>c
last:berechnet	3.kD
last:berechnung	Hd@:
last:berekend	:ac*
last:berlin	HEJa
last:bescheid	:HeB
last:beschlossen	BDEa
last:beschouwen	EbG8
last:bestehen	=9l4
last:bestimmt	=dAC
last:betaalbewij	?Kg>
last:betaald	X<FT
last:betaalt	h:=3
last:betaalverzoek	AhK3
last:betaalwijze	lJJ4
last:betal	47P]
last:betalen	9XE]
last:betrachten	GZ:U
last:betrag	#=Ht
last:bezahlen	9aFM
last:bezahlt	U5?V
last:bezwaar	Fj=2
last:beëindigd	E@9f
last:bij	8@^L
last:bill	L9-q
last:bimestre	=C@g
last:bins	EAEd
last:bis	U<(Z
last:bitte	5Fq4
last:block	BHDa
last:boekhoud	>b??
last:bolletta	Cb])
last:bollettini	CHh7
last:bollettino	E;h.
last:bollo	62Ih
last:bonificación	B:I^
last:bonifici	hD7F
last:bonifico	38Nd
last:book	@-8v
last:borg	fE7@
last:borrador	9o@1
last:bozza	7q:/
last:bpay	RIU>
last:branch	GCCa
last:brandt	CDEa
last:brief	8CCe
last:brutto	4;[P
last:btw	=*At
last:buchhaltung	3k27
last:bureau	E4_Q
last:bv	?>Cf
last:by	F'"~
last:bénéficiaire	]C=a
last:c	T70h
last:cabinet	QEX<
last:caisse	AaT8
last:caja	C8gH
last:cajero	>Kh7
last:cake	BBDb
last:camp	@CEc
last:cancelada	:^+^
last:cancelado	7U0]
last:cancell	4[-Y
last:canoni	KI^>
last:card	-."~
last:care	368p
last:cargo	)WHa
last:carico	4=U[
last:carta	]E9[
last:carte	=?RX
last:casa	/s14
last:cash	N94c
last:cauzionale	X<V<
last:center	BDBc
last:centre	>DDc
last:cero	5p.9
last:chang	?G]K
last:charg	)9Kr
last:charge	)1Cr
last:check	O?G[
last:cheque	,;v=
last:chf	65@o
last:child	BDHa
last:chiusa	Ld>:
last:chiuso	?Z;[
last:chèque	U<;c
last:ci	7kI&
last:circular	D>Ea
last:claim	29UW
last:clas	G:Gf
last:classe	DE?e
last:clear	P:YN
last:client	23pD
last:cliente	:"y@
last:clienti	?=SW
last:clinic	a7<N
last:clos	9d1N
last:close	@CDc
last:club	Q>B[
last:clínica	aG6U
last:co	?<Ac
last:cobertura	A@b?
last:cobra	]a5A
last:cobrado	r5;0
last:cobro	+ZYA
last:coche	PHV4
last:code	>FbI
last:col	A>De
last:colaboradora	A6]P
last:colle	@@?d
last:collect	O?Aa
last:collection	X9'd
last:college	C@?e
last:commission	Aa@C
last:committee	?7ZV
last:compagnia	cH;F
last:company	1S<_
last:compañía	aIDA
last:compensation	h8::
last:completion	?He?
last:comprador	?CNZ
last:compresa	W?4V
last:compreso	D?aN
last:comprobante	?BfD
last:comptabilité	8k?5
last:comptable	KbBF
last:compteur	Ga<J
last:comune	Va>-
last:comunidad	8?U^
last:concept	5s7,
last:concepto	FABa
last:condominio	=DCc
last:condonada	?g?6
last:condonado	/t+0
last:conductor	PGd8
last:confiance	ADDa
last:conguaglio	=IZQ
last:conoscenza	nB.>
last:consejería	l;5=
last:consommation	A?=e
last:consulta	F]]-
last:consumido	MIg9
last:consumo	:<;k
last:contabilidad	An65
last:contanti	UEX8
last:conto	[aA<
last:contrat	BIc>
last:contrato	>?Bb
last:contravention	A<Gc
last:contributie	1U:a
last:contribution	;@]Q
last:contribuyente	B=[Q
last:controparte	hA<9
last:copia	S99d
last:copy	Ot2-
last:corona	@?Ad
last:corrente	?Fe@
last:correo	F=m3
last:corriere	a8d/
last:corso	[<DJ
last:corte	>C<d
last:cost	1:6m
last:coste	MXU7
last:così	Vb<6
last:cotisation	XQ6P
last:council	213z
last:counter	aL>N
last:coupon	=G9i
last:cour	@=?f
last:courant	19Nk
last:court	_<2M
last:cover	1>5p
last:cr	:CdF
last:credit	>/7o
last:creditcard	NG]>
last:creditfactuur	=k>5
last:crediti	?<YO
last:creditnota	<r"0
last:credito	FkDA
last:crou	C;g<
last:crédit	Eh>6
last:crédito	Et+5
last:ct	@HJ^
last:cta	;?Bf
last:cuenta	=aUG
last:cuota	G5_U
last:cupón	>LbH
last:current	CEHa
last:customer	a-CQ
last:d	19?n
last:d'annulation	D:k)
last:d'avoir	;l61
last:d'essai	Bk=.
last:d'habitude	WH@R
last:d'imposta	R;i3
last:d'échantillon	4>7l
last:d'échéance	5*Sd
last:da	B;7k
last:dagen	8CAi
last:dagteken	B>Bf
last:dal	;@Dd
last:dank	c=ED
last:data	:>Ta
last:date	J6Am
last:datum	<8Sc
last:day	:FAi
last:days	7THX
last:dd	aCT8
last:de	NB>^
last:debit	n6"W
last:debito	aB:V
last:debt	?:Aj
last:dec	-C>v
last:december	V51]
last:declin	*7iJ
last:deduction	5C=i
last:deel	=>TW
last:del	552q
last:delivery	?F@a
last:dell'assicurato	6CZQ
last:dell'assistito	7GaE
last:dell'inquilino	6Ee=
last:dell'ospite	2Cj9
last:delà	FFDa
last:demand	/N3j
last:demandé	Tf:2
last:demeure	HIEa
last:demora	DG?a
last:denegada	%6z/
last:denuncia	ED<c
last:deposit	W:5_
last:dept	E>G^
last:description	@<Bg
last:desk	;B<g
last:dessou	D2bI
last:destroy	DbH6
last:detail	A@T]
last:dette	<^DM
last:deuda	=>aU
last:deurwaarder	FK?b
last:devolución	F1'y
last:devuelto	3"aT
last:deze	G?c@
last:dgn	dJK:
last:dh	>B>g
last:dicembre	97<o
last:diciembre	=AFe
last:diffida	AC?c
last:digital	IKd<
last:direct	^>NA
last:directement	lF==
last:directly	lA67
last:diretto	U3;S
last:discapacidad	E[U>
last:disponible	QK6b
last:disposal	CAEb
last:disregard	Ah0K
last:dlamini	EBHa
last:dm	AYY=
last:do	C@;g
last:document	=eL5
last:documento	W4K[
last:doganale	Ge==
last:domicile	=D=d
last:domiciliación	?,<j
last:domiciliada	gJA6
last:domiciliado	~)>)
last:domiciliar	C7n5
last:domiciliata	k3K+
last:domiciliation	]?O2
last:domicilié	S6d0
last:domiciliër	n<2E
last:done	F8Ah
last:donné	>D9g
last:door	F@@c
last:doorgehaald	4x4)
last:dorthin	A>aM
last:dossier	:R;_
last:douane	Ba@B
last:dovuta	4URK
last:dovuto	FaFF
last:dr	967o
last:drinkwater	>=aZ
last:droit	FAr.
last:dropp	ET?S
last:du	1LfU
last:due	0X@b
last:dues	bB>C
last:duplicidad	LaBB
last:durée	B=aS
last:débité	;[[:
last:débitée	A7j9
last:décembre	Q;7e
last:déduit	JG^8
last:département	cE;D
last:déplacement	S9D[
last:día	;TAY
last:días	BCeD
last:dû	(*Tc
last:e	Q7/b
last:each	7A7p
last:efecto	Ap6:
last:effectuer	PT=X
last:effetto	Bi@7
last:eigenaar	V;9a
last:ein	L0Ia
last:einbehalten	p>73
last:eingegangen	9<VV
last:eingeht	IF9g
last:eingezogen	iDI3
last:einkommensteuer	FAGa
last:einschreiben	=<Bg
last:einzahlen	]=U@
last:einzahlungsschein	HZ:_
last:einziehungsauftrag	dE<;
last:einzuzahlen	<Q^9
last:einzuziehen	VHV:
last:el	><>d
last:electricity	A?De
last:elektrizitätsabgabe	@>Bf
last:elettronico	[?<X
last:eliminata	9l75
last:els	]GZ9
last:eltern	=@@e
last:email	CCCb
last:emessa	FS?T
last:emil	?;Eh
last:emisión	B?Ed
last:employeur	UDS>
last:empresa	p:%J
last:encaissée	a%]1
last:enclos	K?<b
last:endbetrag	:.cP
last:ene	=HHb
last:energie	A>Sa
last:energiebelast	?="w
last:energy	<:>k
last:enero	[G>N
last:enfant	H_=C
last:enregistré	<;i8
last:enroll	5BNZ
last:ensuite	@KbH
last:entfällt	8r9+
last:enthalten	X1VR
last:entidad	cKDB
last:entnommen	r/,2
last:entrate	:D_N
last:entrichten	=KaF
last:entrichtet	c>5J
last:entro	I9(u
last:envelope	BA>c
last:erforderlich	_Z8?
last:erhalten	Q8YH
last:erhoben	Oa4P
last:erlassen	0~-"
last:erledigt	?m34
last:erloschen	+5n6
last:erreur	Hf=?
last:error	7a1Q
last:ersetzt	6G[U
last:erstattet	;=ZO
last:escrow	XD>a
last:esigibile	;%~.
last:especial	DMZ?
last:espera	AFBa
last:esta	?fA<
last:estado	[;5Z
last:estimat	EFHc
last:estinto	?aC@
last:eur	&M_S
last:euro	:)Rj
last:even	AD<i
last:example	:8<k
last:excus	?i<4
last:executor	B@aE
last:exemption	D?Dc
last:exigible	)Ns"
last:expensa	D@La
last:expir	3AXX
last:expirée	49o3
last:extra	EC:i
last:f	:6-v
last:facsimile	7q9/
last:factura	8JNV
last:facturado	=@Fa
last:facturatie	Ga>F
last:facture	IO?Z
last:facturé	ATb)
last:facturée	1Co%
last:factuur	DL@]
last:factuurdatum	ZC?T
last:fahrt	DF:f
last:fam	88=m
last:famiglia	=AaH
last:familia	,Wd1
last:famille	BFfD
last:family	:CWX
last:fattura	7;#y
last:favor	g=*a
last:feb	Q?:_
last:febbraio	cEBD
last:februar	_L>F
last:februari	j2O:
last:february	V/6X
last:fecha	@CH^
last:fee	I#Ij
last:fees	-J1l
last:fehlgeschlagen	0:p<
last:fehlt	15l8
last:festgesetzt	D7^R
last:festgestellt	??UY
last:festsetzung	?;Ef
last:fianza	iB98
last:fidélité	==@g
last:fijo	<8<i
last:file	45U[
last:fils	9A?i
last:final	7EdP
last:finance	=@?f
last:finanziario	>AAc
last:fine	)0_^
last:firma	7?eA
last:firme	?Fd<
last:first	7ALa
last:fiscale	G<aL
last:fiscali	I2mB
last:fissa	A@Bb
last:fitt	?a6T
last:flat	B?Gb
last:fois	+5da
last:folgt	EdD;
last:follow	Gb,M
last:foncière	:ZCO
last:fondi	?>h6
last:fondo	A=k5
last:for	;CaM
last:forderung	?iC<
last:forderungsmanagement	A>Cd
last:forfait	:@4m
last:forfaitaire	@DAe
last:forgiven	Dh7=
last:form	>GGa
last:forma	DiO6
last:fornitura	E>@g
last:foyer	BCCb
last:frai	>LCd
last:franchise	Y?1i
last:franz	[IN>
last:frau	ECHb
last:free	F98i
last:frist	?GAc
last:from	:>Ce
last:full	rLB3
last:fund	987r
last:future	BIbA
last:fällig	&NaH
last:fälligkeit	2><i
last:fälligkeiten	DDBa
last:fälligkeitstag	h??:
last:février	f:6D
last:g	BABd
last:gal	ECHa
last:garage	V;?[
last:garantie	FJ1d
last:garantía	/XDa
last:garanzia	G"r&
last:garden	GDHb
last:gas	;/@x
last:gast	0Cp9
last:gasto	3aVD
last:gate	JHCa
last:gb	@CBc
last:geannuleerd	7y,+
last:geboekt	bIH?
last:gebracht	0aX5
last:gebühr	:?Bd
last:gebühren	A@ZS
last:gecrediteerd	;iO4
last:gedeckt	;4p.
last:gegenstandslo	9q?:
last:gehaald	a>W8
last:gekündigt	CBAb
last:geld	<=h8
last:geltend	=a8V
last:gelukt	?FG]
last:gelöscht	Eh8J
last:gemeente	PJ@[
last:genehmigt	g?<;
last:genitori	[6RG
last:gennaio	c4AG
last:geom	A?Ed
last:gern	HdC=
last:gesamt	:3Al
last:geschlossen	B8S[
last:geschrapt	9w*,
last:geschuldet	=Ua9
last:geseponeerd	;s7-
last:gesloten	?u/.
last:gestellt	JVW7
last:gestopt	A_@K
last:gestorneerd	<K[^
last:gestrichen	<d1I
last:getilgt	6@4j
last:geweigerd	(<p:
last:geïncasseerd	s+,G
last:geïnd	i?<:
last:giorni	>AM]
last:giugno	U_P5
last:gmbh	B@Ad
last:go	DI@c
last:godelieve	CEIa
last:goff	B?Db
last:grace	HFBa
last:gracia	uB02
last:grado	?@6j
last:grant	DEa@
last:grati	0t31
last:gratuita	=m75
last:gratuito	H=Aa
last:groet	:@Af
last:grundsteuer	DGb@
last:grundsteuerbescheid	>]@F
last:grüsse	CAEa
last:grüßen	?DBb
last:gst	CCHa
last:guarantee	7YW7
last:guard	ECHa
last:guardada	TBU?
last:guichet	DAc@
last:gutgeschrieben	3m7:
last:gutschrift	Fg79
last:général	]?9J
last:gültig	Dg(P
last:h	D>M_
last:haag	FEFa
last:haben	I7f@
last:habitual	cCI:
last:half	O@@X
last:hall	59=p
last:hand	>WWJ
last:hasta	@F=g
last:hat	L7XM
last:hauptforderung	D=WV
last:haus	>_CD
last:head	CGBa
last:heat	D?Dc
last:held	1<mC
last:help	FFDb
last:here	@L;d
last:herinner	?=:g
last:herrn	EAGb
last:heur	@4@f
last:hinfällig	<aT<
last:hinterlegt	EGc8
last:hire	>CGc
last:hnos	CAFa
last:hoa	BBAa
last:hochachtungsvoll	@=Bf
last:hoekstra	C?Ec
last:hogar	9BdI
last:home	X6:V
last:hon	?9Ah
last:honorair	89=i
last:hoogachtend	@<Bf
last:hora	N>RR
last:hospital	X3=a
last:hour	M78g
last:house	4b3I
last:hr	C>G_
last:hrs	4CAq
last:ht	>;Qe
last:huber	a==J
last:huis	-p1:
last:huur	?CWU
last:höhe	f67F
last:iban	>Gi9
last:id	4;Cj
last:ideal	OB^:
last:igual	@5m9
last:il	70"~
last:impayé	77p6
last:impayée	??VW
last:imponibile	;9^T
last:imponible	C?Fd
last:importe	-"?~
last:importo	["1n
last:impossible	78n/
last:imposte	3?Pc
last:in	+J@k
last:inbegrepen	EA:d
last:inc	B?Dc
last:incassata	i0,C
last:incasso	O22f
last:incassokosten	11n4
last:incl	;ABg
last:includ	9>N_
last:incombe	;=j9
last:indicato	aJ?F
last:info	Tc8;
last:informatie	a::U
last:information	ST/Q
last:informativo	h8=7
last:ingebrekestell	EBCb
last:ingehouden	OL=Z
last:ingetrokken	&w<0
last:ingezetenen	@<@g
last:ingresar	ZP@O
last:ingreso	V=JU
last:inh	B>Be
last:inkl	C>Bb
last:inmuebl	?DAb
last:insoluta	84m5
last:insoluto	-9dK
last:installment	CI@c
last:instalment	+9Pf
last:instead	7aGE
last:insuffisante	;Cf>
last:insuficiente	?B]H
last:insur	ACEc
last:insurance	)?Jj
last:insurer	GOaA
last:interes	A?<h
last:interesado	G?_D
last:interessi	CB<d
last:interest	<B1q
last:intero	"_f-
last:intégral	cG=@
last:invoice	D@I^
last:invorder	<[<W
last:inès	B<Id
last:io	LJ>_
last:irpf	VXB>
last:is	?0cL
last:ist	72S^
last:it	>VPS
last:itself	R@Ca
last:iva	2X,a
last:j	-:?r
last:ja	h=2L
last:jaar	;BIa
last:jaarafreken	>a;E
last:jahr	=HVQ
last:jahresbeitrag	>E>e
last:jan	E>;f
last:januar	@EKc
last:januari	W0AX
last:janvier	k<7G
last:jobcenter	l5/6
last:jour	5<S^
last:juillet	YJV=
last:juin	j?=>
last:juli	aB8O
last:july	a:a&
last:jun	c;7G
last:june	N=VP
last:juni	_ZI<
last:junio	QP>T
last:junior	<BFc
last:juzgado	aEL>
last:k	86@q
last:kaart	F6:a
last:kasse	]5IH
last:kassenwart	=@^U
last:kassenzeichen	C;@h
last:kassiert	n>51
last:kaution	MC:[
last:kd	@DCf
last:kenntni	j>4B
last:kennzeichen	E@Dc
last:kg	ABIh
last:kl	AFHd
last:klant	)?mC
last:km	AEFg
last:know	BC@c
last:konto	l<1C
last:kort	=Bg;
last:kosten	1U"g
last:kowalchuk	B=Dc
last:kr	8?Ff
last:kunden	-?fP
last:kva	E;De
last:kw	BEBe
last:kwh	;B;q
last:kwijt	2s/2
last:kwijtgescholden	6w1,
last:kümmern	VIV>
last:kündigen	D=Db
last:kč	;EKj
last:l	U24j
last:l'amministratore	M<=]
last:l'arrivée	TEX=
last:l'assureur	?FL_
last:l'assuré	:EeC
last:l'importo	:iS.
last:l'infraction	A@PV
last:l'inscription	]EZ5
last:l'échéance	s:55
last:l'état	c?;C
last:labor	@CBe
last:labour	;6Bk
last:landlord	XB9V
last:lane	FFIa
last:larkmobile	@=Bd
last:last	bB4J
last:lastschrift	k7?"
last:lastschrifteinzug	U1d+
last:lastschriftmandat	9<O_
last:later	IMAa
last:latest	CJFa
last:lavoro	aC=M
last:le	*)&~
last:left	V=PL
last:legali	JJ=a
last:lei	-;z*
last:leihinstrument	@?@e
last:les	cR28
last:lesson	;:aW
last:letter	E=6l
last:lever	_C9J
last:levy	9AGh
last:liberale	DaA?
last:library	<+@u
last:licence	H>Ja
last:lieferdatum	?GB_
last:lift	E@Fc
last:like	Ba@G
last:limit	D>Ac
last:lindenhof	ECIa
last:lindqvist	A<Ad
last:line	?DAb
last:link	5AbY
last:list	GE:e
last:litr	BFCf
last:liva	IGLa
last:llp	?=Af
last:loan	@@@g
last:locale	AD<c
last:locataire	OAa8
last:lohn	6>ZR
last:lost	ICEa
last:loyer	Q@RO
last:ls	w4'1
last:ltd	L42h
last:luce	_B9T
last:lunch	B;Fg
last:lunedì	H@F]
last:luz	G@C^
last:límite	?EXN
last:línea	b>7L
last:m	A;4u
last:ma	F?Bc
last:maand	AEIa
last:maanden	DG:e
last:maart	][@>
last:machtig	kB:6
last:madame	CBEd
last:madre	e9:O
last:mag	A4;l
last:maggio	Fl<;
last:mahngebühr	875l
last:mahnkosten	?C8g
last:mahnspesen	BB6f
last:mahnung	C;=e
last:mai	iL#7
last:mail	7>M_
last:maintenance	D@Ca
last:maintenu	>&r6
last:maintenue	@9i9
last:mairie	P?LS
last:maison	B_E?
last:maken	[>FS
last:maladie	P?HY
last:management	BC@a
last:manager	;JA^
last:mancante	>Bf5
last:mandat	5>N_
last:mano	=Je>
last:mar	HDBg
last:march	D9Ka
last:marchetti	ECHa
last:marisol	E@E_
last:mars	UZ;J
last:martedì	DJ@a
last:marzo	T<XH
last:material	?>@i
last:matin	aA:L
last:may	UeF7
last:mayo	Q^0J
last:mañana	FA>b
last:mc	CA@a
last:medicare	5>Nc
last:medio	=FaO
last:mee	6<r:
last:meer	>V<a
last:meerpersoon	CCFb
last:mehr	Uh3H
last:mei	aN4D
last:member	7_8J
last:membership	eV<3
last:memo	Bj=.
last:mensa	>@;h
last:mensualidad	BbE6
last:merce	D=>f
last:merci	a88S
last:mes	T=SM
last:mese	DDJb
last:mesi	9>/s
last:message	>;7k
last:meter	C<;g
last:method	f?D?
last:mevr	>8?h
last:middagtoezicht	CBFb
last:mieter	OA_/
last:min	;EGi
last:minorée	GDBa
last:mislukt	(8r?
last:mit	9=<j
last:mobile	Q5Aj
last:monate	QK?Z
last:monatlich	_FS;
last:monsieur	B?Cf
last:montant	*"Sy
last:mora	@<;g
last:motor	>>Eg
last:mr	HGKa
last:ms	ACAc
last:much	WB=V
last:muestra	6v7*
last:mulhearne	E>Fa
last:muster	9s;-
last:musterrechnung	7s9-
last:mutua	i?K/
last:mutual	=EGd
last:mutuelle	B;@e
last:mw	M8:a
last:mwst	?=Ah
last:märz	@B_L
last:même	8@j?
last:mínimo	=D9e
last:móvil	aA>V
last:möglich	/3gT
last:n	%/cl
last:nachgesehen	<h@7
last:nachzahlung	Z33[
last:nada	ca/>
last:name	B?@d
last:namur	_6;L
last:nee	)>rG
last:need	b<4R
last:nein	):u9
last:net	@F9j
last:netto	*,[Q
last:nicht	@MOU
last:niedergeschlagen	=l94
last:niederschlagswasser	@DIa
last:niente	aa;<
last:nietig	4s1.
last:night	-5Sa
last:nihil	Jx0&
last:nil	]M+J
last:no	""Vv
last:noche	GAd;
last:nodig	BP>]
last:nog	<Rl%
last:noi	f<5V
last:noleggio	]FN<
last:nom	CHl6
last:nome	<@gK
last:non	0?~"
last:none	'?pB
last:nota	a*aM
last:notanummer	CG@_
last:note	:P)d
last:noth	cI6J
last:notice	I':s
last:notifica	FG7h
last:notte	C?7h
last:nov	H>@e
last:november	PA9_
last:noviembre	I:Ma
last:now	3;Ic
last:nr	?7Ce
last:nsf	FBh8
last:nueva	DX?U
last:nuevo	?@aP
last:nul	mD14
last:nula	5v6*
last:nulfactuur	6q9/
last:nulla	o@,G
last:nullo	6r4/
last:number	37Sa
last:nummer	<6ZW
last:néant	pV.(
last:nécessaire	eJ;K
last:nómina	v85,
last:o	FAAe
last:objet	=kD3
last:ocmw	lA92
last:october	P?8a
last:octubre	gH@:
last:of	;B=h
last:off	"N_O
last:offen	6BbL
last:offence	DA>c
last:offert	:f:<
last:offerte	:s-/
last:office	1@1s
last:okafor	DBGb
last:oktober	b?P=
last:omaggio	=m>3
last:ombudsman	NN@a
last:on	f@"U
last:one	:aQH
last:ongeldig	4u7+
last:oninbaar	BaEB
last:online	8>Pa
last:only	Yf"A
last:onorario	[;=V
last:ons	i<<E
last:ontoereikend	::k9
last:ontvangen	W;2U
last:op	4);q
last:opeisbaar	=>WS
last:open	<.dL
last:openstaand	82aJ
last:opgehaald	C?Fa
last:opzeggen	L<G]
last:opzegtermijn	aD<J
last:order	M<<_
last:ordinaria	=>@i
last:original	E:Bc
last:ort	K=5h
last:orthodontic	6;Bk
last:other	@ABf
last:out	;35p
last:outstand	80gB
last:over	a6^7
last:overboek	9Hs.
last:overdue	=7TX
last:overgemaakt	i?>1
last:overleaf	>EPX
last:overmaken	XDV7
last:overschrijv	1;N[
last:overschrijven	b;M1
last:owe	492q
last:owed	=BBc
last:owing	1U5a
last:owner	BBOa
last:p	7@=j
last:pace	F[W5
last:paciente	"NWZ
last:padre	UB@[
last:paga	XZ#X
last:pagada	T4h:
last:pagado	Y3AN
last:pagamento	?SPL
last:pagar	KS?a
last:pagare	6kQ:
last:pagarla	>j9:
last:pagarlo	6_[.
last:pagate	?_9a
last:pagato	]DX<
last:page	A@Bc
last:pago	+kQI
last:pagopa	5Hn7
last:paid	<5^T
last:paiement	1WaM
last:parcialmente	KGb>
last:parent	H7WZ
last:park	:ADh
last:parkeerbelast	8"A~
last:part	E4:l
last:parte	_=IC
last:pas	@E?b
last:pasivo	DBEa
last:patiënt	9UOP
last:pauschal	ACHc
last:payable	.R[R
last:payant	N@[?
last:payer	%Y4x
last:paying	?HdA
last:payment	EI>b
last:paypal	yC-,
last:payroll	RE>U
last:payé	uE?0
last:paziente	78L_
last:penalty	?DI_
last:pendient	<6YU
last:pendiente	":X[
last:penningmeester	5<U[
last:pension	b@HA
last:pensione	gB8?
last:pensión	]><S
last:period	?BBa
last:periode	B?Ad
last:periodo	,6_K
last:permanente	j6.B
last:perrin	@EBb
last:person	FF?a
last:persona	CI=d
last:personen	FDEb
last:personn	EGFa
last:phone	@B;h
last:physiotherapy	A>Dd
last:piano	<=VU
last:pianol	+=Fp
last:pin	aGAA
last:pintura	G>8e
last:piso	@_<N
last:place	?KVQ
last:plan	J:8f
last:planilla	a?A@
last:plaza	<:ZS
last:plazo	78Fh
last:please	:=<l
last:plinara	DAEa
last:plus	D><i
last:pm	AFId
last:point	<EEh
last:poli	C@KZ
last:policy	<=[P
last:polizza	W=XE
last:port	FCDa
last:portal	0@[P
last:portion	?@7k
last:porto	<?Ch
last:pos	YC?U
last:post	CAEa
last:posta	AFh7
last:postale	BIh8
last:poste	?Bi5
last:postma	DAFc
last:power	@=Ce
last:praktijk	XC?Z
last:pratica	ET;X
last:praxi	?Gi6
last:precedente	38Ia
last:precio	?B?a
last:premie	47Ci
last:premio	GDo/
last:premium	96Ai
last:prepagato	_G@E
last:prescripción	@^>J
last:presente	:98n
last:prestazione	09bS
last:prestazioni	DBBa
last:previo	:?f=
last:price	<A>c
last:prima	<_5Z
last:principal	6?@k
last:priv	>?Ad
last:process	<Y<[
last:proforma	4lR&
last:program	CaT7
last:property	EADa
last:propietario	F?_D
last:proprietario	O3^2
last:prova	Fk=+
last:provider	fF7A
last:provision	:?S]
last:prueba	Ha@A
last:pruett	b@EA
last:préautorisé	NCb<
last:précédent	A9Kc
last:précédente	>DaD
last:prélevée	bKC>
last:prélèvement	I6?a
last:présente	=A^O
last:public	eF,V
last:pueda	IDe6
last:purchas	8<>k
last:pure	DaA>
last:purpos	C;]R
last:période	9JBd
last:périscolaire	;m64
last:póliza	a5RC
last:qty	@@Cd
last:quartal	;F>d
last:quarter	BDAa
last:questa	3?r&
last:quietanzata	{9B#
last:quitt	g?@9
last:quittance	B5a[
last:quitte	bW90
last:quittung	DDj9
last:quota	?V?V
last:québec	B?H_
last:r	*4>z
last:rag	<;@j
last:rappel	C>Cb
last:rata	M3D[
last:rate	G.9n
last:ratepayer	@AZT
last:rawcliffe	EBDa
last:ray	DBHa
last:rd	9GLk
last:read	=:Gh
last:real	C[?U
last:rebate	@?<g
last:recargo	:QQR
last:receipt	]6_>
last:receiv	@@.m
last:recepción	_>U.
last:reception	<>ZS
last:rechazada	19{"
last:rechnung	1N;c
last:rechnungen	AAj5
last:rechnungsbetrag	[39d
last:rechnungsdatum	T?<X
last:rechnungsstorno	6r7+
last:rechtsbehelfsbelehrung	B?Dc
last:rechtstreek	e?>?
last:recibo	79[_
last:recommandé	B?@f
last:record	GSV?
last:recouvrement	+S[L
last:ref	6=Ai
last:refund	A@Ea
last:refuse	<?Ef
last:refusée	)3t=
last:regalo	OKX>
last:regard	C>G_
last:register	FD?a
last:registrada	dLBC
last:rehm	j95>
last:rejeté	1?Ya
last:rejetée	E<e?
last:relance	ECBb
last:remain	c.HJ
last:remboursement	^GR8
last:remboursé	G<p1
last:remi	AbW1
last:reminder	?=:g
last:remit	aI81
last:remittance	WBa7
last:remov	DY3[
last:render	Aa=P
last:renewal	4:Bl
last:renta	=>aP
last:rental	9HWa
last:repartidor	^:L6
last:replac	@@>d
last:request	9:kA
last:requir	aa4B
last:reserva	?6gR
last:resident	?_?G
last:residuo	9:@f
last:respinta	B?d>
last:responsibility	;>Hd
last:rest	>AFc
last:restbetrag	?U4X
last:reste	6EZY
last:restzahlung	;BEh
last:retainer	X>3Y
last:retirada	Eg@9
last:retirado	8c2E
last:retro	BFFa
last:retta	<9^V
last:return	>F5i
last:revers	@j47
last:reverse	6EdM
last:revisión	3];P
last:reçu	>EQV
last:rib	FJcB
last:ricevuta	;;Dc
last:ricevuto	4<aX
last:richiamo	>DFb
last:richiesto	Rj20
last:ricordo	;fB7
last:rid	^8a2
last:rien	eO6J
last:rifiutata	-7o7
last:right	^F@L
last:rimborsa	=JZR
last:rioolheff	=AFe
last:riscaldamento	AB>c
last:riscosso	dP.U
last:rise	@FJe
last:risico	Y8FV
last:ritirata	;k94
last:riuscito	9Cn6
last:road	DBEb
last:roof	DACc
last:room	FFCa
last:rosa	W@DP
last:rosario	A@Bd
last:rubinetto	9AHg
last:run	[E>P
last:règlement	a.e3
last:réception	M?MZ
last:réclamé	5k;;
last:réglé	B<)g
last:réglée	:>Y[
last:résiduell	@DHc
last:rückseite	U<GS
last:s	7AHj
last:salaire	^@>M
last:salari	d@J;
last:saldada	q<./
last:saldare	.8j@
last:saldata	a?V=
last:saldato	_AT9
last:saldo	'"[l
last:saluti	V76^
last:samen	>>Di
last:sample	?jB6
last:sanción	>cK5
last:saneamiento	DACa
last:scadenza	X2;a
last:scaduta	02r0
last:scannen	BG<c
last:schedul	8Kh;
last:scheme	8c?M
last:school	49;o
last:schors	GMd;
last:schreiben	<S8a
last:schrijven	QFY<
last:scolaire	BCEc
last:scolastica	=CAa
last:scolastico	;BaS
last:scout	=CGd
last:sdd	w5J'
last:season	BABf
last:secretary	A>Dd
last:secretaría	8BeK
last:secrétariat	EBBd
last:section	D@Db
last:sede	=KdL
last:segreteria	;;Ia
last:segundo	DFaG
last:seguro	A]3W
last:sein	@@5k
last:sekretariat	B@_Q
last:selbstbeteiligung	_=4U
last:selbstzahler	*+~"
last:semesterticket	AEDa
last:semestre	eBA?
last:sempre	a>@M
last:sep	X@CR
last:sepa	m=D8
last:separately	45Wa
last:september	[[L7
last:septembre	9;jC
last:servic	C9Cc
last:service	07Qa
last:servicekosten	8U8b
last:servicio	?ALa
last:settl	D8aP
last:settle	0Gj>
last:sewer	EBDa
last:sewerage	@>=h
last:share	0AEi
last:show	H9YW
last:shown	E?l2
last:sie	<Dn1
last:siempre	iB7G
last:sig	<7=k
last:sign	RL7b
last:signature	:E=f
last:signer	ALeE
last:signora	;@?b
last:sigue	DC?_
last:siguiente	B@f>
last:simile	?o@1
last:sincerely	C?F^
last:sind	=;fD
last:siniestro	@JUX
last:site	>BZU
last:skonto	;D[M
last:slip	;GMZ
last:smc	CFIb
last:smt	BBAd
last:so	FFAd
last:social	bB4L
last:sociale	_9<R
last:società	aJ@C
last:sofort	B:j2
last:soin	4CWa
last:soir	@DHb
last:solde	1"6|
last:soldée	_CO@
last:solicitor	;AG_
last:solidaritätszuschlag	B?Ec
last:solito	aHB>
last:sollecito	=?aR
last:solo	X;;Z
last:somme	5SRS
last:son	;@?h
last:sons	D@Fc
last:sospesa	>GMY
last:souffrance	AEaH
last:souscrit	@BH]
last:specimen	:o=1
last:spese	P6H]
last:spring	=<Ee
last:spätesten	:D7m
last:spécimen	5x3*
last:square	a@>E
last:sr	<9>i
last:sra	>6>k
last:srl	ZA8V
last:ssn	aC2L
last:st	T;7g
last:staan	:2]M
last:staat	_A5L
last:stampa	IaB;
last:stand	46iH
last:statement	E4T[
last:statt	>A>e
last:statu	5/-t
last:stay	UB?V
last:std	B=Hd
last:steueramt	>?Be
last:stipendio	m674
last:stopgezet	@MSV
last:storage	ECFa
last:stornata	Ck93
last:storniert	Ax)G
last:storno	Iq0<
last:stornorechnung	IbA<
last:storten	:7m3
last:strada	D?>b
last:stralciato	?e1>
last:stroom	>BCd
last:student	>BXT
last:studio	_c+9
last:successiva	AHe>
last:sue	I]F?
last:suite	Ee6D
last:sull'originale	IFBa
last:sum	;9[V
last:summe	;0Ao
last:summer	D?Cf
last:supprimée	8r4/
last:surcharge	<=;g
last:séjour	9<ZV
last:sì	eD7U
last:t	>8?m
last:ta	@?Ea
last:tag	4E9k
last:tage	ZC-W
last:tagen	DEr/
last:taken	EbC>
last:taller	[C6Z
last:tard	CH;j
last:tarde	@ECc
last:tarifa	>a<G
last:tariff	HCBa
last:tarjeta	D5l"
last:tax	0L7f
last:taxe	A>Bf
last:team	B>Ae
last:tegen	=F?e
last:tego	LC4b
last:teil	S9KP
last:telepas	m>6;
last:temp	L?YU
last:tenant	CHAa
last:tercero	A<TX
last:term	J::d
last:termijn	35[e
last:termijnen	@C9g
last:termin	;:[Q
last:termini	LCBa
last:terpstra	DBEa
last:terug	@9^L
last:teruggeboekt	2?jJ
last:terugsturen	FDb>
last:tesoriere	4a[@
last:th	jA5>
last:than	CDBc
last:thank	-@Ok
last:that	OE<a
last:them	CE<a
last:themselv	:A^I
last:then	9FJb
last:this	kB8?
last:ti	XGP>
last:ticket	g%<O
last:tienda	7D8j
last:tilleul	AF?c
last:time	<*Ii
last:tip	BIbA
last:titular	<EV_
last:tl	@HLd
last:to	T?BQ
last:today	9?iC
last:together	<AFh
last:totaal	91>o
last:total	6@Ko
last:totale	1V1^
last:totalité	0ba1
last:tour	CABe
last:tps	?@Ed
last:trabajo	@>cP
last:tracciabile	@@PT
last:tragen	2=dI
last:train	?a<B
last:traitement	[>@K
last:transfer	1DZV
last:transferencia	58T^
last:trasporto	<@>i
last:travail	?FGa
last:travaux	>S<]
last:treasurer	=/Mi
last:treatment	>8@j
last:tributi	@B]V
last:trimestre	9G?k
last:trip	@;Eg
last:trotzdem	HH?b
last:trust	N<VN
last:tráfico	@9Ua
last:trésorier	2eO>
last:ttc	36?p
last:tuition	0;=o
last:tun	oA64
last:tva	AEFa
last:tvq	?@Bf
last:u	'5Qj
last:ueberweisen	a=Z8
last:uhr	NB?Y
last:uit	]<9[
last:uiterlijk	Q?4Z
last:uitgevoerd	;^7K
last:uitker	XK_9
last:unbezahlt	2,v+
last:ungültig	9f^.
last:uniquement	FaR9
last:unpaid	/*qA
last:uns	]:TA
last:unterlagen	Ef9:
last:unterschrift	HD1m
last:up	D^(b
last:us	?<Ge
last:use	TC=a
last:used	=7/q
last:ust	@BAg
last:usted	?6fG
last:usual	aF>K
last:usuario	>@aL
last:uur	524~
last:v	X).d
last:valeur	KaE?
last:valida	A_W4
last:valido	?f<U
last:validé	EG=]
last:valor	@Z;O
last:value	=[?O
last:valve	>CHe
last:van	8>9m
last:variabile	@BEa
last:vat	7>A}
last:vecino	Z6;W
last:vehicle	:@]K
last:vence	E??a
last:vencido	3/eG
last:vencimiento	J7@e
last:ventanilla	Z5OE
last:veranlassen	fF;@
last:verbrauch	=@@i
last:verbruik	8>@g
last:verde	:?_M
last:vereist	ADhA
last:verlangen	D:e?
last:verleend	@^X8
last:verlängert	5@>i
last:vernichten	@aO5
last:vernietigd	Fi97
last:verrechnet	j6O-
last:verrekend	=?bJ
last:versamento	XV9_
last:versandt	A^X8
last:versare	F[3^
last:verschuldigd	4ab1
last:versement	K@=g
last:verser	f:T*
last:versicherer	eF><
last:verso	4G_T
last:verstrekt	=bF9
last:verstuurd	8Id?
last:vervaldag	16An
last:vervaldatum	B>I^
last:vervallen	1~@"
last:vervalt	;n&H
last:verven	c9W/
last:vervuilingseenheden	FDHa
last:verwacht	@_=N
last:verwarnungsgeld	BC@a
last:verwenden	aM96
last:verwerkt	HGe<
last:verzekeraar	&^[K
last:verzendkosten	DA2h
last:verzichtet	?m52
last:verzonden	Cd8H
last:vets	A>Ae
last:vic	@AGc
last:vicenza	O=9a
last:vidange	<FJc
last:virement	D?M[
last:virtuale	KG"|
last:visa	gA:C
last:visit	ZH/X
last:visita	>6Q_
last:void	9p&8
last:voldaan	k7N*
last:voldoen	L:PU
last:volgt	:gB7
last:vollständig	k6;6
last:voorbeeld	4w6)
last:voorbeeldfactuur	9n<1
last:voorbeeldnota	7q9/
last:voorrijkosten	@6Bj
last:voorschot	;?=i
last:vor	]3FO
last:vorauszahlung	?=?h
last:vorauszahlungen	=>:g
last:vorhanden	@DNV
last:vorliegt	CHl1
last:voucher	9=4l
last:vous	V/RM
last:vrijdag	@F=c
last:vroom	EAGa
last:vvg	DH@b
last:vóór	D?>h
last:w	D?Ec
last:waarborgsom	iA6>
last:waarde	Cj?6
last:wage	?FaQ
last:waiv	7cJE
last:war	F:Ac
last:warn	?:9h
last:warrant	FC@a
last:warranty	=n81
last:waste	EBDb
last:wastewater	AADc
last:water	9;;p
last:way	7TTP
last:web	PHf1
last:website	@DPa
last:wechseln	@<]J
last:week	7EZP
last:weg	Bo=4
last:weggooien	@dK.
last:wegwerfen	CfA9
last:weiter	:6YW
last:wel	8A[X
last:well	@ADf
last:werden	.8oD
last:werkdagen	DE>a
last:werkgever	r=*7
last:wert	Jh@2
last:when	CBCa
last:wir	>h;6
last:withdrawn	+nL-
last:wohnfläche	A?Ce
last:work	B>?g
last:wurde	DGd?
last:xxx	@DHa
last:y	pA)G
last:year	I4Ci
last:yes	dI5U
last:yet	?^4a
last:you	H0Ka
last:your	9AOa
last:yourself	;FG_
last:zahlschein	7?;i
last:zahlscheingebühr	CJe;
last:zahlung	;TMR
last:zahlungsaufforderung	:n33
last:zahlungseingang	;8RY
last:zahlungsfrist	;@=f
last:zahlungsziel	;B:i
last:zeitraum	>DCa
last:zelf	&AlG
last:zero	eW]"
last:ziekenfond	,9Tn
last:zien	a;a3
last:zijn	:AJd
last:zn	@<Ce
last:zoll	Da=B
last:zollzwecke	EbB?
last:zone	BECa
last:zorgverzekeraar	J;UR
last:zu	U?8c
last:zugestellt	W>VC
last:zurück	'[NM
last:zurückgegeben	:@UV
last:zurückgenommen	E_B?
last:zurückzuzahlen	FCaC
last:zusammen	5@Aj
last:zwolle	B?Fd
last:zł	BGLa
last:º	W@AO
last:échéance	I8?b
last:énergie	7==l
last:íntegra	H?D]
last:ögk	[:S9
last:übernommen	Y2g*
last:überweisen	V6YC
last:überweisung	-8O^
last:částka	FBFa
laste	Z-IS
laste _ de	gAW+
laste _ het	gC>8
laste _ uw	bIH?
laste van	^2JM
laste van de	gAW+
laste van het	gC>8
laste van uw	bIH?
lasten	J5d?
lastschrift	e/d"
lastschrift :	ZBX,
lastschrift _ #	T5HO
lastschrift _ ?	LOa?
lastschrift _ von	?JfG
lastschrift _ wir	MJe4
lastschrift _ zum	jK;7
lastschrift ein	bJDF
lastschrift eingezogen	bGCJ
lastschrift mandat	hI<:
lastschrift reichen	WLY?
lastschrift reichen wir	WLY?
lastschrift vom	2DKb
lastschrift vom #	2DKb
lastschrift wurde	?JfG
lastschrift wurde von	?JfG
lastschrift zahlen	LOa?
lastschrift zahlen ?	LOa?
lastschrifteinzug	o.O&
lastschriftkunden	=Dl7
lastschriftmandat	-:[^
lastschriftmandat :	:EI_
lastschriftmandat _ bitte	MIh<
lastschriftmandat _ haben	_M?R
lastschriftmandat _ sie	6Hn3
lastschriftmandat erteilt	ZF:]
lastschriftmandat erteilt haben	_M?R
lastschriftmandat vor	WLd3
lastschriftmandat vor bitte	NNa@
lastschriftverfahren	I=j/
lastschriftverfahren !	CGa>
lastschriftverfahren _ der	CFc?
lastschriftverfahren _ nicht	ALaE
lastschriftverfahren teil	a>P2
lastschriftzahler	d1K&
lastschriftzahler :	HA_8
late	2EPc
late _ #	><dC
late _ brengen	EK?c
late _ charge	B.jE
late _ fee	I>]I
late _ of	Eb-S
late _ pre	[HT?
late _ this	E@[S
late _ waiv	H.p6
late _ ¤	:8h>
late betal	DH=d
late betal brengen	EK?c
late cancellation	H6k:
late cancellation fee	K>VQ
late charg	4H4r
late charge	@@4l
late charge of	HN@a
late collection	?J6l
late fee	>aX@
late fee of	Hd2H
late fee waiv	H.p6
late fees	:9i=
late fees ¤	:8k7
late mother's	VWS<
late mother's pre	[HT?
late payment	<+Qb
late payment charge	B.jE
laten	FBcC
later	MB:f
later _ #	EI@h
later _ the	FGh7
later than	SD<[
later than #	EI@h
latest	AIAj
laufzeitende	I<e=
laut	>3dT
laut agb	GAd8
lavori	3TYK
lavoro	Yi2<
lavoro eseguito	48Kp
lavoro non	Jg>0
law	<??l
lcr	GCj6
le # #	HaV>
le # août	W@^/
le # autr	HMb>
le # avril	m:89
le # comme	cG=D
le # de	OL[=
le # du	[IS8
le # décembre	EGFe
le # février	a:;U
le # janvier	PA/h
le # juillet	UK@X
le # juin	k=A=
le # mai	TVU3
le # novembre	;aSF
le # septembre	9TST
le :	[M;K
le : #	aM>H
le _ !	;DaN
le _ :	;DZP
le _ a	^9?V
le _ addebitato	Y]<G
le _ al	gH=:
le _ août	W@^/
le _ au	D@c>
le _ automatique	AEcC
le _ autr	HMb>
le _ avant	AMDc
le _ avec	IGa?
le _ avis	V7i-
le _ avril	m:89
le _ c'est	>eB?
le _ cada	cM?@
le _ cadeau	_@R7
le _ comme	cG=D
le _ condonado	8iC5
le _ copia	??bN
le _ de	[,WJ
le _ des	XR?Q
le _ devient	LDa?
le _ di	Xa??
le _ directement	UHV>
le _ doit	DHf<
le _ du	G7]N
le _ décembre	EGFe
le _ définitif	69gC
le _ el	JEd=
le _ en	G>XO
le _ est	3CeM
le _ et	AEEa
le _ famille	ZM<Z
le _ fino	FEaB
le _ fr	iM<9
le _ février	a:;U
le _ il	8AN]
le _ indiqué	>GM[
le _ janvier	PA/h
le _ jour	aMC?
le _ juillet	UK@X
le _ juin	k=A=
le _ le	aAI?
le _ mai	TVU3
le _ mensuel	HLaA
le _ même	KDa=
le _ n	FGe=
le _ n'a	DP]9
le _ n'est	E@l4
le _ n'intervient	=?g8
le _ nada	BaD?
le _ ne	JGa6
le _ non	ICc>
le _ novembre	;aSF
le _ on	cGB>
le _ otra	Al8.
le _ par	7=P^
le _ part	LH>b
le _ payant	=Bd@
le _ per	8>l6
le _ perçu	cAA=
le _ peut	JH<a
le _ por	[F@T
le _ public	BEBa
le _ que	JB8g
le _ qui	ZE=T
le _ rejeté	cL@>
le _ renonce	?h:9
le _ reste	T?l%
le _ rien	YJ?^
le _ se	SM>Z
le _ septembre	9TST
le _ stata	Ha<F
le _ su	Ab;S
le _ un	HE;f
le _ una	CaR0
le _ votre	=Nf<
le _ vous	2YTO
le _ à	V=MQ
le abbiamo	5kE=
le addebiteremo	XJc8
le altre	:FbJ
le bailleur	<j88
le bailleur renonce	?h:9
le bon	_@R7
le bon cadeau	_@R7
le bonificamo	KMj3
le bonificamo el	KMj3
le bureau	?MaA
le cahier	=GQZ
le cahier de	=GRX
le cargaremo	kN8E
le cargaremo #	kN8E
le cargará	?OdD
le carrossier	_FF>
le chantier	@eE8
le cliché	JH@^
le cliché peut	JH@^
le club	aAAJ
le cobrará	aUG?
le complément	SH^=
le compte fr	iM<9
le contrat	I=SW
le coupon	<JYV
le cpas	a9N>
le cpas n'intervient	=?g8
le crédit	DAg;
le cse	]FR:
le dernier	^IU;
le descontará	aHF@
le descontará de	aHF@
le dossier	AAAf
le débit	<Kd?
le dépôt	d=X,
le dépôt de	gEH3
le enviaremo	Bf<>
le forfait	7Ei=
le forfait de	>Fc@
le garage	dFL0
le garage directement	UHV>
le goff	?=Bd
le ha	4gBC
le ha condonado	;bK8
le hemo	Ni1>
le hemo condonado	DaA?
le jour	RAe:
le jour de	>J[O
le jour du	aKT6
le jour même	KDa=
le lezioni	R+NY
le locataire	HKaA
le locataire :	HKaA
le loyer	XA[7
le loyer est	=Ek3
le lundi	BEBa
le mandamo	>f@7
le mandat	9CgF
le mandiamo	La;V
le mercredi	7BAg
le mois	@Aq/
le montant	F9aH
le montant de	aJ9U
le paga	i;=6
le paiement	+Z[H
le papa	gK>6
le papa de	gK>6
le pasaremo	n@<6
le pasaremo el	fE?>
le pasaremo la	dDG?
le patient	>Ah<
le portail	TL=Z
le premier	XA[?
le principal	I8h9
le prix	]>X7
le prélèvement	HBaF
le prélèvement automatique	AEcC
le prélèvement mensuel	HLaA
le prélèvement rejeté	cL@>
le présent	OEg-
le présent avis	V7i-
le recouvrement	EGc=
le reste	AJg=
le rogamo	J2Ra
le samedi	C?Bf
le sarà	Z;^3
le service	==Cf
le solde	T<]B
le solde de	iL<>
le solde devient	LDa?
le somme	IGd:
le spese	EaZ8
le spese di	NcQ4
le syndic	X<UC
le talon	?B5l
le talon ci	GN?a
le tier	=Bd@
le tier payant	=Bd@
le tip	AJc>
le toca	<Hh8
le tribunal	D?[J
le trop	cAA=
le trop perçu	cAA=
le verrà	U_>E
le è	<p4.
lead	CBFa
leak	@Q?b
learn	B@Ee
leaseauto	^AM4
leasingfahrzeug	YFQ>
leasingfahrzeug :	YFQ>
least	@ITS
least _ busines	IMc=
least three	IMc=
least three busines	IMc=
leav	>JIa
leav _ #	0=hN
leav _ bank	3L>m
leav your	FH8_
leav your bank	3L>m
leav ¤	5@iH
leav ¤ #	5@iH
leave	[;PM
leave _ account	eID<
leave _ bank	cNF@
leave it	8G@i
leave your	mJ>7
leave your account	eID<
leave your bank	cNF@
leclerc	;;@j
lectura	&5jJ
lectura _ #	IFAa
lectura _ :	<<i:
lectura actual	CB/m
lectura actual #	IFAa
lectura anterior	HG4k
lectura estimada	F2i9
leden	XGf/
leden zonder	HJj4
ledenvergader	9;@i
ledenvergader is	ACEa
ledger	ac83
leeg	/Hp4
leergut	=8M^
leerlingenvervoer	^IL7
lees	67@i
leest	NdC7
leest u	NdC7
left	@8Xa
left #	AKCe
left _ #	9LEj
left _ pay	U?[8
left _ the	ASa@
left _ you	?H@c
left for	?H@c
left for you	?H@c
left the	CIc@
left to	Y?Y8
left to pay	U?[8
legal	_4>U
legal _ cover	aFX9
legal expens	aFX9
legal expens cover	aFX9
legale	L7Ja
legen	HEf:
legen sie	HEf:
legge	Sa3R
leggen	@DXL
lehnt	6Dh;
lehnt ab	6Dh;
lehrbetrieb	UGR;
lei	^+KP
lei _ deve	cG@?
lei non	a<FJ
lei non deve	cG@?
lei paga	]JL9
leider	-2^]
leider _ erlassen	H>f:
leider nicht	7"kM
leider nicht erlassen	H>f:
leider noch	GHb;
leihinstrument	@?@e
leistung	?<<j
leistungen	:5]V
leistungsdatum	8DCc
lekkage	B]@M
lekker	dIB@
lendemain	SA@Y
lender	IC^@
lent	>ACc
leo	CFGb
les	F:_S
les #	K[;W
les # jour	EU2c
les _ #	-5j=
les _ :	aCN:
les _ de	IL;c
les _ du	6F=j
les _ en	DKk4
les _ enregistré	IJ^@
les _ jour	ES5e
les _ pour	DD?b
les _ seront	K;b>
les _ sont	C>^L
les adhérent	BJaD
les autr	@HcB
les bulletin	>IaI
les droit	C;aL
les famill	:IbQ
les frai de	a]T'
les frai du	@MD_
les glycin	FEEa
les paiement enregistré	IJ^@
les parent	VCZ<
les petit	<EBa
les règlement	=Bo2
les tilleul	^A8O
lesen	Da@@
lesen _ ihre	Da@@
lesen sie	Da@@
lesen sie ihre	Da@@
lesgeld	aAe'
less	A4]R
less _ #	EGbB
less _ note	L?l6
less _ receiv	aKc%
less _ ¤	?Mg<
less credit	@<PW
less credit note	L?l6
less deposit	=F[P
less payment	aKc%
less payment receiv	aKc%
less than	EHh9
less than #	GHc?
lessen	3d=D
lesson	S0aO
lesson #	>KEh
lesson :	IMBa
lesson _ #	4E@p
lesson _ with	EEcB
lesson _ ¤	@H?f
lesson cancell	EEcB
lesson cancell with	EEcB
let	58cI
let _ know	JMCa
let op	<<g9
let's	BKIb
letter	3DDh
letter _ #	DIEd
letter _ claim	J[8W
letter of	L_?H
lettera	BCBa
letting	C=Ed
lettre	AA<e
lettura	;UNW
lettura _ #	BGIc
lettura _ :	Ia>P
lettura rilevata	@GId
lettura rilevata #	CGJa
letzt	BFaC
letzte	R8IX
letzte frist	;ICc
letzte mahnung	???f
letzte rate	XHd6
letzte zahlung	?KYK
letzten	7AP[
letzten _ zero	DFbC
letzten rechnung	DFbC
letzten rechnung zero	DFbC
letzter	]E=G
level	A?Df
level b	GHJa
lever	S7aB
lever _ #	<M5l
leverancier	AHAa
leverancier _ de	AH?a
levi	BIDa
levy	M94h
levy _ #	;CDd
levy ¤	>DDb
levy ¤ #	>DDb
ley	DC=e
lezione	Z2j7
lezioni	?VCS
lezioni di	M^5G
lg	W>LP
lg franz	[IN>
li	6bBN
liability	Q9OX
liable	7:bL
liable _ the	FHc?
liable for	;Bh=
liable for the	FHc?
liberado	;JbP
liberale	>k84
librari	HCHa
library	1[3U
library fine	FdE=
libérée	;If@
licence	<ECe
licence #	CFCa
licence _ #	BFEa
licence de	aKBE
licence is	Ma?K
licencia	R?MR
licens	@AMa
license	=E<g
licentie	XFX:
lid	878l
lidgeld	^IU=
liebe	J7<g
liebe eltern	@DBb
liebe familie	BDHb
lieber	JI@a
lief	lA<;
lieferdatum	?GB_
lieferung _ #	BK?d
lieferung am	CL@d
lieferung am #	CL@d
liegen	?H;e
liegt	dEK<
liegt _ kein	MMf:
liegt _ nicht	8DRT
liegt _ vor	/]IT
liegt _ zahlschein	b?>E
liegt bei	1<eN
liegt kein sepa	@JNV
liegt nicht	3;N[
liegt nicht vor	3;N[
liegt uns	)a]B
liegt uns kein	MMf:
liegt uns nicht	8DRT
liegt vor	~8"'
liegt vor zahlschein	b?>E
lien	<@;k
lieu _ #	VY8H
lieu _ la	FEa@
lieu de	G<dI
lieu le	V?=Q
lieu le #	W@>P
lieu les	K^@F
lieu les #	K^@F
lieu à	BFg2
life	3a4I
lift	/W/^
light	G@E_
ligne	08Xb
ligne #	AGIe
ligne # #	AGMc
ligne _ #	AGMc
ligne _ le	=O]V
ligne sera	AIAb
limit	=96m
limit _ #	F;@d
limite	:HOa
limite _ #	HOd?
limpieza	>:Ch
limpieza de	CD=e
linde	<6Ag
lindenhof	:7=n
lindenhof #	?<Bf
lindenweg	CEHb
lindenweg #	CEHb
lindqvist	=3:j
line	D>;l
line _ #	:JGi
line rental	CMHa
linea	7)Vk
linea #	@HCd
linea _ #	>+nN
linge	5:9n
link	A;Lc
liquida	q5R.
liquida el	IFn2
liquidación	1a]<
liquidación _ de	Gc@B
liquidación _ expensa	HDDa
liquidación anulada	Ff<D
liquidación anulada de	GaCE
liquidación de	>@:i
liquidación de expensa	HDDa
liquidada	w05)
liquidado	l=66
liquidar	KMi9
liquidato	m=2;
list	<2,x
liste	ED=c
lite	a8Y=
liter	>ACh
litige	GE@a
litigio	CACb
litoral	;<<f
litr	<EBk
litre	AC9f
little	;;<k
liva	IGLa
live	DGAd
livraison	=J:g
livraison _ #	=J;e
livré	7C@i
livré _ #	;EBe
livré le	;EBe
livré le #	;EBe
llamada	:@Qa
llamada a	CC?e
llame	=<Ge
llame _ #	>AXY
llame al	=@Ta
llame al #	>AXY
llave	:<4n
llc	AADc
llegado	LJc<
llp	<:?i
lo _ a	P=a7
lo _ al	4EX]
lo _ ante	KDAb
lo _ de	jF5G
lo _ debe	EJaC
lo _ el	c@EC
lo _ en	eTM=
lo _ entro	MN<c
lo _ il	gF?7
lo _ la	U;Da
lo _ pagado	YH<Y
lo _ por	[:;S
lo _ su	f<I0
lo cobramo	bKGA
lo contrario	@@Cb
lo faccia	>C]Q
lo ha pagado	aJ@R
lo paga	k;Q"
lo pagó	mC;/
lo paso	OKa?
lo paso por	OKa?
lo que	M;XS
lo que debe	EJaC
lo riceve	8MbR
lo spurgo	OK^6
lo stesso	<AaM
lo studente	KLl5
lo studio	D>Ab
lo volveremo	]@O6
lo volveremo a	]@O6
loan	A5Mc
loan _ #	;GAg
loan company	^JL<
local	]4KJ
local _ tax	OF^>
local property	OF^>
local property tax	OF^>
locale	=>:g
locataire	D?[R
locataire :	=IVV
locataire : #	HKaA
locataire : m	@LBa
locataire _ m	@LBa
locatie	AF@a
location	KB5h
location de	AE?b
locative	?FEb
locative cadastrale	?FEb
locatore	W^?:
locazione	>FaK
lock	L@>_
locker	NC=d
lockout	ABEa
lockridge	<=Bf
lodg	CDAd
loft	DAEc
logement	R=OS
logi	SFZ:
logs	@??e
lohn	c2GI
lohnabzug	p/K/
lohnanteil	H=UR
loket	HDDa
long	QI-b
longer	&fY?
longer _ a	NKb>
longer accept	H@UR
longer hold a	NKb>
longer pays	?Bg?
longer stand	Ig9;
look	4OGb
look again	KEe;
look like	FaEC
loon	a8FO
loon _ uitker	@LPW
loon of	@LPW
loon of uitker	@LPW
loopt	Z=4a
loopt _ de	cI?>
loopt _ en	[K>K
loopt _ niet	MOaA
loopt het	ZL_4
loopt nog	[NY=
loopt nog niet	MOaA
loopt via	iF89
loopt via de	cI?>
loredana	A?Cf
loro	AJm4
lors _ la	VFU;
lors de la	VFU;
los	EKaC
los #	XcF=
los # días	@GMW
los # mese	aKa9
los # ¤	LfD1
los _ #	7,[T
los _ con	/GnJ
los _ de	ad0?
los _ del	Ia=W
los _ domiciliado	8LKa
los _ en	1GgM
los _ hecho	KLo0
los _ le	WM=[
los _ no	>?_J
los _ por	WA_9
los _ que	DD=e
los _ recibo	:LQ]
los _ ¤	KfC5
los abono	DBaC
los client	FGaC
los client con	FGaC
los daño	IJi3
los demá	7MiG
los gasto	ZWT/
los gasto de	^ZJ0
los inquilino	@IDa
los mese	cKB@
los otro	?DaK
los pago	FNi5
los peaj	hL:A
los primero	FKh8
los producto	DECa
los que	<KcD
los recibo	*97w
los recibo domiciliado	8LKa
los servicio	YBT:
los socio	FMbE
los vehículo	F>d<
loss	CFDa
lost	9<:l
lot	9@>s
lot #	<@Cn
lote	<ECc
lote y	>FCa
lots	?DDe
lotte	C>He
love	>C@c
lovely	EDAb
low	:AfG
loyer _ janvier	?JCa
loyer de	1YBa
loyer de janvier	?JCa
loyer du	?MDa
loyer est	=Ek3
lpt	VI_>
lpt :	VI_>
ls	g/S.
lsv	~"g"
lsv :	RIZ<
lsv ?	IIk2
lsv _ #	v@.2
lsv _ ebill	CKa@
lsv _ ihrer	BKbF
lsv _ les	?Kb@
lsv _ pas	cC>=
lsv _ per	cF7A
lsv _ prossima	=JaJ
lsv _ usare	SHY8
lsv _ widerrufen	FBaK
lsv am	cG<C
lsv am #	cG<C
lsv belastung	U>h2
lsv belastung per	cF7A
lsv dalla	=JaJ
lsv dalla prossima	=JaJ
lsv fini	?Kb@
lsv fini les	?Kb@
lsv ne	cC>=
lsv ne pas	cC>=
lsv non	gI9D
lsv oder	@Jd?
lsv oder ebill	CKa@
lsv von	BKbF
lsv von ihrer	BKbF
lt	aB@Q
ltd	K2/i
luc	<:?i
luce	[92c
luego	6DcI
lugar	5<UZ
lugar _ la	IGc:
lugar a	IGc:
lugar a la	IGc:
lui	8BaT
lui _ ce	FLa?
luis	<7Bf
luka	=m71
lukt	IG?a
lukt _ niet	IG?a
lun	<BDh
luna	B@Ad
lunch	=Z2V
lundi	G7W[
lundi #	AE>c
lune	L@8b
lune _ viern	HMFa
lune a viern	HMFa
lunedì	?=@d
lupe	?CFa
luz	36Mg
là	;<Ed
längsten	ADBa
lässt	?AZP
läuft	]4@R
läuft der	>N_I
läuft noch	EGf8
läuft über	k=93
légale	QH=[
léo	bDIA
lì	<ACe
lì #	=CKh
límite	73Ei
límite _ pago	DJAd
límite de	=36t
límite de pago	DJAd
línea	V0JW
línea _ :	A?bF
m	Q8Ba
m #	Q?VM
m # #	aL?F
m :	2E^H
m : #	>LBg
m : ¤	;GaC
m _ #	UA7X
m _ ¤	7CXN
m n	aFII
m à	HEBb
m à #	HEDa
ma	'=Mo
ma _ tua	CIbD
ma facture	@V^/
ma il	KJ>a
ma la	A7WY
maak	;:gJ
maak _ bedrag	8HiD
maak het	*<bS
maak het bedrag	9HiD
maak je	HIn,
maakt	_@Y6
maakt _ nog	BNbD
maakt _ u	KJa<
maakt _ zelf	BIbB
maakt dit	cL;A
maakt moet	KJa<
maakt moet u	KJa<
maakt u	3HhI
maakt u nog	BNbD
maaltijden	g3J>
maaltijdkaart	i>U/
maand _ de	=KaF
maand huur	HHaC
maand niet	=a=U
maand zelf	aLN:
maandag	Y22[
maandag #	_I>G
maandag # januari	aL?C
maandag _ januari	aL?C
maandbedrag	aCP<
maandelijk	fD;<
maandelijkse	ADdG
maanden	5<4t
maanden ;	CMaB
maanden _ het	DLb@
maanden na	LM?a
maar	/RVP
maar _ de	H_O9
maar de	F9dQ
maar weg	>m<1
maart #	V=,[
maart _ #	aE>H
maart is	A8eA
machine	oHD7
macht	AFCa
machtig	T'y%
machtig #	cJ?C
machtig # #	aMDC
machtig :	c@N;
machtig : ja	hD<>
machtig _ #	n1K(
machtig _ afgegeven	>Df=
machtig _ de	?Hk4
machtig _ en	GG_@
machtig _ ingetrokken	EGaE
machtig _ ja	hD<>
machtig _ niet	BDcD
machtig _ u	TFa2
machtig bekend	CGc@
machtig ingetrokken	25o7
machtig is	[9X1
machtig is ingetrokken	EGaE
machtig ons	AFaE
machtig ons en	GG_@
machtig sepa	5FhC
machtig voor	@Le=
machtigingsformulier	12y(
machtigingsformulier _ invullen	DHd:
machtigingsformulier bijgevoegd	8<h8
machtigingsformulier invullen	@=g9
machtigingskenmerk	gDB;
machtigingskenmerk _ #	fFD;
madame	?2=o
madame perrin	[JZ7
made	:MXS
made _ #	8?_T
made _ the	HJn4
made after	AFaE
made after #	DGbA
made in	JMaB
made in the	JNf;
madre	Z8U;
maes	;<Ak
mag	-MWP
mag u	CAc:
mag weg	B;d?
maggio	ea<8
maggio #	[6AH
maggio _ di	8>k@
maggio _ ¤	W?U=
maggio residuo	W?U=
maggio residuo ¤	W?U=
magistrat	;<:n
magistrat court	=B<i
mahngebühr	,MWQ
mahngebühr _ #	>?1o
mahngebühr _ hauptforderung	D2u%
mahngebühr _ wir	BLc1
mahngebühr ausgebucht	E[T:
mahngebühr erlassen	H8k2
mahngebühr haben	CRX<
mahngebühr haben wir	CRX<
mahngebühr storniert	G>f5
mahnkosten	2'Gj
mahnspesen	74UW
mahnung	,L4s
mahnung _ #	;a6a
mahnung _ wir	HI<b
mahnung berechnen	HI<b
mahnung berechnen wir	HI<b
mahnung ist	C?]N
mahnung vom	=^7W
mahnung vom #	=^8V
mahnungen	C[6[
mai	hOL,
mai #	]-0Z
mai _ #	@>ZO
mai _ d'approvisionner	aIAH
mai _ sie	@9aZ
mai merci	aIAH
mai merci d'approvisionner	aIAH
mai solde	Z4YA
mail	BHDb
mail _ #	4c6I
mail _ check	aCQ4
mail _ your	GK<f
mail a	aCQ4
mail a check	aCQ3
mail to	GGAc
main	6:5q
main d'œuvre	EEAa
maintain	CCBc
maintenance	983q
maintenance bill	DCBa
maintenu	>&r6
maintenue	@9i9
mairie	L<D_
mairie de	@BBb
mais	8;VZ
maison	>a?R
majorée	FFCa
make _ #	DGAd
make _ payment	DMaH
make _ there	aKK>
make check	EJ@a
make sure there	aKK>
make your	CGAa
make ¤	EGAc
make ¤ #	EGAc
maken	S6WK
maken _ geen	HDa>
maken _ niet	@=YN
maken betekent	@=YN
maken betekent niet	@=YN
maken de	HKa@
maken geeft	HDa>
maken geeft geen	HDa>
making	@<7j
mal zum	AMaR
maladie	R<VH
malati	S=A_
malerbetrieb	A=Df
malgré	@<5j
malgré nos	EB=c
man	;<;m
management	;<<i
manager	9I>a
manca	9=VV
mancano	4/cK
mancano #	77[O
mancano # ¤	>CJZ
mancano _ #	E<bD
mancano _ ¤	>CJZ
mancano ¤	F>c@
mancano ¤ #	F>c@
mancante	>?f;
mancanza	:KRW
mancanza di	BZY/
mancata	D7XS
mancato	8aPH
mancato arrivo	BeG2
mancato pagamento	?>NZ
mandaat	i?@6
mandaat _ #	i?@6
mandamo	;e9R
mandantin	@>:f
mandat	U<SI
mandat :	WK?Z
mandat _ #	zP0%
mandat _ am	C@e=
mandat _ enregistré	b?E4
mandat _ erloschen	HJaB
mandat _ haben	<Ni=
mandat _ prélèvement	DKaG
mandat _ vor	aJ<H
mandat _ wir	OL8a
mandat bitte	DEg5
mandat de	DKaG
mandat de prélèvement	DKaG
mandat erteilt haben	<Ni=
mandat hinterlegt	CEl,
mandat ist	HJaB
mandat ist erloschen	HJaB
mandat liegt	_H[/
mandat liegt vor	aJ<H
mandat rum	DGa>
mandat vorhanden	@DNV
mandat widerrufen	C?g=
mandat widerrufen am	C@e=
mandate	l6n"
mandate _ #	p@55
mandate held	9@l2
mandate ie	aJ@B
mandate ie #	aJ@B
mandate overleaf	KMc=
mandato	x1V"
mandato #	x:-2
mandato _ #	t>06
mandato _ cnd	MH]@
mandato n	f9B6
mandato n cnd	MH]@
mandato per	@JTV
mandato revocato	AFh4
mandato sdd	4Ep7
mandato sepa	WCd1
mandatsref	h@C7
mandatsref _ #	h@C7
mandatsreferenz	aJBC
mandatsreferenz _ #	aJBC
mandiamo	Ga:[
mandir	?;Ab
mando	1Z;^
mangel	::o4
mangel deckung	::o4
mann	aKD?
mano	4LTZ
mano _ obra	@P=a
mano de	@P=a
mano de obra	@P=a
manodopera	BC@f
manodopera #	EH@b
manque	19?k
manque #	?Je>
manque # ¤	?Je>
manque _ ¤	?Je>
mantenere	[L=Z
mantenimiento	a?:R
mantiene	E1fA
many	>D<e
maple	?>@f
mar	L7H]
mar #	N9MV
mar # #	=D?h
mar _ #	1C=p
marca	FC?c
marca _ bollo	GEBa
marca da	GEBa
marca da bollo	GEBa
march	X?IQ
march #	aC7P
march # ¤	.KHu
march :	VM8Z
march : ¤	JO@_
march _ #	KA<^
march _ and	HK@a
march _ pay	@JbC
march _ your	TNX>
march _ ¤	0K?t
march please	@JbC
march please pay	@JbC
marchetti	A>Df
marco	<=cB
marcu	?>@i
mardi	>CDf
margaret	6=@o
marie	@<Fg
marina	C>Dc
marisol	A=@e
mark	CDcE
mark _ to	FJf8
mark refer	FJf8
mark refer to	FJf8
market	7=Dl
marktgemeinde	ABBc
mars #	J77f
mars :	SI[<
mars : #	WJV>
mars _ le	>@aO
marsh	AAEa
mart	ACGh
mart #	BDIf
marta	[7AY
marta la	eDE3
martedì	<ADe
martedì e	FH?d
martina	>>Ce
marzo #	Y?5O
marzo :	VC[>
marzo : #	[CW>
marzo _ #	^;MG
marzo _ las	=IbJ
marzo _ retta	5g^/
marzo cargaremo	BHa?
marzo de	Z@8M
marzo de #	Z@8M
marzo la	T;aI
marzo si	MNBa
marzo y	bE:E
mas	@BaB
maschinell	H<RW
maschinell _ und	I>YP
maschinell erstellt	H<RW
maschinell erstellt und	I>YP
mascota	?DZY
massima	H@c>
massimo	=;[W
master	R6PS
master account	[GX<
mastercard	p4N2
mastercard #	pGJ/
mastercard _ #	h=;;
mastercard ending	aIE?
mastercard ending #	aIE?
mateo	?<?e
materia	EAAc
materia energia	FDAa
material	/VNM
material _ #	<e8?
material und	HA@d
math	@CEb
matin	_94V
matièr	=AEf
matièr résiduell	=AEf
matricola	=?Fd
matricule	<EIf
matricule :	@MLb
matricule : #	@MLb
matricule _ #	>KLe
matron	<GJf
matrícula	XG;d
matrícula #	8@Aj
matrícula :	@JGc
matrícula : #	@JGc
matrícula _ #	=GEd
matrícula a	cK?H
matrícula del	BHBa
matrícula en	INh6
matrícula gratuita	BTa/
matter	>B<i
maturity	DJDc
mav	7Do/
may #	U:;^
may # #	L?;b
may # :	=NHf
may # ¤	aH6S
may _ #	K8Ia
may _ :	=NHf
may _ be	NJi7
may _ this	=<fJ
may _ to	FI=c
may _ ¤	_H6T
may apply	KI<b
may be	A@_O
may bill	IDBa
may follow	F:Eb
may have to	PO>c
may make	@Gg8
may not	IGaF
may pay	NO?a
may please	^MR8
may refund	LNa@
may then	ONb=
mayo ;	^FI9
mayo _ #	S7=S
mayo _ se	BDf:
mayo de	S7=S
mayo de #	S7=S
mayo y	BDf:
mayo y se	BDf:
mayor	:=?g
mazda	?FJb
mazda #	?FJb
maître	?:Ai
mañana	FA>b
mc	O;8a
mc #	bDC@
mdm	CBGc
me	,Z6n
me _ #	HGAd
me _ a	=?=g
me _ de	Fg@7
me _ el	9@XU
me _ porti	FGaA
me _ un	MMc=
me equivoqué	Fg@7
me equivoqué de	Fg@7
me faire	MMc<
me ha	JFj5
me hace	ALaI
me la	?>[S
me lo	^@LF
meal	B@dA
mean :	WLP@
mean : #	WLP@
mean _ #	WLP@
mecánica	B<aO
mecánica _ la	FBaA
mecánica de	FBaA
mecánica de la	FBaA
med	G@Fa
mede	;JFf
mededel	6?Qh
mededel #	@H=o
mededel # #	@H=o
mededel _ #	?G=o
medewerker	_9K9
media	6<Ak
mediante	V]L;
mediante la	;Qj4
medical	-66z
medical aid	AA=e
medical center	DBCb
medicare	h1BG
medicare and	YBO=
medicare and your	YBO=
medicare no	hD?4
medico	@?Bd
medidor	DDKb
medio	02Hj
mee	C0aO
mee _ de	aD>L
mee als	D@^L
mee in	bFB>
mee in de	bFB>
meer	*aaJ
meer _ betalen	@c@D
meer _ op	;DcF
meer _ uw	=Bf=
meer en	7AdA
meer ingehouden	;DcF
meer ingehouden op	;DcF
meer te	@c@D
meer te betalen	@c@D
meer verschuldigd	aa39
meer via	=Bf=
meer via uw	=Bf=
meerpersoon	CCFb
meet #	AMMa
meet _ #	;ES[
meet _ whole	cI;B
meet is	@KPa
meet on	>HKd
meet the	aI8K
meet the whole	cI;B
mehr	3kKF
mehr _ werden	KLaA
mehr als	@7aK
mehr berücksichtigt	KLaA
mehr berücksichtigt werden	KLaA
mehr möglich	><k5
mei	aJ9F
mei #	B;Bf
mei _ door	>JcG
mei is	>JcG
mei is door	>JcG
meine	@GPX
meinem	AGaJ
meinem konto	CJc@
melden	7AJa
melden _ sich	>M_I
melden sie	>M_I
melden sie sich	>M_I
member	/SDa
member #	:=<l
member _ #	EIGa
member _ pay	HLd;
member on	CKc>
member who	GKb?
member who pay	HLd;
membership _ #	@>Pa
membership cancell	E=g<
membre	1fGB
membre d'honneur	>m<0
memo	-w,C
memo _ non	>c9P
men	CEEb
mend	CEIb
meneer	EGEa
menge	B?Dd
meno	:9dP
meno _ #	=>n1
meno _ scorso	VG=X
meno de	FEb>
meno de #	FEb>
mensa	L.dC
mensa #	?I?h
mensa _ scalata	cH>=
mensile	X>TC
mensili	aJED
mensual	mL29
mensualidad de	=KK^
mensualisation	BAu%
mensualisé	s;T%
mensualisé :	]I]3
mensualisé : vous	ZKS>
mensualisé _ vous	ZKS>
mensualité _ #	^L@Q
mensualité de	^M>O
mensuel	J<ZL
mention	A=YT
menu	DIFa
menuiserie	A?Ec
meramente	Y[B=
meramente informativo	Y[B=
mercancía	;8_P
merce	3aUE
merce _ a	D>M^
merce spedita	D8f>
merci !	w8(5
merci :	9Ht,
merci : #	9Ht,
merci _ #	9Ht,
merci _ faire	CIj;
merci _ la	CIc@
merci _ nous	;D_L
merci _ régler	CGf@
merci _ verser	AIh8
merci _ votre	aa0F
merci d'approvisionner	iC=:
merci d'approvisionner votre	iC=:
merci de	1IhO
merci de faire	CIj;
merci de la	CIc@
merci de nous	;D_L
merci de régler	CGf@
merci de verser	AIh8
mercredi	5B=k
mes _ garantía	a@U6
mes _ se	DFe;
mes de	U=MO
mes de garantía	a@U6
mes no se	DFe;
mese	J:Ia
mese :	VL^;
mese _ #	DGd@
mese _ addebito	WMT;
mese _ el	DKBa
mese _ la	^G@K
mese di	:@ZY
mese la	:IfC
mese sin	aD?O
mesi	76<o
mesi _ #	CAe<
mess	>GBc
messa	CDFb
message	=:9k
met	g@LD
met #	LC:f
met # #	=L=j
met _ #	[9UF
met _ :	?Ft)
met _ c	@j19
met _ gegeven	>GDc
met _ incasso	;Mk:
met _ jaar	>IEb
met _ laatste	JNg:
met _ nota	>=cG
met _ te	IJ:d
met _ tego	eF=G
met _ teruggaaf	^>V:
met _ van	<;9j
met _ waarborgsom	dE>C
met automatische	;Mk:
met automatische incasso	;Mk:
met creditcard	aEQ:
met de	P?QQ
met de laatste	JNg:
met de waarborgsom	aF@D
met deze	67dP
met domiciliër	:F_S
met een	:BXT
met ideal te	IJ:d
met incasso	:Em4
met je	_@2L
met ons	aG?E
met uw	o8M0
met uw tego	eF=G
met uw teruggaaf	^>V:
met vriendelijke	9@?g
meter	0O9k
meter #	AAGg
meter _ #	EDIa
meter read	>IL^
meterstand	.E^T
meterstand #	>HMe
meterstand # #	>HMe
meterstand _ #	>HMe
method	m?U-
method :	aBY*
method : cash	:Li8
method : dd	]AM8
method : direct	aKF@
method : none	7Fj7
method : visa	_M=D
method _ cash	:Li8
method _ dd	]AM8
method _ direct	aKF@
method _ none	7Fj7
method _ payment	@IOW
method _ visa	_M=D
metodo	8>k5
metà	=AdD
mevr	A5?h
mevrouw	66Jj
mevrouw de	KLd@
mg	@BDh
mg l	CHEc
mi	E@5m
mi dispiace	DU=X
mia	?D>h
mich	@e5O
middagtoezicht	BBDd
midi	BE@c
midnight	@LId
midnight _ #	@LLd
midnight on	@LId
midnight on #	@LLd
mientra	BEdA
mientra _ resuelve	BGd=
mientra se	BGd=
mientra se resuelve	BGd=
miete	W?]:
miete _ #	RL=_
miete für	_DP8
miete von	_M@Q
mieter	P<XD
mietzin _ #	:GaJ
miglia	a?S?
mijn	3;XV
mijnheer	=:@h
mil	DG@b
mila	CBBd
mile	a8[=
mileage	7>Dh
mileage _ #	>DFa
mileage in	@GG^
mileage in #	@GG^
mileage out	@GG^
mileage out #	@GG^
milk	=?Bi
mill	==Fj
mille	AADd
millesimi	B8:i
min	8=?k
mind	?R=Y
mindestbetrag	FGa@
minibar	/<mJ
minimum	9:5q
minimum _ :	@KTQ
minimum _ due	EAAd
minimum payment	?@2k
minimum payment due	IEDa
ministerio	kJ5E
minorée	BAj>
minsten	@KaD
minuta	VaC6
mio	>GZY
mir	R<8h
mis	6X^A
mis _ recouvrement	LfC9
mis en	@e:K
mis en recouvrement	LfC9
mise	G;Cc
mise _ demeure	DCDa
mise _ recouvrement	AEBc
mise _ service	YO[@
mise en	I@Ea
mise en demeure	DCDa
mise en recouvrement	AEBc
mise en service	YO[@
mislukt	%6sC
mislukt _ #	XJ7_
mislukt maak	GMi4
mislukt zelf	4G^T
mislukte	?Ih8
mislukte _ :	@Jb?
mislukte incasso	@Jb?
mislukte incasso :	@Jb?
mismo	84S_
mismo _ se	HHaB
mismo día	GGaF
mismo día se	HHaB
miss	/4Ii
miss _ due	DJn1
miss _ payment	=Gq)
miss a	8BVT
miss a due	DJn1
miss a payment	=Gq)
miss appointment	LId=
mistake	5jS9
mistake and	GZ@Q
misura	74_S
misura insufficiente	?He<
mit	h1RD
mit #	PC3e
mit # %	JOBa
mit # ¤	LB;a
mit _ %	JOBa
mit _ :	:@j@
mit _ bank	BG<c
mit _ beitragsrückerstattung	[AN<
mit _ brauchen	CLaG
mit _ des	>C^I
mit _ endziffern	]IN@
mit _ gebäudeversicherung	bJDB
mit _ grüßen	?DBb
mit _ guthaben	g?>F
mit _ hinterlegten	aG;C
mit _ karte	eM@=
mit _ kasse	jA67
mit _ kaution	_HO>
mit _ krankenkasse	aIU;
mit _ miete	OIY@
mit _ nächsten	c;Q8
mit _ oder	8Gn5
mit _ rechnung	6@m7
mit _ sepa	>ISY
mit _ sparen	>Fh<
mit _ vom	Fa=A
mit _ ¤	LB;a
mit _ ögk	V?V;
mit bankeinzug	DHc@
mit beiliegendem	6;Bi
mit dem	bHV.
mit dem nächsten	bCH>
mit der	g0L?
mit der hinterlegten	aG;C
mit der miete	OIY@
mit der nächsten	MC^=
mit der ögk	V?V;
mit ebill	ANc?
mit ec	eM@=
mit ec karte	eM@=
mit einzugsermächtigung	7Nj>
mit freundlichen	?DBb
mit freundlichen grüßen	?DBb
mit ihrem	a=JD
mit ihrem guthaben	g?>F
mit ihrer	o8:@
mit ihrer beitragsrückerstattung	[AN<
mit ihrer gebäudeversicherung	bJDB
mit ihrer krankenkasse	aIU;
mit kreditkarte	XJZ:
mit kreditkarte oder	CKa@
mit lastschrift	/Fq4
mit lsv	JJa>
mit lsv oder	@Jd?
mit uns	i?F4
mit verwarnungsgeld	BC@b
mitad	E>m3
mitad _ la	@Eb?
mitad del	>Eg<
mitbringen	<@aJ
mitgli	=<Ei
mitglieder	>D[T
mitgliedsbeitrag _ #	NFa>
mitgliedsbeitrag von	NFa>
mitgliedsbeitrag von #	NFa>
mitgliedsbeitrag wird	DaA;
mithin	>A>h
mithin _ zu	DC@c
mithin sind	DC@c
mithin sind zu	DC@c
mittagessen	U5^B
mittagessen märz	^?e*
mitte	];;Q
mittel _ von	fL:>
mittel einziehungsauftrag	kF69
mittel einziehungsauftrag von	fL:>
mittel lastschrift	@IbF
mittwoch	DKCb
mix	DFCa
miércol	=DDc
ml	>BId
mm	=@Ef
mme	O@0c
mme _ est	hBG5
mo	@GCf
mobil	;BBd
mobile	YC-g
mobilfunkrechnung	eEA8
modalità _ :	PLX?
modalità _ mp	@J?b
modalità _ pagamento	WDV@
modalità di	WDV@
modalità di pagamento	WDV@
modalità pagamento :	PLX?
modalità pagamento mp	@J?b
mode	gQP2
mode :	:D7j
mode _ paiement	kEJ1
mode _ règlement	NH_=
mode de	_E^+
mode de paiement	kEJ1
mode de règlement	NH_=
modelo	=_:U
modelo de	JbB9
modem	2?N^
modem _ #	8FcK
modem rata	9MFh
modem rata #	9MFh
modo	?EZL
modo virtuale	?EZL
modulo	0Bu;
modulo _ addebito	FKbH
modulo allegato	FLf=
modulo di	7Cn<
modulo di addebito	FKbH
modérateur	<@PX
modérateur _ régler	ILd<
modérateur à	ILd<
modérateur à régler	ILd<
moet	34Sc
moet _ bedrag	EMc>
moet _ bijbetalen	MNa=
moet de	I5gE
moet u	DBh@
moet u bijbetalen	MNa=
moet u nog	IJh<
moet u wel	KDa=
moeten	SX6W
mogelijk	F9k<
mogen	BA>d
moi	8BIc
moin	?6R[
moin _ #	C;]L
moin de	C;YP
moin de #	C;]L
mois _ :	HKg:
mois _ à	<EbH
mois ci	;][:
mois précédent	<Kh>
mois précédent :	<Kh>
mois suivant	IFaE
mois à	IM9g
moitié	29U]
moitié de	;HaL
moitié est	@K_D
mokoena	??@i
molenstraat	@GIe
molenstraat #	@GIe
molestia	=e3Z
momento con un	KMa@
mon	6=9s
mon #	?HFc
monat	LC:f
monat der	=JZR
monat nach	LL<b
monate	TA2d
monaten	AE<g
monatlich	f<X3
monatlicher	<IVW
monatlicher abschlag	AL?c
monatsbeitrag _ #	OMZ<
monatsbeitrag von	OMZ<
monatsbeitrag von #	OMZ<
monatsende	YL>U
monatsersten	lIB/
monday	AD>m
monday #	GGCe
monday # january	HIFb
monday _ january	HIFb
money _ up	[M@P
money _ your	RF@U
money _ ¤	>BQU
money by	;FK_
money is	OU^:
money order	<?H_
money to	@IaL
money we	DIaE
moni	lED3
monitor	<=Ai
monnaie	WJV>
monnaie famille	WJV>
monsieur	;6;o
montag	@;Bi
montant	JZ=N
montant :	]07R
montant : #	]07R
montant _ #	_),Y
montant _ le	cE@M
montant _ payer	A:Sa
montant _ prélevé	IJ_?
montant _ sera	d:I9
montant _ votre	MH<a
montant _ à	Od@2
montant de	SE4d
montant dû	;79i
montant prélevé	t;:6
montant prélevé le	hHH;
montant sera	SH[>
montant sera prélevé	IJ_?
montant ttc	Z:@S
montant à	3d@M
montant à payer	A:Sa
monte	?@Fe
monteur	CHc>
month :	DNAb
month _ #	6FYS
month _ on	[N]9
month _ you	CNg=
month after	EMFb
month before	NNa@
month before the	NNa@
month end	CCAd
month from	TL@X
month is	ZN=R
month left	DFb>
month to	EI?d
month when	DNg=
month when you	DNh;
month ¤	<EaG
month ¤ #	<EaG
month's rent	;Ni>
monthly _ :	?L;e
monthly _ debit	aI>G
monthly _ from	:Mf>
monthly _ of	PL@U
monthly bill	;H^O
monthly direct	aI>G
monthly direct debit	aI>G
monthly payment	ID:c
monthly payment :	?L;e
monthly premium	<O[T
monto	K7[W
moor	7C>j
moos	T^C=
mora	(jM:
mora _ #	IF>i
mora _ al	E]@H
mora stornata	GBd?
moran	5b?B
more	O?C]
more than	DF=e
morn	@DBe
morning	FJIa
moroso	BH6j
mortgage	Z<<V
most	BF=a
mot	ABAe
mother is	bKG>
mother's _ paid	[HT?
mother's pre	[HT?
mother's pre paid	[HT?
motivo	:6R_
motivo :	<8U[
motor	O6:c
motorrijtuigenbelast	O0UY
moulin	@A@d
moved	79ZN
moved to	?Bc>
moyen	9=^[
mp	h==B
mp #	h==B
mp # bonifico	:GP]
mp _ bonifico	:GP]
mq	<BEk
mq #	<BEk
mr	<82{
mrs	;3=t
mrs hallam	YJ]9
ms	E69o
much	R<Aa
mucha	LJ[@
mucha gracia	LJ[@
muestra	2u7/
muestra _ valor	KbF:
muestra sin	KbF:
muestra sin valor	KbF:
mulhearne	6<<l
multa	6oB9
multa _ #	D?<h
multa _ los	>@p3
multa non	IbG5
multa resta	@;j7
mum	c;DF
mum has	jG;5
municipal	L;5k
municipal court	FJGa
municipal de	BAFb
municipale	@?<g
municipale de	CBBc
municipality	95:o
museo	;BVU
music	]=T@
music service	_CV9
musikschule	84W[
muss	@AJ^
muss _ #	ED?b
must	9GdQ
must _ ask	LLa@
must _ made	KM?b
must _ paid	>HcF
must _ the	?He;
must be	=GQ_
must be made	KM?b
must be paid	>HcF
must give	NMAa
must now	IJf:
must now ask	LLa@
must pay	>Lf@
muster	0~1#
musterrechnung	5u7,
mutter	_KI9
mutua	_8JL
mutua no	=Ed@
mutual	:=<i
mutualiteit	eGI8
mutualiteit betaalt	_LQ9
mutualité	NCf8
mutuelle	Q6LU
mutuelle #	g>E.
mutuelle # ¤	>Lg9
mutuelle :	fBO1
mutuelle : #	hDR(
mutuelle _ refusé	BNaF
mutuelle _ remboursera	GNaA
mutuelle _ ¤	*Bu3
mutuelle a	BNaF
mutuelle a refusé	BNaF
mutuelle vous remboursera	GNaA
mutuelle zero	0Cn=
mutuelle zero ¤	0Cn=
muy	9;=j
muy tarde	?ECb
mw	M8:a
mwst	;9;s
mwst #	BABg
mwst # %	CDDj
mwst _ %	CDDj
mxn	jG7:
my	,MTZ
my _ bill	>MaG
más	]7LM
más _ el	/HBr
más de	HK<b
más en	INc?
más tardar	VE:R
más tardar el	0HCq
máximo	;H;k
märz	F1W]
märz #	>BCg
märz :	gA8=
märz im	DGBa
mètasalute	VBa,
médiateur	JG>b
médiation	EI?b
ménage	BCBd
ménage _ #	EGFa
ménage de	EGFa
ménage de #	EGFa
même	;6jK
mínimo	8;Ed
móvil	Q<PW
möchte	L^@J
möglich	+2mP
müll	>D@f
müllabfuhr	D@Fb
müllgebühr _ #	8DbO
müssen nicht	hS=3
müssen sie	@>Ea
müssen uns	=G]O
müssen wir	BD:f
müsst	aFD?
müssten	8@Q]
müssten sie	;JaJ
n	;RL]
n # #	DL:g
n # a	g]-:
n # del	>jN2
n _ #	PW1^
n _ a	ja-6
n _ de	B>Dg
n _ del	>jN2
n a	Qa:G
n a #	Ib=D
n all	>f@9
n av	Dg<>
n av #	Dg<>
n c	>f8=
n cnd	MH]@
n cnd #	MH]@
n de	@9@o
n v	=<Dl
n º	6NK_
n º #	8WMT
n º de	D>Df
n'a	6Is6
n'a _ pu	DBh:
n'a _ que	6Fj:
n'a couvert	6Fj:
n'a couvert que	6Fj:
n'a pas	1Lm;
n'a pas pu	DBh:
n'acquitte	<JcF
n'acquitte plus	<JcF
n'ai	?JaE
n'avez	]V7Q
n'avez _ rien	CaED
n'avez _ à	bW<7
n'avez aucune	QC?W
n'avez pas	=UGX
n'avez plus	CaED
n'avez plus rien	CaED
n'avez rien	cKA?
n'avez rien à	cKA?
n'avon	8>ZO
n'avon _ pu	BCj7
n'avon _ reçu	@GTP
n'avon pas	<@WP
n'avon pas pu	FFb?
n'avon pas reçu	@GTP
n'ayant	BSa:
n'ayant pas	BSa:
n'envoyez	jF6=
n'envoyez _ de	jF6=
n'envoyez pas	jF6=
n'envoyez pas de	jF6=
n'est	8gFK
n'est _ effectuer	aW??
n'est _ encore	IGj3
n'est _ passée	HHk8
n'est _ précomptée	8HfF
n'est _ sur	?GXR
n'est _ un	I>L^
n'est _ une	Fa;I
n'est accordé	JDd9
n'est attendu	?d?@
n'est jamai	F?g9
n'est pas	/UFX
n'est pas encore	IGj3
n'est pas passée	HHk8
n'est pas un	I>L^
n'est pas une	Fa;I
n'est plus	4_RE
n'est plus précomptée	8HfF
n'est à	aW??
n'est à effectuer	aW??
n'intervient	=?g8
n'ont	>H^K
n'ont _ à	?IeA
n'ont rien	@JbC
n'ont rien à	@JbC
n'y	BAl5
n'êtes	<Lk0
n'êtes _ prélevé	@JaH
n'êtes pas	<?p1
n'êtes pas prélevé	@JaH
na #	=-k?
na _ en	B;aC
na _ van	49w5
na aftrek	;@l9
na aftrek van	=FfA
na betal	9CTU
na bezwaar	Fj=2
na deze	=Ld=
na factuurdatum	[J@M
na het	GD9h
na ontvangst	>9dC
na ontvangst van	GGe<
na verreken	GJd>
na verreken van	IJaC
na verzend	GJ>a
naam	(3aN
naar	k&O@
naar _ verzekeraar	aJG@
naar _ zorgverzekeraar	VIW>
naar de	P:R^
naar een	CJ@b
naar het	_A:H
naar uw	RF^5
naar uw zorgverzekeraar	VIW>
nabestaanden	>IXQ
nach	0:eT
nach #	<Z@V
nach # a	JJ=a
nach _ #	EDbC
nach _ :	>>fA
nach _ a	JJ=a
nach _ der	F?[L
nach _ des	B@VR
nach _ und	FJd9
nach ablauf	HD>c
nach abzug	DHo1
nach dem	:<^M
nach dem #	JGd=
nach den	DH@a
nach der	7EbJ
nach eingang	<a;a
nach erhalt	II=a
nach rechnungsdatum	bLD@
nach verrechnung	IHj8
nach vollständiger	GHa?
nach zahlung	HKf8
nach zahlungseingang	F?f9
nachforderung	6aIK
nachgesehen	<h@7
nachnahme	m<=.
nacht	?9aH
nachzahlung	hB?E
nachzahlung #	?ESU
nachzahlung # ¤	?ESU
nachzahlung _ #	N<l2
nachzahlung _ wir	dL>D
nachzahlung _ ¤	?ESU
nachzahlung von	P?c;
nachzahlung von #	P?c;
nachzahlung ziehen	dL>D
nachzahlung ziehen wir	dL>D
nachzahlungen	;Hj<
nada	yZ%1
nada :	fID;
nada ;	>MaK
nada ; los	ANaI
nada _ los	ANaI
nada _ pagar	j<A1
nada que	n:=,
nada que pagar	j<A1
nadat	HJ=b
nagekomen	C>YR
nagekomen _ ¤	JFa@
nagekomen afspraak	JFa@
nagekomen afspraak ¤	JFa@
naheff	2^MI
naheffingsaanslag	8W8P
naheffingsaanslag parkeerbelast	<Z:L
naidoo	C@Gc
nairobi	C>De
name	1K:l
named	@CPZ
named _ :	IH6g
namen	:@9i
namur	[28U
namur _ #	;EEi
namur le	=FLe
namur le #	=FLe
napoli	>DId
national	E>?d
natura	7k=2
natural	;;Dd
natural _ a	JMc=
natural para	JDh8
natural se	MN7g
natural siguient a	JMc=
naturale	BAEe
nature	@]AI
nazionale	cF8H
nc	>YNO
nc #	?]JN
nd _ #	8KJi
nd _ on	;NMf
nd instalment	DMLa
nd part	=NNe
nd payment on	;NMf
ne _ #	84a[
ne _ compte	>hA8
ne _ devez	>kA1
ne _ dispense	JEg9
ne _ en	Cc@N
ne _ envoyer	gD:B
ne _ occupez	aCCB
ne _ pas	,R[Q
ne _ payer	[NP#
ne _ plus	37fR
ne _ que	5>SY
ne _ régler	Bn6D
ne _ tenir	BXV?
ne _ utiliser	^]62
ne _ verser	g;><
ne _ être	D?MW
ne dispense	F?UT
ne dispense pas	F?UT
ne figurent	AAe=
ne figurent pas	AAe=
ne la	DM<_
ne paie	-?n:
ne pas	kQ7;
ne pas en	Ed:P
ne pas envoyer	eG<B
ne pas payer	[NP#
ne pas régler	Bn6D
ne pas tenir	BXV?
ne pas utiliser	^]62
ne payez	?VTJ
ne peut	HIh8
ne pouvon	H=aH
ne riceverà	Hc?=
ne rien	j9;<
ne rien verser	g;><
ne sera	6T7d
ne sera pas	AbI9
ne sont	GCbH
ne sont pas	HEd@
ne suspend	F>UT
ne suspend pas	F>UT
ne tenez	BdI5
ne tenez pas	BdI5
ne vous	Hg?B
ne vous compte	>hA8
ne vous dispense	JEg9
ne vous occupez	aCCB
nebenkosten	R>TL
nebenkosten enthalten	YDW9
nebenkostenabrechnung	@Z=U
nebenkostenabrechnung #	B_>M
nebst	CF@b
necesario	a]8;
necesidad	GFf:
necesidad de	GFf:
necesita	@B8j
nee	(8_^
need _ noth	CKc>
need _ pay	>QWL
need _ ring	^M[7
need a	GE<f
need do	CKc>
need do noth	CKc>
need the	GJBa
need to pay	>QWL
need to ring	^M[7
need your	EMAb
neemt	e8/P
negata	%3t:
negativo	>E^N
negozio	=J^N
nehmen	HfS(
nehmen _ am	8Dl9
nehmen _ lastschriftverfahren	eE;?
nehmen _ nicht	@Ic?
nehmen _ zurück	EaB>
nehmen am	eE;?
nehmen am lastschriftverfahren	eE;?
nehmen wir	2lO.
nehmen wir zurück	EaB>
neighbour	A7Hh
nein	';qC
neither	?G>d
nel	T/aH
nel _ fattura	[;Y8
nel noleggio	[;Y8
nel noleggio fattura	[;Y8
nel prossimo	XEX=
nell'addebito	?Cf@
nell'addebito automatico	?Cf@
nella	W1VM
nella _ del	]@8V
nella _ della	cG:G
nella bolletta	aGL8
nella bolletta della	cH;C
nemen	eF@<
nemen _ mee	bFB>
nemen we	bFB>
nemen we mee	bFB>
neo	??Dg
nessun	9z2*
nessun _ da	Za38
nessun _ dovuto	Eo2:
nessun _ richiesto	@g;:
nessun _ sdd	0IkD
nessun _ è	A]>Z
nessun addebito	7eJ/
nessun importo	ea1B
nessun mandato	0IkD
nessun mandato sdd	0IkD
nessun premio	;k76
nessuna	Iq=(
nessuna _ da	7p00
net	J>?i
net #	9BCp
netball	;HEi
netbeheerder	:88j
nether	FFJa
netto	2*]R
netto #	=KBe
netto :	@G@a
netto _ imposte	@GVV
netto bis	HKAc
netz	?FEd
neu	,&_Z
neu #	9DcC
neu :	RK@Z
neue	4lAG
neue _ #	:b;E
neue _ bitte	KZ?T
neue _ folgt	EdD;
neue rechnung	Ec<C
neuer	92S[
neuer _ #	A?j7
neuer betrag	A?g<
neuer zahlbetrag	DAd@
neuer zahlbetrag #	DAd@
neuf	=@Bd
neukundenbonu	F6n=
never	6RTR
never _ a	7AUU
never miss	7@ZP
never miss a	8BVT
new	KZ/[
new _ !	CJJa
new _ :	aIU>
new _ debit	]JL<
new _ in	L]<R
new _ is	dCd5
new _ ¤	4C7r
new balance	1:Gi
new balance ¤	HG>f
new charg	3DAl
new charg ¤	8KEe
new direct	]JL<
new direct debit	]JL<
new one	D_?N
new price	jLH6
new purchas	FI>c
new year	6GBh
news	DEEa
next _ #	eB8D
next _ :	ZK=L
next _ debit	:Kd@
next _ due	@G<i
next _ is	9G@j
next _ payment	aH?G
next _ please	FJbC
next _ read	8HDe
next _ up	BIBa
next bill	7aVA
next charge	fGC9
next charge #	aGDB
next check	BIBa
next check up	BIBa
next debit	gK>:
next direct	:Kd@
next direct debit	:Kd@
next instalment	bJS<
next invoice	ZBf=
next one	aI>A
next payment	9H;n
next payment due	BI@e
next read	9GEc
next schedul	@LEc
next schedul read	@LEc
next statement	ZGd6
next year	GLg8
next ¤	aNH@
next ¤ #	aNH@
ng	AEJc
nguyen	DCFa
nhs	e=6I
ni	0'iQ
nicht	?JfD
nicht _ !	O>i5
nicht _ ab	AMAa
nicht _ auf	J1bQ
nicht _ berücksichtigt	KLaA
nicht _ bitte	HGw+
nicht _ den	<RGW
nicht _ der	E8TV
nicht _ die	B=Ga
nicht _ ein	=BAc
nicht _ es	:@VS
nicht _ geltend	Dd><
nicht _ ihrem	BJc9
nicht _ ist	E=YR
nicht _ kümmern	XHU=
nicht _ lastschriftverfahren	8D[O
nicht _ möglich	><k5
nicht _ nur	J5f>
nicht _ tun	aEJ?
nicht _ und	ACh5
nicht _ veranlassen	aDK8
nicht _ werden	:9fD
nicht _ wir	Y?;X
nicht _ zahlen	Sh65
nicht _ zahlung	P_18
nicht _ überweisen	d>O.
nicht ab	;DYM
nicht ab !	?IXL
nicht aber	I4hE
nicht aber auf	J4l:
nicht abgebucht	1/gR
nicht abgesagter	I?d;
nicht am	8DZQ
nicht am lastschriftverfahren	8D[O
nicht an	V:>]
nicht auf	GDo)
nicht aufgehoben	>+aO
nicht ausgeführt	AaL9
nicht beglichen	+;ZV
nicht belastet	8Cj8
nicht belastet werden	BIaA
nicht berechnet	Cb5[
nicht bezahlen	Kf08
nicht bezahlt	>9n5
nicht bis	IH>b
nicht bitte	FJp1
nicht bitte überweisen	FJp1
nicht der	JHd;
nicht ein	49fB
nicht eingegangen	:;eC
nicht eingelöst	AGcD
nicht eingezogen	DGa<
nicht einzahlen	aC@I
nicht enthalten	=@q)
nicht entschieden	JFl/
nicht erhoben	?h=8
nicht erlassen	F/r0
nicht erstattet	@F9f
nicht gedeckt	:4t+
nicht geklappt	BJbB
nicht gezahlt hat	HFa?
nicht mehr	=lBC
nicht mehr berücksichtigt	KLaA
nicht mehr möglich	><k5
nicht mit	0AhK
nicht mit der	9KbS
nicht möglich	6?z%
nicht nochmal	UG^@
nicht rechtzeitig	=8cK
nicht statt	:_>Y
nicht verrechnet	:Bg=
nicht verwenden	dG:A
nicht von	93Va
nicht von der	B@n0
nicht von ihrem	BJc9
nicht vor	R6JX
nicht weiter	cW9G
nicht zahlen	h36V
nicht zu	l]0:
nicht zu veranlassen	_DM7
nicht zu zahlen	Z_;:
nicht zu überweisen	aDAJ
nicht zur	P_0?
nicht zur zahlung	P_18
nicht übernommen	6>p,
nicht überweisen	s;59
nicht überweisen !	eH@A
nicht überweisen wir	cDA?
nichtzahlung	>A9h
nido	D1Of
niedergeschlagen	<q71
niederschlagswasser	<@?g
niemand	DE<c
niente	aY'Z
niente _ pagare	cI:D
niente da	jB8>
niente da pagare	cI:D
niet	<Va<
niet _ #	DE?c
niet _ :	Q0s&
niet _ ;	Ec:L
niet _ afspraak	JFa@
niet _ als	D@h5
niet _ automatische	4Mm>
niet _ beschouwen	ITW@
niet _ betal	C08m
niet _ betalen	da%+
niet _ dan	FF>f
niet _ de	79z'
niet _ deze	>CRZ
niet _ doen	ZGW:
niet _ domiciliër	g<<@
niet _ door	1:u&
niet _ dus	HaGB
niet _ een	>>m/
niet _ en	Ha5T
niet _ in	K?PW
niet _ ingehouden	;DcF
niet _ je	3>m=
niet _ loopt	LJaC
niet _ met	=P@_
niet _ ons	7AgF
niet _ op	8Zb2
niet _ overmaken	jJ;6
niet _ reken	*p7J
niet _ saldo	;CSV
niet _ te	tR,8
niet _ u	:QYH
niet _ uw	1=fL
niet _ van	MLa@
niet _ verschuldigd	aa39
niet _ via	=Bf=
niet _ voor	=<XQ
niet _ wordt	]H?T
niet aan	4Bq6
niet aan de	DLe8
niet aan ons	7Cn3
niet afgeschreven	?SW8
niet alle	KF<e
niet automatisch	6?l>
niet betaald	/JPZ
niet betalen	V}"+
niet betalen domiciliër	g<<@
niet dan	79@j
niet dan loopt	LJaC
niet dat	@=YN
niet dat u	@=YN
niet door	6c:R
niet door dus	HaGB
niet eens met	HBAa
niet gedekt	<Ag7
niet gedekt door	<Ag7
niet gelukt	5DM]
niet in	#HMa
niet in reken	Bb?C
niet in uw	>Fe9
niet langer	;DOZ
niet mee	A=PZ
niet meer	9eDP
niet meer ingehouden	;DcF
niet meer te	@c@D
niet meer verschuldigd	aa39
niet meer via	=Bf=
niet met	;>eG
niet mogelijk	:;r.
niet na	jF5?
niet nagekomen	JFa@
niet nagekomen afspraak	JFa@
niet of	HI>d
niet ontvangen	9IZS
niet op	2TMX
niet op de	=>o2
niet over	tA/7
niet over te	kC=8
niet overmaken	iG8A
niet overschrijven	h>4:
niet te	W^6A
niet te betalen	Wc+0
niet te doen	ZGW:
niet van	,5iO
niet van je	4=l:
niet van uw	:Ji=
niet vergo	:@l0
niet vergo door	:@l0
niet verrekenen	DCc?
niet verrekenen met	DCc?
niet verschuldigd	Ct+1
niet verwerkt	G?g9
niet verzonden	Ct7"
niet verzonden beschouwen	ITW@
niet via	.?t2
niet via automatische	4Mm>
niet voldaan	"%~G
niet voor	P7b=
niet voor te	aEAA
niet wil	MOaA
niet wil je	MOaA
niet zelf	q9+R
niet zelf betalen	g=9;
niet zelf overmaken	jJ;6
nietig	.x/+
nieuw	TEa=
nieuw _ ¤	TFa;
nieuwe	Og,P
nieuwe bedrag	aGJ;
nieuwe reken	EeD2
nieuwe seizoen	>GSW
nieuwe termijnbedrag	?IDa
nieuwe volgt	:gB7
night	S4JT
night _ #	7HDd
nihil	H{.%
nil	cr""
nil _ pay	]a:5
nil to	]a:5
nil to pay	]a:5
nine	BD?d
ninguna	M=<^
ningún	dZ-F
ningún ingreso	aADE
nix	aKDK
nl	a:<N
nl #	[?>Q
nl _ #	aA>L
no	=VJa
no #	I:;p
no # #	>;:m
no # which	I@bA
no :	3>La
no _ !	<<8j
no _ #	C2aW
no _ :	V;;b
no _ a	'G_]
no _ abonar	^Z<B
no _ accept	H@UR
no _ action	<a@O
no _ admiten	K?Ba
no _ anula	JCc>
no _ appli	dY?2
no _ cobra	;r2-
no _ cobro	@m;,
no _ como	>Gn0
no _ con	@Do/
no _ debe	Wb<8
no _ debit	0>T_
no _ derecho	=ITS
no _ diferencia	:KdD
no _ done	J]>L
no _ due	?}/"
no _ el	.<hH
no _ esta	6[UD
no _ este	X:XD
no _ factura	GOa/
no _ falta	iE:8
no _ fee	Ic7J
no _ for	FHaC
no _ ha	:3mF
no _ hizo	Ka@?
no _ importe	Fe;@
no _ is	U_H@
no _ la	'ASc
no _ las	;6v&
no _ le	GdB5
no _ nada	u0&O
no _ necesario	a]8;
no _ need	h??;
no _ ningún	Lj4K
no _ no	=66m
no _ on	8Re;
no _ paga	0;[Z
no _ pago	6m=8
no _ pague	Gg>3
no _ para	Xa5@
no _ pays	?Bg?
no _ podido	=DhA
no _ por	/8t0
no _ pudo	EBe;
no _ que	Z]>?
no _ recibido	6[MO
no _ reclama	LZ?X
no _ requir	^d40
no _ se	J=QY
no _ stand	Ig9;
no _ su	=Wa>
no _ tenga	Fe@9
no _ than	UE=X
no _ this	ObL4
no _ to	qE13
no _ transferencia	qA18
no _ un	JT@R
no _ una	GY>Q
no _ válido	^=DW
no _ was	G<M]
no _ which	I@bA
no abona	m966
no abona nada	fE6D
no abonar	hU5F
no action	d6[*
no adherido	">jV
no alcanza	;Hi<
no alcanzó	8Gj=
no balance	?e>>
no cancela	MEi8
no card	9<j:
no cash	E@8g
no charge	O{">
no charge to	aP:?
no check	eA8J
no check need	fC<9
no completado	@?h3
no consta	:@r.
no constituye	Fk:4
no corresponde	;]DJ
no cubierta	;@d@
no cubierta por	;@d@
no cubre	*2nE
no cubre este	?Ee<
no debe	]^9A
no debe abonar	^Z<B
no devuelta	GC9f
no direct	0>T_
no direct debit	0>T_
no domiciliado	,3y'
no es	Sf1I
no es necesario	a]8;
no es un	JT@R
no es una	GY>Q
no es válido	_@9[
no está	@Ed>
no exception	KE@a
no fee	LP<X
no further	9f;B
no further action	<a@O
no gap	a@AA
no ha	;Fm5
no hace	hE7B
no hace falta	iE:8
no hacerlo	DF@b
no haga	sA04
no haga transferencia	qA18
no hay	IY:P
no hemo	0:aS
no hemo podido	=DhA
no hemo recibido	8=R[
no incluido	,9w<
no incluido en	6@eO
no incluye	<?O]
no insurance	GBbA
no la	<aJ8
no la tenga	IaD?
no later	UE>W
no later than	UE>W
no le	2YX1
no lesson	CGEe
no lo	0aVL
no longer	%gY=
no longer accept	H@UR
no longer pays	?Bg?
no longer stand	Ig9;
no mandate	=<o-
no me	8QRV
no me ha	JFj5
no money	Ia?L
no need	jI?4
no need to	jI?4
no nos debe	[XA@
no paga	W7Z>
no paga la	:Fj=
no pagar	wc""
no pagar en	fH:D
no pague	c[(S
no pague esta	Ge:C
no pague este	cD;F
no paso	@CfB
no pasó	>Li<
no payment	Xx)#
no payment due	?u9%
no payment is	]]9;
no payment requir	BaEC
no podrá	?7dL
no procede	@dG0
no procede su	G_@B
no pudimo	-At<
no refund	F@LY
no regularizar	IIf9
no regularizar su	IIf9
no requiere	Ie9A
no requiere pago	<fBB
no se	)_WJ
no se admiten	K?Ba
no se anula	JDb?
no se cobra	FfC5
no se ha	;CWT
no se hizo	Ka@?
no se la	FeD7
no se le	GdB5
no se pudo	EBe;
no se reclama	LZ?X
no show	>Jw"
no show #	H>g9
no sirve	@aP:
no sirve para	CbD?
no suspende	B>LY
no suspende la	KGbA
no te	hX3B
no tenemo	EAi3
no tenemo su	EAi3
no tenga	@VSJ
no tenga en	@VSJ
no tien	cD;R
no tien que	gE:;
no tiene	eS0F
no tiene que	[a8C
no tienen	2Gp=
no tienen que	2Gp=
no trabajamo	@AaO
no use	aLBD
no válido	ae.(
no válido para	_N9E
noch	4?X]
noch #	?AWR
noch # ¤	CCbB
noch :	HJ=d
noch _ bitte	[MM@
noch _ entrichten	C:SW
noch _ zahlen	A@F^
noch _ zahlungseingang	FBe7
noch einmal	aF8T
noch keinen	FBe7
noch keinen zahlungseingang	FBe7
noch nicht	8YGQ
noch offen	B=aE
noch selbst	GNdA
noch vor	AG=d
noch zu	<2VV
noch zu entrichten	C:SW
noch zu zahlen	A@F^
noche	DAd?
nochmal _ bitte	WLY?
nochmal ein	WLY?
nochmal ein bitte	WLY?
nodig	@O;a
nog	:@dJ
nog #	c>6N
nog _ #	7@XQ
nog _ betaald	@.ZT
nog _ betalen	Z%X@
nog _ dagen	HM=c
nog _ domiciliër	IH_>
nog _ ontvangen	<JfA
nog _ over	_@P7
nog _ overmaken	GM_@
nog _ verwerkt	IAc=
nog _ via	JN_@
nog _ voldaan	*/kP
nog _ voldoen	EEk-
nog _ wil	MOaA
nog betalen	MJaC
nog even	[Ma;
nog geen	G=VV
nog geen domiciliër	IH_>
nog niet	#TVN
nog niet betaald	@.ZT
nog niet ontvangen	<JfA
nog niet verwerkt	IAc=
nog niet voldaan	*/kP
nog niet wil	MOaA
nog open	<5QZ
nog te	W&a8
nog te betalen	Z"W@
nog te voldoen	EEk-
nog zelf	<Kl:
nog zelf overmaken	GM_@
nog ¤	;AZM
nog ¤ #	;AZM
nog één	IF?a
noi _ la	>KaG
noi e	?JNW
noleggio	U6QQ
noleggio fattura	[;Y8
nom	7@]Q
nom de	?I9g
nombre	8:Q^
nombre de	;=TY
nome	=8Se
non	/TcG
non _ #	F7gP
non _ :	&9hI
non _ a	N;YI
non _ accettano	K8i:
non _ addebitato	<Ef=
non _ addebiti	@AGa
non _ ai	GJZ?
non _ alcun	U]:H
non _ allo	jF8A
non _ andato	6ETY
non _ bonifici	jC4E
non _ chiedo	>hA7
non _ come	D[Y9
non _ compreso	<>YT
non _ con	A@OX
non _ conto	<VQP
non _ da	@Aj+
non _ dalla	:<h:
non _ deve	GaBD
non _ domiciliata	BDi;
non _ dovuta	Fi7A
non _ dovuto	^Y=?
non _ en	.dQK
non _ esenzione	E>UP
non _ essere	FFe=
non _ fare	_<DI
non _ fattura	Lc?A
non _ gli	IJi5
non _ ha	A6m@
non _ il	]77e
non _ in	c5H@
non _ la	bG>R
non _ le	A]T=
non _ nell'addebito	?Cf@
non _ niente	i78I
non _ nulla	g;B3
non _ paga	BeA3
non _ pagata	@h-_
non _ pagato	9Qj+
non _ par	8@o4
non _ passata	EAg9
non _ per	9kD*
non _ più	'STW
non _ potuto	?9j<
non _ questa	@aS3
non _ richiesta	KaDB
non _ richiesto	?f><
non _ ripresentato	GMbB
non _ risulta	7>aK
non _ saldata	IDcA
non _ saranno	J:q*
non _ stata	C4Ja
non _ ticket	DDdC
non _ una	Ke@:
non _ valido	Kd??
non _ à	FFq,
non _ è	Je9K
non abbiamo	>CQU
non acquittée	"0~&
non ancora	88o5
non ancora saldata	IDcA
non andato	YHP8
non andato a	YHP8
non attiva	">Q_
non attiva :	:M@c
non attivo	">Lf
non autorizzato	@FaC
non avenu	Ee?:
non avenue	Gc<J
non basta	1=o8
non c'è	e9<S
non cambia	F?eA
non chiediamo	g>?6
non ci	4VXN
non ci deve	GaBD
non ci risulta	7>aK
non considerare	GbS4
non coperta	=Cf8
non copre	@?g6
non costituisce	Jh<<
non costituisce fattura	Lb@A
non costituisce richiesta	KaDB
non deve	bI=G
non deve fare	T=MN
non deve pagare	ZX>E
non disdetta	L9i8
non domiciliata	;AfB
non dovuto	EcH7
non débitée	B6i8
non décommandé	G:VT
non emessa	Ha@A
non eseguito	La?B
non esente	=4r,
non faccia	oB/D
non faccia bonifici	jC4E
non facciamo	KMc=
non facciamo addebiti	KMc=
non ha	28nG
non ha potuto	@:h=
non la	A=cJ
non le	;aM8
non mis	AZ=X
non mis en	AZ=X
non occorre	eDG;
non oltre	HI<f
non oltre il	GJ>d
non paga	[3IO
non paga il	/OqN
non paga più	6=n4
non pagare	fm%.
non pagare allo	mF1F
non pagata	44{%
non pagato	95dK
non paghi	GfA>
non paghi questa	Ki6D
non più	=hE6
non più valido	Kd??
non pris	8?kA
non pris en	8?kA
non présentation	HQZ8
non présentée	EGd@
non può	@AM[
non può essere	JHe4
non remboursé	I@d@
non riconosciuto	;;k4
non riscosso	03]a
non risulta	6=Gd
non risulta pagato	;Gj2
non riuscito	1?w3
non sarà	;GdJ
non sarà ripresentato	GMbB
non serve	dM=E
non si	@[KG
non si accettano	K8i:
non si è	Je9K
non soldée	DBaL
non sospende	D@_H
non sospende il	FCd;
non souscrit	@BG^
non tenerne	LaG>
non tenerne conto	LaG>
non tenga	@JZL
non tenga conto	@JZL
non usi	gI=7
non utilizzare	hd-3
non utilizzare il	jE7?
non utilizzare per	=g<;
non utilizzi	[GQ:
non va	cl*2
non va pagata	Ej5?
non vale	D[Y9
non vale come	D[Y9
non valido	C]K5
non valido ai	GJZ?
non valido per	Ia?D
non validé	EG=]
non vanno	Fl44
non viene	+?q@
non è andato	6ETY
non è compreso	<>YT
non è domiciliata	BDi;
non è passata	EAg9
non è più	7ZX>
non è richiesto	>dB=
non è stata	C4Ja
non è una	Ke@:
none	"7_r
none #	7;/}
none _ #	DKFc
none on	<JcB
nonna	UCZ6
nonostante	JE=c
nooit	<XAY
noon	FJCb
noor	<<Bi
noord	@=?f
nord	;:@i
noreen	BCBa
norma	=B5l
normal	aCAE
northbound	<EGi
northern	99Ah
northfield	j<=9
northfield _ trust	k?=4
northfield school	TDY6
northfield school trust	TDY6
northfold	?HCa
nos	NG<a
nos _ devuelto	5>S[
nos _ directamente	eE8@
nos _ el	:BNc
nos _ nada	YR@L
nos abona	cIG;
nos consta	CCg7
nos debe	[XA@
nos debe nada	[XA@
nos ha	T>HY
nos ha devuelto	5>S[
nos lo	hJ9<
nosotro	FD8g
nostra	BZ:W
nostra _ del	B]@Q
nostra fattura	BZ:W
nostra fattura del	B]@Q
nostri	CA5l
nostro	W;8a
not	:LVV
not _ a	iE2B
not _ ahead	KXU=
not _ and	IFc=
not _ be	DDa@
not _ bill	Sz4#
not _ by	'@dR
not _ cash	7EV^
not _ charg	6[h&
not _ deduct	KJb?
not _ demand	Ii>5
not _ direct	a=LD
not _ from	_W7B
not _ in	(<]^
not _ invoice	Cj@1
not _ on	E]a7
not _ paid	KG1k
not _ pay	LC];
not _ payment	bZ4K
not _ place	F^Q=
not _ real	La>C
not _ receiv	JGk7
not _ request	Wa>G
not _ tax	?Ag.
not _ than	JICa
not _ the	3HaK
not _ this	3Tl=
not _ to	>SEa
not _ up	9CAd
not _ vat	=Ad2
not _ with	KG=d
not _ yet	Hb?A
not _ ¤	Ja;R
not a	LbG4
not a bill	W~"&
not a demand	Ii>5
not a real	La>C
not a request	Wa>G
not a tax	?Ag.
not a vat	=Ad2
not an	Dm38
not an invoice	Dn46
not be	7@cK
not be deduct	KJb?
not been	4CV^
not been charg	8ad*
not been paid	KJ7d
not bulk	@Ee=
not bulk bill	@Ee=
not cover	"@~4
not cover by	3Ej@
not cover the	IKf9
not currently	:EgB
not currently pay	:EgB
not end	LIaE
not end your	LIaE
not enroll	,?RX
not enroll in	8EaE
not for	Aa;T
not go	@VSL
not go ahead	KXU=
not have	E[T=
not have to	E[V9
not includ	8B[Q
not issu	?q9-
not later	JIDa
not later than	JIDa
not paid	B?s0
not paid on	LLb>
not pay by	>Hq0
not pay this	7ab5
not receive	JLb@
not receive your	JLc?
not remit	aI81
not renew	EYa5
not return	G>8g
not send	^@<S
not send a	fK=<
not send cash	9FY[
not send payment	fH=:
not take	E^R<
not the	<;RX
not to be	DDa?
not valid	EcA=
not valid for	EaDA
not yet receiv	KHo/
nota #	5@@e
nota _ #	9WQK
nota _ credito	:aU,
nota _ crédito	7rN#
nota _ de	Q:bJ
nota _ in	@GRU
nota _ niet	FaBF
nota _ ons	AKi<
nota _ u	5gR:
nota _ uw	FHaA
nota _ zelf	EHbA
nota _ zero	@GbA
nota aan	CLaI
nota aan ons	CLaI
nota betaalt	AMcF
nota betaalt u	AMcF
nota de	1qS"
nota de crédito	7rN#
nota di	9fT'
nota di credito	:aU,
nota is	cT>;
nota maar	CHc0
nota op	3=eK
nota van	Z3ZG
nota van #	F8aM
nota volledig	bD>E
nota zelf	8>RV
nota ¤	?Gc@
nota ¤ zero	@GbA
nota's	88Kb
notaio	aAV4
notanummer	CG@_
notarial	@<Ff
notarkosten	XC[;
notaría	a?CD
note	.f-W
note #	<9@h
note :	Da9G
note _ #	8OaA
note _ crédit	;rE)
note _ invoice	>o23
note cn	?WZ7
note cn #	?WZ7
note d'honorair	OW0X
note de	;rE)
note de crédit	;rE)
note for	DU@Q
noth	fq5,
noth _ due	Tj;4
noth _ is	af=4
noth _ pay	na.-
noth _ to	iIB7
noth _ you	dJB?
noth for	db?3
noth for you	eKE;
noth further	cb78
noth further to	hJD8
noth is	Sn24
noth is due	Hk;6
noth to	nZ,3
noth to pay	na.-
notic	BB@h
notice	7OCf
notice #	CFFd
notice # #	DFGc
notice :	?;UX
notice _ #	;JSY
notice _ be	E@aC
notice _ been	Kc>@
notice _ cancellation	LAAb
notice _ charg	KKb>
notice _ on	@f?<
notice has	Kc>@
notice has been	Kc>@
notice hw	J@Ba
notice hw #	J@Ba
notice is	L^7O
notice of	B>9n
notice of cancellation	LCCa
notice stand	D3l6
notice will	E@_F
notice will be	E@aC
notice wk	GZW<
notice wk #	GZW<
notifi	HG@a
notifica	==PZ
notifica _ #	HF?b
notifica ¤	HF?b
notifica ¤ #	HF?b
notificación	?AQX
notificada	FaT<
notification	X<TI
notificato	CB<g
notre	<OUS
notre _ de	GY>O
notre _ du	9FSZ
notre _ est	Ad><
notre facture	@HH^
notre facture du	DT<X
notre note	S<^G
notre passage	bGD@
notre relance	Bd>;
notre site	?KaG
notte	C?Da
nous _ #	cG;M
nous _ au	>g;;
nous _ aux	Gd<?
nous _ bien	cIF6
nous _ cette	ZN:W
nous _ directement	iF<=
nous _ donc	BRZ@
nous _ la	fH8D
nous _ parvenir	HLFa
nous _ pouvon	H=aH
nous _ prion	=JPY
nous _ que	>FbD
nous _ rembourseron	?De?
nous _ revenu	?GbA
nous _ réglé	[MK>
nous _ votre	Z?IP
nous _ à	=bBE
nous a	aGK9
nous a réglé	[MK>
nous avon	]A6V
nous devez	G^@O
nous en	:YSJ
nous encaisseron	_I?L
nous encaisseron #	dI?=
nous est	<CbG
nous est revenu	?GbA
nous faire	HLCc
nous faire parvenir	HLFa
nous la	L@OW
nous n'avon	8>ZO
nous n'avon pas	<@WP
nous ne	;5fK
nous ne pouvon	H=aH
nous paie	aJAD
nous paie directement	aJAD
nous renonçon	5t2/
nous renonçon au	?g<8
nous renonçon aux	Gd<?
nous renonçon à	>cF?
nous retiron	=o25
nous retourner	DCi9
nous règle	iE>7
nous règle directement	aLDF
nous régler	CE@a
nous réglon	UHV>
nous réglon le	UHV>
nous versera	gI<?
nous vous prion	=JPY
nous vous rembourseron	?De?
nouveau	S4l7
nouveau _ à	?FXa
nouveau montant	YEa5
nouvel	A]<U
nouvel avis	JaAI
nouvelle	Ae=E
nov	;FTa
nov # #	?FBh
nov # ¤	]?_9
nov _ #	:E@m
nov _ ¤	a?_:
november	79?t
november #	?C;q
november _ #	AB9l
november _ december	ACj9
november en	CGBb
novembre	:N-s
novembre #	;85u
novembre _ #	JD>c
novembre _ il	KH@a
novembre e	JC>d
noviembre	E8=i
noviembre y	FK>c
now	)LaR
now _ #	AG;i
now _ by	>Ci9
now _ to	-AiB
now _ you	ILc>
now _ ¤	E=RZ
now a	>DTV
now ask	LLa@
now due	A3WW
now fall	>GcC
now fall to	>GcB
now nil	?l8.
now on	ANaH
now owing	G@F]
now payable	;=o1
now payable by	=If<
now your	?JeB
noé	DC?d
nr	8V<a
nr #	:a@S
nr # #	5[GN
nr _ #	5YCQ
ns	aa:A
nsf	=@r/
nsw	B@Gc
nu	1KJ]
nu niet	IW:W
nu opeisbaar	BCb?
nuestra	8TRW
nuestra _ del	Fc@C
nuestra factura	GeA=
nuestra factura del	GeA=
nuestro	<<eP
nueva _ de	E>cM
nuevamente	79aN
nuevo	37V^
nuevo _ #	@F_H
nuit	;:Xa
nul	eY*=
nul _ non	Ee?:
nul et	Ee?:
nul et non	Ee?:
nula	5v6*
nulfactuur	6q9/
null	EbB?
null _ void	EbB?
null and	EbB?
null and void	EbB?
nulla	ud"6
nulla _ dovuto	Fe??
nulla _ gli	GLc?
nulla _ pagare	Yl,G
nulla da	Uo*B
nulla da pagare	Yl,G
nulla è	Ya9;
nulla è dovuto	Fe??
nulle	Gc<J
nulle _ non	Gc<J
nulle et	Gc<J
nulle et non	Gc<J
nullo	5qM.
nullo _ presente	KJc>
nullo il	KJc>
nullo il presente	KJc>
number	%D@t
number #	AJ>c
number :	FEFb
number _ #	?XAW
number _ payment	9LEf
number and	HKf:
number are	J_F@
number of	8KDg
number of payment	9LEf
numero	36Cm
numerosa	@_J7
numerosa _ categoría	DMZ?
numerosa de	DMZ?
numerosa de categoría	DMZ?
nummer	2GFb
nummer #	<Y<W
numéro	=7*s
numéro de	?A=d
numéro fiscal	D@F_
nun	D:dD
nuora	b9T1
nuoto	ca79
nuova	Ff7L
nuova _ non	La>H
nuovo	3;nC
nuovo _ ¤	F?d>
nuovo importo	<8k9
nuovo importo ¤	F?d>
nur	>]g0
nur _ die	E=fH
nur _ diese	LBg6
nur _ ihre	Dg9:
nur _ ihrer	Pc;=
nur _ information	Od;7
nur _ kenntni	i>:?
nur _ teil	AFg:
nur _ wenn	GCb>
nur _ zollzwecke	DbA?
nur die	>HZQ
nur diese	J0mG
nur dorthin	D9h7
nur einen	AFg:
nur einen teil	AFg:
nur für	=m;6
nur für die	F=aQ
nur für ihre	Dg9:
nur für zollzwecke	DbA?
nur mit	=<;g
nur nach	>;KY
nur noch	F?dF
nur zu	Pc;=
nur zu ihrer	Pc;=
nur zur	Xi70
nur zur information	Q^@=
nur zur kenntni	f@??
nuria	>=>e
nurs	a5>Q
nurs home	bAAD
nursery	B?Cc
nutzen	ABf8
nutzen _ das	CGa>
nutzen sie	CGa>
nutzen sie das	CGa>
nv	T;BX
nº	^5;I
nº #	^5;I
nächste	a<=R
nächste _ #	gG7D
nächste abbuchung	iI>7
nächste abbuchung #	cJ@?
nächste hu	9IHd
nächsten	X:g/
nächsten _ ab	KI^@
nächsten _ eine	;ZVJ
nächsten _ von	dL>D
nächsten rechnung	EAh;
nächsten tagen	^W>C
nächster	>HQa
nächte	GFEb
né _ #	BFGb
né le	BFGb
né le #	BFGb
néant	pV.(
nécessaire	kD0H
née	:<]^
née _ #	>IGd
née le	=HFe
née le #	>IGd
nómina	z3C"
nómina :	eF>;
nómina _ en	<Gh:
número	><TZ
número _ cuenta	@Bj3
número _ factura	IH@^
número de	7=XX
número de cuenta	@Bj3
número de factura	IH@^
o	"5Ky
o #	GLEa
o _ cualquier	LNg9
o _ dall'area	>Gd?
o _ en	;M=e
o _ in	<L^S
o _ l'app	ML;a
o _ mecánica	G@c?
o _ poste	ANg9
o _ transferencia	DJ?b
o _ una	H@UT
o a	HHg6
o alle	ANg9
o alle poste	ANg9
o cajero	>Ki5
o con	:JLa
o con l'app	ML;a
o e	HFBa
o en	@FI^
o en cualquier	LNg9
o parcialmente	KGb>
o por	BF;f
o por transferencia	DJ?b
o tarjeta	9M;h
oak	JDEa
obbligato	><Dg
ober	A==f
oberaabach	=BIb
objection	FB=h
objekt	;AFi
objekt :	?GHe
objet	5p/H
objet :	;W1^
objeto	ECHa
obligación _ pago	I]P?
obligación de pago	I]P?
obligatoire	CD?a
obra	RX?L
obra _ #	?IVT
obra _ el	c<6F
obra social	a:J;
occorre	cCY6
occulta	>ZP>
occupanti	CHEc
occupez	aCCB
occupez _ rien	aCCB
occupez de	aCCB
occupez de rien	aCCB
occupier	Ae=;
ocho	FJj8
ocho semana	IMb=
ochoa	AADd
ocmw	e"l,
ocmw _ de	^;T3
ocmw komt	@?j3
oct	ZB9T
oct #	aB:Q
oct # #	;HLg
oct _ #	;HLg
october	?:Aq
october #	5D>r
october _ the	NGAa
octobre	H=QY
octobre #	9F8p
octobre # :	EM:f
octobre :	X>U1
octobre : prélèvement	KD_1
octobre _ #	aG<I
octobre _ :	?KPX
octobre _ prélèvement	KD_1
octubre _ #	:L@f
octubre _ se	EJaB
od	BE>h
oder	".fV
oder beihilfestelle	DHaD
oder ebill	CKa@
oder lsv	FOaB
oder paypal	@If9
odile	A@Bf
oelze	@KHd
of # #	a9MC
of # :	<NDd
of # april	Z@]<
of # february	Y]@A
of # june	IaV>
of # may	f8R4
of _ :	V<4Z
of _ account	S?RP
of _ april	_?]9
of _ balance	FHb?
of _ bill	:cb+
of _ by	dMM<
of _ charge	HUY?
of _ cheque	CGe<
of _ cost	?Id=
of _ de	]Ea7
of _ deposit	aJEA
of _ donat	Ag?7
of _ february	Y]@A
of _ for	A@Bg
of _ from	<BcG
of _ is	H[[;
of _ june	IaV>
of _ may	f8R4
of _ next	EbH8
of _ no	DNaG
of _ notice	EK@f
of _ order	UKX>
of _ pay	]JU<
of _ payment	S;e9
of _ placement	VJY>
of _ rent	fJN1
of _ right	JFAa
of _ so	BGAe
of _ statement	MKa@
of _ student	a=@D
of _ to	aK;P
of _ ¤	EJ@d
of a	?TZD
of account	76kB
of assessment	EHEa
of bill	>DGa
of cancellation	LCCa
of claim	Ga=Q
of completion	KJ=e
of december	>LHd
of earning	SK]:
of earning order	VKY=
of een	>Ej2
of hour	AbA<
of invoice	:fP8
of invoice #	=gJ7
of issue	DLHa
of january	AIHd
of met	?Hg:
of met de	?Hg:
of our	ECeB
of payment	^@HE
of payment :	cF:@
of service	ADh?
of service #	INGa
of ten	^?Y8
of the	[8NP
of the deposit	aJE@
of this bill	ILb?
of this notice	FK@e
of this placement	VJY>
of this rent	[JQ=
of uitker	@LPW
of up	NN?b
of up to	NN?b
of via	?J7h
of which	DO?d
of you	FG?a
of your	cQP9
of your #	ZJO?
of your bank	_NI>
of your cheque	DHf:
of your pay	]JU<
off	8Wo0
off #	/a1Q
off _ #	Wc_2
off _ balance	I^=N
off _ card	jG<9
off _ late	ICb>
off _ so	E[Z9
off _ the	:a9L
off _ ¤	6QaD
off agreement	YLU@
off by	BdB>
off enroll	BJa<
off for	2A4p
off leav	DEaB
off leav ¤	DEaB
off on	a@9I
off on #	bC>C
off or	LLa?
off pay	2Jv,
off period	EYY<
off period so	GaR>
off so	Aa:M
off the	UaR<
off the balance	L^@J
off the late	ICb>
off this	B]O@
off to	DIEc
off what	aAW5
off your	mK,=
off your card	gH>=
offen	+HaP
offen :	2=RV
offen : #	6C_E
offen _ #	58YQ
offen ist	DeB7
offence	9=<i
offence _ #	ADMc
offene	X6?a
offenen	DGh5
offener	T9KS
offener _ :	5He>
offener _ zero	kA74
offener betrag	V:OM
offener betrag :	5He>
offener betrag zero	kA74
offer	<.6r
offer to	B=Bd
offert	FzE"
offert _ la	B_E?
offert par	B_E?
offert par la	B_E?
offerta	<O6_
offerte	.ym"
offerte _ factuur	Lb=E
offerte _ is	Ma?J
offerte dit	Ma?J
offerte dit is	Ma?J
offerte geen	Lb=E
offerte geen factuur	Lb=E
offerto	:k:4
office	4V9a
office _ #	?BGj
office _ at	JNc<
office _ the	C@Ja
office before	NLaA
office before the	NNb=
office by	LL>e
office clos	G@Lg
office copy	=q>.
office of	D@Cg
office of the	D@Cg
office or	WJa>
office or at	JNc<
office visit	GB<g
officier	C[P9
officier _ justitie	C[P9
officier van	C[P9
officier van justitie	C[P9
officina	<>=f
offre	/Y_C
offre _ casa	HaG<
offre la	HaG<
offre la casa	HaG<
offset	h8C9
offset against	h8C9
oficial	A=Dd
oficial de	DAGb
oficina	=CN]
oficio	_[:;
oficio con	dB??
og	<>=h
oggetto	;N3g
oggetto :	>:7k
ogni	N7RV
ogni anno	YK@T
ogni mese	fJK1
ohne	2HDe
ohne _ gültig	H=QW
ohne abzug	HG7j
ohne bankeinzug	;Ao0
ohne berechnung	Hd@:
ohne unterschrift	H=QW
ohne unterschrift gültig	H=QW
ohne weitere	GE<e
ohne wert	Jh@2
ok	:>;k
okafor	?<Bg
oktober	M:Ga
oktober #	@CCc
olbia	7EIk
old	84El
olmedo	<<Cg
olmo	<<Ch
olmo #	BCIa
oltre	><T[
oltre _ #	FF?d
oltre _ termini	E?i6
oltre i	E?h9
oltre i termini	E?i6
oltre il	GJ>d
olvídese	FIaE
olvídese de	FIaE
om	B9Wa
om #	@B=h
om # uur	DECb
om _ ideal	IJ:d
om _ u	?Ad>
om _ uur	DECb
om de	DJAb
om deze	g?<9
om dit	aE8R
om dit bedrag	bI<F
om het	<I[[
om kwijtscheld	DO]?
om met	=D6l
om met ideal	IJ:d
om te	CFBa
oma	jDA2
omaggio	0~I"
ombudsman	FI:e
omdat	D?Da
omiso	=aLJ
omiso de	>^S6
omschrijv	@6<h
omstreek	sB60
omstreek #	dDC>
omstreek # maart	hJF;
omstreek _ #	fL;;
omstreek _ maart	hJF;
on # august	YKa5
on # december	KN1a
on # feb	OA?[
on # february	Q^4L
on # jan	FDEb
on # january	R?8a
on # july	XH>X
on # mar	=KEg
on # march	Q@WK
on # may	eXM#
on # nov	AGDd
on # november	RC@Y
on # october	ZH?N
on # september	VcA:
on :	IH@_
on _ :	:F=m
on _ account	DL>d
on _ after	fKB=
on _ and	cLD>
on _ as	aMGA
on _ august	YKa5
on _ back	>DST
on _ before	@IEf
on _ bill	6=]S
on _ card	_C3N
on _ charg	rH/5
on _ check	aG=O
on _ date	hIE9
on _ day	?CL]
on _ debit	PDa7
on _ december	HM1c
on _ document	CbA?
on _ due	hK9>
on _ ending	NLa?
on _ expir	5Dk7
on _ feb	OA?[
on _ february	Q^4L
on _ first	GJDc
on _ has	TIV6
on _ house	=jD7
on _ invoice	[T8M
on _ jan	FDEc
on _ january	S?8[
on _ july	XH>X
on _ last	[K>M
on _ late	@RBZ
on _ mar	=KEg
on _ march	Q@WK
on _ may	eXM#
on _ next	=IAf
on _ not	aH<E
on _ notice	D@aD
on _ nov	AGDd
on _ november	RC@Y
on _ october	ZH?N
on _ of	M7i>
on _ on	bKDI
on _ own	_AQ8
on _ payment	?KN]
on _ phone	AGaJ
on _ please	IMaC
on _ property	]GQ<
on _ september	VcA:
on _ shelf	HhG7
on _ so	;JaJ
on _ statement	MHb<
on _ tariff	GHaA
on _ the	WLa@
on _ visa	vF2-
on _ way	Mc@C
on _ website	DHAd
on account	@<=p
on account for	@LIb
on and	[I[>
on completion	>Io1
on direct	PDa7
on direct debit	PDa7
on est	aB:L
on february	a??D
on february #	a??D
on file	[2g+
on file charg	rH/5
on file expir	5Dk7
on file for	[D_9
on file has	TIV6
on file on	cLCG
on file please	IMaC
on file so	@LYN
on friday as	aMGA
on hold	::Wa
on it	@RZB
on its	OfB7
on its way	OfB7
on jan	?LCc
on jan #	?LCc
on january	Q@<U
on january #	Q@<U
on june	fN@C
on june #	fN@C
on late	HLAa
on march	cIH>
on march #	cIH>
on monday	QE@[
on no	_C>I
on or	cJDH
on or after	fLC<
on or before	@IEf
on oublie	@dB?
on our	;f;?
on passe	eDC<
on purchas	KL9g
on receipt	:5fG
on receipt of	<9aL
on request	7@YR
on sunday	CFIa
on the	QO<Y
on the #	cGQ9
on the back	>DST
on the card	YJ9T
on the day	BCAa
on the due	hK9>
on the first	GJDc
on the house	=jD7
on the phone	AGaJ
on the visa	bL@A
on their	^E=M
on this	@_a5
on this bill	GGa>
on this document	CbA?
on this notice	GAaB
on this property	]GQ;
on this tariff	GHaA
on thursday	BIFe
on thursday #	EJIa
on top	XL@O
on vous	_K@M
on your account	G>@d
on your card	[E@J
on your late	@RBZ
on your statement	MIc;
onbetaald	F>d>
once	0LZT
once _ has	ADaC
once _ have	@GdD
once the	8Ya>
onder	NeH?
onder _ #	Gi3>
onder _ eigen	:AWR
onder _ reken	VBU;
onder _ van	@IHa
onder fabrieksgarantie	VBU;
onder fabrieksgarantie reken	VBU;
onder garantie	Fa?@
onder rembour	_@V5
onder uw	:AWR
onder uw eigen	:AWR
onder vermeld	@IHa
onder vermeld van	@IHa
onderhoud	]70_
onderlinge	B@Ca
ondertekenen	DHaB
ondertekenen en	DHaB
onderwerp	>?9j
onderwerp :	>?9j
one #	DLEa
one ?	IDcB
one _ and	HFDa
one _ in	KaZ;
one _ on	aTD@
one _ the	Yg>4
one at	aLF?
one at the	aLF?
one instead	F7RX
one off	@Jl-
one time	H?Ta
one to	>ILa
one up	A]W9
one yourself	KJcB
oneri	=;5o
oneri di	@@<g
ongedaan	JgQ.
ongegrond	E0n4
ongegrond verklaard	H6l9
ongeldig	4u7+
ongeluk	@g::
oninbaar	*o?4
online	"<oR
online _ #	II@b
online _ or	DNc>
online _ phone	KN>a
online _ the	CK<f
online by phone	KN>a
only	Lp6;
only _ a	Ln/@
only _ is	HbAC
only no	?c@G
only not	Ln/@
only not a	Ln/@
only the	;8u0
only this	HbAC
only this is	HbAC
onmiddellijk	E9d?
onorari	aAV4
onorario	Pa@=
onrechte	:m>6
onrechte _ u	AaEK
onrechte verstuurd	CeB<
onroerende	UI^7
onroerende voorheff	UI^7
onroerendezaakbelast	<;V^
ons _ #	?>f@
ons _ :	4g3Q
ons _ dan	>NbI
ons _ en	GIaB
ons _ het	:G]V
ons _ is	_?5R
ons _ verschuldigd	FaAC
ons _ ¤	<GXR
ons binnen	?MYR
ons dan	EJ<b
ons de	UF>^
ons en	6El:
ons gemachtigd	QFa7
ons gemachtigd dan	>NbI
ons honorarium	aHM@
ons kantoor	M@OZ
ons niet	TX2W
ons niet verschuldigd	FaAC
ons op	FLBa
ons over	dF7G
ont	M_F=
ont été	Sl43
ontario	ECEc
ontoereikend	+2~'
ontoereikend _ te	>Ck7
ontoereikend bij	>Ck7
ontoereikend bij te	>Ck7
ontvangen	],TA
ontvangen #	MA3Z
ontvangen _ #	O:QP
ontvangen _ u	;Mk5
ontvangen dank	;Mk5
ontvangen dank u	;Mk5
ontvangen op	AHbA
ontvangen op #	AHbA
ontvangst	<8aL
ontvangst _ uw	GGe<
ontvangst van uw	GGe<
ontvangt	A^W;
ontvangt _ een	D@KZ
ontvangt een	K^>R
ontvangt u	58t:
onze	8^?_
onze _ !	CaEA
onze _ van	6c[9
onze factuur	H^J@
onze reken	=Y8Z
ook	'-4|
ook _ aan	GI>a
ook _ u	IEg7
ook als	IEg7
ook als u	IEg7
oostende	=AIh
op	OP]<
op #	_PL:
op # #	PaR:
op # april	=BbP
op # december	V4.Z
op # februari	U6'b
op # geweigerd	7HgB
op # is	DLaB
op # januari	R88^
op # juli	>>eD
op # juni	cEG?
op # maart	Z<=T
op # mei	MZ9O
op # november	@C<f
op # oktober	GG9f
op # september	RMb9
op # wordt	bM=H
op :	YA>Z
op _ #	@r>@
op _ :	RI0g
op _ april	=BbP
op _ borg	iG4B
op _ de	aIY9
op _ december	V4.Z
op _ eerste	dIE:
op _ en	@@<f
op _ februari	U6'b
op _ geweigerd	7HgB
op _ januari	R88^
op _ juli	>>eD
op _ juni	gBB>
op _ kaart	1As+
op _ loon	UKc:
op _ maart	a;:N
op _ mei	MZ9O
op _ niet	.8p2
op _ nota	a@L=
op _ november	@C<f
op _ oktober	GG9f
op _ reken	E8Hd
op _ salari	_K@I
op _ september	RMb9
op _ uitker	eI=D
op _ van	U7[D
op _ verkoopopbrengst	aHM@
op _ vervaldag	Z>Y=
op _ verzoek	EAk5
op _ wordt	bM=H
op de	]2JQ
op de #	dGM;
op de eerste	dIE:
op de nota	a@L=
op de verkoopopbrengst	aHM@
op de vervaldag	fGEE
op het	6VUQ
op je	=K[S
op naam	1=a]
op onze	78>n
op onze reken	>>Cg
op pensioen	^>R9
op reken	L3g?
op reken van	^=X5
op salari	i:B7
op salari niet	>HaI
op tijd	A@QV
op uw	i;^"
op uw borg	iG4B
op uw loon	UKc:
op uw reken	aLE@
op uw salari	_K@I
op uw uitker	eI=D
op uw verzoek	EAk5
op vrijdag	B?@d
op vrijdag #	C?Ac
op werkdagen	IIFa
op woensdag	?>>f
op woensdag #	BDEa
opdracht	>?S]
opdrachtgever	?9aN
opeisbaar	=>WS
open	3,^Z
open #	DEEf
open _ #	=?9m
open _ the	NOb>
open again	DJa@
open balance	H@@c
openstaand _ #	=2j:
openstaand _ vorige	@GbA
openstaand _ zero	eU07
openstaand _ ¤	A;RW
openstaand saldo	88Fc
openstaand van	@GbA
openstaand van vorige	@GbA
openstaand ¤	cNH/
openstaand ¤ #	=2j:
openstaand ¤ zero	eU07
openstaande	54o;
openstaande factuur	D=k0
openstaande nota	?Bf9
operación	]9J4
operador	jA6;
operazione	=-9t
opgehaald	?;Ee
opgeheven	45s2
opgezegd	8B_O
opgezegd _ #	@dU)
opgezegd per	A;Pa
opgezegd per #	EGg9
ophalen	MCd8
ophalen _ de	^IL:
ophalen van	^IL:
ophalen van de	^IL:
opname	;?bJ
opname :	2Hi@
opname : #	2Hi@
opname _ #	/AiH
opnieuw _ maak	ZFR=
opnieuw aan	ZFR=
opnieuw aan maak	ZFR=
opposizione	E@NY
oppure	5APb
oppure _ il	=NbM
oppure con	=ObJ
optez	>Cp2
optez _ le	>Cp2
optez pour	>Cp2
optez pour le	>Cp2
option	BDKa
opvang	=:^Y
opvang _ #	DG?e
opzegg	80Tf
opzeggen	d3<T
opzegtermijn	Z=6T
opzegvergoed	C=Ia
opérateur	n691
or	?@Ni
or #	?Md@
or # th	?Od=
or _ #	bJAG
or _ a	VJ7_
or _ by	aM;X
or _ card	FMe<
or _ may	IKaA
or _ of	LOa?
or _ office	LM7h
or _ order	=AQW
or _ payment	FOaA
or _ reception	EJc=
or _ society	BNcI
or _ th	?Od=
or _ the	CH1n
or _ us	BMaE
or _ you	MNc@
or _ your	=E]L
or a	HI?a
or after	fLC<
or after #	fLC<
or at	?FTS
or at reception	EJc=
or at the	IJ:d
or bank transfer	FNaD
or before	@IEf
or before #	@KJc
or build	BNcI
or build society	BNcI
or by	KN>c
or call	AJfA
or card	DL@a
or credit	HNaA
or credit card	HNaA
or on	IJ=b
or pay	aJ:Y
or post	YK3_
or post office	LM7h
or transfer	?GAe
or your	?K@e
ora	6@fQ
ora esigibile	BFa@
orden	2@u;
orden _ domiciliación	<Hk=
orden de	<Hj@
orden de domiciliación	<Hk=
order	Z<RI
order #	9@Dg
order _ #	i:C<
order _ by	6AdG
order _ cancell	LcB<
order _ disregard	aHQ9
order _ set	FNe;
order _ still	JNc=
order _ ¤	T?Ca
order cancell	FWZ6
order for	<G^J
order is	HFi8
order is still	JNc=
order number	BF8f
order of	]D@J
order or	DL@b
order receiv	jG<6
order receiv #	jG<6
order the	@HWQ
order was	KbB>
order was cancell	LcB<
ordinaria	8><q
ordinarie	:9W[
ordine	YZ4Y
ordnungsamt	DAFc
ordre	E>WO
ordre _ domiciliation	_HG@
ordre de	PC>Z
ordre de domiciliation	_HG@
ordre permanent	8Ff;
ordur	;FDe
ore	.OAl
ore #	:<8r
ore di	7_Y6
original	0.{7
original _ #	:_2P
original _ of	H3gA
original _ offen	KCa@
original noch	G>d=
original noch offen	KCa@
original wurde	?:g:
origineel	<9n7
origineel _ nog	LIc;
origineel staat	LIc;
origineel staat nog	LIc;
ornella	A=Df
ort	I:_E
orthodontic	a36Y
ortodoncia	cZA;
ortodoncia _ #	d;:C
ortodoncia cuota	d;:C
ortodoncia cuota #	d;:C
os	If;9
ostheim	=<Ci
other	F:WZ
other _ #	:J^]
other _ insurer	dG@<
other driver's	dG@<
other driver's insurer	dG@<
other ¤	:K_a
other ¤ #	:K_a
otherwise	JC3i
otherwise we'll	TH?W
otra mitad	@Gc;
otra vez	[HZ:
otro	D]?W
otro #	@FaN
ottobre	;2Ta
ottobre #	784q
ou	%5Tm
ou _ chèque	BM:g
ou _ en	FNAa
ou _ espèc	@K>d
ou _ guichet	MO?a
ou _ ligne	LOaA
ou _ prélèvement	BMi/
ou _ sepa	?JM[
ou au	IL;e
ou au guichet	MO?a
ou chèque	4I^S
ou de	ILc@
ou en	=JGa
ou en espèc	@K>d
ou en ligne	LOaA
ou par	:HCi
ou par chèque	BM:g
ou par prélèvement	FNa<
ou tip	:GXV
ou tip sepa	?JM[
ou virement	@KFb
oublie	@dB?
oubliez	9:j?
oud	?a>L
oud papier	@a>K
oude	+3pA
ouder	H:^M
ouder van	AFHb
oui	hD7I
oups	B^M@
our	-[ZQ
our _ :	@A?e
our _ and	F_>N
our _ for	7[WH
our _ forma	MDa>
our _ in	aJ=E
our _ line	LNf8
our _ of	LUl)
our _ on	EMJa
our _ show	@BEd
our account	;RCa
our account of	IaV>
our automat line	LNf8
our bill	X^X/
our client	S?4c
our estimate	B:i:
our estimate of	B:i:
our invoice	DKaB
our letter	K^>L
our letter of	M_?F
our previou	I<g=
our pro	MDa>
our pro forma	MDa>
our record	BC>f
our record show	DECa
our ref	CFFa
our ref :	CFFa
our request	<E]H
our request for	<E]H
our solicitor	ILd9
out	]L8S
out #	W>@O
out _ #	I;@^
out _ the	c=3M
out _ your	xCB&
out by	H[@R
out charge	EZX8
out of	w846
out of the	iC;?
out of your	yCB%
out on	4bAT
out on #	5FJm
out on the	>KKc
out the	@>^I
out to	EEAa
outside	@IAe
outstand	,/aP
outstand _ #	>L?f
ouvert	F?;e
ouvré	_H<K
ove	<98h
over #	D]<P
over _ factuur	KI<b
over _ maken	[@DR
over _ month	AG<f
over _ year	>L[O
over de	GJ:d
over het	O@[L
over te maken	[@DR
over to	VJ?T
over voor	@Jd>
overblijven	Z8TB
overboek	K2|"
overdue	1S<h
overdue :	?C?e
overgemaakt	a2a-
overige	=@f:
overleaf	=ENZ
overmaken :	YL=[
overmaken ?	<GbF
overmaken _ de	@MBb
overmaken binnen	EKa@
overmaken binnen #	EKa@
overnight	bH>F
overpayment	E=Oa
overschrijv	&6lE
overschrijven	b9P.
overschrijvingsformulier	]AN5
overzicht	A0M_
owe #	<IaD
owe # #	DKDd
owe :	2Nq4
owe : ¤	2Nq4
owe _ #	;C@p
owe _ for	b>P:
owe _ zero	pL09
owe _ ¤	+HhF
owe by	JMEa
owe by #	JMEa
owe us	<b:I
owe us ¤	CKCb
owe you	aAW5
owe you for	aAW5
owe ¤	cD._
owe ¤ #	@DEh
owe ¤ zero	pL09
owed	HP,k
owed :	DIBa
owed _ #	bM<G
owes	fX73
owing	RN&d
owing _ zero	k=>2
owing ¤	j==6
owing ¤ zero	k=>2
own	U;[@
own card	aIAA
owner	A:YX
owner :	@CaG
owner _ pay	WLT<
owner to	WJS>
owner to pay	WMT<
oxxo	cG7M
oyelaran	CAHc
ozb	@@XS
où	>>XV
p	A6Bn
p #	BFIb
p a	;>U[
pac	v4W"
pac _ el	JEd>
pac _ por	=CbB
pac _ se	bH?=
pac activo	cCB;
pac no	[AX:
pac rechazado	=CbB
pac rechazado por	=CbB
pacchetto	[>T@
pacchetto _ #	aDT<
pacchetto da	aDT<
pacchetto da #	aDT<
pace	8XUI
pacht	DBAf
paciente	7@]R
paciente :	<86m
pack	578q
pack #	;CCd
package	[<k(
padr	WK>R
padre	R9a?
pads	?>?h
pag	b72D
pag :	e>5>
paga	s1N.
paga :	lG;9
paga _ #	aKa9
paga _ a	hK7=
paga _ deposito	/OqN
paga _ empresa	nF0?
paga _ il	:Bn4
paga _ la	m-N'
paga _ le	@BaO
paga _ licencia	XGP>
paga _ luz	<Ni3
paga _ mese	6Ik@
paga _ mitad	ANaI
paga _ mutua	eM=?
paga _ taller	[GM>
paga a	H9H]
paga al	[GM>
paga al taller	[GM>
paga con	7?p/
paga directamente	bM@E
paga el	H>d7
paga en	,DlC
paga entro	IJq/
paga esta	bH@@
paga il	aDN1
paga il deposito	/OqN
paga in	b;H*
paga la	g8M/
paga la luz	<Ni3
paga la mitad	ANaI
paga la mutua	eM=?
paga non	5IRW
paga ogni	8Gi:
paga più	6=n4
paga por	aK;P
paga su	jL:<
paga tu	eEB9
paga tu licencia	XGP>
paga ¤	gN8K
paga ¤ #	gN8K
pagabile	9_=M
pagabile _ al	=FGe
pagabile fino	=FGe
pagabile fino al	=FGe
pagada	N4iD
pagado	h05I
pagado #	;MY_
pagado _ bizum	cJH9
pagado _ la	aCAD
pagado _ tarjeta	bK@A
pagado con	gJ@;
pagado con tarjeta	bK@A
pagado la	g@<B
pagado por	v?/(
pagado por la	aCAD
pagamenti	'8nF
pagamenti _ zero	0;s8
pagamenti ¤	0;s8
pagamenti ¤ zero	0;s8
pagamento	Z?Y<
pagamento :	L@]B
pagamento : addebito	rL0?
pagamento : bollettino	6Im7
pagamento : bonifico	%DaR
pagamento : domiciliazione	aNBG
pagamento : mp	VKS?
pagamento : rid	lK2?
pagamento : sdd	lH2<
pagamento _ #	*XPX
pagamento _ :	EMd=
pagamento _ addebito	sM/@
pagamento _ bollettino	6Im7
pagamento _ bonifico	%DaR
pagamento _ con	bL=D
pagamento _ domiciliazione	aNBG
pagamento _ in	dG==
pagamento _ la	bM:V
pagamento _ mp	VKS?
pagamento _ polizza	C>p-
pagamento _ ricevuto	aM:H
pagamento _ rid	nH.<
pagamento _ sdd	mG2:
pagamento a	Y>OF
pagamento avvenuto	3CjD
pagamento con	EKa>
pagamento contestuale	bG@?
pagamento contestuale in	bG@?
pagamento del	8ai-
pagamento del #	:_c1
pagamento di	FIh:
pagamento entro	9I:i
pagamento già	mD90
pagamento in	D@k9
pagamento la	A:]L
pagamento la polizza	C>p-
pagamento mp	@J?b
pagamento mp #	@J?b
pagamento non	?=dD
pagamento paypal	U>WE
pagamento ricevuto	G>b.
pagamento tracciabile	@@PT
pagamento tramite	_I@D
pagamento è	4TJd
pagan	L6_J
pagando	.?Wa
pagando entro	MI,t
pagar #	27jK
pagar # ¤	27jJ
pagar : #	6CRX
pagar _ #	*7kH
pagar _ caja	CHc4
pagar _ del	:@J^
pagar _ el	YH@a
pagar _ factura	=<j6
pagar _ ventanilla	fA<C
pagar _ zero	fG:@
pagar _ ¤	a5[7
pagar _ último	BDcA
pagar ante	9CQY
pagar ante del	;EWS
pagar el	BDcA
pagar el último	BDcA
pagar en	Q?KT
pagar en caja	CHc4
pagar en ventanilla	fA<C
pagar hasta	BMDb
pagar la	6Lq0
pagar por el	aIE;
pagar zero	qA:(
pagar zero ¤	qA:(
pagar ¤	Y7Z2
pagar ¤ #	2:p7
pagar ¤ zero	fG:@
pagare	?X]A
pagare #	5BSW
pagare # ¤	5BVT
pagare :	:>s.
pagare : #	:Is,
pagare _ #	">x?
pagare _ banca	MM;a
pagare _ bonifico	BHa@
pagare _ il	?FaI
pagare _ la	GKb=
pagare _ sportello	QDS<
pagare _ zero	~B"@
pagare _ ¤	a5IH
pagare al	@FYO
pagare allo	QDS<
pagare allo sportello	QDS<
pagare con	'BnI
pagare con bonifico	BHa@
pagare con il	@Jl5
pagare entro	@D<j
pagare in	4?VX
pagare in banca	MM;a
pagare le	EIc=
pagare zero	lB8.
pagare zero ¤	lB8.
pagare ¤	i?BF
pagare ¤ #	%CmJ
pagare ¤ zero	~B"@
pagarla	-Rm)
pagarlo	5[VK
pagará	cCB;
pagaré	3?k7
pagata _ #	9B]Y
pagata _ comune	R6a<
pagata con	[HL@
pagata con il	ZJN?
pagata il	@E<d
pagata il #	@E<d
pagate	8^B]
pagato	g3]3
pagato _ #	?IcD
pagato _ carta	m<0E
pagato _ cassa	[L^7
pagato _ parte	;KXV
pagato _ tenga	BIh7
pagato a	?LSY
pagato alla	[L^7
pagato alla cassa	[L^7
pagato con	q;/?
pagato con carta	m<0E
pagato da	^Ka1
pagato dal	bJA>
pagato entro	DIaB
pagato il	W@CR
pagato in	;JeB
pagato la	:GTY
pagato non	BIh7
pagato non tenga	BIh7
page	68<t
page #	<@Em
page # #	CFKc
page _ #	CFKc
paghi	,OfE
paghi _ bolletta	?^L=
paghi _ carta	>Gd?
paghi _ il	@?TR
paghi con	:EWV
paghi con carta	>Gd?
paghi entro	E@aA
paghi entro il	E@aA
paghi questa	=_Q2
paghi questa bolletta	?^L=
paghiamo noi	RHZ:
pagina	7GDe
pago #	EF?a
pago :	W@QJ
pago : #	eF'S
pago : adeudo	eN9F
pago : domiciliación	fN=B
pago : giro	gN<=
pago : recibo	oL2:
pago : tarjeta	[N<S
pago : transferencia	"?aY
pago : ventanilla	?Jd>
pago ?	KMa?
pago _ #	VD+b
pago _ :	)E|'
pago _ adeudo	eN9F
pago _ con	fK6G
pago _ de	y:#E
pago _ del	<CNa
pago _ despué	FMaB
pago _ domiciliación	fN=B
pago _ domiciliado	M@^>
pago _ el	a>?S
pago _ esta	JDaA
pago _ giro	gN<=
pago _ los	UDZ<
pago _ recibo	lFC4
pago _ su	BNe9
pago _ tarjeta	PG;]
pago _ tiene	KI[@
pago _ transferencia	">aW
pago _ un	NNe7
pago _ ventanilla	5Il8
pago _ ya	AGg6
pago _ zero	8Fk>
pago _ ¤	kI0V
pago automático	]3U"
pago automático con	gK6B
pago con	:COY
pago con tarjeta	=GG]
pago de	;2aO
pago de esta	JDaA
pago de los	UDZ<
pago del	3Ep9
pago del recibo	FFa@
pago domiciliado	kD7?
pago en	O<OS
pago en el	@CE_
pago fraccionado	4J_S
pago gracia	VCZ1
pago gracia :	6Gm4
pago hecho	:Hr2
pago mínimo	<>Na
pago no tiene	KI[@
pago por	]6Y<
pago por transferencia	?IaE
pago que	>JPZ
pago recibido	0Eu2
pago recibido :	<Lj7
pago recibido zero	8Fk>
pago se	hN7H
pago tardío	;DRZ
pago tendrá	NNe7
pago tendrá un	NNe7
pago y	:Bh:
pagopa	H3RV
pagopa allegato	?CUT
pague	:TYN
pague _ cualquier	FI>a
pague _ este	>8kC
pague _ factura	@aP:
pague _ presente	?Fh7
pague _ tarjeta	>GcD
pague _ tienda	<I]T
pague ante	E>[O
pague con	9=jB
pague con tarjeta	>GcD
pague en	GBGa
pague en cualquier	FI>a
pague en tienda	<I]T
pague esta	=_N6
pague esta factura	@aP9
pague este	cD;F
pague la	@LbD
pague usted	B?k@
pagá	9?i;
pagó	b7GL
paid	;=Yd
paid #	,H>u
paid :	@K<c
paid _ #	(CRg
paid _ :	1LUf
paid _ a	HNh8
paid _ by	[J=R
paid _ card	JD8^
paid _ credit	iK>5
paid _ direct	WM@W
paid _ escrow	[LW:
paid _ full	h7<D
paid _ ignore	JJi7
paid _ share	/GVZ
paid _ thank	oKC/
paid _ this	aJEC
paid _ to	DOd>
paid _ you	<MEa
paid _ zero	.6hD
paid after	GIaB
paid after #	GIaB
paid at	<F8i
paid balance	BMaA
paid by	g@@F
paid by #	?ES[
paid by :	@OHb
paid by your	XD0V
paid first	IMb=
paid for	VB@W
paid from	VJX9
paid from your	;NfD
paid in	a8GN
paid in full	h7<D
paid its	:KSU
paid its share	@LGa
paid on	1DPe
paid on #	DN?b
paid online	FMAa
paid please ignore	JJi7
paid since	JOaB
paid straight	JNb=
paid the	SL=Z
paid their	5IaR
paid this	aBJG
paid through	=NaX
paid to	<HcG
paid to your	>K]M
paid us	=Km4
paid with	oKC/
paid with thank	oKC/
paid yet	CMaB
paid you	@I9h
paid ¤	'7[V
paid ¤ #	;FPW
paid ¤ zero	.6hD
paie	q4J&
paie _ carrossier	_FF>
paie _ mars	cHA:
paie _ taxe	FLa?
paie ce	WBV=
paie de	eF>:
paie de mars	cHA:
paie directement	iF8<
paie le	_FF>
paie le carrossier	_FF>
paie vos	FLa?
paie vos taxe	FLa?
paiement :	d=/[
paiement : #	CLBb
paiement : chèque	9I^K
paiement : prélèvement	lM5A
paiement _ aprè	IJ^@
paiement _ carte	N>QS
paiement _ chèque	9I^K
paiement _ dans	gL2A
paiement _ la	??m1
paiement _ le	<FIa
paiement _ proximité	GJf9
paiement _ prélèvement	aLFA
paiement _ troi	@KYS
paiement _ zero	5Ck>
paiement a	];>a
paiement anticipé	F?ST
paiement de	79hA
paiement de la	??m1
paiement de proximité	GJf9
paiement du	?[TC
paiement en troi	@KYS
paiement enregistré	IJ^@
paiement enregistré aprè	IJ^@
paiement ne	HJc>
paiement par	O<HW
paiement par carte	N>QS
paiement paypal	]Ca4
paiement préautorisé	GIaA
paiement reçu	+=]U
paiement reçu le	<HO[
paiement reçu zero	5Ck>
paiement à	CJd?
paient	>Gj4
palermo	=DHe
palestra	N>C^
panadería	AAAb
panda	FDFb
paolo	a=;[
papa	Z7e(
papa _ léo	aIM3
papa de	aIM3
papa de léo	aIM3
papa's	ZCV<
papel	=l2?
paper	:@VZ
paperles bill	HMf<
papier	:RFa
papier _ ¤	YK[<
papieren	ADaC
par	aRU,
par #	]KK@
par _ #	T>k)
par _ assureur	bM?H
par _ bancaire	aBR;
par _ banque	"C^a
par _ caf	T?WC
par _ client	FGa>
par _ contrat	a=W4
par _ cse	jM>5
par _ de	@_@E
par _ du	5n1B
par _ employeur	ZBN<
par _ facture	Al>2
par _ famille	=Ik9
par _ le	rD<0
par _ locataire	HKaA
par _ maison	B_E?
par _ maladie	PFa,
par _ merci	EaFC
par _ n	Cg=@
par _ ou	8G4p
par _ patient	ABe>
par _ société	YGM4
par _ soin	5DZW
par _ sur	h>3N
par _ total	>_X=
par _ vous	H]Q8
par _ à	OY%c
par avoir	?f?B
par bancontact	h@=8
par carte	W>IT
par carte bancaire	aBR;
par cb	eE<A
par celui	Fc>?
par celui du	Fc>?
par chèque	;AMa
par chèque ou	CL@c
par chèque à	GL/p
par compensation	h8::
par domiciliation	hH:C
par décision	@d?;
par erreur	:u13
par erreur merci	EaFC
par l'assurance	PFa,
par l'assurance maladie	PFa,
par l'assureur	CG>b
par l'assuré	7Di=
par l'avoir	?h=<
par l'employeur	c?K8
par l'urssaf	DFa@
par l'état	a>BB
par la	<cHN
par la caf	T?WC
par la facture	Al>2
par la famille	=Ik9
par la maison	B_E?
par la mutuelle	5Hm]
par la société	YGM4
par le	aNa*
par le client	FGa>
par le locataire	HKaA
par le patient	ABe>
par lsv	cJAB
par mandat	FaDD
par mois	XC]?
par nos	C;cE
par prélèvement	gH_"
par prélèvement le	bMBD
par virement	G@C_
par vos	*EfR
par vos soin	6E[S
par votre	Z=LK
par votre assureur	bM?H
par votre banque	&EkS
par votre carte	SM[@
par votre employeur	pB->
par votre mutuelle	bK5S
par vous	6>n1
para	3ZYI
para _ #	>B=h
para _ archivo	B^Q9
para _ banco	<1n9
para _ cliente	?]OB
para _ con	?@dD
para _ contribuyente	D@c>
para _ de	H3s1
para _ el	;=eE
para _ en	_B<V
para _ la	@DAd
para _ no	A^?S
para _ pago	ZVH.
para _ reembolso	HFb;
para _ se	=HeE
para archivo	Cm-?
para cualquier	9<aM
para domiciliar	BGbC
para efectuar	DGk4
para el	PJ^9
para el #	>B?f
para el banco	<1n9
para el cliente	?]OB
para el contribuyente	D@c>
para el pago	]WD/
para el reembolso	HFb;
para la	;WY9
para los	6j-M
para no	@AHa
para pagar	YR;Y
para que	0Y[O
para socio	;Dh:
para solicitar	GIaD
para solicitar el	GIaD
para su	5a_4
para su archivo	B[S:
para ti	XGP>
paramaribo	@BHc
parcel	?=?h
parcel #	?GMg
parcel # #	?GMg
parcel _ #	6BHo
parcela	:GBi
parcial	+&x1
parcial aplicada	I?aF
parcialmente	KGb>
parent	[*PT
parent _ :	BIEb
parent _ le	>Gf:
parent account	dA@;
parent's	a@T;
parentpay	XEa=
parentpay balance	YE]<
pari	T?IV
parish	O;Bb
parish of	FDCa
park	B-Fm
park #	?KI]
park # #	?OLc
park _ #	?NEf
park _ a	@FDc
park charge	AA@a
park permit	_JG=
parkeerbelast	5Z9M
parken	4=_W
parkeren	I;]H
parque	DCCb
part	74d]
part #	C<0t
part _ déduite	ALh9
part _ la	=E[O
part _ premium	JK[?
part _ the	DHCa
part _ this	7IcO
part _ votre	RLg2
part _ your	C>iB
part _ zero	b8I1
part _ ¤	CKh8
part b premium	JK[?
part de	CEf9
part directement	TMU<
part eur	BMNa
part eur #	BMNa
part for	D=k<
part for your	D=k<
part la	[J;[
part mutuelle	[8U7
part mutuelle #	g>E.
part mutuelle zero	0Cn=
part of	6GdM
part of this	7IcO
part paid	COl3
part patient	2AUR
part patient #	@Kb?
parte	a9i'
parte _ #	aJ@K
parte _ conservare	8=i;
parte _ la	5@n:
parte _ resto	HM^?
parte _ solo	dL<D
parte _ su	D8e>
parte da	e3Z0
parte da conservare	8=i;
parte da solo	dL<D
parte de	1@u3
parte de la	5@n:
parte del	EHeA
parte il	_LQ9
parte para	D8e>
parte para su	D8e>
partenza	7dP@
partial	;Cc@
participación	^?FG
participación #	GEGa
participación # %	GEGa
participación _ %	GEGa
participación _ beneficio	aFH:
participación en	aFH:
participación en beneficio	aFH:
participation	f25S
particulier	@DQ[
particulière	;:Oa
partie	IQl&
partie _ conserver	B5n4
partie adverse	a<OE
partie de	HEaH
partie à	<Wf,
partie à conserver	B5n4
partiel	1>pB
partiel _ #	BIo.
partiel _ à	9MgB
partiel de	B@J^
partiel reste	3Iv,
partiel reste à	9MgB
partielle	=;m6
partir _ #	X]'L
partir _ día	hN9E
partir _ próximo	5Kj?
partir de	AEPc
partir del #	LG<a
partir del día	hN9E
partir del próximo	5Kj?
partir du	Y_,C
partir du #	[_-?
partirà	@LaI
partirà dalla	@LaI
partner	:N<a
party	T5IW
party _ #	>BCc
party _ :	]BT2
party payer	]BT2
party payer :	]BT2
parviendra	A[?X
parviendra sous	A[@V
parzelle	;@>j
parzelle #	<A?h
parziale	)+~5
parziale _ ¤	B<eB
parziale residuo	E9g=
parziale residuo ¤	I@_D
pas _ :	K@QW
pas _ au	HBe;
pas _ automatiquement	@JaH
pas _ chèque	iDB2
pas _ ci	Fg?9
pas _ compte	BXV?
pas _ dans	FEbF
pas _ de	YYR.
pas _ demande	Kc>J
pas _ domiciliation	]DZ8
pas _ facture	HmA&
pas _ het	HMg9
pas _ le	a==^
pas _ les	?fJ1
pas _ lieu	GaC@
pas _ merci	DEi:
pas _ ne	EL?]
pas _ paiement	HBi0
pas _ par	=@l7
pas _ payer	MIa?
pas _ pour	7[4c
pas _ prélèvement	KBd9
pas _ tenir	Ed:P
pas _ tier	1>l9
pas _ votre	;?]K
pas _ être	ELc=
pas ce	6C]P
pas celle	Fg?9
pas celle ci	Fg?9
pas compri	KKe8
pas compri dans	KKe8
pas compte	BaFJ
pas compte de	DfC6
pas d'escompte	GB:d
pas d'escompte pour	HE<b
pas de	S+YP
pas de chèque	oF29
pas de payer	MIa?
pas de prélèvement	?Bh9
pas de tier	9GdA
pas demande	L_>I
pas demande de	L_>I
pas du paiement	KF_>
pas en	<ZKO
pas en tenir	Ed:P
pas encore	ACfB
pas encore de	HLc?
pas envoyer	eG<B
pas envoyer de	eG<B
pas eu	GaC@
pas eu lieu	GaC@
pas facture	Is5-
pas l'amende	HBm0
pas le	:>l3
pas lieu	K^@F
pas lieu les	K^@F
pas passée	HHk8
pas payer	[NP#
pas payer domiciliation	_E@K
pas prélevé	@GdB
pas prélevé automatiquement	@JaH
pas pu	A?n5
pas pu être	ELc=
pas quittance	C8^T
pas reçu	@GTP
pas reçu votre	@GTP
pas régler	Bn6D
pas réglé	B?aN
pas sur	?@aH
pas tenir	BXV?
pas tenir compte	BXV?
pas un	a>DY
pas une	Fa;I
pas une facture	HmA&
pas utiliser	^]62
pas utiliser le	dC==
pas utiliser pour	8gB;
pas vanaf	HNb?
pas à	MbBE
pasa	X;TM
pasa _ el	^GY0
pasa a	9GdG
pasa por	^GY0
pasa por el	^GY0
pasado	;5XW
pasado #	J;YO
pasado # días	L;_F
pasado _ días	J;i8
pasado el	@A5m
pasamo	bCDC
pasamo _ el	cIB?
pasamo por	cIB?
pasamo por el	cIB?
pasar	J;Cc
pasar _ recibo	<AH_
pasar el	M?E]
pasar el recibo	<AH_
pasaremo	|8,5
pasaremo _ recibo	jE?5
pasaremo _ su	lA=6
pasaremo el	lD<5
pasaremo el recibo	jE?5
pasaremo la	dDG?
pasará	]?LH
pasará _ cobro	jK?8
pasará _ el	XA^:
pasará al	YI;P
pasará al cobro	jK?8
pasará por	XA^:
pasará por el	XA^:
pase	L?a?
pase por	N@a:
pasivo	DBEa
paso	>;V[
paso _ el	OKa?
paso por el	OKa?
pass	[9KL
pass _ the	aD>K
pass to	>IDa
pass to the	>IDa
pass'sport	_;Q9
pass'sport _ solde	Z<U=
pass'sport déduit	Z<U=
pass'sport déduit solde	Z<U=
passa	S;2d
passage	S7bB
passage en	bCX:
passare	aK;]
passata	_6^-
passato	_A9V
passe	g?G?
passe votre	cEB:
passen	>BdB
passen _ ihn	JLd:
passen sie ihn	JLd:
passer	LNAa
passera	aI=P
passera _ #	aI=P
passez	=AaH
passez _ prélèvement	DLa@
passez au prélèvement	DLa@
passi	;BW[
passé	[:3a
passé _ date	XH<[
passé _ délai	HIAa
passé ce	GG=c
passé ce délai	HIBa
passé cette	LE@]
passé la	JM@a
passée	.rO,
passée _ #	>d@=
passée le	>d@=
passée le #	>d@=
past	"5aa
past _ after	ILCa
past _ ¤	&<w2
past due	"5bX
past due after	ILCa
past due ¤	&<w2
pasti	U9QR
pasti _ dal	cFB;
pasti scalati	cFB;
pasti scalati dal	cFB;
pasto	?EO[
pasó	PKh=
pat	O@]G
patente	BFHc
patient	E=aN
patient #	9Jl5
patient # ¤	9Jl5
patient :	0=In
patient : #	7Hp>
patient _ #	7EmD
patient _ :	(Ht5
patient _ pay	]JT<
patient _ ¤	]>X4
patient account	@CDe
patient balance	6:V]
patient responsibility	R<TK
patient responsibility ¤	bAG?
patient statement	GEDa
patient to	]JT<
patient to pay	]JT<
patiente	SC>^
patientennummer	>DaL
patientin	DCHb
patiënt	>JXT
patiënt :	5>Z[
patiënt : ¤	AJc>
patiënt _ #	"G{9
patiënt _ ¤	AJc>
patiënt ¤	WFT8
patiënt ¤ #	"G{9
patrocinio _ spese	VCX;
patrocinio a	VCX;
patrocinio a spese	VCX;
patron	??Cf
patrón	aGL8
pauschal	ACHc
paws	C@J^
pay	JEIb
pay #	+E%~
pay :	M>TO
pay : #	KO?a
pay : ¤	'BaR
pay _ ?	JN<d
pay _ amount	BBcG
pay _ and	9Hl8
pay _ banker's	aHQ9
pay _ bill	<D]M
pay _ bpay	]J>R
pay _ by	9FYS
pay _ cheque	OOa@
pay _ direct	KGl.
pay _ february	>MJd
pay _ first	ALaF
pay _ full	>EaH
pay _ monthly	eME7
pay _ off	:GaK
pay _ on	lI28
pay _ one	?Q^C
pay _ penalty	GaU;
pay _ this	;d=L
pay _ way	BMe>
pay _ you	9GMa
pay _ your	DL=d
pay _ zero	~9%"
pay after	JO?a
pay another	BMe>
pay another way	BMe>
pay before	FK>e
pay by #	ZE^=
pay by :	;MDj
pay by banker's	aHQ9
pay by bpay	]J>R
pay by direct	NGf3
pay direct	Z7W:
pay each	VH=a
pay for	HO@a
pay in	0>Bi
pay it	Sd:O
pay it by	CFcC
pay method	]EK<
pay method :	]EK<
pay monthly	?NaJ
pay off the	cM9N
pay on	OY<R
pay online	7EDg
pay or	JMBb
pay the	7CgI
pay the amount	FHf:
pay the penalty	NMd=
pay the ¤	KN>e
pay this	HWY>
pay this one	?Q^B
pay today	@Ee=
pay us	TH[@
pay us and	HM_@
pay us first	ALe=
pay with your	GMAa
pay within	IIAc
pay within #	JJCa
pay your	]GS?
pay your bill	DLaC
pay ¤	k@=G
pay ¤ #	6D]W
pay ¤ zero	~9%"
payable	9>]Z
payable :	]<?U
payable _ #	1DFm
payable _ full	D>aS
payable _ policyholder	FMb>
payable _ the	BEk8
payable at	KJ:f
payable au	FL?b
payable by	SBe:
payable by policyholder	FMb>
payable by the	GHh8
payable in	<=Je
payable in full	D>aS
payable on	5JaW
payable on #	>MKd
payable par	WC@X
payable to	<EDc
payable with	GNe=
payable ¤	CMBa
payable ¤ #	CMBa
payable à	FEaH
payant	_8a'
payant :	kF2D
payant : ihre	aN<G
payant _ ihre	aN<G
payant intégral	kE3?
payant intégral reste	dN=M
payant refusé	>Lc>
paybill	;D>g
payer	J<TY
payer #	1Bv7
payer # #	HGaG
payer # ¤	1Et8
payer :	e7O1
payer : #	"FfQ
payer : zero	uF*?
payer _ #	"CpE
payer _ en	=NfA
payer _ la	RKX=
payer _ le	>GGa
payer _ ligne	JKa?
payer _ mois	<Kh>
payer _ même	8Am1
payer _ virement	CMb=
payer _ vos	JMAa
payer _ zero	uF*?
payer _ ¤	bER3
payer au	:Ai>
payer ce	fF<;
payer domiciliation	_E@K
payer du	<Kh>
payer du mois	<Kh>
payer en ligne	JKa?
payer le	;BLa
payer par	?D[M
payer par la	SLT@
payer par virement	CMb=
payer par vos	JMAa
payer pour	CI@a
payer pour le	CI@a
payer sous	FMf;
payer zero	qK/<
payer zero ¤	qK/<
payeur	pB>0
payez	:PXR
payez _ celle	A_V,
payez par	ZHS6
payez pas	?a?P
payez pas celle	Fg?9
paying	R9Da
paying _ direct	WG:Y
paying _ repairer	^GM<
paying by direct	WG:Y
paying the	YEY<
paying the repairer	^GM<
payment	DEMa
payment #	/DLk
payment # #	=JFd
payment :	hDN:
payment : #	XJ8N
payment _ :	WE[9
payment _ account	9JGf
payment _ by	EKaE
payment _ collect	aLB@
payment _ date	BI?g
payment _ due	ES_>
payment _ is	R=;]
payment _ made	IDg;
payment _ receiv	ALj4
payment _ requir	dB?C
payment _ thank	BM8h
payment _ to	;Md?
payment _ you	0G^M
payment _ zero	'4}%
payment and	P;PT
payment are	@CdG
payment by	:F<k
payment card	<K<f
payment charge	<-aV
payment credit	BGd<
payment credit ¤	BGd<
payment detail	IMaC
payment due	-d>[
payment due #	2GaO
payment due :	;MCg
payment due date	BJAh
payment fee	BMm2
payment for	9A?h
payment is	iUI4
payment is due	ET_>
payment is requir	dB?C
payment made	FGd<
payment made after	FGd<
payment mean	WLP@
payment mean :	WLP@
payment method :	XGa(
payment not	GMf8
payment of	fB:M
payment of #	iJ;:
payment on	DJCg
payment on account	7JFl
payment plan	=ELa
payment receiv thank	BM8h
payment remittance	DDa?
payment requir	@^N@
payment term :	VE[@
payment thank	1F[O
payment thank you	1F[O
payment through	aNAI
payment we	aHC@
payment will	cMP6
payment will be	cMP6
payment within	LHa@
payment within #	LHa@
payment ¤	%4wO
payment ¤ #	CN@c
payment ¤ zero	'4}%
paynow	;H:j
paypal	z3S"
paypal :	1?O]
paypal _ #	bKJ>
paypal _ il	U>WE
paypal abgebucht	aJAC
paypal bezahlt	pL=0
paypal has	YI]:
paypoint	?HNX
paypoint shop	MMa@
payroll	a4<J
payroll deduction	m@H&
pays	g7H;
pays _ #	4MfA
pays _ home	mD;3
pays _ taxe	CJcC
pays _ this	aLD@
pays _ water	7Mi>
pays for	VGb7
pays the	aBL:
pays this	dBA=
pays us	[E9O
pays your	CJf=
pays your taxe	CJcC
pays ¤	7MaG
pays ¤ #	7MaG
payslip	=Ek3
payé	g82H
payé _ l'employeur	ZHW>
payé par	O<>W
payé par l'employeur	ZHW>
payée	a;:V
payée par	g=;;
paziente	05Jb
pdr	?BHg
pdr #	?BHg
peaj	bD9[
peaj de	WD?a
pedaggi	h@>7
pedaggio	EBm5
pedido	?ZKJ
pedido _ ante	Le;B
pedido cancelado	Le<G
pedimo	Hb=D
pedir	;cB>
peeter	B=Ec
peildatum	=EJe
pellet	?DDd
penale	4Mc9
penale _ annullamento	F8l7
penale _ cancellazione	IBa@
penale di	F8n6
penale di annullamento	J=h;
penale di cancellazione	IBa@
penale per	?P[4
penalización	H<l@
penalización _ cancelar	LCi:
penalización por	I<q6
penalización por cancelar	LCi:
penalty	5QIa
penalty _ #	C@@g
penalty _ added	IMDa
penalty _ has	KPY=
penalty _ is	G[@S
penalty _ notice	;[a?
penalty and	MM@_
penalty charge	=QMY
penalty charge has	KPY=
penalty charge is	G[@S
penalty fare	:Ya>
penalty fare notice	=]a9
penalty is	FGAe
penalty is added	IMDa
penalty ¤	D@Ad
penalty ¤ #	D@Ad
pendant	.3S]
pendant _ ans	9>aP
pendant _ mois	HBbB
pendant cinq	<?QY
pendant cinq ans	<?QY
pendient	B^G>
pendiente	FBaF
pendiente #	0;VX
pendiente :	#1_O
pendiente : #	#1_O
pendiente _ #	"*bN
pendiente _ cobro	7.t-
pendiente _ pago	X1]4
pendiente _ ¤	n/,I
pendiente de	HYc,
pendiente de cobro	7.t-
pendiente de pago	X1]4
pendiente el	B;k8
pendiente zero	s21*
pendiente zero ¤	s21*
penningmeester	D5Kb
pensa	hE;;
pensa _ banca	dJ>A
pensa la	hE;;
pensa la banca	dJ>A
pensez	1By1
pensez _ prélèvement	=Ke?
pensez au	=Ke?
pensez au prélèvement	=Ke?
pensez plus	DEo3
pensez à	8FaK
pensiamo	[H;Y
pensioen	_>Q9
pension	r=C5
pension :	hA<9
pension : #	c@@<
pension _ #	j?;8
pension _ de	:FcI
pension credit	MaT<
pensione	q6G.
pensione _ undici	_GG?
pensione in	_GG?
pensione in undici	_GG?
pensione inps	aG?H
pensione non	6En9
pensioner	AC@c
pensionista	FEaH
pensión	k;4J
pensión de	cGE>
people	38_M
per #	R3KW
per # #	>Bk5
per # juli	M?C^
per _ #	WR0T
per _ am	gDD8
per _ anni	C>4j
per _ anticipato	KDi7
per _ cliente	D<g;
per _ con	:JcK
per _ d	d=FC
per _ dal	Ce;9
per _ del	Ai:9
per _ della	CFaD
per _ dello	]EK:
per _ di	4Pc=
per _ e	>kC7
per _ ein	dB>=
per _ eingezogen	cGBH
per _ erhalten	hG<7
per _ ha	3Ik@
per _ juli	M?C^
per _ la	?aE@
per _ lastschrift	cIBG
per _ mail	;cK?
per _ materia	FDAa
per _ mesi	9?YQ
per _ non	FaCA
per _ op	dJC@
per _ ordinaria	EBCa
per _ pagamento	;l2O
per _ proprio	D>aB
per _ r	e>C<
per _ sua	=@Bc
per _ verstuurd	AaDG
per _ zahlen	LOa?
per abui	Ee>>
per addebito	?JaI
per archivio	Eh5=
per chi	0E^O
per chi ha	3Ik@
per child	CDHa
per conoscenza	nB.>
per day	ILEa
per e	;cK?
per e mail	;cK?
per errore	>r90
per errore si	N^J?
per gli	If:<
per i	6al6
per il	/TQU
per il #	6Z#n
per il cliente	D<g;
per il pagamento	;l2O
per il proprio	D>aB
per incasso	M>f1
per insoluto	?=g:
per intero	^aK"
per iscritto	GC>d
per isee	>]=T
per l'addebito	=Bg2
per la	-]Ab
per la materia	FDAa
per la sua	=@Bc
per lastschrift	cDV.
per lastschrift zahlen	LOa?
per le	>BNa
per legge	Gg=9
per lo	XG<X
per lsv	cG@B
per mancanza	?Sa2
per mancanza di	F_P6
per mancato	?cL3
per month	GL=f
per ogni	;?;g
per ongeluk	@g::
per paypal	XC/a
per pin	v53(
per post	C:>d
per questa	<VaB
per quietanza	x-2(
per recesso	KDi7
per recesso anticipato	KDi7
per ricordo	;fB7
per sepa	dCAA
per sepa lastschrift	cIBG
per überweisung	FIe;
percentuale	<JUQ
perché	X9-l
perché il	?HZU
perderá	DB;f
perdita	5PJb
perdita occulta	>ZP>
perdona	Ad@9
period	@HHc
period #	@KGe
period _ the	J@aL
period of	DI@c
period so	GaR>
periode	;>:m
periodieke	Y2e+
periodieke overboek	Y2e+
periodo #	AKKc
periodo # #	AKKc
periodo _ #	<JCj
periodo _ :	=LGe
periodo facturado	EFIa
periodo voluntario	XK;V
periódica	W9a0
periódica _ #	e=P2
periódica _ la	<G_L
permanencia	DANb
permanent	S<m(
permanent _ #	aAHA
permanent à	8Gn2
permanente	n4*@
permiso	7GaZ
permit	N85e
pero	60aZ
pero la	=5kF
perrot	B>Ge
person	9::n
persona	;9SY
personal	4<>n
personalizado	YDc/
personally	FHc?
personally _ for	FHc?
personally liable	FHc?
personally liable for	FHc?
personen	ECAe
personn	A<i=
personne	^?>S
personnel	a:;G
pertanto	7?ZV
pertanto il	<Dg:
pervenuto	E;[L
perçu	c/GH
perçu de	[@T8
período	X;[B
período de	FHb?
período voluntario	9@^N
peso	;?;h
pet	K?OV
pet _ club	XLT;
pet health	XLT;
pet health club	XLT;
pet insurance	ULW;
petersen	B@Fb
petición	=Jd=
petición del	>Jd;
petit	4C6k
peut	:@Id
peuvent	BDDd
peuvent être	GGGa
pflegekasse	j:H,
pflicht	B=ST
pflicht zur	B=ST
pharmacy	A@Fd
phon	<>=e
phone	A;Mc
phone _ #	@F[U
photo	A?Cg
physiotherapy	A>Dd
piano	=0@m
piano di	9AK_
pianol	d<<C
pick	i90G
pick up	a:3N
pida _ el	CJDa
piega	[6HN
pieza	NA8_
pin	k3D6
pina	=<@h
pinbetal	a2u"
pinbetal _ #	e4j'
pine	DCDa
pink	<FAe
pintura	9;ZU
piso	4R<h
piso _ que	CHaF
pista	DEd?
pitch	@BGb
più	3aHQ
più _ scadenze	KHf9
più alle	KHf9
più alle scadenze	KHf9
più dovuta	Li6@
più dovuto	Kd>?
più il	@FbD
più la	A;n7
più le	>>ZU
più valido	Kd??
plaat	U7a>
plaat van	BAd<
plac	AFBd
placa	<CJh
place	/9dO
place _ la	YNQ@
place _ the	A?]K
place of	CAe<
placement	VJY>
plan	D:Gf
plan #	0DGk
plan :	=F<h
plan _ :	BIFa
plan _ de	aHL<
plan _ paid	VKT=
plan _ se	[A[4
plan _ the	DLaC
plan _ ¤	7Lk:
plan de	IA>a
plan has	VKT=
plan has paid	VKT=
plan paid	?KWQ
plan renew on	YLR>
plan veterinario	NIa<
planilla	n<62
plas	B=Cd
plataforma	DBFa
plate	/68v
plate :	>FCb
plate _ #	@EFb
platz	684o
plaza	E.Gg
plaza _ #	=GCc
plazo	8[XB
plazo #	ZA]9
plazo :	@HZT
plazo _ de	cJ@>
plazo _ pago	HG;g
plazo _ que	CWZ=
plazo así	CWZ=
plazo así que	CWZ=
plazo de	;CL^
plazo de pago	HG;g
plazo pendient	Ci97
please _ #	?JIf
please _ a	9Eq6
please _ it	=]T@
please _ not	WJV?
please _ send	cKC<
please _ the	J=iA
please _ this	?^c0
please _ up	BYa>
please _ us	;HZU
please _ within	LI7j
please _ your	C>ZU
please _ ¤	iA>C
please bin	LeF8
please bring	?AaL
please complete	FMh;
please complete the	HMg:
please destroy	DaL:
please disregard	Ca8Q
please do	UJZ>
please do not	WJV?
please don't	bJ7O
please don't send	cKD;
please have your	NNaA
please ignore	QjM4
please ignore this	=pO4
please let	KL@c
please make	GLaF
please pay	I=Nb
please pay the	FEaK
please pay this	I9j@
please pay us	>Lh:
please pay within	MI8i
please pay ¤	fAB@
please quote	HB<e
please quote your	IH@a
please remit	DI8l
please remit by	KKBa
please retain	DAbB
please retain this	DAbB
please send	6?iC
please send a	BHe=
please send it	HHg8
please settle	5;v3
please settle by	KLe:
please settle it	K@]T
please settle this	8Jh>
please tear	Bj97
please tear this	Ia@C
please update	IMaC
please update your	IMaC
pledg	IHDa
plein	??Eb
plinara	DAEa
plombier	A>WY
plot	@?:r
plot #	EDHg
plow	ABDe
pls	@EAb
plumb	??Bg
plumber's	DDc>
plus	1VUW
plus #	RI@]
plus _ #	?I?h
plus _ ne	=aDI
plus _ sur	;GdG
plus _ vos	IHaC
plus _ à	]S:<
plus en	?aM=
plus précomptée	8HfF
plus précomptée sur	8HfF
plus rien	S_?8
plus rien ne	=aDI
plus rien à	]S:<
plus tard	@HAj
pm	79Gu
pm on	BNNa
pneu	=GJe
po	>BDg
po _ #	DEFb
po box	DEFb
po box #	DEFb
pod	AAFb
poda	ACBd
poder	<DbH
podido	9Ap;
podido _ el	>CfE
podido cargar	>Gh@
podido cargar el	CLaK
podido cobrar	@EeG
podrá	50eQ
poi	F>L]
poi _ la	=McA
point	02/x
point #	F?Hb
poli	0SXW
poli geroyeerd	EXa2
police	6Y-d
policy	1ONb
policy #	>D?k
policy # #	DGEd
policy _ #	8<Rc
policy _ :	DKCe
policy _ at	LaI;
policy _ on	AMDc
policy cancell	LYZ;
policy renew	@MHb
policyholder	=C[O
policyholder : ¤	FMb>
policyholder _ ¤	FMb>
polish	@CAf
polizza _ #	?BCc
polizza _ annullata	C=l7
polizza _ defunto	ZHV6
polizza _ il	?@ZV
polizza _ in	8GcC
polizza _ versamento	fE2Q
polizza _ è	aG>M
polizza del defunto	ZHV6
polizza di	fE2Q
polizza di versamento	fE2Q
polizza qr	8C]N
polizza sarà annullata	HDaG
polizza è	H_<T
pone	;BcE
pool	FDDb
por	GbMD
por #	8F<j
por # mese	=JEc
por _ :	b@9K
por _ a	9?k:
por _ alumno	cO@?
por _ anticipada	LBcF
por _ con	>aKA
por _ de	1FkD
por _ del	T7^:
por _ el	^YP:
por _ empresa	c=H:
por _ entidad	@FNX
por _ factura	=WY+
por _ interior	C]T=
por _ mañana	FA>b
por _ medio	=Eg@
por _ mese	=JAd
por _ mutua	[?V=
por _ n	DGa;
por _ no	Bj8=
por _ obra	Ad@9
por _ pago	6GLZ
por _ parte	dA9C
por _ por	G?WS
por _ puede	K_G;
por _ póliza	P>b=
por _ que	?DgF
por _ se	4Cj=
por _ sin	IVU@
por _ su	cB;M
por _ tardío	;DRZ
por _ total	An/?
por _ y	@G;f
por _ ¤	U7C[
por abonar	6CXQ
por abonar #	;If>
por anulación	FRS3
por anulación de	HBa4
por avería	>?XS
por banco	x5M"
por bizum	a@SB
por bizum el	gKI8
por cancelación	ICe7
por cancelar	LCi:
por cancelar la	LCi:
por cuenta	X@KH
por cuenta de	AJe;
por cuenta del	_FJ6
por devolución	GAaF
por domiciliación	v,G%
por duplicidad	9s:2
por débito	h9?>
por el	Yl?4
por el alumno	cO@?
por el importe	BaCG
por el total	Bm2;
por error	>pC)
por error en	CaM<
por error no	Be?<
por error puede	K_G;
por escrito	HL@b
por esta	>:eE
por falta	6<bI
por falta de	6<bI
por favor	4LGa
por fuga	C]T=
por fuga interior	C]T=
por impago	>:j8
por la	Kq;?
por la empresa	]@MA
por la factura	Dm;4
por la mañana	IB@a
por la mutua	[?V=
por las	8o45
por las obra	Ad@9
por lo	>FfF
por lo que	?Fi?
por mora	E[>N
por no	?<eB
por otro	=IZR
por pagar	C:[T
por pagar #	?LdF
por pagar ¤	]DM9
por pago	0>aQ
por pago tardío	;DRZ
por planilla	n<62
por pronto	6GLZ
por pronto pago	6GLZ
por resolución	CfA;
por secretaría	==h;
por su	7@Vc
por su banco	68Za
por su parte	dA9C
por teléfono	DCaG
por transferencia	7EHb
por un	CLAe
por usted	qD2,
por whatsapp	?AAa
porfa	?A=f
porque	=8aZ
port	3/Ri
port _ ¤	:@j9
port zero	:@j9
port zero ¤	:@j9
portail	EJ9b
portail famille	HK<_
portal	'4eR
portato	S=XL
porte _ famille	WJV>
porte monnaie	WJV>
porte monnaie famille	WJV>
portion	;3hI
portion _ #	LNf:
portion _ your	B3r7
portion for	A1p9
portion for your	A1p9
portion with	KMc@
portion with your	MNaB
portion ¤	LNf:
portion ¤ #	LNf:
porto	9<Bk
porté	m7T1
porté _ débit	aM?H
porté au	aM?H
porté au débit	aM?H
porté à	aL>N
portée	aB;T
portée _ débit	bJA@
portée au	bJA@
portée au débit	bJA@
pos	f1>P
pose	=?6n
position	A>e>
position #	A>e>
posizione	Ah7F
possiamo	K:cI
possibile	,AcQ
possibile _ la	FMh:
possible	RCm4
possible _ demande	IMd;
possible sur	=Hh@
possible sur demande	IMd;
possono	NL?a
post _ chequ	IJa=
post _ us	UHf6
post and	?EaG
post dated	IJa=
post dated chequ	IJa=
post to	KJh8
post to us	KJh8
posta	>BXV
postal	R@Z@
postal _ #	bN?G
postal le	bN?G
postal le #	bN?G
postale	57p:
postbu	;<>j
postbu #	;<>j
poste	-=aS
posten	5fQ;
postfach	@DJe
postfach #	@DJe
postfach # #	BGKc
postfach _ #	BGKc
postfinance	f=9?
postkonto	hH=A
postma	C@Ec
postmark	EKJa
posto	IY>N
posto auto	F?_L
posto così	Vb<6
posé	;9Ah
posé _ #	>@Dd
posé le	>@Dd
posé le #	>@Dd
potatura	FBFb
potencia	A;Ch
potenza	GH?c
pottery	CEHa
potuto	?9j<
pound	AEDa
pour	J]=T
pour _ #	)9-~
pour _ :	<AJ_
pour _ anticipé	G@OX
pour _ archiv	Cc??
pour _ au	a:U:
pour _ de	A9SX
pour _ douane	GbC>
pour _ le	f3Q9
pour _ ne	8r9>
pour _ paiement	0cNL
pour _ prélèvement	=>VV
pour _ rétracter	JJc:
pour archiv	;f6>
pour cette	>]_5
pour frai	GHBa
pour frai de	GHBa
pour fuite	H]R@
pour information	cd:+
pour information au	dC<A
pour la	/SS[
pour la douane	GbC>
pour le	IF;g
pour le #	+>5|
pour le paiement	8gB;
pour le prélèvement	=@aN
pour les	<JaQ
pour non	J=SX
pour nous	ADBd
pour paiement	5@WV
pour paiement anticipé	G@OX
pour toute	A=Fa
pour un	>C?e
pour une	aIED
pour vos	<q01
pour vos archiv	Cc??
pour votre	@a7V
pour vous	a5SD
pour vous rétracter	JJc:
pour être	DIh9
pourra	@FP[
poursuite	9bM=
pouvez	8ZRP
pouvez _ faire	MMh7
pouvez _ tout	HHe;
pouvez _ une	LCi3
pouvez _ à	MLc?
pouvez la	I^<R
pouvez payer	?N[T
pouvez résilier	NLi7
pouvez à	HHe;
pouvez à tout	HHe;
pouvon	G;WT
power	<;>j
pozzo	D?G^
practice manager	@UFP
practice ¤	WMT<
practice ¤ #	WMT<
prairie	J><d
praktijk	P:7g
pratica	1YZE
pratica _ al	?<aD
praxi	J5[S
pre	a5MF
pre _ debit	TDb3
pre _ payment	fKH8
pre _ plan	[HT?
pre authoriz	]C^-
pre authoriz debit	TDb3
pre authoriz payment	fKH8
pre paid	[HT?
pre paid plan	[HT?
preavviso	U-]K
preavviso di	]<FE
precedente	="rG
precedente _ #	EFa@
precedente _ in	GCj7
precedente _ zero	@Cf;
precedente ¤	9Ci=
precedente ¤ zero	:Ci:
precedenti	8CXO
precedenti :	>HRQ
precept	EF>a
precetto	9<<l
precio	MF8a
precio de	_^86
predial	==]R
prega	@R=a
prega di	@R=a
preghiamo _ non	@_IO
preghiamo _ pagare	BNh?
preghiamo di non	@_IO
preghiamo di pagare	BNh?
prei	P:KY
prelevata	lDJ-
prelevata _ conto	XDV8
prelevata dal	]EQ7
prelevata dal conto	XDV8
prelevati	bI>B
prelevati _ paypal	bI>B
prelevati da	bI>B
prelevati da paypal	bI>B
prelevato	a:R4
prelevement	a2l(
prelevement _ #	a2l(
preleveremo	oC26
preleveremo _ #	bHB?
preleveremo ¤	bHB?
preleveremo ¤ #	bHB?
preleviamo	dIA:
prelievo	l3+E
prelievo #	gF4;
prelievo # #	gF4;
prelievo _ #	iE4:
prelievo automatico	hI=5
premi	FJAc
premie _ #	HIcE
premie _ meer	>VWB
premie _ op	jD4<
premie _ ¤	WJS@
premie basisverzeker	AADa
premie in	X]>I
premie kan	KLj6
premie niet	=T[A
premie niet meer	>VWB
premie verschuldigd	K_M6
premie wordt	eF?<
premie ¤	HIcE
premie ¤ #	HIcE
premier	V8UM
premier _ de	<HbF
premier semestre	RG@X
premio _ #	CCBa
premio _ dal	eBA;
premio _ dovuto	Kc;C
premio _ pagare	>7g?
premio _ è	TBa;
premio da	4a[3
premio da pagare	>7g?
premio netto	>D?b
premio non	GUW<
premio viene	UMa<
premio è	U]C@
premis	Fh:;
premium	Q@VO
premium :	EI=e
premium : ¤	FI=d
premium _ #	ED?d
premium _ due	JXV:
premium _ from	eEI6
premium _ longer	0Ya6
premium by	?Kn2
premium collect	dK>=
premium is	fSG;
premium is due	JXV:
premium no	0Ya6
premium no longer	0Ya6
premium notice	BT@]
premium now	>Gj7
premium of ¤	<GWQ
premium withheld	TJT;
premium withheld from	TJT;
premium ¤	CHDa
premium ¤ #	CHDa
première	V4La
prend	[:FP
prend _ en	HMc?
prend _ le	>E_M
prend _ à	bEJ5
prend effet	CHf:
prend effet le	CHf:
prendra	DIaG
prendra effet	FJc>
prenotazione	aaH>
prenotazione _ è	F@ZK
prenotazione non	F@ZK
prenotazione non è	F@ZK
prepagato	X7[;
prepagato esaurito	=<dA
prepaid	d2a,
prepaid package	^A[2
prepar	:HJg
prepar _ #	=JLc
prepare	7Ai=
prepayment	@FYV
pres	FAGa
prescripción	@^>J
prescrita	Eh;4
prescritti	KT_9
present	a>NH
present _ again	eLX7
present it	eLX7
present it again	eLX7
presenta	:QDa
presentar	aA4a
presentar el	eC:O
presentare	=@f=
presentata	Z;QL
presentato	A<aE
presentazione	FFc<
presente	%RVZ
presente _ annulla	K?e>
presente _ documento	CCcC
presente _ factura	:HfE
presente _ sostituisce	A7i;
presente _ è	;v<-
presente atto	KK;d
presente avviso annulla	KCb?
presente esta	IFa=
presente este	FDk2
presente este documento	FDk2
presente fattura	CVZ2
presente fattura è	Gd@;
presente la	0AZ]
presente sollecito	DDf;
presidente	8=<h
presso	a=CC
presso _ banca	aKK=
presso la	dHF:
presso qualsiasi	IJc:
prestación	^@W-
prestation	;X:b
prestazione	]-XH
prestazione _ carico	hD0E
prestazione _ coperta	=Cf8
prestazione a	hD0E
prestazione a carico	hD0E
prestazione in	bI>G
prestazione non	7=q%
prestazione non coperta	=Cf8
prestazioni	A??d
presupuesto	)_QH
presupuesto _ de	@d>C
presupuesto _ no	Jn65
presupuesto aceptado	32aX
presupuesto de	Ji>5
presupuesto no	HU4]
prev	FGIb
preventivo	;cO@
preventivo _ non	L^G?
preventivo _ è	NaEE
preventivo accettato	A3k8
preventivo di	Ih8:
preventivo non	Jk9;
preventivo non è	NaEE
previa	8:q7
previo	i1Z2
previou	("pX
previou _ and	H@g:
previou _ ¤	/8|"
previou balance	*0hT
previou balance ¤	/8|"
previou bill	@4eM
previou read	LK9f
previsto	b<9Y
previsto _ il	aGCC
previsto per il	aGCC
prezzo	b5)Q
pric	D@?d
price	^4>T
price :	_H@F
price _ #	cB<E
price for	FFbB
price is	dKH=
price ¤	8C>h
price ¤ #	8C>h
prij	R;;a
prima _ #	TN?Z
prima _ :	MB6e
prima _ del	aKD?
prima _ la	GLb?
prima della	<Qa8
prima en	GLi8
primary	>>@g
prime :	E@aB
prime : #	E@aB
prime _ #	E@aB
prime _ due	Je><
prime due	K?bC
primer	Z4MI
primer _ #	?E]M
primera	H;Ac
primero	R<d>
principal	3'nR
print	1_HP
print #	>HNf
print _ #	BGNd
print on	HIc?
prion	<WJQ
prion _ nous	>RUL
prion de	<WJQ
prion de nous	>RUL
pris	[ES?
pris _ charge	]7MF
pris en	]7MF
pris en charge	]7MF
pris fin	BW^8
prise	A2ZN
prise _ charge	C>UR
prise _ compte	JLbE
prise en	A2ZN
prise en charge	C>UR
prise en compte	JLbE
priv	>?Ad
priva	@aU4
priva _ effetto	Ec@?
priva _ valore	J>d>
priva di	@aU4
priva di effetto	Ec@?
priva di valore	J>d>
private	<;If
privato	AEEa
privatperson	FDd=
privatrechnung	>7i<
privo	?kM/
privo _ effetto	EdB9
privo _ valenza	GAaA
privo di	?kM/
privo di effetto	EdB9
privo di valenza	GAaA
prix	FM@a
prix _ litre	DF@a
prix _ vente	]FT5
prix de	]FT5
prix de vente	]FT5
prix du	?F;g
prière	>G_O
prière de	>G_O
prlv	aBQ/
pro	.nN:
pro _ #	@3[V
pro _ :	FBl3
pro _ expédition	BBcB
pro _ for	GcCD
pro _ invoice	IaAF
pro _ niet	GaAA
pro _ not	Mk2G
pro _ t	IaH=
pro bono	Af<>
pro forma	6g^1
pro forma #	@3[V
pro forma expédition	BBcB
pro forma for	GcCD
pro forma invoice	IaAF
pro forma not	Mk2G
pro formafactuur	8mA7
probate	?>[O
proberen het	?KfH
procede	>dD>
procede _ cobro	Ee;;
procede su	G_@B
procedere	?Hl7
procedere _ fermo	IKf:
procedere _ tale	AKcA
procedere a	DJi8
procedimento	:]9L
procedimiento	98WS
procedimiento _ apremio	FGe9
procedimiento de	FGe9
procedimiento de apremio	FGe9
proces	>HK[
proceskosten	Y>JO
process	RR=X
prochain	e7ID
prochain _ :	kL@6
prochain _ le	bMM>
prochain contrôle	7DDg
prochain prélèvement	iK?9
prochain prélèvement :	eMB<
prochaine	58]e
prochaine _ vers	2@El
prochaine facture	9Ab[
prochaine relève	:HId
procédure	CBBa
producto	A@@e
professional	EDAa
professionnelle	;8>h
profit	Da>H
proforma	"~Z"
proforma #	7>m5
proforma :	CGaG
proforma _ #	G7r.
proforma _ für	Hg8D
proforma _ la	@bB>
proforma _ non	Jd;J
proforma aceptada	>3k9
proforma del	LMa@
proforma del #	LMa@
proforma no	<m2C
proforma non	Ed>I
proforma per	Ab?>
proforma per la	Ab?>
proforma rechnung	CaV5
proforma sin	Ih7F
proformarechnung	+pS,
program	CaT7
programado	_J?C
programado _ #	_J?C
promedio	H9Ae
promedio #	H9Ae
pronto	2@De
pronto pago	5DG_
proof	:@[X
propane	CAGb
properti	<=e<
property	?DNa
property :	HIGa
property _ #	BHGe
property _ :	OF^>
property _ paid	_I<L
property tax	E8^N
property tax :	OF^>
propietario	HZ=a
propietario c	DKMa
proposta	KHAa
proprietario	TZM+
proprietà	EEEd
proprio	A:RX
proprio archivio	D>aB
propriétaire	7=Nf
propriété	FE=c
prossima	>=U]
prossima bolletta	=IbK
prossima rata	@Lc=
prossima revisione	?EEa
prossimo	]8IJ
prossimo _ #	WE@P
prossimo _ :	_LL@
prossimo _ in	XL=V
prossimo addebito	dJD=
prossimo addebito :	_LL@
prossimo prelievo	dE9?
prot	??Ge
protect	F@Eb
protection	JE@]
prova	7WaC
prova _ pagamento	D>f:
prova _ stampa	IaB;
prova dell'avvenuto	D>f:
prova dell'avvenuto pagamento	D>f:
prova di	HO@V
prova di stampa	IaB;
provid	a9Ba
provider	eE7C
provinciale	?@:g
provision	0.fT
provision _ #	:CaB
provision _ charg	?C@f
provision insuffisante	;Cf>
provision sur	BFAa
provision versée	VDb8
provisión	a@M5
provisión _ fondo	a@M5
provisión de	a@M5
provisión de fondo	a@M5
provveda	5Fn=
provvedere	@FVT
provvedere _ bonifico	AIaC
provvedere con	AIaC
provvedere con bonifico	AIaC
provvedere entro	KK=d
provvederà	fL;>
provvedimento	/dS<
provvedimento del	;e>=
provveduto	B?Ja
provveduto _ pagamento	IFd>
provveduto al	HDk6
provveduto al pagamento	IFd>
proximité	GJf9
prozesskostenhilfe	LCc>
prueba	<gL5
prueba grati	IEj7
prueba no	A?VU
pruett	_>@J
prämie	aa@9
prämie wird	T]?G
prämienverbilligung	=>j6
préautorisé	a3k"
préautorisé :	D@d<
préautorisé _ #	oA35
préautorisé dpa	iJ8@
préautorisé en	AEaB
préautorisé le	mA56
préautorisé le #	mA56
précomptée	PAa=
précomptée _ votre	PAa=
précomptée sur	PAa=
précomptée sur votre	PAa=
précédent	69a^
précédent :	<Kh>
précédent : zero	<Kh>
précédent _ zero	<Kh>
précédente	/0y.
précédente :	FAg=
précédente : #	FAg=
précédente _ #	FAg=
prélever	gBH,
prélevé	q@]"
prélevé :	=Mh9
prélevé _ #	zC=/
prélevé _ le	VMa;
prélevé _ votre	eMIA
prélevé en	dME=
prélevé le	zC=/
prélevé le #	zC=/
prélevé sur	JL^;
prélevé sur votre	eMIA
prélevée	mDI.
prélevée _ #	]IV7
prélevée en	dI@?
prélevée le	]IV7
prélevée le #	]IV7
prélevée par	kG:<
prélève	kG88
prélèvement	W=aC
prélèvement #	RIb:
prélèvement # #	ULZ?
prélèvement :	QBe=
prélèvement : non	BDm)
prélèvement _ !	=Ke?
prélèvement _ #	a@HH
prélèvement _ :	g@V1
prélèvement _ en	ELn/
prélèvement _ et	BFg7
prélèvement _ l'échéance	a@=M
prélèvement _ la	=Mg@
prélèvement _ le	T=m"
prélèvement _ ne	bFH;
prélèvement _ non	9CbK
prélèvement _ novembre	kL;>
prélèvement _ rum	jN;A
prélèvement _ sera	[C8Z
prélèvement _ somme	:Lg?
prélèvement _ votre	7OjG
prélèvement _ vous	C>h5
prélèvement _ à	:GN^
prélèvement _ été	BKcH
prélèvement a	BKcH
prélèvement a été	BKcH
prélèvement automatique !	=Ke?
prélèvement automatique et	GHa=
prélèvement automatique ne	eG;B
prélèvement d'échantillon	4>7l
prélèvement de	IJ7^
prélèvement de #	ALDa
prélèvement de novembre	kL;>
prélèvement du	4DSa
prélèvement du #	4DSa
prélèvement impossible	8<k0
prélèvement la	:Lg?
prélèvement la somme	:Lg?
prélèvement le	p>'A
prélèvement le #	~?)"
prélèvement mensuel	J<ZL
prélèvement rejeté	49kH
prélèvement rejeté le	4?r,
prélèvement sepa	~F-"
prélèvement sepa rum	iN<A
prélèvement sur	^A[5
prélèvement suspendu	HMh0
prélèvement à l'échéance	a@=M
présent avis	V7g2
présentation	6HeE
présentation _ cette	@DRW
présentation _ la	DAf>
présentation de	8=bM
présentation de cette	@DRW
présentation de la	DAf>
présente	LJ:g
présente _ reste	>LIa
présente facture	[Z=P
présente facture reste	?LG]
présentée	^CQ7
présentée _ comptoir	cHA>
présentée au	cHA>
présentée au comptoir	cHA>
prévoyance	K@N[
prévu	^?7H
prêt	N>K[
próxima	S:QQ
próxima _ de	7BBg
próxima cuota	<Kg<
próxima junta	5CBh
próximo	e8a-
próximo _ #	gD?9
próximo _ :	rF80
próximo _ automático	bKBA
próximo _ se	NDb9
próximo cobro	dFA=
próximo recibo	b?a,
próximo recibo se	QE[@
próximo vencimiento	ZLc9
prüfung	@FYW
ps	JB;f
pu	09nJ
pu _ prélevée	<Ji6
pu _ votre	A?OX
pu être	9Jk:
pu être prélevée	<Ji6
public	V5=c
public _ du	FIa@
public accompagné	FIa@
public accompagné du	FIa@
public library	GDJa
public ou	KO>a
publicado	E;Ec
pudimo	-At<
pudo	D9o4
pudo _ en	GIa@
pueda	IDe6
puede	9EP]
puede _ con	FIAa
puede _ el	G?m6
puede _ en	;CCf
puede _ por	;GYP
puede pagar	9DFa
puede pagar en	LL<c
puede pagar por	<G[M
puerta	;ACg
puerto	>=Dg
pugh	EBGc
puis	9?TZ
puis _ la	GFc<
puis envoyez	GFc<
puis envoyez la	GFc<
puissance	E;De
pulizia	69@l
pullman	7BHa
pump	=:Ch
pune	@ACd
punti	4;<m
punto	D-Ja
puoi	@CH]
pupil	CDEb
purchas	5<Ck
purchase	_A9Q
purchase _ #	CFIb
purchase of	BFEe
purchase of #	CFIb
pure	3t54
pure questo	;l?2
purse	_J=F
put	bDIG
put _ bill	G?f7
put _ on	RJ>[
put _ one	[WD<
put _ wrong	EU[=
put it	AG@e
put the	]SX5
put the wrong	EU[=
put this	YJW9
put this one	[WD<
put your	]EO@
può	/<Y]
può _ con	;JPZ
può _ il	?CcA
può _ in	II=d
può _ l'addebito	<Im0
può _ pagato	HIh4
può essere pagato	HIh4
può pagare	>J>f
può pagare con	=LWU
può pagare in	LK5f
pyjama	<KGh
pym	ECCc
páguelo	9HjC
páguese	DEAc
père	?CaK
pénalité	?4eK
pénalité _ retard	A6aM
pénalité de	A6_P
pénalité de retard	A6aM
période _ #	<K@m
période du	KM@c
période du #	KM@c
périscolaire	;m64
póliza :	?D?h
póliza _ #	;=>j
póliza _ de	@a=V
póliza _ el	8a^9
póliza anulada	HaR7
pública	T[:L
pünktlich	>GYX
q	>BCd
qm	=>Dh
qr	"3Wh
qr _ im	BE:f
qr code	=E@g
qr einzahlungsschein	=FRV
qr rechnung	:>P^
qty	>?Ag
qu'une	FJj2
quale	<=WU
qualora	=??d
qualora _ già	?BCa
quand	<=QZ
quand même	=BaI
quando	<=Ch
quanto	a3W@
quanto dovuto	^6V;
quartal	M5aK
quarter	1C0x
quarter #	?LGe
quarter _ #	>LIa
quatorze _ pour	IHe8
quatorze jour	IHe8
quatorze jour pour	IHe8
quatre	@74m
que	U><e
que _ #	GI>c
que _ a	a@=Q
que _ abonarlo	EJaC
que _ al	^?K?
que _ de	>L]T
que _ el	L;=g
que _ en	H?YN
que _ la	C=]O
que _ moitié	@K_D
que _ nada	aADH
que _ ningún	f>A;
que _ no	C_7Y
que _ pagar	JJa?
que _ registrada	dLBC
que _ se	NC:_
que _ usted	>DNa
que _ vous	a>[7
que abonar	Y@@Z
que abone	IL<b
que corre	=L_T
que debe abonarlo	EJaC
que debe pagar	JJa?
que deberá	@El8
que dejó	b@K4
que dejó al	^GG@
que el	2HZe
que ha	CGf<
que hacer	U9RO
que hacer nada	U9RO
que ingresar	[Q;P
que ingresarla	;Hm5
que je	aD>D
que je vous	bEA?
que la	B;ZX
que la moitié	@K_D
que le	f5EA
que lo	=a:W
que no	0K6l
que nous	aJAH
que pagar	iE<3
que pagarla	1Va/
que pagarlo	Cb<M
que pasaremo	lA=6
que realizar	cC@D
que sigue sin	FEaC
que tenía	RJU=
que tiene	dL?B
que vous	>:^L
que ya	Ia;N
que ya no	Lb??
queda	@WSD
queda _ efecto	FlD1
queda _ el	B<i:
queda _ la	Lb?E
queda _ por	B=e8
queda anulada la	Lb?E
queda pendiente	A;j9
queda pendiente el	B<i:
queda sin	FjB;
queda sin efecto	FlD1
quedamo	<Kd@
quedan	P<a=
quedan #	V<b0
quedan # ¤	5@o:
quedan _ pagar	?OaL
quedan _ ¤	2?hF
quedan por	?OaL
quedan por pagar	?OaL
quedará	<8W^
quedará anulada	KCk3
quede	9Km2
quel	IMaA
quella	/UcQ
quella giusta	=^T<
quello	5TJW
querflöte	ABAd
queri	@GEc
quest'anno	8[LQ
quest'anno la	@?XV
questa	KQf)
questa _ la	8@dK
questa _ non	EZU:
questa _ è	cK?=
questa bolletta	[ZI3
questa fattura	]^<6
questa somma	D]L;
questa è	<<cJ
question	;;Aj
question sur	@C@d
questo	PfH6
questo _ :	T7a9
questo _ non	[a;=
questo avviso	Ma;Y
questo bollettino	Wb;>
questo foglio	9cO;
questo mese	6Em=
questo sollecito	@Cl4
qui	h./Y
qui _ à	6KIa
qui paie	hF>7
qui reste	6KIa
qui reste à	6KIa
qui sera	h:?8
qui sotto	FKc=
qui vous	_=EI
quien	U8<e
quien no	ICAa
quietanza	w(Q(
quietanzata	{9F#
quietanze	@@j6
quincena	T@TL
quincenal	gE8?
quindici	DLb<
quindici giorni	DLb<
quintanilla	<=Ef
quispe	;:=i
quitt	f;:H
quittance	?4dU
quitte	bW90
quittung	9:o1
quota #	<YX=
quota _ #	G<aK
quota _ da	<8j:
quota _ trattenuta	aG<E
quota _ viene	aJBD
quota _ è	TYH<
quota a	:KbP
quota associativa	cI@B
quota associativa viene	aJBD
quota di	@ZLL
quota di #	K>cA
quota fissa	<;=g
quota non	<aH>
quota non è	>[OB
quota sindacale	aBO8
quota sociale	YEV=
quota variabile	@BEa
quotation	=k<4
quote	3OXP
quote _ #	C2[L
quote only	Kp.>
quote part	<:^P
quotient	GaDB
quotient familial	GaDB
qué	9;Pa
qué _ un	>Ai6
qué es	>Ai6
qué es un	>Ai6
québec	A>H_
r	VD2Z
r #	CT.g
r # #	LM:a
r # a	DALf
r :	>MLd
r : #	>MLd
r _ #	HL;b
r _ a	DALf
r _ d	f?W0
r i	f?W0
r i d	f?W0
r ¤	BIJb
r ¤ #	BIJb
ra	LP6a
rabatt	CYX7
rabatt _ ¤	34q=
rabatt zero	34q=
rabatt zero ¤	34q=
raccomandata	CC?e
raccomandata _ r	CCFa
raccomandata a	CCFa
raccomandata a r	CCFa
radiologist	F?>d
rag	<;@j
rahmen	SA>X
rais	7aM@
rais _ error	DcC>
rais a	?>aX
rais in	DcC>
rais in error	DcC>
ramené	9k>5
ramené à	9k>5
ramonage	;:?j
ran	[LV9
randonneur	SDZ4
randonneur _ trésorier	SDZ4
randonneur le	SDZ4
randonneur le trésorier	SDZ4
rang	@@Ag
rappel	.-/|
rappel _ #	DD:g
rappeler	FF=a
rappeler votre	FF=a
rapport	2AWa
rapporto	:<aS
rata	Q:Da
rata #	a?5Q
rata # #	iH:8
rata # di	aI<E
rata _ #	c@@G
rata _ da	ALi:
rata _ di	aI;G
rata _ il	9IAf
rata _ viene	=KWP
rata di	>IH]
rata la	CKa@
rata non	>JYN
rata non viene	=KWP
rata unica	>HRW
rate	CU@]
rate #	UB<]
rate :	?C[O
rate _ #	I>,r
rate _ this	]GQ;
rate _ ¤	EK>d
rate da	DM?c
rate for	AMFc
rate invoice	C?Ce
rate ist	BGr.
rate notice	<b>B
rate on this	]GQ;
rate residue	9gD:
rateizzazione	;;dG
raten	WF%l
raten zu	IM@b
ratenzahlung	:5XZ
ratepayer	@AZT
rather	:FNZ
rather we	INd<
ravalement	6<<o
ravenna	YS>Q
rawcliffe	>=:m
ray	59=o
raymond	B<Aa
rc	@DQ[
rd	O?DW
rd #	;KHh
rd _ #	9KIj
rd part	9MMg
re	FK1l
re :	<=:k
re _ #	@[CP
read	"L[V
read #	@@Fg
read :	7<k9
read _ #	3DAs
read date	GIEa
read you	KEb@
read your	BcA;
ready	-4Il
ready and	IHh7
real	3YYG
real _ tax	CBEa
real invoice	La>C
realice	aKB>
realice ningún	aKB>
realizado	l_;0
realizado _ #	qB75
realizado el	nAC2
realizado el #	qB75
realizar	eC>B
reason	@>YR
rebate	5;eJ
rec'd	<HBf
recall	;b<D
recargo	+LbL
recargo _ #	JD5l
recargo _ la	F1s0
recargo _ principal	K5n3
recargo anulado	L6fB
recargo condonado	Dbd.
recargo de	B62p
recargo del	ME7j
recargo del #	ME7j
recargo pero	IFa>
recargo por	9bJ?
recaudación	??Cd
receipt	>HfA
receipt _ bill	@FH^
receipt and	IHe=
receipt for	DEb@
receipt of	;4XX
receipt of bill	@FH^
receiv	G<M_
receiv # dec	:KaH
receiv :	>MXO
receiv _ #	BC>l
receiv _ dec	:KaH
receiv _ fee	HGCa
receiv _ january	hJ>8
receiv _ payment	<EYN
receiv _ thank	aA4K
receiv _ to	<Kf<
receiv _ you	BM8i
receiv _ zero	1=t,
receiv after	HM<e
receiv by	/CS^
receiv thank	BM8i
receiv thank you	BM8i
receiv this	KKg9
receiv up	<Kf<
receiv up to	<Kf<
receiv with	XA4P
receiv with thank	aA4K
receiv your	3?Q[
receiv your payment	<EYN
receiv ¤	*;ZX
receiv ¤ #	<I:h
receiv ¤ zero	1=t,
receive	CVe8
receive _ good	GKf;
receive _ payment	JMa>
receive your	DIo4
receive your good	GKf;
receive your payment	JMa>
recepción	Z;Aa
reception	18cO
recesso	:@Na
recesso _ ¤	KDb?
recesso anticipato	H@aC
recesso anticipato ¤	KDb?
recett	Db=F
recett _ par	FbAA
recett annulé	Fc?@
recett annulé par	FbAA
recette	GaBA
rechazada	%3jU
rechazado	"7~#
rechazado _ el	;CcC
rechazado _ su	7JkC
rechazado el	8Ei8
rechazado en	;KfI
rechazado en su	;KfI
rechazado por	7Bk9
rechazado por el	;CcC
rechazó	8FcH
rechnen	cDFF
rechnen wir	YFX;
rechnet	lE:5
rechnung #	&JhE
rechnung # #	.[DQ
rechnung # vom	HQ@]
rechnung _ #	0RD_
rechnung _ an	a1T0
rechnung _ bereit	b@AC
rechnung _ bezahlt	fM:C
rechnung _ bitte	CaF;
rechnung _ die	DEa=
rechnung _ direkt	h?7C
rechnung _ durch	F_@H
rechnung _ frühere	E5i>
rechnung _ gegenstandslo	Af;B
rechnung _ hinfällig	AeAB
rechnung _ ihrem	cGCD
rechnung _ ihrer	DCbC
rechnung _ irrtümlich	Dc?B
rechnung _ noch	A=h>
rechnung _ nur	VBa9
rechnung _ sie	>c^%
rechnung _ storniert	@aEI
rechnung _ unsere	EAcB
rechnung _ vom	HQ@]
rechnung _ wir	7fM5
rechnung _ zahlen	JAcK
rechnung _ ¤	GFaB
rechnung an	RB^9
rechnung bezahlen	CJbF
rechnung bitte	AZ@[
rechnung bitte zahlen	JAcK
rechnung die	C1m:
rechnung die frühere	E5i>
rechnung ersetzt	@*t8
rechnung ersetzt die	F1j@
rechnung ersetzt unsere	EAcB
rechnung für	A^7a
rechnung geht	c<M1
rechnung geht an	]?O6
rechnung geht direkt	_J@E
rechnung ging	aU>;
rechnung hinfällig	Cl72
rechnung in	CAg<
rechnung ist	LfD6
rechnung ist gegenstandslo	@e<C
rechnung ist hinfällig	AeAB
rechnung ist noch	A=eB
rechnung können	AbO2
rechnung können sie	AbO2
rechnung nicht	;CdD
rechnung nr	=JJ]
rechnung nr #	?MKZ
rechnung nur	=^JF
rechnung selbst	G@dA
rechnung vollständig	ZY;F
rechnung vom	@DM]
rechnung von	aLBI
rechnung von ihrem	aLBI
rechnung weg	Ea@A
rechnung wurde	^b@3
rechnung wurde durch	F_@H
rechnung wurde storniert	@aEI
rechnung zero	DFbC
rechnung zero ¤	DFbC
rechnungen	>=YT
rechnungsbetrag	^7.d
rechnungsbetrag #	BAAa
rechnungsbetrag :	<F<f
rechnungsbetrag : #	<F<f
rechnungsbetrag _ #	KF9b
rechnungsbetrag _ bereit	bE=A
rechnungsbetrag _ ihrem	aLFI
rechnungsbetrag von	aNIB
rechnungsbetrag von #	aNIB
rechnungsbetrag wird	aIBE
rechnungsbetrag wird ihrem	aLFI
rechnungsbetrag wurde	TZ:A
rechnungsdatum	T7._
rechnungsdatum #	U<9U
rechnungsdatum :	9B@j
rechnungsdatum : #	9B@j
rechnungsdatum _ #	9B@j
rechnungskopie	41fH
rechnungskopie _ noch	IEg4
rechnungskopie original	MJf9
rechnungskorrektur	5v?"
rechnungskorrektur :	>Y[;
rechnungsnummer	8:9o
rechnungsstorno	6r7+
rechnungszeitraum	=F@f
rechnungszeitraum :	=F@f
rechnungszeitraum : #	=F@f
rechnungszeitraum _ #	=F@f
recht	0,Wf
rechtbank	BCAa
rechter	D>NZ
rechtsbehelf	B?aM
rechtsbehelfsbelehrung	B?Dd
rechtskräftig	CBh:
rechtsschutzversicherung	d@Q2
rechtsschutzversicherung _ unsere	_BU5
rechtstreek	~2,%
rechtstreek _ bij	aHC<
rechtstreek _ de	gF:=
rechtstreek _ het	ZCR:
rechtstreek _ ons	o?17
rechtstreek _ uw	g??<
rechtstreek aan	gBD6
rechtstreek aan de	gF:=
rechtstreek aan ons	hE7>
rechtstreek bij	bC@C
rechtstreek bij uw	bC@C
rechtstreek gedeclareerd	aHC<
rechtstreek gedeclareerd bij	aHC<
rechtstreek met	cBA>
rechtstreek naar	aLBC
rechtstreek naar uw	aLBC
rechtstreek van	aBAD
recibamo	@Ge<
recibe	JB9g
recibida	?_@U
recibida no	?aED
recibido #	^E8W
recibido :	<Lj7
recibido : #	<Lj7
recibido _ #	U?ML
recibido _ pago	W4ON
recibido _ ¤	4BZU
recibido el	Q9EY
recibido el #	SE7V
recibido el pago	D>PV
recibido su	Y=PF
recibido su pago	Y=PF
recibido zero	8Fk>
recibido zero ¤	8Fk>
recibimo _ pago	hL9D
recibimo su	aGO>
recibimo su pago	hL9D
recibir	<>Ld
recibirá	9Fm2
recibo #	D2Bf
recibo :	W6RK
recibo : #	cAP:
recibo _ #	a3PF
recibo _ a	X=HW
recibo _ alquiler	FG@^
recibo _ comedor	?=J^
recibo _ de	Pd6R
recibo _ domiciliado	;Ci9
recibo _ el	Y8RK
recibo _ en	aN?J
recibo _ favor	EaF9
recibo _ la	FAhA
recibo _ no	VCV;
recibo _ pasará	SJ=V
recibo _ por	3_KY
recibo _ se	AOaA
recibo _ su	lA6L
recibo _ y	FBaE
recibo _ ¤	?;j<
recibo a	iH6E
recibo a su	iH6E
recibo anula	FBaE
recibo anula y	FBaE
recibo anulado	Kb>J
recibo anulado por	Kb>J
recibo bancario	ZIa)
recibo dado	Ih:9
recibo dado de	Ih:9
recibo de	FL,j
recibo de su	YK>W
recibo del	S9a<
recibo devuelto	A"t;
recibo devuelto #	FAj5
recibo devuelto el	cFE8
recibo domiciliado	a>U/
recibo domiciliado :	HGa:
recibo domiciliado no	^EK?
recibo en	VDV:
recibo en su	aEFI
recibo girado	_J<F
recibo girado a	_J<F
recibo lo	iE:;
recibo no	72eW
recibo no domiciliado	;Ci9
recibo por	OT@T
recibo por el	S=IW
recibo por favor	EaF9
recibo que	YV:X
recibo rellene	BGbC
recibo se pasará	SJ=V
recibo sin	F^R;
recibo y	ADp0
recibí	u520
recibí _ efectivo	^HG@
recibí en	o==+
recibí en efectivo	^HG@
reckon	DDDa
reclaim	:Kh=
reclama	:W[G
reclamación no	EDe;
reclamar	<;^T
reclami	FI9e
reclamo	<2[Z
reclamo _ sospende	GFg4
reclamo non	GFg4
reclamo non sospende	GFg4
recogida	:4Le
recommandé	A??g
reconduction	f>A?
reconduit	OE;a
reconexión	:A5m
reconnaissance	@<MZ
reconnaissance _ l'infraction	A@PV
reconnaissance de	A@PV
reconnaissance de l'infraction	A@PV
reconocida	[FS?
record	;eI@
record _ #	Bb;J
record _ no	FO@]
record _ stub	G>j2
record for	G@Bb
record only	@d>@
record return	G>j2
record return stub	G>j2
record show	DECa
recordamo	LJ;]
recour	EA@d
recouvrement :	FHBa
recouvrement : #	FHBa
recouvrement _ #	FGBa
recouvrement _ cette	CXZ<
recouvrement _ lsv	cDO1
recouvrement de	CXZ<
recouvrement de cette	CXZ<
recouvrement direct	cDO1
recouvrement direct lsv	cDO1
recover	l7T'
recover _ payroll	mF=/
recover _ pension	U>[?
recover from	]=V7
recover from pension	U>[?
recover this	DEb=
recover via	gG@4
recover via payroll	gG@4
rectificativa	/d^#
rectificativa :	F?f<
rectificativa _ #	Aj2F
rectificativa _ a	CHh:
rectificativa _ anulación	Mi6J
rectificativa _ el	GaBD
rectificativa _ la	;J]9
rectificativa por	>s1;
rectificativa por anulación	Mi6J
rectificativa por el	GaBD
rectificativa r	Aj2F
rectificativa r #	Aj2F
rectificativa total	CHg:
rectificativa total a	CHg:
rectificative	:>r2
rectificative _ à	CKk5
recuerde	=BbL
recuerde _ la	@DdD
recupero	2_AV
recupero crediti	=9RY
recupero ticket	<b7I
recurr	]GZ7
recurr _ payment	KNb:
recurr card	KNb:
recurr card payment	KNb:
recurrente	b5Q*
recurrente _ :	C:f*
recurrente _ su	nF3E
recurrente a	uA"B
recurrente a su	nF3E
recurrente activo	fG9>
recurso	2V]@
recurso :	?_O6
recurso : se	?_O6
recurso _ la	B=h<
recurso _ reposición	JK@_
recurso _ se	;aT0
recurso _ suspende	KGbA
recurso de	JK@_
recurso de reposición	JK@_
recurso desestimado	JAh6
recurso no	KGbA
recurso no suspende	KGbA
recurso y	FRZ>
recurso y se	FRZ>
reddito	JJc>
redeem	VLQ<
redeem _ gift	VLQ<
redeem from	VLQ<
redeem from gift	VLQ<
reden	77aM
redenen	HEg;
redevance	[;=[
reduc	FIf<
reduc by	OMd=
reducción	28Hd
reducción _ #	8:Bd
reed	e/_"
reed _ ¤	3ClE
reed betaald	H?^/
reed betaald ¤	3ClE
reed voldaan	q;+A
reembolsará	?Ik3
reembolso	M5^D
reembolso _ su	AIg?
reembolso a	CJcB
reembolso a su	CJcB
reembolso de	BGj2
ref	k02H
ref #	X@DO
ref # #	'CGx
ref :	7FEi
ref _ #	^88Q
ref mandato	jB;8
refaite	>a?T
refer	6Do8
refer _ payer	9Gk7
refer to	7Dp3
refer to payer	9Gk7
reference	7=<p
reference _ #	9CDg
referencia	H9Eh
referencia #	HLBa
referencia # #	HLBa
referencia _ #	BIAf
referr	dB?;
referti	[I@U
referto	<CaS
refund	DYZ;
refund _ amount	bDI@
refund _ full	?cD=
refund _ your	d;CE
refund _ zero	?%tI
refund in	?cD=
refund in full	?cD=
refund this	dDAG
refund this amount	dDAG
refund to	Y]08
refund to your	f9>E
refund you	GGj2
refund ¤	?%tI
refund ¤ zero	?%tI
refundable	FE7i
refus	+,~%
refus _ the	>1p@
refus _ your	?Me<
refus by	?Me<
refus by your	?Me<
refus the	?BaK
refuse	7:Bk
refusé	0'v:
refusé _ la	3?[W
refusé _ prise	?LdE
refusé la	?LdE
refusé la prise	?LdE
refusée	""~;
refusée _ #	-4gE
refusée _ l'urssaf	DFa@
refusée _ la	=>l4
refusée _ votre	7GN_
refusée le	-4gE
refusée le #	-4gE
refusée par	/-mK
refusée par l'urssaf	DFa@
refusée par votre	7GN_
reg	?BGg
reg #	DIMa
regalo	h#U-
regant	FBDa
regard	<7?h
regatta	KXU=
regatta _ not	KXU=
regatta did	KXU=
regatta did not	KXU=
regel het	GKa>
regel het in	GKa>
regelt	e?:E
regional	>@=g
regionale	L@[J
regionale _ la	^L^7
regione	a@<O
register	6;7r
register _ :	IIEa
registrada	bLBA
registrata	]>W8
registrata scaduta	?EaB
registrati	DFb@
registratie	Fb5O
registration	PS1T
registration _ #	=:Gf
registration _ on	;BKg
registration fee	c_84
registration renewal	?;Ee
registrato	AkF6
registrazione	Jd??
reglamento	7?>i
regler	a2k)
regler _ le	n6.5
rego	=@Ai
rego #	DGJa
regola	>CWS
regolamento	GH=c
regularización	M9d=
regularizar	IIf9
regularizar su	IIf9
rehearsal	;FId
rehm	j95>
reichen	@EbB
reichen sie	8FaG
reichen wir	WLY?
reicht	@>TS
reicht nicht	BCj:
rein	?8f;
rein netto	?8f;
reisbureau	dAC8
reisebüro	cFK6
reisebüro hat	cFK6
reissu	<Vf,
reizen	R_J;
reizen _ reken	SJZ?
reizen op	SJZ?
reizen op reken	SJZ?
reject	26q:
rejet	8P]G
rejet _ prélèvement	?Bj8
rejet de	6Dn7
rejet de prélèvement	6Cm8
rejeté	*:jV
rejeté _ #	2?m<
rejeté _ votre	9Hq+
rejeté le	2?m<
rejeté le #	2?m<
rejeté par	5E^S
rejeté par votre	9Hq+
rejetée	9&w-
reken	cQS.
reken :	IGa8
reken : ¤	IGa8
reken _ #	EU1a
reken _ de	W@X:
reken _ hoeft	7eFG
reken _ je	ZDU2
reken _ naar	VBU;
reken _ niet	BaJ<
reken _ per	AaIK
reken _ te	<Ig=
reken _ van	j?;6
reken _ ¤	IGa8
reken af te	<Ig=
reken afschrijven	:Ji=
reken bij	ZI>Y
reken deze	>XWB
reken gaat	[AQ8
reken gaat naar	VBU;
reken geboekt	bIH?
reken gebracht	aS>,
reken gehaald	eJ>>
reken ik	Ef>:
reken ik niet	Ef>:
reken is	=a<a
reken is per	AaIK
reken u	8hHL
reken u hoeft	8hHL
reken van	lJ<8
reken van #	?^<O
reken van de	T@a;
reken van je	eF<<
reken werkgever	Y;U:
reken worden	O>[>
rekenen	W;8g
rekenen _ de	MN@^
rekenen vanaf	MN@^
rekenen vanaf de	MN@^
rekeninghouder	57q5
rekeningnummer	?ETV
rekent	MkB(
relance	3YJS
relance :	D]9Y
releas	59iD
releas on	E<e:
release	;DXN
release the	?Id;
relevé	<SF]
relevé _ #	AIIe
relevé de	?^>Y
relevé du	=BFi
relevé du #	AIIe
relevé réel	@AGd
rellenar	CHe>
rellenar _ el	EJaH
rellenar _ entregar	HL^@
rellenar por	EJaH
rellenar por el	EJaH
rellenar y	GKa?
rellenar y entregar	HL^@
rellene	@Ge?
rellene _ impreso	BGbC
relève	7CDf
remain	8Dr8
remain _ #	=?Be
remain _ is	IMc;
remain _ property	DGAc
remain _ to	FMf:
remain _ your	AFdB
remain _ ¤	,3x*
remain balance	,4pA
remain balance is	IMc;
remain balance ¤	-3t0
remain from	AFdB
remain from your	AFdB
remain outstand	DAh6
remain payable	::s3
remain responsible	IMa@
remain ¤	>?Cc
remain ¤ #	>?Cc
remainder	;<_M
rembour	_@V5
rembourse	9CXT
remboursement	Q>RQ
rembourser	7i=2
remboursera	6Is7
remboursera ensuite	DMd<
remboursera sur	<LfH
rembourseron	?De?
rembourson	LIe:
remboursé	2Yv+
remboursé par	CAe>
remboursée	>EfB
remboursée par	>EfB
remettre	@H<h
remgeld	(0x-
remgeld _ laste	AJc>
remgeld ten	AJc>
remgeld ten laste	AJc>
remi	TV?N
remi à	_@O:
remind	HIDa
reminder	355s
reminder :	JJCa
reminder _ #	C@Ad
remise	+cQE
remise #	?cC;
remise # %	?cC;
remise _ %	?cC;
remise _ accordée	>n07
remise _ de	Ed@=
remise _ sur	F7m7
remise _ totale	Kd;@
remise gracieuse	>Z[-
remise gracieuse accordée	Ce8A
remise gracieuse totale	Kd;@
remise totale	>l76
remise totale accordée	Ae;=
remise totale de	GaC?
remit _ #	@GUR
remit by	>EVT
remit by #	ILaA
remitt	-pJ+
remittance	b?L?
remov	*xG5
remov from	=f5K
removal	A=Cf
remplace	;+{4
remplace _ du	K=cB
remplace _ facture	H4lC
remplace _ précédente	<=h8
remplace celui	J9cF
remplace la	</t8
remplace la facture	H4lC
remplace la précédente	<=h8
remplacement	;9Ej
remplacé	6cX=
remplacé _ celui	Fc>?
remplacé par	8^a4
remplacé par celui	Fc>?
remplacée	?o95
remplacée _ la	@n:5
remplacée par	?o95
remplacée par la	@n:5
remplissez	LJe:
remplissez _ formulaire	LJe:
remplissez le	LJe:
remplissez le formulaire	LJe:
rend	:DaL
render	A[=Q
rendez	Q8TS
rendez _ annulé	MAh?
rendez _ non	K>l3
rendez vous	Q8TS
rendez vous annulé	MAh?
rendez vous non	K>l3
rendu	6P<g
renew	eF>G
renew _ #	gIN7
renew on	fJN7
renew on #	aJO=
renewal _ void	A?d>
renewal is	A?d>
renewal is void	A?d>
renewal notice	>a=D
renonce	>g7A
renoncer	K@d=
renoncer au	K@d=
renonciation	KST@
renonçon	5t2/
renonçon au	?g<8
renonçon aux	Gd<?
renonçon à	>cF?
renouvellement	cNG?
renovación	fEY1
renovación _ #	iIE7
renovado	NJ<[
rent	H8Pa
rent #	AKCb
rent _ #	>J>n
rent _ :	1MGq
rent _ be	=OaL
rent _ ¤	HL>c
rent for	[I:R
rent is	QJ6c
rent receiv	aOH=
rent ¤	CKBe
rent ¤ #	CKBe
renta	+[IZ
renta del	9KJc
rental	a>FG
rental #	<L>j
rental _ :	@M;h
rental _ be	aNAA
rental will	aNAA
rental will be	aNAA
rente	]71[
rente einbehalten	aDBA
renueva	eKBB
renuncia	?aAP
renuncia a	?aAP
renunciamo	Ak74
renunciamo a	Gg;8
renvoyer	HIaC
reopen	GM_@
repa	<8;o
repa _ #	BD<i
repa annulé	HDj5
repair	a7CU
repairer	^GM<
repairer direct	^GM<
reparación	eJM+
reparación _ de	?HaE
reparación _ garantía	aNN.
reparación en	aNN.
reparación en garantía	aNN.
reparación fuera	?HaE
reparación fuera de	?HaE
reparatie	WOR@
repartidor	^:L6
repayment	IDBa
replac	,Qt,
replac _ invoice	ADl2
replac by	9qA0
replac by invoice	Jk6:
replac our	B=f<
replac the	J@aF
replace	B>9i
replace _ ¤	EC:f
replacement	6W-g
replacement :	DA8h
replacement : ¤	EA8h
replacement _ ¤	A@6k
reply	AB;g
report	78Gj
report _ #	GKAa
report and	FH@b
reporté	cEA<
reporté sur	cEA<
reposición	@T;e
reposición _ el	HJ;d
reposición en	HY?W
reposición en el	JK@_
representation	HLc5
reprint	A7m4
reprise	ADFa
reprise des	CKKa
représenté	]B9V
représenté _ #	gK8B
représenté le	gK8B
représenté le #	gK8B
requerimiento	:R;b
requerimiento _ pago	?U>Z
requerimiento de	?U>Z
requerimiento de pago	?U>Z
request	A?gC
request _ a	KGd:
request premium	LaI;
requiere	Gd3U
requiere pago	<fBB
requir	_R.X
requir to	BOJa
reserva	5GSd
reservar	N<a;
reserve	EFCa
reserver	/8bZ
resi	@8ba
residencia	VFZ6
resident	*VZJ
resident's	?I_E
residente	4:Wa
residue	9gD:
residuo	G(U[
residuo _ #	);x5
residuo _ zero	rB,@
residuo ¤	_7X.
residuo ¤ #	"<{2
residuo ¤ zero	rB,@
resign	@VTL
resign _ #	GXX?
reso	GKAc
resolución	9a7Z
resolución _ #	CfA;
respect	:8Xc
respinta	=8k7
respinto	"0~H
respinto _ banca	/DQf
respinto _ sua	@KaH
respinto dalla	"Bla
respinto dalla banca	/DQf
respinto dalla sua	@KaH
respinto la	D=cB
responsabile	<=>i
responsabile _ procedimento	EEEa
responsabile del	BCBb
responsabile del procedimento	EEEa
responsable	R<5b
responsibility	K8TU
responsibility _ zero	mE2E
responsibility ¤	bAG?
responsibility ¤ zero	mE2E
responsible	;=_O
responsible _ the	AAg;
responsible for	@AeC
responsible for the	AAg;
rest	+2rC
rest _ #	?AL[
rest _ voor	=IaD
rest ist	>KMX
rest komt	<Aj6
rest of	B?[N
rest zahlbar	;Gp1
rest ¤	C@_D
rest ¤ #	C@_D
resta	1&nP
resta _ #	1JfT
resta _ a	@If7
resta _ pagar	=Jd?
resta _ pagare	@3aR
resta _ suo	:Hj8
resta _ ¤	dH?J
resta a	6FN^
resta a suo	:Hj8
resta da	@3^P
resta da pagare	@3aR
resta la	8Jl7
resta por	5El7
resta por pagar	=Jd?
resta sospesa	=FLY
resta zero	xH&=
restado	ADe<
restamo	c@O:
restamo _ la	c@O:
restamo de	c@O:
restamo de la	c@O:
restano	5*z=
restano #	>Ie?
restano _ #	@/r5
restano _ pagare	@HbE
restano da	>DXS
restano da pagare	@HbE
restano ¤	@/r5
restano ¤ #	@/r5
restant _ #	%2u8
restant due	G;k8
restant van	;Aj6
restant ¤	[.Z6
restant ¤ #	%2u8
restante	69_H
restante _ #	79XM
restauration	B=Dg
restauration scolaire	EAFb
restbedrag	0[_?
restbetrag	OO[=
restbetrag #	0<oC
restbetrag # ¤	2GmF
restbetrag _ #	8Z[?
restbetrag bis	KEd<
restbetrag von	<aSB
restbetrag von #	<aSB
restbetrag zero	w?(6
restbetrag zero ¤	pF-J
reste	F6XS
reste #	7A_M
reste # ¤	7B_L
reste _ #	36dM
reste _ :	<aAT
reste _ charge	?BZR
reste _ par	AKh9
reste _ régler	;GMY
reste _ votre	UD6a
reste _ zero	m@61
reste _ ¤	7B_L
reste _ à	@HM]
reste due	=-w,
reste dû #	57fH
reste dû :	<aAT
reste dû par	DLd?
reste dû zero	m@61
reste exigible	IEb>
reste à	M@GY
reste à charge	?BZR
reste à régler	;GMY
reste à votre	UD6a
resteert	@=j:
resteert _ #	@=j:
resteert ¤	@=j:
resteert ¤ #	@=j:
restent	8:bN
restent _ votre	?Ne<
restent dus	C<aM
restent à	?Ne<
restent à votre	?Ne<
restentgelt	B<]I
restentgelt bis	B<]I
restera	>N^O
resterende	4XZ@
resterende schuld	E^T8
resterende termijnen	@XY4
restforderung	9;r/
restituire firmato	BIbD
restituito	4eG;
restitutie	BJf8
restitution	]JK@
restitution _ véhicule	]JK@
restitution du	]JK@
restitution du véhicule	]JK@
restituzione	@Im4
restituzione del	@Im4
restituée	:f?0
restlaufzeit	B>WV
restlichen #	INg8
restlichen # ¤	INg8
restlichen _ ¤	INg8
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	"8xI
resto _ a	HM^?
resto a	*>t@
resto de	5CbN
restock	GCg8
restock charge	GCg8
restschuld	>^6J
restzahlung	;BEh
resté	:;m4
resté _ suite	CAb>
resté sans	CAb>
resté sans suite	CAb>
restée	GDc?
resuelve	BGd=
result	B@?c
resumen	HB9a
retain	@9k;
retain _ invoice	DAbB
retain this	@:h=
retain this invoice	DAbB
retainer	Q3e;
retainer _ #	^C=O
retainer exhaust	1Hw)
retard	6OG]
retard :	EJ2k
retard _ #	EJ/n
retenido	h?@7
retenido _ la	_EF?
retenido _ su	eDC:
retenido de	cCD;
retenido de la	_EF?
retenu	v:4-
retenu _ la	dF:E
retenu _ le	eE<;
retenu _ votre	^EO:
retenu sur	o==0
retenu sur le	eE<;
retenu sur votre	^EO:
retenue	p6H/
retenue #	@LJa
retenue _ la	aIX9
retenue _ salaire	VDZ6
retenue _ vos	TG>S
retenue sur	s6D)
retenue sur salaire	VDZ6
retenue sur vos	TG>S
retiene	d<M7
retiene _ su	a>T5
retiene de	e<O2
retiene de su	a>T5
retira	Ae7E
retirada	@d:B
retirada de	GCBa
retirado	6q(7
retiramo	@j<1
retiro	FHFa
retiron	;n18
retiré	Ij37
retirée	?k67
retour	A4mC
retour #	J@Ha
retour # #	AB@c
retour _ #	>B<h
retourner	DDi9
retourniert	9@Dc
retourné	8>o.
retourné _ provision	B@h:
retourné sans	B@h:
retourné sans provision	B@h:
retrait	c4RB
retrait _ #	mC=3
retrait _ le	gB;:
retrait de	qF7-
retrait de #	qF7-
retrait préautorisé	^>[4
retrait préautorisé le	gB;:
retro	BFFa
retta	OeV-
retta _ #	>BGa
retta _ nido	RBV?
retta del	RBV?
retta del nido	RBV?
retta gennaio	9CJh
retta la	aGEC
retta massima	H?d=
rettifica	>Fd>
rettificata	1lA4
return	-5Rh
return _ #	7EUY
return _ fee	BLk5
return _ to	>KaG
return _ with	C>ZK
return _ you	JJa=
return _ your	@E;h
return _ ¤	@GPV
return and	I?UR
return by	BDBa
return it with	KMc=
return nsf	?Gn2
return payment	=I^J
return payment fee	BMm2
return stub	E=SR
return stub with	E=SR
return to you	JJa=
return unpaid	+Hp8
return unpaid #	?LaB
return with	HJ6h
return with your	JL8f
reus	AINa
reus #	AINa
reus # #	AINa
reus _ #	AINa
rev	BBEb
revenu	68k@
revenu impayé	<Cl3
revenue	151t
revers	"yi"
revers #	7v0*
revers # #	>m93
revers _ #	>m93
revers _ full	7f??
revers in	7f??
revers in full	7f??
reversal	2w0)
reverse	4?bW
review	;_MK
revis	4Pi0
revis bill	6.o?
revisione	?EEa
revisión	-_4X
revoca	6Cn5
revoca _ mandato	<Gg<
revoca del	<Gg<
revoca del mandato	<Gg<
revoca della	AIe?
revocare	?Kf<
revocata	%lr"
revocato	"Yv5
revocato _ #	8FQ_
revocato il	8FQ_
revocato il #	8FQ_
reward	387q
rezeption	jI>5
reçu _ #	J>6h
reçu _ :	7a^3
reçu _ la	BHj3
reçu _ règlement	cHM.
reçu _ titre	BcC<
reçu _ ¤	5Ck>
reçu aprè	>Ai5
reçu au	BcC<
reçu au titre	BcC<
reçu le	L@EZ
reçu le #	L@EZ
reçu votre	aDHG
reçu votre règlement	cHM.
reçu vous	Z@a:
reçu zero	5Ck>
reçu zero ¤	5Ck>
reçu à	7@J]
reçue	:>_M
reçue dans	<?_I
rg	4WTR
rg #	4WTR
rhône	a:@L
rhône énergie	9??i
ri	;Ai9
ri ba	=Cj5
rib	89o9
ribera	XD<[
ricalcolo	;Bi9
riceve	4BfP
riceve un	FEc>
ricevere	@HH_
riceverà	Fd<C
riceverà _ nuova	Hb?B
riceverà una	Fa>H
riceverà una nuova	Hb?B
ricevimento	7AdF
ricevimento _ presente	LN<e
ricevimento della	HK6g
ricevimento della presente	LN<e
ricevuta	"EbR
ricevuta _ erogazione	@h:7
ricevuta _ versamento	D=d=
ricevuta di	0Xm"
ricevuta di erogazione	@h:7
ricevuta di versamento	D=d=
ricevute	D_O>
ricevute _ il	D_O>
ricevuto	h6H8
ricevuto _ #	ELaB
ricevuto grazie	wI,0
ricevuto il	YEO<
ricevuto il #	ELaB
ricezione	<Ke<
richiamo	9>8l
richiedere	=Hh>
richiedere l'addebito	@JcA
richiesta	,g?Q
richiesta _ pagamento	Hi=9
richiesta di	@fCA
richiesta di pagamento	Hi=9
richiesta è	Cb5M
richiesto	<bY*
richtet	DH@a
richtet _ nach	DH@a
richtet sich	DH@a
richtet sich nach	DH@a
riconosciuto	8;fE
riconsegna	;I_L
ricordi	FHe<
ricordiamo _ il	GLa@
ricordiamo che il	GLa@
ricordo	;fB7
ricorrente	fDG1
ricorso	8WVE
ricorso _ dal	ASa;
ricorso _ la	J^I9
ricorso _ prefetto	G:NY
ricorso _ sospende	IFbB
ricorso accolto	Dp+<
ricorso non	IFbB
ricorso non sospende	IFbB
ricorso respinto	E7n4
ricovero	>JaG
rid	p#p"
rid _ attivo	>Kj6
rid _ valuta	bD;@
rid attivo	iD59
rid bancario	kA.;
rid non	>Kj6
rid non attivo	>Kj6
ridge	?=Cg
ridotta	A6PY
riduzione	;6eI
riduzione del	=>n3
rien	|[",
rien _ cette	EaHB
rien _ faire	UCX?
rien _ la	hG8A
rien _ le	9aCQ
rien _ payer	bR6;
rien _ régler	sK,<
rien _ verser	eH9>
rien ne	<_?S
rien pour	>hA8
rien pour cette	EaHB
rien pour le	CbD>
rien verser	g;><
rien à	}F*3
rien à faire	UCX?
rien à la	hG8A
rien à payer	bR6;
rien à régler	sK,<
rien à verser	eH9>
rientra	FbE=
riesgo	>:P]
rifiutata	%6v4
rifiutato	)BwE
right	S3QT
right one	F;f=
right to	@APX
rijden	==<h
rilasciata	WCS2
rilevata	;FIh
rilevata #	CGJa
rilevata _ #	AMLb
rilevato	G98h
rimandato	DLe<
rimandato _ l'addebito	DLe<
rimandato indietro	DLe<
rimandato indietro l'addebito	DLe<
rimborsa	)4vK
rimborsa solo	?GL^
rimborsabile	>@XQ
rimborsare	AJi:
rimborsato	9cKC
rimborseremo	:@m-
rimborso	Y6W<
rimborso _ fondo	BMbB
rimborso _ sua	>IcC
rimborso al	BMbB
rimborso al fondo	BMbB
rimborso alla	>IcC
rimborso alla sua	>IcC
rimborso del	k=C/
ring	C<QZ
ring _ on	=EEb
ring _ or	^M[7
ring _ with	ILk6
ring us or	^M[7
rinnova	aIGD
rinnovo	W=c/
rinnovo _ :	cM=A
rinnovo _ suo	5Do3
rinnovo automatico	ZGY7
rinnovo automatico :	cM=A
rinnovo non	AJbC
rinuncia	7j<9
rinuncia al	7m3;
rinunciamo	:s2-
rinunciamo _ di	@f9?
rinunciamo all'incasso	@f9?
rinunciamo all'incasso di	@f9?
rinunciare	K:YV
rioolheff	N9<l
ripam	b?H;
riparazione _ garanzia	[WD8
riparazione fuori	?K^J
riparazione fuori garanzia	?K^J
riparazione in	bZ89
riparazione in garanzia	bZ89
riparto	1=An
ripresentato	aGK@
riscaldamento	7<6o
riscatto	a?:G
rischio	EC9e
riscontro _ #	JLd<
riscossione	@AUS
rise	=FGe
riservata	;CaO
risico	@4j>
risico #	;B[K
risico _ ¤	KFk/
risico van	OIZ@
risico van ¤	OIZ@
risk	DICa
risolto	JJ=c
risparmia	7HcK
risparmia #	>NXT
risparmia # ¤	>NXT
risparmia _ ¤	>NXT
risulta	@*Nd
risulta _ alla	;HLZ
risulta _ pagata	<B^Q
risulta _ saldata	^C;a
risulta _ suo	?HaM
risulta ancora	?>VW
risulta già	SE>]
risulta non	;Ah?
risulta pagato	:Gg:
risultano	CB2m
risultava	<I_L
ritardo	A;N]
ritardo _ #	E=c@
ritardo _ applicati	KK>_
ritardo saranno	KK>_
ritardo saranno applicati	KK>_
ritenuta	9Nm6
ritenute	9:k7
ritirata	"~G"
ritirato	a?N=
ritirato _ #	EEcE
ritiriamo	Ef>9
ritprij	W?QJ
ritprij _ #	aFS7
ritprij ¤	aFS7
ritprij ¤ #	aFS7
riuscito	G>l6
river	>=@h
rivolga	=<Bc
road	879t
rocío	D@Fb
rodrigo	=@@g
rogamo	BaKJ
rogamo _ la	L]c5
rogamo _ tenga	F[S?
rogamo haga	Ha9U
rogamo no	EaO;
rogamo no tenga	F[S?
roll	NA;a
roll #	9FJg
roll # #	:FKf
roll _ #	6AEj
roma	=CHe
roma #	@LNa
rompa	;m73
rompa _ factura	>e?=
rond	jC@=
rond #	eA:B
rond _ #	eHN5
rond de	bJO7
rond de #	bIP7
roof	<;<m
roof _ #	DDBb
roof ¤	DDBb
roof ¤ #	DDBb
room	F8Gc
room _ rout	[GX<
room tax	[GX<
room tax rout	[GX<
rosa	N5=a
rosario	>>?h
rose	FGGd
rosso	19l9
rosso _ #	19l9
round	<I@i
roussel	DCHa
rout	[GX<
rout _ master	[GX<
rout to	[GX<
rout to master	[GX<
row	>CAf
royal	B@Dc
royalti	ZAU?
rp	AEFd
rs	@<@q
rs #	A=@r
rs # for	8MJh
rs _ for	8MJh
rsa	WCY<
rt	5A=q
rt #	5ABn
rubinetto	9AHg
rubén	;AFg
rue	9?<l
rue des	ACCc
rue du	AGBc
rufen sie	@ENX
ruitschade	c?M>
ruitschade :	c?M>
ruiz	BGDb
rule	;4U_
rule #	H:_I
rum	sFK+
rum #	dLC=
rum # fr	bNM?
rum _ #	mEP0
rum _ fr	bNM?
rum cop	GG^>
rum cop #	GG^>
run	F;>h
run _ on	aKDA
run out	:HaL
rundfunkbeitrag	_Ma0
runn	>aGR
runs	[D3S
runs _ #	@MKc
runs _ the	aM;J
runs on	eN==
ruolo	@I=h
rural	=F@d
rut	=B>g
rut #	EELa
ruth	;:Bi
règle	y<?%
règle directement	lD>4
règle par	9Jg;
règlement : chèque	;KXR
règlement : prélèvement	gM>A
règlement : virement	<If>
règlement _ #	@GBc
règlement _ chèque	3CXX
règlement _ croisé	G8VQ
règlement _ le	7A<m
règlement _ par	aL=O
règlement _ prélèvement	nL7>
règlement _ virement	<If>
règlement attendu	>^AM
règlement le	=NaP
règlement par chèque	<BPW
règlement par prélèvement	eM<C
règlement à	aI>T
réception	N5XT
réception de	8?[U
réclamation	;8aM
réclamation _ dispense	KF_>
réclamation _ la	IIg6
réclamation ne	HAk/
réclamation ne dispense	KF_>
réclamation ne vous	MIa?
réclamé	4m9:
réel	?@Ee
réell	5@aI
réf	;ACe
référence	<;Fh
référence client	>Mc@
régie	<6Cj
régl	aBQ/
régl :	aBQ/
régler	<F^U
régler # ¤	CMd>
régler _ #	KNc>
régler _ cabinet	GNa@
régler _ ci	K?aJ
régler _ l'arrivée	TEX=
régler _ le	RF@^
régler _ somme	HK@b
régler _ vos	HLg;
régler _ ¤	CMd>
régler au	?Lc@
régler au cabinet	GNa@
régler celle	K?aJ
régler celle ci	K?aJ
régler cette somme	HK@a
régler par la	GJc>
régler par le	bJBA
régler par vos	HLg;
régler pour	EJ;f
régler à	MCd3
régler à l'arrivée	TEX=
réglez	3CcM
réglez la	>JWQ
réglez nous	>Ej8
réglon	UHV>
réglon _ garage	UHV>
réglon le	UHV>
réglon le garage	UHV>
réglé	Z3KJ
réglé _ #	COi8
réglé _ carte	iK9B
réglé _ cb	bIAE
réglé _ facture	ICaI
réglé _ temp	L@cB
réglé _ ¤	5Cl;
réglé cette	ICaI
réglé cette facture	ICaI
réglé directement	hK7C
réglé entre	L@cB
réglé entre temp	L@cB
réglé par	rE.:
réglé par carte	iK9B
réglé par cb	bIAE
réglé zero	5Cl;
réglé zero ¤	5Cl;
réglé à	hLR+
réglée	D4^N
réglée par	lH4;
régularisation _ charg	V]S3
régularisation de	aDD?
régularisation des	8_a7
régularisation des charg	8_a7
réjean	DBEc
réparation	Z-SO
réparation _ garantie	b3R7
réponse	=E<h
réseau	@?Be
réserve	?Dj8
réservé	;FaF
résidence	<>=i
résidence les	CEFa
résiduell	=AEf
résiliation	M4VT
résiliation anticipée	IGi9
résilier votre	MLk5
résilié	=VYG
résilié _ de	GFbF
résilié le	F;XS
résilié le #	F;XS
résilié merci	GFbF
résilié merci de	GFbF
rétractation	6mG0
rétractation enregistrée	?j6<
révoquée	8>k4
révoquée _ #	:>h:
révoquée le	:>h:
révoquée le #	:>h:
rééditée	?/jA
rôle	><9k
rôle _ #	<I>h
rückfragen	IH@]
rückgabe	4?hD
rücklastschrift	+*t6
rücklastschrift #	B>k5
rücklastschrift _ #	:6v)
rücklastschrift _ deckung	DFd<
rücklastschrift mangel	DFd<
rücklastschrift mangel deckung	DFd<
rücklastschrift vom	A<m3
rücklastschrift vom #	A<m3
rücklastschriftgebühr	&9~"
rücklastschriftgebühr _ #	;Va;
rückmeldefrist	^F<J
rückmeldung	=>aS
rückseite	L4QY
rückstand	:;0r
rückzahlung	8Dk4
s	K7;p
s #	^2HN
s _ #	>a5d
s _ a	>>aM
s _ c	FCCa
s _ p	YF;V
s a	36Ri
s l	_C2T
s n	FCCa
s n c	FCCa
s p	>>aN
s p a	>>aM
s v	aHAI
s v p	aHAI
s ¤	?D;m
s ¤ #	AE=j
s'appliquent	DMa@
s'est	G@j5
s'élève	CJAb
s'élève _ #	CJAb
s'élève à	CJAb
s'élève à #	CJAb
sa	R6@a
sa charge	gDD0
sa part	@OZP
sabato	?A:h
sabato #	CF@e
sacco	@DHc
sachen	=?@c
sachspende	+x1*
safe	@BUQ
said	9ABe
saint	45;q
sainte	D>E_
saisie administrative	cJ=C
saisir	FG=e
saison	57<o
saison #	BCId
sala	887r
salaire	b<M=
salaire paie	^J@D
salari	n8G2
salari _ mogelijk	>HaI
salari niet	>HaI
salari niet mogelijk	>HaI
salario	c<>?
salarié	[DQ=
salda	o??.
saldada	q<./
saldare	)7nA
saldare entro	HKAc
saldata	m6I3
saldate	lE5H
saldato	p:C(
saldo	^8a@
saldo _ #	,%jS
saldo _ :	2Kl9
saldo _ de	IaB@
saldo _ el	eF<?
saldo _ favor	Q7ZD
saldo _ il	GHBc
saldo _ la	aD7V
saldo _ su	L^E?
saldo _ uw	LC>[
saldo _ zero	Ri?%
saldo _ ¤	(3hI
saldo a	SJ]2
saldo a favor	R9a5
saldo a su	L^E?
saldo anterior	/0bW
saldo anterior zero	21s,
saldo chf	cF=H
saldo chf zero	cF=H
saldo con	jH>?
saldo de	=WIU
saldo della	T>a@
saldo finale	^?O8
saldo in	9EIb
saldo insuficiente	66j=
saldo nihil	aR@;
saldo ontoereikend	::k9
saldo op	A@ZX
saldo pendiente	PBa6
saldo pendiente :	2Kl9
saldo precedente	:Ci:
saldo precedente ¤	:Ci:
saldo zero	_D>L
saldo ¤	P>YJ
saldo ¤ #	41bM
saldo ¤ zero	aV=?
sale	X:1j
sale _ #	>FFd
salida	6^4]
salió	=GaV
salle	A?@f
saludo	A>Ad
salutation	@=Dc
saluti	R32d
salvatore	;:@j
salvo	MAj6
salvo _ fine	HKg6
salvo buon	HKg6
salvo buon fine	HKg6
salón	C=Ef
same _ charg	FFBa
same as	aJBN
same day charg	FFBa
samedi	@;<j
samedi #	EAAg
samen	F83q
samira	B;<f
sample	-~*"
sample bill	<q:*
san	41@n
sancion	@?_M
sancionador	<l93
sanción	BaP:
sanción _ #	FRZ>
sanción de	>FM_
sanción de #	FRZ>
sanción se	aM=I
sandra	>>?h
saneamiento	BAAc
sanita	^B[,
sanitaria	<:Ce
sanitario	V@W?
sanitario nazionale	cF8H
sankt	@A:d
sans	HgCF
sans _ :	Ja@D
sans _ ;	LK?c
sans _ avis	HD9i
sans _ comptable	JbD@
sans _ de	L7cD
sans _ ni	<D]L
sans _ veuillez	H]X>
sans autre avis	KE<e
sans effet	G]S;
sans frai	eC2T
sans intervention	iI8>
sans intervention de	iI8>
sans objet	>~<"
sans provision	??m5
sans règlement	>;^R
sans suite	<kG,
sans valeur	EeH8
sans valeur comptable	JbD@
santa	5:<m
santa _ s	?KBa
santi	D@@d
santé	;=P_
sanzione	3MOW
sanzione confermata	B3h<
sara	G<l8
saranno	<4o:
saranno applicati	KK>_
sarl	@>6i
sarr	DBHb
sarà	a0YA
sarà _ a	<H^R
sarà _ dal	UJ[8
sarà _ il	^H@O
sarà _ in	_;a1
sarà annullata	HDaG
sarà attiva	BLcA
sarà attiva dalla	BLcA
sarà ripresentato	aGK@
sarà scalato	PI^9
sarà scalato dal	PI^9
sarà trattenuta	VB]6
sat	7W8e
sat #	7>;q
satisfecho	bAI:
satisfi	fJ?>
satispay	[?QJ
saturday	HADd
saturday #	DLJa
sauer	?>Df
sauf _ franchise	?Od@
sauf la	?Od@
sauf la franchise	?Od@
save	1AXT
save #	;ENW
save _ #	8IfC
save ¤	8IfC
save ¤ #	8IfC
saved	aGa+
saved _ your	SM[;
saved card	dMC=
saved in	^KX6
saved in your	SM[;
saving	I@JY
saving account	YLW?
say	XC>T
says	7AFe
says this	@K^G
sbagliato	Af@9
scad	T?;U
scad #	UC>Q
scad # #	UC>Q
scad _ #	UC>Q
scade	5?9o
scade _ #	:C=i
scade il	:C=i
scade il #	:C=i
scadenza	]9?V
scadenza #	Q8RS
scadenza # #	^>QD
scadenza _ #	]>FK
scadenza rata	XE@L
scadenze !	GJe<
scaduta	',qE
scaduta _ #	:HLa
scaduta il	6AId
scaduta il #	:HLa
scaduto	4>^W
scalata	p1A3
scalata dal	p816
scalati	fE?8
scalati dal	cFB;
scalato	c5W/
scalato _ credito	gC:;
scalato dal	a;T1
scalato dal credito	gC:;
scale	>;8j
scaliamo	cID:
scaliamo _ carta	aIF=
scaliamo dalla	aIF=
scaliamo dalla carta	aIF=
scan	>TOV
scannen	BG<c
scartata	DUY:
scartata _ sdi	DUY:
scartata dallo	FL^<
scartata dallo sdi	FL^<
sceglie	DIk3
scelto	O?SP
scelto _ in	ZDO:
scelto l'addebito	ZDO:
scelto l'addebito in	ZDO:
schade aan	UH8a
schadenersatz	>:Ed
schadevergoed	D56l
scheck	<;j7
scheck _ nur	BBb>
scheck werden	BBb>
scheck werden nur	BBb>
schedul	j;]-
schedul #	pD64
schedul # #	fG7>
schedul # february	eIJ<
schedul _ #	m>Q1
schedul _ date	;LFg
schedul _ february	eIJ<
schedul for	iE6:
schedul for #	aJDA
schedul read	@LEc
schedul withdrawal	[BY:
schedul withdrawal #	[BY:
schedule	7>Gc
schelden	6fL.
schelden we	6fL.
scheldt	Ae;;
scheldt _ de	Ae;;
scheme	Pb;>
schijf	AAAc
schlichtungsstelle	I<>f
schlussrechnung	8-s8
schmutzwasser	HEDa
schmutzwasser #	HEDa
schmutzwasser # m	HEDa
schmutzwasser _ m	HEDa
schon	e13V
schon _ :	^K<L
schon bezahlt	fI8D
schon bezahlt :	^K<L
school	N.Ib
school bus	aHD>
school fees	U<9Z
school meal	HFf9
school trust	TDY6
schoolreisje	=]BV
schoolreken	V<=Z
schoonmaak	?;=g
schort	A9WR
schort _ betal	C:MY
schort _ betalingsverplicht	JGf9
schort de	B8TS
schort de betal	C:MY
schreiben	6V;c
schreiben _ als	IAcC
schreiben _ maschinell	MC9d
schreiben bitte	HVS?
schreiben bitte als	IAcC
schreiben vom	I]?K
schreiben wurde	LB6f
schreiben wurde maschinell	MC9d
schreinerei	B>Ee
schriftelijk	7AId
schriftelijk of	=J^H
schriftelijk te	MH@_
schriftlich	B?7i
schrijf	KIaA
schrijft de	GEa?
schrijven	r@V"
schrijven _ #	iFB9
schrijven _ af	fBR3
schrijven _ bedrag	LJ?Z
schrijven _ de	>Hi;
schrijven _ gewoon	dIB?
schrijven _ het	RK_7
schrijven _ rond	kM8G
schrijven _ vanaf	SLV<
schrijven de	lE?5
schrijven dit	QD=W
schrijven dit af	aFBD
schrijven het	eG;C
schrijven we	vBH"
schrijven we vanaf	AMaC
schrijven wij	HDe1
schrijven wij het	<NdG
schuld	=U@Y
schuld is	B]<R
schuldeiser	=>Be
schulden	^6;_
schule	SB<]
schulgeld	:8>j
schuljahr	DAAb
schäden	CD;e
schäden die	FH@a
schön	A??b
schüler	?>:h
schülerin	?@?f
schülerin :	?@?f
science	C=Bd
scolair	[JM;
scolaire	8:7p
scolarité	?BHa
scolastico	M>PV
sconto	,DaN
sconto #	DWR:
sconto # %	DWR:
sconto _ %	DWR:
sconto _ ¤	84p;
sconto zero	84p;
sconto zero ¤	84p;
scoperta	@<O_
scorso	_G;J
scout	9@Eh
scratch	BG=g
screen	=EGe
scritto	>BN_
scrivi	?@Ea
scuola	C6Ej
scuolabu	<C?i
scusiamo	FdB9
sdd	x.k"
sdd _ #	X=f.
sdd _ attivo	AKc=
sdd a	aMAB
sdd da	FHa?
sdd del	NI[>
sdd del #	NI[>
sdd il	iI>>
sdd il #	iI>>
sdd insoluto	'9{,
sdd mandato	s:-4
sdd mandato #	cJ@>
sdd non	=Ii6
sdd non attivo	AKc=
sdd respinto	4D[a
sdi	7UXJ
sdi _ considerarsi	Ha@A
sdi da	Ha@A
sdi da considerarsi	Ha@A
se _ #	5IdD
se _ a	ZA5c
se _ al	P>aF
se _ aparte	;Ie>
se _ attivato	/JpG
se _ automáticamente	oL3?
se _ cada	WN9a
se _ cargará	?OdD
se _ cargo	kI<5
se _ chequ	G;t'
se _ cobrado	ZOL@
se _ cobrará	aUG?
se _ de	qE4A
se _ del	^A=V
se _ descontará	aHF@
se _ devolucion	L?D_
se _ el	YUP<
se _ en	F>aN
se _ già	=AaK
se _ igual	FBe8
se _ l'addebito	>MJZ
se _ la	?a]3
se _ nada	GfC9
se _ non	BC;f
se _ paso	OKa?
se _ podido	BFf?
se _ reembolsará	?Lj6
se _ sin	Db<J
se _ sola	dMFB
se _ solo	jD9:
se _ un	HJ1n
se _ una	C=eB
se _ y	Ka;K
se _ ¤	hM<?
se _ è	E:aM
se adeudará	fJ@9
se adeudará en	fJ@9
se admiten	K?Ba
se anula	G=j9
se anula el	KBcA
se carga	lF77
se cargan	QJ_7
se cobra	UTa2
se cobra el	IDk4
se cobra igual	FBe8
se cobrará	d^:3
se cobrará en	bKAA
se debita	a>9Q
se debita de	T?<[
se debitará	hKD;
se debitará de	aOEE
se deja	Dg?;
se deja sin	Dg?;
se descontará	aH=R
se descontará de	aJEC
se descuenta	aBL<
se descuenta de	aFI?
se devolverá	FJh9
se emitió	Fc@@
se emitió por	FcC?
se estima	Ha^.
se exige	@R_2
se factura	J>f9
se girará	^^@9
se ha	I7^O
se ha attivato	/JpG
se ha cobrado	ZOL@
se ha già	=AaK
se ha podido	BFf?
se hace	oD99
se hace cargo	hI?6
se han	hD;?
se hará	YJO=
se hizo	Ja<L
se il	2<cL
se ingresa	FOaC
se ingresa en	FOaC
se la	G[2h
se le	hX@9
se le cargará	?OdD
se le cobrará	aUG?
se le descontará	aHF@
se lo paso	OKa?
se mantiene	E1fA
se non	<5S_
se paga	+Ax6
se paga en	5Kj@
se pagan	7Ma^
se pasa	aCM?
se pasa por	^GY0
se pasará al	YI;P
se pasará por	<CeB
se pudo	EBe;
se reclama	LZ?X
se renueva	aLBF
se resuelve	BGd=
se retiene	c=R2
se retiene de	c=R2
se retira	Ae7E
se règle	9Jf>
se règle par	9Jg;
se suspendió	BaM4
se terminant	aKM<
se terminant par	aKM<
season	.^TH
season ticket	>aa-
seat	K@Ae
sech	6?N_
sech monate	AKFa
sech teilbeträge	BMe;
sech wochen	HDAa
second	3>:v
second _ :	ILBa
second _ of	IMEa
second _ ¤	DMHa
second half	EG>h
second instalment	@G[R
second payment	BKDc
seconda	69Je
seconda rata	0>Qa
secondary	6?bI
secondo	aH;X
secretary	>=Bg
secretaría	29dS
secrétariat	DAAe
section	75Qf
section #	DGFe
secure	L@b?
security	Q=YG
security benefit	eL=A
security deposit	YJX?
sede	7>W_
see	Sy2/
see #	;jC4
see _ #	7v2+
see _ on	6>cQ
see cn	Cf=<
see cn #	Cf=<
see credit	H_H@
see you	C@Cd
seen	6CAl
seen _ #	BNMa
segreteria	57Gg
segue	27o.
seguirà	J:XY
seguito	J=XM
seguito di	M@[:
segunda	=BBk
segundo	+:Gj
segundo _ #	>H@c
segundo pago	:M<i
segundo vencimiento	>H@c
segundo vencimiento #	>H@c
seguro #	AF;g
seguro _ deceso	[KR?
seguro _ el	^AR>
seguro _ ha	?MSW
seguro _ la	UG_0
seguro a	[N@X
seguro colectivo	]JQ:
seguro cubre	M>j,
seguro cubre el	_BO?
seguro de deceso	[KR?
seguro de hogar	VN9^
seguro del	iAF1
seguro del hogar	QG^6
seguro escolar	?GFa
seguro no	52Za
seguro nos	DNa@
seguro paga	_JF=
según	:D6j
según el	B;Ag
sehr	A?<i
sehr _ herr	DF?e
sehr geehrte	EBBa
sehr geehrter	DF?e
sehr geehrter herr	DF?e
sei	>E5l
sei mesi	AG7j
sein	9;)x
seis	;D^M
seit	27Oi
seit #	>?7j
seite	89Hm
seite #	99In
seizoen	3REa
sekretariat	;;V]
selber	>>aF
selbst wir	LM@a
selbstbehalt	K:l0
selbstbeteiligung	]4X?
selbstbeteiligung _ #	6EaF
selbstbeteiligung von	6EaF
selbstbeteiligung von #	6EaF
selbstzahler	)+~"
select	;HbA
self	A=Ag
self storage	EBEb
sello	?>dG
sello o	D?e=
sem	W^E2
semana	?EN]
semester	7?Cf
semesterbeitrag	W;XB
semesterticket	AEDa
semestre	W>KM
semestre #	@JDb
semi	BJIb
sempre	[5YB
send	T5NZ
send _ anyth	bKC<
send _ cheque	aFBM
send _ money	KMAa
send _ your	JMd>
send a	eFN:
send a cheque	eIJ3
send cash	8EbU
send in	KMg9
send it by	IMa@
send no	aJ?G
send payment	cCBH
send the	@@XP
send us anyth	bKC<
senden	::fH
senior	B=@d
sensi	C@UR
sensi _ #	C@UR
sensi dell'art	C@UR
sensi dell'art #	C@UR
sent _ #	6@Oc
sent _ the	=;ZU
sent _ your	Z:RK
sent at	I?f<
sent at your	KFa?
sent this	ZH@X
sent to	aHb*
sent to the	CBaA
senza	<P[H
senza _ di	aC7]
senza commissioni	IJc:
sep	b;>E
sepa	]>]8
sepa :	aGS6
sepa _ #	YC/V
sepa _ :	:KQ[
sepa _ bitte	DEf7
sepa _ dater	BKeB
sepa _ debit	cM=B
sepa _ del	JO_=
sepa _ ein	aJEG
sepa _ hinterlegt	CEl,
sepa _ mandat	pE82
sepa _ mandate	aK>G
sepa _ vorhanden	@DNV
sepa basislastschrift	m?:4
sepa basislastschrift mandat	eFC:
sepa dd	aJ8G
sepa dd mandate	aK>G
sepa direct	cM=B
sepa direct debit	cM=B
sepa incasso	hI<8
sepa invullen	DJb>
sepa lastschrift	PAX4
sepa lastschrift ein	aJEG
sepa lastschrift mandat	gL==
sepa lastschriftmandat	>CgE
sepa lastschriftmandat vor	XKa3
sepa mandat	36Id
sepa mandat bitte	DEg5
sepa mandat hinterlegt	CEl,
sepa mandat liegt	_H[/
sepa mandat vorhanden	@DNV
sepa mandato	cCB@
sepa rum	iN<A
sepa à	BKiC
sepa à dater	BKeB
separately	44Va
sept	Te89
september #	-<:~
september # #	;EEg
september :	LMCa
september _ #	:DCi
september _ we	bJG>
septembre	?L_H
septique	CGGa
ser	X@Z;
sera	n=;L
sera _ au	^F7[
sera _ automatiquement	aM>T
sera _ de	hG>E
sera _ en	kFA4
sera _ le	gDH9
sera _ sous	IDk4
sera _ à	_=SC
sera débité	g>M3
sera débité de	fI;@
sera débité le	CLaD
sera débitée	aEN4
sera débitée de	aLED
sera pas	AbI9
sera portée	bJA@
sera portée au	bJA@
sera prélevé	XJV9
sera prélevé sur	HM_=
sera prélevée	lH@:
sera prélevée le	aKD?
sera prélevée sur	^M@O
sera remi	@BYN
sera remise	HCaA
sera représenté	^B6Y
sera représenté le	gK8B
sera résilié	B=RW
serena	B9Gb
serez	Ra=S
seront _ au	OJ=_
seront _ de	RFZ?
seront _ le	L?;^
seront débité	NH]<
seront pas	JY@T
serv	9@Ag
serve	cJ:V
servi	aDB@
servi _ solder	aDB@
servi à	aDB@
servi à solder	aDB@
servic	4=Hk
service	@/Kh
service #	?IBg
service # #	GMFa
service :	OJ@Z
service _ :	ZI=O
service _ la	=?Fa
service _ rechnung	YFQ>
service charg	3IHl
service charge	;I6k
service de	?AAh
service de la	?AFd
service du	FCaF
service enthalten	YFQ>
service enthalten rechnung	YFQ>
service recouvrement	CC:e
servicekosten :	?CaE
servicio	S0H]
servicio _ #	=EEc
servicio _ del	aF@D
servicio de	>CO_
servicio social	bEP*
servicio social del	aF@D
servir	NL_@
servizi	P.aN
servizi di	;>l8
servizi sociali	a>M8
servizio	H4Id
servizio _ nazionale	cF8H
servizio di	H?=c
servizio sanitario nazionale	cF8H
será	Z7b4
será _ de	cC7T
será _ el	:Ao9
será debitada	bMCA
será válido	8Bk=
serán	CH@d
ses	EDCa
sesión	b6b-
session	W3OJ
session #	3ACn
session _ #	AF?g
set	O0XQ
set _ #	G@Ca
set _ a	JEc?
set _ the	]>MF
set _ up	FLf8
set _ your	fE?=
set against	j;H6
set against the	^@N?
set against your	fE?=
set off	E?aL
set one	FLf8
set one up	FLf8
set up	5@[V
set up a	JEc?
settembre	R4TN
settembre _ #	[K@P
settembre _ pagato	7Jg>
settembre va	7Jg>
settembre va pagato	7Jg>
settl	|AF-
settl #	:a<F
settl _ #	:LKi
settl _ account	aI?B
settl by	r<50
settl this	jA::
settl this account	aI?B
settle	J/lA
settle _ #	CG>e
settle _ by	DJ@i
settle by	:Ci@
settle by #	FHBa
settle it	I@[Y
settle the	FEaA
settle this	HDh:
settle up	AJDc
settle with	?EbF
settlement	M@=e
settore	CCBb
setzen	==>g
seul	JC4j
seule	>DfB
seule la	I;l0
seven	BECb
sevilla	W>@X
sewer	<<O]
sewerage	2<b]
sezione	7:7l
señal	T6]9
señal _ dejó	[CO:
señal que	[CO:
señal que dejó	[CO:
señor	@BBb
señor _ :	@BBb
señora	?D@c
sf	?BAh
sf #	?BAh
sgb	=aUA
sgb v	=aUA
sgravio	8jj"
sgravio _ della	AeA;
sgravio _ residuo	F?c?
sgravio parziale	B;k8
sgravio parziale residuo	F?c?
sgravio totale	=u8)
sgravio totale della	AeA;
shall	^81_
shall _ the	CGAa
shall _ to	aL>F
shall apply	aL?C
shall apply to	aL?C
shall not	AHEa
shan't	Da?D
shar	=GAg
share	8>Oa
share :	BLaE
share _ #	FKCa
share _ remain	JN_@
share the remain	JN_@
she	=>Ah
she's	:B?c
shed	?BFc
sheet	J@Bb
sheila	N>D^
shelf	HhG7
ship	?D^I
shipp	-:aX
shipp _ zero	5<p0
shipp ¤	5<p0
shipp ¤ zero	5<p0
shire	A=<j
shire of	A>Cg
shop	:AGb
shortly	aLCL
should	8Q^F
should be	=XW?
show	?NaD
show #	F=e=
show # nacht	H>g9
show _ #	@;j;
show _ nacht	H>g9
show _ the	WJV@
show _ your	?HEa
show on	VH?Y
shown	WGc5
shown _ this	GGa>
shown _ your	ZT=N
shown below	=DcD
shown for	aP=>
shown on this	GGa>
shri	@<Bd
si	"<bc
si _ a	=FaE
si _ alla	?CaK
si _ assegni	LGe8
si _ avez	,;{=
si _ desea	>Kc?
si _ el	9Fn>
si _ esta	KF_@
si _ gli	LK@_
si _ ha	?BaI
si _ hubiera	J^R;
si _ la	<GUS
si _ le	HFaB
si _ lo	DHAa
si _ no	JLg9
si _ paga	>C]J
si _ pagó	DA8h
si _ per	IACa
si _ rinnovato	<EUU
si _ règlement	G8VQ
si _ te	IG>b
si _ êtes	1HpC
si abona	JMc>
si accettano	J8m5
si accettano assegni	LGe8
si aggiungono	IFc=
si applicano	LK?a
si el	;DaE
si elle	N@RR
si fa	WNW=
si liquida	IFn2
si liquida el	IFn2
si no	6V8g
si no paga	>C]J
si paga	+WQS
si paga a	?JaD
si paga in	:Lj8
si paga la	MO5j
si prega	GS=^
si prega di	GS=^
si può	@KWP
si ricordi	GKf7
si rinnova	aIGD
si rivolga	=<Bc
si se	EECa
si tiene	8Kk@
si tiene el	:LfI
si votre	<1[Q
si votre règlement	G8VQ
si vous	";~C
si vous avez	,;{=
si vous êtes	1HpC
si ya	.1XY
si ya pagó	DA8h
si è	:c;U
si è rinnovato	<EUU
siamo	I^=I
siamo a	9c9J
sibl	<R8c
sibl discount	C];U
sich	?=Mb
sich _ #	_JM?
sich _ den	?CI^
sich bitte	>M^I
sich der	G=c>
sich die	DGc@
sich eine	F@WR
sich künftig	GKaC
sich künftig den	GKaC
sich nach	AB=d
sich nach den	DH@a
sicherheitsleistung	Y8[?
sichtbar	>46j
sido	9b:a
sido rechazada	E@b9
sie	?IIf
sie #	BACd
sie _ #	8;U[
sie _ als	JZ=[
sie _ am	cC6R
sie _ an	C<bH
sie _ auf	ID=c
sie _ bequeme	CGa>
sie _ betrag	?QWK
sie _ bitte	8;O]
sie _ dauerauftrag	=@[K
sie _ deckung	cJB>
sie _ den	:6cI
sie _ der	V7^?
sie _ diese	L5gT
sie _ ein	DFdE
sie _ eine	GaFL
sie _ einen	_EI;
sie _ einer	HF?b
sie _ es	FH=b
sie _ für	Ya=C
sie _ gezahlt	KCb>
sie _ ihnen	M_@Q
sie _ ihre	DA=b
sie _ im	fB@:
sie _ keine	^@JD
sie _ mahnung	FaQ;
sie _ nicht	vG)E
sie _ per	8GCa
sie _ rechnung	>bIH
sie _ schreiben	D[X2
sie _ sich	Q@?^
sie _ tragen	8B]R
sie _ uns	Y6>[
sie _ vertrag	NEg=
sie _ weiter	HXa8
sie _ zahlen	J?YM
sie _ zu	aC:V
sie _ zum	GK3l
sie ab	BAi2
sie ab sofort	GNaE
sie als	@Rf0
sie am	P?DW
sie am #	CA3f
sie auf	O<IV
sie bei	O:RP
sie bei der	S>RJ
sie bereit	H>h8
sie bezahlen	84Ka
sie bis	GIDa
sie bitte	:I[P
sie bitte an	INf;
sie bitte noch	JObC
sie brauchen	j=5O
sie brauchen nicht	kB7@
sie das bequeme	CGa>
sie den	6:YZ
sie den betrag	??^M
sie die	3BQ]
sie die rechnung	GIc@
sie dies schreiben	D[X2
sie diese	3VTP
sie diese mahnung	JHa>
sie diese rechnung	>ZFS
sie direkt	YBa3
sie ein	HMl4
sie einen	9C^K
sie erhalten	Rf9D
sie erhalten eine	Ma?D
sie es	E>@d
sie es bitte	G?G^
sie für	TD@S
sie für deckung	cJB>
sie haben	WH5_
sie haben im	hDB6
sie haben uns	[G@X
sie ihre	@aU7
sie ihren	@DSQ
sie in	RI=^
sie ist	]O.X
sie kostenlo	AaR7
sie können	H?q0
sie künftig	HMa>
sie mir	MN=c
sie müssen	cS;@
sie müssen nicht	eU86
sie nehmen	[>Q2
sie nehmen am	eE;?
sie nicht von	K>Ka
sie nicht zu	eH?;
sie nur	X/_F
sie selbst	9FM[
sie sich	L?ZF
sie sind	Ik=7
sie steuerlich	J=MX
sie uns	I@_I
sie uns den	GEi9
sie uns einen	cG?>
sie unsere	Dg2F
sie unsere rechnung	Kb;C
sie zahlungen	8Lg<
sie zu	8AXX
sie zu tragen	8B]R
sie über	@@=d
siehe	6e/G
siehe _ vom	C_<G
siehe neue	GcD;
siempre	V75a
siepe	FCEa
siete	_@U<
sig	D/8m
sig ra	O:?^
sign _ for	<J_K
sign up	LIaD
sign up for	<J_K
signant	DJc>
signant ce	DJc>
signature	1AIb
signer	CJeD
signez	ILaA
significa	NNAa
signor	@E<c
signora	AS;a
signé	;@Ta
signé _ #	?CAe
signé le	>@>g
signé le #	?CAe
signée	U@HU
signée _ #	_J?J
signée le	_J?J
signée le #	_J?J
sigu	W@a?
sigue	/9iO
sigue _ de	@IMZ
sigue _ pagar	B@j8
sigue pendiente	?E]M
sigue sin	B@j8
sigue sin pagar	B@j8
siguient	>AG_
siguient _ la	FKaB
siguient a	EIcB
siguient a la	FKaB
siguiente	T:XI
siguiente :	aI:S
siguiente _ #	hL@9
siguiente _ de	@Gf@
silla	CEDb
sim	WE8a
similar	KJ>c
simile	6r90
simon	IEAa
simple	?9P_
simplifiez	@EdA
simplifiez _ la	@EdA
simplifiez vous	@EdA
simplifiez vous la	@EdA
simulación	<q4.
simulación de	<q4.
sin	7iFJ
sin _ #	C?=d
sin _ :	JDaC
sin _ de	0^e3
sin _ despué	G=TV
sin _ en	4=p:
sin _ la	Cg9C
sin _ no	IK:Z
sin _ por	bd30
sin _ se	D@_N
sin abonar	F>aH
sin aviso	C;XU
sin cargo	4k/T
sin compromiso	KeD9
sin coste	MXU7
sin domiciliar	B6o7
sin efecto	;z;+
sin efecto la	Dh>9
sin la	H<?f
sin necesidad	GFf:
sin necesidad de	GFf:
sin pagar	.(fS
sin que	[GQ;
sin validez	B^T4
sin valor	Gr7*
sin valor de	N_@I
since	D=Hb
since #	:HBj
since _ bill	GJc>
since _ last	>JEa
since _ ¤	]FR:
since admission	]HS8
since admission ¤	]HS8
since last bill	GJc>
since you	7CS[
sincerely	@<Db
sind	'PQa
sind #	C=Ga
sind _ #	IA=h
sind _ im	KLe<
sind _ von	F@5k
sind nicht	JXS<
sind noch	LI:e
sind wir	A9K^
sind zu	@C=g
sindacale	aBO8
singapur	IH@c
singer	FDFa
single	E>Da
singola	AADb
siniestro	<>cS
sinistre	:L@c
sinistro	V-GS
sinistro #	c..T
sink	==?k
sink fund	BC@f
sinon	HAAc
sint	=<@g
siphon	8@Dg
sir	FAFb
sirve	@aP:
sirve para	CbD?
sistema	;;Fi
site	<?Oc
sito	;?VW
situation	86dI
six	9;Bi
ski	cB<F
skifreizeit	<KBa
skip	97Ne
skip one	NOa@
skonto	:BWS
skonto bei	NO_@
slip	I@Bb
slip below	[I=U
slot	BECa
small	:9;o
smaltimento	EADa
smart	EFAa
smc	BFHd
smile	A>Ge
sms	D9RV
smt	BBAd
snow	?>De
so #	>CBh
so _ #	FI=h
so _ bill	?Id?
so _ can	eE:C
so _ don't	aX>@
so _ full	G@cB
so _ have	W=[:
so _ ignore	^]8=
so _ is	aQE@
so _ it	=ICd
so _ pay	:ZPM
so _ payment	WaA=
so _ sie	8Xb7
so _ subscription	K]M<
so _ the	YE@P
so _ us	MOb?
so _ wir	N@b?
so _ year's	GXX?
so _ you	=Kl9
so _ your	bL=B
so _ ¤	;aPI
so call	GNaC
so could	AJq2
so could you	AKm6
so don't	:[9a
so far	@??f
so i	IHBa
so lesen	Da@@
so lesen sie	Da@@
so no	]a?8
so no payment	WaA=
so please do	VM[8
so please don't	]YA@
so please ignore	^]8=
so please pay	=IWR
so that	TF]<
so the	4Zk/
so the full	G@cB
so there's	TVR@
so this	N]X7
so this is	[GP;
so this year's	GXX?
so verhindern	>AaB
so verhindern sie	>AaB
so we	>CVS
so we'll	aA9O
so we're	bC??
so you	i:S+
so you can	eE;@
so you have	W=a7
so your	D[X?
so ¤	KK@b
so ¤ #	KK@b
sobald	3:r-
sobre	:<[O
soccorso	E?Cc
social	Z,KO
social :	4=aT
social _ #	5=fH
social _ ayuntamiento	aF@D
social _ benefit	eL=A
social del	aF@D
social del ayuntamiento	aF@D
social el	g?6=
social paga	MJa5
social security	PIY;
social security benefit	eL=A
sociale	W-VL
sociale #	=FDb
sociale _ :	1At.
sociale applicato	_MH<
sociale il	=Gh8
sociale è	ZG@T
sociali	]8LH
society	7QL^
society _ pay	BOaJ
society to	BOaJ
society to pay	BOaJ
società	dD6E
socio #	98Cj
socio :	E8P]
socio : el	WBV>
socio _ de	B^X8
socio _ el	WBV>
socio _ honor	DaB?
socio _ quota	]X<B
socio con	@FaF
socio de	DaB?
socio de honor	DaB?
socio onorario	>j:6
socio sin	E:dB
sociétaire	E>H_
société	R;Ja
sofa	@EIb
sofern	DGi<
sofern der	JFc@
sofort	:'m@
sofort fällig	B/eD
sofort selbst	GNaE
soggiorno _ carico	[GR:
soggiorno a	[GR:
soggiorno a carico	[GR:
soglia	Cb>J
soin	89Xa
soir	>BDe
soit	;K9k
soit #	>Q;e
soit # ¤	CR?_
soit _ #	ALGe
soit _ ¤	CR?_
sol	GJBa
sola	cR>>
solange	BA@f
sold	4aSH
sold _ #	>cCA
solde	OUP=
solde _ #	7]CU
solde _ :	2,r7
solde _ immédiatement	J=b?
solde _ le	@:Bf
solde _ payer	]:BM
solde _ régler	JMd9
solde _ votre	L?f0
solde _ ¤	c8?S
solde _ à	5J>j
solde antérieur	-%fa
solde antérieur :	2,r7
solde de #	9_OE
solde de votre	iL<>
solde devient	LDa?
solde dû	a55T
solde en	=8YY
solde exigible	:.jE
solde nul	kE35
solde à	A2n;
solde à payer	]:BM
solde à régler	JMd9
solde à votre	6?q6
solder	aDB@
solder cette	aDB@
soldé	g5L9
soldé par	i987
soldée	oL@*
soldée par	mT7+
soler	BAHc
solfège	?Jb@
soli	G_@D
soli _ doganali	G_@D
soli fini	G_@D
soli fini doganali	G_@D
solicitada	79aR
solicitar	QDd6
solicitar _ reembolso	GIaD
solicitar el	FHa?
solicitar el reembolso	GIaD
solicitor	8?Bd
solicitud	=Hk/
solicitud de	BNc5
solidaritätszuschlag	B>De
solito	cD=G
sollecito	/D>l
sollecito _ #	D@;g
sollten	C7VT
sollten _ bereit	H>h8
sollten _ den	ICd<
sollten sie	D9_J
sollten sie bereit	H>h8
sollten sie den	ICd<
solo _ efecto	BdG<
solo _ la	J=eC
solo _ parte	HM^?
solo _ socio	;Dh:
solo a	D]X>
solo a efecto	BdG<
solo come	W?a8
solo il	aM@I
solo para	:bR>
solo para socio	;Dh:
solo per	aa0<
solo se	<<eG
solo una	HM^?
solo una parte	HM^?
soluzione	N@G]
soluzione _ il	FLAb
soluzione entro	FLAb
soluzione entro il	FLAb
some	2;t.
someone	ENFa
somm	:aHI
somma	N_;P
somma _ è	GaK@
somme	[;A[
somme _ #	UM@Z
somme _ avec	cBD=
somme _ débitée	AKbE
somme _ exigible	B>QS
somme _ intervention	dI?@
somme _ le	?@9k
somme _ sur	fHB7
somme _ été	bAGB
somme a	bAGB
somme a été	bAGB
somme compensée	cBD=
somme compensée avec	cBD=
somme due	2A:m
somme est	]B@U
somme reste	CCf:
somme sans	dI?@
somme sans intervention	dI?@
somme sera débitée	AKbE
somme sur	?H_J
sommersemester	>=Ei
sommersemester #	ABFe
son	N/TV
son #	?E:h
sonderumlage	@@Cd
sono #	F:TY
sono # ¤	OGf>
sono _ ¤	OGf>
sono allegati	TG?Y
sono i	HIa>
sono state	Xh3/
sono stati	aHF=
sons	87?m
sonst	V@3a
sonst _ wir	IK>d
sont	C=P[
sont _ compri	KKe8
sont _ en	YJ?T
sont _ facturé	FHaE
sont _ le	@EO_
sont _ sous	I?d<
sont _ à	iMA6
sont exonéré	E7q.
sont pas	HEd@
sont pas compri	KKe8
sont prélevé	HJa;
sont réglé	nI;/
sont à	9EJ^
soon	7?XX
soon as	=A]M
sopra	A@VW
sorgen	aA:J
sorgen _ am	fGC7
sorgen _ für	TD@S
sorgen sie	aA:J
sorgen sie am	fGC7
sorgen sie für	TD@S
sorry	7aCU
sorry _ bill	CaE?
sorry _ the	IIbC
sorry we	@[@U
sorry we bill	CaE?
sort	M>H_
sort _ #	@CXT
sort code	>BSZ
sort code #	@CXT
sort it	DIFa
sortie _ zoo	K^@F
sortie au	G^=O
sortie au zoo	K^@F
sospende	D@_H
sospende _ pagamento	FCd;
sospende il	FCd;
sospende il pagamento	FCd;
sospensione	=?QX
sospensione delle	BBk3
sospesa	3@XX
sostituisce	@+|1
sostituisce _ fattura	L8j?
sostituisce _ n	G6j?
sostituisce _ precedente	>Ah;
sostituisce il	EDb?
sostituisce il precedente	EDb?
sostituisce la	C.w7
sostituisce la fattura	L8j?
sostituisce la n	G6j?
sostituisce la precedente	CGaC
sostituita	8x9*
sostituita _ bolletta	=fE9
sostituita _ fattura	Ak>6
sostituita _ n	FcE?
sostituita dalla	8x9*
sostituita dalla bolletta	=fE9
sostituita dalla fattura	Ak>6
sostituita dalla n	FcE?
sostitutiva	IK^;
sostituzione	3_7e
sotto	2_;X
sotto la	Ga?H
sottoscritto	:EaU
souffrance	AEaH
soumission	=Ab=
source	^;g*
source _ your	]L@G
source by	bG=A
source by your	]L@G
sous #	?7^K
sous # heur	D:9g
sous _ heur	D:9g
sous _ jour	A=aG
sous garantie	Zg)1
sous réserve	ADl2
sous total	E9Af
souscrite	@EHb
soweit	DH<c
soy	@?Bb
sozialamt	jI8:
sparen	6Co:
sparen _ sich	?Ff@
sparen sie	9Dm9
sparen sie sich	?Ff@
spart	DJd>
spazzacamino	?>Ec
special	5:^a
special assessment	8@dU
specimen	1z2'
spedita	AWY9
spedito	><[O
spedito il	?=aM
speed	BEHc
spend	F9?e
sperre	?BVR
sperren	AI<e
sperren wir	BH>c
sperrmüll	B?:g
spesa	G?TV
spesa _ carico	aJ<E
spesa a	aJ<E
spesa a carico	aJ<E
spesa non	M[R?
spesa per	6=Ua
spesa per la	FDAa
spese	OHa>
spese _ #	48q/
spese _ :	=KTU
spese _ a	M=e2
spese _ diffida	BE=c
spese _ gestione	?IVY
spese _ giustizia	YBS9
spese _ incasso	:Ik;
spese _ insoluto	@_W4
spese _ lite	a8Y=
spese _ notifica	BDBa
spese _ saldate	lF74
spese _ stato	VCX;
spese _ ¤	.Aka
spese a	bA9G
spese condominiali	XB8Z
spese del	?F@e
spese dello	VCX;
spese dello stato	VCX;
spese di	VX=O
spese di diffida	BE=c
spese di gestione	?IVY
spese di giustizia	YBS9
spese di lite	a8Y=
spese di notifica	BDBa
spese incasso	/FqD
spese incasso ¤	/FqD
spese per	3>o7
spese per insoluto	DAc>
spese straordinarie	X@Q>
spesen	,2kL
spett	@>:h
spett le	@>:h
spetta	9DEa
spital	X>>]
splatnosti	EEEa
split	BF@d
sponsor	r/K,
sponsor's	JXa=
sport	f-a1
sport _ ¤	=LbD
sportabonnement	TKT>
sportello	H@]M
spot	>JDa
spread	=HI_
spring	289u
spring term	BGCg
spurgo	OK^6
spät	73fD
spät storniert	B<J]
spätesten	3?Oa
spätesten #	KN;d
spätesten _ #	=E5p
spätesten am	>G:m
spätesten am #	@H=j
spécimen	3~H"
spécimen _ chèque	C?d>
spécimen de	C?d>
spécimen de chèque	C?d>
squad	]=BK
square	_@>H
sr	869o
sra	=5>l
srd	SgA?
srd #	a0^=
srl	X=7Z
ssa	A@?e
ssn	aADF
st	B?Fn
st #	?Od=
st # th	?Od=
st _ #	@MKa
st _ th	?Od=
st half	;LMg
st march	aMC@
st payment	@NJa
staan quitte	bW90
staat _ #	<[@P
staat _ de	WA;Z
staat _ op	LDb:
staat _ open	;;aI
staat het	GI<d
staat nog	1:ZS
staat nog open	=<aL
staat op	UBU:
staat ¤	@aBD
staat ¤ #	@aBD
stad	;@ZW
stadt	786p
stadtkasse	I@UU
stadtwerke	>:Df
staff	d6:I
staff park	aJH:
stage	@KPW
stall	EBFa
stamp	G:Dc
stamp duty	VB?X
stampa	8g<C
stand	FIaE
stand #	3<7t
stand _ is	JNc=
stand _ receiv	jG<6
stand charge	;87i
stand order	e>u"
stand order is	JNc=
stand order receiv	jG<6
start #	AKGd
start _ the	<Mk5
start _ your	BHf<
start with	NFh.
start with the	<Mk5
start with your	BHf<
startgeld	VbS2
startgeld wird	]F[<
stata	5gR@
stata _ per	B]S8
stata addebitata	_7Q8
stata revocata	??d@
stata rifiutata	4Bl;
state	Ma/M
statement _ #	W[:F
statement _ :	?JEe
statement _ account	G>Dc
statement date	8A@r
statement date #	BKNb
statement date :	AMKe
statement is	V>RK
statement no	DgA8
statement no #	DgA8
statement of	^X9A
statement of #	g<C:
statement of account	G>Dc
stationnement	CECd
stationärer	IA@a
stato	RVc"
stato :	QQ_#
stato : annullata	Fe7H
stato : eliminata	;g5?
stato _ annullata	Fe7H
stato _ dal	XW>G
stato _ dalla	[?V:
stato _ e	Aa@U
stato _ eliminata	;g5?
stato _ il	?:bG
stato _ non	FY@U
stato _ per	DaBA
stato annullato	AbAH
stato archiviato	BaAD
stato inviato	CVX?
stato prelevato	_F?J
stato respinto	=Ej=
stato respinto dalla	=Ej=
statt	JU4b
statu	BaT?
statu :	JuZ"
statu : annulliert	Ia?I
statu : cancell	H[L:
statu : geannuleerd	Ea=D
statu : ingetrokken	G^9F
statu : revers	>f<<
statu : storniert	Hi9@
statu : void	<l48
statu _ annulliert	Ia?I
statu _ cancell	H[L:
statu _ geannuleerd	Ea=D
statu _ ingetrokken	G^9F
statu _ revers	>f<<
statu _ storniert	Hi9@
statu _ void	<l48
statut	UUa)
statut :	UUa)
statut : annulé	Dk7A
statut : annulée	Ec;I
statut _ annulé	Dk7A
statut _ annulée	Ec;I
stavolta	;GcL
stay	P?MX
std	:R<[
std _ #	DW>S
std à	@V>T
std à #	DW>S
steht	14[^
steht aus	:=h=
stellen	=:T[
stellen wir	DBfA
stellplatz	ADBd
step	:E?k
sterbegeldversicherung	^IO:
sterilizzazione	d5J@
stern	B=Gd
stessa	:Kf?
stesso	B;^J
steuer	1ZKT
steuerabzug	=B]K
steuerabzug _ lohn	=B]K
steuerabzug vom	=B]K
steuerabzug vom lohn	=B]K
steueramt	7:>m
steuerlich	I=LY
steuernummer	AFMb
steuernummer #	AHMb
steuernummer # #	AHMb
steuernummer _ #	AFMb
sticker	J?@a
still	0.pK
still _ come	DI=d
still _ on	CK@e
still _ pay	6GSU
still _ to	HIn.
still at	ZOY?
still due	K:e?
still has	IKk1
still has to	IKk1
still not	MMa?
still owing	HJ>c
still stand	D5q1
still to	4DOa
still to come	EK=c
still to pay	6GSU
stimata	<VPM
stimati	>6j7
stipendio	l5F3
stitch	:EIf
stop at	AOAd
stopgezet	,;[_
stopp	V>SE
stopp _ your	WF]3
stopp from	mG54
stopp from your	eK@<
stopp the	@LHZ
stoppen	PI?X
stopt	=HcF
stor	<=g@
storage	987r
store	Y7?Q
stornata	7oC(
stornata _ #	>f>:
stornata _ con	Md:L
stornata _ nota	Ma@N
stornata con	Ma@N
stornata con nota	Ma@N
stornata il	>f>:
stornata il #	>f>:
stornata in	>Bq<
stornata integralmente	Kd>D
stornata integralmente con	N_@N
stornato	4[Z0
stornato _ #	7fI4
stornato il	7fI4
stornato il #	7fI4
stornato la	E8gC
storneringskosten	.?_Q
storneringskosten _ #	40{"
storneringskosten ¤	B<h:
storneringskosten ¤ #	B<h:
storniert	(b^1
storniert #	EgJ+
storniert # ¤	N=fA
storniert _ #	4UPM
storniert _ ¤	N=fA
storniert am	6W)U
storniert am #	6W)U
storniert der	G>g;
stornierte	K<aH
stornierte rechnung	K<aH
storno	<sL"
storno _ #	A?i4
storno _ fattura	KaAD
storno _ rechnung	Ma9F
storno totale	Le?D
storno totale fattura	MaHA
storno zu	Ma9F
storno zu rechnung	Ma9F
stornogebühr	='~%
stornogebühr #	I6o1
stornogebühr _ #	I:j@
stornokosten	83aU
stornorechnung	Bt5/
stornorechnung _ re	HbE<
stornorechnung _ rechnung	MbAA
stornorechnung zu	Do92
stornorechnung zu re	HbE<
stornorechnung zu rechnung	MbAA
stort	Y8IU
stort het	a<[?
storten	,4t8
storten _ #	DH6l
storten tegen #	IK@_
storten voor	GK<f
storten voor #	GK<f
storten wij	KKh5
strada	D?>b
straight	bAED
straight _ us	aJJ:
straight to	aJJ:
straight to us	aJJ:
stralciato	0t-0
straordinarie	X@Q>
strata	_C;O
strata _ #	@HIa
strata levy	hG<?
strata plan	@HIa
strata plan #	@HIa
straßenreinigung	59?m
street	:=?o
stretch	IKk5
stretch to	IKk5
strictly	>?aD
strictly #	AEb?
strictly # days	AEb?
strictly _ days	AEb?
string	@CEa
strippenkaart	X1l'
strom	36El
stroom	@99i
struck	:b?N
struck off	@>Ec
struck out	?eD7
structurée	>EaW
structurée _ #	BIIe
struttura	S>d-
struttura e	=IbI
stub	>:]J
stub _ payment	E=SR
stub with	?:aF
stub with payment	E=SR
student	X@SL
student #	>B?e
student :	9I<l
student _ #	BIFc
student _ company	^JL<
student copy	^7=Y
student finance	PC?[
student loan	^JL<
student loan company	^JL<
student whose	GOc=
studente	bGS/
studentnummer	@?Db
studi	O;PV
studiedag	HAIa
studierendensekretariat	A@Fc
studierendenwerk	B@Gd
studio	NW4V
studio con	aI@U
studio legale	DCIa
stuk	FHa?
stunde	.9n5
stunden	/aQB
stunden _ abgesagt	HEd:
stunden vorher	HEd:
stunden vorher abgesagt	HEd:
stundung	9;n8
stuur	7>VQ
stuur _ kopie	FIc@
stuur een	FIc@
stuur een kopie	FIc@
stuur het	CHq,
stuur je	INc>
stuurt	?@bH
style	DA:f
stérilisation	aE?[
stück	HAHa
su _ #	/k]@
su _ ;	AMaG
su _ a	eBEE
su _ abone	?=j;
su _ anterior	<GCb
su _ atenderá	gE9@
su _ bancaria	]G9W
su _ con	E>ZM
su _ corriente	eN>H
su _ cubre	[BS>
su _ de	b3QB
su _ del	;Cq.
su _ di	wH"R
su _ en	YAY?
su _ es	XI=S
su _ este	cF@@
su _ fija	U@[>
su _ fue	@Ja[
su _ gracia	VCZ1
su _ ha	4LdG
su _ habitual	fH@9
su _ junto	_M@T
su _ la	^LV5
su _ le	AJbE
su _ no	BWa0
su _ nos	9EKa
su _ para	GEd<
su _ periódica	bDF7
su _ por	Md8=
su _ quedó	;IaU
su _ se	WE<]
su _ sin	d>F0
su _ veterinario	NIa<
su _ y	NMa2
su _ ya	RF[=
su archivo	B[S:
su aseguradora	Q=OT
su banco	S2PS
su banco ;	BMaG
su banco el	/Aa^
su banco ha	7G[Q
su banco no	]6d1
su banco nos	9EKa
su caja	aNJA
su cargo	,4Le
su carta	UXS)
su carta #	<[d,
su carta di	zI#K
su compañía	[CU0
su compañía de	_GI:
su comunidad	bJ?E
su consumo	D7VP
su conto	UEQ>
su contrato	EFBb
su cuenta	c<a(
su cuenta :	]M?J
su cuenta a	eN=G
su cuenta bancaria	aN@D
su cuenta corriente	eN>H
su cuenta de	mL<3
su cuenta el	bD@I
su cuenta es	bJCA
su cuenta habitual	dHA<
su cuota	[B^2
su cuota de	WCU?
su cuota en	ANb@
su deuda	GHe?
su devolución	ZAT<
su devolución de	ZAT<
su domiciliación	GHj4
su empresa	^@X-
su empresa le	BKe;
su empresa no	ALb@
su entidad	hC6R
su entidad atenderá	aH?C
su factura	U@=]
su favor	L^E?
su fianza	cE?@
su iban	aF^3
su línea	A?ZO
su padre	hA<=
su pago en	WF?S
su pago gracia	VCZ1
su parte	_?6Q
su patrón	aGL8
su pensión	dHA>
su permiso	<I^M
su piso	DIaD
su plan	TAZ=
su plan veterinario	NIa<
su póliza	M7]B
su recibo y	GJaF
su recurso	D]P9
su recurso y	FRZ>
su saldo	W?IT
su saldo a	aAS:
su seguro	J5fB
su seguro cubre	[BS>
su seguro de	<LUa
su seguro del	QG^6
su suscripción	VM@Z
su suscripción se	WN>W
su tarjeta :	^MV7
su tarjeta el	KG7a
su tarjeta ha	CAd9
su totalidad	8fK:
su transferencia	T?a(
su transferencia periódica	bDF7
su vencimiento	fFE3
su vencimiento la	YL]5
su visa	qH@,
sua	[.QM
sua _ a	pC.;
sua _ e	>Kk6
sua _ ha	];^.
sua _ è	9>X]
sua assicurazione	_=CM
sua banca	iBDA
sua banca e	>Kk6
sua nuora	b9T1
sub	B?Ba
subito	;:M^
subject	<;Fd
subject :	>>?f
submitt	d4BA
submitt #	=EGd
submitt _ delta	UDT>
submitt to	j8D1
submitt to delta	UDT>
subs	@9N^
subs are	GK@a
subscription	VXP=
subscription _ this	D]T=
subscription _ year	?V[=
subscription for	=^CJ
subscription renew	iLD8
subscription this	?V[=
subscription this year	?V[=
subtotaal	9@Fh
succession	D;^Q
successiva	AHe>
successivo	]I:K
sueldo	<<<g
sueldo y	>==f
suelta	17r2
suit	<CP[
suite	8aSJ
suite _ la	aK:V
suite _ votre	85m;
suite au	HC>^
suite de	Y@T<
suite de la	aK>I
suite à	7L_J
suite à votre	<;g@
suivant	a<Y;
suivra	@_DJ
sujeto	DBEa
sujeto pasivo	DBEa
sul	m.<J
sul _ #	6?=i
sul _ :	TOX>
sul _ conto	]EP>
sul _ del	bB=D
sul _ e	>FaR
sul _ iban	?HcC
sul _ il	fI==
sul _ it	fNI;
sul conto	V>VF
sul conto iban	?HcC
sul conto il	fI==
sul conto it	fNI;
sul retro	BFFa
sul sito	;BVX
sul suo	dEG?
sul suo conto	cFI<
sull'originale	IFBa
sulla	v9D+
sulla _ carta	hK7H
sulla _ inps	aG?H
sulla _ lasciata	eB9H
sulla _ non	8Co5
sulla carta	g<P-
sulla carta lasciata	eB9H
sulla pensione	h?M3
sulla pensione inps	aG?H
sulla pensione non	;Hj9
sulla sua	eM:M
sulla sua carta	eM:M
sullo	i>=7
sullo stipendio	i>=7
sum	E3R_
sum _ the	TLW@
sum _ ¤	>B3o
sum of	DH?d
sum of ¤	EIAb
suma	0<Hg
suma a	6JdF
suministro	a5BQ
summe	5R,d
summe #	=d:C
summe _ #	EJJa
summe eur	E7De
summer	;89p
summer term	JLBa
summon	ELEa
sunday	D>>i
sunday _ #	>HLf
sunny	B>Ce
sunny tour	EAGa
suo	aFHF
suo _ :	>JZL
suo _ corrente	_IK=
suo _ di	YI?V
suo _ non	>aP8
suo _ restano	@IaB
suo _ ricorrente	aLU4
suo _ ¤	@Cf<
suo bonifico	QA]@
suo bonifico ricorrente	aLU4
suo carico	A:WR
suo carico :	@K]I
suo carico ¤	@Cf<
suo conto	lDB8
suo conto corrente	_IK=
suo credito	b7R6
suo credito restano	@IaB
suo debito	aM7N
suo pagamento	aAM&
superficie	C@Ce
superior	DCq,
supersed	-Su"
supersed _ #	1"y/
supersed _ invoice	C^X;
supersed by	;x'1
supersed by invoice	Df8?
supplement	R3T[
supplement _ paid	YBO=
supplement have	YBO=
supplement have paid	YBO=
supply	4>8q
supplément	7:q9
supprimé	.r31
supprimé par	7j2=
supprimée	8r4/
sur	eO<D
sur _ #	Hh6D
sur _ avoir	cA<D
sur _ carte	VAY3
sur _ compte	Z@?V
sur _ de	U<YJ
sur _ dépôt	pF43
sur _ gouv	CLb?
sur _ mois	9AaY
sur _ n	Ah?=
sur _ paie	^J@D
sur _ pension	d;U1
sur _ portail	TL=Z
sur _ salaire	^F>M
sur _ site	?K]K
sur carte	@e;C
sur cette	8;jC
sur cette facture	8;jC
sur demande	B@aF
sur facture	]P;,
sur facture n	Ah?=
sur la	fJ*S
sur la facture	Wa@;
sur le	b=:P
sur le dépôt	hF;7
sur le portail	TL=Z
sur les	94Ya
sur notre	:Hg@
sur notre site	?KaG
sur présentation	8=cK
sur présentation de	8=cK
sur salaire	_>U4
sur salaire paie	^J@D
sur ta	fHB>
sur ta carte	fHB>
sur vos	UC8X
sur vos prochain	TG>S
sur votre	i<BD
sur votre avoir	cA<D
sur votre carte	@He9
sur votre compte	^B=S
sur votre dépôt	gL=?
sur votre pension	a=W4
sur votre prochain	RI^:
sur votre salaire	^F>M
surcharge	39Lf
surcharge _ #	CC@c
surcharge ¤	DC@b
surcharge ¤ #	DC@b
sure _ is	aKK>
sure there	aKK>
sure there is	aKK>
surgeon	>ABh
surrender	En25
surtirá	GIaH
surtirá efecto	GIaH
sus	@PZG
sus _ de	b;V5
sus _ se	?e:>
sus _ y	FIa@
sus alegacion	?eR1
sus dato	AA?f
sus derecho	bAAB
suscripción regalo	RHa/
suscripción se	WN>W
suscrito	Y@Z9
suscrito _ pac	[AX:
suscrito a	[AX:
suscrito a pac	[AX:
suspend	>8[N
suspend pas	F>UT
suspende	B>Ja
suspende _ obligación	KGbA
suspende la	KGbA
suspende la obligación	KGbA
suspendida	Fc@C
suspendió	BaM4
suspendu	=DPY
suspendue	?@i=
suspension	8?Hc
suspension de	=HbC
suspensión	<EI^
sustitución	NBb:
sustituida	=n8<
sustituida _ la	?o:3
sustituida por	?o:3
sustituida por la	?o:3
sustituye	;=y/
sustituye _ la	?=r6
sustituye a	>3u6
sustituye a la	>3u6
sustituye al	A9l9
suva	f8T-
suya :	ANaI
suya : #	ANaI
suya _ #	ANaI
sw	bJB>
sw #	bJB>
sweep	A>De
swept	=CGg
swimm	N@TS
swimm _ the	XLa>
swimm on	XLa>
swimm on the	XLa>
switch	2B[T
switch _ direct	9IZN
switch to	8I[M
switch to direct	9IZN
symptombezogene	EHKa
symptombezogene untersuchung	EHKa
syndic	L5O]
syndic _ paie	OAa8
syndic de	RD;[
syndicat	CH>b
syndicu	aBBO
system	B@<f
szf	a@M7
számla	B@Ff
sábado	6C=k
sábado #	6C=k
säumni	GEAb
säumniszuschlag	DC@c
séanc	:>8n
séanc :	EE@b
séanc : #	EE@b
séanc _ #	DD<f
séance	98cG
sécurité	7=Uc
sécurité sociale	=AW]
séjour	W9OP
séjour _ #	IKAc
séjour _ en	YGM4
séjour du	IKAc
séjour du #	IKAc
séjour pris	YGM4
séjour pris en	YGM4
sì	]=2a
sólo	6@m=
söhne	cE:I
t	1M@h
t #	J@Bc
t _ #	N>aF
t _ v	;c<F
t b	IaH=
t b v	IaH=
t m	P;ZJ
t m #	O?aC
t n	??Ei
t n v	??Ei
t w	HeD8
t w v	HeD8
ta	Q58c
ta _ enregistrée	XJa;
ta carte	aFMC
ta carte enregistrée	XJa;
tab	?FSZ
tabaccaio	AMaE
tabaccheria	DG9f
table	9C=m
taeg	C9;n
tag	T8OR
tag _ entlassung	YHP=
tag balance	VJ^<
tag bei	YHP=
tag bei entlassung	YHP=
tage	V=<a
tage _ #	@H=g
tage nach	bG=D
tage netto	3IVS
tage x	FMBa
tage x #	FMBa
tage à	EJCa
tage à #	EJCa
tagen _ erhalt	LNAa
tagen ab	WK@V
tagen nach	JNBa
tagliando	[A<Q
taglio	-:aa
taille	AA>e
taille _ haie	AA>e
take	N?F]
take _ #	gHR8
take _ from	?LL^
take _ payment	aKP?
take _ to	@EUR
take it	@GJ^
take no	?AdG
take place	=[FW
take your	FJ<f
take ¤	hGZ0
take ¤ #	hGZ0
taken	wDJ'
taken #	}7,'
taken _ #	]B:L
taken _ leav	DEaB
taken _ of	b@;I
taken _ the	;>cW
taken _ this	FAcD
taken _ your	p@;6
taken automatically	UA]3
taken from	P?CX
taken from the	BCAb
taken from your	aDHC
taken off	VNW<
taken off leav	DEaB
taken off the	=Gc@
taken off this	FAcD
taken off your	kD69
taken on	aEO>
taken on #	_E:E
taken out	gEA9
taken out of	gEA9
tale	?GRZ
tale addebito	AKcA
talk	GK?a
talk to	GK@a
taller	IL9g
taller de	Fa=K
talon	*8ZT
talon #	1A<s
talon _ dessou	GN?a
talon ci	GN?a
talon ci dessou	GN?a
tamarack	<DId
también	AE=d
tan	8=?l
tandart	<8;f
tandartspraktijk	A>Ac
tanjong	GEGb
tank	AB>g
tanneur	EJHa
tantièm	8CFl
tantièm _ #	9FGl
tap	BA@g
tard	=FHg
tard _ #	@HRX
tardar	UE<S
tardar _ #	7KEh
tardar el	0HCo
tardar el #	7KEh
tarde	=@@f
tardi	:CVY
tardío	;DRZ
targa	;>Cm
targa _ #	ABFg
tarief	B2;o
tarif	/aMG
tarifa	5X5Y
tarifa #	E=Gc
tariff	:8Al
tariffa	96aG
tariffa agevolata	GE@c
tarihi	DHGb
tarihi :	DHGb
tarihi : #	DHGb
tarihi _ #	DHGb
tarjeta #	VaK"
tarjeta # denegada	ACb<
tarjeta # operación	]9K1
tarjeta :	UDa/
tarjeta : activo	iK3J
tarjeta _ #	Z4@P
tarjeta _ :	lG5>
tarjeta _ activo	iK3J
tarjeta _ denegada	=Bg8
tarjeta _ el	:h4Y
tarjeta _ en	S8a6
tarjeta _ la	^M8^
tarjeta _ operación	]9K1
tarjeta _ pasó	>Li<
tarjeta _ sido	E@b9
tarjeta _ teléfono	FLd9
tarjeta con	aEG<
tarjeta de	;KaS
tarjeta el	UF6R
tarjeta el #	QG7V
tarjeta en	3C@m
tarjeta guardada	N7a,
tarjeta ha	CAd9
tarjeta ha sido	E@b9
tarjeta no	7HDc
tarjeta no pasó	>Li<
tarjeta o	ILr.
tarjeta o en	LMb?
tarjeta por	FLd9
tarjeta por teléfono	FLd9
tarjeta rechazada	7?XT
tarjeta regalo	aFO4
tarjeta terminación	M8Z<
tarjeta terminación #	M8Z<
tarjeta terminada	WFQ=
tarjeta terminada en	WFQ=
tarjeta visa	bFD7
tarjeta visa #	jK8;
tasa	aJ?Q
tasa :	@AI[
tasa : #	@AI[
tasa _ #	@AI[
tasa _ basura	R<YJ
tasa de	L:ZR
tasa de basura	R<YJ
tasa por	:].^
tassa	=6U_
tassazione	9e=C
tasse	b1X7
tasse universitarie	fF:;
taux	@@Ae
taux de	ECEa
tax	=DGe
tax #	D@Ea
tax _ #	FH<e
tax _ :	EC>d
tax _ be	JOaA
tax _ for	D]>M
tax _ inv	J]L?
tax _ paid	GNaA
tax _ pay	aN=N
tax _ so	YLa9
tax _ to	[GX<
tax bill	JG?^
tax code	aJ]6
tax code so	YLa9
tax invoice	3B_T
tax invoice inv	J]L?
tax payable	DJ;e
tax rout	[GX<
tax rout to	[GX<
tax ¤	EEAe
tax ¤ #	EEAe
taxe	J>Ja
taxe #	7?Gl
taxe _ #	A@Ja
taxe _ séjour	=IDc
taxe _ this	JNa>
taxe d'habitation	DEAb
taxe de	LF<c
taxe de séjour	=IDc
taxe foncière	4XKR
taxe forward	JNa>
taxe forward this	JNa>
taxe reste	GId:
taxe scolair	[JM;
taxpayer	1A?o
tb	B>?h
tb #	DCDe
td	;Y1Y
td #	;Y1Y
te _ #	aM:Q
te _ aan	:Il2
te _ afgezegd	9:i:
te _ betal	DH=d
te _ bij	8<YQ
te _ dan	WN?Z
te _ geannuleerd	D8f<
te _ het	aGCC
te _ op	F39f
te _ pasamo	cIB?
te _ tegen	;CIb
te _ vanaf	MN@^
te _ voor	;BaG
te _ zero	b^07
te _ ¤	S]M8
te betalen :	)CbJ
te betalen vóór	HI=h
te betalen zero	b^07
te betalen ¤	T_L4
te doen	aDN?
te la	aD<M
te laag	;KLa
te laat	.)s:
te laat afgezegd	9:i:
te laat dan	JN?a
te laat geannuleerd	D8f<
te laat voor	DIa@
te late	DH=d
te late betal	DH=d
te lo	?G_S
te maken	[@DR
te passen	EJb@
te rekenen	<DS[
te rekenen vanaf	MN@^
te schrijven	KGc6
te storten	65gD
te storten voor	GK<f
te veel	CDr,
te vereffenen	?8cM
te vermelden	DADa
te vervallen	>hC5
te voldoen	H;VR
te voldoen vóór	FDc?
te worden	B@Ra
tea	@D?c
teacher	EDIb
team	312v
tear	@o;3
tear _ one	Ia@C
tear _ up	CgA8
tear this	Fh<8
tear this one	Ia@C
techniek	^=;I
tegemoetkom	<aW4
tegen	L)gL
tegen #	3A3t
tegen # #	<F8m
tegen _ #	<FRa
tegen de	;@x(
tegen het	j6B:
tegengeboekt	,z1(
tegengeboekt #	9kA5
tegengeboekt # #	9kA5
tegengeboekt _ #	1t6.
tegengeboekt op	9f><
tegengeboekt op #	9f><
tegenpartij	cG>@
tego	b0i+
tego _ uw	m:83
tego van	eAK4
tego vorige	HJbA
teil	B1f@
teil den	FNaC
teil der	4Cn6
teil des	FEh7
teilbetrag	A@Bj
teilbetrag #	8MMi
teilbetrag # :	8MMi
teilbetrag :	@HEe
teilbetrag : #	@HEe
teilbetrag _ #	@HEe
teilbetrag _ :	8MMi
teilbeträge	>BOY
teilen	@DSS
teilen _ uns	IGc?
teilen sie uns	IGc?
teilgutschrift	CKl3
teilgutschrift _ #	CKl3
teilhabe	cEA<
teilkasko	a:9N
teilnahme	9BgI
teilnahme _ lastschriftverfahren	@Le9
teilnahme am	:Kk8
teilnahme am lastschriftverfahren	@Le9
teilnehmen	SLV?
teilnehmer	:?aQ
teilnehmer _ lastschriftverfahren	>Ei;
teilnehmer am	>Ei;
teilnehmer am lastschriftverfahren	>Ei;
teilweise	':qK
tejado	9@>g
tel	BHId
tel #	BHId
tel # #	BHId
tel _ #	BHId
telecom	C?Ea
telefon	:9Mc
telefonico	Q?WG
telefonisch	CB?d
telefoon	?c;J
telepas	q<28
telepeaje	JIi5
television	CB>a
tell	[?NG
tell _ in	NKaB
tell us	U@QI
telt	<HZL
teléfono	A?^O
temp	I<WX
tempo	@C@b
tempo fino	CG@c
ten	Ha1W
ten #	cG9@
ten _ op	@D=f
ten _ verstuurd	CeB<
ten days	DE=e
ten instalment	:C>g
ten laatste	296t
ten laatste op	@D=f
ten laste	Z-IS
ten laste van	^2JM
ten onrechte	:m>6
ten onrechte verstuurd	CeB<
tenancy	d=L=
tenancy deposit	f=W4
tenant	=GM^
tender	f@<;
tender :	g@=:
tendrá	GEEa
tenemo	C@f:
tenemo su	EAi3
tenerne	LaG>
tenerne conto	LaG>
tenez	BdI5
tenez _ compte	BdI5
tenez pas	BdI5
tenez pas compte	BdI5
tenga	QfP4
tenga _ cuenta	>cKD
tenga _ della	KFa@
tenga conto	:eM:
tenga conto della	KFa@
tenga en	>cKD
tenga en cuenta	>cKD
tenga la	bJJ5
tenga saldo	aB4X
tenir	@dDI
tenir _ de	BXV?
tenir compte	@dDI
tenir compte de	BXV?
tenni	BBGb
tenni club	DDHa
tenth	FJCa
tenue	aFDC
tenue _ compte	aFDC
tenue de	aFDC
tenue de compte	aFDC
tenuta	i>9Y
tenuto	>Fj4
tenuto a	AJe9
tenzij	7H[a
tenzij u	8IaU
tenía	RJU=
ter	UVS=
ter _ van	=6m3
ter info	]f;3
ter informatie	WQ7Q
ter vervang	?9m/
ter vervang van	?9m/
tercero	D;YT
teresa	A=Fg
term	K9Dc
term #	0@?x
term :	Z>V@
term : #	4CTV
term : dd	nI04
term : net	BLHb
term : strictly	AEb?
term _ #	3BQa
term _ come	aGD@
term _ dd	nI04
term _ net	BLHb
term _ strictly	AEb?
term and	HKCc
term are	IIFa
term's	iHA6
terme	CDCd
termijn	[.OR
termijn #	c;<C
termijn # van	pGC,
termijn :	@K?f
termijn _ #	aFBB
termijn _ mei	9JR^
termijn _ uiterlijk	8LFh
termijn _ van	pGC,
termijn van	_J@Q
termijnbedrag _ ¤	@K>d
termijnbedrag op	QMe7
termijnbedrag van	WG>Y
termijnbedragen	a>EK
termijnen :	?Lb@
termijnen : geef	?Lb@
termijnen _ :	eI@<
termijnen _ geef	?Lb@
termijnen _ ¤	eC;F
termijnen van	iD7D
termijnen van ¤	eC;F
termin	)1kI
termin am	FBd:
termin mehr	FKd:
termin zu	@I^G
termina	J@Ba
termina con #	aHP?
terminación	K_X6
terminación #	LaY1
terminada	ZDV9
terminada _ #	ZDV9
terminada en	ZDV9
terminada en #	ZDV9
terminado	J1_G
terminado _ #	RB6]
terminado en	aG7J
terminado en #	aG7J
terminant	^KK<
terminant _ #	^KK<
terminant par	^KK<
terminant par #	^KK<
termination	@<PU
termination charge	E@g6
termine	H2:l
termine :	:LCd
termine _ #	MJ?[
termine _ pagamento	CH=c
termine di	>B6k
termine di pagamento	CH=c
termini	==YT
terminé	:Cj7
terminée	?F[Q
terminó	89aU
terminó _ #	8=]W
terminó el	8=]W
terminó el #	8=]W
terpstra	B?Ce
terra	A8Fb
terug	1LhC
terug ?	OOd<
terug _ de	69kA
terug _ het	<Bn6
terug op	:>QX
terug van	@ChB
terug voor	HIl3
terug zodra	;@g@
terugbetal	8<NZ
teruggaaf	^>V:
teruggeboekt	/gi3
teruggedraaid	*oc%
teruggeleverd	@@aI
teruggestort	1rC"
terugvragen	JLf8
terza	=EAd
terzo	[FR8
terzo _ :	[FR8
tesoriere	4a[@
tessera	7=Eh
tesseramento	aB@W
test	7K)k
test #	F>Ea
test print	Fj=.
text	O?:d
textform	BB?b
th #	?Od=
th # th	?Od=
th _ #	,GZl
th _ it	GNaD
th _ th	?Od=
th _ usual	eMK;
th and	LOb=
th as	eMK;
th as usual	eMK;
th february #	>ILc
th january	<HEl
th january #	BKHb
th march	AKHb
th of	aHHB
th or	?Od=
th or #	?Od=
than	GBDc
than # #	FKFb
than # days	MJ>e
than # hour	GHe:
than _ days	MJ>e
than _ hour	GHe:
thank # #	9NJe
thank _ !	[E@S
thank _ #	oG<3
thank _ :	9In4
thank _ ¤	ENa?
thank for	LV8V
thank you !	?KKa
thank you :	9In4
that	J=:n
that _ #	CG>e
that _ can	KMb>
that _ have	JT>a
that _ is	UL]=
that _ remain	LKa?
that _ to	EKGa
that _ ¤	BH6j
that date	?E_I
that is	IKAc
that the	]F9Q
that we can	KMc=
that's	R>6^
that's _ #	?C@d
that's _ right	bLJ<
that's all	bLJ<
that's all right	bLJ<
that's ¤	ADBa
that's ¤ #	ADBa
the # day	GaR>
the _ !	@?UY
the _ :	=DHb
the _ above	<VMW
the _ amount	>7jE
the _ and	S;XI
the _ are	UD:Z
the _ at	5?Fl
the _ automatically	3OlG
the _ balance	XWa2
the _ below	LCi8
the _ bill	<=cI
the _ by	CHAh
the _ cancel	XMa;
the _ card	aKEE
the _ charg	@^BM
the _ charge	;XaE
the _ child	EBaB
the _ clean	aIX5
the _ clear	AACc
the _ come	O>QT
the _ cost	X9NQ
the _ council	eFU3
the _ court	DJCa
the _ days	Ab@I
the _ debit	<FWT
the _ did	D^S:
the _ direct	jE@2
the _ door	@IKa
the _ driver's	dG@<
the _ due	a?GK
the _ each	@L]T
the _ ending	SA?Q
the _ fee	P3o3
the _ fees	FaV8
the _ filing	GZW8
the _ five	NLb?
the _ for	04Tg
the _ fund	Jd@=
the _ go	CIJa
the _ goes	DLGa
the _ half	GKFa
the _ has	d;LI
the _ have	HL>c
the _ hire	dHG:
the _ hour	DaY?
the _ in	M?La
the _ instalment	6JiB
the _ insurance	aLD@
the _ isn't	FL@c
the _ itself	K@e;
the _ just	bMG;
the _ line	CJ>b
the _ list	S?2f
the _ man	AFCd
the _ may	@GXP
the _ month's	<ObH
the _ mr	IIFa
the _ music	aEX5
the _ must	JM>f
the _ named	FLa?
the _ not	J?<f
the _ notice	HCb=
the _ number	=C5n
the _ ombudsman	ONAa
the _ once	BBaG
the _ one	G2aV
the _ online	KMcE
the _ only	:>aV
the _ part	INaD
the _ payment	aD=P
the _ plan	[Ka;
the _ please	DLcB
the _ portal	8Hh;
the _ premium	[I[;
the _ price	aNJA
the _ rate	bI<J
the _ remain	EGo0
the _ saved	SM[;
the _ sent	@=aG
the _ shall	:F;i
the _ shown	X>a=
the _ slip	]F@K
the _ so	a=a/
the _ stand	I9fC
the _ that	GMDa
the _ this	VZ?A
the _ to	=AcJ
the _ under	hD>:
the _ visit	JaD@
the _ was	XXX4
the _ way	CLf<
the _ we	aBW>
the _ will	PA2a
the _ year	]B8U
the _ you	h@AG
the _ ¤	9^@Z
the above	cBV;
the above sum	WH]=
the account	YU?M
the amount	OBf>
the amount due	^N<L
the amount is	OMc=
the amount you	aM7V
the app	?GQV
the arrear	FMc>
the association	IG=c
the attach	Nb=L
the back	>CQW
the balance	?PNY
the balance is	9DaL
the balance of	>UMW
the bank	VG7Y
the bar	:V;[
the bill	8<bN
the bin clean	YJ]9
the board	;FCg
the book	<B>k
the brace	Ba;F
the car	ZbJ5
the card	cBV7
the card ending	fLE<
the card on	SKc;
the card saved	SM[;
the card we	cFO5
the card you	aHZ.
the caretaker	DE?b
the case	L]@M
the case is	L]@M
the charg	K@c<
the check off	YLU@
the claimant	BLBa
the clean	HLe?
the club	@cC?
the committee	9Ne=
the committee has	B]?P
the company	>N_G
the content	?JKb
the cost	4GZP
the cost of	=Hd?
the council	fDV3
the council meet	VJY>
the council pays	ZOZ=
the county	f?P9
the county music	aEX5
the court	?dS@
the court may	?KVR
the cover	CLIa
the credit	e??O
the credit on	aBBG
the customer	,DmF
the cut	bES9
the damage	ESb8
the date	IGaE
the date shown	RHa7
the day before	[NX@
the debt	FEAb
the deposit	_>EL
the deposit we	WL[?
the direct debit	<FWT
the draft	@?d@
the easiest	FNc<
the easiest way	FNc<
the estate	?]PE
the exces	cH8J
the executor	>aS4
the family	>Ie?
the fee	S>@a
the fee of	IC=d
the figur	YZ@A
the final	fIQ4
the final balance	dJ=@
the financial	ECDa
the fine	]Ee0
the fine is	aL?D
the firm you	TJX>
the first instalment	>Lg<
the first of	9MHf
the first one	FMGa
the first ¤	FM@^
the form	BIe=
the form overleaf	FMb>
the full	7PaE
the full amount	>9R^
the full balance	D[c1
the funeral	?[UA
the gate	GHCb
the half	^D>I
the hall	PbA?
the handset	Jd@=
the home	^M@J
the hospital	aAR=
the house	6i:?
the invoice	;9[V
the invoice date	NM8i
the job	GfC7
the last day	MOa?
the last five	NLb?
the last month's	<ObH
the late	:RXL
the late fee	H=h9
the late filing	GZW8
the law	BJFa
the list	BCKb
the mandate	KMc=
the mandate overleaf	KMc=
the matter	?D=f
the moment	BNbC
the money	O@bC
the new	i8Q6
the next	aBJE
the night	CHBa
the number	@EQU
the office	VF=Z
the old	O@NV
the original	IId>
the other driver's	dG@<
the other ¤	:K_a
the overdue	Bb:E
the owner	@EYT
the park	H9eG
the payment	RIp-
the payment of	aNJ?
the payslip	>El0
the penalty	CNh6
the penalty charge	FZY>
the period	JKBb
the phone	?FaP
the place	H@]F
the plumber's	DDc>
the policy	IV6e
the post	?ae0
the premium	M?p.
the price	]I_:
the property	FJFa
the rate	aGP>
the rate on	]GQ;
the receipt	DDj4
the regatta	KXU=
the regatta did	KXU=
the remain	>TZH
the remain balance	HMb>
the rent	^:a=
the rental	UNa=
the repairer	^GM<
the repairer direct	^GM<
the rest	AF;j
the right	=9[P
the right one	F;f=
the right to	@FK[
the same	JO?]
the second	?D=i
the shop	BGGa
the slip	ALaE
the society	B]?K
the student	EHl3
the subscription	@Kd>
the sum	5EeD
the sum is	GKa>
the tax	GK:g
the tenant	BKaA
the third	DJBa
the time	CLaD
the toll	MAf;
the total	U?NN
the total shown	bF=D
the treasurer	DGGa
the trial	Z]D=
the tuition	?DaE
the tuition fee	FHc?
the university	aFL8
the upper	IGaA
the vehicle	ONc=
the visa	_IS:
the water	IBaF
the week	AIDd
the whole of	VTR=
the wrong	A]W6
the year	NN@[
the year #	aFGB
the yearly	YK?M
the zoo	GbC?
the ¤	KaHH
the ¤ #	KaHH
their	E<UZ
their share	6Ii?
them	L=Ca
them _ once	JNa>
them _ the	AMEa
them at	JNa>
them at once	JNa>
themselv	T@^?
then	;8Lg
then _ it	@McA
then _ of	@LDd
then claim	:Ej@
then claim it	AMc@
there	]@9Z
there _ no	@>TZ
there _ noth	YQ>P
there is	aF7X
there's _ #	BFcA
there's a	DBCd
there's no	FZ>Z
there's noth	aJEC
there's ¤	BFcA
there's ¤ #	BFcA
thereafter	I:7g
therefore	4>TZ
these	X;*l
they	KB;c
they're	>EAh
thing	_@;O
thing we	EGFa
third	V5CY
third _ payer	]BT2
third instalment	LC>a
third party	]BT2
third party payer	]BT2
this	VWZ1
this _ :	[@3e
this _ a	1VWQ
this _ an	:fDK
this _ and	OiD0
this _ are	fI:=
this _ at	bK?G
this _ been	aH?D
this _ cancel	LAbF
this _ charge	FaL9
this _ for	G9s-
this _ from	b>Q<
this _ has	TcB6
this _ have	YX>B
this _ in	j[92
this _ instead	F7RX
this _ is	X]I@
this _ my	Ed=B
this _ need	IJbE
this _ no	Gd>?
this _ notice	Bh=7
this _ now	>DTV
this _ on	;W^>
this _ payable	@Fd@
this _ please	DJn4
this _ replac	C4s-
this _ subscription	GXX?
this _ supersed	@9i<
this _ the	M5ZK
this _ through	hF?7
this _ to	L@WP
this _ up	Ia@C
this _ was	^Z6E
this _ will	cBQ:
this _ with	YVY7
this _ within	>Kh?
this _ you	8CiD
this _ your	b>d4
this _ ¤	SK=a
this account	TN<T
this account with	[HR;
this amount to	dDAG
this amount was	f9>E
this assessment	iL4I
this bill	HaY3
this bill by	HJf>
this bill cancel	LAbF
this bill has	Gh9D
this bill in	aCDC
this bill is	T_F?
this bill replac	KBbB
this bill to	:GRX
this by	@@Jd
this by #	?D7s
this charge	@aP8
this charge has	AaAF
this date	ICb>
this debt	K_?H
this document	<h>:
this doesn't	FJa@
this fee	5Nl*
this from your	YOX=
this half	WFW?
this invoice	^RV0
this invoice for	T6^<
this invoice has	YUI=
this invoice in	eQ9<
this invoice is	@gJ9
this invoice on	IfA9
this invoice replac	B9n1
this invoice supersed	A9f>
this is	>HWT
this is a	/HaR
this is not	UOS6
this is now	>DTV
this is your	@AVQ
this letter	DADc
this month	=VQV
this notice	>NYM
this notice is	XG?a
this one	NiG;
this one instead	F7RX
this one up	Ia@C
this one yourself	KJcB
this part	D<i>
this part for	D<i>
this penalty	EaM7
this placement	VJY>
this policy	@@f@
this portion	@2aM
this portion for	A1o;
this premium	[]<@
this property	]GQ;
this renewal	;a]2
this rent	YJQ@
this statement	a<^-
this statement is	a?V8
this sum	[C?R
this tariff	GHaA
this term's	aKF?
this time	T[T7
this up	GaDB
this visit	M_@D
this year's subscription	GXX?
thoma	>>Be
those	13^Q
those who	FF?b
three	NI<a
three _ of	HJAa
three busines	IMc=
three busines days	IMc=
three days	dDO9
three month	DK?c
through	l7R7
through :	QK;a
through _ #	LE;Z
through _ tax	aJ]6
through _ the	bM?@
through on	eF<A
through on the	bM?@
through payroll	WE_5
through your tax	aJ]6
thru	;BCh
thu	GIIa
thu #	GIIa
thumb	GEHa
thumb garden	GEHa
thur	;KLg
thur #	@MMa
thursday	:B;l
thursday #	AHHg
thwaite	ECIa
ti	T-JW
ticket	V?RO
ticket #	I==k
ticket _ #	2m*=
ticket _ carico	4EdA
ticket _ per	LCf9
ticket _ à	ILd<
ticket a	4EdA
ticket a carico	4EdA
ticket da	HLd>
ticket dovuto	KZN9
ticket modérateur	<@PX
ticket modérateur à	ILd<
ticket's	YE@U
tidwell	<8=h
tiempo	CE=e
tien	a4HT
tien _ :	?Lb@
tien _ hacer	gE:;
tien _ van	fD=;
tien keer	PI=Y
tien que	]:Z5
tien que hacer	gE:;
tien termijnen	aAU-
tien termijnen :	?Lb@
tien termijnen van	fD=;
tienda	-?Il
tienda _ conveniencia	;IQ^
tienda de	9IO_
tienda de conveniencia	;IQ^
tiene	WL/]
tiene _ hacer	N;PW
tiene _ pagarla	?eB;
tiene _ pagarlo	Cb<M
tiene _ realizar	cC@D
tiene _ recibo	9JUZ
tiene domiciliado	<K_O
tiene domiciliado el	<Ki;
tiene el	8LeQ
tiene el recibo	:LfI
tiene que	SY4R
tiene que hacer	N;PW
tiene que pagarla	?eB;
tiene que pagarlo	Cb<M
tiene que realizar	cC@D
tienen	0CgT
tienen _ hacer	>MdE
tienen que	2Gp=
tienen que hacer	>MdE
tienrittenkaart	a;a-
tier	V6c5
tier _ :	ZDT?
tier _ intégral	kE3?
tier _ refusé	>Lc>
tier garant	,DrA
tier garant :	.EnC
tier payant	a8Y)
tier payant :	kF2D
tier payant intégral	kE3?
tier payant refusé	>Lc>
tijd	=@SU
tikkie	p4P+
tikkie is	X;[9
till	;A5r
tilleul	a?6U
time	@MCc
time _ may	ILg8
time and	HKa?
time of	LNaA
time on #	CLBc
time ¤ #	ZI[?
tin	CH<g
tip	.BiQ
tip _ à	BKeB
tip sepa	5FbO
tip sepa à	BKeB
tipo	/4ZV
tipo de	86d?
title	?FCc
title _ the	AJDa
titolare	:@cJ
titolo	@66l
titre	Sa>F
titre _ #	@Z=Z
titre _ dons	BcC<
titre _ nous	Ae<@
titre _ recett	Fc?@
titre _ recette	GaBA
titre d'information	X[A:
titre de	@g8H
titre de recett	Fc?@
titre de recette	GaBA
titre des	BcC<
titre des dons	BcC<
titre exécutoire	?>RT
titre n	BZ>X
titre n #	BZ>X
titulaire	Y>X@
titulaire _ compte	@Gf:
titulaire du	@Gf:
titulaire du compte	@Gf:
titular	X.KR
titular :	:=;j
titular _ la	YC[=
titular de	YC[=
titular de la	YC[=
titular del	[@:a
tl	@HLd
to #	4IIp
to # #	?LGi
to # jan	ANMc
to # january	CNNa
to # jun	<JFe
to # march	3KdD
to :	CE@k
to _ #	5DW]
to _ :	"BVc
to _ about	IFAb
to _ account	n1S/
to _ and	a;2Y
to _ bank	@NaI
to _ banker	]IR>
to _ bill	CLbC
to _ card	xCB'
to _ club	HdF;
to _ collect	eLD=
to _ collection	CIFa
to _ date	KHe:
to _ debit	aGX@
to _ dental	UDT>
to _ draft	hM@9
to _ ending	R]4D
to _ february	AKKa
to _ for	q137
to _ from	<I=f
to _ future	<NfC
to _ if	CEk6
to _ includ	HNBa
to _ invoice	cF>?
to _ jan	ANMc
to _ january	CNNa
to _ jun	<JFe
to _ march	3KdD
to _ my	>NaE
to _ next	<G_G
to _ no	aHE>
to _ of	EJDa
to _ off	cM9O
to _ on	5BS^
to _ one	ELaC
to _ paid	-GaV
to _ payment	GJk9
to _ rent	FLa?
to _ settl	?ML_
to _ tenant	AJaB
to _ the	8@]T
to _ to	UM?Z
to _ university	VH]?
to _ up	UGi4
to _ us	YGZ@
to _ used	DDa?
to _ with	1GaO
to _ your	/Ts9
to _ ¤	SZ.a
to an	DNDb
to and	HNBa
to and includ	HNBa
to avoid	BE9i
to be	Z=KQ
to be collect	eLD=
to be debit	cLB?
to be draft	hM@9
to be in	CLIa
to be paid	-GaV
to be used	DDa?
to cancel	a;e9
to cancel your	LJa?
to card	Ia7H
to card ending	Ia7H
to change	AMaC
to charge	AMc>
to check	FKGa
to clear	HIk5
to collect	2AkH
to collect your	<LfA
to collection	4Bj8
to come	@IPX
to customer	<i7<
to date	.E]S
to delta	UDT>
to delta dental	UDT>
to do	b<KG
to do a	bKE=
to enroll	GJc=
to follow	;c7B
to get	BI;g
to go	YF;R
to hand	GMc>
to have	/Fd[
to have your	>Ni:
to hold	FLDc
to hold the	INGa
to it	9<cL
to keep	BI7l
to keep your	HN@a
to late	HK=e
to master	[GX<
to master account	[GX<
to mastercard	dJE;
to mastercard #	aNG@
to medicare	aE@B
to new	Ca@B
to our	>>[R
to our solicitor	ILd9
to parent	]>a:
to patient	X5b3
to pay :	%BaX
to pay by	YGb6
to pay in	KO@a
to pay off	cM9O
to pay this	[[3X
to pay your	UKa?
to pay ¤	^;;W
to payer	9Gk7
to reach	@JST
to reach us	?JSS
to read	BcA;
to read your	BcA;
to renew	:IAh
to ring	^M[7
to ring us	^M[7
to schedule	KMa@
to secure	L@b?
to see	CBEe
to set	>Gk7
to set up	GKe:
to settle	Z8[;
to settle this	WI];
to stay	@Hf=
to switch	BNaF
to take	?LJd
to tell	IHCa
to that	KHd<
to that date	KHe:
to the card	qI=.
to the club	HdF;
to the university	VH]?
to them	@ELY
to them at	JNa>
to this	_?;N
to us and	bJA>
to us by	BKAf
to visa	aLFA
to waive	D9h;
to you for	f:=B
to you in	Aa?P
to your	s5[#
to your account	V7e0
to your bank	@NaI
to your banker	]IR>
to your card	eDL:
to ¤	JE<f
to ¤ #	JE<f
toca	5ES[
toch	A;a@
today	-2_W
today #	FGDb
today _ #	EGDb
today _ claim	@Cm4
today and	<Fg6
todo	Y9AZ
todo _ mese	cKB@
todo _ recibo	=GUY
todo el	[K8X
todo los mese	cKB@
todo los recibo	=GUY
todo pagado	gM>4
toegekend	GgJ)
toegepast	c/]*
toegezonden	CYb3
toeristenbelast	>=Ch
toernooi	A^P7
toernooi afgelast	A^P7
toeslag	:<kD
toeslagen	B@SS
toestemm	EKk7
together	_:8N
together with	gMG:
told	;H=i
told us	?J?c
toll	L.Qa
toll _ #	;F?g
toll _ ¤	bDR@
toll of	gG]/
toll of ¤	gG]/
tom the	IZY4
tom your	SM[;
tom's	_Ia0
toma	5>=n
toma de	:FBf
tomador	HX9]
tombe	?d@E
ton	<D:j
toneel	;BJg
tonelli	_9<I
tonte	_@L:
too	H:ZO
too late	aMT:
too low	@Gk5
took	^B;I
took _ #	BLNa
took _ of	aD=E
took care	aD=E
took care of	aD=E
top	X7CS
top #	5=3s
top up	7G]L
topp	aGT9
topp _ automatically	aGT9
topp up	aGT9
topp up automatically	aGT9
tornato	D6r+
tornato insoluto	H;j2
torneo	@PTO
torneo _ suspendió	DRZ<
torneo se	DRZ<
torneo se suspendió	DRZ<
tort	?a9M
tot	-EfM
tot #	4;9x
tot # #	DJKb
tot # januari	DHAb
tot _ #	=ABk
tot _ januari	DHAb
tot de	;9r/
tot nihil	Ae<<
totaal	8/Cp
total	?[/h
total #	<+Ap
total # #	BAHe
total # ¤	F3Cf
total :	Q7<a
total : #	Z>BS
total : ¤	FCBf
total _ #	OR.a
total _ :	0s(8
total _ by	MM;e
total _ due	ACAh
total _ la	U_A?
total _ n'avez	8hEE
total _ on	aG>F
total _ pagar	V<AX
total _ parcialmente	KGb>
total _ pay	X<DQ
total _ ¤	?Q4m
total _ à	>a<L
total a pagar	V<AX
total amount	?I@g
total amount due	FJJa
total de	Ld7K
total de la	]YE6
total due	Y>OK
total due by	MM;e
total due ¤	BI?l
total ht	B:Bf
total now	IABd
total now due	JECa
total o	KGb>
total o parcialmente	KGb>
total payable	CIDa
total pendiente	GB?g
total shown	bF=D
total sur	<dCA
total sur la	=bGG
total to	X=DR
total to pay	X<DQ
total ttc	=<Hg
total ttc #	FELa
total ttc :	DFJa
total vous	8hEE
total vous n'avez	8hEE
total zero	UZ@D
total ¤	L4<f
total ¤ #	N;?a
total à	8@Aj
totale	8e9U
totale #	=7>k
totale # ¤	I?Ad
totale :	Y<QJ
totale _ #	-dP@
totale _ cartella	FcF<
totale _ n	MaHA
totale _ pagare	a2FP
totale _ ¤	:OL]
totale accordée	Ag8<
totale bolletta	C=Ga
totale da	Z1ET
totale da pagare	a2FP
totale de	GaC?
totale della	Bg?<
totale della cartella	FcF<
totale documento	:SPQ
totale documento ¤	DWR:
totale fattura	MaHA
totale fattura n	MaHA
totale ¤	<f3>
totale ¤ #	<f3>
totalidad	7p89
totalidad _ la	:h9>
totalité	acE(
totalité _ cette	@_GF
totalité _ la	A_7V
totalité _ le	dF9G
totalité _ loyer	SFW>
totalité de	Mc2Q
totalité de cette	@_GF
totalité de la	A_7V
totalité des	aJCA
totalité du	h8H0
totalité du loyer	SFW>
totalité par	hK3A
totalité par le	dF9G
toujour	,8lJ
tour	2=:t
tous	?9;k
tout _ de	C:n0
tout _ entraîne	FD@a
tout les	DHk4
tout paiement	:Hi9
tout seul	KF?a
toute	76WZ
toute _ de	=@j7
toute demande	KDf9
toute réclamation	GH9e
town	8<Bn
town council	FBGc
tps	:;=m
tps #	CCAe
tps # %	IHEb
tps _ %	IHEb
tra	?_>T
trabajamo	@AaO
trabajo	3h;K
tracciabile	@@PT
trade	?HYT
tragen	0=hG
train	&p/:
train #	8CNk
train _ #	BGMc
train and	K@Ca
traitement	Z>>N
tramitada	;9_U
tramite	w<4,
tramite _ il	k>>7
tramite addebito	aKAH
tran	DAEd
tranche	CAGd
tranquila	lB91
tranquillo	gG?6
transaction	^>;N
transaktion	ACj0
transazione	R/]6
transazione negata	%3t:
transcurrido	A@PX
transfer	<DGe
transfer :	>NBa
transfer _ direct	NJ^;
transfer _ one	KIk3
transfer by	AN8m
transfer no	BLc@
transfer no direct	BLc@
transfer this	HIbC
transfer this one	KIk3
transfer to	>LAg
transferencia	/7Tf
transferencia ?	CLn2
transferencia _ #	7IaS
transferencia _ del	]@R4
transferencia _ el	EMAa
transferencia a	@K<e
transferencia ante	4Gl<
transferencia ante del	4Gl<
transferencia domiciliación	<Gj6
transferencia o	CM8g
transferencia periódica	Z?W,
transferencia recibo	:Ln0
transferencia sin	AJg>
transferr	9JZR
transmettez	E?e>
transmettez la	F@aB
transmi	[:Z;
transmi _ votre	[I?Q
transmi au	R<d6
transmi à	[I;V
transmi à votre	[I?Q
transport	LH<a
transport _ #	:HLi
transporte	V?EZ
tranter	AAId
tras	JId:
trascorsi	>@bC
trascorsi #	FCh9
trascorsi # giorni	FCh9
trascorsi _ giorni	?Ao1
traslado	BdC5
trasloco	CBaJ
trasporto	F5Q]
trasporto e	FEAa
tratamiento	#7m>
tratamiento de	4D6o
trattamento	ACBa
trattamento _ dati	ACBa
trattamento dei	ACBa
trattamento dei dati	ACBa
trattenuta	o4W"
trattenuta _ busta	U@X5
trattenuta _ pensione	h;O2
trattenuta dalla	f@D7
trattenuta dalla pensione	a@N8
trattenuta in	QA]1
trattenuta in busta	U@X5
trattenuta sulla	aAQ;
trattenuta sulla pensione	aAQ;
trattenuto	~./'
trattenuto _ busta	eG;@
trattenuto _ caparra	d;AA
trattenuto _ cauzione	cC@@
trattenuto _ deposito	bH=C
trattenuto _ pensione	fCA8
trattenuto dal	bH=C
trattenuto dal deposito	bH=C
trattenuto dalla	o587
trattenuto dalla caparra	d;AA
trattenuto dalla cauzione	cC@@
trattenuto in	eG;@
trattenuto in busta	eG;@
trattenuto sulla	aIF=
trattenuto sulla pensione	aIF=
travail	V=?a
travaux	1KZW
travaux _ #	:=h:
travel	Y9LQ
travel account	]JV8
travé	^A?Q
travé de	^A?Q
tre	Y:*d
tre rate	_I7U
treasurer	3X>U
treat	@^:O
treatment	aX2H
treatment _ #	e?;<
treatment estimate	IeB:
tree	>?Ad
trekken	4l98
trekken _ in	8h>;
trekken wij	8h>;
trekken wij in	8h>;
tremblay	A>Fd
trenta	NN:f
trenta giorni	NN:f
treppenhau	A;@g
tres	G=)t
tres mese	AE:g
treviño	CCFa
tri	DDGa
trial ended	HeO3
tribunal	58YX
tributaria	FEAa
tributario	AGIb
tributario :	CLLa
tributi	9=aW
tributo	A5[X
tributo _ dovuto	IAi8
tributo provinciale	?@:g
tried	/>]Y
tried _ charge	AMc>
tried to	3FaQ
tried to charge	AMc>
trim	9;;p
trimestre	?<Oc
trimestre _ #	8F?h
trimestre _ a	aF:V
trimestre de	1BaW
trinity	E@ZR
trinkwasser	@HDa
trip	CL:g
trip _ #	;KLd
trip to	XB@Q
tritt	C:W[
troi	A34s
troi _ :	EE>c
troi ans	BDaD
troi fois	RA:a
troi séanc	EE@b
troi séanc :	EE@b
troisième chèque	UHZ?
trombone	<AN[
trop	_OT-
trop _ de	[@T8
trop perçu	e0M8
trop perçu de	[@T8
trotz	:>3n
trotzdem	;=MX
trouverez	@FN[
trova	8A6l
trova in	8C8j
truck	B@Ab
trust	a34]
try	D>8h
try _ card	=NIc
try again	U?=[
try your	=KDe
tráfico	@9Ua
tránsito	7;w1
trägt	V2b8
trägt _ arbeitgeber	cF;A
trägt _ hausverwaltung	KBa5
trägt die	L7UR
trägt ihr	cF;A
trägt ihr arbeitgeber	cF;A
trésor	a=BV
trésor _ accompagné	FIa@
trésor _ ou	KO>a
trésor public	a=BV
trésor public accompagné	FIa@
trésor public ou	KO>a
trésorerie	KK@_
trésorière	@:Cc
tsa	ABGb
ttc	O,5m
ttc #	_D@G
ttc :	?ABe
ttc : #	?ABe
ttc _ #	[@;U
tu	p50T
tu _ de	>HR[
tu _ el	eMG9
tu empresa	eEB9
tu licencia	XGP>
tu peux	IL>b
tu tarjeta	nKQ%
tu visa	ZLU>
tua	X6HT
tua _ non	9Hm5
tua carta	aGT6
tua scuola	VLV8
tuesday	<EBf
tuesday #	HGIa
tuesday # january	GJLa
tuesday _ #	>KEg
tuesday _ january	GJLa
tuin	?C?g
tuin #	DFKa
tuition	a96W
tuition :	e=/E
tuition _ #	7V>d
tuition _ for	V@FU
tuition _ ¤	YG8Z
tuition fee	]Ba4
tuition is	BHFa
tun	lA>7
tun _ anderen	@LbF
tun alle	@LbF
tun alle anderen	@LbF
tuned	;B=h
tuning	<:>j
turn	?9aM
turn down	8?e@
turn on	FMaD
tus	<=u>
tussen	4=jC
tussenkomst	+7r.
tutela legale	UDX<
tutto	g3BD
tuttora	@=]U
tv	=7Ee
tv _ già	MK];
tv non	IDc?
tv è	THW9
tv è già	MK];
tva	J2Ki
tva #	BD?m
tva # %	BD?m
tva _ #	C>Gg
tva _ %	BD?m
tvq	;;<n
tvq #	FCBc
twee	B6Ak
twee keer	_KH@
twee maanden	DLAb
tweede	:/Kk
tweede termijn	:9eT
tweepersoonskamer	>:Ek
twice	8j9G
twint	p4=1
twint #	m4:4
two	34@v
two _ one	KDFa
type	iS;/
type :	lY4,
tz	EEEa
télé	;CCe
téléphone	O?;c
télépéage	XFi1
término	=CHe
tú	0=q8
u	=SO[
u #	@GYQ
u _ :	@I@c
u _ aan	ADbJ
u _ alleen	[=X<
u _ als	FDaA
u _ bedrag	GMDa
u _ betaald	HAfB
u _ betaalt	HNf9
u _ betalen	L8l6
u _ bij	9AZT
u _ dan	E<6k
u _ de	C?aH
u _ deze	RaI2
u _ dit	]X=F
u _ dus	cL;L
u _ een	<]]7
u _ eerst	ELh:
u _ en	;cI<
u _ geen	??WP
u _ gemachtigd	=Jg?
u _ het	=AeN
u _ in	BD:f
u _ laat	JN?a
u _ maakt	KJa<
u _ machtig	KIa<
u _ niet	j@.Z
u _ nog	>?aJ
u _ of	@IPU
u _ onrechte	G^G@
u _ ons	YS0W
u _ op	9BdR
u _ over	EbI=
u _ per	bM:T
u _ premie	CLk5
u _ reken	4Qg6
u _ restant	MMb>
u _ te	5Or)
u _ uw	<;L]
u _ van	5gI?
u _ via	cM@C
u _ voor	ZB?Z
u _ zelf	SE@^
u al	d@J1
u al betaald	HDdD
u apart	@Aj9
u bent	1fIA
u betaalt de	7CbM
u betaalt eerst	ELh:
u betaalt niet	SJS6
u betaalt nog	FJi6
u betaalt via	fM;E
u bezwaar maakt	KJa<
u bij	P>SM
u bij het	4JhE
u bijbetalen	MNa=
u binnen	MJaA
u dat niet	JK?a
u de premie	CLk5
u de reken	8@k7
u deze	DAbJ
u dit	BH9h
u dit bedrag	HN@a
u een	;HYU
u een machtig	@NaF
u geen	Cl@8
u geld	MNa=
u geld terug	MNa=
u hebt	G?_H
u heeft	a-=a
u heeft de	64XT
u heeft ons	fJ;?
u het	6>lE
u het niet	J@MX
u het restant	MMb>
u hoeft	gS(H
u hoeft deze	Nf2J
u hoeft niet	oI0;
u in	=R5g
u krijgt	Za6J
u krijgt deze	aDBF
u krijgt een	@]KG
u krijgt geen	I@i3
u kunt	9Va?
u kunt de	EHcA
u kunt deze	E[S9
u kunt uw	JBaD
u met	YEX=
u moet	>0P[
u moet de	J5k:
u niet te	?Wa=
u nog	>I_Q
u nog betalen	MJaC
u nog zelf	AMgB
u nu	NNa@
u ons	P4f0
u ons gemachtigd	=Jg?
u ontvangt	Uh-G
u staat	9_]<
u te	K7Dc
u te betalen	Q;YE
u te laat	JN?a
u ten	G^G@
u ten onrechte	G^G@
u terug	<ATV
u tot	MJAa
u tot #	MJAa
u uw	>ac0
u weggooien	FUW8
u wel	S?YD
u wel betalen	KDa=
u wordt	;;m4
u zelf	/?kC
u zelf aan	JIg9
u zelf de	@MPV
u ¤	];CT
u ¤ #	9FPZ
ueberweisen	a=Z8
uf #	=BKh
ufficio	960r
ufficio tributi	FCCc
uhr	FB>d
uhr _ #	AJIa
uhr im	EKHa
ui	L?Fa
ui #	L?Fa
uit	JcH=
uit _ de	NDa<
uit coulance	<m36
uit dan	GMBa
uit de	a9:V
uit dienst	=Bf=
uit handen	=9h8
uiterlijk	H>.l
uiterlijk #	6G>m
uiterlijk # #	AL:j
uiterlijk # februari	AJCe
uiterlijk # januari	DKCa
uiterlijk _ #	PH.h
uiterlijk _ februari	AJCe
uiterlijk _ januari	DKCa
uiterlijk op	?GQZ
uiterste	0>Jf
uiterste betaaldatum	1AKd
uitgevoerd	>]LD
uitsluitend	DcB=
uitsluitend _ de	DcB=
uitsluitend voor	DcB=
uitsluitend voor de	DcB=
uitstel	B?aI
uitvaart	]I=P
uitvoer	kF::
uitvoer _ #	kF::
ulrich	DFDa
ultimo	T5LO
ultimo _ utile	>JAf
ultimo giorno	6G<k
ultimo giorno utile	>JAf
um	A>=n
um _ bis	HK<e
um überweisung	IM?b
um überweisung bis	LN@b
umsatzsteuer	<=<h
umzug	GKh7
un	+BJs
un #	:B]M
un # %	:B]M
un _ !	IFj5
un _ %	:B]M
un _ :	]LK<
un _ ?	F<eB
un _ a	;Z7f
un _ agréé	@LJa
un _ de	8NLa
un _ del	LH7i
un _ di	?EKa
un _ et	Kh?:
un _ interac	FKf5
un _ ne	KMaE
un _ no	Jd>I
un _ per	GDi5
un _ y	LGDa
un abono	IBk6
un adeudo	>Ih5
un altro	Q]T4
un an	FD>d
un anno	FJBa
un avviso	HEaB
un año	DH<e
un bizum	DHg<
un bizum de	EHi7
un bonifico	5Aj>
un buraliste	?KCa
un buraliste agréé	@LJa
un chèque	aC]-
un délai	KM?a
un mes	;BDd
un mes de	BIDa
un mois	AB>i
un recargo	JJBa
un rib	FJcA
un saldo	;[8c
un saldo a	=a>[
un sms	>Gg;
un solde	=>=f
un spécimen	C?d>
un spécimen de	C?d>
un virement	YEW<
un virement interac	FKf5
un'altra	GQ];
una	(VTZ
una _ de	>ML[
una _ in	aLa8
una _ si	E;G^
una factura	En49
una fattura	Kf@6
una nuova	Ff7L
una parte	@<cF
una penale	BIbA
una spesa	HKd:
una vez	;<hD
una volta	=Fh?
unabhängig	9@K_
unabhängig davon	AD>d
unable	;:n8
unable _ collect	=Lf<
unable to	;:n8
unable to collect	=Lf<
unbedingt	FJ=d
unbedingt _ kassenzeichen	JM@a
unbedingt das	JM@a
unbedingt das kassenzeichen	JM@a
unbezahlt	2,v+
und	@4Pk
und #	N>RS
und # ¤	ALaB
und _ #	XA3a
und _ :	aA7L
und _ auf	[a8D
und _ binnen	HHaA
und _ den	:Cj?
und _ hier	F:cD
und _ ihre	<He<
und _ keine	HZ<W
und _ ohne	H<QX
und _ zahlen	>F_G
und _ zu	?AcA
und _ ¤	ALaB
und aufbewahren	JCa>
und das	HH@_
und die	V3QQ
und ist	@I_F
und ist ohne	I?WP
und machen	Cd>>
und selbstbehalt	AJaB
und teilhabe	cEA<
und wird	fK:8
und zwar	LH?d
under	ciG"
under #	[)e4
under # hour	KFbC
under # hrs	F;g;
under _ #	UTT?
under _ direct	XIT>
under _ hour	KFbC
under _ hrs	F;g;
under our	Db@>
under rule	K<aE
under rule #	K<aE
under the	a;8V
under the direct	XIT>
under your	nD95
understand	KLAa
undici	_GG?
undici rate	_GG?
une _ de	;QbC
une _ gracieuse	JS[;
une _ la	@Lj7
une _ le	aMI@
une _ ne	KDd7
une _ par	8EXP
une _ sur	>B<f
une année	aHDB
une copie	BEi5
une copie de	BEi5
une facture	@a8J
une fois le	aMI@
une fois par	8EXP
une majoration	IE<e
une majoration de	LK?b
une nouvelle	@e=C
une partie	AKl0
une question	@C<g
une question sur	@C@d
une remise	JS[;
une remise gracieuse	JS[;
une réclamation ne	KDd7
unfallgegner	_EL9
ungültig	0{P"
ungültig _ neue	FbC=
ungültig falscher	?g9:
unica	0AS_
unica soluzione	>DXV
unidad	A>@h
union	c66[
union subscription	YLU@
unique	?GJa
uniquement	=Rb?
unit	6:9v
unit #	=BDf
unit _ #	DFEf
unitario	EH@a
universal credit	aHFO
universitarie	fF:;
universiteit	SKY>
university	L7H^
university of	9A?h
universität	X?AW
unles	A;XX
unles _ by	?>d?
unles _ is	;KGf
unles _ pay	7L^V
unles the	:H@j
unles you	[JW@
unles you pay	7L^V
unmittelbar	v=-+
unmittelbar _ uns	fI=:
unmittelbar an	fJ;;
unmittelbar an uns	cL??
unmittelbar mit	dGD9
uno	DP@^
unpaid	01a]
unpaid #	>K_E
unpaid # #	>KaD
unpaid _ #	<JXQ
unpaid _ are	=@:i
unpaid after	IM:h
unpaid after #	KN>d
unpaid debit	>_AU
uns	Z:QN
uns _ #	JMc<
uns _ an	<Gc@
uns _ betrag	aCGE
uns _ die	;d7S
uns _ einziehungsauftrag	^BZ0
uns _ einzugsermächtigung	YLN?
uns _ kein	KMt,
uns _ lastschriftmandat	<GQV
uns _ vor	.BXT
uns bekannten	?LH_
uns bekannten konto	?LH_
uns den	h?](
uns den betrag	aCGE
uns die	8GKb
uns die #	CMe@
uns diese	aO?V
uns ein lastschriftmandat	DMc?
uns einen	dF=?
uns einen einziehungsauftrag	cG?>
uns ihre	FNa>
uns kein	;CNX
uns keine	aBM3
uns liegt	KMt,
uns liegt kein	KMt,
uns nicht	Y9NM
uns nicht vor	8DRT
unser	D[/]
unser honorar	^CP>
unsere	W?NR
unsere _ als	Ha>C
unsere _ ist	F>aH
unsere forderung	IM_@
unsere kostennote	_BU5
unsere praxi	VE]9
unserem	7>9m
unseren	;73n
unserer	98Ig
unserer mandantin	MLAa
unserer rechnung	LFe9
unten	::WY
unter	C>Be
unter _ der	IG9g
unter _ mandatsreferenz	aKEB
unter angabe	GG7j
unter angabe der	IG9g
unter der mandatsreferenz	aKEB
unterlagen	>bO=
unterlagen aufbewahren	H=aB
unterricht	BS=^
unterschrift	A7dA
unterschrift gültig	H=QW
untersuchung	:L?j
untersuchung _ #	AHKd
until	7<Im
until #	4E7z
until # march	FNHa
until _ #	TL@V
until _ have	DIbC
until _ is	VH=W
until _ march	FNHa
until it is	aN?J
until the	<FXT
until we	BCaL
until we have	DIbC
unverändert	G?b?
up	?FZU
up #	=AAf
up :	9Lf=
up _ #	I@PU
up _ and	EHf?
up _ autopay	CLh8
up _ her	aIB?
up _ please	FId5
up _ the	?EaQ
up _ your	?JUS
up _ ¤	=LNa
up a direct	RJb7
up automatically	aGT9
up by	>ISa
up for	;H^N
up for autopay	CLh8
up front	EFCb
up on	VE>W
up the	CE?e
up this	aAY2
up to #	<HZL
up to and	HNBa
update	=FJa
update your	=FJa
upheld	EbP1
upheld and	H[W5
upload	EKaC
upon	?C8i
upon receipt	IG@a
upper	?;R_
upper _ for	IGaA
upper left	HGAb
ur	?=Ed
uren	>X9U
urgence	DIFa
urgencia	@B6k
us	R@WM
us ;	_F=T
us _ #	DG7s
us _ claim	HM_@
us _ days	LMe;
us _ jan	CKBb
us _ no	eJB;
us _ pay	[K:V
us _ receipt	EEe;
us _ the	[:VD
us _ then	>Fo1
us _ this	aIM@
us _ you	aHa/
us and	YHZ6
us and claim	HM_@
us anyth	bKC<
us before	ILFa
us direct	jGF.
us directly	eG==
us first	>H]L
us first then	AMc@
us for	^Ib5
us if	LJf;
us on	LG9f
us or	VJa<
us the	<AWT
us to	8GIa
us when	dKA<
us when you	aOEB
us with	ILg:
us with your	LOa@
us within	NL<e
us within #	NL=d
us you	GOa@
us ¤	<H<j
us ¤ #	<H<j
usage	F=<m
usare _ polizza	SHY8
usare la	SHY8
usare la polizza	SHY8
uscita	CAEd
usd	SC<a
usd #	SC<a
use	B:^Q
use the	?HVQ
used	53nD
used #	LLBa
used _ payment	DDa?
used for	CCh8
used for payment	DDa?
used up	)Dq5
used ¤	aKO9
used ¤ #	aKO9
user	9Y<N
usi	V2g6
usi _ pagopa	BIf9
usi _ polizza	YGP9
usi il	VHY8
usi la	YGP9
usi la polizza	YGP9
using the	NM>a
uso	4^AP
uso doganale	Ge==
ust	A<<l
ust #	GEDa
ust # %	GEDa
ust _ %	GEDa
usted	O-P[
usted _ en	>HUZ
usted _ la	ADf;
usted _ recibo	@>RX
usted _ transferencia	ADj<
usted la	>Dj=
usted no	d>KE
usted puede	JL=d
ustg	?8=i
usual	jB:B
usuario	-6^W
usuario #	5DjE
utenza	W;B[
utenza _ #	AHLa
utile	9IHe
utiliser	GVa&
utiliser _ bulletin	VAV6
utiliser _ le	8gB;
utiliser le	RB[5
utiliser le bulletin	SCY7
utiliser pour	8gB;
utiliser pour le	8gB;
utilizzare	aaE(
utilizzare _ bollettino	aAD;
utilizzare _ il	=g<;
utilizzare il	^AH5
utilizzare il bollettino	aAD;
utilizzare per	=g<;
utilizzare per il	=g<;
utr	@CId
utr #	@CId
uur	3Wi=
uur _ tevoren	GDc?
uur _ ¤	U=k4
uur van	GDc?
uur van tevoren	GDc?
uur à	GD:g
uur à ¤	GD:g
uw _ :	Hh7?
uw _ administratie	GWT=
uw _ afgeboekt	o191
uw _ afgeschreven	aMBI
uw _ afschrijven	RDa1
uw _ altijd	EF>b
uw _ betaald	YGQ;
uw _ betaalt	e;O,
uw _ bij	UG<a
uw _ de	@Gj?
uw _ dus	]I@Q
uw _ eindigend	[KO@
uw _ en	@=WV
uw _ gaat	HJe>
uw _ geboekt	bIH?
uw _ geen	fK8@
uw _ gegrond	D^T8
uw _ gestorneerd	?KdD
uw _ graag	@FeE
uw _ heeft	N:b0
uw _ houdt	VI;X
uw _ is	?af0
uw _ kaart	N>?a
uw _ niet	>LaG
uw _ nog	:IRV
uw _ of	9GeD
uw _ om	?VPT
uw _ ontvangen	lK2>
uw _ overboek	a;O4
uw _ rechtstreek	[HN@
uw _ risico	D?ZL
uw _ schort	F?PV
uw _ staat	aKU:
uw _ te	S?=a
uw _ termijnbedrag	@JEa
uw _ teruggeboekt	?KdB
uw _ van	O;LV
uw _ vergoedt	/8hJ
uw _ voert	gB<8
uw _ werd	>HTV
uw _ wordt	nE2E
uw _ ¤	6NeX
uw aandeel	<FCc
uw abonnement	TH>]
uw administratie	2Yj)
uw aov	aIT:
uw bank	KBc@
uw bank gestorneerd	?KdD
uw bank heeft	6Am5
uw bank op	ALaE
uw bank teruggeboekt	?KdB
uw bank voert	gB<8
uw bankapp	BGaB
uw belastingaangifte	9j7;
uw beroep	FRa8
uw bestell	>ZEX
uw betal	P>PQ
uw betal graag	GGaF
uw betal nog	<KdD
uw betal ontvangen	lK2>
uw betal van	;Mk5
uw bezwaar	BcF2
uw bijbetal	aGFA
uw borg	hD4G
uw creditcard	[DV8
uw creditcard eindigend	[KO@
uw creditcard is	CDa@
uw deel	5EOa
uw domiciliër is	XM<^
uw domiciliër werd	>HTV
uw domiciliër wordt	jF=D
uw eigen	<TWL
uw eigen administratie	GWT=
uw eigen risico	D?ZL
uw geld	G>^L
uw hospitalisatieverzeker	SGb2
uw huisdierplan	ZGT9
uw kaart	L1c'
uw loon of	@LPW
uw machtig	a?T9
uw machtig is	]<P8
uw nieuwe	2>Ih
uw nieuwe termijnbedrag	@JEa
uw periodieke	a;O4
uw periodieke overboek	a;O4
uw poli	U8NQ
uw reken	X>QI
uw reken afschrijven	:Ji=
uw reken bij	ZI>Y
uw reken geboekt	bIH?
uw reken staat	aLE@
uw salari	aAO9
uw saldo	a<[/
uw tego	aFQ6
uw termijnbedrag	SK?a
uw teruggaaf	^>V:
uw uitker	lI7B
uw verbruik	@IDc
uw verhuurder	[EV6
uw verzeker	ZZ9H
uw verzeker is	B^?N
uw verzekeraar	OWP?
uw verzekeraar heeft	OC[?
uw verzekeraar vergoedt	;?q-
uw verzoek	CSf0
uw waarborgsom	kC5:
uw werkgever	iAK)
uw werkgever betaalt	aHL@
uw werkgever houdt	cN=J
uw woning	?@^R
uw ziekenfond	<Kg;
uw zoon	a?T/
uw zorgverzekeraar	X1LO
uw zorgverzekeraar betaalt	cABA
uw zorgverzekeraar vergoedt	@CJ]
uwe	?@Df
v	IT4Z
v #	@8Fl
v _ #	CaBC
v p	aHAI
v ¤	HeD8
v ¤ #	HeD8
va _ a	<JL_
va _ con	0Bp@
va _ el	hC8<
va _ entro	6FZM
va _ in	3IfK
va _ pagata	9MfF
va _ per	E8bO
va comunque	9J[_
va fatto	@B^H
va pagata	3aO@
va pagata con	8LlF
va pagato	0Sj>
va pagato a	?LSY
va pagato entro	EJf;
va pagato in	;KaG
va versata	4Iq6
vacacion _ #	?BHd
vacanc	Z;5a
vacant	Gh:8
vaccin	@IIa
vacuna	=ADe
vado	8>Fg
vado permanente	9BHd
vakbondscontributie	aHL>
val	_8.c
valable	<O>a
vale _ come	M?b9
vale _ devolución	UGW:
vale _ fattura	;l45
vale come	D[Y9
vale de	UGW:
vale de devolución	UGW:
vale la	9aP5
vale solo	M?b9
vale solo come	M?b9
valenza	GAaA
valenza _ ai	GAaA
valenza fiscale	GAaA
valenza fiscale ai	GAaA
valeur	5r9:
valeur _ cadastrale	?FEb
valeur _ la	HaF@
valeur comptable	JbD@
valeur locative	?FEb
valeur locative cadastrale	?FEb
valeur pour	HaF@
valeur pour la	HaF@
valid	2b-J
valid _ #	AEHb
valid _ payment	EaDA
valid for	DaDC
valid for payment	EaDA
valida	HLn(
validation	aa-4
valider	BCc;
valider dans	BCc;
validez	>^R;
valido	4ZPK
valido _ fini	GJZ?
valido _ il	Ia?D
valido ai	GJZ?
valido ai fini	GJZ?
valido per	Ha<Q
valido per il	Ia?D
validé	EG=]
valle	=:=j
valley	9;@f
valoir	aFR;
valoir sur	aFR;
valor	;i"K
valor #	=c<@
valor # ¤	=c<@
valor _ cobro	Jf9A
valor _ ¤	=c;A
valor catastral	A;Ch
valor de	Ie8D
valor de cobro	Jf9A
valore	>~="
valore _ #	9m25
valore di	bA<F
valore fiscale	J>d>
valore ¤	9m25
valore ¤ #	9m25
valt	86dP
valt _ de	<Dn-
valt _ uw	:AWR
valt buiten	5CiP
valt buiten de	<Dn-
valt onder	a=KN
valt onder uw	:AWR
valuation	<BEa
value	:l+H
value _ #	;^>K
value _ for	Ae@9
value ¤	>a>G
value ¤ #	>a>G
valuta	f-(J
valuta #	fC8=
valuta # #	dC;>
valuta _ #	i?9:
valve	4<@o
van #	8RQW
van # #	-0dV
van # april	ILf<
van # december	>:R^
van # februari	;TXI
van # januari	Da4R
van # maart	2af1
van # mei	[T=J
van # oktober	@C>e
van :	A8:h
van _ #	@SRQ
van _ :	C=k5
van _ aanslag	?8o/
van _ af	L;h2
van _ april	ILf<
van _ beheer	aC<H
van _ belastingdienst	AJcE
van _ betaalbewij	?Kg>
van _ betal	?>jA
van _ borg	fC5>
van _ buren	?Q@V
van _ creditcard	mA?6
van _ de	>9Ya
van _ december	>:R^
van _ en	>@Q_
van _ factuur	?2iE
van _ februari	;TXI
van _ gaat	aD?H
van _ gemeentelijke	>[Y6
van _ heeft	F_F@
van _ huis	<i?6
van _ huur	<aT?
van _ januari	Da4R
van _ kaart	d:<O
van _ kredietkaart	aKF?
van _ loon	a;AN
van _ maand	jC4K
van _ maart	2af1
van _ machtig	<Dj8
van _ mei	[T=J
van _ nl	aEDB
van _ nota	::iD
van _ ocmw	gC>8
van _ oktober	@C>e
van _ openstaande	KFa>
van _ oude	:@l2
van _ patiënt	AJc>
van _ poli	cADO
van _ premie	<Hh<
van _ reken	mAJ3
van _ saldo	^FM7
van _ seizoen	Fa@A
van _ staat	aB7P
van _ tegenpartij	aHBB
van _ tego	]AR?
van _ terug	>h9A
van _ tot	HHEa
van _ verzekeraar	:cR.
van _ vindt	R=e4
van _ voor	X[F8
van _ vorder	CV@W
van _ werkgever	gF3A
van _ zijn	@=WX
van _ ¤	?J9i
van betal	::O_
van contributie	DaC=
van creditcard	cI@@
van dalen	d?=A
van de	b>S@
van de auto	^IL:
van de belastingdienst	AJcE
van de borg	fC5>
van de buren	?Q@V
van de creditcard	eD;C
van de gemeentelijke	>[Y6
van de maand	eH?C
van de patiënt	AJc>
van de premie	<Hh<
van de reken	cF??
van de staat	aC:L
van de tegenpartij	aHBB
van de werkgever	cG9B
van der	;69j
van deze	EaEH
van dit	A_L?
van drinkwater	DDcA
van een	>6cI
van factuur	>b0O
van factuur #	>b0O
van het	TOa5
van het betaalbewij	?Kg>
van het huis	<i?6
van het loon	a;L9
van het ocmw	gC>8
van je	n9W#
van je creditcard	NG]>
van je reken	i<R0
van justitie	C[P9
van justitie heeft	F_F@
van nl	hE?>
van nl #	dHBB
van ons	Ej8C
van reken	aEDB
van reken nl	aEDB
van sem	ZCV<
van u	?C:g
van uw	XR=M
van uw betal	GGe<
van uw creditcard	hL:E
van uw reken	aFIC
van uw verzekeraar	<cM0
van vorige	@GbA
van vorige nota	@GbA
van ¤	>WaD
van ¤ #	>WaD
vanaf	2?dU
vanaf #	M=PT
vanaf # februari	dI:J
vanaf # januari	?N^H
vanaf _ #	AI:h
vanaf _ februari	dI:J
vanaf _ januari	?N^H
vanaf _ schrijven	<HfB
vanaf _ volgende	FKb>
vanaf de	?IUT
vanaf het	@Lg:
vanaf ¤	IL<c
vanaf ¤ #	IL<c
vandamme	A@Gd
vanno	?g>H
vanwege	C^@K
vanwege de	C^@K
vanzelf	qH<7
vanzelf _ uw	cLDC
vanzelf van	dJ@A
vanzelf van uw	cLDC
variabile	@BEa
variable _ debit	YKV<
variable direct	YKV<
variable direct debit	YKV<
vasseur	=<9k
vast	?AEf
vaste	BICb
vastgesteld	Fb?@
vastrecht	DB?c
vat	L3Oc
vat #	>@Bl
vat # %	DDDf
vat _ #	e@<B
vat _ %	DDDf
vat at	AEDi
vat at #	EIEe
vat invoice	=Ad2
vat ¤	@G@h
vat ¤ #	@G@h
vaut	:THX
vaut _ de	A@PV
vaut _ demande	L_>I
vaut _ facture	Is5-
vaut _ quittance	C8^T
vaut pas demande	L_>I
vaut pas facture	Is5-
vaut pas quittance	C8^T
vaut reconnaissance	A@PV
vaut reconnaissance de	A@PV
vd	CE8j
ve	CeA?
vecchia	9CeL
vecchio	<>Ua
vece	5i7B
vecino :	:BeK
veel	=;aP
vega	?CDd
vehicle	;8cO
vehicle :	EHCd
vehicle _ #	CEGf
vehicle _ :	TLd9
vehículo	a2MJ
vehículo _ rent	UBU<
vehículo de rent	UBU<
veicolo	7:r/
veille	=<g:
veit	<:Bj
vence	54Gk
vence #	ZI8W
vence # #	_J:P
vence _ #	=:Sa
vence el	+=Tg
vence el #	,=Ve
vencida	:D;f
vencido	++^V
vencido _ #	:<0n
vencido el	GL@a
vencimiento	_77Y
vencimiento #	^@7I
vencimiento # #	]C=G
vencimiento :	TF;Q
vencimiento : #	CG>b
vencimiento _ #	UA7Q
vencimiento la	YL[;
venció	8L[Z
vendeur	GH9f
vendredi	R@?b
vendredi #	CAAe
venerdì	W>MO
venerdì #	Z@8V
venerdì # gennaio	RI@X
venerdì _ gennaio	RI@X
vengono	S>WH
venir	EAEd
venta	??Ac
ventana	E@Ea
ventanilla	L7ZL
ventanilla o	>J_H
vente	P7;e
veranlassen	aCW2
veranlassen _ übrigen	CJg;
veranlassen alle	>Ii:
veranlassen alle übrigen	CJg;
verbale	3gL>
verbale _ #	D7aQ
verbale _ stato	BaAD
verbale archiviato	EcC<
verbale è	BaAD
verbale è stato	BaAD
verbeterde	=7i6
verbindungen	?EEc
verbleibende	<?q>
verbleibende _ #	@Cm4
verbleibende nachzahlung	?Dm2
verbleibt	XDU@
verblijfkosten	FFFa
verblijfskosten	c9:J
verbrauch	01bT
verbrauchsstelle	?:@h
verbruik	[3Z?
verde	=<VZ
verder	kB:B
vereffenen	?8cM
vereffent	aE@N
vereinbaren	GJaC
vereinbart	bAK<
vereinsbeitrag	^6@N
vereist	ADhA
verfahren	LWX<
verfahren _ eingestellt	@f?=
verfahren ist	B^>O
vergader	CB?e
vergeet	==RT
vergeet niet	EJb@
vergiss	Ef;:
vergleich	U;:_
vergo _ de	bC?A
vergo _ uw	6?La
vergo _ verzekeraar	WAS;
vergo door	J6WQ
vergo door uw	6?La
vergo door verzekeraar	WAS;
vergoed	7ChC
vergoedt	-0uC
vergoedt _ #	DFh8
vergoedt _ behandel	BEe<
vergoedt _ niet	;<RX
vergoedt de	NEaA
vergoedt deze	>Aj7
vergoedt deze behandel	BEe<
vergoedt dit	;<RX
vergoedt dit niet	;<RX
vergoedt ¤	DFh8
vergoedt ¤ #	DFh8
vergütung	XYB?
verhindern	>AaB
verhindern sie	>AaB
verhog	H>[P
verhoogde	<aW4
verhoogde tegemoetkom	<aW4
verhuisd	GJFa
verhuiz	@?YR
verhuurder	UXV(
verhuurder _ deze	c=?H
verhuurder betaald	ZHP<
verhuurder betaalt	a;N9
verhuurder betaalt deze	c=?H
verkeerde	Cm61
verkeersboete	B?fE
verklaard	FRa8
verkoopopbrengst	aHM@
verlangen	D:e?
verleend	*oM0
verlengd	X>5Z
verlopen	.?t/
verlängert	X>4Y
vermeld	4;>m
vermeld _ het	GGCa
vermeld _ uw	=FBc
vermeld bij	>F<e
vermeld van	=CAg
vermelden	:?9k
verminder	55i@
verminder energiebelast	89dD
verminderd	<]d0
verminderd _ nihil	Ae<<
verminderd tot	Ae<<
verminderd tot nihil	Ae<<
vernichten	>gH1
vernichten sie	Ib?@
vernietigd	'}1+
verona	@IId
verpflichtet	F@>d
verplicht	<EG^
verranno _ in	8I_M
verrechnen	C:WV
verrechnen _ mit	VHW?
verrechnen wir	G;[T
verrechnen wir mit	VHW?
verrechnet	p:["
verrechnet _ #	%6w/
verrechnet _ bleiben	7Dg@
verrechnet _ bleibt	b?D=
verrechnet _ ist	c>AK
verrechnet _ verbleibt	XDU@
verrechnet _ zero	dH;J
verrechnet es	b2Q0
verrechnet es bleibt	b?D=
verrechnet es ist	c>AK
verrechnet es verbleibt	XDU@
verrechnet restbetrag	dH;J
verrechnet restbetrag zero	dH;J
verrechnet und	A^N:
verrechnet werden	DHf:
verrechnung	<Cq-
verrechnung der	CKa>
verrechnung mit	CGc?
verreken	GAo*
verreken _ uw	GJd>
verreken van	IJaC
verreken van uw	IJaC
verrekend	f/p"
verrekend :	8<p0
verrekend _ de	b9R3
verrekend _ te	AIaD
verrekend _ uw	n@;@
verrekend _ ¤	=@k7
verrekend met	|9B%
verrekend met de	n>/;
verrekend met uw	n@;@
verrekend nog	AIaD
verrekend nog te	AIaD
verrekend resteert	BDbB
verrekend resteert ¤	BDbB
verrekend u	HMk4
verrekenen	E<i:
verrekenen met	DCc?
verrà	bSK2
verrà _ dal	aI@H
verrà _ il	eI<A
verrà _ in	bK?A
verrà addebitata	bJ>B
verrà addebitato	WOQ:
verrà prelevata	eH<@
verrà prelevata dal	aI@H
vers	L76d
vers _ #	L76c
vers le	N96a
vers le #	N96a
versa	a>GN
versa il	OI[>
versamento _ conservare	D=d=
versamento con	=MRY
versamento da	]:S8
versamento da conservare	D=d=
versamento non	Th;5
versand	J@OV
versandkosten	7<k8
versandkosten _ ¤	7<k8
versandkosten zero	7<k8
versandkosten zero ¤	7<k8
versandt	9aRE
versare	2L^U
versare _ #	57w4
versare _ il	E2ZM
versare al	+?x.
versare entro	C3YN
versare entro il	E2ZM
versare l'intero	>GXP
versare ¤	57t8
versare ¤ #	57t8
versata	d8CB
versate	EaJ=
versati	35h@
versato	U.a=
versato :	@OM[
versato : #	@OM[
versato _ zero	2>o@
versato il	:H;m
versato il #	:I=l
versato in	ZCX>
versato ¤	O;^4
versato ¤ #	^HL8
versato ¤ zero	2>o@
verschickt	Bj:5
verschickt bitte	Be>:
verschuldigd	FY]6
verse	[HM@
versehentlich	Dh:7
versehentlich doppelt	Ic@<
versement _ le	@DZY
versement _ votre	hG9;
versement de	[I>O
versement de votre	aM@C
versement n'est	B_?L
verser	P6e=
verser _ somme	>GaP
verser au	_I?I
verser à	6IZU
versera	gI<?
versera _ somme	dI?@
versez	EKf;
versi	9AdU
versicherer	uC-4
versicherten	<=g=
versicherten zu	?Bg9
versicherung	G5UX
versicherung _ die	cLBA
versicherung hat	aAZ5
versicherungsschein	=>>h
versicherungsschein nr	EBGa
versicherungssteuer	@F9f
versicherungsteuer	XC;S
versino	AJbA
versino entro	BKaD
verso	.8Qf
verso _ la	@==d
verspäteter	?D<f
verstraete	BCHa
verstrekt	=bF9
verstuurd	5aa7
verstuurd _ kunt	HaAB
verstuurd u	BaCJ
versäumen	FJa?
versäumen sie	FJa?
versé	Z*d:
versé #	;CWM
versé :	3>q5
versé : zero	3=n:
versé _ #	I>WN
versé _ zero	3=n:
versé par	@JfA
versé à	ODa<
versée	]:Z5
versée _ bailleur	aEBD
versée au	aEBD
versée au bailleur	aEBD
vertrag	7TLT
vertrag _ #	GH:g
vertrag _ einer	OMa@
vertrag aufgehoben	>dY3
vertrag mit	OMa@
vertrag mit einer	OMa@
vertragskonto	9@dG
vervaldag	_/LL
vervaldag #	T@^8
vervaldag _ #	2@aL
vervaldatum	H<C_
vervaldatum :	?LGb
vervaldatum : #	?LGb
vervaldatum _ #	?LGb
vervallen	"}U"
vervallen _ #	;6=o
vervallen _ hoeft	<aHN
vervallen de	??l3
vervallen u	<bCH
vervallen u hoeft	<aHN
vervalt	*ZHT
vervang	?9m/
vervang van	?9m/
vervangen	1h7E
vervangen _ factuur	Dj@6
vervangen _ nota	EbF?
vervangen door	5v9+
vervangen door factuur	Dj@6
vervangen door nota	EbF?
vervangt	2%~%
vervangt #	E9j9
vervangt # #	IKe:
vervangt # die	H9cG
vervangt _ #	:5s+
vervangt _ die	H9cG
vervangt de	A7g<
vervangt factuur	<5p/
vervangt factuur #	<5p/
verven	c9W/
vervuilingseenheden	EDHa
verwacht	@_=N
verwarnung	>AaR
verwarnung _ verwarnungsgeld	BC@b
verwarnung mit	BC@b
verwarnung mit verwarnungsgeld	BC@b
verwarnungsgeld	3IQ^
verwarnungsgeld _ #	DP7c
verwarnungsgeld ist	?Rd4
verwenden _ den	>EPX
verwenden sie	ADAb
verwendungszweck	:?>f
verwendungszweck :	>DCa
verwerkt	<Mr%
very	W@7Y
very much	aLAA
verzeker	?QUT
verzeker _ de	7Hj=
verzeker is	B^?N
verzekeraar	ZQP7
verzekeraar _ de	TDZ8
verzekeraar heeft	MB_;
verzekeraar heeft de	8Hi=
verzekeraar van	fH:A
verzekeraar van de	aHBB
verzekeraar vergoedt	;?q-
verzekerd	_2_4
verzekerde	4g8=
verzekerde :	FEAa
verzekeringen	>ABb
verzend	EW<Y
verzendkosten	/0iV
verzendkosten _ zero	14q3
verzendkosten ¤	14q3
verzendkosten ¤ zero	14q3
verzicht	>k94
verzicht auf	>k94
verzichten	7mH&
verzichten auf	@j74
verzichten wir	<gG5
verzichtet	?m52
verzilverd	W@P=
verzilverd _ te	W@P=
verzilverd nog	W@P=
verzilverd nog te	W@P=
verzoek	<Gh:
verzoek _ kwijtscheld	DO]?
verzoek om	DO]?
verzoek om kwijtscheld	DO]?
verzoeken	?E]L
verzoeken u	?E]L
verzonden	2n4C
verzonden beschouwen	ITW@
verzonnen	>i:8
verzug	AD8i
verzugszinsen	<D7k
vessel	DAFb
veterinario	I@UW
veterinary	;;Cf
vets	A>Ae
veuillez	;JL_
veuillez _ pas	JZ;Y
veuillez ne	JZ;Y
veuillez ne pas	JZ;Y
vez	@DcF
vez el	K>b8
vhi	]BY5
vi	cM3E
vi #	h<B8
via	e6KI
via _ #	0><t
via _ ?	CNf=
via _ en	HJc;
via _ link	@JZT
via _ op	eGC>
via _ reken	aDC@
via _ salari	U@a9
via bancontact	gK6A
via de	f==G
via de link	@JZT
via dei	4W=a
via domiciliër	pG<4
via domiciliër op	eGC>
via een	<>l1
via incasso	VKY9
via mijn	=BWO
via payroll	gG@4
via uw	g9R4
via uw salari	U@a9
viaje	a0S?
viaje _ #	a:_2
viaje de	a9^4
viaje de #	a:_2
vic	?AGd
vicenza	H<N]
victim	BCBd
victim surcharge	FDFa
vidange	E8@k
vie	=BVX
viel	B>f>
vielen	S=OP
vielen dank	S=OP
viene	^7X:
viene _ dal	^HK=
viene _ sulla	aLCJ
viene addebitato	RH]>
viene pagata	WJ@Z
viene prelevata	YJQ=
viene prelevata dal	YJQ=
viene trattenuta	aG?F
vient	<=bW
vier	A8XQ
vier weken	<I=f
vier wochen	JJ6j
vierde	;e>=
viern	BD@d
viern # de	:JHb
viern _ de	:JHb
vierzehn	IEh6
vierzehn tagen	IEh6
vieux	=?Dc
view	HGEa
vigente	a48a
vigueur	=DZW
vijf	Y>ET
vijf dagen	XJZ7
vijf jaar	EEAa
villarreal	A@Bg
ville	A>:g
vindt	[;a@
vindt plaat	_<c.
vino	C@ZR
violation	FHFc
violazione	@8aO
violin	BGGb
violín	b=;Q
virement	K:PW
virement _ #	e@4A
virement _ le	^H:R
virement interac	FKf5
virement permanent	_?b.
virement à	:ITZ
virtuale	?EZL
visa	g3O>
visa #	t8M&
visa # on	WG]6
visa :	?J[S
visa _ #	n:O"
visa _ en	IE_;
visa _ in	QJa<
visa _ on	WG]6
visa ending	^Fa.
visa ending #	aGS5
visa ending in	QJa<
visa mastercard	9BVT
visa terminada	IE_;
visa terminada en	IE_;
visa xxxx	R=W7
visa xxxx #	R=W7
visit	RH0e
visit #	R=LY
visit _ #	MBDa
visit _ ¤	FI@d
visita	,SPT
visita _ disdetta	M:eA
visita a	CG<f
visita cardiologica	?>8i
visita non	JU^7
visita non disdetta	M:eA
visite	7PA]
vista	/;Ya
vitale	DHe@
vitale _ présentée	EGd@
vitale non	EGd@
vitale non présentée	EGd@
vitesse	?HHd
vitesse _ #	@LJa
vito	EAHa
vivienda	UF<_
voaz	CEBa
vocal	=CaK
voce	3<fa
voert	gB<8
voert _ betal	gB<8
voert de	eD>9
voert de betal	eD>9
voertuig	0DgD
voici	28hJ
voici la	8<l0
void	#~i"
void #	/u1-
void # #	5n73
void _ #	4Zj/
void _ paid	B<m3
void _ to	@_S<
void by	;lA4
void check	HGaA
voir	=YHN
vol	FCk=
voldaan	|1U"
voldaan _ de	hB;<
voldaan _ pin	aAEC
voldaan _ u	m>0<
voldaan per	d<C@
voldaan per pin	aAEC
voldaan uit	dD?<
voldaan uit de	dD?<
voldoen	C9[P
voldoen _ #	.=j@
voldoen binnen	EJaA
voldoen binnen #	EJc>
voldoen vóór	ECaA
voldoen vóór #	FDc?
voldoen ¤ #	1BYQ
volgen	I6aK
volgende	D<U[
volgt	IaT7
volgt een	HH?b
voll	a7d(
voll berechnet	?<j5
volledig	FlV*
volledig gecrediteerd	9l0;
volledig vergo	cD>@
volledige	Tf4:
volledige _ van	@h@9
volledige bedrag	?XOO
volledige kwijtscheld	@e6?
vollen	RaE>
voller	Za:;
voller _ gutgeschrieben	;g@@
voller höhe	[X?;
voller höhe gutgeschrieben	;g@@
vollkasko	2CMa
vollständig	jk.%
vollständig _ sie	aW:8
vollständig gutgeschrieben	2r23
vollständiger	GHa?
volta	3>SZ
volta ci	@LIZ
volte	8[KG
volume	A^?E
voluntario _ pago	GNEa
voluntario de	DJ@a
voluntario de pago	GNEa
volveremo	[8ET
volveremo _ girar	WCR>
volveremo _ pasar	QA;a
volveremo a	[8ET
volveremo a girar	WCR>
volveremo a pasar	QA;a
vom #	"XaS
vom # aufgehoben	Fa=A
vom # bis	B2RZ
vom # haben	9>Qa
vom # januar	GaG;
vom # juni	Ai88
vom # mai	?Sa4
vom # restbetrag	E=bD
vom # wird	BVX:
vom _ #	P=3g
vom _ ab	SG^7
vom _ abgezogen	i>1<
vom _ aufgehoben	Fa=A
vom _ bis	B2RZ
vom _ haben	9>Qa
vom _ ist	MbN6
vom _ januar	GaG;
vom _ juni	Ai88
vom _ mai	cMH,
vom _ nicht	<Bg9
vom _ restbetrag	E=bD
vom _ wird	BVX:
vom _ zu	?Af<
vom gehalt	_;U8
vom konto	tC7+
vom lohn	c2GI
vom none	CA:j
vom none #	CA:j
vom versicherten	?Bg9
vom versicherten zu	?Bg9
von #	IY>[
von # eur	WZ6K
von # euro	U==Y
von # tagen	HICa
von # ¤	@aML
von _ #	ka@+
von _ bank	<=_O
von _ bis	JGFa
von _ eur	WZ6K
von _ euro	U==Y
von _ karte	GM_=
von _ kaution	fB;?
von _ krankenkasse	9ALa
von _ liegt	7HYV
von _ monaten	DIAa
von _ pension	WE]=
von _ rente	eB?=
von _ tagen	HICa
von _ versicherung	?Kb@
von _ zahlung	FCi4
von _ zu	dEJ=
von _ zuzahlung	B^R?
von _ ¤	@aML
von chf	eCD<
von chf #	eCD<
von den	;?SZ
von der	WQY6
von der bank	@CK[
von der kaution	aFAA
von der krankenkasse	9ALa
von der pension	WE]=
von der rente	bE@?
von der zahlung	FCi4
von der zuzahlung	B^R?
von eur	;dM:
von eur #	;dM:
von ihnen	Z@LH
von ihnen liegt	7HYV
von ihnen zu	dFO9
von ihrem	L=aM
von ihrer	X;^*
von ihrer bank	EAi5
von meinem	CJc@
von meinem konto	CJc@
von uns	@UD^
von zwei	LL:g
von zwei wochen	NM>c
voor #	A54s
voor _ #	OK=^
voor _ administratie	9iF5
voor _ belastingaangifte	9j7;
voor _ bestell	BB?d
voor _ buren	D[@O
voor _ douane	DcB=
voor _ eerst	gH>8
voor _ eigen	F^M9
voor _ hele	<aK6
voor _ helft	BHc?
voor _ incasso	<Hi;
voor _ laatste	E^J?
voor _ met	<GaS
voor _ nieuwe	a>;R
voor _ reken	N+l4
voor _ van	T?[9
voor _ volledige	Ea@C
voor _ werkgever	Y;U:
voor _ ¤	e<;D
voor automatische	BNaE
voor automatische incasso	BNaE
voor de	=K^H
voor de buren	D[@O
voor de douane	DcB=
voor de helft	BHc?
voor deze	m3;4
voor dit	Uk9*
voor een	YD>V
voor eigen	/^Y8
voor eigen administratie	Ia>E
voor eigen reken	0Co:
voor het	IlE9
voor het eerst	gH>8
voor het hele	<aK6
voor het volledige	Ea@C
voor reken	Z4a0
voor reken van	T?[9
voor reken werkgever	Y;U:
voor te	aDQ2
voor u	S4YF
voor uw	3iMB
voor uw administratie	:bO7
voor uw belastingaangifte	9j7;
voor uw eigen	F^M9
voor uw reken	+6oH
vooraankondig	mB09
voorbeeld	4w6)
voorbeeldfactuur	5t4,
voorbeeldnota	1{6&
voorgelegd	GE<a
voorheff	UI^7
voorrijkosten	-_>R
voorschot	21kC
voorschotten	3<lJ
voortaan	8BiI
voortaan _ via	?MbE
voortaan gemakkelijk	?MbE
voortaan gemakkelijk via	?MbE
voortijdig	H:m4
voorwaarden	@;?d
vor _ wird	HDi5
vor _ überweisen	NNa@
vor ablauf	ILa@
vor bitte	NNa@
vor bitte überweisen	NNa@
vor der	EAa=
vor gast	bBN3
vor ort	K=5h
vor zahlschein	b?>E
vorau	fB9?
vorauszahlung	?<Q]
vorauszahlungen	,1^T
vorauszahlungen #	EIAa
vorauszahlungen _ einkommensteuer	GBGa
vorauszahlungen zur	GBGa
vorauszahlungen zur einkommensteuer	GBGa
vorbei	@Jn5
vorder	7bBI
vorder ingetrokken	@b@>
vorgang	>_7U
vorgelegt	?7i9
vorgelegten	_F@G
vorher	A>La
vorig	;?=g
vorig jaar	;?=g
vorige	E&qE
vorige _ u	B2n6
vorige _ ¤	?Gc@
vorige factuur	HDc@
vorige nota	?Gc@
vorige nota ¤	?Gc@
vorjahr	a7CY
vorlage	=cC;
vorlesungsbeginn	=BbI
vorliegende	IaC=
vorschreibung	GX;Q
vorschus	=9[S
vorstand	;VBV
vorstand hat	Ab>?
vos	5XeA
vos _ de	cCE?
vos _ seront	IH>b
vos _ sont	?FQZ
vos acompt	C;XP
vos archiv	Cc??
vos charg	ZH@U
vos document	G=aG
vos donné	?E:f
vos droit	dBH=
vos frai	XA]5
vos frai de	aCCB
vos mensualité	TN[?
vos soin	6E[S
vos taxe	?Jc>
vos trajet	WFX1
votre	b=PH
votre _ #	=AXT
votre _ :	H=>e
votre _ annuelle	9HaN
votre _ au	D^S<
votre _ avant	aGT<
votre _ bancaire	[GQ;
votre _ chèque	iER0
votre _ datant	CU]8
votre _ de	S>KS
votre _ directement	aM@B
votre _ du	G<e>
votre _ en	EXY8
votre _ enregistrée	cI>G
votre _ est	aSI9
votre _ hypothécaire	cFL,
votre _ maladie	aE@I
votre _ merci	cID;
votre _ montant	HAbE
votre _ n'est	@GbE
votre _ ne	/7~#
votre _ nous	hOB5
votre _ par	ZJ:T
votre _ permanent	]?V3
votre _ postal	UEY6
votre _ pour	KFdF
votre _ prend	=Fi>
votre _ qui	gLC;
votre _ règle	fJ<>
votre _ s'est	G@j5
votre _ sans	aIW3
votre _ sera	Y?IQ
votre _ sur	=_6[
votre _ votre	HLd@
votre _ vous	@>Qa
votre _ zero	pH4/
votre _ à	KEg4
votre _ étant	YW87
votre abonnement	6AaT
votre aide	>bM4
votre apl	SFX>
votre apl est	SFX>
votre assurance	@@[Z
votre assurance nous	UIW>
votre assureur	mF:1
votre avoir	i8><
votre banque	FAeB
votre banque le	9HFb
votre banque nous	aAN3
votre bien	<CT[
votre caisse maladie	aE@I
votre carte	T=VE
votre carte bancaire	VHS<
votre carte enregistrée	cI>G
votre carte n'est	JIf=
votre charge	C;^M
votre charge #	6Mo4
votre charge :	@NZK
votre charge zero	pH4/
votre chèque	Q<WE
votre chèque de	UHZ:
votre commande	Gb@?
votre compte	l@I6
votre compte :	dF4V
votre compte est	J2e4
votre compte le	lI8B
votre compte par	bL@E
votre compte postal	UEY6
votre compte étant	YW87
votre compteur	@CR[
votre confiance	ADDa
votre conseiller	AE;e
votre consommation	;IAf
votre contestation	;]Z3
votre contestation est	?]T7
votre contrat	.HSa
votre contrat de	:KOa
votre contrat sera	E?YO
votre cotisation	=@dO
votre créancier	_?GH
votre créancier hypothécaire	cFL,
votre crédit	aAT4
votre crédit de	bDD<
votre demande	97q:
votre demande de	EAb?
votre demande montant	HAbE
votre dette	Ua9:
votre domiciliation	cJJ8
votre domiciliation est	aM?M
votre dossier	=>aM
votre démission	CU]8
votre démission datant	CU]8
votre dépôt	b<Q:
votre dépôt de	b<Q:
votre employeur	r8C)
votre employeur ne	ACc@
votre employeur vous	=LcJ
votre entreprise	WD^:
votre facture	e:@I
votre fils	eC<@
votre impôt	[B@Q
votre ligne	9F:i
votre mandat	f@>4
votre mensualisation	?Lf4
votre mutualité	?Km1
votre mutuelle	FB@d
votre mutuelle a	BNaF
votre numéro	;A=f
votre numéro de	BDAa
votre paiement	A3@e
votre paiement a	];>a
votre part	Q8DU
votre part votre	HLd@
votre pension	a=W4
votre prochain	TI^8
votre prélèvement	[GT4
votre prélèvement du	GNaF
votre règlement	C1lC
votre réclamation	IFf8
votre référence	<M[O
votre régularisation	XH;W
votre résiliation	EJe;
votre salaire	^F>M
votre troisième	UHZ?
votre troisième chèque	UHZ?
votre virement	_@S4
votre virement permanent	a?N6
votre véhicule	@IFa
voucher	b1[;
voucher _ #	dCQ8
voucher _ the	aEZ9
voucher sport	QAa3
vous	>X[I
vous :	IB@c
vous _ #	XDa@
vous _ adressée	ZX?G
vous _ annulé	OMf8
vous _ au	DMbE
vous _ aucune	QC?W
vous _ choisi	TFQ:
vous _ d'un	=ZEZ
vous _ du	=@Fe
vous _ décommandé	J>i7
vous _ déjà	@@aR
vous _ désormai	?GdB
vous _ en	IHFc
vous _ ensuite	?FWQ
vous _ et	EBbA
vous _ jusqu'au	CKAe
vous _ la	<UHV
vous _ le	A:N]
vous _ les	>@iA
vous _ me	?eW5
vous _ mensualisé	mB::
vous _ ne	J@OY
vous _ par	a?H<
vous _ pas	7O]L
vous _ payer	>MbJ
vous _ plus	AcE?
vous _ pour	eGC:
vous _ prélevé	cK=K
vous _ remboursé	ICe<
vous _ remise	DTa?
vous _ rien	_Z>7
vous _ réclamé	>_@O
vous _ réglé	L@cB
vous _ résilier	NLi7
vous _ sous	A[@V
vous _ sur	7GaU
vous _ un	9D>f
vous _ une	V?MP
vous _ vie	@EdA
vous _ été	;r8.
vous adressera	HBaB
vous annulé	MAh?
vous appartient	IIa@
vous appartient de	IIa@
vous autorisez	DJc>
vous avez choisi	TFQ:
vous avez déjà	ICaI
vous avez réglé	L@cB
vous avez une	aGJ;
vous bénéficiez	>Ua=
vous compte	>hA8
vous compte rien	>hA8
vous devez	;@eG
vous devez payer	KNb?
vous dispense	C[O6
vous dispense pas	JEg9
vous disposez	@DTV
vous et	9?h>
vous gardez	]Mg3
vous incombe	;=j9
vous la	?CaJ
vous la vie	@EdA
vous même	:Di;
vous n'avez	]V7Q
vous n'avez aucune	QC?W
vous n'avez pas	=UGX
vous n'avez plus	CaED
vous n'avez rien	cKA?
vous n'êtes	<Lk0
vous n'êtes pas	<?p1
vous ne	Ee/S
vous non	K>l3
vous non décommandé	J>i7
vous nous	YI?Y
vous occupez	aCCB
vous occupez de	aCCB
vous ont	Bf@9
vous ont été	Bf@9
vous parviendra	A[?X
vous parviendra sous	A[@V
vous payez par	eH>:
vous pouvez	7ZRO
vous pouvez la	I^<R
vous pouvez payer	?N[T
vous pouvez résilier	NLi7
vous pouvez à	HHe;
vous prion	<WJQ
vous prion de	<WJQ
vous rembourse	?EOW
vous remboursera	6Is7
vous remboursera ensuite	DMd<
vous remboursera sur	<LfH
vous rembourseron	?De?
vous reste	GKe;
vous reste #	KJa?
vous réglez	=HVR
vous réglez la	>JVR
vous rétracter	JJc:
vous sera	6IgA
vous sera remise	HCaA
vous sont	A[S?
vous trouverez	@FN[
vous êtes	aB]%
vous êtes mensualisé	mB::
vous êtes prélevé	cK=K
vraag	7Al?
vraag _ aan	FJd:
vraag de	@Ho.
vraagt	7?U[
vragen	7@Aj
vragen _ de	JL?a
vragen over	HH?_
vriendelijke	9@=g
vrijdag	N82g
vrijdag #	@??g
vrije	CBBb
vrijgesteld	1hJ;
vrijgesteld _ contributie	DaC=
vrijgesteld van	2jK8
vrijgesteld van contributie	DaC=
vrijstell	==k:
vroom	?=7m
vs	Pj53
vto	S8e5
vto #	a:f.
vto # #	a:f.
vto _ #	a:f.
vu	@]:[
vuelve	]7b:
vuelve a	[7c;
vul	@Kh:
vve	9JTZ
vve #	P7h7
vve # a	P7h7
vve _ a	P7h7
vve de	D^?K
vvg	DH@b
válido	X]B9
válido _ el	_N9E
válido como	FRZ?
válido para	eK4@
válido para el	_N9E
véhicule	7:aQ
vía	l=6>
vía nómina	hB<7
vóór	3ULa
vóór #	3SMa
vóór # #	?G>g
vóór # januari	=@L]
vóór # maart	?DHa
vóór # oktober	KLa=
vóór _ #	NG>_
vóór _ datum	AGaB
vóór _ eerste	JNa>
vóór _ januari	=@L]
vóór _ maart	?DHa
vóór _ oktober	KLa=
vóór de eerste	JNa>
vóór die	@F_G
vóór die datum	AGaB
w	-P5f
w #	A@Gb
w _ ¤	@eC;
w v	HeD8
w v ¤	HeD8
waarborg	I8?c
waarborg _ u	aH=U
waarborgsom	k5H+
waarde	<n-=
waarde op	ECGa
waardepeildatum	>A@f
waarvoor	DX[<
waarvoor dank	GH_=
wait	<>8j
waiv	"~X"
waiv _ a	CXU=
waiv _ fee	9fQ2
waiv _ subscription	>e<>
waiv as	CXU=
waiv as a	CXU=
waiv the	E[Q?
waiv your	>e<>
waiv your subscription	>e<>
waive	:2s,
waive _ subscription	D9h;
waiver	@?^H
waiver _ #	AD?d
wall	AEFa
want	<F5v
war	1TDa
war _ möglich	FHb=
war nicht	FGf9
war nicht möglich	FHb=
waren	<=YP
warme	d6S:
warme maaltijden	i>U/
warn	>9,o
warn :	HH5i
warrant	C=1m
warranty	JeO-
warranty purpos	DAbB
warten	JJb>
wartung	P95_
was	3TYQ
was _ #	O>KW
was _ and	Ii@2
was _ back	]HN=
was _ before	EhA8
was _ by	?KWQ
was _ for	7Ik<
was _ in	B^<Q
was _ nsf	GIj4
was _ on	7?XZ
was _ out	XI>R
was a	?;?g
was approv	Ib=F
was declin	0Bt3
was declin for	<Ke>
was due	JI>g
was due #	MK@b
was ist	FLg8
was never	J_@I
was not	>7o9
was paid	=I<j
was refund	f9>E
was refund to	f9>E
was refus	:Kh<
was return	@HhA
was return nsf	GIj4
was sent	Hg:>
was sent to	Jb@C
was wrong	M@^M
wash	=BHd
wasser	69Ub
wassergebühr	?WBM
wassergeld	<<Ei
waste	69<q
wastewater	>A@h
wat	?FH_
wat _ u	NK<c
wat is	HIaC
water	?0Mo
water #	?KHf
water _ #	EJEa
water _ is	7KcL
water bill	=DSa
water sewerage	7KfE
waterschap	=>;h
waterschapsbelast	D=YZ
watersysteem	A=De
watersysteemheff	BB>f
way _ pay	CLg:
way to	BKg<
way to pay	CLg:
ways	=CNZ
ways _ pay	>FPX
ways to	>FPX
ways to pay	>FPX
wc	ZGP>
wc #	ZGP>
wc # #	ZGP>
wc _ #	ZGP>
we _ #	d>I@
we _ accept	@aDI
we _ af	UCa9
we _ apply	aL?C
we _ ask	GF>e
we _ be	<hO4
we _ bill	^@_.
we _ cancel	GI>b
we _ cancell	DaW;
we _ credit	DbDC
we _ de	T@f*
we _ debit	bLI>
we _ decid	CTa;
we _ have	EE7l
we _ het	V=a@
we _ in	R;ZD
we _ it	?FT^
we _ januari	ZGM:
we _ longer	E?k8
we _ look	JDe;
we _ maand	SK?a
we _ no	?T]=
we _ not	=;^Q
we _ op	bC4R
we _ opnieuw	UG[<
we _ pass	ILe8
we _ paying	^GM<
we _ present	fMH;
we _ quitte	bW90
we _ refund	cDJ>
we _ send	DDCa
we _ the	<N1n
we _ this	5e@H
we _ to	9@U_
we _ unable	=Lf<
we _ waiv	?h:9
we _ your	@OSU
we _ ¤	iCC;
we accept	?G9f
we agre	9IGi
we are	J;9i
we are paying	^GM<
we ask	BH;h
we ask for	HJCd
we bill	KcN6
we bill you	Af=>
we bill your	?DdE
we can't	@BH_
we cannot	66n5
we charg	[Ma4
we charge	EJIa
we collect	tGA+
we could not	KM^@
we couldn't	8CRZ
we couldn't charge	:HST
we de	<YY?
we do	CFbD
we do not	DGdA
we don't	<?K_
we eerst	@FaC
we geschrapt	?=d=
we geschrapt de	?=d=
we had	CF?c
we have	Yg?;
we have bill	bD>C
we have cancell	DaW;
we have credit	DbDC
we have decid	CTa;
we have on	]GR7
we have refund	dDAG
we have to	DFDd
we have waiv	?h:9
we have your	aS@A
we hebben	=ZGY
we het	fC:L
we hold	UAh-
we hold for	ZLT@
we keep for	WLR@
we may	JI<b
we mee	bFB>
we mee in	bFB>
we need	>F;l
we niet	6:Dc
we no	E?k8
we no longer	E?k8
we ontvangen	CNbB
we op	eFH4
we op #	jF;9
we paid	>I<f
we proberen	?KfH
we proberen het	?KfH
we ran	[LV9
we receiv	5F=i
we receiv your	7L@g
we schrijven	d>1I
we schrijven de	iFA7
we schrijven het	eG;C
we shall	kD9=
we shall apply	aL?C
we staan	bW90
we staan quitte	bW90
we still	JHBa
we take	AMHa
we tried	1FeM
we tried to	3FaQ
we u	:d:C
we used	aKO9
we used ¤	aKO9
we vanaf	AMaC
we were	=Lf>
we were unable	=Lf<
we will accept	GM?g
we will collect	TLa1
we'd	CG>j
we'll	s4:A
we'll _ the	]<@N
we'll _ this	bKBB
we'll _ to	DJ@e
we'll _ you	BFf?
we'll _ your	XJ9T
we'll _ ¤	uK?-
we'll ask	aMD@
we'll charge	sK90
we'll charge the	cL<F
we'll collect	_MX8
we'll collect the	ROaA
we'll debit	nH92
we'll give	FKb?
we'll give you	FLc=
we'll have	AKDe
we'll have to	EMDa
we'll take	u?=2
we'll take the	dIM:
we'll take ¤	pKA2
we're	B75l
we've	@JAc
we've _ your	?F@d
we've written	IbCA
we've written off	JcD=
wear	D@Da
weather	<?Bh
web	K<f>
website	7>Jg
webspace	;==i
wechsel	?Gl5
wechseln	@<]J
wed	A?Ag
wed #	FKCa
wedd	9;Ai
wederpartij	W=V5
week	N@OW
week before	JLEa
week by	aLAA
week ¤	@LKa
week ¤ #	@LKa
weer	V(g<
weer _ uw	dH@?
weer automatisch	<L^L
weer open	D3k;
weer van	fG:?
weer van uw	dH@?
weg	?qF1
weg _ #	T?C[
weg _ bank	DHb@
weg en	C=^F
weg zur	DHb@
weg zur bank	DHb@
wegen	%kO;
wegen dubbele	Fn60
wegen voortijdig	H:m4
wegen widerspruch	E<d=
wegenbelast	@hP4
weggooien	@dK.
wegwerfen	BjC3
weil	Y==a
weist	B^?W
weiter	e@LI
weiter zu	ZI^5
weitere	;8Ka
weiterhin	8/p6
weiterhin offen	D>cA
weken	9C5n
wel	B*cM
welcome	;::i
welfare	i5A<
welfare aziendale	XAa7
well	;=>l
wenig	BE@d
weniger	2Aq3
weniger _ #	IEa@
weniger als	IEa@
weniger als #	IEa@
wenn	19_T
wenn das	GL<d
wenn der	@DZK
wenn die	AGj7
wenn sie	@>Ga
went	c]7;
went _ so	aY?6
went out	=]DO
went through	gG>9
wer	4?RX
wer den	;Hj6
werd	=EMa
werd _ door	HMa<
werd geweigerd	HMa<
werd geweigerd door	HMa<
werden	D.kG
werden _ #	cK9H
werden _ gewohnt	bO?K
werden bitte	GBg8
werden die	=LN^
werden nach	HCb@
werden nicht	;LPa
werden nur	BBb>
werden von	RH_6
werden wie	bO?K
werden wie gewohnt	bO?K
were	D:WZ
were _ on	<KIc
were _ to	=KeA
were unable	=Lf<
were unable to	=Lf<
werfen	Df:=
werfen _ diese	Ea@A
werfen sie	Df:=
werfen sie diese	Ea@A
werk	=B[T
werkdag	]E9W
werkdagen	@@Fd
werkgever	~'I"
werkgever _ deze	dG=D
werkgever betaalt	f4M+
werkgever betaalt deze	bH?D
werkgever houdt	cN=J
werkgever is	9Ih@
werkgever vergoedt	:JeC
werkstatt	E<Na
wert	-t9.
wert der	5kC+
west	CBDa
western	?ABf
wet	3A=k
weten	ADHa
wettelijk	<=;h
wettelijke	?@7l
wettelijke rente	AFAd
wexcombe	?AAf
wh	A<>f
what _ do	?DaE
what _ owe	bB>N
what is	@EaI
what to	?DaE
what to do	?DaE
what you	GB@c
what's	GE>c
whatever	BEBb
whatsapp	9>9h
when	I:L_
when _ collect	]Ka8
when the	Y?9X
when your	CIaC
where	79U^
where _ appli	HHb@
where a	JH_?
which	V6UQ
which _ can	LEaC
which _ ¤	<LaN
which leav	:LWS
which leav ¤	=M^K
which pays	dF>@
which you	CDdE
which you can	LEaC
while	?A]M
whitcomb	EACd
whitcombe	EBIb
whitlock	DBCa
who	A?UX
who _ by	IMb?
who _ paid	HIBb
who _ pay	VL@V
who pay	HLd;
who pay by	IMb?
who will	RL];
whole _ this	XWG@
whole of	VTR=
whole of this	XWG@
whose	=GWR
whose fees	GOc=
widerruf	DjH-
widerruf _ nach	KEd7
widerruf ist	IaK9
widerrufen	>Hj8
widerrufen _ #	><j<
widerrufen _ qr	FBaK
widerrufen _ überweisen	MGbE
widerrufen am	><j<
widerrufen am #	><j<
widerrufen bitte	F?hC
widerrufen bitte qr	FBaK
widerrufen bitte überweisen	MGbE
widersprochen	:If:
widerspruch	6,dO
widerspruch _ die	B=k2
widerspruch gegen	EBo*
wie	k0;Q
wie _ ab	OI[=
wie _ heeft	>:cD
wie _ jahr	aK@I
wie _ per	fHG6
wie _ von	lL<8
wie am	HHd<
wie besprochen	eB9G
wie gewohnt	kHM/
wie gewohnt ab	IJa?
wie gewohnt von	jM=9
wie immer	gG7F
wie jede	aK@I
wie jede jahr	aK@I
wieder	A2]S
wieder _ gewohnt	9Ke@
wieder offen	B@hB
wieder wie	9Ke@
wieder wie gewohnt	9Ke@
wien	:EKe
wiesner	@=Fe
wij _ #	MK;d
wij _ af	Tf06
wij _ bedrag	;LYX
wij _ de	W6]A
wij _ deze	DY]9
wij _ dit	X<=Y
wij _ het	[?IL
wij _ tien	eG:B
wij _ u	5=R_
wij _ uw	g>I4
wij _ zelf	h=@7
wij _ ¤	aFO:
wij declareren	eBC7
wij declareren deze	[JO@
wij een	E?XQ
wij gaan	@HCa
wij hebben de	?GSV
wij hebben uw	_GM2
wij het	>@[T
wij het bedrag	<LZW
wij in	Wd=5
wij in tien	eG:B
wij incasseren	h<S2
wij incasseren deze	:Ci>
wij incasseren het	bEEB
wij innen	l=76
wij konden	@He?
wij konden het	GJbA
wij kunnen	>B]Q
wij ontvangen	DKGa
wij op	EDgH
wij op de	TFi0
wij schrijven	oF=4
wij schrijven dit	eKD;
wij u	?EJa
wij verzoeken	?E]L
wij verzoeken u	?E]L
wij zien	2aa,
wij zien af	9g<<
wij ¤	NL?_
wij ¤ #	NL?_
wil	FL>c
wil _ deze	MOaA
wil je deze	MOaA
will	aBDQ
will _ at	CNIc
will _ be	<BP[
will _ charg	qKO+
will _ collect	bI[/
will _ credit	?Lc?
will _ debit	pH:7
will _ deduct	aMBA
will _ draft	bIF<
will _ it	eE6M
will _ off	3JBp
will _ on	VK[@
will _ paid	aJ=P
will _ put	OK@a
will _ sent	;>;j
will _ taken	NYR?
will _ this	fKB=
will _ us	eM??
will _ withdrawn	hL>;
will _ your	cGX8
will _ ¤	mK7>
will accept	GM?g
will be charg	qKO+
will be collect	bI[/
will be credit	?Lc?
will be debit	pH:7
will be deduct	aMBA
will be draft	bIF<
will be paid	aJ=P
will be put	OK@a
will be sent	;>;j
will be taken	NYR?
will be withdrawn	hL>;
will begin	GMaA
will charge	dNA>
will charge ¤	dNA>
will collect	WK^2
will collect ¤	mMC2
will follow	Fh1K
will get	ILaC
will have	?HJa
will leave	kI?8
will leave your	kI?8
will not	1C]Y
will pay	rI)P
will pay us	eM??
will refund	JMd8
willen	FNaA
wind	GEDb
window	5;@n
windscreen	cGC>
winter	63:u
winter storage	EDEa
wir #	96YU
wir # ¤	A<YP
wir _ #	Q4>^
wir _ ;	IHq.
wir _ ab	^JJ@
wir _ alle	MJe;
wir _ am	s>40
wir _ auf	=S5W
wir _ betrag	PF[4
wir _ das	PZO@
wir _ dem	X]A5
wir _ den	eRAH
wir _ der	D=^J
wir _ die	OQU:
wir _ direkt	aKAD
wir _ ein	KB>[
wir _ eine	aH=L
wir _ erlassen	AaN=
wir _ es	CBGb
wir _ für	<<aH
wir _ ihn	ZE=I
wir _ ihnen	@APa
wir _ ihrer	kC6<
wir _ leider	CAh5
wir _ mit	eF9N
wir _ nicht	1,m@
wir _ nächsten	PI]<
wir _ rechnung	aDY;
wir _ sie	AA9j
wir _ um	CK;g
wir _ und	EW;[
wir _ verpflichtet	GA?b
wir _ wie	FKa=
wir _ zurück	Ec=?
wir _ ¤	]<NH
wir ab ;	MO_@
wir am	_@ID
wir auf	;OaG
wir ausgebucht	<e@=
wir belasten	fFA;
wir belasten ihre	aJEA
wir bereit	:?aU
wir bitten	9GMa
wir bitten sie	IL@a
wir bitten um	GL@b
wir buchen	c@R?
wir buchen #	LK>Y
wir buchen den	jI:;
wir buchen nicht	;EXN
wir danken	;;]M
wir danken für	<<aH
wir den beitrag	SFa>
wir den betrag	PF[4
wir die nächsten	PI]<
wir dir	D=VS
wir direkt	eH>>
wir erlauben	[F@O
wir erlauben uns	[F@O
wir ersuchen	@K@d
wir fordern	HDDa
wir fordern sie	HDDa
wir gestrichen	C;Na
wir haben die	aO=>
wir hiermit	Ec=?
wir hiermit zurück	Ec=?
wir ihnen	7bOA
wir ihnen alle	MJe;
wir ihnen erlassen	AaN=
wir ihrem	i;B6
wir in	ZG[9
wir konnten	FFb<
wir leider	M9aR
wir mit	aa:2
wir mit dem	X]A5
wir nicht	7]DP
wir nur	?Bh:
wir rechnen	aIE@
wir setzen	?@Cb
wir sind	W@>Z
wir uns	YC:V
wir verzugszinsen	DJAa
wir von	P:YF
wir von der	:=aL
wir wie	lJ98
wir wieder	9Ke@
wir wieder wie	9Ke@
wir ziehen	N9h8
wir zum	aKFA
wir zurück	9h;;
wird	gLD?
wird _ #	m?9I
wird _ am	iJ><
wird _ beitrag	JMCa
wird _ betrag	BKc<
wird _ dem	_C4O
wird _ den	bIAC
wird _ der	O>OR
wird _ eine	Ga?D
wird _ einziehungsauftrag	aHC@
wird _ erhoben	8d<O
wird _ gewohnt	dJ?A
wird _ ihrem	hA=>
wird _ ihrer	hB=F
wird _ konto	bJ?G
wird _ kreditkarte	aIEI
wird _ mehr	DR^@
wird _ mit	IAf6
wird _ nicht	D5l<
wird _ pflicht	C?LZ
wird _ rechnung	WU8Y
wird _ sobald	<;l0
wird _ und	J9aI
wird _ vertrag	A;bB
wird _ von	a=;P
wird abgebucht	u<3/
wird am	pD=7
wird am #	oC>9
wird auf	9]8a
wird aufgehoben	;pH*
wird aufgehoben eine	Ga?D
wird automatisch	cJ??
wird der	97fK
wird der beitrag	JMCa
wird der betrag	BKc<
wird der vertrag	A;bB
wird die	51Fg
wird die pflicht	C?LZ
wird erst	B;p.
wird ihnen	:fF9
wird ihrem	hI?B
wird ihrer kreditkarte	aIEI
wird in	]^D2
wird mit	n:?=
wird mit dem	hE6@
wird mittel	cGA@
wird mittel einziehungsauftrag	aHC@
wird nicht	&UgC
wird nicht erhoben	?h=8
wird nicht mehr	DR^@
wird per	aKCJ
wird verzichtet	@g=9
wird vom	fD<<
wird von	c<4W
wird von der	ZA8Z
wird von ihrem	dD@A
wird wie	fI=@
wird wie gewohnt	dJ?A
wird zum	dI>A
wirksam	<]QC
wirkung	=:_I
wit	=@Qa
with	N<I^
with _ and	<EhD
with _ bank	CNh9
with _ by	RI>_
with _ direct	aK=L
with _ interest	LKd;
with _ may	JMg9
with _ next	>Hi;
with _ on	0CSe
with _ payment	[E=W
with _ than	GJaB
with _ thank	E^@L
with _ ¤	iKC4
with a	]F8U
with less	GJaB
with less than	GJaB
with no interest	LKd;
with our	E^@L
with our thank	E^@L
with payment	D?RU
with under	KFbC
with under #	KFbC
with us	^<LG
with us direct	cKA>
with your	PCbB
with your bank	CNh9
with your next	AIg;
with ¤	@NHc
with ¤ #	@NHc
withdraw	;LUX
withdraw from	JNa>
withdraw from your	JNa>
withdrawal	ZQS?
withdrawal #	[BY:
withdrawal # #	[BY:
withdrawal _ #	[BY:
withdrawal _ ¤	[M@M
withdrawal of	[M@M
withdrawal of ¤	[M@M
withdrawn	=zG"
withdrawn _ #	_L?M
withdrawn _ destroy	IaCI
withdrawn and	Fd<?
withdrawn please destroy	IaCI
withheld	S7GR
withheld from	^<OB
within _ #	Ga?H
within _ week	JK>d
within the	F_;Q
within the #	Ga@D
without	K4.r
without _ #	ENJa
without _ :	LEe<
without _ notice	eHFA
without a	CD9h
without further	aE@M
without further notice	fHG?
wk #	GZW<
wlz	bK=G
wochen	9;Bg
wochen _ und	HMb@
woensdag	Z<8[
woensdag #	VB@U
wohnfläche	=>Ah
wohnung	7T/n
wohnung #	B>Bd
wohnung _ #	@<Ae
wollen	FE>c
won't	:]?U
won't _ charg	IdB<
won't _ you	MZ_9
won't be	Db;I
won't be charg	IdB<
woning	74Lg
woningcorporatie	YKS6
woningcorporatie betaalt	YKS6
wood	A8Bi
woonruimte	FBHa
worden	F@aF
worden _ aan	FE>a
worden gemeld	KH@_
worden niet	HQX5
worden u	BAg=
worden verrekend	FJd:
worden voorgelegd	GE<a
wordt	h1b+
wordt _ #	MJ<a
wordt _ automatisch	;Ff@
wordt _ bedrag	AMd=
wordt _ berekend	FDb=
wordt _ bij	7Be@
wordt _ de	kK6?
wordt _ door	cK>B
wordt _ in	]E7W
wordt _ jaar	eC=C
wordt _ met	R<[B
wordt _ niet	XHN@
wordt _ op	mC7;
wordt _ uw	hG:>
wordt _ van	Q<_;
wordt afgeschreven	uA33
wordt afgeschreven op	bKE?
wordt automatisch	iJ8G
wordt automatisch afgeschreven	cL>K
wordt belast	fE<<
wordt dit	Q=PY
wordt door	hH<:
wordt gewoon	FDb=
wordt gewoon berekend	FDb=
wordt geïncasseerd	dHB<
wordt het	6KWa
wordt het bedrag	AMd=
wordt in	gJ;G
wordt ingehouden	YI9T
wordt maandelijk	fD;<
wordt niet	/:sC
wordt niet automatisch	;Ff@
wordt op	RK?W
wordt rond	aLAF
wordt rond de	aMAF
wordt uw	BDl1
wordt verrekend	A>f8
work	96Cp
work _ #	=IHf
work for	N@LW
work out	AC=d
worker	V<V>
worker compensation	ZGP>
worth	Ba=I
would	;BGh
woz	86<q
woz _ op	ECGa
woz waarde	<8@k
woz waarde op	ECGa
wrist	A@Ed
writ	>>Ed
write	;.n@
write the	GN;c
write to	EF>f
write your account	MMh5
written	1~*#
written _ #	:iD8
written _ by	EeG;
written _ the	DhA9
written _ this	HaC<
written off	1~+"
written off by	EeG;
written off the	DhA9
written off this	HaC<
wrong	:WSH
wrong _ on	EU[=
wrong and	LUX=
wrong vat	MAe<
wt	BL^>
wt #	BL^>
wunsch	2?{%
wurde	Ha^1
wurde _ #	74bS
wurde _ der	TLa0
wurde _ es	AV];
wurde _ ihrer	GBb?
wurde _ rechnung	>TaD
wurde am	28gM
wurde am #	28gM
wurde die	:JRW
wurde durch	F_@H
wurde durch die	Ga@H
wurde eingestellt	Di4=
wurde ihnen	2aX5
wurde ihrer	b<>F
wurde maschinell	I>YP
wurde maschinell erstellt	I>YP
wurde mit	ga0;
wurde mit der	cB=H
wurde storniert	@cCF
wurde von	=?eI
wurde von der	>KeD
wurde von ihrer	GBb?
wurden	T>c5
wurden aus	Y+i6
während	?EHa
wären	3HiA
x	;:>v
x #	@BGf
x _ #	PE5e
x _ à	FF@g
x ¤	PD6d
x ¤ #	PD6d
xcg	6F>i
xcg #	6F>i
ximena	=>Cf
xx	Y>=P
xx xxx	@KJc
xxx	3>Bn
xxx xx	@IJd
xxxx	UZF>
xxxx #	UaG;
xxxx _ #	ACCa
y	@BAp
y #	ZC9P
y # de	aJ?C
y _ #	@@YU
y _ a	@8[R
y _ al	A=YR
y _ cargará	eMC>
y _ de	M:Ha
y _ del	8?aE
y _ despué	BIe<
y _ deuda	^M<R
y _ el	R>aG
y _ en	?IdD
y _ esta	H>g;
y _ la	C<hB
y _ lo	:EbF
y _ línea	HKCa
y _ paga	XMR=
y _ por	Ge=<
y _ se	Qi94
y _ su	JNaA
y _ un	DAz&
y _ ¤	=><i
y a	KC9f
y ahorre	CFl4
y el	M@E]
y entregar	HL^@
y evite	;E_R
y firme	?Fd<
y hasta	JCbA
y la	>PSV
y la deuda	^M<R
y le	Ek/P
y lo	aB8X
y no	<e9U
y no se	Ej=2
y olvídese	FIaE
y olvídese de	FIaE
y pague	HBeF
y penser	UKW@
y retirada	G;Dh
y se cargará	eMC>
y sustituye	F7l?
y sustituye a	K>eE
y sustituye al	E>cB
y transferencia	@KAa
y ya	P[=U
ya _ :	<>j6
ya _ en	aIBA
ya _ ha	bDAK
ya _ lo	gEI1
ya _ paga	1Cq;
ya _ pagada	lI85
ya _ por	YA?Z
ya _ se	;VRN
ya está	U@2a
ya está pagada	lI85
ya lo	pB3?
ya lo ha	aJ@R
ya no	"d]>
ya no paga	1Cq;
ya no se	;VRN
ya nos	rH04
ya nos ha	iK8E
ya pagó	DA8h
ya se ha	:JeJ
yann	@>@g
yannick	?=Cf
yard	?F@h
yd	?@Eb
year	BGDf
year #	QB?a
year :	GLDa
year _ #	QB=]
year _ you	VHc;
year _ your	LOa@
year _ ¤	:B;m
year and	BI=f
year ended	DEKc
year ended #	DEKc
year has	GLaA
year in	C]@K
year is	UC?Y
year of	<JZT
year's premium	FDaE
year's subscription	=WVF
yellow	HIEa
yes	YC0b
yet	4UKU
yet receiv	KHo/
yildiz	>?Bh
yo	4@@h
you	FFIe
you !	@EGa
you #	DM;g
you # days	MN@a
you :	KDm2
you : #	:Mj6
you : ¤	6HcE
you _ #	,=iH
you _ :	DHfA
you _ a	8B]P
you _ after	<8l:
you _ already	=FVO
you _ and	IGaE
you _ be	EW=_
you _ before	Yc;<
you _ by	mH@7
you _ days	MN@a
you _ do	cL@E
you _ down	FNe<
you _ enroll	fF8=
you _ error	Jb@C
you _ for	WV=N
you _ in	R;PS
you _ it	BV5e
you _ left	BIh9
you _ longer	He<=
you _ make	KJi9
you _ need	^E>G
you _ new	GcD8
you _ not	/Y]H
you _ noth	fX;9
you _ now	G@Ja
you _ on	;G^M
you _ our	IE?d
you _ paid	=GK[
you _ pay	9F]S
you _ pension	MaT<
you _ requir	BOJa
you _ responsible	DGe<
you _ see	aGAA
you _ the	V@MO
you _ this	@@WR
you _ to	3?O_
you _ up	=KXS
you _ with	dBEA
you _ within	Ga9O
you _ you	>GZI
you _ your	-fa5
you _ ¤	U>IW
you a new	GcD8
you about	KH?a
you already	=NaU
you already pay	?NdG
you and	KE>f
you are	H;g=
you are enroll	fF8=
you are not	0BaK
you are requir	BOJa
you can pay	GKBa
you can see	aGA@
you cancell	C[U>
you cancell within	Ga@D
you cannot	NNb>
you chang	Fd<B
you do	GVaA
you do not	7Wf=
you don't	]?=T
you don't need	^E>G
you don't pay	<GL[
you drop	<Ei@
you drop in	KKb?
you expir	ENb=
you expir #	ENb=
you for	a[J=
you for the	dLF8
you for your	-b]9
you gave	]HQ@
you gave us	fK@;
you have	4GXS
you have already	=FVO
you have left	BIh9
you have no	QE>]
you have not	M[9]
you have noth	]Y<C
you have paid	@HOU
you have ¤	7CaK
you haven't	AF?b
you in	=^<W
you in error	Jb@C
you like	BK:h
you make	_N@F
you may	;@WU
you miss	MIAa
you must	@LXQ
you must pay	CMaD
you no	He<=
you no longer	He<=
you on	=9Ra
you only	aKL?
you owe	D=Ha
you owe #	<IaD
you owe :	2Nq4
you owe by	JMEa
you owe ¤	dI'a
you owed	ZF9Z
you paid	AM=g
you pay	iG<L
you pay by	nHB0
you pay this	KOa@
you receive	KaW;
you resign	GXX?
you should	E?9i
you so	SH@[
you still	HK@_
you take	EJc>
you the	WF<]
you this	QL^<
you to do	eNJ=
you transfer	HIaD
you transfer this	HHbC
you twice	CcB>
you were	O>8e
you when	LJa?
you will	@IGb
you will get	ILaC
you ¤	>ABg
you ¤ #	>ABg
you'd	8EXS
you'd _ we	INd<
you'd rather	<JZM
you'd rather we	INd<
you'll	5DN^
you're	>7-s
you're _ for	aNKD
you're not	;D;g
you're on	=GFc
you've	2<[_
you've _ paid	ELf=
you've _ your	8AfU
you've already	ILh8
you've already paid	ILh8
you've been	BH@a
you've made	ANcC
you've paid	>JFc
your #	]?AQ
your # refund	aKO9
your _ !	=<Aj
your _ #	V4EW
your _ :	KA3k
your _ account	sAN+
your _ after	AMf:
your _ and	>WLQ
your _ at	ZI<Q
your _ away	bM??
your _ back	HDh:
your _ balance	a9Y8
your _ bounc	DLcG
your _ came	@GYQ
your _ can	JJAa
your _ card	VB;T
your _ certificate	@JG_
your _ check	;=^R
your _ code	]Ea9
your _ company	]=GL
your _ cover	<HQW
your _ credit	bL:H
your _ debit	IBfA
your _ deposit	_Ha0
your _ does	@Gd?
your _ dropp	>IhI
your _ ending	aGL@
your _ fee	^]5H
your _ fund	WK;S
your _ have	V?Y:
your _ instalment	fH[5
your _ insurer	gIB4
your _ is	PG@^
your _ isn't	=CPY
your _ licence	PLf8
your _ monthly	aHM8
your _ mother's	VWS<
your _ no	:Ak;
your _ number	>>dI
your _ on	J=NY
your _ once	>Ld?
your _ only	Rb;=
your _ or	;JVY
your _ pay	EFs2
your _ payment	Z?4^
your _ plan	aEY3
your _ please	WJ]<
your _ policy	?CeI
your _ premium	9GaL
your _ read	?Lo,
your _ record	?^T<
your _ refund	aKO9
your _ refus	<NM]
your _ renew	cJL=
your _ rent	@OSZ
your _ return	:TOS
your _ scheme	:JYa
your _ security	eL=A
your _ settl	aGA@
your _ so	5BgQ
your _ statement	6F[Q
your _ tell	AJdB
your _ the	SAk5
your _ this	?ZW<
your _ to	0>v5
your _ trial	NJc<
your _ turn	UHf2
your _ under	eI?=
your _ until	CLaF
your _ up	LNBa
your _ was	5f9X
your _ we	S<[L
your _ will	d>EF
your _ within	JcS:
your _ you	EaW5
your _ ¤	t30@
your account	WN^4
your account as	HMc>
your account ending	eIF<
your account for	BEaC
your account from	MDa@
your account has	DNc?
your account number	EFr/
your account on	aBS:
your account to	DHd?
your account will	hD9D
your agent	LK?a
your annual debit	VLZ:
your app	RLY@
your appeal	?gO,
your appeal has	GZW8
your application	<KVQ
your application for	<LQU
your autopay	bKU4
your autopay payment	cMS4
your balance	m4:E
your balance ¤	v<2"
your bank	DGdF
your bank #	WJ9P
your bank account	[M[1
your bank or	BNcI
your bank refus	<NM]
your bank to	@McB
your bank turn	UHf2
your bank will	KIAa
your banker	]IR>
your banker for	]IR>
your benefit	JJo-
your bill	0@^X
your bill until	DLaC
your book	A.<s
your car	>F=f
your car insurance	FKBa
your card	O?UO
your card has	=Jk<
your card so	9Fk4
your check	SHh6
your check account	aLL?
your cheque	A;o?
your cheque to	;Dm/
your child	FG>b
your child's	:_@Q
your claim	Oa=T
your complaint	FZU?
your cost	HLa@
your course after	JNa>
your credit	^;;Z
your credit balance	_@KA
your credit card	]KS8
your current account	aIE>
your deductible	>IR^
your denplan	ZIR;
your denplan monthly	ZIR;
your deposit	Z8[;
your deposit of	H<ZM
your direct	=BfJ
your direct debit	=BfJ
your electricity	?ABa
your electricity bill	@ABa
your employer	r;I%
your employer has	bDH8
your employer pays	iC8:
your employer's	GLd:
your enrolment	aLDA
your escrow	XBQ5
your escrow account	XBQ5
your family	cC;G
your father	DHFa
your fees	>HcA
your final	<JaZ
your final bill	MJa?
your first	H;G^
your free	RJc<
your free trial	NJc<
your fund	EJb?
your gas	?CAe
your gas bill	DDCa
your good	GKf;
your guarantee	8<hB
your health plan	YGR5
your information	eK?<
your insurance	J=QW
your insurance company	fAF6
your insurance has	9GRX
your insurer has	Y?RI
your insurer pays	9N<j
your invoice	c9?B
your is	SE^>
your landlord	]>a%
your landlord pays	7Mi>
your landlord settl	aGA@
your last bill	AFk8
your last direct	]MZ<
your last payment	_LP9
your late mother's	VWS<
your lender	MC_/
your lender will	QCW8
your licence	?WCY
your licence is	Ma?K
your loan	BOg<
your mind	CY?P
your monthly	>HM^
your mother is	bKG>
your new	R?PP
your new balance	8GaI
your new direct	]JL<
your next	UWR@
your next bill	=^U=
your next check	BIBa
your next statement	=HdA
your number	LLAa
your old	??YX
your order was	LcB<
your own	B=dA
your part	:LbK
your pay	eIL6
your payment	.6eS
your payment detail	IMaC
your payment of	4HaJ
your pension	gG7A
your phone	CKDa
your plan	;IUY
your plan by	GNa@
your policy	;FO]
your purse	_J=F
your receipt	E@i8
your record	C^R9
your record only	@d>@
your record return	G>j2
your rent	aIFE
your rent is	XM=V
your request	E:n6
your responsibility	?BRZ
your right to	OEbC
your saved	dMC=
your saved card	dMC=
your security	ZKY<
your security deposit	ZKY<
your social	eL=A
your social security	eL=A
your sponsor's	JXa=
your stand	ZH^9
your stand order	VI_;
your statement	CXa:
your stay	aF>K
your subscription	ZZS8
your subscription renew	iLD8
your subscription this	?V[=
your supplement	YBO=
your supplement have	YBO=
your tax	PdJ<
your tax code	aJ]6
your taxe	QG]9
your tenancy	VKS@
your to	:Gu0
your to pay	;Gw+
your tv	VN_:
your tv licence	VN_:
your union	YLU@
your union subscription	YLU@
your universal	cLC=
your universal credit	cLC=
your vehicle	EJEa
your visa	TEa>
your yearly	WHb@
your ¤	:HR]
your ¤ #	:HR]
yourself	7ARX
yıldız	EEEc
z	:<aG
za	9=?k
zaak	5TZS
zaal	=>?g
zahlart	h<Y"
zahlart :	S?Z2
zahlart : ls	LEZ<
zahlart : paypal	@Ga?
zahlart _ ls	LEZ<
zahlart _ paypal	@Ga?
zahlbar	B9XR
zahlbar _ #	X>a8
zahlbar an	<K=d
zahlbar binnen	KJb>
zahlbar binnen #	LJb=
zahlbar bis	V<SG
zahlbar bis #	^=Y=
zahlbar sofort	B:h7
zahlbetrag	gV:6
zahlbetrag #	+>v?
zahlbetrag # ¤	+>v?
zahlbetrag _ ¤	]0M7
zahlbetrag zero	j87>
zahlbetrag zero ¤	j87>
zahlen	B?UX
zahlen #	@8XN
zahlen # ¤	B9ZL
zahlen _ #	=FPa
zahlen _ ab	GNaE
zahlen _ nicht	Ll3C
zahlen _ nur	H2q=
zahlen _ sie	@F]H
zahlen _ ¤	B9ZL
zahlen bis	@HOZ
zahlen sie	.OXU
zahlen sie ab	GNaE
zahlen sie nicht	Ll3C
zahlen sie nur	H2q=
zahlender	aC<O
zahler	m@<4
zahlschein	M-OT
zahlscheingebühr	+Cv6
zahlstatu	O:]1
zahlstatu :	O:]1
zahlt	s:M"
zahlt _ an	aM?E
zahlt _ die	BMc>
zahlt _ lehrbetrieb	UGR;
zahlt das	=Nj8
zahlt dein	UGR;
zahlt dein lehrbetrieb	UGR;
zahlt der	TFY9
zahlt direkt	aM?E
zahlt direkt an	aM?E
zahlt nicht	aFH8
zahlt nur	?Aj3
zahlteil	9=7i
zahlung :	eK^3
zahlung _ #	4DYR
zahlung _ auf	GGr+
zahlung _ aufgehoben	@8TV
zahlung _ aus	=@f9
zahlung _ ebill	[KN=
zahlung _ lastschrift	TLZ9
zahlung _ nicht	[SI=
zahlung bestimmt	=dAC
zahlung bis	@K:i
zahlung bis #	NN;d
zahlung bitte	HI>a
zahlung des	AEd?
zahlung erfolgt	fG8B
zahlung erforderlich	<d@D
zahlung frei	CAg<
zahlung ist	aU@H
zahlung ist nicht	aV?H
zahlung mit	?CXN
zahlung nicht	<5aM
zahlung nicht auf	GGr+
zahlung nicht aufgehoben	@8TV
zahlung per	m?<*
zahlung steht	=@f9
zahlung steht aus	=@f9
zahlung verwenden	XS1:
zahlung über	ZE:Z
zahlungen	3Cv/
zahlungen _ meinem	CJc@
zahlungen von	CJc@
zahlungen von meinem	CJc@
zahlungsart	k@M>
zahlungsart : sepa	eL8G
zahlungsart : überweisung	/?aP
zahlungsart _ sepa	eL8G
zahlungsart _ überweisung	/?aP
zahlungsaufforderung	:n36
zahlungseingang	M.VV
zahlungserinnerung	;C<g
zahlungsfrist	4;Hg
zahlungspflicht _ auf	LI]?
zahlungspflicht nicht	LI]?
zahlungspflicht nicht auf	LI]?
zahlungsverzug	:?Ae
zahlungsverzug berechnen	CJ=d
zahlungsverzug berechnen wir	CJ=d
zahlungsweise	S7TJ
zahlungsweise :	X=KM
zahlungsweise : bankeinzug	gH7=
zahlungsweise : rechnung	3AGb
zahlungsweise : selbstzahler	>Hd<
zahlungsweise _ bankeinzug	gH7=
zahlungsweise _ rechnung	3AGb
zahlungsweise _ selbstzahler	>Hd<
zahlungsziel	0;2t
zahlungsziel :	>JBc
zahlungsziel : #	>JBc
zahlungsziel _ #	>JBc
zahlweg	TFT>
zahlweg :	TFT>
zahlweise	]=LE
zahlweise :	XFT9
zahn	5B?m
zahn #	5B@l
zahnreinigung	DEIb
zahnspange	_KI9
zal	[H=[
zapłaty	BCIa
zat	Ad>B
zaterdag	8;<l
zaterdag #	<CAe
ze	P:@b
ze aan	BMa@
zeggen	BF=d
zehn	HEcA
zeit	:73p
zeitraum	<C@e
zelf	=0rJ
zelf _ ?	MNc:
zelf _ betalen	EJc:
zelf _ bij	7Ap3
zelf _ over	]LW6
zelf _ reken	[EO:
zelf _ te	4AJd
zelf aan	HHk5
zelf af	]J>V
zelf betaalt	CNf<
zelf betalen	a:V-
zelf de	;KQW
zelf geen	gC<=
zelf in	5FJa
zelf in bij	;HiA
zelf indienen	<BMX
zelf niet	Y:a7
zelf niet over	aMAG
zelf over	-EkK
zelf over te	:DXV
zelf overmaken	GDbD
zelf overmaken ?	MNc:
zelf te	8Dl2
zelf te betalen	EJc:
zelle	BEDb
zero	qWH&
zero #	-=Es
zero # #	9@Gh
zero %	8A:k
zero :	=L[K
zero : #	EM9j
zero _ #	5?7q
zero eur	>e6G
zero ¤	~P="
zerreißen	9s1)
zes _ na	MK?_
zettel	;]GK
zetten	FB8g
zeven	EGe<
zeven jaar	EGe<
zgraggen	A2Dl
zich	7;ZX
zie	Fp81
ziehen	gOZ)
ziehen _ am	dEB=
ziehen _ den	SFb8
ziehen _ ein	8@p0
ziehen wir	qW.4
ziehen wir am	dEB=
ziehen wir zum	aKFA
zieht	=BSW
zieht _ betrag	DJg:
zieht den	DJg:
zieht den betrag	DJg:
ziekenfond	R3K]
ziekenfond betaalt	_JI=
ziekenhui	M@]A
ziekenhui betaald	;Mf?
zien	<]Z9
zien _ van	9g<<
zien af	9g<<
zien af van	9g<<
zien geen	>9bE
ziet	Ga<?
ziff	HMBa
ziff #	HMBa
ziffer	>>VY
ziffer #	:>ZT
zij	;BSZ
zijn _ de	aHB?
zijn _ niet	I_K7
zijn _ u	5aTA
zijn _ van	ZAS?
zijn _ zijn	IBa@
zijn nog	I_K7
zijn nog niet	I_K7
zijn op	AGEd
zijn voor	:E_M
zijn voor u	:E_M
zimmer	CDJb
zinsen	@;_K
zit	V2>^
zit _ in	>Fe9
zit _ uw	iL;6
zit bij	OA@a
zit in	mG84
zit niet	>Fe9
zit niet in	>Fe9
zitten	0f>F
zlg	aFZ7
zlg _ :	aFZ7
zlg bed	aFZ7
zlg bed :	aFZ7
zn	@<Ce
zo	CV=W
zo _ u	AcBA
zo niet	IJa?
zoal	c:V2
zoal altijd	jB;8
zoal u	JCg5
zodat	c><O
zodra	44l;
zoll	5a1S
zollzwecke	DbA?
zon	D@?c
zondag	@E=e
zonder	1BhH
zonder _ kosten	IF@_
zonder _ worden	>6cS
zonder betal	E?^H
zonder kosten	IaW<
zonder machtig	FJb=
zone	2>=p
zoo	Eh;;
zoo _ pas	K^@F
zoomit	38t-
zoomit :	;@k4
zoon	];NG
zorg	_GO@
zorg _ er	cKC>
zorg dan	RJ]<
zorg dat	_I?H
zorg dat er	cKC>
zorgproduct	>CIf
zorgt	@ECa
zorgtoeslag	AAJc
zorgverzeker	E=iG
zorgverzekeraar	U.IZ
zorgverzekeraar _ deze	XFS<
zorgverzekeraar _ ons	b@DA
zorgverzekeraar betaalt	cABA
zorgverzekeraar betaalt ons	b@DA
zorgverzekeraar vergoedt	@CJ]
zorgverzekeraar vergoedt deze	EHb>
zu	>]HW
zu # #	HaDI
zu _ #	6gX/
zu _ :	JB3j
zu _ alle	8Il;
zu _ beitrag	CD;f
zu _ bis	@H7m
zu _ entrichtet	>A?g
zu _ gunsten	8k.G
zu _ information	Pc;=
zu _ lasten	<8_J
zu _ nr	J]=L
zu _ storniert	B<J]
zu bezahlen	=>[M
zu den	ZF@X
zu entrichten	9GaO
zu ihren	5fK4
zu ihren lasten	<8_J
zu ihrer	Mg5@
zu ihrer information	Pc;=
zu re	HbE<
zu re #	HbE<
zu rechnung	;hV%
zu rechnung #	8a]'
zu rechnung nr	La?A
zu spät	73fD
zu spät storniert	B<J]
zu tragen	3=fG
zu tun	bFI>
zu tun alle	@LbF
zu veranlassen	_DM7
zu veranlassen alle	?Kd?
zu verlangen	F=]G
zu viel	E@i9
zu zahlen	BAGa
zu zahlen #	B9ZL
zu zahlen bis	ILAb
zu zahlender	aC<O
zu überweisen	G9P[
zugang	N@ZI
zugang _ rechnung	VN>]
zugestellt	U<c4
zuiver	=8@i
zuiveringsheff	><?i
zulässig	93n?
zum	g5;X
zum #	bFOC
zum # auf	LMBa
zum # wirksam	>^Z5
zum _ #	5E3s
zum _ :	fJ8>
zum _ auf	LMBa
zum _ der	]@FP
zum _ des	RMa@
zum _ wenn	BKb@
zum _ wirksam	>^Z5
zum ende	[@TF
zum ende der	]@FP
zum fälligkeitstag	h@?9
zum fälligkeitstag von	eMCB
zum monatsersten	cJD9
zum pay	LN:f
zum pay #	LN:f
zunächst	GEcF
zur	R}2,
zur _ #	,97m
zur _ bestimmt	=dAC
zur _ frei	B@YS
zur _ nicht	@9o-
zur _ verwenden	XS1:
zur _ vom	HSa9
zur bank	DHb@
zur einkommensteuer	GBGa
zur gänze	V]==
zur information	Q^@=
zur kenntni	f@??
zur rechnung	G]?M
zur zahlung	LYO5
zur zahlung bestimmt	=dAC
zur zahlung frei	CAg<
zur zahlung nicht	A;l0
zur zahlung verwenden	XS1:
zurück	)XVL
zurück an	?Ie:
zurückgegeben	.9Ef
zurückgegeben _ buchen	AMAa
zurückgegeben _ überweisen	LNd=
zurückgegeben bitte	LNd=
zurückgegeben bitte überweisen	LNd=
zurückgenommen	?e>6
zurückgewiesen	59r7
zurückgezogen	)~5"
zurückzuzahlen	FCaC
zusammen	T>2g
zusammen mit	aJBC
zusatzbeitrag	59ZM
zuschlag	:<R_
zuster	@>>e
zuwendungsbestätigung	8q50
zuwendungsbestätigung über	@e>@
zuzahlung	DOb<
zuzahlung # eur	YHP=
zuzahlung :	AAbB
zuzahlung : #	AAbB
zuzahlung _ #	9;r1
zuzahlung _ eur	YHP=
zwar	LH?d
zwei	D8=h
zwei _ aufbewahren	IE6h
zwei _ lang	EDe;
zwei jahre	?=G_
zwei jahre aufbewahren	IE6h
zweibettzimmer	VC8a
zweiten mahnung	KM@^
zweitschrift	%ai5
zweitschrift _ das	DAc=
zweitschrift _ die	BbE;
zweitschrift _ ihre	Eb?>
zweitschrift _ ihren	HCa@
zweitschrift _ rechnung	E8WO
zweitschrift auf	HCa@
zweitschrift auf ihren	HCa@
zweitschrift da	B3g<
zweitschrift der	F<RS
zweitschrift der rechnung	F<RS
zweitschrift für	@n.6
zweitschrift für ihre	Eb?>
zweitschrift zahlung	D=d:
zwemmen	<AIg
zwischen	J?j8
zwolle	B?Fb
zzgl	CBcA
zzz	P<d3
zzz #	P<d3
zähler	9[<b
zähler #	BFMa
zéro	;_=L
zł	6EKi
¤ # #	_5*M
¤ # :	@UPS
¤ # ;	COaI
¤ # a	P@RP
¤ # administratiekosten	>F^J
¤ # af	oC;2
¤ # after	=Ic@
¤ # amount	ZI:X
¤ # and	TT=S
¤ # appli	:@YS
¤ # at	CLEa
¤ # balance	WD[9
¤ # blijft	E6g@
¤ # cash	dHY0
¤ # charge	:aS=
¤ # check	gJ4@
¤ # come	aI@B
¤ # could	=Ic@
¤ # da	E=i9
¤ # day	IL@c
¤ # de	;Fk7
¤ # debit	gC>9
¤ # deposit	DGDa
¤ # e	?LHd
¤ # en	>JPZ
¤ # er	<JgE
¤ # exces	>JaN
¤ # fee	OIj4
¤ # gaat	bOBD
¤ # gas	JIIa
¤ # già	^BN?
¤ # goes	eK>A
¤ # has	<MZP
¤ # have	hG=;
¤ # hoeft	FdD9
¤ # i	BFFd
¤ # importo	@_CC
¤ # in	[R=M
¤ # incasseren	hC;?
¤ # incassokosten	JK=c
¤ # iva	dF6D
¤ # konden	:JN[
¤ # kort	;Eh=
¤ # la	aIL@
¤ # leav	cKB?
¤ # less	DHAb
¤ # may	GMDa
¤ # mxn	jG7:
¤ # new	<FN_
¤ # niet	<ZON
¤ # no	GaG?
¤ # nog	9=Df
¤ # not	MLa?
¤ # off	LJe;
¤ # on	dPF?
¤ # op	;4X^
¤ # over	9EaI
¤ # owner	WMT<
¤ # paga	^H^:
¤ # paid	BNEd
¤ # past	FId<
¤ # pay	GLAb
¤ # payable	6D]K
¤ # payment	DJ>g
¤ # penalty	GG?a
¤ # per	=;SV
¤ # plus	ME=]
¤ # remain	=1P[
¤ # residuo	^HL8
¤ # restant	_>K<
¤ # return	0HfA
¤ # saldo	FK>b
¤ # so	>a?T
¤ # stand	C0dS
¤ # still	?EaM
¤ # storneringskosten	C?]I
¤ # te	RBZ?
¤ # ter	5g;;
¤ # that	CLHc
¤ # through	IMb?
¤ # to	M>WO
¤ # total	KGJc
¤ # uiterlijk	FMDa
¤ # unpaid	F_H@
¤ # van	eC>?
¤ # vat	GHEe
¤ # verschuldigd	G>aL
¤ # went	aGAD
¤ # will	kG;>
¤ # with	XK@O
¤ # y	cLCA
¤ # zelf	>JaJ
¤ # ¤	GG:e
¤ :	-X*r
¤ : #	3D3~
¤ : bezahlt	AOIc
¤ : offen	HM:i
¤ _ #	h/CF
¤ _ administratiekosten	>F^J
¤ _ af	oC;2
¤ _ after	=Ic@
¤ _ am	R@KR
¤ _ amount	ZI:X
¤ _ and	TT=S
¤ _ appli	:@YS
¤ _ at	CLEa
¤ _ au	WI>X
¤ _ balance	P9YG
¤ _ bezahlt	=NGe
¤ _ binnen	KLaB
¤ _ bis	EI3n
¤ _ bitte	>KbE
¤ _ blijft	E6g@
¤ _ cash	dHY0
¤ _ charg	cKA@
¤ _ charge	:aS=
¤ _ check	gJ4@
¤ _ come	aI@B
¤ _ could	=Ic@
¤ _ d'achat	SJU<
¤ _ da	H2US
¤ _ day	IL@c
¤ _ de	F:Bg
¤ _ debit	gC>9
¤ _ del	=>Ia
¤ _ deposit	AGDb
¤ _ der	aEA@
¤ _ dopo	OKX>
¤ _ du	8C?l
¤ _ día	CMl4
¤ _ dû	<@YQ
¤ _ e	:IAl
¤ _ el	U;m6
¤ _ en	FFEa
¤ _ entro	IM?b
¤ _ er	<JgE
¤ _ et	@JDe
¤ _ exces	>JaN
¤ _ fee	MDa@
¤ _ frai	<STN
¤ _ gaat	bOBD
¤ _ gas	JIIa
¤ _ gasto	FEh8
¤ _ già	^BN?
¤ _ goes	eK>A
¤ _ has	<MZP
¤ _ have	hG=;
¤ _ hoeft	FdD9
¤ _ hors	CKaA
¤ _ i	BFFd
¤ _ il	<_CI
¤ _ impayée	BK=d
¤ _ importo	@_CC
¤ _ in	[P;O
¤ _ incasseren	hC;?
¤ _ incassokosten	JK=c
¤ _ ingresar	=BaQ
¤ _ iva	gF6A
¤ _ jour	aMBA
¤ _ konden	:JN[
¤ _ kort	;Eh=
¤ _ kosten	HI<d
¤ _ la	W=QH
¤ _ le	a@7S
¤ _ leav	cKB?
¤ _ less	DHAb
¤ _ lieferung	CL@d
¤ _ may	GMDa
¤ _ mes	NJa9
¤ _ mois	dIP9
¤ _ mxn	jG7:
¤ _ más	YK>Q
¤ _ new	8CMb
¤ _ nicht	K[<V
¤ _ niet	<ZON
¤ _ noch	>CAe
¤ _ nog	9=Df
¤ _ not	MLa?
¤ _ nous	E?_O
¤ _ off	LJe;
¤ _ offen	G=e?
¤ _ on	dPF?
¤ _ op	;4X^
¤ _ over	9EaI
¤ _ owner	WMT<
¤ _ paga	[G_:
¤ _ pagar	S6d1
¤ _ past	FId<
¤ _ patient	?FaH
¤ _ pay	GL@c
¤ _ payable	6D]K
¤ _ payer	>DL[
¤ _ payment	DJ>g
¤ _ penalty	GG?a
¤ _ per	K:RR
¤ _ plus	LF>^
¤ _ prélevé	aNK@
¤ _ rechnung	HJc=
¤ _ remain	=1P[
¤ _ rent	=NHf
¤ _ residuo	^HK>
¤ _ restant	_>K<
¤ _ reste	BIdA
¤ _ return	0HfA
¤ _ règlement	CaCB
¤ _ régler	6HYS
¤ _ saldo	>JQV
¤ _ se	Xa?H
¤ _ sepa	aI?E
¤ _ sie	:CXS
¤ _ sind	CI?c
¤ _ so	>a?T
¤ _ stand	C0dS
¤ _ still	?EaM
¤ _ storneringskosten	C?]I
¤ _ su	O>YF
¤ _ sur	cJ@>
¤ _ te	RBZ?
¤ _ ter	5g;;
¤ _ that	CLHc
¤ _ the	HJBb
¤ _ through	IMb?
¤ _ to	M>WO
¤ _ total	KGJc
¤ _ totale	@E^O
¤ _ uiterlijk	FMDa
¤ _ um	=Jd>
¤ _ unpaid	F_H@
¤ _ vale	UGW:
¤ _ van	eC>?
¤ _ vat	GHEe
¤ _ verschuldigd	G>aL
¤ _ verser	8Gp1
¤ _ votre	?KbH
¤ _ went	aGAD
¤ _ will	kG;>
¤ _ wir	X]P,
¤ _ with	XK@O
¤ _ x	@JEd
¤ _ y	bKBE
¤ _ zahlen	?EWV
¤ _ zelf	>JaJ
¤ _ zu	?ADb
¤ _ zum	XD7T
¤ _ ¤	GE7g
¤ _ à	@CN^
¤ _ è	S9SO
¤ _ überweisen	NO=c
¤ a	Y?MK
¤ a ingresar	=BaQ
¤ a pagar	aLEB
¤ al	BHl2
¤ al mes	NJa9
¤ am	*CRa
¤ am #	+DV]
¤ an	HMd:
¤ aplicado	UGW:
¤ aplicado vale	UGW:
¤ aucun	HaE?
¤ aucun règlement	HaE?
¤ bankgebühr	JIa@
¤ bei	7CcB
¤ bei lieferung	CL@d
¤ bereit	@AO^
¤ bis	KL<e
¤ bitte überweisen	NO=c
¤ bon	SJU<
¤ bon d'achat	SJU<
¤ brutto	BId=
¤ buchen	qL>3
¤ buchen wir	qL>3
¤ cotisation	>BeA
¤ de frai	<STN
¤ de gasto	FEh8
¤ de la	TBU?
¤ die	DGdB
¤ débité	eL;@
¤ el	CMe9
¤ en	R=aB
¤ en el	MMc<
¤ en su	KC^6
¤ est	BK9e
¤ frai	?B<h
¤ fällig	;G<k
¤ fällig am	DLAa
¤ ils	DBi7
¤ im	LGd<
¤ in	[8KK
¤ ist	9>Ia
¤ iva	XC>T
¤ je rechnung	HJc=
¤ la	KKj9
¤ lastschrift	WF?M
¤ mahnkosten	DI>d
¤ montant	DBAd
¤ nachzahlung	9GDf
¤ ne	@S]6
¤ ne vous	K^@F
¤ nicht	>E_D
¤ no	B]O@
¤ no se	LaCE
¤ non	>PdC
¤ non è	E<_K
¤ nous	@HYT
¤ offen	5AZX
¤ par mois	dIP9
¤ part	@JYN
¤ por	T<VJ
¤ por pagar	;Ck=
¤ pour	;E@h
¤ pour le	?LLb
¤ provision	AKEa
¤ prélevé	jKB7
¤ prélevé le	fME;
¤ que	7_CZ
¤ qui	QL[>
¤ rest	?CPV
¤ restano	CMf;
¤ reste	*CLb
¤ reste à	.HWY
¤ sarà	cMDB
¤ se	ZI9T
¤ sera	oK?0
¤ seront	bNBC
¤ si	ZL7R
¤ sin	<X_5
¤ solde	6ETa
¤ solde à	@NdB
¤ sulla	aL@A
¤ sur	cIDA
¤ total	?=Gc
¤ total à	DI?a
¤ totale	<:=i
¤ tps	?FDb
¤ ttc	WF@Z
¤ tva	AIEa
¤ tvq	AGEc
¤ wird	]a=>
¤ zahlbar binnen	MNd<
¤ zahlbar bis	GL6j
¤ zero	xMB-
¤ zu	=DUY
¤ zu zahlen	?EZR
¤ zzgl #	HLAa
¤ à	9>eM
¤ à nous	F?bK
¤ à payer	>DL[
¤ à régler	6HYS
¤ à verser	8Gp1
¤ à votre	;LcI
¤ échéance	2LIm
¤ échéance :	8NKh
ª	6ADm
ª rata	?KFb
º #	8WMT
º # #	EcM;
º _ #	AaME
º b	DGKb
º de	O>Da
à #	NM?Z
à # %	gF5G
à # :	eL4?
à # h	@G=j
à # jour	?FVR
à # ¤	3UMT
à _ #	*>^Z
à _ %	gF5G
à _ :	^7Z5
à _ adresser	]K?R
à _ aprè	7Il4
à _ au	??k>
à _ avant	:BbH
à _ avec	@^T7
à _ badge	cGL7
à _ caisse	:[QM
à _ carte	iH;8
à _ cette	aDF@
à _ charge	O;_B
à _ créancier	[C=T
à _ d'information	X[A:
à _ dans	ACb@
à _ demande	;8cG
à _ domiciliation	AJc<
à _ en	?Gj9
à _ et	>FgD
à _ frai	FKc:
à _ h	@G=k
à _ il	?NVU
à _ jour	3=eJ
à _ la	cGC>
à _ le	>CRa
à _ les	@Kd?
à _ mutuelle	?HFa
à _ ne	Aj7B
à _ nom	AFf@
à _ on	cH?D
à _ paiement	BU5g
à _ par	AJe=
à _ pas	7AbL
à _ payer	EdB9
à _ pour	=?4o
à _ prélèvement	aIW6
à _ que	DKa@
à _ restitution	]JK@
à _ retourner	FGf<
à _ réception	g?>9
à _ sans	I@]J
à _ sortie	LE]8
à _ source	GE_=
à _ sous	DIf<
à _ sur	i@>I
à _ trésorerie	KK@_
à _ votre	Y8[@
à _ vous	?GaF
à _ zero	tK,;
à _ ¤	-_JP
à _ à	>?_K
à ce	4:S[
à ce jour	5>gE
à charge	Z>NE
à compléter	EKbD
à compter	BDMc
à compter de	8IW_
à compter du	UI@Z
à conserver	7[d-
à conserver avec	G=aG
à conserver ne	Aj7B
à conserver par	F>^G
à domicile	;@:f
à débiter	=Ek5
à débiter votre	CIb>
à déduire	8As+
à déduire :	:Ak4
à défaut	=;Ah
à détacher	C?q.
à envoyer	WI^9
à faire les	BJaC
à l'arrivée	TEX=
à l'avance :	MKe9
à l'eau	?d@A
à l'hôpital	cFU'
à l'inscription	_ET:
à l'ordre	2BO[
à l'ordre de	?FMY
à l'ordre du	5CPW
à l'université	aKK=
à l'échéance	m9=;
à l'échéance :	JG>b
à l'échéance la	ZKX<
à l'étude	??aR
à la	U;KS
à la demande	A@OV
à la restitution	]JK@
à la réception	g?>9
à la sortie	LE]8
à la source	GE_=
à la trésorerie	KK@_
à les	Fe>:
à notre	?FaL
à nous	J9bE
à nous adresser	]K?R
à nous retourner	FGf<
à part	5?VX
à partir	X]1D
à partir du	Z_.>
à payer	F9Pa
à payer #	1Es:
à payer :	f:BD
à payer au	:@fA
à payer du	<Kh>
à payer pour	DIAa
à payer zero	qK/<
à réception	/@u4
à régler	C@aR
à régler au	?Lc@
à régler avant	DJ=h
à régler pour	EJ;f
à régler à	MCd3
à sa	gDD3
à sa charge	gDD0
à solder	aDB@
à solder cette	aDB@
à son	CHl4
à titre	Rf75
à titre d'information	X[A:
à tort	@b>F
à valider	BCc;
à valider dans	BCc;
à valoir	aFR;
à valoir sur	aFR;
à verser	I@i9
à verser à	6IZU
à vos frai	FKc:
à votre	@=aR
à votre caisse	;[TH
à votre charge	C;^M
à votre créancier	[C=T
à votre demande	A=o1
à votre prélèvement	_LM>
à vous	4f0W
à zero	=cB=
à zéro	;_=L
à ¤	A@6m
à ¤ #	A@6m
à échéance	eE6E
änderungen	BB>c
ça	J4*t
ça _ le	NL=a
è _ #	DCDa
è _ a	D=YO
è _ addebitata	_7Q8
è _ al	a=[-
è _ alcun	ZZ=B
è _ alla	1CkD
è _ annullato	AbAH
è _ archiviato	BaAD
è _ bolletta	MJa@
è _ carico	6El>
è _ con	<jW2
è _ dal	dAH9
è _ dalla	gG9=
è _ di	F_:X
è _ dovuta	>Uc2
è _ esigibile	BFa@
è _ fattura	Kf@6
è _ fino	@I_E
è _ il	4>;n
è _ in	KT7a
è _ insoluto	;Bf?
è _ inviato	CVX?
è _ ma	@EUR
è _ nella	aGR5
è _ pagato	:Kh:
è _ possibile	?Hg;
è _ respinto	=Ej=
è _ revocata	??d@
è _ rifiutata	4Bl;
è _ stato	NCX=
è _ suo	9IDa
è _ versato	aAV9
è a	L3P[
è a carico	6El>
è a suo	:M@c
è addebitato	cJ>D
è ammesso	8BP_
è andato	6ETY
è andato a	6ETY
è annullata	LZ@Q
è arrivata	?e8N
è automatico	XDM?
è compresa	aMFA
è compreso	<>YT
è da	JKh:
è domiciliata	Y@[8
è dovuto	SfF9
è già	S?X1
è già stato	NCX=
è il	MD@a
è in	HB7h
è interamente	fG:B
è la	;9SX
è la bolletta	MJa@
è liquidato	hA5@
è ora	BFa@
è ora esigibile	BFa@
è pagata	g?;C
è passata	EAg9
è più	7ZX>
è priva	GaC<
è priva di	GaC<
è richiesto	X_;8
è rinnovato	;CSW
è sempre	>?d@
è stata	=gJ@
è stata addebitata	_7Q8
è stata revocata	??d@
è stata rifiutata	4Bl;
è stato	OYR=
è stato annullato	AbAH
è stato archiviato	BaAD
è stato inviato	CVX?
è stato respinto	=Ej=
è tornato	;Bf?
è tornato insoluto	;Bf?
è una	Je?>
è una fattura	Kf@6
è valida	C>aG
è versata	iA:8
échec	2?iJ
échue	<E@e
échue _ #	<EAd
échue le	<EAd
échue le #	<EAd
échéanc	8d;I
échéance	g-0Q
échéance #	[=2R
échéance # #	aF@I
échéance _ #	e7,E
échéance du	YC;K
échéance du #	YC;K
échéance le	d=;A
échéance le #	d=;A
échéance à	RB]:
échéancier	N7K_
éco	9ABj
école	;:>h
écrit	@A>c
édité	7:X]
édité _ #	;<[V
édité le	7:X]
édité le #	;<[V
égaux	@Dh7
élève	>>@g
élève :	@ABc
émis	RE@W
émis _ #	W:GP
émis le	9>Ii
émis le #	:@Jh
émise	6d?L
émise _ #	<8Hk
émise _ erreur	@fA=
émise le	<8Hk
émise le #	<8Hk
émise par	@fA=
émise par erreur	@fA=
énergie	N1T^
énergie déduit	h>=;
érabl	EHHa
établie	ER@W
étant	OSU7
étant débité	f@<>
état	;g@:
étienne	ACIb
étude	D@?g
étude de	GDAc
étudiante	AB>e
été	FeAR
été _ de	m?6>
été _ en	:IaD
été _ il	JKg:
été _ le	8?_Z
été _ sur	j@>8
été _ vous	Xf82
été _ à	bBH:
été annulée	HaDB
été débitée	cI>G
été débitée de	cI>G
été facturé	Ee=9
été imputé	bEL<
été imputé sur	cEC?
été refusée	6CeN
été rejeté	@Hi<
été rejeté par	@Hi<
évacuation	=?;j
évacuation des	CDDa
één	8>@i
één keer	@CAc
één maand	DHAa
êtes	aB]%
êtes _ automatiquement	cK=K
êtes mensualisé	mB::
êtes prélevé	cK=K
êtes prélevé automatiquement	cK=K
être	.8]]
être _ le	CHk6
être _ sur	:EUa
être prélevé	IMaC
être prélevée	<Ji6
être prélevée le	GLc;
être remboursé	ICd;
índice	E;Ec
índice publicado	E;Ec
íntegra	V=9Y
íntegramente	Gt/+
íntegramente por	Ed:1
íntegro	a[28
íntegro de	]V;=
ögk	X7]0
última	N=[H
última cuota	FDd@
última factura	WHQ@
último	I,RZ
último _ de	>LEa
último _ del	aL8Z
último _ recibido	<Lj7
último día	UJ:a
último día del	aM?N
último mes	BDcA
último pago	1BO]
último pago recibido	<Lj7
über	mT3A
über #	@b<O
über # dm	9^a=
über # eur	V@DV
über # ¤	@_4^
über _ #	c<BA
über _ abgebucht	aJAC
über _ dm	9^a=
über _ eur	V@DV
über _ ¤	7f1W
über den	8aPH
über einkommensteuer	B?Fc
über gehaltsabrechnung	aBB@
über ihr	hF@:
über ihre	:<bJ
über paypal	hG;9
über paypal abgebucht	aJAC
überholt	?Sc1
übernahme	?Da@
übernahme _ kita	?Da@
übernimmt	o*J6
übernimmt _ arbeitgeber	cB=C
übernimmt _ hälfte	8Gi;
übernimmt _ jugendamt	_C:P
übernimmt das	aC9P
übernimmt das jugendamt	_C:P
übernimmt den	b>E=
übernimmt die	W>_8
übernimmt die hälfte	8Gi;
übernimmt ihr	cB=C
übernimmt ihr arbeitgeber	cB=C
übernimmt ihre	cFC:
übernommen	Y2g*
überschussguthaben	c6a/
übertrag	9;Z]
übertrag _ der	DFbC
übertrag aus	DFbC
übertrag aus der	DFbC
überweisen	O?OZ
überweisen !	_FL>
überweisen _ bis	?If?
überweisen _ bitte	>FXQ
überweisen _ ziehen	TAa:
überweisen bitte	=KdA
überweisen bitte bis	BKbA
überweisen sie	=IEg
überweisen sie bitte	>FXQ
überweisen sie selbst	HNAa
überweisen wir	[>a0
überweisen wir ziehen	TAa:
überweist	aIO@
überweist du	DMn1
überweisung	"5dU
überweisung _ #	CM9i
überweisung _ die	IM@_
überweisung bis	DM6l
überweisung bis #	CM9i
überweisung bitte	IL:e
überweisung kein	EJg;
überwiesen	a9@X
überwiesen _ betrachten	JEd<
überwiesen haben	JEd<
überwiesen haben betrachten	JEd<
übrigen	09s7
übrigen zahlen	CJg;
částka	==Ch
द	3KKd
ब	@CGa
ब ल	@CGa
ल	@CGa`,
};
