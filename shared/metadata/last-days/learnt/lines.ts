// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LINE_TABLE: LearntTable = {
  scale: 0.06386,
  lines: `!	F2Dn
! !	6;1u
! _ #	eH6E
! _ ¤	?H_Q
! ¤	b@3N
! ¤ #	eG6B
! è	FFj6
#	TBGa
# # #	OB;d
# # %	=EBd
# # :	R>JS
# # ;	<J@j
# # a	OF2[
# # account	B]4T
# # al	OH=^
# # amount	@LGd
# # au	H<PX
# # balance	3E]U
# # brussel	@EEa
# # cover	cL:D
# # cuota	9??k
# # days	9GMi
# # debe	IEf:
# # del	A=7o
# # do	]J:V
# # du	>79m
# # e	<G=i
# # eur	1;aL
# # f	@B>h
# # feb	/K@o
# # gracia	[GT;
# # instalment	BLMa
# # is	WA8a
# # jan	<MMg
# # june	=GBf
# # kr	-GMs
# # kwh	EEHb
# # la	9BYa
# # le	aK?E
# # mandate	fGP5
# # march	eDA=
# # may	4FGk
# # mois	EM<a
# # niet	TDa=
# # no	O^8I
# # non	aH>Q
# # not	7FTW
# # op	kH?6
# # openstaand	:^X;
# # or	DKAe
# # pagare	?HbA
# # par	>?;f
# # payable	HNBa
# # por	WIX:
# # prima	?A[U
# # prime	A;cE
# # prélèvement	dLE>
# # saldo	^D<J
# # sur	aMKB
# # t	=CGi
# # this	IaD=
# # to	:LVa
# # u	CKKa
# # uhr	;FId
# # via	aHDL
# # vom	@>5j
# # we	DJHa
# # will	@KIa
# # with	9LXV
# # wordt	ZD<J
# # y	U?BV
# # your	DJEb
# # zero	0F?s
# # ¤	k:4G
# # º	X@GK
# # è	BdX1
# %	<OXR
# % #	CJHb
# % :	<=Na
# % de	>@aQ
# % del	9Ik6
# % der	MCaA
# % des	EDf6
# % of	D?k7
# % on	;F^P
# % par	^H6V
# % penalty	BHCf
# % per	<=VT
# % por	a=X/
# % receiv	=NIc
# % resto	B@f:
# % skonto	=CTT
# % totale	EWR<
# % van	EEb=
# % zu	IFp2
# % à	<E<k
# :	W:,f
# : #	a?)Y
# ;	BLFc
# ; the	@LcB
# _ !	aF6R
# _ #	ZB9h
# _ %	=EBd
# _ :	Q;Ba
# _ ?	TD:W
# _ a	U*]K
# _ ab	II<^
# _ abgebucht	_AX6
# _ abril	W7IO
# _ abzug	BI@b
# _ account	Ba3X
# _ acompte	;D_H
# _ actual	BJGa
# _ addebito	rF93
# _ af	dGK<
# _ after	7IPa
# _ agosto	Z9TE
# _ al	:>aW
# _ alleen	BLe@
# _ als	FV^=
# _ am	Q4;d
# _ amount	6OYR
# _ annulé	L@aW
# _ ante	G=[O
# _ anual	FL@b
# _ appli	;FaT
# _ apr	>KAl
# _ april	aA9H
# _ aprè	^@2a
# _ are	QB_@
# _ as	Uc:<
# _ at	?I6q
# _ au	B4Sa
# _ aucun	GaC?
# _ auf	@=Ge
# _ aufgehoben	EeD;
# _ autorizzata	c9F;
# _ avant	D<VV
# _ avril	dH@B
# _ b	6>@m
# _ balance	"ge3
# _ bankgebühr	KIa@
# _ be	aJBL
# _ because	LMaA
# _ begleichen	DGk2
# _ bei	4<^N
# _ beitrag	:D?g
# _ belast	cM=G
# _ belastet	h<:=
# _ berechnen	I?^E
# _ bereit	=>Ec
# _ berlin	GDJa
# _ besteht	NaCC
# _ betaald	:EFg
# _ bezahlt	4MDm
# _ bij	;BTX
# _ bill	>FT^
# _ bis	_9MH
# _ brussel	@EEa
# _ brutto	@Hb@
# _ buchen	qC52
# _ c	?A@l
# _ cada	aLEB
# _ carta	aK?D
# _ cash	EL>a
# _ ce	KJ]>
# _ cet	G5hB
# _ cfa	EJDa
# _ chaque	LLa:
# _ charg	Y@MH
# _ che	<_GL
# _ chf	ZF?V
# _ chèque	TI6a
# _ claim	d@=>
# _ close	BHKb
# _ come	^ET=
# _ conto	dG?A
# _ cool	G[P@
# _ cotisation	=A[O
# _ cottag	DFEa
# _ ct	EIKa
# _ cuota	1aFP
# _ d	[H8P
# _ dag	HMEa
# _ damit	h97>
# _ dank	QDa1
# _ das	JJCa
# _ day	BH@e
# _ days	6BBk
# _ dd	OHd7
# _ debe	IEf:
# _ debit	_a>@
# _ dec	OH>^
# _ december	>JBd
# _ declin	'>r8
# _ del	=3ZZ
# _ della	;IUU
# _ den	7P=f
# _ der	K,YR
# _ dernière	<DaL
# _ des	1=Xc
# _ desde	YGa=
# _ deze	?Rc8
# _ di	OX7Y
# _ diciembre	6B/s
# _ die	9MSW
# _ differenza	7Kh=
# _ direct	lK9<
# _ discount	0o+7
# _ do	XH9a
# _ du	</Qd
# _ due	B;bK
# _ dès	<HYS
# _ débit	b@O:
# _ débité	iI<;
# _ déduit	CGh<
# _ e	SX'b
# _ each	HIBa
# _ ein	b><J
# _ electricity	GLGa
# _ ella's	XLa<
# _ en	G<Jb
# _ ending	xH5*
# _ enero	ZF5U
# _ enfant	=cE?
# _ es	a@UE
# _ est	47^X
# _ esta	5gN6
# _ este	DX@Y
# _ estg	HI?a
# _ et	aa4L
# _ eur	'-_W
# _ every	?IeB
# _ exigible	BG8i
# _ f	H;Ja
# _ faccia	hH7J
# _ factura	aa6E
# _ facture	6HSa
# _ factuur	h/]8
# _ feb	UG>R
# _ febrero	[B5U
# _ february	]?BH
# _ fee	UB;W
# _ fine	?GBd
# _ for	L8WZ
# _ forfait	=JAg
# _ frai	A?=e
# _ friday	EKEd
# _ from	[D;N
# _ full	@WY?
# _ fund	?FGg
# _ further	iD;;
# _ fällig	O7NY
# _ février	MJ@_
# _ für	?H9g
# _ gas	@EAh
# _ gasto	39YR
# _ genoeg	_LF@
# _ gesamt	?DBe
# _ geïncasseerd	dK=D
# _ già	0b4_
# _ goes	HGJa
# _ gracia	MFc7
# _ grazie	<JdJ
# _ h	CFBh
# _ ha	=CXY
# _ haben	9W[H
# _ haga	aHG>
# _ has	<^GO
# _ have	8FUe
# _ head	DLEa
# _ het	KB1g
# _ hiermit	FG_<
# _ holen	aMD@
# _ hour	UD=V
# _ house	CC?d
# _ hábil	BK;e
# _ i	<D9l
# _ ich	R@?a
# _ ihre	BK@d
# _ ihrem	VI6T
# _ il	H-SW
# _ ils	EAh7
# _ im	X>SE
# _ immer	EHCa
# _ importo	B:X[
# _ in	Y8<a
# _ ingetrokken	5a_3
# _ inkl	C@Gb
# _ insoluto	9FLa
# _ installment	AMJa
# _ instalment	1a6T
# _ invoice	]QT=
# _ is	/R_L
# _ ist	6QH]
# _ iva	f=;D
# _ january	LB>[
# _ janvier	GICa
# _ je	@@Ha
# _ julio	X@FN
# _ july	@LEe
# _ june	VG;X
# _ juni	@L_Q
# _ karte	_>P3
# _ keine	HeE;
# _ komt	H[M@
# _ kosten	:SVQ
# _ kr	-GMs
# _ ksh	>KKc
# _ kwh	>?;k
# _ l	IDBa
# _ l'importo	X>_@
# _ la	0OLh
# _ late	HLFa
# _ le	a7PB
# _ leave	gGA@
# _ left	:BaR
# _ loan	_L@E
# _ los	?CXW
# _ m	@A]O
# _ mahnkosten	=E6l
# _ mai	EK<d
# _ mandate	l@I1
# _ mandato	bI@E
# _ march	n?:7
# _ mastercard	aMDA
# _ may	PE@[
# _ mayo	Z]?B
# _ mehr	;D^R
# _ mensualité	YNV?
# _ meter	AJNa
# _ mit	aH6S
# _ moet	KLb9
# _ monatlich	@IbD
# _ money	@]DK
# _ montant	[A8Y
# _ n	L:Ac
# _ n'a	8IaS
# _ na	CJ2m
# _ nach	aI>K
# _ ne	HO^4
# _ neuer	O?^B
# _ new	;@cF
# _ niet	=]KO
# _ no	Ih2I
# _ noch	O9UQ
# _ nog	F@Db
# _ non	UT;W
# _ noth	Aa?J
# _ notice	JAaH
# _ nous	:aW8
# _ nov	=ECi
# _ noviembre	P?H[
# _ now	B=TX
# _ o	DG6j
# _ octubre	aHH:
# _ off	[E;L
# _ offen	+?^V
# _ ohne	MK<c
# _ om	@G@g
# _ on	^;BO
# _ one	Ga@E
# _ online	:Jm3
# _ ontvangen	6H]U
# _ op	]0&]
# _ openstaand	4cZ5
# _ opnieuw	_I;K
# _ ou	YM<T
# _ our	<HYZ
# _ out	LS:V
# _ outstand	D>c?
# _ over	8FTa
# _ overmaken	<G^K
# _ pagar	AMbK
# _ pagare	1Am;
# _ pago	LD@X
# _ pague	GFa;
# _ paid	9L<o
# _ par	R8,e
# _ para	77Fe
# _ part	a@<G
# _ past	GI>d
# _ patient	:IWQ
# _ pay	<:bN
# _ payable	3DCm
# _ payment	MDa@
# _ paypal	eE=<
# _ penalty	@HCh
# _ pendient	?DOY
# _ per	G9N_
# _ plus	QK@^
# _ policy	JLEa
# _ por	X7YC
# _ pour	.M1t
# _ premium	=?aF
# _ prima	<<K_
# _ prime	@;cE
# _ pro	@_:P
# _ property	AIJb
# _ provision	9C>j
# _ prélevé	fKA;
# _ prélèvement	6E=l
# _ prévu	VB8Q
# _ quarter	BL;f
# _ que	3^>a
# _ queda	L8aK
# _ quedan	@MZP
# _ questa	@[TA
# _ quota	C]T7
# _ r	6ECq
# _ rate	@IEc
# _ read	8HMk
# _ rebate	CHAc
# _ receiv	8LCj
# _ rechnung	A@[S
# _ ref	aLF?
# _ remain	Cf8<
# _ renewal	>JLc
# _ rent	CNJa
# _ residuo	U=WB
# _ rest	2B_N
# _ resta	>HaI
# _ reste	4GJa
# _ resto	=?iA
# _ reçu	a?@@
# _ row	;DJb
# _ s	EE4f
# _ saldo	^<;O
# _ sans	;DVY
# _ sarà	^I?O
# _ schadevergoed	D<7i
# _ schriftelijk	LH>b
# _ se	T=2c
# _ segunda	DABe
# _ segundo	AHBa
# _ septiembre	_K;N
# _ sera	nH9@
# _ seront	aL>G
# _ si	TI.b
# _ sich	Bb5M
# _ skonto	=CTT
# _ solde	G7aP
# _ staan	JAaC
# _ staat	HGAb
# _ stato	ZCQ=
# _ still	IM=e
# _ street	=FFg
# _ student	*IoF
# _ su	L;0g
# _ sull'originale	KICa
# _ sulla	dL?=
# _ suma	9MdD
# _ summe	GADc
# _ suo	5Kk7
# _ sur	aAFJ
# _ t	2A?p
# _ taxe	]B@J
# _ te	.UaF
# _ telt	EQ@[
# _ ten	CIAf
# _ teruggeleverd	FHb@
# _ thank	2FeI
# _ that	JLEa
# _ then	ND>Y
# _ this	N_<O
# _ through	UN>V
# _ today	EFaF
# _ top	dH:=
# _ tornato	6JfE
# _ tot	R<NT
# _ total	:Q=g
# _ totale	D:gK
# _ toujour	NGaB
# _ trimestre	EGBf
# _ ttc	XB?Z
# _ tva	<C=j
# _ tvq	DGBc
# _ u	6=bU
# _ uhr	2DIl
# _ und	GF6i
# _ unpaid	2>fC
# _ untersuchung	@DId
# _ uw	K9[M
# _ v	6WNO
# _ value	GEJa
# _ van	i7P<
# _ vence	=EdC
# _ vencimiento	-ECq
# _ verbleibende	CFk3
# _ verrechnet	I?d:
# _ verrekend	?@i6
# _ versare	53]R
# _ versement	:EAi
# _ versicherungsteuer	BIGa
# _ via	_F;R
# _ visit	GA;e
# _ voldoen	7F[U
# _ vom	?9i=
# _ von	CEh=
# _ voor	W>b:
# _ vóór	II?c
# _ waarvoor	EG_@
# _ was	?CZP
# _ water	?KJa
# _ we	Ja6J
# _ we'll	EHBd
# _ week	]HY:
# _ were	AJFc
# _ which	3:bQ
# _ wieder	J@aW
# _ wij	Wd:=
# _ will	:CPa
# _ wir	]g5=
# _ wird	T]0O
# _ with	KEaJ
# _ without	HAaE
# _ wordt	T=ZH
# _ x	JF:c
# _ xx	=FIe
# _ xxx	DHKa
# _ y	Q9EY
# _ yard	GGHa
# _ zahlen	=GOW
# _ zero	o;"b
# _ ziehen	aT@;
# _ zijn	=?[Q
# _ zu	76WY
# _ zum	oB?4
# _ ¤	b69Y
# _ º	W=EM
# _ à	E?Ma
# _ è	6[TQ
# _ échéance	[8XC
# _ über	=NEa
# a #	C<aE
# a estg	HI?a
# a m	@HBf
# a month	[K[:
# a suo	5Kk7
# a week	aHY:
# ab	K@HX
# abgebucht	fJ==
# abgelaufen	?Df:
# abgelehnt	-@l=
# abr	>E<h
# account	?[3X
# account #	GFEa
# acompte	:DaN
# addebito	pJ?0
# admin	CJFb
# af	kC<6
# afschrijv	mH;5
# after	3FcD
# against	EZ>X
# ago	DMJa
# ago #	DMJa
# al	@ABk
# al #	?C@j
# alle	CHFa
# alle #	CHFa
# allegato	@GJZ
# altrimenti	LK@a
# am	JD>c
# am #	gE;A
# amount	XB1W
# amount due	_F7J
# amount payable	=MHa
# an	K?8b
# and	PO;[
# and #	<GHj
# and is	DJAd
# and we'll	@KIc
# and you	F]>N
# annual	EMLa
# ans	8@8m
# ante	CG>g
# ante del	EI?f
# août	H<aI
# aplicada	A8j9
# appli	57WZ
# april #	Y<AO
# aprile	dLP<
# aprile #	IF;e
# are	<FNb
# assessment	AKGa
# assolta	KICa
# assolta sull'originale	KICa
# at	@LEe
# au	@:^O
# au #	I8VS
# auf	UY<N
# aufgehoben	Cc;?
# august #	PF2a
# augustu	L;ST
# autr client	GMa@
# avril	N::Z
# avril #	O?:U
# b	?a5V
# back	HJ@b
# bags	9CDg
# balance	T6XH
# balance :	dN7@
# balance due	8J5o
# balance ¤	dLS3
# bank	=JEe
# before	GNFb
# beglichen	]AU;
# bei	8>.s
# belast	n@)8
# belastet	cC>@
# betrag	?FVU
# bij	0@^T
# bill	BEEb
# bis	<TFV
# bis #	>UHS
# blijft	F6k8
# blijft staan	JAaC
# bonifico	9KZZ
# bridge	8IJi
# brussel	@EEa
# btw	EIIa
# bus	AFLc
# bus #	AFLc
# by #	>ISZ
# by card	JOg<
# by direct	dME>
# by friday	EKEd
# c	98?n
# c #	HFLa
# call	:U@]
# card	hJD9
# cargo	QE@W
# carta	eC;;
# charg	aK=C
# charge	3^LU
# charge is	Da@C
# che	>KUS
# check	eJ5B
# chf	Z<;T
# chf #	Z?:O
# come	lE?6
# comme	cG?B
# como	ZL@P
# como siempre	aMCH
# con	S@MQ
# could	=IcC
# could not	=IcC
# cover	gC5G
# cover this	aEEB
# cr	8AZQ
# credit	@K[T
# cuota	9@?k
# cuota #	;EFf
# d	CCJa
# da	()mL
# da pagare	7CgA
# da versare	53]R
# dagen	4?Gi
# dagen na	GJ8i
# dal conto	aHDB
# danach	HLAa
# dat	=K^T
# dated	Dh<:
# dated #	Dh<:
# day	?WGU
# day cool	G[P@
# days	5TRW
# days #	HFFe
# days after	MK:f
# days and	Ea[8
# days for	HI>b
# days i	LMAa
# days in	KE9h
# days net	BM9i
# days of	KFEb
# days to	NNAa
# de	]G9W
# de #	23Qo
# de abril	W7IO
# de agosto	Z9TE
# de cada	aLFB
# de chaque	LLa:
# de diciembre	6B/s
# de enero	ZF5U
# de febrero	aC5T
# de julio	X@FN
# de mayo	Z]?B
# de noviembre	R@IY
# de octubre	aHH:
# de rest	?JaE
# de septiembre	_K;N
# debe	HDf;
# debit	lC>4
# debit #	fD>:
# dec	L?CZ
# dec #	ZB@N
# dec thank	HLj5
# december	KI3f
# december and	?EDg
# declin	/=p4
# del	@U9_
# del #	+Y<[
# del mese	[JT;
# delen	>BaB
# den	<ECe
# denegada	;?h7
# deposit	=GAk
# des	cDF=
# dgn	aJK9
# dh	8=Bg
# di	W67c
# di #	V?=W
# dic	7@9n
# dic #	;HEi
# dicembre	AN;f
# dicembre #	OC?]
# dicembre quota	G_Q4
# die	T2TQ
# dm	DYb;
# do	LW5a
# do not	ba8<
# door	>DFa
# du	OS=a
# du #	;N<d
# du mois	aIO6
# due #	IJ@j
# due by	NN?c
# due on	IDa@
# débitée	q<-7
# débitée de	gG9<
# décembre	=ADm
# décembre #	=F=i
# décembre nous	Fd7A
# días	39Ne
# días a	FM<e
# días de	KM>b
# días desde	KMb>
# días hábil	BK;e
# e #	DGJb
# e genoeg	_LF@
# e geïncasseerd	cL>E
# e mensualité	YNV?
# e provision	FKGb
# e termijn	8HCk
# e versement	BFBc
# each	ABDe
# each and	=JaC
# ein	UC=X
# eingezogen	eFC<
# einzug	oB=-
# el	AfCG
# el #	<hH9
# en	;=>n
# ene	O=;V
# ene #	P@@S
# entro	DH=f
# entro il	HI?c
# er	I9P[
# er avril	dH@B
# er février	MJ@_
# er janvier	GICa
# er karte	_>P3
# er mai	EK<d
# er trimestre	BLIa
# er versement	AMMa
# erlassen	Bd=:
# ersetzt	Dc=F
# es	;MAd
# estimat	:GCk
# et	O>SP
# eur	7EgG
# eur #	c3%E
# eur au	GKc=
# eur fällig	CI>c
# eur tag	[HN?
# eur zahlbar	IO;e
# eur zu	FK?a
# eur zum	lDD5
# euro	CR=b
# euro :	BaCD
# euro bitte	CMcA
# euro che	LaH>
# euro non	Ab?G
# euro voor	WL];
# exces	<JYQ
# exit	8JMi
# expirée	5?l=
# f	5TGa
# f #	@]0K
# f cfa	EJDa
# factura	[J=Z
# facture	=OEa
# favor	FBaA
# favor de	FBaA
# feb	RA6[
# feb #	PI=U
# febbraio	aO-M
# febbraio #	@A<i
# febbraio e	M^G>
# februar	ZU?G
# februar von	aKCB
# februari	d@6L
# februari #	R93X
# februari en	;KBe
# february	ZJ8U
# february #	XI:Q
# february and	4b@H
# fecha	aICA
# fecha de	aIC@
# fee	MFaD
# final	9@Za
# for ella's	XLa<
# for you	:J]P
# for your	AZ>X
# frai	A@Be
# full	HZ@X
# fällig	ZD9V
# fälligkeit	aK=O
# février	VJ.[
# février #	DB4l
# février et	[_=;
# für	cB>H
# gaat	aJD@
# gal	:GJd
# gb	>>>j
# gennaio	a2:P
# gennaio #	TA/V
# gesamt	?HMb
# geweigerd	&?n<
# gewähren	OO>b
# gewähren wir	OO>b
# geïncasseerd	dJG;
# gg	8AGf
# giorni	>=N_
# giorni al	HGd=
# giorni di	YJ9a
# giorni prima	KL?a
# giugno	b_>5
# giugno #	b9<C
# già	b>GC
# go	YG?N
# goes	hI><
# gracia	gDF2
# grazie	/Es8
# h	8=aZ
# h #	:FSa
# h avant	K?c=
# h à	KJaA
# haben	7<O_
# haben wir	8>Qa
# has	:MTY
# has been	=O]K
# has not	MJ>b
# have	cG;D
# hebben	De7K
# heur	2_FG
# hoeft	EcC<
# hoeft niet	EcC<
# hoja	GBEc
# hora	F<eD
# hora de	KIaB
# hour	9>fG
# hour notice	DCaF
# hrs	I8^N
# i	TA:d
# i v	BCBc
# if	DKDf
# ihre	BG:f
# il	PF9]
# importo	5_;L
# in	NT3^
# in #	BLHb
# in full	Ea?F
# incasseren	eC?@
# incassokosten	?H=g
# instalment	=KIf
# insurance	DMGa
# interest	>JGf
# invoice	GD?h
# is	GBEe
# is due	;BYQ
# is for	H;h>
# is still	JM=d
# issu	Ec@G
# ist	9RWM
# iva	fC;D
# iva #	@KKe
# j	aFIA
# jaar	?E;i
# jan	M:8e
# januar	EaW5
# januari	SH%h
# januari #	K>,e
# january	TJ@W
# january #	XE@Y
# january ?	IJHa
# janvier	c;4T
# janvier #	GB5f
# janvier au	BLIa
# janvier et	iME8
# jour	/H7u
# jour aprè	FL8h
# jour de	LKBa
# juillet	RK@Z
# jul	8C[Z
# jul #	>FFa
# juli	D7ZS
# juli :	<G>d
# july	<AeH
# july #	.GBw
# jun	mC48
# june #	AO4l
# june and	OKa>
# june to	HNaA
# juni	ZVa5
# juni #	;4XZ
# juni :	@3YN
# juni tot	FDb@
# k	27=p
# kd	=EIf
# kg	5;?o
# kl	<FKh
# km	;B=o
# km h	HIDa
# komt	EdA>
# konden	;IPZ
# kort	8Dj?
# kosten	DIBa
# kr	S:8Z
# kr #	bH9A
# ksh	8NPi
# ksh #	8NPi
# kva	D:Cg
# kw	:CDg
# kwh	1<Oj
# kwh #	GGGa
# kwh teruggeleverd	FHb@
# kwijt	Ah78
# kč	2BJq
# l	5].g
# l #	;c1S
# la	R@F[
# labour	=DFf
# late	=FQZ
# late fee	FJ@e
# le	Wb3;
# le #	Ed=9
# leav	_FW;
# left	[?LF
# left to	TCY4
# less	@H@e
# lesson	<FAh
# litr	<CDk
# m	:9Kc
# m #	8IGn
# m ¤	3>_F
# m à	JGAb
# maart #	RA.^
# maart is	@8dA
# maggio	a_:;
# maggio #	]5EF
# maggio residuo	U@X=
# mahnspesen	@IAc
# mai #	I0S[
# mai solde	V5ZA
# mandate	fGP5
# mar	V:PN
# mar #	W;UI
# march	X>NQ
# march #	^D8O
# march :	WN;T
# mars	HQ=_
# mars #	T:9_
# marzo	e1FA
# marzo #	Z?8J
# may	a_E;
# may #	V:(c
# may please	^MS:
# mc	:?Ag
# mei	dS,C
# mei #	>;Ai
# mei is	=JeE
# merci	TK?U
# mese	A@?f
# mesi	?;1o
# mg	EDBd
# mg l	EDBd
# mile	c::E
# min	CGEc
# mm	>EDa
# moet u	MMaA
# mois	0=U^
# month	2CWa
# month ¤	?M6l
# ms	AGAa
# mxn	jG6=
# märz	?BcK
# n	;DIk
# n a	?LNd
# nacht	F?e=
# nd part	9MMj
# netto	;J]S
# new	7@R_
# next	iCC9
# next charge	aNG@
# nicht	08]]
# nicht mehr	;D_Q
# niet	MUY?
# niet van	?HaC
# night	W6aA
# no	[a(J
# no balance	Bf=;
# no haga	aHG>
# noch	X@A^
# nog	48Jc
# nog te	5CcI
# non	N5UR
# non faccia	hH7J
# not	6EZQ
# not cover	7Km7
# noth	dc:4
# noth further	aFBD
# nov	2R5l
# nov #	2V:c
# november	??-w
# november #	=G=o
# novembre	6Y8a
# novembre #	>96n
# novembre e	MGCa
# nr	BBBd
# nr #	BBBd
# oct	KC=_
# october #	<HCl
# octobre #	<E8m
# octobre :	_H>G
# of	E?Ic
# of #	K@8b
# of the	>KYO
# of this	MNc<
# of which	CO>c
# of your	N?KX
# of ¤	BMHb
# off	LJa>
# offen	<>bB
# office	IB<d
# oktober	D>Gb
# oktober #	FEBb
# om	CHAa
# omstreek	dEI<
# on	iV@8
# on the	XA0]
# online	9Fl4
# op	U4RN
# op #	Y:RH
# open	KEAa
# openstaand	:^X;
# openstaand ¤	:^X;
# operación	[9K1
# or	GK6n
# or your	IMBa
# ore	?3Oa
# otherwise	DNFa
# ottobre	?DfF
# outstand	??WR
# over	[8X>
# owner	ZLS<
# owner to	ZLS;
# pagamento	>De;
# pagare	?HbA
# pagare con	?HbA
# pague	<=k:
# pague ante	I>c?
# paid	1J^V
# paid by	6KcJ
# par	E=8d
# pari	DGDa
# past	@GaA
# past due	@GaA
# patient	8>XQ
# payable	9FVS
# payment	2HEe
# payment due	>L=f
# payment of	?OGd
# penalty	FG>c
# per	69Qa
# per il	3=l5
# periodo	7H;j
# personen	CABd
# place	GIGa
# please	B=YW
# please pay	F?aO
# plus	GF<d
# pm	<FHj
# pm on	BNNa
# point	9HEi
# por	@Pg5
# pour	W]@G
# premium	@H]M
# previou	DKIa
# previou balance	DKIa
# prima	?A[U
# prime	A;cE
# property	CJJa
# prélèvement	hJD6
# prélèvement le	dKD;
# punto	a@CE
# purchas	BKj:
# qm	;;Ci
# r	7FJl
# r #	;KNf
# rang	BIIb
# rate	HK@_
# rd part	7MMk
# re	?CIf
# real	EC9h
# receiv	8MFi
# rechazada	6El<
# recibo	?AN[
# refund	[KP9
# refusée	78l9
# rejeté	FNCa
# remain	]a>D
# remit	GId=
# rent	BMEd
# repa	CDAb
# residuo	aIN>
# residuo ¤	aIN>
# resta	XES6
# restant	_?M=
# restant ¤	_?M=
# restbetrag	V9a8
# restbetrag #	/=pC
# restbetrag zero	mC3=
# resto	7LhG
# return	.B_M
# rue	AHCe
# s	8CAm
# saldo	Z?4]
# scadenza	W>IX
# scaduta	6<eC
# scaduta il	@IQ[
# schrijven	bM@G
# schrijven wij	bM@G
# se	K@VO
# second	AKHa
# send	aKBA
# sepa	gK8B
# sepa direct	cM<E
# sept	Vd:6
# september	?VVH
# september #	3@=w
# septembre	7UQY
# session	AGBb
# settembre	a?5I
# sgb	=[SC
# sgb v	=[SC
# sind	FC9h
# smc	GEGa
# so	:]<[
# so your	L^L;
# spese	&/bI
# spese di	AEBc
# st #	>Od@
# st february	AMNa
# st half	;KLg
# st march	aMC>
# st payment	>NHc
# staat	?ENY
# stand	4-_c
# start	?KZQ
# std	;R<Z
# std à	FW>Q
# still	:=cH
# still to	:Mk:
# storneringskosten	D@YO
# student	_L@C
# stunden	2]Z?
# subscription	:ECg
# summe	<g8@
# summe #	Ci9;
# sur votre	aMKB
# t	67]Q
# t m	)AaH
# t n	?IMc
# tage	Y=8_
# tage netto	2HXO
# tagen	?BL]
# tagen mit	NO?a
# tagen ohne	MK<c
# te	K>M[
# te voldoen	7F[U
# ter	8g8;
# termijnen	XM@W
# th #	>Od@
# th and	KOb<
# th as	_ML=
# th instalment	ALJb
# th january	<GEg
# th march	?JHa
# th or	>Od@
# the	HI>c
# the first	@OMb
# this	<^=S
# through	^K[<
# tl	;FLf
# to	@HOc
# to #	?KHk
# to be	YM?Q
# to pay	C<]L
# tot	EEBc
# tot #	GFBb
# totaal	?EEe
# total	H6Ei
# total ¤	aHEC
# totale	,.Jq
# totale da	>HYV
# transazione	_=L>
# täglich	J?Ia
# täglich #	J?Ia
# u	=A=i
# uhr	NB@[
# uiterlijk	1KCn
# und	P<Ba
# und #	U?7a
# under	U@PP
# unles	9LFj
# unpaid debit	?_BS
# unter	]K?V
# ustg	?9Bf
# uur	9XRK
# uur à	ID<d
# v	?8Bl
# va	HL@a
# van	]2.X
# van #	V5:Y
# van uw	]B5L
# vat	BFBi
# verlopen	;Dd?
# verrechnet	aF?E
# verschuldigd	F>aL
# vervallen	32hF
# vervuilingseenheden	DCHa
# verzichten	Aa>F
# verzichten wir	Aa>F
# vielen	7Ik8
# vielen dank	7Ik8
# visa	NH[<
# vom	DN2d
# vom #	<P3d
# von	RB6[
# von #	P<HY
# von ihrem	RI6X
# voor	P?ZJ
# votre	JJ>c
# vous	AMFb
# vvg	CFAa
# was	>>j@
# was declin	4Dn8
# water	AKId
# we	FFEd
# we will	SM<]
# we'll collect	bMH=
# week	FJCb
# weken	KJ?_
# werkdagen	BE?b
# when	]H>M
# which	[@XC
# wieder	;CaO
# will	aF9N
# will be	cI=F
# will leave	jIC9
# wird	gPD8
# wird aufgehoben	EeD;
# wirksam	>_Y4
# without	bIEB
# without further	eLF<
# wordt	aC2P
# wurde	V7XA
# wurde von	:LeJ
# x	G>Ja
# x #	Q@RN
# x ¤	:H:l
# xxx	>AFh
# y	c96R
# year	_D6M
# year and	LO@a
# your	=BO^
# your new	<Jf=
# zahlbar	KN:f
# zelf	;GfA
# zelf overmaken	<GbE
# zero	(B<{
# zero #	3IOm
# ziehen	gBA9
# ziehen wir	gBA9
# zu	77Pb
# zu #	D@Kf
# zu zahlen	CIbC
# zzz	aIBA
# zzz #	aIBA
# zł	5CJm
# ¤	;JZV
# ¤ #	YJ?T
# ¤ :	0^6Z
# ¤ al	FHi3
# ¤ am	.BKg
# ¤ an	GMg7
# ¤ aucun	GaC?
# ¤ bankgebühr	KIa@
# ¤ bei	8BaF
# ¤ bereit	A@H_
# ¤ bezahlt	4MDm
# ¤ bis	ML?c
# ¤ brutto	BIb?
# ¤ buchen	nL?6
# ¤ cotisation	?CaG
# ¤ da	YL@W
# ¤ die	DGbF
# ¤ débité	dL<@
# ¤ el	DLa@
# ¤ en	T>[@
# ¤ est	AJ9g
# ¤ frai	B@>d
# ¤ fällig	<E=i
# ¤ ils	EAh7
# ¤ im	MGa<
# ¤ in	b9GG
# ¤ ist	:?H_
# ¤ la	NKi9
# ¤ mahnkosten	CH<e
# ¤ ne	ASZ6
# ¤ non	>PaF
# ¤ offen	-BUb
# ¤ par	_B@N
# ¤ pendient	?DOY
# ¤ per	ZF=Y
# ¤ por	W;SK
# ¤ pour	:EAf
# ¤ prélevé	fKA;
# ¤ que	6_BY
# ¤ qui	RM[?
# ¤ restano	CKa@
# ¤ reste	5GMa
# ¤ se	aG9T
# ¤ sera	oL?3
# ¤ seront	aNBE
# ¤ si	ZK8R
# ¤ sin	>Wa6
# ¤ solde	9FQY
# ¤ sulla	bL?@
# ¤ sur	eHE@
# ¤ total	B=La
# ¤ ttc	[C?X
# ¤ wir	aJCC
# ¤ wird	_a@2
# ¤ zu	=CQZ
# ¤ à	;<cN
# ¤ échéance	3KIi
# ª	<IFg
# ª rata	@JFb
# º	P;BW
# º b	@EIa
# à #	AF?i
# è stato	ZCQ=
# échéance	^F=E
# échéance du	[G>H
# über	@LEa
%	;NWU
% #	CJHb
% :	<=Na
% : #	FC7j
% : ¤	KKBa
% _ #	56/~
% _ a	@@aT
% _ added	CJKc
% _ bei	MNa>
% _ de	A@]P
% _ descuento	;JWQ
% _ documento	EWR<
% _ el	DHb@
% _ l'assurance	fJ;=
% _ la	a:W3
% _ month	AJ=g
% _ su	VBV?
% _ to	I@aA
% _ with	=NIc
% _ your	@J_G
% _ zero	>b;C
% _ ¤	EF=e
% _ à	>9fG
% a month	DMEa
% de	>@aQ
% de descuento	;JWQ
% de la	8Gl7
% del	9Ik6
% der	MCaA
% des	EDf6
% of	D?k7
% on	5E[[
% par	^H6V
% par l'assurance	fJ;=
% penalty	BHCf
% per	<=VT
% per month	GLAa
% por	a=X/
% por su	VBV?
% receiv	=NIc
% receiv with	=NIc
% resto	B@f:
% resto a	B@f:
% skonto	=CTT
% skonto bei	MNa>
% totale	EWR<
% totale documento	EWR<
% van	EEb=
% van de	EEb=
% zu	IFp2
% à	<E<k
% à la	AH@d
:	V@PV
: # #	a<3V
: # %	V8VF
: # :	3F=s
: # a	2LGp
: # am	9OOg
: # aug	aHBA
: # days	3BWT
: # de	:=7t
: # dec	cHH@
: # días	FL;d
: # eur	d:#L
: # euro	;CBg
: # february	2JHq
: # février	]H>H
: # h	HJ@c
: # jour	EJ<e
: # june	GMAc
: # kwh	HHaB
: # maart	[I>K
: # may	DHHa
: # mese	<FDf
: # on	ANIa
: # tage	,FWS
: # to	=KNc
: # ¤	FaX:
: _ %	V8VF
: _ :	,?fB
: _ a	^5IP
: _ al	W@V=
: _ am	PX:a
: _ amount	DcU5
: _ ante	IJa?
: _ au	:J_S
: _ aug	aHBA
: _ automatico	aOBE
: _ automatique	pN0J
: _ avant	HEe?
: _ año	@IaL
: _ b	DEHa
: _ bancaria	oK0@
: _ basislastschrift	aKAF
: _ bedrag	aM>M
: _ bereit	lL1C
: _ betaald	I:^:
: _ bij	GCa?
: _ bis	LLBb
: _ brandt	EGFa
: _ by	>Hh=
: _ caisse	fI?9
: _ cancelada	AM.c
: _ card	:KP]
: _ charge	P8LZ
: _ compte	AA_?
: _ con	8D@f
: _ cuota	CMc:
: _ dal	8_<U
: _ datum	BDh:
: _ days	3BWT
: _ de	I^U9
: _ debit	lLA5
: _ dec	cHH@
: _ del	^D5]
: _ demande	FEc@
: _ der	8?bB
: _ des	@aE@
: _ deve	aB8W
: _ di	SC:c
: _ direct	jJ88
: _ diretto	oM2I
: _ domiciliación	AIbA
: _ domiciliado	cN<I
: _ du	]9b,
: _ démarche	UIU6
: _ días	FL;d
: _ e	IH@^
: _ el	4aWK
: _ ending	aK>C
: _ enroll	3CVR
: _ entro	JJ<e
: _ est	b?=C
: _ eur	d:#L
: _ euro	;CBg
: _ f	A<@h
: _ fattura	8Ag@
: _ february	2JHq
: _ for	AABd
: _ from	8HcN
: _ février	]H>H
: _ geht	5IaT
: _ gennaio	=LXZ
: _ h	HJ@c
: _ het	GOh:
: _ huésp	UAZ8
: _ i	MNa?
: _ il	WG[6
: _ im	^GK=
: _ incasso	VAR@
: _ jan	?MLc
: _ jour	BH;h
: _ june	GMAc
: _ kein	=Gn0
: _ kosten	KH_>
: _ krankenkasse	aN>J
: _ kwh	HHaB
: _ l	FFCa
: _ la	XaC1
: _ lastschrift	T:V=
: _ le	@;Ef
: _ left	<MKc
: _ lesen	Da?A
: _ life	=k<6
: _ m	eC6F
: _ maart	[I>K
: _ mastercard	=Fq)
: _ mese	:CaR
: _ mit	^F=N
: _ mokoena	EDCb
: _ n	FCHa
: _ naar	aDZ2
: _ nicht	4HdK
: _ no	1CcU
: _ non	4da,
: _ o	ENAa
: _ ondertekenen	FHaA
: _ ons	@Kd?
: _ ontoereikend	D>eA
: _ op	[E^>
: _ or	@JaA
: _ ou	6Ek>
: _ padre	QAX>
: _ paga	PJ[;
: _ pagar	jF5?
: _ par	Gg*W
: _ pay	aLY;
: _ pays	hFV(
: _ penalty	F6d?
: _ postale	;Jf<
: _ prélèvement	8Dj:
: _ póliza	fE><
: _ questa	@Md9
: _ receipt	C@K[
: _ recibo	4DaU
: _ reken	f@9?
: _ return	>IYS
: _ risico	?DOX
: _ salda	?M_S
: _ sans	Ha@E
: _ sepa	sK2<
: _ sie	BMaJ
: _ sin	DcP9
: _ somma	YZA?
: _ sort	JMa@
: _ t	@=Dh
: _ tage	,FWS
: _ the	@A5l
: _ titulaire	eG>=
: _ to	hT<0
: _ ventanilla	?K[O
: _ votre	DLk3
: _ vous	6@Y[
: _ wird	U>ZJ
: _ wordt	TL[=
: _ you	:fI:
: _ zero	v:3>
: _ ziekenfond	dL;D
: _ ¤	X^Q5
: _ è	fB;Q
: a	_A3M
: acceptgiro	+7t2
: addebito	oK>9
: addebito diretto	oM2I
: addebito in	dN=D
: adeudo	gN9F
: annullata	Ao2G
: annulliert	Hd>I
: annulé	Cj5H
: annulée	Bm5J
: anulada	Ge5I
: aucune	UIU6
: aucune démarche	UIU6
: automatische	mM3H
: automatische incasso	mM3H
: bankeinzug	|A"1
: binnen	MFa@
: binnen #	MFa@
: bitte	BFv(
: bollettino	7Hj:
: bollettino postale	;Jf<
: bonifico	(C^W
: bonifico bancario	3FQ[
: by	@NaC
: c	BCFb
: call	;NcL
: cancelado	?q-@
: cargo	RHX7
: cash	6Lk:
: chf	=4o7
: chf #	=4o7
: chèque	2EhH
: chèque ou	;HaJ
: claim	a9_-
: cobro	N0g<
: credit	D_D@
: d	<=Eh
: da	:HaX
: dal	AD9f
: das	GHaC
: dd	t>>-
: dd #	cM<?
: deduct	bG=B
: deduct at	bG=B
: der	=a:Z
: direct	kLA5
: direct debit	kLA5
: domiciliación	iL6C
: domiciliación bancaria	gL7D
: domiciliazione	fN=C
: domiciliazione bancaria	fN=C
: du	aL<G
: du #	aL<G
: débit	QI;[
: débit le	9LU_
: eigen	@DTU
: eigen risico	?DOX
: el	P6g9
: el huésp	UAZ8
: eliminata	8j3;
: elle	@Ih;
: elle vous	@Ih;
: en	>G[Q
: en ventanilla	?K[O
: es	M<^=
: este	?E_R
: este año	@JcD
: facture	_UB8
: factuur	[>UB
: factuur naar	aDZ2
: feb	?LGc
: fr	aF>C
: fr #	aF>C
: full	AeL9
: geannuleerd	7p31
: geef	?Lc@
: het	aCG@
: het ziekenfond	dL;D
: iban	9Bj5
: iban :	9Bj5
: ihre	_M;T
: ihre krankenkasse	aN>J
: il	Wa*Y
: importo	VY@F
: in	=CNc
: incasso	a=H%
: ingetrokken	Be8@
: invullen	FHaA
: invullen ondertekenen	FHaA
: ja	v?*9
: january	FMIa
: january #	FMIa
: k	EFDb
: l'addebito	aH:V
: l'importo	mE1G
: l'importo è	gF8G
: l'urssaf	aKAF
: la	i;FC
: la caisse	fI?9
: la fattura	8Ag@
: la somma	YZA?
: lastschrift	xH)8
: le	K@aB
: les	?QXH
: ls	p2N*
: m	9F<h
: machtig	mG4?
: march	ALJa
: march #	ALJa
: merci	GJaB
: merci de	GJaB
: mme	7>@i
: monthly	dL?:
: monthly direct	dL?:
: mr	ADFa
: mrs	CDEa
: ms	?EEc
: n	*@pG
: ne	EN?^
: nee	%Cy7
: nein	%9x6
: net	CLIa
: net #	CLIa
: neu	8:p1
: next	aHH?
: nil	m587
: no	#JqQ
: non	4An<
: non deve	eB?A
: none	"={<
: not	3<N[
: not enroll	5DPV
: néant	tV+(
: off	-Cr3
: on	e?6L
: overschrijv	5El=
: paga	aLAI
: paghi	JCaB
: paiement	?KF]
: pay	EM:g
: payment	;K<g
: paypal	HD^9
: per	DOe5
: provision	;>k7
: prélèvement	fID1
: prélèvement automatique	pN0J
: prélèvement sepa	uL)B
: quota	7Dg=
: r	H?Ca
: r ¤	CHJc
: rechnung	Q<aJ
: recibo	g@*a
: recibo domiciliado	_N@J
: remplissez	MKc<
: remplissez le	MKc<
: revers	:l08
: rid	p<*7
: s	^A:L
: s #	aE>A
: saldo	;;o3
: saldo ontoereikend	D>eA
: scan	INc>
: sdd	oG07
: sdd mandato	aL>I
: se	EW[5
: see	15Ze
: selbstzahler	*9y&
: sepa	nI2A
: sepa basislastschrift	aKAF
: sepa lastschrift	jK6E
: sie	@FKa
: so	6Z_A
: so lesen	Da?A
: storniert	Gi8I
: strictly	CEc=
: strictly #	CEc=
: su	a95X
: sì	pI0=
: t	V?CR
: taken	fLC9
: taken #	fLC9
: tarjeta	aN5W
: this	CEh7
: ticket	E>g9
: transferencia	&AiN
: transferencia domiciliación	AIbA
: transferencia recibo	:Ll5
: transferencia sin	DKaB
: u	<ANa
: un	C?L]
: uw	VJ=^
: ventanilla	@Jc=
: versare	?@i5
: via	BKBd
: virement	<Ig<
: visa #	aG.V
: visa mastercard	=Fq)
: void	:m17
: void #	>fA;
: votre compte	aO@N
: vous	aFR?
: we	ECaF
: we'll	]J^9
: wird	]D;P
: wohnfläche	<>?h
: yes	_F2a
: your	]B3Y
: zero	pO16
: zero ¤	rL4"
: ¤ zero	v:3>
: à	1Dp7
: überweisung	1@hC
: überweisung kein	EKc?
;	JAbH
; _ account	]FO=
; _ are	^E]2
; _ balance	CNaB
; _ de	0Hp;
; _ demá	?NaJ
; _ else	BMe=
; _ have	MUX>
; _ is	ZW>L
; _ la	D9]V
; _ no	?KNY
; _ premium	N[@T
; _ reste	GMi6
; _ se	<LcF
; _ zahlen	MFc=
; _ überweisen	NPe;
; a	bD8U
; bitte	DNf>
; copia	eC<?
; de	]]==
; el	TE_2
; everyone	BMe=
; everyone else	BMe=
; het	;HaJ
; if	XO^;
; il	Z@]:
; in	V9EX
; la	?@WZ
; le reste	GMi6
; los	?NaK
; los demá	?NaJ
; noth	ZW>K
; noth is	ZW>K
; per	=HaI
; please	[UM<
; the	NDi6
; the balance	CNaB
; u	9Rg3
; votre	eFD@
; you	>M^O
?	#*R}
? _ auf	H@XN
? _ dan	CLt(
? _ de	@IdA
? _ het	@Jr-
? _ hoeft	>Hs/
? _ in	8Ij7
? _ kunt	KEdC
? _ la	@@r+
? _ sie	HK@a
? bel	DCCa
? betaal	MOc=
? chieda	CKf9
? dan	>Cw.
? dan hoeft	?Jg>
? dan kunt	KEdC
? dann	CHn.
? demandez	ILb@
? regel	GKe;
? regel het	GKe;
? u	KLo/
? votre	:IaL
? vraag	LKc>
? vul	ALf:
? you	KNd9
a #	=XRM
a # #	3@[[
a # días	QCa;
a # euro	Lh6D
a :	@A?g
a _ #	K(iF
a _ :	84a^
a _ ;	DJaC
a _ a	>Ai8
a _ account	]@Y;
a _ al	Bg3L
a _ and	?<aL
a _ annulée	HcBB
a _ any	LO_@
a _ aplicado	?Me>
a _ arriva	dF=@
a _ automático	YDR?
a _ avvenuto	4CkD
a _ banco	j>G0
a _ bill	@WX<
a _ by	]F3b
a _ cargo	5;dM
a _ carico	8;aR
a _ charge	EK>d
a _ compañía	?Gi8
a _ con	BKbP
a _ cost	?JaB
a _ così	Ua=4
a _ cubre	gH:B
a _ cuenta	iCAA
a _ da	[I?T
a _ data	TE^>
a _ date	DJk0
a _ days	HFIa
a _ de	a:=X
a _ debito	j;:=
a _ del	L=o,
a _ dell'assicurato	3CXT
a _ dell'assistito	CAe8
a _ dell'azienda	f?=<
a _ dell'ente	iB96
a _ dell'inquilino	3Dg<
a _ dell'ospite	2Dk8
a _ della	a<N:
a _ dello	VDX<
a _ di	J@WN
a _ débitée	bI?E
a _ días	QCa;
a _ e	==bB
a _ el	^2RS
a _ en	1=_R
a _ entro	KL>b
a _ esta	@h;5
a _ euro	Lh6D
a _ factura	D?]P
a _ fattura	Ad5^
a _ favor	KaO8
a _ fin	EHd>
a _ for	BaZ<
a _ form	HMbA
a _ gesture	D[P;
a _ giorno	IJf8
a _ il	E=Na
a _ in	ACEb
a _ invoice	;Ka%
a _ l'intero	=HYO
a _ la	O8a@
a _ le	]CT;
a _ letter	HOc=
a _ los	:aIG
a _ may	JAAb
a _ medicare	Y@N>
a _ mese	cJC=
a _ n	GBaG
a _ no	_5Z>
a _ non	^N+_
a _ o	FDl2
a _ of	8D]T
a _ on	:D_I
a _ one	Cc:J
a _ order	@H_F
a _ paga	EGb8
a _ please	M^L@
a _ poi	=K[S
a _ por	I;dB
a _ quedan	<DbD
a _ refusée	2BcR
a _ rejeté	?JbI
a _ ricevuto	==f=
a _ s	>8p1
a _ sa	@LYR
a _ seguro	9Gg<
a _ sin	DFBa
a _ so	9HaZ
a _ suspensión	KJa?
a _ tarjeta	jb%"
a _ terminación	F;^;
a _ to	=>2s
a _ total	aLAM
a _ totale	M^>K
a _ until	aN@J
a _ vencimiento	gFC4
a _ was	LFb>
a _ your	XGV1
a _ ¤	M2WN
a _ à	aDBA
a balance	FFFa
a bien	m?1?
a bill	EuAK
a bill :	DHi7
a bill medicare	Y@N>
a bill please	M^L@
a bill your	RGZ5
a c	R@;a
a c #	GKFa
a card	>GK^
a card for	NKc<
a cargo	a.Q8
a cargo de	l8C"
a cargo del	:2gK
a carico	k)a"
a carico del	a:T.
a carico dell'assicurato	4DUU
a carico dell'assistito	CAe8
a carico dell'azienda	f?=<
a carico dell'inquilino	3Dg<
a carico dell'ospite	2Dk8
a carico della	b8P8
a cero	5s6-
a chara	C?Db
a charge	BHcD
a charge of	BIaH
a check	Z@PI
a check for	?Ee;
a cheque	fFG<
a chi	5KZd
a cobrar	Ud:6
a complaint	?7aU
a copy	ECeA
a copy of	FCk:
a courtesy	EeL6
a credit	>Nc@
a credit of	BCg;
a credito	?8r+
a credito non	bI:E
a cubrir	CBf8
a cuenta	L2i6
a cuenta #	VGX/
a cuenta :	<KDa
a cura	_BK4
a debit	^KQ9
a debito	VI]<
a debt	ID<d
a demand	Gj<9
a due	AIi7
a due date	DJk0
a duplicate	FBf:
a débito	YDR?
a débito automático	YDR?
a efecto	>k;4
a estg	HI?a
a estg :	HI?a
a expiré	HLg6
a favor	T8b4
a favor aplicado	?Me>
a favor cubre	gH:B
a favor de	<LQ[
a favor no	6BhF
a favor quedan	?NaK
a favor total	aMAJ
a febbraio	[E>L
a fine	R=<a
a fine mese	cJC=
a fresh	HbC>
a further	YM=S
a garanzia	FBe@
a gennaio	YC9Y
a girar	VDU>
a giugno	E@dA
a goodwill	D[P;
a goodwill gesture	D[P;
a head	DLEa
a house	FG@a
a ingresar	B2gD
a ingresar #	D?h@
a ingresar :	?@TT
a la	dK?J
a la #	BIaD
a la compañía	JI]:
a la cuenta	^G8V
a la factura	D?]P
a la n	GBaG
a la suspensión	KJa?
a la tarjeta	gM;A
a las	R>0l
a las #	7J;k
a late charge	INAa
a late fee	LH:j
a lei	V:W?
a los	;;Bk
a m	@FAh
a mano	?Jg<
a member	;I]V
a mese	DFBa
a mese sin	DFBa
a miss	MKb=
a mistake	DBd?
a month when	ENb?
a new	8j6M
a new one	G_?L
a noi	:DcL
a nombre	A@]M
a nombre de	A@]M
a otro	Ja;Q
a pac	m;P*
a pac no	YAa9
a pagamento	/9s8
a pagamento avvenuto	4CkD
a pagamento ricevuto	==f=
a pagar	:2gL
a pagar #	?8]Q
a pagar en	4HfC
a pagar ¤	P=c8
a pagarlo	8Bh<
a parte	<F]J
a partir de	NI=^
a pasar	OB<^
a pasar el	OB<^
a payé	bLH@
a penalty	GG<f
a penalty of	KK@a
a petición	=Id<
a petición del	>Ja<
a place	DE=c
a posto	Ua=4
a posto così	Ua=4
a pris	EHd>
a pris fin	EHd>
a quella	A=h6
a ravenna	YS>R
a read	JL@b
a real	Ma@D
a real invoice	Ma@D
a rebate	HKb>
a receipt	aC]8
a receipt and	HHd@
a refund	IJi8
a refusé la	ALaE
a request	Z]<D
a request for	Z]<D
a review	JH7g
a réglé	QJh)
a saldo	e9X(
a seguito	OB]8
a seguito di	OB]8
a servi	aDBA
a servi à	aDBA
a spese	VDX<
a spese dello	VDX<
a sponsor	GNb>
a stand	AIb?
a stand order	AIb?
a storno	Lh0J
a storno totale	M^>K
a su	bUJ,
a su banco	i=H0
a su cargo	5;dM
a su compañía	=KeH
a su cuenta	cFN,
a su favor	K^G>
a su seguro	9Gg<
a su tarjeta	^c-(
a su vencimiento	gFC4
a summon	FMDa
a suo	>8[R
a suo carico	;=ZR
a tarjeta	R2[*
a tarjeta :	QCY8
a tarjeta terminación	F;^;
a tax	CE_>
a tax invoice	CFa1
a te	aI?R
a tu	[E=O
a usted	0Ay3
a vat	ACa5
a vat invoice	ACa5
a versare	:AK^
a versare l'intero	=HYO
a vista	6@]X
a void	DFe>
a void check	GFaA
a vs	Oj.1
a warrant	FI>d
a week	YHe1
a zero	/m65
a ¤	S8>a
a ¤ #	S8>a
a été annulée	HcBB
a été débitée	bI?E
a été refusée	2BcR
a été rejeté	?JbI
aalst	=AAe
aan	H8iB
aan :	>A@c
aan _ balie	W<Y?
aan _ en	?MdE
aan _ het	9CaN
aan _ kas	=I^Q
aan _ over	aL]2
aan _ passen	DJaC
aan _ vergo	[a86
aan _ ziekenhui	:MfC
aan de balie	W<Y?
aan de kas	=I^Q
aan een	HJ@^
aan hen	J>p0
aan het	3EiF
aan het ziekenhui	:MfC
aan maak	YFS>
aan ons	U6c4
aan ons en	?MdE
aan ons over	aL?F
aan te	DJaC
aan te passen	DJaC
aan u	6_[7
aan uw	<IL]
aanbetal	I%q/
aanbetal _ #	_?P9
aanbetal ontvangen	7IhA
aanbetal ¤	Z?S:
aanbetal ¤ #	Z?S:
aandeel	7:Ck
aangeboden	A^6K
aangerekende	68bF
aangetekend	=8@h
aangetekende	CCBa
aankoop	aDf-
aankopen	<9@d
aanman	<J,n
aanman _ ¤	LN@^
aanmaningskosten	0Ua>
aanmaningskosten _ hoofdsom	G>e<
aanmaningskosten _ we	I;c@
aanmaningskosten geschrapt	IaO<
aanmaningskosten vervallen	GAc@
aanmaningskosten zijn	Cd>;
aanslag	)_i9
aanslag _ #	D/Oa
aanslag _ te	:l3?
aanslag is	=h5K
aanslag niet	<^X3
aanslag niet te	Ch8K
aanslag verminderd	COd5
aanslag vernietigd	9o35
aanslagbiljet	88fC
aanslagbiljet #	@>>h
aanslagnummer	<=Ck
aanslagnummer #	BDJd
aansluit	7HKa
aanvraag	@?b@
aanvullend	99Qe
aanvullende	@LCc
aanvullende verzeker	@LCc
aardga	IHDb
ab	B6^X
ab #	3ASa
ab _ rechnung	@FcD
ab _ sie	WK]8
ab _ zweiten	JJ@a
ab bitte	TKd2
ab der	BHbC
ab die	KEc8
ab sie	nE86
abandon	1pG+
abandon _ frai	>i96
abandon de	3r7/
abandon de frai	>i96
abandonnée	5w9)
abbiamo	Gg<D
abbiamo _ #	W;UJ
abbiamo _ il	gG7J
abbiamo _ la	?7fP
abbiamo _ una	IUV>
abbiamo stornato	E:fC
abbiamo stornato la	E:fC
abbonamento	VZG@
abbonamento regalo	a;N)
abbuchen	2>bO
abbucher	w10'
abbuchung	Y3IJ
abbuchung #	z>2#
abbuchung _ #	f?7=
abbuchung _ ihrem	7LQf
abbuchung _ nicht	AGe:
abbuchung _ taken	cJF:
abbuchung am	sC5+
abbuchung am #	vC2,
abbuchung hat	CKcD
abbuchung hat nicht	CKcD
abbuchung von	5JZe
abbuchung von ihrem	7LQf
abbuchungsauftrag	M2d"
abbuchungsauftrag _ vor	hE6>
abbuchungsauftrag liegt	b>U"
abbuchungsauftrag liegt vor	hE6>
abbuchungsverfahren	AKaD
abbuonato	5wL&
abbuono	0oU(
abbuono totale	;j78
abend	DDAa
aber	>,Sg
aber auf	K5l<
abgabenbescheid	CDFd
abgebucht	~"T"
abgebucht _ #	f@7=
abgebucht am	f@7=
abgebucht am #	f@7=
abgebucht werden	7<h<
abgelaufen	56u3
abgelehnt	""~"
abgelehnt _ #	;Cl;
abgelehnt bitte	=Ji7
abgelehnt der	FGc=
abgelesen	4J;o
abgerechnet	]?8L
abgerufen	]>Z7
abgesagt	DBbC
abgesagte	C:i7
abgesagten	C?c>
abgesagten termin	C?c>
abgesagter	<6|%
abgesagter _ ausfallhonorar	IAa<
abgesetzt	2ua)
abgetreten	?6q1
abgezogen	v-8-
abholung	a4OM
ablage	Bb>A
ablageexemplar	3u6*
ablauf	@BEb
ablauf des	FF<e
ablesung	/87s
ablesung durch	2:;o
abmeldung	B>bH
abmeldung nach	B?cB
abn	BEHd
abn #	BEHd
abn # #	BEHd
abn _ #	BEHd
abo _ sich	PC<Y
abogada	<A=g
abona	y+P"
abona _ en	UAZ8
abona _ paciente	8Eg;
abona el	HAa7
abona el paciente	8Eg;
abona la	}97"
abona nada	gD8B
abonada	a^81
abonada _ su	=f;>
abonada en	=f;>
abonada en su	=f;>
abonan	OC[?
abonar	D?^L
abonar #	9FZO
abonar # ¤	9FZO
abonar _ #	1IoD
abonar _ cuota	@BI[
abonar _ factura	BGc=
abonar _ ventanilla	RGU>
abonar _ ¤	9FZO
abonar en ventanilla	RGU>
abonar nada	f??=
abonarlo	=SbC
abone	2Lm?
abone _ factura	DIm;
abone el	DMb>
abone en	>?h;
abone la factura	DKl:
abone por	?Jb@
abonnement	T)SR
abonnement _ #	ZF0]
abonnement _ :	aNa:
abonnement _ door	OG]?
abonnement _ à	@Lh9
abonnement du	BL4k
abonnement du #	BL4k
abonnement is	@FaP
abonnement offert	Z=S7
abonné	=AHa
abono	%fp"
abono _ #	3fV,
abono _ de	?k4@
abono _ la	Dg<>
abono a	DEb?
abono a #	DEb?
abono aplicado	LKa@
abono de	BeC=
abono de la	Gg7>
abono parcial	IBc<
abono por	:Se3
abono total	Be<@
abono total de	Be<@
abono íntegro	He8A
about	/GHl
about #	EDBb
about _ #	FL?c
about a	MKc<
about our	KDAc
about your	FB>b
above _ #	=Fd>
above sum	WH[>
abr	>E<h
abrechnung _ dem	XAS9
abrechnung _ die	LEd;
abrechnung _ direkt	IG]=
abrechnung der	=EaI
abrechnung mit	g;O-
abrechnung mit dem	XAS9
abrechnungsstelle	DHEa
abril	ZYJ@
absage	@?k6
abschlag	V?@Y
abschlag _ #	KC6d
abschlagszahlungen	5;y'
abschläge	a7X>
abschläge #	8Eh>
abschläge _ wir	;Hm6
abschnitt	C4m7
absence	9<W[
abteilung	96Z]
abtrennen	E;QZ
abtrennen _ aufbewahren	IBaA
abtrennen und	IBaA
abtrennen und aufbewahren	IBaA
abtretungserklärung	DGa?
abuela	LA?]
abuela lupe	?DEa
abui	FbB=
abui _ u	FbD<
abzgl	6=iF
abzgl gutschrift	I?bB
abzug	2=Ie
abzüglich	37r1
abzüglich geleisteter	HDh4
academy	@:?g
acc	ACHe
acc #	ACHe
acc # #	DHKa
acc _ #	DHKa
accept #	F8n2
accept _ #	A=J_
accept and	EaR8
acceptgiro	'6|'
accepté	[.e<
accepté _ #	?9dB
accepté le	A;^H
accepté le #	A;^H
acceptée	4_[,
acceptée _ #	:7n4
accertamento	>IFa
accettano	J7o6
accettano assegni	KFe9
accettato	@aX4
accettato _ #	A5n5
accident	^E7W
accidente	aIN4
accise	<<@g
accolta	F5aQ
accolto	Dw+6
accolto la	Kd:L
accompagné	CHj9
accompagné _ talon	DHi9
accompagné du	DHi9
accompagné du talon	DHi9
acconti	/2cH
acconti già	:APX
acconto	8)k>
acconto _ #	@KE]
acconto _ versato	9FWQ
acconto _ ¤	aIN>
acconto già	9FWQ
acconto già versato	9FWQ
acconto ricevuto	4Lk9
acconto versato	PB^<
acconto versato ¤	aIN>
accordé	?Xc;
accordé pour	H]Z:
accordée	9o?*
account #	II<g
account # #	4RBe
account :	[7/W
account _ :	-O5k
account _ and	GLf;
account _ are	J_G@
account _ at	@e@B
account _ be	i@9B
account _ gave	eOD>
account _ in	aPO2
account _ month	;OeH
account _ of	1Kj>
account _ the	cFKC
account _ us	]HS=
account _ ¤	Ia0M
account and	JTf6
account balance	,T@g
account balance :	/.;s
account by #	JMEa
account clos	2ik"
account ending	H9;b
account ending #	H9;b
account for	7=Mf
account for #	?MLa
account from	ODa?
account from #	ODa?
account is in	YRT3
account j	a>BI
account no	H;Ad
account number	=UaC
account number and	GLf;
account number are	J_G@
account of	@YOL
account of #	I[U@
account office	FiE8
account on	mGJ4
account on #	cCS9
account on the	hJ?=
account or	AKcD
account to	L_I>
account will	jA9>
account will be	jA9>
account with	_FP@
account with us	]HS=
account within	IBa@
account within #	IBa@
account you	eOD>
account you gave	eOD>
account ¤	GMCa
account ¤ #	GMCa
accountant	?NBa
accreditato	@Jc<
accredito	7tS#
acct	M<>^
acct #	9>@l
acct # #	?DGc
aceptación	FaP<
aceptada	g/K.
aceptado	5[JO
aceptado no	Gg6=
aceptamo	=H@b
aceptamo efectivo	=H@b
ach	^I^6
achat	h78C
acht	>@LZ
acht wochen	@CVO
achter	=D>d
achteraf	6<_M
achteraf betalen	?=UQ
achterhaald	?X]2
achterstand	<>TQ
achterzijde	<Jh;
acknowledgement	DV@Q
acompt	C:aK
acompte	>8N]
acompte # ¤	bKQ)
acompte _ #	??TS
acompte _ ¤	bKQ)
acompte de	ADi6
acompte de #	ADi6
acompte versé	9GGa
acorn	@<Be
acqui	MKd=
acqui à	MKd=
acquitte	u45/
acquitté	Xb:8
acquittée	x"R"
acquittée _ #	i??9
acquittée le	i??9
acquittée le #	i??9
acquittée par	p<28
acreedor	:Hj9
acros	@GCb
act	287q
act #	9@>h
acting	:Z8W
action	jOQ.
action _ be	EaD?
action requir	c7>I
action will	EaD?
action will be	EaD?
activado	u@)5
active	s753
active :	jE6?
active : #	bK>F
active _ #	hG8>
activity	CABc
activo	|>"4
acto	<BWZ
actual	0%^a
actual #	GD7f
actual _ #	EG:g
actual read	A;m4
actualización	F;Ea
acudir	;J[V
acuerdo	Da9U
ad	/YaC
ad addebitare	?GbE
ad uso	Bi1>
add	;@Fi
add _ #	GI<d
add ¤	GI<d
add ¤ #	GI<d
addebitare	=CfB
addebitata	z2L"
addebitate	a<Y.
addebitati	l>M"
addebitati _ carta	aM=D
addebitati sulla	aM=D
addebitati sulla carta	aM=D
addebitato	i@K0
addebitato _ #	bK?K
addebitato _ carta	m?5E
addebitato _ conto	PAY=
addebitato _ suo	aK@G
addebitato il	bK?K
addebitato il #	bK?K
addebitato in	aEP;
addebitato in conto	UFU?
addebitato su	p@-H
addebitato su carta	p@-H
addebitato sul suo	aK@G
addebiteremo	fFO7
addebiteremo il	bK=F
addebiti	;:<f
addebitiamo	hMC4
addebito	kWI"
addebito #	q?<2
addebito :	p=6-
addebito _ #	v?3*
addebito _ :	SA^9
addebito _ a	CDe6
addebito _ c	QFS>
addebito _ carta	M9W:
addebito _ conto	]=Q1
addebito _ dalla	;IgB
addebito _ il	PDY>
addebito _ in	eF<<
addebito _ insoluto	<EeA
addebito _ lsv	cJ=I
addebito _ non	RE<_
addebito _ riuscito	=AeF
addebito _ sdd	_L@K
addebito _ su	bM6N
addebito al	cJ>D
addebito al #	cJ>D
addebito automatico	aCE;
addebito automatico :	CBa;
addebito diretto	aABJ
addebito diretto lsv	cJ=I
addebito diretto non	7FGa
addebito diretto sdd	_L@K
addebito il	^IQ:
addebito il #	^IQ:
addebito in	a>M/
addebito in c	QFS>
addebito in conto	c@I5
addebito non	=AeF
addebito non riuscito	=AeF
addebito respinto	>Af?
addebito sdd	P?a7
addebito sdd il	hG9D
addebito sdd insoluto	<EeA
addebito su	J6Z9
addebito su carta	J:Y;
addebito sul	^EL=
addebito sul conto	XHR=
added	]8IM
added _ your	o;F(
added to	n:B5
added to your	o;F(
addres	KL?_
adesione all'addebito	IKaD
adeudado	cCME
adeudado en	hK?<
adeudará	cKE<
adeudará _ la	cKE<
adeudará en	cKE<
adeudará en la	cKE<
adeudo	mTA(
adeudo directo	VFX;
adeudo en	g?H9
adeudo sepa	V:Z2
adherido	a?O9
adherido _ débito	fBD<
adherido a	YDR?
adherido a débito	YDR?
adherido al	iJ6F
adherido al débito	iJ6F
adherite	>JbA
adherite _ débito	>JbA
adherite al	>JbA
adherite al débito	>JbA
adhiérase	5GkA
adhiérase _ débito	6GiC
adhiérase al	6GiC
adhiérase al débito	6GiC
adhérent	;B^T
adhérer	C?d@
adhérer au	C?d@
adhérez	5Bk8
adhérez au	:Ef<
adicional	;;Gg
adj	DV@S
adjuntamo _ de	EEaE
adjuntamo copia	EEaE
adjuntamo copia de	EEaE
adjustment	2Yc=
adjustment and	C9r.
adjustment note	H_T9
admin	77Jh
admin fee	B@PZ
admin fund	DCAb
administración	L9/r
administración :	BEIa
administración _ finca	DFCb
administrador	<;>g
administratie	*M^N
administratiekosten	98aM
administratiekosten _ #	FA;e
administratiekosten ¤	FA;e
administratiekosten ¤ #	FA;e
administratif	DE?c
administration	@TTJ
administrative	a@W<
admise	BcR6
admission _ #	aHO8
admission ¤	aHO8
admission ¤ #	aHO8
admiten	LCl1
adre	RT6Y
adresse	9=>i
adresser	ZHQ?
adressera	IBaC
adressez	A;VW
adressez vous	B<TX
adressée	hG;8
adressée au	_>O;
adressée à	aB>I
aduana	Ia?E
adult	;BAe
advance	6EUY
advance _ #	?NIe
adverse	g8E;
advice	G@>b
advocaat	U?BZ
aeroportuali	F=Wa
af	kLT"
af _ #	b?6F
af _ de	+aOM
af _ schrijven	OEa6
af _ u	[C^7
af _ uw	h@7A
af op	P@PQ
af op #	YE>L
af op de	8DVV
af te	N4l2
af te schrijven	OEa6
af van	>m32
af van de	:g9=
afbetalingsplan	JD=c
afdel	<9Cb
affitto	>Ci6
afgeboekt	uu""
afgeboekt _ #	t7<*
afgeboekt _ de	dF;E
afgeboekt _ oninbaar	AaE@
afgeboekt als	AaE@
afgeboekt als oninbaar	AaE@
afgeboekt van	k>5?
afgeboekt van de	dF;E
afgebroken	8;o1
afgegeven	UD[9
afgelast	AaL6
afgelopen	8>r)
afgerekend	y1@"
afgerekend _ uw	hC>9
afgerekend bij	i@78
afgerekend via	hC>9
afgerekend via uw	hC>9
afgeschreven	qFA0
afgeschreven ;	EFbB
afgeschreven _ creditcard	aJ@B
afgeschreven _ nl	bGD>
afgeschreven _ uw	hE<;
afgeschreven op	dLC@
afgeschreven van	x=1(
afgeschreven van creditcard	aJ@B
afgeschreven van nl	bGD>
afgeschreven van uw	hE<;
afgesproken	VA>R
afgetrokken	<Df?
afgewezen	'"~(
afgezegd	30x*
afgezegd :	IEh8
afgezegd : ¤	IEg:
afgezegd _ ¤	IEg:
afgezegde	>9u*
afgezegde afspraak	A?h1
afgifte	EJa@
afgifte van	EJa@
afhoud	a=M9
afhoud _ het	a=M9
afhoud van	a=M9
afhoud van het	a=M9
afiliado	a?F5
afloss	;@Ed
afreken	PQa1
afreken servicekosten	LC^?
afrekenen	7>n3
afrekenen bij	?Ag8
afschrijv	|9R"
afschrijv #	iIK3
afschrijv :	cIA>
afschrijv : #	cIA>
afschrijv _ #	wBD'
afschrijv in	dLI9
afschrijv op	aJ<F
afschrijv op #	aJ<F
afschrijv van	P:RN
afschrijv van #	NF_?
afschrijven	>@eE
afschrijven is	FLj-
afsluit	>6_H
afspraak	74u3
after # #	@I6n
after # april	SH^:
after # days	JHb?
after # february	VL;U
after # january	L@ST
after # march	aM?J
after # th	eMM;
after _ #	<BIf
after _ :	9]Y@
after _ april	SH^:
after _ date	KL<f
after _ february	VL;U
after _ january	L@ST
after _ march	aM?J
after _ payment	GNm3
after _ th	eMM;
after _ the	EIAd
after _ ¤	8IOV
after credit	B_=Q
after each	gI<:
after it	WMa=
after that	ED+q
after that the	FIBb
after the	@DTX
after this	RE<a
after week	IMb>
aftrek	=Bm9
aftrek _ uw	?McG
aftrek van	?GcC
aftrek van uw	?McG
afvalstoffenheff	E.Re
ag	438o
ag #	ECHa
again	Q?IY
again !	LKc<
again #	:IFh
again _ #	_E4N
again on	cH6H
again on #	dH6G
against	u]&,
against _ credit	aD?B
against _ document	DaJD
against _ invoice	_OD:
against _ on	a;E@
against invoice	@m17
against the	e;I:
against the credit	aD?B
against this	AdGC
against this document	DaJD
against your	p/96
agb	GAaB
agence	<8Gi
agencia	F8Gf
agencia :	UAZ8
agencia : el	UAZ8
agencia _ el	P?YG
agency	h21W
agent	J;Aa
agenzia	R=9e
agevolata	@=:g
aggiornamento	IC<e
aggiungono	HGc>
agm	:HFf
agm _ #	>IJb
ago	DMJa
ago #	DMJa
agosto	a[@>
agotado	.;r1
agre	@8;o
agree	@FXP
agreement	I<>g
agreement #	AHGa
agreement _ #	?EEd
agréée	@BSS
agua	,7Wi
ahead	>aDI
ahead so	FdB:
ahora	9DdL
ahorre	;:aT
ahorro	]K?O
ahorrá	ALaD
ai	DY?a
ai _ di	@C>d
ai genitori	a<BM
aid	SW.N
aid _ :	7c2J
aide	_QT+
aide _ partielle	>Fd=
aide _ totale	b?=B
aide juridictionnelle	a<Z7
aide juridictionnelle partielle	>Fd=
aide juridictionnelle totale	b?=B
aide sociale	aBN?
akela	C=Ae
akkoord	:(eE
aktiv	t4&/
al #	HY4]
al # #	Y>@R
al # %	LiB7
al # de	6@>m
al # gennaio	GI=b
al _ #	I7_J
al _ %	LiB7
al _ :	6e>K
al _ ?	GFn2
al _ a	W>YA
al _ automático	OEc2
al _ con	7Kj<
al _ crediti	A>a@
al _ de	;GLb
al _ del	2:T_
al _ della	V8QP
al _ delle	LKa?
al _ di	@cK;
al _ e	L>XN
al _ el	X?NG
al _ gennaio	GI=b
al _ het	?@ZT
al _ la	=:^P
al _ no	2aHQ
al _ o	BMbC
al _ per	ZYM3
al _ por	WKV@
al banco el	UG;T
al betaald	^<6M
al betaald ?	LGaE
al canone	CaCB
al canone di	CaCB
al cliente	Ad7G
al cobro	d[;8
al dar	@DdC
al dar de	@DdC
al débito	PE^:
al débito automático	PE^:
al día	VK;^
al final	@g==
al final no	@g>:
al fondo	DMb@
al hospital	hH9=
al ingreso	;JRU
al mes	PJa8
al mese	EId@
al momento	bW<8
al museo	<CSW
al netto	JIb?
al paciente	<BYX
al pagamento	aCN/
al pago de	WJX=
al patrocinio a	VDX<
al recupero	@XZ<
al recupero crediti	A>a@
al solito	cG@?
al taller	cGB<
al van	<Df?
al vencimiento	gG7>
al verrekend	:>j6
al versamento	<He@
alarm	?D?f
alcanza	>Ij<
alcanzó	:HiA
alcun	ca/<
alcun pagamento	WZ=E
alcun versamento	eW5>
alcuna	IIf;
alegacion	:aGF
algemene	?;=g
algemene voorwaarden	@;>e
alguna	^a9I
aliquota	ABcD
all	JO5a
all _ kindly	IMaA
all right	bLI=
all'agenzia	d8G.
all'incasso	X]A9
all'incasso _ la	aL?G
all'incasso di	?^G;
all'incasso presso	aL?G
all'incasso presso la	aL?G
all'inquilino	gCB:
all'isee	;e:?
all'ufficio tributi	EIb=
alla	a3[;
alla _ assicurazione	@I_G
alla _ automatica	ZL]6
alla _ del	?CaF
alla _ di	V@WF
alla _ il	DIc?
alla _ malati	>KbJ
alla _ rata	>LYO
alla _ restano	?LcA
alla _ sociale	YEO@
alla banca	>Gh<
alla banca del	CMaH
alla banca il	DIc?
alla cassa	JGaD
alla cassa automatica	ZL]6
alla cassa malati	>KbJ
alla cena	YEO@
alla cena sociale	YEO@
alla famiglia	[DT4
alla famiglia restano	?LcA
alla fonte	RJW>
alla scadenza	nC:2
alla società	dF:>
alla sua assicurazione	@I_G
alle	5'Si
alle #	?FBf
alle _ is	FF<a
alle _ zahlen	EJg:
alle _ überweisen	:MfB
alle anderen	7Kj?
alle anderen überweisen	:MfB
alle scadenze	JHa>
alle übrigen	EJg:
alle übrigen zahlen	EJg:
alleen	I,gL
alleen _ de	I@]M
alleen _ informatie	Z[=:
alleen als	D/_]
alleen de	:AaM
alleen deze	HBaG
alleen ter	aW97
alleen ter informatie	Z[=:
allegata	9?If
allegati	N?6f
allegato	S<=d
allen	P=8a
allgemeine	:4Y^
allo	T'QY
allo _ del	?8VU
allo studio	^7?O
allotment	<7>q
allotment #	EDFb
allow	2bCV
allow #	FI>b
allowance	5I;f
almansa	=?Ed
almeno	>>_D
almeno #	KG>c
alor	4]NP
alquiler _ contador	GGAa
alquiler del	FGAa
alquiler del contador	GGAa
already	M:ZN
already _ ?	CM@_
already _ by	BNaG
already _ please	JJd;
already _ your	JMh5
already been	aHV4
already paid	6FUY
already paid ?	CM@_
already paid please	JJd;
already pay	BNaG
already pay by	BNaG
als	CYW@
als #	=;QW
als # stunden	GAd<
als _ bezwaar	KKa;
als _ müssen	JI>a
als _ stunden	GAd<
als _ verzonden	DdE6
als de	;2jC
als gegenstandslo	@]HM
als het	?=[T
als niet	DdE6
als niet verzonden	DdE6
als oninbaar	AaE@
als privatperson	GCaB
als schadenersatz	D@TU
als u	85YW
als u bezwaar	KKa;
alsnog	AFbA
also	R80f
alta	7@fE
alte	@7S]
altijd	_<>U
alto	HH@a
altre	;B^S
altri	M7OW
altri _ entro	>GaO
altri canali	>B]N
altri eredi	aCP9
altri versino	BLaF
altri versino entro	BLaF
altrimenti	FI;d
altro	Ia[7
alumno	a?:X
alway	CGBb
am #	]XM9
am # #	WL<N
am # ab	aFR?
am # auf	a@CJ
am # des	cE=>
am # eingezogen	aFG?
am # februar	bFBA
am # nicht	?Dh:
am # und	>KDf
am # von	]I7M
am _ #	^;,^
am _ :	a?X?
am _ ab	aFR?
am _ auf	a@CJ
am _ des	cE=>
am _ eingezogen	aFG?
am _ februar	bFBA
am _ mit	SMb9
am _ nicht	=Di:
am _ tag	N@a<
am _ teil	^=Q4
am _ und	>KDf
am _ von	fG6D
am abbuchungsverfahren	AKaD
am besten	ABAc
am fälligkeitstag	eHE;
am lastschriftverfahren	M=d4
am lastschriftverfahren teil	_>M6
am monatsersten	aNJ?
am none	?C=h
am none #	@D>g
am pay	4C:m
am pay #	4C:m
am taken	o@=/
am taken #	o@=/
amalgamat	DDDa
amend	:lH2
amende	50^K
amende forfaitaire	FC=f
amende majorée	FDDa
amende minorée	EC8g
amex	a>TB
amis	P<VI
amis _ le	SCY4
amis randonneur	SCY4
amis randonneur le	SCY4
amministrazioni	@AFc
amministrazioni condominiali	ACFa
amortización	?>WV
amount #	A>Fj
amount :	@?;h
amount : ¤	BA<g
amount _ #	>=Cn
amount _ :	Hd)N
amount _ be	pEA3
amount _ by	ZB=Q
amount _ due	C=R^
amount _ or	@N_G
amount _ owe	>HaE
amount _ owed	aG8V
amount _ pay	=K=g
amount _ your	EOaA
amount _ ¤	M7SR
amount and	EaR;
amount credit	<p7-
amount due	L5MX
amount due :	EA6i
amount due ¤	S@]B
amount enclos	HDAa
amount enclos ¤	HDAa
amount of	Ad8@
amount on	@N_G
amount on or	@N_G
amount paid	:BKc
amount payable	]56T
amount payable by	^D?K
amount shown	[@XB
amount still	OJf:
amount to	iB8E
amount to be	oGF0
amount to pay	@KCb
amount you owe	>HaE
amount you owed	aG8V
amount ¤	FBBf
amount ¤ #	FBBf
ampa	a6U;
amt	[5FS
amtsgericht	>89m
an	M@_H
an _ abgetreten	H>f@
an _ bitte	JaAB
an _ of	6?eJ
an _ praxi	VE]7
an den	Z2QH
an der	a=@Q
an die	N1aI
an einem	KD?b
an estimate	IcZ2
an ihre	EHf9
an instalment	KJaB
an invoice	Bm2<
an patient	2Hh<
an sie	7Wj0
an sie bitte	JaAB
an uns	_DZ1
an unsere	UDZ=
an unsere praxi	VE]7
anbei	;:Fa
anche	33Rc
anche se	C8^O
ancora	:)u?
ancora _ il	AHi6
ancora da	DFd<
ancora dovuto	H:l8
ancora saldata	IAcE
and	EJJa
and #	>A:s
and # #	CLIc
and # april	@HGd
and # month	LO@a
and _ #	M5]O
and _ :	>D:i
and _ any	MEf=
and _ april	@HGd
and _ are	8CaO
and _ be	RaK?
and _ been	E_K=
and _ bill	aZM9
and _ by	@IDa
and _ call	ICaD
and _ fee	hX>3
and _ fees	J>Na
and _ first	dMJ<
and _ for	[e85
and _ fresh	J_E@
and _ full	JaO7
and _ half	HDFa
and _ have	Fh:?
and _ is	@KFc
and _ it	SId:
and _ letter	M_?E
and _ may	IC?a
and _ miss	:BQV
and _ month	XN@R
and _ never	KK^?
and _ number	I_?G
and _ of	GIEa
and _ on	M>C]
and _ pay	]M@S
and _ penalty	M]<Q
and _ refund	DAk4
and _ remain	HFaA
and _ run	aLDB
and _ supplement	Y@N>
and _ the	S>VM
and _ this	K7aF
and _ up	BKCa
and _ us	A_Z;
and _ was	@Ig9
and _ with	AF>d
and _ write	JDf:
and _ yet	LIe<
and _ your	IX_=
and _ ¤	3BKa
and a	@V=^
and a fresh	J_E@
and account	J_G@
and account number	J_G@
and allow	JLaA
and are	AZ]<
and bank	=GDa
and claim	BIh<
and cover	aIG@
and credit	75hB
and do	EMb>
and has	>^HL
and has been	E_K=
and have	Da@G
and i'm	GDEb
and includ	INAa
and includ #	INAa
and interest	KM@a
and is	R:=f
and it	9=cI
and it was	@Ig8
and keep	KKe=
and mail	KM;a
and never	;AYO
and never miss	:BQV
and not	@U9[
and not a	MdA;
and our	=ZGR
and owe	JcA=
and pack	;?Bc
and paid	dJ<M
and part	UCS@
and part charg	UCS@
and pay	T;OS
and pay this	B:YS
and payment	KKd;
and remov	E@Cd
and return with	HJ:e
and save	BKi9
and save ¤	FNc?
and send	GEm3
and should	G_=F
and should be	G_=F
and the first	dMJ<
and the full	JaO7
and this	@d7M
and void	Cc>>
and we'll	R@9a
and will	iPM1
and will be	ZH];
and you	6_VE
and you are	=Hh8
and you have	Ge=?
and your supplement	Y@N>
ander	O;JZ
ander _ u	ENd?
andere	=BWV
anderen	K@eC
anderen _ bitte	;KdE
anderen überweisen	:MfB
anderen überweisen bitte	=MbF
anderkonto	_6UA
andernfall	GC5i
androhung	FFBa
andré	A?Ad
anfahrt	>^@L
anfrage	E;:f
angabe	IF=f
angaben	EC;e
angeben	93If
angekommen	A=P]
angelastet	WH>Z
angenommen	:0q/
angeordnet	KJ@^
angeordnet werden	KJ@^
angerechnet	3:p/
anil	CAFb
animal	?;?g
anke	>@Ch
anlage	;B<i
anmeldung	B=8j
anmietung	]DO>
anmietung vorgelegten	aE?E
anneli	D8:h
annexe	@;>h
anni	3/UV
annika	7<@m
annika brandt	FFGa
anno	E:Ge
anno #	FKFa
anno a	YJ<W
anno scolastico	?Ja@
annual	@?Ei
annual _ :	GI@a
annual _ instruction	YLY<
annual debit	YLY<
annual debit instruction	YLY<
annual fee	HEAa
annuel	V>UE
annuelle	<8Lc
annuelle est	9KaJ
annulation	@;i4
annule _ remplace	G1t>
annule et	G1t>
annule et remplace	G1t>
annuleren	LCg6
annuleringskosten	<+y,
annuleringskosten #	C6j9
annuleringskosten # %	C6j9
annuleringskosten _ %	C6j9
annulla	I4r:
annulla _ sostituisce	J6p;
annulla e	J6p;
annulla e sostituisce	J6p;
annullamento	?,z,
annullata	6dH:
annullata _ effettuare	FaEM
annullata non	FbCM
annullata non effettuare	FaEM
annullati	LBd<
annullato	;|-5
annullato _ autotutela	FiA9
annullato dal	Ib>C
annullato e	Db@E
annullato in	FiA9
annullato in autotutela	FiA9
annulliert	=y-.
annulliert #	Dh=6
annulé	5oR"
annulé _ de	J;dI
annulé _ non	ILZ7
annulé et	Kf;C
annulé la	N>g@
annulé le	>@t*
annulé par	CWV>
annulée	8~="
annulée _ de	MQ_;
annulée _ remplacée	K^@J
annulée avant	Ka@F
annulée et	K^@J
annulée et remplacée	K^@J
année	RX'_
another	;EdM
another method	KNa=
another way	>Hn7
anpassen	>Fj6
anrufen	D=:f
ans	^Q8O
anschlus	MN?_
anschluss	K:c?
ansonsten _ sie	LOc;
ansonsten überweisen	LOc;
ansonsten überweisen sie	LOc;
answer	E?L]
ante	,DaU
ante _ #	+9W^
ante _ día	CGcD
ante _ envío	Lf;B
ante _ la	CFj9
ante _ sat	HaDE
ante _ vencimiento	MMd=
ante de	8?fD
ante de la	CFj9
ante del	,DYZ
ante del #	+8Rd
ante del día	CGcD
ante del envío	Lf;B
ante del vencimiento	MMd=
ante el sat	HaDE
anteil	B8Q[
anteil : #	;COZ
anteil _ #	;COZ
anteil an	=Eb@
anteilig	;7g@
anteilig _ #	;7fB
antelación se	JHaA
anterior	""[m
anterior _ ¤	55g@
anticipada	J>e=
anticipada :	K?c>
anticipare	aJ?D
anticipato	F<[O
anticipato _ #	LEaA
anticipato ¤	LEaA
anticipato ¤ #	LEaA
anticipo	d8J?
anticipo _ #	g>==
anticipé	E?RW
anticipée	KHd:
antigua	=McF
antrag	;4o9
antrag _ der	C;g<
antrag auf	G<g7
antwoord	G>?c
antérieur	&"mc
anual	N;?c
anual de	^D=R
anula	?7u:
anula _ sustituye	F;h@
anula el	I@cA
anula la	D?aL
anula y	F;h@
anula y sustituye	F;h@
anulación	CIa/
anulación de	C<k.
anulada	;{A'
anulada _ #	IAg<
anulada _ duplicidad	Ma@L
anulada _ la	LO]=
anulada con	FEc@
anulada el	GBd;
anulada por	Mb?L
anulada por duplicidad	Ma@L
anulada sin	I?d?
anulado	<[P-
anulado por	@bH>
anular	M@JZ
any	0:[]
any _ or	LM;d
any _ paid	LNd:
any _ return	MOb=
any branch	CL>d
any time	?@Be
anyone	EIFa
anyth	iA:D
anzahlung	6%hK
anzahlung #	:3e@
aov	aIU8
aow	aJCF
août	G<[O
apart	2=cQ
apartado	>BBc
aparte	?>YV
apeldoorn	BJMa
apertura	G=Db
apertura _ expediente	I?E_
apertura de	I?E_
apertura de expediente	I?E_
apl	RFa;
apl est	SGY=
aplicada	;&{-
aplicada _ a	H;eF
aplicada saldo	J>^H
aplicado	M:[H
aplicado :	>@Cf
aplicado : #	HLc?
aplicado _ #	HLc?
aplicado _ pagar	^IH>
aplicado _ saldo	@N_J
aplicado a	<C^H
aplicado su	@N_J
aplicado su saldo	@N_J
aplicarse _ pago	KM^@
aplicarse al	KM^@
aplicarse al pago	KM^@
aportación	?Jd?
apoyo	=>f<
app	a8IN
apparecchio	aYA=
appartement	?;:l
appartement #	DCFa
appartient	IIaA
appartient de	IIaA
appeal	6fY3
appeal _ been	FYW8
appeal _ the	JCaA
appeal has	FYW8
appeal has been	FYW8
appel	0JRY
appel _ #	96_N
appel _ cotisation	B_S0
appel de	>ZQE
appel de cotisation	B_S0
appel du	H=c?
apple	y99%
appli	BbM=
appli :	LKc=
appli : ¤	LKc=
appli _ your	>HeA
appli _ ¤	LHe;
appli to	;Fk=
appli to your	>HeA
applicano	KK@a
applicata	@Am4
applicati	LK>a
application	+<ZU
application _ financial	Ja;P
application for	;LOW
application for financial	Ja;P
applicato	Z:_1
appliqué	FKaB
apply	M<6i
apply _ you	@HaH
apply _ your	aL@C
apply for	HG;c
apply to you	@HaH
apply to your	aL@C
appointment	A@n6
appointment #	EJg:
appointment _ #	FJm3
approv	^^O4
approv #	oD;1
approv # :	oD;1
approv _ #	F[>H
approv _ :	oD;1
approv and	@b9P
approv at	Ga>G
approv at #	Ga>G
approval	fc72
approvare	6_T5
approvare in	EaP9
approvato	@EWO
appuntamento	B@_K
appuntamento _ in	HCb=
appuntamento disdetto	HCb=
appuntamento disdetto in	HCb=
apr	PE7Z
apr #	XM:O
apr # #	CHAh
apr _ #	CHAh
apr jun	7>Eg
apremio	=<WT
april #	V:<W
april # #	8ABo
april # ¤	+IDt
april _ #	3=>s
april _ to	=_?T
april _ ¤	:H?o
april's	JPe<
aprile	bEHA
aprile #	476u
aprobado	eF@;
aprobar	4c_0
aprè	J@TT
aprè _ #	ACcA
aprè _ :	c:O.
aprè _ de	9FZR
aprè le	;:k?
aprè le #	ACcA
aprè mutuelle	9Hj:
aprè mutuelle :	9Hj:
aprè paiement	[9['
aquí	@WB[
arbeidsloon	C8>h
arbeidsongeval	X?a5
arbeitgeber	~0D"
arbeitgeber _ den	ZEY5
arbeitgeber _ die	RBa2
arbeitgeber führt	bI?F
arbeitgeber führt den	bI?F
arbeitszeit	<R7a
archiv	9q54
archiv _ pas	?b?H
archiv ne	?d>H
archiv ne pas	?b?H
archivado	>lC5
archiviato	4y2(
archiviato nessuna	?g@8
archivio	<dP6
archivio non	Id<D
archivo	=q<3
archivo no	Di6B
are	C:Kh
are _ #	?Z<a
are _ be	@L[L
are _ due	L;d@
are _ enroll	;EcA
are _ for	]O;T
are _ from	:=k6
are _ in	c=S;
are _ liable	@EaD
are _ on	AFAd
are _ to	6CO^
are _ up	A_Q<
are accept	IOc<
are added	@IaH
are charg	:C]P
are enroll	hG8:
are enroll in	hG8:
are exempt	=>e<
are in	BHCc
are includ	<Ke=
are made	G^S9
are not	Z8JR
are not enroll	;EcA
are now	5CaJ
are on	DH?d
are payable	?HXO
are payable by	GMb>
are payable in	EHAc
are paying	aGN=
are paying the	aGN=
are shown	[TH=
are shown for	aX>@
are still	D8_L
are still due	L;d@
are to	@L[L
are to be	@L[L
are ¤	?GBf
are ¤ #	?GBf
area	BBHb
aren't	E>SY
around	UB=a
arrangement	ZI:U
arrear	49Gd
arrear _ ¤	FNaB
arrear of ¤	GNa@
arriendo	=<aW
arriv	89T^
arriv _ #	BMMa
arriva	a?2U
arriva solo	dF=@
arrivata	:d:I
arrive	6S3a
arrivo	CeE2
art	94<w
art #	58/y
art # :	JLAa
art _ :	JLAa
articl	LL<c
article # #	G@La
article _ #	H@Kb
artikel	>RQR
as _ #	<EGh
as _ :	@@Dc
as _ as	F@VS
as _ by	GIi7
as _ courtesy	EeL6
as _ goodwill	D[P;
as a	7hO7
as a courtesy	EeL6
as a goodwill	D[P;
as bill	G;h:
as of	9HYW
as of #	BIKa
as soon	=B]N
as soon as	=B]N
as the	<b@N
as usual	gG=C
as we	BGEb
as your	GEa?
ascenseur	=BGe
ascensor	,6:r
ascensor no	ABeJ
asegurado	38p7
asegurado :	2AZa
asegurado _ ¤	@Le:
aseguradora	_;U,
ash	BAGb
asistencia _ gratuita	FEaA
asistencia jurídica	FEaA
asistencia jurídica gratuita	FEaA
ask	=@Ib
ask _ bank	^MI@
ask _ for	J]Y;
ask _ to	GH<e
ask for	>8Ib
ask the	JM?a
ask you for	J]Y;
ask your bank	^MI@
asked	R8@[
asked _ to	@LAa
asked for	YB8O
asked us to	@LAa
asociada	ZC?Z
aspetta	@JWR
assegni	KFe9
assegno	<8q-
assegno tornato	@>h7
assemblea	Kb=E
assenza	@Cf>
assenza _ riscontro	HKb>
assenza di	@Cf>
assenza di riscontro	HKb>
assess	W-;_
assess value	;8Dj
assessment	AAAo
assessment #	CDFc
assessment # #	FFJa
assessment _ #	DFJb
assessment _ your	QDT<
assessment from	QDT;
assessment from your	QDT;
assessment is	BaEC
assicurata	EBDa
assicurativa	@_AN
assicurazione	h@Q5
assicurazioni	>>Bc
assistance	QcD>
assistenza	GU;S
association	61An
association agréée	@BSS
associativa	bH?B
assolta	?AVT
assolta _ modo	@DXO
assolta in	@DXO
assolta in modo	@DXO
assolta sull'originale	KICa
assur	CEDb
assuranc	AC=e
assurance	@6Ie
assurance _ :	<H]O
assurance nous	WIS?
assurantiebelast	DCCa
assurantiebelast #	DCCa
assurantiebelast # %	DCCa
assurantiebelast _ %	DCCa
assureur	nF;0
assuré	aa)D
asume	b>:E
asume la	k@=2
asunto	6=6k
asunto :	:?7h
así _ la	DEe;
así que	4^UB
así que la	DEe;
at #	HN.j
at # #	FJBa
at # %	BW8W
at # :	BNKa
at _ #	K?G_
at _ %	AV8X
at _ :	BNKa
at _ branch	LN?a
at _ by	bG=B
at _ end	_K@F
at _ in	RFc:
at _ moment	FNaA
at _ on	=GEd
at _ post	DGg=
at _ request	CQc2
at _ the	HaL?
at _ three	JMd<
at _ ¤	D@US
at a	CK7j
at any	?GOY
at any branch	LN?a
at any post	LLe<
at least	@IWO
at least three	JMd<
at reception	>DcE
at source	fAa*
at source by	bG=B
at the	Q>LW
at the end	_L@E
at the moment	FNaA
at the time	KMaD
at your	>B_N
at your request	JCc=
at ¤	S@JT
at ¤ #	S@JT
atención	9>Dg
atención al	>@8h
atención de	CG>d
atender	>>QY
atenderá	oC0?
atenderá _ recibo	iE7B
atenderá el	cG>E
atenderá el recibo	cG>E
atentamente	=4@h
attach	9KE^
attach _ void	GFaA
attach a	GCf=
attach a void	GFaA
attachment	SK^<
attachment _ earning	SK^<
attachment of	SK^<
attachment of earning	SK^<
attend	1?cP
attendiamo	8Bk<
attendu	<k:<
attente	3Yd,
attente de	8[Y4
attesa	19q1
attestation	BGd<
attestato	HC>c
attiva	c3<R
attiva :	TL8a
attiva _ domiciliazione	HJh:
attiva _ prossima	>JbK
attiva _ utilizzare	eF>5
attiva dalla	:Hh?
attiva dalla prossima	>JbK
attiva la	HJh:
attiva la domiciliazione	HJh:
attiva non	QCT<
attivato	ZYH/
attivato _ domiciliazione	dAA2
attivato _ in	?MbH
attivato l'addebito	9KhF
attivato l'addebito in	?MbH
attivato la	dAA2
attivato la domiciliazione	dAA2
attivazione	E;aO
attivi	:E[R
attivi _ domiciliazione	@GdA
attivi la	@GdA
attivi la domiciliazione	@GdA
attivo	g3R6
atto	FB9g
attorney	@CEa
attract	IH?e
au #	=?Jf
au # #	?MQW
au # février	EFGa
au # janvier	>H;f
au _ #	=LL]
au _ :	@>VW
au _ automatique	:Jl7
au _ avant	HH>b
au _ de	AbDJ
au _ des	?aM?
au _ février	EFGa
au _ janvier	>H;f
au _ montant	[Da7
au _ par	^D=P
au _ préautorisé	:Be>
au _ sans	KF_@
au _ tard	@HHb
au bailleur	a=R@
au bailleur :	>BcC
au cabinet	QDZ9
au capital	@IGa
au capital de	@IGa
au client	A@d=
au delà	>>Ed
au delà de	KLaB
au débit	Z>V5
au débit de	fH;C
au débit du	aIAA
au débit préautorisé	:Be>
au guichet	<@bB
au lieu	VH]>
au lieu de	VH]>
au locataire	L@a6
au logement	@FVR
au loyer	C]K?
au loyer de	C]K?
au moin	LK?b
au nouveau	[Da7
au nouveau montant	[Da7
au plus	@HGc
au plus tard	@HHb
au prélèvement	QFZ.
au prélèvement automatique	:Jl7
au recouvrement	<Lh1
au recouvrement de	CWY;
au secrétariat	GE@b
au solde	Ea@C
au titre	Ua;;
au titre des	BbB>
au trésorier	>Fd>
au verso	4FbR
aubry	cE@?
auch	'(Rg
auch _ die	JDh6
auch _ im	8Et)
auch wenn	CJf8
auction	BJKb
aucun	.j[9
aucun _ attendu	GaC?
aucun _ enregistré	?9j6
aucun _ n'est	8jS/
aucun avoir	FCc=
aucun escompte	IBd:
aucun escompte n'est	IBd:
aucun frai	IL?]
aucun paiement	<f?=
aucun règlement	Wf89
aucun règlement attendu	GaC?
aucun versement	O[5X
aucune	^Q8P
aucune _ n'est	gX3I
aucune démarche	^B>R
aucune démarche n'est	kF7;
auditor	C^>E
auf	'fLS
auf #	E5WZ
auf # ¤	H8ZR
auf _ #	Ya2;
auf _ forderung	EVV9
auf _ ist	AQ>_
auf _ konto	97R^
auf _ mahngebühr	K5l<
auf _ rechnung	]>OF
auf _ rückseite	Q=VK
auf _ schreiben	@E=d
auf _ wunsch	HBaB
auf _ ¤	;cHD
auf antrag	B;_G
auf das	?[?Q
auf dem	8;ZS
auf dem konto	@CTU
auf den	9_DK
auf der	O6aE
auf der rückseite	Q=VK
auf die	-b_4
auf die forderung	EVV9
auf die mahngebühr	K5l<
auf diesem	?A=e
auf einmal	G>9i
auf firma	RDZ;
auf ihre	66aa
auf ihren	F@aC
auf ihren wunsch	HBaB
auf sie	YA?Y
auf unsere	IB=d
auf unserem	AADb
auf wunsch	2Dt+
auf zero	<k1:
auf zero ¤	<k1:
aufbewahren	<(p>
aufgehoben	)~R"
aufgehoben die	Ja;A
aufgehoben eine	Ga>E
aufgehoben und	G/o:
aufgerechnet	t13/
aufgrund	fA;;
aufs	6h;=
aufs haus	;iB7
aufschiebende	?=ZM
aufschiebende wirkung	?=ZM
auftrag _ ausgeführt	KbA@
auftrag nicht	KbA@
auftrag nicht ausgeführt	KbA@
auftraggeber	8?j<
aug	Z??K
aug #	Z??K
august	RE?X
august #	KB3h
august # #	DFJa
august _ #	BECd
aunque	?>aL
auprè	==Ra
auprè _ votre	OIa>
auprè de votre	OIa>
auprè du	EE>_
aus	hLI8
aus _ #	H+k<
aus _ abrechnung	F_?H
aus _ auf	E]>L
aus _ erlassen	Hf:=
aus _ nicht	?m6>
aus dem	j2@9
aus der	HR<^
aus dieser	HaB@
aus dieser abrechnung	HaB@
aus kulanz	'lZ&
aus kulanz erlassen	Hf:=
aus unseren	?CFa
aus wird	@;[N
ausdruck	:p:-
ausfallhonorar	;.{"
ausfallhonorar für	C?c>
ausfertigung	gB7C
ausfüllen	BGh:
ausfüllen und	CGi8
ausgebucht	+z:*
ausgebucht _ #	:fY7
ausgebucht _ machen	Ed@;
ausgebucht am	;g:;
ausgebucht am #	;g:;
ausgebucht und	Bi8:
ausgebucht und machen	Ed@;
ausgeführt	9OAa
ausgefüllt	8Am8
ausgefüllt _ an	?JaD
ausgefüllt zurück	?JaD
ausgefüllt zurück an	?JaD
ausgeglichen	r8L"
ausgestellt	5i[/
ausgleich	<[a3
auslagen	a-.J
ausscheiden	?Bd>
aussi	@@5k
austritt	>_T;
auszug	:@]T
auszug aus	ABAa
authoris	C@E^
authorisation	Z@T@
authority	c5/O
authority _ #	aCCB
authoriz	[:a@
authoriz _ :	OE]8
authoriz _ of	bMF>
authoriz debit	TCa5
authoriz debit :	DFa<
authoriz payment	dKJ:
authorize	8Lj=
auto	@1Kf
auto #	YH:P
auto _ :	X;U+
auto _ on	fNF:
auto collect	RBW*
auto collect :	RBW*
auto pay	V>a"
auto pay :	^DM0
autobú	ZBV9
autolettura	G_@M
automatic	f@CH
automatic _ on	eND?
automatic payment	aKR5
automatic payment on	eND?
automatica	L=WO
automatically	U<Y@
automatically _ the	cL@@
automatically from	cL@E
automatico	a7V-
automatico :	PAY=
automatico : no	6Ck>
automatico _ #	qH74
automatico _ carta	eK6H
automatico _ no	6Ck>
automatico con	MH7a
automatico dalla	cJ=@
automatico non	4Gm4
automatico per	:BeA
automatique	c>FD
automatique !	>KcD
automatique :	]FK,
automatique : non	3Gn>
automatique _ #	gN=>
automatique _ non	3Gn>
automatique _ pas	eH;H
automatique et	NHa>
automatique ne	eH;H
automatique ne pas	eH;H
automatiquement	dECE
automatisch	U:IS
automatisch _ ?	FKg7
automatisch af	dJ>F
automatisch afschrijven	9IeG
automatisch betalen	DJaE
automatisch betalen ?	FKg7
automatisch bezahlt	aL<C
automatisch geïncasseerd	dJBF
automatische _ :	CGb9
automatische _ is	9Hj8
automatische incasso :	CGb9
automatische incasso is	9Hj8
automática	aB:R
automáticamente	pL2G
automáticamente _ su	lN6E
automáticamente de	aNED
automático	l%b"
automático !	?KaG
automático :	f=G9
automático : no	OBW?
automático _ #	oF-<
automático _ de	A;gJ
automático _ no	OBW?
automático _ tarjeta	RAS;
automático _ terminada	[K@J
automático a	R?U7
automático a su	kH4L
automático a tarjeta	RAS;
automático cbu	[K@J
automático cbu terminada	[K@J
automático dado	A;gJ
automático dado de	A;gJ
automático vto	]L;J
automático vto #	]L;J
automático y	:Gl5
autopay	i&v"
autopay :	@?dA
autopay : not	5DPV
autopay : off	;Fh8
autopay _ #	W?c5
autopay _ begin	KMa@
autopay _ for	fF9=
autopay _ never	@DXK
autopay _ not	b:EO
autopay _ off	"8eH
autopay _ on	nA07
autopay and	>DZI
autopay and never	@DXK
autopay do	k>9/
autopay do not	k>9/
autopay is	S3JM
autopay is off	':ZR
autopay is on	oA15
autopay off	)8o9
autopay on	n8E-
autopay payment	aLS6
autopay schedul	rA22
autopay schedul #	iG=:
autopay schedul for	fF9=
autopay will	XL]:
autopay will begin	KMa@
autor	Z@X4
autorisez	CKe>
autorización	VaH.
autorización #	^AL5
autorizado	PG_@
autorizza	9Cq2
autorizza il	EFg9
autorizzata	c9F;
autorizzato	R?h=
autorizzazione	b?>A
autorizzo	@HbC
autorizzo _ banca	@HbC
autorizzo la	@HbC
autorizzo la banca	@HbC
autotutela	>Q]C
autotutela respinta	E?a@
autr	2=iO
autr _ :	=Lj6
autr client	GMa@
autr client :	GMa@
autre	=BaK
autre avis	JE<d
autumn	7<:l
autumn term	FHFa
aux _ de	;ZW<
aux dépen	K1j3
aux frai	?[U:
aux frai de	?[U:
außerordentlich	;@;f
av	3KJi
available	25Hj
available in	CB?c
available to	H=:f
avance	UBY9
avance _ :	aKAF
avance _ refusée	CFaB
avance immédiate	XDT>
avance immédiate :	aKAF
avance immédiate refusée	CFaB
avant	;DUZ
avant _ #	2@ZY
avant _ aucun	Ka@F
avant _ date	FKe>
avant la date	KNe9
avant le	1;aT
avant le #	2@ZX
avec _ de	DC6h
avec la	CKaF
avec le	Z=?Z
avec vos	a4a:
avec votre	h@I1
avenu	Ef?7
avenue	Gd<K
aver	^IE?
avería	H8VV
avez _ entre	L?eB
avez _ le	OAY7
avez choisi	VFO;
avez choisi le	WFN<
avez réglé	L?eB
avez réglé entre	L?eB
avez une	bGG<
avis	FD,p
avis _ contravention	?MB]
avis _ est	U<BY
avis _ prélèvement	r;=#
avis d'échéance	2KLZ
avis de	YP-X
avis de contravention	?MB]
avis de prélèvement	r;=#
aviso	[<IQ
aviso _ de	m?16
aviso de	K0+t
aviso previo	l<.:
avoid	BA6n
avoir	FgM"
avoir _ #	EK_?
avoir _ a	@h8A
avoir _ av	Hd>B
avoir _ de	Hb@>
avoir _ sur	;gBA
avoir n	Bn4<
avoir n #	FaGD
avoir n a	Ka=F
avoir n av	Hd>B
avoir pour	@<i;
avoir total	3s54
avoir total sur	;gBA
avon	X>7[
avril	R:6Y
avril #	O?:U
avv	>:Ch
avvenuto	/AmA
avverrà _ addebito	aMAL
avverrà tramite	aMAL
avverrà tramite addebito	aMAL
avviene _ #	aGP8
avviene in	MIa;
avviso	?a?R
avviso _ e	G>l4
avviso _ in	GdE<
avviso annulla	LCa@
avviso annulla e	LCa@
avviso annullato	FeD:
avviso annullato in	GdE<
avviso di	6K2d
avviso pagopa	^>T9
away	KC2j
ax	mB<3
axle	D>Ec
axs	EJ?a
ayant	=[[A
ayuda	3@^V
ayuntamiento	bK(Y
ayuntamiento _ esta	hC8?
ayuntamiento de	:8?j
az	W<<T
az #	[?@J
azienda	;VOQ
aziendale	T?a9
azul	=DWa
años	:96n
aún	?FbC
aún no	?FbC
b	JE2g
b #	a?=K
b # #	?EGa
b :	GHCa
b : #	HHDa
b _ #	D?;j
b _ withheld	IKa@
b premium	IKa@
b premium withheld	IKa@
b v	aW3>
ba	7>hI
baas	aFJ<
baas _ de	aFJ<
baas betaalt	aFJ<
baas betaalt de	aFJ<
back	;<Sc
back _ #	=W;^
back _ credit	JCaB
back _ your	SFg,
back by	JJDa
back from	WG^0
back from your	WG^0
back into	JCaB
back on	>CCg
back to	@JZP
bacs	v'5.
badge	P>c=
badge _ désactivé	EKb?
bags	9CDg
bailiff	JLAa
bailleur	WbA0
bailleur :	>BcC
bailleur : #	>BcC
bailleur _ #	>BcC
bailleur et	dK;F
bailleur renonce	?h9;
baja	3kLA
baja _ #	;u67
baja _ el	EPa>
baja _ la	=bBI
baja a	I_?K
baja comunicada	JAf;
baja de	K_:]
baja el	>_FL
baja el #	Gd6P
baja en	;fQ.
baja en la	A^R;
baja por	La@H
baja tramitada	HCc?
balanc	7>If
balanc _ for	?IGb
balanc payment	:FCf
balanc payment for	?IGb
balance :	A+Od
balance : ¤	A+Od
balance _ #	7;Nb
balance _ :	iAR6
balance _ by	Gc=@
balance _ due	L?NY
balance _ low	BGj6
balance _ now	DGh9
balance _ on	SIf1
balance _ pay	EBg?
balance _ payable	AAi7
balance _ this	PZ;Q
balance _ to	8Cl3
balance _ your	@E_O
balance _ zero	aK_)
balance _ ¤	A>Hh
balance after	9E]N
balance by	JI>e
balance clear	HdA<
balance clear by	HdA<
balance due	[5IR
balance due :	mFC0
balance due ¤	@H*u
balance forgiven	@i;6
balance in	GI?_
balance is	G?gA
balance is now	DGh9
balance is your	IMc8
balance nil	[[B=
balance now	?_a/
balance now payable	AAi7
balance on	RM=V
balance outstand	K@aD
balance owing	?<;h
balance remain	=Ef=
balance to	Q?aF
balance to pay	EBg?
balance too	BGj6
balance too low	BGj6
balance ¤	L@aG
balance ¤ #	&9Pa
balance ¤ zero	^L_%
balie	Z;Y<
balie van	BKc>
ballpoint	MNa@
ballpoint pen	MNa@
banca	]8c.
banca _ #	n;=5
banca _ debitore	CMaH
banca _ ha	BJi7
banca _ la	fG;C
banca _ non	fI=C
banca a	XFS:
banca ci	>JbB
banca del	=DRZ
banca del debitore	CMaH
banca e	>Kk8
banca il	g:Q5
banca il #	j;>9
banca l'addebito	aLBH
bancaire	[?Z6
bancaire #	KG_5
bancaire _ été	@HcA
bancaire a	?HdB
bancaire a été	@HcA
bancaire ou	@LNa
bancaire à	cK@F
bancaria	f<BI
bancaria :	O>Z3
bancaria _ attiva	dJ-c
bancaria attiva	dJ==
bancario	_5LG
bancario finanziario	?@Ca
banco	c0_8
banco ;	?KcC
banco _ #	U4]?
banco _ devolvió	:H[Y
banco _ devuelto	8HYU
banco _ día	eJ?>
banco _ el	Bf6F
banco _ enero	[BY<
banco _ este	cE>E
banco _ ha	3=Ra
banco _ no	JCk(
banco _ siempre	cC@E
banco a	iJ9=
banco atenderá	aJ?J
banco como	hB:C
banco como siempre	cC@E
banco el	R@ZB
banco el #	E?aM
banco el día	eJ?>
banco en	dAN3
banco ha	8HYU
banco ha devuelto	8HYU
banco junto	aKC>
banco junto con	aKC>
banco me	=Dh>
banco no	[8^8
banco nos	0;Pa
banco nos ha	3=Ra
bancomat	XHT>
bancontact	o9I+
band	;9Hk
banda	]5R5
bank	Q7[T
bank #	]?U?
bank # #	aD7L
bank _ #	O@UM
bank _ :	>NAb
bank _ build	DMdA
bank _ customer	h=99
bank _ de	S?HU
bank _ die	HMaD
bank _ do	c?D;
bank _ einbehalten	bCH7
bank _ on	fME<
bank _ or	@K8g
bank _ our	=EaI
bank _ pay	_MF@
bank _ please	>JJa
bank _ to	>HUZ
bank _ ¤	BHe;
bank a ¤	HOc?
bank ab	bKBC
bank account	ZLV@
bank account on	aNK=
bank and	HMa@
bank app	>J8g
bank detail	?BH_
bank die	EN@a
bank draft	k5V.
bank draft customer	h=99
bank draft do	c?D;
bank gestorneerd	>KeE
bank hat	HMaD
bank hat die	HMaD
bank heeft	2?p5
bank heeft de	?KbE
bank nicht	6DjC
bank om	@KAf
bank on or	IN<[
bank op	RIa=
bank op #	RIa=
bank refus	9H^K
bank tell	FJaH
bank tell us	FJaH
bank teruggeboekt	AKcB
bank to	ENaD
bank transfer :	>NAb
bank transfer to	HOEa
bank turn	WHd1
bank voert	hB;8
bank voert de	eC=:
bank will	EI@f
bank will pay	bMAB
bank zurückgegeben	=KeK
bank zurückgewiesen	8MfL
bankeinzug	~"_"
bankeinzug #	^BX3
bankeinzug :	1@f>
bankeinzug : nein	1@f>
bankeinzug _ nein	1@f>
bankeinzug _ sie	FJb@
bankeinzug _ wir	HKg8
bankeinzug sparen	FJaB
bankeinzug sparen sie	FJaB
banker	[IQ>
banker for	[IQ>
banker's	aHN8
banker's order	aHN8
bankgebühr	KIa@
bankspesen	JEd9
bankverbindung	7:O]
banque	TB_;
banque _ #	YDT<
banque _ débiter	CKaF
banque _ le	SGV=
banque _ versera	dH=B
banque nous	[@U6
banque nous versera	dH=B
banque à débiter	CKaG
bar	bAFG
bar _ am	qIG-
bar bezahlt	sG@+
bar bezahlt am	qIG-
barn	?:Cf
barra	@DRV
barzahlung	<EMa
base	-S<W
base all'isee	;e:?
base imponible	B<Ee
base rate	FFCb
basislastschrift	k>:7
basislastschrift mandat	cDA=
basisverzeker	<>Dc
basso	8=j>
basta	G:PZ
battery	ACGd
bau	]CS>
bay	J2a[
be #	ICAd
be # #	IHFa
be _ #	SB;[
be _ :	hG;<
be _ at	?K=j
be _ automatically	E=e0
be _ before	?MQZ
be _ by	WG9a
be _ debit	ZNZ=
be _ first	JMb=
be _ for	*MaT
be _ from	YHa?
be _ in	U63b
be _ on	pF;:
be _ online	IMAa
be _ our	EIDa
be _ please	JL^@
be _ the	JH@a
be _ this	Ga@@
be added	CF=b
be cancell	CCj?
be cancell if	NKi7
be charg	l^N+
be charg for	Baa6
be charg on	jNC9
be charg to	aNF@
be claim	eJT8
be collect	]EX7
be collect by	aL:J
be collect from	>H_L
be collect on	dNR7
be collect through	ZMZ<
be credit	?K_K
be credit to	?K_K
be debit	vB3/
be debit :	cJA>
be deduct	_JR<
be deduct from	_JR<
be draft	oGA4
be draft from	gMA?
be draft on	fMJ;
be given	EHDa
be in	AGDc
be paid	:FdK
be paid first	JMb=
be paid in	8GDg
be put	OJ?]
be refund	BCaJ
be sent	:?7k
be taken	PYW:
be taken on	lI4:
be used	@Bk2
be used for	@Bj3
be withdrawn	aKO9
beachten	?Y:Q
beanstandungen	C>p2
beat	<=;k
beca	W.e3
beca _ #	a9a/
beca _ :	dI?<
beca _ comedor	KC[?
beca comedor	]CK>
beca comedor #	]CK>
beca de	KC[?
beca de comedor	KC[?
beca denegada	:>g9
beca no	DKi6
because	7:La
bed	Q>VI
bed :	aFZ8
bed _ #	7If=
bedankt	Y@<U
bedankt voor	L@D[
bedenktijd	Aca)
bedenktijd opgezegd	G[M@
bedrag	GEbH
bedrag _ #	51]X
bedrag _ automatisch	bL>L
bedrag _ de	<NdH
bedrag _ niet	>F]Q
bedrag _ nog	HDa@
bedrag _ nu	ABb?
bedrag _ onder	@@i:
bedrag _ op	gI9I
bedrag _ overmaken	FLc>
bedrag _ te	aI=H
bedrag _ uw	GHc<
bedrag _ van	aGCG
bedrag _ verschuldigd	@?n/
bedrag _ via	OJa=
bedrag _ we	SKa;
bedrag _ ¤	>>Sa
bedrag af	mG92
bedrag er	=IaH
bedrag in	]L?P
bedrag is	G8e@
bedrag is nu	ABb?
bedrag over	9>Fc
bedrag rond	8KbZ
bedrag rond de	<NdH
bedrag staat	@=k4
bedrag staat nog	HDa@
bedrag te	;<N^
bedrag van	3R[S
bedrag van uw	=Jf=
bedrag van ¤	>>Sa
bedrag wordt	]FO=
bedrag wordt automatisch	bL>L
bedrag wordt niet	>Gc<
bedrag wordt van	aL?J
bedrag zelf	>JdD
bedrag zelf overmaken	FLc>
bedrag ¤	B4aE
bedrag ¤ #	B4aE
bedragen	7aKC
been	WW?N
been _ against	aCBI
been _ and	TfC5
been _ by	QaP<
been _ for	P:9_
been _ from	e=T1
been _ in	QT?T
been _ off	4aSD
been _ please	AN[@
been _ this	JFa>
been _ to	k4=H
been accept	Ga=K
been added	^GJ>
been approv	>=@h
been cancell	@^V8
been charg	^VT)
been charg to	dG@>
been credit	;]]?
been credit in	>eGN
been deduct	SDa8
been deduct from	SDa8
been in	aHDB
been invoic	bGB>
been made	ES?_
been paid	D;>j
been receiv	BD?c
been replac by	CS]=
been set	aCBI
been set against	aCBI
been supersed	Eb@E
been supersed by	Eb@E
been taken	YQW3
been taken from	bB@H
been taken off	;Wb4
been waiv	<i>5
been withdrawn	CYQ?
before	?K9n
before #	CZ7[
before # #	>HEh
before # april	HbE<
before # january	EZ<T
before _ april	HbE<
before _ is	KOc=
before _ january	EZ<T
before dispatch	MaB@
before i	GMEb
before then	HD?b
before you	?DFa
befreit	>Y_=
befreit _ von	EFa?
befreit nicht	EFa?
befreit nicht von	EFa?
befreiung	=Vh-
befreiung _ rundfunkbeitrag	C>j6
beförderungsentgelt	>dR9
begin	7?Ih
begin #	BGId
beginn	Q;<a
beginstand	D@C_
begint	=C8i
begleichen	K=YN
begleichen _ bitte	LMa@
begleichen _ den	ILAa
begleichen _ die	ELg:
begleichen _ direkt	[FU3
begleichen sie	>GaG
begleichen sie bitte	LMa@
begleichen sie den	ILAa
begleichen sie die	ELg:
begleicht	aH<L
beglichen	^a7+
beglichen _ #	1iJ0
begrot	7aV9
begrot _ #	@7eB
begunstigde	=AHg
behalf	LGb<
behalve	3EhF
behandel	B5Ua
behandel niet	AFbA
behandlung	67El
behandlung _ #	=BBg
behandlung am	@JLb
beheer	W<MP
beheerder	aCA?
behind	H>:e
bei	3:pN
bei _ #	?EaE
bei _ am	8AcT
bei _ bank	^K<V
bei _ berechnen	DJ>a
bei _ bis	KL8g
bei _ durch	dFU/
bei _ ist	?<h5
bei _ mit	eIC3
bei _ nicht	1Dk>
bei _ vorgelegten	aE?E
bei _ überweisung	JK<b
bei abholung	_DY8
bei allen	UA<Z
bei anmietung	]DO>
bei anmietung vorgelegten	aE?E
bei bankeinzug	BGm2
bei den	Y^B;
bei der überweisung	KL=c
bei entlassung	[HN?
bei erteiltem	:IH^
bei ihnen	E@G^
bei ihrer bank	dLD<
bei lieferung	cF7C
bei lieferung am	CJAa
bei uns	H-UX
bei verspäteter	CE<d
bei zahlung	<IFc
bei zahlung bis	ON>b
bei zahlungsverzug	?DCa
bei zahlungsverzug berechnen	DJ>a
bei überweisung	BIm3
beihilfe	;:q1
beihilfestelle	NcN9
beiliegendem	7<Ai
beiliegenden	>DYL
beiliegenden _ einzahlungsschein	@HMW
beiliegenden qr	@HMW
beiliegenden qr einzahlungsschein	@HMW
being	U@4b
beitrag	IX;Z
beitrag #	:S]E
beitrag _ #	JR7a
beitrag _ dem	?LHa
beitrag _ ist	B<TS
beitrag _ nicht	@a[2
beitrag _ sie	aC;^
beitrag _ von	i@?4
beitrag _ wir	N@UQ
beitrag für	UQ5W
beitrag von	CB:h
beitrag von #	VB<a
beitrag von dem	?LHa
beitrag wird	aY57
beitrag wird von	aDCE
beitragseinzug	VB<X
beitragsforderung	?g98
beitragsfrei	3~/"
beitragslauf	aNAL
beitragsnummer	8=9m
beitragsrechnung	;X1_
beitragsrechnung vom	FaF=
beitragsrechnung vom #	FaF=
beitragsrechnung zur	F?H_
beitragsrückerstattung	U:_3
beitragsrückerstattung _ es	aCM<
beitragsrückerstattung verrechnet	aCM<
beitragsrückerstattung verrechnet es	aCM<
beitragssatz	<<<f
beiträge	87Lc
bekannte	>CSW
bekannte konto	>CSW
bekannten _ abbuchen	?LHa
bekannten konto abbuchen	?LHa
bekommen	?OEa
bel	88<l
bel ons	AAFa
belast	}.%0
belast _ de	HJaA
belast met	ZL?V
belast op	BB,o
belasten	y@*.
belastet	~,6"
belastet _ #	n<16
belastet am	i<2=
belastet am #	i<2=
belastet werden	@IaA
belastingaangifte	;i7<
belastingdienst	3RTR
belastingen #	E=Be
belastingkantoor	A<Dg
belastung	k8a%
belastung _ #	cE8@
belastung _ bitte	;Dk4
belastung _ konto	bKA?
belastung _ lsv	aG?D
belastung ihre	bI@?
belastung ihre konto	bKA?
belastung per	eC<?
belastung per #	cE8@
belastungsdatum	aBB=
belastungsermächtigung	AEs)
beleg	2f@D
beleg _ #	>aAA
beleg für	E<e<
beleg gs	>_DC
beleg gs #	>_DC
belegart	6p:1
belegart :	6p:1
belege	HD;c
belege _ sie	JF?_
belege können	IF=b
belege können sie	KH@^
belkosten	aIR3
bell	<6?l
bellen	9?5l
bellinzona	8DHg
belmonte	BF>b
below	E3p=
below _ #	AK<e
below _ return	IM^>
below and return	IM^>
below are	YGY=
below was	?Kd@
ben	>:=h
beneficio	^DP:
benefit	P2aH
benefit _ straight	bJA>
benefit _ ¤	YM^9
beni	bL]9
bent _ niet	EaBA
bent _ ¤	L_>M
bent ons	Ba?O
bent ons niet	EaBA
bent u	=:Qa
bequem	7Hk4
bequem von	7Hk5
bequeme	CGa?
bequeme _ !	CGa?
bequeme lastschriftverfahren	CGa?
bequeme lastschriftverfahren !	CGa?
bequemer	5Dg:
berechnen	52U]
berechnen _ #	@?RW
berechnen _ ihnen	D>]J
berechnen wir	63[V
berechnen wir #	@?RW
berechnen wir ihnen	D>]J
berechnet	-aX@
berechnet _ zurückgenommen	Da@>
berechnung	Ca=F
berechtigt	C;g<
bereikbaar	HE<d
bereit	g4f*
bereit _ haben	JDaB
bereit abgezogen	=:hB
bereit beglichen	cD=B
bereit belastet	aIBC
bereit bezahlt	u947
bereit bezahlt haben	JDaB
bereit getilgt	3=2n
bereit im	EOY=
berekend	9fg&
bergsig	@@Ic
bericht	=<6j
berlin	GDJa
bernasconi	98Gd
beroep	;C^P
beroep gegrond	G[S:
berth	8;;m
berufsgenossenschaft	^;T8
berücksichtigt werden	IKi6
bescheid	,_PM
bescheid _ #	>WW=
bescheid _ aufgehoben	Di59
bescheid _ den	J:cE
bescheid ersetzt	J:cE
bescheid ersetzt den	J:cE
bescheid gilt	I>XL
bescheid ist	C_3L
bescheid vom	?YW5
bescheid vom #	?YW5
bescheid wird	HN_:
bescheid über	9Y:a
beschikk	4WPL
beschlossen	>AAf
beschouwen	DdE6
besluit	MHaA
besprochen	cA9M
best	>=Bd
bestattungskosten	^HJ>
beste	@33s
bestehen	<8n2
besteht	AKg4
besteht _ mehr	Ib>?
besteht nicht	Ib>?
besteht nicht mehr	Ib>?
besteht weiter	D:e=
bestell	7n:@
bestellung	-Qk7
besten	c>1R
bestimmt	9a>T
bestuur	2HbN
bestuur _ je	CU]4
bestuur scheldt	@g98
bestuurder	aAM=
bestuurder betaalt	^BO6
bestätigt	LEg6
besuch	9d;H
betaal	"Cx:
betaal _ deze	G=bE
betaal _ gemakkelijk	@MaG
betaal _ via	9Ci6
betaal alleen	=?gB
betaal dan	JKaC
betaal deze	EaP;
betaal je	:HaM
betaal met	E@n0
betaal voortaan	?McF
betaal voortaan gemakkelijk	@MaG
betaalbewij	>HaK
betaald	X3YD
betaald ? dan	KEdC
betaald _ #	CJ8i
betaald _ bancontact	aK<D
betaald _ dan	KEdC
betaald _ het	]FK>
betaald _ ideal	iG2@
betaald _ pin	bG=?
betaald door	eF9=
betaald met	lG-<
betaald met bancontact	dL<E
betaald met ideal	bH;D
betaald op	3?lI
betaald per	cF?B
betaald per pin	cF?B
betaald via	aK;C
betaald zijn	>KYZ
betaaldatum	7DIb
betaaldatum _ #	=LAf
betaalde	6?s/
betaalde _ #	@CZK
betaalde voorschotten	DDa>
betaalmethode	Z>U3
betaalmethode :	Z>U3
betaalt	g8S?
betaalt _ #	AGaE
betaalt _ automatische	fM<D
betaalt _ cursu	aFJ<
betaalt _ de	LIp(
betaalt _ een	>JDa
betaalt _ garage	SHX9
betaalt _ het	;In0
betaalt _ niet	EG=c
betaalt _ rechtstreek	aBEK
betaalt _ reken	bCB@
betaalt _ te	KO@a
betaalt _ via	2Ln;
betaalt _ zelf	CMa@
betaalt _ ¤	<HG_
betaalt de	a;Z)
betaalt de cursu	aFJ<
betaalt de garage	SHX9
betaalt deze	q769
betaalt deze reken	bCB@
betaalt eerst	DMj8
betaalt het	<Lf>
betaalt niet	]HI8
betaalt niet via	7Mj=
betaalt nog	HJh7
betaalt nog ¤	JLd;
betaalt ons	m@<5
betaalt ons rechtstreek	aBEK
betaalt u	7ESa
betaalt u de	LLi5
betaalt u het	@Kn7
betaalt u niet	EG;c
betaalt u te	KO@a
betaalt uw	aOW8
betaalt via	mL5?
betaalt via automatische	fM<D
betaalt zelf	1EbP
betaalverzoek	@fD7
betaalwijze	Y@X/
betaalwijze :	Y@X/
betaalwijze : automatische	mM3H
betaalwijze : incasso	jK3D
betaalwijze : machtig	mG4?
betaalwijze : overschrijv	5El=
betaalwijze _ automatische	mM3H
betaalwijze _ incasso	jK3D
betaalwijze _ machtig	mG4?
betaalwijze _ overschrijv	5El=
betal	:CV]
betal :	eJCG
betal _ #	=DdB
betal _ de	>;eH
betal _ deze	H?M[
betal _ domiciliër	fJ>8
betal _ incasso	eGD1
betal _ niet	:IhA
betal _ wij	7JAh
betal _ ¤	:Nn2
betal afgebroken	:Ce=
betal graag	EGaH
betal het	@H@a
betal in	AJc=
betal is	>:@g
betal nog	<JfB
betal nog niet	<JfB
betal ontvangen	YHM>
betal op	WH:c
betal uit	dC9K
betal van	4<hG
betal van de	HJc@
betal van deze	H?M[
betal via	fJ>8
betal via domiciliër	fJ>8
betalen	@ZFZ
betalen :	W<SG
betalen : ¤	]>KH
betalen ?	=BaI
betalen ? regel	GKe;
betalen ? vul	ALf:
betalen _ #	""uH
betalen _ het	EGk2
betalen _ patiënt	XES5
betalen _ regel	GKe;
betalen _ u	>EPW
betalen _ vul	ALf:
betalen _ zero	Zj&3
betalen _ ¤	]<NF
betalen bij	>;m2
betalen domiciliër	h;;=
betalen door patiënt	XES5
betalen dus	HEbN
betalen kan	>GH_
betalen niet	B@I]
betalen vóór	HGDa
betalen zero	a]15
betalen ¤	G^Q9
betalen ¤ #	""t?
betalen ¤ zero	Zj&3
betalingen	<:dH
betalingsachterstand	C<UU
betalingsfrist	?GCa
betalingsfrist :	?GCa
betalingsfrist : #	?GCa
betalingsfrist _ #	?GCa
betalingskenmerk	=?VS
betalingsregel	:=k:
betalingstermijn	CK@a
betalingsverplicht	IGd<
betalingsverplicht _ op	IGd<
betalingsverplicht niet	IGd<
betalingsverplicht niet op	IGd<
betekent	?;VV
betekent _ dat	A?YM
betekent niet	A?YM
betekent niet dat	A?YM
beth	G@G]
betrachten	=cDK
betrachten _ dies	H=WS
betrachten _ diese	JHc;
betrachten _ unsere	Hd;@
betrachten sie	@aJH
betrachten sie dies	H=WS
betrachten sie diese	JHc;
betrachten sie unsere	Hd;@
betrag	V8MU
betrag #	9<Jc
betrag :	a0[<
betrag : #	,:o7
betrag : zero	s>&9
betrag _ abgebucht	jG;<
betrag _ eingezogen	aIF:
betrag _ erhalten	X<'P
betrag _ ihrer	aIDH
betrag _ in	lHD2
betrag _ liegt	KLt*
betrag _ mit	cD>F
betrag _ nicht	5YZF
betrag _ offen	>Dg9
betrag _ per	hFC7
betrag _ von	^DK=
betrag _ wir	Fa9U
betrag _ zero	s>&9
betrag _ zum	RJ>^
betrag abgebucht	BLb?
betrag bei	A?d:
betrag bitte	GMAb
betrag buchen	GM>a
betrag buchen wir	GM>a
betrag dankend	b9(G
betrag dankend erhalten	X<'P
betrag eur	:;;h
betrag ist	Dg4E
betrag ist nicht	Fh5=
betrag nach	DFk8
betrag nicht	;cHF
betrag nicht von	FLaB
betrag von	]X5P
betrag von #	]Y2P
betrag wird	a2V)
betrag wird abgebucht	jG;<
betrag wurde	f@:E
betrag zu	aI@B
betrag zum	ULT>
betrag zwischenzeitlich	JBaC
betreff	>C<a
betreff :	>C<a
betreft	=;7o
betreft :	?C9i
betreibung	:[PF
betriebskosten	;=[U
betriebskostenabrechnung	<C_X
beträge werden zu	aLCE
beträgt	==Cg
beträgt #	@CJ_
between	<?Cl
between #	AHIb
between _ and	CILa
beugel	]]E0
beugel _ sem	aCV=
beugel van	aCV=
beugel van sem	aCV=
bewaar	@1gG
bewaar _ deel	H?aE
bewaar dit	B1k:
bewaar dit deel	H?aE
bewaren	=8k3
bewindvoerder	i?>7
bewoner	?FSY
bezahlen	*dMQ
bezahlen sie	FIcA
bezahlt	a.:L
bezahlt _ #	>A6e
bezahlt _ betrachten	JDaB
bezahlt _ direkt	dD?J
bezahlt am	?@6d
bezahlt am #	?@6d
bezahlt haben	HDi8
bezahlt haben betrachten	JDaB
bezahlt mit	nJ:0
bezahlt sind	CDaA
bezahlt über	iHF4
bezahlung bei	GEa>
bezeichnung	@=Cd
bezirk	Y<Y;
bezorger	^>R3
bezwaar	4bW9
bezwaar _ betekent	A?YM
bezwaar _ de	?Ib?
bezwaar _ moet	KKa;
bezwaar maakt	HEf8
bezwaar maakt moet	KKa;
bezwaar maken	>:ZT
bezwaar maken betekent	A?YM
bezwaar ongegrond	H;e:
bezwaar schort	G=KZ
bezwaar schort de	G=KZ
bezwaar tegen	HHf6
bezwaar tegen de	HHf6
bezwaarschrift	HDj2
bezwaarschrift _ de	HDj2
beëindigd	F=bM
bg	]CS>
bg bau	]CS>
bic	9<@i
bici	?A9k
bieden	YFS>
bieden we	YFS>
bien	X0+h
bien _ votre	qE.2
big	B=?c
biglietto	^b5@
bij	@N_I
bij _ #	2V^K
bij _ betal	;E:h
bij _ betalen	TB[:
bij _ binnen	;?d@
bij _ brief	;BCc
bij _ in	=[WE
bij _ incasso	=Ni:
bij _ late	CH<c
bij _ ophalen	OE]3
bij _ van	9b2N
bij _ verzekeraar	>Lj<
bij _ zorgverzekeraar	a=M<
bij automatische	=Ni:
bij automatische incasso	=Ni:
bij betal	<DUT
bij de	U"UQ
bij deze	;BCc
bij deze brief	;BCc
bij een	H@ZN
bij factuur	Ie:=
bij factuur #	Ie:=
bij het ophalen	OE]3
bij lever	bE=?
bij niet	C;:h
bij ons	@:Fb
bij opname	@@e3
bij te	M@F_
bij te betalen	TB[:
bij te late	CH<c
bij u	:UK]
bij u in	@aFU
bij uw	Y0d6
bij uw betal	AH@a
bij uw verzekeraar	>Mg@
bij uw zorgverzekeraar	a=M<
bijbetal	fB@;
bijbetal _ ¤	bCC>
bijbetal van	bCC>
bijbetal van ¤	bCC>
bijbetalen	MJl2
bijdrage	>-_V
bijdrage _ ingehouden	_L@K
bijdrage wlz	aK=H
bijgevoegd	Y7d7
bildung	cE@<
bildung _ teilhabe	cE@<
bildung und	cE@<
bildung und teilhabe	cE@<
bill #	<ADd
bill :	b5Q@
bill : ¤	aG:Y
bill _ #	%a<S
bill _ :	8EIg
bill _ a	?CaQ
bill _ and	SR^2
bill _ at	F<bG
bill _ been	Gd:E
bill _ bill	E8cC
bill _ for	Ej5H
bill _ from	3dES
bill _ full	aDDA
bill _ hold	F@c:
bill _ insurance	H;YT
bill _ issu	Gd=<
bill _ it	BJe<
bill _ medicare	aE@A
bill _ now	CGaE
bill _ on	HTZ?
bill _ pay	I=j<
bill _ this	c8a(
bill _ to	7WVO
bill _ twice	BbA?
bill _ visa	KI_>
bill _ you	7Jn7
bill _ zero	<aS7
bill _ ¤	R?JV
bill amount	?J]S
bill as	GJc<
bill but	<@j9
bill come	?I_G
bill date	.3={
bill date #	BFLd
bill date :	;LNg
bill for	ad09
bill for #	>:Hh
bill for the	9_EI
bill for this	i@=3
bill has	Cc;O
bill has been	Gd:E
bill in	d:S3
bill in full	aDDA
bill is	J[V<
bill is now	CGaE
bill medicare	Y@N>
bill medicare and	Y@N>
bill no	aG5W
bill no #	<]9L
bill number	?G@_
bill number #	EM=Z
bill of	?JAd
bill on	>>gI
bill on hold	F@c:
bill paid	<NfA
bill pay	CIe>
bill payment	;D^T
bill please	JZT=
bill please pay	LEf>
bill replac	H>g=
bill replac the	JAaD
bill the	UYU;
bill to	u%76
bill to medicare	aE@A
bill until	DLaC
bill withdrawn	)n["
bill you	?b8U
bill you twice	BbA?
bill your	T9b1
bill your insurance	W=a4
bill ¤	;aRE
bill ¤ zero	<aS7
bill's	@ED_
biller	=DGe
billete	[h52
bimestre	9B<i
bin clean	WKa9
binnen #	8=[T
binnen # dagen	;BaL
binnen # uur	C@]G
binnen # weken	LL?^
binnen _ bedenktijd	Ib>G
binnen _ dagen	:A_K
binnen _ maanden	GH7e
binnen _ tagen	EBi<
binnen _ uur	C@]G
binnen _ weken	HF@c
binnen _ werkdagen	AF@a
binnen _ wochen	OO@a
binnen de	=XPO
binnen de bedenktijd	Ib>G
binnen drie	HJ<a
binnen drie maanden	IK@^
binnen en	_A:T
binnen vierzehn	HEh9
binnen vierzehn tagen	HEh9
bins	>;?h
biotonne	97<h
biotonne #	IDKa
biotonne # l	IDKa
biotonne _ l	IDKa
bird	EH?b
bis	84Fl
bis #	:@Jc
bis # danach	HLAa
bis # eur	C?aD
bis # gewähren	OO>b
bis # märz	EKf;
bis # zu	HBaC
bis _ #	<:Ig
bis _ danach	HLAa
bis _ ende	9D]H
bis _ eur	C?aD
bis _ gewähren	OO>b
bis _ januar	NLAa
bis _ märz	EKf;
bis _ nicht	HE;e
bis _ pay	EK5l
bis _ zahlung	LLh6
bis _ zu	HBaC
bis ende januar	NLAa
bis pay	DI8h
bis pay #	HK?a
bis spätesten	KG<d
bis zum	5@Na
bis zum #	=AN_
bis zum ende	9D]H
bis zum pay	LN:f
biscuit	;B<g
bise	A<Dd
bisher	9@[Z
bisherig	:=h@
bisogno	fK;C
bit	PE:a
bite	9CAi
bite _ :	@HFa
bitte	?MaJ
bitte _ #	;?TV
bitte _ angeben	B;Ae
bitte _ anpassen	>Fj6
bitte _ beachten	@T?S
bitte _ bezahlen	2cR=
bitte _ die	JLd9
bitte _ einzahlen	_=LB
bitte _ freitag	KNh9
bitte _ gegenstandslo	C8YQ
bitte _ kopie	IDf9
bitte _ qr	;Hi;
bitte _ selbst	BNl6
bitte _ und	D@aH
bitte _ uns	IMa@
bitte _ wir	?Dg=
bitte _ zum	=EHa
bitte _ überweisen	p9:8
bitte abtrennen	IBaA
bitte abtrennen und	IBaA
bitte als gegenstandslo	C8YQ
bitte an	GJaC
bitte an die	JLd9
bitte an uns	KNaB
bitte auf	IE?a
bitte ausgefüllt	ADf=
bitte betrachten	Ia?D
bitte betrachten sie	Ia?D
bitte bis	@HM[
bitte bis freitag	KNh9
bitte die	6=aL
bitte eine	IDf9
bitte eine kopie	IDf9
bitte geben	B?TW
bitte geben sie	B?TW
bitte in	EJg7
bitte mit	?JaG
bitte nicht	sX)3
bitte nicht bezahlen	9fBD
bitte nicht einzahlen	a@AH
bitte nicht überweisen	q879
bitte noch	?Kp8
bitte noch selbst	COh>
bitte nur	D8i=
bitte selber	DDb?
bitte selbst	<KPY
bitte sorgen	aB;K
bitte sorgen sie	aB;K
bitte vernichten	@bL8
bitte vernichten sie	Ia>B
bitte wegwerfen	@^N7
bitte zahlen	@YEX
bitte zahlen sie	@YEX
bitte überweisen	;H]P
bitte überweisen wir	?Dg=
bitten	6ETX
bitten sie	JL@a
bitten um	IM@b
bizum	e7e2
bizum _ #	hCF7
bizum _ completado	??g3
bizum _ este	CLl6
bizum _ me	HFg8
bizum de	DGg9
bizum el	aLL?
bizum el #	aLL?
bizum gracia	bKF:
bizum no	<=o)
bizum no completado	??g3
bizum no me	HFg8
bizum recibido	lC45
blad	7@Gi
blatt	;Z=[
blatt #	<:Jj
bleiben	,&s=
bleiben #	7Fj<
bleiben # ¤	7Fj<
bleiben _ ¤	7Fj<
bleibt	C"m@
bleibt bestehen	=;j6
bleibt der	EFm3
bleibt die	@=eC
bleibt ein	=BNY
bleibt fällig	<4y&
blijft	*"tG
blijft staan	8-^L
blijft u	CIk3
blijft verschuldigd	>'z0
blijven	?=Fc
blk	BGLa
blk #	BGLa
blk # #	BGLa
blk _ #	BGLa
block	S:IV
block _ ten	^BZ4
block of	^BZ4
block of ten	^BZ4
blue	?9>j
bluey	EBCa
board	38:r
boat	8HAh
body	BA=e
body corporate	CBBb
boedel	^=W4
boeken	_<ME
boekhoud	>c?>
boete	;cW2
boete _ na	D^>H
boete ingetrokken	Ge8>
boete wordt	aJAG
boiler	T?@[
bois	_=;S
boleta	2kC9
boleta _ #	@aK8
boleta del	@aK8
boleta del #	@aK8
bolletta	ZMR=
bolletta #	ED@a
bolletta # ¤	ED@a
bolletta _ #	3K6h
bolletta _ :	[AW?
bolletta _ a	c:DF
bolletta _ chiusura	KIi6
bolletta _ domiciliata	V=Y;
bolletta _ il	@AN[
bolletta _ luce	fG:A
bolletta _ non	bH>H
bolletta _ ¤	ED@a
bolletta _ è	B6r7
bolletta da	=@l5
bolletta della	fG:A
bolletta della luce	fG:A
bolletta di	><iK
bolletta di chiusura	KIi6
bolletta domiciliata	q97%
bolletta n	/J:d
bolletta n #	7R?a
bolletta non	7Kg4
bolletta non domiciliata	<BeA
bolletta non è	CDh:
bolletta precedente	_<L<
bolletta stimata	GXP<
bolletta è	jI3<
bollette	.>p;
bollette :	=H[M
bollette _ #	9Fo.
bollette precedenti	>Gq+
bollettini	OBa@
bollettino :	eG9H
bollettino _ :	VK@Y
bollettino _ c	A6aM
bollettino _ l'importo	eL:M
bollettino _ non	gF;:
bollettino _ più	Jb?A
bollettino allegato	]C>[
bollettino non	W^D5
bollettino non più	Jb?A
bollettino postale	9HaQ
bollo _ #	6i>9
bollo _ in	@DXO
bollo _ ¤	GB<d
bollo assolta	@DXO
bollo assolta in	@DXO
bon _ déduit	OKX;
bon cadeau	_?O5
bon d'achat	OKX;
bon d'achat déduit	OKX;
bond	V=NN
bond _ je	VGY?
bonifica	>Eh<
bonificación	)iI=
bonificación #	<j>2
bonificación # %	<j>2
bonificación _ #	Ge@6
bonificación _ %	<j>2
bonificación del	Ge@6
bonificación del #	Ge@6
bonificación por	A9k7
bonificado	9j<3
bonificado _ #	9j<3
bonificado al	9j<3
bonificado al #	9j<3
bonifici	hC<>
bonifico	14kR
bonifico _ #	[E@P
bonifico _ entro	?Lf;
bonifico _ non	@KbB
bonifico bancario	3FQ[
bonifico del	aFP6
bonifico del #	aFP6
bonifico o	;MVW
bonifico ricorrente	aLS6
bonifico sdd	>Jc@
bonifico sdd non	@KbB
bonjour	I8Dh
bonne	>_T>
bonne année	GD=c
bonne arrive	@i@5
bono	ZR]3
bono _ #	f5S-
bono de	^?Q:
bono de #	^?Q:
bono social	-=aU
bonu	F4SV
bonu _ :	<A:h
bonu _ applicato	aJF6
bonu sociale	J:[I
bonu sociale applicato	aJF6
book	.IS_
book _ #	:@Bo
book _ on	IhH7
book for	FGGb
bookkeep	E<Ea
booster	FJFa
borehole	EBEb
borg	n9L0
borne	W9AO
borough	64Mh
borough council	@<Sa
borrador	2~,%
borrow	=@@d
borrower	@ADb
borrower :	@CEa
borsa	DHl0
borsa regionale	FJg5
borsellino	[5f+
both	:>8r
bought	?:7k
bounc	P;e6
bourse	L?M]
boursier	>aM>
bowl	@AFb
bowl club	AAFa
box	N14n
box #	;?@i
box _ #	:L?i
bozza	0}2'
brace	D_5M
braille	ECDa
brake	DA@b
brake pads	DA@b
bramble	FaBB
branch	45Za
branch #	BBBd
brandl	aA8W
brandstof	94]a
brandt	:9>r
brandt rawcliffe	FCFa
brauchen	c;AN
brauchen _ nicht	YF@W
brauchen _ zu	_BL?
brauchen nicht	cBG=
brauchen nicht zu	_BL?
break	EHBa
breakfast	DJGa
brengen	11l@
brengen we	:9o2
brengen wij	==[O
bridge	3@Ep
brief	7O'p
brief is	Da<F
briefje	L^>Q
bright	A@Db
bring	4:>r
bring a	FF>d
bringen	:??g
bris _ glace	XJP;
bris de	XJP;
bris de glace	XJP;
bristol	GCIa
broadband	;7XX
broadband _ #	?9SY
broken	DBAc
broker	B@Bc
brother	>=@g
brought	9>@h
brought forward	;BAe
brouillon	9w.0
brussel	@EEa
brutto	00S^
brändli	@>Ee
btw	?"2~
btw #	HGAa
btw # %	HGAa
btw _ %	HGAa
btw vrijgesteld	F?Ga
buchen	^>X9
buchen #	LJ@Y
buchen _ wie	gK?9
buchen den	aKC@
buchen nicht	;FWN
buchen nicht ab	;FWN
buchen wir	W?WA
buchen wir wie	gK?9
buchhaltung	/qG,
buchung	?k:0
buen	B@XS
build	@EXW
building	WA?T
buiten	-;jV
buiten _ bundel	>H]O
buiten de	2;oD
buiten de bundel	>H]O
bulb	LKDa
bulk	k5A1
bulk _ no	h;9:
bulk _ to	aE@A
bulk bill	k5A0
bulk bill no	h;9:
bulk bill to	aE@A
bulletin	W;JT
bundel	>H]O
buon fine	I?]D
buona	78dJ
buongiorno	?@Db
buono	_AT4
buono regalo	_AT4
bupa	a@PB
buraliste	@GRX
bureau	7@]V
bureau _ poste	A@j2
bureau de	A@j2
bureau de poste	A@j2
buren	;Z8V
bursar	A>Fe
bursar's	IAJa
bursar's office	IAJa
bus	T58a
bus #	=BJg
busines	8?N^
busines _ before	JMd<
busines days before	JMd<
busse	=h4;
busta	]>DP
busta _ la	8IgJ
busta paga	^AO1
busta paga la	8IgJ
but	+2fV
but _ bank	?M^N
but _ still	KKd:
but _ the	D?bE
but not	E?bE
but not the	E?cD
but the	:J[O
but your	?MaS
but your bank	@M_L
butti	4hM<
butti pure	Cd=;
button	C?Ed
bußgeldstelle	;:[a
bv	78@k
by #	@INi
by # #	6D]U
by # april	@J:l
by # august	JN;h
by # dec	EF<i
by # feb	AJ:n
by # february	:H9s
by # jan	KNEa
by # january	DJHf
by # june	?Am8
by # march	BK8t
by # th	KMDa
by :	MA4g
by : #	;MGh
by _ :	HFm0
by _ april	@J:l
by _ at	hKa/
by _ august	JN;h
by _ bank	1EgG
by _ card	aLHC
by _ date	>F^M
by _ debit	^GR?
by _ dec	EF<i
by _ denplan	ZIQ;
by _ feb	AJ:o
by _ february	:H9s
by _ invoice	FaGH
by _ jan	KNEa
by _ january	EJGg
by _ june	?Am8
by _ landlord	gJ9A
by _ march	BK8t
by _ method	KNa=
by _ mortgage	gI:=
by _ no	^i6-
by _ of	XH@T
by _ on	cb@6
by _ or	<G_H
by _ order	kCJ-
by _ owner	HIk4
by _ th	KMDa
by _ to	>KUS
by _ under	_6]6
by _ with	TFb:
by _ ¤	*G7u
by adjustment	Ei@7
by another	KNa=
by another method	KNa=
by banker's	aHN8
by banker's order	aHN8
by card :	9Nu(
by card ¤	*K:s
by check	:KZW
by cheque	5Hi=
by council	@gB:
by credit	aVJ<
by credit card	^NS:
by customer	IEc>
by direct	^GR?
by direct debit	^GR?
by february	=I>m
by february #	=I>m
by friday #	EJAh
by insurance	OK_7
by invoice	Cq/5
by invoice #	Ea?C
by itself on	_MH@
by jan	EL=g
by jan #	EL=g
by january	@H>h
by january #	@H>h
by march	FMHa
by march #	FMHa
by medicare	e@:J
by mistake	:i;:
by our	FJd=
by payer	I9dE
by policyholder	GMd<
by policyholder :	GMd<
by post	DB:f
by stand	dIE8
by stand order	dIE8
by telephone	FKaC
by the	Q^T<
by the #	8DDm
by then	@B7m
by transfer	CKd?
by vhi	cC?>
by your	XCX>
by your bank	1EgG
by your denplan	ZIQ;
by your landlord	gJ9A
by your mortgage	gI:=
by ¤	Ca@T
by ¤ #	Ca@T
bénéficiaire	aB;_
bénéficiez	>T_<
büro	>A<g
c	9PBk
c #	2UNW
c c	T1YH
c'est	SL4a
c'est la	?D<f
c'est le	_G@F
c'è	b59_
ca	_HH@
cabin	BGAe
cabinet	P8P[
cabinet votre	FNaA
cada	R;A^
cada mes	lJ6=
cadastrale	@GF_
cadeau	dVC0
cadeau abonnement	e<D6
cadeaubon	k1P'
cadeaubon _ nog	]<J:
cadeaubon verzilverd	]<J:
cadeaubon verzilverd nog	]<J:
caducada	5?n8
caducado	:Fj;
caducado y	JK]@
caf	X<_2
cahier	:COa
cahier de	>GPX
caisse	aG>K
caisse #	dA?>
caisse d'allocation	A@N[
caisse maladie	aDAI
caja	a)NN
caja _ #	fF?<
caja el	fF?<
caja el #	fF?<
cajero	4Dp:
cajero o	<JXU
cak	;aW<
cak _ de	AcV4
cake	ABGb
calculée	FG>a
calendario	:<=m
call	=DR^
call #	IFcD
call # #	;GeI
call _ #	8An>
call _ automat	LNg9
call _ charge	FU^;
call _ you	IIDa
call _ your	YV>M
call _ ¤	DC=d
call from	aK?F
call off	Ie@9
call our	LNg9
call our automat	LNg9
call out	7NGa
call out charge	FU^;
call us	<I]M
calle _ #	CHLb
calloway	DACc
callum	B>Hc
cambia	F?eF
cambiar	?QHY
cambie	CEl5
cambio	866o
came	@9Fg
came _ ¤	GJ?b
camera	?8Aj
camera singola	CBEa
camp	L78f
camper	?AEf
campo	<EAf
campu	<?6j
campu _ #	AC=f
campu noord	CC?a
can _ cancell	NNe;
can _ drop	LLc=
can _ it	WG=X
can _ made	KO>a
can _ this	HNe;
can _ to	GNg:
can be	;EM^
can be cancell	NNe;
can be made	KO>a
can ignore	FNp/
can ignore the	KOf:
can pay	GJ?a
can see	aH@A
can you drop	LLc=
can't	;=<l
can't _ the	CI@c
canada	AAFb
canali	>B]N
cancel	G7XT
cancel _ order	MKc>
cancel _ penalty	K:n4
cancel any	KMl1
cancel it	YNY>
cancel the	G[W=
cancel this	D<m6
cancel your	GGaF
cancel your order	NKf:
cancelación	90cP
cancelación :	E@PU
cancelación : #	FHc?
cancelación _ #	FHc?
cancelación de	FCaI
cancelada	/g1U
cancelada _ se	N@d<
cancelada no	N@d<
cancelada no se	N@d<
cancelada por	>fH8
cancelada sin	Jj=6
cancelado	_a+"
cancelado _ #	8cV9
cancelado _ el	=eE@
cancelado ante	Gi:B
cancelado ante el	HaDE
cancelado por	De;J
cancelar	?<o8
cancelar la	KFg;
cancelaremo	LD=d
cancell	:rX*
cancell #	A_[1
cancell # #	AbS5
cancell :	Gh>3
cancell _ #	;GcC
cancell _ customer	IEc>
cancell _ dispatch	MaB@
cancell _ do	CcBC
cancell _ is	I=l1
cancell _ less	FGc>
cancell _ not	BdCF
cancell _ payer	I9dE
cancell _ the	GSa:
cancell _ you	L_R:
cancell after	J?f<
cancell and	H[:Z
cancell at	MIbA
cancell before	LcA?
cancell before dispatch	MaB@
cancell by	FCj8
cancell by customer	IEc>
cancell by payer	I9dE
cancell do	BdCF
cancell do not	BdCF
cancell from	JZY:
cancell if	NKi7
cancell if the	NMd<
cancell please	>]L?
cancell see	MbAB
cancell the	LaK>
cancell with	EEbA
cancell with less	FHaB
cancell within the	Ha?F
cancell your	A>aO
cancellati	Ke=8
cancellation	5.eW
cancellation _ :	LCb=
cancellation charge	F8n2
cancellation fee	K=l1
cancellation fee :	LCb=
cancellazione	KBaD
cannot	03{,
cannot _ it	KCaB
cannot _ used	KNa?
cannot be	=Mh>
cannot be used	KNa?
canone _ non	C;i=
canone _ è	SHX8
canone tv	P<TS
canone tv non	HDbB
canone tv è	SHX8
canone è	N=RV
cantidad	<PBa
cantidad que	B?ZV
cantine	O2L[
cantine _ :	H>ZL
cantine _ mars	TIW>
cantine de	TIW>
cantine de mars	TIW>
cantine est	fIC?
cantine et	CJdC
cantine octobre	IC^/
cantine octobre :	IC^/
capaciteitstarief	8;Bk
caparra	^1^5
capital	639r
capital _ #	@IGa
capital de	@IGa
capital de #	@IGa
capitale	7-aT
capitale sociale	BCBc
captain's	DB?d
car	?FGa
car park	HHGa
card	959w
card #	GE@^
card :	EFfH
card : visa	6I]U
card _ :	bJK>
card _ bank	JOa@
card _ be	aL?K
card _ been	?cBB
card _ declin	AMe:
card _ file	_7Y.
card _ hand	GNc=
card _ have	^HT:
card _ in	aJa1
card _ not	>KaS
card _ reception	@LbE
card _ that	aIQ8
card _ the	MF?a
card _ visa	6I]U
card _ you	lJN2
card at	bIL@
card balance	VLP;
card balance :	VLP;
card by	CIe=
card cheque	<MMb
card detail	OHj1
card ending	OU]>
card ending in	^KZ4
card has	=Jj>
card have	@cA<
card issuer	FOa?
card machine	qJD2
card on	Y8XB
card on file	_7Y.
card or	>LL]
card or bank	JOa@
card payment	^Ho,
card saved	SM[<
card saved in	SM[<
card so	DBk/
card so that	aIQ8
card statement	A;>d
card to hand	GNc=
card we	aFV2
card we have	^HT:
card will	_M?E
card will be	^M@G
card you	aHY1
card ¤	*K:s
card ¤ #	*K:s
care	a;a>
care #	eH8<
care _ the	cGC;
care approv	Ec:?
care of	a?5O
care of the	cGC;
carencia	BCd=
carer	@AEd
caretaker	B>@d
carga	n=0=
carga _ mes	dL>@
carga cada	dL>@
carga cada mes	dL>@
cargado	sA.7
cargado _ cuenta	cFA=
cargado _ su	lH3H
cargado en	mC4;
cargado en cuenta	cFA=
cargamo	eL:A
cargan	TH^7
cargar	*DuA
cargar _ recibo	>Je<
cargaremo	sJ1<
cargaremo #	jM8E
cargaremo # ¤	jM8E
cargaremo _ su	bLBD
cargaremo _ ¤	jM8E
cargaremo el	bN<L
cargaremo en	fKB?
cargaremo en su	bLBD
cargará _ la	lLD3
cargará en la	lLD3
cargo #	aECA
cargo # #	aECA
cargo :	iKE6
cargo : #	iKE6
cargo _ #	oBE2
cargo _ :	dJ<F
cargo _ a	k:;8
cargo _ asegurado	=Ki8
cargo _ cliente	=Bh;
cargo _ cuenta	i>Q2
cargo _ en	;ChA
cargo _ la	k=A%
cargo _ quien	_L@L
cargo _ su	aCP+
cargo _ tarjeta	F<g5
cargo a	Z:[%
cargo a la	lI5D
cargo a su	WEZ1
cargo a tarjeta	F<g5
cargo automático	X9S.
cargo automático a	[?J;
cargo de	j7G"
cargo de la	a<K%
cargo de quien	_L@L
cargo del	81hL
cargo del asegurado	=Ki8
cargo del cliente	=Bh;
cargo el	<Mg8
cargo en	{<A%
cargo en cuenta	i>Q2
cargo en su	cLAA
cargo por	4e<W
cargo rechazado	;LeK
cargo rechazado en	;LeK
cargo recurrente	Y2R(
cargo recurrente a	yA%B
carico	b*c*
carico :	@ISQ
carico _ #	>Ej7
carico _ :	8Hh<
carico _ cliente	?GaH
carico _ comune	qE*;
carico _ condominio	[I@L
carico _ dipendente	=JbE
carico _ ditta	YGQ=
carico _ famiglia	?L_G
carico _ ssn	kF0>
carico del	a:T.
carico del cliente	?GaH
carico del comune	qE*;
carico del condominio	[I@L
carico del dipendente	=JbE
carico del ssn	kF0>
carico dell'assicurato	4DUU
carico dell'assistito	CAe8
carico dell'azienda	f?=<
carico dell'inquilino	3Dg<
carico dell'ospite	2Dk8
carico della	b8P8
carico della ditta	YGQ=
carico della famiglia	?L_G
carico ¤	DEf=
carico ¤ #	DEf=
carmen :	ZMQ9
carnet	bEO9
carnet _ #	dEQ1
carnet de	dEQ1
carnet de #	dEQ1
caro	U@JU
caro socio	YEO@
carretera	A4Cd
carri	K?7a
carrossier	^FG=
carrozzeria	ZCR4
carrozzeria _ paghiamo	SHY9
carrozzeria la	SHY9
carrozzeria la paghiamo	SHY9
carrozziere	XC[7
carry	BI;g
carry on	DJ=b
carta	j8d"
carta #	SMf"
carta # scaduta	<=e<
carta # transazione	_=L>
carta _ #	s;33
carta _ addebito	=KeG
carta _ al	aCJ:
carta _ credito	U4a8
carta _ pago	@[V@
carta _ scaduta	58l7
carta _ termina	RIZ@
carta _ transazione	_=L>
carta _ è	A@k5
carta che	_GR;
carta che termina	RIZ@
carta come	fHA:
carta de	@[V@
carta de pago	@[V@
carta di	^0Z-
carta di credito	U4a8
carta non	?>m3
carta non è	DAf:
carta registrata	^>U9
carta registrata scaduta	>Cb@
carta è	KFa@
carte #	Faa"
carte # débitée	iC;6
carte _ #	Q:^:
carte _ a	KFc2
carte _ au	aHBK
carte _ débitée	mA54
carte _ en	;9Va
carte _ enregistrée	PH[=
carte _ expirée	88k@
carte _ le	Jc:A
carte _ ou	@LNa
carte _ pas	CIm3
carte _ refusée	@;e9
carte _ se	bL>E
carte _ à	iJ:?
carte au	9I]Z
carte bancaire	V>]9
carte bancaire #	KG_5
carte bancaire a	?HdB
carte bancaire ou	@LNa
carte enregistrée	c5O.
carte enregistrée a	ZLU7
carte enregistrée expirée	<<fC
carte enregistrée le	cBBD
carte expirée	BCd=
carte le	lH<5
carte le #	lH<5
carte n'a	FNe;
carte n'a pas	FNe;
carte n'est	IIc?
carte n'est pas	IIc?
carte ou	@J9g
carte présentée	aHC>
carte présentée au	aHC>
carte visa	GC_:
cartella	Bm=1
cas	<:aR
cas de	@<[P
casa	@h%N
casa de	@:>f
case	7J;i
case #	EBJb
case is	FY?V
casero	@dE8
casero _ perdona	AdA9
cash	K'Ma
cash _ #	nKa)
cash _ cheque	8JY]
cash _ the	>E^K
cash _ this	T=f0
cash or	<DUX
cash please	==aK
cash through	DMc>
cash through the	DMc>
casilla	>7Y^
caso _ de	?]V8
caso _ ritardo	II8d
caso di	<<XT
caso di ritardo	II8d
caso omiso	>aOH
caso omiso de	?]V8
cassa	W7=^
cassa automatica	ZL]6
cassa malati	N<Ab
cassiere	YEO@
castle	GKFa
cat	95;m
catastral	;3@p
catastral #	GCJb
categoría	9BOc
categoría especial	ELZ?
causale	>>>h
causale :	CEDa
caution	<F]V
cauzionale	U;c3
cauzionale :	YHR?
cauzionale non	EFaG
cauzione	d;R2
cauzione non	HEc9
cb	Y/h0
cb #	]:Z=
cb # débitée	fB3?
cb _ #	aIHE
cb _ débitée	fB3?
cb le	aIHE
cb le #	aIHE
cbu	aJ:F
cbu _ en	^K;I
cbu terminada	^K;I
cbu terminada en	^K;I
cc	D?Ad
ce _ ci	;^a8
ce _ de	HcD5
ce _ est	8^Z5
ce _ je	bFC>
ce _ la	GF8d
ce _ le	CC2k
ce _ merci	_GP3
ce _ vous	7Cg@
ce compte	@Kd?
ce contrat	@a?D
ce délai	BCFa
ce dépannage	L@a6
ce jour	Y@Z?
ce mois	=dQ3
ce mois ci	;^a8
ce que	W=RK
ce que vous	>HaB
ce titre	CT2f
ceci	Ig;G
cedar	<?Ad
celle	8hG>
celle ci	:iN&
cello	e=BD
celui	;Va?
celui _ #	E]P<
celui du	E]P<
celui du #	E]P<
cemetery	A<Ce
cena sociale	YEO@
center	>>>f
centraal	Z?R<
centraal beheer	Z?R<
centre	V65X
centrepay	aCT6
centrepay deduction	[CW?
centro	[C:W
ceramic	>?De
cero	0x.3
cerrado	7[<U
certifi	IF?c
certificación	BBCb
certificado	8n=2
certificado _ donativo	AcB;
certificado de	:n42
certificado de donativo	AcB;
certificat	HH?b
cessata	<N[Z
cessato	E@i4
cession	UEe3
cestini	AfF8
cestini pure	AfF8
cet _ d'échéance	KbA@
cet _ de	BRa9
cet appel	BRa9
cet appel de	BRa9
cet avis	FP9a
cet avis d'échéance	KbA@
cette	a^==
cette _ a	Z[>?
cette _ annule	KCbE
cette _ est	[a:D
cette _ la	6gL8
cette _ merci	:]U6
cette _ pour	_F?P
cette _ sera	aJJA
cette _ vous	YZ=@
cette année	Cc9J
cette cotisation	f>?9
cette date	R>VM
cette dernière	TSQ@
cette facture	bYD9
cette facture a	BaAG
cette facture annule	KCbE
cette facture est	Xa==
cette licence	SC]<
cette relance	H8o3
cette somme a	bBEB
cette somme sera	aJK@
cfa	EJDa
cfdi	+r])
cfdi _ ante	HaDE
cfdi cancelado	8q6;
cfdi cancelado ante	HaDE
cfdi que	LCf>
ch	<?Dh
chair	7??l
chambre	67Je
chambre et	FF@_
chambre particulière	;:P[
chang _ mind	FX?O
chang your	EV<S
chang your mind	FX?O
change	W3@[
change _ amount	EOaA
change the	DNaC
change the amount	EOaA
change to	@NPX
chantier	;d=L
chapa	<Be>
chapel	CCGa
chaque	Y4:_
chaque mois	aFQ5
chara	C?Db
charg	a8QI
charg #	Ka9R
charg :	b;OA
charg : #	?JBc
charg _ #	cA=L
charg _ card	f=a.
charg _ full	b?JB
charg _ jan	?NFb
charg _ on	[Ha5
charg _ the	VYQ;
charg _ your	Wa:.
charg _ ¤	Z/a7
charg at	HEa@
charg at ¤	5J_F
charg by	FKd<
charg courant	?FYV
charg for	9PQV
charg for the	Ja?C
charg in	]@LK
charg in full	c@FD
charg on	Pa6D
charg on #	hKB<
charg revers	?Fd9
charg the	bMF>
charg to	~51"
charg to the	[BQ@
charg to your	fI?<
charg ¤	eC-L
charg ¤ #	eC-L
charge	3^:j
charge #	D6gD
charge # #	CMHa
charge # ¤	:Nk8
charge :	@FUT
charge : #	=NPZ
charge : ¤	AH?b
charge _ #	J;Dc
charge _ :	;dKC
charge _ as	EUT>
charge _ been	Hh8<
charge _ cancell	KZP>
charge _ card	[FW@
charge _ de	aJ=Q
charge _ has	Ke<?
charge _ hw	KBCa
charge _ l'assurance	5Ik9
charge _ la	T?d"
charge _ le	aI@E
charge _ not	G@g9
charge _ par	?Lf>
charge _ patient	_=O-
charge _ stand	JCd:
charge _ the	:gC=
charge _ time	De=C
charge _ totalité	cG<G
charge _ votre	UI3a
charge _ wk	G[W>
charge _ ¤	M;Ad
charge account	G@F]
charge and	KDa@
charge cpas	QFV6
charge de	aDO,
charge de la	ZGW0
charge du patient	>Jo2
charge en	cG<G
charge en totalité	cG<G
charge for	5ZJW
charge for the	;aGE
charge has	GcE;
charge has been	Hh8<
charge is	=e6K
charge is ¤	CDEc
charge my	DFg4
charge notice has	LaAC
charge notice hw	KBCa
charge notice wk	G[W>
charge of	ID?c
charge of #	IN?a
charge on	I^E?
charge par	Q?QN
charge par l'assurance	5Ik9
charge par la	NC]#
charge par le	aI@E
charge par votre	UI4_
charge still	JCd:
charge still stand	JCd:
charge the	SHa7
charge the card	UI]9
charge this	De=C
charge this time	De=C
charge to	bN==
charge waiv	EUT>
charge waiv as	EUT>
charge was	A]S7
charge your	aKJL
charge zero	dM=B
charge zero ¤	dM=B
charge ¤	I8Eb
charge ¤ #	I8Eb
charge à	fJ;=
charge à #	fJ;=
chargeback	@Hc;
charity	;Vi.
charity _ approv	Ec:?
charity care	;Vi.
charity care approv	Ec:?
chat	FFAc
che	PF5i
che _ a	8IH_
che _ con	bGK9
che _ ha	ZAU@
che _ versa	^C?O
che _ è	FC7h
che ci	aG=L
che ha	cH=F
che la	Q=Ga
che le	cMFB
che non	FD?a
che resta	3FVU
che resta a	8IH_
che termina	[HO?
che termina con	[HO?
check	J7Q]
check # on	cOM>
check _ #	P>CZ
check _ :	]M@U
check _ agreement	ZLV@
check _ ending	XKV@
check _ on	oI<3
check _ the	:>ZT
check _ to	>HTV
check account	_KW6
check account on	aMDB
check for	?Ee;
check is	A=eD
check need	gB;8
check off	ZLV@
check off agreement	ZLV@
check or	7F_M
check to	@CWU
check up	XD:X
check up on	aIB?
checkout	e?Q9
cheer	S8>a
chemin	=>8l
chequ	P0jD
chequ to	BE@d
cheque	/-|A
cheque _ bank	YOW9
cheque _ debit	8NhA
cheque _ it	QEb;
cheque _ the	?IYN
cheque or	@JMY
cheque to	6@^L
cheque with	;JaF
cher	H5Ld
cher _ randonneur	SCY4
cher amis	Q?WC
cher amis randonneur	SCY4
cher monsieur	GGFa
cher parent	;E>g
chez	5==n
chez un	AKEa
chf #	5LZT
chf # #	?AVU
chf _ #	?AVU
chf zero	pE,=
chi	64Jo
chi _ l'addebito	=Ik3
chi _ la	>IQX
chi ha	)BkM
chi ha l'addebito	?Kh;
chi ha la	AKg;
chi non	KH9d
chi paga	4IUc
chi è	6DVa
chiami	EEg6
chiami il	EDh4
chieda	?Gk;
chieda _ rimborso	DJaB
chieda il	DJaB
chieda il rimborso	DJaB
chiede	9>XZ
chiede _ rimborso	DNaB
chiede il	?JVT
chiede il rimborso	DNaB
chiedere	@D_F
chiediamo	e_</
chiedo	=fB6
chiedo niente	=fB6
chien	=M@_
chiesto	bE?B
child	5HFe
child's	:a>M
childcare	W@[=
childcare voucher	XCa:
chipguthaben	a>c,
chiropody	?C:c
chiusa	@t4)
chiuso	=b0b
chiuso _ #	@?Fe
chiuso il	D=Bd
chiusura	F?cG
chiusura _ pagare	MJa?
chiusura da	MJa?
chiusura da pagare	MJa?
choir	A=Df
choos	=?Df
choose	>JYP
chose	@GTa
christma	=C>j
church	FJDa
chèqu	^;9T
chèque	Q5bF
chèque _ #	aCc/
chèque _ déduit	h@9>
chèque _ en	>L@c
chèque _ est	:IfA
chèque _ l'ordre	5BHb
chèque _ mars	VH[8
chèque _ par	IKi6
chèque _ tip	=Ik3
chèque _ virement	?JGa
chèque de	OCl.
chèque de #	?Jq.
chèque de mars	VH[8
chèque ou	4GNa
chèque ou tip	=Ik3
chèque ou virement	?JGa
chèque retourné	EEk2
chèque à	EBEa
chèque à l'ordre	5BHb
chèque énergie	X>_,
chèque énergie déduit	h@9>
ci	<WQT
ci _ ancora	FJd>
ci _ il	>C^S
ci _ la	a7OI
ci dessou	@.aQ
ci dessu	GH=d
ci joint	A@l:
ci pensa	gF==
ci pensa la	gF==
ci risulta	6;[U
ciao	J9<e
ciclo	FH?b
cierra	2ACn
cierre	4>>j
cinco	=>Ja
cinco años	@?QY
cinq	8:Ka
cinq ans	9=RY
cinque	M5bA
cinque anni	;6aG
circular	C;?c
cita	A7VY
cita _ sin	M@d=
cita cancelada	LBd>
citation	5d4?
city	W25]
city council	FEIa
city of	7?Dh
civic	<H@f
civile	C<Bf
cjib	=3cS
cl	?IMd
clabe	AA@h
clabe #	BAHf
claim	K6eC
claim #	>B?f
claim :	aG7X
claim _ #	V?TH
claim _ back	?Kf=
claim _ been	A@XW
claim _ full	aA:F
claim from	_JX7
claim has	?@cN
claim has been	A@XW
claim in	aA:F
claim in full	aA:F
claim it	?Kf=
claim it back	?Kf=
claim the	ALc@
claim was	Wd;:
claim wc	ZHR>
claim wc #	ZHR>
claim your	INa@
claimant	@G@e
clas	%aPI
clas _ all	<g@8
clas n	<g@8
clas n all	<g@8
clase	Y6Z@
class	R<Ec
class vert	]FI9
classe	:=9k
classé	Fg>8
classé _ suite	Fg>8
classé sans	Fg>8
classé sans suite	Fg>8
classée	Fg=8
classée _ suite	Fg=8
classée sans	Fg=8
classée sans suite	Fg=8
clause	DJDa
clean	K7Ga
clean #	?IGb
clean _ #	MG@_
clear	US@P
clear _ by	ABEa
clear _ the	dH8E
clear by	Fc@@
clear this	<JJ_
clear this by	ACFa
clearance	HEDa
clerk	;C@h
clerk _ the	AEDa
cliché	IGAa
cliché _ être	IGAa
cliché peut	IGAa
cliché peut être	IGAa
client	00ea
client #	CDCd
client # #	EGHa
client :	<BHd
client _ #	CFEc
client _ :	GMa@
client account	aL@K
cliente	6KaO
cliente #	DBHe
cliente :	6[8b
cliente : #	:fA8
cliente _ #	7eA=
cliente no	=Qa.
cliente non	_@K:
clienti	.5Zd
clinic	a08U
clinique	M@?]
cliënte	>?<g
clock	EKDa
clos	5cUG
clos #	B;Eg
clos _ #	?6@m
clos _ account	Ef>:
clos _ january	GGLa
clos at	JaG>
clos balance	BY;L
clos the	Da?C
close	3?Ho
close of	ILFa
club	G76o
club member	WLT<
clínica	X>4b
clôturé	=Ee=
cn	G_V2
cn #	G_V2
cn # appli	JBaG
cn _ appli	JBaG
cnesst	c7N.
co	525r
coach	A9<k
cobertura	Z.aB
cobra	ZdK%
cobra el	ABdF
cobra igual	F@d?
cobrado	~(*"
cobrado #	[FU;
cobrado _ tarjeta	bK>F
cobrado en	l?1;
cobrado por	h:;@
cobramo	gE@7
cobranza	<@7i
cobrar	D^Q*
cobrar la	?>h:
cobraremo	jB2M
cobraremo el	YG=V
cobrarle	>bK6
cobrará	la80
cobrará _ domiciliación	aEBJ
cobrará _ la	fK?=
cobrará en	fK?=
cobrará en la	fK?=
cobrará nada	FeF9
cobrará por	dC@D
cobrará por domiciliación	aEBJ
cobro	Lj[#
cobro #	c;8G
cobro # #	gB@;
cobro :	M3c1
cobro _ #	Ol.4
cobro _ de	ZC>S
cobro _ el	a@ND
cobro _ su	cA<I
cobro de	Bd7Q
cobro no	67a]
cobro por	ZIS@
cochera	=5Sg
cod	@<Bd
code	6=Gk
code #	:PUS
code _ #	?8UZ
code _ the	XG>V
code so	ZL_9
codice	DH=c
codice _ #	@CGi
codice avviso	>8Cg
codice cliente	?=Bi
codice tributo	GIJa
codice tributo #	GIJa
coefficient	9=>l
coeficiente	ECEb
col	;3Al
colaboradora	<3_O
colaboradora con	GL?b
cold	FCDa
colectivo	[JT8
colegiatura	Z7QI
colegiatura _ cubre	_H4S
colegio	X=4a
coli	=;SX
colin	C?Ea
colle	:=;i
collect	t;X"
collect # #	8FFj
collect :	UAU(
collect _ #	cB7J
collect _ amount	?NdA
collect _ direct	XJQ?
collect _ from	SK_<
collect _ on	]F>O
collect _ payment	;O_U
collect _ your	SFb3
collect by	jD7:
collect by direct	dK9G
collect from	]@NA
collect from your	AJaA
collect on	XL[9
collect on #	fNE<
collect rent	?F_I
collect this	[Ja3
collect through	YD^0
collect through your	ZMZ<
collect your	GKb>
collect your direct	=Lf=
collect ¤	jG=?
collect ¤ #	jG=?
collecte	DMIb
collectif	^C<K
collection	a/JN
collection #	@AbA
collection # #	DAc:
collection _ #	X>_5
collection date	dF8?
collection date #	aF<A
collection order	=E9e
collector	B@Ad
collegato	fI=;
college	91:n
collegegeld	H5cP
colli	@39k
color	FKg:
colour	cGU6
combustible	M5Da
come	g:6T
come _ la	:c@K
come _ of	pG@1
come _ on	:KLf
come _ solito	cG@?
come _ the	WF@U
come _ your	^B:L
come _ ¤	AJ<j
come al	cG@?
come al solito	cG@?
come back	GBCc
come da	RH?]
come in	>FDe
come off	_<5P
come off your	^B:L
come out	mD<6
come out of	pG@1
come out on	;KMe
come sempre	fFC<
come to	7EPb
come to ¤	AI<j
comedor	Y7UA
comedor # %	]CK>
comedor _ %	]CK>
comedor de	^@Y4
comercializadora	@@Ac
comercializadora de	@@Ac
coming	G;:e
comision	:@aJ
comisión	VPW>
comisión _ mantenimiento	aEC@
comisión de	^B?L
comisión de mantenimiento	aEC@
comitato	XBX5
comitato genitori	XBX5
comité	B?Ac
commande	=kBE
commande _ avant	Ka@F
commande annulée	Ka@F
commande annulée avant	Ka@F
commande et	?aR?
comme	|H.6
comme _ au	^LI@
comme _ et	Ia=W
comme _ ne	bJF>
comme _ à	eI;?
comme convenu	_I>K
comme convenu au	^LI@
comme d'habitude	nD<.
comment	9FR[
commercial	8eV0
commercial :	@g8?
commercialista	D<Ga
commission	@^;P
commissione	*TZO
commissione per	AFaB
commissioner	DCCa
commissioni	IKe;
committee	2M_J
committee has	D^@K
commune _ le	;Fh;
commune de	=:@h
communication	3>Hm
communication _ #	@HFe
communication structurée	=D^X
community	:>Bh
como	aJX<
como _ los	_L@G
como _ no	Ka@F
como _ tarde	?GDd
como justificante	E>d>
como muy	?GDd
como muy tarde	?GDd
como siempre	pB78
como todo	_L@G
como todo los	_L@G
comp	WDR?
comp carrier	WDR?
compagnia	e>K1
compagnia _ tutela	UDW<
compagnia di	UDW<
compagnia di tutela	UDW<
compani	JIe<
company	k:@>
company _ pays	ZIQ>
company account	eJD9
company directly	cD>B
company has	PFa>
company to	g@E2
compare	KI=d
compañía	e=I@
compañía _ seguro	YH<W
compañía de seguro	YH<W
compensación	h?P6
compensada	g@;<
compensado	t6;.
compensado _ el	dA?B
compensado _ su	hJ:D
compensado con	y>(2
compensado con el	dA?B
compensado con su	hJ:D
compensar	@=j2
compensata	fDB8
compensata con	fDB8
compensation	h2J?
compensato	z43*
compensato _ credito	Y=R>
compensato _ il	iF6D
compensato _ la	aEE=
compensato con	{4++
compensato con il	iF6D
compensato con la	aEE=
compensazione	NB_>
compensazione _ il	cF6O
compensazione con	aFR5
compenso	U]D6
compensé	m=<2
compensé _ votre	iA@6
compensé avec	m=<2
compensé avec votre	iA@6
compensée	h??7
compensée _ vos	c?B=
compensée avec	h??7
compensée avec vos	c?B=
compilare	?HfB
compilare e	AJdE
complaint	?EXW
complementare	BDi:
complementaria	D?cJ
completa	dD;F
completado	??g3
complete	=@fA
complete the	HKa>
completion	KDj5
completo	4>Nc
complément	GCd9
complémentaire	HGa@
complémentaire _ solidaire	HGa@
complémentaire santé	HGa@
complémentaire santé solidaire	HGa@
compléter	EKcE
compléter _ à	GLaF
compléter et	GLaF
compléter et à	GLaF
comporta	<El<
compra	W=VD
comprador	>CNZ
comprendre	<P5_
compresa	d=3K
compreso	_8LI
compreso _ bolletta	YC[5
compreso nel	aF7M
compreso nella	SIV?
compri	C?TV
compri dans	KKc9
comprise	eD3Y
comprise dans	hM:;
comprobante	6XXJ
compromiso	Ba8a
compt	<b.R
comptabilité	5n=3
comptable	E]<X
comptant	a?FM
compte :	XC3a
compte : #	]F:V
compte _ #	hD9J
compte _ ce	GUU>
compte _ créditeur	RY>>
compte _ de	d@=G
compte _ débité	_?M;
compte _ la	NXM=
compte _ le	bFL<
compte _ notre	a];;
compte _ pour	=fC:
compte _ prélèvement	:?h6
compte _ taxe	Z;9Z
compte clôturé	=Ee=
compte de ce	GUU>
compte de notre	Lb@E
compte de taxe	Z;9Z
compte des	eFBJ
compte débité	hC<9
compte est	I3g1
compte le	iI6H
compte le #	iI6H
compte par	bL@F
compte postal	VEY2
compte postal le	bM?G
compte rien	He@:
compte rien pour	=fC:
compte à	HBa>
compte étant	XY98
compte étant débité	e>>>
compter	ACMa
compter _ la	9HV]
compter de	9GX[
compter de la	9HV]
compteur	6dCJ
compulsory	:@9i
comune	aO>O
comune _ metà	=Jd>
comune _ vicenza	ZEX9
comune copre	>Ic>
comune di	Q2@c
comune di vicenza	ZEX9
comune versa	bJ?@
comunica	@JaL
comunica la	@J]J
comunicada	JAf;
comunicazione	H_<G
comunichi	FG@a
comunidad	KE>d
comunidad _ de	Cc=K
comunidad _ propietario	a>8P
comunidad de	a97V
comunidad de propietario	a>8P
comunque	(.~+
con	f?KG
con #	c8?J
con # días	GM=c
con _ #	b4HJ
con _ :	38Rb
con _ a	eCA8
con _ al	cH=@
con _ bancaria	<Kh7
con _ bollettino	)@fS
con _ che	^E<[
con _ cupón	<LdI
con _ código	DE4k
con _ de	N8FZ
con _ del	Rc?@
con _ deposito	eH9E
con _ depósito	eI>;
con _ devolución	cAA=
con _ di	?dRK
con _ diretto	>KdH
con _ documento	<=_X
con _ domiciliado	<MeF
con _ domiciliazione	*LvI
con _ días	DK4k
con _ e	IN_?
con _ en	6<Q^
con _ factura	;BG_
con _ fattura	[?K<
con _ il	XG]6
con _ ingiuntivo	IKe;
con _ io	<LaJ
con _ mese	KMc<
con _ n	fe0+
con _ o	7Kx)
con _ pago	fJ5P
con _ por	FLd9
con _ que	dG9E
con _ saldo	nB5@
con _ spese	]?EM
con _ sul	NI[>
con _ suo	iF8>
con addebito	IDc4
con addebito in	aJBF
con addebito sul	NI[>
con bancomat	aHCA
con bollettino	/Fl<
con bonifico	E>o0
con bonifico del	aFP6
con cargo	XFR3
con cargo a	XFR3
con carta	E:l.
con carta #	aN@G
con carta di	G8b?
con cheque	bFF;
con decreto	IKe;
con decreto ingiuntivo	IKe;
con domiciliación	<Kh7
con domiciliación bancaria	<Kh7
con domiciliazione	HGa7
con el	UZ0^
con el código	EF7i
con el depósito	eI>;
con el saldo	bBAE
con este	1;a^
con este cupón	<LdI
con este documento	<=_X
con f	7?eG
con f #	7?eG
con fecha	_>6O
con fecha #	_>6O
con i	WB<P
con il	W>RK
con il bollettino	)@fS
con il deposito	eH9E
con il suo	iF8>
con l'addebito	FHb7
con l'addebito in	<Jh=
con l'app	8EZU
con l'app io	<LaJ
con la	jJC:
con la cuota	OL^9
con la domiciliazione	*LvI
con la fattura	[?K<
con la que	aN@E
con lectura	C=i7
con lo	VA_<
con meno	<=o1
con meno de	FEb@
con nota	ag,6
con nota di	Ew(;
con recibo	>McF
con recibo domiciliado	>McF
con reducción	;8Ja
con su	[<AY
con su factura	>CAa
con su saldo	hJ:D
con tarjeta #	aKCA
con tarjeta en	=EH_
con tarjeta o	ILr-
con tarjeta por	FLd9
con un	=AZQ
concept	3y5&
concepto	34;q
concert	:?@i
concession	6>7j
condicion	==:j
condition	7:]Q
condition de	DCf9
condition général	>ABe
condizioni	H:;g
condizioni economiche	A?Id
condominiale	aLEE
condominiali	Q=<a
condominio	Q38c
condominio le	CCFa
condominio non	;Fl9
condominio via	AKIa
condominium	AAFc
condomino	CFDa
condonación	@6n3
condonación de	F:e;
condonada	:o8-
condonada por	CbA<
condonado	"~="
condonado _ deuda	EbE:
condonado el	9k59
condonado la	A^L9
condonan	IJa@
condonan los	IJa@
condono	,Zn%
conducteur	DIDa
conductor	V;QP
conductor _ #	GN?b
conductor _ paga	kD2@
conductor adicional	AB?c
confermata	A*r4
confiance	?CCb
conforme	?+dQ
conformità	GDGa
conformément	>FFa
conformément au	BI=b
conguaglio _ suo	WGT9
conguaglio spese	G]a1
conoscenza	pA,>
consegna	=@[Q
conseiller	AC:e
consejería	d5M2
consejería _ la	QEX=
consejería abona	XFV<
conservancy	<BBe
conservancy charg	<BBe
conservare	3AZV
conservare _ cura	BIaB
conservare a	BIaB
conservare a cura	BIaB
conservatoire	]>>S
conserve	(*iR
conserve _ parte	@6o1
conserve esta	32o4
conserve su	>FWY
conserver	5]_2
conserver _ pas	@f;E
conserver ne	?i8D
conserver ne pas	@f;E
conserver par	E@]G
conservez	6>La
conservi	>9k7
considerare	G]a/
considerarsi	GaAB
considerarsi _ emessa	GaAB
considerarsi non	GaAB
considerarsi non emessa	GaAB
considérez	F:UQ
consignation	_BK9
consommation	018y
consorcio	<;Dc
consta	19pG
constat	6Wa1
constat d'infraction	6Wa1
constituye	Ej:4
consular	DDBc
consular section	DDCb
consulta	B][1
consultation	:4Ta
consumato	<GbE
consumatore	IHaB
consumer	>AFa
consumi	73_O
consumi stimati	>7j7
consumida	F@aQ
consumido	A?UV
consumo	S<?a
consumo _ #	;8m8
consumo de	W@6^
consumption	:CCg
contabile	F@;d
contabilidad	Al47
contabilità	Ad7>
contable	=q:/
contact the	IIb@
contactles	^<h3
contado	^;Z2
contador	Cf7N
contador #	GGAa
contador # ¤	GGAa
contador _ ¤	GGAa
contant	n?D,
contant _ kan	BKc>
contant betalen	BKc>
contant betalen kan	BKc>
contant ontvangen	jD;3
contant voldaan	jG@3
contanti	a7KI
contanti grazie	eI<:
contatore	>?8i
content	9BFh
contestation	2Ro,
contestation _ acceptée	Ed9@
contestation est	?aS6
contestation est acceptée	Ed9@
contestato	8Fi9
contester	BD=a
contestuale	aGA=
contestuale _ contanti	aGA=
contestuale in	aGA=
contestuale in contanti	aGA=
conti	=TBT
continu	D_=N
continue _ pay	DLd>
continue to	DLd>
continue to pay	DLd>
continuou	aB@D
conto	aUU*
conto :	hF4N
conto _ #	sG92
conto _ addebito	>@dF
conto _ dalla	BOaI
conto _ deve	BLbF
conto _ il	eGE>
conto _ la	?Bp3
conto _ previsto	aGBB
conto _ è	AJbD
conto canoni	KJ^=
conto che	UC^8
conto come	aICB
conto corrente	HDh-
conto corrente il	cKAJ
conto del	7GSa
conto della	>@L^
conto e	:KZS
conto estinto	<@fF
conto estinto addebito	>@dF
conto iban	>Hd@
conto il	gFH7
conto il #	lH:9
conto it	cIF>
conto it #	cIF>
conto la	9MbQ
conto non	<Fo9
conto non deve	BLbF
conto non è	AJbD
conto partirà	BOaI
conto partirà dalla	BOaI
conto risparmia	?Jg=
conto si	FAl6
conto va	=Kf>
conto è	X]@:
conto è previsto	aGBB
contra	u,<4
contra la	A?ZR
contra reembolso	_;J;
contract	I5P[
contract # #	DJCb
contract _ #	=:]O
contract _ betaalt	^BO6
contract bestuurder	^BO6
contract bestuurder betaalt	^BO6
contract cancell	LDb>
contract cancell #	LDb>
contractor	?G?b
contractual	ICf:
contraente	9=Bh
contraria	XBT@
contrario	k90O
contrassegno	b8a/
contrassegno _ dal	h@79
contrat	FbBP
contrat _ #	a8<J
contrat _ le	E:YT
contrat _ n	aA@I
contrat _ résilié	D;^L
contrat de	7EMd
contrat est	?aHJ
contrat résilié	G_O<
contrat résilié le	I=bF
contrat sera	D=UT
contrat sera résilié	D=ZO
contrato	44Ej
contrato de	DE?a
contrato se	GE>b
contratto	1NM^
contratto _ #	A<Cd
contratto _ attivato	EaE@
contratto _ il	ELe>
contratto mai	EaE@
contratto mai attivato	EaE@
contravention	<Y@X
contravention _ sans	KaEA
contravention classée	KaEA
contravention classée sans	KaEA
contravention est	Ch;6
contre	Ua??
contre #	aECA
contre _ le	>bA?
contre passée	>bA?
contre passée le	>bA?
contribucion	ZJO<
contribuente	;@aX
contribuente :	CCBa
contributie	fRB7
contributie _ #	?]U<
contributie _ ons	_E@F
contributie _ we	SE[;
contributie bieden	YFS>
contributie bieden we	YFS>
contributie van	>]4]
contributie wordt	aKGD
contribution	U19b
contributo	<,_W
contribuyente	=9^T
controle	95aT
controllo	_B?H
controparte	o1B/
contrôle	D>Ig
convenience	FKd<
conveniencia	<IO_
convenio	:MaH
convenu	[D9V
convenzionato	dA8G
convenzione	Z9e-
convenzione _ salda	dI=@
convenzione diretta	jD5:
convenzione diretta salda	dI=@
conversion	@=Hg
cool _ period	FXX=
cool off	FXX=
cool off period	FXX=
coolabah	>?>f
cooperativa	?=;g
copago	O.y"
copago _ #	S:a3
copago del	<@e;
copago ¤	Y@X;
copago ¤ #	Y@X;
coperta	n6C/
coperta dal	hD5;
coperto	eCG6
copi	9Cr0
copi of	AJaA
copia	<lY,
copia _ archivio	Fg>@
copia _ archivo	Hb>B
copia _ cortesia	D9aM
copia _ el	=UT?
copia _ factura	E3hB
copia _ fattura	A>n/
copia _ il	4n6=
copia _ la	?^J<
copia _ su	Id5E
copia a	I@UU
copia de	A.r7
copia de factura	E3hB
copia de la	EEaE
copia del	8DaP
copia della	>@PY
copia della fattura	BDh2
copia di	C3cI
copia di cortesia	D9aM
copia di fattura	KCbB
copia fattura	D;fB
copia para	8n@3
copia para archivo	Hb>B
copia para el	=UT?
copia para su	Id5E
copia per	2w+7
copia per archivio	Fg>@
copia per il	4n6=
copie	8^l"
copie _ au	>bL=
copie _ notre	C;g<
copie _ vos	?^S4
copie _ à	KIc?
copie de	;5kB
copie de notre	C;g<
copie envoyée	KIc?
copie envoyée à	KIc?
copie pour	Oi58
copie pour vos	Fa>@
copre	f0X)
copre _ #	6Hm5
copre i	BKaC
copre il	5En5
copre il #	AJd<
copropriétair	EH>b
copropriété	?@Fd
copy	A~Z"
copy _ as	FEh9
copy _ not	AaED
copy _ payment	EFa@
copy bill	GKd<
copy bill as	GKd<
copy do	AaED
copy do not	AaED
copy invoice	EAh:
copy invoice payment	EFa@
copy of	D8o6
copy of the	KLa@
cordiali	=>Ed
cordiali saluti	?@Fb
core	P=I]
corner	>@De
corona	=<:g
corp	DCFb
corporate	?ATa
corporation	?CGc
corre	)VdI
corre _ cuenta	>Kh:
corre _ su	0GoB
corre de	/Fr<
corre de su	1GnB
corre por	>LaK
corre por cuenta	AMc@
correct	5Hk%
correct invoice	6@j+
correctie	><j6
correction	GFMa
corrente	HDh-
corrente _ #	jJ;I
corrente il	cKAJ
corrente il #	cKAJ
correo	<7cI
correspondant	NKc>
corresponde	:f8J
corriere	b9d*
corrispettivo	Y=b/
corrisposto	R??a
corsa	aAK?
corso	bQ6E
corso _ nuoto	Ud@7
corso di	UY:M
corso di nuoto	Ud@7
corte	E8SW
corte _ suministro	GHc?
corte de	GHc?
corte de suministro	GHc?
cortesia	D9[N
cortesia _ di	J<aB
cortesia priva	J<aB
cortesia priva di	J<aB
cosa	8;Ch
cost	P'Fb
cost _ be	c=H?
cost _ the	YM@V
cost _ this	VIX;
cost _ ¤	aD9J
cost of this	VIX;
cost ¤	0CFj
cost ¤ #	0CFj
costa	N=8a
coste	AcT3
costituisce	Ig>>
costituisce _ di	KaDB
costituisce fattura	LbAE
costituisce richiesta	KaDB
costituisce richiesta di	KaDB
costo	j+a;
costo _ gestione	I>e?
costo di	I>e?
costo di gestione	I>e?
costume	C>9j
così	Jb0H
cotisation	9bHO
cotisation #	R8RT
cotisation # ¤	aC_9
cotisation _ #	B9Pd
cotisation _ plus	;GeD
cotisation _ prélevée	jG;<
cotisation _ sur	fE8A
cotisation _ un	A^@U
cotisation _ ¤	aC_9
cotisation annuelle	8<S^
cotisation est	[E]9
cotisation est prélevée	bKAD
cotisation n'est	;GeD
cotisation n'est plus	;GeD
cotisation précomptée	fE8A
cotisation précomptée sur	fE8A
cottag	DFEa
cottage	?;@j
cough	CFAa
cough up	CFAa
coulance	8r-2
coulance _ in	>c?C
coulance niet	>c?C
coulance niet in	>c?C
could	6DhL
could _ be	;Gg>
could _ drop	DLe<
could not	9Gk7
could not be	;Hg=
could you	@D[S
could you drop	DLe<
couldn't	6CSX
couldn't _ the	?Lf=
couldn't charge	=IUR
couldn't charge the	?Lf=
couldn't take	@IVR
couleur	];M>
council _ #	:c@B
council _ bill	@PBV
council _ the	aG9N
council meet	VIX;
council on	?gD;
council on #	?gD;
council pays	UJg.
council tax	=EL^
council tax #	HBJa
council tax bill	@PBV
count	?[=^
county	X+Ea
county _ service	aFX3
county council	[<:L
county music	aFX3
county music service	aFX3
county treasurer	A@Be
coupe	_=M:
coupe la	4FcK
coupon	=A8o
coupon à	>LL[
cour _ :	C>e=
cour _ la	;?dB
cour _ à	?Gi6
cour annulé	K?c=
cour d'année	@;aI
cour d'année :	C>e=
courant	J7Ib
couronne	B<Bc
courrier	=O[I
course	8OFc
course _ week	IMb>
course _ ¤	FG@a
course after	IMb>
course after week	IMb>
course fee	CA=e
court	?QB^
court _ #	0iF?
court at	?F@b
court book	G=aC
court may	>KVQ
courtesy	?hE5
couvert	^9HG
couvert que	3Ek<
couverture	>?Ae
couvre	h5D6
couvre _ la	XER>
couvre _ totalité	cE;G
couvre la	cE;G
couvre la totalité	cE;G
cover	Y6UM
cover _ #	DMcC
cover _ bill	bDCA
cover _ invoice	bAC@
cover _ manufacturer's	UCS@
cover _ of	@NJa
cover _ service	JL_>
cover _ you	@IZL
cover _ your	TH_3
cover by	^CW8
cover by the	[IR?
cover by your	VI_0
cover has	ALaE
cover the	EJj8
cover this	i7CC
cover this bill	bDCA
cover this invoice	bAC@
cover this service	JL_>
cover under	UCS@
cover under manufacturer's	UCS@
cover ¤	INf:
cover ¤ #	INf:
coverage	?HSV
coût	?<N[
cpam	dCG:
cpam _ rhône	dCG:
cpam du	dCG:
cpam du rhône	dCG:
cpas	l,I2
cpas de	l=95
cpas n'intervient	>?g9
cr	):aY
cream	A@Ec
credit #	=EfC
credit :	:r6,
credit ?	KKi6
credit _ #	:8Na
credit _ :	MLb=
credit _ account	[NI9
credit _ and	LKe:
credit _ cn	@XX9
credit _ cover	aDDA
credit _ for	JHb+
credit _ full	7m6;
credit _ statement	D<@a
credit _ you	_>R<
credit _ your	N>h1
credit _ zero	6@j3
credit _ ¤	KkH4
credit agreement	MMaF
credit appli	MLb=
credit appli :	MLb=
credit balance	_AL>
credit by	=X@W
credit card	H-Ca
credit card statement	D<@a
credit for	JAaA
credit for #	JAaA
credit in	7m6;
credit in full	7m6;
credit limit	B;8h
credit memo	2w5"
credit note	:yC"
credit note cn	@XX9
credit of	C?l7
credit of ¤	C?l7
credit on	i7=:
credit on your	cD?E
credit request	J=e7
credit so	d8@H
credit to	;Dk:
credit to your	<Dn3
credit union	<:=f
credit you	^E:V
credit ¤	83hP
creditcard	c&k%
creditcard #	e9].
creditcard # belast	iA29
creditcard # geweigerd	7Bd>
creditcard # verlopen	;Dd?
creditcard _ belast	iA29
creditcard _ geweigerd	4=i:
creditcard _ op	YCS<
creditcard _ u	WDR>
creditcard _ verlopen	6Bj<
creditcard die	WDR>
creditcard die u	WDR>
creditcard eindigend	YCS<
creditcard eindigend op	YCS<
creditcard is	;>l4
creditcard is geweigerd	CDa?
creditcard is verlopen	AIbD
crediter	5ce,
crediter van	<eT1
creditfactuur	0|2%
crediti	1*l<
creditnota	*~a"
creditnota #	;Ya:
creditnota # #	=g,=
creditnota _ #	=gN7
creditnota _ factuur	Ie:=
creditnota _ ¤	H?b>
creditnota bij	Ie:=
creditnota bij factuur	Ie:=
creditnota cn	HFaB
creditnota cn #	HFaB
credito	Qfb"
credito #	L+h0
credito _ #	4a^.
credito _ :	bHAF
credito _ a	?Bn1
credito _ al	E@O[
credito _ bolletta	a?E@
credito _ esaurito	=<dB
credito _ il	Ef9:
credito _ insufficiente	>=fB
credito _ o	;JaG
credito _ restano	G9aG
credito _ stata	BDa?
credito _ storno	L_=J
credito a	La;J
credito a storno	L_=J
credito dell'app	aAK?
credito della	g=@8
credito della bolletta	a?E@
credito di	<]M>
credito n	GBdE
credito n #	GBdE
credito non	SCZ:
credito per	E@e:
credito prepagato	X9^>
credito prepagato esaurito	=<dB
credito residuo	VFX9
credito restano	=FdB
credito stralciato	3s*2
credito telefonico	S=WC
credito è	BDa?
credito è stata	BDa?
creditor	WC@R
creditore	6CW_
creek	>:Ai
crete	>=9j
crew	CCEc
cristalli	];P9
cristalli :	];P9
croisé	E4LZ
cros	B=Cc
cross	ADCa
crou	D;e=
crown	6K;m
crown _ #	>BKe
crèche	k5IA
crèche sont	XHQ@
créance	4z7(
créance _ le	Nb>9
créance abandonnée	?jA6
créancier	a?EG
créancier hypothécaire	cFI0
crédit	IcW2
crédit #	De@<
crédit de	eDA:
créditeur	QWN4
crédito	?bMF
crédito #	@Z=O
crédito # #	@Z=O
crédito _ #	9W4^
crédito _ :	kD57
crédito _ aplicada	J?^I
crédito _ el	Fe;C
crédito aplicada	G:cI
crédito parcial	J?^I
crédito parcial aplicada	J?^I
crédito por	;OXA
crédito por el	Fe;C
créditée	4n63
cse	bEK7
ct	OB?b
cta	W>0[
cualquier	+2Rf
cualquier duda	EFAa
cualquier oficina	HMaG
cualquier oxxo	GI<b
cuando	;7gI
cuando _ la	LE^>
cuando presente	7Hi@
cuando pueda	JCh4
cuanto	@Ff=
cuanto recibamo	@Ff=
cuatro	BF9d
cuatro años	BF:d
cubierta	:?h=
cubierta _ la	=?f=
cubierta por	=?f=
cubierta por la	=?f=
cubierto	^7MA
cubierto _ #	[;HI
cubierto al	a=J;
cubierto al #	a=J;
cubre	T*j/
cubre #	7GkA
cubre # ¤	7GkA
cubre _ #	8JaS
cubre _ el	gM<=
cubre _ factura	aJ?L
cubre _ importe	eB;@
cubre _ una	EDd?
cubre _ ¤	7GkA
cubre el	a:J@
cubre el importe	eB;@
cubre esta	b2P5
cubre hasta	WMa=
cubre la	6Bo8
cubren	EIi9
cubrir	?Ad@
cuenta	a>OH
cuenta # #	>DDe
cuenta # resta	YGT1
cuenta :	H@PU
cuenta : #	UF=V
cuenta _ #	h1?G
cuenta _ a	j@<7
cuenta _ aviso	D@r+
cuenta _ con	?>cJ
cuenta _ factura	D]M@
cuenta _ la	S?KU
cuenta _ no	<Rf*
cuenta _ partir	bN=H
cuenta _ resta	YGT1
cuenta _ su	:9n7
cuenta _ usted	ANe9
cuenta a	bN=H
cuenta a partir	bN=H
cuenta cancelada	<3Ob
cuenta cancelada no	N@d<
cuenta corriente	[L>S
cuenta de	H9M]
cuenta de la	@@SX
cuenta del	X=a7
cuenta el	_BR<
cuenta el #	aHQ3
cuenta es	aG;Q
cuenta es #	aG;Q
cuenta esta	HZ;]
cuenta este	P?m*
cuenta este aviso	D@r+
cuenta la	^DQ?
cuenta que	VG<V
cuenta se	MLZ@
cuenta y	RD@]
cuenta ya	H^I<
cuenta ya no	H^I<
cuesta	=A6j
cui	:G[U
cuota #	V*JT
cuota # #	l>45
cuota # de	X;_<
cuota _ #	pFE+
cuota _ de	e7Q=
cuota _ el	?JYV
cuota _ en	eAG7
cuota _ este	UVM>
cuota _ la	M@b8
cuota _ no	DCbA
cuota _ se	aa;A
cuota _ socio	aW>:
cuota de	gBHC
cuota de este	UVM>
cuota de socio	eAC<
cuota del	aF@U
cuota domiciliada	FKbB
cuota en	@Nc@
cuota fija de	aL@F
cuota por	<EeF
cuota se	aLCB
cupón	W2RS
cura	Z=]/
current	G8Gd
current account	dIF<
currently	:EYZ
currently _ by	@GfC
currently pay	@GfC
currently pay by	@GfC
curso _ paga	MGZ8
curso lo	MGZ8
curso lo paga	MGZ8
cursu	Y:OJ
custom	8O9b
customer	SO?X
customer #	A;Ee
customer :	A>YV
customer _ #	8d9M
customer _ be	=McF
customer _ direct	:FQZ
customer a	MHAa
customer no	]?CM
customer on	<Dm3
customer will	=McF
customer will be	=McF
cut	V>@Y
cut _ remov	EACd
cut and	Y??T
cut and remov	EACd
cut off	@J@g
cv	AAFc
cylinder	E@Ac
código	7:TX
código _ barra	@DRV
código de	?DQW
código de barra	@DRV
cómo	<A?i
d	ZC%a
d #	Ea5N
d # #	Lc9<
d _ #	G^6J
d d	^a76
d d #	Kb7@
d'abord	4FWY
d'abord le	?M^I
d'accè	JG@_
d'achat	OKX;
d'achat déduit	OKX;
d'acqua	aB<H
d'aide	@HTV
d'allocation	A@N[
d'annulation	?1v0
d'annulation :	FAbC
d'annulation : #	FAbC
d'annulation _ #	FAbC
d'année	<;[K
d'année :	C>e=
d'approvisionner	hB>;
d'approvisionner _ compte	hB>;
d'approvisionner votre	hB>;
d'approvisionner votre compte	hB>;
d'aprè	A4^S
d'assurance	>D9f
d'auteur	WEa;
d'autore	]@_;
d'avoir	3m>,
d'eau	Bb?D
d'envoi	AGFb
d'escompte	>@4j
d'escompte _ paiement	HD<b
d'escompte pour	HD<b
d'escompte pour paiement	HD<b
d'essai	=jH/
d'habitation	CDBa
d'habitude	iD7F
d'honneur	?k;3
d'ici	@FDa
d'ici _ #	@GEa
d'imposta	U:k2
d'impôt	Ld<:
d'information	Z[@9
d'infraction	6Wa1
d'inscription	[[N3
d'office	hBL/
d'office _ le	FFa@
d'un	-FW]
d'un _ total	?cCE
d'un _ à	H@7i
d'un avoir	BKd3
d'un dégrèvement	@_GG
d'un dégrèvement total	@_GG
d'une	>?_K
d'une _ agréée	@BSS
d'une _ de	KNaB
d'une association	@BSS
d'une association agréée	@BSS
d'échéance	.I[Q
d'être	?GSY
d'œuvre	FF@c
da #	Z?PC
da :	a@:L
da _ #	B;Cf
da _ :	]4a-
da _ a	C=n4
da _ al	/Ao6
da _ entro	@AQX
da _ erste	YAW?
da _ il	n;77
da _ in	<UXB
da _ la	9?[W
da _ non	Fa8V
da _ per	<>aF
da _ uns	hE7F
da _ ¤	YC]0
da approvare	6_T5
da approvare in	EaP9
da chiedere	JJb=
da compilare	?HfB
da compilare e	AJdE
da conservare	6Fg6
da conservare a	BIaB
da considerarsi	GaAB
da considerarsi non	GaAB
da der	HEaB
da die	YAW?
da die erste	YAW?
da gennaio	<Dc?
da lei	[?X,
da marzo	FJ>a
da ottobre	8Jf>
da pagare	>Mh;
da pagare #	?BOW
da pagare :	_5c%
da pagare entro	HD>e
da pagare ¤	_CO8
da parte	pE5<
da paypal	cG<C
da presentare	DBf8
da saldare	09~"
da sie	hE7F
da sie uns	hE7F
da sola	h>4=
da solo	eH7O
da solo il	^M?L
da un	<EVY
da versare	5WMT
da versare entro	IF>c
da versare ¤	=Fl8
da ¤	EGAa
da ¤ #	EGAa
daarna	8?Va
daarna _ bij	DMcB
daarna _ uw	8KSV
daarom	-8Y]
daarom _ u	:@R[
daarom niet	;Cg:
daarom ontvangt	;Ag<
daarom ontvangt u	;Ag<
daarvan	=<3o
daarvoor	><XU
daarvoor een	C=ZP
dabei	HK?a
dach	??Ae
dad	AGd>
dada	Hj7<
dada _ baja	Hj7<
dada de	Hj7<
dada de baja	Hj7<
dado	8WWD
dado _ baja	>ZOF
dado de	;ZRC
dado de baja	>ZOF
dafür	B@1n
dag	C<SU
dag van	AIaE
dagen	>?Hf
dagen _ de	?FaD
dagen _ u	JDbA
dagen na de	FHg;
dagteken	8=:q
dagteken :	=KIf
dagteken : #	=KIf
dagteken _ #	=KIf
daher	:No#
daher _ sie	?DbB
daher an	?DbB
daher an sie	?DbB
daher direkt	8Gg@
dahin _ sie	KMm3
dai	b90a
dai _ sociali	dA>=
dai servizi	dA>=
dai servizi sociali	dA>=
daily	M=9]
dal	fM@B
dal #	,;?u
dal # #	FKBa
dal # gennaio	AJ@d
dal _ #	6G][
dal _ :	7IaU
dal _ al	=HS^
dal _ cauzionale	l;4<
dal _ che	cA<G
dal _ conto	i?K0
dal _ credito	eB8G
dal _ da	_W:=
dal _ dei	fFO5
dal _ del	>KaG
dal _ della	TD/g
dal _ di	jHG7
dal _ gennaio	AJ@d
dal _ prepagato	bD=B
dal _ spese	]J>J
dal borsellino	fC<8
dal cliente	/Dl?
dal comune	Md05
dal comune di	^F<P
dal conto	Y@a-
dal contributo	YA[9
dal corriere	h@79
dal credito	lA57
dal credito prepagato	bD=B
dal datore	dF=@
dal datore di	dF=@
dal deposito	l;4<
dal deposito cauzionale	l;4<
dal giudice	A[S9
dal giudice di	A[S9
dal mese	?ADc
dal ricevimento della	HK5j
dal suo	oC3;
dal suo conto	iG:<
dal suo credito	^I@J
dal tuo	cD=C
dalen	];8V
dall'addebito	8Gk0
dall'app	JF@a
dall'area	@GaB
dall'assicurazione	f>I4
dall'assicurazione _ controparte	hA?5
dall'azienda	Y=_0
dall'inquilino	B?j5
dalla	mKR)
dalla _ #	@k;;
dalla _ bolletta	<IeK
dalla _ carta	WIZ=
dalla _ del	cJP>
dalla _ fattura	;@hF
dalla _ n	<mC0
dalla _ per	bJ;E
dalla _ rata	?Le<
dalla banca	TB]3
dalla bolletta	<bS6
dalla bolletta n	?eE8
dalla caparra	c=AC
dalla carta	rC60
dalla cauzione	iA6?
dalla compagnia	TKT;
dalla fattura	@l=7
dalla fattura #	Cd>A
dalla fattura n	FdI;
dalla n	GaEB
dalla n #	GaEB
dalla pensione	d=O8
dalla polizza	ZCW7
dalla prossima	3Gp?
dalla prossima bolletta	<IeK
dalla prossima rata	ALc>
dalla rata	>Le=
dalla scadenza	>DOV
dalla tua	WIZ=
dalla tua carta	WIZ=
dalle	BF>e
dallo	ZlC'
dallo sdi	GM[=
dallo studio	Jn5-
damage	9DT[
damit	ad79
damit ist	f8G;
damo	Aa<I
dan	-2Sj
dan _ #	<GEc
dan _ de	>AMZ
dan _ een	IK8e
dan _ er	HL?a
dan _ het	7HYT
dan _ ik	@G@c
dan _ u	D:]P
dan _ uw	GH8g
dan _ wij	M?TR
dan _ zelf	@F<e
dan blijft	FGe;
dan een	=LJa
dan hoeft	?JbH
dan hoeft u	?Jg>
dan in	FLd>
dan is	ALg>
dan komt	JM@_
dan kunt	J?YP
dan kunt u	J?YP
dan niet	AB7i
dan schrijven	GM_>
dan schrijven wij	HM^@
dan voor	ZGY>
dan wordt	<KOZ
dan wordt het	>MSU
danach	Y5-e
danach _ wir	RE<^
danach bei	HHe=
daniel	?@Bh
dank	a7QA
dank !	PK[>
dank #	;Ej8
dank _ wel	YJU5
dank u wel	YJU5
danke	T?LP
dankend	Y5g:
dankend _ #	jEa%
dankend _ bar	uHE&
dankend erhalten	O7jB
dankend erhalten #	jEa%
dann	?/]Y
dann _ sie	UGg4
dann _ wir	:CfK
danno	e:2X
dans _ #	AU@^
dans _ cahier	>GPX
dans _ mensualité	bNJ9
dans _ mois	JHe;
dans _ à	d=[5
dans le	8@S[
dans le cahier	>GPX
dans le mois	JHe;
dans les	?XA[
dans les #	AU@^
dans les délai	GaR7
dans un	LM=c
dans un délai	MN?a
dans vos	^MI?
dar	9@o<
dar _ baja	@ChC
dar de	@ChC
dar de baja	@ChC
darf	DHaA
darse	M@MV
darse _ baja	M@MV
darse de	M@MV
darse de baja	M@MV
dará	IGd@
dará _ a	JGf:
dará lugar	JGf:
dará lugar a	JGf:
das _ #	9>8o
das _ bis	EL9f
das _ die	=FWT
das _ entfällt	Ef@8
das _ für	Kb6K
das _ geht	eEC;
das _ hat	;Cg9
das _ in	R@FW
das _ ist	>k/>
das _ jahr	4?aH
das _ lastschriftverfahren	CGa?
das _ mit	DNh9
das _ nicht	AI?a
das _ rechnet	kF:8
das _ vollständig	aGBD
das _ wird	K[T6
das _ wurde	<cS2
das _ zahlt	;Lh<
das _ übernimmt	YGa9
das _ überweist	^KL=
das bequeme	CGa?
das bequeme lastschriftverfahren	CGa?
das essensgeld	dECB
das finanzamt	aWD;
das geld	PB7e
das geld nicht	FH=a
das jobcenter	k3Q2
das jobcenter zahlt	;Lh<
das jobcenter überweist	^KL=
das jugendamt	^;TA
das jugendamt übernimmt	YGU>
das kassenzeichen	GJ@a
das lastschriftmandat	>Hh7
das original	@1h?
das sepa	FMa;
das startgeld	AcZ0
das verfahren	=_R=
das wasser	MMc?
dass	42Qa
dass sie	OC3g
dat	I)5s
dat _ #	FL@c
dat _ de	8@[Q
dat _ op	[>UH
dat _ zo	^D?F
dat bedrag	?MaP
dat er	_LF@
dat er op	_LF@
dat is	[A>S
dat kan	EL>a
dat u	C8VV
dat u de	>C_H
dat wij	aEX;
data	H?Fa
data #	ZVL>
data # #	]YK6
data _ emissione	>@_K
data addebito	aHFA
data addebito #	aHFA
data di	H>_J
data di emissione	>@_K
datant	BRa9
datant _ le	BRa9
date	G?Ik
date _ :	=HId
date _ jan	<MJe
date _ payment	DGBa
date _ prélèvement	lK<4
date _ service	>A^H
date _ this	IN@c
date and	HNAc
date d'envoi	AGFb
date d'échéance	@GaA
date de	aB=J
date de prélèvement	lK<4
date for	CDCa
date of	<DT^
date of service	>A^H
date on	IJ@^
date shown	UGa:
date with	:McA
dated	5eR:
dated #	5fK=
dated # may	K^@E
dated _ #	KEDa
dated _ may	K^@E
dated chequ	JIa>
dater _ signer	BMaF
dater et	BMaF
dater et signer	BMaF
datez	ILaA
dati	=>9i
dato	3PF^
datore	d@H=
datore _ lavoro	d@H=
datore di	d@H=
datore di lavoro	d@H=
datum	-@W[
datum :	CFFe
datum : #	DHHd
datum _ #	AEFf
datum _ :	>Cf>
datum splatnosti	GEFa
datum unterschrift	A@a@
datum vystavení	FFGb
dauer	G?=g
dauerauftrag	K/q4
dauerauftrag _ noch	FFf8
dauerauftrag ist	a>FB
dauerauftrag läuft	FFf8
dauerauftrag läuft noch	FFf8
dauerfreigabe	gF5?
dauerfreigabe _ ebill	_L=D
dauerfreigabe aktiv	aF?E
daughter	79?l
daughter _ director	<CEb
daughter funeral	<CEb
daughter funeral director	<CEb
davon	9@TV
dawn	FBGa
day	@HIc
day #	CKFa
day _ march	GMFa
day _ off	G[P@
day _ payment	FLGa
day _ receive	JKd<
day _ the	EJCc
day before	[NW@
day cool	G[P@
day cool off	G[P@
day for	BIDg
day for payment	FLGa
day of	HMEb
day to	HMCb
days	<LQa
days #	ECFh
days # #	FCIc
days _ #	A@@j
days _ e	LMBa
days _ on	;Ih9
days _ the	DBaG
days after	dD0M
days ahead	FCDa
days and	EaZ8
days before	HJe=
days from	GIGa
days i	LMAa
days i e	LMBa
days in	KE9h
days net	BM9i
days of	IEBg
days of the	ML2l
days please	JEaE
daño	HPi4
dbc	@AHf
dbc zorgproduct	@AHf
dd	w8i"
dd #	p=Q+
dd # #	k@V.
dd _ #	s=P(
dd _ date	hK@9
dd _ refer	>JaE
dd _ unpaid	ALc@
dd collection	hK@9
dd collection date	hK@9
dd on	bDb0
dd ref	_HT>
dd ref #	_HT>
dd return	:Jh>
dd return unpaid	ALc@
de #	a@ER
de # #	_?7J
de # %	;<YS
de # :	4K=n
de # a	BH8j
de # ab	bNE<
de # de	SW6U
de # e	gGL5
de # f	BMa?
de # h	D<h?
de # mois	@LEb
de # se	8LbG
de :	<A9i
de _ !	:XNT
de _ #	TH>Z
de _ %	;<YS
de _ :	QC_>
de _ ;	]=KN
de _ ?	CBDa
de _ ab	bNE<
de _ abonnement	DJk6
de _ af	U;a<
de _ al	]B;L
de _ annulé	BiO*
de _ aplicada	G:cI
de _ art	dB4Z
de _ aseguradora	dH<B
de _ atender	A@QV
de _ au	7]JO
de _ aviso	A?cA
de _ avoir	^@HN
de _ banco	[GO<
de _ banque	FIc@
de _ belastingen	CaE>
de _ betaalt	a=X,
de _ betal	8K^^
de _ betalen	H8cK
de _ bijdrage	R?OR
de _ binnen	@IQU
de _ blijft	=3aL
de _ carte	aB9T
de _ casa	2g=>
de _ celle	L@aL
de _ cette	G]>U
de _ code	@FMY
de _ commande	aY>F
de _ commune	Ee9K
de _ compañía	WI;Z
de _ compte	hFL5
de _ comunidad	@[LS
de _ con	_8DV
de _ confiance	?CCb
de _ contributie	YFS>
de _ cotisation	R<HQ
de _ cubre	fD@;
de _ cuenta	BRk3
de _ cuota	46aS
de _ daarvan	?=6g
de _ dag	GNc@
de _ dan	AIg:
de _ dekt	@Hh8
de _ del	27cY
de _ derecho	aBAD
de _ descontado	iC>6
de _ dette	<aBL
de _ deuda	B>aM
de _ die	e<AI
de _ dienst	ANaB
de _ directo	?LcJ
de _ domiciliación	ILd=
de _ dossier	@IOa
de _ dus	EJaA
de _ días	@EXQ
de _ e	gFJ8
de _ el	-YYP
de _ en	7[D^
de _ enfant	aMAE
de _ es	<:^_
de _ escuela	aBF>
de _ especial	ELZ?
de _ est	:Ub(
de _ esta	<;j9
de _ estimado	F>bG
de _ et	C=?g
de _ exercice	E>@d
de _ f	BMa?
de _ factura	JeT%
de _ facture	-LbP
de _ familia	8KiA
de _ famille	2KmB
de _ fianza	r86/
de _ firma	=Jj8
de _ gaat	YBW9
de _ geen	9X[8
de _ ging	IaAC
de _ gracia	9KfB
de _ gracieuse	E<f=
de _ h	D<h?
de _ hacerlo	DF?c
de _ hebben	?<d?
de _ heeft	Z;BV
de _ helaa	G:aI
de _ het	7@dH
de _ hora	KHf:
de _ incasso	>CeD
de _ int	iI>2
de _ is	.acB
de _ jori	aABA
de _ kan	JKf:
de _ komt	4VaD
de _ krijgt	a4V3
de _ la	L/O^
de _ laat	9g=;
de _ las	EH>b
de _ le	[>KO
de _ les	>AAe
de _ loi	IH@a
de _ mag	B;k4
de _ merci	RIW?
de _ mutuelle	VE7V
de _ n	/IcJ
de _ naar	aE@O
de _ ne	5Za5
de _ ni	B@=d
de _ niet	2ZPM
de _ non	?EcF
de _ nota	E?dA
de _ note	@>eA
de _ notification	G>aH
de _ nómina	a@P9
de _ o	ZG=Q
de _ of	LKaA
de _ offert	6ea2
de _ op	[K;T
de _ ou	GLbB
de _ over	=dD<
de _ paga	lE86
de _ parcial	J?^I
de _ part	Y9NQ
de _ payant	;Ef?
de _ payer	=CPY
de _ pendiente	A]M6
de _ pensión	u=8+
de _ por	>]IK
de _ pour	5=V]
de _ prima	D?XN
de _ prochaine	<KhA
de _ précédente	<FdA
de _ présentation	GNZ9
de _ présente	6UHa
de _ póliza	HQd1
de _ que	a1Q?
de _ recibo	@FaH
de _ regularizar	IIf9
de _ reken	WN]?
de _ renta	?Y9[
de _ règlement	@@WX
de _ saldo	hBA6
de _ sanción	[EL?
de _ sans	MaAC
de _ schort	HHf6
de _ schrijven	PDb5
de _ schuld	F_Q6
de _ seguro	PK;[
de _ servicekosten	Da;A
de _ será	aMCA
de _ si	A2eB
de _ sin	Fn72
de _ somme	=XIT
de _ sont	]B;a
de _ sous	KJcA
de _ succession	GAa3
de _ sur	6;gQ
de _ tarjeta	E;JY
de _ tasa	BdE=
de _ te	dG<D
de _ termijn	W9g5
de _ terug	?FaF
de _ teruggeboekt	?KbE
de _ terugvragen	KKe9
de _ tot	KEf7
de _ transferencia	6IaM
de _ tussen	CHaB
de _ u	_B9U
de _ uit	e>8K
de _ un	^GJ;
de _ va	m@63
de _ vergoedt	J@b7
de _ verschuldigd	HAb@
de _ vervaldag	FLg8
de _ vervalt	Ff6A
de _ volledig	QD8]
de _ voor	OH*n
de _ voorheff	TH^9
de _ vos	=I]N
de _ vous	3bX9
de _ was	>Ah?
de _ werkdag	^F<X
de _ worden	cCR4
de _ wordt	f7IH
de _ y	P;LZ
de _ ya	:CL_
de _ zelf	@3cF
de _ zijn	Ko<(
de _ zit	aE>F
de _ zonder	HFc?
de _ à	C>YX
de _ última	GId>
de _ último	ICc@
de aanmaningskosten	@]M5
de aanmaningskosten zijn	Cd>;
de aanslag is	2hBC
de abono	4s2H
de abril	WZO?
de achterzijde	<Jh;
de adeudo	n;G/
de adeudo directo	?LcJ
de afreken	VF]=
de afschrijv	d?FF
de afvalstoffenheff	VBe0
de agua	:@Xa
de ahorro	]K?O
de antelación se	JHaA
de app	2@aI
de apremio	=<WT
de atención al	EH?a
de automatische	3FdO
de automatische incasso	6HaQ
de autor	Z@X4
de baja	9aEP
de baja a	I_?K
de baja el	>_FL
de balie	Z;Y<
de balie van	BKc>
de banco	KIb<
de bank	YIZ@
de barra	@DRV
de bedenktijd	DYV<
de bedenktijd opgezegd	G[M@
de bedragen	Ba<K
de begrot	@7dC
de beheerder	aCA?
de belast	OLb:
de belastingdienst	:YVE
de beschikk	?_R;
de bestell	E@m5
de betal	]6>a
de betal uit	eC=:
de betal van	F>m4
de beugel	aCV=
de beugel van	aCV=
de bewindvoerder	fF><
de bewoner	@GTX
de bezorger	^>R3
de boedel	^=W4
de boete	JZX6
de boete wordt	aJAG
de borg	g<W/
de bulletin	cF>>
de bulletin de	cF>>
de bundel	>H]O
de buren	;Z8V
de cadeaubon	g7W,
de cancelación	<:_M
de cancelación :	FHc?
de cargo	]Ha'
de cargo :	hLF9
de cargo en	cMJ=
de carte	=8^U
de categoría	ELZ?
de categoría especial	ELZ?
de ce	_U<H
de ce mois	N]C?
de cette	PaS4
de cette facture	3Ua?
de chaque	XJW8
de chaque mois	XJW8
de chf	X<];
de chf #	X<];
de chèque	p<?4
de cliente	AcBD
de cobranza	DG>a
de cobro	1EbN
de cobro #	XB<P
de combustible	66Kg
de compte	X9>X
de consumo	J=[P
de contravention	>S>a
de contravention est	Df?7
de contributie	YUM:
de contributie van	>]4]
de contributie wordt	aKGD
de conveniencia	<IO_
de corte	8FTY
de cotisation	7fW)
de cotisation est	GFa=
de creditcard	WDR>
de creditcard die	WDR>
de crèche	R?^8
de crèche sont	XHQ@
de créance	IaN8
de crédit	<tB)
de crédit #	De@<
de crédito	0lL:
de crédito aplicada	G:cI
de crédito parcial	J?^I
de crédito por	?PZ6
de cuenta	C^;R
de cuenta de	@HVU
de cuota	=]Z7
de cursu	Y:OJ
de dag	8GK_
de dag van	FMd;
de dagteken	HKBa
de dato	D@>a
de deceso	ZJR?
de demora	EF@a
de denuncia	E>:e
de derde	FH<d
de descuento	;JWQ
de descuento en	?MWQ
de desistimiento	KLi6
de deurwaarder	EK>a
de deux	GG7h
de devolución	<ELW
de devolución #	@=z"
de devolución del	FBk4
de diciembre	8:0t
de domiciliación	>Gi>
de domiciliación de	?LcJ
de domiciliation	[Ea4
de donativo	AcB;
de door	cH>E
de door u	cH>E
de dos	DAo2
de dos cuota	DBg>
de dossier	AEbH
de dossier offert	E>h8
de douane	DaB>
de droit	MBaB
de décembre	<B9d
de déplacement	Wa?<
de eerste	a?KH
de eerste op	bJAD
de eindafreken	9Af>
de empresa	hI8<
de enero	aE4U
de enero de	MC;]
de enero el	JNh8
de enero se	cME=
de esta factura	RTR;
de este	]a<C
de este año	UVM>
de expediente	I?E_
de expensa	E9^X
de factura	3Uf-
de factura pendiente	J@_G
de facture	4][8
de factuur	?.aR
de factuur van	O:WS
de factuur zelf	I?SU
de faire	_HH;
de faire un	_HH;
de familia	H7eL
de febrero	aB3U
de febrero de	aC7O
de fondo	]@T3
de formation	bHAB
de frai	6i;A
de frai de	;^U6
de garage	PGa6
de garage rechtstreek	aI@F
de garantie	W7_>
de garantie ne	@=l8
de garantía	R;[G
de garantía a	@EaE
de gast	T@T6
de gasto	HHc>
de gemeente	c2R<
de gemeente betaalt	kG3?
de gemeentelijke	>aX5
de gestion	@=RV
de gestorneerde	YFS>
de gestorneerde contributie	YFS>
de glace	XJP;
de glace :	XJP;
de hacer	9MfG
de heer	7<9n
de hele	>@aF
de helft	2GgI
de helft tussen	CHaB
de hogar	TL;^
de hugo	dA<D
de huur van	]D:V
de incasso	QCc/
de incasso gaat	BMdD
de incasso loopt	LOaA
de incasso teruggeboekt	?KbE
de incasso van	a@J>
de iva	FBKb
de janvier	@F?a
de juin	aJA=
de juiste	;e?>
de julio	Z?CM
de julio de	ZK?Q
de junio	WUQ@
de junio de	=BFf
de junio y	^VO2
de kachel	E]?I
de kas	=I^Q
de klant	&=r;
de kliko	WL];
de kosten	-NfK
de kosten daarvan	?=6g
de kosten van	G?l.
de kosten zijn	8aZ6
de l'aide	?>h9
de l'année	;GaL
de l'assureur	@McD
de l'avis	=AQ_
de l'eau	>9<j
de l'infraction	B@OV
de l'élève	BH?a
de la aseguradora	dH<B
de la casa	2g=>
de la compañía	WI;Z
de la cuenta	8GaG
de la entidad	FAaC
de la escuela	aBF>
de la factura	IeM.
de la facture	6A[X
de la familia	8KiA
de la famille	2KmB
de la fecha	FKaC
de la fianza	l<<4
de la firma	=Jj8
de la matrícula	[DV:
de la mutuelle	jI:8
de la notification	G>aH
de la nómina	YBW<
de la pensión	p=:/
de la prochaine	<NeF
de la présente	6UHa
de la póliza	<VX@
de la renta	?Y9[
de la sanción	[EL?
de la succession	GAa3
de la tarjeta	WCS=
de la tasa	BdE=
de laatste	Abc(
de las	:OTT
de le	IFe=
de lectura	;:[Z
de ledenvergader	=>Af
de ledenvergader is	BDEa
de linde	@>Ab
de link	@IVV
de lo	A?Eb
de los	=+gF
de los que	;JaI
de loyer	TAa6
de léo	cGJ4
de ma	IK@_
de maand	eH=J
de machtig	27dG
de mantenimiento	_@:Q
de mars	b?Z%
de mars :	TIW>
de marzo de	aB=K
de marzo y	aF<G
de mayo	]]=?
de mayo de	T7?Q
de mayo y	BCe<
de maître	GBGa
de mes	_IK9
de multa	C=T_
de mutualiteit	]HV=
de más	G:bF
de naheff	8gO2
de namur	h;8@
de nieuwe	a>BK
de no	63P_
de no atender	A@QV
de no hacerlo	DF?c
de no regularizar	IIf9
de non	GNZ9
de non présentation	GNZ9
de nota	W6MV
de nota van	a7UJ
de notariskosten	^@L@
de notaría	bCG8
de notre	;D_L
de notre facture	I[T?
de notre note	@>eA
de nous	5M]N
de nous en	A[Z8
de nouveau	C>l7
de novembre	bE8X
de noviembre	R@IY
de nuestra	A?Db
de obra	AQ=_
de officier	C[Q:
de officier van	C[Q:
de oficio	]Z:=
de oficio con	cAA=
de onroerende	TH^9
de onroerende voorheff	TH^9
de onroerendezaakbelast	CIaH
de opdrachtgever	C;^Q
de ortodoncia	:a>Q
de oude	C=_G
de ouder	LDb:
de ouderbijdrage	WKY8
de overige	?@d?
de pagar	38p@
de pago :	a>U6
de pago la	IIf=
de paiement :	dFAI
de paiement du	D]T;
de participación	FDFa
de participación #	FDFa
de patiënt	6<fJ
de patiënt :	@Jc>
de payer	7=Ka
de plaat	A@aD
de plaat van	B@d>
de plazo	@Jl1
de plazo así	CVZ@
de poste	A@j2
de praktijk	VA8b
de premie	R9i5
de premie kan	KLk3
de premie wordt	fEA;
de proforma	LMaA
de propietario	Y96a
de proximité	GJh7
de prueba	G_;M
de prélèvement	a=f.
de prélèvement #	MEd6
de prélèvement :	dKX5
de prélèvement à	7KUa
de punto	8>XT
de qr	@FMY
de qr code	@FMY
de quatorze	IIe9
de quatorze jour	IIe9
de que	:H7o
de quien	_L@L
de recett	Fa@D
de recett annulé	Fa@D
de rechter	E>OX
de recibo	-V?U
de recibo pendiente	IEb@
de rejet	4QYI
de rejet de	:Ej5
de reken	b1S7
de reken van	jC4=
de relance :	E_;T
de remise	C?aM
de remise gracieuse	E<f=
de rent	TEV;
de rent :	TEV;
de reserva	=4gU
de rest	6Bs0
de rest komt	=Ak5
de resterende	=[IK
de resterende schuld	F_Q6
de retard	9SNR
de retard #	GF2k
de rien	aCBD
de règlement	L8]D
de référence	F?>d
de régler	B;fL
de régler #	GNc<
de régler celle	L@aL
de régler la	JHaE
de résiliation	KBbA
de saint	@ABd
de scolarité	BCAa
de seguro #	AF6k
de septiembre	UI=W
de servicio	?EFa
de ski	dE>C
de socio	f@:G
de sortie	CCDa
de staat	^B8J
de su	d0IL
de su banco	[GO<
de su cuenta	RCd+
de su pensión	bID=
de su póliza	O?a5
de su seguro	PK;[
de suministro	>A_L
de sus	V6_A
de sus derecho	aBAB
de sustitución	VN<[
de séjour	SC:a
de tarifa	>^<K
de taxe	UW5O
de tegenpartij	cG>@
de termijnen	OI[@
de tier	:=m6
de tier payant	;Ef?
de tout	HH>b
de travaux	7;h;
de trente	GKCa
de tráfico	E@ZS
de tu	jB68
de tva	a;DP
de tweede	[8eA
de universiteit	TLW@
de vecino	EDbC
de vehículo	?D@d
de vente	V?JS
de vergoed	8Cp/
de verhuurder	PZR3
de verhuurder betaalt	e==G
de verkoopopbrengst	[HN@
de versement	U:aA
de verser	<DaO
de verzeker	<Bq3
de verzekeraar	cBJ8
de verzekeraar van	fG8B
de viaje	_?I:
de volledige	g>:<
de vorige	FAbD
de vos	J:TX
de votre	a5GQ
de votre abonnement	DJk6
de votre avoir	^@HN
de votre banque	FIc@
de votre carte	bKDD
de votre compte	hFL5
de votre confiance	?CCb
de votre enfant	aMAE
de votre part	^<SA
de votre règlement	BAcA
de waarborg	^H<U
de waarborgsom	U8a7
de website	<J@c
de wederpartij	W=U6
de werkgever	fE4B
de wit	@AM]
de woningcorporatie	aKR7
de woningcorporatie betaalt	aKR7
de zaak	6U_S
de ¤	PX8a
de ¤ #	PX8a
deadline	,GIh
deal	j>>7
dear	<:=w
dear _ and	HEAd
dear customer	FEGa
dear mr	GGIb
dear tenant	CI@a
debe _ #	GKf:
debe _ usted	CGd?
debe abonar	SQa(
debe abonarlo	?HeA
debe nada	Xc96
debe pagar	DJl5
debe pagar #	KKaB
debeka	_FO=
deben	DMbC
deberá	;;dF
deberá _ ante	HFa@
deberá abonar	C@[M
deberán	GKj7
debit	~>V"
debit #	oB92
debit :	b@]&
debit : ¤	iJ6=
debit _ #	~?>"
debit _ :	VDZ>
debit _ bill	_I<U
debit _ by	FMg9
debit _ credit	INa@
debit _ do	ZBP;
debit _ for	SJa7
debit _ has	FJbH
debit _ held	NEa@
debit _ not	X;IU
debit _ on	ZLa8
debit _ please	?GSW
debit _ return	DKo1
debit _ save	GNaA
debit _ set	JJl1
debit _ the	gJY,
debit _ up	HHn1
debit _ us	>LaM
debit _ will	7MjB
debit _ with	VJ^4
debit _ you	KI^>
debit _ your	aFR=
debit _ ¤	_@HF
debit and	GNaA
debit and save	GNaA
debit cancell	CIdD
debit card	WLh0
debit customer	W>U7
debit customer will	=McF
debit date	aJ?A
debit does	KHl;
debit does not	KHl;
debit for	eK>>
debit from your	YNZ=
debit guarantee	AMeC
debit held	AMd=
debit instruction	RCi/
debit instruction for	SJa7
debit instruction has	FJbH
debit is	@LUR
debit is the	GNb?
debit of	cC5P
debit of ¤	PI=a
debit on	fJL:
debit on #	]I^2
debit on the	aNEA
debit or	INa@
debit or credit	INa@
debit order	nKC2
debit payer	OCV5
debit payer :	HGa9
debit please	[FN@
debit please do	aEBB
debit return	?MbD
debit so you	SK[7
debit start with	VJ^4
debit the	dL<E
debit to	eH@<
debit to your	dHC<
debit was	?GST
debit was return	DKo1
debit we	<MG^
debit we'll	;Oj@
debit with	@NTU
debit with us	@NTU
debit you	CNbF
debit your	aMCC
debit ¤	^J<R
debit ¤ #	^J<R
debita	iKB<
debitada	cM@D
debitará	eKE<
debito	BK?]
debito _ #	aCDB
debito _ ora	ADc?
debito è	ADc?
debito è ora	ADc?
debitore	8GJa
debt	0QRQ
debt and	L_>F
dec	G<>f
dec #	U;:Z
dec # #	>FCg
dec _ #	>E?j
dec _ you	HLi6
dec thank	HLj5
dec thank you	HLj5
decade	Ck5O
decaduto	ADc?
december	AB9o
december # and	BJLd
december _ #	LA2i
december _ and	BJLd
december _ is	I>aL
december and	>BCj
december so	FLIa
december ¤	9H<i
december ¤ #	9H<i
deceso	ZJR?
decid	FT[>
decid _ to	JUU?
decid not	JUU?
decid not to	JUU?
deckt	h1G(
deckt die	>Eg3
deckung	P7f:
declan	B?Cf
declar	D>Ic
declaración	Ha<@
declaración de	Bb>B
declaratie	NaQ5
declareren	aBO4
declin	"3~3
declin _ #	0Ai>
declin for	>Kb@
decorsi #	ILc<
decorsi # giorni	ILc<
decorsi _ giorni	ILc<
decreto	8fD@
dedotta	?:h:
dedotto	a6Z2
dedotto dal	l886
deducible	^AW3
deducido	^=S?
deduct	o<^"
deduct _ source	bG=B
deduct _ the	LGf7
deduct _ your	sE72
deduct at	bG=B
deduct at source	bG=B
deduct from	lCS(
deduct from the	LGf7
deduct from your	sE72
deductible	?GIc
deduction	f3]/
deduction :	hJ=6
deduction _ #	@KI[
deduction _ source	9Ej8
deduction at	9Ej8
deduction at source	9Ej8
deduction cover	[Ca8
deel	"+~8
deel _ de	9Ki>
deel _ uw	H?aE
deel betaald	3;l=
deel gecrediteerd	H;e?
deel terug	JLc9
deel voor	H?aE
deel voor uw	H?aE
default	@DEb
defendant	?>Be
definitieve	<2m?
definitiva	:6l@
definitiva _ la	FEaC
definitiva a	EJaA
degenza	CBEa
degli	=1YX
dei	>MTT
dei _ #	8:Cl
dei _ :	AAaD
dei dati	CCBa
dei genitori	];GL
dei lavori	<][1
dein	T9@a
dein _ die	<Lj:
dein lehrbetrieb	TGR:
deja	?bM@
deja _ efecto	BdH:
deja sin	BdH:
deja sin efecto	BdH:
dejada	IaE>
dejada _ efecto	IaE>
dejada sin	IaE>
dejada sin efecto	IaE>
dejó	R@]0
dejó al	^FF@
dejó de	7Kj:
dekken	fBC(
dekt	j9B/
del	F?_S
del #	5aMT
del # #	>SOP
del # %	9RTM
del # al	?CMa
del # de	?NQV
del # dicembre	HCDa
del # febbraio	Df>A
del # giugno	7h>:
del # maggio	[RT4
del # marzo	6CbO
del # novembre	IB@a
del _ %	9RTM
del _ a	^A@T
del _ al	?CMa
del _ copre	8LaO
del _ de	dK?I
del _ del	[@^0
del _ di	T:B^
del _ dicembre	HCDa
del _ el	aC<P
del _ en	ZL<X
del _ febbraio	Df>A
del _ giugno	7h>:
del _ importe	E<cF
del _ in	7EhC
del _ la	GK@a
del _ le	Ad=E
del _ maggio	[RT4
del _ marzo	6CbO
del _ no	=ab*
del _ non	8Dk<
del _ nos	aFB?
del _ novembre	IB@a
del _ por	MC>a
del _ que	aD=M
del _ regalo	SJU;
del _ s	GG?d
del _ salvo	FHl3
del _ se	aIDC
del _ social	=D;e
del _ trimestre	;AJa
del _ va	;McK
del _ voluntario	]L@K
del _ y	Ef5U
del _ ¤	";~-
del ascensor	;FJ]
del asegurado	6@i:
del asegurado :	=Ll8
del año	HOh8
del bono	a9?H
del bono social	=D;e
del buono	SJU;
del buono regalo	SJU;
del campo	AFGa
del canone	D>Q^
del cliente	08u8
del comprador	>CNZ
del comune	k9E5
del comune di	YB;U
del condominio	Q@4^
del contador	GGAa
del contador #	GGAa
del conto	T?h+
del contrario	_LE>
del contrato	@EWR
del contratto	BCg@
del costo	BCf;
del credito	O8NW
del debitore	CMaH
del defunto	YIW8
del deposito	>Hd<
del dipendente	=JbE
del día	ODn"
del día #	PEm"
del envío	Lf;B
del estado	cF_1
del hogar	PG]7
del irpf	RY6V
del mandato	=Hf;
del mes	J7F]
del paciente	<CXP
del pagamento	2Fu(
del periodo	RCc9
del periodo voluntario	]L@K
del plan	gE?7
del precio	bCG8
del propietario	:Vb@
del próximo	7LgB
del recibo	67u;
del saldo	8Aj9
del seguro	e=1M
del semestre	gFB8
del servizio	VFV<
del ssn	kF0>
del taller	BEAa
del tratamiento	CF?a
del tratamiento de	CF?a
del vehículo	dH@:
del veicolo	=Bd>
delen	:6Ma
delet	:gE8
delinquent	AD?d
deliver	9F@f
deliver #	>KKa
deliver # #	?KK_
deliver _ #	<ICe
delivery	0?=n
dell'addebito	>?i>
dell'agenzia	CHf6
dell'anno	VE<[
dell'app	aAK?
dell'assicurato	3CXT
dell'assistito	CAe8
dell'avvenuto	D>e<
dell'avvenuto pagamento	D>e<
dell'avviso	@AWX
dell'azienda	f?;C
dell'ente	iB96
dell'idraulico	>Cf8
dell'impianto	YF@S
dell'inquilino	3Dg<
dell'intero	=hT4
dell'ospite	2Cj>
della	F8aP
della _ #	EU<^
della _ banca	;LgD
della _ di	4I^U
della _ elettronica	EBaF
della _ n	GaEB
della _ non	?<hA
della _ per	8I[V
della _ precedente	a<K=
della _ verrà	^L@K
della bolletta	[7QK
della bolletta precedente	_<L<
della cartella	GaF>
della controparte	gJ=;
della famiglia	?L_G
della fattura elettronica	EBaF
della luce	fG:A
della polizza	aA?F
della prenotazione	bCM9
della presente	?BSV
della prestazione	?Do.
della retta	;[YE
della retta di	@U]I
della ricevuta	@APW
della spesa	;HaS
della sua	3AdF
della tari	CJa?
delle	;/mC
delle bollette	;Ik2
delle entrate	;Ii5
delle rate	GAj5
delle tasse	bHA?
dello	Z:IR
dello stato	VDX<
delma	kC.X
delta	R:^6
delta _ patient	SFU=
delta dental	SFU=
delta dental patient	SFU=
delà	>>Ed
delà _ #	KNh7
delà de	KLaB
delà de #	KNh7
dem	]0UF
dem #	;B[R
dem _ der	?EaB
dem _ des	bW?:
dem _ die	GKaB
dem _ verrechnet	a?OC
dem beiliegenden	JIf9
dem ihnen	aGBF
dem konto	@CTU
dem konto der	DJb=
dem nächsten	aCJ=
dem uns bekannten	?LHa
demand	0b"b
demande	9Qe@
demande _ de	COaE
demande _ la	DHc>
demande _ paiement	Em92
demande _ remise	E<f=
demande de	<_QB
demande de paiement	Em92
demande de remise	E<f=
demande du	D@PT
demande montant	IAaF
demander	<@fF
demandé	TeA=
demeure	93Pe
demora	<83m
demá	?NaJ
den	[JU@
den #	39Bn
den _ ab	YJQ>
den _ am	H==b
den _ auf	;SRQ
den _ bereit	^G?M
den _ betrag	^RI<
den _ bitte	?ASU
den _ buchen	SK=Q
den _ der	BCg?
den _ diesmal	GNbA
den _ enthalten	XCV8
den _ fristlo	HG<d
den _ für	SUU7
den _ haben	[^?7
den _ ihre	ZH?U
den _ im	=CPY
den _ nicht	:XRN
den _ rechnungsbetrag	@aEE
den _ so	M?bB
den _ tagen	YVL;
den _ trägt	XCY9
den _ von	dS@B
den _ zahlen	BMaC
den _ zahlschein	?APY
den _ zahlt	TGR:
den _ zur	BGbA
den _ zwischenzeitlich	JBaC
den beitrag für	U[:G
den bescheid	CUW:
den betrag buchen	GM>a
den betrag nicht	<aZ5
den betrag von	aFEK
den betrag zu	aI@B
den betrag zwischenzeitlich	JBaC
den haag	CBDc
den jahresbeitrag	LGe8
den kredit	ICfC
den kurs	TGR:
den kurs zahlt	TGR:
den mieter	fA@;
den mindestbetrag	EHa@
den monatsbeitrag	YJR;
den nebenkosten	XCV8
den nebenkosten enthalten	XCV8
den nächsten	aW>G
den nächsten tagen	[W?G
den rechnungsbetrag	Y;WU
den rest	BHe:
den versicherer	ZJ:W
den vertrag	F<Dc
den vollen	T[E>
den vollen betrag	ZSI@
den vorgang	Fa@H
den weg	DHd@
den weg zur	DHd@
den zoll	Db>@
denegada	".~(
denegada por	DEc<
deni	(6x.
deni claim	.Fj@
denise	AF?f
denplan	ZIQ;
denplan _ payment	ZIQ;
denplan monthly	ZIQ;
denplan monthly payment	ZIQ;
dent	?=Eg
dentaire	DM?a
dental	?;Fo
dental _ responsibility	SFU=
dental patient	SFU=
dental patient responsibility	SFU=
dentro	;P7i
dentro _ los	CE:g
dentro de	=V=a
dentro de los	CE:g
dentro del	IGBb
denuncia	45Uc
denunciado	JG@]
denunciado :	JG@]
departamento	<:?g
department	X6>X
department for	CHaM
department of	a86V
deportivo	:d9B
deposit	=2Ya
deposit #	=MFe
deposit # %	=NIc
deposit :	]F<]
deposit : ¤	]F<]
deposit _ #	7IT[
deposit _ %	=NIc
deposit _ balance	AFj3
deposit _ hold	XM]=
deposit _ since	aHO8
deposit _ ¤	L=K[
deposit held	:7r'
deposit held since	aHO8
deposit of	F@RZ
deposit of ¤	F?SX
deposit paid	?JSX
deposit receiv	8HL]
deposit receiv #	?L[O
deposit we hold	XM]=
deposit ¤	>KPY
deposit ¤ #	>KPY
deposito	M4o3
deposito _ :	YHR?
deposito _ non	EFaG
deposito cauzionale	U;c3
deposito cauzionale :	YHR?
deposito cauzionale non	EFaG
depot	DMBa
dept	>6Ag
depto	DEJa
depto #	EEKa
depui	39Za
depui _ la	;GdC
depósito	[@X2
depósito _ dejó	^FF@
depósito que	^FF@
depósito que dejó	^FF@
der #	[87a
der _ :	bg)3
der _ ab	eGI7
der _ abgebucht	BLb?
der _ abgezogen	cE=A
der _ am	K@.f
der _ auf	@@O[
der _ befreit	Fd]4
der _ beginnt	HMe:
der _ bei	=?YT
der _ beitrag	[A9_
der _ bezahlt	:A]O
der _ bleibt	=BXV
der _ der	;;La
der _ die	?;eC
der _ einbehalten	h?8=
der _ eingegangen	EGd>
der _ für	???h
der _ geht	cHP5
der _ hat	3_TE
der _ ihr	<Hg;
der _ in	]?@M
der _ ist	DAk8
der _ liegt	iD;5
der _ läuft	@A@a
der _ nicht	,3^X
der _ rechnung	;7s-
der _ unserer	DH?a
der _ verrechnet	dB<F
der _ vom	;WQJ
der _ von	a6;[
der _ werden	>MaK
der _ wird	TYG?
der _ wurde	TFX<
der _ zu	HDf;
der _ zur	dC>F
der _ zurück	AHi6
der _ übernimmt	M>MX
der abbuchung	PK^>
der antrag	FGaB
der app	_CH=
der arbeitgeber	;Al4
der beitrag für	EDGa
der beitrag wird	V]::
der bescheid	>SXD
der bescheid vom	BUW9
der bescheid wird	HN_:
der betrag	SFX=
der betrag abgebucht	BLb?
der betrag bei	>?e;
der betrag ist	Dg4E
der betrag wird	W3Z-
der betrag wurde	f@:E
der bis	OKb@
der einspruch	=6bI
der einzug	AMaG
der endziffer	aKAB
der endziffer #	aKAB
der fahrer	E@WP
der frist	JId>
der fällige	aGFB
der fällige betrag	aGFB
der förderverein	j5E5
der förderverein übernimmt	Z?X<
der gebührenbescheid	Bd;?
der hinterlegten	aF<B
der jahresbeitrag	aC>G
der kasse	d<N5
der kassier	Y?>U
der kaution	aAV9
der kaution einbehalten	aE?D
der krankenkasse	BFaB
der käufer	YCZ:
der letzten	8B[O
der mandatsreferenz	aLEA
der miete	OJY@
der mieter	1Hm5
der mitgliedsbeitrag	K_P/
der mitgliedsbeitrag von	LFa>
der mitgliedsbeitrag wird	Ec>7
der nächsten	E<k2
der nächsten rechnung	C@k;
der pension	WC^@
der posten	GYV7
der rechnung	N=m0
der rechnungsbetrag	_U<:
der rechnungsbetrag wurde	O];D
der rente	aEAA
der rest	=L^K
der rückseite	Q=VK
der semesterbeitrag	BDj2
der vereinsbeitrag	ZHT>
der vertrag	>9Hc
der volle	@ZU:
der vorschus	C?XN
der vorstand	=Y8U
der vorstand hat	Ad<=
der werkstatt	9@[V
der widerspruch	><TS
der zahlung	C@ZM
der ögk	V<Z6
der überweisung	KL;d
derde	FH<d
derdebetaler	k=76
derdebetaler :	k=76
derdebetalersregel	W-h&
derdebetalersregel toegepast	lB29
derecho	M7L[
derecho _ autor	Z@X4
derecho de	O8LY
derecho de autor	Z@X4
deren	=Hd@
dernier	Q9OU
dernier jour	aMAD
dernière _ à	>Ed@
dernière échéance	<DaL
derrama	]27R
derrama #	Z@IH
derrama # #	a@HE
derrama _ #	[==I
derrama _ ascensor	@G_H
derrama _ el	ACBa
derrama del	9BYR
derrama del ascensor	@G_H
derrama para	ACAa
derrama para el	ACBa
derrama se	aKDE
derzeit	HDBb
des	D6]W
des #	CE@c
des _ #	%LbB
des _ :	3SaB
des _ d'inscription	>aM>
des _ de	6;He
des _ der	F:f<
des _ est	aM?T
des _ haben	9Di6
des _ vor	IDf9
des _ à	@GRU
des charg	<Ve0
des class	]FI9
des class vert	]FI9
des copropriétair	HM@_
des dons	BbB>
des droit	>aM>
des droit d'inscription	>aM>
des frai de	=FRW
des tanneur	DJGb
des unfallgegner	aEK9
des verfahren	Y=a.
des widerruf	NDi9
des érabl	BEEa
desatasco	QGa7
descontada	q9F%
descontada de	kE39
descontada la	+Ft6
descontado	t1L"
descontado _ la	j?99
descontado _ nómina	aB>A
descontado _ planilla	b>??
descontado _ saldo	9NgJ
descontado de	r>32
descontado de la	j?99
descontado en	aB>A
descontado en nómina	aB>A
descontado por	b>??
descontado por planilla	b>??
descontado su	9NgJ
descontado su saldo	9NgJ
descontamo	<E[W
descontará	cC:I
descontará _ la	bHD>
descontará de	fD@:
descontará de la	bHD>
description	=9?h
descrizione	A=Eb
descuenta	c@I<
descuento	b+IG
descuento _ #	G;^M
descuento _ la	9Ki=
descuento _ nómina	l?:,
descuento de	9C<e
descuento en	^FJ;
descuento por	^=a*
descuento vía	eB?8
descuento vía nómina	eB?8
desde	:RCb
desde _ #	P]:M
desde _ fecha	JNb>
desde el	KQ2^
desde el #	Q^;J
desde enero	6Ko2
desde la fecha	JNb>
desea	?Kc>
desestimada	BCj4
desestimado	B2j=
deshalb	5bKA
deshkar	X?DU
deshpande	CAEd
desistimiento	?jS&
desistimiento _ no	Am36
desistimiento aceptado	Gg6=
desistimiento aceptado no	Gg6=
desististe	CVZ@
desististe _ de	CVZ@
desk	4<Ii
desplazamiento	D>Fc
despué	0.[]
despué _ #	C9bE
despué de	BECb
despué del	:6k@
despué del #	C9fA
despué el	AHfB
dessou	@.aQ
dessu	GH=d
destinatario	9;<l
destinatario :	BDGa
destinée	?k5:
destinée au	Df6>
destroy	BfB7
destroy it	HaBH
detach	?=Ja
detach _ return	GD>c
detach and	GD>c
detach and return	GD>c
detail	83Qc
detalle	S86g
detratta	/8x1
detratto	8Cl;
detrazione	42iF
detrazione fiscale	>DL[
dettaglio	E<8c
dette	Lh5=
deuda	@n5B
deuda _ de	ZTE?
deuda _ por	=m;-
deuda condonada	:o8-
deuda condonada por	CbA<
deudor	>?iA
deurwaarder	EK>a
deutsche	<BFd
deux	)>Ju
deux _ :	GK@a
deux ans	HH>a
deux fois	.FbE
deux fois :	GK@a
deux mois	EG7k
deuxième	fJ>>
devant	DCa@
devant _ tribunal	DCa@
devant le	DCa@
devant le tribunal	DCa@
deve	ZE;_
deve _ nulla	f9AJ
deve anticipare	aJ?D
deve fare	W>NN
deve fare nulla	W>NN
deve pagare	WV=S
deve versare	[7HU
devez	3dTA
devez _ #	BGh8
devez payer	LNa?
devi	>aVF
devi _ #	:8eF
devi _ le	@9]L
devi _ ne	Le@<
devi accepté	A;^H
devi accepté le	A;^H
devient	S6^L
devient exigible	C;WY
devolucion	F@ZM
devolucion de	GAj4
devolución	F9L[
devolución #	<7x0
devolución # ¤	KId;
devolución _ #	?>9j
devolución _ irpf	a?F:
devolución _ recibo	D:s/
devolución _ ¤	KId;
devolución de	S9c5
devolución del	V=b.
devolución del recibo	F@n3
devolver	4dU+
devolver el	7En9
devolverá	GJi7
devon	BAaI
devono	4Hq9
devono utilizzare	4Hq9
devuelto	"^})
devuelto #	GFe:
devuelto _ #	?-g?
devuelto _ por	=Ah7
devuelto _ recibo	1CbP
devuelto _ su	&ddR
devuelto el	@6ZX
devuelto el #	V79b
devuelto el recibo	1CcN
devuelto por	0@hV
devuelto por su	0@gV
devuelto vto	0:l7
devuelto vto #	0:l7
deze	[]M2
deze _ alleen	b@AE
deze _ betaalt	AMaJ
deze _ en	@KD_
deze _ in	<p;/
deze _ ingetrokken	Aa@D
deze _ is	Xn/4
deze _ komt	B@d>
deze _ niet	7^_4
deze _ rechtstreek	iA7>
deze _ u	_MG>
deze _ vervangt	5+x0
deze _ volledig	dC<F
deze _ zelf	?Gh?
deze aanslag is	QQ=U
deze aanslag niet	<^X3
deze afreken	:^TB
deze behandel	MDb:
deze behandel niet	AFbA
deze brief	<U/e
deze brief is	Da<F
deze eindafreken	^a70
deze factuur	]MK@
deze factuur is	[_78
deze factuur rechtstreek	aBAC
deze factuur vervangt	>0r6
deze les	h4U*
deze maand	]^G2
deze maar	GbC<
deze niet	JaAG
deze nota	aJJ8
deze nota betaalt	AMaJ
deze nota is	Z]7F
deze nota volledig	dC<F
deze reken	AI;d
deze termijn	=GaI
deze vorder	?[V8
dezelfde	=A_N
dezember	/,&~
dezember #	>?;k
dgn	aJK9
dh	8=Bg
di	?NJb
di #	J1XW
di # euro	;;Hc
di # mesi	EG@a
di # ¤	Y>XA
di _ #	MNAa
di _ a	QU@N
di _ addebito	[Ea3
di _ al	AM7d
di _ all'addebito	IKaD
di _ alla	:C]R
di _ assolta	@DXO
di _ c	C;d@
di _ che	H@aF
di _ con	<KE_
di _ considerare	HbU4
di _ da	.]_1
di _ dal	;M]M
di _ della	W<RK
di _ di	99YZ
di _ e	Z>/j
di _ entro	ADaD
di _ euro	;;Hc
di _ fiscale	J<aB
di _ giorni	KL8g
di _ ha	<Cd@
di _ i	UHd4
di _ il	8=dP
di _ importo	c@F9
di _ in	@>aI
di _ la	7FRY
di _ le	P[[,
di _ legale	UDW<
di _ liberale	Ag:9
di _ lo	aH:S
di _ mese	ZH9a
di _ mesi	BE;e
di _ n	=JaL
di _ nessun	R^6K
di _ non	?BVQ
di _ per	<E]N
di _ pratica	E>e?
di _ priva	J<aB
di _ rata	=GV]
di _ respinta	@9f;
di _ saranno	LK>a
di _ sollecito	BHh4
di _ somma	?XW5
di _ sono	a[;7
di _ tenerne	L]I>
di _ versamento	aJ6]
di _ ¤	d7>R
di _ è	=HUZ
di accredito	BWa1
di addebito	_BN5
di adesione all'addebito	IKaD
di annullamento	E5m7
di autotutela	FAaA
di autotutela respinta	FAaA
di bolletta	;gC5
di bollo	==O[
di bollo assolta	@DXO
di cancellazione	KBaD
di chiusura	KIi6
di chiusura da	MJa?
di conformità	GDGa
di cortesia	D9aM
di cortesia priva	J<aB
di credito	KYY*
di credito #	d=L?
di credito a	La;J
di credito n	GBdE
di credito è	BDa?
di diffida	8:^M
di effetto	?k<5
di emissione	>@_K
di erogazione	Ag:9
di erogazione liberale	Ag:9
di fattura	E8k5
di gestione	?ZPH
di gestione pratica	E>e?
di giulia	TCY7
di giustizia	X>LF
di giustizia a	ZAQ9
di incasso	ECaB
di l	LGa?
di l #	LGa?
di lavoro	a:X3
di lite	^6U?
di maggio	aOJ=
di marzo	[c?-
di mora	6ZFL
di non	?R@W
di non considerare	HbU4
di non tenerne	L]I>
di notifica	@A=h
di nuoto	Ud@7
di nuovo	5<l@
di ogni	bL?F
di pace	>VVB
di pagare	=EJ_
di parcella	8[X>
di preavviso	=@aH
di proprietà	GDJa
di prova	Cm76
di questa	Y[E7
di questa somma	E[K=
di questo sollecito	BHh4
di riscontro	HKb>
di ritardo	HH6f
di ritardo saranno	LK>a
di sgravio	C7k5
di stampa	=_BI
di tenuta	f<;Z
di tutela legale	UDW<
di un	IM>b
di valore	ET^?
di valore fiscale	J<aB
di versamento	a:?R
di versamento da	C@c?
di versare	MKaA
di vicenza	P;QT
dic	,?Ub
dic #	;HEi
dice	==WW
dice que	BAcE
dicembre	=G.u
dicembre #	OC?]
dicembre quota	G_Q4
dicembre quota #	G_Q4
dichiarazione	3?Xc
dichiarazione _ conformità	GDGa
dichiarazione di	GDGa
dichiarazione di conformità	GDGa
diciembre	-2(~
diciembre #	AEAc
diciembre _ #	>H8h
diciembre se	@NaK
did _ cover	LNd;
did not	:^NK
did not cover	LNd;
didn't	?ZLJ
die #	a;R@
die # euro	O>aC
die # ¤	cFAG
die _ abbuchung	dJB;
die _ abgelehnt	7HcD
die _ am	S@]=
die _ an	AD8i
die _ auf	b4HL
die _ aus	4cO@
die _ bei	JHa@
die _ bij	VCT=
die _ bitte	<6o9
die _ bleibt	=>O^
die _ buchen	WIX<
die _ das	FFi4
die _ der	*RYR
die _ des	a5N?
die _ direkt	QHW9
die _ eine	@EcA
die _ entfällt	:n5/
die _ erstattet	E>dD
die _ euro	O>aC
die _ forderung	b8V2
die _ für	e@3W
die _ fürs	bCGI
die _ gilt	:?K]
die _ haben	5cF9
die _ hat	j<F6
die _ hinfällig	IGg;
die _ ihr	?J]L
die _ ihrer	09r5
die _ in	_?9U
die _ ist	M^=N
die _ kommt	X@MM
die _ lastschrift	WLW?
die _ leider	J2jL
die _ mit	:@RZ
die _ nach	IBh8
die _ nicht	/*{7
die _ noch	;?Fa
die _ nr	AYV5
die _ rechnung	E-v@
die _ selbst	?@o0
die _ sind	=?k=
die _ storniert	G<fG
die _ trägt	cE=A
die _ und	?IF^
die _ vom	4aJM
die _ von	DjI<
die _ wird	CaHL
die _ wurde	>iB5
die _ wurden	dC7E
die _ zahlen	IMd9
die _ zahlt	gI@3
die _ ziehen	[?@M
die _ zum	<FBd
die _ zur	@=ZP
die _ ¤	cFAG
die _ übernimmt	p1D0
die aan	4Am3
die abbuchung	AEi2
die abbuchung von	<LfE
die abschläge	JHh3
die alte	H@aE
die beitragsforderung	?g98
die beitragsrechnung	FaF=
die beitragsrechnung vom	FaF=
die bestattungskosten	^HJ>
die betreibung	@=_L
die beträge	9KP]
die datum	;aY<
die erstattung	B>g?
die erste	Z>HT
die erste abbuchung	dJB;
die forderung	@iD8
die forderung ist	A]U1
die forderung wurde	>X[>
die frist	DH?b
die fälligen	TJS@
die fälligen beträge	TJS@
die gebühr	X_6F
die gebühr für	eE:E
die geldstrafe	^@>M
die geplatzte	WLW?
die geplatzte lastschrift	WLW?
die gerichtskosten	cE>=
die grundsteuer	Z:c:
die haftpflicht	cI=?
die haftpflicht des	cI=?
die heimkosten	^>[<
die hundesteuer	D1fV
die hälfte	5Ej>
die hälfte der	;Hf=
die is	A>f?
die kaution	<D]L
die kita	a?CK
die kosten	c4U7
die kosten der	IDb8
die kosten des	[@W2
die kosten übernimmt	h>;7
die kündigung	?<7i
die lastschrift	=ITR
die letzte	XH_;
die letzte rate	XHc5
die mahngebühr	9YZ'
die mahngebühr haben	AQW:
die mahnung	:bV9
die miete	a@R>
die na	IBa@
die na #	IBa@
die nachzahlung	_[?6
die nachzahlung von	VHX>
die nachzahlung ziehen	_L?G
die niet	?<g=
die nog	MEb?
die notarkosten	YCZ:
die pflegekasse	VBW=
die prämie	iNG9
die prämie wird	U^<E
die rechnung	]a>D
die rechnung ist	SNX4
die rechnung nr	AYV5
die rechnung selbst	GAaD
die rechnungsnummer	KK?a
die rechnungsnummer an	KK?a
die rechtsschutzversicherung	_BW5
die restlaufzeit	B>WV
die restlichen #	INi6
die schlussrechnung	BFo3
die schule	TF:a
die sicherheitsleistung	9?h@
die sie	C9V[
die steuer	<cJ:
die stornierte	L@aI
die stornierte rechnung	L@aI
die u	_?LD
die u bij	VCU8
die van	67bK
die versicherung	IBi/
die verwarnung	GKb=
die wir	H;p4
die zahlung	@<cD
die zahlungspflicht	LIa?
die zahlungspflicht nicht	LIa?
die zeit	L@WW
die ögk	a@T?
die übrigen	HFa=
dieci	>7]O
dieci _ dalla	KLa@
dieci giorni dalla	KLa@
dienen	?Z?X
dienst	03Kk
dienstag	@CAe
diensten	@IOV
dient	Kg>;
dient _ nota	BIcD
dient deze	CLaF
dient nur	b??H
dies	0iCG
dies _ bitte	HVV>
dies _ keine	KaE?
dies _ wurde	LC7c
dies ist	JV?S
dies ist keine	KaE?
dies schreiben	D[=R
dies schreiben bitte	HVV>
dies schreiben wurde	LC7c
diese	VLa.
diese _ bitte	5Go4
diese _ erhalten	ZF>X
diese _ ersetzt	?.u4
diese _ ist	Iu%;
diese _ weg	Eb?A
diese _ wurde	ak73
diese _ zwei	JI>a
diese abrechnung	;aT;
diese hier	IO[<
diese mahnung	JHc;
diese rechnung	]PV-
diese rechnung ersetzt	?0q:
diese rechnung ist	?j7@
diese rechnung weg	Eb?A
diese rechnung wurde	Tp;6
diese rechnung zwei	JI>a
diesem	C7OX
diesem _ :	?H^E
diesem _ überschnitten	GFaB
diesem jahr	RGc:
diesem schreiben	9>OX
diesem schreiben überschnitten	GFaB
diesen	FJh5
diesen _ bitte	D5h>
diesen _ überweisen	EGaD
diesen betrag	NSU@
diesen betrag überweisen	EGaD
diesen vertrag	LHc=
dieser	1UWI
dieser _ ersetzt	J:cE
dieser _ gilt	I>XL
dieser _ nicht	<BeA
dieser _ wurde	Cc;?
dieser abrechnung	HaB@
dieser bescheid ersetzt	J:cE
dieser bescheid gilt	I>XL
dieser gebührenbescheid	Fd:;
dieser rechnung	74kG
dieser rechnung nicht	<BeA
diesmal	HFg;
diesmal _ sie	CMb=
diesmal müssten	CMb=
diesmal müssten sie	CMb=
diesmal nicht	BIe=
diferencia	4ImA
diferencia a	9LgI
difetto	BFAa
difference	O>JX
differenza	-?hP
diffida	32T^
digitale	G;TZ
digitale machtig	RB];
dimissioni	F_P7
dimissioni ricevute	G_Q4
dinero	62S_
dinero de	A;kD
dinero en	?>>d
dinner	W9XI
dinner money	a@a<
dinsdag	S@?V
dipendente	]@N8
dir	:aID
dirección	;>;l
dirección de	BBBa
direct	r?U-
direct _ :	EHaD
direct _ and	GNaA
direct _ cancell	CIdD
direct _ customer	W>U7
direct _ date	bNE>
direct _ does	KHl;
direct _ from	aN>U
direct _ guarantee	AMeC
direct _ held	AMd=
direct _ instruction	MCi6
direct _ is	@LUR
direct _ of	WK?V
direct _ payer	OCV5
direct _ please	aDI=
direct _ so	_J?R
direct _ was	?GST
direct _ we	<MG^
direct _ we'll	;Oj@
direct _ with	@NTU
direct _ you	CNbF
direct _ your	aNZ8
direct claim	bN?G
direct debit	b@a8
direct debit :	BJaK
direct debit and	GNaA
direct debit cancell	CIdD
direct debit customer	W>U7
direct debit date	bNE>
direct debit does	KHl;
direct debit from	aN>U
direct debit guarantee	AMeC
direct debit held	AMd=
direct debit instruction	MCi6
direct debit is	@LUR
direct debit of	WK?V
direct debit payer	OCV5
direct debit please	[FN@
direct debit so	_J?R
direct debit the	[N<S
direct debit was	?GST
direct debit we	<MG^
direct debit we'll	;Oj@
direct debit with	@NTU
direct debit you	CNbF
direct debit your	dOGA
direct lsv	[DV3
direct postfinance	d<5A
direct to	YNR=
directamente	{8,,
directamente a	d@>>
directamente al	l==4
directamente la	bK>D
directamente su	aMDE
directement	{95-
directement _ la	PNY?
directement par	d?9E
directement à	eHB1
direction _ financ	DCCa
direction des	DCCa
direction des financ	DCCa
directiva	>Ta6
directiva _ ha	BcA@
directiva le	Dg7E
directiva le ha	Dg7E
directiva no	I3kD
directly	q8E-
directly _ the	aBD?
directo	p6B3
directo _ la	nI0=
director	X?AR
direkt	s;G"
direkt _ dem	N@Z:
direkt _ ihrer	cI>B
direkt an	p?84
direkt in	?Hm1
direkt mit	[BR4
direkt mit dem	N@Z:
direkt mit ihrer	aJ>C
direktverrechnung	W>V:
direktverrechnung _ der	W>V:
direktverrechnung mit	W>V:
direktverrechnung mit der	W>V:
diretta	U9a%
diretta :	gE8>
diretta salda	dI=@
direttamente	}+4'
direttamente _ lei	NIa9
direttamente al	g?:?
direttamente dalla	dA>@
direttivo	?YOF
direttivo _ ha	?e@;
direttivo le	Ah5>
direttivo le ha	Ah5>
direttivo non	J2lB
diretto	a=P<
diretto _ attivo	JD@_
diretto _ conto	aJO:
diretto da	fGA3
diretto lsv	cJ=I
diretto non	3FL_
diretto non attivo	7FGa
diretto sdd	_L@K
diretto sul	VJa9
diretto sul conto	VJa9
diritti	X2KV
diritti d'autore	]@_;
diritti di	>7=h
diritto	<8Lb
diritto allo	FE<e
diritto di	?;_N
disattivazione	FHf>
disc	ECGb
discapacidad	BYa4
discharg	?AEe
discharg _ #	BFIa
discharge	^H9V
disconnect	@K]L
disconnection	F?Ca
discount	"VVK
discount _ #	@9?g
disculpe	6f8U
disdetta	@DdE
disdetta _ dovuto	O@aH
disdetta in	F<aG
disdetta ricevuta	FCcI
disdetto	==h>
disdetto _ ritardo	IF_>
disdetto in	FBe:
disdetto in ritardo	IF_>
disguido	@k:1
dismiss	5na*
dispatch	MaB@
dispense	<HcB
dispense _ cotisation	ARW<
dispense _ de	E?m1
dispense de	?Q[8
dispense de cotisation	ARW<
dispense pas	D=^J
dispense pas de	E?m1
dispiace	DU=W
disponibile	Y9Ad
disponibile #	;>Fi
disposal	A=Ce
disposez	?DTW
disposez _ quatorze	KKa=
disposez de quatorze	KKa=
dispositivo	O;c9
disregard	Sk7A
disregard the	aFJ9
distinti	[83V
distinti saluti	[83V
district	669t
district council	A<Ag
dit	RUR?
dit _ ;	<FaQ
dit _ aan	oC58
dit _ betaal	@K]O
dit _ binnen	MN>b
dit _ de	IBe8
dit _ een	G]<W
dit _ geen	8XV0
dit _ niet	DR2Z
dit _ nog	JJa@
dit _ uw	]DK=
dit _ voor	K0i9
dit _ wordt	XDS:
dit bedrag	O3H]
dit bedrag binnen	MN>b
dit bedrag wordt	PGX?
dit deel	H?aE
dit deel voor	H?aE
dit is	5TaB
dit is een	G]<W
dit is geen	8XV0
dit jaar	a_2B
dit niet	>>cE
dit overzicht	IAd=
dividendo	ZJO<
dix	9?La
dix ans	AABb
dkv	VB[9
dlamini	??Fb
dm	CXa<
do	aB5Y
do #	:BEi
do _ #	9?Gg
do _ :	=IJf
do _ collect	aF9P
do _ currently	@GfC
do _ have	E[T=
do _ pay	a[2G
do _ remit	cJ;0
do _ send	[?=R
do _ thing	bMG?
do a	^JV4
do not	jO3E
do not currently	@GfC
do not have	E[T=
do not pay	a[2G
do not remit	cJ;0
do not send	[?=R
do noth	BJd>
do zapłaty	ABHa
doble	;>;i
doc	G[?J
doctor	4b0b
document	3gDE
document non	If=B
documento	[q41
documento :	?e;Y
documento _ #	D"oV
documento _ es	]]:>
documento _ informativo	eM<4
documento _ no	?bGH
documento _ valido	HaCD
documento _ válido	DcAG
documento de	>m;6
documento informativo	?aGG
documento informativo no	?bGH
documento no	QaB8
documento no es	]]:>
documento no válido	DcAG
documento non	Hc?B
documento non valido	HaCD
documento solo	e5G7
documento ¤	EWR<
dodici	D?aB
dodici mesi	D?aB
doe	U?SL
doen	O>E_
doen het	UJ]=
doen we	K?;d
does	88ZV
does _ cover	HJd<
does _ end	MIaH
does not	:=_O
does not cover	HJd<
does not end	MIaH
doesn't	5<X[
doesn't _ this	B?[Q
doesn't _ to	DGk4
doesn't put	F@c:
dogana	>dA;
doganale	Gd;@
doit	@9[P
doit être	B:]I
domain	L?<b
domanda	45U^
domestica	EGIa
domestico	D;9h
domicile	7?7i
domicilia	GIm4
domicilia _ recibo	GIj7
domicilia el	NOaB
domiciliación	P<a=
domiciliación _ #	nCI'
domiciliación _ adeudo	?LcJ
domiciliación _ de	Z@L>
domiciliación _ rellenar	EIaE
domiciliación bancaria	XFS7
domiciliación de	?LcJ
domiciliación de adeudo	?LcJ
domiciliada	jD@2
domiciliado	n.U"
domiciliado :	8?r(
domiciliado : no	E@c9
domiciliado _ #	hF;B
domiciliado _ cargo	GIb4
domiciliado _ es	aAGC
domiciliado _ la	aMI=
domiciliado _ no	E@c9
domiciliado _ pago	?LcB
domiciliado _ tienen	2LnD
domiciliado cargo	bEBC
domiciliado el	KIa8
domiciliado el pago	?LcB
domiciliado en	p@:1
domiciliado en es	aAGC
domiciliado no	aEGA
domiciliado no tienen	2LnD
domiciliar	=1}(
domiciliar _ recibo	HId;
domiciliar el	FHj3
domiciliar el recibo	HId;
domiciliata	a.EK
domiciliation	b:]"
domiciliation :	iJ8A
domiciliation : votre	aO@N
domiciliation _ #	kDM3
domiciliation _ active	iF9A
domiciliation _ le	;?f?
domiciliation _ par	6MiK
domiciliation _ votre	aO@N
domiciliation active	p@32
domiciliation européenne	eE:D
domiciliation le	eI:C
domiciliation le #	eI:C
domiciliation refusée	<HeD
domiciliation révoquée	:?g>
domiciliation révoquée le	;?f?
domiciliato	l785
domiciliazione	P0h#
domiciliazione _ :	X?U&
domiciliazione _ attiva	_@N#
domiciliazione _ dalla	;IgE
domiciliazione _ deve	GLa@
domiciliazione _ non	J@J]
domiciliazione _ stata	@Ac@
domiciliazione attiva	j<<+
domiciliazione attiva non	QCT<
domiciliazione bancaria	[=IL
domiciliazione bancaria :	R?Z"
domiciliazione bancaria attiva	dJ==
domiciliazione e	CFj4
domiciliazione e non	JHaA
domiciliazione non	3Ct&
domiciliazione non attiva	6En-
domiciliazione non deve	GLa@
domiciliazione è	]>O@
domiciliazione è stata	@Ac@
domicilie	<Dv+
domicilie _ cuota	BMbA
domicilie _ recibo	DHaC
domicilie _ tributo	KLaC
domicilie su	>Hh=
domicilie su cuota	BMbA
domicilie su recibo	GJaE
domicilie sus	GIaA
domicilie sus tributo	KLaC
domicilio	02.t
domicilié	a-a(
domiciliée	cHE>
domiciliër	j7U2
domiciliër :	OFY@
domiciliër _ #	qAD.
domiciliër _ de	bLDC
domiciliër _ door	?KcD
domiciliër _ geweigerd	GNi;
domiciliër _ het	PI]>
domiciliër _ op	aK:[
domiciliër _ uw	cMCJ
domiciliër geweigerd	?KcD
domiciliër geweigerd door	?KcD
domiciliër op	mE=:
domiciliër op #	hG?@
domiciliër stopgezet	@Fh6
domiciliër uitvoer	dE=>
domiciliër van	aMHA
domiciliër werd	=HRV
domiciliër werd geweigerd	GNi;
domiciliër wordt	bG@F
dominio	CB>d
domizilierung	g1a-
don	7P5a
don _ nature	CcA;
don _ no	IR>Y
don en	CcA;
don en nature	CcA;
don julián	HaV:
don't	QF/h
don't _ a	YH?W
don't _ by	@GPU
don't _ card	@DDa
don't _ it	Ac<M
don't _ this	Fd@>
don't pay	6k:P
don't pay by	@GPU
don't pay it	Bd>B
don't pay this	GeB6
don't send	aIT7
donación	<o41
donación _ especie	Hd><
donación en	Hd><
donación en especie	Hd><
donat	=p8/
donat _ the	GcG<
donat to	GcG<
donat to the	GcG<
donativo	AcB;
donc	;@aM
donc facturé	F?cA
done	5N2j
done #	EDId
done _ #	CDHd
donne _ à	KTV?
donne lieu	KTV?
donne lieu à	KTV?
donné	=@?e
donné sont	AI?a
dons	BbB>
dont	>@7k
door _ #	2o5@
door _ :	=He<
door _ bank	3IcP
door _ de	aT2X
door _ te	Q;SN
door _ verhuurder	aHR:
door _ verzekeraar	IC=^
door _ we	OG]?
door _ werkgever	jD58
door _ zorgverzekeraar	?Ge7
door _ ¤	[ER2
door de	lN5@
door en	YN]8
door factuur	DgA:
door factuur #	DgA:
door het	SUW#
door maar	NGa>
door ons	<FYS
door patiënt	XES5
door patiënt ¤	XES5
door u te	Q;SN
door uw	J=WP
door uw bank	3HcP
door uw zorgverzekeraar	?Ge7
door verzekeraar	UDU9
doorlopend	iA79
doorlopende	O@_8
doorlopende _ :	SCU>
doorlopende _ sepa	7EiB
doorlopende machtig	O?]:
doorlopende machtig :	SCU>
doorlopende machtig sepa	7EiB
dopo	86dP
dopo _ #	?6k8
dopo _ consegna	HLe;
dopo _ del	SJU;
dopo il	>1t-
dopo l'utilizzo	SJU;
dopo l'utilizzo del	SJU;
dopo la	ARa9
dopo la consegna	HLe;
doppelt	:y,)
doppelt _ bitte	Ce?9
doppelt berechnet	Ce;<
doppia	3s3/
doppione	<dY,
doreen	<CCh
dort	7I[Z
dorthin	B7cJ
dos	FZ.a
dos cuota	DBg>
dos mese	@G=f
dos vece	8h:?
dossier	)kQ9
dossier #	B<?i
dossier :	B;;i
dossier _ #	>9>l
dossier _ au	A?d;
dossier gesloten	Hd><
dossier offert	E>h8
dossier transmi	A@c<
dossiernummer	D=@a
dott	D@Ab
dott ssa	DABa
douane	>h:>
douane uniquement	H_E@
double	1{2/
double emploi	?fA:
douze	C<_J
douze mois	O=RR
dovuta	CGm)
dovuta per	H9gO
dovute	HBf:
dovuto	=jV2
dovuto per	=8aR
dovuto ¤	7a]6
down	76aX
down _ #	@K@d
down _ the	:AeB
down _ time	aNEA
down as	HMd=
down for	AKCb
download	HEaB
doña	C?Ha
doña marta	QLZ>
dpa	e;R7
dr	+8<y
dr med	GAGa
draft	gaT(
draft #	RH_7
draft # #	RH_7
draft _ #	dFd)
draft _ not	c?D;
draft _ your	]IQ?
draft customer	h=99
draft do	c?D;
draft do not	c?D;
draft from your	]IQ?
draft not	@m=0
draft on	kLI6
draft on #	fMJ;
dragen	>TY7
drain	DIFa
drauf	7i4B
draw	;BZX
drawn	h;9@
drawn _ #	?KZV
drawn _ the	jLE6
drawn _ your	AONa
drawn from	oA/7
drawn from the	jLE6
drawn from your	AONa
drawn on	;G]Z
drei	D>)v
drei jahre	IK<b
drei monate	GK>c
drei monaten	ENDa
drie	N<0j
drie maanden	?D5k
drie termijnen	gI@;
drinkwater	?:a]
drip	>CDe
dritte	ADbC
drive	GEAc
driver	D0aT
driver :	BA5j
driver's	dG>=
driver's _ has	dG?;
driver's insurer	dG?;
driver's insurer has	dG?;
droit d'auteur	WEa;
droit d'inscription	[[L4
droit de	BC?a
drop _ the	VG_@
drop in	IHbB
drop in the	IHbB
drop the	DLaB
dropp	2RTU
dry	A8Bi
dt	BBGc
dt #	CDHe
du #	GeY4
du # #	:@gI
du # au	E@^H
du # décembre	AI?d
du # e	FcB;
du # février	?^>P
du # janvier	Y7];
du # juin	=VaE
du # mai	aY<G
du # mars	OaR9
du # novembre	F[8U
du _ #	49_Z
du _ :	i>I9
du _ a	:Hh>
du _ au	D@TV
du _ de	M7PW
du _ die	ENp1
du _ décembre	AI?d
du _ e	FcA=
du _ février	?^>P
du _ janvier	Y7];
du _ juin	=VaE
du _ mai	aY<G
du _ mars	OaR9
du _ novembre	F[8U
du _ public	cBDL
du _ semestre	PF=a
du _ vous	aH;R
du _ à	AFa?
du bureau	B>_K
du client	,Dy2
du compte	VBZ9
du loyer	UFU?
du matin	I?=d
du mois	e?L8
du montant	HCh@
du paiement	KGa>
du patient	:EG_
du patient :	>Jo2
du premier	RF>Z
du premier semestre	RF?Y
du présent	HF=c
du rhône	dCG:
du solde	GDj6
du syndicat	FI>_
du talon	DHi9
du tier	dK=@
du trésor	cBDL
du trésor public	cBDL
du véhicule	BCk9
dubbel	1{2'
dubbel gefactureerd	=k@6
duches	BACe
duda	<?<g
due	>MIa
due #	<FX[
due # #	;GSW
due # april	HL7o
due # february	:KHj
due # january	IMAg
due # july	KDj6
due # march	?LCk
due :	a87O
due : #	W=JN
due : ¤	d>3I
due _ #	<EPb
due _ :	1JTe
due _ april	HL7o
due _ completion	FKf9
due _ february	9GFn
due _ january	HMAg
due _ july	KDj6
due _ march	?LCk
due _ receipt	I@YL
due _ the	GKb@
due _ you	Y>]:
due _ ¤	W7)^
due after	CKf=
due amount	II=d
due at	LLc>
due at the	LMd<
due by	FFFc
due date #	:LLm
due date :	3MLr
due from	RGc6
due from you	RGc6
due in	AH@c
due may	DJf;
due may #	DJf;
due on	3HWV
due on #	7D@m
due on completion	FKf9
due on receipt	KDc=
due par	FJb>
due rate :	ILb>
due to	XdE/
due to you	_D@E
due today	5;Ta
due volte	9hF1
due within	MK?a
due within #	MK?a
due ¤	O;UQ
due ¤ #	.<YW
dues	b=5T
dunmore	ABCc
duo	I>N^
duplicaat	.Oq"
duplicaat op	?>d>
duplicaat voor	<k3>
duplicado	%]i"
duplicado _ a	G?^D
duplicado _ factura	D:e?
duplicado _ recibo	@De>
duplicado de	B8i;
duplicado de factura	D:e?
duplicado de recibo	IEb@
duplicata	)H~"
duplicata _ facture	E?c>
duplicata _ non	ICa>
duplicata _ vos	Bg8:
duplicata de	FAa@
duplicata de facture	FAa@
duplicata facture	C9k9
duplicata pour	;m58
duplicata pour vos	Bg8:
duplicate	/bk"
duplicate _ your	Be8?
duplicate bill	=[R4
duplicate for	=j4:
duplicate for your	Be8?
duplicate of	EfP1
duplicato	%G{"
duplicato _ bolletta	CCbG
duplicato _ non	GAb<
duplicato _ uso	Eg2@
duplicato ad	Eg2@
duplicato ad uso	Eg2@
duplicato l'originale	<;j4
duplicato richiesto	5-o3
duplicidad	>o6:
duplikat	AEo0
dura	@:<g
durante	5<8n
durante #	DKAa
durata	<?;l
durata di	DLDa
durch	rP>,
durch _ #	;k7=
durch _ mieter	^GG?
durch _ nr	Gf?<
durch _ rechnung	Eb>H
durch _ vom	<i2A
durch den	T*_H
durch den mieter	^GG?
durch die	TK[;
durch die rechnung	Eb>H
durch ihre	PH8]
durch rechnung	Ao36
durch rechnung #	Ef9@
durch rechnung nr	Gf?<
durchschlag	?i?7
durchschlag für	?i?7
during	ZI<X
during the	[J<X
durée	>ABe
dus _ over	fG4I
dus niet	iG2F
dus niet over	fG4G
duty	X40[
duty _ #	^@:J
duty ¤	^@:J
duty ¤ #	^@:J
dwangbevel	9;5j
dà	EDb@
dès	P/QS
dès _ de	A:f<
dès réception	==UY
dès réception de	BAcA
débit	a?X6
débit _ #	RE=U
débit _ :	I?_9
débit _ compte	aIAA
débit _ dpa	jI6@
débit _ en	CEaB
débit _ le	eM?A
débit _ votre	aFM>
débit de	cFK=
débit de votre	aFM>
débit direct	^>R>
débit du	aIAA
débit du compte	aIAA
débit le	RE=U
débit le #	RE=U
débit préautorisé	U6d*
débit préautorisé :	I?_9
débit préautorisé dpa	jI6@
débit préautorisé en	CEaB
débit préautorisé le	eM?A
débiter	:Dl7
débiter _ compte	BJe?
débiter votre	BJe?
débiter votre compte	BJe?
débiteur	W7QH
débiteur :	aA:D
débiteur _ #	5Ak9
débiteur de	F>d6
débiteur de #	5Ak9
débito	v%^"
débito _ !	?KaG
débito _ :	a@KC
débito _ cbu	[K@J
débito _ dado	A;gJ
débito _ por	DLaD
débito _ vto	]L;J
débito _ y	=He?
débito automático	a/_.
débito automático !	?KaG
débito automático :	a@KC
débito automático cbu	[K@J
débito automático dado	A;gJ
débito automático vto	]L;J
débito automático y	=He?
débito en	a?U8
débito rechazado	DLaD
débito rechazado por	DLaD
débité	~=>"
débité :	n884
débité _ #	q8E,
débité _ la	gH<@
débité _ votre	gI<>
débité de	uE.9
débité de #	fJ?F
débité de votre	gI<>
débité le	bCQ7
débité le #	bCQ7
débité sur	aDEA
débitée	~/C"
débitée _ #	^CQ-
débitée _ le	iJ=6
débitée de	rD15
débitée de #	pD18
débitée le	9Jj8
débitée le #	9Jj8
débitée à	bE7A
débutera	DMb@
décembre	=<:u
décembre #	9D7p
décembre _ la	GGbA
décembre nous	Fd7A
décennale	B@Ca
déchet	@FEc
décision	:^a/
décision de	Ba@>
décision du	KYX?
déclarant	EDCa
déclarez	AJ;e
décommandé	95aP
déduction	07p9
déduire	4<u)
déduit	a)w"
déduit :	HNaE
déduit : #	HNaE
déduit _ #	HNaE
déduit _ la	96l5
déduit _ reste	JKc>
déduit _ à	TGX;
déduit de	W3h.
déduit de la	96l5
déduit il	JKc>
déduit il reste	JKc>
déduit net	BHh=
déduit net à	BHh=
déduit solde	]=S<
déduit solde à	>MbG
déduite	^8a+
déduite _ votre	^@HN
déduite _ à	?Mh;
déduite de	d?A=
déduite de votre	^@HN
déduite reste	>@q1
déduite reste à	?Mh;
défaut	:;O_
défaut _ paiement	EAm5
défaut de	BAi>
défaut de paiement	EAm5
définitif	99eF
définitive	GDaD
dégrèvement	.ai"
dégrèvement _ vous	7fEF
dégrèvement partiel	KKg8
dégrèvement total	3|)'
dégrèvement total vous	7fEF
déjà	I7^J
déjà _ ?	8LVZ
déjà réglé	l@S%
délai	8EMa
délai cotisation	KTT>
délai de	HHDa
démarche	^B>R
démarche n'est	kF7;
démission	BRa9
démission datant	BRa9
dépannage	L@a6
départ	3^LZ
départ #	@>;e
département	g=>9
dépen	f*^%
dépen nous	aAU<
déplacement	Og=1
déposer	LM;f
dépôt	]7^7
dépôt _ garantie	_;[1
dépôt de	_;V=
dépôt de garantie	_;[1
désactivé	EKb?
désignation	?6@i
désormai	4@m?
détachable	?DXL
détacher	D@r+
día	cLDC
día #	pFQ#
día _ la	?LbG
día de	JDaF
día del	aM?Q
días	67Of
días _ #	FL<d
días _ para	KFg9
días _ sin	L:j6
días a	FM<e
días de	DK4l
días natural	@DEa
días natural para	KFg9
días natural se	NO9g
días para	KK=a
días se	HIe;
días sin	EAm2
dû	H/VY
dû #	78fE
dû # ¤	78fE
dû _ #	<>Ce
dû _ le	DCc>
dû _ ¤	M6_D
dû en	<F_G
dû le	@FEb
dû le #	@FEb
dû par	BCg9
dû par le	DCc>
dürfen	?A;g
e	1=Tj
e #	AG>l
e # #	ILDa
e _ #	H8TQ
e _ :	DR>a
e _ a	/@bI
e _ da	4Te:
e _ de	cNAC
e _ del	HF=a
e _ e	GAaH
e _ il	?@aM
e _ la	9BjF
e _ le	bWA=
e _ ne	HaEB
e a	8Aj<
e a #	ACi7
e bank	>GWP
e ci	I]?P
e genoeg	_LF@
e geïncasseerd	cL>E
e i	ZI>S
e i #	ZI>S
e il	<A?h
e mail	9aFE
e mensualité	YNV?
e non	8aDS
e onorari	^@R1
e poi	RD]?
e poi la	GGaG
e provision	FKGb
e può	IFe:
e rate	LGc>
e sostituisce	J6p;
e sostituisce la	K8kA
e termijn	8HCk
e transfer	HK=a
e v	B<Cg
e va	9FVW
e versement	BFBc
each	Z<LP
each _ to	GJBa
each and	=JaC
each month	dIEA
ean	C;Al
early	<:_K
early _ charge	FAl3
early termination	FAg7
early termination charge	FAg7
earning	SK]=
earning order	ULZ>
easiest	GNb?
easiest _ to	GNb?
easiest way	GNb?
easiest way to	GNb?
east	EDIa
easy	;>Sa
eau	H87j
eaux	>>Dd
ebill	b#u"
ebill :	7Ai:
ebill _ aktiv	aF?E
ebill _ sie	DJb>
ebill dauerfreigabe	aF?E
ebill dauerfreigabe aktiv	aF?E
ebill mit	fN9G
ec	iDA,
ec karte	jH97
ecco	>A=e
economiche	A?Id
ed	FECa
edificio	=GGf
education	a8P<
een	"9Nu
een _ die	KEb@
een _ en	He6K
een _ is	@BWT
een _ jaar	[KZ=
een _ kunt	NCt*
een _ met	>U8b
een _ nota	JEa>
een _ op	EE?c
een _ reken	@a=N
een _ van	7BKf
een _ wordt	9HbO
een aanman	JL:e
een afbetalingsplan	KE>b
een afschrijv	NNa@
een bedrag	@Kf?
een besluit	MHaA
een bezwaarschrift	HDj2
een domiciliër	KLd:
een heel	[KZ=
een heel jaar	[KZ=
een jaar	PG=^
een kopie van	EEi7
een kwitantie	BFc?
een machtig	1@p?
een nieuwe	;n3D
een nieuwe reken	EgC5
een openstaande	FDg5
eenpersoonskamer	94Uc
eens	C>2p
eens met	GA@b
eerder	>=[P
eerst	K@g6
eerst _ #	WNa<
eerst _ de	UHX?
eerst _ op	HDa=
eerst af	MC_<
eerst af op	HDa=
eerst de	LNaC
eerst zelf	:IaN
eerste	V02g
eerste _ #	O@7]
eerste afschrijv	gKB8
eerste op	bJAD
eerste op #	dJB@
eerstvolgende	kDY,
efectivo	i*IK
efectivo #	^IG@
efectivo _ #	o67,
efectivo el	aMIA
efecto	5~<*
efecto _ sanción	K^@G
efecto la	Ff?:
efecto la sanción	K^@G
efecto no	Hc>A
efectuado	d@P6
efectuar	EIk3
effective	BMFc
effectué	LG]7
effet	=Wa<
effet _ #	BId>
effet le	CId<
effet le #	CId<
effetto	;iH7
effettuare _ pagamento	FaEM
effettuato	o=28
eft	k2=J
ehrenmitgli	@p;,
eigen	7Jw)
eigen _ #	<Gk7
eigen _ wlz	aK=H
eigen administratie	CaG=
eigen bijdrage	J9h-
eigen bijdrage wlz	aK=H
eigen reken	2Bl<
eigen risico	D7n7
eigen risico #	<Gk7
eigenaar	>6a^
eigenanteil	P2WN
eigenanteil _ #	GKb<
eigenanteil _ abzug	BFn2
eigenanteil _ ¤	a;3a
eigenanteil nach	BFn2
eigenanteil nach abzug	BFn2
eigenanteil von	9Aj7
eigendom	7G;i
eigentum	BF?b
eight	;=6q
ein	C.W^
ein _ befreit	EFa?
ein _ gegen	LIa?
ein _ ist	JF@a
ein _ lastschriftmandat	aJ>W
ein _ liegt	5@aH
ein _ mandat	NJh,
ein _ nicht	eJ:O
ein _ von	<<Ec
ein bitte	eGH9
ein bitte nicht	fJ<F
ein die	?Bl7
ein erlagschein	UDa2
ein guthaben	<[UD
ein lastschriftmandat	ENd=
ein mandat	NOe;
ein sepa lastschriftmandat	aJ>W
ein sepa mandat	NJh,
einbehalt	r3D0
einbehalt _ gehaltsabrechnung	aAB@
einbehalt vom	b>J8
einbehalt über	k9<5
einbehalt über gehaltsabrechnung	aAB@
einbehalten	~%0"
einbehalten :	dB=?
einbehalten : #	dB=?
einbehalten _ #	a?I<
eind	cB:M
eind _ de	eJB:
eind van	eJB:
eind van de	eJB:
eindafreken	WZP(
einde	E?=c
eindigend	a?L:
eindigend _ #	a?L:
eindigend op	a?L:
eindigend op #	a?L:
eindstand	D@C_
eine	:GTU
eine _ abrechnung	AVX@
eine _ der	?@m1
eine _ des	E<bG
eine _ lastschriftmandat	CHbB
eine _ mit	BFbC
eine _ rechnung	W]<C
eine _ von	=>TX
eine kopie	A9o8
eine kopie des	F>]K
eine kündigung	C@=d
eine monat	HI;f
eine nachzahlung	BEbC
eine nachzahlung von	BEbC
eine neue	Fe<B
eine neue rechnung	Ib?F
eine sepa	CHbB
eine sepa lastschriftmandat	CHbB
eine verrechnung	=Fg8
eine verrechnung der	DKa>
eine verrechnung mit	BGd>
eine zahlung	aU>I
eine zahlung ist	aU>I
einem	C@RS
einen _ der	DEc@
einen _ erteilt	cF?>
einen einziehungsauftrag	aDH<
einen einziehungsauftrag erteilt	aF@?
einen teil	CFd?
einen teil der	DEc@
einer	94Q_
einfacher	6KaX
eingang	9T3i
eingeht	JF8f
eingelöst	[CU>
eingestellt	@l44
eingezogen	m@O%
einhebung	b];1
einkauf	BCBa
einkommensteuer	=4?k
einkünfte	49?j
einmal	c9+d
einreichen	EHf>
einschreiben	76<l
einsehen	KH@^
einspruch	,Fj<
einspruch ist	KH;e
einspruch wird	9aIL
einwände	>ERW
einwände _ die	?HVR
einwände gegen	?HVR
einwände gegen die	?HVR
einzahlen	]:W9
einzahlung	D1g8
einzel	@<Dh
einziehungsauftrag	h(f"
einziehungsauftrag _ abbuchung	gL8A
einziehungsauftrag _ haben	aF@?
einziehungsauftrag _ vor	c?=D
einziehungsauftrag erloschen	.3q2
einziehungsauftrag erteilt	aF@?
einziehungsauftrag erteilt haben	aF@?
einziehungsauftrag liegt	c?=D
einziehungsauftrag liegt vor	c?=D
einziehungsauftrag von	cL:B
einzug	r6B<
einzug _ #	fEB:
einzug am	kFB3
einzug zum	eGB8
einzug zum #	aIE?
einzugsermächtigung	77n>
einzugsermächtigung _ wir	SLX7
einzuzahlen	9L]@
einzuziehen	SF^7
ejecutivo	F/0s
ejemplar	T]Y"
ejemplar _ el	=+q9
ejemplar para	)Xh'
ejemplar para el	=+q9
ejemplo	8oC)
ejemplo _ recibo	@h?5
ejemplo de	9q4-
ejemplo de recibo	@h?5
el #	[R7S
el # #	XU@J
el # %	69^R
el # de	]R.U
el _ #	gM1J
el _ %	69^R
el _ a	h1LB
el _ al	@D?c
el _ ante	:;bI
el _ automático	EBi;
el _ como	bAEB
el _ con	OFu&
el _ corre	>KeA
el _ cuando	7Hi@
el _ debe	HLa>
el _ devuelto	dAI3
el _ domiciliado	-Ls?
el _ durante	DD:d
el _ día	VDZ<
el _ el	gP5G
el _ en	L<LY
el _ es	V>5a
el _ ha	Dc;>
el _ la	EHh9
el _ le	:dH:
el _ lo	OaW,
el _ me	<BaO
el _ mes	:Di=
el _ mínimo	GCp-
el _ no	mFD?
el _ nos	?>aN
el _ paga	a?M,
el _ para	8ZRJ
el _ pero	FBf:
el _ por	]N2T
el _ que	?>O^
el _ queda	?9cL
el _ recibo	^SO6
el _ se	]@HQ
el _ será	Z<HS
el _ su	JFdC
el _ voluntario	FFd:
el _ y	K<TQ
el _ ya	V:VI
el agua	6@Ua
el alumno	fCC9
el alumno :	aNCE
el ampa	a7a)
el ascensor	B@@c
el asegurado	MBk/
el ayuntamiento	k]2-
el banco	N>f?
el banco a	aLAA
el banco como	hB:C
el banco el	kF>4
el banco en	ZJR<
el banco me	=Dh>
el banco nos	:?aU
el bizum	HFg8
el bizum no	HFg8
el cargo	H]Y"
el cargo automático	HCbD
el cargo de	HHaC
el cargo por	AbH/
el casero	AdA9
el cliente	;Nd/
el cliente no	>ZT8
el cobro de	F^<T
el comedor	SDZ9
el comprobante	A=YL
el concepto	EC<d
el conductor	TEV;
el consumo	]]:<
el contrato	@@RX
el contrato se	GE>b
el contribuyente	E@c=
el curso	@B[V
el curso lo	MGZ8
el de	ROa>
el depósito	[CS?
el depósito que	HJaB
el desatasco	QGa7
el descuento	O6i4
el deudor	CJcA
el dinero	?DBc
el dispositivo	<;m;
el dividendo	ZJO<
el débito	HLa?
el débito automático	HLa?
el día	qE:9
el día #	tF83
el huésp	UAZ8
el impago	JGf:
el importe	e<[1
el importe de	e9R-
el importe se	cKN5
el importe total	^X7?
el juzgado	aEM;
el lune	SE=Y
el mes	AHcC
el mismo	BCaE
el mismo día	GFa>
el número	?@Na
el número de	@ASX
el paciente	86t'
el pago con	HGv(
el pago de	=8v-
el pago mínimo	GCp-
el pago no	?LbE
el pedido	H?^H
el plazo	=EYP
el plazo se	LLAa
el precio	Fb?B
el precio de	Fb?B
el presupuesto	<4Va
el procedimiento	;AXM
el procedimiento de	FFd:
el próximo	P@b9
el próximo recibo	[DU<
el recargo	?GaG
el recargo pero	HDc>
el recibo	U>WD
el recibo a	dK<J
el recibo de	[Z<P
el recibo del	T<c;
el recibo devuelto	dAI3
el recibo domiciliado	-Ls?
el recibo lo	gE:=
el recibo por	V<<Y
el recurso	A=u+
el reembolso	?Em:
el repartidor	_;J;
el resto	8JfG
el resto lo	@NaK
el saldo	XOS3
el saldo a	[>MD
el sat	HaDE
el segundo	BCaE
el segundo plazo	JM^@
el seguro	T?f"
el seguro de	WD]3
el seguro del	aF;N
el seguro nos	EMa>
el servicio	@C8h
el siguiente	ZKY@
el taller	<aL;
el titular	bBK6
el torneo	EQ[;
el torneo se	EQ[;
el total de	YDU>
el trabajo	Kb?@
el tránsito	D=p5
el usuario	BEa=
el último	aBN=
el último día	aM?Q
el último mes	DEaC
electric	=:;l
electricidad	8:9k
electricity	37Dl
electricity bill	<A<c
electronic	AKi8
electrónica	DJEa
electrónica _ #	JN;]
electrónica n	JN;]
electrónica n #	JN;]
elektriciteit	C>Ec
elektrizitätsabgabe	<7?k
elena	=;Ee
elettrica	<JcG
elettrico	>Bm3
elettronica	C@ZN
elettronica _ a	IHg3
elettronico	Y:BX
eliminata	4s/2
elke	Y7EX
ella's	XLa<
ella's _ on	XLa<
ella's swimm	XLa<
ella's swimm on	XLa<
elle	74Rc
elle _ jamai	N<RS
elle vous	<IeI
ello	aI:Q
elphin	@@Df
els	ZHa7
else	5HdL
else _ pay	CMb@
else _ use	@MdB
else please	ALe@
else please use	AMaH
eltern	L8dG
elternbeitrag	a5?U
elternbeitrag für	R?DW
em	>BDa
email	B<TV
embargo	T?QS
embargo _ su	XFT:
embargo de	XFS=
embargo de su	XFT:
embassy	EGCa
emergency	=;;h
emessa	.aEQ
emessa _ errore	Ci=8
emessa per	Ci=8
emessa per errore	Ci=8
emesso _ #	W;>W
emil	95:o
emisión	9ADj
emisión :	=LLd
emisión : #	=LLd
emisión _ #	=LLd
emisora	?@Fi
emisora #	BBLd
emissione	7dZ7
emitida	@i7B
emitida _ #	Ea=W
emitida _ error	HcB;
emitida el	Ea=W
emitida el #	Ea=W
emitida por	HcB;
emitida por error	HcB;
emitido	ZSN=
emitido _ #	aAH@
emitió	Eg>>
emitió _ error	EeA?
emitió por	EeA?
emitió por error	EeA?
empaste	?>Ef
empfangsschein	47^Q
empfänger	=SNP
emplacement	@=De
emploi	?fA:
employer	s:F*
employer _ this	cF@@
employer has	bCG8
employer pays	jE7;
employer pays this	eF;A
employer's	HLa<
employeur	a9V'
employeur ne	@Be?
employeur vous	=L_K
empresa	k5M-
empresa _ la	YJR;
empresa _ no	<FfI
empresa le	CLb?
empresa no	@Mc@
empresa paga	WKP=
empresa paga la	BNaH
empresa ya	<FfI
empresa ya no	<FfI
en # #	RF6]
en # días	BEd?
en # rechazada	6El<
en _ #	v)%G
en _ :	VCq%
en _ ;	?K^R
en _ a	i47S
en _ al	fD<>
en _ au	DH?c
en _ avant	DIe?
en _ ce	aHU1
en _ compte	Fe;Q
en _ concepto	EC<d
en _ cpas	QFV6
en _ cuenta	a@RE
en _ cuota	bGC?
en _ d'année	@;aI
en _ desde	?5Be
en _ deze	@aK=
en _ días	ACe>
en _ el	hBD;
en _ empresa	=FdH
en _ es	jH<8
en _ esta	HZ;]
en _ este	D@r+
en _ factura	Q7LY
en _ fecha	]K:U
en _ fois	^>7Z
en _ hem	>LfD
en _ junta	BFEa
en _ juzgado	dJ>@
en _ la	YAW>
en _ le	K>ZJ
en _ merci	4Fm4
en _ mes	IMaC
en _ met	TLn,
en _ minuto	@HPX
en _ ne	Gaa:
en _ no	8[TB
en _ o	=HUX
en _ op	e>6?
en _ oxxo	GI<b
en _ pago	KK@a
en _ pague	<<h>
en _ par	Z=MH
en _ plan	VIV:
en _ plazo	VFa;
en _ próximo	>GYT
en _ rechazada	6El<
en _ recibamo	@Ff=
en _ recibo	Y:WC
en _ siguiente	7Lq5
en _ sin	Bc<C
en _ sur	3l8;
en _ tarjeta	R@MO
en _ totalidad	8eJ7
en _ u	6TaB
en _ un	JGAa
en _ uw	;9i:
en _ valeur	>i?5
en _ van	769n
en _ voor	6EeP
en _ vous	QU?W
en _ y	HL<e
en _ zijn	WF@X
en _ ¤	B]S<
en _ à	ZEV4
en attente	3Yd,
en attente de	8[Y4
en beneficio	aFJ:
en betaal	DLi7
en caja	V;b2
en cajero	GJa@
en cas	<:[S
en cas de	@<[P
en caso	>C^Q
en charge	a8T?
en charge cpas	QFV6
en charge en	cG<G
en charge par	Q?QN
en charge à	fJ;=
en cour	<4ZO
en cour d'année	@;aI
en cualquier	?AMZ
en cualquier oficina	HMaG
en cualquier oxxo	GI<b
en cuanto	@Ff=
en cuanto recibamo	@Ff=
en cuenta	uS?-
en cuenta :	iKC8
en cuenta el	]HT=
en cuenta es	bIE?
en cuenta esta	HZ;]
en cuenta este	D@r+
en cuenta la	]DS?
en curso	[L?P
en dan	ALAd
en de	6Q/l
en demeure	?A@f
en deux	EG>c
en deux fois	GK@a
en deze	?XY:
en dient	@HbE
en dos	cG9M
en déduction	6=k=
en een	GF?_
en efectivo	r432
en efectivo #	^IG@
en el	43Nh
en el concepto	EC<d
en el juzgado	dJ>@
en el plazo	?GdC
en enero	aCDC
en es	kAC;
en es #	kAC;
en especie	Hd><
en espèc	i;B?
en este	<<k8
en fin	WKW?
en fin de	WKW?
en garantía	WQL0
en garantía sin	Bc<C
en geen	MQ=W
en het	?C>c
en hoeft	NaC>
en julio	:Mg=
en junta	BaAG
en kunt	H_G@
en la cuenta	X@IR
en la factura	Z:SD
en la fecha	]K:U
en la junta	BFEa
en la tarjeta	bCDG
en las	ILb@
en ligne	ABh@
en los	=GSV
en línea	BA=f
en mayo	KE[@
en met	K@>a
en met #	5G5s
en moet	JLb9
en nature	CcA;
en nuestra	>DaR
en nómina	s6F(
en pago	jA;2
en prélèvement	M?a4
en quatre	RG@Y
en recepción	R?PQ
en recouvrement	Fd@?
en signant	CKe>
en signant ce	CKe>
en souffrance	BEaD
en su	KT_2
en su banco	^GJ?
en su cuenta	Z@X5
en su plan	VIV:
en su totalidad	8eJ7
en sus	FIe9
en tenir	Fe;Q
en tenir compte	Fe;Q
en tienda	;IMa
en tienda de	<IQ]
en totalité	IdR)
en totalité par	hF6C
en tres	WG5d
en troi	LA9d
en troi fois	SE@Y
en trámite	@HaK
en tu	aLG;
en un	=BI_
en une	]K<U
en une fois	_L=Q
en ventanilla	P7a9
en vermeld	KJa@
en vermeld het	KJa@
en vervalt	?b@K
en vigueur	>CYY
en voor	J@[M
en vraagt	GNf;
en we	aMBC
en worden	?_M<
en wordt	6FFh
en zona	HIFa
en ¤	?NZR
en ¤ #	?NZR
encaissement	o8K%
encaissement _ #	aIHA
encaissement le	aIHA
encaissement le #	aIHA
encaisseron	aH<K
encaisseron #	dI<A
encaissé	fB+Y
encaissée	c"b/
enclos	E:Cf
enclos ¤	HDAa
encore	59Qa
encore de	ILb@
end	K>?c
endbetrag	:^HJ
endbetrag zero	@q-=
ende	Z;KR
ende der	]@BS
ende januar	NLAa
ended	8^o'
ended _ #	CKh7
ended _ month	MFf9
endet	>;;j
endete	13o7
endete _ #	13o7
endete am	13o7
endete am #	13o7
ending	aEKA
ending # declin	=Am0
ending # on	Na<H
ending # was	;IdC
ending _ #	]G^2
ending _ declin	=Am0
ending _ on	Na<H
ending _ was	;IdC
ending in	aI_/
ending in #	aI_/
ends	1<<q
ends #	@E;f
ends _ #	?IId
ends on	>EBf
ends on #	?IIc
endziffer	aKAB
endziffer #	aKAB
endziffern	SEa?
endziffern #	SEa?
ene	H;ZR
ene #	P@@S
energia	?;8l
energie	<8Lg
energiebelast	41^K
energy	<*Ho
energía	:90q
enero	V;6]
enero #	;KLf
enero _ #	OA8a
enero de	MC;]
enero de #	MC;]
enero el	JNh8
enero se	cME=
enfant	GZ9R
enfant :	:9Aj
enforcement	@F@d
engineer	W57a
england	ECEa
enjoy	?EEc
enough	OC<W
enregistré	X2k'
enregistré aprè	IKa?
enregistrée	YiA"
enregistrée _ #	][<>
enregistrée a	ZLU7
enregistrée expirée	<<fC
enregistrée le	][<>
enregistrée le #	][<>
enroll	P3^B
enroll _ autopay	W>c1
enroll in	[6a9
enroll in autopay	W>c1
enroll today	FKa>
enrollment	8HcJ
enrolment	V>JR
entbindet	JIc;
ente	@<<i
ente creditore	D?Cc
enter	DIGc
entfallen	G;aN
entfällt	0rX4
enthalten	S.i7
enthalten _ an	YFP?
enthalten rechnung	YFP?
enthalten rechnung an	YFP?
enthaltene	=C<f
enthaltene _ #	=C<f
entidad	G-_O
entidad _ con	GL?b
entidad _ el	bH?E
entidad atenderá	bH?E
entidad atenderá el	bH?E
entidad colaboradora	<3_O
entidad colaboradora con	GL?b
entire	F^;L
entire balance	G^<J
entièrement	[F;W
entlassung	W?MM
entnommen	x*(,
entonc	@:Ja
entrada	:A<h
entrada de	=BDb
entrance	EDDa
entrate	:EgB
entraîne	@?Db
entre	=;eG
entre temp	L?eB
entrega	0LdY
entreprise	SC]<
entreprise _ paie	SC]<
entretien	3>5n
entri	>CJg
entrichten	<DfD
entrichtet	^9a4
entro	2<Ua
entro #	>DTU
entro # giorni	?DWQ
entro _ #	7ETa
entro _ giorni	=CSV
entro _ scadenza	KFe;
entro il	-C]V
entro il #	0FYZ
entro la	AEj9
entro la scadenza	KFe;
entry	?UJV
entry fee	Da7[
entschieden	E?lI
entstehen	DS8^
entstehen _ keine	LaBA
entstehen ihnen	JX?R
entstehen ihnen keine	LaBA
entwurf	7y1+
entwurf _ nicht	Gf<5
entwurf noch	El63
entwurf noch nicht	Gf<5
envelope	==7l
enviado	@I^F
enviado por	C[?V
enviamo	<SVO
enviamo la	?=_K
enviaremo	Af<?
environmental	54>h
envoyer	hBM5
envoyer _ chèque	cG>F
envoyer de	fF<D
envoyer de chèque	cG>F
envoyez	@Eh8
envoyez la	DDc<
envoyé	>IAa
envoyée	B_Q8
envoyée _ erreur	DaB?
envoyée _ votre	KIc?
envoyée par	DaB?
envoyée par erreur	DaB?
envoyée à	KIc?
envoyée à votre	KIc?
envío	9_6a
equipo	<A7i
equivoqué	GeB9
equivoqué _ cliente	GeB9
equivoqué de	GeB9
equivoqué de cliente	GeB9
er	JK9g
er _ #	<BDg
er _ een	IdE8
er _ geen	8eH5
er _ nog	AGaC
er _ omkijken	FIaB
er _ ¤	<A]Q
er avril	dH@B
er février	MJ@_
er février #	@LEc
er geen	VH[;
er geen omkijken	FIaB
er is	@VQ<
er is niet	CXN<
er janvier	GICa
er karte	_>P3
er komt	IcC=
er mai	EK<d
er nicht	GHDa
er op de	_LF@
er trimestre	BLIa
er versement	AMMa
er ¤	JL@a
er ¤ #	JL@a
era	+a5b
era per	>W:W
eredi	[BO?
erelid	DaB=
erelid _ van	DaB=
erelid vrijgesteld	DaB=
erelid vrijgesteld van	DaB=
erf	C@Ga
erf #	C@Ga
erfolgt	b=KG
erfolgt automatisch	hL9A
erfolgt erst	EIc<
erforderlich	aW7>
ergibt	F?PW
ergibt _ eine	G@US
ergibt sich	F?PW
ergibt sich eine	G@US
erhalt	GI;d
erhalten	aFX7
erhalten #	o=C=
erhalten # ¤	6CPX
erhalten _ neue	Mb@E
erhalten _ ¤	6CPX
erhalten eine	Mb@E
erhalten eine neue	Mb@E
erhalten sie	M<ZI
erhoben	MaKC
erhoben werden	IJd>
erhält	RFd4
erhöht	=d@@
erhöht beförderungsentgelt	>dR9
erinnerung	=>6k
erlagschein	[@Y7
erlassen	&~e"
erlassen die	J2l@
erlauben	OA>a
erlauben uns	WD@S
erledigt	<o-8
erloschen	%Mt)
erläuterungen	>8Dg
ermächtige	AJc@
ermächtige die	EKaA
ermächtigung	WGW?
erneuert	>=Eb
erogazione	?i87
erogazione liberale	?i87
errato	GIb8
errato _ non	GIb8
erreur	8w2D
error	,v3=
error _ disregard	FcB@
error _ la	FbE=
error _ lo	Eb@A
error no	Af>;
error no lo	Eb@A
error please	HdB8
error rogamo	IaEA
errore	>r73
errore _ prega	N^J?
errore si	N^J?
errore si prega	N^J?
ersetzt	-Ou"
ersetzt _ #	?4l5
ersetzt _ bescheid	J:cE
ersetzt _ rechnung	?XZ4
ersetzt _ stornierte	L@aI
ersetzt _ vom	CDb?
ersetzt den	J:cE
ersetzt den bescheid	J:cE
ersetzt die	F3n9
ersetzt die rechnung	G;dC
ersetzt die stornierte	L@aI
ersetzt durch	1y&5
ersetzt durch rechnung	Bn47
ersetzt rechnung	A7g<
ersetzt rechnung #	A7g<
ersetzt unsere	D=dE
erst	79v4
erst _ #	B?aE
erst _ der	?GcC
erst ab	@Ik5
erst ab der	CIh7
erstatten	EBd>
erstattet	GYR6
erstattet _ die	IHaE
erstattet ihnen	B;k?
erstattet ihnen die	IHaE
erstattet sie	aAD:
erstattung	<Bl-
erstbeitrag	DKj2
erste	a49W
erste abbuchung	dJB;
erstellt	8UDX
erstellt bitte	I_D@
ersten	?D@g
erteilen	8IbK
erteilen _ uns	=KgB
erteilen sie	=KgB
erteilen sie uns	=KgB
erteilt	]H=T
erteilt _ buchen	ANe?
erteilt haben	aFK=
erteilt haben buchen	ANe?
erteiltem	:IH^
erteilter	QKW?
erteilung	CHbB
erteilung _ sepa	CHbB
erteilung eine	CHbB
erteilung eine sepa	CHbB
erzwingungshaft	KJ@^
erzwingungshaft _ werden	KJ@^
erzwingungshaft angeordnet	KJ@^
erzwingungshaft angeordnet werden	KJ@^
es	RG?a
es #	b9JD
es # #	aB1M
es _ #	W;NO
es _ :	=HUV
es _ cobro	<^_5
es _ de	=m8H
es _ dem	GLbA
es _ der	C5h;
es _ ein	PG[<
es _ factura	FcC=
es _ ihnen	LaBA
es _ kein	SG:c
es _ nicht	jH3E
es _ noch	DDaC
es _ nur	J@[P
es _ para	K8a7
es _ que	a@DH
es _ sie	CIAa
es _ ¤	BCaG
es automático	Z:Z3
es bitte	F@G^
es bleibt	a@E>
es de	A=Gc
es el	G@aT
es entstehen	LaBA
es entstehen ihnen	LaBA
es fehlen	9:aI
es fehlen #	=?XP
es fehlen noch	DDaC
es gilt	>Ob1
es gilt der	C5h;
es ist	WQ:V
es ist nicht	_N?H
es liegt	NI?_
es mit	GLbA
es mit dem	GLbA
es necesario	a]6;
es solo	fG;>
es suya	BNaH
es suya :	BNaH
es un	:]_;
es una	EZ=O
es una factura	FcC=
es válido	_@9a
esame	@N^4
esaurito	5;l7
esclusa	8Di>
escolaridad	7>Y^
escompte	IBd:
escompte _ accordé	IBd:
escompte n'est	IBd:
escompte n'est accordé	IBd:
escrow	Z8PG
escrow account	XCO8
escuela	^47S
escuela de	[:;Q
ese	7?5p
ese _ se	BLbK
esecutivo	@@Ad
esecutivo _ #	BDFb
esecuzione	@a6I
eseguito	KO@]
eseguito _ #	[9/f
eseguito il	a9,b
eseguito il #	a9,b
esempio	;h>5
esempio _ bolletta	;h>5
esempio di	;h>5
esempio di bolletta	;h>5
esente	bbW"
esente ticket	n*D6
esenti	ABi8
esenzione	U=[E
esigibile	9%~"
especial	AaH6
especie	Hd><
espera	5BUZ
espèc	b:BI
espèc _ #	i>;7
essensgeld	Y5@]
essensgeld _ vom	eI@>
essensgeld september	QFZ>
essere	78^S
essere _ in	JId6
essere pagato	HJj6
est _ au	UG6c
est _ chaque	UG>Y
est _ dans	_J:W
est _ de	;8k=
est _ en	G=OW
est _ et	aL7P
est _ l'indemnité	@[T6
est _ la	8YZA
est _ le	=DaI
est _ objet	GdA>
est _ par	ZQP-
est _ payer	c?K.
est _ pour	[5EU
est _ régler	:Hi=
est _ sans	B]P9
est _ sur	hJA6
est _ vous	0Jk=
est acceptée	Ch5=
est annulé	CdF3
est annulée	9Ma3
est calculée	FG>a
est de	HJc<
est donc	@Jg9
est débitée	mE<1
est déjà	MF<a
est désormai	5CjD
est facturée	H@d?
est ouvert	HG>_
est passé	fG;=
est pour	0Fl=
est pour vous	0Fl=
est prélevée	dH@@
est rejetée	B2j9
est revenu	?Fc?
est résilié	KFaA
est sans	@]IF
est sans objet	GdA>
est suspendue	@HaD
est un	If?I
est à	(9sK
est à la	:LfD
est à payer	?Bh@
est à régler	:Hi=
esta	QaO/
esta _ a	IGaE
esta _ de	^DI?
esta _ directamente	cG<E
esta _ el	:>f@
esta _ en	?E;f
esta _ la	cGJ:
esta _ para	C:aD
esta _ sustituye	=9j@
esta _ ya	c^5<
esta carta	ADAe
esta consulta	5bR0
esta cuenta	9fJ7
esta factura	WC^;
esta factura sustituye	=9j@
esta vez	4PaG
establish	IB<d
estacionar	CA?d
estacionar en	CA?d
estado	NSa.
estado :	PYb"
estado : anulada	Ge5I
estado _ anulada	Ge5I
estado _ cuenta	7:Ja
estado de	7:Ja
estado de cuenta	7:Ja
estancia _ cargo	GJ]:
estancia a	GJ]:
estancia a cargo	GJ]:
estar	<D@c
estate	7KI]
estate _ no	IaEC
estate of	FACb
estatu	BP@^
este	OaT4
este _ ;	m?72
este _ anula	GCaD
este _ de	a=BS
este _ es	aFAB
este _ la	?HNZ
este _ le	ADcA
este _ no	;@p:
este _ por	;fH2
este _ se	gK==
este _ y	D[Q>
este _ ya	Bf7M
este aviso	/Yr1
este comprobante	MaEA
este cupón	EKaB
este documento	f9ID
este documento no	[SK:
este extracto	]KP<
este importe	RXQ7
este mes	?WEX
este papel	Dm92
este periodo	BV@V
este período	aFF@
este recibo	KOa5
este recibo anula	GCaD
este recibo no	B>WV
este recibo se	dQE=
estg	HI?a
estg :	HI?a
estg : #	HI?a
estg _ #	HI?a
estima	IYa.
estimada	4KcB
estimada _ :	=/8o
estimada sra	D7@g
estimado	;T9d
estimado _ :	CV9a
estimado _ recurso	KbB@
estimado socio	XBU?
estimado socio :	XBU?
estimado su	KbB@
estimado su recurso	KbB@
estimado vecino	F>Hb
estimado vecino :	F>Hb
estimat	./_V
estimat bill	GQe6
estimat tax	B?2k
estimate	7gW6
estimate for	BR;[
estimate of	C:g;
estimate only	HbDC
estimée	7Vb2
estinto	8][>
estinto addebito	>@dF
esto	Zl8,
esto _ es	JcC;
esto es	^e<3
esto no	JcC;
esto no es	JcC;
estratto conto	CXU>
estudio	@E<e
está	N7LZ
está en	UH=[
está pagada	_CM?
están	;:fC
estándar	DIHa
esté	dG<A
et	==]X
et #	KE5l
et _ #	RBb?
et _ :	ANFb
et _ avenu	Ef?7
et _ avenue	Gd<K
et _ celui	J9cF
et _ la	Y5_H
et _ le	=Ih9
et _ les	@Fl3
et _ par	Jd:I
et _ pensez	EEk5
et _ reconnaissance	FAl:
et _ un	HKa>
et _ à	-MoN
et de	<5<k
et gagnez	FLb>
et joignez	LKi6
et la	[;CO
et le	W9JR
et les	BD<g
et ne	FBe>
et non	@v63
et non avenu	Ef?7
et non avenue	Gd<K
et nous	VB8a
et remplace	G1t>
et remplace celui	J9cF
et remplace la	I8lC
et remplacée	K^@J
et remplacée par	K^@J
et sans	D?@d
et signer	BMaF
et votre	>HVY
et vous	ZZ:I
et à	IHg=
eu	GaDB
eu lieu	GaDB
eur	.BgO
eur #	QAbF
eur # by	CMId
eur _ #	f0*J
eur _ bei	[HN?
eur _ by	CMId
eur _ plus	GKc=
eur _ wir	cY85
eur au	GKc=
eur au plus	GKc=
eur fällig	CI>c
eur fällig #	HLCa
eur tag	[HN?
eur tag bei	[HN?
eur zahlbar	IO;e
eur zu	FK?a
eur zum	lDD5
eure	?<Ag
euren	aF?E
euro	BK?g
euro #	:><p
euro :	BaCD
euro _ #	UJ=Y
euro _ paga	>H_F
euro _ wir	aLE@
euro bij	GBe9
euro bitte	CMcA
euro che	LaH>
euro in	WJW<
euro non	Ab?G
euro voor	WL];
européenne	eE:D
even	@4Oa
even _ ?	?IUT
even _ you	MOb>
even if	KHl4
even if the	MHf8
even if you	MOb>
even overmaken	@KTS
even overmaken ?	@KTS
evening	>BCd
every	F@Na
everyone	4EjC
everyone _ please	ALe@
everyone else	5Hl>
everyone else please	ALe@
everyth	EG>e
evite	8DR^
exam	49Fn
examen	AB=d
examination	><Be
examination fee	DBBb
example	31@t
except	[D@S
exces	S8A]
exces _ by	@I[H
exces payable	@I[H
exces payable by	@I[H
excluido	5:p0
excluido de	5:p0
excursión	MX=P
excus	;o7.
executor	<aQ<
exemplaar	4t7,
exemplaire	On41
exemplaire _ conserver	Ca=A
exemplaire pour	XYA?
exemplaire à	Ca=A
exemplaire à conserver	Ca=A
exemple	=h=7
exemple _ facture	=h=7
exemple de	=h=7
exemple de facture	=h=7
exempt	.a[;
exempt _ n	<g@8
exempt clas	<g@8
exempt clas n	<g@8
exempt from	9aa8
exemption	66Qe
exención	=:n2
exención denegada	@;j7
exento	,tT%
exento de	8iK6
exercice	C<>f
exhaust	0>s3
exige	>>Y[
exige _ la	GBj7
exigibl	FfN5
exigible	"Cy.
exigible le	;:5o
exigible le #	EJGa
exigirá	Jb>F
exime	::j5
exit	6AQ_
exit fee	@BQX
exonération	EWa:
exonéré	%v]%
exonéré _ droit	>aM>
exonéré des	>aM>
exonéré des droit	>aM>
exp	B@]R
expect	@JEg
expediente	3p1=
expediente _ #	B=Dc
expediente sancionador	<l:3
expens	Y@OK
expens cover	[FX8
expensa	G=W]
expir	%9ea
expir #	9FdI
expir # #	;FfC
expir _ #	4EcS
expir _ we	KMa>
expir on	=JDe
expir on #	=JEe
expire	>E<e
expiry	CFCa
expiré	HLg6
expirée	(0|/
expirée _ #	AFc>
explain	;a;X
expte	>CJf
expte #	>CJf
expédition	@S[;
expédition _ réception	BAcA
expédition dès	A:f<
expédition dès réception	BAcA
extension	AB>d
extornado	7p93
extornado #	8k=5
extornado # #	8k=5
extornado _ #	8k=5
extourne	/~&"
extourné	*w6-
extournée	2o;3
extournée _ #	2o;3
extournée le	2o;3
extournée le #	2o;3
extra	"5ha
extra _ #	EKBa
extra bijdrage	ECCa
extract	@EDa
extract from	BFDa
extrait	BG<d
extraordinaria	@=:j
exécutoire	98QY
f	-LSb
f #	9W^C
f # a	Vd:7
f # da	DFd:
f _ a	Vd:7
f _ da	?Ci6
f cfa	EJDa
fa	aJBK
fabio	>9Cg
fabrieksgarantie	VBV;
fabrieksgarantie _ gaat	VBV;
fabrieksgarantie reken	VBV;
fabrieksgarantie reken gaat	VBV;
fac	5t:-
fac simile	5t:-
faccia	[:T.
faccia _ bonifico	LF_7
faccia bonifici	jD5G
faccia un	BKf?
faccia un bonifico	BKf?
faccio	?g=:
fach	C@Da
facsimile	3u6*
factor	31hI
factur	:GaR
factura #	*A;k
factura # #	>OOU
factura _ #	8V5]
factura _ :	@9UU
factura _ a	@Le7
factura _ abono	5t6-
factura _ cargo	P<W>
factura _ de	S=a;
factura _ del	?ae2
factura _ domiciliada	aI>G
factura _ el	d>9P
factura _ en	;g<<
factura _ está	bFCA
factura _ la	[GR8
factura _ no	6dL?
factura _ paga	aM?L
factura _ por	<hD4
factura _ que	<^W<
factura _ r	Ka>G
factura _ sigue	EEaE
factura _ sin	Ib=G
factura _ total	EEh9
factura _ y	ICaH
factura _ º	Jc?A
factura a	BfK<
factura a #	;^9P
factura a cargo	P<W>
factura al	bE?E
factura anterior	?CeK
factura anulada	Bw1;
factura de	^l<'
factura de abono	5t6-
factura definitiva	<7o1
factura definitiva a	EJaA
factura del	@YAO
factura del #	@YAO
factura en	9?Ma
factura está	aI>G
factura está domiciliada	aI>G
factura la	aKAJ
factura la paga	aM?L
factura le	B^P7
factura n	DR=W
factura n º	Jc?A
factura no	T9a?
factura pagada	l<G&
factura pendiente	E=cE
factura pendiente de	FEcH
factura por	BWW:
factura proforma	1v/1
factura proforma sin	Ib=G
factura que	@PLV
factura que sigue	EEaE
factura rectificativa	5gY%
factura rectificativa :	C=i:
factura rectificativa por	<o87
factura rectificativa r	Ka>G
factura rectificativa total	EEh9
factura se	WO=R
factura siguiente	@=US
factura sustituye	=9j@
factura sustituye a	=9j@
facturado	fG2P
facturado #	@AGb
facturado a	hC::
facturatie	AW;T
facturation	7SDW
facture	U[G?
facture #	4HCa
facture # #	8LE]
facture ?	DBAa
facture _ #	>K7i
facture _ acquittée	08m;
facture _ due	NGa?
facture _ en	fF9B
facture _ et	D@p3
facture _ exigible	FGaB
facture _ forma	:m<7
facture _ impayée	HAd=
facture _ la	8>g@
facture _ nouveau	J@bG
facture _ objet	IaDA
facture _ par	_a68
facture _ pas	GV_7
facture _ sans	FaG?
facture _ votre	_DG?
facture _ à	L5o&
facture a	BaAG
facture acquittée	v31'
facture adressée	h=98
facture annule	KCbE
facture annule et	KCbE
facture annulée	=m;>
facture d'avoir	5o7*
facture d'eau	Gb@@
facture de	F3]X
facture de #	OL@]
facture du	/V9c
facture du #	0W3c
facture définitive	GDaD
facture estimée	7Vb2
facture non	-4q@
facture non acquittée	08m;
facture payée	a?DC
facture payée par	c??D
facture pro	:m<7
facture pro forma	:m<7
facture précédente	E:j;
facture rectificative	;>o4
facture rectificative à	CGbC
facture restant	JDc=
facture reste	DJdB
facture sans	GdA>
facture sans objet	IaDA
facture sera	aIBC
facture soldée	?d?D
facture soldée par	?d?D
facture supprimée	4u3-
facture vous	XZ?F
facture à	=@cJ
facturen	>DMa
facturé #	O>TV
facturé _ #	DEh9
facturé _ ¤	.i=L
facturé à	_97X
facturée	P1p'
facturée au	_5V7
factuur	CX]9
factuur #	/VHT
factuur # #	6O>_
factuur _ #	,JO]
factuur _ al	aB?G
factuur _ betalen	IIc=
factuur _ de	K2hG
factuur _ deze	JaAG
factuur _ factuur	EBaB
factuur _ geannuleerd	<cCG
factuur _ gecrediteerd	:l9:
factuur _ nog	;6_N
factuur _ te	P>a6
factuur _ u	;JeD
factuur _ vervallen	8bKG
factuur en	MMc=
factuur is	Z]:8
factuur is al	aB?G
factuur is geannuleerd	<cCG
factuur is nog	:9l7
factuur is vervallen	8bKG
factuur naar	Z;e-
factuur naar de	X?a5
factuur rechtstreek	aBAC
factuur te	GHf;
factuur te betalen	IIc=
factuur van #	7RTP
factuur vervangt	>0r6
factuur vervangt #	D9h=
factuur vervangt factuur	EBaA
factuur zelf	E>VS
factuurbedrag	dD@?
factuurdatum	NA?f
factuurdatum #	?EKb
factuurdatum # #	@FKa
factuurdatum _ #	5CGj
factuurnummer	7=9j
faellig	@;Be
fahrer	0=cL
fahrprei	[h:(
fahrprei #	_CH=
fahrprei # ¤	_CH=
fahrprei _ ¤	_CH=
fahrt	CBEc
fahrten	V>W:
fahrtkosten	Z?X<
fail	3@fE
failure	AEBa
failure to	AEBa
faire	U=TN
faire _ autr	BKaD
faire les	BKaD
faire les autr	BKaD
faire un	ZGZ5
faire un virement	ZHQ?
fait	5L[R
fait à	AHd>
faite	<ZTA
faktor	C=Ab
faktura	:R>W
fall	@DDg
fall _ #	BKLa
fall _ uns	@Me>
fall _ you	<Fd@
fall due	CE<i
fall on	DMHa
fall sie	@Me>
fall sie uns	@Me>
fall to	5CfE
fall to you	<Fd@
fallen	aA8P
fallen due	LMaA
falscher	Ac>=
false	C?Ad
falta	C/fF
falta de	39gG
falta la	<9j5
falta que	iE98
faltan	0>cO
faltan #	8IdG
faltan # ¤	8IeF
faltan _ ¤	8IeF
fam	65<m
famiglia	a<S8
famiglia _ ¤	?LcA
famiglia non	aD9V
famiglia restano	?LcA
famiglia restano ¤	?LcA
famili	<?I_
familia	9U]B
familia _ #	0>p7
familia _ de	ELZ?
familia no	hA99
familia numerosa	AaH6
familia numerosa de	ELZ?
familiar	a@O:
familiari	;Ig>
familie	;8=m
famill	3@hN
famille	L7YQ
family	I1UY
far	@@<h
fare _ bonifico	_N?T
fare il	_N?T
fare il bonifico	_N?T
fare notice	=YYA
fare nulla	a=JL
farmacia	E@Ga
fassung	EZS<
fassung _ #	HaG>
fassung vom	HaG>
fassung vom #	HaG>
father	BDAa
fatt	a:CJ
fatt #	a:CJ
fatto	>dK>
fattura #	.Y:Z
fattura # #	?IPX
fattura _ #	0M;g
fattura _ ancora	<>f;
fattura _ approvare	9:i;
fattura _ la	::hB
fattura _ non	7]NC
fattura _ pagata	a?K=
fattura _ per	Cd<@
fattura a	M>_8
fattura al	8;i7
fattura alla	j=34
fattura ancora	KEb@
fattura annullata	=o:4
fattura da	9:k8
fattura da approvare	9:i;
fattura del	BX>X
fattura del #	BX>X
fattura e	=HfH
fattura e la	=KdK
fattura elettronica	C@ZN
fattura già	Sa<9
fattura già pagata	aHA>
fattura n	=PCa
fattura n #	=PCa
fattura non	9Df6
fattura non ancora	<>f;
fattura proforma	2t3.
fattura quietanzata	r/:#
fattura risulta	X?Q?
fattura ritirata	/u=+
fattura stornata	@m9=
fattura è	]]79
fatturato	<IbG
fatture	HE8g
fatura	AHJd
favor	GKbA
favor :	;b<a
favor _ #	:;s3
favor _ la	J?>b
favor _ pagar	FBaA
favor aplicado	?Me>
favor cubre	gH:B
favor de	99kH
favor de la	=GPa
favor de pagar	FBaA
favor no	6BhF
favor quedan	?NaK
favor quedan #	?NaK
favor total	aMAJ
favore	=DP^
feb	T:GV
feb #	S?RO
feb # #	1B@t
feb # ¤	=Bf<
feb _ #	/A;x
feb _ ¤	<Be=
febbraio	cG.L
febbraio #	@A<i
febbraio e	M^G>
febrero	Z</a
febrero _ #	]C7P
febrero de	aC7O
febrero de #	aC7O
februar	_91[
februar #	B>=j
februar von	iI>7
februari	e@6K
februari #	R93X
februari _ #	LG@]
februari _ de	ZL^=
februari _ wij	Da>H
februari _ ¤	?OKb
februari en	;KBe
february	YE7[
february #	YD9U
february # #	SA>W
february # and	=HIe
february # n	?LNd
february # to	AMLb
february # you	MO=b
february # ¤	)E?{
february _ #	Q@>[
february _ and	;HHg
february _ n	?LNd
february _ to	AMLb
february _ you	MO>b
february _ ¤	?E>k
february and	4b@H
fecha	W=>^
fecha :	8MNg
fecha : #	8MNg
fecha _ #	NC=[
fecha _ cargo	lJE2
fecha _ corte	<IXS
fecha _ de	VK@W
fecha _ vencimiento	[L?N
fecha de	dAIG
fecha de cargo	lJE2
fecha de corte	<IXS
fecha de vencimiento	[L?N
fecha límite	;EM[
fecha límite de	AJ>c
federal	BICa
federazione	aDP6
fee #	;7:n
fee :	A=SW
fee : ¤	C>N[
fee _ be	ML_>
fee _ been	]IN=
fee _ due	L]R:
fee _ taken	dGD<
fee _ the	XE^<
fee _ this	O^a4
fee _ to	b@a,
fee _ total	KdB<
fee _ ¤	;XKQ
fee appli	EGl2
fee appli to	GLl3
fee for	Y]7D
fee for this	QaE9
fee is due	L]R:
fee notice	GBCa
fee of	<a?T
fee of ¤	>^EM
fee waiv	5ig"
fee will	NM]?
fee will be	NM]?
fee ¤	O5PV
fee ¤ #	O5PV
fees	D9Mc
fees #	AEHf
fees _ #	AGBe
fees _ be	@JaA
fees _ still	K;^I
fees are	39m=
fees are still	K;^I
fees for	NE@a
fees ¤	FHBb
fees ¤ #	FHBb
fehlen	2,T[
fehlen #	==PX
fehlen # ¤	>=G_
fehlen _ #	DDaC
fehlen _ ¤	>=G_
fehlen noch	DDaC
fehlen noch #	DDaC
fehler	HOf.
fehlgeschlagen	+6u;
fehlt	%*xJ
fehlte	C@f9
felix	A?Dc
fell	EEFa
fenc	ECGa
fenland	D?Da
fera	iA7G
fera le	fF=8
ferme	=<Dg
fermo	=BWO
fermo _ o	ILc<
fermé	C:?f
fermé _ #	DBFb
fermé le	D<Cc
fermée	@GCd
fermée _ #	@GCd
fernhill _ insurance	ZLS;
fernhill pet	ZLS;
fernhill pet insurance	ZLS;
ferrante	;98l
ferry	=FGc
festgesetzt	9%Qf
festgesetzt _ #	I4[Q
festgesetzt werden	AC;g
festgestellt	;:gL
festsetzung	;6;k
feuille	AUa:
few	EJ@b
fianza	n5Q%
fianza no	I@h:
fiat	CB@c
fiat panda	FEFa
fibra	+7Lq
fibre	:6Ji
fibre #	?D?j
fibre # #	AJBe
fibre _ #	=FV[
fidélité	588p
field	BBAc
figur	Uc;<
figura	=GUZ
figure au	NKb=
figurent	@Ak6
figurent _ sur	ABg=
figurent pas	@Ak6
figurent pas sur	ABg=
fija	O;c;
fija de	aL@F
fijo	)4.x
fila	J@=b
file	PeM7
file _ do	AaED
file _ not	9aV=
file _ update	HMaB
file charg	qG05
file copy	5v41
file copy do	AaED
file expir	8Ck4
file for	ZD_8
file has	TIU;
file on	aMEF
file please	HMaB
file please update	HMaB
filiale	B:Cf
filing _ of	FYW8
filing penalty of	FYW8
fill	?EaN
fill _ the	EKi6
fill in	DKk5
fill in the	EKi6
fils	_89Z
fin	/JWa
fin _ #	>DaN
fin _ la	;G_T
fin de	CDeA
fin de la	;G_T
fin le	AGAc
fin le #	AGAc
final _ for	BHEa
final balance	]D9P
final bill	<Mk3
final date	BHEa
final de	^H?O
final invoice	E;i9
final no	@g>:
final notice	BB:g
final payment	QL?Z
finale	aBGD
finance	Z.2a
financial	8WBU
financial assistance	AfK9
financière	IJj4
financiële	=E]M
finanzamt	7_/V
finanzamt nicht	JWT@
finanziamento	89[[
finanziario	?@Ca
finca	BE@e
find _ a	OFaA
finden	O:JW
finden _ auf	T?RL
finden sie	O:JW
finden sie auf	T?RL
findet	<@=f
fine	>Q@a
fine _ #	a<;c
fine _ paid	KNCa
fine _ ¤	?C:i
fine and	H<Ge
fine if	JN@d
fine if paid	KNCa
fine is	aM@F
fine of	HMBb
fine office	G9^P
fine ¤	C@J_
fine ¤ #	C@J_
fini	<_R?
fini _ bulletin	@Ka>
fini les	@Ka>
fini les bulletin	@Ka>
finish	:DP]
fino _ #	JM@^
fino a	>OOU
fino a #	CV=[
fino al	O;MW
fino al #	O;MW
fire	<=<j
firm _ work	VKX@
firm you	VKX@
firm you work	VKX@
firma	=3UR
firmare	CIaG
firmato	XGQ@
firme	7Es-
firmenfitnes	[KK@
first	S6FZ
first _ #	f?9@
first _ :	=NHd
first _ claim	CMb?
first _ due	AOLb
first _ each	@OOa
first _ of	PJ>^
first half	=CWS
first instalment	7JdG
first month	?F_I
first month ¤	NHa@
first of	5MGm
first of each	@OOa
first on	gNM8
first on #	gNM8
first payment	@IAd
first payment :	?OIb
first payment on	8JHa
first then	@Kh8
first then claim	CMaB
first ¤	EN@a
first ¤ #	EN@a
first:#	y""U
first:a	DB7o
first:aan	494p
first:aanbetal	F=e8
first:aangetekend	>8@h
first:aanmaningskosten	3J^C
first:aanslag	/bMA
first:aanslagbiljet	>;;k
first:aanslagnummer	@=Dg
first:ab	?HEa
first:abandon	7hS0
first:abbiamo	cF?T
first:abbonamento	]a<9
first:abbucher	p18.
first:abbuchung	V1BP
first:abbuchungsauftrag	H7_)
first:abbuono	:ga.
first:abgerechnet	a@AF
first:ablageexemplar	3u6*
first:ablesung	088r
first:abmeldung	B?cB
first:abn	DGMa
first:abo	SaO;
first:abonnement	V4<X
first:abono	2<n@
first:abrechnung	KA6c
first:abtretungserklärung	DGa?
first:abzgl	@?i8
first:abzüglich	69{"
first:acconti	?CRS
first:acconto	C9b@
first:account	"R(i
first:accredito	;u-+
first:acct	7;@m
first:aceptamo	=H@b
first:acompte	C<J[
first:acquittée	k?9:
first:actualización	F;Ea
first:addebitato	r?+F
first:addebito	b0EC
first:adeudo	a];4
first:adherido	tE"D
first:adherite	>JbA
first:adhiérase	6GiC
first:adhérez	6Ai;
first:adjustment	8:jE
first:admin	<8Mc
first:administración	>AAf
first:administratiekosten	B>QW
first:adresse	?@Eb
first:adult	>CCa
first:afdel	>:?c
first:afgeboekt	7m>2
first:afgerekend	q</3
first:afgeschreven	fC?7
first:afschrijv	PJf;
first:afspraak	GCk5
first:after	K?1l
first:afvalstoffenheff	<=>i
first:agence	@;>i
first:aggiornamento	IC<e
first:ai	@?Ec
first:aide	W<_7
first:al	;MKa
first:alle	:G5i
first:alleen	7aMS
first:allgemeine	@;?g
first:allotment	DBEc
first:almansa	=?Ed
first:already	@KCa
first:als	;8Ta
first:also	?AGa
first:am	W87V
first:amalgamat	DDDa
first:amende	=;/q
first:amount	A>"~
first:amtsgericht	D@Bb
first:an	3;:r
first:anbei	:;I_
first:and	;@Qa
first:ander	=?<j
first:andernfall	GB3j
first:anfahrt	B:Eh
first:annual	?>6m
first:annulation	?;g9
first:annule	E_H1
first:annuleringskosten	<+y,
first:annulla	L<fD
first:annullata	C~"%
first:annullato	Il:9
first:annulliert	Bn82
first:annulé	Jo3?
first:annulée	Gu,<
first:antrag	K@a?
first:anulada	Fw-6
first:anulado	@z)+
first:any	9>6k
first:anzahlung	/9Cg
first:apertura	I?E_
first:aplicado	@NaG
first:appartement	FGJa
first:appeal	>0fG
first:appel	9H?a
first:appuntamento	FBe:
first:apr	69Ej
first:april	*2:t
first:aprè	E<Ac
first:arbeidsloon	C8>h
first:arbeidsongeval	X?a5
first:arbeitszeit	AR9Z
first:arrear	@>:g
first:art	;=4q
first:as	KT-h
first:ask	79Ta
first:assegno	@>h7
first:assess	[2AU
first:assistenza	N^C>
first:assurance	D@?b
first:assurantiebelast	DCCa
first:asunto	9=6j
first:atención	??8i
first:atentamente	?8Be
first:attach	GFaA
first:attiva	<BQ]
first:attivi	@Fg=
first:au	C=Ia
first:auch	8CaQ
first:aucun	-*dO
first:auf	.bKK
first:auftrag	Ke??
first:august	=@Bg
first:aunque	??i<
first:aus	Z]Q6
first:ausfallhonorar	;4s)
first:auslagen	/;>p
first:auszug	ABAa
first:authoris	C@E^
first:auto	G4^I
first:automatische	l?=%
first:autopay	j#k%
first:autorizzo	@HbC
first:autumn	A=Cf
first:avance	XDT>
first:avec	2DkG
first:avis	N@"n
first:aviso	h*%U
first:avoir	+iJ"
first:avviso	Pi7>
first:ayuntamiento	:9>k
first:az	8AFe
first:azienda	DV<S
first:b	>?9l
first:baja	ENd3
first:balanc	>FAd
first:balance	A8&}
first:bancontact	ADj5
first:band	@=Ef
first:bank	]-GO
first:bankeinzug	z(H#
first:bar	f:4G
first:base	>.=q
first:beanstandungen	C>p2
first:beca	R0g2
first:bedankt	J?C]
first:bedrag	3'({
first:beginstand	D@C_
first:begrot	?g<;
first:behandlung	CDDc
first:bei	G1XY
first:beitrag	L.Gf
first:beitragsfrei	<j96
first:beitragsrechnung	A9Cf
first:bel	=>Dd
first:belastet	k:3@
first:belastung	iC;9
first:beleg	?0aZ
first:belegart	6p:1
first:bellen	EE=b
first:bequemer	5Dg:
first:bereit	Q3g<
first:berth	?@Di
first:bescheid	@15r
first:beste	F5;j
first:betaal	*AkH
first:betaald	h>P"
first:betaalmethode	Z>U3
first:betaalwijze	Y@X/
first:betal	U=MN
first:betalen	FJ=b
first:betalingen	HFd;
first:betalingsfrist	?GCa
first:betalingsregel	?>r-
first:betalingstermijn	CK@a
first:betrag	S""a
first:betreff	?D>a
first:betreft	@@:i
first:bewaar	@1gG
first:bezahlt	I4"^
first:bezwaar	:>dC
first:bien	C>Ca
first:bij	,-_[
first:bill	UN"a
first:billete	ag72
first:binnen	EWZ@
first:bis	B=6m
first:bise	A<Dd
first:bitte	OU1b
first:bizum	f<^'
first:bleibt	A=US
first:blijft	EM=d
first:blk	DGLa
first:block	=GbB
first:board	DBDa
first:boete	6_8F
first:boleta	=c==
first:bollettino	<LYN
first:bon	8:?i
first:bonificación	,jH:
first:bonificado	<eC8
first:bonifico	5?4l
first:bonjour	J9Dg
first:bonne	CA@b
first:bono	05lA
first:bonu	I8]J
first:book	>:>l
first:borough	C@?d
first:borrador	2~,%
first:borrower	@ADb
first:both	BHAf
first:bourse	:@V]
first:box	A<Fc
first:bozza	0}2'
first:bright	A@Db
first:bring	@?>j
first:bris	XJP;
first:brother	A?Dc
first:brouillon	9w.0
first:btw	@:>j
first:budget	;_KD
first:bulk	o727
first:buongiorno	?@Db
first:by	/2Ao
first:c	799n
first:c'est	]@3Z
first:cabinet	6<;l
first:cadeaubon	]<J:
first:call	:G'm
first:calloway	FDFa
first:camp	U=>Z
first:can	KJBb
first:cancelada	=p83
first:cancell	;{"H
first:cancellation	C5@d
first:canone	[89a
first:cantine	S6GY
first:caparra	:>cB
first:capital	<84n
first:capitale	BCBc
first:card	5/V_
first:care	aFX6
first:cargaremo	bM>H
first:cargo	@TI^
first:carta	Y,k"
first:carte	6Ue9
first:casa	?;Ee
first:case	A>Gc
first:cash	_=-U
first:causale	>>>h
first:cb	V/m+
first:ce	KR;Z
first:ceci	Ja>J
first:cedar	@BBa
first:centre	@ADd
first:centrepay	ZC]:
first:cerrado	<>Ie
first:certificado	;o6/
first:cet	a@4^
first:cfdi	8nE6
first:chambre	=;RX
first:charg	Y%/a
first:charge	+b0e
first:chargeback	@Hc;
first:charity	?X[<
first:check	8:Ff
first:cheer	99Bi
first:chequ	5;1o
first:cheque	34fF
first:cher	I6N_
first:chf	9%-|
first:chi	&;Mi
first:chiropody	FB:e
first:chiuso	J?Fa
first:chèque	M5g=
first:ci	R>=_
first:ciao	J9<e
first:cita	J?j9
first:citation	5e6=
first:city	]77U
first:clabe	BAHf
first:claim	07Q_
first:clas	?b:D
first:clase	c;P;
first:classe	>@Cl
first:clear	^@6W
first:client	?CS[
first:cliente	a,PW
first:clos	3(6{
first:club	?=Fd
first:coach	DBGa
first:cobertura	d?B6
first:cobrado	~)/"
first:cobro	7oE2
first:cod	B@Ea
first:code	D@Cb
first:codice	Q/8g
first:collect	c;9B
first:collecte	DMIb
first:come	8:4q
first:comedor	^K6U
first:comisión	aB?J
first:commande	Ka@F
first:comment	9FR[
first:commissione	AFaB
first:commune	;8>j
first:communication	:?5m
first:como	]E7a
first:compensado	u>,4
first:compensata	fDB8
first:compensato	l8D2
first:compensé	iA@6
first:comprobante	:[4S
first:compte	S2VM
first:comune	58?j
first:comunidad	3:Fj
first:con	50a_
first:concept	3y5&
first:concepto	=>]W
first:condicion	>A=g
first:condition	>F:h
first:condizioni	DCBa
first:condominio	9;Bj
first:condono	,Zn%
first:conductor	AB?c
first:conguaglio	I4]F
first:conservatoire	]>>S
first:conserve	1-]a
first:conservez	6>La
first:consommation	>=Dh
first:consorcio	CC7j
first:constat	6Wa1
first:consultation	B;;i
first:consumo	?=>d
first:contado	S?b3
first:contant	t?31
first:contestation	@;f:
first:conto	_6I5
first:contra	]9BY
first:contract	<BRY
first:contraente	:=Bh
first:contrassegno	b9c+
first:contrat	_Z@A
first:contrato	AA>d
first:contratto	AV@W
first:contre	>bA?
first:contribuente	CCBa
first:contributie	e2>I
first:contribution	L<4c
first:contributo	C1Df
first:convenzione	gE9<
first:copago	P.y"
first:copia	,wX"
first:copie	2f_&
first:copy	@Hq/
first:cordiali	?@Fb
first:correct	85n/
first:corrispettivo	Z4d1
first:corte	9CbG
first:cost	A5-j
first:costo	[9NO
first:cotisation	KM*a
first:could	GF5o
first:council	3A,q
first:county	>@Bd
first:cour	^WS%
first:course	B>=g
first:court	<<_N
first:courtesy	F[@I
first:cover	k<.E
first:credit	&NKX
first:creditcard	Y'm-
first:crediter	5ce,
first:creditfactuur	0|2%
first:creditnota	/}O"
first:credito	"fr"
first:crete	>=9j
first:cristalli	];P9
first:crown	=<Ak
first:crèche	^D=L
first:créance	:m54
first:crédito	_6DQ
first:cubierto	nD,B
first:cuenta	P%Aa
first:cuota	W+"j
first:cupón	[2LW
first:current	::>j
first:customer	(4Jl
first:cut	EHCa
first:d	=FAc
first:da	;"Pa
first:daarna	OE0h
first:dagteken	;CGk
first:daily	OA>V
first:dal	=;:i
first:dan	I>1k
first:danach	a:.[
first:dank	XL@V
first:danke	GB>^
first:dann	B<:i
first:dans	<CK_
first:das	PY;O
first:dat	C<1l
first:data	M:2e
first:date	?;,x
first:datum	92%~
first:dauerauftrag	>>l2
first:dbc	@AHf
first:dd	b?g)
first:de	ZL<R
first:dear	;;>w
first:debe	EC<d
first:debit	e<7G
first:debito	<N2f
first:debt	:b:E
first:dec	5>Go
first:december	BGLe
first:declan	C@Eb
first:dedotto	a6Z2
first:deducible	^AW3
first:deduct	iC;;
first:deel	H;e?
first:defendant	A>Dc
first:dein	C<<d
first:del	[68S
first:delinquent	CDAa
first:delivery	:B>e
first:demand	@W:V
first:den	i2S/
first:denuncia	9?=i
first:department	8CBh
first:deposit	"7cg
first:deposito	AIe:
first:depui	=D_T
first:depósito	9Ig;
first:derdebetaler	k=76
first:derdebetalersregel	b0^*
first:derecho	>AVV
first:dernier	9C_M
first:derrama	V8:R
first:descontado	m5?5
first:description	<8@j
first:descuento	b4<N
first:desde	K=@a
first:desistimiento	@kC0
first:desististe	CVZ@
first:desplazamiento	D>Fc
first:destinatario	@=?e
first:detach	?=Ja
first:dettaglio	=?<e
first:deuda	By.%
first:deutsche	DBFa
first:devi	?iQA
first:devuelto	.cXM
first:deze	RRX7
first:dezember	72/x
first:die	jG6I
first:dienst	;<<h
first:dies	I^2T
first:diese	B_[,
first:dieser	A]W9
first:dimissioni	G_Q4
first:dinner	_EQ;
first:dirección	>@>f
first:direct	k5W"
first:diritti	?8=h
first:diritto	A<[P
first:disconnection	I@F]
first:discount	0,lI
first:disdetta	C<j<
first:distinti	&;Ep
first:dit	?Ra:
first:do	H>*k
first:document	=i?5
first:documento	9p:8
first:doet	JK?a
first:domiciliación	S<@R
first:domiciliado	u4:"
first:domiciliation	N:b.
first:domiciliazione	V&V4
first:domicilie	@Ds-
first:domiciliër	TAa-
first:domizilierung	g1a-
first:don	>H<b
first:don't	@R:Z
first:donación	Hd><
first:done	D?Ic
first:door	5EBc
first:doorlopende	O?]:
first:dopo	H_;V
first:doppelt	?h<5
first:dossier	6-^Z
first:double	5s8/
first:dr	8L<a
first:draft	5r4F
first:driver	A;?i
first:droit	<;;g
first:du	IMd?
first:dubbel	5t:,
first:due	E8,x
first:duplicaat	.Oq"
first:duplicado	20}'
first:duplicata	)H~"
first:duplicate	1Zb'
first:duplicato	%G{"
first:duplikat	AEo0
first:durata	DCCb
first:durch	a6GG
first:durchschlag	?i?7
first:débit	_2a2
first:débiteur	aA:D
first:débito	f-U2
first:dégrèvement	1]l"
first:déjà	bI:G
first:e	?CCb
first:early	A=WP
first:ebill	i/^"
first:ecco	>A=e
first:een	14=p
first:eigen	27~"
first:eigenanteil	O3SS
first:ein	@6ZS
first:einbehalt	o5E3
first:eine	83XZ
first:einfacher	7L[Y
first:einkünfte	99?h
first:einschreiben	B<Dd
first:einspruch	<8f;
first:einwände	>ESV
first:einzahlung	<J^N
first:einziehungsauftrag	K.m.
first:einzug	s?='
first:einzugsermächtigung	;=q%
first:ejemplar	T]Y"
first:ejemplo	9q4-
first:electricity	=?@c
first:elle	SG;b
first:elternbeitrag	Z=8X
first:emergency	B==d
first:emessa	?U>S
first:emisora	BBLd
first:emitida	Gd@:
first:empaste	?>Ef
first:empfangsschein	59bM
first:empfänger	A;Ae
first:en	..Ni
first:energia	GDAa
first:energía	GC@a
first:enfant	;5@l
first:enroll	R=MS
first:enrollment	@IYU
first:ente	A=<g
first:entro	A:9j
first:entwurf	7y1+
first:er	=:@j
first:erelid	DaB=
first:erf	C@Ga
first:erläuterungen	>8Dg
first:ersetzt	/cT+
first:erteilen	BLbD
first:erteilung	CHbB
first:es	;=;k
first:esame	@N^4
first:escrow	@BT[
first:escuela	S9:_
first:esempio	;h>5
first:esente	fc&%
first:esenzione	XIa9
first:essensgeld	R>OT
first:esta	^IY0
first:estado	HTW;
first:estate	FBEa
first:estatu	BP@^
first:este	6QbL
first:estimada	2T+a
first:estimado	@V1c
first:estimat	70_N
first:estimate	AJ9c
first:esto	LdC7
first:eur	0**~
first:euro	C<Gf
first:even	BAAc
first:exam	=CEf
first:examination	AAAd
first:exces	/:Cg
first:excursión	?[CO
first:exemplaar	4t7,
first:exemplaire	En92
first:exemple	=h=7
first:exempt	AM?Y
first:exención	=:n2
first:exento	.sF,
first:exigible	C=<f
first:exonéré	,u.8
first:extornado	8k=5
first:extourne	0~)"
first:extournée	<e@<
first:extra	>EQX
first:extract	@EDa
first:extrait	EI?b
first:f	L+]J
first:fac	5t:-
first:facsimile	3u6*
first:factura	UN)^
first:facturado	k=67
first:facturation	A?OZ
first:facture	MM:^
first:facturé	_57]
first:factuur	(H9i
first:factuurdatum	9DIf
first:factuurnummer	>EAa
first:fail	>BMa
first:failure	BECa
first:faktura	;4@m
first:fall	8ACh
first:fam	D>Ea
first:familia	A]0V
first:family	A=Bb
first:fattura	]H=O
first:fatura	AHJd
first:feb	8<Bn
first:februar	509t
first:february	"7D~
first:fecha	IA5i
first:federal	CICa
first:fee	2C)q
first:fees	>=9k
first:fenland	D?Da
first:fernhill	4EcM
first:festgesetzt	@>4l
first:festsetzung	DE@a
first:fibre	@HCe
first:file	5r94
first:fin	2B[g
first:final	H-Cf
first:financial	C=XU
first:finanzamt	9&?w
first:fine	.U5c
first:fire	ADCd
first:first	G;7g
first:flat	>;Gd
first:fond	C?Na
first:fondo	<D^I
first:for	CP@_
first:forderung	1q1:
first:forfait	]4?R
first:form	d=5C
first:forma	_@EI
first:fr	,;;y
first:fraccionamiento	@:k:
first:frai	D%pK
first:franchigia	[<a"
first:franchise	67l>
first:franquicia	;6?g
first:frau	>:Bj
first:free	E8aQ
first:freundliche	@>Bd
first:from	=8Id
first:front	GBEa
first:fuel	XC:Z
first:full	<=Ta
first:fund	;<Bf
first:funeral	_I=L
first:fällig	T2-i
first:fälligkeit	W6.d
first:für	7@W[
first:ga	GKaB
first:gaat	YB9T
first:gap	U?d6
first:garage	7<@i
first:garantie	>a+^
first:garantieleistung	Bg:7
first:garden	B@Gb
first:garderie	E=;h
first:gas	6a2D
first:gasto	X"VP
first:geachte	?;>h
first:geannuleerd	-~/%
first:geben	KL=c
first:gebühr	6/Sa
first:gebührenbescheid	?6<i
first:gecorrigeerde	EDi:
first:gecrediteerd	/yD'
first:gedeeltelijk	D?c?
first:gedeeltelijke	B-p3
first:gedomicilieerd	}'7(
first:geef	9D5l
first:geen	F-Tc
first:gefahrene	DFHa
first:gegen	h<2=
first:geht	=^.S
first:gelieve	9a+i
first:gemeente	4;5m
first:gemeinde	<<Cf
first:gemäß	Z?>a
first:gentile	D5>g
first:gepind	~0+(
first:gesamt	<0Aj
first:gesamtbetrag	B99j
first:geschatte	74WV
first:geschwisterrabatt	E>e=
first:gesetzliche	B>f;
first:geste	;bX1
first:gestorneerd	1+r/
first:gestructureerde	@HJe
first:geïnd	g;A<
first:gift	qQ/&
first:glasschaden	c=[1
first:gli	,<bO
first:good	9MVR
first:gooi	DdA:
first:government	Y=YC
first:goä	D?Da
first:graag	CE7g
first:gracia	350r
first:gradska	B@Db
first:grazie	==,o
first:green	C?Ei
first:groetj	99:k
first:ground	LB>a
first:grundprei	:B9k
first:grundsteuerbescheid	@4>j
first:gst	<=@i
first:guthaben	^3Q.
first:gutschein	^AZ8
first:gutschrift	4x:&
first:gutschriften	:8k;
first:ha	H<<b
first:haben	@CVO
first:half	8C2t
first:hallo	>=Mc
first:harbour	@>Ce
first:hartwell	@AAa
first:hat	eG_/
first:hausverwaltung	77@i
first:have	HH@a
first:he	BHIa
first:he's	AFDb
first:hecho	AE?a
first:hedge	D?Ce
first:heeft	9>fG
first:hello	>8<l
first:hemo	qQ/0
first:herr	C=Fc
first:herrn	=9?j
first:herroep	Bg;9
first:het	TK@X
first:heur	GAHa
first:hey	@==k
first:hi	<4Ar
first:hierbij	@EVU
first:hinweise	CA=f
first:hire	:D9n
first:ho	Ca@E
first:hochachtungsvoll	=8@i
first:hoekstra	B>Dd
first:hoi	L9Dd
first:hoja	ADHd
first:hola	E:Kc
first:home	ADBa
first:hon	@<Bf
first:hondenbelast	ADEc
first:honorario	J;;c
first:hoogachtend	=8?j
first:household	VD@Q
first:how	S5>_
first:huur	YA6W
first:huurverhog	BKCa
first:hygienist	ZIQ;
first:i	A1Bm
first:i'd	FJ>a
first:i'm	CDBc
first:i've	P>LW
first:iban	"7Ts
first:ibi	WE?W
first:ich	<>VZ
first:ideal	h=i'
first:if	>FMc
first:ignore	=B8k
first:ihre	-'b^
first:im	D@Ea
first:impayé	>:t*
first:imponibile	FFCa
first:import	ACDa
first:important	B>Ha
first:importe	MR)[
first:importo	HL"f
first:imposta	?9Ic
first:imposte	X3KJ
first:impuesto	N<9g
first:imputé	g@9@
first:in	O-<m
first:incasso	I5VG
first:incassodatum	s=C.
first:incassokosten	2-s.
first:incluido	dL>@
first:index	FEFa
first:indique	DF>b
first:informationen	HEDa
first:infortunio	j9@5
first:infraction	=IKc
first:infringement	;O8b
first:ingehouden	M*l%
first:ingreso	;NEc
first:inhoud	_>L>
first:inner	DBEa
first:ins	=B;f
first:instalment	P</c
first:insurance	3<Fd
first:interessi	?::j
first:interest	>57l
first:internet	??Di
first:intervention	9a]5
first:intestatario	59eD
first:intérêt	@@>e
first:inv	9T:_
first:invita	FbE7
first:invoice	2""~
first:irrtümlich	;o82
first:is	@@]P
first:issu	2MFc
first:issue	DEFa
first:ist	G=MZ
first:istanza	?7j:
first:it	881w
first:it's	;@9h
first:item	=>?i
first:iva	;9Al
first:j'ai	>a8X
first:jan	Y2=O
first:januar	700y
first:january	U5>Q
first:jeugdfond	QBb5
first:job	A;De
first:jobticket	cD??
first:joignez	AC=d
first:july	CGFc
first:june	?@Ie
first:juni	6;:h
first:junior	^@AH
first:just	BIEb
first:jänner	878o
first:kamer	T<^;
first:kan	LD@_
first:karte	B@c@
first:kassenzeichen	A7Ef
first:kaution	N:TR
first:keep	8/Y[
first:kein	G+q%
first:keine	.Ed,
first:kennzeichen	GDGa
first:kilométrage	@>?c
first:kindly	B;0s
first:klanten	>Ge?
first:klarna	CKj6
first:klein	@=Bd
first:kleine	A>Cd
first:km	FCJd
first:knock	a?=K
first:konto	7EOc
first:kopie	KnS"
first:kopiefactuur	B:u)
first:korrekturrechnung	DDg7
first:korrigierte	B=f?
first:kort	*Qp*
first:kosteloo	9o;+
first:kosten	U->_
first:kostengutsprache	L;a7
first:kostenträger	q44.
first:kostenvoranschlag	;a^4
first:kostenübernahme	L<b5
first:kowalchuk	B?Dc
first:kredietkaart	^1h-
first:kreditkarte	89r5
first:krijgt	LNd;
first:ksh	=;Di
first:kulanz	He@8
first:kundenkonto	DEIa
first:kvk	BCIb
first:kwijtgescholden	4t%/
first:kwijtscheld	*Se9
first:kündigung	HCl2
first:l'acconto	MD@a
first:l'addebito	O>c0
first:l'addizionale	MIb<
first:l'agence	BBaG
first:l'amende	cDA>
first:l'assemblea	AEEa
first:l'assicurazione	7;j@
first:l'assureur	hB?4
first:l'avviso	FaE@
first:l'azienda	B]N;
first:l'importo	o6=8
first:la	Q?QT
first:laatste	60aG
first:lab	a>?A
first:labour	<U:R
first:landlord's	H^?L
first:language	DBDa
first:larkmobile	>8@g
first:las	V.Eb
first:last	5@Dl
first:lastschrift	:5m7
first:lastschriftkunden	<En8
first:lastschriftzahler	a.K"
first:late	.EX[
first:laut	aI=I
first:lavoro	-k4?
first:le	LR<a
first:leaseauto	^BO6
first:leasingfahrzeug	YFP?
first:leave	AG?b
first:leclerc	EAGa
first:lectura	91dF
first:leden	FJi7
first:left	>B>e
first:legal	_F<P
first:leistungsdatum	>CAb
first:les	JJ7h
first:less	H2VS
first:lesson	j?=7
first:let	>>j6
first:letter	EB@c
first:lettura	?a<d
first:letzte	D=M^
first:lever	?<l3
first:levy	>?Cg
first:lezione	_6d;
first:library	?U>Q
first:licence	A?Ca
first:liebe	K5=f
first:lien	A@@d
first:lift	?<;j
first:limpieza	GD9g
first:lindqvist	C=Cc
first:line	EFJa
first:liquidación	F_N4
first:little	B=Bc
first:llamada	>IaQ
first:lo	M4L^
first:loan	7==m
first:local	C>ZS
first:location	AFDa
first:lock	DFDa
first:lockridge	@=Bd
first:logi	RDZ;
first:los	Y._B
first:lost	F@Ia
first:lot	?>Ck
first:loyer	[?+V
first:lpt	TI]=
first:lsv	n"k'
first:lukt	IF>a
first:lunch	GAAe
first:m	>CDe
first:maak	8=<h
first:maandag	@:Ef
first:machtig	f)W2
first:machtigingsformulier	12u,
first:madame	95El
first:mag	BU9Y
first:mahngebühr	9AJa
first:mahnkosten	9*L_
first:mahnspesen	>4UV
first:mahnung	B57j
first:mai	.5<o
first:mail	??@e
first:maintenance	?@Bc
first:mairie	CDDa
first:make	FA8d
first:malerbetrieb	@;Bf
first:malgré	?<8i
first:mancato	IKd<
first:mandat	@Ap9
first:mandato	M:k,
first:mano	DS>[
first:manodopera	DC;i
first:mar	AD>i
first:march	&;Ez
first:margaret	;BAg
first:material	>/7r
first:matrícula	P.Xb
first:may	<;?i
first:me	AY>Q
first:medical	@?<f
first:medicare	F=VW
first:member	14Oh
first:membership	15Re
first:membre	<aNI
first:mensualisation	_CS>
first:mercato	C@Ea
first:merce	?aL<
first:merci	P>(p
first:met	17ba
first:meter	86@s
first:meterstand	8H8a
first:mevr	B8Cd
first:mevrouw	CADb
first:mileage	@AEc
first:millesimi	C:?e
first:minimum	8;5n
first:miss	<=?f
first:mit	R0WQ
first:mitglieder	EKf;
first:mittagessen	^;7N
first:mme	A?Ha
first:modalità	VCV@
first:mode	P2WJ
first:modelo	Ie@:
first:modulo	9Cm:
first:monsieur	<7@l
first:montant	GX"^
first:monthly	3C:l
first:mora	;oU,
first:mot	BADc
first:moved	LK@_
first:mp	l?65
first:mr	:8Br
first:mrs	=:?o
first:ms	@=Ac
first:muestra	3}8%
first:multa	<dA?
first:mum	aD@N
first:musikschule	;3W]
first:muster	/~5"
first:musterrechnung	1z3'
first:mutuelle	7A;g
first:muy	A?Da
first:mwst	B<@h
first:my	D>=e
first:märz	394o
first:müllgebühr	9DaR
first:n	5X5U
first:na	9:_P
first:naam	@;aI
first:naar	=AM]
first:nach	6TIZ
first:nachnahme	fBG2
first:naheffingsaanslag	CeA9
first:name	B=Dd
first:named	EE7f
first:namen	@>>f
first:namur	<ELe
first:ne	rJ'I
first:nessuna	9En9
first:net	B=Fh
first:neue	A@Aa
first:new	+.'~
first:next	O4MW
first:nhs	e>8G
first:nicht	"[d<
first:nido	WE>U
first:niederschlagswasser	CBEb
first:niet	O"eI
first:nil	&U6S
first:no	73]_
first:nog	a3IN
first:noleggio	?JBd
first:non	P*j>
first:none	IEFb
first:northern	>>Dc
first:northmoor	EBHa
first:nos	H:QZ
first:not	#)iN
first:nota	,RNU
first:note	<>2k
first:noth	].?R
first:notice	<26w
first:notre	>_AH
first:nous	YX9O
first:nov	@?Ci
first:november	=>Cd
first:nr	C3Dm
first:nul	FaC>
first:nulfactuur	3u6*
first:null	Cc>>
first:nulle	IeD0
first:number	2BAn
first:numero	B:Ae
first:nur	A_I@
first:nutzen	CGa?
first:objection	GD@c
first:objekt	=AGe
first:objet	9+5v
first:objeto	EDIa
first:ocmw	/3q0
first:offen	@6%w
first:offence	==<g
first:offener	U8OO
first:offert	5t50
first:offerta	>WCZ
first:offerte	=Sk/
first:office	;_<G
first:offre	<a.R
first:offset	g8A9
first:og	ADBa
first:oggetto	>:7k
first:ohne	=;5m
first:omaggio	7}0(
first:on	KZ0Q
first:onder	^>R3
first:onderwerp	AA;f
first:one	;:Hh
first:oneri	B;<j
first:ongeldig	/{2%
first:ons	T>JU
first:ontvangen	_D>D
first:onze	=g8B
first:op	I/Ie
first:open	@,=m
first:openstaand	U39c
first:operazione	>/<r
first:opgezegd	@aO*
first:optez	@Ej6
first:opzeggen	BA@b
first:opzegvergoed	G<M]
first:or	GC?c
first:orden	>Gi=
first:order	4IBb
first:ordine	aV;E
first:ordre	I?NW
first:ore	@]?J
first:other	==>f
first:otherwise	;DDb
first:oubliez	?:dC
first:our	7-Kn
first:outstand	CA6i
first:over	>>Cc
first:overdue	=98k
first:owed	<=>i
first:owner	?<:k
first:pac	X?W<
first:pack	@DAe
first:paga	Q<^.
first:pagada	S:(T
first:pagado	^;.J
first:pagamento	g/>H
first:pagando	8EFf
first:pagata	sA4-
first:pagato	~A#"
first:page	A?Ff
first:paghi	:CSZ
first:pago	K([G
first:pagopa	8@Fa
first:pague	-:ZZ
first:paid	T5"]
first:paiement	V4WF
first:papieren	EFg:
first:par	@D2l
first:para	-49w
first:parcel	>;Eg
first:parent	7CaI
first:parish	DBDc
first:park	>8>e
first:part	T0c>
first:parte	a6a0
first:partial	=Ad?
first:participation	aB=P
first:partie	?3m6
first:pas	D3Ld
first:pasado	C:[S
first:pass'sport	^>P=
first:passez	>BbD
first:passé	L@2k
first:passée	8l85
first:pasti	Y?@R
first:pat	aF;X
first:patient	3./y
first:patiënt	775n
first:pay	1@5}
first:payable	5=,t
first:payez	,Du3
first:payment	D@9n
first:paypal	e1V"
first:payroll	Y6<P
first:payé	eA3A
first:pdr	A@Ge
first:pedaggi	eA<F
first:pedido	Lg:B
first:penale	E3n:
first:penalización	I<m8
first:penalty	8E)n
first:pendiente	Z'FZ
first:pensez	>Jf?
first:pensioner	EBAb
first:per	^B:L
first:period	@HEa
first:periodo	3B;h
first:permit	@>>e
first:período	AI>b
first:piano	R:6a
first:pin	;GeL
first:pinbetal	11v,
first:plan	0;Ua
first:plate	7;Al
first:plaza	Y;8a
first:plazo	8@5o
first:please	9C3z
first:pls	CIEa
first:po	BAId
first:pod	EEJa
first:poli	;d=T
first:police	;]5Y
first:policy	?[@X
first:polizza	0UWR
first:por	7a)g
first:port	D?Gb
first:porté	fK;C
first:pos	69Mg
first:post	C>]R
first:postfach	DDJb
first:potencia	C<Df
first:pour	_%XG
first:poursuite	<cO2
first:prairie	A?Cb
first:pratica	=5aK
first:pre	L:OR
first:preavviso	^=O6
first:prelievo	X6;W
first:premie	U5@]
first:premio	T73_
first:premium	N/>e
first:prepaid	P?aA
first:presente	:;kI
first:prestation	D=Cc
first:prestazione	]7OI
first:presupuesto	2mH9
first:preventivo	=jL0
first:previou	1.Qc
first:pric	C?Ad
first:price	6?;i
first:prima	S7-i
first:prime	r:20
first:primer	YB[=
first:principal	>=4m
first:pris	jF89
first:prise	NDZ1
first:prix	CJ?b
first:pro	6sI3
first:prochain	H?>_
first:prochaine	3=Ck
first:proforma	+|F"
first:proformarechnung	0nA5
first:pronto	BD;f
first:property	:6;p
first:propriétaire	B?Bd
first:prova	F_V8
first:provision	<?:i
first:prueba	AaR5
first:prämienverbilligung	<6n3
first:prélevé	h@?:
first:prélèvement	H+Cb
first:próxima	G??^
first:próximo	j=;=
first:puede	=<N^
first:pulizia	A<<i
first:purchas	A>?f
first:può	8B[O
first:pénalité	E<XS
first:póliza	3_JP
first:qty	A=Cc
first:qualora	<=Ac
first:quarter	=GFe
first:quayside	C?Ea
first:queda	Ha1Z
first:questa	J?aK
first:quien	D>Ka
first:quota	]0/^
first:quotation	:j:7
first:quote	9VMO
first:qué	;<TW
first:r	N-IY
first:raccomandata	@ADd
first:rag	C?Eb
first:rais	<_Y5
first:rappel	>@<i
first:rata	S;:a
first:rate	8R+f
first:rateizzazione	B=aJ
first:ratenzahlung	A;WZ
first:re	>?<h
first:read	:7:n
first:reason	A@<e
first:recargo	4RZF
first:receiv	:8&o
first:recesso	:=L_
first:rechnung	2""~
first:rechnungsbetrag	/:7n
first:rechnungsdatum	3=;k
first:rechnungskopie	77s1
first:rechnungskorrektur	2u8(
first:rechnungszeitraum	AGFa
first:rechtsbehelfsbelehrung	@;Bg
first:recibimo	XGU2
first:recibí	r715
first:reclami	EK;g
first:recommandé	A>Ed
first:reconexión	;?<h
first:recouvrement	a9CJ
first:recuerde	@AaI
first:recupero	=c/O
first:recurr	^HZ6
first:recurso	A>VW
first:redeem	VLP;
first:redevance	ZB<Y
first:reed	K6h3
first:ref	>;=j
first:referencia	8CEi
first:refund	4t9*
first:refuse	B<Cd
first:reg	A>Ff
first:registration	3^5Q
first:reissu	IaT?
first:reken	QUW;
first:relevé	=;Ah
first:remain	32Nd
first:remgeld	&3v1
first:reminder	@A;g
first:remise	:aZ,
first:remplacée	?j>5
first:rendez	J9o4
first:renewal	85<j
first:renonciation	KTT>
first:rent	BC.r
first:renta	<BCe
first:rente	P?C]
first:renunciamo	Dj7:
first:repa	D?Cc
first:reparación	aR><
first:reparatie	CTZ>
first:replac	5aa2
first:replacement	@9;g
first:requerimiento	CT@a
first:rest	B<6i
first:restauration	CBEa
first:reste	A4<i
first:restschuld	;b1E
first:retainer	*5iA
first:retenido	dBC:
first:retenu	iA<9
first:retenue	a=J9
first:retiramo	=i>1
first:retrait	b<R3
first:retta	N04j
first:return	L9Aa
first:revenu	B<;h
first:revenue	E@Ea
first:revers	;q3/
first:reversal	3u3,
first:revis	72o6
first:reçu	KdM8
first:rhône	3;:m
first:ri	@Aj5
first:ricevuta	5^AN
first:ricorso	9[QB
first:rid	e(i%
first:ring	AB8h
first:rinnovo	^BS4
first:rinunciamo	<q4-
first:rioolheff	7:@k
first:riparazione	WTJ:
first:ritenute	:7m4
first:ritiro	6IMl
first:rogamo	DeG7
first:roll	?DG_
first:rompa	:j:6
first:room	R9OP
first:rs	?7Dj
first:ruitschade	c>H:
first:rum	lH@2
first:réclamation	ABaD
first:réf	G=Ca
first:régie	DB@a
first:régl	aAQ/
first:réglez	ADf;
first:réglé	W<*V
first:réparation	_5V7
first:résiliation	IFc<
first:rétractation	;gN6
first:rücklastschrift	6/fA
first:rücklastschriftgebühr	0*|#
first:s	9DAn
first:sachspende	9i79
first:saldata	nA16
first:saldato	p?4/
first:saldo	a/UE
first:sale	ADGa
first:same	?CdC
first:sample	.~-"
first:sans	:a;U
first:sanzione	D:Vb
first:satispay	_D<P
first:save	9H]J
first:scadenza	N4+a
first:scalato	d?D:
first:scan	CEFa
first:scartata	GaAB
first:schade	[C]1
first:scheck	??aD
first:schedul	H@YM
first:schlussrechnung	?6f@
first:schmutzwasser	JGAa
first:school	]<7Q
first:schoonmaak	DBEa
first:sconto	-?kA
first:scontrino	=Y9Y
first:sdd	c4a*
first:se	XH>Y
first:season	>aZ0
first:second	@A>f
first:secretary	?;Bf
first:segundo	6E9l
first:seguro	6:=j
first:sehr	A?<h
first:seit	<Cf:
first:selbstbehalt	<>o1
first:semester	?G@e
first:semesterbeitrag	^?8Q
first:send	?E<e
first:sent	.7bN
first:senza	?:aT
first:sepa	l<H.
first:september	@DGd
first:service	351t
first:servicio	;KaL
first:servizi	??^N
first:servizio	@97j
first:session	]<6N
first:settl	w61,
first:settlement	CBFa
first:severn	D?Fd
first:sezione	;>8h
first:sgravio	8qS'
first:shire	A<Be
first:shri	D@Da
first:si	"3^k
first:sig	<;Dg
first:sign	;Jm=
first:signora	P3IW
first:simplifiez	BEb@
first:simulación	:o70
first:sin	+UPO
first:single	A?J^
first:siniestro	CBaA
first:sink	C@Ac
first:sinon	KF>_
first:skip	EB=b
first:so	9>5m
first:socio	2i5G
first:sofern	ENaC
first:soggiorno	YGQ=
first:soin	ZCV<
first:solde	GbHB
first:soldée	mB;1
first:sollecito	GE>c
first:sollten	D:QX
first:somme	a3*Y
first:son	JD;b
first:sono	PBbB
first:sorry	;[XD
first:sort	D@Ah
first:sostituita	<t;/
first:sostituzione	7aA^
first:soumission	:Ac>
first:sous	?L0d
first:specimen	/}1%
first:spesa	Y>4]
first:spese	Q"SU
first:spett	?9@f
first:sponsor	a6NH
first:sportello	EFCa
first:spring	B>>l
first:spécimen	-~)"
first:sr	@=?g
first:st	<9Am
first:staat	D?Bc
first:stadt	C@Dc
first:stadtwerke	@<Be
first:staff	W@EO
first:stamp	O=BZ
first:stand	G.OZ
first:state	:7De
first:statement	(H0u
first:stato	SRd%
first:statut	VP^&
first:still	@A1o
first:stornata	@l:8
first:storneringskosten	9-lQ
first:storniert	?~%5
first:storno	9mH%
first:stornogebühr	<'},
first:stornokosten	;6m?
first:stornorechnung	Du42
first:strata	aD<R
first:straßenreinigung	??Gg
first:strippenkaart	7;p1
first:student	+2Ub
first:studio	81Bp
first:stuur	9=J[
first:su	K0VW
first:sub	DABa
first:subject	>@@e
first:subs	B@>g
first:subscription	*b6M
first:suite	@=Hd
first:sujeto	C@Da
first:sum	=8=i
first:summe	A.<m
first:summer	B?Dd
first:sunny	@;Bg
first:supersed	7Yh&
first:supplement	<?aR
first:supply	@<@e
first:supplément	A@:g
first:surcharge	EB@c
first:sustituida	Ch@8
first:sustituye	BDe<
first:suva	XEa7
first:swimm	@AP^
first:számla	B>Ef
first:t	E5Ee
first:ta	:=@f
first:take	GM<g
first:taken	VE<S
first:taller	;5Dj
first:talon	D?eD
first:tandartspraktijk	C@Ba
first:tantièm	9BGi
first:tarief	<6Bi
first:tarif	;25n
first:tarifa	=8@i
first:tarjeta	;"iG
first:tasa	6:9l
first:taux	@@Bd
first:tax	3*Fo
first:taxe	643t
first:taxpayer	6?@k
first:te	."3|
first:team	?C@b
first:tegengeboekt	9l<5
first:tego	58t1
first:teilbetrag	B?Ge
first:teilnehmer	>DYX
first:telefoon	Gc?<
first:telepeaje	aMa8
first:tell	FB@a
first:ten	HS.Z
first:tenancy	=LDd
first:tender	j>E7
first:tenga	_74a
first:term	O2F]
first:termijn	iB=9
first:termin	4:[X
first:termine	;F:h
first:terzo	YGP:
first:test	Eh?2
first:thank	A6?n
first:that	R=:U
first:the	TB6f
first:then	BG?a
first:there	:@Na
first:there's	TH@[
first:third	X9QE
first:those	AF>c
first:three	Aa;M
first:ti	7=cS
first:ticket	C>bI
first:tier	W>^/
first:tikkie	aAS5
first:time	Bc>?
first:tipo	.-]K
first:title	BHAa
first:titre	ZY@B
first:titulaire	=@^K
first:titular	?3R[
first:to	)<1~
first:toeristenbelast	BADc
first:toernooi	AaL6
first:toeslag	2=gI
first:toll	X=,c
first:tomador	;:Ed
first:top	EC=e
first:tot	<97j
first:totaal	@5Af
first:total	70"~
first:totale	>"<~
first:tout	<7Fg
first:toute	;<dJ
first:town	CADd
first:tps	GBGa
first:trabajo	<r81
first:traffico	=>Na
first:train	;m:4
first:transcurrido	B@SV
first:transferencia	:A8k
first:transport	<AIc
first:trascorsi	=Ah<
first:tratamiento	+8o6
first:trattenuta	oA87
first:trattenuto	p746
first:treasurer	>0?o
first:treatment	=a=L
first:tributo	?;;g
first:trip	:CEh
first:trop	<;f?
first:trotz	BD<d
first:tu	F@=j
first:tuesday	IJJa
first:tuition	_14T
first:tv	@B@b
first:tva	>>>i
first:two	?=6o
first:u	NC?c
first:ufficio	@;:k
first:uit	.YYA
first:uiterste	7@Ag
first:ultimo	;?PY
first:un	42;q
first:under	LN@b
first:une	;JMa
first:ungültig	2~,"
first:unica	DC>d
first:unit	==Cm
first:unpaid	=>6k
first:unser	K_8F
first:unsere	7)Vc
first:urgence	EHFa
first:usage	=>Dg
first:use	?:O]
first:usted	SF>_
first:utenza	@EIc
first:uw	V@PM
first:v	;8@k
first:valeur	?WBT
first:valor	PE;a
first:valt	RAa7
first:value	DaG?
first:van	GK(d
first:vanaf	>GM[
first:vastrecht	B?Ac
first:vat	Q+6d
first:vehicle	@76l
first:vence	=>9f
first:vencimiento	T:5Y
first:verbale	?U3X
first:verbeterde	:5k6
first:verblijfkosten	DDEa
first:vereinsbeitrag	a??H
first:vergeet	?AKZ
first:vergo	M?OT
first:vermeld	;B8i
first:verminder	75_H
first:verrekend	v?4-
first:versehentlich	Ef>9
first:vertrag	HeG1
first:vervaldag	==6f
first:vervallen	2~'"
first:vervangen	6p;1
first:vervangt	?<h6
first:verwendungszweck	>DCa
first:verzendkosten	@=Ce
first:via	Q3%q
first:viaje	aI@J
first:vidange	?=@e
first:vielen	aC4X
first:vigencia	CKMa
first:virement	a=S;
first:visa	L9[N
first:visit	6DWa
first:visita	=M[J
first:vitesse	>KHa
first:voce	9BgP
first:void	.~'"
first:voldaan	~0'"
first:volledig	Em44
first:vollständig	8l39
first:von	i21M
first:voor	.g2_
first:vooraankondig	mF27
first:voorbeeld	.}2#
first:voorbeeldfactuur	2x3(
first:voorbeeldnota	/~2"
first:voorrijkosten	>0An
first:voorschot	<=7k
first:vorauszahlungen	>47m
first:vorschreibung	<W<R
first:vos	I7OW
first:voucher	,9aU
first:vous	[=GW
first:vraag	;ETZ
first:vragen	GF<f
first:vrijgesteld	6_.I
first:vroom	>>>g
first:waarborg	@?SZ
first:want	CLEd
first:warme	i;+=
first:was	=6O^
first:wastewater	ECDa
first:wat	<AIa
first:water	B:7m
first:waterschap	C>Bb
first:watersysteemheff	B?Ae
first:ways	?FPV
first:we'd	GHBa
first:we'll	^=1P
first:we're	3>Ap
first:we've	>L<b
first:wegen	@VU@
first:welkomstkort	@Cc=
first:wenn	BH=e
first:wer	8>TW
first:wert	8]6P
first:what	:2V]
first:when	4:Ij
first:where	?<R_
first:widerruf	Fd;U
first:wie	00XZ
first:wij	ZI?P
first:winter	BDDb
first:wird	l0EB
first:with	:D>j
first:without	ED;b
first:wordt	q@;4
first:worker	.Fj@
first:woz	?>?g
first:write	@1n9
first:written	;o93
first:x	<<8m
first:ya	Z0FP
first:year	>=?m
first:you	@I0y
first:you're	F>3i
first:you've	2?Wh
first:your	G7Co
first:zahlart	V;V,
first:zahlbar	>D"~
first:zahlschein	>?SX
first:zahlstatu	S5Z+
first:zahlung	s@.;
first:zahlungseingang	aE;F
first:zahlungsweise	N8SF
first:zahlweg	TBX9
first:zahlweise	L>SO
first:zahnärztliche	DHEa
first:ze	C>8g
first:zero	"-)~
first:zlg	aFZ8
first:zo	99?g
first:zonder	?<PX
first:zoomit	;@m3
first:zorgverzekeraar	>?Cb
first:zu	D'M]
first:zuiveringsheff	@<@j
first:zurückgezogen	8m70
first:zuwendungsbestätigung	9p22
first:zuzahlung	T9YF
first:zweitschrift	&kh"
first:zählerstand	CACa
first:¤	V2"~
first:à	FN&u
first:änderungen	EC=a
first:è	Y92d
first:échéance	F4/i
first:échéancier	Q;QX
first:éco	9?@j
first:émise	:aCN
first:état	7i:7
first:étude	DADb
first:évacuation	@CBb
first:último	2@Ic
first:übertrag	77aY
first:überweisung	==7h
first:částka	>;Bf
first:ब	ACFa
fiscal	0fBM
fiscale	9WJW
fissa	879l
fissa #	FAHb
fisso	E@Ce
fisso #	JFFa
fit	A@Cf
fitt	;]3W
five	8:Oa
five days	FEcB
fix	CAAa
fixe	@AAc
fixe de	@AAb
fixed	Y;8a
fixed penalty	FABc
fixing	bJG?
fizetési	EFJa
fizetési határidő	EFJa
flat	=<5q
flat #	J?E^
flat # #	?@Fd
flat _ #	;>Cj
fleet	E/f@
fleet account	L2k*
flower	DBEa
fly	??Bd
fläche	CFEb
foglio	-fCH
fognatura	?FH^
fois	I>TY
fois :	FJ?b
fois _ #	cJD>
fois le	]G?N
fois le #	dKE=
fois par	7EaM
fold	@Ef:
folgende	EB<e
folgerechnung	+Js=
folgt	;_V?
folio	XbC6
follow	6i=L
follow once	Jc?>
follow your	EYS>
foncière	4VQN
foncière générale	A@Bd
fond	@;@k
fond travaux	B>>g
fondi	a:_-
fondo	[5c8
fondo _ reserva	CE<d
fondo de	BE:f
fondo de reserva	CE<d
fondo sanitario	WDS?
fondo spese	XG[9
fonte	RJW>
food	5:8n
for #	R6OV
for # #	VE>R
for # days	G>^J
for :	B=Fh
for _ #	YM&_
for _ :	ZD=S
for _ above	O=ZO
for _ and	Y8JV
for _ assistance	Ja;P
for _ bill	AId=
for _ bin	WKa9
for _ book	@*;r
for _ by	aC=L
for _ card	?HJZ
for _ days	E;_M
for _ deposit	KGa?
for _ expir	ENa>
for _ february	AOOa
for _ final	[EZ;
for _ full	?JGa
for _ half	dB<?
for _ has	aLG@
for _ house	B>Ec
for _ information	cJ;H
for _ is	@HFe
for _ last	<^PG
for _ money	HKh8
for _ on	C=R_
for _ one	eD??
for _ only	Ml72
for _ payment	9DYR
for _ please	YLX=
for _ policy	@Af8
for _ record	IfX"
for _ refund	NNb=
for _ return	@M_D
for _ review	KI>c
for _ second	?CCb
for _ stay	]G?H
for _ swimm	XLa<
for _ tax	=hF8
for _ the	Wa?@
for _ to	F=ZR
for _ train	;kA6
for _ visit	PaB?
for _ when	HKb@
for _ with	BICa
for _ ¤	H?UW
for a	@G_K
for a refund	NNb=
for a review	LK>b
for any	MLi6
for autopay	AKm5
for autopay and	LKi5
for being	DIJa
for choos	=?Df
for collection	g;4G
for each	<Hi:
for ella's	XLa<
for ella's swimm	XLa<
for february	@KIb
for financial	HX9W
for financial assistance	Ja;P
for information	^]79
for information only	U^><
for invoice	Jl6<
for invoice #	Jl6<
for it	VU@L
for money	]G@V
for nov	cG9A
for nov #	cG9A
for one	DH=a
for our	@B]L
for payment	GaKA
for the above	VH[?
for the bin	WKa9
for the last	<^PG
for the money	HKh8
for the second	ADDa
for the year	PT9T
for the ¤	=L_J
for this	sM6>
for this month	XNT=
for this one	gI@:
for this visit	PaC;
for this year	UaC>
for train	D>Eb
for you	Q@TO
for you expir	ENa>
for you please	YLX=
for your	?dW9
for your book	@*;r
for your first	WKa=
for your information	eN=:
for your payment	<IaD
for your record	IfX"
for your stay	]G?H
for your tax	?iD7
for ¤	OQ9_
for ¤ #	OQ9_
fordern	DdDA
forderung	8v:9
forderung _ an	C8j9
forderung _ weiter	D:e=
forderung _ wir	_MO2
forderung ausgebucht	AgA9
forderung besteht	D:e=
forderung besteht weiter	D:e=
forderung ist	AaW1
forderung ist an	C>f;
forderung wurde	>X[>
forderungsmanagement	>6?j
forfait	J)Q_
forfait _ payé	VIV?
forfait de	;DaF
forfaitaire	KR=^
forfaitaire _ #	]F>O
forfaitaire de	^F?M
forfaitaire de #	^F?M
forgiven	?o23
fork	CCDa
form	N9LS
form #	=HAc
form _ #	AIFb
form below	GJa>
form of	hG=9
form overleaf	FMc>
forma	KXX3
forma #	12oL
forma _ #	G@cA
forma _ a	_h*G
forma _ dès	BAcA
forma _ not	Fc?F
forma _ pas	GdCK
forma _ we	ICh3
forma _ your	KaBI
forma diretta	gF5F
forma expédition	BAcA
forma expédition dès	BAcA
forma for your	KaBI
forma invoice	Ha@G
forma invoice not	Ha@G
forma ne	GdCK
forma ne pas	GdCK
forma not	Ll2G
forma not a	Ll2G
formafactuur	8oC5
formation	bHAB
formulaire	6Cm@
formulaire _ verso	9Ii<
formulaire au	9Ii<
formulaire au verso	9Ii<
formular	4AfC
fornitore il	BBaB
fornitura	57Rh
fortnightly	@KRV
forward	2=Qa
forward _ bill	;EPV
forward this	;DVQ
forward this bill	;EPV
fosse	MB@a
fosse septique	@GG^
foto	?@;g
found	9d9G
four	:@4q
foyer	<:.t
fr	K4Gb
fr #	O4@b
fraccionado en	dN?A
fraccionamiento	@9m6
fractionnement	D@l3
fragen	DF?c
frai _ #	>@QX
frai _ crèche	R?^8
frai _ dossier	BGg9
frai _ déplacement	Wa?<
frai _ gestion	@=RV
frai _ le	g;:<
frai _ non	GNZ9
frai _ rejet	5QWK
frai _ retard	BbA@
frai _ séjour	YG=X
frai au	CaT9
frai d'acte	]FS4
frai d'annulation	?1u5
frai d'annulation :	FAbC
frai de #	=ATV
frai de crèche	R?^8
frai de dossier	BGg9
frai de déplacement	Wa?<
frai de gestion	@=RV
frai de non	GNZ9
frai de rejet	5QWK
frai de retard	BbA@
frai de séjour	YG=X
frai pour	_;Q-
franchigia	a4h"
franchigia _ #	7Kj:
franchigia _ carico	6Fl7
franchigia a	6Fl7
franchigia a carico	6Fl7
franchigia da	AFbA
franchigia di	>Lf;
franchise	>4dN
franchise _ #	/>Sa
franchise de	3Ls+
franchise de #	3Ls+
franchise à	>Ft)
franquicia	05Kd
franquicia _ #	47Bg
franquicia _ cargo	CHd<
franquicia a	CHd<
franquicia a cargo	CHd<
franquicia de	;Mh=
franquicia de #	;Mh=
frau	61:x
fraud	IFAa
free	=AFd
free _ payment	CKd>
free trial	NKc=
frei	=@TY
freigabe	L>[=
freigegeben	;?p1
freitag #	KM>c
fremdgeld	a@O<
fresh	AZ@S
fresh _ is	HbC>
fresh water	D@Fc
freundliche	@>Bd
freundliche grüsse	B?Dc
freundlichen	>CAc
freundlichen grüßen	>CAc
freya	A>@c
fri	BD<j
fri #	BD<j
friday	D?VZ
friday #	ADBh
friday _ usual	_MH?
friday as	_MH?
friday as usual	_MH?
friday so	ENa@
friend	A;=i
frist	.;If
frist _ #	?KBd
fristablauf	HBCb
fristgerecht widerrufen	KbA;
fristlo	GE:f
from #	1OVa
from # #	BIHa
from # april	3[NU
from # january	=JAi
from # march	@KI]
from # october	@JaC
from :	=?Ad
from _ #	bB9F
from _ april	3[NU
from _ bank	dJT4
from _ benefit	HKh7
from _ card	IFDb
from _ check	RKc4
from _ course	DZZ;
from _ credit	e?>B
from _ deposit	w9.0
from _ employer	>MbD
from _ escrow	XCO8
from _ estate	CEa@
from _ held	mH<5
from _ insurer	:Bj;
from _ invoice	7FhB
from _ january	=JAi
from _ march	@KI]
from _ october	@JaC
from _ of	JK9b
from _ on	9GTb
from _ parent	^M?K
from _ pay	TA]>
from _ pension	cLA>
from _ saved	aNCG
from _ social	eL<A
from _ ¤	cI<@
from account	aEDA
from check	?FGb
from escrow	cFF<
from gift	VLP;
from gift card	VLP;
from mr	bJ>@
from my	=DSU
from next	6G_R
from pension	W>Z?
from retainer	kE67
from the estate	CEa@
from this	HXW>
from us	?JAc
from you :	WGY<
from your	dMS2
from your account	MaI@
from your bank	iJY%
from your benefit	HKh7
from your card	>I?h
from your check	VL]9
from your course	IMb>
from your credit	aCBE
from your deposit	kI8;
from your employer	>MbD
from your escrow	XCO8
from your insurer	:Bj;
from your pay	aOCC
from your pension	cLA>
from your saved	aNCG
from your social	eL<A
front	;=9q
frühere	FaM9
frühstück	TF>^
ft	8KEf
fuel	O:=d
fuera	93iO
fuera _ garantía	@EaE
fuera _ plazo	C5m6
fuera de	93jO
fuera de garantía	@EaE
fuera de plazo	C5m6
fuga	=WPN
fuga interior	D[T;
fuite	@[FO
full	_g>4
full #	AbF@
full # #	AbF@
full :	Bf;<
full : ¤	Bf;<
full _ #	.a8X
full _ appli	E<c@
full _ enthalten	YFP?
full _ of	@m;4
full _ the	MmU&
full _ your	aH=H
full _ ¤	AeC:
full amount	5bHC
full balance	=ac*
full balance of	JaF<
full by	QZ7H
full by #	8HJj
full by the	OjE,
full days	GEIa
full or	HLc<
full rate	G=bA
full service	YFP?
full service enthalten	YFP?
full time	67Ic
fund _ with	GGe:
fund _ ¤	Ie@<
fund by	dH9?
fund hour	M92g
funeral director	X>AQ
fuori	02iL
fuori _ a	?GaH
fuori garanzia	?GaH
fuori garanzia a	?GaH
further	[h,?
further _ will	BaBD
further action	=aBN
further action will	EaD>
further fees	AaBI
further notice	cFFD
further to	eGO8
future	4Cm@
future bill	<JdG
fällig	@GKa
fällig #	_8=N
fällig # wird	eF@;
fällig _ #	5<5t
fällig _ wird	eF@;
fällig am	5<2v
fällig am #	9A9n
fällige betrag	aGFB
fälligen _ werden	dK<B
fälligen beträge	TJS@
fälligen beträge werden	dK<B
fälligkeit	X28^
fälligkeit #	YJ=U
fälligkeit grundsteuer	CEEa
fälligkeiten	><8i
fälligkeitstag	n=89
fälligkeitstag _ dem	dHE:
fälligkeitstag von	gGB8
fälligkeitstag von dem	dHE:
fällt	Nk*A
fällt _ an	bF?A
fällt aus	6n8/
fällt nicht	bF?A
fällt nicht an	bF?A
février	XF*]
février #	>A0s
février et	[_=;
förderverein	iU<0
förderverein _ die	Z?X<
förderverein übernimmt	Z?X<
förderverein übernimmt die	Z?X<
führt	UAW?
führt _ beitrag	bI?F
führt den	bI?F
führt den beitrag	bI?F
fünf	<B>h
für	?aOE
für #	Ma'M
für # bis	Ig=:
für _ #	M:?c
für _ :	58jE
für _ ab	EAc;
für _ ablage	F_@B
für _ am	C@j4
für _ bis	Hf6>
für _ ist	J9L]
für _ ohne	@@k2
für _ restlaufzeit	B>WV
für _ und	BF;c
für _ unterlagen	=ZY.
für _ zoll	Db>@
für das	,8[c
für deckung	bJD>
für den	UaO5
für den zoll	Db>@
für die	Ji@@
für die restlaufzeit	B>WV
für diese	U.]A
für diesen	JfJ4
für ihr	aC=K
für ihre	0fHD
für ihre ablage	F_@B
für ihre unterlagen	=ZY.
für ihren	BDDa
für januar	TX@F
für sie ab	EAc;
für sie ist	WF?Y
für zollzwecke	Ea?@
fürs	8f%S
g	867p
ga	CDg@
gaan	=F@e
gaan _ om	>GDb
gaat	nA4J
gaat _ #	aI@G
gaat _ de	]>FN
gaat _ door	HcA;
gaat _ het	_A<F
gaat _ naar	YI>V
gaat _ niet	?CVX
gaat _ vanzelf	dKB>
gaat de	?FNa
gaat in	;JaP
gaat naar	a<HE
gaat niet	HcA;
gaat niet door	HcA;
gaat op	aJAE
gaat u	DF9e
gaat van	aD<C
gaat van de	aD<C
gaat via	aDCB
gagnez	FLb>
gal	8@Ei
ganz	:=PY
ganze	?A1p
gap	a5a<
gap :	W?d6
gap _ ¤	8Dj9
garage	U.Cc
garage _ #	=DV^
garage directement	WIU?
garage rechtstreek	aI@F
garant	.DrD
garant :	/EoC
garanti	H>Na
garantie :	J;=b
garantie _ au	_5V7
garantie _ kosten	Ge9@
garantie _ loyer	WIU@
garantie _ peut	KJd:
garantie de loyer	WIU@
garantie facturée	_5V7
garantie facturée au	_5V7
garantie ne	@=l8
garantie ne peut	KJd:
garantie non	@ZU4
garantiefall	XAS9
garantiefall _ mit	XAS9
garantiefall abrechnung	XAS9
garantiefall abrechnung mit	XAS9
garantieleistung	Bg:7
garantía	PVQ?
garantía _ cargo	][:9
garantía _ se	?8j<
garantía a	c4D>
garantía a cargo	c4D>
garantía no	?8j<
garantía no se	?8j<
garantía sin	Bc<C
garantía sin cargo	Bc<C
garanzia	Ac?M
garanzia _ carico	[9PC
garanzia a	[9PC
garanzia a carico	[9PC
garden	<:Cp
garderie	<IH^
gardez	TXa7
gare	ABDa
gas	4H<d
gas _ #	A<Ah
gas bill	>:?i
gas naturale	F@Fb
gast	X8[&
gasto	R?[G
gasto _ cancelación	;:u#
gasto _ de	8GdG
gasto _ devolución	+EOX
gasto _ notaría	bCG8
gasto de	P7PV
gasto de cancelación	=>r*
gasto de devolución	+GMY
gasto de notaría	bCG8
gasto por	c=S3
gasto por devolución	JAdB
gate	:71s
gave _ when	aLCA
gave us	dLA>
gave us when	aLCA
gaz	A9@e
gaz #	CDBa
gb	><=l
gb _ #	@IDf
geachte	?:=i
geannuleerd	"~A"
geannuleerd _ #	6^k2
geannuleerd er	Ck3?
geb	ADDd
geb #	ADDd
geben	<;;m
geben _ bei	JJ;c
geben _ diese	CAd@
geben sie	@?Dd
geben sie bei	JJ;c
geben sie diese	CAd@
geben wir	EE>d
geboekt	fh-,
gebracht	bS>7
gebruik	8?[W
gebruik het	@ALZ
gebruiken	GAaD
gebucht	eHa2
gebäudeversicherung ab	aIDC
gebühr #	?;e?
gebühr # ¤	EAm2
gebühr _ das	aFD>
gebühr _ ¤	EAm2
gebühr für	_7a1
gebühr übernimmt	cD@;
gebühren	P6G]
gebührenbescheid	3YGR
gebührenbescheid #	B8>f
gebührenbescheid _ #	DY>P
gebührenbescheid _ aufgehoben	Hc<=
gecorrigeerde	EDi:
gecorrigeerde _ te	FHf<
gecorrigeerde factuur	EDi:
gecorrigeerde factuur te	FHf<
gecrediteerd	"~Z"
gecrediteerd _ ¤	@?k6
gecrediteerd met	BeP2
gedeckt	f)f"
gedeckt _ überweisen	KMaD
gedeckt bitte	KMaD
gedeckt bitte überweisen	KMaD
gedeclareerd	]e-4
gedeelte	C6j4
gedeeltelijk	D=o0
gedeeltelijk gecrediteerd	D?c?
gedeeltelijke	B-p3
gedeeltelijke kwijtscheld	D2k7
gedekt	=Bf7
gedekt door	=Bf7
gedomicilieerd	~'6'
gedomicilieerd niet	l934
gedrag	@BEb
geef	-=Qe
geef _ nieuwe	@CAa
geef uw	CG@a
geehrte	DADa
geehrter	DD>c
geehrter herr	DD>c
geen	<w@:
geen _ de	=;l0
geen _ in	>M9^
geen _ incasso	8GI[
geen _ meer	CEbG
geen _ om	:8m4
geen _ u	8[[>
geen _ van	0:s.
geen _ voor	[@KL
geen automatische	8GI[
geen automatische incasso	8GI[
geen betaalverzoek	Eg6B
geen betal	5n;-
geen domiciliër	58x,
geen factuur	J{%2
geen geld	NB?_
geen incasso	:KfI
geen kosten	Sl3-
geen les	=;=f
geen machtig	AFaE
geen omkijken	FIaB
geen omkijken meer	FIaB
geen premie	He9A
geen reken	Rp,1
geen reken u	8eHL
gefactureerd	=k@6
gefahrene	DFHa
gefahrene _ :	DFHa
gefahrene kilometer	DFHa
gefahrene kilometer :	DFHa
gegen	j%BH
gegen _ rechnung	>GJ[
gegen den	>>bH
gegen die	<DSV
gegen die rechnung	?HVR
gegenstandslo	4}90
gegenstandslo _ posten	GYV7
gegenstandslo der	GYV7
gegenstandslo der posten	GYV7
gegeven	3Ug9
gegrond	>hH+
gehaald	a>R:
gehalt	f7U6
gehalt einbehalten	aLCE
gehaltsabrechnung	aA?@
geheel	P^L;
geheel _ met	cC:F
geheel verrekend	cC:F
geheel verrekend met	cC:F
geht	aV:H
geht _ an	YCS=
geht _ den	_AG;
geht _ geld	FI<a
geht _ haus	;iB7
geht _ immer	fKD9
geht an	]AO9
geht an den	_AG;
geht aufs	;iB7
geht aufs haus	;iB7
geht das	AF;c
geht das geld	FI<a
geht direkt	aI=D
geht direkt an	aI=D
geht es	GLbA
geht es mit	GLbA
geht wie	fKD9
geht wie immer	fKD9
geht's	PAc9
geklappt	CKcD
gekündigt	77Nc
gekündigt wird	FB@a
geld	@,aP
geld _ #	=DCa
geld _ van	dD?=
geld nicht	FH=a
geld terug	:<n<
geldbuße	GC>c
gelden	8?8j
geldig	?_5[
geldstrafe	]>IK
geldt	Q1Db
geldt _ vanaf	IMa>
geldt _ voor	a8R0
geldt pas	IMa>
geldt pas vanaf	IMa>
gelegenheid	C>Bd
geleistete	4;aD
geleisteter	HDh4
gelieve	6URN
gelieve _ bedrag	@DOX
gelieve _ te	GLb<
gelieve dit	@c8Q
geltend	<aBU
gelukt	m3O8
gelöscht	Da9Q
gemachtigd	TFY7
gemachtigd _ schrijven	DNaH
gemachtigd dan	=NcI
gemachtigd dan schrijven	=NcI
gemakkelijk	=MeD
gemakkelijk _ automatische	@MaG
gemakkelijk via	@MaG
gemakkelijk via automatische	@MaG
gemeente	W+XK
gemeente _ de	dG<B
gemeente _ dit	gB;8
gemeente _ het	aLAG
gemeente _ uw	VHc3
gemeente betaalt	kG3?
gemeente betaalt de	dG<B
gemeentelijke	:SSR
gemeentelijke _ #	E=Be
gemeentelijke belastingen	@Z6W
gemeentelijke belastingen #	E=Be
gemeinde	O;@a
gemeld	KG?c
gemiddeld	>GBb
gemiddeld #	>GBb
gemäs	=5i8
gemäß	V<7a
gemäß #	==?g
genannte _ zu	EJaC
genehmigt	jA5:
general	<=7o
general de	FDBa
generali	@?<e
generar	D@XK
genitori	^*LO
genitori _ il	?HaB
gennaio	]*6Z
gennaio #	R:,Y
gennaio _ #	3DHl
genoeg	aE>I
genoeg saldo	^F@M
gent	AC?d
gentile	>3=l
gentile cliente	EABc
gentile signora	GBBa
genügt	C>8i
gepind	z-U%
gepind _ #	v42,
geplatzt	Q@^6
geplatzte	WLW?
geplatzte _ reichen	WLW?
geplatzte lastschrift	WLW?
geplatzte lastschrift reichen	WLW?
gerechtsdeurwaarder	<=<g
gerechtskosten	d8f)
gerencia	DAFa
gereserveerd	@=ZR
gerichtskosten	cE>=
gern	>Z5W
gern auch	F9@d
geroyeerd	DZa5
gesamt	2-9s
gesamtbetrag	A6Cj
geschatte	4.^S
geschillen	FC>a
geschillencommissie	DB>b
geschlossen	D6N^
geschrapt	'~7"
geschrapt de	?<d?
geschuldet	;Ta:
geschwisterrabatt	C<d@
geschäftsgebühr	5<?i
geschäftsnummer	A??d
geseponeerd	8}5%
gesetzliche	B>f;
gesetzliche _ :	C?d<
gesetzliche zuzahlung	B>f;
gesetzliche zuzahlung :	C?d<
gesetzt	AU=X
gesloten	5p'?
gesloten _ #	<4@l
gesloten op	<1@m
gesloten op #	=4Aj
gesondert	67Wa
geste	;bX1
geste _ :	@g8?
geste commercial	;bX1
geste commercial :	@g8?
gestellt	8dY6
gestion	?:RX
gestion de	AA;d
gestione	@RK[
gestione pratica	E>e?
gestión	O1a;
gestión de	75o1
gestopt	:ZX?
gestorneerd	&)y/
gestorneerd _ #	0-q1
gestorneerde	YFS>
gestorneerde _ bieden	YFS>
gestorneerde contributie	YFS>
gestorneerde contributie bieden	YFS>
gestrichen	2]HM
gestrichen die	D<c@
gestructureerde	?GZX
gestructureerde _ #	GH@g
gestructureerde mededel	?GZX
gestructureerde mededel #	GH@g
gesture	A_N9
gesture _ #	EUT>
gesture ¤	EUT>
gesture ¤ #	EUT>
gestuurd	aA5C
get	:?8p
getilgt	3=2n
gets	?<5m
gets _ on	JJ?Y
gett	B?K]
geven	<;R_
gevraagd	Aa>I
geweigerd	"3~(
geweigerd _ de	8Lj<
geweigerd _ uw	=KfB
geweigerd door	>Ki<
geweigerd door uw	=KfB
gewohnt	oI85
gewohnt von	fM@>
gewoon	_5g1
gewoon _ van	aK@E
gewoon berekend	EDc<
gewoon door	[LR<
gewoon weer	fG8H
gewoon weer van	aK@E
gewünscht	DFm2
gezahlt	;9N^
gezahlt hat	HFa>
gezahlt kann	KJ;c
gezahlte	8?p9
gezahlter	>EWK
gezahlter abschläge	>EWK
geändert	E0dF
geïncasseerd	~&";
geïnd	v69,
geïnd _ #	k;@9
geïnd op	k;@9
geïnd op #	k;@9
gg	8AGf
gibt	DC>e
gift	gu""
gift _ balance	VLP;
gift _ ¤	@m43
gift card	VLP;
gift card balance	VLP;
gift in	=eF=
gilt	;?eH
gilt _ #	AWa?
gilt _ für	S9^C
gilt bis	D?bA
gilt bis #	D?bA
gilt der	C5h;
gilt die	Ga8L
gilt erst	DJe:
gilt nur	D<h9
gimnasio	;7W_
ging	[^D=
ging _ an	JaAB
ging _ door	IaAC
ging irrtümlich	JaAB
ging irrtümlich an	JaAB
ging niet	IaAC
ging niet door	IaAC
giornata	G@e?
giorni	@=Kc
giorni al	HGd=
giorni dalla	>BST
giorni di	aJ5S
giorni prima	KL?a
giorno	g>e(
giorno #	nHV-
giovedì	LH<a
gira	XI:W
girado	aI?D
girado _ su	aI?D
girado a	aI?D
girado a su	aI?D
girar	U>a5
girar el	c@O<
giraremo	jJ7;
girará	b^;7
girl	@@<g
giro	W>9a
girocard	y?4,
girokonto	l999
girokonto belastet	aFI@
gita	UQ=U
gita _ ravenna	[S>N
gita a	[S>N
gita a ravenna	[S>N
giudice	>TXA
giudice _ pace	>VVB
giudice di	>VVB
giudice di pace	>VVB
giugno	cZF4
giugno #	_5:G
giulia	a=P;
giulia m	dJ<=
giusta	<_T:
giustizia	X>LF
giustizia _ carico	ZAQ9
giustizia a	ZAQ9
giustizia a carico	ZAQ9
give	<@P]
given	3IMa
già	c6KE
già _ al	GDf7
già _ da	<Hg=
già _ dal	XFR<
già _ il	q<23
già _ nel	=>m6
già _ nella	aJ?E
già _ non	Y?JP
già detratta	?EbG
già incassata	QG:a
già pagata	OG:W
già pagato	H4MY
già pagato non	BHh4
già provveduto	A?Ja
già provveduto al	GDf7
già scadute	KCaA
già versato	K?WL
glace	P@NX
glace :	XJP;
glas	C?M[
glasschaden	a<W7
glasschaden _ #	=DbA
gli	#MaS
gli _ versino	BLaF
gli altri	7Em>
gli altri versino	BLaF
gli interessi	C?XS
gliene	FbF<
glycin	CCCa
gmbh	/&Iu
gmbh _ #	AGGb
go	CGDa
go _ #	CJLa
go _ but	K:aE
go _ on	G=@f
go _ so	G_D@
go _ the	EH@b
go ahead	FaN4
go off	4EKm
go on	S@HS
gocardles	dKD;
goed	<7_R
goes	v;*>
goes _ on	cIC?
goes _ the	BFKd
goes _ your	aJCD
goes off	hHB8
goes on	]K@Q
goes on your	_MH@
goes out	mFA6
goes to	<FAn
goes to the	CFKd
going	FF>f
golf	B=Ed
gomme	8:^Z
gone	@ARZ
good	4PcJ
good to	NJaB
goodwill	:v;(
goodwill _ ¤	EUT>
goodwill gesture	D[P;
goodwill gesture ¤	EUT>
gooi	>r8+
gooi _ maar	Fh@5
gooi _ weg	EaE@
gooi deze	Bj=4
gooi deze maar	GbC<
gooi maar	EaE@
gooi maar weg	EaE@
got	=O/i
gouv	ALe=
gouv fr	ALe=
government	P8TR
government _ ¤	_EV7
goä	D?Da
gr	S@@a
graag	,4^Y
graag _ betalen	<>n2
graag _ zelf	GNa@
graag nog	GNa@
graag nog zelf	GNa@
grace	B@Ja
gracia	]+OJ
gracia !	]I=O
gracia #	(Bu1
gracia _ la	9JaM
gracia _ su	=<:g
gracia a	CEBa
gracia a su	CEBa
gracia por	684n
graciela	A=Bc
gracieuse	=XY1
gracieuse accordée	?h8@
gracieuse totale	Ia=D
grade	<@>h
grade #	=@?g
grado	3;Ml
gradska	B@Db
gradska plinara	B@Db
grant	/dP@
grant :	?h=8
grappa	@HFb
grati	'y@-
gratuit	>HMa
gratuita	:]^2
gratuite	Ba;H
gratuitement	C<aE
gratuito	GB;b
grave	H?<d
gravel	@FDa
grazie	Q7QN
grazie !	aG2L
grazie #	.@s3
grazie _ a	8A]P
grazie di	ZJ?T
grazie e	>E4h
great	;;Af
green	?<@p
green _ garden	GEHb
green thumb	GEHb
green thumb garden	GEHb
greift	:B^L
griffierecht	W>f0
groene	<A>f
groep	=A?g
groet	238q
groetj	N7M_
groetj els	ZHa7
groot	>:7l
gros	@F>f
ground	C=;h
ground rent	GE;e
group	<7>l
grund	<9n8
grundabgabenbescheid	AAFa
grundabgabenbescheid #	AAFa
grundbuchkosten	a=[7
grundprei	25eJ
grundprei _ #	99f@
grundsteuer	B0cN
grundsteuer _ :	HHDa
grundsteuer _ summe	CEEa
grundsteuer b	A@?d
grundsteuer b :	HHDa
grundsteuerbescheid	<X8M
grupo	FBGa
gruß	89=k
grâce	DIb=
grâce à	EJb9
grüsse	B?Dc
grüße	@>Ec
grüßen	>CAc
gs	GdG;
gs #	GdG;
gst	J99i
guarante	BA@e
guarantee	>aO:
guard	A>Bg
guardada	U6Y-
guarde	FIf9
guarde el	FIf9
guardería	[8W1
guardería abonada	l999
guasto	::e[
guest	a3S>
guest _ settle	.Fj?
guest to	.Fj?
guest to settle	.Fj?
guichet	:@bC
gunsten	;h0G
gunsten :	;h0G
gut	<;7m
gute	ECBa
gutgeschrieben	"w^"
guthaben	l&U"
guthaben _ #	9=i@
guthaben _ der	i:<;
guthaben _ nicht	DGcB
guthaben _ wir	>Gg<
guthaben aus	k2>6
guthaben aus der	c@<H
guthaben in	_CH=
guthaben in der	_CH=
guthaben von	9<hB
guthaben von #	9<hB
gutschein	^AZ8
gutschein _ #	^AZ8
gutschein nr	^AZ8
gutschein nr #	^AZ8
gutschrift	@mE#
gutschrift _ #	CVW3
gutschrift _ den	@aEE
gutschrift _ rechnung	Gd;D
gutschrift gs	N?dF
gutschrift gs #	N?dF
gutschrift neukundenbonu	J>cE
gutschrift neukundenbonu #	J>cE
gutschrift zur	Ia?E
gutschrift zur rechnung	Ia?E
gutschrift über	>l78
gutschrift über #	If:<
gutschrift über den	@aEE
gutschriften	37r1
guy	@EAb
gym	>@?h
gänze	T_;=
général	T70[
générale	:9<i
gültig	=e6U
gültige	=9h6
h	59Ks
h #	7EPc
h # au	?Ob>
h # à	LLCa
h _ #	DI;b
h _ au	?Ob>
h _ l'avance	MJc:
h _ à	KK@c
h avant	K?c=
h à	KJaA
h à l'avance	MJc:
ha	@GcM
ha _ #	59t/
ha _ attivato	ENaD
ha _ che	JJaD
ha _ con	gG;=
ha _ de	Q<<^
ha _ domiciliazione	AKg;
ha _ el	9a_<
ha _ in	EMcB
ha _ indietro	CKe<
ha _ l'addebito	JDa=
ha _ la	:Sd<
ha _ lo	A=N[
ha _ rechazada	C@c:
ha _ sin	ESa?
ha _ su	XBU?
ha attivato	/HrA
ha attivato l'addebito	<KfG
ha attivato la	7KjE
ha caducado	HJ_@
ha caducado y	JK]@
ha condonado	7hB3
ha condonado el	<h97
ha dado	>Fi4
ha dado de	EJe>
ha dato	9C]N
ha descontado	[GN?
ha descontado de	aKA?
ha devuelto	,>V^
ha devuelto el	1CcN
ha già	T9DW
ha l'addebito	<Km6
ha l'addebito in	EMd@
ha la	AKg;
ha la domiciliazione	AKg;
ha pagado	Y>ML
ha pagado la	f@?8
ha pagato	RFY>
ha podido	BEcB
ha potuto	B>g;
ha rimandato	CKe<
ha rimandato indietro	CKe<
ha scelto	4H]W
ha sido	:d=Z
ha sido rechazada	C@c:
ha valore	=BbF
haag	CBDc
haar	A>:i
hab	>^=O
hab mich	BfA6
haben	MR[>
haben _ ausgebucht	=g=8
haben _ die	KKl4
haben _ gestrichen	D;L^
haben _ ihnen	@bI8
haben _ kein	Y>:Z
haben _ mit	g;8@
haben _ sie	W:Ba
haben _ von	S8Y9
haben _ wir	ANe?
haben betrachten	E:L]
haben betrachten sie	E:L]
haben buchen	ANe?
haben buchen wir	ANe?
haben das	L^M:
haben die	aLO7
haben sie	62_T
haben wir	RbR,
haben wir ausgebucht	=g=8
haben wir gestrichen	D;L^
haben wir ihnen	@bI8
haben wir mit	f::B
haben wir von	S8Y9
haber	aH>J
habitación	8;:j
habitation	@A@f
habitual	dGM8
hace	r=6=
hace _ del	bK@@
hace _ que	iE98
hace cargo	fH?9
hace cargo del	bK@@
hace el	cG>D
hace falta	iE98
hace falta que	iE98
hacer	V7HS
hacer _ ;	>McF
hacer nada	U7OJ
hacer nada ;	>McF
hacerlo	BF9h
had	=O>c
haftpflicht	]C:R
haftpflicht _ unfallgegner	cI=?
haftpflicht des	cI=?
haftpflicht des unfallgegner	cI=?
haftpflichtversicherung	DCCa
haga	XXM?
haga _ ingreso	9FKa
haga _ omiso	>aOH
haga _ transferencia	VCW@
haga caso	>aOH
haga caso omiso	>aOH
haga transferencia	h>D3
haga una	HCcC
haga una transferencia	HCcC
hai	Q>UK
haie	C@>e
hairdresser	9BDa
halbprivat	B@c?
halen	lE6>
halen we	aJG>
half	I;Ka
half _ #	YH;R
half _ is	CHd=
half _ to	?FXR
half tax	@KL]
half term	UE:Y
half yearly	AG>e
hall	9N1e
hallam	Q@ZL
hallo	>=Mc
halten	@IaF
hammer	@<9j
han	f@5V
hand	+>?r
hand to	GJFa
handen	?9g9
handl	=@;g
handset	Bb<D
handteken	09iK
hanno	@Fd@
happen	W@>Q
happy	A>@d
harbour	78;o
hard	R<:[
hardship	9f8?
harmonie	bF=I
harnwick	ECCa
hartwell	@AAa
hartwell card	@AAa
hará	ZJL>
has _ accept	Ga=K
has _ added	^GJ>
has _ and	?=XV
has _ approv	>=@h
has _ be	6EVX
has _ been	49bX
has _ cancell	?cQ9
has _ charg	hK8>
has _ credit	;aa;
has _ deduct	JHa=
has _ due	LMaA
has _ in	>JIb
has _ invoic	bGB>
has _ its	8HUT
has _ paid	E=S^
has _ receiv	BEEa
has _ releas	AIb=
has _ replac	CS]=
has _ set	aCBI
has _ supersed	Eb@E
has _ taken	YQW3
has _ the	L?m/
has _ this	iAG7
has _ to	N=PX
has _ up	dC<=
has _ us	@GJ[
has _ withdrawn	Dg<B
has _ your	>b?F
has already	_EJ?
has been	YW@I
has been accept	Ga=K
has been added	^GJ>
has been approv	>=@h
has been cancell	?cQ9
has been charg	hK8>
has been credit	;]]?
has been deduct	JHa=
has been invoic	bGB>
has been paid	G=Ta
has been receiv	BEEa
has been replac	CS]=
has been set	aCBI
has been supersed	Eb@E
has been taken	YQW3
has been withdrawn	Dg<B
has ended	HMj6
has expir	?Gj6
has fallen	LMaA
has fallen due	LMaA
has finish	=HTV
has not	59gQ
has not been	7:^a
has paid its	:JPX
has paid this	aG>C
has to	6EQa
has to be	6EVX
has waiv	6m;4
has waiv your	>e><
hasn't	6<Gd
hasn't _ up	KF>b
hast	YEY@
hasta	;6?o
hasta _ #	F@@f
hasta el	1;6y
hasta el #	8@Bp
hat _ aufschiebende	?=ZM
hat _ den	Zc8.
hat _ geklappt	CKcD
hat _ ihre	IIk6
hat _ lastschrift	HMaD
hat _ wir	?ELX
hat den	aGQ>
hat die	TAe'
hat die lastschrift	HMaD
hat ihnen	?a?O
hat ihre	[CS5
hat keine	?=ZM
hat keine aufschiebende	?=ZM
hat nicht	@aUA
hat nicht geklappt	CKcD
hat sich	3^PN
hat sich ihre	KIi8
hat uns	aC=K
hat unsere	_?Q2
hatch	;ECh
hatchback	EBFa
határidő	EFJa
hauptforderung	<)t:
haus	Ie:?
haushalt	;9=n
hausratversicherung	B<>d
hausverwaltung	R.TT
hausverwaltung sie	fD;=
have _ #	0<W_
have _ account	JMf9
have _ bill	9OeM
have _ by	CIDc
have _ card	aJ8T
have _ charg	]D;R
have _ debit	aJX<
have _ direct	7DRY
have _ file	^HT:
have _ not	JUU?
have _ off	Rc<2
have _ pay	@dL?
have _ payment	HG>d
have _ receiv	MM=b
have _ the	=cR;
have _ their	8J_S
have _ this	Ua1G
have _ to	[V6T
have _ waiv	@^=N
have _ ¤	JMDa
have a	;BWW
have a direct	=L^L
have already	?FVO
have another	EHaC
have been	Ud?7
have bill	cD>B
have bill your	cD>B
have come	bJE?
have decid	FT[=
have decid not	JUU?
have it	GIBe
have left	EJf9
have left the	GJd;
have no	QA9c
have not receiv	MM=b
have noth	]X;D
have noth to	^X;B
have on	^HT:
have on file	^HT:
have paid	Q<LX
have paid their	8J_S
have the	<>M_
have this	H@@a
have to	MZ<W
have to pay	@dL?
have waiv	Ce:=
have written	Db??
have written off	Ed@:
have your account	JMf9
have your card	bK=J
have ¤	9AZT
have ¤ #	9AZT
haven't	>C?f
haven't _ up	AG?c
having	4AU^
hay	>MF_
hay _ pagarla	EOa=
hay que	;JZN
hay que pagarla	EOa=
haya	@B@e
hb	=>Eh
hb _ #	@BGd
hd	DCIa
he	>B=l
he's	@FDd
head	;>8l
health	^0BS
health _ has	ULX>
health _ member	WLT<
health club	WLT<
health club member	WLT<
health plan has	ULX>
hear	@D<l
heard	HJFa
heat	939p
heathrow	:IGd
heb	=<?g
hebben _ betal	aGI6
hebben _ geschrapt	<aO8
hebben de	7WMV
hebben uw	aGI6
hebben uw betal	aGI6
hebben we	<;eE
hebben we geschrapt	?<d?
hebben wij	?d2a
heben	Rc9D
heben wir	Rc9D
hebt	<@jD
hebt _ geen	HHb<
hebt _ zahlungspflicht	LIa?
hebt die zahlungspflicht	LIa?
hecho	3?XZ
hecho :	AJHd
hecho _ :	JG@]
hecho denunciado	JG@]
hecho denunciado :	JG@]
hecho en	=Gk:
hedge	D?Af
hedge _ and	EACd
hedge cut	EACd
hedge cut and	EACd
heeft _ al	eB@7
heeft _ boete	J^6W
heeft _ de	B8bE
heeft _ deel	=NbG
heeft _ incasso	?KbE
heeft _ nota	dC<F
heeft _ ons	=L^R
heeft de	QaX1
heeft de boete	J^6W
heeft de incasso	?KbE
heeft deze	dC<F
heeft deze nota	dC<F
heeft het	eF9C
heeft ons	_>9Y
heeft onze	R8a2
heeft op	C<^I
heeft u	9>cJ
heeft u ons	=NcI
heeft zijn	::n4
heel jaar	[KZ=
heer	576s
heimkosten	Y:e6
heizkosten	:9;j
helaa	F9^M
held	H-m>
held :	(<v.
held _ #	HMDb
held _ admission	aHO8
held in	lG<5
held on	]M@J
held since	aHO8
held since admission	aHO8
hele _ is	88iC
hele bedrag	eN;@
hele bedrag is	ABb?
helft	*2eM
helft tussen	CHaB
hello	>8;m
help	;?<o
hem	:aRD
hem zelf	@LaF
hemo	ja27
hemo _ #	gI8A
hemo _ cargar	AIdG
hemo _ el	DY<T
hemo _ la	Xg66
hemo _ su	^>KC
hemo cargado	aJF;
hemo cobrado	jH6D
hemo condonado	AeA:
hemo enviado	XI>Z
hemo podido	@IeA
hemo podido cargar	AIdG
hemo recibido	];DS
hemo recibido su	^>KC
hen	:9aL
henk	SE@Y
her	BT7^
her _ for	>bD@
her _ on	?HK_
here	,=Td
here's	P<PY
herinner	902s
herinner _ #	HI?a
herr	;78n
herrn	<3=n
herroep	Bg;9
herroep verwerkt	Bg;9
hersteller	hD/K
het _ #	<@Gb
het _ ?	DJm1
het _ betaald	:MfC
het _ betaalt	b@N*
het _ bij	QBa>
het _ blijft	;BZU
het _ dan	@H7g
het _ dat	_DW9
het _ de	<GWX
het _ eerst	>Lg;
het _ heeft	<aDC
het _ het	>KbF
het _ is	@BaN
het _ komt	CHaB
het _ krijgt	O<[L
het _ mijn	GKe;
het _ niet	Z+SS
het _ om	9GW^
het _ ons	[M?U
het _ op	L;Ca
het _ papier	Aa<L
het _ rechtstreek	aH?A
het _ risico	=Le?
het _ rond	<NdH
het _ scheldt	@g98
het _ uw	A?]U
het _ van	_X5K
het _ veel	DHg8
het _ vóór	@J_F
het _ wordt	^G?O
het _ zelf	@K]M
het _ zit	cH?D
het _ ¤	aKY:
het abonnement	>IZV
het bedrag	F@_O
het bedrag in	]L?P
het bedrag is	K?[F
het bedrag rond	<NdH
het bedrag van	@EJ_
het beroep	D?ZO
het bestuur	3JcG
het bestuur scheldt	@g98
het betaalbewij	>Kh;
het betalingskenmerk	>BJ[
het briefje	L^>Q
het cak	;aW<
het cjib	D>j4
het collegegeld	TEb1
het eerst	eF>;
het eigen	=Le?
het eigen risico	=Le?
het factuurbedrag	fE:A
het factuurnummer	@B?b
het gaat	AIEa
het geld	CHaH
het hele bedrag	]P@F
het huis	-t3,
het in	9IUX
het in mijn	GKe;
het leerlingenvervoer	UL_9
het lesgeld	]JZ5
het lidmaatschap	EFaC
het loon	a=M9
het niet	?=^O
het nieuwe	d;?M
het nieuwe bedrag	_FM:
het ocmw	q2G1
het ocmw komt	CHaB
het ophalen	OE]3
het ophalen van	_IJ7
het oud	Aa<L
het oud papier	Aa<L
het oude	=IXO
het reisbureau	fAA5
het restant	DLj8
het saldo	=?YX
het te	DHg8
het te veel	DHg8
het tego	k<88
het volledige	9ZPN
het volledige bedrag	=TOT
het werk	I=h2
het ziekenfond	_BK?
het ziekenfond betaalt	dL;D
het ziekenhui betaald	:MfC
hetzelfde	@>h4
heuer	8a6T
heur	-YBQ
hey	@==k
hi	A4;q
hi sue	XLT?
hi tom	SM[=
hi tom your	SM[<
hicap	U?d6
hier	8>Oa
hier _ mehr	HF^?
hier nicht	HF^?
hier nicht mehr	HF^?
hierbij	;BTZ
hiermit	7VY@
hiermit _ und	>6jB
hiermit zurück	Ca=D
hieronder	>GJZ
hierover	AFGa
hiervoor	?EYV
high	8?N^
hij	DW9V
hilfe	a>>E
hilft	@<Ac
hill	=<@f
him	;?8j
hin	AA;d
hinfällig	8w95
hinfällig bitte	Hg;E
hinterlegt	@@p-
hinterlegten	e<F<
hinterlegten _ verrechnet	aF<B
hinweise	@=<i
hire	J>5l
hire _ #	AEBd
hire _ ¤	<G<i
hire charge	;G;j
hire charge ¤	<G<i
hire ¤	JIBb
hire ¤ #	JIBb
his	57Ib
hizo	Ib;M
hm	B>@e
ho	Ed.S
ho _ le	Ff@7
ho sbagliato	FbF<
hoa	A>@c
hochachtungsvoll	=8@i
hoeft	g_43
hoeft _ aanslag	Ch8K
hoeft _ meer	?e@A
hoeft _ niet	Ta@I
hoeft _ over	fBD7
hoeft _ te	lH66
hoeft deze	Km2=
hoeft deze aanslag	Ch8K
hoeft niet	oQ,2
hoeft niet meer	?e@A
hoeft niet over	fBD7
hoeft niet te	kI55
hoeft u niet	SUP5
hoeft zelf	aMBF
hoeft zelf niet	aMBF
hoekstra	=:@j
hoeven niet	ELaC
hoeven niet te	ELaC
hof	?@@d
hogar	M=QW
hogar #	AGCc
hoi	L9Dd
hoja	>;Am
hoja #	CILa
hoja # de	CILa
hoja _ de	CILa
hola	E:Kc
hola carmen	ZMQ9
hola carmen :	ZMQ9
hold	=4dR
hold _ #	?FHe
hold _ card	MFp/
hold a card	NKc<
hold for	[MU@
hold no	:;_M
holder	@;Ed
holen	hGA@
holen _ uns	eIC:
holen wir	kHA4
holen wir uns	eIC:
holiday	9?Jc
holiday :	MOc=
holli	[A>P
hollinshaw	B@Cf
hollow	A>Be
home	H)?l
home #	8FBi
home _ #	CLGb
home on	?KI_
homeowner	::?m
homeowner association	ECDa
hon	92?o
hond	=A@h
hondenbelast	>;^T
honorario	G::f
honorario de	>@De
honorarium	YFU>
honorarnote	=fY5
honoré	FCd:
hoofdsom	D:_Q
hoofdsom _ staan	G>e:
hoofdsom blijft	G>e:
hoofdsom blijft staan	G>e:
hoogachtend	=8?j
hoor	]B>W
hora	A+^T
hora _ #	<EGc
hora _ antelación	KIaB
hora _ el	HNa;
hora de antelación	KIaB
hors	"2sN
hors _ :	;CZS
hors _ automatique	7Mn7
hors délai	H<h;
hors forfait	?GQZ
hors prélèvement	4Fp1
hors prélèvement automatique	7Mn7
hospice	BBJb
hospital	TJ4a
hospitalier :	^G[0
hospitalisation	;HaM
host	@?@g
hostel	BAFa
hotel	>9Bi
houden	RGc9
houden _ de	FHd;
houdt	SC@Y
hour	9OG]
hour _ are	DKb?
hour _ charg	IHb@
hour notice	DCaF
hour notice charg	IHb@
hous	Q?>_
house	-]*X
household	PA=^
how	N^.W
how _ pay	RI>Z
how _ read	CcB;
how to	<b9Q
how to read	CcB;
how your	@a<S
hr	>;Nb
hrb	CCCa
hrb #	CCCa
hrs	G3aU
hst	9:=o
ht	A/Bk
hu	9FIf
hu _ #	9FIf
huber	_::O
hubiera	B^Q?
hugo	Y<:a
huis	-t2.
huisdierplan	[FT9
hun	8@YT
hundesteuer	@1aa
hut	=ECf
huur _ door	TLS@
huur _ op	HL;]
huur van	^E:T
huur wordt	cNA>
huurdersnummer	BMCa
huurverhog	=I:g
huurverhog _ #	BKCa
huurverhog per	BKCa
huurverhog per #	BKCa
huésp	>Ak7
hw	KBCa
hw #	KBCa
hydro	>:Bh
hygienist	YIQ=
hygienist _ #	ZIQ;
hygienist visit	YIQ=
hygienist visit #	ZIQ;
hypothécaire	cFI0
hälfte	5Ej>
hälfte der	;Hf=
hè	i>;>
höchsten	?HAe
höhe	ZSL?
höhe gutgeschrieben	7fBA
i	G>TZ
i # euro	3aEP
i # ¤	TDa9
i _ ?	IIa?
i _ con	5JjE
i _ di	DGn3
i _ euro	3aEP
i _ non	W^>C
i _ the	<XUK
i _ this	>FZR
i _ vanno	DLBa
i _ verranno	XJ<X
i _ you	bB=A
i _ ¤	TDa9
i d	f=V1
i don't	CIBa
i e	IM>f
i e #	IM>e
i have	KJGa
i pagamenti	>FZP
i pedaggi	aHN9
i termini	?:ZR
i v	BCBc
i'd	?NMW
i'd _ the	EU[=
i'd put	EU[=
i'd put the	EU[=
i'll	BJFc
i'm	7>8q
i've	VT>R
i've _ you	IaU2
i've put	hFC6
iban	Q1k<
iban :	6@p1
iban _ #	]A2M
iban de	=KLd
iban de #	=KLd
iban errato	GIb8
iban it	aG6D
iban it #	aG6D
ibi se	dK?<
ich	>_3]
ich _ die	EKaA
ich _ mich	BfA6
ich ermächtige	EKaA
ich ermächtige die	EKaA
ich hab	>^=O
ich hab mich	BfA6
ich mir	cGH=
ich nicht	Ha<O
id	e*4P
id #	@JNa
id # #	@JNa
ideal	o9g"
ideal _ #	tIH,
ideal _ afgebroken	:Ce=
ideal betaald	pL->
ideal betal	7Bh9
ideal betal afgebroken	:Ce=
ie	bG<B
ie #	bG<B
iets	M=6g
if	;EX_
if _ #	LM;f
if _ already	?Km7
if _ are	DI@c
if _ by	CJ<l
if _ don't	HI@a
if _ had	NNa?
if _ is	GEEe
if _ isn't	FLEa
if _ paid	HK2j
if _ pay	5K^L
if _ rather	HMb>
if a	LK@a
if it	CIFe
if not	KMBa
if paid by	GM@e
if this	BEAh
if we have	ILDa
if you	ADbL
if you already	BNaG
if you are	FLCa
if you had	NNa?
if you pay	5K^L
if you'd	CHaE
if you'd rather	HMb>
if you're	?IDc
if you've already	ILg9
if your	:IdD
ignore _ bill	Dj;5
ignore _ invoice	Ie7B
ignore _ one	GdD<
ignore if	GK=a
ignore the	aHW7
ignore this	6^PD
ignore this bill	Dj;5
ignore this invoice	Ie7B
ignore this one	GdD<
igual	[1_@
ihn	P=CY
ihnen	"jHS
ihnen _ #	@8YQ
ihnen _ die	J2aU
ihnen _ kosten	JX?R
ihnen _ uns	8>m=
ihnen alle	MIg:
ihnen den	E[V9
ihnen erlassen	>h@2
ihnen irrtümlich	Ie<F
ihnen keine	LaBA
ihnen keine kosten	LaBA
ihnen liegt	8EQY
ihnen nach	IDd8
ihnen nicht	G?UY
ihr	f:EH
ihr _ :	I>WM
ihr _ aus	a?>V
ihr _ beträgt	UMZ?
ihr _ führt	bI?F
ihr _ hat	S>PP
ihr _ im	ME;a
ihr _ ist	Vc@7
ihr _ läuft	FFf8
ihr _ nicht	aA?P
ihr _ weist	@a>Y
ihr _ wird	c9b-
ihr _ wurde	A6Cc
ihr _ zum	j?;5
ihr abo	;EAh
ihr abschlag	^NI@
ihr anteil	G<Ba
ihr arbeitgeber	g<O+
ihr arbeitgeber führt	bI?F
ihr austritt	>_Y4
ihr beitrag	[A?[
ihr bisherig	:=h@
ihr dauerauftrag	a:^5
ihr dauerauftrag läuft	FFf8
ihr guthaben	W:X8
ihr kartenkonto	B[S=
ihr konto	eB8J
ihr konto wird	eMH;
ihr lastschriftmandat	KEaC
ihr neuer	>I8h
ihr verbrauch	:?;g
ihr widerruf	G[Q:
ihre	a@LH
ihre _ #	>@9j
ihre _ am	^F:M
ihre _ bereit	[CS5
ihre _ bezahlt	dD?J
ihre _ die	aG8Z
ihre _ haben	68u+
ihre _ hat	S@QP
ihre _ keine	Bm18
ihre _ sie	fD;=
ihre _ vom	87n7
ihre _ von	=8aH
ihre ablage	F_@B
ihre abschläge	a=2O
ihre anschluss	K:c?
ihre anzahlung	9>h<
ihre bank	aBMD
ihre bank hat	HMaD
ihre hausverwaltung	fD;=
ihre hausverwaltung sie	fD;=
ihre konto	bKA?
ihre konto am	bKA?
ihre kosten	CC7i
ihre krankenkasse	O<YG
ihre krankenkasse bezahlt	dD?J
ihre kreditkarte	_ER7
ihre kreditkarte mit	aKAB
ihre kündigung	I]Y4
ihre miete	dL>>
ihre neue	@C_L
ihre selbstbeteiligung	@HVN
ihre selbstbeteiligung von	@HVN
ihre unterlagen	=ZY.
ihre unterlagen keine	G^@I
ihre versicherung	[=>Y
ihre vorauszahlungen	:BTX
ihre zahlung	3<N[
ihrem	]AW>
ihrem _ abbuchen	?Jg<
ihrem _ abgebucht	dI>@
ihrem _ at	fKF:
ihrem _ belastet	eDD?
ihrem _ de	aJN5
ihrem _ per	aHEB
ihrem _ verrechnet	aDAK
ihrem ausscheiden	?Bd>
ihrem girokonto	jE@9
ihrem girokonto belastet	aFI@
ihrem guthaben	h@=E
ihrem konto abbuchen	?Jg<
ihrem konto abgebucht	dI>@
ihrem konto at	fKF:
ihrem konto de	^LN8
ihrem umsatzsteuerguthaben	^FN@
ihren	+a[C
ihren _ !	BDDa
ihren _ :	@iG-
ihren _ an	;?ZM
ihren lasten	>8]K
ihren vertrag	OMa?
ihren wunsch	HBaB
ihrer	fJN1
ihrer _ ab	gCJ,
ihrer _ abgezogen	bE>E
ihrer _ ist	=aR;
ihrer _ nicht	6>kA
ihrer _ verrechnet	aCM<
ihrer _ vom	f>A@
ihrer _ von	Yc7H
ihrer _ zurückgewiesen	8MfL
ihrer bank	KCe5
ihrer bank ab	dLD<
ihrer bank nicht	9FeE
ihrer bank zurückgewiesen	8MfL
ihrer beitragsrückerstattung	aCM<
ihrer beitragsrückerstattung verrechnet	aCM<
ihrer gebäudeversicherung	aIDC
ihrer gebäudeversicherung ab	aIDC
ihrer information	Pc;<
ihrer karte	5Bm4
ihrer kaution	k888
ihrer krankenkasse	TEb2
ihrer krankenkasse ein	HJd:
ihrer kreditkarte	kD8;
ii	P2=[
iii	R7:Y
ik	-aEX
ik _ de	DM?a
ik _ het	[[>>
ik had	GbC<
ik het	@HXT
ik niet	Ee=<
ik nog	@8h9
il #	[V@G
il # #	@aNK
il # %	5AMa
il # agosto	aFDA
il # del	aJU6
il # dicembre	>TBa
il # febbraio	a>1a
il # gennaio	E8Fg
il # giugno	bE@H
il # maggio	o3=;
il # marzo	j?D>
il # ottobre	DJn3
il _ %	5AMa
il _ :	aE;a
il _ addebito	UJU@
il _ agosto	aFDA
il _ al	A@aJ
il _ alla	e@>H
il _ appartient	IIaA
il _ archivio	=RY=
il _ avverrà	aMAL
il _ bonifico	RC_3
il _ cauzionale	@EgD
il _ ci	cAAB
il _ con	AFk5
il _ copre	>Ic>
il _ credito	]8T6
il _ del	R8[M
il _ della	_<0g
il _ di	HCcG
il _ dicembre	>TBa
il _ e	DF?a
il _ entro	LN?b
il _ era	F?b@
il _ febbraio	a>1a
il _ gennaio	E8Fg
il _ giugno	bE@H
il _ gli	?HeA
il _ il	_L=P
il _ in	L<_D
il _ la	8FaJ
il _ le	>l38
il _ lo	P@TL
il _ maggio	o3=;
il _ marzo	j?D>
il _ nella	C@Aa
il _ ottobre	DJn3
il _ paga	>IcH
il _ pagamento	^@HJ
il _ per	:[B[
il _ premio	IIc=
il _ regalo	_BO:
il _ residuo	?I_F
il _ resta	G<H_
il _ reste	>Jp1
il _ rinuncia	;j89
il _ si	C@Eb
il _ sollecito	DEf>
il _ tv	WFV5
il _ va	:AaI
il _ verde	FEa=
il _ versa	bJ?@
il _ viene	>Hi7
il bollettino	]8GR
il bollettino allegato	^D?W
il bollettino non	ZFN:
il bonifico	N>VN
il buono	_BO:
il buono regalo	_BO:
il canone	^9Z/
il canone tv	WFV5
il canone è	YDV@
il capitale	L>aT
il cassiere	YEO@
il cliente	XMS:
il codice	:DYQ
il comune	T8LT
il comune copre	>Ic>
il comune di	DLa?
il comune versa	bJ?@
il condominio	_BY1
il condominio non	;Fl9
il conguaglio	]=QG
il consumatore	IHaB
il conto	4aEN
il contratto	BCCd
il contributo	4Dq1
il corso	XbD7
il corso di	XbD7
il credito	c9=X
il credito di	?GfC
il creditore	>H[P
il danno	h;=8
il debito	@Z9_
il deposito	B?o5
il deposito cauzionale	@EgD
il direttivo	?YOF
il direttivo le	Ah5>
il direttivo non	J2lB
il diritto	EH@a
il finanziamento	??aM
il giorno	mAa&
il giorno #	nHV-
il lunedì	I?Ea
il manque	;BVV
il manque #	BIc@
il martedì	BG9f
il me	DGBa
il modulo	9GdG
il modulo allegato	DKc;
il noleggio	_F>Q
il nostro	_E@F
il numero	<EK]
il numero verde	FEa=
il pagamento	0[VO
il pagamento avverrà	aMAL
il pagamento è	4KKe
il posto	DDBb
il precedente	FFc>
il premio	^;Z>
il premio viene	UMa@
il presente sollecito	EEg7
il preventivo	GBg=
il proprietario	[a?7
il prossimo	RI:^
il pullman	>G_H
il reclamo	HGl3
il reclamo non	HGl3
il reste	;BJa
il reste #	>EGa
il resto	CJc=
il ricorso	F<YR
il rimborso	:>u0
il rimborso al	DMb@
il rimborso del	GBbD
il saldo	G:cA
il saldo della	SA]?
il servizio	=IWU
il suo	[SL?
il suo bonifico	RC_3
il suo credito	]8T6
il suo pagamento	bCL'
il termine	?A:f
il termine di	FG@^
il ticket	L[7]
il totale	_N?O
il veicolo	FAe:
il verbale	>_W;
il verbale è	AaAD
il versamento	6ZLT
il vous	EPf9
il vous appartient	IIaA
il vous reste	ILf:
illustration	9k@5
illustration only	9k@5
ils	==j=
im	>>[X
im _ #	BA?f
im _ nicht	BDi0
im _ service	YFP?
im _ von	Td4;
im foyer	GK6i
im full	YFP?
im full service	YFP?
im vereinsheim	DIBa
immer	Z@?V
immeuble	bJ<N
immobilière	D@Aa
immédiate	XDT>
immédiate :	aKAF
immédiate : l'urssaf	aKAF
immédiate _ l'urssaf	aKAF
immédiate _ par	CFaB
immédiate refusée	CFaB
immédiate refusée par	CFaB
immédiatement	F>d=
impaga	;>UV
impagada	=AOZ
impago	;7jD
impago de	GDd@
impayé	,+{-
impayé _ #	?GRV
impayée	1:aT
impianti	c;1^
implante	LA>c
imponibile	<8Y[
imponible	B<Ee
import	?BP^
import vat	ACDa
important	92<o
important information	B<Fc
importe # ¤	FWY;
importe :	<18m
importe : #	<18m
importe _ #	4*.z
importe _ :	X7Z@
importe _ a	Kda,
importe _ abonar	F?bH
importe _ al	VBV?
importe _ cargará	bOGF
importe _ del	>TKU
importe _ en	k?:>
importe _ la	Y<[2
importe _ no	[Z@C
importe _ ¤	FWY;
importe cubierto	VBV?
importe cubierto al	VBV?
importe de	a5FI
importe de #	AOBd
importe de la	]<X0
importe pendiente	MRY>
importe pendiente :	Y8^8
importe que	cRB7
importe se	eHI6
importe se cargará	bOGF
importe sin	F?bH
importe sin abonar	F?bH
importe total	^X7?
importe total de	_P=E
importo #	Z,=Q
importo :	U=@Y
importo _ #	?XJJ
importo _ al	YK>X
importo _ nuovo	:?h>
importo _ pagare	@Af8
importo _ più	Fa@?
importo _ zero	.p77
importo _ ¤	9a3X
importo chf	<b9@
importo da	a6Z7
importo da pagare	@Af8
importo di	:?h>
importo di nuovo	:?h>
importo dovuto	4o0F
importo non	Fa@?
importo non più	Fa@?
importo ¤	.XQT
importo ¤ #	D7]O
impos	BCEc
impossible	,7w*
imposta	?8Hd
imposta _ bollo	==O[
imposta _ fonte	RJW>
imposta alla	RJW>
imposta alla fonte	RJW>
imposta di	:;Fd
imposta di bollo	==O[
imposte	L0Da
imposte _ onorari	^@R1
imposte e	^@R1
imposte e onorari	^@R1
imposto	EDGa
impot	ELaB
impot _ fr	ELaB
impot gouv	ELaB
impot gouv fr	ELaB
imprescindible	5<l6
impresión	DZQ8
impreso	;DaU
impuesto	D:6k
impuesto _ vehículo	EJCb
impuesto sobre	@CAd
imputation	]DT4
imputé	o;=/
imputé _ la	g@@8
imputé _ votre	fB:B
imputé sur	m=79
imputé sur la	bCE>
imputé sur votre	fB:B
impôt	F^4Q
in #	N@]E
in # giorni	>HZP
in # termijnen	XM@W
in # was	=HaO
in _ :	aPL@
in _ ;	GEn6
in _ a	i7-M
in _ account	^R9M
in _ all'isee	;e:?
in _ alla	SG>]
in _ alle	NN>a
in _ amount	^@EH
in _ app	Z=X?
in _ bankapp	BGaB
in _ bestuurder	^BO6
in _ but	BGg:
in _ by	Ma2M
in _ c	XAQ1
in _ canoni	KJ^=
in _ card	^OT@
in _ con	RAa?
in _ da	@BUV
in _ dal	<LhC
in _ dalla	cJ=@
in _ de	FKaE
in _ delen	?>[J
in _ di	88hH
in _ diretta	kF1B
in _ en	IMd;
in _ entro	Y>c9
in _ er	>c;P
in _ form	FMc>
in _ from	aJ=I
in _ gebracht	bS>7
in _ giorni	>HZP
in _ grazie	bI<B
in _ hall	=FIe
in _ huisdierplan	[FT9
in _ höhe	aV;E
in _ il	cNCC
in _ in	BJIa
in _ incasso	jF97
in _ insufficiente	@Id=
in _ jahr	RGc:
in _ keer	[A;V
in _ la	94jO
in _ le	=bO3
in _ monthly	^M@H
in _ nebenkosten	XCV8
in _ nessun	BaBA
in _ no	WD@[
in _ non	+BhX
in _ nächsten	[W?G
in _ o	CG9h
in _ of	6VTO
in _ on	JS_=
in _ or	HLc<
in _ overzicht	IAd=
in _ paga	]@M=
in _ partirà	BOaI
in _ pay	DIaB
in _ payment	?L]O
in _ pen	MNa@
in _ per	>I[S
in _ plaat	B@d>
in _ please	BdI7
in _ rate	aF<M
in _ risparmia	?Jg=
in _ so	Y6a4
in _ termijnen	u@;,
in _ to	CKEa
in _ uw	QF[?
in _ virtuale	@DXO
in _ was	=HaO
in _ which	aFBE
in _ wird	_N:P
in _ year	HLaA
in _ your	_M@M
in _ ¤	;5r3
in a	?A8k
in addebito	r>3,
in advance	9GO]
in agenzia	[L@R
in and	bE;H
in arrear	EH>a
in assenza	DJaA
in assenza di	DJaA
in attesa	19q1
in automatico	aFJA
in automatico dalla	cJ=@
in autopay	W>c1
in autotutela	FcP5
in ballpoint	MNa@
in ballpoint pen	MNa@
in base	:bL>
in base all'isee	;e:?
in bij	8Gn<
in bij uw	8Fi@
in bolletta	DDh6
in busta	]?FJ
in busta paga	^AO1
in by	CHDe
in c	XAQ1
in c c	XAQ1
in caso	I=VR
in caso di	<<XT
in contanti	e;U,
in contanti grazie	eI<:
in conto	S<XI
in conto :	_G;S
in conto canoni	KJ^=
in conto non	/Hs=
in conto partirà	BOaI
in conto risparmia	?Jg=
in contract	^BO7
in contract bestuurder	^BO6
in corso	cJD>
in court	fG@<
in credit	bJ?K
in credit by	=X@W
in credit so	d8@H
in data	YVK@
in data #	ZVL>
in de app	7BaH
in de incasso	jF97
in de plaat	B@d>
in debit	5FdI
in den	OBBa
in den nebenkosten	XCV8
in den nächsten	[W?G
in der	H4Fd
in der app	_CH=
in dieci	D<aD
in diesem	RF]@
in diesem jahr	RGc:
in difetto	BFAa
in dit	D:PU
in dit overzicht	IAd=
in drie	fE<D
in due	[K;X
in ebill	R8f8
in en	BLb?
in error	As16
in error please	HdB8
in forma	aBAM
in forma diretta	gF5F
in full	mj-'
in full #	AbF@
in full :	Bf;<
in full by	QZ7H
in full or	HLc<
in garanzia	Ej,/
in giornata	G@e?
in het	aC=O
in höhe	E=b@
in ihrem	4<hJ
in its	aJ>D
in january	7FAm
in mancanza	E=Ec
in mancanza di	IEc>
in march	:XNY
in meno	UF=a
in misura	>@k5
in misura insufficiente	@Id=
in modo	@DXO
in modo virtuale	@DXO
in natura	6j=5
in negozio	CKe<
in november	CA?c
in october	>A?f
in omaggio	=Za4
in one	HKDc
in ons	A?e:
in op uw	_M>J
in our	SB:^
in più	Z7]F
in place	?>l7
in place of	BAf;
in posta	?HRY
in rechnung	<=p1
in regola	?H]M
in reken	XHY,
in reken gebracht	bS?1
in ritardo	B=YP
in sachen	;=>e
in segreteria	>A[P
in september	aKGD
in studio	^JX1
in tabaccheria	EG9h
in termijnen	:EW[
in the account	cGB@
in the app	HNAb
in the form	FMc>
in the hall	=FIe
in the post	G^R>
in the ¤	KLc=
in this	TF^@
in three	@F=d
in tien	b>AH
in tien keer	OI=[
in tien termijnen	e@I3
in twee	OD6e
in undici	aHF@
in undici rate	aHF@
in uw	K?_@
in uw bankapp	BGaB
in uw huisdierplan	[FT9
in vier	aE>S
in voller	]Y@;
in voller höhe	]Y@;
in writ	@AN[
in your	Z7QK
in your app	SM[<
in your card	^OU>
in ¤	D8cG
in ¤ #	D8cG
inactivo	&5{-
inbegrepen	DD>c
inc	?;Bg
incassa	aDF=
incassata	}%"1
incassata tramite	dJC=
incassato	q95-
incasseren	v/F,
incasseren _ #	jD98
incasseren _ op	gFE8
incasseren deze	6?l:
incasseren we	aFU9
incasseren wij	hF?:
incasseren ¤	jD98
incasseren ¤ #	jD98
incasso	U1c;
incasso #	m<D'
incasso # #	QCY=
incasso :	LCh,
incasso : nee	.Fs6
incasso : ¤	<Ke>
incasso _ #	c8U0
incasso _ de	>Ii8
incasso _ in	CNcF
incasso _ nee	.Fs6
incasso _ niet	CMaC
incasso _ nog	LOaA
incasso _ u	>Hi9
incasso _ ¤	<Ke>
incasso en	JLa;
incasso gaat	CNdE
incasso gaat in	CNcF
incasso is	9Hj8
incasso krijgt	CKa@
incasso krijgt u	CKa@
incasso loopt	LOaA
incasso loopt nog	LOaA
incasso mislukt	29r-
incasso niet	T=T8
incasso op	dJ<B
incasso op #	dJ<B
incasso teruggeboekt	?KbE
incasso van	_AK>
incasso van #	<IZP
incasso vanaf	?Jd;
incasso ¤	b?H-
incasso ¤ #	b?H-
incassobureau	75_L
incassodatum	y<<)
incassodatum #	y<<)
incassodatum # #	o?<4
incassodatum _ #	o?<4
incassokosten	-,p3
incl	:B@h
inclu	FLDa
includ	N3_H
includ #	INAa
includ _ your	aJR7
includ in	_Fc-
includ in your	aJR7
incluida	o228
incluida en	o228
incluido	O9aG
incluido _ el	LI_7
incluido _ la	QI_2
incluido _ su	VIV:
incluido en	U@XH
incluido en la	QI_2
incluido en su	VIV:
inclusief	>=^I
incluye	<=N^
incombe	9;^K
income	>5<k
indemnité	>=Ed
indemnité forfaitaire	@B@d
indennizzo	;BaD
indennizzo automatico	;BcA
index	A>Bd
indicando	;H:k
indicati	G8m3
indicato	X^4>
indietro	CKe<
indietro l'addebito	CKe<
indique	DF>b
indiqué	>IPX
indirizzo	C<Ae
ineen	<:bF
infantil	Q86c
inferior	CaR<
inferiore	?a]4
inferiore a	?a]4
info	<g/@
infolge	Hh7:
informamo	=LCh
informatie	YO6P
information	_d"E
information about	FBDa
information au	cC>B
information only	[^:7
informationen	A==f
informativa	cU5F
informativo	h_,-
informativo no	>cE>
informazioni	?=<e
informe	<FaK
infortunio	j9@5
infracción	DLDb
infraction	9ABd
infringement	;I]K
infringement notice	@T_<
inférieur	JcB>
inférieur _ #	JcB>
inférieur à	JcB>
inférieur à #	JcB>
ingebrekestell	<<La
ingehouden	a'h"
ingehouden _ de	iA1<
ingehouden _ pensioen	a>P:
ingehouden _ salari	dD4?
ingehouden _ uw	tC.<
ingehouden op	~9+,
ingehouden op pensioen	a>P:
ingehouden op salari	dD4?
ingehouden op uw	tC.<
ingeschreven	=6X]
ingetrokken	"~P"
ingetrokken _ #	?V^C
ingevolge	f;9F
ingevolge de	g<;>
ingezetenen	?;Af
ingrassia	CBFa
ingresa	_EJ:
ingresa en	EOaC
ingresado	@Gh8
ingresar #	??o7
ingresar # ¤	??o7
ingresar :	?@TT
ingresar : #	?@TT
ingresar _ #	?@TT
ingresar _ ¤	??o7
ingresarla	9Fr/
ingrese	96m@
ingrese _ importe	=:l;
ingrese el	=:l;
ingrese el importe	=:l;
ingreso	16^a
ingreso _ cuenta	=Em2
ingreso _ la	/IKj
ingreso en	/JMi
ingreso en la	/IKj
inh	8:>j
inhoud	^>T;
inhoud _ salari	_>L>
inhoud op	_>L>
inhoud op salari	_>L>
inhouden	JJn1
inicia	?E^Q
inkasso	05l8
inkl	39@n
inkomen	91>l
inkomstenbelast	XF8_
inleveren	:.Kc
inmuebl	?C?b
inner	DBEa
innerhalb	@?Hc
innerhalb _ #	FGEa
innert	@CLY
inning	aBU?
inoltre	>@?g
inquilino	DBbG
ins	79Ck
inschrijfgeld	>Nd*
inschrijfgeld vervalt	@YY-
inscription	:?<l
inscrit	J:WL
inside	HaG?
insieme	R4RW
insoluta	3-t/
insoluto	"G~%
insoluto #	7=j8
insoluto _ #	/>o9
insoluto _ ¤	=Bg;
insoluto sdd	;=g:
inspection	@DZR
installment	5@.u
installment of	FMGa
instalment	EK9g
instalment #	TD7Z
instalment # #	=HKc
instalment # may	?MKa
instalment # of	gHA<
instalment _ #	2F?p
instalment _ may	?MKa
instalment _ of	gHA<
instalment _ out	gKG:
instalment _ was	LMa@
instalment _ ¤	JG7f
instalment of	HE7h
instalment of ¤	PH:^
instalment on	aOa=
instalment premium	EECa
instalment ¤	>KDf
instalment ¤ #	>KDf
instead	>aHB
institution	?=_Q
institution financière	IJj4
instruct	<EFf
instruction	XFp(
instruction _ been	FJbH
instruction _ ¤	VLZ=
instruction for	SJa7
instruction for ¤	VLZ=
instruction has	FJbH
instruction has been	FJbH
insufficiente	35s4
insufficiente _ ¤	B@b@
insuffisant	/@s3
insuffisante	9Ah?
insuficiente	86i=
insur	@A@c
insurance	;5aY
insurance #	;IaD
insurance :	G>m/
insurance : ¤	UL_4
insurance _ #	CLBe
insurance _ directly	cD>B
insurance _ finish	=HTV
insurance _ paid	:J]I
insurance _ ¤	TJ^:
insurance company	e@F9
insurance company directly	cD>B
insurance has	:GUU
insurance has finish	=HTV
insurance paid	4JVS
insurance premium	[E>M
insurance to	cL:O
insurer	Z>IL
insurer _ paid	[G<Q
insurer _ settl	cECA
insurer has	Z;GL
insurer has paid	[G<Q
insurer pays	UK9^
int	W89a
int #	:@Eg
intanto	>Ef<
integralmente	Ke=G
interac	DJaG
interamente	jB5<
interamente _ carico	dF:A
interamente a	dF:A
interamente a carico	dF:A
interes	33Ig
interes _ demora	EF@a
interes de	EF@a
interes de demora	EF@a
interesado	G>bC
interessi	1-Ta
interessi _ mora	F:O_
interessi di	F:O_
interessi di mora	F:O_
interest	:8>o
interest _ #	HJ=e
interest _ on	DLAa
interest free	ML;e
interest is	IJaB
interest rate	>J?f
interest rate on	ELAa
interior	D[T;
internet	-.Wa
interno	>>a[
intero	SdP"
intero _ da	B=aI
intero dal	XA=X
interruption	=A^P
intervention	D]W9
intervention _ votre	TFW7
intervention de	TFW7
intervention de votre	TFW7
intervento	A[?Z
interé	FH;f
intestatario	,3jH
intestato	<E>e
into	D@ZR
intrekken	@Dh9
intrekken van	@Dh9
intussen	FAAb
intégral	pE+J
intégral _ à	aN?K
intégral reste	aN?K
intégral reste à	aN?K
intégralement	:zB&
intérêt	9;3n
intérêt _ #	@?:i
intérêt de	BE@d
inutile	lF49
inutilmente	GI@b
inutilmente tale	HIBa
inutilmente tale termine	HIBa
inv	1[OH
inv #	8RUK
inv # please	N>aG
inv _ please	N>aG
invece	?JXU
inviamo	@EZP
inviato	a]4A
invita	BfI3
invita _ casa	Cg>2
invita la	Cg>2
invita la casa	Cg>2
invitiamo	BJDa
invoic	d8W;
invoic _ your	bGB>
invoic for	kD<5
invoic to	GJb<
invoice	<MYR
invoice #	?Q[C
invoice # #	5AaH
invoice # in	Ha=B
invoice :	DFCa
invoice _ #	0IZP
invoice _ :	=WE]
invoice _ a	KP9a
invoice _ been	Vg2=
invoice _ due	HDc?
invoice _ full	dW6<
invoice _ in	:bQ:
invoice _ inv	C@a@
invoice _ invoice	C=g9
invoice _ not	@@h:
invoice _ the	aC=G
invoice _ your	aB<[
invoice _ ¤	L]8[
invoice date	@JFi
invoice date :	>LNc
invoice follow	G_^4
invoice for	Hn*=
invoice for your	aB<[
invoice for ¤	M^:T
invoice has	XWI?
invoice has been	Xd3A
invoice in	eO9<
invoice in full	eO9<
invoice inv	JaG;
invoice inv #	JaG;
invoice no	D=Ka
invoice no #	D=Ka
invoice not	Hb?B
invoice on	HfA9
invoice payable	C:i:
invoice payment	EFa@
invoice replac	C<j4
invoice sent	F?c@
invoice statu	Hg=:
invoice statu :	Hg=:
invoice supersed	@<d=
invoice was	LT[?
invorder	Z@ZF
invullen	79q2
invullen _ en	DHb@
invullen en	CDd<
invullen in	>>c?
invullen ondertekenen	DHb@
invullen ondertekenen en	DHb@
inès	:;Ch
io	3?Jg
iron	?@Eb
irpf	WO5]
irpf #	@69k
irrtümlich	7y*-
irrtümlich _ bitte	Ch9:
irrtümlich _ sie	JaAB
irrtümlich an	JaAB
irrtümlich an sie	JaAB
irrtümlich erstellt	Dd?<
irrtümlich erstellt bitte	I_D@
is #	P42c
is # #	?KGa
is _ #	9@=s
is _ ;	<]a9
is _ afgeschreven	CXN<
is _ amount	EHBb
is _ an	Dk5:
is _ and	F_Q@
is _ at	@D^H
is _ be	CMGa
is _ before	EE@c
is _ betaal	A?l8
is _ betaald	^A>O
is _ bill	8Dm8
is _ by	M;f>
is _ credit	^VM3
is _ de	9a[)
is _ debit	TIa5
is _ deze	<9e@
is _ due	B<XN
is _ easiest	GNb?
is _ eigen	8Fh=
is _ factuur	Lj3C
is _ february	BKMa
is _ for	i6+S
is _ from	dI:M
is _ gecrediteerd	<b?H
is _ gelukt	8F]N
is _ het	8[WD
is _ in	I=8h
is _ its	NfC6
is _ kwijtgescholden	Ce>9
is _ maak	?Di5
is _ mogelijk	DAg9
is _ niet	96Ta
is _ of	EEa@
is _ on	=UJW
is _ op	e93Q
is _ opeisbaar	=>YT
is _ open	DIa@
is _ paid	ZH<U
is _ pay	DKg:
is _ payable	FJbA
is _ payment	GNn1
is _ reken	5o4<
is _ right	ECaA
is _ te	=WRD
is _ ten	FaG?
is _ to	Q@[F
is _ u	'q@L
is _ until	>G?e
is _ uw	1^b/
is _ voor	0Bn;
is _ we	^<;N
is _ wij	DEcB
is _ within	MK;d
is _ ¤	]>QI
is a	=ATa
is a bill	8Dm8
is a credit	FX^;
is added	BGBj
is afgewezen	H=aB
is al	V@TA
is al betaald	aB?G
is at	BBBb
is being	eFC;
is betaald	=>]Q
is bij	;?ZR
is bill	]=Q;
is bill for	i@=3
is bill to	GL_?
is binnen	g44L
is book	GEGa
is cancell	IQ>Y
is charg	aHa<
is clear	[L@M
is clos	Hf7B
is dan	HN?a
is door	8Hl=
is door uw	8Hl=
is due	2iT?
is due #	DJ@h
is due at	LMd<
is due on	=V9f
is due within	MK>a
is enclos	ND?]
is for	a9_7
is for your	bJA@
is free	C]@P
is geannuleerd	8f@D
is gecrediteerd	<_ME
is geen	1QHX
is geen factuur	Lj3C
is geen reken	5o4<
is geheel	S]>E
is gestopt	BIf>
is geweigerd	2Bm9
is given	KH_@
is het	<4UY
is in credit	aR>@
is includ	_G@H
is ingehouden	dG?>
is ingehouden op	dG?>
is ingetrokken	4gF?
is just	gE=9
is komen	=WRD
is komen te	=WRD
is mislukt	IFc1
is niet	0JgB
is niet afgeschreven	CXN<
is niet gelukt	8F]N
is no	IY:Y
is nog	96Qc
is nog niet	96Ta
is not an	Dk5:
is not paid	ON=d
is now	I5dE
is now a	=DXU
is now due	F>aI
is now payable	FJbA
is now your	@JaD
is nu	9<]P
is nu opeisbaar	ABb?
is off	'8ZR
is on	dT*F
is on #	K@@_
is on its	NfC6
is only	S@EZ
is op	16ZW
is op #	5>]N
is open	DGcC
is owing	Bf=;
is paid	G>aJ
is paid by	SL@a
is paid in	@NHa
is payable	4DaM
is payable by	GJd>
is paying	dLD:
is per	?d=E
is ready	@DUU
is receiv	HICa
is reduc	OMc=
is remov	Ki2?
is requir	aA=R
is schedul	_LX<
is schedul for	aLDB
is shown	9Hh=
is still	<Ci>
is still open	DIa@
is taken	a?K?
is the	F;cF
is the easiest	GNb?
is to	BK>g
is to be	CMGa
is u	Dg>4
is u ten	FaG?
is used	ENFa
is uw	<CcH
is van	V[.U
is van #	@_DE
is verlopen	5An5
is verrekend	aDV4
is verrekend met	cEAI
is vervallen	2aY2
is vervallen u	@]FI
is void	@>aD
is voor	0Om3
is voor eigen	8FfA
is voor u	CGf;
is voor uw	AXY8
is withdrawn	?l27
is wrong	ML:e
is your	>3jH
is your to	AIk3
is ¤	T6(i
is ¤ #	T6(i
isapre	kD69
iscritto	AB8h
iscrizione	EK_8
isee	/TSV
isee sotto	>a>H
isee valido	9;V[
isn't	29@m
isn't _ yet	<EKY
issu	=[+a
issu #	;>Lm
issu # #	DEMb
issu _ #	O=G[
issu _ error	GdF6
issu in	GdF6
issu in error	GdF6
issue	?EBj
issue date	DEGa
issuer	FOa?
ist	6[JY
ist _ #	TR6X
ist _ beglichen	g>7>
ist _ bitte	;Kn2
ist _ das	Ce:B
ist _ es	:Q_=
ist _ ihre	Nb>F
ist _ lastschrift	JNd=
ist _ mit	IF@a
ist _ nicht	9Ni7
ist _ offen	D?ZK
ist _ rechnung	Z_9@
ist _ unterschrift	J?XP
ist _ weil	aFO<
ist _ wenn	DL?b
ist abgelaufen	DHe>
ist alle	aE=C
ist am	U5;a
ist am #	]:?R
ist an	@<UV
ist an die	C>f;
ist aufgehoben	Gi84
ist bei	>AdE
ist bereit	i<:;
ist bis	B=De
ist damit	Ee@@
ist das	>CdF
ist der	87Hh
ist die	5FKc
ist die rechnung	@_BP
ist durch	^V9A
ist einzuzahlen	>8j6
ist erledigt	KW?S
ist es	A>9k
ist für	[I=Y
ist gegenstandslo	5z+,
ist hinfällig	@e<?
ist ihr	=B_L
ist keine	BeC:
ist keine rechnung	KaE?
ist nach	KEAa
ist nicht	[a;C
ist nicht zu	__;2
ist noch	:3hB
ist noch nicht	B;o4
ist ohne	I?XQ
ist ohne unterschrift	J?XP
ist ungültig	I=bG
ist von	;Ig>
ist zum	<aO<
istanza	?6k9
istanza _ autotutela	FAaA
istanza di	?7j:
istanza di autotutela	FAaA
istat	@36r
istituto	FBBa
it	JHAf
it #	kD/C
it _ #	RD?Z
it _ :	aNCE
it _ a	FI@d
it _ been	A@Bb
it _ by	FH?e
it _ declin	>H^H
it _ from	@Le@
it _ i	^J?Q
it _ is	FDaA
it _ on	eKB?
it _ paid	BNGa
it _ sent	Kc<?
it _ so	XOa@
it _ the	S?>_
it _ us	@I]M
it _ ¤	BC:h
it again	eYQ2
it again on	eMH=
it and	DCAa
it back	=EfC
it back from	@Le@
it by	<BaT
it for	QZ=T
it goes	ELGa
it now	HGaB
it off	AKEc
it on #	>MHe
it over	aMC@
it so	@F<f
it to	>ELa
it up	<aD]
it was declin	>H^H
it was sent	Kc<?
it within	NF6k
it within #	NF6k
it won't	EHBa
it'll	eI>C
it'll be	aKEE
it's	H3:l
it's _ #	FICc
it's ¤	FJCb
it's ¤ #	FJCb
item	E;[Z
its _ the	EJi4
its part	>Jh:
its share	7JYP
its share the	KNa<
its way	MfB8
itself	D>^M
itself _ #	HJ@^
itv	>DCa
iv	>6Bh
iva	_H+Y
iva #	6><p
iva # %	<AAi
iva _ #	X:@a
iva _ %	<AAi
iva compresa	@BK_
ivtm	V^R5
j	a,2R
j pruett	iLE4
j'ai	;[6a
ja	p2%R
jaar	@IAe
jaar _ de	U:[F
jaar aan	eD@<
jaar in	FGf<
jaar na	II;d
jaarafreken	>da4
jaarnota	]@:P
jahr	K/^I
jahr #	6>cD
jahr :	8?UT
jahr : #	8?UT
jahr _ #	7?RX
jahr _ nicht	JDa@
jahre	9,YX
jahre aufbewahren	JI>a
jahren	FK7h
jahresabrechnung	]A=T
jahresbeitrag	X:YC
jan	J61o
jan #	RA>^
jan # #	V@=P
jan _ #	T==T
jan mar	:FIa
januar	5J-u
januar #	J87m
januar _ #	@B=f
januari #	K>,e
januari _ de	@L>d
januari _ u	?KaK
januari af	?KZS
january	QG=a
january #	WC?^
january # #	P?;W
january # :	=NLe
january # and	bIH?
january # balance	CNHc
january # or	MOBa
january # so	JHFa
january # we	KM=d
january # ¤	4JFv
january ?	IJFa
january _ #	V>8X
january _ :	<KIi
january _ and	bIH?
january _ balance	CNHc
january _ march	0MNq
january _ or	MOBa
january _ please	GMEa
january _ so	JHFa
january _ the	?LId
january _ this	FXY>
january _ we	KM=d
january _ ¤	4IEv
january so this	FXY>
january ¤	RF@W
january ¤ #	RF@W
janvier	Z:7]
janvier #	EA3i
janvier _ #	<KBh
janvier au	BLIa
janvier et	eF<E
janvier la	<IdC
jardin	?:@f
jaren	7>Cn
je	Q7Bd
je #	WJ?V
je # ¤	WJ?V
je _ #	CHaK
je _ betaalt	^FH;
je _ binnen	K]@T
je _ contributie	CU]4
je _ door	WLU=
je _ is	Z<X?
je _ niet	IDcB
je _ op	aGLD
je _ vous	=dCD
je _ worden	=>k4
je _ zelf	<IaL
je _ ¤	WJ?V
je baas	aFJ<
je baas betaalt	aFJ<
je bank	ZJb8
je bent	]aA?
je betaalt	=Ll7
je creditcard	NE_<
je dat	@GaK
je de	CU]4
je de contributie	CU]4
je deze	<:Kb
je gewoon door	WLU=
je hebt	=Xf0
je kunt	?[8Z
je licentie	VGY?
je n'ai	?KaD
je ne	;VAY
je ne vous	?dD;
je rechnung	FJc>
je reken	g=R4
je vous	W=BT
je werkgever	SIX<
jean	:<=k
jede	[D9W
jede jahr	_J@I
jeden	C@<g
jeder	=<;i
jederzeit	AFt,
jene	C^N?
jene _ #	C^N?
jene vom	C^N?
jene vom #	C^N?
jens	<=Ai
jeter	Eg9<
jetez	:n7/
jetzt	H;?e
jeudi	DBDd
jeugdfond	m4Q&
jeugdfond betaalt	THV?
jeugdfond sport	n990
jeweil	_?/P
jeweil #	aG;L
jeweil zum	AICb
job	<U<^
jobcenter	l0e&
jobcenter _ die	@LH]
jobcenter zahlt	;Lh<
jobcenter überweist	^KL=
jobticket	aBM<
jobticket :	cD??
joe	X=WI
joignez	=;VR
joignez un	E@f=
join	SC?[
joindre	5EWU
joint	S=WJ
jona	=<[Z
joost	BB@b
jori	a?@D
jour	DHDe
jour :	CNd=
jour _ facture	@^DK
jour _ vous	JJc;
jour _ à	FJ=d
jour aprè	CJEa
jour de	?aGF
jour le	FGd>
jour même	KBaC
jour ouvré	]H?N
jour pour vous	JJc;
jour à	JJAa
journalier _ :	^G[0
journalier hospitalier :	^G[0
judgment	ACHa
judicial	bJ@=
judo	O;^F
juev	BIBc
jugendamt	a8SH
jugendamt übernimmt	YGU>
juillet #	EK@a
juin	aCFF
juiste	;e?>
jul	4;Xd
jul #	>FFa
jul sep	=?Af
juli	Q.cC
juli :	<G>d
juli _ #	CH>b
julio	T@TL
julio _ #	VJ?U
julio de	ZK?Q
julio de #	ZK?Q
julián	ZUJ:
july	W>]=
july #	,E@|
july # #	AEEg
july _ #	AEEg
jun	j91B
june #	JK0n
june # #	;>Bl
june # ¤	CKKa
june _ #	;?@n
june _ ¤	CJ@i
june and	OKa>
june to	HNaA
juni	a?UF
juni #	6/Ua
juni # :	FH<b
juni :	@3YN
juni _ :	FH<b
juni _ op	F[S=
juni tot	FDb@
junio _ #	V@>X
junio de	=BFf
junio de #	=BFf
junio y	^VO2
junior	N:<a
juniper	A=@b
junta	(VEf
junta _ #	@JFa
junta _ le	Dg7E
junta _ no	I2jI
junta de	>@Gc
junta directiva	>Ta6
junta directiva le	Dg7E
junta directiva no	I3kD
junto	_I>R
junto con	_I>R
juridictionnelle	a6b3
juridictionnelle _ :	a?J?
juridictionnelle partielle	>Fd=
juridictionnelle totale	b?=B
juridictionnelle totale :	b?=B
jurídica	MBa:
jurídica gratuita	FEaA
jusqu'au	H<*o
jusqu'au #	I=1i
jusqu'au # #	@D?h
jusqu'au _ #	@D?h
jusqu'à	DBe>
just	lB:E
just _ you	bIB=
just a	cHA>
just so	bIB=
just so you	bIB=
justificante	=:UX
justitie	C[Q:
justitie _ de	Ja;F
justitie heeft	FaDA
justitie heeft de	Ja;F
juzgado de	>H<f
jährlich	I63j
jänner	763s
jänner #	A=Ae
k	2T3^
k #	K8Ac
k _ #	;hE9
k:after	D8Z]
k:after _ bill	>WX?
k:after _ can	HFBb
k:after _ contract	LHb>
k:after _ dated	CK?e
k:after _ deliver	GLd=
k:after _ ends	F?YP
k:after _ goeson	dFP8
k:after _ insurance	@G]K
k:after _ money	M?h<
k:after _ not	FE>f
k:after _ owed	DIAe
k:after _ pay	W5a4
k:after _ refund	JMc=
k:after _ rent	MJa?
k:after _ send	;@m:
k:after _ starts	<G_L
k:after _ subscri	PAa@
k:after _ tell	?a>F
k:after _ we	G:PY
k:after _ year	?FVN
k:after amount	<<dF
k:after by	MNAa
k:after dated	VG:_
k:after day	A@Cd
k:after debit	;BfG
k:after ends	B>?h
k:after instalment	G6;k
k:after insurance	<Mf=
k:after lateby	;FQV
k:after money	=8bG
k:after month	<JYT
k:after not	A4_P
k:after owed	42_R
k:after owed dated	DMGa
k:after pay	O5r(
k:after pay you	CJaA
k:after premium	?2m>
k:after premium pay	I;e=
k:after price	?Cu,
k:after price money	GJk5
k:after received	5QOX
k:after received you	>[LP
k:after refund	>[a9
k:after send	BBg=
k:after tell	=BYP
k:after visit	dBM4
k:after we	V<JS
k:after year	O:F_
k:after you bill	Ia=Q
k:after you deliver	HLe;
k:after you ends	H?XQ
k:after you insurance	@Jk9
k:after you pay	c?F8
k:already _ already	;Dh:
k:already _ amount	,?eN
k:already _ before	BBaI
k:already _ bill	_9BR
k:already _ cancel	9BgA
k:already _ day	TK8d
k:already _ debit	aGEK
k:already _ from	[L>Q
k:already _ if	8QPV
k:already _ instalment	aI]3
k:already _ insurance	a=J<
k:already _ money	#ae@
k:already _ month	BLAb
k:already _ not	^2JM
k:already _ pay	SFc3
k:already _ please	Q:NV
k:already _ tell	AC8j
k:already _ thanks	YM?[
k:already _ we	?IaL
k:already amount	6UaF
k:already amount pay	@>iC
k:already apply	==g?
k:already before	V@V6
k:already bill	m6<J
k:already cancel	><fJ
k:already day	]F.g
k:already debit	R@x"
k:already debit you	cJ?B
k:already discount	e?K4
k:already dunning	@XZ<
k:already ends	aAKB
k:already if	T;XG
k:already insurance	Gb7@
k:already itself	L@a=
k:already itself not	FAc?
k:already lateby	=Ci;
k:already money	@fN/
k:already month debit	LJc2
k:already must	1FXS
k:already new	eJ@>
k:already not	+o?N
k:already not if	;RMV
k:already not money	IaE;
k:already not you	0fV9
k:already owed	HHaJ
k:already paid	g//S
k:already paid can	LGaE
k:already paid money	9ICe
k:already paid not	V?SF
k:already pay	K9p.
k:already pay already	;Dg:
k:already pay by	BNaG
k:already pay money	J>cH
k:already pay not	:HRX
k:already pay you	ZDS3
k:already premium	8>j:
k:already received	KB^=
k:already rent	ZIQ?
k:already send	3?_P
k:already tell	JK>]
k:already we	kE*M
k:already we pay	WM9]
k:already you	k,I?
k:already you insurance	a=J<
k:already you money	1Bq2
k:already you not	j?87
k:already you pay	^>L?
k:amount _ apply	@a9U
k:amount _ bill	RaAC
k:amount _ by	P=NU
k:amount _ contract	ENc@
k:amount _ dated	aHX9
k:amount _ debit	]AY8
k:amount _ from	r>>6
k:amount _ if	G:^O
k:amount _ instalment	aOT?
k:amount _ lateby	@JM[
k:amount _ month	A9hE
k:amount _ not	GYW;
k:amount _ owed	bD_2
k:amount _ pay	V=VI
k:amount _ period	iG9:
k:amount _ please	JaBM
k:amount _ refund	^i,0
k:amount _ rent	QFZ;
k:amount _ tell	j9=D
k:amount _ we	a@9R
k:amount _ within	DH9g
k:amount _ year	@MNY
k:amount _ you	bI=L
k:amount after	.UgA
k:amount after money	6DaF
k:amount already	_MJ<
k:amount already you	VBV?
k:amount apply	?CZa
k:amount apply you	@L[T
k:amount before	55cV
k:amount bill	aa)F
k:amount bill money	H:Eb
k:amount cancel	Ij6<
k:amount closed	?=bC
k:amount dated	HJcA
k:amount day	^GQ>
k:amount debit	y6F*
k:amount debit money	aFHD
k:amount ends	Q@RP
k:amount from	L9aK
k:amount from you	P>SQ
k:amount goeson	CCc=
k:amount guarantee	dI?C
k:amount if	aFKC
k:amount if debit	bOGF
k:amount itself	]HO>
k:amount lateby	9BHd
k:amount money	2]ZK
k:amount money debit	kD>9
k:amount money if	BMAe
k:amount money must	LL<a
k:amount money not	>Pa?
k:amount money owed	B?[O
k:amount month	@D@d
k:amount must pay	JJc?
k:amount new	>6Hc
k:amount not	%aaM
k:amount not apply	Bb@D
k:amount not debit	9Bl9
k:amount not owed	IaO<
k:amount not pay	YLR?
k:amount not we	HG@a
k:amount owed	M=fA
k:amount owed by	KL>e
k:amount owed dated	aHX9
k:amount owed you	iJ:9
k:amount paid	@C[T
k:amount paid money	=C=g
k:amount pay	H0O_
k:amount pay by	WA>W
k:amount pay money	V9HY
k:amount pay we	?KVS
k:amount please	R6SQ
k:amount please amount	XLT>
k:amount please money	;MdG
k:amount please not	E<hB
k:amount please pay	;NgH
k:amount premium	?C^H
k:amount received	_9%J
k:amount refund	>u=%
k:amount refund money	<p7-
k:amount refund you	Qa?=
k:amount rent	aG@E
k:amount tell	OS=R
k:amount we you	G@aO
k:amount year	]D7P
k:amount year we	bI=A
k:amount you	cVF:
k:amount you before	RMa<
k:amount you bill	ObK2
k:amount you contract	ENd?
k:amount you debit	V>TF
k:amount you from	gJA;
k:amount you if	VCZ7
k:amount you money	KY1_
k:amount you month	6Ca^
k:amount you must	DHl6
k:amount you not	Aa;S
k:amount you owed	R9]G
k:amount you pay	=@S]
k:amount you please	K^G>
k:amount you refund	[a13
k:amount you rent	RFZ:
k:amount you tell	d<GB
k:amount you we	aI;N
k:apply	BMaG
k:apply _ amount	SJa9
k:apply _ bill	a>BN
k:apply _ debit	FKd>
k:apply _ if	D>h;
k:apply _ instalment	JF?a
k:apply _ money	YUX<
k:apply _ month	EK8e
k:apply _ new	LK]?
k:apply _ not	>_?O
k:apply _ owed	E=l7
k:apply _ pay	a9Q;
k:apply _ tell	D@YX
k:apply _ we	CaO@
k:apply after	<FO_
k:apply amount	]QT1
k:apply amount money	JaI>
k:apply amount owed	E?f>
k:apply amount pay	bHB?
k:apply bill	]CW?
k:apply by	?NUO
k:apply debit	<Cs.
k:apply ends	??e<
k:apply from	g9BB
k:apply guarantee	FAbH
k:apply if	7_V<
k:apply money	H/^Q
k:apply money amount	BNh8
k:apply month	E?d;
k:apply not	L1l=
k:apply owed	FDf<
k:apply pay	@k8K
k:apply premium	;QaA
k:apply premium money	<?ZM
k:apply refund	=>aO
k:apply tell	M]?O
k:apply you	M:TT
k:before _ contract	KI>c
k:before _ cut	IKAb
k:before _ dated	DJh<
k:before _ debit	SPV?
k:before _ from	GIg8
k:before _ insurance	kE4=
k:before _ money	M)OY
k:before _ not	W_%^
k:before _ owed	JIa@
k:before _ pay	8cLB
k:before _ premium	DgN8
k:before _ refund	CFf8
k:before _ tell	^?:S
k:before _ we	8Za;
k:before already	6>n6
k:before amount	ba@4
k:before amount money	WMY>
k:before dated	=@l<
k:before debit	>;mA
k:before deliver	ET_>
k:before ends	?PIZ
k:before goeson	_H=N
k:before if	K@Aa
k:before if you	ZM@U
k:before instalment	H@UR
k:before instalment if	>MaK
k:before insurance	_F<M
k:before money	<7eJ
k:before money pay	NNaB
k:before month	:Ei?
k:before new	]=5Y
k:before not	X]C>
k:before not cancel	FDd9
k:before not pay	Hb<F
k:before not you	E^5^
k:before owed	78aK
k:before owed money	>?La
k:before pay	O2m1
k:before pay money	DCe:
k:before pay not	cD@A
k:before pay you	BMk6
k:before premium	@=QW
k:before received	6=8k
k:before renew	HNc=
k:before rent	CAc?
k:before send	A[>Y
k:before tell	VG:Z
k:before we	M[:U
k:before we from	YLQ@
k:before we money	?EEc
k:before we not	GQ9b
k:before we you	_B<L
k:before you can	LKa@
k:before you contract	KI>c
k:before you dated	KNd9
k:before you debit	aFH=
k:before you insurance	gG:>
k:before you money	_;R1
k:before you not	<i8J
k:before you pay	<_H:
k:before you refund	GG_@
k:before you we	GMd@
k:bill _ already	L6YT
k:bill _ amount	F?kB
k:bill _ apply	>UTJ
k:bill _ before	8fJC
k:bill _ bill	=aX:
k:bill _ can	ShH.
k:bill _ cancel	CTX=
k:bill _ day	;EjB
k:bill _ debit	_3a0
k:bill _ ends	NVR?
k:bill _ form	_?Z4
k:bill _ goeson	FIe>
k:bill _ guarantee	AaDE
k:bill _ if	X=m%
k:bill _ itself	2:r;
k:bill _ must	aQI8
k:bill _ new	Dg:<
k:bill _ not	b^E-
k:bill _ owed	8.r@
k:bill _ paid	d2a-
k:bill _ pay	NCn/
k:bill _ permit	<H_O
k:bill _ please	QTS?
k:bill _ received	HaO?
k:bill _ refund	=Ph7
k:bill _ rent	aK9I
k:bill _ send	IQd:
k:bill _ tell	_BV8
k:bill _ thanks	aBCB
k:bill _ valid	Cf5V
k:bill _ within	A=WR
k:bill _ year	;>N^
k:bill _ you	Lea&
k:bill after	:D_K
k:bill after pay	BHd=
k:bill after you	AHg?
k:bill already	aGW7
k:bill already not	a[6@
k:bill already paid	q853
k:bill amount	VVX(
k:bill amount money	VR8Y
k:bill amount owed	>5o9
k:bill amount pay	:;z'
k:bill amount you	aV;<
k:bill apply	?4r=
k:bill apply money	JDaI
k:bill born	EM_8
k:bill by	9MaG
k:bill can	9kS.
k:bill can you	CaMD
k:bill cancel	;~=%
k:bill cancel already	GCaD
k:bill cancel amount	L@bJ
k:bill cancel bill	Ih?@
k:bill cancel not	=n;D
k:bill cancel you	AaS5
k:bill closed pay	MJa?
k:bill contract	FIf>
k:bill dated	<PEf
k:bill day	X8[B
k:bill debit	~26%
k:bill debit not	j??=
k:bill debit you	R?U>
k:bill ends	6RWQ
k:bill ends not	Af]"
k:bill ends you	:_X9
k:bill from	?]RD
k:bill from you	<dA=
k:bill goeson not	EEaE
k:bill if	_Q5P
k:bill if cancel	GUR@
k:bill if debit	fFH9
k:bill if you	iD<:
k:bill instalment	98Ma
k:bill insurance	aC4J
k:bill itself	E=gA
k:bill itself not	GAaD
k:bill lateby	G@bC
k:bill money	7@Ik
k:bill money already	H?dF
k:bill money can	aKG:
k:bill money day	MMk/
k:bill money if	lJ@7
k:bill money not	HD:g
k:bill money owed	FD>d
k:bill month	XJ<[
k:bill must	=@dF
k:bill must you	GAh:
k:bill new	2Wp%
k:bill new amount	A6u-
k:bill new pay	HBaB
k:bill not	?VZD
k:bill not apply	EVY:
k:bill not debit	O3k*
k:bill not if	EAaE
k:bill not must	cA>D
k:bill not paid	0;y1
k:bill not pay	YRF@
k:bill not please	FI_=
k:bill not valid	Cf5V
k:bill owed	=%u?
k:bill owed money	D=Bb
k:bill paid	|:>(
k:bill paid by	aK:T
k:bill paid debit	dK=I
k:bill paid from	<NfA
k:bill paid thanks	aBCB
k:bill paid you	[T>C
k:bill pay	o"b"
k:bill pay by	KHc>
k:bill pay money	82w6
k:bill pay not	UWM6
k:bill pay owed	EFa@
k:bill pay we	]=PB
k:bill pay you	JEg7
k:bill period	38=p
k:bill period amount	GF@_
k:bill please	=hR3
k:bill please not	>bEE
k:bill please pay	FFe?
k:bill please we	Ec?;
k:bill premium	SP@S
k:bill price	@Ed?
k:bill price money	AHh8
k:bill refund	&qQ"
k:bill refund amount	8bQ<
k:bill refund you	C=i=
k:bill rent	P;dA
k:bill send	CdP:
k:bill send we	SCa<
k:bill subscri	]=AM
k:bill tell	cT7I
k:bill tell amount	OE]?
k:bill tell by	IaL@
k:bill tell you	>e?>
k:bill valid	8cL4
k:bill we	HYb1
k:bill we can	JHaB
k:bill we send	JJaA
k:bill we you	>ZSG
k:bill within	2:[U
k:bill year	]0XB
k:bill year insurance	gF:;
k:bill year you	=I^J
k:bill you	[Pg"
k:bill you amount	7^LH
k:bill you can	CkD2
k:bill you day	OKe4
k:bill you ends	PWT7
k:bill you from	bN<K
k:bill you if	YO@S
k:bill you new	GaB?
k:bill you not	f5N8
k:bill you owed	CAg?
k:bill you paid	a>H<
k:bill you pay	Y>]3
k:bill you permit	<H_O
k:bill you please	Dd?D
k:bill you we	T@KW
k:born	05Jn
k:born not	E@g:
k:by	EIMa
k:by _ bill	8TaD
k:by _ by	FJ?g
k:by _ can	7ZTL
k:by _ cut	JN@b
k:by _ dated	;fL?
k:by _ debit	aCd/
k:by _ deliver	MN@a
k:by _ dunning	NM@a
k:by _ form	GMb@
k:by _ if	OJ>c
k:by _ instalment	XJ:a
k:by _ insurance	IJ>b
k:by _ itself	LLbB
k:by _ lateby	FJg<
k:by _ new	ZE@T
k:by _ not	:r.E
k:by _ paid	8IWR
k:by _ pay	PJo*
k:by _ permit	TLd7
k:by _ please	>QA_
k:by _ premium	WAf4
k:by _ received	fI8C
k:by _ thanks	bK3D
k:by _ within	GMn3
k:by _ year	BJe>
k:by already	O;KX
k:by amount	AE;f
k:by bill	@w15
k:by bill dated	JcA@
k:by bill not	Hf;<
k:by cancel	GE:g
k:by closed	JF=b
k:by contract	LFc<
k:by dated	;Ub=
k:by dated can	K^@E
k:by day	;BYR
k:by day tell	JH=e
k:by debit	J@fD
k:by debit money	=F[X
k:by debit pay	JOa@
k:by debit permit	ULd6
k:by discount	LM:d
k:by dunning	ZdA-
k:by ends	2C^K
k:by ends year	GMl5
k:by form	;GTW
k:by if	FLCa
k:by insurance	PG^=
k:by insurance money	TKa7
k:by itself pay	IOd:
k:by lateby	CHFa
k:by money	5IaS
k:by money pay	:Fk8
k:by month	TB;a
k:by month owed	eLA7
k:by must	@Cj8
k:by not	cJ)Y
k:by not pay	>XMP
k:by notice	IXc8
k:by owed	^GU>
k:by owed debit	ZNY9
k:by owed instalment	ZM<a
k:by owed money	aN<I
k:by owed please	@LWR
k:by owed we	0MUV
k:by owed you	QI^2
k:by paid	?E<h
k:by pay	U7[I
k:by pay money	@N?c
k:by pay we	aG;T
k:by permit	bJ[4
k:by please pay	_IJ9
k:by premium	GcM:
k:by price	F:aF
k:by refund	YTO@
k:by refund debit	ZK]6
k:by send	HGBa
k:by tell	9:Jb
k:by thanks	?M_D
k:by unless	FK5m
k:by we	7SWO
k:by we discount	OO>b
k:by we not	If@=
k:by we pay	DJb@
k:by year	J>5j
k:by you can	:HaI
k:by you ends	aEY>
k:by you insurance	IJ>b
k:by you money	GMcB
k:by you month	ZIQ;
k:by you not	HY<Y
k:by you owed	9Kf=
k:by you we	DMj7
k:can	4E[d
k:can _ amount	7=m?
k:can _ bill	T?n-
k:can _ cancel	LAAb
k:can _ day	LJ1o
k:can _ debit	29aS
k:can _ dunning	H?h8
k:can _ from	6Aj>
k:can _ if	H:aH
k:can _ instalment	AJg>
k:can _ lateby	HKaE
k:can _ money	UC8a
k:can _ month	EH=g
k:can _ not	Ba?Q
k:can _ owed	>@eC
k:can _ pay	?@r9
k:can _ please	DJn4
k:can _ premium	@:fB
k:can _ price	JCg:
k:can _ refund	KLe9
k:can _ we	?]FS
k:can _ within	JEj8
k:can _ you	:;cO
k:can apply	@9N^
k:can bill	?IRW
k:can bill you	HC?a
k:can cancel	G3dJ
k:can cancel by	MKa@
k:can cancel you	OMa@
k:can contract	MI9e
k:can cut	GI<e
k:can debit	4ChA
k:can from	;HSU
k:can from you	?LMZ
k:can goeson	IN?a
k:can guarantee	IKBa
k:can instalment	IJd;
k:can insurance	VD;^
k:can money must	MPa>
k:can not	77Jd
k:can not owed	DGdB
k:can not pay	HJg7
k:can not please	JMd:
k:can owed	E@f;
k:can paid not	IKe;
k:can pay	/>Xa
k:can pay amount	=Kk;
k:can pay debit	6H]M
k:can please	WFa<
k:can premium	>B]I
k:can refund	C@y(
k:can refund you	FBm3
k:can send	GEk5
k:can subscri	HKd<
k:can tell	CFDb
k:can visit	]GP=
k:can we	:CVW
k:can we not	M8cH
k:can we you	F?aM
k:can within day	NK>b
k:can within month	MM@^
k:can within you	GMd:
k:can year	>Fg;
k:can you	2XaL
k:can you after	LJ>a
k:can you bill	IBm3
k:can you if	L=aK
k:can you instalment	CLf:
k:can you not	Ff<F
k:can you owed	GEd?
k:can you refund	KLa?
k:can you we	Da4Q
k:can you within	LFq/
k:cancel	4cd6
k:cancel _ already	?:jA
k:cancel _ amount	>RZA
k:cancel _ apply	G<d>
k:cancel _ bill	?cN@
k:cancel _ by	D9aH
k:cancel _ contract	I=NY
k:cancel _ dated	DAj9
k:cancel _ debit	3Lz"
k:cancel _ if	=Fj6
k:cancel _ insurance	;bAL
k:cancel _ money	C;~"
k:cancel _ month	9SOS
k:cancel _ must	CHo1
k:cancel _ new	=DdG
k:cancel _ not	>d+a
k:cancel _ notice	?;fJ
k:cancel _ owed	?Pa=
k:cancel _ pay	8Op/
k:cancel _ period	D=k9
k:cancel _ premium	=In/
k:cancel _ received	@YWD
k:cancel _ send	<XUF
k:cancel _ tell	D7Y[
k:cancel _ we	A^Y2
k:cancel _ within	GHn3
k:cancel _ year	FXX@
k:cancel _ you	@DfF
k:cancel after	9)~%
k:cancel after debit	@Bg;
k:cancel after not	M@c=
k:cancel after premium	A<f=
k:cancel after you	I@k4
k:cancel already	4t71
k:cancel amount	,Pk"
k:cancel amount bill	La>E
k:cancel amount money	NCh:
k:cancel amount owed	JaG:
k:cancel before	EhW-
k:cancel before bill	Gd=M
k:cancel before if	JHaA
k:cancel before money	I;j<
k:cancel before owed	JBg;
k:cancel before send	FaBD
k:cancel before you	KVe5
k:cancel bill	=Wa%
k:cancel bill money	DCb5
k:cancel by	?Cv+
k:cancel by day	MJl2
k:cancel by pay	E9h>
k:cancel by we	H>g:
k:cancel can	A;UR
k:cancel can by	NKa?
k:cancel closed	Le=9
k:cancel confirm	LEg6
k:cancel contract	G<iA
k:cancel dated	@aBT
k:cancel day	>6aS
k:cancel day if	DBd=
k:cancel debit	.Nq"
k:cancel debit contract	MGb?
k:cancel debit notice	FUX?
k:cancel ends	8@J_
k:cancel from	6c<K
k:cancel if	B<cF
k:cancel if premium	NMd<
k:cancel if you	G>cC
k:cancel instalment	=aLC
k:cancel lateby	C6w-
k:cancel lateby premium	J;eC
k:cancel money	==~"
k:cancel money owed	L9o5
k:cancel money pay	L=f>
k:cancel must	F5^M
k:cancel must pay	K7OZ
k:cancel not	:u=8
k:cancel not cancel	KBg7
k:cancel not if	IWR7
k:cancel not owed	Kl5E
k:cancel not pay	8hFB
k:cancel not tell	G<i9
k:cancel not you	INW<
k:cancel notice	G8VR
k:cancel owed	C6~%
k:cancel pay	?EaI
k:cancel pay within	GJf;
k:cancel please	<Y[/
k:cancel please not	ChAC
k:cancel please pay	ES_2
k:cancel premium	AEu%
k:cancel premium money	H?g9
k:cancel premium not	Lc=B
k:cancel premium owed	DCm0
k:cancel received	<fN1
k:cancel rent	E]R;
k:cancel starts	MFaA
k:cancel tell	=aHI
k:cancel visit	C?XT
k:cancel we	G9;k
k:cancel we received	HEc=
k:cancel within	BcT/
k:cancel within day	E_U8
k:cancel within lateby	G^J>
k:cancel you	>][C
k:cancel you amount	L_?J
k:cancel you bill	FWa3
k:cancel you contract	L?I]
k:cancel you debit	GHg=
k:cancel you insurance	;c:Q
k:cancel you not	AZ8X
k:cancel you owed	BADb
k:cancel you pay	I6s6
k:cancel you refund	KDaD
k:cancel you we	K[a:
k:closed	,XBc
k:closed _ by	KIh7
k:closed _ money	KFCb
k:closed _ paid	OOd<
k:closed _ premium	^>Z9
k:closed day	?GEc
k:closed from	A?Ce
k:closed money	DBCa
k:closed new	^BS;
k:closed not	D_;K
k:closed pay	MJa?
k:closed pay by	MJa?
k:closed tell	Eb>@
k:closed you	BS6c
k:confirm	FRb=
k:confirm _ money	3dK2
k:confirm money	D8cF
k:confirm pay	K8i8
k:confirm you	5dIM
k:confirm you money	8eE3
k:contract	8JJf
k:contract _ bill	<HNZ
k:contract _ by	ICcA
k:contract _ day	EK:e
k:contract _ ends	V<8R
k:contract _ money	3:YR
k:contract _ month	HJe>
k:contract _ not	b9BL
k:contract _ owed	L@d?
k:contract _ pay	KJk5
k:contract _ please	MFe;
k:contract _ premium	C^U7
k:contract _ you	T@SL
k:contract cancel not	ICd@
k:contract cancel owed	L@d?
k:contract cancel please	MFe;
k:contract cancel premium	GVZ7
k:contract closed	LGe;
k:contract ends	:U@]
k:contract if	D?K[
k:contract if you	NJd>
k:contract instalment	e>Q8
k:contract insurance	DOaI
k:contract money	D;YP
k:contract month	CK<g
k:contract not	;VZG
k:contract not bill	DO=a
k:contract owed	aHG@
k:contract pay	X:PI
k:contract premium	Hh:4
k:contract price	GJ<f
k:contract renew	BC@d
k:contract tell	KCb>
k:contract we	@JH^
k:contract year	GF>b
k:cut	5DKh
k:cut _ amount	>EaI
k:cut _ cancel	D?VP
k:cut _ day	MN?b
k:cut _ ends	BGh9
k:cut _ if	?a8T
k:cut _ money	FAbA
k:cut _ not	Ce6Q
k:cut _ pay	B>h@
k:cut by	BHBa
k:cut day	LMaC
k:cut from	<H=f
k:cut not	9SEZ
k:cut not if	GaG>
k:cut not pay	F=UR
k:cut owed	?AOY
k:cut pay	8An:
k:cut received	?8f:
k:cut we	;:Gb
k:cut we pay	HGn1
k:cut you	B^Y>
k:cut you amount	>FXQ
k:cut you money	KCb?
k:cut you not	J^;V
k:cut you pay	IHi7
k:dated	DGJb
k:dated _ after	NNb>
k:dated _ debit	JMg9
k:dated _ not	B[8a
k:dated _ owed	HNFa
k:dated _ pay	<O]L
k:dated _ send	HId<
k:dated _ we	JK=d
k:dated _ you	X9GY
k:dated amount	DI<g
k:dated bill	5CJc
k:dated by	IEGa
k:dated can	?[HM
k:dated cut	9GSX
k:dated debit	zE='
k:dated form	?Ad>
k:dated lateby	9FO]
k:dated lateby pay	=JAe
k:dated leave	FKa>
k:dated not	8LNX
k:dated notice	JMFa
k:dated owed	Z3e7
k:dated pay	;AZS
k:dated please	D]L?
k:dated thanks	;Ne<
k:dated we	HGc?
k:dated you	M?@a
k:day	K?Gj
k:day _ already	XL:a
k:day _ bill	gB7O
k:day _ contract	KFk8
k:day _ day	IK5g
k:day _ debit	;Jg>
k:day _ deliver	KJ=b
k:day _ discount	L<_G
k:day _ form	>LaJ
k:day _ from	YK=a
k:day _ guarantee	?Hm1
k:day _ insurance	bJ;J
k:day _ money	aIIK
k:day _ month	_J6S
k:day _ paid	[HN?
k:day _ premium	]Y>@
k:day _ starts	IIf:
k:day _ tell	@FNY
k:day _ visit	]Ia6
k:day _ you	4V]I
k:day after	dC5X
k:day after bill	fI:D
k:day after we	NI_@
k:day already	=?Ka
k:day amount	WG]@
k:day amount money	>KaC
k:day bill	@bK;
k:day by	IL6g
k:day cancel	9;n:
k:day cancel contract	MLf:
k:day contract	KJp0
k:day dated	DJ>c
k:day dated bill	DJ>c
k:day debit	fDK;
k:day deliver	JL=b
k:day ends	:CJ^
k:day from	>DDc
k:day from you	@FIa
k:day if	>>ZN
k:day lateby	MM:e
k:day money	@B@g
k:day month	XJ=U
k:day must	OO^@
k:day not	62q?
k:day not pay	]K:]
k:day notice	KL:g
k:day owed	HJDa
k:day paid	bLQ:
k:day pay	2EGn
k:day pay you	:KcK
k:day period	W_B?
k:day please	aGN0
k:day send	Z>KO
k:day we	MGq/
k:day you	R?NT
k:day you form	>LaJ
k:day you money	dN8W
k:day you not	FHaD
k:day you pay	DNc?
k:debit	dAX<
k:debit _ after	bGW+
k:debit _ amount	4CfK
k:debit _ apply	8D^R
k:debit _ before	NIh2
k:debit _ bill	UB[=
k:debit _ by	GRd@
k:debit _ can	<Jt/
k:debit _ contract	aJ:P
k:debit _ dated	AGaE
k:debit _ discount	?Kn0
k:debit _ ends	H]V"
k:debit _ form	5IdL
k:debit _ from	9Dk@
k:debit _ guarantee	_@KB
k:debit _ if	RRT@
k:debit _ insurance	aCBJ
k:debit _ itself	=JeB
k:debit _ money	LHi2
k:debit _ month	jFI4
k:debit _ must	DDeD
k:debit _ new	Q?^F
k:debit _ not	R^P7
k:debit _ owed	M?j1
k:debit _ paid	;KU]
k:debit _ pay	a@U;
k:debit _ period	FLa=
k:debit _ permit	_JR7
k:debit _ please	HDq4
k:debit _ premium	LGh6
k:debit _ rent	MFa:
k:debit _ send	7IoD
k:debit _ subscri	ZKa8
k:debit _ tell	a9V-
k:debit _ valid	_C>Q
k:debit _ within	FLo2
k:debit _ year	bFN;
k:debit _ you	YFi'
k:debit already	i=C1
k:debit already bill	kA4B
k:debit already send	9KhD
k:debit amount	G9u%
k:debit amount ends	ALd=
k:debit amount money	QKV<
k:debit amount owed	;Jl8
k:debit amount you	bJBI
k:debit apply	>S^@
k:debit before	h<D>
k:debit bill	@Xd9
k:debit bill you	NIY;
k:debit by	:Tc>
k:debit by you	?[LK
k:debit can	IX_3
k:debit can we	ALf<
k:debit cancel	:Y_-
k:debit cancel please	JGeE
k:debit closed	HeA7
k:debit contract	UG_?
k:debit dated	_E?G
k:debit day	jFH.
k:debit day after	gJC4
k:debit day pay	8Ml3
k:debit deliver	>JPZ
k:debit discount	@Gl6
k:debit discount you	9Ik;
k:debit ends	XEf&
k:debit ends before	ELaB
k:debit ends money	9IgR
k:debit ends not	B>eB
k:debit ends please	EKaE
k:debit ends we	AEj4
k:debit ends you	ALdN
k:debit from	>;s6
k:debit from please	BLaA
k:debit from you	a8S9
k:debit goeson	WG[<
k:debit goeson not	IOi:
k:debit goeson please	aJO<
k:debit goeson you	@IZR
k:debit guarantee	6bN/
k:debit guarantee not	;/q8
k:debit if you	GMd@
k:debit instalment you	bMAL
k:debit insurance	LBaB
k:debit insurance money	9Kl8
k:debit itself	^>V2
k:debit itself money	5NjD
k:debit itself not	<;bR
k:debit lateby	eBZ-
k:debit lateby day	aMAD
k:debit leave	KV>T
k:debit money	r5@F
k:debit money apply	BJcG
k:debit money month	aM]3
k:debit money not	9=TZ
k:debit money owed	?NaK
k:debit money you	SH[4
k:debit month	n@9A
k:debit month not	ZGQ2
k:debit month you	aKDD
k:debit must	BIl7
k:debit new	dE].
k:debit new bill	6HmJ
k:debit not	N1gF
k:debit not cancel	JCc<
k:debit not ends	JHa>
k:debit not must	7Eq8
k:debit not pay	t73K
k:debit not please	BGj;
k:debit not tell	CLdA
k:debit not we	IFm/
k:debit not you	^?DI
k:debit notice cancel	LaAC
k:debit owed	=<l?
k:debit owed money	=Ji@
k:debit paid	nG4:
k:debit pay	49~8
k:debit pay before	JLk4
k:debit pay by	CKp2
k:debit pay itself	>KbF
k:debit pay not	QEi<
k:debit permit	R<ZA
k:debit permit debit	DFg4
k:debit permit ends	OD[5
k:debit please	:C|+
k:debit please pay	8Dl@
k:debit please you	SIn,
k:debit premium	=Il8
k:debit received	:Hs,
k:debit refund	7Rm0
k:debit renew	gFD8
k:debit rent	DGk%
k:debit send	bV;C
k:debit send form	?Ij?
k:debit send not	gG:B
k:debit send we	VF9d
k:debit starts	HKl7
k:debit starts please	KMc@
k:debit tell	g;FC
k:debit thanks	fG??
k:debit thanks you	fG??
k:debit unless	UFV;
k:debit unless you	UFV;
k:debit want	KNaB
k:debit we month	;IK]
k:debit we pay	[N?W
k:debit we please	TIa1
k:debit we you	aGHB
k:debit within	?Kt3
k:debit within day	ENh9
k:debit year	aU^.
k:debit you	dB^.
k:debit you amount	;MeC
k:debit you bill	O@a3
k:debit you day	QN=X
k:debit you debit	K@WM
k:debit you ends	UKW=
k:debit you insurance	cB<M
k:debit you money	N>n%
k:debit you month	nJ95
k:debit you must	NIa:
k:debit you pay	4KcO
k:debit you permit	[KM>
k:debit you premium	CKd@
k:debit you rent	MFa:
k:debit you send	;JgH
k:debit you tell	[6O3
k:debit you we	XHS;
k:deliver	E6Gk
k:deliver _ by	BNAa
k:deliver _ pay	3:y%
k:deliver _ you	7Jm1
k:deliver after	<<aH
k:deliver after pay	?>l2
k:deliver already	=Je>
k:deliver day	9JOa
k:deliver money	2IEe
k:deliver we	QM<^
k:deliver you	7CZS
k:deliver you pay	IFd9
k:discount	8NaJ
k:discount _ amount	DaBE
k:discount _ apply	GDa@
k:discount _ bill	:Mi<
k:discount _ if	=IbL
k:discount _ money	?TTF
k:discount _ month	:=w*
k:discount _ owed	G]?Q
k:discount _ pay	FMBb
k:discount _ year	/D{+
k:discount _ you	:7p6
k:discount already	5?aL
k:discount amount	8k@=
k:discount amount money	EWR<
k:discount apply	2oG(
k:discount debit	CA>b
k:discount free	AAj5
k:discount from	aMCN
k:discount if	HJb@
k:discount money	D/bK
k:discount money bill	@Ii:
k:discount money month	>LeD
k:discount money year	ALl4
k:discount not	E9aJ
k:discount pay	35w.
k:discount pay year	8Ek7
k:discount you	QR[5
k:discount you amount	DaBE
k:dunning _ amount	T<]6
k:dunning _ by	LMf:
k:dunning _ can	IK?_
k:dunning _ send	aLB@
k:dunning _ we	aC;M
k:dunning _ year	@H^H
k:dunning _ you	VNY<
k:dunning amount	CWY;
k:dunning can	8AaG
k:dunning dated	dF8?
k:dunning dated send	aLB@
k:dunning free	FEaA
k:dunning insurance you	[FX8
k:dunning money	BF<g
k:dunning not	a?6_
k:dunning not we	bD@@
k:dunning premium	dG?=
k:dunning price	CMCb
k:dunning send	=]W5
k:dunning we	XE6^
k:dunning you	[C.]
k:ends _ amount	]ZT0
k:ends _ before	ZK[:
k:ends _ debit	^ET:
k:ends _ from	XFW<
k:ends _ insurance	S^<C
k:ends _ itself	^I<P
k:ends _ money	@Dg>
k:ends _ must	LJg7
k:ends _ not	3V[H
k:ends _ owed	?HCa
k:ends _ paid	@HDb
k:ends _ pay	MCq.
k:ends _ please	S]>L
k:ends _ received	aOH=
k:ends _ rent	[NY:
k:ends _ subscri	<Eh?
k:ends _ we	P:dA
k:ends _ you	@0nC
k:ends before	DZR@
k:ends bill	:2nD
k:ends by	CZ;]
k:ends cancel	F6fK
k:ends cancel not	H<h7
k:ends contract	FG;f
k:ends dated	AEAc
k:ends debit itself	aKAD
k:ends debit not	>FMa
k:ends if	=H7k
k:ends instalment	,FUm
k:ends insurance	HDBb
k:ends money	I9dD
k:ends money debit	cMD>
k:ends month	T@UH
k:ends new	cG<@
k:ends not	;@p9
k:ends owed	?@aH
k:ends pay	U8p.
k:ends pay we	JMd;
k:ends period	=?]P
k:ends please	5DjD
k:ends please pay	CJf?
k:ends premium	?bJE
k:ends premium not	La>T
k:ends renew	6FgE
k:ends subscri	He:>
k:ends subscri not	He:>
k:ends we not	AEf<
k:ends year	GEc@
k:ends you amount	TDa8
k:ends you from	PI[>
k:ends you insurance	S^<C
k:ends you new	GU_7
k:ends you not	J_;Y
k:ends you subscri	<Eh?
k:ends you we	a;Y?
k:first:after	1H<r
k:first:already	O<=f
k:first:amount	>R(s
k:first:apply	L0P_
k:first:before	JZ4_
k:first:bill	EHAi
k:first:born	5>=l
k:first:by	FS&j
k:first:can	#DCr
k:first:cancel	2cNA
k:first:closed	2O/n
k:first:confirm	2aQJ
k:first:contract	6M<k
k:first:cut	"QNa
k:first:dated	;F8o
k:first:day	A<>n
k:first:debit	?<Nf
k:first:deliver	G+?n
k:first:discount	7QTN
k:first:dunning	I=2t
k:first:ends	*?Lp
k:first:form	C?Bd
k:first:free	1ZJR
k:first:from	<O,x
k:first:goeson	PQ:X
k:first:guarantee	3dEU
k:first:if	9=Lo
k:first:instalment	=9El
k:first:insurance	8A<t
k:first:itself	Q3D[
k:first:lateby	AM?a
k:first:leave	'>Zc
k:first:money	6K?t
k:first:month	697z
k:first:must	*7>t
k:first:new	H@"v
k:first:not	1QKd
k:first:notice	L=Bf
k:first:offer	%c2P
k:first:owed	:@=w
k:first:paid	f9'T
k:first:pay	N6?q
k:first:period	C<4v
k:first:permit	6OFg
k:first:please	7L1|
k:first:premium	ID-q
k:first:price	OM2b
k:first:received	_<7V
k:first:refund	"]OT
k:first:renew	JR8a
k:first:rent	<:.~
k:first:send	;KBf
k:first:starts	"K@o
k:first:subscri	SF6a
k:first:tell	1L>s
k:first:thanks	:C"{
k:first:trial	1aHG
k:first:undefined	<L2t
k:first:unless	O6.o
k:first:visit	2MKc
k:first:want	4CJf
k:first:we	HE7r
k:first:week	<:1n
k:first:within	@Q4i
k:first:year	"@Fs
k:first:you	DG?s
k:form	=7Va
k:form _ bill	AKg?
k:form _ debit	<Ei:
k:form _ from	5JbT
k:form _ month	=Md@
k:form _ not	FDcE
k:form _ price	GKa?
k:form _ tell	]AX4
k:form _ year	aDW:
k:form already	ELBa
k:form apply	>F^T
k:form bill	_>DK
k:form by	DH:h
k:form debit	?Fm2
k:form deliver	JNaB
k:form owed	VJ=a
k:form pay	aB_3
k:form send	@Gk;
k:form send you	ALe@
k:form valid	I=PY
k:form we	?Gp1
k:form we not	NKi7
k:form within	LJ?a
k:form you	G;^J
k:form you tell	^AR8
k:free	(VM[
k:free _ bill	NbFB
k:free _ day	KG=d
k:free _ money	FAn3
k:free _ owed	Hc_2
k:free _ year	LIb@
k:free by day	LI>b
k:free money	Je==
k:free not	IbQ4
k:free not bill	NbFB
k:free trial	NKc=
k:from _ already	BK5i
k:from _ amount	aEP:
k:from _ before	WC^<
k:from _ bill	)Bv>
k:from _ can	XK:]
k:from _ contract	ZG>P
k:from _ dated	QFa?
k:from _ day	aEDJ
k:from _ debit	5A@q
k:from _ dunning	YG@U
k:from _ ends	=JfG
k:from _ from	^GN>
k:from _ insurance	5<iI
k:from _ itself	=IbF
k:from _ lateby	:BZS
k:from _ money	n1V-
k:from _ month	=C_V
k:from _ new	;Eo8
k:from _ notice	dKG?
k:from _ pay	aIX3
k:from _ please	R@YD
k:from _ premium	OXR>
k:from _ refund	gB?:
k:from _ rent	RHU@
k:from _ send	aI>Q
k:from _ tell	TF:c
k:from _ we	HHf=
k:from _ year	0@k?
k:from _ you	S=m,
k:from after	SM@]
k:from already	;CDi
k:from amount	9JdH
k:from bill	W2PR
k:from bill year	9Dg;
k:from bill you	CGaE
k:from by	J8j7
k:from by we	FKaA
k:from contract	HKAa
k:from debit amount	VLP;
k:from dunning	eH@?
k:from form	?KaK
k:from if	>LTX
k:from instalment	UKg7
k:from insurance	aCS8
k:from lateby	7@[P
k:from money	d>9O
k:from money amount	_HZ6
k:from money pay	YKg7
k:from month	;@;k
k:from new	1BrC
k:from new bill	2Gn@
k:from new ends	5LiC
k:from not	O[@N
k:from not notice	eKK;
k:from not pay	7Wa@
k:from owed	JL?a
k:from pay	<Pj4
k:from pay you	8CiA
k:from period	<FdD
k:from please	KJj-
k:from premium	R>_9
k:from received not	MJk4
k:from refund	_CO;
k:from refund you	eF:C
k:from rent	j<>7
k:from send	aD@C
k:from tell	DE:f
k:from we	P?PR
k:from we you	KM]@
k:from year new	JKd<
k:from you after	eMV6
k:from you can	ZL?W
k:from you contract	[G>P
k:from you debit	;I:m
k:from you from	dH?=
k:from you insurance	6=jE
k:from you itself	?JaE
k:from you lateby	:BZS
k:from you money	h;K9
k:from you new	7GiA
k:from you paid	UGX=
k:from you pay	l@<E
k:from you please	MAd3
k:from you refund	gB?:
k:from you rent	RGU?
k:from you send	aI>Q
k:from you we	JLh4
k:goeson	T@LU
k:goeson _ bill	AG@d
k:goeson _ goeson	>CH^
k:goeson _ itself	DNaD
k:goeson _ money	YVN;
k:goeson _ not	OY.c
k:goeson _ owed	Y^8G
k:goeson _ paid	aFI7
k:goeson _ pay	S6^G
k:goeson _ please	EHj8
k:goeson _ price	aG=P
k:goeson _ renew	aEAB
k:goeson _ we	XC@W
k:goeson bill	<eH?
k:goeson by	QH=W
k:goeson debit	mC9:
k:goeson debit you	aLAI
k:goeson from	:F<i
k:goeson insurance	ZBS6
k:goeson itself	FLAa
k:goeson lateby	[L:N
k:goeson money	aYL+
k:goeson money owed	G_>G
k:goeson month	aI;P
k:goeson not	T(lB
k:goeson not pay	@?dJ
k:goeson not want	LOaA
k:goeson owed	6:[T
k:goeson pay	QBk+
k:goeson pay you	CLbA
k:goeson please	WHV;
k:goeson received	>Ch@
k:goeson we	J<SU
k:goeson we money	BCi5
k:goeson year	?L?f
k:goeson you	V;TL
k:goeson you money	G^M:
k:goeson you paid	ZGP=
k:goeson you pay	Q;SN
k:goeson you we	^HJ<
k:guarantee	F^@P
k:guarantee _ bill	FLa;
k:guarantee _ can	KJd:
k:guarantee _ day	NMaA
k:guarantee _ debit	>RW>
k:guarantee _ if	=5iB
k:guarantee _ money	GgJ5
k:guarantee _ pay	Y8X0
k:guarantee _ price	Dh2<
k:guarantee _ send	?IPX
k:guarantee _ year	5GdQ
k:guarantee amount	d=8O
k:guarantee bill	JQa2
k:guarantee cut day	NMaA
k:guarantee debit	Bh<:
k:guarantee discount	D^?I
k:guarantee free	@h:6
k:guarantee if	GDf>
k:guarantee insurance	=K_V
k:guarantee money	aMV8
k:guarantee month	=:@g
k:guarantee not	)bb"
k:guarantee not bill	4O]<
k:guarantee not can	KJd:
k:guarantee not debit	>RW>
k:guarantee not if	?7eG
k:guarantee not price	Fd8H
k:guarantee period	XAS9
k:guarantee rent	WIU@
k:guarantee year	572q
k:guarantee you	_RF@
k:guarantee you pay	a<K4
k:guarantee you send	?IPX
k:if _ after	EHf>
k:if _ already	7Qh<
k:if _ amount	8AfH
k:if _ before	@YLP
k:if _ bill	:?_O
k:if _ can	JJ7j
k:if _ cut	LM?b
k:if _ dated	AJAe
k:if _ day	U@aB
k:if _ debit	?@u1
k:if _ dunning	TJ;a
k:if _ ends	ZF^8
k:if _ goeson	M:gA
k:if _ guarantee	bE;F
k:if _ instalment	=BaI
k:if _ itself	<H_O
k:if _ lateby	@E_I
k:if _ leave	YM:W
k:if _ month	QD4g
k:if _ new	SHe7
k:if _ not	EM5k
k:if _ owed	J?Fa
k:if _ paid	/;Ua
k:if _ pay	-@dR
k:if _ please	PG?_
k:if _ premium	I=^E
k:if _ refund	LBj-
k:if _ subscri	;H]P
k:if _ tell	GA:g
k:if _ we	I?aN
k:if _ within	ML=b
k:if _ you	a@MG
k:if already day	bK?W
k:if already debit	<LdE
k:if already not	I]6^
k:if already paid	2B[X
k:if already pay	EDr0
k:if already you	X@SJ
k:if amount	J8P[
k:if amount you	X@XC
k:if apply	?EUS
k:if before	=;_L
k:if bill	*9}6
k:if bill already	@Df>
k:if bill debit	7MgH
k:if by	?C@g
k:if by day	NO=d
k:if can	<ALa
k:if cancel	6:bO
k:if cancel after	KKc;
k:if confirm	G6eD
k:if cut	A_L>
k:if cut you	EQ[;
k:if debit	iCD@
k:if debit bill	FOc@
k:if debit day	=OcL
k:if debit money	dN@B
k:if debit not	?LaJ
k:if debit we	YM?V
k:if debit you	aE=M
k:if discount	a?Z3
k:if discount you	bFD?
k:if dunning	aH:L
k:if from	aGHC
k:if goeson	@KBb
k:if lateby	eFDA
k:if lateby day	^LR9
k:if money already	UIc8
k:if money not	NM@a
k:if month	o@'K
k:if must we	NNb>
k:if not	>V,r
k:if not by	GJFa
k:if not paid	KL;f
k:if not pay	68Ee
k:if not received	Ia7Q
k:if not we	HE@b
k:if owed you	cKE<
k:if paid	9EGc
k:if paid before	JI@a
k:if paid by	FL<g
k:if pay	"HiR
k:if pay by	ILaA
k:if pay you	40iE
k:if period	CDaD
k:if received	>9L^
k:if renew	UB<a
k:if renew if	dMD@
k:if renew you	FJa@
k:if send	CE{"
k:if starts	FHaA
k:if tell	@@I_
k:if unless	UL]8
k:if visit	?GUT
k:if want	M4XO
k:if want you	F6eD
k:if we	BB6p
k:if we you	ELBa
k:if within	HFaB
k:if within day	MLaA
k:if year	G<G^
k:if year from	aLAC
k:if you already	2;]P
k:if you amount	F?cC
k:if you bill	?JVQ
k:if you can	KM=c
k:if you day	aJU=
k:if you debit	LDa?
k:if you instalment	>BeC
k:if you owed	M@YK
k:if you paid	?9TV
k:if you pay	1MeE
k:if you please	JI=a
k:if you refund	LBj-
k:if you renew	_OS>
k:if you subscri	=MYQ
k:if you we	@JLa
k:instalment	F=XZ
k:instalment _ after	pD88
k:instalment _ amount	G>k9
k:instalment _ by	TbJ<
k:instalment _ can	KLe9
k:instalment _ debit	nJ;4
k:instalment _ from	FIg8
k:instalment _ if	UBd6
k:instalment _ itself	cK=G
k:instalment _ new	gJ;>
k:instalment _ not	ME9e
k:instalment _ paid	Ba?N
k:instalment _ pay	O?k/
k:instalment _ premium	;J_K
k:instalment _ year	?IP[
k:instalment _ you	fC[2
k:instalment already	.=eK
k:instalment already ends	KCaA
k:instalment already money	HLd=
k:instalment amount	;BcK
k:instalment amount you	TN?Z
k:instalment apply	F=]K
k:instalment bill	W=?Z
k:instalment by	aH[9
k:instalment can	8DNe
k:instalment cancel	8Yo%
k:instalment cancel amount	K>f=
k:instalment day	bG0J
k:instalment debit	jFI4
k:instalment debit itself	bLB?
k:instalment debit month	eNE9
k:instalment debit you	fM<B
k:instalment ends	p:I2
k:instalment from	qN?5
k:instalment from you	pN<5
k:instalment goeson	CDaF
k:instalment if	<F[P
k:instalment if pay	>Lj3
k:instalment leave	WOa<
k:instalment money	K=H^
k:instalment money month	@NFa
k:instalment money owed	SM=Z
k:instalment month	QL9a
k:instalment new	?OW[
k:instalment not from	@Ke<
k:instalment not paid	Jb:Q
k:instalment not you	@DXQ
k:instalment notice	<b=E
k:instalment owed	J>>d
k:instalment owed instalment	HKb?
k:instalment paid	]KI@
k:instalment pay	0>nD
k:instalment pay you	HNh6
k:instalment please pay	BGg<
k:instalment premium	CB<e
k:instalment received	";s>
k:instalment received money	?GJZ
k:instalment we	hF4K
k:instalment year	BCk:
k:instalment you	[=VD
k:instalment you new	gJ;>
k:instalment you pay	UG>V
k:instalment you we	aL^4
k:insurance	L?Ha
k:insurance _ already	ZE[/
k:insurance _ amount	[EU3
k:insurance _ by	2Ir3
k:insurance _ contract	>G^Q
k:insurance _ debit	fDP'
k:insurance _ ends	>LDb
k:insurance _ from	Jc>?
k:insurance _ insurance	aFW:
k:insurance _ itself	AMBa
k:insurance _ money	8CdJ
k:insurance _ must	Sa:V
k:insurance _ not	l*Y3
k:insurance _ owed	VA^:
k:insurance _ pay	VZV2
k:insurance _ please	MNp0
k:insurance _ premium	Hm>2
k:insurance _ refund	2G{/
k:insurance _ renew	<K;i
k:insurance _ send	aJAG
k:insurance _ we	p>5A
k:insurance _ you	X=YA
k:insurance already	TE5a
k:insurance already we	YK9T
k:insurance amount you	]FK@
k:insurance apply	Ga=K
k:insurance apply premium	Mb;E
k:insurance before	=8eH
k:insurance bill	iNS"
k:insurance bill you	<BbN
k:insurance by	g=P8
k:insurance by pay	aIJ?
k:insurance by you	VHY;
k:insurance can refund	MOb?
k:insurance cancel	=a]3
k:insurance cancel from	Jc>>
k:insurance cancel if	MLc>
k:insurance cancel pay	LFt*
k:insurance cancel premium	FaL6
k:insurance dated	>Z^9
k:insurance dunning	@IaJ
k:insurance ends	<EPa
k:insurance from	3^PL
k:insurance guarantee	UCS@
k:insurance if renew	=K;h
k:insurance itself	8HKc
k:insurance leave	<MEf
k:insurance money	F>y&
k:insurance money debit	[FR8
k:insurance money please	MNp0
k:insurance money you	YHY.
k:insurance not you	@K]R
k:insurance owed	QYb9
k:insurance paid amount	^JP2
k:insurance paid by	;LcA
k:insurance paid money	6LbC
k:insurance pay	a9[/
k:insurance pay already	[GK>
k:insurance pay we	kE=0
k:insurance pay you	UGV4
k:insurance please	ILaB
k:insurance please pay	ILaB
k:insurance premium	Ka4M
k:insurance premium pay	Rd;3
k:insurance price	UA;X
k:insurance refund	8BLa
k:insurance renew	=F8l
k:insurance tell	JN@a
k:insurance we	a?OE
k:insurance we paid	DOf9
k:insurance we pay	aGFC
k:insurance year	S@FX
k:insurance you	M<La
k:insurance you debit	PLZ:
k:insurance you insurance	aJ>G
k:insurance you not	d<DF
k:insurance you pay	@JTU
k:insurance you refund	4Jr8
k:itself	_=PK
k:itself _ amount	KLf9
k:itself _ before	FK=c
k:itself _ bill	[BR<
k:itself _ by	>NRV
k:itself _ debit	cKB?
k:itself _ ends	WO?a
k:itself _ money	AHkA
k:itself _ new	^OL@
k:itself _ paid	BJf9
k:itself _ permit	eM9C
k:itself _ send	]I[2
k:itself _ tell	aL;F
k:itself _ year	KLd?
k:itself bill	BJa>
k:itself can	DNbC
k:itself debit amount	?McB
k:itself debit money	5Jo6
k:itself debit not	bKAA
k:itself ends	fC<;
k:itself insurance	FL>a
k:itself money	SAj/
k:itself must	DJf8
k:itself not	7/rH
k:itself not pay	hD;B
k:itself not you	@HG]
k:itself owed	aMS9
k:itself paid	eJ7A
k:itself pay	SBh&
k:itself pay bill	<IeB
k:itself pay permit	eM9C
k:itself please	^BR9
k:itself renew	RE5^
k:itself tell	gJ7E
k:last:after	@F,y
k:last:already	:A>t
k:last:amount	;O7n
k:last:apply	LM@]
k:last:before	E<:s
k:last:bill	6V1q
k:last:born	12@q
k:last:by	9EAs
k:last:can	>S4k
k:last:cancel	4_/f
k:last:closed	*UOW
k:last:confirm	c<CL
k:last:contract	A>;o
k:last:cut	M/.t
k:last:dated	?L;l
k:last:day	?=Dp
k:last:debit	WC3d
k:last:deliver	S;<b
k:last:discount	G2Eh
k:last:dunning	13Vd
k:last:ends	DR5e
k:last:form	8>Fk
k:last:free	+Q=e
k:last:from	J@2r
k:last:goeson	>L@e
k:last:guarantee	JJ3a
k:last:if	2N>l
k:last:instalment	4=Bs
k:last:insurance	B=,x
k:last:itself	V5;d
k:last:lateby	X.-j
k:last:leave	>>7n
k:last:money	2Iaa
k:last:month	N>4p
k:last:must	NG6f
k:last:new	1S-q
k:last:not	1N>v
k:last:notice	C-Eq
k:last:offer	BY&U
k:last:owed	3HQf
k:last:paid	I7Hd
k:last:pay	HHAf
k:last:period	D5>n
k:last:permit	P?7c
k:last:premium	&IAu
k:last:price	3Y@^
k:last:received	L,?g
k:last:refund	HH(r
k:last:renew	FO7a
k:last:rent	E7Fm
k:last:send	?X@^
k:last:starts	3M3o
k:last:subscri	8:%~
k:last:tell	FD=k
k:last:thanks	R5NP
k:last:trial	*q"H
k:last:undefined	<L2t
k:last:unless	9?O]
k:last:valid	Pa=J
k:last:visit	CC#t
k:last:want	04Md
k:last:we	?T5k
k:last:week	'79w
k:last:within	(+Rj
k:last:year	E63z
k:last:you	FF9s
k:lateby _ amount	ZCa5
k:lateby _ before	C@KZ
k:lateby _ bill	Y@VA
k:lateby _ by	FJaE
k:lateby _ closed	ABo2
k:lateby _ day	@F_E
k:lateby _ ends	=I@e
k:lateby _ from	V?EX
k:lateby _ if	RG8^
k:lateby _ money	7:o=
k:lateby _ not	>ZLM
k:lateby _ owed	LCaB
k:lateby _ paid	JOc<
k:lateby _ pay	?>aN
k:lateby _ received	4GgC
k:lateby _ rent	EHo0
k:lateby _ tell	FF>f
k:lateby _ we	Si-9
k:lateby _ you	[R)a
k:lateby amount	G>aC
k:lateby bill	U+f;
k:lateby bill money	9?j:
k:lateby by	AK;i
k:lateby dated	;E>h
k:lateby dated pay	HKBb
k:lateby day before	LOb>
k:lateby day pay	CI>h
k:lateby day you	^IZ3
k:lateby ends	BGi8
k:lateby money	>e:I
k:lateby money you	?aHK
k:lateby month	?BgG
k:lateby month cancel	OMc=
k:lateby month rent	FHj5
k:lateby month you	NNAa
k:lateby not	SR;Z
k:lateby owed	R['[
k:lateby owed send	LNg7
k:lateby pay	0=hI
k:lateby pay day	HN:g
k:lateby pay money	-Ek=
k:lateby pay received	9Ii:
k:lateby pay we	^M@G
k:lateby period	DCh:
k:lateby period pay	ECj7
k:lateby please	NLb?
k:lateby received	CNdA
k:lateby rent	;@n3
k:lateby tell	99/s
k:lateby visit	Fh@7
k:lateby we	VW4R
k:lateby we you	aOG?
k:lateby year	:=Na
k:lateby you	X7GU
k:lateby you bill	Z@[7
k:leave	E?Q[
k:leave _ bill	^HM>
k:leave _ by	YHa<
k:leave _ day	FKc=
k:leave _ form	4Fl@
k:leave _ not	=<=i
k:leave _ pay	9Es0
k:leave _ you	TA^9
k:leave form	hF=?
k:leave from	iHV)
k:leave from you	bKI<
k:leave money	4AaP
k:leave money pay	LIh4
k:leave money you	<J^M
k:leave not	1EiQ
k:leave not form	4Fl@
k:leave pay	H^=Q
k:leave premium	>@h9
k:leave we	<;h>
k:leave you	K@VP
k:leave you bill	TL]@
k:money _ after	<JZN
k:money _ amount	_7NG
k:money _ apply	XMf5
k:money _ before	9EHf
k:money _ bill	Z@a6
k:money _ by	RHBa
k:money _ can	_D[<
k:money _ debit	lJR-
k:money _ dunning	dd82
k:money _ ends	dR2H
k:money _ from	cBT7
k:money _ goeson	=JSV
k:money _ guarantee	?KbN
k:money _ if	aY>I
k:money _ insurance	F?:h
k:money _ itself	aNAA
k:money _ lateby	IE@e
k:money _ money	CFfC
k:money _ month	bCGE
k:money _ must	BJo5
k:money _ new	i=_)
k:money _ not	G]<V
k:money _ paid	IU3f
k:money _ permit	fIC8
k:money _ please	?<iK
k:money _ received	?E8j
k:money _ refund	aNV;
k:money _ renew	aMJ?
k:money _ send	LOh5
k:money _ tell	n=4@
k:money _ thanks	;NdA
k:money _ you	hLI=
k:money after	RAa8
k:money already	f6[,
k:money already amount	@>iC
k:money already month	SIa2
k:money already paid	>M>f
k:money already you	iM<<
k:money amount	;>Lg
k:money amount after	;Mc@
k:money amount money	[<SD
k:money amount owed	T[&U
k:money amount pay	6EWW
k:money apply	7?eI
k:money apply amount	FGb@
k:money before	Q9YJ
k:money bill	9XOT
k:money bill money	Dc<@
k:money by owed	dME>
k:money by we	FKaA
k:money can	WD8a
k:money cancel	<:aL
k:money closed	;?UU
k:money dated	GNFb
k:money debit	sM49
k:money debit ends	lH=0
k:money debit money	:FW]
k:money debit refund	IV[;
k:money debit you	aKR2
k:money deliver	<G;g
k:money deliver money	DMBa
k:money discount	>GR[
k:money dunning	AJAd
k:money ends	^@9Q
k:money ends you	kI@7
k:money form	CNMa
k:money from	gCF@
k:money from we	cI=B
k:money from you	ZF=R
k:money goeson	>I>g
k:money if	dA,Z
k:money if debit	[I>L
k:money if not	LE@c
k:money if pay	DJ@b
k:money if you	_J:Q
k:money instalment	NE>a
k:money insurance	VC>Z
k:money insurance bill	aEEB
k:money lateby	;F>l
k:money lateby money	HIBa
k:money leave	iDP5
k:money leave money	EGaC
k:money leave you	hH?<
k:money month	jPQ-
k:money month lateby	BNEc
k:money month not	?aFA
k:money month pay	>NbE
k:money month you	SMa;
k:money new	F4Xa
k:money not	"tID
k:money not debit	9P]H
k:money not dunning	KeC:
k:money not from	=IdA
k:money not owed	H_?L
k:money not paid	EZ,b
k:money not pay	2XZ>
k:money not refund	aES@
k:money not you	,^b0
k:money owed	>JWU
k:money owed amount	NOBa
k:money owed by	FK5o
k:money owed debit	U_>B
k:money owed money	>FVR
k:money owed you	?LTY
k:money paid	FI>m
k:money paid pay	aNG>
k:money pay amount	KNe;
k:money pay by	@FXN
k:money pay money	]FU=
k:money pay not	Fa8R
k:money pay received	EK;b
k:money pay we	;JbC
k:money pay within	MNb=
k:money pay you	>DOZ
k:money period	@JGa
k:money permit	hJ>?
k:money permit you	bLAA
k:money please	6Y[G
k:money please send	GGf:
k:money please you	<]RE
k:money premium	>7bN
k:money premium money	E?r,
k:money price	SH;a
k:money price money	JI@a
k:money received	,BPe
k:money received thanks	;Nd?
k:money received you	?HcM
k:money refund	^:>U
k:money rent	2Dm9
k:money rent money	9Dj9
k:money send after	INf:
k:money send owed	3I_H
k:money starts	;NIf
k:money subscri	?GCd
k:money tell	bO5H
k:money thanks	T?a>
k:money visit	?ACc
k:money we	ah6<
k:money we from	cE<D
k:money we not	:HgG
k:money we owed	JKaC
k:money we send	EVS@
k:money we you	lF?A
k:money week	]HY9
k:money week by	eL><
k:money within	JJAa
k:money year	bCO>
k:money year debit	iI::
k:money year you	ZNU:
k:money you	hBO:
k:money you amount	jE69
k:money you before	>FXR
k:money you bill	6Hn:
k:money you debit	b>X5
k:money you from	kM?4
k:money you if	aD=K
k:money you money	4DGh
k:money you month	bLF>
k:money you must	BLk8
k:money you new	TBf2
k:money you not	C[=]
k:money you paid	aJ<O
k:money you pay	J=cB
k:money you permit	dID;
k:money you please	D=k:
k:money you tell	h=8H
k:money you we	aKEG
k:month	Q=Ch
k:month _ amount	^ES;
k:month _ before	aE;G
k:month _ by	]M@O
k:month _ can	GI>b
k:month _ cancel	MM>b
k:month _ contract	NO?a
k:month _ day	TM:b
k:month _ from	YJf5
k:month _ money	S>SK
k:month _ not	Q@YJ
k:month _ owed	?Ej;
k:month _ pay	S>c:
k:month after	JF?f
k:month before	HD@c
k:month bill	6DWY
k:month by	>KPc
k:month by owed	CNaC
k:month closed	G7La
k:month ends	=B5i
k:month from you	KJd>
k:month guarantee	W>SH
k:month if not	NN@_
k:month instalment	TH=[
k:month itself	YMi+
k:month lateby	cD8C
k:month money	L6TR
k:month money pay	VJf7
k:month new	gJ=B
k:month not debit	9FP[
k:month not pay	cFGF
k:month not you	Ua:A
k:month owed	^@AP
k:month pay	7CdR
k:month pay debit	RKX5
k:month pay money	CJ;d
k:month please pay	?MaH
k:month price	AE?d
k:month rent	NHh2
k:month send	Q?A_
k:month subscri	;KaQ
k:month tell	SI>[
k:month we before	cFA>
k:month within	GFb=
k:month you amount	@Og9
k:month you bill	WHW?
k:month you owed	IOaB
k:month you premium	ZFQ@
k:must _ before	FIf>
k:must _ bill	>DYS
k:must _ by	<HNc
k:must _ debit	eF@9
k:must _ ends	LOg7
k:must _ instalment	KKg9
k:must _ money	A;cG
k:must _ not	e97a
k:must _ paid	=JUT
k:must _ please	AIbA
k:must _ premium	C>i>
k:must _ we	]G^6
k:must _ week	JLg8
k:must _ within	LJ=b
k:must _ year	9>ZO
k:must _ you	:KUV
k:must amount pay	FLc>
k:must before not	]BX3
k:must by	BD3p
k:must by you	IMAa
k:must lateby	VJ?T
k:must money	L;Ia
k:must month	@[BT
k:must not	Zj2C
k:must not by	GLa@
k:must not paid	BLb@
k:must paid	;GhB
k:must paid by	>H,s
k:must pay	J?aF
k:must pay bill	AGi6
k:must pay by	BKh<
k:must pay money	A:x,
k:must pay not	h;9J
k:must pay owed	YM>X
k:must pay you	6TSQ
k:must refund	E?aL
k:must tell	aF[>
k:must tell we	^LX9
k:must tell within	MK?a
k:must unless	BJc>
k:must unless please	BJd>
k:must we	9AKc
k:must within	@@bC
k:must within week	LMh7
k:must you	6;ZZ
k:must you bill	JI>a
k:must you pay	DBaH
k:must you premium	HEbD
k:new _ already	gA7G
k:new _ bill	AcBC
k:new _ can	?HDe
k:new _ debit	b@a.
k:new _ ends	dF=B
k:new _ from	NA@a
k:new _ if	OBf;
k:new _ instalment	RK>Z
k:new _ leave	jLG6
k:new _ money	V4SN
k:new _ month	>E_H
k:new _ not	8i;I
k:new _ owed	N7ZL
k:new _ pay	OTg/
k:new _ please	@aHR
k:new _ starts	eIH;
k:new _ tell	@@O[
k:new _ year	LGh8
k:new amount	E%nC
k:new amount money	<3l>
k:new amount pay	A=m3
k:new before	KKa@
k:new bill	Fb^/
k:new bill not	Ei99
k:new bill you	1XfE
k:new dated	49cG
k:new debit	~<+"
k:new debit money	fOG:
k:new ends	HBbH
k:new from	LGc;
k:new goeson	=BCb
k:new if	MC=[
k:new instalment	Z>[A
k:new instalment money	SK=Z
k:new instalment not	CJd=
k:new instalment pay	>HdC
k:new itself	ME]2
k:new money	g3S@
k:new money leave	bMJ>
k:new month	0BV_
k:new not	4KYZ
k:new not pay	9^]7
k:new owed	YAa4
k:new owed starts	]JL=
k:new pay	<4Je
k:new permit	8HDi
k:new premium	fEP9
k:new premium debit	RJ[<
k:new price	c<6E
k:new price from	=B@f
k:new refund	eB?=
k:new rent	PFb:
k:new tell	JDa@
k:new visit	5W:^
k:new visit you	=ADc
k:new we	B]9X
k:new year	:?Md
k:new you	TR=Q
k:not	8WZR
k:not _ already	+FeJ
k:not _ amount	dEW3
k:not _ before	J2aP
k:not _ bill	3Qd=
k:not _ by	+<aW
k:not _ can	?;hE
k:not _ cancel	C2cR
k:not _ contract	JL@a
k:not _ cut	AH;e
k:not _ dated	<@cE
k:not _ debit	X,^@
k:not _ discount	EBbE
k:not _ dunning	?CST
k:not _ ends	WaCB
k:not _ from	0AaZ
k:not _ guarantee	,gK>
k:not _ if	F>ZR
k:not _ instalment	RXf%
k:not _ insurance	M6k1
k:not _ itself	_6GP
k:not _ lateby	27hE
k:not _ money	FIaC
k:not _ month	88iF
k:not _ must	ReF6
k:not _ new	0^NR
k:not _ not	SS;Z
k:not _ notice	PaAD
k:not _ paid	8<aP
k:not _ pay	K[X7
k:not _ period	3EgG
k:not _ permit	4AcX
k:not _ please	0Gr=
k:not _ premium	*3~5
k:not _ price	B[d*
k:not _ received	>9Ef
k:not _ refund	E:TV
k:not _ renew	D@Ca
k:not _ rent	5=jD
k:not _ starts	NGd;
k:not _ subscri	A;iE
k:not _ tell	GR9e
k:not _ valid	B8[T
k:not _ visit	OaL9
k:not _ within	:Am;
k:not _ year	@V^@
k:not _ you	:LiD
k:not after	^@BQ
k:not already	A@Q[
k:not amount	GeO=
k:not amount debit	gG:E
k:not amount owed	Gh@4
k:not amount pay	_TJ8
k:not amount you	/<aQ
k:not apply	T^1R
k:not apply money	[=e4
k:not apply pay	El8?
k:not before	L=XO
k:not before we	>=bD
k:not before you	NZY,
k:not bill	.pQ2
k:not bill already	7:hB
k:not bill not	KG=^
k:not bill pay	;R^A
k:not bill we	GGaA
k:not bill year	2Cq4
k:not bill you	Z]E-
k:not by	6/_Z
k:not by day	GNd=
k:not by pay	IAbA
k:not by we	HGBb
k:not by you	JDi:
k:not can	*/bY
k:not can cancel	I7k8
k:not can you	?GPZ
k:not cancel	C"jY
k:not cancel money	NGa@
k:not cancel premium	MGg6
k:not closed	Ii0V
k:not confirm	=?dI
k:not contract	0fOC
k:not cut	V7PP
k:not cut not	E=PX
k:not cut pay	FCi4
k:not dated	BW=Y
k:not day	@@Ka
k:not debit	"R}>
k:not debit amount	?HgB
k:not debit before	LLj3
k:not debit bill	>?O]
k:not debit can	HJj6
k:not debit guarantee	Fl80
k:not debit itself	T:KS
k:not debit money	@@]T
k:not debit not	@XRD
k:not debit pay	<:]R
k:not debit please	ECaH
k:not debit tell	>Ci8
k:not debit we	>IYP
k:not debit you	1WVM
k:not deliver	Ha@C
k:not discount	B;eG
k:not dunning	D[=P
k:not ends	7=Ie
k:not form	58W^
k:not form bill	BFbF
k:not form valid	I=PY
k:not form we	LJf8
k:not free	KE>^
k:not from	@7iD
k:not from new	=Ih4
k:not from pay	;?]R
k:not from please	HMo2
k:not from you	:?k;
k:not goeson bill	IK[@
k:not goeson debit	aL=O
k:not goeson money	Ec>?
k:not goeson you	8SRR
k:not guarantee	+?bW
k:not guarantee you	?Id;
k:not if	,aXE
k:not if already	EaS;
k:not if bill	L@a@
k:not if cancel	H8q)
k:not if debit	7Al8
k:not if discount	EBbE
k:not if must	MZZ;
k:not if not	=ZY8
k:not if pay	>^FN
k:not if you	4i=P
k:not instalment	73r9
k:not instalment pay	:Am5
k:not insurance	"HkH
k:not insurance by	1DfE
k:not insurance pay	@Ge;
k:not itself	%5Ya
k:not itself debit	/EaR
k:not lateby	=NYN
k:not lateby rent	C?e>
k:not leave	@DCa
k:not money	1^p%
k:not money pay	B9_L
k:not money you	V<h.
k:not month	7>YT
k:not must	hX8@
k:not must before	aJ?D
k:not must ends	[MR?
k:not must pay	dY9?
k:not must tell	eMA;
k:not new	8:Kf
k:not notice	a2N_
k:not owed	G|29
k:not owed dated	DIj3
k:not owed pay	YV<M
k:not owed please	HNf;
k:not owed you	UG:a
k:not paid	";|E
k:not paid by	JJ=e
k:not paid not	FG>b
k:not paid we	DBaB
k:not paid you	>GAe
k:not pay	ih11
k:not pay amount	o=>F
k:not pay before	??WS
k:not pay by	9:cK
k:not pay debit	~4).
k:not pay from	,HnK
k:not pay if	G<;f
k:not pay instalment	?Gg9
k:not pay itself	dH@@
k:not pay lateby	:?k7
k:not pay money	<=N]
k:not pay month	==fB
k:not pay must	aa2F
k:not pay not	W=5f
k:not pay owed	Y?HY
k:not pay premium	GHb?
k:not pay rent	;IcE
k:not pay we	fF>H
k:not pay within	BDk8
k:not please	8;mH
k:not please pay	:A~"
k:not please send	LLh9
k:not premium	4v+G
k:not premium owed	Hq5)
k:not premium you	=CcB
k:not price	HgP3
k:not price before	Z=a5
k:not received	)LaN
k:not received amount	HMd<
k:not received month	KKg6
k:not received new	He>=
k:not received you	/=^P
k:not refund	C'bZ
k:not refund cancel	I=k,
k:not refund you	IAdB
k:not renew by	@IUQ
k:not renew you	=KcC
k:not rent	P?_1
k:not send	X/SJ
k:not send before	@JIZ
k:not send not	>7t.
k:not send pay	jH1X
k:not send we	dKA;
k:not send you	a9b+
k:not subscri	C:bR
k:not subscri you	JAbC
k:not tell	F.aS
k:not tell if	I?d?
k:not tell you	IHg9
k:not valid	GaM:
k:not valid bill	Ik5C
k:not valid pay	]^:0
k:not valid you	Ca<Y
k:not visit	RQZ<
k:not visit money	IDd;
k:not want you	KMd?
k:not we	=PLZ
k:not we bill	@bR5
k:not we money	>Dm4
k:not we must	MeG4
k:not we not	<[BR
k:not we pay	<9aM
k:not we send	TE@[
k:not we tell	L_>H
k:not we you	J6aK
k:not within	F@Ea
k:not year	N]>S
k:not year bill	=iH7
k:not year we	;Hi7
k:not you amount	O?a>
k:not you before	??ZN
k:not you bill	=;lC
k:not you cancel	MC>b
k:not you cut	CJ?a
k:not you day	BHg;
k:not you ends	Fg<D
k:not you instalment	DBm5
k:not you insurance	^7RA
k:not you money	_X;N
k:not you must	G>i>
k:not you new	?BO]
k:not you owed	><YU
k:not you pay	OaQ4
k:not you permit	=IaT
k:not you please	;CeH
k:not you premium	2:x1
k:not you subscri	KCaC
k:not you tell	9YNU
k:not you we	YPV8
k:not you within	<Hh8
k:not you year	K_7O
k:notice	@GEg
k:notice _ bill	9AdG
k:notice _ insurance	IICa
k:notice _ money	eE;=
k:notice _ not	IT7[
k:notice _ pay	C^>M
k:notice by	Afa4
k:notice cancel	JY4]
k:notice debit	b=M2
k:notice month	DH9f
k:notice not	BY<S
k:notice owed	=Nc>
k:notice tell	JJ>e
k:notice we	LNd:
k:notice you	@UPT
k:notice you insurance	IICa
k:notice you pay	C_@J
k:offer	0aCQ
k:offer _ money	DCaC
k:offer _ not	@c=F
k:offer not	FaD8
k:offer pay	7Am4
k:offer price	?a=P
k:offer you	C_5L
k:owed _ after	PKc<
k:owed _ amount	N9SU
k:owed _ before	LN@a
k:owed _ bill	N,YX
k:owed _ by	8GYV
k:owed _ can	IE<g
k:owed _ cut	>>i9
k:owed _ dated	]EU>
k:owed _ debit	E^Q@
k:owed _ form	6Jj?
k:owed _ from	dI=H
k:owed _ goeson	IAaB
k:owed _ if	JaK<
k:owed _ instalment	?N^M
k:owed _ insurance	G>k5
k:owed _ lateby	EKd=
k:owed _ money	U6XJ
k:owed _ pay	YP<X
k:owed _ please	T@KV
k:owed _ refund	Z?V6
k:owed _ send	Ya=D
k:owed _ tell	>Ji>
k:owed _ thanks	?IVV
k:owed _ year	T<^C
k:owed amount	?CWV
k:owed amount money	a1VA
k:owed before	@@Ka
k:owed bill	''eU
k:owed bill money	=C^G
k:owed by	>DZT
k:owed by day	KMb>
k:owed by money	LM>b
k:owed by pay	@IVN
k:owed can	O9aB
k:owed cancel	5=fI
k:owed cancel owed	MEl1
k:owed cancel please	EFdH
k:owed closed	K^@D
k:owed dated	aFDK
k:owed dated not	@J]G
k:owed day	DG:j
k:owed debit	WBb"
k:owed debit you	UNS@
k:owed discount	;Im5
k:owed discount money	>Kj:
k:owed ends	Z8PH
k:owed free	GE<a
k:owed goeson	?6k7
k:owed guarantee	AMeC
k:owed if	N8]H
k:owed instalment	O@ZI
k:owed insurance	ELm7
k:owed insurance money	JNp0
k:owed itself	pD97
k:owed money	V;SN
k:owed money by	?LZM
k:owed money owed	@J8k
k:owed money paid	_NK?
k:owed money send	bL@B
k:owed month	UK>a
k:owed new	bI@D
k:owed not	ZV=N
k:owed not ends	MIaH
k:owed not goeson	IAaB
k:owed not pay	iV95
k:owed not year	LLh9
k:owed not you	CZU8
k:owed notice	HE@_
k:owed paid	@Bf;
k:owed pay	a:IO
k:owed pay money	nH+[
k:owed pay we	@NcD
k:owed please	aER@
k:owed please not	fC=;
k:owed please you	HNf;
k:owed premium	K:aK
k:owed premium money	6BWT
k:owed price	@C^F
k:owed received	?NG_
k:owed refund	EEi?
k:owed refund debit	INa@
k:owed rent	AGaF
k:owed send owed	AKp1
k:owed starts bill	aKBC
k:owed tell	;Lm5
k:owed tell we	HLi2
k:owed unless	=McF
k:owed visit	CDb>
k:owed we amount	9NfA
k:owed we bill	D7_P
k:owed we money	DG7i
k:owed we not	D:WU
k:owed we pay	:PgG
k:owed we please	TJ8c
k:owed within	KJ8h
k:owed year	A=:n
k:owed you	^a9E
k:owed you amount	c;8Y
k:owed you debit	>bV5
k:owed you from	aHGC
k:owed you insurance	==dC
k:owed you money	5HYT
k:owed you tell	BMaH
k:owed you we	cT:<
k:owed you year	W<[C
k:paid	e4KM
k:paid _ amount	WV@N
k:paid _ by	^M<L
k:paid _ can	_KZ9
k:paid _ day	=aS>
k:paid _ dunning	?LWV
k:paid _ insurance	_EV3
k:paid _ money	9IYV
k:paid _ must	?Jh:
k:paid _ not	i:1M
k:paid _ owed	W=^7
k:paid _ pay	LDl4
k:paid _ permit	bLF>
k:paid _ please	c;Q>
k:paid _ refund	dKN<
k:paid _ subscri	aIS<
k:paid _ tell	=@PZ
k:paid _ thanks	IM9h
k:paid _ unless	XJ>X
k:paid _ year	YB=Z
k:paid _ you	M>w-
k:paid already	W>NI
k:paid amount	SH_6
k:paid amount you	IMc8
k:paid before	>ENZ
k:paid bill	F:m6
k:paid by	k?AD
k:paid by day	IJc>
k:paid by insurance	OK_7
k:paid by permit	bLF>
k:paid can	KAcC
k:paid can you	KAcC
k:paid cut	]Aa/
k:paid debit	mE7A
k:paid debit you	QMY=
k:paid dunning	AJaG
k:paid from	m4R%
k:paid from you	:Mm7
k:paid goeson	eF9=
k:paid insurance	OC0Y
k:paid itself	ZL]6
k:paid lateby please	NLc>
k:paid money	%BYc
k:paid money pay	5Mo3
k:paid money you	3Ls2
k:paid not	a9?X
k:paid not owed	Y@V0
k:paid owed	5Ip1
k:paid pay	fAU*
k:paid please	r;;=
k:paid please owed	JJd;
k:paid premium	8I^Z
k:paid price	GJ?a
k:paid tell	_77T
k:paid thanks	|A52
k:paid we	?Al:
k:paid we by	HOBa
k:paid we you	BAn3
k:paid year	bF[6
k:paid you	fDP5
k:paid you insurance	iE7I
k:paid you money	GHe?
k:paid you must	CKaA
k:paid you not	f@?8
k:paid you subscri	aIS<
k:paid you tell	JDaB
k:pay _ after	_CT7
k:pay _ already	S7ZE
k:pay _ amount	cHQ;
k:pay _ apply	caE6
k:pay _ before	N<JZ
k:pay _ bill	E@l?
k:pay _ by	BFLa
k:pay _ can	'Bz5
k:pay _ cancel	59lD
k:pay _ closed	>=[Q
k:pay _ contract	WGa;
k:pay _ cut	GK8g
k:pay _ dated	:HgE
k:pay _ day	@FdF
k:pay _ deliver	<MQY
k:pay _ discount	JM<d
k:pay _ dunning	3h;M
k:pay _ form	IHm2
k:pay _ from	IGc@
k:pay _ goeson	?JYO
k:pay _ if	?Ci@
k:pay _ instalment	=?]Q
k:pay _ insurance	[>MK
k:pay _ lateby	ACIa
k:pay _ leave	aK?R
k:pay _ money	:7eP
k:pay _ month	[Q]2
k:pay _ new	+^fB
k:pay _ notice	JGb@
k:pay _ offer	FK_=
k:pay _ owed	CNaD
k:pay _ pay	A=m>
k:pay _ permit	VFa3
k:pay _ please	DBhB
k:pay _ premium	G=aM
k:pay _ price	?>aJ
k:pay _ received	^:b/
k:pay _ refund	)?kH
k:pay _ rent	R@a8
k:pay _ subscri	>@O_
k:pay _ tell	b=O@
k:pay _ thanks	IAj-
k:pay _ visit	9?aX
k:pay _ we	?NRW
k:pay _ week	;J_G
k:pay _ you	V<c8
k:pay after	:AgD
k:pay after not	EEb>
k:pay already	R^T0
k:pay already pay	;9j9
k:pay amount	c5RG
k:pay amount already	cG;K
k:pay amount by	MF6h
k:pay amount debit	U?TF
k:pay amount itself	aL>L
k:pay amount owed	RM^@
k:pay amount you	UFa3
k:pay apply	4W^?
k:pay before	-?a]
k:pay before money	IM.q
k:pay before we	KK@a
k:pay before you	8@cK
k:pay bill	[5XG
k:pay bill before	EKaI
k:pay bill by	FIbC
k:pay bill not	6Et/
k:pay bill pay	KJaA
k:pay bill we	CMaJ
k:pay bill you	l@;8
k:pay by	;EZX
k:pay by after	9IaI
k:pay by can	DKe=
k:pay by day	BHaA
k:pay by discount	LM;c
k:pay by insurance	ELb?
k:pay by money	ELaB
k:pay by month	dLA9
k:pay by please	aIBF
k:pay by refund	GLc?
k:pay by we	LK7j
k:pay can	K?MY
k:pay can by	JO>b
k:pay can from	IL>b
k:pay can you	E@n7
k:pay cancel	:JVS
k:pay closed	@B^D
k:pay contract	U:[?
k:pay day	,ET^
k:pay day dated	EJ>b
k:pay debit	y8?:
k:pay debit can	<Gp0
k:pay debit cancel	AHbE
k:pay debit from	:NfF
k:pay debit itself	kK5F
k:pay debit money	O-h6
k:pay debit not	?=_M
k:pay debit pay	>Iq9
k:pay debit send	dE8P
k:pay debit we	=Gn1
k:pay debit you	CGaF
k:pay deliver	>Dg7
k:pay dunning	AI:f
k:pay ends	i:CA
k:pay form	PC;a
k:pay from	0@rE
k:pay from you	T@VA
k:pay goeson	S<SI
k:pay goeson money	XES5
k:pay goeson you	9JRX
k:pay guarantee	cA>C
k:pay if	R6_C
k:pay if cancel	;=aQ
k:pay if debit	gK7Q
k:pay if tell	IOe;
k:pay if you	T@MP
k:pay instalment	-=fQ
k:pay instalment money	6Ii>
k:pay instalment you	?Gg9
k:pay insurance	j??@
k:pay insurance you	[J>R
k:pay itself	sFI%
k:pay itself debit	fIJ1
k:pay itself pay	dM1_
k:pay lateby	/@V]
k:pay lateby month	ADf=
k:pay money	Q=cA
k:pay money after	SJU;
k:pay money closed	AKj6
k:pay money leave	hOH7
k:pay money month	2LV[
k:pay money not	=EFc
k:pay money owed	=J?e
k:pay money pay	bN7Y
k:pay money received	8HN[
k:pay money thanks	4Hl6
k:pay month	V>_7
k:pay month you	?Nd@
k:pay must we	GLDa
k:pay new	UVa*
k:pay new amount	C@dG
k:pay new instalment	NN]?
k:pay not	:Cq>
k:pay not already	E>d=
k:pay not apply	DaJ=
k:pay not before	]@8a
k:pay not by	IJ:g
k:pay not can	2D^P
k:pay not debit	0Ay.
k:pay not from	dK8M
k:pay not itself	8Mh>
k:pay not money	9Dz(
k:pay not must	bC@E
k:pay not owed	=bU5
k:pay not pay	^A4a
k:pay not received	9Cs1
k:pay not send	DJaF
k:pay not we	:aR@
k:pay not you	S]D9
k:pay owed	U;RO
k:pay owed by	BHf<
k:pay owed dated	CLBc
k:pay owed debit	ZOV?
k:pay owed money	AM4m
k:pay owed premium	GDg8
k:pay owed within	MK>a
k:pay paid	tH?(
k:pay period	M?i6
k:pay permit	lC>4
k:pay please	I5aI
k:pay please not	];DR
k:pay premium	MXW<
k:pay premium money	=FbD
k:pay price	<=i:
k:pay received	V5d7
k:pay received amount	bMP9
k:pay received please	5A^S
k:pay received thanks	ODZ>
k:pay refund	8A[M
k:pay rent	'CpI
k:pay send	E]^2
k:pay starts	WG@U
k:pay subscri	G<[P
k:pay subscri by	LNb?
k:pay tell	C2q6
k:pay tell you	C@[I
k:pay thanks	B;bE
k:pay unless	@K^G
k:pay unless you	?NaB
k:pay valid	c9=S
k:pay visit	KOb>
k:pay we	_>QG
k:pay we after	HOaC
k:pay we amount	aDO;
k:pay we money	>IBc
k:pay we new	;XI]
k:pay we not	^AN@
k:pay we please	VEd1
k:pay we received	2Fp4
k:pay we send	BDc>
k:pay we you	M>]C
k:pay week	@IXL
k:pay within	TCk8
k:pay within apply	gI8?
k:pay within bill	OO@a
k:pay within day	CFdD
k:pay within week	JL@_
k:pay year	e7U6
k:pay year we	fL:?
k:pay year you	:>k6
k:pay you	R>aO
k:pay you already	PD[5
k:pay you amount	aJGJ
k:pay you before	JMi4
k:pay you bill	HDi<
k:pay you dated	CJg>
k:pay you debit	?>UU
k:pay you ends	ZL@Z
k:pay you from	AIaD
k:pay you if	VHZ?
k:pay you insurance	d=AP
k:pay you money	)HaT
k:pay you month	@MbD
k:pay you new	5]b9
k:pay you not	cV1X
k:pay you pay	/@v>
k:pay you period	aCN2
k:pay you permit	TFW;
k:pay you please	9DaL
k:pay you premium	F@WR
k:pay you price	@EUR
k:pay you received	oA47
k:pay you refund	1@WU
k:pay you send	9Bq:
k:pay you tell	a>CI
k:period	E:Ek
k:period _ already	<BKd
k:period _ if	VW6S
k:period _ money	@CFc
k:period _ not	EHaA
k:period _ owed	A=TU
k:period _ pay	?Cf;
k:period _ year	HKBa
k:period _ you	8UM^
k:period amount	C?N]
k:period bill	=D?a
k:period by	FICe
k:period from	aC;H
k:period insurance	[I<R
k:period money	V@0b
k:period not if	VW6R
k:period pay	3Fm=
k:period please	9Jg@
k:period you	X9LQ
k:permit	RA;c
k:permit _ money	?BbF
k:permit _ not	<Ue6
k:permit _ owed	BHaA
k:permit _ pay	ZLN>
k:permit _ premium	BC=g
k:permit _ you	OGf:
k:permit debit	WEd1
k:permit debit not	DFg4
k:permit ends	A<bL
k:permit ends money	BFf8
k:permit from	9EeJ
k:permit from you	<Gh<
k:permit money	fa*5
k:permit not	<?TY
k:permit owed	JE@a
k:permit premium	;AXX
k:permit you	S>aA
k:please	?LaR
k:please _ amount	+=gL
k:please _ before	XC>U
k:please _ bill	LW_3
k:please _ by	EHDg
k:please _ can	[LQ?
k:please _ ends	HJf;
k:please _ form	]IK;
k:please _ from	ADf@
k:please _ money	>HfF
k:please _ new	IWa:
k:please _ not	S^5M
k:please _ owed	EQa=
k:please _ permit	FIh5
k:please _ premium	:KeF
k:please _ refund	>?VR
k:please _ send	_TQ5
k:please _ we	Bda1
k:please _ within	CE<i
k:please _ you	=PZN
k:please amount	R2aD
k:please amount pay	IBe5
k:please amount you	>CaN
k:please before	A@]N
k:please bill	Nb=N
k:please bill pay	AKaK
k:please bill you	eE<J
k:please by	>EZS
k:please cancel	KIg9
k:please form send	HKe>
k:please goeson	KGf@
k:please itself	;LWT
k:please lateby	FIBa
k:please leave	CHJc
k:please money	G:v/
k:please money by	LLAd
k:please money pay	<NeH
k:please new	4Po1
k:please not	h]+D
k:please not amount	9BaW
k:please not pay	mZ12
k:please not send	g@?A
k:please not we	Fd<E
k:please not you	D_Q5
k:please notice	J@iD
k:please owed	DEc@
k:please pay	8AdW
k:please pay amount	=FTV
k:please pay before	DLEb
k:please pay bill	HCeA
k:please pay by	FGGb
k:please pay form	aID=
k:please pay new	LBbC
k:please pay we	:El>
k:please pay within	JF<g
k:please pay you	=QL[
k:please send	9;v9
k:please tell	P@HZ
k:please we	7aWD
k:please we amount	=HXR
k:please we bill	G[W;
k:please we send	H[S=
k:please we you	=EdF
k:please within	IG3i
k:please year	DJaF
k:please year we	IMaA
k:please you amount	AHf>
k:please you bill	9R^D
k:please you pay	4?P^
k:please you refund	B?OV
k:please you we	U_X&
k:premium _ already	U[R1
k:premium _ before	IGaD
k:premium _ bill	E9aK
k:premium _ by	KBd@
k:premium _ can	AG<i
k:premium _ cancel	E_S7
k:premium _ contract	aW:H
k:premium _ day	YMV?
k:premium _ ends	>IEc
k:premium _ from	U9ZC
k:premium _ if	JW_2
k:premium _ insurance	^A:M
k:premium _ month	eEY)
k:premium _ new	LaFE
k:premium _ not	T?MT
k:premium _ owed	Te9I
k:premium _ pay	@6~"
k:premium _ please	JX].
k:premium _ refund	=Hd@
k:premium _ send	C^:W
k:premium _ tell	TZ7U
k:premium _ we	b=V:
k:premium _ year	[@SC
k:premium _ you	p7K5
k:premium already	ABe@
k:premium amount	:oD=
k:premium amount money	C[Y9
k:premium apply	a?MM
k:premium bill	g?E=
k:premium bill tell	]^A<
k:premium by	?VLS
k:premium by owed	LJa<
k:premium can	FBg<
k:premium cancel	FpA3
k:premium debit	h>Q5
k:premium debit month	bLBE
k:premium debit you	OIV>
k:premium ends	bZ98
k:premium ends you	X];?
k:premium from	o:Y"
k:premium from you	cFS-
k:premium if	ZAd*
k:premium if pay	AJbD
k:premium instalment	=JDd
k:premium insurance	I<PZ
k:premium itself	QJY@
k:premium money	1PVY
k:premium money debit	eJC=
k:premium money ends	7K=m
k:premium money month	fN?@
k:premium money not	>6Fd
k:premium money owed	@=O^
k:premium money pay	aJW2
k:premium month	R@VK
k:premium new	bJ@C
k:premium not	6]SK
k:premium not bill	J@e9
k:premium not debit	AFe<
k:premium not from	;AfD
k:premium not if	H]>P
k:premium not owed	_q&2
k:premium not paid	JI>a
k:premium not pay	<6aU
k:premium not we	MLg9
k:premium not you	57aW
k:premium notice	<BaP
k:premium paid	N:_C
k:premium paid you	c:DD
k:premium pay already	U^<;
k:premium pay money	B:SW
k:premium pay we	aLU<
k:premium pay you	JHAa
k:premium price	<?T[
k:premium received	9G^Z
k:premium refund	[<IO
k:premium subscri	We85
k:premium tell	Ua89
k:premium tell from	bLC>
k:premium we debit	?LHa
k:premium we not	YFS>
k:premium year	KhC?
k:premium year money	T0OS
k:premium year please	<aJ<
k:premium you	}:G%
k:premium you from	QAY@
k:premium you month	fL=>
k:premium you not	gD@3
k:premium you pay	?Dg?
k:premium you we	cM=D
k:price _ apply	KHb?
k:price _ before	>AaP
k:price _ bill	RgH0
k:price _ by	VF9Y
k:price _ can	GDi4
k:price _ dunning	e=H;
k:price _ from	gID9
k:price _ money	'4Va
k:price _ month	]M?O
k:price _ pay	TaO7
k:price _ subscri	BG=d
k:price _ tell	BbM:
k:price _ year	4F^R
k:price _ you	S4[I
k:price after	KKb>
k:price amount	,8Fj
k:price amount money	FD=e
k:price before	g1M;
k:price before you	:D_O
k:price bill	8IVV
k:price by	f7T=
k:price debit	XCe3
k:price debit money	6Gh;
k:price discount	GI=a
k:price from	:BOa
k:price from you	;BP_
k:price if you	LKa?
k:price money	N,;f
k:price money month	]N@M
k:price money you	TJ_@
k:price month	EEa?
k:price not	,gZ-
k:price not bill	Ck5=
k:price not pay	;n19
k:price owed	4<Fg
k:price paid	BDm2
k:price pay	t6A.
k:price rent	I@a:
k:price visit	EHGa
k:price year	SBb<
k:price you pay	<8g@
k:price you subscri	BG=d
k:received _ already	9FNa
k:received _ amount	aGb,
k:received _ bill	:]IK
k:received _ by	XI?W
k:received _ can	HFi5
k:received _ cancel	?C[O
k:received _ dated	GJaC
k:received _ ends	EIc>
k:received _ insurance	6BDj
k:received _ lateby	IKe:
k:received _ money	dBO=
k:received _ new	;TYJ
k:received _ owed	@Fk2
k:received _ pay	Q4^C
k:received _ please	IKa>
k:received _ send	7l<<
k:received _ thanks	VCg/
k:received _ we	AAFb
k:received _ you	,NaQ
k:received after	E:Sa
k:received amount	c+i"
k:received amount money	bHW9
k:received amount owed	CKe;
k:received before	MNa@
k:received bill	cOM;
k:received by	/aNT
k:received by pay	;M7i
k:received by premium	HdQ2
k:received debit	CMbA
k:received from	J?RU
k:received from pay	UCY5
k:received lateby	EHbE
k:received money	SR6V
k:received money amount	aJb&
k:received money thanks	aE<C
k:received new	@s19
k:received new bill	Ih9@
k:received not	1XPP
k:received pay	K/gB
k:received pay money	GNc>
k:received please	1=kJ
k:received please pay	BGj4
k:received premium	D^U8
k:received refund	L^L;
k:received tell	g6;B
k:received thanks	c<P:
k:received thanks money	YJ:O
k:received thanks you	2HiA
k:received within	EI@c
k:received you	FDi>
k:received you not	QT^6
k:received you owed	IHa<
k:received you pay	^7Z6
k:received you please	IKa>
k:received you send	?_>Y
k:refund	;Xe5
k:refund _ after	>Fh=
k:refund _ amount	[_A<
k:refund _ apply	J?g?
k:refund _ bill	ZHZ2
k:refund _ by	E8g>
k:refund _ can	<bMB
k:refund _ contract	EIb>
k:refund _ day	@CaG
k:refund _ from	?=m4
k:refund _ insurance	=@k>
k:refund _ money	=fd"
k:refund _ new	@Ch=
k:refund _ not	NEf1
k:refund _ owed	=;eB
k:refund _ paid	GKf:
k:refund _ pay	PUa"
k:refund _ permit	L]R:
k:refund _ please	ARa<
k:refund _ premium	CGi5
k:refund _ received	[CN@
k:refund _ subscri	[I]6
k:refund _ we	W.TJ
k:refund _ you	-L~"
k:refund after	BAk6
k:refund after you	JGd:
k:refund already	AHk7
k:refund amount	Xd@<
k:refund amount bill	AbEB
k:refund amount you	?fQB
k:refund apply	H<j0
k:refund apply money	MLb=
k:refund bill	Kp@"
k:refund bill apply	JBaG
k:refund bill money	=cP3
k:refund by	2QgC
k:refund cancel	F>k+
k:refund cancel you	Kg9H
k:refund contract	@Fj<
k:refund debit	,k1Z
k:refund from	PDl,
k:refund insurance	ZD]9
k:refund leave	=Hj5
k:refund money	*E|-
k:refund money from	BCg;
k:refund money pay	>@x/
k:refund money we	;3m=
k:refund money week	_M=K
k:refund money you	J=j8
k:refund new	:6o7
k:refund new money	J>cE
k:refund new not	BFbB
k:refund not	4^b)
k:refund not money	A<o1
k:refund not pay	Cl<2
k:refund owed	RaB7
k:refund owed money	Wc>6
k:refund paid	=I^K
k:refund pay	S1h1
k:refund pay money	GBcB
k:refund pay you	5Al@
k:refund please	H@i7
k:refund received	?Eh6
k:refund received you	BJe<
k:refund send	JI]:
k:refund we	=Am<
k:refund within	JDd=
k:refund you	KPx"
k:refund you after	>Fh=
k:refund you bill	EXW<
k:refund you by	J8j8
k:refund you insurance	;AhC
k:refund you not	F6k:
k:refund you permit	L]R:
k:refund you received	[CN@
k:refund you we	bBD5
k:renew	ZD8^
k:renew _ bill	]K8a
k:renew _ by	@@aA
k:renew _ cancel	@B=e
k:renew _ debit	VGS?
k:renew _ money	lF4D
k:renew _ not	2BdJ
k:renew _ pay	g>O)
k:renew _ permit	>Ke<
k:renew _ subscri	WE]:
k:renew _ you	o><:
k:renew bill	A@Bb
k:renew by	>H]N
k:renew if	cK@I
k:renew itself	]DS@
k:renew itself money	cLB>
k:renew itself not	8FfA
k:renew money	s:'E
k:renew money pay	lA56
k:renew month	:KDf
k:renew not	H=NW
k:renew not pay	PE_5
k:renew notice	Ab?B
k:renew pay	[I<N
k:renew please	MNbA
k:renew we	cHDC
k:renew we money	bM@@
k:renew year	[D8U
k:renew you	E>t0
k:renew you debit	EJa;
k:renew you permit	>Ke<
k:renew you subscri	WE]:
k:rent	N8ZV
k:rent _ already	^]6:
k:rent _ before	:Hj;
k:rent _ contract	1EeK
k:rent _ lateby	GK_@
k:rent _ money	YG7W
k:rent _ pay	bE8I
k:rent _ period	DLEa
k:rent _ rent	@Nc>
k:rent _ we	^GR5
k:rent _ year	iI2D
k:rent _ you	JFh2
k:rent amount	b<<K
k:rent before	DIcA
k:rent bill	f7R:
k:rent cancel	B^;U
k:rent contract	eH4E
k:rent debit	HJf5
k:rent form	>MaI
k:rent from	WJ]9
k:rent from you	ONV@
k:rent goeson	bEE>
k:rent month	ZY9J
k:rent new	;HaT
k:rent not	#=s?
k:rent not lateby	GK_@
k:rent owed	3APb
k:rent pay	QGd4
k:rent please	XJU>
k:rent send	aL?G
k:rent visit	g=B;
k:rent we	5@p0
k:rent you	B<K_
k:send _ amount	[<QG
k:send _ bill	O9XQ
k:send _ can	hCJ/
k:send _ dated	cBL5
k:send _ day	:AXO
k:send _ debit	aC=T
k:send _ form	PKa@
k:send _ from	Y?8^
k:send _ lateby	<Ek5
k:send _ money	:aY1
k:send _ month	TE]@
k:send _ new	?e?B
k:send _ pay	M@cB
k:send _ permit	JMb>
k:send _ please	TC]>
k:send _ premium	BKp0
k:send _ received	B?VW
k:send _ send	:7v1
k:send _ tell	D<PZ
k:send _ we	N8QR
k:send _ you	3CaS
k:send already	LcA=
k:send amount	I:g:
k:send apply	c;AA
k:send bill	PZ@S
k:send bill you	9ZOR
k:send by	=?Ee
k:send by pay	CKcA
k:send cancel	A<i<
k:send dated	aFQ<
k:send debit	iHL.
k:send dunning	a5W6
k:send ends	Va:3
k:send form	BBi>
k:send goeson	D;cD
k:send if	;Cs5
k:send if you	IGe9
k:send instalment	8fF;
k:send lateby	HNf9
k:send money	G]U@
k:send new	Dd<D
k:send not	Z>a<
k:send not pay	_UC=
k:send not you	@HbE
k:send owed	P8e8
k:send owed can	aFI8
k:send owed pay	IOaC
k:send pay	E3VU
k:send pay premium	HLk2
k:send permit	IL_?
k:send please	4Lr4
k:send please bill	?Fi8
k:send please pay	IKl7
k:send refund	C>m0
k:send we by	JLAb
k:send we from	=MAb
k:send we pay	XHW<
k:send we you	F;Cc
k:send within	D=Ja
k:send year	<GdG
k:send you	GM^@
k:send you can	aJ?F
k:send you money	HIl3
k:send you new	AbAB
k:send you not	:Ck<
k:send you please	BHd<
k:starts	,ANm
k:starts _ bill	<LeH
k:starts _ instalment	=Kf@
k:starts _ money	aKN9
k:starts _ new	LIf9
k:starts _ pay	;Ij?
k:starts _ please	@Ng@
k:starts bill	aKBC
k:starts instalment	>Mn3
k:starts new instalment	CKaD
k:starts owed	FGc<
k:starts please	KMc@
k:starts please pay	KMc@
k:starts you	0BdQ
k:starts you bill	?LbI
k:starts you new	DIh:
k:starts you premium	?NaI
k:subscri _ amount	<Ck7
k:subscri _ bill	4XON
k:subscri _ by	@FZN
k:subscri _ cancel	WA_<
k:subscri _ ends	A?bE
k:subscri _ from	^HT@
k:subscri _ goeson	Ha?D
k:subscri _ if	fHP7
k:subscri _ lateby	DEo1
k:subscri _ money	p?_"
k:subscri _ must	BJd>
k:subscri _ not	YN_+
k:subscri _ paid	HGaB
k:subscri _ pay	[7WB
k:subscri _ premium	UYG<
k:subscri _ renew	XCY?
k:subscri _ tell	OFc7
k:subscri _ we	aWN0
k:subscri _ you	eLN1
k:subscri bill	m/BE
k:subscri by	NIe;
k:subscri can	=IYU
k:subscri cancel	3Em<
k:subscri cancel amount	LDa=
k:subscri debit	Q<a9
k:subscri debit not	?Kf@
k:subscri debit you	eD=B
k:subscri ends	8JdD
k:subscri if	i<H<
k:subscri instalment	BIb@
k:subscri leave	[O@Q
k:subscri money	Z=DR
k:subscri month	=IXU
k:subscri not bill	B]2P
k:subscri not debit	MKaA
k:subscri not pay	_:JK
k:subscri not you	?Id=
k:subscri owed	>?_M
k:subscri paid you	ULX>
k:subscri pay	Z5XA
k:subscri pay by	IMb?
k:subscri pay if	ZMZ9
k:subscri pay you	cGBA
k:subscri premium	3p56
k:subscri renew	[<EP
k:subscri renew money	mF>1
k:subscri renew we	aKO9
k:subscri renew you	?Jd<
k:subscri send	=g<7
k:subscri we	S:PQ
k:subscri year	=[QJ
k:subscri you	JYS<
k:subscri you bill	>DdB
k:subscri you cancel	WA_<
k:subscri you month	]L6V
k:subscri you premium	UYG:
k:tell	DKEd
k:tell _ after	BFIb
k:tell _ already	FI=c
k:tell _ amount	Z4JO
k:tell _ day	FGEa
k:tell _ debit	=aY?
k:tell _ deliver	NL@_
k:tell _ ends	Z>:a
k:tell _ form	JD6f
k:tell _ from	PZ:O
k:tell _ guarantee	F>_R
k:tell _ instalment	ZH?[
k:tell _ itself	?Gk7
k:tell _ lateby	KOBa
k:tell _ month	VG;Y
k:tell _ new	=9dO
k:tell _ not	WT:T
k:tell _ owed	CZa=
k:tell _ paid	gSH.
k:tell _ pay	?kN;
k:tell _ premium	CbZ<
k:tell _ received	@aBI
k:tell _ renew	ADl6
k:tell _ send	4?YW
k:tell _ tell	A>YQ
k:tell _ valid	YaE@
k:tell _ want	IDaB
k:tell _ we	7CHf
k:tell _ within	KH9g
k:tell after	IF<d
k:tell already	q896
k:tell apply	@RLU
k:tell before	:8^P
k:tell before pay	KMl5
k:tell bill	1JXb
k:tell by	Ia(X
k:tell can	F=RZ
k:tell cancel	Db;S
k:tell debit	^S:D
k:tell ends	<KcF
k:tell ends debit	ESa:
k:tell ends pay	@HaD
k:tell from	OHAa
k:tell if	G>Sa
k:tell money	=Tn1
k:tell money you	ZX>C
k:tell new	P;d9
k:tell not	"gKP
k:tell not form	LD:a
k:tell not owed	Fd?=
k:tell not pay	.u?(
k:tell owed	p6F2
k:tell owed not	a@AK
k:tell pay amount	_:6Q
k:tell pay not	DaL;
k:tell please	HVU@
k:tell price	TF[<
k:tell renew	5Fj:
k:tell rent	eI?>
k:tell send	?GU[
k:tell valid	G@d;
k:tell we pay	aM@K
k:tell we within	KH:g
k:tell we you	?EaF
k:tell within	HA9i
k:tell within day	ML<c
k:tell year	>MQT
k:tell you	3=Qi
k:tell you from	G[=Q
k:tell you new	FLCa
k:tell you not	B?OW
k:tell you pay	LEh8
k:tell you send	5BcM
k:tell you we	?JKa
k:thanks	W:DW
k:thanks _ amount	ACh;
k:thanks _ debit	hF<9
k:thanks _ money	5hX6
k:thanks _ owed	oI:/
k:thanks _ pay	kDL-
k:thanks _ we	>FHb
k:thanks before	L@D[
k:thanks we	@IIa
k:thanks you amount	ACh;
k:thanks you debit	hF<9
k:thanks you money	5hX6
k:thanks you pay	dFU.
k:thanks you we	>FHb
k:trial	)hFD
k:trial _ cancel	L8j7
k:trial _ month	HDm3
k:trial _ not	Ha@E
k:trial _ pay	>8n2
k:trial _ subscri	He:>
k:trial _ you	T=SP
k:trial bill	IaAA
k:trial bill not	IaAA
k:trial ends	GcY2
k:trial ends subscri	He:>
k:trial not	B;bR
k:trial not cancel	L8j7
k:trial not you	D?UU
k:trial pay	D>e<
k:unless	@5Mg
k:unless _ bill	XC^;
k:unless _ money	]KU9
k:unless _ pay	?GZN
k:unless _ you	EJ9f
k:unless cancel	SE?a
k:unless please	:IgA
k:unless we	K@Ia
k:unless we you	HK>a
k:unless you	B?ZT
k:unless you money	?NaB
k:valid	AaGH
k:valid _ already	DKFa
k:valid _ amount	L7c<
k:valid _ you	9Kg@
k:valid bill	Ik5C
k:valid by	066v
k:valid by already	EKFa
k:valid debit	E=aE
k:valid pay	W]B3
k:valid within	@Dd:
k:valid you	?RPS
k:visit	8WIZ
k:visit _ by	aH=N
k:visit _ cancel	J6cJ
k:visit _ day	C=h:
k:visit _ debit	b;:^
k:visit _ money	A>XP
k:visit _ owed	I]<U
k:visit _ you	?HdD
k:visit amount	B8O^
k:visit bill	am&1
k:visit by	IE<f
k:visit cancel	B5y'
k:visit cancel day	C=l5
k:visit cancel money	IEc@
k:visit cancel not	M@d=
k:visit day	HIb@
k:visit if	B?Dc
k:visit money	=:dE
k:visit money not	MNa?
k:visit month	=F;g
k:visit not	5_U<
k:visit not cancel	I9bI
k:visit pay you	LOa?
k:visit price	@;e=
k:visit refund	GaFA
k:visit we	<bV<
k:visit you cancel	L@WP
k:visit you not	J=]L
k:want	65Nl
k:want _ amount	MN@a
k:want _ if	F6dG
k:want _ must	HKd?
k:want _ pay	>DUT
k:want _ premium	?Kc>
k:want _ you	K5fC
k:want if	C6]M
k:want if you	D7aH
k:want must	JGb=
k:want not	TF7a
k:want pay	AIDa
k:want send	IMe9
k:want send you	IMe9
k:want we	@[OM
k:want we not	K^;U
k:want we you	CJc?
k:want you	>5XZ
k:we _ after	1A_Y
k:we _ apply	U?UI
k:we _ before	<IN^
k:we _ bill	%Mn?
k:we _ by	G;eE
k:we _ can	D7WU
k:we _ cancel	@2Pa
k:we _ contract	=<-s
k:we _ day	LG:g
k:we _ debit	@LbJ
k:we _ discount	[[:O
k:we _ ends	E<_M
k:we _ from	XB^;
k:we _ goeson	EE=e
k:we _ if	WD9[
k:we _ insurance	d;BJ
k:we _ itself	V@UG
k:we _ money	XX@K
k:we _ month	d?AK
k:we _ not	FBaJ
k:we _ notice	MMBa
k:we _ owed	VW;U
k:we _ paid	LF<_
k:we _ pay	@9|1
k:we _ period	6HaP
k:we _ permit	_K?K
k:we _ premium	I7_K
k:we _ received	J>ST
k:we _ refund	W7RM
k:we _ rent	_G9O
k:we _ send	4I]P
k:we _ subscri	YD=X
k:we _ visit	SF@]
k:we _ want	AD<f
k:we _ year	W[8G
k:we after	C@WR
k:we already	H>:b
k:we amount from	JIa>
k:we amount money	N_;G
k:we amount owed	[L>Z
k:we amount you	a@=I
k:we apply	N?XJ
k:we before	Gb0U
k:we before you	aDNB
k:we bill	O_e#
k:we bill money	@?aO
k:we bill not	6?l?
k:we bill owed	a<Z;
k:we bill pay	U?f6
k:we by	<E>s
k:we by day	GM:g
k:we by pay	LOa@
k:we by you	@H[O
k:we can	>DHc
k:we can cancel	NK?_
k:we can you	=XKR
k:we cancel	=GKa
k:we cancel you	DBDc
k:we closed	Q=>a
k:we contract	<>aM
k:we cut	>JBe
k:we day from	KNd=
k:we debit	Z7^;
k:we debit send	M<[D
k:we debit we	jJE7
k:we debit you	a@Z'
k:we dunning	;X_A
k:we dunning amount	Ea?E
k:we ends	PQ9V
k:we ends debit	=WCa
k:we ends you	SH@Z
k:we form	Y@ES
k:we from	a=PA
k:we from pay	6Il7
k:we from you	BJaJ
k:we goeson	gC@F
k:we goeson you	fL7D
k:we if	h?AE
k:we if debit	cHH:
k:we if from	aLB@
k:we insurance	U>[B
k:we insurance you	=NdA
k:we itself you	LNg9
k:we lateby	]@?T
k:we lateby we	aMG@
k:we leave	?I@a
k:we money	gJCA
k:we money by	N=ZI
k:we money debit	>BaT
k:we money from	aH>L
k:we money month	eLC?
k:we money not	FAk8
k:we money owed	A<WW
k:we money pay	?LSR
k:we money permit	bLAA
k:we money you	iC:A
k:we month	]=GJ
k:we must	EW<^
k:we must not	Se8;
k:we must we	AJaD
k:we must you	BLAe
k:we new	PZ@N
k:we new amount	T=aA
k:we new day	ZL@U
k:we new you	@UGY
k:we not	=FSa
k:we not amount	=aY:
k:we not before	0ZVN
k:we not bill	@Cl6
k:we not can	H?aN
k:we not cancel	K<XS
k:we not debit	5IXT
k:we not from	5DRV
k:we not goeson	TG@[
k:we not lateby	IaCC
k:we not money	98Ja
k:we not owed	^Y5H
k:we not please	@?K[
k:we not received	>@XQ
k:we not send	>AXN
k:we not tell	FJBa
k:we not we	>TLT
k:we not year	^F9W
k:we not you	(CcW
k:we owed	c>W>
k:we owed cancel	EFaF
k:we owed money	gCG6
k:we owed not	C2fQ
k:we owed you	_8MG
k:we paid	P:a>
k:we paid money	CMaF
k:we pay	Q:[K
k:we pay amount	aN=Q
k:we pay debit	@Il9
k:we pay from	aMAF
k:we pay month	>N[V
k:we pay you	NS[7
k:we period	i>6;
k:we permit	<F8g
k:we please not	fF8N
k:we please pay	5IaM
k:we please you	cE5W
k:we premium	OWZ5
k:we premium not	JEaB
k:we premium refund	cA;P
k:we price	e6CG
k:we received by	=Ek7
k:we received money	4BcO
k:we received you	V;9b
k:we refund	:Io:
k:we refund you	LGaA
k:we renew	@GHa
k:we rent	TR]4
k:we send	IcBK
k:we send amount	KLc=
k:we send money	Eg>5
k:we send we	<NNX
k:we send within	GDj6
k:we subscri	AE;g
k:we tell	2^XJ
k:we tell before	KMb>
k:we tell you	19lE
k:we thanks	;WDZ
k:we visit	?:Ff
k:we want	A?<e
k:we want you	DCAa
k:we within	>DDe
k:we year	+6fM
k:we year you	<EaF
k:we you after	>M^O
k:we you already	CJEa
k:we you amount	OP4c
k:we you apply	DCeB
k:we you before	FI;e
k:we you bill	.Sh=
k:we you by	EG>h
k:we you discount	][B<
k:we you ends	?LaG
k:we you insurance	e>@G
k:we you money	S8NP
k:we you new	B@M[
k:we you owed	GbDO
k:we you pay	R>d8
k:we you please	_KW8
k:we you premium	=>Q[
k:we you refund	>AgB
k:we you send	?VDa
k:we you subscri	CI@b
k:we you want	BE?c
k:we you we	M6aJ
k:we you year	>=aS
k:week	;:<s
k:week _ paid	MOa?
k:week before	?CDa
k:week before you	KKaC
k:week by	cJ8H
k:week from	CH?b
k:week month	YOa=
k:week rent	IMf:
k:week you	NHCa
k:within _ before	bDE:
k:within _ bill	aa-6
k:within _ can	MCh7
k:within _ dated	GJBd
k:within _ debit	LMc<
k:within _ from	JL7i
k:within _ instalment	bNJ9
k:within _ month	LM?a
k:within _ not	?aX@
k:within _ notice	IBaB
k:within _ pay	?FGa
k:within _ period	Ha?F
k:within _ send	E@]G
k:within _ tell	IGBa
k:within _ we	;a_<
k:within _ you	8EUW
k:within amount	H?[Q
k:within apply	eC4H
k:within bill	NM<c
k:within bill dated	NM<c
k:within cancel	Ib>G
k:within dated	NM;f
k:within day	>H]P
k:within day from	JL?a
k:within day pay	LM9f
k:within day period	Ha?F
k:within day we	GIi7
k:within day you	IFCa
k:within guarantee	Zf%.
k:within guarantee bill	]V/9
k:within lateby	BU;a
k:within lateby month	LM?a
k:within month	?@Ib
k:within month after	LK9f
k:within month not	EMb;
k:within month you	HGe>
k:within owed	Hc>@
k:within received	JJe:
k:within received you	JKf9
k:within tell	MH>b
k:within we	Z6k/
k:within week	BAGb
k:within year	JK>b
k:within you	F6_P
k:within you instalment	bNJ9
k:year	EBHf
k:year _ already	FG@a
k:year _ amount	UHZ>
k:year _ apply	Ld>?
k:year _ debit	mGK1
k:year _ from	eLA<
k:year _ instalment	HHk3
k:year _ itself	ALCb
k:year _ lateby	LK@a
k:year _ money	Q@9_
k:year _ must	KOd<
k:year _ new	SA_?
k:year _ not	8aA[
k:year _ pay	::_O
k:year _ please	<VNN
k:year _ renew	:IO^
k:year _ send	<0WY
k:year _ we	G=Ec
k:year after	BF1n
k:year already	;Ee>
k:year amount	Q4ST
k:year amount money	AEAf
k:year apply	IFaD
k:year before	DC9k
k:year bill	NfN7
k:year by	@Ad@
k:year debit	T?h3
k:year debit money	>MBg
k:year debit you	[J[:
k:year dunning	3:q0
k:year ends	8f2C
k:year form	?JLZ
k:year from	O>^F
k:year from you	6=cN
k:year guarantee	;61p
k:year insurance	cB:P
k:year itself	>>VV
k:year month	:EMb
k:year new	B?bF
k:year not	4VQO
k:year not owed	EYV=
k:year pay	G<ST
k:year please	<^Q;
k:year premium	V7QL
k:year premium money	IL?b
k:year price	U?5Z
k:year renew	JI@a
k:year rent	[H._
k:year unless	KN>b
k:year we	W>EX
k:year we paid	[J[5
k:year you not	;bR=
k:year you owed	EKaB
k:you _ after	?8m?
k:you _ amount	V<RM
k:you _ apply	XKO@
k:you _ before	G[Z<
k:you _ bill	JVb5
k:you _ can	K?RV
k:you _ cancel	?LaI
k:you _ confirm	G6l:
k:you _ cut	@=eG
k:you _ dated	HX?V
k:you _ debit	V?[C
k:you _ dunning	4@gD
k:you _ free	>Ld@
k:you _ from	DDg@
k:you _ goeson	N:K_
k:you _ guarantee	N>@a
k:you _ instalment	L=^L
k:you _ insurance	^=@T
k:you _ lateby	G>XU
k:you _ leave	>C_N
k:you _ new	<aWF
k:you _ not	[PO?
k:you _ notice	FY7^
k:you _ paid	aCHL
k:you _ pay	IGcD
k:you _ permit	h?9L
k:you _ please	JTb6
k:you _ premium	R2bC
k:you _ price	;OMY
k:you _ refund	M?d>
k:you _ rent	^@W9
k:you _ starts	DEcL
k:you _ subscri	a>f/
k:you _ tell	bNO=
k:you _ unless	2@dP
k:you _ visit	WK@R
k:you _ we	aVN8
k:you _ you	WCa>
k:you after	N>g=
k:you after pay	dDI,
k:you after send	IDd8
k:you after tell	DEaC
k:you after you	?GK[
k:you already	T5[G
k:you already debit	@McA
k:you already month	]N9V
k:you already not	.=v7
k:you already paid	e<Z8
k:you already pay	QG[@
k:you already we	aN=R
k:you already you	E;n5
k:you amount	[G_5
k:you amount already	TWU4
k:you amount bill	dQ;B
k:you amount closed	IJbA
k:you amount debit	>N^L
k:you amount lateby	EKeC
k:you amount money	MA;c
k:you amount not	<]UC
k:you amount owed	VEa<
k:you amount we	4:{"
k:you amount within	MN>a
k:you amount you	=[UM
k:you apply	6Q[L
k:you apply amount	IaF@
k:you apply money	M?[T
k:you apply not	E:bD
k:you apply pay	EY=Y
k:you apply premium	MId=
k:you before ends	NNd:
k:you before if	ZL@W
k:you before insurance	fI>:
k:you before money	YKa=
k:you before pay	9BaN
k:you before we	[^*L
k:you before year	UEd2
k:you before you	U3Ia
k:you bill	ROa9
k:you bill by	DLaC
k:you bill cancel	DlG%
k:you bill day	L?g:
k:you bill ends	[VH;
k:you bill goeson	EDbB
k:you bill if	cI>I
k:you bill lateby	JCaA
k:you bill money	^61k
k:you bill owed	NGa?
k:you bill paid	QFY:
k:you bill pay	Q4m1
k:you bill refund	AGj<
k:you bill we	1bS<
k:you bill year	<@WQ
k:you bill you	LCs)
k:you by	8NVP
k:you by ends	GM:h
k:you by pay	CI6k
k:you by we	Ge]3
k:you by you	JI?b
k:you can	?JZQ
k:you can not	A?Da
k:you can pay	3;hH
k:you can please	[GX@
k:you can premium	>B]I
k:you can send	JIk3
k:you can subscri	HKd<
k:you can visit	]GP=
k:you can you	:NLY
k:you cancel	=]WC
k:you cancel after	F6m5
k:you cancel before	Yb;<
k:you cancel by	ABj8
k:you cancel within	Ha?F
k:you cancel you	?Q_A
k:you closed	5UTP
k:you closed you	EB?a
k:you contract	.IXa
k:you contract cancel	D;hC
k:you contract if	LHAa
k:you contract not	OKe=
k:you contract you	@aT8
k:you cut	Q.RR
k:you cut not	HBDa
k:you cut you	S:KQ
k:you dated	>BRZ
k:you dated cut	INa?
k:you dated ends	aLH:
k:you dated you	;D=j
k:you day amount	]L@L
k:you day cancel	MLh6
k:you day you	@GcC
k:you debit	UBd;
k:you debit already	aAL8
k:you debit amount	JHb7
k:you debit bill	<Ig<
k:you debit can	DHj6
k:you debit cancel	HYU<
k:you debit day	gJ=?
k:you debit form	aMN6
k:you debit from	:Ki;
k:you debit itself	JAa+
k:you debit money	]CU?
k:you debit not	I;]E
k:you debit pay	AKGa
k:you debit permit	kI6C
k:you debit please	CJc@
k:you debit premium	@McC
k:you debit starts	ALdC
k:you debit tell	[5CS
k:you debit want	KNaB
k:you debit we	]<HI
k:you debit you	YDX8
k:you deliver pay	GKd<
k:you discount you	[UI8
k:you dunning	X8NO
k:you dunning free	FEaA
k:you ends	=ZQO
k:you ends please	FJd=
k:you ends you	<EgF
k:you form money	;MbE
k:you form you	EKg9
k:you free trial	NKc=
k:you from	a@JI
k:you from day	_I=W
k:you from you	cBGE
k:you goeson	38^a
k:you goeson owed	=ETT
k:you goeson you	=JfC
k:you guarantee	c?FJ
k:you guarantee money	aMV8
k:you guarantee rent	WIU@
k:you guarantee you	fA<=
k:you if bill	?Df=
k:you if debit	cJP7
k:you if not	:VPQ
k:you if pay	;CMY
k:you if you	c8BQ
k:you instalment	j<a)
k:you instalment amount	AEd=
k:you instalment money	K?c;
k:you instalment not	a;I<
k:you instalment you	]E<S
k:you insurance already	YE5]
k:you insurance bill	W2a0
k:you insurance can	KNaB
k:you insurance cancel	=N_G
k:you insurance dunning	@IaJ
k:you insurance from	>b@D
k:you insurance if	9HCg
k:you insurance instalment	bMH>
k:you insurance money	7JTX
k:you insurance not	V@b.
k:you insurance paid	ZD=U
k:you insurance pay	d=J6
k:you insurance refund	>HBa
k:you insurance renew	?JBd
k:you insurance tell	JN@a
k:you insurance we	iD@B
k:you insurance you	Q@OT
k:you itself	U;LS
k:you itself bill	@Ja?
k:you itself pay	PM_>
k:you lateby	B?T[
k:you lateby bill	AFh7
k:you lateby by	GO?a
k:you lateby if	MNa@
k:you money by	GL>f
k:you money debit	fI@;
k:you money ends	DKCa
k:you money from	FEc>
k:you money month	U[L?
k:you money not	7_HH
k:you money owed	:GLa
k:you money pay	4ao&
k:you money please	D[^:
k:you money price	JI?b
k:you money refund	UFZ:
k:you money we	[?RB
k:you money year	[K;W
k:you money you	HEd@
k:you month	VD=[
k:you month not	_G9W
k:you month we	Ga>P
k:you must	;?^T
k:you must amount	FLc>
k:you must money	?@dA
k:you must not	aZ>I
k:you must pay	:8^R
k:you must refund	E@^I
k:you new amount	9G_H
k:you new bill	/Wh<
k:you new debit	hB?6
k:you new from	QHc7
k:you new money	aMJA
k:you new month	4HId
k:you new owed	aBS<
k:you new refund	eC?;
k:you new rent	?KaT
k:you new visit	:@Bg
k:you new we	=F?c
k:you new year	QD;^
k:you not apply	^K>C
k:you not before	TX=S
k:you not bill	DgL-
k:you not can	@DJ^
k:you not cancel	S;aE
k:you not cut	D>s(
k:you not debit	,0sF
k:you not from	?JaE
k:you not goeson	IF<b
k:you not if	@XW5
k:you not instalment	GHa?
k:you not insurance	@AJ_
k:you not lateby	HFaB
k:you not money	PWR@
k:you not must	UdF>
k:you not new	HB@c
k:you not paid	4ROY
k:you not pay	5]TM
k:you not permit	IKa@
k:you not please	IGg>
k:you not premium	=CcB
k:you not refund	A=k5
k:you not renew	@O_C
k:you not subscri	LNa@
k:you not tell	<B[R
k:you not visit	a]H>
k:you not we	M7aL
k:you not year	MD_?
k:you offer	T9NQ
k:you owed cancel	A=XU
k:you owed if	ZF?X
k:you owed not	9o=>
k:you owed pay	^L:a
k:you owed please	]HR6
k:you owed refund	HMf8
k:you owed starts	GNf=
k:you owed we	:IVa
k:you paid	MBaB
k:you paid by	cK@B
k:you paid subscri	[IU?
k:you paid we	HJb=
k:you paid you	BWa<
k:you pay already	fH5P
k:you pay amount	2INc
k:you pay before	5@aM
k:you pay bill	[=JP
k:you pay by	cGM=
k:you pay from	aL>S
k:you pay instalment	>MST
k:you pay itself	lL8?
k:you pay lateby	?K;h
k:you pay month	bLK<
k:you pay not	Y>NM
k:you pay period	aL@K
k:you pay permit	dJC<
k:you pay please	;<YS
k:you pay premium	a>;X
k:you pay received	j=C4
k:you pay send	8dM:
k:you pay tell	Z3^=
k:you pay we	d9FN
k:you pay year	XKY?
k:you pay you	O<cA
k:you period	J=>e
k:you period not	bED8
k:you permit	cACI
k:you permit from	;HdK
k:you permit not	@IaG
k:you please before	HCe=
k:you please not	L_5R
k:you please pay	3?XX
k:you please send	E<SY
k:you please year	FJdA
k:you please you	RaJ>
k:you premium	WMX8
k:you premium already	ECaB
k:you premium bill	fG<A
k:you premium debit	YCV/
k:you premium from	REZ8
k:you premium if	RFa0
k:you premium money	I:Fb
k:you premium not	UQR@
k:you premium owed	CC?c
k:you premium pay	YNa<
k:you premium period	XD9U
k:you premium year	ShE-
k:you premium you	f=F?
k:you price	,S^L
k:you price money	HL>c
k:you price year	CHj5
k:you received	_];G
k:you received bill	g:<?
k:you received new	Bj7@
k:you received pay	IAm/
k:you received refund	L^L;
k:you received tell	m@0:
k:you received we	Zg52
k:you refund	SCj'
k:you refund already	DNaB
k:you refund amount	_AL>
k:you refund bill	=IcH
k:you refund by	8U]F
k:you refund debit	ZJR;
k:you refund money	CaGB
k:you refund not	MMa:
k:you refund pay	c;J7
k:you refund received	CGa@
k:you refund you	O:k1
k:you renew	j96K
k:you rent	X=@Y
k:you rent before	LN^@
k:you rent goeson	TLS@
k:you rent money	RL?a
k:you rent owed	CKdA
k:you send	ADcJ
k:you send bill	T[I6
k:you send owed	A@OV
k:you send pay	@>o.
k:you send please	AY[/
k:you send you	N?WO
k:you starts	aI>W
k:you subscri by	GMa@
k:you subscri cancel	DH9g
k:you subscri leave	[O@Q
k:you subscri money	PG@a
k:you subscri not	EBBa
k:you subscri pay	LDa;
k:you subscri year	5]UE
k:you subscri you	QAb8
k:you tell already	VGU=
k:you tell before	BGc>
k:you tell debit	=ZYA
k:you tell if	KK=a
k:you tell money	==eA
k:you tell month	_JF@
k:you tell new	>Fd@
k:you tell not	;HaI
k:you tell please	HVV>
k:you tell price	HFa?
k:you tell we	]DW@
k:you tell year	CEAa
k:you tell you	^42h
k:you thanks	AIDa
k:you trial	?<TX
k:you unless	UH@U
k:you valid	;3_X
k:you visit pay	@JFa
k:you want	8@Id
k:you want we	EMd=
k:you we amount	a@O8
k:you we before	>f=9
k:you we bill	@_NJ
k:you we by	FJ@c
k:you we closed	YD?W
k:you we debit	C>SZ
k:you we money	X;^;
k:you we not	j;?I
k:you we owed	5WWJ
k:you we pay	hC8I
k:you we please	:FOZ
k:you we tell	<aTD
k:you we year	9BPX
k:you week	GD<d
k:you within day	BUa<
k:you within we	_=KE
k:you year month	LO@a
k:you year new	JId;
k:you year not	6Ta@
k:you year owed	XLX>
k:you year premium	_AK<
k:you year you	9CaL
kaart	1l5W
kachel	E]?I
kaltmiete	;?>g
kam	9:o5
kam nach	GFe9
kamer	Q9XJ
kan	,9Ra
kan _ de	B8dF
kan binnen	ML>a
kan je	H9n0
kan ook	;FKZ
kan tot	IGd=
kan tot #	NKa?
kan u	LD=c
kan via	=AVO
kann	4AVZ
kann _ angeordnet	KJ@^
kann die	DKe;
kann erzwingungshaft	KJ@^
kann erzwingungshaft angeordnet	KJ@^
kann nur	LMc<
kanton	;5n2
kantoor	E;Pa
kantoor is	CHEa
karen	B@@e
karte	R]O2
kartenkonto	B[S=
kas	e9C7
kasse	UiS%
kassenwart	69Wf
kassenzeichen	9G=j
kassenzeichen #	BAAc
kassier	W>JQ
kassiert	p;09
kater	;99l
kaufbetrag	FA>c
kaufbetrag #	FA>c
kaufbetrag # ¤	FA>c
kaufbetrag _ ¤	FA>c
kaufprei	C>=g
kaufprei #	GB>c
kaufprei # ¤	GB>c
kaufprei _ ¤	GB>c
kaution	g)V2
kaution _ #	FKBa
kaution einbehalten	aE?D
kaution verrechnet	l:K/
kd	9<Bm
keep _ for	J]<X
keep _ part	E?b@
keep _ portion	E9f?
keep _ your	E]W4
keep for your	E]W4
keep it	Faa@
keep it for	J_=V
keep this part	E?b@
keep this portion	E9f?
keep your	CJ>b
keer	V;KT
keer af	cEA;
kein	9YUJ
kein _ lastschriftmandat	LLc;
kein _ mandat	4>La
kein bankeinzug	4Gg<
kein sepa	4>Q[
kein sepa lastschriftmandat	LLc;
kein sepa mandat	4>La
kein unterricht	GCAa
keine	IYV6
keine _ erforderlich	Za;>
keine _ mehr	;_U:
keine _ wirkung	?=ZM
keine abbuchung	JGa>
keine aufschiebende	?=ZM
keine aufschiebende wirkung	?=ZM
keine forderung	KiF2
keine gültige	=9h6
keine kosten	LaBA
keine nachzahlung	o=/4
keine rechnung	>|"5
keine zahlung	;k:C
keine zahlung erforderlich	<g>C
keine zahlungsaufforderung	8s-.
keinen	88^S
keinen termin	FKc<
keinen termin mehr	FKc<
keinen zahlungseingang	D?aN
kenmerk	^?:M
kenmerk _ #	^B=H
kenntni	j=7>
kennzeichen	46Ml
kenteken	9El:
kept	dE:D
kept _ from	fH=:
kept back	fH=:
kept back from	fH=:
ker	CEBa
ker voaz	CEBa
kettle	ECFa
kevin	>:Bg
key	?A@f
keys	?DGb
kfz	>@Fc
kg	14;u
kies	A?O]
kilometer	DFHa
kilometer :	DFHa
kilometer : #	DFHa
kilometer _ #	DFHa
kilométrage	>=<f
kind	Pi&5
kindly _ the	^E;Q
kindly disregard	aY?:
kirchensteuer	bCH7
kit	_;2T
kita	X2RQ
kita gebühr	TA^6
kitchen	???j
kitchen _ #	GGBb
kl	9@Gl
klaar	E8aJ
klant	"7gV
klanten	;BdG
klanten met	=FaO
klantnummer	::Fh
klarna	==y)
klasse	BBCc
klein	<8=k
kleine	A>Cd
kliko	WL];
klus	Dl<?
km	8=;t
km #	GFFb
km _ #	FBGa
km h	HIDa
knock	[><R
know	J:/m
komen	:a6b
komen _ vervallen	=fG3
komen te	=fG3
komen te vervallen	=fG3
kommt	WM6Y
komt	&T[Q
komt _ #	==<g
komt _ de	:;fF
komt _ vervallen	GcD<
komt er	JK=b
komt in	B@d>
komt in de	B@d>
komt nog	Caa1
komt te	GcD<
komt te vervallen	GcD<
komt voor	;JdC
kon	==ZR
kon niet	=?d@
konden	4F^T
konden _ #	@LbH
konden ¤	@LbH
konden ¤ #	@LbH
konnte	7:l?
konnte _ belastet	@IaA
konnte nicht	:=bJ
konnte nicht belastet	@IaA
konnten	:@jE
konnten _ den	FLaB
konnten wir	>EaP
konnten wir den	FLaB
konten	bGC;
konto	o3@D
konto _ #	L><a
konto _ an	<J=d
konto _ eltern	eI@>
konto _ sie	ZHW;
konto ab	ZAV>
konto abbuchen	8I_Y
konto abgebucht	hH<:
konto am	CI3a
konto am #	CI3a
konto at	fKF:
konto at #	fKF:
konto de	fIJ0
konto de #	fIJ0
konto der	SH];
konto erloschen	8>o3
konto nicht	>FG^
konto wird	eMH;
konto zahlbar	<J=d
konto zahlbar an	<J=d
kontoauszug	:C[R
kontoinhaber	CDl5
koos	BAn/
kopie	Ij[#
kopie _ de	D;dC
kopie _ deze	FIbC
kopie _ een	I@d:
kopie _ eigen	Hc<F
kopie _ ihre	Fa@K
kopie _ noch	GAe9
kopie _ uw	9lA5
kopie des	F>]K
kopie für	Fa@K
kopie für ihre	Fa@K
kopie van	;,{&
kopie van de	E;f;
kopie van deze	FIbC
kopie van een	I@d:
kopie voor	:r+=
kopie voor eigen	Hc<F
kopie voor uw	;m1@
kopiefactuur	B:u)
kopiefactuur nog	G?k5
kopiefactuur origineel	JG_?
korrekturrechnung	DDg7
korrigierte	@XV>
korrigierte _ bitte	DBbC
korrigierte rechnung	B=f?
korrigierte rechnung bitte	DBbC
kort	"Hv;
kort #	Al>3
kort # %	Al>3
kort _ %	Al>3
kost	34fE
kosteloo	0mP"
kosteloo annuleren	LCg6
kosten #	@BUS
kosten # ¤	FL<d
kosten _ de	e7N2
kosten _ die	]?7X
kosten _ het	:?Ga
kosten _ ihre	bFA;
kosten _ incasso	6Gh;
kosten _ reken	aT6@
kosten _ verfahren	Z@X3
kosten _ voor	6>n3
kosten _ ¤	CI8h
kosten daarvan	?=6g
kosten der	IDb8
kosten des	[@W2
kosten des verfahren	Z@X3
kosten mislukte	6Gh;
kosten mislukte incasso	6Gh;
kosten te	LI@_
kosten trägt	JAb7
kosten van	99W]
kosten van het	:?Ga
kosten voor	g=G4
kosten voor de	ZBU9
kosten zijn	CaX2
kosten übernimmt	h>;7
kosten übernimmt ihre	bFA;
kostengutsprache	L;a7
kostenlo	D_T7
kostenlo an	EIb?
kostennote	W9OQ
kostenrechnung	969i
kostenstelle	635m
kostenträger	q44.
kostenträger :	q44.
kostenvoranschlag	8Rf0
kostenvoranschlag _ rechnung	Hf;E
kostenvoranschlag keine	Hf;E
kostenvoranschlag keine rechnung	Hf;E
kostenübernahme	I;f3
kostenübernahme durch	3CgB
kostet	?>5k
kowalchuk	A9Bf
kr	M76c
kr #	[A6O
kr # #	>EGc
kr _ #	7DGg
krankenkasse	I/cH
krankenkasse _ übernommen	6Cj;
krankenkasse bezahlt	dD?J
krankenkasse ein	@BUR
krankenversicherung	D@RT
kredietkaart	d,c1
kredietkaart #	H4f6
kredit	HCcG
kreditinstitut	:;q-
kreditkarte	a0j.
kreditkarte #	e<W8
kreditkarte _ #	gEJ9
kreditkarte _ am	VBX;
kreditkarte _ der	aKAB
kreditkarte _ paypal	?Jh9
kreditkarte _ xxxx	PAW@
kreditkarte abgelehnt	7CdB
kreditkarte belastet	gH6H
kreditkarte mit der	aKAB
kreditkarte oder	?Jh9
kreditkarte oder paypal	?Jh9
kreditkarte visa	PAW@
kreditkarte visa xxxx	PAW@
kreditkarte xxxx	^ER>
kreditkarte xxxx #	^ER>
krijgt	]JV;
krijgt _ geen	_@U5
krijgt _ kwijtscheld	C^M9
krijgt _ nieuwe	A]@P
krijgt _ terug	=A]L
krijgt _ zelf	9MgC
krijgt deze	aDBF
krijgt dit	a<DG
krijgt een	=VWJ
krijgt een nieuwe	A]@P
krijgt geen	B=]O
krijgt u	F<m7
krijgt u geld	NOb<
krijgt u terug	=A]L
krijgt u zelf	9MgC
ksh	06@t
ksh #	6=Bm
ksh # #	7LMh
ksh _ #	7LMh
kulanz	'rV#
kulanz _ berechnung	He@8
kulanz _ wir	?RXA
kulanz erlassen	Hf:=
kulanz ohne	He@8
kulanz ohne berechnung	He@8
kunde	B=XW
kunden	*5oK
kunden _ bankeinzug	@Cg9
kundenkonto	CDDd
kundenkonto _ #	DEIa
kundennummer	=;Bg
kundennummer #	@CIe
kundenportal	;Lh3
kunnen	79XX
kunt	:dJH
kunt _ binnen	OKd=
kunt _ deze	KBf?
kunt _ weggooien	Cl;4
kunt de	>C_I
kunt deze	GbE>
kunt u	EaGI
kunt u binnen	OKd=
kunt u deze	KBf?
kunt u weggooien	Ie<?
kunt uw	KBc@
kurs	O6N]
kurs _ dein	TGR:
kurs zahlt	TGR:
kurs zahlt dein	TGR:
kursbeginn	C@^O
kursgebühr	EKj3
kv	D;9g
kva	D:Cg
kvg	@=;f
kvk	:4<o
kvk #	ABHc
kw	:ACh
kwartaal	7C^W
kwh	07;w
kwh #	FEFc
kwh teruggeleverd	FHb@
kwh used	JE8a
kwijt	.q>1
kwijtgescholden	*~a"
kwijtscheld	%Xr)
kwijtscheld _ afgewezen	H=aB
kwijtscheld _ de	C^K<
kwijtscheld _ u	KV>a
kwijtscheld afgewezen	>&t/
kwijtscheld is	FR]7
kwijtscheld is afgewezen	H=aB
kwijtscheld u	DRa8
kwijtscheld van	C^K<
kwijtscheld van de	C^K<
kwijtscheld verleend	.x43
kwitantie	BFc?
käufer	YCZ:
können	<Lf@
können _ der	JGb<
können _ leider	N9i;
können sie	>^LI
können wir	F.o>
können wir leider	N9i;
kümmern	ZHW;
kündigen	<7Fg
kündigen _ den	FC?c
kündigen wir	CA9i
kündigung	44;n
künftig	;Fj7
künftig bequem	>Id:
künftige	FLa?
kč	2BJq
l	7U5b
l #	.bCN
l # #	9Z5M
l # täglich	J?Ia
l _ #	6Z5N
l _ täglich	J?Ia
l'abbonamento	U<PN
l'abbonamento _ è	>EUU
l'abbonamento si è	>EUU
l'acconto	.9_S
l'acompte	;FbB
l'acompte versé	;Fg<
l'action	?Co5
l'addebito	J=q,
l'addebito _ #	ANcD
l'addebito _ conto	?Am>
l'addebito _ non	;Kg?
l'addebito _ suo	4Go?
l'addebito _ ¤	YFS=
l'addebito automatico	9Li;
l'addebito del	BLaE
l'addebito della	:KgD
l'addebito di ¤	YFS=
l'addebito diretto	8Fp2
l'addebito in	DBh@
l'addebito in conto	DBg@
l'addebito non	bLAC
l'addebito sul	2Dq8
l'addebito sul suo	5Gm?
l'addizionale	MIb<
l'administration	GXW7
l'agence	Y?WC
l'agrafer	GK@e
l'aide	S;b6
l'altra	5?n4
l'altra metà	@Ib=
l'amende minorée	GHp/
l'amministratore	P=9_
l'an	[?<[
l'anno	_IT>
l'annulation	DYW@
l'annulation _ votre	DYW@
l'annulation de	DYW@
l'annulation de votre	DYW@
l'année	7EeE
l'apl	U>XD
l'apl versée	U>XD
l'app	8EZU
l'app io	<LaJ
l'apparecchio	TCY7
l'apparecchio _ giulia	TCY7
l'apparecchio di	TCY7
l'apparecchio di giulia	TCY7
l'arrivée	REW;
l'assemblea	AEEa
l'assemblée	ABBc
l'assicurazione	M8d>
l'assurance	L;RS
l'assurance _ #	9KdI
l'assurance maladie	OGc-
l'assureur	M@ET
l'assuré	6Cp8
l'attestation	;CiA
l'auto	gK<:
l'autorizzazione	[KI?
l'autre	AKaD
l'autre _ est	AKaD
l'autre moitié	AKaD
l'autre moitié est	AKaD
l'avance :	MK^@
l'avance est	KGa@
l'avis	=PIa
l'avoir	;gE<
l'avoir _ #	Dd@>
l'avviso	=ZKP
l'azienda	fX:/
l'eau	2X?[
l'employeur	n4>/
l'envoi	=IGc
l'esecuzione	=CWX
l'esenzione	>hK-
l'esenzione _ ticket	EXW5
l'esercizio	DC?a
l'ha	]H?S
l'hiver	<HGa
l'hôpital	aEJA
l'importo	YS]"
l'importo _ già	QDW?
l'importo _ stato	bC<H
l'importo _ ¤	cJ>E
l'importo della	Z;a>
l'importo di	cH;E
l'importo di ¤	cJ>E
l'importo non	8Dj?
l'importo sarà	^=Q?
l'importo verrà addebitato	]L@L
l'importo è	a>K=
l'importo è già	QDW?
l'importo è stato	bC<H
l'imposta	S?a9
l'imposta è	@Ae;
l'indemnité	?ZS;
l'indemnité forfaitaire	?ZS;
l'infraction	;;Ka
l'inps	aC?Q
l'intera	X?>[
l'intero	g?G:
l'intero _ è	ADc?
l'intero debito	ADc?
l'intero debito è	ADc?
l'intero importo	bFAI
l'intégralité	f@5P
l'intégralité _ cette	gC<9
l'intégralité de	gC<9
l'intégralité de cette	gC<9
l'objet	FY@V
l'objet d'un	FY@V
l'ordre	3AQ[
l'ordre _ trésor	8DTS
l'ordre de	>EOX
l'ordre du	7DQX
l'ordre du trésor	8DTS
l'original	@>aD
l'originale	;7l2
l'ufficio	ABCa
l'ultima	_X:C
l'université	WDT=
l'urssaf	XDT>
l'urssaf _ votre	aKAF
l'utilizzo	SJU;
l'utilizzo _ buono	SJU;
l'utilizzo del	SJU;
l'utilizzo del buono	SJU;
l'échéance	rG/C
l'échéance :	IHAa
l'échéance _ somme	ZKV=
l'échéance la	ZKV=
l'échéance la somme	ZKV=
l'électricité	8;Ai
l'élève	W;LT
l'énergie	DEAb
l'établissement	>?l2
l'état	_=>M
l'étude	P8Ka
la #	8[TF
la _ #	1jY5
la _ :	VO>W
la _ ;	FFf3
la _ ?	3AKb
la _ a	-WQZ
la _ abona	W6]*
la _ adverse	]=OD
la _ al	Y8LR
la _ alla	YFO=
la _ ante	DFCa
la _ anterior	58mA
la _ antigua	=McF
la _ anual	WIZ9
la _ arrive	@i@5
la _ asociada	aMAI
la _ assicurazione	gJ:<
la _ associativa	bH?B
la _ así	CGbF
la _ au	:RaA
la _ banca	mA@3
la _ bancaria	>El4
la _ carta	>BRZ
la _ casa	aLHA
la _ che	cCI>
la _ ci	==Ee
la _ come	aF=Q
la _ completa	YJU:
la _ con	W[?M
la _ condominiale	cN=J
la _ contraria	XBT@
la _ cubre	4?eP
la _ da	A8[Y
la _ dalla	aBU:
la _ dans	GJAa
la _ dell'idraulico	>Cf8
la _ della	C=H_
la _ delle	==bK
la _ devient	D=VY
la _ di	XR?S
la _ directamente	gI:A
la _ directiva	>Ta6
la _ domiciliada	FKbB
la _ e	/@fN
la _ el	lCF4
la _ en	5Ol<
la _ es	?=cN
la _ este	aSC9
la _ et	a8=R
la _ factura	9LhG
la _ facture	KLa3
la _ fattura	?^P?
la _ grati	ICi:
la _ guardada	TCS@
la _ il	c8D@
la _ in	SD^0
la _ junta	?DFa
la _ jurídica	FEaA
la _ la	_2JK
la _ le	5DiJ
la _ lo	dC7L
la _ límite	JMb?
la _ malati	aE:R
la _ mi	@@H]
la _ mitad	>Ge<
la _ n	<gL;
la _ n'a	IJa?
la _ n'est	6AgI
la _ ne	A<VV
la _ no	EAu%
la _ non	#TbE
la _ o	DJ:f
la _ paga	aEL=
la _ pagada	4GlA
la _ para	::VY
la _ parte	<EXV
la _ pas	DM>_
la _ pendiente	2a_0
la _ per	7]&i
la _ periódica	;>j;
la _ pour	AT>]
la _ prend	gD:J
la _ précédente	E:j;
la _ présentée	aHC>
la _ puede	KG?a
la _ pure	Dc>=
la _ pública	]];9
la _ qr	:A^M
la _ que	_7<X
la _ queda	Y]=O
la _ qui	[A9]
la _ rata	P>YH
la _ regalo	SDZ.
la _ resta	5:hI
la _ restant	JDc=
la _ reste	A@n3
la _ richiesta	>]@P
la _ risulta	a=H:
la _ sans	k94E
la _ santé	HGa@
la _ sarà	N?TR
la _ scuola	WKT8
la _ se	b>;W
la _ será	BFe:
la _ si	CH;e
la _ sigue	9Eo0
la _ siguiente	><TU
la _ sin	E>n2
la _ sociale	^?RB
la _ structurée	FKe;
la _ su	^B4X
la _ te	FI_<
la _ unica	@JaM
la _ uniquement	H_E@
la _ usted	:IcI
la _ va	Q7US
la _ verrà	S;a<
la _ versée	ZDa7
la _ viene	jE1H
la _ ya	6AkA
la _ è	XaC4
la _ íntegra	gH9<
la administración	ZH9X
la anterior	MBi0
la anulación	HFfB
la anulación de	HFfB
la app	GH?a
la art	PB[9
la aseguradora	hH:<
la asistencia	<Xb5
la asistencia jurídica	FEaA
la avería	DHe:
la ayuda	6@YY
la baja	E=VQ
la banca	[A[%
la banca a	BJc?
la banda	]5R5
la bici	?A:j
la boleta	@aK8
la boleta del	@aK8
la bolletta	[IU9
la bolletta di	TI]=
la bolletta non	CDh:
la bolletta è	fK6=
la bonne	9ba)
la bonne arrive	@i@5
la butti	8_U4
la butti pure	Ea?>
la caf	Q=c6
la cantine est	fIC?
la caparra	T=f2
la carrozzeria	ZCR4
la carrozzeria la	SHY9
la carta	S;UK
la carte	]@LE
la carte présentée	aHC>
la cartella	Gj=.
la casa	/v/3
la cassa	g?5O
la cassa malati	aE:R
la cauzione	DCh6
la cauzione non	HEc9
la charge	NAZ?
la charge de	KHa:
la clínica	dM;B
la cnesst	c7N.
la cobertura	9>Hf
la cobro	H]@T
la colegiatura	_G3V
la comisión	=]U<
la commande	JZQ>
la commission	Ba?A
la commissione	D_I=
la commune	WbO+
la communication	EKbC
la communication structurée	FKe;
la compagnia	h7==
la compagnia di	UDW<
la compañía	h?F;
la complémentaire	HGa@
la complémentaire santé	HGa@
la compra	KJa?
la comunidad de	jC<4
la condonación	F:e;
la condonación de	F:e;
la consegna	HLe;
la consejería	d5M2
la consejería abona	XFV<
la consignation	_BK9
la contestation	A@l5
la contravention	IWQ?
la copia	YDT;
la cotisation	a?JK
la couleur	_?O5
la coupe	_?O5
la cuenta	Q3IZ
la cuenta :	2DhC
la cuenta del	@HMY
la cuenta es	IN?a
la cuenta que	dJ>G
la cuota	a>_6
la cuota #	=IcG
la cuota de	^NO9
la cuota domiciliada	FKbB
la cuota por	=LbG
la date	?G]L
la de	<HXY
la delega	;MJa
la demande	>;UT
la demande du	D@PT
la derrama del	@G_H
la derrama se	aKDE
la detrazione	=5aO
la devolución	U@EY
la devolución del	[DM>
la dichiarazione	=LaI
la domiciliación	.D|/
la domiciliation	:Dj8
la domiciliazione	L?h"
la domiciliazione bancaria	@Ii7
la domiciliazione e	CFj4
la domiciliazione non	GLa@
la domiciliazione è	]>O@
la douane	GaC?
la douane uniquement	H_E@
la décision	BAj8
la empresa	[3S;
la empresa paga	BNaH
la entidad	8/t4
la escuela	aBD?
la espera	>Kf:
la factura	EWa2
la factura #	BbJ<
la factura a	?k>3
la factura anterior	?CeK
la factura de	fA>F
la factura en	DKi?
la factura n	Jc?A
la factura que	EEaE
la factura siguiente	@=US
la facture	BOaB
la facture est	H@ZQ
la facture n	<aQ7
la facture précédente	E:j;
la facture restant	JDc=
la falta	FHdA
la falta de	FHdA
la familia	/_a;
la famille	,FlK
la fattura	L^P4
la fattura #	?]N9
la fattura e	=HfH
la fattura risulta	X?Q?
la fecha límite	JMb?
la federazione	aDP6
la feuille	AUa:
la fianza	h7W'
la fianza no	I@h:
la firma	=Ik7
la fornitura	FHDa
la franchigia	5Kn8
la franchigia di	>Lf;
la franchise	6J]S
la franchise de	:Ml0
la franquicia	;Mh=
la franquicia de	;Mh=
la garantie de	WIU@
la gita	YZ>G
la gita a	_a?4
la inscripción	EQ[;
la invitiamo	BJDa
la junta	8QSU
la junta directiva	>Ta6
la ley	GF?a
la licenza	ZKT8
la liquidación	4Yg@
la llave	?BAb
la luz	9FSa
la línea	a?QB
la mairie	b?S1
la maison	BaB@
la matrícula	d=R7
la matrícula en	HNg5
la mensa	SJ_6
la mensilità	_I@I
la mensualidad	^AK7
la mensualisation	8Jk7
la mercancía	<;Pa
la minuta	NI]<
la mitad	G?m6
la mitad del	@Ge=
la moitié	8?l7
la moitié de	>IbD
la mora	?:k@
la multa resta	B<f=
la mutua	h<K-
la mutuelle	eDP,
la même	@MMW
la n	NCi6
la n #	S7i8
la nonna	TCY7
la nostra	D^>Q
la nostra fattura	D^>Q
la note	K[@U
la notification	G>YN
la nómina	YBW<
la obra	NDa:
la orden	DGl4
la otra	EDe=
la otra mitad	>Ge<
la paga	gA<D
la paga su	fL;E
la paghiamo	SHY9
la paghiamo noi	SHY9
la paie	fC=:
la part	MLf9
la parte	B>q1
la parte contraria	XBT@
la participación	aFJ:
la participación en	aFJ:
la partie	]=OD
la partie adverse	]=OD
la pensión	p=:/
la polizza di	pH1;
la polizza qr	:A^M
la polizza è	H_=R
la poste	AK:h
la pratica	:c=S
la precedente	?2p6
la première	OA9c
la prenotazione	H@WO
la prenotazione non	H@WO
la presente	6aDR
la presente fattura	DXX5
la prima	_QQ7
la prima anual	WIZ9
la prima en	GLg9
la prime	69j<
la prise	ALaE
la prise en	ALaE
la prochaine facture	EHaE
la proforma	;9p2
la prossima	TC7a
la provision versée	ZDa7
la prueba	ICi:
la prueba grati	ICi:
la précédente	77n5
la présente facture	]Y@8
la próxima	]@NE
la próxima junta	?DFa
la póliza	/^OM
la que	gL:@
la quota	NR]1
la quota associativa	bH?B
la quota di	AZT<
la quota non	?[R@
la rata condominiale	cN=J
la rata di	GK;a
la rata non	?JXP
la reclamación	FF_@
la reclamación no	FF_@
la renta	9^@S
la restitution	]JI@
la restitution du	]JI@
la retta	Z0_0
la revoca	=Hf;
la revoca del	=Hf;
la ricevuta	23aV
la richiesta	H]:X
la réception	f<;D
la régularisation	^_;7
la régularisation de	aDF=
la saisie	^FK>
la sanción	EgT#
la sanción de	EQX?
la sanción se	aL?G
la scadenza	I<fB
la scaliamo	aJE=
la scaliamo dalla	aJE=
la seconda	D<RW
la seconda rata	@AZN
la sera	AABc
la señal	M9a8
la siguiente	FKbG
la société	SHQ?
la sola	@[U<
la somma	aS=M
la somme	C<P]
la somme reste	CEd>
la sortie	J]N;
la sospensione	ABf>
la sospensione delle	BCl2
la source	IE^@
la stessa	:Lf@
la struttura e	@IbJ
la sua	R6;c
la sua assicurazione	gJ:<
la sua banca	kC@3
la sua carta	>BRZ
la succession	GAa3
la suite de	aK?L
la suspension	FJ;f
la suspensión	?GK[
la suspensión del	ENBa
la tari	a7Y<
la tarjeta	h<CE
la tarjeta guardada	TCS@
la tarjeta que	aFK@
la tarjeta regalo	]HM5
la tasa	aaK&
la tasa de	VA]3
la tassa	LJa:
la taxe	<Bj<
la taxe foncière	EMaB
la tenga en	HaCA
la terza	BEBb
la totalité	dQB=
la totalité de	Jd3S
la totalité du	g7G4
la transferencia	@:gC
la trattenuta	9Jm:
la tua	W>>]
la tua scuola	WKT8
la tva	C@aG
la veille	<:h7
la vie	BEb@
la visita	;bZ/
laag	<KJ^
laan	DAEa
laat	"Qy/
laat _ deze	DDb@
laat _ ¤	K@aB
laat afgezegd	8:j:
laat dan	KN>a
laat geannuleerd	E:e=
laatst	DLe=
laatste	F[]=
laatste _ #	/g0J
laatste maand	HFa@
lab	e=5@
labor	7>Rb
laboral	aJH6
laboral _ la	aJH6
laboratory	>3@i
labour #	E@Fd
labour _ part	UCS@
labour and	UCS@
labour and part	UCS@
lacombe	?<Ce
lads	@AHd
lake	J;Ec
lakshmi	;5=h
lamal	=ACc
land	;;=l
landesjustizkasse	A<?g
landkrei	?=?f
landlord	V6^@
landlord _ the	IIb>
landlord _ this	SHZ=
landlord pays	9Mh>
landlord settl	aH@A
lane	54=s
lang	?>RX
langer	8:m9
language	DBDa
laps	;D?m
larch	>=Fg
large	A?Be
large print	ECDa
larkmobile	>8@g
las _ cuota	>HaE
las _ de	;EHa
las _ del	E^J@
las _ las	]9a2
las _ no	h@=6
las _ que	FD=c
las _ se	UI9_
las clas	6;fH
las contribucion	ZJO<
las costa	c@Q+
las cuota	N@OU
las expensa	VV=S
las familia	W7_.
las familia no	hA99
las molestia	@e9O
las obra	4b=N
las tasa	@F[M
las última	KKe;
lasciato	Y;b;
last # days	KL:g
last _ #	JV?T
last _ :	=Hd@
last _ debit	aJa3
last _ for	BKFe
last _ month	INaA
last _ receiv	>LZM
last _ rent	<Nh>
last _ so	]a?9
last _ to	HK@d
last _ ¤	>EdB
last bill	7<t2
last bill ¤	AFh7
last date	>FBc
last date #	@JLe
last day for	CKFd
last day to	HMCb
last direct	]LX9
last direct debit	]LX9
last five	NLa@
last month's	FLi8
last month's rent	<Nh>
last one	6@VX
last payment	TIb;
last statement	@G=c
last time	aD=G
last year	=D<j
laste	Z1IO
laste _ de	g?V*
laste _ het	gB<7
laste _ uw	bHG>
laste van	Z1IO
laste van de	g?V*
laste van het	gB<7
laste van uw	bHG>
lasten	M5b?
lastschrift	W/m"
lastschrift :	ZBR1
lastschrift _ #	^:R/
lastschrift _ von	AJbK
lastschrift _ wir	MJc7
lastschrift eingezogen	bE?I
lastschrift mandat	gK;@
lastschrift reichen	WLW?
lastschrift reichen wir	WLW?
lastschrift vom	FLaE
lastschrift vom #	FLaE
lastschrift wurde	AJbK
lastschrift wurde von	AJbK
lastschrifteinzug	j.X'
lastschriftkunden	<En8
lastschriftmandat	9?mD
lastschriftmandat _ bitte	MHd?
lastschriftmandat _ haben	_M?S
lastschriftmandat _ sie	:Gk4
lastschriftmandat erteilt	]F9_
lastschriftmandat erteilt haben	_M?S
lastschriftmandat vor	TLa3
lastschriftverfahren	K<i0
lastschriftverfahren !	CGa?
lastschriftverfahren _ der	BGc?
lastschriftverfahren teil	_>M6
lastschriftzahler	a.K"
lastschriftzahler :	C>d0
late	4DMg
late _ #	?=aL
late _ charge	C-lG
late _ fee	LAj8
late _ of	Ed-M
late _ pre	[IU?
late _ waiv	H/p4
late betal	CH<c
late cancellation	I7y%
late cancellation fee	MAd<
late charg	4J=o
late charge	?>:g
late charge of	INAa
late fee	@WYH
late fee of	Ge3C
late fee waiv	H/p4
late mother's	WWT<
late mother's pre	[IU?
late payment	;*Ua
late payment charge	C-lG
laten	FAeB
laten terugboeken	NNa@
later	CD:p
later _ #	JKDb
later _ the	HGj5
later than	HG@h
later than #	JKDb
latest	>F?g
laufzeitende	J=aD
laut	?1dT
laut agb	HAb=
lavori	7aY;
lavoro	Yk24
lavoro non	Ih>1
law	;??k
lcr	GDj6
le #	fVB<
le # #	M^S<
le # août	TA^3
le # autr	GMa@
le # avril	l:9;
le # comme	cG?B
le # de	OLZ:
le # du	XIS7
le # décembre	CGFf
le # février	a8;T
le # janvier	UA,d
le # juin	g>AA
le # mai	UUR2
le # novembre	9YLM
le # septembre	:VQS
le _ !	;CaP
le _ :	:CZR
le _ a	Y6AY
le _ addebitato	Z];G
le _ al	hG:=
le _ août	TA^3
le _ au	EAe;
le _ automatique	FEa>
le _ autr	GMa@
le _ avec	HGaA
le _ avis	V4j0
le _ avril	l:9;
le _ c'est	;dDE
le _ cada	eL>?
le _ cadeau	_?O5
le _ comme	cG?B
le _ condonado	6hD8
le _ copia	ABg:
le _ de	Z-WK
le _ des	XQ@S
le _ devient	KBb?
le _ di	W_C<
le _ directement	WIU?
le _ doit	FJj5
le _ du	G8YR
le _ décembre	CGFf
le _ définitif	99fD
le _ el	GIaD
le _ en	G=WN
le _ est	8CdM
le _ et	BEFc
le _ famille	]M=[
le _ fr	kM>3
le _ février	a8;T
le _ il	:ANa
le _ indiqué	>IOY
le _ janvier	UA,d
le _ jour	aLDA
le _ juin	g>AA
le _ mai	UUR2
le _ même	KBaC
le _ n	ADf?
le _ n'a	EQ_7
le _ n'est	E@j4
le _ n'intervient	>?g9
le _ nada	BcB<
le _ ne	GGb3
le _ non	IEf;
le _ novembre	9YLM
le _ on	bFB>
le _ otra	@m8.
le _ par	6=Ka
le _ payant	<Ae@
le _ per	7=i:
le _ perçu	cA??
le _ peut	IG>c
le _ por	aG<Z
le _ public	CFCb
le _ que	H@=e
le _ qui	XD<V
le _ rejeté	bL@?
le _ renonce	?h9;
le _ reste	Z>h%
le _ rien	VI>_
le _ se	SL=Z
le _ septembre	:VQS
le _ stata	J_=H
le _ su	@b=R
le _ un	GF;g
le _ una	DcK8
le _ votre	?OeB
le _ vous	5XUM
le _ à	T=OP
le abbiamo	3pG9
le addebiteremo	WIa:
le altre	=DbI
le bailleur	=k79
le bailleur renonce	?h9;
le bollette	?F]P
le bon	_?O5
le bon cadeau	_?O5
le bulletin	S@HW
le cahier	>GPX
le cahier de	>GPX
le cargaremo	eN=F
le cargaremo #	eN=F
le cargará	>NaE
le carrossier	^FG=
le chantier	@cG;
le cliché	IGAa
le cliché peut	IGAa
le club	a@@J
le cobrará	]VG@
le complément	NF^<
le compte fr	kM>3
le contrat	I<SV
le coupon	=HVW
le cpas	a9O<
le cpas n'intervient	>?g9
le crédit	E@g7
le cse	^EQ:
le dernier	ZIT;
le dossier	@ADb
le débit	<Kb@
le département	XHQ@
le dépôt	_>X3
le dépôt de	bEI=
le enviaremo	Af<?
le forfait	7Fm5
le garage	fGK/
le garage directement	WIU?
le ha	4fCC
le ha condonado	:aK7
le hemo	Nh3@
le inviamo	@EZP
le jour	T?f-
le jour du	^KS5
le jour même	KBaC
le lezioni	R(OZ
le locataire	GKaA
le locataire :	GKaA
le loyer	VB[3
le loyer est	<Fk3
le lsv	GHa?
le lundi	BF@e
le mandamo	@fA:
le mandat	9Eh@
le mandiamo	La;U
le mercredi	:B@f
le mois	@Ao1
le montant	K8]F
le montant de	aJ;T
le paga	i9<7
le paiement	(XaG
le paiement de	@BWP
le papa	fJ>8
le papa de	fJ>8
le pasaremo	j=?:
le pasaremo el	bCDA
le pasaremo la	cDEA
le patient	>Bh;
le portail famille	aN@U
le premier	YAY>
le principal	I7j8
le prix	[=X=
le prélèvement automatique	FEa>
le prélèvement rejeté	bL@?
le présent	PEg-
le présent avis	V4j0
le recouvrement	DGe:
le remboursement	>FOW
le reste	BJg@
le rogamo	I0VW
le sarà	a<_4
le service	==Ec
le solde	V:aE
le solde de	iL==
le solde devient	KBb?
le somme	IGg8
le spese	E^V;
le spese di	MbO4
le syndic	U9UG
le talon	<C6k
le talon ci	HN>a
le tasse	YBR@
le tier	<Ae@
le tier payant	<Ae@
le tip	AIe=
le toca	=Gi7
le trop	cA??
le trop perçu	cA??
le verrà	V^=G
le è	=n5.
leak	CP@_
learn	A>De
lease	DIBc
leaseauto	^BO6
leasingfahrzeug	YFP?
leasingfahrzeug :	YFP?
least _ busines	JMd<
least three	JMd<
least three busines	JMd<
leav	?JIa
leav _ #	2=gN
leav _ bank	5L=k
leav your	HH8^
leav your bank	5L=k
leav ¤	6AhH
leav ¤ #	6AhH
leave	Y:RL
leave _ account	dIE?
leave _ bank	eOF>
leave it	<F@h
leave your	mI@7
leave your account	dIE?
leave your bank	eOF>
leclerc	89>m
lectura	,<m>
lectura _ #	?:cC
lectura actual	CA)p
lectura actual #	GD7f
lectura estimada	F7j4
leden	WGa3
leden zonder	JIg7
ledenvergader	=>Af
ledenvergader is	BDEa
ledger	ad71
leeg	)Gr6
leerlingenvervoer	aIP6
lees	88@h
leest	Od?9
leest u	Od?9
left	?7W]
left #	CJDc
left _ #	=MEf
left _ pay	W?X0
left _ the	CT]>
left _ you	?GBa
left for	?GBa
left for you	?GBa
left the	DIb?
left to	Y?W/
left to pay	W?X0
legal	]:>Y
legal _ cover	[FX8
legal expens	[FX8
legal expens cover	[FX8
legale	M9K]
legen	IDf9
legen sie	IDf9
legge	Ta3T
lehnt	9Dg;
lehnt ab	9Dg;
lehrbetrieb	TGR:
lei	^+MO
lei _ deve	eF=>
lei non	d;DI
lei non deve	eF=>
lei paga	[KL>
leider	06eW
leider _ erlassen	IAf:
leider nicht	?&t@
leider nicht erlassen	IAf:
leider noch	GHe9
leisten	@UHW
leistung	=89l
leistungen	85]V
leistungsdatum	;A@d
lekkage	B]@M
lekker	cGBB
lendemain	UB?W
lent	<>Af
les	H;^S
les #	K];X
les # jour	DW3c
les _ #	1:gA
les _ :	aAM9
les _ de	FL?a
les _ du	7D9l
les _ en	CJj5
les _ enregistré	IKa?
les _ jour	DS6e
les _ le	BI@e
les _ pour	?A>f
les _ seront	L8]B
les _ sont	C<_L
les autr	@IcB
les bulletin	>I^L
les droit	C<^J
les famill	<JaR
les frai de	T[V)
les paiement enregistré	IKa?
les parent	YDX9
les petit	8B?c
les règlement	>Aq/
les tilleul	^@8Q
lesen	Da?A
lesen _ ihre	Da?A
lesen sie	Da?A
lesen sie ihre	Da?A
lesgeld	a<g&
less	@2ZU
less _ #	EFbD
less _ note	L?i7
less _ receiv	aLb&
less _ ¤	AMi;
less credit	?<NV
less credit note	L?i7
less deposit	=EWR
less payment	aLb&
less payment receiv	aLb&
less than	EGi;
less than #	GGcB
lesson	X.aM
lesson #	@JCa
lesson :	GMCa
lesson _ #	@IDb
lesson _ with	EFaC
lesson _ ¤	BG?d
lesson cancell	EFaC
lesson cancell with	EFaC
let	69eD
let _ know	JMBa
let op	>>j6
let's	DKIb
letter	4GCe
letter _ #	FJCb
letter _ claim	H[9U
letter before	C?aM
letter of	L_?F
letting	A<Bf
lettre	DA;e
lettura	=ZNN
lettura _ #	EBIb
lettura _ :	Ea=V
lettura rilevata	EBIb
lettura rilevata #	EBIb
letzt	AEaD
letzte	Q5LW
letzte frist	<ICb
letzte mahnung	?><h
letzte rate	XHc5
letzten	4>VY
level	??Ch
lever	V8a6
lever _ #	;M@e
leverancier _ de	CH>a
levi	BGBd
levy	M42l
levy _ #	ADBb
levy ¤	ADBa
levy ¤ #	ADBa
ley	GF>a
lezione	Y4i6
lezioni di	Pf66
lg	W?JR
lhr	<JJe
li	7aBQ
liability	Q<PV
liable	:<_O
liable _ the	FGb?
liable for	<Bf>
liable for the	FGb?
liberado	8KeP
liberale	?i87
libero	B@Ab
librari	FBHa
library	0T3^
library fine	EfD;
libérée	;IeB
licence	;>Cg
licence #	AEDc
licence _ #	AEFc
licence is	M]@K
licencia	[BP8
licens	;>L^
license	>F<d
licentie	VEZ:
licenza	ZKT8
lid	==:h
lidgeld	]HV=
liebe	I4<h
liebe _ brandt	YOW@
liebe eltern	=C?e
liebe familie	BDHa
liebe frau brandt	YOW@
lieber	HH>a
lief	i?;>
lieferung	aIFE
lieferung _ #	CJAa
lieferung am	CJAa
lieferung am #	CJAa
lieferung nach	>CYM
liegen	AF<d
liegt	gFN6
liegt _ kein	MMa=
liegt _ nicht	<DRU
liegt _ vor	5^PE
liegt _ zahlschein	c?=D
liegt bei	3>hH
liegt kein sepa	?ILX
liegt nicht	=>ZO
liegt nicht vor	=>ZO
liegt uns	+aYB
liegt uns kein	MMa=
liegt uns nicht	<DRU
liegt vor	~7"'
liegt vor zahlschein	c?=D
lien	>@:h
liet	SHU@
lieu _ #	XY8K
lieu _ la	GEe<
lieu de	F8aN
lieu le	V>>R
lieu le #	W??P
lieu à	BJg.
liever	BEIa
life	9_:M
lift	1X1a
light	G>E_
ligne	6<]a
ligne #	CFIb
ligne # #	CFLa
ligne _ #	CFLa
ligne _ le	=O^T
ligne sera	AH@b
like	HT?a
limit	?94n
limit _ #	I>>c
limite	8ISZ
limite _ #	HOa@
limpieza	B<Ff
linde	@=@c
lindenhof	<:?l
lindenhof #	=:@i
lindqvist	;39m
line	D;=i
linea	:*Ye
linea #	@/kO
linge	797l
link	@9Jd
liquida	k5O)
liquida el	IEl2
liquidación	3_^;
liquidación _ de	Ha?F
liquidación anulada	Gd9G
liquidación de	@A>f
liquidado	k<77
liquidar	MMk4
liquidato	n:27
lis	<JJe
list	?3,w
liste	FE@c
lite	^6U?
litige	GE>b
litigio	DABb
litoral	:<<g
litr	<CDk
litre	@F:f
little	=:<i
little acorn	EAEa
live	EGCa
livraison	;J<g
livraison _ #	;J=f
llamada	>I_S
llame	<;Fc
llame _ #	=ASa
llame al	<@Q^
llame al #	=ASa
llave	?BAb
llc	EDDa
llegado	LIaA
llegó	aCU@
llp	91<o
lo _ a	K<aA
lo _ al	6EZa
lo _ con	?FLa
lo _ debe	DIaD
lo _ directamente	aMDE
lo _ el	c?EA
lo _ il	fE=<
lo _ la	T<EZ
lo _ por	a::T
lo _ su	g:G4
lo contrario	AABb
lo ha	aEI?
lo paga	m;M"
lo paga directamente	aMDE
lo paso	PJ[?
lo paso por	PJ[?
lo que	O;XM
lo que debe	DIaD
lo riceve	:MaQ
lo spurgo	NKZ7
lo stesso	;B_M
lo studente	KLj5
lo studio	E<:d
lo volveremo	^@P6
lo volveremo a	^@P6
loan	C0N_
loan _ #	?G?c
loan company	_JJ<
local	Z3GO
local _ tax	OF^=
local property	OF^=
local property tax	OF^=
locale	>=8h
locataire	D>aP
locataire : #	GKaA
locatie	?F?a
location	MB6g
location de	CGCa
locative	@GF_
locative cadastrale	@GF_
locatore	U_?:
locazione	>HaL
lock	I?Ca
locker	QC<a
lockridge	9<Ai
lodg	CDBc
loft	C?De
logement	Q>MV
logi	RDZ;
logs	BBAc
lohn	]2JN
lohnabzug	s+?,
lohnanteil	H:RW
loi	DAFa
long	OH.e
longer	'eXD
longer _ a	NKc<
longer hold a	NKc<
longer pays	?Ce@
longer stand	Hg<:
look	4NGa
look again	KDb>
look like	FaEC
loon	a9FN
loon _ uitker	?LOW
loon of	?LOW
loon of uitker	?LOW
loopt	Y;7Z
loopt _ de	aHB=
loopt _ en	aL@G
loopt _ niet	LOaA
loopt nog	aNZ;
loopt nog niet	LOaA
loopt via	hE:8
loopt via de	aHB=
loredana	@=Bg
loro	@In2
lors _ la	UFV;
lors de la	UFV;
los	DLaF
los #	[c@=
los # mese	aJb:
los # ¤	Re?4
los _ #	?0]L
los _ con	/HpF
los _ de	]c4:
los _ días	@DHa
los _ en	:GaM
los _ hecho	JKm0
los _ le	UM>]
los _ no	<@]L
los _ por	V@_9
los _ que	ED?c
los _ ¤	Pe>9
los abono	CBd?
los daño	IKk4
los demá	?NaJ
los gasto	WYV,
los gasto de	aZJ/
los mese	bL@B
los otro	>E]Q
los pago	EMg6
los peaj	gL:@
los primero	CJh8
los producto	DE@a
los que	;JaI
los recibo	0;3v
los servicio	YCT?
los vehículo	E>c>
lost	>8=j
lot	9>;p
lot #	<=@k
lote	=E@e
lote y	@FAc
lots	=ACf
love	=>>i
lovely	GD@a
low	;@bL
loyer de	4W?_
loyer du	>NCb
loyer est	<Fk3
lpt	TI]=
lpt :	TI]=
ls	p1N*
lsv	~"e"
lsv :	OHa7
lsv ?	IIo-
lsv _ #	r?.6
lsv _ ebill	DJb>
lsv _ les	@Ka>
lsv _ pas	eB=<
lsv _ per	cE8@
lsv _ prossima	>JdI
lsv _ usare	SHY9
lsv am	bF>C
lsv am #	bF>C
lsv belastung	Y@e0
lsv belastung per	cE8@
lsv dalla	>JdI
lsv dalla prossima	>JdI
lsv fini	@Ka>
lsv fini les	@Ka>
lsv ne	eB=<
lsv ne pas	eB=<
lsv non	hJ7I
lsv oder	AIb>
lsv oder ebill	DJb>
lt	_?=X
ltd	I),p
luc	=9<i
luce	_92b
lucía	^HK>
luego	8FaL
lugar	6;VZ
lugar _ la	JGf:
lugar a	JGf:
lugar a la	JGf:
luglio	cFG<
lui	3BaU
lui _ ce	EMb@
luis	:9He
luka	;k64
lukt	IF>a
lukt _ niet	IF>a
lun	>@Cg
luna	>8?i
lunch	9Z3W
lundi	E2UZ
lundi #	@FAc
lune	H@7e
lunedì	>:=i
lupe	?DEa
luz	28Mh
là	8:Ee
lässt	=A[R
läuft	T:=]
läuft noch	FFf8
légale	PH<[
léo	bBFB
lì	?@Bh
lì #	@AJg
lì _ #	DIJa
límite	8+Ck
límite _ pago	AJ>c
límite de	>.5r
límite de pago	AJ>c
línea	_0EV
línea _ #	C@bB
m	D3Dm
m #	Y?WD
m _ #	S;VK
m _ ¤	GJ?a
m ¤	1>^I
m ¤ #	1>^I
m à	JGAb
m à #	JGAa
ma	%1Mq
ma _ tua	CIaD
ma facture	>Wa-
ma il	KJ=c
ma la	@:XY
maak	>:fN
maak _ #	ELaD
maak _ bedrag	:GjB
maak het	+9gN
maak het bedrag	:GjA
maak je	IIk0
maak ¤	ELaD
maak ¤ #	ELaD
maakt	[=a3
maakt _ nog	CNcD
maakt _ u	KKa;
maakt _ zelf	CGc>
maakt moet	KKa;
maakt moet u	KKa;
maakt u	9GdJ
maakt u nog	CNcD
maaltijden	c<]2
maaltijdkaart	c<]2
maand niet	<a<R
maand zelf	_LO;
maandag	W51a
maandag #	]I>J
maandag # januari	aL?F
maandag _ januari	aL?F
maandbedrag	^DP@
maandbedrag wordt	OL@Y
maandelijk	dD<>
maandelijkse	BEaK
maanden	5<5u
maanden _ het	CLa?
maanden na	LL?b
maar	.SUO
maar _ de	G_P<
maar de	D8aT
maar weg	@m<0
maart #	RA.^
maart _ #	L?c?
maart is	@8dA
machine	pHC3
machtig	Y'{"
machtig :	[AS;
machtig : ja	gD8@
machtig _ #	n4G0
machtig _ afgegeven	?Ef=
machtig _ de	@Hh8
machtig _ ja	gD8@
machtig _ niet	BCcB
machtig _ u	AHk6
machtig ingetrokken	23p;
machtig is	Z9W1
machtig ons	?F^I
machtig sepa	7EiB
machtig voor	BLc@
machtigingsformulier	12v+
machtigingsformulier _ invullen	CHb=
machtigingsformulier bijgevoegd	9;g9
machtigingsformulier invullen	@=g9
machtigingskaart	HJb@
machtigingskenmerk	fDA>
machtigingskenmerk _ #	dFC?
madame	?/>s
madame perrin	[KX6
made	;KYT
made _ #	9@^T
made _ the	IJl5
made after	BFaF
made after #	CGbA
made in	JMaC
made in the	JOd<
made up	G_D@
madre	W8YB
maes	<=?j
mag	-KXU
mag u	><j4
mag weg	B;cB
maggio	b_8;
maggio #	]5EF
maggio _ di	7Aj@
maggio _ ¤	U@X=
maggio residuo	U@X=
maggio residuo ¤	U@X=
magistrat	<;:j
magistrat court	?A=d
mahngebühr	)MMZ
mahngebühr _ hauptforderung	E1w&
mahngebühr _ wir	AKc/
mahngebühr ausgebucht	F[T;
mahngebühr erlassen	H6l2
mahngebühr haben	AQW:
mahngebühr haben wir	AQW:
mahngebühr storniert	D=h3
mahnkosten	1'Dj
mahnspesen	93R[
mahnung	-J2r
mahnung _ #	8a8_
mahnung _ gegenstandslo	H]K@
mahnung _ wir	IJ=b
mahnung als	H]K@
mahnung als gegenstandslo	H]K@
mahnung berechnen	IJ=b
mahnung berechnen wir	IJ=b
mahnung ist	C@_M
mahnung vom	:^9Z
mahnung vom #	:^:Y
mahnungen	Ba7X
mai	jMJ)
mai #	Z+9[
mai # ¤	e<G5
mai _ sie	@9][
mai _ ¤	e<G5
mai attivato	EaE@
mai solde	V5ZA
mail _ #	?e;A
mail _ check	aBR2
mail _ your	IJ?a
mail a	aBR3
mail a check	aBR2
mail to	IFAb
main	7>6q
main d'œuvre	FF@c
maintain	CA@d
maintenance	652r
maintenance bill	CCBa
maintenu	<%u5
maintenue	@5i8
mairie	O<E^
mairie de	CDDa
mais	9<R^
maison	BaB@
majorée	FDDa
make _ #	EG@c
make _ there	aLL?
make check	DJ@b
make check payable	FLAa
make sure there	aLL?
make your	FI@a
make ¤	EG@b
make ¤ #	EG@b
maken	U5ZJ
maken _ niet	A?YM
maken betekent	A?YM
maken betekent niet	A?YM
making	A<7h
maladie	W:PK
malati	N<Ab
malerbetrieb	@;Bf
malgré	>;4l
malgré nos	CB=d
mama	CCFa
man	;>9n
management	;8;k
manager	:G>d
manca	7?WW
mancano	81aL
mancano #	98XR
mancano # ¤	@EH[
mancano _ #	G>_E
mancano _ ¤	@EH[
mancano ¤	H?aB
mancano ¤ #	H?aB
mancante	=@g5
mancanza	6LSW
mancanza di	C[U.
mancata	C5XS
mancato	9aOJ
mancato arrivo	CeE2
mancato pagamento	A@OZ
mandaat	n:=2
mandaat _ #	n:=2
mandamo	<e:T
mandantin	=;9h
mandat	a>RD
mandat _ #	tP1,
mandat _ am	B@d@
mandat _ enregistré	a@E5
mandat _ haben	@Mh9
mandat _ prélèvement	EKbG
mandat _ vor	aJ>H
mandat bitte	DDh:
mandat de	EKbG
mandat de prélèvement	EKbG
mandat erteilt	>FQU
mandat erteilt haben	@Mh9
mandat hinterlegt	CEm1
mandat liegt	aHO5
mandat liegt vor	aJ>H
mandat rum	@GbB
mandat sepa	CKc>
mandat vor	@JIZ
mandat widerrufen	B>f?
mandat widerrufen am	B@d@
mandate	g6k"
mandate _ #	n@76
mandate held	9Ai6
mandate overleaf	KL_?
mandato	v0P"
mandato #	x8,7
mandato _ #	o>/<
mandato n	g:@5
mandato per	@KSX
mandato per addebito	ALaM
mandato revocato	<Ek7
mandato sdd	8El>
mandato sepa	VAe4
mandatsref	dAC=
mandatsref _ #	dAC=
mandatsreferenz	eJ@@
mandatsreferenz _ #	eJ@@
mandiamo	Fa:a
mandir	=9>e
mando	4[AX
mangel	:<j;
mangel deckung	:<j;
mano	3NTa
mano _ obra	AQ=_
mano de	AQ=_
mano de obra	AQ=_
manodopera	DC;i
manquant	?@aR
manque	/9<m
manque #	BIc@
manque # ¤	BIc@
manque _ ¤	BIc@
mantenere	ZL=Y
mantenimiento	_@:Q
mantiene	B1h@
manufacture	EEFa
manufacturer's _ labour	UCS@
manufacturer's warranty labour	UCS@
manutenzione	DCCa
many	?D>d
maple	@BCb
mar	L6F]
mar #	P9LW
mar # #	>D>k
mar _ #	4C<r
march	V?JU
march #	aC8S
march # #	N@AZ
march # ¤	7LHn
march :	WN;T
march : ¤	GOAa
march _ #	N@?[
march _ pay	EKcB
march _ ¤	7K?p
march please	EKcB
march please pay	EKcB
marchetti	B>Fe
marco	=<g9
marcu	A?@f
margaret	8=?l
marie	><Cf
marina	@<Df
marisol	@=@e
mark	EDaH
mark _ to	FJe;
mark refer	FJe;
mark refer to	FJe;
market	:<Bi
mars #	F76k
mars :	RI[<
mars : #	TIW>
mars _ le	??bN
marsh	AACc
marta	^6@X
marta la	fAC1
martedì	=BCe
martedì e	GIAa
martina	><Cd
marzo #	Z?OI
marzo _ #	R4?X
marzo _ retta	3dZ2
marzo de	aB=K
marzo de #	aB=K
marzo la	S;]G
marzo y	aF<G
mas	>CaA
maschinell	I>PY
maschinell _ und	I@XQ
maschinell erstellt	I>PY
maschinell erstellt und	I@XQ
massima	IAd=
massimo	=<YZ
master	S3NV
master account	aFV:
mastercard	p2M3
mastercard #	qFG/
mastercard _ #	g;:;
mastercard _ card	DFg4
mastercard ending	_KF@
mastercard ending #	_KF@
mateo	=<?g
material	0XHQ
material _ #	=e7?
material und	G?>e
math	;?Df
matin	a85Z
matièr	;@Be
matièr résiduell	;@Be
matricule	7CIi
matron	=GKd
matrícula #	6=;m
matrícula _ #	:FEg
matrícula a	bL?L
matrícula del	BEAb
matrícula en	HNg5
matrícula gratuita	CXV3
matter	>C>h
maturity	FJEb
mav	9Cj4
may #	X98]
may # #	M?9b
may # ¤	]F5a
may _ #	K9J^
may _ be	OJh8
may _ this	<;gF
may _ to	GH>d
may _ ¤	aF4a
may apply	MJ;e
may be	A?_N
may follow	G<Da
may have to	OO>a
may make	?Gg9
may pay	NN>b
may please	^MS:
may refund	MOb?
may then	ONa?
mayo ;	aHL9
mayo _ #	T7?Q
mayo _ se	BCe<
mayo de	T7?Q
mayo de #	T7?Q
mayo y	BCe<
mayo y se	BCe<
mazda	AEJd
mazda #	AEJd
maître	=9Ak
mañana	F@?b
mc	H76d
mc #	_>AN
mdm	CAGa
me	7W<c
me _ #	IH@c
me _ de	GeB9
me _ el	8AVX
me _ un	NNa@
me by	JJCb
me equivoqué	GeB9
me equivoqué de	GeB9
me ha	HFg8
me la	>?YU
me lo	]@KD
meal	CCaG
mecánica	B;_Q
mecánica _ la	FAaC
mecánica de	FAaC
mecánica de la	FAaC
med	GAGa
mede	;HHd
mededel	;?Qe
mededel #	CF8o
mededel # #	CF8o
mededel _ #	AF8p
medewerker	b:G;
media	69Bm
mediante	VZM=
mediante la	=Ri4
medical	/34y
medical aid	DA?a
medical center	D@Da
medicare	e0EK
medicare _ your	Y@N>
medicare and	Y@N>
medicare and your	Y@N>
medicare no	gD?4
medio	46Ii
mee	=-cL
mee _ de	bC=M
mee als	@=d@
mee in	cFA>
mee in de	cFA>
meer	+a^D
meer _ betalen	@aAF
meer _ op	<DcG
meer _ uw	=Be=
meer en	:@cE
meer ingehouden	<DcG
meer ingehouden op	<DcG
meer naar	FIaB
meer te	@aAF
meer te betalen	@aAF
meer verschuldigd	_a39
meer via	=Be=
meer via uw	=Be=
meerpersoon	>ADc
meet _ #	=DR]
meet _ whole	cJ9C
meet is	@LOa
meet on	>FKc
meet the	bI6J
meet the whole	cJ9C
mehr	3fJF
mehr _ werden	IKaA
mehr als	?7[P
mehr berücksichtigt	IKaA
mehr berücksichtigt werden	IKaA
mehr möglich	9=i:
mei	cJ8D
mei #	>;Ai
mei _ door	=JeE
mei is	=JeE
mei is door	=JeE
meine	@HOZ
meinem	?GaH
meinem konto	AJc@
melden	?>Af
member	-TCa
member #	<><k
member _ #	GIFa
member _ pay	GLe<
member on	BJd>
member who	FKd?
member who pay	GLe<
membership _ #	B@Pa
membership cancell	E?g<
membre	8iK=
membre _ association	@BSS
membre d'honneur	?k;3
membre d'une	@BSS
membre d'une association	@BSS
memo	,y*B
memo _ non	>a7S
men	DGFb
menge	A<Ce
meno	;7aT
meno _ #	<=o1
meno _ scorso	UG?Y
meno de	FEb@
meno de #	FEb@
mensa	K4g=
mensa _ scalata	bH;A
mensa scolastica	ZHa6
mensile	[EX(
mensual	mL3:
mensualidad	S_>I
mensualidad de	?KJ^
mensualisation	BAr+
mensualisé	o;T'
mensualisé :	]J]4
mensualisé : vous	aKU>
mensualisé _ vous	aKU>
mensualité	XA[@
mensualité _ #	YL@U
mensualité de	aM@S
mensuel	N=WN
mention	A=YV
meramente	YYB<
meramente informativo	YYB<
mercancía	<:YU
mercato	B@Ab
mercato libero	B@Ab
merce	8aSD
merce _ a	C=K^
merce spedita	A:h=
merci !	{>.#
merci #	7Ey"
merci # ¤	=Io.
merci _ faire	CIi@
merci _ la	CHaF
merci _ ne	U[G>
merci _ nous	;B_O
merci _ payer	IMaD
merci _ régler	DGbG
merci _ verser	BHd=
merci _ votre	_]/H
merci _ ¤	=Io.
merci d'approvisionner	hB>;
merci d'approvisionner votre	hB>;
merci de	1JfO
merci de faire	CIi@
merci de la	CHaF
merci de ne	U[G>
merci de nous	;B_O
merci de payer	IMaD
merci de régler	DGbG
merci de verser	BHd=
mercredi	9B;j
mes _ garantía	_BU6
mes _ la	VMZ?
mes _ se	CFe<
mes de	U=QN
mes de garantía	_BU6
mes no	HDaA
mes no se	CFe<
mese	I:Jc
mese :	VK[<
mese _ #	DEe>
mese _ addebito	ULW;
mese _ el	AJEb
mese _ interes	DFBa
mese _ la	_H?J
mese _ non	VJ@Z
mese di	;@YY
mese la	;IfA
mese sin	aC?Q
mese sin interes	DFBa
mesi	43?p
mess	AGDa
messa	DDGa
message	;87n
met	aEMF
met #	RA;b
met _ #	^9NG
met _ :	>Fv)
met _ c	Di86
met _ gegeven	>GDb
met _ incasso	@Md>
met _ jaar	>HCc
met _ laatste	JMg9
met _ nota	;>fH
met _ tego	fE<H
met _ teruggaaf	a>V;
met _ van	?>9h
met _ waarborgsom	bCAE
met automatische	@Md>
met automatische incasso	@Md>
met bancontact	dL<E
met creditcard	fDH7
met de	R>SP
met de laatste	JMg9
met de waarborgsom	aDCG
met deze	47aU
met domiciliër	;EaR
met een	<?XR
met het	aRB=
met incasso	;Ek7
met je	a@4J
met ons	aFAE
met uw	o6N1
met uw tego	fE<H
met uw teruggaaf	a>V;
met vriendelijke	@@>c
meter	2J:k
meter #	BAEg
meter _ #	FEGb
meter read	?EN_
meterstand	0G^P
method	X@Y?
method :	dAZ%
method : cash	6Lk:
method : dd	aAJ7
method : direct	mM3B
method : none	5Fj9
method : visa	aO?C
method _ cash	6Lk:
method _ dd	aAJ7
method _ direct	mM3B
method _ none	5Fj9
method _ visa	aO?C
metodo	8?k5
mettre	BJaA
metà	ABaG
mevr	@8@d
mevrouw	65Hl
mevrouw de	KLbB
mg	EDBd
mg l	EDBd
mi	J?2n
mi dispiace	DU=W
mi fa	KEaC
mia	EI@b
mich	@c7M
midi	BD?b
midnight	CLIc
midnight _ #	CLLa
midnight on	CLIc
midnight on #	CLLa
mientra	FEaD
mientra _ resuelve	CHb=
mientra se	CHb=
mientra se resuelve	CHb=
miete	Y>a;
miete für	aDP8
miete von	]M@P
mieter	P=YH
mietzin	WIY=
mietzinsdepot	XIU?
miglia	]@S?
mijn	4;VV
mijnheer	>9Ai
mil	DGCa
mile	a8[:
mileage	>ACe
mileage _ #	ADFa
milk	=<?h
mill	=<Ei
millesimi	B8<h
min	8>:l
mind	@S:X
mindestbetrag	EHa@
minibar	/Bp;
minimum	9<5q
minimum payment	>D2m
ministerio	jH5F
minorée	@@fA
minsten	DKaB
minuta	[_?.
minuto	@HPX
mio	=GZX
mir	U=;d
mis	6Y^?
mis _ recouvrement	KeC:
mis en	?e:M
mis en recouvrement	KeC:
mise	F<Ec
mise _ demeure	CBCb
mise _ service	YOa>
mise en demeure	CBCb
mise en service	YOa>
mislukt	'4~-
mislukt maak	HMa:
mislukte	5Gn4
mislukte incasso	6Gh;
mismo	75R^
miss	+4Gm
miss _ due	DJk0
miss _ payment	<Hp,
miss a	8BUS
miss a due	DJk0
miss a payment	<Hp,
miss appointment	KHb?
mistake	3jQ2
misura	<:fC
misura insufficiente	@Id=
mit	k1PG
mit #	VA/e
mit # ¤	PA8c
mit _ :	7BeB
mit _ beitragsrückerstattung	aCM<
mit _ brauchen	AMaG
mit _ des	=DaG
mit _ endziffer	aKAB
mit _ endziffern	aIL=
mit _ gebäudeversicherung	aIDC
mit _ grüßen	>CAc
mit _ guthaben	h@=E
mit _ hinterlegten	aF<B
mit _ kasse	lB46
mit _ krankenkasse	YHR>
mit _ miete	OJY@
mit _ nächsten	a;R6
mit _ oder	:Hl6
mit _ rechnung	7Ao6
mit _ sepa	=IP[
mit _ sparen	>Gi<
mit _ umsatzsteuerguthaben	^FN@
mit _ vom	Cc;?
mit _ ¤	PA8c
mit _ ögk	W>V:
mit bankeinzug	BHe?
mit bankeinzug sparen	FJaB
mit beiliegendem	7<Ai
mit dem	aGV0
mit dem nächsten	aCJ=
mit der	e/K@
mit der endziffer	aKAB
mit der hinterlegten	aF<B
mit der miete	OJY@
mit der nächsten	JC]>
mit der ögk	W>V:
mit ebill	BNbA
mit einzugsermächtigung	7Mi>
mit freundlichen	>CAc
mit freundlichen grüßen	>CAc
mit ihrem	b=GF
mit ihrem guthaben	h@=E
mit ihrem umsatzsteuerguthaben	^FN@
mit ihrer	m;A0
mit ihrer beitragsrückerstattung	aCM<
mit ihrer gebäudeversicherung	aIDC
mit ihrer krankenkasse	YHR>
mit karte	ZG]3
mit kreditkarte	XKV;
mit kreditkarte oder	DLaC
mit lastschrift	1Ho7
mit lsv	LI_=
mit lsv oder	AIb>
mit uns	i>G5
mit verwarnungsgeld	AB>b
mitad	G?m6
mitad _ la	=EaF
mitad del	@Ge=
mitbringen	=@cE
mitglieder	;DZV
mitgliedsbeitrag _ #	LFa>
mitgliedsbeitrag von	LFa>
mitgliedsbeitrag von #	LFa>
mitgliedsbeitrag wird	Ec>7
mithin	CB>e
mithin _ zu	GEBa
mithin sind	GEBa
mithin sind zu	GEBa
mittagessen	V7_@
mittagessen märz	a>c,
mitte	]::Q
mittel _ von	cL:B
mittel einziehungsauftrag	jE6:
mittel einziehungsauftrag von	cL:B
mittel lastschrift	?JbG
mix	BDCa
miércol	>BDa
mm	>EDa
mme	U?/c
mme _ est	hBF5
mo	?EBg
mobil	<@?i
mobile	Y9,j
mobilfunkrechnung	jC@3
modalità	VCX=
mode :	@E:e
mode _ paiement	fDL*
mode _ règlement	NHa=
mode de	YD],
mode de paiement	fDL*
mode de règlement	NHa=
modelo	?a9W
modelo de	Ie@:
modem	8@RX
modem _ #	@MHa
modem rata	@MHa
modem rata #	@MHa
modo	@DXO
modo virtuale	@DXO
modulo	2Br<
modulo allegato	DKc;
modulo di	:Bm<
modérateur	:AMZ
modérateur _ régler	HMc@
modérateur à	HMc@
modérateur à régler	HMc@
moet	43Re
moet _ bedrag	FLc>
moet _ bijbetalen	NOb<
moet de	I7fG
moet u	CAh?
moet u bijbetalen	NOb<
moet u nog	EIe<
moet u wel	LCd=
moeten	QZ6V
mogelijk	I;g?
mogen	FD@a
moi	9AIb
moin	>6R^
moin _ #	C<dF
moin de	C<aO
moin de #	C<dF
mois #	W@a@
mois _ à	<EaH
mois ci	;^a8
mois suivant	IEcC
mois sur	AJGc
mois à	JL8i
moitié	5:VY
moitié de	>IbD
moitié est	AKaD
mokoena	>??h
molestia	>d7T
momento _ un	GMaA
momento con un	KMb=
mon	4:7s
mon #	>FEc
monat	IC=h
monat der	?JYR
monat nach	LL<c
monate	QA3e
monaten	AE<g
monatlich	k=S1
monatlicher	;HXV
monatlicher abschlag	@K@b
monatsbeitrag	YJR;
monatsende	XL?S
monatsersten	jJC5
monatsersten _ ihrem	aMHA
monatsersten von	aMHA
monatsersten von ihrem	aMHA
monday	EB=i
money _ up	^M?S
money _ ¤	>BSS
money by	;BJa
money is	TX^:
money on	OE@a
money order	;BEa
money we	DJaC
moni	lEC3
monitor	?>Bf
monitorio	?EH[
monnaie	TIW>
monnaie famille	TIW>
monsieur	83:s
mont	@@Ad
montag	?8Bi
montant	LV@M
montant :	a38P
montant : #	a38P
montant _ #	_23T
montant _ le	fFJ<
montant _ payer	><NZ
montant _ sera	e9J7
montant _ sur	aIEF
montant _ votre	QI>_
montant _ à	Qe>3
montant de	UF6b
montant débité	bIEC
montant prélevé	q9>6
montant prélevé le	fFJ<
montant sera	SGZ>
montant à	/cBM
montant à payer	><NZ
monte	>CFd
monteur	@Fb@
month #	BOMa
month _ #	7FWS
month _ on	[N_8
month _ you	ENaA
month after	EMEc
month end	CC@b
month is	[N@Q
month left	EEb?
month to	EI@d
month when	ENaA
month when you	ENb?
month ¤	?F]I
month ¤ #	?F]I
month's rent	<Nh>
monthly	a@?S
monthly _ :	?L=c
monthly _ debit	cH9H
monthly _ from	<Mf<
monthly bill	=H[R
monthly direct	cH9H
monthly direct debit	cH9H
monthly payment	ID<e
monthly payment :	?L=c
monthly premium	=O_R
monto	N;YS
moor	>A?f
moos	R^C=
mora	)kP7
mora _ al	F[?K
mora stornata	KF_?
moran	:bAA
more than	FF>a
morn	@CBd
moroso	DG9g
mortgage	X;=V
most	BF<c
mot	=?@i
mot _ #	HHGa
mother is	aKE@
mother's _ paid	[IU?
mother's pre	[IU?
mother's pre paid	[IU?
motivo	:8S]
motivo :	;9Ta
motor	I0<m
motorrijtuigenbelast	XD_9
moved	;?_I
moved to	CDf9
moyen	;<[]
mp	l??2
mp #	l??2
mq	>?Di
mq #	>?Di
mr	>64|
mrs	>1>u
mrs hallam	WKa9
ms	?65p
much	T;@[
muestra	3}8%
muestra _ valor	KaE?
muestra sin	KaE?
muestra sin valor	KaE?
mulhearne	5::n
multa	7mA<
multa _ #	F@?f
multa _ los	>@p4
multa non	IcD6
multa resta	B<f=
mum	a<DH
mum has	jG:5
municipal	O95i
municipale	A><g
municipale de	CABc
municipality	78<i
museo	<CSW
music	a@SB
music service	^CU<
musikschule	:3U_
muss	@>H_
must	8FeQ
must _ ask	LMa@
must _ made	JM@b
must _ paid	<GbH
must _ the	<Gg:
must be	;FR^
must be made	JM@b
must be paid	<GbH
must give	NL@a
must now	IJf:
must now ask	LMa@
must pay	?LfA
muster	/~5"
musterrechnung	1z3'
mutter	^KK8
mutua	[7EM
mutual	8;:k
mutualiteit	]HV=
mutualité	PBe5
mutuelle	]8II
mutuelle #	g>O1
mutuelle # ¤	=Lf;
mutuelle :	dCT+
mutuelle : #	dCT+
mutuelle _ #	Q@RL
mutuelle _ refusé	CNaF
mutuelle _ ¤	=Lf;
mutuelle a	CNaF
mutuelle a refusé	CNaF
mutuelle vous	ELbD
muy	;=>f
muy tarde	?GDd
mw	_=7K
mwst	<69n
mwst #	BABd
mwst # %	DEGd
mwst _ %	DEGd
mxn	jG6=
my	-PNa
my _ bill	?MaJ
más	a8LM
más _ el	8KCf
más de	HK<c
más en	JNe<
más tardar el	9LDe
märz	I-S]
märz #	>BCh
märz :	h@8;
märz im	CEBa
mètasalute	WC_/
médiateur	JH>b
médiation	FI=e
même	83lJ
mínimo	8:Af
móvil	Q:PY
möchte	Ka=I
möglich	#/tQ
müllgebühr	V?TC
müllgebühr _ #	8DaS
müssen _ diese	JI>a
müssen _ überweisen	aEF@
müssen nicht	aXA5
müssen nicht überweisen	aEF@
müssen sie	A=Ea
müssen sie diese	JI>a
müssen uns	?G[O
müssen wir	CD<d
müsst	bFC?
müssten	:?S[
müssten sie	=IaK
n	4KPa
n # #	HK7b
n # a	ga.:
n # del	?jL4
n _ #	QV)[
n _ a	i_.7
n _ de	DAGd
n _ del	?jL4
n _ du	?Oa=
n a	Qa:K
n a #	Jb<F
n all	<g@8
n av	Ei:@
n av #	Ei:@
n c	Bk;7
n de	?:Bi
n v	==De
n º	:MGa
n º #	=XJS
n º de	FBHb
n'a	7Hr:
n'a _ pu	ECi;
n'a _ que	3Ek<
n'a couvert	3Ek<
n'a couvert que	3Ek<
n'a pas	1Ll?
n'a pas pu	ECi;
n'acquitte	<JcE
n'acquitte plus	<JcE
n'ai	?KaD
n'avez	]U7Q
n'avez _ rien	DaEC
n'avez _ à	aZ<8
n'avez pas	;VGX
n'avez plus	DaEC
n'avez plus rien	DaEC
n'avez rien	bMB@
n'avez rien à	bMB@
n'avon	8>ZP
n'avon _ pu	@Ci6
n'avon pas	=@XP
n'avon pas pu	GGd:
n'ayant	BRa<
n'ayant pas	BRa<
n'envoyez	jF7@
n'envoyez _ de	jF7@
n'envoyez pas	jF7@
n'envoyez pas de	jF7@
n'est	8dIL
n'est _ effectuer	[XB?
n'est _ encore	IGi4
n'est _ passée	HGh9
n'est _ précomptée	;GeD
n'est _ sur	<FaP
n'est _ un	J>L]
n'est _ une	Fa<I
n'est accordé	IBd:
n'est attendu	@d@@
n'est jamai	G?e:
n'est pas	1TGX
n'est pas encore	IGi4
n'est pas passée	HGh9
n'est pas un	J>L]
n'est pas une	Fa<I
n'est plus	8_RF
n'est plus précomptée	;GeD
n'est à	[XB?
n'est à effectuer	[XB?
n'intervient	>?g9
n'ont	>HaO
n'ont _ à	?IeA
n'ont rien	@JbC
n'ont rien à	@JbC
n'y	CBj7
n'étant	EFaB
n'êtes	>Lj0
n'êtes _ mensualisé	GHa?
n'êtes pas	??p0
n'êtes pas mensualisé	GHa?
na #	6+l>
na _ en	A=aD
na _ van	5;u9
na aftrek	=Bm9
na aftrek van	?GcC
na betal	:DeC
na bezwaar	Dg<6
na een	JK@^
na het	GC;e
na ontvangst	=:cD
na ontvangst van	GFc<
na verreken	HJa@
na verzend	FJ>b
naam	%1aY
naar	g'NG
naar _ verzekeraar	aID>
naar de	N8Qa
naar een	DKBa
naar het	_@<F
naar uw	SF[;
naar uw verzekeraar	WKP@
nabestaanden	@JWT
nach	58cT
nach #	<YCU
nach # a	JJ?a
nach _ #	CEbC
nach _ :	??j:
nach _ a	JJ?a
nach _ der	F>YM
nach _ des	B?YO
nach _ und	CJe9
nach ablauf	GFAc
nach abzug	BFn2
nach dem	;@eF
nach dem #	HHb=
nach eingang	?_<Z
nach erhalt	HJ>a
nach rechnungsdatum	aLFB
nach verrechnung	HFe;
nach vollständiger	EHb<
nach zahlung	GKd7
nach zahlungseingang	C@d<
nachforderung	6dKA
nachgesehen	9j<9
nachnahme	p?<(
nacht	>=aH
nachzahlung	eA@I
nachzahlung _ #	I<m4
nachzahlung _ wir	_L?G
nachzahlung von	LAd>
nachzahlung von #	LAd>
nachzahlung ziehen	_L?G
nachzahlung ziehen wir	_L?G
nachzahlungen	;Ii;
nada	{a"*
nada ;	>M_M
nada _ pagar	h>B3
nada que	k<>/
nada que pagar	h>B3
nadat	II;c
nagekomen	B?WT
naheff	8gO2
naheffingsaanslag	CeA9
naheffingsaanslag parkeerbelast	CeA9
naidoo	C=Fc
nairobi	C=Cc
name	4I4k
named	@CSV
named _ :	GG9d
namen	9=:k
namur	b75K
namur _ #	:CDi
namur le	<ELe
namur le #	<ELe
napoli	<BGf
national	D;?g
natura	6j=5
natural	::Df
natural _ a	INa@
natural para	KFg9
natural se	NO9g
natural siguient a	INa@
naturale	F@Fb
nature	?Z@L
nazionale	fH7H
nc	@YMM
nd _ #	?KGd
nd _ on	=NMa
nd _ tax	?LMd
nd half tax	?LMd
nd part	9MMj
nd payment on	=NMa
ne _ #	78X_
ne _ compte	=fC:
ne _ devez	;jC6
ne _ dispense	IEi;
ne _ en	DcCO
ne _ envoyer	hC:C
ne _ occupez	aCBD
ne _ pas	0N^L
ne _ payer	YMR*
ne _ plus	45bV
ne _ que	4>TW
ne _ régler	Bh:F
ne _ tenir	BXV@
ne _ utiliser	]^;1
ne _ verser	e<?;
ne _ être	C@MY
ne dispense	E@UR
ne dispense pas	E@UR
ne figurent	ABg=
ne figurent pas	ABg=
ne la	DM>_
ne paie	1>o7
ne pas	mS8?
ne pas en	Fe;Q
ne pas envoyer	fF<D
ne pas payer	YMR*
ne pas régler	Bh:F
ne pas tenir	BXV@
ne pas utiliser	]^;1
ne payez	>UTK
ne peut	HIh6
ne pouvon	H?aH
ne prend	DKbB
ne riceverà	He>=
ne rien	h:<:
ne rien verser	e<?;
ne sera	3U7e
ne sera pas	@bI6
ne sont	FBaI
ne sont pas	GEc?
ne suspend	E=QU
ne suspend pas	E=QU
ne tenez	BdG9
ne tenez pas	BdG9
ne vaut	@XLN
ne vous	Jh@@
ne vous compte	=fC:
ne vous dispense	IEi;
ne vous occupez	aCBD
nebenkosten	O=TN
nebenkosten enthalten	XCV8
nebenkostenabrechnung	=Y:T
nebenkostenabrechnung #	?a;K
nebst	@C>f
necesario	a]6;
necesidad	HGd<
necesidad de	HGd<
necesita	@C9i
nederland	BB<b
nee	%:g]
need _ do	UG>V
need _ noth	BJd>
need _ pay	>PWK
need _ ring	^MZ7
need a	GD<f
need do	BJd>
need do noth	BJd>
need the	EHAb
need to do	UG>V
need to pay	>PWK
need to ring	^MZ7
need your	CMAb
neem	BECa
neemt	_<2X
negata	(0s;
negativo	<D_Q
negozio	<HaM
nehmen	GgS.
nehmen _ am	<Cg:
nehmen _ lastschriftverfahren	hD6@
nehmen _ zurück	DaB?
nehmen am	hD6@
nehmen am lastschriftverfahren	hD6@
nehmen wir	/lQ2
nehmen wir zurück	DaB?
nei	CEGb
nei _ nulla	LaDG
nei termini nulla	LaDG
neighbour	?5Hk
nein	%7u?
neither	AE@b
nel	Q4ZN
nel _ fattura	[=X7
nel noleggio	[=X7
nel noleggio fattura	[=X7
nel prossimo	XFX=
nell'addebito	>Ci>
nell'addebito automatico	>Ci>
nella	R1VS
nella _ del	]A8W
nella _ della	eG9J
nella bolletta	aFI<
nella bolletta della	fG:A
nemen	hE?:
nemen _ mee	cFA>
nemen we	cFA>
nemen we mee	cFA>
neo	>?Dg
nessun	9{0*
nessun _ da	Y_49
nessun _ dovuto	Ep0>
nessun _ richiesto	?g:9
nessun _ sdd	4HjB
nessun _ è	@a>Z
nessun addebito	6dN4
nessun importo	dc1D
nessun mandato	4HjB
nessun mandato sdd	4HjB
nessun premio	;j87
nessuna	Iq>%
nessuna _ da	8p1,
net	K?=j
net #	<@Cj
netball	6GFl
netbeheerder	:79i
netto	0"aS
netto #	EIAa
netto _ #	LH@b
netz	AEEc
neu	1%]_
neu #	=DcA
neue	7hAG
neue _ #	<_>I
neue _ bitte	J[?V
neue _ folgt	FcF9
neue rechnung	Fc<E
neuer	@/UV
neuer _ #	F?h9
neuer betrag	A<h;
neuer zahlbetrag	HBaB
neuer zahlbetrag #	HBaB
neukundenbonu	J>cE
neukundenbonu #	J>cE
neukundenbonu # ¤	J>cE
neukundenbonu _ ¤	J>cE
never	5QPT
never _ a	6BUT
never miss	7BYP
never miss a	8BUS
new	HX/a
new _ debit	]JL=
new _ in	Ma>P
new _ is	cCd4
new _ ¤	5E<o
new balance	06Ek
new balance ¤	IG@d
new charg	0B@p
new charg ¤	6KCi
new direct	]JL=
new direct debit	]JL=
new one	E^>P
new price	jJF6
new total	N@_H
new year	:GDb
next	aBOB
next _ #	aA9I
next _ :	ZL@K
next _ debit	?KcE
next _ due	AI@c
next _ is	<GDc
next _ payment	^I=G
next _ please	JJaC
next _ read	6FDi
next bill	;]SE
next charge	gHE8
next charge #	aHE@
next debit	gK@:
next direct	?KcE
next direct debit	?KcE
next instalment	aIS?
next invoice	WBe=
next one	bI?A
next payment	9J<k
next read	>DBb
next schedul	=LGe
next schedul read	=LGe
next statement	aGe;
next year	GMg9
next ¤	aNF@
next ¤ #	aNF@
ng	ACIc
nhs	d=6K
ni	.*eT
nicht	BIdB
nicht _ !	M@g4
nicht _ ab	CMBa
nicht _ auf	J0_T
nicht _ berücksichtigt	IKaA
nicht _ bitte	HHx*
nicht _ den	=UES
nicht _ der	=8WW
nicht _ die	C@E_
nicht _ ein	@EBa
nicht _ es	=AUR
nicht _ geltend	Ed@;
nicht _ ihrem	?Jg<
nicht _ ist	D:XV
nicht _ kümmern	ZHW;
nicht _ lastschriftverfahren	>DXS
nicht _ möglich	9=i:
nicht _ nur	L6g>
nicht _ tun	aDH>
nicht _ und	BDf6
nicht _ uns	?FHa
nicht _ veranlassen	bBJ8
nicht _ werden	68hE
nicht _ wir	Y??V
nicht _ zahlen	Tc96
nicht _ zahlung	S^/5
nicht _ zu	[UI@
nicht _ überweisen	f<R,
nicht ab	:EXN
nicht ab !	>IXK
nicht aber	K5k?
nicht aber auf	K5l<
nicht abgebucht	30eQ
nicht abgesagter	IAa<
nicht am	>DVV
nicht am lastschriftverfahren	>DXS
nicht an	X:AW
nicht auf	HEo)
nicht aufgehoben	>-aO
nicht ausgeführt	BaJ?
nicht beglichen	-8[T
nicht belastet	:Dk5
nicht belastet werden	@IaA
nicht bezahlen	6p3<
nicht bezahlt	?9k;
nicht bis	KH;d
nicht bitte	HJs0
nicht bitte überweisen	HJs0
nicht der	KIf8
nicht ein	4:gB
nicht eingegangen	=:bJ
nicht eingezogen	@Fg7
nicht einzahlen	a@AH
nicht enthalten	>@o+
nicht entschieden	JEq/
nicht erhoben	>j:8
nicht erlassen	H0q0
nicht gedeckt	83t&
nicht gedeckt bitte	KMaD
nicht geklappt	CKcD
nicht gezahlt hat	HFa>
nicht mehr	=l?C
nicht mehr berücksichtigt	IKaA
nicht mehr möglich	9=i:
nicht mit	0BeK
nicht mit der	9KaR
nicht möglich	2?v(
nicht nochmal	XE[?
nicht rechtzeitig	=:bM
nicht statt	;a<Z
nicht verrechnet	:Ai<
nicht verwenden	fF:@
nicht von	63V]
nicht von der	CCg3
nicht von ihrem	?Jg<
nicht vor	V9NO
nicht weiter	aT9F
nicht zahlen	Z>=]
nicht zu	m[17
nicht zu tun	[FO@
nicht zu veranlassen	aCL8
nicht zu zahlen	Z]<:
nicht zu überweisen	aDAI
nicht zur	S^/<
nicht zur zahlung	S^/5
nicht übernommen	7>j7
nicht überweisen	t765
nicht überweisen !	aHCD
nicht überweisen wir	_DE?
nichtzahlung	@B9f
nido	P8QX
niedergeschlagen	8s5/
niederschlagswasser	8>Aj
niemand	CE;e
niente	b^/?
niente _ pagare	cK:E
niente da	hE8A
niente da pagare	cK:E
niet	;UaA
niet _ #	DD?d
niet _ :	N-t&
niet _ ;	Gb9I
niet _ als	A>k2
niet _ automatische	8Mh>
niet _ betal	C8;i
niet _ betalen	d^).
niet _ dan	HG>e
niet _ de	69w)
niet _ deze	;>V[
niet _ doen	YHX:
niet _ domiciliër	h;;=
niet _ door	/<r+
niet _ een	A?m0
niet _ en	H]5S
niet _ in	K@PW
niet _ ingehouden	<DcG
niet _ je	4=k<
niet _ met	=PA^
niet _ ons	8BeJ
niet _ op	9[a2
niet _ overmaken	gJ<6
niet _ reken	&m=,
niet _ saldo	8BTX
niet _ te	sT.:
niet _ u	=PaD
niet _ uw	-<hK
niet _ verschuldigd	_a39
niet _ via	=Be=
niet _ voor	=<YS
niet _ wordt	aH=U
niet aan	4Bo>
niet aan de	BLe;
niet aan ons	8Cm4
niet afgeschreven	>UW3
niet alle	LG;e
niet automatisch	:>i:
niet betaald	4GNZ
niet betalen	Uz"/
niet betalen domiciliër	h;;=
niet dan	::Ah
niet dat	A?YM
niet dat u	A?YM
niet door	9b<T
niet eens	GBCa
niet eens met	GA@b
niet gedekt	=Bf7
niet gedekt door	=Bf7
niet gelukt	8F]N
niet het	@ZER
niet in	"GPa
niet in reken	>c?C
niet in uw	=Ef9
niet langer	;COZ
niet mee	>:L]
niet meer	;dMC
niet meer ingehouden	<DcG
niet meer te	@aAF
niet meer verschuldigd	_a39
niet meer via	=Be=
niet met	9=fG
niet mogelijk	9<p1
niet na	hF8?
niet of	JI@b
niet ontvangen	:HXW
niet op	0QQW
niet op de	<?n2
niet over	s@05
niet over te	kB>6
niet overmaken	lF6@
niet overschrijven	k=27
niet te	Y^7A
niet te betalen	Wc-1
niet te doen	YHX:
niet van	*8hQ
niet van je	5=j;
niet van uw	7Im;
niet vergo	6Bi6
niet vergo door	6Bi6
niet verrekenen	DBb?
niet verrekenen met	DBb?
niet verschuldigd	As-1
niet verwerkt	F@g9
niet verzonden	Bs5"
niet via	4@q2
niet via automatische	8Mh>
niet voldaan	"&~@
niet voor	G;dD
niet wil	LOaA
niet wil je	LOaA
niet zelf	m:-V
niet zelf betalen	e?<?
niet zelf overmaken	gJ<6
nietig	,~)%
nieuw _ ¤	TE_>
nieuwe	Tm%G
nieuwe bedrag	_FM:
nieuwe reken	EgC5
nieuwe termijnbedrag	?IDa
nieuwe volgt	9fB:
night	N1US
night _ #	;H>m
nihil	D~)"
nil	fs"#
nil _ pay	ab85
nil to	ab85
nil to pay	ab85
ningún	dY0F
ningún ingreso	a@EF
nl	_=<P
nl #	X><W
nl # #	GEAa
nl _ #	YA?Q
no	<QL]
no #	L;6m
no # #	>@8g
no # which	GBa?
no :	:AP[
no _ !	?A<d
no _ #	D:X[
no _ a	%J][
no _ abonar	^Z;C
no _ action	=aBN
no _ anula	KCe=
no _ appli	^YB;
no _ cobra	<q2,
no _ cobro	>m:0
no _ como	>Fj7
no _ con	>Cl5
no _ debe	Xc96
no _ debit	/>R_
no _ derecho	=HTS
no _ diferencia	<KfB
no _ done	H[>M
no _ due	Ki89
no _ el	(>fH
no _ esta	5]VA
no _ este	]8SH
no _ factura	FM^2
no _ falta	iE98
no _ fee	Jc7K
no _ for	HNa>
no _ ha	94hJ
no _ hizo	Kb?@
no _ importe	Gb;C
no _ is	WfF1
no _ la	*AX^
no _ las	89u"
no _ le	FdB6
no _ nada	u3*K
no _ necesario	a]6;
no _ need	j=?7
no _ ningún	Ji7J
no _ no	>76n
no _ on	8Rf7
no _ paga	;EdD
no _ pago	4n=7
no _ pague	Gg=2
no _ para	W_2D
no _ pays	?Ce@
no _ podido	@IeA
no _ por	09t1
no _ pudo	DCe<
no _ que	[a<@
no _ recibido	2aNL
no _ reclama	LY@X
no _ requir	^g23
no _ se	I=PY
no _ stand	Hg<:
no _ su	>Wa@
no _ tenga	Ee>;
no _ than	HHAe
no _ this	MdK0
no _ to	qC15
no _ transferencia	qA09
no _ un	IV@Q
no _ una	EZ=O
no _ válido	]>DX
no _ was	G<M[
no _ which	GBa?
no abona	l969
no abona nada	gD8B
no abonar	fU8I
no action	d6U/
no adherido	"Ex8
no alcanza	>Ij<
no alcanzó	:HiA
no atender	A@QV
no balance	Ae;>
no cancela	LFd:
no card	:>i:
no cash	EB8f
no charge	S|"9
no charge to	bN==
no check	fA8I
no check need	gB;8
no completado	??g3
no consta	=An3
no constituye	Ej:4
no corresponde	<^CK
no cubierta	=?f=
no cubierta por	=?f=
no cubre	,3w1
no debe	]^:B
no debe abonar	^Z;C
no direct	/>R_
no direct debit	/>R_
no domiciliado	87v%
no es	Sg3I
no es necesario	a]6;
no es un	IV@Q
no es una	EZ=O
no es válido	_@9a
no está	@De?
no fee	KO;Y
no fee is	M]@J
no further	9e=B
no further action	=aBN
no gap	cA?>
no ha	9Fm5
no hace	iE6F
no hace falta	iE98
no hacerlo	CF>c
no haga	sA06
no haga transferencia	qA09
no hay	IY=S
no hemo	.>aS
no hemo podido	@IeA
no hemo recibido	2?RZ
no incluido	/:rC
no incluido en	6AeQ
no incluye	<=N^
no insurance	EBa@
no la	:aP8
no la tenga	HaCA
no later	HHCd
no later than	HHCd
no le	1[U/
no lesson	@HDa
no lo	0_PK
no longer	&gY>
no longer pays	?Ce@
no longer stand	Hg<:
no mandate	9=p,
no me ha	HFg8
no money	Ga<I
no need	kJ?4
no need to	kJ?4
no nos debe	[W@?
no paga	Z8W=
no paga la	<Fg@
no pagar	wb",
no pagar en	eI8G
no pague	ea(T
no pague esta	Eg:B
no pague este	eD9G
no paso	@EdF
no pasó	:Lj@
no payment	ad1C
no payment is	[_:9
no payment requir	BdDA
no podrá	>:bJ
no procede	>dG4
no procede su	EaAA
no pudimo	,Bu<
no refund	D?KZ
no regularizar	IIf9
no regularizar su	IIf9
no requiere	Df;A
no requiere pago	:gCB
no se	-b[@
no se anula	JDc?
no se cobra	Ff@6
no se ha	;DTU
no se hizo	Kb?@
no se la	GdE5
no se le	FdB6
no se pudo	DCe<
no se reclama	LY@X
no show	?Mq"
no show #	IAe:
no sirve	@aN<
no sirve para	CaE@
no suspende	D@KZ
no suspende la	KHaA
no te	jT2@
no tenemo	FCh1
no tenemo su	FCh1
no tenga	>VWF
no tenga en	>VWF
no tien	cE9W
no tien que	eF=8
no tiene	cX0E
no tiene que	[a8=
no tienen	1Gq?
no tienen que	1Gq?
no trabajamo	=A[S
no use	aLBE
no válido	Zb-+
no válido para	]N9C
nobody	EDAc
noch	2?Tc
noch #	?AYO
noch # ¤	DDb@
noch _ bitte	aMM>
noch _ entrichten	C;WR
noch _ zahlen	C@Ea
noch _ zahlungseingang	FBg8
noch einmal	aE7V
noch keinen	FBg8
noch keinen zahlungseingang	FBg8
noch nicht	6]FP
noch offen	A=[M
noch selbst	COh>
noch vor	BG<d
noch zu	<2WU
noch zu entrichten	C;WR
noch zu zahlen	C@Ea
noche	A?cB
nochmal	Y@VJ
nochmal _ bitte	WLW?
nochmal ein	WLW?
nochmal ein bitte	WLW?
nodig	=M4d
nog	9AdK
nog #	d=6J
nog _ #	9@XQ
nog _ betaald	A1YU
nog _ betalen	U4Z?
nog _ dagen	IM<d
nog _ domiciliër	IIa=
nog _ ontvangen	<JfB
nog _ over	a>Q8
nog _ overmaken	BLa?
nog _ verwerkt	IAd=
nog _ voldaan	,0lL
nog _ voldoen	GDd6
nog _ wil	LOaA
nog even	[M[;
nog geen	G<SX
nog geen domiciliër	IIa=
nog niet	'VOP
nog niet betaald	A1YU
nog niet ontvangen	<JfB
nog niet verwerkt	IAd=
nog niet voldaan	,0lL
nog niet wil	LOaA
nog open	94TU
nog te	S4a8
nog te betalen	V2Z?
nog te voldoen	GDd6
nog zelf	8Kn9
nog zelf over	BMcD
nog zelf overmaken	BLa?
nog ¤	<AYN
nog ¤ #	<AYN
nog één	JG?a
noi	V@FW
noi _ la	>KaH
noleggio	Y9TL
noleggio fattura	[=X7
nom	8=^P
nom de	AI<c
nombre	8:O^
nombre de	<>TX
nome	94Tg
non	1VbE
non _ #	H7bQ
non _ :	)9iI
non _ a	O;[C
non _ accettano	K8k:
non _ addebitato	<Ch>
non _ alcun	VY<H
non _ allo	kF7@
non _ andato	5CUZ
non _ anticipare	aJ?D
non _ bonifici	jD5G
non _ chiedo	=fB6
non _ come	CZW9
non _ compreso	;;YU
non _ con	A?KZ
non _ conto	;VOP
non _ da	@Ai,
non _ dalla	:<h<
non _ deve	HaBF
non _ domiciliata	CDh:
non _ dovuta	Dj8A
non _ dovuto	]V>?
non _ en	%cGY
non _ esenzione	E@OV
non _ essere	HGe<
non _ fare	a>DK
non _ fattura	Ld?E
non _ gli	HJk3
non _ ha	A5lA
non _ il	];;_
non _ in	c4FE
non _ la	cE@T
non _ le	@aOE
non _ nell'addebito	>Ci>
non _ niente	j98L
non _ nulla	i:?4
non _ paga	AdA1
non _ pagata	Df2V
non _ pagato	:Te1
non _ par	6?n8
non _ passata	DAf:
non _ per	8jE0
non _ più	'RUY
non _ potuto	A<i:
non _ questa	=_P4
non _ questo	aFJG
non _ richiesta	KaDB
non _ richiesto	<j<8
non _ ripresentato	FMaF
non _ risulta	7>aP
non _ saldata	IAcE
non _ saranno	I;o+
non _ stata	D4Ja
non _ una	Ke?>
non _ valido	Jb?A
non _ à	DEg4
non _ è	Hf:H
non abbiamo	>DQV
non acquittée	",~#
non ancora	;:k7
non ancora saldata	IAcE
non andato	XGQ8
non andato a	XGQ8
non attiva	"B]a
non attiva :	:M@d
non attivo	,AYV
non autorizzato	>EbF
non avenu	Ef?7
non avenue	Gd<K
non basta	4=n:
non c'è	e9=S
non cambia	F@aE
non chiediamo	h:>5
non ci	6STR
non ci deve	HaBF
non ci risulta	7>aP
non considerare	HbU4
non coperta	=Ae<
non copre	<<j8
non costituisce	Ig>>
non costituisce fattura	LbAE
non costituisce richiesta	KaDB
non deve	eH>H
non deve anticipare	aJ?D
non deve fare	W>NN
non deve pagare	ZY?D
non disdetta	M=h=
non domiciliata	<BeA
non dovuto	BdG4
non débitée	@7j:
non décommandé	F;UT
non effettuare	FaEM
non emessa	GaAB
non eseguito	La>C
non esente	:6o/
non faccia	oC0F
non faccia bonifici	jD5G
non ha	3:nB
non ha potuto	B>g;
non la	A?aI
non le	;^L@
non mis	@Z=Y
non mis en	@Z=Y
non occorre	dEF<
non oltre	KJ:f
non oltre il	KJ;e
non paga	^4IN
non paga il	2NkN
non paga più	7=n4
non pagare	bn'-
non pagare allo	mF1H
non pagata	86u.
non pagato	?9^R
non paghi	GdB?
non paghi questa	Kg8E
non più	8fG7
non più valido	Jb?A
non potrà	JJCa
non pris	0=gJ
non pris en	0=gJ
non prise	=DF^
non prise en	=DF^
non présentation	GNZ9
non può	>AKa
non può essere	JHe5
non può più	=FHa
non refundable	LKCa
non remboursé	J?dE
non riconosciuto	<>i2
non risulta	8BN[
non risulta pagato	=Fi7
non riuscito	0=s;
non sarà	:FeQ
non sarà ripresentato	FMaF
non serve	cM=H
non si	?ZJJ
non si accettano	K8k:
non si è	Hf:H
non sono	^M@O
non sospende il	GEe:
non souscrit	FN^@
non tenerne	L^H>
non tenerne conto	L^H>
non tenga	@KZM
non tenga conto	@KZM
non usi	gH;:
non utilizzare	gb-7
non utilizzare il	jE6@
non utilizzare per	=g<=
non utilizzi	[HT:
non va	di,8
non va pagata	Fg7C
non vale	CZW9
non vale come	CZW9
non valido	Ff;@
non valido per	Ib?G
non vanno	Dl54
non versare	aF@V
non viene	-?qC
non è andato	5CUZ
non è compreso	;;YU
non è domiciliata	CDh:
non è passata	DAf:
non è più	9Z]8
non è richiesto	?fA;
non è stata	D4Ja
non è una	Ke?>
none	"3gn
none #	:6,~
none _ #	EJCe
none on	;JbD
nonna	TCY7
nonostante	IE>c
nooit	4[@a
noon	FJCb
noord	CC?a
nord	@>Ac
noreen	@C@b
norma	>@8h
normal	aEAD
norte	DCGb
northbound	>CGd
northern	=:@h
northfield	jA=1
northfield _ trust	jA=1
northfield school	TEY8
northfield school trust	TEY8
northmoor	EBHa
nos	NK<^
nos _ devuelto	3=Ra
nos _ directamente	cF:A
nos _ el	<BQa
nos _ nada	ZQ@L
nos _ que	DIa?
nos abona	_II=
nos consta	BBg7
nos debe	[W@?
nos debe nada	[W@?
nos ha	U=GY
nos ha devuelto	3=Ra
nos llegó	aCU@
nos lo	gJ9>
nosotro	CE6i
nostra	B[<U
nostra fattura	B[<U
nostri	D?3l
nostro	V95b
not	=IWT
not _ a	kC3C
not _ against	DaJD
not _ ahead	KXT;
not _ and	HFd<
not _ be	BBd8
not _ bill	Uy:"
not _ by	'@aN
not _ cash	7CU]
not _ charg	7Yi)
not _ demand	Ih=9
not _ direct	a=IF
not _ from	aX7D
not _ in	09Za
not _ invoice	DgD5
not _ on	D^a6
not _ paid	IC3l
not _ pay	VDV<
not _ payment	^[4N
not _ place	F[R@
not _ real	Ma@D
not _ receiv	JGi9
not _ request	Z]<D
not _ tax	CFa1
not _ the	4FaM
not _ this	9Sg@
not _ to	<QA^
not _ vat	ACa5
not _ with	KI>a
not _ yet	Gc=@
not _ ¤	H_9P
not a	KaF:
not a bill	Z~%&
not a demand	Ih=9
not a real	Ma@D
not a request	Z]<D
not a tax	CFa1
not a vat	ACa5
not an	Dk5;
not an invoice	Dk5:
not be	7AaN
not been	4CUa
not been charg	9Zd,
not been paid	JH9f
not bulk	AFd<
not bulk bill	AFd<
not cover	"@}4
not cover by	1EhA
not cover the	JLg8
not cover this	JL_>
not currently	@GfC
not currently pay	@GfC
not end	MIaH
not end your	MIaH
not enroll	+?RX
not enroll in	;EcA
not for	B]:V
not go ahead	KXT;
not have	E[T=
not have to	E[V9
not includ	<CWT
not issu	?q7,
not paid	A=s0
not paid for	GLAa
not paid on	LLb=
not pay against	DaJD
not pay by	BIs/
not pay on	EaFA
not pay this	<^a8
not receive	JLc>
not receive your	JLc>
not remit	cJ;0
not renew	IYc4
not return	JE<d
not send	[?=R
not send a	cK?=
not send cash	8CXZ
not send payment	eJ?;
not take	E[Q@
not the	>=TW
not to	JHa@
not valid	DaB?
not yet	?RIT
not yet receiv	JHn0
nota #	=MEZ
nota _ #	9ROQ
nota _ afreken	^@L@
nota _ credito	7bS,
nota _ crédito	9rJ"
nota _ de	R8aJ
nota _ niet	Ec@E
nota _ ons	BKg@
nota _ u	;bM>
nota _ uw	DHbD
nota _ zelf	EGaB
nota aan	CMaJ
nota aan ons	CMaJ
nota betaalt	AMaJ
nota betaalt u	AMaJ
nota de	1qQ"
nota de crédito	9rJ"
nota di	6fQ(
nota di credito	7bS,
nota is	WWH?
nota maar	DEd.
nota op	1?bO
nota van	[4ZG
nota van #	F:_O
nota van afreken	^@L@
nota volledig	dC<F
nota zelf	<CJ[
nota ¤	=Dg8
nota's	::Jc
notaio	^@R1
notaire	FCEa
notanummer	BB@c
notarial	A:Gh
notariskosten	^@L@
notarkosten	YCZ:
notaría	bCG8
note	,e0V
note :	Ea<G
note _ #	8LaE
note _ crédit	<tB)
note _ invoice	Bn15
note cn	@XX9
note cn #	@XX9
note d'honorair	N^1U
note de	<tB)
note de crédit	<tB)
note du	CJ[@
note du #	CJ[@
note for	ER@U
noth	fo30
noth _ due	Tj97
noth _ is	[f<4
noth _ pay	oY0-
noth _ to	gI@:
noth _ you	cJCB
noth for	cb?5
noth for you	dKE?
noth further	aa49
noth further to	eJB;
noth is	Sl44
noth is due	Gj98
noth to	oX/3
noth to pay	oY0-
notic	B@?i
notice	7PCg
notice #	FEGa
notice # #	FEGa
notice _ #	>KPY
notice _ been	Ld>>
notice _ cancellation	KBAa
notice _ charg	JJb=
notice _ on	@f=;
notice _ your	GHBa
notice charg	IHb@
notice for	GFGa
notice has	Ld>>
notice has been	Ld>>
notice hw	KBCa
notice hw #	KBCa
notice is	La7I
notice of	B>:k
notice stand	E4n1
notice wk	G[W>
notice wk #	G[W>
notifi	HH@b
notifica	>>OZ
notifica _ #	IG@a
notifica ¤	IG@a
notifica ¤ #	IG@a
notificada	G]T<
notification	V;UJ
notificato	HIAb
notre	=NQV
notre _ client	JMa@
notre _ d'honorair	[H@U
notre _ de	FZ=N
notre _ du	:ESa
notre _ est	Bd>9
notre facture du	EV=Y
notre note	R;ZM
notre note d'honorair	[H@U
notre relance	Be>9
notre service	JMa@
notre service client	JMa@
notre site	?K]M
nous _ #	bF7P
nous _ au	>g==
nous _ aux	Ge:@
nous _ bien	cGH5
nous _ cette	YM=W
nous _ directement	iF<=
nous _ la	fG8H
nous _ pouvon	H?aH
nous _ prion	>JPY
nous _ que	<GbF
nous _ rembourseron	BEaD
nous _ revenu	?Fc?
nous _ réglé	^MG@
nous _ un	BGaG
nous _ votre	cANC
nous _ à	>aBH
nous a	bGH:
nous a réglé	^MG@
nous adresser	ZHQ?
nous avon	X>7[
nous devez	G[@R
nous en	:YTH
nous encaisseron	aH<K
nous encaisseron #	dI<A
nous est	<BcE
nous est revenu	?Fc?
nous n'avon	8>ZP
nous n'avon pas	=@XP
nous ne	;7dN
nous ne pouvon	H?aH
nous paie	aIBC
nous paie directement	aIBC
nous renonçon	6t2.
nous renonçon au	?g?7
nous renonçon aux	Ge:@
nous renonçon à	?bF@
nous retiron	=n17
nous retourner	CCj9
nous règle	fEA8
nous règle directement	aKDF
nous régler	AE@a
nous réglon	WIU?
nous réglon le	WIU?
nous versera	dH=B
nous vous prion	>JPY
nous vous rembourseron	BEaD
nouveau	R6l8
nouveau _ à	@EVZ
nouveau montant	XCc2
nouvel	DY=X
nouvelle	Ac=H
nov	=AT^
nov # #	=GCk
nov # ¤	]?Y;
nov _ #	;GAm
nov _ ¤	a?Y<
november	96<q
november #	DA9n
november _ #	CC:j
november _ december	?Af>
november and	JFCb
november en	CGBa
novembre	:P)r
novembre #	=76o
novembre _ #	JC>c
novembre e	KC@c
novembre et	UL@a
noviembre	B6?k
noviembre y	GL>c
now	+N^T
now _ #	CF;f
now _ by	@Dh;
now _ to	0@iB
now _ you	ILb?
now _ ¤	F=Qa
now a	=DXU
now ask	LMa@
now due	C5UX
now fall	@GaB
now fall to	@GaB
now nil	?o4.
now payable	=?m4
now payable by	?Ig<
now your	@JaD
noé	DB@c
nr	=U<a
nr #	@[@R
nr # #	6XIN
nr _ #	6VFR
ns	a[:<
nsf	<Bq,
nu	.JI_
nu niet	JV:V
nu opeisbaar	ABb?
nudge	@?Bc
nuestra	4RO[
nuestra _ del	DaBC
nuestra factura	FbC>
nuestra factura del	FbC>
nuestro	;;dQ
nuevamente	4:gF
nuevo	>:WV
nuit	;<a_
nul	hX):
nul _ non	Ef?7
nul et	Ef?7
nul et non	Ef?7
nula	/|2%
nulfactuur	3u6*
null	Cc>>
null _ void	Cc>>
null and	Cc>>
null and void	Cc>>
nulla	v["7
nulla _ dovuto	Ed@?
nulla _ gli	GLaB
nulla _ pagare	X^9F
nulla da	Ue4A
nulla da pagare	X^9F
nulla è	Y_::
nulla è dovuto	Ed@?
nulle	Gd<K
nulle _ non	Gd<K
nulle et	Gd<K
nulle et non	Gd<K
nullo	3tJ&
nullo _ presente	JJ_>
nullo il	JJ_>
nullo il presente	JJ_>
number	'A@s
number #	@J:a
number _ payment	8MGg
number and	GKf;
number are	J_G@
number of	8LFh
number of payment	8MGg
number with	JI@_
numero	/:Cn
numero _ #	FHEa
numero verde	?@[R
numerosa	AaH6
numerosa _ categoría	ELZ?
numerosa de	ELZ?
numerosa de categoría	ELZ?
nummer	1@Gh
nummer #	>Y;Y
numéro	;:*s
numéro de	?@?d
nun	E:_J
nuora	c:R/
nuoto	dc76
nuova	Fe;J
nuovo	5=p@
nuovo _ ¤	HBa?
nuovo importo	A;i8
nuovo importo ¤	HBa?
nur	=^f4
nur _ betrag	FDaA
nur _ die	D@aI
nur _ diese	KBb>
nur _ ihre	Dl-9
nur _ ihrer	Pc;<
nur _ information	Pd;8
nur _ kenntni	j=7>
nur _ teil	CFd?
nur _ wenn	GCb?
nur _ zollzwecke	Ea?@
nur die	>GZR
nur diese	K0pG
nur diesen	FDaA
nur diesen betrag	FDaA
nur dorthin	D9i8
nur einen	CFd?
nur einen teil	CFd?
nur für	<n58
nur für die	E@]Q
nur für ihre	Dl-9
nur für zollzwecke	Ea?@
nur mit	<;:i
nur nach	>:H]
nur noch	E@aJ
nur zu	Pc;<
nur zu ihrer	Pc;<
nur zur	ag42
nur zur information	Ra@=
nur zur kenntni	f@<?
nurs	Z1:W
nurs home	d?AB
nursery	A=@d
nutzen	ACf8
nutzen _ das	CGa?
nutzen sie	CGa?
nutzen sie das	CGa?
nº	f5;@
nº #	f5;@
nächste	]>>S
nächste _ #	fF8E
nächste abbuchung	gH=;
nächste abbuchung #	eH>=
nächsten	^:]4
nächsten _ eine	>YWH
nächsten _ von	dL=D
nächsten rechnung	C@k;
nächsten tagen	[W?G
né	@FOZ
néant	vU*&
nécessaire	jB0J
née	F@aM
nómina	{2A"
nómina :	aEC:
nómina _ en	;Fi:
número	A:VX
número _ cuenta	BEh3
número de	9;ZW
número de cuenta	BEh3
o	%4Pu
o _ cualquier	LNe:
o _ dall'area	@GaB
o _ in	>M[W
o _ l'app	MM>a
o _ mecánica	G@cA
o _ poste	ANh5
o _ transferencia	DJ<d
o _ una	H@QV
o a	HHh6
o alle	ANh5
o alle poste	ANh5
o cajero	>Jj1
o con	;IIc
o con l'app	MM>a
o e	FD@b
o en	?EH^
o en cualquier	LNe:
o parcialmente	KGb=
o por	BF7i
o por transferencia	DJ<d
obbligato	=:Df
oberaabach	9>Gk
objection	FC=f
objekt	:@Fg
objekt :	=EHc
objet	2x0>
objet :	9U5a
objeto	EDIa
obligación _ pago	GaN>
obligación de pago	GaN>
obligatoire	CC?a
obra	TZ@F
obra _ el	d<5C
obra social	a;H;
occorre	bDW3
occulta	?aP=
occupanti	FGEa
occupez	aCBD
occupez _ rien	aCBD
occupez de	aCBD
occupez de rien	aCBD
occupier	@e>;
ocho	FJc?
ochoa	89?j
ocmw	g%m%
ocmw _ de	]<R5
ocmw komt	@=k4
oct	[B7R
oct #	aB;M
oct # #	<LOe
oct _ #	<LOe
october	A:Bp
october #	8D=s
october _ the	OH@a
october you	aNH?
octobre	H:R[
octobre #	;E8m
octobre # :	EL=d
octobre :	T?V5
octobre : prélèvement	IC^/
octobre _ :	EL=d
octobre _ prélèvement	IC^/
od	?D<h
oder	#.eR
oder ebill	DJb>
oder paypal	?Jh9
of	EFMa
of # #	]8PE
of # :	;NEe
of # april	YA^<
of # june	I[U@
of # may	d9P5
of _ :	V97Y
of _ april	_@]9
of _ balance	GHaB
of _ bill	;ea+
of _ by	eMM;
of _ cheque	AGe;
of _ cost	@Jd<
of _ de	ZCY>
of _ donat	Ah>6
of _ for	AABc
of _ from	<AdE
of _ is	Ha[9
of _ june	I[U@
of _ late	HHCa
of _ left	>L[S
of _ may	d9P5
of _ next	EcI7
of _ notice	HJ@e
of _ order	ULZ?
of _ pay	_IW:
of _ payment	U=d:
of _ placement	VIX;
of _ rent	dJN4
of _ right	JF@a
of _ so	AG?h
of _ statement	MKa@
of _ student	a=@C
of _ to	_K<Q
of _ ¤	DJ<h
of a	>W[?
of account	86j@
of assessment	EHDa
of bill	=DI]
of claim	G[>P
of completion	KL@c
of december	@LId
of earning	SK^<
of earning order	ULZ>
of een	=Dl2
of grace	EHAc
of hour	@d>=
of invoice	;eQ7
of invoice #	>gH7
of issue	EMJa
of january	AIGg
of january #	CLLa
of met	=FcA
of met de	=FcA
of other	JKa@
of our	DBcC
of payment	aBGD
of payment :	cF;?
of service	>Bi;
of service #	JNEa
of ten	]?X:
of the	Z7NQ
of the late	HHCa
of this bill	ILa@
of this invoice	W[@J
of this notice	HJ?e
of this placement	VIX;
of this rent	[KR>
of uitker	?LOW
of up	OO?a
of up to	OO?a
of us	CIFc
of via	@J8g
of which	CO>c
of you	FF@a
of your	bSP9
of your account	YB@P
of your bank	dNH<
of your cheque	BGf:
of your pay	_IW:
off	2Vq4
off #	0a2U
off _ #	[a^0
off _ balance	I^<L
off _ card	gH<=
off _ late	JCa>
off _ so	EZX:
off _ the	;b9N
off _ ¤	7QcA
off agreement	ZLV@
off by	BdB?
off by the	IaJ@
off enroll	BJb>
off for	4@2q
off leav	EGaC
off leav ¤	EGaC
off on	a@9I
off on #	cC=C
off or	KLb>
off pay	<Kt,
off period	FXX=
off period so	G[P@
off so	@a9L
off the	T[R;
off the balance	K]@I
off the late	JCa>
off to	CIEc
off what	aAZ6
off your	lG*A
off your card	cJ>@
offen	%EgM
offen :	8=XN
offen : #	9A_E
offen _ #	4:TU
offen ist	FgB5
offen sind	HDAa
offence	885o
offene	]4?Z
offenen	FHe6
offener	Q7KU
offener _ :	^>[4
offener betrag	S9QN
offener betrag :	^>[4
offer	;06t
offer to	C>Ad
offert	B|C"
offert _ la	BaB@
offert par	BaB@
offert par la	BaB@
offerta	>R6^
offerte	*ym"
offerte _ factuur	Md=H
offerte _ is	Ma>J
offerte dit	Ma>J
offerte dit is	Ma>J
offerte geen	Md=H
offerte geen factuur	Md=H
offerto	<i87
office	-W3b
office _ #	GGGa
office _ at	GNc=
office _ the	C>M]
office before the	NNc>
office clos	E<Kd
office copy	?r;-
office of	D?Eg
office of the	D?Eg
office or	WKa>
office or at	GNc=
officier	C[Q:
officier _ justitie	C[Q:
officier van	C[Q:
officier van justitie	C[Q:
officina	?@?c
offre	/Y[F
offre _ casa	GbF9
offre la	GbF9
offre la casa	GbF9
offset	g8A9
offset against	g8A9
oficial	?:Ce
oficial de	B@Fb
oficina	>CN^
oficio	]Z:=
oficio con	cAA=
og	><?f
oggetto	;Q5g
oggetto :	=97l
ogni	Q4QU
ogni mese	eJK/
ohne	7TF^
ohne _ gültig	I=PY
ohne abzug	KI8i
ohne bankeinzug	@@k2
ohne berechnung	He@8
ohne unterschrift	I=PY
ohne unterschrift gültig	I=PY
ohne weitere	HF=b
ohne wert	Il>/
ok	8><k
okafor	;9<m
oktober	Q8E_
oktober #	CCAe
old	73Ck
oltre	?;P_
oltre _ #	JG>b
oltre _ termini	H>g:
oltre i	G>e>
oltre i termini	H>g:
oltre il	KJ;e
om	C2U_
om #	AA;g
om # uur	DE?b
om _ bedrag	aHI@
om _ u	?Bd>
om _ uur	DE?b
om deze	g><?
om dit	_F<R
om dit bedrag	bI>C
om het	<IZY
om kwijtscheld	CN_>
om met	<E0r
oma	lD?1
omaggio	0~G"
ombudsman	DI9l
omdat	B>Ea
omiso	>aOH
omiso de	?]V8
omkijken	FIaB
omkijken _ naar	FIaB
omkijken meer	FIaB
omkijken meer naar	FIaB
omschrijv	?5:j
omstreek	sB7/
omstreek #	gDB:
omstreek # maart	eHB>
omstreek _ #	fK;<
omstreek _ maart	eHB>
on	^N?O
on # april	@K_Q
on # august	WKa9
on # december	HN5a
on # feb	OA=Z
on # february	T^6I
on # january	O@=a
on # july	WH;Y
on # june	V@VG
on # mar	:ICi
on # march	T?VI
on # may	eYM"
on # nov	AIDc
on # november	RC@Z
on # october	WG@Q
on # september	VcA;
on _ #	a?>R
on _ :	:C@k
on _ account	DJ<f
on _ after	gKA<
on _ and	cLD=
on _ april	@K_Q
on _ as	_MH?
on _ august	WKa9
on _ back	?ERW
on _ before	AJDe
on _ bill	6<XZ
on _ card	]C0O
on _ charg	qG05
on _ check	aF<Q
on _ date	fID9
on _ day	=JP[
on _ debit	QC]7
on _ december	EL4d
on _ document	Ca@A
on _ due	iK8>
on _ ending	NM_=
on _ expir	8Ck4
on _ feb	OA=Z
on _ february	T^6I
on _ first	DJBe
on _ has	TIU;
on _ house	;pC0
on _ invoice	YU9M
on _ january	Q@<[
on _ july	WH;Y
on _ june	V@VG
on _ last	aL@L
on _ mar	:ICi
on _ march	T?VI
on _ may	eYM"
on _ next	?HAc
on _ not	bH=D
on _ nov	AIDc
on _ november	RC@Z
on _ october	WG@Q
on _ of	I8iA
on _ own	_BR9
on _ payment	>KNa
on _ phone	@GaI
on _ please	HMaB
on _ property	]GP>
on _ september	VcA;
on _ shelf	HhH7
on _ so	<JaI
on _ statement	PGa;
on _ tariff	HJb@
on _ the	XKa@
on _ to	LIaA
on _ usual	aKHA
on _ visa	sF11
on _ way	Lc??
on _ website	EFCb
on a	@UOR
on account	?;;m
on account for	>LHc
on and	aI[>
on completion	?In0
on direct	QC]7
on direct debit	QC]7
on est	aA9L
on february	c>?A
on february #	c>?A
on file	X1g,
on file charg	qG05
on file expir	8Ck4
on file for	ZC_8
on file has	TIU;
on file on	aMEF
on file please	HMaB
on friday as	_MH?
on hold	==aU
on it	@TXC
on its	NfC6
on its way	NfC6
on january	Q@<V
on january #	Q@<V
on june	aN@E
on june #	aN@E
on march	bIH@
on march #	bIH@
on monday	OF@Y
on no	aB?G
on or	bJCH
on or after	gLB;
on or before	AJDe
on oublie	?bBB
on our	=g=?
on passe	fDB<
on purchas	IJ=e
on receipt	;7eJ
on receipt of	=;]Q
on request	4>ZR
on the	PR>U
on the #	bFN>
on the back	?ERW
on the card	XJ6T
on the day	@JBf
on the due	iK8>
on the first	DJBe
on the house	;pC0
on the phone	@GaI
on the visa	bLAA
on their	]E>M
on this	?_c.
on this bill	GGa@
on this document	Ca@A
on this invoice	BX@T
on this notice	GAaD
on this property	]GQ;
on this tariff	HJb@
on thursday	CHFb
on top	XL@O
on until	MMaA
on your account	G>>f
on your card	ZE>L
on your statement	QHa:
onbetaald	F?e>
once	1IWU
once _ has	ADaC
once _ have	AFcD
once the	;Xa=
onder	LcGD
onder _ #	Ii1?
onder _ eigen	:@TT
onder _ reken	VBV;
onder _ van	?IIb
onder fabrieksgarantie	VBV;
onder fabrieksgarantie reken	VBV;
onder garantie	Ge9@
onder rembour	^>R3
onder uw	:@TT
onder uw eigen	:@TT
onder vermeld	?IIb
onder vermeld van	?IIb
onderhoud	c:,Y
ondertekenen	DHb@
ondertekenen en	DHb@
onderwerp	A?:h
onderwerp :	A?:h
one	?OG]
one #	ELDb
one ?	HDaL
one _ and	GFDa
one _ in	K[a9
one _ month	HLCa
one _ on	_UC=
one _ the	Wf?3
one at	aKFA
one at the	aKFA
one instead	F:RY
one off	AKj5
one to	<HI^
one up	A^U:
one's	UTS>
oneri	>94m
oneri di	A?:g
ongedaan	JdO/
ongegrond	D0m6
ongegrond verklaard	G8k:
ongeldig	/{2%
ongeluk	He;:
oninbaar	)o?3
online	"9nO
online _ or	FNb?
online _ phone	LN9f
online _ the	FK?b
online by phone	LN9f
only	Qq96
only _ a	Kk1@
only _ is	IcAD
only _ payment	CcCB
only no	=g>I
only no payment	CcCB
only not	Kk1@
only not a	Kk1@
only the	;9v/
only this	IcAD
only this is	IcAD
onmiddellijk	C8dE
onorari	^@R1
onorario	Wc?0
onrechte	8m@6
onrechte _ u	@]GK
onrechte verstuurd	CbE>
onroerende	TH^9
onroerende voorheff	TH^9
onroerendezaakbelast	:;Rb
ons _ #	@>g>
ons _ :	:f:A
ons _ dan	=NcI
ons _ en	HIbA
ons _ het	:G_W
ons _ is	XC:X
ons _ u	AJaD
ons _ verschuldigd	EaBA
ons _ zijn	LOaA
ons _ ¤	<GVT
ons af	YEV@
ons binnen zijn	LOaA
ons dan	FJ<b
ons en	6Fk>
ons gemachtigd	TFY7
ons gemachtigd dan	=NcI
ons honorarium	[HN@
ons kantoor	M?Na
ons niet	VW3V
ons niet verschuldigd	EaBA
ons over	gD8D
ons rechtstreek	aBEK
ont	QfE/
ont été	Ti53
ontario	FBBd
ontoereikend	,7}*
ontoereikend _ te	BCh;
ontoereikend bij	BCh;
ontoereikend bij te	BCh;
ontvangen	a0_0
ontvangen #	iC6:
ontvangen _ u	9Li;
ontvangen dank	9Li;
ontvangen dank u	9Li;
ontvangen op	EG_@
ontvangen op #	EG_@
ontvangst	;9aM
ontvangst _ uw	GFc<
ontvangst van uw	GFc<
ontvangt	CaW>
ontvangt een	J^>V
ontvangt u	3:v7
onze	8a@Z
onze _ !	DbEB
onze _ van	2da:
onze factuur	EbF=
onze factuur van	Eb@?
onze reken	@];O
ook	(-9y
ook _ aan	GJ>a
ook _ u	HEf8
ook als	HEf8
ook als u	HEf8
oostende	<DKg
op	PO^;
op #	eOH:
op # #	WaT8
op # april	@A]U
op # december	V7-]
op # februari	T6*d
op # geweigerd	0GlD
op # is	ALbC
op # januari	U7=Y
op # juli	AAbF
op # juni	bFE@
op # maart	aB;I
op # mei	L[7O
op # november	?C;g
op # oktober	GG:e
op # september	QM^>
op # wordt	cM=G
op :	T=;^
op _ #	Cl9G
op _ aow	aJCF
op _ april	@A]U
op _ borg	fG8B
op _ de	[IY<
op _ december	V7-]
op _ eerste	eHF8
op _ en	AA=d
op _ februari	T6*d
op _ geweigerd	0GlD
op _ is	ALbC
op _ januari	U7=Y
op _ juli	AAbF
op _ juni	bD@B
op _ kaart	2Bq-
op _ loon	TJa5
op _ maart	gA7E
op _ mei	L[7O
op _ niet	+9o7
op _ nota	aAN=
op _ november	?C;g
op _ oktober	GG:e
op _ salari	^K@I
op _ september	QM^>
op _ uitker	eI=D
op _ van	N4XL
op _ verkoopopbrengst	[HN@
op _ vervaldag	U>XA
op _ verzoek	D@j7
op _ wordt	cM=G
op de	]0PL
op de #	aFO<
op de eerste	eHF8
op de nota	aAN=
op de reken	QEW=
op de verkoopopbrengst	[HN@
op het	9TRS
op je	>KZU
op naam	/=[a
op onze	7=:l
op onze reken	CJCa
op pensioen	a>P:
op reken	Q2l-
op reken van	[9W9
op salari	i:A7
op salari niet	=HaI
op tijd	??ST
op uw	g:_"
op uw aow	aJCF
op uw borg	fG8B
op uw loon	TJa5
op uw salari	^K@I
op uw uitker	eI=D
op uw verzoek	D@j7
op vrijdag	B>Ad
op vrijdag #	D>Bc
op werkdagen	HGDa
op woensdag	@>>e
op woensdag #	CDFa
opdracht	=DVX
opdracht van	@F[W
opdrachtgever	A:]S
opeisbaar	=>YT
open	5"dX
open #	ECAf
open _ #	IF<g
open _ the	OOb?
open balance	IB=c
open on	EMFa
openstaand	:HdH
openstaand :	b@:K
openstaand : ¤	b@:K
openstaand _ #	F4f=
openstaand _ ¤	a4JG
openstaand saldo	;6Af
openstaand ¤	7[a8
openstaand ¤ #	F4f=
openstaande	50fF
openstaande factuur	D;i6
openstaande nota	?Ad<
operación	Y9J9
operador	jA3>
operazione	>/<r
opgehaald	@9Fe
opgeheven	36q7
opgezegd	:Ka0
opgezegd _ #	@aN/
opgezegd per	EDe>
opgezegd per #	EDe>
ophalen	MBd0
ophalen _ de	_IJ7
ophalen van	_IJ7
ophalen van de	_IJ7
opname	<;bG
opname #	5>i?
opnieuw _ maak	YFS>
opnieuw aan	YFS>
opnieuw aan maak	YFS>
oppure	5CLc
oppure _ il	>N_S
oppure con	>O_O
optez	>Cn5
optez _ le	>Cn4
optez pour	>Cn5
optez pour le	>Cn4
option	?@R]
opvang	>9[W
opvang _ #	BG?f
opzegg	>,aa
opzeggen	@1<l
opzegtermijn	Y>8T
opzegvergoed	C;H_
opérateur	k893
or	?=Rg
or #	>McD
or # th	>Od@
or _ #	bJ?G
or _ a	WK9^
or _ account	?LXX
or _ by	]M<W
or _ card	HNd=
or _ may	IKaB
or _ of	KOa@
or _ office	LL5i
or _ order	?DMX
or _ payment	GOaA
or _ th	>Od@
or _ the	FI3j
or _ us	DMaC
or _ you	MNaC
or _ your	>E]L
or a	HIBa
or after	gLB;
or after #	gLB;
or at	>E[K
or at the	II:g
or bank transfer	FOj8
or before	AJDe
or before #	@JId
or by	JM>c
or call	DKaI
or card	AL>c
or cheque	?I^H
or credit	INa@
or credit card	INa@
or in	DKaC
or on	HK=b
or pay	aI;W
or pay by	aOBM
or post	YK2a
or post office	LL5i
or we	LOBa
ora	6@fK
ora esigibile	ADc?
orchard	<ADc
orden	4?r?
orden _ domiciliación	>Gi>
orden de	>GhA
orden de domiciliación	>Gi>
order	Z9MQ
order _ #	h<E:
order _ by	9AeE
order _ cancell	LbB?
order _ disregard	aHN8
order _ set	FNg:
order _ still	KNc<
order _ that	@K^G
order _ ¤	V>BZ
order cancell	GXX8
order for	>G_K
order is	IFi6
order is still	KNc<
order number	BF:e
order receiv	jG=5
order receiv #	jG=5
order so	@K^G
order so that	@K^G
order that	BOHa
order was	KaBA
order was cancell	LbB?
ordinaria	8::m
ordinarie	99VX
ordine	a^5N
ordnungsamt	B?Dc
ordre	E=TT
ordre _ domiciliation	aHD@
ordre de	NC>a
ordre de domiciliation	aHD@
ordre permanent	4Ei:
ordur	8EAh
ordur ménagèr	@GCb
ore	/Q>j
ore #	<9:n
ore di	9_T7
original	3/~1
original _ of	I4eC
original _ offen	LCa@
original noch	H;g<
original noch offen	LCa@
original wurde	>:g:
origineel	>:l4
origineel _ nog	LHf8
origineel staat	LHf8
origineel staat nog	LHf8
ornella	@;Bf
ort	F9ZJ
orthodontic	X26a
ortodoncia	dYD6
ortodoncia _ #	e<8A
ortodoncia cuota	e<8A
ortodoncia cuota #	e<8A
os	Ne;9
ostheim	<;Ag
other	F7W[
other _ #	:K]^
other _ insurer	dG?;
other driver's	dG?;
other driver's insurer	dG?;
other side	ZLR@
other ¤	;L^]
other ¤ #	;L^]
otherwise	MA5f
otherwise we'll	RH>X
otra	@SJU
otra mitad	>Ge<
otra vez	YHX<
ottobre	<1W_
ottobre #	===h
ou	'4Pm
ou _ chèque	BM:f
ou _ espèc	BK=b
ou _ guichet	LO@a
ou _ prélèvement	?Mj6
ou _ sepa	@JKZ
ou au	IL<c
ou au guichet	LO@a
ou chèque	:HZS
ou de	GLbB
ou en	@JCb
ou en espèc	BK=b
ou par	5G=l
ou par chèque	BM:f
ou par prélèvement	ENa>
ou tip	:FVS
ou tip sepa	@JKZ
ou virement	@KH_
oublie	?bBB
oubliez	64hD
oud	Aa<M
oud papier	Aa<L
oude	18p7
ouder	C9bK
ouder van	AEEa
oui	fC6X
our	,YZO
our _ :	@B@e
our _ and	E^?P
our _ debit	?K]P
our _ for	7ZQK
our _ forma	MEa@
our _ in	aJ?C
our _ line	LNg9
our _ of	KWl)
our _ on	EMKa
our _ show	?BCf
our account	<SE]
our account of	I[U@
our automat line	LNg9
our bill	W_W/
our client	S?3c
our direct	?K]P
our direct debit	?K]P
our estimate	C:g;
our estimate of	C:g;
our invoice	EO_@
our letter	J^=J
our letter of	M_?E
our office	KMAa
our previou	J<g=
our pro	MEa@
our pro forma	MEa@
our record	CC;h
our record show	DEAd
our request	;EZL
our request for	;EZL
our solicitor	HKd;
out	^L4V
out #	V??O
out _ #	I9A]
out _ the	a<4N
out _ your	xDC'
out by	K]?P
out charge	E[X8
out of	v738
out of the	gD;@
out of your	{DC#
out on	3a=T
out on #	4EIm
out on the	=JLc
out the	A@_G
out to	DD@a
outside	BI@e
outstand	++fL
outstand _ #	BM?f
ouvert	G=9f
ouvré	]H?N
ove	>:4k
over #	G^;Q
over _ factuur	IH=d
over _ maken	]?AS
over _ month	BG;g
over _ year	>LZR
over de	IJ>a
over het	P?YL
over te maken	]?AS
over to	VJ>T
over voor	AIc?
overblijven	W<UD
overboek	J4|"
overdue	3S:g
overdue :	ACAd
overgemaakt	V5e1
overige	?@d?
overleaf	=EOY
overmaken	V>XG
overmaken :	UJ>a
overmaken ?	;GaH
overnight	^I?K
overschrijv	+9~#
overschrijven	d6M.
overschrijvingsformulier	a@O4
overzicht	B2La
owe #	:HbD
owe # #	HKDa
owe :	aK[/
owe : ¤	aK[/
owe _ #	HD<k
owe _ for	d>T8
owe _ ¤	XFT@
owe us	=b9G
owe us ¤	DKCa
owe you	aAZ6
owe you for	aAZ6
owe ¤	MEAb
owe ¤ #	MEAb
owed	NT-a
owed :	BFDa
owed _ #	cM9J
owes	bY<4
owing	0U-d
own	Q5c:
own card	aIAA
owner	D5WZ
owner :	ABbF
owner _ pay	ZLS<
owner to	ZJS?
owner to pay	ZLS;
oxxo	bF5U
oyelaran	B@Hc
où	=@[T
p	A4?o
p #	EEJb
p a	;@R[
pac	t4Y"
pac _ el	KFd>
pac _ por	?AaD
pac _ se	aH=A
pac activo	bD@?
pac no	YAa9
pac rechazado	?AaD
pac rechazado por	?AaD
pacchetto	Y;RC
pacchetto _ #	[CS;
pacchetto da	[CS;
pacchetto da #	[CS;
pace	9VVH
paciente	6DhH
paciente :	;96l
pack	287p
pack #	<CCa
package	[9j*
padr	XK@P
padre	Q6^C
pads	B>@e
pag	b54C
pag :	f=8<
paga	t2I0
paga _ #	bJW7
paga _ a	kK3=
paga _ deposito	2NkN
paga _ empresa	uC+9
paga _ il	;Bm1
paga _ la	j-P,
paga _ licencia	WGP?
paga _ luz	<Nh6
paga _ mese	5Jl?
paga _ mitad	BNaH
paga _ su	aMDE
paga _ taller	[GK>
paga al	[GK>
paga al taller	[GK>
paga con	9?o0
paga directamente	aLBC
paga directamente su	aMDE
paga el	I>b5
paga en	+DmD
paga entro	JIs,
paga esta	fH:B
paga il	aCP0
paga il deposito	2NkN
paga in	e<E-
paga la	h5L2
paga la luz	<Nh6
paga la mitad	BNaH
paga non	7IRZ
paga ogni	7Gh;
paga più	7=n4
paga por	^K<T
paga su	iJ9=
paga tu	fD@9
paga tu licencia	WGP?
paga ¤	eM6K
paga ¤ #	eM6K
pagabile	>_=L
pagada	M1o@
pagado	h2/N
pagado #	;M]_
pagado _ bizum	eJF<
pagado _ la	cC>C
pagado _ tarjeta	gK??
pagado con	jK?<
pagado con tarjeta	gK??
pagado la	f@=C
pagado por	tA/+
pagado por bizum	aKG@
pagado por la	cC>C
pagamenti	4<eH
pagamento	R<[B
pagamento :	L>ZF
pagamento : addebito	tL+C
pagamento : bollettino	7Hj:
pagamento : bonifico	*D_U
pagamento : domiciliazione	fN=C
pagamento : rid	mJ1<
pagamento : sdd	oG07
pagamento _ #	0VYM
pagamento _ :	DKaE
pagamento _ addebito	qL/C
pagamento _ bollettino	7Hj:
pagamento _ bonifico	*D_U
pagamento _ con	hJ9=
pagamento _ domiciliazione	fN=C
pagamento _ in	cG>;
pagamento _ la	bM9W
pagamento _ polizza	E@q*
pagamento _ ricevuto	gM2G
pagamento _ rid	nG/7
pagamento _ sdd	qF/5
pagamento _ tramite	aMAL
pagamento a	V=OI
pagamento avvenuto	4CkD
pagamento avverrà	aMAL
pagamento avverrà tramite	aMAL
pagamento contestuale	aGA=
pagamento contestuale in	aGA=
pagamento del	6Zf0
pagamento del #	8]a4
pagamento di	HJi9
pagamento già	nB50
pagamento in	EBh;
pagamento la	C=aI
pagamento la polizza	E@q*
pagamento non	;=gG
pagamento ricevuto	H<_2
pagamento tracciabile	A@OV
pagamento tramite	aI@?
pagamento è	3SHc
pagan	Q9aM
pagando	.=Pb
pagando entro	LF0n
pagar #	;:dM
pagar # ¤	:9fI
pagar :	[?DT
pagar : #	=@XP
pagar : ¤	_I@L
pagar _ #	68hD
pagar _ caja	FFa6
pagar _ del	<AOZ
pagar _ factura	<=g:
pagar _ ventanilla	cB=F
pagar _ ¤	Q9ZH
pagar _ último	DEaC
pagar ante	:F^N
pagar ante del	=FaK
pagar el	DEaC
pagar el último	DEaC
pagar en	S>KQ
pagar en caja	FFa6
pagar en ventanilla	cB=F
pagar la	8Ln0
pagar ¤	J>b=
pagar ¤ #	==h>
pagare	9[]=
pagare #	>COW
pagare # ¤	>COW
pagare :	_5c%
pagare : #	0Fu-
pagare : zero	oB0:
pagare _ #	"<tC
pagare _ banca	NN>a
pagare _ il	=FaP
pagare _ la	FKe<
pagare _ zero	~?"6
pagare _ ¤	=9UT
pagare con	&AlL
pagare con il	<Jn8
pagare entro	GD<h
pagare in	8@ZR
pagare in banca	NN>a
pagare le	FJd<
pagare ¤ #	(DhN
pagare ¤ zero	sG*B
pagarla	-Sk(
pagarlo	4]XC
pagará	bD@?
pagaré	5@i:
pagata _ #	9C^W
pagata _ comune	Q5];
pagata con	[IM>
pagata con il	YJN=
pagata il	AE;c
pagata il #	AE;c
pagate	>_GI
pagato	d3a5
pagato _ carta	l;2G
pagato _ cassa	ZL]6
pagato _ parte	?LXU
pagato _ tenga	BHh4
pagato a	?LSY
pagato alla	ZL]6
pagato alla cassa	ZL]6
pagato con	p;0B
pagato con carta	l;2G
pagato da	aKX0
pagato dal	cJ@@
pagato il	aDEB
pagato in	>Kd;
pagato la	=FS[
pagato non	BHh4
pagato non tenga	BHh4
page	87:r
page #	>>Aj
paghi	+JeH
paghi _ bolletta	?^L<
paghi _ carta	@GaB
paghi _ con	EIa?
paghi con	<EVU
paghi con carta	@GaB
paghi entro	FBaA
paghi entro il	FBaA
paghi questa	<ZU3
paghi questa bolletta	?^L<
paghiamo noi	SHY9
pagina	>HEa
pago	=HaL
pago :	h=O2
pago : #	gG)M
pago : adeudo	gN9F
pago : domiciliación	iL6C
pago : recibo	mK3:
pago : tarjeta	aN5W
pago : transferencia	&AiN
pago : ventanilla	@Jc=
pago _ #	H>RT
pago _ :	7Il8
pago _ adeudo	gN9F
pago _ con	fK7I
pago _ de	s;*L
pago _ del	?AL]
pago _ despué	EMaA
pago _ domiciliación	iL6C
pago _ domiciliado	M@]>
pago _ en	7EcK
pago _ esta	ICb@
pago _ los	VD[>
pago _ recibo	jEB4
pago _ su	DNb:
pago _ transferencia	">mM
pago _ ventanilla	9Hl0
pago _ ya	AGg6
pago _ ¤	1HhE
pago automático	^1S"
pago de	<1^T
pago de esta	ICb@
pago de los	VD[>
pago del	-Ep;
pago del recibo	FF_@
pago en	N=RP
pago fraccionado	9IaT
pago gracia	P>b'
pago hecho	;Io4
pago mínimo	><L[
pago por	_7Z8
pago que	=JO[
pago recibido	<Je>
pago recibido :	<Je>
pago se	cM;I
pago tardío	:DPa
pago y	;Cg:
pagopa	K2PX
pagopa allegato	<BUY
pague	;WVN
pague _ factura	>aO>
pague _ presente	>Gh>
pague _ tarjeta	>GbF
pague _ tienda	<IXV
pague ante	E>aH
pague con	7<jD
pague con tarjeta	>GbF
pague en	GAGa
pague en tienda	<IXV
pague esta	;_N:
pague esta factura	>aO=
pague este	eD9G
pague la	@LbD
pagá	7@fE
pagó	W<HR
paid	9<Xe
paid #	1J>q
paid :	5D@h
paid : ¤	<E@f
paid ?	CM@_
paid _ #	*DTd
paid _ :	2M[d
paid _ a	HNh8
paid _ by	ZJ>S
paid _ collection	BJaF
paid _ credit	fK?:
paid _ direct	YL>W
paid _ escrow	[LU9
paid _ full	j8:@
paid _ ignore	JJd;
paid _ insurance	OK_7
paid _ share	2HR]
paid _ thank	lLE4
paid _ this	aJBC
paid _ to	FOa>
paid _ you	<LBc
paid _ ¤	<EaU
paid at	<H:f
paid balance	BLa?
paid by	k@AA
paid by insurance	OK_7
paid by your	ZE/T
paid first	JMb=
paid for	[B?Q
paid from	YJT8
paid from your	;NdG
paid in	d9FK
paid in full	j8:@
paid its	:JPX
paid its share	@LD_
paid on	2EQb
paid on #	AN@d
paid please ignore	JJd;
paid straight	KOc:
paid the	TK=X
paid their	8J_S
paid through	=MaX
paid to	<HbH
paid to your	>J]N
paid us	>Kk7
paid with	lLE4
paid with thank	lLE4
paid yet	BNaC
paid you	AJ8g
paid ¤	7DRV
paid ¤ #	7ETT
paie	o5J'
paie _ carrossier	^FG=
paie _ mars	cI@:
paie _ taxe	EMb@
paie ce	UCZ:
paie de	fG>6
paie de mars	cI@:
paie directement	iE8;
paie le	^FG=
paie le carrossier	^FG=
paie vos	EMb@
paie vos taxe	EMb@
paiement	@J_H
paiement :	a80[
paiement : chèque	<IZN
paiement : prélèvement	aO?L
paiement _ #	JX]<
paiement _ aprè	IKa?
paiement _ carte	N>UM
paiement _ chèque	<IZN
paiement _ dans	gK4>
paiement _ la	A@k1
paiement _ le	;DEc
paiement _ proximité	GJh7
paiement a	]<=[
paiement anticipé	E?TU
paiement de	89fD
paiement de la	A@k1
paiement de proximité	GJh7
paiement du	@[SD
paiement enregistré	IKa?
paiement enregistré aprè	IKa?
paiement ne	HJc=
paiement par	Q<IU
paiement par carte	N>UM
paiement paypal	ZCa2
paiement préautorisé	IH_@
paiement reçu	5A^S
paiement reçu le	;FJ_
paiement à	CMl5
paient	?Gi5
palermo	=DGe
panadería	A?Ac
panda	EBDc
paolo	[@<[
papa	Z7f+
papa _ léo	aHL4
papa de	aHL4
papa de léo	aHL4
papa's	aCV=
papel	>k/?
paper	;DZS
paperles bill	HMf=
papier	:OA_
papier _ ¤	ZKZ<
papieren	BDaC
par	aQV+
par _ #	T@g+
par _ :	JUX?
par _ assureur	aM@J
par _ bancaire	aCO?
par _ banque	+IvD
par _ caf	U>XD
par _ client	EFd<
par _ contrat	a>T6
par _ de	Aa?B
par _ du	?m55
par _ employeur	[BK=
par _ facture	Aj>7
par _ famille	?Ii:
par _ le	rD;3
par _ locataire	GKaA
par _ maison	BaB@
par _ maladie	RF^2
par _ n	Ef<E
par _ ou	8G6n
par _ patient	ACe<
par _ société	SHQ?
par _ soin	7GgK
par _ sur	d@9P
par _ total	?aU@
par _ vous	G_T<
par _ à	TX)g
par avoir	?cAE
par bancontact	h=:7
par carte	V>HU
par carte bancaire	aCO?
par cb	kF=>
par cb le	aIHE
par celui	Fc>?
par celui du	Fc>?
par chèque	:@Jc
par chèque ou	DKEa
par chèque à	FL0o
par compensation	i59:
par domiciliation	hG9B
par décision	@f<;
par erreur	:v35
par jour	AMHa
par l'assurance	RF^2
par l'assurance maladie	RF^2
par l'assureur	AH@b
par l'assuré	9Cl;
par l'avoir	Bh;=
par l'employeur	b=J9
par l'urssaf	CFaB
par l'état	a>DB
par la	>dQ>
par la caf	U>XD
par la facture	Aj>7
par la famille	?Ii:
par la maison	BaB@
par la société	SHQ?
par le	YMU0
par le client	EFd<
par le locataire	GKaA
par le patient	ACe<
par lsv	bKBC
par mois	YDZ@
par nos	B=cE
par prélèvement	bG^"
par virement	I>=b
par vos	,Hu>
par vos soin	7Ij>
par votre	a@L<
par votre assureur	aM@J
par votre banque	+IvD
par votre carte	QMZ?
par votre employeur	oB0>
par votre mutuelle	UK8a
par vous	7<n4
para	1SYR
para _ #	?B<h
para _ archivo	B[Q:
para _ banco	<-p8
para _ cliente	<UU?
para _ con	;>cK
para _ contribuyente	E@c=
para _ de	H3s0
para _ el	<?gB
para _ en	aB?U
para _ la	AB=e
para _ no	A_>T
para _ pago	YUC8
para _ reembolso	GGdE
para _ se	>HdD
para archivo	Bo+?
para archivo no	EaBE
para cualquier	3;^U
para domiciliar	DHaB
para efectuar	EIk3
para el	PCa?
para el banco	<-p8
para el cliente	<UU?
para el contribuyente	E@c=
para el pago	aV:7
para el reembolso	GGdE
para la	;XY8
para los	5k+I
para pagar	[S;W
para que	.XWQ
para socio	:Bi9
para su	7Y_4
para su archivo	BXT;
para ti	WGP?
paramaribo	@BFa
parcel	:9An
parcel #	CHLa
parcel # #	CHLa
parcel _ #	=@Hk
parcela	@JCd
parcella	PYO=
parcial	,)v4
parcial aplicada	J?^I
parcialmente	KGb=
parent	a)NV
parent _ le	>Ge;
parent account	dDB9
parent's	a@U9
parentpay	YE[>
parentpay balance	ZEa<
pari	U@JT
parish	N;@d
parish of	ECDa
park	>*Dp
park #	BFIa
park _ a	?EBc
park charge	?>>b
park permit	aJG=
parkeerbelast	CeA9
parken	6DeD
parkeren	E:]Q
parque	DBBa
part	</aa
part #	B<-t
part _ #	_BJ?
part _ déduite	ENf:
part _ la	=DaN
part _ premium	IKa@
part _ prise	=DF^
part _ the	GIBb
part _ this	6GaO
part _ votre	XLf3
part _ your	D?dA
part _ ¤	CKi7
part _ à	@MXP
part b premium	IKa@
part charg to	UCS@
part de	ACf7
part directement	VMS9
part eur	CMNa
part eur #	CMNa
part for	E?e=
part for your	E?e=
part la	YJ<[
part mutuelle	f>T0
part mutuelle #	g>O1
part non	=DF^
part non prise	=DF^
part of	5FcN
part of this	6GaO
part paid	=Oo1
part patient	9Hh;
part patient #	?LaB
part à	?KaF
parte	Z7k,
parte _ conservare	<=f<
parte _ la	6?l;
parte _ solo	bK<I
parte contraria	XBT@
parte da	g5X-
parte da conservare	<=f<
parte da solo	bK<I
parte de	4@s3
parte de la	6?l;
parte del	CIc?
parte il	aLN:
partenza	8eQ=
partial	=Ad?
participación	a?EL
participación #	FDFa
participación # %	FDFa
participación _ %	FDFa
participación _ beneficio	aFJ:
participación en	aFJ:
participación en beneficio	aFJ:
participation	g2:E
particulière	;:P[
partie	KPk%
partie _ conserver	?3m6
partie adverse	]=OD
partie à	:Uf-
partie à conserver	?3m6
partiel	7=gO
partiel _ #	EKr+
partiel _ à	?Me>
partiel de	A=Ac
partiel de #	MMa?
partiel reste	<Ks)
partiel reste à	?Me>
partielle	=;j8
partir _ #	W],I
partir _ día	fN:B
partir de	LG;a
partir del #	LG?_
partir del día	fN:B
partir du	X^1@
partir du #	Y_0=
partirà	ALaI
partirà dalla	ALaI
partner	9J=f
party	Q3Ka
party _ #	?@Da
party _ :	[BU0
party payer	[BU0
party payer :	[BU0
parviendra	B[@V
parzelle	>D>g
parzelle #	@E?f
parziale	'/~7
parziale _ ¤	A=gA
parziale residuo	G;f>
parziale residuo ¤	JAaD
pas _ :	K@QV
pas _ au	LBe;
pas _ chèque	gDD5
pas _ ci	Ee?9
pas _ compte	BXV@
pas _ dans	KKc9
pas _ de	ZXO0
pas _ demande	Jb?I
pas _ domiciliation	]Da:
pas _ facture	InA)
pas _ het	HLg7
pas _ le	a<<_
pas _ les	=gI1
pas _ lieu	GaDB
pas _ merci	CEl:
pas _ ne	EM?]
pas _ paiement	GBl-
pas _ par	>@m5
pas _ payer	MIb>
pas _ pour	4[6c
pas _ prélever	HHb?
pas _ prélèvement	QAa8
pas _ tenir	Fe;Q
pas _ tier	3<n7
pas _ votre	<@aJ
pas _ être	ELc>
pas ce	9B_O
pas celle	Ee?9
pas celle ci	Ee?9
pas compri	KKc9
pas compri dans	KKc9
pas compte de	DfA8
pas d'escompte	GB:d
pas d'escompte pour	HD<b
pas de	U-TR
pas de chèque	nE3<
pas de payer	MIb>
pas de prélèvement	@Cf8
pas de régler	JHaE
pas de tier	;Ef?
pas du paiement	KGa>
pas en	;YLP
pas en tenir	Fe;Q
pas encore	BDh>
pas encore de	ILb@
pas envoyer	fF<D
pas envoyer de	fF<D
pas eu	GaDB
pas eu lieu	GaDB
pas facture	It30
pas l'amende	IAl1
pas le	9=l4
pas mensualisé	GHa?
pas passée	HGh9
pas payer	YMR*
pas payer domiciliation	aEAK
pas prélevé	AGbB
pas pu	B@p3
pas pu prélever	HHb?
pas pu être	ELc>
pas quittance	C8^S
pas régler	Bh:F
pas réglé	C?]L
pas sur	?BbG
pas tenir	BXV@
pas tenir compte	BXV@
pas un	[>EY
pas une	Fa<I
pas une facture	InA)
pas utiliser	]^;1
pas utiliser le	eB=<
pas utiliser pour	5eE;
pas vanaf	IMa>
pas à	MaCA
pasa	W;UL
pasa _ el	^FY/
pasa a	5EgF
pasa por	^FY/
pasa por el	^FY/
pasado	:7[U
pasado #	J<[N
pasado # días	L<aF
pasado _ días	K:g=
pasado el	@G@a
pasamo	aCED
pasamo _ el	bI@A
pasamo por	bI@A
pasamo por el	bI@A
pasar	J<Da
pasar _ recibo	<BFa
pasar el	M@B]
pasar el recibo	<BFa
pasaremo	u10=
pasaremo _ recibo	iB?8
pasaremo _ su	i=?6
pasaremo el	iB?8
pasaremo el recibo	iB?8
pasaremo la	cDEA
pasará	[?LJ
pasará _ cobro	fJA:
pasará _ el	WA[9
pasará al	WI=O
pasará al cobro	fJA:
pasará por	WA[9
pasará por el	WA[9
pase	KAb6
pase por	KAb6
pasivo	C@Da
paso	;;U^
paso _ el	PJ[?
paso por el	PJ[?
pass	a:KJ
pass _ the	_D=G
pass to	@ICa
pass to the	@ICa
pass'sport	a=M:
pass'sport _ solde	^>P=
pass'sport déduit	^>P=
pass'sport déduit solde	^>P=
passa	S:/e
passage	W:a?
passage en	aAU8
passare	ZK>Z
passata	^6a/
passato	_C;W
passe	h@DC
passe votre	fE@9
passen	?BbD
passen _ ihn	KKa=
passen sie ihn	KKa=
passera	[I;S
passera _ #	[I;S
passez	<A_K
passez _ prélèvement	EMa@
passez au prélèvement	EMa@
passi	?JaF
passé	^<3a
passé _ date	VH>Z
passé _ délai	EHBa
passé ce	DG>d
passé ce délai	EHBa
passé cette	KE?a
passé la	IL@_
passée	.pN,
passée _ #	>bA?
passée le	>bA?
passée le #	>bA?
past	5:M]
past due	5:Ma
pasti	U;WK
pasti _ dal	dDB;
pasti scalati	dDB;
pasti scalati dal	dDB;
pasto	<DPa
pasó	NKi>
patient	=7hO
patient #	9FiG
patient # ¤	:Kj8
patient :	1<Sd
patient : #	<Js/
patient _ #	9>V[
patient _ :	SFU=
patient _ ¤	UAh'
patient account	AABd
patient balance	=>RW
patient responsibility	U;PN
patient responsibility :	SFU=
patient responsibility ¤	WDR?
patientennummer	<DYP
patiënt :	4;[Z
patiënt : ¤	@Jc>
patiënt _ #	%Gy7
patiënt _ ¤	@Jc>
patiënt ¤	XES5
patiënt ¤ #	%Gy7
patrocinio _ spese	VDX<
patrocinio a	VDX<
patrocinio a spese	VDX<
patron	><Bh
patrón	]GM9
pauschal	=?Gf
paws	@AFb
pay	HFIb
pay #	0B%~
pay :	U:KR
pay _ ?	IM;d
pay _ and	:Hl;
pay _ banker's	aHN8
pay _ bill	;C_L
pay _ by	7E[R
pay _ cheque	OPa@
pay _ direct	;Hx3
pay _ full	?E_I
pay _ monthly	dLB7
pay _ off	4GgH
pay _ on	pI05
pay _ one	>SaE
pay _ penalty	HaT=
pay _ this	=h>@
pay _ way	BNc?
pay _ you	;EM]
pay _ your	EL<e
pay _ zero	iL5A
pay after	MO=b
pay against	DaJD
pay against this	DaJD
pay another	BNc?
pay another way	BNc?
pay before	DJ<g
pay by #	<HbF
pay by banker's	aHN8
pay by direct	>Hq:
pay direct	[6T3
pay each	YI<a
pay for	IO@a
pay in	2:Dj
pay it	Tb6P
pay it by	DEcB
pay method	aDL:
pay method :	aDL:
pay monthly	>NaK
pay off	CAaB
pay off the	dM7M
pay on	Oa<R
pay on this	EaFA
pay online	<DAe
pay or	LMBa
pay the	=DiE
pay the amount	FHe<
pay the first	OO@a
pay the penalty	OMc=
pay this	LZV=
pay this one	>S]D
pay today	AFd<
pay us	VHZ=
pay us and	JMaB
pay us first	CMb?
pay with your	HL@a
pay within	JI@c
pay within #	JIBb
pay your	aGQ@
pay your bill	DLaC
pay ¤ zero	iL5A
payable	5>][
payable :	a<BG
payable _ #	6ECj
payable _ advance	EHBa
payable _ full	F@[P
payable _ policyholder	GMd<
payable _ the	CEg>
payable at	KK:f
payable by	H@dA
payable by policyholder	GMd<
payable by the	HHi7
payable in	@>Ia
payable in advance	EHBa
payable in full	F@[P
payable on	6JaP
payable on #	>MKc
payable to	?GBa
payable with	GNe<
payable ¤	IL@a
payable ¤ #	IL@a
payant	a8a'
payant :	nF0E
payant : ihre	aN>J
payant _ ihre	aN>J
payant _ reste	MNY@
payant intégral	pE/=
payant intégral reste	aN?K
payant refusé	?LaB
payer	H<Q^
payer #	2Dr:
payer # ¤	2Eq9
payer :	d7Q0
payer : #	%D_R
payer : zero	vH'<
payer _ #	#BhI
payer _ en	=NeA
payer _ la	CLaD
payer _ ligne	JJc?
payer _ même	3?o0
payer _ virement	CMaG
payer _ zero	vH'<
payer _ ¤	cER3
payer au	;Bg@
payer ce	gH=6
payer domiciliation	aEAK
payer en ligne	JJc?
payer le	<CMZ
payer par	6Fs3
payer par virement	CMaG
payer sous	FMe:
payer zero	qJ-:
payer zero ¤	qJ-:
payez	9QVS
payez _ celle	@_V,
payez par	YHS3
payez pas	?aAP
payez pas celle	Ee?9
paying	T8>a
paying _ direct	aE7V
paying _ repairer	aGN=
paying by	bCBL
paying by direct	aE7V
paying the	VE[;
paying the repairer	aGN=
payment	F@Kc
payment #	4EGe
payment # #	@JG_
payment :	iDR9
payment : #	YJ=M
payment _ :	WEb3
payment _ account	5IEf
payment _ collect	bLA@
payment _ credit	=BQS
payment _ date	BL?f
payment _ due	DW_>
payment _ is	S?:Z
payment _ made	JEf=
payment _ receiv	<Ll5
payment _ requir	aDAB
payment _ thank	BL6i
payment _ the	OJaB
payment _ to	:Nd>
payment _ you	.D]K
payment and	Q9UK
payment and credit	=BQS
payment are	ADcC
payment by	=F>f
payment card	<L=e
payment charge	<,]Y
payment detail	HMaB
payment due	/HDk
payment due #	6K]M
payment due :	7N@n
payment due date	CLBc
payment fee	?Lm2
payment for	;CBd
payment is	fVH7
payment is due	DW_>
payment is requir	aDAB
payment made	FGc=
payment made after	FGc=
payment method :	[Fa'
payment not	GMi5
payment of	hB<K
payment of #	hJ=9
payment on	HI?d
payment on account	6IGe
payment plan	9ELa
payment receiv #	^FS?
payment receiv thank	BL6i
payment requir	AaN>
payment term :	VEa>
payment thank	.CaL
payment thank you	.CaL
payment we	aIB@
payment will	cMN:
payment will be	cMN:
payment within	LGb@
payment within #	LGb@
payment ¤	DNCa
payment ¤ #	DNCa
paynow	?G;f
paypal	~1P"
paypal :	:Di9
paypal abgebucht	aI=D
paypal has	YIY<
paypoint	>HOW
paypoint shop	MMa@
payroll	b4;G
payroll deduction	p?H"
pays	h7D9
pays _ #	5McD
pays _ home	pB:.
pays _ this	cLBB
pays _ water	9Mh>
pays for	UGa9
pays the	^DK=
pays this	cCE=
pays us	hG>8
pays your	CJe=
pays ¤	8M]K
pays ¤ #	8M]K
payslip	>En2
payé	j:2D
payé _ cb	aLCE
payé _ l'employeur	VIV?
payé par	S=>Q
payé par cb	aLCE
payé par l'employeur	VIV?
payée	a:7Z
payée par	e==C
paziente	7>iC
pdr	A@Ge
pdr #	A@Ge
peaj	aD9[
peaj de	UDAa
pecan	>CCd
pedaggi	i?>7
pedaggio	ECj8
pedido	@YKR
pedido _ ante	Lf;B
pedido cancelado	Lc>H
pedimo	Ja=D
pedir	=b?A
peeter	B=Dd
penale	:Lc)
penale _ annullamento	F5l>
penale _ cancellazione	KBaD
penale di	H8h<
penale di annullamento	J<c@
penale di cancellazione	KBaD
penale per	>K]5
penalización	I<j?
penalización _ cancelar	KFg;
penalización por	I<m8
penalización por cancelar	KFg;
penalty	4OJa
penalty _ #	FA?f
penalty _ is	I[@R
penalty _ notice	=Y]@
penalty charge	;OM[
penalty charge is	I[@R
penalty fare	<WaA
penalty fare notice	>Za=
penalty is	IGAd
penalty ¤	GA@d
penalty ¤ #	GA@d
pendant	,1T]
pendant _ ans	5;[Q
pendant cinq	9=RX
pendant cinq ans	9=RX
pendient	=_HA
pendiente	=Ai=
pendiente #	4<OZ
pendiente :	^/b'
pendiente : #	'7},
pendiente : zero	t9%?
pendiente _ #	%0mE
pendiente _ cobro	=1q-
pendiente _ pago	Y5a>
pendiente _ zero	t9%?
pendiente de	FV_5
pendiente de cobro	=1q-
pendiente de pago	Y5a>
pendiente el	B<g=
penningmeester	C6Q^
pensa	gF==
pensa _ banca	dI?A
pensa la	gF==
pensa la banca	dI?A
pensez	3By1
pensez _ prélèvement	>KcD
pensez au	>KcD
pensez au prélèvement	>KcD
pensez plus	EEk5
pensez à	9FdG
pensiamo	[G:Y
pensioen	b>O:
pension	o8B9
pension :	g?=8
pension : #	d>@:
pension _ #	j=;5
pension _ de	=DeJ
pension credit	L]R:
pensione	n5F4
pensione _ undici	aHF@
pensione in	aHF@
pensione in undici	aHF@
pensione non	7Fm:
pensioner	@BAd
pensión	p:69
people	68^M
per	NaO?
per #	L3Ea
per # #	?Ag<
per # juli	N?D[
per _ #	]N6P
per _ :	ENc5
per _ am	j8B8
per _ anni	B;3k
per _ anticipato	LEh8
per _ con	9KeI
per _ d	_@HE
per _ dal	Fc75
per _ del	Ag;=
per _ dello	_FH=
per _ di	2Q^H
per _ diretto	ALaM
per _ e	@iF;
per _ ein	aE@@
per _ eingezogen	bE@H
per _ erhalten	oD75
per _ ha	2Iq=
per _ juli	N?D[
per _ la	>cBA
per _ lastschrift	aHBH
per _ mail	>aJ>
per _ mesi	8>YQ
per _ non	FaB@
per _ op	aHCD
per _ ordinaria	BAAb
per _ pagamento	<l5F
per _ r	e>A;
per _ si	KY@R
per _ ¤	?@YN
per abui	FbB=
per addebito	>JeJ
per addebito diretto	ALaM
per archivio	Fg>@
per chi	2E^P
per chi ha	2Iq=
per conoscenza	pA,>
per conto	_H>O
per e	>aJ>
per e mail	>aJ>
per errore	>s8.
per errore si	N^J?
per i	5ai8
per il	5YJS
per il #	BX(f
per il pagamento	<l5F
per incasso	LBc5
per insoluto	>9i9
per intero	WfK"
per iscritto	GD>b
per isee	>_=N
per l'addebito	;Aj1
per la	/]Da
per lastschrift	aDP7
per le	>AMa
per legge	If;A
per lo	ZG;Z
per lsv	eD@>
per mancanza	9Sa1
per mancanza di	GaK5
per mancato	?bL3
per month	GLAa
per ogni	:>:i
per ongeluk	He;:
per pin	j<;=
per questa	>V]D
per quietanza	x.0'
per recesso	LEh8
per recesso anticipato	LEh8
per ricordo	9i?5
per sepa	dC@C
per sepa lastschrift	aHBH
per überweisung	GIa?
percentuale	?IRT
perché	X8.m
perché il	=FWU
perderá	CB;e
perdita	8aMX
perdita occulta	?aP=
perdona	AdA9
period	=GJc
period #	DKIa
period of	DJ@f
period so	G[P@
periode	@=8h
periodieke	]5d/
periodieke overboek	]5d/
periodo _ #	=HBf
periodo _ :	>KHd
periodo voluntario	ZJ=V
periódica	X:a1
periódica _ #	f?O3
periódica _ la	=E_I
permanencia _ #	EKEa
permanent	U<n'
permanent _ #	cBF@
permanent à	3Eo2
permanente	n1'E
permiso	6G^V
permit	L42j
pero	7-aV
pero la	>1jG
person	==9k
persona	;;SY
personal	3;;o
personalizado	ZD_4
personally	FGb?
personally _ for	FGb?
personally liable	FGb?
personally liable for	FGb?
personen	BA?g
personn	FBh7
personne	]><Y
personnel	];:L
pertanto	6?ZW
pertanto il	:Di8
perçu	d0GJ
perçu de	[?U:
período	T<a>
período _ de	AI>b
período voluntario	<BeE
período voluntario de	AI>b
peso	<@9i
pet _ club	WLT<
pet health	WLT<
pet health club	WLT<
pet insurance	YLT;
petersen	B?Ha
petición	=Ic?
petición del	=Ja<
petit	5?=i
peut	<AFf
peuvent	BCCd
peuvent être	EFFa
peux	BJCa
pflegekasse	k=K+
pharmacy	D?Ea
phon	>@Ac
phone	A8Na
photo	C@Bc
physiotherapy	>9Bh
piano	C0Di
piano di	:@K_
pick	g;2I
pick up	a;6O
pida	GLc?
piega	[6HR
pieza	M@=_
pike	@=Ae
pin	[;OH
pina	=:Ag
pinbetal	11v,
pine	D@Ea
pink	?GBa
pintura	:<T[
piso	7]<]
pista	DEaA
pitch	D@I]
più	6^HW
più _ scadenze	JHa>
più alle	JHa>
più alle scadenze	JHa>
più dovuta	Lh8A
più dovuto	Jb>?
più il	AGbA
più la	B;m:
più le	?>]R
più valido	Jb?A
plaat	T6a=
plaat van	B@d>
plac	@GDb
place	1<cP
place _ the	@?aN
place de	CHNa
place of	BAf;
placement	VIX;
plan	F9Fg
plan #	6FGe
plan :	=F>h
plan _ :	>HBe
plan _ de	_IL>
plan _ paid	ULX>
plan _ se	^CV3
plan _ ¤	4Lm7
plan de	JB>[
plan has	ULX>
plan has paid	ULX>
plan paid	;IaM
plan renew on	[LS=
plan veterinario	MI]<
planilla	n;90
plant	BEKa
plate	/29x
plate _ #	?CEd
platz	8:5m
plaza	D,Lh
plazo	7ZY@
plazo #	XBZ=
plazo _ de	bKC<
plazo _ pago	FM:f
plazo _ que	CVZ@
plazo así	CVZ@
plazo así que	CVZ@
plazo de	<FO[
plazo de pago	FM:f
plazo pendient	Eh88
please	@MVU
please _ #	DLJa
please _ a	<Fn7
please _ it	?aSB
please _ not	XIT=
please _ send	dKA=
please _ the	M<eF
please _ this	@a^6
please _ up	BZY=
please _ us	?HWT
please _ within	NI5l
please _ your	D=ZS
please bin	K^G=
please complete	GLc:
please complete the	ILc9
please destroy	D_K:
please destroy it	HaBH
please disregard	Ab8T
please do	VIX;
please do not	XIT=
please don't	dI7Q
please don't send	dKB;
please find	OFaA
please ignore	QjP4
please ignore this	?oQ5
please let	LM?d
please let us	MMCa
please make	HLaD
please pay	@?Rc
please pay the	IEbF
please pay this	K;n<
please pay us	BLh<
please pay within	NI6j
please quote	IC;d
please quote your	JI?a
please remit	KG7k
please remit by	MI@b
please send	8AiB
please send a	DIe;
please send it	GGd=
please settle	8<u2
please settle by	KLg7
please settle this	:KdA
please tear	Cl76
please tear this	Ja@C
please update	HMaB
please update your	HMaB
pledg	HIDa
plein	<@Dc
plinara	B@Db
plot	?>7o
plot #	ECHa
pls	@GBc
plumb	?=Ag
plumber's	DEd>
plus	.UT[
plus #	OI>a
plus _ #	>J?i
plus _ ne	<bBF
plus _ sur	=GdH
plus _ à	aU:=
plus en	@aM<
plus la	@J_L
plus précomptée	;GeD
plus précomptée sur	;GeD
plus rien	PaA6
plus rien ne	<bBF
plus rien à	aU:=
plus tard	?G@j
pm	88Fs
pm on	BNNa
po	@ACf
po _ #	DEFa
po box	DEFa
po box #	DEFa
pod	ABCg
poder	GGcA
podido	<Cl<
podido _ el	AGeG
podido cargar	>GeB
podido cargar el	BKaL
podrá	44aT
poi	C=Kc
poi _ la	=NcF
point	+3/{
point #	I?Ga
poli	3TTW
poli geroyeerd	DZa5
police	:X7_
policy	3NMb
policy #	BD?f
policy # #	DHEd
policy _ #	9;Sb
policy _ at	LaE=
policy _ on	AMDd
policy cancell	JXZ7
policy renew	@MHa
policyholder : ¤	GMd<
policyholder _ ¤	GMd<
polizza _ annullata	D@l8
polizza _ defunto	YIW8
polizza _ il	B>_T
polizza _ in	;GcA
polizza _ versamento	dC0V
polizza _ è	aG>P
polizza del defunto	YIW8
polizza di	dC0V
polizza di versamento	dC0V
polizza qr	8AYS
polizza è	H_=R
pone	<DaJ
pool	EBDb
por	DaRA
por #	9G=h
por # mese	=JDb
por _ :	e?7M
por _ a	?Bd?
por _ alumno	aNCE
por _ anticipada	L@aF
por _ con	>aHF
por _ de	7BiG
por _ del	W4Y@
por _ empresa	e<E9
por _ en	O/XQ
por _ factura	>Ua1
por _ interior	D[T;
por _ mañana	F@?b
por _ medio	>EbE
por _ mese	=JCc
por _ mutua	[=U=
por _ n	C<f:
por _ no	Ak7<
por _ obra	AdA9
por _ por	H=WS
por _ póliza	N<a;
por _ que	>CfG
por _ rogamo	IaEA
por _ se	5Ck<
por _ sin	LTW>
por _ su	b@;R
por _ tardío	:DPa
por _ total	Bn1@
por _ y	AB@d
por _ ¤	7;Cd
por abonar	5CTU
por abonar #	;Ik9
por anulación	FLX8
por anulación de	H@c9
por avería	>AXQ
por banco	r4I'
por cancelación	GBd9
por cancelar	KFg;
por cancelar la	KFg;
por cuenta	X@LK
por cuenta de	CJd<
por cuenta del	aFM4
por devolución	JAdB
por domiciliación	f:P-
por duplicidad	>o6:
por débito	i9<?
por el	Xj>5
por el alumno	aNCE
por el total	Cm3<
por error	;lK,
por error no	Af>;
por error rogamo	IaEA
por esta	?:eG
por falta	4;dI
por falta de	4;dI
por favor	7SCa
por fuga	D[T;
por fuga interior	D[T;
por impago	@:j<
por la	Ik;F
por la empresa	_?K?
por la factura	Dj;9
por la mutua	[=U=
por las	;m57
por las obra	AdA9
por lo	>EfD
por lo que	>Eh@
por mora	E[=P
por no	D=eA
por otro	?J]R
por pagar	G?h6
por pagar #	BMaJ
por pago	0>aP
por pago tardío	:DPa
por planilla	n;90
por resolución	EfA=
por secretaría	;>h9
por su	;GcQ
por su banco	1CnM
por su póliza	VBV?
por transferencia	6D?h
por un	DKBa
por usted	qD2/
por whatsapp	@BBa
porfa	@A>e
porque	C<dQ
port	84<o
portail	DK=a
portail famille	HL<^
portal	(6fS
portato	]AZ6
porte _ famille	TIW>
porte monnaie	TIW>
porte monnaie famille	TIW>
portion	:1dM
portion _ #	MNg9
portion _ your	C6p5
portion for	C6k9
portion for your	C6k9
portion with	KLb=
portion ¤	MNg9
portion ¤ #	MNg9
porto	7:>o
porté	j9N0
porté à	aL<Q
portée	aB;U
portée _ débit	aIAA
portée au	aIAA
portée au débit	aIAA
pos	e5<L
pose	?D9i
position	A;g<
position #	A;g<
posizione	@f5P
possiamo	L;bL
possibile	.@fR
possibile _ la	FLe9
possible	2Do<
possible _ demande	JMc:
possible sur	>IfA
possible sur demande	JMc:
possono	OMAa
post _ chequ	JIa>
post _ or	ELaA
post _ us	UHf5
post dated	JIa>
post dated chequ	JIa>
post office	@?J]
post office or	ELaA
post to	LJh7
post to us	LJh7
posta	<BUZ
postal	S?TG
postal _ #	bM?G
postal le	bM?G
postal le #	bM?G
postale	57p<
postbu	;9>h
postbu #	;9>h
poste	6?aK
posten	6bP?
postfach	ACIf
postfach #	ACIf
postfach # #	BFKc
postfach _ #	BFKc
postfinance	d<5A
postma	ECGa
postmark	FKGa
posto	KZ?J
posto auto	F@aP
posto così	Ua=4
potencia	C<Cf
potencia _ #	E=Gc
potenza	FH@c
potenza _ #	IHAc
pottery	EDIa
potuto	A<i:
pour	Ka;T
pour _ #	,8.}
pour _ :	?@QY
pour _ anticipé	F@NY
pour _ archiv	Bd>?
pour _ au	_;W<
pour _ de	@:SY
pour _ douane	GaC?
pour _ le	h4M;
pour _ ne	8e@C
pour _ paiement	.bHM
pour _ prélèvement	<>TY
pour _ rétracter	JJc;
pour _ totalité	HbAB
pour archiv	;j<;
pour cette	>aa8
pour charg	CGBa
pour fuite	G^S>
pour information	ae7+
pour information au	cC>B
pour la	.RRX
pour la douane	GaC?
pour la totalité	HbAB
pour le	OK;a
pour le #	/=8u
pour le paiement	5eE;
pour le prélèvement	=@aP
pour les	<I]T
pour non	J>VW
pour nous	ACFa
pour paiement	8@VY
pour paiement anticipé	F@NY
pour toute	A>H_
pour un	>C<g
pour vos	<o13
pour vos archiv	Bd>?
pour vous	]4RE
pour vous rétracter	JJc;
pour être	DIj6
poursuite	:bK>
pouvez	8XVL
pouvez _ faire	MMf8
pouvez _ tout	GHf<
pouvez _ une	LBi8
pouvez _ à	MKa?
pouvez la	Ia=S
pouvez payer	>N[S
pouvez résilier	NKj6
pouvez à	GHf<
pouvez à tout	GHf<
pouvon	G=VW
power	<4?n
practice manager	@TFR
practice ¤	ZLS;
practice ¤ #	ZLS;
prairie	I?C^
praktijk	U@7d
pratica	2WYH
pratica _ al	><bB
praxi	K9[O
pre	b4JG
pre _ debit	TCa5
pre _ payment	dKJ:
pre _ plan	[IU?
pre authoriz	^B^.
pre authoriz debit	TCa5
pre authoriz payment	dKJ:
pre paid	[IU?
pre paid plan	[IU?
preavviso	U/aK
preavviso di	[<EK
precedente	B"v;
precedente _ #	FHc?
precedente _ in	GDe=
precedente _ zero	>@e6
precedente ¤	7Aj6
precedenti	9CYN
precept	EE:c
precetto	8==h
precio	ID;a
precio de	__85
predial	=;^Q
prega	?T?_
prega di	?T?_
preghiamo _ pagare	DNaG
preghiamo di pagare	DNaG
prei	Q>SS
prelevata	kCH0
prelevata _ conto	WDU8
prelevata dal	]DP9
prelevata dal conto	WDU8
prelevati	aH?D
prelevati _ paypal	aH?D
prelevati da	aH?D
prelevati da paypal	aH?D
prelevato	a<S6
prelevement	a3m)
prelevement _ #	a3m)
preleveremo	oC28
preleveremo _ #	bGB?
preleveremo ¤	bGB?
preleveremo ¤ #	bGB?
preleviamo	fI=;
prelievo	i3+L
prelievo #	eF8>
prelievo # #	eF8>
prelievo _ #	fE7=
prelievo automatico	fH>6
premi	EIAb
premie _ meer	>WXC
premie _ op	hC4;
premie in	VY@K
premie kan	KLk3
premie niet	=U]B
premie niet meer	>WXC
premie verschuldigd	K_N4
premie wordt	hE=;
premier	T:VM
premier _ de	<HcB
premier semestre	RF?Y
premio _ #	HDAa
premio _ dal	eBB:
premio _ dovuto	Ke;B
premio _ l	LGa?
premio _ pagare	?6h<
premio _ è	RAc7
premio da	5aV1
premio da pagare	?6h<
premio di l	LGa?
premio netto	:A=d
premio non	EVX7
premio viene	UMa@
premis	@g<A
premium	O>TS
premium _ #	DC<h
premium _ due	JWV;
premium _ from	cFK3
premium _ longer	4[a5
premium by	AKj7
premium collect	cK>>
premium is	fSJ:
premium is due	JWV;
premium no	4[a5
premium no longer	4[a5
premium notice	BQ=^
premium now	@Gi7
premium of ¤	8GVU
premium withheld	RKU=
premium withheld from	RKU=
première	X6RX
prend	a<HH
prend _ en	FLaB
prend _ le	>E^N
prend _ à	bDK6
prend effet	CId<
prend effet le	CId<
prendra	DIbI
prendra effet	FJeB
prenotazione	]aD?
prenotazione _ è	H@WO
prenotazione non	H@WO
prenotazione non è	H@WO
prepagato	X9^>
prepagato esaurito	=<dB
prepaid	h2_/
prepaid package	_A[3
prepar	>IIa
prepare	?DbB
prepayment meter	DFaH
prescripción	@]?I
prescrita	Ch<5
prescritti	LTa:
prescrizione	C@La
present	Z>MK
present _ again	dLW9
present it	dLW9
present it again	dLW9
presenta	<U9e
presentar	a@5b
presentar el	cC:O
presentare	<Ad@
presentata	X;SK
presentato	A;aL
presentazione	FG_@
presente	#NU^
presente _ annulla	L?d@
presente _ documento	FEdB
presente _ factura	9HgE
presente _ sostituisce	C9h;
presente _ è	=u:0
presente atto	KK;c
presente avviso annulla	LCa@
presente esta	IGaE
presente este	HFi2
presente este documento	HFi2
presente fattura	DXX5
presente fattura è	GbA=
presente la	1@Za
presente sollecito	EEg7
presidente	6:<l
presso	a;BC
presso _ banca	aLK?
presso la	dHF;
presso qualsiasi	IKe;
prestación	Z?U5
prestation	9U<a
prestazione	a,YE
prestazione _ carico	iF0F
prestazione _ coperta	=Ae<
prestazione a	iF0F
prestazione a carico	iF0F
prestazione in	bH?F
prestazione non	7=o+
prestazione non coperta	=Ae<
presupuesto	,[SJ
presupuesto _ de	@c?F
presupuesto _ no	Io75
presupuesto aceptado	73a[
presupuesto de	Hg@4
presupuesto no	HR5_
prev	GCHa
preventivo	9VJP
preventivo _ non	LcDB
preventivo accettato	A5n5
preventivo di	Hh::
preventivo non	Jg:=
previa	78o<
previo	g2a2
previou	,"eZ
previou _ and	H>d>
previou _ ¤	99p-
previou balance	10ZX
previou balance ¤	99p-
previou bill	?4dM
previsto	d?9R
previsto _ il	aGBB
previsto per il	aGBB
prezzo	b=-P
pric	C??e
price	a8=P
price _ #	e@:C
price for	FFaF
price is	dKG?
price ¤	:C<i
price ¤ #	:C<i
prij	Q;9b
prima _ :	OD<a
prima _ del	aKB?
prima _ la	HLa@
prima della	=Oa<
prima en	GLg9
primary	>:Bg
prime	aKQ<
prime _ due	If?9
prime due	L?[K
prime n'est	F_@K
primer	X3NJ
primer _ #	<D^M
primera	K>Db
primero	P<d>
principal	,#k_
print	5^HN
print on	HIbA
prion	<XKQ
prion _ nous	>SUL
prion de	<XKQ
prion de nous	>SUL
pris	bFP8
pris _ charge	e8L<
pris en	e8L<
pris en charge	e8L<
pris fin	BW]8
prise	@2aL
prise _ charge	C>ZO
prise en	@2aL
prise en charge	C>ZO
priv	>9Ae
priva	@dQ5
priva _ effetto	Db@>
priva _ valore	J<aB
priva di	@dQ5
priva di effetto	Db@>
priva di valore	J<aB
private	<<Kc
privatperson	GCaB
privo	?k=5
privo _ effetto	EeE9
privo di	?k=5
privo di effetto	EeE9
prix _ vente	]FS4
prix de	]FS4
prix de vente	]FS4
prix du	@G=e
priya	DEBd
prlv	aAQ/
pro	-jN=
pro _ #	B5[V
pro _ :	FBi3
pro _ expédition	BAcA
pro _ invoice	Ha@G
pro _ ne	GdCK
pro _ niet	Ee=C
pro _ not	Ll2G
pro _ t	GeF;
pro bono	Ag;:
pro forma	6e^0
pro forma #	B5[V
pro forma expédition	BAcA
pro forma invoice	Ha@G
pro forma ne	GdCK
pro forma not	Ll2G
pro formafactuur	8oC5
probate	>>^L
proberen het	@JcL
procede	=cDA
procede _ cobro	Ce<<
procede su	EaAA
procedere	?Ik7
procedere _ fermo	ILf9
procedere _ tale	ALbC
procedere a	DKi8
procederemo	KJaA
procedimento	;[;S
procedimiento	58VU
procedimiento _ apremio	FFd:
procedimiento de	FFd:
procedimiento de apremio	FFd:
proces	>HMa
proceskosten	Z>GP
prochain	c7KE
prochain _ :	bLC?
prochain _ le	bNO?
prochain prélèvement	iKA6
prochain prélèvement :	cMC>
prochaine	48]c
prochaine _ vers	6AIg
prochaine facture	9AaX
prochaine relève	>IIa
procédure	CABa
producto	AA>e
professional	B@Bb
professionnelle	::;i
profit	E_?F
proforma	"~X"
proforma #	3>o4
proforma :	CFaF
proforma _ #	F7l4
proforma _ für	Ha:H
proforma _ la	@bB?
proforma aceptada	?4j8
proforma del	NNa@
proforma del #	NNa@
proforma no	8t-A
proforma non	Ca?J
proforma per	Ab@>
proforma per la	Ab@>
proforma rechnung	C[Y7
proforma sin	He;F
proformarechnung	0mT0
program	CbR9
programado	aI;A
programado _ #	aI;A
promedio	G<Bb
promedio #	G<Bb
pronto	=>K]
proof	:?W[
propane	G@H^
properti	>>e<
property	=AMf
property _ #	CIKa
property _ :	OF^=
property _ paid	_I;L
property tax	?8[U
property tax :	OF^=
propietario	G[:^
proposta	LI?a
proprietario	VYK/
proprietà	GDJa
proprio	>:VY
propriétaire	3=Mh
propriété	FE<e
prossima	8>W^
prossima bolletta	<IeK
prossima rata	ALc>
prossimo	e;G@
prossimo _ #	eD><
prossimo _ in	XL>X
prossimo addebito	bIE>
prossimo prelievo	dE9?
protect	E>Cd
protection	HF?_
prova	4WZB
prova _ pagamento	D>e<
prova _ stampa	IaC<
prova dell'avvenuto	D>e<
prova dell'avvenuto pagamento	D>e<
prova di stampa	IaC<
provid	Z:BZ
provider	eF7D
provinciale	>@;e
provision	/+eY
provision _ #	:=aC
provision _ charg	=A=g
provision insuffisante	9Ah?
provision pour	CGBa
provision pour charg	CGBa
provision sur	@D@c
provision versée	ZDa7
provisión	aAJ6
provisión _ fondo	aAJ6
provisión de	aAJ6
provisión de fondo	aAJ6
provveda	5Gn=
provvederà	fL:A
provvedimento	0bQ:
provvedimento del	;cA<
provveduto	A?Ja
provveduto _ pagamento	IFf=
provveduto al	GDf7
provveduto al pagamento	IFf=
proximité	GJh7
prozesskostenhilfe	LCb>
prueba	=bJ<
prueba grati	ICi:
prueba no	D?UU
pruett	hIA:
prämie	c]?8
prämie wird	U^<E
prämienverbilligung	<6n3
préautorisé	[0i#
préautorisé :	H>c7
préautorisé _ #	oA47
préautorisé dpa	jI6@
préautorisé en	CEaB
préautorisé le	lA78
préautorisé le #	lA78
précomptée	PAa<
précomptée _ votre	PAa<
précomptée sur	PAa<
précomptée sur votre	PAa<
précédent	?6Hd
précédente	/.y/
précédente #	GAd=
précédente # ¤	GAd=
précédente _ ¤	GAd=
prélever	fCH)
prélever votre	HHb?
prélevé	q>["
prélevé :	>Mi5
prélevé _ #	rA=3
prélevé _ le	RM[:
prélevé _ votre	cMHC
prélevé en	dLD=
prélevé le	rA=3
prélevé le #	rA=3
prélevé sur	HL^?
prélevé sur votre	cMHC
prélevée	nDH0
prélevée _ #	]JS7
prélevée en	eHA=
prélevée le	]JS7
prélevée le #	]JS7
prélevée par	dH>A
prélève	jG99
prélèvement	N<eB
prélèvement #	MEd6
prélèvement # #	UKW?
prélèvement :	a@e1
prélèvement : #	jJO0
prélèvement : non	;Cu%
prélèvement _ !	>KcD
prélèvement _ #	iBM3
prélèvement _ :	aDU(
prélèvement _ en	FMq0
prélèvement _ et	AGf9
prélèvement _ l'échéance	e>:J
prélèvement _ la	@Me@
prélèvement _ le	R=g"
prélèvement _ ne	bGC?
prélèvement _ non	3A]R
prélèvement _ novembre	gL==
prélèvement _ rum	dM;D
prélèvement _ sera	ZC8Z
prélèvement _ somme	;MeC
prélèvement _ votre	6OkG
prélèvement _ vous	F>d7
prélèvement _ à	4DCc
prélèvement automatique	]BQ;
prélèvement automatique !	>KcD
prélèvement automatique :	]FK,
prélèvement automatique et	GHa>
prélèvement automatique ne	eH;H
prélèvement de	MJ7a
prélèvement de #	BLBa
prélèvement de novembre	gL==
prélèvement du	:KhG
prélèvement du #	:KhG
prélèvement impossible	6<n+
prélèvement la	;MeC
prélèvement la somme	;MeC
prélèvement le	e;)M
prélèvement le #	~?("
prélèvement mensuel	N=WN
prélèvement ne	@CHa
prélèvement rejeté	38cL
prélèvement rejeté le	8@n*
prélèvement sepa	mL==
prélèvement sepa rum	cM=D
prélèvement sur	_CZ.
prélèvement suspendu	INf9
prélèvement à l'échéance	e>:J
présent avis	V4h6
présentation	:Fi<
présentation _ la	D?d@
présentation de	<?iB
présentation de la	D?d@
présente	LH?b
présente _ reste	BNbG
présente facture	]Y@8
présentée	XET8
présentée _ comptoir	aHC>
présentée au	aHC>
présentée au comptoir	aHC>
préstamo	J@QU
prévoyance	J@L^
prévu	SB7W
próxima	T8UK
próxima _ de	5@Bh
próxima cuota	>Jg:
próxima junta	:CEe
próximo	^6a2
próximo _ #	fD@9
próximo _ :	gF><
próximo _ automático	cIA?
próximo _ se	ZDX<
próximo cobro	gDA;
próximo recibo	h>U,
ps	IB=d
pu	19mO
pu _ prélevée	;Jj7
pu _ votre	D@NY
pu prélever	HHb?
pu prélever votre	HHb?
pu être	8Km9
pu être prélevée	;Jj7
public	X4;e
public _ du	FJaA
public accompagné	FJaA
public accompagné du	FJaA
public library	C=Hd
publicado	F;Ea
pudimo	,Bu<
pudo	C:m6
pudo _ en	EHa@
pueda	JCh4
puede	;EN_
puede _ con	EJ@a
puede _ el	D>j<
puede _ en	<DEf
puede pagar en	LM@a
puerta	;@Dg
puis	8>XZ
puis _ la	DDc<
puis envoyez	DDc<
puis envoyez la	DDc<
puissance	D:Cg
pulizia	<9=k
pullman	>G_H
pump	?<Af
pune	??Af
punti	5:Ai
punto	G.UY
punto :	4:6m
pupil	CIEa
purchas	27Ng
purchas _ #	IMh9
purchase	]@7S
purchase _ #	CEIa
purchase of	ADDd
purchase of #	CEIa
pure	4s35
pure questo	<k>4
purpos	WO=R
purse	^I=H
put	dAFI
put _ bill	F@c:
put _ on	QJ?[
put _ one	]WD;
put _ wrong	EU[=
put it	AF>g
put the	^SX5
put the wrong	EU[=
put this	ZFZ7
put this one	]WD;
put your	_CL@
può	/=X[
può _ con	;KQZ
può _ il	@Cd?
può _ in	II>c
può _ l'addebito	>Il3
può _ pagato	HJj6
può essere pagato	HJj6
può pagare	<J?f
può pagare con	<MWV
può pagare in	ML:d
può più	=FHa
pym	DBCc
père	>CaK
pénalité	@3cO
pénalité _ retard	C7bK
pénalité de	C7^O
pénalité de retard	C7bK
période _ #	IL>c
période du	IL>c
période du #	IL>c
périscolaire	;r4-
póliza :	AECc
póliza _ #	=>@h
póliza _ de	@a<W
póliza _ el	6a[=
póliza anulada	HaN:
póliza se	HLAa
pública	]];9
público	=?UX
pünktlich	>GVX
q	A@Dc
qm	;;Ci
qr	"4Vj
qr code	7C<k
qr einzahlungsschein	=EPX
qr rechnung	@F_I
qty	=;>g
qu'une	FJl0
quale	?@TV
qualora	<=Ac
qualora _ già	>@Ea
quand	9>S[
quand même	:@bI
quando	>>Gc
quanto	]3SG
quanto dovuto	Z7WD
quartal	X6XG
quarter	4D2t
quarter _ #	@MJb
quarterly	AFCa
quatorze _ pour	IIe9
quatorze jour	IIe9
quatorze jour pour	IIe9
quatre	@67j
quatre _ de	QE?[
quayside	C>Da
que	S?:k
que _ #	HJ>a
que _ a	a<>L
que _ abonarlo	DIaD
que _ al	a?HC
que _ de	<L_S
que _ el	H=>g
que _ en	J>ZL
que _ la	D=^L
que _ moitié	AKaD
que _ nada	aBBA
que _ ningún	g=C:
que _ no	D_7X
que _ nos	Ca@O
que _ pagar	JJc?
que _ se	QD9_
que _ usted	=CS[
que _ vous	a=a6
que corre	;LaT
que debe abonarlo	DIaD
que debe pagar	JJc?
que deberá	@Do7
que dejó	]AL:
que dejó al	^FF@
que el	1Haa
que ha	BGe;
que hacer	U7OJ
que hacer nada	U7OJ
que ingresar	[S<T
que ingresarla	;Ho2
que je	aE?C
que je vous	bFB?
que la	B9XW
que la moitié	AKaD
que le	f2HA
que lo	=a9W
que no	2I9i
que pagar	hE=;
que pagarla	1Va.
que pagarlo	Ab?L
que pasaremo	i=?6
que realizar	bBAC
que sigue sin	EEaE
que tenía	UJR<
que tiene	cL@?
que vous	=:_I
que ya	Ia;L
que ya no	Kb>@
queda	@aMG
queda _ efecto	GkC0
queda _ el	B<e?
queda _ por	B<e<
queda a	@NF^
queda anulada	Ka@G
queda pendiente	A<g>
queda pendiente el	B<e?
queda sin	Gh@<
queda sin efecto	GkC0
quedamo	<KaG
quedan	S>Z?
quedan #	V>]4
quedan # ¤	3Bk>
quedan _ pagar	BOaL
quedan _ ¤	1AeI
quedan por	BOaL
quedan por pagar	BOaL
quedará	=8W]
quedará anulada	JCj/
quede	9Kl4
quella	.UcO
quella giusta	<_T:
quello	7RNW
queri	@GEb
quest'anno	:YJS
quest'anno la	A?VW
questa	EPh'
questa _ la	:@fJ
questa _ non	FXT=
questa _ è	cJ>>
questa bolletta	Y[H2
questa fattura	]]<9
questa non	I^@J
questa non va	I^@J
questa somma	E[K=
questa è	:<fJ
question	;:Aj
question sur	BDAb
questo	PfI6
questo _ :	R9a:
questo _ non	Y_==
questo avviso	Ma<W
questo bollettino	Va7?
questo foglio	8eK?
questo mese	5En>
questo sollecito	ABm1
qui	j..[
qui _ ce	_I@G
qui _ à	;LEa
qui paie	gG=9
qui reste	;LEa
qui reste à	;LEa
qui sera	j:=6
qui sotto	DKf;
qui vous	]=HK
quien	R;9h
quien no	ICAa
quietanza	v+N(
quietanzata	~,K"
quietanze	@?k5
quincenal	eD;A
quindi la	@G[P
quindici	DKb>
quindici giorni	DKb>
quispe	=;@i
quitt	f9:G
quittance	@2gT
quitte	bX7.
quittung	67q0
quota #	>XV?
quota _ #	J<aI
quota _ da	:9l9
quota _ trattenuta	fG8E
quota _ è	RYL;
quota associativa	bH?B
quota di	?ZLL
quota di #	K>bC
quota fissa	==9f
quota non	=aL>
quota non è	?[R@
quota sindacale	aAO8
quota sociale	ZEX9
quota variabile	@BE_
quotation	9i:8
quote	3H[O
quote _ #	B5ZL
quote only	Jl0=
quote part	9<aM
qué	7;Ma
qué _ un	<?l5
qué es	<?l5
qué es un	<?l5
r	R>3a
r #	AP.h
r # #	IL8]
r # a	C@Ia
r _ #	GK9a
r _ a	C@Ia
r _ d	f=V1
r i	f=V1
r i d	f=V1
r ¤	CHJc
r ¤ #	CHJc
ra	PI6Y
rabatt	S_?<
raccomandata	@A@g
raccomandata _ r	@ADd
raccomandata a	@ADd
raccomandata a r	@ADd
radiologist	GAAa
rag	93=o
rahmen	UB>Y
rais	7_MB
rais _ error	DdB>
rais a	A>[V
rais in	DdB>
rais in error	DdB>
ramené	:k95
ramené à	:k95
ran	YKX9
randonneur	SCY4
randonneur _ trésorier	SCY4
randonneur le	SCY4
randonneur le trésorier	SCY4
rang	BIFd
rappel	0--~
rappel _ #	ED<e
rappel de	BFBa
rappeler	FE=b
rappeler votre	FE=b
rapport	;CWW
rata	S9Da
rata #	_B8O
rata # #	iH99
rata # di	^J?J
rata :	>IYM
rata _ #	bA<K
rata _ da	ALf;
rata _ di	]J>J
rata _ il	<J@g
rata _ viene	?JXP
rata condominiale	aLEE
rata di	=IG_
rata entro	BLIa
rata entro il	BLIa
rata la	CJc<
rata non	>I[O
rata non viene	?JXP
rate	AP?a
rate #	SA9_
rate # eur	HLCa
rate :	HJi6
rate _ #	K?4m
rate _ am	<B_I
rate _ eur	HLCa
rate _ this	]GQ;
rate _ ¤	DJ>e
rate da	CMAa
rate for	@HHb
rate già	KCaA
rate già scadute	KCaA
rate ist	GHm,
rate notice	=c=C
rate on this	]GQ;
rate residue	;gE:
rateazione	FDIa
rateizzazione	=:cI
raten	RE*k
raten zu	IL@b
ratenzahlung	<5aX
rateo	V?YH
rateo di	V?YH
ratepayer	>A^T
rather	?FN[
rather we	INd;
ravalement	79:o
ravenna	YS>R
rawcliffe	>99n
ray	57=o
rc	?AN]
rd	M<C[
rd #	BLLa
rd _ #	?KIg
rd part	7MMk
re	CI1n
re :	<<:k
read	"G]V
read #	9=>n
read _ #	24k>
read date	HGDa
read you	LFb@
read your	CcB;
ready	,0Hl
ready and	HHg9
real	6VWG
real #	A9g;
real invoice	Ma@D
realice	aNC=
realice ningún	aNC=
realizado	f^96
realizado el	iB><
realizar	eB>B
reason	>=XU
rebate	28dR
recall	;c>C
recargo	)K_P
recargo _ #	JI>d
recargo _ la	D5p3
recargo _ principal	K2o7
recargo anulado	M7j>
recargo condonado	Dd],
recargo de	A3/t
recargo del	MI@a
recargo del #	MI@a
recargo pero	HDc>
recargo pero la	HDbA
recargo por	:cN7
recaudación	>?Gc
receipt	AHdE
receipt _ bill	?EJ[
receipt and	HHc@
receipt for	EEb?
receipt of	<5Qa
receipt of bill	?EJ[
receiv	E9Cd
receiv # dec	<KaH
receiv _ #	EA@f
receiv _ :	@DaO
receiv _ dec	<KaH
receiv _ january	gLB7
receiv _ payment	<EXM
receiv _ thank	ZC/N
receiv _ to	<Ke=
receiv _ you	BL6i
receiv after	HL;f
receiv by	0AUa
receiv thank	BL6i
receiv thank you	BL6i
receiv this	KKg7
receiv up	<Ke=
receiv up to	<Ke=
receiv with	WC/Q
receiv with thank	ZC/N
receiv your	2?SW
receiv your payment	<EXM
receiv ¤	:H<g
receiv ¤ #	:H<g
receive	CVe8
receive _ good	IKe;
receive _ payment	JMa?
receive your	EIn3
receive your good	IKe;
receive your payment	JMa?
recepción	P>Da
reception	15gM
recesso	99Ra
recesso _ ¤	LEaA
recesso anticipato	JAaD
recesso anticipato ¤	LEaA
recett	Da=K
recett _ par	GaAE
recett annulé	Fa@D
recett annulé par	GaAE
rechazada	)4~%
rechazado	"5~%
rechazado _ el	=BaG
rechazado _ su	9JhG
rechazado el	6Bl5
rechazado en	;LeK
rechazado en su	;LeK
rechazado por	9Ah>
rechazado por el	=BaG
rechazó	8EaI
rechnen	cCFF
rechnen wir	YEV;
rechnet	nC83
rechnung	RTX>
rechnung #	+MdG
rechnung # #	.LVR
rechnung _ #	-GPa
rechnung _ an	c3R2
rechnung _ bereit	e=?C
rechnung _ bezahlt	fM9D
rechnung _ die	CCa>
rechnung _ direkt	aI=D
rechnung _ durch	Dc=F
rechnung _ gegenstandslo	<i;@
rechnung _ hinfällig	CbAB
rechnung _ ihrem	bIEG
rechnung _ ihrer	FBaG
rechnung _ irrtümlich	EaAC
rechnung _ jahre	JI>a
rechnung _ noch	C:h>
rechnung _ nur	WA^7
rechnung _ sie	?^_,
rechnung _ unsere	D=dE
rechnung _ wir	A^Q?
rechnung _ zahlen	HBaK
rechnung _ ¤	BCc<
rechnung an	RC^7
rechnung bezahlen	BKaI
rechnung bitte	?ZO?
rechnung bitte zahlen	HBaK
rechnung die	E:fA
rechnung ersetzt	?0q:
rechnung ersetzt die	F8gB
rechnung ersetzt unsere	D=dE
rechnung für	B[8Y
rechnung geht	b=M4
rechnung geht an	]AO9
rechnung geht direkt	aI=D
rechnung ging	aS=<
rechnung in	CAd@
rechnung ist	HeI6
rechnung ist gegenstandslo	<i:A
rechnung ist hinfällig	CbAB
rechnung ist noch	D;f@
rechnung können	C^R6
rechnung können sie	C^R6
rechnung nicht	<BeA
rechnung nr	=JJ^
rechnung nr #	=JJ^
rechnung nur	=aJE
rechnung selbst	GAaD
rechnung vollständig	]Z;B
rechnung vom	?DSZ
rechnung vom #	?FTX
rechnung weg	Eb?A
rechnung wurde	TdE5
rechnung wurde durch	Dc=F
rechnung zwei	JI>a
rechnung zwei jahre	JI>a
rechnungen	:=YU
rechnungsbetrag	c60f
rechnungsbetrag #	BB?c
rechnungsbetrag # ¤	DCBa
rechnungsbetrag _ bereit	cD=B
rechnungsbetrag _ ¤	DCBa
rechnungsbetrag wurde	O];D
rechnungsdatum	R:8b
rechnungsdatum :	=BDc
rechnungsdatum : #	=BDc
rechnungsdatum _ #	=BDc
rechnungskopie	77s1
rechnungskopie _ noch	IEf8
rechnungskorrektur	2u8(
rechnungskorrektur :	?aQ?
rechnungsnummer	:;;k
rechnungsnummer an	KK?a
rechnungsstorno	0z5%
rechnungszeitraum	=FEd
rechnungszeitraum :	=FEd
rechnungszeitraum : #	=FEd
rechnungszeitraum _ #	=FEd
recht	3-Th
rechtbank	AC?b
rechter	E>OX
rechtsbehelf	?>]L
rechtsbehelfsbelehrung	@;Bg
rechtskräftig	EBh;
rechtsschutzversicherung	e>O1
rechtsschutzversicherung _ unsere	_BW5
rechtstreek	~0)%
rechtstreek _ de	fE:>
rechtstreek _ het	aCK4
rechtstreek _ ons	q=35
rechtstreek _ uw	d>AA
rechtstreek aan	hAA8
rechtstreek aan de	fE:>
rechtstreek aan ons	hE:=
rechtstreek bij	aB@G
rechtstreek bij uw	aB@G
rechtstreek met	bCA>
rechtstreek u	aK?I
rechtstreek van	bA@B
rechtzeitig	<IaL
reciba	@HZO
recibamo	@Ff=
recibe	IB:f
recibida	?]>X
recibida no	?aCK
recibido #	[C8Y
recibido :	<Je>
recibido : #	<Je>
recibido _ #	S=HQ
recibido _ pago	a6MK
recibido el	O:GX
recibido el #	QE7V
recibido el pago	D?SR
recibido su	^>KC
recibido su pago	^>KC
recibimo _ pago	dK:J
recibimo su pago	dK:J
recibir	>?O_
recibirá	8Fm3
recibo #	U=]F
recibo # ¤	I@g?
recibo :	X==U
recibo : #	aFQ:
recibo _ #	a3Y:
recibo _ a	U>B[
recibo _ de	Sd6V
recibo _ del	DOc>
recibo _ domiciliado	=Bk9
recibo _ el	X6PM
recibo _ este	DKaK
recibo _ la	BAgD
recibo _ no	TCX:
recibo _ por	5cLP
recibo _ su	jE6O
recibo _ y	GCaD
recibo _ ¤	C?aM
recibo a	iH6G
recibo a su	iH6H
recibo anula	GCaD
recibo anula y	GCaD
recibo anulado	Jc=I
recibo anulado por	Jc=I
recibo bancario	]HP+
recibo dado	Jl89
recibo dado de	Jl89
recibo de	RS6_
recibo de su	[L=X
recibo del	S:]B
recibo devuelto	?"z=
recibo devuelto #	GFe:
recibo devuelto el	bIE9
recibo domiciliado	a;O9
recibo domiciliado :	FGb7
recibo en	NIY;
recibo girado	aI?D
recibo girado a	aI?D
recibo lo	gE:=
recibo no	95bX
recibo no domiciliado	=Bk9
recibo por	NW<V
recibo por el	S8GX
recibo que	YV:V
recibo rellene	DHaB
recibo sin	F^Q<
recibo y	AEj7
recibí	r715
recibí _ efectivo	^IG@
recibí en	o<;+
recibí en efectivo	^IG@
reclaim	8Lf@
reclama	:V[E
reclamación no	DDd;
reclamar	<<aR
reclami	EJ8i
reclami :	HMBa
reclamo	:2aa
reclamo _ sospende	HGl3
reclamo non	HGl3
reclamo non sospende	HGl3
recogida	=7Id
recommandé	><<k
reconduction	^=AH
reconduit	RD:]
reconexión	:?8k
reconnaissance	A=L[
reconnaissance _ l'infraction	B@OV
reconnaissance de	B@OV
reconnaissance de l'infraction	B@OV
reconocida	[EQ=
record	5eT:
record _ #	Cc;C
record _ no	GP>^
record for	G=Ca
record only	Ce;>
record show	DEAd
recordamo	HJ=_
recour	C?@f
recouvrement _ #	FGDa
recouvrement _ cette	CWY;
recouvrement _ lsv	aDL6
recouvrement de	CWY;
recouvrement de cette	CWY;
recouvrement direct	aDL6
recouvrement direct lsv	aDL6
recover	o8T#
recover _ payroll	mF=-
recover _ pension	W>Z?
recover from	_>U7
recover from pension	W>Z?
recover this	DFc=
recover via	eF@6
recover via payroll	eF@6
recovery	@@Ac
rectificativa	4jW%
rectificativa :	C=i:
rectificativa _ #	Be;E
rectificativa _ a	EEi9
rectificativa _ anulación	Me;K
rectificativa por	<o87
rectificativa por anulación	Me;K
rectificativa r	Be;E
rectificativa r #	Be;E
rectificativa total	EEh9
rectificativa total a	EEh9
rectificative	;>o4
rectificative _ à	FKa;
rectificative à	CGbC
recuerde	@AaI
recuerde _ la	CBbC
recupero	4bCP
recupero crediti	;4P[
recurr	^HZ6
recurr _ payment	KOc<
recurr card	KOc<
recurr card payment	KOc<
recurrente	a1Q%
recurrente _ :	B6g-
recurrente _ su	hG8H
recurrente a	yA%B
recurrente a su	hG8H
recurrente activo	fG:>
recurso	0U]E
recurso :	=aO5
recurso : se	=aO5
recurso _ la	B=h=
recurso _ se	9bT0
recurso _ suspende	KHb@
recurso desestimado	JBi5
recurso no	KHb@
recurso no suspende	KHb@
recurso y	EQX?
recurso y se	EQX?
reddito	JKb>
redeem	VLP;
redeem _ gift	VLP;
redeem from	VLP;
redeem from gift	VLP;
reden	67aK
reden :	@HSS
redenen	IEg=
redevance	]>>W
reduc	IIf<
reduc by	OMb?
reducción	78P]
reducción _ #	=<La
reed	e,Z-
reed betaald	N=Y-
reembolsará	?Jf=
reembolso	R7b0
reembolso _ su	ELaH
reembolso de	BGd<
ref	j/1H
ref #	Z>FL
ref # #	(AFw
ref :	@FFa
ref _ #	_:7L
ref mandato	kA<7
ref mandato #	eHAB
refaite	>_AT
refer	6Em=
refer _ payer	:Ij9
refer to	7Fo7
refer to payer	:Ij9
reference	;:;m
reference _ #	?BDd
referencia	K6Fj
referencia #	ILAa
referencia # #	ILAa
referencia _ #	CI@g
referencia de	a?EA
referr	fB?7
refund	:dV=
refund _ full	AaE>
refund in	AaE>
refund in full	AaE>
refund to	Mb4=
refund you	GGj5
refundable	ED;h
refus	+,~%
refus _ the	>0p=
refus _ your	=Nd@
refus by	=Nd@
refus by your	=Nd@
refus the	>C[J
refuse	09An
refusé	4&x6
refusé _ prise	ALaE
refusé la	ALaE
refusé la prise	ALaE
refusée	""~&
refusée _ #	38g>
refusée _ l'urssaf	CFaB
refusée _ la	=Af;
refusée le	38g>
refusée le #	38g>
refusée par	71v2
refusée par l'urssaf	CFaB
reg	A>Ff
regalo	f&R4
regard	72@m
regatta	KXT;
regatta _ not	KXT;
regatta did	KXT;
regatta did not	KXT;
regel het	GKe;
regel het in	GKe;
regelt	e@;E
regional	<<:h
regionale _ la	aKX8
regione	^@<T
register	5<6q
registrada	bLC?
registrata	[=Y8
registrata scaduta	>Cb@
registrati	DFbE
registratie	F]8V
registration	QR2W
registration _ #	?9Fe
registration _ on	=BKf
registration fee	c_:/
registration renewal	B7Ed
registrato	?k@6
registrazione	Kj9@
reglamento	8<9m
regler	[2l*
regler _ le	l7.6
rego	=ABh
rego #	AEJe
regola	>CaP
regret	@DTT
regularización	M9d?
regularizar	IIf9
regularizar su	IIf9
reichen	@CbE
reichen sie	9DaI
reichen wir	WLW?
reicht	??ST
reicht nicht	BDg?
rein	=4d>
rein netto	=4d>
reisbureau	fAA5
reisebüro	cFK6
reisebüro hat	cFK6
reissu	8Mn(
reject	18s6
rejet	:N[J
rejet _ prélèvement	ADg6
rejet de	8El5
rejet de prélèvement	:Dj6
rejeté	+=iN
rejeté _ #	8?hD
rejeté _ votre	7JjF
rejeté le	8?hD
rejeté le #	8?hD
rejeté par	7JjF
rejeté par votre	7JjF
rejetée	8)t1
reken	jVU"
reken :	HGa:
reken : ¤	HGa:
reken _ #	XW8H
reken _ de	U>W:
reken _ hoeft	7dFH
reken _ je	VDT:
reken _ naar	VBV;
reken _ niet	B^I?
reken _ te	9Ih>
reken _ van	i;89
reken _ ¤	HGa:
reken af te	9Ih>
reken afgeschreven	dN@I
reken afschrijven	8Jm;
reken bij	[H>Y
reken deze	?WWF
reken gaat	ZAS:
reken gaat naar	VBV;
reken geboekt	bHG>
reken gebracht	bS?1
reken gehaald	cJ?@
reken ik	Ee=<
reken ik niet	Ee=<
reken u	8eHL
reken u hoeft	8eHL
reken van	mI>5
reken van de	Q?a;
reken van je	eF9A
reken werkgever	[<R:
reken worden	Q=[?
rekenen	X:;b
rekenen _ de	NO?a
rekenen vanaf	NO?a
rekenen vanaf de	NO?a
rekenen wij	JMAa
rekeninghouder	32l=
rekeningnummer	=DQW
rekent	QhA+
relance	4XHU
relance :	B^8[
releas	7:hG
releas on	G>f9
release	8BZL
release the	<Ge;
relevé	>QFa
relevé de	@^AV
relevé du	?IKa
relevé réel	A@Fa
rellenar	CGc>
rellenar _ entregar	HK^@
rellenar y	GK_?
rellenar y entregar	HK^@
rellene	AGd=
rellene _ impreso	DHaB
relève	;CBe
remain	;Dp9
remain _ #	?@Bd
remain _ is	IMc8
remain _ property	EG@b
remain _ to	GMe;
remain _ ¤	25cK
remain balance	45dL
remain balance is	IMc8
remain balance ¤	66aS
remain outstand	A>j5
remain payable	:;s1
remain responsible	JMa?
remain ¤	A@Bc
remain ¤ #	A@Bc
remainder	:<^N
rembour	^>R3
rembourse	?IbG
remboursement	R;RP
rembourser	6h>4
remboursera	7In=
remboursera ensuite	EMbA
remboursera sur	<KaL
rembourseron	BEaD
rembourson	LIf:
remboursé	1Wq(
remboursé par	EAdF
remboursée	>EbE
remboursée par	>EbE
remettre	CG;f
remgeld	&3v1
remgeld _ laste	@Jc>
remgeld ten	@Jc>
remgeld ten laste	@Jc>
remi	YX?L
remi à	b?N9
reminder	0/1y
reminder _ #	EBCa
remise	3fU.
remise #	AbB=
remise # %	AbB=
remise _ %	AbB=
remise _ accordée	;q14
remise _ de	De?=
remise _ sur	F5n4
remise _ totale	Ia=D
remise gracieuse	=XY1
remise gracieuse accordée	?h8@
remise gracieuse totale	Ia=D
remise totale	?l83
remise totale accordée	Df<:
remise totale de	Fc@?
remit by	?@MY
remit by #	ILaA
remitt	,pI)
remittance	_?Q?
remov	*zG6
remov from	>f6M
removal	A@Ce
remplace	:+|3
remplace _ du	L=eB
remplace _ facture	I7lC
remplace _ précédente	;<i7
remplace celui	J9cF
remplace la	<1v6
remplace la facture	I7lC
remplace la précédente	;<i7
remplacé	7cV>
remplacé _ celui	Fc>?
remplacé par	9^_4
remplacé par celui	Fc>?
remplacée	@n98
remplacée _ la	Am98
remplacée par	@n98
remplacée par la	Am98
remplissez	MKc<
remplissez _ formulaire	MKc<
remplissez le	MKc<
remplissez le formulaire	MKc<
render	Aa=N
rendez	R7TS
rendez _ annulé	M@gB
rendez _ non	K?h8
rendez vous	R7TS
rendez vous annulé	M@gB
rendez vous non	K?h8
rendu	6N;i
renew	gC?F
renew #	a?EF
renew _ #	gIO8
renew on	gJO8
renew on #	aJP>
renewal	#GCl
renewal _ void	CAc>
renewal is	CAc>
renewal is void	CAc>
renewal notice	Ab?B
renonce	?h7A
renoncer	KCc;
renoncer au	KCc;
renonciation	KTT>
renonçon	6t2.
renonçon _ recouvrement	Ea?E
renonçon au	?g?7
renonçon au recouvrement	Ea?E
renonçon aux	Ge:@
renonçon à	?bF@
renovable	BADa
renovable _ %	CBDa
renovación	]BR5
renovado	PJ>Z
rent	L9Q]
rent :	XDS8
rent _ #	7J<t
rent _ be	?OaM
rent _ the	@IaJ
rent account	@JCa
rent for	aH;Q
rent is	QJ8c
rent ¤	DLBe
rent ¤ #	DLBe
renta	+XLa
renta del	<KM_
rental	^>DK
rental _ be	bNBA
rental _ ¤	TM=T
rental will	bNBA
rental will be	bNBA
rente	[62a
rente einbehalten	dCA>
rentrée	>EM[
renueva	eKAB
renueva automáticamente	aOED
renuncia	<c?O
renuncia a	<c?O
renunciamo	Dj7:
renunciamo a	Hf:=
reopen	GNb@
repa	;7<n
repa _ #	EECa
repa annulé	HDe:
repair	Z5?Y
repairer	aGN=
repairer direct	aGN=
reparación	aFL7
reparación _ de	@EaE
reparación _ garantía	]LJ5
reparación en	]LJ5
reparación en garantía	]LJ5
reparación fuera	@EaE
reparación fuera de	@EaE
reparatie	WLS<
repartidor	_;J;
repayment	EA@d
replac	/Qr/
replac _ invoice	@Aj0
replac by	:qE.
replac by invoice	Kj4;
replac our	E>e<
replac the	J?_G
replace	B<;h
replacement	7T,m
replacement cost	AECb
reply	DC>a
report	79Fg
report _ #	GLAb
report and	DI@a
reporté	dC?>
reporté sur	dC?>
reposición	GY9a
reposición _ el	HI=d
reposición en	IY>Y
representation	HNa6
reprint	=4o4
représenté	]B8W
représenté _ #	fK9C
représenté le	fK9C
représenté le #	fK9C
requerimiento	:S9b
request	<@jA
request _ a	LGd<
request _ payment	Ka?J
request for payment	Ka?J
request premium	LaE=
requiere	Ce3W
requiere pago	:gCB
requir	_Q+]
reserva	4DWb
reservar	L;b<
reserve	EECa
reserver	47aa
residencia	WHX6
resident	(SZM
resident's	?G_I
residente	5:X_
residue	;gE:
residuo	E&TU
residuo _ #	1;q;
residuo _ zero	oA->
residuo ¤	a7Y3
residuo ¤ #	%=t9
residuo ¤ zero	oA->
resign _ #	FXY>
reso	EJ@d
resolución	?X=a
resolución _ #	EfA=
respect	98Yd
respinta	>5j9
respinto	%-~(
respinto _ banca	?Fg?
respinto _ sua	?KaI
respinto dalla	*Cu>
respinto dalla banca	?Fg?
respinto dalla sua	?KaI
respinto la	D=aC
responsabile	<;?g
responsabile del	CCDa
responsable	O>5d
responsibility	L7QX
responsibility :	SFU=
responsibility : ¤	SFU=
responsibility _ ¤	SFU=
responsibility ¤	WDR?
responsible	:<_Q
responsible _ the	CBe=
responsible for	@AeB
responsible for the	CBe=
rest	-1t>
rest _ #	=AUT
rest _ voor	?JaE
rest ist	?KMW
rest komt	=Ak5
rest zahlbar	JIo0
resta	:*oH
resta _ #	2IcS
resta _ a	@Jd9
resta _ pagare	C:j>
resta _ suo	>Ih9
resta a	9FNa
resta a suo	>Ih9
resta da	C9k=
resta da pagare	C:j>
resta la	7Jl6
resta por	;Hh7
restado	AFc>
restano	6.w;
restano #	;IbF
restano _ #	C1p6
restano _ pagare	EHbC
restano da pagare	EHbC
restano ¤	C1p6
restano ¤ #	C1p6
restant _ #	)4q:
restant due	E;k9
restant dû	E@J[
restant van	;Aj6
restant ¤	]0a5
restant ¤ #	)4q:
restante	B>r/
restauration	@=Bf
restauration scolaire	CADa
restbedrag	9d]4
restbetrag	QR_4
restbetrag #	/=oE
restbetrag # ¤	1HkH
restbetrag _ #	7YUC
restbetrag bis	MFb=
restbetrag von	;[OF
restbetrag von #	;[OF
restbetrag zero	r@.:
restbetrag zero ¤	lG1I
reste	;8aV
reste #	;CZQ
reste # ¤	;E[O
reste _ #	98]N
reste _ charge	C?QT
reste _ par	EKe=
reste _ payer	YEW<
reste _ régler	CNbG
reste _ votre	<HBd
reste _ ¤	;E[O
reste due	>0v-
reste dû #	<:aH
reste dû par	HMaA
reste exigible	IFa?
reste à charge	C?QT
reste à payer	YEW<
reste à régler	CNbG
reste à votre	<HBd
resteert	@>g<
resteert _ #	@>g<
resteert ¤	@>g<
resteert ¤ #	@>g<
restent	7:fI
restent _ votre	?Ng:
restent dus	D=[M
restent à	?Ng:
restent à votre	?Ng:
restentgelt	D=XP
restentgelt bis	D=XP
restera	?NZS
resterende	6^U?
resterende schuld	F_Q6
resterende termijnen	EaV4
restforderung	;>o1
restituito	6gG:
restitutie	CJb;
restitution	]JI@
restitution _ véhicule	]JI@
restitution du	]JI@
restitution du véhicule	]JI@
restituzione	AHk5
restituzione del	AHk5
restituée	<e>2
restlaufzeit	B>WV
restlichen #	INi6
restlichen # ¤	INi6
restlichen _ ¤	INi6
restmüll	EBKc
restmüll #	EBKc
restmüll # l	EBKc
restmüll _ l	EBKc
resto	"6wQ
resto a	.?mK
resto de	6CfJ
resto lo	@NaK
restock	HBe;
restock charge	HBe;
restrict	?FHc
restschuld	:_0H
restzahlung	:<Bj
resté	:7m8
resté _ suite	BBaA
resté sans	BBaA
resté sans suite	BBaA
restée	HBd>
resuelve	CHb=
result	??=f
resumen	HA:a
retail	EDGa
retain	=6k4
retainer	W/]?
retainer _ #	bA9E
retainer exhaust	4Gv,
retard	8QFZ
retard #	GF2k
retenido	h??7
retenido _ la	bED>
retenido _ su	aED@
retenido de	dBC:
retenido de la	bED>
retenu	u97.
retenu _ la	fF;A
retenu _ le	eE>;
retenu _ salaire	aCEB
retenu _ votre	[EQ;
retenu sur	o<>1
retenu sur le	eE>;
retenu sur salaire	aCEB
retenu sur votre	[EQ;
retenue	o4I3
retenue #	>KHa
retenue _ la	aIT=
retenue _ salaire	XEV8
retenue _ vos	TG@U
retenue sur	r7F+
retenue sur salaire	XEV8
retenue sur vos	TG@U
retiene	c:K:
retiene _ su	_<S5
retiene de	c:N3
retiene de su	_<S5
retira	Af5A
retirada	Ae6?
retirado	Cv+'
retiramo	=i>1
retiron	>m2?
retiré	Gm.;
retirée	Bh=8
retour	A3mE
retour #	K=E^
retourner	CDj9
retourné	5<s*
retourné _ provision	CAd:
retourné sans	CAd:
retourné sans provision	CAd:
retrait	e6S8
retrait _ #	jA89
retrait _ le	fB;>
retrait de	sE4-
retrait de #	sE4-
retrait préautorisé	Z;a7
retrait préautorisé le	fB;>
retta	NaV,
retta di	DANa
retta la	aFCA
retta massima	I@e;
rettifica	DGe;
rettificata	1lP3
return	&4Oi
return _ #	4CRb
return _ fee	?Lk6
return _ to	>K_H
return _ with	D?YL
return _ you	JIa>
return _ your	CF@b
return _ ¤	@GLX
return and	I?VR
return it with	KNf;
return nsf	>Gp0
return payment	<H^K
return payment fee	?Lm2
return stub	F>TR
return stub with	F>TR
return to you	JIa>
return unpaid	-Hs8
return unpaid #	ALc@
return with	HJ:e
return with your	JL;e
rev	CBEb
revenu	56k@
revenu impayé	;Bl4
revenue	733r
revers	#zd"
revers #	6r11
revers # #	>f4?
revers _ #	8b^3
revers _ full	<d??
revers in	<d??
revers in full	<d??
reversal	3u3,
reverse	3@aV
review	;]OI
revis	2Uf3
revis bill	60m?
revisión	9e6L
revoca	7Co2
revoca _ mandato	=Hf;
revoca del	=Hf;
revoca del mandato	=Hf;
revoca della	AHf<
revocare	>Kg=
revocata	'kr"
revocato	"Wt,
revocato _ con	BGbC
reward	48=l
reçu	RQV=
reçu _ #	G8G^
reçu _ la	CHi3
reçu _ règlement	cFP,
reçu _ sera	?ASR
reçu _ titre	BbB>
reçu aprè	>Bi7
reçu au	BbB>
reçu au titre	BbB>
reçu le	M?@[
reçu le #	M?@[
reçu votre	aCHG
reçu votre règlement	cFP,
reçu vous	[Aa=
reçue	:<^N
reçue dans	;=_L
rg	;WSK
rg #	;WSK
rhône	[8<T
rhône énergie	3;:m
ri	=Al3
ri ba	=Al3
riattivata	GIaC
rib	36u4
ricalcolo	?Ce6
riceve	5DcR
riceve un	FEc?
riceverà	Ee=B
riceverà _ nuova	Hb@@
riceverà una	Fb?G
riceverà una nuova	Hb@@
ricevimento	7@cH
ricevimento _ presente	KM:d
ricevimento della	HK5j
ricevimento della presente	KM:d
ricevuta	"JfL
ricevuta _ erogazione	Ag:9
ricevuta _ versamento	C@c?
ricevuta di	1Wn"
ricevuta di erogazione	Ag:9
ricevuta di versamento	C@c?
ricevute	D_N>
ricevute _ il	D_N>
ricevuto	l7N"
ricevuto _ #	>Ke@
ricevuto grazie	{H"5
ricevuto il	NEV;
ricevuto il #	>Ke@
ricezione	:GcA
richiamo	2;8r
richiamo _ #	GE?c
richiedere	>He=
richiedere l'addebito	?Jc@
richiesta	/eDO
richiesta _ pagamento	Hg>:
richiesta di	@cG@
richiesta di pagamento	Hg>:
richiesta è	Ea5O
richiesto	>dS(
riconosciuto	:>eE
ricordi	DEbD
ricordiamo	>BN[
ricordiamo _ il	HLa>
ricordiamo che	@EPX
ricordiamo che il	HLa>
ricordo	9i?5
ricorrente	fEG4
ricorso	7SVI
ricorso _ dal	CRa<
ricorso _ la	I_G;
ricorso _ prefetto	H;OX
ricorso accolto	Et.6
ricorso respinto	C8n4
ricovero	<JaH
rid	r"o"
rid _ attivo	?Kf;
rid _ valuta	aD;A
rid attivo	hD5;
rid bancario	k>(:
rid non	?Kf;
rid non attivo	?Kf;
ridge	?;Bf
ridotta	H@aH
riduzione	:5fH
riduzione del	=>o0
rien	z]#/
rien _ la	gF:B
rien _ le	8aEV
rien _ payer	_U:>
rien _ régler	pH/>
rien _ verser	gG8:
rien n'est	>F]N
rien ne	<a>R
rien pour	>gC:
rien pour le	CaF>
rien verser	e<?;
rien à	}H*5
rien à la	gF:B
rien à payer	_U:>
rien à régler	pH/>
rien à verser	gG8:
rientra	HaBD
riepilogo	^M@O
riesgo	>;Na
rifiutata	"1t7
rifiutato	,BuG
right	U3RR
right one	F<e>
rijden	==<h
rilasciata	YCS4
rilevata	=@Ih
rilevata #	EBIb
rilevato	G88i
rimandato	CKe<
rimandato _ l'addebito	CKe<
rimandato indietro	CKe<
rimandato indietro l'addebito	CKe<
rimborsa	)6x>
rimborsabile	=AVU
rimborsare	BJh:
rimborsato	9cIC
rimborseremo	9Aj2
rimborso	Y9a%
rimborso _ fondo	DMb@
rimborso _ sua	>IaF
rimborso al	DMb@
rimborso al fondo	DMb@
rimborso alla	>IaF
rimborso alla sua	>IaF
rimborso del	h>A2
ring	D<RZ
ring _ on	>DAe
ring _ or	^MZ7
ring _ with	ILj4
ring us or	^MZ7
rinnova	aIHE
rinnova da	XL@P
rinnovato	J@VP
rinnovo	V;a2
rinnovo _ suo	9Cj5
rinnovo automatico	VFY7
rinnovo non	BJaB
rinuncia	8k:;
rinuncia al	9n2<
rinunciamo	<q4-
rinunciamo _ di	@f<@
rinunciamo all'incasso	@f<@
rinunciamo all'incasso di	@f<@
rinunciare	K9SZ
rioolheff	N78k
ripam	cAG9
riparazione _ garanzia	WTJ:
riparazione fuori	?GaH
riparazione fuori garanzia	?GaH
riparazione in	_V4<
riparazione in garanzia	_V4<
riparto	/=>l
riscaldamento	8=4n
riscatto	^><J
rischio	F?;e
riscontro _ #	JLe;
riscossione	><WR
riscosso	XEX-
rise	9DGi
riservata	<D]M
risico	D7n7
risico #	<Gk7
risico _ ¤	FFl-
risolto	KK@_
risparmia	8I_O
risparmia #	?NUV
risparmia # ¤	?NUV
risparmia _ ¤	?NUV
risulta	G,Q_
risulta _ alla	=HH]
risulta _ pagata	=EaT
risulta _ suo	?HZO
risulta ancora	?AaR
risulta già	SD<a
risulta non	=Ce?
risulta pagato	=Fe@
risultano	>=1n
risultava	;HbK
ritardo	A<La
ritardo _ #	H@aC
ritardo _ applicati	LK>a
ritardo saranno	LK>a
ritardo saranno applicati	LK>a
ritenuta	;Nl6
ritenute	:7m4
ritira	EJ@a
ritira il	EJ@a
ritirata	"~E"
ritirato	cAU3
ritiriamo	Ff>9
ritprij	aFO<
ritprij _ #	aFO<
ritprij ¤	aFO<
ritprij ¤ #	aFO<
riuscito	J<e<
river	>;Ah
rivolga	B<@c
road	948r
rodrigo	=>Ag
rogamo	DaMD
rogamo _ la	LY^9
rogamo _ tenga	EXT?
rogamo haga	Ga9X
rogamo no	E]P=
rogamo no tenga	EXT?
roll	JB?_
roll #	;FJf
roll # #	;FKf
roll _ #	7BEf
roma	;BHf
roma #	=LNd
rompa	:j:6
rompa _ factura	>cBA
rond	iC@A
rond #	eA;A
rond _ #	eHN4
rond de	bIP6
rond de #	bIP6
roof	<6<m
roof _ #	ECAa
roof ¤	ECAa
roof ¤ #	ECAa
room	H5Fe
room _ rout	aFV:
room tax	aFV:
room tax rout	aFV:
rosa	R4:_
rosario	<;?i
rose	EEGf
rosso	45j;
rosso _ #	45j;
round	<J@g
rout	aFV:
rout _ master	aFV:
rout to	aFV:
rout to master	aFV:
router	BFbC
row	;CBg
royal	E=Ea
royalti	[AV?
rs	B:>q
rs #	C<>n
rs # for	>MJa
rs _ for	>MJa
rsa	SDX=
rt	:@=n
rt #	;@Al
rubén	;?Eg
rue	9<8l
rue des	@@<g
rufen sie	?DMY
ruitschade	c>H:
ruitschade :	c>H:
rule	<4Ua
rule #	H9^L
rum	qFI+
rum #	dLE;
rum # fr	aMLA
rum _ #	lEN.
rum _ fr	aMLA
run	H:Ac
run _ on	aJDB
run out	;GaM
rundfunkbeitrag	aLb/
runn	<ZER
runs	aB3S
runs _ #	BLJb
runs _ the	cM9I
runs on	fM;>
ruolo	BH?b
rural	@KAa
rut	;A>f
ruth	=:Bh
règle	x:?"
règle directement	nC<4
règle par	9Jh;
règlement	J@ZI
règlement : chèque	>KYR
règlement : prélèvement	nL6@
règlement : virement	>Ie>
règlement _ #	>FEc
règlement _ chèque	6BVX
règlement _ croisé	G9VQ
règlement _ par	_L?P
règlement _ prélèvement	tL0=
règlement _ virement	>Ie>
règlement attendu	GaC?
règlement le	>NaT
règlement par	P?PR
règlement par chèque	<BOW
règlement par prélèvement	hM;D
règlement à	aI=T
réception	O2ZQ
réception _ votre	B@SY
réception de	;>[V
réception de votre	B@SY
réclamation	<:_Q
réclamation _ dispense	KGa>
réclamation _ la	IJh6
réclamation ne	GAm.
réclamation ne dispense	KGa>
réclamation ne vous	MIb>
réclamé	4q84
réel	?@Dc
réf	@<Be
référence	>7Ek
référence _ l'avis	BCCa
référence client	>LbB
référence de	BCCa
référence de l'avis	BCCa
régie	?@Cd
régl	aAQ/
régl :	aAQ/
régler	?H[Q
régler # ¤	GMc=
régler :	LNf:
régler : #	KNg:
régler _ #	IMf:
régler _ ci	L@aL
régler _ l'arrivée	REW;
régler _ somme	KL@a
régler _ ¤	GMc=
régler au	ALaB
régler celle	L@aL
régler celle ci	L@aL
régler cette somme	KL@a
régler par la	GJc>
régler par le	cJ@B
régler pour	GK@b
régler à	LBd0
régler à l'arrivée	REW;
réglez	2C]S
réglez la	?JPY
réglez nous	<Di8
réglon	WIU?
réglon _ garage	WIU?
réglon le	WIU?
réglon le garage	WIU?
réglé	U3@T
réglé _ #	DOl3
réglé _ carte	fK:D
réglé _ cb	bJCA
réglé _ temp	L?eB
réglé directement	gK8C
réglé entre	L?eB
réglé entre temp	L?eB
réglé par	tD.6
réglé par carte	fK:D
réglé par cb	bJCA
réglé à	aKO4
réglée	D2_O
réglée par	lH5:
régularisation	JN^?
régularisation _ charg	W]R7
régularisation de	aDF=
régularisation des	8^[:
régularisation des charg	8^[:
réjean	C@Ec
réparation	a3QE
réparation _ garantie	_5V7
réponse	=F=f
réserve	?Dj:
réservé	>EaE
résidence	=>?f
résiduell	;@Be
résiliation	@9_O
résiliation _ #	KCa@
résiliation anticipée	KHd:
résilier votre	MLh4
résilié	=TXH
résilié _ de	IFaE
résilié le	G;[P
résilié le #	G;[P
résilié merci	IFaE
résilié merci de	IFaE
rétractation	4nI2
rétractation enregistrée	=i9<
rétracter	IJaA
révoquée	:?g>
révoquée _ #	;?f?
révoquée le	;?f?
révoquée le #	;?f?
rééditée	>1iB
rückforderungsbeleg	?[VB
rücklastschrift	/)o9
rücklastschrift #	E@l2
rücklastschrift _ #	=5r-
rücklastschrift _ deckung	EEa>
rücklastschrift mangel	EEa>
rücklastschrift mangel deckung	EEa>
rücklastschrift vom	C<g8
rücklastschrift vom #	C<g8
rücklastschriftgebühr	-:{#
rücklastschriftgebühr #	E>f;
rücklastschriftgebühr # ¤	E>f;
rücklastschriftgebühr _ ¤	E>f;
rückmeldefrist	_E<I
rückmeldung	?A[P
rückseite	P6SR
rückstand	790s
rückzahlung	;Aj4
s	J18u
s #	]/MO
s _ #	;_5e
s _ a	>BYQ
s _ p	VF>W
s a	58Uk
s l	]@/]
s p	>BYQ
s p a	>BYQ
s ¤	=D9m
s ¤ #	>E;k
s'est	FAk4
s'élève	BH>d
s'élève _ #	BH>d
s'élève à	BH>d
s'élève à #	BH>d
sa	Q6@a
sa charge	hCC0
sa part	@OZO
sabato	=A=g
sacco	=BFd
sache	CDCa
sachen	;=>e
sachspende	/u0.
said	7B?k
saint	65<o
saisie	XN>X
saisie administrative	cJ?C
saisir	FH@a
saison	;:@h
salaire	e<I<
salaire paie	aJ@D
salari	n6E1
salari _ mogelijk	=HaI
salari niet	=HaI
salari niet mogelijk	=HaI
salari van	aMBJ
salario	c:?B
salarié	ZBQ>
salda	k@>2
saldada	q73(
saldare	,5~"
saldata	l9L,
saldate	lE5L
saldato	r=F*
saldo	a2a:
saldo _ #	,(aX
saldo _ :	PGY>
saldo _ de	Gd=@
saldo _ el	fF;>
saldo _ favor	S8YF
saldo _ la	]E:T
saldo _ su	K^G>
saldo _ zero	JhN%
saldo _ ¤	/6p9
saldo a	TNX4
saldo a favor	U9_8
saldo a su	K^G>
saldo anterior	22aR
saldo chf	aG>D
saldo chf zero	aG>D
saldo de	;YIT
saldo della	SA]?
saldo finale	aBGD
saldo insuficiente	86i=
saldo nihil	[V=A
saldo ontoereikend	6<m:
saldo op	8C[]
saldo pendiente	ODa>
saldo pendiente :	PGY>
saldo zero	cA?D
saldo ¤	U8RN
saldo ¤ #	51WS
saldo ¤ zero	aT;?
sale	J8:l
sale _ #	AHHa
salida	?a8V
saludo	?;@h
salutation	@<Dd
saluti	R/,h
salvatore	:9?j
salvo	JBj7
salvo _ fine	HJg5
salvo buon	HJg5
salvo buon fine	HJg5
same day	CJf=
samedi	@;;l
samedi #	B?Bh
samen	K92i
samira	A<<f
sample	.~-"
sample bill	<o9/
san	67Cm
sanatorio	^F?M
sancionador	<l:3
sanción	EgT#
sanción _ #	EQX?
sanción de	EQX?
sanción de #	EQX?
sanción se	aL?G
sandra	?<@f
saneamiento	@>Bg
sanita	^AL5
sanitaria	C@K]
sanitario	UAW;
sanitario nazionale	fH7H
sankt	;8;l
sans	Ih@D
sans _ :	JbAB
sans _ ;	LK=d
sans _ avis	HD;g
sans _ comptable	IdD@
sans _ de	P<aI
sans _ ni	;E^L
sans autre avis	JE<d
sans effet	F_Q8
sans frai	bG3U
sans intervention	hH6A
sans intervention de	hH6A
sans objet	=~:"
sans provision	?@h6
sans règlement	><]Q
sans suite	<lH+
sans valeur	DfK6
sans valeur comptable	IdD@
santa	8=>i
santi	C==f
santé	<=O_
santé solidaire	HGa@
sanzione	6PTO
sanzione confermata	B3j=
sara	G<i?
saranno	=8n:
saranno applicati	LK>a
sarl	8>/n
sarà	[/WF
sarà _ a	=H[V
sarà _ dal	RJa9
sarà _ dalla	SIX>
sarà _ il	^H@R
sarà _ in	a<]3
sarà addebitata	bNCG
sarà attiva	BMaA
sarà attiva dalla	BMaA
sarà scalato	NI]9
sarà scalato dal	NI]9
sarà trattenuta	W@^6
sat	;R9d
sat #	<=<i
satisfecho	a@L:
satisfi	gI??
satispay	V@SK
saturday	G@Ad
sauf _ franchise	?NaB
sauf la	?NaB
sauf la franchise	?NaB
save	/AWW
save #	>GKX
save _ #	:IcG
save ¤	:IcG
save ¤ #	:IcG
saved	^H],
saved _ your	SM[<
saved card	eNB?
saved in	_LW8
saved in your	SM[<
saving account	VLY@
say	[C;R
says	8AHd
sbagliato	CeB:
scad	WE@N
scad #	WE@N
scad # #	WE@N
scad _ #	WE@N
scade	6A<i
scade _ #	;EBe
scade il	;EBe
scade il #	;EBe
scadenza	a8:X
scadenza #	V8QM
scadenza # #	hAR8
scadenza _ #	g<G@
scadenza rata	>HIb
scadenze	B?Ha
scadenze !	FJe=
scaduta	"(oK
scaduta _ #	<HKa
scaduta il	8@<f
scaduta il #	<HKa
scaduto	8?[X
scala	=A=f
scala b	AECa
scalata	p1<3
scalata dal	o:/7
scalati	gD>9
scalati dal	dDB;
scalato	d6X-
scalato _ credito	gC::
scalato dal	b:S.
scalato dal credito	gC::
scalato dal suo	^I@J
scale	@;7j
scaliamo	dJC:
scaliamo _ carta	aJE=
scaliamo dalla	aJE=
scaliamo dalla carta	aJE=
scan	=TMU
scartata	DTX9
scartata _ sdi	DTX9
scartata dallo	GM[=
scartata dallo sdi	GM[=
sceglie	FIh2
scelto	K@PV
scelto _ in	XEQ;
scelto l'addebito	XEQ;
scelto l'addebito in	XEQ;
schade aan	WH9a
schadenersatz	=9Ed
schadevergoed	D<7i
scheck	><i8
scheck _ nur	BAb=
scheck werden	BAb=
scheck werden nur	BAb=
schedul	h:Z/
schedul #	nC45
schedul # #	dF6A
schedul # february	eIH;
schedul _ #	h<Q8
schedul _ date	:LFg
schedul _ february	eIH;
schedul for	kE68
schedul for #	bJB?
schedul read	=LGe
schedul withdrawal	WB[:
schedul withdrawal #	WB[:
schedule	6=Hc
schelden	7hK1
schelden we	7hK1
scheldt	@g98
scheldt _ de	@g98
scheme	Kc:?
schijf	C?Aa
schlichtungsstelle	G?@b
schlussrechnung	90u1
schmutzwasser	JGAa
schmutzwasser #	JGAa
schmutzwasser # m	JGAa
schmutzwasser _ m	JGAa
schon	j2,T
schon bezahlt	fH;B
school	M'Fh
school bus	dID<
school fees	Q=;_
school meal	HGb>
school trust	TEY8
schoolreisje	@^AT
schoonmaak	@<=e
schoonmaak _ en	DBEa
schoonmaak trappenhui	DBEa
schoonmaak trappenhui en	DBEa
schort	@8TS
schort _ betal	C;LZ
schort _ betalingsverplicht	IGd<
schort de	B8SS
schort de betal	C;LZ
schreiben	6Y7a
schreiben _ #	Ha@I
schreiben _ als	H?g>
schreiben _ maschinell	LD:a
schreiben bitte	HVV>
schreiben bitte als	H?g>
schreiben vom	G[?N
schreiben vom #	Ha@I
schreiben wurde	LC7c
schreiben wurde maschinell	LD:a
schriftelijk	=AK_
schriftelijk te	LH?b
schriftlich	EA:f
schrijft de	HEa@
schrijven	u@R"
schrijven _ #	hEA9
schrijven _ af	[G^5
schrijven _ bedrag	KJ?[
schrijven _ de	GLb<
schrijven _ gewoon	aHBA
schrijven _ het	SJ_7
schrijven _ rond	dM<I
schrijven _ vanaf	PLX<
schrijven de	fEB9
schrijven het	dG<B
schrijven we	rAO#
schrijven we vanaf	@LcB
schrijven wij	VEa1
schrijven wij af	DJa?
schrijven wij het	<NdH
schuld	?W>W
schuld is	D^8N
schuldeiser	>=Cf
schulden	a76]
schule	RB:_
schulgeld	;8@h
schuljahr	DA@b
schäden	BD:e
schön	A?>c
schüler	==;i
science	A;Ce
scolair	^JI;
scolaire	<<>j
scolarité	?BDb
scolastico	G<RZ
sconto	,;^T
sconto #	EWR<
sconto # %	EWR<
sconto _ %	EWR<
scoperta	@:O_
scorso	^G=L
scout	5BDe
scratch	AG<h
screen	=FId
scritto	?AP^
scrivi	==@d
scuola	B5Fh
scuolabu	;@=i
scusiamo	EdD7
sdd	y+l"
sdd _ #	W>b3
sdd _ attivo	@KbB
sdd a	aMAB
sdd da	GH_@
sdd il	hG9D
sdd il #	hG9D
sdd insoluto	-<s5
sdd mandato	r:-6
sdd mandato #	aJAA
sdd non	<Jg=
sdd non attivo	@KbB
sdi	?SWA
sdi _ considerarsi	GaAB
sdi da	GaAB
sdi da considerarsi	GaAB
se _ #	5HcK
se _ a	TB<b
se _ al	N>^G
se _ aparte	<Ie?
se _ attivato	1KoH
se _ automáticamente	rM2<
se _ cada	VM:[
se _ cargaremo	bNCF
se _ cargará	>NaE
se _ cargo	hG<8
se _ chequ	F<q*
se _ cobrará	]VG@
se _ de	sH81
se _ del	^B=R
se _ descontado	[GN?
se _ el	]VL?
se _ en	E>aN
se _ già	=@aL
se _ igual	F@d?
se _ l'addebito	@MJ[
se _ la	G^V7
se _ nada	GeA;
se _ non	BC;f
se _ paso	PJ[?
se _ podido	BEcB
se _ reembolsará	AMdA
se _ sin	Fa<J
se _ sola	cLD@
se _ solo	fD7C
se _ un	GI3o
se _ una	C>h:
se _ y	Ka=L
se _ ¤	eM?@
se _ è	E:_N
se adeudará	cKE<
se adeudará en	cKE<
se anula	F<k8
se anula el	I@cA
se carga	jF:8
se cargan	TH^7
se cobra	UUc%
se cobra el	GCg9
se cobra igual	F@d?
se cobrará	h^:5
se cobrará en	fK?=
se cobrará por	aDCF
se debita	iKB<
se debitará	eKE<
se deja	FfA=
se deja sin	FfA=
se descontará	[G>R
se descuenta	^CN>
se devolverá	GJi7
se emitió	Eg>>
se emitió por	EeA?
se estima	I[]0
se exige	?Pa5
se factura	I=g;
se girará	]_>9
se ha	H8^O
se ha attivato	1KoH
se ha descontado	[GN?
se ha già	=@aL
se ha podido	BEcB
se hace	mD7;
se hace cargo	fH?9
se han	gD:>
se hará	ZJL>
se hizo	Ib;M
se il	1<bP
se ingresa	EOaC
se ingresa en	EOaC
se la	H[/h
se le	fVE:
se le cargará	>NaE
se le cobrará	]VG@
se lo	T@[C
se lo paso	PJ[?
se mantiene	B1h@
se non	=4Ob
se paga	+@w9
se paga en	5Jl<
se pasa por	^FY/
se pasará al	WI=O
se pasará por	=CdE
se pudo	DCe<
se reclama	LY@X
se renueva	aMCG
se renueva automáticamente	aOED
se resuelve	CHb=
se retiene	b;Q3
se retiene de	b;Q3
se retira	Af5A
se règle	8IeA
se règle par	9Jh;
se suspendió	C_N4
se sustituye	Ja@G
se sustituye por	Ja@G
season	.[LO
season ticket	>aZ/
seat	G<@f
sech	7?Q]
sech monate	AKCd
sech teilbeträge	EMf8
second	3<;y
second _ on	DLFb
second _ ¤	CKFa
second half	GGBa
second instalment	@G]J
second payment	CLCe
seconda	7:Lc
seconda rata	4@VX
secondary	5>cH
secondo	_H:Y
secretary	<9@i
secretaría	2:dW
secrétariat	GE?c
section	3,a[
section #	EFDa
secure	I?c?
security	Q=YI
security benefit	eL<A
security deposit	XJX?
sede	5:Wd
see	Ot73
see #	8kB4
see _ #	4s6.
see _ on	6@eN
see cn	Db@@
see cn #	Db@@
see credit	GaFA
see the	F@Ba
see you	EBFa
seen	9IDf
segreteria	57Ob
segue	09m2
seguirà	J:XZ
seguito	J>[K
seguito di	OB]8
segunda	=@Aj
segundo	-:El
segundo _ #	;G@f
segundo pago	=M;i
segundo vencimiento	;G@f
segundo vencimiento #	;G@f
seguro #	AF6k
seguro _ deceso	ZJR?
seguro _ el	aAP=
seguro _ la	TEZ2
seguro colectivo	[JT8
seguro cubre	L>e.
seguro cubre el	]BN=
seguro de deceso	ZJR?
seguro de hogar	VN;a
seguro del	h@F2
seguro del hogar	PG]7
seguro nos	EMa>
seguro paga	aJE?
según	9B4l
según el	C;<g
sehr	@>;i
sehr _ herr	DD>c
sehr geehrte	DADa
sehr geehrter	DD>c
sehr geehrter herr	DD>c
sei	>E4k
sei mesi	?F6i
sein	8:(x
seis	<B_J
seit	34Sg
seit #	A=8i
seite	;8Dn
seite #	;8Gl
seizoen	8M7b
sekretariat	;:S]
selber	?>aI
selbst	I?aH
selbst wir	LLAa
selbstbehalt	Q8h.
selbstbeteiligung	a4RB
selbstbeteiligung _ #	5DaF
selbstbeteiligung von	5DaF
selbstbeteiligung von #	5DaF
selbstzahler	%"~"
select	;Hb@
self	@=Ag
self assessment	EBGa
self storage	ECDa
sello	<<cN
sello o	E>d>
sem	VbC2
semana	>DO^
semester	8@Ed
semesterbeitrag	U;ZA
semestre	_=SA
semestre #	ALAe
semi	?IJc
sempre	[3ZB
send	R3I]
send _ anyth	dKA:
send a	cFP8
send a cheque	bIK6
send cash	6BaS
send in	KMe7
send it by	HMaA
send no	aJAJ
send payment	aEAN
send the	A@VS
send us anyth	dKA:
senden	>9cK
senior	A<>e
sent _ #	;BQ_
sent _ the	;<[V
sent _ your	[;OL
sent at	I?d=
sent this	WH>X
sent to	ZIb(
sent to the	CAaA
senza	<SYH
senza commissioni	IKe;
sep	b8;C
sepa	ZAb5
sepa :	_FR:
sepa _ #	mE99
sepa _ bitte	DEe=
sepa _ da	AKbJ
sepa _ dater	CJcB
sepa _ debit	cM<E
sepa _ del	IOe>
sepa _ hinterlegt	CEm1
sepa _ liegt	WF[-
sepa _ mandat	nC58
sepa _ mandate	aJAG
sepa basislastschrift	k>:7
sepa basislastschrift mandat	cDA=
sepa dd	_I=G
sepa dd mandate	aJAG
sepa direct	cM<E
sepa direct debit	cM<E
sepa incasso	fI;<
sepa invullen	CIa@
sepa lastschrift	MAZ7
sepa lastschrift mandat	gK;@
sepa lastschriftmandat	BDg@
sepa lastschriftmandat vor	UK[9
sepa mandat	8;La
sepa mandat bitte	DDh:
sepa mandat erteilt	>FQU
sepa mandat hinterlegt	CEm1
sepa mandat liegt	aHO5
sepa mandat vor	@JIZ
sepa rum	cM=D
sepa à	CJeC
sepa à dater	CJcB
separately	53Y^
sept	Sc9>
september #	/<:|
september # #	=ECg
september :	ELEd
september _ #	:DAj
september _ we	cKH?
septembre	<LbH
septique	@GG^
ser	V>WE
sera	o<9M
sera _ au	_G:W
sera _ automatiquement	aM?S
sera _ de	hF>E
sera _ en	qG=/
sera _ le	eEG=
sera _ sous	ICl5
sera _ à	b=UC
sera débité	j=L1
sera débité de	gI;@
sera débité le	DLaG
sera débitée	bFL2
sera pas	@bI6
sera portée	aIAA
sera portée au	aIAA
sera prélevé	YIU;
sera prélevé sur	GM^@
sera prélevée	nH@;
sera prélevée en	cKD@
sera prélevée le	aLE?
sera prélevée sur	_M?R
sera remi	@CYO
sera représenté	]B6Y
sera représenté le	fK9C
sera résilié	B<RW
serena	B:Hf
serez	R_:S
seront	I<M]
seront _ au	PJ<^
seront _ de	QDa>
seront _ le	K>Ca
seront _ à	Y@DR
seront débité	LH^;
seront pas	Ka?S
serv	ABDa
serve	bJ;W
servi	aDBA
servi _ solder	aDBA
servi à	aDBA
servi à solder	aDBA
servic	89El
service	?+Kk
service #	CJCa
service # #	IMEa
service _ #	F@TW
service _ la	>@Bd
service _ rechnung	YFP?
service _ ¤	DKCa
service charg	1FFp
service charge	>I7h
service de	ABBd
service de la	BBGa
service du	GCaH
service enthalten	YFP?
service enthalten rechnung	YFP?
service recouvrement	BE?a
servicekosten :	DEa@
servicio	Z2FV
servicio _ #	?EFa
servicio _ del	_F?E
servicio social	dDM,
servicio social del	_F?E
servir	NL^?
servizi	O/]P
servizi di	:?j8
servizi sociali	b>L9
servizio	C3Hh
servizio _ nazionale	fH7H
servizio di	G=<e
servizio sanitario nazionale	fH7H
será	a7_6
será _ de	fC5S
será _ el	;@l:
será debitada	cM@D
será válido	:Ch<
serán	@HAd
ses	E>F_
sesión	c9a/
session	X4NO
session #	6ABl
session _ #	CE@d
set	W1_E
set _ #	EAAc
set _ the	a?LG
set _ up	HLk7
set _ your	gD?<
set against	k;E5
set against the	^@O=
set against your	gD?<
set one	HLk7
set one up	HLk7
set up	=ChD
settembre	S4RO
settembre _ pagato	8Jf>
settembre va	8Jf>
settembre va pagato	8Jf>
settl	y<I0
settl #	<c4G
settl _ #	<LKd
settl _ account	bI>B
settl by	p<53
settl this	kB9:
settl this account	bI>B
settle	O1k?
settle _ #	HI<e
settle by	=Em7
settle the	FDaB
settle this	MGg8
settle up	AIDa
settle with	?E_K
settlement	O?=c
settore	BBAb
setzen	;8?i
seul	HC9h
seule	;AgD
seule la	J?k/
seven	FECa
severn	D?Fd
sewer	<9Nc
sewerage	3:_c
sezione	9>7j
señal	M9a8
señor	==Af
señor _ :	==Af
señora	:A>f
sf	C>Cc
sf #	C>Cc
sgb	=[SC
sgb v	=[SC
sgravio	6ji"
sgravio _ della	BeA<
sgravio _ residuo	IAb@
sgravio parziale	G=g;
sgravio parziale residuo	IAb@
sgravio totale	:t1,
sgravio totale della	BeA<
shall	_74Z
shall _ the	CFBa
shall _ to	_L?J
shall apply	aL@C
shall apply to	aL@C
shall not	CGDa
shan't	E_=G
shar	=E@f
share	2;Rc
share : ¤	ULX>
share _ #	EICa
share _ remain	KNa<
share the remain	KNa<
she	<=>h
she's	=B>d
shed	@BFa
sheet	K>Ca
sheila	M;Aa
shelf	HhH7
shire	A=Af
shire of	B>Be
shop	<BFa
short	EGFb
shortly	aLBL
should	7S_F
should be	=ZW=
show	@PZI
show #	H@c>
show # nacht	IAe:
show _ #	?<i<
show _ nacht	IAe:
show _ the	YKW@
show _ your	?GDa
show on	UH@X
shown	UGd6
shown _ this	GGa@
shown _ your	ZU=O
shown below	:CcF
shown for	cR=<
shown on this	GGa@
shri	><@f
si	"9af
si _ a	>FaC
si _ alla	>AdH
si _ assegni	KFe9
si _ avez	*:~<
si _ da	XL@P
si _ desea	?Kc>
si _ di	@RD]
si _ el	6Gv0
si _ ha	@CUQ
si _ hubiera	H_S<
si _ la	:HTR
si _ le	HGaA
si _ lo	FIAa
si _ no	KMe;
si _ paga	>D_I
si _ pagó	HD8d
si _ per	I@@b
si _ rinnovato	>EUU
si _ règlement	G9VQ
si _ te	JH@_
si _ êtes	1HqE
si accettano	J7o6
si accettano assegni	KFe9
si aggiungono	HGc>
si applicano	KK@a
si domicilia	NOaB
si domicilia el	NOaB
si el	:CdD
si elle	M@RQ
si fa	UNW<
si liquida	IEl2
si liquida el	IEl2
si no	7U:e
si no paga	>D_I
si paga	.XOV
si paga a	@J^F
si paga in	>Lg7
si paga la	NO8h
si prega	GU?a
si prega di	GU?a
si ricordi	EKd9
si rinnova	aIHE
si rinnova da	XL@P
si ritira	EJ@a
si ritira il	EJ@a
si rivolga	B<@c
si tiene	5Kl@
si tiene el	7MgH
si votre	72]O
si votre règlement	G9VQ
si vous	";~?
si vous avez	*:~<
si vous êtes	1HqE
si ya	35S^
si ya pagó	HD8d
si è	;b=T
si è rinnovato	>EUU
siamo	Ia=F
siamo a	;d:H
sibl	=N7f
sibl discount	Ga;Y
sich	C=La
sich _ den	?CMa
sich _ weg	FJaE
sich den	FJaE
sich den weg	FJaE
sich der	J=aC
sich die	DGc?
sich eine	G@US
sich nach	BE?a
sicherheitsleistung	a7Z>
sichtbar	<39j
side	H?Ja
sido	8c7a
sido rechazada	C@c:
sie	:JIg
sie #	C>@h
sie _ #	=8WX
sie _ als	KY?Y
sie _ am	fB4S
sie _ an	A:bF
sie _ auf	IE>b
sie _ bequeme	CGa?
sie _ bezahlt	JDaB
sie _ bitte	@=H_
sie _ dauerauftrag	@?[J
sie _ deckung	bJD>
sie _ den	<6aK
sie _ der	H7i?
sie _ diese	M5dV
sie _ eine	GaGI
sie _ einen	aDH<
sie _ es	EI@a
sie _ für	Y[>E
sie _ ihre	DA<d
sie _ lastschriftverfahren	TLT@
sie _ mahnung	GaS8
sie _ nicht	sJ,G
sie _ rechnung	>aDJ
sie _ schreiben	E]P;
sie _ sich	W@<[
sie _ tragen	8A_O
sie _ uns	Y8?^
sie _ vertrag	MFd?
sie _ von	VaE>
sie _ weiter	IV[9
sie _ zahlen	J;WP
sie _ zu	^A8X
sie _ zum	GJ3m
sie ab	CAg8
sie als	AOe4
sie am	J@Fa
sie am #	I@7c
sie am lastschriftverfahren	TLT@
sie auf	Q<JU
sie bei	6;[Q
sie bei der	:?^J
sie bereit	JDaB
sie bereit bezahlt	JDaB
sie bezahlen	@7I_
sie bitte	9GaQ
sie bitte an	JNi9
sie bitte noch	KOaC
sie brauchen	k=3K
sie brauchen nicht	kA6?
sie das bequeme	CGa?
sie den	8:V[
sie den betrag	A@aM
sie die	5@QZ
sie die rechnung	JIf?
sie dies schreiben	E]P;
sie diese	2UWP
sie diese mahnung	JHc;
sie diese rechnung	>ZEU
sie diesen	L^G@
sie direkt	X@_5
sie ein	IMh:
sie einen	;CaK
sie erhalten	Sd9D
sie erhalten eine	Mb@E
sie es	D?@d
sie es bitte	F@G^
sie für deckung	bJD>
sie haben	8J7k
sie ihre	@^X7
sie in	RH=_
sie ist	aO,Y
sie kostenlo	D_V4
sie können	H?o3
sie mir	MN<d
sie müssen nicht	]a>;
sie nach	?BNY
sie nehmen	[=S4
sie nehmen am	hD6@
sie nicht von	L=K[
sie nicht zu	eG?;
sie nur	Y/aD
sie selbst	?DI^
sie sich	P@VJ
sie sich den	FJaE
sie sind	Ij;:
sie uns	N?[I
sie uns an	?IOU
sie uns den	GFo1
sie uns einen	aF@?
sie unsere	Bg4H
sie unsere rechnung	Jb>C
sie zahlungen	;Lh9
sie zu	8AZU
sie zu tragen	8A_O
sie über	@@<e
siehe	;b3H
siehe _ vom	C_<H
siehe neue	HbE<
siempre	S74_
siepe	F@Ca
siepe e	GAEa
siete	aAP@
sig	F+2m
sig ra	Q=BX
sign	a?BO
sign _ for	;I^K
sign up for	;I^K
signant	CKe>
signant ce	CKe>
signature	5AFb
signer	DIcC
signez	ILaA
signor	>B;f
signora	AV:]
signé	:=Lb
signé _ #	@BAc
signé le	==>f
signé le #	@BAc
sigu	W>[B
sigue	,4fQ
sigue _ pagar	C@g<
sigue pendiente	=CYQ
sigue sin	C@g<
sigue sin pagar	C@g<
siguient	@BDa
siguient _ la	HLaB
siguient a	FJaD
siguient a la	HLaB
siguiente	N8YJ
siguiente :	^G=W
siguiente _ #	fLA;
siguiente _ de	BGcB
silver	CFCa
sim	TF9a
similar	JI>d
simile	5t:-
simplifiez	BEb@
simplifiez _ la	BEb@
simplifiez vous	BEb@
simplifiez vous la	BEb@
simulación	:o70
simulación de	:o70
sin	0hKG
sin _ de	1Wd1
sin _ despué	G<TV
sin _ en	5<n:
sin _ la	Ef:E
sin _ no	JI>a
sin _ por	Cf==
sin _ se	C?[R
sin abonar	F?bH
sin aviso	M@d=
sin cargo	4g1Z
sin compromiso	KaE:
sin coste	NXW:
sin domiciliar	C3s2
sin efecto	;~4%
sin efecto la	Ff?:
sin interes	=C^N
sin necesidad	HGd<
sin necesidad de	HGd<
sin pagar	/+aX
sin que	^FM;
sin validez	C]U6
sin valor	Fo7/
since	B:P]
since #	6H?n
since _ last	>IBa
since _ ¤	_FN;
since admission	aHO8
since admission ¤	aHO8
since last	@Fj:
since you	:EQ]
sincerely	B=Ca
sind	,GSa
sind #	D?Cb
sind # ¤	KI?_
sind _ #	JCBb
sind _ im	KLf:
sind _ ¤	KI?_
sind nicht	IVU<
sind noch	LI?a
sind wir	B9J_
sind zu	CD?d
sindacale	aAO8
singapur	FG@b
single	F@Ba
singola	A>Cd
siniestro	<>aU
sinistre	@L@a
sinistro	U1E[
sinistro #	d2-]
sink	;;?k
sink fund	>?@g
sinon	IC?a
sint	<=?f
sir	D@Dc
sirve	@aN<
sirve para	CaE@
sistema	=?6j
sister	?A@e
site	>>Kc
sito	;?XV
sitt	FJBc
situation	36gI
six	8:Ck
ski	bB;K
skifreizeit	:JAa
skip	96Od
skip one	MOb>
skonto	=CTT
skonto bei	MNa>
slip	J>Ca
slip below	]H;T
small	9:<l
smc	GEGa
smile	?<Df
sms	E?ZP
smt	E>Ea
snel	FGaI
so #	BCBd
so _ #	GH>e
so _ bill	@Ic?
so _ can	dG;C
so _ don't	eV;=
so _ full	GBaB
so _ have	V=[:
so _ ignore	][:?
so _ is	aNE@
so _ it	<HBg
so _ money	@L_E
so _ pay	9aOK
so _ payment	WaB=
so _ sie	7Wb=
so _ subscription	M]M=
so _ the	YF>Q
so _ us	LOa?
so _ wir	M?bB
so _ year's	FXY>
so _ you	<Jj>
so _ your	cL=@
so _ ¤	<aNL
so call	HNaB
so could	AJm6
so could you	@Ki;
so don't	9a9a
so far	A@<f
so lesen	Da?A
so lesen sie	Da?A
so no	]aA8
so no payment	WaB=
so please do	WM[7
so please don't	]XA@
so please ignore	][:?
so please pay	=IYP
so that	SF^=
so the	7Xi0
so the full	GBaB
so there's	TVS@
so this	P]Y4
so this is	aGS8
so this year's	FXY>
so verhindern	<?aE
so verhindern sie	<?aE
so we	=CYP
so we'll	aA8P
so we're	bC>@
so you	l:O*
so you can	dF;A
so you don't	aMBE
so you have	V=a8
so your	DaW>
so ¤	JK@a
so ¤ #	JK@a
sobald	<9m0
sobre	8;ZO
soccorso	C=Cc
social	a)KN
social #	4Cl7
social _ ayuntamiento	_F?E
social _ benefit	eL<A
social del	_F?E
social del ayuntamiento	_F?E
social el	h@6:
social paga	LIa6
social security	PJX:
social security benefit	eL<A
sociale	[-YD
sociale _ #	;=l6
sociale applicato	aJF6
sociale il	<Hh9
sociale è	aF<T
sociali	b>L9
society	:MJ_
società	eD6C
socio	IaR<
socio :	XBU?
socio : el	XBU?
socio _ de	B[X<
socio _ el	XBU?
socio _ quota	]X=C
socio con	>EeE
socio onorario	9i;9
socio sin	E=eF
sociétaire	B<Cg
société	K<Ld
sofern	CGg@
sofern der	JGc>
sofern sie	ENaC
sofort	;&mD
sofort fällig	A0fF
soggiorno _ carico	YGQ=
soggiorno a	YGQ=
soggiorno a carico	YGQ=
soglia	Bc>H
soin	=:aR
soit	>N7j
soit #	@Q:e
soit # ¤	ES?^
soit _ #	BLEd
soit _ ¤	ES?^
sol	GHAa
sola	bN<B
solange	B@Ad
sold	6aOJ
sold _ #	@bD@
solde	PZa6
solde _ #	6[@Y
solde _ de	FDaE
solde _ immédiatement	J@aA
solde _ payer	_:8P
solde _ régler	GMl1
solde _ votre	S?a5
solde _ ¤	e:7U
solde _ à	8I<i
solde antérieur	&"mc
solde de	S]H?
solde de #	:^OC
solde de votre	iL==
solde devient	KBb?
solde dû	d5.T
solde en	=7XZ
solde exigible	93k=
solde nul	mA23
solde à	L1f@
solde à payer	_:8P
solde à régler	GMl1
solde à votre	9?l<
solder	aDBA
solder cette	aDBA
soldé	i2G6
soldé par	k567
soldée	mHD.
soldée par	kP5/
soler	;<Ch
solfège	?JaD
solicitada	>=o1
solicitar	REb7
solicitar el	GHb@
solicitor	48Ci
solicitud	<Cm2
solicitud de	BKf7
solidaire	HGa@
solidaritätszuschlag	?8Bi
solito	eE=F
sollecito	-BAk
sollecito _ #	F?:g
sollten	D:QX
sollten _ bereit	JDaB
sollten _ den	IAh9
sollten sie	E;YQ
sollten sie bereit	JDaB
sollten sie den	IAh9
solo	[XL8
solo _ efecto	CbG>
solo _ la	H<dD
solo _ socio	:Bi9
solo a	CXZ@
solo a efecto	CbG>
solo come	V@Z:
solo il	^M?L
solo para	9gT<
solo para socio	:Bi9
solo per	aa1=
solo se	<;dI
soluzione	O?G]
some	4<t-
somm	8bJJ
somma	Nb@A
somme	^=AW
somme _ #	SL>]
somme _ avec	cBC<
somme _ débitée	ALaE
somme _ exigible	C@SR
somme _ intervention	aH?C
somme _ le	?B:k
somme _ sur	eH@<
somme _ été	bBEB
somme a	bBEB
somme a été	bBEB
somme compensée	cBC<
somme compensée avec	cBC<
somme est	]B@W
somme reste	CEd>
somme sans	aH?C
somme sans intervention	aH?C
somme sera débitée	ALaE
somme sur	@H^N
sommersemester	CCGb
sommersemester #	CCGb
son	M0XT
son #	@F9g
sonderumlage	??Ae
sono #	C9UZ
sono # ¤	LHd;
sono _ ¤	LHd;
sono allegati	VG>[
sono state	Yh40
sono stati	bHD<
sons	64<o
sonst	Y@3a
sont	A:R^
sont _ compri	KKc9
sont _ facturé	EHaD
sont _ sous	IBb>
sont _ à	cMA@
sont exonéré	D<n.
sont pas	GEc?
sont pas compri	KKc9
sont prélevé	IJa;
sont réglé	jJ<4
sont à	9DL^
soon	8?XX
soon as	=B]N
sorgen	aB;K
sorgen sie	aB;K
sorry	7^EO
sorry _ bill	CaE@
sorry _ the	JHbB
sorry we	?Z<V
sorry we bill	CaE@
sort	O<Ha
sort code	@BTW
sort it	FIEd
sortie au	H_>N
sospende _ pagamento	GEe:
sospende il	GEe:
sospende il pagamento	GEe:
sospensione	?@NY
sospensione delle	BCl2
sospesa	4?ZW
sostituisce	@.{1
sostituisce _ fattura	K;h@
sostituisce _ n	H6gB
sostituisce _ precedente	?Bh;
sostituisce il	FFc>
sostituisce il precedente	FFc>
sostituisce la	B0t:
sostituisce la fattura	K;h@
sostituisce la n	H6gB
sostituita	8w8,
sostituita _ bolletta	?eE8
sostituita _ fattura	@l=7
sostituita _ n	GaEB
sostituita dalla	8w8,
sostituita dalla bolletta	?eE8
sostituita dalla fattura	@l=7
sostituita dalla n	GaEB
sostitutiva	JKa;
sostituzione	5[=a
sotto	5f8P
sottoscritto	:FbR
souffrance	BEaD
soumission	:Ac>
source	_>b(
source _ your	]K@G
source by	bG=B
source by your	]K@G
sous #	>8^N
sous # heur	C;6i
sous _ heur	C;6i
sous _ jour	?<aI
sous garantie	Zf%.
sous réserve	BEl2
souscrite	>DGe
soweit	CH=b
soy	>=?e
sozialamt	kI7<
sparen	7Do7
sparen _ sich	?Fe?
sparen sie	:El:
sparen sie sich	?Fe?
spart	CJe=
special	2;aa
special assessment	6AeU
specimen	/}1%
specimen not	JbAD
spedita	>XX6
spedito	<;f?
spedizione	Ua@F
speed	BDIa
spend	H=>c
sperre	?AZO
sperren	@G>d
sperren wir	AG@b
spesa _ carico	aI:F
spesa _ la	B@RY
spesa a	aI:F
spesa a carico	aI:F
spesa non	MaR?
spesa per	5>Ta
spese	TFZ@
spese _ #	7:n2
spese _ :	8FNZ
spese _ a	M=d3
spese _ diffida	@B=c
spese _ e	=FOa
spese _ giustizia	ZAQ9
spese _ incasso	8Jm;
spese _ insoluto	<[Z1
spese _ lite	^6U?
spese _ notifica	CDBb
spese _ saldate	mG74
spese _ stato	VDX<
spese a	aB9G
spese condominiali	[E>T
spese del	=E@d
spese dello	VDX<
spese dello stato	VDX<
spese di	RV?P
spese di diffida	@B=c
spese di giustizia	ZAQ9
spese di lite	^6U?
spese di notifica	CDBb
spese per	.9r4
spese per insoluto	@;f;
spese straordinarie	[?M<
spesen	@6_Y
spett	=9?h
spett le	=9?h
spetta	9DG_
splatnosti	GEFa
split	?F?f
sponsor	r0L.
sponsor's	KZ^>
sport	a/a8
sport _ ¤	@L_F
sportabonnement	SJU?
sportello	G?YR
sportello _ il	IIGa
spot	?HAb
spread	>HH^
spring	537s
spring term	BF@i
spurgo	NKZ7
spät	>9g;
spätesten	?>OY
spätesten _ #	GE5l
spätesten am	EG9i
spätesten am #	II<e
spécimen	,~E"
spécimen _ chèque	C?d@
spécimen de	C?d@
spécimen de chèque	C?d@
squad	_>@I
square	a?>F
sr	517s
sra	<0=o
srd	SiAA
srd #	[,Z@
srl	[;0a
ssa	DABa
ssn	_>CL
st	A9Fr
st #	>Od@
st # th	>Od@
st _ #	ANJa
st _ th	>Od@
st february	AMNa
st half	;KLg
st march	aMC>
st payment	>NHc
staan quitte	bX7.
staat	N>Ja
staat _ #	>[CQ
staat _ de	VB7Y
staat _ op	SE^;
staat _ open	9:^L
staat dan	_LF@
staat het	GH<e
staat nog	39UW
staat nog open	;;YP
staat op	SBU@
staat open	ID_@
stad	;>[V
stadt	::9k
stadtkasse	E@TY
stadtwerke	9:Bj
staff	b49L
staff _ #	a@FE
staff park	bJG:
stage	?ILZ
stamp	G5>e
stampa	<e>?
stand	?FeE
stand _ #	EHBa
stand _ is	KNc<
stand _ receiv	jG=5
stand charge	986k
stand order	e>s"
stand order is	KNc<
stand order receiv	jG=5
start #	CLFd
start _ the	=Mn7
start _ your	BHh;
start with	LFm.
start with the	=Mn7
start with your	BHh;
startgeld	SbT0
startgeld wird	ZFa<
stata	5dSA
stata _ per	E[T7
stata addebitata	^6V9
stata revocata	@Ac@
stata rifiutata	5Al:
state	L[2T
statement _ #	T[8D
statement _ account	D=Df
statement date	:?Aq
statement is	U>TI
statement no	EgB7
statement no #	EgB7
statement of	]Z4@
statement of #	f;C<
statement of account	D=Df
stati	aG>L
stationnement	DDAb
stationärer	I@>c
stato	STf"
stato :	WNc%
stato : annullata	Ao2G
stato : eliminata	8j3;
stato _ annullata	Ao2G
stato _ dal	XX@E
stato _ dalla	Z@T?
stato _ e	C]@T
stato _ eliminata	8j3;
stato _ il	:7eH
stato _ non	E[@V
stato _ per	DcA>
stato annullato	DaAH
stato archiviato	AaAD
stato prelevato	aF>J
stato respinto	;EgD
stato respinto dalla	;EgD
statt	IU4a
statu :	LwZ"
statu : annulliert	Hd>I
statu : geannuleerd	Ac9A
statu : ingetrokken	Be8@
statu : revers	=g8<
statu : storniert	Gi8I
statu : void	:m17
statu _ annulliert	Hd>I
statu _ geannuleerd	Ac9A
statu _ ingetrokken	Be8@
statu _ revers	=g8<
statu _ storniert	Gi8I
statu _ void	:m17
statut	VP^&
statut :	VP^&
statut : annulé	Cj5H
statut : annulée	Bm5J
statut _ annulé	Cj5H
statut _ annulée	Bm5J
stavolta	:HbN
stay	O:LZ
std	;R<Z
std _ #	FW>Q
std à	FW>Q
std à #	FW>Q
steht	13Wb
steht aus	9<gB
stellen	@<La
stellplatz	>@Be
step	<EBj
sterbegeldversicherung	^HJ>
sterilizzazione	e4K?
stern	A<Df
stessa	:Lf@
stesso	B;i;
steuer	1[LP
steuerabzug	:?aI
steuerabzug _ lohn	:?aI
steuerabzug vom	:?aI
steuerabzug vom lohn	:?aI
steueramt	79>i
steuerlich	K=bH
steuernummer	@DMd
steuernummer _ #	@DMd
sticker	G=@b
still	/,qK
still _ come	EH>a
still _ on	CK?f
still _ pay	9IVP
still _ to	GGm2
still at	ZOX>
still due	K:e?
still has	ILl3
still has to	ILl3
still open	?G[L
still owing	IH?b
still stand	C3r/
still to	9FOZ
still to come	FJ?a
still to pay	9IVP
still unpaid	D?]M
stimata	=VNS
stimati	>7j7
stipendio	n0?0
stop at	DOCb
stopgezet	2ASa
stopp	Z@OI
stopp _ your	XF]3
stopp from	mI71
stopp from your	eK?=
stopt	>GcD
stor	:9f>
storage	775t
store	W8AQ
stornata	7o@*
stornata _ #	Bc>?
stornata _ con	Me:L
stornata il	Bc>?
stornata il #	Bc>?
stornata in	A>j9
stornata integralmente	Ke=G
stornato	6ZX7
stornato _ #	:cI;
stornato il	:cI;
stornato il #	:cI;
stornato la	E:fC
storneringskosten	37fO
storneringskosten _ #	E>g;
storneringskosten ¤	E>g;
storneringskosten ¤ #	E>g;
storniert	7kU"
storniert #	IYM?
storniert # ¤	N=dD
storniert _ #	?aS4
storniert _ entstehen	MaBD
storniert _ ¤	N=dD
storniert am	Ag:@
storniert am #	Ag:@
storniert der	F:fA
storniert es	MaBD
storniert es entstehen	MaBD
stornierte	L@aI
stornierte rechnung	L@aI
storno	>pJ'
storno _ #	D<g7
storno _ fattura	LdAB
storno _ rechnung	M^?F
storno totale	Lc=F
storno totale fattura	MaGB
storno zu	M^?F
storno zu rechnung	M^?F
stornogebühr	<'},
stornogebühr #	H;g<
stornogebühr _ #	J=aF
stornokosten	;6m?
stornorechnung	Du42
stornorechnung _ re	IaG?
stornorechnung _ rechnung	MaBD
stornorechnung zu	Fo;4
stornorechnung zu re	IaG?
stornorechnung zu rechnung	MaBD
stort	Z;KP
stort het	a<Z>
storten	-3y0
storten wij	GIi6
strada	E=9e
straight _ us	bJI:
straight to	bJI:
straight to us	bJI:
stralciato	2u+0
straordinarie	[?M<
strata	aD<R
strata _ #	@HH^
strata levy	fG>?
strata plan	@HH^
strata plan #	@HH^
straßenreinigung	54@q
street	:=An
stretch	KLk5
stretch to	KLk5
strictly	??aE
strictly #	CEc=
strictly # days	CEc=
strictly _ days	CEc=
strippenkaart	Y2m*
strom	05Em
stroom	=:8l
struck	:a>I
struck off	B?Ea
struck out	?eB8
structurée	=D^X
structurée _ #	CHJd
struggl	MIDa
struttura	R?c0
struttura e	@IbJ
stub	?<aL
stub _ payment	F>TR
stub with	@<^I
stub with payment	F>TR
student #	<B>d
student _ company	_JJ<
student copy	_9;R
student loan	_JJ<
student loan company	_JJ<
student whose	GOc=
studente	aHQ0
studi	S=SQ
studio	NX2T
studio _ #	GEHa
studio con	[J@V
stuk	HFa@
stunde	28m6
stunden	/bOA
stundung	;>j:
stuur	7<TR
stuur _ kopie	FIbC
stuur een	FIbC
stuur een kopie	FIbC
stuur het	DHp-
stuur je	JNa?
stuurt	=BcH
style	D@:f
su _ #	0jXF
su _ :	SY<O
su _ ;	AMcE
su _ a	hBDB
su _ abone	?=h<
su _ anterior	;F>f
su _ atenderá	iE7B
su _ bancaria	gF6W
su _ corrente	=NdM
su _ corriente	aN@H
su _ cubre	YBR=
su _ de	]4RJ
su _ del	9Cq.
su _ di	xI"P
su _ en	Y@T>
su _ este	cF?>
su _ fija	TB[=
su _ gracia	P>b'
su _ ha	4IeI
su _ habitual	hNA9
su _ la	[LY5
su _ le	BKaG
su _ no	?X]5
su _ nos	9EH_
su _ para	FFcE
su _ periódica	cED8
su _ por	Ld<;
su _ quedó	8J_T
su _ se	VD:^
su _ si	?ISX
su _ sin	SFT<
su _ veterinario	MI]<
su _ y	OM_4
su _ ya	SFY=
su _ ¤	=Ad@
su archivo	BXT;
su aseguradora	W@T?
su baja	GCcG
su banco	W3TJ
su banco ;	CLaE
su banco atenderá	aJ?J
su banco el	9EgN
su banco ha	8HYU
su banco no	a8a3
su banco nos	9EH_
su caja	_MG@
su cargo	4;aU
su carta	SZP+
su carta #	=]a-
su carta di	yJ"L
su compañía	aDS3
su compañía de	^GJ;
su consumo	E9VQ
su conto corrente	=NdM
su contrato	CFEa
su cuenta	a>]+
su cuenta :	aNAF
su cuenta a	bN=H
su cuenta corriente	aN@H
su cuenta de	gM>;
su cuenta y	ZKO@
su cuota	YB]4
su cuota en	@Nc@
su deuda	HGbC
su domiciliación	GFh8
su empresa	aAV-
su empresa le	CLb?
su empresa no	@Mc@
su entidad	ZC@Y
su entidad atenderá	bH?E
su factura	XA>Z
su favor	K^G>
su favor de	T@SJ
su iban	YF_6
su línea	C@aK
su padre	hA<<
su pago en	VE?T
su pago gracia	P>b'
su patrón	]GM9
su pensión	bID=
su permiso	:IaJ
su piso	DGaB
su plan	SAZ?
su plan veterinario	MI]<
su póliza	P6^A
su recibo y	GJaE
su recurso	DaP9
su recurso y	EQX?
su saldo	X?DZ
su saldo a	^AQ<
su seguro	G4dH
su seguro cubre	YBR=
su seguro de	;LQ^
su seguro del	PG]7
su suscripción	XM@X
su suscripción se	YN@V
su tarjeta	J[O>
su tarjeta :	]LS7
su tarjeta el	KG5]
su tarjeta ha	AAe;
su totalidad	8eJ7
su transferencia	SAb(
su transferencia periódica	cED8
su vencimiento	gFC4
su vencimiento la	YL[5
su visa	pF>.
sua	Z-OP
sua _ a	qC/7
sua _ di	Q@MW
sua _ e	>Kk8
sua _ ha	];]/
sua _ è	9<X[
sua assicurazione	bFG:
sua banca	iBC?
sua banca e	>Kk8
sua carta di	SDU@
sua nuora	c:R/
sub	??@d
subito	@9La
subject	;<Fe
subject :	>@@e
submitt	d5@E
submitt #	;DFg
submitt _ delta	SFU=
submitt to	h8A1
submitt to delta	SFU=
subs	I:N[
subs are	FJ@b
subscription	^XP6
subscription _ this	C^U=
subscription _ year	AV[>
subscription for	>]DL
subscription renew	hLD9
subscription this	AV[>
subscription this year	AV[>
succession	F9]S
successiva	?HcB
successivo	aI9M
sueldo	=<<f
suelta	4:p3
suit	7BKb
suite	9]PI
suite _ la	^J;W
suite _ votre	98m:
suite au	ID?]
suite de	X@V?
suite de la	aK?L
suite à	8L]K
suite à votre	>;g@
suivant	9=[R
sujeto	C@Da
sujeto pasivo	C@Da
sul	i,;S
sul _ #	5?=j
sul _ :	TNV?
sul _ conto	]EP@
sul _ del	aC@C
sul _ e	=G^Q
sul _ iban	>Hd@
sul _ il	dJ><
sul conto	T>XC
sul conto iban	>Hd@
sul conto il	dJ><
sul sito	=AXW
sul suo	eFE>
sul suo conto	eGG:
sull'originale	HEBa
sulla	t9D,
sulla _ carta	fK8I
sulla _ lasciata	dA9H
sulla _ non	8Cn6
sulla _ registrata	aL>H
sulla carta	e;P0
sulla carta lasciata	dA9H
sulla carta registrata	aL>H
sulla pensione	g?M4
sulla pensione non	;Hj:
sulla sua	dM:M
sulla sua carta	dM:M
sullo	k:75
sullo stipendio	k:75
sum	H0P_
sum _ ¤	CF8i
sum of	FH>e
sum of ¤	GI?c
suma	3>Kd
suministro	_/ET
summe	9S+b
summe #	=c5H
summer	95:o
summon	ELDa
sunday	D<=j
sunday _ #	AHLd
sunny	@;Bg
sunny tour	D?Eb
suo _ :	>GQT
suo _ corrente	aHI;
suo _ di	XJ>W
suo _ non	AWU:
suo _ restano	?JdA
suo _ ricorrente	aLS6
suo _ ¤	DEf=
suo bonifico	RC_3
suo bonifico ricorrente	aLS6
suo carico	;=ZR
suo carico :	@ISQ
suo carico ¤	DEf=
suo conto	nE@6
suo conto corrente	aHI;
suo credito	b7N7
suo credito restano	?JdA
suo debito	aM9S
suo pagamento	bCL'
superficie	FDEc
superior	DCp.
supersed	0Qs"
supersed _ #	4%x0
supersed _ invoice	C^U:
supersed by	;w*1
supersed by invoice	De;?
supplement	P2Ta
supplement _ paid	Y@N>
supplement have	Y@N>
supplement have paid	Y@N>
supply	6:9o
supplément	38mD
supprimé	,t14
supprimé par	3l4<
supprimée	4u3-
sur	eL;G
sur _ #	Cd7M
sur _ avoir	eA<B
sur _ carte	TAX2
sur _ compte	V@AZ
sur _ de	X=a=
sur _ dépôt	jF4=
sur _ gouv	ALe=
sur _ mois	=B]Y
sur _ n	Ce@@
sur _ paie	aJ@D
sur _ pension	e:T,
sur _ site	?KYP
sur carte	@d>A
sur cette	9<gH
sur cette facture	9<gH
sur demande	C@aE
sur facture	aLA.
sur facture n	Ce@@
sur impot	ELaB
sur impot gouv	ELaB
sur la	hF*S
sur la facture	[^<;
sur le	^=8X
sur le dépôt	eF;?
sur les	<3]a
sur notre	:HdF
sur notre site	?K]M
sur présentation	=?j>
sur présentation de	=?j>
sur salaire	a>R7
sur salaire paie	aJ@D
sur ta	dHD?
sur ta carte	dHD?
sur vos	TE:Y
sur vos prochain	TG@U
sur votre	h;@F
sur votre avoir	eA<B
sur votre carte	@Hd:
sur votre compte	^B<W
sur votre dépôt	aK=G
sur votre pension	a;W-
sur votre prochain	SI[;
surcharge	14Kk
surcharge _ #	GD?c
surcharge ¤	HD@b
surcharge ¤ #	HD@b
sure _ is	aLL?
sure there	aLL?
sure there is	aLL?
surgeon	@B@f
surrender	Cn15
sus	@SYF
sus _ de	a<U8
sus _ se	@e9?
sus _ y	GIaA
sus alegacion	@fP2
sus dato	CC@b
sus derecho	aBAB
sus tributo	KLaC
sus tributo y	KLaC
suscripción regalo	PHX7
suscripción se	YN@V
suscrito	WAa7
suscrito _ pac	YAa9
suscrito a	YAa9
suscrito a pac	YAa9
suspend	=9WR
suspend pas	E=QU
suspende	D@Ja
suspende _ obligación	KHaA
suspende la	KHaA
suspende la obligación	KHaA
suspendida	Gb@D
suspendió	C_N4
suspendu	<EL]
suspendue	=Ai>
suspension	:?Ed
suspension de	@H_G
suspensión	?FJa
suspensión del	ENBa
sustitución	E>e9
sustituida	>m7?
sustituida _ la	@n95
sustituida por	@n95
sustituida por la	@n95
sustituye	;<w0
sustituye _ la	?:q6
sustituye a	>5t6
sustituye a la	>5t6
sustituye al	A:k:
sustituye por	Ja@G
suva	d9W,
suya :	BNaH
suya : #	BNaH
suya _ #	BNaH
swept	C?Fd
swimm	N?UR
swimm _ the	XLa<
swimm on	XLa<
swimm on the	XLa<
switch	4BYU
switch _ direct	;IWP
switch to	:IYO
switch to direct	;IWP
syndic	L4Q]
syndic _ paie	L@a6
syndic de	TB<Z
syndicat	EG=a
syndicu	a@?Q
system	A?8i
szf	b?L7
számla	B>Ef
säumni	FDAb
säumniszuschlag	DB>d
säumniszuschläge	EY@P
säumniszuschläge _ #	EY@P
säumniszuschläge von	EY@O
säumniszuschläge von #	EY@O
séance	86q.
séjour	P:SS
séjour _ en	SHQ?
séjour pris	SHQ?
séjour pris en	SHQ?
sì	f@+b
sólo	:Ak?
söhne	aG7Q
t	>GAc
t #	F>Bg
t _ #	O>_C
t _ v	:d=J
t b	GeF;
t b v	GeF;
t m	U;[E
t m #	P?_B
t n	?@Fa
t n v	?@Fa
t w	HeB9
t w v	HeB9
ta	P30h
ta _ enregistrée	XJX8
ta carte	aEFG
ta carte enregistrée	XJX8
tab	@ESY
tabaccaio	@L]K
tabaccheria	EG9h
table	9B<j
taeg	A6;p
tag	V7MU
tag _ entlassung	[HN?
tag balance	YJ^;
tag bei	[HN?
tag bei entlassung	[HN?
tage	W<=]
tage _ #	AJAb
tage nach	aHAD
tage netto	2HXO
tagen _ abzug	ML@_
tagen _ erhalt	MNAa
tagen mit	NO?a
tagen ohne abzug	ML@_
tagliando	_G?B
taglio	/9Za
taille	C@>e
taille _ haie	C@>e
take	N@D^
take _ #	eHQ<
take _ from	<LKa
take _ payment	aLP>
take _ to	@EWP
take it	@GI_
take no	>AdF
take place	<YFX
take your	JKAa
take ¤	fHY4
take ¤ #	fHY4
taken	sFK+
taken #	z72&
taken _ #	[A8N
taken _ leav	EGaC
taken _ of	cA8G
taken _ the	9?eU
taken _ your	rA95
taken automatically	SA_5
taken from	T@@Y
taken from the	BD?d
taken from your	cDFA
taken off	ULa8
taken off leav	EGaC
taken off the	;Eg:
taken off your	jE69
taken on	aDN@
taken on #	aD7F
taken out	hF@9
taken out of	hF@9
taking	FEKa
tale	?GT]
tale addebito	ALbC
tale termine	HI@b
talk	GL?b
talk to	GL@b
taller	MM:e
taller de	E]<O
talon	+9YS
talon #	5?7q
talon _ dessou	HN>a
talon ci	HN>a
talon ci dessou	HN>a
talon détachable	?DXL
talón	>CZK
tamarack	;BHe
también	AD=d
tan	>=?f
tandart	<:<e
tandartspraktijk	A;>f
tandartspraktijk de	C@Ba
tank	BC?f
tanneur	DJGb
tantièm	9BGi
tantièm _ #	:DJj
tard	6CBl
tardar _ #	BMDc
tardar el	9KAf
tardar el #	BMDc
tarde	=?Bf
tardi	FJ_@
tardío	:DPa
targa	@>Bg
targa _ #	BACd
tari #	S?@^
tarief	B2;o
tarif	-bPE
tarifa	6W5W
tarifa #	E=Gb
tariff	;8@m
tariffa	>8bE
tariffa agevolata	GD>a
tarihi	DGHa
tarihi :	DGHa
tarihi : #	DGHa
tarihi _ #	DGHa
tarjeta	EAeA
tarjeta #	QaM"
tarjeta # denegada	?Ad:
tarjeta # operación	[9K1
tarjeta :	QB].
tarjeta _ #	Y6KG
tarjeta _ :	nD1?
tarjeta _ denegada	<@g7
tarjeta _ el	:h2Y
tarjeta _ en	S9a6
tarjeta _ la	]N:a
tarjeta _ operación	[9K1
tarjeta _ pasó	:Lj@
tarjeta _ sido	C@c:
tarjeta _ teléfono	FLd9
tarjeta con	_EJ>
tarjeta de	;K[T
tarjeta el	TF6T
tarjeta el #	PG5X
tarjeta en	<EEc
tarjeta guardada	U6Y-
tarjeta ha	AAe;
tarjeta ha sido	C@c:
tarjeta no	8KL[
tarjeta no pasó	:Lj@
tarjeta o	ILr-
tarjeta o en	LMd>
tarjeta por	FLd9
tarjeta por teléfono	FLd9
tarjeta que	aFK@
tarjeta regalo	]HM5
tarjeta terminación	O8V;
tarjeta terminación #	O8V;
tarjeta terminada	UFR=
tarjeta terminada en	UFR=
tasa :	?=Ja
tasa : #	?=Ja
tasa _ #	?=Ja
tasa _ basura	VA]3
tasa de	Q@^B
tasa de basura	VA]3
tasa por	Ac1V
tassa	E8YW
tassazione	:f9>
tasse	f5[,
tasse universitarie	fE:<
taux	@>?e
taux de	DAEa
tax	<EFi
tax #	F@Ee
tax :	O[P>
tax _ for	D]?K
tax _ inv	K]M<
tax _ pay	aN@N
tax _ so	ZL_9
tax _ to	aFV:
tax bill	LI>]
tax code	aJ[6
tax code so	ZL_9
tax invoice	4D_N
tax invoice inv	K]M<
tax payable	EJ>a
tax rout	aFV:
tax rout to	aFV:
taxe	K<K]
taxe #	8<Dk
taxe :	HKaE
taxe _ séjour	>HEa
taxe _ this	JNc>
taxe d'habitation	CDBa
taxe de	KE?b
taxe de séjour	>HEa
taxe foncière	6YSJ
taxe forward	JNc>
taxe forward this	JNc>
taxe reste	GJf<
taxe scolair	^JI;
taxpayer	2?@n
taxpayer :	FDEc
tb	HACa
te _ :	X<V@
te _ aan	:Hi7
te _ afgezegd	8:j:
te _ betaalde	LLa?
te _ betal	CH<c
te _ bij	<;aH
te _ dan	WN>Y
te _ geannuleerd	E:e=
te _ op	G8@a
te _ pasamo	bI@A
te _ tegen	?DF^
te _ vanaf	NO?a
te _ voor	:CeE
te _ zero	a]15
te _ ¤	GaT5
te betalen :	R=YB
te betalen vóór	HI@c
te betalen zero	a]15
te betalen ¤	G^Q9
te la	bE=O
te laag	<KJ^
te laat	1+v7
te laat afgezegd	8:j:
te laat dan	KN>a
te laat geannuleerd	E:e=
te late	CH<c
te late betal	CH<c
te lo	?GaQ
te maken	]?AS
te passen	DJaC
te rekenen vanaf	NO?a
te schrijven	KFa6
te storten	14l=
te veel	BDp+
te veel betaalde	LLa?
te vereffenen	A8cN
te vermelden	D@E^
te vervallen	<lA2
te voldoen	N:WK
te voldoen ¤	RGZ>
te worden	A>U[
tea	>C?h
teacher	FCHa
team	357q
tear	Am<9
tear _ one	Ja@C
tear _ up	Cf@7
tear this	Fg=9
tear this one	Ja@C
tegemoetkom	<a[5
tegen	S&fE
tegen #	8C4n
tegen de	;?t*
tegen het	i1C<
tegengeboekt	.w2,
tegengeboekt #	;hA8
tegengeboekt # #	;hA8
tegengeboekt _ #	2q72
tegengeboekt op	9e>>
tegengeboekt op #	9e>>
tegenpartij	cG>@
tegenpartij _ de	aK@F
tego	g4f%
tego _ uw	k<88
tego van	cBH7
tego verrekend	FLaC
teil	E6r'
teil der	6Bk9
teil des	IFa?
teilbetrag	D;@k
teilbetrag #	:@Fk
teilbetrag # #	@GKb
teilbetrag _ #	@GKb
teilbeträge	>?OW
teilen	@CRU
teilgutschrift	FJl4
teilgutschrift _ #	FJl4
teilhabe	cE@<
teilkasko	a:5O
teilnahme	:BgF
teilnahme _ lastschriftverfahren	?Ke8
teilnahme am	:Jj7
teilnahme am lastschriftverfahren	?Ke8
teilnehmen	TLT@
teilnehmer	<@aQ
teilnehmer _ lastschriftverfahren	?Ff<
teilnehmer am	?Ff<
teilnehmer am lastschriftverfahren	?Ff<
teilweise	'8pI
tejado	=BAe
telefon	:9Mc
telefonico	S=WC
telefonisch	BC@c
telefoon	@a;Q
telepas	q</B
telepeaje	MHi4
television	C@>a
television licence	ED@_
telken	PK?X
tell	G@PY
telt	;IXO
teléfono	?;XZ
temp	J9WW
tempo	F@Ab
ten	L]2T
ten #	cG:@
ten _ van	TU@K
ten _ verstuurd	CbE>
ten instalment	9E?h
ten laatste	6:6o
ten laste	Z1IO
ten laste van	Z1IO
ten onrechte	8m@6
ten onrechte verstuurd	CbE>
tenancy	d=I?
tenancy deposit	e=U4
tenant	;FIc
tender	i>C7
tender :	j>E7
tenemo	DCg9
tenemo su	FCh1
tenerne	L^H>
tenerne conto	L^H>
tenez	BdG9
tenez _ compte	BdG9
tenez pas	BdG9
tenez pas compte	BdG9
tenga	OaS8
tenga _ cuenta	;cN@
tenga conto	8dK;
tenga en	;cN@
tenga en cuenta	;cN@
tenga la	bKI7
tenga saldo	aD8W
tenir	AcFJ
tenir _ de	BXV@
tenir compte	AcFJ
tenir compte de	BXV@
tenni	@AFc
tenni club	DCGa
tenth	FICa
tenuta	f<;Z
tenuto	=Fh7
tenuto a	AJd;
tenzij	6GZa
tenzij u	7HaV
tenía	UJR<
ter	MTO@
ter _ van	<8i7
ter info	Sf95
ter informatie	YO6P
ter vervang	>:j1
ter vervang van	>:j1
tercero	D:aW
term	K5Ef
term #	:@=p
term :	]>X@
term : #	0BWU
term : dd	mH34
term : net	CLIa
term : strictly	CEc=
term _ #	/AXV
term _ dd	mH34
term _ net	CLIa
term _ strictly	CEc=
term _ ¤	FLBd
term's	iG@6
termijn	^.TP
termijn #	i>9=
termijn # van	nGA0
termijn _ #	_C?G
termijn _ mei	:HPa
termijn _ van	nGA0
termijn van	aJ@P
termijnbedrag _ ¤	?K>d
termijnbedrag op	SKc6
termijnbedrag van	WF>W
termijnbedragen	eBO/
termijnen :	?Lc@
termijnen : geef	?Lc@
termijnen _ :	hFAB
termijnen _ geef	?Lc@
termijnen _ ¤	cB>J
termijnen van	gB:I
termijnen van ¤	cB>J
termin	-1oC
termin am	A@d;
termin mehr	FKc<
termina	L?Ca
termina _ #	R@IW
termina con #	[HO?
terminación	L^V7
terminación #	L_V1
terminada	YCT:
terminada _ #	YCT:
terminada en	YCT:
terminada en #	YCT:
terminado	T5[F
terminado _ #	_E;R
terminado en	_E;R
terminado en #	_E;R
termination	@=OU
termination charge	FAg7
termine	L6=e
termine di	CF7e
termini	=;ZU
termini _ è	LaDG
termini nulla	LaDG
termini nulla è	LaDG
terminé	;Bi9
terminó	87]V
terminó _ #	8<ZW
terminó el	8<ZW
terminó el #	8<ZW
terpstra	B9Dc
terug	2Ko=
terug ?	OOd:
terug _ de	;AaL
terug _ het	;@k9
terug van	@BdC
terug voor	HHj5
terugbetal	6<PZ
terugboeken	HLc=
teruggaaf	a>V;
teruggeboekt	+ie1
teruggedraaid	)kf%
teruggeleverd	??_L
teruggestort	5q>"
terugsturen	DCaF
terugvragen	KKe9
terza	BEBb
terzo	YGP:
terzo _ :	YGP:
tesoriere	2a[>
tessera	>BK_
test	9H-m
test #	C>Ce
test print	Eh?2
tetto	AaCC
tevoren	?=]J
text	N@9b
textform	D@?b
th #	>Od@
th # th	>Od@
th _ #	-FYg
th _ th	>Od@
th _ usual	_ML=
th and	KOb<
th as	_ML=
th as usual	_ML=
th february #	?ILb
th instalment	ALJb
th january	<GEg
th january #	BJHb
th march	?JHa
th or	>Od@
th or #	>Od@
than	@CBl
than # hour	GGh8
than _ hour	GGh8
thank # #	=NIc
thank _ !	aE?G
thank _ #	iDf&
thank for	JV<W
thank you #	8Ij7
thank ¤	_JW6
thank ¤ #	_JW6
that	L;7n
that _ #	BF=e
that _ can	LNc=
that _ have	JV<a
that _ is	TL]=
that _ remain	KKb?
that _ ¤	BH<f
that date	?DaI
that is	JKBb
that the	^F:N
that we can	LNd=
that's	V=4[
that's #	BMKa
that's _ #	@C>e
that's _ right	cLI<
that's all	cLI<
that's all right	cLI<
that's ¤	BDAb
that's ¤ #	BDAb
the # day	G[P@
the _ !	=?Wa
the _ #	IaAQ
the _ :	9VIW
the _ above	8UMW
the _ amount	=9gI
the _ and	T<XH
the _ are	SC<[
the _ at	5@Ej
the _ automatically	4OmG
the _ balance	XV^1
the _ below	MCi8
the _ bill	==aL
the _ by	CHDg
the _ cancel	XM^:
the _ charge	<VZE
the _ child	ECaA
the _ clean	_IV5
the _ clear	BAEd
the _ come	M?PV
the _ cost	X9MO
the _ council	hGU3
the _ days	Ba>I
the _ debit	>FSV
the _ did	D_P8
the _ direct	hE@4
the _ door	@IKa
the _ driver's	dG?;
the _ due	a@FI
the _ fee	Q5o1
the _ fees	F[Y;
the _ filing	FYW8
the _ five	NLa@
the _ for	06Sf
the _ fund	Ie?<
the _ goes	ELHa
the _ half	GKEa
the _ has	a;PM
the _ have	HK?d
the _ hire	gIE8
the _ hour	F[Y?
the _ in	R>OU
the _ instalment	6IeG
the _ insurance	aLC@
the _ isn't	FL?d
the _ itself	KAf:
the _ just	dME;
the _ line	DI?_
the _ list	VB2f
the _ man	BFGa
the _ may	?GVR
the _ money	ELDa
the _ month's	>ObI
the _ music	aFX3
the _ must	JM=f
the _ named	FKa?
the _ not	J?<f
the _ notice	IDd9
the _ number	:B4n
the _ ombudsman	NN@a
the _ once	BBaC
the _ one	J1[V
the _ online	KMe7
the _ only	<?aU
the _ part	JNbE
the _ payment	aE9T
the _ plan	ZK[;
the _ please	FLaC
the _ portal	7Hh:
the _ portion	IEa@
the _ premium	YIZ>
the _ price	aMJC
the _ rate	aI;K
the _ remain	FHm0
the _ saved	SM[<
the _ sent	><aG
the _ shall	=G;g
the _ shown	W=a:
the _ side	ZLR@
the _ so	a=a/
the _ stand	H;eE
the _ this	W[@?
the _ to	>B^N
the _ under	iE=9
the _ visit	JaC@
the _ was	VYX3
the _ way	CMd?
the _ we	]CX>
the _ will	PA5_
the _ year	aC:U
the _ you	gAAG
the _ ¤	=X@^
the above	bCV<
the above sum	WH[>
the account is	^G@G
the amount	UBb<
the amount due	aM<L
the amount is	NMc>
the amount you	bM5S
the arrear	FMd=
the association	GE:e
the attach	Mb<K
the back	>DPY
the balance is	;EaJ
the balance of	?TJX
the bank	XH7Y
the bar	8U:_
the bill	9=cM
the bin clean	WKa9
the board	=FBi
the book	=B?h
the brace	Aa=H
the car	WaJ5
the card	bBU<
the card ending	eLF<
the card on	TK_9
the card saved	SM[<
the card we	dFP5
the card you	aHY1
the caretaker	DCAa
the case	J[@P
the case is	J[@P
the charg	L?c7
the check off	ZLV@
the claimant	DLAa
the clean	JLc@
the club	AbD?
the committee	;Oe=
the committee has	D^@K
the company	@N^G
the content	@JKa
the cost	8GaM
the cost of	>Hd=
the council	dET4
the council meet	VIX;
the council pays	[OW=
the county	g?P8
the county music	aFX3
the court	=cRA
the court may	>KVQ
the credit	d?=M
the credit on	cD?E
the customer	.CoE
the cut	bFQ:
the damage	DTc5
the date	JGaF
the date shown	VGa9
the day before	[NW@
the debt	FC?c
the deposit	b=CJ
the difference	[L[?
the direct debit	>FSV
the draft	@?cD
the due	bILC
the due date	bILC
the easiest	GNb?
the easiest way	GNb?
the estate	>[RE
the exces	aI:M
the executor	=aT4
the family	@Id?
the fee	U>@^
the fee of	IC=e
the figur	Y[@B
the file	HIDa
the final	gIQ3
the final balance	eJ=>
the fine	aEd1
the fine is	aM@F
the firm you	VKX@
the first instalment	<Lg;
the first of	8MGi
the first ¤	EN@a
the form	CIe>
the form overleaf	FMc>
the friday	BJFa
the full	8MaE
the full amount	>:Sa
the full balance	E[a0
the funeral	@[UB
the gate	GGCa
the half	]E>I
the hall	Kb=B
the handset	JcA=
the holiday	FJ@b
the home	^M?J
the hospital	a@O:
the house	5o87
the invoice	89Y[
the invoice date	NM8f
the job	GdB9
the last	?YYD
the last five	NLa@
the last month's	>ObI
the last one	@A[M
the late	:RXM
the late fee	H>g8
the late filing	FYW8
the mandate	KL_?
the mandate overleaf	KL_?
the matter	?E?e
the moment	DMaD
the money	S?f=
the morn	DMGa
the new	g9O<
the night	BHBa
the office	TE>[
the old	O?KW
the original	IIb@
the other driver's	dG?;
the other side	ZLR@
the other ¤	;L^]
the overdue	Ac:B
the park	H;dI
the payment	SJn.
the payment of	_NK?
the payslip	?Eo.
the penalty	DMi5
the penalty charge	GYX>
the period	IJBa
the phone	?E[Q
the place	G@^F
the plumber's	DEd>
the policy	JW6e
the post	=Ze4
the premium	N@n.
the price	ZJ_<
the rate on	]GQ;
the receipt	CDk4
the regatta	KXT;
the regatta did	KXT;
the remain	@U[F
the remain balance	HMb;
the rent	];^A
the rental	VN[<
the repairer	aGN=
the repairer direct	aGN=
the rest	?D9o
the right	>9aO
the right one	F<e>
the second	?D>i
the shop	BGGa
the society	B^@K
the student	DHk5
the subscription	?Kd>
the sum	3EdE
the sum is	EKaA
the sum of	JKAa
the tax	GK=b
the third	CJBc
the toll	M?f<
the total shown	aG?C
the treasurer	FFGa
the trial	[]C?
the tuition	CDaD
the tuition fee	FGb?
the university	aGK:
the upper	IFb>
the vehicle	ONa>
the visa	aIT;
the water	GDcA
the way	Z@@R
the week	CHDa
the whole of	UUR=
the wrong	A_W6
the year	PM>X
the year #	bFGA
the zoo	FbB?
the ¤	KaEJ
the ¤ #	KaEJ
their	G=Qa
their share	8JgB
them	M;Da
them _ once	JNc>
them _ the	ALDa
them at	JNc>
them at once	JNc>
themselv	S>a<
then	:7Lf
then #	CMJa
then # of	CMJa
then _ it	AMaD
then _ of	@LCe
then _ on	AKBa
then claim	?Gl3
then claim it	CMaB
there	_B9U
there _ no	@CXW
there _ noth	XO?R
there is	aI8R
there's _ #	CFcA
there's a	DABc
there's no	FY?[
there's noth	aJEB
there's ¤	CFcA
there's ¤ #	CFcA
thereafter	H=9c
therefore	5>P^
these	S9+n
they	L@9b
they're	@DAe
thing	_>8P
third	S5G[
third _ payer	[BU0
third party	[BU0
third party payer	[BU0
this	UWZ4
this _ :	M>1i
this _ a	2YUM
this _ an	:eDK
this _ and	RhE4
this _ are	hI9=
this _ at	aJ>K
this _ been	bG=D
this _ charge	G]L;
this _ for	I;o+
this _ from	b?R=
this _ has	UcB:
this _ have	WW>G
this _ in	jZ;-
this _ instead	F:RY
this _ is	ZUN>
this _ my	Gd=E
this _ need	IJbB
this _ no	Gd>>
this _ notice	Dh?5
this _ now	=DXU
this _ on	;Z_:
this _ payable	>GdB
this _ please	IKi7
this _ replac	B6q0
this _ subscription	FXY>
this _ supersed	A<f:
this _ the	K5aN
this _ through	hF=8
this _ to	A>WQ
this _ up	Ja@C
this _ was	Gd;J
this _ will	eBP8
this _ with	ZV^1
this _ within	DLcA
this _ you	;DhG
this _ your	c>b4
this _ ¤	SL=_
this account	TN9U
this account with	]HS=
this amount by	MH?a
this assessment	hM7J
this bill	IaZ2
this bill by	FIbC
this bill has	Gd:E
this bill in	aDDA
this bill replac	JAaD
this bill to	;EPV
this by	D>Ha
this by #	FH<a
this charge	?aQ9
this charge has	@aAF
this date	GDb>
this debt	K_?G
this document	<g==
this doesn't	FIb?
this fee	:Ik+
this free	BIaF
this from your	WOY>
this half	XEU?
this has	ZJ@V
this invoice	cOR5
this invoice has	XWI?
this invoice in	eO9<
this invoice is	GI_<
this invoice on	HfA9
this invoice replac	C<j4
this invoice supersed	@<d=
this is	<ITV
this is a	0JaP
this is not	YSM:
this is now	=DXU
this is your	@@UQ
this letter	EDDb
this month	>WWP
this notice	=MUQ
this notice is	XF=a
this one	LiF;
this one instead	F:RY
this one up	Ja@C
this part	E?b@
this part for	E?b@
this penalty	F^M9
this placement	VIX;
this policy	?>i;
this portion	C8ZP
this portion for	E9f?
this premium	Z[=B
this property	]GQ;
this renewal	>c[0
this statement	b<_-
this statement is	a?X8
this sum	]C?P
this tariff	HJb@
this term's	aKG@
this time	SaU4
this visit	PaC;
this year's subscription	FXY>
this ¤	GLaA
this ¤ #	GLaA
thoma	?<Bh
those	33^P
those who	FFBa
three	KI7b
three _ of	GJAd
three busines	JMd<
three busines days	JMd<
three days	eDP9
through	l7R5
through :	QK=Z
through _ #	SD=S
through _ tax	aJ[6
through _ the	cM=@
through on	cF:D
through on the	cM=@
through payroll	YF^2
through your tax	aJ[6
thru	BBCa
thu	GHIa
thu #	GHIa
thumb	GEHb
thumb garden	GEHb
thursday	7@=o
thursday #	AGGe
thwaite	DBGa
ti	V/GY
tick	EIAa
ticket	Z<PP
ticket #	J?:g
ticket _ #	3l*C
ticket _ carico	9EcB
ticket _ per	LCd9
ticket _ à	HMc@
ticket a	9EcB
ticket a carico	9EcB
ticket da	DKc@
ticket dovuto	JYN:
ticket modérateur	:AMZ
ticket modérateur à	HMc@
ticket è	DF?a
ticket's	WF?X
tidwell	:5;k
tiempo	GG@_
tien	_2ET
tien _ :	?Lc@
tien _ hacer	eF=8
tien _ van	gC;:
tien keer	OI=[
tien que	a:X2
tien que hacer	eF=8
tien termijnen	aAQ.
tien termijnen :	?Lc@
tien termijnen van	gC;:
tienda	5?Mc
tienda _ conveniencia	<IO_
tienda de	;IMa
tienda de conveniencia	<IO_
tiene	UN0d
tiene _ el	OH_;
tiene _ hacer	P8MU
tiene _ pagarla	?dD9
tiene _ pagarlo	Ab?L
tiene _ realizar	bBAC
tiene _ recibo	7KTZ
tiene domiciliado	<KaP
tiene domiciliado el	<Lh<
tiene el	5LfQ
tiene el recibo	7MgH
tiene que	Ra7W
tiene que hacer	P8MU
tiene que pagarla	?dD9
tiene que pagarlo	Ab?L
tiene que realizar	bBAC
tienen	0BiT
tienen _ hacer	>McF
tienen que	1Gq?
tienen que hacer	>McF
tienrittenkaart	a9^0
tier	S6e0
tier _ intégral	pE/=
tier _ refusé	?LaB
tier garant	.DsA
tier garant :	/EoC
tier payant	]7Y(
tier payant :	nF0E
tier payant intégral	pE/=
tier payant refusé	?LaB
tijd	<?US
tikkie	h7R/
tikkie is	a9Y:
tilburg	CAAa
till	>@5o
tilleul	]?7T
time	<JEc
time _ may	ILe9
time and	CJk4
time of	LNaA
time on #	BKCb
time so	aOBD
time ¤ #	YJZ?
timmerman	D:Be
tin	BH=h
tinte	DA=d
tip	,AiI
tip _ à	CJcB
tip sepa	4EaM
tip sepa à	CJcB
tipo	,(aM
tipo de	32d@
title	@E@e
title _ the	BHAa
titolare	8@fG
titre	Vg8B
titre _ dons	BbB>
titre _ nous	Be;A
titre _ recett	Fa@D
titre d'information	Z[@9
titre de	Ae9K
titre de recett	Fa@D
titre des	BbB>
titre des dons	BbB>
titre exécutoire	==QV
titulaire	V<WB
titulaire _ compte	@Ec=
titulaire du	@Ec=
titulaire du compte	@Ec=
titular	V-FW
titular :	9=?h
titular del	Z?9a
tl	;FLf
to #	8JIn
to # march	4KeA
to :	;DBo
to _ !	CGGa
to _ #	:DQ^
to _ :	>AUa
to _ about	GHAd
to _ account	n:R*
to _ and	_<3X
to _ are	EIBa
to _ banker	[IQ>
to _ bill	BLbB
to _ by	=GZV
to _ card	pIH+
to _ club	GcG<
to _ collect	dLE=
to _ date	JGe;
to _ dental	SFU=
to _ draft	hMB:
to _ ending	S]3F
to _ february	CKLa
to _ for	r248
to _ from	?J>d
to _ future	<MbH
to _ if	BDk6
to _ includ	INAa
to _ invoice	bG>A
to _ it	DQAa
to _ march	4KeA
to _ my	@N_E
to _ next	<G_H
to _ no	aIE=
to _ of	BJBe
to _ off	cM7N
to _ office	GD@c
to _ on	5BT]
to _ one	FLaG
to _ or	HMCa
to _ paid	-GaT
to _ payment	FJdB
to _ rent	FKa@
to _ settl	?NKb
to _ the	9?aV
to _ to	TL>Z
to _ university	WIY@
to _ up	TGf7
to _ us	ZGa?
to _ with	1GaP
to _ your	.Ur5
to _ ¤	I[.f
to a	CFLa
to and	INAa
to and includ	INAa
to avoid	DE9j
to be	a<PL
to be collect	dLE=
to be debit	cJA>
to be draft	hMB:
to be in	CKHa
to be paid	-GaT
to cancel	I;gA
to cancel your	MJb?
to card	Ka8F
to card ending	Ka8F
to change	BNbD
to charge	BMa@
to clear	IIk4
to collect	3AiH
to collect your	<KeD
to collection	7Bi8
to customer	>g9=
to date	.H^Q
to delta	SFU=
to delta dental	SFU=
to do	^=HJ
to do a	aKE=
to enroll	GJc=
to follow	=e4@
to get	CH<e
to hand	GNc=
to have	0FcW
to have your	=Nh;
to hold	HMEb
to it	9=cN
to keep	FI8h
to keep your	FN>c
to master	aFV:
to master account	aFV:
to mastercard	cKE<
to mastercard #	aNFA
to me	HJFa
to medicare	aE@A
to meet	MM@a
to new	E_@B
to our	==WU
to our solicitor	HKd;
to parent	aA^7
to patient	X9b1
to pay :	@?YT
to pay by	>IeF
to pay in	JOAa
to pay off	cM7N
to pay this	ZZ6V
to pay your	SK[>
to pay ¤	W??^
to payer	:Ij9
to read	CcB;
to read your	CcB;
to renew	?JF]
to ring	^MY7
to ring us	^MZ7
to secure	I?c?
to see	DADb
to set	>Gi7
to set up	GKb<
to settle	]9Y9
to settle this	XJ_8
to stay	DIe>
to switch	CMaF
to take	@MN]
to that	JGd=
to that date	JGe;
to the card	nI;2
to the club	GcG<
to the university	WIY@
to them	@DLX
to them at	JNc>
to this	a@>R
to us and	bJA>
to us by	FI@c
to visa	cME@
to waive	G8f<
to you for	f:;B
to you in	C_>P
to your	l9a%
to your account	:Eo2
to your banker	[IQ>
to your card	[NX<
to ¤	KG:d
to ¤ #	KG:d
toca	5CR]
toch	B=aC
today	.3mS
today _ claim	@Ck6
today and	:Ek7
todo	[9CV
todo _ mese	bL@B
todo _ recibo	=GWX
todo el	]K8Z
todo los mese	bL@B
todo los recibo	=GWX
todo pagado	gM>5
toegekend	EhI)
toegepast	b0^*
toegezonden	CZa6
toeristenbelast	=@Cg
toernooi	AaL6
toernooi afgelast	AaL6
toeslag	B;eH
toeslagen	@=US
toestemm	EJi6
together	]99S
together with	fMI;
told	?H;h
told us	AJ>e
toll	F0Qb
toll _ #	@FDb
toll _ ¤	bCUA
toll of	hG]0
toll of ¤	hG]0
tollgate	BHHa
tom the	IXY4
tom your	SM[<
tom's	]Ha1
toma	9??g
tomador	FV8^
tombe	>cAB
tomo	EIEa
ton	?D;h
tonelli	^5<L
tonte	aAH<
too	G9XP
too late	aMS<
too low	BGj6
took	^A;I
took _ of	aC<E
took care	aC<E
took care of	aC<E
top	Q6B]
top #	:=5l
top up	7G_J
topp	]HV<
topp _ automatically	]HV<
topp up	]HV<
topp up automatically	]HV<
tornato	B7p.
tornato insoluto	E<g8
torneo	@NTP
torneo _ suspendió	EQ[;
torneo se	EQ[;
torneo se suspendió	EQ[;
tort	@b<J
tot	"GjM
tot #	796v
tot # januari	IGBb
tot _ januari	IGBb
tot de	<9p0
tot nihil	Bh88
totaal	4.Bo
total	:]-j
total #	C7>l
total # #	GCEa
total # ¤	MBCa
total :	a;?V
total _ #	TQ.^
total _ :	>s,0
total _ by	MM=d
total _ due	CEAh
total _ la	V]E:
total _ n'avez	7fEF
total _ on	]G?J
total _ pagar	G@Ha
total _ parcialmente	KGb=
total _ ¤	=U5d
total _ à	AV<R
total a pagar	G@Ha
total amount	AIBc
total de	Oc:K
total de la	[WG8
total due	B@Oa
total due by	MM=d
total due ¤	JI@e
total ht	D=Db
total now	KBAe
total now due	LGBd
total o	KGb=
total o parcialmente	KGb=
total pendiente	F=?e
total shown	aG?C
total sur	;gBA
total sur la	>gCH
total ttc	D<Gg
total vous	7fEF
total vous n'avez	7fEF
total ¤	R7:c
total ¤ #	T<<^
total à	>CFb
totale	<j6M
totale #	6;Td
totale # ¤	8<Tb
totale :	a<9K
totale _ #	Bi6:
totale _ cartella	GaF>
totale _ da	DX=]
totale _ n	MaGB
totale _ pagare	a3FR
totale _ ¤	0IPa
totale accordée	Dg9:
totale bolletta	F=Ea
totale da	[1DV
totale da pagare	a3FR
totale de	Fc@?
totale della	Bh>;
totale della cartella	GaF>
totale documento ¤	EWR<
totale fattura	MaGB
totale fattura n	MaGB
totalidad	8m=6
totalidad _ la	;g<<
totalité	]gH%
totalité _ cette	@^GG
totalité _ la	Aa9Y
totalité _ le	cG<G
totalité _ loyer	UFU?
totalité de	Jd3S
totalité de cette	@^GG
totalité de la	Aa9Y
totalité du	g7G4
totalité du loyer	UFU?
totalité par	hF6C
totalité par le	cG<G
toujour	*3dX
tour	/::s
tous	@:<i
tout _ de	B=n3
tout _ entraîne	HD>b
tout les	CHk4
tout paiement	<Hg;
tout seul	IG?a
toute	64Z]
toute _ de	>>j8
toute demande	JBf9
toute réclamation	HI:d
toute séance	HAb@
town	56>r
town council	B?Cd
tps	>?>i
tps #	GFEa
tps # %	GFEa
tps _ %	GFEa
tra	?^<a
trabajamo	=A[S
trabajo	3o>?
tracciabile	A@OV
trade	?GWV
traffico	=>Na
tragen	2=iF
train	,r/4
train #	=@Nf
train and	J<Da
traitement	dF@=
tramitada	DBf>
tramite	p=37
tramite _ il	c@B@
tramite addebito	aL?J
tran	>;Ag
tranche	BBEb
tranquila	n=82
tranquillo	gH>8
transaction	_>;O
transaktion	G@g2
transazione	U-[6
transazione negata	(0s;
transcurrido	B@OY
transcurrido el	EFaA
transfer	>DKc
transfer :	>NAb
transfer _ #	^JQ@
transfer _ direct	OJ]<
transfer _ one	KHh5
transfer no	@LeB
transfer no direct	@LeB
transfer this one	KHh5
transferencia	05Qj
transferencia ?	CMl3
transferencia _ #	9JeK
transferencia _ del	^AP6
transferencia a	AK<f
transferencia ante	4Gl<
transferencia ante del	4Gl<
transferencia domiciliación	AIbA
transferencia o	@M3l
transferencia periódica	[>Y,
transferencia recibo	:Ll5
transferencia sin	DKaB
transferr	8J[P
transmettez	F?f;
transmettez la	HAb@
transmi	]>]3
transmi au	P>c5
transmi à	aL<F
transport	MB;b
transport _ #	;GLh
transporte	V>DZ
trappenhui	DBEa
trappenhui en	DBEa
tras	KJf:
trascorsi	=@aE
trascorsi #	FCh9
trascorsi # giorni	FCh9
trascorsi _ giorni	>Ao3
traslado	Be@9
trasporto	J9P[
trasporto e	FEAa
tratamiento	(5i@
tratamiento de	7D9j
trattamento	CCBa
trattamento _ dati	CCBa
trattamento dei	CCBa
trattamento dei dati	CCBa
trattenuta	q0U"
trattenuta _ busta	UAV5
trattenuta _ pensione	g;O1
trattenuta dalla	h@E4
trattenuta dalla pensione	c@O6
trattenuta in	RAZ1
trattenuta in busta	UAV5
trattenuta sulla	aAP:
trattenuta sulla pensione	aAP:
trattenuto	}/.,
trattenuto _ busta	hH8?
trattenuto _ caparra	c=AC
trattenuto _ cauzione	aDAD
trattenuto _ deposito	aG>D
trattenuto _ pensione	dDB;
trattenuto dal	aG>D
trattenuto dal deposito	aG>D
trattenuto dalla	l78:
trattenuto dalla caparra	c=AC
trattenuto dalla cauzione	aDAD
trattenuto in	hH8?
trattenuto in busta	hH8?
trattenuto sulla	_IF@
trattenuto sulla pensione	_IF@
travail	R9;a
travail :	]A@N
travaux	-NaM
travel	W9IU
travel account	^JV;
tre	Z;,e
tre rate	bI7S
treasurer	0V?Y
treat	C_:P
treatment	YR0Q
treatment _ #	d@<?
treatment estimate	Hg?:
tree	<>Ac
trekken	>g=;
tremblay	A<Fc
trenta	MN=c
trenta giorni	MN=c
treppenhau	E=>f
tres	D=/r
tres mese	AE;f
trial ended	GcQ6
tribunal	87WY
tributaria	FDBa
tributario	AKKb
tributario :	AKKb
tributi	;=bT
tributo	D6T]
tributo #	GIJa
tributo _ dovuto	JBi9
tributo provinciale	>@;e
tributo y	KLaC
tried	0>aS
tried _ charge	BMa@
tried to	3FbM
tried to charge	BMa@
trim	:9<n
trimestre	A:Gg
trimestre _ #	;EAd
trimestre _ a	bF:R
trimestre de	3AaV
trinkwasser	<EEb
trip	FH;f
trip _ #	?JLc
tritt	E;U]
troi	A48o
troi ans	>AaE
troi fois	QA;a
troisième chèque	TG[@
trombone	<APa
trop	]RS2
trop _ de	[?U:
trop perçu	g0N9
trop perçu de	[?U:
trotz	:=/q
trotzdem	>;NW
trova	9B6l
trova in	:E8j
truck	@>@d
trust	]25]
try	EA>d
try _ card	?NIb
try your	>JEd
tráfico	E@ZS
tránsito	9<v1
trägt	Z6c*
trägt _ arbeitgeber	cE<A
trägt _ hausverwaltung	JAb7
trägt die	X<]4
trägt ihr	cE<A
trägt ihr arbeitgeber	cE<A
trésor	^>AU
trésor _ accompagné	FJaA
trésor public	^>AU
trésor public accompagné	FJaA
tsa	@?Bg
tsv	T@B]
ttc	C*7r
ttc :	GABa
ttc : #	GABa
ttc _ #	F@Aa
tu	m3.V
tu _ de	>HSY
tu _ el	aNH>
tu empresa	fD@9
tu licencia	WGP?
tu peux	HL<d
tu tarjeta	kKS'
tu visa	XLS>
tua	Y9FU
tua _ non	:Hj8
tua carta	]GR<
tua scuola	WKT8
tuesday	<B?l
tuesday #	GGHa
tuesday # january	HJKa
tuesday _ #	AKFa
tuesday _ january	HJKa
tuition	Z28^
tuition :	jD78
tuition _ #	>V9a
tuition _ ¤	^L>J
tuition fee	aBX8
tun	lA<6
tun _ anderen	@MbF
tun alle	@MbF
tun alle anderen	@MbF
tuning	>;<k
turismo	ACDa
turn	A7aM
turn down	8?fA
turn on	FNaD
tus	=>n?
tussen	6;jD
tussen #	CKEb
tussen _ en	CFDc
tussenkomst	+7o2
tutela	T@JT
tutela legale	UDW<
tutto	m5@=
tuttora	?7aT
tv	73Em
tv _ #	BFKa
tv _ già	IK^:
tv licence	SL^@
tv non	HDbB
tv è	SHX8
tv è già	IK^:
tva	G/Gh
tva #	EFAc
tva # %	EFAc
tva _ #	?;Dj
tva _ %	EFAc
tvq	@>?i
tvq #	HFEa
tvq # %	HFEa
tvq _ %	HFEa
twee	=4>o
twee keer	aKFA
twee maanden	DKCa
tweede	8.Lo
tweede termijn	;9fX
tweepersoonskamer	;8Cm
twice	5g2D
two	34>u
two _ :	BKDa
type	mL;,
type :	>j<-
typklasse	EE@a
tyre	B@TZ
täglich	J?Ia
täglich #	J?Ia
télé	<C>g
téléphone	L=;e
télépéage	WFi0
término	<@Jd
tú	1=p7
u	9TLa
u _ alleen	Z<Y?
u _ als	HDaD
u _ bedrag	GMAc
u _ betaald	KAcC
u _ betaalt	INf9
u _ betalen	K6h>
u _ bij	8AXS
u _ dan	G>7i
u _ de	H=^L
u _ deze	W_@<
u _ dus	bK;K
u _ een	<]Y8
u _ eerst	DMj8
u _ en	=aL<
u _ geen	@?ST
u _ gemachtigd	<Ji>
u _ het	>>cO
u _ in	AB>d
u _ laat	KN>a
u _ maakt	KKa;
u _ machtig	KHa<
u _ niet	i>3Z
u _ nog	@@_I
u _ onrechte	FaG?
u _ ons	YS6X
u _ op	;AcS
u _ over	CaL<
u _ per	aM=P
u _ premie	ELi7
u _ reken	3Re<
u _ restant	LMc;
u _ te	2Nu%
u _ uw	<;N[
u _ van	4dLC
u _ via	bLCC
u _ zelf	VE=]
u al	[GR:
u al betaald	LGaE
u apart	>Al8
u bent	1eM?
u betaalt	@BPa
u betaalt de	6A_P
u betaalt eerst	DMj8
u betaalt niet	7Mj<
u betaalt nog	HJh7
u betaalt via	fM<D
u bezwaar maakt	KKa;
u bij	Q>TM
u bij het	5IgD
u bijbetalen	NOb<
u binnen	MIc@
u dat	DEDa
u dat niet	JK?a
u de	GO_@
u de premie	ELi7
u de reken	8?i<
u deze	DAbH
u dient	?CZX
u dient deze	CLaF
u dit	HJ?a
u dit bedrag	IN@a
u een	;HXT
u een machtig	AMaE
u geen	DjC8
u geld	NOb<
u geld terug	NOb<
u heeft	I.@g
u heeft de	:6YR
u heeft ons	eI<?
u het	9=iF
u het niet	J>NY
u het restant	LMc;
u hoeft	jS)E
u hoeft deze	Pg4J
u hoeft niet	oG0:
u in	?Q8e
u krijgt	[^7G
u krijgt deze	aDBF
u krijgt een	@[KI
u krijgt geen	IAh3
u kunt	:V[A
u kunt de	EFe>
u kunt uw	KBc@
u met	aDX;
u moet	>3O]
u moet de	I7i:
u niet te	=V_=
u nog	=HbM
u nog zelf	?LeA
u nu	MMb?
u ons	P4f1
u ons gemachtigd	<Ji>
u ontvangt	Uf/F
u staat	9_a;
u te	M7H]
u te betalen	Q;SN
u te laat	KN>a
u ten	FaG?
u ten onrechte	FaG?
u terug	<@WS
u tot	LHBa
u tot #	LHBa
u uw	?_c7
u weggooien	Ie<?
u wel	S=VH
u wel betalen	LCd=
u wordt	<<j6
u zelf	0?jE
u zelf aan	JIe<
u zelf de	?MMX
u ¤	a;DR
u ¤ #	;GLa
ue	FDJa
ue _ #	FDJa
ueberweisen	]>Z7
uf #	DENa
ufficio	840r
ufficio tributi	GEGa
uhr	J@?a
uhr _ #	@JJ^
ui	I=Eb
ui #	I=Eb
uit	IbEB
uit _ de	NDa<
uit coulance	<p03
uit de	a89Z
uit dienst	=Be=
uit handen	?9g9
uiterlijk	7@/y
uiterlijk #	8D;l
uiterlijk # #	EL?b
uiterlijk # februari	AG?e
uiterlijk _ #	QF0g
uiterlijk _ februari	AG?e
uiterste	7>Lb
uiterste betaaldatum	7DO_
uitgevoerd	AbL3
uitsluitend	DaB>
uitsluitend _ de	DaB>
uitsluitend voor	DaB>
uitsluitend voor de	DaB>
uitstel	GBh:
uitvaart	^H:O
uitvoer	dE=>
uitvoer _ #	dE=>
ulrich	CAAb
ultimo	]9QF
um	<::q
um #	<HCg
um _ bis	JL;c
um _ uhr	BFFa
umsatzsteuer	<;Af
umsatzsteuerguthaben	^FN@
umzug	FGg9
un	-CEw
un #	9CaK
un # %	9CaK
un _ !	IEi5
un _ %	9CaK
un _ :	aKM;
un _ ?	G:h>
un _ a	=X6f
un _ de	;SG]
un _ del	KG8i
un _ et	Ki?:
un _ interac	CJj5
un _ ne	KLaC
un _ no	Je=F
un _ per	GEi6
un _ se	MLaA
un abono	L@n3
un adeudo	<Ig9
un altro	O]V8
un an	FD?c
un anno	EIBb
un autre	BJbI
un año	EI;f
un bizum	CGcC
un bizum de	DGg9
un bonifico	5@eD
un chèque	]C]-
un délai	LM>b
un mes	=BHa
un mois	@C:i
un recargo	KIAb
un rib	FIbD
un saldo	=Y6d
un saldo a	A[>Z
un sms	=Hf>
un solde	?>:g
un spécimen	C?d@
un spécimen de	C?d@
un virement	WDY8
un virement interac	CJj5
un'altra	IRY?
una	%TU[
una _ in	[L_8
una factura	Cp8=
una fattura	Kf?:
una nuova	Fe;J
una penale	BIaD
una spesa	FKa?
una vez	=<fD
una volta	<DfB
unabhängig	9@M]
unabhängig davon	AE>c
unable	:9k=
unable _ collect	=Lf=
unable to	:9k=
unable to collect	=Lf=
unbedingt	GI?_
unbezahlt	0(y(
und	>0Qk
und #	Q>RR
und # ¤	CLaB
und _ #	X@4]
und _ :	aD:I
und _ auf	a[8C
und _ binnen	GGa@
und _ den	:AhA
und _ der	>CM[
und _ hier	I;dB
und _ ihre	BGc>
und _ keine	HX>V
und _ ohne	H<OY
und _ zu	BAaD
und _ ¤	CLaB
und abrechnung	>F_M
und aufbewahren	IBaA
und die	X2OS
und ist	AHcC
und ist ohne	J?XP
und machen	Dc??
und teilhabe	cE@<
und wird	aABA
und zwar	KG?d
under	bfG#
under #	Y+g4
under # hrs	F<e<
under _ #	VUT?
under _ direct	XJU?
under _ hrs	F<e<
under _ warranty	UCS@
under manufacturer's	UCS@
under manufacturer's warranty	UCS@
under our	CbA=
under rule	L;aE
under rule #	L;aE
under the	^>:V
under the direct	XJU?
under your	nD:6
undici	aHF@
undici rate	aHF@
une	>NF_
une _ de	;Sa@
une _ gracieuse	JSZ;
une _ la	@Ml:
une _ le	bMH?
une _ ne	JDf7
une _ par	9EXP
une _ sur	>B<g
une année	bFCB
une copie	BEg4
une copie de	BEg4
une facture	@a9J
une fois le	bMH?
une fois par	9EXP
une nouvelle	@d=C
une partie	AKm2
une question	BC<f
une question sur	BDAb
une quittance	H?_R
une remise	JSZ;
une remise gracieuse	JSZ;
une réclamation ne	JDf7
unfallgegner	aEK9
ungültig	2~?"
ungültig _ neue	DdD:
ungültig falscher	Ac>=
unica	:?UY
union	c98[
union subscription	ZLV@
unique	?HLZ
uniquement	=Sc=
unit	88:x
unit #	@@Ek
unit _ #	DGEe
unitario	AE>b
universal	]G?T
universal credit	aHCM
universitarie	fE:<
universiteit	TLW@
university	L5J^
university of	7@Ck
universität	W=?]
unles	E=VW
unles _ by	@@bA
unles _ is	<LGe
unles _ pay	>LYW
unles the	<IAi
unles we	ILEa
unles you	aJQ>
unles you pay	>LYW
unmittelbar	w;-)
unmittelbar _ uns	gH=8
unmittelbar an	gJ:;
unmittelbar an uns	cL?>
unmittelbar mit	eEE7
unpaid	/)c]
unpaid #	@KaE
unpaid # #	@KaD
unpaid _ #	>JWW
unpaid _ are	=C<h
unpaid after	IM;f
unpaid after #	JM?b
unpaid debit	=_BW
uns	a;QM
uns _ #	LLb<
uns _ an	=Fc?
uns _ betrag	aDO:
uns _ die	;e6R
uns _ einziehungsauftrag	]A[.
uns _ einzugsermächtigung	YLO<
uns _ kein	KMs-
uns _ lastschriftmandat	?FNX
uns _ vor	0BWV
uns ab	_JE@
uns an	?IOU
uns bekannten	?LHa
uns bekannten konto	?LHa
uns bitte	BHEa
uns das	TKa>
uns den	i?a"
uns den betrag	aDO:
uns die	9FMa
uns die #	CMcA
uns dies	?BTT
uns diese	aN>V
uns ein lastschriftmandat	ENd=
uns einen	cE>B
uns einen einziehungsauftrag	aF@?
uns ihre	EMa>
uns kein	<AQV
uns keine	aBM4
uns liegt	KMs-
uns liegt kein	KMs-
uns nicht	Z:KN
uns nicht vor	<DRU
unser	E[0Y
unser honorar	a@O<
unsere	V@PR
unsere _ als	Ia?B
unsere _ ist	JAd;
unsere forderung	JL_@
unsere kostennote	_BW5
unsere praxi	VE]7
unserem	>>;i
unseren	982p
unserer	?=L_
unten	;:XX
unter	A@Ce
unter _ mandatsreferenz	aLEA
unter angabe	IK9h
unter der mandatsreferenz	aLEA
unterlagen	<YV7
unterlagen keine	G^@I
unterricht	CR9b
unterschrift	@8aG
unterschrift gültig	I=PY
untersuchung	<M>h
untersuchung #	AGLb
untersuchung _ #	DFJa
until	<=Li
until #	9E9q
until _ have	GIaC
until _ is	UG;X
until it is	[N?L
until the	?FXU
until then	MN]@
until we have	GIaC
unverändert	G>d@
up	?FXV
up #	<@Ae
up :	:Lh:
up _ and	FHeD
up _ autopay	AKm5
up _ from	cL@E
up _ her	aIB?
up _ please	CIg7
up _ the	=EZS
up _ ¤	=MM_
up a direct	PJ_:
up and	IHaE
up automatically	]HV<
up automatically from	cL@E
up by	?IP^
up for	:G[P
up for autopay	AKm5
up front	FFBb
up on	WE=U
up the	CDAb
up this	a@V0
up to #	;H[L
up to and	INAa
update	<GL_
update your	<GL_
upheld	FaO2
upheld and	HZV5
upload	FJaB
upon	BC;e
upper	?:U]
upper _ for	IFb>
upper left	JHBa
upto	DKKa
upto #	DKKa
uren	>V7S
urgence	EHFa
urgencia	AB9h
us ;	_G<R
us _ #	GG9n
us _ claim	JMaB
us _ days	MMf:
us _ no	_LE@
us _ pay	]K;U
us _ receipt	GEe;
us _ the	a:Y>
us _ then	?Gl3
us _ you	aH_3
us and	ZH[7
us and claim	JMaB
us anyth	dKA:
us before	GKDa
us by	AGLb
us direct	fIG3
us directly	eF==
us first	@HYP
us first then	CMaB
us for	]Ib5
us if	LJe<
us on	MG9c
us or	WKa8
us the	=AZP
us to	;GIa
us when	bLBA
us with	JLh9
us within	NL<c
us within #	NL=b
us ¤	=F;h
us ¤ #	=F;h
usage	E:=n
usage #	EFJa
usare _ polizza	SHY9
usare la	SHY9
usare la polizza	SHY9
usd	SC;^
usd #	SC;^
use	E8aS
used	8.lJ
used for	@Bj3
used up	+Dq6
used ¤	[KP9
used ¤ #	[KP9
user	9X;N
usi	Q1j9
usi _ pagopa	AIh9
usi _ polizza	YFN=
usi il	TGW;
usi la	YFN=
usi la polizza	YFN=
using the	NM>a
uso	7iB?
uso _ #	DCDc
uso doganale	Gd;@
ust	J;9l
usted	O,TX
usted _ en	?IUY
usted _ la	BFe<
usted _ transferencia	AFfB
usted el	CJaE
usted la	?EfD
usted no	d>HF
usted puede	KL<b
usted tiene	ZI?P
ustg	?9Bf
usual	lB9A
usuario	.8bQ
utenza	Y?BS
utenza _ #	DGKa
utenza domestica	EGIa
utiliser	EW^*
utiliser _ bulletin	X@U:
utiliser _ le	5eE;
utiliser le	RBa9
utiliser le bulletin	SBY;
utiliser pour	5eE;
utiliser pour le	5eE;
utilizzare	ZaE*
utilizzare _ bollettino	]BG<
utilizzare _ il	=g<=
utilizzare il	aBJ2
utilizzare il bollettino	]BG<
utilizzare per	=g<=
utilizzare per il	=g<=
uur	7Vg<
uur _ #	C<k7
uur _ ¤	WD<V
uur à	ID<d
uur à ¤	ID<d
uw _ :	Ff;B
uw _ administratie	FWQ@
uw _ afgeboekt	p481
uw _ afgeschreven	hM=H
uw _ afschrijven	SDc1
uw _ altijd	FF<c
uw _ betaald	ZGP=
uw _ betaalt	e;M0
uw _ bij	UD:^
uw _ de	AGfG
uw _ door	TLX=
uw _ dus	[I@Q
uw _ en	B<aO
uw _ gaat	GIc>
uw _ geboekt	bHG>
uw _ geen	eL8B
uw _ gegrond	D]U8
uw _ gestorneerd	>KeE
uw _ graag	AFbF
uw _ heeft	X7[,
uw _ houdt	VH>W
uw _ in	UH>T
uw _ is	;af2
uw _ kaart	M<=^
uw _ niet	?LcE
uw _ nog	:IRW
uw _ of	9FfB
uw _ om	=VI]
uw _ ontvangen	mK/C
uw _ op	;GR]
uw _ overboek	_=O5
uw _ regelt	]HF@
uw _ risico	E>WO
uw _ schort	E>QV
uw _ staat	TLZ>
uw _ te	U=>_
uw _ termijnbedrag	@JE_
uw _ teruggeboekt	AKcB
uw _ van	L:LY
uw _ vergoedt	2;r5
uw _ verzeker	AMHa
uw _ voert	hB;8
uw _ werd	=HRV
uw _ worden	XF?X
uw _ wordt	oF1H
uw _ ¤	8NeZ
uw aanvullende	AMHa
uw aanvullende verzeker	AMHa
uw abonnement	SG=a
uw administratie	2Uj)
uw aov	aIU8
uw aow	aJCF
uw bank	C@fF
uw bank gestorneerd	>KeE
uw bank heeft	2?p5
uw bank om	@KAf
uw bank teruggeboekt	AKcB
uw bank voert	hB;8
uw bankapp	BGaB
uw belastingaangifte	;i7<
uw beroep	FRZ:
uw betal	T=TK
uw betal graag	EGaH
uw betal nog	;JfD
uw betal ontvangen	mK/C
uw betal van	9Li;
uw bezwaar	DdB5
uw borg	dE8L
uw creditcard	SC[:
uw creditcard is	BCb>
uw domiciliër werd	=HRV
uw domiciliër wordt	bG@F
uw eigen	<TTL
uw eigen administratie	FWQ@
uw eigen risico	E>WO
uw gegeven	?FAb
uw geld	G@]K
uw hospitalisatieverzeker	SG[9
uw huisdierplan	[FT9
uw kaart	K5e)
uw loon of	?LOW
uw machtig	]?Q<
uw machtig is	]<N7
uw nieuwe	3=Ci
uw nieuwe termijnbedrag	@JE_
uw periodieke	_=O5
uw periodieke overboek	_=O5
uw poli	Z9LQ
uw reken	W>QK
uw reken afgeschreven	dN@I
uw reken afschrijven	7Im;
uw reken bij	[H>Y
uw reken geboekt	bHG>
uw salari	b@M8
uw salari van	aMBJ
uw saldo	^;^0
uw tego	bEO5
uw termijnbedrag	UJ>Z
uw teruggaaf	a>V;
uw uitker	jH9A
uw verbruik	?HBc
uw verhuurder	aER9
uw verzeker	YX;H
uw verzeker is	B^?N
uw verzekeraar heeft	QAX>
uw verzekeraar vergoedt	>?h;
uw verzoek	ATb3
uw waarborgsom	jA5?
uw werkgever	n@E(
uw werkgever betaalt	[KL@
uw werkgever houdt	_M>J
uw woning	?CaP
uw ziekenfond	:Kh>
uw zoon	d>P-
uw zorgverzekeraar	c5X-
uw zorgverzekeraar betaalt	c@AF
uwe	?>Df
v	LL2b
v #	C?Ie
v _ #	CaAB
v ¤	HeB9
v ¤ #	HeB9
va _ a	;JJa
va _ con	3CmA
va _ el	e@8H
va _ entro	7EZO
va _ in	5Lh@
va _ pagata	;MdD
va _ per	E;bN
va pagata	4aTD
va pagata con	9LjF
va pagato	2Ug?
va pagato a	?LSY
va pagato entro	CJd?
va versata	2Is3
vacanc	]94]
vacant	Ef;C
vakbondscontributie	_GJ?
val	_5/f
valable	<M:c
vale _ come	MAa<
vale _ fattura	<k28
vale come	CZW9
vale la	<_Q7
vale solo	MAa<
vale solo come	MAa<
valeur	5o:@
valeur _ cadastrale	@GF_
valeur _ la	H_E@
valeur comptable	IdD@
valeur locative	@GF_
valeur locative cadastrale	@GF_
valeur pour	H_E@
valeur pour la	H_E@
valid	1^,P
valid _ #	BEHa
valida	EMn'
validation	cX,;
valider	@Dc<
valider dans	@Dd:
validez	?]S?
valido	3_IO
valido _ il	Ib?G
valido per	Ha<S
valido per il	Ib?G
valle	A>?e
valley	9=@e
valoir	ZES>
valoir sur	ZES>
valor	Cu&?
valor #	=a:E
valor # ¤	=a:E
valor _ ¤	>a9H
valor catastral	>7Ck
valor de	G^@K
valore	D{<"
valore _ #	;m35
valore di	cA=C
valore fiscale	J<aB
valore ¤	;m35
valore ¤ #	;m35
valt	;5aQ
valt _ de	=Dl+
valt _ uw	:@TT
valt buiten	5BfO
valt buiten de	=Dl+
valt onder	a;FO
valt onder uw	:@TT
valuation	;@?e
value	:l-F
value _ #	;[:P
value _ for	@eD8
value ¤	=]:L
value ¤ #	=]:L
valuta	d/+P
valuta #	gC;=
valuta # #	dC9?
valuta _ #	i>7;
valve	7?Ek
van #	>RTR
van # #	85bK
van # april	ILc>
van # december	=:R_
van # februari	7VUJ
van # januari	Pb;>
van # maart	2[e3
van # mei	ZQ?N
van # oktober	?C>e
van # tot	HFCa
van :	?8;i
van _ :	D<j3
van _ aanslag	?6m4
van _ af	L:i2
van _ april	ILc>
van _ beheer	bB8L
van _ belastingdienst	AJaG
van _ betaalbewij	>Kh;
van _ betal	@<kC
van _ borg	fA2>
van _ buren	@T@U
van _ creditcard	cFJ>
van _ de	>9W^
van _ december	=:R_
van _ en	=?R_
van _ factuur	?1aP
van _ februari	7VUJ
van _ gaat	]D?H
van _ gemeentelijke	>aX5
van _ heeft	FaDA
van _ huis	;i>7
van _ huur	=aT?
van _ januari	Pb;>
van _ kaart	c>=L
van _ kredietkaart	_JG@
van _ loon	]<BM
van _ maand	jD6O
van _ maart	2[e3
van _ machtig	@Dh9
van _ mei	ZQ?N
van _ nl	eEDA
van _ nota	79l=
van _ ocmw	gB<7
van _ oktober	?C>e
van _ oude	;@l2
van _ patiënt	@Jc>
van _ poli	c??M
van _ premie	>If>
van _ reken	m?K4
van _ saldo	aGL:
van _ seizoen	Fa?@
van _ staat	^A5O
van _ te	DG?a
van _ tego	_BN?
van _ terug	>g;?
van _ tot	HFCa
van _ verzekeraar	:cP+
van _ vindt	P>b6
van _ voor	V[D;
van _ vorder	DV@V
van _ werkgever	lD,A
van _ zijn	=:aQ
van _ ¤	<J;h
van afreken	^@L@
van betal	=>Ua
van contributie	DaB=
van creditcard	aJ@B
van de	a:RD
van de auto	_IJ7
van de belastingdienst	AJaG
van de borg	fA2>
van de buren	@T@U
van de gemeentelijke	>aX5
van de maand	gI?E
van de patiënt	@Jc>
van de premie	>If>
van de reken	aD@B
van de staat	^B8J
van de werkgever	fE4B
van der	8;:j
van deze	?_CM
van dit	A]O>
van drinkwater	ECbB
van een	=8bI
van factuur	Cl77
van factuur #	Cl77
van februari	cKFC
van het	UPa7
van het betaalbewij	>Kh;
van het huis	;i>7
van het loon	a=M9
van het ocmw	gB<7
van je	m:Z%
van je creditcard	OG]?
van je reken	h=S0
van justitie	C[Q:
van justitie heeft	FaDA
van nl	dD?E
van nl #	bG@L
van ons	Fi8@
van reken	eEDA
van reken nl	eEDA
van sem	aCV=
van tevoren	?=]J
van u	<>9l
van uw	VS?M
van uw betal	GFc<
van uw creditcard	bM@L
van uw reken	aFID
van uw verzekeraar	;cL.
vanaf	:?]U
vanaf #	L=QS
vanaf # februari	bH<L
vanaf # januari	?NaI
vanaf _ #	BI<g
vanaf _ februari	bH<L
vanaf _ januari	?NaI
vanaf _ volgende	GKc=
vanaf de	?IWR
vanaf ¤	JL>c
vanaf ¤ #	JL>c
vanno	<h9J
vanzelf	lI><
vanzelf van	gJ?@
variabile	@BE_
variable _ debit	XKU=
variable direct	XKU=
variable direct debit	XKU=
vasseur	@?Ag
vast	B>Dd
vastgesteld	Fa>D
vastrecht	B?Ac
vat	F,Gm
vat #	BCEi
vat _ #	fB>@
vat at	CFFg
vat at #	FHFd
vat invoice	ACa5
vat ¤	BIBd
vat ¤ #	BIBd
vaut	:TIW
vaut _ de	B@OV
vaut _ facture	It30
vaut _ quittance	C8^S
vaut pas facture	It30
vaut pas quittance	C8^S
vaut reconnaissance	B@OV
vaut reconnaissance de	B@OV
vd	CE9j
ve	De@=
vecchia	8AaR
vecchio	@IWU
vece	7h7D
vecino :	7=eU
veel	<9_R
veel betaalde	LLa?
veertien	?CVO
vehicle	86eP
vehicle :	AGDe
vehicle _ #	ACEe
vehicle _ :	JJe?
vehículo	a3RG
vehículo _ rent	TEV;
vehículo a	DECa
vehículo de rent	TEV;
veicolo	9:n3
veille	::h<
veille _ #	H@aR
vence	;6Ii
vence _ #	A6Qa
vence el	,;Sh
vence el #	,;Tg
vencida	:C7j
vencido	)*cS
vencido _ #	:=2l
vencido el	HL?a
vencimiento	a5;V
vencimiento #	cA9D
vencimiento # #	aB?D
vencimiento : #	"HG}
vencimiento _ #	YA>R
vencimiento la	YLZ:
venció	5K[W
vendeur	GH8g
vendita	C@ZV
vendredi	S@=a
vendredi #	BAAe
venerdì	W>MO
venerdì #	Y?6W
venerdì # gennaio	PI?X
venerdì _ gennaio	PI?X
vengono	T>XG
venir	D?Hb
ventana	E@Ea
ventanilla	M6WM
ventanilla o	?KbG
vente	R;?a
veranlassen	]AT2
veranlassen _ übrigen	EJg:
veranlassen alle	@Jh9
veranlassen alle übrigen	EJg:
verbale	4dKF
verbale _ #	J<bE
verbale _ stato	AaAD
verbale archiviato	EcB=
verbale è	AaAD
verbale è stato	AaAD
verbeterde	:5k6
verbleibende	<<q=
verbleibende _ #	CFk3
verbleibende nachzahlung	?Cl6
verblijfkosten	DDEa
verblijfskosten	b9:O
verbrauch	56cV
verbrauchsstelle	>9=j
verbruik	[0TG
verbruik _ #	;<g:
verbruik ¤	;=h9
verbruik ¤ #	;=h9
verde	?@ZS
verder	hD9C
vereffenen	A8cN
vereinbart	cBJ=
vereinsbeitrag	a;BH
vereist	>BaP
verfahren	LVU;
verfahren _ eingestellt	CaB=
vergeet	><RT
vergeet niet	DJaC
vergiss	Cf>:
vergleich	U=;a
vergo _ de	dB>A
vergo _ uw	:CPa
vergo _ verzekeraar	UDU9
vergo door	J;ZM
vergo door uw	:CPa
vergo door verzekeraar	UDU9
vergoed	8DgD
vergoedt	13}-
vergoedt _ #	EFc=
vergoedt deze	@DcA
vergoedt ¤	EFc=
vergoedt ¤ #	EFc=
vergütung	YZ@@
verhindern	<?aE
verhindern sie	<?aE
verhog	H>YR
verhoogde	<a[5
verhoogde tegemoetkom	<a[5
verhuiz	?@[R
verhuurder	VXS,
verhuurder _ deze	e==G
verhuurder betaald	aHR:
verhuurder betaalt	b;K<
verhuurder betaalt deze	e==G
verkeerde	Fe;8
verkeersboete	A@fI
verklaard	FRZ:
verkoopopbrengst	[HN@
verlangen	D8f?
verleend	+oJ0
verlengd	L>4g
verlopen	/>t.
verlängert	R<3_
verlängert sich	ZI@P
vermeld	2=;m
vermeld _ het	HGCa
vermeld _ uw	:E?f
vermeld bij	<E9g
vermeld bij uw	AH@a
vermeld van	<CAh
vermelden	<BCb
verminder	32bF
verminder energiebelast	65_I
verminderd	>a]-
verminderd _ nihil	Bh88
verminderd tot	Bh88
verminderd tot nihil	Bh88
vernichten	@bL8
vernichten sie	Ia>B
vernietigd	+y1-
verona	?IHc
verpflichtet	F@Ab
verplicht	:BH^
verranno _ in	;IaJ
verrechnen	8:aT
verrechnen wir	:<^U
verrechnet	w9T"
verrechnet _ #	(9s2
verrechnet _ bleiben	7Ei=
verrechnet _ bleibt	a@E>
verrechnet _ ist	a?BJ
verrechnet _ zero	aH>I
verrechnet es	a5S3
verrechnet es bleibt	a@E>
verrechnet es ist	a?BJ
verrechnet restbetrag	aH>I
verrechnet restbetrag zero	aH>I
verrechnet und	@^N;
verrechnet werden	BGg7
verrechnung	<Bp/
verrechnung _ ihrem	EHaD
verrechnung der	DKa>
verrechnung mit	BGd>
verrechnung mit ihrem	EHaD
verreken	F@o.
verreken _ uw	HJa@
verrekend	d,s"
verrekend _ de	b8N3
verrekend _ uw	n>:?
verrekend met	~7>#
verrekend met de	p=/:
verrekend met uw	n>:?
verrekend u	IMk5
verrekenen	H<g:
verrekenen met	DBb?
verrà	aSJ4
verrà _ dal	_I@H
verrà _ il	hJ:@
verrà _ in	eL>?
verrà addebitata	fI<A
verrà addebitato	VMO;
verrà prelevata	fH<=
verrà prelevata dal	_I@H
vers	J7:f
vers _ #	K7:e
vers le	M9:b
vers le #	M9:b
versa	]@GN
versa il	NI[<
versamento _ conservare	C@c?
versamento da	_<M:
versamento da conservare	C@c?
versamento non	Qj;1
versandt	@_U6
versare	5NYR
versare _ #	99w3
versare _ il	G4ZO
versare al	,=x.
versare con	@DPX
versare entro	G5]L
versare entro il	G4ZO
versare l'intero	=HYO
versare ¤	98t8
versare ¤ #	98t8
versata	g<F7
versati	54eD
versato	X.Z>
versato _ #	D9k6
versato in	aEY<
versato ¤	aIN>
versato ¤ #	aIN>
verschickt	Aj;4
verschickt bitte	Bd?;
verschuldigd	E[a)
versehentlich	Cj:5
versehentlich doppelt	Ie=:
versement _ #	@LIb
versement _ votre	gG9;
versement de	]K=N
versement de votre	aM?D
versement n'est	Aa?M
verser	R6c;
verser _ somme	?GaQ
verser au	aH@E
verser à	7H[V
versera	dH=B
versera _ somme	aH?C
versez	FKd=
versi	:AcW
versicherer	mC.G
versicherten	>=g=
versicherten zu	ABg9
versicherung	J5QW
versicherung _ #	GNd<
versicherung _ die	aL@F
versicherung hat	ZAX3
versicherungsschein	@=<g
versicherungsschein nr	E@G_
versicherungssteuer	A@8f
versicherungsteuer	V?=X
versino	AKcD
versino entro	BLaF
verso	-7Pi
verso _ la	?:9f
verspäteter	BD:f
verstrekt	<aI8
verstuurd	>n?3
verstuurd _ kunt	FcC?
versäumen	FJaB
versäumen sie	FJaB
versé	a-a:
versé #	:>XM
versé _ #	E9ZL
versé par	EKaD
versé à	IAg9
versée	^9X:
versée _ bailleur	bECC
versée au	bECC
versée au bailleur	bECC
vertrag	:VJW
vertrag _ #	GF;c
vertrag aufgehoben	BbY.
vertragskonto	<?bF
vervaldag	H7RZ
vervaldag #	AAaA
vervaldatum	6BO]
vervallen	"~P"
vervallen _ #	;6;o
vervallen _ hoeft	:hHO
vervallen de	B>k6
vervallen u	<aEI
vervallen u hoeft	:hHO
vervalt	+_CQ
vervang	>:j1
vervang van	>:j1
vervangen	5o86
vervangen _ factuur	DgA:
vervangen door	6q;1
vervangen door factuur	DgA:
vervangt	1&~&
vervangt #	D9h=
vervangt # #	IK]@
vervangt # die	G;cG
vervangt _ #	:6q.
vervangt _ die	G;cG
vervangt de	A7g<
vervangt factuur	;7m2
vervangt factuur #	;7m2
verven	g7W,
vervuilingseenheden	DCGb
verwacht	?a=M
verwarnung	>@XV
verwarnung _ verwarnungsgeld	AB>b
verwarnung mit	AB>b
verwarnung mit verwarnungsgeld	AB>b
verwarnungsgeld	/JUa
verwarnungsgeld _ #	<MAc
verwarnungsgeld ist	@Pg5
verwenden _ den	>EOY
verwenden sie	ADBa
verwendungszweck	9?=g
verwendungszweck :	>DCa
verwerkt	<Om'
very	U?9Z
very much	aMBC
verzeker is	B^?N
verzekeraar	VQR7
verzekeraar _ de	XCV:
verzekeraar heeft	NAa;
verzekeraar heeft de	9Ih?
verzekeraar van	fG8B
verzekeraar vergoedt	>?h;
verzekerd	^1a4
verzekerde	9f:A
verzend	EX;Z
verzendkosten	?<Bg
verzicht	?m94
verzicht auf	?m94
verzichten	5mI)
verzichten auf	?i79
verzichten wir	:gI3
verzichtet	=q/0
verzilverd	]<J:
verzilverd _ te	]<J:
verzilverd nog	]<J:
verzilverd nog te	]<J:
verzoek	:Di9
verzoek _ kwijtscheld	CN_>
verzoek _ verstuurd	IJbA
verzoek om	CN_>
verzoek om kwijtscheld	CN_>
verzoeken	=D]K
verzoeken u	=D]K
verzonden	6s37
verzonnen	Af>9
verzug	BE7h
verzugszinsen	=D6j
vessel	A?Dd
veterinary	:9@j
vets	?:?f
veuillez	>HL^
veuillez _ pas	J]<Y
veuillez ne	J]<Y
veuillez ne pas	J]<Y
vez	?G^K
vez el	J>b:
vhi	aB[4
vi	]L4M
vi #	h;@9
via	e5KI
via _ #	.,Xo
via _ ?	FNb?
via _ en	HJd;
via _ link	@IVV
via _ op	fHC@
via _ reken	bC@@
via _ salari	W@Z9
via bancontact	eJ2D
via de	aA@R
via de bank	aJ@K
via de link	@IVV
via dei	3U;a
via domiciliër	lG?6
via domiciliër op	fHC@
via een	@?l1
via incasso	[KR=
via mijn	@CXL
via payroll	eF@6
via uw	k9O*
via uw salari	W@Z9
viaje	^3RB
viaje _ #	Z;a6
viaje de	Y;a8
viaje de #	Z;a6
vic	;@Gg
vicenza	I:Pa
victim	B@Bc
victim surcharge	EBDa
vidange	G9=j
vie	>?UZ
viel	B>fB
vielen	[>IJ
vielen _ !	PK[>
vielen _ #	JGa<
vielen dank	[>IJ
vielen dank !	PK[>
vielen dank #	JGa<
viene	^5X=
viene _ dal	aHK;
viene _ sulla	aLAI
viene addebitato	RHZ@
viene prelevata	YJP>
viene prelevata dal	YJP>
viene trattenuta	aH>E
vient	?>]U
vier	C6QS
vier _ ¤	E?l4
vier weken	=H<f
vier wochen	IK8f
vierde	8h<:
viern	BC?e
viern # de	9KFh
viern _ de	9KFh
vierzehn	HEh9
vierzehn tagen	HEh9
vieux	;EEe
vigencia	@HHd
vigencia :	BIIb
vigente	c5:a
vigueur	>CYY
vijf	Z=EV
vijf dagen	ZJV7
vijf jaar	BBAb
villa	EEGa
villarreal	<;>i
ville	CB<e
vindt	Z=[A
vindt plaat	^=a/
vino	B?YT
violazione	A9aP
violin	CGEa
virement	P9LU
virement _ la	@LQU
virement _ le	aH=S
virement interac	CJj5
virement permanent	a@a.
virement à	<JTV
virtuale	@DXO
visa	f4S>
visa #	q8N-
visa # on	WG];
visa _ #	m8M#
visa _ en	LEZ=
visa _ in	RKZ>
visa _ on	WG];
visa ending	aFa1
visa ending #	aGW5
visa ending in	RKZ>
visa mastercard	5B_P
visa terminada	LEZ=
visa terminada en	LEZ=
visa xxxx	R=W;
visa xxxx #	R=W;
visit	TE1c
visit #	S;L[
visit # jan	L>Fa
visit _ jan	L>Fa
visit _ ¤	FI<f
visita	.RTN
visita _ #	=87j
visita _ disdetta	M=dD
visita non	IUZ8
visita non disdetta	M=dD
vista	/:Yb
vitesse	>HGc
vitesse _ #	>KHa
vito	C@Fb
vivienda	VF=a
voaz	CEBa
vocal	=CaO
voce	6>cX
voert	hB;8
voert _ betal	hB;8
voert de	eC=:
voert de betal	eC=:
voertuig	0FgD
voici	35fN
voici la	;9m2
void	%}h"
void #	5s7.
void # #	;l;5
void _ #	9Ug1
void _ paid	B>k5
void _ to	B^S=
void by	>kA5
void check	GFaA
voir	>YAP
vol	GHg?
voldaan	~*S"
voldaan _ de	jB98
voldaan _ pin	aADC
voldaan _ u	m=29
voldaan per	d>BA
voldaan per pin	aADC
voldaan uit	eC>;
voldaan uit de	eC>;
voldoen	J8aL
voldoen _ #	8@s4
voldoen binnen	FJcA
voldoen binnen #	FJf<
voldoen ¤	RGZ>
voldoen ¤ #	<Hh>
volgen	L5]L
volgende	B=W[
volgt een	JI?^
voll	^3e(
voll berechnet	=8j8
volle	@ZRC
volledig	AoQ%
volledig gecrediteerd	:k2:
volledig vergo	dB=D
volledige	Vf47
volledige _ van	EeA:
volledige bedrag	=TOT
volledige kwijtscheld	Ag5=
vollen	T[E>
vollen betrag	ZSI@
voller	]Z>;
voller _ gutgeschrieben	7fBA
voller höhe	]Y@;
voller höhe gutgeschrieben	7fBA
vollkasko	4CIb
vollständig	gm-&
vollständig _ sie	aY;6
vollständig gutgeschrieben	-s.2
vollständiger	EHb<
volta	4>R[
volte	6[EM
volume	B^?G
voluntario	M@YL
voluntario de	AI>b
volveremo	a<<U
volveremo _ girar	VDU>
volveremo _ pasar	OB<^
volveremo a	a<<U
volveremo a girar	VDU>
volveremo a pasar	OB<^
vom	XLX;
vom #	"]_H
vom # aufgehoben	Cc;?
vom # bis	A.O_
vom # haben	8=P^
vom # januar	FaF=
vom # juni	>j4:
vom # mai	?U]7
vom # restbetrag	D>cD
vom _ #	@=2o
vom _ ab	WCa5
vom _ abgezogen	k;-:
vom _ aufgehoben	Cc;?
vom _ bis	A.O_
vom _ de	cKC=
vom _ haben	8=P^
vom _ ist	LgL9
vom _ januar	FaF=
vom _ juni	>j4:
vom _ mai	aQE2
vom _ nicht	9Bh9
vom _ restbetrag	D>cD
vom _ zu	@Af>
vom gehalt	c9U:
vom konto	oB73
vom konto de	cKC=
vom lohn	]2JN
vom none	D@9i
vom none #	D@9i
vom versicherten	ABg9
vom versicherten zu	ABg9
von #	JZ;Z
von # eur	W[6K
von # euro	T<<Y
von # tagen	IIDa
von # ¤	CaIL
von _ #	ga@.
von _ bank	DCn6
von _ eur	W[6K
von _ euro	T<<Y
von _ karte	FM_?
von _ kaution	eB7B
von _ liegt	8EQY
von _ monaten	DG@c
von _ pension	WC^@
von _ rente	e@?>
von _ tagen	IIDa
von _ zahlung	GFf7
von _ ¤	CaIL
von chf	bCC?
von chf #	bCC?
von den	=>TW
von der	]Se"
von der bank	NJa?
von der kaution	aE?D
von der pension	WC^@
von der rente	aEAA
von der zahlung	GFf7
von eur	?cM:
von eur #	?cM:
von ihnen	5AP]
von ihnen liegt	8EQY
von ihrem	K8_K
von ihrer	_8U1
von ihrer bank	CCi=
von meinem	AJc@
von meinem konto	AJc@
von uns	?SE^
von zwei	LL=d
von zwei wochen	MM@a
voor #	A6:o
voor _ #	MK5d
voor _ administratie	7cO7
voor _ belastingaangifte	;i7<
voor _ bestell	DE?d
voor _ buren	Ea?P
voor _ douane	DaB>
voor _ eerst	eF>;
voor _ eigen	E_J<
voor _ hele	<aJ9
voor _ helft	CHaB
voor _ incasso	>Gg>
voor _ laatste	EaM?
voor _ met	<F^S
voor _ nieuwe	a>:R
voor _ reken	G0k>
voor _ van	Q>[;
voor _ werkgever	[<R:
voor _ ¤	f=:<
voor de	<K[M
voor de buren	Ea?P
voor de douane	DaB>
voor de helft	CHaB
voor deze	m497
voor dit	Zi6-
voor een	VD=X
voor eigen	2^Z:
voor eigen administratie	Hc<F
voor eigen reken	4Dj=
voor het	GnB<
voor het eerst	eF>;
voor het hele	<aJ9
voor reken	[4Y2
voor reken van	Q>[;
voor reken werkgever	[<R:
voor te	ZIZ5
voor u	S5c:
voor uw	6gLF
voor uw administratie	8[U9
voor uw belastingaangifte	;i7<
voor uw eigen	E_J<
voor uw reken	07jM
vooraankondig	mF27
voorbeeld	.}2#
voorbeeldfactuur	2x3(
voorbeeldnota	/~2"
voorgelegd	GD;b
voorheff	TH^9
voorrijkosten	2Y8Y
voorschot	31mC
voorschotten	89l5
voorschotten #	99k6
voortaan	:BgJ
voortaan _ via	@MaG
voortaan gemakkelijk	@MaG
voortaan gemakkelijk via	@MaG
voortijdig	I9m3
voorwaarden	@;>e
vor _ wird	GBg3
vor ablauf	JLaB
vor der	F@^>
vor gast	aAN6
vor ort	H=2h
vor zahlschein	c?=D
vorauszahlung	:?WZ
vorauszahlungen	**cS
vorbei	AKl9
vorder	5cCG
vorder ingetrokken	;e?:
vorgang	Aa7R
vorgelegt	>5k;
vorgelegten	aE?E
vorhanden	OK]?
vorher	@>Ka
vorig	:B;i
vorig jaar	:B;i
vorige	N.m6
vorige _ niet	B@S[
vorige _ ¤	=Dg8
vorige factuur	G?cD
vorige nota	=Dg8
vorige nota ¤	=Dg8
vorjahr	Y5<]
vorlage	@cC=
vorlesungsbeginn	?AaH
vorliegende	Gd@;
vorschreibung	L[<G
vorschus	>:XT
vorstand	;TJS
vorstand hat	Ad<=
vos	8TdC
vos _ de	bBE?
vos _ ne	IaDK
vos _ seront	IH?b
vos _ sont	@GO[
vos acompt	E<RS
vos archiv	Bd>?
vos archiv ne	IaDK
vos donné	@E;d
vos droit	dBH;
vos frai de	aCDB
vos mensualité	UNZ?
vos soin	7Ij>
vos taxe	@Kd?
vos trajet	WFV3
votre	c=OI
votre _ :	Q@@]
votre _ annuelle	9G_N
votre _ au	E_U5
votre _ avant	aEM>
votre _ bancaire	aFQ:
votre _ chèque	gES2
votre _ datant	BRa9
votre _ de	Q?LU
votre _ directement	aMAB
votre _ du	C;cH
votre _ en	FXX:
votre _ enregistrée	bI?E
votre _ est	aNG=
votre _ fibre	JMdB
votre _ fr	aJMB
votre _ hypothécaire	cFI0
votre _ maladie	aDBI
votre _ merci	bHB?
votre _ montant	IAaF
votre _ n'est	AFdD
votre _ ne	06~"
votre _ nous	fLC8
votre _ par	aLFD
votre _ permanent	_?V3
votre _ postal	VEY2
votre _ pour	RHe<
votre _ prend	8Ek@
votre _ qui	dLD>
votre _ reste	^GI;
votre _ règle	fJ;=
votre _ s'est	FAk4
votre _ sans	^IX0
votre _ sera	Y?JS
votre _ sur	?_5[
votre _ votre	GKe=
votre _ vous	@ATZ
votre _ à	PEd1
votre _ étant	XY98
votre abonnement	6AfP
votre aide	@cJ6
votre apl	SGY=
votre apl est	SGY=
votre assurance nous	WIS?
votre assureur	nF;0
votre avoir	j9=<
votre banque	KCi2
votre banque nous	_AO8
votre bien	@DR[
votre caisse maladie	aDBI
votre carte	S=VE
votre carte bancaire	WGT<
votre carte enregistrée	bI?E
votre carte n'est	IIc?
votre charge	#=eQ
votre charge #	:Nk8
votre chèque	Q=[A
votre chèque de	VH[8
votre commande	Gf>@
votre compte	jAG9
votre compte :	cF5Z
votre compte bancaire	aLGF
votre compte est	L2d2
votre compte fr	aJMB
votre compte le	jI9D
votre compte par	bL@F
votre compte postal	VEY2
votre compte étant	XY98
votre compteur	@ATZ
votre confiance	?CCb
votre conseiller	CE;c
votre consommation	=JEc
votre contestation	;^X0
votre contestation est	?aS6
votre contrat	,HUb
votre contrat de	:KS^
votre contrat sera	E?WQ
votre cotisation	;AaR
votre créancier	a?EG
votre créancier hypothécaire	cFI0
votre crédit	c@T3
votre crédit de	eDA:
votre demande	98n>
votre demande de	E@d=
votre demande montant	IAaF
votre dette	Ta99
votre domiciliation	bKD@
votre dossier	<?aO
votre démission	BRa9
votre démission datant	BRa9
votre dépôt	[>RD
votre dépôt de	[>RD
votre employeur	m8G+
votre employeur ne	@Be?
votre employeur vous	=L_K
votre enfant	aMAE
votre entreprise	SC]<
votre facture	f==H
votre fils	eC<D
votre ligne	;F:f
votre mandat	dA@5
votre mensualisation	BNbG
votre mutualité	AJl1
votre mutuelle	GFCa
votre mutuelle a	CNaF
votre mutuelle vous	ELbD
votre numéro	;B>e
votre paiement	E5Ea
votre paiement a	]<=[
votre part	V9GS
votre part votre	GKe=
votre pension	a;W-
votre prochain	VI[9
votre prélèvement	[HQ8
votre règlement	N2m4
votre réclamation	HFe7
votre référence	=MZO
votre régularisation	XH=W
votre résiliation	EKaB
votre troisième	TG[@
votre troisième chèque	TG[@
votre virement	aAQ4
votre virement permanent	dAM7
votre véhicule	?JF_
voté	?HSY
voucher	a1YA
voucher _ #	dDN8
voucher _ the	ZFa8
voucher sport	PCc0
vous	@WZJ
vous _ #	XF[?
vous _ adressée	ZW@F
vous _ choisi	VFO;
vous _ d'un	=ZBY
vous _ du	ABFa
vous _ décommandé	J?f9
vous _ déjà	??^O
vous _ désormai	>Ff@
vous _ en	LHGc
vous _ ensuite	CLe?
vous _ et	FAd>
vous _ jusqu'au	FMBc
vous _ la	:PE]
vous _ le	D9WW
vous _ les	?AgH
vous _ me	<dY7
vous _ mensualisé	lC=:
vous _ ne	I@OX
vous _ par	_@I<
vous _ pas	8N[M
vous _ payer	=MbI
vous _ plus	BaH?
vous _ pour	dGD:
vous _ prélevé	dK=K
vous _ remboursé	IBe<
vous _ remise	DS^<
vous _ rien	^a>9
vous _ réclamé	>b@N
vous _ réglé	L?eB
vous _ résilier	NKj6
vous _ sur	:G[V
vous _ un	?D@d
vous _ une	X>LS
vous _ vie	BEb@
vous _ été	;p;-
vous adressera	IBaC
vous annulé	M@gB
vous appartient	IIaA
vous appartient de	IIaA
vous autorisez	CKe>
vous avez choisi	VFO;
vous avez réglé	L?eB
vous avez une	bGG<
vous bénéficiez	>T_<
vous compte	=fC:
vous compte rien	=fC:
vous devez	=AdH
vous devez payer	LNa?
vous dispense	C_M9
vous dispense pas	IEi;
vous disposez	?DTW
vous est	M]F?
vous et	:?k9
vous gardez	[Mg3
vous incombe	:<j8
vous la	ACaJ
vous la vie	BEb@
vous même	5Cn9
vous n'avez	]U7Q
vous n'avez pas	;VGX
vous n'avez plus	DaEC
vous n'avez rien	bMB@
vous n'êtes	>Lj0
vous n'êtes pas	??p0
vous ne	Dd0T
vous non	K?h8
vous non décommandé	J?f9
vous occupez	aCBD
vous occupez de	aCBD
vous ont	CdA9
vous ont été	CdA9
vous parviendra	B[@V
vous payez par	eH?:
vous pouvez	8XUM
vous pouvez la	Ia=S
vous pouvez payer	>N[S
vous pouvez résilier	NKj6
vous pouvez à	GHf<
vous prion	<XKQ
vous prion de	<XKQ
vous remboursera	7In=
vous remboursera ensuite	EMbA
vous remboursera sur	<KaL
vous rembourseron	BEaD
vous reste	ILf:
vous reste #	KLb?
vous réglez	>IPY
vous réglez la	?KOY
vous rétracter	JJc;
vous sera	6IiC
vous sont	@[S<
vous vous	Ea>O
vous à	I@VP
vous êtes	bD]%
vous êtes mensualisé	lC=:
vous êtes prélevé	dK=K
vraag	9BfF
vraag _ aan	FJa=
vraag de	@Hk5
vraagt	6>Ua
vragen	:=Dh
vragen _ de	KLAa
vragen over	GG=d
vriendelijke	>?=e
vrijdag	L8/i
vrijdag #	?=<h
vrijgesteld	1dJD
vrijgesteld _ contributie	DaB=
vrijgesteld van	2gL>
vrijgesteld van contributie	DaB=
vrijstell	>@j9
vroom	:<:k
vs	Ni61
vto	]9a3
vto #	_:b/
vto # #	_:b/
vto _ #	^:a1
vu	A]:]
vuelve	a=_=
vuelve a	Z=_>
vul	ALf:
vv	Y@FN
vve #	O;f:
vve # a	O;f:
vve _ a	O;f:
vve de	Ha@B
vvg	CFAa
vystavení	FFGb
válido	X[B<
válido _ el	]N9C
válido para	dK3@
válido para el	]N9C
véhicule	69_S
vía	l>77
vía nómina	eB?8
vóór	'ULd
vóór #	/SK_
vóór # #	BG?d
vóór # februari	=DXS
vóór # januari	<?Hb
vóór # oktober	JKc<
vóór _ #	@GDa
vóór _ datum	@GaA
vóór _ eerste	KM_=
vóór _ februari	=DXS
vóór _ januari	<?Hb
vóór _ oktober	JKc<
vóór de eerste	KM_=
vóór die	@FaG
vóór die datum	@GaA
w	-P3e
w _ ¤	CdA;
w v	HeB9
w v ¤	HeB9
waarborg	F9@d
waarborg _ u	_H<T
waarborgsom	k2J,
waarborgsom _ u	AJaE
waarde	?o);
waarde op	CBGa
waardepeildatum	@A?d
waarvoor	HWZ:
waarvoor dank	JFa<
wait	=A:h
wait list	GHBa
waiv	"~U"
waiv _ a	EUT>
waiv _ fee	>aV4
waiv _ late	JUV?
waiv _ subscription	>e><
waiv as	EUT>
waiv as a	EUT>
waiv the	F[R?
waiv the late	JUV?
waiv your	>e><
waiv your subscription	>e><
waive	<1r-
waive _ subscription	G8f<
waiver	C:YN
walk	E?Eb
wall	@EFa
want	=E7q
war	2SDa
war _ möglich	FGa<
war nicht	FGe7
war nicht möglich	FGa<
waren	<=YP
warm	DDCa
warme	a9]7
warme maaltijden	c<]2
warn	<2'w
warn :	HI5j
warrant	A?3j
warranty	FoH*
warranty _ and	UCS@
warranty labour	UCS@
warranty labour and	UCS@
warten	KIa?
wartung	a92b
was	0VZT
was _ #	N?IY
was _ and	Ii=3
was _ back	aIO<
was _ before	GfB9
was _ by	=KWQ
was _ for	6Ih>
was _ in	Ca;P
was _ nsf	HIl3
was _ on	8=U_
was _ out	VI@V
was _ to	7RYN
was a	@>@e
was approv	Ib<D
was declin	-Au5
was declin for	>Kb@
was due	JJ?c
was due #	MK@_
was ist	GMi7
was never	Ja=L
was not	=7m;
was paid	=I<k
was refus	9Kh>
was return	?Gh>
was return nsf	HIl3
was sent	Ie9?
was sent to	Ka@C
was wrong	N?^O
wash	=BHd
wasser	96Ua
waste	:9=n
wastewater	<AAh
wat	;@Ia
wat _ u	NJ?a
water	<*Hs
water #	@JId
water _ is	9LcM
water arrear	FG?a
water bill	<EP[
water sewerage	8LdM
waterschap	>=?e
watersysteemheff	A?@e
watersysteemheff ingezetenen	CAEa
way	@O_J
way _ pay	CMf=
way to	CLe?
way to pay	CMf=
ways	=DM[
ways _ pay	>FPX
ways to	>FPX
ways to pay	>FPX
wc	ZHR>
wc #	ZHR>
wc # #	ZHR>
wc _ #	ZHR>
we _ #	a>ID
we _ af	SC^9
we _ apply	aL@C
we _ be	<gN7
we _ bill	a@]/
we _ cancel	II=c
we _ cancell	EaU;
we _ de	W>e.
we _ debit	cLH>
we _ decid	FT[=
we _ from	EMEa
we _ have	DE7k
we _ het	S;ZE
we _ in	U<YB
we _ it	?ET[
we _ januari	XGO:
we _ longer	E?n6
we _ look	JDb>
we _ maand	UJ>Z
we _ no	>UZ?
we _ not	??aN
we _ op	aA2S
we _ opnieuw	SGY>
we _ pass	HKe:
we _ paying	aGN=
we _ present	eMH=
we _ quitte	bX7.
we _ the	<L1p
we _ this	6c=M
we _ to	9@]W
we _ unable	=Lf=
we _ waiv	Ce:=
we _ written	CbBE
we _ ¤	jBF9
we accept	;F8h
we agre	9HHh
we are	L9<i
we are paying	aGN=
we ask	DI<g
we ask for	IKCa
we bill	LcN4
we bill you	Ae==
we bill your	@EbF
we can't	ABGa
we cannot	96l7
we charg	XMc3
we collect	tH@-
we could	JM_@
we could not	KMa>
we couldn't	7CTX
we couldn't charge	=IUR
we couldn't take	@IVR
we de	;aX?
we did	WE@U
we do	BGcF
we do not	DHfA
we don't	<@N]
we eerst	@EaB
we geschrapt	?<d?
we geschrapt de	?<d?
we had	CF>d
we have	Wf?;
we have bill	cD>B
we have cancell	EaU;
we have decid	FT[=
we have on	^HT:
we have to	FFDc
we have waiv	Ce:=
we have written	CbBE
we have your	bT=@
we hebben	=ZGZ
we het	hB<M
we hold	TAi/
we hold for	[MU@
we may	JI;e
we mee	cFA>
we mee in	cFA>
we need	=D=l
we niet	>DNX
we no	E?n6
we no longer	E?n6
we op	fFH6
we op #	hF9<
we paid	=J;g
we proberen	@JcL
we proberen het	@JcL
we ran	YKX9
we receiv	3C=l
we receiv your	6LAf
we schrijven	_A8I
we schrijven de	dFE9
we schrijven het	dG<B
we send	[L@O
we shall	jC9=
we shall apply	aL@C
we staan	bX7.
we staan quitte	bX7.
we take	>LHb
we tried	1EfI
we tried to	3FbM
we u	;e;B
we used	[KP9
we used ¤	[KP9
we vanaf	@LcB
we were	=Le>
we were unable	=Lf=
we will accept	JM>e
we will collect	UL_0
we will take	aOHB
we'd	BF>g
we'll	s48C
we'll _ the	^;<P
we'll _ this	cKA@
we'll _ to	FLAd
we'll _ you	BEk9
we'll _ your	XJ7Q
we'll _ ¤	sK@.
we'll bill	aNBB
we'll charge	qK72
we'll charge the	cK9G
we'll collect	cMT9
we'll collect the	TObB
we'll debit	mG73
we'll give	EKaB
we'll give you	ELd=
we'll have	BKDe
we'll have to	FNDa
we'll take	u@<1
we'll take the	fIJ9
we'll take ¤	mLB4
we're	C64k
we've	>I?e
we've _ your	=C=g
we've receiv	?L^E
we've written	JaBB
we've written off	JaC?
wear	C?Cd
weather	=?Ch
web	H=g?
website	5@Jf
webspace	:><i
wechsel	AGi8
wechseln	><aH
wed	@?Bh
wedd	;:Ag
wederpartij	W=U6
week	M?OW
week by	aLAC
weer	a)ZJ
weer _ uw	aHBB
weer open	A0m=
weer van	eG<?
weer van uw	aHBB
weg	5uD.
weg _ #	S>>b
weg _ bank	DHd@
weg en	D=]H
weg zur	DHd@
weg zur bank	DHd@
wegen	'pU.
wegen dubbele	El64
wegen voortijdig	I9m3
wegen widerspruch	D;e>
wegenbelast	AlJ2
weggooien	Ao:0
wegwerfen	?iC1
weil	Y;@^
weist	@a>Y
weiter	a>NF
weiter zu	XI]5
weitere	=;Ja
weiterhin	9/p6
weiterhin offen	D?c@
weken	:A7n
weken na	LJ@_
wel	C)bM
welcome	7:7k
welfare	j3=>
welfare aziendale	VAa9
welkomstkort	>Cc?
well	=@@h
weniger	3?q2
weniger _ #	GAd<
weniger als	GAd<
weniger als #	GAd<
wenn	05aS
wenn das	IL>b
wenn der	>B[I
wenn die	@Fh;
wenn sie	@:Ce
went	a^8<
went _ so	aX@6
went out	=^DO
went through	hH=8
wer	6=Pa
wer den	<Hk4
werd	<EK]
werd _ door	HNg;
werd geweigerd	GNi;
werd geweigerd door	HNg;
werden	B*jJ
werden _ #	aL:G
werden _ den	aLCE
werden bitte	JDe8
werden die	?KL^
werden nach	FDaC
werden nicht	;LMa
werden nur	BAb=
werden zu	aLCE
werden zu den	aLCE
were	F;R]
were _ on	;KJg
were _ to	<KaI
were unable	=Lf=
were unable to	=Lf=
werfen	De:>
werfen _ diese	Eb?A
werfen sie	De:>
werfen sie diese	Eb?A
werk	=@aV
werkdag	]D;Y
werkdagen	=>Ef
werkgever	~&B"
werkgever _ de	SJU@
werkgever _ deze	cI>F
werkgever betaalt	d0K'
werkgever betaalt deze	aJ@G
werkgever houdt	_M>J
werkgever is	;If@
werkgever vergoedt	9JgC
werkstatt	G?WS
wert	,q=2
wert der	7hK/
west	DADa
western	>@@g
wet	7A>i
wettelijk	;<;h
wettelijke	@?8j
wettelijke rente	BEBa
wexcombe	<ACb
wh	>:@g
what _ do	=B_F
what _ have	FHaF
what _ owe	bA?P
what is	>D^M
what to	=B_F
what to do	=B_F
what we	SC@Y
what you have	FHaF
what's	FE?a
whatever	FD@a
whatsapp	;>8i
when	H8M_
when _ claim	aLEA
when _ collect	aL]9
when the	YA<V
where	98Y[
where _ appli	GIb@
where a	KH_@
which	W6SQ
which _ ¤	>KaN
which cover	aFFA
which is	FIaE
which leav	=LUT
which leav ¤	?M]K
which pays	bF@A
which we	BMCa
which you	CEaC
while	@B^M
whitcombe	B@Ga
whitlock	B@Bc
who	B?UX
who _ by	IMb?
who _ paid	HJBb
who pay	GLe<
who pay by	IMb?
who will	SL^;
whole of	UUR=
whose	<FXP
whose fees	HNc=
widerruf	CkB;
widerruf _ nach	KDa>
widerrufen	?Jh6
widerrufen _ #	?<g?
widerrufen _ überweisen	NEdD
widerrufen am	?<g?
widerrufen am #	?<g?
widerrufen bitte	GCbC
widerrufen bitte überweisen	NEdD
widersprochen	:Hk6
widerspruch	6-dN
widerspruch _ die	C@k/
widerspruch gegen	DBp*
wie	h.9U
wie _ heeft	@<bD
wie _ jahr	_J@I
wie _ per	dHH9
wie _ von	hL><
wie am	HFc>
wie besprochen	eB9J
wie gewohnt	oI85
wie gewohnt von	fM@>
wie immer	eH<I
wie jede	_J@I
wie jede jahr	_J@I
wieder	R-QW
wieder offen	D@h@
wien	7BKm
wij _ #	JK<d
wij _ af	Sd17
wij _ bedrag	:KYX
wij _ de	K7_G
wij _ deze	<Y_8
wij _ dit	Y;9T
wij _ het	YB=T
wij _ tien	eG>>
wij _ u	9>TY
wij _ uw	h>G5
wij _ zelf	n9=2
wij _ ¤	bEL;
wij af	DJa?
wij declareren	cBD:
wij een	C<[N
wij gaan	AIDa
wij hebben de	?GQW
wij hebben uw	aGI6
wij het	B=ZR
wij het bedrag	;KZV
wij in	ZYT3
wij in tien	eG>>
wij incasseren	c:Z2
wij incasseren deze	6?l:
wij konden	>LdF
wij konden ¤	@LaH
wij kunnen	>B]Q
wij op	FFi@
wij op de	SFi1
wij schrijven	nF<4
wij schrijven dit	dKC;
wij u	@DJ]
wij verzoeken	=D]K
wij verzoeken u	=D]K
wij zien	1_a,
wij zien af	9g<<
wij ¤	OM@]
wij ¤ #	OM@]
wil	EL?d
wil _ deze	LOaA
wil je deze	LOaA
will	aCBO
will _ at	BNIa
will _ be	<AN^
will _ charg	rKO-
will _ collect	^JY/
will _ credit	@Lc>
will _ debit	oE:8
will _ deduct	aMAB
will _ draft	bIG=
will _ in	@Q@X
will _ it	fE6L
will _ off	3JBo
will _ paid	bJ;N
will _ put	OK@[
will _ sent	;?<h
will _ taken	MYR@
will _ the	VF@R
will _ this	fKB;
will _ us	cL@A
will _ withdrawn	fL><
will _ you	@HYO
will _ your	dFX8
will _ ¤	iJ8>
will accept	JM>e
will be charg	rKO-
will be collect	^JY/
will be credit	@Lc>
will be debit	oE:8
will be deduct	aMAB
will be draft	bIG=
will be paid	bJ;N
will be put	OK@[
will be sent	;?<h
will be taken	MYR@
will be withdrawn	fL><
will begin	KMa@
will charge	aND@
will charge ¤	aND@
will collect	WKa3
will collect on	@N^P
will collect this	SMY>
will collect ¤	gLD8
will follow	Gg2H
will have	>GJb
will leave	lIA8
will leave your	lIA8
will not	0E^V
will pay	rH*P
will pay us	cL@A
will refund	ILf8
will take ¤	aOHB
wind	GEFb
window	;=>h
winter	547s
winter storage	DDCa
wir #	:4YV
wir # ¤	@<TV
wir _ #	T6DZ
wir _ ;	IGj6
wir _ aber	I?^I
wir _ alle	MIg:
wir _ am	p@43
wir _ auf	>U7U
wir _ betrag	UFZ5
wir _ dem	ZZA6
wir _ den	cQCE
wir _ der	B>^I
wir _ die	RNX7
wir _ direkt	aKAB
wir _ eine	^I>N
wir _ erlassen	B]N:
wir _ es	F@H_
wir _ ihn	XE>J
wir _ ihre	]I=N
wir _ leider	FCf8
wir _ mit	eE9K
wir _ nicht	1-l?
wir _ sie	FC;f
wir _ um	GL>a
wir _ und	GV?X
wir _ uns	O>VM
wir _ verpflichtet	GABa
wir _ zurück	Ca=D
wir _ ¤	a<KM
wir ab ;	NPe;
wir am	aCX>
wir auf	>N^H
wir ausgebucht	=g=8
wir belasten	bGE>
wir bereit	=>aT
wir bitten	9GN[
wir bitten sie	JL@a
wir bitten um	IM@b
wir buchen	_@S=
wir buchen #	LJ@Y
wir buchen den	aKC@
wir buchen nicht	;FWN
wir den beitrag	SFa=
wir den betrag	UFZ5
wir die	VC<W
wir dir	D?US
wir direkt	aI@C
wir erlauben	WD@S
wir erlauben uns	WD@S
wir gestrichen	D;L^
wir haben die	dO=>
wir hiermit	Ca=D
wir hiermit zurück	Ca=D
wir ihnen	6bNB
wir ihnen alle	MIg:
wir ihnen erlassen	B]N:
wir ihrem	k<A4
wir konnten	FFe:
wir leider	M8]P
wir mit	]Z=7
wir mit dem	ZZA6
wir nicht	9aFM
wir nur	?Ag;
wir rechnen	bHC?
wir setzen	@AEa
wir sind	[>@U
wir uns	aC<S
wir uns am	aMF?
wir von	R8YC
wir von der	:>aK
wir wie	hJ>8
wir ziehen	L:i9
wir ziehen den	[CT?
wir zurück	DaB?
wird	dIAD
wird _ #	n?=;
wird _ am	gJ@:
wird _ beitrag	JLCa
wird _ betrag	DKd<
wird _ dem	UB1U
wird _ den	dG@?
wird _ der	_F=G
wird _ eine	Ga>E
wird _ einziehungsauftrag	aFB?
wird _ erhoben	8f9M
wird _ gewohnt	aJC?
wird _ ihrem	gB9@
wird _ ihrer	dB<E
wird _ konto	bH?D
wird _ mehr	DR^?
wird _ mit	KCa;
wird _ nicht	D5j=
wird _ rechnung	UI<a
wird _ sobald	<9m0
wird _ und	K9aJ
wird _ vertrag	B?aC
wird _ von	a>;S
wird abgebucht	x83,
wird am	mB>7
wird am #	kA@8
wird auf	5S0b
wird aufgehoben	9pG)
wird aufgehoben eine	Ga>E
wird der	99eK
wird der beitrag	JLCa
wird der betrag	DKd<
wird der vertrag	B?aC
wird die	45Eg
wird erst	A;o/
wird ihnen	8iC9
wird ihrem	eGA@
wird ihrer	aGAG
wird in	]^H-
wird mit	n9@;
wird mit dem	jF3>
wird mit ihrem	aHAG
wird mittel	dE>?
wird mittel einziehungsauftrag	aFB?
wird nicht	(SgC
wird nicht erhoben	>j:8
wird nicht mehr	DR^?
wird per	aJ@J
wird verzichtet	>j:7
wird vom	gD::
wird von	h?;=
wird von ihrem	bD?C
wird wie	dIB>
wird wie gewohnt	aJC?
wirksam	=^PC
wirkung	=;_I
wit	@AM]
with	L:Gb
with _ and	;DeE
with _ bank	ENi9
with _ card	@HSS
with _ direct	cK;N
with _ interest	LKd:
with _ may	IMg:
with _ next	@Il9
with _ on	4BPd
with _ payment	YF>X
with _ than	FHaB
with _ thank	E^?L
with _ ¤	cJV4
with a	aG9V
with it	DLDa
with less	FHaB
with less than	FHaB
with no interest	LKd:
with our	E^?L
with our thank	E^?L
with payment	C>ST
with thank ¤	_JW6
with us	a<MG
with us direct	dL@=
with your	PDcC
with your bank	ENi9
with your next	CIj:
with ¤	@NGd
with ¤ #	@NGd
withdraw	:LWU
withdraw from	IMb>
withdraw from your	IMb>
withdrawal #	WB[:
withdrawal # #	WB[:
withdrawal _ #	WB[:
withdrawal _ ¤	_L=L
withdrawal of	_L=L
withdrawal of ¤	_L=L
withdrawn	8~E"
withdrawn _ #	]K>N
withdrawn and	Fc;A
withheld	R7IS
withheld from	^<P>
within _ #	G_>I
within _ week	IJ@a
within the	H_;N
within the #	Ha?F
without	K22s
without _ notice	cEEE
without a	DE9g
without further	aA?N
without further notice	cFFD
wk #	G[W>
wlz	aK=H
wochen	7:Df
wochen _ und	JMbA
woensdag	Y<4a
woensdag #	UB?U
wohnfläche	9:>l
wohnung	6V,q
wohnung #	EBAd
wohnung _ #	?=?h
won't	<[?W
won't _ charg	JcA=
won't _ you	MZ^:
won't be	Da;J
won't be charg	JcA=
woning	77Kg
woningcorporatie	aKR7
woningcorporatie betaalt	aKR7
wood	@7Bi
woonruimte	DAGa
word	?CDd
worden _ aan	FD>a
worden gemeld	KG?c
worden niet	GSY9
worden u	AAf<
worden verrekend	FIf7
worden voorgelegd	GD;b
wordt	i/[-
wordt _ #	?Bc=
wordt _ bedrag	BMf<
wordt _ berekend	EDc<
wordt _ bij	9AcD
wordt _ de	kK6@
wordt _ door	bK;C
wordt _ in	]G7X
wordt _ jaar	dC=B
wordt _ met	T<[>
wordt _ op	mD7;
wordt _ uw	iG7?
wordt _ van	Q=^;
wordt afgeschreven	pB82
wordt afgeschreven op	dLC@
wordt automatisch	dI9H
wordt automatisch afgeschreven	]L@L
wordt belast	fC;=
wordt betaald	_M?E
wordt de	TK?[
wordt dit	T:OV
wordt door	fH;<
wordt gewoon	EDc<
wordt gewoon berekend	EDc<
wordt geïncasseerd	fG?:
wordt het	7KX]
wordt het bedrag	BMf<
wordt in	eJ<I
wordt ingehouden	ZI9T
wordt maandelijk	dD<>
wordt niet	4:q=
wordt op	SK<Y
wordt op de	aMBD
wordt uw	BEm1
wordt van	aL?J
wordt van uw	aL?J
wordt verrekend	?>e;
work	73Co
work _ #	@JFd
work out	BC?c
worker	[<S@
worker _ carrier	WDR?
worker comp	WDR?
worker comp carrier	WDR?
worker compensation	ZHR>
worth	?b:E
would	<BBi
woz	:99n
woz _ op	CBGa
woz waarde	=;>i
woz waarde op	CBGa
writ	B>Ea
write	:-p>
write the	FM<d
write to	EG?e
write your account	MMg7
written	4~)"
written _ #	=hB:
written _ by	EeF;
written _ the	Cf@<
written _ this	I_C>
written off	4~+"
written off by	EeF;
written off the	Cf@<
written off this	I_C>
wrong	=WRK
wrong _ on	EU[=
wrong and	LUV?
wrong vat	NCd=
wt	DI^=
wt #	DI^=
wunsch	0>y'
wurde	E^^3
wurde _ #	83aT
wurde _ der	VJ^,
wurde _ die	B]W@
wurde _ es	AWa=
wurde _ ihrer	HCaB
wurde abgelehnt	KG^@
wurde am	07gO
wurde am #	07gO
wurde durch	Dc=F
wurde durch die	Eb>H
wurde eingestellt	Ck5:
wurde ihnen	/cS0
wurde ihrer	h::?
wurde maschinell	I@XQ
wurde maschinell erstellt	I@XQ
wurde mit	f[08
wurde mit der	dB<G
wurde storniert	AaDG
wurde von	?@cK
wurde von der	>KdI
wurde von ihrer	HCaB
wurden	V@b0
wurden aus	]/e1
während	@EI]
wären	5JfC
x	=5@s
x #	C?Fe
x # eur	BMJa
x _ #	PG:_
x _ eur	BMJa
x ¤	QH;a
x ¤ #	QH;a
xcg	9D>f
xcg #	9D>f
ximena	=:Aj
xx	X=;S
xx xxx	BKLa
xxx	2=Bo
xxx xx	AIKa
xxxx	XYB<
xxxx #	XZC8
xxxx _ #	ACDa
y	@A>r
y #	[E=R
y _ #	@>UY
y _ a	A:WS
y _ al	@?YR
y _ cargará	fMC<
y _ de	M7Gd
y _ del	9?aG
y _ despué	AHfB
y _ deuda	^L?R
y _ el	O?aF
y _ en	AIe?
y _ esta	HCcD
y _ la	B<cG
y _ lo	:DcF
y _ por	Fd?<
y _ que	FLCa
y _ se	Pi83
y _ su	JM^@
y _ un	DBr*
y _ ¤	>=Ac
y a	LB:f
y ahorre	EGl3
y el	P?D]
y entregar	HK^@
y evite	;DaU
y firme	<Ei8
y hasta	FAbC
y la	?RQX
y la deuda	^L?R
y le	Bl.S
y lo	aC:U
y no	<c9W
y no se	Gj</
y pida	GLd<
y se cargará	fMC<
y sigue	@@>c
y sustituye	F:j>
y sustituye a	K@bE
y sustituye al	F@dA
y transferencia	?IBa
y ya	P[=U
ya _ #	B=e<
ya _ en	aHBC
ya _ ha	cC@H
ya _ lo	hCE3
ya _ paga	3Co=
ya _ por	ZB<Y
ya _ se	;TPP
ya está	U@2a
ya lo	dG<I
ya no	"a^=
ya no paga	3Co=
ya no se	;TPP
ya nos	rH.7
ya nos ha	iK6H
ya pagó	HD8d
ya se	@E_N
ya se ha	8IiJ
yard	AD?f
yd	@@Ga
year	FDDf
year #	T@;Z
year :	?]AN
year : ¤	?]@N
year _ #	RC;[
year _ the	IJDa
year _ you	WH_<
year _ your	LOc>
year _ ¤	9X9[
year and	CI<f
year and #	LO@a
year has	JLaA
year of	=K]Q
year to	?GZP
year's subscription	=WWH
yearly	V?FR
yes	ZC.b
yet	2XDY
yet receiv	JHn0
yo	7??j
you	EFJd
you !	ACEb
you #	7Ie>
you # days	MN>c
you :	WGX=
you _ #	0?]W
you _ :	]ET8
you _ a	8C^O
you _ after	=:l:
you _ already	?FVO
you _ and	JHaE
you _ before	Zd:;
you _ being	DIJa
you _ by	bHJ;
you _ days	MN>c
you _ down	ENd@
you _ enroll	hG8:
you _ error	Ka@C
you _ for	[V?O
you _ had	aMW<
you _ in	S<OU
you _ it	BU4e
you _ left	EJf9
you _ longer	Hc=@
you _ make	JIg:
you _ me	EHEa
you _ need	WL>P
you _ new	IcD8
you _ not	0Y[J
you _ noth	gX:8
you _ on	=G]L
you _ our	HF@c
you _ paid	=HMY
you _ pay	<GYU
you _ pension	L]R:
you _ responsible	EGd=
you _ see	aH@B
you _ the	V>PP
you _ this	@?VT
you _ to	7?Ma
you _ up	>KVR
you _ with	bBDE
you _ within	H_7P
you _ you	>GYJ
you _ your	/fa6
you _ ¤	A>WW
you a	C_S@
you a new	IcD8
you about	KJAc
you already	?M^P
you already pay	BNaG
you and	KE@d
you are	N<e>
you are enroll	hG8:
you are not	2BaH
you asked	J?SU
you by	GJCb
you can see	aH@A
you cancell	CZU?
you cancell within	Ha?F
you cannot	NNc>
you chang	Ec>A
you chose	@IU[
you did	L[@V
you do not	:Vc@
you don't	[A:Y
you don't need	WL>P
you don't pay	>GK[
you drop	=Ei?
you expir	ENa>
you expir #	ENa>
you for	_YE?
you for being	DIJa
you for the	dMG<
you for your	-aY@
you gave us	dLA>
you have	6GXV
you have already	?FVO
you have left	EJf9
you have no	SD=_
you have not	MZ8]
you have noth	^X;B
you have ¤	9C_M
you haven't	DG>b
you in	@^;V
you in error	Ka@C
you left	?VXM
you like	EL=f
you make	^N@G
you may	<@ZQ
you miss	ML?b
you must pay	EMaD
you no	Hc=@
you no longer	Hc=@
you on	<8U[
you only	aKJB
you owe	D8Hc
you owe #	:HbD
you owe :	aK[/
you owe ¤	PK4e
you owed	[E7X
you paid	EL>_
you pay	bGDJ
you pay by	dHN3
you receive	K]T9
you resign	FXY>
you should	D?9i
you so	TH?^
you take	DIbB
you the	YJ=V
you this	QMa?
you to do	aNJ@
you twice	BbA?
you used	JJBa
you were	O>4h
you when	LJaA
you will	@HDb
you ¤	<@OZ
you ¤ #	<@OZ
you'd	:EXT
you'd _ we	INd;
you'd rather	>JZM
you'd rather we	INd;
you'll	6EO_
you'll _ ¤	@NNX
you're	A8.s
you're not	;D9h
you're on	=FFb
you've	5<]^
you've _ paid	FLe=
you've _ your	8AgS
you've already	ILg9
you've already paid	ILg9
you've been	?H<h
you've had	?C?d
you've made	@ObB
you've paid	AKGc
your #	[@@T
your # refund	[KP9
your _ !	>=Ah
your _ #	U4FU
your _ :	I?5m
your _ account	tAM*
your _ after	@Mh9
your _ and	@VPO
your _ at	ZI=S
your _ away	bM?@
your _ back	HCd?
your _ balance	f9R9
your _ bounc	FKaG
your _ can	IJ@a
your _ card	UB?T
your _ certificate	AJDa
your _ check	>;aR
your _ code	aFa:
your _ company	^=FI
your _ credit	aL<J
your _ debit	LBd@
your _ deposit	aGZ/
your _ direct	Y@DP
your _ does	=Gg?
your _ dropp	@HdF
your _ ending	_GK@
your _ fee	_]5I
your _ have	U>Z8
your _ instalment	eHY8
your _ insurer	aKD>
your _ isn't	@EMZ
your _ licence	QKe7
your _ monthly	aIN5
your _ mother's	WWT<
your _ no	=Bm5
your _ number	?@cL
your _ of	JbMB
your _ on	S?MR
your _ once	?Ld?
your _ only	Od99
your _ or	;JTZ
your _ paid	IN@[
your _ pay	GFo6
your _ payment	[@2^
your _ plan	bFZ2
your _ please	XIa=
your _ policy	>DcJ
your _ premium	:GZN
your _ read	@Fq.
your _ record	9Y^4
your _ refund	[KP9
your _ refus	;NK]
your _ renew	aJLC
your _ rent	?OS]
your _ return	<SRP
your _ scheme	8KV_
your _ security	eL<A
your _ settl	aH@A
your _ so	4@iO
your _ statement	8EYU
your _ tell	CJaE
your _ the	PBh9
your _ this	AZW=
your _ to	3@v5
your _ trial	NKc=
your _ turn	WHd1
your _ under	dJ@>
your _ until	CLaG
your _ up	MNBa
your _ was	7f:W
your _ we	S<[M
your _ will	e>HC
your _ within	KcT9
your _ you	GaW5
your _ ¤	Z>=T
your account	US_2
your account as	IMa>
your account ending	eHG<
your account for	BFaC
your account from	ODa?
your account has	KNaA
your account number	EGq1
your account on	bCR:
your account to	CHd?
your account will	gA;D
your agent	ML?a
your annual debit	VLZ=
your app	RMZ@
your appeal	AfN-
your appeal has	FYW8
your application	<LVO
your application for	<MRR
your autopay	bJU5
your autopay payment	aLS6
your balance	M=PU
your bank	KFbE
your bank #	ZJ9M
your bank account	]MY6
your bank refus	;NK]
your bank tell	FJaH
your bank to	ENaD
your bank turn	WHd1
your bank will	LI@_
your banker	[IQ>
your banker for	[IQ>
your benefit	IJo/
your bill	,>^Z
your bill is	JIaA
your bill until	DLaC
your book	@+;r
your car	>F=f
your car insurance	DJAb
your card	O@WN
your card has	=Jj>
your card so	8Fl4
your check	PGi7
your check account	bLL<
your cheque	A;q<
your cheque to	;Do.
your child	FG@a
your child's	:a>M
your claim	Ra=Q
your complaint	GXV?
your cost	HLa@
your course	ELaE
your course after	IMb>
your credit	];>W
your credit balance	_@GB
your credit card	ZJR;
your current	bIF?
your current account	dIF<
your deductible	@IQ[
your denplan	ZIQ;
your denplan monthly	ZIQ;
your deposit	W:^=
your deposit of	I=YL
your direct	<BcI
your direct debit	<BcI
your electricity	@??c
your electricity bill	BAAa
your employer	n;M(
your employer has	bCG8
your employer pays	jE7;
your employer's	HLa<
your enrolment	aKB?
your escrow	XCO8
your escrow account	XCO8
your family	gD8>
your fees	@Ja?
your final	>J^X
your first	J<Fa
your free	RKb=
your free trial	NKc=
your fund	FJb?
your gas	@DBa
your good	IKe;
your health plan	YHS<
your information	eN=:
your insurance	T=OP
your insurance company	e@F9
your insurance has	;HRW
your insurer has	W@RI
your invoice	d9>A
your is	RDa>
your landlord	[?b&
your landlord pays	9Mh>
your landlord settl	aH@A
your last bill	AFh7
your last direct	]LX9
your last payment	^LN=
your late mother's	WWT<
your lender	MDa4
your lender will	QDT;
your licence	>XBa
your licence is	M]@K
your loan	DNg:
your membership	^D@S
your mind	DX=R
your monthly	?HKa
your mother is	aKE@
your new	T?OP
your new balance	9GaK
your new direct	]JL=
your next bill	?_RA
your next statement	?IeC
your number	KM?b
your old	>>TX
your order was	LbB?
your own	<7i9
your part	9LaP
your pay	gIM6
your payment	/8dR
your payment detail	HMaB
your payment of	3HaI
your pension	hG9A
your phone	CKDa
your plan	=ISY
your plan by	GMa@
your policy	;EO^
your purse	^I=H
your receipt	G=j6
your record	AaT5
your record only	Ce;>
your rent	aIAH
your rent is	WM>W
your request	G>q.
your responsibility	=AQZ
your right to	OFaD
your saved	eNB?
your saved card	eNB?
your security	ZKY:
your security deposit	ZKY:
your share :	ULX>
your social	eL<A
your social security	eL<A
your sponsor's	KZ^>
your stand	XIa:
your stand order	UI_;
your stay	aF=K
your subscription	aYR7
your subscription renew	hLD9
your subscription this	AV[>
your supplement	Y@N>
your supplement have	Y@N>
your tag	]L@K
your tag balance	]L@K
your tariff	GEAa
your tax	PeF<
your tax code	aJ[6
your tax return	Da@M
your taxe	QGa;
your to	<Gt.
your to pay	<Gt+
your tv	WNa8
your tv licence	WNa8
your union	ZLV@
your union subscription	ZLV@
your universal	bLC>
your universal credit	bLC>
your visa ending	UNV@
your yearly	ZHa?
your ¤	=GO]
your ¤ #	=GO]
yourself	:AUT
z	8;bH
za	;=?j
zaak	6T_U
zahlart	V;V,
zahlart :	V;V,
zahlart : ls	OBW7
zahlart : paypal	=FeA
zahlart : sepa	aKAF
zahlart _ ls	OBW7
zahlart _ paypal	=FeA
zahlart _ sepa	aKAF
zahlbar	48_R
zahlbar _ #	>Be@
zahlbar _ von	KM?a
zahlbar an	<J=d
zahlbar binnen	LJe;
zahlbar binnen #	MJf:
zahlbar innerhalb	KM?a
zahlbar innerhalb von	KM?a
zahlbar sofort	E4g;
zahlbetrag	YaD>
zahlbetrag #	.@qA
zahlbetrag # ¤	.@qA
zahlbetrag _ ¤	.@qA
zahlen	;EXV
zahlen #	F:YK
zahlen # ¤	F:YK
zahlen _ #	@FNa
zahlen _ nicht	Ml3E
zahlen _ nur	I2q>
zahlen _ sie	@FaJ
zahlen _ ¤	F:YK
zahlen sie	6Q_H
zahlen sie nicht	Ml3E
zahlen sie nur	I2q>
zahlender	aE9U
zahlschein	J-I_
zahlscheingebühr	0@r/
zahlstatu	S5Z+
zahlstatu :	S5Z+
zahlt	p8P"
zahlt _ an	^M>H
zahlt _ die	@Mg=
zahlt _ lehrbetrieb	TGR:
zahlt das	>Nk8
zahlt dein	TGR:
zahlt dein lehrbetrieb	TGR:
zahlt der	QE[9
zahlt direkt	^M>H
zahlt direkt an	^M>H
zahlt nicht	_GH:
zahlt nur	?@h7
zahlteil	;:6i
zahlung :	hIT3
zahlung _ #	2BN^
zahlung _ auf	IHj,
zahlung _ aufgehoben	@=RW
zahlung _ aus	=?e=
zahlung _ lastschrift	YJQ;
zahlung bestimmt	:e@B
zahlung bis	FK:g
zahlung bis #	ON>b
zahlung bitte	GH>b
zahlung des	AFd?
zahlung erforderlich	<g>C
zahlung frei	CAd@
zahlung ist	[T@H
zahlung ist nicht	aU>I
zahlung mit	>DXM
zahlung nicht	=:_M
zahlung nicht auf	IHj,
zahlung nicht aufgehoben	@=RW
zahlung per	bCH8
zahlung steht	=?e=
zahlung steht aus	=?e=
zahlung verwenden	ZS49
zahlungen	4Aw1
zahlungen _ meinem	AJc@
zahlungen die	LLaA
zahlungen von	AJc@
zahlungen von meinem	AJc@
zahlungsart : sepa	hK8E
zahlungsart : überweisung	3@fE
zahlungsart _ sepa	hK8E
zahlungsart _ überweisung	3@fE
zahlungsaufforderung	7v*0
zahlungseingang	Q6cA
zahlungserinnerung	=B?d
zahlungsfrist	=BOY
zahlungspflicht _ auf	LIa?
zahlungspflicht nicht	LIa?
zahlungspflicht nicht auf	LIa?
zahlungsverzug	;>@f
zahlungsverzug berechnen	DJ>a
zahlungsverzug berechnen wir	DJ>a
zahlungsweise	S6XA
zahlungsweise :	a@T+
zahlungsweise : bankeinzug	gG7>
zahlungsweise : selbstzahler	<Ee:
zahlungsweise _ bankeinzug	gG7>
zahlungsweise _ selbstzahler	<Ee:
zahlungsziel	?F<f
zahlweg	TBX9
zahlweg :	TBX9
zahlweise	L>SO
zahlweise :	WBZ2
zahn	9FBj
zahn #	:FDh
zahnspange	^KK8
zahnärztliche	DHEa
zahnärztliche abrechnungsstelle	DHEa
zal	]H<]
zapłaty	ABHa
zaragoza	AJDb
zat	Ee;A
zaterdag	?>Ad
ze	P:C_
ze aan	BMb?
zeggen	BE?c
zeggen wij	HIBa
zehn	GEc?
zeit	>:9j
zeitraum	@FBa
zelf	E0r=
zelf _ ?	MN_<
zelf _ betalen	FKa<
zelf _ bij	<HhC
zelf _ over	ZKT8
zelf _ reken	aFM<
zelf _ te	8BP^
zelf aan	IHh9
zelf af	]J>U
zelf betaalt	ENb=
zelf betalen	[=S9
zelf de	:KNZ
zelf geen	eD<>
zelf in	:GZT
zelf in bij	<HhC
zelf niet	W9a;
zelf niet over	aMBF
zelf over	1CiK
zelf over te	:CUZ
zelf overmaken	RDh&
zelf overmaken ?	MN_<
zelf te	6Dm4
zelf te betalen	FKa<
zero	zY0+
zero #	,>Hv
zero # #	<AJg
zero %	7@<k
zero :	BG=h
zero : #	BG=h
zero _ #	6><r
zero eur	9b8J
zero ¤	lAQ"
zerreißen	8s2)
zes	BBGa
zes _ na	NJ?a
zes weken	KH@_
zetten	EB8g
zeven	DEb@
zeven jaar	DEb@
zgraggen	?5Al
zich	89aT
ziehen	f>^)
ziehen _ am	fEA=
ziehen _ betrag	[CT?
ziehen _ den	TFa8
ziehen _ ein	7Bq-
ziehen den	[CT?
ziehen den betrag	[CT?
ziehen wir	qH44
ziehen wir am	fEA=
zieht	<@OZ
zieht _ betrag	EJf7
zieht den	EJf7
zieht den betrag	EJf7
ziekenfond	P1OZ
ziekenfond betaalt	]IK>
ziekenhui betaald	:MfC
zien	>a[4
zien _ van	9g<<
zien af	9g<<
zien af van	9g<<
zien geen	=9dB
ziet	Ia<>
ziff	HM@b
ziff #	HM@b
ziffer	?<R]
ziffer #	>=XW
zijn _ de	aFC?
zijn _ niet	JaL;
zijn _ u	6aUD
zijn _ zijn	IBa@
zijn nog	JaL;
zijn nog niet	JaL;
zijn voor	:D_O
zijn voor u	:D_O
zinsen	>8^M
zit	U1=a
zit _ in	=Ef9
zit _ uw	lK86
zit bij	M?<a
zit in	mH94
zit niet	=Ef9
zit niet in	=Ef9
zitten	6f;C
zlg	aFZ8
zlg _ :	aFZ8
zlg bed	aFZ8
zlg bed :	aFZ8
zo	CT;W
zo _ u	?d?D
zo niet	KKa?
zoal	h?4C
zoal altijd	gD?5
zodat	a==P
zodra	95fA
zolang	@B^M
zoll	9]3U
zollzwecke	Ea?@
zon	C@@c
zondag	AE?b
zonder	0BiG
zonder _ kosten	JG@_
zonder _ worden	<6aU
zonder betal	D@]I
zonder kosten	I]Y9
zonder machtig	GJa@
zone	49;q
zoo	Ci;:
zoomit	36v+
zoomit :	;@m3
zoon	a9KE
zorg _ er	_LF@
zorg dan	SJa=
zorg dat er	_LF@
zorgproduct	@AHf
zorgt	@DAa
zorgtoeslag	A@Jc
zorgverzeker	D=iL
zorgverzekeraar	]0TG
zorgverzekeraar _ ons	c@AF
zorgverzekeraar betaalt	c@AF
zorgverzekeraar betaalt ons	c@AF
zu	;[FZ
zu #	QR@Y
zu _ #	=qG7
zu _ :	<@4m
zu _ alle	9Jj;
zu _ beitrag	DE:g
zu _ bis	KL@a
zu _ entrichtet	CC?d
zu _ gunsten	;h0G
zu _ information	Pc;<
zu _ lasten	>8]K
zu _ nr	La?B
zu den	YF?[
zu entrichten	<D]N
zu ihren	8gJ6
zu ihren lasten	>8]K
zu ihrer	Lg4?
zu ihrer information	Pc;<
zu re	IaG?
zu re #	IaG?
zu rechnung	Av*/
zu rechnung #	@n.5
zu rechnung nr	La?B
zu spät	>9g;
zu tragen	5=hE
zu tun	aFH>
zu tun alle	@MbF
zu veranlassen	aCL8
zu veranlassen alle	@Kc?
zu verlangen	E=]F
zu viel	D@h>
zu zahlen	9BIb
zu zahlen #	F:YK
zu zahlender	aE9U
zu überweisen	G8UX
zugang	N?XI
zugang _ rechnung	UN?[
zugestellt	V:c4
zuiveringsheff	>;>l
zulässig	83o@
zum	g89U
zum #	dFJE
zum # auf	MM@a
zum # wirksam	>_Y4
zum _ #	7C5t
zum _ :	nJ?0
zum _ auf	MM@a
zum _ wenn	BKb@
zum _ wirksam	>_Y4
zum ende	a@SF
zum ends	DGGa
zum ends #	DGGa
zum fälligkeitstag	j??5
zum monatsersten	cKD;
zum monatsersten von	aMHA
zum pay	LN:f
zum pay #	LN:f
zunächst	FDbG
zur	Sw10
zur _ #	/96n
zur _ bestimmt	:e@B
zur _ nicht	@<p*
zur _ verwenden	ZS49
zur _ vom	GNa@
zur bank	DHd@
zur gänze	T_;=
zur information	Ra@=
zur kenntni	f@<?
zur rechnung	F^=P
zur zahlung	MZL3
zur zahlung bestimmt	:e@B
zur zahlung frei	CAd@
zur zahlung nicht	A>k0
zur zahlung verwenden	ZS49
zurück	+ec(
zurück an	?JaD
zurückgegeben	1EOa
zurückgegeben _ buchen	CMBa
zurückgegeben _ überweisen	NOaB
zurückgegeben bitte	NOaB
zurückgegeben bitte überweisen	NOaB
zurückgenommen	@f<8
zurückgewiesen	4;s6
zurückgezogen	&~5"
zurücksenden	EJaI
zurückzuzahlen	CAaD
zusammen	W@7^
zusatzbeitrag	;;WM
zuschlag	B?^H
zuster	C<=d
zusätzlich	aH?R
zuwendungsbestätigung	9p22
zuwendungsbestätigung über	?d=@
zuzahlung #	[HN?
zuzahlung # eur	[HN?
zuzahlung :	B?bA
zuzahlung : #	B?bA
zuzahlung _ #	=<n2
zuzahlung _ eur	[HN?
zwar	KG?d
zwei	C9Gb
zwei _ aufbewahren	JI>a
zwei _ lang	ECb@
zwei jahre	??RW
zwei jahre aufbewahren	JI>a
zweibettzimmer	XB=X
zweitschrift	%hm"
zweitschrift _ das	EAaB
zweitschrift _ ihre	Fb;A
zweitschrift _ noch	I?bB
zweitschrift _ rechnung	G>g:
zweitschrift da	B4fA
zweitschrift für	Bl.:
zweitschrift für ihre	Fb;A
zweitschrift zahlung	E9c>
zwischen	K@j7
zwischenzeitlich	JBaC
zwischenzeitlich _ haben	JBaC
zzz	aIBA
zzz #	aIBA
zähler	<]7_
zähler abgelesen	?UEZ
zéro	>^=K
zł	5CJm
¤ # #	m7&A
¤ # :	L^7V
¤ # af	kC<6
¤ # after	8Ge>
¤ # amount	]D6O
¤ # and	PT;T
¤ # appli	>AWS
¤ # assolta	KICa
¤ # balance	aDV<
¤ # blijft	F6k8
¤ # cash	bIT5
¤ # charge	;aOB
¤ # check	fJ6@
¤ # come	_J@D
¤ # could	=IcA
¤ # da	D>h=
¤ # dal	aHDB
¤ # de	=Fl6
¤ # debit	fD>:
¤ # deposit	FHBd
¤ # e	ALEc
¤ # each	CBGa
¤ # entro	JN>a
¤ # er	;HeG
¤ # exces	?KaH
¤ # fee	QJg8
¤ # gaat	aOED
¤ # già	^BL>
¤ # goes	cL>D
¤ # has	?MZO
¤ # have	fG;?
¤ # hoeft	EcC<
¤ # i	DFDa
¤ # if	GLGa
¤ # in	XR:S
¤ # incasseren	eC?@
¤ # incassokosten	KL>c
¤ # iva	gH;A
¤ # konden	;IPZ
¤ # kort	=Fj:
¤ # la	_JJ?
¤ # leav	aKCB
¤ # less	CHAc
¤ # mxn	jG6=
¤ # new	=HP^
¤ # niet	<ZNN
¤ # no	HaG?
¤ # nog	5<Ic
¤ # not	MMb>
¤ # off	LJa>
¤ # on	dOF?
¤ # op	84Wa
¤ # over	:D_H
¤ # owner	ZLS;
¤ # paid	:MCi
¤ # past	BJe<
¤ # pay	GM@c
¤ # payable	<FZM
¤ # penalty	HH>b
¤ # per	;:SW
¤ # plus	NF<^
¤ # remain	@1O[
¤ # residuo	aIN>
¤ # restant	_?M=
¤ # return	0HfB
¤ # so	>aAU
¤ # spese	@COZ
¤ # stand	C/aU
¤ # still	:FaO
¤ # storneringskosten	D@YO
¤ # student	aL@B
¤ # te	L?ZH
¤ # ter	8g8;
¤ # that	DMHa
¤ # this	AIDb
¤ # through	HMb?
¤ # to	M?VO
¤ # total	HFHf
¤ # totale	?D[Q
¤ # van	dD:B
¤ # vat	CFBh
¤ # verschuldigd	F>aL
¤ # will	iG<?
¤ # with	XL?P
¤ # y	aLCC
¤ # zelf	>IcB
¤ # ¤	KG9e
¤ :	0^6Z
¤ : #	7D@l
¤ _ #	d0CL
¤ _ :	MY-^
¤ _ addebitata	aOEF
¤ _ af	kC<6
¤ _ after	8Ge>
¤ _ am	R>KS
¤ _ amount	]D6O
¤ _ and	PT;T
¤ _ appli	>AWS
¤ _ assolta	KICa
¤ _ balance	P6UN
¤ _ binnen	MNb=
¤ _ bis	JI3m
¤ _ bitte	@LbH
¤ _ blijft	F6k8
¤ _ cash	bIT5
¤ _ charg	aJ>M
¤ _ charge	;aOB
¤ _ check	fJ6@
¤ _ come	_J@D
¤ _ could	=IcA
¤ _ d'achat	OKX;
¤ _ da	R:SN
¤ _ dal	aHDB
¤ _ de	K7@d
¤ _ debit	fD>:
¤ _ deposit	BHBg
¤ _ der	cC<E
¤ _ dopo	SJU;
¤ _ día	CMh<
¤ _ e	>ICf
¤ _ each	CBGa
¤ _ el	R=m4
¤ _ entro	JN>a
¤ _ er	;HeG
¤ _ exces	?KaH
¤ _ fee	MDbD
¤ _ frai	>SQT
¤ _ gaat	aOED
¤ _ gasto	HHc>
¤ _ già	^BL>
¤ _ goes	cL>D
¤ _ has	?MZO
¤ _ have	fG;?
¤ _ hoeft	EcC<
¤ _ i	DFDa
¤ _ if	GLGa
¤ _ il	GaBE
¤ _ impayée	BK>c
¤ _ in	[P9R
¤ _ incasseren	eC?@
¤ _ incassokosten	KL>c
¤ _ iva	jH;?
¤ _ konden	;IPZ
¤ _ kort	=Fj:
¤ _ kosten	HH9f
¤ _ la	Z?NF
¤ _ le	a>5Q
¤ _ leav	aKCB
¤ _ less	CHAc
¤ _ lieferung	CJAa
¤ _ mes	PJa8
¤ _ mois	cIL9
¤ _ mxn	jG6=
¤ _ new	8COd
¤ _ nicht	K];W
¤ _ niet	<ZNN
¤ _ no	HaG?
¤ _ noch	?CAd
¤ _ nog	5<Ic
¤ _ not	MMb>
¤ _ nous	D=aP
¤ _ off	LJa>
¤ _ offen	J<g;
¤ _ on	dOF?
¤ _ op	84Wa
¤ _ over	:D_H
¤ _ owner	ZLS;
¤ _ paga	AHaD
¤ _ pagar	N8e8
¤ _ past	BJe<
¤ _ patient	>GXM
¤ _ pay	GL>e
¤ _ payable	<FZM
¤ _ payer	>FJ^
¤ _ penalty	HH>b
¤ _ per	F9QU
¤ _ plus	MG=_
¤ _ purchas	>BiJ
¤ _ rechnung	FJc>
¤ _ remain	@1O[
¤ _ rent	?NHc
¤ _ residuo	aIN>
¤ _ restant	_?M=
¤ _ reste	AIf@
¤ _ return	0HfB
¤ _ règlement	GaC?
¤ _ régler	9GWS
¤ _ saldo	=INV
¤ _ se	W[=K
¤ _ sepa	aHAE
¤ _ sie	7BTV
¤ _ sind	HKBa
¤ _ so	>aAU
¤ _ solde	FJaB
¤ _ spese	@COZ
¤ _ stand	C/aU
¤ _ still	:FaO
¤ _ storneringskosten	D@YO
¤ _ student	aL@B
¤ _ su	S<WB
¤ _ sur	eI>=
¤ _ te	L?ZH
¤ _ ter	8g8;
¤ _ that	DMHa
¤ _ the	HJBb
¤ _ this	AIDb
¤ _ through	HMb?
¤ _ to	M?VO
¤ _ total	HFHf
¤ _ totale	?D[Q
¤ _ van	dD:B
¤ _ vat	CFBh
¤ _ verschuldigd	F>aL
¤ _ verser	:Fp/
¤ _ will	iG<?
¤ _ wir	X^L.
¤ _ with	XL?P
¤ _ y	aKAE
¤ _ zahlen	?ETU
¤ _ zelf	>IcB
¤ _ zu	DBDa
¤ _ zum	ZB9V
¤ _ ¤	KE5i
¤ _ è	S9QR
¤ _ überweisen	OO>b
¤ al	FHi3
¤ al mes	PJa8
¤ am	.BKg
¤ am #	/DPc
¤ an	GMg7
¤ aucun	GaC?
¤ aucun règlement	GaC?
¤ bankgebühr	KIa@
¤ bei	8BaF
¤ bei lieferung	CJAa
¤ bereit	A@H_
¤ bezahlt	4MDm
¤ bis	ML?c
¤ bitte überweisen	OO>b
¤ bon	OKX;
¤ bon d'achat	OKX;
¤ brutto	BIb?
¤ buchen	nL?6
¤ buchen wir	nL?6
¤ cotisation	?CaG
¤ da	YL@W
¤ de frai	>SQT
¤ de gasto	HHc>
¤ de la	TCS@
¤ die	DGbF
¤ débité	dL<@
¤ el	DLa@
¤ en	T>[@
¤ en el	MLe8
¤ en su	IE^4
¤ est	AJ9g
¤ frai	B@>d
¤ fällig	<E=i
¤ fällig am	EKBa
¤ ils	EAh7
¤ im	MGa<
¤ in	b9GG
¤ ist	:?H_
¤ je rechnung	FJc>
¤ la	NKi9
¤ mahnkosten	CH<e
¤ ne	ASZ6
¤ non	>PaF
¤ non è	F<^L
¤ offen	.BTd
¤ par	_B@N
¤ par mois	cIL9
¤ pendient	?DOY
¤ per	YC=[
¤ por	W;SK
¤ por pagar	;ChA
¤ pour	:EAf
¤ pour le	=KJb
¤ prélevé	fKA;
¤ prélevé le	cMD>
¤ que	6_BY
¤ qui	RM[?
¤ restano	CKa@
¤ reste	5GMa
¤ reste à	8LWR
¤ sarà addebitata	aOEF
¤ se	aG9T
¤ sera	oL?3
¤ seront	aNBE
¤ si	ZK8R
¤ sin	>Wa6
¤ solde	9FQY
¤ sulla	bL?@
¤ sur	eHE@
¤ total	=;Ff
¤ ttc	[C?X
¤ wir	aJCC
¤ wird	_a@2
¤ wird am	aGJA
¤ zahlbar binnen	MNc<
¤ zero	~R(.
¤ zu	=CQZ
¤ zu zahlen	?FZQ
¤ zzgl #	FK?b
¤ à	;<cN
¤ à nous	D=cJ
¤ à payer	>FJ^
¤ à régler	9GWS
¤ à verser	:Fp/
¤ à votre	:K_L
¤ échéance	3KIi
¤ échéance :	8MKd
ª	9DEk
ª _ entro	BLIa
ª rata	@JFb
ª rata entro	BLIa
º #	=XJS
º # #	DaN8
º _ #	B_O>
º b	@EIa
à #	VP?R
à # %	cC6M
à # h	@F=l
à # jour	=E[O
à # ¤	9WKR
à _ #	->aY
à _ %	cC6M
à _ :	^5^6
à _ aprè	8Il4
à _ au	;=jB
à _ avant	:AcG
à _ avec	>[Y3
à _ badge	bFK;
à _ caisse	9YPN
à _ carte	fH=;
à _ cette	aDF@
à _ charge	D;cG
à _ créancier	]C=Q
à _ d'information	Z[@9
à _ dans	>CbA
à _ de	N@MW
à _ demande	<6_M
à _ domiciliation	DJd7
à _ en	=Gi<
à _ est	KGa@
à _ et	>Ek?
à _ h	@F=l
à _ jour	;@l?
à _ la	cFB=
à _ le	@DQ[
à _ les	AKd?
à _ ne	?i8D
à _ nom	ACeB
à _ on	aHAD
à _ paiement	?U7e
à _ par	BGg=
à _ pas	7@dK
à _ payer	DbB:
à _ pour	AB9k
à _ prélèvement	[JV5
à _ restitution	]JI@
à _ retourner	EFg=
à _ réception	h>=7
à _ service	JMa@
à _ sortie	LF[?
à _ source	IE^@
à _ sous	CIg;
à _ sur	g?>I
à _ votre	a8Z;
à _ vous	>FcD
à _ zero	uJ*7
à _ ¤	4aIM
à _ à	?>]M
à ce	:>QZ
à ce jour	?Ck<
à charge	U;GP
à charge zero	aN@F
à compléter	EKcE
à compléter et	GLaF
à compter	ADKb
à compter de	9HU]
à conserver	5]_2
à conserver ne	?i8D
à conserver par	E@]G
à débiter	<Di9
à débiter votre	BJe>
à déduire	4<u)
à défaut	><Cg
à défaut de	IDaE
à détacher	D@r+
à envoyer	WJ^9
à faire les	BKaD
à l'arrivée	REW;
à l'avance :	MK^@
à l'avance est	KGa@
à l'eau	?bB@
à l'hôpital	aFS*
à l'inscription	_DT:
à l'ordre	3AQ[
à l'ordre de	>EOX
à l'ordre du	7DQX
à l'université	aLI?
à l'échéance	r678
à l'échéance :	IHAa
à l'échéance la	ZKV=
à l'étude	??]R
à la	Y;JR
à la charge	NAZ?
à la demande	B>MY
à la restitution	]JI@
à la réception	h>=7
à la sortie	LF[?
à la source	IE^@
à les	Ed>;
à notre	?FbH
à notre service	JMa@
à nous	M7_F
à nous retourner	EFg=
à part	4CR]
à partir	W^1D
à partir du	X^1@
à payer	F;Lb
à payer #	2Eo<
à payer :	j;EA
à payer au	;AdD
à payer par	8In7
à payer zero	qJ-:
à réception	1@u1
à régler	F?]L
à régler :	LNf:
à régler au	ALaB
à régler avant	FLAb
à régler pour	GK@b
à régler à	LBd0
à sa	hDB2
à sa charge	hCC0
à solder	aDBA
à solder cette	aDBA
à son	CHo/
à titre	Th53
à titre d'information	Z[@9
à tort	Ac@D
à valider	@Dd:
à valider dans	@Dd:
à valoir	ZES>
à valoir sur	ZES>
à verser	H@g9
à verser à	7H[V
à votre	5>]W
à votre caisse	:YSI
à votre charge	#=eQ
à votre créancier	]C=Q
à votre demande	B>l4
à votre prélèvement	^LK>
à vous	6d1V
à zero	=cA=
à zéro	>^=K
à ¤	ID;e
à ¤ #	ID;e
à échéance	bD4I
änderungen	EC=a
ça	H7.q
è _ a	C=YR
è _ addebitata	^6V9
è _ al	]=[+
è _ alcun	ZX>D
è _ alla	1BiE
è _ annullato	DaAH
è _ archiviato	AaAD
è _ bolletta	MJa?
è _ carico	9Fi>
è _ con	<hU1
è _ dal	c@H:
è _ dalla	gH8>
è _ di	G^;U
è _ dovuta	=Ta5
è _ esigibile	ADc?
è _ fattura	Kf?:
è _ fino	@H_G
è _ il	4=@l
è _ in	MS6a
è _ insoluto	<Bf=
è _ nella	aHQ4
è _ pagato	;Kh8
è _ possibile	?Hi:
è _ respinto	;EgD
è _ revocata	@Ac@
è _ rifiutata	5Al:
è _ stato	QDW?
è _ suo	<DEa
è _ versato	[?W5
è a	M5Q]
è a carico	9Fi>
è a suo	=L?d
è addebitato	cJ?E
è ammesso	8BR^
è andato	5CUZ
è andato a	5CUZ
è annullata	Ka:L
è automatico	WDO=
è compreso	;;YU
è da	JKf<
è di	SJ@Y
è domiciliata	Y>X5
è dovuto	VeB6
è già	O?a3
è già stato	QDW?
è il	OE@^
è in	AD6j
è interamente	gG8B
è la	<8O]
è la bolletta	MJa?
è liquidato	i@4@
è ora	ADc?
è ora esigibile	ADc?
è pagata	h?9D
è passata	DAf:
è più	9Z]8
è priva	H_E>
è priva di	H_E>
è richiesto	Xa:6
è rinnovato	<CTW
è sempre	=>cA
è stata	=dK@
è stata addebitata	^6V9
è stata revocata	@Ac@
è stata rifiutata	5Al:
è stato	MZP?
è stato annullato	DaAH
è stato archiviato	AaAD
è stato respinto	;EgD
è tornato	<Bf=
è tornato insoluto	<Bf=
è una	Jc>G
è una fattura	Kf?:
è valida	B>_K
è versata	iB99
échec	3>hN
échue	;E?f
échue _ #	;EAe
échue le	;EAe
échue le #	;EAe
échéanc	:c=Q
échéance	l*0M
échéance #	e@7D
échéance # #	fHA<
échéance :	<JIb
échéance : #	<JIb
échéance _ #	f80D
échéance du	UB;Q
échéance du #	UB;Q
échéance le	a><D
échéance le #	a><D
échéance à	NC]>
échéancier	K:K^
éco	9?@j
école	@=?e
écrit	@A>b
édité	88YZ
édité _ #	88YZ
édité le	88YZ
édité le #	88YZ
égaux	ADh7
élève	A@De
émis	MA?[
émis _ #	S<HR
émise	7aAL
émise _ erreur	@gC>
émise par	@gC>
émise par erreur	@gC>
énergie	K0[[
énergie déduit	h@9>
érabl	BEEa
établie	KaBE
étant	PSR=
étant débité	e>>>
état	7j97
étienne	ABGa
étude	C@?g
étude de	FCAd
été	Fe@O
été _ de	lA6>
été _ en	;GaC
été _ il	KLb@
été _ le	7?]a
été _ par	JaN@
été _ sur	k>;9
été _ vous	We83
été _ à	aBK<
été annulée	HcBB
été débitée	bI?E
été débitée de	bI?E
été facturé	Eg<7
été imputé	aEK?
été imputé sur	bEE@
été refusée	2BcR
été rejeté	?JbI
été rejeté par	?JbI
évacuation	<>9j
évacuation des	@CBb
één	;>Fd
één keer	BCCb
êtes	bD]%
êtes _ :	aKBD
êtes _ automatiquement	dK=K
êtes mensualisé	lC=:
êtes mensualisé :	aKBD
êtes prélevé	dK=K
êtes prélevé automatiquement	dK=K
être	.6^a
être _ le	DHm2
être _ sur	<EV^
être _ à	FGaC
être prélevée	;Jj7
être prélevée le	HLa=
être remboursé	JAf7
índice	F;Ea
índice publicado	F;Ea
íntegra	S85]
íntegramente	Dw+)
íntegramente por	Ce96
íntegro	Yc4=
ögk	Z7]1
última	L=XO
última mensualidad	KM^@
último	L4SS
último _ del	[L7]
último _ recibido	<Je>
último día	[L=U
último día del	aM?Q
último mes	DEaC
último pago	5HP[
último pago recibido	<Je>
über	hR8A
über #	;a9R
über # dm	9]a>
über # ¤	Ba3_
über _ #	c:@@
über _ abgebucht	aI=D
über _ dm	9]a>
über _ ¤	8i/Y
über den	=aMN
über einkommensteuer	D=Dd
über gehaltsabrechnung	aAB@
über ihr	lD>6
über ihre	7;eC
über paypal	hF8;
über paypal abgebucht	aI=D
überholt	?S^;
übernahme	>Bd;
übernahme _ kita	>Bd;
übernimmt	o+G<
übernimmt _ arbeitgeber	_D@G
übernimmt _ hälfte	6Fi=
übernimmt _ jugendamt	bB;O
übernimmt das	dB9M
übernimmt das jugendamt	bB;O
übernimmt die	Q>e5
übernimmt die hälfte	6Fi=
übernimmt ihr	_D@G
übernimmt ihr arbeitgeber	_D@G
übernimmt ihre	bFA;
übernommen	^3d2
überschussguthaben	d9b*
übertrag	77aY
überweisen	P:M[
überweisen !	]GK@
überweisen _ bis	@Jj:
überweisen _ bitte	<GWR
überweisen _ ziehen	T@]:
überweisen bitte	>Ke@
überweisen bitte bis	BLcA
überweisen sie	<IDg
überweisen sie bis	KMaB
überweisen sie bitte	<GWR
überweisen sie selbst	INAa
überweisen wir	Y=]0
überweisen wir ziehen	T@]:
überweist	aHO@
überweist du	ENp1
überweisung	"2gV
überweisung _ die	KL=c
überweisung bis	DN8i
überweisung kein	EKc?
überwiesen	a7?X
überwiesen _ betrachten	KEh:
überwiesen haben	KEh:
überwiesen haben betrachten	KEh:
übrigen	29q:
übrigen zahlen	EJg:
částka	>;Bg
द	5JMm
ब	ACFa
ब ल	ACFa
ल	ACFa`,
};
