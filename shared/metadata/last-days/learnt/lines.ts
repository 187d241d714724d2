// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06248,
  lines: `!	J@I^
! !	:A0p
! #	=GMY
! _ #	fF6E
! _ ¤	>GYR
! ¤	b>/V
! ¤ #	gG6D
! è	DEj8
#	QEDe
# # #	V@3c
# # %	?HGh
# # :	I6aS
# # ;	9J?m
# # ?	JM>d
# # a	YE.R
# # account	Bc7H
# # al	FF?g
# # amount	BKCa
# # apr	;LNf
# # april	aDAC
# # au	D=Oa
# # balance	7F]X
# # betaalwijze	gKJ:
# # by	A_@F
# # cover	cL8E
# # cuota	8==m
# # da	@Ja@
# # days	8CIh
# # debe	HEg7
# # dec	;K@j
# # del	D:4q
# # do	^I6S
# # du	@68p
# # e	>I>j
# # ersetzt	Gd?F
# # eur	6=gB
# # euro	Z@DL
# # f	BB>e
# # feb	,LGt
# # final	G@_I
# # grazie	0Jaa
# # h	BJHe
# # instalment	@LMc
# # is	VB9[
# # jan	6MMl
# # june	<JBf
# # kr	.HMp
# # kwh	EJJa
# # la	<B[Z
# # le	aJV=
# # mandate	iJA6
# # mandato	aKED
# # march	hE@:
# # may	?NIc
# # merci	EIKa
# # nd	aJKA
# # niet	YDc9
# # no	Pa:F
# # non	bG;U
# # not	7HTW
# # op	aHBA
# # openstaand	2aY=
# # or	@J@h
# # pagare	>H]K
# # par	N?:X
# # patient	[I[>
# # pay	=KaO
# # payable	EOFa
# # per	CH@d
# # periodo	<LJh
# # por	[LZ2
# # prima	=BaR
# # prime	B:g@
# # prélèvement	UH5P
# # quote	JMa@
# # r	BJLb
# # rd	aMN@
# # rent	CNLa
# # saldo	]>@L
# # se	Z@7W
# # service	aFGB
# # t	<HFi
# # te	WL?T
# # this	JaB=
# # uhr	:FHj
# # und	BMIa
# # uur	Q8@Y
# # van	JBDa
# # via	aF=F
# # vom	C?2k
# # was	ILaB
# # we	EJHb
# # will	@KIa
# # with	8LWV
# # wordt	^E=F
# # y	T?AU
# # your	FKGa
# # zero	3F?r
# # ¤	p=*C
# # º	[@AJ
# # à	]CS?
# # è	E_]5
# %	>N^L
# % #	BJEf
# % :	<@Ci
# % a	A?VY
# % de	<AZR
# % del	;Jl4
# % der	MEc;
# % des	CCh8
# % is	HHCb
# % mwst	DGCb
# % of	E>l6
# % on	7F_Q
# % par	^G2V
# % penalty	@HAh
# % per	=>WS
# % por	^?[/
# % receiv	:NJe
# % resto	>>k5
# % skonto	:BSW
# % totale	EWP9
# % ust	GICb
# % van	FDd:
# % zu	HFm6
# % à	ELBc
# :	S7?a
# : #	f;5N
# : :	FNFb
# : addebito	aN?B
# : declin	BL?b
# : n	BNNa
# : paid	7M^J
# : payment	ENaA
# : resta	XIW/
# ;	?JOd
# ; le	aN@M
# ; the	BKaC
# ?	DIAd
# _ !	NC4c
# _ #	^B7e
# _ %	?HGh
# _ :	<=Lk
# _ ?	YG?O
# _ a	X1YI
# _ ab	GE:b
# _ abbuchung	HG>a
# _ abgebucht	^CV<
# _ abona	hJ9=
# _ abril	V6LN
# _ abzug	BF?b
# _ acconto	@@aH
# _ account	Ba4P
# _ acompte	9D_K
# _ addebito	dD2B
# _ af	gGG:
# _ after	4HS[
# _ agosto	[:RE
# _ al	8>^W
# _ alle	CGEa
# _ alleen	DKc@
# _ als	DU_8
# _ am	E1Cl
# _ amount	6PaN
# _ annulé	M?aW
# _ ante	F;]L
# _ anual	GL>c
# _ appli	<CfN
# _ apr	CICh
# _ april	]B8I
# _ aprè	]>1_
# _ are	UA]@
# _ as	Vc;=
# _ at	>I7q
# _ au	A9Q^
# _ aucun	HaE>
# _ auf	?=Id
# _ aufgehoben	DhH4
# _ auto	@LDb
# _ automatico	bMD@
# _ automatique	JL@Y
# _ autorizzata	a:I<
# _ avant	B<ZQ
# _ avoid	IHCb
# _ avril	dH?A
# _ b	;@Ap
# _ balance	"ij.
# _ bankgebühr	JIa?
# _ be	aJAK
# _ because	JKaD
# _ begleichen	DGh4
# _ bei	1<eE
# _ beitrag	<G?g
# _ belast	aL=I
# _ belastet	i>9<
# _ belastung	XIY>
# _ bereit	=AKb
# _ berlin	GEJa
# _ betaald	9GHg
# _ betaalwijze	gKJ:
# _ bij	;@SW
# _ bill	V@NK
# _ bin	?KLe
# _ bis	c9OA
# _ brutto	AIc?
# _ buchen	rC42
# _ but	@LaH
# _ c	?B<j
# _ cada	bLCA
# _ cancelar	IHg;
# _ cargo	WG0]
# _ carta	aL=D
# _ cash	DM<e
# _ ce	LKa>
# _ cet	H5fA
# _ chaque	ML]>
# _ charge	WV;K
# _ che	>aEH
# _ chf	VD?X
# _ chèque	TJ7a
# _ claim	c?:@
# _ close	BHKc
# _ come	eES;
# _ communication	CLKa
# _ compresa	7HIk
# _ compreso	aMCC
# _ consommation	BH?g
# _ conto	bG?B
# _ cool	G[S?
# _ cotisation	??WT
# _ cottag	DFFa
# _ coupon	BMHb
# _ courant	BLIa
# _ court	DLAa
# _ couvert	_>5L
# _ ct	DIJa
# _ cuota	-]EU
# _ d	aH9P
# _ damit	h<9>
# _ das	IH=e
# _ day	CIEc
# _ days	4>@p
# _ dd	SJb8
# _ debe	HEg7
# _ debit	Ta:M
# _ dec	ME:c
# _ december	=HDc
# _ declin	'>p@
# _ del	:0Ub
# _ della	>JUT
# _ den	5M;j
# _ deposit	EJAd
# _ der	@.R]
# _ dernier	EKDa
# _ dernière	=DaG
# _ des	2;Z^
# _ desde	XG^@
# _ deze	BQb8
# _ diciembre	4AJd
# _ die	9KVX
# _ diferencia	:JbR
# _ differenza	9Lh:
# _ direct	nK:8
# _ discount	3o,7
# _ do	[H6Y
# _ dovuto	a_=9
# _ du	?/Ra
# _ due	=9eK
# _ dès	>HYS
# _ débit	f>N9
# _ débité	iH::
# _ déduit	BHk:
# _ e	TW'c
# _ ein	c<<K
# _ ella's	YMa<
# _ en	I;N^
# _ ending	yI3*
# _ enero	YH4V
# _ enfant	;dF>
# _ enthalten	:=3n
# _ entro	<ENZ
# _ ersetzt	:W8a
# _ es	_@V@
# _ est	3@_S
# _ esta	6hP5
# _ estg	IJ<d
# _ et	^[5L
# _ eur	,*dN
# _ euro	^>?J
# _ every	?Ig>
# _ exigible	CI<h
# _ extra	JJ>a
# _ f	E8Lb
# _ faccia	jH6G
# _ factura	ab:@
# _ facture	:GWa
# _ factuur	k2U7
# _ falta	5DfL
# _ febrero	aB6T
# _ february	a?BD
# _ fee	OB9]
# _ final	G@_I
# _ fine	?H@f
# _ for	L<VW
# _ forfait	>KCe
# _ frai	?A<g
# _ friday	FKGa
# _ from	WD=R
# _ full	:WY@
# _ fund	DIIc
# _ further	lC98
# _ fällig	P7RU
# _ février	HI@c
# _ für	>N9h
# _ gas	AEAi
# _ gasto	39XS
# _ gelöscht	LfE8
# _ gesamt	CHFc
# _ geïncasseerd	aK=E
# _ già	0h.]
# _ gracia	LDaH
# _ grazie	7GgE
# _ guest	NJ^?
# _ h	AGBk
# _ ha	;AX^
# _ haben	7U[I
# _ haga	aGDA
# _ has	;]IN
# _ hasta	DLHa
# _ have	7FVi
# _ heathrow	?JEb
# _ het	NB2e
# _ hiermit	IHa5
# _ holen	_MD@
# _ house	EA?e
# _ hábil	BK:e
# _ i	<C8m
# _ iban	?NBe
# _ ich	T?=^
# _ ihnen	eC?A
# _ ihrem	VH5S
# _ il	H0RY
# _ ils	EBh8
# _ im	X>WD
# _ impayé	GH_@
# _ importo	;6Ya
# _ in	X6:a
# _ incasso	W@7Z
# _ ingetrokken	5_c2
# _ inkl	DCGa
# _ insoluto	4EBg
# _ installment	?LJa
# _ instalment	1b7T
# _ invoice	]OU:
# _ is	4SaI
# _ isapre	bI8M
# _ issu	@PJZ
# _ ist	4RH^
# _ iva	b?4H
# _ jan	9JHl
# _ january	LB<^
# _ janvier	EICa
# _ je	<?Na
# _ juillet	FKBb
# _ july	<KAf
# _ june	TI<a
# _ juni	@LaP
# _ karte	a<U2
# _ keine	IfE:
# _ komt	IXP=
# _ kosten	1R[M
# _ kr	.HMp
# _ ksh	AJKa
# _ kwh	?D<n
# _ l	C@Ei
# _ l'importo	V@]?
# _ la	2POd
# _ lane	AGKb
# _ las	ZK?J
# _ lastschrift	WG?N
# _ late	HLFb
# _ le	[(MP
# _ leave	eGA@
# _ left	9CcM
# _ les	;FRZ
# _ loan	aL?J
# _ los	9BcR
# _ m	4CaT
# _ mahnkosten	?G=g
# _ mai	BK;g
# _ mandate	oAL.
# _ mandato	fIB=
# _ march	o@:5
# _ mastercard	bNB@
# _ may	UJ?W
# _ mayo	[a=A
# _ mehr	;B^V
# _ mensualité	ZNU@
# _ mese	^HT9
# _ met	@JWR
# _ mislukt	;G?d
# _ mit	^G6W
# _ mode	mBB3
# _ moet	LMc8
# _ mois	aHN5
# _ monatlich	9IcB
# _ montant	TA6X
# _ monthly	AOOa
# _ mwst	CG?f
# _ n	M;@e
# _ n'a	9I^S
# _ na	AI.s
# _ nach	_H9L
# _ nachzahlung	;GCf
# _ natural	@EPV
# _ nd	aJKA
# _ ne	?Lc8
# _ neuer	PB_@
# _ new	:?cH
# _ nicht	_=NL
# _ niet	AaIL
# _ no	Mh3D
# _ noch	O8WQ
# _ nog	G@I]
# _ non	RU:W
# _ noth	?c;G
# _ notice	KBaD
# _ nous	7^W>
# _ nov	>EEg
# _ november	ELGc
# _ noviembre	S@HW
# _ now	?<VY
# _ o	EH5l
# _ octubre	cII:
# _ oder	6F?o
# _ off	aD;K
# _ offen	1?dL
# _ office	BG=f
# _ ohne	LE;e
# _ om	?H?g
# _ on	a<CL
# _ one	Ha@E
# _ online	?Ml4
# _ ons	FN?c
# _ ontvangen	.JZc
# _ op	Y-&a
# _ openstaand	,b]6
# _ opnieuw	^H=O
# _ otherwise	ENGa
# _ ou	ZM=R
# _ our	?GVZ
# _ out	LS8T
# _ outstand	F@b@
# _ over	4FUa
# _ overmaken	>HaL
# _ owing	FHFa
# _ p	EHAa
# _ pagamento	iGO4
# _ pagar	8IUa
# _ pagare	/?hH
# _ pago	ND<V
# _ pague	HGc9
# _ paid	-KRd
# _ paiement	DL?c
# _ par	a8.Y
# _ para	26If
# _ park	EMIa
# _ part	a?5S
# _ pas	QA[<
# _ past	EI=d
# _ pay	68dQ
# _ payable	2D@m
# _ paypal	_ID@
# _ penalty	?HBi
# _ pendiente	CD7i
# _ per	A;Mc
# _ plus	OI>c
# _ por	W8^@
# _ pour	-N.w
# _ premium	<@bD
# _ prima	:=L^
# _ prime	B:eC
# _ pro	@a9Q
# _ property	AIJb
# _ provision	;C?j
# _ prélevé	hKA9
# _ prélèvement	BC1e
# _ prévu	UC;R
# _ purchas	NNb>
# _ quarter	AM:k
# _ que	4]?d
# _ queda	L9_K
# _ quedan	?M_L
# _ questa	>ZUA
# _ quota	6aVE
# _ quote	JMaA
# _ r	7GFh
# _ rate	<IDh
# _ read	7HMm
# _ receiv	5LGi
# _ rechnung	?=YW
# _ recibo	YGf8
# _ regolamento	HJ@b
# _ rejeté	9EId
# _ reken	7IgM
# _ remain	Dg8<
# _ rent	:MGf
# _ rental	CKCc
# _ residuo	R<TJ
# _ rest	-AeH
# _ resta	TD^,
# _ resto	;>n:
# _ reçu	b?CA
# _ risulta	DL>c
# _ row	=DIf
# _ règlement	cK=B
# _ s	GC8e
# _ saldo	a8;P
# _ sans	=AVZ
# _ sarà	aG>M
# _ scadenza	;GW^
# _ schadevergoed	D55l
# _ schriftelijk	MI>b
# _ sdd	=LaV
# _ se	S:6c
# _ second	CLHa
# _ segunda	EBDd
# _ semestre	<H@d
# _ septiembre	bL>H
# _ sera	pI9;
# _ seront	hL9B
# _ si	VI+b
# _ sich	Qa5I
# _ skonto	:BSW
# _ solde	J8[P
# _ solo	?KUa
# _ spätesten	BLCe
# _ st	BJJa
# _ staan	JCa@
# _ staat	HHBa
# _ stato	[CS<
# _ still	AL;k
# _ stop	aNKA
# _ street	?GEb
# _ student	(HrD
# _ su	Q:.g
# _ sulla	cL@<
# _ suma	:IaJ
# _ summe	FEIa
# _ suo	UJn1
# _ sur	b@EH
# _ t	0E@r
# _ taxe	^C?I
# _ te	9OaG
# _ ten	6G@n
# _ termijn	YI@K
# _ teruggeleverd	EIc?
# _ thank	0G_P
# _ that	JLEb
# _ then	ND?X
# _ this	P]<P
# _ through	UN<W
# _ ticket	:@Kd
# _ today	HFcC
# _ top	kH;3
# _ tornato	6Jj?
# _ tot	M<OW
# _ total	4O;p
# _ totale	@AaO
# _ toujour	NGg;
# _ tps	AGBe
# _ tramite	_JG?
# _ trimestre	FGCc
# _ ttc	VD>Z
# _ tva	BICd
# _ tvq	BHCc
# _ u	3<gN
# _ uhr	2DHp
# _ uitgevoerd	9=dH
# _ un	IK8i
# _ und	FF7j
# _ unpaid	2>eD
# _ ust	DGBd
# _ uur	Q8@Y
# _ uw	N:OT
# _ v	6VPM
# _ van	e8NE
# _ vence	?GcD
# _ vencimiento	&FEw
# _ verbleibende	ACl4
# _ verrechnet	L@d:
# _ verrekend	BDf:
# _ versamento	>bAE
# _ versare	40dM
# _ versement	7C>o
# _ versicherungsteuer	CJHa
# _ via	bE8I
# _ vidange	<JEa
# _ vielen	3HcJ
# _ visit	>HKc
# _ visita	@IFd
# _ voldoen	4H[W
# _ vom	D9i9
# _ von	FEi2
# _ voor	Q=a?
# _ vorher	GEc=
# _ votre	Z@OG
# _ vóór	IJ>b
# _ waarvoor	@Hc@
# _ water	@LJd
# _ we	Ja5K
# _ we'll	EIBe
# _ week	]GU:
# _ weer	YE?V
# _ were	BKHa
# _ which	3:eO
# _ wij	Xc9B
# _ will	=DPa
# _ wir	cf2:
# _ wird	V_.K
# _ wordt	Y=]C
# _ x	IG8f
# _ xx	<GHg
# _ y	R;DX
# _ yard	IGFa
# _ year	=JXW
# _ zahlbar	@ILY
# _ zahlen	:GSV
# _ zero	T7)r
# _ ziehen	aUA;
# _ zijn	;?ZR
# _ zu	21Y[
# _ zum	nD46
# _ ¤	f<0Y
# _ º	Z=?L
# _ à	P<NW
# _ è	9VUR
# _ échéance	O8YM
# _ último	?KId
# _ über	?ME^
# a #	4>^L
# a estg	IJ<d
# a m	AJBg
# a month	aJY9
# a suo	UJn1
# a week	aHV:
# aan	IMBa
# ab	I@HX
# abgebucht	eJ<@
# abgelaufen	;Cg:
# abgelehnt	/Bi?
# abr	BE>g
# acconto	CK<c
# account	<a6P
# account #	DEEh
# acompte	;EbJ
# addebito	YH;L
# addebito automatico	aMFA
# admin	ALGd
# administratiekosten	?F^J
# af	oB76
# afschrijv	pHB0
# after	5HaG
# afvalstoffenheff	DJFb
# against	GX>W
# al	;DBq
# al #	9ECq
# alle	CIFb
# alle #	CIFa
# altdorf	FDJa
# am	MG@_
# am #	fF<C
# amount	UD2a
# amount due	YI:Z
# amount payable	>MHc
# an	L=2d
# and	RO<Z
# and #	;GHm
# and is	EJBe
# and we'll	@KJb
# and you	E^?K
# annual	EMKa
# annulé	MPW:
# ans	;B8l
# ante	DHAd
# ante del	GKAa
# août	I=aK
# aplicada	?8j8
# appli	64YY
# apr	UR@L
# apr #	WS@I
# april #	X>>Q
# aprile	bMT:
# aprile #	GE;g
# are	<DOb
# assessment	CLDd
# at	>LDg
# au	?=_R
# au #	G:YS
# auf	UX:P
# auf das	LIBb
# aufgehoben	Fb=?
# aug	aH?B
# aug #	aH?B
# august #	OE4a
# augustu	K;ST
# automatische	VH@S
# autr client	HMa=
# avril	P;<Z
# avril #	N?<W
# avviso	DCCb
# b	C]8S
# b #	?GMf
# back	HJAa
# bags	<EAi
# balance	R6ZH
# balance due	;I6n
# balance ¤	mLM*
# bank	=JEd
# base	AINb
# before	FNGb
# beglichen	YD[;
# bei	8?3n
# beitrag	==Df
# belast	kA*;
# belastet	hD==
# belastet am	aG@A
# betaalwijze	lJJ4
# betalen	<ERU
# bij	3@XV
# bis	2UFX
# bis #	3WGU
# bitte	^<BZ
# bitte nicht	c<JB
# blijft	F6e@
# blijft staan	JCa@
# bonifico	5GOd
# bridge	>JHf
# btw	BIIa
# bus	AHMb
# bus #	AHMb
# by #	8ISa
# by card	FOh<
# by direct	eMF<
# by friday	FKGa
# by january	INFa
# c	:;9r
# c #	FGIa
# c c	KJ?a
# call	:U@a
# card	fKD<
# cargo	TF@U
# carta	dC><
# cash	aGV7
# charg	aI6I
# charge	2_PM
# charge is	CbBD
# che	=LaN
# check	fI3C
# chf	W=:U
# chf #	X?;S
# collection	eL:?
# come	oE@3
# comme	cG>C
# como	WF@V
# consumo	9KMj
# cost	BMKa
# could	;IaE
# could not	<IbC
# cover	gB3D
# cr	9BVX
# cuota	8==m
# cuota #	=DIf
# d	EBKa
# da	*(pJ
# da pagare	7BfD
# da versare	40dM
# dagen	8AHg
# dagen :	JNAa
# dagen na	FI5k
# danach	HLAb
# dat	=L^R
# dated	Bg9=
# dated #	Bg9=
# day	?XFU
# day cool	G[S?
# days	6SRV
# days #	FJEc
# days after	MK7j
# days and	Daa7
# days at	LKCa
# days for	IJ<d
# days i	LMAa
# days in	KG8i
# days net	CM<f
# days of	JFDd
# days the	PMa@
# days to	NN@a
# de	aG<U
# de #	05Mp
# de abril	V6LN
# de agosto	[:RE
# de cada	bMC@
# de chaque	ML]>
# de diciembre	4AJd
# de enero	YH4V
# de febrero	]C6S
# de mayo	[a=A
# de noviembre	V@IT
# de octubre	cII:
# de rest	=JbD
# de septiembre	bL>H
# debe	ECdC
# debit	oC=2
# debit #	gD>:
# dec	KB?]
# dec #	WC?O
# dec thank	GLf9
# december	KI2g
# december #	KB:c
# december and	?FFh
# december en	GM@_
# declin	/=q3
# del	AX<Z
# del #	/a@X
# del mese	aHU;
# del regolamento	HJ@b
# delen	@E[J
# den	=FDe
# denegada	;?k/
# deposit	>GBi
# des	fBE<
# dgn	cJM;
# dh	=AAd
# di	Z79[
# di #	XA:R
# dic	3B:s
# dic #	7G@m
# dicembre	@M=h
# dicembre quota	H_R2
# die	U5VQ
# disdetta	<=<e
# dm	?Xd;
# do	QV3_
# do not	c_6=
# door	=BRW
# dpr	A<bC
# dpr #	A<bC
# du	MP<a
# du #	7I7n
# du mois	_IO6
# due #	IJAi
# due by	NN<f
# débitée	p;-9
# débitée de	gG9;
# déc	3FMo
# décembre	=CCm
# décembre #	:F;o
# décembre nous	Fd:?
# días	6:Me
# días a	HM>b
# días de	JM>c
# días desde	KMaA
# días hábil	BK:e
# días natural	@EPV
# días y	KJaA
# e #	ADIh
# e geïncasseerd	cM<E
# e mensualité	ZNU@
# e provision	FLGa
# e termijn	=K@i
# e versement	AEAi
# each	BCFb
# each and	>JbC
# ein	XB9U
# eingezogen	iGB;
# einzug	qB<-
# einzug am	cHG=
# el	DcGH
# el #	?fL8
# en	:>An
# en ¤	ANaD
# ene	I@;_
# entro	BI;h
# entro il	JJBa
# er	K;N[
# er avril	dH?A
# er février	HI@c
# er janvier	EICa
# er juillet	FKBb
# er karte	a<U2
# er mai	BK;g
# er versement	<KKc
# erlassen	Bc?=
# ersetzt	Df:D
# es	;KEc
# eseguito	hE0M
# estimat	>FDd
# et	L=SS
# eur #	a5'H
# eur au	HKe:
# eur fällig	BI?e
# eur le	aJ?D
# eur seront	aM=J
# eur tag	XIQ>
# eur zahlbar	EO6j
# eur zu	DL?a
# eur zum	lG76
# euro	IT>[
# euro che	JdE9
# euro non	?a>I
# euro voor	WL^9
# exces	:ITV
# expirée	6?l6
# extra	FKCa
# f	8ZKO
# f #	Fd;>
# factura	W?;a
# facture	=MFb
# fattura	<[7V
# favor	ECd@
# favor de	ECd@
# feb	RC3[
# feb #	MJ2U
# febbraio	aM+K
# febbraio #	W<4T
# febbraio e	KaD@
# februar	[V@C
# februar von	aJD?
# februari	^>6R
# februari #	O:4Z
# februari en	:LAf
# february	ZK9T
# february #	aH;P
# february and	5b?H
# fecha	aJDB
# fecha de	bJD?
# fee	FCeA
# final	<?aZ
# first	PG?[
# fois	aDBO
# fondo	HMFa
# for ella's	YMa<
# for you	9I^N
# for your	BW@Y
# forma	pD?1
# forma de	pD?1
# frai	BA=g
# full	BV?^
# full days	GGHa
# fällig	XC8Y
# fälligkeit	_K<M
# février	VJ1[
# février #	?D5o
# février et	[_<9
# für	dE@D
# gaat	eK@@
# gaat op	bKAD
# gal	9GJh
# gb	>ABe
# gebühr	=Ad?
# gennaio	a;7S
# gennaio #	SC.Z
# gesamt	CKNa
# geweigerd	1Ak=
# gewähren	ON>b
# gewähren wir	ON>b
# geïncasseerd	bLJ=
# gg	:DGe
# giorni	>>O^
# giorni :	DO@e
# giorni al	HFd=
# giorni di	ZJ8]
# giorni prima	JL?_
# giugno	aa=9
# giugno #	^7<G
# già	d=G@
# goes	iH=<
# gracia	aCJ=
# gracia !	[G<K
# grazie	0Jaa
# grazie !	:MKg
# h	;=Y[
# h #	7GSa
# h avant	K?f9
# ha	=C<k
# haben	9<O]
# haben wir	:?SX
# has	:LTW
# has been	=N^K
# has not	MK?a
# have	dF=@
# hebben	Fd6N
# heur	5^JI
# heur à	JFb?
# hoeft	EeD9
# hoeft niet	EeD9
# hoja	G>Ff
# honorair	?CEa
# hora	G>eB
# hour	;@eF
# hour :	OHc@
# hour notice	ECaE
# hrs	J6]P
# hrs ¤	CJDa
# hst	DGFa
# i	UA;a
# i v	BDDa
# if	DLFc
# ignore	@aJL
# ihre	DF=c
# ii	aOLA
# il	SG;Y
# importe	@HCe
# importo	UY:G
# in	QU6a
# in #	@LId
# in full	Eb<C
# incasseren	hC<?
# incasseren we	aGF@
# incasso	]A?H
# incassokosten	@H<g
# instalment	<LJh
# instalment #	BMNa
# insurance	CMGc
# interest	?KGb
# invoice	HGAb
# is	G>Ic
# is added	MKCa
# is due	:CXR
# is for	I9i<
# is open	CKb?
# is still	JM=e
# ist	9OZM
# iva	dC7G
# iva #	@JKg
# jaar	=F;j
# jahre	F<:g
# jan	Y>5V
# jan :	<@<j
# januar	FbX1
# januari	PF"h
# januari #	P@*a
# januari van	eLH<
# january #	UG@^
# január	FJIa
# január #	FJIa
# janvier	d=5R
# janvier #	IB6b
# janvier au	CMJa
# janvier et	hMF6
# jour	3H4u
# jour :	DMg;
# jour aprè	EL8g
# juillet	TK?Z
# juillet #	CLDd
# juin #	JFBa
# jul	8DZZ
# jul #	;FEc
# juli	A4^O
# juli :	>H;f
# july	:BdL
# july #	/I>{
# jun	oB75
# june #	>P5l
# june and	QLa>
# juni	aXX2
# juni #	BAFe
# juni :	D,]K
# juni tot	EDb?
# k	8:?l
# kd	ADFc
# kept	aKCA
# kept back	aKCA
# kg	6?@k
# kl	=FHg
# km	?D<q
# km h	HICb
# komt	GfC;
# konden	=IO[
# kort	3DiB
# kort per	AMbF
# kosten	@CAe
# kr	S=6Y
# kr #	bH8A
# kr by	?LN]
# ksh	>OPc
# ksh #	>OPc
# kva	E<Dd
# kw	?D?f
# kwh	8ANf
# kwh :	GJBe
# kwh teruggeleverd	EIc?
# kwijt	Bg99
# kč	8EKl
# l	.[/n
# l #	8c1T
# la	N@KZ
# labour	@FHb
# late	?GOZ
# late fee	HK;i
# late payment	INb?
# le	Xb@5
# le #	Ee:9
# leav	bEW9
# left	[>MF
# left to	SBY9
# less	CH@f
# lesson	9H@m
# lift	@ELe
# liter	>ADh
# litr	=EBl
# loopt	aNI@
# m	4>Kj
# m #	3JJr
# m :	9FaE
# m n	aFGH
# m à	HEAa
# maanden ;	CLaA
# maart	aLU@
# maart #	T=*[
# maart is	@7e@
# maggio	e^<8
# maggio #	[7AH
# maggio residuo	W@U<
# mai #	H4;a
# mai solde	Z3ZC
# mandate	iJA6
# mandato	aKED
# mar	V:ON
# mar #	V<TJ
# march	Y?MO
# march #	^D7M
# march :	XM7Y
# mars	EQ@^
# mars #	N:9c
# marzo	f1DC
# marzo #	XA8N
# may	Z^E?
# may #	T;'d
# may please	^MS7
# mc	:@?m
# mei	eT-B
# mei #	@:Ah
# mei is	?JcG
# mese	DB;c
# mesi	A?0l
# method	qJJ0
# mg	CEDe
# mg l	EHEc
# mile	h8:A
# min	9CEn
# minimum	BJCa
# mit	ZJ@Q
# mode	pBD0
# moet u	MMbA
# mois	1=Pd
# month	6BV^
# mwst	EKNa
# mxn	jH7;
# märz	@BiC
# n	CFEd
# nacht	E<f<
# nd part	<MNf
# net	ALHa
# netto	:IaS
# new	6?Ta
# next	f@A>
# next charge	aMF@
# nicht	17^]
# nicht mehr	<BaS
# niet	OWa<
# niet van	@HbA
# night	a5QG
# no	_c'C
# no balance	@f?;
# no haga	aGDA
# noch	U@=a
# nog	8;Hc
# nog te	9FgD
# non	K6XU
# non faccia	jH6G
# not	7FaN
# not cover	7Km7
# noth	fc91
# noth further	bFAA
# nov	4R4j
# nov #	/U9c
# november	A@1t
# november #	<G@o
# novembre	7Y<]
# novembre #	>83t
# nr	@?Bi
# nr #	@?Bi
# nächte	HEDb
# occupanti	BHIb
# october #	8HCo
# octobre	SB?^
# octobre #	;F9n
# octobre :	bG;C
# of	B?Me
# of #	G@<d
# of the	>KYO
# of this	KNc<
# of which	DO>c
# of your	O@LV
# of ¤	ALHc
# off	LJc<
# offen	9<cC
# oktober	@@Ja
# oktober #	BFEa
# om	AICb
# omstreek	fEJ9
# on	hWA7
# on the	VA2_
# op	S3SM
# op #	[9TF
# open	KGAa
# openstaand	2aY=
# openstaand ¤	2aY=
# operación	a9K1
# oppure	IKCa
# or	GJ6m
# or your	HMBa
# ore	;6Pb
# ore #	HGBa
# otherwise	ANGd
# ottobre	<A^O
# outstand	?@US
# over	Z:W?
# owing	KHEa
# owner	XLS<
# owner to	XMS;
# p	?FL_
# paga	eG]2
# pagabile	DJLa
# pagamento	eA_1
# pagamento a	5DeD
# pagare	>H]K
# pagare con	AIg9
# pago	CKAd
# pague	<<k8
# pague ante	J=e;
# paid	<MDg
# par	R=9X
# pari	CHFb
# past	CGaA
# past due	CGaA
# patient	T;YG
# patient balance	;B[R
# pay	:JP^
# payable by	]I^;
# payment	WE3U
# payment due	:H=p
# payment of	;OHh
# penalty	DG>g
# per	8;Q^
# per il	2?k7
# periodo	8I>g
# personen	FDEc
# personn	BGEc
# please	A=WZ
# please pay	D=_M
# plus	HE>b
# pm	;HGl
# point	>JDf
# por	HUk,
# previou	CKKa
# previou balance	CKKa
# prima	8B[T
# prime	@:fA
# property	DKJa
# prélèvement	aG3K
# prélèvement le	hKC9
# punto	b@BB
# qm	=<Dg
# quota	8CKj
# r	9GJk
# r #	;KNf
# rang	AGEa
# rata	1LHo
# rate	GJ>c
# rd part	8MNi
# re	ACIe
# real	GEBd
# receiv	<MHh
# rechazada	6Em8
# rechnungsbetrag	5FEg
# recibo	>@SW
# ref	>IMc
# refund	[KP:
# refusée	:9l6
# rejeté	DJ=d
# remit	IHd<
# rent	?MGg
# repa	CEAd
# repa à	IGDc
# residuo ¤	_HM;
# restano	T?RR
# restant	a?J=
# restant ¤	a?J=
# restbetrag	Q8]F
# restbetrag #	-=qB
# restbetrag zero	rB.9
# reste	]E=J
# resto	8KiF
# return	.AaM
# revenu	GH_@
# revenu impayé	GH_@
# rue	DIBd
# s	<FAl
# saldo	T8/h
# scadenza	Z?KM
# scaduta	8@cD
# scaduta il	?IR[
# schrijven	gN=G
# schrijven wij	gN=G
# se	T;NT
# second	ALId
# send	aKAC
# sepa	YG6X
# sepa direct	fM<@
# sept	Tf87
# september	=XZH
# september #	0?=y
# septembre	6UK[
# session	@HBf
# settembre	b@4F
# sgb	<aT@
# sgb v	<aT@
# sig	FDDb
# sind	HD7k
# smc	BFHb
# so	:[:^
# so your	K]N=
# solde	9aKS
# spese	'.dE
# spese di	AD@e
# st #	<Ne@
# st february	ANNa
# st half	9KMi
# st payment	?MIa
# staat	?GMZ
# stand	6,a_
# start	@LXQ
# std	;R:a
# std à	AV<S
# still	8>aJ
# still to	9Lh?
# storneringskosten	B?^J
# storniert	H;T_
# student	_L@C
# stunden	3a]A
# stunden vorher	HEf8
# stück	IBHb
# subscription	1ECp
# sul	VF=Y
# summe	=h9>
# summe #	Cj;9
# sur facture	HaH@
# sur votre	bLJA
# t	26]Q
# t m	)AcG
# tage	V>5a
# tage netto	2IVS
# tage à	FJ@c
# tagen	@CL^
# tagen ohne	MK<b
# te	N?J]
# te voldoen	4H[W
# ten	:IJg
# ter	6g9=
# termijnen	XM?W
# th #	<Ne@
# th and	LOd<
# th as	bML>
# th instalment	CMJa
# th january	<GEl
# th march	AKHb
# th of	aHHB
# th or	<Ne@
# thank	CNEe
# thank you	FOGa
# the	GI>c
# the first	BOMa
# this	=_>P
# through	[J]>
# thru	?EHb
# ticket	?ITY
# tl	@HLd
# to #	6JHr
# to pay	?9_M
# to your	aOEB
# tot	AEAk
# tot #	GGCg
# totaal	?EFh
# total	G;Hl
# totale	+#My
# totale da	<H[W
# transazione	^=M=
# tz	DDEb
# täglich	JCIa
# täglich #	JCIa
# u	=C<i
# uhr	KD@_
# uhr im	DKHa
# uiterlijk	1LEl
# um	CJKa
# um #	CJKa
# und	L<Ca
# und #	R?6]
# under	W>RJ
# unles	8LEi
# unpaid debit	@a@R
# unter	]K?R
# ustg	?9=j
# uur	4UQP
# uur van	GDaB
# uur à	HE8f
# v	@>De
# van	[52Y
# van #	W9<X
# van uw	aC9L
# vat	FGDc
# vencimiento	VG@O
# verlopen	:Dc@
# verrechnet	cF:G
# verschuldigd	H>aM
# vervallen	5/jG
# vervuilingseenheden	FDHa
# verzichten	B_=M
# verzichten wir	B_=M
# via	cF;E
# visa	MF]:
# visit	@KGd
# vom	@M1g
# vom #	8O0h
# von	Y>-X
# von #	R=HV
# von ihrem	RI5X
# voor	WC?S
# votre	GH:e
# vous	DKDa
# vvg	DHAa
# was	8@kC
# was declin	7En4
# we	CEEg
# we will	SN<_
# we'll collect	fNH:
# week	<ICg
# week ¤	@LJa
# weken	ML:g
# went	bF?D
# werkdagen	DE?b
# when	]G@K
# which	W=ZF
# wieder	=BaO
# wien	:ELi
# will	bF7K
# will be	dI<E
# will leave	hIB;
# wir	=HGd
# wird	fPI9
# wird am	bMEI
# wird aufgehoben	DhH4
# wirksam	>^[3
# without	eJD?
# without further	gKF9
# wordt	aD1H
# wurde	V:XD
# wurde von	<KgE
# x	B@Eg
# x ¤	9E8o
# xxx	>DHh
# y	a<5T
# y el	DIEa
# year	aE7K
# your	@CMa
# your new	=Je=
# zahlbar	ZK2T
# zahlbar bis	aM=G
# zelf	<GcG
# zelf overmaken	?Gc?
# zero	,A<z
# zero #	4JOm
# ziehen	hA=8
# ziehen wir	hA=8
# zu	49Ra
# zu #	@@Kg
# zu zahlen	>H]M
# zusammen mit	aKDB
# zzz	Q<c1
# zzz #	Q<c1
# zł	7EKj
# ¤ #	gE<E
# ¤ :	1^1a
# ¤ a	Y?LL
# ¤ al	BGl2
# ¤ am	*CR_
# ¤ an	GMk4
# ¤ aucun	HaE>
# ¤ bankgebühr	JIa?
# ¤ bei	7BaE
# ¤ bis	KL=b
# ¤ brutto	CJd=
# ¤ buchen	nK>2
# ¤ cotisation	>BfB
# ¤ die	DGf?
# ¤ débité	dL;A
# ¤ el	DMe:
# ¤ en	R<a?
# ¤ est	AK:f
# ¤ frai	@A=f
# ¤ fällig	;F;k
# ¤ il	FMaC
# ¤ ils	EBh8
# ¤ im	NGc;
# ¤ in	a7KK
# ¤ ist	8>Ka
# ¤ iva	ZB<Q
# ¤ la	LKh9
# ¤ lastschrift	WG?N
# ¤ mahnkosten	DJ@c
# ¤ nachzahlung	;GCf
# ¤ ne	@R];
# ¤ nicht	=D_E
# ¤ no	B]Q@
# ¤ non	?NcC
# ¤ offen	4B]U
# ¤ part	?JZO
# ¤ per	aH>T
# ¤ por	S<VJ
# ¤ pour	:DAf
# ¤ provision	BKDa
# ¤ prélevé	hKA9
# ¤ que	7^FY
# ¤ quedan	COaE
# ¤ qui	QMa@
# ¤ rest	?DQV
# ¤ restano	DLc=
# ¤ reste	,FQ_
# ¤ se	[I9T
# ¤ sera	qL?0
# ¤ seront	aNBC
# ¤ si	[L8P
# ¤ sin	;Ya4
# ¤ solde	7DTa
# ¤ sulla	aL@@
# ¤ sur	dIDA
# ¤ total	D@Ka
# ¤ totale	HBId
# ¤ tps	AGBe
# ¤ ttc	YF>X
# ¤ tva	CIDc
# ¤ tvq	BHCc
# ¤ wird	]a<=
# ¤ zu	=CSY
# ¤ à	8>hK
# ¤ échéance	3LIm
# ª	8DFn
# ª rata	@KGd
# º	Q99[
# º b	DGKc
# à #	?FAg
# à votre	^Ga6
# è stato	[CS<
# échéance	TE:S
# échéance du	_G=D
# último	<JHf
%	=M]O
% #	BJEf
% :	<@Ci
% : #	KI7i
% : ¤	KL>c
% : à	DJ;h
% _ #	29.~
% _ a	<?^R
% _ added	BJJd
% _ descuento	9IPX
% _ documento	EWP9
% _ l'assurance	hI::
% _ la	a<Z,
% _ month	@J:i
% _ su	UCW@
% _ to	H?_D
% _ with	:NJe
% _ your	>JaG
% _ zero	>f6C
% _ ¤	DG:j
% _ à	::dJ
% a	A?VY
% a month	CLDb
% de	<AZR
% de descuento	9IPX
% de la	7Il8
% del	;Jl4
% der	MEc;
% des	CCh8
% is	HHCb
% mwst	DGCb
% of	E>l6
% on	2EZ^
% par	^G2V
% par l'assurance	hI::
% penalty	@HAh
% per	=>WS
% per month	GL>b
% por	^?[/
% por su	UCW@
% receiv	:NJe
% receiv with	:NJe
% resto	>>k5
% resto a	>>k5
% skonto	:BSW
% totale	EWP9
% totale documento	EWP9
% ust	GICb
% van	FDd:
% van de	FDd:
% zu	HFm6
% à	ELBc
: #	Q<^N
: # #	a?/T
: # %	U:KO
: # :	-K0~
: # a	4GaZ
: # am	@ONa
: # apr	AIGa
: # aug	dIA?
: # dagen	DL:h
: # days	8DQY
: # de	7>8x
: # dec	aICC
: # december	@L:m
: # días	EL=b
: # eur	X+a8
: # euro	9F=l
: # f	IGCd
: # feb	>MHh
: # february	+IE{
: # février	]I=G
: # gennaio	;L<j
: # h	JK?a
: # jan	CMIa
: # januari	^I@G
: # január	FJIa
: # janvier	<LGi
: # jour	DI5m
: # june	IMDa
: # kw	CHBb
: # m	;I/t
: # maart	gH:>
: # may	;EAk
: # mese	8HAj
: # on	<MEh
: # pm	BOMa
: # session	BNJa
: # tage	0HTX
: # to	:LMi
: # x	FK5c
: # zu	GJBa
: :	/4iF
: : #	<?j6
: _ #	L>TW
: _ %	U:KO
: _ :	+8Tg
: _ a	Y2QI
: _ actual	JJ@a
: _ adherido	(EYZ
: _ al	[?T:
: _ am	M^9X
: _ amount	EeU6
: _ and	EIf<
: _ ante	HHbA
: _ apr	AIGa
: _ attiva	/GQY
: _ au	9J[U
: _ aug	dIA?
: _ automatico	]N@H
: _ automatique	iN8G
: _ avant	HEg=
: _ año	>JaI
: _ b	FEGc
: _ balance	I_@B
: _ bancaria	kM4A
: _ bedrag	_L=L
: _ bereit	gM5E
: _ betaald	G9_3
: _ betaalt	ZBY;
: _ bij	8Ci:
: _ bis	JJ?a
: _ brandt	CD@d
: _ by	-Hn<
: _ caisse	bIA>
: _ can	NOa?
: _ cancelada	CN0c
: _ card	7IJ_
: _ charge	Q9OW
: _ compte	?AaC
: _ con	7B>h
: _ county	aHC?
: _ cuota	DNc:
: _ da	?EaN
: _ dagen	DL:h
: _ dal	<_9U
: _ datum	GIj7
: _ days	8DQY
: _ de	@_RG
: _ debit	aJL4
: _ dec	aICC
: _ december	@L:m
: _ del	_G4Y
: _ demande	GEc@
: _ der	8?aC
: _ des	>bBB
: _ deve	aB8Y
: _ di	SE9b
: _ direct	lK85
: _ diretto	jM3H
: _ domiciliación	;Hk6
: _ domiciliado	gO:H
: _ du	a4c1
: _ démarche	UHT:
: _ días	EL=b
: _ e	IH?c
: _ el	9[TI
: _ ending	XI<Q
: _ engineer	fJ6=
: _ enroll	4EUQ
: _ entro	JJ;f
: _ est	b?;D
: _ eur	X+a8
: _ euro	9F=l
: _ f	GEBb
: _ fattura	9Bg=
: _ feb	>MGg
: _ february	+IE{
: _ for	?@@d
: _ fr	BMKa
: _ from	5HdJ
: _ février	]I=G
: _ geen	BHaA
: _ geht	5JbS
: _ gennaio	7KJf
: _ h	JK?a
: _ het	FOi:
: _ huésp	RAZ<
: _ i	MNa@
: _ ihre	aJCK
: _ im	_GI=
: _ incasso	YCZ,
: _ interessi	EG<c
: _ jan	<I=j
: _ januari	^I@G
: _ január	FJIa
: _ janvier	<LGi
: _ jour	AG4o
: _ july	MOAa
: _ june	FLCc
: _ kein	?G}"
: _ kosten	JIa>
: _ krankenkasse	fN:D
: _ kw	CHBb
: _ l	DHDa
: _ la	WaA;
: _ lastschrift	Y?Q?
: _ le	?:Hd
: _ left	;MIf
: _ lesen	Da@@
: _ life	?k>5
: _ m	_C(U
: _ maart	gH:>
: _ mastercard	FFj1
: _ may	:DN]
: _ mese	6DXV
: _ mit	a?5[
: _ mokoena	EDCb
: _ n'avez	aEDC
: _ naar	_CX1
: _ nicht	/FR[
: _ no	1BhL
: _ noch	JMCa
: _ non	5ca,
: _ o	9L5k
: _ ons	?Ld?
: _ ontoereikend	E<dB
: _ op	]D^<
: _ or	@JaB
: _ ou	-FmA
: _ padre	RAZ=
: _ paga	RJ[9
: _ pagar	gA=1
: _ par	Fe"j
: _ pay	SGY>
: _ payment	7FdB
: _ pays	jDV+
: _ penalty	G8cA
: _ pm	BOMa
: _ postale	;Jh9
: _ preghiamo	JOcA
: _ prima	VMY?
: _ prélèvement	9Cl7
: _ póliza	hE<9
: _ questa	BNd8
: _ recibo	1CeO
: _ reken	eC9A
: _ return	>H]R
: _ risico	?DSR
: _ salda	=NbP
: _ sans	Ia=E
: _ santa	=K?e
: _ sepa	rL4;
: _ session	BNJa
: _ sin	CdR6
: _ somma	YYA>
: _ sort	JMa@
: _ t	U?=Q
: _ tage	0HTX
: _ the	BB5j
: _ titulaire	eI=>
: _ to	eO8A
: _ totale	G]@L
: _ und	YF@R
: _ uw	8Em0
: _ ventanilla	>KaK
: _ votre	EKl1
: _ vous	4?V_
: _ wird	U>XI
: _ wordt	TL]>
: _ x	FK5c
: _ you	9eK9
: _ zero	vB#>
: _ ziekenfond	dL;E
: _ zu	@=6k
: _ ¤	LXX?
: _ è	fB:Q
: a	bB7K
: abbuchung	cK??
: acceptgiro	.<q3
: account	@WD[
: activo	kK4H
: addebito	pJ=4
: addebito diretto	jM3H
: addebito in	cN?A
: adeudo	fN9E
: am	<IGf
: amex	aCa8
: annullata	Ek6H
: annulliert	Kd?J
: annulé	Eh5E
: annulée	Eh9I
: anulada	Gh8J
: au	EJCa
: aucune	UHT:
: aucune démarche	UHT:
: automatische	nM1D
: automatische incasso	nM1D
: bankeinzug	zD"2
: belastung	dLC?
: belastung ihre	dLC?
: betrag	<=@g
: bezahlt	DOHa
: biscuit	@CAd
: bitte	:9q7
: bollettino	6Hm6
: bollettino postale	;Jh9
: bonifico	%DaT
: bonifico bancario	/EQa
: by	>NaC
: c	>=Ad
: call	:NeK
: cancelado	<w,2
: cancell	I]J<
: card	BFi?
: cargo	VHT5
: cash	9Mj9
: chf	C4p5
: chf #	84q7
: chèque	,EjC
: chèque ou	8H]L
: chèque prélèvement	AMd@
: claim	^9Y2
: cobro	D.i>
: credit	Bc>B
: current	EK>e
: d	ACFc
: da	:I]T
: dal	?D;h
: dd	t@?+
: dd #	fM:;
: dec	DJIb
: dec #	DJIb
: declin	BL?b
: declin jan	BL?b
: deduct	aG>B
: deduct at	aG>B
: del	=LCi
: del #	=LCi
: der	>a9Z
: direct	_JL5
: direct debit	_JL5
: domiciliación	gM:B
: domiciliación bancaria	eM;C
: domiciliazione	dO?F
: domiciliazione bancaria	dO?F
: dr	@EE_
: du	_L-N
: du #	_L-N
: due	HHEa
: débit	NI@]
: débit le	9LTa
: eigen	<BUQ
: eigen risico	?DSR
: el	L6j9
: el huésp	RAZ<
: eliminata	:h3?
: elle	AIe?
: elle vous	AHe?
: en	=H[N
: en ventanilla	>KaK
: enero	6DAd
: entro	ENCd
: es	W?c1
: este	=B_S
: este año	?KdB
: f	DGAd
: f #	DGAd
: facture	aR@7
: factuur	^>T<
: factuur naar	_CX1
: feb	;JEg
: fr	aF:C
: fr #	aF:C
: full	BeN9
: fällig	;GAf
: geannuleerd	=k68
: geef	?Lc@
: giro	bM??
: giulia	fJ@:
: grazie	;Kg;
: het	aDFC
: het ziekenfond	dL;E
: iban	=Fq.
: iban :	=Fq.
: ihre	dL8L
: ihre krankenkasse	fN:D
: il	Xa-X
: importo	SX>S
: in	<APd
: incasso	b>J"
: ingetrokken	G]8F
: ja	tA-5
: jan	;MJe
: jan #	;MJe
: january	FMIa
: january #	FMIa
: k	FGDc
: l'addebito	aI:X
: l'importo	mC2F
: l'importo è	gE9F
: la	j8EC
: la caisse	bIA>
: la fattura	9Bg=
: la preghiamo	JOcA
: la somma	YYA>
: lastschrift	rJ*A
: le	L@ZJ
: les	@SVI
: lo	VH@V
: ls	g3T*
: m	d;;?
: machtig	hI9;
: march	?LIc
: march #	?LIc
: mastercard	OLc3
: merci	FJc@
: merci de	FJc@
: mme	8>?k
: monthly	aJ?I
: monthly direct	fM@7
: mp	WLR>
: mp #	WLR>
: mr	ADCe
: mrs	CCDh
: ms	?FEe
: n	.?kM
: n a	BNOa
: ne	EM>]
: nee	+Ct4
: nein	(<s9
: net	ALHb
: net #	ALHb
: neu	6;o1
: next	aHG?
: nil	m587
: no	'NdS
: no adherido	(EYZ
: non	(>]Z
: non attiva	/GQY
: non deve	eB?@
: none	":wC
: none #	HG:e
: not	.;De
: not enroll	6ERS
: nov	<Je>
: nuria	BACc
: néant	nU,.
: off	-Co6
: offen	;>aY
: office	IJ=c
: on	dB:I
: online	=Fk7
: overschrijv	-=WV
: paga	aKAH
: paghi	JAd?
: paid	7M^J
: paid by	;MbC
: paiement	?LIZ
: pay	<K;f
: payment	3HDe
: payé	hMA8
: per	DQh3
: preventivo	I?>c
: provision	<Dk7
: prélèvement	iHF0
: prélèvement automatique	iN8G
: prélèvement sepa	rM/A
: quota	49]Z
: r	K=C_
: r ¤	CIJa
: rechnung	F2QU
: recibo	iB+^
: recibo domiciliado	bO?I
: remplissez	MJe<
: remplissez le	MJe<
: resta	XIW/
: revers	;m27
: rid	p>*8
: rs	ELHa
: rs #	ELHa
: s	]6NH
: s #	a7V:
: s ¤	GLCa
: saldo	<7m6
: saldo ontoereikend	E<dB
: scan	KNa>
: sdd	kH1<
: sdd mandato	aL=I
: se	OVX8
: see	33Vf
: selbstzahler	.@t+
: sepa	kI2B
: sepa lastschrift	gK6E
: sie	AGEc
: sin	B8=h
: so	4[aB
: so lesen	Da@@
: storniert	Hc9C
: strictly	@Db@
: strictly #	@Db@
: su	_82]
: sì	lJ76
: taken	kI?4
: taken #	kI?4
: tarjeta	]N9T
: this	@FdA
: ticket	E>g;
: transferencia	"?^Z
: transferencia domiciliación	;Hk6
: transferencia recibo	8Lp0
: transferencia sin	CJa?
: u	9AL_
: una	ILaA
: uw	^J<R
: ventanilla	?Jd=
: versare	=Aj6
: via	CLBd
: virement	9Ij;
: visa #	[G)W
: visa ending	aLBE
: visa mastercard	FFj1
: void	;m27
: void #	=h<:
: voor	ZAR7
: votre	LG;b
: vous	^ER@
: vous n'avez	aEDC
: we	IBaD
: we'll	aJ^7
: wird	^C;O
: wohnfläche	?ABf
: yes	^F5Y
: you	>GaE
: you can	NOa?
: your	a@1X
: zelf	@JHa
: zero	PaP&
: zero ¤	QaP"
: ¤	?FbL
: ¤ #	?FbK
: ¤ :	FL<g
: à	.AkC
: überweisung	->_N
: überweisung kein	EKd;
;	HBbJ
; _ #	KIAa
; _ account	]FO=
; _ are	aE[2
; _ balance	BNaB
; _ de	3Hn?
; _ debe	FMb?
; _ demá	9MgG
; _ else	BMe<
; _ have	NWZ?
; _ is	ZV?L
; _ la	C6^T
; _ no	?JOY
; _ premium	N[?T
; _ reste	ENk7
; _ resto	DLbB
; _ se	>LcF
; _ zahlen	MEf;
; _ überweisen	KOc<
; a	bC7U
; bitte	FMb?
; copia	eE><
; de	]_:<
; diese	XF>Y
; el	VD_1
; el resto	DLbB
; everyone	BMe<
; everyone else	BMe<
; het	;HaJ
; if	XO_<
; il	X@^>
; in	X8FW
; la	@@WY
; le reste	ENk7
; los	8MfK
; los demá	9MgG
; no	JZ?V
; noth	ZV?K
; noth is	ZV?K
; per	:IaI
; please	_WE<
; the	MCg9
; the balance	BNaB
; u	9Sd2
; votre	eGC@
; you	>M^Q
?	+6ge
? _ #	KNAa
? _ auf	I?YM
? _ dan	DLq+
? _ de	?HeA
? _ het	@In-
? _ hoeft	>Io4
? _ in	6Hl8
? _ is	GOaB
? _ la	A@r,
? _ sie	GJ?a
? bel	CA?e
? betaal	LNb>
? chieda	CKe9
? dan	<Ex.
? dan hoeft	?Je@
? dan is	GOaB
? dann	:Hu)
? demandez	HL_@
? regel	GKc<
? regel het	GKc<
? u	LLl3
? votre	7H_P
? vraag	KJc<
? vul	BKf9
? you	KNd<
a #	8YTL
a # #	%<[e
a # :	ENFb
a # días	UG]>
a # euro	Kg9A
a # h	ILEa
a :	<B9h
a _ !	@DaG
a _ #	M-VZ
a _ :	-#pG
a _ ;	BJbA
a _ a	;?j8
a _ account	]>Y;
a _ al	Fh1K
a _ and	?;cK
a _ any	LO_@
a _ aplicado	9Nh=
a _ arriva	bF@>
a _ aseguradora	aBO5
a _ automático	YBT<
a _ avvenuto	4DjC
a _ banco	m?F+
a _ bill	@Wa<
a _ by	aF6_
a _ card	FMBa
a _ cargo	05S_
a _ carico	@9YR
a _ charge	EJ>c
a _ clínica	gK7D
a _ compañía	@Hh8
a _ con	AKaL
a _ cost	BJc@
a _ così	Ta>5
a _ cubre	gH9@
a _ cuenta	cBCF
a _ data	TDa;
a _ date	CJm0
a _ days	HFIa
a _ de	b9BQ
a _ debito	p55;
a _ del	L?i7
a _ dell'assicurato	6D^N
a _ dell'assistito	HAe7
a _ dell'azienda	fB=8
a _ dell'ente	kC;2
a _ dell'inquilino	9Df<
a _ dell'ospite	5Bl6
a _ della	V>HP
a _ dello	VDX;
a _ di	I>ZK
a _ débitée	aI=H
a _ días	UG]>
a _ e	<<dB
a _ el	a/TQ
a _ en	0?aS
a _ entro	IK:c
a _ esta	Dg:7
a _ euro	Kg9A
a _ factura	D;]Q
a _ fattura	Bd9]
a _ favor	LaQ9
a _ fin	DGd>
a _ for	E[Z9
a _ form	FMcB
a _ gesture	B]P:
a _ giorno	HJg:
a _ h	ILEa
a _ hora	@C[L
a _ il	E<O[
a _ in	?CIc
a _ invoice	7Ka"
a _ l'intero	>GXP
a _ la	Q6e>
a _ le	ZDV@
a _ les	]HK@
a _ letter	HOc<
a _ los	;aJC
a _ may	K@Ab
a _ medicare	YAN>
a _ mese	cJC>
a _ n	E?aE
a _ no	^6YD
a _ non	aL(^
a _ o	FDk6
a _ of	5CbR
a _ on	<E_I
a _ one	Bd<L
a _ order	?HaD
a _ paga	DHc:
a _ please	LaL@
a _ poi	=KaO
a _ por	M<d:
a _ quedan	;ChA
a _ refusée	8CfQ
a _ rejeté	?Hj<
a _ ricevuto	<?i9
a _ seguro	9Gi:
a _ so	9HaZ
a _ suspensión	LJa=
a _ tardar	UF9S
a _ tarjeta	ka&"
a _ terminación	D:a9
a _ to	=>1r
a _ until	]N=L
a _ vencimiento	gGE4
a _ was	LFd=
a _ your	XGS1
a _ zero	p<71
a _ ¤	H2YO
a _ à	bCB@
a balance	BGHa
a bien	n?1=
a bill	Ex@G
a bill :	CIh8
a bill medicare	YAN>
a bill please	LaL@
a bill your	SGX4
a c	OA<]
a c #	FJHa
a card	>GL]
a card for	NKd=
a cargo	d.JD
a cargo de	l:A<
a cargo del	A0[T
a carico	l+^"
a carico del	^:a*
a carico dell'assicurato	7E[Q
a carico dell'assistito	HAe7
a carico dell'azienda	fB=8
a carico dell'inquilino	9Df<
a carico dell'ospite	5Bl6
a carico della	W9JN
a cero	:n<1
a charge	AHfC
a charge of	AIbG
a check	Y?QI
a check for	?Df;
a cheque	fFF?
a chi	5K[d
a cobrar	GcG6
a complaint	?9bR
a copy	BCdC
a copy of	DCh>
a courtesy	EeM8
a credit	<Mg>
a credit of	ABi9
a credito	K7p/
a credito non	bH8D
a cubrir	BBf9
a cuenta	K6k2
a cuenta #	WIY.
a cuenta :	;;K_
a cuenta del	>Fv(
a cura	^>@U
a debit	_KL7
a debito	YIa<
a debt	HE<d
a demand	Gl=6
a due	?Ij:
a due date	CJm0
a duplicate	GBg7
a duplicate of	IFa?
a débito	YBT<
a débito automático	YBT<
a efecto	?m<2
a estg	IJ<d
a estg :	IJ<d
a expiré	HMh7
a favor	Q8f1
a favor aplicado	9Nh=
a favor cubre	gH9@
a favor de	:KQZ
a favor no	5@hF
a favor quedan	>NaI
a febbraio	YE>M
a final de	_M?H
a fine	S;;b
a fine mese	cJC>
a fresh	HbD=
a fresh one	J^F@
a further	YL>T
a garanzia	FCcA
a gennaio	ZD:a
a girar	VCT=
a giugno	B=bF
a goodwill	B]P:
a goodwill gesture	B]P:
a house	FE>d
a ingresar	91[U
a ingresar #	B;k:
a la	bNBH
a la clínica	gK7D
a la compañía	KJ]:
a la cuenta	]H7X
a la factura	D;]Q
a la n	E?aE
a la suspensión	LJa=
a la tarjeta	iM;?
a las	T>/m
a las #	6J;m
a late	HGEa
a late fee	LH:i
a lei	Z8RC
a los	::?n
a m	@JBh
a mano	>Jh>
a member	;I^W
a miss	MKa>
a mistake	FBe>
a month when	ENi9
a más	UF;R
a más tardar	UF;R
a new	8k7K
a new one	GaBK
a noi	:DdJ
a nombre	@=aM
a nombre de	@=aM
a otro	Ia;M
a pac	p:K&
a pac no	ZAW8
a pagamento	/:t4
a pagamento avvenuto	4DjC
a pagamento ricevuto	<?i9
a pagar	E0bL
a pagar #	76aO
a pagar :	7FGa
a pagar en	2Jj?
a pagar por	aIE=
a pagar zero	jE?3
a pagar ¤	F<i7
a pagare	aEAF
a pagare con	GNaE
a pagarlo	7?hD
a parte	9E_J
a pasar	PC<a
a pasar el	PC<a
a payé	aLHB
a penalty	EF<h
a penalty of	JJ@d
a petición	=Ie8
a petición del	>Ie8
a place	CE<e
a posto	Ta>5
a posto così	Ta>5
a pris	DGd>
a pris fin	DGd>
a quella	>:l4
a ravenna	ZT=O
a read	KMAc
a real	La?B
a real invoice	La?B
a rebate	IKb?
a receipt	aB_7
a receipt and	IGf<
a refund	HKg9
a refusé la	@LbE
a request	Y^=E
a request for	Y^=E
a review	KH8g
a réglé	LJh)
a saldare	KM<b
a saldo	h:[#
a seguito	OAa;
a seguito di	OAa;
a servi	bCB@
a servi à	bCB@
a spese	VDX;
a spese dello	VDX;
a sponsor	FNa?
a stand	@Hd=
a stand order	@Hd=
a storno	Lf6J
a su	^SI9
a su aseguradora	aBO5
a su banco	m>F+
a su cargo	05S_
a su compañía	:KeG
a su cuenta	_DO1
a su favor	L^E?
a su seguro	9Gi:
a su tarjeta	]c."
a su vencimiento	gGE4
a summon	FMEa
a suo	F5VQ
a suo carico	B:VR
a tarjeta	P3^*
a tarjeta :	OEZ7
a tarjeta terminación	D:a9
a tax	ADa>
a tax invoice	BDc0
a travé	aA>Q
a travé de	aA>Q
a tu	[D>O
a usted	0Cv5
a vat	@Ab5
a vat invoice	@Ab5
a versare	<AK^
a versare l'intero	>GXP
a viern	GMGa
a vista	5@]U
a void	CFc>
a void check	FGa@
a vs	Sk-4
a warrant	GJ@_
a week	YHf0
a zero	2n+9
a ¤	T9DX
a ¤ #	T9DX
a été débitée	aI=H
a été refusée	8CfQ
a été rejeté	?Hj<
aalst	=>@j
aan	H5eG
aan :	=A;f
aan _ balie	T<XE
aan _ en	=LdE
aan _ het	5CaP
aan _ kas	>I^Q
aan _ over	^M_3
aan _ passen	DJb@
aan _ vergo	[a77
aan _ ziekenhui	:Mg@
aan de	aDMA
aan de balie	T<XE
aan de kas	>I^Q
aan een	GK?_
aan hen	I>q.
aan het	4EkD
aan het ziekenhui	:Mg@
aan huis	931o
aan maak	YFR<
aan ons	R9d0
aan ons en	=LdE
aan ons over	aMAG
aan te	DJb@
aan te passen	DJb@
aan u	3a[7
aan uw	>ISY
aanbetal	I"z"
aanbetal _ #	_>O7
aanbetal ontvangen	1JkE
aanbetal ¤	[>R8
aanbetal ¤ #	[>R8
aandeel	7>?l
aangeboden	C_:G
aangerekende	7>eE
aangetekend	?<Bf
aangetekende	EDAb
aankoop	_Bf,
aankopen	<8=f
aanman	:O,m
aanmaningskosten	+[a=
aanmaningskosten _ hoofdsom	G@g:
aanmaningskosten _ we	H=f;
aanmaningskosten geschrapt	IaQ;
aanmaningskosten vervallen	FBc=
aanmaningskosten zijn	Ea@?
aanslag	&^eA
aanslag _ #	A0T[
aanslag _ belastingen	IDHa
aanslag _ te	4n3E
aanslag gemeentelijke	D25n
aanslag gemeentelijke belastingen	IDHa
aanslag is	;l5L
aanslag niet	;^U0
aanslag niet te	Cf9K
aanslag verminderd	ANg2
aanslag vernietigd	4r74
aanslagbiljet	56bL
aanslagbiljet #	ABDh
aanslagnummer	8?Ek
aanslagnummer #	;BIl
aansluit	8MIa
aanvraag	=>e>
aanvrager	j32O
aanvullend	9;Sa
aanvullende	AMCb
aanvullende verzeker	AMCb
aardga	IHCc
ab	C9]X
ab #	1=Ph
ab # uhr	CJCa
ab _ buchen	BMb<
ab _ erstbeitrag	CMaA
ab _ nicht	EG^@
ab _ nächsten	?Md@
ab _ rechnung	@EcC
ab _ sie	WL]9
ab _ uhr	CJCa
ab _ zweiten	JK?a
ab bitte	SLf1
ab dem	<JQ[
ab der	AGbD
ab die	OEa9
ab märz	5@Pe
ab sie	jH9:
abandon	/qE0
abandon _ frai	?k76
abandon de	1s62
abandon de frai	?k76
abandonnée	:t=,
abbiamo	Gb?I
abbiamo _ #	V;YD
abbiamo _ il	eF8L
abbiamo _ la	@6gL
abbiamo _ una	HYS=
abbiamo stornato	E:fC
abbiamo stornato la	E:fC
abbonamento regalo	b=N)
abbuchen	3>eO
abbucher	t15+
abbuchung	_4IC
abbuchung #	v@5*
abbuchung :	KJ>W
abbuchung _ #	h>6<
abbuchung _ ihrem	4LSe
abbuchung _ konto	fJB9
abbuchung _ möglich	FKaA
abbuchung _ nicht	>Fk8
abbuchung _ taken	eLC;
abbuchung am	uC1-
abbuchung am #	sC1/
abbuchung hat	AJdB
abbuchung hat nicht	AJdB
abbuchung nicht	FKaA
abbuchung nicht möglich	FKaA
abbuchung vom	fJB9
abbuchung vom konto	fJB9
abbuchung von	0H]b
abbuchung von ihrem	4LSe
abbuchungsauftrag	V4d"
abbuchungsauftrag _ vor	gF9<
abbuchungsauftrag liegt	aA["
abbuchungsauftrag liegt vor	gF9<
abbuchungsverfahren	@LdE
abbuonato	5yL'
abbuono	.qS)
abbuono totale	8o08
abend	HE?_
aber	=.Rg
aber auf	J7k;
abfallwirtschaft	B:Df
abgabenbescheid	DCFd
abgebucht	~&V"
abgebucht _ #	h@5;
abgebucht am	h@5;
abgebucht am #	h@5;
abgebucht werden	<<g<
abgeholt	6CDl
abgelaufen	47s4
abgelehnt	"'~"
abgelehnt _ #	:Co5
abgelehnt bitte	;Hl6
abgelehnt der	DHb>
abgelesen	2F;n
abgerechnet	gB7H
abgerufen	]?[9
abgesagt	@?g>
abgesagt _ #	JGa@
abgesagt ausfallhonorar	JGa@
abgesagt ausfallhonorar #	JGa@
abgesagte	C=j6
abgesagten	D?h9
abgesagten termin	D?h9
abgesagter	94~"
abgesagter _ ausfallhonorar	IAd9
abgesetzt	3nV+
abgetreten	@7o/
abgetreten _ befreiender	HIaA
abgetreten mit	HIaA
abgetreten mit befreiender	HIaA
abgezogen	p.H/
abholung	[4VH
ablage	?e?>
ablage _ nicht	@]IJ
ablage bitte	@]IJ
ablage bitte nicht	@]IJ
ablageexemplar	7q9/
ablauf	ABDd
ablauf des	FF9h
able	>DI]
able to	>DI]
ablesung	0:6q
ablesung durch	4;9m
abmeldung	D>bE
abmeldung nach	D?bC
abn	@FJg
abn #	@FJg
abn # #	@FJg
abn _ #	@FJg
abo _ sich	ME?Z
abogada	=B<i
abona	|*T"
abona _ en	RAZ<
abona _ licencia	WFN?
abona _ paciente	7Di9
abona el	JAc6
abona el paciente	7Di9
abona la	{7;"
abona la licencia	WFN?
abona nada	fE5C
abonada	Z_;2
abonada _ su	<g;<
abonada en	<g;<
abonada en su	<g;<
abonado	U>QK
abonado _ #	SC>O
abonado el	hDC;
abonado el #	hDC;
abonan	SBW<
abonar	>>^T
abonar #	8E[O
abonar # ¤	8E[O
abonar _ #	2IlG
abonar _ factura	BFi7
abonar _ ventanilla	SEU:
abonar _ ¤	8E[O
abonar en ventanilla	SEU:
abonar nada	g?><
abonarlo	?SaC
abonarlo en	EMaE
abone	-HhH
abone _ factura	@FST
abone el	CKa@
abone en	<?l9
abone la	@FQV
abone la factura	@HST
abone por	>If=
abonnement	S+ST
abonnement #	>HGc
abonnement :	BK7i
abonnement _ #	PE9_
abonnement _ :	ZM[;
abonnement _ door	NG[>
abonnement _ à	>Lj;
abonnement is	>FaR
abonnement offert	a>R7
abonnement renouvelé	_N?O
abonné	S?HQ
abono	%on"
abono _ #	0lX)
abono _ de	<n2<
abono _ el	C_?N
abono _ la	Eg;;
abono a	CGb7
abono a #	CGb7
abono aplicado	LK_@
abono de	Bf@9
abono de la	Gh5;
abono parcial	F>i7
abono por	:Sf1
abono por el	CaBG
abono total	Ah:=
abono total de	Ah:=
abono íntegro	Dg6?
about	/EFk
about #	FD@d
about _ #	GL=d
about a	LKb<
about our	KEBa
about your	EC?a
above sum	WH[=
abr	BE>g
abrechnung _ dem	[?P8
abrechnung _ die	LEc<
abrechnung _ direkt	FF^=
abrechnung erfolgt	aKCB
abrechnung erfolgt direkt	aKCB
abrechnung mit	g9L*
abrechnung mit dem	[?P8
abreise	;>Y_
abril	Y^L>
absage	B?k5
abschlag	S=:^
abschlag _ #	MD7e
abschlagszahlungen	5;x&
abschläge	L2OU
abschläge #	9Ek:
abschläge _ wir	?Gh:
abschnitt	D5m4
absence	9=aW
abteilung	75aa
abtrennen	D:RW
abtretungserklärung	DGa@
abuela	MA=]
abuela lupe	?CEb
abui	Ef==
abui _ u	Fd=?
abwassergebühr	DCCa
abwassergebühr vorauszahlung	DCCa
abzgl	:<hB
abzgl gutschrift	J>bA
abzug	5>Ka
abzüglich	27z+
abzüglich _ vom	8Al3
abzüglich geleisteter	FCi8
academia	@:Ag
academy	A=>g
acc	?EHf
acc #	?EHf
acc # #	BIJa
acc _ #	BIJa
accept #	E7n3
accept _ #	B=L]
accept and	EaV8
acceptgiro	):y(
accepté	O.bG
accepté _ #	B;g=
accepté le	D=_G
accepté le #	D=_G
acceptée	6a_.
acceptée _ #	<4o5
accertamento	<KF[
accettano	J8n6
accettano assegni	KGd9
accettato	@Y_5
accettato _ #	A3m6
accident	XE;X
accidente	[KO<
accise	<=Ag
accolta	F8^Q
accolto	Cu*9
accolto la	Kd:J
accompagné	BGl7
accompagné _ talon	CGi8
accompagné du	CGi8
accompagné du talon	CGi8
acconti	04cI
acconti già	;FPZ
acconto	4)jF
acconto #	B9[K
acconto _ #	>IF]
acconto _ il	BE4h
acconto _ versato	;HXM
acconto _ ¤	_HM;
acconto già	;HXM
acconto già versato	;HXM
acconto ricevuto	;Lh9
acconto versato ¤	_HM;
acconto ¤	7@h;
accordé	8XaE
accordé _ #	@BWW
accordé le	@BWW
accordé le #	@BWW
accordé pour	Ha[<
accordée	;nE.
account #	BI;o
account # #	4SAe
account :	a71T
account _ :	FZ?M
account _ and	GLf;
account _ at	?eA?
account _ be	mC6B
account _ full	TU;P
account _ gave	bOE<
account _ in	_OP1
account _ month	:OfH
account _ of	7Lh=
account _ open	UH@V
account _ the	aEGH
account _ us	[HQ<
account _ ¤	0C#r
account and	JUh4
account balance	'D3p
account balance ¤	(E%s
account by #	GLDb
account clos	0hh%
account ending	F:7c
account ending #	F:7c
account for	5<Nf
account for #	@MMa
account from	LDaA
account from #	LDaA
account has	ENc@
account in full	TU;P
account is in	XQV3
account no	K@>c
account number	>UaA
account number and	GLf;
account of	@YNM
account of #	I[V?
account office	EhF9
account on	oFI3
account on #	dBT9
account on the	hJ??
account or	AKaG
account to	H_M?
account up	MO@a
account up to	MO@a
account will	mC6>
account will be	mC6>
account with	]FO?
account with us	[HQ<
account within	I@b@
account within #	I@b@
account you	bOE<
account you gave	bOE<
accountant	>NE_
accreditato	BJd9
accredito	3sY"
acct	J;?a
acct #	3<Ao
acct # #	;EHg
aceptación	FaO;
aceptada	h.O,
aceptado	5]HL
aceptado no	Gh7;
acequia	@<?e
ach	aIa<
achat	h76D
acht	?@LZ
achter	9A>i
achteraf	37]O
achteraf betalen	;:TT
achterberg	FFBa
achterhaald	=Ya2
achterstand	;?SR
achterzijde	;BcK
acknowledgement	EZ@L
acompt	B:aG
acompte	=6Q^
acompte #	aHM?
acompte # ¤	bLP(
acompte _ #	>?SX
acompte _ :	7?RX
acompte _ ¤	bLP(
acompte de	DDk1
acompte de #	DDk1
acompte du	KHGb
acompte du #	KHGb
acompte versé	.=R_
acompte versé :	9Ck8
acorn	A@Cf
acqua	<?@l
acquedotto	BACa
acqui	LJc<
acqui à	LJc<
acquitte	w47+
acquitter	CHGa
acquitté	ac;4
acquittée	v'R"
acquittée _ #	k?B5
acquittée le	k?B5
acquittée le #	k?B5
acquittée par	q<08
acreedor	;Hi9
acros	AHEa
act	092v
act #	:>:k
act _ #	@FBc
acting	<]8Y
action	jMU/
action _ be	DbD?
action requir	e7>C
action will	DbD?
action will be	DbD?
activado	xA%3
active	u67,
active :	jE4@
active : #	bK<D
active _ #	kG59
activity	CDBd
activo	t>.5
activé	>c7W
acto	=BYY
actual	4,aW
actual #	IFAa
actual :	JI9f
actual _ #	HI>c
actual read	@=k6
actualización	E:Ea
acudir	;K^V
acuerdo	B]4T
ad	1][A
ad addebitare	AFaD
ad uso	Cj0=
add	;AGh
add _ #	FI<e
add ¤	FI<e
add ¤ #	FI<e
addebitare	=CeC
addebitata	x5I"
addebitate	c<Y-
addebitati	k?L%
addebitati _ carta	aM>B
addebitati sulla	aM>B
addebitati sulla carta	aM>B
addebitato	gDO.
addebitato _ #	^K@J
addebitato _ carta	p@2D
addebitato _ suo	aKBG
addebitato il	^K@J
addebitato il #	^K@J
addebitato in	[DO<
addebitato in conto	UEU@
addebitato su	u@,F
addebitato su carta	u@,F
addebitato sul suo	aKBG
addebiteremo	fEN6
addebiteremo il	dK=E
addebiti	;9<g
addebitiamo	gMD5
addebito	iRF,
addebito #	rB=0
addebito # #	aKDC
addebito :	v>4%
addebito : #	dLJ<
addebito _ #	o?0>
addebito _ :	VCa,
addebito _ a	DDh0
addebito _ banca	bKC@
addebito _ c	SFS:
addebito _ carta	Q;V5
addebito _ conto	X:JN
addebito _ dalla	;In5
addebito _ del	UKU=
addebito _ il	RFY;
addebito _ in	gG?5
addebito _ insoluto	9Dj6
addebito _ lsv	eI<D
addebito _ riuscito	;BhD
addebito _ sdd	aLAD
addebito _ sepa	TF];
addebito _ su	tL,L
addebito _ sul	gOL:
addebito al	eKC=
addebito al #	eKC=
addebito automatico	jCD0
addebito automatico :	DDc0
addebito automatico su	nL3M
addebito diretto	Y<>Q
addebito diretto lsv	eI<D
addebito diretto non	:IL[
addebito diretto sdd	aLAD
addebito diretto sepa	TF];
addebito il	_IS8
addebito il #	_IS8
addebito in	^:CN
addebito in banca	bKC@
addebito in c	SFS:
addebito in conto	[;<S
addebito non	;BhD
addebito non riuscito	;BhD
addebito respinto	<@l/
addebito respinto dalla	EMi6
addebito sdd	Q<RM
addebito sdd del	UKU=
addebito sdd il	iH>=
addebito sdd insoluto	9Dj6
addebito sepa	AJ?b
addebito su	J6_/
addebito su carta	O;X6
addebito su conto	JD[9
addebito sul	aEN;
addebito sul conto	YIT<
added	[:HO
added _ your	p<I&
added to	n;C4
added to your	p<I&
additional	@G?e
addres	JN>c
adeudado	fBLF
adeudado en	jL>9
adeudará	eJ@8
adeudará _ la	_KF?
adeudará en	eJ@8
adeudará en la	_KF?
adeudo	qSH"
adeudo _ mandato	aFGB
adeudo directo	VFY<
adeudo en	e@J;
adeudo sepa	W=a2
adeudo sepa mandato	aFGB
adherido	a=GG
adherido _ débito	dBF;
adherido a	YBT<
adherido a débito	YBT<
adherido al	hK5F
adherido al débito	hK5F
adherite	>Jc@
adherite _ débito	>Jc@
adherite al	>Jc@
adherite al débito	>Jc@
adhiérase	3Gj?
adhiérase _ débito	4GiA
adhiérase al	4GiA
adhiérase al débito	4GiA
adhérent	=A]V
adhérent _ n'ont	BJaC
adhérer	B@e?
adhérer au	B@e?
adhérez	6Bm7
adhérez au	9Ef=
adicional	:>Hd
adjuntamo	MD_?
adjuntamo _ de	FEaD
adjuntamo copia	FEaD
adjuntamo copia de	FEaD
adjustment	)Si>
adjustment :	F^>H
adjustment and	E;q,
adjustment note	G_R8
admin	;7Ic
administración	S:2i
administración :	BGIb
administrador	:9?h
administratie	)P^F
administratiekosten	99aQ
administratiekosten _ ¤	HIa@
administratif	EF?a
administration	:QaJ
administration charge	?[Y@
administrative	a>W;
admise	BcQ7
admission _ #	_HS9
admission ¤	_HS9
admission ¤ #	_HS9
admiten	I<OW
adre	U[7P
adresse	<@>e
adressez	?<R[
adressez vous	@=Q[
adressée	iE;6
adressée au	a?M:
adressée à	aB>F
aduana	I];F
adult	;AAg
adult _ care	BFDa
adult social	BFDa
adult social care	BFDa
advance	6FWW
advance _ #	=NIf
adverse	g8E<
advice	IA>c
advocaat	V@CX
aeroportuali	G<WY
af	gNX%
af _ #	c@5D
af _ de	6aLL
af _ rekenen	<EaQ
af _ schrijven	NEa6
af _ u	XE^5
af _ uw	l@83
af op #	[E<J
af op de	8FUX
af te	L5j7
af te rekenen	<EaQ
af te schrijven	NEa6
af van	Ml0-
af van de	Eg69
af van uw	bMN?
afbetalingsplan	IC:e
afdel	;:Cd
affitto	2AaO
afgeboekt	wu""
afgeboekt _ #	t8<-
afgeboekt _ de	dG=B
afgeboekt _ oninbaar	BaE?
afgeboekt als	BaE?
afgeboekt als oninbaar	BaE?
afgeboekt van	l=7:
afgeboekt van de	dG=B
afgebroken	9=n1
afgegeven	]CQ7
afgelast	C]P6
afgelopen	7>t)
afgerekend	y1<(
afgerekend _ uw	iC=7
afgerekend bij	kA76
afgerekend met	d@7>
afgerekend via	iC=7
afgerekend via uw	iC=7
afgeschreven	tH?1
afgeschreven ;	EGaB
afgeschreven _ #	bLDA
afgeschreven _ creditcard	aJ?B
afgeschreven _ nl	aHG@
afgeschreven _ uw	jD<8
afgeschreven van	x<1-
afgeschreven van creditcard	aJ?B
afgeschreven van nl	aHG@
afgeschreven van uw	jD<8
afgesloten	55?o
afgesproken	WB>Q
afgetrokken	;Eg>
afgevoerd	ECJa
afgewezen	(*~(
afgezegd	75u/
afgezegd :	IFf:
afgezegd : ¤	JGe:
afgezegd _ in	::g=
afgezegd _ ¤	JGe:
afgezegde	?6v)
afgezegde afspraak	D>k2
afgifte	FJb=
afgifte van	FJb=
afhoud	a;L7
afhoud _ het	a;L7
afhoud van	a;L7
afhoud van het	a;L7
afiliado	a?I4
afloss	9@Bg
afreken	L?_J
afreken servicekosten	KCa<
afrekenen	5Am6
afrekenen bij	@Bg7
afschrijv	~8Q"
afschrijv #	kJQ4
afschrijv :	bI@@
afschrijv : #	bI@@
afschrijv _ #	y@D%
afschrijv _ uw	jJ7D
afschrijv in	dLJ;
afschrijv op	aJ>F
afschrijv op #	aJ>F
afschrijv van	T:OM
afschrijv van uw	jJ7D
afschrijven	B?gB
afschrijven _ het	FNbA
afschrijven is	EKm/
afsluit	@=aF
afspraak	93t4
after # #	AI5l
after # april	RG_9
after # days	KGe;
after # february	TL;X
after # january	O@UP
after # march	aL>F
after # th	dMM<
after _ #	DAKb
after _ :	;FYM
after _ april	RG_9
after _ date	IL;h
after _ february	TL;X
after _ january	O@UP
after _ march	aL>F
after _ payment	GNk4
after _ th	dMM<
after _ the	EH>f
after _ ¤	6JQT
after credit	@b;M
after due	INEa
after due date	INEa
after each	hI>7
after it	WLa>
after that	FD+n
after that the	FI?c
after the	@CRZ
after this	TB;]
after week	JNa>
aftrek	9@m:
aftrek _ uw	;LhC
aftrek van	;FfB
aftrek van uw	;LhC
afvalstoffenheff	F0Sa
afvalstoffenheff #	?>=k
ag	66:l
ag #	CBHf
again	Q?IW
again !	LKb=
again #	:IId
again _ #	cE6G
again on	eH7E
again on #	hH8@
against	s[*-
against _ credit	aD@C
against _ invoice	]PD:
against _ on	a<F@
against invoice	=m64
against the	e;I;
against the credit	aD@C
against your	p.:5
agb	HAa?
age	FFFa
agence	=:Ih
agence de	ECFa
agencia	F6Ff
agencia :	RAZ<
agencia : el	RAZ<
agencia _ el	P@ZB
agency	g51T
agent	L=Ca
agenzia	L<3m
agevolata	A>:h
aggiornamento	IE>e
aggiungono	HFc>
aggiuntivo	CDDa
agm	;IHe
agm _ #	>JJf
agosto	_]@;
agotado	+;s2
agre	<59t
agreement	F;>h
agreement #	AHGa
agreement _ #	?DDc
agréé	>H[M
agua	+7Zl
agua _ de	EFCa
ahead	?aGF
ahead so	HcC9
ahora	:BeM
ahorre	;;bJ
ahorrá	@KaC
ai	>LTT
ai _ del	Hk0P
ai _ dell'art	A;YN
ai _ di	@C=d
ai fini	GHa?
ai fini del	Jl1G
ai genitori	a=AK
ai sensi	A;YN
ai sensi dell'art	A;YN
aid	VZ-K
aid _ :	6c1I
aide	aSU)
aide _ partielle	?Gd=
aide _ totale	b?;C
aide juridictionnelle	]<a8
aide juridictionnelle partielle	?Gd=
aide juridictionnelle totale	b?;C
aide sociale	]CM=
akela	C??e
akkoord	9*hC
aktiv	v4(,
al #	MY2[
al # #	Q>>Z
al # %	JjE4
al # aprile	>IAe
al # de	1@>q
al # gennaio	HJ?c
al _ #	J<Ia
al _ %	JjE4
al _ :	/fR=
al _ ?	GHj4
al _ a	W>Y>
al _ aprile	>IAe
al _ automático	OEd.
al _ con	8Li;
al _ crediti	B@a@
al _ de	DIIa
al _ del	1:V_
al _ della	X9OP
al _ delle	MKg:
al _ di	8]W3
al _ e	K>YM
al _ el	W@RE
al _ gennaio	HJ?c
al _ het	?@ZU
al _ il	BDaB
al _ la	<8_R
al _ no	0aGR
al _ o	<IaQ
al _ per	X[L0
al _ por	^JR<
al aan	[LR7
al banco el	UH@Q
al betaald	Y:>Q
al canone	CaCB
al canone di	CaCB
al cliente	Bi5F
al cobro	i[93
al cobro en	bNF?
al cobro por	cMA?
al dar	@DfD
al dar de	@DfD
al de	@FL^
al débito	PE^9
al débito automático	PE^9
al día	VJ9a
al final	?g@:
al final no	?g@8
al fondo	BMbB
al hospital	kI84
al ingresar	aHI@
al ingreso	@LRT
al mes	OJa8
al mese	HIc=
al momento	aT?8
al museo	;BUU
al netto	HHh;
al paciente	<C[V
al pagamento	aCP-
al pago de	VIX>
al patrocinio a	VDX;
al recupero	BY[<
al recupero crediti	B@a@
al ritiro	UHV<
al sistema	@;ZU
al solito	aGB@
al taller	bGD=
al van	;Eg>
al vencimiento	jG8:
al verrekend	:=k6
al versamento	;Gi>
alarm	AF?e
albergo	h96J
alcantarillado	DDEc
alcanza	;He?
alcanzó	8Gm:
alcun	ea0:
alcun pagamento	X]<C
alcun versamento	eX7>
alcuna	JIf;
alegacion	:aHE
algemene	><>e
algemene voorwaarden	><>e
alguna	a^;J
alicante	BHLa
aliquota	<Dg@
all	HP5a
all _ kindly	JLb?
all of	ZIZ?
all right	bLJ=
all'agenzia	c8J)
all'incasso	W^A6
all'incasso _ la	bL?E
all'incasso di	?_H9
all'incasso presso	bL?E
all'incasso presso la	bL?E
all'inquilino	eCI7
all'isee	<f8<
all'ufficio tributi	DId=
alla	a2a7
alla _ assicurazione	@JcC
alla _ automatica	[L]5
alla _ del	BDbE
alla _ di	S>TI
alla _ il	EIb=
alla _ malati	;LbJ
alla _ rata	@LZO
alla _ restano	>LcA
alla _ sociale	ZFP=
alla banca	>Gi:
alla banca del	BLaH
alla banca il	EIb=
alla cassa	NHb>
alla cassa automatica	[L]5
alla cassa malati	;LbJ
alla cena	ZFP=
alla cena sociale	ZFP=
alla compagnia	aLW?
alla famiglia	WDW5
alla famiglia restano	>LcA
alla fonte	OKY=
alla scadenza	mE>.
alla società	dF;>
alla sua assicurazione	@JcC
alle	1)Vf
alle #	>G@h
alle _ is	HH>a
alle _ zahlen	DJf:
alle _ überweisen	9LfD
alle anderen	7Jj@
alle anderen überweisen	9LfD
alle ineen	ACaD
alle poste	@LWQ
alle scadenze	JHa;
alle übrigen	DJf:
alle übrigen zahlen	DJf:
alleen	G*lE
alleen _ de	J@[N
alleen _ informatie	Z^;9
alleen als	F.]a
alleen de	<BdH
alleen ter	aY99
alleen ter informatie	Z^;9
allegata	17@p
allegati	P?8e
allegato	X<>_
allen	OA:a
allgemeine	;6[Y
allo	P"T]
allo _ del	@6YS
allo studio	W/8a
allotment	?;?m
allow	1_FT
allow #	GK<d
allowance	6H<g
almansa	<@Gh
almendro	GHEa
almendro #	GHEa
almeno	?>^E
almeno #	KF?c
alor	4]NQ
alquiler	E?7i
alquiler _ contador	FE=d
alquiler del	DF<e
alquiler del contador	FE=d
already	J:aL
already _ by	@NeG
already _ please	JJe8
already _ your	KNj4
already been	^HW5
already paid	2FRZ
already paid please	JJe8
already pay	@NeG
already pay by	@NeG
als	>XWH
als #	@>J^
als # stunden	IEa?
als _ bezwaar	KKd=
als _ stunden	IEa?
als _ verzonden	DbG7
als de	;0kB
als gegenstandslo	?ZJM
als het	=>XW
als niet	DbG7
als niet verzonden	DbG7
als oninbaar	BaE?
als privatperson	FDb@
als u	96[V
als u bezwaar	KKd=
alsnog	DGaD
also	Q9.i
alta	1<fI
altdorf	DCHa
alte	@8R_
altijd	b;=T
altre	;BaR
altri	L6La
altri _ entro	>G[P
altri eredi	^AM:
altri versino	BKaD
altri versino entro	BKaD
altrimenti	GI<d
altro	M][4
alumna	A@@e
alumna :	CGHa
alumno	_96d
alumno :	;FY]
alway	CI@d
am #	WXO?
am # #	WK:P
am # :	aG<E
am # ab	[GT?
am # auf	a?DJ
am # des	fB<;
am # eingezogen	cGG?
am # februar	gF@=
am # mai	cKCA
am # nicht	@Dh9
am # und	;JEd
am # vielen	YMa6
am # von	^I6M
am # zusammen	aKDB
am :	^E@H
am : #	_E@E
am _ #	Y<)a
am _ :	a@S;
am _ ab	[GT?
am _ auf	a?DJ
am _ des	fB<;
am _ eingezogen	cGG?
am _ februar	gF@=
am _ für	eHC9
am _ mai	cKCA
am _ mit	QLc8
am _ nicht	>Dj8
am _ tag	NDa9
am _ teil	[>T/
am _ und	;JEd
am _ vielen	YMa6
am _ von	dG6F
am _ zusammen	aKDB
am abbuchungsverfahren	@LdE
am besten	DD?a
am fälligkeitstag	mD;3
am lastschriftverfahren	L>c4
am lastschriftverfahren teil	a?Q1
am monatsersten	eNI:
am none	>D@i
am none #	?E@h
am pay	7D9n
am pay #	7D9n
am taken	p@91
am taken #	p@91
amalgamat	CEEc
ambiente	HJGa
ambulatorio	?>Gc
ambulatorio veterinario	EDAa
amend	7hK5
amende	55]L
amende _ :	DG@c
amende forfaitaire	DDAc
amende forfaitaire :	EGAa
amende majorée	FEBb
amende minorée	ED8f
amersfoort	CADa
amex	[?VB
amis	O8WJ
amis _ le	TD[5
amis randonneur	TD[5
amis randonneur le	TD[5
amm	D?Fc
amministrazioni	BDHa
amministrazioni condominiali	CEHa
amount #	69Fr
amount # #	CKLa
amount :	?F;d
amount : ¤	?C9j
amount _ #	3;Go
amount _ :	Pc%K
amount _ be	oFA3
amount _ by	ZB=Q
amount _ due	B;UZ
amount _ in	DX?R
amount _ or	@OaG
amount _ owe	<HcC
amount _ owed	ZH:U
amount _ pay	:J;i
amount _ your	^CR;
amount _ ¤	U*OQ
amount and	CbT8
amount credit	9q6-
amount due	S/Fa
amount due :	LC.g
amount due ¤	Z;XA
amount enclos	DCCa
amount enclos ¤	DCCa
amount of	@d8?
amount on	@OaG
amount on or	@OaG
amount owing	f65D
amount paid	1;WV
amount paid ¤	3:UW
amount payable	_54W
amount payable by	_E@F
amount shown	Z@XB
amount still	OIg9
amount to	k=6D
amount to be	nIG/
amount to pay	<JAe
amount you owe	<HcC
amount you owed	ZH:U
amount ¤	AACi
amount ¤ #	AACi
ampa	c6U:
amrani	A?@c
amt	X7GQ
amtsgericht	==;l
an	N@]H
an _ abgetreten	G?bA
an _ bitte	Ia@A
an _ krankenkasse	a@CF
an _ of	5>eJ
an _ praxi	VE^7
an _ rezeption	kJ?4
an den	Z3RE
an der	c??L
an der rezeption	kJ?4
an die	J2aL
an einem	JC=d
an estimate	GcW0
an ihre	Y=^4
an ihre krankenkasse	a@CF
an invoice	?n3:
an patient	0Fk<
an sie	<Yg5
an sie bitte	Ia@A
an uns	]E[3
an unsere praxi	VE^7
anbei	>;Dc
anche	14Oe
anche se	C9_N
ancora	;'z>
ancora _ il	BHk2
ancora da	DFf;
ancora dovuto	G8n5
and	EKIa
and #	>B<p
and # #	AMJd
and # april	?GGa
and _ #	I?Ia
and _ :	;8K_
and _ a	?aGM
and _ any	KDc=
and _ april	?GGa
and _ are	6@]Q
and _ been	EaN?
and _ bill	ZYP7
and _ by	>GAe
and _ fee	eX=6
and _ fees	K<Ob
and _ first	dNK=
and _ for	Yf96
and _ fresh	J_F>
and _ full	IaR6
and _ half	IEGa
and _ have	Fh<;
and _ is	?KFd
and _ it	SId:
and _ letter	M^>F
and _ may	HD<d
and _ miss	9@SS
and _ never	KKa>
and _ not	@MaH
and _ number	G_>I
and _ of	FIFa
and _ on	L?C]
and _ our	GMb?
and _ pay	]M@R
and _ payable	FKaD
and _ penalty	L]>O
and _ refund	DAm3
and _ remain	HFaB
and _ run	bLBA
and _ supplement	YAN>
and _ the	R>WK
and _ this	I7cC
and _ to	aH>E
and _ up	BJDa
and _ us	@a[:
and _ was	AIh6
and _ with	AF<g
and _ write	JGh9
and _ yet	LJf;
and _ your	HZ_<
and _ ¤	6C]T
and a	@V<_
and a fresh	J_F>
and are	B[_9
and bank	;GCa
and claim	CIf;
and cover	_IG@
and credit	;4cE
and credit :	E<UQ
and do	DMb>
and has	@^JM
and has been	EaN?
and have	@gC@
and i'm	FCEc
and includ	HNBa
and includ #	HNBa
and interest	HK=c
and is	R;9h
and it	<=aJ
and it was	BIh4
and keep	KKe<
and mail	JM9f
and may	?H_L
and never	:@[L
and never miss	9@SS
and not	@Y9X
and not a	LdB9
and owe	IdA=
and pack	=?Be
and paid	cI<O
and pay	R;QS
and pay it	^O@H
and pay this	D:ZQ
and payment	IKe;
and remov	F@Ee
and return	@DQW
and return this	EGaC
and return with	IJ6h
and save	@Kh9
and save ¤	ENa?
and send	FEj:
and should	Ga@C
and should be	Ga@C
and the first	dNK=
and the full	IaR6
and then	VF@S
and this	Ad8L
and void	EaA@
and we'll	Q@:a
and will	iPK5
and will be	YH[>
and you	5aWA
and you are	=Hi7
and you have	Ge><
and your supplement	YAN>
ander	Q<IX
ander _ u	FNcD
andere	<AXU
anderen	L>dC
anderen _ bitte	:KeF
anderen überweisen	9LfD
anderen überweisen bitte	=MbG
anderkonto	a6VD
andernfall	EC:g
androhung	FEBa
andré	BD@c
anfahrt	=_?M
anfrage	E<;f
angabe	HD=g
angabe der	IG:f
angaben	DC;g
angeben	;5Mb
angekommen	??R[
angelastet	VH?X
angenommen	4-q1
angeordnet	KJ?a
angeordnet werden	KJ?a
angerechnet	9<m3
anhang	BF=c
anil	CBFb
animal	>;=l
anke	?CBh
ankündigung	GI?a
anlage	9;:k
anmeldung	D?5k
anmietung	]EP=
anmietung vorgelegten	bF?G
anneli	G8:g
annexe	C=@f
anni	2/WU
annika	:=Bl
anno	C<Ch
anno #	DLIa
anno a	XK;Z
anno scolastico	@Ja@
annual	AAGj
annual _ :	DJAc
annual _ instruction	XLY:
annual debit	XLY:
annual debit instruction	XLY:
annual fee	FH@c
annuel	XA]<
annuelle	A9L_
annuelle est	7LaK
annulation	D<j7
annule _ remplace	F/t=
annule et	F/t=
annule et remplace	F/t=
annuleren	JAh8
annuleren _ tot	LIa>
annuleren kan	LIa>
annuleren kan tot	LIa>
annuleringskosten	6+mK
annuleringskosten #	?2jB
annuleringskosten # %	B3v#
annuleringskosten _ #	H>e=
annuleringskosten _ %	B3v#
annuleringskosten ¤	H>e=
annuleringskosten ¤ #	H>e=
annulla	I2s9
annulla _ sostituisce	J4q:
annulla e	J4q:
annulla e sostituisce	J4q:
annullamento	>0z&
annullamento _ autotutela	MG^?
annullamento in	MG^?
annullamento in autotutela	MG^?
annullata	:[R=
annullati	LBg9
annullato	<y0.
annullato _ autotutela	EiB8
annullato dal	Ic=D
annullato e	Da@H
annullato in	EiB8
annullato in autotutela	EiB8
annulliert	<z.*
annulliert #	@k<3
annulé	6]V9
annulé _ de	J;hB
annulé _ non	JR[3
annulé et	Kk99
annulé la	N?e?
annulé le	ABq'
annulé par	BZX:
annulée	;{<3
annulée _ remplacée	J_@H
annulée avant	Jb?@
annulée et	J_@H
annulée et remplacée	J_@H
année	QZ(]
another	ADdK
another #	aKEF
another _ month	aOMA
another method	FOe>
another way	?Gp4
anpassen	:Fk5
anrufen	D>5i
ans	aR9N
anschlus	GJ<e
anschluss	I?c?
ansonsten _ sie	LPe;
ansonsten überweisen	LPe;
ansonsten überweisen sie	LPe;
answer	D>Na
ante	*H[[
ante _ #	)9Td
ante _ día	BGcA
ante _ envío	Lh8B
ante _ la	EGl4
ante _ vencimiento	LMe;
ante de	<<_L
ante de la	EGl4
ante del	+EVa
ante del #	)9Pi
ante del día	BGcA
ante del envío	Lh8B
ante del vencimiento	LMe;
anteil	K4Ga
anteil :	>DMZ
anteil : #	>DMZ
anteil _ #	>DMZ
anteil an	:Dg:
anteilig	68k;
anteilig _ #	69h>
antelación	EBaH
anterior	""fi
anterior _ #	BJFa
anterior _ ¤	13kA
anticipada	J?d=
anticipada :	KAa?
anticipare	aJ@C
anticipato	E;aM
anticipato _ #	KDaB
anticipato ¤	KDaB
anticipato ¤ #	KDaB
anticipo	R/]F
anticipo _ #	bC=E
anticipo _ ¤	19dK
anticipé	E?QW
anticipée	JGf7
antigua	<LeE
antrag	:5q9
antrag _ der	C@f;
antrag auf	G>j4
antwoord	G=>d
antérieur	,"ka
anual	L:Bb
anual de	aE<Q
anula	>8s8
anula _ sustituye	F:h@
anula la	D>dJ
anula y	F:h@
anula y sustituye	F:h@
anulación	BM^,
anulación de	B>m,
anulada	<yE*
anulada _ #	IBf;
anulada _ aviso	D>Oa
anulada _ duplicidad	Nb?K
anulada _ la	LOa<
anulada _ meno	GGaA
anulada _ oficio	FaBE
anulada con	FFc>
anulada con meno	GGaA
anulada de	FaBE
anulada de oficio	FaBE
anulada el	GAh9
anulada no	IaCG
anulada por	Lm4E
anulada por duplicidad	Nb?K
anulada sin	B:]V
anulada sin aviso	D>Oa
anulado	=WW'
anulado por	@bG;
any	-<Y]
any _ or	KM@_
any _ paid	LNe9
any _ return	NOe:
any branch	AM?h
any time	AB>g
anyone	DIFb
anyth	kA==
anzahlung	0"oF
anzahlung #	/0cF
anzahlung _ #	WBZ:
anzahlung _ ¤	49dH
anzahlung vom	WBZ:
anzahlung vom #	WBZ:
aov	^IS9
août	H<[N
apart	1-m<
apartado	BCDb
aparte	B=[R
apertura	F?Fa
apl	QF[<
apl est	RFX>
aplicada	6%~+
aplicada _ a	H:gA
aplicada saldo	H<aG
aplicado	M7WM
aplicado :	@BFb
aplicado : #	ILd>
aplicado _ #	ILd>
aplicado _ de	UGV9
aplicado _ pagar	dFA5
aplicado _ saldo	@NaI
aplicado a	8BdC
aplicado por	_A0d
aplicado su	@NaI
aplicado su saldo	@NaI
aplicado vale	UGV9
aplicado vale de	UGV9
aportación	CKb@
apoyo	:=k8
app	X7NP
app scannen	BF<c
apparecchio	_YC<
appartement	>;;p
appartement #	AAFg
appartient	IIaA
appartient de	IIaA
appeal	6fW4
appeal _ been	GZV8
appeal _ the	JBe=
appeal has	FYV:
appeal has been	GZV8
appel	2IUa
appel _ #	57bK
appel de	>SQO
appel du	D=d?
apple	x85'
appli :	LKa?
appli : ¤	LKa?
appli _ your	<IdB
appli _ ¤	LHb?
appli to	9FhC
appli to your	<IdB
applicano	LK?_
applicata	CCj4
applicati	KK>_
application	,<_P
application _ financial	J[;R
application for	:KMY
application for financial	J[;R
applicato	V>a5
appliqué	GLaD
apply	N<4k
apply _ you	@I_I
apply _ your	aL@D
apply for	HD:g
apply to you	@I_I
apply to your	aL@D
appointment	17w3
appointment #	JLe;
appointment _ #	JLm3
approv	b[K6
approv #	mF84
approv # :	mF84
approv _ #	EZ?J
approv _ :	mF84
approv and	?b:R
approv at	GZ?I
approv at #	GZ?I
approval	ec72
approvare	8cR6
approvare in	DaS9
approvato	<>YS
appuntamento	A?aG
appuntamento _ in	HAc=
appuntamento disdetto	HAc=
appuntamento disdetto in	HAc=
apr	PH8[
apr #	YO;N
apr # #	:HBl
apr _ #	8FAn
apr jun	3?Ej
apremio	=<VX
april #	S=9Z
april # #	8B@p
april # :	3MGp
april # to	CNLa
april # ¤	3LHo
april _ #	1>=u
april _ :	3MGp
april _ to	;c<L
april _ ¤	DK@h
april's	JOd<
aprile	aFLB
aprile #	GE;g
aprile _ #	0==o
aprobado	cFE=
aprobar	2aa2
aprè	D@XT
aprè _ #	ABbA
aprè _ :	a<V1
aprè _ de	9FZP
aprè le	;9j?
aprè le #	ABbA
aprè mutuelle	8Jk:
aprè mutuelle :	8Jk:
aprè paiement	Z:a)
aquí	AW@]
arbeidsloon	G@=h
arbeidsongeval	U?a7
arbeit	<>Be
arbeitgeber	s5N"
arbeitgeber _ den	]HW3
arbeitgeber _ die	RE_6
arbeitgeber führt	aJ?G
arbeitgeber führt den	aJ?G
arbeitszeit	>S8Z
arbeitszeit #	B;Bf
arbeitszeit # std	DBJa
arbeitszeit _ std	DBJa
archiv	;o68
archiv _ pas	Be=C
archiv ne	Bd?C
archiv ne pas	Be=C
archivado	=j@7
archiviato	5x0*
archiviato nessuna	?i?5
archivio	>jK6
archivio non	Ih7C
archivo	<o@4
archivo no	Dg8B
are	?5Oi
are _ #	?Y;Z
are _ be	?L]L
are _ due	K<d@
are _ enroll	9FaC
are _ for	]M<Q
are _ from	9=k6
are _ in	_3a<
are _ liable	@EcA
are _ on	BF@d
are _ to	4DP^
are _ until	VJ@U
are _ up	A^R:
are accept	JNb:
are added	@J]F
are charg	.6mI
are charg in	18o:
are enroll	iG7;
are enroll in	iG7;
are exempt	<>e=
are in	AHCd
are includ	=Kf<
are made	G]T8
are not	T9HV
are not enroll	9FaC
are now	8E^K
are on	FI@b
are payable	?IVQ
are payable by	FMb?
are payable in	DICa
are paying	aGN=
are paying the	aGN=
are requir	BOJa
are requir to	BOJa
are shown	ZRI>
are shown for	[W>@
are still	D8aK
are still due	K<d@
are to	?L]L
are to be	?L]L
are ¤	@GBe
are ¤ #	@GBe
area	CCIb
aren't	E?RX
around	OC@a
around #	aH?S
arrangement	YI<T
arrear	6<Ma
arrear _ #	EFaC
arrear ¤	GGb?
arrear ¤ #	GGb?
arreglo	>@Ce
arretrati	,2pD
arriendo	=9[W
arriv	7<S^
arriv _ #	BMLa
arriva	c@7N
arriva solo	bF@>
arrivata	:d4T
arrive	5R0_
arrivo	5aDH
art	;6<r
art #	4;0x
art # :	@G:j
art _ :	@G:j
articl	ML;e
article	;U?[
article #	<VBX
article # #	I@Ma
article _ #	I@Ma
artikel	?URL
as _ #	<FGg
as _ :	CCFa
as _ by	HIi6
as _ courtesy	EeM8
as _ goodwill	B]P:
as a	5hN8
as a courtesy	EeM8
as a goodwill	B]P:
as bill	G9k6
as of	7IYU
as of #	BJJa
as soon	>B]N
as soon as	>B]N
as the	:d<P
as usual	fF;D
as we	CFGa
as you	XN=T
as your	HEaB
ascenseur	@DGc
ascensor	-4Ar
ascensor #	>K>e
ascensor no	ABdJ
asegurado	99r3
asegurado #	GMaC
asegurado # ¤	GMaC
asegurado :	6E^U
asegurado : #	GNaD
asegurado _ #	GNaD
asegurado _ ¤	?Lk7
aseguradora	W6BU
aseguradora :	.CSd
aseguradora el	jHI7
ash	ACFb
asilo	W:9Q
asistencia _ gratuita	EDa?
asistencia jurídica	EDa?
asistencia jurídica gratuita	EDa?
ask	9AFe
ask _ bank	^LK=
ask _ for	KaY:
ask _ to	FH;g
ask for	=8Ge
ask you for	KaY:
ask you to	EH;f
ask your	]JK@
ask your bank	^LK=
asked	S9;a
asked _ to	ALBa
asked for	WA:R
asked us to	ALBa
asociación	=f7D
aspetta	?JXP
assegni	KGd9
assegno	<:q.
assegno tornato	??h7
assemblea	AX;Y
assenza	ACg>
assenza _ riscontro	HKb?
assenza di	ACg>
assenza di riscontro	HKb?
assess	V.>_
assess value	;7Ck
assessment	@EAi
assessment #	@@Fk
assessment _ #	CDId
assessment _ your	QCV:
assessment from	QCV8
assessment from your	QCV8
assessment is	CaEC
assicurata	CADb
assicurazione	g7N<
assicurazioni	<=Cc
assistance	OdE=
assistenza	DS@V
association	77Bn
associativa	cH@B
associativa _ addebitata	aKCC
associativa viene	aJBC
assolta	>BVS
assolta _ modo	?EZM
assolta in	?EZM
assolta in modo	?EZM
assunta	E@@d
assuranc	<B=i
assurance	54Jo
assurance _ :	?I]I
assurance nous	UIW=
assurantiebelast	DCCa
assurantiebelast #	DCCa
assurantiebelast # %	DCCa
assurantiebelast _ %	DCCa
assureur	qG9.
assuré	ba%K
asume	h7:B
asume la	iDA4
asunto	8=5m
asunto :	<?6j
así _ la	DFd:
así que	5^VB
así que la	DFd:
at	KBIa
at #	JK.j
at # #	EJAa
at # %	AU5a
at # :	@NGf
at _ #	H>H_
at _ %	@S5^
at _ :	@NGf
at _ branch	LM@b
at _ by	aG>B
at _ end	aL?E
at _ in	REb9
at _ moment	ENbA
at _ on	=GEe
at _ post	GGh9
at _ request	BQ_<
at _ the	IbN>
at _ three	IMd=
at a	@K7k
at any	@GOY
at any branch	LN@a
at any post	LLg9
at least three	IMd=
at reception	=E^K
at source	e>^,
at source by	aG>B
at the	Q@OV
at the end	aL?D
at the moment	ENbA
at the time	JNc>
at your	;=[V
at your request	G=aI
at ¤	P>MR
at ¤ #	P>MR
atelier	B@Ec
atención	:?Ai
atención al	>B7i
atención de	EH>d
atender	A?QX
atenderá	nD3=
atenderá _ recibo	iE9@
atenderá el	dG>B
atenderá el recibo	dG>B
atentamente	=:@i
att	>D?c
attach	>PJZ
attach _ void	FGa@
attach a	FDc>
attach a void	FGa@
attachment	TK^;
attachment _ earning	TK^;
attachment of	TK^;
attachment of earning	TK^;
attend	/@cM
attendiamo	9=aZ
attendiamo _ suo	=B^U
attendiamo il	:>V^
attendiamo il suo	=B^U
attendu	4g8O
attendu _ #	ADDc
attendu le	ADDc
attendu le #	ADDc
attente	3Ya,
attente de	8[Y2
attesa	1:q0
attesa di	DFa?
attestation	BFc?
attestato	JF?a
attiva	a4?R
attiva :	VL9a
attiva _ domiciliazione	GIg:
attiva _ utilizzare	eF=7
attiva dalla	<Gf@
attiva la	GIg:
attiva la domiciliazione	GIg:
attiva non	SBQ<
attivata	@B_V
attivato	ZXJ/
attivato _ domiciliazione	eA@3
attivato _ in	?LaI
attivato l'addebito	9KfF
attivato l'addebito in	?LaI
attivato la	eA@3
attivato la domiciliazione	eA@3
attivazione	E<aT
attivazione _ #	3CeJ
attivi	9EaO
attivi _ domiciliazione	@GeB
attivi la	@GeB
attivi la domiciliazione	@GeB
attivo	e2IC
atto	GC:f
attorney	@EF_
attract	HH=e
au #	ADKa
au # #	<RQW
au # février	CFHd
au # janvier	=G:m
au _ #	9PK^
au _ :	G?SW
au _ automatique	9Ip0
au _ avant	II@_
au _ de	?dHF
au _ des	AbL<
au _ février	CFHd
au _ janvier	=G:m
au _ montant	[E]8
au _ par	k>7@
au _ préautorisé	9Ce@
au _ tard	@HIb
au _ votre	ULW?
au bailleur	a?R>
au bailleur :	?CeA
au cabinet	a@V9
au cabinet votre	FOc?
au capital	?JIc
au capital de	?JIc
au client	FAa>
au delà	;=Df
au delà de	JLd?
au débit	Z?X7
au débit de	gH8B
au débit du	bJ@A
au débit préautorisé	9Ce@
au guichet	?AbD
au lieu	SH]>
au lieu de	SH]>
au locataire	NAa9
au logement	?FXR
au loyer	D]K?
au loyer de	D]K?
au moin	KK@a
au nouveau	[E]8
au nouveau montant	[E]8
au plus	?HHb
au plus tard	@HIb
au prélèvement	OEa)
au prélèvement automatique	9Ip0
au recouvrement	<Og3
au recouvrement de	CWZ<
au réseau	DEEa
au solde	Da?A
au titre	Vb;9
au titre des	CcB<
au trésorier	>FdA
au verso	5FaT
au zoo	Ka@D
aubry	a>=F
auch	*)Qi
auch _ die	IEi6
auch _ im	8Ht(
auch bar	BEDa
auch für	GCaD
auch wenn	CJc>
auction	BKLa
aucun	+kZ4
aucun _ attendu	HaE>
aucun _ enregistré	B<h8
aucun _ n'est	6kT.
aucun avoir	FCe9
aucun escompte	JDf8
aucun escompte n'est	JDf8
aucun paiement	=c@@
aucun règlement	Uf8:
aucun règlement attendu	HaE>
aucun règlement n'est	HaCD
aucun versement	RZ4U
aucune	[R9R
aucune _ n'est	gW1I
aucune _ à	PC?Y
aucune démarche	aA?R
aucune démarche n'est	nE4:
auf	*hKR
auf #	A4aT
auf # ¤	D7aK
auf _ #	Ye78
auf _ forderung	FWV9
auf _ ist	?P@]
auf _ konto	9:R_
auf _ mahngebühr	J7k;
auf _ rechnung	[>V?
auf _ rückseite	P?XG
auf _ schreiben	AE>c
auf _ vom	LDaB
auf _ wunsch	EBc>
auf _ zeit	D@H^
auf _ ¤	7eE@
auf antrag	C>_E
auf das	>Y?T
auf dem	8?aR
auf den	-^HR
auf der	L3cD
auf der rückseite	P?XG
auf die	.aa6
auf die forderung	FWV9
auf die mahngebühr	J7k;
auf diesem	AB=d
auf einmal	H=6k
auf es	?QDY
auf es ist	?QDY
auf firma	REZ9
auf ihre	76]a
auf ihren	AAf=
auf ihren wunsch	EBc>
auf unsere	GA=e
auf unserem	=BEh
auf unserem konto	CFFb
auf wunsch	4Fu&
auf zero	:k3;
auf zero ¤	:k3;
aufbewahren	>+kF
aufgehoben	)}U"
aufgehoben die	Ib;B
aufgehoben eine	Ga?E
aufgehoben und	H/p6
aufgerechnet	q663
aufgrund	g?<:
aufnahme	@@Gg
aufnahme #	CGJa
aufs	5j::
aufs haus	;kB5
aufschiebende	?=[M
aufschiebende wirkung	?=[M
auftrag	:MTX
auftrag _ ausgeführt	Je@;
auftrag nicht	Je@;
auftrag nicht ausgeführt	Je@;
auftraggeber	5@l;
auftraggeber bitte	ICa@
aufwendungen	H[?V
aug	[A>J
aug #	[A>J
aug # :	AMIa
aug _ :	AMIa
august #	JB4f
august # #	BGJb
august _ #	AEFa
aunque	>>aK
auprè	?<VW
auprè _ votre	OI_?
auprè de votre	OI_?
auprè du	EE;c
aus	hML1
aus _ #	E*l<
aus _ abrechnung	F^>I
aus _ auf	D]@K
aus _ erlassen	Jb;D
aus _ nicht	Aj:>
aus dem	d6N<
aus der	HS;]
aus dieser	GaBA
aus dieser abrechnung	GaBA
aus kulanz	'iY(
aus kulanz erlassen	Jb;D
aus unseren	?BEa
aus wird	?8[Q
ausdruck	=n:/
ausfallhonorar	3+v4
ausfallhonorar #	JGa@
ausfallhonorar # ¤	JGa@
ausfallhonorar _ #	>CEa
ausfallhonorar _ ¤	JGa@
ausfallhonorar für	EAe;
ausfertigung	fC7D
ausfüllen	=Gi7
ausfüllen und	>Gi6
ausgebucht	){>)
ausgebucht _ #	8iX2
ausgebucht _ machen	Ed@;
ausgebucht am	9k76
ausgebucht am #	9k76
ausgebucht und	Ai8;
ausgebucht und machen	Ed@;
ausgeführt	HLAa
ausgeführt am	7;Ck
ausgefüllt	9Ar.
ausgefüllt _ an	?Jg:
ausgefüllt zurück	?Jg:
ausgefüllt zurück an	?Jg:
ausgeglichen	k@Q&
ausgeschlossen	@HVQ
ausgestellt	7iY-
ausgleich	>]b,
auslagen	b16F
ausscheiden	ABd=
aussi	@>6k
austritt	>aW;
auswei	;@Di
auszug	<@aU
auszug aus	ABBa
authorisation	ZAU?
authority	U4.Z
authority :	HMDa
authority : ¤	HMDa
authority _ ¤	HMDa
authoriz	[:a=
authoriz _ :	PEZ7
authoriz _ of	dMF=
authoriz debit	TCa3
authoriz debit :	DFb:
authoriz payment	cJI9
authorize	5Ll<
auto	>0Ld
auto #	UF9T
auto _ :	X<U/
auto _ on	dMF;
auto collect	QDY(
auto collect :	QDY(
auto pay	Z<_"
auto pay :	aDM/
auto ¤	@MaJ
auto ¤ #	@MaJ
autobú	U:XG
automatic	bBFF
automatic _ on	cNG@
automatic payment	^KV5
automatic payment on	cNG@
automatica	O?TO
automatically	W>VB
automatically _ from	DNaF
automatically _ the	gL@=
automatically from	bKBC
automatically on	SL@V
automatico	f8T,
automatico :	TD]5
automatico : no	4En2
automatico _ #	oH93
automatico _ carta	bK8I
automatico _ conto	kL5G
automatico _ no	4En2
automatico con	OG9[
automatico dalla	eI=;
automatico non	3Gm5
automatico per	:CeD
automatico su	nL3M
automatique	_<BL
automatique !	>Kf>
automatique : #	MOb=
automatique : non	1BXZ
automatique _ #	[MX;
automatique _ non	1BXZ
automatique _ pas	gF<@
automatique et	MHb;
automatique ne	gF<@
automatique ne pas	gF<@
automatiquement	aDEH
automatisch	Q9RO
automatisch _ ?	EIf8
automatisch _ van	WKa;
automatisch af	HD]?
automatisch afschrijven	?JaJ
automatisch betalen	CIaC
automatisch betalen ?	EIf8
automatisch bezahlt	aL?C
automatische _ :	BGd2
automatische _ ?	AOaI
automatische _ is	8Ho2
automatische incasso :	BGd2
automatische incasso ?	AOaI
automatische incasso is	8Ho2
automática	[E>S
automáticamente	wJ+8
automáticamente _ su	jN7E
automáticamente de	aOFD
automático	h%f"
automático !	=KaE
automático :	e;AH
automático : no	L?MW
automático _ #	pG,;
automático _ de	B;dH
automático _ no	L?MW
automático _ su	aBGD
automático _ tarjeta	OCU;
automático a	U?S7
automático a su	pH1J
automático a tarjeta	MCX<
automático con	jL5?
automático con tarjeta	aO@L
automático dado	B;dH
automático dado de	B;dH
automático vto	aL:J
automático vto #	aL:J
automático y	:Gp0
autopay	j(y"
autopay :	1@dB
autopay : not	6ERS
autopay : off	5Fh9
autopay _ #	U?g3
autopay _ begin	HMd>
autopay _ for	gG:<
autopay _ never	?DZI
autopay _ not	d:GK
autopay _ off	"8gH
autopay _ on	oC44
autopay and	>D]G
autopay and never	?DZI
autopay do	j=:2
autopay do not	j=:2
autopay is	U5KM
autopay is off	(9]R
autopay is on	nC55
autopay off	.8j;
autopay on	k:O0
autopay payment	hMU1
autopay schedul	rB23
autopay schedul #	hG<;
autopay schedul for	gG:<
autopay will	XL_8
autopay will begin	HMd>
autor	a>X3
autorisez	CKd>
autorización	c^I"
autorización #	j@G'
autorizado	QFb9
autorizza	;Co2
autorizza il	EFe9
autorizzata	a:I<
autorizzato	R?g;
autorizzazione	^BH>
autorizzo	BGaB
autorizzo _ banca	BGaB
autorizzo la	BGaB
autorizzo la banca	BGaB
autotutela	>SZ@
autotutela respinta	FAc?
autr	2;jN
autr _ :	<Li6
autr client	HMa=
autr client :	HMa=
autre	>B^L
autre avis	KF:g
autumn	<;;l
autumn term	DIDa
aux	QTX@
aux _ de	?ZV;
aux dépen	K0i1
aux frai	AaR;
aux frai de	AaR;
außerordentlich	@B;e
av	9OFd
available	34Hl
available in	CA?c
available to	E;<f
avance	X@Y7
avance _ refusée	DFa@
avance immédiate	YDT=
avance immédiate refusée	DFa@
avant _ #	1AW]
avant _ aucun	Jb?@
avant _ date	EJg<
avant la	>H[I
avant la date	JNj6
avant le	>>aT
avant le #	0AYa
avec _ de	CC6j
avec _ rib	IKaC
avec la	BKbB
avec le	Z>=Z
avec un rib	IKaC
avec vos	a2Y;
avec votre	j>L0
avenu	Fe?9
avenue	Gd=J
aver	_GF<
avería	G9VX
avez _ entre	L?dC
avez _ le	PAZ5
avez choisi	UFR<
avez choisi le	WFO=
avez réglé	L?dC
avez réglé entre	L?dC
avez une	bGK9
avis	GF)n
avis _ contravention	@OAZ
avis _ est	U<?Z
avis _ prélèvement	s<="
avis d'échéance	7LJY
avis de	]T-U
avis de contravention	@OAZ
avis de prélèvement	s<="
aviso	a9JR
aviso _ #	CA8f
aviso _ cobro	==>e
aviso _ de	o<22
aviso de	G1,t
aviso de cobro	==>e
aviso previo	n<08
avoid	BA6m
avoir	HhS"
avoir _ #	EKa@
avoir _ a	?i;?
avoir _ av	Hc>A
avoir _ de	GaA=
avoir _ sur	:eE@
avoir de	KHaE
avoir de #	KHaE
avoir n	Aq;9
avoir n #	EbKE
avoir n a	Kf?B
avoir n av	Hc>A
avoir pour	C?j:
avoir total	2r64
avoir total sur	:eE@
avon	]A9X
avril	T;8X
avril #	N?<W
avv	A=Ef
avvenuto	-BmA
avverrà _ addebito	aMCI
avverrà tramite	aMCI
avverrà tramite addebito	aMCI
avviene _ #	]GP6
avviene in	OJa;
avviso	>b>P
avviso _ #	?CEg
avviso _ e	F?l5
avviso _ in	EfE<
avviso _ pagamento	<7=h
avviso _ scadenza	@VAQ
avviso annulla	KDb>
avviso annulla e	KDb>
avviso annullato	EgD:
avviso annullato in	EfE<
avviso del	A@Eb
avviso di	6F3h
avviso di pagamento	<7=h
avviso di scadenza	@VAQ
avviso pagopa	]?W6
away	NC6e
ax	mA=3
axs	CK>a
ayant	=[Y@
ayuda	1?aV
ayuntamiento	eM'[
ayuntamiento _ el	b<E@
ayuntamiento _ esta	cE>A
ayuntamiento asume	h:C7
ayuntamiento de	67;p
az	U26^
az #	a@?I
azienda	6MH]
aziendale	V@^<
azul	>DV[
años	?;<j
aún	?Fc@
aún no	?Fc@
b	EH8h
b #	[C=Q
b :	AG?f
b : #	CGBb
b _ #	I?<h
b _ :	HKEa
b _ withheld	JJ[=
b premium	JJ[=
b premium withheld	JJ[=
b v	a[8;
ba	8@gK
baas	]FK<
baas _ de	]FK<
baas betaalt	]FK<
baas betaalt de	]FK<
back	:?Tb
back _ #	<X;Z
back _ credit	IDc?
back _ your	SFj,
back by	FJDa
back from	XGa0
back from your	XGa0
back into	IDb@
back on	=CCi
back to	>IXQ
bacs	r%33
bad	C=;j
badge	O@f<
badge _ désactivé	DKbA
bags	<EAi
bailleur	Yd@/
bailleur :	?CeA
bailleur : #	?CeA
bailleur _ #	?CeA
bailleur et	eK8E
bailleur renonce	>h9:
baja	-jEI
baja _ #	5u66
baja _ :	C=Bb
baja _ el	>FMY
baja _ la	>eBG
baja comunicada	KBh7
baja de	L^;[
baja el	=aHH
baja el #	Fg5O
baja en	>fS+
baja en la	A_R8
baja por	LaB?
baja tramitada	=:aU
bajío	CBAd
bakker	@>Af
balanc	8@Fh
balanc payment	:EBg
balance :	G<K^
balance : ¤	G<K^
balance _ #	+>]Z
balance _ by	Gd@=
balance _ due	J>MZ
balance _ low	>Gk5
balance _ now	CFf;
balance _ on	UIf1
balance _ pay	<@hA
balance _ payable	>?k6
balance _ this	QZ=P
balance _ to	8>l6
balance _ your	@F_K
balance _ zero	a7@[
balance _ ¤	XC?]
balance after	5G_L
balance by	IJ;h
balance by #	ILAe
balance clear	HdE;
balance clear by	HdE;
balance due	[2EW
balance due ¤	c="[
balance forgiven	@h:8
balance in	EH<g
balance is	F>gA
balance is now	CFf;
balance is your	IMb:
balance nil	ZYD>
balance now	=ae/
balance now payable	>?l5
balance on	PN>U
balance owing	<=>g
balance remain	=Ek9
balance to	O>^E
balance to pay	<@hA
balance too	>Gk5
balance too low	>Gk5
balance ¤	R3PX
balance ¤ #	"=aU
balance ¤ zero	_7AW
balie	V;YA
balie van	CKd;
ball	EEJa
ballpoint	MNaA
ballpoint pen	MNaA
banca	X9a;
banca _ #	e::D
banca _ debitore	BLaH
banca _ ha	CKi7
banca _ la	dH?@
banca _ non	gI;C
banca a	VFU9
banca ci	>JcB
banca del	?GYW
banca del debitore	BLaH
banca e	?Kl4
banca il	a8OA
banca il #	a86G
banca l'addebito	bK@G
banca non	KN_@
bancaire	[?]0
bancaire #	KHa5
bancaire _ #	aMI@
bancaire a	CIaB
bancaire ou	>LMa
bancaria	p=BD
bancaria :	R?NP
bancaria : no	2D_K
bancaria : non	/GQY
bancaria _ attiva	aL3a
bancaria _ no	2D_K
bancaria _ non	/GQY
bancaria attiva	cL??
bancaria en	dMC=
bancaria è	XHa>
bancario	b6PD
bancario finanziario	>BBc
banco	c-X=
banco :	a>W:
banco ;	=KeD
banco _ #	N4^H
banco _ :	?H^E
banco _ con	[JL?
banco _ devolvió	9GZX
banco _ devuelto	7G[O
banco _ día	eJ@=
banco _ el	De6:
banco _ enero	]CW9
banco _ este	aE@G
banco _ ha	3>SZ
banco _ no	FDo(
banco _ siempre	cD@E
banco a	iJ7=
banco como	hD:B
banco como siempre	cD@E
banco el	P@QM
banco el #	><aX
banco el día	eJ@=
banco en	fAM3
banco ha	7G[O
banco ha devuelto	7G[O
banco junto	bLA>
banco junto con	bLA>
banco me	=Dg>
banco no	[7b4
banco nos	/<Q^
banco nos ha	3>SZ
banco ya	ZIO@
bancomat	W@>Y
bancomat _ ritiro	bKEA
bancomat al	bKEA
bancomat al ritiro	bKEA
bancontact	z.@0
bancontact _ #	s@D-
band	<<Ih
band d	CBHb
banda	]7S5
bank	Q9ZP
bank #	c>7F
bank # #	]?=J
bank :	BDbE
bank _ #	N9^I
bank _ :	<M@d
bank _ build	BMeA
bank _ customer	i?<6
bank _ de	Q?KT
bank _ die	HMb>
bank _ do	b?D<
bank _ einbehalten	aAH5
bank _ on	hMF7
bank _ or	CK;e
bank _ our	BEaC
bank _ pay	]MI@
bank _ please	>KNZ
bank _ scannen	BF<c
bank _ to	9HU^
bank _ ¤	GOd>
bank a ¤	GOd>
bank account on	bNK<
bank and	JMa>
bank app	AF;d
bank app scannen	BF<c
bank detail	=AHb
bank die	DN?a
bank draft	m8P(
bank draft customer	i?<6
bank draft do	b?D<
bank gestorneerd	@KcE
bank hat	HMb>
bank hat die	HMb>
bank heeft	5An5
bank nicht	6Cm;
bank om	BKLa
bank on or	IM:^
bank op	OG]>
bank op #	OG]>
bank or	DNaI
bank or build	DNaI
bank refus	9GbH
bank sent	@J:h
bank tell	EJcH
bank tell us	EJcH
bank teruggeboekt	?LhA
bank to	AMdB
bank transfer :	=NBb
bank transfer to	ANGb
bank turn	WHf2
bank voert	iB;8
bank voert de	fD=9
bank will	EHBe
bank will pay	aMBB
bank zurückgegeben	=KcF
bank zurückgewiesen	9MgJ
bankeinzug	|(f"
bankeinzug #	_FT7
bankeinzug :	6Ad?
bankeinzug : nein	8Bb@
bankeinzug _ #	l;A3
bankeinzug _ nein	8Bb@
bankeinzug _ wir	JLh7
banker	]IR@
banker _ ¤	UJ[?
banker for	]IR@
banker for ¤	UJ[?
banker's	aGN7
banker's order	aGN7
bankgebühr	B<ST
bankomat	gM=F
bankspesen	IDd<
bankverbindung	59O[
banque	N@UM
banque _ le	SHW7
banque _ versera	cI?@
banque le	9GDe
banque le #	9GDe
banque nous	aAT2
banque nous versera	cI?@
baobab	FAFa
bar	^>AQ
bar _ am	tIH*
bar bezahlt	wGB&
bar bezahlt am	tIH*
barn	@?Bf
barra	?ERU
barzahlung	=FL[
base	,W=W
base all'isee	<f8<
base imponible	D?Fe
base rate	?E?j
basislastschrift	m?94
basislastschrift mandat	fEB:
basisschool	??Cf
basisschool de	??Cf
basisverzeker	<>Ad
basso	59hD
basta	G7TY
battery	CDGb
bau	^CT=
bay	F3bX
baz	A?Dc
baño	@VAV
be #	>B@n
be # #	=EDk
be _ #	LB8c
be _ :	gI<=
be _ at	?K>h
be _ automatically	I>a,
be _ before	?MOa
be _ by	WG:b
be _ debit	ZNZ>
be _ first	JMb=
be _ for	.NaT
be _ from	YH[>
be _ if	JKaB
be _ in	W61_
be _ on	qF=8
be _ online	INBa
be _ please	JL_@
be _ the	KIAa
be _ this	EcB<
be _ through	]LS>
be added	CF<e
be cancell	DCl<
be cancell if	MLk2
be charg	laL(
be charg for	D^]4
be charg on	iND8
be claim	cIT<
be collect	bEZ1
be collect by	dM9I
be collect from	=GaG
be collect on	cNP9
be collect through	ZN[<
be credit	>J_K
be credit to	>J_K
be debit	zF2-
be debit :	bLD>
be debit on	aNJ?
be deduct	_JQ:
be deduct from	_JQ:
be draft	oH?4
be draft from	aMCA
be draft on	gMH:
be in	BIEf
be issu	NNAa
be oblig	LNCa
be paid	=GdK
be paid by	NGCb
be paid first	JMb=
be paid in	;JGf
be refund	BEaI
be sent	:>9m
be taken	PXZ<
be taken on	oI:6
be used	?Ak4
be used for	@Ai5
be withdrawn	bKK8
beachten	@X<Q
beanstandungen	E@m1
beat	9==i
beatriz	A7;l
beca	Y.e.
beca _ #	X9e-
beca _ :	cJC=
beca _ comedor	NDZ:
beca de	NDZ:
beca de comedor	NDZ:
beca denegada	>Cd<
beca no	GLk5
because	67Ie
because of	E@WS
bed :	aFZ7
bed _ #	5Jg<
bedankt	X>:X
bedankt !	aJ@@
bedankt voor	J>C_
bedenktijd	?d[+
bedenktijd opgezegd	I[L@
bedrag	F?gF
bedrag _ #	32^X
bedrag _ afschrijven	HH^@
bedrag _ automatisch	aK=K
bedrag _ de	=NdI
bedrag _ niet	>GYV
bedrag _ nog	IDc:
bedrag _ nu	BCd=
bedrag _ onder	=@j<
bedrag _ op	cI;I
bedrag _ overmaken	EMc?
bedrag _ te	aJ>J
bedrag _ u	bCK>
bedrag _ uw	EHc=
bedrag _ verschuldigd	B=o.
bedrag _ via	MI_=
bedrag _ we	RKa<
bedrag _ ¤	@AWY
bedrag af	mH95
bedrag automatisch afgeschreven	BNaG
bedrag er	7HbG
bedrag in	_M?R
bedrag is	F8dD
bedrag is nu	BCd=
bedrag niet afschrijven	HH^@
bedrag over	9>Fb
bedrag rond	:LbZ
bedrag rond de	=NdI
bedrag staat	A@k2
bedrag staat nog	IDc:
bedrag te	<?Q[
bedrag van	6T^P
bedrag van uw	?Jd?
bedrag van ¤	@AWY
bedrag vóór	>K^J
bedrag vóór #	>K^J
bedrag wordt	bHI?
bedrag wordt automatisch	aK=K
bedrag wordt niet	?He@
bedrag wordt van	_M@J
bedrag zelf	=KfE
bedrag zelf overmaken	EMc?
bedrag ¤	<2aG
bedrag ¤ #	<2aG
bedragen	3aMD
been	VW?M
been _ and	RgE9
been _ by	O_Q;
been _ for	P99a
been _ from	f<V.
been _ in	OU>U
been _ off	2aTD
been _ this	IFb=
been _ to	j3=G
been accept	G_?M
been added	^GK<
been approv	=>?i
been cancell	A^Y7
been charg	]WS(
been charg to	bHD>
been credit	8[[=
been credit in	;aGM
been deduct	SDa6
been deduct from	SDa6
been in	aHE@
been invoic	bGA>
been paid	E;;l
been receiv	BDAb
been replac by	DU^>
been supersed	CaAG
been supersed by	CaAG
been taken	XQX1
been taken from	aBAI
been taken off	9Xd4
been waiv	=fB6
been withdrawn	CWQ@
been written	CZ?Q
been written off	CZ?Q
bees	CBEa
before	AM:k
before #	C[7_
before # #	>FFm
before # april	EdD;
before # january	F[=U
before _ april	EdD;
before _ is	KOc>
before _ january	F[=U
before _ minimum	ONa@
before dispatch	MaB@
before the minimum	ONa@
before then	GE@c
before we	JIFa
before you	?CFb
befreiender	HIaA
befreiender wirkung	HIaA
befreit	>[a;
befreit _ von	EDd<
befreit nicht	EDd<
befreit nicht von	EDd<
befreiung	=Vf.
befreiung _ der	@^P<
befreiung _ rundfunkbeitrag	H@g7
befreiung von	@^P<
befreiung von der	@^P<
beförderungsentgelt	?aT8
begin	5@Hj
begin #	=FJd
beginn	Q<@^
beginn #	BGGa
begint	:C9i
begleichen	L=ZN
begleichen _ #	IMBa
begleichen _ bitte	LNb?
begleichen _ die	GMbA
begleichen _ direkt	]EU0
begleichen bis	HMBc
begleichen bis #	IMBa
begleichen sie	@GdB
begleichen sie bitte	LNb?
begleichen sie die	GMbA
begleicht	iF6K
begleichung	FIaA
beglichen	aY=-
beglichen _ #	?eN'
beglichen am	Bg0,
beglichen am #	Bg0,
begrot	7]V4
begrot _ #	@6f?
begunstigde	?DJd
behalf	HFc=
behalve	3DhG
behandel	@3Xa
behandel _ bij	]IP?
behandel niet	?Cj7
behandlung	64Dn
behandlung _ #	?DCc
behandlung am	AKLa
behandlungskosten	1ASa
beheer	U<QJ
beheerder	a=>I
behind	N?<a
bei	28oO
bei _ #	DGaA
bei _ abholung	aBN8
bei _ am	6BgN
bei _ bank	aL=Z
bei _ berechnen	CJ>c
bei _ bis	FL6k
bei _ durch	cCV2
bei _ ist	@>j1
bei _ mit	^JL9
bei _ nicht	2Fl;
bei _ vorgelegten	bF?G
bei _ zahlung	CL;e
bei _ überweisung	IL=b
bei abholung	RDa9
bei allen	TD?Z
bei anmietung	]EP=
bei anmietung vorgelegten	bF?G
bei bankeinzug	FHi4
bei den	Y_A;
bei der abholung	aBN8
bei der überweisung	JM?a
bei entlassung	XIQ>
bei erteiltem	;JG^
bei ihnen	BAFa
bei ihrer	b8NB
bei ihrer bank	aMG@
bei lieferung	aD6E
bei lieferung am	CK@a
bei mir	BK:f
bei teilnahme	?NbK
bei teilnahme am	?NbK
bei uns	S/NW
bei verspäteter	?D=e
bei zahlung	<IN[
bei zahlung bis	NN<d
bei zahlungsverzug	<CCc
bei zahlungsverzug berechnen	CJ>c
bei überweisung	DJl3
beihilfe	:;r0
beihilfestelle	OdO7
beiliegend	c=0a
beiliegendem	7>Ai
beiliegenden	?DZK
beim	eCAE
being	T?1a
beitrag	MW:Y
beitrag #	3NaI
beitrag :	BI;f
beitrag _ #	JP0f
beitrag _ dem	?LHa
beitrag _ ist	D=WQ
beitrag _ nicht	=Y[4
beitrag _ sie	ZD:^
beitrag _ von	i@>5
beitrag _ wir	N>WO
beitrag für	TR5X
beitrag von	FB7i
beitrag von #	YC;a
beitrag von dem	?LHa
beitrag wird	_Z9:
beitrag wird von	cDAD
beitragseinzug	Z=<W
beitragsforderung	?h99
beitragsfrei	/~/"
beitragsnummer	8>;k
beitragsrechnung	=S4c
beitragsrückerstattung	V<]2
beitragsrückerstattung _ es	aBL:
beitragsrückerstattung verrechnet	aBL:
beitragsrückerstattung verrechnet es	aBL:
beitragssatz	=?;h
beiträge	07]a
bekannte	>AUX
bekannte konto	?DVV
bekannten _ abbuchen	?LHa
bekannten konto abbuchen	?LHa
bekommen	dA;?
bel	578r
bel ons	>CEd
belast	|/-/
belast met	XL<V
belast op	KK1l
belasten	}?'*
belasten wir	aIAG
belastet	~2<"
belastet _ #	r<05
belastet am	m;1;
belastet am #	m;1;
belastet werden	BIaA
belastingaangifte	:j5;
belastingdienst	7MVT
belastingen #	GBFb
belastingkantoor	C>Ef
belastung	o7^%
belastung _ #	bG6A
belastung _ bitte	;Ck3
belastung _ lsv	aH>E
belastung ihre	aJA@
belastung per	dE:?
belastung per #	bG6A
belastungsdatum	bDF;
belastungsermächtigung	=Er)
beleg	/kC@
beleg _ #	<dA>
beleg _ den	ICa@
beleg für	@<]N
beleg für den	ICa@
beleg gs	=bC@
beleg gs #	=bC@
belegart	6q90
belegart :	6q90
belege	IE:d
belege _ sie	KG?_
belege können	JG=a
belkosten	YIQ7
bell	=9@l
bellen	:@2n
bellinzona	8GJf
belmonte	CG=c
below	B4nA
below _ #	=KAe
below _ return	GNc?
below and return	GNc?
below are	ZGV>
below was	<KdB
ben	>=@e
benali	AACc
beneficio	]CO8
benefit	Q5_H
benefit _ straight	bJA>
benefit _ ¤	YM^8
beni	dL_5
bent _ niet	FaAA
bent _ ¤	L_=Q
bent ons	Aa>Q
bent ons niet	FaAA
bent u	>9M_
bequem	1CWa
bequem per	:G:h
bequem von	9Ik2
bequeme	CGa?
bequeme _ !	CGa?
bequeme lastschriftverfahren	CGa?
bequeme lastschriftverfahren !	CGa?
bequemer	6Ai;
berechnen	52T]
berechnen _ #	A>US
berechnen _ ihnen	ECaD
berechnen wir	74YW
berechnen wir #	A>US
berechnen wir ihnen	ECaD
berechnet	0^T>
berechnet _ zurückgenommen	E_B?
berechnung	Ga;D
berechtigt	D<g=
bereikbaar	JG>c
bereit	h-j"
bereit _ haben	H>i8
bereit abgezogen	;;jA
bereit beglichen	dF=@
bereit bezahlt	t?14
bereit getilgt	7A4k
bereit gezahlt	59l;
bereit im	BSV9
berekend	:db(
bericht	;:4k
berlin	GEJa
bernasconi	<9Df
beroep	<C^O
beroep gegrond	GYU:
berth	6;8q
berufsgenossenschaft	];S9
berücksichtigt werden	JKg8
bescheid	+[MU
bescheid _ #	=QTJ
bescheid _ aufgehoben	Fi87
bescheid _ den	I8cA
bescheid ersetzt	I8cA
bescheid ersetzt den	I8cA
bescheid gilt	I>XM
bescheid ist	D^6R
bescheid vom	<RVH
bescheid vom #	=TWC
bescheid wird	HQ[6
bescheid über	9[7]
beschikk	7ZTH
beschlossen	@C@f
beschouwen	DbG7
besluit	E@^I
besprochen	aB9M
best	=<>e
bestattungskosten	ZIN?
beste	B51q
bestehen	=9m3
besteht	ALh0
besteht _ mehr	IaAA
besteht nicht	IaAA
besteht nicht mehr	IaAA
besteht weiter	E;f;
bestell	4gAI
bestellung	/Ol6
besten	TC:a
bestimmt	=a>R
bestuur	4FcN
bestuur _ je	DSa3
bestuur scheldt	Bf:9
bestuurder	aCM<
bestuurder betaalt	]CN3
bestätigt	KDj5
besuch	8b:I
betaal	"?|=
betaal _ deze	G@aA
betaal _ gemakkelijk	@MaE
betaal _ via	9Eh8
betaal alleen	=Ch?
betaal deze	DX[7
betaal je	<I_M
betaal met	DCj4
betaal voortaan	?MbD
betaal voortaan gemakkelijk	@MaE
betaalbewij	>HaK
betaald	U4aC
betaald _ #	<L9k
betaald _ bancontact	_L@E
betaald _ het	]FL>
betaald _ ideal	lG2>
betaald _ kunt	JDdF
betaald dan kunt	JDdF
betaald door	cG=>
betaald met	jH3=
betaald met bancontact	aMAE
betaald met ideal	eI<B
betaald op	3EgV
betaald via	cK:D
betaald via ideal	bL;E
betaald zijn	?KYX
betaald ¤	4FfW
betaaldatum	/AFh
betaaldatum _ #	<MAf
betaalde	5@w*
betaalde _ #	=CaC
betaalde voorschotten	ADd<
betaalmethode	^AQ6
betaalmethode :	^AQ6
betaalt	h:T;
betaalt _ #	UGX=
betaalt _ al	GOaB
betaalt _ automatische	fM<D
betaalt _ cursu	]FK<
betaalt _ de	IHr&
betaalt _ dus	:HgB
betaalt _ een	>KG]
betaalt _ garage	RHY:
betaalt _ het	9Hp.
betaalt _ niet	BF<e
betaalt _ reken	bC@B
betaalt _ te	KO@a
betaalt _ via	0Ms:
betaalt _ zelf	CMd@
betaalt _ ¤	:GH^
betaalt de	_<^'
betaalt de cursu	]FK<
betaalt de garage	RHY:
betaalt deze	q83<
betaalt deze reken	bC@B
betaalt eerst	ELi:
betaalt het	?Le<
betaalt niet	eGB4
betaalt niet via	4Mo<
betaalt nog	GJe;
betaalt ons	oB=2
betaalt u	7FSa
betaalt u al	GOaB
betaalt u de	LLk4
betaalt u het	BKj8
betaalt u niet	AF<f
betaalt u te	KO@a
betaalt uw	XNV9
betaalt via	mL5>
betaalt via automatische	fM<D
betaalt zelf	5EaO
betaaltermijn	<H<j
betaalverzoek	?fH4
betaalwijze	g?T:
betaalwijze :	U?TF
betaalwijze : automatische	nM1D
betaalwijze : incasso	qM25
betaalwijze : machtig	hI9;
betaalwijze : overschrijv	-=WV
betaalwijze _ automatische	nM1D
betaalwijze _ incasso	qM25
betaalwijze _ machtig	hI9;
betaalwijze _ overschrijv	-=WV
betal	:@T^
betal :	eKG>
betal _ #	<CeC
betal _ de	?<eI
betal _ deze	I<NY
betal _ domiciliër	iL?:
betal _ incasso	dHD4
betal _ niet	:Hi?
betal _ wij	8J@j
betal _ ¤	;Np2
betal afgebroken	<Cd>
betal brengen	FK@a
betal brengen wij	FK@a
betal graag	EGbG
betal het	@I@b
betal in	AIe;
betal is	<4>j
betal nog	=IfA
betal nog niet	=IfA
betal op	SH:b
betal uit	dD;J
betal van	69jD
betal van de	IJa@
betal van deze	I<NY
betal via	iL?:
betal via domiciliër	iL?:
betala	;C@e
betalen :	:AZM
betalen : ¤	2CVS
betalen ?	>CaJ
betalen ? regel	GKc<
betalen ? vul	BKf9
betalen _ #	""~A
betalen _ het	FHj2
betalen _ patiënt	ZER4
betalen _ regel	GKc<
betalen _ u	?FST
betalen _ vul	BKf9
betalen _ zero	nl"6
betalen _ ¤	2A[O
betalen bij	?;n1
betalen domiciliër	h<;?
betalen door patiënt	ZER4
betalen kan	=FGb
betalen tegen	<EAd
betalen vóór	DFAe
betalen zero	e^-6
betalen ¤	WaH1
betalen ¤ #	""~8
betalen ¤ zero	nl"6
betalingen	:9eE
betalingsachterstand	C<WW
betalingsfrist	>H@d
betalingsfrist :	>H@d
betalingsfrist : #	>H@d
betalingsfrist _ #	>H@d
betalingskenmerk	<@TV
betalingsregel	9<m:
betalingsverplicht	IHf9
betalingsverplicht _ op	IHf9
betalingsverplicht niet	IHf9
betalingsverplicht niet op	IHf9
betekent	@<WT
betekent _ dat	@>YN
betekent niet	@>YN
betekent niet dat	@>YN
beth	ECEa
betrachten	=aGJ
betrachten _ dies	G8aM
betrachten _ diese	JId>
betrachten _ unsere	Gd<?
betrachten sie	@]LG
betrachten sie dies	G8aM
betrachten sie diese	JId>
betrachten sie unsere	Gd<?
betrag	]=KO
betrag #	18Mc
betrag # ¤	?HRT
betrag :	,6hN
betrag : #	3=m9
betrag _ ab	lK3=
betrag _ abgebucht	gG8D
betrag _ den	[JZ<
betrag _ eingezogen	cJE=
betrag _ erhalten	Z<)N
betrag _ in	mIF3
betrag _ liegt	KMw)
betrag _ mit	gD;E
betrag _ nicht	4Z]F
betrag _ offen	>Dg7
betrag _ per	cHE;
betrag _ sie	aF<L
betrag _ von	]EM=
betrag _ wir	J]:V
betrag _ zum	UI8c
betrag _ ¤	m;7C
betrag abgebucht	=Mg>
betrag bei	B@f:
betrag bereit	jH3?
betrag bis	=@Ka
betrag bis zum	FK:f
betrag bitte	FLBb
betrag dankend	c:(E
betrag dankend erhalten	Z<)N
betrag eur	669l
betrag haben	Y]:;
betrag in	[JZ<
betrag in den	[JZ<
betrag ist	Ai3K
betrag ist nicht	Fj5;
betrag nach	BGl7
betrag nicht	;_MD
betrag von	WW8T
betrag von #	XY3T
betrag wird	Z5[3
betrag wird abgebucht	gG8D
betrag wird mit	cM?F
betrag wurde	gA8G
betrag zahlen	BAcC
betrag zero	s=/.
betrag zero ¤	s=/.
betrag zu	]E@P
betrag zwischenzeitlich	KCaE
betreff	?A<f
betreff :	?A<f
betreft	?=:j
betreft :	BD<e
betreibung	:VRI
betriebskosten	=?WV
betriebskostenabrechnung	9FaW
beträge	<N^J
beträge werden	aCTH
beträge werden zu	aMCH
beträgt	;<Cf
beträgt #	=?Ia
between	=BCj
between #	BHId
between # and	DIMa
between _ and	DIMa
beugel	[^E/
beugel _ sem	aDW<
beugel van	aDW<
beugel van sem	aDW<
bewaar	9+[a
bewaar _ deel	I?aB
bewaar dit	C.o2
bewaar dit deel	I?aB
bewaren	95l3
bewindvoerder	i@?9
bewindvoerder _ deze	aEBD
bewindvoerder betaalt	aEBD
bewindvoerder betaalt deze	aEBD
bezahlen	4aPN
bezahlen sie	DIe?
bezahlt	b3?M
bezahlt #	sJA/
bezahlt :	^K;L
bezahlt _ #	AA6c
bezahlt am	AA6c
bezahlt am #	AA6c
bezahlt haben	IFi9
bezahlt mit	uL;*
bezahlt sind	@D]J
bezahlt über	hHF8
bezahlung	N9^?
bezahlung bei	BGf<
bezeichnung	AABd
bezirk	X7Z:
bezirksschornsteinfeger	C<>f
bezorger	a?W6
bezwaar	2e[/
bezwaar _ betekent	@>YN
bezwaar _ de	@Lc;
bezwaar _ geeft	HC_>
bezwaar _ moet	KKd=
bezwaar maakt	IEf7
bezwaar maakt moet	KKd=
bezwaar maken	>8ZU
bezwaar maken betekent	@>YN
bezwaar maken geeft	HC_>
bezwaar ongegrond	H<h7
bezwaar schort	H>KZ
bezwaar schort de	H>KZ
bezwaar tegen	IHf3
bezwaar tegen de	IHf3
bezwaarschrift	GEm2
bezwaarschrift _ de	GEm2
beëindigd	C;Oa
beëindigen	IDaF
bg	^CT=
bg bau	^CT=
bic	:=?k
bici	?A:i
bieden	YFR<
bieden we	YFR<
bien	Y1-f
bien _ votre	rF/2
bien _ vous	DAAa
bien à	DAAa
bien à vous	DAAa
big	C?Da
biglietto	_c5?
bij _ #	8^3Q
bij _ betal	5D6m
bij _ betalen	J:La
bij _ binnen	8=g>
bij _ brief	=ACb
bij _ gemeente	CKaD
bij _ in	>YXB
bij _ incasso	>Nh;
bij _ late	DH;f
bij _ ophalen	PEa5
bij _ van	9e6K
bij _ verzekeraar	XIR7
bij _ zorgverzekeraar	[;LL
bij automatische	>Nh;
bij automatische incasso	>Nh;
bij betal	>DWT
bij de	S%WM
bij deze	=ACb
bij deze brief	=ACb
bij factuur	Ig;8
bij factuur #	Ig;8
bij het ophalen	PEa5
bij lever	dG9?
bij niet	C48k
bij ons	S7D_
bij opname	?De5
bij te	F:Ag
bij te betalen	J:La
bij te late	DH;f
bij u	<UI[
bij uw	a,];
bij uw betal	;E:h
bij uw verzekeraar	YIO;
bij uw zorgverzekeraar	[;LL
bijbetal	gC?:
bijbetal _ ¤	eDA<
bijbetal van	eDA<
bijbetal van ¤	eDA<
bijbetalen	LKk3
bijdrage	?-aQ
bijdrage wlz	^K@H
bijgevoegd	W7d5
bildung	eDA:
bildung _ teilhabe	eDA:
bildung und	eDA:
bildung und teilhabe	eDA:
bill #	:?Cf
bill :	_5QD
bill _ #	"_9X
bill _ :	2BDi
bill _ a	=?]Q
bill _ and	TPa1
bill _ at	I=bF
bill _ been	Fe<B
bill _ for	Dh5I
bill _ from	1cGV
bill _ hold	F@e6
bill _ insurance	L;YP
bill _ issu	Hd?<
bill _ it	CJd<
bill _ medicare	aE?A
bill _ now	CGaG
bill _ on	GTa>
bill _ pay	I>g=
bill _ this	b8Z*
bill _ to	5XXL
bill _ twice	CdB=
bill _ visa	MI^=
bill _ you	8Jo1
bill _ zero	:bL7
bill _ ¤	R@NS
bill amount	=I_T
bill as	GKe9
bill but	=Ai9
bill come	>I_G
bill date	-6>v
bill date #	BFLd
bill date :	8JLd
bill dated	J]M@
bill dated #	J]M@
bill for	ab3=
bill for #	@=Gd
bill for the	9^FK
bill for this	h?>5
bill has	Cd>P
bill has been	Fe<B
bill in	c9P5
bill is now	CGaG
bill look	@^@J
bill medicare	]@M>
bill medicare and	YAN>
bill no	bL2S
bill no #	?a9L
bill number	=K<c
bill number #	DQ>^
bill of	?KAd
bill of ¤	FLDa
bill on	?=hI
bill on hold	F@e6
bill paid	=Ng>
bill patient	9Bf=
bill pay	DHb<
bill payment	;DaX
bill period	DDEa
bill please	IZV=
bill please pay	KEi>
bill replac	F>h<
bill replac the	JAbB
bill the	TZV<
bill to	|*65
bill to :	=HI]
bill to medicare	aE?A
bill until	DLaC
bill withdrawn	/e["
bill you	?d6V
bill you twice	CdB=
bill your	S8c.
bill your insurance	W<[3
bill ¤	9_IK
bill ¤ #	HEFb
bill ¤ zero	:bL7
bill's	=EH^
biller	9CGk
biller #	?EHe
billete	^l10
bimestre	;D<h
bin	9PAb
bin clean	WKa:
bin this	EaBC
binnen #	9>_O
binnen # dagen	<C[N
binnen # uur	B>^F
binnen # weken	NN;e
binnen _ bedenktijd	Ja@F
binnen _ dagen	=C^M
binnen _ maanden	FG;f
binnen _ tagen	FBi<
binnen _ uur	B>^F
binnen _ weken	HG?b
binnen _ werkdagen	DE@a
binnen _ wochen	NO@a
binnen de	:ZQH
binnen de bedenktijd	Ja@F
binnen drie	FJ=c
binnen drie maanden	HK@a
binnen en	aB:T
binnen vierzehn	IEi8
binnen vierzehn tagen	IEi8
bins	A??g
biotonne	9=<g
birba	JaD@
birch	DCHc
bird	FB@b
bis	=6Gk
bis # auf	IJBa
bis # danach	HLAb
bis # eur	?<cA
bis # gewähren	ON>b
bis # märz	FKi8
bis # zu	GDaB
bis _ #	9=Ki
bis _ auf	IJBa
bis _ danach	HLAb
bis _ ende	8CaI
bis _ eur	?<cA
bis _ gewähren	ON>b
bis _ januar	MM@a
bis _ märz	FKi8
bis _ nicht	HC:g
bis _ pay	DL5l
bis _ zahlung	LLj6
bis _ zu	GDaB
bis dahin	A@QW
bis ende januar	MM@a
bis ends	JJBa
bis ends #	JJBa
bis pay	>J7m
bis pay #	BK<h
bis spätesten	IH6i
bis spätesten #	LN;e
bis zum	4@Na
bis zum #	<BN_
bis zum ende	8CaI
bis zum pay	MN:g
biscuit	8@:n
bise	B?Dc
bisher	,8Jf
bisher nicht	BHf4
bisherig	9>i?
bisogno	fK<C
bit	RC:^
bite	:DBi
bite _ :	@HEc
bitte	>PaH
bitte _ #	:<O]
bitte _ angeben	E<>g
bitte _ anpassen	:Fk5
bitte _ betrag	DBaB
bitte _ bezahlen	G[Q6
bitte _ die	ILf8
bitte _ einzahlen	^>OB
bitte _ gegenstandslo	C8VT
bitte _ kopie	HEf:
bitte _ qr	<Gf;
bitte _ selbst	ENi9
bitte _ und	FBaD
bitte _ wir	@Ee>
bitte _ zum	=GLa
bitte _ überweisen	p<<9
bitte als gegenstandslo	C8VT
bitte an	FKe;
bitte an die	ILf8
bitte auf	ID?b
bitte ausgefüllt	BDi8
bitte betrachten	IaAC
bitte betrachten sie	IaAC
bitte bezahlen sie	LIaD
bitte bis	>FMa
bitte bis zum	@JMY
bitte die	7=aH
bitte diesen	DBaB
bitte diesen betrag	DBaB
bitte eine	HEf:
bitte eine kopie	HEf:
bitte geben	B@R[
bitte geben sie	B@R[
bitte in	FLk5
bitte mit	9CTV
bitte nicht	vV'1
bitte nicht bezahlen	Ma@<
bitte nicht einzahlen	aB@I
bitte nicht überweisen	q;79
bitte noch	@Ko:
bitte noch selbst	GNbA
bitte nur	D9gA
bitte selber	EDc=
bitte selbst	=KNZ
bitte sorgen	a@;K
bitte sorgen sie	a@;K
bitte vernichten	=gG0
bitte vernichten sie	Ha@A
bitte wegwerfen	C_M9
bitte überweisen	9H^P
bitte überweisen wir	@Ee>
bitte überweist	KNaB
bitten	7EUW
bitten sie	IL@a
bitten um	HL?d
bizum	a1d:
bizum _ #	V?@P
bizum _ completado	??h6
bizum _ este	DLl2
bizum _ me	JGj3
bizum de	EHg8
bizum el	mJH2
bizum el #	mJH2
bizum gracia	dLE8
bizum no	>;s(
bizum no completado	??h6
bizum no me	JGj3
bizum recibido	pD5.
black	B@Fe
blad	:?Gi
blatt	8[>^
blatt #	9<Kl
bleiben	*%r=
bleiben #	5Dl=
bleiben # ¤	5Dl=
bleiben _ ¤	5Dl=
bleibt	B%mE
bleibt _ #	GH=b
bleibt bestehen	?<j6
bleibt der	EFp0
bleibt die	=;gE
bleibt ein	>@QX
bleibt fällig	?7t*
blijft	,"qK
blijft betal	GNBa
blijft staan	:0^M
blijft u	CIk4
blijft verschuldigd	B)w1
blijft voor	=FUZ
blijven	=<Fc
blk	AHMc
blk #	AHMc
blk # #	AHMc
blk _ #	AHMc
block	S@KT
block _ ten	^B[5
block of	^B[5
block of ten	^B[5
blue	>;?g
bluey	EBCa
board	/89|
boat	8F@j
body	B@>g
body corporate	DACc
boedel	Z=Y7
boeken	a=ME
boekhoud	?c?>
boete	=aV9
boete _ na	F^?G
boete ingetrokken	Gd9@
boiler	T?AZ
bois	P06d
boleta	,cGB
boleta _ #	<_O@
boleta del	BbO7
boleta del #	BbO7
bolletta	[JS<
bolletta _ #	2O4e
bolletta _ :	Z@V;
bolletta _ a	b9DF
bolletta _ chiusura	KHh8
bolletta _ domiciliata	S>Y>
bolletta _ il	@ANa
bolletta _ luce	eH;C
bolletta _ non	bK=G
bolletta _ è	A6r6
bolletta da	<>k7
bolletta della	eH;C
bolletta della luce	eH;C
bolletta di	<:nC
bolletta di chiusura	KHh8
bolletta domiciliata	q:4/
bolletta n	4O7b
bolletta n #	7U=[
bolletta non	6Jh3
bolletta non domiciliata	<AfB
bolletta non è	BDh:
bolletta precedente	]=L;
bolletta sarà	_O@N
bolletta stimata	GWQ=
bolletta è	lG29
bollette	1>p<
bollette :	?I]I
bollette precedenti	?Gq*
bollettini	OAa@
bollettino :	[>DV
bollettino _ :	UK@X
bollettino _ c	=7bI
bollettino _ l'importo	cL8L
bollettino _ non	fE=8
bollettino _ più	KbA>
bollettino allegato	_A<Z
bollettino non	Y]F3
bollettino non più	KbA>
bollettino postale	8HaP
bollo	0U[G
bollo _ #	7j4B
bollo _ in	?EZM
bollo assolta	?EZM
bollo assolta in	?EZM
bollo ¤	64iA
bomba	iD7?
bon _ déduit	SJT9
bon cadeau	_AR7
bon d'achat	SJT9
bon d'achat déduit	SJT9
bond	Q:NU
bond _ je	VGZ?
bonifica	9=VZ
bonificación	'jJ?
bonificación #	;k@.
bonificación # %	;k@.
bonificación _ #	GdD7
bonificación _ %	;k@.
bonificación del	GdD7
bonificación del #	GdD7
bonificación por	?:k9
bonificado	6k>3
bonificado _ #	6k>3
bonificado al	6k>3
bonificado al #	6k>3
bonificamo	JMf5
bonificamo el	JMf5
bonifici	iB;>
bonifico	/5dZ
bonifico _ entro	<Li8
bonifico _ il	@E>h
bonifico _ non	AKc>
bonifico bancario	/EQa
bonifico del	aGQ5
bonifico del #	aGQ5
bonifico entro	?J?g
bonifico entro il	BJDa
bonifico o	<MYT
bonifico ricorrente	[KV5
bonifico sdd	?Jf:
bonifico sdd non	AKc>
bonjour	J:Dh
bonne	B_T;
bonne année	ED;f
bonne arrive	@i>7
bono	[S^0
bono _ #	k:G2
bono _ :	8?t-
bono de	^?S:
bono de #	^?S:
bono social	1@bQ
bonspiel	FKKa
bonu	E4OZ
bonu _ :	;A=f
bonu _ applicato	_LG<
bonu sociale	K;WM
bonu sociale applicato	_LG<
book	.HUX
book _ #	8@Ar
book _ on	HhG9
book for	DEFc
bookkeep	C>Dc
booster	BIEc
booster due	EMFa
borehole	FEEa
borg	k5O2
borg _ niet	KIcA
borg terug	C?h9
born	CLLa
born #	CLLa
borne	X8BP
borough	97Qb
borrador	3~))
borrow	=?=f
borrower	;CDi
borrower :	;CDi
borsa	FIn,
borsa regionale	HKj0
borsellino	a7d*
both	9>7q
bought	7<7n
bounc	O>i6
boursier	=aN>
bowl	ABFb
bowl club	BBFb
box	R33n
box #	;@>m
box _ #	?M?d
bozza	3w/+
brace	F^5K
braille	CCDa
brake	BA@e
brake pads	BA@e
bramble	FaAD
branch	29Za
branch #	BCDf
brandl	]98_
brandstof	>:_R
brandt	@9@l
brandt rawcliffe	FEFa
brauchen	a;BO
brauchen _ zu	_CJ?
brauchen nicht	cCF=
brauchen nicht zu	_CJ?
break	EHCa
breakfast	DJHa
bremen	CFGa
bremsbeläge	<=Dg
brendan	?FEc
brengen	66l?
brengen we	:8r/
brennholz	X?DV
bridge	9ADn
brief	4N(p
brief _ niet	JEcE
brief _ u	I]@P
brief als	JEcE
brief als niet	JEcE
brief is	Da<F
briefje	K]?N
bright	A@Dc
bring	2;Aq
bring a	EE?c
bring the	FLGa
bring your	@DYQ
bringen	=A@e
bris _ glace	YKP;
bris de	YKP;
bris de glace	YKP;
broadband	46Oa
broadband :	LDf:
broken	ECDa
bronze	EDIa
brother	?>Af
brought	6<?g
brought forward	;??d
brouillon	8{,.
brutto	00T[
brändli	B@Fd
bso	HE@a
btw	?%6~
btw #	FFAe
btw # %	FFAe
btw _ %	FFAe
btw vrijgesteld	G=He
buchen	W@c4
buchen #	KK=Z
buchen # ¤	GM?a
buchen _ ab	O@UK
buchen _ betrag	fI>=
buchen _ die	9Kh<
buchen _ wie	kK98
buchen _ ¤	GM?a
buchen den	iI<:
buchen den betrag	fI>=
buchen nicht	;EXN
buchen nicht ab	;EXN
buchen wir	J@f;
buchen wir die	9Kh<
buchen wir wie	kK98
buchhaltung	5nH2
buchung	Ve5A
buen	C@YQ
build	>HXV
build _ to	EOaJ
build society	?HXV
build society to	EOaJ
building	Z?>Q
buiten	,<kS
buiten _ bundel	@MXO
buiten de	2=nA
buiten de bundel	@MXO
bulb	FJEb
bulk	l3@5
bulk _ no	h:9=
bulk _ to	aE?A
bulk bill	m4@/
bulk bill no	h:9=
bulk bill to	aE?A
bulletin	W9GV
bulletin de	S@MO
bulletin qr	EF>a
bundel	@MXO
buon	I?WO
buon fine	J@]E
buona	7;aO
buongiorno	?@Cc
buono	a@V2
buono regalo	a@V2
bupa	[@SA
buraliste	>GVS
buraliste agréé	>H[M
bureau	4>[X
bureau _ poste	@Aj4
bureau de	@Aj4
bureau de poste	@Aj4
buren	:Y7U
burial	D?Ae
bursar	B@Ge
bus	R89^
bus #	=DKg
busines	7BO^
busines _ before	IMd=
busines days before	IMd=
busse	Ac=C
busta	^=DP
busta _ la	8IfJ
busta paga	_@P1
busta paga la	8IfJ
busy	CBEa
busy bees	CBEa
but	)1hV
but _ bank	=LVU
but _ still	KKd;
but _ the	D>cE
but not	D>bE
but not the	D>cD
but the	6J]N
but you	@@XS
but your	<LUW
but your bank	=LWT
butti	5iI8
butti pure	Cc==
button	C@Ed
bußgeldstelle	:;^[
bußgeldverfahren	@BaO
bv	88=m
by #	;HNl
by # april	?K8m
by # august	IM<h
by # dec	CG=i
by # december	JMHa
by # feb	>I:p
by # february	7H9|
by # jan	CM>j
by # january	BJGj
by # june	<@n6
by # march	=J8x
by # th	KLCa
by :	JF:h
by : #	5LCr
by _ :	KGk0
by _ april	?K8m
by _ at	iK],
by _ august	IM<h
by _ bank	,DcK
by _ card	bKFB
by _ date	=GaO
by _ debit	cGQ;
by _ dec	CG=i
by _ december	JMHa
by _ denplan	[IR<
by _ feb	=I:q
by _ february	7H9|
by _ invoice	DaDJ
by _ jan	CM>j
by _ january	AJFk
by _ june	<@n6
by _ landlord	fJ:@
by _ march	=J8x
by _ method	FOe>
by _ mortgage	hI<<
by _ no	_i8.
by _ of	WH@V
by _ on	ba>9
by _ or	<GVS
by _ order	hCH.
by _ owner	HJn3
by _ th	KLCa
by _ to	;JUT
by _ under	a6_6
by _ with	WFd5
by _ ¤	*G9v
by a	@GXQ
by adjustment	FgC8
by another	FOe>
by another method	FOe>
by banker's	aGN7
by banker's order	aGN7
by bpay	ZK@S
by card :	:Nu&
by card ¤	*J:t
by check	9KS]
by cheque	<Jh>
by council	>eA=
by credit	_[G8
by credit card	aMO8
by customer	IGb@
by direct	cGQ;
by direct debit	cGQ;
by february	4G>q
by february #	4G>q
by friday	?CWT
by friday #	CH>m
by insurance :	]NN;
by invoice	Bs-4
by invoice #	Ea>B
by itself on	aMH?
by jan	BK;i
by jan #	BK;i
by january	<G:o
by january #	<G:o
by mail	<F]J
by march	EMHa
by march #	EMHa
by medicare	eA:H
by mistake	8i><
by our	HIe<
by patient	]Ma7
by payer	I:j@
by payer #	JGaB
by phone	?BUS
by policyholder	FMc=
by policyholder :	FMc=
by post	?B;h
by stand	bIF9
by stand order	bIF9
by telephone	HJaB
by the	MaW;
by the #	7DCn
by then	@B6o
by transfer	ELh8
by vhi	cCA>
by you	P:D^
by your	WBX@
by your bank	,DcK
by your denplan	[IR<
by your landlord	fJ:@
by your mortgage	hI<<
by ¤	B[@T
by ¤ #	B[@S
bénéficiaire	^C>a
bénéficiez	=U_?
bénéficiez _ dégrèvement	AaFI
bénéficiez d'un	AaFI
bénéficiez d'un dégrèvement	AaFI
böhm	EDFa
bücher	2JiP
büro	@B;h
c	7NCg
c #	7XNR
c # #	>R_F
c _ pagare	JFZ;
c c	V2ZB
c'est	NQ5_
c'est la	9D;g
c'est le	]F:O
c'è	a56a
cabe	GLAa
cabe recurso	GLAa
cabin	AGAe
cabinet	W6LV
cabinet votre	ENc;
cada	U=?]
cada mes	lJ6;
cadastrale	>FEb
cadeau	iYE)
cadeau abonnement	e9E0
cadeaubon	d2V+
cadeaubon _ nog	X@P>
cadeaubon verzilverd	X@P>
cadeaubon verzilverd nog	X@P>
caducada	9=l2
caducado	>Gg;
caducado y	JKaA
caf	X>_1
cahier	;EOZ
cahier de	=FQX
caisse	kF9A
caisse #	dB?>
caisse d'allocation	<AP^
caisse maladie	aE?I
caja	c,KJ
caja _ #	eGC<
caja el	eGC<
caja el #	eGC<
caja ribera	aL@R
cajero	0Dr9
cajero o	:JaN
cak	<aY;
cak _ de	DcZ4
cake	CAFa
calculée	FI>b
calendar	AMIb
calendario	9>@m
call	:HO^
call #	HEeA
call # #	9FhD
call _ #	6>o=
call _ automat	LNg8
call _ charge	EV^=
call _ you	JHBb
call _ your	WU=N
call _ ¤	BC>b
call from	aK>I
call off	IfA7
call our	LNg8
call our automat	LNg8
call out	:RJV
call out charge	EV^=
call the	KJ@_
call to	@CTY
call us	8I_L
calle	?AEc
calle _ #	?CJd
calloway	FEDa
callum	C?Ge
cambia	62f[
cambiar	<RHY
cambie	BDk3
cambio	764r
cambio de	>EFc
came	=:Fh
came _ ¤	FI>d
came to	GKBa
came to ¤	GJBa
camera	;:?j
camera singola	BCFa
camp	Q97c
camper	BDDa
campo	?EDb
campu	=@6l
campu _ #	EG>c
campu noord	DB@b
can _ cancell	NNg9
can _ drop	LMd<
can _ it	XG;W
can _ made	KO@a
can _ this	INe<
can _ to	FNd>
can be	:FN[
can be cancell	NNg9
can be made	KO@a
can ignore	FNp.
can ignore the	JOf9
can pay	HJ@b
can see	bG@A
can you drop	LMd<
can't	;;>i
can't _ the	CIAb
canada	>CHb
cancel	S8[J
cancel _ order	MKd<
cancel _ penalty	J;m5
cancel any	JLk2
cancel it	YMa>
cancel the	H]Y:
cancel this	D<m5
cancel your	FFaE
cancel your order	MKe;
cancela	JAaD
cancelación	<4gI
cancelación : #	JIdA
cancelación _ #	JIdA
cancelación de	FEaE
cancelada	.h7N
cancelada _ se	NAf:
cancelada no	NAf:
cancelada no se	NAf:
cancelada por	9gJ:
cancelada sin	Lk;5
cancelado	[[-<
cancelado _ #	4jX1
cancelado _ el	>fB@
cancelado ante	Fg9A
cancelado por	Ee8J
cancelar	6:gD
cancelar el	8FTS
cancelar la	MCh:
cancelaremo	LE>d
cancell	6iZ2
cancell #	@dZ,
cancell # #	AeP3
cancell :	Hk</
cancell _ #	<Vb;
cancell _ customer	IGb@
cancell _ despatch	KP]?
cancell _ dispatch	MaB@
cancell _ do	DdBD
cancell _ is	I>k3
cancell _ less	GHb?
cancell _ not	?cC?
cancell _ payer	I:j@
cancell _ you	FU>X
cancell after	J>g;
cancell and	H]=Y
cancell before	LcB@
cancell before dispatch	MaB@
cancell by	A8]R
cancell by customer	IGb@
cancell by payer	I:j@
cancell do	?cC?
cancell do not	?cC?
cancell from	KYY;
cancell if	MLk2
cancell if the	NMc9
cancell please	?aN;
cancell see	Kg;:
cancell the	K]J=
cancell with	FEaB
cancell within	H_H?
cancell within the	Ga?D
cancell your	A?aM
cancellati	Gf@4
cancellation	53bW
cancellation _ :	K?QS
cancellation charge	>5WO
cancellation fee	H=bC
cancellation fee :	K?QS
cancellazione	JBb@
canna	BCGa
canna fumaria	BCGa
cannot	02~%
cannot _ it	KDc=
cannot _ used	JNa>
cannot be	:Mh=
cannot be used	JNa>
canone #	1DJp
canone _ #	:C@h
canone _ non	B:m9
canone _ è	THW8
canone tv	P=UO
canone tv non	HDd?
canone tv è	THW8
canone è	Q>QS
canoni	@GRY
cantidad	;UD_
cantidad que	A@ZW
cantine	O4NY
cantine _ #	EJDb
cantine _ mars	WJU>
cantine de	WJU>
cantine de mars	WJU>
cantine est	jI=8
cantine et	CGeA
cantine octobre	LE^2
cantine octobre :	LE^2
cap	YA>R
capaciteitstarief	===j
caparra	a.g3
capital	06=m
capital _ #	6B?m
capital de	?JIc
capital de #	?JIc
capitale	8+dN
capitale sociale	BDDa
captain's	DCBd
car	?HJ[
car insurance	DJAb
car park	GIFa
card	A:Am
card #	CC>a
card :	;BmJ
card : visa	2JaT
card _ be	[K>M
card _ been	@b@C
card _ declin	?Mg9
card _ file	_5Y2
card _ hand	HMa>
card _ have	^HU9
card _ in	^I]4
card _ not	?J[S
card _ reception	@LcC
card _ that	aHQ9
card _ the	IG@a
card _ visa	2JaT
card _ you	mJL0
card at	dIJ@
card balance	VLQ?
card balance :	VLQ?
card by	AHaC
card cheque	.Lcb
card detail	OHm0
card ending in	aJZ3
card for	aGEN
card has	=Ji=
card have	AbC?
card issuer	DNc>
card machine	rJE2
card on	Y8WB
card on file	_5Y2
card or	=KI_
card payment	aFp*
card saved	TMa:
card saved in	TMa:
card so	FBj0
card so that	aHQ9
card statement	@9=f
card to hand	HMa>
card we	bFW0
card we have	^HU9
card will	^M>G
card will be	]M>G
card you	bHZ,
card ¤	*J:t
card ¤ #	*J:t
cardiologica	?=6j
care	cBd4
care #	gH<:
care _ the	dF@<
care approv	Cd:@
care of	]>4N
care of the	dF@<
carencia	DEf9
carer	@CEc
caretaker	C@>e
carga	i81K
carga _ mes	dM>@
carga cada	dM>@
carga cada mes	dM>@
cargado	s@05
cargado _ cuenta	dE?<
cargado _ su	gH6I
cargado en	mB5:
cargado en cuenta	dE?<
cargamo	dL;@
cargan	PI_5
cargar	+Dw?
cargar _ recibo	?Kf:
cargaremo	_EL6
cargaremo #	dL9F
cargaremo # ¤	dL9F
cargaremo _ cuenta	BLaE
cargaremo _ recibo	hN7L
cargaremo _ su	lL:?
cargaremo _ ¤	dL9F
cargaremo el	dN:K
cargaremo en	RJW;
cargaremo en cuenta	BLaE
cargaremo en su	lL:?
cargará _ la	qM<4
cargará en la	qM<4
cargo	XT?M
cargo #	bEBB
cargo # #	bEBB
cargo :	jLC7
cargo : #	jLC7
cargo _ #	oBE2
cargo _ :	eK:F
cargo _ a	j;=7
cargo _ asegurado	=Lp3
cargo _ cliente	<Ci;
cargo _ cuenta	j?M0
cargo _ en	:Bj?
cargo _ huésp	?MbD
cargo _ la	j>=D
cargo _ paciente	5CAf
cargo _ su	cDO+
cargo _ tarjeta	I<e1
cargo a	^:Y"
cargo a la	mJ6A
cargo a su	ZEW.
cargo a tarjeta	G<f3
cargo automático	V;W,
cargo automático a	Y@M;
cargo de	k9D:
cargo de la	a<GG
cargo del	<1aR
cargo del asegurado	=Lp3
cargo del cliente	<Ci;
cargo del huésp	?MbD
cargo del paciente	5CAf
cargo el	=Mg9
cargo en	z>@%
cargo en cuenta	j?M0
cargo en su	cLAC
cargo fijo	991n
cargo por	1i=Q
cargo rechazado	8KgJ
cargo rechazado en	8KgJ
cargo recurrente	]5O)
cargo recurrente a	zA%?
carico	f,^.
carico :	=K]H
carico _ #	9Cm5
carico _ :	7Ji<
carico _ comune	qD(9
carico _ dipendente	=JbC
carico _ ditta	[GS9
carico _ famiglia	?LaE
carico _ ssn	iF1=
carico del	^:a*
carico del comune	qD(9
carico del dipendente	=JbC
carico del ssn	iF1=
carico dell'assicurato	7E[Q
carico dell'assistito	HAe7
carico dell'azienda	fB=8
carico dell'inquilino	9Df<
carico dell'ospite	5Bl6
carico della	W9JN
carico della ditta	[GS9
carico della famiglia	?LaE
carico ¤	ACg:
carico ¤ #	ACg:
carla	AHaF
carmen :	[MS:
carnet	eFU2
carnet _ #	fFV0
carnet de	fFV0
carnet de #	fFV0
carnevale	>CDc
caro socio	ZFP=
carpintería	C@Eb
carretera	@2Ai
carri	JA6a
carrossier	^FF=
carrozzeria	ZDQ5
carrozzeria _ paghiamo	SHZ9
carrozzeria la	SHZ9
carrozzeria la paghiamo	SHZ9
carrozziere	SEa<
carry	AJ;f
carry on	BL?b
carta	j6h"
carta #	TLe"
carta # scaduta	?Ad=
carta # transazione	^=M=
carta :	aOBG
carta _ #	q>54
carta _ addebito	>KdC
carta _ al	aCH:
carta _ credito	S3a7
carta _ pago	>]W=
carta _ scaduta	9=j8
carta _ termina	TI[@
carta _ transazione	^=M=
carta _ è	@@k6
carta che	aHT:
carta che termina	TI[@
carta come	dHC;
carta de	>]W=
carta de pago	>]W=
carta di	]0_.
carta di credito	S3a7
carta non	=>n2
carta non è	DAg9
carta registrata	_@U8
carta registrata scaduta	@FaC
carta è	JF^?
carte #	J]b"
carte # débitée	jB;5
carte _ #	R;ZA
carte _ a	JFc3
carte _ au	cH?B
carte _ débitée	p@40
carte _ en	;:YW
carte _ enregistrée	TIW=
carte _ expirée	<9gA
carte _ le	Gd7<
carte _ non	EFb?
carte _ ou	>LMa
carte _ pas	DIl5
carte _ refusée	67W_
carte _ se	aL<E
carte _ à	eK<A
carte au	9I_W
carte bancaire	V>a3
carte bancaire #	KHa5
carte bancaire a	CIaB
carte bancaire ou	>LMa
carte enregistrée	d6S-
carte enregistrée a	aKW8
carte enregistrée expirée	@=cC
carte enregistrée le	eAAC
carte expirée	BEf<
carte le	mI<4
carte le #	mI<4
carte n'a	GNc=
carte n'a pas	GNc=
carte n'est	IIe=
carte n'est pas	IIe=
carte o	ACAd
carte ou	?J8g
carte présentée	dHA=
carte présentée au	dHA=
carte visa	?AP_
carte vitale	EFc?
carte vitale non	EFb?
cartella	@n=-
cas	:8YR
cas de	?:XQ
casa	De&R
casa #	A?;h
casa de	?;=g
case	4Q=i
case #	CCKd
case is	G[@S
casero	@dG6
casero _ perdona	Ad@8
cash	N+Oa
cash _ #	lK]+
cash _ cheque	9IPa
cash _ the	=DaF
cash _ this	R?j0
cash cheque	;M[U
cash or	8@P_
cash please	>=bA
cash through	DMd<
cash through the	DMd<
casilla	7:Ya
caso _ de	?^T9
caso _ ritardo	JI7e
caso di	<<YS
caso di ritardo	JI7e
caso omiso	?[NK
caso omiso de	?^T9
cassa	N68g
cassa automatica	[L]5
cassa malati	S=A^
casse	;HHg
cassiere	ZFP=
cat	758p
catastral	>9@m
catastral #	HHHa
categoría	>FTa
categoría especial	ELZ@
causale	AA?h
causale :	DECc
caution	;F[Y
cauzionale	T<c2
cauzionale :	[IP>
cauzionale non	EEaD
cauzione	g:S/
cauzione non	HDe9
cave	A@Bf
cb	^.k%
cb #	a:T:
cb # débitée	fB5@
cb _ débitée	fB5@
cbu	fI:>
cbu _ en	_J<H
cbu terminada	_J<H
cbu terminada en	_J<H
cc	CA?e
ce #	=?Hj
ce _ ci	<]Y:
ce _ de	IfF5
ce _ est	9a[5
ce _ je	bFA@
ce _ la	HF7h
ce _ le	BD5k
ce _ merci	aHP6
ce _ sera	dJL@
ce _ vous	:Di;
ce compte	>Kg?
ce contrat	AaAB
ce document	HH@^
ce délai	CBBb
ce dépannage	NAa9
ce jour	V=VG
ce mois	<cQ6
ce mois ci	<]Y:
ce montant	VD?]
ce montant sera	dJL@
ce que	Z?UC
ce que vous	@H_D
ce titre	BT6e
ceci	Id;D
cedar	;A@f
ceduto	CEb>
celle	8aHF
celle _ est	IDaE
celle ci	<gP*
celle ci est	IDaE
cello	e;@E
celui	:Y_<
celui _ #	F^R<
celui du	F^R<
celui du #	F^R<
cemetery	C=Be
cena sociale	ZFP=
center	?A@c
centraal	W?T;
centraal beheer	W?T;
central	GFBa
centre	S66_
centre hospitalier	CGDa
centrepay	aCY5
centrepay deduction	ZCY=
centro	]B6W
ceramic	?@Dg
cero	3p.8
cerrada	@HKb
cerrado	9]9V
certifi	DD=b
certificado	9p>-
certificado _ donativo	AdB8
certificado de	:p4/
certificado de donativo	AdB8
certificat	FF?a
certificate	C@Ha
cessata	;N[X
cessato	DAi8
cession	VDe4
cestini	?eF;
cestini pure	?eF;
cet _ d'échéance	Kb@A
cet _ de	CU]5
cet appel	CU]5
cet appel de	CU]5
cet avis	FO9]
cet avis d'échéance	Kb@A
cette	d]<:
cette _ a	X[??
cette _ annule	JAcD
cette _ est	^Y;?
cette _ la	5gP9
cette _ merci	;aW2
cette _ pour	_H?M
cette _ sera	bIIA
cette _ sous	LM@a
cette _ vous	[X>@
cette année	Cc:I
cette cotisation	g=?9
cette date	R=ZH
cette dernière	UTO?
cette dette	E_G@
cette facture	dYI,
cette facture a	BaAF
cette facture annule	JAcD
cette facture est	a]?9
cette licence	VD]:
cette note	Ec9N
cette relance	G8n2
cette somme a	aBFB
cette somme sera	aJK@
cette somme sous	LM@a
cette échéance	SFa<
cfdi	*wa'
cfdi cancelado	5t91
cfdi que	KCb?
ch	<AJf
chair	4>@q
chambre	77Ka
chambre particulière	9:Oa
chang _ #	@IJc
chang on	@IJc
chang on #	@IJc
chang your	EX@S
change	Q2>_
change _ amount	COc@
change the	CNbB
change the amount	COc@
chantier	9g<L
chapa	6>g?
chapel	EDHa
chaque	[6:^
chaque mois	eFQ5
charg	c;W@
charg #	Da9R
charg : #	4J@h
charg _ #	]A;U
charg _ :	Q9o2
charg _ card	i<_-
charg _ full	a4a;
charg _ mastercard	aKL?
charg _ on	^Ia7
charg _ the	XYN>
charg _ your	U_>3
charg _ ¤	a@KC
charg at	DEe<
charg at ¤	3HaD
charg by	HKe:
charg courant	4CTa
charg for	6OPV
charg for the	Ia=D
charg in	W4aE
charg in full	]4^<
charg on	Ma8H
charg on #	hJC:
charg revers	AQd7
charg the	cMF>
charg to	~3/"
charg to mastercard	aKL?
charg to your	aJC?
charg ¤	bC.S
charg ¤ #	bC.S
charge	7a;d
charge #	?3_Q
charge # night	?;ZJ
charge # ¤	5No5
charge :	9AKa
charge : #	5NOa
charge : ¤	4A9l
charge _ #	J9Ed
charge _ :	5cHJ
charge _ as	BXT<
charge _ been	If8>
charge _ card	]FW@
charge _ de	XK=U
charge _ has	Kd<B
charge _ hw	JBCe
charge _ l'assurance	4Jm5
charge _ la	L>d>
charge _ le	kG:8
charge _ night	?;ZJ
charge _ not	H?h;
charge _ par	>Kp-
charge _ patient	a=O,
charge _ stand	JCf:
charge _ the	=fA>
charge _ time	Cd;E
charge _ totalité	dF<F
charge _ votre	cH,]
charge _ wk	FZW>
charge _ zero	9<i8
charge _ ¤	T64k
charge account	G@Ea
charge and	KDb?
charge cpas	TEY0
charge de	eDO)
charge de la	aFU,
charge du patient	>Kp0
charge en	dF<F
charge en totalité	dF<F
charge for	1UGa
charge for the	>aDG
charge has	IbC<
charge has been	If8>
charge is	9d9M
charge is ¤	?BDe
charge my	FFj1
charge notice has	LaAD
charge notice hw	JBCe
charge notice wk	FZW>
charge of	KDBa
charge of #	HM@a
charge par	G=WQ
charge par l'assurance	4Jm5
charge par la	@BaV
charge par le	kG:8
charge par votre	cH-[
charge refusée	AIBa
charge still	JCf:
charge still stand	JCf:
charge the	THa7
charge the card	UI^9
charge this	Cd;E
charge this time	Cd;E
charge to	cM;>
charge waiv	BXT<
charge waiv as	BXT<
charge was	B^T8
charge your	aJHK
charge zero	mK74
charge zero ¤	mK74
charge ¤	41]]
charge ¤ #	I7Ga
charge à	hI::
charge à #	hI::
chargeback	BJa:
charity	<Th/
charity _ approv	Cd:@
charity care	<Th/
charity care approv	Cd:@
chat	AD=c
che	TF1i
che _ a	9IFa
che _ con	cHL9
che _ firmato	_N@N
che _ ha	YAX<
che _ è	ED8g
che ci	aH>G
che finisce	aNGA
che finisce con	aNGA
che ha	bG;K
che ha firmato	_N@N
che la	R@F[
che le	cMD@
che non	FDBa
che resta	4EVX
che resta a	9IFa
che termina	aHP?
che termina con	aHP?
check	M7SZ
check # on	fOM<
check _ #	R>AX
check _ agreement	YLT@
check _ is	CIBb
check _ on	nI;4
check _ the	9<[T
check _ to	8ITZ
check account	aLV9
check for	?Df;
check is	?>bH
check need	eC=9
check off	YLT@
check off agreement	YLT@
check or	6F]N
check out	@WDX
check payable	BK>b
check payable to	BK>b
check to	<AWY
check up	ZD9U
check up on	aIB@
checkout	eAT9
cheer	T:@a
chemical	CGLa
chemin	>BAe
chequ	L,cN
chequ to	BF@e
cheque	-/|B
cheque _ bank	XOR<
cheque _ debit	;NfA
cheque _ it	QCc:
cheque _ the	?JYM
cheque or	>IHa
cheque to	6<aN
cheque with	AKaD
cher	G;Ib
cher _ randonneur	TD[5
cher amis	R>Y@
cher amis randonneur	TD[5
cher parent	<D;j
chez	4>:n
chez _ buraliste	@KDa
chez un	?KBa
chez un buraliste	@KDa
chf #	3M]R
chf # #	>A[L
chf :	@E?h
chf : #	@E?h
chf _ #	9?Q]
chf zero	tD,?
chi	74Jp
chi _ l'addebito	>Im0
chi _ la	<IQY
chi ha	(CiP
chi ha l'addebito	@Kf<
chi ha la	?Ki;
chi non	JH2l
chi paga	2HXc
chi è	7EVa
chiamate	;@Dj
chiami	FEj5
chiami il	FDj3
chieda	?Fk8
chieda _ rimborso	DJaA
chieda il	DJaA
chieda il rimborso	DJaA
chiede	8?XY
chiede _ rimborso	BNaD
chiede il	>JTU
chiede il rimborso	BNaD
chiedere	;?MX
chiediamo	d_4;
chiedo	?gB6
chiedo niente	?gB6
chien	=NA]
child	5BGg
child's	:aAR
childcare	VAY>
childcare voucher	WDZ;
chipguthaben	a@f+
chiropody	@@9i
chitarra	V2CZ
chiusa	@u5(
chiuso	9X0c
chiuso il	F?Da
chiusura	A>fE
chiusura _ pagare	MJa@
chiusura da	MJa@
chiusura da pagare	MJa@
choir	B?De
choisissez	CHe@
choos	?>De
choose	?L]I
chose	?HTZ
christma	<C@h
church	DGBb
chèqu	[=:W
chèque	S6cB
chèque _ #	aBg+
chèque _ déduit	h><<
chèque _ en	>LAb
chèque _ est	8Kj=
chèque _ l'ordre	4BFd
chèque _ la	FAaC
chèque _ mars	VHZ7
chèque _ par	IJf9
chèque _ tip	<Ii4
chèque _ virement	?KEb
chèque de	NBo)
chèque de #	>Hr-
chèque de mars	VHZ7
chèque ou	5GMa
chèque ou tip	<Ii4
chèque ou virement	?KEb
chèque prélèvement	AMd@
chèque retourné	EEj1
chèque à	BBBe
chèque à l'ordre	4BFd
chèque énergie	]=U,
chèque énergie déduit	h><<
ci	=SMX
ci _ ancora	FJc<
ci _ la	]6NI
ci _ à	IEaF
ci dessou	B2^O
ci dessu	II>b
ci deve	BZ?W
ci est	IDaE
ci est à	IDaE
ci joint	@>dK
ci pensa	iE=9
ci pensa la	iE=9
ci risulta	69_S
ciao	L9>c
ciclo	EH>b
cierra	2>Co
cierra _ #	>DLc
cierra el	>DLc
cierra el #	>DLc
cierre	6@?i
cinco	<@Ja
cinco años	@ASW
cinq	6;K_
cinq ans	:=OY
cinque	L8bA
cinque anni	=7bD
circulación	CFAb
circular	C;Ad
cirugía	CJIa
cita	A9bN
cita _ sin	MCh7
cita anulada	LH_?
cita cancelada	MDe=
citation	2h5:
city	Y87_
city of	9@Dh
civic	@J=g
civile	B=Dc
cjib	?6bR
cl	BKNa
clabe	@B@i
clabe #	@BIe
claim	P8g@
claim #	;B@h
claim :	cM:V
claim _ #	T?SJ
claim _ back	@Kf:
claim _ been	@@YW
claim _ full	a@8G
claim _ medicare	@ISV
claim _ pay	IOd=
claim from medicare	@ISV
claim has	>@cN
claim has been	@@YW
claim in	a@8G
claim in full	a@8G
claim it	@Kf:
claim it back	@Kf:
claim please	IOd=
claim please pay	IOd=
claim the	@Le>
claim was	Wc;?
claim wc	YGQ=
claim wc #	YGQ=
claim your	FNa?
claimant	?IBd
clas	(XKX
clas _ all	=g?8
clas de	A^=J
clas n	=g?8
clas n all	=g?8
clase	Z8[>
class	Q<Dd
class _ #	AKMa
class vert	^FH:
classe	7;4u
classé	Gg?7
classé _ suite	Gg?7
classé sans	Gg?7
classé sans suite	Gg?7
classée	Ff>9
classée _ suite	Ff>9
classée sans	Ff>9
classée sans suite	Ff>9
clause	DJEa
clean	K4Cc
clean #	>JIc
clean _ #	DFAc
clear _ by	BDGb
clear _ the	cH7G
clear by	FcC=
clear the	GDBa
clear this	=MOa
clear this by	BEIa
clearance	IFBa
clerk	9?=l
clerk _ the	>DBc
cliché	JG?a
cliché _ être	JG?a
cliché peut	JG?a
cliché peut être	JG?a
client	23^a
client #	ACCh
client _ #	CGHc
client _ :	GLa?
client con	FGbB
cliente	?Al>
cliente #	@CHf
cliente :	0_4d
cliente : #	5g>@
cliente _ #	2f>D
cliente no	;Pa-
cliente non	^AM8
clienti	18[a
clinic	Y4:X
clinique	L>@c
cliënt	@?Ad
cliënte	=><i
clock	DKEa
clos	1_QI
clos #	<=Hm
clos # #	DDIc
clos _ #	7:En
clos _ account	Ch@6
clos at	KcG<
clos balance	B^?E
clos date	FGEa
clos february	EHMa
clos february #	EHMa
clos the	CaBD
close	8@Gj
close of	ILFa
club	H=8m
club member	WLT:
clínica	U:4i
clínica dental	BCHa
clínica santa	=J?e
clôturé	=Ee;
cm	=EJf
cn	FbW.
cn #	FbW.
cn # appli	J@aH
cn _ appli	J@aH
cnd	MH^?
cnd #	MH^?
cnesst	c6O/
co	768q
coach	D:<m
cobertura	[0YB
cobra	ZcJ.
cobra el	ACfC
cobra igual	FAc:
cobrado	~-+"
cobrado #	dFT:
cobrado _ banco	aEC@
cobrado _ tarjeta	fK=B
cobrado en	k@+=
cobrado nada	@QW?
cobrado por	j;8>
cobrado por banco	aEC@
cobramo	s:4,
cobramo _ su	i?:2
cobramo por	hB:8
cobranza	:A5n
cobrar	:Y]7
cobrar esta	Cb=J
cobrar la	?<h<
cobraremo	mB/L
cobraremo el	YG=U
cobrarle	?aL4
cobrará	ia9-
cobrará _ la	aKBA
cobrará en	aKBA
cobrará en la	aKBA
cobrará nada	FfG7
cobrará por	cE@D
cobro	RkW%
cobro #	];7N
cobro # #	fDB<
cobro :	O5b1
cobro _ #	Bq0/
cobro _ automático	^EO8
cobro _ de	WE>T
cobro _ el	B7U]
cobro _ su	hA5I
cobro automático	fHA=
cobro de	@e7L
cobro en	bNF?
cobro no	79aY
cobro por	q/:+
cobro por su	cMA?
cochera	?6Yc
cod	>>@f
code	7@Ji
code #	9PUU
code # #	@DXT
code _ #	>AVX
code _ the	XG>W
code so	ZL_9
codice	CM>b
codice _ #	<AHj
codice avviso	>=Ef
codice cliente	<@6k
coefficient	7@?o
coeficiente	FEEc
col	?8Bh
colaboradora	=4_O
colaboradora con	HL<d
cold	DBCd
colectivo	]JR8
colegiatura	T8TJ
colegiatura _ cubre	_H6R
colegio	Q@7a
coli	<?TW
colin	DAEa
colle	;><h
collect	s8]"
collect #	LF@Y
collect # #	=ICh
collect :	UCV(
collect _ #	gC4E
collect _ amount	ANdA
collect _ direct	VJS;
collect _ from	UK_;
collect _ on	^D;K
collect _ payment	=OaR
collect _ your	SGa4
collect by	kE6:
collect by direct	hL8E
collect from	a>N=
collect from your	?JaA
collect on	ZLZ9
collect on #	dOB=
collect this	ZJb1
collect through	ZDa1
collect through your	ZN[<
collect your	BKc9
collect your direct	>Le;
collect ¤	lF<>
collect ¤ #	lF<>
collectif	]B>K
collection	[1QI
collection #	>@cB
collection # #	D@e9
collection _ #	Z=a6
collection date	fF4>
collection date #	bF<A
collection order	=F8g
collector	CABe
collegato	hI:;
college	:69o
collegegeld	I6aN
colli	?3;k
color	JMc=
colour	cEV8
combustible	P9Cd
come	f<5Q
come _ la	<a?N
come _ of	pFA2
come _ on	;KMg
come _ solito	aGB@
come _ the	YE@T
come _ to	aK@K
come _ you	@J^J
come _ your	^B:I
come _ ¤	@I;k
come al	aGB@
come al solito	aGB@
come back	FCCd
come da	UH=]
come in	>EDf
come off	_<4P
come off your	^B:I
come out	pD>2
come out of	pFA2
come out on	<LMe
come sempre	iGB7
come to	5DOe
come to ¤	@I;k
comedor	U0MT
comedor _ octubre	[IR>
comedor de	b?W0
comedor de octubre	[IR>
comercializadora	AAAb
comercializadora de	AAAb
coming	F<8g
comision	9@_J
comisión	UOV@
comisión _ mantenimiento	cEA=
comisión de	bB@E
comisión de mantenimiento	cEA=
comitato	WBZ4
comitato genitori	WBZ4
comité	B@Bb
commande	<g>O
commande _ avant	Jb?@
commande annulée	Jb?@
commande annulée avant	Jb?@
commande et	AZT=
comme	}G/7
comme _ au	aMH?
comme _ et	Ia>X
comme _ ne	eID>
comme _ à	eI=?
comme convenu	_I<O
comme convenu au	aMH?
comme d'habitude	sD;,
comment	=JWU
commercial	6fY2
commercial :	@g8?
commercialista	D>Fa
commission	@^<O
commissione	(T]K
commissione per	BFb>
commissioni	IJd;
committee	2S^H
committee has	C^?O
communale	@=;h
commune _ le	9Eh;
commune de	97<n
communication	/?Lq
communication _ #	;HGi
communication structurée	>E]W
community	=@Ce
como _ los	bL@D
como _ no	KaAE
como _ tarde	?DCc
como garantía	@B8h
como justificante	E>e=
como muy	?DCc
como muy tarde	?DCc
como siempre	qC98
como todo	bL@D
como todo los	bL@D
compagnia	h=H0
compagnia _ tutela	UDY;
compagnia di	UDY;
compagnia di tutela	UDY;
compani	IIe<
company	s<?8
company _ pays	ZIT@
company account	dLE;
company directly	aD?D
company to	p;D,
compare	KK<e
compañía	g;K8
compañía _ seguro	[G:U
compañía de	S@JR
compañía de seguro	[G:U
compensación	h?P3
compensada	g@:<
compensado	v7;+
compensado _ el	gB=C
compensado _ su	eJ;G
compensado con	{>*/
compensado con el	gB=C
compensado con su	eJ;G
compensar	?8m1
compensata	hDA;
compensata con	hDA;
compensation	f5O<
compensato	{41+
compensato _ credito	Y>QA
compensato _ il	fF5E
compensato _ la	cED;
compensato con	}5',
compensato con il	fF5E
compensato con la	cED;
compensazione	J>a:
compensazione _ il	eB5M
compensazione con	aBT4
compenso	XaC5
compensé	n;>4
compensé _ votre	k?A7
compensé avec	n;>4
compensé avec votre	k?A7
compensée	f?B8
compensée _ vos	c?D=
compensée avec	f?B8
compensée avec vos	c?D=
compilare	?GdA
compilare e	@IbC
complaint	<DVW
complementare	ACi;
complementaria	LCi7
completa	cC>E
completado	??h6
complete	=@gB
complete the	HKd>
completion	LCi8
completo	3=Ne
compliance	DFEa
complément	JCf5
complément _ #	FIg4
compléter	EJbD
compléter _ à	FKaD
compléter et	FKaD
compléter et à	FKaD
componenti	FCGa
comporta	>Cn8
comporta una	HLaB
composition	?E@d
compra	U=SM
comprador	>CN[
comprendre	>W8Z
comprensivo	DCFa
compresa	_<1O
compreso	^6LH
compreso _ bolletta	WCY8
compreso nel	cE6M
compreso nella	TJW=
compression	?EDf
compri dans	KKe9
comprise	gE0W
comprise dans	hL8;
comprobante	5[VG
compromiso	E]:X
compt	<c.L
comptabilité	9k@6
comptable	E]<T
comptant	b?EB
compte :	^D3]
compte : #	bG9P
compte _ #	cB=M
compte _ ce	GVT?
compte _ créditeur	TY=?
compte _ de	eA;E
compte _ débité	^?N;
compte _ la	PXQ6
compte _ le	cFJ;
compte _ notre	aZ@:
compte _ pour	=fC8
compte _ prélèvement	>?f6
compte _ taxe	Z<:Z
compte clôturé	=Ee;
compte de ce	GVT?
compte de la	DYR;
compte de taxe	Z<:Z
compte des	dHAI
compte débité	jB:7
compte est	H2e1
compte fr	UH[;
compte fr #	UH[;
compte le	lI6G
compte le #	lI6G
compte par	eL?D
compte postal	YFW7
compte rien	LeA8
compte rien pour	=fC8
compte à	EEd;
compte étant	YZ:7
compte étant débité	e?>=
compter	ACRa
compter _ la	9IXa
compter de	8Ga[
compter de la	9IXa
compter du	UI?Z
compteur	6^CQ
comptoir	G=B_
compulsory	9A;h
comunale	SI>[
comune _ metà	<Jd?
comune _ vicenza	ZFW8
comune copre	>Ic?
comune di	Q2@f
comune di vicenza	ZFW8
comuni	IHAa
comunica	@J]K
comunica la	@J^H
comunicada	KBh7
comunicazione	Ca<R
comunichi	FG@a
comunidad	LD<e
comunidad _ de	Bc=L
comunidad _ propietario	a?8O
comunidad _ regant	G@D_
comunidad de	^:4a
comunidad de propietario	a?8O
comunidad de regant	G@D_
comunque	&.~-
común	S;OQ
con	d?ME
con #	f:>G
con # días	GM;e
con _ !	=HH_
con _ #	g4CI
con _ :	.6Pc
con _ a	eBG+
con _ al	nH<7
con _ bancaria	9Kk7
con _ bollettino	+@eT
con _ che	]G<Z
con _ cupón	>LbH
con _ código	DE4j
con _ de	Q9HY
con _ del	Q^D>
con _ deposito	fH6F
con _ depósito	dI><
con _ devolución	cB?>
con _ di	@eJK
con _ diretto	;LeI
con _ documento	<>_W
con _ domiciliado	<MdF
con _ domiciliazione	+LtG
con _ día	JFc<
con _ días	DK5k
con _ e	JOa?
con _ en	9=Ra
con _ factura	9@Fa
con _ fattura	[AL?
con _ il	ZG[;
con _ ingiuntivo	JKe:
con _ io	;LaK
con _ n	gf0)
con _ o	8Ly'
con _ pago	cK8Q
con _ por	FLd9
con _ que	eF:G
con _ saldo	mC5A
con _ spese	_?AK
con _ sul	OH[<
con _ suo	iD7>
con _ terminada	fN;I
con addebito	HCc/
con addebito automatico	aM@K
con addebito diretto	>LbI
con addebito in	bIC;
con addebito sul	OH[<
con bancomat	bHCA
con bancomat al	bKEA
con bollettino	1Gl<
con bonifico	F?o1
con bonifico del	aGQ5
con cargo	ZFR/
con cargo a	ZFR/
con carta	G9k.
con carta #	]N?I
con carta di	K6a<
con cheque	_GH?
con decreto	JKe:
con decreto ingiuntivo	JKe:
con domiciliación	9Kk7
con domiciliación bancaria	9Kk7
con domiciliazione	LHb3
con el	RZ3_
con el código	EF5i
con el depósito	dI><
con el saldo	dB?E
con este	2<aa
con este cupón	>LbH
con este documento	<>_W
con f	5>fH
con f #	5>fH
con fecha	a=6P
con fecha #	a=6P
con i	VA=Q
con il	X=PL
con il bollettino	+@eT
con il deposito	fH6F
con il suo	iD7>
con l'addebito	GHc5
con l'addebito in	<Ij;
con l'app	8E[T
con l'app io	;LaK
con la	jNC7
con la cuota	NLa8
con la domiciliazione	+LtG
con la fattura	[AL?
con la que	cN>G
con lectura	@<k6
con lo	RA_;
con meno	;>o2
con meno de	FEc>
con nota	[j&1
con nota di	Dt(9
con recibo	=McF
con recibo domiciliado	=McF
con reducción	89@h
con su	[:?W
con su factura	=@>c
con su saldo	eJ;G
con tarjeta #	cKC@
con tarjeta en	?DI^
con tarjeta o	ILt-
con tarjeta por	FLd9
con tarjeta terminada	fN;I
con un	;=bH
con un día	JFc<
concept	5t7,
concepto	7;Al
concepto :	BGCf
concepto de	II@_
concert	=BBd
concession	4;6n
condicion	?=<g
condition	58]Q
condition de	F?g:
condition général	>CDc
condition of	DHEa
condizioni	J<;f
condizioni economiche	@@Je
condominiali	R>4a
condominio	S5<a
condominio le	DBEb
condominio non	>Hg>
condominio via	>IJd
condominium	?BFe
condomino	CF<a
condonación	?8m3
condonación de	E<d<
condonada	8o8/
condonada por	Ad?=
condonado	"~C"
condonado _ deuda	DbD;
condonado el	9m38
condonado la	?^M:
condonan	IKc=
condonan los	IKc=
condono	+ao"
conducteur	EIAb
conductor	a:OE
conductor _ #	EM>c
conductor _ paga	iC6@
conductor adicional	@D=d
confermata	B+s2
conforme	<.Vc
conformément	;GL_
conformément au	@I<c
conguaglio _ suo	TEW9
conguaglio spese	B^c0
congé	:D>l
conoscenza	oB+?
consegna	:=aP
conseiller	?B8h
consejería	c5N1
consejería _ la	SEW<
consejería abona	YGR<
conservancy	=EEd
conservancy charg	=EEd
conservare	-QSX
conservare _ cura	=Hf:
conservare a	=Hf:
conservare a cura	=Hf:
conservare per	::aT
conservatoire	a<=M
conservatory	ED=e
conserve	')bZ
conserve _ factura	8:M^
conserve _ parte	@3r.
conserve esta	5-]Y
conserve esta factura	8:M^
conserve su	9FXW
conserver	4Vi(
conserver _ pas	Ah9B
conserver ne	Ah5C
conserver ne pas	Ah9B
conserver par	E@_E
conservez	7=L]
conservi	?9j8
considerare	E][0
considerarsi	HaAA
considerarsi _ emessa	HaAA
considerarsi non	HaAA
considerarsi non emessa	HaAA
considérez	F8UR
consignation	aAK9
consommation	.5:v
consorcio	;;Fd
consorzio	DE>b
consorzio _ bonifica	DE>b
consorzio di	DE>b
consorzio di bonifica	DE>b
consta	+:tC
constat	6]^2
constat d'infraction	6]^2
constituye	Fj95
consular	EFDa
consular section	EFEa
consulta	F]]-
consultation	63[]
consumati	;DaP
consumato	=GbD
consumatore	IIaA
consumer	=ACd
consumi	>4_Q
consumi stimati	:6k6
consumido	@=UU
consumo	O=@c
consumo #	@HK_
consumo _ :	F<cL
consumo de	a:5a
consumption	;FBi
contabile	HE>b
contabilidad	An44
contabilità	?o/3
contable	9s<,
contact	?DaN
contact the	IJb@
contactles	_?g3
contado	_;W0
contador	;c1_
container	C@:h
contant	r?H#
contant _ bedankt	aJ@@
contant _ kan	CKd;
contant betalen	CKd;
contant betalen kan	CKd;
contant ontvangen	nD@)
contant voldaan	mF=3
contanti	a9ML
contanti grazie	fH<:
contatore	@@9g
conteggio	?D?c
content	:CGj
contest	KEAa
contestation	4Qp+
contestation _ acceptée	Ef4A
contestation est	@^U7
contestation est acceptée	Ef4A
contestato	6Hi9
contester	DB;d
contestuale	bG@?
contestuale _ contanti	bG@?
contestuale in	bG@?
contestuale in contanti	bG@?
conti	:T>U
continu	Da<O
continue _ pay	DLf=
continue to	DLf=
continue to pay	DLf=
continuou	aAAF
conto	bSR1
conto :	^B/V
conto _ #	oB/D
conto _ :	YJ6S
conto _ addebito	>?e=
conto _ dalla	BOaI
conto _ deve	@LdF
conto _ di	XJT=
conto _ il	SC;X
conto _ la	@Cp0
conto _ non	0FNe
conto _ scadenza	bL??
conto _ è	BJaD
conto canoni	KIb=
conto che	WB^:
conto come	cID=
conto corrente	NCc+
conto corrente il	bKF>
conto del	0DEi
conto della	@?L_
conto e	:L^M
conto estinto	;>g>
conto estinto addebito	>?e=
conto iban	@HbC
conto il	iFI4
conto il #	mG<5
conto it	cJG>
conto it #	cJG>
conto la	:McP
conto non	:Fq/
conto non deve	@LdF
conto non è	BJaD
conto partirà	BOaI
conto partirà dalla	BOaI
conto risparmia	AIe<
conto si	FAk7
conto va	<Jf>
conto è	WaA<
contra	r.?6
contra _ acto	JK@a
contra este	JK@a
contra este acto	JK@a
contra la	A@YQ
contra reembolso	_<L6
contract	K2N_
contract #	DHBa
contract :	IFbA
contract _ #	=<^N
contract _ betaalt	]CN3
contract bestuurder	]CN3
contract bestuurder betaalt	]CN3
contract cancell	JAe:
contract cancell #	JAe:
contractor	?F>d
contractual	IGi7
contraente	:?Bi
contrario	g9/S
contrassegno	a7^2
contrassegno _ dal	g@7;
contrat	GdCK
contrat #	?CHd
contrat # #	?CHd
contrat _ #	a49L
contrat _ le	I<aO
contrat _ n	[>BL
contrat _ résilié	D:^L
contrat de	8EJf
contrat est	@^EI
contrat résilié	IeR5
contrat résilié le	K>bE
contrat sera	D=VR
contrat sera résilié	D=[N
contrato	55Ej
contrato _ #	AHCd
contrato de	ED?a
contrato se	GF=a
contratto	2KLa
contratto _ #	B=Ad
contratto _ attivato	FaBA
contratto _ il	ELd>
contratto mai	FaBA
contratto mai attivato	FaBA
contravention	=a=V
contravention est	Bk:3
contre	S^?@
contre #	aEAA
contre _ le	=dA>
contre passée	=dA>
contre passée le	=dA>
contribucion	[KO<
contribuente	;>[Y
contribuente :	EDCa
contributie	aMG>
contributie #	PA?X
contributie _ #	>[Y;
contributie _ ons	_F?I
contributie _ we	TEY8
contributie bieden	YFR<
contributie bieden we	YFR<
contributie van	A]5[
contribution	U.;b
contributo	9,c[
contributo di	;IHc
contribuyente	98]Q
controle	;1[W
controllo	W6=R
controparte	n1F0
contrôle	>9Gl
convenience	HJe;
conveniencia	9IOa
convenio	<M^J
convenu	[B7W
convenu au	ZD?R
convenzionato	eB:C
convenzione	Y5d,
convenzione _ salda	bI@?
convenzione diretta	gD::
convenzione diretta salda	bI@?
conversion	?>Ji
cool _ period	FYX<
cool off	FYX<
cool off period	FYX<
coolabah	A@?d
cooperativa	A@@c
cop	LF[=
cop #	LF[=
cop # #	GG^>
cop _ #	GG^>
copago	I,w,
copago _ #	O9h3
copago a	=G:g
copago del	=?l3
copago ¤	T@a9
copago ¤ #	T@a9
copay	;4l8
coperta	s7A)
coperta dal	mC55
coperto	eBG3
copi	7Dt/
copi of	BJb@
copia	7aa5
copia _ archivio	Ei3=
copia _ archivo	Hc<A
copia _ cortesia	D7SX
copia _ el	;[R9
copia _ factura	H7l<
copia _ fattura	BAk0
copia _ il	1[T0
copia _ la	4Z>_
copia _ su	Ih2D
copia conforme	E;N_
copia de	C1w0
copia de factura	H7l<
copia de la	FEaD
copia del	;FaL
copia della	?@RV
copia della fattura	CDk3
copia di	D4ZT
copia di cortesia	D7SX
copia fattura	D>dA
copia para	6t:2
copia para archivo	Hc<A
copia para el	;[R9
copia para su	Ih2D
copia per	*qD3
copia per archivio	Ei3=
copia per il	1[T0
copia per la	<@Cc
copie	9_m%
copie _ au	>aH;
copie _ notre	C:h:
copie _ vos	@_U5
copie _ à	JJc<
copie de	;3kE
copie de notre	C:h:
copie envoyée	JJc<
copie envoyée à	JJc<
copie pour	Rh/<
copie pour vos	Gb=?
copre	d0[*
copre _ #	8Im2
copre i	CKbC
copre il	6Fm4
copre il #	BKc<
copropriétair	EH>c
copropriété	>BKb
copy	@sW(
copy _ as	FFj4
copy _ not	?bEC
copy _ our	KGaA
copy _ payment	EDe:
copy bill	GKf9
copy bill as	GKf9
copy do	?bEC
copy do not	?bEC
copy invoice	A4YP
copy invoice payment	EDe:
copy of	B:o5
copy of our	KGaA
copy of the	JKaB
cordiali	<AFe
cordiali saluti	>BGc
core	R=LX
cork	B>De
corn	;KMg
corner	>AEg
corona	;?:j
corp	DEGa
corporate	A@UZ
corporation	@DHf
corre	(WhG
corre _ cuenta	>Kh<
corre _ su	/FpA
corre de	/Er=
corre de su	/FnC
corre por	>KaO
corre por cuenta	@Md?
correct	6Kn%
correct invoice	7Am,
correctie	:>o2
correction	BFMc
corrente	NCc+
corrente _ #	cJA@
corrente il	bKF>
corrente il #	bKF>
correo	=6aH
corresponde	;e8I
corriente el	aN@H
corriere	a9a-
corrispettivo	[Ab(
corrisposto	SA?Y
corsa	^BJ?
corso	aK/L
corso _ nuoto	We?7
corso di	Y^7D
corso di nuoto	We?7
corte	E9RX
corte _ #	COJa
corte _ suministro	HHc@
corte de suministro	HHc@
cortesia	D7SX
cortesia _ #	KB?a
cortesia _ di	J?b?
cortesia _ fattura	GFbB
cortesia della	GFbB
cortesia della fattura	GFbB
cortesia priva	J?b?
cortesia priva di	J?b?
cosa	6:Ih
cost	P+J^
cost _ be	c<H?
cost _ this	UJX<
cost _ ¤	^E9J
cost of	X@VE
cost of this	UJX<
cost ¤	.DHk
cost ¤ #	.DHk
costa	P=7_
coste	aYM.
costi _ disattivazione	GHaE
costi di disattivazione	GHaE
costituisce	Ig><
costituisce fattura	LbBA
costo	i*[5
costo _ gestione	J>e?
costo di	J>e?
costo di gestione	J>e?
costume	D@;h
così	La4H
cotisation	>aBO
cotisation #	I0TZ
cotisation # ¤	[Cb7
cotisation _ #	A<Qa
cotisation _ :	DB>e
cotisation _ plus	:GeE
cotisation _ prélevée	aHA?
cotisation _ sur	fE:@
cotisation _ un	@^AV
cotisation _ ¤	[Cb7
cotisation annuelle	6>Ta
cotisation est	XHZ9
cotisation est prélevée	bKAC
cotisation n'est	:GeE
cotisation n'est plus	:GeE
cotisation précomptée	fE:@
cotisation précomptée sur	fE:@
cottag	DFFa
cottage	@=Ai
coulance	9q12
coulance _ in	Ac?C
coulance niet	Ac?C
coulance niet in	Ac?C
could	5EiH
could _ be	9Gf>
could _ drop	DLd<
could _ transfer	HHcA
could not	8Fk9
could not be	9Gg=
could you drop	DLd<
could you transfer	HHcA
couldn't	6CSZ
couldn't _ the	>Lf=
couldn't _ your	HJAa
couldn't charge	;HTR
couldn't charge the	>Lf=
couleur	]<OA
council _ #	9c@C
council _ :	?]?L
council _ the	^G<O
council meet	UJX<
council on	>eC>
council on #	>eC>
council pays	TJe/
council tax	=GP[
council tax #	FBJc
council tax :	?]?L
count	@]=Z
county	U-EY
county _ service	aEV3
county council	]@>I
county music	aEV3
county music service	aEV3
county tax	FFFb
county treasurer	AAAh
coupe	^>P;
coupe la	7FbL
coupon	<A:k
coupon à	<LKa
cour	>ANa
cour _ #	?F>i
cour _ :	C<d?
cour _ de	f@6B
cour _ la	>@d@
cour _ à	@Hk4
cour annulé	K?f9
cour d'année	@;]I
cour d'année :	C<d?
courant	F6He
couronne	<@@j
courrier	<PZH
course	9OGa
course _ week	JNa>
course _ ¤	CFAc
course after	JNa>
course after week	JNa>
course fee	CB>f
court	>RC^
court _ #	2hGA
court at	?F@f
court book	F=cA
court may	>KVP
courtesy	BiE7
couvert	W6KN
couvert que	7Fi;
couverture	BCCa
couvre	j3E4
couvre _ la	ZDT;
couvre _ totalité	cF;H
couvre la	cF;H
couvre la totalité	cF;H
cove	FCHa
cover	]7XF
cover _ #	FLbE
cover _ bill	aCEC
cover _ invoice	b@AA
cover _ you	@I[J
cover _ your	UHc5
cover by	_CZ7
cover by the	aJR?
cover by your	XIc1
cover has	FMaA
cover the	DJj6
cover this	i6AF
cover this bill	aCEC
cover this invoice	b@AA
cover ¤	HNd<
cover ¤ #	HNd<
coût	@<M[
cpam	dCI8
cpam _ rhône	dCI8
cpam du	dCI8
cpam du rhône	dCI8
cpas	k/N0
cpas de	gB::
cpas n'intervient	>?g9
cr	*<aZ
crack	DCBa
cream	DCEc
credit #	@O<W
credit :	8fM<
credit : ¤	;l,J
credit ?	IJh8
credit _ #	51nI
credit _ :	MLa>
credit _ account	aNJ8
credit _ and	KLd=
credit _ cn	?WZ8
credit _ for	JJb)
credit _ full	5n4=
credit _ statement	B9>d
credit _ you	a>T=
credit _ your	N>f1
credit _ zero	A:i>
credit _ ¤	Hi=E
credit agreement	MMaF
credit appli	MLa>
credit appli :	MLa>
credit balance	_@P=
credit by	=Y@W
credit card	N.D^
credit card statement	B9>d
credit in	5n4=
credit in full	5n4=
credit limit	@<:g
credit memo	0r8)
credit note	9|K"
credit note cn	?WZ8
credit of	A<n7
credit of ¤	A<n7
credit on	i8>;
credit on your	aCBG
credit request	L<g9
credit so	e7?F
credit this	EaED
credit to	:Ck;
credit to your	;Dn4
credit union	98:i
credit you	]D:X
credit ¤	>:r5
credit ¤ #	EMg;
credit ¤ zero	A:i>
creditcard	e&l%
creditcard #	d9a/
creditcard # belast	gB3<
creditcard # geweigerd	:Db?
creditcard # verlopen	:Dc@
creditcard _ belast	gB3<
creditcard _ geweigerd	8@g=
creditcard _ op	YET=
creditcard _ u	UES>
creditcard _ verlopen	5Bh>
creditcard die	[@O:
creditcard die u	UES>
creditcard eindigend	YDT<
creditcard eindigend op	YDT<
creditcard is	:?n3
creditcard is geweigerd	EF_@
creditcard is verlopen	BKaE
crediter	6ih%
crediter van	:jW+
creditfactuur	+}1%
crediti	0,i?
creditnota	'{d"
creditnota #	9b]6
creditnota # #	;k'9
creditnota _ #	7kQ4
creditnota _ factuur	Ig;8
creditnota _ het	Eb@B
creditnota _ ¤	G>f;
creditnota bij	Ig;8
creditnota bij factuur	Ig;8
creditnota cn	GGa@
creditnota cn #	GGa@
creditnota voor	Eb@B
creditnota voor het	Eb@B
creditnota's	;4l5
credito	Qif"
credito #	^>R>
credito _ #	"^p"
credito _ :	aICF
credito _ a	@Bm/
credito _ al	E?Na
credito _ bolletta	_@F?
credito _ esaurito	<;dA
credito _ il	Ei:5
credito _ insufficiente	=?fB
credito _ o	;JcD
credito _ restano	C:aF
credito _ storno	L^@J
credito a	La=I
credito a storno	L^@J
credito dell'app	^BJ?
credito della	e=@:
credito della bolletta	_@F?
credito di	8]N=
credito iva	aCEG
credito n	FEbC
credito n #	FEbC
credito non	S>a>
credito per	CGa3
credito prepagato	Y9^=
credito prepagato esaurito	<;dA
credito residuo	XFY:
credito restano	<Ef@
credito stralciato	1r,1
credito telefonico	S=XD
creditor	ZC9Q
creditore	6GX]
creek	?<Ee
crete	@><f
crew	EEGa
cristalli	]:T5
cristalli :	]:T5
croisé	E2Ka
cros	A?De
cross	AAEa
crou	C;g=
crown	3J8n
crown _ #	>CLf
crèche	e+DJ
crèche sont	XHR?
créance	2}5(
créance _ le	Pe@;
créance abandonnée	BiD5
créancier	a?EG
créancier hypothécaire	dFK-
crédit	HgT-
crédit #	Bh>8
crédit # #	FcG@
crédit _ #	EaE@
crédit de	cDD;
créditeur	SXI8
crédito	LaM9
crédito #	:Z=Q
crédito # #	:Z=Q
crédito _ #	aY+H
crédito _ :	jE49
crédito _ aplicada	I>aF
crédito _ el	Eg9C
crédito aplicada	G9dI
crédito parcial	I>aF
crédito parcial aplicada	I>aF
crédito por	<XX9
crédito por el	Eg9C
créditée	5k46
cse	gEI3
ct	RD=a
cta	U;4]
cta _ #	dG7D
cualquier	07Rc
cualquier cajero	IMAa
cualquier oficina	HMbD
cuando	67mE
cuando _ la	MF]>
cuando presente	9GgA
cuando pueda	IDf5
cuanto	@Gd<
cuanto recibamo	@Gd<
cuatro	CG:f
cuatro años	CG<d
cubierta	:?h>
cubierta _ la	=?f?
cubierta por	=?f?
cubierta por la	=?f?
cubierto	a8IF
cubierto _ #	Y=HM
cubierto _ la	aBHA
cubierto al	_?L=
cubierto al #	_?L=
cubre	P)fA
cubre #	7El7
cubre # ¤	7El7
cubre _ #	9I]P
cubre _ el	hM==
cubre _ factura	bJ>K
cubre _ importe	fB<@
cubre _ una	ABi=
cubre _ ¤	7El7
cubre el	a9HC
cubre el importe	fB<@
cubre esta	e6Q3
cubre este	?Ef;
cubre hasta	YM]=
cubre la	5>bN
cubre su	KF6^
cubren	IJb;
cubrir	>Ad@
cuenta	b<OF
cuenta # #	<DDf
cuenta # :	XIW/
cuenta :	M7SP
cuenta : #	XH2]
cuenta _ #	g@@E
cuenta _ a	k@?3
cuenta _ aviso	GAl1
cuenta _ club	FJa@
cuenta _ con	?@cL
cuenta _ en	eMAA
cuenta _ factura	C_N<
cuenta _ no	>Uf(
cuenta _ partir	eN;H
cuenta _ su	=8m4
cuenta _ usted	ANf9
cuenta a	eN;H
cuenta a partir	eN;H
cuenta bancaria	bN?C
cuenta cancelada	>1Ta
cuenta cancelada no	NAf:
cuenta corriente	[L=S
cuenta corriente el	aN@H
cuenta de	H8Ja
cuenta de los	aMBB
cuenta del	X?i,
cuenta del club	FJa@
cuenta el	cBO9
cuenta el #	aGP-
cuenta es	YG:R
cuenta es #	YG:R
cuenta esta	HY<]
cuenta este	EAl2
cuenta este aviso	GAl1
cuenta habitual	cHA<
cuenta la	a@P=
cuenta que	SH<Y
cuenta se	NLZ@
cuenta ya	H_J:
cuenta ya no	H_J:
cuesta	=?7m
cui	;F_S
cuneo	@LM_
cuneo #	@LM_
cuneo # gennaio	@LM_
cuneo _ gennaio	@LM_
cuota #	V(NP
cuota # #	o@50
cuota # de	[:[=
cuota :	5Q5e
cuota _ #	kB;G
cuota _ de	l7L8
cuota _ diciembre	CEaK
cuota _ el	?K[U
cuota _ en	aAK;
cuota _ este	UWM=
cuota _ la	PAa;
cuota _ no	BAh?
cuota _ se	YZ>A
cuota _ socio	aVA6
cuota de	e@KA
cuota de diciembre	CEaK
cuota de este	UWM=
cuota de socio	dBE:
cuota domiciliada	FKbB
cuota en	6Hm8
cuota fija	O?WN
cuota fija de	bL>F
cuota pendiente	G:Ta
cuota por	<Fh@
cupón	U1WR
cura	Z7OK
current	L4Ec
current account	aJG>
current charg	:GFe
currently	7DXY
currently _ by	>FiC
currently pay	>FiC
currently pay by	>FiC
curso _ paga	JHa;
curso lo	JHa;
curso lo paga	JHa;
cursu	[:QH
custom	6Q:e
customer #	?=Ei
customer :	B?VU
customer _ #	4g6K
customer _ be	=MdD
customer _ direct	;GUU
customer no	a@DL
customer on	=Em1
customer will	=MdD
customer will be	=MdD
cut	T=@X
cut _ remov	F@Ee
cut and	X>@S
cut and remov	F@Ee
cut off	@IAg
cv	ECHc
cylinder	?>Ag
cylindre	=:=k
código	7<SX
código _ barra	?ERU
código de	>DQV
código de barra	?ERU
cómo	@EDc
d	aJ"^
d #	>a8N
d # #	Ee<?
d _ #	>b:K
d d	Yd:8
d d #	Dd:C
d'abord	5EV[
d'abord le	@MaF
d'accè	DC;d
d'achat	SJT9
d'achat déduit	SJT9
d'acqua	dE>@
d'aide	?HWT
d'allocation	<AP^
d'annulation	@4s2
d'annulation :	HBaC
d'annulation : #	HBaC
d'annulation _ #	HBaC
d'année	<:aK
d'année :	C<d?
d'approvisionner	iC?:
d'approvisionner _ compte	iC?:
d'approvisionner votre	iC?:
d'approvisionner votre compte	iC?:
d'aprè	D5]Q
d'assurance	;C8h
d'auteur	YF[;
d'autore	_Ad7
d'avoir	6kA)
d'avril	_GG?
d'eau	Cc?@
d'entrée	EDCb
d'envoi	AHFc
d'escompte	;C3j
d'escompte _ paiement	HD<c
d'escompte pour	HD<c
d'escompte pour paiement	HD<c
d'essai	<pL.
d'habitation	DECb
d'habitude	kC6F
d'honneur	@m?,
d'ici	8B6o
d'ici _ #	8B7n
d'ici au	>JAf
d'ici au #	>JAf
d'ici le	?D<g
d'ici le #	?D<g
d'imposta	S9f4
d'impôt	@Z2[
d'information	Ya@=
d'infraction	6]^2
d'inscription	a[P2
d'office	hBK1
d'office _ le	GHaB
d'un	)HZZ
d'un _ sans	GEaA
d'un _ total	?bCE
d'un _ à	HA6k
d'un avoir	@Lb6
d'un dégrèvement	@_GG
d'un dégrèvement total	@_GG
d'une	>?_J
d'une _ de	JNbA
d'échéance	2KZP
d'être	@IXU
d'œuvre	DDAc
da #	Z?PE
da :	fI?:
da _ #	><Ff
da _ :	4>iD
da _ a	;8aM
da _ al	,Ao7
da _ entro	>BPY
da _ erste	ZDX<
da _ firmato	OHa=
da _ il	n:67
da _ in	:Wa:
da _ la	9@YW
da _ non	F_<Q
da _ per	@;aO
da _ uns	hF8E
da _ zero	kB71
da _ ¤	aAT.
da approvare	8cR6
da approvare in	DaS9
da bollo	HDBa
da compilare	?GdA
da compilare e	@IbC
da conservare	4Ua4
da conservare a	=Hf:
da considerarsi	HaAA
da considerarsi non	HaAA
da der	IFb>
da die	ZDX<
da die erste	ZDX<
da gennaio	?DaC
da inviare	ZNP@
da lei	^AT0
da marzo	GK?a
da ottobre	8Kg=
da pagare	DJe<
da pagare #	7APY
da pagare :	:?t,
da pagare entro	BC>f
da pagare zero	kB71
da pagare ¤	h@C6
da parte	lC5>
da paypal	cH=A
da presentare	CAk3
da restituire	FIbC
da restituire firmato	FIbC
da saldare	/9o:
da sie	hF8E
da sie uns	hF8E
da sola	g<4?
da solo	fH5Q
da solo il	aM?I
da un	<HWU
da versare	2UPV
da versare ¤	8Fo6
da ¤	FHBa
da ¤ #	FHBa
daan	Z>>[
daarna	.<aS
daarna _ bij	AMcB
daarna _ uw	;JNZ
daarom	/8Wa
daarom _ u	<?Qa
daarom niet	:Cg:
daarom ontvangt	=@g9
daarom ontvangt u	=@g9
daarvan	=:3o
daarvoor	=<YS
daarvoor een	C=aN
dach	@ACd
dad	BIf;
dada	Ei:7
dada _ baja	Ei:7
dada de	Ei:7
dada de baja	Ei:7
dado	:VY@
dado _ baja	>YRB
dado de	<YU=
dado de baja	>YRB
dafür	[=,g
dag	B=PX
dag van	?I^I
dagen	BAJc
dagen :	JNAa
dagen _ de	>H]H
dagen _ factuurdatum	aJ@N
dagen _ u	JFb@
dagen na de	JJe;
dagen na factuurdatum	aJ@N
daghospitaal	>DJe
daghospitaal #	>DJe
dagli	aAAF
dagopvang	@E_G
dagteken	9>9r
dagteken :	ALFe
dagteken : #	ALFe
dagteken _ #	?KFf
daher	;On#
daher _ sie	>EcA
daher an	>EcA
daher an sie	>EcA
daher direkt	8Eg@
dahin	A@QW
dahin _ sie	KLl1
dai	c<2Z
dai _ sociali	dA?<
dai servizi	dA?<
dai servizi sociali	dA?<
daily	Q@8]
dal	lK>>
dal #	(>@x
dal # #	CKFb
dal # gennaio	?JAe
dal _ #	CKFb
dal _ :	(FnP
dal _ al	<HSa
dal _ cauzionale	m;2;
dal _ che	bB=G
dal _ conto	i?K4
dal _ credito	gA<G
dal _ da	]W<<
dal _ dei	iFN5
dal _ del	>KaH
dal _ della	UE4e
dal _ di	iKI6
dal _ gennaio	?JAe
dal _ prepagato	eE<A
dal _ spese	aJ<F
dal borsellino	gC>7
dal cliente	QFj7
dal comune	Me0:
dal comune di	^F@Q
dal conto	Z@a6
dal contributo	YCa7
dal corriere	g@7;
dal credito	kA68
dal credito prepagato	eE<A
dal datore	dG>?
dal datore di	dG>?
dal deposito	m;2;
dal deposito cauzionale	m;2;
dal giudice	AaT:
dal giudice di	AaT:
dal mese	=BFb
dal ricevimento della	HL7i
dal suo	sB4<
dal suo conto	lE8=
dal tabaccaio	ANaD
dal tuo	bD@D
dalen	a@=Y
dall'addebito	7Hj4
dall'app	JE?_
dall'area	>Fc?
dall'assicurazione	e>N5
dall'assicurazione _ controparte	fB?9
dall'azienda	Y>^1
dall'inquilino	B@i5
dalla	iLR-
dalla _ #	@k=8
dalla _ bolletta	>IcK
dalla _ carta	XIa;
dalla _ del	bJP@
dalla _ di	?M^K
dalla _ fattura	:@j@
dalla _ il	@M>c
dalla _ n	;oA0
dalla _ pensione	_J@E
dalla _ per	dI:C
dalla _ rata	>Le<
dalla banca	<AO_
dalla bolletta	;cV7
dalla bolletta n	>gC:
dalla caparra	c;>C
dalla carta	qC91
dalla cauzione	j?7;
dalla compagnia	VIQ9
dalla fattura	Am@3
dalla fattura #	DdA>
dalla fattura n	GgI9
dalla n	FaCA
dalla n #	FaCA
dalla pensione	c=P6
dalla polizza	aDU9
dalla prossima	2Go?
dalla prossima bolletta	>IcK
dalla prossima rata	?Lc=
dalla rata	=Lf>
dalla scadenza	>DOV
dalla sua pensione	_J@E
dalla tua	XIa;
dalla tua carta	XIa;
dalle	AG=f
dallo	WiD(
dallo _ da	Lb?G
dallo sdi	GM_;
dallo sdi da	Lb?G
dallo studio	Gn9-
damage	:DWY
damit	Zc8<
damit ist	d;H:
damo	Da9H
dan	-1Tk
dan _ #	=HHb
dan _ de	<BK^
dan _ een	HK:e
dan _ er	GL@a
dan _ het	8GVV
dan _ ik	BF@a
dan _ u	B:^O
dan _ uw	FH:e
dan _ zelf	@G<d
dan blijft	CGd@
dan een	:LI]
dan hoeft	>J_J
dan hoeft u	?Je@
dan in	ELaB
dan is	=Mh?
dan komt	ILAa
dan kunt	H>YQ
dan kunt u	H>YQ
dan niet	@C9g
dan schrijven	FMa=
dan schrijven wij	GN_>
dan voor	XGW>
dan wordt	>KMa
dan wordt het	?MQY
danach	P4=d
danach _ wir	>DZT
danach bei	HHh9
daniel	?ABh
dank	d9S8
dank !	8COc
dank :	0Kn6
dank : #	0Kn6
dank _ #	0Kn6
dank _ ihren	BHFa
dank _ wel	ZKV3
dank für	@GDc
dank für ihren	BHFa
dank u wel	ZKV3
danke	V>MM
danken	;;aL
danken für	<<_H
dankend	Z8f7
dankend _ #	oJG0
dankend _ :	6Hd^
dankend _ bar	vHE'
dankend erhalten	Q9i?
dankend erhalten #	oJG0
dankend erhalten :	6Hd^
dann	9-Za
dann _ sie	OFf9
dann _ wir	:BgJ
dann versäumen	FKaC
dann versäumen sie	FKaC
danno	b=1[
dans _ #	AT?_
dans _ cahier	<FPY
dans _ mensualité	aNK8
dans _ mois	KGc>
dans _ à	b>W6
dans l'attente	@MYQ
dans le	7?UX
dans le cahier	<FPY
dans le mois	KGc>
dans les	?WA[
dans les #	AT?_
dans les délai	G[S:
dans un	LM=a
dans un délai	MM?a
dans vos	_MJ>
dar	;@n:
dar _ baja	>BiA
dar de	>BiA
dar de baja	>BiA
darf	EIc>
dará	HGd;
dará _ a	IGd9
dará lugar	IGd9
dará lugar a	IGd9
das _ #	9><k
das _ bis	@L5l
das _ die	<GWU
das _ entfällt	Ff@7
das _ für	Rb9E
das _ geht	cID<
das _ hat	:Dg;
das _ ist	;j7C
das _ jahr	4A[P
das _ lastschriftverfahren	CGa?
das _ mit	DNi7
das _ nicht	@J;c
das _ rechnet	jG;7
das _ wird	K]T5
das _ wurde	:eQ2
das _ zahlt	;Mg<
das _ übernimmt	WGa;
das _ überweist	^KL=
das bequeme	CGa?
das bequeme lastschriftverfahren	CGa?
das essensgeld	dFFC
das finanzamt	]UF<
das geld	d44P
das geld nicht	CF<c
das jahr	GB@d
das jahr #	IICa
das jobcenter	e5U1
das jobcenter zahlt	;Mg<
das jobcenter überweist	^KL=
das jugendamt	]>QD
das jugendamt übernimmt	YHY>
das kassenzeichen	HL@a
das krankenhau	@EXP
das lastschriftmandat	9Fn3
das original	?4k6
das sepa	GMf2
das startgeld	CbZ2
das verfahren	9aS;
das verwarnungsgeld	BYW@
das war	GZ?O
das wasser	NNd=
dass	13Mh
dass sie	JA2l
dat	I,5s
dat _ #	EMBb
dat _ de	7A]R
dat _ op	cBS=
dat _ zo	^E@H
dat bedrag	@N]N
dat er	cKB=
dat er op	cKB=
dat kan	DL=c
dat u	?8WX
dat u de	=CbE
dat wij	aES<
data	L@Fa
data _ emissione	?DaL
data addebito	dIH=
data addebito #	dIH=
data di	^@^:
data di emissione	?DaL
data scadenza	3LLl
data scadenza #	3LLl
datant	CU]5
datant _ le	CU]5
date	HBKg
date # january	CLOa
date _ :	:EAl
date _ facturation	@MDe
date _ issue	EMMa
date _ jan	<MJd
date _ january	CLOa
date _ payment	FGBb
date _ prélèvement	rL80
date _ service	>B]I
date _ this	HM?e
date d'envoi	AHFc
date d'échéance	=Gd?
date de	d=:I
date de facturation	@MDe
date de prélèvement	rL80
date for	CCBe
date for payment	GGDa
date of	9DS_
date of issue	EMMa
date of service	>B]I
date of this	LNCa
date on	GH=e
date shown	VH];
date with	;Mc@
dated	1aPC
dated #	3hK>
dated # june	Hb>F
dated _ #	JEDa
dated _ june	Hb>F
dated chequ	IJa?
dati	>?6i
dato	3Y@_
datore	d@H;
datore _ lavoro	d@H;
datore di	d@H;
datore di lavoro	d@H;
datum	/@XX
datum #	EILa
datum :	AEAe
datum : #	AHDi
datum _ #	=EDn
datum _ :	?Fi:
datum splatnosti	FEEb
datum unterschrift	DEe=
datum vystavení	CEFb
dauer	IGAb
dauerauftrag	f*g+
dauerauftrag _ noch	EFf8
dauerauftrag ist	_@HB
dauerauftrag läuft	EFf8
dauerauftrag läuft noch	EFf8
dauerfreigabe	dG7A
dauerfreigabe _ ebill	dM?A
dauerfreigabe aktiv	_H>D
daughter	67?q
daughter _ director	<CFd
daughter funeral	<CFd
daughter funeral director	<CFd
davon	7?TX
davon unberührt	IMh9
day	AGFd
day #	?JEi
day _ march	FMGa
day _ off	G[S?
day _ receive	JKe<
day _ the	DJBg
day _ ¤	GIAb
day before	aNW@
day charg	E@=e
day cool	G[S?
day cool off	G[S?
day to	IMEa
days	>KPZ
days #	AEEh
days _ #	@A>p
days _ :	HLGa
days _ e	LMBa
days _ grace	GJEa
days _ on	=Jf;
days _ the	DAaG
days _ this	KM?c
days after	eE1J
days ahead	ECCe
days and	Daa8
days at	LKCa
days before	FJf?
days i	LMAa
days i e	LMBa
days in	KG8i
days net	CM<f
days of	HEBh
days of grace	GJEa
days of the	ML4l
days please	EDaD
days the	PMa@
daño	HRe3
dbc	>CIf
dbc zorgproduct	>CIf
dd	y9l"
dd #	nAV*
dd # #	gBa.
dd _ #	p@X'
dd _ date	gK<;
dd _ refer	>HbB
dd _ unpaid	@LbA
dd collection	gK<;
dd collection date	gK<;
dd on	cGa0
dd ref	aIQ;
dd ref #	aIQ;
dd return	7Jg@
dd return unpaid	@LbA
de #	X@OP
de # #	a=9H
de # %	;<ZT
de # :	0K4u
de # a	CI:j
de # ab	iOC:
de # de	XW2T
de # e	gGJ5
de # euro	aL@P
de # f	BLaD
de # h	D;aM
de # mois	AMCb
de # personn	DGFa
de # se	:MaG
de # zzz	@=h7
de :	?C9g
de _ !	7aPP
de _ #	VG6^
de _ %	;<ZT
de _ :	NDe<
de _ ;	a;HL
de _ ?	>EBc
de _ a	BVDa
de _ ab	iOC:
de _ abonnement	FJd9
de _ af	M<g7
de _ al	T;;Y
de _ annulé	BiU%
de _ aplicada	G9dI
de _ art	bD9P
de _ aseguradora	LG3f
de _ au	6]ML
de _ aviso	A@aE
de _ avoir	_?GN
de _ banco	]HN=
de _ banque	EId@
de _ belastingen	BaC?
de _ betaald	]LP7
de _ betaalt	^>Y1
de _ betal	8K_^
de _ betalen	H7cL
de _ bijdrage	U@MN
de _ blijft	=4[N
de _ c	CJMa
de _ cargaremo	AHa?
de _ carte	aC7T
de _ casa	6c?C
de _ celle	L=cK
de _ cette	Fa;W
de _ ci	DT?a
de _ code	@FK]
de _ commande	aY>D
de _ commune	Ai8A
de _ compañía	WI<Y
de _ compte	iFM1
de _ comunidad	?]NP
de _ con	]5FT
de _ consommation	@KFa
de _ contributie	YFR<
de _ cotisation	T:DU
de _ cubre	gDA:
de _ cuenta	NMa6
de _ cuota	P1YQ
de _ daarvan	?;9f
de _ dag	FMc?
de _ dan	@Ih:
de _ dekt	>Hh;
de _ del	.6eX
de _ derecho	a@AF
de _ descontado	iC<6
de _ dette	=_AN
de _ deuda	A>cK
de _ die	n98E
de _ dienst	ANaC
de _ directo	?LbH
de _ domiciliación	HLk9
de _ dossier	@IQ[
de _ dus	EIa?
de _ días	@EZM
de _ e	gFH8
de _ el	+WZU
de _ en	6^E[
de _ es	<:^^
de _ especial	ELZ@
de _ est	<Vf#
de _ esta	>9k8
de _ estimado	I<h?
de _ et	C>?i
de _ euro	aL@P
de _ exercice	GACa
de _ f	BLaD
de _ factura	IbZ"
de _ facture	,LdN
de _ familia	9Kj=
de _ famille	2Km@
de _ fianza	s:40
de _ firma	>Kh:
de _ gaat	XBW:
de _ geen	4W^7
de _ ging	Ic;E
de _ gracia	:KeC
de _ gracieuse	E?d=
de _ h	D;aM
de _ hacerlo	DFAa
de _ hebben	@<d<
de _ heeft	[<AU
de _ helaa	H<_J
de _ het	6?gG
de _ hora	KHc;
de _ incasso	CCgA
de _ int	jK?4
de _ is	>ZXH
de _ kan	JLg9
de _ komt	6UaF
de _ krijgt	_2Y/
de _ kunt	K6gH
de _ la	P-M^
de _ laat	6h=>
de _ las	EI>c
de _ le	V;LS
de _ les	ABBb
de _ loi	IJAa
de _ maand	IHb@
de _ mag	B;l2
de _ matrícula	YDW>
de _ mededel	GKbD
de _ merci	PI[=
de _ mese	DNCa
de _ met	GMDa
de _ mutuelle	_F6K
de _ n	/GcO
de _ naar	aE?Q
de _ ne	6ab5
de _ neemt	]G>K
de _ ni	FA>b
de _ niet	5]NL
de _ non	=EbG
de _ nota	G?cB
de _ note	=<Sa
de _ notification	G?^H
de _ nómina	aBR8
de _ o	aG<N
de _ of	JKaA
de _ offert	9a_6
de _ om	EFAa
de _ op	WM3[
de _ ou	GLc>
de _ over	>eA;
de _ paga	jF;4
de _ parcial	I>aF
de _ part	Y:MQ
de _ pasado	MJ_?
de _ payant	9FfA
de _ payer	>AXT
de _ pendiente	@^P1
de _ pensión	v>:(
de _ personn	DGFa
de _ piso	EJb<
de _ plaza	8JbJ
de _ por	@bGK
de _ pour	6=S^
de _ prima	C@WO
de _ prochaine	:KgC
de _ précédente	;FeA
de _ présentation	GQY7
de _ présente	7WE]
de _ póliza	FRe1
de _ que	b4U>
de _ rappel	KDbD
de _ recibo	BGaB
de _ regularizar	IId=
de _ reken	WNa=
de _ renta	>Z:[
de _ ribera	aL@R
de _ règlement	>BXZ
de _ saldo	iBD4
de _ sans	Lf>=
de _ schort	IHf3
de _ schrijven	SF]9
de _ schuld	E^S8
de _ se	QUV>
de _ seguro	PJ;]
de _ servicekosten	Ga=?
de _ será	aME>
de _ si	A0eA
de _ sin	En81
de _ somme	=XHP
de _ sont	c@:Z
de _ sous	KKc=
de _ su	FJ@a
de _ succession	FAc3
de _ sur	28gT
de _ tarjeta	G;JZ
de _ tasa	BcF<
de _ te	aE<K
de _ termijn	X9f8
de _ terug	>>h>
de _ terugvragen	JLf:
de _ tot	ICi7
de _ transferencia	8H[R
de _ tussen	BHd?
de _ u	aB9T
de _ uit	g?9I
de _ un	^GM6
de _ va	mC55
de _ vergoedt	F@d3
de _ verschuldigd	IAaC
de _ vervaldag	DMh9
de _ vervalt	Ee:?
de _ volledig	QE8]
de _ voor	NJ+l
de _ voorheff	VIa6
de _ vos	=I]P
de _ vous	5aU?
de _ was	>Ch>
de _ werkdag	aF;V
de _ worden	fCQ5
de _ wordt	h9FE
de _ y	P>OT
de _ ya	:CHa
de _ zelf	C4fF
de _ zero	^2O1
de _ ziet	=a>E
de _ zijn	IlG%
de _ zit	eF>C
de _ zona	OLc=
de _ zonder	GGbA
de _ zzz	@=h7
de _ à	?=Ua
de _ última	EHd?
de _ último	IDc?
de aanmaningskosten	AaP8
de aanmaningskosten zijn	Ea@?
de aanslag is	2lC?
de aansluit	@KYR
de abono	9r/D
de abono por	CaBG
de abril	V^R=
de achterzijde	>Kg9
de adeudo	p;I*
de adeudo directo	?LbH
de afreken	SH_8
de afschrijv	d<GC
de afvalstoffenheff	UAd/
de agua	:BZa
de alquiler	?EAa
de antelación	EBaH
de app	4@bI
de apremio	=<VX
de atención al	EI@a
de automatische	4GgO
de automatische incasso	7HbP
de autor	a>X3
de baja	9cFK
de baja el	=aHH
de balie	V;YA
de balie van	CKd;
de banco	LJa=
de bank	XI]:
de barra	?ERU
de bedenktijd	FYT;
de bedenktijd opgezegd	I[L@
de bedragen	Ba<M
de begrot	?6f?
de behandel	JKAa
de beheerder	aDCA
de belast	OLa9
de belastingdienst	=WYD
de beschikk	BaU;
de bestell	GAe9
de betal	Q7G]
de betal uit	fD=9
de betal van	G?j3
de beugel	aDW<
de beugel van	aDW<
de bewindvoerder	dF>=
de bezorger	a?W6
de boedel	Z=Y7
de boete	LZX7
de borg	b7]/
de borg terug	C?h9
de bulletin	cE?>
de bulletin de	cE?>
de bundel	@MXO
de buren	:Y7U
de cada	[L?O
de cada mes	aMCE
de cadeaubon	d8X0
de caja	aL@R
de caja ribera	aL@R
de cancelación	=>^M
de cancelación :	JIdA
de cargo	_Id%
de cargo :	gLD:
de cargo en	aMJ>
de carte	?8]V
de categoría	ELZ@
de categoría especial	ELZ@
de ce	aW=D
de ce mois	N^D@
de ce rappel	KDbD
de cette	N]M=
de cette dette	E_G@
de cette facture	2Ul%
de cette somme	BZS?
de chaque	ZJX:
de chaque mois	ZJX:
de chf	W;a9
de chf #	W;a9
de chèque	q;=0
de circulación	CFAb
de cliente	@d?G
de cobranza	DH=f
de cobro	6CcP
de cobro #	SA=T
de combustible	7:Hk
de comedor	J>G]
de compte	Y:9[
de consumo	I;_P
de contravention	?V>Y
de contravention est	Dh>4
de contributie	WSS6
de contributie van	A]5[
de conveniencia	9IOa
de corte	7GWX
de cotisation	8bW4
de cotisation est	GJa<
de creditcard	[@O:
de creditcard die	[@O:
de crèche	Q@_9
de crèche sont	XHR?
de créance	KeM:
de crédit	=pC(
de crédit #	Bh>8
de crédito	,lQ6
de crédito aplicada	G9dI
de crédito parcial	I>aF
de crédito por	=YY6
de cuenta	H[:V
de cuota	?^]4
de cursu	[:QH
de dag	8HHa
de dag van	FMd<
de dagteken	GLBa
de dato	C8=f
de deceso	[JS@
de definitieve	NNa?
de demora	AF>c
de denuncia	C?7f
de derde	GI=c
de descuento	9IPX
de descuento en	>LYO
de desistimiento	JLh6
de deurwaarder	FJ<c
de deux	GG7h
de devolución	>INU
de devolución #	JEg5
de devolución del	IEd4
de diciembre	8;Ej
de diciembre de	DL@c
de domiciliación	=Il=
de domiciliación :	IMaC
de domiciliación de	?LbH
de domiciliation	[Ea2
de donativo	AdB8
de door	cI>F
de door u	cI>F
de dos	A?r3
de dos cuota	AAj>
de dossier	CCcD
de dossier offert	FBf8
de douane	DaB=
de décembre	>B;g
de déplacement	Ya>;
de eerste	c@IE
de eerste op	cI?C
de eindafreken	6Bf=
de empresa	bJ=@
de enero	[F2W
de enero de	LE<^
de enero el	JNg8
de enero se	dMF=
de envío	.<kA
de esta	[Y>@
de esta factura	QWP9
de este	bb:>
de este año	UWM=
de expensa	D7a^
de factura	5_a0
de facturation	@MDe
de facture	3c]0
de factuur	@.aR
de factuur van	M9VS
de factuur zelf	I@UV
de faire	^GK6
de faire un	^GK6
de familia	H5fN
de febrero	]B4T
de febrero de	aC3O
de fondo	]AU3
de formation	cH>A
de frai	5j?;
de frai de	=^W3
de garage	NG]8
de garage rechtstreek	aJ@G
de garantie	Q3YK
de garantie :	]L@R
de garantie ne	@=o7
de garantía	Q=[B
de garantía a	?GbC
de gast	SDU<
de gasto	FDi8
de gemeente	e2S8
de gemeente betaalt	iH4@
de gemeente neemt	^G@H
de gemeentelijke	>[Y5
de gestion	A>UU
de gestorneerde	YFR<
de gestorneerde contributie	YFR<
de gestructureerde	GKbD
de gestructureerde mededel	GKbD
de glace	YKP;
de glace :	YKP;
de hacer	;McH
de heer	;?8l
de hele	<@aF
de helft	2GiH
de helft tussen	BHd?
de hogar	SL:]
de honor	DaA@
de hugo	dD;C
de huur van	^D7W
de incasso	QCf)
de incasso van	d@M5
de irpf	ZAR;
de iva	GBJa
de janvier	<E>e
de juin	bKC;
de juiste	<fA=
de julio de	YK@P
de junio	SUT@
de junio de	>CDd
de junio y	]XP3
de kachel	D]>I
de kas	>I^Q
de klant	*=p<
de kliko	WL^9
de kosten	.QcJ
de kosten daarvan	?;9f
de kosten van	F@o/
de kosten zijn	7aW6
de l'aide	>>g;
de l'an	_FC@
de l'année	;G^N
de l'association	F_?D
de l'avis	?BN]
de l'avis :	AKHd
de l'eau	A<>i
de l'infraction	A@PV
de l'élève	AI?b
de la #	;Ea:
de la aseguradora	LG3f
de la carte	ZH@W
de la casa	6c?C
de la compañía	WI<Y
de la comunidad	@^OM
de la cuenta	6HeA
de la entidad	FAaB
de la factura	GaU+
de la facture	5AWZ
de la familia	9Kj=
de la famille	2Km@
de la fecha	EKaB
de la fianza	n=85
de la firma	>Kh:
de la matrícula	ZDW:
de la mutuelle	nI72
de la n	ES[@
de la notification	G?^H
de la nómina	YBV;
de la pensión	o?=-
de la prochaine	;NfE
de la présente	7WE]
de la póliza	<WX>
de la renta	>Z:[
de la succession	FAc3
de la tarjeta	VBT<
de la tasa	BcF<
de la última	HIaC
de laatste	Bbf(
de laatste maand	IHb@
de las	:NVU
de las #	HL@a
de le	IGaE
de lectura	;8]W
de ledenvergader	<>@g
de ledenvergader is	ACEb
de linde	A@@e
de link	@JZT
de lo	@>Ib
de los	@,aI
de los que	>JbD
de loyer	TAa8
de léo	cHL5
de ma	JK@_
de maand	cG=F
de machtig	G3aD
de mandat	JNaD
de mantenimiento	a?9R
de mars	d>]&
de mars :	WJU>
de marzo cargaremo	AHa?
de marzo de	]A8K
de marzo y	cF;D
de mayo	]a;>
de mayo de	S7=R
de mayo y	DDe:
de maître	HCHa
de mes	aJK8
de mois	^M?K
de multa	B<W_
de mutualiteit	]HU;
de más	G9cC
de naheff	8iN.
de namur	d<;A
de nieuwe	a>CH
de no	84SZ
de no hacerlo	DFAa
de no regularizar	IId=
de non	GQY7
de non présentation	GQY7
de nota	a6KS
de nota is	aU9M
de nota van	[7UL
de notaría	cCE9
de notre	;I_I
de notre facture	IYR>
de notre note	@>dB
de nous	4M_M
de nous en	@[Y7
de nouveau	D=n8
de novembre	cG6W
de noviembre	U@HU
de nuevo	?AVQ
de obra	:P;b
de officier	C[Q9
de officier van	C[Q9
de oficio	^[:;
de oficio con	cB?>
de onroerende	VIa6
de onroerende voorheff	VIa6
de onroerendezaakbelast	CIaB
de opdrachtgever	E;_M
de ortodoncia	9a=R
de oude	@<^L
de ouder	ODc;
de ouderbijdrage	TKY8
de overige	@?e:
de pagar	/7s;
de pago la	GHf=
de paiement :	bF?Q
de paiement du	EaS:
de participación	GFGa
de participación #	GFGa
de patiënt	5<gF
de patiënt :	@KbA
de payer	:@K_
de plaat	AAaB
de plaat van	AAc>
de plazo	@Nk3
de plazo :	JIaC
de plazo así	CV[>
de port	6:i;
de poste	@Aj4
de praktijk	WB:a
de premie	M;k4
de premie kan	KLj3
de premie wordt	gFA:
de proforma	LLb>
de propietario	[:6Z
de propietario c	CJMa
de proximité	GIg7
de prueba	Ha;J
de prélèvement	_=h(
de prélèvement #	RI^=
de prélèvement :	dJ^-
de prélèvement à	7JT_
de punto	-;WX
de póliza	EDCa
de qr	@FK]
de qr code	@FK]
de quatorze	IHf;
de quatorze jour	IHf;
de que	9F6r
de recett	Ec?@
de recett annulé	Ec?@
de recette	GeBA
de recette annulé	IbDE
de rechter	E>PX
de recibo	3a:W
de recibo pendiente	IEc>
de recouvrement	HHAa
de recouvrement :	HHBa
de recurso	LIbB
de recurso no	LIbB
de regant	G@D_
de rejet	4T[I
de rejet de	:Eo2
de reken	^.LJ
de reken van	jD5;
de relance :	G^<R
de remise gracieuse	E?d=
de rent	UDU<
de rent :	UDU<
de reposición	JK@a
de reposición en	JK@a
de reserva	?5gT
de rest	7Aq2
de rest komt	>@i6
de resterende	;XKM
de resterende schuld	E^S8
de retard	6TNR
de retard :	DI2m
de rien	aCCC
de règlement	J<[K
de référence	F?>f
de régler	A:kF
de régler #	ENc?
de régler celle	L=cK
de régler la	KHaB
de résiliation	D@H[
de saint	BCDa
de sancion	DDbE
de scolarité	BC@d
de seguro #	CF9g
de septiembre	YI?R
de ski	dE>?
de socio	eA;F
de soin	@BJa
de sortie	DDBb
de staat	]B;I
de su	g3HH
de su banco	]HN=
de su cuenta	_BY#
de su fianza	dE>?
de su nómina	aKED
de su pensión	dHE<
de su póliza	M@c6
de su seguro	PJ;]
de suministro	@B_M
de sus	X4a=
de sus derecho	b@BA
de sustitución	YN=X
de séjour	UC;_
de tarifa	>_=H
de taxe	VX7N
de tegenpartij	cG??
de tier	8@k7
de tier payant	9FfA
de tout	GI;d
de travaux	:?g<
de tráfico	?9S]
de tu	nD53
de tva	Z:FR
de tweede	a9eA
de universiteit	SKZ?
de vecino	EEbA
de vehículo	CFDa
de venta	??Ac
de vergoed	7Co.
de verhuurder	OaS2
de verhuurder betaalt	e>=I
de versement	U:ZD
de verser	9BaN
de vervaldag	eGEF
de vervaldatum	_MX;
de verzeker	7@t3
de verzekeraar	_CO8
de verzekeraar van	eG<@
de viaje	cBH;
de virement	?DJ_
de volgende	I?K[
de volledige	g>9:
de vorige	A3o<
de vos	D9UY
de votre	e8HK
de votre abonnement	FJd9
de votre avoir	_?GN
de votre banque	EId@
de votre carte	bKDD
de votre compte	iFM1
de votre part	^=R>
de votre règlement	BBcB
de waarborg	_H<V
de waarborgsom	S<b7
de website	=J@d
de wederpartij	W=U3
de werkgever	cF9B
de wit	=@P]
de woningcorporatie	aLT6
de woningcorporatie betaalt	aLT6
de zaak	7SaS
de ¤	NZ9Z
de ¤ #	NZ9Z
deadline	,JFr
deal	j@?8
dear	;;=w
dear _ and	HE@e
dear _ your	BNKa
dear customer	AEHd
dear mrs	IGJa
dear parent	BGDa
dear tenant	CHBa
debe _ #	GJf:
debe _ usted	EHd>
debe abonar	RRc'
debe abonarlo	@If@
debe nada	Xc<5
debe pagar	EJn3
debe pagar #	LLe>
debeka	]GO;
deben	DMaC
deberá	:<eF
deberá abonar	C@ZN
deberán	HLj6
debit	{>T#
debit #	jD:7
debit :	h@R3
debit : ¤	jK9:
debit _ #	~@?"
debit _ :	VBd0
debit _ ;	aHFF
debit _ be	_O>G
debit _ bill	eI<S
debit _ cheque	5NmA
debit _ credit	HNa@
debit _ do	ZDV;
debit _ first	bOJ<
debit _ for	SKa4
debit _ has	EJdG
debit _ held	PEa=
debit _ not	L6=b
debit _ on	_Lc0
debit _ please	=GUV
debit _ return	DLq0
debit _ save	FNa@
debit _ set	IIo0
debit _ the	hK[-
debit _ up	IIm3
debit _ us	=L]M
debit _ will	8MiA
debit _ with	WJ]3
debit _ you	HJa<
debit _ your	cFQ<
debit _ ¤	aE=N
debit account	bK?@
debit and	FNa@
debit and save	FNa@
debit cancell	BHi<
debit card	9Kq/
debit card cheque	5NmA
debit customer	Y=V6
debit customer will	=MdD
debit date	cI??
debit direct	_DN<
debit does	KIi8
debit does not	KIi8
debit for	cLA?
debit from your	YN[>
debit guarantee	BMaE
debit held	BLe=
debit instruction	UCj-
debit instruction for	SKa4
debit instruction has	EJdG
debit instruction held	UFY@
debit is	?LUP
debit is the	GOe=
debit of	aB3R
debit of ¤	NI:]
debit on	gIK7
debit on #	_Ha1
debit on the	aNCA
debit or	HNa@
debit or credit	HNa@
debit order	oJC2
debit payer	RDY-
debit payer :	LH]3
debit please	]GN?
debit please do	dF>B
debit return	;KNX
debit so you	OK^7
debit start with	WJ]3
debit the	fM<E
debit to	gI>;
debit to your	dID;
debit was	@HUS
debit was return	DLq0
debit we	<LG_
debit we'll	<Oj>
debit with	?NUV
debit with us	?NUV
debit you	ANbG
debit your	bME>
debit ¤	[J<R
debit ¤ #	[J<R
debita	a>8P
debita _ su	jMF4
debita de	T?:Z
debita de su	jMF4
debitará	hKD;
debito	HM@^
debito _ ora	BFa@
debito è	BFa@
debito è ora	BFa@
debitore	7FLb
debt	1QYI
debt _ #	CHCd
debt and	L^=G
dec	C?;h
dec #	O=<a
dec # #	<DBl
dec _ #	:EBl
dec _ you	GLe:
dec thank	GLf9
dec thank you	GLf9
decade	Bk4P
decaduto	BFa@
december	@D7p
december #	HA:i
december # #	KBCb
december # and	BJKa
december _ #	L?/m
december _ and	BJKa
december _ is	J=aN
december _ ¤	DMKa
december and	>BDk
december en	GM@_
december ¤	9H:k
december ¤ #	9H:k
deceso	[JS@
decid	CTa>
decid _ to	IUW@
decid not	IUW@
decid not to	IUW@
deckt	q2>"
deckt die	;Dh3
deckung	V5c7
declan	??Ai
declar	F=Jc
declaración	Ib;>
declaración de	Cc=?
declaratie	MaS,
declareren	bAQ/
declareren _ behandel	]IP?
declareren deze	]IP?
declareren deze behandel	]IP?
declin	"1~6
declin _ #	*?jA
declin for	<Ke>
declin jan	BL?b
declin jan #	BL?b
decorsi #	IKd<
decorsi # giorni	IKd<
decorsi _ giorni	IKd<
decreto	7eD@
dedotta	<:j:
dedotto	^6Y1
dedotto dal	l958
deducible	^Aa5
deducido	b:O=
deduct	p<["
deduct _ source	aG>B
deduct _ the	JGg6
deduct _ your	sF61
deduct at	aG>B
deduct at source	aG>B
deduct from	nCP%
deduct from the	JGg6
deduct from your	sF61
deductible	=HM^
deduction	b4]-
deduction :	fI?7
deduction _ #	8KKY
deduction _ source	8Dj7
deduction at	8Dj7
deduction at source	8Dj7
deduction cover	[Ca8
deel	"(~@
deel _ de	9Lh<
deel _ uw	I?aB
deel betaald	2:o5
deel gecrediteerd	C8g<
deel terug	JKf9
deel voor	I?aB
deel voor uw	I?aB
default	@DEc
defaulter	BKLa
defendant	@@Bg
defendant :	BCDc
definitieve	<2n:
definitieve _ te	NNa?
definitiva	;8jB
definitiva a	FKbA
defunto	T=RN
degenza	CAEb
degli	;1YZ
dei	:PVQ
dei _ #	8;Co
dei _ :	ACaB
dei dati	BCAa
dei genitori	_:DK
dei lavori	>aa/
dein	U:>a
dein _ die	?Lf8
dein lehrbetrieb	UGR;
deja	<cN>
deja _ efecto	@eI9
deja sin	@eI9
deja sin efecto	@eI9
dejada	HbB?
dejada _ efecto	HbB?
dejada sin	HbB?
dejada sin efecto	HbB?
dejó	Y?Y+
dejó _ ingresar	aHI@
dejó al	^GG?
dejó al ingresar	aHI@
dejó de	3Kk=
dekken	hCB/
dekt	n9A-
del #	3WOZ
del # #	<QLX
del # %	:SVK
del # de	@OZM
del # dicembre	G@Af
del # febbraio	Bi<@
del # giugno	6k=7
del # maggio	]PQ2
del # marzo	9D^P
del # novembre	E>@d
del _ %	:SVK
del _ copre	8LaO
del _ de	fMBD
del _ del	a@a+
del _ di	U8=a
del _ dicembre	G@Af
del _ en	ZM<W
del _ febbraio	Bi<@
del _ giugno	6k=7
del _ importe	E;cF
del _ in	8EgD
del _ la	GK>b
del _ le	Ae;@
del _ maggio	]PQ2
del _ marzo	9D^P
del _ no	>]c+
del _ non	8Dk=
del _ nos	dE?<
del _ novembre	E>@d
del _ por	QD=_
del _ recibo	Ga<V
del _ regalo	PKX>
del _ s	EEBb
del _ salvo	GGk4
del _ se	dJCB
del _ sin	GSU@
del _ social	?F?d
del _ trimestre	8@]S
del _ va	;MdL
del _ voluntario	^L@H
del _ y	De5S
del _ ¤	/Fq>
del ascensor	=GMY
del asegurado	7Bl8
del asegurado #	GMaC
del asegurado :	@Mk7
del ayuntamiento	_EF?
del año	IOg8
del bajío	CBAd
del bono	b<@D
del bono social	?F?d
del buono	PKX>
del buono regalo	PKX>
del canone	C?T^
del cliente	5Pj6
del club	FJa@
del comprador	>CN[
del comune	k:G3
del comune di	aC;R
del condominio	SA6Z
del contador	FE=d
del conto	VBf(
del contrario	bLD;
del contrato	@FUR
del contratto	DDcC
del costo	CAd>
del credito	N6ST
del debitore	BLaH
del defunto	[IU7
del deposito	=Id=
del dipendente	=JbC
del día	NDr"
del día #	OEp"
del envío	Lh8B
del estado	cG_1
del hogar	QFa5
del huésp	?MbD
del irpf	TY4V
del litoral	ACBd
del mandato	<Gf<
del mes	I9F_
del nido	RBV@
del paciente	/;P[
del pagamento	3Yj%
del paziente	@F?d
del periodo	TDa6
del periodo voluntario	^L@H
del plan	eD@9
del precio	cCE9
del propietario	7Td>
del próximo	6Jj=
del recibo	6:u6
del recibo #	LEcA
del recibo :	@@s-
del regolamento	GH=d
del saldo	8Ak7
del seguro	h:/H
del semestre	gEB8
del servizio	YCT:
del ssn	iF1=
del suo	?E^M
del sur	9<=h
del taller	@EBa
del tratamiento	BF?b
del tratamiento de	BF?b
del vehículo	eG<;
del veicolo	;Dg9
delen	D:Cb
delen _ :	CIaA
delet	<fE9
delinquent	AF?j
delinquent after	BGBe
deliver	8G?l
deliver #	?MKb
deliver # #	?MKb
deliver _ #	=JGe
delivery	3A?p
dell'addebito	>@g?
dell'agenzia	BGe:
dell'anno	YF;Y
dell'app	^BJ?
dell'art	A:XO
dell'art #	A:XO
dell'art # c	KL@^
dell'art # del	HI=d
dell'art _ c	KL@^
dell'art _ del	HI=d
dell'assicurato	6D^N
dell'assistito	HAe7
dell'assistito _ #	:IbE
dell'assistito ¤ #	:IbE
dell'avvenuto	D>e;
dell'avvenuto pagamento	D>e;
dell'avviso	@BVX
dell'azienda	fB:@
dell'ente	kC;2
dell'idraulico	>Dh6
dell'inquilino	9Df<
dell'intero	<hT3
dell'ospite	3Ah@
della	E6cN
della _ #	FW>a
della _ banca	;LgB
della _ di	5I[V
della _ elettronica	FDf>
della _ n	GeDE
della _ non	@>h>
della _ per	8I_S
della _ precedente	^=L<
della _ verrà	aL=J
della bolletta	Y5SK
della bolletta precedente	]=L;
della cartella	FbF<
della controparte	aKA>
della famiglia	?LaE
della fattura elettronica	FDf>
della luce	eH;C
della polizza	_B?G
della prenotazione	cCL7
della presente	@BQX
della prestazione	BBn0
della retta	:aXD
della retta di	@T[K
della ricevuta	@BQU
della spesa	:GaT
della sua	6Ch@
della tari	DJa@
delle	9/pA
delle _ già	LIaA
delle bollette	<Hj3
delle entrate	9FaP
delle rate	E?i8
delle tasse	dGB:
dello	Z:JP
dello stato	VDX;
delma	j=/W
delta	R9]4
delta _ patient	UDS;
delta dental	UDS;
delta dental patient	UDS;
delà	;=Df
delà _ #	KNj5
delà de	JLd?
delà de #	KNj5
dem	a5WG
dem #	<B^Q
dem _ :	CGn3
dem _ der	@FaA
dem _ des	_UD:
dem _ die	GLaC
dem _ verrechnet	aBS@
dem beiliegenden	JIh6
dem konto der	EJe:
dem nächsten	aBS6
dem uns bekannten	?LHa
demand	)a#f
demande	;Oi<
demande _ de	DOaF
demande _ la	GHa@
demande _ paiement	Fn54
demande _ remise	E?d=
demande de	=aR?
demande de paiement	Fn54
demande de remise	E?d=
demande montant	H@dD
demander	>?cE
demandé	ScE;
demeure	;5Pd
demeure de	FIDa
demora	6<5m
demora _ #	<>=f
demá	9MgG
den	XKV?
den #	4;Cp
den _ am	K<?]
den _ auf	;TQT
den _ betrag	^QM<
den _ bitte	>CPX
den _ buchen	TK=R
den _ der	@Bj<
den _ enthalten	XDX:
den _ fristlo	IH;e
den _ für	WST7
den _ haben	_Z<6
den _ ihre	YG?V
den _ im	>CMZ
den _ in	[JZ<
den _ nicht	<ZPN
den _ rechnungsbetrag	@_DE
den _ rechtzeitig	^GR:
den _ so	M@e<
den _ tagen	^UH:
den _ trägt	WBa3
den _ vollständig	cBD=
den _ vom	@VPK
den _ von	dRAA
den _ zahlen	BMcB
den _ zahlschein	@ASW
den _ zahlt	UGR;
den _ zur	AGe?
den _ zwischenzeitlich	KCaE
den auftraggeber	ICa@
den auftraggeber bitte	ICa@
den beitrag	_PK>
den beitrag für	VZ:G
den bescheid	CVZ7
den bescheid vom	EWT>
den betrag haben	Y]:;
den betrag in	[JZ<
den betrag nicht	>aX7
den betrag zu	]E@P
den betrag zwischenzeitlich	KCaE
den eigenanteil	INa@
den haag	EDFa
den jahresbeitrag	KGd:
den kredit	IBcD
den kurs	UGR;
den kurs zahlt	UGR;
den mieter	gA=<
den mindestbetrag	EGe@
den monatsbeitrag	]IP6
den monatsbeitrag von	QLW>
den nebenkosten	XDX:
den nebenkosten enthalten	XDX:
den nächsten	aV=B
den nächsten tagen	_V>B
den rechnungsbetrag	_=aP
den rechnungsbetrag von	eNGA
den rest	?Hi7
den restbetrag	K_>B
den versicherer	]J:Y
den vertrag	G=Cc
den vollen	S[E?
den vollen betrag	[SJ@
den vorgang	G_<P
den weg	DHc@
den weg zur	DHc@
den zoll	Dd=?
denegada	"1~&
denegada por	@Ai3
deni	%7y/
deni claim	-Em>
denise	>E=i
denplan	[IR<
denplan _ payment	[IR<
denplan monthly	[IR<
denplan monthly payment	[IR<
dent	A@Fg
dental	?ACm
dental _ responsibility	UDS;
dental patient	UDS;
dental patient responsibility	UDS;
dentistico	DCFa
dentro	9R5i
dentro _ los	AE:g
dentro de	;W;a
dentro de los	AE:g
dentro del	KHBa
denuncia	77Rb
departamento	=9=i
department	[7@Y
department for	CIcM
department of	[8:Z
deportivo	8f9?
deposit	F5V[
deposit #	9LHg
deposit # %	:NJe
deposit :	aG6a
deposit : ¤	aG6a
deposit _ #	6IV]
deposit _ %	:NJe
deposit _ balance	@Ek4
deposit _ hold	YM^:
deposit _ since	_HS9
deposit _ ¤	94cN
deposit held	Q=e0
deposit held since	_HS9
deposit of	F?Oa
deposit of ¤	G?QY
deposit paid	:JQY
deposit receiv	,=eO
deposit we hold	YM^:
deposit ¤	;JSX
deposit ¤ #	;JSX
deposito	N5m4
deposito _ :	[IP>
deposito _ non	EEaD
deposito cauzionale	T<c2
deposito cauzionale :	[IP>
deposito cauzionale non	EEaD
depot	EMAb
dept	?<Bf
depto	?BFg
depto #	?BFg
depui	19^a
depui _ #	DEBa
depui _ la	;GfC
depui le	CDAb
depui le #	DEBa
depósito	]@X3
depósito _ dejó	^GG?
depósito que	^GG?
depósito que dejó	^GG?
der #	X76X
der _ :	Wc0E
der _ ab	aHL9
der _ abgebucht	=Mg>
der _ abgezogen	dF==
der _ am	O@0c
der _ anmietung	UJV?
der _ befreit	Ge[2
der _ beginnt	HMe<
der _ bei	=@WT
der _ beitrag	[C>Z
der _ bezahlt	Y@X@
der _ bleibt	=@UZ
der _ der	89Ob
der _ die	=<dD
der _ ein	XI@X
der _ einbehalten	k@79
der _ eingegangen	GId;
der _ für	?@>i
der _ geht	gHM0
der _ hat	3^SF
der _ ihr	>Hj7
der _ ist	C@m8
der _ liegt	hF<6
der _ läuft	@B=c
der _ nicht	)4Xa
der _ rechnung	>9w*
der _ unserer	DH>b
der _ verrechnet	S<a8
der _ vom	;SNR
der _ von	^7:a
der _ werden	<MaL
der _ wieder	9KaN
der _ wurde	SGa@
der _ zu	GDh:
der _ zur	cAAD
der _ zurück	CHj4
der _ übernimmt	P@IT
der abbuchung	NK^?
der abholung	aBN8
der antrag	FHaC
der app	_CH@
der arbeitgeber	?Bl1
der bank	<?WY
der bei	UJV?
der bei anmietung	UJV?
der beitrag für	EEGa
der beitrag wird	U]@=
der bescheid	?VW>
der bescheid vom	BVZ1
der bescheid wird	HQ[6
der betrag	MEa@
der betrag abgebucht	=Mg>
der betrag bei	?Ae;
der betrag ist	Ai3K
der betrag wird	S6]4
der betrag wurde	gA8G
der bis	OLb>
der einspruch	?5cF
der einzug	>Kg8
der erste	UF>_
der fahrer	D@WQ
der frist	JIe<
der förderverein	j7?7
der förderverein übernimmt	YAX=
der gebührenbescheid	Ec@<
der hinterlegten	aH:C
der jahresbeitrag	aD>G
der kasse	c>N4
der kassier	ZA?T
der kaution	]CS7
der kaution einbehalten	aF>C
der krankenkasse	6ANa
der krankenkasse nicht	8AL]
der käufer	XDY:
der letzten	8A[R
der mandatsreferenz	aKDC
der miete	OIZ>
der mieter	3Hl5
der mitgliedsbeitrag	M_N/
der mitgliedsbeitrag von	NFa=
der mitgliedsbeitrag wird	Fa?8
der nächsten	H<m/
der nächsten rechnung	EAi9
der pension	WD_>
der posten	GXV5
der rechnung	H9_J
der rechnung vom	J=MY
der rechnungsbetrag	cS;8
der rechnungsbetrag wurde	U^:?
der rente	cDA<
der rest	;LXV
der rezeption	kJ?4
der rückseite	P?XG
der semesterbeitrag	AEl2
der vereinsbeitrag	]HT<
der vertrag	>9Jb
der volle	AX[7
der vorschus	F?WN
der vorstand	=Y9S
der vorstand hat	Bc>?
der werkstatt	8ATY
der widerspruch	?<TU
der zahlung	B?TU
der zuzahlung	@^P<
der ögk	U>[2
der überweisung	JM<c
derde	GI=c
derdebetaler	o=34
derdebetaler :	o=34
derdebetaler : het	aMAH
derdebetaler _ het	aMAH
derdebetalersregel	U-h&
derdebetalersregel toegepast	nC0>
derecho	B6Na
derecho _ autor	a>X3
derecho de	E7Ka
derecho de autor	a>X3
deren	<GdA
dernier	R;HY
dernier _ reçu	AJ@e
dernier jour	aI<G
dernier paiement	CF<f
dernière _ à	ADc?
dernière échéance	=DaG
derrama	^27S
derrama #	a@DF
derrama _ #	W=<N
derrama _ ascensor	AHcA
derrama _ el	BECa
derrama ascensor	<LKd
derrama del	<C^L
derrama del ascensor	AHcA
derrama para	BECa
derrama para el	BECa
derzeit	FD@e
des	E;WX
des #	DE>d
des _ #	4V5g
des _ :	.Qj6
des _ d'inscription	=aN>
des _ de	9>Ma
des _ der	G:e:
des _ haben	7Ei8
des _ vor	HEf:
des _ à	@FUT
des charg	>Yg0
des class	^FH:
des class vert	^FH:
des copropriétair	HM@a
des dons	CcB<
des droit	=aN>
des droit d'inscription	=aN>
des frai de	>GVU
des tanneur	EJHa
des unfallgegner	_EL:
des verfahren	X;_/
des widerruf	NDi7
des érabl	EGGa
desatasco	RF]7
descontada	o7O&
descontada de	kE1:
descontada la	'Fx2
descontado	x3I"
descontado :	;HaE
descontado : #	;HaE
descontado _ #	;HaE
descontado _ la	jA8;
descontado _ planilla	b?A?
descontado _ saldo	7NiH
descontado de	t@01
descontado de la	jA8;
descontado por	b?A?
descontado por planilla	b?A?
descontado su	7NiH
descontado su saldo	7NiH
descontamo	:G[W
descontará	dE<I
descontará _ la	aHD?
descontará _ su	aKFD
descontará de	fFA;
descontará de la	aHD?
descontará de su	aKFD
description	><@i
descrizione	A<?e
descuenta	c@J<
descuenta _ la	aJAC
descuenta de	aEI?
descuenta de la	aJAC
descuento	c.BO
descuento _ #	E<aM
descuento _ la	8Kh<
descuento _ nómina	m@:(
descuento de	:G>b
descuento en	aGN=
descuento por	c>a)
descuento vía	gB=4
descuento vía nómina	gB=4
desde	8NCe
desde _ #	Fa;U
desde _ fecha	KNb>
desde el	CM/f
desde el #	F]<T
desde enero	6Kq/
desde la fecha	KNb>
desea	@Lb>
desestimada	BCl1
desestimado	C3m9
deshalb	5aOC
deshkar	[?EQ
deshpande	C@Fa
desistimiento	?kV(
desistimiento _ no	@n45
desistimiento aceptado	Gh7;
desistimiento aceptado no	Gh7;
desististe	CV[>
desististe _ de	CV[>
desk	M<GY
despatch	KP]?
desplazamiento	@<Dh
despué	2/Ya
despué _ #	C7bF
despué de	AF@e
despué del	<6iA
despué del #	C7fB
despué el	BIe<
dessou	B2^O
dessu	II>b
destinatario	1==l
destinatario :	CDFb
destinée	<i1=
destinée au	Be6>
destroy	Ag@7
detach	?=MZ
detach _ return	GE?b
detach and	GE?b
detach and return	GE?b
detail	66Rb
detalle	T::d
detratta	'5}-
detratto	5Cn:
detratto il	CFaB
detrazione	30iE
detrazione fiscale	=CKZ
dettaglio	D:;b
dette	Ig3@
deuda	Bk7@
deuda _ de	ZVD=
deuda _ por	:n<-
deuda condonada	8o8/
deuda condonada por	Ad?=
deudor	><m;
deurwaarder	FJ<c
deutsche	BDFa
deux	*=Es
deux _ à	GJ@b
deux ans	HI>a
deux fois	0Ia<
deux mois	EG8h
deuxième	fH>B
devant	FBa@
devant _ tribunal	FBa@
devant le	FBa@
devant le tribunal	FBa@
deve	XD;^
deve _ nulla	c9AH
deve anticipare	aJ@C
deve fare	V>MM
deve fare nulla	V>MM
deve pagare	WV<T
deve pagare nulla	aDCL
deve versare	a:IR
devez	4fZ<
devez _ #	AFg9
devez payer	KNaA
devi	:cVB
devi _ #	98fE
devi _ le	C;^J
devi _ ne	LbB;
devi accepté	D=_G
devi accepté le	D=_G
devient	S4[L
devient exigible	B9SY
devolucion	D9Ga
devolucion de	FCo+
devolución	D=NY
devolución #	@<]R
devolución # ¤	JEg5
devolución _ #	68iC
devolución _ irpf	a?H5
devolución _ recibo	F?l0
devolución _ ¤	JEg5
devolución de	S8f1
devolución de irpf	ZAR;
devolución del	X@a-
devolución del recibo	HBh2
devolver	7iP*
devolver el	9Dp:
devolverá	ECk5
devon	DBaE
devono	1It;
devono utilizzare	1It;
devuelta	6C0q
devuelto	"]x5
devuelto #	FAj4
devuelto _ #	A-k6
devuelto _ por	?@h6
devuelto _ recibo	0CbN
devuelto _ su	"da_
devuelto el	?8[T
devuelto el #	V9>]
devuelto el recibo	0CbN
devuelto por	%7ai
devuelto por su	):cb
devuelto vto	09m5
devuelto vto #	09m5
deze	Y[N1
deze _ alleen	cAAE
deze _ als	=D?a
deze _ betaalt	AMcF
deze _ en	?LF_
deze _ in	>l<3
deze _ is	Rq12
deze _ komt	AAc>
deze _ niet	8_^.
deze _ rechtstreek	i@6=
deze _ u	^PH@
deze _ vervangt	8,y,
deze _ volledig	cD=E
deze _ zelf	;Ap2
deze aanslag	EO]?
deze aanslag is	TP:W
deze aanslag niet	;^U0
deze afreken	9aT@
deze behandel	KBj0
deze behandel niet	?Cj7
deze brief	9U1e
deze brief als	JEcE
deze brief is	Da<F
deze eindafreken	ac7+
deze factuur als	>H1e
deze factuur is	Wb94
deze factuur rechtstreek	aAAB
deze factuur vervangt	@0s1
deze keer	;Lj:
deze kosten	]CP<
deze les	g5X(
deze maand	R][&
deze maar	HcB;
deze nota	aVD2
deze nota betaalt	AMcF
deze nota is	ZX9D
deze nota volledig	cD=E
deze nota zelf	>Cj6
deze reken	@K:a
deze telt	DC^?
deze termijn	@HaE
deze vorder	BYY9
dezelfde	@DaI
dezember	-0-~
dezember #	9?<o
dezember :	DKAb
dezember : #	DKAb
dezember _ #	CIAc
dgn	cJM;
dh	=AAd
dhr	>;@i
di	@MKa
di #	N0aO
di # euro	;9Gd
di # mesi	BH=f
di # ¤	Y?];
di _ a	OU@P
di _ addebito	cF_/
di _ al	@M9b
di _ alla	<C]P
di _ assolta	?EZM
di _ c	C9f>
di _ che	E@b@
di _ con	<KGa
di _ considerare	F_R6
di _ da	+]d2
di _ dal	;M^N
di _ del	DZ=O
di _ della	W>TH
di _ di	8:YZ
di _ e	Y=.l
di _ euro	;9Gd
di _ fattura	KL?]
di _ fiscale	D6k7
di _ giorni	MM9f
di _ ha	<Ce@
di _ i	UGb6
di _ il	;@^S
di _ importo	_@Q7
di _ in	@AeD
di _ la	6@S]
di _ le	P_a1
di _ legale	UDY;
di _ liberale	@h:8
di _ lo	aG:S
di _ mese	YF:]
di _ mesi	>E9k
di _ n	;OaD
di _ nessun	Ua5P
di _ per	=HYQ
di _ pratica	B@f?
di _ priva	J?b?
di _ rata	aDRA
di _ respinta	A:e<
di _ sanzione	B4ZR
di _ saranno	KK>_
di _ sollecito	AHk4
di _ somma	=[Y1
di _ sono	aZ>5
di _ sul	@HE_
di _ tenerne	L]I?
di _ versamento	aJ7a
di _ ¤	c8EJ
di _ è	>KWU
di accredito	@Wb/
di addebito	aDP7
di annullamento	E9n3
di annullamento in	MG^?
di attivazione	<LR_
di autotutela	FAa@
di autotutela respinta	FAa@
di bolletta	<dE5
di bollo	==J_
di bollo assolta	?EZM
di bonifica	;AKa
di cancellazione	JBb@
di chitarra	V2CZ
di chiusura	KHh8
di chiusura da	MJa@
di cortesia	D7SX
di cortesia della	GFbB
di cortesia priva	J?b?
di credito	GW^*
di credito #	^>R>
di credito a	La=I
di credito n	FEbC
di diffida	;=aH
di disattivazione	GHaE
di effetto	@l=5
di emissione	?DaL
di emissione :	AH>e
di erogazione	@h:8
di erogazione liberale	@h:8
di fattura	G=k2
di febbraio	CHbD
di gestione	;aOE
di gestione pratica	B@f?
di giulia	TCY5
di giustizia	W=MD
di giustizia a	Y?Q5
di incasso	FDaA
di l	MDa@
di l #	MDa@
di lavoro	a6QA
di lite	_6Z=
di maggio	aOK>
di marzo	]aC)
di mora	7aHL
di noleggio	^DH@
di non	>T>T
di non considerare	F_R6
di non tenerne	L]I?
di notifica	@A=e
di nuoto	We?7
di nuovo	6<iE
di ogni	aL@D
di pace	>XTE
di pagare	>DL^
di parcella	8_X>
di preavviso	<@aH
di proprietà	DDBb
di prova	Dk:6
di questa	Z]E3
di questa somma	D^K9
di questo sollecito	AHk4
di riscontro	HKb?
di ritardo	HG5g
di ritardo saranno	KK>_
di scadenza	dV>;
di sgravio	E;j5
di stampa	:aBL
di tenuta	h>:Y
di tutela legale	UDY;
di un	IL>c
di una	@?[L
di valore	EYZ<
di valore fiscale	J?b?
di versamento	b;DK
di versamento da	D>d=
di vicenza	O=QW
di ¤	QaCF
di ¤ #	QaCF
dic	-?Ya
dic #	6D?o
dice	??YU
dice que	BBcD
dicembre	;G0w
dicembre :	@?;h
dicembre _ #	<[KN
dicembre quota	H_R2
dicembre quota #	H_R2
dich	IJ@a
dichiarazione	2>Wf
diciembre	.48{
diciembre #	BG?f
diciembre _ #	8FTW
diciembre de	CI>g
diciembre de #	CI>g
did _ cover	IMf:
did not	8_PJ
did not cover	IMf:
didn't	@ZNK
die #	a;S@
die # euro	M=^C
die # ¤	cFBG
die _ abbuchung	dJA>
die _ abgelehnt	5GfE
die _ am	V@Z:
die _ an	>F>f
die _ auf	b3HL
die _ aus	5aTA
die _ bei	eDJ1
die _ beträge	QIa?
die _ bij	UCU=
die _ bitte	;4q9
die _ bleibt	=<RZ
die _ buchen	WJT@
die _ das	EHl4
die _ der	(OXW
die _ des	c7N=
die _ die	hG;:
die _ direkt	THU:
die _ eine	ACbB
die _ entfällt	=k74
die _ erfolgt	dF>?
die _ erstattet	C?dD
die _ euro	M=^C
die _ fassung	GaCD
die _ forderung	a<U7
die _ für	cC5S
die _ fürs	bDFG
die _ gebühr	aH@J
die _ gilt	9?O[
die _ haben	6fG7
die _ hat	l?B4
die _ hinfällig	JGe=
die _ ihr	@K^I
die _ ihrer	15s4
die _ in	aA<S
die _ kommt	Y@OK
die _ können	@TKQ
die _ lastschrift	ULW?
die _ leider	J4hL
die _ mit	<?N]
die _ nach	ICi7
die _ nicht	,+}6
die _ noch	>@F_
die _ nr	CXW2
die _ ons	=?l0
die _ rate	MAb@
die _ rechnung	D-qA
die _ richtet	DH@a
die _ schon	bLW0
die _ selbst	@?_I
die _ sind	<=l;
die _ storniert	I@aH
die _ trägt	bF>C
die _ unserer	C@YW
die _ vom	7]NJ
die _ von	;jT6
die _ wird	>^SK
die _ wurde	NbD5
die _ wurden	bE;D
die _ zahlen	INf:
die _ zahlt	fJ@6
die _ ziehen	WY8K
die _ zum	<F@f
die _ zur	>9ZP
die _ ¤	cFBG
die _ übernimmt	t/E(
die aan	3En2
die abbuchung	EEh1
die abbuchung von	:KgC
die abschläge	PGa9
die alte	JAaE
die beitragsforderung	?h99
die beitragsrechnung	HbG9
die beitragsrechnung vom	HbG9
die bestattungskosten	ZIN?
die betreibung	@?]L
die beträge	:JJa
die datum	;aY=
die erstattung	B=j=
die erste	U>D[
die erste abbuchung	dJA>
die folgenden	KEa@
die forderung	=jG9
die forderung ist	C]S1
die forderung wurde	>VY@
die frist	DH?c
die frühere	D5j<
die gebühr	Y^5L
die gebühr für	cG;H
die geldstrafe	]B@L
die geplatzte	ULW?
die geplatzte lastschrift	ULW?
die gerichtskosten	bE>?
die grundsteuer	a9b7
die haftpflicht	bI>?
die haftpflicht des	bI>?
die hausverwaltung	aF>E
die heimkosten	]?X7
die hundesteuer	E3dW
die hälfte	6Fk=
die hälfte der	=Ig;
die is	B=i>
die karte	ZE:^
die kaution	3=iA
die kaution wird	6C_M
die kosten	a2W7
die kosten der	HFa;
die kosten des	Z?Y4
die kosten übernimmt	g>?8
die kraftfahrzeugsteuer	S>[C
die krankenkasse	>?Fa
die kündigung	==6j
die lastschrift	;IWP
die lastschrift vom	FMd?
die letzte	WHb6
die letzte rate	XHd4
die mahngebühr	9Wa+
die mahngebühr haben	BQX=
die mahnung	<aZ4
die miete	X?PG
die na	IBaB
die na #	IBaB
die nachzahlung	b[=3
die nachzahlung von	YHV>
die nachzahlung ziehen	bL?E
die niet	EDbC
die nog	MFd;
die notarkosten	XDY:
die nächsten	QI[=
die pflegekasse	a@N8
die pflicht	A=ST
die pflicht zur	A=ST
die prämie	iNI7
die prämie wird	U_=E
die rechnung	Xa>@
die rechnung ist	SPT7
die rechnung nr	CXW2
die rechnung selbst	HAcB
die rechnung wurde	^U9A
die rechtsschutzversicherung	_AT4
die restlaufzeit	B?WU
die restlichen #	IMa;
die sache	DD@a
die schlussrechnung	DFn4
die schule	TE;[
die sicherheitsleistung	8Bf@
die sie	W7SW
die steuer	<cH8
die stornierte	K=aH
die stornierte rechnung	K=aH
die u	d>EB
die u bij	UCV8
die van	68^R
die versicherung	HCi1
die verwarnung	FJd:
die wir	F?n1
die zahlung	R8[E
die zahlungspflicht	KHa?
die zahlungspflicht nicht	KHa?
die zeit	L?XU
die ögk	Z@SC
die übrigen	GHa>
dieci	<7ZP
dieci _ dalla	MLe;
dieci giorni dalla	MLe;
dienen	9Y4e
dienst	00Pg
dienstag	@EBc
diensten	?DFa
dient	Kj@1
dient _ nota	BIcB
dient _ zelf	ALaI
dient deze	DMaE
dient nur	b?=I
dies	0gJB
dies _ bitte	HWS?
dies _ keine	KcD<
dies _ wurde	LB5f
dies ist	JX>T
dies ist keine	KcD<
dies schreiben bitte	HWS?
dies schreiben wurde	LB5f
diese	UN],
diese _ bitte	2Eo7
diese _ erhalten	YF>Y
diese _ ersetzt	@,w1
diese _ ist	Dt';
diese _ weg	Eb?B
diese _ wurde	]l96
diese abrechnung	:bQ<
diese hier	ILa6
diese mahnung	JId>
diese rechnung	^RT'
diese rechnung ersetzt	?-t7
diese rechnung ist	Ai8@
diese rechnung weg	Eb?B
diese rechnung wurde	Sr;6
diesem	G7RU
diesem _ :	?I_C
diesem _ überschnitten	GEaB
diesem jahr	TIe8
diesem schreiben	<>OY
diesem schreiben überschnitten	GEaB
diesen	OMd3
diesen _ bitte	D7j:
diesen _ zahlen	CAcA
diesen betrag	ZQO;
diesen betrag zahlen	CAcA
diesen vertrag	LHc>
dieser	1SZH
dieser _ ersetzt	I8cA
dieser _ gilt	I>XM
dieser _ nicht	;DcC
dieser _ wurde	Fb=?
dieser abrechnung	GaBA
dieser bescheid ersetzt	I8cA
dieser bescheid gilt	I>XM
dieser gebührenbescheid	Hb<>
dieser rechnung	7:kB
dieser rechnung nicht	;DcC
diesmal	GFh:
diesmal _ sie	CMa?
diesmal müssten	CMa?
diesmal müssten sie	CMa?
diesmal nicht	CIc?
diez	@FYM
diferencia	0B^Y
diferencia a	9KfA
difetto	CE=c
difference	R=JV
differenza	/@jJ
diffida	25V[
différence	=>dK
dig	JIEa
digital	B?Q[
digitale	G:VX
digitale machtig	QC_<
dimissioni	G_R4
dimissioni ricevute	H_R2
dinero	61W[
dinero de	A9kA
dinero en	?@>c
dinner	X:ZC
dinner money	[Aa:
dinsdag	TA@V
dipendente	aBQ9
dir	:aMF
dirección	=?:k
dirección de	CDDa
direct	n=R4
direct :	[IQ@
direct _ and	FNa@
direct _ cancell	BHi<
direct _ customer	Y=V6
direct _ date	dNF<
direct _ does	KIi8
direct _ from	_N>S
direct _ guarantee	BMaE
direct _ held	BLe=
direct _ instruction	ODj5
direct _ is	?LUP
direct _ of	VK<X
direct _ payer	RDY-
direct _ please	dDF;
direct _ so	aJ@S
direct _ was	@HUS
direct _ we	<LG_
direct _ we'll	<Oj>
direct _ with	?NUV
direct _ you	ANbG
direct _ your	aNY;
direct claim	cO=I
direct debit	a>X@
direct debit :	<GSZ
direct debit and	FNa@
direct debit cancell	BHi<
direct debit customer	Y=V6
direct debit date	dNF<
direct debit does	KIi8
direct debit from	_N>S
direct debit guarantee	BMaE
direct debit held	BLe=
direct debit instruction	ODj5
direct debit is	?LUP
direct debit of	VK<X
direct debit payer	RDY-
direct debit please	]GN?
direct debit so	aJ@S
direct debit the	_N<S
direct debit was	@HUS
direct debit we	<LG_
direct debit we'll	<Oj>
direct debit with	?NUV
direct debit you	ANbG
direct debit your	aOGA
direct lsv	^DV3
direct postfinance	h>9=
direct to	YOU=
directamente	}7-%
directamente _ compañía	aMAF
directamente _ la	aFAB
directamente a	i@<4
directamente a la	aFAB
directamente al	i>B3
directamente la	eL;D
directement	{97,
directement _ la	PNX?
directement _ votre	eK@=
directement par	e?6E
directement à	cGE3
direction	G@>b
directiva	<U]5
directiva _ ha	Ce>A
directiva le	Dg4E
directiva le ha	Dg4E
directiva no	H4kD
directly	p8C.
directly _ the	aBE@
directo	o5E2
directo _ la	oI18
director	W>CR
direkt	t9H"
direkt _ dem	OAZ<
direkt _ ihrer	eJ>B
direkt _ uns	[KO?
direkt an	s;54
direkt an uns	[KO?
direkt in	@Gm0
direkt mit	ZCR6
direkt mit dem	OAZ<
direkt mit ihrer	dK?C
direktverrechnung	U@V9
direktverrechnung _ der	U@V9
direktverrechnung mit	U@V9
direktverrechnung mit der	U@V9
diretta	T;X*
diretta :	eE;@
diretta salda	bI@?
direttamente	~,6#
direttamente _ lei	QJ^<
direttamente al	f@;@
direttamente dalla	aBA@
direttivo	>ZOB
direttivo _ ha	>e@:
direttivo le	@h5>
direttivo le ha	@h5>
direttivo non	J0lC
diretto	W:PE
diretto _ conto	dJQ6
diretto _ non	aHN=
diretto da	dHB6
diretto lsv	eI<D
diretto non	4IQ[
diretto non attivo	:IL[
diretto sdd	aLAD
diretto sepa	TF^;
diretto sul	ZKa6
diretto sul conto	ZKa6
diritti	Y9PP
diritti d'autore	_Ad7
diritti di	?>@c
diritto	<8Ma
diritto allo	GE=e
diritto di	>=_M
disattivazione	FGf?
disc	DDGb
discapacidad	@Yc5
discharg	=ACj
discharg _ #	AFHe
discharge	^H7W
disconnect	7J_Q
discount	"aON
discount _ #	>:Ec
discount of	FFa>
discount of #	FFa>
disculpe	8f;T
disdetta	B8ZW
disdetta _ #	F@L]
disdetta _ dovuto	N=bE
disdetta in	E;h?
disdetta ricevuta	;5Ha
disdetto	><h=
disdetto _ ritardo	IFa>
disdetto in	FAf;
disdetto in ritardo	IFa>
disguido	?l:1
dish	GHCa
dismiss	6pZ+
dispatch	MaB@
dispense	=Id@
dispense _ cotisation	BTY7
dispense _ de	E?l2
dispense de	@S[4
dispense de cotisation	BTY7
dispense pas	D<_L
dispense pas de	E?l2
dispiace	DU<W
dispone _ #	IGaC
dispone de #	IGaC
disponibile	X<?c
disponibile #	8@Hg
disponible	>GJc
disposal	CAEb
disposez	@DVU
disposez _ quatorze	KKb?
disposez de quatorze	KKb?
dispositivo	P;b5
disregard	Uk8?
disregard the	aFK6
distinti	[=8T
distinti saluti	[=8T
district	6:;t
district council	EBFa
dit	WTN>
dit _ ;	<GaR
dit _ aan	pD5/
dit _ binnen	NO=c
dit _ de	E>TR
dit _ een	Ea;X
dit _ geen	8ZT-
dit _ is	N_A@
dit _ met	aGDC
dit _ niet	@T3[
dit _ nog	JJaA
dit _ te	AG<f
dit _ uiterlijk	CMHa
dit _ uw	]CK=
dit _ van	aFBD
dit _ voor	F.n6
dit _ wordt	]EM<
dit af	aFBD
dit af van	aFBD
dit bedrag	W3D[
dit bedrag binnen	NO=c
dit deel	I?aB
dit deel voor	I?aB
dit graag	BKFa
dit is	0WZ>
dit is een	Ea;X
dit is geen	8ZT-
dit jaar	b_4C
dit niet	<>SW
dit overzicht	IAd>
dividendo	[KO<
dix	;@M_
dix ans	CC@a
dkv	W@Z9
dm	>Xc<
do	cE6T
do #	7CEo
do _ #	9@Fi
do _ :	;IJg
do _ collect	aG8Q
do _ currently	>FiC
do _ have	D]V<
do _ pay	^[3G
do _ remit	bI:3
do _ send	^@=R
do _ thing	bMH>
do a	]JX6
do it	JIEa
do not	jP4C
do not currently	>FiC
do not have	D]V<
do not pay	^[3G
do not remit	bI:3
do not send	^@=R
do noth	CKd>
do you	HLCa
do zapłaty	BBIb
dob	=FLf
dob #	=FLf
dob # #	=FLf
dob _ #	=FLf
doble	;@:j
docket	>CDf
doctor	Ec*^
document	2cQ<
document non	Hh?4
documento	SiA7
documento :	9a<_
documento _ #	E"oa
documento _ di	@^Y6
documento _ es	^^;;
documento _ informativo	bR=5
documento _ no	@aGH
documento _ valido	DUQ8
documento _ válido	Hb?F
documento de	Am66
documento informativo	?bEG
documento informativo no	@aGH
documento no	Rb@7
documento no es	^^;;
documento no válido	Hb?F
documento non	DXO6
documento non valido	DUQ8
documento privo	@^Y6
documento privo di	@^Y6
documento solo	c:H7
documento ¤	EWP9
dodici	B@aA
dodici mesi	B@aA
doe	T=TM
doen	Z<CZ
doen het	_DP8
doen we	KB7d
does	7;aR
does _ cover	FIa?
does not	8=aL
does not cover	FIa?
doesn't	29[[
doesn't _ this	A?[T
doesn't _ to	EHi6
doesn't put	F@e6
doet	?FVS
doet u	@GaL
dogana	@cB;
doganale	Gc?=
doit	?8ZP
doit être	C:ZN
dolor	FDEa
domain	K;<e
domanda	37Ua
domestico	C;6i
domicile	<A;e
domicilia _ pago	NOg8
domicilia el pago	NOg8
domiciliación	P3[G
domiciliación :	IMaC
domiciliación _ #	qDU%
domiciliación _ a	=KdH
domiciliación _ adeudo	?LbH
domiciliación _ de	ZDQ9
domiciliación _ en	YMU<
domiciliación _ rellenar	FJcD
domiciliación bancaria	hCDC
domiciliación de	?LbH
domiciliación de adeudo	?LbH
domiciliación ha	K>fE
domiciliada	iDF5
domiciliado	o/W"
domiciliado :	5?{"
domiciliado : no	L@h0
domiciliado ;	HK4d
domiciliado _ #	aFO;
domiciliado _ cargo	IIb5
domiciliado _ cuenta	aNJ@
domiciliado _ la	gMJ7
domiciliado _ no	L@h0
domiciliado _ pago	=KdD
domiciliado _ tienen	3LmD
domiciliado cargo	fF@?
domiciliado el	JIc9
domiciliado el pago	=KdD
domiciliado en	zB2,
domiciliado en cuenta	aNJ@
domiciliado no	aDG@
domiciliado no tienen	3LmD
domiciliar	=4~&
domiciliar _ recibo	HHe:
domiciliar el	EFo.
domiciliar el recibo	HHe:
domiciliata	^0DN
domiciliation	b:Z/
domiciliation :	VF1b
domiciliation _ #	lDM1
domiciliation _ :	YEN>
domiciliation _ active	gF;?
domiciliation _ le	:>h;
domiciliation _ par	2Jt+
domiciliation active	u@1+
domiciliation est	bN?N
domiciliation est active	bN?N
domiciliation européenne	hF;=
domiciliation le	nI8=
domiciliation le #	nI8=
domiciliation refusée	7Fr(
domiciliation refusée par	BJk,
domiciliation révoquée	8>k6
domiciliation révoquée le	:>h;
domiciliato	k;:2
domiciliazione	T1j(
domiciliazione _ attiva	^?R"
domiciliazione _ dalla	;IhF
domiciliazione _ deve	GLb@
domiciliazione _ non	O?G_
domiciliazione _ stata	@?e?
domiciliazione attiva	g<@)
domiciliazione attiva non	SBQ<
domiciliazione bancaria	a?KH
domiciliazione bancaria attiva	cL??
domiciliazione e	CEk3
domiciliazione e non	JHh>
domiciliazione non	.A~"
domiciliazione non attiva	2Cu*
domiciliazione non deve	GLb@
domiciliazione è	^=O>
domiciliazione è stata	@?e?
domicilie	<Dx+
domicilie _ cuota	ALc>
domicilie _ recibo	EIdC
domicilie su	?Hi:
domicilie su cuota	ALc>
domicilie sus	GIcA
domicilio	34-t
domicilié	^/a)
domiciliée	eHE:
domiciliër	h7Y2
domiciliër :	aCS5
domiciliër _ #	u?G'
domiciliër _ de	cLF<
domiciliër _ door	?KdC
domiciliër _ geweigerd	GNd<
domiciliër _ op	H?0g
domiciliër geweigerd	?KdC
domiciliër geweigerd door	?KdC
domiciliër geïnd	aNHF
domiciliër geïnd op	aNHF
domiciliër is	XM<^
domiciliër op	lD<8
domiciliër op #	eE>A
domiciliër stopgezet	6<_W
domiciliër uitvoer	iE:;
domiciliër van	aMJA
domiciliër werd	=HTW
domiciliër werd geweigerd	GNd<
domiciliër wordt	gF?C
dominio	CB@b
domizilierung	i3[.
don	5O4d
don _ nature	DdB:
don _ no	IS=X
don en	DdB:
don en nature	DdB:
don julián	G[T9
don't	SD.l
don't _ a	YH?X
don't _ by	@HSS
don't _ card	@CC_
don't _ it	Cb<M
don't _ this	Ee@@
don't pay	5k;P
don't pay by	@HSS
don't pay it	Cc>B
don't pay this	FfB5
don't send	_HU:
donación	<p40
donación _ especie	Id>=
donación en	Id>=
donación en especie	Id>=
donat	=p6/
donat _ the	GcF;
donat to	GcF;
donat to the	GcF;
donativo	AdB8
donc	9AaN
donc facturé	F?d@
done	1U3l
done #	EEKb
done _ #	AEJd
donne _ à	KTW@
donne lieu	KTW@
donne lieu à	KTW@
donné	;A?f
donné sont	?I?b
dons	CcB<
dont	??7l
door _ #	.s1?
door _ :	=Hf;
door _ bank	5IgK
door _ de	[U4W
door _ te	P;NR
door _ verhuurder	[HP>
door _ verzekeraar	H>8c
door _ we	NG[>
door _ werkgever	fG9<
door _ zorgverzekeraar	?Hh2
door _ ¤	YER6
door de	kH5@
door en	WN]7
door factuur	Dh@6
door factuur #	Dh@6
door het	WQY(
door maar	NGa<
door ons	<FaP
door patiënt	ZER4
door patiënt ¤	VFT8
door u te	P;NR
door uw	D=YR
door uw bank	5IeM
door uw zorgverzekeraar	?Hh2
door verzekeraar	WBS;
door ¤	?BCe
door ¤ #	?BCe
doorgehaald	4w4*
doorlopend	i@76
doorlopende	M@d8
doorlopende _ :	UDR@
doorlopende _ sepa	4Fl@
doorlopende machtig	N?a;
doorlopende machtig :	UDR@
doorlopende machtig sepa	4Fl@
dopo	68eO
dopo _ #	A6h;
dopo _ consegna	ILb<
dopo _ del	PKX>
dopo il	>-v.
dopo l'utilizzo	PKX>
dopo l'utilizzo del	PKX>
dopo la	CSa=
dopo la consegna	ILb<
doppelt	8y+*
doppelt _ bitte	Bf@7
doppelt berechnet	Ed=;
doppia	6p25
doppione	9e^,
doreen	=DDe
dort	6EO_
dorthin	@7aH
dos	AZ.b
dos cuota	AAj>
dos mese	=F;i
dos vece	8i;@
dossier	*jR;
dossier #	B=Bh
dossier :	B<7k
dossier _ #	>;<m
dossier _ au	@<c>
dossier gesloten	Id?;
dossier offert	FBf8
dossier transmi	A>d<
dossiernummer	D>Aa
dott	@>Ae
dott ssa	A?Ad
douane	>h;<
douane uniquement	H_F?
double	/w.1
double emploi	=hA8
double pour	GaIB
douze	C;_J
douze mois	O<PQ
dovuta	ADeA
dovuta per	J8fL
dovute	FBf9
dovuto	BaT9
dovuto per	<:bJ
dovuto ¤	/e_4
down	55[X
down _ #	@KAc
down _ the	;BeB
down _ time	aNEA
down as	INc?
download	HGaB
doña	C>Kb
doña marta	PL[<
dpa	d<S8
dpr	A<bC
dpr #	A<bC
dpr # #	A<bC
dpr _ #	A<bC
dr	/B<r
dr med	GAGa
draft	f]S(
draft #	UI_<
draft # #	UI_<
draft _ #	fGe,
draft _ not	b?D<
draft customer	i?<6
draft do	b?D<
draft do not	b?D<
draft not	@m?/
draft of	DFaE
draft on	kLG5
draft on #	gMH:
dragen	@WZ7
drauf	9i6?
draw	;DYZ
drawn	f;:D
drawn _ #	>JaU
drawn _ the	mLF2
drawn from	nB09
drawn from the	mLF2
drawn on	;G^Y
drei	C>'y
drei jahre	IJ9f
drei monate	GL>c
drei monaten	DMDa
drie	P<0j
drie maanden	@D6k
drie termijnen	cIB@
drinkwater	?=]Z
drip	BEDc
dritte	BDaD
drive	HF=g
driver	=1bP
driver :	BA0n
driver's	dG@=
driver's _ has	dG@:
driver's insurer	dG@:
driver's insurer has	dG@:
droit d'auteur	YF[;
droit d'inscription	aaN3
droit de	BBAc
drop	?8YX
drop _ the	UFa?
drop in	CFaE
drop in the	DGbB
drop the	ELaA
dropp	1OV[
dry	A7Cl
dt	@EGh
dt #	AGJf
du #	CgW<
du # #	;DcN
du # :	>:QV
du # au	C>]K
du # décembre	AD=i
du # e	Gb=B
du # février	?]?N
du # janvier	T6WH
du # juin	=Ud5
du # mai	cX;A
du # mars	QZT9
du # novembre	EX8V
du _ #	6=aa
du _ :	d5KE
du _ a	;Hg<
du _ au	B>SY
du _ de	K7L[
du _ die	CMo1
du _ décembre	AD=i
du _ e	Fb>E
du _ février	?]?N
du _ janvier	T6WH
du _ juin	=Ud5
du _ mai	cX;A
du _ mars	QZT9
du _ novembre	EX8V
du _ public	aBGK
du _ semestre	PG?[
du _ soit	DMIa
du _ vous	aG;Q
du _ à	BGc<
du bureau	??aL
du chantier	BGFb
du client	-G{-
du compte	WD^6
du loyer	RGX?
du lundi	FGAa
du matin	I?<g
du mois	a?]1
du montant	HDbA
du paiement	LFa>
du patient	:EBc
du patient :	>Kp0
du premier semestre	SG?W
du présent	IG<c
du rhône	dCI8
du solde	GFj8
du syndicat	DI>b
du talon	CGi8
du tier	eK<A
du trésor	aBGK
du trésor public	aBGK
du val	BBCa
du vieux	CBBc
du véhicule	BBk9
dubbel	1|0'
dubbel gefactureerd	?l@3
dubbele	>SXB
duches	CCDb
duda	<=9i
due	@PH_
due #	7DX^
due # #	6EWW
due # april	DL8o
due # february	9JGm
due # january	IMAi
due # july	KCj6
due # march	=LBm
due :	R=2a
due : #	T>BS
due : ¤	ME4d
due _ #	4DRd
due _ :	0JPi
due _ april	DL8o
due _ completion	FKg9
due _ february	8FEp
due _ january	HMAj
due _ july	KCj6
due _ march	=LBm
due _ the	DKb@
due _ you	Z>Z<
due _ zero	j5N"
due _ ¤	::%w
due after	CKe?
due amount	GH;e
due and	@H_G
due at	FKb@
due at the	GLd=
due by	DFFe
due by #	FGIa
due date #	6KKi
due date :	3MJs
due from	SHa8
due from you	SHa8
due in	@H?f
due jan	aMIA
due jan #	aMIA
due may	EKe<
due may #	EKe<
due on	2HYW
due on #	6E@j
due on completion	FKg9
due on receipt	KEa=
due par	FKb>
due rate :	ILa?
due to	VdC2
due today	69Db
due volte	;hM.
due within	MJ=e
due within #	MJ=e
due ¤	T1XE
due ¤ #	"9]]
due ¤ zero	j5N"
dues	]=9W
dunmore	ACCc
duo	H>Ra
duplicaat	*Tq"
duplicaat op	<<e>
duplicaat voor	;l2>
duplicado	&Xk)
duplicado _ a	G@_C
duplicado _ factura	G;f9
duplicado _ recibo	=Dh;
duplicado a	DTY?
duplicado de	E8j3
duplicado de factura	G;f9
duplicado de recibo	IEc>
duplicado del	?K_F
duplicado del recibo	?K_F
duplicata	)Aq;
duplicata _ facture	D@f9
duplicata _ impayée	IEc7
duplicata _ non	IAh6
duplicata _ vos	Cj:7
duplicata de	DAd<
duplicata de facture	DAd<
duplicata facture	C7t&
duplicata facture impayée	IEc7
duplicata facture non	JAc?
duplicata pour	>n45
duplicata pour vos	Cj:7
duplicate	-gk"
duplicate _ at	KFb@
duplicate _ your	Bd8?
duplicate bill	<[Q3
duplicate for	<h4<
duplicate for your	Bd8?
duplicate of	EfQ2
duplicate original	B6fG
duplicate sent	KFb@
duplicate sent at	KFb@
duplicato	'M}#
duplicato _ non	E?f;
duplicato _ uso	Eh1?
duplicato ad	Eh1?
duplicato ad uso	Eh1?
duplicato l'originale	CAf9
duplicato richiesto	3)s1
duplicidad	:o88
duplikat	BEl0
dura	=;:j
durante	5?=k
durante #	CK=c
durante _ mese	@L_F
durata	=A<g
durata di	BKCc
durch	kW=/
durch _ #	9n48
durch _ einspruch	C?L[
durch _ mieter	aED?
durch _ nr	HaAA
durch _ rechnung	G_@I
durch _ vom	=h3=
durch den	T)^E
durch den mieter	aED?
durch die	OK^<
durch die rechnung	G_@I
durch ihre	TJ;Y
durch rechnung	Ao07
durch rechnung #	Cj4<
durch rechnung nr	HaAA
durchschlag	>j<6
durchschlag für	>j<6
during	ZJ;Y
during the	[J;Y
durée	86aX
dus	JXV=
dus _ over	eG8J
dus niet	kG3G
dus niet over	eG8G
dus zelf	@GcI
duty	Z60[
duty _ #	a@=K
duty ¤	a@=K
duty ¤ #	a@=K
dwangbevel	8:5m
dà	EBd>
dès	T/PS
dès _ de	@:h<
dès réception	<?TX
dès réception de	BBcB
débit	kAZ-
débit _ :	V@b8
débit _ compte	bJ@A
débit _ dpa	hJ7A
débit _ en	ADbB
débit _ le	aL=E
débit _ votre	aFM=
débit de	cFL<
débit de votre	aFM=
débit direct	a?U<
débit du	bJ@A
débit du compte	bJ@A
débit impossible	DFaG
débit préautorisé	X8e-
débit préautorisé :	EAb>
débit préautorisé dpa	hJ7A
débit préautorisé en	ADbB
débit préautorisé le	aL=E
débiter	;Em4
débiter _ compte	BIc>
débiter votre	BIc>
débiter votre compte	BIc>
débiteur	W6NL
débiteur :	^@9G
débiteur _ #	8@j7
débiteur de	G=b4
débiteur de #	8@j7
débito	t%a"
débito _ !	=KaE
débito _ :	[=DQ
débito _ dado	B;dH
débito _ por	ELaB
débito _ vto	aL:J
débito _ y	=Gf>
débito automático	b-Z4
débito automático !	=KaE
débito automático :	[=DQ
débito automático dado	B;dH
débito automático vto	aL:J
débito automático y	=Gf>
débito en	^AX5
débito rechazado	ELaB
débito rechazado por	ELaB
débité	~?="
débité :	p891
débité _ #	s7B*
débité _ la	hI<?
débité _ lsv	aLLB
débité _ votre	hI;=
débité de	uF.7
débité de #	hK>F
débité de votre	hI;=
débité le	dCN5
débité le #	dCN5
débité par	aLLB
débité par lsv	aLLB
débité sur	dDE@
débitée	~0E"
débitée _ #	aCO1
débitée _ le	mJ:6
débitée de	qC07
débitée de #	pD/9
débitée le	;Ji<
débitée le #	;Ji<
débitée à	bF:B
débutera	EMd=
débutera à	FNaB
déc	2FGm
décembre	=?<u
décembre #	6D6v
décembre _ la	FFaB
décembre nous	Fd:?
décennale	CACb
déchet	@FEa
décision	9aa5
décision de	BaA?
décision du	K^Y@
déclarez	;I;f
décommandé	>6_O
déduction	1:p:
déduire	8?r,
déduire :	9Ak4
déduit	]+t"
déduit :	:Jj9
déduit : #	:Jj9
déduit _ #	:Jj9
déduit _ dû	H@_H
déduit _ la	6;n5
déduit _ reste	JIe:
déduit _ à	OG[;
déduit de	U8j.
déduit de la	6;n5
déduit il	JIe:
déduit il reste	JIe:
déduit net	AHg>
déduit net à	AHg>
déduit reste dû	H@_H
déduit solde	Y<W<
déduit solde à	=McH
déduite	Y5j.
déduite _ votre	_?GN
déduite _ à	9Ml8
déduite de	h<>?
déduite de votre	_?GN
déduite reste	7?u/
déduite reste à	9Ml8
défaut	::Mb
défaut _ paiement	E@l5
défaut de	B@g@
défaut de paiement	E@l5
définitif	69eG
définitive	GDcB
définitive _ à	GEaE
dégrèvement	.im"
dégrèvement _ vous	7fFE
dégrèvement partiel	KJe:
dégrèvement total	3~'%
dégrèvement total vous	7fFE
déjà	L7aF
déjà _ ?	:LV[
déjà réglé	[;c"
délai	2EFi
délai _ paiement	EF=d
délai cotisation	KTT?
délai de	;C;k
délai de paiement	EF=d
délai la	F@YL
démarche	aA?R
démarche n'est	nE4:
démission	CU]5
démission datant	CU]5
dépannage	NAa9
départ	4eJR
départ #	BF=d
département	h>>6
dépen	g*a"
dépen nous	[@U<
déplacement	Hc;B
déposer	HL;e
dépôt	T3YI
dépôt _ garantie	W6SJ
dépôt de	W6OM
dépôt de garantie	W6SJ
désactivé	DKbA
désignation	A:Ae
désormai	4@m@
détachable	>AVO
détacher	EAq*
día	dDJD
día #	lFU#
día _ #	;IS_
día _ la	?McA
día _ pago	EMFa
día de	FBi=
día de pago	EMFa
día del	cL5N
días	98Pd
días _ #	EL<d
días _ de	KMAa
días _ para	KFg<
días _ se	JIBa
días _ sin	K<m0
días a	HM>b
días de	AJ5m
días natural	@EEa
días natural para	KFg<
días natural se	NN5j
días para	KK<c
días se	HIc>
días sin	EBi5
días y	KJaA
dû	M2RX
dû #	05lB
dû # ¤	05lB
dû :	@aAS
dû _ #	<BEc
dû _ le	DCc?
dû _ ¤	^2U8
dû en	=D_G
dû le	<C?g
dû le #	@HDb
dû par	>Bj8
dû par le	DCc?
dû zero	iC97
dû zero ¤	iC97
dürfen	?B9g
e	3?Vh
e #	<C>n
e # #	JLCa
e _ #	E9UT
e _ :	?N4l
e _ a	5B_K
e _ da	1Tf9
e _ del	HF=a
e _ e	GCaE
e _ il	>?^K
e _ la	;AlB
e _ le	aVE:
e a	5@m8
e a #	?Ak6
e bank	>G]J
e ci	I_=O
e contatore	JJBa
e geïncasseerd	cM<E
e i	ZI=R
e i #	ZI=R
e il	<A?i
e imposte	EGBb
e mail	<aHF
e mensualité	ZNU@
e non	6aGO
e onorari	a@U3
e provision	FLGa
e può	HEc=
e rate	LGf<
e se	LI>c
e sostituisce	J4q:
e sostituisce la	K5l@
e spese	CFBb
e termijn	=K@i
e transfer	BKAa
e v	AAEe
e va	9FTW
e versement	AEAi
each	Y?LN
each _ from	cOGA
each _ to	DHBc
each and	>JbC
each month	bIGA
each month from	cOGA
ean	A=Cm
early	<<dG
early _ charge	D@l3
early termination	D@g9
early termination charge	D@g9
earning	RJa?
earning order	VLY=
easiest	GOe=
easiest _ to	GOe=
easiest way	GOe=
easiest way to	GOe=
east	EEJa
easy	8>U^
eau	G:8i
eaux	?>Dd
ebill	a#w"
ebill :	:Bj9
ebill _ aktiv	_H>D
ebill _ freigegeben	TG_9
ebill _ lsv	GOaC
ebill _ sie	CKc?
ebill dauerfreigabe	_H>D
ebill dauerfreigabe aktiv	_H>D
ebill mit	bN9J
ebill oder	GOaC
ebill oder lsv	GOaC
ec	hEN1
ec _ bezahlt	dM?>
ec karte	iH>8
ec karte bezahlt	dM?>
ecco	CE>c
economiche	@@Je
ed	FMBa
edificio	>ADg
education	a7O8
een	":Qu
een _ die	LFe=
een _ en	Gk2J
een _ jaar	aLa<
een _ kunt	MCt*
een _ met	?V8b
een _ nota	IFc;
een _ op	GEAa
een _ reken	>_=Q
een _ van	8ANd
een _ wordt	9HbO
een aanman	IK;e
een afbetalingsplan	ID=b
een bedrag	AKg>
een besluit	MHa@
een bezwaarschrift	GEm2
een domiciliër	KMa?
een dwangbevel	HFBb
een heel	aLa<
een heel jaar	aLa<
een herinner	LMAa
een jaar	QH=a
een kopie van	EEk6
een kwitantie	DFd:
een machtig	3Bp@
een nieuwe	<n2D
een nieuwe reken	DgC4
een openstaande	EEf9
eenpersoonskamer	<7U^
eens	DA8j
eens met	HD@a
eerder	>?ZN
eerst	PAe5
eerst _ #	XN[<
eerst _ de	VJW@
eerst _ op	HFa<
eerst af	ME^;
eerst af op	HFa<
eerst de	MNaB
eerst zelf	;IaK
eerste	T,/j
eerste _ #	SB9X
eerste afschrijv	gLB:
eerste halfjaar	ID?_
eerste op	cI?C
eerste op #	eI@@
eerstvolgende	kEa/
efectivo	i*FK
efectivo _ #	o78-
efectivo _ tarjeta	9L:g
efecto	6~?'
efecto _ #	FDhD
efecto _ sanción	Ka?E
efecto del	GZ@P
efecto la	Ci=9
efecto la sanción	Ka?E
efecto no	Hf<=
efectuado	dAO;
efectuar	DHg4
effective	?LEc
effectué	JFa3
effet	=Xa:
effet _ #	BHe<
effet le	BIe:
effet le #	BIe:
effetto	<jH8
effettuare	WZ@P
effettuato	l?79
eft	i2;J
ehrenmitgli	=q;,
eigen	7Iu.
eigen _ #	;CaL
eigen _ wlz	^K@H
eigen administratie	EdH9
eigen bijdrage	I6k+
eigen bijdrage wlz	^K@H
eigen reken	1Aq7
eigen risico	A7k@
eigen risico #	;CaL
eigenaar	:8^^
eigenanteil	P2TR
eigenanteil _ #	GKe9
eigenanteil _ abzug	DGm4
eigenanteil _ ¤	^:0_
eigenanteil nach	DGm4
eigenanteil nach abzug	DGm4
eigenanteil von	9Ch8
eigendom	7G;i
eigentum	AF@c
eigentümer	@I^F
eight	<<7o
ein	E1ZV
ein _ befreit	EDd<
ein _ gegen	KHa?
ein _ lastschriftmandat	YI8a
ein _ liegt	4Ai=
ein _ mandat	RJg&
ein _ nicht	cI;N
ein _ von	<;Hd
ein bitte	eGJ8
ein bitte nicht	cI=F
ein bußgeldverfahren	@BaO
ein die	@Di:
ein erlagschein	UE_4
ein guthaben	;aSF
ein lastschriftmandat	DMe=
ein mandat	NOc=
ein sepa lastschriftmandat	YI8a
ein sepa mandat	RJg&
einbehalt	t2D*
einbehalt _ gehaltsabrechnung	aBB@
einbehalt vom	e;H1
einbehalt über	l:>4
einbehalt über gehaltsabrechnung	aBB@
einbehalten	~%0"
einbehalten :	gB:=
einbehalten : #	gB:=
einbehalten _ #	d=C:
eind	dA;M
eind _ de	cIC9
eind van	cIC9
eind van de	cIC9
eindafreken _ #	CKeL
einde	DA>f
eindigend	a@N:
eindigend _ #	a@N:
eindigend op	a@N:
eindigend op #	a@N:
eine	9MRY
eine _ abrechnung	@UZ>
eine _ der	?>u(
eine _ des	D<h?
eine _ lastschriftmandat	DFa<
eine _ mit	AFbE
eine _ rechnung	Y_<>
eine _ von	==VW
eine einzugsermächtigung	CKbC
eine kopie	A8r2
eine kopie des	F?aE
eine kündigung	B??c
eine monat	HI;c
eine nachforderung	@BS[
eine nachzahlung	ACaD
eine nachzahlung von	ACaD
eine neue	Df;B
eine neue rechnung	Hb@F
eine sepa	DFa<
eine sepa lastschriftmandat	DFa<
eine verrechnung	=Ej7
eine verrechnung der	CKa>
eine verrechnung mit	CGc>
eine zahlung	]U>H
eine zahlung ist	]U>H
einem	B@TQ
einen	JI@_
einen _ der	BEg;
einen _ erteilt	dG>;
einen einziehungsauftrag	aDH;
einen einziehungsauftrag erteilt	cG?>
einen teil	>BNY
einen teil der	BEg;
einer	:7Na
einfacher	5L]V
eingang	GU/e
eingegangen	@NOX
eingeht	IF=a
eingeleitet	?BQX
eingelöst	XBV=
eingereicht	d:A=
eingestellt	=o35
eingezogen	lBP+
einhebung	_a=6
einkauf	CDDa
einkommensteuer	=78o
einkünfte	:>Be
einmal	d9'j
einschreiben	=:@g
einspruch	-Hf?
einspruch _ die	B>PW
einspruch ist	JG8h
einspruch wird	8aGL
einspruch wird die	C?L[
einzahlen	Y;ZC
einzahlung	?1g<
einzahlung _ pay	FNCa
einzahlungsschein	NJ>_
einzahlungsschein _ bei	<CDa
einzahlungsschein liegt	<CDa
einzahlungsschein liegt bei	<CDa
einzel	C?Fe
einziehungsauftrag	m*_"
einziehungsauftrag _ abbuchung	fL=?
einziehungsauftrag _ haben	cG?>
einziehungsauftrag _ vor	c?>D
einziehungsauftrag erloschen	18o3
einziehungsauftrag erteilt	cG?>
einziehungsauftrag erteilt haben	cG?>
einziehungsauftrag liegt	c?>D
einziehungsauftrag liegt vor	c?>D
einziehungsauftrag von	eL:@
einzug	n6G9
einzug _ #	V@6W
einzug am	qF?/
einzug am #	eHE<
einzug zum	iHB5
einzug zum #	dIE;
einzugsermächtigung	97n;
einzugsermächtigung _ wir	RLX7
einzuzahlen	7MZG
einzuziehen	SG_5
ejecutivo	F1.t
ejemplar	O^Y"
ejemplar _ el	>.l;
ejemplar para	-Zd%
ejemplar para el	>.l;
ejemplo	9q=&
ejemplo _ recibo	Ai?2
ejemplo de	;s3)
ejemplo de recibo	Ai?2
el #	aP6T
el # %	68aK
el # de	]Q,V
el _ #	dM3M
el _ %	68aK
el _ :	:CbD
el _ a	k1K;
el _ adeudado	JIaA
el _ al	@C?c
el _ ante	::[O
el _ asume	h:C7
el _ automático	CBj8
el _ cierra	7ADj
el _ con	PFv"
el _ corre	<Kf?
el _ cuando	9GgA
el _ debe	DKaF
el _ devuelto	e?G2
el _ domiciliado	.Lt?
el _ durante	FH=b
el _ día	XEa;
el _ el	jT5?
el _ en	I:PY
el _ es	W@3c
el _ ha	Cc<@
el _ ingrese	INaA
el _ la	DHh7
el _ le	9bQ4
el _ lo	N_X'
el _ me	=BaM
el _ mes	9Ei<
el _ mínimo	FCn/
el _ no	cFEH
el _ nos	B>[P
el _ paga	b>Q)
el _ para	:YSK
el _ pero	GBd;
el _ por	ZQ7R
el _ que	A>Oa
el _ queda	?;dK
el _ recibo	bRJ6
el _ sale	cHE4
el _ se	_>EQ
el _ será	R<UM
el _ su	JFbE
el _ tendrá	NOg8
el _ total	aRDB
el _ voluntario	GGe8
el _ y	J<QU
el _ ya	T;VM
el abono a	GDaA
el agua	6BY^
el alumno	hCB8
el ampa	a7a*
el archivo	LaBE
el ascensor	A@@e
el asegurado	OBj1
el ayuntamiento	j[4*
el ayuntamiento asume	h:C7
el banco	P=aB
el banco a	dL?@
el banco como	hD:B
el banco el	pG>/
el banco en	ZJS>
el banco me	=Dg>
el banco nos	9?YU
el bizum	FCd=
el bizum no	JGj3
el cargo	M^W"
el cargo automático	GCcB
el cargo de	HHbB
el cargo por	@dF0
el casero	Ad@8
el cliente	:Ra5
el cliente no	<XT9
el cobro de	D_=Q
el comedor	SD]4
el comedor de	]IO>
el comprobante	B=YM
el concepto	EE=d
el conductor	UDU<
el consumo	_]8:
el contrato se	GF=a
el contribuyente	D@b>
el curso	?CZX
el curso lo	JHa;
el de	ROZ?
el depósito	[DQ>
el depósito que	GKaB
el desatasco	RF]7
el descuento	P6i/
el deudor	CIf<
el dinero	@EBd
el dispositivo	:<n6
el dividendo	[KO<
el débito	FKc=
el débito automático	FKc=
el día	oE>;
el día #	qF<3
el huésp	RAZ<
el importe	c7a,
el importe de	c;S.
el importe se	aLM8
el importe total	aZ7>
el juzgado	aFM<
el lune	UE>V
el mes	AHd@
el mismo	ADcD
el mismo día	GGc?
el número	?BQ[
el número de	?DVV
el paciente	76y#
el pago	KAb@
el pago ?	KM_?
el pago con	HGz"
el pago de	>;x%
el pago mínimo	FCn/
el pago no	=KfD
el pago por	d;?L
el pago tendrá	NOg8
el pedido	H>_F
el plazo	>BQY
el plazo se	II@a
el precio	Db@A
el precio de	Db@A
el presupuesto	>5Y_
el procedimiento	=BZM
el procedimiento de	GGe8
el próximo	TAa9
el próximo recibo	^DN<
el recargo	AFfD
el recargo pero	IDa@
el recibo	W?UF
el recibo a	eJ:H
el recibo de	aa>L
el recibo del	T;a:
el recibo devuelto	e?G2
el recibo domiciliado	.Lt?
el recibo lo	gF;:
el recibo por	V?AW
el recurso	?=u,
el reembolso	:B^P
el reembolso a	DJcA
el repartidor	_<L6
el resto	7IeG
el saldo	XQR3
el saldo a	^?JD
el segundo	?DaC
el seguro	N8h8
el seguro de	XE^3
el seguro del	_G=K
el seguro nos	DNaA
el servicio	@C5j
el siguiente	[K[>
el taller	:_KK
el titular	cBJ8
el torneo	ER[<
el torneo se	ER[<
el total de	ZIS>
el trabajo	Kb?=
el tránsito	D=p4
el último	bCQ;
el último día	aL>O
el último mes	CEaB
electric	;9:m
electricidad	8:<i
electricity	58Fk
electricity bill	<B=d
electronic	BKh6
electrónica	:CCf
electrónica _ #	=G4d
electrónica n	KX<Y
electrónica n #	KX<Y
elektriciteit	A@Gd
elektrizitätsabgabe	@=Bf
elektro	A?Dd
elemento	8;Fo
elena	<:Bj
elettrica	8A^Y
elettrico	<Al4
elettronica	EBbD
elettronica _ a	JIi1
elettronica _ saldare	MMb=
elettronica da	MMb=
elettronica da saldare	MMb=
elettronico	Z<?U
eliminata	6p/4
elk	@EPX
elke	c8?P
elke _ zaterdag	DAEa
elke maand	gK<;
elke tweede	DAEa
elke tweede zaterdag	DAEa
ella	H@VW
ella's	YMa<
ella's _ on	YMa<
ella's swimm	YMa<
ella's swimm on	YMa<
elle	46Ub
elle _ jamai	N>PU
elle vous	?IfD
ello	bI:P
elphin	@BDd
els	[GY9
else	7HfG
else _ pay	CMb?
else _ use	@MdB
else please	ALe@
else please use	AMaG
eltern	M<dA
elternbeitrag	Z7FT
eléctrico	=FEa
em	?@Ad
email	B?VT
embargo	R?TP
embargo _ su	UHV:
embargo de	UHU?
embargo de su	UHV:
embassy	EGDa
embrague	?<Ai
emergency	<<>h
emessa	,^GR
emessa _ errore	Bl?7
emessa il	:;Ai
emessa per	Bl?7
emessa per errore	Bl?7
emesso _ #	S=@X
emesso il	9?Fj
emil	<7<o
emisión	:?Df
emisión :	;LKh
emisión : #	;LKh
emisión _ #	;LKh
emisora	?@Hb
emisora #	@BLg
emissione	6aY=
emissione :	AH>e
emissione : #	AH>e
emissione _ #	AH>e
emitida	7]5X
emitida _ #	:W;b
emitida _ error	HfB6
emitida el	@a;[
emitida el #	@a;[
emitida por	HfB6
emitida por error	HfB6
emitido _ #	Z;HI
emitió	Fd@?
emitió _ error	FbC?
emitió por	FbC?
emitió por error	FbC?
empaste	>?Fi
empfangsschein	;6^P
empfänger	<UMM
emplacement	B?Dd
emploi	=hA8
employer	s;E(
employer _ this	cDA=
employer has	cDF8
employer pays	kC79
employer pays this	gE:>
employer's	GLd:
employeur	a9X%
employeur ne	ADb@
employeur vous	<LbJ
empresa	i6R)
empresa _ la	aJP;
empresa _ no	>GcI
empresa le	AKe<
empresa no	@Md?
empresa paga	ZKN>
empresa ya	>GcI
empresa ya no	>GcI
en # #	KE4a
en # días	FEbB
en # fois	aEBN
en # rechazada	6Em8
en _ #	v,#E
en _ :	VAk-
en _ ;	?LaO
en _ a	c39U
en _ al	fE;=
en _ au	DHAa
en _ avant	DIf<
en _ banco	ZGQ=
en _ cajero	HL=c
en _ ce	]HV6
en _ compte	Ed;O
en _ concepto	EE=d
en _ cpas	TEY0
en _ cuenta	Y?SF
en _ cuota	cGD>
en _ d'année	@;]I
en _ desde	>3@j
en _ deze	@_N=
en _ días	DCe@
en _ el	iBA<
en _ empresa	<EfH
en _ es	kG;7
en _ esta	HY<]
en _ este	9Ar1
en _ factura	T7LV
en _ fecha	^L:U
en _ fois	_?5^
en _ hem	=KgD
en _ juzgado	cJ=A
en _ la	U>_7
en _ le	N>]C
en _ merci	2Fn6
en _ met	ULj2
en _ ne	G[a:
en _ no	5YTF
en _ o	<HQX
en _ op	cA=@
en _ pago	LL=a
en _ pague	==g=
en _ par	S=PK
en _ plan	WIV:
en _ plazo	UFg7
en _ rechazada	6Em8
en _ recibamo	@Gd<
en _ recibo	[<X=
en _ refusée	AIBa
en _ siguiente	9Lq2
en _ sin	Cc=@
en _ sur	1m9;
en _ tarjeta	Q?NO
en _ totalidad	8fI:
en _ u	7X[A
en _ un	IGCa
en _ uw	85j<
en _ valeur	?j?6
en _ van	>;=f
en _ voor	6FcN
en _ y	GL?b
en _ ¤	B_Q=
en _ à	]FU4
en attente	3Ya,
en attente de	8[Y2
en beneficio	aEH:
en betaal	CMbA
en caja	Z<^4
en cajero	HKb>
en cas	:7YS
en cas de	?:XQ
en caso	@D]O
en charge	W8QJ
en charge cpas	TEY0
en charge en	dF<F
en charge par	G=WQ
en charge refusée	AIBa
en charge à	hI::
en cour	=6ZP
en cour d'année	@;]I
en cualquier	>AJ_
en cualquier cajero	IMAa
en cualquier oficina	HMbD
en cuanto	@Gd<
en cuanto recibamo	@Gd<
en cuenta	pUD.
en cuenta :	eLD;
en cuenta el	bHR5
en cuenta es	aHE@
en cuenta esta	HY<]
en cuenta este	9Ar1
en cuenta la	]@V=
en curso	[M@O
en dan	AL?e
en de	4R1n
en demeure	@AAe
en demeure de	FIDa
en deux	GH>b
en deze	>YV7
en dient	?GdD
en dos	cH:K
en déduction	6=k<
en een	IG?a
en efectivo	w5/*
en el	94Qe
en el banco	?LaM
en el concepto	EE=d
en el juzgado	cJ=A
en el plazo	?HdB
en enero	aCG>
en es	mCB6
en es #	mCB6
en especie	Id>=
en espèc	k;C=
en este	<>j7
en fin	[KY@
en fin de	[KY@
en garantía	ZPR'
en garantía sin	Cc=@
en geen	MO?X
en het	>B=e
en hoeft	NaB>
en julio	7Mh?
en junta	>aBH
en krijg	DKaE
en krijg ¤	DKaE
en kunt	HaF<
en la factura	Z;T?
en la fecha	^L:U
en la tarjeta	bDCG
en las	JK_?
en ligne	=<fH
en línea	@A?f
en mayo	JFa@
en met	DAAd
en met #	-G5y
en moet	KLb7
en nature	DdB:
en nuestra	>BYU
en nómina	o8J*
en pago	l>82
en prélèvement	K?c4
en quatre	SG=Z
en recepción	^=ME
en recouvrement	@d;C
en signant	CKd>
en signant ce	CKd>
en souffrance	AEaH
en su	PTa0
en su banco	[GK@
en su cuenta	X=]1
en su plan	WIV:
en su totalidad	8fI:
en sus	CHh:
en tenir	Ed;O
en tenir compte	Ed;O
en tienda	0GFj
en tienda de	9IQ[
en totalité	NaP,
en totalité par	iG5B
en tres	WH5e
en troi	KA8g
en troi fois	QE@]
en tu	fLF6
en u	EIaB
en un	?DLa
en une	^K=U
en une fois	aL=O
en ventanilla	N7^B
en ventanilla o	>KcA
en vermeld	KI_@
en vermeld het	KI_@
en vigueur	>DZW
en voor	I>]K
en vraagt	ENg;
en we	aM@D
en worden	B_J9
en wordt	6GFj
en ¤	<M^Q
en ¤ #	<M^Q
encaissement	o9O%
encaissement _ #	^II@
encaissement le	^II@
encaissement le #	^II@
encaisseron	aI=M
encaisseron #	gI=>
encaissé	iC,U
encaissée	a%]1
enclos	E7Ah
enclos ¤	DCCa
encore	89Qa
encore de	HL_@
end	J=@e
endbetrag	6bEG
endbetrag zero	Cp->
ende	Y;IS
ende der	a?AS
ende januar	MM@a
ended	2ao(
ended _ #	>Ig=
ended _ month	MGk5
endet	<<<j
endete	11q4
endete _ #	11q4
endete am	11q4
endete am #	11q4
ending # :	BL?b
ending # declin	@Cm,
ending # on	N^;H
ending # was	>IaC
ending _ #	aG]1
ending _ :	BL?b
ending _ declin	@Cm,
ending _ on	N^;H
ending _ was	>IaC
ending in	aH^,
ending in #	aH^,
ends	1<?p
ends #	<D:k
ends _ #	=IIa
ends on	<ECc
ends on #	=IJa
ene	E;Ra
ene #	K?@Z
energia	:77p
energia _ #	HEAa
energie	<6Ke
energiebelast	55cF
energy	:1Kh
energía	9<1m
enero	V>8]
enero #	3DGo
enero _ #	LB:^
enero de	LE<^
enero de #	LE<^
enero el	JNg8
enero se	dMF=
enfant	GY:R
enfant :	;8@o
enforcement	?F>g
engineer	]8;S
engineer ltd	fJ6=
england	ECEa
english	:?=i
enjoy	?EEa
enpav	ECAb
enpav #	ECAb
enpav # %	ECAb
enpav _ %	ECAb
enregistré	Y5l(
enregistré aprè	HJ_?
enregistrée	ZiD"
enregistrée _ #	^[<<
enregistrée a	aKW8
enregistrée expirée	@=cC
enregistrée le	^[<<
enregistrée le #	^[<<
enroll	P3]B
enroll _ autopay	X>a2
enroll in	a7Z:
enroll in autopay	X>a2
enroll today	DKd<
enrollment	6HcN
enrolment	T>KS
entbindet	JGa9
ente	A<;j
ente creditore	D?@f
enter	CJGc
entera	aBJ=
entfallen	H<[N
entfällt	-oa7
enthalten	S+i9
enthalten _ an	YFQ>
enthalten rechnung	YFQ>
enthalten rechnung an	YFQ>
enthaltene	5@7l
entidad	S.YM
entidad _ con	HL<d
entidad _ el	bH?C
entidad atenderá	bH?C
entidad atenderá el	bH?C
entidad colaboradora	=4_O
entidad colaboradora con	HL<d
entire	I^<L
entire balance	I^<K
entitlement	BFFb
entitlement _ #	DGIa
entièrement	YE<U
entlassung	P=NX
entlassung #	@FIc
entnommen	r/,2
entonc	C;Ha
entrada	5?>k
entrada de	>CFc
entrance	DBDb
entrate	9D_R
entraîne	?=Gb
entre	8<bQ
entre _ #	;JHd
entre el	;JHd
entre el #	;JHd
entre temp	L?dC
entrega	(FfJ
entreprise	VD]:
entreprise _ paie	VD]:
entretien	4;;l
entri	>DIg
entrichten	8IeC
entrichtet	f8W4
entro	2=Oh
entro #	<CTV
entro _ #	4EQa
entro _ giorni	?CUT
entro _ scadenza	JGe9
entro il	*DaW
entro il #	-GZY
entro la	AEj7
entro la scadenza	JGe9
entro venerdì #	FMCa
entry	>LH_
entry fee	Hb7]
entschieden	A?iK
entstehen	[P1a
entstehen _ keine	JaD?
entstehen ihnen keine	JaD?
entwurf	7|0)
entwurf _ nicht	Gg<6
entwurf noch	El62
entwurf noch nicht	Gg<6
envelope	=>7j
enviamo	<SWK
enviamo la	?;dH
enviaremo	Bf;>
environmental	97?e
envoi	6F@d
envoyer	iBJ2
envoyer _ chèque	cH?D
envoyer de	eF=B
envoyer de chèque	cH?D
envoyez	>Gl6
envoyez la	GFd<
envoyé	>K>c
envoyée	A^V5
envoyée _ erreur	DaB?
envoyée _ votre	JJc<
envoyée par	DaB?
envoyée par erreur	DaB?
envoyée à	JJc<
envoyée à votre	JJc<
envío	*ZXP
equipo	<A9j
equivoqué	Fg@7
equivoqué _ cliente	Fg@7
equivoqué de	Fg@7
equivoqué de cliente	Fg@7
er	JJ9f
er _ #	ICBb
er _ :	:NLc
er _ de	bKBB
er _ een	IcF:
er _ einen	JEb>
er _ geen	9eG5
er _ nog	@HbB
er _ omkijken	EJaB
er _ ¤	7AaN
er avril	dH?A
er février	HI@c
er février #	>LDf
er geen	WH[;
er geen omkijken	EJaB
er is	AUS@
er is niet	DWO<
er janvier	EICa
er juillet	FKBb
er karte	a<U2
er komt	IbD>
er mai	BK;g
er nicht	FHBa
er op	aI?J
er op de	cKB=
er staat	M[?S
er versement	<KKc
er ¤	IL@a
er ¤ #	IL@a
era	)b2^
era per	?]<N
eredi	]AL=
erelid	EaC<
erelid _ van	EaC<
erelid vrijgesteld	EaC<
erelid vrijgesteld van	EaC<
erf	BBGe
erf #	BBGe
erfolgt	j:BE
erfolgt _ #	^L=R
erfolgt _ mit	aKCB
erfolgt automatisch	fL:D
erfolgt direkt	aKCB
erfolgt direkt mit	aKCB
erfolgt erst	FIb?
erfolgt per	bE>B
erforderlich	aW6?
ergibt	F>ST
ergibt _ eine	G?UQ
ergibt sich	F>ST
ergibt sich eine	G?UQ
erhalt	GI8e
erhalten	aHY5
erhalten #	pGB-
erhalten :	4CGh
erhalten : #	:EJ[
erhalten _ #	cCHL
erhalten _ die	@JSQ
erhalten _ neue	La?E
erhalten eine	La?E
erhalten eine neue	La?E
erhalten sie	M;WJ
erhoben werden	JKcA
erhält	WBc5
erhöht	=aI?
erhöht beförderungsentgelt	?aT8
erinnerung	<:8l
erlagschein	[@X:
erlassen	*vi"
erlassen die	J4m;
erlauben	PA@[
erledigt	<o.9
erloschen	(Pw&
erloschen _ überweisen	MKa?
erloschen bitte	MKa?
erloschen bitte überweisen	MKa?
erläuterungen	@<Ee
ermächtige	BJd?
ermächtige die	EKb@
ermächtigung	WGX<
erneuert	98Ai
erogazione	>j96
erogazione liberale	>j96
errato	HId9
errato _ non	HId9
erreur	9u1A
erreur _ de	FaGC
erreur merci	FaGC
erreur merci de	FaGC
error	,y29
error _ la	GbG<
error _ lo	FbB@
error en	E[N>
error no	Bf?<
error no lo	FbB@
error please	HgA9
error puede	KaF<
error rogamo	JaG=
errore	>s81
errore _ prega	M^J?
errore si	M^J?
errore si prega	M^J?
ersetzt	)Rw&
ersetzt _ #	?2o3
ersetzt _ bescheid	I8cA
ersetzt _ rechnung	?W_4
ersetzt _ stornierte	K=aH
ersetzt _ vom	EDa>
ersetzt den	I8cA
ersetzt den bescheid	I8cA
ersetzt die	D/p8
ersetzt die rechnung	E7g>
ersetzt die stornierte	K=aH
ersetzt durch	2x'1
ersetzt durch rechnung	Cl38
ersetzt rechnung	@7i9
ersetzt rechnung #	@7i9
ersetzt unsere	E@bD
erst	99t8
erst _ #	D?bB
erst _ der	>Ff@
erst ab	?In4
erst ab der	BHj6
erstatten	A?NX
erstattet _ die	HHa@
erstattet ihnen	>9m<
erstattet ihnen die	HHa@
erstattet sie	b?E9
erstattung	;Bn+
erstbeitrag	CLl4
erstbeitrag bitte	CMaA
erste	c77Y
erste abbuchung	dJA>
erstellt	6UD[
ersten	?G@g
erstmal	aLG?
ersuchen	AKAa
erteilen	7HfH
erteilen _ uns	=Jh@
erteilen sie	=Jh@
erteilen sie uns	=Jh@
erteilt	]P;Q
erteilt _ buchen	PLX:
erteilt haben	]FM=
erteilt haben buchen	>NeB
erteiltem	;JG^
erteilter	SLY=
erteilung	DFa<
erteilung _ sepa	DFa<
erteilung eine	DFa<
erteilung eine sepa	DFa<
erwarten	BLBb
erzwingungshaft	KJ?a
erzwingungshaft _ werden	KJ?a
erzwingungshaft angeordnet	KJ?a
erzwingungshaft angeordnet werden	KJ?a
es	RH=a
es #	_;ND
es # #	aD1H
es _ #	X;TK
es _ :	@LWT
es _ als	H?J[
es _ cobro	>]]7
es _ de	<m4M
es _ dem	HLc=
es _ der	?4_T
es _ ein	PFZ:
es _ factura	Gl?:
es _ ihnen	JaD?
es _ kein	UH:c
es _ nicht	lI1D
es _ noch	CCc@
es _ nur	J@aC
es _ para	T:c0
es _ ¤	=BfC
es automático	Z;Z4
es bitte	H>G]
es bitte als	H?J[
es bleibt	b?E;
es de	C=Ja
es el	D@]V
es entstehen	JaD?
es entstehen ihnen	JaD?
es fehlen	79eD
es fehlen #	;=ZN
es fehlen noch	CCc@
es gilt	;R[F
es gilt der	?4_T
es ist	WQ9V
es ist nicht	aP=G
es liegt	QJ=^
es mit	HLc=
es mit dem	HLc=
es necesario	]^7<
es solo	hF9<
es un	<^a;
es una	FZ<P
es una factura	Gl?:
es verbleibt	XDW@
es válido	_@:[
esame	CPa5
esaurito	2:l7
esclusa	7Gj<
escluso	B?dG
escolar	?GFa
escolaridad	5=a_
escompte	()y+
escompte _ accordé	JDf8
escompte n'est	JDf8
escompte n'est accordé	JDf8
escrito	IK@a
escrow	a:QC
escrow account	XBP5
escuela	Y8:Y
escuela de	X>=T
ese	;?8n
ese _ se	DKbJ
esecutivo	AB>e
esecutivo _ #	CEHa
esecuzione	@a6H
eseguita	<BX[
eseguito	=MBk
eseguito _ #	L7/n
eseguito il	^8/a
eseguito il #	^8/a
esempio	<i;6
esempio _ bolletta	<i;6
esempio di	<i;6
esempio di bolletta	<i;6
esente	Pam"
esente _ art	HLFa
esente iva	HLFa
esente iva art	HLFa
esente ticket	l+?2
esenti	=@n4
esenzione	N6^E
esigibile	;%~.
especial	AaI6
especie	Id>=
espera	8BV[
espèc	c9EG
espèc _ #	l>:3
essensgeld	]9>X
essensgeld _ vom	fJ@=
essensgeld september	UG]<
essere	75^Q
essere _ in	JIg7
essere pagato	HIh6
est _ au	VH6b
est _ chaque	WG@Y
est _ dans	aK:T
est _ de	;9i@
est _ directement	eK@=
est _ en	C<QY
est _ et	bM6O
est _ l'indemnité	A[W7
est _ la	7Z]?
est _ le	?D_H
est _ objet	GcB?
est _ par	^SO+
est _ payer	a?R-
est _ pour	[6HP
est _ régler	:Hm:
est _ sans	@]Q9
est _ sur	iJB5
est _ votre	BHEa
est _ vous	3Ki>
est _ à	;ZLL
est acceptée	Cj1>
est active	bN?N
est active :	bN?N
est annulé	BiI0
est annulée	:La2
est calculée	FI>b
est de	HIc=
est donc	=Jk8
est débitée	mF;2
est déjà	OF=Z
est désormai	5DjE
est facturée	H@i9
est ouvert	HG?a
est passé	gG9<
est pour	3Gi>
est pour vous	3Gi>
est prélevée	iH;>
est prélevée en	bLAE
est rejetée	A0m:
est revenu	@Gd?
est réglée	fK@9
est résilié	LEaB
est sans objet	GcB?
est un	Jh<A
est à	':gT
est à la	9LgB
est à payer	>Cj;
est à régler	:Hm:
esta	TaM4
esta _ a	@E_N
esta _ de	[EM@
esta _ directamente	cF=E
esta _ el	7<gL
esta _ en	>F=d
esta _ la	bGG9
esta _ para	D7f>
esta _ sustituye	>8k>
esta _ ya	a_9;
esta carta	@CCd
esta consulta	7bR1
esta cuenta	8fN7
esta cuota	^PB<
esta factura la	_M?L
esta factura sustituye	>8k>
esta vez	8PZJ
establish	IJ=c
estacionar	DD>f
estacionar en	DD>f
estado	RWa.
estado :	Tad"
estado : anulada	Gh8J
estado _ anulada	Gh8J
estado _ cuenta	87Dg
estado de	87Dg
estado de cuenta	87Dg
estancia _ cargo	KKa/
estancia a	KKa/
estancia a cargo	KKa/
estar	=A@e
estate	7NHa
estate _ no	JcE=
estate of	FBCc
este	NaX1
este _ ;	n@61
este _ ante	IKb>
este _ anula	FBaE
este _ de	a<FQ
este _ la	<HNY
este _ le	BEd@
este _ no	8<hJ
este _ por	=eH2
este _ se	fK>=
este _ y	A]P@
este _ ya	@e6M
este acto	JK@a
este aviso	,Xx%
este documento	d<JB
este documento no	aTJ6
este extracto	[KP=
este importe	OYQ7
este mes	@ZDW
este papel	Dl8/
este periodo	DW=U
este período	aGE?
este páguelo	:LeL
este recibo	TKa3
este recibo anula	FBaE
este recibo no	@?ZU
esterilización	]>>X
estg	IJ<d
estg :	IJ<d
estg : #	IJ<d
estg _ #	IJ<d
estima	HZb/
estimada	8Sa=
estimada _ :	H<@j
estimada sra	D:Be
estimado	?a4]
estimado :	JSY<
estimado _ :	F[:U
estimado socio	XCV<
estimado socio :	XCV<
estimado vecino	KBKa
estimado vecino :	KBKa
estimat	0:aR
estimat bill	GQd7
estimat tax	E=8j
estimate	5iT8
estimate _ this	JbDG
estimate for	CT8^
estimate of	C9h<
estimate only this	JbDG
estimée	9Xa3
estinto	7_a>
estinto addebito	>?e=
esto	ak5.
esto _ es	KdB=
esto es	_c94
esto no	KdB=
esto no es	KdB=
estrato	>CAj
estrato #	>CAj
estratto	?UVI
estratto conto	AXZ?
estudio	@D<f
está	N8MW
está _ al	DLbC
está en	TH9^
está pagada	eDJ2
están	:9fC
estándar	CIGb
esté	aI?E
et	@>a[
et #	HC7j
et _ :	9H[S
et _ avenu	Fe?9
et _ avenue	Gd=J
et _ celui	J:bF
et _ la	Z3b@
et _ le	;Ih>
et _ les	?Gm4
et _ par	Ie9G
et _ pensez	EFn4
et _ prochain	JLaB
et _ reconnaissance	G@m8
et _ un	HKb>
et _ à	.NqH
et de	;4>o
et fils	CDCa
et gagnez	DKe<
et joignez	KKj5
et la	a=FL
et le	W<JT
et les	CD;g
et mme	EGHa
et ne	FBf>
et non	@x61
et non avenu	Fe?9
et non avenue	Gd=J
et nous	VC:^
et par	@KUT
et remplace	F/t=
et remplace celui	J:bF
et remplace la	H6mC
et remplacée	J_@H
et remplacée par	J_@H
et sans	B=?e
et se	?MYU
et votre	>IYV
et vous	[a7E
et à	FBcD
eur	7G[X
eur #	FDk@
eur # by	BMIc
eur :	?KGe
eur : #	?KGe
eur _ #	f6'H
eur _ bei	XIQ>
eur _ by	BMIc
eur _ plus	HKe:
eur _ wir	dX75
eur au	HKe:
eur au plus	HKe:
eur fällig	BI?e
eur fällig #	FLCa
eur le	aJ?D
eur le #	aJ?D
eur seront	aM=J
eur tag	XIQ>
eur tag bei	XIQ>
eur zahlbar	EO6j
eur zu	DL?a
eur zum	lG76
eure	B=Cd
euren	aF@F
euro	FL@c
euro #	5==t
euro :	=]@P
euro : #	CHFc
euro _ #	PC>a
euro _ il	F_@H
euro _ paga	>GbA
euro bij	HAb<
euro che	JdE9
euro in	WKX=
euro non	?a>I
euro voor	WL^9
européenne	hF;=
even	?7Ta
even _ ?	@IXP
even _ you	MNb=
even if	KHm3
even if the	MHe:
even if you	MNb=
evening	@DBd
event	FLIa
every	D@Qa
everybody	DFGa
everyone	5DjC
everyone _ please	ALe@
everyone else	7Im:
everyone else please	ALe@
everyth	EH>g
evite	8@V_
exam	3;Fn
examen	A=8j
examination	;=Ai
example	46Co
except	[D@R
exces	V5@a
exces _ by	:IUO
exces payable	:IUO
exces payable by	:IUO
excluido	6;r.
excluido de	6;r.
excursión	KY=R
excus	;n70
executor	=_R<
exemplaar	4v7*
exemplaire	Qn00
exemplaire _ conserver	Ae8?
exemplaire pour	YX?A
exemplaire à	Ae8?
exemplaire à conserver	Ae8?
exemple	>h=5
exemple _ facture	>h=5
exemple de	>h=5
exemple de facture	>h=5
exempt	-bZ:
exempt _ n	=g?8
exempt clas	=g?8
exempt clas n	=g?8
exempt from	7^a7
exemption	5;Rb
exención	?;i8
exención denegada	C=e=
exento	*xN(
exento _ cuota	DaA@
exento de	8kM4
exento de cuota	DaA@
exercice	A<=i
exercice #	EHFa
exhaust	-=t1
exige	?AWX
exige _ la	HDj6
exigibl	EgM6
exigible	"Im8
exigible _ #	CIEa
exigible le	=98m
exigirá	Ha<P
exime	<8k3
exit	4BUZ
exit fee	>BUU
exonération	DW_:
exonéré	%wP'
exonéré _ droit	=aN>
exonéré des	=aN>
exonéré des droit	=aN>
exp	C@]O
expect	AKFf
expediente	2o/;
expediente _ #	A:Dg
expediente sancionador	=k95
expens	Z@OG
expens cover	[GW8
expensa	F<Sb
expir	"8ba
expir #	8EfD
expir # #	:Ff@
expir _ #	1DcQ
expir _ pay	FNaC
expir _ we	KMa?
expir on	:JBh
expir on #	:JCh
expir please	FNaC
expir please pay	FNaC
expire	?F;e
expiry	BHCd
expiry date	EJFa
expiré	HMh7
expirée	.1y*
expirée _ #	@Gg=
expirée _ impossible	DFaG
expirée débit	DFaG
expirée débit impossible	DFaG
explain	9_;Z
expte	<DKh
expte #	<DKh
expédition	<PWN
expédition _ réception	BBcB
expédition dès	@:h<
expédition dès réception	BBcB
extend	FJCa
extension	>CAc
extornado	5r;1
extornado #	6n=2
extornado # #	6n=2
extornado _ #	6n=2
extourne	*~&"
extourné	*y6*
extournée	2r:/
extournée _ #	2r:/
extournée le	2r:/
extournée le #	2r:/
extra	"4gb
extra _ op	FHaA
extra bijdrage	DBEa
extract	AFDb
extract from	AGDa
extraction	DEJc
extrait	5@8q
extraordinaria	>?=h
exécutoire	87RX
f	.QXZ
f #	9ZaD
f # :	EH>e
f # a	Xe98
f # da	CDk3
f _ #	@MO]
f _ :	;F=k
f _ a	Xe98
f _ da	=Bo0
fa #	>RHY
fa # #	>RHY
fa _ #	>RHY
fabbri	F@Bb
fabio	A=De
fabrieksgarantie	VBU<
fabrieksgarantie _ gaat	VBU<
fabrieksgarantie reken	VBU<
fabrieksgarantie reken gaat	VBU<
fac	6s:0
fac simile	6s:0
faccia	^:O<
faccia _ bonifico	MEa3
faccia bonifici	lC4D
faccia il	RHU@
faccia il bonifico	RHU@
faccia un	CKj9
faccia un bonifico	CKj9
facciamo	KLb<
facciamo _ in	KLb<
facciamo addebiti	KLb<
facciamo addebiti in	KLb<
faccio	>i>9
fach	GDCa
fachada	@AFb
facsimile	7q9/
factor	96hF
factur	:GbO
factura	IP^>
factura #	%=.v
factura # #	9PKZ
factura _ #	2Y2a
factura _ :	><VV
factura _ a	JNa4
factura _ abono	9s3.
factura _ cargo	R=X5
factura _ de	K-o2
factura _ del	;Za<
factura _ domiciliada	cI>F
factura _ el	a>;R
factura _ en	:h;>
factura _ la	YGY5
factura _ no	6eH>
factura _ paga	cM<J
factura _ pida	FJAa
factura _ por	>m<7
factura _ que	;]W=
factura _ r	Ki6H
factura _ sigue	FEaD
factura _ sin	Hi7F
factura _ total	EHd:
factura _ un	NLaA
factura _ y	IBcF
factura _ º	Jd>?
factura a	DgK:
factura a #	>b7M
factura a cargo	R=X5
factura al	aEEE
factura anterior	?@hJ
factura anulada	Fq,?
factura de	[h86
factura de abono	9s3.
factura definitiva	<9n1
factura definitiva a	FKbA
factura en	9@Ra
factura está	cI>F
factura está domiciliada	cI>F
factura la	a;QF
factura la paga	cM<J
factura le	B^Q6
factura n	DU:U
factura n º	Jd>?
factura no	S<_>
factura pagada	j>I(
factura pendiente	GAbC
factura por	CXW;
factura proforma	8y%2
factura proforma sin	Jd;H
factura que sigue	FEaD
factura rectificativa	1_a"
factura rectificativa :	FAg:
factura rectificativa por	?r2<
factura rectificativa r	Ki6H
factura rectificativa total	EHd:
factura se	XO=R
factura siguiente	C?XP
factura sustituye	>8k>
factura sustituye a	>8k>
factura y pida	FJAa
facturado	a@.[
facturado a	gD:9
facturatie	BZ<Q
facturation	9SAZ
facture #	*>?q
facture # #	8OG]
facture # du	=9@l
facture :	?;=e
facture ?	FC?a
facture _ #	>O8g
facture _ :	=<fO
facture _ acquittée	/:k>
facture _ du	=8=m
facture _ due	OEg9
facture _ en	iE7=
facture _ et	DFp1
facture _ exigible	HGaD
facture _ forma	;q=6
facture _ impayée	HCe9
facture _ la	8Af=
facture _ le	G_R<
facture _ nouveau	J?bJ
facture _ objet	JcC=
facture _ par	_c35
facture _ pas	GVa5
facture _ prélevée	aJGH
facture _ réglée	aKK=
facture _ sans	FaF@
facture _ soldée	EAaK
facture _ votre	_EH=
facture _ à	M5aB
facture a	BaAF
facture acquittée	x9+-
facture adressée	i=95
facture annule	JAcD
facture annule et	JAcD
facture annulée	?p98
facture d'avoir	8m8-
facture d'eau	Hc@<
facture de	J1aP
facture de #	QL?]
facture du	.XAa
facture du #	/Y=a
facture définitive	GDcB
facture est	VVO;
facture estimée	9Xa3
facture impayée	IEc7
facture non	-6p>
facture non acquittée	/:k>
facture non soldée	EAaK
facture payée	a>FB
facture payée par	e?<D
facture pro	;q=6
facture pro forma	;q=6
facture précédente	E9m=
facture rectificative	;?p2
facture rectificative à	DHa@
facture restant	KCd=
facture reste	>GIa
facture reste à	>LF^
facture sans	Hg@:
facture sans objet	JcC=
facture sera	dIAB
facture sera prélevée	aJGH
facture soldée	>c@C
facture soldée par	>c@C
facture supprimée	;o7/
facture toujour	KG_?
facture toujour impayée	KG_?
facture vous	XY?G
facture à	=BdC
facturen	=@M[
facturé	GaV?
facturé #	N?TV
facturé _ #	DJl5
facturé _ ¤	.i<O
facturé à	a94Y
facturée	V4m'
facturée au	a2T8
factuur #	)TH[
factuur # #	1Q;b
factuur _ #	)JMc
factuur _ al	c@@?
factuur _ betalen	IIc<
factuur _ de	I4k@
factuur _ factuur	D@e<
factuur _ gecrediteerd	Ah7<
factuur _ komen	CaCM
factuur _ niet	@S[<
factuur _ nog	<7aN
factuur _ te	O?c2
factuur _ u	:IgC
factuur _ vervallen	=aFI
factuur als	>H1e
factuur de	J4jB
factuur en	MMd=
factuur is	Wa<4
factuur is al	c@@?
factuur is gecrediteerd	Bb>H
factuur is komen	CaCM
factuur is nog	<;j6
factuur is vervallen	=aFI
factuur naar	^9b,
factuur naar de	U?a7
factuur niet	US@U
factuur rechtstreek	aAAB
factuur te	EHg9
factuur te betalen	IIc<
factuur van #	;NZN
factuur vervangt	@0s1
factuur vervangt #	F:i:
factuur vervangt factuur	DAb<
factuur zelf	E?ZR
factuurbedrag	aECA
factuurdatum	J><f
factuurdatum #	>FLa
factuurdatum # #	@FL_
factuurdatum :	>JHd
factuurdatum : #	>JHd
factuurdatum _ #	7DFi
factuurnr	9>>d
factuurnummer	9<4l
factuurnummer vermelden	@G>b
faellig	A?Ea
fahrer	/=dL
fahrprei	]h9+
fahrprei #	_CH@
fahrprei # ¤	_CH@
fahrprei _ ¤	_CH@
fahrt	B>9g
fahrten	TAX?
fahrtkosten	YAX=
fail	3AdF
failure	?DBa
failure to	?DBa
faire	U>VJ
faire _ autr	AKbC
faire _ virement	[HQ?
faire les	AKbC
faire les autr	AKbC
faire parvenir	GKEa
faire un	ZGZ6
faire un virement	[GR>
fait	0MWW
fait le	=>Gh
fait à	AIbB
faite	>aP?
faktor	D@Db
faktura	8R?W
faktura #	A>Ih
fakturadatum	@GMc
fakturadatum #	@GMc
fakturadatum # #	@GMc
fakturadatum _ #	@GMc
falegnameria	:8?j
fall	<EFi
fall _ #	ALMb
fall _ on	EHLa
fall _ the	@KUR
fall _ uns	>Mf>
fall _ you	;Fe@
fall due	BD=i
fall due on	EHLa
fall on	DMKa
fall sie	>Mf>
fall sie uns	>Mf>
fall to	2CgE
fall to the	@KaJ
fall to you	;Fe@
fallen	a@=L
fallen due	LMaB
falscher	?h89
false	FBCb
falta	>,aP
falta _ pago	F?QU
falta de	5:gE
falta de pago	F?QU
falta la	::l3
falta que	hE:9
faltan	.AhN
faltan #	6GgH
faltan # ¤	6GgG
faltan _ ¤	6GgG
fam	88=n
famiglia	a<X9
famiglia _ ¤	>LcA
famiglia non	aE;W
famiglia restano	>LcA
famiglia restano ¤	>LcA
famili	9>Jb
familia	;Wa:
familia _ #	/=m9
familia _ de	ELZ@
familia no	iA9:
familia numerosa	AaI6
familia numerosa de	ELZ@
familial	@_M@
familiar	_@Q:
familiari	<Jg<
familie	9:>l
familienbeitrag	CBHd
famill	4AnG
famille	L5TS
famille :	aA:F
family	I3TZ
far	A?:f
fare _ bonifico	_N@O
fare il	_N@O
fare il bonifico	_N@O
fare notice	;a[;
fare nulla	Z<JJ
farm	CECc
farmacia	B9Af
fassung	8Hj.
fassung _ #	HcA?
fassung vom	HcA?
fassung vom #	HcA?
father	BB@b
fatt	aCDA
fatt #	aCDA
fatto	>cP<
fattura #	(U0h
fattura # #	@HF_
fattura # a	DS@a
fattura # del	D=Hc
fattura _ #	1L9j
fattura _ a	DS@a
fattura _ ancora	8>g:
fattura _ approvare	;8j:
fattura _ da	MMb=
fattura _ del	@:De
fattura _ la	99jA
fattura _ non	6]P@
fattura _ pagata	e=K2
fattura _ per	Cb>?
fattura a	L>a:
fattura al	69l3
fattura alla	k=33
fattura ancora	KG]@
fattura annullata	CgA7
fattura da	;8m6
fattura da approvare	;8j:
fattura del	>V>[
fattura del #	>V>[
fattura e	;HgG
fattura e la	;LeK
fattura elettronica	EBbD
fattura elettronica da	MMb=
fattura già	Te5+
fattura già pagata	eF@5
fattura n	>QF[
fattura n #	>QF[
fattura non	4Hd5
fattura non ancora	8>g:
fattura proforma	8s.2
fattura quietanzata	o1:*
fattura risulta	X<T>
fattura ritirata	/x<'
fattura stornata	Em8@
fattura è	]^8:
fatturati	@EWM
fatturato	>J_L
fatture	>A1o
fatura	@IIe
faute	EBaG
faute de	EBaG
favor	CGf@
favor :	:a<^
favor _ #	::r3
favor _ la	K><b
favor _ pagar	FCe=
favor aplicado	9Nh=
favor cubre	gH9@
favor de	4:kI
favor de la	<GM]
favor de pagar	FCe=
favor no	5@hF
favor quedan	>NaI
favor quedan #	>NaI
favore	>EQ^
feb	Y:CS
feb #	P?KN
feb # #	L98[
feb # :	3Fi;
feb _ #	K87^
feb _ :	3Fi;
febbraio	cE/J
febbraio #	W<4T
febbraio e	KaD@
febrero	Z<0[
febrero #	@NMa
febrero _ #	[D3P
febrero de	aC3O
febrero de #	aC3O
februar	[9,a
februar #	=>:p
februar von	jH>4
februari	_=6Q
februari #	O:4Z
februari _ #	KI?a
februari _ de	aMa<
februari _ ¤	>OKb
februari en	:LAf
february	YF9Z
february #	aD:T
february # #	W==R
february # :	9LLh
february # and	8GHo
february # to	=LLe
february # you	JP?b
february # ¤	D@:a
february _ #	U==V
february _ :	9LLh
february _ and	7GHp
february _ to	=LLe
february _ you	JO?b
february _ ¤	L@9Z
february and	5b?I
february fees	BHBd
fecha	V;<a
fecha :	8LLe
fecha : #	8LLe
fecha _ #	GD?a
fecha _ cargo	kJC5
fecha _ corte	:I[R
fecha _ factura	AGdC
fecha _ vencimiento	TM>V
fecha de	c=CI
fecha de cargo	kJC5
fecha de corte	:I[R
fecha de factura	AGdC
fecha de vencimiento	TM>V
fecha límite	=GMa
federación	WFN?
federal	@IBa
federazione	]DN7
fee #	95<m
fee :	:8QY
fee : ¤	:7K]
fee _ #	DS@a
fee _ be	LKaA
fee _ been	]JM>
fee _ due	M]S:
fee _ taken	cGD=
fee _ the	WDa=
fee _ this	N]_3
fee _ to	a@^2
fee _ total	HaD?
fee _ ¤	6YJS
fee appli	DDeB
fee appli to	FJf>
fee for	V]7E
fee for this	QaE9
fee is due	M]S:
fee notice	HDFa
fee of	<]@S
fee of ¤	=_FL
fee waiv	4eh"
fee will	MM_=
fee will be	MM_=
fee ¤	P4OW
fee ¤ #	P4OW
fees	D9XZ
fees #	=EHi
fees _ #	=F:n
fees _ be	>HbB
fees _ still	J;^H
fees are	69k?
fees are still	J;^H
fees for	LF;d
fees ¤	:9aJ
fees ¤ #	BG:k
fehlen	1,V[
fehlen #	:;PZ
fehlen # ¤	;<Ha
fehlen _ #	CCc@
fehlen _ ¤	;<Ha
fehlen noch	CCc@
fehlen noch #	CCc@
fehler	HRf.
fehlgeschlagen	09p;
fehlt	'.oL
fehlte	D?g5
fell	FFGa
fenc	GDGa
fence	CCCc
fenland	DAEc
fera	jA7E
fera le	gF?6
ferme	::Ch
fermo	=@WN
fermo _ o	IKd<
fermé	C<Ag
fermé le	E>Cd
fermée	BIEa
fermée _ #	BIEa
fernhill _ insurance	XMS;
fernhill pet	XMS;
fernhill pet insurance	XMS;
ferrante	387p
ferry	;HIg
fertig	8<@i
festgesetzt	<'Qh
festgesetzt _ #	I6_O
festgesetzt werden	DF2k
festgestellt	;;hI
festsetzung	<:=j
feuille	>WRR
few	EJ?c
few days	HMDa
fianza	m5T%
fianza no	L?f9
fiat	CDBa
fiat panda	GGGa
fibra	*6Iu
fibra _ #	EDGb
fibre	76Mi
fibre #	=DBh
fibre # #	@KEc
fibre _ #	=FSY
fidélité	9==k
field	CDDa
figur	Tc;<
figura	;FXW
figure au	NKa@
figurent	@@j6
figurent _ sur	AAe=
figurent pas	@@j6
figurent pas sur	AAe=
fija	K:bH
fija :	B?cD
fija _ #	VAY<
fija de	bL>F
fijo	14*x
fila	J<;d
file	ReP8
file _ do	?bEC
file _ not	:^W8
file _ please	@LYO
file charg	rH/6
file copy	4t53
file copy do	?bEC
file expir	7Dj7
file for	]D_9
file has	UIV7
file on	aLDG
file so	@LYO
file so please	@LYO
filiale	C=Dd
filing	?PKU
filing _ of	GZV8
filing penalty of	GZV8
fill	?DaM
fill _ the	EKj7
fill in	DKl6
fill in the	EKj7
fils	a97Y
fin	(LUd
fin _ #	=C]K
fin _ la	<HaO
fin de	ADg?
fin de la	<HaO
fin del	AN=i
fin le	AH@c
fin le #	AH@c
final _ for	@GEc
final _ mes	_M?H
final balance	^D7M
final bill	5EaM
final de	^I=O
final de mes	_M?H
final invoice	E;g9
final no	?g@8
final notice	CF>c
finale	W=NS
finance	H*aU
finance charge	1<m=
finance desk	CICa
financial	8UFU
financial assistance	AfL;
financière	IIg6
financiële	>F_L
finanzamt	8a9V
finanzamt nicht	KUX?
finanziamento	99[Y
finanziario	>BBc
finca	9/:s
finden	L<GW
finden sie	L<GW
findet	=C=e
fine	=T?_
fine _ #	a;;c
fine _ paid	JNBa
fine _ ¤	>D;i
fine and	I;Hd
fine if	IN@d
fine if paid	JNBa
fine is	aL?G
fine of	HMCa
fine office	I?]O
fine ¤	@>M]
fine ¤ #	@>M]
fini	8Pa<
fini _ bulletin	>Lb@
fini _ pagamento	Jl1G
fini del	Jl1G
fini del pagamento	Jl1G
fini les	>Lb@
fini les bulletin	>Lb@
finisce	aN?Q
finisce _ #	aNGA
finisce con	aNGA
finisce con #	aNGA
finish	;EOa
finito	>G_F
fino a	9RQR
fino a #	CY>]
fino al	L;L[
fino al #	P=MW
fire	>>;g
fire _ :	HMDa
fire authority	HMDa
fire authority :	HMDa
firm _ work	UJW=
firm you	UJW=
firm you work	UJW=
firma	<5SX
firme	8Fr1
firmenfitnes	]KJ>
first	P8IZ
first _ #	Y>;P
first _ :	aLAD
first _ claim	=L_L
first _ due	BOMa
first _ each	@OOa
first _ of	PJ:_
first _ ¤	@DXR
first half	8CYQ
first instalment	8JdF
first instalment ¤	CLJa
first lesson	ANMb
first month	?FaF
first month ¤	NHc=
first of	6LGk
first of each	@OOa
first on	iNM7
first on #	iNM6
first payment	CJ@f
first payment :	5OHn
first payment of	TM@V
first payment on	<KId
first then	<KdF
first then claim	>L[O
first ¤	GM@]
first ¤ #	GM@]
first:#	y""V
first::	B<=h
first:a	7G6v
first:aan	9>8l
first:aanbetal	J>b6
first:aangetekend	?<Af
first:aanmaningskosten	,S]B
first:aanslag	)^PH
first:aanslagbiljet	<98p
first:aanslagnummer	>?Ef
first:ab	7G[[
first:abandon	4jS4
first:abbiamo	bEBR
first:abbonamento	[Y9C
first:abbucher	n1;4
first:abbuchung	X1?M
first:abbuchungsauftrag	L9a,
first:abbuono	7jY.
first:abgerechnet	bCC@
first:ablageexemplar	7q9/
first:ablesung	0:7q
first:abmeldung	D?bC
first:abn	BHMc
first:abo	Q_U;
first:abonado	AL@a
first:abone	?FI^
first:abonnement	U4=a
first:abonné	:@Be
first:abono	3AmC
first:abrechnung	JB:a
first:abtretungserklärung	DGa@
first:abzgl	A=i8
first:abzüglich	59~"
first:acconti	?BPY
first:acconto	<8aJ
first:account	"Q"p
first:accredito	8s/-
first:acct	1;@p
first:acompte	A8Oa
first:acquittée	p?86
first:actualización	E:Ea
first:addebitato	r@,F
first:addebito	a-=W
first:adeudo	aZ@1
first:adherido	sG"C
first:adherite	>Jc@
first:adhiérase	4GiA
first:adhérez	7Bi;
first:adjustment	03t@
first:admin	?6K_
first:administración	;?Cg
first:administratiekosten	B=L[
first:adult	@EDa
first:advance	FMaB
first:afdel	=<>e
first:afgeboekt	5n?1
first:afgerekend	s9,2
first:afgeschreven	fD><
first:afschrijv	WEa5
first:afspraak	GDi6
first:after	M<.n
first:afvalstoffenheff	5:;o
first:agence	A>=h
first:aggiornamento	IE>e
first:agua	EBBb
first:ai	A@?d
first:aide	X<a7
first:akela	FCBb
first:al	<QHa
first:alle	8H7i
first:alleen	5bIS
first:allgemeine	@<?f
first:allotment	FDHa
first:almansa	<@Gh
first:alquiler	CE=e
first:als	;9U]
first:also	>CEf
first:alumno	:@Di
first:am	X=7U
first:amalgamat	CEEc
first:ambulatorio	@>=f
first:amende	==4n
first:amount	J@"z
first:amtsgericht	CCBc
first:an	R54f
first:anbei	=<Ia
first:and	;AOa
first:ander	>=:j
first:andernfall	EC6i
first:anfahrt	D:Fh
first:anno	CDFa
first:annual	>@8o
first:annulation	D=f<
first:annule	CaG*
first:annuleringskosten	6+mJ
first:annulla	L:iB
first:annullata	F|()
first:annullato	Hm;4
first:annulliert	?q6/
first:annulé	It5#
first:annulée	Hm2:
first:anticipo	,5Y[
first:antrag	LBaA
first:anulada	Ds'M
first:anulado	@x-+
first:any	;>5l
first:anzahlung	)2Tb
first:aplicado	?NcE
first:appartement	BCHd
first:appeal	?/gH
first:appel	;D9i
first:appuntamento	FAf;
first:apr	2:Em
first:april	)49u
first:aprè	?=Cd
first:arbeidsloon	G@=h
first:arbeidsongeval	U?a7
first:arbeitszeit	BT9V
first:arrear	AB;f
first:art	9?8p
first:article	@:Gj
first:as	IQ.i
first:asilo	W:9Q
first:ask	8;Tb
first:assegno	??h7
first:assess	[1BV
first:assicurazioni	@EGa
first:assuranc	@GGc
first:assurance	CA>e
first:assurantiebelast	DCCa
first:asunto	;=5k
first:at	BHHa
first:atención	>A7j
first:atentamente	?<Bg
first:attach	FGa@
first:attendiamo	BE?e
first:attiva	@CUY
first:attivi	@Fg;
first:au	B=Ia
first:auch	;D^P
first:aucun	.+cN
first:auf	-bPH
first:auftrag	@N7a
first:august	9?Ff
first:aunque	??i:
first:aus	XaS/
first:ausfallhonorar	90m<
first:auslagen	0<Ap
first:auszug	ABBa
first:auto	I4[I
first:automatische	h:4K
first:autopay	l%p#
first:autorizzo	BGaB
first:autumn	CACd
first:avance	YDT=
first:avec	5ClJ
first:avis	OA"l
first:aviso	j/%R
first:avoir	.kN%
first:avviso	Ng3B
first:ayuntamiento	77<o
first:az	6?Dj
first:azienda	<M/a
first:b	@?9l
first:baja	6>Na
first:balanc	?E>f
first:balance	B6&~
first:bancontact	i:]2
first:band	A?Fc
first:bank	]1GQ
first:bankeinzug	t0L(
first:baobab	FAFa
first:bar	g;5D
first:base	=1=r
first:be	AEJb
first:beanstandungen	E@m1
first:beca	T1h-
first:bedankt	H>Ca
first:bedrag	/%)|
first:before	FIGa
first:beglichen	y%81
first:begrot	?g:9
first:behandlung	BAAc
first:bei	D-[U
first:beim	GJeF
first:beitrag	G,Kj
first:beitragsfrei	8k87
first:beitragsrechnung	B4Bf
first:bel	<@Df
first:belastet	i<3>
first:belastung	mB76
first:beleg	=1ZZ
first:belegart	6q90
first:bellen	EG7i
first:bequemer	6Ai;
first:bereit	N0l5
first:berth	A@Ed
first:bescheid	>,.w
first:beste	H79g
first:bestell	Ff7I
first:betaal	*BkK
first:betaald	v=G"
first:betaalmethode	^AQ6
first:betaalwijze	U?TF
first:betalen	=A1n
first:betalingen	HGa>
first:betalingsfrist	>H@d
first:betalingsregel	<>t-
first:betrag	V""a
first:betreff	@B>d
first:betreft	BA<f
first:bewaar	9+[a
first:bezahlt	I<(^
first:bezirksschornsteinfeger	C<>f
first:bezwaar	:Be?
first:bien	B?Ab
first:bij	)%Vd
first:bijdrage	A=;c
first:bill	RG"i
first:billete	^h71
first:bis	@=7l
first:bise	B?Dc
first:bitte	MV0f
first:bizum	a:_3
first:blad	;CIf
first:bleibt	A9RV
first:blijft	CG:f
first:blk	CHMa
first:block	=Gc>
first:board	FBEc
first:boete	4Z9M
first:boleta	4^:F
first:bollettino	7MZM
first:bollo	A+aS
first:bon	57:o
first:bonificación	+kG>
first:bonificado	9eD6
first:bonifico	7>5k
first:bonjour	J:Dg
first:bonne	@B>e
first:bono	.3m?
first:bonu	I8ZL
first:book	<:=l
first:booster	EMFa
first:borough	FCCa
first:borrador	3~))
first:borrower	?DEe
first:both	AG@g
first:bourse	:E]Y
first:box	A=Cd
first:bozza	3w/+
first:bpay	>ELa
first:bright	A@Dc
first:bring	A@?h
first:bris	YKP;
first:brother	BAEa
first:brouillon	8{,.
first:brutto	C=5i
first:btw	A;=o
first:buchung	;f:?
first:budget	=dM?
first:bulk	q726
first:buongiorno	?@Cc
first:busy	CBEa
first:by	K29n
first:c	195t
first:c'est	V>2_
first:cabinet	39;q
first:cadeaubon	X@P>
first:call	7J'l
first:camera	B@Ea
first:camp	W=<X
first:can	LJAd
first:cancelada	9s80
first:cancell	,b(X
first:cancellation	A;Be
first:canone	Y55a
first:cantine	T8HZ
first:caparra	29i>
first:capital	?:3m
first:capitale	BDDa
first:card	7.V^
first:care	aDV:
first:cargaremo	iL4G
first:cargo	?PQX
first:carpintería	C@Eb
first:carta	X2h"
first:carte	6Wa<
first:casa	=<Ah
first:case	B@Hb
first:cash	[9-^
first:cassa	>CDd
first:causale	AA?h
first:cb	X/n%
first:ce	FP;]
first:ceci	Ia;I
first:cedar	ADBa
first:centre	;?@i
first:centrepay	YC_8
first:cerrado	<@If
first:certificado	<p6,
first:cet	a@5_
first:cfdi	5pJ-
first:chambre	;:QZ
first:charg	]),^
first:charge	(g.a
first:chargeback	BJa:
first:charity	AV[=
first:check	0:Ji
first:cheer	9<Bh
first:chequ	974r
first:cheque	64jC
first:cher	J<M]
first:chf	2/+~
first:chi	)8Ok
first:chiamate	EBGb
first:chiropody	HE<f
first:chèque	S6aB
first:ci	Q>@_
first:ciao	L9>c
first:cita	LCk6
first:citation	3h79
first:city	];9V
first:clabe	@BIe
first:claim	.;VY
first:clas	?X;S
first:clase	c>R:
first:classe	=B>m
first:clear	^A7S
first:client	>AQ^
first:cliente	W-=f
first:clinique	@>Af
first:clos	3&5{
first:club	=<Bi
first:clínica	:<?j
first:coach	AAEb
first:cobertura	c?D5
first:cobrado	}12%
first:cobro	Xn00
first:cod	@AEa
first:code	D@@f
first:codice	O42l
first:collect	b;7C
first:come	<<4p
first:comedor	ZE8[
first:comisión	]:<Q
first:commande	EY>W
first:comment	=JWU
first:commissione	BFb>
first:commune	769p
first:communication	7@8r
first:como	_E9a
first:company	_GV9
first:compensado	w>-1
first:compensata	hDA;
first:compensato	l8E3
first:compensé	k?A7
first:comprobante	:^3O
first:compte	M2TT
first:comune	18:p
first:comunidad	.;Bk
first:con	52[_
first:concept	5t7,
first:concepto	=?aV
first:condicion	@B?d
first:condition	>F9h
first:condizioni	DDCa
first:condominio	7<@l
first:condono	+ao"
first:conductor	@D=d
first:conforme	ECDa
first:conguaglio	L2[F
first:conservare	@>3j
first:conservatoire	a<=M
first:conserve	2+Ub
first:conservez	7=L]
first:consommation	==Dj
first:consorcio	BB8j
first:consorzio	DE>b
first:constat	6]^2
first:consultation	=;;k
first:consumi	@;f:
first:consumo	:5=m
first:contado	W@_4
first:contant	y@4(
first:contestation	A>d<
first:conto	X2HX
first:contra	a9BX
first:contract	;AR[
first:contraente	:?Bi
first:contrassegno	a8a.
first:contrato	>=;h
first:contratto	@N=^
first:contre	=dA>
first:contribuente	D@Ad
first:contributie	b+;S
first:contribution	O;7b
first:contributo	@1Fg
first:controllo	?DCe
first:convenzione	eE<<
first:cooperativa	CAAb
first:copago	O,x'
first:copay	45k?
first:copia	'hb,
first:copie	2ec(
first:copy	=BcD
first:cordiali	>BGc
first:correct	93q.
first:corrispettivo	]5f)
first:corso	8:Fi
first:corte	:A[P
first:cost	E46f
first:costo	Z<PI
first:cotisation	FM,d
first:could	GH7l
first:council	4C.o
first:county	?@Ch
first:cour	YSS8
first:couronne	?CJf
first:course	B?>h
first:court	;<bJ
first:courtesy	Ha?H
first:cover	oA/C
first:credit	'WBX
first:creditcard	X(o.
first:crediter	6ih%
first:creditfactuur	+}1%
first:creditnota	/zV"
first:creditnota's	;4l5
first:credito	"gr#
first:crete	@><f
first:cristalli	]:T5
first:crown	<@?i
first:crèche	a>8L
first:créance	;p71
first:crédito	^8CQ
first:cubierto	lE0D
first:cuenta	N"?e
first:cuneo	@LM_
first:cuota	Q("q
first:cupón	X2OV
first:current	:>Bj
first:customer	(+Mm
first:cut	CHDa
first:d	<E?j
first:da	?"Hg
first:daarna	B<MY
first:dag	<F=e
first:dagteken	;CDj
first:dal	7;<m
first:dan	L>2i
first:danach	T8EZ
first:dank	WM@Y
first:danke	F@=b
first:dann	A:>h
first:dans	;BO_
first:das	[U:J
first:dat	B;0o
first:data	Q6/_
first:date	=<)~
first:datum	62%~
first:dauerauftrag	<?p.
first:dbc	>CIf
first:dd	^?n+
first:de	[L@O
first:dear	:<?v
first:debe	CA:e
first:debit	dA=E
first:debito	@Q6d
first:debt	;d9B
first:dec	4AJv
first:december	BJNb
first:declan	DAEc
first:dedotto	^6Y1
first:deducible	^Aa5
first:deduct	lD7:
first:deel	C8g<
first:defendant	B@Dd
first:dein	B>:d
first:del	Z76V
first:delinquent	BF@g
first:deliver	@JEb
first:delivery	;D<j
first:demand	<S5_
first:den	p3Q)
first:denuncia	>@Cf
first:department	:DEe
first:deposit	"9ae
first:deposito	@Jc<
first:depui	=EaT
first:depósito	7Jg=
first:derdebetaler	o=34
first:derdebetalersregel	c/]*
first:derecho	8AT^
first:dernier	6=RY
first:derrama	T78T
first:descontado	n7A4
first:description	@=Cf
first:descrizione	E>Ba
first:descuento	f60V
first:desde	M=;c
first:desistimiento	@lC1
first:desististe	CV[>
first:desplazamiento	E>Ge
first:destinatario	A?@c
first:detach	?<MZ
first:detratto	CFaB
first:dettaglio	>>>c
first:deuda	@y-&
first:deutsche	DDFa
first:devi	<cNH
first:devuelto	.aUS
first:deze	IVa7
first:dezember	652v
first:die	mJ6I
first:dienst	>;?e
first:dies	I^1X
first:diese	AaZ+
first:dieser	A]X9
first:dimissioni	H_R2
first:dinner	^ES8
first:dirección	@A?d
first:direct	_1CL
first:direction	AABa
first:diritti	@>@c
first:diritto	A>aO
first:discount	3/hP
first:disdetta	:1Oa
first:distinti	&@Gk
first:dit	MSa6
first:do	I>0m
first:dob	=FLf
first:document	:VZ.
first:documento	;aU/
first:doet	JK@a
first:domiciliación	Y7)X
first:domiciliado	p>=@
first:domiciliation	R8]=
first:domiciliazione	U(a1
first:domicilie	@Dv-
first:domiciliër	O<^F
first:domizilierung	i3[.
first:don	?K;a
first:don't	@U:Z
first:donación	Id>=
first:done	E@Jb
first:door	5D=i
first:doorlopende	N?a;
first:dopo	H^;W
first:doppelt	?g=4
first:dossier	5*_T
first:double	4r71
first:dr	8R=^
first:draft	5s5@
first:driver	C=@f
first:droit	<<;i
first:drop	FHFc
first:du	=D[S
first:dubbel	4u9+
first:due	@5&~
first:duplicaat	*Tq"
first:duplicado	+,x8
first:duplicata	)Bq:
first:duplicate	/a_.
first:duplicato	'M}#
first:duplikat	BEl0
first:durata	EBBa
first:durch	c6KD
first:durchschlag	>j<6
first:débit	f6^-
first:débiteur	^@9G
first:débito	i-Q5
first:dégrèvement	1dq"
first:déjà	XAX8
first:dépôt	>BOa
first:e	=>Ih
first:early	B@[M
first:ebill	h0b%
first:ecco	CE>c
first:een	24@n
first:eigen	94~"
first:eigenanteil	S5SP
first:ein	B4aO
first:einbehalt	q4E,
first:eindafreken	W97h
first:eine	51T_
first:einfacher	7L^U
first:einkünfte	??Bc
first:einschreiben	C?Ed
first:einspruch	?9f<
first:einzahlung	9Kd@
first:einzahlungsschein	AE7g
first:einziehungsauftrag	P0g.
first:einzug	k;3H
first:einzugsermächtigung	@?l'
first:ejemplar	O^Y"
first:ejemplo	;s3)
first:electricity	?@Ac
first:elle	XH<_
first:elternbeitrag	W=:X
first:emergency	B>Ac
first:emessa	9U>W
first:emisión	BCGb
first:emisora	@BLg
first:emitida	:V=W
first:empaste	>?Gh
first:empfangsschein	;8aM
first:empfänger	A;@g
first:en	--Oh
first:energia	C>@d
first:energía	FC@a
first:enfant	81>s
first:enroll	R=MT
first:enrollment	@IXV
first:ente	@=;i
first:entrada	AFGd
first:entrega	-G^O
first:entro	>;>i
first:entwurf	7|0)
first:er	<;@l
first:erelid	EaC<
first:erf	CBGd
first:erläuterungen	@<Ee
first:ersetzt	0fX*
first:erteilen	AKcB
first:erteilung	DFa<
first:es	8>+u
first:esame	CPa5
first:escrow	@CTY
first:escuela	S;=a
first:esempio	<i;6
first:esente	cm%"
first:esenzione	P?aA
first:essensgeld	T?NV
first:esta	aGX1
first:estado	LYZ:
first:estate	GCFa
first:este	2OaV
first:estimada	:]2N
first:estimado	Aa0]
first:estimat	61aL
first:estimate	AN9e
first:esto	Lh?8
first:estrato	>CAj
first:eur	2-,{
first:euro	8;@m
first:even	BCBa
first:exam	;BBh
first:examination	BCDa
first:exces	/;?k
first:excursión	@[CP
first:exemplaar	4v7*
first:exemplaire	Dn43
first:exemple	>h=5
first:exempt	CO?X
first:exención	?;i8
first:exento	,wB0
first:exigible	B?Ah
first:exonéré	,t/;
first:expediente	=VEX
first:expédition	E<YW
first:extornado	6n=2
first:extourne	+~)"
first:extournée	9h?9
first:extra	;AR[
first:extract	AFDb
first:extrait	CJ@d
first:f	I;aB
first:fac	6s:0
first:facsimile	7q9/
first:facturado	i;4G
first:facturation	B<L]
first:facture	KE9j
first:facturé	a54[
first:factuur	%L5j
first:factuurdatum	8BDe
first:factuurnr	9>>d
first:fail	?EOY
first:failure	@DBa
first:fait	>AIe
first:faktura	85Ap
first:fakturadatum	@GMc
first:fall	8BHk
first:fam	FCHa
first:familia	Aa5W
first:family	@=>g
first:fattura	VI@V
first:fatura	@IIe
first:feb	T39R
first:februar	319x
first:february	O0=W
first:fecha	Q=3a
first:federal	@IBa
first:fee	/@.r
first:fees	@>4q
first:fenland	DAEc
first:fernhill	2FgI
first:festgesetzt	@?/p
first:festsetzung	DDAb
first:fibra	CCFa
first:fibre	?HDd
first:file	3p86
first:fin	1CSm
first:final	I/Ge
first:financial	E;WU
first:finanzamt	9)>v
first:fine	+[0c
first:first	G;3k
first:flat	>=Em
first:foglio	<BJj
first:fond	C=Pa
first:fondo	8BaH
first:for	@QB^
first:forderung	4q.9
first:forfait	_7?O
first:form	a?:G
first:forma	Z@DR
first:fourniture	GCFa
first:fr	#<8~
first:fraccionamiento	A;k8
first:fragen	HGGa
first:frai	>%mM
first:franchigia	Y=_2
first:franchise	57o9
first:franquicia	<8?e
first:frau	=<Bk
first:free	C6WY
first:freundliche	B@Cb
first:from	>7Hd
first:front	CD>e
first:fuel	XD;X
first:full	8:Ub
first:fund	;=Be
first:funeral	aI<K
first:further	@EUX
first:fällig	Z.%b
first:fälligkeit	W:)d
first:für	6AXZ
first:ga	FKbB
first:gaat	ZB7Z
first:gap	Y@a8
first:garage	5<@o
first:garantie	?g,Z
first:garantieleistung	Aj67
first:garanzia	9/l6
first:garde	@CYP
first:garden	BBEa
first:garderie	DC;b
first:gas	7_6G
first:gasto	R#_M
first:geachte	@=Ag
first:geannuleerd	)|/)
first:geben	IK=c
first:gebühr	6.Ua
first:gebührenbescheid	?0<m
first:gecorrigeerde	07u%
first:gecrediteerd	+|<(
first:gedeeltelijk	;<j8
first:gedeeltelijke	=+v,
first:gedomicilieerd	~'7#
first:geef	9E6j
first:geen	A(Nj
first:gefahrene	DGFc
first:gegen	i=6<
first:geht	<a.O
first:geld	:EYN
first:gelieve	;a(o
first:gemeente	/81s
first:gemeinde	8;Bk
first:gemäß	]B>V
first:gentile	B98k
first:gepind	~*0'
first:gesamt	=3@n
first:gesamtbetrag	?89j
first:geschatte	95QZ
first:geschwisterrabatt	8=h;
first:gesetzliche	CBe=
first:geste	:c[3
first:gestión	<9eA
first:gestorneerd	1(t-
first:gestructureerde	?HIf
first:geïnd	i9B:
first:gift	pT/%
first:gimnasio	@==f
first:già	.=g^
first:glasschaden	c>Z0
first:gli	*>]S
first:good	6HWV
first:gooi	DcB:
first:government	Z>Z?
first:goä	DAFc
first:graag	=C4m
first:gracia	356q
first:gradska	CBEa
first:grazie	9</s
first:green	CBEh
first:groet	EBGa
first:groetj	9<<i
first:ground	OC?a
first:grundabgabenbescheid	@BGe
first:grundprei	;@>g
first:grundsteuer	===k
first:grundsteuerbescheid	=2;p
first:gst	=<=j
first:guthaben	^4V*
first:gutschein	^AZ8
first:gutschrift	5z;)
first:gutschriften	;7m>
first:ha	G7:f
first:haben	=CYM
first:half	7D5s
first:hallo	??Oa
first:harbour	B?Dg
first:hasta	>GLf
first:hat	aGb3
first:hausverwaltung	88Ai
first:have	FI?c
first:hb	BCId
first:he	BIHc
first:hecho	AC<g
first:hedge	E?Df
first:heeft	9?jE
first:hello	>:=l
first:hemo	hc*)
first:herr	C>Gf
first:herrn	?<Ai
first:herroep	Cf<:
first:hey	A@>i
first:hi	=8Br
first:hierbij	@FWU
first:hill	CEFa
first:hinweise	DA=g
first:hire	8E6s
first:ho	Ca?C
first:hochachtungsvoll	B<Db
first:hoekstra	CBFb
first:hoi	M;Cd
first:hoja	AFIe
first:hola	G=O]
first:home	ADAb
first:hon	CAFb
first:hondenbelast	?BDg
first:honorair	AAGa
first:honorario	L:<e
first:honorarnote	?=aP
first:hoogachtend	@<Bg
first:hotel	@?Ef
first:household	WB?Q
first:how	R6>c
first:hst	EAEd
first:huur	WC;W
first:huurverhog	CKBa
first:hygienist	[IR<
first:i	?2Cm
first:i'd	EJ?b
first:i'm	CEDc
first:i've	N>NX
first:iban	"3Q~
first:ibi	YE@U
first:ich	;=T]
first:ideal	i?g%
first:idraulica	@<Cg
first:if	=FLd
first:ignore	;C4g
first:ihre	.'c_
first:im	>;Ef
first:imke	@?De
first:impayé	CAq+
first:imponibile	EE>d
first:import	ADGb
first:important	@?I_
first:importe	XT+S
first:importo	AP"g
first:imposta	>7Gf
first:imposte	W3KM
first:impuesto	K?;d
first:imputé	g?<?
first:impôt	>_?K
first:in	Q36n
first:incasso	G7TT
first:incassodatum	u>E+
first:incassokosten	52n3
first:incluido	dM>@
first:indemnité	GFBa
first:index	GGGa
first:indique	CG9f
first:infortunio	l8A3
first:infraction	AJLb
first:infringement	:P7a
first:ingehouden	P+o%
first:ingetrokken	BT5O
first:ingreso	6M@l
first:inhoud	a>N?
first:inquilina	DEFa
first:ins	<C;e
first:inscription	@B<h
first:instalment	P;)g
first:instruction	CObJ
first:insurance	4:Fe
first:interessi	==8j
first:interest	,%bO
first:internet	D@Fg
first:intervention	2XWO
first:intestatario	:7dF
first:intérêt	@@>f
first:inv	5V9a
first:invita	EdC9
first:invoice	1""~
first:irrtümlich	;p71
first:is	A@_N
first:issu	-HDi
first:ist	H>LZ
first:istanza	@;j:
first:istituto	DCFa
first:it	5:2x
first:it's	;?9j
first:item	;>@i
first:iv	@CDb
first:iva	#"gR
first:j'ai	=a6Y
first:jahresabrechnung	CFDa
first:jahresbetrag	EB=e
first:jan	O0?X
first:januar	>31w
first:january	Q7?T
first:jeugdfond	RBd5
first:job	>9Df
first:jobticket	bCC?
first:joignez	@B=c
first:juli	=CBd
first:july	DHHb
first:june	@BJe
first:juni	6=>g
first:jusqu'au	9GKh
first:just	BJFc
first:jänner	8:8o
first:kale	DIBa
first:kamer	S:aC
first:kan	NE@a
first:karim	CCFa
first:karte	?Ag<
first:kassenzeichen	=<Bi
first:kaution	S:PO
first:keep	/+bY
first:kein	G,k;
first:keine	0Ed0
first:kennzeichen	C>Ef
first:kilométrage	DJBa
first:kind	71?p
first:kinderopvang	A?Ae
first:kindly	==0u
first:kita	>A?g
first:kitchen	IIAa
first:klanten	>Ge@
first:klantnummer	>?Df
first:klarna	CJj6
first:klein	;;Bi
first:kleine	B?Dc
first:km	AAGg
first:knock	a>=H
first:konto	8EPa
first:kontoführungsentgelt	aKEB
first:kopie	AoQ/
first:kopiefactuur	A?w%
first:korrekturrechnung	;)u2
first:korrigierte	7-q2
first:kort	0]h.
first:kosteloo	8n:.
first:kosten	V%7a
first:kostengutsprache	LA]>
first:kostenträger	q05/
first:kostenvoranschlag	9ba.
first:kostenübernahme	L:d1
first:kowalchuk	DCGb
first:kredietkaart	b.j.
first:kreditkarte	<:p5
first:krijgt	KNa<
first:ksh	9:<l
first:kulanz	Ic?9
first:kundenkonto	?DGa
first:kundennummer	@CIc
first:kurtaxe	DEIb
first:kvk	@EKe
first:kwijtgescholden	7q(2
first:kwijtscheld	'Wb:
first:kündigung	FCm1
first:l'acconto	IC?a
first:l'addebito	O>g.
first:l'addizionale	QI^?
first:l'agence	CAaH
first:l'amende	eC@>
first:l'assemblea	CEEa
first:l'assicurazione	:=i>
first:l'assurance	O?UK
first:l'assureur	iB=4
first:l'avviso	FaE@
first:l'azienda	?]U9
first:l'importo	l9A<
first:la	T?NT
first:laatste	92^I
first:lab	cAB<
first:labour	:W8S
first:language	GFDa
first:larkmobile	@>Be
first:las	Z/HZ
first:last	3>Br
first:lastschrift	X.PK
first:lastschriftkunden	<El6
first:lastschriftzahler	e/I"
first:late	(G_P
first:laut	_I>I
first:lavoro	0k2A
first:le	JN@]
first:leaseauto	]CN3
first:leasingfahrzeug	YFQ>
first:leave	=HAb
first:leclerc	FBHa
first:lectura	6(aP
first:leden	DJi6
first:left	>C<e
first:legal	^F<O
first:leistungsdatum	ADBa
first:les	ML:d
first:less	I4ZS
first:lesson	i;9>
first:let	;;f;
first:letter	GD?a
first:lettura	=V;g
first:letzte	A>QX
first:lever	7:cG
first:levy	=@Ef
first:lezione	_6e9
first:lezioni	-_1I
first:library	<[<K
first:licence	@ACd
first:liebe	M8=i
first:lieferung	<GNa
first:lift	?;;l
first:limpieza	E=;e
first:lindqvist	C@Eb
first:liquidación	DaN=
first:liquidada	x06(
first:little	?>Bh
first:llamada	>AUa
first:lo	N3K_
first:loan	5>:p
first:local	F?[M
first:location	>DAe
first:lock	CGDa
first:lockridge	A>Cc
first:logi	REZ9
first:los	R2cA
first:lost	AADd
first:lot	AAEj
first:loyer	Y<+T
first:lpt	VH_=
first:lsv	q"o#
first:lukt	JG?a
first:lunch	GADc
first:luz	@??e
first:límite	@1<l
first:línea	UG?a
first:m	=A@k
first:maak	6<=i
first:maandag	>6Ei
first:machtig	a+NI
first:machtigingsformulier	33w(
first:madame	:8Fj
first:mag	A]<N
first:mahngebühr	7DSW
first:mahnkosten	8)Ld
first:mahnspesen	:3[N
first:mahnung	A89i
first:mai	'2>s
first:mail	@DBa
first:main	GDAd
first:maintenance	@ABc
first:mairie	@BBc
first:make	F@:d
first:malerbetrieb	A=Ce
first:malgré	@=8h
first:mancato	JKf;
first:mandat	?Ap6
first:mandato	O;i'
first:mano	ER<a
first:manodopera	AB@e
first:maple	CEDa
first:mar	@E>k
first:march	'=E{
first:margaret	:ACf
first:marktgemeinde	CADa
first:material	=02u
first:math	ACFb
first:matricule	>FJb
first:matrícula	W.Ih
first:may	===k
first:me	@Z=Q
first:medical	=B<h
first:medicare	K>WO
first:member	12Qg
first:membership	17Sd
first:membre	8[JO
first:mensa	W>AX
first:mensualisation	^BP?
first:menuiserie	B?Dc
first:mercato	DBEa
first:merce	:_M@
first:merci	F7%y
first:met	X/VJ
first:meter	99Bq
first:meterstand	8F8e
first:mevr	B=Dc
first:mevrouw	DCDa
first:mi	B@?d
first:middagtoezicht	DCEa
first:mieter	@NVY
first:mileage	<@Df
first:millesimi	B==e
first:minimum	9:7n
first:minuta	^:9P
first:miss	>=>f
first:mit	T1TO
first:mitglieder	FKi8
first:mittagessen	^=5L
first:mme	<<Ci
first:mode	J4WP
first:modelo	JfA9
first:modulo	6Co8
first:monsieur	=9Am
first:montant	Ja"Z
first:monthly	2E8n
first:mora	7oQ0
first:motor	ACCb
first:moved	HE:g
first:mp	k?84
first:mr	<9Co
first:mrs	<<@k
first:ms	<=Af
first:muestra	6v9.
first:multa	:fD<
first:municipal	ACFc
first:municipalidad	ECFa
first:musikschule	95W[
first:must	CIBb
first:muster	1~3%
first:musterrechnung	6v8*
first:mutuelle	4@=j
first:mwst	D>@i
first:my	B>;l
first:märz	2;4m
first:müllabfuhr	DAEa
first:müllgebühr	:DaO
first:n	4Z0[
first:na	08eM
first:naam	D@c@
first:naar	=AL_
first:nach	7YE[
first:nachnahme	dBH7
first:nachzahlung	,9=s
first:naheffingsaanslag	;Y<M
first:name	CADb
first:named	HF9b
first:namen	@A=d
first:namur	<FMe
first:ne	qG%E
first:nessuna	:El:
first:net	@<Bk
first:netto	@=5l
first:neue	AB<d
first:new	)3%~
first:next	K6G]
first:nhs	e=6E
first:nicht	"Zp4
first:nido	UC>U
first:niederschlagswasser	@CDb
first:niet	H"iH
first:nil	%a5K
first:no	6=[]
first:nog	a":a
first:noleggio	:E@j
first:non	P%aN
first:none	FC>l
first:northern	>=Dc
first:nos	G7L_
first:not	"(kM
first:nota	&SC^
first:note	<@2i
first:noth	a-?O
first:notice	9.3{
first:notre	<a=L
first:nous	XX9R
first:nov	@@Ei
first:november	:@?j
first:nr	D2En
first:nueva	A9aW
first:nul	G_D@
first:nulfactuur	7q9/
first:null	EaA@
first:nulle	IeE1
first:number	1B@o
first:numero	?=@f
first:nur	=cI>
first:nutzen	CGa?
first:nächste	P@BX
first:nächster	AKHa
first:objection	GCAd
first:objekt	;BHi
first:objet	9)2{
first:objeto	ECHa
first:ocmw	)1s5
first:offen	<5"|
first:offence	:@Ac
first:offener	Y7MJ
first:offert	7u30
first:offerta	=V?a
first:offerte	9Tg)
first:office	:^=I
first:offre	?Z6R
first:offset	g8C:
first:oficina	DFBa
first:og	?E>e
first:oggetto	=:8k
first:ohne	;>5j
first:okafor	EAFb
first:ola	BFFb
first:oltre	JGBa
first:omaggio	9z.)
first:on	LW/R
first:onder	a?W6
first:onderwerp	?@9k
first:one	<9Le
first:oneri	B><h
first:ongeldig	4u7*
first:ons	V?GQ
first:ontvangen	I>A^
first:onze	@h6A
first:op	E,Oc
first:open	C5>h
first:openstaand	f')f
first:operazione	=-8u
first:opgezegd	<KHW
first:opname	<FEi
first:optez	@Ep0
first:opvang	IH>a
first:opzeggen	QA?^
first:opzegvergoed	F>M]
first:orden	=Hl<
first:order	1GEe
first:ordine	_U;Q
first:ordre	L@PR
first:ore	>a@L
first:other	B@Ba
first:otherwise	:DBf
first:oubliez	?;e?
first:our	5-Ho
first:out	>BEa
first:outstand	BB2m
first:over	=>Bf
first:overdue	<>9h
first:owed	;@=i
first:owing	=9@d
first:owner	?@7j
first:pac	YAY9
first:paciente	=98l
first:pack	@E@d
first:paga	V9Z*
first:pagabile	@=Cg
first:pagada	L<&a
first:pagado	_@/H
first:pagamenti	0;_a
first:pagamento	d1?K
first:pagando	7FMa
first:pagar	@F9h
first:pagata	nA:.
first:pagato	~A#"
first:page	?CHg
first:paghi	9CRa
first:pago	G,[K
first:pagopa	<CK[
first:pague	+:X^
first:paid	T9"a
first:paiement	U2a@
first:palestra	?>Ef
first:papieren	CEf;
first:par	;E4m
first:para	)4:x
first:parcel	;@Am
first:parcella	V38g
first:parent	:EaC
first:parish	DCDd
first:park	>=?e
first:part	K4h?
first:parte	^4b0
first:partial	:CcA
first:participation	[?7[
first:partie	A2m6
first:pas	C5Mb
first:pasado	C:aP
first:pass'sport	Y=V=
first:passez	>CeA
first:passé	I>/o
first:passée	6l66
first:past	/<dV
first:pasti	U;?X
first:pat	]E>X
first:patente	BEHb
first:patient	320x
first:patiënt	543t
first:pay	)B6~
first:payable	/=%~
first:payez	-Ds7
first:payment	78Bs
first:paypal	c0Z"
first:payroll	V6<T
first:payé	^>0K
first:pdr	@BIe
first:pedaggi	eC<E
first:pedido	Li7B
first:penale	@3nH
first:penalización	J;i:
first:penalty	;J,k
first:pendiente	f":^
first:pensez	<IdE
first:pensioner	EDBc
first:per	gF;E
first:period	>IGa
first:periode	>IGb
first:periodo	3A5t
first:permit	@A>c
first:período	DKAb
first:petit	@I>c
first:piano	L97a
first:pin	9IcP
first:pinbetal	a1t"
first:plan	4:S_
first:plate	7>Am
first:plaza	Z?7a
first:plazo	6?3u
first:please	DC3y
first:plot	IEHb
first:pls	AHCc
first:po	@DJg
first:pod	EEKa
first:poda	GCBb
first:point	GICa
first:poli	>dBV
first:police	=[4Z
first:policy	<a@Z
first:polizia	DDEa
first:polizza	-UXP
first:por	6^)c
first:port	FBBb
first:porté	aK:D
first:pos	6=Qe
first:postfach	EFKa
first:potatura	FBEc
first:potencia	B9Dh
first:pour	_&[D
first:poursuite	=dQ3
first:prairie	=@@f
first:pratica	?6bI
first:pre	L;NR
first:preavviso	_>R7
first:prelievo	Y7:V
first:premie	V5DX
first:premio	W75^
first:premium	N0Cf
first:prenotazione	Bd:K
first:prepaid	M@a?
first:presente	7>mB
first:prestation	E>Cb
first:prestazione	^4KQ
first:presupuesto	2oD5
first:preventivo	>lN-
first:previou	.2Ua
first:pric	E@Ab
first:price	4==k
first:prima	U7-h
first:prime	o6/?
first:primer	ZC[>
first:principal	AA4l
first:pris	^B+S
first:prix	<?8k
first:pro	5uK/
first:prochain	V?7T
first:prochaine	2=Ak
first:proforma	+~I"
first:proformarechnung	,pF3
first:pronto	FG?b
first:property	<9;n
first:propriétaire	C?Ad
first:prot	@?He
first:prova	F_T8
first:provision	>@9k
first:prueba	?_P1
first:prämienverbilligung	<>j6
first:prélevé	l?>8
first:prélèvement	F&8i
first:próxima	C><d
first:próximo	n?7;
first:puede	7<Ma
first:pulizia	@=<j
first:purchas	CACe
first:può	9B^M
first:pénalité	C=VR
first:póliza	2aOO
first:qr	BF<c
first:qty	A@Dd
first:qualora	<=Ac
first:quarter	=GHe
first:quayside	DAFa
first:queda	Gc0a
first:quien	E?LZ
first:quota	Z(4b
first:quotation	=l<4
first:quote	>]LM
first:qué	=>WV
first:r	K.J[
first:rabatt	C7h?
first:rais	;_Y3
first:rappel	=C>d
first:rata	R94]
first:rate	:R'g
first:rateizzazione	?=aG
first:ratenzahlung	B;WZ
first:re	8?9n
first:read	>:>n
first:reason	A?=e
first:recargo	3SZI
first:recaudación	GEEa
first:receiv	><+n
first:recesso	:BGa
first:rechnung	0""~
first:rechnungsbetrag	+<4m
first:rechnungsdatum	I82d
first:rechnungskopie	56gK
first:rechnungskorrektur	5w<&
first:rechnungszeitraum	AGCb
first:rechtsbehelfsbelehrung	B>Ec
first:rechtstreek	aHC=
first:recibimo	ZHW0
first:recibí	v612
first:reclami	FK;e
first:recommandé	DAHa
first:reconexión	:A8k
first:recouvrement	d:@H
first:recuerde	@C_L
first:recupero	:_0T
first:recurr	_GZ6
first:recurso	B=WX
first:redeem	VLQ?
first:redevance	U?9Y
first:reed	L4l%
first:ref	C<>f
first:reference	DFLa
first:referencia	8DDk
first:refund	,eR&
first:refuse	DAEa
first:reg	@CGe
first:registration	2]7R
first:rego	DEJa
first:reissu	JaS>
first:relevé	=:@j
first:remain	25Ta
first:remgeld	'0y-
first:reminder	@B>d
first:remise	9]a&
first:remplacée	@k=4
first:rendez	J:u.
first:renewal	.6<o
first:renonciation	KTT?
first:rent	=C/q
first:renta	9D=j
first:rente	N>B_
first:renunciamo	Bl64
first:repa	D?Ec
first:reparación	_T>;
first:replac	7aa,
first:replacement	??9i
first:report	=;aO
first:reposición	FW?[
first:requerimiento	AQ@]
first:reserve	FGIa
first:reserver	>B=i
first:rest	E>8e
first:restauration	DBFa
first:reste	Y10j
first:restschuld	?a4F
first:retainer	':o:
first:retenido	eBC9
first:retenu	iB9:
first:retenue	a=I7
first:retiramo	?j<1
first:retrait	]8LG
first:retta	N-1m
first:return	Q8@^
first:revenu	D<<h
first:revers	7p21
first:reversal	2w0)
first:revis	6/s5
first:revisión	C5Dj
first:reçu	Fh>A
first:rg	@>Dh
first:rhône	9??j
first:ri	>Dg7
first:ricevuta	3^DM
first:ricorso	:ZU?
first:rid	f*l"
first:rimborso	CABa
first:ring	>B8l
first:rinnovo	ZDW4
first:rinunciamo	;t1/
first:rioolheff	59?o
first:riscaldamento	CEAb
first:ritenute	9;k7
first:ritiro	4JJo
first:ritprij	^?;O
first:rogamo	=fJ;
first:roll	>CGb
first:rompa	9l;3
first:roof	FECa
first:room	S<QP
first:rs	;=Ft
first:rufnummer	EHHa
first:ruitschade	c>K;
first:rum	mIC3
first:rut	CDFc
first:ruth	B?G_
first:règlement	OA:a
first:réclamation	A?e>
first:réf	?BCe
first:régie	@5=j
first:régl	cBS1
first:réglez	AEfB
first:réglé	]>*N
first:régularisation	<Cb@
first:réparation	Y/PS
first:résiliation	IEh7
first:rétractation	=gN5
first:rücklastschrift	30j<
first:rücklastschriftgebühr	,&~"
first:s	6A=o
first:sa	AKIa
first:sachspende	7j88
first:saldata	pB13
first:saldato	p?6/
first:saldo	S,OS
first:sale	@DFd
first:same	BEcA
first:samen	?>?g
first:sample	1~."
first:sans	9[6V
first:sanzione	?6Oi
first:satispay	aC>J
first:save	6HaJ
first:scad	7BDh
first:scadenza	C2*j
first:scalato	d?C;
first:scan	CFDa
first:scartata	HaAA
first:schade	^@X4
first:scheck	?@_E
first:schlussrechnung	;4aI
first:school	[=2R
first:schoolreken	Y;>W
first:schoonmaak	BADb
first:schreinerei	B?Ed
first:sconto	.GeA
first:scontrino	;V9V
first:scuola	C@F^
first:sdd	a3i&
first:se	]F>T
first:season	>aa/
first:second	=C9m
first:secretary	A?Dd
first:seen	BGKa
first:segundo	5B6p
first:seguro	6:4o
first:sehr	@A;k
first:seit	?Df;
first:selbstbehalt	:>o1
first:semester	AHAe
first:semesterbeitrag	_A:P
first:semesterticket	BECa
first:send	@F>c
first:sent	-8eJ
first:senza	@:]Q
first:sepa	s65H
first:september	<FHi
first:service	/7.~
first:servicio	5A[]
first:servizi	>BaS
first:servizio	=96o
first:session	a<5L
first:settl	x5/+
first:settle	AECa
first:settlement	BDEc
first:sewer	@?<j
first:sezione	999h
first:sgravio	8sY&
first:shipp	4=]V
first:shire	A=Ch
first:shri	DAEa
first:si	"3^i
first:sie	SX?R
first:sig	=?Ef
first:sign	:Jk?
first:signora	R5KU
first:silla	FGGa
first:simplifiez	@FdB
first:simulación	;o50
first:sin	,RPS
first:single	@@N[
first:siniestro	BCb<
first:sink	ED@c
first:sinon	LE9d
first:skip	GB>f
first:so	9A7m
first:socio	/i2R
first:sofern	EOaE
first:soggiorno	[GS9
first:soin	aBW;
first:solde	E_?H
first:soldée	pD=.
first:sollecito	DDAa
first:sollten	C7UT
first:somme	_1*a
first:son	HB8f
first:sono	QBbC
first:sorry	=[TK
first:sort	CAAm
first:sostituita	=t=.
first:sostituzione	5_6a
first:soumission	=?c@
first:sous	=M.i
first:specimen	2{5(
first:spesa	Y;5^
first:spese	I&ZY
first:spett	A?;g
first:sponsor	]5NF
first:sportello	DGEa
first:spring	FBCi
first:spécimen	3~0"
first:sr	A@Af
first:st	;=Al
first:staat	F?Ea
first:stadt	B=Be
first:stadtwerke	>:Ag
first:stamp	Q?AX
first:stand	K+RU
first:state	;;Cf
first:statement	'J5s
first:stato	RYb(
first:statu	FVV?
first:statut	UUa(
first:steuernummer	BHNb
first:still	=?0o
first:stornata	>k?5
first:storneringskosten	64dT
first:storniert	:q"@
first:storno	:qI"
first:stornogebühr	>(~%
first:stornokosten	22_U
first:stornorechnung	Bu30
first:strata	aD<K
first:straßenreinigung	A>Gf
first:strippenkaart	2;s-
first:stroom	D@Ec
first:student	.8Ua
first:studentnummer	@>De
first:studio	73@r
first:stuur	<?I]
first:stérilisation	aE?[
first:su	L2TZ
first:subject	=?<i
first:submitt	P@RK
first:subs	A@>h
first:subscription	*c6M
first:subtotaal	DAGb
first:suite	?;If
first:sujeto	DBEa
first:sum	=:;h
first:suma	B?Aa
first:suministro	:B>i
first:summe	?)@l
first:summer	ECEd
first:sunny	A>Ce
first:superficie	DDIa
first:supersed	5Yg%
first:supplement	;>]Q
first:supply	D=Cb
first:supplément	CA8k
first:surcharge	EDAb
first:sustituida	Dj@6
first:sustituye	BEl6
first:suva	VEa8
first:számla	B@Ed
first:t	E5Dg
first:ta	9>Ee
first:tag	>JaC
first:tagliando	a??P
first:take	FL;d
first:taken	UD=Q
first:taller	<5Bk
first:talon	B@g@
first:tan	FDEb
first:tandartspraktijk	CBDa
first:tantièm	7DEi
first:targa	@@Fe
first:tari	><?f
first:tarief	<7Cj
first:tarif	:13p
first:tarifa	>;Ce
first:tariffa	@B>f
first:tarjeta	>"_M
first:tasa	154u
first:tassa	@@>e
first:tasse	8;bH
first:taux	B@Be
first:tax	3+@s
first:taxe	27-{
first:taxpayer	4B?m
first:te	3"'~
first:team	AA?c
first:tegengeboekt	7o<2
first:tego	,6r6
first:teilbetrag	=DEf
first:teilnehmer	<DWX
first:telefoon	DdC:
first:telepeaje	aM_8
first:tell	AB@e
first:ten	HT1]
first:tenancy	9KEe
first:tender	h@:9
first:tenga	d;4Z
first:term	T5EY
first:termijn	]=9K
first:termin	6;S[
first:termine	4?Be
first:terzo	aFQ7
first:test	Fh?/
first:thank	?7Dl
first:that	R>8W
first:that's	SD?U
first:the	TD7e
first:then	BH?b
first:there	:<Kc
first:there's	TH?]
first:they're	CIHb
first:those	AG>c
first:three	Ba?M
first:ti	7=aS
first:tiene	EC;f
first:tier	V=_4
first:tikkie	gBT-
first:time	Bd<@
first:tipo	35YT
first:title	BIDa
first:titre	XQ=L
first:titulaire	=BaD
first:titular	?5WY
first:to	"<.~
first:toeristenbelast	@=Cg
first:toernooi	C]P6
first:toeslag	4=kD
first:toll	[=,_
first:toma	>CDg
first:tomador	:9Dg
first:top	BC<f
first:tot	647n
first:totaal	>2?l
first:total	@7"~
first:totale	E"=~
first:tout	54Kf
first:toute	;9]N
first:town	CDEa
first:tps	C?@f
first:trabajo	;h6C
first:trade	GNe?
first:train	4k<8
first:transcurrido	A>SV
first:transferencia	9@8k
first:transport	9=Em
first:trascorsi	=@h:
first:trasporto	M:ZM
first:tratamiento	,8o8
first:trattenuta	n@<9
first:trattenuto	r624
first:treasurer	=6=p
first:treatment	>a?F
first:treppenhau	F@Ac
first:tri	CDGa
first:tributo	?=;f
first:trip	;ABi
first:trop	<>f@
first:trotz	@E=e
first:tu	HA<f
first:tuition	c31N
first:tv	BBCb
first:tva	BA=h
first:tvq	C<Ce
first:twint	r4<0
first:two	>@:h
first:u	OC@c
first:ufficio	B=9k
first:uit	0[aA
first:uiterste	0?5q
first:ultimo	0<La
first:un	45?q
first:under	KN?c
first:une	;HIa
first:ungültig	0~"#
first:unica	?D?d
first:unidad	EBCc
first:unit	@ACl
first:university	<DBe
first:universität	?@Fd
first:unpaid	<=7j
first:unser	I_9H
first:unsere	9(Xb
first:usage	>@Gf
first:uscita	GEFa
first:use	;>Pa
first:ust	LBGa
first:usted	TE?^
first:utenza	8@El
first:utr	@CIc
first:uw	W>ON
first:v	;:@k
first:vacuna	DAFa
first:valeur	>W?Y
first:valor	L<5i
first:valt	RAa5
first:valuation	BC@d
first:value	DaG@
first:valuta	bCDG
first:van	EM(d
first:vanaf	6C^W
first:vastrecht	CC=d
first:vat	U68a
first:vehicle	B85k
first:vence	=<9h
first:vencimiento	H72b
first:verbale	=Y4V
first:verbeterde	=8j6
first:verblijfkosten	GFFa
first:verbrauch	CA9j
first:vereinsbeitrag	a<=K
first:vergeet	>BKZ
first:vergo	K<NU
first:vermeld	?E;f
first:verminder	99dC
first:verrekend	u>8+
first:versamento	=G_I
first:versehentlich	Fd@:
first:versé	Z?IM
first:vertrag	FgH3
first:vervaldag	]7/R
first:vervaldatum	@>>b
first:vervallen	4{0+
first:vervangen	5u:)
first:vervangt	><i4
first:verwarnungsgeld	@=/o
first:verwendungszweck	;CBe
first:verzekerde	EDAb
first:verzendkosten	20gP
first:verzonden	90Er
first:via	Q5+r
first:viaje	bI;E
first:vidange	=<?h
first:vielen	LD3c
first:ville	EDFa
first:virement	_?S@
first:visa	K9bG
first:visit	4DX^
first:visita	8JUQ
first:vitesse	ALJa
first:voce	7@gW
first:void	-~2"
first:voldaan	~4#(
first:volledig	@o13
first:vollständig	<l3;
first:von	m44B
first:voor	'e1^
first:vooraankondig	pB04
first:voorbeeld	4w6)
first:voorbeeldfactuur	5u4+
first:voorbeeldnota	3{6%
first:voorrijkosten	A7Ci
first:voorschot	@@8j
first:vorauszahlungen	?9<k
first:vorschreibung	6T;X
first:vos	J6TR
first:voucher	2:hJ
first:vous	a9JT
first:vraag	=FZU
first:vragen	HF<e
first:vrijgesteld	6f1B
first:vroom	CB;j
first:waarborg	C@O[
first:want	@LFe
first:warme	g9+A
first:was	:9Qa
first:wasser	C?Eg
first:wassergebühr	?VCN
first:wastewater	DDCa
first:wat	?DK]
first:water	E=7j
first:waterschap	B>>f
first:watersysteemheff	CC>d
first:ways	@FPX
first:we'd	FIBa
first:we'll	a=/O
first:we're	5@@n
first:we've	<M:c
first:wegen	BXU=
first:welkomstkort	CHaA
first:wenn	@HAe
first:wer	5@VT
first:wert	9d3K
first:what	93V^
first:when	4=Gi
first:where	?=T^
first:widerruf	Jc<S
first:wie	31WY
first:window	ECAc
first:winter	BDDa
first:wird	l3:Q
first:with	9G;h
first:without	FB=c
first:wordt	t@;3
first:worker	-Em>
first:woz	?>?h
first:write	@0n8
first:written	8r:0
first:x	A?9l
first:ya	a0@I
first:yann	?>@e
first:year	<@Bg
first:you	=K1y
first:you're	F=4i
first:you've	1?Xf
first:your	H7Bm
first:zahlart	R>Y0
first:zahlbar	HB"q
first:zahlen	9G8j
first:zahlschein	=@WW
first:zahlstatu	O:[0
first:zahlung	{?'6
first:zahlungseingang	cD6I
first:zahlungsweise	L9PR
first:zahlungsziel	8=;i
first:zahlweg	VEV>
first:zahlweise	J=MT
first:ze	E?8g
first:zero	"2"~
first:zit	[GS=
first:zlg	aFZ7
first:zo	<9<g
first:zonder	?;QX
first:zoomit	<Am2
first:zorg	aJ@I
first:zorgverzekeraar	ACDa
first:zu	F+Gb
first:zuiveringsheff	@>?j
first:zurückgezogen	6r3,
first:zuschlag	@<Ta
first:zuwendungsbestätigung	9q31
first:zuzahlung	R9^@
first:zweitschrift	%ca8
first:zählerstand	CBDa
first:¤	N7"~
first:à	KN"t
first:änderungen	EE@^
first:è	Z90g
first:échéance	B75h
first:échéancier	U8QS
first:éco	9ACh
first:école	CAFb
first:édité	=>@i
first:élève	A@Cd
first:émis	<CKc
first:émise	9_CK
first:énergie	>@@f
first:état	9f;<
first:étude	DAFc
first:évacuation	CEDa
first:último	.4Di
first:übertrag	69]a
first:überweisung	AE2g
first:částka	=>Cf
first:ब	?DFa
fiscal	2fAL
fiscale	6P[J
fiscali	J6gS
fissa	86:m
fissa #	D?Ea
fisso	GBDd
fit	BBBf
fitt	;[6W
five	48PZ
five days	GDbB
fix	>B>d
fixe	@BBc
fixe de	ABBb
fixed	Z>5Z
fixed penalty	GBAc
fixing	cIG>
fizetési	DGIa
fizetési határidő	DGIa
flat	<@5r
flat #	H=De
flat # #	?AGd
flat _ #	;BDe
fleet	B/j4
fleet account	E0k*
floor	?HGb
flue	AFJa
flue swept	BGJa
fly	7@Aj
fläche	AFFb
foglio	-dHG
foglio #	=?Dg
fognatura	@GE_
fois	K@YR
fois _ #	eJE=
fois _ le	ILBb
fois le	aG?J
fois le #	eKE;
fois par	5E]L
fold	?De=
folgende	HE=d
folgerechnung	,Jp?
folgt	;^RC
folio	WbA;
folio #	a:FK
follow	9c=M
follow once	Jc@=
follow your	DYT=
foncière	2VKS
foncière générale	BDEb
fonction	[D?M
fond	;9Dp
fond travaux	@<;k
fondi	_:^/
fondo	Y5d7
fondo _ reserva	CE5k
fondo de	AD4n
fondo de reserva	CE5k
fondo spese	YE]6
fonte	OKY=
food	6<7m
for #	O9NZ
for # #	VE@S
for # days	I>aM
for :	::?l
for _ #	VN(a
for _ :	ZE9S
for _ above	L<WS
for _ and	X7G[
for _ assistance	J[;R
for _ bill	AIf:
for _ bin	WKa:
for _ book	A/=l
for _ by	_C?K
for _ card	?HNV
for _ days	G;]O
for _ deposit	KFa@
for _ expir	FNa>
for _ february	?OOa
for _ final	ZD[<
for _ full	=MFa
for _ half	cB=@
for _ has	aLF?
for _ house	D?Ea
for _ information	dH<H
for _ is	=GEe
for _ last	=^QD
for _ money	HLh8
for _ of	DIBb
for _ on	B>Q^
for _ one	dE?B
for _ only	Mj;6
for _ payment	9EXQ
for _ please	YLY;
for _ policy	?Bg8
for _ purpos	VB]7
for _ record	MgX"
for _ refund	MNa?
for _ review	KI?a
for _ second	?CCb
for _ stay	aF?H
for _ swimm	YMa<
for _ tax	=gM6
for _ the	X]>?
for _ to	F<YT
for _ train	=k<6
for _ visit	PaA<
for _ when	FJb@
for _ with	CH@b
for _ ¤	I?VV
for a	?H[M
for a refund	MNa?
for a review	LK?_
for any	LLi4
for autopay	AKl5
for autopay and	LKh5
for being	DIJa
for choos	?>De
for collection	h;4C
for custom	CcF@
for each	?Hk7
for ella's	YMa<
for ella's swimm	YMa<
for february	AMIa
for financial	HV:X
for financial assistance	J[;R
for information	a]76
for information only	V^?;
for invoice	Jj7<
for invoice #	Jj7<
for it	TU?M
for jan	AJOa
for january	W?GP
for nov	bH:B
for nov #	bH:B
for one	EI?^
for our	@E_H
for payment	GaID
for the above	VH[?
for the bin	WKa:
for the last	=^QD
for the money	HLh8
for the second	ADDa
for the year	NT9W
for the ¤	=L_K
for this	nI7F
for this month	XNU>
for this one	hJ@:
for this visit	PaB:
for train	CABd
for you expir	FNa>
for you please	YLY;
for you to	VF]=
for your	@dX:
for your book	A/=l
for your first	XK^<
for your information	fL>;
for your payment	<IaD
for your record	MgX"
for your stay	aF?H
for your tax	>hJ6
for ¤	MR9a
for ¤ #	MR9a
force	CMKa
force _ #	CMKa
fordern	AeC=
fordern sie	HDCc
forderung	4u>8
forderung _ an	D9i7
forderung _ weiter	E;f;
forderung _ wir	_KO1
forderung ausgebucht	@f@;
forderung besteht	E;f;
forderung besteht weiter	E;f;
forderung ist	C]T0
forderung ist an	E?e9
forderung wurde	>VY@
forderungsmanagement	?;Ag
forfait	K-Ra
forfait #	@=De
forfait _ #	DMDa
forfait _ payé	WJY@
forfait de	:B^I
forfaitaire	LP>a
forfaitaire :	EGAa
forfaitaire : #	EGAa
forfaitaire _ #	aB:Z
forfaitaire _ frai	HHBa
forfaitaire de	^G@M
forfaitaire de #	^G@M
forfaitaire pour	HHBa
forfaitaire pour frai	HHBa
forge	DBDc
forgiven	>n26
fork	EEGa
form	Q:JV
form #	@IE^
form _ #	@IGa
form below	FJa=
form of	gF>:
form overleaf	GMe=
forma	UZV6
forma #	-/rG
forma _ #	H@h=
forma _ a	ak.E
forma _ dès	BBcB
forma _ not	GaAF
forma _ pago	f?EG
forma _ we	JCh5
forma de	f?EG
forma de pago	f?EG
forma destinée	Da@E
forma diretta	iG6E
forma du	GEaE
forma du #	GEaE
forma expédition	BBcB
forma expédition dès	BBcB
forma for	GcAE
forma not	Mn2F
forma not a	Mn2F
formafactuur	7nC4
formation	cH>A
formulaire	5Cl>
formulaire _ verso	8Ii<
formulaire au	8Ii<
formulaire au verso	8Ii<
formular	5>i@
fornitura	4;Sf
fortnightly	?KVV
forward	.<Ld
forward _ bill	:FTX
forward this	:EZR
forward this bill	:FTX
forward to	COIa
fosse	NA<a
foto	A?9h
found	:b8I
four	9B4r
fourniture	DABd
foyer	:;2q
fr	K7Ja
fr #	Q6Ga
fr # #	_BU>
fr :	<F@h
fr : #	<F@h
fraccionado en	cN=E
fraccionamiento	@;n5
fractionnement	E@j2
fragen	FG=a
fragen zur	HGGa
frai _ #	=BWT
frai _ :	ETY@
frai _ crèche	Q@_9
frai _ dossier	DGf8
frai _ déplacement	Ya>;
frai _ gestion	A>UU
frai _ le	h:9:
frai _ non	GQY7
frai _ recouvrement	HHBa
frai _ rejet	5TZJ
frai _ retard	BbB=
frai _ séjour	ZF>W
frai au	B^W8
frai d'acte	^GU7
frai d'annulation	@5p7
frai d'annulation :	HBaC
frai de	@LXP
frai de #	>BXR
frai de crèche	Q@_9
frai de dossier	DGf8
frai de déplacement	Ya>;
frai de gestion	A>UU
frai de non	GQY7
frai de recouvrement	HHBa
frai de rejet	5TZJ
frai de retard	BbB=
frai de séjour	ZF>W
frai du	@NBa
frai pour	^:S-
frai vous	C[@T
franchigia	X4b2
franchigia _ #	/Ln9
franchigia _ carico	7Ep-
franchigia a	-CRV
franchigia a carico	7Ep-
franchigia da	?GaC
franchigia di	=Lg;
franchise	55fM
franchise _ #	.>W_
franchise _ selbstbehalt	AJaC
franchise de	0Lz'
franchise de #	0Lz'
franchise und	AJaC
franchise und selbstbehalt	AJaC
franchise à	<Gu(
franquicia	18Ic
franquicia _ #	8:@h
franquicia _ cargo	BHj8
franquicia a	BHj8
franquicia a cargo	BHj8
franquicia de	=Mf@
franquicia de #	=Mf@
franz	ZIN>
frau	:5:s
fraud	HE@b
free	?>De
free _ payment	DJcA
free trial	NKc=
freehold	AGFa
frei	@@TW
freigabe	E=a:
freigegeben	D@j5
freitag	=CQZ
freitag #	HM?c
freiwilligen	C@]I
fremdgeld	aDO>
fresh _ is	HbD=
fresh one	J^F@
fresh one is	J^F@
fresh water	HDJa
freundliche	B@Cb
freundliche grüsse	CBEa
freundlichen	?EBb
freundlichen grüßen	?EBb
freya	?@>g
fri	@E<f
fri #	@E<f
friday	B@S]
friday #	@D?q
friday # march	CLJa
friday _ #	BLHa
friday _ january	KJEa
friday _ march	CLJa
friday _ usual	aMGA
friday as	aMGA
friday as usual	aMGA
friday so	FNa@
friend	C??h
frist	1;Ma
frist _ #	>KBc
fristablauf	HD@d
fristgerecht widerrufen	Ib@=
fristlo	HF9g
from #	/NTc
from # #	?JHe
from # :	CNJa
from # april	1aNU
from # january	<J@i
from # july	DLaA
from # march	>JGb
from # october	>HbF
from # to	FMFa
from :	9=<j
from _ #	aB7J
from _ account	H_R?
from _ april	1aNU
from _ bank	bJT6
from _ benefit	HKg6
from _ by	aL@E
from _ check	PLd6
from _ course	D[Z:
from _ credit	g?<B
from _ deposit	x9-/
from _ employer	?MbC
from _ escrow	XBP5
from _ estate	DEaA
from _ held	nH=4
from _ insurer	:Cl9
from _ invoice	7Eh@
from _ january	<J@i
from _ july	DLaA
from _ march	>JGb
from _ october	>HbF
from _ of	IK7g
from _ on	<FTc
from _ pay	TA[=
from _ pension	eL=?
from _ social	fL:B
from _ ¤	_L<J
from a	MLAa
from account	eEA>
from check	<FFg
from escrow	dFE;
from gift	VLQ?
from gift card	VLQ?
from medicare	@ISV
from mr	bH;@
from my	<FWS
from next	5GaQ
from pension	U?a?
from retainer	jH77
from the	I@VU
from the estate	DEaA
from this	HYX?
from us	AJBb
from you :	WGW>
from your	cJV0
from your account	MbN8
from your bank	hJZ%
from your benefit	HKg6
from your card	?I@e
from your check	UL];
from your course	JNa>
from your credit	bCAE
from your deposit	kI8;
from your employer	?MbC
from your escrow	XBP5
from your insurer	:Cl9
from your pay	aOEB
from your pension	eL=?
from your social	fL:B
front	S72a
front _ ¤	A@Ac
front back	BG@c
front desk	aKCC
frühere	AM]2
frühesten	VH?W
ft	<RGa
fue	:WL[
fue _ por	FL_@
fue cancelada	JNaB
fuel	P9<d
fuera	8-jI
fuera _ garantía	?GbC
fuera _ plazo	D5l7
fuera de	8,kH
fuera de garantía	?GbC
fuera de plazo	D5l7
fuga	<ZOO
fuga interior	C]S<
full	[gB3
full #	>dB?
full # #	>dB?
full :	Ag:>
full : ¤	Ag:>
full _ #	+d8V
full _ appli	D:f>
full _ enthalten	YFQ>
full _ of	Am?3
full _ the	LmS(
full _ your	fF9F
full _ ¤	>eB>
full amount	5cIC
full balance	=ah(
full balance of	IaI<
full by	Q]7E
full by #	6GJm
full by the	NkC.
full days	BAGe
full or	ILc<
full rate	F<d?
full service	YFQ>
full service enthalten	YFQ>
full time	9;Ja
fumaria	BCGa
fund _ with	GGe8
fund _ ¤	Fc:C
fund by	eG;=
fund hour	R:5f
funeral director	Y>AP
fuori	31hK
further	af.A
further _ will	BaCH
further action	=]AL
further action will	EbD>
further fees	AbAF
further notice	eHGB
further to	fGQ8
future	5Bo>
future bill	;JgA
fällig #	U9CT
fällig # wird	aHA@
fällig _ #	/=5x
fällig _ wird	aHA@
fällig am	3?6s
fällig am #	6B9p
fälligen _ werden	iL:D
fälligen beträge werden	iL:D
fälligkeit	[64_
fälligkeit #	OD:_
fälligkeiten	AB:g
fälligkeitstag	s<53
fälligkeitstag _ dem	cIF:
fälligkeitstag von	gHB9
fälligkeitstag von dem	cIF:
fälligkeitstermin	RJW@
fällt	Oj.D
fällt _ an	cG>>
fällt aus	7j=3
fällt nicht	cG>>
fällt nicht an	cG>>
février	XG-^
février #	9D1w
février _ #	NC?b
février et	[_<9
förderverein	iY80
förderverein _ die	YAX=
förderverein übernimmt	YAX=
förderverein übernimmt die	YAX=
führt	UAT@
führt _ beitrag	aJ?G
führt den	aJ?G
führt den beitrag	aJ?G
fünf	;B>f
für	=^QI
für #	Pa(K
für # bis	Ih>9
für _ #	P:Ba
für _ :	4=jB
für _ ab	FAc8
für _ ablage	Eb@>
für _ am	D@l2
für _ auftraggeber	ICa@
für _ bis	Gf7>
für _ ist	I8K_
für _ jahr	IG?c
für _ krankenkasse	7:3n
für _ ohne	<=aS
für _ restlaufzeit	B?WU
für _ und	AF6h
für _ unterlagen	?aZ.
für _ zoll	Dd=?
für das	/<Y_
für das jahr	IICa
für deckung	cJB=
für den	TZY4
für den auftraggeber	ICa@
für den zoll	Dd=?
für die	EkJ7
für die restlaufzeit	B?WU
für diese	O0]C
für diesen	IeJ6
für ihr	cD7P
für ihre	,gEI
für ihre ablage	Eb@>
für ihre unterlagen	?aZ.
für ihren	BFBb
für januar	YX>G
für sie ab	FAc8
für zollzwecke	Db>@
fürs	9h*R
g	7:6r
g #	?BCe
ga	BCeB
gaan	>FAb
gaan _ om	?FE_
gaat	l@:F
gaat _ #	aIBG
gaat _ de	d9CH
gaat _ door	Ic@<
gaat _ het	aB=H
gaat _ naar	ZI<X
gaat _ niet	?DWX
gaat _ op	8AKa
gaat _ vanzelf	eLB=
gaat de	6C_W
gaat in	:J_N
gaat naar	c;F@
gaat naar de	T@PN
gaat niet	Ic@<
gaat niet door	Ic@<
gaat op	aJ@D
gaat u	CF9g
gaat van	bF<A
gaat van de	bF<A
gaat via	g@>;
gagnez	DKe<
gal	7BGm
ganz	8;QX
ganze	@A1q
gap	^6[<
gap :	Z@a8
gap _ ¤	;Dj9
garage	U2Eb
garage _ #	@FUZ
garage directement	UHV>
garage rechtstreek	aJ@G
garant	,ErB
garant :	.FpB
garanti	I?K[
garantie :	Y?<^
garantie _ au	a2T8
garantie _ kosten	Ga>A
garantie _ peut	LJd<
garantie facturée	a2T8
garantie facturée au	a2T8
garantie ne	@=o7
garantie ne peut	LJd<
garantie non	A[R4
garantiefall	[?P8
garantiefall _ mit	[?P8
garantiefall abrechnung	[?P8
garantiefall abrechnung mit	[?P8
garantieleistung	Aj67
garantía _ cargo	][:5
garantía _ se	?8l8
garantía a	c4D<
garantía a cargo	c4D<
garantía no	?8l8
garantía no se	?8l8
garantía sin	Cc=@
garantía sin cargo	Cc=@
garanzia	:U[D
garanzia _ carico	^;L=
garanzia _ di	JK?b
garanzia a	^;L=
garanzia a carico	^;L=
garde	@CYP
garden	>=Cn
garderie	8IKa
garderie du	E>;i
gardez	VWa7
gare	D@Ea
gas	6J?c
gas _ #	;;>h
gas bill	??Af
gas naturale	FAFb
gast	[9[%
gastherme	8=Dh
gasto	O=aG
gasto _ cancelación	==n#
gasto _ de	5GeE
gasto _ devolución	+HOX
gasto _ notaría	cCE9
gasto común	S;QN
gasto de	N8YN
gasto de cancelación	@Bi*
gasto de devolución	+JLY
gasto de notaría	cCE9
gasto por	d=P5
gasto por devolución	I@fD
gate	991r
gate code	FDEa
gave	aIQ@
gave _ when	bLD?
gave us	eLB;
gave us when	bLD?
gaz	<=;m
gaz #	CE>f
gb	<?Ah
gb _ #	?G?g
geachte	?<@h
geachte mevrouw	GBGc
geannuleerd	"~D"
geannuleerd _ #	1Xi9
geannuleerd er	Aj5=
geb	5<;r
geb #	7>=q
geben	<;8q
geben _ bei	IK8h
geben _ diese	CAf<
geben sie	@?Df
geben sie bei	IK8h
geben sie diese	CAf<
geben wir	FE<e
geboekt	_i-*
gebracht	ZQ=K
gebruik	9=^S
gebruiken	GCa>
gebucht	aIc3
gebäudeversicherung	aIK@
gebühr #	<8h>
gebühr # ¤	C>n1
gebühr _ #	@@@d
gebühr _ ¤	C>n1
gebühr für	a;a0
gebühr kv	D=>e
gebühr nach	@CL[
gebühr übernimmt	cB?=
gebühren	P5G]
gebührenbescheid	4TNU
gebührenbescheid #	A;Ae
gebührenbescheid _ #	DP?[
gebührenbescheid _ aufgehoben	Hb?>
gebührenbescheid vom	ES?W
gebührenbescheid vom #	ES?W
gecorrigeerde	07u%
gecorrigeerde _ te	EHf:
gecorrigeerde factuur	EFf9
gecorrigeerde factuur te	EHf:
gecrediteerd	"~a"
gecrediteerd _ creditnota	H[?H
gecrediteerd _ ¤	A@i7
gecrediteerd met	;gT4
gedeckt	b-l"
gedeclareerd	^d,,
gedeclareerd _ uw	aHC=
gedeclareerd bij	aHC=
gedeclareerd bij uw	aHC=
gedeelte	D4m/
gedeeltelijk	<:t+
gedeeltelijk gecrediteerd	;<j8
gedeeltelijke	=+v,
gedeeltelijke kwijtscheld	@0p2
gedekt	<@g8
gedekt door	<@g8
gedomicilieerd	~&6"
gedomicilieerd niet	m625
gedrag	ACFa
geef	-;Pc
geef _ nieuwe	AD@a
geef uw	CF<c
geeft _ uitstel	HC_>
geeft geen	HC_>
geeft geen uitstel	HC_>
geehrter	DF?e
geehrter herr	DF?e
geel	?IJd
geen	<sC>
geen _ bekend	CGc@
geen _ de	>:l2
geen _ in	?N;_
geen _ incasso	:HLY
geen _ meer	CDbE
geen _ om	::k4
geen _ u	9a]=
geen _ van	49t+
geen _ voor	a@KK
geen automatische	:HLY
geen automatische incasso	:HLY
geen betaalverzoek	Dh7B
geen betal	7m;-
geen domiciliër	6:u+
geen factuur	I|%,
geen geld	LC=b
geen incasso	5LkD
geen kosten	Vm6,
geen les	?:>e
geen machtig	?Fg=
geen machtig bekend	CGc@
geen omkijken	EJaB
geen omkijken meer	EJaB
geen premie	Gg7C
geen reken	Op-1
geen reken u	:eHL
geen uitstel	HC_>
geen uitstel van	HC_>
gefactureerd	?l@3
gefahrene	DGFc
gefahrene _ :	DGFc
gefahrene kilometer	DGFc
gefahrene kilometer :	DGFc
gegen	d)GK
gegen den	>@aH
gegen die	?DSV
gegenstandslo	6z:2
gegenstandslo _ posten	GXV5
gegenstandslo der	GXV5
gegenstandslo der posten	GXV5
gegeven	5Wh6
gegrond	>fM(
gehaald	b?T6
gehalt	d;T6
gehaltsabrechnung	bB??
geheel	N_L8
geheel _ met	cC;F
geheel verrekend	cC;F
geheel verrekend met	cC;F
geht	]Z4L
geht _ an	VES>
geht _ den	aAF8
geht _ geld	DG;d
geht _ haus	;kB5
geht _ immer	gKC6
geht an	]?O8
geht an den	aAF8
geht aufs	;kB5
geht aufs haus	;kB5
geht das	@D:f
geht das geld	DG;d
geht direkt	^J@E
geht direkt an	^J@E
geht es mit	HLc=
geht wie	gKC6
geht wie immer	gKC6
geht's	P?d7
geklappt	AJdB
gekündigt	77Ie
gekündigt wird	GD@_
gekündigt zum	A@UU
geld	X&VL
geld _ #	;EBd
geld _ bis	@IYP
geld _ van	bE@@
geld bitte bis	INh9
geld nicht	CF<c
geld terug	8=q9
geldbuße	JD>c
geldeingang	x0=)
gelden	@E8g
geldig	Ac2Z
geldstrafe	[?LI
geldt	R1Cc
geldt _ vanaf	GNcA
geldt _ voor	b7Q1
geldt pas	GNcA
geldt pas vanaf	GNcA
gelegenheid	E?Bc
geleistete	6>^H
geleisteter	FCi8
geleverd	;?Ii
geliefert	@IKa
geliefert am	@IKa
gelieve	7VVN
gelieve _ te	GJaC
gelieve dit	Ab;N
gelieve te	HH?c
geltend	<]ER
gelukt	m8HI
gelöscht	Eg;H
gemaakt	Dd:C
gemachtigd	QGZ8
gemachtigd _ schrijven	BNbI
gemachtigd dan	>OdJ
gemachtigd dan schrijven	>OdJ
gemakkelijk	=LdA
gemakkelijk _ automatische	@MaE
gemakkelijk via	@MaE
gemakkelijk via automatische	@MaE
gemeente	Y(WJ
gemeente _ de	dH;B
gemeente _ dit	fD<;
gemeente _ het	dM>H
gemeente _ uw	TGb4
gemeente betaalt	iH4@
gemeente betaalt de	dH;B
gemeente neemt	^G@H
gemeentelijke	7CNe
gemeentelijke _ #	GBFb
gemeentelijke belastingen	>Z:W
gemeentelijke belastingen #	GBFb
gemeinde	[5@a
gemeindeabgaben	??Ch
gemeld	LH?b
gemiddeld	@H?b
gemiddeld #	@H?b
gemäs	C8h9
gemäß	W;4c
gemäß #	<;:k
gemäß # ustg	@>@c
gemäß _ ustg	@>@c
genannten	BKaI
genehmigt	g?<;
general	=@;k
generali	=>:h
generar	C@UN
genitori	[+OM
genitori _ il	>Gb@
gennaio	W34]
gennaio #	P<,^
gennaio _ #	6GIk
genoeg	cE=E
genoeg saldo	aE>I
genoegen	B?F_
gent	@@=g
gentile	@88l
gentile cliente	CD6f
gentile signora	HA@a
genügt	E@:f
geom	@@Dd
gepind	{*W#
gepind _ #	t07/
geplaatst	9DDj
geplatzt	Q?a5
geplatzte	ULW?
geplatzte _ reichen	ULW?
geplatzte lastschrift	ULW?
geplatzte lastschrift reichen	ULW?
geraghty	ECFa
gerechtsdeurwaarder	<@>g
gerechtskosten	b8j'
gerencia	EBFa
gereserveerd	B?aO
gerichtskosten	bE>?
gern	>Y4V
gern auch	F:Bb
geroyeerd	DYa1
gesamt	61:w
gesamtbetrag	D1Ci
geschat	/2q;
geschatte	70WW
geschickt	aV8H
geschillen	GC=b
geschillencommissie	EC<c
geschlossen	B:R[
geschrapt	0yC"
geschrapt de	@<d<
geschuldet	<W]9
geschwisterrabatt	7<h<
geschäftsgebühr	:=@g
geschäftsnummer	AAAb
geseponeerd	;x5+
gesetzliche	BBe>
gesetzliche _ :	E@c?
gesetzliche zuzahlung	BBe>
gesetzliche zuzahlung :	E@c?
gesetzt	AW@V
gesloten	9n,E
gesloten _ #	;6Bj
gesloten op	=4Cj
gesloten op #	=7Ci
gesondert	69W_
gespreid	@IaL
gespreid betalen	@J]K
geste	:c[3
geste _ :	@g8?
geste commercial	:c[3
geste commercial :	@g8?
gestellt	4aV8
gestion	^6EP
gestion de	AB<c
gestione	<TJY
gestione pratica	B@f?
gestión	Q4YC
gestión de	86k>
gestopt	=ZY;
gestorneerd	"'|3
gestorneerd _ #	1+s.
gestorneerde	YFR<
gestorneerde _ bieden	YFR<
gestorneerde contributie	YFR<
gestorneerde contributie bieden	YFR<
gestrichen	2[LK
gestrichen die	D>cA
gestructureerde	=H]W
gestructureerde _ #	EHAg
gestructureerde mededel	=H]W
gestructureerde mededel #	EHAg
gesture	?aO8
gestuurd	eA3>
get	8?9t
getilgt	7A4k
gets	=;9o
gets _ on	EK?^
gett	B@K]
geven	<9R]
gevraagd	Aa>F
geweigerd	"8~+
geweigerd _ de	5Kj=
geweigerd _ uw	>KfA
geweigerd door	=Ki:
geweigerd door uw	>KfA
gewohnt	eGS,
gewohnt _ ihrem	_N@I
gewohnt ab	CKb:
gewohnt von	jM>9
gewohnt von ihrem	_N@I
gewoon	a3e0
gewoon _ van	aJ?F
gewoon berekend	EDc=
gewoon door	[KQ?
gewoon weer	eG7L
gewoon weer van	aJ?F
gewünscht	FHj3
gezahlt	.1^Z
gezahlt _ betrachten	J@h9
gezahlt haben	I@[L
gezahlt haben betrachten	J@h9
gezahlt hat	IGb=
gezahlt kann	LK:e
gezahlte	9;[L
gezahlter	?GaF
gezahlter abschläge	?GaF
geändert	E2bI
geïncasseerd	y,*?
geïnd	v44/
geïnd _ #	k:?9
geïnd op	k:?9
geïnd op #	k:?9
gg	:DGe
gibt	EA@e
gift	ex""
gift _ balance	VLQ?
gift _ ¤	<o14
gift card	VLQ?
gift card balance	VLQ?
gift in	>dE=
gift of	Q_C?
gift of ¤	Q_C?
gilt	7CfI
gilt _ #	?Va<
gilt _ für	T6^B
gilt auch für	GCaD
gilt bis	?=d@
gilt bis #	?=d@
gilt der	?4_T
gilt die	Gc2K
gilt erst	EIf9
gilt nur	E:i7
gimnasio	?9YZ
ging	YbC7
ging _ an	Ia@A
ging _ door	Ic;E
ging irrtümlich	Ia@A
ging irrtümlich an	Ia@A
ging niet	Ic;E
ging niet door	Ic;E
giornata	HAb@
giorni	A?La
giorni :	DO@e
giorni : #	EOEb
giorni _ #	EOEb
giorni _ scadenza	@GTP
giorni al	HFd=
giorni dalla	=BRT
giorni dalla scadenza	@GTP
giorni di	bJ4R
giorni prima	JL?_
giorno	a>Z:
giorno #	mGY+
giorno _ #	<Fi:
giorno utile	=JBc
giovedì	MH<b
gira	ZI<V
girado	dF>?
girado _ su	dF>?
girado a	dF>?
girado a su	dF>?
girar	V;]3
girar el	e?J8
giraremo	gJ9;
girará	ba>5
girl	?@>e
giro	R>CW
girocard	~2#"
girokonto	n;98
gita	VR=U
gita _ ravenna	[T>L
gita a	[T>L
gita a ravenna	[T>L
giudice	>XUE
giudice _ pace	>XTE
giudice di	>XTE
giudice di pace	>XTE
giugno	a[F9
giugno #	]5;H
giulia	[3PJ
giulia m	fK?9
giusta	=^Q<
giustizia	W=MD
giustizia _ carico	Y?Q5
giustizia a	Y?Q5
giustizia a carico	Y?Q5
give	=@Qa
given	8HOY
già	^6OG
già _ al	HDj6
già _ da	;Hh=
già _ dal	aEP7
già _ il	t91/
già _ la	YB?W
già _ nel	=>k8
già _ nella	aK@F
già _ non	Z?JP
già _ per	BKaI
già detratta	>DcF
già incassata	QH;Z
già pagata	PD9W
già pagate	?FE_
già pagato	J5E[
già pagato non	AHk4
già provveduto	A?K[
già provveduto al	HDj6
già scadute	JDaB
già versato	;7eG
glace :	YKP;
glas	D@MZ
glaser	_GD?
glasschaden	b=W5
glasschaden _ #	;Cc@
gli	#S^L
gli _ versino	BKaD
gli altri	9FjA
gli altri versino	BKaD
gli interessi	D@[P
gliene	EcE:
glycin	DDCa
gläubiger	@=h7
gläubiger _ de	@=h7
gmbh	,)Is
gmbh _ #	?GGd
go	EH@a
go _ #	BKLa
go _ but	K;_G
go _ on	D=?h
go _ so	I_F?
go _ the	CG?e
go ahead	GbP4
go off	3FKo
go to the	IJ@a
gocardles	kK?6
godelieve	<@Df
goed	:8aP
goede	GaAA
goes	v9(?
goes _ on	bHB@
goes _ the	CHKc
goes _ your	cICC
goes off	iH@8
goes on	[J?Q
goes out	mG>4
goes to	;GAk
goes to the	CHKc
goff	?<Be
going	DG=d
golf	B@Fd
gomme	6:_Y
gone	@ATY
good	1NaM
good remain	DGCa
goodwill	9v<%
goodwill gesture	B]P:
gooi	>r7+
gooi _ maar	Fh>5
gooi _ weg	E_F@
gooi deze	Bi<4
gooi deze maar	HcB;
gooi maar	E_F@
gooi maar weg	E_F@
got	@N2d
gouv	BLe<
gouv fr	BLe<
govern	IHCa
government	S9SM
government _ ¤	aEV7
goä	DAFc
graag	,2Y^
graag _ #	?H?g
graag _ betalen	;;o2
graag zelf	EGb@
gracia	^/ER
gracia !	WE:U
gracia :	,Dr3
gracia : #	2Gj<
gracia _ #	2Gj<
gracia _ la	;KaL
gracia _ su	>>=d
gracia a	EECb
gracia a su	EECb
gracia por	79:l
gracia por su	ABBa
graciela	B:Ea
gracieuse	=W[-
gracieuse accordée	Cg6A
gracieuse totale	Kb<A
grade	;B?l
grade #	<C@k
grado	29Pj
gradska	CBEa
gradska plinara	CBEa
grand	CGAc
grant	,eMB
grant :	@i<9
grappa	BIGa
grati	*sG5
gratuit	>OOW
gratuita	8Wc0
gratuite	Aa=F
gratuitement	D<aG
gratuito	FC8f
gravat	DFHa
grave	KD>a
gravel	?EC_
grazie	V9KM
grazie !	aE6N
grazie :	2Fm8
grazie : #	2Fm8
grazie _ #	2Fm8
grazie di	^G=O
grazie e	@F<b
great	<>@h
green	???p
green _ garden	HFIa
green thumb	HFIa
green thumb garden	HFIa
green waste	CGGb
greift	:A^L
greta	BAHd
griffierecht	W>e2
groene	=E?d
groep	:B@g
groet	47:o
groetj	N8L^
groetj els	[GY9
groot	@=;h
gros	>F<j
ground	J?:d
ground rent	LE<_
group	=8;o
groupe	ACDd
grund	><n6
grundabgabenbescheid	?AFf
grundabgabenbescheid #	?AFf
grundbuchkosten	a=^5
grundprei	05bN
grundprei _ #	89f?
grundsteuer	C0aN
grundsteuer b	B@Ah
grundsteuerbescheid	9a6J
gruß	::>j
grâce	BJa?
grâce à	BKa>
grün	A?Dc
grüsse	CBEa
grüße	>:Ci
grüßen	?EBb
gs	CgI9
gs #	CgI9
gsm	AHLb
gsm #	AHLb
gsm # #	BIMa
gsm _ #	BIMa
gst	F64o
guadual	@??c
guarante	DA?d
guarante _ #	FJGa
guarante for	EJGa
guarante for #	FJGa
guarantee	4X^8
guard	A<@h
guardada	N6a*
guarde	GIe;
guarde el	GIe;
guardería	[:Z4
guardería abonada	g;=;
guasto	<9ea
guest	a4S6
guest _ settle	1GfA
guest to	1GfA
guest to settle	1GfA
guichet	>AbE
gunsten	9k.G
gunsten :	9k.G
gut	;>7o
gutgeschrieben	"vY%
gutgeschrieben :	9aN3
gutgeschrieben : #	9aN3
gutgeschrieben _ #	9aN3
guthaben	j,]"
guthaben _ #	7<kA
guthaben _ der	h=:>
guthaben _ nicht	EGc?
guthaben _ wir	=Hg=
guthaben aus	i4A1
guthaben aus der	cB<H
guthaben in	_CH@
guthaben in der	_CH@
guthaben verrechnet	^?KJ
guthaben von	7<j>
guthaben von #	7<j>
gutschein	^AZ8
gutschein _ #	^AZ8
gutschein nr	^AZ8
gutschein nr #	^AZ8
gutschrift	?qI&
gutschrift #	NJ_@
gutschrift # ¤	NJ_@
gutschrift _ #	EVV3
gutschrift _ den	@_DE
gutschrift _ rechnung	Hh8@
gutschrift _ ¤	NJ_@
gutschrift gs	N?_H
gutschrift gs #	N?_H
gutschrift neukundenbonu	I7m>
gutschrift zur	Jb?B
gutschrift zur rechnung	Jb?B
gutschrift über	>k6:
gutschrift über #	Ie<<
gutschrift über den	@_DE
gutschriften	07w1
gym	?>?h
gänze	V_?=
général	P7/]
générale	>9;h
gültig	?d>L
gültige	?=f4
h	7:Gq
h #	5CPf
h # au	?Oc<
h _ #	BB:k
h _ :	ONa@
h _ au	?Oc<
h avant	K?f9
ha	>DhH
ha #	:=>j
ha _ #	:;n3
ha _ a	TJ@a
ha _ al	EEbI
ha _ con	fG<=
ha _ de	P;:a
ha _ domiciliazione	?Ki;
ha _ el	6a^>
ha _ indietro	DLd<
ha _ l'addebito	GDb;
ha _ la	8Sc=
ha _ lo	A>SW
ha _ nada	@QW?
ha _ pagato	R?PP
ha _ rechazada	EAb9
ha _ sin	DRa=
ha _ su	XCV<
ha attivato	1Ir@
ha attivato l'addebito	;KfF
ha attivato la	9LiF
ha caducado	FKcA
ha caducado y	JKaA
ha cobrado	[NL?
ha cobrado nada	@QW?
ha condonado	7j@3
ha condonado el	<i77
ha dado	AGk2
ha dado de	FJe<
ha dato	=C^J
ha devuelto	,?YY
ha devuelto el	0CbN
ha firmato	_N@N
ha già	V9DW
ha già pagato	R?PP
ha l'addebito	=Ki7
ha l'addebito in	FMb?
ha la	?Ki;
ha la domiciliazione	?Ki;
ha pagado	W=TJ
ha pagado la	g@>9
ha pagato	UGZ6
ha podido	BFd@
ha potuto	A;i:
ha respinto	XDR?
ha rimandato	DLd<
ha rimandato indietro	DLd<
ha scelto	6H[X
ha sido	:d=Y
ha sido rechazada	EAb9
ha valore	=AbG
haag	@<Ch
haar	[<4a
hab	9_9N
hab mich	Cg@5
haben	YOU8
haben _ #	CC<g
haben _ ausgebucht	;dB>
haben _ die	JKi7
haben _ gestrichen	C;M[
haben _ ihnen	?aI9
haben _ kein	W?;]
haben _ mit	f><A
haben _ sie	W7F^
haben _ von	P9]8
haben _ wir	NKX>
haben betrachten	D7O]
haben betrachten sie	D7O]
haben buchen	>NeB
haben buchen wir	>NeB
haben das	L_L9
haben die	^LO7
haben im	hEA9
haben sie	A1ZU
haben uns	YG?W
haben wir	WaS)
haben wir ausgebucht	;dB>
haben wir gestrichen	C;M[
haben wir ihnen	?aI9
haben wir mit	e>=B
haben wir von	P9]8
haber	dH<H
habitación	8@:j
habitation	AADb
habitual	cDI8
hace	t>84
hace _ del	eL@<
hace _ que	hE:9
hace cargo	iH=5
hace cargo del	eL@<
hace el	eG>>
hace falta	hE:9
hace falta que	hE:9
hacer	S8KS
hacer _ :	bJEA
hacer _ ;	=McF
hacer nada	U8PL
hacer nada :	bJEA
hacer nada ;	=McF
hacerlo	BE:h
had	>N>f
had u	IaCK
haftpflicht	]A:S
haftpflicht _ unfallgegner	bI>?
haftpflicht des	bI>?
haftpflicht des unfallgegner	bI>?
haftpflichtversicherung	DDCa
haga	ZWM<
haga _ ingreso	9HO]
haga _ omiso	?[NK
haga _ transferencia	UDa<
haga caso	?[NK
haga caso omiso	?[NK
haga transferencia	g?D6
haga una	HDe>
haga una transferencia	HDe>
hai	P=ZD
haie	CB=f
hairdresser	;@Bd
halbprivat	><bK
halen	pE5=
halen _ ¤	dMA?
halen we	gJF9
half	N<K]
half _ #	^J=J
half _ is	DIe:
half _ to	@GXR
half _ ¤	CJ>g
half term	VE<Y
half yearly	=HAc
halfjaar	ID?_
hall	>P1d
hallam	P?WN
hallo	??Oa
halten	@IaN
hammer	==;l
han	f@6R
hand	+??t
hand to	CKEe
handen	?9h8
handl	<=;l
handset	Ab>G
handteken	2;i@
handwerkskammer	@B@b
hanno	AGc=
happen	W@>S
happy	A?Bc
harbour	<;=l
hard	T>7[
hardship	:d6C
harmonie	dA<G
hartelijk _ !	9JBf
hartelijk dank !	9JBf
hará	[JP;
has _ accept	G_?M
has _ added	^GK<
has _ and	==WW
has _ approv	=>?i
has _ be	5ETZ
has _ been	39cZ
has _ cancell	@cS:
has _ charg	iK:=
has _ credit	8[a:
has _ deduct	MI^=
has _ due	LMaA
has _ in	?JIb
has _ invoic	bGA>
has _ its	:HXR
has _ paid	G=Sa
has _ releas	BJd=
has _ replac	DU^>
has _ supersed	CaAG
has _ taken	XQX1
has _ the	L@j/
has _ this	lAD6
has _ to	J=PZ
has _ up	eD<;
has _ us	@FLZ
has _ withdrawn	Df=C
has _ your	=c@B
has already	aEI?
has been accept	G_?M
has been added	^GK<
has been approv	=>?i
has been cancell	@cS:
has been charg	iK:=
has been credit	8[[=
has been deduct	MI^=
has been invoic	bGA>
has been paid	I>TZ
has been replac	DU^>
has been supersed	CaAG
has been taken	XQX1
has been withdrawn	Df=C
has ended	FMi7
has expir	<Fp3
has fallen	LMaA
has fallen due	LMaA
has finish	?ITV
has not	59hR
has not been	7:a]
has paid its	<KSV
has paid this	hF;B
has settl	WDX@
has to	4EOa
has to be	5ETZ
has waiv	7m:3
has waiv your	>e=<
hasn't	7=Jc
hasn't _ up	KF=a
hast	eBN3
hasta	47@t
hasta #	=EZO
hasta _ #	@?Bi
hasta el	2<6x
hasta el #	9?Cn
hat _ aufschiebende	?=[M
hat _ den	[a90
hat _ die	@JP[
hat _ geklappt	AJdB
hat _ ihre	IHl5
hat _ lastschrift	HMb>
hat _ wir	?FJZ
hat die	XAg#
hat die lastschrift	HMb>
hat ihnen	<Z?T
hat ihre	[DS4
hat keine	?=[M
hat keine aufschiebende	?=[M
hat nicht	>^U?
hat nicht geklappt	AJdB
hat sich	4^QN
hat sich ihre	KIj7
hat uns	_C=M
hat unsere	_=R4
hatch	:FDi
határidő	DGIa
hauptforderung	>,r8
haus	Jf;<
haus !	BbG@
haushalt	<;?m
hausratversicherung	A=>d
hausverwaltung	R0ST
hausverwaltung sie	fF<=
have _ #	.<Za
have _ account	JMh6
have _ bill	9OgI
have _ by	BHDf
have _ card	bJ8U
have _ charg	YD@P
have _ debit	[JU>
have _ direct	7EXU
have _ file	^HU9
have _ money	LMBa
have _ not	IUW@
have _ off	Ye;2
have _ pay	>dK@
have _ payment	IG?b
have _ receiv	MM<d
have _ the	;eQ:
have _ their	5JaQ
have _ this	]c(E
have _ to	ZV7U
have _ waiv	AZ=Q
have _ ¤	JMDa
have a	:CYU
have a direct	=MaK
have already	<FVO
have been	Va?8
have bill	aD?D
have bill your	aD?D
have come	bJG>
have credit	EaED
have credit this	EaED
have decid	CT]=
have decid not	IUW@
have it	EJCg
have left	BIh9
have left the	FId;
have no	PB:c
have not receiv	MM<d
have noth	^X:B
have noth to	_X:@
have on	^HU9
have on file	^HU9
have paid	S=KV
have paid their	5JaQ
have the	=?M^
have this	G?>f
have to	JZ;X
have to pay	>dK@
have waiv	@h8:
have written	Cd=A
have written off	Df>:
have your account	JMh6
have your card	dK<L
have ¤	7@]S
have ¤ #	7@]S
haven't	=BBd
haven't _ up	AGAa
having	7CX^
hay	=PE_
hay _ pagarla	FO[?
hay _ que	T]A@
hay que	;LYL
hay que pagarla	FO[?
haya	AB?e
hb	?AGf
hb #	ABHd
hb _ #	DFJa
hd	DEHc
he	>B:o
he's	AFDa
head	<;7n
health	^0DR
health _ has	XKT>
health _ member	WLT:
health club	WLT:
health club member	WLT:
health fund	?FYP
health plan has	XKT>
hear	@D>i
heat	95:q
heathrow	?JEb
heb	=<Ae
hebben _ betal	aGL1
hebben _ geschrapt	>aV7
hebben de	;VNU
hebben uw	aGL1
hebben uw betal	aGL1
hebben we	86YW
hebben we geschrapt	@<d<
hebben wij	Bb3[
heben	Rc9B
heben wir	Rc9B
hebt	=CkC
hebt _ de	Z[D@
hebt _ geen	HId=
hebt _ zahlungspflicht	KHa?
hebt die	CBaF
hebt die zahlungspflicht	KHa?
hecho	/1Zc
hecho :	CJEa
hecho en	;Gi:
heden	C@WV
hedge	D>Bh
hedge _ and	F@Ee
hedge cut	F@De
hedge cut and	F@Ee
heeft	Y?QG
heeft _ al	q<:)
heeft _ boete	J_7Y
heeft _ de	A7cG
heeft _ deel	=OcH
heeft _ nota	cD=E
heeft _ ons	=LaQ
heeft de	Q^]/
heeft de boete	J_7Y
heeft deze	cD=E
heeft deze nota	cD=E
heeft dit	hL9:
heeft het	eH:E
heeft ons	_>:Y
heeft onze	R9[1
heeft op	B;^J
heeft u	P;]D
heeft u al	a>K9
heeft u ons	>OdJ
heeft zijn	89n4
heel jaar	aLa<
heer	8:5q
heimkosten	U:i-
heizkosten	;<Ag
heizöl	@AFb
helaa	G<aO
held	Y.aB
held _ #	FMFa
held _ admission	_HS9
held in	lG=6
held since	_HS9
held since admission	_HS9
hele _ is	78iA
hele bedrag	cQ8D
hele bedrag is	BCd=
helft	*2cU
helft tussen	BHd?
helft tussen het	HHaA
hello	?:=m
help	9A>m
hem	7aZ?
hem zelf	BLaF
hemo	dg/6
hemo _ #	lH2@
hemo _ cargar	CIaG
hemo _ el	DZ;S
hemo _ esta	4j>6
hemo _ la	Ye55
hemo _ su	Y=PE
hemo cargado	cIE:
hemo cobrado	jH2F
hemo condonado	@f>;
hemo enviado	XI?X
hemo podido	>Dj@
hemo podido cargar	CIaG
hemo recibido	X9FT
hemo recibido su	Y=PE
hen	>:[L
her	EV:[
her _ for	>cD?
her _ on	=GKg
here	+@Y_
here _ #	JLHa
here's	P<RU
herinner	813t
herinner _ #	HJ?a
herr	9:8u
herrn	<5>o
herroep	Cf<:
herroep verwerkt	Cf<:
hersteller	eC4M
het _ #	9@Fe
het _ ?	EKm2
het _ altijd	aHCB
het _ betaald	:Mg@
het _ betaalt	aBQ.
het _ bij	RCa=
het _ blijft	:AaU
het _ dan	?G7i
het _ dat	aDT:
het _ de	=FRZ
het _ eerst	@Le;
het _ heeft	?aDC
het _ het	=JdF
het _ is	:GaO
het _ komt	BHd?
het _ krijgt	O;]J
het _ mijn	GKc<
het _ niet	a*TS
het _ om	9GX_
het _ ons	[M@W
het _ op	I:Hb
het _ over	9E_S
het _ papier	Aa<J
het _ rechtstreek	bH??
het _ risico	;Mj=
het _ rond	=NdI
het _ saldo	@FNX
het _ scheldt	Bf:9
het _ seizoen	=FSW
het _ uw	@>]T
het _ van	aW9H
het _ veel	FId9
het _ via	bF@@
het _ vóór	=JbD
het _ wordt	^H=O
het _ zelf	@KaR
het _ zit	bI@B
het _ ¤	aLW;
het abonnement	=H[W
het bedrag	FAaM
het bedrag in	_M?R
het bedrag is	I?aJ
het bedrag rond	=NdI
het bedrag wordt	aIGD
het bedrag zelf	ALaL
het bestuur	5GcK
het bestuur scheldt	Bf:9
het betaalbewij	>Kf?
het betalingskenmerk	=BJa
het briefje	K]?N
het cak	<aY;
het cjib	E=k3
het collegegeld	UEa1
het eerst	gG=9
het eigen	;Mj=
het eigen risico	;Mj=
het factuurbedrag	fF>A
het factuurnummer	:A8j
het gaat	PC?a
het geld	FHcA
het hele bedrag	ZS<L
het huis	3s8-
het in	;ITZ
het in mijn	GKc<
het leerlingenvervoer	ULa:
het lesgeld	aKZ5
het loon	a;L7
het niet	A=aJ
het nieuwe	a;GI
het nieuwe bedrag	bGI;
het nieuwe seizoen	=FSW
het ocmw	o2H1
het ocmw komt	BHd?
het ophalen	PEa5
het ophalen van	^IL8
het oud	Aa<J
het oud papier	Aa<J
het oude	7I[O
het reisbureau	dAB8
het restant	ELh;
het saldo	9>Y^
het saldo van	@BK^
het te	FId9
het te veel	FId9
het tego	n;83
het volledige	9^RH
het volledige bedrag	?WOQ
het werk	I=j5
het zelf	:I_I
het zelf over	>LeA
het ziekenfond	aCI?
het ziekenfond betaalt	dL;E
het ziekenhui betaald	:Mg@
het zoal	aHCB
het zoal altijd	aHCB
hetzelfde	@@i4
heuer	:a7U
heur	4]HL
heur _ l'avance	JFb?
heur à	JFb?
heur à l'avance	JFb?
hey	A@>i
hi	C7<q
hi sue	ZLV>
hi tom	TMa;
hi tom your	TMa:
hicap	Y@a8
hier	G>M_
hier _ mehr	FG_<
hier nicht	FG_<
hier nicht mehr	FG_<
hierbij	;AVZ
hiermit	8VaB
hiermit _ und	@6k?
hiermit zurück	Ec<A
hieronder	@DJ]
hierover	BGGa
high	8@Na
hij	Ea9R
hilfe	b;<G
hilft	>:>g
hill	>=@j
him	<@;h
hin	@B=f
hinfällig	7y63
hinfällig bitte	Aj:9
hinterlegt	Y?j%
hinterlegten	d>E=
hinterlegten _ verrechnet	aH:C
hinweise	B>=j
hire	K>4o
hire _ #	?FEf
hire _ ¤	9G9o
hire charge	9G8o
hire charge ¤	9G9o
his	67Pa
hiver	=BDe
hizo	Ib;N
hm	C?Bc
hnos	BAFa
ho	Aa,Z
ho _ le	Fh?5
ho sbagliato	EcE:
hoa	@B?d
hochachtungsvoll	B<Db
hoeft	h_46
hoeft _ aanslag	Cf9K
hoeft _ meer	>cA@
hoeft _ niet	a]=F
hoeft _ over	eBD8
hoeft _ te	jH98
hoeft deze	Ik3=
hoeft deze aanslag	Cf9K
hoeft niet	nV/1
hoeft niet meer	>cA@
hoeft niet over	eBD8
hoeft niet te	iH97
hoeft u niet	[SK0
hoekstra	<9@k
hoeven niet	DMbC
hoeven niet te	DMbC
hof	@9?e
hogar	N>PV
hogar #	@EBd
hoi	M;Cd
hoja	=:Bp
hoja #	BKLb
hoja # de	BKLb
hoja _ de	BKLb
hola	G=O]
hola carmen	[MS:
hola carmen :	[MS:
hold	91aV
hold _ card	MGr.
hold a card	NKd=
hold for	^LV<
hold no	7:YQ
holder	;<Eh
holen	jG?G
holen _ uns	eJC;
holen wir	mIA1
holen wir uns	eJC;
holiday	9AKb
holiday :	LOaA
holli	Z@?Q
hollinshaw	DBEe
hollow	B@Ce
home	H.Al
home #	5DCm
home _ #	ELGa
home insurance	BFAa
home on	@KJa
homeowner	;;Bj
hon	>:?j
hond	:=@n
hondenbelast	>:_U
honor	DaA@
honorair	UB<[
honorario	J:;f
honorario de	ABFc
honorarium	Y>QJ
honorarnote	8cX<
honoré	FBd;
hoofdsom	A9_N
hoofdsom _ staan	H@e9
hoofdsom blijft	H@e9
hoofdsom blijft staan	H@e9
hoogachtend	@<Bg
hoor	]A=U
hope	VB@V
hope _ all	aJH@
hora	C3aP
hora :	GIe>
hora : #	GIe>
hora _ #	?DYP
hora _ el	HMa<
hors	%2uH
hors _ automatique	5Mp4
hors délai	G=g;
hors forfait	;EDd
hors prélèvement	6Hp/
hors prélèvement automatique	5Mp4
hospice	CDJa
hospital	WM5Z
hospitalisation	=GbD
host	A>Ae
hot	GBIa
hotel	=9Ak
houden	UFb9
houden _ de	DGf<
houdt	TE>Y
hour	;WFY
hour :	KFaI
hour : ¤	OHc@
hour _ are	DLa@
hour _ charg	IIaA
hour notice	ECaE
hour notice charg	IIaA
hous	U<>^
house	/_+W
household	S@<Z
how	aa-C
how _ pay	WK?X
how _ read	Ad@;
how to	=d7J
how to read	Ad@;
how your	=a<V
hr	@?O^
hrb	BBEa
hrb #	BBEa
hrs	I4aS
hrs _ #	BJDa
hrs ¤	CJDa
hrs ¤ #	CJDa
hst	<;?k
hst #	FDGd
ht	C/?m
hu	8FFg
hu _ #	:HHe
huber	Y69W
hubiera	D]P>
hugo	Y;9a
huis	+k&H
huisdierplan	[GS9
hun	;?[O
hundesteuer	C3Sb
hut	>GBf
huur	FKAa
huur :	_F<I
huur _ door	XMR>
huur _ op	GL=]
huur van	bD6V
huur wordt	eNA<
huurdersnummer	AMBa
huurverhog	=I:g
huurverhog _ #	CKBa
huurverhog per	CKBa
huurverhog per #	CKBa
huésp	E@f9
hw	JBCe
hw #	JBCe
hydro	@<Df
hygienist	[IR=
hygienist _ #	[IR<
hygienist visit	[IR=
hygienist visit #	[IR<
hypothécaire	dFK-
hälfte	6Fk=
hälfte der	=Ig;
hè	k@9:
höchsten	?IAd
höhe	YSM?
höhe gutgeschrieben	6dBE
i	C>U]
i # euro	6aHQ
i _ #	@KMa
i _ ?	IIa?
i _ con	6JjC
i _ di	EHo0
i _ euro	6aHQ
i _ non	X]>B
i _ the	9XSN
i _ this	>CXV
i _ vanno	FLAa
i _ verranno	XJ>W
i _ you	_B>G
i d	f>X1
i don't	DJAa
i e	HL?a
i e #	HL@a
i pagamenti	?G[O
i pedaggi	]HM8
i termini	<:aN
i v	BDDa
i'd	>PPU
i'd _ the	FUa=
i'd be	JNDa
i'd put	FUa=
i'd put the	FUa=
i'm	6<7t
i've	UT@R
i've _ you	HaU2
i've put	gED6
iban	P2r7
iban :	:Ex)
iban _ #	WD3S
iban de	?MMb
iban de #	?MMb
iban errato	HId9
iban it	bG6D
iban it #	bG6D
ibi se	eK:?
ich	C^2_
ich _ die	EKb@
ich _ mich	Cg@5
ich ermächtige	EKb@
ich ermächtige die	EKb@
ich hab	=a9I
ich hab mich	Cg@5
ich mir	bFF@
ich nicht	Ka=M
id	h.'K
id #	?KOc
id # #	?KOc
id _ #	eI2N
ideal	k<h"
ideal _ #	tJ;,
ideal _ afgebroken	<Cd>
ideal _ betalen	IK7f
ideal betaald	nL0>
ideal betal	8Bh8
ideal betal afgebroken	<Cd>
ideal te	IK7f
ideal te betalen	IK7f
idraulica	@<Cg
ie	eG7A
ie #	eH8@
ie # zzz	]K=H
ie _ zzz	]K=H
iets	K>7g
if	:EUc
if _ #	LN;f
if _ already	=Kr4
if _ are	DIAb
if _ by	EJ@g
if _ had	NNa@
if _ have	@C[L
if _ is	FEEd
if _ isn't	DLEa
if _ move	LN^@
if _ paid	EJ3m
if _ pay	4KaM
if _ rather	HMb>
if a	LK@a
if it	BIFb
if paid	@GQW
if paid after	GHaC
if paid by	HNCc
if receiv	KOBa
if this	AFAh
if you	@C_N
if you already	@NeG
if you had	NNa@
if you pay	4KaM
if you'd	CIaE
if you'd rather	HMb>
if you're	>ICd
if you've already	ILj5
if your	7JhB
ignore	@[TD
ignore _ bill	@i=/
ignore _ invoice	If8C
ignore _ one	GcC<
ignore if	DK;e
ignore the	aHU5
ignore this	5aLD
ignore this bill	@i=/
ignore this invoice	If8C
ignore this one	GcC<
igual	]3a:
ihn	R=BW
ihnen	0fNJ
ihnen _ #	?9ZQ
ihnen _ betrag	FBbF
ihnen _ die	I4dR
ihnen _ uns	8@l;
ihnen alle	LJd;
ihnen den	EX[9
ihnen eine	NNAa
ihnen erlassen	=fA7
ihnen irrtümlich	Ia>G
ihnen keine	JaD?
ihnen keine kosten	JaD?
ihnen liegt	9HXV
ihnen nach	HCc=
ihnen nicht	D@S[
ihnen zu	dFO7
ihr	b=GM
ihr _ :	4@^N
ihr _ auf	LGb>
ihr _ aus	^B@R
ihr _ beträgt	TM_;
ihr _ de	aMQ?
ihr _ deckt	bBL1
ihr _ führt	aJ?G
ihr _ hat	T?QM
ihr _ im	NF<a
ihr _ ist	Vc><
ihr _ läuft	EFf8
ihr _ mandat	VEU@
ihr _ nicht	YA<V
ihr _ wird	a8d+
ihr _ wurde	D6Fa
ihr _ zum	j@<6
ihr abo	>G@d
ihr abschlag	aNH@
ihr anteil	U>:a
ihr anteil :	>DMZ
ihr antrag	LGb>
ihr antrag auf	LGb>
ihr arbeitgeber	i<O,
ihr arbeitgeber führt	aJ?G
ihr austritt	>^[3
ihr beitrag	aA>Y
ihr bisherig	9>i?
ihr dauerauftrag	g;M2
ihr dauerauftrag läuft	EFf8
ihr eigenanteil	;DP_
ihr guthaben	W;a2
ihr kartenkonto	A[R>
ihr konto de	aMQ?
ihr konto wird	eMG;
ihr neuer	<J:h
ihr verbrauch	8C=f
ihr widerruf	FaQ<
ihre _ #	>A=g
ihre _ :	<?L_
ihre _ am	]G:N
ihre _ an	MM?a
ihre _ bereit	[DS4
ihre _ bis	CNDa
ihre _ die	YI9a
ihre _ erstattet	EDd?
ihre _ für	NEDa
ihre _ haben	27nB
ihre _ hat	R@SO
ihre _ keine	Ch9:
ihre _ sie	fF<=
ihre _ vom	<<m6
ihre _ von	<7bF
ihre _ übernimmt	VLY<
ihre ablage	Eb@>
ihre abschläge	d?1J
ihre anschluss	I?c?
ihre anzahlung	:=h:
ihre bank hat	HMb>
ihre hausverwaltung	fF<=
ihre hausverwaltung sie	fF<=
ihre karte	RN[>
ihre konto	eFA8
ihre kosten	FB=c
ihre krankenkasse	[3TE
ihre krankenkasse erstattet	GDbA
ihre kreditkarte	aES7
ihre kündigung	@[RJ
ihre kündigung haben	@CYP
ihre miete	bL>@
ihre neue	<AaG
ihre unterlagen	?aZ.
ihre unterlagen keine	Ga@I
ihre versicherung	[89^
ihre versicherung hat	aAM@
ihre vorauszahlungen	=DXQ
ihre zahlung	5<SW
ihrem	^?Q>
ihrem _ abbuchen	AJf:
ihrem _ abgebucht	dI?@
ihrem _ at	gKG9
ihrem _ bei	iMA@
ihrem _ belastet	fFC?
ihrem _ de	aJL7
ihrem _ verrechnet	aCAK
ihrem arbeitgeber	aJHD
ihrem ausscheiden	ABd=
ihrem girokonto	hG@<
ihrem guthaben	h?>E
ihrem guthaben verrechnet	aDCM
ihrem konto abbuchen	AJf:
ihrem konto abgebucht	dI?@
ihrem konto at	gKG9
ihrem konto bei	iMA@
ihrem konto de	^LM8
ihrem umsatzsteuerguthaben	]EN@
ihren	IXW:
ihren _ !	BFBb
ihren _ :	<lA+
ihren _ an	6?]J
ihren dauerauftrag	d;K=
ihren lasten	=7_K
ihren vertrag	OMc>
ihren wunsch	EBc>
ihrer	cIM2
ihrer _ ab	dFM+
ihrer _ abgezogen	cG=G
ihrer _ ist	9]Q:
ihrer _ nicht	7?m8
ihrer _ verrechnet	aBL:
ihrer _ vom	eAAB
ihrer _ von	Wc6F
ihrer _ zurückgewiesen	9MgJ
ihrer bank	I?]I
ihrer bank ab	aMG@
ihrer bank nicht	9Di>
ihrer bank zurückgewiesen	9MgJ
ihrer beitragsrückerstattung	aBL:
ihrer beitragsrückerstattung verrechnet	aBL:
ihrer information	Pc;<
ihrer karte	7Al2
ihrer kasse	f9@9
ihrer kaution	l:76
ihrer krankenkasse	TGb2
ihrer krankenkasse ein	HJc<
ihrer kreditkarte	gE>;
ihrer versicherung	GKd?
ii	R67Y
iii	U8=S
ik	(cC]
ik _ de	GL>^
ik _ het	Z[?=
ik had	HcB;
ik niet	Ee=:
ik nog	@8f=
il #	UX?N
il # #	AaNJ
il # %	8BLb
il # agosto	aFH?
il # aprile	VTX=
il # del	]HV6
il # febbraio	a<.a
il # gennaio	;><p
il # giugno	gB<C
il # maggio	o1@9
il # marzo	l<C:
il # ottobre	>CeG
il :	?E@g
il : #	?FAg
il _ %	8BLb
il _ :	aG9_
il _ addebito	YHU;
il _ agosto	aFH?
il _ al	>>aJ
il _ alla	dA?I
il _ appartient	IIaA
il _ aprile	VTX=
il _ archivio	@XU>
il _ avverrà	aMCI
il _ cauzionale	CEhB
il _ ci	aABE
il _ con	CEj3
il _ copre	>Ic?
il _ credito	]6W6
il _ del	S6_G
il _ della	b51f
il _ di	KDeA
il _ e	DF?b
il _ entro	LM<e
il _ era	E?c?
il _ febbraio	a<.a
il _ gennaio	;><p
il _ giugno	gB<C
il _ gli	>Hg=
il _ il	aL?Q
il _ in	M;]F
il _ la	8EaM
il _ le	>l2;
il _ lo	U@RF
il _ maggio	o1@9
il _ manque	;A7j
il _ marzo	l<C:
il _ nella	B?>c
il _ ottobre	>CeG
il _ paga	;HcF
il _ pagamento	_>II
il _ per	7Y@a
il _ premio	HIe=
il _ regalo	_AM8
il _ residuo	@JaC
il _ resta	F:K_
il _ reste	:Iq1
il _ rinuncia	9j79
il _ si	DACb
il _ sollecito	CCh:
il _ tv	XGU6
il _ va	5;[R
il _ verde	FEc<
il _ viene	BIh5
il bollettino	_8FQ
il bollettino :	aIAG
il bollettino allegato	aC=V
il bollettino non	ZFN:
il bonifico	P>XG
il buono	_AM8
il buono regalo	_AM8
il canone	a9V,
il canone tv	XGU6
il canone è	YDT@
il capitale	M<aQ
il cassiere	ZFP=
il cliente	W=a6
il codice	=BWR
il comune	S6NR
il comune copre	>Ic?
il comune di	FL_@
il condominio	_DW2
il condominio non	>Hg>
il conguaglio	a:QA
il consumatore	IIaA
il conto	4cFI
il contratto	@BBe
il contributo	3Dp6
il corso	YcC5
il corso di	YcC5
il credito	e9<T
il credito di	<FgB
il creditore	=GaP
il danno	g>>:
il debito	>Z:]
il deposito	F@n6
il deposito cauzionale	CEhB
il direttivo	>ZOB
il direttivo le	@h5>
il direttivo non	J0lC
il diritto	FH?b
il finanziamento	A=aJ
il giorno	oB[*
il giorno #	oHY)
il manque	<DVV
il manque #	@Ie=
il martedì	AG;f
il me	FHCa
il modulo	<GdF
il modulo allegato	GLb<
il noleggio	^G@N
il nostro	_F>G
il nous	=F_O
il numero	?CL[
il numero verde	FEc<
il pagamento	.aVR
il pagamento avverrà	aMCI
il pagamento è	6KMd
il posto	CDCb
il precedente	EDc=
il premio	]:X?
il premio viene	UM_<
il presente sollecito	DCh8
il preventivo	HDf<
il proprietario	[^=9
il prossimo	TH9a
il pullman	>FaF
il reclamo	GGg4
il reclamo non	GGg4
il reste	8AO]
il reste #	;DJ_
il resto	EJb;
il ricorso	E:YR
il rimborso	9<z,
il rimborso al	BMbB
il rimborso del	FAeA
il saldo	I5XO
il saldo della	T=]?
il servizio	<HYS
il sollecito	H[@P
il suo	ZUH?
il suo credito	]6W6
il suo pagamento	bAM%
il termine	9A9m
il termine di	GG?a
il tesseramento	aA@W
il ticket	L]7^
il totale	aN?N
il veicolo	E@f9
il verbale	>aY<
il verbale è	Ab@C
il versamento	6XMU
il vous	DOh7
il vous appartient	IIaA
il vous reste	HJh:
ilaria	DAGa
illustration	7lE5
illustration only	7lE5
ils	>>l7
im	F?YV
im _ #	<A@i
im _ nicht	@Dj1
im _ service	YFQ>
im _ von	Ue6:
im betrag	E?9i
im foyer	FK7h
im full	YFQ>
im full service	YFQ>
im vereinsheim	DJCb
im vorau	hD8>
imke	@?De
immer	[@<Y
immeuble	_F;U
immobilière	@AAe
immondic	DDEa
immédiate	YDT=
immédiate _ par	DFa@
immédiate refusée	DFa@
immédiate refusée par	DFa@
immédiatement	G>d=
impaga	:=Na
impagada	>CLa
impago	85dK
impago de	EDc@
impayé	/4s5
impayé _ #	>FZQ
impayée	7<aP
impfung	=CGc
impianti	c<3]
implante	OC=d
imponibile	99Xa
imponible	D?Fe
import	?BRa
import vat	ADGc
important	71>m
important information	A=Ga
importe #	9JPX
importe :	6,2u
importe : #	8.3r
importe _ #	'%+~
importe _ :	8=o2
importe _ a	Iab2
importe _ abonar	F=dH
importe _ al	UCW@
importe _ cargará	aOEE
importe _ del	=SKY
importe _ en	iB>=
importe _ la	Y>[1
importe _ no	XX@F
importe cubierto	UCW@
importe cubierto al	UCW@
importe de	^5GJ
importe de #	?OBd
importe de la	]=W0
importe pendiente	OUa-
importe que	dU<5
importe se	cJJ8
importe se cargará	aOEE
importe sin	F=dH
importe sin abonar	F=dH
importe total	aZ7>
importe total de	aO=F
importi	@IXM
importo #	U"?W
importo :	a?@M
importo _ #	<VMO
importo _ al	YJ=X
importo _ nuovo	:>gA
importo _ pagare	9?j8
importo _ più	EaB@
importo _ zero	.p2=
importo _ ¤	7c0a
importo chf	=c9?
importo da	[5_7
importo da pagare	9?j8
importo di	:>gA
importo di nuovo	:>gA
importo dovuto	1n1K
importo non	EaB@
importo non più	EaB@
importo ¤	+ZHZ
importo ¤ #	>0aR
impossible	-8v,
imposta	=7Ff
imposta _ bollo	==J_
imposta _ fonte	OKY=
imposta alla	OKY=
imposta alla fonte	OKY=
imposta di	9:Dg
imposta di bollo	==J_
imposte	N/F^
imposte _ onorari	a@U3
imposte e	_<T7
imposte e onorari	a@U3
imprescindible	<?m/
impresión	?aQ=
impreso	<F]S
impuesto	F=6l
impuesto _ vehículo	DHEa
impuesto de	>DEf
impuesto sobre	>AAg
imputation	_CY2
imputé	p:>,
imputé _ la	gA?7
imputé _ votre	i@==
imputé sur	m<97
imputé sur la	aCF>
imputé sur votre	i@==
impôt	Jc0L
in # giorni	>HYO
in # termijnen	XM?W
in # was	?H^K
in _ :	aUEC
in _ ;	IFk7
in _ ?	EHaE
in _ a	h60O
in _ account	aR7J
in _ all'isee	<f8<
in _ alla	RG<]
in _ alle	NM=a
in _ amount	a@EG
in _ and	GNAa
in _ app	W<XC
in _ bankapp	BHaB
in _ bestuurder	]CN3
in _ but	CGf8
in _ by	Na2G
in _ c	[BU+
in _ canoni	KIb=
in _ card	^NS@
in _ con	O>aC
in _ da	@BVT
in _ dal	;LfC
in _ dalla	eI=;
in _ del	>EKa
in _ di	78jF
in _ diretta	kF4A
in _ en	JMc;
in _ entro	Z;a9
in _ er	@b:O
in _ fino	DAAb
in _ form	GMe=
in _ from	bI<I
in _ gebracht	aT=6
in _ giorni	>HYO
in _ grazie	dH;>
in _ hall	?HId
in _ huisdierplan	[GS9
in _ höhe	aX>B
in _ il	hRC:
in _ in	@IK^
in _ incasso	kD78
in _ insufficiente	?If<
in _ jahr	TIe8
in _ keer	[A9X
in _ la	83nJ
in _ le	=aQ4
in _ nebenkosten	XDX:
in _ nessun	CaAB
in _ no	VC>]
in _ non	,AmW
in _ nächsten	_V>B
in _ o	CG7j
in _ of	8VVK
in _ or	ILc<
in _ overzicht	IAd>
in _ paga	^?O:
in _ partirà	BOaI
in _ pay	BHaB
in _ payment	>M]P
in _ pen	MNaA
in _ per	>IZS
in _ plaat	AAc>
in _ please	@fK7
in _ rate	bF;J
in _ risparmia	AIe<
in _ so	Y6_3
in _ termijnen	q@>.
in _ to	EKEa
in _ uw	NF];
in _ virtuale	?EZM
in _ was	?H^K
in _ wird	aN>Q
in _ your	aL?O
in _ ¤	72t0
in a	?@:i
in addebito	u=1(
in advance	8HO]
in and	aF<K
in arrear	DG=e
in assenza	DJbB
in assenza di	DJbB
in attesa	1:q0
in attesa di	DFa?
in automatico	bFFC
in automatico dalla	eI=;
in autopay	X>a2
in autopay and	@HKY
in autotutela	EdO4
in ballpoint	MNaA
in ballpoint pen	MNaA
in banca	VDZ?
in banca il	aGG?
in base	:dP<
in base all'isee	<f8<
in bij	9Gm9
in bij uw	8Ek;
in bolletta	CDh8
in busta	^>FM
in busta paga	_@P1
in by	AGDg
in c	[BU+
in c c	[BU+
in caso	I<VS
in caso di	<<YS
in contanti	f;W+
in contanti grazie	fH<:
in conto	V9OP
in conto :	VB7Y
in conto canoni	KIb=
in conto il	WFY:
in conto non	1Ht2
in conto partirà	BOaI
in conto risparmia	AIe<
in contract	]DN4
in contract bestuurder	]CN3
in corso	dKD=
in court	dGB>
in credit	bJ@G
in credit by	=Y@W
in credit so	e7?F
in data	ZWK=
in data #	aWL:
in de	RV@S
in de app	9B^J
in de incasso	kD78
in de plaat	AAc>
in debit	5HeF
in den	LC;f
in den nebenkosten	XDX:
in den nächsten	_V>B
in der	I2De
in der app	_CH@
in dieci	B;aF
in diesem	TH^@
in diesem jahr	TIe8
in difetto	CE=c
in dit	C:QU
in dit overzicht	IAd>
in drie	cG?D
in due	[L<U
in ebill	N6h8
in en	AMc@
in error	@u26
in error please	HgA9
in force	CMKa
in forma	aB@N
in forma diretta	iG6E
in full	ij4)
in full #	>dB?
in full :	Ag:>
in full by	Q]7E
in full or	ILc<
in garanzia	En%/
in giornata	HAb@
in het	aB<O
in höhe	E>_E
in ihrem	5;jH
in its	aK?C
in january	7F@m
in june	@L[L
in mancanza	D=Bd
in mancanza di	HDc?
in march	<ZPX
in march please	BNaH
in maximaal	@HNY
in meno	UF;[
in misura	<>p1
in misura insufficiente	?If<
in modo	?EZM
in modo virtuale	?EZM
in natura	8j=5
in negozio	CKaA
in november	BABa
in october	;B?h
in omaggio	9]f2
in ons	67]R
in op uw	aN?K
in our	PC=^
in person	KI@a
in più	[9a?
in place	?>l7
in place of	CAe<
in posta	?HTY
in question	GGaB
in reception	@I^L
in rechnung	<=r,
in regola	>FXS
in reken	VLY(
in reken gebracht	aT?+
in ritardo	A=]L
in sachen	<<@d
in sede	<L_T
in segreteria	9>SZ
in studio	^IW4
in tabaccheria	EG9f
in termijnen	;HYZ
in the account	dHC?
in the form	GMe=
in the hall	?HId
in the post	G^S=
in the ¤	LLd=
in this	RF_=
in three	@G=i
in tien	a?CH
in tien keer	PI>Y
in tien termijnen	bAK4
in tre	DJ@_
in twee	SG5a
in undici	aGF?
in undici rate	aGF?
in unserem	CJ?a
in uw	LAa;
in uw bankapp	BHaB
in uw huisdierplan	[GS9
in vier	aE:U
in voller	aYA=
in voller höhe	aYA=
in writ	@@Na
in your	V8RN
in your app	TMa:
in your card	_OU>
in ¤	B7cG
in ¤ #	B7cG
inactivo	*8w2
inbegrepen	DA:g
inc	><Ag
incassa	^GI@
incassata	x)"4
incassata tramite	bJB>
incassato	v22+
incasseren	s.X%
incasseren _ #	iC98
incasseren _ op	gFB9
incasseren deze	;Ch>
incasseren het	aEGA
incasseren we	^FT:
incasseren wij	Y>b3
incasseren ¤	iC98
incasseren ¤ #	iC98
incasso	P2n9
incasso #	k<?9
incasso # #	WC[8
incasso :	MCk,
incasso : nee	1Go8
incasso : ¤	:Jh<
incasso ?	AOaI
incasso ? dan	AOaI
incasso _ #	c8M@
incasso _ :	5Fk6
incasso _ dan	AOaI
incasso _ de	>Ij3
incasso _ nee	1Go8
incasso _ niet	BLd>
incasso _ u	<Hq3
incasso _ vóór	YK]8
incasso _ ¤	:Jh<
incasso en	LL_=
incasso gaat	BMaF
incasso gestorneerd	ENa?
incasso is	9Ij5
incasso krijgt	BLdA
incasso krijgt u	BLdA
incasso mislukt	8<j@
incasso niet	U;U/
incasso op	pI=1
incasso op #	pI=1
incasso van	R=BZ
incasso van #	2CJh
incasso vanaf	AKc;
incasso ¤	N<a,
incasso ¤ #	fA@.
incassobureau	45_M
incassodatum	{=:'
incassodatum #	{=:'
incassodatum # #	o?:4
incassodatum _ #	o?:4
incassokosten	/0h:
incl	:?Aj
inclu	FKBa
includ	M3aF
includ #	HNBa
includ _ your	YJW4
includ in	^Gd)
includ in your	YJW4
incluida	o267
incluida en	o267
incluido	S8^A
incluido _ el	NJ_9
incluido _ la	RI_3
incluido _ su	WIV:
incluido en	V?XF
incluido en la	RI_3
incluido en su	WIV:
inclusief	=<^J
incluye	=?Q]
incombe	9<aL
income	;8;n
indemnité	?>Cf
indemnité _ pour	HHBa
indemnité forfaitaire	AC>f
indemnité forfaitaire pour	HHBa
indennizzo	;CaF
indennizzo automatico	;CbD
indicando	<I<j
indicati	G6o5
indicato	V_:=
indienen	>@I_
indietro	DLd<
indietro l'addebito	DLd<
indique	CG9f
indique _ número	EH;d
indiqué	?GN[
indirizzo	DAAb
ineen	;<eC
ines	EADc
infantil	O97d
inferior	DZX9
inferiore	>[a5
inferiore a	>[a5
info	Lb1A
infolge	Hi69
informamo	<LBj
informatie	WQ5Q
information	ad%H
information au	cC;A
information only	[]<7
informationen	C>Ba
informativa	bV2H
informativo	fb/,
informativo no	<eB?
informazioni	=><e
informe	<A]V
infortunio	l8A3
infraction	<ABe
infraction :	AJLb
infringement	8LaK
infringement notice	>W_=
inférieur	KeC;
inférieur _ #	KeC;
inférieur à	KeC;
inférieur à #	KeC;
ingebrekestell	>@La
ingehouden	c*h"
ingehouden _ de	hB5;
ingehouden _ pensioen	_>S9
ingehouden _ salari	eD5?
ingehouden _ uw	tD.<
ingehouden op	~:-)
ingehouden op pensioen	_>S9
ingehouden op salari	eD5?
ingehouden op uw	tD.<
ingeleverd	AbJ8
ingeschreven	:5Za
ingetrokken	"~V"
ingetrokken _ #	>Za>
ingetrokken _ deze	EGaF
ingetrokken betaal	EGaF
ingetrokken betaal deze	EGaF
ingetrokken per	CGaB
ingetrokken per #	CGaB
ingevolge	g<9D
ingevolge de	h<:>
ingezetenen	?<?g
ingrassia	DCGa
ingreep	FS=^
ingresa	]FL<
ingresado	BGf6
ingresar	M@TQ
ingresar #	=;q3
ingresar # ¤	=;q3
ingresar _ ¤	=;q3
ingresarla	8Gr0
ingrese	;5k=
ingrese _ importe	?:i9
ingrese el	?:i9
ingrese el importe	?:i9
ingreso	29Xb
ingreso _ cuenta	?Hg8
ingreso _ la	-JKp
ingreso en	-JJq
ingreso en la	-JKp
inh	39:p
inhoud	^=W;
inhoud _ salari	a>N?
inhoud op	a>N?
inhoud op salari	a>N?
inhouden	IJn0
inicia	>E]S
inkasso	.5n5
inkl	/9?t
inkomen	938p
inkomstenbelast	T?8e
inkomstenbelast #	=@?h
inleveren	61Ra
inmuebl	>B?d
innen	k<E3
innen _ via	b>U6
innerhalb	>@Ed
innerhalb _ #	EGCa
innert	??KZ
inning	aBW@
inoltre	AD=f
inquilina	DEFa
inquilina :	DEFa
inquilino	;=N_
ins	8=Fg
inschrijfgeld	>Ph(
inschrijfgeld vervalt	?[]+
inscripción	DQZ?
inscription	7=<n
inscrit	F=ZM
inside	IaG>
insieme	Q3XQ
insoluta	64q0
insoluto	"J~/
insoluto #	6Cf=
insoluto _ #	+:u2
insoluto _ ¤	6?k9
insoluto sdd	0<m8
inspection	>DWU
installment	6B.t
instalment	GJ:f
instalment #	QB3]
instalment # :	@LKa
instalment # may	>MLc
instalment # of	dHC@
instalment :	BOJb
instalment : #	BOKa
instalment _ #	6K=q
instalment _ :	;I>k
instalment _ may	>MLc
instalment _ of	dHC@
instalment _ out	fKG:
instalment _ was	LMaB
instalment _ ¤	LH9e
instalment are	DKAb
instalment is	FNDb
instalment of	HE;h
instalment of ¤	PH=_
instalment on	[N]=
instalment ¤	=KEh
instalment ¤ #	=KEh
instead	DbED
institution	B=^R
institution financière	IIg6
instruct	:FFd
instruction	VFo%
instruction _ been	EJdG
instruction _ your	CObJ
instruction _ ¤	VLZ;
instruction for	SKa4
instruction for ¤	VLZ;
instruction has	EJdG
instruction has been	EJdG
instruction held	UFY@
instruction to	CObJ
instruction to your	CObJ
insufficiente	05v2
insufficiente _ ¤	?>e=
insuffisant	-@w,
insuffisante	8Ag@
insuficiente	64j=
insur	@BBa
insurance	97Y^
insurance #	?JaD
insurance :	O?h1
insurance : ¤	ZL]3
insurance _ #	;LEh
insurance _ directly	aD?D
insurance _ finish	?ITV
insurance _ tax	KGDa
insurance _ ¤	YK]8
insurance company	dAH9
insurance company directly	aD?D
insurance has	9FVU
insurance has finish	?ITV
insurance on	@EdF
insurance paid	4JUV
insurance policy	LMaF
insurance premium	]D>N
insurance premium tax	KGDa
insurance to	dL;Q
insurer	V<JN
insurer _ paid	[G<S
insurer _ settl	bEE=
insurer has	Y;GP
insurer has paid	[G<S
insurer pays	KI7d
int	S:;h
int #	6@Ep
intanto	>Fe@
integralmente	Ke<C
interac	CJf<
interamente	gC4?
interamente _ carico	bG8C
interamente a	bG8C
interamente a carico	bG8C
interes	36La
interes :	FDgD
interes _ demora	AF>c
interes de	AF>c
interes de demora	AF>c
interessi	1.[[
interessi _ mora	E<P[
interessi di	E<P[
interessi di mora	E<P[
interest	+'[Z
interest #	JKBa
interest # %	JKBa
interest :	KJ=e
interest _ #	FK>d
interest _ %	JKBa
interest _ on	DL<f
interest free	KK9a
interest from	EL?a
interest rate	;I7n
interest rate on	EL<e
interest runs	FKAb
interior	C]S<
internet	).Se
interno	:>[_
intero	XaS*
intero _ da	?=bF
intero dal	WA=Y
interruption	=BaM
intervention _ #	92^Z
intervention _ votre	YFU2
intervention de	YFU2
intervention de votre	YFU2
intervention du	BDaC
intervention du #	BDaC
intervento	BZ?W
interé	JJ:d
intestatario	/2gJ
intestato	=F?d
intrekken	>Di7
intrekken van	>Di7
intussen	DC?d
intégral	mF-J
intégral _ à	gN9M
intégral reste	gN9M
intégral reste à	gN9M
intégralement	9vA)
intérêt	990t
intérêt _ #	AB:h
intérêt de	BE?d
inutile	mF55
inutilmente	HI?b
inv	-^OC
inv #	4RVI
inv # please	N:dF
inv _ please	N:dF
invece	>JYU
inviamo	@E[P
inviato	YUK=
inviato al	V<]9
invita	BfI8
invita _ casa	Ch@4
invita la	Ch@4
invita la casa	Ch@4
invitiamo	AJCa
invitiamo _ pagare	GNaE
invitiamo a pagare	GNaE
invoic	b:V;
invoic _ your	bGA>
invoic for	hC<8
invoic to	JJb;
invoice	<RVN
invoice #	5Q^F
invoice # #	4<fI
invoice # in	Hb;A
invoice :	EGBe
invoice _ #	-HXV
invoice _ :	=REd
invoice _ a	KR;a
invoice _ been	Ue/=
invoice _ due	FCaB
invoice _ full	cV5;
invoice _ in	:aP:
invoice _ inv	B>bA
invoice _ invoice	B=h6
invoice _ issu	LTZ@
invoice _ no	I@aE
invoice _ not	>?j9
invoice _ the	aC?D
invoice _ void	DdG=
invoice _ your	T;RO
invoice _ ¤	M^7a
invoice date	@KFl
invoice date :	?LMh
invoice follow	H_a5
invoice for	BaNA
invoice for :	BBEa
invoice for your	T;RO
invoice for ¤	N_:U
invoice has	WUH?
invoice has been	Xa1A
invoice in	dP8<
invoice in full	dP8<
invoice inv	JaI<
invoice inv #	JaI<
invoice no	B:Ke
invoice no #	B:Ke
invoice not	Hb@@
invoice on	HfB7
invoice payable	C9h;
invoice payment	EDe:
invoice replac	B;l2
invoice sent	G?e<
invoice sent to	IFa?
invoice statu	Jg=;
invoice statu :	Jg=;
invoice supersed	@;e@
invoice total	B[>K
invorder	Z=[G
invullen	9;p1
invullen _ en	DHaA
invullen en	EFc:
invullen in	=>c>
invullen ondertekenen	DHaA
invullen ondertekenen en	DHaA
inès	97An
io	4>Lg
iron	AAFc
irpf	WP6Z
irpf #	>85q
irrtümlich	7{+*
irrtümlich _ bitte	Cj97
irrtümlich _ sie	Ia@A
irrtümlich an	Ia@A
irrtümlich an sie	Ia@A
irrtümlich erstellt	Dd@;
is #	M66a
is # #	?KGc
is _ #	:A9p
is _ ;	<]^;
is _ afgeschreven	DWO<
is _ amount	FJCa
is _ an	Cn55
is _ as	DMHa
is _ at	@E]K
is _ be	BMGb
is _ before	EEAa
is _ betaal	>Ao2
is _ betaald	b@>N
is _ bij	gC8D
is _ bill	5Dm8
is _ by	L:h>
is _ credit	^UK5
is _ de	8Yb&
is _ debit	SIa4
is _ deze	>;i:
is _ due	E;XN
is _ duplicate	IFa?
is _ easiest	GOe=
is _ eigen	6Ek:
is _ factuur	Lj2A
is _ final	MJe<
is _ for	j7*P
is _ from	bH9P
is _ gecrediteerd	Bc?F
is _ gelukt	8D_L
is _ het	@[SE
is _ in	M=7e
is _ its	NfA7
is _ kwijtgescholden	Bf>;
is _ maak	>Gh3
is _ mogelijk	A@j4
is _ niet	:8Sa
is _ of	DEb@
is _ ongeluk	@^IL
is _ op	d;6N
is _ opeisbaar	=>XR
is _ open	EJa@
is _ our	[L@S
is _ paid	XH=W
is _ pay	AKg:
is _ payable	EJaD
is _ payment	GLl3
is _ reken	5r3;
is _ right	FCaA
is _ te	>WRE
is _ to	P?YJ
is _ u	(tCJ
is _ until	=GAd
is _ uw	1_a+
is _ voor	-Br5
is _ we	^=<P
is _ wij	GEcA
is _ within	MJ:h
is _ you	@HSU
is _ ¤	]>PG
is a	@@V[
is a bill	5Dm8
is a credit	EY^<
is a duplicate	IFa?
is added	AGAh
is afgewezen	I>cB
is al	a=J:
is al betaald	c@@?
is at	@B@g
is being	dFC=
is betaald	;>ZU
is beëindigd	ONbA
is bij	:AYV
is bill	[=P@
is bill for	h?>5
is bill to	FL_=
is binnen	h65L
is book	FFGa
is cancell	IT=Z
is charg	[GZ?
is clear	[L@M
is clos	Ge8F
is dan	IN@_
is door	9Hn;
is door uw	9Hn;
is due	1iT>
is due #	DKCg
is due at	LMe;
is due on	;V<h
is due within	MJ=e
is enclos	N@?]
is fine	ED:f
is for	a7_6
is for your	bIA@
is geannuleerd	>bAD
is geen	1SJV
is geen factuur	Lj2A
is geen reken	5r3;
is geheel	VZ?E
is gestopt	DIe=
is gestorneerd	GIe6
is geweigerd	1Dn:
is given	IHa?
is het	:4TZ
is in credit	aR=@
is includ	_F@H
is ingehouden	aGAA
is ingehouden op	aGAA
is ingetrokken	7hM9
is ingetrokken betaal	EGaF
is just	hC<;
is komen	>WRE
is komen te	>WRE
is mislukt	PHc0
is niet	0Me@
is niet afgeschreven	DWO<
is niet gelukt	8D_L
is no	GU:a
is nog	:8Pc
is nog niet	:8Sa
is not an	Cn55
is not paid	NN>b
is now	I5dE
is now a	?EWV
is now due	E<]H
is now payable	EJaD
is now your	@JcC
is nu	9;^P
is nu opeisbaar	BCd=
is off	'8]R
is on	fR-C
is on #	MA@a
is on its	NfA7
is op	15ZU
is op #	6=^K
is open	BGf@
is over	PI@Y
is owing	Af?;
is paid by	TL@a
is payable	3DeJ
is payable by	FJd@
is paying	dLC;
is per	;f<F
is per ongeluk	@^IL
is ready	?DWS
is receiv	HIBb
is reduc	OMe<
is remov	Kh5=
is requir	a@=T
is schedul	aLV@
is shown	7Hh?
is still	=Dg>
is still open	EJa@
is taken	b@JA
is the	I?dA
is the easiest	GOe=
is to	AK=h
is to be	BMGb
is u	Bh=6
is unpaid	ILBa
is used	DNGa
is uw	<EfC
is van	SW.Y
is van #	>aCD
is verlopen	3Co5
is verrekend	_DY4
is verrekend met	aEAI
is vervallen	6dW2
is vervallen u	@cCG
is void	8aUD
is volledig	CaCH
is voor	,NcG
is voor eigen	6Ei>
is voor u	EFf7
is voor uw	?XZ3
is withdrawn	<k1=
is wrong	ML;e
is your	=4lE
is your final	MJe<
is your to	@Hm4
is ¤	P5*l
is ¤ #	P5*l
isapre	c20X
iscritto	;>6m
iscrizione	EKa4
isee	/NTW
isee sotto	=^?N
isee valido	9:VY
isn't	06Ap
isn't _ yet	=EMY
issu	;]-_
issu #	7ALk
issu _ #	O<Fa
issu _ error	HjD5
issu against	aTF?
issu in	HjD5
issu in error	HjD5
issue	<FAl
issuer	DNc>
ist	7YMU
ist _ #	OO6]
ist _ beglichen	gA9>
ist _ bitte	:Jt.
ist _ das	Dc:G
ist _ es	<Y]5
ist _ ihre	Ma@G
ist _ lastschrift	JNb=
ist _ mit	II>b
ist _ nicht	4Lk7
ist _ offen	E?XL
ist _ rechnung	Yb7@
ist _ unterschrift	I@WP
ist _ weil	_GO:
ist _ wenn	DL>b
ist _ wir	KI^?
ist _ zum	LM?a
ist abgelaufen	FGc@
ist alle	aF=D
ist am	Q6:g
ist am #	Z:<[
ist an	B<QX
ist an die	E?e9
ist aufgehoben	Hf<5
ist bei	?CbF
ist bereit	e@;>
ist bis	?<Ef
ist bis zum	LM?a
ist damit	Be@D
ist das	=BdH
ist der	49Gh
ist die	2IKc
ist die rechnung	=aAR
ist durch	]X=B
ist einzuzahlen	A6h:
ist erledigt	KW?U
ist erloschen	GHf:
ist erloschen bitte	MKa?
ist es	A@;i
ist für	[K>Z
ist gegenstandslo	:{+*
ist hinfällig	>f=>
ist ihr	<CaO
ist keine	BeC9
ist keine rechnung	KcD<
ist nicht	Z_:I
ist nicht zu	]a;4
ist noch	:5gC
ist noch nicht	@=k3
ist ohne	I@WQ
ist ohne unterschrift	I@WP
ist ungültig	A9i9
ist von	:Je?
ist zum	;aL?
istanza	@:m7
istanza _ autotutela	FAa@
istanza di	@;j:
istanza di autotutela	FAa@
istat	A65r
istituto	CCCb
istituto comprensivo	DCFa
it	JGAf
it #	jE4B
it _ #	SC?W
it _ :	aMDD
it _ a	FJ>f
it _ been	AADa
it _ by	CH@g
it _ declin	@H^G
it _ from	ALb@
it _ i	_I@O
it _ is	GCa@
it _ on	eKC>
it _ sent	Kd:@
it _ so	WN]@
it _ the	R><b
it _ us	>J^M
it _ ¤	>C3o
it again	fYQ1
it again on	dMH=
it and	>A=g
it back	=EbI
it back from	ALb@
it by	;CYX
it cost	aJJC
it for	SZ<R
it is	V?CY
it now	HGbB
it on #	>MHe
it on the	aH?I
it out	@GPY
it over	cMA@
it so	@F?d
it this	D@_F
it to	;EKe
it up	<[F]
it was declin	@H^G
it was sent	Kd:@
it with	@KST
it within	NF8i
it within #	NF8i
it'll	eI?B
it's	H0:n
it's _ #	DIEa
item	E=_S
item :	BIEb
its _ of	@MaG
its _ the	DJi5
its part	>Jh9
its share	9KZP
its share the	JNc:
its way	MeA9
itself	F>[Q
itself _ #	GJ@_
itv	<FBc
iv	<?@g
iva	K9VP
iva #	8A4y
iva # %	=C9t
iva _ #	Z<9c
iva _ %	=C9t
iva art	FGEe
iva art #	FGEe
iva compresa	1AFo
ivtm	Z_W6
j	e23P
j pruett	hME7
j'ai	9[4]
ja	l6(Q
jaar	BJ>e
jaar _ de	V8YF
jaar aan	eEB>
jaar in	DFf;
jaar na	HI9f
jaarafreken	;aQ?
jaarnota	^@:N
jahr	F2[N
jahr #	7?dD
jahr :	9AOY
jahr : #	9AOY
jahr _ #	8AL]
jahr _ nicht	IBaA
jahre	:/Q^
jahre aufbewahren	IE6i
jahren	GJ3j
jahresabrechnung	Z?<^
jahresbeitrag	X<XC
jahresbetrag	BB=f
jahreshauptversammlung	AH?d
jan	R;-c
jan #	Y=8R
jan # #	T;4U
jan # :	7NEk
jan # to	AOOa
jan :	<@<j
jan _ #	Q;2[
jan _ :	2K@k
jan _ to	AOOa
jan mar	9FJf
jan to	@MLa
januar	=H,s
januar #	M77i
januar _ #	AD@e
januar _ wir	E^G?
januar an	JMa@
januari	PE=a
januari #	P@)a
januari _ #	WF@P
januari _ de	DM>c
januari _ u	>McI
januari af	?LZR
januari van	eLH<
january	PF>c
january #	UE?b
january # #	W?<Q
january # :	<NIh
january # and	bII@
january # balance	DOIa
january # march	3OPm
january # we	JN>e
january # ¤	,JH|
january _ #	U=7V
january _ :	;LFk
january _ and	bII@
january _ balance	DOIa
january _ march	3NNn
january _ no	^F@H
january _ please	GNFb
january _ the	@LIg
january _ this	GXX?
january _ we	JN>e
january _ ¤	-JG|
january so this	GXX?
january ¤	RE?W
january ¤ #	RE?W
január	FJIa
január #	FJIa
janvier	]<;X
janvier #	EA5f
janvier _ #	@KFa
janvier au	BMJb
janvier et	eH<D
janvier la	:Hj5
japan	BDEa
jardin	@?Ae
jaren	5@<q
je	Q8Eb
je #	UI=T
je # ¤	XK=P
je _ betaalt	aEH:
je _ contributie	DSa3
je _ door	WLW;
je _ is	Y<Y>
je _ niet	GCdB
je _ op	bEGC
je _ vous	<dCC
je _ worden	<?k2
je _ zelf	>JaJ
je _ ¤	XK=P
je baas	]FK<
je baas betaalt	]FK<
je bank	ZI]:
je bent	]ZB?
je betaalt	>Lk7
je creditcard	ND^;
je dat	>FaE
je de	DSa3
je de contributie	DSa3
je deze	<9Kb
je gewoon door	WLW;
je hebt	<Xe.
je hoeft	aLAL
je kunt	DZ>X
je licentie	VGZ?
je n'ai	>J_I
je ne	8U8^
je ne vous	?dD:
je rechnung	HJc<
je reken	i<Q6
je vous	W=ER
je werkgever	UIV=
jean	<=<j
jede	aD9W
jede jahr	aK?I
jeden	D@Db
jeder	<=9k
jederzeit	?Ev,
jene	C_P>
jene _ #	C_P>
jene vom	C_P>
jene vom #	C_P>
jens	=;=j
jeter	Fg6=
jetez	:n41
jetzt	K<Ac
jeudi	ECEc
jeugdfond	p5S%
jeugdfond betaalt	VHT@
jeugdfond sport	o9:.
jeweil	aA1N
jeweil #	ZG>L
jeweil zum	ALBc
job	:W=^
jobcenter	d2l&
jobcenter _ die	?KJZ
jobcenter zahlt	;Mg<
jobcenter überweist	^KL=
jobticket	aBK>
jobticket :	bCC?
joe	Y>XE
joignez	<:YO
joignez un	F?g;
join	SA>^
joindre	4EWU
joinery	IFDa
joint	O;SS
jointe	AFBb
jona	;8]Y
joost	BC@b
jori	]>@I
josiane	DAIb
jour	DH?h
jour :	CMd?
jour _ #	HK@d
jour _ facture	@]CK
jour _ vous	IJd<
jour _ ¤	<B;g
jour _ à	GJ=b
jour de	8]EP
jour le	GGc?
jour même	KCe<
jour ouvré	^J>L
jour pour vous	IJd<
jour à	JJBa
journal	EB>b
judgment	ACJc
judicial	bJ@>
judo	M:]J
juev	AEBb
juev #	BFDa
juev _ #	DGDc
jugendamt	[;PH
jugendamt übernimmt	YHY>
juillet #	@K@h
juin #	JFBa
juin _ par	KVa5
juiste	<fA=
jul	2=Ve
jul #	;GDd
jul sep	=ACd
juli	P.bB
juli #	5DBo
juli :	>H;f
juli _ #	FH=b
julio _ #	WJ@Q
julio de	YK@P
julio de #	YK@P
julián	WTL@
july	T?YD
july #	.F<~
july # #	AFFf
july # ¤	JN@b
july _ #	AGFg
july _ ¤	JN@b
jun	j94?
june #	CK2o
june # #	<?Dl
june # :	@NGd
june : ¤	LN>c
june _ #	;@Ao
june _ :	@NGd
june _ you	DMa@
june _ ¤	FM>g
june and	QLa>
juni #	=:Cl
juni # :	IK@a
juni :	D,]K
juni _ #	H:^K
juni _ :	IK@a
juni _ op	G^N;
juni tot	EDb?
junio _ #	V@;U
junio de	>CDd
junio de #	>CDd
junio y	]XP3
junior	Q:=Y
juniper	G?D]
junta	&VEg
junta _ #	=GDe
junta _ le	Dg4E
junta _ no	H3iL
junta de	<@Di
junta directiva	<U]5
junta directiva le	Dg4E
junta directiva no	H4kD
junto	aI<Q
junto con	aI<Q
juridictionnelle	a6c4
juridictionnelle _ :	a?L?
juridictionnelle partielle	?Gd=
juridictionnelle totale	b?;C
juridictionnelle totale :	b?;C
jurídica	LAb:
jurídica gratuita	EDa?
jusqu'au	J;.j
jusqu'au #	L<1g
jusqu'au # #	LC>_
jusqu'au _ #	LC>_
jusqu'à	B@i:
just	lB;F
just _ you	cHA>
just a	cG@@
just so	cHA>
just so you	cHA>
justificante	>;^R
justitie	C[Q9
justitie _ de	Kb<F
justitie heeft	FaD@
justitie heeft de	Kb<F
juzgado de	<H=g
jährlich	J65l
jänner	683s
jänner #	=<Ah
k	1X3X
k #	L5<i
k _ #	7gD;
k:after	@8[^
k:after _ bill	?YX>
k:after _ can	GF=f
k:after _ contract	MId<
k:after _ dated	BK?g
k:after _ deliver	ILb>
k:after _ ends	F@[N
k:after _ goeson	gFO8
k:after _ if	3Li>
k:after _ insurance	@F]J
k:after _ money	M?aA
k:after _ not	GCBd
k:after _ owed	DICf
k:after _ paid	LOAa
k:after _ pay	W4i-
k:after _ refund	KMa>
k:after _ send	@Ci>
k:after _ starts	>F_J
k:after _ subscri	R@aA
k:after _ tell	<^:M
k:after _ we	E8OY
k:after amount	=9cG
k:after dated	WH9^
k:after day	B>Be
k:after debit	>CbF
k:after ends	B=<l
k:after if	KGBa
k:after instalment	H<;i
k:after insurance	;Me>
k:after lateby	=FQV
k:after money	@;[M
k:after month	4HcL
k:after month pay	8Lk5
k:after not	A4_P
k:after owed	64[V
k:after owed dated	CMHa
k:after pay	P4m0
k:after pay you	BJd=
k:after premium	A1k@
k:after premium pay	I9f=
k:after price	@Cs-
k:after price money	GJi7
k:after received	6QOX
k:after received you	=[LP
k:after refund	<]b5
k:after send	?Ag?
k:after tell	?AZM
k:after visit	gBJ4
k:after we	D:cF
k:after we you	4Eh:
k:after year	P:H]
k:after you bill	I_=P
k:after you deliver	ILb<
k:after you ends	I@]L
k:after you insurance	@Jk9
k:after you pay	f>F7
k:already _ already	?Df<
k:already _ amount	+@eO
k:already _ before	?AdI
k:already _ bill	a9BS
k:already _ by	IICa
k:already _ cancel	<Bi;
k:already _ closed	Ma@A
k:already _ day	RJ8e
k:already _ debit	cGGE
k:already _ from	]L<P
k:already _ if	6RRS
k:already _ instalment	aJa/
k:already _ insurance	e=F8
k:already _ money	"]n<
k:already _ month	AKCa
k:already _ not	]1IS
k:already _ pay	PDf1
k:already _ please	S:NP
k:already _ rent	BJd=
k:already _ tell	=ATX
k:already _ we	=IaO
k:already amount	0VbB
k:already amount money	BaO=
k:already amount pay	=;iD
k:already apply	=?e?
k:already before	W@W6
k:already bill	o5:J
k:already cancel	<<hH
k:already day	aE+i
k:already debit	Y@q"
k:already debit you	fI<B
k:already discount	f=J1
k:already dunning	BY[<
k:already ends	cAI?
k:already if	S>ZF
k:already insurance	Ec9A
k:already itself	K?e:
k:already itself not	E@i?
k:already lateby	?Dj8
k:already money	5hX0
k:already month	UBY?
k:already month debit	PIa/
k:already must	3FWU
k:already new	dJB>
k:already not	*o>L
k:already not if	9SNT
k:already not money	IaG;
k:already not you	.fV:
k:already paid	j/4S
k:already paid can	IDaD
k:already paid money	+Ba_
k:already paid not	W?PL
k:already paid tell	?GjI
k:already pay	K8s-
k:already pay already	?Fd=
k:already pay by	@NeG
k:already pay money	H<aH
k:already pay not	9HTU
k:already pay you	]DP3
k:already premium	5>l:
k:already received	LC^:
k:already send	6<^S
k:already tell	II9h
k:already we	jC*V
k:already we pay	ZM:]
k:already you	q,E=
k:already you insurance	e=F8
k:already you money	1Cw,
k:already you not	k=86
k:already you pay	a=I=
k:amount _ already	cC8L
k:amount _ apply	=a9W
k:amount _ bill	Td=@
k:amount _ by	L?J[
k:amount _ dated	_HZ9
k:amount _ debit	[@];
k:amount _ from	q?<7
k:amount _ if	D:bK
k:amount _ instalment	]OV>
k:amount _ month	>;fL
k:amount _ not	CZZ>
k:amount _ owed	aEa1
k:amount _ pay	R<ZI
k:amount _ period	kF::
k:amount _ please	KaAH
k:amount _ refund	_h,-
k:amount _ rent	OG^<
k:amount _ tell	i:>E
k:amount _ we	_@;X
k:amount _ within	BG8j
k:amount _ year	?LNY
k:amount _ you	eG:L
k:amount after	+Wi>
k:amount after money	2EaG
k:amount already	_NI<
k:amount already you	UCW@
k:amount apply	<DZX
k:amount apply you	<K[S
k:amount before	59Y_
k:amount bill	ac)J
k:amount bill money	E:Fc
k:amount by	<Y>]
k:amount cancel	If:A
k:amount cancel bill	La@I
k:amount closed	A@bA
k:amount dated	EJcC
k:amount day	^GQ>
k:amount debit	{5B.
k:amount debit you	aJGD
k:amount ends	M@TS
k:amount from	U:RL
k:amount from you	M>QT
k:amount goeson	ACg:
k:amount guarantee	eH@<
k:amount if	aHJC
k:amount if debit	bODE
k:amount itself	aHP=
k:amount lateby	:CMd
k:amount money	?[MR
k:amount money debit	qF>2
k:amount money if	AN?e
k:amount money must	KM;h
k:amount money not	<Nc=
k:amount money owed	A?[Q
k:amount month	@GCa
k:amount must	CGaI
k:amount must pay	KKc>
k:amount new	B5O^
k:amount not	&abK
k:amount not apply	@bAE
k:amount not debit	9Al7
k:amount not owed	I[R=
k:amount not pay	WLQ@
k:amount owed	S:g?
k:amount owed by	JL<f
k:amount owed dated	aHZ9
k:amount owed money	f@IC
k:amount owed you	jK8;
k:amount paid	Z7YB
k:amount paid money	3:UW
k:amount pay	L/Na
k:amount pay by	WC;[
k:amount pay money	a8BS
k:amount pay we	>LUT
k:amount please	L7WP
k:amount please amount	TKU>
k:amount please money	;MfF
k:amount please not	9:jD
k:amount please pay	9MgF
k:amount premium	?D_H
k:amount received	b:(G
k:amount refund	Yq3#
k:amount refund money	9q6-
k:amount refund you	bX6:
k:amount rent	bG>D
k:amount send	O?OU
k:amount we you	J?ZP
k:amount year	bF7M
k:amount year we	cJ=A
k:amount you	eUC8
k:amount you already	cD<C
k:amount you amount	O?LU
k:amount you before	QMa=
k:amount you bill	MdG6
k:amount you contract	HN^@
k:amount you debit	P;WM
k:amount you from	dKE?
k:amount you if	UD[8
k:amount you money	DW1a
k:amount you month	5Bac
k:amount you must	DHj6
k:amount you not	=a?W
k:amount you owed	R9^F
k:amount you please	L^E?
k:amount you refund	ac02
k:amount you rent	OF_9
k:amount you tell	d<GC
k:amount you we	aJ>N
k:apply	>JaJ
k:apply _ amount	TK^=
k:apply _ bill	b:BN
k:apply _ debit	GKd=
k:apply _ if	D?i;
k:apply _ instalment	JD?c
k:apply _ month	DK8h
k:apply _ new	KKb?
k:apply _ not	?]EN
k:apply _ owed	F<p3
k:apply _ pay	[<W;
k:apply _ tell	E@XX
k:apply _ you	FEaH
k:apply after	=FKc
k:apply amount	ZSV4
k:apply amount money	JaK@
k:apply amount owed	F>h;
k:apply amount pay	aJBB
k:apply bill	]CU@
k:apply by	<PTM
k:apply debit	:Cw.
k:apply ends	=?d>
k:apply from	d9@G
k:apply guarantee	GCaG
k:apply if	8aX<
k:apply money	J/_N
k:apply money amount	BNf;
k:apply month	D@d=
k:apply not	L2k?
k:apply pay	@m9G
k:apply please	MKb@
k:apply premium	:UZD
k:apply premium money	<@aK
k:apply refund	;>bK
k:apply refund you	@IbG
k:apply tell	M^>P
k:apply you	J;VT
k:before	BFQa
k:before _ contract	LI>c
k:before _ cut	IJAa
k:before _ dated	BJh?
k:before _ debit	TPU@
k:before _ from	FIi6
k:before _ insurance	iF5?
k:before _ lateby	KM?b
k:before _ money	U+IX
k:before _ month	^KO?
k:before _ not	T^(a
k:before _ owed	IIaA
k:before _ pay	6dLA
k:before _ premium	DhL5
k:before _ refund	CFi7
k:before _ tell	_=;U
k:before _ we	9[]B
k:before _ year	GKAb
k:before already	2=s4
k:before amount	f^B-
k:before amount money	ZNZ=
k:before dated	<Ak=
k:before debit	R<f:
k:before deliver	BYb;
k:before ends	=TIW
k:before goeson	bH:K
k:before if	J?B_
k:before instalment	C?QZ
k:before instalment if	=M[N
k:before instalment money	DGaF
k:before insurance	aF=O
k:before lateby	?^HF
k:before money	90jE
k:before month	9EhB
k:before new	^<5Y
k:before not	UaB<
k:before not cancel	FCf9
k:before not pay	Ia>F
k:before not you	FZ6]
k:before owed	99aJ
k:before owed money	?@OX
k:before paid	<IIa
k:before pay	O2q+
k:before pay money	>En2
k:before pay not	aBC@
k:before pay you	DLh7
k:before premium	C?SU
k:before received	;?7i
k:before renew	HNc<
k:before rent	BBg9
k:before send	Ba?U
k:before tell	UF9]
k:before want you	FLbB
k:before we	N_3V
k:before we from	XMS>
k:before we money	=EHc
k:before we not	GQ:^
k:before we you	aD?G
k:before you can	KKa?
k:before you contract	LI>c
k:before you dated	JNg<
k:before you insurance	hF9=
k:before you money	a:J0
k:before you not	>h9L
k:before you pay	;aG9
k:before you refund	GGc;
k:before you we	HMd@
k:bill _ already	O5VQ
k:bill _ amount	BHh?
k:bill _ apply	?TSL
k:bill _ before	:bND
k:bill _ bill	=aZ8
k:bill _ by	aZI7
k:bill _ can	QfL/
k:bill _ cancel	@N_9
k:bill _ day	HFf=
k:bill _ debit	[5d0
k:bill _ form	b=Z4
k:bill _ from	RFX>
k:bill _ goeson	FIc?
k:bill _ guarantee	6X[9
k:bill _ if	Y=h%
k:bill _ itself	7:r9
k:bill _ money	XGY<
k:bill _ month	DCaJ
k:bill _ must	[QG9
k:bill _ new	Gh9:
k:bill _ not	bZG/
k:bill _ owed	7.u<
k:bill _ paid	^3^8
k:bill _ pay	NCl5
k:bill _ permit	=H_N
k:bill _ please	SVN>
k:bill _ received	J^O9
k:bill _ refund	:PSU
k:bill _ rent	cK8H
k:bill _ send	?_c#
k:bill _ tell	aFT8
k:bill _ thanks	eC?;
k:bill _ valid	Ed5Q
k:bill _ we	aQAD
k:bill _ within	D=VQ
k:bill _ year	:;Fe
k:bill _ you	OcZ%
k:bill after	<CaI
k:bill after pay	BGd;
k:bill after you	CHcA
k:bill already	aGR;
k:bill already amount	IFcB
k:bill already not	]Z9?
k:bill already paid	k44J
k:bill already you	_HI:
k:bill amount	Y[W,
k:bill amount money	XV4Y
k:bill amount owed	>7n6
k:bill amount pay	6?t4
k:bill amount you	cW:;
k:bill apply	@4s:
k:bill apply refund	BJaG
k:bill born	FO]9
k:bill by	7MdA
k:bill can	7ba,
k:bill can you	@TY=
k:bill cancel	=~8"
k:bill cancel already	FBaE
k:bill cancel bill	IfD@
k:bill cancel not	>h=D
k:bill cancel please	BaJ@
k:bill cancel you	AfP2
k:bill closed pay	MJa@
k:bill contract	EJeD
k:bill dated	<RDe
k:bill day	Y:X>
k:bill debit	~6;"
k:bill debit month	ROU@
k:bill debit not	l==;
k:bill debit you	R>a"
k:bill deliver	G@]O
k:bill ends	:WUL
k:bill ends not	@c^%
k:bill ends you	<_X:
k:bill from you	:cD7
k:bill goeson not	FEaD
k:bill guarantee	,,Mh
k:bill if	[Q;Q
k:bill if cancel	JVQ?
k:bill if debit	SG[9
k:bill if you	lE::
k:bill instalment	::K_
k:bill insurance	hC1A
k:bill itself	D<gF
k:bill itself not	HAcB
k:bill lateby	E@j:
k:bill money	9B@q
k:bill money already	C>dG
k:bill money can	aJF:
k:bill money day	NMi0
k:bill money if	hJC7
k:bill money not	GE;f
k:bill money owed	FE;h
k:bill money pay	XHZ>
k:bill money we	fMGA
k:bill month	ZJ:Y
k:bill must	=AfD
k:bill must you	GCk5
k:bill new	3Xn%
k:bill new amount	A<r-
k:bill new pay	DAg?
k:bill not	?Y[?
k:bill not apply	GZ[<
k:bill not debit	M3l,
k:bill not if	CAbC
k:bill not itself	;AfF
k:bill not must	bB?E
k:bill not paid	0;z0
k:bill not please	GHa8
k:bill not valid	Ed5Q
k:bill owed	?*y;
k:bill owed money	A=Cb
k:bill paid	{;?,
k:bill paid by	^K=T
k:bill paid debit	bK;J
k:bill paid from	=Ng>
k:bill paid thanks	eC?;
k:bill paid you	aT;4
k:bill pay	o%a"
k:bill pay by	ZG]6
k:bill pay day	LM_>
k:bill pay money	51y7
k:bill pay not	XTS-
k:bill pay owed	EDe:
k:bill pay please	aFJ?
k:bill pay we	^:O>
k:bill period	49Cm
k:bill please	:gMA
k:bill please amount	DBaB
k:bill please not	;iDB
k:bill please pay	FHi:
k:bill please we	FbB;
k:bill please you	B[8_
k:bill premium	ST?T
k:bill price	@Ee?
k:bill price money	BHi7
k:bill refund	(qW"
k:bill refund amount	:aR>
k:bill refund you	A?l9
k:bill rent	G6XX
k:bill send	CeR3
k:bill send we	RC_:
k:bill subscri	]=BL
k:bill tell	cT8K
k:bill tell amount	PC]?
k:bill tell you	=f@<
k:bill valid	:cJ3
k:bill we	Da_+
k:bill we can	GHaA
k:bill we send	<aO>
k:bill we you	>XVE
k:bill within	2<_O
k:bill year	b/T?
k:bill year insurance	dG=>
k:bill you	ZLi"
k:bill you amount	8bHF
k:bill you can	DiD4
k:bill you cancel	E9gI
k:bill you day	aJV2
k:bill you ends	PVT9
k:bill you from	dN8J
k:bill you if	^O=R
k:bill you insurance	KR[@
k:bill you money	a<IG
k:bill you new	J_B>
k:bill you not	f8L1
k:bill you owed	B@l:
k:bill you paid	_@I<
k:bill you pay	X>SI
k:bill you permit	=H_N
k:bill you please	Cc?E
k:bill you refund	CKBa
k:bill you we	U?IW
k:born	,7Er
k:born not	F@e=
k:by	GHLa
k:by _ amount	[CU>
k:by _ bill	;YaD
k:by _ by	FK;k
k:by _ can	4YVL
k:by _ cut	HNAb
k:by _ dated	;eM?
k:by _ debit	bCa.
k:by _ deliver	MM@a
k:by _ form	GMb@
k:by _ if	OJ=a
k:by _ instalment	ZK;a
k:by _ insurance	AK?g
k:by _ itself	KLa<
k:by _ lateby	FKi8
k:by _ new	[E@S
k:by _ not	;s1A
k:by _ paid	;KUR
k:by _ pay	JHl3
k:by _ permit	QLd7
k:by _ please	<QCa
k:by _ premium	VCg2
k:by _ price	KNCa
k:by _ received	gH7A
k:by _ thanks	eK8D
k:by _ within	EMq0
k:by _ year	?KbA
k:by already	L;Ja
k:by amount	=B=h
k:by before	@G]L
k:by bill	?y.5
k:by bill not	Hf<<
k:by cancel	FE:h
k:by closed	KG>b
k:by contract	JEd=
k:by dated	9Te7
k:by day	:BaO
k:by day tell	JG?c
k:by debit	PBg=
k:by debit money	:Faa
k:by debit permit	QLd7
k:by discount	GM6k
k:by dunning	XeA.
k:by ends	0CZN
k:by ends year	GMk6
k:by form	:HTW
k:by if	GL@c
k:by instalment	@DHa
k:by insurance money	ZKY3
k:by itself pay	GOe:
k:by lateby	CIFa
k:by money	1FaU
k:by money pay	:Fl6
k:by month	RC>a
k:by month owed	eLD3
k:by must	CEk6
k:by not	aH)Z
k:by not by	KICa
k:by not pay	>WLP
k:by notice	I[b9
k:by owed	bFU9
k:by owed debit	[NU9
k:by owed discount	HOd?
k:by owed instalment	aM=Z
k:by owed money	fN=C
k:by owed please	>LUU
k:by owed we	1LVS
k:by owed you	QJ^5
k:by paid	<E:j
k:by pay	P9aM
k:by pay money	>M>d
k:by pay we	[G<T
k:by permit	cJa3
k:by please pay	aJK:
k:by premium	HcR8
k:by price	E7aF
k:by refund	aWO<
k:by refund debit	]JZ4
k:by send	HE@b
k:by tell	7;Na
k:by unless	FK8j
k:by we	4RWP
k:by we discount	ON>b
k:by we not	Ig=;
k:by we pay	FIc>
k:by we you	?CXU
k:by year	P?7e
k:by year after	MNAa
k:by you	Q>OS
k:by you can	6GcH
k:by you ends	_F]7
k:by you insurance	AK?g
k:by you money	FMeE
k:by you month	[IR<
k:by you not	I[?W
k:by you owed	;Ne>
k:by you we	FNj7
k:can	5Cad
k:can _ already	>EWP
k:can _ amount	5<m=
k:can _ bill	R@aC
k:can _ cancel	LB?c
k:can _ day	LJ0n
k:can _ debit	H9fF
k:can _ dunning	G?j8
k:can _ from	5@i?
k:can _ if	H<aG
k:can _ instalment	AIdD
k:can _ money	WD;^
k:can _ month	BG8l
k:can _ not	Ba@N
k:can _ owed	=AfB
k:can _ pay	<@t8
k:can _ please	EJo2
k:can _ premium	A=eD
k:can _ price	H@i8
k:can _ refund	KLh8
k:can _ send	JM_?
k:can _ we	>^FR
k:can _ within	IDj:
k:can _ you	88dO
k:can apply	@;N]
k:can before	ZCY;
k:can bill	;KVR
k:can bill you	@=Ma
k:can by	V?LR
k:can by before	LIa>
k:can cancel	G3fH
k:can cancel by	MKc>
k:can contract	MI7h
k:can cut	GJ<g
k:can debit	3Cn<
k:can from	9HTV
k:can from you	=LL[
k:can goeson	IN=d
k:can guarantee	HK?b
k:can instalment	IJd=
k:can insurance	VD9a
k:can itself	@NLY
k:can itself debit	@NLY
k:can money must	NPb>
k:can month	>FKa
k:can not	73Ji
k:can not owed	FHb@
k:can not pay	HJdB
k:can not please	JNg:
k:can owed	E@e<
k:can paid not	IJd;
k:can pay	/>Ya
k:can pay amount	=Kl;
k:can pay debit	8HeD
k:can please	WF^>
k:can premium	@C^G
k:can refund	CAw'
k:can refund you	EBl2
k:can send	GEm4
k:can subscri	GKe<
k:can thanks	JM_@
k:can thanks you	JM_@
k:can visit	]FQ<
k:can we	:FWU
k:can we not	M8fE
k:can we you	F<UT
k:can within day	MK>a
k:can within you	GLb:
k:can year	?Gf>
k:can you	2W[M
k:can you after	LJ>a
k:can you bill	H@WO
k:can you cancel	LC@b
k:can you if	K@aI
k:can you instalment	BLe9
k:can you not	Fh=C
k:can you owed	FFe>
k:can you refund	KLd=
k:can you tell	JEcE
k:can you we	Ac5O
k:can you within	LEq2
k:cancel	5bd9
k:cancel _ already	?:m=
k:cancel _ amount	;T^7
k:cancel _ apply	C8aK
k:cancel _ bill	?fO:
k:cancel _ by	X:_A
k:cancel _ contract	G;TU
k:cancel _ dated	DBh:
k:cancel _ day	?UTH
k:cancel _ debit	ENt"
k:cancel _ if	>Hk6
k:cancel _ insurance	=cDK
k:cancel _ lateby	>SNR
k:cancel _ money	E>|&
k:cancel _ month	6VXI
k:cancel _ must	FMm0
k:cancel _ new	>=iE
k:cancel _ not	>h/X
k:cancel _ notice	@>fH
k:cancel _ owed	@M_A
k:cancel _ pay	7Qt)
k:cancel _ period	E=k7
k:cancel _ premium	=Il/
k:cancel _ refund	IQa@
k:cancel _ send	<aS@
k:cancel _ tell	?6T_
k:cancel _ visit	HBd@
k:cancel _ we	X^])
k:cancel _ within	GIl3
k:cancel _ year	HXW@
k:cancel _ you	>?eK
k:cancel after	<)~%
k:cancel after debit	BCb=
k:cancel after not	NAc=
k:cancel after premium	C=dB
k:cancel after you	H@t/
k:cancel already	2u80
k:cancel amount	,[f"
k:cancel amount bill	Lf?C
k:cancel amount money	NCk7
k:cancel amount owed	KYL;
k:cancel apply	CA?e
k:cancel before	OhZ"
k:cancel before bill	Ff?F
k:cancel before debit	YHc5
k:cancel before money	G:j9
k:cancel before owed	KCi6
k:cancel before send	FaB@
k:cancel before you	KUa8
k:cancel bill	?__%
k:cancel bill money	FIc3
k:cancel bill pay	G@_G
k:cancel by	IBq5
k:cancel by day	MJo0
k:cancel by pay	C:p8
k:cancel by we	F@i6
k:cancel by you	F>@c
k:cancel can	W=VJ
k:cancel can by	_Ha7
k:cancel closed	Mf=8
k:cancel confirm	KDj5
k:cancel contract	D9aP
k:cancel dated	@^BQ
k:cancel day	<2ZU
k:cancel day if	ECf<
k:cancel debit	&Lm3
k:cancel debit contract	KFb>
k:cancel debit notice	EVW=
k:cancel ends	7>K_
k:cancel from	4i@E
k:cancel if	A=gA
k:cancel if premium	NMc9
k:cancel if you	F@e?
k:cancel instalment	@[NC
k:cancel lateby	X5v,
k:cancel lateby premium	I=e=
k:cancel money	<@~"
k:cancel money owed	M9s-
k:cancel money pay	L=e@
k:cancel must	D5_N
k:cancel must pay	J5Oa
k:cancel new	G_O?
k:cancel not	9x<8
k:cancel not cancel	KBg7
k:cancel not if	IYR4
k:cancel not owed	Ll5C
k:cancel not pay	8hG?
k:cancel not tell	B8bQ
k:cancel not you	JMY>
k:cancel notice	F9WQ
k:cancel notice premium	LFc@
k:cancel owed	C3x1
k:cancel pay	>?cH
k:cancel pay within	GKd:
k:cancel pay you	LAiA
k:cancel please	;[],
k:cancel please not	BaEC
k:cancel please pay	BRb/
k:cancel premium	AEq/
k:cancel premium money	G;YL
k:cancel premium not	Me<A
k:cancel premium owed	CDk7
k:cancel received	6UFX
k:cancel starts	LGa<
k:cancel tell	XbL;
k:cancel visit	0@cJ
k:cancel we	B62q
k:cancel we received	?BXR
k:cancel within	CdQ.
k:cancel within day	F_T6
k:cancel within lateby	H]K?
k:cancel you	=a^=
k:cancel you amount	K]?J
k:cancel you bill	FV^/
k:cancel you contract	K?La
k:cancel you debit	FHp9
k:cancel you insurance	=d?O
k:cancel you not	@[<S
k:cancel you owed	BCFa
k:cancel you pay	G2w2
k:cancel you refund	KCcA
k:cancel you we	KZY8
k:closed	+UBi
k:closed _ by	JHh9
k:closed _ money	HD9h
k:closed _ paid	OOe;
k:closed _ premium	];[9
k:closed amount	E?Ma
k:closed day	@GFa
k:closed from	BCDd
k:closed new	^@U:
k:closed not	E_=I
k:closed pay	MJa@
k:closed pay by	MJa@
k:closed tell	Ga<B
k:closed you	AV4d
k:confirm	ATf;
k:confirm _ money	3fH6
k:confirm money	A7dE
k:confirm pay	J4n4
k:confirm you	3fEN
k:confirm you money	7hB5
k:contract	7HLd
k:contract _ bill	>IQX
k:contract _ by	E@bE
k:contract _ day	FJ;d
k:contract _ ends	V95T
k:contract _ money	2;aQ
k:contract _ month	HJdA
k:contract _ not	b:@S
k:contract _ owed	MBe<
k:contract _ pay	KIl5
k:contract _ please	MFh:
k:contract _ premium	E^Z7
k:contract cancel not	IBbA
k:contract cancel owed	MBe<
k:contract cancel please	MFh:
k:contract cancel premium	IVa1
k:contract closed	MIf:
k:contract ends	:U>a
k:contract if you	MKb?
k:contract instalment	g=O5
k:contract lateby	ONa@
k:contract money	@9^M
k:contract month	AJ;j
k:contract not	>T[E
k:contract not bill	EP<]
k:contract pay	Y=RE
k:contract premium	Fi96
k:contract price	FJ<d
k:contract renew	@C?f
k:contract tell	KGd=
k:contract year	FG;h
k:contract you	@WPO
k:cut	5DIj
k:cut _ amount	=FbF
k:cut _ cancel	B@VR
k:cut _ day	MM?_
k:cut _ ends	BHk:
k:cut _ if	Aa:S
k:cut _ money	G@bA
k:cut _ not	Dg1R
k:cut _ pay	A>k<
k:cut _ you	CDeD
k:cut bill	G@ZO
k:cut bill pay	LLe7
k:cut day	MMb@
k:cut from	>D;f
k:cut if you	MLaA
k:cut not	9TE[
k:cut not if	GdI;
k:cut not pay	F=UR
k:cut owed	=?OY
k:cut pay	9@s5
k:cut received	A=h6
k:cut we	<=Ka
k:cut we pay	IIj1
k:cut you	Ca];
k:cut you amount	>G[N
k:cut you money	MCaB
k:cut you not	Ja8V
k:cut you pay	HFi7
k:dated	FHKa
k:dated _ after	NNb?
k:dated _ debit	SMh7
k:dated _ month	DKDa
k:dated _ not	JZ:X
k:dated _ pay	=MWU
k:dated _ send	GId=
k:dated _ we	JL<e
k:dated _ you	Y9GW
k:dated amount	FK=e
k:dated bill	2@Kg
k:dated by	HFGa
k:dated can	?ZJN
k:dated cut	7FUZ
k:dated debit	}F=%
k:dated form	CEf<
k:dated lateby	<GLa
k:dated lateby pay	AJCc
k:dated leave	EKc<
k:dated not	7MOX
k:dated notice	IMFa
k:dated owed	a4e5
k:dated pay	=A[Q
k:dated please	C^N?
k:dated thanks	<Ne<
k:dated we	HGaA
k:dated you	P:?a
k:day	K>Hj
k:day _ already	ZM8a
k:day _ amount	W@ON
k:day _ bill	iB6L
k:day _ contract	JFj8
k:day _ day	HK3l
k:day _ debit	:Jg>
k:day _ deliver	LK=c
k:day _ discount	L<aC
k:day _ form	?LaI
k:day _ from	XL:a
k:day _ guarantee	BHo0
k:day _ insurance	gH9B
k:day _ month	_J7Q
k:day _ not	LU]?
k:day _ paid	XIQ>
k:day _ premium	^X=@
k:day _ starts	IIe<
k:day _ tell	=FNZ
k:day _ visit	^K^7
k:day _ you	4VYN
k:day after	eD4X
k:day after bill	fI:D
k:day already	<<J^
k:day amount	UF]@
k:day amount money	9KbE
k:day bill	@dH=
k:day by	EH5m
k:day cancel	==n8
k:day cancel contract	MKe9
k:day contract	KKo0
k:day dated	DJ>f
k:day dated bill	DJ?e
k:day debit	gFN4
k:day deliver	JL;e
k:day from	FCDb
k:day if	9?_O
k:day lateby	LM6j
k:day money	5?:q
k:day month	XJ<W
k:day must	OOaA
k:day not	43r>
k:day not pay	aJ9]
k:day notice	KK;f
k:day paid	iLT1
k:day pay	1D@r
k:day pay you	:KcI
k:day period	X]E=
k:day please	bFP1
k:day send	Y?ML
k:day we	OGv+
k:day you	W@MT
k:day you form	?LaI
k:day you money	fN6X
k:debit	dAX<
k:debit _ after	dG[+
k:debit _ amount	1CdR
k:debit _ apply	9D_P
k:debit _ before	WH^7
k:debit _ bill	XA_2
k:debit _ by	FRc@
k:debit _ can	SIp/
k:debit _ contract	aI<P
k:debit _ dated	@F_G
k:debit _ discount	>J]I
k:debit _ ends	K^Q8
k:debit _ form	7IeJ
k:debit _ from	9Ck?
k:debit _ itself	CIaA
k:debit _ money	NHd:
k:debit _ month	iFE<
k:debit _ must	CDfE
k:debit _ new	S?[D
k:debit _ not	S]O>
k:debit _ owed	NAk5
k:debit _ paid	<KWa
k:debit _ pay	b=Z1
k:debit _ period	CLa@
k:debit _ permit	bIT5
k:debit _ please	HDq2
k:debit _ rent	QFZ;
k:debit _ send	5Ip@
k:debit _ subscri	[Kf5
k:debit _ tell	]:Z)
k:debit _ valid	_C@Q
k:debit _ within	FLq0
k:debit _ year	gEN4
k:debit _ you	ZFm"
k:debit after	aG@M
k:debit already	b;:O
k:debit already bill	nA2;
k:debit already send	<Kf?
k:debit amount	F<t,
k:debit amount ends	?Mf<
k:debit amount money	PJX=
k:debit amount owed	8Il>
k:debit amount you	bIBE
k:debit apply	>U]@
k:debit before	f=E=
k:debit bill	DVc7
k:debit bill pay	LNh;
k:debit bill you	ZJP:
k:debit by	9Tc=
k:debit by you	?[MK
k:debit can	BXa>
k:debit can we	@Lf9
k:debit can you	NFaA
k:debit cancel	VF_=
k:debit cancel please	HHfD
k:debit closed	Fe><
k:debit contract	SEa<
k:debit cut	BKcI
k:debit dated	bB>D
k:debit day	iGO*
k:debit day after	iJB4
k:debit day pay	9Ml4
k:debit deliver	@KQW
k:debit discount	>Gn3
k:debit discount you	8Hm8
k:debit ends	TLl"
k:debit ends money	8IjN
k:debit ends not	B>e@
k:debit ends please	EJbE
k:debit ends we	DFl1
k:debit ends you	AKbJ
k:debit form	LI^@
k:debit from	@;r6
k:debit from please	AMd?
k:debit from you	a7S7
k:debit goeson	VH]:
k:debit goeson not	INg:
k:debit goeson please	XJP@
k:debit goeson you	>I]O
k:debit guarantee	:cN*
k:debit guarantee not	:1p5
k:debit if you	EMf?
k:debit insurance	LDa;
k:debit insurance money	8Lk;
k:debit insurance you	VO[@
k:debit itself	]>U<
k:debit itself money	1NnA
k:debit itself not	88^S
k:debit lateby	gBT5
k:debit lateby day	[M<N
k:debit leave	KV?R
k:debit money	s8E:
k:debit money apply	AJeD
k:debit money month	bM[3
k:debit money not	7=UY
k:debit money owed	@NaL
k:debit money pay	aK@I
k:debit money please	?K^L
k:debit money you	SHY4
k:debit month	mA:D
k:debit month not	[GO5
k:debit month you	aKEA
k:debit must	AIj7
k:debit new	dEa+
k:debit new bill	7HkJ
k:debit not	J1bL
k:debit not cancel	JAd;
k:debit not ends	@DL[
k:debit not must	<Eq7
k:debit not pay	w44I
k:debit not please	BGk9
k:debit not tell	ELaB
k:debit not we	JFl+
k:debit not you	]?HI
k:debit notice cancel	LaAD
k:debit owed	2;fN
k:debit owed money	>Kh;
k:debit owed you	@MbJ
k:debit paid	pH19
k:debit pay	.9~=
k:debit pay by	AIp6
k:debit pay discount	NOg8
k:debit pay itself	@LbF
k:debit pay not	RCl:
k:debit permit	V:LL
k:debit permit debit	FFj1
k:debit permit ends	LDa.
k:debit please	9B~+
k:debit please pay	6Cp;
k:debit please you	RIq+
k:debit premium	6Es3
k:debit received	:Ht*
k:debit refund	3Tp1
k:debit renew	kED2
k:debit rent	DHn%
k:debit send	aW=G
k:debit send form	@Ih>
k:debit send not	hG;=
k:debit send we	VE6e
k:debit starts	EKo4
k:debit starts please	JMb?
k:debit subscri	YL_:
k:debit tell	f9EG
k:debit tell you	BKcE
k:debit thanks	eIB@
k:debit thanks you	eIB@
k:debit unless	VGT;
k:debit unless you	VGT;
k:debit we month	>JPa
k:debit we not	ER?a
k:debit we pay	^N?U
k:debit we please	UIa/
k:debit we you	aHJB
k:debit within	@Ls0
k:debit within day	GNe:
k:debit year	[Wa.
k:debit you	_B]2
k:debit you already	PLT?
k:debit you amount	:J[V
k:debit you bill	Q@e.
k:debit you day	TN8W
k:debit you insurance	aA<P
k:debit you money	A<gI
k:debit you month	qI71
k:debit you must	KId<
k:debit you pay	2KcK
k:debit you permit	^KP;
k:debit you please	UMW:
k:debit you rent	QFZ;
k:debit you send	;JfD
k:debit you tell	_7O+
k:debit you we	]GO6
k:deliver	=3Mj
k:deliver _ by	BN@c
k:deliver _ pay	99w*
k:deliver _ you	9Nn/
k:deliver after	?;f@
k:deliver after pay	B=l4
k:deliver already	@JYO
k:deliver day	9KOZ
k:deliver money	"3pB
k:deliver we	RM9_
k:deliver you	9CTY
k:deliver you pay	JFc:
k:discount	8MaL
k:discount _ amount	DaBB
k:discount _ apply	HD_?
k:discount _ bill	:Pg9
k:discount _ if	=IfH
k:discount _ money	?USC
k:discount _ month	8?y)
k:discount _ owed	E]?P
k:discount _ pay	ELBc
k:discount _ within	NNi7
k:discount _ year	/D|(
k:discount _ you	79p3
k:discount already	4@aL
k:discount amount	9jB8
k:discount amount money	EWP9
k:discount apply	4pH(
k:discount bill	IGbB
k:discount by	VH9a
k:discount debit	C@@a
k:discount free	AAi7
k:discount if	GIc@
k:discount money	K)dF
k:discount money bill	>Ii7
k:discount money month	=KcD
k:discount money year	@Ml5
k:discount not	C;bH
k:discount pay	,2jG
k:discount pay within	NNi7
k:discount pay year	9El4
k:discount you	PSa4
k:discount you amount	DaBB
k:dunning	I@Ja
k:dunning _ amount	S>_8
k:dunning _ by	LMi7
k:dunning _ can	HJ>c
k:dunning _ from	aJ@R
k:dunning _ send	cM>?
k:dunning _ we	_D;N
k:dunning _ year	@I^G
k:dunning _ you	WQa6
k:dunning amount	CWZ<
k:dunning can	6AbF
k:dunning closed	Ma@A
k:dunning dated	fF4>
k:dunning dated send	cM>?
k:dunning free	EDa?
k:dunning insurance you	[GW8
k:dunning money	CG:g
k:dunning not	]?5_
k:dunning not we	aE@@
k:dunning premium	dF?=
k:dunning price	CMBc
k:dunning send	=Y[6
k:dunning we	YD6_
k:dunning you	]D/a
k:ends _ amount	a[T3
k:ends _ before	ZL_9
k:ends _ contract	KM@a
k:ends _ debit	jDR/
k:ends _ from	ZGU:
k:ends _ insurance	R]=D
k:ends _ itself	rI=3
k:ends _ money	ADf@
k:ends _ must	LKd<
k:ends _ not	5XZF
k:ends _ owed	=IDa
k:ends _ paid	>HEb
k:ends _ pay	NBp3
k:ends _ please	Ta=M
k:ends _ received	dOH;
k:ends _ rent	ZMY9
k:ends _ subscri	=Fk9
k:ends _ we	S:g8
k:ends _ you	?3p=
k:ends before	EZQ@
k:ends bill	=6iC
k:ends by	?X<a
k:ends can	KH;e
k:ends can you	MI?a
k:ends cancel	G5gE
k:ends cancel not	I9h:
k:ends contract	FH<e
k:ends dated	DHEa
k:ends debit	aPEA
k:ends debit itself	tKC*
k:ends debit not	<GM[
k:ends from	DI@d
k:ends if	LH4e
k:ends itself	ZKV;
k:ends money	J7gA
k:ends money debit	eMD<
k:ends month	R>NQ
k:ends must	LGaB
k:ends new	cH<@
k:ends not	7=t8
k:ends pay	U;q)
k:ends pay we	JMf:
k:ends period	;@YS
k:ends please	3Co>
k:ends please pay	=Ij=
k:ends premium	=aIF
k:ends premium not	L[>T
k:ends renew	1GlA
k:ends rent	cNA?
k:ends subscri	Ig:;
k:ends subscri not	Ig:;
k:ends we not	DEg<
k:ends year	CGg?
k:ends you amount	TDa9
k:ends you from	QIZ=
k:ends you insurance	R]=D
k:ends you new	GXa9
k:ends you not	M]>W
k:ends you subscri	=Fk9
k:ends you we	];X<
k:first:after	)HAq
k:first:already	L4Ch
k:first:amount	@R%v
k:first:apply	F.U]
k:first:before	DY7d
k:first:bill	BFDj
k:first:born	.98t
k:first:by	ET%l
k:first:can	"HBu
k:first:cancel	2aMI
k:first:closed	1L,w
k:first:confirm	1bTG
k:first:contract	4O8k
k:first:cut	"OIf
k:first:dated	?F7o
k:first:day	B4=q
k:first:debit	@<Il
k:first:deliver	:'Ll
k:first:discount	3PRS
k:first:dunning	J6/u
k:first:ends	*;Fx
k:first:form	B<Ce
k:first:free	0XJT
k:first:from	6L1y
k:first:goeson	RQ=V
k:first:guarantee	0aPP
k:first:if	8>Mp
k:first:instalment	=9Ek
k:first:insurance	7B>t
k:first:itself	T3B[
k:first:lateby	?K6m
k:first:leave	==TW
k:first:money	5I=w
k:first:month	365~
k:first:must	(5@t
k:first:new	E<%y
k:first:not	/RKg
k:first:notice	L=?e
k:first:offer	'a3S
k:first:owed	=9;|
k:first:paid	e6"[
k:first:pay	Q5=n
k:first:period	==3x
k:first:permit	*KDo
k:first:please	7L1~
k:first:premium	KC&v
k:first:price	OJ/f
k:first:received	Z:5Y
k:first:refund	"]UN
k:first:renew	AK:c
k:first:rent	::+~
k:first:send	<I@h
k:first:starts	"J=v
k:first:subscri	QD6f
k:first:tell	0K;v
k:first:thanks	=C#z
k:first:trial	-^HI
k:first:undefined	;I2y
k:first:unless	P7,o
k:first:visit	0HJh
k:first:want	3@Hh
k:first:we	JE8r
k:first:week	=9-u
k:first:within	?T0l
k:first:year	%:Iu
k:first:you	EG=s
k:form	<6X]
k:form _ bill	@KeA
k:form _ debit	8Fl:
k:form _ form	GI_@
k:form _ from	7KZT
k:form _ month	JMd7
k:form _ not	GCgE
k:form _ price	DKaA
k:form _ tell	]AZ3
k:form _ year	ZDX9
k:form apply	:G_S
k:form bill	^>DL
k:form by	BI;f
k:form debit	>Gp,
k:form deliver	JMa@
k:form owed	SI@[
k:form pay	bAa5
k:form send	@Im:
k:form send you	@Lf@
k:form valid	H=QW
k:form we	>Ho1
k:form we not	NLi8
k:form within	LJ>c
k:form you	I<^H
k:form you tell	^AS7
k:free	(YPV
k:free _ day	LI:e
k:free _ money	E@n0
k:free _ owed	Gba0
k:free _ year	LJb?
k:free by day	LJ;d
k:free money	Jd=?
k:free not	H_W/
k:free trial	NKc=
k:free you	O@LV
k:from _ already	BJ4j
k:from _ amount	_GP<
k:from _ before	WA]@
k:from _ bill	,BqD
k:from _ can	XK9_
k:from _ contract	YG@R
k:from _ dated	QEa?
k:from _ day	cDBH
k:from _ debit	8A?m
k:from _ dunning	YG@S
k:from _ ends	CLaJ
k:from _ from	aHI@
k:from _ insurance	5=fN
k:from _ itself	<HcF
k:from _ lateby	:C[T
k:from _ money	p1S.
k:from _ month	=CaR
k:from _ new	:Dp8
k:from _ notice	hLF:
k:from _ pay	_FY5
k:from _ period	:FaM
k:from _ please	UAY@
k:from _ premium	6Uk3
k:from _ refund	iB<:
k:from _ send	bI=O
k:from _ tell	SG;a
k:from _ we	DGdB
k:from _ year	0@m<
k:from _ you	V>l.
k:from after	SM=_
k:from already	:EFi
k:from amount	6JhJ
k:from bill	W0RO
k:from bill year	9Di:
k:from bill you	CFbC
k:from by	I9j8
k:from by we	FKa@
k:from debit	PDZ@
k:from debit amount	VLQ?
k:from dunning	gH><
k:from form	>KaL
k:from instalment	XKe6
k:from insurance	^CQ7
k:from lateby	8BZS
k:from money	a?;S
k:from money amount	[JV9
k:from money pay	YKa9
k:from month	:@:k
k:from new	1Bw;
k:from new bill	4Fo?
k:from new ends	9MfD
k:from new period	<Lf;
k:from not	R]=K
k:from not notice	hLJ7
k:from not pay	9X^@
k:from owed	JL<c
k:from pay	:Pj6
k:from pay you	9Dj?
k:from period	<FeC
k:from please	IJn,
k:from please pay	ANdB
k:from premium	Q?a<
k:from received not	LIj5
k:from refund	bBP9
k:from refund you	fE;A
k:from rent	k<>6
k:from send	cC>C
k:from tell	EE<c
k:from we	C=aS
k:from we premium	8Gj:
k:from year new	JKc;
k:from you	_HN@
k:from you after	cNS7
k:from you by	IMFa
k:from you can	^K>[
k:from you contract	YG@R
k:from you day	aEFE
k:from you debit	>I;j
k:from you from	fH@:
k:from you insurance	7=hI
k:from you itself	>Hd@
k:from you lateby	:C[T
k:from you money	m:D:
k:from you new	8Gk?
k:from you paid	TGZ<
k:from you pay	mA7H
k:from you please	MBe4
k:from you refund	iB<:
k:from you send	bI=O
k:from you tell	XJ?Z
k:from you we	JLd8
k:goeson	U@NT
k:goeson _ bill	BHBa
k:goeson _ can	La>U
k:goeson _ goeson	?DG^
k:goeson _ if	NKc>
k:goeson _ itself	:Mj>
k:goeson _ money	YUO9
k:goeson _ not	RW2a
k:goeson _ owed	Za9F
k:goeson _ paid	bGJ4
k:goeson _ pay	Q7XJ
k:goeson _ please	EGh8
k:goeson _ price	]G>N
k:goeson _ renew	aEBE
k:goeson _ we	XC=Y
k:goeson _ year	CEaG
k:goeson bill	<gF:
k:goeson bill not	JbCH
k:goeson by	PH;[
k:goeson debit	gCJ2
k:goeson dunning	JI>a
k:goeson from	8H<i
k:goeson insurance	a@P8
k:goeson itself	HL@_
k:goeson lateby	]L6M
k:goeson money	_XN2
k:goeson money owed	Ja>D
k:goeson month	aI9L
k:goeson not	R)n@
k:goeson not pay	A?dD
k:goeson owed	9;^R
k:goeson pay	KDo+
k:goeson pay you	CLcA
k:goeson please	VIT>
k:goeson received	>BhD
k:goeson we	H=VS
k:goeson we money	BBh2
k:goeson year	<L=i
k:goeson you	[8LO
k:goeson you money	F^N9
k:goeson you paid	ZGQ<
k:goeson you pay	P;NR
k:goeson you we	aHJ:
k:guarantee _ bill	HLa<
k:guarantee _ can	LJd<
k:guarantee _ day	ONb>
k:guarantee _ debit	>SU<
k:guarantee _ from	DFBc
k:guarantee _ if	95jC
k:guarantee _ lateby	GDaE
k:guarantee _ money	GfJ+
k:guarantee _ pay	W9Z+
k:guarantee _ price	@i5:
k:guarantee _ send	=JMZ
k:guarantee _ year	6HbR
k:guarantee amount	d=6Q
k:guarantee bill	MP[1
k:guarantee cancel	LIb>
k:guarantee cut day	ONb>
k:guarantee debit	Bg:9
k:guarantee discount	Fa:I
k:guarantee free	Ag<6
k:guarantee if	HEd@
k:guarantee insurance	:KaW
k:guarantee money	]MX6
k:guarantee month	?>=g
k:guarantee not	+aa#
k:guarantee not bill	7Oa=
k:guarantee not can	LJd<
k:guarantee not debit	>SU<
k:guarantee not if	?7fF
k:guarantee not lateby	GDaE
k:guarantee not price	Fa<F
k:guarantee period	[?P8
k:guarantee year	4;.s
k:guarantee you	aPJ8
k:guarantee you pay	^<O.
k:guarantee you send	=JMZ
k:if _ after	DGdB
k:if _ already	:Qh;
k:if _ amount	:CdK
k:if _ before	?ZNJ
k:if _ bill	<CXT
k:if _ can	JJ7j
k:if _ cut	LM>b
k:if _ dated	BKCa
k:if _ day	TA^?
k:if _ debit	=Av-
k:if _ dunning	TK<a
k:if _ ends	ZFa7
k:if _ goeson	M;eB
k:if _ guarantee	cE;I
k:if _ instalment	>BaI
k:if _ itself	;GaU
k:if _ lateby	AGaD
k:if _ leave	ZL9W
k:if _ month	SD3h
k:if _ must	?JRW
k:if _ new	UH]7
k:if _ not	BK/t
k:if _ paid	,<V]
k:if _ pay	+>fN
k:if _ period	KM@a
k:if _ please	RH@_
k:if _ premium	I?a?
k:if _ refund	KCk,
k:if _ subscri	8G_P
k:if _ tell	C<=i
k:if _ we	I@ZN
k:if _ within	ML=c
k:if _ you	a?MF
k:if already day	[K?T
k:if already debit	<LdD
k:if already not	I_6Z
k:if already paid	.BaQ
k:if already pay	EDo2
k:if already you	a@PH
k:if amount	M8Ma
k:if amount you	W@WB
k:if apply	?DTR
k:if before	;;]P
k:if bill	-9|4
k:if bill already	AEc<
k:if bill debit	9MgI
k:if by	>D8n
k:if by day	NO<d
k:if can	;AN]
k:if cancel	5:cM
k:if cancel after	LLc=
k:if confirm	G6eC
k:if cut	BaL?
k:if cut you	ER[<
k:if debit	e=FF
k:if debit day	:NfG
k:if debit money	hN=@
k:if debit not	>LbJ
k:if debit pay	NOg8
k:if debit we	aN?T
k:if debit you	aFBI
k:if discount	a?a5
k:if discount you	bGF>
k:if dunning	_H:L
k:if ends	aK>N
k:if goeson	@LBb
k:if lateby	gFC>
k:if lateby day	^LR9
k:if money already	VIe6
k:if month	r@#M
k:if must we	NNb>
k:if not	=W+s
k:if not by	EJFa
k:if not paid	LL=d
k:if not pay	77Df
k:if not received	Ga8R
k:if not we	GE@a
k:if owed you	eJ@8
k:if paid	7EJb
k:if paid after	GHaC
k:if paid before	JK?b
k:if paid by	HM?f
k:if pay	"GlO
k:if pay by	JLa@
k:if pay you	4/hG
k:if period	CDaB
k:if premium	>DH^
k:if received	?:Ia
k:if received pay	H?LY
k:if refund	?<H_
k:if renew	UB8a
k:if renew if	cMCA
k:if renew you	DIc?
k:if send	AD|"
k:if tell	@BEa
k:if unless	VM[9
k:if visit	?GRW
k:if want	P4YM
k:if want you	F6eE
k:if we	AC7m
k:if within	IEaB
k:if within day	NLb>
k:if year	J;E^
k:if year from	bM@A
k:if you already	0;[Q
k:if you amount	E@_I
k:if you by	KN>d
k:if you can	KN>c
k:if you day	bJT?
k:if you debit	ICb=
k:if you instalment	>BeC
k:if you paid	<:TV
k:if you pay	.MdE
k:if you please	KJ=b
k:if you refund	KCk,
k:if you renew	_OR?
k:if you subscri	;M[R
k:if you we	>JJ]
k:instalment	G>YW
k:instalment _ after	qC66
k:instalment _ amount	G=eC
k:instalment _ before	HKaD
k:instalment _ by	QaL=
k:instalment _ can	KLf9
k:instalment _ debit	mI>3
k:instalment _ from	EHf7
k:instalment _ if	UDe4
k:instalment _ itself	eK=@
k:instalment _ money	GHEa
k:instalment _ new	eJ:@
k:instalment _ not	LE8g
k:instalment _ paid	Ca=R
k:instalment _ pay	P>j/
k:instalment _ premium	:J]L
k:instalment _ year	>JSZ
k:instalment _ you	hCa3
k:instalment already	.?cJ
k:instalment already ends	JDaB
k:instalment amount	=DdH
k:instalment amount you	SN=Z
k:instalment apply	E<_I
k:instalment bill	Y;<W
k:instalment by	aI[8
k:instalment can	6FOe
k:instalment cancel	8[r&
k:instalment cancel amount	K=h=
k:instalment day	cG2H
k:instalment debit	nGL+
k:instalment debit itself	aLA@
k:instalment debit month	gND:
k:instalment debit you	dL<E
k:instalment ends	q9I/
k:instalment from	nMA9
k:instalment from you	mN<7
k:instalment goeson	@BeE
k:instalment if	=F[Q
k:instalment if pay	=Lj4
k:instalment leave	WOa;
k:instalment money	D;Kb
k:instalment money by	FO@e
k:instalment money month	?NGb
k:instalment money owed	UM>[
k:instalment month	OL<^
k:instalment new	@N[S
k:instalment not	[O@P
k:instalment not from	?Kd=
k:instalment not paid	Ib9S
k:instalment not you	?DXS
k:instalment notice	<a=E
k:instalment owed	H?Bd
k:instalment owed instalment	HKaA
k:instalment pay	0=s;
k:instalment pay you	HNj7
k:instalment please	?D]J
k:instalment please pay	?Di;
k:instalment premium	CD>d
k:instalment received	">s:
k:instalment received pay	@N^E
k:instalment we	fG4N
k:instalment year	AFl7
k:instalment you	V>YD
k:instalment you new	eJ:@
k:instalment you pay	UG>V
k:instalment you we	dK]0
k:insurance	N@Ha
k:insurance _ already	XE^0
k:insurance _ amount	aEX.
k:insurance _ by	3Jq5
k:insurance _ contract	AIbL
k:insurance _ debit	fFR&
k:insurance _ ends	>LAf
k:insurance _ from	Jd=>
k:insurance _ if	BEbH
k:insurance _ insurance	aFW9
k:insurance _ itself	@MAa
k:insurance _ money	6DdJ
k:insurance _ must	R]<X
k:insurance _ not	i,[3
k:insurance _ owed	W@a8
k:insurance _ pay	^WK;
k:insurance _ please	KNn2
k:insurance _ premium	Kk=9
k:insurance _ refund	2Eo@
k:insurance _ renew	;K;h
k:insurance _ tell	<FbH
k:insurance _ we	g>5L
k:insurance _ you	a?VA
k:insurance already	TE4b
k:insurance already we	ZK8T
k:insurance amount you	aFL?
k:insurance apply	H^@M
k:insurance apply premium	Ma<F
k:insurance before	@7dL
k:insurance bill	hLN"
k:insurance bill you	9@fM
k:insurance by	h=Q6
k:insurance by pay	bJK;
k:insurance by you	WHa<
k:insurance can refund	LO^@
k:insurance cancel	>^a2
k:insurance cancel from	Kd==
k:insurance cancel if	MLc;
k:insurance cancel pay	LCr,
k:insurance cancel premium	HaK9
k:insurance dated	@Z_9
k:insurance dunning	@JaI
k:insurance ends	;EM]
k:insurance from	4_NO
k:insurance if renew	<K;g
k:insurance itself	9FEd
k:insurance leave	;MCg
k:insurance money	H>{#
k:insurance money debit	]HR6
k:insurance money pay	FBbB
k:insurance money please	KNn2
k:insurance money you	aHX+
k:insurance not owed	FAbH
k:insurance not you	AHCb
k:insurance owed money	IOc>
k:insurance paid amount	_KS/
k:insurance paid by	?Nb@
k:insurance paid money	4LdB
k:insurance pay	a:]1
k:insurance pay already	ZGM?
k:insurance pay we	_C;K
k:insurance pay you	VGX3
k:insurance please	FKdA
k:insurance please pay	FKdA
k:insurance premium	Na7I
k:insurance premium pay	Sd=2
k:insurance price	XB:V
k:insurance refund	5@Ib
k:insurance renew	<F:l
k:insurance tell	HN>c
k:insurance we	^AP@
k:insurance we paid	COe9
k:insurance year	T?GW
k:insurance year premium	FDaE
k:insurance you	Q<KZ
k:insurance you debit	PKa:
k:insurance you insurance	_J=I
k:insurance you not	b<FC
k:insurance you refund	3FfI
k:itself	a=OJ
k:itself _ amount	JLj5
k:itself _ before	EI>c
k:itself _ bill	_EK?
k:itself _ by	:MVW
k:itself _ debit	cK@?
k:itself _ ends	VO>Z
k:itself _ from	VNQ?
k:itself _ money	?Hj?
k:itself _ new	aON@
k:itself _ paid	@Ji5
k:itself _ permit	dL7C
k:itself _ send	aIX3
k:itself _ tell	bN?G
k:itself _ we	;AIa
k:itself _ year	DLaF
k:itself bill	AHc>
k:itself can	CNcA
k:itself debit amount	>Mk9
k:itself debit money	8Jl7
k:itself debit not	dJA;
k:itself debit we	?BDa
k:itself ends	fE<>
k:itself insurance	BM>c
k:itself money	UBi0
k:itself must	CJh6
k:itself not	8.mH
k:itself not pay	fD:>
k:itself not you	?HHa
k:itself owed	_MT;
k:itself paid	fJ:@
k:itself pay	RAm%
k:itself pay bill	<IgA
k:itself pay permit	dL7C
k:itself please	aFN6
k:itself renew	aD5M
k:itself tell	dK7F
k:last:after	=E0u
k:last:already	;?=v
k:last:amount	9S7i
k:last:apply	IJBa
k:last:before	?7;z
k:last:bill	4S6s
k:last:born	16;s
k:last:by	>E?o
k:last:can	=S0p
k:last:cancel	/X,l
k:last:closed	(MLb
k:last:confirm	a=HK
k:last:contract	8:=s
k:last:cut	L0/r
k:last:dated	9L=o
k:last:day	?9Gq
k:last:debit	XD3e
k:last:deliver	P:0m
k:last:discount	H4=n
k:last:dunning	-2We
k:last:ends	AN7j
k:last:form	6<Hi
k:last:free	%T;g
k:last:from	L>1q
k:last:goeson	CJ=f
k:last:guarantee	B>Fe
k:last:if	3N=n
k:last:instalment	0@At
k:last:insurance	D=,z
k:last:itself	W5:_
k:last:lateby	U2.l
k:last:leave	44Ey
k:last:money	7Iaa
k:last:month	N>4p
k:last:must	KE5j
k:last:new	-T*w
k:last:not	/O=y
k:last:notice	B.Dm
k:last:offer	BZ(T
k:last:owed	.GPi
k:last:paid	O4Dc
k:last:pay	JG@h
k:last:period	C8;o
k:last:permit	G;2k
k:last:please	@TB^
k:last:premium	%I?v
k:last:price	2WD_
k:last:received	E+7v
k:last:refund	IB/u
k:last:renew	JH6b
k:last:rent	A5Dm
k:last:send	9T=h
k:last:starts	.J6s
k:last:subscri	:;%~
k:last:tell	G@=n
k:last:thanks	M6K[
k:last:trial	&j"Q
k:last:undefined	;I2y
k:last:unless	<AP[
k:last:valid	Ja7S
k:last:visit	=<'{
k:last:want	.2Ii
k:last:we	BS2m
k:last:week	%77{
k:last:within	&+Tg
k:last:year	B83}
k:last:you	EE9v
k:lateby	F@Lc
k:lateby _ amount	ZAa6
k:lateby _ before	A?SU
k:lateby _ bill	a@U=
k:lateby _ by	EJaA
k:lateby _ can	KMAa
k:lateby _ closed	EFn2
k:lateby _ cut	JL>c
k:lateby _ day	FGe<
k:lateby _ ends	=J@h
k:lateby _ from	X?FS
k:lateby _ if	SG8_
k:lateby _ money	::{/
k:lateby _ not	@]SB
k:lateby _ owed	NBf:
k:lateby _ paid	JOe;
k:lateby _ pay	=>[T
k:lateby _ period	]GK@
k:lateby _ received	0GaP
k:lateby _ rent	GHo/
k:lateby _ tell	GF@c
k:lateby _ we	Ui.;
k:lateby _ you	ZR+^
k:lateby amount	D?bD
k:lateby bill	V1d=
k:lateby bill money	9?k=
k:lateby by	@L=h
k:lateby dated	<G<o
k:lateby day before	MOa@
k:lateby day pay	?F7k
k:lateby day you	aI[6
k:lateby ends	AGi5
k:lateby money	=d?H
k:lateby money you	?aHJ
k:lateby month	ADiC
k:lateby month cancel	NMd<
k:lateby month rent	IHk4
k:lateby owed	Xa'O
k:lateby owed send	LOh8
k:lateby pay	%7Pg
k:lateby pay closed	EIk5
k:lateby pay day	MO?b
k:lateby pay money	.Fz*
k:lateby pay owed	DHaB
k:lateby pay received	7H]J
k:lateby pay we	^L@H
k:lateby period	EBn2
k:lateby period pay	FBo0
k:lateby please	NKa@
k:lateby premium	ROZ<
k:lateby received	6GWX
k:lateby rent	7?s5
k:lateby tell	>:1o
k:lateby visit	>e?=
k:lateby we	YX4N
k:lateby we you	aNGA
k:lateby within	HHc>
k:lateby year	:@Oa
k:lateby you	X6FS
k:lateby you bill	]@Z5
k:leave	P;ST
k:leave _ bill	^GO=
k:leave _ by	eG]7
k:leave _ day	FKb?
k:leave _ form	0HkD
k:leave _ not	9>;j
k:leave _ pay	8Cv0
k:leave _ you	SA^9
k:leave amount	BNaB
k:leave form	cEB@
k:leave from	iFU+
k:leave from you	bKJ;
k:leave money	2@bO
k:leave money pay	LHf7
k:leave money you	:I_L
k:leave not	+GgT
k:leave not form	0HkD
k:leave pay	Ek0R
k:leave premium	=Bh:
k:leave we	:<i?
k:leave you	J?SS
k:money _ after	;J[N
k:money _ already	aH<I
k:money _ amount	[7SI
k:money _ apply	XLc:
k:money _ before	;FGc
k:money _ bill	Y?f2
k:money _ by	OHAb
k:money _ can	^EY>
k:money _ debit	gJP7
k:money _ discount	KHa@
k:money _ dunning	dd93
k:money _ ends	fR3D
k:money _ from	dBV6
k:money _ goeson	<JTV
k:money _ if	XZ?H
k:money _ insurance	E?>g
k:money _ itself	aNBA
k:money _ lateby	HHDa
k:money _ money	BDbF
k:money _ month	aBJC
k:money _ must	AJp4
k:money _ new	l>_(
k:money _ not	>^;a
k:money _ paid	GU2j
k:money _ permit	_G<G
k:money _ please	=:lE
k:money _ received	>E;j
k:money _ refund	ZOV=
k:money _ renew	aMKA
k:money _ send	KPe9
k:money _ tell	nA4:
k:money _ thanks	<NdA
k:money _ you	aKHC
k:money after	TBa?
k:money already	k4]'
k:money already amount	=;iD
k:money already month	SIa1
k:money already paid	?M@c
k:money already you	kN<9
k:money amount	;@Ni
k:money amount after	8Md@
k:money amount money	X>TC
k:money amount must	NMa@
k:money amount owed	OZ)_
k:money amount pay	7FXV
k:money apply	7>fH
k:money before	N;XJ
k:money bill	8TOW
k:money bill money	Cd;B
k:money by owed	fME;
k:money by we	HJb?
k:money can	ZE9a
k:money cancel	<8]T
k:money closed	;AXP
k:money dated	DLDf
k:money debit	aK*S
k:money debit ends	nI@0
k:money debit money	:GaZ
k:money debit month	cLCB
k:money debit not	TF;Q
k:money debit refund	JVa;
k:money deliver	>H8k
k:money deliver money	DN>d
k:money discount	=GVY
k:money dunning	BIBc
k:money ends	aA8Q
k:money ends you	lIA5
k:money form	ANMa
k:money from	hBD?
k:money from we	cI>@
k:money from you	ZF=Q
k:money goeson	AI<f
k:money if	dD-X
k:money if debit	ZJ?M
k:money if not	MEBa
k:money if pay	DK>d
k:money if you	bJ7R
k:money insurance	I@>d
k:money lateby	:G@n
k:money lateby money	GICa
k:money leave	jCO4
k:money leave money	CFaC
k:money leave you	iH=<
k:money month	oOR+
k:money month by	GNEa
k:money month money	aODB
k:money month not	@aFH
k:money month pay	>NbC
k:money month you	TM_5
k:money new	H2YY
k:money new debit	aMCA
k:money not	"qGJ
k:money not debit	8O]K
k:money not dunning	LfC:
k:money not from	<Id@
k:money not if	KaBD
k:money not owed	J_?L
k:money not paid	C[+e
k:money not pay	/Va<
k:money not you	/_d/
k:money owed	=FYS
k:money owed amount	GN@b
k:money owed by	EK5n
k:money owed debit	Va<A
k:money owed insurance	DMaD
k:money owed you	?LQZ
k:money paid	CH9m
k:money paid money	BOFc
k:money paid pay	aNH>
k:money pay amount	INf:
k:money pay by	8FWR
k:money pay not	Ha:O
k:money pay received	CK@b
k:money pay we	:I_I
k:money pay within	LM_?
k:money pay you	<EUV
k:money period	>JH_
k:money permit	^F<L
k:money permit you	bLB@
k:money please	6X[J
k:money please send	HHi7
k:money please you	<]UE
k:money premium	<8fG
k:money premium apply	MMd=
k:money premium money	D=v)
k:money price	RI=]
k:money price money	IJBa
k:money received	-COg
k:money received thanks	=Ne>
k:money received you	?IdL
k:money refund	];EN
k:money rent	.Bm7
k:money rent money	:Bl5
k:money send after	INb>
k:money send owed	4I^H
k:money starts	8MGj
k:money subscri	?FCe
k:money tell	cN5H
k:money thanks	XBa7
k:money thanks you	@JAe
k:money visit	<??g
k:money we	Ze:>
k:money we by	HLDc
k:money we from	bE;D
k:money we not	;HgE
k:money we owed	LLaA
k:money we pay	FLBa
k:money we you	dE?G
k:money week	^HU9
k:money week by	fK=;
k:money within	HIAc
k:money year	eDO>
k:money year debit	jI;9
k:money year you	[NV5
k:money you	fBQ<
k:money you amount	nE25
k:money you before	?ERT
k:money you bill	8Hm:
k:money you debit	b=W5
k:money you from	tN;0
k:money you if	]D<M
k:money you insurance	=M<h
k:money you money	4DLf
k:money you month	cLA>
k:money you must	ALj8
k:money you new	TCh1
k:money you not	DZ=[
k:money you paid	^K=P
k:money you pay	H?h=
k:money you permit	eHB:
k:money you please	A<k=
k:money you tell	fA9C
k:money you we	aKEH
k:month	R>Ch
k:month _ amount	aEM<
k:month _ before	bE<H
k:month _ by	aM?N
k:month _ can	EI<f
k:month _ cancel	LM;d
k:month _ contract	NO>c
k:month _ day	TM;_
k:month _ form	aKD@
k:month _ from	YJd7
k:month _ money	U@PN
k:month _ month	UI=Y
k:month _ not	R@YI
k:month _ owed	?Eh?
k:month _ pay	S>c;
k:month _ year	IMCa
k:month after	JH<d
k:month before	ID=d
k:month before ends	GLBc
k:month bill	3CaW
k:month by	>KMe
k:month by owed	DNbC
k:month closed	E5Qa
k:month ends	CA1n
k:month from you	OJd<
k:month guarantee	W@SF
k:month if not	NM>a
k:month instalment	WI<Z
k:month itself	dKU(
k:month lateby	_E<I
k:month money	A7aR
k:month money pay	VJc9
k:month money we	QLW>
k:month new	eJ<C
k:month not	YG@W
k:month not debit	9GN]
k:month not pay	bFHC
k:month not you	Ta:B
k:month notice	<HQY
k:month owed	a@EO
k:month pay	2BjN
k:month pay debit	QKZ4
k:month pay money	AJ9g
k:month please pay	BMcE
k:month price	AD@d
k:month rent	QHi1
k:month rent from	QN^@
k:month send	R@A_
k:month subscri	8K]Q
k:month tell	SI=a
k:month we	]R?E
k:month we before	cFA?
k:month within	HFa?
k:month you	Z@ON
k:month you amount	@Og:
k:month you bill	YGW@
k:month you form	]LI>
k:month you owed	HOd?
k:must _ before	GIi:
k:must _ bill	?EYQ
k:must _ by	<IPb
k:must _ debit	fG>;
k:must _ ends	LOg9
k:must _ instalment	KKf:
k:must _ money	?:fF
k:must _ not	d88^
k:must _ paid	=IVT
k:must _ please	CJc?
k:must _ premium	G@j8
k:must _ we	^Ga:
k:must _ week	KLe=
k:must _ within	MJ<d
k:must _ year	8>aM
k:must _ you	?JTT
k:must amount pay	EMc?
k:must before not	^@X3
k:must by	AF5r
k:must lateby	UJ?S
k:must money	K9KY
k:must month	Aa@S
k:must not	]f4B
k:must not by	GLb@
k:must not paid	ALaC
k:must not pay	cTB8
k:must paid	;Hk?
k:must paid by	?J-w
k:must pay	IBcE
k:must pay bill	@Hk4
k:must pay by	@Ji<
k:must pay money	A9y,
k:must pay not	h<8I
k:must pay owed	YM>Y
k:must pay you	6TTQ
k:must tell	[Ea>
k:must tell we	^LY9
k:must tell within	NK@a
k:must unless	CJd?
k:must unless please	CKd>
k:must we	8AMa
k:must within week	LMf<
k:must you	9=Z[
k:must you before	OMb?
k:must you pay	EDaH
k:must you premium	JGc>
k:new _ already	j@8B
k:new _ bill	=WXC
k:new _ can	@QDa
k:new _ debit	fCa,
k:new _ ends	fF=A
k:new _ from	J?RW
k:new _ goeson	<GXZ
k:new _ if	KBk8
k:new _ instalment	SK=[
k:new _ leave	lLG4
k:new _ money	T4XK
k:new _ month	5DaG
k:new _ not	8i;M
k:new _ owed	N8XP
k:new _ pay	LSj.
k:new _ please	>aGR
k:new _ starts	fHG;
k:new _ tell	?APZ
k:new _ year	KGi8
k:new amount	G*r=
k:new amount money	:3n:
k:new amount pay	><m5
k:new before	KKb>
k:new bill	Fda+
k:new bill if	PE[?
k:new bill not	Fi79
k:new bill you	1XfF
k:new dated	5;bF
k:new debit	~=,"
k:new debit money	gOE9
k:new ends	]Ca9
k:new from	KFc<
k:new goeson	ACCa
k:new if	QC;]
k:new instalment	W?XE
k:new instalment money	UK<Y
k:new instalment not	CJd?
k:new instalment pay	=JbG
k:new money	b,RD
k:new money leave	eMK;
k:new month	/CWa
k:new not	2NUX
k:new not pay	6^Y:
k:new owed	]@a3
k:new owed starts	^JK=
k:new pay	:3Ne
k:new pay money	?@S]
k:new pay owed	BI@e
k:new period	6G_T
k:new permit	8FCi
k:new premium	aDT<
k:new premium debit	QJY=
k:new price	c?7F
k:new price from	<D?g
k:new refund	fB>=
k:new renew	bM@@
k:new tell	JDaA
k:new visit	3V7d
k:new visit you	<C@f
k:new we	Ba@V
k:new year	;@Ef
k:new year money	NL@]
k:not	9XZS
k:not _ already	+FdK
k:not _ amount	aDa:
k:not _ before	I1dJ
k:not _ bill	6P_C
k:not _ by	"<cY
k:not _ can	@:fE
k:not _ cancel	B4hL
k:not _ contract	JL?a
k:not _ cut	AI;h
k:not _ dated	<?dB
k:not _ day	F?XO
k:not _ debit	U+b?
k:not _ discount	CAfB
k:not _ dunning	=CQV
k:not _ ends	SaCB
k:not _ from	5?dV
k:not _ guarantee	/kH9
k:not _ if	I9ZU
k:not _ instalment	WUg%
k:not _ insurance	O8k.
k:not _ itself	a6DR
k:not _ lateby	29jD
k:not _ month	8:m@
k:not _ must	ReH:
k:not _ new	/bLQ
k:not _ not	QP?Y
k:not _ notice	Qa@F
k:not _ owed	FaMB
k:not _ paid	7<aS
k:not _ pay	K[Z3
k:not _ period	/EgE
k:not _ permit	3@eW
k:not _ please	2Gu9
k:not _ premium	,0~+
k:not _ price	Aab+
k:not _ received	?9Gc
k:not _ refund	E5Ha
k:not _ renew	B@Ba
k:not _ rent	5<kE
k:not _ starts	LHd5
k:not _ subscri	C9kA
k:not _ tell	DN;d
k:not _ valid	A9aS
k:not _ visit	NcH:
k:not _ within	;Bo8
k:not _ year	?Va<
k:not _ you	<LkA
k:not after	cBAM
k:not amount	IeN:
k:not amount debit	eG:F
k:not amount owed	Gj>4
k:not amount pay	aTK8
k:not amount you	9:_P
k:not apply	W_4O
k:not apply money	X<d8
k:not apply pay	Dl8?
k:not before	I>O[
k:not before we	ECe?
k:not before you	TWT2
k:not bill	0sR.
k:not bill already	49k>
k:not bill if	HaCE
k:not bill not	KG9^
k:not bill pay	<P_A
k:not bill we	HGc<
k:not bill year	1Bp5
k:not bill you	YaG.
k:not by	2._Y
k:not by day	JNaA
k:not by paid	BJCa
k:not by pay	JBh9
k:not by you	IDi7
k:not can	(.bY
k:not can cancel	I7k9
k:not can pay	HLaB
k:not cancel	A"mW
k:not cancel money	OHf<
k:not cancel owed	MCe@
k:not cancel premium	MGi4
k:not cancel you	J@PW
k:not closed	Ii1O
k:not confirm	>?eF
k:not contract	6hM@
k:not contract cancel	LaBM
k:not contract not	K_;W
k:not cut	T6RO
k:not cut not	F=SU
k:not cut pay	FBm4
k:not dated	BX>V
k:not day	?AM^
k:not debit	"U};
k:not debit amount	BHc@
k:not debit before	LLl0
k:not debit bill	>?Oa
k:not debit can	GJg6
k:not debit guarantee	Im5,
k:not debit itself	W:GV
k:not debit money	==Xa
k:not debit not	>VTH
k:not debit pay	;8N]
k:not debit please	EDaG
k:not debit tell	9>iH
k:not debit we	=IaO
k:not debit you	3XaB
k:not deliver	Ia?B
k:not discount	A;fE
k:not dunning	EZ:O
k:not ends	5<Cj
k:not form	75Va
k:not form bill	>DhE
k:not form valid	H=QW
k:not form we	MJc9
k:not free	LI>[
k:not from	A5gD
k:not from new	<Ih7
k:not from pay	9@]R
k:not from please	IMm2
k:not from you	8?eD
k:not goeson bill	ILY?
k:not goeson debit	bL>P
k:not goeson dunning	JI>a
k:not goeson money	Gd==
k:not goeson you	8RVO
k:not guarantee	)>eN
k:not guarantee you	BJf:
k:not if	)_TJ
k:not if already	F]V6
k:not if bill	LAb@
k:not if cancel	H9q*
k:not if debit	37aZ
k:not if discount	CAfB
k:not if must	MZ[<
k:not if not	<WZ9
k:not if pay	=]LF
k:not if refund	L>@c
k:not if you	4i@N
k:not instalment	71r9
k:not instalment pay	:>o3
k:not insurance	"HmE
k:not insurance by	0DhC
k:not insurance pay	AFh7
k:not itself	"6_a
k:not itself debit	'DhQ
k:not lateby	?LaH
k:not lateby rent	C@g=
k:not leave	?BAc
k:not money	0^k.
k:not money pay	C9eC
k:not money you	W<f1
k:not month	9?VX
k:not must	hW8A
k:not must before	aJ@C
k:not must not	Q^J=
k:not must pay	cX<A
k:not must tell	fMA:
k:not new	66Kd
k:not notice	^3O^
k:not owed	J~07
k:not owed dated	CIl3
k:not owed pay	XX;M
k:not owed please	HMf<
k:not owed you	UG9^
k:not paid	";zE
k:not paid by	HJ9i
k:not paid not	GG?a
k:not paid we	CAaD
k:not paid you	;G?h
k:not pay	il4-
k:not pay amount	r=@D
k:not pay before	=<XT
k:not pay by	08jI
k:not pay day	DGbB
k:not pay debit	~4'*
k:not pay from	+EpJ
k:not pay if	M<;c
k:not pay instalment	@Gg:
k:not pay itself	gH;B
k:not pay lateby	;>k7
k:not pay money	;=Q[
k:not pay month	<>l7
k:not pay must	[_2F
k:not pay not	V>3g
k:not pay owed	X_=G
k:not pay please	ALaF
k:not pay premium	GHb@
k:not pay rent	<HbE
k:not pay we	gC>J
k:not pay within	DEj7
k:not please	7;iM
k:not please pay	9A~"
k:not please send	KLh9
k:not premium	5w+G
k:not premium owed	Hp5,
k:not premium you	?CdB
k:not price	ThL.
k:not price before	Z=a5
k:not received	(JcM
k:not received amount	EMc>
k:not received month	LLj5
k:not received new	Hd?=
k:not received pay	G@KZ
k:not received you	1<^N
k:not refund	C'Zb
k:not refund cancel	H>l)
k:not refund you	HCb?
k:not renew by	=ITS
k:not renew you	>LdC
k:not rent	P?^2
k:not send	X3VP
k:not send not	?7q1
k:not send owed	DId>
k:not send pay	kG0W
k:not send we	bKC=
k:not send you	]:a*
k:not subscri	H:bO
k:not subscri you	J@cA
k:not tell	G-^Y
k:not tell if	B:]V
k:not tell you	IHh8
k:not valid bill	Ig8>
k:not valid leave	GHa?
k:not valid pay	^a:,
k:not valid you	Aa<U
k:not visit	PSa;
k:not visit money	HDd;
k:not want you	KMe?
k:not we	;QMZ
k:not we bill	AcQ2
k:not we money	=Dh<
k:not we must	LeK5
k:not we not	<[ER
k:not we pay	>:_L
k:not we send	UE@]
k:not we tell	L^<J
k:not we you	M5bE
k:not within	C<Db
k:not year	N[=V
k:not year bill	=mF5
k:not year we	<Hj6
k:not you amount	O>b?
k:not you before	==YS
k:not you bill	=:]X
k:not you cancel	MD?b
k:not you cut	CK>d
k:not you day	BHg;
k:not you debit	@CaI
k:not you ends	Eb=G
k:not you if	@GaF
k:not you instalment	JBi5
k:not you insurance	^7T<
k:not you money	aY8P
k:not you must	E=m<
k:not you new	>BN^
k:not you owed	=9WV
k:not you pay	RaS-
k:not you permit	=H_V
k:not you please	=DaL
k:not you premium	16z0
k:not you tell	8[NR
k:not you visit	AaFF
k:not you we	aOP4
k:not you within	<Hi6
k:not you year	Lb8O
k:notice	AFEd
k:notice _ amount	HDbF
k:notice _ bill	:EcK
k:notice _ insurance	IJAa
k:notice _ money	eG:=
k:notice _ not	IT;a
k:notice _ pay	B^@K
k:notice _ year	JMa@
k:notice by	?d[6
k:notice cancel	JZ4]
k:notice debit	c=O4
k:notice month	BH:g
k:notice not	BW;U
k:notice owed	=Oe;
k:notice premium	JDaG
k:notice tell	HJAc
k:notice we	LMb<
k:notice you	>VQU
k:notice you insurance	IJAa
k:offer	1bAP
k:offer _ money	EDaE
k:offer _ not	Ba>F
k:offer not	FbB<
k:offer pay	5@n3
k:offer price	B_>M
k:offer you	D]<N
k:owed _ after	QKb>
k:owed _ amount	O8QV
k:owed _ before	LNAa
k:owed _ bill	L/aT
k:owed _ by	6GR[
k:owed _ can	HE;h
k:owed _ cut	=>k7
k:owed _ dated	_E[9
k:owed _ dunning	_M@R
k:owed _ form	7JgC
k:owed _ from	bJ:K
k:owed _ goeson	JAbA
k:owed _ if	MaK<
k:owed _ instalment	9MaT
k:owed _ insurance	D?l7
k:owed _ lateby	DKc>
k:owed _ money	^2RG
k:owed _ owed	PEaB
k:owed _ pay	[O:Y
k:owed _ refund	Z>Z1
k:owed _ send	[a:C
k:owed _ tell	>Kk<
k:owed _ thanks	>IN]
k:owed _ year	V=a=
k:owed already	TK?[
k:owed amount	E@SV
k:owed amount money	a)RA
k:owed amount pay	FN@c
k:owed before	?@PZ
k:owed bill	(-lR
k:owed bill money	=F[Q
k:owed by	=DaS
k:owed by day	JMa@
k:owed by money	LM:h
k:owed can	S7b?
k:owed cancel	5;lB
k:owed cancel by	LNaA
k:owed cancel owed	LHi0
k:owed cancel please	DFbE
k:owed closed	K_@C
k:owed dated	aGFK
k:owed dated not	>I]H
k:owed day	DH@g
k:owed debit	TFi"
k:owed discount	:Ip0
k:owed discount money	=Kj6
k:owed discount you	EKc>
k:owed ends	[:RE
k:owed form	ENbB
k:owed free	FB=b
k:owed goeson	L6g:
k:owed guarantee	BMaE
k:owed if	N;aJ
k:owed instalment	R?ZE
k:owed insurance	cI_5
k:owed insurance money	EMp1
k:owed itself	lH6:
k:owed money	a<MO
k:owed money by	@LaL
k:owed money must	HNaA
k:owed money owed	EJ8j
k:owed money paid	aMH<
k:owed money pay	EMDa
k:owed money refund	UGV9
k:owed money send	eLC?
k:owed month	YJ>V
k:owed new	cH9F
k:owed not	ZV=Q
k:owed not goeson	JAbA
k:owed not must	bM@@
k:owed not pay	lU:0
k:owed not year	LLf:
k:owed not you	D[U7
k:owed notice	GG?b
k:owed paid	@Ae=
k:owed pay	]:PH
k:owed pay money	nH/V
k:owed pay we	?NcC
k:owed please	^ER@
k:owed please not	iD9;
k:owed please you	HMf<
k:owed premium	N<]J
k:owed premium money	<EZO
k:owed price	?DaG
k:owed refund	DFg>
k:owed refund debit	HNa@
k:owed rent	AHaD
k:owed send owed	@Ku,
k:owed starts bill	aJAC
k:owed tell	:Kq3
k:owed tell we	GLl2
k:owed unless	=MdD
k:owed visit	DDa<
k:owed we amount	:OgA
k:owed we bill	E9bM
k:owed we money	BF7i
k:owed we not	D<WV
k:owed we pay	<OcH
k:owed we please	TJ7c
k:owed week	LMa?
k:owed within	KJ8i
k:owed year	A>=i
k:owed you	bZ6C
k:owed you amount	b:7X
k:owed you debit	BaR8
k:owed you insurance	<?fC
k:owed you money	3H^T
k:owed you tell	AMaI
k:owed you we	aU?=
k:owed you year	X=[@
k:paid	h5LL
k:paid _ already	aNCG
k:paid _ amount	UV;R
k:paid _ bill	@K_G
k:paid _ by	_M<K
k:paid _ can	_J[9
k:paid _ day	?bT7
k:paid _ dunning	;LYU
k:paid _ goeson	@NbH
k:paid _ itself	bN?M
k:paid _ money	:I[S
k:paid _ must	>Ih:
k:paid _ not	h<2M
k:paid _ owed	X=^5
k:paid _ paid	EIaB
k:paid _ pay	IDm2
k:paid _ permit	dMI<
k:paid _ please	b;S=
k:paid _ refund	eJM8
k:paid _ subscri	]JS=
k:paid _ tell	?BIa
k:paid _ thanks	IM8i
k:paid _ unless	ZJ?X
k:paid _ year	XC<Z
k:paid _ you	M>w-
k:paid after	>H^G
k:paid already	S=QM
k:paid amount	SIa3
k:paid amount money	GOAa
k:paid amount you	IMb:
k:paid bill	E6lE
k:paid bill you	MLa>
k:paid by	i@>I
k:paid by day	JJe;
k:paid by money	GOEa
k:paid by permit	dMI<
k:paid can	IAeB
k:paid can you	IAeB
k:paid cut	^Aa0
k:paid debit	lD2A
k:paid debit already	aNCG
k:paid debit you	RLX>
k:paid dunning	@JaF
k:paid from	i9Q&
k:paid from you	:Mn5
k:paid goeson	cG=>
k:paid instalment	BNJa
k:paid insurance	VF1Q
k:paid itself	[L]5
k:paid lateby please	NKb?
k:paid money	"<l^
k:paid money pay	2Mo4
k:paid money you	8Mt2
k:paid not	b9;Z
k:paid not owed	Y?X/
k:paid not pay	aGFC
k:paid owed	9Im2
k:paid pay	dCY/
k:paid please	u>;1
k:paid please owed	JJe8
k:paid premium	7JZ[
k:paid tell	^6QD
k:paid thanks	~C3+
k:paid we	>Ak=
k:paid we you	A@m7
k:paid year	XFa;
k:paid you	_GO>
k:paid you bill	@K_G
k:paid you insurance	WA4V
k:paid you money	JHe:
k:paid you must	CKaB
k:paid you not	g@>9
k:paid you subscri	]JS=
k:pay _ after	aCT9
k:pay _ already	V9[>
k:pay _ amount	bFQ>
k:pay _ apply	d[A:
k:pay _ before	M;MV
k:pay _ bill	H>fG
k:pay _ by	8FQa
k:pay _ can	"At@
k:pay _ cancel	28lD
k:pay _ closed	?=aK
k:pay _ contract	VHa9
k:pay _ cut	EK7i
k:pay _ dated	8GiD
k:pay _ day	?Fj@
k:pay _ debit	HBbF
k:pay _ deliver	;MOZ
k:pay _ discount	EM:j
k:pay _ dunning	3h;P
k:pay _ ends	dECC
k:pay _ form	IGm3
k:pay _ from	GGb?
k:pay _ goeson	@JWR
k:pay _ if	ADi?
k:pay _ instalment	<>^N
k:pay _ insurance	_<RB
k:pay _ leave	]J?T
k:pay _ money	=:bQ
k:pay _ month	SOb3
k:pay _ must	X@LO
k:pay _ new	,^eB
k:pay _ notice	HGd?
k:pay _ offer	FKb;
k:pay _ owed	COcB
k:pay _ pay	B=jE
k:pay _ period	_BM=
k:pay _ permit	UE^3
k:pay _ please	BCiB
k:pay _ premium	I<_H
k:pay _ price	<>cI
k:pay _ received	a:h%
k:pay _ refund	&?oE
k:pay _ rent	Q@_:
k:pay _ send	IJg:
k:pay _ subscri	<ALa
k:pay _ tell	a=U@
k:pay _ thanks	QDg-
k:pay _ visit	<?]S
k:pay _ we	?ORV
k:pay _ week	8J^G
k:pay _ you	V?b;
k:pay after	:AiA
k:pay after not	EDa?
k:pay already	^aO,
k:pay already pay	97n5
k:pay amount	a7RI
k:pay amount already	dF<J
k:pay amount by	GF7j
k:pay amount itself	cL<L
k:pay amount money	bFE=
k:pay amount owed	RM]@
k:pay amount you	QFa;
k:pay apply	8Va:
k:pay before	.@[a
k:pay before money	IN,u
k:pay before pay	INAa
k:pay before we	KJAa
k:pay before you	6?hG
k:pay bill	X5UI
k:pay bill by	GIbA
k:pay bill debit	cL@J
k:pay bill not	:E~"
k:pay bill pay	JJb@
k:pay bill you	o@75
k:pay by after	<IaG
k:pay by can	CJd?
k:pay by day	?Hi9
k:pay by discount	GM6k
k:pay by insurance	EMb?
k:pay by money	CLaB
k:pay by month	dLC6
k:pay by pay	;LSW
k:pay by please	aJBC
k:pay by refund	GLb?
k:pay by tell	?J[J
k:pay by we	JK5l
k:pay can	J>KZ
k:pay can by	JO@a
k:pay can from	HL>b
k:pay can you	E@j9
k:pay cancel	;HYO
k:pay contract	V7]>
k:pay day	/FT]
k:pay day dated	FK@b
k:pay debit	t;B:
k:pay debit can	5CXT
k:pay debit cancel	>Gf?
k:pay debit from	;NeF
k:pay debit itself	mK6B
k:pay debit money	d+O3
k:pay debit not	9;bN
k:pay debit owed	@NTT
k:pay debit pay	>Iu0
k:pay debit send	jE6J
k:pay debit we	9EkG
k:pay deliver	;Cm3
k:pay dunning	>J:i
k:pay ends	j;D@
k:pay form	QC:c
k:pay from	2?nK
k:pay from you	S?TG
k:pay goeson	U<SH
k:pay goeson money	VFT8
k:pay goeson you	8KUW
k:pay guarantee	bD<D
k:pay if	S7bA
k:pay if cancel	;=aP
k:pay if debit	mK6I
k:pay if tell	IOf:
k:pay instalment	,>jO
k:pay instalment money	9Ki<
k:pay instalment you	@Gg:
k:pay insurance	i?E8
k:pay insurance you	[J@R
k:pay itself	rFM"
k:pay itself debit	eJL0
k:pay itself pay	bM4]
k:pay lateby	/CTd
k:pay lateby month	@Ef<
k:pay money	[=]<
k:pay money after	PKX>
k:pay money closed	@Jo2
k:pay money leave	fOI9
k:pay money month	2LWa
k:pay money not	<D?i
k:pay money owed	<J@g
k:pay money pay	bN8Z
k:pay money received	9GSX
k:pay money thanks	6Kp1
k:pay month	V>a4
k:pay month owed	aMBA
k:pay month you	>Nd@
k:pay new	TUa0
k:pay new amount	D@cG
k:pay new instalment	QM]>
k:pay not	=Bs<
k:pay not already	B?e;
k:pay not apply	F_I@
k:pay not before	^>8Z
k:pay not by	FK>e
k:pay not can	+E_O
k:pay not debit	,A|)
k:pay not from	dK5M
k:pay not itself	5Mo<
k:pay not money	8Fy)
k:pay not must	bBBE
k:pay not owed	?aR5
k:pay not pay	_B5^
k:pay not received	9Ds.
k:pay not send	DJd?
k:pay not we	:bV;
k:pay not you	P_F;
k:pay notice	A_@P
k:pay owed by	CFf;
k:pay owed dated	AIBc
k:pay owed debit	;Ni=
k:pay owed money	9L7u
k:pay owed premium	EBl5
k:pay owed within	MJ=e
k:pay paid	tIC&
k:pay period	O@g8
k:pay permit	mC>2
k:pay please	L6^K
k:pay please by	@HMZ
k:pay please not	[>BS
k:pay premium	JXZ?
k:pay premium money	?FdC
k:pay premium pay	R@>a
k:pay price	:>j8
k:pay received	S5f7
k:pay received amount	bMI=
k:pay received money	8?fL
k:pay received please	<FaP
k:pay received thanks	YFR?
k:pay refund	8>YQ
k:pay rent	'BrE
k:pay send	EWa8
k:pay starts	VJ?U
k:pay subscri	G<[P
k:pay subscri by	JMa@
k:pay tell	C1p8
k:pay tell you	E?ZK
k:pay thanks	C>bB
k:pay unless	>MaK
k:pay unless you	>OdB
k:pay valid	c;>S
k:pay we	[>SI
k:pay we after	FOaC
k:pay we amount	aDO9
k:pay we bill	aJN=
k:pay we by	;LEc
k:pay we money	?IAb
k:pay we new	=ZH]
k:pay we not	c@N9
k:pay we please	VEd0
k:pay we received	9Hr.
k:pay we send	DFc@
k:pay we you	N?aC
k:pay within	ODl8
k:pay within apply	gJ4A
k:pay within day	BGeC
k:pay within week	HLAa
k:pay year	f:X2
k:pay year we	eK>=
k:pay year you	8?m7
k:pay you	Q>]N
k:pay you already	VEW5
k:pay you before	JMj4
k:pay you bill	K@cD
k:pay you can	>MSR
k:pay you dated	CKh:
k:pay you debit	>?UW
k:pay you ends	bL?M
k:pay you from	AIdC
k:pay you if	UJa8
k:pay you insurance	e<EH
k:pay you money	*H^V
k:pay you month	1Im@
k:pay you new	5]a9
k:pay you not	bY1Z
k:pay you pay	5>fP
k:pay you period	aCP1
k:pay you permit	SEY<
k:pay you please	;EeJ
k:pay you premium	I@XN
k:pay you received	nA:3
k:pay you refund	1@XT
k:pay you send	;Co:
k:pay you tell	a>GJ
k:period	E<Gi
k:period _ already	>CLc
k:period _ amount	UHc:
k:period _ debit	]JY3
k:period _ if	VX6S
k:period _ money	ADDd
k:period _ not	DHaC
k:period _ owed	B<US
k:period _ pay	DDh9
k:period _ you	8VM]
k:period amount	G>RX
k:period bill	>B@g
k:period by	DGCd
k:period from	_D;J
k:period insurance	YJ@S
k:period money	VB0b
k:period not if	XX7Q
k:period owed	EMJa
k:period pay	5Gm<
k:period please	9Kg?
k:period send	DGbB
k:period we	C_@K
k:period you	[:RJ
k:period you pay	THa@
k:permit	P>8g
k:permit _ money	;AaF
k:permit _ not	;Uh4
k:permit _ owed	CHb>
k:permit _ premium	BC?c
k:permit _ you	MFg8
k:permit by	FMGa
k:permit debit	[Dd,
k:permit debit not	FFj1
k:permit debit you	aMJA
k:permit ends	@=fE
k:permit ends money	=Eg9
k:permit from	:EfH
k:permit from you	=Hh<
k:permit money	ka(7
k:permit not	;@WX
k:permit premium	<CZT
k:permit you	S>ZB
k:please	@LaS
k:please _ amount	*<gN
k:please _ before	YE:Z
k:please _ bill	KYa3
k:please _ by	BHBk
k:please _ can	[LS;
k:please _ ends	EJf>
k:please _ form	_II<
k:please _ from	@Df?
k:please _ money	TC[>
k:please _ new	IV^8
k:please _ not	Ta9M
k:please _ owed	ZPY7
k:please _ permit	GJj3
k:please _ premium	=JdD
k:please _ refund	<>TR
k:please _ send	^TS3
k:please _ we	=c^/
k:please _ within	AA;l
k:please _ you	>OZP
k:please amount	S1aA
k:please amount pay	?@k7
k:please amount you	@E_H
k:please before	=AaP
k:please bill	IaDI
k:please bill pay	AJbI
k:please bill you	aD5_
k:please by	<DXV
k:please cancel	HIf9
k:please form send	IKc>
k:please goeson	KHi9
k:please itself	=LUU
k:please lateby	:GCh
k:please leave	AHIa
k:please money	F8w/
k:please money by	LMCa
k:please money pay	<NfG
k:please new	1Oo1
k:please not	l[-C
k:please not amount	;AZW
k:please not owed	IDbF
k:please not pay	qX00
k:please not send	gA?@
k:please not we	Ef<D
k:please not you	C_Q4
k:please notice	IBkA
k:please owed	CDbA
k:please pay	8AdW
k:please pay amount	<DPa
k:please pay before	EKAc
k:please pay bill	FCh@
k:please pay by	CHJa
k:please pay form	aJA>
k:please pay new	LAcB
k:please pay not	Fb>>
k:please pay we	7Fm>
k:please pay within	IE<h
k:please pay you	>ORX
k:please send	99y7
k:please send money	KMaA
k:please send pay	CIaI
k:please we	9]YD
k:please we amount	>IWU
k:please we bill	IYV;
k:please we pay	?GMa
k:please we you	=CcI
k:please within	HF3l
k:please you	@OSU
k:please you amount	>Gh<
k:please you before	cFF>
k:please you bill	9R_A
k:please you can	aMCA
k:please you pay	4?T]
k:please you refund	A>OV
k:please you send	G^?I
k:please you we	P_X)
k:premium _ after	JI?c
k:premium _ already	TZV/
k:premium _ before	HFaE
k:premium _ bill	H:dI
k:premium _ by	F?eB
k:premium _ can	AF;i
k:premium _ cancel	C]U2
k:premium _ contract	]]9D
k:premium _ day	[MV@
k:premium _ debit	fCN;
k:premium _ ends	@IDb
k:premium _ from	O8_C
k:premium _ if	GVa3
k:premium _ insurance	aA;Q
k:premium _ money	KWa9
k:premium _ month	iFW)
k:premium _ new	KaEC
k:premium _ not	V@NS
k:premium _ owed	Sf>F
k:premium _ pay	<6~"
k:premium _ please	LV].
k:premium _ refund	=Hf>
k:premium _ send	D^9T
k:premium _ tell	SZ5S
k:premium _ we	d=X3
k:premium _ within	OMaB
k:premium _ year	[BY?
k:premium _ you	o8J:
k:premium after	A>P[
k:premium already	?>dO
k:premium already money	;I^P
k:premium amount	7mJ<
k:premium amount money	B_Z5
k:premium apply	X>LR
k:premium before	>CcF
k:premium bill	dEEB
k:premium bill tell	]]??
k:premium by	9VFZ
k:premium by owed	IJd9
k:premium can	F@i9
k:premium cancel	Go@+
k:premium debit	m?P)
k:premium ends	cY88
k:premium ends you	Y]<=
k:premium from	k;]"
k:premium from you	bFR-
k:premium guarantee	DIDa
k:premium if	]Bc(
k:premium if pay	AJdB
k:premium instalment	9KBg
k:premium insurance	G;N^
k:premium itself	CFc<
k:premium money	:PK^
k:premium money by	GJb@
k:premium money debit	kJ@8
k:premium money ends	;L=i
k:premium money month	hN>>
k:premium money not	>7Id
k:premium money owed	?=La
k:premium money pay	bJ^.
k:premium month	Q?XL
k:premium new	aK?D
k:premium not	7aRD
k:premium not bill	J?e:
k:premium not debit	BDg9
k:premium not from	:AeD
k:premium not if	H[@Q
k:premium not owed	aq%2
k:premium not paid	IH<e
k:premium not pay	A5]V
k:premium not we	MLj6
k:premium not you	5:YY
k:premium notice	=H[N
k:premium paid	O<aF
k:premium paid you	c<E@
k:premium pay already	U]>=
k:premium pay money	F;PW
k:premium pay we	aLR<
k:premium pay you	IG?a
k:premium period	H@UV
k:premium price	<@TW
k:premium received	:Ga[
k:premium refund	^;IM
k:premium subscri	Tb;9
k:premium tell	Ub7:
k:premium tell from	aKAA
k:premium we	aGCH
k:premium we debit	?LHa
k:premium we not	YFR<
k:premium we send	E^G?
k:premium year	NhD=
k:premium year money	Z2MP
k:premium year please	=aJ;
k:premium you	{;M"
k:premium you from	HAa:
k:premium you month	cL=A
k:premium you not	gD?4
k:premium you pay	:Eh?
k:premium you we	aM<F
k:price _ apply	LJaA
k:price _ before	>B]L
k:price _ bill	QgI/
k:price _ by	SG;Z
k:price _ can	FDj7
k:price _ dunning	d<H<
k:price _ from	eJE;
k:price _ money	*7Oc
k:price _ month	]L=P
k:price _ pay	SbQ8
k:price _ subscri	EI@a
k:price _ tell	AaL<
k:price _ within	@BaM
k:price _ year	?F^O
k:price _ you	R5VK
k:price after	ILbA
k:price amount	.4Lj
k:price amount money	DE?d
k:price before	k0L4
k:price before you	;D_K
k:price bill	7HZT
k:price by	g4T:
k:price debit	^Ga4
k:price debit money	@Jc?
k:price discount	GI<b
k:price from	9CLa
k:price from you	:DLa
k:price money	L-3m
k:price money month	_N?N
k:price money you	VJb:
k:price month	EDaA
k:price not	-kX(
k:price not bill	Dm5;
k:price not pay	<n/:
k:price owed	0?Kc
k:price paid	AFl3
k:price pay	u7>1
k:price rent	IA_7
k:price year	TCb9
k:price you money	@BGa
k:price you pay	=8f?
k:price you subscri	EI@a
k:received	Q@RP
k:received _ already	9ERa
k:received _ amount	ZGh%
k:received _ bill	<_KI
k:received _ by	UH>a
k:received _ can	GEh8
k:received _ cancel	@DXP
k:received _ ends	DId;
k:received _ insurance	5DHh
k:received _ lateby	CKd>
k:received _ money	d>DG
k:received _ new	;UZJ
k:received _ owed	BEk2
k:received _ pay	N3c@
k:received _ please	HKc=
k:received _ send	4l;<
k:received _ thanks	VDh-
k:received _ you	,Q[R
k:received after	E9TY
k:received amount	g+j"
k:received amount money	bJM<
k:received amount owed	DKc<
k:received before	NNb>
k:received bill	bOR9
k:received by pay	8L9i
k:received by premium	IdW.
k:received day	;B:h
k:received debit	DMaA
k:received ends	VK[>
k:received from	I>RU
k:received from pay	QCX6
k:received lateby	:DaO
k:received money amount	aKe#
k:received money thanks	bF;B
k:received new	Ar/9
k:received new bill	Ih8D
k:received not	1YOO
k:received owed	EC>b
k:received pay	L.eD
k:received pay money	HOf;
k:received please	5AdM
k:received please pay	DGe8
k:received premium	E^V8
k:received refund	L^O=
k:received tell	i8>E
k:received thanks	e=O8
k:received thanks money	[J>H
k:received thanks you	2HfF
k:received within	GJ?c
k:received you	FBk9
k:received you not	QR]8
k:received you owed	JGe7
k:received you pay	^7]3
k:received you please	HKc=
k:received you send	<a=Y
k:refund	;Zf9
k:refund _ after	=Gg?
k:refund _ already	=@aR
k:refund _ amount	X^D<
k:refund _ apply	H=i=
k:refund _ bill	YJX3
k:refund _ by	C<g>
k:refund _ can	<dN>
k:refund _ contract	FJ_@
k:refund _ day	ACcF
k:refund _ from	=<n1
k:refund _ insurance	D?m:
k:refund _ money	7ed"
k:refund _ month	@GYR
k:refund _ new	?Dg@
k:refund _ not	OHg.
k:refund _ owed	;<eD
k:refund _ paid	FJk8
k:refund _ pay	NV_0
k:refund _ permit	M]S:
k:refund _ please	BTa=
k:refund _ premium	BEl4
k:refund _ subscri	[Ia4
k:refund _ we	T/WI
k:refund _ you	:Im:
k:refund after	CAm4
k:refund after you	JFe:
k:refund already	?Gr1
k:refund amount	Xe;=
k:refund amount bill	?eE=
k:refund amount you	YZD>
k:refund apply	J;m1
k:refund apply money	MLa>
k:refund bill	MoA)
k:refund bill amount	HaDB
k:refund bill apply	J@aH
k:refund bill money	9^Y.
k:refund by	1Rk;
k:refund cancel	EBj(
k:refund cancel you	Je<G
k:refund contract	AGm9
k:refund day	MJb;
k:refund debit	-i9T
k:refund from	PDg0
k:refund insurance	XB[;
k:refund leave	<Jg8
k:refund money	'Ox-
k:refund money apply	LGa@
k:refund money from	ABi9
k:refund money pay	<?x+
k:refund money we	:7k?
k:refund money week	aL<J
k:refund money you	J<m4
k:refund new	93v3
k:refund new money	I7m>
k:refund new not	BGaE
k:refund not	/YUE
k:refund not money	B<q/
k:refund not pay	>mC.
k:refund not you	G=<f
k:refund owed	KdA3
k:refund owed money	Me>5
k:refund paid	=J]L
k:refund pay	N0f>
k:refund pay money	BBeE
k:refund pay you	3@p8
k:refund please	H?l5
k:refund please pay	KGe?
k:refund received	=Em1
k:refund received you	AIf:
k:refund send	KHa9
k:refund we	:Ap<
k:refund within	KEi7
k:refund you	RO{"
k:refund you after	=Gg?
k:refund you bill	EVX:
k:refund you by	H=j7
k:refund you insurance	;@m>
k:refund you not	J6i7
k:refund you permit	M]S:
k:refund you premium	FJcA
k:refund you we	a@G6
k:renew	f=8T
k:renew _ bill	]K9^
k:renew _ by	<>bC
k:renew _ cancel	VB?a
k:renew _ debit	UHV?
k:renew _ money	nF2?
k:renew _ not	RCd?
k:renew _ pay	b@V+
k:renew _ permit	?Lg<
k:renew _ subscri	VE]:
k:renew _ tell	XHW@
k:renew _ you	m@<<
k:renew before	>FaR
k:renew bill	<=@f
k:renew by	XGa?
k:renew if	aL@M
k:renew itself	cFR;
k:renew itself money	cMB?
k:renew itself not	9Hf@
k:renew money	n8(N
k:renew money pay	hE:8
k:renew month	HKAa
k:renew not	F>MY
k:renew not pay	PEa6
k:renew notice	@a>H
k:renew pay	UK@V
k:renew please	KMaB
k:renew premium	@BCa
k:renew premium money	DGCa
k:renew we	dHDD
k:renew we money	cMA>
k:renew year	YD8T
k:renew you	F>x)
k:renew you debit	CJd8
k:renew you permit	?Lg<
k:renew you subscri	VE]:
k:renew you tell	EIaC
k:rent	K8YY
k:rent _ already	^^79
k:rent _ before	:Gh?
k:rent _ contract	6DbQ
k:rent _ money	YG7W
k:rent _ owed	HMBa
k:rent _ pay	dG9J
k:rent _ rent	?NaB
k:rent _ we	_GR5
k:rent _ year	iI0D
k:rent _ you	LFf4
k:rent amount	e??A
k:rent before	BJdC
k:rent bill	f5S5
k:rent bill you	AJaB
k:rent cancel	B^;U
k:rent contract	fH7C
k:rent debit	DJg5
k:rent dunning	FNHa
k:rent form	<M^N
k:rent from	TJa:
k:rent goeson	cFCA
k:rent itself	aMBA
k:rent money	C@QX
k:rent money owed	HMBa
k:rent month	[Y8G
k:rent new	8HZT
k:rent not	'=w9
k:rent owed	5@Ob
k:rent pay	TGe0
k:rent received	MI?Z
k:rent send	]K?I
k:rent visit	h=A:
k:rent we	4Dn3
k:rent you	A;O^
k:send _ amount	a:QE
k:send _ before	=CJ[
k:send _ bill	J4ZS
k:send _ by	?DRX
k:send _ can	gBM2
k:send _ dated	d@N3
k:send _ day	;AXN
k:send _ debit	aCBQ
k:send _ form	PKa@
k:send _ from	Z>:Y
k:send _ if	GJaD
k:send _ lateby	<En3
k:send _ money	<dU0
k:send _ month	TE^>
k:send _ new	@e?A
k:send _ pay	K?i=
k:send _ permit	IMc?
k:send _ please	TI_7
k:send _ premium	CKq.
k:send _ received	E@WU
k:send _ send	:7s9
k:send _ tell	D=RW
k:send _ we	N:QQ
k:send _ you	3E[V
k:send after	A>aJ
k:send already	Lg=@
k:send amount	I:e>
k:send apply	e:BA
k:send bill	N[@U
k:send bill you	4[PP
k:send by	;>Ed
k:send by pay	CKd?
k:send cancel	@;k:
k:send dated	bFQ;
k:send debit	kIO+
k:send dunning	a4Z5
k:send ends	TcA)
k:send form	ACk>
k:send goeson	E<bC
k:send if	8?v1
k:send if you	HGd=
k:send instalment	9hF6
k:send lateby	HOc>
k:send month	:EIa
k:send new	Cc;C
k:send not	W:^C
k:send not pay	_U@?
k:send not you	AIcC
k:send owed	U8h6
k:send owed can	_EJ<
k:send pay	J3ZN
k:send pay premium	JMk1
k:send permit	ILa?
k:send please	4Ns,
k:send please bill	?Ej6
k:send please pay	HKk9
k:send received	>AQW
k:send refund	E>o/
k:send we amount	PLV>
k:send we by	HLBb
k:send we from	>NBa
k:send we pay	WHX=
k:send we you	G=Ea
k:send within	E=JZ
k:send year	<Gi>
k:send you apply	KFb@
k:send you bill	K@H[
k:send you can	aJ?F
k:send you money	HHi4
k:send you new	Bb?A
k:send you not	Y;d3
k:send you pay	Q@TN
k:send you please	CMa:
k:starts	-@Qm
k:starts _ bill	9Kq6
k:starts _ instalment	>LdA
k:starts _ money	bKI9
k:starts _ new	MJi8
k:starts _ pay	;Ik>
k:starts _ please	?Ng?
k:starts bill	aJAC
k:starts by	LM>c
k:starts instalment	=Mo4
k:starts money	JMBa
k:starts owed	GGc=
k:starts please	JMb?
k:starts please pay	JMb?
k:starts you	.CgN
k:starts you bill	<Ln6
k:starts you new	CJk9
k:starts you premium	?NaI
k:subscri _ amount	9Am4
k:subscri _ bill	2VPQ
k:subscri _ by	?FZO
k:subscri _ cancel	VA_;
k:subscri _ debit	BHbN
k:subscri _ ends	>?g?
k:subscri _ goeson	Jb>C
k:subscri _ if	fIP7
k:subscri _ lateby	CFo/
k:subscri _ money	s@_#
k:subscri _ must	CKd>
k:subscri _ not	WPa*
k:subscri _ paid	HHaB
k:subscri _ pay	W6a?
k:subscri _ premium	VYH9
k:subscri _ renew	WC]>
k:subscri _ tell	PEc8
k:subscri _ we	_XO/
k:subscri _ you	fJM-
k:subscri bill	o-@=
k:subscri by	NHe=
k:subscri can	=GYU
k:subscri cancel	3Ao8
k:subscri cancel amount	KCb;
k:subscri dated	AJaA
k:subscri debit	M>]H
k:subscri debit not	@KcB
k:subscri debit you	cFA<
k:subscri ends	2KhE
k:subscri goeson we	NG[@
k:subscri if	h<J=
k:subscri instalment	BIb@
k:subscri itself renew	aOAI
k:subscri money	Y>CU
k:subscri money owed	SJ@^
k:subscri month	;IVX
k:subscri not bill	E]4S
k:subscri not debit	LKe<
k:subscri not pay	]8NG
k:subscri not you	>Ig<
k:subscri owed	?AbD
k:subscri paid you	XKT>
k:subscri pay	Z6X?
k:subscri pay by	ILc>
k:subscri pay if	[NY8
k:subscri pay you	bGC@
k:subscri premium	8r41
k:subscri premium not	JYM@
k:subscri renew	X=GN
k:subscri renew money	pG<1
k:subscri renew we	aKO9
k:subscri renew you	?Jf8
k:subscri send	=i;6
k:subscri we	Q;OR
k:subscri you	L[Q=
k:subscri you bill	<FfA
k:subscri you cancel	VA_;
k:subscri you month	]M4a
k:subscri you premium	VYH7
k:tell	GKCd
k:tell _ after	BEJb
k:tell _ already	DI<e
k:tell _ amount	]8PC
k:tell _ by	a@T<
k:tell _ day	FGDa
k:tell _ debit	<Z[D
k:tell _ ends	[?9b
k:tell _ form	IC3j
k:tell _ from	R[;O
k:tell _ instalment	YF?a
k:tell _ itself	BGh7
k:tell _ month	VF:Y
k:tell _ new	<8eK
k:tell _ not	WT<U
k:tell _ owed	=Y^<
k:tell _ paid	dQH.
k:tell _ pay	@kQ5
k:tell _ please	>ERT
k:tell _ premium	CaX<
k:tell _ received	?aCG
k:tell _ refund	I]R@
k:tell _ renew	@Dm4
k:tell _ send	6?[V
k:tell _ tell	@?XS
k:tell _ want	GCbC
k:tell _ we	5FDg
k:tell _ within	KI9f
k:tell after	IG<c
k:tell already	p:6:
k:tell amount you	cOFA
k:tell apply	?QMT
k:tell before	;;^O
k:tell before pay	KLj5
k:tell before you	JJEa
k:tell bill	1OX^
k:tell by	D^,X
k:tell can	D>PY
k:tell cancel	Nb9O
k:tell dated	FKJa
k:tell debit	aU@A
k:tell ends	>JcF
k:tell ends debit	DRb;
k:tell ends pay	?IaE
k:tell from	LHAa
k:tell guarantee	aCBJ
k:tell if	B:Ra
k:tell money	?Yi2
k:tell money you	XW>D
k:tell month before	EGDa
k:tell new	Q;d7
k:tell not	-hKH
k:tell not form	LC9c
k:tell not owed	Gc>?
k:tell not pay	+w@,
k:tell not we	DIaD
k:tell owed	r5D0
k:tell owed not	aAAL
k:tell pay amount	b>:E
k:tell pay not	AeJ7
k:tell price	TF^8
k:tell price you	HKb>
k:tell renew	3Ek:
k:tell rent	dI?=
k:tell send	@FTa
k:tell valid	F@f9
k:tell we pay	^M?L
k:tell we within	LI:i
k:tell we you	=EaH
k:tell within	IB8j
k:tell within day	NM;e
k:tell year	=ORQ
k:tell you	/=Rh
k:tell you after	COKa
k:tell you from	Ga?P
k:tell you new	CL@d
k:tell you not	C?QV
k:tell you pay	MEi2
k:tell you please	<GXM
k:tell you send	6BdK
k:tell you we	>LMZ
k:thanks	[;FT
k:thanks _ amount	?Ag<
k:thanks _ debit	hG<:
k:thanks _ money	5hR8
k:thanks _ owed	nH:-
k:thanks _ pay	cDO<
k:thanks _ we	@FFb
k:thanks before	J>C_
k:thanks money	^GS<
k:thanks pay	>>d>
k:thanks received	oG;0
k:thanks we	@HH^
k:thanks you amount	?Ag<
k:thanks you debit	hG<:
k:thanks you money	6iR7
k:thanks you pay	_FW8
k:thanks you we	@FFb
k:trial	&bFL
k:trial _ cancel	L:j-
k:trial _ month	HDm3
k:trial _ not	Ib@E
k:trial _ pay	>7o0
k:trial _ subscri	Ig:;
k:trial _ you	R=TP
k:trial bill	JbAA
k:trial bill not	JbAA
k:trial ends	HeW1
k:trial ends subscri	Ig:;
k:trial not	@;cM
k:trial not cancel	L:j-
k:trial not you	B?VT
k:trial pay	D>e;
k:unless	>7Of
k:unless _ bill	XDa2
k:unless _ money	aKV<
k:unless _ pay	?GZO
k:unless _ we	II?a
k:unless _ you	CJ@d
k:unless cancel	UE=]
k:unless pay	@LaE
k:unless please	<Ih?
k:unless we you	GL;f
k:unless you	D>^P
k:unless you money	>OdB
k:valid	>^IK
k:valid _ already	CLFc
k:valid _ amount	N8b<
k:valid _ by	JLEa
k:valid _ pay	Im0F
k:valid _ you	5MgA
k:valid bill	Ig8>
k:valid by	197u
k:valid by already	DLFb
k:valid debit	E=aC
k:valid leave	GHa?
k:valid leave pay	Jl1G
k:valid pay	XaB.
k:valid within	ACd:
k:valid you	=TPO
k:visit	7WNY
k:visit _ amount	EK@a
k:visit _ before	IFd;
k:visit _ by	aI@H
k:visit _ cancel	J6aJ
k:visit _ day	F@k6
k:visit _ debit	a<:[
k:visit _ if	H[Q>
k:visit _ not	IWZ9
k:visit _ owed	Ka<R
k:visit _ tell	E?^K
k:visit _ you	=HcG
k:visit amount	B;SY
k:visit bill	ap'0
k:visit by	HF?c
k:visit cancel	D8|%
k:visit cancel day	FAo0
k:visit cancel money	LIbA
k:visit cancel not	MCh7
k:visit day	FDn2
k:visit if	B?Fb
k:visit money	:<_J
k:visit month	?G=e
k:visit not	7dU<
k:visit not cancel	I9^K
k:visit pay	Y@PG
k:visit pay amount	EK@a
k:visit pay you	LOa?
k:visit price	B9e=
k:visit we	;aV@
k:visit we you	@L^P
k:visit you not	J=aJ
k:visit you tell	IFa@
k:want	46Ol
k:want _ amount	MN@_
k:want _ if	G6dG
k:want _ must	HKc@
k:want _ pay	>D[M
k:want _ premium	@Lb?
k:want _ you	I5fC
k:want debit pay	KMa?
k:want if	B5^N
k:want if you	C6aI
k:want must	KFa?
k:want not	TG5b
k:want send	KMc8
k:want send you	KMc8
k:want we	@[ON
k:want we not	La:T
k:want we you	CJcB
k:want you	>7[X
k:want you amount	MN?_
k:we _ after	0@_X
k:we _ apply	[=RH
k:we _ before	8KM^
k:we _ bill	%Nn@
k:we _ by	E=hD
k:we _ can	C8WX
k:we _ cancel	@2Na
k:we _ contract	=>/r
k:we _ day	IG7i
k:we _ debit	<KdF
k:we _ discount	UZ;Q
k:we _ dunning	KJ?a
k:we _ ends	@<^P
k:we _ from	VDa<
k:we _ goeson	GF;d
k:we _ if	aE5W
k:we _ insurance	f:@I
k:we _ itself	H?aG
k:we _ month	e?BI
k:we _ not	H?aO
k:we _ notice	LNAa
k:we _ owed	UV@T
k:we _ paid	FG@b
k:we _ pay	;:~/
k:we _ period	6JaM
k:we _ permit	_L?H
k:we _ premium	E7aJ
k:we _ price	EJAb
k:we _ received	I?ST
k:we _ refund	V6TI
k:we _ rent	ZH>T
k:we _ send	7HcH
k:we _ subscri	[D;[
k:we _ unless	@MZQ
k:we _ want	BD?c
k:we _ year	VZ9M
k:we after	C@XP
k:we already	J=:a
k:we amount by	RN>^
k:we amount from	PI[8
k:we amount money	Ia:H
k:we amount owed	WL>]
k:we amount you	^A?O
k:we before	Ja0]
k:we before you	aDM@
k:we bill	Q^e"
k:we bill money	A>^N
k:we bill not	8ChB
k:we bill owed	a>X<
k:we bill pay	Q@d7
k:we by	CF<n
k:we by day	GM;g
k:we by you	@I[O
k:we can	;CHd
k:we can you	=[KO
k:we cancel	;JI_
k:we cancel you	BAEb
k:we closed	N<;d
k:we contract	>@ZO
k:we cut	>KAe
k:we day from	KNd<
k:we debit	Y6_=
k:we debit money	aOCC
k:we debit send	P:a:
k:we debit we	iJC9
k:we debit you	^?b"
k:we deliver	@AUV
k:we dunning	=XaE
k:we dunning amount	E_@E
k:we ends	QR8V
k:we ends debit	;WCa
k:we ends you	TH@Z
k:we form	Y>CU
k:we from	_?MC
k:we from pay	5Jo8
k:we from you	DKaI
k:we goeson	fAAE
k:we goeson you	eL:D
k:we if	a@Q?
k:we if debit	eGG9
k:we if from	PIa6
k:we insurance	S>ZE
k:we insurance you	=Nf;
k:we itself you	LNg8
k:we lateby	aA=T
k:we leave	=I=g
k:we money	eICF
k:we money before	L@aE
k:we money by	P=SO
k:we money debit	=DcR
k:we money from	]I>K
k:we money month	dLA@
k:we money not	GAl5
k:we money owed	D=ZQ
k:we money pay	@MSR
k:we money permit	bLB@
k:we money you	jD?@
k:we month	^>FL
k:we must	EW=a
k:we must not	Tf8;
k:we must we	?JaF
k:we must you	DK>d
k:we new amount	V@[@
k:we new you	@WEX
k:we not	=ETa
k:we not amount	6]WC
k:we not before	/YUL
k:we not bill	ACj4
k:we not can	H=aM
k:we not cancel	J=WS
k:we not debit	3F[R
k:we not from	4DQX
k:we not goeson	TH>[
k:we not lateby	IaC@
k:we not money	88L_
k:we not owed	aZ5E
k:we not please	?@M[
k:we not received	?BYP
k:we not send	=AYL
k:we not tell	GKBa
k:we not we	<VJR
k:we not year	aF9V
k:we not you	(CaX
k:we owed	d=X;
k:we owed cancel	EFbG
k:we owed money	gBM5
k:we owed not	A4iO
k:we owed you	a7ML
k:we paid	O<a>
k:we pay	N;]H
k:we pay after	FNaE
k:we pay amount	aK:a
k:we pay before	JL>b
k:we pay debit	CHi:
k:we pay from	aLAD
k:we pay month	?NaT
k:we pay subscri	aID?
k:we pay you	JUa;
k:we period	i=4=
k:we permit	?G9f
k:we please not	cD9O
k:we please pay	7J^P
k:we please you	cD7U
k:we premium	IWa1
k:we premium not	IEaB
k:we premium refund	c?;P
k:we premium you	UJQ?
k:we price	e6BC
k:we received by	BFo1
k:we received money	:DbK
k:we received you	V=7d
k:we refund	MDk6
k:we refund amount	cCIA
k:we refund you	LGd=
k:we renew	?EGb
k:we rent	UTY:
k:we send	AkBI
k:we send amount	JKb?
k:we send money	Bh=3
k:we send within	HCj7
k:we send you	EaU>
k:we starts	ILBb
k:we subscri	AE<g
k:we tell	0aWI
k:we tell before	KL_@
k:we tell you	29mD
k:we thanks	5QXO
k:we thanks pay	>>d>
k:we thanks you	GI<a
k:we visit	C?Fd
k:we want	??:i
k:we want you	CB>d
k:we within	=EAj
k:we year	*8hM
k:we year you	<FbI
k:we you after	?MbL
k:we you amount	LO5e
k:we you apply	DBdD
k:we you before	FI;e
k:we you bill	0Sj:
k:we you by	CG?g
k:we you discount	V[G>
k:we you ends	>K_H
k:we you insurance	g=>B
k:we you lateby	E@J_
k:we you money	S6OQ
k:we you new	C@L[
k:we you owed	HaBU
k:we you paid	aOI@
k:we you pay	L>f<
k:we you please	_JX6
k:we you premium	;=M]
k:we you refund	;@k>
k:we you send	@UC[
k:we you subscri	CJ?b
k:we you want	BEAa
k:we you we	^5XE
k:we you year	>=]O
k:week	;<<u
k:week _ debit	HLb=
k:week _ paid	MO_>
k:week before	@DCa
k:week before you	KKb@
k:week by	dJ7E
k:week from	CH<d
k:week month	ZO]<
k:week rent	IMe;
k:week you	MH@_
k:within	@IP]
k:within _ before	aDH<
k:within _ bill	^^-7
k:within _ can	NDh8
k:within _ dated	HKEd
k:within _ debit	KLa<
k:within _ from	JM7i
k:within _ instalment	aNK8
k:within _ month	MM?a
k:within _ not	@]Y@
k:within _ notice	H@aA
k:within _ pay	?GJ_
k:within _ period	Ga?D
k:within _ tell	IFCa
k:within _ we	<b^<
k:within _ you	;KRV
k:within amount	F9]S
k:within apply	eB1I
k:within bill	NM=e
k:within bill dated	NM=d
k:within cancel	Ja@F
k:within dated	NN<e
k:within day	?IaQ
k:within day from	KM?a
k:within day pay	MN9g
k:within day period	Ga?D
k:within day we	HHh8
k:within day you	IFBb
k:within debit	KL^@
k:within guarantee	[h%/
k:within guarantee bill	_W/:
k:within lateby	CU?^
k:within lateby month	MM?a
k:within month	?@Ee
k:within month after	LK8g
k:within month not	EMb<
k:within month you	HFaC
k:within not	>]PB
k:within owed	Hd=>
k:within received	JJd:
k:within received you	JJe9
k:within tell	MI?b
k:within we	X7m.
k:within week	BBFa
k:within week by	INCb
k:within year	JL<d
k:within you	F6aM
k:within you instalment	aNK8
k:within you not	DDaD
k:year	G?Gf
k:year _ already	DGAb
k:year _ amount	WG[;
k:year _ apply	LdB;
k:year _ by	bCIC
k:year _ debit	mHK0
k:year _ from	fLB8
k:year _ if	XJ@S
k:year _ instalment	FHl4
k:year _ itself	@LEa
k:year _ lateby	KK@a
k:year _ money	SB8^
k:year _ must	KOd=
k:year _ new	TA_@
k:year _ not	9_>]
k:year _ pay	9:aM
k:year _ please	<SPO
k:year _ renew	4HQb
k:year _ send	U)MY
k:year _ we	F=Ee
k:year after	BF.p
k:year already	:Eg=
k:year amount	R3RQ
k:year amount money	AGDd
k:year before	CC:j
k:year bill	MdQ6
k:year by	=@eA
k:year can	@FaD
k:year debit	TAg8
k:year debit money	:MBi
k:year debit you	aJZ;
k:year dunning	3:t,
k:year ends	3b3P
k:year from	M?]I
k:year from you	5>eL
k:year guarantee	=91r
k:year if renew	BMEc
k:year insurance	aC=O
k:year itself	9>WV
k:year month	8FLa
k:year new	AAdC
k:year not	2UTN
k:year paid	hB9>
k:year pay	E<OY
k:year please	<]R;
k:year premium	V8PJ
k:year premium money	HL@a
k:year price	U@5Y
k:year rent	ZG-b
k:year unless	IL;d
k:year we paid	aJa3
k:year we you	>HXS
k:year you not	<bS=
k:year you owed	DKc>
k:year you send	Z>[6
k:you _ after	>8kB
k:you _ already	aEL:
k:you _ amount	X@SJ
k:you _ apply	XKP?
k:you _ bill	LUa5
k:you _ can	L?QV
k:you _ cancel	AKbG
k:you _ confirm	G6n8
k:you _ cut	@=fK
k:you _ dated	JY=V
k:you _ debit	U?[F
k:you _ deliver	CEaC
k:you _ dunning	5AgG
k:you _ free	>LbE
k:you _ from	JHdB
k:you _ goeson	P8M[
k:you _ guarantee	SA=^
k:you _ instalment	L=^K
k:you _ insurance	[<@W
k:you _ itself	SB[@
k:you _ lateby	G?YR
k:you _ leave	>C]R
k:you _ new	5[aF
k:you _ not	ZOQ;
k:you _ notice	E[9a
k:you _ paid	dGHE
k:you _ pay	EGdB
k:you _ permit	g@=G
k:you _ please	LRa9
k:you _ premium	P3f@
k:you _ refund	M@fB
k:you _ rent	a@Z9
k:you _ send	ILa=
k:you _ starts	BDgJ
k:you _ subscri	a>f.
k:you _ tell	bON?
k:you _ unless	3B_W
k:you _ visit	YO@O
k:you _ we	aSL;
k:you _ you	ZCa=
k:you after	R>h:
k:you after pay	dEN+
k:you after send	HCc=
k:you after tell	EEaC
k:you after you	=GL[
k:you already	W3XJ
k:you already debit	@Mb@
k:you already ends	aO@J
k:you already month	]N9W
k:you already not	/=v6
k:you already paid	e;W7
k:you already pay	OGa?
k:you already we	bN=O
k:you already you	H:o2
k:you amount	_H[5
k:you amount already	VUS0
k:you amount bill	cO6R
k:you amount debit	?N]K
k:you amount lateby	DJbD
k:you amount money	e:4Q
k:you amount not	<aSF
k:you amount owed	VCb;
k:you amount we	3:}"
k:you amount within	NN@a
k:you amount you	?[QP
k:you apply	5PaL
k:you apply amount	IbE?
k:you apply money	M?]U
k:you apply not	D9aF
k:you apply pay	DY=Z
k:you apply premium	NIf;
k:you apply you	@G]K
k:you before ends	OOf:
k:you before if	VL@X
k:you before insurance	eI@9
k:you before money	XJa=
k:you before pay	<A]L
k:you before we	Z[-N
k:you before year	TCe1
k:you before you	U1G[
k:you bill	SPa;
k:you bill apply	BJaG
k:you bill by	DLaC
k:you bill cancel	DiJ&
k:you bill day	I@f<
k:you bill ends	[UK6
k:you bill goeson	EEbA
k:you bill if	ZD:Z
k:you bill lateby	KDj8
k:you bill money	]72h
k:you bill not	ZMM@
k:you bill owed	OEg9
k:you bill paid	VEY7
k:you bill pay	M/dC
k:you bill refund	@Fo3
k:you bill we	3aS@
k:you bill year	<AWP
k:you bill you	J>s-
k:you by	7NXP
k:you by amount	EIBa
k:you by ends	CM:j
k:you by pay	DH9h
k:you by we	Ff[2
k:you by you	JJAa
k:you can	>JaP
k:you can bill	?SIX
k:you can not	@=Be
k:you can pay	5<gG
k:you can please	aHX?
k:you can premium	@C^G
k:you can send	IIj5
k:you can subscri	GKe<
k:you can visit	]FQ<
k:you can you	:SKX
k:you cancel	9aXC
k:you cancel after	F6l8
k:you cancel before	Xe<:
k:you cancel by	EDi5
k:you cancel we	J?IX
k:you cancel within	Ga?D
k:you cancel you	>U^?
k:you closed	5WYK
k:you closed you	EC>b
k:you contract	-MXa
k:you contract cancel	E:j@
k:you contract ends	FZ?W
k:you contract not	OJd=
k:you contract renew	DGAa
k:you contract you	@aT8
k:you cut	P0SS
k:you cut you	T:QL
k:you dated	>BTZ
k:you dated bill	LMa@
k:you dated cut	INc?
k:you dated ends	aML?
k:you dated you	<D?i
k:you day	XQ=U
k:you day cancel	MJf9
k:you day you	@FcA
k:you debit	VBe5
k:you debit already	[AN4
k:you debit amount	KHb8
k:you debit bill	<Jh:
k:you debit can	DIk6
k:you debit cancel	GVY;
k:you debit day	iK;>
k:you debit form	aML7
k:you debit from	<Li8
k:you debit itself	EBg)
k:you debit money	aAR4
k:you debit not	M:^D
k:you debit pay	@KH]
k:you debit permit	eJ6D
k:you debit please	FJb@
k:you debit premium	AMbE
k:you debit starts	BMdC
k:you debit tell	]6?T
k:you debit we	[=LJ
k:you debit you	ZCY9
k:you deliver pay	ILb=
k:you discount you	YTJ7
k:you dunning	Y4MP
k:you dunning free	EDa?
k:you ends if	GKBa
k:you ends pay	EMaE
k:you ends please	BIf<
k:you ends you	;FdJ
k:you form money	;MaF
k:you form you	CKf=
k:you free trial	NKc=
k:you from day	]H;X
k:you from you	cCIF
k:you goeson	36]_
k:you goeson not	HHb@
k:you goeson owed	@HYP
k:you goeson you	;Jj@
k:you guarantee	b:LE
k:you guarantee cancel	LIb>
k:you guarantee money	]MX6
k:you guarantee you	gB;9
k:you if bill	?Ee;
k:you if debit	dJQ4
k:you if not	9VPT
k:you if pay	>CK[
k:you if you	a;DM
k:you instalment	h<a,
k:you instalment amount	BEd9
k:you instalment debit	]MK>
k:you instalment money	K?^C
k:you instalment not	e<H:
k:you instalment you	]E?Q
k:you insurance already	ZE6a
k:you insurance bill	Y5a.
k:you insurance cancel	<K_I
k:you insurance dunning	@JaI
k:you insurance from	?cDA
k:you insurance if	9IGc
k:you insurance instalment	aMGA
k:you insurance money	6KTZ
k:you insurance not	T@i%
k:you insurance pay	a=K@
k:you insurance renew	?JAf
k:you insurance tell	HN>c
k:you insurance we	gEB<
k:you insurance you	W=KR
k:you itself	R<KT
k:you itself bill	>HdA
k:you itself debit	HMb;
k:you itself pay	PM_=
k:you lateby	?>Ua
k:you lateby bill	?Fh9
k:you lateby by	FO@a
k:you lateby if	MNa@
k:you lateby pay	[H=U
k:you money	@bTD
k:you money by	GL<f
k:you money debit	bI?K
k:you money ends	CKCa
k:you money from	FFc>
k:you money month	TaP>
k:you money not	6aNE
k:you money owed	9GM[
k:you money pay	3ap#
k:you money please	Eaa5
k:you money price	IJ@a
k:you money refund	UFX=
k:you money we	a?SB
k:you money year	[K9V
k:you money you	GDj<
k:you month	VB?Z
k:you month after	CLaB
k:you month itself	^MZ,
k:you month money	6GaU
k:you month not	aF6W
k:you month we	Ha<N
k:you must	C<aS
k:you must amount	EMc?
k:you must money	=?bD
k:you must not	eT7?
k:you must pay	86aO
k:you must tell	HLaB
k:you must we	?GH]
k:you new amount	:FcF
k:you new bill	-Wk;
k:you new debit	iB@4
k:you new from	QGd7
k:you new instalment	TC?V
k:you new money	bMJ@
k:you new month	6IKc
k:you new owed	aAU<
k:you new refund	fB?;
k:you new visit	;BCf
k:you new we	;F<f
k:you new year	QE;_
k:you not apply	_K?B
k:you not before	XV6[
k:you not bill	DfH.
k:you not can	=BGa
k:you not cancel	Q;dB
k:you not cut	E=u*
k:you not debit	+0wC
k:you not from	?KcD
k:you not goeson	HD<d
k:you not if	?WX;
k:you not instalment	GHaA
k:you not insurance	A@I^
k:you not must	ReH@
k:you not new	HA@d
k:you not paid	1XKY
k:you not pay	2aUG
k:you not permit	IKc;
k:you not please	HGi9
k:you not premium	?CdB
k:you not refund	A<k8
k:you not renew	?O]G
k:you not subscri	PN_@
k:you not tell	:@ZS
k:you not visit	[aG=
k:you not we	H8^N
k:you not year	LEa>
k:you offer	V8NO
k:you owed cancel	A9aR
k:you owed from	OO]?
k:you owed if	aH=W
k:you owed money	PA@a
k:you owed not	9n>@
k:you owed pay	]L8a
k:you owed please	^HN9
k:you owed refund	GLh7
k:you owed starts	FNg<
k:you owed we	:JX]
k:you paid	VDa7
k:you paid by	cKBA
k:you paid subscri	aHU>
k:you paid we	FJb=
k:you paid you	EXX=
k:you pay already	eG4L
k:you pay amount	0IPa
k:you pay before	5AbK
k:you pay bill	[=NF
k:you pay by	aGKB
k:you pay can	_K@F
k:you pay from	aL;T
k:you pay instalment	?MVQ
k:you pay itself	jL9?
k:you pay lateby	<K?g
k:you pay month	aLL:
k:you pay not	]>KJ
k:you pay permit	fJC9
k:you pay please	;<^N
k:you pay premium	Z=<W
k:you pay received	k=E1
k:you pay send	;cL:
k:you pay tell	Z3a@
k:you pay we	d<HJ
k:you pay within	FHaE
k:you pay year	WL_<
k:you pay you	S;e;
k:you period	K:@g
k:you period not	cDC8
k:you permit	eBHB
k:you permit from	=HcJ
k:you permit not	?I_H
k:you please amount	B;aM
k:you please before	HEh:
k:you please money	GLaA
k:you please not	Ob5J
k:you please pay	4?ZT
k:you please send	D<VV
k:you please year	EKg:
k:you please you	TaH<
k:you premium	XNX8
k:you premium bill	fE<=
k:you premium debit	YDV3
k:you premium from	RDX6
k:you premium if	UG_0
k:you premium money	G:K_
k:you premium owed	DB>f
k:you premium pay	WN[<
k:you premium period	ZD:R
k:you premium year	VhE/
k:you premium you	e=FB
k:you price	*UWQ
k:you price money	HL@a
k:you price year	EIh6
k:you received	]a<@
k:you received bill	f<=?
k:you received from	F@^L
k:you received new	Ci7C
k:you received pay	GAm/
k:you received refund	L^O=
k:you received tell	lA09
k:you received we	af41
k:you refund	TGf/
k:you refund already	BNaD
k:you refund amount	_@P=
k:you refund bill	9DXU
k:you refund by	:Wa>
k:you refund debit	[JR8
k:you refund money	EdGA
k:you refund not	LOc0
k:you refund pay	g9E5
k:you refund received	BGd;
k:you refund you	L7q0
k:you renew	g;3O
k:you rent	[<@X
k:you rent before	KNb>
k:you rent goeson	XMR>
k:you rent money	PK<b
k:you rent owed	BKbA
k:you send	FFdD
k:you send bill	RaI3
k:you send debit	aLO?
k:you send not	[Ea<
k:you send owed	==K[
k:you send pay	>=r-
k:you send please	@Y^/
k:you send you	X7MS
k:you starts	[H>V
k:you subscri by	GNaA
k:you subscri cancel	EH9g
k:you subscri itself	aOAI
k:you subscri not	CBAb
k:you subscri pay	MEa8
k:you subscri renew	P@RN
k:you subscri year	2]TG
k:you subscri you	QAa4
k:you tell already	VGT=
k:you tell before	BGc?
k:you tell debit	<]]=
k:you tell if	KK@^
k:you tell money	=;f@
k:you tell month	_JF@
k:you tell new	AHaB
k:you tell not	8FaH
k:you tell please	HWS?
k:you tell premium	YFX@
k:you tell price	FFe;
k:you tell year	EEBc
k:you tell you	]51h
k:you thanks	9B=h
k:you trial	?<WW
k:you valid	:3bV
k:you visit pay	@IEa
k:you visit you	T@GV
k:you want	6?Bi
k:you want we	EMe;
k:you we amount	a@HD
k:you we before	>e?8
k:you we bill	=aPG
k:you we by	GJBa
k:you we closed	XF?Y
k:you we debit	E?UX
k:you we money	U<_<
k:you we month	aMHB
k:you we new	6W[Q
k:you we not	k=>F
k:you we pay	gC9N
k:you we please	;GRW
k:you we tell	5aVA
k:you we year	;EQW
k:you week	DE?c
k:you within day	BWc;
k:you within we	^>ME
k:you year	OK@Y
k:you year new	HJe:
k:you year not	2T_>
k:you year owed	XLX<
k:you year premium	aBJ=
k:you year you	5AaO
kaart	.m7T
kachel	D]>I
kale	DHAa
kale huur	DHAa
kaltmiete	<A<h
kam	66jC
kam nach	GFf:
kamer	N7WO
kan	2<Ob
kan _ aan	=IG^
kan _ de	A;eE
kan _ maximaal	CNaH
kan _ mijn	=EYM
kan binnen	ML>a
kan in maximaal	CNaH
kan je	H;m-
kan ook	8DBd
kan tot	WFb:
kan tot #	LIa@
kan u	LE>b
kan via	7CUR
kan via mijn	=EYM
kann	6AWW
kann _ angeordnet	KJ?a
kann die	GL^?
kann erzwingungshaft	KJ?a
kann erzwingungshaft angeordnet	KJ?a
kann nur	MNd<
kanton	<=j7
kantoor	F;M_
karen	DABa
karim	>=Bg
karte	Z]F>
karte _ #	Yh-.
karte bezahlt	dM?>
kartenkonto	A[R>
kas	_?HA
kasse	TkT&
kassenwart	8:Za
kassenzeichen	1M<m
kassenzeichen #	9=Cm
kassier	X@GS
kassiert	{4,*
kater	:::l
kaufbetrag	F@?c
kaufbetrag #	F@?c
kaufbetrag # ¤	F@?c
kaufbetrag _ ¤	F@?c
kaufprei	C<@c
kaufprei #	F@Aa
kaufprei # ¤	F@Aa
kaufprei _ ¤	F@Aa
kaution	b,^-
kaution _ #	GLAa
kaution einbehalten	aF>C
kaution verrechnet	l;F0
kaution wird	6C_M
kd	<6An
keep _ for	I[>W
keep _ invoice	X<S?
keep _ part	E@c@
keep _ portion	D8f?
keep _ your	C^X2
keep for your	C^X2
keep it	EZ^>
keep it for	J]?U
keep this	C;[T
keep this invoice	X<S?
keep this part	E@c@
keep this portion	D8f?
keep your	BK=e
keer	R<RQ
keer af	cE??
kehrung	><?g
kein	1QOW
kein _ lastschriftmandat	LLf7
kein _ mandat	3<Oa
kein bankeinzug	2Hi:
kein sepa	4=TX
kein sepa lastschriftmandat	LLf7
kein sepa mandat	3<Oa
keine	M[W*
keine _ erforderlich	Ya9?
keine _ mehr	<_T?
keine _ wirkung	?=[M
keine abbuchung	IGd?
keine aufschiebende	?=[M
keine aufschiebende wirkung	?=[M
keine forderung	LiE4
keine gültige	?=f4
keine kosten	_Y9=
keine nachzahlung	r=./
keine rechnung	>|'1
keine zahlung	9j;B
keine zahlung erforderlich	:f@D
keine zahlungsaufforderung	:p02
keinen	68_S
keinen _ mehr	=G_M
keinen termin	GLf:
keinen termin mehr	GLf:
keinen zahlungseingang	D@]K
keller	==Eb
kenmerk	_?:I
kenmerk _ #	aB=D
kenntni	i>;?
kennzeichen	35No
kenteken	;>hF
kept	eB7G
kept _ from	gH;;
kept back	gH;;
kept back from	gH;;
ker	CEBb
ker voaz	CEBb
kestrel	ABAc
kevin	?<Di
key	=@Cf
keys	BDHb
kg	27<s
ki	CEKa
kilometer	DGFc
kilometer :	DGFc
kilometer : #	DGFc
kilometer _ #	DGFc
kilométrage	AF>d
kind	Km%7
kind :	;9@j
kinderopvang	A?Ae
kindly _ by	>DbF
kindly _ the	^E;P
kindly _ to	I_H@
kindly disregard	_V>=
kindly pay	ILBa
kindly settle	?DVX
kirchensteuer	aAH5
kit	]85T
kita	V6OT
kita gebühr	UC[:
kitchen	9?<o
kittiwake	=IKg
kl	;BEl
klaar	E5_L
klant	%7dW
klanten	:AdF
klanten met	=FaN
klantnr	?@Id
klantnummer	6>Fl
klarna	<<x&
klasse	<:Cj
klavier	?@Gg
klavier _ #	FEIa
klein	99>m
kleine	B?Dc
kliko	WL^9
klm	9HBg
klm #	9HBg
klus	Cq:3
km	;?;w
km #	FGJa
km _ #	CBEg
km h	HICb
knippen	d58E
knock	a<;R
know	J>2g
koffie	>AEd
komen	9X6a
komen _ vervallen	?aH:
komen te	?aH:
komen te vervallen	?aH:
kommt	WL7[
komt	%R^K
komt _ #	<<<g
komt _ de	9<eE
komt _ vervallen	IaF<
komt _ ¤	JMAa
komt er	IK?a
komt er ¤	JMAa
komt in	AAc>
komt in de	AAc>
komt nog	Ea^1
komt te	IaF<
komt te vervallen	IaF<
komt voor	8JfC
kon	;>ZU
kon niet	;@g>
konden	5EaQ
konden _ #	AMaH
konden ¤	AMaH
konden ¤ #	AMaH
konijn	>;Bh
konnte	9;k=
konnte _ belastet	BIaA
konnte nicht	;>aH
konnte nicht belastet	BIaA
konnten	;AiC
konnten wir	@EaN
konten	aGD;
konto	h6FH
konto #	g>C;
konto _ #	L>;[
konto _ an	<L=d
konto _ bitte	aEFE
konto _ der	iMA@
konto _ eltern	fJ@=
konto _ gedeckt	;KdD
konto _ sie	ULW>
konto ab	WCX=
konto abbuchen	9H^X
konto abgebucht	iI<9
konto am	GI8a
konto am #	GI8a
konto at	lID2
konto at #	lID2
konto bei	iMA@
konto bei der	iMA@
konto de	fIK1
konto de #	fIK1
konto der	UH_9
konto erloschen	;@m/
konto nicht	;FF_
konto wird	eMG;
konto zahlbar	<L=d
konto zahlbar an	<L=d
kontoauszug	=DaR
kontoführungsentgelt	aKEB
kontoführungsentgelt #	aKEB
kontoinhaber	FHo2
koos	B@l0
kopie	FiZ-
kopie _ de	F<c?
kopie _ deze	GHb@
kopie _ een	HAi5
kopie _ eigen	Id;D
kopie _ ihre	@Z@W
kopie _ noch	HAg7
kopie _ uw	:oF0
kopie des	F?aE
kopie für	8M5f
kopie für ihre	@Z@W
kopie van	7"zC
kopie van de	F<e:
kopie van deze	GHb@
kopie van een	HAi5
kopie voor	;v*8
kopie voor eigen	Id;D
kopie voor uw	=p1<
kopiefactuur	A?w%
kopiefactuur nog	GCl0
kopiefactuur origineel	IHa>
kopiergeld	?BDc
korrekturrechnung	;)u2
korrigierte	6Fk/
korrigierte fassung	8Ke0
korrigierte rechnung	E?dB
kort	"Up7
kort #	>lD3
kort # %	>lD3
kort _ %	>lD3
kort _ maand	AMbF
kort per	AMbF
kort per maand	AMbF
kost	/1dF
kosteloo	2nT%
kosteloo annuleren	LBg:
kosten #	=AaJ
kosten _ de	d6N4
kosten _ die	]?6V
kosten _ het	9<Ha
kosten _ ihre	cFD9
kosten _ incasso	@Jc?
kosten _ reken	_W9?
kosten _ verfahren	X?Z4
kosten _ voor	6>n3
kosten _ ¤	CI<d
kosten daarvan	?;9f
kosten der	HFa;
kosten des	Z?Y4
kosten des verfahren	X?Z4
kosten mislukte	@Jc?
kosten mislukte incasso	@Jc?
kosten te	KI@_
kosten trägt	IBa4
kosten van	65XY
kosten van het	9<Ha
kosten voor	l;C0
kosten voor de	[CS<
kosten zijn	DaU2
kosten übernimmt	g>?8
kosten übernimmt ihre	cFD9
kostenberechnung	>c5E
kostengutsprache	LA]>
kostenlo	?_Q7
kostenlo an	GIa?
kostennote	T6KS
kostenrechnung	72;k
kostenstelle	206q
kostenträger	q05/
kostenträger :	q05/
kostenvoranschlag	7Vh%
kostenvoranschlag _ rechnung	Ic<E
kostenvoranschlag keine	Ic<E
kostenvoranschlag keine rechnung	Ic<E
kostenübernahme	I9g/
kostenübernahme durch	3BiB
kostet	<>7k
kowalchuk	A:Bf
kr	M:4a
kr #	[A5M
kr # #	>EGd
kr _ #	6EGi
kr by	?LN]
kr by #	?LN]
kraftfahrzeugsteuer	S>[C
krankenhau	@EXP
krankenkasse	N(VW
krankenkasse _ für	cA<I
krankenkasse _ übernommen	3Dp-
krankenkasse ein	@EYO
krankenkasse erstattet	GDbA
krankenkasse nicht	8AL]
krankenkasse nicht übernommen	@Fh0
krankenversicherung	A<QY
kredietkaart	g*f1
kredietkaart #	G0j9
kredit	GBbG
kreditinstitut	;:t+
kreditkarte	d2b*
kreditkarte #	g>Y6
kreditkarte _ #	gDL8
kreditkarte _ am	QB[8
kreditkarte _ belastet	aIBA
kreditkarte _ paypal	@Jg8
kreditkarte abgelehnt	8DfB
kreditkarte belastet	dG7F
kreditkarte oder	@Jg8
kreditkarte oder paypal	@Jg8
kreditkarte xxxx	_ER=
kreditkarte xxxx #	_ER=
krijg _ #	DKaE
krijg ¤	DKaE
krijg ¤ #	DKaE
krijgen	IaBF
krijgt	_LT7
krijgt _ geen	_?T4
krijgt _ kwijtscheld	C^L9
krijgt _ nieuwe	B]?P
krijgt _ terug	=BaM
krijgt _ zelf	9Mj@
krijgt deze	aEBF
krijgt dit	a<DI
krijgt een	=WWF
krijgt een nieuwe	B]?P
krijgt geen	C;aN
krijgt u	E=l9
krijgt u geld	MOc<
krijgt u terug	=BaM
krijgt u zelf	9Mj@
kroon	M==_
ksh	.58x
ksh #	7@Dp
ksh # :	>OPc
ksh _ #	EJHa
ksh _ :	>OPc
kulanz	*oU"
kulanz _ berechnung	Ic?9
kulanz _ wir	ATU@
kulanz erlassen	Jb;D
kulanz ohne	Ic?9
kulanz ohne berechnung	Ic?9
kunde	>=Xa
kunden	&:nI
kunden _ bankeinzug	=Dh8
kundenkonto	IC@b
kundennummer	;=?h
kundennummer #	:EIj
kundenportal	6Mo/
kunnen	69VX
kunt	;bQE
kunt _ binnen	OLc>
kunt _ deze	IAg?
kunt _ weggooien	BaN1
kunt deze	AaS4
kunt u binnen	OLc>
kunt u deze	IAg?
kunt u weggooien	GSY8
kunt uw	KAaB
kurs	R7NY
kurs _ dein	UGR;
kurs zahlt	UGR;
kurs zahlt dein	UGR;
kursbeginn	D@[P
kursgebühr	HKd4
kurtaxe	DEIb
kv	B:=h
kva	E<Dd
kvg	C=Ca
kvk	74<r
kvk #	@DJf
kw	>C?g
kwam _ laat	DJc@
kwam te	DJc@
kwam te laat	DJc@
kwartaal	4CaY
kwh	6>As
kwh :	GJBe
kwh : #	GJBe
kwh _ #	GJBe
kwh teruggeleverd	EIc?
kwh used	KH:a
kwijt	1p=5
kwijtgescholden	*~Y"
kwijtscheld	"]q)
kwijtscheld _ afgewezen	I>cB
kwijtscheld _ de	C^K<
kwijtscheld _ u	KU=_
kwijtscheld afgewezen	@.p3
kwijtscheld is	FQ^5
kwijtscheld is afgewezen	I>cB
kwijtscheld u	CR]?
kwijtscheld van	C^K<
kwijtscheld van de	C^K<
kwijtscheld verleend	+{52
kwitantie	DFd:
kx	DEHd
kx #	DEHd
käufer	XDY:
können	<LaE
können _ der	JFe;
können _ leider	N8j9
können _ steuerlich	J=MY
können sie	=^EO
können sie steuerlich	J=MY
können wir	G.jE
können wir leider	N8j9
küche	>@Ee
kümmern	YIT<
kündigen	=6Ff
kündigen _ den	FB>c
kündigen wir	CA8i
kündigung	Q59i
kündigung _ wir	@BTT
kündigung haben	@CYP
kündigung haben wir	@CYP
künftig	=Gm0
künftig bequem	@Kc;
künftige	KL[:
kč	8EKl
l	8V6_
l #	.aDL
l # #	6_3I
l # täglich	JCIa
l _ #	3^3J
l _ täglich	JCIa
l'abbonamento	X:QK
l'abbonamento _ è	<EUU
l'abbonamento si è	<EUU
l'abonnement	aEDE
l'acconto	'8bU
l'acompte	;FbB
l'acompte versé	;Fh;
l'action	CDp2
l'addebito	L>s'
l'addebito _ #	ANfC
l'addebito _ conto	CAo:
l'addebito _ insoluto	aGK@
l'addebito _ non	:LgA
l'addebito _ suo	4Gn<
l'addebito _ ¤	XFW<
l'addebito automatico	6Lk;
l'addebito del	BLbC
l'addebito del #	GNaC
l'addebito della	=KbF
l'addebito di ¤	XFW<
l'addebito diretto	6Fq0
l'addebito in	GBl:
l'addebito in conto	GAk;
l'addebito non	dK>@
l'addebito sul	3Ep8
l'addebito sul suo	7Gl<
l'addebito tornato	aGK@
l'addebito tornato insoluto	aGK@
l'addizionale	QI^?
l'administration	H[[9
l'agence	Y>TE
l'agrafer	HKAc
l'aide	R:b9
l'altra	7@l7
l'altra metà	@Ib=
l'amende minorée	HHq-
l'amministratore	L<8a
l'an	]>;V
l'anno	bJS<
l'annulation	DYV@
l'annulation _ votre	DYV@
l'annulation de	DYV@
l'annulation de votre	DYV@
l'année	8EcI
l'apl	U?XB
l'apl versée	U?XB
l'app	8E[T
l'app io	;LaK
l'apparecchio	TCY5
l'apparecchio _ giulia	TCY5
l'apparecchio di	TCY5
l'apparecchio di giulia	TCY5
l'arrivée	TDX=
l'article	@FNU
l'assemblea	CEEa
l'assemblée	BABb
l'assicurazione	J8aF
l'assicurazione _ rimborsa	6GW[
l'association	F_?D
l'assurance	M;UP
l'assurance maladie	MGe(
l'assureur	O@FT
l'assuré	3Dn:
l'attente	@MYQ
l'attestation	<ChC
l'auto	eL=<
l'autorizzazione	]JH?
l'autre	@KaD
l'autre _ est	@KaD
l'autre moitié	@KaD
l'autre moitié est	@KaD
l'avance :	MJf9
l'avance _ facturée	JFb?
l'avance est facturée	JFb?
l'avis	>OG[
l'avis :	AKHd
l'avis : #	AKHd
l'avis _ #	AKHd
l'avoir	;eH;
l'avoir _ #	BcC=
l'avviso	>YMM
l'azienda	cX@.
l'eau	5Y=a
l'employeur	p4:/
l'entrée	]F@S
l'envoi	=IFe
l'esecuzione	<DUW
l'esenzione	@gM/
l'esenzione _ ticket	EXY6
l'esercizio	DD>a
l'expert	XC^:
l'ha	_G=S
l'hiver	;HBd
l'hôpital	aEL>
l'importo	WP^'
l'importo _ già	OCY=
l'importo _ stato	cB=H
l'importo _ ¤	aJ@F
l'importo della	Z>[?
l'importo di	eI<D
l'importo di ¤	aJ@F
l'importo non	8Di?
l'importo sarà	Z?RB
l'importo è	a=J<
l'importo è già	OCY=
l'importo è stato	cB=H
l'imposta	UAb7
l'imposta è	BBf8
l'indemnité	@[W9
l'indemnité forfaitaire	@[W9
l'infraction	9:J]
l'inps	aD@O
l'intera	X??a
l'intero	h?H9
l'intero _ è	BFa@
l'intero debito	BFa@
l'intero debito è	BFa@
l'intero importo	eFBE
l'intégralité	d@6P
l'intégralité _ cette	gB<9
l'intégralité de	gB<9
l'intégralité de cette	gB<9
l'ordre	2BOa
l'ordre _ la	FN?a
l'ordre _ trésor	5DTS
l'ordre de	>FMY
l'ordre de la	FN?a
l'ordre du	4CRW
l'ordre du trésor	5DTS
l'original	@Ad>
l'originale	;6o2
l'originale _ stato	<8l5
l'originale è	<8l5
l'originale è stato	<8l5
l'ultima	^X<@
l'université	YDS;
l'urssaf	YDT=
l'utilizzo	PKX>
l'utilizzo _ buono	PKX>
l'utilizzo del	PKX>
l'utilizzo del buono	PKX>
l'échéance	nI4C
l'échéance :	IG=a
l'échéance _ somme	XKX>
l'échéance la	XKX>
l'échéance la somme	XKX>
l'électricité	7<<k
l'élève	Z<LR
l'énergie	CDBb
l'établissement	<<m4
l'état	_=<M
l'étude	N8L]
la #	3Bj8
la # #	83l;
la _ #	/j^5
la _ ;	HFf1
la _ ?	1CQ]
la _ a	+VTZ
la _ abona	Z6^-
la _ adverse	]=PE
la _ al	a7GM
la _ alla	YGN=
la _ ante	FGBa
la _ anterior	46p>
la _ antigua	<LeE
la _ anual	VHa6
la _ arrive	@i>7
la _ asociada	aMAH
la _ assicurazione	a?7S
la _ associativa	cH@B
la _ así	CGbE
la _ au	;S^@
la _ banca	mAA3
la _ bancaria	=Co5
la _ c'est	@EXO
la _ carta	>DPZ
la _ casa	aLG@
la _ che	cCJ;
la _ ci	<=@i
la _ come	[F=Q
la _ completa	[JS9
la _ con	Y[?K
la _ condominiale	aM;J
la _ cubre	3>dO
la _ cuota	FIbE
la _ da	B5^V
la _ dalla	_AU;
la _ dans	IK>b
la _ dell'idraulico	>Dh6
la _ della	?=Fd
la _ delle	=;bJ
la _ des	DPCb
la _ devient	C:RY
la _ di	XQ?Q
la _ directamente	eI:A
la _ directiva	<U]5
la _ domiciliada	FKbB
la _ e	0@dP
la _ el	u?F-
la _ en	7Qn9
la _ energia	GDAa
la _ es	B@cQ
la _ este	aQD:
la _ et	[9@R
la _ factura	;LeI
la _ fattura	>^RA
la _ grati	IFj7
la _ guardada	SBU?
la _ il	a8ED
la _ in	VD^1
la _ junta	>EEe
la _ jurídica	EDa?
la _ la	]-QK
la _ le	F@fD
la _ lo	cC7O
la _ límite	JMc<
la _ malati	eC8P
la _ mitad	>Ff:
la _ n	;iL7
la _ n'a	IJa?
la _ n'est	5@hL
la _ ne	A=VV
la _ no	EAw"
la _ non	"VbE
la _ o	DJ9e
la _ paga	ZDQ=
la _ pagada	2GlB
la _ para	89WZ
la _ parte	<GYT
la _ pas	EL=_
la _ pendiente	3a_-
la _ per	9])e
la _ periódica	:>k;
la _ por	_];B
la _ pour	<U;c
la _ prend	hC9F
la _ précédente	E9m=
la _ présentée	dHA=
la _ puede	JG=c
la _ pure	Db?=
la _ pública	Z^:>
la _ qr	9B^L
la _ que	e79S
la _ qui	VA8]
la _ rata	O?[H
la _ regalo	RC^)
la _ resta	07aR
la _ restant	KCd=
la _ reste	A>n2
la _ richiesta	=a>O
la _ risulta	b;H:
la _ sans	l81D
la _ sarà	N?XN
la _ scuola	VKS8
la _ se	d>=T
la _ será	DGf;
la _ si	DH=e
la _ sigue	8Cp0
la _ siguiente	=>WS
la _ sin	D=p2
la _ sociale	aAV<
la _ solde	_A>N
la _ structurée	FKd;
la _ su	^B7X
la _ sur	LH^@
la _ te	DIa@
la _ unica	@KZN
la _ uniquement	H_F?
la _ usted	9JdH
la _ va	S7TQ
la _ vence	BEaP
la _ verrà	W;[5
la _ versée	VDa5
la _ viene	mE1F
la _ votre	QGo)
la _ vous	@TXJ
la _ y	BZ<_
la _ ya	5@m@
la _ è	W_G4
la _ íntegra	fH;;
la abuela	PE?X
la administración	cI<I
la anterior	F7t-
la anulación	GEbB
la anulación de	GEbB
la app	HI>a
la art	XB[/
la aseguradora	[A/Y
la aseguradora el	jHI7
la asistencia	<Xa6
la asistencia jurídica	EDa?
la avería	DJd8
la ayuda	4?WW
la baja	H?VP
la banca	YA_"
la banca a	BJc>
la banca ha	aICD
la banda	]7S5
la banque	ME6g
la bici	?A:i
la boleta	BbO7
la boleta del	BbO7
la bolletta	aGX4
la bolletta di	TIa=
la bolletta non	BDh:
la bolletta è	hJ4<
la bonne	9b],
la bonne arrive	@i>7
la butti	9_S8
la butti pure	Ea@?
la caf	Q=e4
la caisse	e@C;
la cantine est	jI=8
la caparra	T>g0
la carrozzeria	ZDQ5
la carrozzeria la	SHZ9
la carta	Q<VL
la carte	]@LH
la carte présentée	dHA=
la cartella	Gi<.
la casa	0r26
la cassa	g>3Q
la cassa malati	eC8P
la cauzione	AAj6
la cauzione non	HDe9
la charge de	FIa;
la clínica	dJ?>
la cnesst	c6O/
la cobertura	:>Hg
la cobro	H[@S
la colegiatura	_G5U
la comisión	@]T;
la commande	LaP<
la commission	Aa@B
la commissione	BaJ;
la commune	ZfL&
la communication	EKbB
la communication structurée	FKd;
la compagnia	h6:<
la compagnia di	UDY;
la compañía	h@D8
la compra	LIa@
la comunidad de	iC=3
la condonación	E<d<
la condonación de	E<d<
la consegna	ILb<
la consejería	c5N1
la consejería abona	YGR<
la consignation	aAK9
la contestation	C?k4
la contravention	JXP@
la copia	ZDR<
la cotisation	]?IK
la couleur	_AR7
la coupe	_AR7
la cuenta	Q3H[
la cuenta :	1Fl=
la cuenta del	=HM[
la cuenta es	GM?^
la cuenta que	aK>L
la cuota	_>^2
la cuota #	?IaJ
la cuota de	aMS4
la cuota domiciliada	FKbB
la cuota por	=LdG
la date	>G_K
la de	?JTV
la delega	;MIa
la demande	?=VQ
la derrama del	AHcA
la detrazione	<4[N
la devolución	W=DX
la devolución de	LIaD
la devolución del	]DL>
la dichiarazione	=LaH
la différence	GJj2
la disdetta	B?MY
la domiciliación	+?~,
la domiciliation	8Fi;
la domiciliazione	O>j"
la domiciliazione bancaria	?Gk8
la domiciliazione e	CEk3
la domiciliazione non	GLb@
la domiciliazione è	^=O>
la douane	GaD?
la douane uniquement	H_F?
la décision	@Ah;
la empresa	Z5V9
la entidad	9.t5
la espera	?Kd?
la factura #	?hL3
la factura a	?k=3
la factura anterior	?@hJ
la factura de	fB>C
la factura en	ELl7
la factura la	V<]G
la factura n	Jd>?
la factura que	FEaD
la factura siguiente	C?XP
la facture	?Qf<
la facture :	?;=e
la facture est	I@aM
la facture n	;aR6
la facture précédente	E9m=
la facture restant	KCd=
la falta	EGaC
la falta de	EGaC
la familia	._a;
la famille	+FlK
la fattura	LaP/
la fattura #	=aN8
la fattura e	;HgG
la fattura risulta	X<T>
la fecha límite	JMc<
la federación	WFN?
la federazione	]DN7
la feuille	BXX@
la feuille de	GFaC
la fianza	h6W(
la fianza no	L?f9
la firma	>Ij9
la fornitura	EHEa
la franchigia	5Kn7
la franchigia di	=Lg;
la franchise	/HR_
la franchise de	8Ns+
la franquicia	=Mf@
la franquicia de	=Mf@
la gita	ZY>J
la gita a	aa>6
la inscripción	ER[<
la invitiamo	AJCa
la junta	6PSS
la junta directiva	<U]5
la ley	EB:h
la licencia	WFN@
la licenza	YKS7
la liquidación	4Yg=
la llave	=A?d
la luz	8DV[
la línea	a?RA
la mairie	e?W+
la maison	?]@R
la materia	GDAa
la materia energia	GDAa
la matrícula	^@U?
la matrícula en	HNh7
la mañana	HB@a
la mensa	RK_6
la mensilità	bI?D
la mensualidad	_DK7
la mensualisation	5Kl9
la mercancía	;8Q]
la minuta	MH_=
la mitad	H?m6
la mitad del	>Ff:
la moitié	6?n8
la moitié de	<IeC
la mora	?9k?
la multa resta	?;l5
la mutua	k;P%
la mutua no	;Fg?
la même	@LMX
la n	IEl3
la n #	P7j7
la nonna	TCY5
la nostra	C]>T
la nostra fattura	C]>T
la note	Ja>T
la notification	F?YN
la nómina	YBV;
la obra	ME_8
la orden	DEk4
la otra	BDd@
la otra mitad	>Ff:
la paga	jC8B
la paga la	aM@B
la paga su	aL>F
la paghiamo	SHZ9
la paghiamo noi	SHZ9
la paie	gB=<
la part	MMf;
la parte	E>q.
la participación	aEH:
la participación en	aEH:
la partie	]=PE
la partie adverse	]=PE
la pensión	o?=-
la permanencia	DCNc
la polizza di	pH34
la polizza qr	9B^L
la polizza è	H_<T
la pose	AK;e
la poste	AL<g
la pratica	;d=O
la precedente	@1o4
la première	PB;b
la prenotazione	F@[K
la prenotazione non	F@[K
la presentación de	JHaA
la presente	4aFT
la presente fattura	DX[4
la prima	_QO6
la prima anual	VHa6
la prima en	FLh9
la prime	3>k;
la primera	MA>^
la prise	@LbE
la prise en	@LbE
la prochaine facture	DHdD
la proforma	<9o4
la prossima	ZC4^
la provision versée	VDa5
la prueba	IFj7
la prueba grati	IFj7
la précédente	99n3
la présente	NN@^
la présente facture	aY=Q
la próxima junta	>EEe
la póliza	/aMK
la que	gL:B
la quota	PSa0
la quota a	9KdQ
la quota associativa	cH@B
la quota di	BZS9
la quota non	?[PB
la rata condominiale	aM;J
la rata di	JK;a
la rata non	>JWP
la renta	8^BR
la retta	Z2b/
la revoca	<Gf<
la revoca del	<Gf<
la ricevuta	43aT
la richiesta	H^;W
la réception	d=9E
la régularisation	^_:7
la régularisation de	bDD=
la saisie	^FM=
la sanción	FeV"
la sanción de	FQY>
la sanción se	aM>I
la scadenza	G=j;
la scaliamo	aJE>
la scaliamo dalla	aJE>
la seconda	G=UR
la seconda rata	@BaK
la sera	AACc
la señal	Y7^1
la señal que	aCO:
la signature	@J[K
la siguiente	JKbD
la société	ZGM2
la sola	A[V;
la somma	aP?L
la somme	B9O]
la somme reste	BCd=
la somme sera	AJaK
la sortie	K[R8
la sortie au	Ka@D
la sospensione	A@e?
la sospensione delle	CAk3
la source	HE^=
la stessa	:Lg?
la struttura e	<IbH
la sua	R8:e
la sua assicurazione	a?7S
la sua banca	kD?0
la sua carta	>DPZ
la succession	FAc3
la suite	YCR>
la suite de	aK=K
la suspension	EJ;d
la suspensión	@GMZ
la tari	]6Z<
la tarjeta	i<BB
la tarjeta guardada	SBU?
la tarjeta regalo	]FN4
la tasa	a^L#
la tasa de	WAa/
la tassa	PLa8
la taxe	<Aj9
la tenga en	IaC>
la terza	>FAe
la totalité	ePB<
la totalité de	Ie1Q
la totalité des	aJDA
la totalité du	g8G1
la transferencia	>;gD
la trattenuta	7Io8
la trésorerie	KL@a
la tua	X:?]
la tua scuola	VKS8
la tva	C>aH
la veille	@;h7
la vie	@FdB
la visita	>dY(
la vivienda	aK@T
laag	:KMa
laat	"Sw1
laat _ deze	CFd>
laat _ ¤	J=a@
laat afgezegd	::j9
laat dan	JN?a
laat geannuleerd	D8f=
laat voor	DJc@
laat voor deze	DJc@
laatst	;HYR
laatst ontvangen	=IYQ
laatste	JZa>
laatste _ #	,e3I
laatste _ :	SIk4
laatste _ huur	HHaC
laatste maand	HGe=
laatste maand huur	HHaC
laatste op	?D=g
laatste op #	@D>e
lab	g@8:
labor	;@T]
laboral	]KK=
laboral _ la	]KK=
laboratorio	:;Bj
laboratory	=6>j
labour #	C?Bi
lacombe	C?Bc
lacroix	U?QP
lads	>@@e
lage	C@@f
lago	BCEa
laissez	DHAa
lake	L=F_
lakshmi	=6?e
lamal	=AEa
lamp	<DKc
land	9<<m
landesjustizkasse	B>>i
landkrei	?>@f
landlord	V7_;
landlord _ the	HHb<
landlord _ this	SHZ=
landlord pays	9Nh=
landlord settl	bG@A
landlord's	B[V?
lane	6:>o
lang	><PZ
langer	5?q6
language	GFDa
laps	9FBh
larch	AAHd
large	B@Cc
large print	CCDa
larkmobile	@>Be
las	>HYU
las # :	ENAb
las _ cuota	?IaG
las _ de	9FIb
las _ del	D]L>
las _ en	9FiF
las _ las	a8X4
las _ no	h@>8
las _ que	FG=a
las _ se	UH8a
las _ semana	HLc=
las _ y	?XZF
las clas	9<eL
las contribucion	[KO<
las costa	i@R%
las cuota	A>aQ
las expensa	UW?Q
las familia	Y7]0
las familia no	iA9:
las molestia	?e5W
las obra	4b;Q
las ocho	GJbC
las ocho semana	HLc=
las última	JKa;
lasciato	V;c7
last # days	KK9f
last _ #	KW?S
last _ :	>Ie>
last _ debit	_Ka5
last _ month	INb?
last _ receiv	;LWR
last _ rent	:Mh=
last _ so	]a?8
last _ ¤	=E_O
last bill	7>q7
last date	?HDj
last date #	BKNb
last day to	IMEa
last direct	]MZ;
last direct debit	]MZ;
last five	NLa@
last month's	DLj7
last month's rent	:Mh=
last one	9?VW
last statement	BI<c
last time	_B>K
last visit	@]BI
last year	>FAh
last:!	G1Bp
last:#	aDFQ
last:%	IK@a
last::	##6~
last:;	R8%o
last:?	;1%~
last:a	8N.h
last:aandeel	A?Dd
last:aangetekend	DBFa
last:aanslag	7:dZ
last:aanslagbiljet	>Bf<
last:ab	]9GJ
last:abandonnée	;r>.
last:abbuchen	8?Pa
last:abbucher	m@:-
last:abbuchungsauftrag	qF06
last:abgebucht	m1R(
last:abgelehnt	%*~"
last:abgerechnet	UM=a
last:abgesagt	EHa>
last:abgesetzt	3nV+
last:abgezogen	u05/
last:ablageexemplar	7q9/
last:abona	l@67
last:abonar	CFi7
last:abone	He>H
last:abonnement	2?Qc
last:abono	5i2H
last:abrechnung	;S>a
last:abril	U>YI
last:abzug	JK<b
last:acceptgiro	+;u.
last:accolta	F8^Q
last:accordée	Fk39
last:account	HJ,p
last:acquittée	]-[#
last:activo	kK4H
last:activé	>c7W
last:actual	:<5m
last:addebitata	e=T(
last:addebitati	IIo-
last:addebito	7fJ4
last:added	3BaZ
last:adicional	<?Oa
last:adjustment	;U.Y
last:administratie	9FVY
last:advocaat	V@CX
last:af	e?E?
last:afgeboekt	Sg58
last:afgebroken	<Cd>
last:afgegeven	]CO<
last:afgerekend	b<X/
last:afgesproken	dC?=
last:afgewezen	>+q2
last:afschrijven	G>aF
last:after	HB7f
last:afvalstoffenheff	<=ZV
last:ag	@ABa
last:again	8MFa
last:agency	]9:Y
last:agent	CD@d
last:agosto	N=^H
last:agreement	YA@T
last:agua	BC<c
last:alcantarillado	DDFb
last:alguna	a^;J
last:all	GDEc
last:allegata	6:Dk
last:allegati	UF?Z
last:allegato	&@bV
last:alta	@BaC
last:alumno	CC:e
last:am	/36v
last:amount	+(Mv
last:amt	^??H
last:an	=8Ka
last:angeben	;5Na
last:angelastet	VH?X
last:angenommen	BBa?
last:angerechnet	;?h8
last:anneli	@GIb
last:anni	;5aM
last:annuleringskosten	C7[W
last:annullamento	H<eA
last:annullata	;~*7
last:annullato	Gf4F
last:annulliert	Ho8=
last:annulé	1X+Z
last:annulée	<r>)
last:année	AEDb
last:ans	/3S^
last:ante	D<[P
last:anterior	53?o
last:anticipé	E?SU
last:antérieur	A8/j
last:anual	:EN^
last:anula	JDb>
last:anulada	<q@'
last:anulado	Ds/;
last:anyth	lD9;
last:août	DAi:
last:appli	Eg:F
last:approv	>Sb;
last:april	_N8I
last:aprile	aNX;
last:arbeit	<>Be
last:arbeitgeber	o?23
last:archiv	@h;:
last:archivio	>_X7
last:archivo	@dN8
last:arrear	<>7j
last:arriv	C>_L
last:arrive	@i>7
last:art	gE8I
last:ascensor	B=:i
last:asegurado	@Aa@
last:aseguradora	J>@^
last:asked	H@A_
last:assessment	EFFa
last:association	@:<j
last:assurance	B<=e
last:assuré	A>Ga
last:atentamente	?;Ah
last:attach	B;?d
last:attendu	FcA=
last:attente	ACd=
last:attestation	CIaB
last:attiva	g<DD
last:attivo	[9HJ
last:auf	EaJ?
last:aufbewahren	>+kF
last:aufgehoben	/y>.
last:aufgerechnet	q663
last:august	aO=E
last:aus	J3YR
last:ausgebucht	7h>;
last:ausgeführt	WO>T
last:ausgeglichen	m%M*
last:ausgeschlossen	@HVQ
last:auslagen	1>>o
last:authority	N84a
last:auto	??1i
last:automatica	<ASZ
last:automatically	0A]^
last:automatico	O:_"
last:automatique	ZA1Z
last:automático	a=U4
last:autopay	aF_"
last:autorizzata	a:I<
last:autorizzato	7Ck9
last:autotutela	DU?R
last:autumn	C>Bd
last:av	@=De
last:available	=MaO
last:avant	@EBa
last:avenu	Fe?9
last:avenue	Gd=J
last:avis	;?=f
last:aviso	-Xv*
last:avoir	Dv1&
last:avril	VB<T
last:avvenuto	4DjC
last:avviso	C?Ca
last:away	=IAb
last:ayuntamiento	ET>Z
last:año	CP?b
last:años	?A6j
last:b	6R5d
last:back	8=Jc
last:badge	cG<T
last:bakker	C@Ec
last:balance	Q5&k
last:balie	KH5e
last:banca	I8YI
last:bancaria	oB><
last:bancario	j>E:
last:banco	["OR
last:bancontact	g?=9
last:bank	E8XS
last:bankeinzug	w/@(
last:bankgebühr	B<QU
last:banque	5ETa
last:bar	=X?V
last:barn	DAFa
last:barra	FH:c
last:base	EAJa
last:beachten	@X<Q
last:bedrag	F9=o
last:before	A@Bc
last:begleichen	>=XT
last:beglichen	n6D1
last:behandel	@DBd
last:beheer	aA9P
last:bei	;;TZ
last:beitrag	AACa
last:bekend	BGb@
last:bekommen	e5<@
last:belast	r<(3
last:belasten	kI97
last:belastet	v5C+
last:beleg	CE>c
last:bell	CCHa
last:below	O7NW
last:benefit	A>Ua
last:bent	T7c6
last:berechnen	GE?b
last:berechnet	1/kC
last:berechnung	Ic?9
last:berekend	:db(
last:berlin	GEJa
last:bescheid	9GcD
last:beschlossen	BDEb
last:beschouwen	DbG7
last:bestehen	=9m3
last:bestimmt	>cAD
last:betaalbewij	>Kf?
last:betaald	Z<ET
last:betaalt	j:<4
last:betaalverzoek	?fI2
last:betaalwijze	lJJ4
last:betal	36P_
last:betalen	=YG]
last:betrachten	G[;V
last:betrag	#<Jt
last:bezahlen	9aGP
last:bezahlt	V6@T
last:bezwaar	Di<4
last:beëindigd	E@:f
last:bij	7@^M
last:bill	K70r
last:bimestre	<E>f
last:bins	DADc
last:bis	V<'Z
last:bitte	6Fq4
last:boekhoud	?c?>
last:bolletta	Cb['
last:bollettini	CHg7
last:bollettino	D:i.
last:bollo	73Ji
last:bonificación	B9I]
last:bonifici	iD8F
last:bonifico	47Nd
last:book	?,8s
last:borg	fE5@
last:borrador	:n?2
last:bozza	7r;.
last:branch	GCCa
last:brief	:?Bf
last:brutto	4;]N
last:btw	=*@w
last:buchhaltung	3k17
last:bureau	B5bO
last:bv	@>Ce
last:by	D%"~
last:bénéficiaire	^C>a
last:c	S66d
last:cabinet	REY>
last:caisse	@]T8
last:caja	E8fF
last:cajero	>Kg8
last:cake	CAFa
last:camp	@AEg
last:cancelada	9a)]
last:cancelado	6T.^
last:cancell	5[-[
last:canoni	KIb=
last:cantidad	HX?W
last:card	.+"~
last:care	468p
last:cargo	+UJb
last:carico	7=TZ
last:carta	^D5a
last:carte	=?RW
last:casa	1s36
last:cash	L68d
last:cauzionale	U=X<
last:centre	>DDd
last:cero	3p.8
last:charg	*9Ir
last:charge	,0@t
last:check	O?F]
last:cheque	.9tA
last:chf	64Ap
last:child	ADHa
last:chiusa	Mf=8
last:chiuso	@X9Y
last:chose	?L[Q
last:chèque	W<:c
last:ci	8kH+
last:circular	E=Da
last:claim	2:YU
last:clas	F:Gg
last:classe	DD@b
last:clear	Q9XM
last:client	35pD
last:cliente	<"zB
last:clienti	?>RX
last:clinic	]8>N
last:clos	9c/Q
last:close	@BCf
last:club	S>A]
last:clínica	cF4S
last:co	?=?g
last:cobertura	>>_B
last:cobra	[a3C
last:cobrado	r671
last:cobranza	DICa
last:cobro	)aY>
last:coche	RHU5
last:code	=GbJ
last:col	A>Dd
last:colaboradora	A5aP
last:colle	@A>d
last:collect	O>BZ
last:collection	[7*e
last:collector	FDFa
last:college	C@>d
last:commission	Ba?B
last:committee	?9[W
last:communication	FFJa
last:compagnia	eI;D
last:company	3R=a
last:compensation	h8::
last:completion	=Ge?
last:comprador	>CN[
last:compresa	X=5U
last:compreso	F?]M
last:comprobante	==gC
last:comptabilité	9k@6
last:compteur	G[;K
last:comune	W_</
last:comunidad	:=V_
last:concept	5t7,
last:concepto	FA=f
last:condominiali	@DBa
last:condominio	>FAd
last:condonada	>g?5
last:condonado	/t,1
last:conductor	QHd8
last:conguaglio	<IaQ
last:conoscenza	oB+?
last:consejería	j:6>
last:consommation	@>;h
last:consulta	H]a-
last:consumido	MIf9
last:consumo	:<;n
last:contabilidad	An44
last:contanti	WFW8
last:conto	WcE?
last:contrat	AIc?
last:contrato	@?Ba
last:contravention	C8Hc
last:contributie	2T:[
last:contribution	;@aQ
last:contribuyente	B<[O
last:controparte	iA<8
last:copia	T9;d
last:copy	Mt5-
last:corona	?@?f
last:corrente	=Ff>
last:correo	E>m3
last:corriere	a8a-
last:corso	Z=DK
last:corte	<B:h
last:cost	066q
last:coste	MZV8
last:così	Ta>5
last:cotisation	VT4R
last:council	233y
last:county	CCFc
last:coupon	>G<f
last:cour	A<?f
last:courant	19Nj
last:court	_;2N
last:cover	3>7n
last:cr	:CfD
last:credit	@18m
last:creditcard	NG[>
last:creditfactuur	=k>5
last:crediti	?<ZM
last:creditnota	<s"0
last:credito	HiBA
last:crou	C;g=
last:crédit	FcB6
last:crédito	Fm06
last:ct	?IJd
last:cta	;>Be
last:cuenta	;]UH
last:cuota	G8bU
last:cupón	>LbH
last:current	CDGb
last:customer	a-AP
last:d	08>p
last:d'annulation	B:j+
last:d'avoir	8m8-
last:d'essai	>p;,
last:d'habitude	WI?S
last:d'imposta	R;g1
last:d'échéance	7,Od
last:da	C;7k
last:dagen	7CDi
last:dagteken	B>De
last:dal	<?Bd
last:dank	c>CF
last:data	:>R_
last:date	J5@l
last:datum	;9Qb
last:day	8FCj
last:days	7RFX
last:dd	cBT8
last:de	LB>^
last:debit	g7&^
last:debito	aB:W
last:debt	>:@j
last:dec	.D?u
last:december	W3/[
last:declin	(6iI
last:deductible	@IYR
last:deduction	6C<j
last:deel	@<TV
last:del	651r
last:delivery	@F?d
last:dell'assicurato	7D[Q
last:dell'assistito	9HeC
last:dell'auto	^M@J
last:dell'inquilino	9Df<
last:dell'ospite	5Bl6
last:delà	GGEa
last:demand	.L2k
last:demandé	Wf:4
last:demora	CG@a
last:denegada	(6y2
last:denuncia	ED<a
last:deposit	X96^
last:dept	C?Ea
last:description	@=Bg
last:desk	:C:k
last:dessou	D2bH
last:destroy	CbE8
last:dette	>aEP
last:deuda	<;aU
last:deurwaarder	HK>a
last:devolución	H3(x
last:devuelto	4%aT
last:deze	G@aA
last:dgn	cJM;
last:dh	=AAd
last:dic	CDBb
last:dicembre	87<p
last:diciembre	=?Ge
last:diffida	BB>d
last:digital	JKb=
last:direct	_>MD
last:directement	kF:;
last:directly	l@76
last:diretto	L9CW
last:discapacidad	F[U>
last:disponible	NJ5c
last:disposal	CAEb
last:disregard	>j1N
last:dlamini	EBHb
last:dm	@[X?
last:do	D?=h
last:document	9iL2
last:documento	X4LX
last:doganale	Gc?=
last:domicile	>D>c
last:domiciliación	@+=e
last:domiciliada	fJC3
last:domiciliado	{%=)
last:domiciliar	D7n7
last:domiciliata	h4J+
last:domiciliation	^>P3
last:domicilié	S6d/
last:domiciliër	m<1I
last:done	E:Ag
last:donné	=E9g
last:door	BG@b
last:doorgehaald	4w4*
last:dorthin	B=]K
last:dossier	9U<]
last:douane	AaAB
last:dovuta	5TRL
last:dr	:4:p
last:drinkwater	?=]Z
last:droit	EAr-
last:dropp	DU?R
last:du	1LfT
last:due	-XAa
last:dues	bB@C
last:duplicidad	LaA@
last:durée	?7eK
last:débité	;]];
last:débitée	@8j:
last:décembre	P97f
last:déduit	KG]9
last:département	cE=D
last:déplacement	S:Ea
last:día	:T?a
last:días	BCcF
last:dû	(*Sc
last:e	M90c
last:each	7@;m
last:efecto	Ap2<
last:effectuer	PT<W
last:effetto	BjA6
last:eigenaar	U;9^
last:ein	L.I^
last:einbehalten	k?87
last:eingegangen	9;VW
last:eingeht	IF=a
last:eingezogen	iDJ3
last:einkommensteuer	FAGa
last:einschreiben	=<Bg
last:einzahlen	]=T@
last:einzahlungsschein	HY<^
last:einziehungsauftrag	hD:9
last:einzuzahlen	;Q];
last:einzuziehen	XHV<
last:el	=>;g
last:electricity	ABDc
last:elektrizitätsabgabe	@=Bf
last:elettronico	[>:V
last:eliminata	9k77
last:els	[GY9
last:else	KL?a
last:eltern	>A@e
last:emessa	FR@V
last:emil	A;Eg
last:emisión	D?Ea
last:employeur	TDR<
last:empresa	o;#J
last:encaissée	a%]1
last:enclos	L==b
last:endbetrag	:/fQ
last:ene	=HJ]
last:energie	C=R[
last:energiebelast	?<"y
last:energy	=<@f
last:enero	[H?P
last:enfant	Ia?D
last:enregistré	=<i8
last:enroll	3?NW
last:ensuite	@KbH
last:entfällt	:r8)
last:enthalten	Y0TQ
last:entidad	aKEB
last:entnommen	r/,2
last:entrate	9FaP
last:entrichten	=L_E
last:entrichtet	d>3L
last:entro	J8.p
last:envelope	BA>c
last:erforderlich	aW6?
last:erhalten	Q7XG
last:erhoben	Ma2O
last:erlassen	.~,%
last:erledigt	<p12
last:erloschen	.5q5
last:erreur	Ga@C
last:error	5b1Q
last:errore	MaCG
last:ersetzt	7H[U
last:erstattet	;=[M
last:escrow	WD?[
last:esigibile	;%~.
last:especial	ELZ@
last:espera	AEAc
last:esta	@fC9
last:estado	[;3Z
last:estimat	DGHa
last:estinto	?aD@
last:eur	#PaT
last:euro	8+Qm
last:even	AE=h
last:example	898n
last:excus	>j:4
last:executor	B@aE
last:exemption	D?Cd
last:exigible	'Or"
last:exp	C@]O
last:expensa	DAMa
last:expir	5@XY
last:expirée	59m4
last:extra	EC9i
last:extraction	IEJa
last:f	<7,v
last:fachada	AAGa
last:facsimile	7q9/
last:factura	9INU
last:facturado	:?Ce
last:facturatie	G^@J
last:facturé	AVe,
last:facturée	2Ep&
last:factuurdatum	XD@W
last:fahrt	FE>a
last:fam	88=n
last:famiglia	=AbF
last:familia	+Wd0
last:famille	EFcF
last:family	9CYX
last:fattura	68&y
last:favor	j<,_
last:feb	Q=:a
last:febbraio	bFCA
last:februar	_L>F
last:februari	k3O9
last:february	V09[
last:fecha	?AFd
last:fee	I'Gg
last:fees	/I3j
last:fehlgeschlagen	09p;
last:fehlt	26m7
last:festgesetzt	D7_S
last:festgestellt	??UY
last:festsetzung	A<Fd
last:fianza	iA:8
last:fidélité	=>>g
last:fijo	<9>h
last:file	84TY
last:fils	9B@g
last:final	8GcS
last:finance	>?>f
last:finanziario	>BBc
last:fine	+.aa
last:firma	:?eA
last:firme	?Gf<
last:first	8AM^
last:fiscale	G=_M
last:fitt	?a7S
last:flat	D@Ga
last:fois	+2ca
last:folgt	DcC;
last:follow	Gb+L
last:foncière	9ZAO
last:fondi	=<i7
last:fondo	A>i4
last:for	:CaN
last:forderung	?iE:
last:forderungsmanagement	@>Bd
last:forfait	9@0n
last:forfaitaire	ADBf
last:forgiven	Dg7>
last:form	?GH[
last:forma	DeN5
last:fornitura	E??d
last:foyer	BDBd
last:frai	9M>c
last:franchise	Y>/j
last:franz	ZIN>
last:frau	ECHa
last:free	G;8g
last:friday	DBaE
last:frist	@I@e
last:from	;?Eb
last:full	rKE3
last:fund	:96p
last:future	CHa?
last:fällig	%NaG
last:fälligkeit	2@>e
last:fälligkeitstag	e?A9
last:février	e:6C
last:g	DCCa
last:gal	FDHa
last:garage	V;;]
last:garantie	DK1d
last:garantía	3XE[
last:garanzia	K0k.
last:garden	GDHc
last:gas	</@s
last:gast	/Do9
last:gasto	4aVF
last:gb	>BBe
last:geannuleerd	6w+.
last:geboekt	bIH>
last:gebracht	1aY6
last:gebühr	:>Ce
last:gebühren	>>ZT
last:gecrediteerd	:jN2
last:gedeckt	:5p.
last:gegenstandslo	9r?:
last:gehaald	a>V6
last:gekündigt	BB>d
last:geld	;<g:
last:geltend	>a9T
last:gelukt	?DHa
last:gelöscht	Eh7I
last:gemeente	RI?Y
last:genehmigt	g?<;
last:genitori	Z6QE
last:gennaio	a4BH
last:geom	@@Dd
last:gern	Fd??
last:gesamt	94Bp
last:geschlossen	B;R[
last:geschrapt	7w)-
last:geschuldet	<W]8
last:geseponeerd	=s8-
last:gesetzt	AW@V
last:gesloten	Ct2-
last:gestellt	IVU4
last:gestopt	B_@H
last:gestorneerd	9Ja^
last:gestrichen	<d1J
last:getilgt	7A4k
last:geweigerd	*<q:
last:geïncasseerd	t+,F
last:geïnd	j?;9
last:giorni	>AL]
last:giugno	VaL2
last:gmbh	CA@c
last:go	CI@d
last:godelieve	CEJa
last:goff	B>Db
last:grace	HFBa
last:gracia	v=/4
last:grado	??5l
last:grant	DEb?
last:grati	0t51
last:gratuit	CBbO
last:gratuita	?l66
last:gratuito	G>@b
last:grazie	V@RH
last:groet	;@Af
last:group	DDFa
last:grundsteuer	DGbA
last:grundsteuerbescheid	>^?D
last:grüsse	CBEa
last:grüßen	?EBb
last:gst	CCHb
last:guarantee	9ZW6
last:guardada	SBU?
last:guichet	FCc>
last:gutgeschrieben	0m99
last:gutschrift	Ak82
last:général	^>8H
last:gültig	Cg+Q
last:h	F?L^
last:haag	EDFa
last:haben	H6gA
last:habitual	aDJ:
last:half	N@@W
last:hall	4:<s
last:hand	?YXG
last:hasta	?F=d
last:hat	O:YL
last:hauptforderung	D=WW
last:haus	>^CE
last:head	C@@d
last:heat	D@Ec
last:held	/=m>
last:help	FFDa
last:here	BL;e
last:herinner	?>:f
last:herrn	FBHa
last:heur	A5Ah
last:hinfällig	=^U@
last:hinterlegt	EGf7
last:hire	>CGc
last:hnos	BAFa
last:hoa	@B?d
last:hochachtungsvoll	><Ah
last:hoekstra	C?Dd
last:hogar	:CdJ
last:home	Y68W
last:hon	>:?j
last:honorair	69=j
last:hoogachtend	@<Bg
last:hora	O=SP
last:hospital	W5;^
last:hour	K77h
last:house	4b3I
last:hr	A>Db
last:hrs	3CAp
last:hst	EDFa
last:ht	<=Qe
last:huber	a?=K
last:huis	.o,=
last:huur	=CXU
last:höhe	g96G
last:iban	?Gg9
last:id	7;Dh
last:ideal	NA^<
last:igual	A5l:
last:il	91&z
last:impaga	@@aI
last:impayé	46p6
last:impayée	=>WV
last:imponibile	<:^T
last:imponible	D?Fe
last:importe	*"B~
last:importo	Z"3q
last:impossible	88n,
last:imposte	5@Ob
last:in	,IBk
last:inbegrepen	DA:g
last:inc	A@Dd
last:incassata	i/)C
last:incasso	N01f
last:incassokosten	11n3
last:incl	;@Bg
last:includ	9>Ma
last:incombe	;=i:
last:indicato	bI>E
last:info	Td5:
last:informatie	a::U
last:information	SR.U
last:informativo	i8=6
last:ingebrekestell	DACc
last:ingehouden	PL>Z
last:ingetrokken	&v:1
last:ingezetenen	?<?g
last:ingreso	U=IX
last:inh	B?Ae
last:inkl	B>Bg
last:inmuebl	?CBa
last:insoluta	74n3
last:insoluto	,8eJ
last:installment	CIAa
last:instalment	+7Oh
last:instead	7bEF
last:insuffisante	8Ag@
last:insuficiente	?C]G
last:insurance	,?Gj
last:interes	>>;h
last:interessi	BB9h
last:interest	AA8g
last:intero	%cd0
last:intégral	eF<?
last:invorder	:a<V
last:inès	C>Ic
last:io	MJ@_
last:irpf	UXC@
last:is	?0cJ
last:ist	54T]
last:it	<WPR
last:itself	S@EZ
last:iva	7[(Z
last:j	,9?u
last:ja	i>/N
last:jaar	:BKb
last:jaarafreken	=a8E
last:jahr	=GWP
last:jahresbeitrag	@F>e
last:jan	B>;g
last:januar	AEKa
last:januari	X0AU
last:janvier	i<7E
last:jobcenter	m7/5
last:jour	4=Ua
last:juillet	ZJU;
last:juin	h@BA
last:juli	YB9P
last:july	a:_'
last:jun	d;7I
last:june	L=XQ
last:juni	]ZH9
last:junio	QP>V
last:junior	<AEd
last:juzgado	aEM;
last:k	85@p
last:kaart	G7;a
last:karte	eIEB
last:kasse	a4GI
last:kassenwart	=@^U
last:kassenzeichen	C<@h
last:kassiert	n@40
last:kaution	MB;a
last:kd	ACCd
last:kenntni	k>4B
last:kennzeichen	E@Dc
last:kg	?AGf
last:kl	AFHd
last:klant	*?nD
last:klantnummer	BDIa
last:km	AEGc
last:know	CB?d
last:konto	l>2E
last:kort	>Cg;
last:kosten	3W%k
last:kowalchuk	C<Dc
last:kr	7@Fj
last:kunden	-?eS
last:kva	E<Dd
last:kw	AEBc
last:kwh	;C:r
last:kwijt	4s.3
last:kwijtgescholden	5w2,
last:kümmern	WIU=
last:kündigen	E>Ca
last:kündigung	GDCa
last:kč	;EKj
last:l	V14m
last:l'amministratore	N>;^
last:l'arrivée	TDX=
last:l'assureur	?GLa
last:l'assuré	8EgC
last:l'importo	8iS/
last:l'infraction	A@PV
last:l'inscription	]EY5
last:l'échéance	t:55
last:l'état	b?;C
last:labor	@CAg
last:labour	;6Bl
last:landlord	YB:U
last:larkmobile	@>Be
last:last	bB6I
last:lastschrift	b9F%
last:lastschrifteinzug	W1c,
last:lastschriftmandat	9=O_
last:latest	DJEd
last:lavoro	aD>N
last:le	+*(~
last:left	W=PL
last:legali	KJ<c
last:lei	.<}(
last:leihinstrument	@?@d
last:les	eT23
last:lesson	;<aV
last:letter	E=7i
last:lever	aD8I
last:levy	:AHi
last:liberale	DaB<
last:libero	DCEa
last:library	=*?t
last:licence	J?KY
last:licens	@FSU
last:lift	D@Fd
last:like	Ba>H
last:limit	D?Ac
last:lindqvist	B>Ab
last:line	?DAc
last:link	5@b[
last:list	FE;f
last:litr	BGCf
last:llp	?>Bd
last:loan	@A@g
last:locale	BD<b
last:locataire	NAa9
last:lohn	4>YT
last:lost	HDEa
last:loyer	O@SP
last:ls	y4(-
last:ltd	J52j
last:luc	ECGa
last:luce	aC9U
last:luna	DBFa
last:lunch	C<Eg
last:línea	a>:L
last:m	><4q
last:ma	F?Bc
last:maand	EEHa
last:maanden	CG8i
last:maart	[aE@
last:machtig	jB;6
last:madame	DBDc
last:madre	f;7O
last:mag	B4<n
last:maggio	Gl::
last:mahngebühr	893m
last:mahnkosten	?D:e
last:mahnspesen	?A4i
last:mahnung	B;=e
last:mai	iK"9
last:mail	;=Ka
last:maintenance	D@Ca
last:maintenu	?%q8
last:maintenue	A8h:
last:mairie	O?KU
last:maison	CaC=
last:maken	a>FR
last:maladie	P?IY
last:management	BA?d
last:manager	=JA_
last:mancante	=Ci5
last:mandat	7?Ka
last:mano	<Jj<
last:mar	FDAg
last:march	C:Ma
last:marchetti	ECGa
last:mars	Ta=G
last:martedì	DJ?a
last:marzo	V=XH
last:material	@?Ad
last:matin	aB9L
last:may	ShF5
last:mayo	O^0J
last:mañana	F@>c
last:mc	BD?a
last:me	ID@f
last:medicare	6>Nb
last:medio	>EaP
last:mee	5<o9
last:meer	?U<_
last:meerpersoon	CCFb
last:mehr	Vi2F
last:mei	aM5E
last:melden	CFBb
last:member	6b8H
last:membership	gV93
last:memo	Bi>-
last:mensa	>@:g
last:mensualidad	CbF6
last:merce	D>=i
last:merci	a89T
last:mes	T=TL
last:mese	CDJa
last:mesi	:>1o
last:message	?;9j
last:meter	E?<d
last:method	g?C>
last:mevr	C8@e
last:middagtoezicht	CBFa
last:midi	GGAa
last:mieter	NBa/
last:min	>DIa
last:mislukt	(8r?
last:mit	9==j
last:mobil	CBFa
last:mobile	M6=i
last:monat	FFBa
last:monate	QK?Y
last:monatlich	]GS<
last:monsieur	C@Cd
last:montant	'"Q}
last:mora	@<;g
last:motor	>>Eg
last:mr	GFKa
last:ms	CDBa
last:much	UA>V
last:muestra	6v6*
last:mulhearne	D?Ee
last:muster	8s:-
last:musterrechnung	6r7.
last:mutua	i>L.
last:mutual	?EHc
last:mutuelle	A;?f
last:mw	N7:a
last:mwst	?=Aj
last:märz	@DaO
last:même	7?k;
last:mínimo	>D7f
last:móvil	a??U
last:möglich	03hU
last:n	&.cl
last:nachgesehen	=i=8
last:nachzahlung	a54a
last:nada	ba.@
last:name	B?Ac
last:namur	^78L
last:nee	+>qF
last:need	e;6N
last:nein	(:s;
last:net	@F9j
last:netto	*,XS
last:nicht	=MPT
last:niedergeschlagen	<l74
last:niederschlagswasser	@DIa
last:niente	a]=:
last:niet	[?KR
last:nietig	6s4-
last:night	.6Sa
last:nihil	Jv1'
last:nil	^P+K
last:no	"%Ut
last:noche	GAd=
last:nodig	AP=a
last:nog	<Qm&
last:noi	i<2U
last:noleggio	]EL;
last:nom	DHm0
last:nome	=?gJ
last:non	,@~"
last:none	(?mB
last:nota	Z*^N
last:note	9L)f
last:noth	aI:J
last:notice	H(;p
last:notifica	FG7f
last:notte	B=8h
last:nov	I?=f
last:november	Q>:^
last:novembre	@]HJ
last:noviembre	J:Pa
last:now	5>Ja
last:nr	>8?k
last:nsf	FBg6
last:nueva	FY>V
last:nuevo	?>]M
last:nuit	GG@a
last:nul	mC04
last:nula	5v6*
last:nulfactuur	7q9/
last:nulla	nB+F
last:nullo	6s4.
last:number	48Sa
last:nummer	<7YX
last:néant	qU++
last:nécessaire	gJ8L
last:nómina	u97,
last:objet	:lE3
last:obra	@NC[
last:ocmw	l@72
last:october	P?6a
last:octubre	hHC7
last:of	<C;g
last:off	"OaN
last:offen	6BcK
last:offence	CA?b
last:offert	;f;<
last:offerte	8p)3
last:office	0<1w
last:okafor	DAHd
last:oktober	b@N?
last:omaggio	9m84
last:ombudsman	MM@a
last:on	h@"S
last:one	9^SE
last:ongeldig	4u7*
last:oninbaar	AaDB
last:online	7=Od
last:only	Yg"C
last:onorario	[<>V
last:ons	k==B
last:ontoereikend	8:m:
last:ontvangen	X:0W
last:op	5'<q
last:opeisbaar	=>XR
last:open	=,eK
last:openstaand	82bI
last:opgehaald	C@Ga
last:opzeggen	L<F^
last:opzegtermijn	]D>L
last:order	N:=^
last:ordinaria	>=>g
last:original	E9@e
last:ort	K=4f
last:orthodontic	6<Aj
last:other	>@Bg
last:ottobre	XAa>
last:out	714s
last:outstand	50hC
last:over	]7a9
last:overboek	:Gs0
last:overdue	=:Q[
last:overgemaakt	i??1
last:overleaf	?FPW
last:overmaken	WDX4
last:overschrijv	0;N[
last:overschrijven	_8M1
last:owe	193r
last:owed	>AAc
last:owing	0T8_
last:p	:AAe
last:pace	F[W5
last:paciente	"PV[
last:padre	VB@Z
last:paga	W[#V
last:pagada	U:g;
last:pagado	X7EN
last:pagar	LS?W
last:pagare	9hT9
last:pagarla	>l79
last:pagarlo	6aa-
last:pagate	>a:[
last:pagato	YEY:
last:page	@ABc
last:pago	.lTJ
last:pagopa	9Ik7
last:paid	?9]U
last:paiement	.WZJ
last:parcialmente	KGb>
last:parent	E5Wa
last:park	9ACi
last:parkeerbelast	<+Bt
last:part	G4:k
last:parte	^=IF
last:pas	>G?_
last:pasivo	DBEa
last:patiënt	8VMQ
last:pauschal	BBHc
last:payable	#U^K
last:payant	K@]@
last:payer	%Z5y
last:paying	?Hf>
last:payment	DI=b
last:paypal	yC.*
last:payroll	RD=S
last:payé	pE@/
last:paziente	8:M^
last:penalty	?GIa
last:pendient	;7YV
last:pendiente	":W]
last:penningmeester	4:VY
last:pension	a?J:
last:pensione	dC9@
last:pensión	]::S
last:period	=A@e
last:periode	D?Aa
last:periodo	-8_L
last:permanente	k4-C
last:perrin	ADDa
last:person	GE?a
last:persona	EI;e
last:personen	EDEb
last:personn	DGFa
last:phone	@B;h
last:physiotherapy	@>Dd
last:piano	>>UV
last:pianol	+>Fp
last:pintura	G?8e
last:piso	A]?Q
last:place	>LVP
last:plan	H97g
last:planilla	b?A?
last:plaza	<:ZT
last:plazo	89Hg
last:please	9?:l
last:plinara	CBEa
last:plus	F><e
last:pm	BFIc
last:point	<GEe
last:poli	B@J]
last:policy	>>]O
last:polizza	Y=XA
last:port	FBBb
last:portal	0@aR
last:portion	D?8h
last:porto	<?Bj
last:pos	WD@U
last:post	HAGa
last:posta	@Fh7
last:postale	BIh9
last:poste	@Cj3
last:postma	EAGb
last:power	E:Db
last:praktijk	WC>]
last:pratica	ET;Y
last:praxi	?Hk4
last:precedente	5:Gb
last:precio	>=>f
last:prelevato	KGa@
last:premie	56Ej
last:premio	GEh2
last:premium	;8@h
last:prepagato	aF?D
last:prescripción	@]AI
last:presente	;9<k
last:prestazione	09cT
last:prestazioni	CCAa
last:previo	9@f>
last:price	<=@e
last:prima	=_5Z
last:principal	5?Al
last:priv	>@Ae
last:process	<Z<[
last:proforma	4mM%
last:program	CbT9
last:property	D@Ce
last:propietario	E@bD
last:proprietario	M3a3
last:prova	Dm=(
last:provider	hE7>
last:provision	9>Tb
last:pruett	d@DA
last:préautorisé	OCa=
last:précédent	A7Hb
last:précédente	?CbD
last:prélevée	aKBA
last:prélèvement	J4C^
last:présente	=BaQ
last:public	fE)V
last:pueda	IDf5
last:purchas	:>=h
last:pure	Dc?<
last:purpos	?8bN
last:période	:KBb
last:périscolaire	8m53
last:póliza	[7RF
last:qty	AACb
last:quartal	:E<i
last:quarter	BE@c
last:questa	1=s&
last:quietanzata	z8C"
last:quitt	g>>:
last:quittance	C4aZ
last:quitte	aW9/
last:quittung	EEf9
last:quota	AV?V
last:québec	B?Fa
last:r	)8=u
last:rag	<;@j
last:rappel	B?Da
last:rata	H3C[
last:rate	G-:m
last:ratepayer	?B[V
last:rawcliffe	EBCb
last:ray	CCHa
last:rd	7FLi
last:read	=:Jg
last:real	D[@T
last:rebate	A>@e
last:recargo	;RPQ
last:receipt	[6a?
last:receiv	??-n
last:recepción	a>T/
last:reception	=?YU
last:rechazada	29{"
last:rechnung	/M;b
last:rechnungen	AAk4
last:rechnungsbetrag	X59d
last:rechnungsdatum	W><W
last:rechnungsstorno	7s7*
last:rechtsbehelfsbelehrung	A>Dd
last:rechtstreek	e?>@
last:recibo	57a]
last:recommandé	B?>f
last:recouvrement	)S[K
last:ref	6>@i
last:refund	@>Da
last:refuse	;?Ef
last:refusée	+7s9
last:regalo	PKX>
last:regard	C=Ha
last:register	GE?a
last:registrada	aLCC
last:rehm	i96?
last:rejeté	*AXZ
last:rejetée	E?d=
last:relance	EBBc
last:remain	c-HJ
last:remboursement	_GQ7
last:remboursé	G<m3
last:remi	AcX2
last:reminder	=<=f
last:remit	bI:3
last:remittance	W@_4
last:remov	EY3[
last:render	Ba=P
last:renewal	39Dk
last:renta	?>aN
last:rental	8HUZ
last:repartidor	_<L6
last:replac	A>>e
last:request	99k?
last:requir	bZ4D
last:reserva	?5gP
last:resident	AaBF
last:residuo	9:Ae
last:respinta	C>c>
last:responsibility	8=He
last:rest	=>Ee
last:restbetrag	<V4X
last:reste	5DZX
last:restzahlung	;BEh
last:retainer	W?4[
last:retirada	GfA8
last:retirado	:c2G
last:retro	BFFa
last:retta	;8^V
last:return	=G5j
last:revers	?j38
last:reverse	7DdM
last:revisión	2];P
last:reçu	@FRV
last:rib	FJcA
last:ricevuta	;:Fa
last:ricevuto	4=]Y
last:richiamo	>EFa
last:richiesto	Uj3/
last:ricordo	;g@7
last:rid	^8a0
last:rien	cO4F
last:rifiutata	-7n8
last:right	_E?K
last:rimborsa	=KZQ
last:rioolheff	@BG_
last:riscaldamento	@A>f
last:riscosso	dQ-T
last:rise	@FJd
last:risico	W7FW
last:ritirata	<k91
last:riuscito	9Cl7
last:road	DCDa
last:roof	D?Ee
last:rosa	W@DO
last:rosario	@@@e
last:rubinetto	9AGg
last:run	WF@S
last:règlement	a,d/
last:réception	O<PU
last:réclamé	5j:<
last:réglé	D@#f
last:réglée	:?[[
last:résiduell	@DHb
last:rückseite	U=FR
last:s	7ACl
last:salaire	_A?I
last:salari	a@M=
last:saldada	p;/0
last:saldare	/9j>
last:saldata	Z?W<
last:saldato	^CU:
last:saldo	&"al
last:sale	DKGa
last:saluti	V86]
last:samen	=?Eg
last:sample	BjF5
last:sanción	=eH5
last:saneamiento	DACb
last:sanzione	Ca?G
last:scadenza	Y3:_
last:scadenze	LKcA
last:scaduta	11r0
last:scadute	JDaB
last:scannen	BF<c
last:schedul	9Kj:
last:scheme	9b>L
last:school	49:r
last:schors	GMd;
last:schreiben	=T8a
last:schrijven	PFZ<
last:scolaire	CCFa
last:scolastica	:><h
last:scolastico	;B]R
last:scout	<CFe
last:sdd	r8N*
last:season	CBCb
last:secretary	A>Dd
last:secretaría	:BfJ
last:secrétariat	EBDa
last:section	D@Bd
last:sede	<JdK
last:segreteria	8:Ka
last:segundo	DEbC
last:seguro	B_5U
last:sein	?B7m
last:sekretariat	B@^R
last:selbstbeteiligung	_>5U
last:selbstzahler	),~#
last:semesterticket	BECa
last:semestre	gA@<
last:sempre	[=@M
last:sep	X@AS
last:sepa	j=B?
last:separately	56Va
last:september	^[L5
last:septembre	7<l?
last:servic	A?Bc
last:service	-4Me
last:servicekosten	6T7b
last:servicio	@@OZ
last:settl	F7aO
last:settle	1Gi=
last:sewer	EBEb
last:sewerage	@>>h
last:share	2?Gj
last:show	H9XX
last:shown	F@j5
last:sie	<El1
last:siempre	jC7I
last:sig	;7?k
last:sign	SL6f
last:signature	:E<g
last:signer	BKaE
last:signora	=?@b
last:sigue	DC@_
last:siguiente	D@e>
last:simile	>o?2
last:sincerely	D?E_
last:sind	<:fB
last:siniestro	?JVX
last:site	>BYW
last:skonto	;D[N
last:slip	<HLZ
last:smc	CFHa
last:smt	CAAd
last:so	EEAa
last:social	cB5K
last:sociale	_9?R
last:society	D@O^
last:società	aJ@C
last:sofort	@:l2
last:soin	2CV[
last:solde	1"8z
last:soldée	aCO@
last:solicitor	;AI_
last:solidaritätszuschlag	B?Ed
last:solito	aGB?
last:sollecito	;=aQ
last:solo	X::[
last:somme	7RRT
last:son	<A>g
last:sons	DAFb
last:sospesa	@HNX
last:souffrance	AEaH
last:souscrit	>BH]
last:specimen	9o;1
last:spese	S9Ha
last:spring	;<Bk
last:spätesten	:D8m
last:spécimen	6y4(
last:square	a@?G
last:sr	?7Ag
last:sra	=6=l
last:srl	[A4U
last:ssn	cB1K
last:st	S;8h
last:staan	:0^M
last:staat	^@5M
last:stampa	IaC:
last:stand	45jG
last:statement	G3Qa
last:statt	=C=e
last:statu	3/,t
last:stay	XA>S
last:std	C>Id
last:steueramt	=@Bf
last:stipendio	n881
last:stopgezet	?LST
last:storage	FBFb
last:stornata	Ct52
last:storniert	Az(D
last:storno	Ik/A
last:stornorechnung	Jh?<
last:storten	57o3
last:strada	E?<c
last:stralciato	?e1>
last:stroom	@BDa
last:student	>BXS
last:studio	aa+9
last:successiva	AHf=
last:sue	J^F?
last:suite	Fe5G
last:sull'originale	IFBa
last:sum	:8YZ
last:suministro	BECa
last:summe	>3Ef
last:summer	E>De
last:supprimée	;o7/
last:surcharge	<>:i
last:syndic	CFGa
last:séjour	4;[U
last:sì	dD4U
last:t	=7>p
last:ta	?AEa
last:tag	7F8k
last:tage	ZC0W
last:tagen	DEr.
last:taken	EbD>
last:taller	aB4Y
last:tard	CH@a
last:tarde	ADEa
last:tarifa	>_=H
last:tarjeta	G8i%
last:tax	0M8g
last:taxe	C@Bc
last:team	F=E_
last:tegen	=FBb
last:tego	OB6a
last:teil	S=LS
last:telepas	l@5<
last:temp	L>XU
last:tercero	@>VZ
last:term	H;:d
last:termijn	14Zg
last:termijnen	?C9j
last:termin	;;[Q
last:termini	LB@b
last:terpstra	DCEa
last:terug	@:aI
last:teruggeboekt	1@lI
last:terugsturen	GEa>
last:tesoriere	4aa=
last:tetto	DaD@
last:th	hA7?
last:than	CDCa
last:thank	3DOi
last:that	NE?a
last:them	CD;d
last:themselv	9@^I
last:then	:FLa
last:this	iB5A
last:ti	WGQ?
last:ticket	e#:Q
last:tienda	8D<h
last:tilburg	CCBa
last:tilleul	@G?c
last:time	;)Kh
last:tip	@IbC
last:titular	<FV^
last:tl	@HLd
last:today	:>kB
last:together	;AEg
last:totaal	82>q
last:total	7?Ko
last:totale	-W1a
last:totalité	2a_/
last:tour	CABd
last:tps	@ACd
last:trabajo	?>cQ
last:tracciabile	A@OW
last:tragen	1>dI
last:train	?a9B
last:traitement	[?AL
last:transfer	2DWU
last:transferencia	69T^
last:trasporto	<@=g
last:travail	?GFb
last:travaux	=U<a
last:treasurer	>.Me
last:treatment	?8Cf
last:trimestre	;HBc
last:trip	>;Eh
last:trotzdem	HG@c
last:trust	N>TR
last:tráfico	?9S]
last:trésorier	0eM=
last:ttc	97=m
last:tuition	1;>p
last:tun	oA72
last:tvq	??Bg
last:u	%4Rj
last:ueberweisen	]?[9
last:uhr	PB?W
last:uit	^<:^
last:uiterlijk	N>5^
last:uitgevoerd	9]7K
last:uitker	XKa5
last:unbezahlt	3-y(
last:ungültig	7j[0
last:uniquement	EaP8
last:unpaid	-,qA
last:uns	a;TD
last:unterlagen	Eh2;
last:unterschrift	IE5g
last:up	D]+b
last:us	==If
last:usage	SDCa
last:use	TA@a
last:used	:8.r
last:ust	@B@i
last:usted	C6bK
last:usual	aF<I
last:usuario	>?aL
last:uur	424~
last:v	W*.e
last:valeur	KbD?
last:valida	A_V4
last:valido	>g;U
last:validé	EH>a
last:valor	Ba<N
last:value	9[=P
last:valve	>CHf
last:van	7?7l
last:variabile	@BEb
last:vat	7=Ay
last:vecino	Y6=V
last:vehicle	:>]J
last:vence	D?=b
last:vencido	20fF
last:vencimiento	K7Ai
last:ventanilla	Z6NG
last:veranlassen	gF<?
last:verbrauch	>@Ae
last:verbruik	8?@g
last:verde	<?_M
last:vereist	ABj@
last:verhoogd	ILaG
last:verlangen	E;d@
last:verleend	>]W9
last:verlängert	6@<j
last:vernichten	@_O5
last:vernietigd	Ej87
last:verrechnet	i9Q/
last:verrekend	=AbJ
last:versamento	YT;_
last:versandt	C]X6
last:versare	GZ4_
last:verschuldigd	4ad.
last:versement	L@<f
last:verser	g;R+
last:versicherer	fF?;
last:verso	5GaU
last:verstrekt	>aH:
last:verstuurd	8HbA
last:vervaldag	57@l
last:vervaldatum	C?H^
last:vervallen	/~>"
last:vervalt	<n%G
last:verven	d8X0
last:vervuilingseenheden	FDHa
last:verwacht	A_<L
last:verwarnungsgeld	CC@a
last:verwenden	aL?6
last:verwerkt	HGa>
last:verzekeraar	&[ZJ
last:verzendkosten	B@0j
last:verzichtet	>n33
last:verzonden	Dd7G
last:vets	@?@d
last:vic	@AHd
last:vicenza	Q>:a
last:vidange	<EKc
last:virement	A?N]
last:virtuale	KG&u
last:visa	fC:E
last:visit	]G/W
last:visita	84Pb
last:void	8t&5
last:voldaan	k6O)
last:voldoen	N:PU
last:volgt	:hB7
last:vollständig	l8:6
last:voorbeeld	4w6)
last:voorbeeldfactuur	9o<1
last:voorbeeldnota	;r>.
last:voorrijkosten	@7Bj
last:voorschot	<@;j
last:vor	]3HP
last:vorauszahlung	@>?f
last:vorauszahlungen	<<5l
last:vorliegt	BHm0
last:voucher	9>5k
last:vous	U/QR
last:vrijdag	?G=e
last:vroom	EAFa
last:vvg	DIAa
last:vóór	D??e
last:w	E?Ga
last:waarborgsom	hB6>
last:waarde	Ci<7
last:wage	=E]N
last:waiv	7dGC
last:war	C<>g
last:warn	D98h
last:warrant	GB@a
last:warranty	Bo7-
last:wastewater	AAEc
last:water	;8>q
last:way	6WUM
last:web	OHg.
last:website	@ENa
last:wechseln	?>]J
last:week	8EaM
last:weg	>n>4
last:weggooien	AdL.
last:wegwerfen	Cg@8
last:weiter	;6YW
last:wel	7CZY
last:well	AAFa
last:werden	,7qD
last:werkdagen	CD=f
last:werkgever	s>'6
last:wert	Hj>3
last:when	CBCb
last:whitlock	DCDa
last:wir	>i9:
last:withdrawn	+nL+
last:wohnfläche	A?Ce
last:work	B>?g
last:wurde	DHe>
last:x	DCFa
last:xxx	ACIc
last:y	pA+E
last:year	G5Di
last:yes	bI7S
last:yet	?^4^
last:you	I1Ib
last:your	<AMa
last:yourself	<FI]
last:zahlschein	7?;i
last:zahlscheingebühr	DIc:
last:zahlung	<RRR
last:zahlungsaufforderung	:o33
last:zahlungseingang	<9QZ
last:zahlungsfrist	=@?d
last:zahlungsziel	<C:g
last:zaragoza	EBCa
last:zeitraum	>DCa
last:zelf	,AkH
last:zero	_Rf"
last:ziekenfond	+9Sn
last:zien	a;[2
last:zijn	:BLd
last:zn	@=Ce
last:zoll	Dd=?
last:zollzwecke	Da?@
last:zone	CECc
last:zorgverzekeraar	L:UR
last:zu	V?<a
last:zugestellt	X>XA
last:zurück	(]PN
last:zurückgegeben	:?UW
last:zurückgenommen	E_B?
last:zurückzuzahlen	EAaB
last:zusammen	6@Bj
last:zwolle	B@Fc
last:zł	BHLa
last:¤	BOaE
last:échéance	J:?b
last:énergie	7=>l
last:íntegra	K@D]
last:ögk	Z;T7
last:übernommen	a4h.
last:überweisen	W8XC
last:überweisung	/;Na
laste	X.GS
laste _ de	d@U,
laste _ het	fC?8
laste _ uw	bIH>
laste van	a1IJ
laste van de	d@U,
laste van het	fC?8
laste van uw	bIH>
lasten	K8c?
lastschrift	c.f"
lastschrift :	_CT-
lastschrift _ #	U5IR
lastschrift _ ?	LOa?
lastschrift _ von	AIaG
lastschrift _ wir	OJc4
lastschrift _ zum	jK<6
lastschrift eingezogen	aGAI
lastschrift mandat	fH:>
lastschrift reichen	ULW?
lastschrift reichen wir	ULW?
lastschrift vom	7EJd
lastschrift vom #	7EJd
lastschrift wurde	AIaG
lastschrift wurde von	AIaG
lastschrift zahlen	LOa?
lastschrift zahlen ?	LOa?
lastschrifteinzug	p/M&
lastschriftkunden	<El6
lastschriftmandat	/9[]
lastschriftmandat :	;EI^
lastschriftmandat _ bitte	LIc=
lastschriftmandat _ haben	_M@R
lastschriftmandat _ sie	6Gm5
lastschriftmandat erteilt	ZG;]
lastschriftmandat erteilt haben	_M@R
lastschriftmandat vor	ULa0
lastschriftverfahren	H=i/
lastschriftverfahren !	CGa?
lastschriftverfahren _ der	BFc?
lastschriftverfahren _ nicht	@LaF
lastschriftverfahren teil	a?Q1
lastschriftzahler	e/I"
lastschriftzahler :	F@b4
late	1EQb
late _ #	>;cD
late _ brengen	FK@a
late _ charge	A-jG
late _ fee	I@[J
late _ of	Eb-Q
late _ pre	aHU>
late _ waiv	G-o7
late _ ¤	=;d>
late betal	DH;f
late betal brengen	FK@a
late cancellation	H8j:
late cancellation fee	J@VP
late charg	3H4r
late charge	>?5l
late collection	?J6l
late fee	<]X@
late fee of	Hd3E
late fee waiv	G-o7
late fees	=;cA
late mother's	TWQ=
late mother's pre	aHU>
late payment	?-Oa
late payment charge	A-jG
laten	FAcC
later	MB9f
later _ #	EIAi
later _ the	GGj7
later than	SD=[
later than #	EIAi
latest	AI@i
laufzeitende	J>d=
laut	A5eS
laut agb	IAa=
lavori	3TYJ
lavoro	Zf/:
lavoro eseguito	67Ko
lavoro non	Ih>2
law	=A@i
lcr	HCj7
le #	aUDB
le # #	HcW=
le # août	U@_1
le # autr	HMa=
le # avril	o<9:
le # comme	cG>C
le # de	OLa>
le # du	[HR7
le # décembre	EIEe
le # février	];<U
le # janvier	PB0h
le # juillet	UK@X
le # juin	i>D?
le # mai	SXT2
le # novembre	<[SF
le # septembre	9URT
le :	aM=K
le : #	aM>G
le _ !	=D_M
le _ :	>EYO
le _ a	]9?W
le _ addebitato	Wa;H
le _ al	dH><
le _ août	U@_1
le _ au	FBd=
le _ automatique	CEbF
le _ autr	HMa=
le _ avant	AMCb
le _ avec	JGaA
le _ avis	W7j0
le _ avril	o<9:
le _ c'est	;eB?
le _ cada	cL?@
le _ cadeau	_AR7
le _ comme	cG>C
le _ condonado	6jB5
le _ copia	?@bO
le _ de	Z.WL
le _ devient	LCa@
le _ di	Za?@
le _ directement	UHV>
le _ doit	FIe>
le _ du	H5aP
le _ décembre	EIEe
le _ définitif	69fD
le _ el	JKd8
le _ en	I>WM
le _ est	4BbM
le _ et	BEHa
le _ famille	ZM>X
le _ fino	GEaC
le _ fr	fM?9
le _ février	];<U
le _ il	:APa
le _ indiqué	?GN[
le _ janvier	PB0h
le _ jour	bLC?
le _ juillet	UK@X
le _ juin	i>D?
le _ le	aBJA
le _ mai	SXT2
le _ même	KCe<
le _ n	GHf=
le _ n'a	EQ]:
le _ n'est	E?j5
le _ n'intervient	>?g9
le _ nada	AeC<
le _ ne	IHa5
le _ non	ICd=
le _ novembre	<[SF
le _ on	bFA>
le _ otra	Al8/
le _ paie	^HE@
le _ par	5<O^
le _ part	LH?a
le _ payant	>Bb@
le _ per	9?j8
le _ perçu	cA@>
le _ peut	IG;c
le _ por	[G=W
le _ public	BFCa
le _ que	GA8j
le _ qui	ZC;S
le _ rejeté	cM?=
le _ renonce	>h9:
le _ reste	U@j%
le _ rien	YK?a
le _ se	SM>X
le _ septembre	9URT
le _ stata	Ha<E
le _ su	Ab<S
le _ un	HF:g
le _ una	AaS2
le _ votre	<Ng=
le _ vous	3YRP
le _ à	T=NQ
le abbiamo	3lD?
le addebiteremo	ZJa9
le altre	=FbI
le bailleur	;j89
le bailleur renonce	>h9:
le bollette	@FZS
le bon	_AR7
le bon cadeau	_AR7
le bonificamo	JMf5
le bonificamo el	JMf5
le bulletin	T@HS
le cahier	<FPY
le cahier de	=FQX
le cargaremo	kN7E
le cargaremo #	kN7E
le cargará	@OcE
le carrossier	^FF=
le chantier	@dE9
le cliché	JG?a
le cliché peut	JG?a
le club	a@@H
le complément	SG]<
le compte fr	fM?9
le contrat	G>RY
le coupon	;IVW
le cpas	a:N<
le cpas n'intervient	>?g9
le crédit	DAg:
le cse	^FQ:
le dernier	^IV;
le descontará	_HE@
le descontará de	_HE@
le dossier	AA@e
le débit	;Lf>
le délai	GLBb
le département	XHR?
le dépôt	c>a+
le dépôt de	hEJ3
le enviaremo	Bf;>
le forfait	7Dh>
le forfait de	=EbA
le garage	eFN-
le garage directement	UHV>
le goff	?<Be
le ha	2gB@
le ha condonado	9dJ7
le hemo	Mi1@
le hemo condonado	CaA@
le inviamo	@E[P
le jour	R@e9
le jour de	=JaN
le jour du	_KT7
le jour même	KCe<
le lezioni	R)LZ
le locataire	HLaA
le locataire :	HLaA
le loyer	VAZ8
le loyer est	=Dj4
le lundi	CF@e
le mandamo	?fA9
le mandat	:BfE
le mandiamo	La<U
le mercredi	7C@h
le mois	@Bo1
le montant	F8aI
le montant de	aJ;U
le paga	h;<7
le paiement	+[YI
le papa	fK<8
le papa de	fK<8
le pasaremo	m@<9
le pasaremo el	eE??
le pasaremo la	cEG@
le patient	?Bg=
le portail	RL?Y
le premier	WBZ@
le principal	J8g;
le prix	[?[:
le prélèvement	KBaD
le prélèvement automatique	CEbF
le prélèvement rejeté	cM?=
le prélèvement à	]HI?
le présent	MFg.
le présent avis	W7j0
le recordamo	LJ@[
le recouvrement	FGe9
le remboursement	@GQU
le reste	BJh?
le rogamo	M3RZ
le rogamo que	GFGa
le samedi	C@Bf
le sarà	Y<a3
le service	<<?i
le solde	U;[B
le solde de	jL<=
le solde devient	LCa@
le somme	IGd:
le spese	E_X;
le spese di	NdQ5
le syndic	X=TD
le talon	<B7j
le talon ci	HN>b
le tasse	ZBU@
le tier	>Bb@
le tier payant	>Bb@
le tip	AJc>
le toca	=Hg8
le tribunal	D@[K
le trop	cA@>
le trop perçu	cA@>
le verrà	V^<G
le è	<o4.
lead	CBFb
leak	@P?b
learn	BAEa
lease	FIDa
leaseauto	]CN3
leasingfahrzeug	YFQ>
leasingfahrzeug :	YFQ>
least	@IRT
least _ busines	IMd=
least three	IMd=
least three busines	IMd=
leav	>IJc
leav _ #	0=hL
leav _ bank	1L>o
leav your	GI8_
leav your bank	1L>o
leav ¤	4@iF
leav ¤ #	4@iF
leave	Y;SL
leave _ account	dHD?
leave _ bank	bNF@
leave it	8GBh
leave your	lI?9
leave your account	dHD?
leave your bank	bNF@
leclerc	::@k
lectura	(5fI
lectura _ #	IFAa
lectura _ :	?=h:
lectura actual	CA/m
lectura actual #	IFAa
lectura anterior	HF3h
lectura estimada	F1i9
leden	VFb2
leden zonder	HIg6
ledenvergader	9;?j
ledenvergader is	ACEb
ledger	_c;3
leeg	/In5
leergut	=7La
leerlingenvervoer	bJP6
lees	76=j
leest	OdA8
leest u	OdA8
left	A8YY
left #	CKBe
left _ #	;MEh
left _ pay	W>Y6
left _ the	AU]=
left _ you	@HBa
left for	@HBa
left for you	@HBa
left the	CHc?
left to	Y>X5
left to pay	W>Y6
legal	^6>X
legal _ cover	[GW8
legal expens	[GW8
legal expens cover	[GW8
legale	M7Ka
legen	HEf:
legen sie	HEf:
legge	Sa4S
lehnt	9Di:
lehnt ab	9Di:
lehrbetrieb	UGR;
lei	a+JU
lei _ deve	eF?=
lei non	d;GH
lei non deve	eF?=
lei paga	]JN;
leider	-/aZ
leider _ erlassen	I=f:
leider nicht	8#jK
leider nicht erlassen	I=f:
leider noch	GHc;
leihinstrument	@?@d
leistung	><<l
leistungen	:4aV
leistungsdatum	:BBd
lekkage	A]@M
lekker	dHC?
lendemain	UA?V
lent	>CCc
leo	AFFd
les	F9aS
les #	Ja>W
les # jour	EU/d
les _ #	,6i>
les _ :	_BM9
les _ de	GN<c
les _ des	@FVU
les _ du	7F<i
les _ en	DKl4
les _ enregistré	HJ_?
les _ jour	DS3g
les _ le	BJBa
les _ pour	FC@a
les _ seront	L9a?
les _ sont	G>^K
les adhérent	BJaC
les autr	?HdA
les bulletin	=JaH
les droit	D;aM
les famill	;IcQ
les frai de	X^U%
les frai du	@NBa
les paiement enregistré	HJ_?
les parent	VBY<
les petit	;GB_
les pénalité	MI]@
les règlement	@Ap,
les tilleul	^A9P
lesen	Da@@
lesen _ ihre	Da@@
lesen sie	Da@@
lesen sie ihre	Da@@
lesgeld	_:i&
less	A5^S
less _ #	EGcA
less _ note	K>g:
less _ receiv	]Lc&
less _ ¤	=Mh=
less credit	?<PV
less credit note	K>g:
less deposit	;FZP
less payment	]Lc&
less payment receiv	]Lc&
less than	EHi9
less than #	HHc?
lessen	.g=D
lesson	Q.[Q
lesson #	>JFf
lesson _ #	4E@n
lesson _ with	FEaD
lesson _ ¤	AH?f
lesson cancell	FEaD
lesson cancell with	FEaD
let	39dI
let _ know	KMCa
let op	;;f;
let's	AKIb
letter	5EBg
letter _ #	CIEb
letter _ claim	IZ8V
letter of	L^>H
lettera	BCAc
letting	??Cg
lettre	A?=h
lettura	;ULV
lettura _ #	DGIa
lettura _ :	Ia>O
lettura rilevata	BFIa
letzt	CFaD
letzte	Q8MV
letzte frist	;JAg
letzte mahnung	@?>f
letzte rate	XHd4
letzte zahlung	>KYK
letzten	3=Q]
letzter	aE=H
level	@@Dg
lever	U8[?
lever _ #	<M4n
leverancier	AH@a
leverancier _ de	BI=b
levi	AHBd
levy	M72k
levy _ #	<DCd
levy ¤	?ECc
levy ¤ #	?ECc
ley	EB9i
lezione	Y4j7
lezioni	?U@R
lezioni di	N]3D
lg	W?LP
lg franz	ZIN>
li	6cCN
liability	Q9MX
liable	;<^O
liable _ the	EGa?
liable for	<Bg<
liable for the	EGa?
liberado	;JbP
liberale	>j96
libero	CADa
library	2]4U
library fine	EdD=
libérée	<If?
licence	ADCg
licence #	AFFb
licence _ #	BFFa
licence is	La@M
licencia	T<LP
licens	=BNZ
license	>F?d
licentie	WEY9
lid	677p
lidgeld	]HU;
liebe	L7<j
liebe eltern	@DBc
lieber	JI?a
lief	jA=>
lieferung _ #	BJ@a
lieferung am	CK@a
lieferung am #	CK@a
liegen	@H;f
liegt	cFL@
liegt _ kein	MMg:
liegt _ nicht	8ESS
liegt _ vor	0]GU
liegt _ zahlschein	c?>D
liegt bei	/;cO
liegt nicht	39N[
liegt nicht vor	39N[
liegt uns	+a[C
liegt uns kein	MMg:
liegt uns nicht	8ESS
liegt vor	~8"&
liegt vor zahlschein	c?>D
lien	@A;e
lieu _ #	YX7J
lieu _ la	FEc;
lieu de	H;cG
lieu le	V@=R
lieu le #	V@>P
lieu les	Ka@D
lieu les #	Ka@D
lieu à	BIh1
life	7b8J
lift	/V.^
light	E@Dc
ligne	/6Xa
ligne #	AGId
ligne # #	AGMc
ligne _ #	AGMc
ligne _ le	=O]V
ligne sera	BI?c
like	HS>a
like the	GKEa
limit	<95n
limit _ #	G;?d
limite	;HN_
limite _ #	HObA
limpieza	A9Ed
limpieza de	GA<b
linde	<7Ah
lindenhof	97=o
lindenhof #	?<Bg
lindenweg	CEHc
lindenweg #	CEHc
lindqvist	<69l
line	D?:j
line _ #	:IGj
line rental	CMHa
linea	:)Vj
linea #	@GDd
linea _ #	@,lQ
linge	9:;j
link	C:Lb
liquida	q4R*
liquida el	IEl4
liquidación	2a^;
liquidación _ de	Fb@C
liquidación _ expensa	HDDa
liquidación anulada	Ff<D
liquidación anulada de	FaBE
liquidación de	>?:k
liquidación de expensa	HDDa
liquidada	x06(
liquidado	l?36
liquidar	JLd=
liquidato	n=19
list	@4.s
liste	FE?a
lite	_6Z=
liter	>ADh
litige	GE=b
litigio	CACb
litoral	;<=g
litr	=EBl
litre	BB9g
little	:;;o
little acorn	GCGb
live	DGBb
livraison	;J:j
livraison _ #	;K<i
livré	:CCd
livré _ #	<EAe
livré le	<EAe
livré le #	<EAe
llamada	<@Pa
llamada a	CC?c
llame	<<Hd
llame _ #	>AXY
llame al	=AUa
llame al #	>AXY
llave	>;3m
llc	ACCc
llegado	MJc?
llp	<8@i
lo _ a	O<a8
lo _ al	3FZZ
lo _ ante	JEAa
lo _ con	@GLY
lo _ de	gF7G
lo _ debe	FJaC
lo _ el	c?EC
lo _ en	dRL?
lo _ entro	NO=c
lo _ il	hF>8
lo _ la	U;B_
lo _ pagado	ZH?W
lo _ por	Z<;X
lo _ su	f>H4
lo cobramo	aJGB
lo contrario	@@Ae
lo faccia	>C[S
lo paga	k;S"
lo pagó	mC:0
lo paso	PKZ>
lo paso por	PKZ>
lo que	M;XS
lo que debe	FJaC
lo que la	BMaJ
lo riceve	:MaS
lo spurgo	OJa3
lo stesso	;BaJ
lo studente	KKk3
lo studio	G@@a
lo volveremo	_@P4
lo volveremo a	_@P4
loan	A5Mc
loan _ #	;GAg
loan company	aIL;
local	[5KJ
local _ tax	OF^>
local property	OF^>
local property tax	OF^>
locale	>>:g
locataire	C?ZS
locataire :	>ISX
locataire : #	HLaA
locataire : m	@KC^
locataire _ m	@KC^
location	LB5i
location de	AE@d
locative	>FEb
locative cadastrale	>FEb
locatore	U^?:
locazione	>FbM
lock	J@>a
locker	PD>b
lockout	BBDa
lockridge	:<Bg
lodg	DDDa
loft	D@Ed
logement	N=QS
logi	REZ9
logs	@A?e
lohn	e1CH
lohnabzug	q-I/
lohnanteil	H>US
loket	GDDa
long	MH1d
longer	%eY?
longer _ a	NKd=
longer accept	G@TR
longer hold a	NKd=
longer pays	?Bg>
longer stand	Ig;8
look	3MHa
look again	KDd<
look like	EaBB
loon	[8EP
loon _ uitker	>LNW
loon of	>LNW
loon of uitker	>LNW
loopt	[=5a
loopt _ de	dI>>
loopt _ en	ZJ>K
loopt het	ZL_8
loopt nog	[N[;
loopt via	jF78
loopt via de	dI>>
loredana	A?Be
loro	AIj7
lors _ la	VGT;
lors de la	VGT;
los	DNaC
los #	XdD=
los # mese	aKa8
los # ¤	NfC6
los _ #	6.[T
los _ con	/GpI
los _ de	ac0<
los _ del	Ia<X
los _ domiciliado	;LNa
los _ en	1GhO
los _ hecho	JLl.
los _ le	XM>[
los _ mese	_HP@
los _ no	<?^L
los _ por	VA_8
los _ que	CD=d
los _ recibo	:LQ]
los _ ¤	MfB9
los abono	FCaC
los client	FGbB
los client con	FGbB
los daño	HJj4
los demá	9MgG
los gasto	aXU0
los gasto de	_ZK2
los inquilino	@ICa
los mese	fL??
los otro	?DaL
los pago	ENm3
los peaj	hL9B
los primero	FKf:
los próximo	@KWY
los que	>JbD
los recibo	.:;v
los recibo domiciliado	;LNa
los servicio	YBS8
los socio	FMaD
los vehículo	E>c>
lost	:;:m
lot	9A?v
lot #	<@Cp
lote	;FAd
lote y	?GBb
lots	?DCf
lotte	C?He
love	<@=l
lovely	FD@d
low	<?fF
loyer	aHHF
loyer _ janvier	?JDa
loyer de	3Y>_
loyer de janvier	?JDa
loyer du	>MCd
loyer est	=Dj4
lpt	VH_=
lpt :	VH_=
ls	f.S.
lsv	~"h"
lsv :	SIX8
lsv ?	IHl/
lsv _ #	uA/2
lsv _ ebill	CKc?
lsv _ ihrer	BJaF
lsv _ les	>Lb@
lsv _ nicht	aC@I
lsv _ pas	dC<=
lsv _ per	bG6A
lsv _ prossima	>JdI
lsv _ usare	SHZ:
lsv am	bG=C
lsv am #	bG=C
lsv belastung	Y?g2
lsv belastung per	bG6A
lsv bitte	aC@I
lsv bitte nicht	aC@I
lsv dalla	>JdI
lsv dalla prossima	>JdI
lsv fini	>Lb@
lsv fini les	>Lb@
lsv le	aLKA
lsv le #	aLKA
lsv ne	dC<=
lsv ne pas	dC<=
lsv non	jI7B
lsv oder	@Je>
lsv oder ebill	CKc?
lsv von	BJaF
lsv von ihrer	BJaF
lt	_A?S
ltd	L2/h
luc	=;@g
luce	[81f
luego	6DbJ
lugar	5=TZ
lugar _ la	IGd9
lugar a	IGd9
lugar a la	IGd9
lui	3A^U
lui _ ce	FMa@
luis	98Dg
luka	<l81
lukt	JG?a
lukt _ niet	JG?a
lun	<BCg
luna	B@Ae
lunch	7a1U
lundi	G3TY
lundi #	AF=e
lune	KA6c
lune _ viern	GMGa
lune a viern	GMGa
lunedì	??@e
lupe	?CEb
luz	0:Mg
là	:;Fb
längsten	?E>e
lässt	=AZQ
läuft	^4?S
läuft der	@O_I
läuft noch	EFf8
läuft über	k>:1
légale	QH:a
léo	bEH?
lì	=ABi
lì #	=CKh
lì _ #	BIKb
límite	83Dk
límite _ pago	DJAa
límite de	=47p
límite de pago	DJAa
línea	Y0FY
línea _ :	B@cD
m	U7C[
m #	Q>UL
m # #	aL?F
m :	4E_I
m : #	@LCf
m : ¤	;GaB
m _ #	RA7Z
m _ mme	EGHa
m _ ¤	6CYM
m et	EGHa
m et mme	EGHa
m n	aFGH
m à	HEAa
ma	&7Oo
ma _ tua	DIaF
ma facture	>Ya.
ma il	KK>b
ma la	B9YX
maak	=;fK
maak _ #	FLaD
maak _ bedrag	8HhC
maak het	+=cS
maak het bedrag	8GhC
maak je	HIm+
maak ¤	FLaD
maak ¤ #	FLaD
maakt	_@W3
maakt _ u	KKd=
maakt _ zelf	BId?
maakt dit	eL=>
maakt moet	KKd=
maakt moet u	KKd=
maakt u	3HgK
maaltijden	e3K?
maaltijdkaart	h=V/
maand _ de	>KaF
maand huur	HHaC
maand niet	<a;T
maand zelf	_KN;
maandag	W32a
maandag #	]I>H
maandag # januari	aL?E
maandag _ januari	aL?E
maandbedrag	aDP@
maandelijk	gE:<
maandelijkse	AEcF
maanden	7<5u
maanden ;	CLaA
maanden _ het	DLb?
maanden na	LM?b
maar	0TVR
maar _ de	GaO;
maar de	F8dP
maar weg	@m<0
maart #	T=*[
maart _ #	aD<G
maart is	@7e@
machine	pHD6
macht	BE?e
machtig	U'y&
machtig #	dJ?A
machtig :	aAP7
machtig : ja	hE:;
machtig _ #	q2J(
machtig _ afgegeven	=Ei<
machtig _ de	?Hi7
machtig _ en	HHa@
machtig _ ingetrokken	EGaF
machtig _ ja	hE:;
machtig _ niet	BDcC
machtig _ per	CGaB
machtig _ u	TFa1
machtig bekend	CGc@
machtig ingetrokken	55n5
machtig ingetrokken per	CGaB
machtig is	X8X0
machtig is ingetrokken	EGaF
machtig ons	@GbF
machtig ons en	HHa@
machtig sepa	4Fl@
machtig voor	BLc?
machtigingsformulier	33y&
machtigingsformulier _ invullen	EHd;
machtigingsformulier bijgevoegd	:<j7
machtigingsformulier invullen	A>g9
machtigingskenmerk	hDD:
machtigingskenmerk _ #	fFE;
madame	?3@q
madame perrin	ZK[9
made	6LWU
made #	VJ@R
made _ #	7@^S
made _ the	HJk5
made after	BFaE
made after #	DGb@
made in	JMaB
made in the	JOe;
made up	H_E?
madre	[9W<
maes	=<>i
mag	,PWR
mag u	B@f9
mag weg	B<d=
maggio	f_;8
maggio #	[7AH
maggio _ di	8>iA
maggio _ ¤	W@U<
maggio residuo	W@U<
maggio residuo ¤	W@U<
magistrat	;><g
magistrat court	=C>c
mahngebühr	-MVQ
mahngebühr _ #	=>/q
mahngebühr _ hauptforderung	E2u&
mahngebühr _ wir	AKe/
mahngebühr ausgebucht	E[T>
mahngebühr erlassen	H8k1
mahngebühr haben	BQX=
mahngebühr haben wir	BQX=
mahngebühr storniert	G>f6
mahnkosten	2(Fk
mahnspesen	42TV
mahnung	+J1r
mahnung _ #	:[6[
mahnung _ wir	HJ=b
mahnung berechnen	HJ=b
mahnung berechnen wir	HJ=b
mahnung ist	B?aO
mahnung vom	=^7U
mahnung vom #	=_7S
mahnungen	Aa5[
mai	fPL+
mai #	^,.[
mai _ #	@?[N
mai _ sie	?7aZ
mai attivato	FaBA
mai solde	Z3ZC
mail	AJEa
mail _ #	9c6J
mail _ check	aAR3
mail _ your	FJ=e
mail a	aAR2
mail a check	aAR2
mail to	GGAc
main	5;5r
main d'œuvre	DDAc
maintain	DBCc
maintenance	8:4o
maintenu	?%q8
maintenue	A8h:
mairie	L;C_
mairie de	@BBc
mais	8=VZ
maison	?]@R
majoration	BOCa
majorée	FEBb
make _ #	DGAd
make _ there	aLL>
make check	DJAa
make sure there	aLL>
make your	DHAa
make ¤	EGAc
make ¤ #	EGAc
maken	U5YK
maken _ geen	HC_>
maken _ niet	@>YN
maken betekent	@>YN
maken betekent niet	@>YN
maken geeft	HC_>
maken geeft geen	HC_>
making	A=7i
mal zum	?McQ
maladie	S<VG
malati	S=A^
malerbetrieb	A=Ce
malgré	@<5l
malgré nos	EC=d
man	>?;i
management	:::l
manager	;H>b
manca	:=UX
mancano	6/cG
mancano #	97aN
mancano _ #	F=_D
mancano ¤	G>aB
mancano ¤ #	G>aB
mancante	<?i;
mancanza	9IRV
mancanza di	AZX0
mancata	C7ZR
mancato	8ZQH
mancato arrivo	BeG2
mancato pagamento	??NZ
mandaat	k>>5
mandaat _ #	k>>5
mandamo	<d:T
mandantin	@=9g
mandat	W<RJ
mandat :	WK?[
mandat _ #	xQ/(
mandat _ am	B@g=
mandat _ enregistré	d@B3
mandat _ erloschen	HJaA
mandat _ haben	>Mh;
mandat _ prélèvement	DKaF
mandat _ vor	eJ:G
mandat _ wir	NK9a
mandat bitte	DDh6
mandat de	DKaF
mandat de prélèvement	DKaF
mandat erteilt haben	>Mh;
mandat hinterlegt	DEo-
mandat ist	HJaA
mandat ist erloschen	HJaA
mandat liegt	bHa/
mandat liegt vor	eJ:G
mandat rum	AGb>
mandat sepa	BLc@
mandat widerrufen	B>h<
mandat widerrufen am	B@g=
mandate	m6l"
mandate _ #	pA44
mandate held	9@j6
mandate ie	aJAC
mandate ie #	aJAC
mandate overleaf	KMa@
mandato	y1T"
mandato #	x:-2
mandato _ #	s=/6
mandato _ cnd	MH^?
mandato n	j9A3
mandato n cnd	MH^?
mandato per	@JTW
mandato per addebito	ALaL
mandato revocato	@Fi1
mandato sdd	6Ep9
mandato sepa	XCc4
mandatsref	e@B<
mandatsref _ #	e@B<
mandatsreferenz	dJ@A
mandatsreferenz _ #	dJ@A
mandiamo	Ga:[
mandir	?9@d
mando	4Z;a
mangel	:;k8
mangel deckung	:;k8
mann	aKD?
mano	1NS^
mano _ obra	AP;a
mano de	AP;a
mano de obra	AP;a
manodopera	AB@e
manodopera #	EHAa
manquant	=C^Q
manque	0=>l
manque #	@Ie=
manque # ¤	@Ie=
manque _ ¤	@Ie=
mantenere	ZL<Y
mantenimiento	a?9R
mantiene	D3h@
manufacture	CEEa
many	@D>b
maple	>?@f
mar	K7G]
mar #	N:MV
mar # #	>E>l
mar _ #	2D<t
marca	GC?c
marca _ bollo	HDBa
marca da	HDBa
marca da bollo	HDBa
march	X?HS
march #	]C8Q
march # ¤	.LHt
march :	XM7Y
march _ #	LA=]
march _ pay	AKbC
march _ your	TNW=
march _ ¤	.L?v
march please	AKbC
march please pay	AKbC
marchetti	B?Dd
marco	;=bC
marcu	A?Be
mardi	=DDg
margaret	7>Ai
marie	@>Ef
marina	B@Cb
marisol	B>?c
mark	EDcB
mark _ to	HJe;
mark refer	HJe;
mark refer to	HJe;
market	8=Dk
marktgemeinde	CADa
mars #	J86f
mars :	UIY<
mars : #	WJU>
mars _ le	>@cO
marsh	A@Cd
mart	@CFg
mart #	ADHf
marta	a6AY
marta la	eDD2
martedì	<BEd
martedì e	EH>b
martina	?>Fa
marzo #	Z?7O
marzo :	VC[@
marzo : #	aDX@
marzo _ #	a<NH
marzo _ las	=IaL
marzo _ retta	5e^-
marzo cargaremo	AHa?
marzo de	]A8K
marzo de #	]A8K
marzo la	T<]H
marzo y	cF;D
mas	ABa@
maschinell	H=QX
maschinell _ und	I?WQ
maschinell erstellt	H=QX
maschinell erstellt und	I?WQ
mascota	?DYX
massima	H@d=
massimo	>;ZW
master	T7QS
master account	[GX<
mastercard	l6P6
mastercard #	nFK0
mastercard _ #	g=:<
mastercard ending	dID=
mastercard ending #	dID=
mateo	?<?f
materia	ED@b
materia energia	GDAa
material	1WNL
material _ #	=f8=
material und	G@@d
math	ABFc
matin	a:3W
matièr	=ADf
matièr résiduell	=ADf
matricola	>?Fe
matricule	<EId
matricule :	@MLc
matricule : #	@MLc
matricule _ #	=KLf
matron	<GJe
matrícula	XG;e
matrícula #	8?Al
matrícula :	@JHd
matrícula : #	@JHd
matrícula _ #	=GCh
matrícula a	dK>H
matrícula del	DI@c
matrícula en	HNh7
matrícula gratuita	AS],
matter	=C=i
maureen	CHJa
mav	8Do.
maximaal	@HMZ
may #	V;;]
may # #	J@:d
may # :	<NGg
may # ¤	_H7T
may _ #	I9Hc
may _ :	<NGg
may _ be	OJi7
may _ this	=<gI
may _ to	FH?d
may _ ¤	_H6U
may apply	LJ:e
may bill	IDAa
may follow	E:Ce
may have	HAGa
may have to	OO?a
may make	?Fg;
may not	HGaC
may pay	MO?a
may please	^MS7
may refund	LO^@
may then	ONb>
mayo ;	^GI9
mayo _ #	S7=R
mayo _ se	DDe:
mayo de	S7=R
mayo de #	S7=R
mayo y	DDe:
mayo y se	DDe:
mayor	9>?g
mazda	>FJe
mazda #	>FJe
maître	?;?i
mañana	F@>c
mc	P>8]
mc #	cCC?
mdm	CBGc
me	/W7l
me _ #	HH@e
me _ a	;?=g
me _ de	Fg@7
me _ el	7AYU
me _ un	MNb>
me by	IKDb
me equivoqué	Fg@7
me equivoqué de	Fg@7
me faire	MMb=
me ha	JGj3
me hace	@LaJ
me la	>>ZR
meal	CAdA
mean :	WLQ@
mean : #	WLQ@
mean _ #	WLQ@
mecánica	B;aP
mecánica _ la	FAaB
mecánica de	FAaB
mecánica de la	FAaB
med	GAGa
mede	<JFd
mededel	5>Ri
mededel #	@G>m
mededel # #	@G>m
mededel _ #	?G=o
medewerker	a:M:
media	6;@k
mediante	W^K9
mediante la	<Rh5
medical	*54|
medical aid	@@=e
medical center	DACc
medicare	g1FF
medicare and	YAN>
medicare and your	YAN>
medicare no	hD>3
medico	A@Bb
medidor	CDKb
medio	22Hj
mee	D1^K
mee _ de	aD=L
mee als	B@]K
mee in	bGB?
mee in de	bGB?
meer	+aZG
meer _ betalen	@aBD
meer _ op	:DdE
meer _ uw	=Be=
meer en	5BdC
meer ingehouden	:DdE
meer ingehouden op	:DdE
meer naar	EJaB
meer te	@aBD
meer te betalen	@aBD
meer verschuldigd	^a19
meer via	=Be=
meer via uw	=Be=
meerpersoon	CCFb
meet	GCLa
meet _ #	;EU[
meet _ whole	dJ:B
meet is	ALOa
meet on	?HJc
meet on #	DHLa
meet the	cI8J
meet the whole	dJ:B
mehr	2jIF
mehr als	?9aO
mehr möglich	><j3
mei	cM7E
mei #	@:Ah
mei _ door	?JcG
mei is	?JcG
mei is door	?JcG
mei niet	AHaF
meinem	@HaI
meinem konto	BJd?
melden	5>He
melden _ sich	>MaG
melden sie	>MaG
melden sie sich	>MaG
member	/RD]
member #	==<h
member _ pay	GLf:
member on	CKd>
member who	FKd>
member who pay	GLf:
membership _ #	@?Ra
membership cancell	E>g=
membre	4hGC
membre d'honneur	@m?,
memo	*w-D
memo _ non	?b8P
men	BEEe
mend	CEIa
menge	C?De
meno	;8eN
meno _ #	;>o2
meno _ scorso	VG=Y
meno de	FEc>
meno de #	FEc>
mensa	J0dE
mensa #	BI@a
mensa _ scalata	eH<<
mensile	W>TD
mensili	cJCA
mensual	oK29
mensualidad de	=KK^
mensualisation	F?u)
mensualisé	s;U#
mensualisé :	^J_4
mensualisé : vous	[KU@
mensualisé _ vous	[KU@
mensualité de	aM@P
mensuel	L<aK
mention	B=[U
menu	DIEb
menuiserie	B?Dc
meramente	YZB=
meramente informativo	YZB=
mercancía	;9^Q
mercato	CADa
mercato libero	CADa
merce	3aUE
merce _ a	D>K]
merce spedita	C8h<
merci !	v8*4
merci :	;Hp.
merci : #	;Hp.
merci _ #	;Hp.
merci _ faire	DIf;
merci _ la	CIbA
merci _ nous	;CaL
merci _ payer	GMaD
merci _ régler	CGg@
merci _ verser	@He=
merci _ votre	aa2H
merci d'approvisionner	iC?:
merci d'approvisionner votre	iC?:
merci de	1JgP
merci de faire	DIf;
merci de la	CIbA
merci de nous	;CaL
merci de payer	GMaD
merci de régler	CGg@
merci de verser	@He=
mercredi	5C:m
mes _ garantía	^BU4
mes _ se	DGf9
mes de	R=OP
mes de garantía	^BU4
mes no se	DGf9
mese	L:Ja
mese :	VLa=
mese _ #	EFcA
mese _ addebito	YLS:
mese _ el	EKCb
mese _ la	^G?J
mese di	:?XZ
mese la	;JeA
mese sin	]C@P
mesi	77@n
mesi _ #	CAd<
mesi dalla	SJ@V
mess	>FBb
message	>;:j
met	eCKD
met #	LB8h
met # #	=L>j
met _ #	[9TF
met _ :	>Ft*
met _ c	?j2:
met _ gegeven	?FE_
met _ groet	CEEa
met _ incasso	<Mm8
met _ jaar	?JDd
met _ laatste	JMd:
met _ nota	>@dK
met _ te	IK7f
met _ tego	dF=G
met _ teruggaaf	]>U9
met _ van	:<9k
met _ waarborgsom	eE;C
met automatische	<Mm8
met automatische incasso	<Mm8
met bancontact	aMAE
met creditcard	bES9
met de laatste	JMd:
met de waarborgsom	cF=D
met deze	79dR
met domiciliër	:EaS
met een	:BXR
met het	_TE<
met ideal te	IK7f
met incasso	:En4
met je	]@6O
met ons	^F@J
met uw	q6J/
met uw tego	dF=G
met uw teruggaaf	]>U9
met vriendelijke	9A?g
met vriendelijke groet	CEEa
meter	0M:l
meter #	ABHh
meter _ #	EEHa
meter read	@IM_
meterstand	0F]T
meterstand #	>HMe
meterstand # #	>HMe
meterstand _ #	>HMe
method	l>W+
method :	aAX)
method : cash	9Mj9
method : dd	_AK:
method : direct	aKC?
method : none	7Gi9
method : visa	fO=?
method _ cash	9Mj9
method _ dd	_AK:
method _ direct	aKC?
method _ none	7Gi9
method _ payment	?JNY
method _ visa	fO=?
metodo	7?k4
mettre	CJaB
metà	>AeB
mevr	?5=j
mevrouw	68Kk
mevrouw de	KLcC
mg	ABDh
mg l	EHEc
mi	IB2n
mi dispiace	DU<W
mi fa	LEaA
mia	@D=h
mich	Ce6O
middagtoezicht	ABDc
midi	AE@e
midnight	ALJc
midnight _ #	ALLd
midnight on	ALJc
midnight on #	ALLd
mientra	BEbB
mientra _ resuelve	CGb=
mientra se	CGb=
mientra se resuelve	CGb=
miete	X@[<
miete _ #	RK@[
miete für	[FR=
mieter	Q>XE
mietzin _ #	<G^K
miglia	^@T>
mijn	4>XV
mijnheer	=9@j
mil	DG=d
mila	DDCa
mile	b7[8
mileage	8?Ci
mileage _ #	>EEb
milk	=?Bg
mill	>?Fe
mille	AACc
millesimi	A;;h
min	6<?k
mind	CU<V
mindestbetrag	EGe@
minibar	.<mI
minimum	8;5t
minimum _ due	GBCa
minimum payment	@A0p
ministerio	kI5D
minorée	CAi?
minuta	VaC6
mio	?GZX
mir	Q@8e
mis	7YaB
mis _ recouvrement	LfC:
mis en	?f;J
mis en recouvrement	LfC:
mise	G;Dc
mise _ demeure	DCDa
mise _ recouvrement	AEAd
mise _ service	YOa?
mise en	I?Ea
mise en demeure	DCDa
mise en recouvrement	AEAd
mise en service	YOa?
mislukt	*6s@
mislukt _ #	XJ6^
mislukt maak	HMi3
mislukt zelf	:G^R
mislukte	?Ji8
mislukte _ :	@Jc?
mislukte incasso	@Jc?
mislukte incasso :	@Jc?
mismo	87R^
miss	,4Fm
miss _ due	CJm0
miss _ payment	<Go+
miss a	7@VR
miss a due	CJm0
miss a payment	<Go+
miss appointment	MIc?
mistake	3jT2
mistake and	E[?P
misura	74aQ
misura insufficiente	?If<
mit	i0RF
mit #	RB1f
mit # ¤	LC:b
mit _ :	7Am?
mit _ bank	BF<c
mit _ beitragsrückerstattung	aBL:
mit _ brauchen	BMaG
mit _ des	=DaG
mit _ endziffern	aIO>
mit _ grüßen	?EBb
mit _ guthaben	h?>E
mit _ hinterlegten	aH:C
mit _ karte	dM?>
mit _ kasse	jA78
mit _ kaution	aGK=
mit _ krankenkasse	ZIU:
mit _ miete	OIZ>
mit _ nächsten	e:N4
mit _ oder	8Gp3
mit _ rechnung	5Cl4
mit _ sepa	>JSY
mit _ sparen	=Gf=
mit _ umsatzsteuerguthaben	]EN@
mit _ vom	Fb=?
mit _ wirkung	HIaA
mit _ ¤	LC:b
mit _ ögk	U@V9
mit bankeinzug	CHa@
mit befreiender	HIaA
mit befreiender wirkung	HIaA
mit beiliegendem	7>Ai
mit dem	aGU-
mit dem nächsten	dBE;
mit der	j1H@
mit der hinterlegten	aH:C
mit der miete	OIZ>
mit der nächsten	NC_<
mit der ögk	U@V9
mit ebill	ANc@
mit ec	dM?>
mit ec karte	dM?>
mit einzugsermächtigung	9Ni=
mit freundlichen	?EBb
mit freundlichen grüßen	?EBb
mit ihrem	c=HD
mit ihrem guthaben	h?>E
mit ihrem umsatzsteuerguthaben	]EN@
mit ihrer	n9<B
mit ihrer beitragsrückerstattung	aBL:
mit ihrer krankenkasse	ZIU:
mit kreditkarte	UK[:
mit kreditkarte oder	CLb@
mit lastschrift	-Hu/
mit lsv	IIb=
mit lsv oder	@Je>
mit uns	g@F4
mit verwarnungsgeld	BC@c
mitad	H?m6
mitad _ la	?EaB
mitad del	>Ff:
mitbringen	<@aM
mitgli	<=Eh
mitglieder	;CaR
mitgliedsbeitrag _ #	NFa=
mitgliedsbeitrag von	NFa=
mitgliedsbeitrag von #	NFa=
mitgliedsbeitrag wird	Fa?8
mithin	?C>f
mithin _ zu	EE@b
mithin sind	EE@b
mithin sind zu	EE@b
mittagessen	V5^B
mittagessen märz	a@f+
mitte	^;8P
mittel _ von	eL:@
mittel einziehungsauftrag	kF79
mittel einziehungsauftrag von	eL:@
mittel lastschrift	@JaG
mix	CFCa
miércol	>ECb
ml	<BJg
mm	>?Ec
mme	QA1f
mme _ est	gCH5
mo	BGCg
mobil	<A@h
mobile	ZB)f
mobilfunkrechnung	kC?4
modalità _ :	OLY@
modalità _ mp	@J=e
modalità pagamento :	OLY@
modalità pagamento mp	@J=e
mode	fRO1
mode :	;D8i
mode _ paiement	gDJ0
mode _ règlement	NH^<
mode de	]Da+
mode de paiement	gDJ0
mode de règlement	NH^<
modelo	<a9X
modelo de	JfA9
modem	5>N_
modem _ #	9FcN
modem rata	:MEf
modem rata #	:MEf
modo	?EZM
modo virtuale	?EZM
modulo	1Cs:
modulo allegato	GLb<
modulo di	7Dm:
modérateur	=@PZ
modérateur _ régler	ILe<
modérateur à	ILe<
modérateur à régler	ILe<
moet	33Sc
moet _ bedrag	EMc?
moet _ bijbetalen	MOc<
moet de	H7iB
moet u	DBi@
moet u bijbetalen	MOc<
moet u nog	HIf=
moet u wel	KEa>
moeten	TY4U
mogelijk	G9j<
mogen	@@=g
moi	6@Hc
moi _ le	@N_P
moin	>6RY
moin _ #	B;]J
moin de	B;YO
moin de #	B;]J
mois _ :	=Kj2
mois _ le	aDIE
mois _ à	<EbH
mois ci	<]Y:
mois sur	AJDc
mois à	IL8h
moitié	28Wa
moitié de	;GaL
moitié est	@KaD
mokoena	?B>f
molenstraat	AGId
molenstraat #	AGId
molestia	>e3Y
momento con un	KMa?
mon	4=:p
mon #	>HFd
monat	JD:h
monat der	>JZS
monat nach	LL<c
monate	UA3b
monaten	AE<g
monatlich	c=V4
monatlicher	=IXU
monatlicher abschlag	BL?b
monatsbeitrag _ #	QLW>
monatsbeitrag von	QLW>
monatsbeitrag von #	QLW>
monatsende	YL@T
monatsersten	pJA0
monatsersten _ ihrem	aLHA
monatsersten von	aLHA
monatsersten von ihrem	aLHA
monday	AC@h
monday #	GGCd
monday # january	HIFa
monday _ january	HIFa
money _ the	CJCa
money _ your	UF?T
money _ ¤	?BOW
money by	;FKa
money is	QV^:
money order	:?I_
money to	?H]J
money we	BIaD
moni	lED3
monitor	;>Dd
monnaie	WJU>
monnaie famille	WJU>
monsieur	:7:r
montag	@;Bh
montant	JZ>K
montant :	a04P
montant : #	a04P
montant _ #	[*.a
montant _ le	dC<H
montant _ payer	>8QZ
montant _ prélevé	KJa@
montant _ sera	f9H7
montant _ sur	aHGB
montant _ votre	MH<a
montant _ à	Sf;1
montant de	SE5a
montant débité	aIFC
montant dû	6::i
montant prélevé	u753
montant prélevé le	gFE:
montant sera	PHZ<
montant sera prélevé	KJa@
montant à	0dAK
montant à payer	>8QZ
monte	>AEe
monteur	DHc=
month :	EO@a
month _ #	6GYR
month _ on	[N^8
month _ you	DNh<
month after	DMGa
month before	NNa@
month before the	NNa?
month end	CB@c
month is	XN?Q
month left	DEd<
month to	FI@a
month when	ENh;
month when you	ENi9
month with	KMaB
month ¤	<F^I
month ¤ #	<F^I
month's rent	:Mh=
monthly	_A@N
monthly _ :	>L;f
monthly _ debit	bH>D
monthly _ from	:Ng<
monthly bill	;H_O
monthly direct	bH>D
monthly direct debit	bH>D
monthly payment	ID:e
monthly payment :	>L;f
monthly premium	=O]S
monto	K7ZV
moor	5A@m
moos	U_B=
mora	(nM9
mora _ #	HEBb
mora _ al	F[?M
mora stornata	IAe?
moran	4a?D
more	P?Ea
more _ #	JJBa
more than	CF<h
more than #	JJBa
morn	=FBg
moroso	BH8j
mortgage	Z<=S
most	CE=c
mother is	aKHD
mother's _ paid	aHU>
mother's pre	aHU>
mother's pre paid	aHU>
motivo	;7Ta
motivo :	=8U[
motor	O7<c
motorrijtuigenbelast	Q/WW
moulin	?B@f
moved	88aL
moved to	?@e;
moyen	9<]a
mp	h=<@
mp #	h=<@
mp # bonifico	:HR^
mp _ bonifico	:HR^
mq	=BEi
mq #	=BEi
mq # occupanti	DKKa
mq _ occupanti	DKKa
mr	<83x
mrs	<5>t
mrs hallam	WKa:
ms	C67n
ms a	DEEa
much	Q;Aa
mucha	LI[?
mucha gracia	LI[?
muestra	1v9/
muestra _ valor	KaE:
muestra sin	KaE:
muestra sin valor	KaE:
mulhearne	7<:o
multa	4pD:
multa _ #	D?;i
multa _ los	>@p3
multa non	JbF7
multa resta	?;l5
mum	c;CE
mum has	iG:6
municipal	L>6m
municipal de	@AFd
municipale	@?<h
municipale de	CBBc
municipalidad	ECFa
municipality	96:n
museo	;BUU
music	[?RB
music service	aCT6
musikschule	85Va
muss	A@J]
muss _ #	EE>d
must	9FcQ
must _ ask	MMa@
must _ made	JL@a
must _ paid	=HdF
must _ the	=Gg:
must _ you	LIAa
must be	<GQ_
must be made	JL@a
must be paid	=HdF
must give	NMAa
must now	IJf:
must now ask	MMa@
must pay	=LfA
muster	1~3%
musterrechnung	6v8*
mutter	aKH9
mutua	^7JL
mutua el	aJDE
mutua no	;Fg?
mutual	8>:l
mutualiteit	dFK6
mutualiteit betaalt	]LQ:
mutualité	NCe8
mutuelle	S5KT
mutuelle #	h>E/
mutuelle # ¤	=Lh9
mutuelle :	dBP2
mutuelle : #	gDS(
mutuelle _ ¤	+Du3
muy	9;=k
muy tarde	?DCc
mw	N7:a
mwst	<99u
mwst #	CBAj
mwst # %	DDEj
mwst _ %	DDEj
mxn	jH7;
my	,NT[
my _ bill	=MaG
más	^7MM
más _ el	/HCp
más de	IL9h
más en	JNa@
más tardar	UF;R
más tardar el	0HCn
máximo	>H<h
märz	K3Va
märz #	=BCl
märz :	fB:<
märz im	CGAa
mètasalute	XBb.
médiateur	JG=b
médiation	EI=c
mémoire	@[JP
ménage	BCBe
ménage _ #	DGFa
ménage de	DGFa
ménage de #	DGFa
même	94nE
mínimo	9<Ed
móvil	R;PV
möchte	Ka>L
möglich	.2mP
müll	>C?d
müllabfuhr	DAEa
müllgebühr _ #	:DaP
müssen nicht	gS?1
müssen sie	@=Da
müssen uns	=G[P
müssen wir	AD9h
müsst	aFD?
müssten	7@R[
müssten sie	:JaH
n	:SK]
n # #	BJ8h
n # a	h_-;
n # del	>jO2
n # revenu	GH_@
n _ #	KX.^
n _ a	j_,7
n _ de	D?Fa
n _ del	>jO2
n _ revenu	GH_@
n a	Td<F
n a #	Jf>B
n all	=g?8
n av	Eg;?
n av #	Eg;?
n c	Ch9<
n cnd	MH^?
n cnd #	MH^?
n de	@;@k
n v	><Dj
n º	7NIa
n º #	9VNT
n º de	C?Fa
n'a	1Is8
n'a _ pu	EBj:
n'a _ que	7Fi;
n'a couvert	7Fi;
n'a couvert que	7Fi;
n'a pas	0Ml>
n'a pas pu	EBj:
n'acquitte	;JeD
n'acquitte plus	;JeD
n'ai	>J_I
n'avez	^V8O
n'avez _ à	bW=8
n'avez aucune	PC?Y
n'avez pas	<UGX
n'avez rien	cJB?
n'avez rien à	cJB?
n'avon	9>ZR
n'avon _ pu	BCk4
n'avon _ reçu	@GTP
n'avon pas	<@XP
n'avon pas pu	FFc=
n'avon pas reçu	@GTP
n'ayant	BS_;
n'ayant pas	BS_;
n'envoyez	jF7=
n'envoyez _ de	jF7=
n'envoyez pas	jF7=
n'envoyez pas de	jF7=
n'est	9gEJ
n'est _ effectuer	]X??
n'est _ encore	HGk2
n'est _ pas	LJ@_
n'est _ passée	HGi8
n'est _ précomptée	:GeE
n'est _ sur	?GVT
n'est _ un	I?L_
n'est _ une	Ga:G
n'est accordé	JDf8
n'est attendu	@d@?
n'est jamai	G?f;
n'est pas	/VFX
n'est pas encore	HGk2
n'est pas passée	HGi8
n'est pas un	I?L_
n'est pas une	Ga:G
n'est plus	7aTF
n'est plus précomptée	:GeE
n'est à	]X??
n'est à effectuer	]X??
n'intervient	>?g9
n'ont	>H^M
n'ont _ à	?If@
n'ont rien	@JcB
n'ont rien à	@JcB
n'y	BBk6
n'êtes	<Lk1
n'êtes _ mensualisé	GHaA
n'êtes _ prélevé	AJaG
n'êtes pas	<?p1
n'êtes pas mensualisé	GHaA
n'êtes pas prélevé	AJaG
na #	;-k>
na _ en	A;bB
na _ van	4:u7
na aftrek	9@m:
na aftrek van	;FfB
na betal	:DTU
na bezwaar	Di<4
na deze	>Me<
na een	KK?_
na factuurdatum	aJ@N
na het	GD;f
na ontvangst	@=cG
na ontvangst van	HGa>
na verreken	HJc?
na verzend	GK>b
naam	(3bO
naar	k*L@
naar _ verzekeraar	_JF@
naar _ zorgverzekeraar	UIV?
naar de	O6Q^
naar een	DJAb
naar het	_@=H
naar uw	TGZ7
naar uw zorgverzekeraar	UIV?
nabestaanden	>IVS
nach	0:cT
nach #	<YCU
nach # a	JK>b
nach _ #	DEcB
nach _ :	>@i;
nach _ a	JK>b
nach _ der	E?[M
nach _ des	B@XO
nach _ und	EJf8
nach ablauf	HE?d
nach abzug	DGm4
nach dem	;?aI
nach dem #	JHb=
nach den	DH@a
nach der	6C_K
nach eingang	<a;a
nach erhalt	IJ<b
nach rechnungsdatum	aLFA
nach verrechnung	JHf:
nach vollständiger	FIb?
nach zahlung	HKe9
nach zahlungseingang	G>e<
nachforderung	4]KL
nachgesehen	=i=8
nachnahme	n></
nacht	>:aH
nachzahlung	h@BC
nachzahlung _ #	M=k7
nachzahlung _ wir	bL?E
nachzahlung von	O@b?
nachzahlung von #	O@b?
nachzahlung ziehen	bL?E
nachzahlung ziehen wir	bL?E
nachzahlungen	9Ih<
nada	wZ%1
nada :	fHC<
nada ;	=M_M
nada _ pagar	l;B2
nada que	p8>-
nada que pagar	l;B2
nadat	GJ<c
nagekomen	C>YP
naheff	1_JK
naheffingsaanslag	9X;O
naheffingsaanslag parkeerbelast	>]=H
naidoo	C?Fc
nairobi	D>Fb
name	2L3m
named _ :	HG5i
namen	;@9i
namur	Z36S
namur _ #	:DFi
namur le	<FMe
namur le #	<FMe
napoli	=DHe
national	D=?e
natura	8j=5
natural	;>De
natural _ a	JMd=
natural para	KFg<
natural se	NN5j
natural siguient a	JMd=
naturale	B@Ee
nature	@]AI
nazionale	eF:G
nc	>ZLN
nc #	?[GN
nd _ #	9KIh
nd _ on	;NMf
nd _ tax	BLMa
nd half tax	BLMa
nd part	<MNf
nd payment on	;NMf
ne _ #	76^X
ne _ compte	=fC8
ne _ devez	;l@4
ne _ dispense	IEh:
ne _ en	Cc?N
ne _ envoyer	hC;@
ne _ occupez	aCCC
ne _ pas	-P]O
ne _ payer	ZMO#
ne _ plus	37eS
ne _ que	4=UV
ne _ régler	Bi8C
ne _ tenir	BXU>
ne _ utiliser	]^73
ne _ verser	d=>>
ne _ y	LLaE
ne _ être	D?NV
ne dispense	F>UT
ne dispense pas	F>UT
ne figurent	AAe=
ne figurent pas	AAe=
ne la	EL=_
ne paie	0?m9
ne pas	lQ8<
ne pas en	Ed;O
ne pas envoyer	eF=B
ne pas payer	ZMO#
ne pas régler	Bi8C
ne pas tenir	BXU>
ne pas utiliser	]^73
ne payez	>TTK
ne peut	HIg9
ne plus	LLaE
ne plus y	LLaE
ne pouvon	H>aG
ne riceverà	Hd?=
ne rien	g;<=
ne rien verser	d=>>
ne sera	4U6a
ne sera pas	AcF8
ne sont	GCaI
ne sont pas	HEdA
ne suspend	F>TT
ne suspend pas	F>TT
ne tenez	AeG5
ne tenez pas	AeG5
ne vous	Hh??
ne vous compte	=fC8
ne vous dispense	IEh:
ne vous occupez	aCCC
nebenkosten	Q>TN
nebenkosten enthalten	XDX:
nebenkostenabrechnung	@[<T
nebenkostenabrechnung #	Aa=M
nebst	CE@d
necesario	]^7<
necesidad	HEg:
necesidad de	HEg:
necesita	@D8i
nederland	DBAa
nee	*9_^
need _ do	TG@W
need _ noth	CKd>
need _ pay	?QUL
need _ ring	_M[7
need a	GC=e
need do	CKd>
need do noth	CKd>
need to do	TG@W
need to pay	?QUL
need to ring	_M[7
neemt	g9.P
negata	%1t:
negativo	=E^O
negozio	=I^M
nehmen	JfV*
nehmen _ am	8Dl9
nehmen _ lastschriftverfahren	fE;?
nehmen _ nicht	AHb>
nehmen _ zurück	Eb?@
nehmen am	fE;?
nehmen am lastschriftverfahren	fE;?
nehmen wir	2mS0
nehmen wir zurück	Eb?@
nei	CDEa
nei _ nulla	LaDG
nei termini nulla	LaDG
neighbour	@8Hi
nein	':q?
neither	?G?e
nel	S3[K
nel _ fattura	Z=Z5
nel noleggio	Z=Z5
nel noleggio fattura	Z=Z5
nel prossimo	ZEY=
nell'addebito	>Dh?
nell'addebito automatico	>Dh?
nella	W1WP
nella _ del	^@6U
nella _ della	dH:G
nella bolletta	bGK6
nella bolletta della	eH;C
nemen	eF@;
nemen _ mee	bGB?
nemen we	bGB?
nemen we mee	bGB?
neo	@?Eh
nessun	:|1)
nessun _ da	Za66
nessun _ dovuto	Fo0>
nessun _ richiesto	?f<;
nessun _ sdd	2ImB
nessun _ è	@]=Y
nessun addebito	6eM-
nessun importo	fb0B
nessun mandato	2ImB
nessun mandato sdd	2ImB
nessun premio	:j95
nessuna	Mq<#
nessuna _ da	8p1-
net	L>@i
net #	9CCp
netball	9HEj
netbeheerder	<78h
netto	1)_P
netto #	=KBe
netto :	>F>d
netto _ imposte	?FVU
netto bis	HK@a
netz	?GEb
neu	/'^a
neu #	;DcD
neue	6kCD
neue _ #	;b:G
neue _ bitte	K]?T
neue _ folgt	DcC;
neue rechnung	Eg>@
neuer	;/SY
neuer _ #	B?h9
neuer betrag	C?e<
neuer zahlbetrag	DAg?
neuer zahlbetrag #	DAg?
neuf	=@Af
neukundenbonu	I7m>
never	4UPP
never _ a	6@VR
never miss	6?ZN
never miss a	7@VR
new	JY-[
new _ :	aIT@
new _ debit	^JK=
new _ in	Ma>Q
new _ is	bBd3
new _ on	HM@_
new _ ¤	2B;r
new amount	LEaC
new balance	/8Hi
new balance ¤	GF@e
new charg	1EAn
new charg ¤	7KEg
new direct	^JK=
new direct debit	^JK=
new one	D_@O
new price	lLG5
new purchas	GI?^
new total	N@cH
new year	=HEa
next	aAME
next _ #	eB6F
next _ :	YK>K
next _ debit	<Kf=
next _ due	?G<i
next _ is	:GBe
next _ payment	aH;D
next _ please	GJcB
next _ read	<GCg
next bill	9aTE
next charge	gGC9
next charge #	aGCB
next debit	gK?:
next direct	<Kf=
next direct debit	<Kf=
next instalment	aJS;
next invoice	WBe:
next one	aI?C
next payment	9H:n
next payment due	BI@e
next read	:GEd
next schedul	?LEe
next schedul read	?LEe
next statement	YGg7
next year	FMh9
next ¤	aNG@
next ¤ #	aNG@
ng	AEJc
nhs	e=4I
ni	/(jQ
nicht	@IfA
nicht _ !	Q>d3
nicht _ ab	@N@b
nicht _ auf	J5dO
nicht _ bitte	HHw*
nicht _ den	;QFU
nicht _ der	@8XV
nicht _ die	C=Ha
nicht _ ein	=BD_
nicht _ es	:@UU
nicht _ geltend	Ed@;
nicht _ ihrem	AJf:
nicht _ ist	E>WU
nicht _ kümmern	YIT<
nicht _ lastschriftverfahren	9DaO
nicht _ möglich	><j3
nicht _ nur	I6f?
nicht _ tun	aDI?
nicht _ und	@Df5
nicht _ veranlassen	aDK8
nicht _ werden	89fF
nicht _ wir	Y?=V
nicht _ zahlen	Re97
nicht _ zahlung	P_-8
nicht _ zu	YVJ@
nicht _ überweisen	b@P/
nicht ab	:DYN
nicht ab !	?IYK
nicht aber	I7iB
nicht aber auf	J7k;
nicht abgebucht	41fQ
nicht abgesagter	IAd9
nicht am	:DZP
nicht am lastschriftverfahren	9DaO
nicht an	V<?[
nicht auf	FBq-
nicht aufgehoben	>-aO
nicht ausgeführt	BaN7
nicht beglichen	0<aV
nicht belastet	8Dk6
nicht belastet werden	BIaA
nicht berechnet	Ag2Z
nicht bezahlen	Jf37
nicht bezahlt	?<l7
nicht bis	IH=a
nicht bitte	GJl4
nicht bitte überweisen	GJl4
nicht der	JIf9
nicht ein	27gB
nicht eingegangen	<:hB
nicht eingelöst	BGaD
nicht eingezogen	AFi8
nicht einzahlen	aB@I
nicht enthalten	<An+
nicht entschieden	JFm-
nicht erhoben	=h;:
nicht erlassen	F/p2
nicht erstattet	@F9f
nicht gedeckt	95r,
nicht geklappt	AJdB
nicht gezahlt hat	IGb=
nicht mehr	>n@A
nicht mehr möglich	><j3
nicht mit	/BfL
nicht mit der	8K^R
nicht möglich	4@u'
nicht nochmal	THY?
nicht rechtzeitig	<8bK
nicht statt	:_=X
nicht verrechnet	9Bf<
nicht verwenden	dG:@
nicht von	55W_
nicht von der	CAk0
nicht von ihrem	AJf:
nicht vor	R5JV
nicht weiter	aV;J
nicht zahlen	g58W
nicht zu	k]1:
nicht zu veranlassen	_DM8
nicht zu zahlen	Y^=;
nicht zu überweisen	aD@I
nicht zur	P_,<
nicht zur zahlung	P_-8
nicht übernommen	4?p)
nicht überweisen	s;68
nicht überweisen !	bHBB
nicht überweisen wir	bED<
nichtzahlung	@C9e
nido	I2Oc
niedergeschlagen	9q52
niederschlagswasser	;@?j
niemand	CE<e
niente	a['[
niente _ pagare	bK9E
niente da	kD5=
niente da pagare	bK9E
niet	=Wb>
niet _ #	DE@b
niet _ :	P4r+
niet _ ;	Gc:K
niet _ als	B@j3
niet _ automatische	5Mo<
niet _ betal	B16m
niet _ betalen	g[(/
niet _ dan	FF?e
niet _ de	88{%
niet _ deze	>DTZ
niet _ doen	ZGW;
niet _ domiciliër	h<;?
niet _ door	29t(
niet _ een	@=n/
niet _ en	G]4V
niet _ in	K>QV
niet _ ingehouden	:DdE
niet _ je	6>l;
niet _ loopt	LJaB
niet _ met	<MC_
niet _ ons	6AgI
niet _ op	9Xd1
niet _ overmaken	kK86
niet _ reken	*o8J
niet _ saldo	9CSV
niet _ te	vT-8
niet _ u	:O[E
niet _ uw	0=fM
niet _ verschuldigd	^a19
niet _ via	=Be=
niet _ voor	<;XR
niet _ wordt	aH<T
niet aan	2Ap;
niet aan de	CLg8
niet aan ons	7Cn2
niet afgeschreven	<UX3
niet alle	LG<d
niet automatisch	6@l<
niet betaald	3GRY
niet betalen	S~"+
niet betalen domiciliër	h<;?
niet dan	7:Ah
niet dan loopt	LJaB
niet dat	@>YN
niet dat u	@>YN
niet door	8c9U
niet eens met	HD@a
niet gedekt	<@g8
niet gedekt door	<@g8
niet gelukt	6AMa
niet in	'GNc
niet in reken	Ac?C
niet in uw	=Ff8
niet langer	:DQZ
niet mee	?>PZ
niet meer	8dDN
niet meer ingehouden	:DdE
niet meer te	@aBD
niet meer verschuldigd	^a19
niet meer via	=Be=
niet met	<?fF
niet mogelijk	9;p1
niet na	jE5>
niet of	II>d
niet ontvangen	:I]R
niet op	2RPW
niet op de	?>m1
niet over	r@36
niet over te	jB@7
niet overmaken	kG6@
niet overschrijven	h?4:
niet te	[^6B
niet te betalen	Yc.1
niet te doen	ZGW;
niet van	,5iN
niet van je	7=k9
niet van uw	9Jk<
niet vergo	;Ak0
niet vergo door	;Ak0
niet verrekenen	CCc>
niet verrekenen met	CCc>
niet verschuldigd	Bw*/
niet verwerkt	G?e;
niet verzonden	Cs8#
niet via	/@w2
niet via automatische	5Mo<
niet voldaan	"%~F
niet voor	R9c;
niet voor te	bD?@
niet voor u	GOaB
niet zelf	o:)Q
niet zelf betalen	g=9?
niet zelf overmaken	kK86
nietig	0y/)
nieuw	SDa>
nieuw _ ¤	TEa<
nieuwe	Mg)R
nieuwe bedrag	bGI;
nieuwe reken	DgC4
nieuwe seizoen	=FSW
nieuwe volgt	:hB7
night	U3HU
night _ #	6IAo
night _ ¤	FMDa
nihil	Hy.%
nil	ft""
nil _ pay	[a75
nil to	[a75
nil to pay	[a75
nine	BFAa
ninety	JGCa
ninguna	O=<^
ningún	d[-I
ningún trámite	dE@G
nix	eJA@
nl	a:=N
nl #	[?=R
nl # #	PD?W
nl _ #	a@>L
no	=UK[
no #	F9;o
no # #	>:9m
no # which	H?d@
no :	7=L_
no _ !	=<8i
no _ #	C8aW
no _ :	S=>a
no _ a	%Gaa
no _ abonar	_Z<B
no _ abone	He>H
no _ accept	G@TR
no _ action	=]AL
no _ admiten	K>Da
no _ anula	JDb>
no _ appli	dX?6
no _ cobra	>q00
no _ cobro	@n9,
no _ como	>Kj0
no _ con	ADl2
no _ debe	Xc<5
no _ debit	/?S_
no _ derecho	>HTR
no _ descuenta	FDaH
no _ diferencia	;KbC
no _ done	Ja=N
no _ due	Bx1(
no _ el	+?gK
no _ esta	8[TA
no _ este	Y9VA
no _ factura	FQa/
no _ falta	hE:9
no _ fee	Ia9L
no _ ha	84mF
no _ hizo	Kb?=
no _ importe	Gc9B
no _ is	WaG6
no _ la	'@Va
no _ las	;9v"
no _ le	GdC4
no _ nada	v3%P
no _ necesario	]^7<
no _ need	h?A7
no _ ningún	Lj4K
no _ no	<:8j
no _ off	JGaD
no _ on	6Sf7
no _ paga	0<Ya
no _ pagado	@N[Q
no _ pago	5n<9
no _ pague	Gg=4
no _ para	Y_3C
no _ pays	?Bg>
no _ podido	>Dj@
no _ por	08t/
no _ pudo	DBg9
no _ que	Y^=>
no _ recibido	6[KO
no _ reclama	KW?V
no _ requir	_c4/
no _ se	K>PX
no _ stand	Ig;8
no _ su	>Wa?
no _ tenga	Fe@9
no _ than	UE<W
no _ this	PbM3
no _ to	rC13
no _ transferencia	pB/<
no _ un	JU@Q
no _ una	FZ<P
no _ válido	^=CV
no _ was	G=M[
no _ which	H?d@
no abona	i:99
no abona nada	fE5C
no abonar	eS9E
no action	d5],
no adherido	"AjU
no alcanza	;He?
no alcanzó	8Gm:
no balance	?f==
no cancela	MEf9
no card	7<i=
no cash	DB9f
no charge	Q{">
no charge to	cM;>
no check	e?8H
no check need	eC=9
no completado	??h6
no consta	:Bq-
no constituye	Fj95
no corresponde	<aCN
no cubierta	=?f?
no cubierta por	=?f?
no cubre	+2mG
no cubre este	?Ef;
no cubre la	FJDa
no debe	^^9@
no debe abonar	_Z<B
no devuelta	IC9e
no direct	/?S_
no direct debit	/?S_
no domiciliado	,3z(
no es	Tf3G
no es necesario	]^7<
no es un	JU@Q
no es una	FZ<P
no es válido	_@:[
no está	?Ed?
no fee	KR;W
no fee is	M]?J
no further	9e>D
no further action	=]AL
no gap	aAA?
no ha	8Gq5
no hace	hE7A
no hace falta	hE:9
no hacerlo	CFAb
no haga	rB/7
no haga transferencia	pB/<
no hay	HY:R
no hemo	09cS
no hemo podido	>Dj@
no hemo recibido	8=Oa
no incluido	*9v>
no incluido en	5@eN
no incluye	=?Q]
no insurance	FBb@
no la	:_M4
no la tenga	IaC>
no later	UE>W
no later than	UE>W
no le	3ZZ0
no lesson	AGFc
no lo	1]VM
no longer	%hW<
no longer accept	G@TR
no longer pays	?Bg>
no longer stand	Ig;8
no mandate	:=o,
no me	7PRU
no me ha	JGj3
no money	Ia?M
no need	kI>5
no need to	kI>5
no nos debe	ZWB?
no paga	V6a;
no paga la	;Gh>
no pagar	ub""
no pagar en	fI9D
no pague	ea&Q
no pague esta	Ff9C
no pague este	dD:G
no paso	@Dg?
no pasó	=Li=
no payment	[s.,
no payment is	aa:<
no payment requir	BaFC
no podrá	>6cN
no procede	>dH0
no procede su	Ga@B
no pudimo	.At;
no refund	E@LY
no regularizar	IId=
no regularizar su	IId=
no requiere	Jf:A
no requiere pago	;hAB
no se	)aUH
no se admiten	K>Da
no se anula	JEa?
no se cobra	GeB6
no se descuenta	FDaH
no se ha	;CXS
no se hizo	Kb?=
no se la	EdE7
no se le	GdC4
no se pudo	DBg9
no se reclama	KW?V
no show	>Mv"
no show #	H>g8
no sirve	?]P:
no sirve para	BbF?
no suspende	C>KZ
no suspende la	KGaA
no te	gV3F
no tenemo	FBi2
no tenemo su	FBi2
no tenga	@WUJ
no tenga en	@WUJ
no tien	cF:R
no tien que	eF;;
no tiene	cU2F
no tiene que	Z]6@
no tienen	2Gq>
no tienen que	2Gq>
no trabajamo	@D[Q
no use	aMCE
no válido	[d.)
no válido para	_O9E
nobody	DDEa
noch	2@X]
noch #	?@TS
noch :	IJ=f
noch _ bitte	]MM=
noch _ entrichten	C=RY
noch _ zahlen	@?G^
noch _ zahlungseingang	FBf8
noch _ überweisung	KMaA
noch einmal	eE6V
noch keinen	FBf8
noch keinen zahlungseingang	FBf8
noch mal	CKaK
noch nicht	8YIR
noch offen	C>aF
noch per	KMaA
noch per überweisung	KMaA
noch selbst	GNbA
noch vor	AG>d
noch zu	:4VV
noch zu entrichten	C=RY
noch zu zahlen	@?G^
noche	CAdA
nochmal _ bitte	ULW?
nochmal ein	ULW?
nochmal ein bitte	ULW?
nodig	?P;_
nog	;?fI
nog #	c>4P
nog _ #	8@XQ
nog _ betaald	>5[U
nog _ betalen	a&V@
nog _ dagen	HM<e
nog _ domiciliër	HHa@
nog _ ontvangen	=IfA
nog _ over	_@Q7
nog _ overmaken	GM_@
nog _ verwerkt	IAd>
nog _ via	IN_@
nog _ voldaan	*1lO
nog _ voldoen	GEi3
nog betalen	NJbB
nog even	YLa8
nog geen	F<UW
nog geen domiciliër	HHa@
nog niet	"YSP
nog niet betaald	>5[U
nog niet ontvangen	=IfA
nog niet verwerkt	IAd>
nog niet voldaan	*1lO
nog open	<7P[
nog te	Y'a7
nog te betalen	]%U@
nog te voldoen	GEi3
nog zelf	;Kk:
nog zelf overmaken	GM_@
nog ¤	;@ZN
nog ¤ #	;@ZN
nog één	IF?a
noi _ la	<KaI
noi e	?JOV
noleggio	Y8RP
noleggio fattura	Z=Z5
nom	7@aT
nom de	>I:g
nombre	79P^
nombre de	:;UW
nome	=8Td
non	/TdH
non _ #	F6gO
non _ :	%9iG
non _ a	O9[C
non _ accettano	L9j:
non _ addebitato	>Df<
non _ ai	GHa?
non _ alcun	V^:G
non _ allo	mF6?
non _ andato	6DTZ
non _ anticipare	aJ@C
non _ bonifici	lC4D
non _ chiedo	?gB6
non _ come	D[Y8
non _ compreso	<>YS
non _ con	@AOW
non _ conto	;WMN
non _ da	?@n,
non _ dalla	8=i9
non _ domiciliata	BDh:
non _ dovuta	Ej7@
non _ dovuto	^W>@
non _ en	,aQJ
non _ esenzione	D>TQ
non _ essere	EGf<
non _ fare	a<CI
non _ fattura	Lc@@
non _ gli	HJi4
non _ ha	A4lA
non _ il	a57a
non _ in	d6FA
non _ la	dJ>T
non _ le	@]S@
non _ nell'addebito	>Dh?
non _ niente	k78I
non _ nulla	h<@3
non _ paga	BdA4
non _ pagare	[X@A
non _ pagata	Ah+a
non _ pagato	9Rj*
non _ par	7Bn3
non _ passata	DAg9
non _ per	7mE)
non _ più	&TVU
non _ potuto	A:i:
non _ questa	@aP0
non _ questo	aFHH
non _ richiesto	;j<<
non _ ripresentato	GMaB
non _ risulta	7=aL
non _ saldata	IDaB
non _ saranno	I<p)
non _ stata	B3Ia
non _ una	Kf?;
non _ valido	KbA>
non _ à	EFr*
non _ è	Hf9J
non abbiamo	?CPW
non acquittée	"0~%
non ancora	8;m5
non ancora saldata	IDaB
non andato	YHP9
non andato a	YHP9
non attiva	"@R_
non attiva :	:M@d
non attivo	"@Me
non autorizzato	?FaF
non avenu	Fe?9
non avenue	Gd=J
non basta	1;r;
non c'è	f:;R
non cambia	F?gB
non chiediamo	g<?5
non ci	5VWL
non ci risulta	7=aL
non considerare	F_R6
non coperta	<Cf8
non copre	??j4
non costituisce	Ig><
non costituisce fattura	LbBA
non deve	cG=F
non deve anticipare	aJ@C
non deve fare	V>MM
non deve pagare	aX=C
non disdetta	M<i9
non domiciliata	<AfB
non dovuto	DdG4
non débitée	A7i:
non décommandé	G;UU
non emessa	HaAA
non eseguito	Md=@
non esente	?7o-
non faccia	qB/C
non faccia bonifici	lC4D
non facciamo	KLb<
non facciamo addebiti	KLb<
non ha	28oH
non ha potuto	A;i:
non la	A>eH
non le	<aP7
non mis	@Z>X
non mis en	@Z>X
non occorre	eDI;
non oltre	HI<f
non oltre il	HJ?d
non paga	Y4LN
non paga il	2OnN
non paga più	4=p6
non pagare	fp#,
non pagare allo	oF.F
non pagata	35z%
non pagato	=;bM
non paghi	Gf@?
non paghi questa	Ki6D
non più	;hG6
non più valido	KbA>
non potrà	HICa
non pris	6>m>
non pris en	6>m>
non présentation	GQY7
non présentée	EFb?
non può	@BLa
non può essere	JHf5
non remboursé	ICa@
non riconosciuto	:;l3
non riscosso	/5^a
non risulta	5<Gb
non risulta pagato	;Gk1
non riuscito	0?s7
non sarà	=FcK
non sarà ripresentato	GMaB
non serve	dM=D
non si	=[ME
non si accettano	L9j:
non si è	Hf9J
non soldée	EAaK
non sono	^M@K
non sospende il	GDg;
non souscrit	>BG^
non tenerne	L^H>
non tenerne conto	L^H>
non tenga	?KYM
non tenga conto	?KYM
non usi	fH=7
non utilizzare	hd.4
non utilizzare il	jE7@
non utilizzare per	=g<:
non utilizzi	ZHS:
non va	bl'7
non va pagata	Fj2B
non vale	D[Y8
non vale come	D[Y8
non valido	BYN3
non valido ai	GHa?
non valido per	Id<C
non validé	EH>a
non vanno	El64
non versare	^E?V
non viene	+;qA
non è andato	6DTZ
non è compreso	<>YS
non è domiciliata	BDh:
non è passata	DAg9
non è più	7aY:
non è richiesto	>g?>
non è stata	B3Ia
non è una	Kf?;
none	"7ar
none #	6;.~
none _ #	EKFc
none on	;JdA
nonna	TCY5
nonostante	JD>c
nonpayment	GECa
nooit	;[BX
noon	EICd
noor	><De
noord	?>>e
nord	==Bd
noreen	AB?f
norma	>B5l
normal	cC@C
northbound	>EFd
northern	9:Ag
northfield	j?<:
northfield _ trust	k@=4
northfield school	TDX7
northfield school trust	TDX7
northfold	@GCb
nos	NE<b
nos _ devuelto	3>SZ
nos _ directamente	gE9?
nos _ el	:AMb
nos _ que	EJa?
nos abona	aIH;
nos consta	CAh6
nos debe	ZWB?
nos debe nada	ZWB?
nos ha	S>IY
nos ha devuelto	3>SZ
nos lo	hJ:;
nosotro	DE8f
nostra	B[=X
nostra fattura	B[=X
nostri	DA4m
nostro	U:9a
not	<JWV
not _ a	jD4@
not _ ahead	KWU=
not _ and	IFb?
not _ be	AAc<
not _ bill	Ty;"
not _ by	&@cO
not _ cash	6EV[
not _ charg	7Zg)
not _ deduct	KJc>
not _ demand	Ji>7
not _ direct	a<KC
not _ from	aX5H
not _ in	*9[a
not _ invoice	BiD1
not _ on	E]a8
not _ paid	JD2m
not _ pay	UDX>
not _ payment	aa4I
not _ place	F]Q?
not _ real	La?B
not _ receiv	JGk6
not _ request	Y^=E
not _ tax	BDc0
not _ the	2HaK
not _ this	3Ul<
not _ to	9PC_
not _ up	9CAc
not _ vat	@Ab5
not _ with	KG?c
not _ yet	Hc>@
not _ you	HU[@
not _ ¤	Ja9R
not a	McH5
not a bill	Y~#"
not a demand	Ji>7
not a real	La?B
not a request	Y^=E
not a tax	BDc0
not a vat	@Ab5
not an	Cn57
not an invoice	Cn55
not be	7BbL
not be deduct	KJc>
not been	2EW^
not been charg	8[b)
not been paid	KH7j
not bulk	BFe;
not bulk bill	BFe;
not cover	"@}7
not cover by	0Ek@
not cover the	IKd:
not currently	>FiC
not currently pay	>FiC
not enroll	)<RT
not enroll in	9FaC
not for	@^:T
not for payment	EaB?
not go	@VSL
not go ahead	KWU=
not have	D]V<
not have to	D]X8
not includ	9DZQ
not issu	@q9+
not paid	AAt/
not paid on	LKa=
not pay by	AHr0
not pay on	F_H?
not pay this	7^b9
not pay your	aIIC
not receive	JLa@
not receive your	JLa?
not remit	bI:3
not renew	FWa4
not return	G=7i
not send	^@=R
not send a	cK?=
not send cash	7FYZ
not send payment	fI=9
not take	F]Q=
not the	=<TW
not valid	EdA<
not valid for	FaDA
not yet receiv	KHo0
nota	PTQ@
nota #	7D>b
nota _ #	8URJ
nota _ credito	:aU+
nota _ crédito	7qL"
nota _ de	Q8aG
nota _ in	@GRV
nota _ ons	AJf>
nota _ u	7dP:
nota _ uw	EHaA
nota _ zelf	FGb@
nota betaalt	AMcF
nota betaalt u	AMcF
nota de	1qR"
nota de crédito	7qL"
nota di	9gS'
nota di credito	:aU+
nota is	aU==
nota maar	DHc/
nota op	3>eL
nota van	Z4ZH
nota van #	F8aN
nota volledig	cD=E
nota voor	PE@a
nota zelf	9>SW
nota ¤	<Ff=
nota's	;8Jd
notaio	a@U3
notaire	FEFa
notarial	A:Fg
notarkosten	XDY:
notaría	a=CB
note	-e/U
note #	>8Ag
note :	Db9F
note _ #	8MbC
note _ crédit	=pC(
note _ invoice	?o41
note cn	?WZ8
note cn #	?WZ8
note d'honorair	NX3W
note de	=pC(
note de crédit	=pC(
note du	CH^@
note du #	CH^@
note for	ET@T
noth	en20
noth _ due	Tk<4
noth _ is	af>3
noth _ pay	pa-,
noth _ to	iI?9
noth _ you	dJC@
noth for	ca@2
noth for you	dKF;
noth further	bb58
noth further to	fJA;
noth is	Tn41
noth is due	Gl=5
noth to	nY+7
noth to pay	pa-,
notic	BA>h
notice	6OBf
notice #	CEFb
notice # #	DEGa
notice :	A<R[
notice _ #	:HTY
notice _ be	D?aD
notice _ been	Lc?@
notice _ charg	KKa?
notice _ on	?f?;
notice _ your	GI?c
notice charg	IIaA
notice has	Lc?@
notice has been	Lc?@
notice hw	JBCe
notice hw #	JBCe
notice is	La6M
notice of	B=8l
notice stand	D3m4
notice will	D?aD
notice will be	D?aD
notice wk	FZW>
notice wk #	FZW>
notifica	>>PY
notifica _ #	IF?a
notifica ¤	IF?a
notifica ¤ #	IF?a
notificada	F_S;
notification	W<UJ
notificato	DC<d
notre	=OUT
notre _ de	FZ>M
notre _ du	9IR[
notre _ est	@d=<
notre facture	?IH]
notre facture du	CU>X
notre note	Q<aI
notre passage	cGE>
notre relance	Ad<=
notre site	?K_K
notte	C=Db
nous _ #	eH9K
nous _ au	>g;;
nous _ aux	Hd<?
nous _ bien	bHG5
nous _ cette	ZL:U
nous _ directement	gF>=
nous _ donc	BR[?
nous _ la	gG7I
nous _ pouvon	H>aG
nous _ prion	=HPZ
nous _ que	>FbD
nous _ rembourseron	@Df@
nous _ revenu	@Gd?
nous _ réglé	[MK?
nous _ votre	Y?HO
nous _ à	>aCF
nous a	_GK8
nous a réglé	[MK?
nous avon	]A9X
nous devez	H^?M
nous en	;YRL
nous encaisseron	aI=M
nous encaisseron #	gI=>
nous est	<CdG
nous est revenu	@Gd?
nous faire	GKBa
nous la	N@OX
nous n'avon	9>ZR
nous n'avon pas	<@XP
nous ne	;7cM
nous ne pouvon	H>aG
nous paie	aJBD
nous paie directement	aJBD
nous renonçon	6t2.
nous renonçon au	?g=8
nous renonçon aux	Hd<?
nous renonçon à	?aG@
nous retiron	=n25
nous retourner	ECj;
nous règle	hE?6
nous régler	BE=d
nous réglon	UHV>
nous réglon le	UHV>
nous versera	cI?@
nous vous prion	=HPZ
nous vous rembourseron	@Df@
nouveau	T5m6
nouveau _ à	?FUY
nouveau montant	YEc4
nouvel	CY=W
nouvel avis	IaAI
nouvelle	Af<I
nouvelle facture	GaBH
nov	;EUa
nov # #	?FAi
nov # ¤	]@^7
nov _ #	<F@l
nov _ ¤	[@^9
november	79>r
november #	@C;s
november _ #	AB9j
november _ december	>Ch;
november en	AFCb
novembre	;Q+q
novembre #	;73v
novembre _ #	MD=c
novembre e	JB@c
noviembre	H8=j
noviembre y	FL>c
now	*J^V
now _ #	@G:j
now _ by	<Cl8
now _ to	/BiB
now _ you	HMb?
now _ ¤	E<RY
now a	?EWV
now ask	MMa@
now due	A4XV
now fall	?HbB
now fall to	>HbB
now nil	>m71
now payable	9>r0
now payable by	;Ii;
now your	@JcC
noé	DB@e
nr	7V=a
nr #	9[BS
nr # #	8ZIN
nr # h	KAHa
nr _ #	8YEQ
nr _ h	KAHa
ns	b^;>
nsf	=Aq-
nsw	B@Gb
nu	1MIa
nu niet	IX9U
nu opeisbaar	BCd=
nuestra	7VOX
nuestra _ del	EaBB
nuestra factura	FaC?
nuestra factura del	FaC?
nuestro	<<eO
nueva _ de	E<cM
nuevamente	56aP
nuevo	64U^
nuevo _ #	AFaJ
nuit	99Vb
nul	eZ*;
nul _ non	Fe?9
nul et	Fe?9
nul et non	Fe?9
nula	5v6*
nulfactuur	7q9/
null	EaA@
null _ void	EaA@
null and	EaA@
null and void	EaA@
nulla	ra"5
nulla :	aGDC
nulla _ dovuto	Fd@@
nulla _ gli	GLd@
nulla _ pagare	Wj*H
nulla da	Tn'B
nulla da pagare	Wj*H
nulla è	X^9;
nulla è dovuto	Fd@@
nulle	Gd=J
nulle _ non	Gd=J
nulle et	Gd=J
nulle et non	Gd=J
nullo	5qL+
nullo _ presente	KJb>
nullo il	KJb>
nullo il presente	KJb>
number	'CAt
number #	AJ;d
number :	FFFb
number _ #	?XBX
number _ payment	8LDh
number and	GKf;
number of	7KDi
number of payment	8LDh
numero	07Bn
numerosa	AaI6
numerosa _ categoría	ELZ@
numerosa de	ELZ@
numerosa de categoría	ELZ@
nummer	1GGd
nummer #	=Y:W
numéro	<6-t
numéro de	?AAb
numéro fiscal	D@Ea
nun	G=bG
nuora	c9T3
nuoto	ba7:
nuova	Fg7J
nuova _ non	La?H
nuovo	5;nD
nuovo _ ¤	E?e<
nuovo importo	<9l7
nuovo importo ¤	E?e<
nur	=aj0
nur _ betrag	GEaD
nur _ die	E=bI
nur _ diese	KCd7
nur _ ihre	Ei1;
nur _ ihrer	Pc;<
nur _ information	Md;7
nur _ kenntni	i>;?
nur _ teil	AFi9
nur _ wenn	FCb@
nur _ zollzwecke	Db>@
nur an	HIaA
nur die	=HaQ
nur diese	K1oF
nur diesen	GEaD
nur diesen betrag	GEaD
nur dorthin	D8g9
nur einen	AFi9
nur einen teil	AFi9
nur für	=n95
nur für die	F=_R
nur für ihre	Ei1;
nur für zollzwecke	Db>@
nur mit	>>9i
nur nach	A=KZ
nur noch	E@bC
nur zu	Pc;<
nur zu ihrer	Pc;<
nur zur	Wg7/
nur zur information	O^@<
nur zur kenntni	eA@@
nuria	?<?e
nurs	]4:S
nurs home	dB@A
nursery	A>Ag
nutzen	ABf9
nutzen _ das	CGa?
nutzen sie	CGa?
nutzen sie das	CGa?
nv	T;AX
nº	_8<J
nº #	_8<J
nächste	^:6S
nächste _ #	iG5C
nächste abbuchung	iI>7
nächste abbuchung #	dJ?>
nächste hu	:IHe
nächsten	W=e-
nächsten _ ab	HI_?
nächsten _ eine	=XVJ
nächsten _ von	dL=E
nächsten rechnung	EAi9
nächsten tagen	_V>B
nächster	?GPa
nächte	HEDb
né	@IQ[
né _ #	ADGd
né le	ADGd
né le #	ADGd
néant	qU++
nécessaire	lC0I
née	:<]a
née _ #	?GGc
née le	>FFd
née le #	?GGc
nómina	{4A"
nómina :	eE=8
nómina _ en	;Hi:
número	@;VX
número _ cuenta	ACi2
número de	9<ZW
número de cuenta	ACi2
o	"6Kz
o _ cualquier	MNg:
o _ dall'area	>Fc?
o _ en	:L<g
o _ in	=MaS
o _ l'app	MM=a
o _ mecánica	G?f>
o _ poste	ANg8
o _ transferencia	DJ?b
o _ una	H@RV
o a	HHh6
o alle	ANg8
o alle poste	ANg8
o cajero	>Ki6
o con	9ILa
o con l'app	MM=a
o dall'app	KM@a
o en	@FH_
o en cualquier	MNg:
o parcialmente	KGb>
o por	BF:g
o por transferencia	DJ?b
o tarjeta	9M<h
oak	JCDa
obbligato	><Bh
ober	A<>g
oberaabach	<@Ig
objection	EB?f
objekt	:AGk
objekt :	?GIe
objet	3o.I
objet :	;W2_
objeto	ECHa
oblig	LNCa
obligación _ pago	HaN?
obligación de pago	HaN?
obligatoire	BC?b
obra	RY>L
obra _ #	=HVU
obra _ el	d=4E
obra social	a<L9
occorre	cCY5
occulta	?]O?
occupanti	BHFd
occupez	aCCC
occupez _ rien	aCCC
occupez de	aCCC
occupez de rien	aCCC
occupier	Cd=<
ocho	FJh;
ocho semana	HLc=
ochoa	A@Df
ocmw	e&m)
ocmw _ de	_<T3
ocmw komt	@Af3
oct	YB9T
oct #	ZB:Q
oct # #	:HLd
oct _ #	:HLd
october	@;@o
october #	4D>t
october you	aNH?
octobre	K<PX
octobre #	;F9o
octobre # :	GL<d
octobre :	ZAT1
octobre : prélèvement	LE^2
octobre _ #	aG:H
octobre _ prélèvement	LE^2
octubre _ #	:L@g
octubre _ se	DJaB
od	BF>h
oder	"0gW
oder beihilfestelle	DHaD
oder ebill	CKc?
oder lsv	GOaC
oder paypal	@Jg8
odile	B?Cg
oelze	CLIb
of # #	]8PD
of # :	:NCf
of # april	Z@^<
of # june	I[V?
of # may	f8R5
of _ :	W<4Y
of _ account	R>UO
of _ april	_@]9
of _ balance	FGc>
of _ bill	<ea*
of _ by	dMM<
of _ cheque	BGd=
of _ cost	?Jc=
of _ de	^CZ9
of _ deposit	aKFA
of _ donat	Bg>7
of _ for	AABd
of _ from	=BbK
of _ is	Ha[:
of _ june	I[V?
of _ late	HHCa
of _ may	f8R5
of _ next	EcJ8
of _ notice	EJAe
of _ order	VKY>
of _ pay	^JU<
of _ payment	T;e8
of _ placement	UJX<
of _ rent	gKO2
of _ right	JEAa
of _ so	CG@e
of _ statement	MKaA
of _ student	a=?D
of _ to	aK;M
of _ ¤	DJ?f
of a	@U[B
of account	67lC
of assessment	EHEa
of bill	>EH]
of charge	DJCb
of claim	FZ;Q
of completion	KK>c
of december	?LHc
of earning	TK^;
of earning order	VLY=
of een	@Dk3
of grace	EICc
of hour	Cc>=
of invoice	;cP6
of invoice #	=gI4
of issue	ELHb
of january	AIHg
of january #	CLLa
of met	=Ff;
of met de	=Ff;
of other	JKa@
of our	EDcC
of payment	a@HA
of payment :	dF:?
of service	?Bi<
of service #	JNFa
of ten	]?Z8
of the	a7OP
of the deposit	bKF?
of the late	HHCa
of this	RUT@
of this bill	ILc>
of this notice	FK@e
of this placement	UJX<
of this rent	aKR>
of uitker	>LNW
of up	NN?c
of up to	NN?c
of us	DIFb
of via	>J6j
of which	DO>d
of you	EFAa
of your	cPP9
of your bank	aNI@
of your cheque	CGe<
of your pay	^JU<
off	:Xo2
off #	/^3T
off _ #	Yc_/
off _ balance	I^>N
off _ card	iG>:
off _ late	JCa>
off _ so	EZ[9
off _ the	:b:L
off _ ¤	6SaB
off agreement	YLT@
off by	AdC?
off enroll	AJf:
off for	4B3o
off leav	CFaC
off leav ¤	CFaC
off on	a@:I
off on #	bC>B
off or	KLc<
off pay	2Ju+
off period	FYX<
off period so	G[S?
off so	?_8L
off the	Q[Q<
off the card	aMJ@
off the late	JCa>
off this	A_Q?
off to	CIFa
off what	aAY5
off your	nI+<
off your card	dH@>
offen	,GaR
offen :	:APV
offen : #	9D_E
offen _ #	49ZO
offen ist	CgA7
offence	7==h
offence :	FMFa
offence _ #	ACLe
offene	Z6@Z
offenen	EGf7
offener	W7JQ
offener _ :	7Hf=
offener _ zero	kB67
offener betrag	X8NK
offener betrag :	7Hf=
offener betrag zero	kB67
offer	;36p
offer to	B>Ae
offert	GyF#
offert _ la	CaC=
offert par	CaC=
offert par la	CaC=
offerta	<O4_
offerte	.wl"
offerte _ factuur	Me<F
offerte _ is	M^@J
offerte dit	M^@J
offerte dit is	M^@J
offerte geen	Me<F
offerte geen factuur	Me<F
offerto	:l73
office	4U8a
office _ #	?BHf
office _ at	JMc;
office _ the	C?Ha
office before the	NNb>
office by	LL>d
office clos	H@Ld
office copy	=q>/
office of	E@Ch
office of the	E@Ch
office or	VJ]?
office or at	JMc;
office visit	GC<f
officier	C[Q9
officier _ justitie	C[Q9
officier van	C[Q9
officier van justitie	C[Q9
officina	><<f
offre	0X]C
offre _ casa	HaH8
offre la	HaH8
offre la casa	HaH8
offset	g8C:
offset against	g8C:
oficial	A=Dd
oficial de	DAHa
oficina	>CP]
oficio	^[:;
oficio con	cB?>
og	<><j
oggetto	;M4h
oggetto :	>:8k
ogni	N7TU
ogni anno	ZL@R
ogni mese	fJK1
ohne	3GDe
ohne _ ankündigung	JJ@_
ohne _ gültig	H=QW
ohne abzug	HF6i
ohne bankeinzug	;Ao.
ohne berechnung	Ic?9
ohne unterschrift	H=QW
ohne unterschrift gültig	H=QW
ohne weitere	GF:f
ohne weitere ankündigung	JJ@_
ohne wert	Hj>3
ok	:>;k
okafor	@;Ah
oktober	O:F^
oktober #	?DDe
ola	BFFb
olbia	8EIi
old	96Dj
olmedo	;<Ed
olmo	<:Bj
olmo #	BBIa
oltre	>=VY
oltre _ #	GF;i
oltre _ termini	F@i6
oltre i	E?h:
oltre i termini	F@i6
oltre il	HJ?d
oltre il #	IKAb
olvídese	FJaF
olvídese de	FJaF
om	B4V]
om #	@C?e
om # uur	DFCa
om _ ideal	IK7f
om _ u	?BcA
om _ uur	DFCa
om de	CJBa
om deze	h>:8
om dit	aF=R
om dit bedrag	aJ?F
om het	<IaZ
om kwijtscheld	DP]@
om met	>D5i
om met ideal	IK7f
oma	kE?2
omaggio	0~K"
ombudsman	EI;h
omdat	E>Ea
omiso	?[NK
omiso de	?^T9
omkijken	EJaB
omkijken _ naar	EJaB
omkijken meer	EJaB
omkijken meer naar	EJaB
omschrijv	?6=h
omstreek	tB8-
omstreek #	dDD=
omstreek # maart	aIF>
omstreek _ #	fK:<
omstreek _ maart	aIF>
on # april	>N^J
on # august	[K_5
on # december	MN0a
on # feb	OA@Y
on # february	R_6K
on # jan	FDFa
on # january	Q?9a
on # july	XH=Z
on # mar	>KFf
on # march	S?YI
on # may	eYM%
on # nov	AGEb
on # november	RC@Z
on # october	ZH@N
on # september	Wc@9
on _ :	<E=i
on _ account	CK;g
on _ after	fKA<
on _ and	dLA@
on _ april	>N^J
on _ as	aMGA
on _ august	[K_5
on _ back	@ESU
on _ before	@IEg
on _ bill	7=aU
on _ card	_C4M
on _ charg	rH/6
on _ check	]F<M
on _ date	hIE:
on _ day	>CKa
on _ debit	QDa5
on _ december	JL0c
on _ document	CbA?
on _ due	jK8=
on _ ending	NL]>
on _ expir	7Dj7
on _ feb	OA@Y
on _ february	R_6K
on _ first	EJCc
on _ has	UIV7
on _ house	<iD8
on _ invoice	XT:N
on _ jan	FDFa
on _ january	S?9Z
on _ july	XH=Z
on _ last	aK=O
on _ mar	>KFf
on _ march	S?YI
on _ may	eYM%
on _ next	>IAe
on _ not	bH=A
on _ notice	C?aE
on _ nov	AGEb
on _ november	RC@Z
on _ october	ZH@N
on _ of	K8h@
on _ own	^AS:
on _ payment	?JL]
on _ phone	@GbJ
on _ property	]GP<
on _ september	Wc@9
on _ shelf	GhG9
on _ so	;K_K
on _ statement	MId;
on _ tariff	GIaA
on _ to	NJaB
on _ visa	qE31
on _ way	Mc>?
on _ website	DHCc
on a	@WOQ
on account	?;;o
on account for	?LHd
on and	ZIa@
on collection	>J^E
on completion	<Io0
on direct	QDa5
on direct debit	QDa5
on est	a@8L
on february	a?@D
on february #	a?@D
on file	[1g,
on file charg	rH/6
on file expir	7Dj7
on file for	]D_8
on file has	UIV7
on file on	aLDG
on file so	@LYO
on friday as	aMGA
on her	^F@F
on hold	;<V[
on its	NfA7
on its way	NfA7
on jan	=LDd
on jan #	=LDd
on january	Q@=V
on january #	Q@=V
on june	eN?C
on june #	eN?C
on march	cHH?
on march #	cHH?
on may	aJG@
on may #	aJG@
on no	_B>I
on or	cJCH
on or after	gLB<
on or before	@IEg
on oublie	@dB?
on our	;f=A
on passe	dEB=
on purchas	JK<f
on receipt	;7fH
on receipt of	=;_O
on request	7?YP
on sunday	EFIa
on the	QR;X
on the #	eFQ:
on the back	@ESU
on the card	ZJ9T
on the day	AB>h
on the due	jK8=
on the first	EJCc
on the house	<iD8
on the phone	@GbJ
on the visa	bLB@
on their	^D@L
on this	@_a2
on this bill	GGa>
on this document	CbA?
on this notice	F?aC
on this property	]GP;
on this tariff	GIaA
on thursday	BIFd
on thursday #	EJIa
on top	XL?P
on vous	_K@M
on your account	H?>g
on your card	aF@I
on your statement	NIe:
onbetaald	G=e=
once	1MWV
once _ have	AGcD
once the	:Xa?
onder	MfH?
onder _ #	Hj3=
onder _ eigen	:@WS
onder _ reken	VBU<
onder _ van	@IGb
onder fabrieksgarantie	VBU<
onder fabrieksgarantie reken	VBU<
onder garantie	Ga>A
onder rembour	a?W6
onder uw	:@WS
onder uw eigen	:@WS
onder vermeld	@IGb
onder vermeld van	@IGb
onderhoud	^9/a
onderlinge	A?Da
ondertekenen	DHaA
ondertekenen en	DHaA
onderwerp	>?7m
onderwerp :	>?7m
one ?	IDdC
one _ and	GGDa
one _ in	K[X:
one _ the	Yg@0
one at	aLE?
one at the	aLE?
one instead	F6SY
one off	@Kf1
one time	G>SY
one to	?JL[
one up	A_U7
one yourself	KJbA
oneri	=;5o
oneri di	@@:h
ongedaan	IgO.
ongegrond	D0q1
ongegrond verklaard	H9h=
ongeldig	4u7*
ongeluk	<k89
ongeluk _ u	@^IL
ongeluk verstuurd	@^IL
ongeluk verstuurd u	@^IL
oninbaar	)pA4
online	"<pQ
online _ #	II?b
online _ or	ENc>
online _ phone	LO?b
online _ the	CK>e
online by phone	LO?b
only	Mp:=
only _ a	Ln/>
only _ is	HaCD
only _ payment	DbEE
only no	=e?H
only no payment	DbEE
only not	Ln/>
only not a	Ln/>
only the	<8v0
only this	HaCD
only this is	HaCD
onmiddellijk	E9e?
onorari	a@U3
onorario	Rb=<
onrechte	:m<5
onrechte verstuurd	CeA<
onroerende	VIa6
onroerende voorheff	VIa6
onroerendezaakbelast	<<V]
ons _ #	@>h>
ons _ :	4g3Q
ons _ dan	>OdJ
ons _ en	HIaA
ons _ het	:GaV
ons _ is	a?5Q
ons _ u	BKaC
ons _ verschuldigd	FaAA
ons _ zijn	LOaA
ons _ ¤	=GXQ
ons binnen	>MXR
ons binnen zijn	LOaA
ons dan	EJ=d
ons de	SF@^
ons en	5Fp9
ons gemachtigd	QGZ8
ons gemachtigd dan	>OdJ
ons kantoor	N?OX
ons niet	UX2Y
ons niet verschuldigd	FaAA
ons over	gF9G
ont	NaC>
ont été	Uk50
ontario	FDFa
ontoereikend	(0~(
ontoereikend _ te	>Bj7
ontoereikend bij	>Bj7
ontoereikend bij te	>Bj7
ontvangen	]-V@
ontvangen #	L?2a
ontvangen _ #	N9QP
ontvangen _ u	:Mk6
ontvangen dank	:Mk6
ontvangen dank u	:Mk6
ontvangen op	@Hc@
ontvangen op #	@Hc@
ontvangst	=;^N
ontvangst _ uw	HGa>
ontvangst van uw	HGa>
ontvangt	A_V>
ontvangt _ een	E@K[
ontvangt een	K^>S
ontvangt u	58s=
onze	7]=_
onze _ !	DaEC
onze _ van	6c[7
onze factuur	H^J>
onze reken	=X9Z
ook	&-1~
ook _ aan	HJ>a
ook _ u	IEf7
ook als	IEf7
ook als u	IEf7
oostende	=AIg
op	OPa=
op #	_SM<
op # #	PaS;
op # april	@BaO
op # december	V4/Y
op # februari	W7(a
op # geweigerd	9HeC
op # is	DMaC
op # januari	R77]
op # juli	@=bC
op # juni	bEG?
op # maart	a<9R
op # mei	MY:N
op # november	@B<e
op # oktober	FG;e
op # september	QMa>
op # wordt	aL=I
op :	X@:W
op _ #	Cq?>
op _ :	RI.f
op _ april	@BaO
op _ borg	hG6C
op _ de	aIX9
op _ december	V4/Y
op _ eerste	gHD9
op _ en	A@:g
op _ februari	W7(a
op _ geweigerd	9HeC
op _ januari	R77]
op _ juli	@=bC
op _ juni	cCCA
op _ kaart	1As*
op _ loon	TKa5
op _ maart	b;5N
op _ mei	MY:N
op _ niet	.8q2
op _ nota	a@L=
op _ november	@B<e
op _ oktober	FG;e
op _ reken	D9Jd
op _ salari	_L@J
op _ september	QMa>
op _ uitker	bI>E
op _ van	T7ZC
op _ vervaldag	]>U>
op _ verzoek	FCj5
op _ wordt	aL=I
op de	Z2NP
op de #	dGM6
op de eerste	gHD9
op de nota	a@L=
op de vervaldag	eGEF
op het	7URS
op je	<L]R
op naam	1>a[
op onze	68?m
op onze reken	>>Df
op pensioen	_>S9
op reken	N1j:
op reken van	a=Y4
op salari	k:@7
op salari niet	>HaH
op tijd	A@RT
op uw	i;a"
op uw borg	hG6C
op uw loon	TKa5
op uw reken	aLD@
op uw salari	_L@J
op uw uitker	bI>E
op uw verzoek	FCj5
op vrijdag	C>@c
op vrijdag #	D?Ab
op woensdag	@>>f
op woensdag #	BDEa
opdracht	=@T[
opdrachtgever	@9_Q
opeisbaar	=>XR
open	4+^]
open _ #	=?9l
open _ the	OOa?
open again	BJb@
open balance	H@@c
openstaand _ #	=2j:
openstaand _ zero	jV*4
openstaand _ ¤	?;TV
openstaand saldo	99Ib
openstaand ¤	dNI/
openstaand ¤ #	=2j:
openstaand ¤ zero	jV*4
openstaande	54o=
openstaande factuur	D=j/
openstaande nota	>Cf8
operación	a9K5
operador	jA5<
operazione	=-8u
operazione _ iva	HLFa
operazione esente	HLFa
operazione esente iva	HLFa
opgehaald	>:Ff
opgeheven	45r3
opgezegd	8B^Q
opgezegd _ #	?eT)
opgezegd per	A=Q_
opgezegd per #	DFk5
ophalen	NAd3
ophalen _ de	^IL8
ophalen van	^IL8
ophalen van de	^IL8
opname	:>aJ
opname :	3Hi>
opname : #	3Hi>
opname _ #	/AhH
opnieuw _ maak	YFR<
opnieuw aan	YFR<
opnieuw aan maak	YFR<
opposizione	F@OY
oppure	7BR_
oppure _ il	>NaM
oppure con	>ObG
optez	>Cq2
optez _ le	>Cq2
optez pour	>Cq2
optez pour le	>Cq2
option	@BPa
opvang	<:[X
opvang _ #	AG>e
opzegg	9,Sd
opzeggen	g19V
opzegtermijn	W=6V
opzegvergoed	B=H_
opérateur	k881
or	?@Oh
or #	<McE
or # th	<Ne@
or _ #	bJAF
or _ a	VJ9_
or _ account	=KWW
or _ by	[M:Y
or _ card	FMd=
or _ may	HKc>
or _ of	KOa@
or _ office	KL;d
or _ order	>@PV
or _ reception	EJe:
or _ society	DNaI
or _ th	<Ne@
or _ the	BH3q
or _ us	CMaD
or _ you	MNb@
or _ your	<DZN
or after	gLB<
or after #	gLB<
or at	?FTS
or at reception	EJe:
or at the	IJ<e
or before	@IEg
or before #	AKJf
or build	DNaI
or build society	DNaI
or by	JM?b
or call	BIdB
or card	CK>b
or cheque	@J[M
or credit	HNa@
or credit card	HNa@
or on	HK?a
or pay	^I8V
or pay by	aO@L
or post	YK8^
or post office	KL;d
or transfer	@GAd
or your	?KBb
ora	5@gO
ora esigibile	BFa@
orchard	?CFc
orden	2@t<
orden _ domiciliación	=Il=
orden de	=Ij@
orden de domiciliación	=Il=
order	V:QI
order #	;ACg
order _ #	g:D;
order _ by	4@eF
order _ cancell	LcB<
order _ disregard	aGN7
order _ set	EMf9
order _ still	KNc=
order _ that	@K^F
order _ ¤	U?Aa
order cancell	GVa8
order for	;H_J
order is	IEj8
order is still	KNc=
order number	BG<d
order of	_D?I
order or	EL@a
order receiv	jF>4
order receiv #	jF>4
order so	@K^F
order so that	@K^F
order was	KcB>
order was cancell	LcB<
ordinaria	9=;n
ordinarie	=:VZ
ordine	X[4W
ordnungsamt	DBFa
ordre	I>TP
ordre de	PD<Y
ordre permanent	7Fh;
ordur	;FDd
ore	-Q?k
ore #	9;:q
ore di	5aV4
original	1,{:
original _ #	=_2R
original _ of	H3fA
original _ offen	KDa>
original noch	I>f8
original noch offen	KDa>
original wurde	?:g9
origineel	<8n3
origineel _ nog	LId8
origineel staat	LId8
origineel staat nog	LId8
ornella	@=Dh
ort	J;aA
ortega	aAAI
orthodontic	^36V
ortodoncia	eZB5
ortodoncia _ #	e;9B
ortodoncia cuota	e;9B
ortodoncia cuota #	e;9B
os	Kg;7
ostheim	=<Ci
other	F:V[
other _ #	:J^a
other _ insurer	dG@:
other driver's	dG@:
other driver's insurer	dG@:
other ¤	:K^_
other ¤ #	:K^_
otherwise	KA4h
otherwise we'll	RI@V
otra mitad	>Ff:
otra vez	ZHY;
otro	F_?T
otro #	@F^M
ottobre	71Vc
ottobre #	9:4p
ou	#4Uj
ou _ chèque	DM;e
ou _ en	FN@a
ou _ espèc	@K>c
ou _ guichet	MO@a
ou _ ligne	LOa@
ou _ prélèvement	BNn-
ou _ sepa	=JMY
ou au	HL:g
ou au guichet	MO@a
ou chèque	2H_Q
ou de	HLc>
ou en	=JDa
ou en espèc	@K>c
ou en ligne	LOa@
ou le	?JWS
ou par	9H@i
ou par chèque	DM;e
ou par prélèvement	FNb<
ou tip	8GVU
ou tip sepa	=JMY
ou virement	>KEc
oublie	@dB?
oubliez	88gA
oud	@_<M
oud papier	Aa<J
oude	+4nD
ouder	F:_K
ouder van	AFGa
oui	iC9F
our	-Y[Q
our _ :	AB@c
our _ and	F_=M
our _ debit	@K^N
our _ detail	IGAa
our _ for	7[VI
our _ forma	NDc?
our _ in	aJ?E
our _ line	LNg8
our _ of	IWl)
our _ show	@CEc
our account	;SD^
our account of	I[V?
our automat line	LNg8
our bill	X]V.
our client	Q?7a
our direct	@K^N
our direct debit	@K^N
our estimate	C9h<
our estimate of	C9h<
our invoice	DJaA
our invoice of	DLa@
our letter	J]<K
our letter of	L^>G
our previou	K;d?
our pro	NDc?
our pro forma	NDc?
our record	BD<h
our record show	DEAc
our ref	BGFa
our ref :	BGFa
our request	<F]H
our request for	<F]H
our solicitor	HLe:
out	^N7Q
out #	W>>O
out _ #	H;@a
out _ the	_=5Q
out _ your	xCC(
out by	Ia@S
out charge	D[W:
out of	v958
out of the	iD<?
out of your	zDC&
out on	2b@Q
out on #	5FJn
out on the	>JLc
out the	@?_H
outside	AI@e
outstand	+/bP
outstand _ #	=M@g
ouvert	FA;e
ouvré	^J>L
ove	;;4i
over #	E^:P
over _ factuur	JI>c
over _ maken	a?DT
over _ month	AG<g
over _ year	>L[O
over de	GJ<d
over het	P?ZM
over te maken	a?DT
over to	VJ>U
over voor	?Je>
overblijven	Z8VC
overboek	L4y"
overboek geen	BIaF
overdue	3T;h
overdue :	<C?e
overgemaakt	a2a,
overige	@?e:
overleaf	=ENZ
overmaken :	[L=Z
overmaken ?	=GbH
overmaken _ de	@LCc
overmaken binnen	ELc@
overmaken binnen #	ELc@
overnight	cH=D
overpayment	E>Q]
overschrijv	%7lG
overschrijven	^7Q.
overschrijvingsformulier	aAO3
overzicht	@1N_
owe #	=IaF
owe # #	FKEa
owe :	0Ns2
owe : ¤	0Ns2
owe _ #	;C@o
owe _ for	d>R7
owe _ zero	oL/;
owe _ ¤	+HlB
owe by	JMEa
owe by #	JMEa
owe us	<c8E
owe us ¤	CKBd
owe you	aAY5
owe you for	aAY5
owe ¤	dE/^
owe ¤ #	@EEg
owe ¤ zero	oL/;
owed	JP-i
owed :	BIBa
owed _ #	bM;I
owes	eY42
owing	SO(b
owing ¤	k<76
own	T8b:
own card	aH@B
owner	D<XX
owner :	?AcF
owner _ pay	XMS<
owner to	XJS?
owner to pay	XMS;
oxxo	aG8O
ozb	?@YS
où	<>YV
p	A6Cm
p #	AFIb
p a	;>V[
pac	u5Y"
pac _ el	MFcA
pac _ por	=DcB
pac _ se	cH=?
pac activo	cC@>
pac no	ZAW8
pac rechazado	=DcB
pac rechazado por	=DcB
pacchetto	Z=SA
pacchetto _ #	[CT<
pacchetto da	[CT<
pacchetto da #	[CT<
pace	9XTI
pacht	DB@f
paciente	9CaS
paciente :	:83p
pack	4:6r
pack #	>BCc
package	a;j(
padr	XK>Q
padre	R8a?
pads	?A?g
pag	a82E
pag :	e?4>
paga	u2N/
paga :	lF::
paga _ #	aK[:
paga _ a	hK7>
paga _ deposito	2OnN
paga _ empresa	nG.=
paga _ il	9Bn4
paga _ la	k,Q0
paga _ le	?C_M
paga _ licencia	WGQ?
paga _ luz	;Nj3
paga _ mese	6Jk@
paga _ mutua	eM=?
paga _ taller	ZGM?
paga a	H9Ha
paga al	ZGM?
paga al taller	ZGM?
paga con	8@p0
paga directamente	aLAE
paga el	G=e7
paga en	,CjG
paga entro	IJr-
paga esta	dH=A
paga il	aCN/
paga il deposito	2OnN
paga in	a<I)
paga la	h8N-
paga la luz	;Nj3
paga la mutua	eM=?
paga non	4IQZ
paga ogni	7Gi9
paga più	4=p6
paga por	_K;R
paga su	gK:=
paga tu	dEB:
paga tu licencia	WGQ?
paga ¤	gN7M
paga ¤ #	gN7M
pagabile	7a?M
pagabile _ al	<EGe
pagabile fino	<EGe
pagabile fino al	<EGe
pagada	N5hB
pagada _ #	LF@W
pagado	h25K
pagado #	;MZa
pagado _ bizum	cJH<
pagado _ la	dC?A
pagado _ tarjeta	aK@A
pagado con	fJ@9
pagado con tarjeta	aK@A
pagado la	f@<B
pagado por	y>-+
pagado por la	dC?A
pagamenti	(4qH
pagamento	Y?Z?
pagamento :	K@^@
pagamento : addebito	qL.@
pagamento : bollettino	6Hm6
pagamento : bonifico	%DbR
pagamento : domiciliazione	dO?F
pagamento : mp	WLR>
pagamento : rid	kK3>
pagamento : sdd	kH1<
pagamento _ #	*VQZ
pagamento _ :	FMd=
pagamento _ addebito	rL-@
pagamento _ bollettino	6Hm6
pagamento _ bonifico	%DbR
pagamento _ con	bL;D
pagamento _ domiciliazione	dO?F
pagamento _ in	dG=>
pagamento _ la	aM:S
pagamento _ mp	WLR>
pagamento _ polizza	C>o.
pagamento _ ricevuto	fN5F
pagamento _ rid	oH.:
pagamento _ sdd	mG0:
pagamento _ tramite	aMCI
pagamento a	X?RE
pagamento avvenuto	4DjC
pagamento avverrà	aMCI
pagamento avverrà tramite	aMCI
pagamento con	EKa>
pagamento contestuale	bG@?
pagamento contestuale in	bG@?
pagamento del	8Zm)
pagamento del #	9_b1
pagamento di	GJi8
pagamento entro	:I>d
pagamento già	mB71
pagamento in	DAh<
pagamento la	A:_L
pagamento la polizza	C>o.
pagamento mp	@J=e
pagamento mp #	@J=e
pagamento non	==eD
pagamento paypal	T>XC
pagamento ricevuto	K>a.
pagamento tracciabile	A@OW
pagamento tramite	aJ>A
pagamento è	5TJb
pagan	I9aN
pagando	.>W[
pagando entro	MI-t
pagar	O?J[
pagar #	48hI
pagar # ¤	48hI
pagar : #	;DRV
pagar _ #	)8iI
pagar _ caja	CGe4
pagar _ del	:@J^
pagar _ el	ZI?Z
pagar _ factura	><i6
pagar _ ventanilla	eB=D
pagar _ zero	jG7=
pagar _ ¤	Z6a<
pagar _ último	CEaB
pagar ante	<CQY
pagar ante del	<EYR
pagar el	CEaB
pagar el último	CEaB
pagar en	P?LT
pagar en caja	CGe4
pagar en ventanilla	eB=D
pagar hasta	AMFa
pagar la	4Lq4
pagar por el	aIE=
pagar zero	jE?3
pagar zero ¤	jE?3
pagar ¤	a7X4
pagar ¤ #	/:r8
pagar ¤ zero	jG7=
pagare	@W]A
pagare #	5ASX
pagare # ¤	5BVU
pagare :	:?t,
pagare : #	;Is,
pagare _ #	"={>
pagare _ banca	NM=a
pagare _ bonifico	CIa@
pagare _ il	>FaK
pagare _ la	GKc<
pagare _ sportello	QDT;
pagare _ zero	{D#A
pagare _ ¤	c6GF
pagare al	?FYN
pagare allo	QDT;
pagare allo sportello	QDT;
pagare con	'BnH
pagare con bonifico	CIa@
pagare con il	>Jq1
pagare entro	?C<i
pagare in	4?TY
pagare in banca	NM=a
pagare le	DId=
pagare nulla	aDCL
pagare zero	kB71
pagare zero ¤	kB71
pagare ¤	h@>F
pagare ¤ #	"CqK
pagare ¤ zero	{D#A
pagarla	-Pn*
pagarlo	3aXH
pagará	cC@>
pagaré	3@l7
pagata _ #	9B^W
pagata _ comune	R6a<
pagata con	XHO@
pagata con il	WIP?
pagata il	AE<b
pagata il #	AE<b
pagate	7^Ca
pagato	f3a4
pagato _ #	BIdE
pagato _ carta	p;/E
pagato _ cassa	[L]5
pagato _ parte	>LXU
pagato _ tenga	AHk4
pagato a	?LRZ
pagato alla	[L]5
pagato alla cassa	[L]5
pagato con	p;-B
pagato con carta	p;/E
pagato da	^K[1
pagato entro	BIaA
pagato in	;JcA
pagato la	<FTY
pagato non	AHk4
pagato non tenga	AHk4
page	59<t
page #	;@Em
page # #	DEKb
page _ #	DEKb
paghi	+NfF
paghi _ bolletta	?]M<
paghi _ carta	>Fc?
paghi _ con	FJaA
paghi _ il	A@US
paghi con	:EXU
paghi con carta	>Fc?
paghi entro	E@b@
paghi entro il	E@b@
paghi questa	=^R2
paghi questa bolletta	?]M<
paghiamo noi	SHZ9
pagina	7GDf
pago #	BG>e
pago :	W@SH
pago : #	eG(T
pago : adeudo	fN9E
pago : del	FNDa
pago : domiciliación	gM:B
pago : giro	bM??
pago : recibo	mL5:
pago : tarjeta	]N9T
pago : transferencia	"?^Z
pago : ventanilla	?Jd=
pago ?	KM_?
pago _ #	WE+b
pago _ :	,D{(
pago _ adeudo	fN9E
pago _ con	hK4F
pago _ de	|8#B
pago _ del	<CO^
pago _ despué	ENaB
pago _ domiciliación	gM:B
pago _ domiciliado	PB[<
pago _ el	b>@R
pago _ esta	JCbA
pago _ giro	bM??
pago _ los	UD[<
pago _ recibo	hFD5
pago _ su	COd:
pago _ tarjeta	NG=^
pago _ tiene	LIa@
pago _ transferencia	">aX
pago _ un	NOg8
pago _ ventanilla	6Il9
pago _ ya	BFf6
pago _ ¤	nI-W
pago automático	a2X"
pago automático con	jL5?
pago con	;COX
pago con tarjeta	>GG^
pago de	;3bQ
pago de esta	JCbA
pago de los	UD[<
pago del	4El:
pago domiciliado	hD:@
pago en	P=PP
pago en el	?CG_
pago fraccionado	8IaS
pago gracia	VC[3
pago gracia :	6Fl5
pago hecho	:Hr1
pago mínimo	=?P[
pago no tiene	LIa@
pago por	a7Z=
pago por transferencia	@I_F
pago que	=JRY
pago recibido	2Fr2
pago recibido :	=Lh7
pago se	dN:H
pago tardío	:CT[
pago tendrá	NOg8
pago tendrá un	NOg8
pago y	<Cf<
pagopa	I4RY
pagopa allegato	@CUU
pague	<SYM
pague _ cualquier	EI?a
pague _ este	>8jD
pague _ factura	?]R8
pague _ presente	<Gk9
pague _ tarjeta	>GcE
pague _ tienda	:IZT
pague ante	F<ZO
pague con	8=jB
pague con tarjeta	>GcE
pague en	GBFa
pague en cualquier	EI?a
pague en tienda	:IZT
pague esta	=aL5
pague esta factura	>]Q8
pague este	dD:G
pague la	?MaF
pague usted	C>fB
pagá	:?i:
pagó	b9EM
paid	==Wd
paid #	*I?v
paid :	AJ;c
paid _ #	)DPh
paid _ :	4LUg
paid _ a	HNh8
paid _ by	ZJ>R
paid _ card	ID:]
paid _ collection	AJaF
paid _ credit	hJ?6
paid _ escrow	[LV8
paid _ full	i9;F
paid _ ignore	JJe8
paid _ share	2HUa
paid _ thank	lLF0
paid _ the	@EOW
paid _ this	bJCB
paid _ to	DOf<
paid _ you	;MCc
paid _ zero	5<]N
paid after	GHaC
paid after #	GHaC
paid at	;G9i
paid balance	AMaB
paid by	iA>F
paid by #	>ESZ
paid by :	>OIc
paid by your	YD2V
paid first	JMb=
paid for	XB>W
paid from	UIY5
paid from your	;NfC
paid in	a:JO
paid in full	i9;F
paid its	<KSV
paid on	1EUc
paid on #	BNAe
paid online	FNBa
paid please ignore	JJe8
paid straight	JOe;
paid the	TL=Y
paid their	5JaQ
paid this	cBJH
paid through	=N]a
paid to	:HcG
paid to your	=K]M
paid us	?Kk6
paid with	lLF0
paid with thank	lLF0
paid yet	BMaA
paid you	CI;d
paid ¤	,:VX
paid ¤ #	7FPW
paid ¤ zero	5<]N
paie	s4K%
paie _ carrossier	^FF=
paie _ mars	eG>=
paie _ taxe	FMa@
paie ce	WCY>
paie de	iF<9
paie de mars	eG>=
paie directement	kE7:
paie le	^FF=
paie le carrossier	^FF=
paie vos	FMa@
paie vos taxe	FMa@
paiement :	c<3W
paiement : #	CMAc
paiement : chèque	:IaM
paiement : prélèvement	cN>E
paiement _ aprè	HJ_?
paiement _ carte	K<SR
paiement _ chèque	:IaM
paiement _ dans	gL2@
paiement _ la	??n2
paiement _ le	?EJa
paiement _ proximité	GIg7
paiement a	a;?a
paiement anticipé	E?SU
paiement de	78hB
paiement de la	??n2
paiement de proximité	GIg7
paiement du	?[UB
paiement enregistré	HJ_?
paiement enregistré aprè	HJ_?
paiement ne	HIc>
paiement par	O;IX
paiement par carte	K<SR
paiement paypal	aBa2
paiement préautorisé	HHaA
paiement reçu	*=aW
paiement reçu le	?HQ[
paiement à	BJd@
paient	>Fk4
palermo	<DHd
palestra	O>C^
panadería	@AAd
paolo	]=:a
papa	Y8d)
papa _ léo	bIN5
papa de	bIN5
papa de léo	bIN5
papa's	aDW<
papel	@l1;
paper	8BVZ
paperles bill	HMf<
papier	9RD]
papier _ ¤	YKa<
papieren	ACaC
par	aQU+
par _ #	W?k0
par _ :	KWW>
par _ assurance	HB>_
par _ assureur	cM=I
par _ bancaire	bBO;
par _ banque	"C]b
par _ caf	U?XB
par _ client	EGa?
par _ contrat	b>T5
par _ cse	lM>5
par _ de	Aa@D
par _ du	8l2C
par _ employeur	YBM:
par _ facture	Bl=5
par _ famille	=Ij9
par _ le	wD<-
par _ locataire	HLaA
par _ maison	CaC=
par _ maladie	QG_,
par _ merci	FaGC
par _ n	Ce=@
par _ ou	9G4o
par _ patient	BBd>
par _ société	ZGM2
par _ soin	4EYV
par _ sur	d>5P
par _ total	>]X=
par _ vous	G^Q;
par _ à	RX(b
par avoir	>c@C
par bancontact	h@=7
par carte	X>GT
par carte bancaire	bBO;
par cb	eE<B
par celui	Gc=?
par celui du	Gc=?
par chèque	<AKb
par chèque ou	FLAa
par chèque à	GL2l
par compensation	h8::
par domiciliation	iH9?
par décision	Ad?:
par erreur	9u34
par erreur merci	FaGC
par jour	AMFa
par l'assurance	QG_,
par l'assurance maladie	QG_,
par l'assureur	BG@c
par l'assuré	5Dl<
par l'avoir	@f><
par l'employeur	d>J9
par l'urssaf	DFa@
par l'état	a>BC
par la	:bIO
par la caf	U?XB
par la facture	Bl=5
par la famille	=Ij9
par la maison	CaC=
par la mutuelle	4Hl[
par la société	ZGM2
par le	]Ka(
par le client	EGa?
par le locataire	HLaA
par le patient	BBd>
par lsv	eKB?
par lsv le	aLKA
par mois	XCa=
par nos	A;cF
par prélèvement	eHa%
par prélèvement le	aMBD
par virement	H?Ba
par vos	)FeR
par vos soin	4F[S
par votre	W=KG
par votre assurance	HB>_
par votre assureur	cM=I
par votre banque	"DlR
par votre carte	SM[>
par votre employeur	qB.;
par votre mutuelle	aK5S
par vous	4>o4
para	3[ZH
para _ #	@A=e
para _ archivo	AYU6
para _ banco	<1n8
para _ cliente	>aQB
para _ con	??eD
para _ contribuyente	D@b>
para _ de	H3s0
para _ el	<>gD
para _ en	aB=W
para _ la	BB?e
para _ no	@^?R
para _ pago	XTK/
para _ reembolso	HGj:
para _ se	:HdF
para archivo	Co+?
para archivo no	DaBD
para cualquier	9=bK
para domiciliar	CGaC
para efectuar	DHg4
para el	QI[>
para el #	@B@c
para el banco	<1n8
para el cliente	>aQB
para el contribuyente	D@b>
para el pago	[UE0
para el reembolso	HGj:
para la	<XZ8
para los	6j.L
para pagar	XS;Z
para que	.XZN
para socio	;Ci9
para su	3Ya0
para su archivo	AVX7
para ti	WGQ?
paramaribo	@CHa
parcel	7>>q
parcel #	BGMc
parcel # #	BGMc
parcel _ #	<CIl
parcela	;GCg
parcelle	B@Ee
parcial	+&w2
parcial aplicada	I>aF
parcialmente	KGb>
parent	]*PT
parent _ :	BIEa
parent _ le	=Fe<
parent account	dCC8
parent's	_@V;
parentpay	YE[;
parentpay balance	ZEa:
parish	O=Ba
parish of	FDDc
park	B-Fl
park #	BIHa
park _ #	CNEd
park _ a	@ECb
park charge	@A@b
park permit	aJF>
parkeerbelast	8[<K
parken	7>_W
parkeren	H<]J
parque	DDCa
part	72d^
part #	C=/u
part _ déduite	?Mf;
part _ facture	IFaB
part _ la	=EYP
part _ premium	JJ[=
part _ the	DGBb
part _ this	6GcM
part _ votre	RLc2
part _ your	C@dD
part _ zero	d:H5
part _ ¤	BKh8
part b premium	JJ[=
part de	BEf8
part directement	SMV<
part eur	BMNa
part eur #	BMNa
part for	EAf<
part for your	EAf<
part la	[K;[
part mutuelle	[9W7
part mutuelle #	h>E/
part of	4FdN
part of this	6GcM
part paid	AOl3
part patient	6FUT
part patient #	AKc?
parte	c3k"
parte _ #	]K@I
parte _ conservare	8;h<
parte _ la	6?m:
parte _ resto	GM_@
parte _ solo	eL;D
parte da	e4].
parte da conservare	8;h<
parte da solo	eL;D
parte de	2@t3
parte de la	6?m:
parte del	EHd@
parte il	_LP:
partenza	6cOB
partial	:CcA
participación	]?EH
participación #	GFGa
participación # %	GFGa
participación _ %	GFGa
participación _ beneficio	aEH:
participación en	aEH:
participación en beneficio	aEH:
participation	i12Q
particulier	?CPa
particulière	9:Oa
partie	IMl&
partie _ conserver	A2m6
partie adverse	]=PE
partie à	:Tf-
partie à conserver	A2m6
partiel	1=qB
partiel _ #	DJr+
partiel _ à	9Mi@
partiel de	A@Ga
partiel reste	5Jy(
partiel reste à	9Mi@
partielle	<;m7
partir _ #	Y^#K
partir _ día	gN7E
partir _ próximo	7Jh?
partir del #	LG8a
partir del día	gN7E
partir del próximo	7Jh?
partir du	a_*D
partir du #	^_+A
partirà	@LdI
partirà dalla	@LdI
partner	;O?b
party	T9KV
party _ #	<@Bf
party _ :	^AU2
party payer	^AU2
party payer :	^AU2
parviendra	A[?Y
parzelle	;A@j
parzelle #	<AAi
parziale	**~6
parziale _ ¤	B:bE
parziale residuo	F9f>
parziale residuo ¤	I?^F
pas _ :	K@QV
pas _ au	HBd:
pas _ automatiquement	AJaG
pas _ chèque	hDE4
pas _ ci	Ff>9
pas _ compte	BXU>
pas _ dans	GEaG
pas _ de	YWT4
pas _ demande	Kd=I
pas _ domiciliation	^C^9
pas _ facture	HjA)
pas _ het	HLd:
pas _ le	a<<_
pas _ les	>fK1
pas _ merci	DEm8
pas _ ne	EL<^
pas _ paiement	GAn/
pas _ par	>@k7
pas _ payer	MIa@
pas _ pour	6a5a
pas _ prélever	HGaA
pas _ prélèvement	LAb8
pas _ tenir	Ed;O
pas _ tier	2=m9
pas _ votre	;?^I
pas _ être	ELe=
pas ce	9C^O
pas celle	Ff>9
pas celle ci	Ff>9
pas compri	KKe9
pas compri dans	KKe9
pas compte	AaDK
pas compte de	DfC6
pas d'escompte	FD:c
pas d'escompte pour	HD<c
pas de	U+XP
pas de chèque	oE39
pas de payer	MIa@
pas de prélèvement	?Bg7
pas de régler	KHaB
pas de tier	9FfA
pas demande	La>H
pas demande de	La>H
pas du paiement	LFa>
pas en	<YLN
pas en tenir	Ed;O
pas encore	ACeB
pas encore de	HL_@
pas envoyer	eF=B
pas envoyer de	eF=B
pas facture	Ir4.
pas l'amende	IAk3
pas le	:>k6
pas les	B@G^
pas lieu	Ka@D
pas lieu les	Ka@D
pas mensualisé	GHaA
pas passée	HGi8
pas payer	ZMO#
pas payer domiciliation	aE@L
pas prélevé	AGdA
pas prélevé automatiquement	AJaG
pas pu	B?o3
pas pu prélever	HGaA
pas pu être	ELe=
pas quittance	C9]S
pas reçu	@GTP
pas reçu votre	@GTP
pas régler	Bi8C
pas réglé	A?aN
pas sur	@@aI
pas tenir	BXU>
pas tenir compte	BXU>
pas un	[?CZ
pas une	Ga:G
pas une facture	HjA)
pas utiliser	]^73
pas utiliser le	dC><
pas utiliser pour	9fC<
pas vanaf	GNcA
pas à	NaBE
pasa	U;UP
pasa _ el	_G[/
pasa a	:GeG
pasa por	_G[/
pasa por el	_G[/
pasado	;7YX
pasado #	J<ZN
pasado # días	K<_H
pasado _ días	J;i9
pasado el	@A4m
pasamo	dDBF
pasamo _ el	dJA?
pasamo por	dJA?
pasamo por el	dJA?
pasar	K=?d
pasar _ recibo	;CFa
pasar el recibo	;CFa
pasaremo	{7.7
pasaremo _ recibo	hC@7
pasaremo _ su	m@=6
pasaremo el	kC<7
pasaremo el recibo	hC@7
pasaremo la	cEG@
pasará	^@IH
pasará _ cobro	jK=9
pasará _ el	XB];
pasará al	XI<P
pasará al cobro	jK=9
pasará por	XB];
pasará por el	XB];
pase	L?b@
pase por	M@b8
pasivo	DBEa
paso	?<V[
paso _ el	PKZ>
paso por el	PKZ>
pass	Z9JO
pass _ the	^C=H
pass to	?HCb
pass to the	?HCa
pass'sport	_<Q:
pass'sport _ solde	Y=V=
pass'sport déduit	Y=V=
pass'sport déduit solde	Y=V=
passa	U<0e
passage	R7aD
passage en	bCX8
passare	ZK;]
passata	_7^.
passato	^C<Y
passe	h@HB
passe votre	eE@9
passen	=BdA
passen _ ihn	JKc;
passen sie ihn	JKc;
passer	LNAa
passera	[J:Q
passera _ #	[J:Q
passez	?AbH
passez _ prélèvement	FLa?
passez au prélèvement	FLa?
passi	<CW[
passé	a;/a
passé _ date	VH=Z
passé _ délai	GH@a
passé ce	GG=d
passé ce délai	GH@a
passé cette	LF@a
passé la	JM?a
passée	-rN+
passée _ #	=dA>
passée le	=dA>
passée le #	=dA>
past	'5_a
past due	'5a[
pasti	U9PR
pasti _ dal	cEB<
pasti scalati	cEB<
pasti scalati dal	cEB<
pasto	@ESX
pasó	OJh>
patente	BEHb
patient	E;aO
patient #	9Jl5
patient # ¤	9Jl5
patient :	/<Io
patient : #	7Hp9
patient _ #	7FkD
patient _ :	)Gt6
patient _ pay	]JT>
patient _ ¤	_>X4
patient account	ACDc
patient balance	59V]
patient portion	@DYO
patient responsibility	S;SJ
patient responsibility ¤	dAE@
patient statement	FDDa
patient to	]JT>
patient to pay	]JT>
patiente	SC?]
patientennummer	<C_I
patientin	DCHa
patiënt	@KXS
patiënt :	3<YX
patiënt : ¤	@KbA
patiënt _ #	#G|7
patiënt _ ¤	@KbA
patiënt ¤	VFT8
patiënt ¤ #	#G|7
patrocinio _ spese	VDX;
patrocinio a	VDX;
patrocinio a spese	VDX;
patron	?>Cg
patrón	aGL8
pauschal	BBHc
paws	BAHd
pay	HEJa
pay #	+E"~
pay :	M>TO
pay : #	IO?a
pay : ¤	#AbR
pay _ ?	JN9g
pay _ amount	CAbG
pay _ and	:Hj:
pay _ banker's	aGN7
pay _ bill	<D^K
pay _ bpay	ZK@S
pay _ by	6E]P
pay _ direct	:Hy2
pay _ february	>MKe
pay _ first	BLbC
pay _ full	>E_K
pay _ monthly	dLD4
pay _ off	9GaK
pay _ on	nI34
pay _ one	@QaF
pay _ penalty	GaT<
pay _ this	9g=J
pay _ way	AMe<
pay _ you	9EM]
pay _ your	EL>c
pay _ zero	~<%)
pay after	IP?b
pay another	AMe<
pay another way	AMe<
pay before	HK?^
pay by	PEaF
pay by #	ZEa;
pay by :	;MDk
pay by banker's	aGN7
pay by bpay	ZK@S
pay by direct	=Ht7
pay direct	Z6U6
pay each	WG>a
pay for	HO@a
pay in	.;Ak
pay it	Tc9R
pay it by	CEdB
pay method	[EM<
pay method :	[EM<
pay monthly	>NbJ
pay off	I@[B
pay off the	cM8M
pay on	R[;Q
pay online	8ECh
pay or	IMCa
pay the	8CgI
pay the amount	FGe;
pay the first	NOBa
pay the penalty	NMe<
pay the ¤	LN>d
pay this	GXX=
pay this one	@Q^C
pay today	BFe;
pay us	VHa;
pay us and	IMaA
pay us first	BMf<
pay within	HHAc
pay within #	IICa
pay your	_HS?
pay your bill	DLaC
pay ¤	h@?J
pay ¤ #	;CaV
pay ¤ zero	~<%)
payable	8>[Z
payable :	]<@T
payable _ #	4DDm
payable _ advance	DICa
payable _ full	C?aR
payable _ policyholder	FMc=
payable _ the	CEk:
payable at	KJ:f
payable au	FL@a
payable by	TBg8
payable by policyholder	FMc=
payable by the	HHh9
payable in	<>Ld
payable in advance	DICa
payable in full	C?aR
payable on	4JZV
payable on #	?MLc
payable to	<FCc
payable with	GNg;
payable ¤	CMBa
payable ¤ #	CMBa
payant	_9]'
payant :	nF3C
payant : ihre	aN>F
payant _ ihre	aN>F
payant intégral	mF0?
payant intégral reste	gN9M
payant refusé	>KcA
paybill	<D>g
payer	K:UX
payer #	/Cw6
payer # ¤	/Ev6
payer :	h8N/
payer : #	"FeQ
payer : zero	zF%<
payer _ #	"BoF
payer _ en	=NgA
payer _ la	RKX>
payer _ le	>HKa
payer _ ligne	JKd>
payer _ même	6Am3
payer _ virement	@Le<
payer _ vos	JMAa
payer _ zero	zF%<
payer _ ¤	dEP0
payer au	;AgC
payer ce	gG;9
payer domiciliation	aE@L
payer en ligne	JKd>
payer le	<BMa
payer par	=D]L
payer par la	SLU@
payer par virement	@Le<
payer par vos	JMAa
payer pour	BIAb
payer pour le	BIAb
payer sous	FMg:
payer zero	qJ/:
payer zero ¤	qJ/:
payeur	pA=0
payez	8QXR
payez _ celle	@^V-
payez par	YHU4
payez pas	@a?Q
payez pas celle	Ff>9
paying	U8A[
paying _ direct	aF9U
paying _ repairer	aGN=
paying by direct	aF9U
paying the	VEX=
paying the repairer	aGN=
payment #	0DJl
payment # #	?JFc
payment :	iDN8
payment : #	YJ7N
payment _ :	WDZ=
payment _ account	7IFj
payment _ by	EKbC
payment _ collect	aLB?
payment _ credit	?ALY
payment _ date	@I@e
payment _ due	ESa@
payment _ is	U?:Z
payment _ made	JEg:
payment _ receiv	?Ml4
payment _ requir	aC@D
payment _ thank	CM6j
payment _ to	;Md?
payment _ you	3G]O
payment _ ¤	R@MS
payment and	O9SR
payment and credit	?ALY
payment are	ACbF
payment by	:F?h
payment card	<K;f
payment charge	<,ZY
payment due	*c?[
payment due #	1G^P
payment due :	:MCp
payment due date	AIBc
payment fee	BMo1
payment for	8B;k
payment is	gSK6
payment is due	FSa?
payment is requir	aC@D
payment made	EGc=
payment made after	EGc=
payment mean	WLQ@
payment mean :	WLQ@
payment method	R@QI
payment method :	YF['
payment not	EMj6
payment of	eB=L
payment of #	jJ:8
payment on	FJBf
payment on account	8JGi
payment plan	<EK_
payment receiv thank	CM6j
payment requir	@^P@
payment thank	3FaO
payment thank you	3FaO
payment through	aOAE
payment we	aIC@
payment will	aMN;
payment will be	aMN;
payment within	LH_@
payment within #	LH_@
payment ¤	*8nM
payment ¤ #	CMAc
paynow	>H;g
paypal	{3R"
paypal :	1?N_
paypal _ #	cKK=
paypal _ il	T>XC
paypal abgebucht	aK?C
paypal bezahlt	fL?5
paypal has	YH[8
paypoint	>GNW
paypoint shop	MMa@
payroll	a3<H
payroll deduction	m?F#
pays	g7E<
pays _ #	5Lh?
pays _ home	oE<0
pays _ taxe	DKbC
pays _ this	aKDA
pays _ water	9Nh=
pays for	WG_8
pays the	_DL:
pays this	eAA;
pays us	ZE;N
pays your	CJg=
pays your taxe	DKbC
pays ¤	9MaH
pays ¤ #	9MaH
payslip	<Dl3
payé	h90I
payé _ l'employeur	WJY@
payé par	P=;V
payé par l'employeur	WJY@
payée	c9<S
payée par	i;;<
paziente	07Jc
pdr	?AIg
pdr #	?AIg
peaj	cC8a
peaj de	XD@a
pecan	ADFc
pedaggi	h@?6
pedaggio	EBk6
pedido	?WPL
pedido _ ante	Lh8B
pedido cancelado	Lf;G
pedimo	Ia=E
pedir	=cA?
peeter	C=Dc
peildatum	=EJf
pellet	ADDc
penale	4Pb6
penale _ annullamento	F7l7
penale _ cancellazione	JBb@
penale di	F9n6
penale di annullamento	J=h;
penale di cancellazione	JBb@
penale per	?P[5
penalización	I;f@
penalización _ cancelar	MCh:
penalización por	J;i:
penalización por cancelar	MCh:
penalty	6QK^
penalty _ #	DA>i
penalty _ has	KOY?
penalty _ notice	=Z[A
penalty charge	=QMX
penalty charge has	KOY?
penalty fare	:Y[?
penalty fare notice	<aa:
penalty is	EFBc
penalty ¤	EA@f
penalty ¤ #	EA@f
pendant	/2Oa
pendant _ ans	8<ZO
pendant _ mois	ICaD
pendant cinq	:>PX
pendant cinq ans	:>PX
pendient	A]I>
pendiente	JAaE
pendiente #	,;XW
pendiente :	%2^N
pendiente : #	%2^N
pendiente _ #	"*aM
pendiente _ cobro	6/u+
pendiente _ pago	X2a5
pendiente _ ¤	s1)D
pendiente de	HWc*
pendiente de cobro	6/u+
pendiente de pago	X2a5
pendiente el	B>j7
pendiente zero	u4,.
pendiente zero ¤	u4,.
penningmeester	D4Ja
pensa	iE=9
pensa _ banca	dI@?
pensa la	iE=9
pensa la banca	dI@?
pensez	2Bz0
pensez _ prélèvement	>Kf>
pensez au	>Kf>
pensez au prélèvement	>Kf>
pensez plus	EFn4
pensez à	8EaK
pensiamo	]H9W
pensioen	_?R9
pension	s;@0
pension :	j?:7
pension : #	f?=9
pension _ #	l=:4
pension _ de	;EeJ
pension credit	M]S:
pensione	p7H1
pensione _ undici	aGF?
pensione in	aGF?
pensione in undici	aGF?
pensione inps	[G@H
pensione non	5Fk:
pensioner	ADAe
pensionista	FDaE
pensión	l76G
pensión de	_GG?
people	29aK
per #	S3LV
per # #	>Bl6
per # juli	L>Fa
per _ #	XV-Q
per _ am	dDE;
per _ anni	D=5i
per _ anticipato	KEj6
per _ cliente	FBa>
per _ con	?JaI
per _ d	f<FA
per _ dal	Cd88
per _ del	Ah9:
per _ della	CGaE
per _ dello	^DL8
per _ di	5Pd=
per _ diretto	ALaL
per _ e	=kB:
per _ ein	cC>>
per _ eingezogen	aFBH
per _ erhalten	hG<7
per _ ha	3Io?
per _ juli	L>Fa
per _ la	=dG?
per _ mail	>cL?
per _ materia	GDAa
per _ mesi	7?[P
per _ non	FdA@
per _ ordinaria	DCAb
per _ pagamento	;m/O
per _ r	e?C;
per _ sua	<@Cc
per _ verstuurd	@cDG
per _ zahlen	LOa?
per abui	Ef==
per addebito	?KcI
per addebito diretto	ALaL
per archivio	Ei3=
per chi	3E_P
per chi ha	3Io?
per child	CDHa
per conoscenza	oB+?
per day	ILDa
per e	>cL?
per e mail	>cL?
per errore	>t8/
per errore si	M^J?
per gli	Hi:8
per i	7aj3
per il	0UUU
per il #	;["l
per il cliente	FBa>
per il pagamento	;m/O
per incasso	M>d1
per insoluto	>=i9
per intero	_bN"
per iscritto	FC>d
per isee	>]<R
per l'addebito	:Dl3
per la	-]Ca
per la materia	GDAa
per la sua	<@Cc
per lastschrift	cDX0
per lastschrift zahlen	LOa?
per le	=BNa
per legge	Eh=3
per lo	YG=W
per lsv	cGAA
per mancanza	=T]4
per mancanza di	E_O7
per mancato	>bL4
per month	GL>c
per ogni	9?:j
per ongeluk	<k89
per ongeluk verstuurd	@^IL
per paypal	WF0a
per pin	x50*
per post	D;@c
per questa	>WaA
per quietanza	x,0(
per recesso	KEj6
per recesso anticipato	KEj6
per ricordo	;g@7
per sepa	dD?@
per überweisung	FIg:
percentuale	;JUQ
perché	X7,o
perché il	>HYU
perderá	FC<c
perdita	7PJa
perdita occulta	?]O?
perdona	Ad@8
period	?IIb
period #	@KHg
period # #	CLMa
period _ the	J@[L
period of	DJ@g
period so	G[S?
periode	<=:j
periode :	CJBa
periode _ #	BMLa
periodieke	[4g-
periodieke overboek	[4g-
periodo #	AKKc
periodo # #	AKKc
periodo :	@KFe
periodo _ #	=JDg
periodo _ :	=LGe
periodo voluntario	ZL<W
periódica	X9b1
periódica _ #	f>R2
periódica _ la	=FaI
permanencia	CAOa
permanent	R<n(
permanent _ #	aAH@
permanent à	6Go2
permanente	q1+>
permiso	7H[Y
permit	M73f
pero	8/aX
pero la	?3iF
perrot	B>Ge
person	:<9o
persona	;:TX
personal	0<?n
personalizado	WEa0
personally	EGa?
personally _ for	EGa?
personally liable	EGa?
personally liable for	EGa?
personen	EDAe
personn	@<h<
personne	^@=S
personnel	^:<I
pertanto	8@[U
pertanto a	@KaM
pertanto il	<Eg9
pervenuto	C@YN
perçu	e0FG
perçu de	a@V:
período	V;[B
período _ de	DKAb
período voluntario	9@^M
período voluntario de	DKAb
peso	9@:h
pet	O@NX
pet _ club	WLT:
pet health	WLT:
pet health club	WLT:
pet insurance	XMT;
petersen	C?Fb
petición	=Id<
petición del	>Id9
petit	5C7j
peut	;@Ie
peuvent	BEBf
peuvent être	FGEb
peux tu	IOa?
pflegekasse	m;E-
pflicht	A=ST
pflicht zur	A=ST
pharmacy	B@Ed
phon	=>;f
phone	?:Nb
phone _ #	>EZT
photo	B>Bg
physiotherapy	@>Dd
piano	>/Am
piano di	;BJa
piano tuner	FDFa
pianol	d=9C
pick	g92H
pick up	_:5N
piega	Z6GM
pieza	QB;[
pike	A@Cc
pin	m4C6
pina	=<@h
pinbetal	a1t"
pinbetal _ #	d4i(
pine	CBDb
pink	<GBe
pintura	9;[S
piso	6U=g
piso #	FEEa
pista	DEe?
più	:aHQ
più _ scadenze	JHa;
più alle	JHa;
più alle scadenze	JHa;
più dovuta	Li7?
più dovuto	Jc=@
più il	@Fd@
più la	@;m6
più le	=>aT
più valido	KbA>
plaat	V6b<
plaat van	AAc>
plac	AGCb
placa	;CJi
place	.:cQ
place _ the	A?]K
place of	CAe<
placement	UJX<
plan	F:Gf
plan #	1DGn
plan :	;F=h
plan _ de	aHK=
plan _ paid	XKT>
plan _ se	aBZ3
plan _ the	ELaC
plan _ your	@L]K
plan _ ¤	6Lk:
plan de	KA>_
plan for	DJEa
plan has	XKT>
plan has paid	XKT>
plan paid	>KXR
plan renew on	YLS?
plan veterinario	MJ^;
planilla	n<70
plas	C>Da
plataforma	DBGb
plate	/4:t
plate :	>ECc
plate _ #	AEEb
platz	5:5n
plaza	F/Ii
plaza _ #	?G@e
plazo	8WYC
plazo #	ZAa9
plazo :	@HaR
plazo _ de	dK?=
plazo _ pago	GG<f
plazo _ que	CV[>
plazo así	CV[>
plazo así que	CV[>
plazo de	:DM^
plazo de pago	GG<f
plazo pendient	Fh76
please _ #	?KJf
please _ :	LMAa
please _ a	;Fl;
please _ another	BOaE
please _ it	<aV>
please _ not	XIU>
please _ pay	HaCL
please _ send	bKC=
please _ the	K=fD
please _ this	?aa/
please _ up	BZY>
please _ us	=HXU
please _ within	LI8i
please _ your	C>YS
please _ ¤	eB?D
please bin	KbG8
please bring	@A^L
please complete	GMg;
please complete the	HMf:
please destroy	DaI;
please disregard	?e7R
please do	UIZ<
please do not	XIU>
please don't	bI;Q
please don't pay	HaDI
please don't send	bKD;
please have your	NNaA
please ignore	PiL7
please ignore this	<nN5
please let	KLAc
please let us	LMDa
please pay	F=Ld
please pay :	LMAa
please pay the	FDaI
please pay this	J9n@
please pay us	?Li;
please pay within	MI8i
please pay ¤	bBDA
please quote	HC=d
please remit	FI<g
please send	7@iC
please send a	CIe;
please send it	HHf;
please settle	8<u5
please settle by	JLf<
please settle this	:Kf>
please tear	Bj8:
please tear this	Ja@A
plein	??Ec
plinara	CBEa
plombier	D>VW
plot	??:q
plot #	DCHg
plow	BBDb
pls	=E@g
plumb	??Bh
plumb heat	GCGa
plumber's	CDd>
plus	2UVY
plus #	QI@^
plus _ #	?J>i
plus _ ne	=aCH
plus _ penser	LLaE
plus _ sur	?GbG
plus _ à	]T<<
plus en	@_M<
plus précomptée	:GeE
plus précomptée sur	:GeE
plus rien	Ta@6
plus rien ne	=aCH
plus rien à	]T<<
plus tard	?HAh
plus y	LLaE
plus y penser	LLaE
pm	89Gu
pm _ #	ELJa
pneu	?GJd
po	>BEg
po _ #	CFFb
po box	CFFb
po box #	CFFb
pod	ABFb
poda	ACBe
poder	=CbH
podido	:Bp;
podido _ el	>DgC
podido cargar	?Gg@
podido cobrar	AEbH
podrá	4/bT
poi	G=K^
poi _ la	=Ne=
point	.4.x
point #	H>I_
poli	3SVY
poli geroyeerd	DYa1
police	6X1d
policy	1OLc
policy #	?D@h
policy # #	DGEa
policy _ #	:<Se
policy _ :	EKCb
policy _ at	LaG;
policy _ on	AMDd
policy cancell	LXZ7
policy renew	AMHa
policy renew on	BNKa
policyholder	=C[O
policyholder : ¤	FMc=
policyholder _ ¤	FMc=
polish	ACBe
polizia	DDEa
polizia locale	DDEa
polizza _ #	?BCc
polizza _ annullata	C>k7
polizza _ defunto	[IU7
polizza _ il	@AYV
polizza _ in	9GaD
polizza _ versamento	hD2Q
polizza _ è	bH?M
polizza del defunto	[IU7
polizza di	hD2Q
polizza di versamento	hD2Q
polizza qr	8BaN
polizza è	H_<T
pone	;BcG
pool	FCCb
por	DbMC
por #	7F<j
por # mese	=JDc
por _ :	dA7N
por _ a	:?i:
por _ alumno	dN@=
por _ con	>aHC
por _ de	3EjG
por _ del	W6^=
por _ el	^[O7
por _ empresa	e=H8
por _ factura	=WZ,
por _ interior	C]S<
por _ mañana	F@>c
por _ medio	>EdA
por _ mese	=J@d
por _ mutua	[>T?
por _ n	CAd:
por _ no	Bj9=
por _ obra	Ad@8
por _ pago	6FKZ
por _ parte	dA;B
por _ por	H?XR
por _ puede	KaF<
por _ póliza	P=a<
por _ que	=EgG
por _ rogamo	JaG=
por _ se	3Kh;
por _ su	fB:I
por _ tardío	:CT[
por _ total	?q.>
por _ y	@K=c
por _ ¤	V7<a
por abonar	6CWS
por abonar #	:Ij9
por anulación	GSR4
por anulación de	HD_5
por avería	>@WS
por banco	v6M"
por banco el	bLL@
por bizum	a@SB
por bizum el	gJH9
por cancelación	ICd7
por cancelar	MCh:
por cancelar la	MCh:
por cuenta	a?JJ
por cuenta de	AJg9
por cuenta del	bFK6
por devolución	I@fD
por domiciliación	u*D"
por duplicidad	:o88
por débito	i:<@
por el	Zk@4
por el alumno	dN@=
por el importe	AbAG
por el total	Ap2:
por error	>qD)
por error en	E[N>
por error no	Bf?<
por error puede	KaF<
por error rogamo	JaG=
por escrito	IK@a
por esta	=;eE
por falta	7<cH
por falta de	7<cH
por favor	6NG]
por fuga	C]S<
por fuga interior	C]S<
por impago	>:p3
por la	Hq<>
por la empresa	a?L@
por la factura	Dl<5
por la mañana	HB@a
por la mutua	[>T?
por las	;n54
por las obra	Ad@8
por lo	=FfE
por lo que	>Fi>
por mora	F[>N
por no	@<f@
por otro	>I^Q
por pagar	@9[P
por pagar #	?L^I
por pagar ¤	aDH3
por pago	0>bQ
por pago tardío	:CT[
por planilla	n<70
por pronto	6FKZ
por pronto pago	6FKZ
por resolución	DiA:
por secretaría	==i9
por su	:BV_
por su banco	58aa
por su parte	dA;B
por su póliza	UCW@
por transferencia	8EHb
por usted	qD3,
por whatsapp	?@@b
porch	FCEa
porfa	BA?b
porque	@9[Z
port	+/aa
portail	CJ:c
portail famille	GL<a
portal	+7cU
portato	S?XI
porte _ famille	WJU>
porte monnaie	WJU>
porte monnaie famille	WJU>
portion	<1fJ
portion _ #	LOh8
portion _ your	A5n6
portion for	A5k9
portion for your	A5k9
portion ¤	LOh8
portion ¤ #	LOh8
porto	:=@k
porté	l7M-
porté _ débit	_M@I
porté au	_M@I
porté au débit	_M@I
porté à	]L=K
portée	aB=U
portée _ débit	bJ@A
portée au	bJ@A
portée au débit	bJ@A
pos	f3=Q
pose	;@6o
position	A>f=
position #	A>f=
posizione	Ai8G
possiamo	L<dH
possibile	,AaT
possibile _ la	GMc;
possible	RCk2
possible _ demande	IMa:
possible sur	>Hg>
possible sur demande	IMa:
possono	NL?a
post _ chequ	IJa?
post _ or	GKaA
post _ us	WHf5
post and	@F^K
post dated	IJa?
post dated chequ	IJa?
post office or	GKaA
post to	KIh8
post to us	KIh8
posta	=CZV
postale	:6o:
postbu	>;@e
postbu #	>;@e
poste	,<aR
posten	5eR<
postfach	ADJf
postfach #	ADJf
postfach # #	BGKc
postfach _ #	BGKc
postfinance	h>9=
postkonto	cGAA
postma	C?Ee
posto	Ka;L
posto auto	G?bL
posto così	Ta>5
posé	:9?j
posé _ #	?@Cd
posé le	?@Cd
posé le #	?@Cd
potatura	FBEc
potencia	B:Ci
potenza	GI=c
potuto	A:i:
pound	ADCb
pour	J]<S
pour _ #	)8-~
pour _ :	=ANa
pour _ anticipé	F@LZ
pour _ archiv	Ce??
pour _ au	a:V<
pour _ de	B9RX
pour _ douane	GaD?
pour _ le	h5P9
pour _ ne	9o9>
pour _ paiement	3cNJ
pour _ prélèvement	=>UW
pour _ question	EGAa
pour _ rétracter	IJd<
pour _ totalité	HaCA
pour archiv	<f6=
pour cette	?]_4
pour charg	FHBa
pour frai	HHBa
pour frai de	HHBa
pour fuite	H]U@
pour information	ce3,
pour information au	cC;A
pour la	,SRa
pour la douane	GaD?
pour la totalité	HaCA
pour le	HH9f
pour le #	)=7}
pour le paiement	9fC<
pour le prélèvement	=@_M
pour les	=K_Q
pour mémoire	@[JP
pour non	J;TW
pour nous	ACDc
pour paiement	4@UY
pour paiement anticipé	F@LZ
pour régler	BGGa
pour toute	??Fc
pour toute question	EGAa
pour un	?E=f
pour vos	;r01
pour vos archiv	Ce??
pour votre	Ab6U
pour vous	[5TD
pour vous rétracter	IJd<
pour être	DIj7
pourra	?FO[
poursuite	;cJ=
pouvez	6YSN
pouvez _ faire	MMf9
pouvez _ tout	GHe<
pouvez _ une	LCg9
pouvez _ à	MLd=
pouvez la	I_<Q
pouvez payer	>NaV
pouvez résilier	NKh7
pouvez à	GHe<
pouvez à tout	GHe<
pouvon	G=YS
power	A8Af
pozzo	D?Fa
practice ¤	XMS;
practice ¤ #	XMS;
prairie	H?=c
praktijk	N<:c
pratica	1YZE
pratica _ al	?=aD
praxi	K5ZT
pre	a5KE
pre _ debit	TCa3
pre _ payment	cJI9
pre _ plan	aHU>
pre authoriz	]B^+
pre authoriz debit	TCa3
pre authoriz payment	cJI9
pre paid	aHU>
pre paid plan	aHU>
preavviso	Y.aI
preavviso di	^<GI
precedente	="rG
precedente _ #	EFa@
precedente _ in	HEc9
precedente _ zero	>Dd>
precedente ¤	:Df>
precedenti	<CYN
precedenti :	@HSQ
precept	EF=d
precetto	:>;i
precio	LF9b
precio de	a^86
predial	;<_O
prefetto	@NNV
prega	AS=_
prega di	AS=_
preghiamo _ non	@aGM
preghiamo _ pagare	DNd@
preghiamo di non	@aGM
preghiamo di pagare	DNd@
prei	P:KZ
prelevata	lDI0
prelevata _ conto	XDV7
prelevata dal	^ER7
prelevata dal conto	XDV7
prelevati	aI?C
prelevati _ paypal	aI?C
prelevati da	aI?C
prelevati da paypal	aI?C
prelevato	a<Q4
prelevement	_3m(
prelevement _ #	_3m(
preleveremo	oC09
preleveremo _ #	aHA@
preleveremo ¤	aHA@
preleveremo ¤ #	aHA@
preleviamo	eI@:
prelievo	m3,F
prelievo #	hF5:
prelievo # #	hF5:
prelievo _ #	kE48
prelievo automatico	gI>5
premie _ #	HIaF
premie _ meer	<WVC
premie _ op	iC4<
premie in	Ya?I
premie kan	KLj3
premie niet	<VZ@
premie niet meer	<WVC
premie verschuldigd	KaL6
premie wordt	iF>;
premie ¤	HIaF
premie ¤ #	HIaF
premier	S8TO
premier _ de	;HcD
premier semestre	SG?W
premio _ #	DB?e
premio _ dal	eBB:
premio _ dovuto	Kf:?
premio _ l	MDa@
premio _ pagare	=8g>
premio _ è	SCa;
premio da	2aX2
premio da pagare	=8g>
premio di l	MDa@
premio netto	=C>d
premio non	EWV8
premio viene	UM_<
premio è	U]B@
premis	Bj;:
premium :	EH>c
premium : ¤	FH?b
premium _ #	@B=i
premium _ due	IXU;
premium _ from	cDI5
premium _ longer	0Za5
premium by	@Ko3
premium collect	bK?>
premium is	fSH;
premium is due	IXU;
premium no	0Za5
premium no longer	0Za5
premium now	?Gj7
premium of ¤	;GXR
premium withheld	TJT:
premium withheld from	TJT:
premium ¤	CGDa
premium ¤ #	CGDa
première	V2M[
prend	^9DL
prend _ en	HLb?
prend _ le	=E^M
prend _ à	cEJ7
prend effet	BIe:
prend effet le	BIe:
prendra	DIaE
prendra effet	FJb@
prenotazione	a^H=
prenotazione _ è	F@[K
prenotazione non	F@[K
prenotazione non è	F@[K
prepagato	Y9^=
prepagato esaurito	<;dA
prepaid	f2_,
prepaid package	_AZ2
prepar	;HKh
prepar _ #	=JLf
prepare	6Ah<
prepayment	?EZV
pres	FAGa
prescripción	@]AI
prescrita	Eh;4
prescritti	KT_9
prescrizione	D@Ja
present	a>NH
present _ again	dLX8
present it	dLX8
present it again	dLX8
presenta	:PF_
presentación de	JHaA
presentar	a>2a
presentar el	eC:L
presentare	;@g=
presentata	Y:RK
presentato	@<bE
presentazione	FGd;
presente	%RTY
presente _ annulla	K?e>
presente _ documento	DCcC
presente _ factura	9HeF
presente _ sostituisce	A6j:
presente _ è	<v<(
presente atto	LK:g
presente avviso annulla	KDb>
presente esta	IGb=
presente este	GDh2
presente este documento	GDh2
presente fattura	DX[4
presente fattura è	HbA<
presente la	0AZa
presente sollecito	DCh8
presidente	7<<k
presso	a=BE
presso _ banca	]KJ<
presso _ sua	_KG@
presso la	eHG9
presso la sua	_KG@
presso qualsiasi	IJd;
prestación	_?U,
prestation	:W:c
prestazione	],VH
prestazione _ carico	jD2D
prestazione _ coperta	<Cf8
prestazione _ forma	aJ@K
prestazione a	jD2D
prestazione a carico	jD2D
prestazione in	cI>E
prestazione in forma	aJ@K
prestazione non	6=s%
prestazione non coperta	<Cf8
prestazioni	@A>c
presupuesto	-]NH
presupuesto _ de	AcAC
presupuesto _ no	Ik95
presupuesto aceptado	54]X
presupuesto de	HeA5
presupuesto no	IT4a
prev	GGIa
preventivo	;bLC
preventivo _ non	LcD>
preventivo accettato	A3m6
preventivo di	Ih9;
preventivo non	Jk9:
previa	8<r6
previo	j4X2
previou	*#oU
previou _ and	I?d;
previou _ ¤	9?o-
previou balance	.1_T
previou balance ¤	9?o-
previou bill	B2fM
previou read	LJ:b
previsto	a98Y
previsto _ #	Z>DR
prezzo	a4*T
pric	E@?c
price	Z0>U
price _ #	dC<D
price for	FFbC
price is	eLH>
price ¤	7D>j
price ¤ #	7D>j
prij	Q;:_
prima _ :	PA7c
prima _ del	aKD>
prima _ la	GLb@
prima della	<S^:
prima en	FLh9
primary	=>Aj
prime :	E@aB
prime : #	E@aB
prime _ #	E@aB
prime _ due	Ke>:
prime due	K?aE
primer	Z3NJ
primer _ #	>DaL
primera	I;=c
primero	U<a<
principal	2(oS
principal :	KKBa
print	3_GN
print #	>GNf
print _ #	AFNd
print on	HJbA
prion	;WKR
prion _ nous	=SVK
prion de	;WKR
prion de nous	=SVK
pris _ charge	^7KE
pris en	^7KE
pris en charge	^7KE
pris fin	BX]8
prise	@3aP
prise _ charge	B>UT
prise en	@3aP
prise en charge	B>UT
priv	>@Ae
priva	AdS5
priva _ effetto	EbD>
priva _ valore	J?b?
priva di	AdS5
priva di effetto	EbD>
priva di valore	J?b?
private	<:Jf
privato	BEDa
privatperson	FDb@
privatrechnung	?7i=
privo	<kP.
privo _ effetto	EdA;
privo di	<kP.
privo di effetto	EdA;
privé	AJGa
prix	IN?a
prix _ litre	CD@c
prix _ vente	^GU7
prix de	^GU7
prix de vente	^GU7
prix du	AG<g
prière	=GaO
prière de	=GaO
prlv	cBS1
pro	-nO:
pro _ #	A2ZV
pro _ :	GBi4
pro _ destinée	Da@E
pro _ du	GEaE
pro _ expédition	BBcB
pro _ for	GcAE
pro _ niet	Ff=B
pro _ not	Mn2F
pro _ t	IbG=
pro bono	Bg;:
pro forma	6g^/
pro forma #	A2ZV
pro forma destinée	Da@E
pro forma du	GEaE
pro forma expédition	BBcB
pro forma for	GcAE
pro forma not	Mn2F
pro formafactuur	7nC4
probate	??[O
proberen het	AKbI
procede	=dE?
procede _ cobro	Ee<:
procede su	Ga@B
procedere	@Hm6
procedere _ fermo	IKf9
procedere _ tale	BKbA
procedere a	BJi8
procedimento	;];M
procedimiento	89WS
procedimiento _ apremio	GGe8
procedimiento de	GGe8
procedimiento de apremio	GGe8
proces	>HK[
proceskosten	Z@FO
process	OP@Z
prochain	e8ID
prochain _ :	iL>8
prochain _ le	aMM=
prochain contrôle	6CEh
prochain prélèvement	mK>5
prochain prélèvement :	eMA<
prochaine	48_b
prochaine _ vers	5?Fi
prochaine facture	8@bZ
prochaine relève	<HIb
procédure	CBBb
producto	CA@b
professional	EBBc
professionnelle	:9=j
profit	Da=H
proforma	"~Y"
proforma #	5?l6
proforma _ #	G8p/
proforma _ für	Hb;E
proforma _ la	AaB?
proforma _ non	Jd:J
proforma aceptada	>2j8
proforma del	MM^?
proforma del #	MM^?
proforma no	:t-B
proforma non	Ef;H
proforma per	Bb??
proforma per la	Bb??
proforma rechnung	C_V3
proforma sin	Ih8F
proformarechnung	+oS.
program	CbT9
programado	_I?C
programado _ #	_I?C
promedio	G:?e
promedio #	G:?e
promis	BEAa
pronto	4ACe
pronto pago	5DG^
proof	;?XX
propane	CAGc
properti	=>e<
property	?DNa
property _ #	BHGd
property _ :	OF^>
property _ paid	_I<I
property tax	C7^O
property tax :	OF^>
propietario	Ja?a
propietario c	CJMa
proposta	LIAa
proprietario	V[L/
proprietà	DDBb
proprio	@9TX
propriétaire	4@Me
propriété	GF=c
prossima	;>V^
prossima bolletta	>IcK
prossima rata	?Lc=
prossima revisione	?EDb
prossimo	_6GK
prossimo _ #	WD@Q
prossimo _ :	aMKA
prossimo _ in	YL>X
prossimo addebito	fJB=
prossimo addebito :	aMKA
prossimo prelievo	fD<=
prot	??Gg
protect	F@Dd
protection	KF?_
prova	5VaC
prova _ pagamento	D>e;
prova _ stampa	IaC:
prova dell'avvenuto	D>e;
prova dell'avvenuto pagamento	D>e;
prova di stampa	IaC:
provid	]<@[
provider	gE7@
provinciale	?@;e
provision	2.hQ
provision _ #	<CbB
provision _ charg	@C=g
provision insuffisante	8Ag@
provision pour	FHBa
provision pour charg	FHBa
provision sur	BF@c
provision versée	VDa5
provisión	a@M4
provisión _ fondo	a@M4
provisión de	a@M4
provisión de fondo	a@M4
provveda	5Fn<
provvedere	?EVT
provvedere _ bonifico	@IaD
provvedere con	@IaD
provvedere con bonifico	@IaD
provvedere entro	KJ<e
provvederà	eK;?
provvedimento	2aQ8
provvedimento del	;e:=
provveduto	A?K[
provveduto _ pagamento	IGd>
provveduto al	HDj6
provveduto al pagamento	IGd>
proximité	GIg7
prozesskostenhilfe	LDc>
prueba	>fJ7
prueba grati	IFj7
prueba no	B?VT
pruett	^>>K
prämie	c]@7
prämie wird	U_=E
prämienverbilligung	<>j6
préalable	aH?K
préautorisé	a1h"
préautorisé :	EAb<
préautorisé _ #	nA26
préautorisé dpa	hJ7A
préautorisé en	ADbB
préautorisé le	mA56
préautorisé le #	mA56
précomptée	NAa<
précomptée _ votre	NAa<
précomptée sur	NAa<
précomptée sur votre	NAa<
précédent	17eX
précédente	0/{/
précédente :	GBf>
précédente : #	GBf>
précédente _ #	GBf>
prélever	hBF'
prélever votre	HGaA
prélevé	t>a"
prélevé :	=Mg9
prélevé _ #	wA;0
prélevé _ le	WMa;
prélevé _ votre	bMJB
prélevé en	eMD<
prélevé le	wA;0
prélevé le #	wA;0
prélevé sur	KL^<
prélevé sur votre	bMJB
prélevée	oDI/
prélevée _ #	^IT6
prélevée en	bIA>
prélevée le	^IT6
prélevée le #	^IT6
prélevée par	lG;=
prélève	iG;7
prélèvement	R<_G
prélèvement #	RI^=
prélèvement :	LBc@
prélèvement : non	BEs'
prélèvement _ !	>Kf>
prélèvement _ #	]@GH
prélèvement _ :	m@S0
prélèvement _ en	DLq-
prélèvement _ et	@Gk5
prélèvement _ l'échéance	bA:L
prélèvement _ la	>NgA
prélèvement _ le	Y=k"
prélèvement _ ne	cEG:
prélèvement _ non	6DaL
prélèvement _ novembre	iL<=
prélèvement _ rum	hN=?
prélèvement _ sera	aC7X
prélèvement _ somme	;Lg=
prélèvement _ votre	7OjG
prélèvement _ vous	E?f6
prélèvement _ à	9HN[
prélèvement _ été	CKaH
prélèvement a	CKaH
prélèvement a été	CKaH
prélèvement automatique !	>Kf>
prélèvement automatique et	GHe<
prélèvement automatique ne	gF<@
prélèvement de	JJ6^
prélèvement de #	@LCc
prélèvement de novembre	iL<=
prélèvement du	5CS^
prélèvement du #	5CS^
prélèvement impossible	:<k.
prélèvement la	;Lg=
prélèvement la somme	;Lg=
prélèvement le	s=+=
prélèvement le #	~>+"
prélèvement mensuel	L<aK
prélèvement ne	@BIa
prélèvement rejeté	3;jB
prélèvement rejeté le	3?t)
prélèvement sepa	xH8"
prélèvement sepa rum	gN>?
prélèvement sur	]A[4
prélèvement suspendu	GMn,
prélèvement à l'échéance	bA:L
présent avis	W7i1
présentation	6HdC
présentation _ la	D@g>
présentation de	8=cK
présentation de la	D@g>
présente	LJ<e
présente _ reste	=KJ[
présente facture	aY=Q
présente facture reste	>LF^
présentée	[BT5
présentée _ comptoir	dHA=
présentée au	dHA=
présentée au comptoir	dHA=
préstamo	L@RT
prévoyance	K@Na
prévu	^?9I
próxima	U8RO
próxima _ :	PC@X
próxima _ de	8BAh
próxima cuota	?Ke;
próxima junta	6ACl
próximo	b8c0
próximo _ #	hD>8
próximo _ :	pF94
próximo _ automático	cKB?
próximo _ se	LDb8
próximo cobro	fG@<
próximo recibo	e>Y,
próximo recibo se	PE[?
próximo vencimiento	[Lb9
ps	JC:e
pu	09mK
pu _ prélevée	9Jj:
pu _ votre	@?OX
pu prélever	HGaA
pu prélever votre	HGaA
pu être	8Jk;
pu être prélevée	9Jj:
public	U5<c
public _ du	GIaA
public accompagné	GIaA
public accompagné du	GIaA
public library	GCJa
public ou	KO>b
publicado	E:Ea
pudimo	.At;
pudo	C9n6
pueda	IDf5
puede	8CP^
puede _ con	FJ@a
puede _ el	F>n7
puede _ en	<DEf
puede _ por	;GXP
puede pagar	:EFa
puede pagar en	LL>a
puede pagar por	;GZN
puerta	=BBh
puerto	=<Dj
pugh	EBGb
puis	9?UZ
puis _ la	GFd<
puis envoyez	GFd<
puis envoyez la	GFd<
puissance	E<Dd
pulizia	8:=n
pullman	8BHa
pump	>:Aj
pump _ #	DEGa
pune	AACe
punti	4=>i
punto	D.Ia
puoi	BBGa
pupil	CDDa
purchas	7=Ch
purchase	[>7T
purchase _ #	DEIa
purchase of	CEEc
purchase of #	DEIa
pure	2t36
pure questo	<l>2
purpos	U>ZG
purse	_J=E
put	a>DN
put _ bill	F@e6
put _ one	aYE:
put _ wrong	FUa=
put it	BFBb
put the	]SZ5
put the wrong	FUa=
put this	ZEX5
put this one	aYE:
può	/=Xa
può _ con	=KQY
può _ il	?CaC
può _ in	II<e
può _ l'addebito	<Ik4
può _ pagato	HIh6
può essere pagato	HIh6
può pagare	>J>g
può pagare con	>MXU
può pagare in	LK6f
pyjama	<JFg
pym	DCDd
páguelo	9HiD
páguese ante	KGBa
père	?AaI
pénalité	>4eN
pénalité _ retard	@8bL
pénalité de	A7_P
pénalité de retard	@8bL
période _ #	<K@m
période du	JL@c
période du #	JL@c
périscolaire	8m53
póliza :	AFBa
póliza _ #	<>?f
póliza _ de	?a=X
póliza _ el	8^]8
póliza anulada	HaT7
pública	VZ9J
pünktlich	>GVW
q	>BDc
qm	=<Dg
qr	"4Yh
qr _ im	AF8h
qr code	=E>h
qr einzahlungsschein	<ERU
qr rechnung	<AQa
qty	>@Ad
qu'une	GJj2
quale	=>WT
qualora	<=Ac
qualora _ già	>@Da
quand	;<Ra
quand même	;BaG
quando	;=Df
quanto	^5X@
quanto dovuto	^6X;
quartal	O3aI
quarter	1D0z
quarter #	@KGb
quarter _ #	@LK_
quatorze	DDaG
quatorze _ pour	IHf;
quatorze jour	IHf;
quatorze jour pour	IHf;
quatre	@84m
quatre _ de	QF@Z
quayside	C@Da
que	T@<e
que _ #	EI?b
que _ a	a?9O
que _ abonarlo	FJaC
que _ al	^@KA
que _ de	<KaU
que _ el	K<>h
que _ en	H>ZN
que _ la	?>_M
que _ moitié	@KaD
que _ nada	aADD
que _ ningún	f>@<
que _ no	D^5Y
que _ nos	A]@N
que _ pagar	KKc>
que _ registrada	aLCC
que _ se	OB;_
que _ sin	C@Ka
que _ usted	=CPa
que _ vous	a>]5
que abonar	Y??[
que abone	JL<c
que cargaremo	cMDE
que cargaremo en	cMDE
que corre	<L_T
que debe abonarlo	FJaC
que debe pagar	KKc>
que deberá	@El6
que dejó	d@I4
que dejó al	^GG?
que el	0IZd
que ha	CGe;
que hacer	U8PL
que hacer nada	U8PL
que ingresar	ZO>P
que ingresarla	:Hn4
que je	aD=C
que je vous	bE@?
que la	D;XX
que la moitié	@KaD
que le	f6HA
que lo	=a9U
que no	0J6k
que nous	aJ?G
que pagar	mA<2
que pagarla	1Tb1
que pagarlo	Cc=N
que pasaremo	m@=6
que realizar	bCAB
que realizar ningún	dE@G
que sigue sin	FEaD
que tenía	SJT>
que tiene	eL>B
que vous	::aK
que ya	Ia:N
que ya no	Lb>@
queda	@WTD
queda _ efecto	GlD1
queda _ el	A<i:
queda _ por	B<e8
queda pendiente	@;j9
queda pendiente el	A<i:
queda sin	FiB>
queda sin efecto	GlD1
quedamo	=Ke?
quedan	S=_?
quedan #	X=c3
quedan # ¤	3@q8
quedan _ pagar	?ObK
quedan _ ¤	1?gJ
quedan por	?ObK
quedan por pagar	?ObK
quedará	<8W_
quedará anulada	JCm1
quede	7Jn3
quel	IMaA
quella	.TcP
quella giusta	=^Q<
quello	5RKZ
querflöte	BABf
queri	@HGa
quest'anno	:YHU
quest'anno la	??UW
questa	JUd&
questa _ la	:?hG
questa _ non	FYT;
questa _ è	cI?=
questa bolletta	ZXI5
questa fattura	]^:5
questa somma	D^K9
questa è	<<gG
question	;>Ag
question sur	AEBa
questo	ShH5
questo _ :	T7a:
questo _ non	Za;=
questo avviso	M]<Y
questo bollettino	Ta:>
questo foglio	8cQ:
questo mese	5Em?
questo sollecito	@Co1
qui	h.-Z
qui _ ce	^I@E
qui _ à	6KGb
qui paie	gG=9
qui reste	6KGb
qui reste à	6KGb
qui sera	j:=6
qui sotto	EKd<
qui vous	_>EI
quien	U8:f
quien no	IC@a
quietanza	w'S(
quietanzata	y6H"
quietanze	A@k5
quincena	T?RN
quincenal	fD9>
quindi la	@IaP
quindici	CKb>
quindici giorni	CKb>
quintanilla	<=Eg
quispe	:8<m
quitt	e:8I
quittance	@2dS
quitte	aW9/
quittung	88r.
quot	KLEa
quota #	<ZW;
quota _ #	H<aK
quota _ da	=8j8
quota _ trattenuta	eG;D
quota _ viene	aJBC
quota _ è	UYJ;
quota a	9KdQ
quota associativa	cH@B
quota associativa viene	aJBC
quota di #	L>c@
quota fissa	=<<g
quota non	=aI>
quota non è	?[PB
quota sindacale	aDN8
quota sociale	XEV<
quota variabile	@BEb
quotation	<l;5
quote	4M]N
quote _ #	B3YO
quote only	Jo.<
quote part	;;]N
quotient	FaDB
quotient familial	FaDB
qué	:>P_
qué _ un	?@i6
qué es	?@i6
qué es un	?@i6
québec	B>Ea
r	VB2X
r #	DR.f
r # #	KM:[
r # a	DAKc
r :	>MLb
r : #	>MLb
r _ #	EK;b
r _ a	DAKc
r _ d	f>X1
r i	f>X1
r i d	f>X1
r ¤	CIJa
r ¤ #	CIJa
ra	NM4a
rabatt	?WZ8
raccomandata	CB?d
radiologist	F?>e
rag	<;@j
rahmen	TA=Y
rais	6aMA
rais _ error	CdC<
rais a	@>aW
rais in	CdC<
rais in error	CdC<
ramené	5l95
ramené à	5l95
ramonage	;9?l
ran	[LU8
randonneur	TD[5
randonneur _ trésorier	TD[5
randonneur le	TD[5
randonneur le trésorier	TD[5
rang	@?Be
rappel	/-1|
rappel _ #	CD:g
rappel de	AG@b
rappeler	FE<c
rappeler votre	FE<c
rapport	1AVa
rapporto	:<bT
rata	U:Ba
rata #	a>7P
rata # #	iH<6
rata # di	aI<F
rata _ #	dA@D
rata _ da	@Lf9
rata _ di	aI<H
rata _ il	9I@k
rata _ viene	>JWP
rata entro	CMJb
rata entro il	CMJb
rata la	DKa?
rata non	=IZO
rata non viene	>JWP
rata unica	?HQW
rate	?RA^
rate #	VB9a
rate # eur	FLCa
rate :	@DWR
rate _ #	I?-q
rate _ eur	FLCa
rate _ this	]GP;
rate _ ¤	EK>d
rate da	DM?c
rate for	@MFd
rate già	JDaB
rate già scadute	JDaB
rate invoice	CADb
rate ist	DHp,
rate notice	<b=D
rate on	VE?X
rate on this	]GP;
rate residue	;hD8
rateizzazione	<;cE
raten	WF%k
raten zu	IMAa
ratenzahlung	96Y[
ratepayer	?B[V
rather	:GOZ
rather we	IMe9
ravalement	6;<q
ravenna	ZT=O
rawcliffe	><;n
ray	6:=p
raymond	C=Aa
rc	?EP[
rd	Q>CV
rd #	<LHh
rd _ #	:KIj
rd part	8MNi
re	DH/m
re :	9A9l
re _ #	@aDP
read	"K[W
read #	BADg
read :	6<k:
read _ #	2EBt
read _ :	FLFa
read date	GIEb
read you	KEaB
read your	Ad@;
ready	-4Hk
ready and	IIh8
real	5WWE
real invoice	La?B
realice	_LC>
realice ningún	_LC>
realizado	m_;1
realizado _ #	qB75
realizado el	oBC3
realizado el #	qB75
realizar	dC?A
realizar _ trámite	dE@G
realizar ningún	dE@G
realizar ningún trámite	dE@G
reason	<<YQ
rebate	59dL
rec'd	=HAe
recall	9c;D
recargo	,LcM
recargo _ #	ID5j
recargo _ la	G3q1
recargo _ principal	K7o2
recargo anulado	M9h;
recargo condonado	Dbf/
recargo de	B56p
recargo del	LE6h
recargo del #	LE6h
recargo pero	IDa@
recargo por	;aI?
recaudación	A>Gc
receipt	<JeC
receipt _ bill	@FIa
receipt and	HGe=
receipt for	DEb@
receipt of	<6WY
receipt of bill	@FIa
receiv	F<M_
receiv # dec	:K_I
receiv :	>MXO
receiv _ #	?C>n
receiv _ :	?HYN
receiv _ dec	:K_I
receiv _ january	hJ@6
receiv _ payment	;EWN
receiv _ thank	ZB2M
receiv _ to	<Le=
receiv _ you	CM6j
receiv after	HM<e
receiv by	/DRa
receiv thank	CM6j
receiv thank you	CM6j
receiv this	KKj5
receiv up	<Le=
receiv up to	<Le=
receiv with	WB2P
receiv with thank	ZB2M
receiv your	0?RY
receiv your payment	;EWN
receiv ¤	0=]U
receiv ¤ #	=I6k
receive	DUe9
receive _ good	HKf;
receive _ payment	JMc>
receive your	EIn4
receive your good	HKf;
receive your payment	JMc>
recepción	Y;@Y
reception	38dQ
recesso	:>P]
recesso _ ¤	KDaB
recesso anticipato	H@aC
recesso anticipato ¤	KDaB
recett	Db<H
recett _ par	FbA@
recett annulé	Ec?@
recett annulé par	FbA@
recette	GeBA
recette annulé	IbDE
rechazada	&2kQ
rechazado	"7~#
rechazado _ el	=DdB
rechazado _ su	5IkD
rechazado el	:Ei7
rechazado en	8KgJ
rechazado en su	8KgJ
rechazado por	7Bl9
rechazado por el	=DdB
rechazó	9EcH
rechnen	dEEH
rechnen wir	[ES:
rechnet	kE:3
rechnung #	'IiD
rechnung # #	0]CQ
rechnung # vom	HP@]
rechnung _ #	1RDa
rechnung _ an	a0U2
rechnung _ bereit	aBAC
rechnung _ bezahlt	gM8D
rechnung _ bitte	DaD<
rechnung _ die	DI_<
rechnung _ direkt	g>7C
rechnung _ durch	Ga>G
rechnung _ frühere	D5j<
rechnung _ gegenstandslo	Af<?
rechnung _ hinfällig	Ba?E
rechnung _ ihrem	cHDC
rechnung _ ihrer	DDaB
rechnung _ irrtümlich	DaBA
rechnung _ noch	B>f=
rechnung _ nur	WA[<
rechnung _ sie	<b^"
rechnung _ storniert	@_EI
rechnung _ unsere	E@bD
rechnung _ vom	HP@]
rechnung _ wir	8fQ0
rechnung _ zahlen	JBbJ
rechnung _ ¤	ECd;
rechnung an	RB^8
rechnung bezahlen	BJbF
rechnung bitte zahlen	JBbJ
rechnung die	B2o7
rechnung die frühere	D5j<
rechnung ersetzt	?-t7
rechnung ersetzt die	E4k>
rechnung ersetzt unsere	E@bD
rechnung für	B[9W
rechnung geht	c;N2
rechnung geht an	]?O8
rechnung geht direkt	^J@E
rechnung ging	aU@:
rechnung hinfällig	Dl70
rechnung in	CAf<
rechnung ist	IdF5
rechnung ist gegenstandslo	Ae=A
rechnung ist hinfällig	Ba?E
rechnung ist noch	B>dA
rechnung können	@aO1
rechnung können sie	@aO1
rechnung nicht	;DcC
rechnung nr	>IK_
rechnung nr #	@KLa
rechnung nur	=_MF
rechnung selbst	HAcB
rechnung vollständig	ZY;D
rechnung vom	?DO[
rechnung vom #	@FOY
rechnung von	bMBI
rechnung von ihrem	bMBI
rechnung weg	Eb?B
rechnung wurde	aa?2
rechnung wurde durch	Ga>G
rechnung wurde storniert	@_EI
rechnungen	A?UV
rechnungsbetrag	^;-e
rechnungsbetrag #	B@Ba
rechnungsbetrag :	=E=f
rechnungsbetrag : #	=E=f
rechnungsbetrag _ #	JE;c
rechnungsbetrag _ bereit	dF=@
rechnungsbetrag von	eNGA
rechnungsbetrag von #	eNGA
rechnungsbetrag wurde	U^:?
rechnungsdatum	T4-a
rechnungsdatum #	T?9U
rechnungsdatum :	8CAg
rechnungsdatum : #	8CAg
rechnungsdatum _ #	8CAg
rechnungskopie	56gK
rechnungskopie _ noch	JEh.
rechnungskopie betrag	IH^>
rechnungskopie original	MJb8
rechnungskorrektur	5w<&
rechnungskorrektur :	>Z[:
rechnungsnummer	99:o
rechnungsstorno	7s7*
rechnungszeitraum	>FAe
rechnungszeitraum :	>FAe
rechnungszeitraum : #	>FAe
rechnungszeitraum _ #	>FAe
recht	1+Wf
rechtbank	BCAa
rechter	E>PX
rechtsbehelf	A>ZO
rechtsbehelfsbelehrung	B>Ec
rechtskräftig	BAi:
rechtsschutzversicherung	e>O1
rechtsschutzversicherung _ unsere	_AT4
rechtstreek	~3+"
rechtstreek _ bij	aHC=
rechtstreek _ de	hF8=
rechtstreek _ het	[CQ9
rechtstreek _ ons	r>06
rechtstreek _ uw	f??<
rechtstreek aan	hBE6
rechtstreek aan de	hF8=
rechtstreek aan ons	kE6=
rechtstreek bij	bD>B
rechtstreek bij uw	bD>B
rechtstreek gedeclareerd	aHC=
rechtstreek gedeclareerd bij	aHC=
rechtstreek met	cC@=
rechtstreek u	bK>J
rechtstreek van	cB?C
recibamo	@Gd<
recibe	JD:c
recibida	?_>V
recibida no	@aDF
recibido #	]F9T
recibido :	=Lh7
recibido : #	=Lh7
recibido _ #	W@LK
recibido _ pago	W4PM
recibido _ ¤	8DZU
recibido el	Q9GV
recibido el #	TE6T
recibido el pago	D>QU
recibido su	Y=PE
recibido su pago	Y=PE
recibimo _ pago	gK9E
recibimo su	ZHP?
recibimo su pago	gK9E
recibir	;?Kc
recibirá	7Fn4
recibo #	F1?g
recibo # ¤	LEcA
recibo :	X:RL
recibo : #	c@P9
recibo _ #	a3PD
recibo _ a	X=EY
recibo _ comedor	>=I^
recibo _ de	Re7S
recibo _ domiciliado	:Ck:
recibo _ el	Y7PK
recibo _ en	aN@K
recibo _ este	DKaL
recibo _ favor	FaH7
recibo _ la	BBj@
recibo _ no	WBU;
recibo _ olvídese	FJaF
recibo _ pasará	SJ>U
recibo _ por	4_JX
recibo _ se	@Ob@
recibo _ su	lB6L
recibo _ y	FBaE
recibo _ ¤	=:kA
recibo a	iH6G
recibo a su	iH6G
recibo anula	FBaE
recibo anula y	FBaE
recibo anulado	Ka?I
recibo anulado por	Ka?I
recibo bancario	ZIY)
recibo dado	Jl67
recibo dado de	Jl67
recibo de	HM.j
recibo de su	ZK>W
recibo del	S9^>
recibo devuelto	A'v:
recibo devuelto #	FAj4
recibo devuelto el	cGF8
recibo domiciliado	]>W-
recibo domiciliado :	EEc7
recibo domiciliado no	^EJ@
recibo en	VDV9
recibo en su	aFFI
recibo girado	dJ=B
recibo girado a	dJ=B
recibo lo	gF;:
recibo no	63fU
recibo no domiciliado	:Ck:
recibo por el	S;GW
recibo por favor	FaH7
recibo que	ZW9V
recibo rellene	CGaC
recibo se pasará	SJ>U
recibo sin	FaR;
recibo y	BEp1
recibo y olvídese	FJaF
recibí	v612
recibí en	p=<,
reclaim	9Kf>
reclama	9UZG
reclamación	C?XR
reclamación no	EDd<
reclamar	<:aS
reclami	FJ8h
reclamo	:1ZY
reclamo _ sospende	GGg4
reclamo non	GGg4
reclamo non sospende	GGg4
recogida	;6Ld
recommandé	A?<h
reconduction	e>B?
reconduit	ND9a
reconexión	9A5n
reconnaissance	@;MZ
reconnaissance _ l'infraction	A@PV
reconnaissance de	A@PV
reconnaissance de l'infraction	A@PV
reconocida	[FQ>
record	=hM?
record _ #	Cc8J
record _ no	GP@[
record for	FA@d
record only	Ae=?
record show	DEAc
recordamo	JI;a
recour	EA@f
recouvrement :	GHBa
recouvrement : #	GHBa
recouvrement _ #	GHBa
recouvrement _ cette	CWZ<
recouvrement _ lsv	bDN6
recouvrement de	CWZ<
recouvrement de cette	CWZ<
recouvrement direct	bDN6
recouvrement direct lsv	bDN6
recover	o7U&
recover _ payroll	nF=/
recover _ pension	U?a?
recover from	^>W8
recover from pension	U?a?
recover this	EEb>
recover via	gF@5
recover via payroll	gF@5
recovery	ABDa
rectificativa	0c^"
rectificativa :	FAg:
rectificativa _ #	Bi3F
rectificativa _ a	EHe:
rectificativa _ anulación	Mh8J
rectificativa _ la	;J^:
rectificativa por	?r2<
rectificativa por anulación	Mh8J
rectificativa r	Bi3F
rectificativa r #	Bi3F
rectificativa total	EHd:
rectificativa total a	EHd:
rectificative	;?p2
rectificative _ à	DKj6
rectificative à	DHa@
recuerde	@C_L
recuerde _ la	BCaG
recupero	1aCS
recupero crediti	<7SW
recupero ticket	<a8K
recurr	_GZ6
recurr _ payment	KNe;
recurr card	KNe;
recurr card payment	KNe;
recurrente	b4P%
recurrente _ :	C:f,
recurrente _ su	lG6G
recurrente a	zA%?
recurrente a su	lG6G
recurrente activo	hH8=
recurso	2Y]A
recurso :	>aP7
recurso : se	>aP7
recurso _ la	B>g;
recurso _ reposición	JK@a
recurso _ se	:aT1
recurso _ suspende	KGaA
recurso de	JK@a
recurso de reposición	JK@a
recurso desestimado	JBg6
recurso no	KGaA
recurso no suspende	KGaA
recurso y	FQY>
recurso y se	FQY>
reddito	JKf9
redeem	VLQ?
redeem _ gift	VLQ?
redeem from	VLQ?
redeem from gift	VLQ?
reden	69aM
redenen	IFf?
redevance	[<>Y
redevance du	_F=F
reduc	GIf=
reduc by	OMe<
reducción	76Ge
reducción _ #	:;Cc
reed	b,_"
reed betaald	F=_.
reed voldaan	r;*D
reembolsará	=Im3
reembolso	O7^F
reembolso _ su	AIg?
reembolso a	DJcA
reembolso a su	DJcA
reembolso de	AGn1
ref	i/4G
ref #	V@GN
ref # #	'CFx
ref :	5FDl
ref _ #	a77Q
ref mandato	jC;9
refaite	?a@T
refer	7Do9
refer _ payer	:Gl7
refer to	8Dp4
refer to payer	:Gl7
reference	6?;p
reference _ #	8CBl
referencia	G8Hh
referencia #	GLAa
referencia # #	GLAa
referencia _ #	BIAg
referr	eC@8
referti	[I?S
referto	;B_Q
refund	JU]:
refund _ amount	cCIA
refund _ full	>fA;
refund _ your	f6?F
refund in	>fA;
refund in full	>fA;
refund to	aY,<
refund you	GGl1
refundable	FE7j
refus	('~#
refus _ the	<0p@
refus _ your	=Ng<
refus by	=Ng<
refus by your	=Ng<
refus the	>BaK
refuse	7;Bk
refusé	2"w:
refusé _ la	5@[W
refusé _ prise	@LbE
refusé la	@LbE
refusé la prise	@LbE
refusée	"%~8
refusée _ #	.3fF
refusée _ l'urssaf	DFa@
refusée _ la	=?i5
refusée _ votre	4FMa
refusée le	.3fF
refusée le #	.3fF
refusée par	,.mJ
refusée par l'urssaf	DFa@
refusée par votre	4FMa
reg	?CGf
reg #	DIMa
regalo	g"U-
regant	G@D_
regard	;5@i
regatta	KWU=
regatta _ not	KWU=
regatta did	KWU=
regatta did not	KWU=
regel het	GKc<
regel het in	GKc<
regelt	f?:G
regional	>A=f
regionale _ la	[K]6
regione	aA;Q
register	5;8q
register _ :	HHEa
registrada	cLB@
registrata	[?Y6
registrata scaduta	@FaC
registrati	EFbA
registratie	Fc6P
registration	QR2S
registration _ #	>:Ff
registration _ on	;BKi
registration fee	e]80
registration renewal	A=Ga
registrato	BkD6
registrazione	Kg=?
reglamento	8=;m
regler	_3l(
regler _ le	m7.4
rego	>@?j
rego #	EGJa
regola	>DXT
regolamento	FH;f
regularización	L8e<
regularizar	IId=
regularizar su	IId=
regulat	DBGa
regulat _ the	DBGa
regulat by	DBGa
regulat by the	DBGa
rehearsal	<GGd
rehm	i96?
reichen	CEaB
reichen sie	8FaG
reichen wir	ULW?
reicht	@>TS
reicht nicht	CCg;
rein	>8f;
rein netto	>8f;
reisbureau	dAB8
reisebüro	cFJ5
reisebüro hat	cFJ5
reissu	?Tf,
reizen	P[L?
reject	26r8
rejet	:QaH
rejet _ prélèvement	@Ci8
rejet de	7Dm7
rejet de prélèvement	8Dl8
rejeté	&;hS
rejeté _ #	3>m;
rejeté _ votre	6Hs,
rejeté le	3>m;
rejeté le #	3>m;
rejeté par	3F_T
rejeté par votre	6Hs,
rejetée	8*t0
reken	cQQ-
reken :	JGa;
reken : ¤	JGa;
reken _ #	CT0c
reken _ de	X@Y9
reken _ hoeft	7hDF
reken _ je	VDX0
reken _ naar	VBU<
reken _ niet	BaK<
reken _ te	:Hg>
reken _ van	j><7
reken _ ¤	JGa;
reken af te	:Hg>
reken afschrijven	9Jk=
reken bij	ZI?Y
reken deze	=ZXB
reken gaat	ZBR9
reken gaat naar	VBU<
reken geboekt	bIH>
reken gebracht	aT?+
reken gehaald	gJ@<
reken ik	Ee=:
reken ik niet	Ee=:
reken is	>X;a
reken u	:eHL
reken u hoeft	:eHL
reken van	mI;7
reken van #	Aa>O
reken van de	SA];
reken van je	fF:=
reken werkgever	Z<U;
reken worden	M>]?
rekenen	X;9h
rekenen _ de	NO?a
rekenen vanaf	NO?a
rekenen vanaf de	NO?a
rekeninghouder	86q4
rekeningnummer	@FUU
rekent	MjB(
relance	3XKP
relance :	D^8Z
releas	59kB
releas on	F<f:
release	9CYM
release the	=Hc=
relevé	@PF_
relevé _ #	@HIc
relevé de	>_=X
relevé du	=AFe
relevé du #	@HIc
relevé réel	@AGc
rellenar	CHe>
rellenar _ entregar	HL_@
rellenar y	GLa?
rellenar y entregar	HL_@
rellene	@Gf?
rellene _ impreso	CGaC
relève	9CAg
remain	;Gq7
remain _ #	=?Ce
remain _ is	IMb:
remain _ property	DFAc
remain _ to	EMf;
remain _ ¤	5<m6
remain balance	19gG
remain balance is	IMb:
remain balance ¤	6<h=
remain outstand	A@i7
remain payable	;:s2
remain responsible	IMa@
remain ¤	??Dd
remain ¤ #	??Dd
remainder	9<_L
rembour	a?W6
rembourse	:DVU
remboursement	T=PR
rembourser	7i;9
remboursera	6Ir7
remboursera _ présentation	CMaI
remboursera ensuite	DMd;
remboursera sur	:LhI
remboursera sur présentation	CMaI
rembourseron	@Df@
rembourson	LIc9
remboursé	1Xt)
remboursé par	DCc?
remboursée	>Ee@
remboursée par	>Ee@
remettre	BH<e
remgeld	'0y-
remgeld _ laste	@KbA
remgeld ten	@KbA
remgeld ten laste	@KbA
remi	SW@Q
remi à	a@Q:
remind	HICb
reminder	136s
reminder _ #	D@@f
remise	(cP@
remise #	?dC9
remise # %	?dC9
remise _ %	?dC9
remise _ accordée	=p/6
remise _ de	FbA=
remise _ sur	G6k7
remise _ totale	Kb<A
remise gracieuse	=W[-
remise gracieuse accordée	Cg6A
remise gracieuse totale	Kb<A
remise totale	Ak84
remise totale accordée	Ce<;
remise totale de	H_D>
remit by	>FUT
remit by #	ILaA
remitt	-qJ+
remittance	b<O:
remov	*yH3
remov from	=g5H
removal	@>Bg
remplace	<*}3
remplace _ du	K>bB
remplace _ facture	H6mB
remplace _ précédente	<<i6
remplace celui	J:bF
remplace la	=/v5
remplace la facture	H6mB
remplace la précédente	<<i6
remplacement	::Bl
remplacé	6dV;
remplacé _ celui	Gc=?
remplacé par	8^_4
remplacé par celui	Gc=?
remplacée	@p85
remplacée _ la	Ao95
remplacée par	@p85
remplacée par la	Ao95
remplissez	MJe<
remplissez _ formulaire	MJe<
remplissez le	MJe<
remplissez le formulaire	MJe<
rend	;CaK
render	A[=Q
rendez	Q8US
rendez _ annulé	MBe?
rendez _ non	K?m3
rendez vous	Q8US
rendez vous annulé	MBe?
rendez vous non	K?m3
rendu	8N=e
renew	eG<H
renew _ #	fIO9
renew on	fJO9
renew on #	aJP?
renewal _ void	A?d>
renewal is	A?d>
renewal is void	A?d>
renewal notice	@a>H
renonce	>h7?
renoncer	KAc>
renoncer au	KAc>
renonciation	KTT?
renonçon	6t2.
renonçon _ recouvrement	E_@E
renonçon au	?g=8
renonçon au recouvrement	E_@E
renonçon aux	Hd<?
renonçon à	?aG@
renouvellement	aNG@
renovable	CDCa
renovable _ %	DDCa
renovación	eEY2
renovación _ #	hIE8
renovado	NJ=[
rent	I7Pa
rent #	BKDa
rent _ #	=J>j
rent _ :	0MGr
rent _ be	<NaL
rent _ ¤	IL>c
rent due	GMGa
rent for	]I:P
rent for the	GMGa
rent is	OJ<^
rent receiv	aOG?
rent ¤	BKBb
rent ¤ #	BKBb
renta	+ZMY
renta del	8LLb
rental	^>EI
rental #	;L?i
rental _ :	>M=f
rental _ be	aNCA
rental of	aKBC
rental will	aNCA
rental will be	aNCA
rente	_61^
rente abgezogen	bII?
rente einbehalten	bD@?
rentrée	>EM[
renueva	fK@A
renueva automáticamente	aNDI
renuncia	Ab?Q
renuncia a	Ab?Q
renunciamo	Bl64
renunciamo a	Gg<7
renvoyer	HJaB
reopen	EMe<
repa	>:<k
repa _ #	CD;l
repa annulé	HCk6
repa du	LMCa
repa du #	LMCa
repa à	IGDc
repa à #	IGDc
repair	[7CW
repairer	aGN=
repairer direct	aGN=
reparación	bLN-
reparación _ de	?GbC
reparación _ garantía	^ON,
reparación en	^ON,
reparación en garantía	^ON,
reparación fuera	?GbC
reparación fuera de	?GbC
reparatie	UOT?
repartidor	_<L6
repayment	IEAb
replac	,Rq-
replac _ invoice	ADj0
replac by	9qE/
replac by invoice	Jj4:
replac our	C=f<
replac the	J?aF
replace	C?8j
replace _ ¤	EC9g
replacement	9Y,i
replacement :	DA8i
replacement : ¤	EB8h
replacement _ ¤	A@6l
replacement cost	BGEa
reply	BC=c
report	78Gh
report _ #	GLAe
report and	FH?c
reporté	eD?<
reporté sur	eD?<
reposición	>U7h
reposición _ el	HJ;f
reposición en	Ha=W
reposición en el	JK@a
representation	HMa6
reprint	>6n5
reprise	@DFd
reprise des	CKKa
représenté	_A6U
représenté _ #	hK8A
représenté le	hK8A
représenté le #	hK8A
requerimiento	8U9a
requerimiento _ pago	@U?Z
requerimiento de	@U?Z
requerimiento de pago	@U?Z
request	@>iD
request _ a	LGe:
request _ payment	Kb@I
request for payment	Kb@I
request premium	LaG;
requiere	If2U
requiere pago	;hAB
requir	aR.W
requir to	BOJa
reserva	6FSc
reservar	K<b;
reserve	EFEa
reserve fund	FFHb
reserver	19dY
resi	?9ca
residencia	WFY1
resident	-WZJ
resident's	@I_G
residente	6:Ta
residue	;hD8
residuo	J&SW
residuo _ #	+:w5
residuo _ zero	uC)>
residuo ¤	]6X1
residuo ¤ #	";y4
residuo ¤ zero	uC)>
resign _ #	GXX?
reso	FJAa
resolución	9]6]
resolución _ #	DiA:
respect	;7Wa
respinta	?7l6
respinto	"0~H
respinto _ banca	-DPf
respinto _ sua	@KaG
respinto dalla	"Bib
respinto dalla banca	-DPf
respinto dalla sua	@KaG
respinto la	E=d?
responsabile	==@e
responsable	P<2f
responsibility	I7UU
responsibility _ zero	qE+F
responsibility ¤	dAE@
responsibility ¤ zero	qE+F
responsible	:<_Q
responsible _ the	BAh9
responsible for	@@dE
responsible for the	BAh9
rest	-3sE
rest _ #	@BK[
rest _ voor	=JbD
rest ist	?JNX
rest komt	>@i6
rest zahlbar	;Gr.
resta	3%nQ
resta _ #	/IeT
resta _ a	AIf7
resta _ pagar	<Je>
resta _ pagare	A5aR
resta _ suo	8In7
resta _ ¤	eH?I
resta a	4FL_
resta a suo	8In7
resta da	A4]Q
resta da pagare	A5aR
resta la	9Kk7
resta por	3Ep4
resta por pagar	<Je>
resta sospesa	?FK[
resta zero	zH"?
restado	?Df;
restamo	a?O:
restamo _ la	a?O:
restamo de	a?O:
restamo de la	a?O:
restano	5)x<
restano #	<HeA
restano _ #	@.q7
restano _ a	@JaI
restano _ pagare	AHgA
restano da	?DYV
restano da pagare	AHgA
restano ¤	@.q7
restano ¤ #	@.q7
restant _ #	%3v7
restant due	G;l6
restant van	;Ak5
restant ¤	_/Y4
restant ¤ #	%3v7
restante	9:aH
restante _ #	9:WN
restauration	B>Ed
restauration scolaire	FBGa
restbedrag	3a]?
restbetrag	RPX<
restbetrag #	-=pC
restbetrag # ¤	/GmG
restbetrag _ #	9Z]@
restbetrag bis	LEd<
restbetrag von	<aVC
restbetrag von #	<aVC
restbetrag zero	w?'9
restbetrag zero ¤	oG-J
reste	F7YU
reste #	8B^O
reste # ¤	8B_N
reste _ #	35bM
reste _ :	@aAS
reste _ par	AKe<
reste _ régler	;FMZ
reste _ votre	VE8^
reste _ zero	iC97
reste _ ¤	8B_N
reste _ à	@HL]
reste due	<.w,
reste dû #	67dI
reste dû :	@aAS
reste dû par	DLd>
reste dû zero	iC97
reste exigible	IDa@
reste à	P@G[
reste à régler	;FMZ
reste à votre	VE8^
resteert	?=h<
resteert _ #	?=h<
resteert ¤	?=h<
resteert ¤ #	?=h<
restent	79dJ
restent _ votre	?Ne;
restent dus	D<[N
restent à	?Ne;
restent à votre	?Ne;
restentgelt	B=]H
restentgelt bis	B=]H
restera	=OaO
resterende	3YZ@
resterende schuld	E^S8
resterende termijnen	CZX6
restforderung	=;o-
restituire	CIaI
restituire firmato	CIdB
restituito	7hE9
restitutie	CJg7
restituzione	@Hl5
restituzione del	@Hl5
restituée	=f=2
restlaufzeit	B?WU
restlichen #	IMa;
restlichen # ¤	IMa;
restlichen _ ¤	IMa;
restmüll	GFMa
restmüll #	GFMa
restmüll # l	GFMa
restmüll _ l	GFMa
resto	"9yG
resto _ a	GM_@
resto a	->r@
resto de	5BaP
restock	HDe:
restock charge	HDe:
restschuld	>_4H
restzahlung	;BEh
resté	:9p2
resté _ suite	CCa@
resté sans	CCa@
resté sans suite	CCa@
restée	GDd<
resuelve	CGb=
result	B?>d
resumen	IB9]
retail	GFFa
retain	81q0
retain this	:4m3
retainer	T3d:
retainer _ #	aC;N
retainer exhaust	/Hw+
retard	5RF]
retard :	DI2m
retard _ #	EI1m
retenido	i??6
retenido _ la	aEF>
retenido _ su	cDC<
retenido de	eBC9
retenido de la	aEF>
retenu	t;41
retenu _ la	eF<D
retenu _ le	fF<;
retenu _ votre	bEN8
retenu sur	o><4
retenu sur le	fF<;
retenu sur votre	bEN8
retenue	q6G-
retenue #	@LJb
retenue _ la	_IX:
retenue _ salaire	VEY7
retenue _ vos	TG?S
retenue sur	s6C)
retenue sur salaire	VEY7
retenue sur vos	TG?S
retiene	d<K6
retiene _ su	a=U4
retiene de	e<N1
retiene de su	a=U4
retira	Be5H
retirada	Cc;D
retirada de	GCAa
retirado	8r*6
retiramo	?j<1
retiro	EHEa
retiron	;n18
retiré	Ij26
retirée	Ci96
retour	A3kD
retour #	J@K[
retour # #	?B@e
retour _ #	<B<h
retourner	ECj;
retourniert	:ADc
retourné	8<r*
retourné _ provision	CAe9
retourné sans	CAe9
retourné sans provision	CAe9
retrait	d2O@
retrait _ #	mC<3
retrait _ le	hA9:
retrait de	qF7-
retrait de #	qF7-
retrait préautorisé	a<Y2
retrait préautorisé le	hA9:
retro	BFFa
retta	PcU.
retta _ #	=BFa
retta _ nido	RBV@
retta del	RBV@
retta del nido	RBV@
retta gennaio	8CJj
retta massima	H@d<
rettifica	>Fi:
rettificata	2m>4
return	*3Se
return _ #	5DSa
return _ fee	BLl5
return _ to	=KbH
return _ with	D=aJ
return _ you	JJa>
return _ your	AD=e
return _ ¤	?GNW
return and	H?VR
return it with	KNd=
return nsf	?Go/
return payment	>I]J
return payment fee	BMo1
return stub	E=TR
return stub with	E=TR
return to you	JJa>
return unpaid	+Hs6
return unpaid #	@LbA
return with	IJ6h
return with your	JL9e
reus	AINb
reus #	AINb
reus # #	AINb
reus _ #	AINb
rev	BCEb
revenu	68j@
revenu impayé	;Dk4
revenue	251s
revers	"ye"
revers #	7v/*
revers # #	>m74
revers _ #	>m74
revers _ full	7f>@
revers in	7f>@
revers in full	7f>@
reversal	2w0)
reverse	5>aW
review	:_KK
revis	4Ph4
revis bill	6-nC
revisione	?EDb
revisión	*a5X
revoca	8Cm5
revoca _ mandato	<Gf<
revoca del	<Gf<
revoca del mandato	<Gf<
revoca della	CIb@
revocare	@Ke<
revocata	%kt"
revocato	"Ut5
revocato _ #	:GPa
revocato il	:GPa
revocato il #	:GPa
reward	2;3s
reward card	AIDa
rezeption	kJ?4
reçu _ #	J>9f
reçu _ :	8a_3
reçu _ la	AHl1
reçu _ règlement	bHL-
reçu _ sera	@BSR
reçu _ titre	CcB<
reçu aprè	=Ai6
reçu au	CcB<
reçu au titre	CcB<
reçu le	K@G[
reçu le #	K@G[
reçu votre	aDGG
reçu votre règlement	bHL-
reçu vous	Z@Z<
reçu à	8AI^
reçue	9>aJ
reçue dans	;?aG
rg	5VSR
rg #	5VSR
rhône	^;AM
rhône énergie	9??j
ri	;Bi8
ri ba	<Dj5
riattivata	DIaG
rib	39r7
ribera	WD=[
ricalcolo	;Bf=
riceve	6BdQ
riceve un	FDb?
riceverà	Fe;F
riceverà _ nuova	Hc>A
riceverà una	Gb=J
riceverà una nuova	Hc>A
ricevimento	9AeE
ricevimento _ presente	KN=c
ricevimento della	HL7i
ricevimento della presente	KN=c
ricevuta	"FaQ
ricevuta _ erogazione	@h:8
ricevuta _ versamento	D>d=
ricevuta di	0Wn"
ricevuta di erogazione	@h:8
ricevuta di versamento	D>d=
ricevute	E_N>
ricevute _ il	E_N>
ricevuto	h6I9
ricevuto _ #	DLa?
ricevuto grazie	vI)2
ricevuto il	ZEM9
ricevuto il #	DLa?
ricezione	<Ke<
richiamo	;=:k
richiedere	>He?
richiedere l'addebito	AJaB
richiesta	,h>S
richiesta _ pagamento	Hi>8
richiesta di	@fD>
richiesta di pagamento	Hi>8
richiesta è	Ca5O
richiesto	@aY)
richiesto alcun	CaDH
richtet	DH@a
richtet _ nach	DH@a
richtet sich	DH@a
richtet sich nach	DH@a
riconosciuto	8:fD
riconsegna	<J_J
ricordi	GGd;
ricordo	;g@7
ricorrente	eDH3
ricorso	9VXC
ricorso _ dal	BT[<
ricorso _ la	I_F8
ricorso _ prefetto	G:NY
ricorso _ sospende	JGaB
ricorso accolto	Dr-<
ricorso non	JGaB
ricorso non sospende	JGaB
ricorso respinto	F9n2
ricovero	>JaH
rid	p#p"
rid _ attivo	?Kj6
rid _ valuta	bD=?
rid attivo	iD48
rid bancario	jA+<
rid non	?Kj6
rid non attivo	?Kj6
ridge	??Dd
ridotta	A7PY
riduzione	;6fG
riduzione del	>>n2
rien	|[%+
rien _ cette	EaFB
rien _ faire	TCW?
rien _ la	hG9A
rien _ le	:aEQ
rien _ payer	aS8=
rien _ régler	qJ.>
rien _ verser	fH8>
rien n'est	@G[P
rien ne	<_>S
rien pour	>gC8
rien pour cette	EaFB
rien pour le	CaF>
rien verser	d=>>
rien à	|G,4
rien à faire	TCW?
rien à la	hG9A
rien à payer	aS8=
rien à régler	qJ.>
rien à verser	fH8>
rientra	EcC;
riesgo	>:Oa
rifiutata	%6u6
rifiutato	+BuF
right	P3QV
right one	F:f=
right to	?AQW
rijden	==<i
rilasciata	WBU3
rilevata	=EHe
rilevata _ #	DMLa
rilevato	H86j
rimandato	DLd<
rimandato _ l'addebito	DLd<
rimandato indietro	DLd<
rimandato indietro l'addebito	DLd<
rimborsa	(4tJ
rimborsa solo	=GK]
rimborsabile	<AXR
rimborsare	BJi9
rimborsato	7aJB
rimborseremo	:Al.
rimborso	a6W>
rimborso _ fondo	BMbB
rimborso _ sua	>IdC
rimborso al	BMbB
rimborso al fondo	BMbB
rimborso alla	>IdC
rimborso alla sua	>IdC
rimborso del	k=B0
ring	E=S[
ring _ on	?D@e
ring _ or	_M[7
ring _ with	ILl1
ring us or	_M[7
rinnova	aIHE
rinnovo	V=d0
rinnovo _ :	cM<B
rinnovo _ suo	4Co0
rinnovo automatico	XH[8
rinnovo automatico :	cM<B
rinuncia	7l8;
rinuncia al	7n0<
rinunciamo	;t1/
rinunciamo _ di	@f:>
rinunciamo all'incasso	@f:>
rinunciamo all'incasso di	@f:>
rinunciare	K;XV
rioolheff	K:=d
ripam	a?H;
riparazione _ garanzia	YUF8
riparazione in	aW49
riparazione in garanzia	aW49
riparto	/>Ao
ripresentato	[GM@
riscaldamento	6:7o
riscatto	a?=G
rischio	GB:d
riscontro _ #	JKd<
riscossione	>AWQ
rise	=FFh
riservata	;CaO
risico	A7k@
risico #	;CaL
risico _ ¤	LFi1
risk	EICa
risolto	JJ<c
risparmia	7HdJ
risparmia #	=NYS
risparmia # ¤	=NYS
risparmia _ ¤	=NYS
risulta	C)Mb
risulta _ alla	<GLZ
risulta _ pagata	:BaP
risulta _ saldata	^D;[
risulta _ suo	?HaM
risulta ancora	=>RZ
risulta già	QD=a
risulta non	<Be?
risulta pagato	:Fg=
risultano	@B4l
risultava	=I_L
ritardo	@<La
ritardo _ #	F>e=
ritardo _ applicati	KK>_
ritardo saranno	KK>_
ritardo saranno applicati	KK>_
ritenuta	9Nn4
ritenute	9;k7
ritirata	"~F"
ritirato	a@L=
ritirato _ #	EFaE
ritiriamo	Eh>8
ritiro	GCMa
ritprij	W?SJ
ritprij _ #	aFU7
ritprij ¤	aFU7
ritprij ¤ #	aFU7
riuscito	H>j6
rivolga	@>Ac
road	889u
rocío	DAFb
rodrigo	=>Ah
rogamo _ la	LY]6
rogamo _ tenga	FZS>
rogamo haga	Ha9T
rogamo no	E_N;
rogamo no tenga	FZS>
rogamo que	GFGa
roll	OA;a
roll #	8FKg
roll # #	9FKg
roll _ #	5AEj
roma	>BIf
roma #	@LOa
rompa	9l;3
rompa _ factura	=e@>
rond	jB?=
rond #	e@:B
rond _ #	eHM4
rond de	cJO6
rond de #	bIO6
roof	<:=o
roof _ #	DEBb
roof ¤	DEBb
roof ¤ #	DEBb
room	H;Hd
room _ rout	[GX<
room tax	[GX<
room tax rout	[GX<
rosa	R38]
rosario	A>Ea
rose	GGHg
rosso	69k8
rosso _ #	69k8
round	<IBd
roussel	DCHa
rout	[GX<
rout _ master	[GX<
rout to	[GX<
rout to master	[GX<
row	>CDh
royal	B?Ea
royalti	[AV?
rp	AEGc
rs	B=Bt
rs #	C?Br
rs # for	9MJh
rs _ for	9MJh
rsa	VDU=
rt	7B@g
rt #	5?@o
rubinetto	9AGg
rubén	;AFf
rue	;?<i
rue des	BCCa
rue du	@GCe
rufen sie	@EL[
rufnummer	EHHa
ruitschade	c>K;
ruitschade :	c>K;
rule	=3U_
rule #	G9aI
rum	sFL*
rum #	fLB<
rum _ #	nEP.
rum cop	GG^>
rum cop #	GG^>
run	D9Ce
run _ on	cJB?
run out	:HaK
rundfunkbeitrag	aL^/
runn	>[FR
runs	[C4S
runs _ #	@LK^
runs _ the	cM<E
runs on	eN==
ruolo	AH>c
rural	=G>e
rut	?@?f
rut #	EFLa
ruth	?;Fb
règle	y;>#
règle directement	kD?4
règle par	9Jh;
règlement : chèque	:KXR
règlement : prélèvement	jM<>
règlement : virement	:Ih>
règlement _ #	>FDd
règlement _ chèque	3CVX
règlement _ croisé	G7TS
règlement _ le	8A<m
règlement _ par	_M=Q
règlement _ prélèvement	oL6<
règlement _ virement	:Ih>
règlement attendu	>^BO
règlement le	;NcO
règlement n'est	HaCD
règlement par chèque	=BPX
règlement par prélèvement	bM;D
règlement à	^I=T
réception	J2aO
réception de	8?[U
réclamation	<8cK
réclamation _ dispense	LFa>
réclamation _ la	JHg6
réclamation ne	HAn/
réclamation ne dispense	LFa>
réclamation ne vous	MIa@
réclamé	5m99
réel	>ADe
réell	5?bG
réf	<@Ah
référence	<:Fg
référence client	>Mc@
régie	=3Cj
régl	cBS1
régl :	cBS1
régler	=IaS
régler # ¤	EMd?
régler :	MOa@
régler : #	LOa@
régler _ #	LNc>
régler _ cabinet	FOc?
régler _ ci	L=cK
régler _ l'arrivée	TDX=
régler _ le	RF?_
régler _ somme	HK?c
régler _ vos	ILe:
régler _ ¤	EMd?
régler au	?Lc@
régler au cabinet	FOc?
régler celle	L=cK
régler celle ci	L=cK
régler cette somme	HK@c
régler par la	GJd>
régler par le	aJCB
régler par vos	ILe:
régler pour	FJ;f
régler à	MCe3
régler à l'arrivée	TDX=
réglez	3CcL
réglez la	>JXQ
réglez nous	?Fk7
réglon	UHV>
réglon _ garage	UHV>
réglon le	UHV>
réglon le garage	UHV>
réglé	Z3NJ
réglé _ #	DOh6
réglé _ carte	gK9C
réglé _ cb	bJBB
réglé _ temp	L?dC
réglé directement	fK8D
réglé entre	L?dC
réglé entre temp	L?dC
réglé par	rF.8
réglé par carte	gK9C
réglé par cb	bJBB
réglé à	hLQ)
réglée	F6]P
réglée par	nI3;
régularisation _ charg	Y^U5
régularisation de	bDD=
régularisation des	7a^9
régularisation des charg	7a^9
réjean	DBDa
réparation	[-RP
réparation _ garantie	a2T8
réponse	=E;i
réseau	A@Af
réserve	ADi8
réservé	;FbD
résidence	=>?g
résidence les	CEEa
résiduell	=ADf
résiliation	N7VS
résiliation anticipée	JGf7
résilier votre	LKi6
résilié	<WYG
résilié _ de	GFcE
résilié le	E;ZS
résilié le #	E;ZS
résilié merci	GFcE
résilié merci de	GFcE
rétractation	5mI2
rétractation enregistrée	?j6;
rétracter	IJaA
révoquée	8>k6
révoquée _ #	:>h;
révoquée le	:>h;
révoquée le #	:>h;
rééditée	<+mA
rôle	<=8o
rôle _ #	>I<j
rückgabe	4<gC
rücklastschrift	-*r5
rücklastschrift #	C>k4
rücklastschrift _ #	:4u,
rücklastschrift _ deckung	DFa>
rücklastschrift mangel	DFa>
rücklastschrift mangel deckung	DFa>
rücklastschrift vom	@;l5
rücklastschrift vom #	@;l5
rücklastschriftgebühr	+:~"
rücklastschriftgebühr _ #	>Wb8
rückmeldefrist	^F=K
rückmeldung	<<aT
rückseite	L5PW
rückstand	9<2o
rückzahlung	7Dk5
s	I7:n
s #	^1EP
s _ #	<^5c
s _ a	>@]N
s _ c	EBDb
s _ p	ZG<V
s a	45Pf
s l	aB3W
s n	EBDb
s n c	EBDb
s p	??]N
s p a	>@]N
s ¤	=D;k
s ¤ #	?E=i
s'appliquent	EMaA
s'est	F?l4
s'il	?DH_
sa	S7A_
sa charge	iDC1
sabato	>B<f
sabato #	DGAa
sache	CD@b
sachen	<<@d
sachspende	.y-+
safe	@DVQ
said	9ACf
saint	45<r
sainte	??Ce
saisie	WO>W
saisie administrative	dJ=C
saisir	FH=b
saison	75@k
saison #	ABHf
sala	997r
salaire	b=N=
salaire paie	_J@E
salari	q8D0
salari _ mogelijk	>HaH
salari niet	>HaH
salari niet mogelijk	>HaH
salario	d:=A
salarié	aCR>
salda	o@=.
salda la	YKN?
saldada	p;/0
saldare	+7mC
saldare entro	HJ@d
saldata	l7K2
saldate	jG4F
saldato	q<C)
saldo	_7a?
saldo _ #	+%gR
saldo _ :	2Jl9
saldo _ de	Ia@B
saldo _ el	fF:>
saldo _ favor	Q6ZD
saldo _ il	EFDa
saldo _ la	aD7T
saldo _ su	L^E?
saldo _ uw	LC=[
saldo _ zero	Uk>'
saldo _ ¤	(2gI
saldo a	VIa2
saldo a favor	S9b4
saldo a su	L^E?
saldo anterior	/2bR
saldo chf	bG;H
saldo chf zero	bG;H
saldo con	kI=<
saldo de	<XIS
saldo della	T=]?
saldo finale	_BO8
saldo in	:DIc
saldo insuficiente	64j=
saldo nihil	_SA:
saldo ontoereikend	8:m:
saldo op	A@aZ
saldo pendiente	OB_8
saldo pendiente :	2Jl9
saldo van	@BK^
saldo zero	dC=I
saldo ¤	R=XJ
saldo ¤ #	21aN
saldo ¤ zero	aW:@
sale	Y83j
sale _ #	<GEf
salida	8a7^
salió	<G]V
salle	A?Bc
saludo	B>Cc
salutation	@<Cd
saluti	R52d
salvatore	:;@i
salvo	LAh:
salvo _ fine	IKe7
salvo buon	IKe7
salvo buon fine	IKe7
salón	C?Af
same _ charg	GGBa
same as	aKBO
same day charg	GGBa
samedi	@<<k
samedi #	EABe
samen	F82r
samira	B=;f
sample	1~."
sample bill	;q;(
san	30;t
sancionador	=k95
sanción	CaQ7
sanción _ #	FQY>
sanción de	=GM^
sanción de #	FQY>
sanción se	aM>I
sandra	>>?g
saneamiento	BAAd
sanita	^BZ-
sanitaria	?;Fb
sanitario	V?V<
sanitario nazionale	eF:G
sankt	@=;j
sans	JeDC
sans _ :	Jb?C
sans _ ;	LK>b
sans _ avis	HD9i
sans _ comptable	IaCA
sans _ de	O2g?
sans _ ni	;EaN
sans _ veuillez	J]X>
sans autre avis	KF:g
sans effet	G]R8
sans frai	bG0Q
sans intervention	fI;=
sans intervention de	fI;=
sans objet	<~="
sans provision	?@i5
sans règlement	=;aS
sans suite	=kJ*
sans valeur	EdF8
sans valeur comptable	IaCA
santa	78Ai
santa _ s	=K?e
santi	D@@e
santé	<<Q^
sanzione	5MRT
sanzione confermata	C5h>
sara	F<l9
saranno	=7p9
saranno applicati	KK>_
sarl	<>3k
sarr	DAHa
sarà	a1YC
sarà _ a	<H[R
sarà _ con	SN@V
sarà _ dal	WJ[9
sarà _ dalla	QHX>
sarà _ il	^H@Q
sarà _ in	]<a1
sarà attiva	DLaA
sarà attiva dalla	DLaA
sarà ripresentato	[GM@
sarà scalato	QJ^:
sarà scalato dal	QJ^:
sarà trattenuta	WC^5
sat	8X:b
sat #	9=:o
sat # jan	FMFa
sat _ jan	FMFa
satisfecho	_@K;
satisfi	gJ@=
satispay	[@PJ
saturday	IABf
saturday #	DLJb
sauer	?>Dh
sauf _ franchise	>OdB
sauf la	>OdB
sauf la franchise	>OdB
save	/AYX
save #	@HLY
save _ #	8JeD
save ¤	8JeD
save ¤ #	8JeD
saved	^Ga-
saved _ your	TMa:
saved card	fMD=
saved in	aKY5
saved in your	TMa:
saving account	VLa=
say	YC=T
says	7AHe
sbagliato	CeB9
scad	T@<W
scad #	UC=Q
scad # #	UC=Q
scad _ #	UC=Q
scade	7A8k
scade _ #	:B<i
scade il	:B<i
scade il #	:B<i
scadenza	^9>V
scadenza #	P9SR
scadenza # #	]>QE
scadenza _ #	[>DK
scadenza rata	XE@L
scadenze !	GIa<
scaduta	(,nJ
scaduta _ #	:HMa
scaduta il	9CHa
scaduta il #	:HMa
scaduto	2>aZ
scala	BCDa
scalata	o2A2
scalata dal	o914
scalati	fE>9
scalati dal	cEB<
scalato	b5Y4
scalato _ credito	fC<;
scalato dal	c9P1
scalato dal credito	fC<;
scale	?<8k
scaliamo	cJD;
scaliamo _ carta	aJE>
scaliamo dalla	aJE>
scaliamo dalla carta	aJE>
scan	?SNV
scannen	BF<c
scartata	DVW9
scartata _ sdi	DVW9
scartata dallo	GM_;
scartata dallo sdi	GM_;
sceglie	FHj1
scelto _ in	YDP:
scelto l'addebito	YDP:
scelto l'addebito in	YDP:
schade aan	VH8a
schadenersatz	=;Fd
schadevergoed	D55l
scheck	=<j8
scheck _ nur	BBa?
scheck werden	BBa?
scheck werden nur	BBa?
schedul	k;[,
schedul #	lD48
schedul # #	cG5B
schedul # february	dJJ=
schedul _ #	n>Q/
schedul _ date	<LFf
schedul _ february	dJJ=
schedul for	kE78
schedul for #	cJE?
schedul read	?LEe
schedul withdrawal	[BX:
schedul withdrawal #	[BX:
schedule	6<Gb
schelden	9hL/
schelden we	9hL/
scheldt	Bf:9
scheldt _ de	Bf:9
scheme	Oa:?
schijf	@?Ad
schlichtungsstelle	I<>c
schlussrechnung	8/r9
schon	g30W
schon _ :	^K;L
schon bezahlt	gJ7D
schon bezahlt :	^K;L
school	M.Ia
school bus	aHE@
school fees	S?7a
school meal	HFe;
school trust	TDX7
schoolreisje	?^AU
schoolreken	X:>Y
schoonmaak	?<=g
schoonmaak _ en	DCEa
schoonmaak trappenhui	DCEa
schoonmaak trappenhui en	DCEa
schort	B:VQ
schort _ betal	D<MY
schort _ betalingsverplicht	IHf9
schort de	C9TR
schort de betal	D<MY
schreiben	6U<c
schreiben _ als	I@bD
schreiben _ maschinell	LC9c
schreiben bitte	HWS?
schreiben bitte als	I@bD
schreiben vom	H[@M
schreiben wurde	LB5f
schreiben wurde maschinell	LC9c
schreinerei	B?Ed
schriftelijk	6BLd
schriftelijk of	>J^H
schriftelijk te	MI?b
schriftlich	B@:g
schrijf	KIaB
schrijft de	IFa?
schrijven	r@T"
schrijven _ #	hEA:
schrijven _ af	dBT2
schrijven _ bedrag	LJ?Z
schrijven _ de	=Hh9
schrijven _ gewoon	aICC
schrijven _ het	SKa9
schrijven _ rond	hM:H
schrijven _ vanaf	SMU;
schrijven de	kE?8
schrijven dit	SD<W
schrijven dit af	aFBD
schrijven het	dG=B
schrijven we	tBH%
schrijven we vanaf	AMbC
schrijven wij	JDc1
schrijven wij af	EKc@
schrijven wij het	;NfH
schuld	=U@Y
schuld is	A]:R
schuldeiser	=?Ae
schulden	_4:a
schule	SB;^
schulgeld	;6=n
schäden	BE9g
schäden die	FI>b
schön	?@=e
schüler	@?9h
schülerin	@A@f
schülerin :	@A@f
science	B=Cd
scolair	aKM;
scolaire	8:6s
scolarité	?AIc
scolastica	Q;UO
scolastico	M=QU
sconto	*D]R
sconto #	EWP9
sconto # %	EWP9
sconto _ %	EWP9
scoperta	@=P^
scorso	_F;J
scout	9@Ei
scratch	AH=e
screen	?EGc
scritto	=AO]
scrivi	@?Cb
scuola	D5Ef
scuolabu	@D?d
scusiamo	Ff@9
sdd	w.n"
sdd _ #	a<f-
sdd _ attivo	AKc>
sdd a	aM@A
sdd attivo	VJO?
sdd da	GIa>
sdd del	OI[<
sdd del #	OI[<
sdd il	iH>=
sdd il #	iH>=
sdd insoluto	'9x0
sdd mandato	u9,2
sdd mandato #	dJ?=
sdd non	=Ih7
sdd non attivo	AKc>
sdd respinto	5CYa
sdi	5VWJ
sdi _ considerarsi	HaAA
sdi da	HaAA
sdi da considerarsi	HaAA
se _ #	4HcH
se _ a	[@6a
se _ al	N@_D
se _ aparte	9Ie?
se _ attivato	2KoG
se _ automáticamente	qL2@
se _ cada	TN:a
se _ cargará	@OcE
se _ cargo	lH;5
se _ chequ	F;t'
se _ cobrado	[NL?
se _ de	qE2A
se _ del	^A=U
se _ descontará	_HE@
se _ devolucion	L?D_
se _ el	[RS<
se _ en	G?_N
se _ già	>B^K
se _ igual	FAc:
se _ l'addebito	>MKZ
se _ la	B^a2
se _ le	WA@U
se _ nada	GgB7
se _ non	BC9g
se _ paso	PKZ>
se _ podido	BFd@
se _ reembolsará	@Lj6
se _ sin	Db<L
se _ sola	dMA?
se _ solo	kD79
se _ un	HJ/o
se _ una	B>fA
se _ y	Kb;L
se _ ¤	iM<?
se _ è	E;aK
se adeudará	eJ@8
se adeudará en	eJ@8
se admiten	K>Da
se anula	H?f9
se carga	jF97
se cargan	PI_5
se cobra	TTc1
se cobra el	IEi8
se cobra igual	FAc:
se cobrará	e^;1
se cobrará en	aKBA
se cobrará por	aFCF
se debita	a>8P
se debita de	T?:Z
se debitará	hKD;
se deja	Dg?<
se deja sin	Dg?<
se descontará	^H?T
se descontará de	bKDB
se descuenta	aBM<
se descuenta de	aEI?
se devolverá	GJf:
se emitió	Fd@?
se emitió por	FbC?
se estima	Ia_0
se exige	@S_2
se factura	J>f9
se girará	^^A7
se ha	I7]O
se ha attivato	2KoG
se ha cobrado	[NL?
se ha già	>B^K
se ha podido	BFd@
se hace	nF85
se hace cargo	iH=5
se han	gD;?
se hará	[JP;
se hizo	Ib;N
se il	2<bM
se la	Ha0c
se le	jV@3
se le cargará	@OcE
se le descontará	_HE@
se lo paso	PKZ>
se mantiene	D3h@
se non	<6S_
se paga	,Au:
se paga en	5Kk>
se pagan	;M[_
se pasa	aDNE
se pasa por	_G[/
se pasará al	XI<P
se pasará por	=Df@
se pudo	DBg9
se reclama	KW?V
se renueva	cMAE
se renueva automáticamente	aNDI
se resuelve	CGb=
se retiene	c<P1
se retiene de	c<P1
se retira	Be5H
se règle	8Jg=
se règle par	9Jh;
se suspendió	CaN5
se terminant	ZKM>
se terminant par	ZKM>
season	/]RI
season ticket	>aa-
seat	L>Cc
sech	9@Ka
sech monate	AKDa
sech teilbeträge	CMg8
second	3?>z
second _ :	ILBa
second _ on	CLFa
second _ ¤	DMHa
second half	EH?c
second payment	CKDd
seconda	7;Jc
seconda rata	3@Q[
secondary	6@aJ
secondo	aH:V
secretary	>>Ag
secretaría	59aU
secrétariat	EABb
section	42Xe
section #	DGFc
secure	K@c>
security	R=ZF
security benefit	fL:B
security deposit	XJW?
sede	7?Va
see	Ow5/
see #	;jC5
see _ #	6u1,
see _ on	8>cP
see cn	Bf=;
see cn #	Bf=;
see the	FABa
see you	C@Db
seen	9CCh
seen _ #	BNMa
segreteria	29Hi
segue	18n/
seguirà	J;Z[
seguito	L>YM
seguito di	OAa;
segunda	=ACi
segundo	+:Hl
segundo _ #	?I?e
segundo pago	;M<j
segundo vencimiento	?I?e
segundo vencimiento #	?I?e
seguro #	CF9g
seguro _ #	AIHa
seguro _ deceso	[JS@
seguro _ el	aAQ=
seguro _ ha	@MRW
seguro _ la	UG_1
seguro a	YM@W
seguro colectivo	]JR8
seguro cubre	N?h-
seguro cubre el	^BO>
seguro de deceso	[JS@
seguro de hogar	UN:[
seguro del	j@C3
seguro del hogar	QFa5
seguro escolar	?GFa
seguro no	45Z[
seguro nos	DNaA
seguro paga	^JH:
según	;B8i
según el	D9@e
sehr	@?<i
sehr _ herr	DF?e
sehr geehrter	DF?e
sehr geehrter herr	DF?e
sei	>D5j
sei mesi	AG9f
seid	CHAa
sein	7=*z
seis	<BaL
seit	46Oj
seit #	>?8k
seite	89Go
seite #	89Io
seizoen	5RCa
sekretariat	:=T[
selber	?>aF
selbst wir	LM@a
selbstbehalt	L:m-
selbstbeteiligung	^5V<
selbstbeteiligung _ #	8D_F
selbstbeteiligung von	8D_F
selbstbeteiligung von #	8D_F
selbstzahler	(,~#
select	:Hb@
self	@>Ag
self storage	EBEd
sello	><dI
sello o	E>e=
selon le	aL@T
sem	WbD5
semain	DDFa
semana	>CO_
semester	9@Dd
semesterbeitrag	W<XE
semesterticket	BECa
semestre	X>ML
semestre #	AJAc
semi	BJJc
sempre	Z6ZD
send	U4LY
send _ anyth	bKC<
send _ money	KMAa
send _ your	IMc?
send a	cFN7
send a cheque	cII5
send cash	6DaS
send in	JMf9
send no	aJ?E
send payment	cDBH
send the	?@YP
send us anyth	bKC<
send ¤	KMa@
send ¤ #	KMa@
senden	;;dK
senior	@=>e
sensi	A;YN
sensi _ #	A;YN
sensi dell'art	A;YN
sensi dell'art #	A;YN
sent _ #	8?Pd
sent _ the	;;ZT
sent _ your	[<RJ
sent at	I@f<
sent at your	KFb@
sent this	VI?W
sent to	[Ja)
sent to the	CAaA
senza	=RZH
senza _ di	_D8[
senza commissioni	IJd;
sep	b;<C
sepa	[@_:
sepa :	aGS:
sepa _ #	]C/R
sepa _ :	:KOa
sepa _ bitte	DEj6
sepa _ da	BJaI
sepa _ dater	AJcB
sepa _ debit	fM<@
sepa _ del	JOb?
sepa _ hinterlegt	DEo-
sepa _ mandat	mD85
sepa _ mandate	]K>I
sepa basislastschrift	m?94
sepa basislastschrift mandat	fEB:
sepa dd	bJ8E
sepa dd mandate	]K>I
sepa direct	fM<@
sepa direct debit	fM<@
sepa incasso	fI<;
sepa invullen	DIb>
sepa lastschrift	OAY4
sepa lastschrift mandat	cK>@
sepa lastschriftmandat	?CfE
sepa lastschriftmandat vor	UKa5
sepa mandat	25Hf
sepa mandat bitte	DDh6
sepa mandat hinterlegt	DEo-
sepa mandat liegt	bHa/
sepa mandato	bCC@
sepa rum	gN>?
sepa à	BJeB
sepa à dater	AJcB
separately	56V]
sept	Rf89
september #	.<;|
september # #	;EEg
september :	KMDa
september _ #	:EDh
september _ we	cKF>
septembre	>LaF
ser	X@Y;
sera	n<:M
sera _ au	_F9Z
sera _ automatiquement	^M@S
sera _ de	jG@G
sera _ en	iGB3
sera _ le	dEE?
sera _ sous	ICn3
sera _ à	a=TB
sera débité	h>M/
sera débité de	oJ9=
sera débitée	aEL4
sera pas	AcF8
sera portée	bJ@A
sera portée au	bJ@A
sera prélevé	WJV8
sera prélevé sur	IM^?
sera prélevée	kIB:
sera prélevée le	bKE>
sera prélevée sur	_N?Q
sera remi	>BZL
sera remise	HDaA
sera représenté	aA3W
sera représenté le	hK8A
sera résilié	B<RX
serena	C;Ed
serez	R^:S
seront	G@M^
seront _ au	PJ<^
seront _ de	QF[?
seront _ le	L?;^
seront débité	MH^<
serv	8@@h
serve	bJ:T
servi	bCB@
servi _ solder	bCB@
servi à	bCB@
servi à solder	bCB@
servic	3:En
service	B0Mg
service #	@IAf
service _ :	ZI@O
service _ for	AEJa
service _ la	<?Ce
service _ rechnung	YFQ>
service _ ¤	FLFa
service charg	3IHj
service charge	=L5l
service charge for	AEJa
service de	?ABf
service de la	@AGb
service enthalten	YFQ>
service enthalten rechnung	YFQ>
service recouvrement	CD;c
servicekosten :	>AaC
servicio	R0H^
servicio _ #	?EFa
servicio _ del	aF@C
servicio de	@CM^
servicio social	cEP)
servicio social del	aF@C
servir	ML_@
servizi	P4aQ
servizi di	;>l6
servizi sociali	b>M8
servizio	F4Jd
servizio _ nazionale	eF:G
servizio di	H>=d
servizio sanitario nazionale	eF:G
será	Y8c7
será _ de	cC6U
será _ el	9Am8
será válido	8Bj=
serán	BH?e
ses	DECa
sesión	b7b/
session	U4PL
session #	4ADo
session _ #	BG@f
set	R1WR
set _ #	I@Aa
set _ a	KEd<
set _ the	]?ME
set _ up	ILi8
set _ your	fE@;
set against	k<E4
set against the	^AN?
set against your	fE@;
set off	D?_K
set one	ILi8
set one up	ILi8
set up	3?]T
set up a	KEd<
settembre	U7QM
settembre _ #	[J@R
settembre _ pagato	8Kg=
settembre va	8Kg=
settembre va pagato	8Kg=
settl	{AF,
settl #	:a:F
settl _ #	:LKi
settl _ account	aI?C
settl by	r<60
settl the	TE@R
settl this	jC<8
settl this account	aI?C
settle	J/k?
settle _ #	CG>h
settle _ by	CJ@i
settle by	:Cj?
settle by #	FHBc
settle it	J@ZY
settle the	EDb?
settle this	KEg9
settle up	BJEa
settle with	?EbF
settlement	LA>b
settore	CDAa
setzen	>=<i
seul	GD3i
seule	=;hD
seule la	I<l0
seven	CFBb
sevilla	V=@X
sewer	>>Ma
sewerage	5=b_
sezione	9:8i
señal	U6]9
señal _ dejó	aCO:
señal que	aCO:
señal que dejó	aCO:
señor	@DBa
señor _ :	@DBa
señora	?A>g
sf	?BAg
sf #	?BAg
sgb	<aT@
sgb v	<aT@
sgravio	6lk"
sgravio _ della	Af@:
sgravio _ residuo	G?b@
sgravio parziale	D;h;
sgravio parziale residuo	G?b@
sgravio totale	:w5+
sgravio totale della	Af@:
shall	_83a
shall _ the	BGBa
shall _ to	^L>H
shall apply	aL@D
shall apply to	aL@D
shall not	BGDa
shan't	Da@G
shar	<GAj
share	7>Qc
share :	BLaD
share _ #	FKCa
share _ remain	JNc:
share of	KM?b
share the remain	JNc:
share ¤	_L>S
she	??@e
she's	:?=g
shed	?BGa
sheet	K@B^
sheila	M=B^
shelf	GhG9
ship	@DaL
shipp	3<[Y
shire	A<?j
shire of	B>De
shop	:@Gb
short	EHEa
shortly	aLDM
should	8Q^H
should be	=YW>
show	@OaD
show #	F=e=
show # nacht	H>g8
show _ #	@;j:
show _ nacht	H>g8
show _ the	YJW@
show _ your	@HCa
show on	VH?Y
shown	VEc2
shown _ this	GGa>
shown _ your	[T=P
shown below	<DaF
shown for	bP==
shown on this	GGa>
shri	??Ad
si	":ae
si _ a	<E_F
si _ alla	?BcG
si _ assegni	KGd9
si _ avez	,;{=
si _ cliente	ONaA
si _ desea	@Lb>
si _ el	8Fo<
si _ gli	LK@^
si _ ha	>BaJ
si _ hubiera	J^S9
si _ la	:GTS
si _ le	GEaB
si _ lo	DHCa
si _ no	KMe<
si _ paga	?D_I
si _ pagó	EC7g
si _ per	JBAb
si _ rinnovato	<EUU
si _ règlement	G7TS
si _ te	IG=d
si _ êtes	/HqE
si abona	JMc>
si accettano	J8n6
si accettano assegni	KGd9
si aggiungono	HFc>
si applicano	LK?_
si el	;CcE
si el cliente	ONaA
si fa	XOX=
si liquida	IEl4
si liquida el	IEl4
si no	6V9g
si no paga	?D_I
si paga	-YRR
si paga a	>J_E
si paga in	<Li7
si paga la	NO3l
si prega	HS=]
si prega di	HS=]
si ricordi	GKe7
si rinnova	aIHE
si rivolga	@>Ac
si se	CEDb
si tiene	7KlA
si tiene el	9MgI
si votre	91[R
si votre règlement	G7TS
si vous	"<~@
si vous avez	,;{=
si vous êtes	/HqE
si ya	.4WZ
si ya pagó	EC7g
si è	9d;U
si è rinnovato	<EUU
siamo	Ka<I
siamo a	;c:I
sibl	>Q8d
sibl discount	Da;W
sich	@<Nb
sich _ #	aJO?
sich _ den	?DL]
sich bitte	>MaG
sich der	F?e=
sich die	EGbA
sich eine	G?UQ
sich nach	AB<e
sich nach den	DH@a
sicherheitsleistung	Z:a>
sichtbar	<47j
side	J?Ka
sido	9d9^
sido rechazada	EAb9
sie	?GIf
sie #	BAEe
sie :	EKaC
sie _ #	6;V[
sie _ als	JX>Z
sie _ am	eD7Q
sie _ an	D>aJ
sie _ auf	HD=c
sie _ bequeme	CGa?
sie _ betrag	@RVL
sie _ bitte	9;M^
sie _ dauerauftrag	>@ZL
sie _ deckung	cJB=
sie _ den	96cI
sie _ der	Q6c<
sie _ diese	M6fT
sie _ ein	DEcG
sie _ eine	FaEH
sie _ einen	aDH;
sie _ es	EI@a
sie _ für	Ya<E
sie _ gezahlt	KCc@
sie _ ihre	EB>c
sie _ im	eD?>
sie _ in	ZRO@
sie _ keine	^@HC
sie _ mahnung	E]N9
sie _ nicht	vG*D
sie _ per	9GCb
sie _ rechnung	=bIE
sie _ schreiben	DaW2
sie _ sich	R@?]
sie _ tragen	5AaQ
sie _ uns	[7;^
sie _ vernichten	CM]@
sie _ vertrag	MEa@
sie _ von	W_G;
sie _ weiter	IX[8
sie _ zahlen	J?XN
sie _ zu	aB<V
sie _ zum	GK3l
sie ab	DAg4
sie als	ARg.
sie am	R?DW
sie am #	AA6g
sie auf	O=HT
sie bei	L:SO
sie bei der	S=QH
sie bereit	H>i8
sie bezahlen	:4Ja
sie bitte	9GaP
sie bitte an	IMb<
sie bitte vernichten	CM]@
sie brauchen	i=6N
sie brauchen nicht	jB8?
sie das bequeme	CGa?
sie den	6;XY
sie den betrag	?@]M
sie die	4BNa
sie die rechnung	GIf>
sie dies schreiben	DaW2
sie diese	2WUP
sie diese mahnung	JId>
sie diese rechnung	>ZGS
sie direkt	W@^6
sie ein	JMk3
sie einen	:C_K
sie erhalten	Rd:D
sie erhalten eine	La?E
sie es	E=Ac
sie es bitte	H>G]
sie für	UD@S
sie für deckung	cJB=
sie haben	ZB3a
sie haben im	hEA9
sie haben uns	YG?W
sie ihre	@aV8
sie in	SI>_
sie ist	_R1X
sie kostenlo	@_R5
sie können	G>q0
sie künftig	HMd=
sie mir	MO<d
sie müssen	cS;C
sie müssen nicht	fU85
sie nehmen	a>P1
sie nehmen am	fE;?
sie nicht von	K<LZ
sie nicht zu	dH@9
sie nur	Y/_C
sie selbst	8EL]
sie sind	Ik:7
sie steuerlich	J=MY
sie uns	I@_G
sie uns den	FEk7
sie uns einen	cG?>
sie unsere	Cf7G
sie unsere rechnung	Ja@B
sie zahlungen	8Lk8
sie zu	5AXU
sie zu tragen	5AaQ
sie über	AA=d
siehe	9e-E
siehe _ vom	Ca<E
siehe neue	GcC<
siempre	V:4_
siete	aBU;
sig	E19l
sig ra	P<@[
sign	Y>DT
sign _ for	;I_I
sign up	KHaB
sign up for	;I_I
signant	CKd>
signant ce	CKd>
signature	0BIb
signer	CJdC
signor	>@=d
signora	AV9_
signé	<?S_
signé _ #	@CAc
signé le	?@?e
signé le #	@CAc
signée	U@IU
sigu	W@[?
sigue	-8jK
sigue _ de	>IL[
sigue _ pagar	C@g:
sigue pendiente	=EaL
sigue sin	C@g:
sigue sin pagar	C@g:
siguient	?AEa
siguient _ la	GKaC
siguient a	DIcB
siguient a la	GKaC
siguiente	R9XJ
siguiente :	aH;S
siguiente _ #	hL>9
siguiente _ de	AFe?
silla	CFDb
sim	WF<Y
similar	KJ<f
simile	6s:0
simple	?;Q_
simplifiez	@FdB
simplifiez _ la	@FdB
simplifiez vous	@FdB
simplifiez vous la	@FdB
simulación	;o50
simulación de	;o50
sin	5gHG
sin _ #	C?<f
sin _ :	JCe@
sin _ de	0_d1
sin _ despué	F:SV
sin _ en	4=o;
sin _ la	Bi9D
sin _ no	IL7[
sin _ por	cc3/
sin _ se	D@]N
sin abonar	F=dH
sin aviso	D;YW
sin cargo	6j/V
sin compromiso	KaE:
sin coste	MZV8
sin domiciliar	C6p4
sin efecto	:{:,
sin efecto la	Ci=9
sin efecto no	Jc@F
sin interes	?DaP
sin la	H:?f
sin necesidad	HEg:
sin necesidad de	HEg:
sin pagar	/(dT
sin que	[GP;
sin validez	AaU1
sin valor	Hr8*
sin valor de	Oa@H
since	@<La
since #	;HDg
since _ last	?JDa
since _ ¤	^FR;
since admission	_HS9
since admission ¤	_HS9
since last	AGf:
since you	8DRa
sincerely	B<Ca
sind	%LQb
sind #	C?Fb
sind # ¤	JH@a
sind _ #	JB=e
sind _ im	LLf:
sind _ von	F@6k
sind _ ¤	JH@a
sind nicht	JWT<
sind noch	LJ<b
sind wir	B9K]
sind wir nicht	KCCa
sind zu	AE>e
sindacale	aDN8
singapur	HI>c
singer	FCFa
single	EADb
singola	@@Dd
siniestro	>>bQ
sinistre	:L@c
sinistro	W.JR
sinistro #	e0+T
sink	=>>k
sink fund	BC>f
sinon	IAAc
sint	==@g
siphon	9ABi
sir	E@Ed
sirve	?]P:
sirve para	BbF?
sistema	<7Ld
sister	BECa
site	=?Nb
sito	:@VY
sitt	FICa
situation	78eH
six	7;Ak
ski	cB;F
skifreizeit	:KDa
skip	:7Oe
skip one	NOa?
skonto	:BWS
slip	I@Ac
slip below	^I:T
slot	BD@e
small	;:<m
smaltimento	D?Cf
smart	DGCa
smc	BFHb
smile	A?Ed
sms	D9OZ
smt	CAAd
snow	??Ed
so #	>BAh
so _ #	EH<k
so _ bill	@Hc?
so _ can	fE;B
so _ don't	cW=>
so _ full	F@bC
so _ have	T=]:
so _ ignore	^];;
so _ is	_OF>
so _ it	=IAg
so _ money	@L^F
so _ pay	8[QL
so _ payment	WaB>
so _ sie	7Xc7
so _ subscription	KaO=
so _ the	XF@Q
so _ us	LOa@
so _ wir	M@e<
so _ year's	GXX?
so _ you	=Jk;
so _ your	bL>?
so _ ¤	>[PL
so call	HNaB
so could	AJn5
so could you	AKj9
so don't	:a7a
so far	A@=e
so lesen	Da@@
so lesen sie	Da@@
so no	]a@8
so no payment	WaB>
so please do	UMa7
so please ignore	^];;
so please pay	;IYQ
so that	TF]>
so the	5Wj0
so the full	F@bC
so there's	UUR>
so this	N^V7
so this is	[GR:
so this year's	GXX?
so verhindern	>AaB
so verhindern sie	>AaB
so we	>DVR
so we'll	bA9N
so we're	bD??
so you	l9R*
so you can	fE;@
so you have	T=^7
so your	D[X?
so ¤	KK?e
so ¤ #	KK?e
sobald	2:r.
sobre	9;XR
soccorso	EACa
social	Z,MN
social :	8=[T
social _ #	=@cK
social _ ayuntamiento	aF@C
social _ benefit	fL:B
social care	BFDa
social del	aF@C
social del ayuntamiento	aF@C
social el	g@5;
social paga	MI]6
social security	PIX9
social security benefit	fL:B
sociale	W-WK
sociale #	=FDd
sociale _ :	4As.
sociale applicato	_LG<
sociale il	>Ig7
sociale è	[G@T
sociali	_8LH
society	8PJ^
society _ pay	EOaJ
society to	EOaJ
society to pay	EOaJ
società	dC7F
socio #	;7Eh
socio :	E8O_
socio : el	XCV<
socio _ de	A^U8
socio _ el	XCV<
socio _ honor	DaA@
socio _ quota	]X>A
socio con	AFbF
socio de	DaA@
socio de honor	DaA@
socio onorario	=j;5
socio sin	F<d?
sociétaire	D=Gc
société	R;I]
sofa	?FJc
sofern	BFh@
sofern der	JFc?
sofern sie	EOaE
sofort	7&nA
sofort fällig	B.fD
soggiorno _ carico	[GS9
soggiorno a	[GS9
soggiorno a carico	[GS9
soglia	Da?L
soin	99Wa
soir	?ADc
soit	;L:l
soit #	>Q<e
soit # ¤	DS@^
soit _ #	@KFd
soit _ ¤	DS@^
sol	FIAb
sola	bQ=@
solange	B@Ae
sold	6^QH
sold _ #	>cD?
solde	OVU?
solde _ #	6]@V
solde _ immédiatement	J?b?
solde _ le	A;>f
solde _ payer	^<=M
solde _ régler	JMf9
solde _ votre	M?e0
solde _ ¤	e9;Q
solde _ à	4J=j
solde antérieur	,"ka
solde de	R^F?
solde de #	8_MD
solde de votre	jL<=
solde devient	LCa@
solde dû	a6/T
solde en	=8ZX
solde exigible	:.jG
solde nul	kC25
solde à	F3p:
solde à payer	^<=M
solde à régler	JMf9
solde à votre	6?p7
solder	bCB@
solder cette	bCB@
soldé	h7J7
soldé par	i:87
soldée	oN?)
soldée par	mU8+
soler	CAHc
solfège	>Jc@
solicitada	:8[O
solicitar	RDf5
solicitar el	FGc=
solicitor	8>Df
solicitud	=Hi2
solicitud de	BNc6
solidaritätszuschlag	C=Dc
solito	dE=D
sollecito	,E=n
sollecito _ #	E@;f
sollten	C7UT
sollten _ bereit	H>i8
sollten _ den	HBi;
sollten sie	D8]L
sollten sie bereit	H>i8
sollten sie den	HBi;
solo _ efecto	BhE:
solo _ la	I<eD
solo _ parte	GM_@
solo _ socio	;Ci9
solo a	C][;
solo a efecto	BhE:
solo come	W>[7
solo il	aM?I
solo para	9cRA
solo para socio	;Ci9
solo per	aa0?
solo se	<<cH
solo una	GM_@
solo una parte	GM_@
soluzione	M@G]
soluzione _ il	FLAc
soluzione entro	FLAc
soluzione entro il	FLAc
some	3=s.
somm	<aJK
somma	N]9O
somma _ è	H[L@
somme	a;BZ
somme _ #	UM?a
somme _ avec	bBE=
somme _ débitée	@KbD
somme _ exigible	B>RS
somme _ intervention	aIBA
somme _ le	@A:h
somme _ sur	gH@8
somme _ été	aBFB
somme a	aBFB
somme a été	aBFB
somme compensée	bBE=
somme compensée avec	bBE=
somme due	4C8k
somme reste	BCd=
somme sans	aIBA
somme sans intervention	aIBA
somme sera débitée	@KbD
somme sous	LM@a
somme sur	?H_L
somme à	UE?X
sommersemester	>=Ef
sommersemester #	AAGb
son	L0WW
son #	@E:h
sonderumlage	@ACd
sono #	F:SZ
sono # ¤	OHg=
sono _ ¤	OHg=
sono allegati	UF?Z
sono state	Zh53
sono stati	dGD<
sons	78=n
sonst	U@3a
sonst _ wir	IJ?a
sont	B:T[
sont _ compri	KKe9
sont _ en	[J@T
sont _ sous	I?d<
sont _ à	iMB6
sont annulé	MI]@
sont de	@CM[
sont exonéré	D7p.
sont pas	HEdA
sont pas compri	KKe9
sont prélevé	JJa;
sont réglé	oJ;-
sont à	8FI_
soon	8@YW
soon as	>B]N
sooner	FJCa
sopra	A@VW
sorgen	a@;K
sorgen _ am	eHC9
sorgen _ für	UD@S
sorgen sie	a@;K
sorgen sie am	eHC9
sorgen sie für	UD@S
sorry	9ZET
sorry _ bill	CbD>
sorry _ the	IIbC
sorry we	?[;X
sorry we bill	CbD>
sort	M>H^
sort _ #	@DXT
sort code	?CTZ
sort code #	@DXT
sort it	DIFa
sortie _ zoo	Ka@D
sortie au	Fa=M
sortie au zoo	Ka@D
sospende _ pagamento	GDg;
sospende il	GDg;
sospende il pagamento	GDg;
sospensione	=>QW
sospensione delle	CAk3
sospesa	6@XY
sostituisce	@+{0
sostituisce _ fattura	K8l>
sostituisce _ n	G5gA
sostituisce _ precedente	?Bh9
sostituisce il	EDc=
sostituisce il precedente	EDc=
sostituisce la	B.t8
sostituisce la fattura	K8l>
sostituisce la n	G5gA
sostituita	7y9+
sostituita _ bolletta	>gC:
sostituita _ fattura	Am@3
sostituita _ n	FaCA
sostituita dalla	7y9+
sostituita dalla bolletta	>gC:
sostituita dalla fattura	Am@3
sostituita dalla n	FaCA
sostitutiva	JL^<
sostituzione	4_3d
sotto	2^9Z
sotto la	Ga@I
sottoscritto	;EaT
souffrance	AEaH
soumission	=?c@
source	];d*
source by	aG>B
sous #	>7_J
sous # heur	B:8i
sous _ heur	B:8i
sous _ jour	A<aH
sous garantie	[h%/
sous réserve	CDj3
sous total	E9Be
souscrite	>EHd
soweit	DH<c
soy	A?Da
sozialamt	jI6<
sparen	5Cq4
sparen _ #	EKaC
sparen _ sich	?Fc@
sparen sie	9Dk:
sparen sie #	EKaC
sparen sie sich	?Fc@
spart	CJb>
spazzacamino	=<Eg
special	2=^c
special assessment	5BdV
specimen	2{5(
specimen not	KbAA
spedita	?W[6
spedito	?;YP
spedito il	@=ZM
speed	BEIb
spend	F<@d
sperre	?CXQ
sperren	AH<e
sperren wir	AH>c
sperrmüll	C@5i
spesa	K?SU
spesa _ carico	aI>E
spesa a	aI>E
spesa a carico	aI>E
spesa per	4=Ta
spesa per la	GDAa
spese	NHb@
spese _ #	47r/
spese _ :	>KVT
spese _ a	L;g0
spese _ diffida	BE=d
spese _ gestione	>JVY
spese _ giustizia	Y?Q5
spese _ incasso	?If=
spese _ insoluto	>aU2
spese _ lite	_6Z=
spese _ notifica	BDBa
spese _ saldate	jH65
spese _ stato	VDX;
spese _ ¤	.Bl^
spese a	aB7F
spese condominiali	ZD6X
spese del	>G@b
spese dello	VDX;
spese dello stato	VDX;
spese di	W[>M
spese di diffida	BE=d
spese di gestione	>JVY
spese di giustizia	Y?Q5
spese di lite	_6Z=
spese di notifica	BDBa
spese per	7=q4
spese per insoluto	C@d=
spese straordinarie	YAQ=
spesen	02jL
spett	?>:h
spett le	?>:h
spetta	;EG_
spital	W>?[
splatnosti	FEEb
split	DG>h
sponsor	p.K.
sponsor's	KXa>
sport	f-a0
sport _ ¤	ALaC
sportabonnement	TKT@
sportello	F@aN
spot	?HCc
spread	=HI^
spring	098z
spring term	BGCg
spurgo	OJa3
spät	:5fD
spät storniert	C=J^
spätesten	2>Na
spätesten #	LN;e
spätesten _ #	=E5p
spätesten am	>G:m
spätesten am #	?G;l
spécimen	1~H"
spécimen _ chèque	B@e?
spécimen de	B@e?
spécimen de chèque	B@e?
squad	[=AL
square	_@?H
sr	;4=l
sra	=5=m
srd	Oi@?
srd #	X1^<
srl	Y=4Y
ssa	A?Ad
ssn	aAGD
st	E>Fm
st #	<Ne@
st # th	<Ne@
st _ th	<Ne@
st february	ANNa
st half	9KMi
st payment	?MIa
staan quitte	aW9/
staat _ #	=aBP
staat _ de	WA7X
staat _ op	KDc:
staat _ open	<=_J
staat het	GI=c
staat nog	1:YT
staat nog open	><aN
staat op	VAU;
staat open	FF_@
staat ¤	AaDE
staat ¤ #	AaDE
stad	;?[W
stadt	578q
stadtkasse	F?VY
stadtwerke	?:Gb
staff	f58I
staff _ #	aDFC
staff park	bJF<
stage	:LSS
stall	EBFb
stamp	I8>d
stamp duty	UB?W
stampa	9f=E
stand	DKaC
stand #	3;8r
stand _ #	GHCa
stand _ is	KNc=
stand _ receiv	jF>4
stand charge	<88h
stand order	c=u"
stand order is	KNc=
stand order receiv	jF>4
start #	BKGa
start _ the	:Nr6
start _ your	BHj;
start with	NFk.
start with the	:Nr6
start with your	BHj;
startgeld	UaS1
startgeld wird	ZFZ<
stata	7fQ@
stata _ per	BaR7
stata addebitata	a6Q8
stata revocata	@?e?
stata rifiutata	3Bl=
state	N_.N
statement	LL@Y
statement _ #	V]6A
statement _ :	>IFd
statement _ account	F?Dc
statement date	8ABi
statement date #	AJNc
statement date :	?MKg
statement is	V=RI
statement no	Dh@8
statement no #	Dh@8
statement of	[W4A
statement of #	g;C;
statement of account	F?Dc
stati	aF>J
stationnement	CECb
stationärer	IA>d
stato	QXh"
stato :	YPa*
stato : annullata	Ek6H
stato : eliminata	:h3?
stato _ annullata	Ek6H
stato _ dal	YY=E
stato _ dalla	Z@V;
stato _ e	C]?U
stato _ eliminata	:h3?
stato _ il	A;aG
stato _ non	DY@V
stato _ per	EbA?
stato annullato	Ca@I
stato archiviato	Ab@C
stato inviato	?Pa:
stato prelevato	aG?J
stato respinto	=Eh?
stato respinto dalla	=Eh?
statt	LU5^
statu	@[S?
statu :	ItY"
statu : annulliert	Kd?J
statu : cancell	I]J<
statu : geannuleerd	E_>E
statu : ingetrokken	G]8F
statu : revers	=f;<
statu : storniert	Hc9C
statu : void	;m27
statu _ annulliert	Kd?J
statu _ cancell	I]J<
statu _ geannuleerd	E_>E
statu _ ingetrokken	G]8F
statu _ revers	=f;<
statu _ storniert	Hc9C
statu _ void	;m27
statut	UUa(
statut :	UUa(
statut : annulé	Eh5E
statut : annulée	Eh9I
statut _ annulé	Eh5E
statut _ annulée	Eh9I
stavolta	:HcK
stay	N?NV
std	;R:a
std _ #	DV<R
std à	AV<S
std à #	DV<R
steht	07Z_
steht aus	9?g=
stellen	?;RZ
stellen _ in	LIa?
stellen wir	ECdB
stellplatz	AC@g
stellplatz #	CIGa
step	;FCg
sterbegeldversicherung	ZIN?
sterilizzazione	e5HA
stern	B>Ee
stessa	:Lg?
stesso	C<aF
stet	HDBa
steuer	1[JS
steuerabzug	=B]K
steuerabzug _ lohn	=B]K
steuerabzug vom	=B]K
steuerabzug vom lohn	=B]K
steueramt	6;>m
steuerlich	I=LZ
steuernummer	AGMc
steuernummer #	AHNb
steuernummer # #	AHNb
steuernummer _ #	AGMc
sticker	I@B_
still	0.oO
still _ come	DI<d
still _ on	DKAb
still _ pay	:GTU
still _ to	GHo/
still at	ZOY>
still due	K:f?
still has	ILl2
still has to	ILl2
still not	MMa@
still owing	HJ@a
still stand	C4p4
still to	7EPZ
still to come	EJ<c
still to pay	:GTU
still unpaid	C@aM
stimata	<VPM
stimati	:6k6
stipendio	l6G0
stitch	9EIg
stop at	AOAd
stopgezet	,9[^
stopp	Y?RG
stopp _ your	YE]3
stopp from	nG64
stopp from your	eLA;
stoppen	TF?Y
stopt	>HdD
stopzetten	B@UO
stor	==f@
storage	:88q
store	X7=Q
stornata	8oC,
stornata _ #	>f=;
stornata _ con	Ma=L
stornata il	>f=;
stornata il #	>f=;
stornata in	?Eo>
stornata integralmente	Ke<C
stornato	4ZY/
stornato _ #	7fI3
stornato il	7fI3
stornato il #	7fI3
stornato la	E:fC
storneringskosten	3@_P
storneringskosten _ #	10y%
storneringskosten ¤	B<j7
storneringskosten ¤ #	B<j7
storniert	*c^4
storniert #	DeL.
storniert # ¤	N>bC
storniert _ #	6TQL
storniert _ entstehen	KcC@
storniert _ ¤	N>bC
storniert am	8V(T
storniert am #	8V(T
storniert der	H?g8
storniert es	KcC@
storniert es entstehen	KcC@
stornierte	K=aH
stornierte rechnung	K=aH
storno	=tK"
storno _ #	F?j5
storno _ fattura	Ki@@
storno _ rechnung	Mg:B
storno della	MaCJ
storno della fattura	MaCJ
storno parziale	DCcI
storno totale	La@E
storno totale fattura	MbHB
storno zu	Mg:B
storno zu rechnung	Mg:B
stornogebühr	>(~%
stornogebühr #	H9j8
stornogebühr _ #	J;fA
stornokosten	22_U
stornorechnung	Bu30
stornorechnung _ re	HdE<
stornorechnung _ rechnung	MaAB
stornorechnung zu	Cp83
stornorechnung zu re	HdE<
stornorechnung zu rechnung	MaAB
stort	W7KU
stort het	[<[=
storten	-4t:
storten _ #	DH5o
storten tegen #	HK@b
storten voor	HK;h
storten voor #	HK;h
storten wij	KLh8
strada	E?<c
straight	cACE
straight _ us	bJI9
straight to	bJI9
straight to us	bJI9
stralciato	1t.0
straordinarie	YAQ=
strata	aD;M
strata _ #	?HIc
strata levy	fH=@
strata plan	?HIc
strata plan #	?HIc
straßenreinigung	69?o
street	:<?n
stretch	IKj6
stretch to	IKj6
strictly	=?aD
strictly #	@DbA
strictly # days	@DbA
strictly _ days	@DbA
string	BBEa
strippenkaart	V2p(
strom	18Dp
stroom	9>;k
struck	8a=M
struck off	B=Db
struck out	=dC:
structurée	>E]W
structurée _ #	BIIe
struttura	S>e-
struttura e	<IbH
stub	>:]J
stub _ payment	E=TR
stub with	?:_G
stub with payment	E=TR
student	X?RK
student #	>C?e
student :	8J>l
student _ #	BHFc
student _ company	aIL;
student copy	]6=Z
student finance	PC?[
student loan	aIL;
student loan company	aIL;
student whose	GOc=
studente	bGT,
studentnummer	@>De
studi	O=PX
studierendensekretariat	A?Fe
studierendenwerk	B@Fd
studio	MV4W
studio con	bI=V
studio legale	DCIa
stuk	GHa@
stunde	.:o5
stunden	0bRC
stunden _ abgesagt	HEf8
stunden vorher	HEf8
stunden vorher abgesagt	HEf8
stundung	9;m9
stuur	9>US
stuur _ kopie	GHb@
stuur een	GHb@
stuur een kopie	GHb@
stuur het	CHp,
stuur je	IMa>
stuurt	=AbI
style	DA:d
stérilisation	aE?[
stück	IBHb
su _ #	-l_?
su _ :	MWY>
su _ ;	?MdF
su _ a	eBDE
su _ abone	=>k:
su _ anterior	<GAd
su _ atenderá	iE9@
su _ bancaria	_G9W
su _ con	C>aL
su _ corriente	bN@G
su _ cubre	[BR=
su _ de	_3SE
su _ del	;Cq-
su _ di	{I"Q
su _ en	[AY?
su _ es	YI?U
su _ este	aGAA
su _ fija	VAY<
su _ fue	>IZZ
su _ gracia	VC[3
su _ ha	4JfG
su _ habitual	eH@9
su _ junto	]M?R
su _ la	^LW5
su _ le	@JcD
su _ no	BVb1
su _ nos	9FKa
su _ para	FFe<
su _ periódica	cEF7
su _ por	Ld9<
su _ quedó	;IaU
su _ se	XD;a
su _ si	?JUW
su _ sin	b>H0
su _ veterinario	MJ^;
su _ y	NLa2
su _ ya	RFY>
su archivo	AVX7
su aseguradora	P=OR
su banco	S1PS
su banco ;	@McF
su banco el	1@a^
su banco ha	7G[O
su banco no	a7c0
su banco nos	9FKa
su cargo	/5Me
su carta	T[R(
su carta #	;^e-
su carta di	}J"K
su compañía	]BU0
su compañía de	aGH9
su comunidad	aK>G
su consumo	B7WQ
su conto	TCP9
su cuenta	d<a&
su cuenta :	aN@H
su cuenta a	eN;H
su cuenta bancaria	bN?C
su cuenta corriente	bN@G
su cuenta de	kL=3
su cuenta el	aC?J
su cuenta es	eKB>
su cuenta habitual	cHA<
su cuota	[B_2
su cuota en	@Nc?
su deuda	GGc@
su devolución	ZAR;
su devolución de	ZAR;
su domiciliación	FIm4
su empresa	a@V*
su empresa le	AKe<
su empresa no	@Md?
su entidad	gC7R
su entidad atenderá	bH?C
su factura	V?@a
su favor	L^E?
su fianza	dE>?
su iban	aGa2
su línea	A?ZO
su nómina	aKED
su padre	h@<<
su pago en	WF@T
su pago gracia	VC[3
su parte	a@8R
su patrón	aGL8
su pensión	dHE<
su permiso	=JaK
su piso	DIaC
su plan	TAZ?
su plan veterinario	MJ^;
su póliza	O7a>
su recurso	EaM9
su recurso y	FQY>
su saldo	X>HR
su saldo a	a@R;
su seguro	I6dC
su seguro cubre	[BR=
su seguro de	:LT[
su seguro del	QFa5
su suscripción	XM<Z
su suscripción se	XN>X
su tarjeta :	aMT6
su tarjeta el	KG8a
su tarjeta ha	DBd:
su totalidad	8fI:
su transferencia	SAb)
su transferencia periódica	cEF7
su vencimiento	gGE4
su vencimiento la	ZL]5
su visa	vH=,
sua	Z/PP
sua _ a	pB07
sua _ e	?Kl4
sua _ ha	^;a/
sua _ è	7=W]
sua assicurazione	_>BO
sua banca	hBC?
sua banca e	?Kl4
sua nuora	c9T3
sua pensione	_J@E
sub	BACa
subito	>:P[
subject	;;He
subject :	=?<i
submitt	f4??
submitt #	:EGg
submitt _ delta	UDS;
submitt to	k7@,
submitt to delta	UDS;
subs	@9M_
subs are	GK@a
subscription	XVP;
subscription _ this	C^T<
subscription _ year	?Va=
subscription for	=^DL
subscription renew	hME9
subscription this	?Va=
subscription this year	?Va=
subtotaal	:@Fh
succession	D;^O
successiva	AHf=
successivo	^J=M
sueldo	===e
sueldo y	@?>c
suelta	38p2
suit	:CRa
suite	9[TI
suite _ la	_K9V
suite _ votre	88n8
suite au	IC>]
suite de	WAV>
suite de la	aK=K
suite à	6MbH
suite à votre	=;h>
suivant	c;W9
suivra	?_DK
sujeto	DBEa
sujeto pasivo	DBEa
sul	l->J
sul _ #	8?<i
sul _ :	VOV?
sul _ conto	]DP=
sul _ del	cC=D
sul _ e	>F]R
sul _ iban	@HbC
sul _ il	dI>=
sul _ it	hMI9
sul conto	T=XD
sul conto iban	@HbC
sul conto il	dI>=
sul conto it	hMI9
sul retro	BFFa
sul sito	<CVY
sul suo	fEG<
sul suo conto	eFH:
sull'originale	IFBa
sulla	t9E,
sulla _ carta	dK9H
sulla _ inps	[G@H
sulla _ lasciata	gB9H
sulla _ non	6Cm5
sulla carta	g=P.
sulla carta lasciata	gB9H
sulla pensione	g?M5
sulla pensione inps	[G@H
sulla pensione non	:Hh:
sulla sua	cM:K
sulla sua carta	cM:K
sullo	i?>5
sullo stipendio	i?>5
sum	C4Qa
sum _ ¤	=B4n
sum of	EH?d
sum of ¤	EIAb
sum will	bNG@
suma	/;Hh
suma a	8JdG
suministro	a4CQ
summe	6P1e
summe #	<f7A
summe eur	E7Be
summer	;88s
summer term	JLCa
summon	EMEa
sunday	C=<n
sunday _ #	@ILc
sunny	A>Ce
sunny tour	EBFa
suo	bGHD
suo _ :	;JZL
suo _ corrente	aHI<
suo _ di	YJ?U
suo _ non	>]Q7
suo _ restano	>HcA
suo _ ricorrente	[KV5
suo _ ¤	ACg:
suo bonifico ricorrente	[KV5
suo carico	B:VR
suo carico :	=K]H
suo carico ¤	ACg:
suo conto	nDA7
suo conto corrente	aHI<
suo credito	b5P6
suo credito restano	>HcA
suo debito	aM9N
suo pagamento	bAM%
superficie	BADe
superior	BCp.
supersed	-Qq"
supersed _ #	2&z*
supersed _ invoice	C_V:
supersed by	:x+0
supersed by invoice	Df;?
supplement	R1TZ
supplement _ paid	YAN>
supplement have	YAN>
supplement have paid	YAN>
supply	7;9o
supplément	49r9
supprimé	0r00
supprimé par	7i7<
supprimée	;o7/
sur	gM=C
sur _ #	Fg7G
sur _ avoir	e@?B
sur _ carte	VBW2
sur _ compte	Z@>V
sur _ de	V;XG
sur _ dépôt	tE01
sur _ gouv	BLe<
sur _ mois	8A[[
sur _ n	Bg@<
sur _ paie	_J@E
sur _ pension	_;T/
sur _ portail	RL?Y
sur _ salaire	_G?N
sur _ site	?K^L
sur carte	>e<A
sur cette	9<hG
sur cette facture	9<hG
sur demande	EAaF
sur facture	cM=+
sur facture #	HaH@
sur facture n	Bg@<
sur la	gM*Q
sur la facture	XZ?=
sur le	_=9U
sur le dépôt	lE96
sur le portail	RL?Y
sur les	82Zc
sur notre	9HfD
sur notre site	?K_K
sur présentation	8=dJ
sur présentation de	8=dJ
sur salaire	^?U7
sur salaire paie	_J@E
sur ta	cHC>
sur ta carte	cHC>
sur vos	RC9[
sur vos prochain	TG?S
sur votre	h;AG
sur votre avoir	e@?B
sur votre carte	AHd:
sur votre compte	aB<R
sur votre dépôt	gK:?
sur votre pension	a<U0
sur votre prochain	RI]:
sur votre salaire	_G?N
surcharge	3:Mh
surcharge _ #	DD?d
surcharge ¤	FD@c
surcharge ¤ #	FD@c
sure _ is	aLL>
sure there	aLL>
sure there is	aLL>
surgeon	?ACg
surrender	Dn34
surtirá	GIaG
surtirá efecto	GIaG
sus	@U[E
sus _ de	c:U5
sus _ se	@e9@
sus _ y	GIcA
sus alegacion	@eP1
sus dato	CA=f
sus derecho	b@BA
suscripción regalo	SHZ0
suscripción se	XN>X
suscrito	YAZ7
suscrito _ pac	ZAW8
suscrito a	ZAW8
suscrito a pac	ZAW8
suspend	?8ZP
suspend pas	F>TT
suspende	C>K[
suspende _ obligación	KGaA
suspende la	KGaA
suspende la obligación	KGaA
suspendida	FcAC
suspendió	CaN5
suspendu	=DPZ
suspendue	>?k<
suspension	:?Jc
suspension de	?HaC
suspensión	>BJ_
sustitución	J@c=
sustituida	>p8<
sustituida _ la	@q:1
sustituida por	@q:1
sustituida por la	@q:1
sustituye	;<y-
sustituye _ la	?<r4
sustituye a	>3u4
sustituye a la	>3u4
sustituye al	@:l8
suva	f8T+
sw	dKA>
sw #	dKA>
sweep	A=Dg
swept	<BHg
swimm _ the	YMa<
swimm on	YMa<
swimm on the	YMa<
switch	3C[S
switch _ direct	9IZN
switch to	9I[M
switch to direct	9IZN
syndic	M5O]
syndic _ copropriété	BGFa
syndic _ paie	NAa9
syndic de	TD<[
syndic de copropriété	BGFa
syndicat	CH<d
syndicu	aBAQ
system	A?>f
szf	a?M4
számla	B@Ed
sábado	6B=k
sábado #	6B=k
säumni	GE@b
säumniszuschlag	CC@c
séanc	;>9j
séanc :	FEBa
séanc : #	FEBa
séanc _ #	ED>c
séance	96bH
sécurité	7?Uc
sécurité sociale	=AWa
séjour	U8QP
séjour _ #	IK@b
séjour _ en	ZGM2
séjour du	IK@b
séjour du #	IK@b
séjour pris	ZGM2
séjour pris en	ZGM2
sì	_>0_
sólo	7?m?
söhne	cF:J
t	2KAh
t #	J@Ad
t _ v	:c;H
t b	IbG=
t b v	IbG=
t m	O;ZJ
t m #	O>aB
t n	??Eg
t n v	??Eg
t w	GeB:
t w v	GeB:
ta	T45c
ta _ enregistrée	XJ[9
ta carte enregistrée	XJ[9
tab	@ERZ
tabaccaio	ANaE
tabaccheria	EG9f
table	<B@h
taeg	C9;m
tag	T8OR
tag _ entlassung	XIQ>
tag balance	VJ_<
tag bei	XIQ>
tag bei entlassung	XIQ>
tage	T><^
tage _ #	BH;h
tage nach	bH=B
tage netto	2IVS
tage à	FJ@c
tage à #	FJ@c
tagen _ abzug	ML@^
tagen ab	XK>X
tagen ohne abzug	ML@^
tagliando	[?>Q
taglio	.:[a
taille	CB=f
taille _ haie	CB=f
take _ #	fGQ:
take _ from	>LM^
take _ payment	^KN<
take _ to	?EXO
take it	?GKa
take no	>AeE
take place	>ZGU
take your	FJ<f
take ¤	gGY1
take ¤ #	gGY1
taken	xCH(
taken #	}7.(
taken _ #	]C<L
taken _ leav	CFaC
taken _ of	bA9I
taken _ the	:?dV
taken _ this	FAbD
taken _ your	p@<7
taken automatically	UBa3
taken from	Q?DV
taken from the	CD@c
taken from your	aDHC
taken off	ZNV=
taken off leav	CFaC
taken off the	<Ge=
taken off this	FAbD
taken off your	jD78
taken on	cEO=
taken on #	aF<F
taken out	gF?:
taken out of	gF?:
taking	EFKa
tale	@GUZ
tale addebito	BKbA
tale termine	IJAa
talk	GK?a
talk to	GL>b
taller	HM9g
taller de	G_=K
talon	'8ZS
talon #	2@:s
talon _ dessou	HN>b
talon ci	HN>b
talon ci dessou	HN>b
talon détachable	>AVO
tamarack	;DHb
también	CA:g
tan	7=?n
tandart	<8<f
tandartspraktijk	A>Ad
tandartspraktijk de	CBDa
tanjong	FFGa
tank	@B>j
tanneur	EJHa
tantièm	7DEi
tantièm _ #	8EGm
tap	BBAd
tard	<FGf
tard _ #	@HQZ
tardar	UF9S
tardar _ #	8KDh
tardar el	0HAp
tardar el #	8KDh
tarde	=>@g
tardi	;DTZ
tardío	:CT[
targa	;=Ck
targa _ #	@AEf
tari #	UA@^
tarief	C2;n
tarif	,aNI
tarifa	5Y7X
tarifa #	D=Ff
tariff	<7@j
tariffa	=6cE
tariffa agevolata	GE@d
tarihi	DHGb
tarihi :	DHGb
tarihi : #	DHGb
tarihi _ #	DHGb
tarjeta #	VaI"
tarjeta # denegada	BCb:
tarjeta # operación	a9K1
tarjeta :	SDa+
tarjeta : activo	kK4H
tarjeta _ #	[3>O
tarjeta _ :	lG4?
tarjeta _ activo	kK4H
tarjeta _ denegada	=Bg7
tarjeta _ el	;i3X
tarjeta _ en	T9]8
tarjeta _ la	aM7]
tarjeta _ operación	a9K1
tarjeta _ pasó	=Li=
tarjeta _ sido	EAb9
tarjeta _ teléfono	FLd9
tarjeta con	aEG<
tarjeta de	8JaR
tarjeta el	VF8R
tarjeta el #	QG9V
tarjeta en	3CAl
tarjeta guardada	N6a*
tarjeta ha	DBd:
tarjeta ha sido	EAb9
tarjeta no	6HDd
tarjeta no pasó	=Li=
tarjeta o	ILt-
tarjeta o en	KMd?
tarjeta por	FLd9
tarjeta por teléfono	FLd9
tarjeta rechazada	9?WV
tarjeta regalo	]FN4
tarjeta terminación	L7[9
tarjeta terminación #	L7[9
tarjeta terminada	XEQ?
tarjeta terminada en	XEQ?
tarjeta visa	aFE7
tarjeta visa #	iK8;
tasa	[L>P
tasa _ basura	Q<YI
tasa de	L:YQ
tasa de basura	Q<YI
tasa por	;^0_
tassa	?5Ua
tassazione	9f:A
tasse	d2Z8
tasse universitarie	gE8=
taux	@??h
taux de	EBFb
tax	?DHe
tax #	C?Bk
tax _ #	GI=e
tax _ :	FE@a
tax _ for	Ea?N
tax _ inv	J^N<
tax _ pay	]N>N
tax _ so	ZL_9
tax _ to	[GX<
tax bill	IH@^
tax code	aKa6
tax code so	ZL_9
tax invoice	3C]U
tax invoice inv	J^N<
tax payable	DH;e
tax return	Ba?R
tax rout	[GX<
tax rout to	[GX<
tax year	FLHa
tax ¤	EFAc
tax ¤ #	EFAc
taxe	J>Jb
taxe #	8?Fj
taxe _ #	B?I_
taxe _ séjour	?IFa
taxe _ this	JNb>
taxe d'habitation	DECb
taxe de	MG>a
taxe de séjour	?IFa
taxe foncière	4XLQ
taxe forward	JNb>
taxe forward this	JNb>
taxe reste	GHe9
taxe scolair	aKM;
taxpayer	1A?p
tb	B>@h
tb #	DBCe
td	=Y3Z
td #	=Y3Z
te _ #	cM8R
te _ aan	:Hk5
te _ afgezegd	::j9
te _ betal	DH;f
te _ bij	8;[O
te _ dan	XN>Z
te _ geannuleerd	D8f=
te _ het	bFAB
te _ la	IaAC
te _ naar	IMaC
te _ op	E6>c
te _ pasamo	dJA?
te _ tegen	=CIa
te _ uw	aBEE
te _ vanaf	NO?a
te _ voor	;BdF
te _ zero	e^-6
te _ ¤	V_K9
te betalen :	(CaI
te betalen vóór	HI=f
te betalen zero	e^-6
te betalen ¤	WaH1
te doen	bDO>
te doen het	aFBB
te la	bD<L
te laag	:KMa
te laat	.(u8
te laat afgezegd	::j9
te laat dan	JN?a
te laat geannuleerd	D8f=
te laat voor	DJc@
te late	DH;f
te late betal	DH;f
te lo	=F_S
te maken	a?DT
te passen	DJb@
te rekenen	<ERa
te rekenen vanaf	NO?a
te schrijven	JGb6
te storten	24gF
te storten voor	HK;h
te veel	DDn,
te vereffenen	>8bN
te vervallen	>gB6
te voldoen	H:VQ
te voldoen vóór	GCd>
te worden	B@Ua
tea	?C>h
teacher	FEJa
team	314s
tear	Am=5
tear _ one	Ja@A
tear _ up	DeB7
tear this	Gg=7
tear this one	Ja@A
techniek	^>;J
tegemoetkom	<aX3
tegen	N+gK
tegen #	5@0u
tegen # #	>F8j
tegen _ #	>FR]
tegen de	<@t(
tegen het	i5D9
tegengeboekt	.z1(
tegengeboekt #	8kA5
tegengeboekt # #	8kA5
tegengeboekt _ #	2t6.
tegengeboekt op	:f><
tegengeboekt op #	:f><
tegenpartij	cG??
tegenpartij _ de	aKAG
tego	a1k-
tego _ uw	n;83
tego van	eBK7
tego verrekend	BKaC
teil	E6fD
teil den	FNbB
teil der	6Cm5
teil des	FEg9
teilbetrag	@AFe
teilbetrag #	9MMi
teilbetrag # :	9MMi
teilbetrag :	@HDf
teilbetrag : #	@HDf
teilbetrag _ #	@HDf
teilbetrag _ :	9MMi
teilbeträge	>@OX
teilen _ uns	IHb?
teilen sie uns	IHb?
teilgutschrift	DKo1
teilgutschrift _ #	DKo1
teilhabe	eDA:
teilkasko	a::M
teilnahme	:BgH
teilnahme _ lastschriftverfahren	@Kd8
teilnahme am	:Jj8
teilnahme am lastschriftverfahren	@Kd8
teilnehmen	RMV@
teilnehmer	:?aQ
teilnehmer _ lastschriftverfahren	>Ei;
teilnehmer am	>Ei;
teilnehmer am lastschriftverfahren	>Ei;
teilweise	&:oL
tejado	9?>i
tel	BGIc
tel #	BGIc
tel # #	BGIc
tel _ #	BGIc
telecom	D?F_
telefon	98Lb
telefonico	S=XD
telefoon	?a=K
telepas	o>28
telepeaje	KHi4
television	CC@_
telken	NK?Y
tell	[?OF
tell us	U@RI
telt	;HZK
telt niet	KaDH
teléfono	A>aP
temp	I;WW
tempo	@A>g
tempo fino	CH?d
ten	Ha2V
ten #	cG:@
ten _ op	?D=g
ten _ verstuurd	CeA<
ten days	EE>d
ten instalment	8C=h
ten laatste	3;<l
ten laatste op	?D=g
ten laste	X.GS
ten laste van	a1IJ
ten onrechte	:m<5
ten onrechte verstuurd	CeA<
tenancy	a<L@
tenancy deposit	e<W2
tenant	>FK^
tender	f@;=
tender :	h@:9
tendrá	FFCa
tenemo	EAh5
tenemo su	FBi2
tenerne	L^H>
tenerne conto	L^H>
tenez	AeG5
tenez _ compte	AeG5
tenez pas	AeG5
tenez pas compte	AeG5
tenga	ReR6
tenga _ cuenta	>cKD
tenga _ della	JFa@
tenga conto	8fK;
tenga conto della	JFa@
tenga en	>cKD
tenga en cuenta	>cKD
tenga la	bJI3
tenga saldo	aB5X
tenir	@dEH
tenir _ de	BXU>
tenir compte	@dEH
tenir compte de	BXU>
tenni	BCGa
tenuta	h>:Y
tenuto	>Fi4
tenuto a	BJd9
tenzij	6H^^
tenzij u	6IdU
tenía	SJT>
ter	VUT>
ter _ van	=6l5
ter info	_f91
ter informatie	WQ5Q
ter vervang	?9n/
ter vervang van	?9n/
tercero	H=[T
teresa	A>Fg
term	N9Eb
term #	/?@v
term :	Z>WA
term : #	4DTV
term : dd	nI/4
term : net	ALHb
term : strictly	@Db@
term _ #	2CRa
term _ dd	nI/4
term _ net	ALHb
term _ strictly	@DbA
term and	HKCa
term are	HIFa
term's	iHC5
terme	BEAe
termijn	a+QR
termijn #	b;:E
termijn # van	tGB*
termijn _ #	aGBB
termijn _ mei	<IRa
termijn _ van	tGB*
termijn van	aJBP
termijnbedrag _ ¤	?K=e
termijnbedrag op	RMc:
termijnbedrag van	WG=X
termijnbedragen	_>EM
termijnen :	?Lc@
termijnen : geef	?Lc@
termijnen _ :	eH@=
termijnen _ geef	?Lc@
termijnen _ ¤	cC;F
termijnen van	hD6D
termijnen van ¤	cC;F
termin	)2kH
termin am	FBd:
termin mehr	GLf:
termin zu	@JaG
termina	L?C^
termina _ #	R@IV
termina con #	aHP?
terminación	J_X5
terminación #	JaY1
terminada	ZCU7
terminada _ #	ZCU7
terminada en	ZCU7
terminada en #	ZCU7
terminado	I3^I
terminado _ #	S@8a
terminado en	fF8I
terminado en #	fF8I
terminant	aKK>
terminant _ #	aKK>
terminant par	aKK>
terminant par #	aKK>
termination	?=QT
termination charge	D@g9
termine	H5>k
termine :	9M@j
termine _ #	NK>Z
termine _ pagamento	CH>c
termine di	>B7j
termine di pagamento	CH>c
termini	:9aQ
termini _ è	LaDG
termini nulla	LaDG
termini nulla è	LaDG
terminé	:Ck9
terminée	@G[Q
terminó	8:aU
terminó _ #	8>aW
terminó el	8>aW
terminó el #	8>aW
terpstra	B?Dc
terra	?9Ed
terug	1JiB
terug ?	OOf:
terug _ de	69kB
terug _ het	=Bi7
terug _ uw	EMaF
terug op	<>QX
terug van	?Bi@
terug voor	HHl3
terug zodra	=@e@
terugbetal	7<Ma
terugboeken	JLb?
teruggaaf	]>U9
teruggeboekt	0id0
teruggedraaid	(pd'
teruggeleverd	?@aI
teruggestort	1qA"
terugvragen	JLf:
terza	;D=i
terzo	aFQ7
terzo _ :	aFQ7
tesoriere	4aa=
tessera	8?Df
tesseramento	aA@W
test	8M,i
test #	E>Dd
test print	Fh?/
tetto	DaD@
text	N@;c
textform	AA?b
th #	<Ne@
th # th	<Ne@
th _ #	(Fah
th _ :	ANMa
th _ it	FMaD
th _ th	<Ne@
th _ usual	bML>
th and	LOd<
th as	bML>
th as usual	bML>
th february #	?ILb
th instalment	CMJa
th january	<GEl
th january #	CKIb
th march	AKHb
th of	aHHB
th or	<Ne@
th or #	<Ne@
than	HC@e
than # #	FKFb
than # days	MJ>a
than # hour	HHf9
than _ days	MJ>a
than _ hour	HHf9
thank	OJ@Z
thank # #	:NJe
thank _ !	aE?Q
thank _ #	nG94
thank _ :	:Im4
thank _ ¤	FOa?
thank for	LW8V
thank you !	?LKd
thank you :	:Im4
that	K=7m
that _ #	CG=e
that _ can	KMb?
that _ have	JS?Z
that _ is	UL]>
that _ remain	LJa?
that _ ¤	@G8i
that date	?E]J
that is	IKBa
that money	@L_D
that the	aE9R
that we can	KMb>
that's	V=5]
that's #	BNLa
that's _ #	@C?f
that's _ right	cLJ<
that's all	cLJ<
that's all right	cLJ<
that's ¤	CDBc
that's ¤ #	CDBc
the # day	G[S?
the _ !	=@X[
the _ :	<DFd
the _ above	7VMY
the _ amount	>7jG
the _ and	R;WK
the _ are	UD:Z
the _ at	5?Dl
the _ automatically	4OjH
the _ balance	YU_2
the _ below	MDd<
the _ bill	:=aM
the _ by	CHBh
the _ cancel	XM]<
the _ card	aKFH
the _ charg	A_@J
the _ charge	9W[C
the _ child	FCaA
the _ clean	_JV6
the _ clear	@ACd
the _ come	O?QT
the _ cost	X9NO
the _ council	eGU4
the _ court	CIBc
the _ days	Aa@K
the _ debit	<FWT
the _ desk	aKV>
the _ did	D_R9
the _ direct	iEC3
the _ door	?HKa
the _ driver's	dG@:
the _ due	_?GJ
the _ ending	T@@O
the _ fee	R4n0
the _ fees	FaV:
the _ filing	GZV8
the _ five	NLa@
the _ for	54Rg
the _ fund	Je@>
the _ goes	DLGa
the _ has	b9NI
the _ have	HL?c
the _ hire	dIG9
the _ hour	D[Y@
the _ if	ILBa
the _ in	M?LY
the _ instalment	5JfD
the _ isn't	GL@c
the _ itself	N@e8
the _ just	cME;
the _ line	BJ>a
the _ list	U@2f
the _ man	AFDf
the _ may	?GXO
the _ money	DLFa
the _ month's	;NaH
the _ music	aEV3
the _ must	JM>f
the _ named	FKa>
the _ not	JA?a
the _ notice	HBb>
the _ number	<B3n
the _ ombudsman	ONAa
the _ once	CAaE
the _ one	J/YV
the _ online	KMf8
the _ only	:?aX
the _ part	INaD
the _ payment	^D8R
the _ plan	[Ka;
the _ please	ELbA
the _ portal	7Gh;
the _ portion	HDa@
the _ premium	aI[=
the _ price	bNJ@
the _ rate	bJ=I
the _ remain	DGp0
the _ saved	TMa:
the _ sent	?=aG
the _ shall	;E<h
the _ shown	X?a=
the _ so	_>b0
the _ stand	I9fB
the _ that	HNDa
the _ this	Wa@?
the _ to	>AaL
the _ tribunal	KNa@
the _ under	iD=:
the _ visit	IaC@
the _ was	WYY2
the _ way	CLg<
the _ will	OA5d
the _ year	aB9T
the _ you	g@BG
the _ ¤	8^@a
the above	dBV:
the above sum	WH[=
the amount	RAf9
the amount due	aN<L
the amount is	NMd<
the amount you	aM6T
the annual	ENIa
the app	?GQW
the arrear	FMb@
the association	IF>a
the attach	Nc<L
the back	?DQW
the balance	?QOX
the balance is	:DaK
the balance of	=ULX
the bank	XG7Y
the bar	:W<a
the bill	8=bM
the bin clean	WKa:
the board	:FBj
the book	<C?i
the brace	B_;G
the car	XaL3
the card	dBU;
the card ending	dLG<
the card on	SK_<
the card saved	TMa:
the card we	eFP3
the card you	bHZ,
the caretaker	DE?b
the charg	M@a<
the check off	YLT@
the claimant	ALCa
the clean	HLg;
the clerk	ILGa
the club	@cB?
the committee	:Oe=
the committee has	C^?O
the company	>NaF
the content	?JKb
the cost	6HZO
the cost of	>Id?
the council	dDW3
the council meet	UJX<
the council pays	YOY>
the county	e?P5
the county music	aEV3
the court	>cPE
the court may	>KVP
the cover	DMIa
the credit	d=?M
the credit on	aCBG
the customer	.DnE
the cut	bDS:
the damage	ESf7
the date	KFaC
the date shown	VH^9
the day before	aNW@
the debt	FD?d
the deposit	^>EM
the difference	YLZ?
the direct debit	<FWT
the draft	@?dA
the due	bIMC
the due date	bIMC
the easiest	GOe=
the easiest way	GOe=
the estate	@^PF
the exces	bI7K
the executor	>aU3
the family	>Id@
the fee	S>>^
the fee of	IB>d
the figur	Y[@B
the final	fIP3
the final balance	cJ=?
the financial	EBDa
the fine	aDf/
the fine is	aL?G
the firm you	UJW=
the first instalment	=Lg<
the first of	9MHh
the first ¤	GM@]
the form	DId<
the form overleaf	GMe=
the friday	CJFa
the front	aJ@E
the front desk	aLCC
the full	8QaG
the full amount	?9Sa
the full balance	DZd/
the funeral	?aTA
the gate	FHCa
the half	]D>K
the hall	Oa?B
the handset	JdA=
the holiday	GKAb
the hospital	_BT:
the house	4h9@
the invoice	::ZX
the invoice date	NM:g
the job	HcC8
the last day	NOaA
the last five	NLa@
the last month's	;NaH
the last one	A@[M
the late	:QWM
the late fee	H>g9
the late filing	GZV8
the law	BKDd
the list	ACKa
the mandate	KMa@
the mandate overleaf	KMa@
the matter	>D>g
the minimum term	ONa@
the moment	CMaD
the money	P?e?
the morn	BLGa
the new	i6O<
the new amount	LEaC
the number	@ERV
the office	UF=a
the old	N@OW
the original	IJe;
the other driver's	dG@:
the other ¤	:K^_
the overdue	Bb<D
the owner	@EXU
the park	H9eH
the payment	WIp)
the payment of	aNK=
the payslip	>Dn0
the penalty	BMh4
the penalty charge	EZY;
the period	JK@c
the phone	>E[Q
the place	F?^F
the plumber's	CDd>
the policy	IV8c
the post	?[c2
the premium	L?p.
the price	ZIa9
the rate	aFN@
the rate on	]GP;
the receipt	CEk2
the regatta	KWU=
the regatta did	KWU=
the remain	?T[I
the remain balance	HLb<
the rent	]:a@
the rental	WN]<
the repairer	aGN=
the repairer direct	aGN=
the rest	AF>h
the right	=8]M
the right one	F:f=
the right to	@FLZ
the school	ZK@N
the second	>E>h
the shop	DGGb
the society	B]@N
the student	DHj5
the subscription	AJc>
the sum	4EeD
the sum is	GKb>
the tax	GL9h
the tenant	BKaA
the third	DJBd
the time	DLaC
the toll	N@e;
the total	U?OL
the total shown	bF?B
the treasurer	EGGa
the trial	Z]D=
the tuition	@CaE
the tuition fee	EGa?
the university	aGL:
the upper	IEa?
the valuation tribunal	KNa@
the vehicle	ONc=
the visa	_IS9
the water	EAcE
the way	ZA?O
the week	@IDc
the whole of	VUS<
the wrong	B_W7
the year	MN?Z
the year #	bGGA
the zoo	GbD>
the ¤	KaHH
the ¤ #	KaHH
their	G<RZ
their share	5Jh@
them	K<Da
them _ once	JNb>
them at	JNb>
them at once	JNb>
themselv	S?^@
then	<8Ki
then #	BMJa
then # of	BMJa
then _ it	AMbB
then _ of	?KFc
then claim	;FhA
then claim it	BMc?
there	_@8Y
there _ no	@?TZ
there is	_F9V
there's _ #	CFbC
there's a	DBFa
there's no	EY=a
there's noth	aJFA
there's ¤	CFbC
there's ¤ #	CFbC
thereafter	H:8g
therefore	7>Ra
these	V;-h
they	KA;b
they're	?FBe
thing	^?9P
third	U<DX
third _ payer	^AU2
third instalment	MD@_
third party	^AU2
third party payer	^AU2
this	UXZ1
this _ :	[@3c
this _ a	0XVO
this _ an	9eFJ
this _ and	QjE0
this _ are	fI;=
this _ at	cK=F
this _ been	bH>D
this _ charge	E_M:
this _ for	B1x%
this _ from	b>S<
this _ has	TbA7
this _ have	XX@C
this _ in	kZ80
this _ instead	F6SY
this _ is	Z[I?
this _ my	Ed<B
this _ need	IJcE
this _ no	Gd=@
this _ notice	Ah>6
this _ now	?EWV
this _ on	=X_:
this _ payable	>Fi?
this _ please	EJn4
this _ replac	B5r.
this _ subscription	GXX?
this _ supersed	@:h=
this _ the	L5aM
this _ through	fF?8
this _ to	M;VO
this _ up	Ja@A
this _ was	bT4E
this _ will	dAQ9
this _ with	YU[1
this _ within	DLg@
this _ you	;EgH
this _ your	a>c2
this _ ¤	TL<a
this account	RL;X
this account in	YUA@
this account with	[HQ<
this amount	cJ@F
this assessment	iL6H
this bill	KaV1
this bill by	GIbA
this bill has	Fe<B
this bill is	S^F@
this bill replac	JAbB
this bill to	:FTX
this by	=?Ih
this by #	@E6r
this charge	A^O8
this date	JDb?
this debt	K^>H
this document	<i=:
this doesn't	GJa@
this fee	9Ol(
this free	CIaG
this from your	XOX<
this half	XFW@
this invoice	aNW,
this invoice for	S4c5
this invoice has	WUH?
this invoice in	dP8<
this invoice is	CdN7
this invoice on	HfB7
this invoice replac	B;l2
this invoice supersed	@;e@
this is	>HVX
this is a	/HbP
this is not	XTN6
this is now	?EWV
this letter	DACb
this month	>VRS
this notice	>PYJ
this notice is	WE>a
this one	OhF8
this one instead	F6SY
this one up	Ja@A
this one yourself	KJbA
this part	E@c@
this part for	E@c@
this penalty	E^L9
this placement	UJX<
this policy	B@fB
this portion	B8ZP
this portion for	D8f?
this premium	[a=A
this property	]GP;
this renewal	9a^2
this statement	a<^/
this statement is	]>W7
this sum	aC@S
this tariff	GIaA
this term's	aJH>
this time	U[W5
this visit	Ma>B
this year	NXS@
this year's subscription	GXX?
this ¤	GKaB
this ¤ #	GKaB
thoma	=<Bj
those	23_P
those who	FF?d
three	OJ9a
three _ of	IKAc
three busines	IMd=
three busines days	IMd=
three days	dEN;
three month	EJ?a
through	k8Q8
through :	QK<[
through _ #	ME;X
through _ tax	aKa6
through _ the	dM?>
through on	eF=@
through on the	dM?>
through payroll	YF^2
through your tax	aKa6
thru	:BCg
thumb	HFIa
thumb garden	HFIa
thur	<KKd
thur #	@MMa
thursday	9B:o
thursday #	AHHf
thwaite	ECHa
ti	U/KX
ticket	T?SM
ticket #	K=>j
ticket _ #	3l)A
ticket _ carico	6Fi<
ticket _ per	MEe9
ticket _ à	ILe<
ticket a	6Fi<
ticket a carico	6Fi<
ticket da	ILa?
ticket dovuto	LYP7
ticket modérateur	=@PZ
ticket modérateur à	ILe<
ticket's	[E>T
tidwell	>:=f
tiempo	DF>c
tien	_5IP
tien _ :	?Lc@
tien _ hacer	eF;;
tien _ van	eD<=
tien keer	PI>Y
tien que	a;X4
tien que hacer	eF;;
tien termijnen	aAR.
tien termijnen :	?Lc@
tien termijnen van	eD<=
tienda	-?Gk
tienda _ conveniencia	9IOa
tienda de	8HN^
tienda de conveniencia	9IOa
tiene	WK/b
tiene _ el	JGaE
tiene _ hacer	P7OU
tiene _ pagarla	>gA:
tiene _ pagarlo	Cc=N
tiene _ realizar	bCAB
tiene _ recibo	8JVY
tiene domiciliado	:K^O
tiene domiciliado el	:Kh=
tiene el	7LfQ
tiene el recibo	9MgI
tiene que	SY3W
tiene que hacer	P7OU
tiene que pagarla	>gA:
tiene que pagarlo	Cc=N
tiene que realizar	bCAB
tienen	2CgT
tienen _ hacer	=McF
tienen que	2Gq>
tienen que hacer	=McF
tienrittenkaart	a9a/
tier	T6f3
tier :	@A[T
tier _ :	ZDS?
tier _ intégral	mF0?
tier _ refusé	>KcA
tier garant	,Er@
tier garant :	.FpB
tier payant	_8Y'
tier payant :	nF3C
tier payant intégral	mF0?
tier payant refusé	>KcA
tijd	=?US
tikkie	o5R-
tikkie is	Z:[:
tilburg	CCBa
till	;@4p
till the	FGGa
tilleul	a?8U
time	?LCd
time _ may	JLg7
time and	DIk4
time of	LNaA
time on #	CLCb
time so	aOBD
time ¤ #	ZJa=
tin	CH<h
tinte	FD@_
tip	-AiL
tip _ dessou	FHaF
tip _ à	AJcB
tip ci	FHaF
tip ci dessou	FHaF
tip sepa	3FaO
tip sepa à	AJcB
tipo	24YV
tipo de	75e?
title	@GBd
title _ the	BIDa
titolare	9AcK
titolo	C86i
titre	Qa;I
titre _ #	@Z>Y
titre _ dons	CcB<
titre _ nous	Af<?
titre _ recett	Ec?@
titre _ recette	GeBA
titre d'information	Ya@=
titre de	@i7G
titre de recett	Ec?@
titre de recette	GeBA
titre des	CcB<
titre des dons	CcB<
titre exécutoire	=>ST
titre n	B[?V
titre n #	B[?V
titulaire	X>Y@
titulaire _ compte	AGe:
titulaire du	AGe:
titulaire du compte	AGe:
titular	W/JT
titular :	;?;i
titular _ la	ZC[:
titular de	ZC[:
titular de la	ZC[:
titular del	[?9a
tl	@HLd
to #	3IIr
to # #	@LHg
to # april	GJKa
to # january	CNNa
to # jun	;KEf
to # march	2KeC
to # september	BLJc
to :	EE?i
to _ !	CIHa
to _ #	7DX^
to _ :	'BUc
to _ about	HGAc
to _ account	q.P-
to _ and	_;4[
to _ april	GJKa
to _ are	EJAa
to _ bank	CObJ
to _ banker	]IR@
to _ bill	CLbB
to _ card	xA?'
to _ club	GcF;
to _ collect	hLF<
to _ collection	DJFb
to _ date	KGe;
to _ debit	ZGX>
to _ dental	UDS;
to _ draft	iMC8
to _ ending	R^2F
to _ family	@M^G
to _ february	ALLa
to _ for	q257
to _ from	;I>f
to _ future	<NeF
to _ good	BJCa
to _ if	EEk5
to _ includ	HNBa
to _ invoice	dF=>
to _ january	CNNa
to _ jun	;KEf
to _ march	2KeC
to _ my	>NaE
to _ next	=HaH
to _ no	aHE>
to _ of	DIDa
to _ off	bM8O
to _ office	JECa
to _ on	1@Sb
to _ one	FLaC
to _ or	FNDa
to _ paid	*GaV
to _ payment	GJi:
to _ r	DNIa
to _ rent	FKa?
to _ september	BLJc
to _ settl	@MLa
to _ tenant	BJaB
to _ the	8@ZW
to _ to	UL?X
to _ up	TGj4
to _ us	aGa>
to _ who	HJaC
to _ with	2H]Q
to _ you	BEMa
to _ your	+Sr;
to _ ¤	Ra-c
to an	DNCd
to and	HNBa
to and includ	HNBa
to avoid	CE9h
to be	Z;KO
to be collect	hLF<
to be debit	bLD>
to be draft	iMC8
to be in	DLIa
to be paid	*GaV
to cancel	a;e8
to cancel your	LJaA
to card	Hb6G
to card ending	Hb6G
to change	@MdC
to change the	FOaC
to charge	AMb>
to clear	HHk3
to collect	2@jH
to collect your	<Kd@
to collection	4Bj8
to come	@IQW
to customer	9j7;
to date	-EaT
to delta	UDS;
to delta dental	UDS;
to do	a=JI
to do a	aKE?
to enroll	GJb<
to follow	;c8C
to get	CI:g
to go	YF<Q
to hand	HMa>
to have	1FfW
to have your	<Ni;
to hold	GMEb
to it	9<cK
to keep	BI<f
to late	GJBa
to master	[GX<
to master account	[GX<
to mastercard	gJE:
to mastercard #	aNF@
to medicare	aE?A
to meet	MMAa
to our	<=[P
to our solicitor	HLe:
to parent	[?]9
to patient	X5a3
to pay :	"BaX
to pay by	]Ga9
to pay off	bM8O
to pay this	a[3V
to pay your	UKa=
to pay ¤	_;9Z
to payer	:Gl7
to reach	@JRU
to reach us	@JSS
to read	Ad@;
to read your	Ad@;
to renew	=ICb
to ring	^M[7
to ring us	_M[7
to schedule	KMa@
to secure	K@c>
to see	DBCf
to set	>Gl6
to set up	GKf:
to settle	X8Z<
to settle this	VI_:
to stay	AHf>
to switch	CMbD
to take	>LJa
to that	KGc=
to that date	KGe;
to the card	pI</
to the club	GcF;
to them at	JNb>
to this	aA=Q
to us and	bJA>
to us by	BKBd
to waive	D9g;
to you	CHbH
to you for	f;:C
to you in	B^?N
to your	u/W%
to your account	Z3c1
to your bank	CObJ
to your banker	]IR@
to your card	gCK7
to ¤	IF;f
to ¤ #	IF;f
toca	6ER[
toch	A=b@
today	-1aV
today #	FFBa
today _ #	EGEa
today _ claim	ADi4
today and	:El3
todo	W9DZ
todo _ mese	fL??
todo _ recibo	?HSY
todo el	^K8X
todo los mese	fL??
todo los recibo	?HSY
todo pagado	iM>2
toegekend	HeL,
toegepast	c/]*
toegezonden	CZa4
toeristenbelast	>=Bh
toernooi	C]P6
toernooi afgelast	C]P6
toeslag	=<jC
toeslagen	B@RT
toestemm	FJg9
together	^;9N
together with	eMI<
told	:I<l
told us	@K>e
toll	K/P]
toll _ #	<E?g
toll _ ¤	cDQ?
toll of	gGa.
toll of ¤	gGa.
tom the	IYY5
tom your	TMa:
tom's	]Ia0
toma	5?=n
toma de	:FCg
tomador	GW9^
tombe	?d?C
tomo	EJGa
ton	>D9j
toneel	;AJi
tonelli	a9;H
tonte	_?J;
too	K8WO
too late	aLT:
too low	>Gk5
took	_@9H
took _ #	BLNa
took _ of	aB;D
took care	aB;D
took care of	aB;D
top	X6BT
top #	3=1v
top up	6G]K
topp	aGU9
topp _ automatically	aGU9
topp up	aGU9
topp up automatically	aGU9
tornato	B8r,
tornato insoluto	F<k1
torneo	@PVM
torneo _ suspendió	ER[<
torneo se	ER[<
torneo se suspendió	ER[<
tort	>a<K
tot	,FfL
tot #	5;;u
tot # #	DIJa
tot # januari	DHCd
tot _ #	<ABk
tot _ januari	DHCd
tot de	>8q/
tot nihil	@f<<
totaal	70Cr
total	@[.h
total #	;,Ar
total # #	B@Ge
total # ¤	G5Dg
total :	R7?]
total : #	[?EQ
total : ¤	FBBh
total _ #	QT/a
total _ :	0s)6
total _ by	MM<e
total _ due	BCBf
total _ facture	DcGA
total _ la	U_A?
total _ n'avez	7fFE
total _ pagar	T<DX
total _ parcialmente	KGb>
total _ pay	U=FS
total _ ¤	AR1o
total _ à	?a?K
total a pagar	T<DX
total amount	?I@h
total charge	>GIc
total charge :	>GIc
total chf	DDOc
total de	Ne7M
total de la	]YF6
total due	Y>OK
total due by	MM<e
total due ¤	CI@k
total for	EFNb
total ht	A:Dg
total now	IACa
total o	KGb>
total o parcialmente	KGb>
total payable	BHEa
total pendiente	HBAc
total shown	bF?B
total sur	:eE@
total sur facture	DcGA
total sur la	>]HH
total to	T>FT
total to pay	U=FS
total ttc	B>Id
total vous	7fFE
total vous n'avez	7fFE
total zero	V[>B
total zero ¤	R]>C
total ¤	N4<f
total ¤ #	P;=b
total à	9@Ch
totale	9e8W
totale #	:4Bj
totale # ¤	I=Da
totale :	W;RL
totale _ #	.gN>
totale _ cartella	FbF<
totale _ n	MbHB
totale _ pagare	^3DO
totale _ ¤	;PI^
totale accordée	Bh99
totale bolletta	C=Fc
totale da	]1CR
totale da pagare	^3DO
totale de	H_D>
totale della	Bk>9
totale della cartella	FbF<
totale documento	;TOR
totale documento ¤	EWP9
totale fattura	MbHB
totale fattura n	MbHB
totale ¤	;f3@
totale ¤ #	;f3@
totalidad	7p88
totalidad _ la	:h;>
totalité	_bF'
totalité _ cette	@_GF
totalité _ la	@a7X
totalité _ le	dF<F
totalité _ loyer	RGX?
totalité de	Ie1Q
totalité de cette	@_GF
totalité de la	@a7X
totalité des	aJDA
totalité du	g8G1
totalité du loyer	RGX?
totalité par	iG5B
totalité par le	dF<F
toujour	)7lN
toujour impayée	KG_?
tour	2>;r
tous	>;=g
tout _ de	@:n3
tout _ entraîne	FC@b
tout les	DIl5
tout paiement	<Gg9
tout seul	HG@_
toute	54Va
toute _ de	?@i6
toute demande	LDh7
toute question	EGAa
toute réclamation	FI8g
toute séance	G@VO
town	7=Am
town council	EBEc
tps	;<:m
tps #	DC@e
tps # %	IHFa
tps _ %	IHFa
tra	@_=U
trabajamo	@D[Q
trabajo	3e7L
tracciabile	A@OW
trade	@I[U
tragen	.=gF
train	)o-9
train #	9CNi
train _ #	BHMa
train and	J@Bb
traitement	Z?@M
tramitada	;8aT
tramite	u=20
tramite _ il	g>>:
tramite addebito	bL@G
tran	CCEc
tranche	BBFd
tranquila	lB82
tranquillo	iG=6
transaction	]=<N
transaktion	DCi6
transazione	S.]5
transazione negata	%1t:
transcurrido	A>OZ
transfer	>DIc
transfer :	=NBb
transfer _ direct	OJa;
transfer _ one	KIj5
transfer by	@M=g
transfer no	ALe@
transfer no direct	ALe@
transfer this	HIcB
transfer this one	KIj5
transfer to	>LBf
transferencia	27Se
transferencia ?	BLm2
transferencia _ #	8JbS
transferencia _ del	^@T6
transferencia a	?K;h
transferencia ante	4Gk=
transferencia ante del	4Gk=
transferencia domiciliación	;Hk6
transferencia o	AM7i
transferencia periódica	a?Y-
transferencia recibo	8Lp0
transferencia sin	CJa?
transferr	;JZS
transmettez	E?d>
transmettez la	FAaB
transmi	[:Z<
transmi _ votre	ZI=R
transmi au	T;b5
transmi à	YI8U
transmi à votre	ZI=R
transport	OI?a
transport _ #	9HLi
transporte	V>F[
tranter	ABIc
trappenhui	DCEa
trappenhui en	DCEa
tras	JJe9
trascorsi	<@d@
trascorsi #	FBh8
trascorsi # giorni	FBh8
trascorsi _ giorni	>Ao1
traslado	BeA9
trasloco	CBaI
trasporto	G6Ra
trasporto _ contatore	JJBa
trasporto e	GE?a
trasporto e contatore	JJBa
tratamiento	%3iC
tratamiento de	6E8l
trattamento	BCAa
trattamento _ dati	BCAa
trattamento dei	BCAa
trattamento dei dati	BCAa
trattenuta	o4Y"
trattenuta _ busta	U@X4
trattenuta _ pensione	g;N3
trattenuta _ sua	_J@E
trattenuta dalla	fAD7
trattenuta dalla pensione	aBM9
trattenuta dalla sua	_J@E
trattenuta in	Q@^0
trattenuta in busta	U@X4
trattenuta sulla	a@P<
trattenuta sulla pensione	a@P<
trattenuto	~..*
trattenuto _ busta	fH:?
trattenuto _ caparra	c;>C
trattenuto _ cauzione	bCBA
trattenuto _ deposito	dH<B
trattenuto _ pensione	fCA:
trattenuto dal	dH<B
trattenuto dal deposito	dH<B
trattenuto dalla	n568
trattenuto dalla caparra	c;>C
trattenuto dalla cauzione	bCBA
trattenuto in	fH:?
trattenuto in busta	fH:?
trattenuto sulla	aIF?
trattenuto sulla pensione	aIF?
travail	V;>a
travail :	aGCA
travaux	1M[T
travaux _ #	8=g>
travel	Z;LP
travel account	[JU:
travé	aA>Q
travé de	aA>Q
tre	X<*d
tre rate	aI6W
treasurer	3Z@U
treat	@_9Q
treatment	[W1M
treatment _ #	e?:>
treatment estimate	HeA;
tree	=@Ac
trekken	7l:5
trekken _ in	:h<9
trekken wij	:h<9
trekken wij in	:h<9
tremblay	B?Ga
trenta	NN=c
trenta giorni	NN=c
treppenhau	B;?g
tres	E>)t
tres mese	AE;f
treviño	CCFa
tri	CDGa
trial ended	HfN3
tribunal	58WY
tributaria	FEBa
tributario	@GIb
tributario :	CLLa
tributi	:?aV
tributo	C6Z[
tributo _ dovuto	IAi:
tributo provinciale	?@;e
tried	0>aV
tried _ charge	AMb>
tried _ take	?NQY
tried to	2F^R
tried to charge	AMb>
tried to take	?NQY
trim	:;;o
trimestre	@=Mb
trimestre _ #	8GAf
trimestre _ a	bF9T
trimestre de	1C[W
trinkwasser	@HF^
trip	EK;f
trip _ #	=KMc
trip to	WC@S
tritt	C8V[
troi	C35r
troi _ :	DE?c
troi ans	BDaE
troi fois	PB<a
troi séanc	FEBa
troi séanc :	FEBa
troisième chèque	UHZ@
trombone	<ANa
trop	aRU/
trop _ de	a@V:
trop perçu	f0M8
trop perçu de	a@V:
trotz	9>3o
trotzdem	><OV
trouverez	@FMZ
trova	9@8k
trova in	9C9j
truck	A@Ba
trust	^17Y
try	C><g
try _ card	>NIb
try again	T??[
try your	=KFc
tráfico	?9S]
tránsito	7<w1
trägt	S4b8
trägt _ arbeitgeber	eE;@
trägt _ hausverwaltung	IBa4
trägt die	M8UQ
trägt ihr	eE;@
trägt ihr arbeitgeber	eE;@
trésor	[=AV
trésor _ accompagné	GIaA
trésor _ ou	KO>b
trésor public	[=AV
trésor public accompagné	GIaA
trésor public ou	KO>b
trésorerie	KL@a
trésorière	@:Ae
tsa	BCFd
ttc	C.6r
ttc :	DBAc
ttc : #	DBAc
ttc _ #	CA@d
tu	n5.U
tu _ de	@HOZ
tu _ el	fLG7
tu empresa	dEB:
tu licencia	WGQ?
tu peux	HL=c
tu tarjeta	mJR%
tu visa	ZLR?
tua	Y6HS
tua _ non	9Hm6
tua carta	]GS:
tua scuola	VKS8
tuesday	;DAh
tuesday _ #	?JEb
tuin	?C@d
tuition	a96W
tuition :	g<0@
tuition _ #	7V=d
tuition _ ¤	XG6X
tuition fee	]B[5
tuition invoice	CS@Y
tun	kA?6
tun _ anderen	@LaF
tun alle	@LaF
tun alle anderen	@LaF
tuned	;B=i
tuner	FDFa
tuning	?<?d
turn	@:aN
turn down	8?g?
turn on	FMaC
tus	<=s=
tussen	5?gB
tussen #	EKEa
tussen _ saldo	HHaA
tussen het	HHaA
tussen het saldo	HHaA
tussenkomst	/6u-
tutela legale	UDY;
tutto	i3@E
tuttora	A:aV
tv	>4Fh
tv _ già	KK^:
tv non	HDd?
tv è	THW8
tv è già	KK^:
tva	F4Jh
tva #	BC?m
tva # %	BC?m
tva _ #	D>Gg
tva _ %	BC?m
tvq	<:=m
tvq #	FDCa
tvq # %	HHEa
tvq _ %	HHEa
twee	=6Cm
twee keer	aKFA
tweede	;/Kl
tweede termijn	<8cT
tweede zaterdag	DAEa
tweepersoonskamer	>:Ek
twice	7j5E
twint	q3<1
twint #	k4;6
two	35?v
two _ one	KEFa
type	iS;/
type :	nY1/
tz	DDEb
täglich	JCIa
täglich #	JCIa
télé	=D?g
téléphone	P@<b
télépéage	XFi2
término	=BHf
tú	.=q8
u	<ROZ
u _ #	@@P[
u _ :	@HAa
u _ aan	@DcH
u _ alleen	[<X=
u _ automatische	AOaI
u _ bedrag	GMBa
u _ betaald	IAeB
u _ betaalt	INf9
u _ betalen	L9l5
u _ bij	8AYS
u _ dan	F=7k
u _ de	E=aJ
u _ deze	RaF2
u _ dit	]X=F
u _ dus	aL>L
u _ een	>]a5
u _ eerst	ELi:
u _ en	<bI<
u _ geen	>>WO
u _ gemachtigd	<Ji@
u _ het	>@cP
u _ in	BC<d
u _ laat	JN?a
u _ maakt	KKd=
u _ machtig	GIb<
u _ niet	kA/X
u _ nog	=?aH
u _ ons	ZR0Z
u _ op	:BcQ
u _ over	DbF?
u _ per	bM;U
u _ premie	EKf6
u _ reken	5Qg5
u _ restant	LMa?
u _ te	4Mv%
u _ uw	=;K]
u _ van	4gJ?
u _ via	cMAB
u _ voor	ZB?Z
u al	d?J2
u al betaald	IDaD
u apart	AAk7
u bent	3dJE
u betaalt de	7BaO
u betaalt eerst	ELi:
u betaalt niet	TJR7
u betaalt nog	GJe;
u betaalt via	fM<D
u bezwaar maakt	KKd=
u bij	P>TM
u bij het	3JjE
u bijbetalen	MOc<
u binnen	NJaB
u dat niet	JK@a
u de premie	EKf6
u de reken	9?k5
u deze	CAeG
u dient	@FaU
u dient deze	DMaE
u dit	CH8i
u dit bedrag	IM@a
u een	:HWX
u een machtig	@NbE
u geen	Cl@7
u geld	MOc<
u geld terug	MOc<
u hebt	E?aJ
u heeft	a-;_
u heeft de	83[S
u heeft ons	dJ=?
u het	6>kE
u het niet	J?NX
u het restant	LMa?
u hoeft	gV+H
u hoeft deze	Ne5J
u hoeft niet	nJ2:
u in	?Q5f
u krijgt	Z_9I
u krijgt deze	aEBF
u krijgt geen	I?j2
u kunt	9X^>
u kunt de	EHdA
u kunt deze	D[S9
u kunt uw	KAaB
u met	VEY<
u moet	<1Oa
u moet de	I7l9
u niet te	;X^=
u nog	?I]N
u nog betalen	NJbB
u nog zelf	ALaB
u nu	NNaA
u ons	O4d0
u ons gemachtigd	<Ji@
u ontvangt	Uh,E
u staat	8_Z;
u te	M6E_
u te betalen	R;YF
u te laat	JN?a
u terug	<ATV
u uw	=bd2
u weggooien	GSY8
u wel	S?ZC
u wel betalen	KEa>
u wordt	>;l4
u zelf	/?oE
u zelf aan	KJf;
u zelf de	?NQV
u ¤	];AT
u ¤ #	9FOZ
ue	DFCb
ue _ #	DFCb
ueberweisen	]?[9
uf #	=BKi
ufficio	75/w
ufficio tributi	FDCa
uhr	GB?d
uhr im	DKHa
ui	M>F_
ui #	M>F_
uit	JdI;
uit _ de	MD^<
uit coulance	;n44
uit dan	FMBa
uit de	a97V
uit dienst	=Be=
uit handen	?9h8
uiterlijk	E?-n
uiterlijk #	8G=n
uiterlijk # #	BK;f
uiterlijk # februari	BJBd
uiterlijk # januari	DLAd
uiterlijk _ #	OG.f
uiterlijk _ februari	BJBd
uiterlijk _ januari	DLAd
uiterlijk op	>HPa
uiterste	0>Kg
uiterste betaaldatum	0ALe
uitgevoerd	=aLE
uitker	[G@O
uitsluitend	DaB=
uitsluitend _ de	DaB=
uitsluitend voor	DaB=
uitsluitend voor de	DaB=
uitstel	A?aH
uitvaart	]H<P
uitvoer	iE:;
uitvoer _ #	iE:;
ultimo	Q6MN
ultimo _ utile	=JBc
ultimo giorno	6G;l
ultimo giorno utile	=JBc
um	D><n
um _ bis	HK;h
um _ uhr	AGFb
um die	@GYT
um überweisung	IM?a
um überweisung bis	LNAa
umsatzsteuer	;=<h
umsatzsteuerguthaben	]EN@
umzug	FKj6
un	,BHt
un #	9B^M
un # %	9B^M
un _ !	HEj5
un _ %	9B^M
un _ :	]KL;
un _ ?	F;fA
un _ a	<Y5f
un _ de	8PNX
un _ del	KH8g
un _ di	?EK]
un _ et	Ji>=
un _ interac	DJh8
un _ ne	KLaE
un _ no	Id<F
un _ per	GDh8
un _ se	MLaF
un abono	IAl4
un adeudo	>Ih4
un altro	R^U5
un an	FE>e
un autre	BJbI
un año	FH9h
un bizum	EGbE
un bizum de	EHg8
un bonifico	3@k<
un buraliste	@KDa
un chèque	]C]-
un délai	LM>a
un mes	;BEc
un mes de	BHCc
un mois	?C8l
un rib	FIcA
un saldo	;[7c
un saldo a	>]=[
un sms	<Gh;
un solde	?><f
un spécimen	B@e?
un spécimen de	B@e?
un virement	XDY:
un virement interac	DJh8
un'altra	HS[;
una	&RV[
una _ de	>NK[
una _ in	aL^8
una _ llame	MB@_
una _ si	G>H]
una factura	Dr57
una fattura	Kg@6
una nuova	Fg7J
una parte	?<cG
una penale	AIaB
una spesa	GKd9
una vez	<>fD
una volta	=Ei=
unabhängig	9@L^
unabhängig davon	@E=f
unable	::l9
unable _ collect	>Le;
unable to	::l9
unable to collect	>Le;
unbedingt	HJ>a
unbezahlt	3-y(
und	@3Pk
und #	M>SR
und # ¤	ALaA
und _ #	ZA3a
und _ :	^A7N
und _ auf	[a9D
und _ binnen	GGa@
und _ den	:Di@
und _ hier	G;dA
und _ ihre	=He=
und _ keine	HY=X
und _ ohne	G<RW
und _ zahlen	?F_J
und _ zu	?Bd?
und _ ¤	ALaA
und abrechnung	?CaJ
und die	X2PN
und ist	@JaF
und ist ohne	I@WP
und machen	Dc@>
und selbstbehalt	AJaC
und teilhabe	eDA:
und wird	cI9<
und zwar	LI?c
under	biH"
under #	[)f5
under # hour	JFaD
under # hrs	F;g<
under _ #	TVT>
under _ direct	XHT?
under _ hour	JFaD
under _ hrs	F;g<
under our	Cb>?
under rule	K;aD
under rule #	K;aD
under the	a;;U
under the direct	XHT?
under your	pD;4
understand	KLAa
undici	aGF?
undici rate	aGF?
une	=OG_
une _ de	=QbD
une _ facture	GaBH
une _ gracieuse	JS[=
une _ la	?Li7
une _ le	aLI?
une _ ne	KCf8
une _ par	8EYP
une _ sur	>C<f
une année	aGDC
une copie	DFg5
une copie de	DFg5
une facture	Aa9J
une fois le	aLI?
une fois par	8EYP
une majoration	IE=d
une nouvelle	@g=A
une nouvelle facture	GaBH
une partie	AKl2
une question	BD>d
une question sur	AEBa
une quittance	I?_Q
une remise	JS[=
une remise gracieuse	JS[=
une réclamation ne	KCf8
unfallgegner	_EL:
ungültig	/{O"
ungültig _ neue	EcB=
ungültig falscher	?h89
unica	3AT^
unica soluzione	>DWV
unidad	A>@h
union	d65[
union subscription	YLT@
unique	>GKa
uniquement	=Ra?
unit	9<:|
unit #	>BEn
unit _ #	EGFb
unitario	CHBa
universal	ZE=Y
universal credit	aHCL
universitarie	gE8=
universiteit	SKZ?
university	N6J_
university of	8B>j
universität	Y?>W
unles	E<UX
unles _ by	>>d?
unles _ is	;KIc
unles _ pay	<LYY
unles the	;H@j
unles you	_JP@
unles you pay	<LYY
unmittelbar	v;,+
unmittelbar _ uns	dI?:
unmittelbar an	gJ8<
unmittelbar an uns	bK??
unmittelbar mit	bGF7
uno	DO=^
unpaid	00[_
unpaid #	?KaD
unpaid # #	?KaD
unpaid _ #	<JWT
unpaid _ are	=A;i
unpaid after	IM;g
unpaid after #	JM>d
unpaid debit	>_@T
uns	Z;QL
uns _ #	LL^@
uns _ an	;Ge@
uns _ betrag	dBGC
uns _ die	<d7S
uns _ einziehungsauftrag	_BZ/
uns _ einzugsermächtigung	YLM?
uns _ kein	KMp-
uns _ lastschriftmandat	=GRV
uns _ vor	0CXS
uns am	_K@M
uns bekannten	?LHa
uns bekannten konto	?LHa
uns den	j>]&
uns den betrag	dBGC
uns die	7FL_
uns diese	]O?W
uns ein lastschriftmandat	DMe=
uns einen	dF=B
uns einen einziehungsauftrag	cG?>
uns ihre	ENb?
uns kein	:COX
uns keine	aBN1
uns liegt	KMp-
uns liegt kein	KMp-
uns nicht	W:NO
uns nicht vor	8ESS
unser	C[0a
unser honorar	aDO>
unsere _ als	Hb?@
unsere _ ist	F?bI
unsere forderung	JMb>
unsere kostennote	_AT4
unsere praxi	VE^7
unserem	:=8o
unserem konto	CFFb
unseren	:92n
unserer	:9Ig
unserer rechnung	LEb<
unten	;;XW
unter	A?Fc
unter _ der	IG:f
unter _ mandatsreferenz	aKDC
unter angabe	HG;g
unter angabe der	IG:f
unter der mandatsreferenz	aKDC
unterlagen	=[W8
unterlagen _ zahlung	Ia@J
unterlagen keine	Ga@I
unterlagen keine zahlung	Ia@J
unterricht	BP;_
unterschrift	A8dB
unterschrift gültig	H=QW
untersuchung	:M=j
untersuchung _ #	BHKb
until	7=Im
until #	4E8w
until # march	FNHa
until _ #	TL@W
until _ have	FHbA
until _ is	VH<X
until _ march	FNHa
until it is	[N@L
until the	=FYR
until we	DCaK
until we have	FHbA
unverändert	G?c?
up	>HYU
up #	>@Be
up :	9Lf<
up _ #	K@OU
up _ and	EHbC
up _ autopay	AKl5
up _ from	bKBC
up _ her	aIB?
up _ please	GId7
up _ the	<E^Q
up _ your	?IUU
up _ ¤	=LO_
up a	IEaC
up a direct	RJb7
up automatically	aGU9
up automatically from	bKBC
up by	?JRZ
up by #	JLHa
up for	:G^M
up for autopay	AKl5
up on	VC<V
up the	CE@f
up this	_@Y2
up to #	;H[L
up to and	HNBa
update	>GK_
update your	>GK_
upheld	DbP3
upheld and	H[T6
upload	EJaA
upon	?C8j
upon receipt	IG@a
upper	>;Sa
upper _ #	KKCa
upper _ for	IEa?
upper left	GH?_
upper left #	KKCa
ur	?<Ch
uren	?Y8R
urgence _ #	EIHc
urgencia	@B6l
us ;	_G<T
us _ #	EG8s
us _ claim	IMaA
us _ days	LLd<
us _ no	eJC6
us _ pay	[K:W
us _ receipt	EEe:
us _ the	Z;XA
us _ then	?Fm0
us _ this	aIO?
us _ to	JLaD
us _ you	aG].
us and	[HY7
us and claim	IMaA
us anyth	bKC<
us direct	kGE(
us directly	eG=<
us first	@H^L
us first then	BMc?
us for	]Id3
us if	LIe<
us on	KF9e
us or	WJb7
us the	;AZR
us to	9GJa
us when	cLC>
us with	ILh9
us with your	LOaA
us within	NL=d
us within #	NL>b
us ¤	;G>h
us ¤ #	;G>h
usage	F=<p
usare _ polizza	SHZ:
usare la	SHZ:
usare la polizza	SHZ:
uscita	DAEe
usd	QB;a
usd #	QB;a
use	D;aR
use the	?JVS
used	71nC
used for	@Ai5
used up	*Cr3
used ¤	[KP:
used ¤ #	[KP:
user	9X<N
usi	U1f8
usi _ pagopa	CIe9
usi _ polizza	YGP8
usi il	UGW9
usi la	YGP8
usi la polizza	YGP8
using the	NN@a
uso	3^@N
uso doganale	Gc?=
ust	A=<l
ust #	GECa
ust # %	GECa
ust _ %	GECa
usted	P,RV
usted _ en	?HXY
usted _ la	BDf;
usted _ recibo	A>RX
usted _ reembolso	JM@a
usted _ transferencia	AEg<
usted el reembolso	JM@a
usted la	@De>
usted no	d>IE
usted puede	JL=c
usted tiene	ZJ@O
ustg	?9=j
usual	jB8B
usuario	-5]X
usuario #	5DkE
utenza	W;B]
utenza _ #	AHLa
utile	9IJc
utile _ #	@OKb
utiliser	HWa)
utiliser _ bulletin	X@V8
utiliser _ le	9fC<
utiliser le	SA[6
utiliser le bulletin	TBY8
utiliser pour	9fC<
utiliser pour le	9fC<
utilizzare	]aE+
utilizzare _ bollettino	_AD;
utilizzare _ il	=g<:
utilizzare il	]AH3
utilizzare il bollettino	_AD;
utilizzare per	=g<:
utilizzare per il	=g<:
utr	@CIc
utr #	@CIc
uur	3Tj<
uur _ tevoren	GDaB
uur _ ¤	U>i6
uur van	GDaB
uur van tevoren	GDaB
uur à	HE8f
uur à ¤	HE8f
uw _ :	Ki9>
uw _ administratie	GXS>
uw _ afgeboekt	q262
uw _ afgeschreven	aL@I
uw _ afschrijven	TE_1
uw _ altijd	EF;e
uw _ betaald	ZGQ<
uw _ betaalt	e<Q+
uw _ bij	TG=[
uw _ de	AHhE
uw _ dus	]I@Q
uw _ en	C=UX
uw _ gaat	HI^@
uw _ geboekt	bIH>
uw _ geen	fJ8>
uw _ gegrond	EaU8
uw _ gestorneerd	@KcE
uw _ graag	AFcE
uw _ heeft	N:a5
uw _ houdt	XI;X
uw _ in	UI>U
uw _ is	;]e4
uw _ kaart	M=<a
uw _ niet	>MaG
uw _ nog	;ISU
uw _ of	7EeC
uw _ om	?XNV
uw _ ontvangen	mJ0>
uw _ overboek	_<R4
uw _ regelt	cGC?
uw _ risico	D>YM
uw _ schort	F?PV
uw _ staat	[KT;
uw _ te	P@<a
uw _ teruggeboekt	?LhA
uw _ van	O;JY
uw _ vergoedt	19gM
uw _ voert	iB;8
uw _ werd	=HTW
uw _ worden	VF?Z
uw _ wordt	pE.E
uw _ ¤	7NeY
uw aandeel	:GCf
uw abonnement	TH=a
uw administratie	/Vk%
uw aov	^IS9
uw bank	GBe?
uw bank gestorneerd	@KcE
uw bank heeft	5An5
uw bank om	BKLa
uw bank teruggeboekt	?LhA
uw bank voert	iB;8
uw bankapp	BHaB
uw belastingaangifte	:j5;
uw beroep	FRa<
uw bestell	=ZBY
uw betal	P=RO
uw betal graag	EGbG
uw betal nog	=JdC
uw betal ontvangen	mJ0>
uw betal van	:Mk6
uw bewindvoerder betaalt	aEBD
uw bezwaar	BbF2
uw borg	fE4K
uw creditcard	aDT8
uw creditcard is	CEb?
uw deel	9FOa
uw domiciliër is	XM<^
uw domiciliër werd	=HTW
uw domiciliër wordt	gF?C
uw eigen	<TVK
uw eigen administratie	GXS>
uw eigen risico	D>YM
uw gegeven	=H@f
uw geld	G?]K
uw hospitalisatieverzeker	PGb1
uw huisdierplan	[GS9
uw kaart	L1e(
uw loon of	>LNW
uw machtig	[?S:
uw machtig is	Z<Q6
uw nieuwe	6>Ff
uw periodieke	_<R4
uw periodieke overboek	_<R4
uw poli	T:MT
uw reken	W=QH
uw reken afschrijven	9Jk<
uw reken bij	ZI?Y
uw reken geboekt	bIH>
uw reken staat	aLD@
uw salari	aAN:
uw saldo	^<a0
uw tego	aES4
uw termijnbedrag	TK>Z
uw teruggaaf	]>U9
uw uitker	eI;C
uw verbruik	@JCc
uw verhuurder	ZEW7
uw verzeker	ZX:H
uw verzeker is	B^>O
uw verzekeraar	PUN@
uw verzekeraar heeft	NC[=
uw verzekeraar vergoedt	;Ap-
uw verzoek	BTf1
uw waarborgsom	lC4:
uw werkgever	lAJ(
uw werkgever betaalt	aIK>
uw werkgever houdt	aN?K
uw woning	=@]Q
uw ziekenfond	:Kg=
uw zoon	_>T.
uw zorgverzekeraar	Y3MS
uw zorgverzekeraar betaalt	fB?B
uwe	>ADg
v	LS6Z
v #	A8Gh
v _ #	BbAB
v ¤	GeB:
v ¤ #	GeB:
va _ a	;JJ_
va _ con	3CnC
va _ el	hC9<
va _ entro	7EaL
va _ in	2JfK
va _ pagata	<MeD
va _ per	E:aO
va comunque	:J[_
va pagata	6_RB
va pagata con	<LeG
va pagato	/Th>
va pagato a	?LRZ
va pagato entro	EJg;
va pagato in	<KaG
va versata	2Iq6
vacacion _ #	>BGe
vacanc	Z;6^
vacant	Ej:;
vaccin	AIIc
vacuna	=@De
vado	7?He
vado permanente	8CHe
vakbondscontributie	^HK>
val	^8.^
valable	;N<f
vale _ come	M>b:
vale _ devolución	UGV9
vale _ fattura	:l08
vale come	D[Y8
vale de	UGV9
vale de devolución	UGV9
vale la	9aR7
vale solo	M>b:
vale solo come	M>b:
valeur	6r8<
valeur _ cadastrale	>FEb
valeur _ la	H_F?
valeur comptable	IaCA
valeur locative	>FEb
valeur locative cadastrale	>FEb
valeur pour	H_F?
valeur pour la	H_F?
valid	1c-L
valid _ #	@FGa
valid _ payment	FaDA
valid for	DaDD
valid for payment	FaDA
valida	JLm&
validation	_^/4
valider	ACc=
valider dans	ACd:
validez	>aT<
valido	3XRJ
valido _ fini	GHa?
valido _ il	Id<C
valido ai	GHa?
valido ai fini	GHa?
valido per	Hd9N
valido per il	Id<C
validé	EH>a
valle	>=<g
valley	8<@f
valoir	]FS<
valoir sur	]FS<
valor	;n#J
valor #	?d=?
valor # ¤	?d=?
valor _ cobro	Jc:B
valor _ ¤	?d<B
valor catastral	C<Cg
valor de	Ic:I
valor de cobro	Jc:B
valore	@~="
valore _ #	:n14
valore di	bA=E
valore fiscale	J?b?
valore ¤	:n14
valore ¤ #	:n14
valt	96fL
valt _ de	;Dn,
valt _ uw	:@WS
valt buiten	3CiO
valt buiten de	;Dn,
valt onder	]=KN
valt onder uw	:@WS
valuation	;@Cg
valuation tribunal	KNa@
value	9m*D
value _ #	;^=K
value _ for	Bf?8
value ¤	>a=H
value ¤ #	>a=H
valuta	e.%J
valuta #	fC7=
valuta # #	dC:>
valuta _ #	i?7:
valve	5<An
van #	6RXU
van # #	/0aZ
van # april	JLb:
van # december	>;S_
van # februari	;UWH
van # januari	Da3S
van # maart	3af1
van # mei	[T<K
van # oktober	@D>d
van # tot	JHEb
van :	A::g
van _ #	>RTQ
van _ :	D>l2
van _ aanslag	?7m4
van _ af	N<h3
van _ april	JLb:
van _ beheer	aB<G
van _ belastingdienst	CJaF
van _ betaalbewij	>Kf?
van _ betal	?<lA
van _ borg	fB5>
van _ buren	>R?U
van _ creditcard	k@B7
van _ de	?8Wa
van _ december	>;S_
van _ en	<@R_
van _ factuur	@2gC
van _ februari	;UWH
van _ gaat	aD=I
van _ gemeentelijke	>[Y5
van _ heeft	FaD@
van _ huis	<i@7
van _ huur	<aSA
van _ januari	Da3S
van _ kaart	f:;O
van _ loon	a:AO
van _ maand	hB4M
van _ maart	3af1
van _ machtig	>Di7
van _ mei	[T<K
van _ nl	cEDA
van _ nota	79jE
van _ ocmw	fC?8
van _ oktober	@D>d
van _ openstaande	JFa>
van _ oude	:@m2
van _ patiënt	@KbA
van _ poli	dA@L
van _ premie	<Hf>
van _ reken	mAJ3
van _ saldo	aFO8
van _ seizoen	F_?B
van _ staat	aA9Q
van _ te	DG@_
van _ tegenpartij	aHCA
van _ tego	^AO<
van _ terug	>h9A
van _ tot	HHDd
van _ verzekeraar	9bQ+
van _ vindt	R<d7
van _ voor	T[G7
van _ vorder	CU@W
van _ werkgever	hF4A
van _ zijn	@=WX
van _ ¤	=J8i
van betal	::N_
van contributie	EaC<
van creditcard	aJ?B
van dalen	d>=A
van de	b<R?
van de auto	^IL8
van de belastingdienst	CJaF
van de borg	fB5>
van de buren	>R?U
van de creditcard	gD:B
van de gemeentelijke	>[Y5
van de maand	dH?B
van de patiënt	@KbA
van de premie	<Hf>
van de reken	bF@A
van de staat	]B;I
van de tegenpartij	aHCA
van de werkgever	cF9B
van der	98:k
van deze	DaCH
van dit	AaP?
van drinkwater	ECd@
van een	?6dI
van factuur	<b/M
van factuur #	<b/M
van februari	aKEC
van het	TSb4
van het betaalbewij	>Kf?
van het huis	<i@7
van het loon	a;L7
van het ocmw	fC?8
van je	n:W%
van je creditcard	NG[>
van je reken	k<R-
van justitie	C[Q9
van justitie heeft	FaD@
van nl	jE@=
van nl #	jGA@
van ons	Bj9B
van reken	cEDA
van reken nl	cEDA
van sem	aDW<
van u	=@9j
van uw	XS=L
van uw betal	HGa>
van uw creditcard	fK<E
van uw reken	aFHD
van uw verzekeraar	:cM-
vanaf	4?dT
vanaf #	O=NT
vanaf # februari	dI:K
vanaf # januari	>ObH
vanaf _ #	BH;h
vanaf _ februari	dI:K
vanaf _ januari	>ObH
vanaf _ schrijven	=HdC
vanaf _ volgende	ELg?
vanaf de	?JVS
vanaf de volgende	FMaG
vanaf het	@Lg;
vanaf ¤	IL=c
vanaf ¤ #	IL=c
vandamme	A@Gd
vanno	>f>H
vanzelf	qH;9
vanzelf _ uw	bLBE
vanzelf van	fI=B
vanzelf van uw	bLBE
variabile	@BEb
variable _ debit	YKV<
variable direct	YKV<
variable direct debit	YKV<
vasseur	?:Ag
vast	AADf
vastgesteld	Fb?@
vastrecht	CC=d
vat	L2Kd
vat #	>ACp
vat # %	EEEi
vat _ #	c@<B
vat _ %	EEEi
vat at	BEDh
vat at #	FIEf
vat invoice	@Ab5
vat ¤	AG@f
vat ¤ #	AG@f
vaut	:VIS
vaut _ de	A@PV
vaut _ demande	La>H
vaut _ facture	Ir4.
vaut _ quittance	C9]S
vaut pas demande	La>H
vaut pas facture	Ir4.
vaut pas quittance	C9]S
vaut reconnaissance	A@PV
vaut reconnaissance de	A@PV
vd	EF7l
ve	CeA?
vecchia	:CdK
vecchio	==T[
vece	6h8C
vecino :	:AfL
veel	<;_O
veertien	@ESS
vega	=DAf
vehicle	;8aQ
vehicle :	CHBe
vehicle _ #	CDFf
vehicle _ :	SLg8
vehículo	a3OJ
vehículo _ rent	UDU<
vehículo a	DFDa
vehículo de rent	UDU<
veicolo	8;q.
veille	=;g:
veit	;:Bj
vence	44Hk
vence #	ZI8X
vence # #	aJ;P
vence _ #	=:Ra
vence el	.>Tg
vence el #	/>Tf
vencida	9B9l
vencido	)+aW
vencido _ #	9=0o
vencimiento	a87W
vencimiento #	_@7H
vencimiento # #	_C=F
vencimiento :	SF=R
vencimiento : #	CG@b
vencimiento _ #	WB:Q
vencimiento la	YLa9
venció	:K[Y
vendeur	GH9f
vendredi	RA=b
vendredi #	CB?f
venerdì	X?MN
venerdì #	[@9U
venerdì # gennaio	RH@X
venerdì _ gennaio	RH@X
vengono	S=XH
venir	EAFc
venta	??Ac
ventana	EAEa
ventanilla	M7ZJ
ventanilla o	=JaE
vente	Q8<b
veranlassen	[CX3
veranlassen _ übrigen	DJf:
veranlassen alle	>Ji:
veranlassen alle übrigen	DJf:
verbale	3dLB
verbale _ #	E8_O
verbale _ stato	Ab@C
verbale archiviato	CdA<
verbale è	Ab@C
verbale è stato	Ab@C
verbeterde	=8j6
verbindungen	@EDb
verbleibende	<=q;
verbleibende _ #	ACl4
verbleibende nachzahlung	AEl3
verbleibt	XDW@
verblijfkosten	GFFa
verblijfskosten	d99L
verbrauch	05cX
verbrauchsstelle	=;>j
verbruik	a4X?
verde	9<UZ
verder	lB7A
vereffenen	>8bN
vereinbaren	GJaE
vereinbart	dCM<
vereinsbeitrag	^7CL
vereinskonto	HDFa
vereist	ABj@
verfahren	KXV:
verfahren _ eingestellt	AdA=
vergader	CC>e
vergeet	=>RV
vergeet niet	DJb@
vergiss	Ff;:
vergleich	U<<]
vergo _ de	cB?@
vergo _ uw	6@La
vergo _ verzekeraar	WBS;
vergo door	J7WO
vergo door uw	6@La
vergo door verzekeraar	WBS;
vergoed	7ChD
vergoedt	*1qG
vergoedt _ #	EEe:
vergoedt _ behandel	AEf<
vergoedt _ niet	=>SW
vergoedt de	IFaA
vergoedt deze	>Aj7
vergoedt deze behandel	AEf<
vergoedt dit	=>SW
vergoedt dit niet	=>SW
vergoedt ¤	EEe:
vergoedt ¤ #	EEe:
vergütung	Y[A@
verhindern	>AaB
verhindern sie	>AaB
verhog	H>[P
verhoogde	<aX3
verhoogde tegemoetkom	<aX3
verhuisd	HJGa
verhuiz	??ZR
verhuurder	TYW(
verhuurder _ deze	e>=I
verhuurder betaald	[HP>
verhuurder betaalt	a<P:
verhuurder betaalt deze	e>=I
verkeerde	Bm52
verkeersboete	B@fF
verklaard	FRa<
verlangen	E;d@
verleend	)pK/
verlengd	T?5[
verlopen	,>t2
verlängert	Y>2Z
vermeld	5<>m
vermeld _ uw	?F>e
vermeld bij	@E<d
vermeld bij uw	AI@b
vermeld van	=C@h
vermelden	;?:g
verminder	45gA
verminder energiebelast	88dD
verminderd	:^a-
verminderd _ nihil	@f<<
verminderd tot	@f<<
verminderd tot nihil	@f<<
vernichten	=gG0
vernichten sie	Ha@A
vernietigd	'}0+
verona	?IIc
verpflichtet	E@<f
verplicht	=EF_
verranno _ in	:I^N
verrechnen	D9XU
verrechnen _ mit	UHW?
verrechnen wir	G;aS
verrechnen wir mit	UHW?
verrechnet	s:Y"
verrechnet _ #	(7u0
verrechnet _ bleiben	6Dm;
verrechnet _ bleibt	b?E;
verrechnet _ ist	c?AJ
verrechnet _ verbleibt	XDW@
verrechnet _ zero	cH:J
verrechnet es	b4P-
verrechnet es bleibt	b?E;
verrechnet es ist	c?AJ
verrechnet es verbleibt	XDW@
verrechnet restbetrag	cH:J
verrechnet restbetrag zero	cH:J
verrechnet und	A_L=
verrechnet werden	DHg7
verrechnung	<Br.
verrechnung _ ihrem	FHaC
verrechnung der	CKa>
verrechnung mit	CGc>
verrechnung mit ihrem	FHaC
verreken	F@s+
verreken _ uw	HJc?
verrekend	e.s"
verrekend :	8=o0
verrekend _ de	c9W6
verrekend _ te	AHbB
verrekend _ uw	n?8?
verrekend _ ¤	<Aj8
verrekend met	~8C%
verrekend met de	q=/8
verrekend met uw	n?8?
verrekend nog	AHbB
verrekend nog te	AHbB
verrekend u	HLh5
verrekenen	E<i:
verrekenen met	CCc>
verrà	aTL2
verrà _ il	fJ<B
verrà _ in	aKAB
verrà addebitata	fI=@
verrà addebitato	VPP>
verrà prelevata	dI=@
vers	J76e
vers _ #	J66c
vers le	M96a
vers le #	M96a
versa	[?IL
versa il	NI[>
versamento _ conservare	D>d=
versamento con	>MSY
versamento da	^;Q7
versamento da conservare	D>d=
versamento non	Th:3
versandt	<ZQH
versare	3K]T
versare _ #	47w2
versare _ il	E3ZN
versare al	,<x/
versare entro	D3[N
versare entro il	E3ZN
versare l'intero	>GXP
versare ¤	47u7
versare ¤ #	47u7
versata	e7CA
versate	CaJ@
versati	5:fD
versato	S-aA
versato :	?ONa
versato : #	?ONa
versato dal	aJDF
versato il	:H<k
versato il #	:H=l
versato in	[DW@
versato ¤	I:a8
versato ¤ #	_HM;
verschickt	Bi<5
verschickt bitte	Cc@;
verschuldigd	FY^5
verse	^HL@
versehentlich	Ch<7
versehentlich doppelt	He><
versement _ le	?BXZ
versement _ votre	hF:8
versement de	^I=M
versement de votre	bM?@
versement n'est	B_@L
verser	Q6g9
verser _ somme	>G^O
verser au	^I?G
verser à	6H[W
versera	cI?@
versera _ somme	aIBA
versez	ELf;
versi	:BcU
versicherer	uC.5
versicherten	==g<
versicherten zu	?Bh8
versicherung	H8RZ
versicherung _ #	HNbC
versicherung _ die	cL@B
versicherung hat	]AY0
versicherungsschein	?>=g
versicherungssteuer	=E9j
versicherungsteuer	YD>R
versicherungsverein	@BFa
versino	AKcA
versino entro	BKaD
verso	17Rd
verso _ la	A;=d
verspäteter	?D<f
verstraete	BCGc
verstrekt	>aH:
verstuurd	3a]5
verstuurd _ kunt	Ha@B
verstuurd u	BaCI
versäumen	EJd?
versäumen sie	EJd?
versé	Z*d9
versé #	=DWL
versé :	9Ck8
versé _ #	H>YL
versé par	AJfA
versé à	LDc:
versée	]:X7
versée _ bailleur	aEBD
versée au	aEBD
versée au bailleur	aEBD
vertrag	7RLU
vertrag _ #	GH;e
vertrag _ einer	ONa@
vertrag aufgehoben	?bX1
vertrag mit	ONa@
vertrag mit einer	ONa@
vertragskonto	=AdH
vervaldag	_1HM
vervaldag #	V@_6
vervaldag _ #	1@aL
vervaldatum	F>Da
vervaldatum :	>LGd
vervaldatum : #	>LGd
vervaldatum _ #	>LGd
vervallen	"~W"
vervallen _ #	;6;n
vervallen _ hoeft	:dGN
vervallen de	??k5
vervallen u	:gBG
vervallen u hoeft	:dGN
vervalt	+aET
vervang	?9n/
vervang van	?9n/
vervangen	1h7E
vervangen _ factuur	Dh@6
vervangen door	4v9)
vervangen door factuur	Dh@6
vervangt	3'~#
vervangt #	F:i:
vervangt # #	JK_<
vervangt # die	H;cG
vervangt _ #	:6s*
vervangt _ die	H;cG
vervangt de	B8i;
vervangt factuur	:7p.
vervangt factuur #	:7p.
verven	d8X0
vervuilingseenheden	EDHa
verwacht	A_<L
verwarnung	>AaS
verwarnung _ verwarnungsgeld	BC@c
verwarnung mit	BC@c
verwarnung mit verwarnungsgeld	BC@c
verwarnungsgeld	2JR^
verwarnungsgeld _ #	DO6d
verwarnungsgeld ist	?Pg4
verwenden _ den	?FPX
verwenden sie	BE@b
verwendungszweck	;>>g
verwendungszweck :	;CAe
verwerkt	;Mo'
very	W@9X
verzeker _ de	8Hk;
verzeker is	B^>O
verzekeraar	YNP9
verzekeraar _ de	SCZ7
verzekeraar heeft	KCa;
verzekeraar heeft de	8Ih?
verzekeraar van	eG<@
verzekeraar van de	aHCA
verzekeraar vergoedt	;Ap-
verzekerd	a2a2
verzekerde	7h=:
verzekerde :	EDAb
verzekeringen	>ACb
verzend	EY=X
verzendkosten	20fQ
verzicht	?k85
verzicht auf	?k85
verzichten	6mI(
verzichten auf	@j75
verzichten wir	;fH8
verzichtet	>n33
verzilverd	X@P>
verzilverd _ te	X@P>
verzilverd nog	X@P>
verzilverd nog te	X@P>
verzoek	;Fk7
verzoek _ kwijtscheld	DP]@
verzoek om	DP]@
verzoek om kwijtscheld	DP]@
verzoeken	@E^L
verzoeken u	@E^L
verzonden	2m5C
verzonnen	=h:8
verzug	@F9i
verzugszinsen	<B3n
vessel	DAFc
veterinario	H?WV
veterinary	:;@j
vets	@?@d
veuillez	;KI_
veuillez _ pas	JZ<Y
veuillez ne	JZ<Y
veuillez ne pas	JZ<Y
vez	AGaF
vez el	K?a9
vhi	_BZ3
vi	cQ3D
vi #	i<@8
via	g6LH
via _ #	->=s
via _ ?	DMc>
via _ en	GJb<
via _ link	@JZT
via _ op	fGB>
via _ reken	bDB?
via _ salari	T@[8
via bancontact	fL5C
via de	g?=G
via de bank	aKBF
via de link	@JZT
via dei	3V=a
via domiciliër	oG=7
via domiciliër op	fGB>
via een	<>n1
via incasso	TKZ9
via mijn	=DVP
via payroll	gF@5
via uw	h:R.
via uw salari	T@[8
viaje	a2U?
viaje _ #	a9a1
viaje de	[8a2
viaje de #	a9a1
vic	@AGe
vicenza	I<Pa
victim	BCCc
vidange	A9>l
vie	>BVW
viel	C@h>
vielen	R=OO
vielen _ !	@FSY
vielen _ für	BHFa
vielen dank	R=OO
vielen dank !	@FSY
vielen dank für	BHFa
viene	^6Y;
viene _ dal	_HM:
viene _ dalla	_I@G
viene addebitato	RHZ?
viene prelevata	YJS=
viene prelevata dal	YJS=
viene trattenuta	bG>F
viene trattenuta dalla	_I@G
vient	<?_W
vier	>9UR
vier weken	<I=e
vier wochen	JJ:d
vierde	=d>=
viern	BE@d
viern # de	;JFf
viern _ de	;JFf
vierzehn	IEi8
vierzehn tagen	IEi8
vieux	9?Bh
view	HGEa
vigente	a55f
vigueur	>DZW
vijf	Z>ES
vijf dagen	YJY5
vijf dagen na	^LF@
vijf jaar	DD?c
villa	ABDa
villarreal	@ABe
ville	@?:i
ville de	EDFa
vindt	a;a@
vindt plaat	_<d1
vino	D?ZQ
violazione	A:[Q
violín	a>>Q
virement	M:NV
virement _ #	dC4B
virement _ la	@LNY
virement _ le	]H9S
virement interac	DJh8
virement permanent	_?c/
virement à	9ISa
virtuale	?EZM
visa	g3O>
visa #	s8O&
visa # on	VG[;
visa :	=KaS
visa _ #	m:S"
visa _ en	JE_:
visa _ in	PJa:
visa _ on	VG[;
visa card	aMJA
visa ending	]Fa-
visa ending #	bGS5
visa ending in	PJa:
visa mastercard	9BRW
visa terminada	JE_:
visa terminada en	JE_:
visa xxxx	T>W;
visa xxxx #	T>W;
visit	NF/h
visit #	R=LX
visit # jan	I@H^
visit _ jan	I@H^
visit _ ¤	FJ@b
visita	)UQS
visita _ disdetta	N<e@
visita a	FH=c
visita cardiologica	?=6j
visita non	JT^6
visita non disdetta	N<e@
visite	8P@_
visitor	HCCa
vista	-;Za
vitale	EFc?
vitale _ présentée	EFb?
vitale non	EFb?
vitale non présentée	EFb?
vitesse	@HHf
vitesse _ #	@LJb
vito	EBGa
vivienda	TE<_
voaz	CEBb
vocal	=CbK
voce	5;e[
voert	iB;8
voert _ betal	iB;8
voert de	fD=9
voert de betal	fD=9
voertuig	.FiC
voici	26iH
voici la	8:m3
void	#~i"
void #	/t1.
void # #	5m75
void _ #	4Yk0
void _ paid	A;n3
void _ to	B^R<
void by	:k>6
void check	FGa@
voir	=ZGM
vol	FJf>
voldaan	}/U"
voldaan _ de	fD:;
voldaan _ u	m=2;
voldaan per	c<C?
voldaan uit	dE=<
voldaan uit de	dE=<
voldoen	E8[P
voldoen _ #	-<i@
voldoen binnen #	FKc>
voldoen vóór	FCb@
voldoen vóór #	GCd>
voldoen ¤ #	/BYP
volgen	H4aM
volgende	C;UZ
volgt	KaR8
volgt een	II?a
voll	b8d*
voll berechnet	?=j6
volle	@WUG
volledig	DmT+
volledig gecrediteerd	;l0;
volledig vergo	eC>@
volledige	Vh64
volledige _ van	AiB7
volledige bedrag	?WOQ
volledige kwijtscheld	Ag8<
vollen	S[E?
vollen betrag	[SJ@
voller	a]<=
voller _ gutgeschrieben	6dBE
voller höhe	aYA=
voller höhe gutgeschrieben	6dBE
vollkasko	3ENa
vollständig	lh,%
vollständig _ sie	_Y:6
vollständig gutgeschrieben	3s05
vollständiger	FIb?
volta	3?QZ
volta ci	@LI[
volte	7aKH
volume	A_>D
voluntario _ pago	GNDa
voluntario de	DK?d
voluntario de pago	GNDa
volveremo	Y:FU
volveremo _ girar	VCT=
volveremo _ pasar	PC<a
volveremo a	Y:FU
volveremo a girar	VCT=
volveremo a pasar	PC<a
vom #	"Z^R
vom # aufgehoben	Fb=?
vom # bis	@1S[
vom # haben	:=QZ
vom # januar	HbG9
vom # juni	@i7:
vom # mai	?Ua6
vom # restbetrag	F=bC
vom # wird	AVW;
vom _ #	R=3d
vom _ ab	QF_6
vom _ abgezogen	h=.<
vom _ aufgehoben	Fb=?
vom _ bis	@1S[
vom _ de	cKGB
vom _ haben	:=QZ
vom _ ist	MfP5
vom _ januar	HbG9
vom _ juni	@i7:
vom _ mai	cPC*
vom _ nicht	=Bd<
vom _ restbetrag	F=bC
vom _ wird	AVW;
vom _ zu	?Af;
vom gehalt	a<V9
vom konto	tC6-
vom konto de	cKGB
vom lohn	e1CH
vom none	CA:g
vom none #	CA:g
vom versicherten	?Bh8
vom versicherten zu	?Bh8
von #	JZ<[
von # bis	KHFb
von # eur	WX6M
von # euro	T==Y
von # tagen	HIAb
von # ¤	@aLK
von _ #	la>.
von _ bank	=>aR
von _ bis	JGFc
von _ eur	WX6M
von _ euro	T==Y
von _ karte	DMa<
von _ kaution	fC7B
von _ krankenkasse	8AL]
von _ liegt	9HXV
von _ monaten	DHAb
von _ pension	WD_>
von _ rente	gA?9
von _ tagen	HIAb
von _ versicherung	@Kc?
von _ zahlung	FDj3
von _ zu	cEK;
von _ zuzahlung	@^P<
von _ ¤	@aLK
von chf	eCD<
von chf #	eCD<
von den	=>UW
von der	XOY8
von der bank	@DJ]
von der kaution	aF>C
von der krankenkasse	8AL]
von der pension	WD_>
von der rente	cDA<
von der zahlung	FDj3
von der zuzahlung	@^P<
von eur	<eN<
von eur #	<eN<
von ihnen liegt	9HXV
von ihnen zu	dFO7
von ihrem	L<aJ
von ihrer	Y;^,
von ihrer bank	FBi7
von meinem	BJd?
von meinem konto	BJd?
von uns	?UD^
von zwei	LL;f
von zwei wochen	NM>c
voor #	A58n
voor _ #	PL>]
voor _ administratie	:eP/
voor _ belastingaangifte	:j5;
voor _ bestell	BB?c
voor _ buren	E[?O
voor _ douane	DaB=
voor _ eerst	gG=9
voor _ eigen	F_L9
voor _ hele	;bM8
voor _ helft	BHd?
voor _ incasso	>If<
voor _ laatste	E_K>
voor _ met	=F_R
voor _ nieuwe	a=:R
voor _ reken	N-j7
voor _ van	R?a7
voor _ volledige	Ed?A
voor _ werkgever	Z<U;
voor _ ¤	f=9B
voor de	>LaF
voor de buren	E[?O
voor de douane	DaB=
voor de helft	BHd?
voor deze	k6;4
voor dit	Ul7*
voor een	WD?U
voor eigen	1aa6
voor eigen administratie	Id;D
voor eigen reken	3Cn9
voor elke	BKaC
voor het	KnC8
voor het eerst	gG=9
voor het hele	;bM8
voor het volledige	Ed?A
voor reken	X5]/
voor reken van	R?a7
voor reken werkgever	Z<U;
voor te	aCR4
voor u	V4UH
voor uw	2iR<
voor uw administratie	;]W1
voor uw belastingaangifte	:j5;
voor uw eigen	F_L9
voor uw reken	/6nI
vooraankondig	pB04
voorbeeld	4w6)
voorbeeldfactuur	5u4+
voorbeeldnota	3{6%
voorgelegd	GE;c
voorheff	VIa6
voorrijkosten	0^;T
voorschot	12lC
voorschotten	3<kK
voortaan	9AgK
voortaan _ via	@MaE
voortaan gemakkelijk	@MaE
voortaan gemakkelijk via	@MaE
voortijdig	H;p1
voorwaarden	><>e
vor _ wird	HEg5
vor ablauf	IMd=
vor der	DAa?
vor gast	bAN2
vor ort	K=4f
vor zahlschein	c?>D
vorau	hD8>
vorauszahlung	;=P^
vorauszahlungen	*/_S
vorauszahlungen #	EI@a
vorbei	@Ii8
vorder	8cAK
vorder ingetrokken	@e;;
vorgang	>a5W
vorgelegt	@7i;
vorgelegten	bF?G
vorher	A>L^
vorig	=?=h
vorig jaar	=?=h
vorige	E)sB
vorige _ u	@2o6
vorige _ ¤	<Ff=
vorige factuur	HCbA
vorige nota	<Ff=
vorige nota ¤	<Ff=
vorjahr	[7BZ
vorlage	>dD<
vorlesungsbeginn	=DaI
vorliegende	JbB;
vorliegt	@HVM
vorschreibung	EY7P
vorschus	<9aQ
vorstand	<WCT
vorstand hat	Bc>?
vos	5ThA
vos _ de	aCH>
vos _ seront	IG>b
vos _ sont	@GOZ
vos acompt	D;WO
vos archiv	Ce??
vos donné	>E:f
vos droit	dBG=
vos frai	[A]6
vos frai de	aCDB
vos mensualité	UNY>
vos soin	4F[S
vos taxe	>Kg?
vos trajet	VGX2
votre	c=OI
votre _ #	;AWT
votre _ :	L=?d
votre _ ;	@ME]
votre _ annuelle	9HaP
votre _ au	D_U<
votre _ avant	bGV8
votre _ bancaire	[FR9
votre _ chèque	hFS0
votre _ datant	CU]5
votre _ de	Q<NU
votre _ directement	bM@A
votre _ du	I<c>
votre _ en	EX[<
votre _ enregistrée	aI=H
votre _ est	aPI<
votre _ hypothécaire	dFK-
votre _ maladie	aE@I
votre _ merci	aHE;
votre _ montant	H@dD
votre _ n'est	@FeH
votre _ ne	07~%
votre _ nous	fMC5
votre _ par	XK<X
votre _ permanent	a>X4
votre _ postal	YFW7
votre _ pour	IEdF
votre _ prend	9El=
votre _ qui	eLD;
votre _ règle	fJ<>
votre _ s'est	F?l4
votre _ sans	^I[/
votre _ sera	X?KQ
votre _ sur	@^9]
votre _ votre	GLf>
votre _ vous	>>Q]
votre _ zero	hK;6
votre _ à	JEh5
votre _ étant	YZ:7
votre abonnement	6AaS
votre aide	?bL5
votre apl	RFX>
votre apl est	RFX>
votre assurance	??aY
votre assurance nous	UIW=
votre assureur	qG9.
votre avoir	l8>8
votre banque	HAd?
votre banque le	9GDe
votre banque nous	_AO3
votre caisse maladie	aE@I
votre carte	T=UF
votre carte bancaire	VGT;
votre carte enregistrée	aI=H
votre carte n'est	IIe=
votre charge	C<_M
votre charge #	5No5
votre charge zero	hK;6
votre chèque	N=YG
votre chèque de	VHZ7
votre commande	Ff>@
votre compte	lAJ6
votre compte :	gF5U
votre compte bancaire	aKIG
votre compte est	K2b2
votre compte le	lI8B
votre compte par	eL?D
votre compte postal	YFW7
votre compte étant	YZ:7
votre compteur	>BT[
votre conseiller	BE:e
votre consommation	:I?g
votre contestation	;_Z1
votre contestation est	@^U7
votre contrat	0JTa
votre contrat de	:JPb
votre contrat sera	E?YP
votre cotisation	8AdQ
votre créancier	a?EG
votre créancier hypothécaire	dFK-
votre crédit	b@S4
votre crédit de	cDD;
votre demande	97p;
votre demande de	E?d?
votre demande montant	H@dD
votre dette	Ta8:
votre domiciliation	dJI8
votre domiciliation est	bN?N
votre dossier	<>bL
votre démission	CU]5
votre démission datant	CU]5
votre dépôt	a=R<
votre dépôt de	a=R<
votre employeur	p8D)
votre employeur ne	ADb@
votre employeur vous	<LbJ
votre entreprise	VD]:
votre facture	c9@K
votre facture de	QL@a
votre fils	cC;E
votre impôt	ZB@S
votre ligne	:G;g
votre mandat	f@>4
votre mensualisation	?Lm1
votre mutualité	@Kk3
votre mutuelle	GBAb
votre numéro	<@@e
votre paiement	C3?f
votre paiement a	a;?a
votre part	R:EU
votre part votre	GLf>
votre pension	a<U0
votre prochain	UIa8
votre prélèvement	[GU3
votre prélèvement du	GNaF
votre règlement	E1iB
votre réclamation	IFc;
votre référence	<M[O
votre régularisation	UH>V
votre résiliation	DJf:
votre salaire	_G?N
votre troisième	UHZ@
votre troisième chèque	UHZ@
votre virement	a@R6
votre virement permanent	b@O8
votre véhicule	?JDb
voucher	c.Y:
voucher _ #	cBR9
voucher _ the	[Ea9
voucher sport	P@b3
vous	?X[I
vous :	HBAa
vous _ #	WD]@
vous _ adressée	YX?G
vous _ annulé	OMd:
vous _ aucune	PC?Y
vous _ choisi	UFR<
vous _ d'un	<[EY
vous _ du	?AEc
vous _ décommandé	K?j7
vous _ déjà	@?]Q
vous _ désormai	@FdB
vous _ en	JHCe
vous _ ensuite	?GVR
vous _ et	EBb@
vous _ jusqu'au	CKAe
vous _ la	;UGV
vous _ le	B9Pa
vous _ les	>@hA
vous _ me	<eY5
vous _ mensualisé	lC<;
vous _ par	a?K:
vous _ pas	7M]K
vous _ payer	=MdH
vous _ plus	AcD>
vous _ pour	eFB:
vous _ prélevé	dL<K
vous _ remboursé	JCc>
vous _ remise	DTa?
vous _ rien	_a?7
vous _ réclamé	>a?O
vous _ réglé	L?dC
vous _ résilier	NKh7
vous _ sur	7H^V
vous _ un	9D?e
vous _ une	W?MR
vous _ vie	@FdB
vous _ été	=p8/
vous annulé	MBe?
vous appartient	IIaA
vous appartient de	IIaA
vous autorisez	CKd>
vous avez choisi	UFR<
vous avez réglé	L?dC
vous avez une	bGK9
vous bénéficiez	=U_?
vous bénéficiez d'un	AaFI
vous compte	=fC8
vous compte rien	=fC8
vous devez	=AdI
vous devez payer	KNaA
vous dispense	D]O7
vous dispense pas	IEh:
vous disposez	@DVU
vous est	O^F=
vous et	8?l;
vous gardez	aMi3
vous incombe	;=i:
vous la	?CaJ
vous la vie	@FdB
vous même	;Di;
vous n'avez	^V8O
vous n'avez aucune	PC?Y
vous n'avez pas	<UGX
vous n'avez rien	cJB?
vous n'êtes	<Lk1
vous n'êtes pas	<?p1
vous ne	Bg/R
vous non	K?m3
vous non décommandé	K?j7
vous nous	YI>X
vous occupez	aCCC
vous occupez de	aCCC
vous ont	CfA8
vous ont été	CfA8
vous parviendra	A[?Y
vous payez par	gI=:
vous pouvez	5YSN
vous pouvez la	I_<Q
vous pouvez payer	>NaV
vous pouvez résilier	NKh7
vous pouvez à	GHe<
vous prion	;WKR
vous prion de	;WKR
vous rembourse	@EOX
vous remboursera	6Ir7
vous remboursera ensuite	DMd;
vous remboursera sur	:LhI
vous rembourseron	@Df@
vous reste	HJh:
vous reste #	KJd>
vous réglez	=HWP
vous réglez la	>JVR
vous rétracter	IJd<
vous sera	6IeD
vous sera remise	HDaA
vous sont	AaT>
vous trouverez	@FMZ
vous êtes	bAa%
vous êtes mensualisé	lC<;
vous êtes prélevé	dL<K
vraag	:BkB
vraag _ aan	EJd:
vraag de	AHm0
vraagt	6?V[
vragen	6?Ck
vragen _ de	KL@a
vragen over	HG>b
vriendelijke	8@=h
vriendelijke groet	CEEa
vrijdag	K90h
vrijdag #	A?>e
vrije	CACa
vrijgesteld	2jJ9
vrijgesteld _ contributie	EaC<
vrijgesteld van	3lK5
vrijgesteld van contributie	EaC<
vrijstell	=>l9
vroom	?<8o
vs	Pk<3
vto	S8f6
vto #	]:g/
vto # #	]:g/
vto _ #	]:g/
vu	A]:[
vuelve	]8a:
vuelve a	Z8b<
vul	BKf9
vve	;LVY
vve #	O7i7
vve # a	O7i7
vve _ a	O7i7
vve de	D^>L
vvg	DHAa
vystavení	CEFb
válido	W^B7
válido _ el	_O9E
válido como	FSX?
válido para	eM4A
válido para el	_O9E
véhicule	8;bP
vía	j=7=
vía nómina	gB=4
vóór	5TJa
vóór #	4ULa
vóór # #	?H@g
vóór # januari	;@Ma
vóór # maart	ADFa
vóór # oktober	KLc;
vóór _ #	MG@^
vóór _ datum	@GaB
vóór _ eerste	KNc=
vóór _ januari	;@Ma
vóór _ maart	ADFa
vóór _ oktober	KLc;
vóór de eerste	KNc=
vóór die	?FaG
vóór die datum	@GaB
w	-R6d
w #	A?Ec
w _ ¤	@eB<
w v	GeB:
w v ¤	GeB:
waarborg	G;?c
waarborg _ u	aH<U
waarborgsom	l6G,
waarborgsom _ u	@K_H
waarde	;n,<
waarde op	EBGa
waardepeildatum	>A@f
waarvoor	CXa=
waarvoor dank	GH_<
wait	;>9k
wait for	DEBa
waiv	%~X"
waiv _ a	BXT<
waiv _ fee	9fS2
waiv _ subscription	>e=<
waiv as	BXT<
waiv as a	BXT<
waiv the	EZS@
waiv your	>e=<
waiv your subscription	>e=<
waive	=1s+
waive _ subscription	D9g;
waiver	@?_H
waiver _ #	BD>e
walk	DAEb
want	<F7o
war	3UD_
war _ möglich	EGe;
war nicht	EGh7
war nicht möglich	EGe;
waren	;=XP
warm	GECb
warme	b8S;
warme maaltijden	h=V/
warn	A9+n
warn :	GH3l
warrant	C=2m
warranty	HfU*
warten	JIb=
wartung	R;2b
was	7TWS
was _ #	O>KX
was _ and	HhB4
was _ back	]IN?
was _ before	DhA7
was _ by	>KWR
was _ for	3Ik<
was _ in	B_<T
was _ nsf	HIj3
was _ on	8>Xa
was a	@<?f
was approv	Ha<F
was declin	0Bu2
was declin for	<Ke>
was due	II>f
was due #	LKAb
was ist	ELj5
was not	>8m<
was paid	;I;l
was refus	6Ki=
was return	@Hg>
was return nsf	HIj3
was sent	Ie;?
was wrong	M@[N
wash	<CHg
wasser	7:Ra
wassergebühr	?VCN
wassergeld	<;Ei
waste	:9>j
wastewater	>AAf
wat	=BIa
wat _ u	MK?_
wat is	IIaC
water	<2Kq
water #	?KIe
water _ is	9LcL
water arrear	GI?c
water bill	=HQY
water sewerage	9LeF
waterschap	>=;h
waterschapsbelast	D=ZZ
watersysteem	@=Dg
watersysteemheff	BC=e
wattle	BDCc
way _ pay	CLh:
way to	BLh<
way to pay	CLh:
ways	=DN[
ways _ pay	>FPY
ways to	>FPY
ways to pay	>FPY
wc	YGQ=
wc #	YGQ=
wc # #	YGQ=
wc _ #	YGQ=
we _ #	b=JA
we _ accept	@_FI
we _ af	SD^;
we _ apply	aL@D
we _ ask	GG@a
we _ be	<hO4
we _ bill	^@^/
we _ cancel	GI>d
we _ cancell	DaT:
we _ collect	PI]@
we _ credit	EaED
we _ de	Q@g+
we _ debit	bLJ>
we _ decid	CT]=
we _ dit	FF@a
we _ have	EE;h
we _ het	U=[@
we _ in	T<X@
we _ it	?FSa
we _ januari	ZHM:
we _ longer	E?m6
we _ look	JDd<
we _ maand	TK>Z
we _ no	=U]<
we _ not	=;[S
we _ op	bC6R
we _ opnieuw	TG[;
we _ pass	HLf:
we _ paying	aGN=
we _ present	dMH=
we _ quitte	aW9/
we _ refund	dCI=
we _ send	CDAb
we _ the	?L3o
we _ this	6e=I
we _ to	8@ZZ
we _ unable	>Le;
we _ waiv	@h8:
we _ your	>OSV
we _ ¤	iCE:
we accept	<G;f
we agre	;HGg
we are	I:<g
we are paying	aGN=
we ask	BH:j
we ask for	HJCc
we bill	KcN3
we bill you	Ag?<
we bill your	=DdD
we can't	?BFa
we cannot	:5n2
we charg	YMd1
we collect	uG@,
we could	KLaA
we could not	KMa?
we couldn't	7CVV
we couldn't charge	;HTR
we de	<ZY@
we did	ZE@U
we do	CGbD
we do not	DGc@
we don't	;?K^
we eerst	@G_D
we geschrapt	@<d<
we geschrapt de	@<d<
we had	CFAb
we have	Yg?<
we have bill	aD?D
we have cancell	DaT:
we have credit	EaED
we have decid	CT]=
we have on	^HU9
we have to	DFDd
we have waiv	@h8:
we have your	bU<>
we hebben	?YGX
we het	fC<I
we hold	UAk+
we hold for	^LV<
we may	JJ<f
we mee	bGB?
we mee in	bGB?
we need	=E<k
we niet	5;Dc
we no	E?m6
we no longer	E?m6
we op	fFH4
we op #	jF;9
we paid	AI<c
we proberen	AKbI
we proberen het	AKbI
we ran	[LU8
we receiv	4E:m
we receiv your	4K>k
we schrijven	f=1H
we schrijven de	hE@;
we schrijven dit	GFAa
we schrijven het	dG=B
we shall	jD9<
we shall apply	aL@D
we staan	aW9/
we staan quitte	aW9/
we still	JH@c
we take	@LGa
we tried	1FbM
we tried to	2F^R
we u	<e=A
we used	[KP:
we used ¤	[KP:
we vanaf	AMbC
we were	>Ke=
we were unable	>Le;
we will accept	HM?f
we will collect	VLa1
we'd	BG>i
we'll	r3;C
we'll _ the	_;<M
we'll _ this	fK@>
we'll _ you	CFj:
we'll _ your	ZJ7Q
we'll _ ¤	tK@.
we'll ask	aMD@
we'll bill	aNCB
we'll charge	sK51
we'll charge the	cL8H
we'll collect	dMR7
we'll collect this	_NI@
we'll debit	lH<2
we'll give	FKb?
we'll give you	FLd<
we'll have	?KEa
we'll take	v?<0
we'll take the	fIK7
we'll take this	aMBJ
we'll take ¤	nKB1
we're	B74m
we've	@J?c
we've _ your	?F>f
we've written	JaD?
we've written off	JbE=
wear	C?Dc
weather	<>Bj
web	I<g<
website	7@If
webspace	:>>i
wechsel	>Ik7
wechseln	?>]J
wed	A@Ah
wed #	FKCa
wedd	:;Ai
wederpartij	W=U3
week by	aKAB
week ¤	@LJa
week ¤ #	@LJa
weer	U-g>
weer _ uw	bG@A
weer automatisch	=L^M
weer open	E4j:
weer van	hF:>
weer van uw	bG@A
weg	7qF2
weg _ #	S@@_
weg _ bank	DHc@
weg en	D>aD
weg zur	DHc@
weg zur bank	DHc@
wegen	&lN9
wegen dubbele	Fn8/
wegen voortijdig	H;p1
wegen widerspruch	E<e<
wegenbelast	@hO4
weggooien	AdL.
wegwerfen	AjB2
weil	X;Ba
weiter	b?MG
weiter zu	YI^5
weitere	:8Ka
weitere ankündigung	JJ@_
weiterhin	8/m;
weiterhin offen	D>cC
weken	:C7n
weken na	LJ?a
wel	B*bM
welcome	9;7j
welfare	i9?>
welfare aziendale	WAa<
welkomstkort	AHaB
well	:=Bg
wenig	CFAc
weniger	2Bs0
weniger _ #	IEa?
weniger als	IEa?
weniger als #	IEa?
wenn	0:^V
wenn das	HM;f
wenn die	>Gl6
wenn sie	@>Ia
went	c]7;
went _ so	aY?7
went out	=]DQ
went through	iG<9
wer	4?RY
wer den	:Hm5
werd	<EL^
werd _ door	HNc<
werd geweigerd	GNd<
werd geweigerd door	HNc<
werden	F-jF
werden _ #	cL9E
werden _ den	aMCH
werden _ gewohnt	^O@K
werden bitte	HCd8
werden die	>LO^
werden nach	HDc@
werden nicht	9LNa
werden nur	BBa?
werden von	RGa4
werden wie	^O@K
werden wie gewohnt	^O@K
werden wir	^H@R
werden zu	aMCH
werden zu den	aMCH
were	F:UZ
were _ on	?KIa
were _ to	>Kd>
were unable	>Le;
were unable to	>Le;
werfen	Eh9=
werfen _ diese	Eb?B
werfen sie	Eh9=
werfen sie diese	Eb?B
werk	<F[R
werkdag	_E:W
werkdagen	@?Ee
werkgever	~)I"
werkgever _ de	PKX>
werkgever _ deze	dG<E
werkgever betaalt	f6M+
werkgever betaalt de	ONW@
werkgever betaalt deze	bH?E
werkgever houdt	aN?K
werkgever is	:HeA
werkgever vergoedt	:IfB
werkstatt	A>Oa
wert	-t;/
wert der	9jD(
west	CBEa
western	?BBe
wet	4><l
wettelijk	<=<h
wettelijke	@@5o
wettelijke rente	AEAd
wexcombe	<A?i
wh	@<?g
what _ do	@D_D
what _ have	DHaE
what _ owe	aCAQ
what to	@D_D
what to do	@D_D
what you	JCAb
what you have	DHaE
what's	FF>b
whatever	CE@d
whatsapp	;<8i
when	K:K_
when _ claim	aLDB
when _ collect	]Ka9
when the	ZA:W
when your	BJd@
where	98T]
where _ appli	HHa@
where a	IHa?
which	V4TQ
which _ to	JOBa
which _ ¤	=L[N
which leav	<LVS
which leav ¤	>M^I
which pays	bF>C
which we	CMCa
which you	CDbD
whichever	@O]M
while	?A^N
whitcomb	EADc
whitcombe	EBIa
whitlock	CBCa
who _ by	ILc>
who pay	GLf:
who pay by	ILc>
who will	SM]:
whole _ this	YXF@
whole of	VUS<
whole of this	YXF@
whose	;FZO
whose _ are	@K_E
whose fees	HNc<
widerruf	CnG.
widerruf _ nach	KCg6
widerruf ist	I_J6
widerrufen	>Hj7
widerrufen _ #	=;k<
widerrufen _ überweisen	MFcD
widerrufen am	=;k<
widerrufen am #	=;k<
widerrufen bitte	GAaE
widerrufen bitte überweisen	MFcD
widersprochen	:Ih8
widerspruch	6,bS
widerspruch _ die	B>k2
widerspruch _ keine	E?MY
widerspruch gegen	DCn*
widerspruch hat	E?MY
widerspruch hat keine	E?MY
wie	g.?P
wie _ ab	HJa8
wie _ heeft	>:cF
wie _ jahr	aK?I
wie _ per	eGG8
wie _ von	lL<8
wie am	IHa@
wie besprochen	eB8G
wie gewohnt	eGS,
wie gewohnt ab	CKb:
wie gewohnt von	jM>9
wie immer	kG7D
wie jede	aK?I
wie jede jahr	aK?I
wieder	;-aS
wieder offen	A@eD
wien	:ELj
wiesner	@<Fg
wij _ #	LK;c
wij _ af	Sf05
wij _ bedrag	9LaW
wij _ de	U6aB
wij _ deze	AY]8
wij _ dit	Y;9W
wij _ het	Z?LK
wij _ tien	dG;C
wij _ u	7=Q]
wij _ uw	h>G5
wij _ zelf	j=>7
wij _ ¤	cFK9
wij af	EKc@
wij de	DAaI
wij declareren	fBB7
wij declareren deze	]IP?
wij een	C?YP
wij hebben uw	aGL1
wij het	>@ZU
wij het bedrag	:LaV
wij in	Wd:3
wij in tien	dG;C
wij incasseren	h;R/
wij incasseren deze	;Ch>
wij incasseren het	aEGA
wij innen	n=75
wij konden	>He>
wij konden ¤	AMaH
wij kunnen	>B]Q
wij ontvangen	DKFa
wij op	EDgH
wij op de	SFh0
wij schrijven	nE>2
wij schrijven dit	hKE5
wij u	?DJa
wij verzoeken	@E^L
wij verzoeken u	@E^L
wij zien	2a_+
wij zien af	9g=;
wij ¤	NL@^
wij ¤ #	NL@^
wil	EL>d
will	aBDN
will _ at	CNHb
will _ automatically	bOAL
will _ be	<AOa
will _ charg	pKP+
will _ collect	cIY0
will _ credit	?Lc>
will _ debit	pH78
will _ deduct	aMCA
will _ draft	hIE<
will _ in	@RCY
will _ it	gE7M
will _ off	2JBq
will _ on	WK[@
will _ out	cLH=
will _ paid	^J@P
will _ sent	;>=i
will _ the	UG>U
will _ this	eKD;
will _ us	bLA@
will _ withdrawn	eL@;
will _ your	dFW9
will _ ¤	lJ7=
will accept	HM?f
will be automatically	bOAL
will be charg	pKP+
will be collect	cIY0
will be credit	?Lc>
will be debit	pH78
will be deduct	aMCA
will be draft	hIE<
will be paid	^J@P
will be sent	;>=i
will be withdrawn	eL@;
will begin	HMd>
will charge	dNA>
will charge ¤	dNA>
will collect	YK^2
will collect on	>N^N
will collect this	SMZ?
will collect ¤	hLC8
will deduct	aOBB
will follow	Eh4G
will have	?GJb
will leave	jI@:
will leave your	jI@:
will not	/B]W
will pay	rI*M
will pay us	bLA@
will refund	IMg7
willen	FNa@
wind	GFEa
window	5>=m
windscreen	bGC?
winter	52<r
wir #	96YU
wir # ¤	A<XP
wir _ #	R4<a
wir _ ;	IHo0
wir _ alle	LJd;
wir _ am	t>2.
wir _ auf	<T4V
wir _ betrag	NFa4
wir _ dem	X]A4
wir _ den	eQAH
wir _ der	C=]J
wir _ die	OQW7
wir _ direkt	aLBB
wir _ ein	KB>[
wir _ eine	aI=J
wir _ erlassen	AaN;
wir _ es	DAIa
wir _ für	<<_H
wir _ gewohnt	aL?I
wir _ ihn	ZE;I
wir _ ihnen	@AP^
wir _ ihrer	kC5=
wir _ leider	DAi3
wir _ mit	eF;M
wir _ nicht	/+kB
wir _ nächsten	QI[=
wir _ rechnung	ZEW;
wir _ sie	AA:i
wir _ um	DK:h
wir _ und	FX<Z
wir _ verpflichtet	FA>c
wir _ wie	>Kg9
wir _ zurück	Ec<A
wir _ ¤	^<OH
wir ab ;	MPa>
wir am	_@GF
wir auf	<NaH
wir ausgebucht	;dB>
wir belasten	iD=4
wir bereit	;?]V
wir bitten	9GNa
wir bitten sie	IL@a
wir bitten um	HL?d
wir buchen	e?P=
wir buchen #	KK=Z
wir buchen den	iI<:
wir buchen nicht	;EXN
wir danken	;;aL
wir danken für	<<_H
wir den beitrag	TG]?
wir den betrag	NFa4
wir die nächsten	QI[=
wir dir	D=WR
wir direkt	bI?@
wir ersuchen	AKAa
wir fordern	HDCc
wir fordern sie	HDCc
wir gestrichen	C;M[
wir haben die	aP<>
wir hiermit	Ec<A
wir hiermit zurück	Ec<A
wir ihnen	7aQC
wir ihnen alle	LJd;
wir ihnen erlassen	AaN;
wir ihrem	j<A7
wir in	YH[9
wir konnten	GGc<
wir leider	L8aQ
wir mit	b[91
wir mit dem	X]A4
wir nicht	7]EP
wir nur	ACh:
wir rechnen	bJE?
wir setzen	?ACe
wir sind	Y@>Z
wir uns	YC<W
wir uns am	_LG?
wir von	N9aF
wir von der	;=aL
wir wie	lJ87
wir wie gewohnt	aL?I
wir ziehen	L8j5
wir ziehen den	aDV>
wir zurück	9k7<
wird	hMCA
wird _ #	k=9E
wird _ am	iJ><
wird _ beitrag	JMBa
wird _ betrag	CLf=
wird _ bitte	[ES@
wird _ dem	aC6N
wird _ der	L=PS
wird _ eine	Ga?E
wird _ einziehungsauftrag	aGE@
wird _ erhoben	8c:P
wird _ gewohnt	fJ=A
wird _ ihrem	hB;>
wird _ ihrer	gA;F
wird _ konto	cJ?F
wird _ mehr	DRb@
wird _ mit	HBg5
wird _ nicht	D6m9
wird _ pflicht	C?L[
wird _ rechnung	VV:[
wird _ sobald	;;l2
wird _ und	K9bG
wird _ vertrag	B<bB
wird _ von	b=<P
wird abgebucht	w<2.
wird am	mC>7
wird am #	mC?8
wird auf	9]1a
wird aufgehoben	9rI%
wird aufgehoben eine	Ga?E
wird automatisch	aK>>
wird der	89eN
wird der beitrag	JMBa
wird der betrag	CLf=
wird der vertrag	B<bB
wird die	42Fg
wird die pflicht	C?L[
wird diese	cL?I
wird diese rechnung	cL?I
wird erst	C<p*
wird ihnen	:gH8
wird ihrem	gI?C
wird in	a^E1
wird mit	l<B>
wird mit dem	hD8?
wird mittel	cG@@
wird mittel einziehungsauftrag	aGE@
wird nicht	(Tf@
wird nicht erhoben	=h;:
wird nicht mehr	DRb@
wird verzichtet	@g=9
wird vom	cE<@
wird von	h=3W
wird von der	[B9a
wird von ihrem	bD@A
wird wie	iI<?
wird wie gewohnt	fJ=A
wird zum	cI@A
wirksam	=]SA
wirkung	=<aI
wit	=@P]
with	P<Ia
with _ and	:EfD
with _ bank	CMh8
with _ by	RI@]
with _ direct	bJ<M
with _ interest	LKe:
with _ may	JNf;
with _ next	=Im8
with _ on	2BQe
with _ payment	YE@U
with _ thank	E_>K
with _ ¤	jK@4
with a	^F7S
with no interest	LKe:
with our	E_>K
with our thank	E_>K
with payment	C=US
with thank	aBPA
with under	JFaD
with under #	JFaD
with us	^<OF
with us direct	dKB:
with your	QDbA
with your bank	CMh8
with your check	EHaC
with your next	AIl8
with ¤	?NHd
with ¤ #	?NHd
withdraw	;LUW
withdraw from	JNa>
withdraw from your	JNa>
withdrawal	XPS?
withdrawal #	[BX:
withdrawal # #	[BX:
withdrawal _ #	[BX:
withdrawal _ ¤	aL?N
withdrawal of	aL?N
withdrawal of ¤	aL?N
withdrawn	?xE"
withdrawn _ destroy	IaCI
withdrawn and	Fd<?
withdrawn please destroy	IaCI
withheld	T6GP
withheld from	a;O>
within _ #	Ga>H
within _ week	JJ?b
within the	G_;P
within the #	Ga?D
without	K3/t
without _ :	LEe;
without _ notice	dHFD
without a	CE>d
without further	aDAN
without further notice	eHGA
wk #	FZW>
wlz	^K@H
wochen	:;Cf
wochen _ und	ILcA
woensdag	Z<6Z
woensdag #	UB?T
wohnfläche	=>Ai
wohnung	7U1m
wohnung #	A?Bg
wohnung _ #	@=@e
wollen	GF=e
won't	;]@V
won't _ charg	Id@<
won't _ you	MY_8
won't be	Cb9J
won't be charg	Id@<
woning	64Kh
woningcorporatie	aLT6
woningcorporatie betaalt	aLT6
wood	@8Bl
woonruimte	FCIa
word	AEDb
worden	EBcE
worden _ aan	GE=a
worden gemeld	LH?b
worden niet	IQX8
worden u	CAf=
worden verrekend	EJc<
worden voorgelegd	GE;c
wordt	i1a+
wordt _ #	MJ?a
wordt _ automatisch	;Fg?
wordt _ bedrag	AMe<
wordt _ berekend	EDc=
wordt _ bij	5Ce@
wordt _ de	mK6D
wordt _ door	cK>=
wordt _ geïncasseerd	aHFE
wordt _ in	]E5X
wordt _ jaar	eD>D
wordt _ met	U<X?
wordt _ niet	YHN?
wordt _ op	lC6?
wordt _ uw	iG8?
wordt _ van	R<]:
wordt afgeschreven	nA5;
wordt automatisch	iI6G
wordt automatisch afgeschreven	dL;K
wordt belast	dE:?
wordt de	RK@[
wordt dit	Q<OX
wordt door	hH;;
wordt gewoon	EDc=
wordt gewoon berekend	EDc=
wordt geïncasseerd	jH>=
wordt het	5KV^
wordt het bedrag	AMe<
wordt in	dJ=K
wordt ingehouden	ZJ9T
wordt ingehouden op	aJAH
wordt maandelijk	gE:<
wordt niet	-;tA
wordt niet automatisch	;Fg?
wordt op	QL>X
wordt op de	eNAC
wordt uw	BDm0
wordt van	_M@J
wordt van uw	_M@J
wordt verrekend	C@f<
wordt via	aMGF
work	96Co
work _ #	>HHc
work out	CC>c
worker	V<W>
worker compensation	YGQ=
worth	@a:H
would	:BEm
woz	85;q
woz _ op	EBGa
woz waarde	=8@j
woz waarde op	EBGa
wrist	A@Ee
writ	B?Eb
write	;-lC
write the	FM;d
write to	FF@d
write your account	MMf9
written	1~(#
written _ #	;jD8
written _ by	DdG<
written _ the	DfB:
written _ this	HcA=
written off	1~)"
written off by	DdG<
written off the	DfB:
written off this	HcA=
wrong	;WTJ
wrong _ on	FUa=
wrong and	LUV@
wrong vat	NAe=
wt	BK_=
wt #	BK_=
wunsch	2?z"
wurde	Ia_/
wurde _ #	54aS
wurde _ der	UKa/
wurde _ es	@Ua<
wurde _ ihrer	GBb>
wurde _ rechnung	>UaA
wurde abgelehnt	KGa>
wurde am	18fM
wurde am #	18fM
wurde die	;JTV
wurde durch	Ga>G
wurde durch die	G_@I
wurde eingestellt	Cl4<
wurde ihnen	.aT4
wurde ihrer	b=>F
wurde maschinell	I?WQ
wurde maschinell erstellt	I?WQ
wurde mit	f[19
wurde mit der	cC=H
wurde storniert	?bCG
wurde von	=?eJ
wurde von der	?KeC
wurde von ihrer	GBb>
wurden	UAe3
wurden aus	Y+h7
während	@EJ[
wären	3IiB
x	:<=x
x #	@BGh
x _ #	PE5e
x _ à	FFBd
x ¤	QE6c
x ¤ #	QE6c
xcg	:F?e
xcg #	:F?e
ximena	==Ci
xx	[>>P
xx xxx	AKJa
xxx	3>Cr
xxx xx	AIJb
xxxx	TaF>
xxxx #	T]G=
y	?A@q
y #	YC<Q
y # de	aK?C
y _ #	A@ZS
y _ a	A9[P
y _ al	@>XS
y _ cargará	eMB>
y _ de	K:H]
y _ del	8?bC
y _ despué	BIe<
y _ deuda	]M>R
y _ el	P?^E
y _ en	@IdB
y _ esta	G@l:
y _ la	D<i>
y _ lo	:DcE
y _ no	La?U
y _ paga	YMU=
y _ por	Ge<;
y _ que	GKAb
y _ se	Rj89
y _ un	DAx&
y _ ¤	=>>f
y a	KB;e
y ahorre	DFl3
y el	Q@B]
y entregar	HL_@
y evite	:DbQ
y firme	?Gf<
y hasta	JCaD
y la deuda	]M>R
y le	Dk/P
y lo	_C9Z
y no	;e;R
y no se	Dk;2
y olvídese	FJaF
y olvídese de	FJaF
y pague	GCdE
y penser	UKY@
y retirada	G;Cg
y se cargará	eMB>
y sustituye	E8j?
y sustituye a	K>cE
y sustituye al	E?bB
y ya	R[=U
ya _ :	;>j7
ya _ en	aH@C
ya _ ha	dD>N
ya _ lo	fEJ1
ya _ paga	3Cn<
ya _ pagada	iI95
ya _ por	XA=Z
ya _ se	9UQO
ya está	W@0Z
ya está pagada	iI95
ya lo	mC7@
ya no	"b_?
ya no paga	3Cn<
ya no se	9UQO
ya nos	vH/1
ya nos ha	iK7E
ya pagó	EC7g
ya se ha	8JjJ
yann	?>@e
yannick	@=Dd
yard	@FBg
yd	@@Fb
year	CECg
year #	PB>]
year :	FMCa
year ;	HMaA
year _ #	OB>^
year _ the	FHCa
year _ you	WHd:
year _ your	LOa@
year _ ¤	:B>h
year and	CJ<g
year ended	DEJd
year ended #	DEJd
year has	GLaA
year is	TC@W
year of	<KaS
year's premium	FDaE
year's subscription	>WWF
yes	[B3a
yet	4VHV
yet receiv	KHo0
yildiz	>?Bf
yo	5@>i
you	DFJe
you !	=FFe
you #	EL<c
you :	MDn/
you : #	;Nj6
you : ¤	5HbF
you _ #	-=hI
you _ :	HFe:
you _ a	7CaR
you _ after	;8l9
you _ already	<FVO
you _ be	EW>a
you _ before	Yd;8
you _ being	DIJa
you _ by	bHM8
you _ charg	DLaA
you _ do	aLBF
you _ down	GNd@
you _ enroll	iG7;
you _ for	ZV?O
you _ had	[LR?
you _ in	T9PT
you _ it	AV7d
you _ left	BIh9
you _ longer	Hb>?
you _ make	KIf:
you _ me	EHFb
you _ need	WL?Q
you _ new	HcE8
you _ not	.X[J
you _ noth	fX99
you _ on	<G^L
you _ our	IF?b
you _ owe	U@MQ
you _ paid	=GJa
you _ pay	<F[R
you _ pension	M]S:
you _ requir	BOJa
you _ responsible	DFf;
you _ see	bG@A
you _ the	Y?PM
you _ this	@?YP
you _ to	5>O_
you _ up	=KXS
you _ with	cBDC
you _ within	Ha9P
you _ you	?HZK
you _ your	-fa7
you _ ¤	W>IT
you a	C^U=
you a new	HcE8
you about	KI?c
you already	=MZU
you already pay	@NeG
you and	KF>c
you are	J<fA
you are enroll	iG7;
you are not	1CaJ
you are requir	BOJa
you by	FJDb
you can pay	IKBa
you can see	bG@A
you cancell	CZU?
you cancell within	Ga?D
you cannot	NNb?
you chang	Fd<B
you chose	@HVX
you do	HV]@
you do not	7We9
you don't	[A;Z
you don't need	WL?Q
you don't pay	=GK[
you drop	=Eh@
you drop in	JLb?
you expir	FNa>
you expir #	FNa>
you for	a[I?
you for being	DIJa
you for the	dNH<
you for your	/a[@
you gave	aIQ@
you gave us	eLB;
you have	1HWY
you have a	?K^L
you have already	<FVO
you have left	BIh9
you have no	RF>^
you have not	MZ<Z
you have noth	_X:@
you have ¤	7BaM
you haven't	BF?a
you in	?]>U
you like	DK:e
you may	;@WT
you must	@KXP
you must pay	CMaD
you no	Hb>?
you no longer	Hb>?
you on	<8Ra
you only	aKL?
you owe	F=Gb
you owe #	=IaF
you owe :	0Ns2
you owe by	JMEa
you owe us	CKEa
you owe ¤	fI(_
you owed	XG>X
you paid	BM=e
you pay	aGCL
you pay by	cHP2
you pay this	KOb>
you receive	KaX:
you resign	GXX?
you should	E?9j
you still	HK>b
you take	DId@
you the	XF<a
you this	QMa<
you to do	bNK>
you transfer	HHbC
you transfer this	HHcA
you twice	CdB=
you were	P=5j
you will	?IFa
you work	TJW>
you work for	TJW>
you ¤	?AAh
you ¤ #	?AAh
you'd	:FWT
you'd _ we	IMe9
you'd rather	=JZM
you'd rather we	IMe9
you'll	3DMa
you're	B8-t
you're _ for	aNJ@
you're not	;D:g
you're on	;GFf
you've	8<Z]
you've _ paid	FLh>
you've _ your	6AgS
you've already	ILj5
you've already paid	ILj5
you've been	@G=e
you've had	BFAa
you've made	@ObB
you've paid	?JIb
your #	a?AS
your # refund	[KP:
your _ !	=?Ce
your _ #	W3HS
your _ :	IA2l
your _ account	tAK*
your _ after	@Ng:
your _ agreement	FKCa
your _ and	>XQP
your _ at	YI;S
your _ away	aM?@
your _ back	HDf;
your _ balance	a9W8
your _ bounc	ELaI
your _ came	?FYO
your _ can	IK?b
your _ card	VB=S
your _ certificate	=JDe
your _ check	=<]S
your _ code	]Ea8
your _ company	^=FI
your _ cover	=HQW
your _ credit	bL:H
your _ debit	JBe=
your _ deposit	aHZ.
your _ does	>Gg>
your _ dropp	?HiJ
your _ ends	BKKa
your _ fee	_]3H
your _ fund	WJ<V
your _ have	V@Y6
your _ instalment	eGX5
your _ insurer	fJB5
your _ is	RE?_
your _ isn't	=CQY
your _ licence	QKe9
your _ monthly	bIO6
your _ mother's	TWQ=
your _ no	;Bj;
your _ number	A?aL
your _ on	N>NX
your _ once	ALb?
your _ only	Oc:;
your _ or	9JWY
your _ paid	MN=Y
your _ pay	FFr4
your _ payment	a?/]
your _ plan	aF[2
your _ please	VJ^<
your _ policy	?CfH
your _ premium	:G]L
your _ read	>Lr*
your _ record	;[Y8
your _ refund	[KP:
your _ refus	:NMa
your _ renew	cJK=
your _ rent	@ORZ
your _ return	;TQR
your _ scheme	9JYa
your _ security	fL:B
your _ settl	bG@A
your _ so	5BhN
your _ statement	8FZU
your _ tell	@JaE
your _ the	TAj5
your _ this	?[X;
your _ to	0>w6
your _ trial	NKc=
your _ turn	WHf2
your _ under	fJA<
your _ until	CLaF
your _ up	MNBa
your _ was	5e;W
your _ we	R<ZM
your _ will	e>DF
your _ within	JcR;
your _ you	FaV6
your _ ¤	p5,B
your account	ZO]6
your account as	HNb?
your account ending	fHF=
your account for	BEaC
your account from	LDaA
your account has	ENc@
your account number	FGp4
your account on	dCR8
your account to	CHe>
your account will	lC6B
your agent	LK?b
your annual debit	VLZ;
your app	SMZ?
your appeal	@fN+
your appeal has	GZV8
your application	;LUP
your application for	;LQT
your autopay	cKV5
your autopay payment	hMU1
your balance	f5?D
your bank	IFbG
your bank #	WJ9O
your bank account	aMY3
your bank or	DNaI
your bank refus	:NMa
your bank tell	EJcH
your bank to	AMdB
your bank turn	WHf2
your banker	]IR@
your banker for	]IR@
your benefit	HJo/
your bill	-?aZ
your bill is	IJaA
your bill until	DLaC
your book	A0=l
your car	?F=e
your car insurance	EKBa
your card	O>UM
your card has	=Ji=
your card so	7Gl5
your check	PHi5
your check account	aLK?
your check or	@NXU
your cheque	C:o@
your cheque to	:Cn0
your child	GG>a
your child's	:aAR
your claim	OY@T
your cost	HLa?
your course after	JNa>
your coverage	KOaC
your credit	_:;W
your credit balance	a@JA
your credit card	[JR8
your current account	aJG>
your deductible	=IQY
your denplan	[IR<
your denplan monthly	[IR<
your deposit	X9]>
your deposit of	I<WO
your direct	;BeG
your direct debit	;BeG
your electricity	??@e
your electricity bill	@AAd
your employer	p;K%
your employer has	cDF8
your employer pays	kC79
your employer's	GLd:
your enrolment	aLD@
your escrow	XBP5
your escrow account	XBP5
your family	fC8A
your fees	>Hd>
your final	=JdZ
your final bill	MJe<
your first	L;F]
your free	RKb=
your free trial	NKc=
your fund	FJa=
your gas	@EBa
your good	HKf;
your health plan	ZGR9
your information	fL>;
your insurance	K<PT
your insurance company	dAH9
your insurance has	9GRY
your insurer	F@YP
your insurer pays	:N<j
your invoice	d9>@
your is	TFa=
your landlord	[>a%
your landlord pays	9Nh=
your landlord settl	bG@A
your last bill	?Fh9
your last direct	]MZ;
your last payment	_LN9
your late mother's	TWQ=
your lender	LC_,
your lender will	QCV8
your licence	>WBa
your licence is	La@M
your loan	BOh;
your mind	FY@P
your mother is	aKHD
your new	Q?QO
your new balance	:G_I
your new direct	^JK=
your next bill	>_U=
your next statement	=IgB
your number	KM@a
your old	??ZX
your order was	LcB<
your own	>:h<
your part	<LaL
your pay	fIL7
your payment	.6hQ
your payment by	ILDa
your payment of	2HaH
your pension	jG7>
your phone	BLEa
your plan	@ISY
your plan by	GNaA
your policy	;EP^
your purse	_J=E
your receipt	F?i9
your record	FbS<
your record only	Ae=?
your rent	aIFE
your rent is	XM=W
your request	D9n6
your responsibility	<BRZ
your right to	NEaD
your saved	fMD=
your saved card	fMD=
your security	ZKY9
your security deposit	ZKY9
your social	fL:B
your social security	fL:B
your sponsor's	KXa>
your stand	[H_:
your stand order	WHa;
your stay	aF=J
your subscription	Z[Q8
your subscription renew	hME9
your subscription this	?Va=
your supplement	YAN>
your supplement have	YAN>
your tax	QeK:
your tax code	aKa6
your tax return	C]@O
your taxe	QG[7
your tenancy	VKS@
your to	:Gu/
your to pay	:Gw+
your tv	UN_:
your tv licence	UN_:
your union	YLT@
your union subscription	YLT@
your universal	cLC>
your universal credit	cLC>
your visa	SE]>
your yearly	XIc@
your ¤	;GQa
your ¤ #	;GQa
yourself	9ARX
yourself by	KMAa
yıldız	EEEa
z	:<bG
za	9>>k
zaak	6SaS
zaal	=?>h
zahlart	h;X"
zahlart :	R>Y0
zahlart : ls	LEZ;
zahlart : paypal	@Gb?
zahlart _ ls	LEZ;
zahlart _ paypal	@Gb?
zahlbar	B9ZS
zahlbar _ #	W>c9
zahlbar _ von	JLAa
zahlbar an	<L=d
zahlbar binnen	KJb>
zahlbar binnen #	LJc<
zahlbar bis	X=QG
zahlbar bis #	]>W>
zahlbar innerhalb	JLAa
zahlbar innerhalb von	JLAa
zahlbar sofort	@9i7
zahlbetrag	oU11
zahlbetrag #	&>|=
zahlbetrag # ¤	&>|=
zahlbetrag _ ¤	e-C2
zahlen #	A9YO
zahlen # ¤	C:[L
zahlen _ #	<FP]
zahlen _ nicht	Ln2E
zahlen _ nur	I4q=
zahlen _ sie	@FaJ
zahlen _ ¤	C:[L
zahlen bis	@HQZ
zahlen sie	/OXU
zahlen sie nicht	Ln2E
zahlen sie nur	I4q=
zahlender	cC:N
zahler	n?:4
zahlschein	L-PX
zahlscheingebühr	,Bu3
zahlstatu	O:[0
zahlstatu :	O:[0
zahlt	r:P"
zahlt _ an	bM<E
zahlt _ die	@Mf=
zahlt _ lehrbetrieb	UGR;
zahlt das	=Nl7
zahlt dein	UGR;
zahlt dein lehrbetrieb	UGR;
zahlt der	SF[:
zahlt direkt	bM<E
zahlt direkt an	bM<E
zahlt nicht	aFI9
zahlt nur	?Ai4
zahlteil	;;5i
zahlung :	gKa2
zahlung _ #	5CYQ
zahlung _ auf	GFo+
zahlung _ aufgehoben	@:TV
zahlung _ aus	<@h7
zahlung _ ebill	YKP>
zahlung _ lastschrift	UKY9
zahlung _ nicht	ZQJ?
zahlung bestimmt	>cAD
zahlung bis	?K:j
zahlung bis #	NN<d
zahlung bitte	HI=a
zahlung des	@Ef<
zahlung erfolgt	fH5C
zahlung erforderlich	:f@D
zahlung frei	CAf<
zahlung ist	aU?G
zahlung ist nicht	]U>H
zahlung mit	>CXN
zahlung nicht	<6aM
zahlung nicht auf	GFo+
zahlung nicht aufgehoben	@:TV
zahlung per	o>;*
zahlung steht	<@h7
zahlung steht aus	<@h7
zahlung verwenden	XS09
zahlung über	YG:Z
zahlungen	2Cv/
zahlungen _ meinem	BJd?
zahlungen von	BJd?
zahlungen von meinem	BJd?
zahlungsart	k?K=
zahlungsart : sepa	gL6E
zahlungsart : überweisung	.>]O
zahlungsart _ sepa	gL6E
zahlungsart _ überweisung	.>]O
zahlungsaufforderung	:n3A
zahlungseingang	L0VU
zahlungserinnerung	?B?c
zahlungsfrist	7;Gf
zahlungspflicht _ auf	KHa?
zahlungspflicht nicht	KHa?
zahlungspflicht nicht auf	KHa?
zahlungsverzug	:?Af
zahlungsverzug berechnen	CJ>c
zahlungsverzug berechnen wir	CJ>c
zahlungsweise	R7UI
zahlungsweise :	X=KL
zahlungsweise : bankeinzug	fH:<
zahlungsweise : rechnung	4?Fa
zahlungsweise : selbstzahler	=Hd;
zahlungsweise _ bankeinzug	fH:<
zahlungsweise _ rechnung	4?Fa
zahlungsweise _ selbstzahler	=Hd;
zahlungsziel	.>3s
zahlungsziel :	=K@e
zahlungsziel : #	=K@e
zahlungsziel _ #	=K@e
zahlweg	VEV>
zahlweg :	VEV>
zahlweise	a<MB
zahlweise :	YET7
zahn	6B>o
zahn #	6B>n
zahnspange	aKH9
zal	]H<]
zapłaty	BBIb
zaragoza	@BCd
zat	Bc<D
zaterdag	6::n
zaterdag #	:C?h
ze	M:Ba
ze aan	AMc?
zeggen	BG=f
zeggen wij	IKAb
zehn	HDe?
zeit	:86o
zeitraum	<C@c
zelf	?2qJ
zelf _ ?	NNf:
zelf _ betalen	DJb<
zelf _ bij	7@q3
zelf _ over	aKT4
zelf _ reken	aEM9
zelf _ te	2BGf
zelf aan	HHl6
zelf af	^J=S
zelf betaalt	ENb=
zelf betalen	[;W1
zelf de	<KPY
zelf geen	eC<=
zelf in	4FKb
zelf in bij	<HhA
zelf indienen	>AM[
zelf niet	X:^6
zelf over	.FjL
zelf over te	8DVW
zelf overmaken	IDcB
zelf overmaken ?	NNf:
zelf te	8Dn3
zelf te betalen	DJb<
zelle	BEDb
zero	kOV"
zero #	,>Dv
zero # #	:@Fi
zero %	7C7j
zero :	=LZM
zero : #	EM8j
zero _ #	5?6t
zero _ on	UJ@U
zero eur	<e3G
zero ¤	~DK"
zerreißen	7s2(
zes	ACEb
zes _ na	MK?a
zes weken	JI?a
zes weken na	NK@_
zettel	<aGL
zetten	FA8g
zeven	EFd<
zeven jaar	EFd<
zgraggen	B5Eh
zich	7:YY
zie	Go80
ziehen	fLY)
ziehen _ am	dDB>
ziehen _ betrag	aDV>
ziehen _ den	SFa:
ziehen _ ein	6?q/
ziehen den	aDV>
ziehen den betrag	aDV>
ziehen wir	pU-5
ziehen wir am	dDB>
zieht	;BSV
zieht _ betrag	EJe9
zieht den	EJe9
zieht den betrag	EJe9
ziekenfond	Q2K]
ziekenfond betaalt	]JK<
ziekenhui betaald	:Mg@
zien	>]Y9
zien _ van	9g=;
zien af	9g=;
zien af van	9g=;
zien geen	=:bE
ziet	Ha<@
ziffer	:=XZ
ziffer #	;>[U
zij	=ASX
zijn _ de	aIB@
zijn _ niet	IaJ8
zijn _ u	6aSB
zijn _ van	ZAP@
zijn _ zijn	IBaB
zijn nog	IaJ8
zijn nog niet	IaJ8
zijn op	AGEc
zijn voor	;D_K
zijn voor u	;D_K
zimmer	CDJb
zinsen	A<_J
zit	V4>^
zit _ in	=Ff8
zit _ uw	kL97
zit bij	NA>Z
zit in	nH83
zit niet	=Ff8
zit niet in	=Ff8
zitten	3f<F
zlg	aFZ7
zlg _ :	aFZ7
zlg bed	aFZ7
zlg bed :	aFZ7
zn	@=Ce
zo	?T=X
zo _ u	?d?>
zo niet	IKa@
zoal	e9X3
zoal _ in	dFAA
zoal altijd	mC96
zoal u	MCe4
zodat	b==P
zodra	64k<
zoll	6]3V
zollzwecke	Db>@
zon	C@?c
zondag	@E>e
zonder	3BhG
zonder _ kosten	IF@a
zonder _ worden	>6aU
zonder betal	D?^K
zonder kosten	IaV:
zonder machtig	FJa?
zone	2>;r
zoo	Di;;
zoo _ pas	Ka@D
zoomit	28w)
zoomit :	<Am2
zoon	a;OF
zorg	^GO@
zorg _ er	cKB=
zorg dan	RJZ>
zorg dat	aJ@I
zorg dat er	cKB=
zorgproduct	>CIf
zorgt	@ECa
zorgtoeslag	BAJd
zorgverzeker	E<iG
zorgverzekeraar	V/KY
zorgverzekeraar _ deze	XFT=
zorgverzekeraar _ ons	dBAB
zorgverzekeraar betaalt	fB?B
zorgverzekeraar betaalt ons	dBAB
zorgverzekeraar vergoedt deze	EHc>
zu	>YIV
zu #	OT@Y
zu # #	HaDH
zu _ #	7hY.
zu _ :	KC6f
zu _ alle	7Il<
zu _ beitrag	DD;f
zu _ bis	AG9i
zu _ entrichtet	?C?e
zu _ gunsten	9k.G
zu _ information	Pc;<
zu _ lasten	=7_K
zu _ nr	Ja=I
zu _ storniert	C=J^
zu bezahlen	>@[M
zu den	YG?Z
zu entrichten	:I[N
zu ihren	8iH4
zu ihren lasten	=7_K
zu ihrer	Nh6?
zu ihrer information	Pc;<
zu je	HNDa
zu je #	HNDa
zu re	HdE<
zu re #	HdE<
zu rechnung	;kW%
zu rechnung #	9ca)
zu rechnung nr	Ld?>
zu spät	:5fD
zu spät storniert	C=J^
zu tragen	1=eG
zu tun	aFI>
zu tun alle	@LaF
zu veranlassen	_DM8
zu veranlassen alle	?Kf@
zu verlangen	F>]G
zu viel	EBi<
zu zahlen	EAEa
zu zahlen #	C:[L
zu zahlen bis	IL@c
zu zahlender	cC:N
zu überweisen	F9M_
zugang	L@[I
zugang _ rechnung	WN@]
zugestellt	T<c2
zuiver	;8Ak
zuiveringsheff	?==l
zulässig	76lD
zum	g1:X
zum #	dEKC
zum # wirksam	>^[3
zum _ #	6D3t
zum _ :	kJ77
zum _ des	RMa@
zum _ wenn	AKaA
zum _ wirksam	>^[3
zum ende	^@RF
zum fälligkeitstag	j@A5
zum fälligkeitstag von	aMDC
zum monatsersten	gJC8
zum pay	MN:g
zum pay #	MN:g
zunächst	GEcF
zur	S|0,
zur _ #	-73m
zur _ bestimmt	>cAD
zur _ nicht	@:n+
zur _ verwenden	XS09
zur _ vom	HP^=
zur bank	DHc@
zur gänze	V_?=
zur information	O^@<
zur kenntni	eA@@
zur rechnung	Ga>J
zur zahlung	KYN7
zur zahlung bestimmt	>cAD
zur zahlung frei	CAf<
zur zahlung nicht	A<k0
zur zahlung verwenden	XS09
zurück	)aXM
zurück an	?Jh:
zurückgegeben	/8Gd
zurückgegeben _ buchen	@N@b
zurückgegeben _ überweisen	LOc>
zurückgegeben bitte	LOc>
zurückgegeben bitte überweisen	LOc>
zurückgenommen	?f=7
zurückgewiesen	5;o8
zurückgezogen	%~9"
zurückzuzahlen	EAaB
zusammen	U=2f
zusammen mit	dJA@
zusatzbeitrag	59[L
zuschlag	;;Ra
zuster	A>?c
zusätzlich	aG>Q
zuwendungsbestätigung	9q31
zuwendungsbestätigung über	@e;@
zuzahlung	DMc<
zuzahlung # eur	XIQ>
zuzahlung :	C@aB
zuzahlung : #	C@aB
zuzahlung _ #	;;o3
zuzahlung _ eur	XIQ>
zwar	LI?c
zwei	D9>g
zwei _ aufbewahren	IE6i
zwei _ lang	EDe<
zwei jahre	A?Fa
zwei jahre aufbewahren	IE6i
zweibettzimmer	XD:[
zweitschrift	%ag3
zweitschrift _ das	CCb:
zweitschrift _ die	BbG;
zweitschrift _ ihre	FaA>
zweitschrift _ ihren	GBaB
zweitschrift _ noch	IAc>
zweitschrift _ rechnung	F;WR
zweitschrift auf	GBaB
zweitschrift auf ihren	GBaB
zweitschrift da	@6j:
zweitschrift der	G?QU
zweitschrift der rechnung	G?QU
zweitschrift für	Ap/3
zweitschrift für ihre	FaA>
zweitschrift zahlung	B=f9
zwemmen	<AHf
zwischen	J?j8
zwischenzeitlich	KCaE
zwischenzeitlich _ haben	KCaE
zwolle	A?Ed
zzgl	DBcA
zzgl # ¤	IHaA
zzgl _ ¤	IHaA
zzz	Q<c1
zzz #	Q<c1
zähler	8Z;a
zähler abgelesen	@XEV
zéro	;_>K
zł	7EKj
¤ # #	_5)P
¤ # administratiekosten	?F^J
¤ # af	oC93
¤ # after	=Ic?
¤ # amount	aH:W
¤ # and	PU<R
¤ # appli	<@YR
¤ # balance	YCa9
¤ # blijft	F6e@
¤ # cash	eHZ0
¤ # charge	;aS>
¤ # check	hJ3@
¤ # come	aIAB
¤ # con	AIaH
¤ # could	<IcB
¤ # da	E=j9
¤ # de	;Fl7
¤ # debit	gD>:
¤ # deposit	EHCc
¤ # e	@LGd
¤ # en	?JOZ
¤ # entro	LN@a
¤ # er	<JhE
¤ # exces	=I[N
¤ # fee	NIi4
¤ # gaat	aOBD
¤ # già	_AK=
¤ # goes	fK=@
¤ # has	>NZN
¤ # have	hG>;
¤ # hoeft	EeD9
¤ # i	DFEc
¤ # importo	?_@D
¤ # in	[S>O
¤ # incasseren	hC<?
¤ # incassokosten	JK>c
¤ # iva	fG6D
¤ # kept	aKCA
¤ # konden	=IO[
¤ # kort	:Fj<
¤ # la	[IM@
¤ # leav	cKB@
¤ # less	DH@f
¤ # m	aFEM
¤ # mxn	jH7;
¤ # new	<FMa
¤ # niet	>ZOO
¤ # no	HaG?
¤ # nog	9=Df
¤ # not	NMa@
¤ # off	LJc<
¤ # on	cRF@
¤ # op	:4W_
¤ # over	9EaI
¤ # owing	KHEa
¤ # owner	XMS;
¤ # paga	]H]9
¤ # paid	BNEb
¤ # past	FId<
¤ # pay	FLBc
¤ # payable	6DaL
¤ # payment	DI:j
¤ # penalty	GH>e
¤ # per	=;SW
¤ # plus	OF>]
¤ # remain	<0PY
¤ # residuo	_HM;
¤ # restant	a?J=
¤ # return	0HgA
¤ # saldo	EK=c
¤ # so	>a@V
¤ # stand	C/dS
¤ # still	>FaM
¤ # storneringskosten	B?^J
¤ # student	aL@C
¤ # te	TAY?
¤ # ter	6g9=
¤ # that	CLHb
¤ # through	ILb?
¤ # to	J?VR
¤ # total	KGJd
¤ # unpaid	E_G>
¤ # van	gD;@
¤ # vat	FGCb
¤ # verschuldigd	H>aM
¤ # went	bF?D
¤ # will	lG:=
¤ # with	XK?N
¤ # y	cLC?
¤ # zelf	@J^K
¤ # ¤	GG:f
¤ :	0X+o
¤ : #	3C2~
¤ : bezahlt	DOHa
¤ : offen	JM:h
¤ _ #	j/AB
¤ _ ;	?LPZ
¤ _ administratiekosten	?F^J
¤ _ af	oC93
¤ _ after	=Ic?
¤ _ am	S@JT
¤ _ amount	aH:W
¤ _ and	PU<R
¤ _ appli	<@YR
¤ _ au	UI=Y
¤ _ balance	R8ZG
¤ _ bezahlt	=NGg
¤ _ bis	EI2n
¤ _ bitte	?KcD
¤ _ blijft	F6e@
¤ _ cargará	MN@[
¤ _ cash	eHZ0
¤ _ charg	cK@@
¤ _ charge	;aS>
¤ _ check	hJ3@
¤ _ come	aIAB
¤ _ could	<IcB
¤ _ d'achat	SJT9
¤ _ da	K3RT
¤ _ de	J:@e
¤ _ debit	gD>:
¤ _ del	=>J^
¤ _ deposit	CHBe
¤ _ der	cE<@
¤ _ dopo	PKX>
¤ _ du	9C@j
¤ _ día	CMi:
¤ _ dû	;?YS
¤ _ e	<I?l
¤ _ el	R;o4
¤ _ en	HFBa
¤ _ entro	IM>d
¤ _ er	<JhE
¤ _ et	BJDa
¤ _ exces	=I[N
¤ _ fee	LEaB
¤ _ frai	;SUM
¤ _ gaat	aOBD
¤ _ gasto	FDi8
¤ _ già	_AK=
¤ _ goes	fK=@
¤ _ has	>NZN
¤ _ have	hG>;
¤ _ hoeft	EeD9
¤ _ hors	DKb@
¤ _ i	DFEc
¤ _ il	=_BI
¤ _ impayée	BL=c
¤ _ importo	?_@D
¤ _ in	[Q<P
¤ _ incasseren	hC<?
¤ _ incassokosten	JK>c
¤ _ incl	FLIa
¤ _ ingresar	=B[P
¤ _ iva	iG6A
¤ _ jour	aMBB
¤ _ kept	aKCA
¤ _ konden	=IO[
¤ _ kort	:Fj<
¤ _ kosten	HH;d
¤ _ la	U<RH
¤ _ le	^@:N
¤ _ leav	cKB@
¤ _ less	DH@f
¤ _ lieferung	CK@a
¤ _ m	aFEM
¤ _ mes	OJa8
¤ _ mois	dHP8
¤ _ mxn	jH7;
¤ _ más	ZK@Q
¤ _ new	8CLd
¤ _ nicht	Ka;U
¤ _ niet	>ZOO
¤ _ noch	?C=f
¤ _ nog	9=Df
¤ _ not	NMa@
¤ _ nous	G@^N
¤ _ off	LJc<
¤ _ offen	H>h<
¤ _ on	cRF@
¤ _ op	:4W_
¤ _ over	9EaI
¤ _ owing	KHEa
¤ _ owner	XMS;
¤ _ paga	ZF_:
¤ _ pagar	T5a3
¤ _ past	FId<
¤ _ patient	>G]H
¤ _ pay	FLAd
¤ _ payable	6DaL
¤ _ payer	?DK]
¤ _ payment	DI:j
¤ _ penalty	GH>e
¤ _ pendiente	KLaH
¤ _ per	J;RS
¤ _ plus	NG?]
¤ _ prélevée	bNF?
¤ _ rechnung	HJc<
¤ _ remain	<0PY
¤ _ rent	=NHg
¤ _ residuo	_HL?
¤ _ restant	a?J=
¤ _ reste	@JeB
¤ _ return	0HgA
¤ _ règlement	DaDB
¤ _ régler	9G[R
¤ _ saldo	<IST
¤ _ se	X[=I
¤ _ sepa	aI?F
¤ _ sie	;DYQ
¤ _ so	>a@V
¤ _ solde	GJbD
¤ _ stand	C/dS
¤ _ still	>FaM
¤ _ storneringskosten	B?^J
¤ _ student	aL@C
¤ _ su	O=YF
¤ _ sur	cJ@>
¤ _ te	TAY?
¤ _ ter	6g9=
¤ _ that	CLHb
¤ _ the	HJBd
¤ _ through	ILb?
¤ _ to	J?VR
¤ _ total	KGJd
¤ _ totale	?D^O
¤ _ um	<Je>
¤ _ unpaid	E_G>
¤ _ vale	UGV9
¤ _ van	gD;@
¤ _ vat	FGCb
¤ _ verschuldigd	H>aM
¤ _ verser	8Gq0
¤ _ via	MI@Y
¤ _ votre	?KbF
¤ _ went	bF?D
¤ _ will	lG:=
¤ _ wir	X]O/
¤ _ with	XK?N
¤ _ x	AJEe
¤ _ y	cKAB
¤ _ zahlen	>DWV
¤ _ zelf	@J^K
¤ _ zu	@ACb
¤ _ zum	YD7T
¤ _ ¤	GE7i
¤ _ à	@CN]
¤ _ è	U:PP
¤ _ überweisen	MN<b
¤ a	Y?LL
¤ a ingresar	=B[P
¤ a pagar	aLCC
¤ al	BGl2
¤ al mes	OJa8
¤ am	*CR_
¤ am #	*DU[
¤ an	GMk4
¤ aplicado	UGV9
¤ aplicado vale	UGV9
¤ aucun	HaE>
¤ aucun règlement	HaE>
¤ bankgebühr	JIa?
¤ bei	7BaE
¤ bei lieferung	CK@a
¤ bis	KL=b
¤ bitte überweisen	MN<b
¤ bon	SJT9
¤ bon d'achat	SJT9
¤ brutto	CJd=
¤ buchen	nK>2
¤ buchen wir	nK>2
¤ cotisation	>BfB
¤ de frai	;SUM
¤ de gasto	FDi8
¤ de la	SBU?
¤ die	DGf?
¤ débité	dL;A
¤ el	DMe:
¤ en	R<a?
¤ en el	MLd;
¤ en su	JC^5
¤ est	AK:f
¤ frai	@A=f
¤ fällig	;F;k
¤ fällig am	ELAa
¤ il	FMaC
¤ ils	EBh8
¤ im	NGc;
¤ in	a7KK
¤ ist	8>Ka
¤ iva	ZB<Q
¤ je rechnung	HJc<
¤ la	LKh9
¤ lastschrift	WG?N
¤ mahnkosten	DJ@c
¤ montant	GAAb
¤ nachzahlung	;GCf
¤ ne	@R];
¤ ne vous	Ka@D
¤ nicht	=D_E
¤ no	B]Q@
¤ no se	KaBD
¤ non	?NcC
¤ non è	E<_K
¤ offen	4B[X
¤ par mois	dHP8
¤ part	?JZO
¤ per	aF>V
¤ por	S<VJ
¤ por pagar	9Dm<
¤ pour	:DAf
¤ pour le	>LLc
¤ provision	BKDa
¤ prélevé	hKA9
¤ prélevé le	eMD<
¤ que	7^FY
¤ quedan	COaE
¤ qui	QMa@
¤ rest	?DQV
¤ restano	DLc=
¤ reste	*DKd
¤ reste à	/HT[
¤ réglé	aMGA
¤ se	[I9T
¤ se cargará	MN@[
¤ sera	qL?0
¤ sera prélevée	bNF?
¤ seront	aNBC
¤ si	[L8P
¤ sin	;Ya4
¤ solde	7DTa
¤ solde à	@NeA
¤ sulla	aL@@
¤ sur	dIDA
¤ total	@>Ef
¤ total à	EI>a
¤ totale	<;;j
¤ tps	AGBe
¤ ttc	YF>X
¤ tva	CIDc
¤ tvq	BHCc
¤ wird	]a<=
¤ wird am	aILA
¤ zahlbar binnen	MMa=
¤ zahlbar bis	GL6k
¤ zero	qIL&
¤ zu	=CSY
¤ zu zahlen	>DZR
¤ zzgl #	ILAa
¤ à	8>fM
¤ à nous	H?_L
¤ à payer	?DK]
¤ à régler	9G[R
¤ à verser	8Gq0
¤ à votre	8LcH
¤ échéance	3LIm
¤ échéance :	8NKh
ª	6BEp
ª _ entro	CMJb
ª rata	@KGd
ª rata entro	CMJb
º	GG@_
º #	9VNT
º # #	EcK8
º b	DGKc
º de	P?Ea
à #	NM?Z
à # %	fF6H
à # :	gL6<
à # h	@F>f
à # jour	?FTT
à # ¤	5VMS
à _ #	+>^a
à _ %	fF6H
à _ :	a8X5
à _ adresser	]K<R
à _ aprè	9Ik2
à _ au	=?jB
à _ avant	:CbJ
à _ avec	>aV6
à _ badge	bGM9
à _ caisse	9[PO
à _ carte	eI;;
à _ cette	aCG?
à _ charge	M;aD
à _ créancier	[C<R
à _ d'information	Ya@=
à _ dans	@Dc=
à _ demande	;7bH
à _ domiciliation	BJb=
à _ en	>Gi9
à _ et	<EjB
à _ frai	CLh:
à _ h	@F>g
à _ jour	5>cK
à _ la	dFD=
à _ les	@Ke?
à _ mutuelle	>HH_
à _ ne	Ah5C
à _ nom	AEg=
à _ on	bI@D
à _ paiement	@T4f
à _ par	FOc>
à _ pas	6DaO
à _ payer	EcB9
à _ pour	;@5q
à _ prélèvement	aIW6
à _ que	DKaA
à _ retourner	GFf>
à _ réception	g?=:
à _ sans	H8f@
à _ sortie	MFa;
à _ source	HE^=
à _ sous	DIf=
à _ sur	kA=G
à _ trésorerie	KL@a
à _ votre	Z9Y?
à _ vous	?HaF
à _ zero	uK,8
à _ ¤	-aJO
à _ à	<?aJ
à ce	2<RZ
à ce jour	6?dH
à charge	^>LD
à compléter	EJbD
à compléter et	FKaD
à compter	BDMe
à compter de	9IWa
à compter du	UI?Z
à conserver	4Vi(
à conserver ne	Ah5C
à conserver par	E@_E
à domicile	;A;e
à débiter	<Ek5
à débiter votre	CIb>
à déduire	8?r,
à déduire :	9Ak4
à défaut	>;Ai
à détacher	EAq*
à envoyer	WI_8
à faire les	AKbC
à l'arrivée	TDX=
à l'avance :	MJf9
à l'eau	?d@A
à l'hôpital	aFT'
à l'inscription	_EQ:
à l'ordre	2BOa
à l'ordre de	>FMY
à l'ordre du	4CRW
à l'université	aKJ>
à l'échéance	n9=:
à l'échéance :	IG=a
à l'échéance la	XKX>
à l'étude	@?aQ
à la	X;MO
à la réception	g?=:
à la sortie	MFa;
à la source	HE^=
à la trésorerie	KL@a
à les	Gc?;
à notre	>F_K
à nous	I9bH
à nous adresser	]K<R
à nous retourner	GFf>
à part	5DUZ
à partir	Y^0F
à partir du	]_,A
à payer	F;Na
à payer #	/Et:
à payer :	i<@E
à payer au	;AdF
à payer pour	CIAa
à payer zero	qJ/:
à réception	/@t8
à régler	C@aS
à régler :	MOa@
à régler au	?Lc?
à régler avant	DJ@d
à régler pour	FJ;f
à régler à	MCe3
à sa	iDB3
à sa charge	iDC1
à solder	bCB@
à solder cette	bCB@
à son	EHn.
à titre	Pi56
à titre d'information	Ya@=
à tort	?a@D
à valider	ACd:
à valider dans	ACd:
à valoir	]FS<
à valoir sur	]FS<
à verser	F@j8
à verser à	6H[W
à vos frai	CLh:
à votre	C<]P
à votre caisse	:[UG
à votre charge	C<_M
à votre créancier	[C<R
à votre demande	@<o0
à votre prélèvement	_LL=
à vous	6g0V
à zero	;e>>
à zéro	;_>K
à ¤	CA3l
à ¤ #	CA3l
à échéance	eE4E
änderungen	EE@^
ça	K6*t
ça _ le	NL<e
è _ a	C<[O
è _ addebitata	a6Q8
è _ al	[>[*
è _ alcun	[Z=B
è _ alla	/CkD
è _ annullato	Ca@I
è _ archiviato	Ab@C
è _ bolletta	MJa@
è _ carico	8Ej>
è _ con	<hU1
è _ dal	cAH;
è _ dalla	gH9<
è _ di	G_:W
è _ dovuta	?Qd2
è _ esigibile	BFa@
è _ fattura	Kg@6
è _ il	4>;n
è _ in	LS8_
è _ insoluto	<Cf>
è _ inviato	?Pa:
è _ nella	bHS5
è _ pagato	:Lh:
è _ possibile	?He=
è _ respinto	=Eh?
è _ revocata	@?e?
è _ rifiutata	3Bl=
è _ stato	OCY=
è _ suo	:FDb
è _ versato	]AS7
è a	J3RY
è a carico	8Ej>
è a suo	;MAc
è addebitato	aI@E
è ammesso	;BS^
è andato	6DTZ
è andato a	6DTZ
è annullata	L[@O
è arrivata	@e8M
è automatico	VEN>
è compresa	bMFB
è compreso	<>YS
è da	JKi9
è di	QJ@Y
è domiciliata	X@X7
è dovuto	ReD6
è già	T>X0
è già stato	OCY=
è il	ND@_
è in	IC6g
è interamente	gF9A
è la	<8QZ
è la bolletta	MJa@
è liquidato	h@4A
è ora	BFa@
è ora esigibile	BFa@
è pagata	f@;E
è passata	DAg9
è più	7aY:
è priva	HaD<
è priva di	HaD<
è richiesto	[^;9
è richiesto alcun	CaDH
è rinnovato	;CRX
è sempre	>@cA
è stata	>fK@
è stata addebitata	a6Q8
è stata revocata	@?e?
è stata rifiutata	3Bl=
è stato	MYV:
è stato annullato	Ca@I
è stato archiviato	Ab@C
è stato inviato	?Pa:
è stato respinto	=Eh?
è tornato	<Cf>
è tornato insoluto	<Cf>
è una	Jf?>
è una fattura	Kg@6
è valida	B=aF
è versata	j@96
échec	2?iH
échue	;E@g
échue _ #	;EAf
échue le	;EAf
échue le #	;EAf
échéanc	;d;H
échéance	f/1R
échéance #	[<0R
échéance _ #	f6-B
échéance du	XC;L
échéance du #	XC;L
échéance le	c=:B
échéance le #	c=:B
échéance à	RBa<
échéancier	O7KZ
éco	9ACh
école	<:=h
écrit	AB>b
écrite	IK@_
édité	69X]
édité _ #	:;aU
édité le	69X]
édité le #	:;aU
égaux	@Di8
élève	>>Cf
élève :	@@Be
émis	PD@Y
émis _ #	W:GP
émis le	9?Ig
émis le #	:?Ki
émise	5d>K
émise _ #	;8Hk
émise _ erreur	@fA>
émise le	;8Hk
émise le #	;8Hk
émise par	@fA>
émise par erreur	@fA>
énergie	P2R_
énergie déduit	h><<
érabl	EGGa
étant	MSW=
étant débité	e?>=
état	:h?:
étienne	BCIb
étude	D@?f
étude de	GDAc
étudiante	CC>e
été	Gc?R
été _ de	lA5A
été _ en	:I_F
été _ il	JKf;
été _ le	8?aY
été _ sur	j?=6
été _ vous	Xe83
été _ à	aCI;
été débitée	aI=H
été débitée de	aI=H
été facturé	Fe;:
été imputé	aEK<
été imputé sur	aEF>
été refusée	8CfQ
été rejeté	?Hj<
été rejeté par	?Hj<
évacuation	>A9j
évacuation des	CEDa
één	7?@i
één keer	ACBb
één maand	BHBb
êtes	bAa%
êtes _ :	aLBC
êtes _ automatiquement	dL<K
êtes mensualisé	lC<;
êtes mensualisé :	aLBC
êtes prélevé	dL<K
êtes prélevé automatiquement	dL<K
être	.7_[
être _ le	CIl6
être _ sur	7FU]
être prélevée	9Jj:
être prélevée le	HLd;
être remboursé	IBf:
índice	E:Ea
índice publicado	E:Ea
íntegra	X>9Z
íntegramente	Eu,,
íntegramente por	Fc91
íntegro	c[16
íntegro de	^U:;
ögk	X9[/
última	M=[K
última cuota	GDcA
último	I-RX
último _ de	>MAg
último _ del	[L7[
último _ recibido	=Lh7
último día	VJ9a
último día de	EMFa
último día del	aL>O
último mes	CEaB
último pago	3BO]
último pago recibido	=Lh7
über	lT3?
über #	?b?N
über # dm	;^^=
über # ¤	A_4]
über _ #	b;BA
über _ abgebucht	aK?C
über _ dm	;^^=
über _ ¤	7h/X
über den	8aPC
über einkommensteuer	D?Fb
über gehaltsabrechnung	aBB@
über ihr	hEA<
über ihre	:<cG
über paypal	iG8>
über paypal abgebucht	aK?C
überholt	?Td2
übernahme	?Cd<
übernahme _ kita	?Cd<
übernimmt	o+K5
übernimmt _ arbeitgeber	dB=C
übernimmt _ hälfte	9Fi;
übernimmt _ jugendamt	_D:P
übernimmt das	aD9O
übernimmt das jugendamt	_D:P
übernimmt den	g?B:
übernimmt die	W@a5
übernimmt die hälfte	9Fi;
übernimmt ihr	dB=C
übernimmt ihr arbeitgeber	dB=C
übernimmt ihre	cFD9
übernommen	a4h.
überschussguthaben	d8b-
übertrag	69]a
überweisen	N>Na
überweisen !	]GL?
überweisen _ bis	@Ie@
überweisen _ bitte	>GXQ
überweisen _ ziehen	TA_:
überweisen bitte	=KfA
überweisen bitte bis	CKcA
überweisen sie	=HGe
überweisen sie bitte	>GXQ
überweisen sie selbst	HNBa
überweisen wir	Z>^/
überweisen wir ziehen	TA_:
überweist	aHN>
überweist du	CMo1
überweisung	#7fV
überweisung _ #	CM:i
überweisung _ die	JM?a
überweisung bis	CL7k
überweisung bis #	CM:i
überweisung bitte	IM:f
überweisung kein	EKd;
überwiesen	a8>X
überwiesen _ betrachten	JEg=
überwiesen haben	JEg=
überwiesen haben betrachten	JEg=
übrigen	/;s4
übrigen zahlen	DJf:
částka	=>Cf
द	1KKp
ब	?DFa
ब ल	?DFa
ल	?DFa`,
};
