// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05549,
  lines: `!	5B9RU~C
! !	VPQV?h"
! .	aLYSC:8
! a	=;I]:YV
! die	/:DJia6
! if	BR7@A<h
! il	H_XB9D=
! je	BAROa6T
! le	@USG[HM
! the	a6PPYBD
! to	iRD>A8B
! tu	KUV?8@W
! uw	DaLJEK>
! votre	@ZP^=BC
! we	KPK/@_[
! wir	8[I@Q_7
! your	ObACa97
! ¤	X*:VUFC
! ⏎	7CQUCuE
%	GK:B2~A
% %	IQKI@a>
% .	FiW=2R>
% :	_<GCZD6
% a	RTFYRC7
% and	XeCH;@5
% auf	<3<F>p6
% chf	WUOZ1C5
% de	c;S@7^:
% en	BOWJIa:
% fino	?AOA?Af
% gros	?PaBIMU
% is	XOL[?H8
% jusqu'au	3DR8X9i
% kort	WKXD=[=
% less	=@>DCj8
% mwst	K<V=UYQ
% of	WOFU[>1
% off	)=:4=~"
% on	E9GB<iL
% p	BqT22E:
% penalty	lLNF;IE
% per	kHONG<3
% si	eMMHCLK
% skonto	iCE9H1A
% sur	V@@DGg;
% to	F;G>?a[
% until	??C58:n
% ust	PFJ>Qa=
% ¤	QG=?BFm
% ⏎	OL9TCl8
.	PU;MWH_
. %	GHJLQf9
. .	aNNBB8J
. :	B:TVJ:Z
. a	NaP:JPD
. ab	0VLNW<Z
. accru	bKLKEKH
. after	IS]W<DB
. ah	LVNKVE=
. al	UU<NE]H
. all	H0RMa]D
. alla	JbM?<F=
. alle	:4W>RE_
. als	hTAE6Y8
. am	AmGJ+=G
. an	a6KGG6]
. and	HSXBJ^9
. ander	XDVGQK>
. andernfall	OLcG@K6
. any	TLE/R4]
. anyth	<cVKDIE
. april	GPFa86S
. aprè	a@YYD@5
. art	ES[MUK=
. as	mOKB@O8
. ask	^=PJ?YA
. at	Q@GDK^G
. aucun	PG2AjF1
. auf	jJ0BI>Q
. august	RT<?Y@S
. auto	Do?K9E6
. avec	<FGJ_XF
. b	aQK[1>=
. bakker	dWID9JC
. balance	-_K:pE3
. because	X4O=_IW
. bedankt	YEFCR;C
. bei	TDZD>>V
. bel	@cKKHM@
. bent	ASOE7Ga
. betaal	s;>>/IC
. betaalt	fGCIJMO
. bij	^:XJ7LN
. bitte	HAR%W]R
. book	A^??7aM
. both	aGHCIMQ
. box	U;DVIKZ
. brandl	kCBH6IK
. bring	^"9RL8a
. btw	N>aQRB=
. by	aOB<R6R
. c	NaST(HC
. c'est	JWA?[QR
. call	EdM:3YI
. can	bL>03;Y
. can't	]7FACHZ
. cancel	RUYC9Q=
. card	;KC>XZO
. cash	m=E:2a2
. castellano	?^FU:HX
. ce	_2I;QT:
. check	W8DWI>Q
. chequ	gILGALG
. chf	a>>VGH=
. chi	_Ua>D>(
. choose	BiABA=;
. ci	CD;_.@e
. claim	B5_fCI4
. collect	6;VKdAS
. come	A9ENX,i
. comme	WUaH?>@
. complaint	BGaLYM>
. con	CSFGfL=
. could	w3=173N
. customer	XEVB7Ia
. d	YES>FBT
. da	VPPYI?2
. daarna	ENaV@AN
. daarom	aYC=7Y?
. dal	WPRDRH=
. damit	JXK@]G6
. danach	PWWH6RA
. danke	6^PJWHK
. das	CXJKW8S
. date	Q1RWMIT
. datum	LF@EaLH
. de	<THK_>R
. december	VANZAS;
. decorso	U^HMHO@
. del	GG>YaPG
. den	J];NGRR
. dent	b@G<OL;
. deposit	H@KCPG_
. der	CCDHU>f
. des	N;=<Q[Z
. deshalb	_CPS<KE
. despué	:YU8;WN
. deze	RFFPSW>
. dezember	QMNdDK>
. di	KSOGaL6
. dial	@JD^76W
. die	:YN[eM2
. diese	=NLX1Ac
. dit	R.SSJFY
. dlamini	^:UMWJE
. do	@_K6IcD
. doe	HPcH:G@
. don't	-D^YN>a
. dopo	CUc@6GH
. dr	W5U=BBW
. du	KPI_H9>
. due	[>LDX?9
. dès	TBaLDJ@
. dürfen	Y@CAD@V
. e	aOBN%?W
. each	QXDZBL@
. een	XKQP<ES
. ein	PaLKPT,
. eine	Hk=FDDN
. either	4RUKKGa
. el	WHICeC>
. elle	T=UD[CG
. en	bCQ;CCV
. ends	F@FHCe8
. ensuite	KKU@T[6
. er	QR59H@k
. es	EPU*^=O
. este	<GaJXG;
. et	SKS@WEI
. eén	KUIH@]C
. f	Jj9BFG<
. fall	9XSLWM>
. februar	EJUa@XD
. fecha	_IGW?LD
. fees	S9TE_I9
. ferreira	XI@SO=I
. fill	SC?AEDb
. fin	MSVLJL?
. fino	EJZE?LW
. first	],]SPH@
. free	9.D:ZXY
. from	XVTB92a
. für	VWaK)AI
. g	K;PZQGO
. gardez	>RL[VK>
. geen	R=T<BNY
. geht	c3[E?J;
. get	WII=:WW
. give	3T4@h70
. gli	GFNLaLA
. go	Q=FBZAT
. god	8@IV@f<
. good	O8FIcL;
. graag	hAHE=FD
. gracia	HC<6g:U
. grazie	C>>?f@V
. gst	XIPDOI@
. guest	PPSJYL=
. h	>G;a]@L
. half	sJC:1D2
. happy	<F?aV;S
. hasta	;Q>HcCO
. have	LTL<<?]
. hb	aUF>CJD
. he	D8CUHXa
. her	VCI?HK^
. here's	=9VQ_Q<
. het	JKCIe<M
. hij	R?ILZNO
. his	1:ZCSDc
. hoekstra	ORDPXS?
. hoor	9^QICK@
. hören	<Y]FDJ2
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	LQ6jB6*
. i've	8NRJa4V
. ibarlucea	<WR;IHX
. ich	a=;X@JK
. if	LY]6G?O
. ihr	H@JA^ZI
. ihre	L@^TUS1
. ik	d:H@VG8
. il	MJH]B<a
. im	RB]GH[<
. in	]0bAOFL
. interest	^GRN3>O
. iqbal	QUTKTK;
. is	g8PL=AF
. ist	ZS5_GF8
. it	Lg8F=2a
. it'll	.PK_X4O
. it's	YNM5@?_
. j	[>N^JJ=
. j'ai	PB?SUIV
. jan	UDSKXD3
. january	H@QEQE]
. je	HI7XoB+
. juni	WWR?CU:
. just	MPJB?M[
. jänner	XJQN=LO
. k	IYDV?HT
. keep	;;<+acT
. kindly	^V]?<@5
. klachten	=HWFVHX
. kosten	>NC?[Ha
. kowalchuk	TR@RWI3
. kowalczyk	TM?[9CO
. l	YOKaGL;
. l'abbonamento	8MKGMH]
. la	L[G@a>I
. laat	6<QB9>h
. last	d?H8@OR
. late	OEKD@C[
. later	FKaJFDK
. le	ZCMMD=Y
. leave	GKYU7:[
. ledna	I?E>bF:
. les	ZEWE=ES
. let	;HQF+Mh
. lindqvist	TRE>WCG
. lo	Va6HYH/
. look	RPRa8I9
. los	G<cLPRO
. love	;NOY@D[
. luego	IPYH>JN
. lunch	?>EEJFk
. maak	mR>@7F<
. mahnung	mIEI5LE
. mai	GSJ4IQW
. mail	f[M:7E8
. make	k^A6@:2
. me	pB?=+>K
. med	b]C6LH/
. member	d7a=EHI
. merci	VDP)b7?
. minimum	G=]LSY;
. minut	;LNJKJf
. miss	ZSGFM=K
. moving	N5lOLLD
. mr	W=WDBI]
. mrs	a;AaP<8
. mulhearne	aV<TNC2
. mwst	OUJ?ZA5
. my	Hg925XG
. märz	>PTHNNS
. möchten	=ZTFEI6
. n	CXE?aB@
. nach	BXNW;HT
. name	?NIKCBa
. ne	T?GZINL
. new	GU52da5
. next	@^B+p59
. nicht	OZA_BE6
. niet	=+R59g[
. no	5L(9oT]
. nobody	5YGWaAM
. non	"R9Rfaa
. nos	;AYPUJ[
. not	TKpQ+J3
. noth	%FY]]IK
. nous	KZ5URBU
. november	X4EaGXF
. nr	k:D;<E:
. number	^MLPAE=
. of	W:EOLDX
. offen	VB>[@KK
. og	N:8_CH]
. ohne	aPOE:L?
. okafor	aeKICG6
. oktober	FaB;VSC
. on	Hg[D3OB
. once	FaP=XC8
. one	B2H5KkO
. only	K;Ka?UW
. onze	4BZZ]LT
. ook	][EG<NI
. op	EXO9U@O
. opzeggen	a>UF>I5
. or	ZFLG=Z=
. order	Cc@:<_/
. osei	FRS_=D5
. otherwise	[,e586W
. our	VHE+c]8
. owner	>LPLXOZ
. p	VYIE8CT
. paghi	kE@B<DG
. paid	MXM@WDJ
. para	K]k=,S)
. park	BHGFKCe
. pas	SI<UaBP
. passé	BSeDEEL
. pay	l-=,"j'
. payment	T<Z9>Ba
. pensez	Gg@G@HI
. per	^YVU,9.
. pero	a]6;=I@
. pick	@]AXDL>
. pls	eKA<H@=
. poi	OgN?18.
. por	ZMTHIL@
. postma	F:A>QCd
. pour	FYa30_6
. precio	E9TJFXX
. pric	E9[ICNZ
. price	?8QH^[I
. pued	DH0GYVZ
. puede	gN@CLGI
. può	L78BMHh
. quartal	RH>SJCU
. question	=APIaIZ
. quien	S=aA7IT
. r	hOFK98C
. rate	e@A5QE<
. reed	3OPMmON
. register	N>PWGK_
. renew	3{0D1E)
. renewal	F]WNJM?
. rent	BXZI:IT
. reply	CEQC8aV
. return	V:T:N@d
. ring	Q]BO-NO
. rozeboom	SSDGG>V
. rs	aUX5P=0
. s	[K9IKXB
. same	ELRU6E]
. sans	^^J4?[+
. scadenza	l8C@BD>
. se	SRVS>LD
. security	>PK<Y_6
. see	2-M;lYJ
. send	F3X9>cX
. september	a=PE/@T
. shall	<RGeOF;
. she	?XPBZIT
. shop	@SJBDJa
. should	UeKFIA7
. show	ZfEC5S4
. si	MaPT;EF
. siamo	<SNDHa<
. sie	B3SPa?Z
. sin	bOF@>DM
. since	<OHP^GN
. sinon	ZSP;?IR
. so	d%09NJ^
. son	H^JFZK<
. sonst	PIU?8BY
. sorry	G:QYT/W
. stay	GhMB<D;
. stock	R+PGHZV
. stop	T:@ABS^
. su	CS<@YF^
. t	Z@<HVXD
. ta	]V66Y;0
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	K]WLEM3
. terpstra	L>^DYJB
. text	MQ];;^:
. thank	<1DI^O]
. that	BeLOD](
. that's	X6C?bVH
. the	NRANaEE
. then	BadD<>>
. there	MP9MSQU
. there's	-ZPX_9C
. they	PAFSY.Y
. they're	WWGGV>;
. this	8aWO]D@
. those	g]E?:C1
. ti	GA_[:H?
. ticket	NHP@]=R
. tiene	bULH>NC
. to	Y?]%6^T
. toch	I[QMJI@
. ton	=5SAa[A
. total	N>Ha?FS
. traer	WC;DU>U
. traiga	Ya:>BE:
. tranter	C?Z@Ta:
. treasurer	^UJ6V:8
. tu	MV?a<3R
. u	AI7ZYCZ
. um	S;a?FGT
. un	]QU>-SE
. una	b=?M[NF
. und	S;T;S=X
. under	WSNMOE:
. une	FYQI;VS
. unit	@dSF?@9
. unles	aB[58CT
. unser	2ENDaaB
. unsere	[HMF9Ma
. until	XV=C7_L
. up	aTJJEK?
. use	Oj71*?J
. ust	a@^B@G=
. usted	BF>TdL8
. uw	SPL9ORP
. v	IVH%a9D
. va	b=QLANB
. van	JIZg:EA
. vanaf	KQG=AU[
. vat	OFG;RVU
. veit	XaTA=JC
. vencimiento	T?MISJE
. visit	<d@AS=M
. vom	R8MAcG5
. voor	R[EYNL8
. vos	K=PXZM=
. votre	CRCHfAJ
. vous	6XS:_<R
. vraag	^Y?LFM>
. w	;NXCaFJ
. want	OfFJC=A
. was	XGAa=HP
. we	^VMOG?D
. we'd	SR5636f
. we'll	5%YaeFV
. we're	K=:UT-_
. we've	_:I7aW2
. wear	X8FAC7e
. well	5PHhM?D
. wenn	XMUI8>L
. wer	ZVa:1?<
. what	J?_EZLD
. what's	ZYITCE9
. wie	I>l@HZ8
. wij	5NJeSCO
. wil	?[XH<H=
. will	_4[XGD5
. wilt	TZK>;PN
. wir	M=I[:N[
. with	hAEFDFE
. without	AY]??AL
. wolter	XVEUHA;
. would	sPQ0/>.
. write	a@XGEHH
. x	E85fK7M
. y	QZR<?EM
. ya	[;RJWK?
. you	@EGHe/d
. you'd	@KRJA=a
. you'll	/@/ec5I
. you're	@bIOI8N
. your	DX'TkEE
. zahlen	W@F89Ba
. ze	cV<JDMD
. zij	PHQ@OHU
. zonder	[Lh?4G/
. zorg	YaG@OM:
. zorgt	HYP>UCB
. zu	WB@B^DK
. ¤	o-GDUT%
. à	QYd6(6I
. è	a8695Cg
. über	[BN[>MB
. überweisen	g;C;II:
. ⏎	_Q@TIJT
:	WOAQT>[
: %	7>O3@mR
: .	c@GB?CG
: :	@%G":3~
: a	KHGDQEa
: ab	L;G??[Y
: account	?<aFXNS
: all	4TLYR@W
: am	L5Y1aA[
: and	5:TZCGb
: annual	9?TG_Ma
: apr	BBKFbKU
: april	-CaWH7^
: au	UB>VBHX
: august	6PBD>Li
: avant	Z9GV:?Q
: bank	JZK^DL>
: bis	@gP4<:Q
: biscuit	MeODRE1
: bitte	CT[I?HW
: bonifico	g?FS:G;
: c	KZA?>Ha
: c'est	BO>IQX^
: chf	RHWJWA.
: d	OXN<X@B
: dagen	XKETKU5
: dal	eQ[9,7J
: das	DVaN4DA
: date	>]ECQFR
: days	iDaVG7*
: de	]TGQB6L
: dear	8WM?fH9
: dec	a5FM?9U
: december	CY<_>TH
: dein	TUYFAI<
: del	NaKXOC:
: der	aMVJ>N6
: desde	F_BF?FZ
: deux	a>_LANG
: dhr	>LPKZHU
: die	KAc@3D[
: domiciliación	7KIFjOC
: dr	COFV>Ca
: du	/bV;QE[
: due	-?]?kJZ
: días	F4^aJa(
: e	>]J?:FW
: el	>JX>aCO
: en	Z:XHLLN
: enero	ZV:[4B>
: er	>UYYMK4
: es	GEI>HIb
: estacionar	eHKGDLG
: eur	[>HUT1?
: euro	eP=?T29
: f	-cI<OIV
: fam	<Y<3RQa
: familie	8O]WYFI
: favorable	FaGEHE@
: feb	b=M09ZP
: febbraio	US?@EVL
: februari	USM_,8E
: february	a8TW3BS
: fino	AZOJJL=
: flat	9]NV;HN
: fr	aIH9<AP
: frau	KaG=2]>
: from	2qA@%A^
: février	V;RLU>O
: g	7mB?XP1
: garage	]TH?QI9
: gb	=dBESE:
: gennaio	Z5^4?SY
: giorni	R6]IAMZ
: h	DSGSK<Y
: hasta	_LVJ+V3
: het	WU@JVND
: hi	SG7O[8M
: hora	F_AD9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YEU
: if	B8fGaH9
: ihr	;Pc_9C8
: ihre	QDLC]K;
: in	[QI;FAP
: information	@[QOYN>
: it	C@UaE]E
: j	HXKM[;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	Q5)aXPJ
: january	YGGHL;Z
: janvier	TG@CV9H
: je	VRIJ?KX
: jour	_>WMIRA
: jun	DLOJBNa
: june	AjB/DDP
: k	UKHP:CY
: keine	>]8=PDY
: km	FWHaAJ;
: ksh	WYIAZE6
: kwh	YHFFWM6
: l	_MDTCD@
: la	Fa@NRMN
: lease	NXSIEL<
: les	F@DFcFI
: los	B=QIXL[
: m	3]B,g;X
: maart	RSX;D<J
: mar	:D@HU_U
: march	2UR-@4p
: marcu	K=]YCHS
: mars	TQSB8IV
: mart	:GNaCLT
: marzo	KYJK<]@
: may	M:E:P7k
: mese	X<UHSLB
: miss	KSIT?DS
: mme	WQKG3OX
: mo	TCSS=BU
: monate	:>g?9BV
: month	?L_DAEY
: mr	BEFOX2a
: mrs	SGRFaT?
: ms	aQ]=??K
: must	X_MOKM?
: mw	I_<=B^8
: n	J];UY?<
: net	kMOIANF
: niet	JYNKMH=
: nil	1OJXe@<
: no	^k+S79T
: non	aQ<TQ>C
: none	01?;aRi
: not	q^@G/K5
: nous	aUE6PT<
: nov	=?MJXK^
: november	4lCJUG2
: nur	XZLJ<LG
: nuria	fYEE5G<
: obermoser	g:UX8B:
: oct	aYG:MB6
: october	?d@H6?H
: off	=aJIV<;
: on	VaW9'8K
: one	AXSEK^;
: ore	MO@=;Ed
: oui	<[ZJaGB
: p	1L^Z1A[
: page	>FNBEJd
: paid	BGN=aMP
: passport	FKLE<Mb
: payment	iAL<0CT
: payroll	?PGNaJ?
: please	a=:=[BK
: pln	c=CCRL9
: plus	9JOaM?=
: pm	GBa1_)P
: r	Y;AVO1M
: re	@3SPnF0
: rechnung	YB=BYF@
: recibo	cGBINNE
: remedio	@YZCSIF
: rs	XU<[M>5
: samstag	V8:CAYZ
: saturday	Z:>?c8B
: se	@P>7SA[
: see	_UK=NE?
: september	?aG:?CY
: si	NNZG;FS
: sie	SJ9aWJ<
: smt	KBEPDKa
: sparer	@QG=XC]
: su	a@>0VaI
: t	<WaOU>G
: tage	aH?X4:P
: tan	VQJR@MT
: ten	GHDCc>J
: th	[aIEYH1
: the	f[Q9@9B
: to	V]DLH?C
: troi	N>UBNF[
: tu	UaU:5B7
: tuesday	Y<IDC;]
: two	T>AAM@]
: u	LO9YTW9
: uhr	R8?6+Ju
: unit	XTPKQH:
: uur	W<AX<GY
: uw	7NdRNEB
: votre	?V[@MWO
: vous	-OJZaCS
: we	3]cOCN@
: we'll	9KZFaK@
: with	FDIDDEa
: x	^4BKL=R
: y	@;HD=Gl
: you	<S>ARZX
: your	<cMA^M8
: ¤	SNCca-2
: à	aAP;C8Y
: ⏎	DS?NO>j
;	MO]NW<E
; a	[?_MBM;
; after	SJXT;AP
; der	O@WKBNW
; despué	<RKe<E=
; el	2K[HXIQ
; es	GJeI?ME
; if	IeVGAK2
; il	XSNWBN?
; it	B;Pg;?L
; la	iOK=HI5
; le	KS:AaD;
; no	WOEC@K_
; otherwise	]KaBEB4
; se	G7l]=M;
; si	NaEJSM=
; the	M^MJa<"
; u	3aHHHG_
; we	J3aCXGV
; you	ND=W]EK
?	[Aj44aF
? ask	_QLBTF8
? bel	Z]=@<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	U[K1>SP
? dann	3P_:VW8
? even	RM]JAJ;
? geef	MCOa;IA
? if	^VUICJ:
? la	f_:F<H>
? laat	5PZYMDB
? le	T[RE>LF
? let	6R_BEBR
? meld	CSfLFB<
? no	1Hf:ZZJ
? reply	LFTDV@P
? ring	J[ODXD<
? send	b=GJX=<
? stuur	HSF=ME_
? switch	6UbF::S
? tell	HB^CY@Q
? thank	hJMK6FD
? the	]S@D:QH
? then	JLOF]@Q
? u	MTKNKZ@
? un	@OaHVC1
? we	_;N>4_G
? we'll	W_HG=N;
? yes	:XPGEWL
? your	AfMIKA8
? zeg	>9mICJ=
? zet	?AfLEKK
? ¤	PGIJZX@
? ⏎	K1I0>~F
a %	a@ID:]:
a .	IfDDX=F
a :	EJR=L5b
a bill	2@KXH_c
a bit	MEGWN?Z
a c	XN9RR8A
a call	]bT<8;1
a car	OSEaND8
a card	w889%<a
a cargo	PNT:XB<
a carico	G5I8e@N
a casa	QKH[9[<
a case	<8F>@m9
a cent	<VRHaB>
a certificate	LBKGIJd
a chara	PgEV<C.
a charge	_>eA;FD
a check	SG6k@B@
a cheque	SL@p&7+
a chi	K@SG@b;
a claim	H]X2R<G
a close	MdKGJC;
a cobrar	9;HdVD>
a collection	lFKGBM=
a computer	@ZNHaH9
a copy	VITW1?U
a courtesy	<>[@WWS
a credit	<ZGYYA-
a cuenta	aFH7KDB
a current	Aq?MHK7
a different	FP[<ZGM
a direct	RCL?[G6
a disposizione	=YJN<DX
a domicilio	WUMY?K<
a due	DSLH_M@
a días	aUMJ=MI
a euro	6ETTV[:
a febbraio	IIaKDKE
a fee	AbA@<QR
a few	QPV<TMI
a final	U^ET>L6
a finger	Z0]B[C7
a first	DFGa?BR
a fixed	V]RHBK9
a form	TNHY=JS
a fortnight	VXR5U8D
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J?@bd5
a full	AWI8AQ]
a further	GPl@TE*
a gap	aD;K^F8
a giorni	e@VB<D=
a glance	>X[JDIK
a good	^7[W?;M
a grace	J<dLFMA
a h	KMTZ9FR
a head	bEB9RZ6
a ingresar	mJL:9DE
a la	aAUPHCD
a las	ZGNI@=W
a late	TaKHMF=
a list	GCL@JMc
a little	;KCQ5aX
a look	3^>@WPI
a los	I5ANYBf
a m	DZK@WFQ
a mano	LZK@>GO
a medical	:bJE[F?
a member	Z@OVGMO
a meno	S4gH7J9
a metà	XRBA;=_
a mezzo	S=eJENC
a month	/_aJLP<
a month's	A7DJ@Gf
a más	e1X]"=0
a name	7?JFEVd
a new	EsR7%5L
a nombre	]aMH:J?
a notice	cXELHLD
a nuestro	fEXF;J>
a pagar	l/D5MAA
a pagare	gLK?DJG
a paid	9RcGYHB
a partire	?]PHCLO
a pasar	fHDI<MK
a payment	X4D=UBY
a penalty	kXQA4=2
a penny	RaPDB9;
a percibir	<@I[?FS
a photo	MHG?@@d
a place	i=743+a
a plan	TRZHAO8
a plazo	4^A>7?c
a posto	)?@GsI;
a prepayment	m<KFD>;
a presto	Ka@G<VS
a quarter	EAPKOa>
a questa	=UZX:E?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	R9XVRH@
a rate	kFK8AGB
a read	XDJB^K=
a refund	9HD,eZU
a reminder	IZB>RGT
a restrict	bKLLJND
a review	]UEC6@Q
a s	k@R?J?@
a saldare	hLIC=IE
a saldo	HCI?cG=
a second	ZDAO3aM
a service	>OZHDKV
a short	=OHYE@[
a sign	]<ODD>Z
a single	<f9E^NC
a small	dW?87J?
a special	YWDPAD<
a student	WGED<G^
a su	+YWaO>I
a summon	eIKL>IB
a suo	FAEiIAL
a tax	N=KDBaX
a tempo	IW8DUHX
a term	IJbJFJG
a thing	8UTTRIF
a ticket	aWJHA@D
a tiempo	P5BC^HZ
a time	I@]IHFZ
a todo	T?;_JFH
a travé	F@WGKMa
a tu	<:a@UDY
a tutti	V3W=8NZ
a u	aCOEMGI
a un	?XQUHFJ
a usted	PEaKDLF
a voce	>N_KGKP
a vroom	R@IAOWT
a wait	FYTZIJ;
a warrant	kBJE9@G
a week	DF<^OIS
a year	&Po8TP>
a zone	X?EE]D:
a ¤	=?UPJ^R
a été	R4.aVAW
a ⏎	@MDQI@c
aalst ⏎	VTIFKW=
aan	TQN]>MB
aan .	WVEE9JQ
aan :	EGRPLa?
aan bij	PLD^>I<
aan de	TFH(UCZ
aan euro	EVULEL>
aan het	WMD<YCI
aan huis	ZFG@5F_
aan je	BBAbUIE
aan ons	X9RLQCN
aan u	=GKg:HG
aan vast	D0^A;aU
aanbetal	aGEQ7D?
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLFNA
aangetekende	OLZLPL>
aangetekende brief	aOQMCM@
aangifte	IBZSWG>
aankomst	@@ABXDd
aankondig	aFIFNJ@
aankoop	7[D<Y[7
aanman	R;?BcJ:
aanman ⏎	dHIN<OM
aannemer	EBDGDGg
aanslag	P:FL_93
aanslag inkomstenbelast	UIK]4GG
aanslagbiljet	aA@QJE>
aanslagnummer	[FDJOF?
aanslagnummer ⏎	_GHNDF?
aansluit	OD=DaM>
aanvraag	aMCR4<a
aanvragen	WBOHWN?
aanwezig	46DS??h
aanwezig :	8:@>B@k
ab	KIJ?FTZ
ab .	@JaJ:?a
ab :	%U=4j<V
ab dem	FaQHF?U
ab erhalt	gKBHBLC
ab februar	d;@GYB5
ab uhr	;+AR2Vg
ab ¤	33V0Km,
ab ⏎	XW4ME5D
abajo	kEJF;K@
abara	FQOW4DW
abbey	K@CSFG^
abbiamo	IA8SZ?a
abbiamo ricevuto	B:8B[I_
abbonamento	7cX1MZ"
abbonamento annuale	:Z]EAC>
abbonato	V7O>V@R
abbraccio	F2V9NA^
abbuchen	gCWD3IC
abbuchen .	fDYF6KF
abbuchung	bCZ5H??
abbuchung :	OUO@UIC
abbuchung ⏎	_KOIBG>
abend	]=SZ<JD
aber	c:YCX;>
aber nicht	;eJMBLB
abernathy	^P@@PEN
abernethy	Q<^b7E@
abernethy ⏎	QB]Z?ID
abfallwirtschaft	Y=G>W@L
abgeben	YRF<2>T
abgebucht	+HT3lBU
abgebucht .	)1E7lG^
abgegeben	71>S:=i
abgeholt	ST@9R;N
abgeholt ⏎	RU@;O<Q
abgelaufen	[7@AXHU
abgelesen	T=3;dHL
abgerechnet	g09V894
abgeschlossen	*R^BkJ6
abgestellt	A>FGFHf
abholung	4MLaXBH
ablauf	FdL?J>?
ablauf .	9ZeG?J5
ablauf :	EfBJFN=
ablauf der	S<QJ?M]
ablauf des	VS?LKGT
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;P2O8
able to	Wc;P2O8
ablesung	E:RaGFY
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RTaNIC.
abo bis	J@cNMNC
abogada	dBBLBOV
abogado	^AOJ@NY
abona	V553l?1
abonada	8^X?]I7
abonada el	@a@EUJ>
abonado	9cFSO?M
abonado :	>[;MGI[
abonado ⏎	DUOSaJ@
abonar	a;?.R[5
abonaremo	9?Pl5E=
abonará	:GF^9=Z
abone	lEDA4JU
abone el	dJKIBNK
abonnement	6pa,D55
abonnement est	@NaLSFM
abonnement loopt	LUPLUN>
abonnement op	B7fI>HC
abonnement se	>aNJCJ?
abonnement ¤	aH@DKJG
abonnement ⏎	IYZG:J5
abonné	TMg;;FE
abonnée	@R]LEL@
abono	S_Ja(1P
abono en	[CLb9I=
abono joven	?m6CCB8
about	"Y@NX>m
about .	Z<JO@YT
about a	AbSE@>M
about february	3@K?d@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKBIM8
about ten	V=OIHMa
about the	)CGdI6f
about to	.]QV76O
about two	BX<BC@_
about your	<pSPL:"
about ¤	AY9@?Ka
above	cVD%CXD
above .	cDTE?JP
above the	[DC8<WU
abr	B<E?:aR
abrazo	7RP:Y7^
abrazo ⏎	;OPDaEN
abrechnung	YF4^G><
abrechnungszeitraum	TB:XWK:
abreise	=HKCaFR
abril .	TUWMKM9
abril de	KZLK>AX
abrimo	?KFKLaQ
abroad	8a_V>T>
absagen	8<RWBJb
abschaltung	eEHF=KH
abschlag	V6C-fE7
abschlag beträgt	_D>EQLB
abschlagsplan	8GE?lIJ
abschläge	M;GaP?I
abschläge ¤	UG>UOIB
abschnitt	EFC::=g
absent	U6V:@WS
abteilung	SX>GBEP
abwasser	^LNV9ME
abzug	mCKJ,=P
abzug bis	jKJD;GG
ac	[=L=DEg
acaba	:fP8S9+
acaba el	=aY:891
acacia	6OVU4ZL
academia	^8=RVV3
academic	K5=X;Ad
academic year	N:=Y=FU
academy	ZPCX<?H
acc	a;D:T>B
accept	G"XfcS;
accept .	PJX^;H>
accept a	GE_ZBJ?
accept by	;ILW?bK
accept it	T:EOI>_
accept that	@FLaaK=
accept this	:IG@RaV
accept your	=;A[cG<
accept ¤	iGKD?CD
accept ⏎	ICKZVD?
accepté	XQB;MDR
acces	LnD;N64
acces to	XUTCVJ=
acceso	Z]ND9H9
accolta	Q<D^OI;
acconti	fBF9MJ;
acconto	W9?BYA7
acconto versato	SKM@VKC
accord	DEEC8bY
accordé	QWCa@M?
account	O1E_g=F
account .	>^B^])2
account :	H8KYXAL
account and	5?SOaaL
account are	>XU]9@E
account as	[8DaHJH
account at	BV=L9Ib
account balance	3@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaG@
account ending	K=WaMGJ
account for	aMS-T;G
account goes	iCM?@L>
account holder	a9K@7Gc
account in	HFJKX]9
account is	M-7HoN;
account number	SNF."Ho
account of	C<K1[>a
account on	E3DVkJ6
account ref	eINK>IG
account statement	@EHD=Kj
account that	Ba@^@I>
account to	n:F?7C<
account up	eEFRGK@
account we	A>>_TNT
account with	Z=L9TJL
account within	HJL[PL?
account ¤	kGJP<E/
account ⏎	R?RE:4l
accountant	YWL:HF_
accreditata	6IJfUKH
accreditato	6@Di=JI
accredito	0<Bk/BO
accru	[AIQ7EP
acct	a3:?b;,
acct ⏎	aFHLKDB
accu	T^G<N?<
accuson	ACPDcM?
accuson réception	ACPDcM?
accè	HR[BTE:
aceite	K;A>QE^
acequia	bG]G7JC
ach	<<dQ<L^
achat	V[F6MS5
achebe	RRRKV;D
achebe ⏎	V<J>XEY
acheté	<aJ@:X>
acheté le	FbHIDEG
achetée	6b<K:a7
achieng	a?F>EYH
achille	;IQF_GY
acht	JUHO]V9
acht weken	7ZLVZHJ
acht wochen	VRHL[L:
achter	PK<5[VG
achter de	GVGAS[6
achterberg	IhCEIQ1
achterberg ⏎	JbHPNA;
achterkant	:T>C]FV
achterstand	X^BG9NG
acknowledgement	=KK:aLc
acompt	R>=SYB>
acompte	]<<]7L-
acompte de	QGHZ3VE
acompte reçu	aJLU4LG
acorn	R7APT;W
acorn nursery	?>F<aD_
acqua	[QH<FGW
acquedotto	B?CfM?S
acquedotto del	KGIdFE:
acquisto	[^D/5?]
acquitter	wDEA0G?
acquittée	*ZA3uA<
acre	YgF<;G9
acros	Y9G?;aQ
act .	U<IK^NI
act for	I;J=;_]
acta	@5A?WEh
acta de	=>HFWKa
acte	RKCV<VN
actif	S]PD=HG
action	@0@]]F]
action is	=F@AWIa
action need	:HLaUHC
action ⏎	=ELSBMc
activa	8L[D[IR
active	]dF?FA/
activity	E@C=FQ^
activo	=]JI[MJ
activé	F4fGY@F
actual	Q>mR,DL
actual :	I<eJFLD
actual ¤	a?DICNV
actual ⏎	a>VK>Ka
actuel	D?aKGIY
actuelle	??aJ@JW
acuerdo	I?PN^JF
ad	M^J:GKO
ad adempiere	dJGJFNI
ada	If?E3HO
ada lovelace	@iAH7LB
add	sE=;0_9
add a	H=GT?bG
add ¤	g?A>K[7
addebitata	;=iJYMD
addebitato	/WEOgHA
addebiteremo	>FhJGF?
addebiti	7J;A[HX
addebito	7-a5u>4
addebito diretto	L<BBaID
addebito il	>>dHQIF
addebito in	HJUAcF9
added	f>UX:@A
added .	fJMI=IF
added to	dC]S7H:
addition	HGMAJNc
additional	aAA9WC@
addres	-a2FI[_
addres .	<IFLaHU
addres :	SCGBLJa
adempiere	dJGJFNI
adesso	[?dC@M=
adeudo	aKJIOMA
adeyemi	DKFOdPG
adeyemi ⏎	?PKDcKN
adhérent	POOOST6
adhésion	@QaHSL<
adicional	_?TMRO@
adicional .	Z@UNUOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	bA?NME?
administración	S3L5cDK
administración :	DIDKeLO
administración de	NCZ@MKW
administratie	WVL=RF7
administratiekosten	QII<YLD
administration	MEO;6Wb
administrator	QEP]9FD
admission	Y*;8WN]
admit	T[@<97N
admitt	D9HDZ>_
adre	WXL>5FQ
adresse	T@XB[G>
adresser	G>aFEJN
adriatica	8FHU]IZ
adult	9i2]PK=
adult ⏎	6UHPXSO
advance	[Na]?35
advance .	MFeKEL?
advance on	CdEEXJ8
advice	-QHy-:>
advice ⏎	%LLx,?G
advise	HaI@<HG
aert	BH;Oa>M
aert ⏎	EK<4^@P
aeschlimann	aRUB9M7
af	7dO1a/J
af .	NTO*S8U
af op	;g@;W>D
af te	c7P>SD;
af van	2[Q7ZJ<
af ⏎	7Y:>6D_
afbetalingsplan	dFCNEOJ
afdel	9NZRaJ;
affect	A97<>Ct
affect .	87D?BHo
affitto	bDNE6FJ
afgegeven	DaFAKCG
afgelopen	LaNP=I=
afgeschreven	a?ICAHQ
afgeschreven .	bCFE4LT
afgesloten	[?=BLD]
afgesproken	IfGL:L7
afloop	SZTM@KF
afraid	A^aW7H4
afreken	K=GW[F4
african	ZKKS?NK
afschrijv	*;f>bAI
afschrijven	d;==WF;
afschrijven .	_=??XF<
afsluit	^DJFRJ;
afspraak	;ZGEaDP
after	cbI97NF
after .	KPD<IRa
after april	K]TA;;R
after days	C6aaCJM
after december	WNIV>a2
after due	iJMD=NC
after easter	KTZJSG8
after february	Da>>?WV
after it	aSIFAME
after january	JJA7GfA
after march	__63NU<
after that	Lg[;(@N
after the	V<YMNKM
after this	YHX>MQA
after which	P_JDQJ;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9[
afterward	RSL:6EV
afterward .	a?:>?=d
afvalkalender	@@A?S=b
afvalstoffenheff	JCE8cF=
ag	T=EAVFZ
ag ⏎	QN;M^PJ
again	RTH9O1a
again .	Pa[RJ@8
again before	8aLC[KI
again by	8=>VTGg
again for	PR]GAI>
again from	:9H=9Sj
again on	PXD:GHX
against invoice	8[KWWK?
against the	3XUGGMa
age	A?I8FTn
agence de	K?]aEZ>
agence du	<FS7Q>a
agencia	e>3[7CH
agencia tributaria	BKLdCK?
agency	PHCUQ5T
agency .	fEIEPL7
agency ⏎	IPHXS9J
agenda :	^XQLBL;
agent	MDFUNc5
agentur	@JQIMN]
agenzia	fCIUFC4
agenzia delle	SGGb9K@
agenzia di	O?YDXKH
aggiornamento	@aD@>FS
agm	bBIGA9S
agm on	aP:NR@J
ago	@cUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;bFF@FP
agre	RQ6d2%T
agre .	-H@TQAf
agre to	FZHJP?U
agree	bE<LJOI
agreement	8hY<H2P
agreement .	^G[GEM@
agreement come	;fSG?K:
agreement has	E>aC^OE
agreement is	GYW=aJ2
agreement sign	9SEG?G_
agreement ⏎	?dH,14[
agréer madame	>TJITNY
agua	B3JgT;F
agua del	;KGhHIC
ah y	KSZGHC:
ahead	KFW;UFW
ahead .	9MVOVGU
ahead of	F4[<]E[
ahmed	C_DKDZ4
ahora	W8OAWJT
ahorro	;UDS'>f
ahorro ⏎	9aR=<FY
ahí	NVQAWB7
ai	FFQ?X>Y
ai genitori	a=PERJ>
ai sensi	TIUL>MX
aid	@b:@YIJ
aid at	InKJIB/
aide	>CEi5RN
aids	B_IEOV=
ailleur	@_OLLJC
ainsi	L:_MHWD
air	TRB7JLT
aircon	aXTI@K@
aire	I4M9YA^
airport	=LGIgHE
akela	dB<;Q=M
akkoord	OA>BXEZ
akte	C]F<bG?
aktenzeichen	?@EaQCT
aktenzeichen ⏎	HBJ]NC9
aktiv	AaXA@@A
al %	JHLA<bD
al .	C7I[LXX
al :	]LJG4Ja
al aprile	^^HH<D7
al año	<<^AOHW
al banco	WVOAQG=
al betaald	cZ<O9LA
al cobro	=fT?FL8
al correo	N:eGHL=
al corriente	K8?BNEa
al de	MW>M4aT
al dicembre	?9FOTAc
al día	VC;AQJ]
al een	EAPJaLH
al febbraio	FXQ1)aO
al gennaio	HQHI?.a
al giorno	<bSHCKC
al giugno	GZKEaE0
al luglio	BbLGCH9
al maggio	8FaD<GX
al marzo	LLY>LKQ
al mes	1eSO53F
al mese	,Lb].W&
al numero	3>WGeF3
al per	[>E::C^
al più	K.Ta@BR
al vencimiento	@]XJ@L>
al ¤	A@@:I=g
al ⏎	WXGD,*b
alan	BQDW?F]
alarm	AjP-J2D
alarm monitor	IWRHHK;
alarm ⏎	AKVB=A]
alarma	OLWLRM@
alba	=XRJBIY
albacete	SSJU?X<
albert	VLDDaJ>
alcun	4YG:RG^
alcuna	;[BROMZ
alder	eUJ<.<T
aldou	^KYQ;@@
alert	?CGFXd<
algemene	XLOY=DJ
alguien	Q5Pa8JU
alguna	;9_LZNU
all	+EBSa]V
all .	KI?M?2f
all at	VVIVX5-
all day	BRIHC@_
all in	V>]FATI
all member	H?H<VG_
all of	?-TWTC^
all paid	3W@^R9A
all set	E9L>@If
all staff	8^<_;CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4]KKcMB
alle	A6P6OSn
alle .	CWO8-8f
alle gute	?=JZ;Fa
alle in	@>GIXE^
alle ore	DKID>Gb
alle stesse	HAhMJL=
alleen	7>K5ZU_
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	fDI?>LE
allegato	y<A;3EI
allegato .	kKDI@JI
allein	CaKLHK<
allemaal	[NEH@IW
allen	e8[?EH?
aller	=Qd:?JR
allo	RK<7Q?[
allo sportello	INL<SHZ
allocataire	SRAP:EU
allocation	;MG_:IV
allora	;aNJALJ
allotment	NZ_HH8E
allotment plot	WF^GIJ:
allotment ⏎	A^OZ+BS
allow	D^=e@4J
allow until	<ALj8D?
allowance	CMOrB=%
allowance ⏎	LAK_WF9
allée	FXGaIK=
almacén	KCMJW?W
almenara	6XG?gG?
almendro	^=LH4H_
almendro ⏎	X@PJAKX
almeno	I:nJIJK
almeno giorni	GKaNFMF
almost	4p:7]?4
aloi	aRQ>1CM
along	PgPW0J+
along with	MaM]9I8
alor	^ZW<7B3
alpina	MNV?<Ga
alquiler	TFT6KEW
alquiler del	gRBGAKB
alquiler ⏎	[TICMJ@
already	F7;TWS]
already paid	aSFQ5EI
als de	S:TWOK<
als gegenstandslo	XED=aGD
als je	8I[B<ZN
als tage	WCK^>OE
als u	A]gQ7A)
also	rIWLH1+
also bis	ZaQ;<>1
also nicht	HO7_YNG
alt	8<C4n?:
alta	DaGL>IT
alta ⏎	LV8[MBL
altdorf	]IPTMH=
alten	0CTB?>f
alter	DQH>SJ[
altijd	M'Z=BBa
altiplano	DBYUYL>
alto	X=AMGJ[
altogether	j;XG:D<
altri	DK^IU9H
altri dodici	F=iNLM@
altri mesi	9Y_D9A9
altrimenti	aJO9PR<
altrimenti il	SO?@RZN
altro	<G_J]BE
altro .	9;FS_KZ
altro anno	=2wI;J7
alumna	JINWX=A
alumna :	XDFAWE;
alumno	m<J:DCC
alumno :	T?HCXHQ
alway	HI[VB7Y
alway .	M0aSHA[
am	=S:PNAj
am :	?gFNE8C
am and	9AR;>Ao
am auf	EAHd?JC
am aus	K_DY?F>
am b	8nI>@I1
am bei	BTRFbMC
am dienstag	99VBD[X
am donnerstag	=QSHEKZ
am ein	DCB=ZH^
am in	?<XIJLd
am ist	A7U?]JW
am markt	GPXD[@F
am mühlbach	WGJJ@N[
am on	B]<7IYT
am pleas	>SMSNHX
am pm	NIIg98C
am samstag	UEY@U:J
am schalter	aBKB;FW
am see	IUP=^F8
am seine	IaFKGMA
am tag	:bZFDH9
am to	D0?F7Mp
am um	_M6M.CT
am und	aSOH>LF
am von	4,I2nGa
am ¤	PAJ7[B[
am ⏎	H^9@PDT
amalgamat	W=D5a8N
ambulatorio	a/66F<a
amend	;>dDDK[
amende	FEUDX^8
amende forfaitaire	eHGKGIA
amende minorée	fIFJGFA
america	@]KCJWJ
america ⏎	KbMNML=
amica	SS>ZQE:
amici	5aPF?WQ
amis	X9SZH@=
amm	aFFF=IS
amministratore	SDQA?G]
amministrazione	G?YE]L@
amount	GAImWA;
amount .	aLLUANA
amount :	3SZ[L<X
amount by	q@KR3D>
amount due	OBFaLB@
amount is	;>Ga_H3
amount overdue	dNMJCLJ
amount owing	ZLM=OL@
amount payable	XaKPCI.
amount receiv	4IM<nJ@
amount rs	XXKJNI<
amount will	9GIXeJ:
amount you	FIO9bLK
amount ¤	D?CaV:L
amount ⏎	a2@[>LM
amparo	2a6WZAL
amrani	V[XS6H<
amrani ⏎	ZYRI=KD
amt	aIQX(W/
amt für	NTB_8=6
amtsgericht	a@HRMEG
an .	EGZZZ8?
an :	:JFMI[^
an account	T[;<;[=
an alle	[YK:45L
an au	C?IKbNG
an das	H=YTYH8
an dem	N5ZSMIV
an den	I4AJ[Fa
an der	RXD=M5Q
an die	VW@=W9S
an email	D>aNMMS
an end	JZPLI6M
an engineer	CRVGE@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	;<=R5]d
an ihrem	<g:W<F2
an initial	eHNFGMI
an instalment	aCXFKOD
an invoice	R>GALa:
an offence	EgNJCCG
an sie	6>Mj=C;
an uns	UYCDXD8
an ⏎	M:bFNT:
anbei	bDM<JEE
anche	?ZbBGMG
anche per	=4hB@GN
ancien	BRFB8Id
ancora	jECAX<:
ancora fino	@9GJfI<
and .	U/QSG<X
and addres	G>LFGHh
and after	>]XFE]6
and again	K;R>_?N
and all	?CPZ_7D
and am	CGQ??Df
and any	aJ?HRHE
and april	]>@@/SX
and are	[MWPSE<
and as	>]]M@M:
and back	J>I>SYU
and benefit	<FHLJIb
and bring	CaNE4:Z
and by	P^IJET?
and can	X9DC?Hj
and collect	=0ZDaMT
and come	_BD7T>S
and content	>?W[ZK9
and cost	K=[UR=L
and december	P-KHN7j
and don't	a3LGUV5
and ends	:f1EXDS
and february	#@:5Uag
and final	TTCQWB=
and for	7W:FTHa
and get	5>@+4uI
and go	]>NB]J9
and has	f?SB=HP
and have	bW5G5SJ
and i	aCOa6<J
and i'd	AYYY=GG
and i'll	V-IgMX/
and i'm	mID>AF9
and if	X6[A^<6
and includ	X^e08A*
and insurance	:VFECXY
and interest	f^Q66E1
and is	d=jU%8M
and it	W?LLVIP
and it'll	BGZSD_:
and it's	QbSQ7F3
and jan	cEM;6^@
and january	F-=L1Vf
and june	83bFeL7
and keep	HLWE?a9
and last	Ed<G@ML
and let	<aNSKGJ
and look	X>SHHYJ
and mail	RcEC;HF
and march	83O*SSu
and may	Z9WB@_G
and mr	_UC049N
and mrs	?Z?OWRI
and must	HUGZJ[5
and need	X2R6;@h
and never	kULC5I>
and night	WWLKKT:
and no	NdG2QS<
and not	T[O593R
and noth	VA>Ta=L
and november	R8GUVCT
and on	K?=a<>a
and only	H;R[YAS
and open	JAJE<Df
and other	D<WKLLd
and paid	;DKHgGK
and pay	UJK1)fD
and please	OB][JK;
and pm	>GTHIIb
and re	R=[F7TV
and remov	YJLHSG@
and renew	H0bMBKN
and reopen	;>YCVYa
and return	US79:S^
and roll	K9gNMNB
and runs	6eVGRK5
and send	9a?0]8X
and shall	9QZZBJS
and should	4BHuO67
and so	XcHRM>%
and stop	;WCH^<P
and take	IZM_NN&
and tax	CGMFKJc
and tell	5Q=UP>^
and that	NCV=Y;Y
and that's	8bCTa9%
and then	VUTAS-H
and there	?AGKY@]
and there's	A;M?KRf
and this	N<FJdKH
and two	GYO?^B:
and we	VX^Q>FA
and we'd	Tf>F>M9
and we'll	N;N@+uD
and we're	;>U^@Fa
and will	%:VfZNZ
and would	f<ERFI>
and you'd	P[R@@AN
and you'll	=W[?-E_
and you're	IWZa/:A
and your	Vf14UDE
and ¤	_9j^;21
and ⏎	hHL;G:H
ander	bDZ2E;I
ander wordt	W@eDBL@
andere	RLK=[DJ
anderen	II8@aUU
andernfall	]V[=7A0
andernfall wird	OaTB>J9
andina	]DOX5IS
androhung	dKBLEOK
anfrage	F>aAAb7
angabe	JCDEJJa
angaben	D?8>RJb
angeben	fDICKL<
angebot	#G3-+xO
angebot ⏎	8AD?Ag?
angekommen	LCHTaC/
angekommen .	UH6WYF7
angela	@C[KUNV
angepasst	DPDY]H9
angler	AHKB;<a
anil	TTI<SAL
animal	]eG806I
animal servic	?eJHDEB
anja	QP?YVHE
anke	aY?X%?Q
ankündigung	cCFH@JW
anlage	aWJV<NF
anlagebetrag	4fW@<S8
anlas	ME[HYM=
anmeldung	>8]:T]O
ann	QJE>JAa
anna	;cJH@GB
anne	aTI>9BT
anneke	?@@:X=c
anneli	ba-P@C@
anneli ⏎	O_BQS9@
anni .	>RNRZUL
anni e	IBdOJOJ
anni ⏎	HC[G?JZ
annika	JXE>A5_
annika ⏎	[YJT>DF
anniversary	S_LNJL>
anno	=:iBXQJ
anno .	I?jCTG1
anno a	OSTJ=Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	E;NDX@Z
annual	CKR7PEf
annual assessment	hLMJAM=
annual benefit	HFL?HLa
annual fee	e0G8YY)
annual general	=OYEGL[
annual leave	@YBcCK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	QeSG><<
annual premium	QIZB7KX
annual rent	OaAFBKG
annual statement	4AF62Et
annual travel	AL9LBXY
annuale	UKg9=7+
annuel	RbS=M@3
annuelle	LGX1TOU
annuelle :	T5a6SGS
annuelle ⏎	9<TH@Gd
annuity	6LMi?LI
annulation	<:?VNQ]
annuleren	W?JE.Bc
annullata	9A>?qG?
annullato	<:0ee?5
annulé	5/TadCN
annulée	E:=8cBQ
annulée le	8LMHfNK
annulée ⏎	4JIGkKE
annuo	<RcEIIN
annuo ¤	<>bKUMJ
année !	?<VC?Gc
année .	J[ZHQI3
année et	?NVLJMU
année ⏎	VC>VNKU
another	@an7L0>
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	XGQDaB8
another season	>aVLIKB
another six	NAaMKLE
another twelve	P<eLJM>
another year	MDf;E6I
another ¤	eLGHGH?
anouk	VZJR<C8
anreise	FA=<U<b
anruf	;][B?Z0
ans	B]<W=RZ
ans .	;IN_YVF
ans ⏎	@XI@1Na
anschlus	^VEFD[:
anselm	BYNU^A:
ansonsten	?AcEDa=
answer	CFLK2Pg
answer within	UP[LHL=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hK[J6E5
ante del	]HT["PH
anteil	R3Q9^7O
anteil ¤	K@=>e?=
anterior	]LO7LOI
anterior .	_BP@OJ=
anterior ¤	VFVBSJ9
anterior ⏎	NKNE=N_
anticipación	NPcH=J7
anticipación .	TVRKGL?
anticipación a	AGfONOG
anticipato	XEWHNK?
anticipo	SGg;PD5
anticipé	W_>NHHK
antigüedad	@BHbUJ8
antiviru	.]]D2Aa
antrag	=W>^C1T
antrag auf	Ma8Oa<+
antwerpen	Y;KA8Gc
antwort	:EQABBe
anual	iDf6><1
anual de	[<]LBK>
anual ¤	:Z]FRG:
anual ⏎	>T]LHN?
anualidad	:FeMDMR
anula	BGTVYM?
anulada	.68UlBT
anulada .	7IFaaMC
anulado	<D<@mHC
anwesend	=ADH?Fe
any	:O>;ToN
any branch	yHE>3<2
any day	:=ObTAB
any more	>JB;_<a
any of	:RKZUWE
any other	E>;MJa^
any paypoint	q@GD6H@
any post	e^DB4F@
any shop	XXLGFU=
any time	DKJ/RZX
anybody	Bo<S3<L
anyone	N8@NAjJ
anyone who	J2LS=aR
anyth	GD=PW?[
anyth .	"/@@fBm
anyth and	E8@b9N^
anyway	I]QHAN?
anzahlung	h,3LLG"
anzahlung erhalten	aHI;GB@
anzahlung ¤	XD>YV5:
ao	AEQd<LG
aoife	MP_TOD9
août	J_ORU>/
août ¤	OIF[JE>
aparte	H>OFaI:
apartment	CVW@LSK
apartment ⏎	MJ]F?FR
apellido	EbB?8DP
aperta	lE<?1BE
aperti	YMBM?^@
apertura	A@]EYW@
apk	2c9CECX
apologi	4FL^SG]
apotheek	Q8HQUFD
apotheke	9G>c:[?
app .	OMTc8JB
appareil	8V^H=ER
appartement	dE7RQ;2
appeal	BE9"lMS
appeal .	LUG>IaN
appear	U,@5ZRY
appear on	_7O=aC4
appel	d?P9PE@
appel de	jG@<KG0
appli	NaUCO]1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XY
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	,;D[5Mr
applicant :	7=Fa2>h
application	LP;L*Hi
application for	gHJ3EFE
apply	AURL8aK
apply .	4:cWMc@
apply again	^FC?AJV
apply for	S[VV/4;
apply from	L:BCK[]
appoint	8<WJJGg
appoint my	;@KJJGh
appointment	=?C1"Ty
appointment .	B?KHDGe
appointment is	FEFIDHe
appointment on	B<LH9Kg
appointment ⏎	HDILILa
approv	3=CuJTG
approv .	B6CTC[c
approv on	VQHX;HN
approv ¤	3AKjUB9
approv ⏎	6KGmP99
approval	I]DPPX8
approvato	J?A>PFb
appuntamento	CMKH<Jb
apr	NE7HJR]
apr .	5GHYRCY
apr jun	j?HAFI:
apr ¤	ZHIWEF<
apr ⏎	T[=5RKH
apre	=V_K@H<
apreciada	P@TY;MT
apremio	dHHJCLG
april	HORO<8c
april .	0YaPL:U
april :	+CF8pGc
april ;	a;IDEWF
april and	>;R0hZH
april at	K7]IML]
april en	LXQKUL8
april if	8EVJDM_
april in	;0TDHZa
april to	:DAY<Ue
april your	@IZW1DV
april ¤	a4IRF9O
april ⏎	@SVP+:d
aprile	:VU6<Ma
aprile .	@ZVA/AQ
aprile e	MM[MGN@
aprile ⏎	GMQDT]:
aprobada	NHQAZL?
aprovechamo	G@[OYOK
aprovechamo para	G@[OYOK
aprè	[[NW@G(
aprè .	@ARJ[JR
aprè la	dNQM?LB
aprè le	FoDIJ>%
apt	IRR?RKT
apt ⏎	K@LDRM]
aquarium	SGA;PHU
aquarium .	RII;DIV
aquí	WCS=FXO
aquí .	_Q@H?a:
aragón	<?RVULW
arbeid	XZ<BT4F
arbeit	JT:PNFV
arbeiten	KP:CDFc
arbeitsprei	:eO4M9J
arbeitsvertrag	?i<>AHF
arcade	@OMZNaA
arch	L@EGRKa
are	WYI=>IY
are .	JBTNP=[
are a	CO@;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XUAH6
are coming	?8YJIGf
are due	V2CR&3f
are entitl	4XKYCKZ
are free	3XLC=@_
are given	W@BB]CH
are giving	6OEHXKW
are going	;SFIIc;
are guarante	QYWOKI@
are hereby	d8KJ?JP
are in	N0La_C?
are includ	JQGA[W9
are kept	VUODB<R
are no	8Y88a7T
are not	HF]O_4J
are now	]>]EBFI
are on	Q']6T>b
are over	FcE?X=9
are paid	ZRD;Q@L
are payable	W;QU4?N
are protect	6_>A<@[
are ready	RNJ7U;Z
are requir	]OBX3?L
are review	FHaOXN;
are send	:;Sc>VJ
are still	LESL]W/
are the	<8Za@D]
are to	FFXg8BA
are up	Sj?LBJ7
are you	8VCG=b;
are your	ZCY<MIR
are ¤	h=>1^J+
area	=DUV2__
aren't	L]@CX=G
arequipa de	;KYGYMN
arequipa ⏎	[VKG1EN
around	9FIESHd
around .	VSPK@CR
arrang	aQ@3;Aa
arrange	Ha>BSCN
arrangement	QE=BaS2
arrear	f-CYS<#
arrear of	A@MOfI@
arrear ¤	cINY6J;
arrear ⏎	dKLDDMB
arrendador	UUTJ@MG
arrendamiento	@[TJRL7
arrendamiento de	BQXLTM@
arrendatario	AUSMWN@
arrest	@>HFDbV
arriba	HaLH7UJ
arriendo	FgRA8G-
arriv	8?Hca"Q
arriv by	W8DO2B]
arriv on	,P8Pf2H
arriva	9H[eI?>
arrival	D2BW/6n
arrivare	]<MB6DV
arrivata	V7MQUX4
arrivato	KQ:PYHQ
arrive by	Q8Cb6>B
arrive à	:cN?<EP
arrivera	C[O]@M?
arriverà	=;J^UJX
arrivo	I;:OL<f
arrivé	D9GY[GP
arrivée	5MHHOUZ
arrêt	O6^HFB[
arrêter	L9oN7>6
arrêté	NDHD?Lc
arrêté au	NDHD?Lc
art	OMWG?BV
article	TQRD=FT
artigiani	E=QRFBa
artigiani ⏎	QMD@9F^
artikel	HRQR=]7
artículo	?TWMRKB
as	Z3FCg<Y
as a	H;OPgGE
as agre	PV=WA=K
as alway	F)baECX
as at	B;F,1Bs
as before	J%>7l9Z
as ever	A=[LHFb
as it	Q,OZO:[
as last	S[@H^H4
as long	>MW;W5_
as much	?aIGBEQ
as normal	=;E@KJi
as of	TAW7aX:
as on	D<LD^LQ
as per	[OU7V=B
as request	J1>:oF7
as soon	QFXE<ZN
as the	aQNY;Y0
as they	?>CB@Dj
as usual	R1>NK?i
as we	QZSQ->R
as well	J3abJX<
as you	H9FOhLM
as you've	KB@GdG=
as ⏎	hCJ8+FU
asamblea	HBLE=Kc
asbl	_IVY3MA
ascensor	Y+M5Z>W
ascensor .	[JJI?MU
asegurado	>QcTTE9
asegurado :	F=VXZLC
aseguradora	FcBNVD5
ash	aEKD8PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDSBK<
aside	B4BSST^
asilo	P@FD[BC
asilo nido	P@FD[BC
asistencia	:[X?XI?
ask	]XNS>H;
ask at	H]CTVE=
ask for	sONB#H9
ask the	QZEY@I:
ask us	L<QWJ<Y
asked	B7J;l*b
asked .	PP?LWBJ
asked for	F-=Fd7c
asked to	OPaBcA)
asked us	TM49RBY
asked you	=CF8gJY
asking	+A]:m9S
asking for	9KA>h?N
asks	RcWM38D
asks for	UaYG;E?
asociación	b;XE7HR
asociación de	eAPH:KM
aspettiamo	E8RAHEb
assembly	?>WHaTX
assemblée	X>ZF=JK
assemblée générale	XA[G=JG
assenze	I?HFYMY
assess	ZYFF>EQ
assessment	e*BDPFZ
assessment :	R;KHUHd
assessment statement	aNNI9LQ
assessment year	>DMVMM[
assessment ⏎	a@FOHFI
assessor	B>KZCU_
assicurata	FO>BGLd
assicurato	UHNS?MV
assicurazione	WYG<MG;
assicurazioni	LYDZF=G
assicurazioni monviso	a6@DWJG
assicurazioni san	D[MZ?IC
assicurazioni ⏎	H^AE<JY
assistance	=fHSC?L
assistant	JQC[?IR
assistenza	FaTKCR7
association	I7RLgGH
association ⏎	WCQM[9@
assunta	SGGY<IN
assur	8Y>UTFM
assur :	JHJZVL=
assur shorthold	?]FIGMM
assuranc	JTNYKV*
assuranc du	LFUXHV=
assuranc ⏎	[^AG6H>
assureur	Te=CMD9
assuré	=d[>RD3
assuré :	?aRCVJ?
asunto	CUSFd?"
asunto :	?VTFe?"
así	>SPY_=&
así que	?a>PfA1
at	KMFD;Tj
at %	[f8IKK-
at .	T9I5+>q
at :	Q=M1C<u
at a	Z_[I,M=
at all	OI<@^NO
at am	KE?35Hm
at any	dR41?QX
at december	>SX9ADb
at home	JDL:<Og
at it	VJL]>HG
at least	P=hEALQ
at maturity	UHW[=I=
at midnight	9bCND^9
at mine	3TWBAEf
at no	L;R=Si?
at noon	SYP=MY=
at once	S<AaQB1
at our	MaOS(a:
at p	SEDH;YY
at pm	AHT-]0]
at present	2aA=S@a
at reception	cYGF9T3
at sharp	M@HHJC_
at this	@4>Fa^T
at work	BnIYE@,
at your	PG7[L7X
at ¤	U=z7CAE
at ⏎	:/KVR@j
atelier	U^X6>;D
atención a	L<VNXOW
atención al	MaNSMI5
atla	O6IUZ4@
atla des	MDK4aCS
atm	:DDD?Ii
att	a5I9V>?
attach	cPIOE94
attach .	k>F6@C7
attend	I53_DMa
attend .	?>I>LDd
attendance	C8GAIFj
attendiamo	gFMA:LG
attendiamo il	gFMA:LG
attendu	a6:8K>]
attention	8Ja@8dK
attest	I[C>ZC:
attestation	*kAK+;W
attestation d'assurance	<^JG@FQ
attestation de	<K@R<Fa
attestato	>l=B@E6
attestazione	6TNGiB;
attiva	WXO;CU2
attiva dal	K]UHBE@
attivazione	H;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f;C5M;H
attract a	^HJCXB:
au	HOMR3Rb
au .	b4LLNQJ
au avril	TB?JYWM
au bureau	OEF?WDS
au comptoir	l>TF8I>
au delà	jc;A5A3
au dos	YQVG9FS
au décembre	M[9a0;O
au er	A6YG<W_
au février	:@J12h^
au guichet	WeIB;C0
au janvier	^BVELN<
au lieu	5UIPKaM
au mars	B4Y6]AX
au moin	SRbKCK:
au même	==PFYJY
au plus	UIWY1GE
au tarif	DTSMWK@
au titre	@VLH^JB
au ¤	@=><8Cj
au à	=]WIELI
au ⏎	?WFNB=c
aubin	bFGFDLQ
auch	aEQ?D@U
auch .	:F?Z?Lb
auch im	@;iG?K>
auction	NJNX<XF
auction on	M>HZ9EW
aucun	>_/7[KU
aucune	I@>[WGQ
aucune démarche	IA;bODU
auf	PNHl:[+
auf .	BOQ>aBQ
auf das	g=M_(D/
auf dem	eKEMK8>
auf der	YWLDOK6
auf die	SXEWCK?
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	#^:n/?:
auf ihre	UPLN:[3
auf ihrem	8<>j=X=
auf ihren	B@@UR]Q
auf sie	^8S<@^:
auf unbestimmte	N9_KWKC
auf unser	nGE@>JC
auf unserem	oH;B;KI
auf ¤	EQcW=J4
auf ⏎	O:B^IFJ
aufbewahren	8_ABOA]
aufenthaltserlaubni	@o=III7
aufforderung	[@@E9J]
aufgehoben	;@FBUNd
aufhören	NUXG:GN
aufschiebende	dLLM<OJ
aufschiebende wirkung	dLLM<OJ
auftrag	PDVP;^J
auftraggeber	WHGE<JZ
auftraggeber :	WHGE<JZ
aufzug	OTRD=DR
aug	?ZI7>8]
auguri	4HSBP^O
august	=DBBV+s
august .	.GNNY6c
august :	VJN=^G;
august and	PM;WWCJ
august at	5Ya@aIR
august or	]@aK@J=
august ⏎	D?==@;q
augustu	Q5V[5;T
augustu ¤	LAI^<FB
aula	<8B<KDl
aumento	H@ZVEKQ
aunt	3MS]4;_
auntie	T_I7K7F
auparavant votre	JBgOIMA
auprè	[IVINM>
auprè de	YJVIOM>
aura	>HX[Q8P
aura lieu	T>TEW;Q
aurora	=>K=D_]
aus	L]FVPL=
aus .	La8]<;N
aus :	9CHl:JA
aus dem	I2b;NCV
aus den	VZNLBN<
aus der	VDX/ZBF
aus und	CJYIaM<
ausgabe	9Xe9NE9
ausgeglichen	PB98gG9
ausgeglichen .	XCE>[L<
ausgenommen	H^ECNP>
ausgestellt	4m8758J
ausgestellt :	EjDGED6
ausgestellt ⏎	GbHJIE>
ausgleich	n=C2LB4
aushang	A^:N:=W
auslagen	gLIKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDKJL=
australia	7OOW?ZM
australia day	B=QFFaO
austritt	2KgBNDQ
auswei	EZPR,8M
auszahlung	"=.~"P"
auszahlung ⏎	7T>e@C<
auszug	>QR847g
auszug aus	VaTJ?M7
author	8CKbBOa
authoris	=ZRCUFP
authority	Bg>VCAN
authority of	EAGWBLb
auto	QFY>]2L
auto debit	5BLIlKE
auto loan	b=B5IEX
auto renew	LVKAT2J
auto renewal	51iB]60
auto ⏎	FZ6V<FX
autohau	Oj61J9>
autolettura	VFBI=FZ
autolinee	U]DG<C?
automatic	8ZE=[NN
automatic renewal	?b5H7H[
automatically	R<kPH?E
automatically .	XTZ?>AM
automatically for	?=iOKNI
automatically on	H>[F^H4
automatically unles	RAaNGOG
automatico	08pQZC/
automatico .	B[WEZL;
automatico ⏎	G?aKGHH
automatique	H7bBaF9
automatiquement	=DAZ1Ei
automatisch	IDa2XO.
automatische	=SW:b9E
automatische incasso	D2D?j=Q
automatische verlängerung	EaKJBI@
automática	+:vCLA:
automática por	>7kMIKA
automática ⏎	AFbKDJC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	)?Z<vD1
automóvil	LY@GVHH
autopay	.N4"|,U
autopay is	SCH>[C;
autopay schedul	-ELBs8>
autorización	C^A6ZMR
autoscuola	H^HHWM>
autr	M:QH[VG
autre	^dAD6F0
autre avis	fCHLDNB
autumn	GLT]P9I
autumn term	[>?W/CP
autónomo	KZ<W?JX
aux	0IPUIMh
aux même	>8XFBLb
aux parent	?ATI]GS
außer	<4M@;Em
av	WR8N1A]
av .	fX<A.GV
av ⏎	<KMe<H@
available	VZB3]G7
avant	V@UH(]W
avant .	=_=GaBS
avant cette	S]LMFM@
avant l'échéance	V:cNIL>
avant la	J=jJ=K?
avant le	Z=UP"aV
avant son	RaIOKKG
avanti	NEjG1G5
ave	TTBIB?S
avec	PXLKHV>
avec la	NZ8EWZ;
avec le	m_<84>>
avec les	GPM=@[T
avec nos	2X]IRJB
avec nous	@?aJaI>
avec un	US^ICF8
avec une	=SY>UGU
avec votre	<c6Y>R3
aver	:ZXCXG?
average	;TUW3>^
avere	OQX=PFM
avesse	WE?N[OL
avez	H=TX]AE
avez choisi	ODJ;aJB
avez jusqu'au	_BK44@_
aviez	;=G[aG6
avis	_5X>->d
avis aux	7N>EGDj
avis avant	iMLMEJB
avis d'échéance	hQQ8BH3
avis de	Z8VK;FW
avis des	hMML=OJ
avis ⏎	J?BCBDa
avisa	MQMW;LT
avisando	W<bMGN@
avisando con	W<bMGN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Y+P5RKa
aviso a	ABBEBEe
aviso de	X>^BSAE
avoid	M=h2;e1
avoid a	L;=GXa=
avoid being	6WaL?@F
avoir	TFLST@.
avoir n	3@JgLG<
avon	>Q4RK@f
avon bien	BU;ORJS
avril	JLYY1JV
avril et	<aEYTSN
avril ⏎	_R^;,TF
avrà	TPRHQI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G<RHEDb
avvisare	2Z_C<DP
avvisi	NR;>;<e
avviso	e@@-R;T
avviso del	aTOG<HA
avviso di	^/L;SDX
avviso ⏎	Q@BHEH_
avíseno	53jCEDR
award	"T<y@JI
award you	3?LeX@J
award ⏎	;BLdCLN
away	KF;6O[^
away .	LY3MPFQ
away from	OAI;aTS
away on	YaFD7?G
axs	bWNM>JJ
ayuda	DPJ_7=Q
ayuntamiento	OU:WK?N
ayuntamiento de	OV:XL?J
az	Ue:EMB1
az .	Ld=7WD3
az sint	ZIHW=NG
azienda	a9@5/=c
azienda sanitaria	TBEH@I[
azul	J:a>YHN
azul ⏎	>CaD_L?
aïssatou	TTNS?KC
año	N;kNGBD
año !	?UJYZHC
año .	ILdRJE:
año más	EFhJDK7
año salvo	SA>JRLd
año y	SVRL@MH
año ⏎	P7_TRE5
años	>aKENZM
años de	SQCKSX>
años ⏎	:ZSDH]J
b	S^:>DA_
b .	GRH9ZHQ
b :	KIE4I6c
b b	=ZREXU7
b be	FbLKKN>
b c	UeAGBG8
b f	;KI?_JY
b is	TNEYVF7
b v	=QR^HJN
b ¤	i8IW5@8
b ⏎	WQ;OG9[
baby	FNEa'C[
baby is	RCC=?<^
bacheca	;YQ@9@[
back	4M:ePO[
back !	Ia<;]N?
back :	91Q;[^X
back and	;NELST[
back at	DXO^X;9
back by	VUUV7M?
back for	Na7N<JP
back from	;XM8aY@
back in	TOFDS6U
back into	TUFX?B@
back of	X7GU=>d
back on	C?Od;NT
back or	OQZ@GJN
back the	Fa4j369
back to	DU7{80B
back with	TJFS@=X
back ¤	g<FJL>7
backdat	@CKi@I6
bacs	ADGe<KI
badge	6gEB_J9
badge .	DhDC>Y2
bag	(VFU][5
baggage	:@IY@Sa
bagno	FVO:3_O
bags	M=6Q+Vc
bahnhofstrasse	Q8G@ZCV
bail	<i[9(=B
bail .	CcKLEL?
bail du	=AkIHM;
bail en	B]MNLL=
bail ⏎	@XXKGIJ
bailiff	VVIG>Z<
bailleur	IiB;IC9
bain	UPB>FUS
baja	E9cQX>E
baja .	CMGFbB;
baja a	S=;JeK<
baja de	B7K_^J:
baja ⏎	MVIZ/KY
bajo	M6OXZHH
bajío ⏎	dNOM<NJ
bakery	MSI[:[@
bakfiet	H]F=OBN
bakker	WIAML@W
bakker ⏎	F?GWSI]
bakkerij	DF?AF[_
bal	Xd?F1?@
balanc	l?H6-PE
balanc payment	_OO<8LS
balance	JQ?0a=V
balance .	3MEFg4V
balance :	6aC7r9%
balance at	RZQ@;CY
balance by	fFLCJI=
balance due	mAH1:EL
balance for	dMOK@ME
balance forward	8BWCWC]
balance in	T;GEJJa
balance is	_6BI]B.
balance nil	:GOEkO>
balance of	hNJ??Q+
balance on	7FD.T<k
balance owing	gNLKEO?
balance to	aJM>ZH:
balance ¤	S4CKFCa
balance ⏎	S1D"ACn
balcony	aBII=[A
bald	J_EDWI;
balie	MXD:U=N
balie .	UaREBJ?
ball	^8KE7Ac
ballarat	GHP?G^Q
ballot	>0E94?r
banca	?8GDSQj
banca del	;?W;KFc
banca delle	9=ECaK]
banca popolare	:Z=AJGa
bancaire	<YFXZA6
bancaria	N:[<aF:
bancaria ⏎	;KMDiNG
bancario	gNNM;ON
banco	aQGC?:R
banco del	=dX?;E<
banco el	NcXC=GH
banco nos	aD9CZMC
bancomat	1AK=nFJ
bancontact	4OOLi<3
band	RH>?WMP
bank	V:6eOOH
bank .	QQ9WV7@
bank :	OZGRS>6
bank account	.3Vmd9,
bank by	@>Em<O>
bank can	IHMd<KC
bank credit	aMOAHNF
bank detail	O=BdGU<
bank holiday	BQTc9DF
bank ltd	=@NNVIa
bank on	m.EAMA1
bank sent	kACA;HD
bank terrace	XWJB>X=
bank transfer	X:B_HR+
bank will	^;D63c7
bank ⏎	(_EN;^_
bankomat	<CK=dHR
banksia	JBIKaC<
bankverbindung	FD<IcF?
banque	PQ<;G;a
banque du	I=DA;If
baobab	_KCHR?7
bar	CLDEu87
bar .	O;JH;B]
bar bezahlt	8]L@_M@
bar erhalten	+>J5uD@
bar ⏎	:TTBd;G
barca	M]QD<A4
barcode	UAHLIb@
bari	M@S]1=X
bari ⏎	W=Ya<D9
barn	VX;*>aA
barn ⏎	M@LD[[>
barra	UAP[?JB
barrier	CaFDX?N
barrio	>TNFZIL
barrière	D]PJGI@
base	b9ON&I[
base ⏎	T8PS<DN
based	^<X9:I^
basic	3PLl"9R
basic pay	AGNM@K]
basisschool	^:<9E9^
basisschool de	^:<9E9^
basso	LTXHPL@
basta	_QZ96P,
basta una	OQUH<X>
bastano	YPJD5aH
bastien	Ha?QRI:
basura	T?BA^I>
batch	W6CX>TX
bateau	KYSLPN@
bath	HZP=UGH
batteri	Ua>F;?K
batterie	DY>LSF[
battery	SMP46UU
bay	PMQCP6T
bay ⏎	?F]GPHV
baz	a@J@NS9
baño	JCF8Md9
bb	?FGE^IL
bd	8LCBU?]
be	RZ:ZHGQ
be .	G?IWMLU
be a	MaCG:?P
be able	Wa=A7S>
be accept	aNMHKL?
be added	QEKaCL?
be at	>8OZ:9j
be auto	<LUIbMB
be back	M1@UU8c
be bill	Q]X3;BQ
be cancell	vQ.0%EC
be carri	BXD?@E[
be charg	>Oc'e8>
be claim	FSG=gL<
be clear	jFLA>GA
be clos	J;WFPD_
be collect	J4VXZ:S
be credit	D/EdH>R
be debit	)QH2tE4
be delet	9_@@;b<
be deliver	9KDJ3[a
be disconnect	I[Q?_>4
be empty	6nCFAE3
be extend	BWaHIM=
be given	[[AO2P=
be grateful	r9F::C;
be hand	_FFC4>[
be held	[9S;CRS
be in	[2Qa>;M
be issu	CUQaHA9
be kept	RJM=WCW
be left	_LHQ=FH
be levi	ICKEGKa
be lodg	pC?N:A6
be look	Ph@HJJ8
be made	JG?gU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	hDL<EGE
be off	1GL?<4r
be offer	Jd@EBBK
be on	CT7PLUV
be out	3QC857k
be paid	i+@q-E%
be pick	B8XYHHc
be post	B:TdWA4
be put	bW;S%Z.
be read	]@U?MJP
be receiv	bCFHBW?
be refund	7.WcPBG
be releas	@8Bb]DK
be renew	6I]8a9Q
be replac	=JXEDFa
be return	3RPfJBN
be seen	:HD]LSS
be sent	aCQb@??
be settl	g@H=5Z=
be shut	<>MGFIl
be sold	UIXF>a=
be suspend	UHMDB];
be switch	@U>@TBZ
be taken	FKO+kBK
be test	KaKNNK?
be the	JSWC=KS
be there	55FaVB]
be used	%i74NFT
be with	M"^bE,S
be your	MfABNE8
be ¤	BY;0UO^
be ⏎	4JY]_A=
bea	Z:NWVA;
beach	[XK;15T
beachten	G][JDG;
beacon	<MH;PBa
beagle	Ki>H1HH
beagle mix	LbNKAI=
bean	3MW1)[]
beantragen	UZS926G
beantragen .	Qg-B>=K
beantragen sie	DbBLHLL
beantworten	MG7KeNE
bear	XHE58]N
beat	A5X@eUB
beatriz	^aB?OE6
because	J]XaMI%
because it	aIFDRI@
because of	;NEg.[C
because the	[e=EI=0
because you	94VWgFQ
because your	Ke@^0B0
beck	S]GEXG?
becom	=bUQ7X>
become	LSGI=VR
bed	MRIZ4SM
bedankt	F(D/YQ_
bedankt voor	T3B8S>]
bedarf	KfEI=K:
bedarf .	Df=JGL;
bedd	:]JDaY5
bedenktijd	VY>HGZA
bedingungen	LGAEQDb
bedraagt	^PQQ8I<
bedrag	Z:<ZZ=7
bedrag :	AbM:EJ[
bedrag af	8:X=fKL
bedrag binnen	OML]<NI
bedrag over	[JD_;KF
bedrag rond	RcH9@MI
bedrag staat	DFFf9LF
bedrag uiterlijk	[EDZ6JC
bedrag van	YCVWHM=
bedrag voor	fCUC9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5=[d84
bedrag ⏎	T:J[SB6
bedragen	HMPL;Ha
bedroom	<9==Fea
bee	H@[GKD]
been	HW1GeRC
been .	eGHB6DQ
been a	:G>P[UR
been approv	aNBJK@G
been award	4AMo@F;
been cancell	3:aUeK;
been credit	J<K0a@[
been grant	BjKY;K4
been in	a9CF_D6
been made	Y=FCQ@S
been offer	T9LF?Ae
been on	YaQJFI;
been paid	^I?TN?A
been paying	BfIS<@B
been receiv	c=a;4a/
been renew	NI5>VCb
been select	BHNBFe?
been taken	5BI^[EX
been told	GMF=ZGW
been withdrawn	;BMZcI2
beenden	]5]J=IA
beendet	?AA?jG5
bees	YHN[;EK
beffroi	M=FB]H<
beffroi ⏎	M=FB]H<
before	]PO<;g9
before .	R,;OcJ]
before and	=8@Bbd9
before april	B;<1U<o
before dec	JKM[@UG
before december	Pb?<CPE
before departure	>DM?iFA
before feb	CNY@>ZE
before february	M/LK?t8
before i	mQA?45:
before it	A_TAWU&
before jan	_CBP?TO
before january	O@ZJ=^J
before june	FaTF=D;
before march	OUWB*Y>
before midnight	CKJ@Qd=
before or	PNB?EVQ
before september	ABfYCJ8
before th	O>_KDKO
before that	8vI;P:"
before the	]HZ5:SK
before then	]o".77Q
before to	VAE>>TY
before we	N;TaNQ+
before you	k-MAQ3P
before your	>TaQ_D-
before ⏎	^X?@1XB
beforehand	D_]8U3E
beforehand .	?Ka=bAQ
befreit	SDG<aG=
befristet	.w475?A
began	DaMNG:P
began on	6TNX6@a
begin	QE3LMMY
begin .	X5=aYB@
begin :	O[D=9HQ
begin february	f>WA=>A
begin march	WTIY?B@
begin on	->AP0aj
beginn	QQS;C1[
beginn :	XA5N9Ab
beginn balance	:EJ?=Lh
beginn uhr	?dVHEF1
beginn ⏎	9TdBSF:
beginnen	OFE@RJZ
beginner	LT?POPL
beginnt	=S?JRQa
beginnt am	=^=>BUZ
beginsaldo	W7?9<;]
beginsaldo ⏎	W7?9<;]
begint	SAQD:ZO
begint op	A?VKD]L
begleichen	}=M0+C7
begleichen sie	qHD=9JE
beglichen	D]4FfC&
beglichen .	5N<?kJ7
begonnen	;8eGKHV
begun	)TSXa93
behalten	,]RNSDR
behalve	J=XKYLN
behandel	E;M>a@U
behandlung	T=>MZFI
behind	cM9@>UI
behind .	g9E@MH=
behind the	><=QL_[
behouden	?>lNBOA
bei .	TObL6GM
bei allen	aDXGEL=
bei der	<GBjQBC
bei ihrer	@JKBeLB
bei mir	T_:O9JR
bei uns	ZLKJQ=K
bei zahlung	pEID6BE
bei zahlungsverzug	eJ>NFOM
beide	8MTNfGE
beiliegendem	oF=D=JC
beiliegenden	a[EC>J<
beim	Q]PC3BU
being	UUQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	YHO+Y>E
beitrag für	eU<GNH>
beitrag von	hDHI;KG
beitrag ¤	JVT>VE@
beitragsnummer	[@D9ZD8
beitragsnummer ⏎	eCI<RE9
beitragsrechnung	_??BSI@
beitragsservice	]CI<[E9
beiträge	VAW1TEN
bekannt	EYBXXL?
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	a@@EQL>
bekommen	LHFg)0L
bel ons	Yc;MAW5
belastingdienst	_DLS:MH
belastingen	M@N8aC:
belastingen ⏎	PCF:[C@
belastingkantoor	P?Ed/D=
belastingkantoor oost	LAI^<FB
belastung	>7R@p95
beleg	M,CDZG[
belege	Q<<MIC_
believe	R^LVCG3
believe it's	EaIMMJ<
belkacem	Aa=H>IS
bell	JY?PF3[
bell fête	aWLNDN@
bell ⏎	JUG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	BJJaPH<
bellinzona ⏎	BJJaPH<
belong	VXIMKG@
belong to	TXJMKG@
below	L?XGHaQ
below .	VRR5Ba3
below and	O<LAFCf
ben	V0RXBRN
benali	aAZB4?Z
benali ⏎	aO]>?F9
bene	B[US5Z.
beneficiario	QM=ISN]
beneficiary	9IIa>D]
beneficiary :	KLJABJa
benefit	8H/mF-Z
benefit statement	ADKLFKa
benefit was	cFNP7M8
benefit ¤	5:Do9@N
benefit ⏎	Q?DX0Ga
benhaddou	Kb@FDEB
bent	YB4?YRW
bent .	SO>S;K^
bent u	UGF?SE[
benötigen	>D]@@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lM:5:AM
berechnen .	]S?9?ER
berechnen wir	gDECBID
berechnet	TAC@KCa
berechnet .	^ADH/Gb
bereit	JE?I_YE
bereken	aJLJALE
berg	KLKDaDF
bergen	?BaCAMa
bergsig	jI>:58O
bericht	DRY?XHF
bernasconi	_TM@MF7
bernasconi ⏎	SMQFWL=
bernd	BbXG?H9
beroep	[EJBUK?
bert	JKE?SaH
berth	TJa,U6B
berth c	]<[@KD7
berth licence	OTaI<GI
berth ⏎	N]FDWJ3
berücksichtigt	VBGW8EX
berücksichtigt .	VDJR=FZ
bescheid	a4PfB;>
bescheid .	C=O:UEa
bescheid vom	KBF^RE:
bescheid über	KEHh=H8
bescheinigung	6EGN9Eh
beschikk	EDDS]H?
beschlossen	i?FO5@2
beschlossen .	cGFJ@D>
beschwerden	AGHMaOK
besluit	;b=?aHK
beso	X1G;S>a
besoin	YIaR:CA
besoin de	X?^VAG;
besprochen	RHPZ:ID
best	ES@aE=U
best wish	4UFXGF^
beste	:WGKX@[
beste bewoner	<9@@<a_
beste klant	IUXFSK=
beste lezer	S>I=_E6
beste meneer	>b:R>Ba
beste mevrouw	EYLZB@N
beste ouder	T3V?GC[
beste wensen	:VXJFLP
besteht	HKaCVG4
besteld	95Hp.<D
bestell	I68cT;@
bestellen	@FB:AkG
bestellen sie	>J:;Dl;
bestellt	J>Wo,90
bestellt ⏎	>AFe?C9
bestellung	C9;]J@a
besten	]7KASH2
besten dank	UBTFRJ;
bestuur	V:cFCIG
bestätigen	3K10cAa
bestätigung	DS@FaG;
betaal	~8Y'#;0
betaal je	LHe=I@:
betaal uiterlijk	eJLBCLH
betaald	UP*kE0@
betaald .	WB5ZFAW
betaald met	/:?Zg?1
betaald op	ML>j1A4
betaald ¤	XXHY1H9
betaaldatum	U3=KU7P
betaaldatum ⏎	]EHUKG8
betaalde	<QBPJ=a
betaalde termijnen	9KIcWKG
betaalt	]MC"W?W
betaalt in	lKMC5KI
betaalt u	oI7.DDa
betaaltermijn	Z9C,U3<
betaalwijze	2GJGnJL
betaalwijze automatische	4IKKjKN
betal	a:G:YK"
betal :	W59YaF:
betal uit	fKEMCNH
betal van	;aAC_K?
betal ⏎	gDHHALF
betala	iCH5:AA
betalen	o%<"a>/
betalen .	W=IDYHK
betalen :	jDC1EJD
betalen ?	aJIKBKK
betalen binnen	O@Q@SGY
betalen door	FEH7bIW
betalen in	dKNH<LM
betalen op	_GM9KJG
betalen tegen	^LI<JF>
betalen uiterlijk	KEB?aAA
betalen voor	;?C7mA?
betalen vóór	e=C:E6:
betalen ¤	aHNCFAD
betalen ⏎	K?EBaEC
beth	_TD::9V
beto	a?>>VGP
betrachten	XED=aGD
betrachten sie	WEE=aGC
betrag	V>CLfB-
betrag :	NBETVD>
betrag am	5@SeQH<
betrag bis	gGHW3I9
betrag chf	V[?EKKF
betrag dankend	PDM@ZGE
betrag eur	ZCI?MHL
betrag ist	lD@9<L@
betrag nicht	cLMMBOJ
betrag von	TBCD_D;
betrag wird	/>NLpG8
betrag zu	dKJH>MI
betrag ¤	<ED8d[B
betrag ⏎	_@FJGIK
betreff	IJP7e=?
betreff :	IJP7e=?
betreft	HEOMW<O
betreft :	ICP=[;R
betrieb	FKHV)3a
betriebskostenabrechnung	J=KaQC3
betriebskostenabrechnung ⏎	NADaTC8
betrifft	O4TR_J8
betrifft :	^9WUAK@
beträge	LD@NaLA
beträgt	]H:Z[@"
beträgt ¤	TV:ZSF5
better	N]WJE3M
between	56EX"Qz
between am	9BS;>An
between and	I"URF5m
between february	4I:?>Qd
between january	59J>>Xe
between march	G@J[C[C
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	H<K9W;a
bevalt het	?^RCEDE
bevor	^BS@@IM
bewaar	5XEMaAK
bewaar dit	>aHQVGB
bewij	9n;:M79
bewilligung	:cN_8E1
bewohnerparkauswei	Bi<HFA9
bewoner	?P45>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	K{F039(
beyond the	XfF>CH9
bezahlen	s:F)=X4
bezahlen .	eLMF?M@
bezahlt	HSG[Y;<
bezahlt am	YRH6JEJ
bezahlt mit	2FMbXIA
bezahlt ⏎	^[M7=GN
bezirksschornsteinfeger	WEED8Ib
bezoek	N]OBBF@
bezorg	KLNRX>I
bezorgd	^FFW>DM
bezorgd .	aMKNFNK
bezorgen	DQaFFD>
bezwaar	G9LJaDO
bezwaar maken	Z>CILIZ
beëindigd	aDACULH
bianca	EUU?UGL
biblioteca	@2(F:3|
biblioteca civica	O>FPHI]
biblioteca municipal	8JAAAEf
bibliotheek	CUE@G8d
bibliothèque	JY=?;O[
bici	VJ<IVKT
bicycle	4KATWCY
bien	SFKMZ;K
bien .	g8U92EP
bien reçu	<U:UXJH
bien vouloir	nEBG6LB
bientôt	AUW=UU@
bientôt sur	PMTJXH?
bientôt ⏎	C9RIVWV
bienvenue	L:>@>Za
big	FT:FMVN
biglietto	:@DS=@g
bij	OI;9FTj
bij .	cQO@6JL
bij de	^f9.NN7
bij een	bSEMDND
bij het	HQP=IVQ
bij laattijdige	ZIWL<NH
bij ons	JKG9QS^
bij onze	>ZMJD]:
bij te	k<>;+XV
bijdrage	aJG?O:I
bijlage	MWYNBO>
bijna	BV[87>Q
bijna op	EaPKHI?
bike	8a;J_HN
bilbao	DTP=_D@
bill	N@KM[GK
bill :	E^;RT=P
bill date	j==*FEM
bill for	c:[7UM*
bill from	T@I?^G7
bill is	S7B-SD[
bill no	A=H;nKJ
bill number	jILG8LH
bill of	44AY_VU
bill period	[HN=JMM
bill to	T0Q+TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XO7Ga
bill ⏎	B0Of*:o
biller	eJMJBMH
billet	PAAJK;a
bin	@D;>e8_
bin .	6XBXeK9
binnen	h=HP=OK
binnen dagen	PMM@LZL
binnen de	Y>SHVLD
binnen drie	M;aRTE;
binnen eine	fGS@?HB
binnen is	fJWE5LD
binnen maanden	V@HLZMH
binnen tagen	fPO9GT5
binnen twee	JKSS;HV
binnen werkdagen	OIK]>MF
binnen zes	>>[E]MV
binnen zijn	W2T@4XY
binnen zwei	ZEWXDF<
bins	f9H:E8Z
bins will	X@JDTJC
biology	ACOIIMc
birch	VEM@B^6
birchmount	WBH;[GR
bird	9*PN?mL
birth	GUIA:Gb
birth :	<SKGDG[
birth certificate	a8MHCF[
birthday	RaP23LL
bis	PSXC-WS
bis .	QML>6T^
bis :	BkO^1,=
bis beantragen	LSaAB<6
bis bei	a9S<SF6
bis dahin	fIA<UFG
bis danach	?OD5>7f
bis einschließlich	SY]S4E8
bis ende	fFM?NC@
bis freitag	i1aL<E>
bis im	c6XA>BR
bis längsten	iLDDBLG
bis mit	TVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI;HK
bis spätesten	MCLaCOH
bis uhr	<FQACPc
bis und	LTaLFK8
bis zeit	]?BC9Ka
bis zu	67@?AlE
bis zum	O@XE9]K
bis zur	VJFE?Ja
bis ⏎	4jP*KHY
biscuit	@aJ,^JJ
biscuit .	G;JIEX]
biscuit beagle	QbLK=J<
biscuit's	HDKBi@6
bise	ZCST49M
bise ⏎	[=RBBGW
bisher	D.DXPZV
bisogno	RdLE5J5
bisogno di	<l@JCM;
bist	5ZVE]H7
bit	BXOTT7K
bit of	@[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	XU?->Hg
bitte an	CbMU@M<
bitte begleichen	kGMH<KB
bitte bis	bEN"<9Y
bitte den	;hII=NH
bitte denken	^A_J>L?
bitte nicht	2;I<wEG
bitte schriftlich	B8aXIMN
bitte selbst	iLLI;NB
bitte sorgen	X@CB>Ka
bitte zahlen	W6E'=]U
bitte überweisen	n:<0UD1
bitten	b4>+Q?W
bitten sie	mDH9?J<
bitten um	Q9B8PB]
bizum	p+7RB<4
bizum ante	g>B=CBA
bj	EcC:R9;
black	MGKG>8g
blad	THE@8Hb
blanc	F=DFU6a
blanca	?=DbPEQ
blanco	:AZ=N[X
blanket	ASLV_H7
blatt	5[F?6Ga
blaue	>^ZJBJ:
blauwe	[YRGCI@
blazer	TCJU8[@
bleiben	<SHPD9b
bleiben sie	@YRTPE=
bleibt	W"lL;@Z
bleibt bis	LBSB:G_
bleibt die	G=PDXJW
bles	H4F0_c6
bles you	I8K8Ya@
bless	6AD=TeP
bleue	Z=D8PCU
blick	?POM]MF
blijft	Z5a.IQU
blijft betal	gJDMBNH
blijft gewoon	GU7EUZO
blijven	:hE=M=K
bloccato	HZT>KZ4
block	TKI7YTL
blood	>LA7.7q
blood pressure	SVKI=JT
blood test	F;JHIKb
bloqué	X:aJ<LW
blowout	>AE@Cg>
blue	NOKSL;T
blue badge	8N@=]Da
bluff	?VJF>[R
board	ME5KFV[
board has	QGIJaF7
board of	RSO5,7Z
board ¤	QCIDRY8
board ⏎	:B?a6?b
boat	ZVG6US6
bocciofila	Pf9F=EI
bodega	;QaD@a7
body	^BJ9ZV@
body corporate	eCI?XD7
boek	DH:>RCf
boeken	??@:hX;
boekhandel	>ILT]EC
boer	DMHV8WW
boete	Ra:2[@.
bogotá	SMGMN@U
bogotá d	LOPX>JS
bogotá ⏎	ZQE@SE9
boiler	?aL4G@V
boiler service	HjD<UH-
boiler ⏎	[GFI;RS
bois	YA>[IV6
boleta	D8?[^;F
boletín	?>VFVIb
bolletta	R.>U[@D
bolletta di	FFSa?LF
bolletta n	TB@B]FA
bollette	VLC^:LD
bollettino	v)Q;;BD
bollettino allegato	r??H1GF
bollo	[KQ>KDH
bollo ¤	gHJCGHG
bologna	7XQEAGa
bolzano	KZ?Xa85
bolzano ⏎	VTBZS98
bon	I?:MPk>
bon de	TR>^#N@
bon pour	FAEJDc@
bon à	ERFQ<^C
bon ⏎	G>D-gN8
bond	AYDf7LF
bond matur	8^XWBE7
bonifica	eGLE@JD
bonificación	aRUF9IG
bonifico	f+Ad,7S
bonifico a	S>Da9EO
bonifico entro	WHCa*EG
bonifico ⏎	aBKX:G;
bonjour	AaIWG.O
bonjour m	P_>Y=CQ
bonjour madame	HX7SZ>O
bonjour mme	K<GE;Ta
bonjour monsieur	5S_S/C]
bonjour ⏎	2[FO]?S
bonne	H>NQ-Kg
bonne année	P>QQ9A]
bono	9g4HP<?
bonu	D2GhIU[
book	EF(9TaY
book .	_J<I98e
book :	dAJBCEH
book a	6ZIC;h:
book before	4:?DAiT
book by	(V@4?x/
book for	ZJ>UK(T
book on	ja<N1:6
book the	UT=I9[G
book with	A7UF@Pd
book ⏎	@MADT1d
booking	<cABWa8
bookkeep	aSH<OIC
booster	W-Z7DUY
boot	KR@U2Y[
booth	aMRECR:
borg	_a9T9H9
borgo	JKG[E>T
borgo ⏎	@TI]>HQ
born	=9?^3Oi
born may	6@HFU][
born on	A;OIENh
born ⏎	FMD[7EY
borough	BRDR^>M
borough council	N@KRSKS
borrow	NM62^ML
borrower	Q4C7O?]
borrower :	N:F?^FN
bos	6JKAeET
bota	?<DVK^M
bote	<TVC?IU
boten	J=aDaK@
both	eM:V&AS
both keys	@fFJLM?
bottl	=0bPZYB
bottle	9CCY>ZV
bottom	@g[DP>,
bought	C~-"/5H
boulangerie	2[K<AU^
bouma	YPTY:G@
bounce	iU>B3@G
bourg	YCYN@MP
bourse	M=Hc:A>
bout	>ER[TFS
bout de	K=RHWJV
bowl	K[E0MGQ
bowl club	VX><M6L
box	7Xd?@[L
box .	Pe=8N:6
box :	SKQ5d@6
box is	:NZ@bD4
box m	GW[?EH=
box office	UGXU>[=
box ⏎	T?c9NTD
boxe	/SD;[RU
boxe ⏎	HD<B^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	RS^<.<R
boîte à	NaUE=JA
bp	;6aDOFa
bpay	d?I<JF?
brake	=RL<WE_
brake pads	ADN>[H[
bram	fS:ERB;
bramble	TZ>A8?V
branch .	O>ZGUXF
branch ⏎	Q??Na1M
brand	RCZY4EU
brandl	^Q8=CFW
brandl ⏎	^WCC?LR
brandt	^PBP/0[
brandt rawcliffe	SVWP4:R
brandt ⏎	U[>WC<A
bras	JAL^>@Y
brauchen	+?aQMN]
brauchen nicht	5MSR_JC
brauchen sie	6>^P6Fc
brauchen wir	PMYG;KQ
braucht	PcFKCJD
bravo	NWN]6FK
breach	LG<ZGLa
break	MH]JWO7
break the	E5iLMM=
breakdown	=kKVIC'
breakdown cover	EcHFUF/
breakfast	MJRGM9a
breda	_D[G=K?
bremen	AAKa;<^
bremsbeläge	LCH?_F@
brendan	aBJANIG
breng	:9Cc:a>
brengen	NHG]?IL
brennstoffe	dMNI?LI
brenta	c>E87Ca
brest	LWEQ7DY
brest le	[gDH4K7
brian	UZOMQK7
bridge	Y;=;L?a
bridge street	];HIDSP
bridge ⏎	W?HBYBS
bridget	FXFTO>P
brief	:RS@iCC
brief .	C8QKQL^
brief of	ACeOMOK
briefje	@@aI@Ga
briefkasten	H]LU?DA
bright	L=GNKEc
brightwater	B[EM<GW
brightwell	ZYV8ALD
brigid's	5]H=VBX
brindle	aLM<BLd
bring	X<:MMG_
bring a	H@GYAB_
bring glov	>RULESP
bring it	^GHVB8M
bring the	d@PK,SM
bring this	M?B</cY
bring your	^T74IOK
bring ¤	G>LACEb
bringen	MX9:ME]
bringen sie	;Y>;OF^
bristol	=RHBN[Z
broadband	ATf5RK?
broadband ⏎	C^T;R:J
broken	H7N]9^L
broker	YVB2JPH
broker ⏎	IaS>VA8
bronwen	;KKZEG^
bronwyn	C[AJL@W
brother	a-=-VGS
brought	P=MJCW[
brought forward	R;DVCBW
brown	Z[P82>P
brown bin	aVR;:>P
bruno	RZ?@WAD
brush	XGM>KSG
brut	+PQs.F;
brut ⏎	BJMaCMD
bruto	#]:d*5R
brutto	P:1oA6+
brutto ¤	HC;aWG<
bs	H^LA?GV
btw	]7Y?PI,
btw %	e6H<EO7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?BI
buchen	GHV#i.I
buchen wir	8NZ/e8R
buchhaltung	PTSX=JA
buchung	VNA9AA^
budget	H>AMaET
buena	a=XS:I7
buena tard	Y@UXBM=
bueno	7MNHT?^
bueno días	FYIC_G9
build	8iHMJ/P
build society	2aJTU4O
builder	HEAE=?l
building	;WRTZG2
building and	>?W[ZK9
built	F@LMGHc
buiten	EGH?XUZ
bukit	7QHF^Ha
bulb	_@HA;[?
bulle	aG9RN@5
bulletin	MF8]E=Y
bulletin de	2@RjEGJ
bundel	7_>C^H@
bundle	7CTD^A]
buon	E1ILaZH
buon anno	F5FMWaP
buona	HUJE@Ha
buona lettura	>NPFCJa
buongiorno	YHN;RCI
buongiorno sig	O8XE[I@
buono	.mN23a=
bureau	FF;NX0b
bureau de	A=A=RDc
buren	U65]=CZ
burgerzaken	XaFHDI>
burgerzaken ⏎	GaILHLE
burgo	=NRIWIV
burial	kU;.K</
burn	JM=<SaL
burofax	O>^KBMW
burofax con	a?^LGOA
bursar	aDaPCA9
bursar's	GNFVaF4
bursar's office	GNFVaF4
bursary	.POvT@/
bursary of	8YHfDJ=
burst	L=BV<Ec
bus	WTM#FBW
bus .	=SU=OAU
bus ⏎	PXRF>@F
buse	B18794v
busines	XHYa7S>
busines day	LCW_>K=
busines days	j5^IEM;
busines on	Z9FX?IJ
busse	V^HH@FL
busta	S7:TM=U
busy	ShBA;D9
but	oU:@&;Y
but i	fTEE:HV
but not	]UEI=KO
but only	JYDK=?U
but the	jQG63>I
but you	RYB<ECU
but your	SaIASI:
button	hDC>9>T
buurthui	E?@DF:h
buy	=W4L/s0
buy now	X=CCBa=
buy the	UWSLER:
buyer	-7BGRc]
buying	>gO>=W7
bußgeldstelle	C@F?aGZ
bußgeldstelle ⏎	C@F?aGZ
bv ⏎	Ub>PBCL
bx	S;J:QKc
by	]>OZ>QP
by .	o6?^,6M
by :	^[Y9G48
by a	7EdUMNO
by am	8<F;Oaa
by and	N6RVUQC
by apr	P@ME=Id
by april	ia9L"CG
by august	D*aeL=J
by bank	N?E^JU6
by card	=/@@m2Z
by check	VLMCTL?
by cheque	R];X+BO
by close	aPDT<A5
by dec	h'@f-&J
by december	D88j,Ra
by direct	"aO;z?D
by email	K<Y]WL<
by feb	]IDQAY/
by february	f"RG"am
by fri	a9S=::U
by friday	b4IB;GX
by giving	L^MIHJ8
by half	W>@BGA[
by hand	aaCIBG=
by itself	IHN5]4a
by jan	i5PQGN0
by january	k"ZMBUH
by july	<a:a4>K
by june	MKUa*5U
by law	;U=;=Ce
by mail	QfEHFJ;
by mar	NOWF9IX
by march	QL_E"Qa
by may	ag@H"G9
by midnight	^>NCDc:
by monday	jSSAEA3
by month	[>VDQLE
by noon	<M?:>aY
by notice	J>aOOMG
by nov	C>BX;ZU
by november	LdS>04N
by october	RBGU:?X
by or	qMG<.@@
by paying	o<EC>C>
by phone	aBSL5:T
by please	jIMJ>F<
by pm	RMP7X<Q
by post	RHX86OV
by sat	nEGB?;;
by september	@XLXHAM
by st	F;D@^CZ
by sunday	_BM@BMO
by th	aDOR0SF
by that	XVV:3CR
by the	^9OEF?a
by then	llM'"80
by thursday	b8^D=GH
by to	bBaC5>9
by transfer	DEHY;XX
by tuesday	H>]UFIN
by upi	DAHEdH=
by visa	;@LAiF;
by wednesday	c>UDHAK
by you	m^C"B5G
by your	9;EQr>?
by ¤	RKTf7B/
by ⏎	Z:JZVI4
básico	BUHT?I[
bénéficiaire	GGCa8Y9
bénéficiaire :	Q8Ic;B;
büro	c]Q>5A:
c	F[CBO;b
c .	NeMCB?J
c :	>6DUcIJ
c a	H>YM@[W
c b	]NYL;MF
c c	=B@@jGK
c f	QZJC?KS
c goes	RII;DIV
c o	N=TEZJL
c reihe	PM9DZLP
c ¤	YFD[KE>
c ⏎	?ZOY-5]
c'est	[RG.XFL
c'est le	[a>CPHB
c'est ¤	SVHDWJ@
c'è	EG[YJ>O
ca	1S2^ZNQ
ca .	>JAD@[_
cabane	HCQHAaG
cabin	Y?M?>VU
cabinet	^LLAE@Q
cable	BTE4[>[
cactu	aCOa6F6
cad	aRUK=F?
cada	=BE^SL_
cada año	HF=NJNf
cada mes	8RORaB3
cada tres	@USLXOH
cadeau	5oF-QV'
caduca	7y+H.U.
caduca :	<iDD@G@
caduca el	Bt266Y"
caducan	BRJaIL?
caducidad	8kQB:E;
caffè	O/I8NPb
café	4OYX9aK
caisse	?NG[RQI
caisse d'allocation	OADX5CY
caisse de	9EHi9FF
caisse des	]URM6F6
caja	1QG^HEc
caja de	?SP_BT;
caja del	/]C?=:m
cake	EFVLK<_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	CaR=MMJ
calder	7TFDEZb
caldera	4EbXZD8
calendar	KITK@3e
calendar month	aSU@EK8
calendar year	YJPS@KM
calendario	R2PQZFH
call	LY=72_a
call .	<JBeL=R
call for	bL=@P@I
call in	c?V>@W=
call me	:fC?@]7
call off	5gCN3=:
call on	[?M14>d
call or	IVbHID7
call out	q@F=L5-
call the	C@Y7c@L
call to	NJHPX?R
call us	MW66"0o
calle	8FARDLp
calle olmo	9W?[GCc
calloway	TcE67@S
calloway county	AcF?FHU
callum	OHK%a5f
callum ⏎	VOE0[=Z
calma	?[]GBM>
calor	:XPCU?X
cambia	JM>[NWN
cambia .	8>TMU[P
cambiar	CWUJXK?
cambiare	bMDMFNM
cambiato	C6fWUM:
cambio	L<K-e9M
cambio de	ZHJ9S@E
came	GV=he""
came back	_7@^7;6
came in	HFB*r<4
came to	^JIJM>J
came up	:UKeDCA
camera	[.<1A[^
cami	Q7H[a:<
camille	=^GFAJ[
camp	TLL.UFQ
camp ⏎	_?IESPE
campo	o<KDAC3
can	JXKI@RU
can apply	WaHIFJ<
can ask	YRGMYH6
can be	=a6TDYD
can change	>37EREk
can come	I;=ZFCa
can do	Ec<C<]E
can get	6JI8XBa
can give	N<ZA@R[
can go	BV1bUXE
can have	J>7aBP]
can hold	^8E@E]=
can i	a=ZECCA
can keep	^G<;dA3
can leave	@?pHXA*
can only	PV??<PP
can pay	Z:G;87c
can renew	AMEG?Ka
can see	;aLDLFO
can still	@QcA0WJ
can stop	MA^=aW,
can take	@BU].>a
can you	YOA>(O[
can't	W}3@"?K
can't be	GuFN'29
can't carry	U_DEEE<
can't come	X=D>8Ch
can't do	X]AA?FO
can't make	L8;[C;]
can't manage	]RFD@GN
can't pay	NL[P?JT
can't renew	:Y;GGGZ
can't take	40dCGaV
canada	FV@Y2YI
canal	Ma+9[U@
canal road	Ee6BaE4
cancel	I1p396Z
cancel .	V9[?K<V
cancel before	IQeD587
cancel by	,%y?.7K
cancel it	>AaL?JQ
cancel the	nQ:D=E;
cancel with	F76OIMm
cancel your	U&R?TFX
cancel ⏎	EC_N[N7
cancela	I-r=7?6
cancelación	X]72+8a
cancelada	I@<EfLB
cancelado	JK9aaA/
cancelar	aM@<9GV
cancelaremo	t?3:6B8
cancele	E?VIKCV
cancele ante	FAiIMC8
cancell	P:=Qs/:
cancell .	i&&2c;K
cancell and	c9JAYK=
cancell by	CCa<_D8
cancell on	P;D]WFE
cancell your	L/O?gG7
cancell ⏎	*ILalH>
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1k
cancellation ⏎	OJDEaJ9
candidate	]JDCD<Q
cane	QXaD8G;
canna	dFF?BIA
cannot	Yk5I"VB
cannot be	9bBE@PU
canone	NbP;Q9=
canone annuo	<@dMUMI
canone di	HJ95_CS
canone trimestrale	WSXL>OH
canone ¤	PaA@=D@
canteen	X<F5Z?[
cantidad	H?;6nGF
cantidad de	8GI=kI9
cantiere	=[<F?Ha
cantine	a7?-UAU
cantonale	[@NDVMA
cap	]S=OE?R
caparra	b5XP153
cape	PANOV]<
capital	=SEIQ8a
capitale	??R?WIZ
captain	RETCa;I
capucine	OCaNHMI
car	UGH9]RG
car .	>:RZ]L>
car insurance	l+DC8Oa
car park	TEL;]M=
cara	PLEV_>D
caravan	:mPA/C>
card :	baE:F>1
card and	BMPP%Kf
card as	K29DMIl
card at	F[MFYB;
card by	Y%Mm"]F
card detail	4^K97g6
card ending	PXOFa+8
card expir	EKZM@GW
card for	RbL<W90
card has	>aGGWK:
card holder	XVJDEW;
card in	7W<CSQR
card is	UH;YH8P
card no	ZcDR5=:
card number	XUBA5aB
card on	PDhUH.C
card or	[W>@FU?
card payment	=8E@qD8
card statement	YMM=SK<
card that	MYXFXG;
card to	dAKG>JN
card was	W[>_;@=
card will	YCV3V6Y
card you	4@IvR;=
card ¤	CTJOQ-]
card ⏎	KrI"1@P
care home	AILV=I^
care of	m6E(PC*
care plan	;XOB_?C
care ⏎	:WTEOIW
carer	Ya=a2;1
carer ⏎	gFGLIK?
caretaker	a;GQ;GS
carga	O?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	P6X=[F4
cargo	K?W;X:V
cargo .	ZX7HXL@
cargo :	3TFEdNV
cargo a	1IaCJCW
cargo del	RTX@LKA
cari	V5BDMDa
cari genitori	VEQJWL>
carico	R8H.a?H
carico .	kBH:FL<
carico del	?BPEcEE
cariño	aROBEI>
carlo	b=W>3IP
carmen	9f9IJAP
carnaval	GMMB9?e
carnet	?aA=6C[
carnevale	J0X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	9DaRK<U
carol	3/QU&7w
carpet	H1OOSg?
carpintería	WDH;LX@
carri	CGX4P3e
carri forward	2BB=WGg
carri on	Q>YEQ7X
carri over	<EB?EHj
carriage	N[IZCE<
carrier	>WGZVJO
carrowbeg	9NA<IYa
carry	E_S.ILK
carry on	OjP<7A:
carry over	GWaLJK:
cars	M=DF>Qg
cart	S7G6K:a
carta	+PZaf/8
carta .	H[E?<G[
carta certificada	Q;[MCOR
carta che	H3hFXIC
carta d'identità	JY9A]FC
carta di	@a>9[H9
carta il	<AfFXKA
carta ⏎	>>U]DFQ
carte	4y=O?E=
carte bancaire	?ZGSYB:
carte d'identité	MUE[EF8
carte de	JY)4NOU
carte le	1Ab8jE9
carte ou	iGBJ?LI
carte ⏎	?Z?[I>V
cartolina	OYW=LI>
carton	66;a9Ke
carver	eZOK<MC
cary	<EWY?Ca
casa	>M>XaGO
casa .	GKVU=CT
casa de	NaCC;GU
casa ⏎	EEQTbD6
cascade	Y<M>PK^
case	/FNNMc]
case is	Q<T@Ja9
case no	=AMJFMh
case ⏎	=RCNVWO
casella	TaCH9W=
casella pec	C_DJ>Y@
cash	N7:AqN@
cash .	aU=JPK<
cash card	cEIG3]A
cash in	ZOB3_8,
cash or	e4B2(aJ
cash to	SDGXJV=
cash ¤	1EK;kBU
cash ⏎	;EMBdJN
caso contrario	dVHF@K>
cassa	PH7GFQZ
cassa del	T?A@9@a
cassa malati	VDCWSL<
cassetta	YTb:>A3
casta	;VXa?ED
castellano	7^B[3CZ
castellano ⏎	9JF_6Ia
castle	HV=/-5j
castle street	P?KF?Jf
casualty	GdCLSN6
casualty company	@eFMTO<
cat	_QN?8BU
cat .	]XC@:DR
catalogue	^RB>SU<
cataract	W?IGEI]
category	HjIBEG1
caus	9<D_aKC
causa	U5HV<AR
causale	C9G7_C]
causale :	=<E9]Fa
caution	F@DY?Fa
cave	J:@a7VF
cavour	HHFC9W^
cazal	SWLG>TQ
cb	7>R:m<C
cb ⏎	E5UDgF?
ccori	ATaE>KR
ce	LYBRKZ?
ce contrat	N^KJBM?
ce courrier	M<AOPU^
ce document	O:MU9Hc
ce délai	MQS;,WZ
ce jour	RMB;a=D
ce lo	FZU8+WC
ce message	Y@U[<LA
ce montant	PCESZJ8
ce que	I:@XTWX
ce qui	9dEV>EK
ce ⏎	hYP?0FE
ceas	Ik8W9F/
cease	BsD<8A.
cease to	7pG?CB3
ceci	BKaRRH:
cedar	ZFJ[+CN
cedolino	-=Db<BU
ceip	]9?:8@_
cela	5[A=XZR
cellar	R2Y>7Z]
cello	PYbF*6K
celui	aKXGFF8
cementerio	aOVCCJ<
ceneri	CaSFRJ>
cent	8cZBMAA
cent .	8Wb?Y52
center	Z@EZBHO
centinela	FPXLVM?
central	NNP>M:a
centrale	>jI9-DO
centre	RUJ>GKW
centre .	7dK@DER
centre de	aJLD9IW
centre hospitalier	Q>EFaKQ
centre ⏎	PeTGSK0
centro	1a9KH2^
centro de	;U<@5Ff
centro ⏎	GYOYBJ>
ceresio	Y@cI;KE
cerrada	F=>FXBb
cerro	?Q]ICNQ
cert	S^C=;@O
certain	B?dMJNG
certifi	_VE;7;O
certifi copy	K<NMMMa
certifi that	>gGKCDF
certifica	:HB=<Hg
certificada	P9[LBNW
certificado	.V]XL=N
certificado de	0[LZP=J
certificat	Im85*LF
certificat de	@VDJ>Da
certificat médical	Qf@GJM;
certificate	-^B9BEh
certificate .	H6GDWGi
certificate is	?aBH@BT
certificate no	>[JI=JT
certificate number	I7HHfFW
certificate of	/XD0-Gk
certificate ⏎	7P9<ZE]
certification	d:IC>MS
certificato	Pc9@G?I
certificato di	:a=B?ES
certificato medico	aQ:JTI=
certify	;AI@=Bp
certify that	</JC?Ez
ces	<FM=VEa
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H?
cesserà il	[WAB<IB
cet	W@_LCLX
cette	aXNSD=,
cette date	Laa?EB9
cette lettre	aIXL?MH
cette somme	[=>SO?B
ceux	V9hCAI6
ceux qui	S:iDCI7
cfa	[HIMXL9
ch	fQ>V6F?
chacun	NSU>ZC?
chair	jE=266_
chairman	dHB;M=@
chambre	HQ?Z^C4
champ	Q@VIEC^
chance	TI[?DY/
chang	C)PDSCs
chang .	TOBP"_O
chang :	GNaIFJC
chang on	b:PGBDV
chang our	:-b@<:f
chang to	F3U789o
chang we	<DZE_JS
chang ⏎	7NL=U@^
change	*<:Jf)t
change .	Y>KNR=P
change the	9X99Q>c
change your	HPRPK>V
change ⏎	TNF6Z>H
changement	N@RJKH]
changer	VMRJSL?
changé	PV@_LD<
channel	fG;;R6O
chantier	ZQ>CJCY
chapel	H:B6SAh
chaque	N>K8ZXU
chaque année	N>JLDWY
chaque mois	>NA=eYB
chara	PgEV<C.
chara ⏎	RbFY>D2
charg	Q?[=d2J
charg .	X9R>]AQ
charg :	J>J9ZIX
charg at	7U[<;@d
charg courant	dMLK;LE
charg for	>YL;_EN
charg on	Y@a9WEK
charg rs	TCH^:GA
charg to	8?P'w:7
charg ¤	LRTNE7]
charg ⏎	S3=?ZGY
charge	n6T1NDS
charge .	I3^L8Og
charge :	a/X;IF[
charge for	P3Y?PDa
charge is	W6D7[EP
charge notice	e=DDKCJ
charge of	lPD6<a4
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW>jF8
charge ¤	q7R7GJ?
charge ⏎	a8AX>9N
charity	1QMFP<d
chassi	IdOMHN=
chassi no	JaONIOA
chat	ZOP5G[@
chaud	L<bHWH;
chaudière	R4I8X=a
chauffage	S7QRX>=
chauffe	]=aFDJD
che	<UYJfA:
che ci	L=YVVJ@
che ha	_CYE8JB
che il	BJYHdC5
che la	:WQPKJW
che le	:cPT8KQ
che non	W=aH>M<
che termina	?ZWSCK?
che è	XY=H=KS
check	P29nO/V
check .	ZUF7WO;
check account	;INcJNF
check at	cEL;FJR
check by	pAI>7D5
check for	B:GnB?/
check in	V2C*aCQ
check on	XFBaT>/
check or	uJJ>6<3
check out	R0IM[>S
check payable	lNOD<OC
check that	?EVaXML
check to	oZ=65B3
check up	I4?75]e
check will	1CLq9K5
check your	PRU_2BG
check ¤	CJNZ]L=
check ⏎	0FAN[=f
cheer	C9[O_OI
cheer ⏎	aF]?;FC
cheese	G<A8KeN
chemical	^[[FAB3
chemin	QXMIWK7
chemin des	L]LJPM=
chemistry	[<JMQGT
chequ	lF9JP99
chequ to	fEFX;B/
cheque	^9*yD:"
cheque .	YX?:8@Q
cheque by	aCKT;CD
cheque for	<9FnC=9
cheque or	iFMA;JE
cheque ⏎	S;F;]K/
cher	[KF3aFH
cher monsieur	ZML?aP1
cher parent	XF<9dE6
chez	?RGV)_V
chez nous	ZYLD7F7
chf	m8IQW2)
chf .	CTVZ/EL
chf ⏎	v-3J[9#
chi	dQOBB[3
chi non	aIL9WBC
chi vuole	=FhJ>J;
chiami	FPITUW:
chiara	NOOZ?IQ
chiara ⏎	=^AGZU@
chiavi	HcL=UA5
chicken	;P=A?@g
chiede	^8SS2IS
chiedere	XZ<Y5G8
chiediamo	kEL<2G<
chiediamo di	jFH=5G=
chien	XORD1UQ
chiesto	0:FWkGC
child	^%UN4,a
child .	X=FCXDS
child :	I=KJDHf
child benefit	TEIV4IV
child's	JJF_S>J
childcare	CbFGaD;
childcare account	FdHCSI@
children	DM9A6Ci
chimney	Rg?40^0
chip	aRR@7NG
chipkarte	UbBMFND
chiude	?]aJ?HF
chiudo	h78>V<6
chiusa	HG6=SOc
chiusi	;;PDD[Y
chiuso	>3CLZUa
chiuso il	;<=NY[P
chiusura	MHEQ9>c
chocolate	9>@B@Fi
choir	S?@9M:a
choir ⏎	JEBCGAa
choisi	]AH8PE=
choisi le	XBI<TE=
choos	WaH<DEB
choose	"uMB/J:
choose a	4ZZB<RB
chose	W0ORK;V
chose to	W?NH;Da
chosen	*-2;d@r
christma	U7XXBOM
christma .	Z[ROH=9
chur	;QPFQKZ
chur ⏎	;QPFQKZ
church	bE=5T3M
chèqu	]BWR<JC
chèque	o:9?NQ5
chèque .	aMTE?NG
chèque de	4>FYRc?
chèque ou	~C>6,F;
chèque à	xAB=/F6
chère	6eEKS>V
chère cliente	;PKKaKU
chère madame	L_I@OBQ
ci dessou	bPQH9WC
ci dessu	WCPKWK@
ci ha	I=XTVL?
ci joint	Jb>PJEL
ci risulta	gJECBNH
ci scusiamo	9LLVPJ]
ciao	MGNRaI6
cie	FBG>Qd:
cierra	cMQF1DR
cierra el	aDXK=IC
cierra por	WIRI<HX
cierre	B:S?^KS
cimitero	WTYF9K>
cinco	FYQ^I?2
cinco días	J8[b:F9
cinema	@aEE>[A
cinq	>?PZX@T
cinq ans	F>VMYKU
cioè	P<^JXK@
circa	P]<a@K?
circolo	KYMGYF:
circular	]BF:9@[
ciro	J?VEUKY
cita	;J@6MBl
citation	NQJHZG@
citizen	CDEEIGc
citizen ⏎	DFEFKIa
citizenship	CKME@Ka
città	EHVaPK;
città di	EHVaPK;
city	TE>A[FO
city council	hTNF8IG
city of	D=ANfLO
civica	O>FPHI]
civil	;KCTVAa
civile	JSC>/Ta
ck	<^M@a>;
ck ⏎	<^M@a>;
cl	WXQV8DH
clae	ROT>ZB8
clae ⏎	P;QB[EB
claey	UaTI==:
claim	-B?~7XB
claim .	N]U_/7E
claim :	@;VaAIY
claim and	<FMPfL>
claim for	2<ao2?V
claim no	RBNV<JU
claim number	?=NP?[a
claim was	F>Jb;EP
claim ¤	A>W_ADW
claim ⏎	[JI[.34
claimant	D8IgA<P
claimant :	DENa=JU
claire	NYJ@@YI
clara	=GGFNVc
clas	F_2J4:c
clas :	?R?LV=Y
clas c	GJA3=Ae
clase	L^7Q?SH
clase de	VC;IJXW
class	MXACO?Q
class begin	J@KSaR6
classe	E@9<S;k
classe de	OBIC;Ha
classic	ALZ>aG=
clause	RIbR:G7
clave	IJYA@Fa
clean	K1FW[AU
clean ¤	?BM^[I?
clean ⏎	@FMT_IC
cleaner	[<E6_>7
clear	eJ>1aK2
clear .	aUF@UB9
clear by	l=JO1?=
clear fund	l8E=PD;
clear it	MZGHWJ@
clear the	=[M.^9a
clear ⏎	YDIJWI@
clearance	@^VNaW1
clearview	L6K@VZF
clerk	MCIaCTJ
clerk by	_@JEDJR
clerk of	>EJY]GA
click	OHB?8d;
client	UHX7DJ[
client :	RUP5ZJ;
client account	lIL9GJ?
client will	Y?OMXMB
clienta	S8bX:MM
clienta :	M?ZY?NP
cliente	PGZPWH8
cliente .	_bAG>HF
cliente :	I,cj<Q+
cliente ¤	6;HRgFC
cliente ⏎	FUXIJ@[
clienti ⏎	MBcNFOI
climb	If;7Y8:
clinic	BLC+W4f
clinic ⏎	P]O3V>D
clinique	QLI6[>H
clinique sainte	PHK?^E?
clinique vétérinaire	OVPBSG:
clio	FCDELJd
cliënt	UUE>KGR
clock	aSPW/L2
clos	5EHE[Oe
clos .	9IJFx5:
clos balance	FMD1N>a
clos date	b@KG<M[
clos december	IDFaJGP
clos february	j=J>49N
clos for	>Ia4NWT
clos on	A]W_DH=
clos the	ZTGB@CP
clos ⏎	CCJ3eOP
close	caZL&>6
close of	bQTR6?6
close on	>gTT:N6
close the	S@BCDC]
close your	9aXA=AK
closure	4^I>L]M
cloth	W7=0KUW
cloud	GDZ>G]S
club	aaU0CD6
club .	?VXX>CK
club de	HZT:[C9
club social	_CRM?LK
club ⏎	d_9)EF:
clubhouse	VQPT=FK
cláusula	7^UB=FR
clé	_MMMN>8
clés	JaFB<BV
clínica	jJ?7B:G
clínica dental	b9C?IB?
cm	E90f.Ka
cm ⏎	TA6V97^
cn	5SLbVI;
cn ⏎	8SLV_I=
co	EV=QXCJ
co .	PI?T^T5
co op	N4CaIGL
co operative	HLBU[@I
co ⏎	S]F<M?L
coach	Q:1ONU[
coal	T8E8F?b
coast	:HFTTQY
coat	QWNL:a8
cobertura	VjCF=B0
cobertura de	W9SRQLA
cobertura queda	a>SNGOK
cobra	WCaU7?E
cobrado	-RB<s?9
cobran	P<ZDDJY
cobranza	]CDBWJ9
cobrar	3D>bOb.
cobraremo	DMO;U5W
cobrará	58JeLCT
cobro	NZ?YL7H
cobro en	/dXVEG7
cobro ⏎	YI=YDKE
coche	^RC<0XO
cochera	KVbHAK:
cod	N=RRMWM
cod .	TBSUSL@
code	TF:G&oS
code :	CM?O5cM
code account	cKMB:GY
code at	OEMAHEb
code de	>:[GWF]
code l	>GMPHJ[
codice	SXLHHY8
coffee	9DL>DSh
cognome	AbFR@JE
coin	P=N?YWJ
col	gaB=A>C
col .	eHEHEND
colaboradora	l?CADG>
colaboradora .	bBJKHJF
cold	ZEB:>aQ
cole	96]_QVE
colegio	c=8+P:[
colegio san	UEG:[H7
colette	?_ARSDS
coli	Q+>Z%SV
colin	BKOK[4W
colle	Y6GY87a
colle ⏎	VAE]>AO
collect	E4JMr?L
collect :	:<LSXMa
collect by	BGS[UG=
collect from	MN@Y[=D
collect it	=AAW[B[
collect on	N@P9dFF
collect the	HXCAaV>
collect this	6CS@bH^
collect your	-cKKDBX
collect ¤	ZBGIc6&
collecte	;9B9H:n
collection	aT5JFED
collection .	Ca>>Q]9
collection agency	gJOHFN?
collection ⏎	^OD=6@X
collector	o?KL9B7
collector ⏎	fJMBAK@
college	LR7h<AK
college ⏎	HG;fF/N
colli	@6>aA?W
collège	M8O8MAb
colonia	MR?BVFU
colour	<TR@TWL
com	9SC<J[Y
com .	G3HFE]U
combi	@gEFZH8
combi boiler	BaLH^L<
combustibl	aGF6S>?
come	QJHGb;Q
come .	;MOeE<T
come and	=XD-XNU
come back	DWFSZU9
come by	[7CW.;[
come da	HXXBUI<
come down	X?PB=@]
come first	=4]G]WP
come from	WAH:aHL
come home	J>LXZ=J
come in	aFJaJ0?
come off	[Sa.]."
come on	;;,RZ/l
come out	H8:@mCD
come prima	B?SKHWZ
come sempre	HR[;WA3
come through	C9F[[CQ
come to	bYI7:PG
come up	^:P?:?^
come with	GKVU6XT
comedor	FI7OE8b
comercial	?aOJVKD
comfort	]IFI6ZN
comincia	BO^LFM<
coming	UEa?=IU
coming .	NaNJFJG
coming back	>]Cb<EP
coming to	BNGB^>Y
coming up	aL^C<?E
comisión	>PD@NVb
comité	N=YR8FT
commande	E/SlBT2
commande du	B9Hm59=
comme convenu	Y<USY<=
comme vous	9[59RSZ
commenc	9nKFSX,
commenc on	BfTN;L9
commence	[;BD?E[
commencement	AlBEOE*
commencement :	RaMMRO=
comment	61OCA=q
commercial	CbLHDHH
commission	:G5o1FV
commitment	KTIYBV;
committee	H0GN:3u
committee ⏎	Q;FY;<Y
common	A]W:a@>
commun	hD?I@KJ
communale	iHD>6EK
commune	ZQD9A9X
commune de	XP8:E9[
communication	lX@I?G1
communication :	aLMJENI
community	YI6ZC)P
community college	^6EU6:S
como muy	aIXM3TB
como no	dW?@=G>
como siempre	6FUFWKY
como tarde	O8bV;C?
comodato	JO]a=F:
compact	<dVDGF8
compagnia	>WVYRK>
company ⏎	P[S4N?L
compare	[>QHDZM
compañía de	MIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]<>f
complaint	OC[]RI?
complet	1kJ>]HE
complete	.NLB_S[
complete .	;7A@aJ[
completion	?SMZ+YP
completion .	JJOL;_A
completo	Z<M=MDX
completo ¤	YGM>PEE
compliance	S=J^GC<
composition	c=GEJEN
compra	OY7Z)]2
compra :	CdDG?H@
comprende	@RV[FM@
comprensivo	YQA>6BX
compresa	bBBVADJ
compreso	OUJ>Q>S
compri	TP9;4YZ
compri .	VME>8<_
comprise	aL7;S>H
comprobante	JT=TVGB
compromiso	SX5TIZ=
compt	UL5X4:U
compte	:-Faj4X
compte .	DKM[YC5
compte :	NDSG[I@
compte de	^=@7[C0
compte est	ABF;]H^
compte le	>4LgXA(
compte présente	[LHG=MX
compte se	?EG?dLG
compter de	[FKH=JV
compteur	Z>C<JJ^
comptez	=YJYKFL
comptoir	lQQB4?9
compton	bGF?;KV
computer	BWC6cT@
computer generat	<YNHbH9
comunale	KG<6R>d
comune	MT/EUNT
comune di	QU4HY9M
comunica	>AfPSGM
comunicación	aZOC=L3
comunicamo	ITDc6HK
comunicamo que	MOJd7HC
comunicar	H:bLDNQ
comunicarlo	;?mMGNC
comunicazione	@MOMJC^
comunidad	YDH0K=^
comunidad .	eHNJAN@
comunidad de	]KJ8NAO
comunque	[EaI<H<
común	S[FJUL:
con addebito	CEKIaNG
con bonifico	U>DZMGB
con calma	?[]GBM>
con cargo	66gHbI=
con carta	@AFW^KB
con dos	T=bMCNG
con días	MHbD8GF
con efecto	>BK[HXV
con el	YaNCU8)
con este	YPF@ZJ<
con fecha	Y>M^:N=
con giorni	MDaMTLB
con i	MYM82DZ
con il	fVJF0>M
con la	GFaOXB?
con le	VBbKBNE
con lettera	J?dPMPL
con lo	[[EI<L<
con los	JRXF=GU
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKF@KD
con scadenza	?<JU]NZ
con su	E-K_/Aa
con tarjeta	K8:OiC1
con todo	SSSKRN>
con un	LHOO9O[
con una	R/aAJHW
con valuta	9:AaTHV
concede	Wb>JFM>
concedida	=b=_<DH
concepto	^872FGd
concepto :	JDBAeL?
concepto importe	]GFC:La
concern	94WUWLa
concern ⏎	D<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	Q?ONK.^
concession	QdMBGB6
concessione	<eBBRG:
conclud	7qIBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN<
concluye el	=S]KGN>
condicion	=PX>>Na
condicion particular	?^VJFIF
condition	4Hf99Ig
condition .	?CaMJWM
condition :	BbVLILB
condition de	YBaO>OK
condition of	HQ?KXKX
condizioni	P<g@ACV
condizioni generali	DGODBJa
condomini	;>NDaJR
condominio	a0G.[:K
condominio le	bANE:HM
condominio via	I8J5_?U
condominium	eBH5TDI
conducir	CeEEDH;
conductor	HY@AaU@
conduire	EbBGLY=
conduit	aHDCPO<
conduttore	FeCIBL=
conferma	1;CZLTY
confermato	><C?QDe
confermiamo	:[QCTAL
confidence	Q[UIDH>
confidential	=gMC4_:
confidential ⏎	OfPI9G;
confirm	-B>UjMO
confirm .	@HLYTDT
confirm that	1KLNf=E
confirm your	3NGVR]F
confirm ⏎	8QF[a<;
confirmamo que	D<ZEWMY
confirmation	5D5>a6f
confirmation of	;QGE[KL
confirmation ⏎	@5AJa?[
conforme	IQGU<D^
conformément	Q;gMFNA
conformément à	P>eMFNB
confort	CBaKULG
congratulation	4):jTEY
congratulation !	1:FaRRT
conguaglio	RFEc0H@
congé	9JeeC@;
congé donné	>QeIGJ<
connection	_Q?8^6@
conocimiento	?PQLZMI
consegna	<CBdAaG
consegnata	SYEAUD>
consegnato	R:?P_A:
conseil	@>9BPEh
consent	JZ<I;?a
conservancy	SLMCXJ>
conservancy charg	SLMCXJ>
conservare	=ZCHNI]
conservatory	TBAAN]<
conserver	>PaSZAI
conservez	6HEJVE]
conservez ce	=TMLDJ_
consider	Wa>DLI9
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KF@=q
consommation	c9XQAH:
consorcio	[XE>ME=
consorzio	eGLE@JD
consorzio di	eGLE@JD
consta	mHIA:MA
constabulary	OUHF@IU
constancia	EaC;a@:
constaté	RDFHaD=
constaté le	RDFHaD=
consular	RKAJS8S
consular section	X3E4W:a
consult	OaKX=J=
consulta	?8XGVKX
consultant	@YLVCKP
consultation	U8?ZLAM
consultation ¤	JIMCaIA
consultation ⏎	@GMYPKS
consumer	gCUFGD8
consumi	E6FUZDW
consumo	c7W=OG7
consumption	bALSIJ<
contact	;JDFZaQ
contact lens	=dDHD?O
contado	KXK]>IA
contador	<DC^OFa
container	aSA<1@^
contamo	DTWZGJ>
contant	JO</dU)
contanti	L2H<j>0
contatore	^365;<j
contatori	=@PJGKb
conteggio	cGIU5J<
content	KPiQK?#
content cover	L=[aSK:
content ¤	D_?ERIH
contest	L@KH@H^
contestation	EDCDeG9
contester	]B@ZQJ8
conti	V?C8C^5
conti ⏎	aJIDKAA
continu	HDb>ZEJ
continu for	M;dLEK=
continua	=LcXBGB
continuare	;gFJHH@
continue	3Sm9LQ3
continue .	>;bGPGN
continuer	@a@?IJa
continuou	OP]D?EK
conto	F"GYf4T
conto .	LDbW9J<
conto al	<FF;RJ[
conto corrente	;FHUaLA
conto del	rFC>1EA
conto della	aHBIRLH
conto deposito	:<C??@j
conto di	>IK?cJR
conto entro	<JGf8KC
conto il	7NSGhI;
conto ⏎	9F[NXJV
contract	KW[J=9P
contract .	W^PD9V5
contract :	T9^T@L>
contract eindigt	EJjMGM;
contract ends	;AiI@CN
contract is	=dPAFCK
contract loopt	=cOBGK>
contract no	FV[KEJ>
contract price	h_<D9=<
contract runs	B1ZL^Ia
contract with	;YLP8GZ
contract ⏎	KO[W:C>
contractor	c>QS;EG
contraente	KXZF=D:
contraente :	>[YHAF?
contrario	a?]8?HJ
contrario con	J:gMKOI
contrario se	F<]JKMY
contrassegno	>[RF=JS
contrat	PQXAP<D
contrat .	QXSJ>L=
contrat :	QB[GYC-
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhID?G6
contrat est	L=[JZLA
contrat habitation	AaTB2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	aCVH=LG
contrato	LaO@->Y
contrato de	3oO9)AS
contrato vence	HGaOLOC
contrato ⏎	NSDZ>JR
contratto	OYZ<I?E
contratto di	FaaC5H3
contratto scade	P<ZOTOJ
contratto si	N/mLAMB
contratto termina	J@XK]L@
contratto è	MRQI?KQ
contrattuali	GJaOLOK
contravention	aDDICEQ
contravention ⏎	cLKKIHG
contre	VdJ5M?0
contribuente	Z?F^HJ;
contributi	H7;X7>a
contributi ⏎	1BJe?FT
contributie	aEC2U;>
contributie van	U?><^G>
contributie ¤	MZSH@KI
contribution	R;HPTFQ
contribution ¤	K=D7W;_
contributo	W<PQWC6
contribuyente	[ADPTD4
contro	M[GX5BC
control	2YKO_W>
control room	;GGDgJ=
controle	Y8;I2=d
controllo	ZHHGA8X
contrôle	Od5B8?K
contrôle des	;R?BLCZ
contrôle technique	=^FBCBO
convenience	aLNFILF
conveniencia	aZCNCPI
convenio	GAOG?X[
convention	JHTLT]>
convenu	XHOQW;9
convert	2^W?UCW
conviction	R5IJaKZ
convient	>AJFCaO
convocation	OBDHGGa
convocazione	S;CE?Hd
cook	IEFHAGa
cool	>NNDHDa
coolabah	[>HD;F_
cooperative	aLM9MM<
cooperative ⏎	aLM9MM<
coopérative	Q5JY18U
copertura	FaTCHO3
copi	OO7]@NN
copia	NNB4]QF
copia di	bIGQ8HH
copia per	<PKBfH<
copie	8IH:VCl
copier	;SaJ:IF
copper	<]<6[7M
copperfield	BUaTQ?H
copperfield rise	UTVH@EM
copperline	:CXISLa
copre	IVJE^F9
copropriété	a@:O4@W
copropriété les	aB@>:AW
copy	)<C>gIr
copy .	2<JAeF_
copy for	7OJ?]J_
copy of	-=WWT=f
copy to	B?MK=Kf
copy ⏎	<cMHeL5
cordial	8KXXYJD
cordial saludo	?OSZYJ6
cordial ⏎	<BZKRNW
cordiale	?NWIAMX
cordiale saluto	?NWIAMX
cordialement	B]]G9K<
cordialement ⏎	EXaJ<L=
cork	aEO4U_6
corn	V>XT4XH
corn exchange	Z7G;=aV
corner	CW>M^>F
coro	R>NWLCM
corolla	CRALCLa
corona	jFHC9KB
corp	QHP?^HG
corporate	dNH?WB5
corporation	bIVR=C6
corporation ⏎	aNZGCJ<
corre	[6WANJV
correct	CMT;;Md
corrente	15aSaHC
correo	EO_K:W<
correo de	]A^FGN<
correo del	=K[KJLP
corresponde	B>DgJI<
corrido	IDI_>NR
corriente	HYC?CA[
corriente .	B]<ABF[
corrispondere	dKII<MG
corsa	4K:9Q?d
corso	HQYO[B8
corso :	5aQ@YH9
corso di	H3Q5h=J
corso finisce	@N^JFNG
corte	e?;9FFX
corte a	cMNL;NH
cortesia	eFIP5FE
cortile	Q7GG^EO
corve	@fEA=H@
corve garage	@fEA=H@
cosa	EYV>NBN
cose	;^XIEK=
cost	gXF@D6L
cost .	BT@8aQS
cost :	JdCELE9
cost and	URTKVG<
cost noth	?VEHDAa
cost of	S3Bd1PC
cost you	K[S>TT<
cost ¤	aHN,M4U
coste	HRcHHK>
costi	M9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	MMHERGa
costume	n8B951M
così	W>S@LQT
cotisation	a2CMXAH
cotisation :	SFYG<JY
cotisation annuelle	cC?IRKE
cotisation de	aJQ:SA:
cotisation ¤	JOUQSF@
cottag	Z=[ZBV;
cottage	aL6MLIG
cottage ⏎	VNBF<LX
couch	>bJHFT9
coucou	VKWV9<;
cough	fNF>7<J
cough up	m;B@=B<
could	o<4)"mF
could be	]WK>FQE
could have	K?=EAeH
could not	.IGM@hW
could start	8AKECeS
could you	~I8&(1E
couldn't	oK=</@7
council	U[C7P9Z
council of	PbIGAJC
council tax	h?C9N?L
council ⏎	N[@GO=V
council's	a]HBIE;
count	cB?/7Ie
count .	aOE>GBT
counter	a2OJW.H
counter .	?IDUSEZ
country	SQ:</WX
county	LT5FT;_
county council	PS@I8F[
county court	VAC6KZQ
county of	A9LEYHb
county tax	aMNGGKL
county treasurer	WJIULI>
county ⏎	POMQ9BY
coup	IQU_?F<
coup de	<SYaAG>
coupon	T.:45y6
coupure	O=HBFDc
coupure d'eau	=DHGKJc
coupée	E@Q?3Aj
coupée le	RFGB9Gb
cour	KahH=H7
cour .	PXKZ:D4
cour :	ZWUE=L:
cour de	AThAPCJ
cour jusqu'au	FXNJVK;
courant	W9M8LBY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	dCE6KG=
courriel	Q>jMDL<
courrier	D?MPWMX
cours	WKQ7;]N
course	MM54TGa
course .	VKF=<B_
course fee	PEI<PBW
court	I<TUX:Q
court .	aNIX9B@
court :	]>KEAKS
court at	]5D?-6f
court jusqu'au	E;iaBD,
court of	J?JFTH_
court on	<9FH>Hl
court ⏎	ET5NOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[ME;U:
couverture	Z]CBNC6
cove	P@K?YES
cover	LfT8V6?
cover .	^BV9W;M
cover :	@uC=CB:
cover by	L3F5dDL
cover ends	3sMN"9L
cover for	]XRCU?"
cover from	BIDKIHa
cover has	@KCFhD5
cover if	b@RE?KB
cover is	eFKEWJ2
cover it	Y=B<ZDR
cover on	<aYZKI@
cover runs	V?OKBG]
cover start	7bPHSI8
cover stop	_Z;L8H@
cover the	X8L:IHa
cover this	:FK=iKF
cover to	@_UKFI<
cover until	;SSEdH=
cover will	>ZQFZK>
cover you	YRL=NBQ
cover ⏎	QULYCM@
coverage	;q7JM::
covid	=9MIFFk
cowork	OZOIVK6
coût	VQFB=;a
coûte	a857XUZ
coûte ¤	]9:7XVQ
cp	bMP7HNN
cr	5CJb_FD
cr ⏎	=HK_YHF
cra	P@;]aK=
crack	[.GWSAV
crat	=:_A@D[
cream	_:G9Y9G
credit	2];T]JG
credit .	@MGCIUa
credit balance	6ILTfKG
credit card	e<NFGX8
credit note	?eFA^6*
credit of	.hCES<M
credit on	20ZbOTJ
credit to	?*@nX9@
credit union	SQL(?Pe
credit ¤	N8HT@Ha
credit ⏎	6ZLBf9=
crediti	QIB?TKW
creditnota	6@FmMC<
credito	92EvA?D
credito ⏎	9BJaEJ[
creditore	dJJHEKD
crema	K?UETYI
cres	SAH=[HI
crest	Q>WY@C[
crete	rSNG/L@
crew	K[X4R:K
criminal	UANNLLa
cros	RaE*@8X
cross	>K;:pQE
cross with	FGDAiC<
crown	XB=/KVY
crown court	?=HFHCi
cruis	PGK@=aM
cruise	X?T>6eA
crèche	R7:<^7S
crèche les	N:>6_=R
crédit	5M7ZMRY
crédit ⏎	DDJ?QK^
crédito	@:NY[GP
cs	@RLA;bM
ct	@aH8[OH
ct kwh	?dIEP@9
ct ⏎	GCUI[[4
cu	a^@I?H?
cualquiera	iX>B>J:
cualquiera de	e@JCGLB
cuando	HW>OYGS
cuando quiera	S[=LBN[
cuatro	LNCGaIL
cubierta	1aV@UB5
cubre	WfJ<C?5
cucina	0HY:eWG
cuenta	F;BWb=R
cuenta .	QO;^HW5
cuenta :	DWLH_J:
cuenta ante	PJLb7LB
cuenta de	Z-?TJ>T
cuenta del	kFF>DL:
cuenta el	I,LIdC+
cuenta que	OHB]RN=
cuenta ⏎	Q54LKGa
cuento	<8_Z@KQ
cuesta	]_4<6a8
cuesta ¤	_W:?:a>
cugino	Q7IAZBV
cui	M_Ca;I?
cuisine	8VFKP_=
cum	?NIGZLP
cumple	9[aG=IF
cuneo	W?KFVKE
cuota	d6U=NAI
cuota .	9;AHWA]
cuota :	bKI>KA=
cuota a	L?LJCJa
cuota anual	S=cGOF7
cuota de	r19/MN&
cuota del	iAY<@J9
cuota ¤	BRV>]G?
cuota ⏎	eAFLDJC
cup	T?FBAF^
cupo	D[^I@LD
cura	XRKC8G]
cure	ELDOLMa
current	E[aP@8G
current account	+1Ud*=d
current charg	bMM8LM=
current term	6YaF@H0
curso	GfP9RC6
curso :	=dLCFJ?
cursu	M7Q7aQM
curtain	<NW=FTS
custom	Q=H3@Z^
custom ⏎	NGJ;1Ed
customer	;OPDJgV
customer :	4ISRO>d
customer care	7PNb8^>
customer no	jJOM8O@
customer reference	2<L^8Ke
customer service	@<JCIId
customer your	B_A8N_5
customer ⏎	HXI)QMW
cut off	eH@b.4I
cycle	:Y:Wd?1
cylinder	X:IHT?O
cédula	QOMaCJ<
código	bBP=1>^
código de	cRFH=LN
cómo	JCSGcG8
côté	COY[1CR
cœur	BDUHaKL
d	HV==TOX
d .	Pa5K_J:
d c	R>VLBLa
d d	KFO@UGY
d o	E5KHGKf
d ª	]SGH?ZF
d ⏎	BQG,O]W
d'accordo	7ZYTV=6
d'allocation	OADX5CY
d'année	Y3aW<HI
d'année en	Z>^MFL;
d'assurance	GiHH2OG
d'assurance scolaire	GbJJHKB
d'avance	2T^?cE5
d'eau	?>ADRGg
d'effet	=][K?KB
d'entretien	KJaIOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBD?a=
d'escompte	jHI@6?D
d'essai	MYJE>a7
d'expiration	DdKJBK;
d'habitation	eEI<1EX
d'habitude	[BRHWL@
d'hiver	MDf6ISO
d'hiver ⏎	K9^DPE]
d'honorair	Q4@?XUP
d'ici	e:SS";]
d'ici au	lET["=4
d'ici le	a*aB"J^
d'ici là	/N5Y7=h
d'identità	JY9A]FC
d'identité	;O:a=4V
d'impôt	=DJMIBd
d'office	,aaEHC<
d'office pour	?OcKIH;
d'un	RWXANU-
d'un an	AXaBIS4
d'une	><J>LcT
d'échéance	dUPH?E0
d'échéance ⏎	bOSJ<G9
d'électricité	KM@PaIQ
d'été	aQGE@JS
d'être	=WHBeDD
d'œuvre	[YGDGS;
da	EMEOa[@
da .	[E8PSEW
da :	3INKeV@
da a	2MSC[^3
da euro	CMAAY_<
da inviare	B@aLF[D
da ist	FNP^?GR
da lei	8ZNYK?R
da lunedì	<PeLCME
da nino	SMRT4=N
da noi	FV?ZISW
da pagare	c1LMF?E
da parte	;a9QYHR
da sie	NaJW@J<
da sola	MPVHVG7
da solo	D^UAOB2
da sé	;QcK>L@
da un	Gb@XOIA
da versare	X=BMY?2
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	EXUQY87
daarna een	NWUM>NI
daarna gaat	fFDY->I
daarna niet	;f@H8GS
daarom	cYH;1W6
daarover	L?OJOM]
daarvan	dCaI8MB
daarvoor	HUVJTL=
dabei	UP^>TA*
dabei .	>ReKFM8
dach	kIH5AJ?
dad	FTAP^5I
dadurch	a:CR;KV
dafür	OTY[,HC
dag	MRQ9FGV
dag .	BGB=SDc
dag nadat	dIFMFNJ
dag om	N8dH:IB
dagen na	VQ@VBZ:
dagen op	BE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	Z?@]KB8
dagteken :	BHIaXI=
dagteken januari	fHF8JGF
dagteken ⏎	eLKG@KM
daher	[]MC<I;
dahin	fIA<UFG
dai	BaA8Q=R
daily	lcEG77*
dairy	cBJOE@7
dak	R7@I6aQ
dal .	WTWJ>M@
dal :	aSKI?FN
dal al	aL?AF0[
dal aprile	CKJDAJa
dal dicembre	H>YH]K?
dal febbraio	5VSWIJT
dal gennaio	:ZGG<cO
dal marzo	V^LE67S
dal suo	7=L5lF;
dal tuo	<Q][>G<
dal ⏎	7XKTOUN
dale	XK>WBWA
dalen	FJ>C?Va
dall	E=DAUH_
dall'app	dINI=LB
dalla	]D_8>?T
dalla notifica	ZVFF@MQ
dalla scadenza	aITNANL
dalle	BHF5(Xk
dalle alle	INF=7;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	+LS4rQH
damit erledigt	8JJZ_KF
damit ist	=@UDaKD
damit rechnen	Y@CAD@V
damit sie	T]CINL>
damo	RW2c9F7
dan	haV0"AQ
dan ?	DaPLIH=
dan bent	S]SJ>K?
dan blijft	D1hJDZ@
dan de	AYMJMa=
dan een	Ad>YUI?
dan gaat	Y]=KGN?
dan is	PNJL@K^
dan komt	i;>?:DN
dan krijgt	>QO@YIX
dan kunt	c?TGAKP
dan moet	L<^KCZ;
dan niet	Ga>C;Fa
dan op	UaJG9K8
dan stopt	bU8DUG>
dan uiterlijk	B5iBBGR
dan wordt	e<aD:M:
danach	>]d+D:M
danach ist	5ZKAaE1
danach können	RFaKRJ9
danach nicht	CUBHaL@
danach verlängert	P8KMFLa
danach verlängerung	G=dOLMH
danach wird	Y]O?=A9
daniel	VP:QNVA
daniel t	P9JXQGX
daniel ⏎	WRHILX>
dank	OO@<TNR
dank !	b<X?GB5
dank .	QOCFSY9
dank für	Q;BNEP^
dank u	CXFDaL=
dank voor	>aEJ>JT
danke	MUG,W1T
danke !	=<5BeE]
danke für	DJV5U<a
danken	SYC8GD[
dankend	EC@1l@6
dankend erhalten	FHB5hB8
dann	Ede9:W%
dann noch	[YJKFL?
dann zu	aONMCON
danni	R>QTVL=
dans	N=QKPOX
dans le	V8LQRBS
dans les	^6KN]O9
dans votre	GGV=OTT
dar	WKSH:JT
daran	a:aG;M=
darauf	DgFX>J0
dare	W?EG?K^
daremo	j<B<=H>
darf	NR=?YJQ
darin	5FEZiJ@
dark	8iGG@BN
darren	>CKHWa@
darse	J:aIWK;
darse de	K;^JWK<
das	R@T]OAG
das erste	H9cF<HR
das geld	]:/cU:8
das grab	=aBF;LZ
das guthaben	F>B^IGR
das ist	ZNMEWL9
das jahr	RI?IVAQ
das konto	a=>b7I5
das mietverhältni	PcP=EK5
das neue	=AdKDLW
das nicht	X,h<ECK
das nächste	K5gVBH3
das probeabo	D9VHEYV
das wasser	G@GFXK_
dass	EULUP4J
dass die	F@ZMZKK
dass es	<c;DADV
dass ihr	RL?SRDN
dass sie	TZQ7M>B
dat	JKbBTK@
dat de	EZ]CNJ?
dat er	9>XH[MX
dat het	]DU?PMB
dat in	R>VTFLR
dat is	PM^JJL?
dat je	MVJDY<:
dat kan	H9Y:LaR
dat niet	_;aB:HQ
dat op	];aD:G=
dat u	bRSS=C<
data	7HDVYPW
data :	NBWL-Jb
data de	fE@C8EU
data di	CbODJJ=
data ⏎	R9J]FFN
date .	:WG7caF
date :	HLGMKEe
date amount	a7GZDE/
date and	WKEGG>]
date by	jCGC>K=
date d'envoi	hIEIBKB
date d'expiration	DdKJBK;
date d'échéance	WYLPEJ@
date dec	HAK=aF<
date december	TaDUMP1
date description	IHL:TM[
date detail	LCIE=Kc
date du	AV:UaR;
date due	jDFA-FS
date et	?TFKG_D
date february	XG[H;HW
date for	lQP2"0U
date is	CJG48@j
date issu	;TJ?WFQ
date jan	AEERaDQ
date january	.VLrY>A
date june	FGHJAMc
date limite	ZKa*QH-
date march	ZRDK=LR
date of	E]G?EB_
date on	WE29PC]
date to	hCIJAM=
date transaction	EILC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	8=DGn5^
dated december	7OFHYJa
dated february	RPFW>@S
dated january	8DM9kGS
daten	<3EFUdL
dati	9?O][KQ
dato	;ZS]7DF
datum	Q@LH^8H
datum :	@RRK^CM
datum der	:d?DBKC
datum januari	?K>LaMZ
datum splatnosti	a9<4Y=0
datum vystavení	q<?8%@7
datum ⏎	K8ATaFN
dauer	?XD:;;_
dauerauftrag	Z4C8[?L
dauert	9ZOCVIO
daughter	WO<RG5W
daughter funeral	fDL@EIC
dave	]ITIAI@
davide	>]E8NSW
davide ⏎	KYOD;HT
davon	EZSLXG:
dawn	U7EHJIf
day	K]?@:Xa
day .	DOQ[B<a
day :	KI8]9XM
day after	U]JB@<K
day and	WT;K8NY
day before	ZKN;^98
day feb	ZAHL<ZO
day february	V[JIEY7
day for	TH;.XQM
day is	[XR45JL
day january	75NI=Tj
day march	LKE@N<]
day notice	V8JMGNa
day nursery	V[MNCK@
day of	'a0PVM^
day to	a9kB"MJ
day will	XYKJ?ET
day with	8UO=NIW
day you	Ba;P>=W
day your	QeMJFG5
day ⏎	V;<60Mb
days	[KaAIJB
days .	HF_5eSD
days :	ZWC>EEJ
days ahead	eJaA<E;
days and	RUXX<K@
days before	G?lCb>-
days beforehand	<8_KfL8
days for	MAAHIEa
days from	eNY93P=
days in	QaaQ6C0
days late	[@AB@DZ
days later	KX?V^I8
days left	>nU>292
days notice	O0fFMFM
days of	QE[RCb-
days please	dJNAFLE
days prior	Y:aGAL>
days so	f8IB=>[
days that	Vg=S:B3
days written	A4XNIMb
days ¤	NBLTVQ?
days ⏎	=LTH_ZC
dayton	MB]@OCN
dayton oh	a;TKGMZ
dazu	;?FWTaN
daño	8YQb>D<
dd	PRJY7HR
de	HX?KNEd
de %	JCDDaY?
de :	@=YLaJJ
de ;	a8a?<HR
de a	EN[Z,?V
de aanslag	ACH;gG?
de abajo	gJEI@MI
de abril	JaPEC>U
de acuerdo	@BXE_L@
de agosto	RQUMQN?
de ahorro	AY=V+@^
de al	VaI8C<G
de algemene	YaNL;J:
de alquiler	XNG@?J^
de andere	fD=KQM:
de ans	X?AEDYV
de anticipación	NPcH=J7
de apremio	dHHJCLG
de arrendamiento	?aVKEL9
de arriendo	BaUIDNA
de años	MYAE@^F
de baja	a9O7^J5
de balie	P[A<T>I
de barra	bIGMGNJ
de base	7HSNPM[
de beste	:VXJFLP
de betal	eLJF7HJ
de bewoner	H:DGUZW
de bien	gD@V5K>
de bijdrage	aG]D<L=
de boer	BSNW=EX
de boete	MDF=aF=
de bon	W4?a_93
de borg	Y]:U>I9
de bus	IOQ>L<Z
de c	@JM>aJ[
de cada	S>@[XL:
de caisse	EbHGEGD
de caja	1EE?lJK
de caldera	@AaJYKD
de cargo	4GGX^MT
de ce	V9ED9d9
de cette	fGR@ALI
de chf	M?aHRKQ
de cinco	BaCS9EM
de clas	a=DGCHZ
de classe	>ACGTJb
de cliente	hHGC>LG
de cobertura	=aQIOKG
de cobranza	eGHIDMF
de cobro	[<CSWG6
de comedor	HXD[PH3
de compte	N@C9NH_
de conducir	CcFEEH=
de contrato	:VLZSKL
de contravention	hHFJFF@
de contributie	^;9:[D;
de conveniencia	aZCNCPI
de corte	eKFFKL=
de crédito	G@T_LL>
de cuenta	G2I6;Go
de d	O@KHXLR
de dag	VTFH7K[
de de	U/;ZZFU
de deceso	<SYLaNI
de dekk	aOOIBM@
de denuncia	gDJGCKB
de depósito	AJZ_BK9
de derde	aKLOFOI
de descuento	aKPJCMI
de deur	=XHMBMZ
de deurwaarder	aECGSMA
de deux	OIbT;GN
de devolución	W<<KCIa
de diciembre	K@JZ^>J
de dos	<@gMUOE
de douze	FYYNFI?
de décembre	TCHP]=(
de días	UWOM*PS
de e	HV9R/>Z
de einddatum	;STMXKE
de electricidad	3HHDfNV
de emisión	[=HF@M^
de en	aEUN5FR
de esa	DdEIFK@
de ese	N3aJVEA
de esta	bUFHEN>
de euro	Ta>?X=-
de expensa	dDKF9HS
de factuur	Q<OZQF6
de febrero	JOR8@aT
de fil	<SYaAG>
de fin	OMN_7JM
de fond	cJGTDH3
de février	OLP=_C9
de garantie	LcLV>N)
de garantía	Oe@BIT4
de gas	Y=OF=J_
de gelegenheid	aKLMFOK
de gouden	FaBV@J>
de h	BK95/[j
de haven	[^9B6@R
de heer	[a?>DHQ
de hogar	SaNZ6E5
de huur	_RPB?GJ
de huurprij	@?bLEMR
de invierno	9AFD@Dj
de janvier	aFE4U=I
de jour	H=ZLCVT
de julio	LHO=PD]
de junio	EVZJE=M
de justice	[?C@]H8
de kaart	SSaK@J>
de kerk	FC;AX[Q
de kosten	V>C;[BH
de krant	=^KDWE>
de l'année	Z3G8:Wa
de l'enfant	dFHI@HK
de l'étude	aGF=UHB
de la	YBOFI@[
de laatste	1_=<MAc
de las	P1e>YGF
de le	JaBY=J>
de lectura	TYMZ5HO
de linde	YJ<O9Cb
de livraison	64Hf74S
de lo	YKO9:JX
de location	8bRICJ<
de looptijd	@T]KBM?
de lopende	HEbNKOF
de los	Y;P[CMA
de loyer	7?S@iKD
de lui	DLaMIN?
de luz	BET@;Ld
de m	JCD4XWS
de ma	a=HLFKY
de machtig	XGEEVM?
de mantenimiento	b8]D;J;
de marzo	MFP;I4g
de mayo	NEa=MBW
de me	fEFQ6E=
de mese	LL^L>MF
de mme	@<DUIDc
de moin	Q]NKPM>
de musique	XH^FDL>
de más	^?LU=WH
de naam	bFYK>L>
de ne	6?US_KO
de nieuwe	QQS3Y;?
de no	R(aKN=W
de nos	Q?KF@M_
de nota	N>[QXI7
de notre	ML=B]JS
de nous	kPYQ'G/
de novembre	aL>?IJ;
de noviembre	aL;MTAF
de noé	XRYKHI>
de nuevo	SYABWE=
de nuit	OPSO8JV
de o	a>S@??<
de obra	WW:5U5N
de octubre	QJIQ<Ka
de overeenkomst	CZ_HIL<
de pago	P2HSe>9
de paie	,AGm.HN
de paiement	]0@VU?(
de paix	[KIMVM@
de passage	EAB<DQb
de payer	aKLKALG
de penningmeester	^HWJ?LD
de pension	-:3fD;Z
de permanencia	?THVNKV
de personn	bEDFBVF
de piano	bQAEPI<
de plein	GaKGNJ=
de plus	<5aO<aQ
de poli	fMBKBMC
de por	HRMGaJ:
de preaviso	TS<KYMR
de premie	XRH@FGQ
de prij	QVNKYE7
de printemp	BYZ><CL
de propietario	V;N;TBU
de prueba	DIT<W]0
de prélèvement	P>N?ZH@
de que	gCHFLCB
de quoi	RAJE@Ha
de recaudación	aMMMENK
de rechter	aJIX8L;
de reconduction	9[HI^J8
de reken	Y8GTVG1
de renovación	>GdJCLB
de rente	9ZL><CZ
de reserva	X@H@PFS
de retard	nJEB7IF
de retraite	;>Em6D8
de règlement	ZEC<VH?
de régler	aOOLDNM
de régularisation	@KLcDME
de résiliation	>Ej@UE'
de rôle	aKLHDKG
de saint	GSD7^@T
de sainte	@VGCUKY
de salario	7?Hb8DQ
de salud	C:G?PEi
de san	[4:VF7U
de santé	=U@ERaP
de se	MFLJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbH
de septiembre	OaNA<GO
de service	GCNF>V]
de siempre	RNJT[G.
de siniestro	@VHaGJA
de six	>6pJFM:
de sleutel	>bFJDKP
de smedt	MSR[=H>
de socio	XZVJ8L7
de soin	hUBO0E3
de sport	DVSMH[>
de stationnement	J]8:L7R
de stemvork	?VXMXK=
de stroom	a[@A6HD
de su	I1WDa9Y
de suministro	H;[H>Ga
de séjour	>fJRVC,
de série	FaSKGHG
de taxe	dHG=JK9
de todo	aMKIFNF
de trabajo	Em8EFJ4
de transport	BaAEEGK
de tres	PCaNONF
de troi	U@a]@B6
de tu	<ZRDZT9
de tweede	]ECGNN?
de un	]APNOV7
de una	IUNY?KL
de uso	XVJF;MO
de usted	W:MRTNP
de vacacion	O=X>aCJ
de validité	HaHJIJC
de vehículo	DZWW?EA
de vencimiento	WZH:KE6
de vente	REJT@JU
de verano	C@OJZVU
de versement	QTS<aJ8
de verser	lAFC6H<
de verzeker	AS[D=KU
de viaje	;hGE@CB
de vida	<LMQAE^
de villa	LY@?]K>
de volgende	[5g=9W1
de vos	S@VNCKU
de votre	<EVB]OP
de vous	8O_>ODT
de wachtlijst	a;AJTEK
de website	M=?UVLX
de week	?LYVSHM
de wit	MXDZ47N
de witte	=KVKZJK
de y	AXE:[RR
de ¤	P5WSVZ,
de ⏎	KWGZP?D
dead	Wf;5F:=
deadline	=#S%a]W
deadline :	M8L;0W[
deal	+VAL"v@
dealer	8ZK@6H[
dear	M^@SEYF
dear callum	X7F3eCO
dear customer	K_O%MZC
dear declan	^WDC9DJ
dear dr	8V[h:E>
dear famili	V5@AD@a
dear friend	]?=5TaA
dear margaret	aFHNRD5
dear mdm	ETJT9?Z
dear member	]4SC_;C
dear miss	+R/_LIa
dear mr	Jo;MH;K
dear mrs	C^Y]Z03
dear ms	Da:RR2P
dear neighbour	X/C87lB
dear noreen	dN@DCDK
dear oluwaseun	a@FCHPR
dear owner	ORO:dF7
dear parent	]>MPV5F
dear policyholder	U?LUTNH
dear reader	+TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG8*>I
deb	GH[F_G6
debe	bCS;CTM
debe ¤	aEG:;CT
deberá	b[O<AI5
debit	(FN"~9:
debit .	@aE@aN?
debit :	7DL@nI=
debit card	5]>A:@^
debit credit	PIH?aOM
debit date	>HNBiN?
debit for	:FW:]LW
debit from	>=K>lJ9
debit is	QCRDYH>
debit of	i7J=HC=
debit on	<NM4m@9
debit order	'<W<xD3
debit so	LOBD_L4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	cW1-M?G
debt	~><,F0"
dec	S-5T^IS
dec .	O24aZ+V
dec :	F9J2X;c
dec ?	lEK?;<>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[EM<ZB7
dec to	U?C5a5O
dec ¤	c7@8Z5"
dec ⏎	GJ:XIYK
deccan	PWE9?D^
deceas	J=Kb@EE
december	T;9^IK^
december !	N?CQ9Ra
december .	^.7hFLH
december :	T%>@_5S
december ;	h=DR6A@
december ?	lDJ=8><
december and	a'KKIQR
december at	5JMYEOa
december bij	;E[D=A[
december december	HEI[7Da
december en	aICLIOH
december for	ZDII4[V
december has	BCI?eNV
december in	S<F6R>a
december is	><DOaG]
december or	=7Af<8a
december so	p/KFH3,
december t	L<Lc:A;
december to	@KFb@EX
december tot	ACHDeHB
december was	3XIeRD<
december with	GdG0S?D
december ¤	VG:@N/a
december ⏎	?RKPHJa
deceso	9Q^KaNG
decid	9TD<WXR
decide	ZZ;DHIV
decir	FLaEAHI
decision	6<DaO:d
deckung	Ea@:^C.
declan	dYNE77G
declan ⏎	YXVF:JD
declar	QHJW=EP
declaración	G2UTOBW
declaración de	?4W@XI]
declaration	EaKCDJO
declin	iLG<5V<
decorrenza	FcWR5E2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHV=J<
decorso	c[DJAN:
decreto	YIGI>MV
decreto ingiuntivo	dJHLAMG
deduct	2;SGa>e
deduct ⏎	EBKIBLc
deductible	@d@aFF6
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	H?FPTFU
deed	J1B8_<g
deed ⏎	;:NHAGm
deel	Q8TVU;5
default	w=B:5E6
defaulter	h;JACK:
defendant	X9GJU@Q
defendant :	V?I?QHV
definitieve	aHQO=KD
definitieve bereken	aJLJALE
defunto	^TGE>H@
defunto :	[VJEAH@
degli	A2N=3An
degree	M>LHHGd
dei	CH:QP2h
dei mille	]KQC8FU
dei tigli	LCGaSD>
dein	I7d@]9?
dein team	QGYFUH>
deine	AIFUQ8a
deinen	H<;7Y=c
deja	HZJF>KY
dejarlo	>.hLHMU
deje	PZXD>IB
dekk	Q[TF:H=
del	BLC[JGa
del %	vCR:A?1
del .	[+UaC6G
del :	WXX>MG<
del al	TM=k0P=
del ascensor	L:Q<bJF
del borgo	WO<X7BO
del campo	aRMJ;I?
del cliente	8UaTSI:
del club	TRYKDL@
del colle	G@E]@=_
del condominio	UCD9aE;
del contratto	P?]KOKE
del de	G=OG:aa
del dicembre	AEQOc>J
del edificio	bESN;OF
del febbraio	<ND>M^[
del gennaio	%GFYjOG
del litoral	R^@P4AG
del marzo	JOZMFM@
del maule	@CG@^Ia
del mes	d?IC<LP
del novembre	aBIWMG;
del periodo	_<WHHMN
del presente	VeADGJ5
del puerto	_JUR3;6
del río	L<QESHa
del servicio	W<TE@Ja
del suo	NcBA2HT
del sur	B3Kh+9a
del trimestre	@IBCfMB
del valle	^IV?GIH
del vencimiento	MAcOIOJ
del º	XJHEPY7
del ⏎	AS4]WHD
delacroix	I^TTLG:
delay	1>GiJb3
delcourt	A^JF_K<
delen	[5K[C>0
delen :	nDG99IA
delen aan	DEId:GD
delet	<dA==a5
delet .	Cf:G@V@
delgado	GRDQcC2
delight	TIIS8?[
delight to	WHKU<BU
delinquent	v4<3163
delinquent after	q4<:875
delinquent if	aMMEKLK
deliver	A4SDiTC
deliver on	ZBF2Z8a
deliver to	>9QSaOV
deliver ⏎	WNGU9X;
deliveri	?ARKEbI
delivery	K?4KVWO
delivery .	CLC=M>a
delivery note	?DUg9F>
delivery ⏎	X=?8]9Q
dell'infanzia	R>=TCE_
della	RWKGC9Z
della fattura	lFDB8LF
della polizza	U=TE;I[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZOGNI9V
delle	96X]K6e
delle entrate	SGGb9K@
delle parti	N;gMFOF
dello	]LFDWH8
delphine	FaNK6BP
delphine !	OORN?FX
delvaux	YYOV8H8
delvaux ⏎	SQOY@K=
delà	jc;A5A3
dem	PAJNN6^
dem .	Qb@THN@
dem konto	a32]S=0
dem sie	H;bVFMF
dem uns	aONMCON
demand	nA@1SS(
demand ⏎	n=GC<J=
demanda	Ia?ICNR
demande	XW76QMO
demande de	WX2?HDT
demander	FVQN5CZ
demander .	AFMU<Ga
demandez	Vb?F=[8
demandé	6AH7aYY
demandé .	2FEDVYa
demeure	l>;DJRF
demeure impayée	fDDNGND
demirel	G^KUBM>
demirel ⏎	G^KUBM>
den	OPGLV9P
den .	JNXZRC:
den antrag	4a4BCFX
den beitrag	nHS@3KI
den betrag	]KSTJ;&
den eingang	GR@C]M9
den ferien	NPI>MGX
den jahresbeitrag	O@=HaG?
den neuen	:Za?B</
den platz	LXVIAK<
den vertrag	a5UF5FU
dendermonde	EWTLXN@
dendermonde ⏎	AWULXN@
denise	La;1[7D
denken	cJZF2JB
denken sie	[RZI=L=
denn	?U_W2DF
dent	]8@3ZIF
dent .	b@G<OL;
dentaire	dGG=DJB
dental	i7D3J3U
dental ⏎	@9QAYH^
dentistico	^KWAIE=
dentistry	fKLI5OQ
dentro de	a5OTEKL
denuncia	cBaO;H9
depart	@JLG][:
departamento	LBKWZG7
departamento de	PDM@]I@
department	FS=aHNN
department of	G^?b5LH
department ⏎	@VIEVYI
departure	29I:Q?h
departure .	;DL?fFJ
deportivo	bYECHF>
deposit	d><u6E0
deposit advice	;[?ODER
deposit are	4=Z@@[b
deposit by	HAEh>;8
deposit date	8ZHjFK4
deposit held	?UCX=FT
deposit is	7EFS_a9
deposit of	aDBBaS/
deposit on	69KNiC6
deposit paid	IXDTJ<R
deposit receiv	uHN?3D8
deposit to	JCKg?C9
deposit ¤	{E?U/."
deposit ⏎	b:IR<GV
deposito	/YKY2N[
deposito ⏎	=<SBABe
depot	B6T8JLg
dept	[.=]>aD
dept .	e7BE>[H
depto	=cKHQJ3
depui	BBMRGFc
depui le	E2COK9l
depósito	3MXX=>^
depósito a	7;Z?8@h
der	R:JLE<n
der .	Q+^OG=W
der app	9GXF>D^
der beitrag	]6D;QCX
der betrag	YEMGaA%
der jahresbeitrag	[>>:aB8
der kassenwart	aA?@VJ7
der laufzeit	V=MKR[?
der letzte	IN[LFM@
der neue	@JDJFKc
der plas	=Z?98d:
der rechnung	_GDFOK:
der rest	lFB?@G:
der rückseite	_NHKHM@
der stadt	aRZJDK;
der theke	jU>BBE1
der unterricht	QQWA=CR
der verlängerung	F[VFGL>
der vertrag	7RbC5FQ
der vorstand	_7A?Q?N
derde	bVJG?LD
derecho	LD8Q@Cd
derecho a	HU@_=MQ
derecho de	fHKM>NH
dernier	]NU04SJ
dernier avis	lKKLCJA
dernier jour	BIK9N[Q
dernière	CfN?KCB
derrama	d:<5Y>=
derrama ascensor	XLKKON@
derrama del	PA@BdH1
derrama para	lGJB@C<
dertig	NEdNEO@
dertig dagen	OFaNFOC
derzeit	ZUSR>L5
derzeit bis	^>XLGM;
des	CGCOFEo
des .	ST=?8I]
des condition	HIaOJOH
des deux	>ONKaEP
des eaux	N=DZL@R
des frai	TEG8U[6
des fête	;>^HDEU
des hall	aV@?HDK
des impôt	WBD;VD?
des lieux	DaA_CI?
des mont	a@VFM>9
des parent	GCPC<Gc
des rois	EB@A;X_
des somm	hMML=OJ
des tilleul	GT;@2Tg
des troi	FOXRF=S
des érabl	RSE?KFX
descanso	6;UcGEO
descontará	AGB@gH?
description	<0L:<Tw
description amount	OKN@>N^
description charg	OGLS[N5
description charge	_LLK<OS
descrizione	ZBDX3IS
descuento	T5RXMZ7
descuento de	K4Y?K^@
desde	I[G>9K]
desde la	[OQE8LX
desde las	?jDE:B;
desde ⏎	;XPBBW;
desea	<]TIXJ2
desert	@WLHWKU
deshalb	ZdHO4G7
deshkar	NA<[W5M
deshkar ⏎	<QJXDHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	M_EAZH9
design	O_UHDV7
desistir	B7WJDY_
desk	[mNIH4&
desk .	?Z?a_@@
desk by	SUX:2NV
desk or	IaQJ=ME
desk ⏎	X3=]YLA
desmond	DQKSaC<
despué	JfSM&HF
despué de	e_FC1J7
dessou	bPQH9WC
dessou .	_YKN@NH
dessu	ROF[SE4
dessu .	VFUKSK@
destinatario	S6AY0A]
destinatario :	O;C_7ET
destination	CcIICKA
destino	;d@<[EA
destroy	@HHDOHa
detach	lJJG?N;
detach and	iLKKDO@
detail	TPDC5dL
detail are	cOR<RBB
detail ⏎	HHNAJNa
detalle	LaIB:I:
detto	=2lGXE5
deuda	f8:<VGE
deuda es	eNJH@MG
deur	KVRH:FV
deurwaarder	a@AFPMQ
deutsch	LFW>:@Z
deutschland	<^OFYU;
deux ans	F]EW1QO
deux fois	R>CSIA[
deux jour	C;_K^NE
deux rive	ADJBbKV
deuxième	A2]cFV*
devant	J<JQ9Gc
deve	CESaFNL
deve fare	98SF^YM
devengado	:MM[<FR
devengado ⏎	>@JZ=FT
devez	V<P7UFS
devi	16,FS~#
devi d	?EGECd?
devi fare	?7B]aX@
devi ⏎	54?=<o7
devic	KXa:FL5
devic ⏎	KHbGL6=
device	SOZPJ;O
devient	H=gFD?E
devo	V[GEMH;
devolucion	8>TTdI=
devolución	C28k=:P
devolución de	.DCnM@8
devolución ¤	fLACGNK
devolvemo	4CJj>PA
devolver	*6W]A=^
devolveremo	4XHj?H;
devon	IOW]?I=
devuelta	cC;H1Fa
devuelto	l4BB;D[
devuelto .	YFD?ILa
devuelto el	jD>HGME
devuelto por	iJHA9MJ
deze	_?@A9eV
deze brief	U;<CWJa
deze factuur	NDFE_J=
deze nota	eIET;NK
dezelfde	X;OAFFa
dezember .	ICUiCB,
dezember :	H5]3d>9
dezember bei	S9O[8FP
dezember war	GaDNKOG
dezember ¤	e<DP+BA
dezember ⏎	@aK@_6H
dhr	9FYaK>R
dhr .	<HacR@A
di	P_=OH4Y
di .	6R899ab
di almeno	>Q]NINH
di anno	Z=_MBND
di anticipo	I<lLCMG
di aver	<aDEZKE
di bonifica	eGLE@JD
di borgo	LRVE=JV
di cortesia	bIGQ8HH
di credito	-=@lQF:
di dicembre	LRF6X@L
di disdetta	;aUJBM9
di due	JUcMEO:
di emissione	aFLMJOK
di euro	a^=VD9'
di fr	JKbJHM:
di garanzia	Dm>=5@5
di gennaio	9K9U_?S
di giorni	@EhXKL;
di manutenzione	CMfJGJ?
di mesi	QTUD4HR
di musica	<CYEaFP
di noleggio	D=ZGFJZ
di non	J<]WUND
di pagamento	a:?8ZF;
di pagare	[DUCSK=
di ritardo	aBHa4F=
di saldare	bLMFBMI
di san	Q<@BRB]
di scadenza	PaJFFK>
di sicurezza	<S^LWL?
di spese	dIUC@NA
di tre	HUJaCI>
di treviso	YDSDTL?
di versamento	Y=[EOIA
di via	G^O>5ER
di ¤	VJEQRX-
dia	Y>;_0CL
diagnosi	EBONGNe
dial	<R?]5<T
dial to	CH?^;:X
diallo	BS=d.>W
diallo ⏎	RaAS7E;
diary	IGQAa<K
diary ⏎	>[RJGIX
dic	kA1T@8F
dic ¤	RCL=XIE
dic ⏎	]M8JFBT
dica	/WXB=?O
dice	NGc@NP*
dice nada	LPaC?A4
dicembre	YH;EW9W
dicembre .	X=KOYDI
dicembre :	j+<<3A_
dicembre e	S[D;MJV
dicembre non	aADFRLE
dicembre ⏎	<_BW[CD
dich	a3a75;Y
dichiarazione	L@CU]J;
dicho	VPSRFM@
dicht	@5<7:4r
diciamo	?[LJLXE
diciembre	a:AUT;R
diciembre .	eHJ3@AX
diciembre al	M?ROSHU
diciembre se	?BZ?^GO
diciembre y	C8>daFI
diciembre ya	XB=CTKT
diciembre ¤	dHS@DI<
diciembre ⏎	L;?PM:a
did	XINUM?L
did not	nO?B9F?
did you	C7Oa8O[
didn't	e>S[&7U
die	DN?RaDU
die abrechnung	bJGO<LA
die beiträge	H<eLVM5
die belege	OA<WCFY
die beträge	FII>cLD
die erste	^CVU>IB
die euro	V:W[TF7
die forderung	^CB8NES
die frist	VA@RZLB
die garage	Z@VDaD3
die gebühr	U>M2R^F
die hauptversammlung	GDJZUI@
die karte	DZ;:X=Q
die kaution	P?Q]@ME
die kündigung	d?PGNIE
die letzte	@]=EZIP
die lieferung	X<<;Jb?
die mahnung	:JIHiND
die miete	U2R?^IK
die mitgliedschaft	;9iIUI:
die nebenkosten	UI9]HJL
die neue	<1YCbV@
die nächste	>IaVIFL
die rechnung	:9Y5aBa
die sache	eIIHGNG
die schlichtungsstelle	HG9LeOI
die sie	^NMS>F6
die tijd	C_UJDI:
die u	K??SaL?
die uhr	BURJYK9
die van	e=SDIJ?
die verlängerung	<OaLHFC
die warteliste	AaQMFN:
die wir	<WIHaMF
die wohnung	:TDaICX
die zahlung	UZIM@OJ
die ¤	b3LLPF:
die überweisung	HAEg6F<
dieci	PO:V]ED
dieci anni	H[AaPH9
dieci giorni	]GDH<MW
died	R<GKGYS
diefstal	PTaI?K=
dienst	<^H[E7T
dienstag	MKG3FP_
dienstag .	R-E;<Tc
dient	LSU7FZO
dierenkliniek	dHPA=HB
dies	W]H3Ja1
dies schreiben	h7HCOII
diese	D>GQW9Z
diese rechnung	JHDEaNE
diesem	Dd@TSJ5
diesem schreiben	aTON@OL
diesem tag	EaKG>FA
diesen	ERAL^W2
diesen bescheid	SFEWVK>
dieser	U0NKC]Q
diesmal	LT;V]B2
diez	FY<RXHP
difetto	gCLH>KB
difference	^4F^=;:
difference ¤	NFF_EC:
difficile	PF>L_K?
difficult	TDIGH_=
diffida	bEHFPLB
diffida ad	cJGJFNJ
diga	A=dAEAL
digital	EZIE1ZV
digitale	STA;ZH9
dimanche	@<W8/_a
dimanche janvier	B:R<8Ya
dinero	Z::h*I9
dinner	3Z7I@aX
dinosaur	FTB96@g
dinsdag	MGPT<KU
dinsdag januari	M4NBM@c
dios	AS?O[DT
dipendente	<CIT@Ia
diploma	T[EL9=L
dir	G,XhG=?
dire	OZa82>)
dirección	]Z3PF@P
dirección de	]W=BUIB
direct	0=RI~=@
direct debit	8FT0|A;
direct deposit	3CKr7F?
direct ⏎	9<G^@Jb
directie	R=[KXM?
direction des	bJKO9G<
directiva	C?TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?ZG?
directrice	FNHBaHQ
direkt	<@K9lG;
diretto	P;A?^IC
direzione	O:P_<IL
diritto	U1McJC5
dirk	E?XKSMZ
disabl	>cBaDC1
disagree	Q<EI?Ba
disappear	>H@=/Yb
disattiva	>-rDB;>
disc	VS98a;;
discharg	V8G7]BS
discharge	X,?U1>d
disclosure	8WW_=IL
disconnect	P[P>]<4
disconnection	oFIB3D:
disconnection notice	hKMF:H@
discount	O_JILP7
discount ¤	MCKC^K?
disdetta	SFc;??N
disdetta .	Wa3C_H5
disdetta :	<HbL;LA
disdetta a	CAhOJPH
disdetta con	Q;HOJN]
disdetta da	G;gNINI
disdetta del	W^?B0K]
disdetta entro	9=nH:JB
disdetta giorni	IHiPMM?
disdetta è	?67EnMA
disdetto	[@SM@LA
dish	T=aIJAS
dishwasher	=_H?G^6
display	@cJEVHB
dispone	S@TJBKY
dispone de	L@UKFLY
disponibile	<M[]TF=
disponible	LHUW@Z6
disposez	aJSE=LJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G4uDJ
disregard the	2FMCpK8
distacco	_?aC:LF
distinti	UHRD[K4
distinti saluti	UHRD[K4
distribuidora	F?<ZDKa
distribution	I>ZQJJU
district	NEPJF8a
district ⏎	a9BK8DU
distrital	^JEDMJ=
distrital de	^JEDMJ=
dit	]NIMKE=
dit bedrag	bT;S<BE
dit graag	jIK>9LD
dit is	Q:C?VIT
dit jaar	BMLd4IP
dite	,6hLIS]
dite le	BJ]VSF=
ditta	L?KG@Jb
diventa	;>dCEAU
diversion	A@HHFGe
dividend	'0Rw/=N
dividend of	6>ZgBJG
dividend ⏎	BBKaEG@
division	B[TB@H[
dix ans	L@YYVG>
dix jour	M[FH;UQ
dk	[Y>KHKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	W;XPVEI
dlamini ⏎	[DaJ]H3
dni	.aBP.<^
dni .	>RPCAH^
do	KBU0jHP
do .	C*UG];b
do :	X=^<TD;
do a	?:WPYLQ
do anyth	;0GVaB_
do bis	XVHWDK;
do it	a]H6MN@
do not	(6P=udQ
do noth	#cfLK6@
do so	aOYH-M8
do that	@[Y]=E4
do the	GaM<L6T
do uhr	INZLVM<
do you	SFLC@E^
do zapłaty	m<>34;5
do ⏎	O;=7e<:
dob	FD;2M@l
dob :	?EJHEKe
dob ⏎	LJA6QA_
doble	REG@NIX
doc	VKH?YBC
doce	?MeW:L<
doce mese	<6lYFNB
doch	IbY:NC7
dock	KDMOU;[
doctor	=W:EI6e
doctor's	D^KA?JU
document	K67FV3k
document .	;=@:IIi
documento	8[<BZ/a
documento di	:9X[7AZ
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=?
doe dat	B;hJ@KE
doe je	GLYCY@;
doen	1DGQf=Y
doen .	(=<Z_Ab
doen we	PS>AWHR
does	XaHY7AB
does not	EaF^BAJ
doesn't	Y<FNR5a
doesn't suit	@=VICEe
doet	PFd>B@K
doet u	SGa@7BK
dog	PW93TTJ
dog :	<PLJ[J@
dog licence	VQ<IZB8
dogs	KVI<Oa@
doing	:CYAaNV
dois	UGFW8?F
doit	SD^<FYB
doit nous	a4fC5P1
doit être	Q5SGJ]O
doivent	[GD>P[:
dollar	1O>2Kl<
dolor	ISP?RGW
dom	?:TDDBe
domain	NYI=OUA
domain name	DUXI>^8
domanda	K^5;8A^
domenica	NAW5?VW
domenica gennaio	RIV:EYH
domestic	YhIB;H1
domestica	E@C?aIV
domicile	>TS[JAO
domicile ⏎	7?ZbMJM
domiciliación	U6W>XH9
domiciliación bancaria	=@]DcJ>
domiciliado	:aB8jE4
domiciliado en	3]HFbHF
domiciliation	T:V9VH=
domiciliazione	SBJ@VHH
domicilio	PaTU5HC
domiciliër	DF^<RFU
domingo	(Uc=6SN
domingo de	7TVF=>Z
dominio	V@cC2GL
don	aTE<JJL
don't	GM^VK/S
don't .	R@[MFNY
don't be	[?VF>KU
don't have	M?S_SLD
don't hear	?RaAA?S
don't let	6XEY;NQ
don't make	[=[CCER
don't need	;1FZe;S
don't pay	FV@:PRX
don't reply	L>aOSF:
don't want	@.]COJa
donateur	4>CAkFQ
donati	MTB?]H:
donati ⏎	DYKDaL>
donation	36F;S:j
donc	GM)Lq:K
donc pas	9O<FdJT
donderdag	S/T9@:f
donderdag januari	55NARCh
done	TY0DX/M
done !	N4BaZ;<
done .	QI<9_=P
done on	5q=<S?/
done ⏎	h=G==CT
donne	<^BB[CR
donner	X[S=5E6
donnerstag	>GUCQH[
donné	BImDLG8
donné par	EDbMMNA
dont	e3JOYI/
door	I/aDL]]
door .	GEa:AcN
door :	_:;;T4U
door de	F5FaNES
door on	I:GZ=XU
door open	=EEI9Qf
door tot	J7kH>B7
door uw	fJHEBJI
door voor	@IfKIE>
door ⏎	;FK0_OZ
doorgaan	T[QNDL?
doorlopende	HXLCZ@9
doos	E8Ua<WD
dopo	RVX?M7E
dopo il	CIaJSKC
dopo non	?aOLCEA
doreen	]=Z^@I9
dorpsstraat	:A7A8Za
dort	C3FT_UP
dos	a=OBOUB
dos .	aPPF;EM
dos años	F;TFaIW
dos días	H>YMHMY
dos mese	[*TEWVB
dos vece	Q>CZOH?
dose	@8>85=u
dossier	E>2F_YV
dossier .	M>?=YEW
dossier :	KGE9aB?
dossier ⏎	LIK^TD1
dot	THWZ>C7
dott	^]P<>A=
dott .	PXXIBL?
dott ssa	^YH=CBD
double	E9KIScE
douze mois	D^ULAS5
dove	GMOCa?F
dovrà	aWNHEK@
dovuta	cGXD;M=
dovuto	H/LKeNJ
dovuto .	;9AGdIV
down	aXH"PN;
down .	Ji:<VK+
down and	ZaPC;E7
down for	V?c;O7Q
download	9Z[E9UC
doy	MV<AHD_
doyle	>[OIJPT
dozen	).WLQhF
doña	9@2*SVk
dpto	SV>YGF:
dpto .	SV>YGF:
dr	UEDU71e
dr .	XMKV35X
dr ⏎	EaLLOLJ
dra	aRNELG>
dra .	aRNELG>
drachten	QORK<KX
draft	O3JMZ7Q
drain	VCI8E>b
drama	a;_DKC6
dran	[ZJ>MG8
drauf	aZFI;K9
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	O<F]@a;
drawing	?QUG]?A
drawn	g.[U)a)
drei	R>aQFQ:
drei jahre	ZLSXVJ1
drei monate	T=WDUFE
drei monaten	RHYV?LG
drei raten	dLKFEKM
drei tage	?UOLJLY
drei teilen	WBBZ8E8
dres	R;;?S4c
drie	I]VGGO?
drie jaar	HcOJQK:
drie keer	aDH;QIE
drie maanden	KaN<@BP
drill	=aK?>ZQ
drink	IMES2bJ
driv	2w0G=P7
driv licence	Br<EDB.
drive	CUN@9SY
driver	PF8^O7P
driver :	_EG]6?M
driver's	@nEIBE7
droit .	?EJYaLF
droit de	ITaHRL?
droit à	PMO?NCX
drop	[B?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW>?[9U
dropp	a1C9_:G
drukkerij	E<O<]CV
drum	B2e]T5S
ds	9<LCNFf
dt	f4A7J=I
dt .	a<F?TB;
du	ASACaHX
du .	NAGaLH:
du :	R>^P9LU
du au	HHLQ1[_
du avril	FTGM_M@
du bail	?^SKBLA
du bist	;?SHdKB
du bois	X;FQS@L
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GKZ:Q
du e	ZZSH@LD
du four	YTDG=RQ
du février	M[X<RN8
du garage	MMaDBHL
du haut	I@ZW9ES
du janvier	.*B*k[d
du jour	I=YKJIZ
du littoral	B>6YWU[
du locataire	DOcNJNF
du lundi	?KYTSIS
du mars	OSPOYO>
du mois	T=T;ZLS
du moulin	^CERF9I
du novembre	MBPZVF7
du parc	M=K9aBO
du ponant	HZJY5ES
du pont	ODD9_MG
du port	P[:E7Ea
du premier	W<=BaHT
du rhône	5@X^;IZ
du service	3XWBbE:
du val	RR>ZD?R
du vallon	VBM?YHK
du vieux	ZT[B:D;
du ¤	gLGH>H=
du ⏎	F[+aSF8
dublin	A^VL6BS
due	L>AKE4}
due .	[IZ0B9R
due :	>e<d"3]
due after	iINH@IH
due amount	bEJY=F9
due april	bAA1:;[
due around	>9KK?Cg
due at	Q;G6WXH
due back	76AK5:n
due by	Hb:@_74
due date	o7EGLC7
due dec	NJL@[E@
due december	E=HK]HT
due dt	iBH<9D<
due feb	75;3G2k
due february	V5O%L2W
due for	%m2TZR@
due giorni	B<XH@VY
due in	92;c0/h
due jan	=5C#v=G
due january	dC="R6A
due march	aP8)=2Z
due may	a8IAUFL
due mesi	IK]DVC3
due on	r7BW4:I
due september	f@KD7LY
due to	+D?w"3[
due volte	@XFeII2
due within	@KL6Vh6
due ¤	rDIM1=I
due ⏎	X7:"^,a
dues	K%J*n4G
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?VL=jG5
duplicado	CROYWJ7
duplicata	ONM?[A<
dura	OLW@VEH
duración	>gS><BG
duración .	?MLJGM]
duración :	HBbNFOJ
duración del	EfCFIJ8
durante	R:aM[G;
durante seis	?SKJ]MB
durante un	X<YRPL@
durata	;YcF@[8
durata di	OYMF7LU
durata mesi	D;WH?aC
duration	K][LJI:
durban	RXGAXD;
durch	NNWJSU8
during	JBaTI<O
during the	SIVN5AW
durée	3hTC<DL
dus	KK2Ej<Y
dus niet	/ME<mKU
duty	ZKN8LLL
duty ¤	W9X?VJC
duurder	Z=IBBXU
duurt	N^AK7EW
dw	CWKL^C@
dwangbevel	iGFG;ME
dwell	6qCD?J9
dwell ¤	EaMJINE
dylan	HITLSZ;
dès	[BG5CZS
dès h	LGIFdL8
dès le	BGLA.Za
débit	J+B"m<P
débit crédit	HFK@KLa
débito	+Zd6g=.
débito automático	A:PCeG@
débité	=<Z>j<-
début	8bS<.>Z
début de	AOYB:D[
décembre	YD:YMIL
décembre .	OU?a@6S
décembre :	[@ETEDC
décembre au	FPeTLL7
décembre nous	>HFY[LU
décembre ¤	QIKLWB1
décembre ⏎	OaNBM>T
déchet	dFJF@HQ
décision	QP<XFLU
déclaration	B=QI<Gc
décompte	A9Ja_B7
décompte de	Q@CYQD@
découverte	EZ]HHE:
défaillanc	?dHEHD>
défaut	g:bE0F7
défaut de	cBTJ<IB
délai de	X5LJQWO
délivré	@mBCNG0
délivré le	AkECOG0
délivrée	<^@@YCK
délivrée le	@VJGaLG
démarche	EI9fNDS
démarche à	H@@bODT
déménagement	]ZOH<H<
déménagez	I:bG[L=
déneigement	Z4a4U>O
dénonciation	KCdMFLB
départ	HV2EJ6g
déplacement	OXFG;QZ
déplacé	?<PEA=f
déposer	a^A96CL
déposé	=LPa[;G
déposée	g<CHNLX
dépôt	V=Dg9O6
dépôt de	QDD[KT5
désignation	OCTXPQ?
día	SLN2X8Y
día .	MVN:^C;
día :	A=CFWJ]
día de	UG45Z>Z
día en	IZB@?HV
día para	F7jHAI@
día y	a?aOGOG
días	JFcYBO@
días .	RPVL=WA
días a	A@eNYOG
días ante	QQb@7H2
días calendario	_AVI@NB
días de	YTK<ZGA
días natural	c>NG@MR
días para	S@SI>KZ
días y	J@aKZM>
días ⏎	:OXE=SR
díganoslo	@QXYIMA
dña	C;aGSNW
dña .	C;aGSNW
dû	T@8JZBN
dû :	?LMAeMD
dû le	ZECDQG>
dû ¤	gKL:DKF
dürfen	[WOO/8G
dürfen sie	SAX]>G=
dürfen wir	a?=>??U
e	SRF=NJX
e .	QR=Ia>D
e a	TA[I?HV
e bike	JaH=YE?
e ci	OBTJ?MZ
e f	^=HHQLO
e famiglia	M?[LELS
e ha	=;GBYXZ
e il	DaTTQ?A
e in	^BbD=LC
e la	NTVJTA=
e le	ROL[5EQ
e mail	4W]ZWK5
e non	TaE2L?O
e per	dEGJGNJ
e poi	YJaG8FC
e se	da6H8VD
e semestre	jEJA9J@
e si	O,OIFHb
e termijn	]JKR<KH
e termina	QaELEM@
e ticket	42I;H:m
e transfer	U>E?d:0
e trimestre	T8FSE@V
e v	]MORW7%
e versement	zBAD&G3
e étage	@IZAXKU
e ⏎	G<QQTWR
each	n@?V>FA
each .	n,?R%N=
each month	OQ;7d9X
each on	bFM=8Da
each time	X]NF?AM
each year	JZ6:SFQ
each ⏎	^BZD3AV
ear	B<EAY>c
earl	TBLDa?=
earlier	HhQ988B
earlier .	QV^CC@7
earlier than	HeIKJF=
earliest	Ra::A7T
early	"DQYSjD
early .	?=UZGDZ
early bird	@8=6?q2
earn	6]3[%B^
earn %	;[D9ACd
earning	29GrF=O
earning statement	?GMiHN6
earning ¤	:GM[AFa
east	DH94fFX
easter	1[N5XPa
easy	bRF@J8H
eat	@ZC<87i
eau	p:H=5G7
eaux	J;DaP>R
eaux du	M?D^NBO
eb	ELBD?I_
ebro	G=a@WIS
ec	1BLJnJU
ec karte	2GLJnJM
ecco	V@ESCTT
ecg	OTDG?J[
ed	d>UD8IO
edificio	b[NC=I>
editor	<RVEEVW
education	<RC[@ZM
een	EJf?@QO
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	fHFK>NF
een factuur	X@ZFJLA
een half	D@cGCW@
een incassobureau	fJEH@OJ
een jaar	R"~O5D%
een maand	RKVD9EQ
een machtig	BGQHbNE
een mailtje	?J_KDJK
een nieuw	5aLIUWG
een nieuwe	@^K?RDP
een opzegtermijn	T@bLGL?
een pasfoto	HaINLLC
een reken	D>]JHKV
een termijn	O:aF?LT
een week	Y@<JYKU
eens met	M>AZQLV
eerder	<o:aBB(
eerst	Q<iSLI6
eerste	VNRV/PJ
eerste jaar	]>PMLMJ
efectivo	?4>1t90
efecto	IeGELO>
efecto desde	QdED8G>
effect	9bTVP;>
effect .	PXTYFI9
effect on	:cSBAFA
effective	H^PaD>F
effective date	VeKI@L=
eft	a6B^L>0
eftpo	3EKAtD=
eg	2_HaI:K
eg ⏎	0ZCdN:K
egger	KR;b<B?
eggs	a9D1U:T
egregio	<SR[ZI6
egregio signor	IWR]7I9
eh	WT;=VIW
ei	FCFPHKb
eiche	RaI<=U9
eigen	SQG:]BG
eigen bijdrage	SBA?[EP
eigen risico	QWP?SHF
eigenaar	bMH8QG8
eigenanteil	c[?-F@5
eigenanteil ¤	P^E5NCB
eigentum	dZCL=NC
eigentümer	a;?C<>[
eight	Gf>aZF,
eight week	JgI>TN1
ein .	LPE)g:M
ein anruf	?]XHDW4
ein gute	dQFKGK@
ein guthaben	7SHdDLC
ein halb	3^QCYJ:
ein jahr	F>dFOFJ
ein neuer	EbADOI@
ein weiter	Z7[F9FR
ein ⏎	>;TIEEa
einbau	BDC>IZ^
einbehalten	GR=La=7
eind	A-aBJFZ
eindafreken	S:AdDC:
einddatum	,sO:A<0
einddatum :	D]OI<I>
einddatum ⏎	>c;FSFB
einde	?lC<E?J
einde van	JYTMQL7
eindigt	GaaCR@&
eindigt op	DSXHaA(
eindsaldo	W7?9<;]
eine	Nb7F:^S
eine frist	YBMV?J<
eine kündigung	Ba;<0B]
eine letzte	eHFEGNL
eine monat	l<N3ICF
eine neue	8o8C5HU
eine verlängerung	8jHGDK;
einem monat	S8RGTKT
einen	LPWB6US
einen blick	?POM]MF
einen monat	O2^PKFJ
einen neuen	Di>KCJ5
einer	DWe<:MF
einer frist	H3gIIFK
einer kündigung	Df=JGL;
einer woche	REXF<KU
einfach	8Hg-N8Q
einfach weiter	<6pI?H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SRLBV
eingang bei	^9W@9KZ
eingang ihrer	BR@]PK8
eingegangen	[I?7_F=
eingegangen .	OR<D^K:
eingeht	fCOCDL=
eingeht .	fCOCDL=
eingestellt	2XN9nB8
eingetroffen	O4QRAYL
eingezogen	-EH2w?-
eingezogen .	)1K9x@2
einhaltung	MDcLJO?
einhaltung einer	QEaMJO@
einheit	gEFL9D:
einkauf	S>LCO^I
einkommensteuer	g=BT6@7
einkommensteuer ⏎	eDIK;C=
einladung	<=IFHGf
einlösbar	5e@77X5
einlösbar bis	6gC:9P8
einmal	gXEI>G5
einmalig	B_BWNN<
einsatz	[ZQD;EF
einschließlich	aSaQ6B6
einschließlich .	R[ZE<J=
einschreiben	R;UXSN=
einspruch	_BIVCE7
eintritt	D:BP2Tb
eintritt frei	@IJFFDc
eintritt ⏎	LBIN9D[
einverstanden	DBgJQL8
einwendungen	FU8RHG_
einwendungen gegen	NX@GPKQ
einwände	MGJ]SM?
einzahlen	PEGBaG=
einzahlung	wC@5-B=
einzahlung bis	bKKG=JE
einzahlungsschein	pC>C?GB
einzel	X[DIOM@
einzug	=<_RaI@
einzuzahlen	r9;8FB5
einzuzahlen .	m>E<:G<
either	LCh61?a
either party	::jLGJO
ejercicio	@RV[LL@
el %	d=OV<K?
el .	NYAa;HI
el :	dJUE<LF
el ;	GT?]WNC
el administrador	aMLGKM@
el amrani	WN_E9JG
el ascensor	f8J=KEP
el aviso	J8_C[JF
el año	aEHR8BX
el banco	kC=MHHG
el bono	=_=_WJ8
el cliente	<OOJWJ[
el como	S]>8T?;
el curso	NbDELG:
el código	eHIK@MI
el de	BSFDSJa
el del	_HEAZD6
el descuento	QC]K@FR
el dinero	f6CZ3N+
el domingo	:XbF>G5
el día	YHD7V@P
el ene	O>HaGCK
el expediente	aLSGBLG
el hasta	Oa:EEIN
el idrissi	E^EXTH9
el importe	a>LVGI6
el ingreso	eAH[3H7
el juev	SQNR8;S
el lune	XI^T6C8
el mart	O8FDUE_
el mismo	A_FZ@KK
el miércol	W@aEGHC
el nuevo	Q?]=TKJ
el número	FOWK9La
el padrón	KBOH@La
el pago	r;D4KD9
el para	dKMLCHJ
el plazo	g:RG>IK
el portal	>QTa<HL
el primer	aFUHDMB
el procedimiento	bJHOGOI
el próximo	a4^?@KM
el recargo	bKGJCLJ
el recibo	W"S*aBB
el registro	TLMZ>LN
el resto	oAC95B>
el siguiente	C@MWaM<
el sistema	XTCX?KE
el sábado	V4bK7@M
el taller	bEOFFF>
el vehículo	Ta@JULA
el viern	m=R@5E2
el y	DBOaO;M
el ¤	e<U;DE=
el último	>a=GcJA
election	./J9Y9r
electoral	:7A=:>p
electric	VJASH3V
electric cooperative	aLM9MM<
electric ⏎	REMbD:?
electrical	>fJ@XB?
electricity	CPHt"CU
electricity bill	;ILq&MS
electricity kwh	YGOG7N]
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dFA:[>
elektro	Jb>UP:4
elementary	R:CF@@b
elena	fXG8ABE
elettrica	M<AAaGO
eleven	TiEIG:A
eleven year	8MLHXEV
eligible	O4UYCb6
elk	K9]8PSU
elk jaar	IA_MEZ?
elke	-Bac[ED
elke maand	;5aZ]D8
ella	GXa?MGN
elle	[XO/S8A
elle est	cVWA2C1
elle ne	IaUI@JL
elle sera	^<U;LHS
ellen	2KK:hBU
ello	eDHE;MS
elm	[I=[*?O
elphin	n;K@?B;
else	;_L>aHH
else .	a:RSJ?L
else can	<a<IGH^
elsewhere	5eH;EB[
eltern	YDRFC@V
eltern der	PML=;EZ
eltern ⏎	KWSU9HK
elternabend	P;<ABCe
elternbeitrag	UDB=]F?
elvira	hKD?AFE
em	?PT[W8G
email	@9eNZUB
email is	^<aOJOC
embassy	]OF9^?6
emeka	7Z=9K8[
emergency	dQRI0:L
emergency dept	OJMVYN?
emergency first	HjMMJL3
emessa	[NC@GBR
emessa il	_YHDGI>
emi	W[B7T<2
emi of	VYHBL@;
emil	afHQG7&
emilia	HXGS=KX
emily	Q?C??Ea
emisión	[NC=HFT
emisión ⏎	dCHGJK<
emissione	VZFHLK?
emitida	gLHBCB9
emitida ⏎	^TLGGE@
emp	BIMbDK=
empfangsschein	aIJLDMJ
empfangsschein zahlteil	aIJLDMJ
empfänger	I7A[6DW
empieza	C6M@SCc
empieza el	E@@G?Gg
emplacement	C_LC]K6
employ	MKF:DDd
employee	*8@eMDc
employee :	3??hTGX
employee no	EJOfHOG
employee ⏎	F=MI]LW
employee's	C?KFCKg
employer	1X8AK;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gb
employeur	/]ARHG^
employment	IU>G1>f
employment ⏎	E=K=EJj
empresa	?QVCVDT
empti	k9CA?GG
empty	Ff/<R?J
empty .	:Y@F]E;
en .	G>OXPES
en agence	KWR?8FX
en année	Z>^MFL;
en caja	7aLVY@@
en casa	ILO_8CJ
en caso	XWPG?MC
en charge	MHL=VEX
en cour	2QkU?D8
en cualquier	WMOUQG7
en cuenta	/UY^_C-
en curso	PAaNFOF
en daarna	U:GIaL=
en dan	bMPC8AH
en dat	8RNGa[H
en de	RF@MC@f
en december	fDDHRN?
en demeure	eE=ELSJ
en deux	aE<SI=Q
en diciembre	b>8B>Jb
en die	^ZBGJK:
en dos	j?XB4I>
en días	ZaBJ=X>
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	JJLT>Ha
en enero	RROX:IM
en espèc	CBK7h@;
en esta	IQ<I]W?
en febrero	G=aEVKB
en februari	FB;>VaV
en gaat	RXZCLD2
en gas	K>FS[IH
en het	R7SWRJK
en is	BP[J=KR
en januari	N9NQ<Kb
en je	LGPB]@L
en junta	cMKHIMB
en la	^=Na?9K
en las	L:[XRHN
en ligne	PXUHB7L
en los	[]=B6UN
en línea	UJ?]QJ4
en met	PhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	]CB/YI:
en nuestra	b=S]4H7
en op	PTAMaN?
en ordre	DO@CfFA
en place	P>CDXGS
en que	Qa>@>IT
en remercion	=]KKZND
en schrijven	EaGMIKG
en secretaría	QTMCWI?
en su	<5KrZ?)
en suspenso	aEHMENK
en taquilla	@VZKIN=
en tres	X>KDXZ0
en troi	dLCW8P)
en tu	BgV;9U2
en u	?UPTJHM
en un	aYIK>Z.
en une	]KaD>SA
en uur	74TL]@S
en uw	Lb=HNL<
en ventanilla	ROI?^L>
en vigor	GXL?VFL
en votre	"BFtDF<
en wij	NUOHAZ7
en wordt	]FNJ5JY
en zona	eGKGELF
en ⏎	8SNRgG/
encaissé	FAN9bA8
encarnación	NYLF>KU
encina	O6@7SFb
encina ⏎	Q:;8TH_
enclos	SIJW@BV
enclos .	YROGN;E
enclos form	=YV?D[F
encore	hB]G<9?
end	X]TCFN8
end .	QVP?UB:
end date	7[EJbB*
end it	MZRBEH9
end of	ZYO9J5M
end on	LfF7T<7
end the	J8aDJHa
end your	[Gb>8AI
end ⏎	Gj?LDC<
ende	H=VG=;h
ende :	5:>@;Co
ende der	P6OEQGW
ende des	G<hLSM7
ende januar	eDCIHLC
ende ⏎	:iOD?G<
ended	D2BSX<e
endet	6aQ+Cb@
endet am	C>o7<["
endet auf	D@UKgGB
endet mit	;aHB;GO
ending	4bRMQ,[
ending .	a@FEL@P
ending :	KIMU_L8
ending balance	:EJ?=Lh
ending in	97Y=jC?
ending on	[]VGJ:1
ending ⏎	DZ^QR9=
ends	"f^+Ff:
ends .	8fVITP4
ends :	AYYE?QD
ends and	?b=GPDV
ends at	>^Aa?W8
ends february	8?KG[LY
ends january	9VP@Qa6
ends march	5SC70Ua
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7T[9:
ene .	E<BhIE;
ene ⏎	bRJ9OA1
energia	PSDNS:Q
energie	Dp.PGIA
energie haven	XGLZ>JC
energie ⏎	Vc@0LE<
energy	[]CK>HN
energy bill	NGIE=YZ
energy ⏎	MT<QH@X
energía	.2VL[Ec
energía ¤	@<[DTGX
enero .	@PSSIIT
enero :	QATB>Eb
enero ;	73aDXIV
enero a	aCT9SDK
enero al	DQE?:gB
enero de	UC?H^DM
enero el	_G@KOLM
enero la	=F@YbMG
enero no	IP9XTWM
enero por	LEaAHAB
enero que	PH=R_G>
enero se	7:KHfKW
enero y	A#a?IT^
enero ¤	J<Q[WD2
enero ⏎	I#>RKUc
enfant	IQ]NSS-
enforcement	]JMMTH>
engagement	K3KMK_Q
engine	VVI@>^1
engineer	"JG<JHr
engineer :	>@KFRJb
england	<XJUOLU
english	QFA;@=i
enjoy	OPQPH0V
enjoy the	N0OOaBL
enkel	MXGI>JX
enkele	GCURE[@
enough	V5pPHR+
enough .	?:adGG?
enough in	N=MF^L?
enough of	;:mLDT;
enroll	[F4=ZDR
enroll in	]F5=SFV
enrollment	]ILG?NV
enrolment	Y-V;9YR
ensemble	@GaITJT
ensuite	fLRI@J;
ente	a;@=VEN
entenderá	>FjJENA
entenderá prorrogado	C=eMJOG
enter	@a;@_PL
entfallen	cHGIBI>
entfällt	BS>Eb=U
entgelt	H:V@9C_
entgeltabrechnung	8>HXBCV
entidad	eEB<RI?
entidad colaboradora	fHFBFKC
entiende	Y>bMCL<
entiende prorrogado	GBgNKOE
entier	HU[Z@J;
entitl	MbDa0@A
entitl to	G[Ea3BI
entitlement	Hc9<7;R
entitlement to	AgKDBJ=
entièrement	CaFDYLG
entonc	Ca7RDDY
entonc no	TZBQ5LU
entra	7V[J@WO
entrada	SGL7<;b
entrate	]PC[1G<
entrate ⏎	RVE^9IB
entre	9MJS:Gi
entre el	HIJU,Dd
entre h	C;aT>KX
entre las	;;[EDJ^
entre le	>PCX=TY
entrega	JEBh"5T
entregado	N;@ZN8S
entretien	JI>Ka=U
entretien chaudière	Q7:?aA[
entri	VKU2.2^
entrichten	p6D'<U?
entrichten .	W:L<H[H
entrichten :	dGG8AGF
entrichtet	BPFa=IX
entro	o0UO5NF
entro :	TaT?0Y8
entro e	[KLX@E9
entro giorni	U:YSYI=
entro il	b'PV;OS
entro le	=SRFUGT
entro mercoledì	8WbDAE5
entro sabato	h;Y@3=7
entro venerdì	[;E?H@T
entro ⏎	R<OMO@R
entry	Ma8ETKK
entry of	J<NLMMb
entré	9cFH:>T
entrée libre	:=BEDMi
entschuldigung	1EJCYNe
entstehen	LRG:W@S
entsteht	N_FV:H:
envelop	VH>TW=H
envelope	nO<UJ6.
envie	NPaKFK?
environ	N@BX9SX
envoi	_AKG=HY
envoyé	a6a:LG5
envoyée	?ZVHXMG
envío	[T8PKJU
equal	RXQ;NIQ
equipment	5EX9RZ[
equipo	@cN@D@K
er	UDG7R=c
er avril	7@RQ[@U
er bijna	PUD?>Ea
er een	TDbJMK6
er février	^GF?XIE
er geen	@TbKEKC
er gilt	:JN[KK[
er is	RQ[J?KI
er ist	S5^CMGH
er janvier	MNT:SNN
er mai	FZKH]M>
er mars	LJE?C9i
er nicht	U6IEGJa
er niet	a^GH3JF
er nog	CcPIBL>
er octobre	?QOaAL?
er op	];>X6JV
er semestre	BKJHbMH
er staat	G4^G_F<
er trimestre	T?@QLAT
er verlängert	V<DLEKa
er versement	nIJH/K=
er weer	Y?XNINB
er ¤	^=AB;I]
era	T,)VlA6
eraf	TZAC=^6
eras	5oID4??
erbij	SN[LBJ=
erf	_QSDJC=
erfolgt	@]Mj82)
ergebni	:_KH_G?
ergibt	a@LV3G9
ergibt sich	eBMN5H9
erhalt	e=C=FJU
erhalten	5E7WiAM
erhalten .	C8>Hf=[
erhalten :	ZGJH1Ga
erhalten am	4cDHaL?
erhalten sie	.>QbVDK
erhalten ⏎	bGJ<QE<
erheben	P@OFLJY
erheben .	Q@LFLJY
erhoben	S:B9^CQ
erhöht	^8YB<HR
erhöht sich	_@BECLY
erinnerung	]VQ:ZC0
erlauben	hJCBAJ>
erledigt	4?Cc_F8
erledigt .	8IJY^KE
erlischt	Ep6;;BA
erlischt am	;jEA>D8
ermee	@TaLEMJ
erneuern	;6KCUFb
erneuert	TBa6T>R
erneuert sich	:RdLHN<
erneuerung	<_QHSH7
erop	WI_DME2
erreichbar	K>aLGOG
erreichbar .	K>aLGOG
erreur	X:?PYC3
erreur de	^A?MVH?
error	5H9PW6e
ersatz	@eMEFD:
ersetzt	NMLMM<V
ersetzt .	9T[H_LA
erst	a*COHTU
erstatten	N6DYO;P
erstattet	U?XV8JQ
erstattet .	=FS^CMU
erstattung	J@PhAH9
erste	aLZR%U;
erste miete	aEQF@MF
erste rate	aBH>DZG
erstellt und	O@UKSMU
ersten	a6KMaU-
erstmal	;GaJYA4
erstmal am	>WG?bK@
ersuchen	h>Q@@G>
erteilen	]JLI@KX
erteilen .	aONMCON
erteilt	ZTMEQJ=
eruit	BYRLUK;
ervan	H:iJHL=
ervoor	9/THaWG
erwachsene	@a<EVDQ
erwarten	dHI:4E[
es	JD[JN=Z
es am	=[DA:>]
es bei	aGKLIOC
es bitte	Wd>N@LB
es de	YWRSCD/
es einer	Df=JGL;
es el	YXK?JIK
es gilt	D@aGQLV
es ihnen	9L<d<EX
es ist	:EMGhL9
es kommt	@@aD[J@
es liegt	a@aIMLB
es nicht	MXYW9KA
es nur	^LDHDZ?
es por	B<QJWL]
es sei	WDaLIM6
es sich	a@IJINU
es sind	baD<>H=
es un	TMG@3Jc
es válido	]:hJII6
es wenn	aONMCON
es wird	<G^IGIV
es ⏎	R3U;a@A
esa	JZ_=HB0
esa fecha	P^N?KE7
esch	]EEATE<
escrita	AJbOLPM
escrito	WPZAOF=
escrito con	Z@HK[NC
escritura	j=?D4AP
escrow	6IMjTD0
escuela	a8F:YCH
escuela infantil	MIF@]JF
ese	aZMDH>C
ese día	?K[WRCJ
ese mismo	Qa?HXM;
eseguito	ZR9=KAR
esito	OaM=PE8
esos	PQ@FWLY
espace	UE_=MGM
espace client	X=eACLB
español	6ZFJ6^U
especial	:ZC:YBa
especial de	<W@:ZB]
espera	_R2U<GN
esperamo	QSW?WE7
esperanza	ZULH?FM
esplanade	Q9KGZAL
esporre	KYHC<DW
esporre sul	DVJD@EY
esposito	7FQGFDj
espèc	M=D5f=6
espèc au	hHID<JE
essai	==lJ?9C
essay	2;GR2Fn
essen	a=N>QFM
essensgeld	QPB3a@1
essere	N@W?U]@
est annulée	>CEFaIZ
est bien	0PO<nJ<
est bloqué	F<ZNLNY
est de	?Ng>W<B
est due	b:eI8M=
est en	)ZYGeW6
est garanti	G^aHCD<
est là	[CU8LBL
est parti	B?DQ^?Y
est payé	[ADX4ER
est reconduit	C2bI@IT
est reconduite	HEcNLMB
est sans	F>KAcKQ
est soldé	EFJ:aHW
est valable	9dJGV>D
est à	^a1)IYO
esta	eN.OOFP
esta carta	a;<T>H[
establish	cQLA;=O
estacionar	aCGARJB
estacionar en	aCGARJB
estado de	M?[CTLI
estado ⏎	Q;JSUG>
estamo	O@ORYNI
estar	aL;8KDT
estará en	=MSYYM=
estat	XQC:2B]
estat ⏎	VUH>8JV
estate	ZDJ]L8B
estate of	T?Hf4<?
estate tax	WNOBVM?
este	M2b2aa;
este aviso	BI@AT_S
este año	LCgH9K<
este correo	<_HZIL@
este papel	aE<D?;V
estensione	AbHFBF@
estimada	JZ?ZaB5
estimada clienta	WBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;PYE;
estimado	9XVTQT@
estimado cliente	A9VaXG9
estimado sr	6STQNIX
estimado vecino	WaEIQN>
estimat	WR=G#Qa
estimat payment	[JMUAL?
estimat tax	mTH+7GJ
estimate	1%B@@nb
estimate ⏎	-5G>3sI
esto	4LPHQWZ
estratto	R?O1R@X
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	QGC[KH6
está	NHG8a9R
está en	QaA@OGJ
están	H7WFIWZ
esté	T]GE6IO
et	T_@ELKI
et aprè	a:ZA=T>
et c'est	a?SECBN
et de	Ba8GaUI
et décembre	TFI<OJa
et fils	VNC?[A4
et h	=7^T:Ka
et il	V]:6aL:
et la	aXIBIFG
et le	QOIK6Jb
et les	]OO9QDF
et main	HaKKHHG
et mme	KUXBZE?
et ne	Bf9NHXD
et nous	=YLPZEM
et novembre	[G@BVJS
et on	6E]?bAJ
et rien	9Q:H[ZT
et sans	eP;I<IU
et sera	H7kKKMC
et si	S<LKXW@
et signature	BVJKG]@
et une	HJMaDNH
et votre	4aJ>aDQ
et à	]=]CGI9
et ça	]@IK<^G
etwa	CVBd,OB
eu	OMY1TB^
euch	K6V[REC
euer	_;^;:EG
eur	z+6]NE"
eur .	U,S_3b7
eur bezahlt	hOJ<6H;
eur by	lELGI>3
eur fällig	e:K;AI;
eur ⏎	h38Ya/#
eure	[9<XW?A
euro	~(ABdW"
euro .	m>IW>a"
euro al	@XaC@==
euro che	RAaERKC
euro e	[_BK>M@
euro entro	RCD>]G;
euro ist	KAB?X]8
euro per	OVGG=^;
euro ⏎	v"8%aM.
europa	?aSG@G@
europe	BHGHELa
eusebio	BbNECE?
eux	B@FA_^A
eve	P=UABbO
even	UDK@EPX
even .	XS=GUO5
even for	YX>O@AL
even if	KRVTVE=
evening	P8H;Z=V
event	E7DU-k>
event ⏎	;GL@<h>
ever	4GKQ=aX
ever .	94FU8^Z
evergreen	V^.;Ia@
evergreen insurance	Gp0KFLE
every	@HB;DvM
every day	V?JGI]H
every four	ODGeFG;
every month	Gi=AO;U
every three	YH^E=HO
everybody	YNOP93Y
everyday	GW@EBJ]
everyone	RaRAPM8
everyth	@3-YTca
evitar	]6cA=B8
evitar la	^7aA>B8
ewan	>JEaAE]
ex	DQQ^RE?
exactly	A6a@IIa
exam	aOHKDJG
exam :	?VYMKKR
examen	Ta8RFW;
examination	i);W(2U
examination fee	aEMKIL?
examination ⏎	S6F@><]
example	"Y[#N~D
example .	:6]D9b]
example ⏎	-b_;FYA
except	OM^XIC:
exception	e<B>9KQ
exces	MXYa#=)
exces ¤	P]]G4A4
exchang	E;IUa>K
exchange	BLA0T_R
excl	SMfK3K?
excl .	SMfK3K?
excursión	[>:A;<]
excus	3=EAUDf
exemption	W?L<SGY
exercice	hIDF?JE
exercice ⏎	dKGHEMF
exigible	n8<2O@+
exigible le	j9?7MA2
exigirá	cJIJBMH
exist	;VTJ[IG
exit	>bSJN4F
exit fee	BjMNI72
exp	3c9MIY5
exp ⏎	CeGE?FE
expect	G48q"-b
expect it	OXKaBM4
expect to	?;Ia?Fa
expedición	>b@@>DK
expedición ⏎	A^C@?FN
expediente	b;H8TAG
expens	8EEhP:L
expensa	a?I?HDO
expensa diciembre	jFKC9IC
expense	T[DB?CS
expir	?pJ)/j-
expir .	d@3:GXK
expir :	-d;C;a2
expir feb	@UEIU>U
expir on	CyT:%2(
expir ⏎	=m>@JX-
expiration	,kQ>0e>
expiration .	IaIOMKG
expiration date	3VE>6hM
expiration ⏎	DcCJELD
expire	&jS0#LT
expire le	8Ta<:Z/
expire on	9I=;8:i
expiry	TkH=C:8
expiry .	IZWMEN>
expiry :	JjNNNN7
expiry date	bRH<<5P
expiry of	Q[LL?K@
expiry ⏎	<aEFaG*
explanation	DCNV:N[
explanation of	DCNV:N[
export	8^Kk.@5
expres	6>IePS;
expte	RUA=ZG9
expte .	RUA=ZG9
expédié	BHUW[K@
extend	Ceg87>9
extend .	<l<GFI7
extend by	E,pCAJP
extend for	BQhKIJ7
extend it	=hFEEG<
extension	LcGIH@I
extension .	W[LGVB0
extingue	^h4J=J<
extra	MH;W@aF
extra .	Y0UGAb8
extraction	T>L8_F7
extracto	>QM?;Jf
extracto de	=VF?6Jg
extrait	JEUOI@V
extraordinaria	U@BGPHY
exécutoire	fGIG@LG
eye	S.:?R=l
eye clinic	U@JJCJ]
eyes	V[TP@D;
ez	8bAF>B_
eén	FaFF<a=
f	Kl>/Z5H
f .	UV<H^;8
f :	jGP>;LB
f cfa	[HIMXL9
f lli	<SSAbG>
f ¤	a@QB?KY
f ⏎	0d:5P?V
fa	]2[.%SW
fa ⏎	L]KJ@?W
fabbri	Y<VU5DR
fabio	aZCX:LB
fabrizio	Q]OA:CI
faccia	TZR?8IL
facciamo	@9cMELQ
face	NYV;IUK
fach	U<]IUN=
facile	UY??XD=
factory	9aD?QDR
factur	S;^>LJQ
factura	YD=GX7H
factura .	W;P<IGX
factura :	4fY?AMS
factura de	A6C_YGM
factura ⏎	g1B6BDO
facturado	SFJb+JX
facturation	aBWWEL6
facture	a.E>e8>
facture .	;CHa[IS
facture date	U?JDWCC
facture de	a>GWED?
facture du	a;<BVAG
facture f	c:H4LB<
facture n	WCI>O@V
facture ⏎	a:CIF@T
facturé	Y4E@NP[
factuur	aDEHV9'
factuur :	LdJV;KC
factuur datum	K>RJaC=
factuur niet	>JUNbOI
factuur van	a<LGMD3
factuur ⏎	R9>4]<A
factuurdatum	s=9A:D=
factuurnr	aEBBKJD
factuurnummer	iI;ICJK
fahren	:AUI>Ie
fahrer	L@EPTCT
fahrrad	P9;WXDT
fahrt	MKPVD>T
fahrzeug	9bB=:CM
fai	aD?Y;J?
fail	lDbK4:9
fail which	hGb?4F.
failure	D?I<8iB
failure to	D?I<8iB
fair	%Cac.I^
faire	L9NOW:Z
faire .	:>3ShB[
faire parvenir	jB@7-CV
fais	LMOXT?<
fait	ESGE>Mc
fait .	BJaMKJJ
fait le	XH?=;O_
fait à	ASC@_EP
faite	IYPDXK:
faithfully	Q1UCWKY
faithfully ⏎	O2VITL]
faktura	[/8%b3(
faktura ⏎	L5=+g92
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	rQK5-?F
fall	gKICPC=
fall away	3aDXjD)
fall due	m3Q1SD)
fall on	eBXN7S3
fall sie	UPXF>LQ
fall to	gPE<<I:
fall ⏎	@@JHVBa
fallen	U8<E^IJ
false	VASHWM?
falta	TB<M^:R
falta de	[9CF_JC
falta que	<6Q_RIU
faltan	lR@=6F6
fam	OV2?J_I
fam .	OV2?J_I
famiglia	1JbQQMS
famiglia ⏎	H?_I?WF
famili	eI8A:-[
famili who	e:SAPG6
famili ⏎	V/9<@9h
familia	TNPTUC6
familial	3O>a2E^
familiale	Y>NMWMD
familiar	JMSO[H6
familie	RYPRU3.
familie yildiz	NAUW@LP
familie ⏎	F^LG@DL
famill	^?CHMFK
famille	LYVNPN6
family .	V:DAVUV
family dentistry	bKLI9OT
family ⏎	:aWSTI=
fancy	?ROVEHS
fanno	b=UE;F@
far	aWP=8=J
far ¤	aLNJCMS
fare	O@JIaTI
fare niente	;5Q[VX4
fare nulla	8OUDaOP
farm	_Q?ASFF
farmacia	M3BSaEI
farmer	TUI[<DJ
faro	F?FJVE_
farrow	S@W;KSS
fast	7_C6CaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G8MLSLc
fatima	5UXFT?]
fatta	M<JANJ_
fatti	ZFIV;LE
fatto	_>_=5II
fattura	a29@a;+
fattura del	TI;NW@6
fattura di	a@TBIKB
fattura n	c2>:ODA
fattura ⏎	R7H3]A9
fatture	]^KN,JA
fatura	f181W64
fault	SkA9N7@
faut	QaZ2LDC
faute	J;O8YFa
faute de	U>PE9G^
favaro	PTE;>Ba
favaro nino	NTE;@Aa
faveur	F;<hN@/
favor	[IAd(=G
favor .	dKUF=LI
favor :	M^F_6I:
favore	UPRk%9:
favour	>TKf?E=
fd	@QDMDLY
fdo	Q?K<aHL
featherstonehaugh	;aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKE5CaU
feb .	G_9LMEM
feb :	M:Z>87i
feb ?	sOD82;3
feb am	b>X_9A3
feb and	NVQS:a9
feb feb	S@LE]Y;
feb for	8E]^<AO
feb mar	_:G?7=X
feb or	XWD?;<Y
feb pm	X=GDLWO
feb to	DAUX-aL
feb ¤	p4<@CM%
feb ⏎	VPQ;O]2
febbraio	?NO8EdZ
febbraio .	/Vd+8aT
febbraio ;	EPWJ?IR
febbraio e	5H]VSAQ
febbraio è	?EAUaLY
febbraio ⏎	EI<A@hT
febrero	HMU@@[Q
febrero .	9gT;G1T
febrero :	O<YJHGa
febrero a	aP;F:J[
febrero al	<7EHFEj
febrero de	MIS?E^K
febrero y	PJb:98S
febrero ⏎	B4F@9[a
februar	S>ZVKT>
februar .	FC_T:RJ
februar :	>[LJDJS
februar an	>B]JJJY
februar aus	:8UTZHX
februar bis	MLL?:Qa
februar und	FV4R6cG
februar von	PFb@QD8
februar ⏎	KT:%aKS
februari	SEJV;TS
februari .	@_KUBRH
februari :	>8:Y[aB
februari ?	Z>>GJ?[
februari de	7@WB[]@
februari een	@ba><I3
februari en	MXXG7IL
februari is	V@TCKLR
februari om	XW=C:CR
februari tot	95aF?Ga
februari zijn	HW[MIN@
februari ¤	M(eb2O/
februari ⏎	SR8CILV
february	TGCH5b^
february .	MTOS@WF
february :	L,FLQMe
february ;	LWOK1KT
february ?	pOF288N
february am	3>KBBAo
february and	]HR9DaB
february as	9;?>jBW
february at	@4UN*Dr
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdO@S-
february from	^5:E=;f
february if	UH5FCVa
february in	URZ[CE7
february is	F?O7gTJ
february on	gIM>N<=
february or	mNA5JY*
february paid	SOOEPN;
february please	O;IY>BP
february pm	P6A92Z_
february so	Ea;PNIK
february the	YQM8<@a
february then	7YT9=^6
february to	F:]6-^[
february unles	TiP:4?6
february until	>?DKHV]
february we	XS4:=OV
february we'll	GSD4RMZ
february will	c4@5,Cc
february with	>BOF<iA
february you	QMZV<>T
february your	3VFQKQ[
february ¤	[5<KSS9
february ⏎	QGA>IJe
fecha	LNLRR=P
fecha :	?DB.mFM
fecha concepto	SCKG?Ka
fecha de	D[Nc>=F
fecha límite	yLV="H6
fecha tope	a<[E9LN
fecha ⏎	GL@VXEH
fed	GAHgBL=
fede	>6WKaJX
federal income	FKNEFMa
federal tax	BNObLOB
fee	a5F@Yc4
fee .	J:Y(aVK
fee :	eHKJQ=:
fee appli	ODMV=aD
fee for	O5A<M[X
fee is	b,V3MOS
fee of	W6PA=fE
fee r	W:?DLBZ
fee receipt	=TJIcLB
fee rs	^BDX/?K
fee ¤	VUMJW?)
fee ⏎	I6?_MZJ
feed	Q:CRRAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKC
fees	z>J0U(;
fees .	JT@?UFR
fees :	NaGAa@3
fees and	I9HUXDR
fees are	]SQAVD7
fees for	a;A6a<%
fees ¤	zOA/89C
fees ⏎	d8M7SA0
feet	@[@YEXA
fehlen	V2?Y6AX
fehlt	u=9B9L;
fehlt noch	nA@D:M=
feld	YO?<UDI
feld c	SM8CZKO
feldman	TBLZ4Ba
feliz	@PHNZSO
feliz año	EXIVaB6
fell	dGG;SCD
fell due	l;EE@M<
fellside	5[DYPa5
felt	STJG:OT
femi	G?Da5:f
femke	T_D?QHB
fenc	aOFDGS<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	JUH;T=X
fenna	@ZG4_UC
fenna ⏎	Q_@BWC6
fennel	=PT]TC>
fennimore	:kNJ6EH
fenwick	HCMW?EZ
fera	G<]LaKF
ferie	;<LiCEC
ferien	HJGNI@^
ferma	@cDCJGN
ferme	a9a>S6G
fermeture	=9SG?Af
fermo	KMNB4B_
fermé	LN?M@XW
fermé le	[AGI?WR
fermée	D5B@B7o
fermín	GS?EaI@
fernand	9]FV;DQ
fernhill	?HPVaGS
ferramenta	W]?FWD?
ferrand	R8BNUAY
ferrand ⏎	Z<FN8G^
ferrante	VMUa7?F
ferrante ⏎	PNW^@AF
ferrari	B8SCRIb
ferreira ⏎	ASRaW<5
ferretería	QKJ1]DK
ferreyra	GD;WC^U
ferri	XUB=S=I
ferrovie	8ZKQXFP
ferry	Da?NJ<W
ferrybank	KMA;15e
fertig	Y=DOBDW
fest	<e]K/PD
festa	=WX?HBX
feste	HVII<I^
festgeld	9jL99U5
festgesetzt	aCE^5FE
fetch	KV>Z5?R
fetch it	@>HZ?OZ
feuille	aRRA?ED
feuille de	eDOCCL=
fever	R;LKJJc
few days	b:QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[JTH>FS
fianza	?_B]2BH
fiat	ZA@CYHI
fibra	TQQ1M]-
fibre	IKF5ab.
fibre ⏎	QNJLXS@
fiche	:RHdHJ:
fidélité	Y:B3Vd0
field	Z_G.A:P
fiesta	FGFD8Za
fiet	6K8OFaW
fifty	:]ABTZG
figli	bPIL@L@
figlia	M@RLSMT
figlio	BFO^VH<
figur	IMHJJJa
figura	]B8@3Gg
figure	R9QXZD;
fija	XVFa7KT
fijn	^3^EIC<
fijn dat	Y5_FJC>
fijo	[WYD1V5
fijo ¤	jMNI6MK
fil	<SYaAG>
fila	@eO<HCL
file	IWa+G?V
file .	]MS;0C^
file :	ES?LPLW
file ⏎	7V@D_FW
filed	CSC38Xd
filiale	;>a6?aT
filing	g>JF8AJ
fill	AJTFBQa
fill a	AAHJHGe
fill in	)@aZ6XY
fill up	?aRHHUG
fille	[8^R@<B
film	BZS7XR6
filter	1:T<SCj
fin	@kUH0R:
fin .	92iMIKR
fin de	<h]K;M"
fin del	da<KAMH
fin du	IaMCSF4
fin le	Kc>;6a%
fin previsto	I:>KJJh
fin à	VAWMYN@
fin ⏎	DiBI=J>
final	N08RaWL
final balance	bANWCG>
final bill	:<GDdBR
final date	gILH<J@
final day	CKI<BaJ
final de	U@R[=LC
final demand	JHK>bJA
final notice	_;<G@c/
final payment	P?K7cB:
finale	F1A<@=p
finaliza	HYaKDK9
finaliza el	HYaKDK9
finally	0OeG:GS
financ publiqu	TKJ:MJY
finance	bE4VDT@
finance ⏎	W,BUb>;
financial assistance	SFN>ZKJ
finanzamt	S84WH4U
finanzamt ⏎	L8D83>i
finca	C>G.fAW
finch	O[P74EX
finch ⏎	QWN=>BT
find	C8BaD]a
find a	59GTEPd
find it	@8C^Pa=
finden	?PWAS>U
finden sie	CUIEU@V
findet	K3XSCVS
findet am	7<>WMXY
fine	aMD"[BH
fine .	S8OCa@Q
fine :	b?KE?Z9
fine and	[>I>^@5
fine del	N^IG?NE
fine if	g?FJCGB
fine of	iKEFAC;
fine rs	dFLLELB
fine ¤	>=J>n:3
fine ⏎	gLQG;I=
finger	X-aQZB2
finger .	^5TCYD<
fini	05YBVDd
finisce	7^h916.
finisce il	.a^<8:9
finish	,uC"NVA
finish by	;N9B9Ci
finish on	3tM%G<C
finit	EX[PN?1
finit le	:aVDBG>
fino	ITTH<MR
fino a	QIT:[Z7
fino al	IVQK8HW
fintan	:SDaYH6
fire	IPEJ>3a
firm	aMTA:HM
firma :	1MKQSBU
firmado	O?M^49T
firmata	F6aJ9aQ
firmato	<;X@MXZ
first	V8BZFaR
first aid	8j?:GIF
first clas	^>OJF]A
first day	3YC90Mg
first half	YBJGX=K
first instalment	KDYIT[?
first lesson	EQaEZM5
first month	].ET5j2
first name	ICNIKLa
first of	uI:0A90
first on	:SW?a?T
first one	e<P;T<>
first payment	]3Lk6G7
first term	G4RMBJd
first three	HDEIEd@
first time	8T?GjE7
first ¤	fKJPI6B
fiscal	<8V7PY^
fiscale	9UTMZDT
fish	KP8K.Mb
fissa	TVD?ZE:
fit	cWIDJ=A
fitnes	P[M;PQA
fitnes ⏎	V]EDX@7
fitt	?4B%YnV
fitt .	B9G:KZ_
fitt ¤	N7C>^6Q
fitter	OHGIGa>
five	CaYaC'D
five days	UWKX>HB
five minut	?PKJJI_
five week	9a^@@@D
five work	WEY@]I5
five year	7fU[4<B
fix	Um24FC7
fixe	Cb4N_J-
fixed	9xD2H6O
fixed .	H]RHWK9
fixed rate	,fLA8OZ
fixed tariff	MJbHGIM
fixed term	7k0@VC=
fixée	cGOHCB>
fjord	GDHDFf8
fk	EBHaMI@
flame	ccMA?E:
flat	NQ=NMCU
flat .	Z^JIBB=
flat b	^@H@PLR
fleur	C9J4^>c
flexible	HYDB@BX
flight	RG9X"Pa
flight from	U@KSB[F
flood	4P@^C<]
floor ⏎	=9QIIWe
flor	T>LMGLa
florian	D?a];EI
flower	K5FV:;a
flown	ZeFA<@5
flu	/FT>9<n
flue	KCD2a=V
flue swept	N:K7aA:
flur	KcG;8U@
fly	;m8-[I6
flying	WPJ<;a9
fob	WKO=^C7
foglio	ZZLB3BQ
fois	i<EHLH=
fois .	M>D[BHX
fois :	eBES4A>
fois ¤	]AEEXH<
fois ⏎	m?M53EE
fold	OM=A9XY
folder	;H@VVQV
folgen	X]?IIMF
folgende	aHTLGO@
folgenden	9HVBZaE
folgt	NBJR7CZ
folio	?8FMRF^
folk	EVY?ZP@
follow	_>LSQIA
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTDQM<
foncière	N;AHaZ7
fond	YJ?CA6]
fond de	B=CFXHa
fond er	[LKJOM>
fond travaux	]KIUFH<
fondo	JIE]C5X
fondo de	VUCZDF6
fondo pensione	7<?[;>a
food	Na7AMGQ
foot	a9SV?FJ
for	JJIFIaW
for %	<<FFCi:
for .	bC<;P2U
for :	OL8>]LG
for a	4Z^3?aN
for all	D]BA]S2
for an	RM64F=f
for another	P9u240R
for any	?YLO[I?
for anyone	7MRIHk6
for april	CEDJQ;_
for as	9YPFUCU
for beginner	LWFR9EP
for being	f6YRK?:
for by	B;DQc8O
for choos	X^I<DEC
for christma	MROUEY8
for collection	JZJa7BN
for days	?WcG>a?
for december	a?G:[EM
for delivery	6>I5TaV
for each	fST@>J9
for every	MIX>7OW
for february	[)8+e5Y
for five	@WEU<H[
for free	^LDCA^@
for from	:MWL_KY
for giving	<8@8M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VXDA:BS
for home	H=DG?Y[
for income	?DNA]JX
for information	4>@6U@f
for is	f8FE>BK
for it	Z+Nm73=
for jan	]:BT78Z
for january	W4>;bJE
for july	dDNDIHB
for jury	BBJFIHe
for lett	9SAEaFI
for march	Z2a8O;I
for me	^7C@ECa
for money	R7>PLDb
for month	-fU>O["
for more	Q_VY?I4
for mr	SW@76PS
for new	8JH:NbO
for next	HC_C5:a
for nine	KbF/[E5
for non	UT7H;L^
for noth	9[?CYON
for now	XKG@9D_
for october	ZNOLZN<
for on	P3@83l6
for one	DXa5Oa"
for our	Y?VIE[:
for paying	>LO7kH@
for payment	M:E3i8H
for renewal	-bB:ZQF
for room	K<GXPGW
for sale	IaHJ<GC
for service	DjHIIK1
for shopp	46HRb<T
for spring	N<DBXTP
for stay	>J9D2cZ
for successive	C:lOIO?
for taking	[ZXGAH?
for tax	D;KCCaX
for that	FEY[P8L
for the	Q0PVOE]
for this	VRM^JG0
for those	8;DVQDe
for three	HdHZP:5
for to	EHMK>Kc
for twelve	7^U]9A@
for two	/}EREI"
for up	YIYY9AL
for which	bSX:BE3
for work	:eGc3BB
for year	@>a>79h
for you	UKLaQB?
for your	[F<-TQR
for ¤	BFS@Eu3
for ⏎	Q+VGMbK
force	FYR6N:Q
force until	<VS>6AZ
ford	QI>C>[U
fordern	gGEIAMH
fordern sie	aGFMGOL
forderung	_??4WDM
foreign	BfKIJL=
forfait	QDXRJ8M
forfait ¤	ZD;DVJB
forfaitaire	m>FFGE=
forfaitaire ¤	e@GGPHA
forfeit	MWW79a0
forget	"YA2u2L
forgiven	3BM@p?4
forgot	_RBXBH=
form	DFRBC6j
form .	C8aXJGY
form a	DkIKFH5
form and	FC7D^EZ
form by	MEMR@9a
form no	E:JZ@G_
form of	AESJbFL
form to	ALdQ<FQ
form ⏎	TZJ;I@N
forma	=SS7gBB
forma de	?LU9fF:
formation	7]ME;>V
former	FE<PGcI
formula	>CUGURT
formulaire	dc=B<D7
formular	iKJG;K@
formular alegacion	cKNHDMG
formulario	=CCWBG_
formule	;^SELNE
formulier	PV;Z7@X
fornitura	hCO@EJB
fort	FKf:7PR
fort .	E?hJEM=
fortbildung	=iK??C4
fortnight	YXNSFF;
forty	9aLSMT=
forward	L2NFJ3g
forward to	YMLI6CZ
forward ¤	8@QZIB]
forward ⏎	Q>G;/Hk
foto	Q_O;EAG
foto .	SQBH@M[
found	PWGOaG5
foundation	WUHWDD>
four of	XYOG?E9
four week	Q5ai;5P
four year	Im<@EC0
four ⏎	>JDEZLa
fourteen	bPKFGB:
fourth	aVILAG<
foyer	RHOSB>W
foyer ⏎	N=UX9DR
fr	WHF?L/X
fr .	r/TM:2?
fr uhr	H^KEaJ8
fr ⏎	6]>CcBL
fra	7YIE_EA
fragen	==YAZZL
frai	S?F8KhC
frai .	aC?H>[B
frai de	TI<<Qg"
fram	?<L=dV;
frame	^[@:F7B
france	9TJAaFW
franchise	aAVKTA7
française	@SKHGKa
frau brandt	FaGUG>G
frau dr	I_[NFD9
frau mag	^Q>S5FL
frau petersen	EaAF7EY
frau wolter	YRP-I@R
frau ⏎	R4I@aYJ
free	0J;86~P
free .	KI+(TR_
free cancellation	;>9=I1k
free childcare	LaL@UHG
free entry	;d9GWK5
free for	KDJA<]W
free hear	B@HFJf=
free month	>][=/.N
free of	>ESX<1a
free on	:VVGDGY
free to	8b8??ZA
free trial	;Sc@?L:
free until	>IUIA:c
free with	V;ZI>a;
free ⏎	U4=;:j6
freezer	;EEX=Ac
frei	=a;OF4]
frei .	FkM>>F6
freiburg	9ETE[MW
freight	VDQE>ZT
freitag	aD[Q/SH
freitag .	MN[V?JE
french	ELFKIFa
fresh	2mAVC:K
freuen	/QHQRSV
freundliche	FSXTSH:
freundliche grüsse	CXQOaI/
freundliche grüße	PF]W6LQ
freundlichem	F^=V5LV
freundlichem gruß	F^=V5LV
freya	mBG@9>F
fri	C-C%W"s
fri feb	M?I?Z:X
fri jan	T8B9C<i
friday	^7RcC-G
friday december	Y=Ea6<M
friday february	7QTaa=0
friday january	P8RIWCU
friday march	ZSMWA9D
friday may	fKNCGLD
friday th	XJVR==L
fridge	;4BX@7j
friedhofsverwaltung	cW:?.IM
friend	=T5)]i@
friend of	/I.,[__
friendly	aFAY9UK
frist	ECXIa?F
frist .	QXC@XI?
frist bis	M@AS_H;
frist kündigen	@cIA?H:
frist von	J1gHKFI
fristgerecht	Q^7?WK4
fristlo	qC?F9M@
from	>P=MNY^
from .	V1@W0Ld
from :	<aZDAUP
from all	OCW[;>T
from am	9AEC9<n
from april	IRIR@*a
from august	K=@6YEc
from feb	Z>SS7aN
from february	CV5P;RZ
from jan	5iT_BO3
from january	NTEV0WN
from july	D?SS;Ka
from last	UDC[:?Y
from mar	X6ZS>^O
from march	U7EBGCh
from may	>3_]GUM
from me	WGI>a><
from mr	ABM;qC4
from mrs	@?LGa[@
from ms	?HMCgI9
from next	a>?@CG]
from november	5<IiX<P
from october	DQIb4>M
from our	GXAZB[?
from pm	9VGFA9b
from r	89a@@i=
from september	K?CXRHQ
from the	MT<>W:Z
from then	Fb[<NM/
from this	SKOE9=[
from to	YP<+@J[
from until	_QLJJ=N
from us	RH6aRNG
from year	Y;cNJN:
from you	dPd:8;=
from your	JMQ"x%E
from ¤	"H@&V~@
from ⏎	9a@WH2S
front	TMLV1IS
front and	IWJCTY9
front back	^DLBIR>
front desk	JYYXC;8
frontscheibe	Pb78X?@
frozen	MBNWQ^:
fruta	:EZ@?XV
frühesten	9SK@U5[
ft	]H/<HAH
ft ⏎	[@=4?3S
fue	SQF>VGQ
fuel	NI<K[]'
fuent	M6RA[HZ
fuite	RY>GTO?
full	6VEKbSL
full .	/?AKV_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	OCJ9^KU
full year	Q7Y99Qa
full ⏎	8aG6V=Y
fully	0CDFkY>
fully paid	8QKHgB4
fumi	LWKG@FV
function	MIE@B@c
fund	LP2mA0D
fund .	YMH5SAP
fund hour	aIMESK>
fund ¤	W?CEa<6
fund ⏎	95Ar?;Q
funeral	WDD=eR+
funeral director	aBK5YD>
funkwerk	^?[S9KB
fuori	Z?RHOX=
furgone	=TKAYIK
furniture	U:@Q+aV
further	OI[Hf6;
further is	>=KC^M^
further month	A7lNFM@
further notice	VVRD6BS
further to	;:QZWJU
future	U@BH=VY
fx	gLEA9I>
fz	EbAGUK?
fällig	e]-&I5I
fällig .	wZ;3*B-
fällig :	MXG8GCS
fällig am	eP@4A<E
fällig zum	TGLa>GH
fällig ⏎	@XJ-eCD
fälligkeit	aHZ%S;3
fälligkeit :	XYB?PNE
fälligkeit ⏎	M>_4X=>
fälligkeiten	iIHFDJB
fälligkeiten ⏎	hLLK7NH
fällt	XYL;TG0
février .	NTT>LCR
février et	S^LH>JA
février pour	VPN;Z9P
février ¤	Q@Bb9<8
février à	VTJ=8JW
février ⏎	QH>=W]@
fête	LQaA6XD
fête .	DGZH?UP
fünf	AeCTUT)
fünf jahre	D_CC]C<
für	9QQCWOZ
für :	@QT8Xa4
für das	GPNKC3^
für deinen	LGIB[J@
für den	FbFBT6L
für dich	K9Y?>?a
für die	G?MPR.d
für ein	<3hJZN:
für ihr	B8VeKEF
für ihren	K[G5A?[
für januar	eQN;TF5
für monate	8aaE>D@
für sie	<S:[I_P
für weitere	UN[H>IE
für ¤	G,v<,Y/
fürs	TD4:XAa
g	KND;QO[
g .	XEI?aIE
g ¤	C<J8Ea_
g ⏎	Ie=VNM4
g'day	)ZTRXGG
ga	R];AVAN
gaan	MPQ9FBZ
gaat	VMW9RFI
gaat de	iF>K?LD
gaat het	_HHZ0CL
gaat in	T[;E6Ka
gaat niet	SKJ@UGO
gaat om	gLJJDMC
gaat op	A2]<hC:
gaat vanzelf	CNeNHK>
gabi	MWUMJM=
gagnon	FTT6]EK
gal	a<G2MP7
gal ⏎	iIJ=K@A
galette	KDJ9?]V
galette des	EA@A;Xa
gallery	TAHFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RI
game	W]=41MM
ganz	T1]FTGS
ganze	aBPFXN9
gap	YGOBb>0
gap .	_QCMJF@
gar	>IJB5Gh
gar nicht	AJEB5Gi
garag	8_LE?D]
garage	^aH<@*M
garage n	PMTHUL?
garage ⏎	L^7CS/J
garaje	9aZGDC3
garanti jusqu'au	DXaLDO<
garanti seront	eDRH=IB
garantie	Eu8MSG#
garantie :	aaBD<H>
garantie de	Xb=E@FC
garantie jusqu'au	JBgOIMA
garantie ¤	MEPW:[G
garantie ⏎	GlD>:>:
garantiebewij	Al?B6?8
garantiebewij ⏎	Al?B6?8
garantiekarte	@fB@==@
garantiekarte ⏎	DbHB?BB
garantito	DZL@Q@Q
garantizado	C7bMJY@
garantizado hasta	D7aMJY@
garantía	:fNXNK0
garantía .	MIFaUN?
garantía ⏎	@eBD@U>
garanzia	Il7@GGB
garanzia ⏎	=n@@?@3
garda	Ra?GCIJ
garde	3FfXOVC
garden	YDII[3P
garden waste	Z>UDNGP
garden ⏎	XSaFNB7
gardener	_SO;P?9
garder	Er%C=WF
gardez	Q_XON41
gare	HIR=T>Z
gare ⏎	JO@C[BN
gareth	EaLGJGF
garnier	>QEKDIa
garside	FFDDaJP
garten	Q;aF=JX
gartenbau	^@B>??U
gartenbau holm	Y@CAD@V
garza	F^V:TL>
gas .	W;aKDMT
gas bill	aIK9WL;
gas main	J=JMKHe
gas safety	Do@89C>
gas ⏎	OYAPD3^
gastherme	N<VE>G_
gasto	M49?PbS
gasto de	a=E:G^>
gate	I_IJO?K
gate .	TWCU99K
gate code	PDNAa@M
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	U[<@HBQ
gave	:PKWYGQ
gave us	8QFXSVU
gave you	9iPFEG4
gavin	@>V>cIF
gaz	C0Q4gMW
gb	2VCIkMB
gb ¤	>=FDaZH
gb ⏎	3abGZE4
gbp	S<B@Lk.
geachte	MVP<MXK
geachte heer	;]KJUTL
geachte mevrouw	RND6HZX
geb	KkC'F8J
geb .	KmC'F7F
geben	fCaD4AD
geben sie	_:_;4GS
geben wir	]_ACHG;
gebi	;j@D6F=
gebitsreinig	_B[J?KI
geboren	9OHUJ2a
geboren am	;;EY@Cc
geboren ⏎	NLGWUB;
gebreke	cAHJDNF
gebruik	GIMD:Ta
gebunden	>:LA<aU
gebunden .	?EBFFbB
gebühr	_NE=GW:
gebühr ist	^YSF7D9
gebühr ¤	^CMEND?
gebührenbescheid	mFDG6KD
gedaan	LJ7P:Ac
gedacht	M]=IBET
gedekt	=]PGPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	?LJaTPM
geehrte frau	:LHaTRL
geehrter	XQENG:T
geehrter herr	TRAPH:U
geel	AX=CQAa
geelong	=dEJ=W9
geen	DJG%QQf
geen reken	7L<EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHEJU
gefällt	=[JW=Y5
gegeben	@CCKdH<
gegen	PMAXT]1
gegen die	PKD_CK>
gegen diesen	MVEUUH<
gegenstandslo	J@?6jC7
gegenstandslo .	NB@7gC:
gegeven	>JQDXEX
gehalt	63?3P>l
gehen	FNUXQB@
geht	UZ_Y5<.
geht am	6I[aBLG
geht bis	ULbC?D0
geht dann	PXaI=LA
geht das	bC>T;I=
geht der	iEOA9I=
geht es	;aOa:F=
geht's	K6nH?K;
gekauft	:i;C76M
gekauft am	?bG>:8S
gekeurd	HiFB::8
gekregen	Aa;Ce:@
gekregen .	A[KFbL@
gekündigt	VPNF<FS
gekündigt .	dIQJCL<
gekündigt werden	O@QJDJV
gekündigt wird	T4PKIJX
geld	d*-fKV:
geld .	J?E6WaI
geld bis	PADa>K@
geld ist	;WJaLMJ
geld nicht	l<9Q5G8
gelden	BTLI?ZU
geldig	6sD1=[:
geldig t	<r@>@;.
geldig tot	4fIBOa.
geldig van	FbBHFE@
geldt	BTU6[VA
geldt tot	:UO>UZ;
geleden	B[JZ<KV
gelegenheid	bIHLDMF
geleverd	^6SRV>0
geliefert	G=K_R>@
geliefert am	YEHMXF@
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelten	72Z@XV[
gelukt	ZP=@RBB
gelöscht	CV=SPHX
gelöscht .	CV=SPHX
gemeente	KaAAQ1Q
gemeente haven	jHN?9HK
gemeentelijke	dEE?KF@
gemeinde	KK9IB3k
gemeindewerke	[@<U:E]
gen	SFRNF;W
genannten	8D:FhMU
genehmigt	7Q:ARCc
genehmigt .	9>?CVGb
general	AaGGQRK
general insurance	?a>YUF?
general rate	gJLLFM?
generali	PFNC>I^
generat	UVX@XF2
genitori	U-Y6B?a
genitori di	]ECKVN>
genitori ⏎	D7[BNE^
gennaio	Z<DJJKZ
gennaio .	FHJaFQP
gennaio :	@BMSa>S
gennaio ;	RDQaAJ?
gennaio ?	pF?A2E<
gennaio a	AXYBSH>
gennaio al	Q/@9-bX
gennaio alle	3:fFSIR
gennaio dalle	DQ@D;=e
gennaio in	UCO=ZFH
gennaio la	Y9SOLU9
gennaio non	F5O_=WL
gennaio ore	D<K>J8j
gennaio poi	OL4Q5;^
gennaio si	@6fEJJZ
gennaio è	6Q@WcGK
genoeg	MLW?TDN
genoegen	aAQDNH=
genoegen ⏎	dDYF8H?
gent	MJDJN@^
gent ⏎	WDQUMH?
gentile cliente	IPdOJD=
gentile sig	FKIXY9D
gentile signor	>ZEa6BP
gentile signora	];XINCG
genügt	JYa;DV&
genügt .	:WVFRU6
genügt ein	I^SIGM<
geoff	aQF@RGI
geom	SMH@KTR
geom .	SMH@KTR
gepind	0QCDm>R
geplaatst	IUU@WC9
gepland	?RHLSE[
geprüft	IS@WA>Q
geraghty	a=LQFGE
gerda	<TH>VAR
gerechtsdeurwaarder	WCGBYJ;
gerlinde	>ZSTOBH
gern	EaJ2HLY
gerust	>R>F_FT
gerät	;gA::?R
geräte	:jE@<B?
gesamt	l>7R@?D
gesamt ¤	nDC4B@:
gesamt ⏎	UD?BYLE
gesamtbetrag	BDG@gJD
gesamtbetrag ¤	>DMAhJE
geschlossen	OHb=F9T
geschlossen .	UDL=LBa
geschorst	a6DJ?MZ
geschrieben	L;:CaJ[
geschäftsbedingungen	AC^I?J^
gesendet	I?VJDJY
gesendet :	I?VJDJY
gesetzt	I?N_GJX
gesine	UUFYP,&
gesine ⏎	B]W4aC:
gesloten	CS>9UOa
gesloten .	=OYKaNA
gesloten op	OANCZX7
gesondert	UDN@BM]
gesperrt	V_2;M:T
gesperrt .	Tf;KGK8
gestellt	aDOE<Z?
gestione	aPEBMB:
gestión	a=aT?K=
gestoría	ZWMOAJ@
gestrichen	HBH@aCK
gestructureerde	fEFH<MD
gestructureerde mededel	fEFH<MD
gesund	@QIWSJN
get	C<1c+yA
get a	HB<G@m=
get in	7:D_@=h
get it	aGNGNNG
get on	9NHa:VO
get one	CEXIKaB
get that	fSK?HAC
get the	OOKX'_8
get to	L@HHGMb
get your	LB:?EV_
get ¤	4*An0b=
getekend	]RJEOL<
gets	tOLH,P5
gets you	SXMYY@6
gett	FWTR)RR
gett this	X<bI?RF
geven	RQUE6DT
gevraagd	LbBIKM>
gewartet	JVOAZJ@
geweest	O=IHOL^
gewesen	X:?@TKZ
gewohnt	):QCa>d
gewone	]SXD>F;
gewoon	D?_1VUO
gewoon door	BO^LRH?
geworden	T<@T>Da
gewünscht	8Q:EhIS
geyser	M@GEbHC
gez	@FPIRI^
gez .	@FPIRI^
gezahlt	G52eH6R
gezahlte	F:8JT?a
gezien	g@BJCK@
gezin	7aSASBN
geändert	M=OHZX<
gf	a=W@@JW
gg	Y^VQ3?3
gh	IcGELH=
giada	EaUH@P@
gialla	<<VBUF]
gibt	;JH3Ia]
gibt es	,OH8Eba
gift	"wB,VGN
gift card	'e>I=VL
gift of	:USCXLM
gift voucher	6pF<?;9
gil	1c89aBF
gilt	@cYE;3R
gilt bis	=eBA?AB
gilt der	?>OKFN]
gilt für	9Q]J@MP
gilt noch	>aVHCI7
gimnasio	IED4_2Y
ging	;<:;lCM
gino	Z>PN<BX
gio	VX>H:FY
giorni .	E8XUXVJ
giorni dal	a>UGIJA
giorni dalla	aOQ>IGH
giorni lavorativi	MFfMCMC
giorni prima	M,eI9HT
giorni ⏎	Z<^MENE
giorno	HaJA%>_
giovedì	CI[:T=W
giovedì gennaio	7K_C<BY
gira	ZXHEPL>
girasole	O<<R[=F
girl	[2</e7<
giro	D:X5_EV
girokonto	:bKMSP2
gita	O6D9X=X
giugno	[ERJW93
giugno .	6_NE[G1
giugno ⏎	a<7>YD:
giulia	_DK7P9I
giulia ⏎	?=<BbDX
give	NSh:CKE
give days	KHaMPM7
give it	4OeOJ6Q
give me	4ZUAKD]
give the	R[YC5;G
give us	9_e>F94
give you	dDIRB^.
give your	aPKWG?6
given	aPT;KEB
given .	K[K?SV4
given name	IeMLKKA
given to	W6B==bM
giving	%DNZX]O
giving you	AgDS?O6
già	M^<PLMG
già pagato	YA@BHHY
già versato	GAaD_I>
gk	^YCH:GH
glad	FCY<ZBM
glance	>X[JDIK
glas	DRLR_M<
glass	CYB41QT
glaz	KFM@R[O
gleich	L1FT@Fc
gleich .	O6LHFHa
gli	WNM3JUO
glov	9OOJ;Q_
gläubiger	DDDCeLB
gmbh ⏎	L@GQML[
go	]T=4NYL
go !	aU<1Z<;
go .	RX?<I^B
go ahead	8RGD[b;
go back	]L>M2XL
go off	k1A7M2S
go on	YZF,AOS
go out	V:WR,S[
go through	fV6B:J?
go to	TGHXA7[
go ¤	9GJLiAB
god	=;AS[c6
god bles	?>G8Ye8
goed	0OOH^VR
goed om	OSGJ]L?
goede	YS]GFD=
goes	E4PhZLE
goes back	7>4dHaO
goes from	73M9V<i
goes in	X?HQ=RS
goes into	@^OOXJ>
goes on	0>kJc6B
goes out	P8=Hi>B
goes to	o9=UC&H
goes up	8?@gIUI
goff ⏎	O>Q?RGa
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKR_?
golf	RQK9[<G
golf club	W8HC]BP
gone	4]WKWTE
gone .	ABBMZ:a
good	-x?IAUA
good .	6eCDN:O
good for	1vE9<QB
good news	D;JkFOJ
good on	dHW@AI4
good through	-iC5Hf4
good till	8NAIAaT
good time	<UJ=^>M
good until	?iO8)IH
good ⏎	W@HV?JZ
got	4RMR]7T
got a	@GT/KT^
got it	R:G5n@/
got the	C@Z=WCY
got your	UTHGO:Q
gott	5EW<aF]
gouden	B_DURH8
govern	SaIETM7
government of	:XHEYHM
gp	IRO;;Ea
gr	Ia@aZ7+
gr .	F>@aY>5
graag	u>V-+6M
graag overmaken	dJMK?LI
graag uiterlijk	nII<4LC
graag voor	l@FF9>:
grab	cP:/@aF
grabstätte	MO7CZLP
grace	g;W7C=N
grace .	d@AL>IH
grace period	MFbKPK9
gracia	bL@-[2E
gracia !	c<V:J@@
gracia .	GcFNXG5
gracia por	9HI2h<]
graciela	bQVC9J<
grade	eJIWE6>
gradska	jMOB;OE
gradska plinara	jMOB;OE
graham	H[GS3BR
gran	8HXBAT[
grand	A6a2IeS
grande	/aJR<VT
granite	K^=D2>_
grant	4g5j"OF
grant .	GjE=?FE
grant for	9[La@CQ
grant of	a<QG=YX
grant on	OaMWDI>
grant ⏎	GaAH?CQ
gras	P7I3CUa
grateful	r9F::C;
grateful to	i@G@AGB
grati	"N^6/pQ
grati .	FDNU:aA
grati ⏎	4C=OZaJ
gratuit	EQU;P^:
gratuita	8)a1E[_
gratuite	?HE?GHf
gratuitement	M[ZCIP2
gratuito	2T2V1E_
grave	[^=@<FI
gravel	k=XD>?5
graz	D^F[]7%
graz ⏎	;X8_]:2
grazie	aFI9J,Z
grazie !	h<9:C?Q
grazie .	P:M?WJS
grazie per	4OUS>?_
great	ZXA:[W%
greco	Y=GN7H_
green	WVOIKH@
green ⏎	9<Ia5QS
greenhouse	V?ERQEP
greet	L@SHGKY
greta	iR>@1P8
grey	.?HL];i
groen	KPYS=CQ
groene	?QX_NID
groep	Q95:78a
groet	QQXEJQ@
groet ⏎	:H]KMYN
groeten	,WaPUBF
groeten van	>RSLKMU
groeten ⏎	9J]U[J<
groetj	[?Q?N@S
groot	V]THFK=
gros	4@Gf9:a
gros pay	ALMh?G:
grote	IDI;4Y^
ground	bLD++MX
ground rent	u5E:5B4
group	EV>)NV]
group is	BeOGFI:
group ⏎	gK=96?U
groupe	TWBULR8
grove	K@GBBOb
grow	Z>J7cV5
grower	;=Tf;>F
grown	[7CX99Q
große	@QQUDDW
gruber	=Q_[WG8
grund	D>PQTA]
grund :	FFB@XD^
grundabgabenbescheid	aGGGJLA
grundprei	E^H>W@>
grundschule	KEB;L;c
grundschule am	R8:<7=i
grundsteuer	f><AKC5
grundsteuer b	QDE?]I=
grundsteuerbescheid	cEH?JE?
grundversicherung	D>TATH[
grupo	<TQFBT[
gruppo	4aYFSJ:
gruß	PgO9==?
gruß ⏎	Ag/S=IP
gráinne	3X^a?G<
grüezi	?SX?]E6
grüezi frau	?:gDUHA
grüezi herr	La@H[L=
grün	[YCFRJ;
grün weiß	TZ=JSLA
grüsse	>VTYYF+
grüsse ⏎	CXROaI.
grüße	@VTHRCO
grüßen ⏎	QKS?YHI
grüßt	b?T@?MC
gsm	dJIMANK
gst	d4P8LYB
gst %	cVOJ?N?
gst ¤	EJM@aU>
gst ⏎	c:?FFVF
guadalupe	8BZMZIY
guadual	SFJXRK?
guarante	6KN5gOO
guarante until	=Q[FK?U
guarantee	&^?4[2a
guarantor	JOMUaM@
guard	gDDH:T@
guardamo	?a<I]N<
guarde	LbBT<J7
guest	9ETFaQR
guest pass	=M]Eh<1
guichet	[eF?8A:
guida	UYA@XH8
guild	_HC7LAJ
guildhall	<<KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	PCGg.C:
gut	UXM8V;<
gute	YJTR@8R
gute fahrt	ZXVK;J9
gute neue	eQFFCH?
guten	IJLUY@L
guten tag	JJIUY@L
gutgeschrieben	?UQa9AN
gutgeschrieben .	@WUZ@FP
guthaben	/48bL.g
guthaben von	6GGi@KD
guthaben ¤	-1=RZ6h
gutschein	*T8UIUS
gutschrift	D@?f&<X
gutter	?4B5WhH
guy	jM@;LA7
gwen	1P4GS1i
gwen ⏎	;aFVWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	LQ>WUEL
générale	S2PLK<Z
générale du	UA?S@?X
gérance	VJHXRG7
gérard	LaAPQE=
gültig	5eG5KO>
gültig bis	6rK?KP"
gültig vom	G[RA<V3
gültig ⏎	6C:?]5a
gültigkeit	@j=CB@B
gültigkeit .	CcAFEKG
h	KH?JC:t
h et	Z3^R6EW
h h	A6:P4@j
h on	[GN>LJM
h salle	=<[E?@a
h à	NJ>:0Ti
h ⏎	9A5M,)~
ha	O?4[HKa
ha de	RYWFHO@
ha devuelto	pD=I:NE
ha durata	GZXKCM@
ha già	TDXHUJ@
ha renovado	h;1@AC]
ha sido	E43OW[Z
haalt	@IACTBa
haar	=LcRTGA
hab	h<CQ>D9
habe	_25MHB[
habe ich	W7;@PHa
haben	PN?UPOK
haben bis	Z?CD:La
haben sie	[:=bE<J
haben wir	SJ/GXPW
haber	4M=kBAU
habitant	=^DJFJQ
habitation	EaY<8BP
habitual	<AZL=Da
habrá	=NF>JDe
había	:@HGhMD
hace	CU6R_PQ
hace falta	3N=YhAL
hacer	J)OgS>G
hacer nada	K0a_N?D
hacerlo	Y:^FHKK
had	aRT4GTF
had a	SUF4IVK
had been	RTKSPF?
had enough	64nIXR6
had it	aNJ>=FS
had no	iVY=.?:
had to	AV?a>FL
had your	Q8?WNZJ
had ¤	iDL7<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	eR937XA
haftpflicht	Z>R^<E<
haga	8Bf6_?R
haggi	;DABGbT
hai	GQVXX4*
haie	_FYU8IA
hail	?GL]@EY
hairdresser	P<J9b>E
hal	DWE?BAY
halb	1^SBXJ9
halb jahr	3^QCYJ:
halbjahr	NLQ@D?a
hale	Z7O<SHW
hale ⏎	]:C<THU
halen	43b:a]B
half	l*L<Eh;
half is	aCK<VDA
half jaar	>@cHEXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?Ta7AR
half price	2I<:Ex%
half term	RKT9UWD
half year	f7R>7>a
half yearly	aEHVED5
half ¤	VGH8]<7
halifax	GYYZ9EJ
hall	IV9IEBd
hall .	ZHUZ<=G
hall on	>;Y?aDW
hall ⏎	Ya0/&@R
halle	F_]9>8A
hallo	ZZ7SM<C
hallo herr	Tg=GGI8
halt	LQUH?@W
halten	@6AQAeH
halten wir	BEAFFbB
halv	hGV5;AG
halv :	^<H;=HR
halve	9CN@=aG
ham	I>QWCGX
hamburg	I?@Aa>V
hamburg ⏎	IGGAa@L
hammer	TDCQX13
hand	_HBQS1L
hand .	]^?A?BE
hand back	3MUJfGP
hand by	_QaEFL9
hand in	QMJY<FP
hand it	>C?fU;K
hand out	[7AK8A_
hand over	eR>D8>E
hand the	ZYV>>DC
hand to	lGJD8JD
handl	TPG4]78
handsender	9a^HAM:
handset	a8Q@VBS
handteken	PSRBZI=
hang	BQKPN6^
hann	H:^7WBX
hannah	8U=V6Ee
hanno	35TLNCf
happen	ZJY9W7E
happen next	=N]GXI<
happy	MaZPS-=
happy new	ICZ?ROU
har	7X91c3<
harbor	L@KGRG[
harbour council	eXJF8K?
harbour mutual	RZHG@NB
harbour office	F9_2_:I
harbour saving	9SC8@Rf
harcourt	S[FJVG8
hard	k:d2G9>
hard feeling	:<mGUE9
hardship	]FLHVK>
hardware	GRI:aY1
hargreave	XUFXLH8
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	a7S;<Bg
harrogate	A=I]ZW9
harrow	B:YB9Hf
hart	ASI_?HP
hartelijk	c<WIAE>
hartelijk dank	cAJIBE?
hartelijke	9[VIAHG
hartelijke groet	=aTLDJL
hartley	VWJ?YE>
hartwell	bSNLDNF
hartwell card	bPNLDOH
has	KR7GdIP
has a	L"]P9Em
has already	K2=SEEi
has arriv	]5A_?AJ
has been	CE0IkIQ
has chang	1V67T;h
has come	MB;CYP^
has expir	TS>K=XC
has gone	J[A3a?6
has no	_EVF@HO
has not	aKZF2FN
has now	M>H_WC?
has paid	SJD>aD>
has pass	T]IYCH8
has reach	5ETC^]L
has to	lWQ4"Q;
hasn't	d_UC%2/
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	LOT[LG9
hast	@2[AV@[
hast du	C:[F]BN
hasta	TRW:3US
hasta :	WSSA7=Q
hasta el	S:^D5SZ
hasta entonc	;_>IPLZ
hasta las	9oFB8A5
hasta ⏎	Oj?6K.E
hat	a5EPV4V
hat .	KQY96C]
hat die	_C[R:J9
hat es	Q5OI^MV
hat keine	cGCL:NX
hat sich	>;B8mCQ
hatch	j5F?ODB
hatchback	Va<KQL+
hate	To;>0H/
hate to	UgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=;BA5
hauptversammlung	GDJZUI@
hauptzollamt	U8B:WHa
haus	SDG,CId
hause	<=ACDYc
hausmeister	<NYEFFV
hausrat	E1Q@lE<
hausratversicherung	Jf6>YBD
hausratversicherung ⏎	Lg6HDFL
hausverwaltung	VCRXO::
haut	L[]R09B
have .	OO=a<GO
have a	B<a0AkV
have agre	5[Ma?HM
have already	X@ICFIc
have an	>S[MG]G
have been	<U7KfYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EhCIDF9
have had	GVP;VBS
have heard	dKGKEMH
have it	aYWS%6E
have look	RPLPYK6
have moved	Y[GRED<
have no	^k1@@A@
have not	k>FBGBJ
have noth	DYKU[L>
have paid	U?C^,CO
have receiv	Y5F_]B1
have the	YV6Y><N
have this	uWC6-E3
have told	MH8Di<2
have two	@LKFFaD
have until	I;b)aZ:
have you	SPF;[X0
have your	d)PHTAW
have ¤	a5:R5:Y
haven	la,K1F6
haven ⏎	eVB<?@=
haven't	Y]Q:4HL
haven't paid	UDLEZK?
having	KYFPR9L
hay	RaRKL;=
hay que	aUXC1F/
haya	PA]?VFH
hb	NL4]@:Z
hb ⏎	RW<NFER
hc	aaBU6J<
he	G9EXVJZ
he has	?:@_>Ha
he is	J;UB@Y]
he'll	&OMRS>]
he's	DaEPU0P
head	eUM@GP1
head .	a<>A<YB
head of	Q>XLKZL
head up	.jW?M43
health	<P5OG0h
health form	K=DA>Ec
health fund	V?GXLDQ
health insurance	?bMG[M=
health medical	><W<SH^
health plan	bF?@7J^
health ⏎	ZQA:;G[
hear	=PXGPWO
hear about	;?IJaJ[
hear from	CHj:/HT
hear noth	aRIT59F
heard	SbHQ/QB
heard from	QbRW5D5
heard noth	dKGKEMH
heat	<UMWCXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o-O>R?.
heb ik	m<@@JA4
hebben	M:EKdDP
hebben de	@@GAaIZ
hebben je	KDBe=G>
hebben uw	:LD8aAW
hebt	aIBFM8R
hecho	_HF:0b8
hecho :	gFKFCLE
hecke	R;@;<?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	DP7N^<]
heeft de	NaE?UH8
heeft dit	<FXaRKE
heeft een	6ESJcMU
heeft ons	DHHFdNF
heeft u	MLI@HI_
heel	N2cWGOJ
heer en	SaELCL>
heer hoekstra	YGULSL=
heer s	TPTB8LZ
heer ⏎	@FWHBLa
heft	:Pg@@;E
height	VZMFOV=
heike	?XCW[E?
heil	;VJWDEX
heizkostenverteiler	B>LGJGb
heizkörper	E<DV@Eb
heizung	@HNNXGZ
heizöl	aEH7JG7
held	PBOQ#^[
held at	McMPLI9
held for	PY[JHI;
held in	:;SCGXf
held on	21YV8Mi
held until	e4K?F[2
held ⏎	aSP[6J?
helen	aHMD@LR
helft	[/N@WE@
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	>T@QUaL
help .	Qa@E9BS
help ⏎	9YARbE3
hem	5Q[RR=T
hemi	;aY@NQ<
hemo	A^1Qa:A
hemo recibido	P]BJSH:
hen	JEJLTa@
hendrick	<AD_:C_
henk	Z;GESHT
her	aVIS85M
here	gE>MHc/
here !	RCIB@U[
here .	eM<FGY3
here by	r=@:=ED
here is	LWDT[G4
here's	F"QMae?
here's how	I<H^WI;
here's what	;>WE^KT
hereby	TBAA6Gj
hereby certify	IAONLNa
herinner	eM?=QJ:
herinner ⏎	dZGK6ME
hermano	Y_?@5CO
hernán	BHY[UK;
herr	^j9T:5@
herr obermoser	WSKBWF;
herr pohl	WFDE^M8
herr yıldız	ZGJ=TKQ
hervé	ZWV;>H>
herzlich	ASKEGIa
herzlich ⏎	TaMKHM7
herzliche	=YPA[IA
herzliche grüße	?[JAaID
het	aILGO<R
het .	CMHDbL;
het ?	=VSCEYA
het abonnement	YGAJ@H_
het bedrag	a6<ZSA&
het bestuur	V?bKEL8
het binnen	B>?PTE]
het contract	O1UGRJW
het door	C?^YGMH
het dossier	BBGDfK7
het eerst	?HcYBME
het eerste	Z/PV=ER
het einde	B]RKUJ7
het formulier	SP=V8@a
het geld	;<Y^QJU
het in	S8ZI5I[
het is	MU=HWJT
het jaar	^@H>PKL
het kantoor	^VJH>IB
het laatste	?SWH>LP
het niet	_WL;,CR
het nieuwe	F@lJ7KL
het ons	7LcS=HG
het op	LU0CMGb
het oude	G=NIBY]
het seizoen	N@JMXOU
het terug	LN6M]BQ
het uiterlijk	IGfJDL>
het verzoek	V<FFYDI
het weten	ETSY>I:
heuer	T6c[?I/
heur	a/Na1=X
heur .	^AUG>GP
heure	O@Q?:@f
heute	Q?UaH@=
hexham	@=MFAGk
hey	ZYU<HG9
hh ⏎	FDaJaO;
hi	TS0T].L
hi !	YdD;M;8
hi all	iLM@:<F
hi anneli	[g>1>4J
hi its	V:QDPCT
hi mr	T?=FcEP
hi mrs	EOI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	TEB4aYF
hierbij	YRF9/A^
hierbij de	[;P?,F_
hiermit	YZC6FHP
hiermit eine	bJGKIOM
hieronder	_?K?;^L
hiervoor	M@EHUF]
high	M=>DJU_
high school	G6KZOGY
high street	5AEIKRe
higher	c9XG@KP
hij	.AXUR?b
hija	Hc@a=G.
hijo	_NHH=LT
hill	G7<+PWf
him	R7FP[ME
him .	@@TGaKT
hin	_><HDM_
hinfällig	7GH9oJ?
hinfällig .	?HI9iJA
hinten	]CFVPG>
hinter	=fPH?G<
hinter die	BcEJEIC
hinterleitner	Z;VOAGQ
hinwei	QWSIPK>
hinweise	XFMLWN@
hinweise ⏎	aKPNDOH
hire	x_N2"G;
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXRAYA.
hire ¤	h4E>;U?
hire ⏎	L_QBSE9
his	RAM5d>M
history	QDM8UFZ
hiver	cOBEGIM
hiya	KaANUH2
hm	KLBG&Xd
hm revenue	PDI?2][
hm ⏎	O[FB=LN
hnos	NWAIa=9
hnos .	NWAIa=9
ho	Ra9OW37
hoa	^<IDTGN
hoa ⏎	aGKFVK<
hob	JkLJFL4
hobart	HSD:NaH
hochachtungsvoll	]@TRLL>
hochachtungsvoll ⏎	a@TRML?
hoe	RMRLE[<
hoef	<QN=Xa>
hoeft	";A[f=f
hoeft niet	'9=[b<_
hoeft u	84MQRJa
hoekstra	Ud7DSI8
hoekstra ⏎	UaB7XP:
hof	MRT5LWE
hof ⏎	A7RBD]P
hogar	RZRP3>V
hogar ⏎	WWJV5BL
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	I7T1aCY
hoja	KLK@N<c
hola	R_IHGG=
hold	ML>T4^Q
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	RW9S9SJ
hold on	@]BL_JC
hold the	i=XL6:9
hold until	6UBC?WR
hold your	kAEE16F
holder	=d9X1VI
holder :	Dc8XO5>
holder of	IJGM6cK
holder ⏎	;;Jd@?W
holen	Kd3ZQJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	HaOVJ<G
hollin	6DX1L:m
hollow	gHBGI=E
holloway	>gFa?K0
holm	N4@=V>a
holt	:XEAWZM
holy	@KKXGGa
home	TAA@YRU
home .	I6KYQJY
home and	aPTG@I8
home in	?KDV]AM
home insurance	IR_?V?@
home loan	WdIW3;0
home on	hDG64?W
home ⏎	[N9&U5W
homeowner	SU=CY]0
homeowner association	^FFNXD/
hon	cWJ:K7;
hon .	cWJ:K7;
honda	JKF@5Hc
hondenbelast	YEF=NFB
honorair	aGFRKT2
honorar	MBGV5Fa
honorario	_VMK<MA
honorarium	MAI[SI<
honour	X^GB;A:
hoofdsom	bKKFJLA
hoor	SUZE<E3
hoor ik	9^QICK@
hoort	?PXNIMV
hope	?XYXO4N
hope the	JZVISI>
hope to	>JG^<Fa
hope you	G:]Z<JX
hora	?W?ASO[
hora :	A;DG=Kg
hora de	R:IaCMV
hora del	@]CGTHG
hora ⏎	6hCBDHD
horario	:QY<UBX
horen	:UcLFK;
horizon	FVQF;=]
hors	[WOAHF?
horst	W3:TBUY
hospice	V?JGU:U
hospital	K4=0b.l
hospital ⏎	a+F+J>e
hospitalier	Q>EFaKQ
host	iXS?3<8
hostel	^6>TU?6
hot	Ha<K.QS
hotel	<?,eKSV
hotel ⏎	OLB[@PQ
houden	4SY7^NI
houden .	DQaL@L9
houdt	>l7<7@[
houdt u	NaIHBMC
hour	>SEa@MT
hour .	5IIF?]i
hour at	X=HVWC;
hour before	9>G?]Db
hour mon	IbOGALB
hour of	M[SU?U4
hour ¤	pHJH/G9
hour ⏎	[UEPM<K
hous	TC;VWQF
hous association	H@QaCNU
hous benefit	hAFJ6F>
house	VLIQ6^J
house .	WU;,:YR
house is	=EM<aBY
house rule	cMQG@D>
household	W*3Z0Hd
householder	>6DEFaZ
householder ⏎	GAHKJbG
housekeep	B=iOMK<
how	?IJQY>[
how many	/<>DHCp
how we	N8?ECCg
how you	7?HZ^FX
how your	=@YZ[G>
hoy	L@aIPMT
hp	Cp-HXI?
hp ⏎	Gp0KFLE
hr	0^Dc@WC
hr .	U3P;Wa4
hr ⏎	=RIU8[L
hrs	FJN_C;U
hrs ¤	]MNNJK?
hrs ⏎	OABcBAH
hs	:QYWQHQ
hst	g9_G;O8
hst ¤	gAWI>DE
ht	W8VE?SR
ht ⏎	d;NFHS9
hu	[]=>:GE
hub	VDX?Y@E
huber	]YUU;E1
huerta	?<a@D^;
huerto	9aU=@=>
hugh	8UVCEFZ
hugo	IHCR>Ac
huguette	KWM9JH[
hui	N>E;V[O
hui min	M>D<V[P
huidige	GXWC=KK
huis	WAV?2Da
huisartsenpraktijk	95D?]Cf
huisvuil	R=DAAD_
hull	D_CFPR;
hulp	AeBCSCE
human	=^H?<FZ
human resourc	@^B@@IY
hun	WWPX@H7
hund	?AEBMIc
hundr	:4JGc:a
hurry	T3CL7g/
husband	:aIMCIH
hut	OGEQV6R
huur	ETS2Z<K
huur van	gTDBEGD
huurder	?_aARF+
huurovereenkomst	0gYBFH<
huurprij	=S_E>LO
huurt	5bWIBKA
hw	UPJZCC?
hx	6XUT<Fa
hydro	aLH5OL>
hydro ⏎	NMO=[MH
hygienist	@8IDdHU
hygienist visit	B>KF^JZ
hábil .	JPZLWN>
hängt	W>;HFCb
höchsten	YWTGRG9
höhe	J3Le6Y8
höhe von	J>Bb<[3
hören	9_]A=G.
hören wir	9^ZECJ2
i	QRIRYE;
i .	;_OKOQK
i am	9T<V7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	jDIF8DE
i do	dPV<:Q0
i don't	dFWIAG;
i e	jOM:AR5
i euro	P.1Uj7+
i giorni	CVWETI?
i go	hJMDBEH
i have	NAL75]Z
i know	d;AE>HL
i lavori	CWN=PFU
i must	LaHX>H:
i need	_JFA]:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8SMFcG=
i will	MEFX4@^
i'd	nMIG-2B
i'd be	hBK@CEF
i'll	O"LqMD@
i'm	a?S_O%;
i'm afraid	A^aW7H4
i'm sorry	VROL@KP
i've	]BWGW"J
i've been	IaVHJJ7
i've got	KW_FSF7
iban	V5FNM<X
iban de	=ILGMK_
iban it	aGMTCL>
ibarlucea	IOXHI>W
ibarlucea otal	Z_BQ;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	e;MOC0Q
ich den	?fA>8KS
ich die	^4L;aE8
ich hab	j@=?EG>
ich habe	[CCP?GP
ici	JA8GREb
id	"KMPP>n
id .	VLTHJ:T
id :	<2IS1Go
id and	WIaXGK=
id card	MPFE>FY
id ⏎	7eDQ3CY
idea	5MaX=ES
ideal	8CAMg8T
ideal op	9FMEhLH
identification	8KODCCd
identiteitskaart	<ME[<DU
identity	>UK>9B^
identity card	GQOG>F[
idraulica	cAJFAHI
idrico	JGCZ<GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	O>=JVC^
iemand	WSLX>BA
iets	BIUPaT;
if	_ZK=7WP
if a	@5cUVLR
if any	@HANa?T
if i	QT9E?[O
if it	UMK]J1J
if it's	[aSD:A8
if no	=A^VELY
if not	P5CY(g*
if noth	aNQY9@2
if paid	pBG>-U?
if payment	gDMMFOC
if that	NFWPL;T
if that's	Z4VBAG^
if the	ZSY9T/C
if they	8R_@>GZ
if this	w98#*SB
if we	cPH<DNJ
if you	F][E"]P
if you'd	KTUA(?b
if you're	_LJ5W(M
if you've	AHO9bXF
if your	F5GGVT_
if ¤	aB@EWI:
ignatiu	J<F]>?Z
ignore	8.8F{X(
ignore if	kGNG9MI
ignore the	%@I9|J1
ignore this	dEGK>MT
igual	K0n>M>G
ihn	]R@8G;W
ihn bis	gZ>@4G?
ihnen	LFKiJJ=
ihnen .	eNS:=;;
ihnen ab	CYO>;IZ
ihnen bis	M8Bn2@6
ihnen das	O7UX:Z:
ihnen den	OXL[9I:
ihnen ein	B?ZaOLC
ihnen eine	dP;LCJD
ihnen hiermit	dIGKEOM
ihnen hören	>VYIELE
ihnen wird	^NB@6JO
ihnen zu	BGF=eFT
ihnen ¤	+EGs?FA
ihr	9bKQHLI
ihr abo	S[UFAI*
ihr abonnement	@WRIYJ2
ihr anteil	IA?LaB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q<aG>LX
ihr beitrag	a?_@9KE
ihr festgeld	>fP==D>
ihr kind	9NL_9IP
ihr konto	J1=fJY8
ihr neuer	S@=8cH?
ihr paket	?7OX9f6
ihr platz	C8cA?KP
ihr schutz	AaNCTE5
ihr tarif	C;@HGBg
ihr termin	04;?>Er
ihr vertrag	X?;CQGh
ihre anfrage	F>aAAb7
ihre bestellung	A=>LRDf
ihre daten	IA:?a_>
ihre hecke	Y@CAD@V
ihre krankenkasse	DEH=fG9
ihre kündigung	<Oa8PAJ
ihre letzte	aDZJ7LR
ihre mitgliedschaft	K>lJAJ2
ihre rente	5DLm:FA
ihre stadtwerke	S@UF@MY
ihre versicherung	f7G7PA8
ihre vorauszahlungen	aEET9D;
ihre zahlung	^BB?WI9
ihre überweisung	aHL=OJ;
ihrem	;MJZcR2
ihrem konto	@?NOk=+
ihren	EGBY@ZX
ihren antrag	FEGY:I_
ihren gunsten	-EJp>GB
ihren vertrag	XZXC9I1
ihrer	)NQXfZ5
ihrer kündigung	GR?@aL5
ii	SR>CV>R
ii ⏎	HX>JXCE
iii	eSC<PC8
iii rs	aEKNHKF
ik	]DNAF2Y
ik ben	R<RZ;EU
ik heb	aAXK?ME
ik niks	8]SIBK>
iker	C^CBYG@
il	XUAQC;Y
il %	[RLW?KA
il .	LaW[B/;
il :	iBI;0DV
il ;	DX^<OG:
il a	9ZI^CB=
il aprile	3[O:F8c
il bollettino	p-T?8FH
il bollino	B=UKXLV
il bonifico	NJXZCG=
il canone	1^P;W?R
il certificato	aN:KVK?
il cliente	V7_B=HV
il comune	WP@JVLD
il con	WM@<WKQ
il conto	b<[H@HB
il contratto	JHU>VCS
il corso	49V^RCP
il credito	eFJHDKC
il dicembre	aA=<WIP
il doit	<SPNGXW
il e	AQ_=>E[
il est	C=Ma6Ab
il faut	8aZADM:
il febbraio	CTL:OSW
il gennaio	]UOb"?I
il giorno	>8IS4>h
il girasole	O<<R[=F
il giugno	AKaWTJ;
il maggio	_TNE:D=
il mancato	]>[I>NI
il manque	j=6N7EE
il martedì	b@CLQMF
il marzo	,VJCOR_
il me	gANL>LC
il modulo	I9FR::a
il n'y	?iBF>J9
il ne	@g??3XP
il nostro	>IFEaK_
il nous	a8L6CBV
il novembre	DLL?XHY
il numero	WXN;0UN
il nuovo	FH[G@LX
il pagamento	fAEHLG:
il posto	fKVB4F2
il premio	^PH8/EV
il presente	U=aFUMB
il presidente	TVOAZJ:
il prezzo	8OPOKd<
il primo	>9EA>cY
il prossimo	UQOHVJ;
il repart	A9d[BG8
il reste	aSDX/C6
il rinnovo	FQT80QW
il saldo	mDHL5H:
il sera	4=TI7aZ
il suffit	aTMJEM@
il suo	M]NZIK&
il tecnico	A>IFGS]
il tuo	LWU3H;S
il verbale	J:JCaGJ
il versamento	pDD@3KB
il vous	;VJZYFE
il y	K@aSPJG
il ¤	aIKINLH
il è	D;E@dJN
il ⏎	LU?Db-E
ilaria	ZMYH9R@
ils	P=RZ8@U
ilse	LGHaD:S
im	KUTOGU>
im auftrag	>[FA^K1
im büro	XYSG=EE
im dezember	XSF<a<1
im hof	>DUFJa;
im januar	7aAS<XD
im juni	H7QHVZM
im monat	-^QJH.Y
im neuen	@DaaBJ=
im november	aVPD@E6
im onlinebank	=EMB?Gg
im vereinsheim	]76]N80
im vorau	_AaB:E>
imag	H?HF@Kg
immatriculation	DaJHDJ@
immer	REJVU:K
immer zum	fJDG?KH
immigration	Q9D;+?o
immobiliare	YSRD7JR
immobilière	_SPK?NE
immondic	aHKGFKH
immunisation	C:KJHEe
imogen	<OEd@>R
impaga	Y@HB:JX
impago	XCPKUN@
impayé	qFM@)HN
impayée	V@DE3a?
impayée .	RB?F8aB
impfung	RDBB:Ba
import	WYK8O9=
important	^TD>6XJ
important information	d=QOJPE
importe	a@5VQ:;
importe :	_RBIGB3
importe ante	eLIG@NI
importe de	aABTGMF
importe ¤	JL@Ch?(
importe ⏎	m8:6JB4
importo	^FKLSF0
importo :	R9S?aKA
importo chf	aEGFTL>
importo ¤	MUT/SPK
importo ⏎	a=CW5W@
impos	aMOIALG
imposta	]@O:QHH
imposte	bC@RCDD
imposte ¤	FKHJaJK
imprimerie	X^C:?@O
impuesto	a6@NS@G
impuesto de	^@CZBJC
impôt	U5?OJ=[
impôt sur	FMME:Ke
imran	Q?Y@;Tb
in !	G9Ma[<<
in .	Z6T<[MK
in :	dR?5H4M
in ?	T>ETAc4
in a	gF?:Fa>
in advance	cZb8@A%
in agenzia	mH8E<HB
in all	cXH9>=M
in an	aSW6<a*
in and	]B[+Z>E
in anno	Z=_MBND
in any	PZS9F]>
in april	:aYEWI?
in arrear	i4G5TFB
in at	ZNWL0?R
in automatico	=@^BaJB
in balance	9BMD@Ki
in banca	B?VL]JC
in bar	@EIBa[A
in before	Y<JBXOO
in busta	[>?V7FQ
in by	q6Q<HP9
in casa	;/7T]<b
in cash	DOEQbS0
in contanti	C:RKeG=
in conto	LH_=^E7
in corso	JCbEFQP
in credit	O2CaSC9
in data	=KKM_DR
in days	[MBIIV:
in de	7DZOPLX
in december	jR>@CG2
in den	[A]L*QI
in der	GFaD>1a
in die	QbC:>GO
in dieci	??JDdLB
in dienst	7XI_MFI
in difetto	gCLH>KB
in drei	YH4_1AL
in drie	[@IQLGB
in due	YCLV<IR
in einer	bKEMFOL
in england	>FLWHNb
in februari	:ag?>G3
in february	?BaWSEM
in for	FUUE2LV
in force	HZR6O<N
in four	aCI?ZH7
in full	.J@QqBH
in giorni	K@THHaE
in good	VTGIV<J
in het	<YaM&>O
in höhe	I>Cb<[3
in ihrem	R7T?BGa
in it	ZZ[<F>1
in january	cHS.0PS
in je	b4QV/E<
in june	EAE@MJc
in maart	IAfJHKC
in mancanza	OQ[H9MQ
in march	OKjPM=-
in mei	@UHHEH_
in mijn	LF^ATI=
in mora	hLAKBNK
in my	dHY967L
in negozio	Dd;XAR<
in nome	aLIJGNI
in november	aQFN>EI
in october	ZL<KMGV
in oggetto	>IRU8M_
in ogni	K=GVQKa
in on	:<ABjRQ
in one	sI?6E;7
in ons	bDPM>MD
in op	?Q;:_D]
in open	>BL?aFP
in or	]5SF@TV
in our	QKHU6QS
in payment	lMN?:DC
in plaat	T@W=AFa
in place	:aNBWVU
in raten	aBIGDVA
in re	OCK_8GB
in regola	?cAAVK>
in respect	ZZIG@LE
in ritardo	UNG[<NH
in sala	@=aF?Z:
in scadenza	CWbJDGD
in segreteria	iWAH3I@
in seguito	N@bLIOJ
in service	?O[JAHX
in so	WMbG@I;
in solidarity	B7E5^Aa
in store	87QUJ_M
in tabaccheria	fFFH;JC
in te	Y@[J@LQ
in textform	YBMMZN;
in that	S9PD;R^
in the	MO:HLGa
in this	[aVJ;?D
in three	g4@GPL=
in time	Q=<QY]K
in touch	=;Je]H4
in tre	Q=K^JI;
in tutto	hENC;H?
in twee	^95]JA4
in two	YTGQJM6
in una	IDbMBMD
in unica	F]HBTJ@
in uw	/5KXKcZ
in via	9AAY8V]
in vigore	92Z@TBb
in with	WXaUDS*
in writ	G3sCDEU
in your	"RG~"]F
in ¤	M4YG,U_
in één	]UCIQK<
in ⏎	S@RV68a
inachtnem	GOaNHNF
inachtnem van	GOaNHNF
inbegrepen	9^MCCDT
inboedel	N[I@<KR
inc	G/aXK[J
inc .	M7aZFHP
incassato	-U;Vd87
incasseren	?>^D_IA
incassi	U>>@aJB
incasso	T<T2W9U
incasso van	aFFIJLF
incasso ⏎	@=^IaKC
incassobureau	gFCV3LB
incassokosten	TEBGaMB
inch	B9JHCaV
inchangé	5QTG=F[
inchangé .	<VQLFKS
incl	a0LC[HR
incl .	P6NE]JS
includ	QUaTGY)
includ .	XYLSOV-
includ february	?PaLEF>
includ january	Q^A?;=Q
includ ⏎	;[KFEa8
incluida	?QcLGLI
incluido	D6aG4_N
incluido .	UBUN?NW
inclusief	UWYLDM:
inclusive	R[XAIC8
inclusive .	XTWE<HG
income	S.IHNHb
income tax	F7IEXGa
income ¤	@HL_XKB
income ⏎	@GMAHKd
increas	U7V>[GK
increase	1MZbGAK
indemnité	XSA^?A=
indemnité forfaitaire	aBNIMJI
independent	^_CJME:
indeterminato	L?<FWJ_
index	;IKQUGa
indicada	I@UXONR
indicando	uCMB2M7
indicando el	eEZCBN=
indicato	NEJb=JA
indien	aBTK?ND
indiqué	aBJ:CM[
individual	;CU>>Jf
industrial	7AaYYHV
ine	G?XMDN[
ines	]=@8T8[
infant	:[Ca?BK
infantil	MED@]HQ
infirmary	N;KJDIe
infirmary ⏎	O<MKDKc
info	IP<6VN]
inform that	XaOJKL8
inform you	=XGODYT
informa	aA^DCM@
información	N9G=SC_
informamo	LM86^ET
informamo de	SX6=THJ
informamo que	E>BHcLN
informarle	BRaNGOE
information	.<D(^<t
information .	76F9Z@b
information about	a<VNJOJ
information ⏎	GFE@LEf
informativa	9MAF[Ga
informativo	9@WD]J[
informe	OXD<;DZ
informiamo	:PZJ:M[
informiamo che	:PZJ:M[
informon	ESaMIN?
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHBWK>
infraction	RFCHYI?
infringement	Q@K<fE6
infringement ⏎	N@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GgJE=G2
ingangsdatum	4hD=4>V
ingangsdatum ⏎	<hJF;F=
ingebrekestell	cGINEOJ
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHLAMG
inglé	]AC@=YQ
ingresar	mFH5KA:
ingresaremo	4KGm;IH
ingreso	]A6e7O5
ingreso en	a?G[)F8
ingresso	B<F85Aj
ingresso libero	9EIC<Df
ingrid	2JUSaTT
inh	[YSPK?1
inh .	[YSPK?1
inhaber	>gQGB@8
inicial	L?RWAIZ
inicio	[ZW<0;?
inicio :	;JXHEH[
inicio de	__@GBH6
inicio ⏎	<_WHCG:
initial	XXUJ?CG
iniziale	7IHDMIe
inizio	HQF>=YW
ink	EgOIIS5
inkl	SBU/ZEK
inkl .	SBU/ZEK
inkomstenbelast	P=Ee,@:
inkomstenbelast ⏎	^IKX8JD
inleveren	9b5/,I_
inner	RYC=ZA9
inner harbour	eXJF8K?
innerhalb	X:D=VD]
innerhalb eine	aBM=QH;
innerhalb von	W@KFVGS
innert tagen	YMIUNG4
innsbruck	=VS>T]6
innsbruck ⏎	=VS>T]6
inps	K>B]5ET
inps ⏎	<BGWDHZ
inquilina	fKRJ8MG
ins	F3aK=^V
ins .	JDI[?HV
inschrijv	Ca_C<J=
inscription	SQI>QVJ
inside	>WU7R[K
insieme	PJ9W[BP
inspect	(a0OS:O
inspect and	8Y?FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI]EB]
inspector	Cc<B=?V
instalación	D>DBaZE
install	4m9>-aG
installation	42NRa_R
installer	YaPM6F9
installment	p1@%YA&
installment agreement	YEL;UL@
installment of	q=L:9J7
installment ¤	f@D4TD<
instalment	j0E7e@)
instalment :	VHK>5Ga
instalment are	jGN;JK7
instalment due	TFMJZK>
instalment is	d>UA?MD
instalment may	aMMK=MJ
instalment of	RF:D]LB
instalment ¤	NHR]<BI
instalment ⏎	p?I@@DB
instead	9CLVDIh
instead of	2IOSBQc
institute	a6E]>II
institution	I^D<SXL
instituto	AH@aLFP
instruct	m5=SR@0
instruction	7RXG^2J
instrument	EX_G<AP
insur	AiSO/S@
insur :	2aHU2FX
insurance	EpBI6OP
insurance .	OQBG=SY
insurance broker	E[>>VY6
insurance company	@]H@EMU
insurance is	DNaJFW=
insurance paid	XIMYKM2
insurance payment	EJM>Wa<
insurance plc	Gq0KFLC
insurance policy	:iDFAM>
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTF4>
insure	5NHLG^Z
insurer	>UT@i;=
insurer has	EHLAcMB
int	hSD98DI
int .	jTD9:D@
intend	<TYa@GB
intend to	>WZbBI7
intende	ACbE=J[
intende tacitamente	I?bNIOI
interac	6aG;mE@
interes	TLM9-aN
interes .	b9@DDe7
interessi	L7KOLC_
interessi ⏎	AFH>hJ:
interest	aE?b"@U
interest %	VVFRMJ;
interest .	[VVBNR.
interest at	YSQ@Z>0
interest free	eXCBAR5
interest from	P?I];BI
interest is	X=WTBML
interest of	T7SaOH1
interest on	PTF[E>K
interest paid	78U13Bq
interest rate	aN[4HGB
interest runs	m?M>CF=
interest ¤	a;EU6DY
interest ⏎	CSU<9K^
interim	MGHa>D=
interim dividend	?HIcDIC
international	7O]8[^K
internet	Ig@IDSD
internet ⏎	@BRJaTF
interno	aGHU8HD
intero	[>YEMG>
interruption	HPAHLGd
interval	?DMMUE]
intervention	eIADQBE
intervento	UEaIBMD
interview	=SFBa=T
intestatario	OVJEXD=
into	4[au+D2
into a	8WeC8P4
into your	*7M~"=2
introductory	@^?GFY=
intégral	8?PXcI?
intérêt	SMG.E6b
inutilmente	cMDNJOM
inv	X9CDb8-
inv ⏎	aFL6_D:
invece	UKZDKQ5
inventaire	D?NVAI]
inventario	R8NY=FZ
invernale	C?OaMHQ
investment	;PD;CUb
inviare	;TIAAWZ
inviata	@CeKYMF
inviato	@ZYTQJC
invierno	6SEA<B_
invit	7<FV?Pf
invit to	D=JIKW]
invitation	K/*:]hN
invitiamo	pICL4NJ
invitiamo a	lJIL6NK
invito	cLJJDMJ
invoic	Y7[C@KW
invoice	f@C9YK<
invoice .	aPLP4UQ
invoice :	R;HBa@?
invoice date	mCH7+_I
invoice dated	:KM]WND
invoice due	?BK8jE4
invoice for	z?<6>,4
invoice has	4MOEbL_
invoice number	=HNF2Dk
invoice of	c-EaF8,
invoice ⏎	aRD3HAT
inès	DNOZU3G
inès ⏎	?PQ_LIC
inés	8OPF^BC
io	]5/QWCR
ipc	K<aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?7BS@
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IXGF[F;
ironbark	8QPNO^B
irpef	.;Ab5CW
irpef ⏎	8?FV>FY
irpf	C=EV1>]
irpf %	>DIC<Ag
irpf ⏎	PFK^=I=
is	YSDMK>[
is .	]8OT:7a
is about	;eYZBC2
is added	dELRIE4
is all	aDP9[@;
is almost	Fg=>SEA
is an	@[MKIOT
is april	[?HIXU:
is at	dJ9M5EJ
is attach	@YGTaA3
is away	7HXAcGZ
is back	9R^A>XK
is being	"R/^PUT
is betaald	a;W7LH;
is bill	_LVM=L@
is book	T[I316[
is by	aGHU:BK
is cancell	U'J4j:Q
is chang	0O5:pC<
is charg	EClCTDK
is clear	g@JBMH>
is clos	/aOGa0K
is collect	aXKH>@:
is complete	09=T_<_
is cover	T[Q98GX
is dat	cBIW<J=
is dated	P[RZ@@@
is de	>POC_GR
is december	k9DC??K
is due	QLIU7QW
is dus	;FCOfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	L4kNKL8
is february	^T9FR1B
is fine	k:QB:GN
is fixed	HKWV[I:
is for	KCNJX@W
is free	<:D>4_e
is geen	B<JEcMT
is geldig	:dPKCZ7
is gesloten	N<NHXMQ
is gett	HV@<>Qa
is going	PH;cT<1
is gone	=X?VWAR
is good	(vE9-V?
is grati	H@RZEIU
is guarante	O=JAd@>
is held	@8UAWY]
is hereby	<ZCFHM[
is het	Y]C=FEL
is in	KPEX=SM
is includ	R8Ya]C4
is january	63[VLP[
is left	Cj?@WD5
is lost	PiM:896
is march	_9GCU<L
is more	@XTMKMX
is nearly	+nXM1G(
is need	1EJVc<W
is niet	YTM[2EE
is no	AV6ZM8V
is nog	aX@IBH@
is not	@WMSPOQ
is noth	"/P_XEd
is now	Z9?KT7T
is off	Vf9[=<G
is on	8(GI]ga
is only	Lq95/F)
is op	SO64Q>a
is open	W1PU>4a
is order	XFMT7FO
is over	HtL9BK"
is owed	3>GXMS_
is paid	[QAP@:N
is payable	J5PZHE^
is r	b=L7aD8
is ready	H.N/N;o
is receiv	r1U=@K5
is register	QaDL>FK
is renew	?/~KFF"
is requir	MTN5]@J
is right	1PA]9Ba
is set	<T=9FDc
is spent	VfG;EE6
is still	^B4N)Gd
is switch	Hh=M<GA
is taken	B2[;-Ug
is that	MV[JIU?
is the	7_]CXK<
is then	GJd[TI7
is therefore	PPHa:DO
is to	dE?H97Z
is unpaid	n>GC6HR
is until	[VVEIJ:
is up	T^a/@G;
is uw	T:OKQI>
is valid	:ZbAMG<
is van	]NOH=KN
is verlengd	KB8AaI[
is verwerkt	C?AYRMY
is void	aIDWRF5
is voor	PaRAMI;
is wait	9>KYA^R
is what	aKG<UI:
is withdrawn	?CI=kBJ
is your	0PZjVK+
is ¤	~94P23&
is ⏎	c?S=6EO
iscritti	9RQG[Y?
iscritto	NRZB2>U
iscrizione	Cc<F[G4
iscrizioni	=;TDRE_
ish	WL?;<KW
isidro	>@F]?FY
isla	8BIZaFN
island	N@C:I^R
isle	;]B_PHK
isn't	bP@a"LI
isn't paid	rADB9I?
issu	N[IT?NG
issu .	C?U<bGU
issu :	KRRO6Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c4
issu january	jBYCCI;
issu on	T^LW;E@
issu ⏎	K]FWH<I
issue	PZS<H@Q
issue .	[>bG9FK
issue :	?aSDIJS
issue a	_NE:@GZ
issue date	aKEU.CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	[OBER>O
ist .	h5LH(@[
ist ab	PUaBOC=
ist alle	@EHIQL_
ist am	a>VFO6J
ist bei	S8EVeI6
ist bezahlt	SXX@7IN
ist binnen	YWQIDM?
ist bis	^VPD,9Q
ist da	JK8UYAR
ist damit	(?BMnET
ist dann	<aYLHN;
ist das	;5aEAJe
ist der	W=aKB>P
ist die	aOS;KF7
ist eingegangen	dJNJCOG
ist es	eY@E=Y7
ist für	I@@DcJV
ist ihr	OLV?YJ>
ist im	WYRQ;?C
ist mit	RP[>HEI
ist nicht	MP/F[>O
ist noch	R_@;7IS
ist nur	8b:F]F;
ist ohne	a>SDCJU
ist vom	:@YYCJ[
istat	I>eOKOH
istituto	OH6T1<^
istituto comprensivo	YQA>6BX
it	eVGRE:H
it !	S<D<J;e
it .	KPGRQ4V
it :	aNWB5IE
it ?	OCfNCP6
it again	CaNKP>H
it all	X3OZ=@R
it and	MKfJO6J
it arriv	fIL>?LI
it as	HCOUaI7
it at	]RUW7V-
it back	6Y4]M7[
it before	T[5BWS%
it but	YQDC?[=
it by	X;CU/(j
it came	1RIhO@>
it can	=^<R3_9
it can't	KZ?ZDFJ
it come	aM4Q4;V
it does	7g3c9GE
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Kj;JFI?
it finish	?IEG0Eh
it from	PVLMVY9
it goes	CNSaL(K
it has	OT?OW:O
it hasn't	OZ@R<FO
it if	UBBV<C[
it in	RGQUQ+S
it into	BZIe=L9
it is	]^X?<>F
it isn't	JYMm2="
it last	[Q@ED[E
it look	aW<<WC1
it may	LW<BEJe
it must	NBG=TE[
it no	J9bQAJO
it now	<E?C6Ck
it off	TRV;Y@:
it on	IALeW(C
it online	K]AGB>S
it out	^>EVQ6B
it over	C^NYS=-
it reach	fHCKFFD
it renew	="<J4Fx
it right	SNOTUF5
it runs	Ga]K>I*
it should	GBEl8A;
it so	sLE8/CB
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gDHFJ
it this	N=IHWJY
it through	kICA::@
it to	aVH[@*B
it two	C>cM]M5
it until	Ga0X/OH
it up	aFaT"6R
it was	MVANR4P
it will	ECL>^SU
it with	WTLa8?J
it within	WJMYME=
it without	M_N?ZE1
it won't	aS.FNAX
it x	dGMQAK>
it yourself	hMME4KU
it ⏎	CKL9gV3
it'll	4REaVOF
it'll be	7J7kNO<
it's	OfQK5DE
it's been	9VHV:^J
it's due	UXSU?H8
it's gone	;NS?>Ra
it's not	DaVIEG@
it's the	G]aE=>C
it's your	*T0]dQ:
it's ¤	ZXHHQL"
italia	FYCG8UX
item	F@BZS*Z
item :	RDLXSI7
itinerary	O@NLVIZ
its	=aN^9EJ
its door	H;FH@aW
its end	1oME?C5
its mot	HaFKFHB
its way	?KQlS2&
itself	]AN'V-X
itself .	V=R>T:Y
iv	R:CT;@Z
iva	]AS6G^>
iva %	a48IBLT
iva compresa	c?L@FJ@
iva incluido	D@aM@NX
iva ¤	Q4B5Mc2
iva ⏎	L]OCOE:
iván	VZ>RDX<
j'ai	O:IWV8J
ja	&T^Fo7;
ja ⏎	3BX?iA=
jaar	=BwT6AN
jaar .	K&mPYJ2
jaar aan	T8fLHI;
jaar bij	NRSXFM@
jaar en	Tf6XBN;
jaar geleden	Da@Z=MW
jaar op	H>_JBJX
jaar verlengd	K:kLKL5
jaar ¤	D>USDGW
jaar ⏎	1^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLJ@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R99O:]
jahr	M@mGQ9=
jahr .	@DdCMFO
jahr weiter	>3oLCM?
jahr wenn	S@IMON[
jahr ⏎	P=KTU?M
jahre .	<:W_AJV
jahre garantie	JY@WSR7
jahre ⏎	Ta>DAIA
jahren	CHU?:YY
jahren .	L<HEBUb
jahresabo	2KjFNH<
jahresabrechnung	W=>WI@P
jahresbeitrag	_2@7d=-
jahresbeitrag von	OAEFaB@
jahresbeitrag ¤	VGI?YKB
jahresbetrag	T@AA]E:
jahresbetrag eur	VFHFWJ>
jahresgebühr	HBa?aIF
jahreshauptversammlung	RFUGWL@
jahreskarte	=o>C@C4
jahresrechnung	RD<SRGS
jahreswechsel	AYMMZO@
jammer	5P3RlB3
jan	WC>G_:U
jan .	^AJSK?O
jan :	S1WGH5a
jan ?	q>DB9A9
jan am	PI<]::Z
jan at	^7QH5MY
jan feb	]:B6A9_
jan is	QYD;XAA
jan jan	<C8[<@c
jan mar	_@GANG8
jan please	gJLI@LA
jan so	T5E3fAH
jan to	HO<DEZT
jan ¤	L9=RaH"
jan ⏎	G[CRd<:
jannik	K]F?UG6
januar	TJ>HNNW
januar .	^HBHZF:
januar :	S;X?HYP
januar an	YC<_DLL
januar auf	I;8d@CR
januar bis	EZH?0_J
januar damit	Y@CAD@V
januar in	8OPZPIR
januar ist	IKB<QHa
januar uhr	a@R>9=X
januar und	Zd5Y:A5
januar ¤	a[LJ9K5
januar ⏎	FR?HWMU
januari	JL=MMK^
januari .	WOYTL-B
januari :	I7O0O:f
januari aan	U@Ea;JH
januari af	EdC@CNK
januari bij	Z<QL=N[
januari dan	TOTE@IP
januari de	g=@>:IP
januari en	Y^16EWO
januari februari	>?BFD>d
januari in	=ZK]=F@
januari is	c:AJ5FW
januari niet	aXGN:K=
januari om	;7ZA=@a
januari op	I1McFAP
januari over	=@Ea@ZO
januari t	P=D;>aG
januari te	AZTB]C;
januari tot	QL;G&V^
januari tussen	;:R8aDT
januari uur	4CY6+_Z
januari van	L<O:dI=
januari via	I:O]@JP
januari ¤	H*EQVIY
januari ⏎	JP7MSPT
january	N8GUSSZ
january !	C>NGFZT
january :	DFP8gMA
january ;	LCWAL7^
january ?	|D<I345
january am	81CY@8f
january and	5T=IJeX
january at	FEQ7IRb
january because	S@aENM<
january between	:Q]S8BW
january by	Q@GBZQQ
january february	C=HF<Wc
january fees	aJKBNL<
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	QHYB[:@
january january	BAJA=Ai
january no	58PCY[W
january on	;TR@aXJ
january or	](]DIPB
january otherwise	]RIE;Y?
january please	e?B9:@T
january pm	?MQ8WJa
january r	aGHCVD9
january so	D*B/bhF
january thank	LaQEKE8
january the	R"C?UMl
january then	U7FH6Wa
january to	6HUK._f
january until	6EHJECh
january we	iECP>FA
january we'll	;5=BeEX
january whether	E>YTCE]
january will	_=U>Z?7
january you	L5b0W8[
january your	m:PJ0BJ
january ¤	b,@GWI:
january ⏎	VH?CKJa
january's	SQI^:W;
janv	XW@DH?T
janv .	XW@DH?T
janvier	PAF?aLX
janvier .	NEQH^3O
janvier :	D1LAYLa
janvier ?	jD>F?H@
janvier au	MEJ67eT
janvier entre	HAdNJOE
janvier est	6BNUXKW
janvier et	SZS+TL?
janvier h	=a?B;;Y
janvier il	R6W:5>b
janvier nous	K<X<UGY
janvier par	WCJL@]=
janvier pour	Q<PX:YQ
janvier sans	JS@WDJW
janvier sur	I>WXUH=
janvier votre	aBTC:CB
janvier ¤	[=C=X;3
janvier à	J<[8EN]
janvier ⏎	WG;)TIb
japan	]UMNGH?
jardin	VQN7MY4
jardin de	>IUAcL@
jardinier	Z@aGEL@
je abonnement	T5N<aD>
je bestell	O:<eH@E
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US^C>E7
je de	@O_H>DL
je gewoon	GQBDaL@
je hebt	aDOPR@>
je het	XRNG?DS
je hoeft	1ILGlH1
je in	Q<PWBXF
je krijgt	NI9aXH<
je kunt	P]K=VH9
je ne	m-P9L:I
je niet	LYPB?AO
je nieuwe	:4MPhJ?
je niks	@DYKaF@
je nog	VSG];HB
je op	cQ?F>JV
je reken	@7Lb[E9
je vous	q-CK@@J
je zit	X<FJGXX
je ¤	]LZ6JBB
jean	]J@R?7V
jede	M?KK]W?
jeden	a^AD;UG
jeden dienstag	N_9IQLK
jeder	dD2?8]B
jederzeit	F3HEIYc
jederzeit mit	F>NHSK^
jeevan	T<KTWNF
jelle	OaOG@B@
jens	WZGFO>G
jens obermoser	JdI;6EN
jens ⏎	U@WKSKC
jess	_=RBIES
jeter	6DGJa]X
jetzt	]EO(DMT
jeudi	GP[M;ZH
jeudi février	UEBKYV;
jeudi janvier	4MVH<Cf
jeun	8IEA6Ak
jeweil	C0i[Y>0
jeweil ein	F:jLGN<
jeweil um	X9aFFGN
jeweil ¤	FLICaJJ
jij	O<]G;HV
jim	^JOC;BU
jn	?AJZ?J_
jo	6TS@N9d
joan	H5AEg3S
joanne	GLU[UI<
job	WH/]<KN
job :	QUBR48X
joe	V1Y=Y5W
johan	RWJ[ZN6
join	-:HREoS
join fee	I9<G@j:
joinery	:aGGNAZ
joinery ltd	HUN[UG;
joint	eX9I*>Q
joint .	nZ>50B8
joke	NMO;GAa
jona	EVT2_4>
jona ⏎	L8V?aBD
jonna	NSZZ8A5
jonte	U1=6X?X
jori	HWI:ODU
josef	;AR=ZBa
joseph	:4IZTGa
josiane	_CQZCM>
josé	]FDF=Z?
josée	LWYH:L;
jour	Y5QBSZG
jour .	_NSF>OG
jour aprè	a@NHULD
jour avant	>GgIUT2
jour de	W7JVMRA
jour là	]>OG:Ca
jour ouvrabl	P;[KULF
jour pour	a0_C5?O
jour ⏎	]NO;3YJ
journal	eX;;8DF
journey	N;@WW6N
journée	L<C@:Nd
jouw	BQeG?F:
joven	:oD@=A2
jubilación	4XF_6?T
judge	]@LFDKW
judgment	HRJF_@N
judith	Y??T9HT
judo	^^@A<G;
judo club	]]@C@H;
juev	UHUNC9T
juev de	OM[;K:T
juf	SC?F<Ea
juillet	YUZH5>N
juillet .	VNa;@CN
juillet ⏎	LLYJ<HY
juin	:Sn9>9U
juin .	8CiEUFJ
juin et	OMgLCL0
juin ⏎	QaNJ;C>
jul	aE>?C7^
jul ¤	zFHB-D9
jule	OFX=PCV
juli .	8MVaIHQ
julie	dEHCBMS
julio	OHM=ND]
julio de	XOLG<IX
julián	PHOC>La
jullie	HTI@L?a
july	UNDR03g
july .	[/U[C5U
july at	GXKY?LN
july to	]7GY=?L
july ¤	bCL=SH@
july ⏎	MV=@?;f
jun	SdBA14V
jun rs	a=I[=F7
june	?J]@@Gg
june .	PIS6OPR
june ;	P>CLODb
june and	F6vM1IH
june ¤	M8DVQW@
june ⏎	:cC6;Ak
juni	RMY8<TM
juni .	67tP8Y=
juni und	GU]FRK=
juni ⏎	MaK9EML
junio	FUaJE>L
junio de	:]Z9BAK
junior	kSK?@C?
junior ⏎	_X@@=DH
juniper	QCH>IBc
juniper court	S?JC?N_
junta	k7=7U@G
junta del	R>FD[FP
juridique	N=SH]MC
juror	3AK]?Bd
jury	0IB_38j
jury service	:9FU8Ak
jury summon	@AJJLFd
jusqu'au	:Dc/>[e
jusqu'au .	MDXU:PK
jusqu'au :	E]RKUE=
jusqu'au avril	MbR>9RB
jusqu'au décembre	NEU:4c5
jusqu'au er	N8TJ]@5
jusqu'au février	1MdPCKV
jusqu'au inclu	aE]J=MB
jusqu'au janvier	[NO/7YQ
jusqu'au juin	>Ij?8=[
jusqu'au mai	DTJK?Ja
jusqu'au mars	<Kd45MT
jusqu'au pour	[GF6?C[
jusqu'au ⏎	OAH5SN]
jusqu'à	FH]=4d@
just	;[S<gS<
just a	GiNK=C:
just after	?<P;lG9
just to	O]O@L=G
just ¤	<@FAFh?
justice	WLC>[GF
juzgado	^8;5TCR
juzgado de	T>A>ZIN
jährlich	:8dDCCP
jährlich .	BGgMGN6
jänner	^HON<KN
jänner .	i?K68FR
jänner bis	HAD:@De
jänner uhr	9QYD?EW
jänner ⏎	UY2RBIM
k	Ya0LB;Q
k .	Q]:T>5Q
k qz	TAM>?I^
k ⏎	VaB]2R>
k:after	YhR:DI?
k:after already	>bHJHGE
k:after amount	W]EV7H:
k:after bill	r@DR3L>
k:after by	TQ<5E9]
k:after cancel	aJEC:YQ
k:after closed	7G7AB]a
k:after contract	U9cNIOE
k:after cut	Rg>HDE6
k:after dated	Y]U7%OE
k:after day	K[G>aAC
k:after debit	FBZDaID
k:after deliver	Q<aZFL>
k:after dunning	hAFJEMD
k:after ends	X_@CDS;
k:after from	>I[I<_F
k:after goeson	XRaC>A.
k:after if	QMK93U]
k:after itself	8AqGWJ;
k:after lateby	a:Y48[T
k:after leave	>l5JYL<
k:after money	i7ZIOA&
k:after month	NJ]_);H
k:after must	>J]JSDV
k:after new	=a[Y/W1
k:after not	Ju@5E<=
k:after owed	f5W>QF,
k:after pay	Q=PaD9P
k:after please	7VaECHY
k:after price	AB[>JC_
k:after received	_?M9OKH
k:after refund	MTUH@EW
k:after renew	A=UI;Ga
k:after rent	;JQJENa
k:after send	IDHSZ?R
k:after starts	aVLJAW8
k:after subscri	IL^HF@Q
k:after tell	Z_D@5DO
k:after visit	<aT?W@8
k:after we	X[N2MS>
k:after year	CImC=V>
k:after you	@gXVH?4
k:already after	S7kG?I>
k:already amount	QGGHT7Q
k:already before	aUZ>4U8
k:already bill	U>BBXG[
k:already by	BEYQ)PZ
k:already can	RXLG@JQ
k:already cancel	c5aA=H:
k:already closed	;6X?:^W
k:already contract	N^MIPK=
k:already dated	W;ME7Ja
k:already day	NUL6C<a
k:already debit	?PW?QJY
k:already dunning	R@P>WGP
k:already ends	S^TF/GG
k:already from	YMKK9ON
k:already goeson	EBaLIJJ
k:already lateby	U7Y?TEN
k:already money	dJ0M=;X
k:already month	1VcZ#M4
k:already must	I@JLGKc
k:already new	=NACZP[
k:already not	XI8IZOS
k:already owed	MDGH^Z<
k:already paid	jF2U?8C
k:already pay	H0DGTUY
k:already period	BF;IaNR
k:already permit	VK?LGH]
k:already please	gCGD:KK
k:already premium	IYOA=BU
k:already price	NJ=EPWX
k:already renew	@GYOPVP
k:already rent	@bUIAOC
k:already send	^PML+?T
k:already subscri	1QPFHWZ
k:already we	O4PWV:W
k:already week	C@^KCMZ
k:already year	2;uK4XG
k:already you	6VLBXJa
k:amount	j:?JiCF
k:amount after	jQG><BA
k:amount already	M;D:/?k
k:amount before	i0QS%S@
k:amount bill	K<PWCDa
k:amount by	~3<A84>
k:amount can	?NDFZZB
k:amount closed	?CXF_LF
k:amount dated	O2LSYHP
k:amount day	T8:WQ?Q
k:amount debit	:.L<r>L
k:amount deliver	IDB:e?:
k:amount dunning	PGT^9K@
k:amount ends	a[4?I4G
k:amount form	J?J9^FM
k:amount from	HJ:Kk64
k:amount goeson	9X;F:Fg
k:amount if	fXPF;?/
k:amount instalment	M[?UZB5
k:amount insurance	5^TQIAV
k:amount itself	AFJ@dNK
k:amount lateby	l2;X;EE
k:amount money	a@?4dJT
k:amount month	;X_A>CT
k:amount must	hKJ;PG:
k:amount new	4:S7jFU
k:amount not	e)/WN]0
k:amount notice	EXE;WXI
k:amount owed	b<CYQ@7
k:amount paid	9HM>l:L
k:amount pay	lB=H>BS
k:amount period	C[ZJ[N5
k:amount permit	7[DC]HI
k:amount please	oFHHBF3
k:amount premium	9QB5WHe
k:amount price	XDFE@TV
k:amount received	=2B)z<+
k:amount refund	';JvBD0
k:amount rent	#4L4gDg
k:amount send	g6K>SDN
k:amount starts	5CCQ4Ek
k:amount subscri	WSNB<JT
k:amount tell	J5FVUCT
k:amount thanks	QHNG^K;
k:amount valid	M3[C9aU
k:amount we	q2B*aT"
k:amount within	X@Da:IL
k:amount year	b]8H;>F
k:amount you	:M3xUM+
k:apply	?VKKHJ]
k:apply after	QjGQ:G0
k:apply amount	UHL;aI?
k:apply before	9R?=8aa
k:apply by	aRR9)RB
k:apply can	RWD@REP
k:apply cancel	62cCZXB
k:apply dated	?KGSXHR
k:apply day	?ROZ=UP
k:apply from	S9H?SYX
k:apply guarantee	XOKI:EX
k:apply money	[4E^;VH
k:apply new	MdU@3=B
k:apply not	DLGD4Xa
k:apply notice	^?H@;LV
k:apply owed	QNKG<WY
k:apply pay	H5@NOBa
k:apply permit	W:BCAKd
k:apply premium	O2EcC:U
k:apply price	>aGMILa
k:apply rent	aP[G9KD
k:apply send	;8Y>Z^M
k:apply subscri	K_@@:CT
k:apply tell	BcFZ8<M
k:apply week	BST[>EL
k:apply year	aYA<NB;
k:before	YKY>:WM
k:before after	R86a7Pb
k:before already	T7aa>F8
k:before amount	UMSIWB3
k:before apply	MWFHZM@
k:before by	DP@0>f[
k:before can	R;H63^Y
k:before cancel	:"R@b>^
k:before closed	C@C;8Vc
k:before contract	APbGFJ@
k:before cut	cEKK?SI
k:before dated	CoNA7S1
k:before day	MlGENF<
k:before debit	TZa9-GT
k:before deliver	OIV?D]D
k:before discount	cMJCAPF
k:before dunning	Q;QDPF[
k:before ends	COmFP:B
k:before form	c@PJCGI
k:before free	U7PC9WV
k:before from	DAJ>[WT
k:before goeson	CEgXN@3
k:before guarantee	KWXCWB=
k:before if	TUZQJF9
k:before instalment	QERL_B3
k:before insurance	Q1cU7XR
k:before itself	LXH@>LZ
k:before lateby	?gY@I<+
k:before money	V>S@.nE
k:before month	UcG4BY4
k:before must	Q]OIQE@
k:before not	ORL?Ya+
k:before owed	-ERMlEV
k:before paid	T[6]<@;
k:before pay	D=CBWeO
k:before period	b?aJAL:
k:before price	C?fH9SQ
k:before received	M8X@TEV
k:before renew	2OoBSA(
k:before send	NOM98ZP
k:before starts	a9XCUP2
k:before subscri	K1^A9ZQ
k:before tell	DQ[G?_@
k:before thanks	@[CDW;W
k:before unless	LQb?>@?
k:before valid	>OOI^BL
k:before want	lND>4B2
k:before we	a=UA@SJ
k:before within	J=QDSVS
k:before year	NJp>'K?
k:before you	K?c@_FG
k:bill	h7E@s==
k:bill amount	OL@dO9>
k:bill before	F9=>h?P
k:bill born	bDJBSJ9
k:bill by	[&XOY:?
k:bill can	FDSBDIe
k:bill cancel	/<CJvC8
k:bill closed	ZW=PDH=
k:bill cut	^HDF;GX
k:bill dated	bE@<CPZ
k:bill day	g4aJCD-
k:bill debit	rDT>8LK
k:bill deliver	V:L]N77
k:bill discount	UGL=XF=
k:bill ends	G6B%rHH
k:bill form	U>NHYHB
k:bill from	[OS&^4-
k:bill goeson	JB@?eF1
k:bill if	aFOQSC0
k:bill instalment	[7HNBQT
k:bill insurance	DHIbNN4
k:bill lateby	[5D2V>O
k:bill money	mA<%d68
k:bill month	ROS;UJ=
k:bill new	b?EAMFU
k:bill owed	HF9%s;-
k:bill paid	;IQHlD3
k:bill pay	O9B=i6?
k:bill period	aA9LQ@S
k:bill permit	BaTGKA9
k:bill please	fGG?:HX
k:bill premium	I;KVZG?
k:bill price	C9K?aGU
k:bill received	D7QRQGS
k:bill refund	9BJhFH@
k:bill renew	KVc@7H9
k:bill rent	OMO9HF^
k:bill send	J=Qb7GY
k:bill subscri	_4HIDFY
k:bill tell	IDIUaGA
k:bill want	VaI>K?E
k:bill we	YHCML>V
k:bill year	^6W:FLQ
k:bill you	c6L?[BD
k:born	Ka;D"@j
k:born amount	HBKS^J:
k:born by	9aG=<AY
k:born can	69GDQ[c
k:born dated	AZCR=DW
k:born ends	7pIA<E0
k:born money	hGM5D=P
k:born month	?;K]Ea=
k:born not	JCJ?CAd
k:born period	cHJB@LI
k:born permit	UIJB=C]
k:born starts	OaHUBI=
k:born tell	J;KHKNe
k:born valid	EiSED:1
k:born visit	[^GT6@C
k:born we	:WG9=@c
k:born you	E:DS5Nn
k:by	RQTI8XU
k:by after	NRn482O
k:by already	ESQO@RO
k:by amount	]SF(SEI
k:by apply	>I[5.OZ
k:by before	H@^T%US
k:by bill	a;M7TB6
k:by can	UYGN9>Q
k:by cancel	70l?fG0
k:by closed	@QH5@T_
k:by contract	Z:o>[B*
k:by cut	W;D>.Pg
k:by debit	C1O=c:b
k:by deliver	47;<WpG
k:by discount	Y1H:LaI
k:by ends	dPN2CKE
k:by form	aN;N%FT
k:by free	LT?14eO
k:by from	LSBT#Z[
k:by goeson	L9gY.]4
k:by guarantee	=_D:a:L
k:by if	[D[C8?Y
k:by instalment	tEJ4/Y/
k:by insurance	cVR6P28
k:by itself	KIT3^@P
k:by lateby	TH>]7ZM
k:by leave	TGRC5RS
k:by money	jG79KLL
k:by month	d(^LK^3
k:by must	^W@J.9N
k:by new	PLUJ-Ka
k:by not	ZRWIFQ@
k:by notice	BF^GP<R
k:by offer	CXF?@XU
k:by owed	?RG0qN9
k:by paid	UFDR^+9
k:by pay	h4@["]F
k:by period	VK_EHE5
k:by permit	:;aOfAC
k:by please	]29CIM_
k:by premium	JaZG;P<
k:by price	2EEHCZm
k:by received	2=YZ]XE
k:by refund	rWD5%SF
k:by renew	Jaa9N-"
k:by rent	^Ia>A?L
k:by send	^,M@Y3X
k:by starts	c=aH+FQ
k:by subscri	RG]R?6V
k:by tell	NDZM<B]
k:by thanks	h*>%VN6
k:by unless	h9S:3[=
k:by valid	MPhK?BI
k:by visit	aFTBBSG
k:by want	VaX97;3
k:by we	T:DLGZ[
k:by week	DO^@PGO
k:by within	IRN^>F>
k:by year	KGd.MDU
k:by you	@UZRMFM
k:can	VWK=>La
k:can after	BXG1LNX
k:can already	X:SVLX>
k:can amount	ONMM4E^
k:can apply	NS:X5WK
k:can before	]JI9[7M
k:can bill	IBO=@Lb
k:can cancel	;1e=G<d
k:can closed	2MhDW[5
k:can confirm	U>LVDLY
k:can contract	PNXK<JR
k:can cut	_RELOM@
k:can day	7*Va>=b
k:can debit	jeI@2B3
k:can dunning	PCOG?Ib
k:can ends	HTVF1EY
k:can form	UJC<^V@
k:can from	6RbZ/KM
k:can goeson	SYJ<R<M
k:can guarantee	[DBF=B]
k:can if	^RV5.;Q
k:can itself	IB^L7CX
k:can lateby	F=V>RF[
k:can leave	=9i9RKQ
k:can money	S<K_OOB
k:can must	?DI<<^X
k:can new	MaIDOQ?
k:can not	dc<?"<Z
k:can owed	6iM7^G6
k:can paid	]9^X=I@
k:can pay	|:6;@FC
k:can permit	]aAM@L?
k:can please	YXOPL<B
k:can premium	_FJ75Ca
k:can price	jBJ;'aL
k:can received	9OJaG]G
k:can refund	>E[ZCNT
k:can renew	>w*7C@V
k:can rent	:TgFDLB
k:can send	IUL-Y3V
k:can starts	HBK>@dJ
k:can subscri	=NWI[IL
k:can tell	<8UWH=c
k:can trial	DjFCEC?
k:can visit	.a_APAG
k:can want	KZ=JXLR
k:can we	aa7C@7X
k:can week	8fLE?:G
k:can within	U6RMPFY
k:can year	JEZVN=Q
k:can you	XN@1OQa
k:cancel	8/|>n7I
k:cancel after	:7JKVHc
k:cancel already	FR<FFHb
k:cancel amount	0^?<jC5
k:cancel apply	>9gI]F8
k:cancel before	3Oo88-T
k:cancel bill	"?LX|E0
k:cancel by	""~@E"Q
k:cancel can	Y>i6%8S
k:cancel confirm	;25?gDT
k:cancel dated	?=TDdLQ
k:cancel day	T%j>SW<
k:cancel ends	B+T5]aN
k:cancel form	P@NK]ME
k:cancel free	V4J83/i
k:cancel from	[PCQ];(
k:cancel goeson	D'kD[C4
k:cancel if	Z^EEJJ7
k:cancel insurance	g=HX:J@
k:cancel lateby	K&z>>CB
k:cancel money	DLR;gT.
k:cancel month	E58EdLi
k:cancel must	=RhCPC%
k:cancel new	QYWDLJ1
k:cancel not	+c;Jd<^
k:cancel notice	XKL@@DT
k:cancel owed	MFQBaI<
k:cancel pay	6UKGkM>
k:cancel please	HQ4VaIM
k:cancel premium	GFbQTA2
k:cancel received	UXG=WC0
k:cancel refund	1@Ae[I;
k:cancel renew	1F~D5H'
k:cancel rent	VSU:MI3
k:cancel send	DPQZVI2
k:cancel subscri	7CUFUGU
k:cancel tell	3E{EYE/
k:cancel unless	LBbMIF<
k:cancel we	ag>6R72
k:cancel within	I=WDa>E
k:cancel year	N;ba6E;
k:cancel you	_8NKh;9
k:closed	N<J26ch
k:closed already	R4>CaA[
k:closed amount	YQ@6;9]
k:closed before	>JIAaAT
k:closed by	C&a4C>n
k:closed can	V9ED3>f
k:closed day	^?^0GBL
k:closed ends	SG^NFM>
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	ECR80Ta
k:closed goeson	ZJKJJa>
k:closed instalment	VVO@BV7
k:closed insurance	@D^MDMZ
k:closed lateby	a4XH>JN
k:closed money	j/=LG8N
k:closed new	FVXYM=F
k:closed not	Y8MAV@P
k:closed pay	HGE>Sd:
k:closed please	P=aMGYC
k:closed renew	IZKH?WI
k:closed year	=V9=QUY
k:closed you	HZKHY?H
k:confirm	"@6IhDq
k:confirm by	0UH=4Uf
k:confirm dated	9JHU1Fe
k:confirm money	IHA%fON
k:confirm received	6R=@aKR
k:confirm tell	G@VLINa
k:confirm you	"PGCiPP
k:contract	?kc;C;N
k:contract after	9[UJQH5
k:contract amount	K<CLUGZ
k:contract bill	U>SAEN[
k:contract by	2RX>V:P
k:contract can	P-QI@H]
k:contract cancel	sD9PQC3
k:contract closed	GScLDIG
k:contract dated	3Sk:8FH
k:contract debit	f@OG@MF
k:contract dunning	EHoNKN4
k:contract ends	=da8NA9
k:contract form	UHLAI>W
k:contract from	=aH=>CX
k:contract goeson	;We?@DC
k:contract if	X@Y=KDM
k:contract instalment	UIL?YH@
k:contract insurance	=a[I7L>
k:contract itself	GR]FLH=
k:contract lateby	5]aAHDM
k:contract leave	Ma:KSB0
k:contract money	NdOD@0D
k:contract month	HMhKOK5
k:contract new	1aiF7I-
k:contract not	)d9@ZBc
k:contract pay	[E1_Q5*
k:contract period	PcXK8J1
k:contract please	Fa6FaE2
k:contract premium	BUF^@KB
k:contract price	dMaC:9.
k:contract renew	E<lH0@S
k:contract rent	6rG;3EA
k:contract send	W6@aHC7
k:contract starts	-h)A2Bt
k:contract subscri	:YPKDIS
k:contract tell	2LbHMHP
k:contract valid	@FaHCIW
k:contract visit	c;NF?GQ
k:contract we	PVWKYC'
k:contract within	^S<LXME
k:contract year	OVYI;KJ
k:contract you	GaG;_A>
k:cut	o3:8IQ_
k:cut after	>DTFTI^
k:cut already	==KT>Ke
k:cut by	G/U6_:[
k:cut day	e=O:OAE
k:cut debit	UDGA_H=
k:cut ends	NACGCaF
k:cut from	hKRB*BR
k:cut if	_N?ETJJ
k:cut money	^>H<ZM*
k:cut month	:Gb^BMB
k:cut not	o?6BFGH
k:cut notice	hKMF:H@
k:cut owed	gFCZ7K=
k:cut pay	a@FE<YO
k:cut tell	STPE?KU
k:cut we	b6CKCQS
k:cut year	F<XZZB<
k:cut you	gE0==U]
k:dated after	UeIA8F?
k:dated already	IORG=K]
k:dated amount	SMBKW@L
k:dated apply	>SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGUD>Z
k:dated born	;^DG:Ia
k:dated by	ZO6.P5R
k:dated can	AIJ-OPc
k:dated cancel	D=TUQVR
k:dated closed	]@IG?FS
k:dated day	JSPL>KZ
k:dated debit	AGBMaEQ
k:dated deliver	UJF:5Dg
k:dated dunning	XZKSAN<
k:dated ends	Uw?C)S4
k:dated form	KGW?Va8
k:dated from	?NPYMWI
k:dated goeson	dQTA;K@
k:dated if	TZC^,GI
k:dated instalment	WJ?HDWU
k:dated lateby	jTV4<?B
k:dated leave	I>]G@L^
k:dated money	BDD:gRN
k:dated month	S6fVPF4
k:dated must	DaDJKJG
k:dated new	Ha.dK74
k:dated not	XL<>_AI
k:dated notice	I1E6LFm
k:dated owed	y4@ND?+
k:dated paid	AAJaWJ5
k:dated pay	[4BVY<<
k:dated period	QOH@VJV
k:dated permit	F>ZGGHh
k:dated please	RVH?;?Y
k:dated premium	L_@NE>K
k:dated price	<XWDPDP
k:dated received	Y5G4ZHT
k:dated refund	EJE=Q=c
k:dated renew	3faN?K'
k:dated rent	EL:=WI^
k:dated send	_;EMBBU
k:dated starts	OM[@KCP
k:dated subscri	PHJR?D^
k:dated tell	@WPQVAK
k:dated thanks	N:RB^KF
k:dated valid	<sCB:U1
k:dated visit	aQVRE=A
k:dated want	[]MA>F@
k:dated we	#:SZUBl
k:dated week	8ALZVAY
k:dated year	WMP7GEZ
k:dated you	FFFWiI>
k:day	RQQG?RV
k:day already	g,Z@7FP
k:day amount	a?=T3SI
k:day apply	T9UEYEF
k:day before	BDrJLE=
k:day bill	UVH?OHM
k:day by	DGZaEFI
k:day can	9EMOW?b
k:day cancel	F;d@N:S
k:day contract	VIaMCMC
k:day cut	^CTKLD?
k:day dated	GaM@J@R
k:day debit	PIR=,3d
k:day deliver	MaD7:CP
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>:JG]MW
k:day from	[GLN;^B
k:day goeson	9IPFCTa
k:day guarantee	^RCB9^@
k:day if	GRU<CH]
k:day insurance	RY;?QDN
k:day lateby	FbA5E-a
k:day leave	^Y9A;DW
k:day money	[IGVDY1
k:day month	OK4Va:I
k:day must	7_NGQET
k:day not	@UbF+aP
k:day notice	Q<ITGIc
k:day owed	aIM<7AR
k:day pay	y:O=D<4
k:day period	FCa]FO@
k:day permit	=[EFDDU
k:day please	WRPU5@M
k:day premium	e<^G=?8
k:day price	aFN?QT3
k:day received	OM5?_HN
k:day renew	MNcI?D9
k:day rent	RWMHSK;
k:day send	U=PN=NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	^QO@JJ@
k:day unless	L9^LWZ>
k:day valid	CL?FEDa
k:day visit	>aKCVVE
k:day want	;bBHFJV
k:day we	@EQIXIY
k:day week	PbF@TCB
k:day within	HEaG@HS
k:day year	PSaN=H=
k:day you	@]URQ=I
k:debit	HZP:lCD
k:debit after	SUR?VF5
k:debit already	ORaV=DN
k:debit amount	J;>-XLa
k:debit apply	GV>?7YX
k:debit before	POJKBd4
k:debit bill	YB7:RDW
k:debit by	EM=a1_U
k:debit can	KRKH[9J
k:debit cancel	cBY0D7I
k:debit closed	G?CGcGD
k:debit contract	>?IFcM>
k:debit cut	WYK>Fa0
k:debit dated	c0D3Q@b
k:debit day	;]Z<RTF
k:debit deliver	JED_N?Q
k:debit ends	3kO0WH>
k:debit form	X]9FPG?
k:debit free	[Z9AN6F
k:debit from	UdG*]>:
k:debit goeson	>SAI4Ci
k:debit if	9CqKL6V
k:debit itself	R+P:eE=
k:debit lateby	SaIJQ@'
k:debit leave	P_DSR7)
k:debit money	WPg/T9:
k:debit month	TEaAI@<
k:debit must	=ZP:9_6
k:debit new	NEc6Q?Q
k:debit not	daL5HG>
k:debit notice	a:CCUBD
k:debit owed	;6@Te;V
k:debit paid	Ia8NaC2
k:debit pay	V=@AYQK
k:debit please	s;DO,?F
k:debit premium	JL@@^W@
k:debit price	RFVG@La
k:debit refund	ZBQ?:Ka
k:debit renew	4GYE5B_
k:debit send	U'HDWE[
k:debit subscri	J[^>?7N
k:debit tell	V5dLTIN
k:debit thanks	K4<XHFd
k:debit unless	?@R_@DU
k:debit valid	6~3>P%9
k:debit want	B<bKSFA
k:debit we	b=XMKL6
k:debit week	ZcA<8E=
k:debit year	ZTX9N<B
k:debit you	IGP8r<C
k:deliver	I6=q6aK
k:deliver already	TGHb>;<
k:deliver amount	VEF8;5a
k:deliver before	L<;a?NU
k:deliver bill	6[JW[8P
k:deliver by	?K?]Wa9
k:deliver can	FO@1fBI
k:deliver dated	XREQ.=Y
k:deliver day	kZ=H4KB
k:deliver ends	IPK?Da@
k:deliver from	OGZD4]H
k:deliver guarantee	>MSWMFT
k:deliver money	j:R,KT%
k:deliver month	7Ta?:@T
k:deliver new	]ZI>>E=
k:deliver not	KPKXFY;
k:deliver owed	[:UO1XJ
k:deliver paid	:LHaW:0
k:deliver pay	g9BBNN/
k:deliver please	7=EZ5Aa
k:deliver received	A>F^J?M
k:deliver tell	J@NaCJC
k:deliver we	U1ZZGV:
k:deliver within	[E[I@LB
k:deliver year	9AYd;?H
k:deliver you	>J6m5MS
k:discount	=G;CUoO
k:discount already	VZ8?[;5
k:discount amount	8CJ=Z?a
k:discount bill	G>PWULW
k:discount by	SJILVQ3
k:discount day	KGVa;QS
k:discount debit	9QBBcW;
k:discount from	Cb>=Y;T
k:discount if	]?WCCWH
k:discount money	<E<BSiQ
k:discount not	ZM<F<XV
k:discount pay	mCH?/<>
k:discount starts	WCA<UAO
k:discount we	CASCfN;
k:discount week	9?XMTa;
k:discount you	(NUOQSa
k:dunning	g7EC^?C
k:dunning apply	>CHWFCd
k:dunning by	OPfSL>1
k:dunning can	iIO@7AH
k:dunning contract	C>GEVNb
k:dunning from	BILVEJa
k:dunning if	^C<GGLY
k:dunning insurance	gI@JMI<
k:dunning money	a2TEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLFL;K
k:dunning notice	H8B</ac
k:dunning owed	lHDV6M?
k:dunning pay	THGRVD/
k:dunning price	S@DCcI5
k:dunning tell	H=@KaBY
k:dunning we	QB2Me=8
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	JVL=D>[
k:ends amount	M87VcEG
k:ends apply	Ea?VHE<
k:ends before	DSNOR9N
k:ends bill	W6UAYA;
k:ends by	3ZZKK,V
k:ends can	VaH?;MC
k:ends cancel	BDLBgO>
k:ends closed	YQCI8UQ
k:ends contract	/Sh@JB5
k:ends cut	Z;VMGNX
k:ends dated	@fF6VX;
k:ends day	JqKQG@#
k:ends debit	NK[5_77
k:ends deliver	_GD;CSU
k:ends form	?qEEGG4
k:ends free	<[RHBHT
k:ends from	ZKV.NLM
k:ends goeson	OOb;J9E
k:ends guarantee	?a@YCGC
k:ends if	b5iCRQ#
k:ends instalment	OGF2UC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<?[E
k:ends lateby	[G[JH>F
k:ends leave	iO:=8K:
k:ends money	a_8N8D>
k:ends month	eX@S@71
k:ends must	<QR?C?a
k:ends new	a%iCG:Z
k:ends not	<mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;XB<W
k:ends paid	<2<Eq=6
k:ends pay	G,8Et>3
k:ends permit	JcOF7CH
k:ends please	i_.109M
k:ends premium	@aN=J?I
k:ends price	-fRIVB=
k:ends received	->K^ZFD
k:ends renew	LUa;%:J
k:ends rent	Pc?<0Ba
k:ends send	AD^ZD?R
k:ends starts	A1][CaN
k:ends subscri	;VcLGM9
k:ends tell	@Dk:bS"
k:ends thanks	qJB<3?9
k:ends valid	>aHF?MO
k:ends visit	V[YCEM7
k:ends want	aW2JEC[
k:ends week	NFP9aTK
k:ends within	H^FZ@H9
k:ends year	6PoPAQB
k:ends you	MXP(a9M
k:form	<EGI?al
k:form already	I[Ca8M<
k:form amount	UG@OSGQ
k:form before	-A9VJ]]
k:form bill	_>LBKHD
k:form by	"0KS"d~
k:form ends	@NBE@c=
k:form from	GN6P7Me
k:form if	ZLRU9?I
k:form lateby	@DEDYa>
k:form money	uLM,?K/
k:form month	<XMXKEL
k:form must	JCTC?D_
k:form new	3hF:LE]
k:form not	LJ8CDWc
k:form owed	R:PFI<[
k:form paid	UUHJZA6
k:form pay	ZHF>U:V
k:form permit	Ye@MGL9
k:form premium	fBSE>B;
k:form price	H=DJJ[Z
k:form renew	>^LFDKT
k:form rent	aJ]D>?C
k:form send	9O<SF5n
k:form starts	>XIHEEU
k:form tell	9bKIEJI
k:form valid	M8VGLbL
k:form we	YXUE<?M
k:form within	_<O@DGO
k:form year	^3XUC@L
k:form you	9UVIRVR
k:free	,GC51|]
k:free already	DX@DFDa
k:free before	BaHI@[5
k:free by	44MKJ]_
k:free can	YTHJIW@
k:free cancel	7757C,q
k:free day	?D[IDPY
k:free debit	?AVX=2b
k:free ends	7Aa[8aE
k:free from	WZV=6EP
k:free if	I:V>EcM
k:free money	Y.RJQ^=
k:free month	AYX<7LJ
k:free not	,d250U]
k:free pay	X@]B?R<
k:free price	W@FLCZT
k:free renew	:Z>ICF[
k:free subscri	aMa>7F=
k:free tell	:Q=BCg?
k:free trial	;Sc@?L:
k:free visit	KV@HB[D
k:free we	@7aD@bS
k:free you	Qb07HVG
k:from	@SCHEVf
k:from after	YKS>E:U
k:from already	NTN/KRU
k:from amount	Q?G3g:=
k:from apply	YHF:Ba>
k:from before	A5c6h:A
k:from bill	kJQ@?E1
k:from by	5Y7X"Q_
k:from can	BCfa0UN
k:from closed	8LKH6Sf
k:from contract	Q/PE6?l
k:from dated	QDP?ABb
k:from day	][F6<ML
k:from debit	]G@4/^U
k:from deliver	W9[9TPH
k:from ends	6hGQ'NL
k:from free	O7AEgUE
k:from goeson	NUPAK=X
k:from if	UFCOR-_
k:from instalment	<UW>cB@
k:from insurance	?SPPQCR
k:from lateby	SQ>JATQ
k:from leave	S[<U?RC
k:from money	9.OBT{F
k:from month	MZDM/TT
k:from must	7R_C=C^
k:from new	:UIY;N_
k:from not	EiQP2L?
k:from owed	>:LVPBc
k:from paid	_XBS6CO
k:from pay	EAHVW0V
k:from period	eJXN@L6
k:from permit	OUHB:UL
k:from please	L;V6B;h
k:from premium	MFJ7b=L
k:from received	g==WJH9
k:from renew	;EZGZ=N
k:from rent	D[L>JEZ
k:from send	UDQ>UTM
k:from starts	HALGTDa
k:from subscri	?:hCPSQ
k:from tell	U?U*J]P
k:from unless	V=]KDIV
k:from valid	>iGa31;
k:from visit	DQM?=Qa
k:from want	S[Z;U>?
k:from we	IP>SKJZ
k:from week	KQ<KPRV
k:from year	-:a2<Dr
k:from you	JLTE[>Q
k:goeson	/Zx9SJ?
k:goeson after	QbJDPC9
k:goeson amount	lEV7:JA
k:goeson before	H1pC]='
k:goeson bill	aH@=aD0
k:goeson by	C^_F>FA
k:goeson can	O[4AAEY
k:goeson cancel	P-ZHZF8
k:goeson closed	<R?E5Od
k:goeson contract	LKcI>L=
k:goeson dunning	eHJKAMK
k:goeson ends	TLYT:PK
k:goeson from	LcN305M
k:goeson if	4I[:P_F
k:goeson insurance	=dGXOG<
k:goeson itself	M@OJXGP
k:goeson leave	VO:KYGI
k:goeson money	BS]3VFK
k:goeson month	AHy<L@"
k:goeson new	(FjKT>F
k:goeson not	FVJ:_QC
k:goeson owed	kK<J<KA
k:goeson pay	T>U:FAZ
k:goeson period	ICkFCF:
k:goeson please	<QYMLJX
k:goeson premium	C<]MaN5
k:goeson price	YLWJ8BM
k:goeson received	F=^A_D>
k:goeson renew	NcIL?M=
k:goeson rent	V;OL^NC
k:goeson send	7UY:;ST
k:goeson subscri	C9kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	G[OHVH@
k:goeson want	5ZWUBG0
k:goeson we	VaQD(BN
k:goeson within	UaGR;M=
k:goeson year	WAn9G>;
k:goeson you	CNj:LOH
k:guarantee	5~:9_D+
k:guarantee by	%ac+_JB
k:guarantee cut	cEFKJLJ
k:guarantee debit	LaFH6AN
k:guarantee ends	5b@<O<T
k:guarantee goeson	HdID:D:
k:guarantee insurance	bVJL?L:
k:guarantee money	>Z8^*XR
k:guarantee month	ODLI_=F
k:guarantee not	LKUT_V(
k:guarantee pay	e<BB7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	GbNF:KE
k:guarantee starts	NYEBX<<
k:guarantee year	MR?WEIV
k:guarantee you	Et:=ALC
k:if already	aPL;ICO
k:if amount	q3BR7EE
k:if apply	SMJHXY5
k:if before	bC8DD^>
k:if bill	]NR8LEC
k:if by	j,GU6DW
k:if can	_];2H;R
k:if cancel	YVDUXE(
k:if closed	hB@V=ME
k:if contract	CQfLDN9
k:if cut	G>QIZJW
k:if day	8PQaQDW
k:if debit	ILH-g>B
k:if deliver	Na>W9FN
k:if discount	7FN=_I]
k:if ends	Wa<=O?U
k:if form	:YF=TYU
k:if from	JIKTa@O
k:if goeson	?TZBQGG
k:if insurance	FO@@[KO
k:if itself	G>dNIOH
k:if lateby	6VbLH?B
k:if leave	OUP@AFU
k:if money	m=VAD=4
k:if month	a7KPOCO
k:if must	U:X9<Ia
k:if new	@bWGQE=
k:if not	ZDdT%RD
k:if owed	]3YMSF.
k:if paid	w5>P%N/
k:if pay	d8JR:8S
k:if permit	:BPEDLf
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	X?_T?E<
k:if received	ZZG+MCQ
k:if refund	H:c<bH=
k:if renew	BKh@NBL
k:if rent	DNSXWK<
k:if send	+iCYM^2
k:if subscri	:6bE;]<
k:if tell	ROL<Q;X
k:if visit	A1Td7RS
k:if want	ElLH=@A
k:if we	QGcFKEH
k:if week	R@bAPEE
k:if within	_SUK?I:
k:if year	KV]IUG7
k:instalment	hGFPWC0
k:instalment amount	A/GGhUF
k:instalment apply	HUcC@G@
k:instalment bill	XPGG[G:
k:instalment by	bEL85=Y
k:instalment can	aQTGUE1
k:instalment contract	Q9M7aG<
k:instalment dated	NZU5<EN
k:instalment debit	7[O:aDS
k:instalment ends	V8F:UTL
k:instalment from	0PWNWJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6OEW
k:instalment money	s>EOF?,
k:instalment month	NaV@6DQ
k:instalment new	i6YL<G7
k:instalment not	]D@PXP;
k:instalment notice	f@IWAH5
k:instalment owed	[2K/YFH
k:instalment paid	f6S9RC9
k:instalment pay	a)J[I:3
k:instalment premium	V;HD[W?
k:instalment received	eBIP.JX
k:instalment refund	>@Eh9J@
k:instalment tell	DM>WbC4
k:instalment we	QPH+WZL
k:instalment year	IXH=VKL
k:instalment you	UZZDNH8
k:insurance	GkQLQB:
k:insurance after	Hn<G5F1
k:insurance already	QTC]<P8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	OP>C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>^??
k:insurance can	F_QX1FJ
k:insurance cancel	eFR?V>"
k:insurance contract	B_aEMF0
k:insurance dated	N[D1UDL
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	PL[AN>P
k:insurance form	WPKaCD;
k:insurance from	Ne>3&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	RaE@;DC
k:insurance if	eDQ3TI,
k:insurance instalment	=1@SaHZ
k:insurance lateby	KgA@7BR
k:insurance leave	Vn<:JC*
k:insurance month	a:cD7G;
k:insurance new	aUJ5<CR
k:insurance not	H[B5fGA
k:insurance notice	D8OYQFY
k:insurance owed	VM>;YKR
k:insurance paid	R4BVUGU
k:insurance pay	a"GLZU,
k:insurance period	FqX36B+
k:insurance permit	;fED8DS
k:insurance please	aATHJMD
k:insurance premium	hUL=EE"
k:insurance price	]Q=CTGN
k:insurance received	WPGVQI7
k:insurance refund	e<EW2HQ
k:insurance renew	W>n-48S
k:insurance rent	KaE9ZJI
k:insurance send	6<^a]L=
k:insurance starts	5pVC7A,
k:insurance subscri	=PHDJEa
k:insurance tell	SOATPV<
k:insurance valid	CcWA9K6
k:insurance visit	a^NF=E2
k:insurance we	@_IaNJ:
k:insurance year	VKT<P>P
k:insurance you	KTOX@SI
k:itself	DIu7a@:
k:itself after	C=WCbJ=
k:itself amount	GTVC]L4
k:itself before	K^SHOI7
k:itself bill	aERM;UE
k:itself by	a<aU-W/
k:itself can	XPFIZJ=
k:itself cancel	?U]C,IO
k:itself debit	NA@8j7E
k:itself from	WCPE[M:
k:itself goeson	H-]FPFX
k:itself if	?OiXFF#
k:itself insurance	[2BYUH;
k:itself lateby	V5a9[F6
k:itself leave	>8mNFJ@
k:itself money	C0mCP5S
k:itself month	F2zK<J?
k:itself new	4IkK>I:
k:itself not	kH-@QCT
k:itself owed	??IEiIC
k:itself period	G@iMIO?
k:itself premium	YDaJ@ME
k:itself renew	2^c;J>;
k:itself tell	>TH[NII
k:itself we	LWH=J?X
k:itself year	D-qD9Ia
k:itself you	8@GEaEc
k:lateby	cT]A=EC
k:lateby after	PDN7XUO
k:lateby already	G^FFVK=
k:lateby amount	P6807<k
k:lateby bill	gE6@LGT
k:lateby by	ZYMN>)K
k:lateby can	UAPRXI>
k:lateby cancel	1@z59K"
k:lateby closed	U]MJ7JN
k:lateby contract	Oc@E9J?
k:lateby dated	qHD.,4O
k:lateby day	>MgH@a9
k:lateby debit	df0?NG?
k:lateby deliver	6NV8Xb1
k:lateby ends	@DaL]KD
k:lateby from	?=PRaTL
k:lateby goeson	E7[C@Ga
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cB1
k:lateby insurance	V:TH<M_
k:lateby leave	A6aHFKU
k:lateby money	[JH;W3O
k:lateby new	=ba5TE?
k:lateby not	UVNED-R
k:lateby owed	aa<>PE*
k:lateby paid	00B5o?a
k:lateby pay	~H3">C;
k:lateby period	<MIJ[Na
k:lateby please	Z;ARRCM
k:lateby premium	J_9=BCS
k:lateby received	ZNK9RF;
k:lateby renew	MNeFKI5
k:lateby rent	T[G:[H5
k:lateby send	Q?Na7GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FGBH^
k:lateby trial	;bNGBCG
k:lateby unless	]@YA/TG
k:lateby valid	Q_QI=D=
k:lateby visit	Ef?=4=R
k:lateby we	WT^<?T?
k:lateby week	EG]AZ7P
k:lateby year	VXR9EHL
k:lateby you	KQWc@CA
k:leave	Ead=PF<
k:leave after	<aKE[@-
k:leave amount	MVHYQM>
k:leave before	]AaS<A6
k:leave by	_OT-:IM
k:leave can	WNYA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ka9B=;R
k:leave dated	LNRB<Kb
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	>?8G]bH
k:leave goeson	?UJEXKU
k:leave if	CUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	[h(C3R5
k:leave lateby	/Sg6X94
k:leave money	kG26DNC
k:leave month	C7aK^LC
k:leave must	<XaLYN?
k:leave new	Fm2D:CD
k:leave not	GfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?O
k:leave permit	AG[H?FY
k:leave please	6S_FCI[
k:leave renew	8:pI:B:
k:leave rent	]T;[BJ:
k:leave send	AAaTC[D
k:leave starts	>4Gd<DZ
k:leave tell	M+}=2X"
k:leave we	9>maP-D
k:leave year	[DR<4=a
k:leave you	MmQ.R@8
k:money	l<EZZW-
k:money after	^PF+H_=
k:money already	APaPW=F
k:money amount	Y5@MRXY
k:money apply	Q][8U=.
k:money before	]]?E%_7
k:money bill	L>B'qB0
k:money by	v%6=<m=
k:money can	uFGRGL"
k:money cancel	;Fu8UN4
k:money closed	r#07N@E
k:money contract	W[TE@C7
k:money cut	O1>X.fK
k:money dated	i,2HWB2
k:money day	X#RV6LZ
k:money debit	X:_C[K%
k:money deliver	O0F@HfM
k:money discount	<Q>NOYS
k:money dunning	R8NRa>C
k:money ends	aM:4TF4
k:money form	H0G-SaU
k:money free	Ja?7P]:
k:money from	e"JXGf/
k:money goeson	X*>>@_]
k:money guarantee	;HF7aN_
k:money if	a"fPD^2
k:money instalment	nMS1%Aa
k:money insurance	H<NS]9P
k:money itself	G/PNaOE
k:money lateby	n-)XDH=
k:money leave	J;aIZQA
k:money month	4cYB6QK
k:money must	~'F1"H"
k:money new	_HYHGJ5
k:money not	~,=57LO
k:money notice	P<ZCXHL
k:money offer	5=4O:q0
k:money owed	~+@DMC"
k:money paid	5^8Qg:O
k:money pay	f9<ZaA3
k:money permit	X:WCP_/
k:money please	~E?5I83
k:money price	MA7APt1
k:money received	HR>Ph"@
k:money refund	2=@xG3K
k:money renew	LNY>47Q
k:money rent	W-JaV:=
k:money send	TN>]#d'
k:money starts	cAWCGY&
k:money subscri	rIT6>F6
k:money tell	b"TTNI>
k:money thanks	1BM&l1a
k:money unless	F@g@S><
k:money valid	<K?77x"
k:money visit	UZS0SO2
k:money want	|IK<%,;
k:money we	u47R_L"
k:money week	9FU_WWC
k:money within	]1UMCEQ
k:money year	NSVC>MP
k:money you	a,GsQD*
k:month	=XjMDF@
k:month after	iCWMGE1
k:month amount	]HOZ>AG
k:month before	<&hD^GN
k:month bill	X5V1^U0
k:month by	SYc,HX"
k:month can	IIKf?T5
k:month cancel	M&uD>R>
k:month closed	OHbLCIG
k:month contract	NR_<2ON
k:month dated	FTHaQK5
k:month day	MCRZ@V>
k:month debit	J<mKOJ+
k:month ends	dU[D;57
k:month form	3QI?MDb
k:month free	[D<CJcH
k:month from	[>Qa<=N
k:month goeson	M=h@[@2
k:month guarantee	VZGC;Z8
k:month if	U<v?<>/
k:month instalment	BAd3HWY
k:month insurance	AaYQ7D3
k:month itself	B;kBWC5
k:month lateby	HTQPEZ<
k:month leave	QfO9?;/
k:month money	PPaJEFB
k:month new	;4QkQG<
k:month not	OJb?KX<
k:month notice	EVN<S>P
k:month owed	K-L-fH]
k:month paid	GT;[=IS
k:month period	=SdMENB
k:month please	cZLL4?3
k:month premium	KMa*AKW
k:month price	F]C=<YR
k:month refund	>JKWBYP
k:month renew	A@NFIFb
k:month rent	9caCJI9
k:month send	^VHS7HA
k:month starts	HIe2?KT
k:month subscri	-[LCWDY
k:month unless	=AkHPG=
k:month valid	]_?J@G=
k:month want	6XVJCY7
k:month week	R;DcAIO
k:month year	=?k8[U8
k:must	aNW>FSJ
k:must amount	j7VV@@8
k:must apply	FiBCIHA
k:must before	ZVF4a0>
k:must bill	QWUA;KR
k:must by	eXR)5>K
k:must cancel	aGa@9GA
k:must day	KJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJDLa
k:must ends	=_I?<a6
k:must form	.G]a2:Y
k:must from	F@UC>Ta
k:must if	FQWNL;T
k:must insurance	/_EAT_O
k:must lateby	iEZ55?D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	QAl:A=E
k:must new	?Pa@L@N
k:must not	&G=ElOa
k:must paid	x>UK6F7
k:must pay	u)9O6Y4
k:must please	O];aS>9
k:must received	OAYW3a5
k:must refund	o=6I4W-
k:must renew	<d1FCGX
k:must send	ECXaVAC
k:must tell	5@iYQ3T
k:must unless	?>WUAJa
k:must visit	O]LA7EO
k:must we	h<h43FN
k:must within	^2W@GFT
k:must year	aa]509A
k:must you	HaMOASE
k:new	>SZ@DNa
k:new after	H=/7,8s
k:new amount	O7:[R?Q
k:new apply	6kET=4M
k:new before	HTQLE]?
k:new bill	KFYGQ<X
k:new by	9AF,SNk
k:new can	8Y?4UOV
k:new closed	;G[BETY
k:new contract	<w2KERQ
k:new dated	aHVD:GM
k:new day	J=XQG>_
k:new debit	BMZ9BMa
k:new deliver	LaSC<=F
k:new dunning	8>Z?T^L
k:new ends	RIW6VGM
k:new form	7YXX=GI
k:new free	6XLD<XO
k:new from	6WKaHSD
k:new goeson	ZD]E-PX
k:new guarantee	;ZVIXF?
k:new if	J]N4O6R
k:new instalment	s)OY<0&
k:new insurance	=ON=aQO
k:new lateby	Ua;+J-N
k:new leave	a3Y<4Da
k:new money	a4c+:]M
k:new month	7UfBK3X
k:new not	OJQcBf'
k:new owed	"]DP&2g
k:new pay	Z%:q>P)
k:new period	V@l8>ED
k:new permit	DjU7B8.
k:new please	F4TMX@Z
k:new premium	L?j@]A/
k:new price	K;g>QGJ
k:new renew	QJc@NF/
k:new rent	Cg96R=K
k:new starts	K4a:[UN
k:new subscri	BRQ:SXJ
k:new tell	6aCIWIT
k:new thanks	aCPIYE8
k:new trial	Ca9?=9J
k:new visit	AUP1I7d
k:new want	7XMHJ_?
k:new we	'LO@NYf
k:new week	LHXV>JS
k:new year	NDu6FY/
k:new you	Q?^;SKS
k:not after	XbF99V:
k:not amount	W>FCm35
k:not apply	0LNaZ;T
k:not before	IH[L20g
k:not bill	>R7VWE]
k:not born	JUEA@?]
k:not by	cMkI(<A
k:not can	S1GQJ2m
k:not cancel	C_j<7:C
k:not closed	3a68QkI
k:not contract	O[RKWQ%
k:not cut	T3JK_AP
k:not dated	QF=@LBc
k:not day	GPWP92[
k:not debit	iJC;;JY
k:not deliver	FG=(ZcP
k:not discount	YR<CHXO
k:not dunning	D-HGa=f
k:not ends	Ud?C*/a
k:not form	J:fO4Bc
k:not free	JDH64]Z
k:not from	>IdVI0V
k:not goeson	DnGHUA4
k:not if	L|*]LF4
k:not insurance	hb<=9?E
k:not itself	Z~":'N<
k:not lateby	PSQHI7R
k:not leave	NW]LSE"
k:not money	^,AQFn,
k:not month	[7k<IL?
k:not must	"?:gnGY
k:not new	7]aJAKD
k:not notice	QSO:GDR
k:not offer	5gBF@^?
k:not owed	T?>.iW8
k:not paid	~&24%<8
k:not pay	D87J~K:
k:not permit	HUTEB<W
k:not please	J^ZLJ5F
k:not premium	cH+QN?O
k:not price	]BW9>UP
k:not received	d0BVCFY
k:not refund	@cX?a@>
k:not renew	:x57a=<
k:not rent	QOSR(BY
k:not send	9PCJdMP
k:not starts	fRF7=BQ
k:not subscri	2c[<V@9
k:not tell	ZDfB+IW
k:not thanks	VHa?<>Q
k:not unless	T=_P0XI
k:not valid	Ho=H,a(
k:not want	;#~LOD>
k:not we	j=]N1FK
k:not week	OOFK^:N
k:not within	a>>K+YV
k:not year	PXO6WW8
k:notice	Q;m@F?Y
k:notice amount	]LL9QMB
k:notice apply	_4?<NOX
k:notice before	Y)[H<E]
k:notice by	8@s?P7N
k:notice can	OZY=7@O
k:notice cancel	KRW=aI2
k:notice cut	^FID@La
k:notice dated	]:<@QE]
k:notice day	=7kDWH@
k:notice ends	?<aDX?S
k:notice from	?ISC:Wa
k:notice if	XXVFSI,
k:notice instalment	RZTLGN>
k:notice insurance	REF[<KP
k:notice lateby	I.TaH@[
k:notice leave	F[3GHLX
k:notice money	hQPGE>4
k:notice month	H@h=:AO
k:notice must	3[cHAI2
k:notice not	L;PZS=X
k:notice owed	_8Z>aD(
k:notice pay	^5CM3A]
k:notice period	JQT]AI6
k:notice rent	a*_?4J_
k:notice send	IWM[>HL
k:notice subscri	I@VHELa
k:notice tell	]3Y6WVB
k:notice thanks	Ca<@N?W
k:notice we	Q3WPNLV
k:notice week	D2RHQJc
k:notice you	DZE<^UF
k:offer	"<7<3~7
k:offer by	09OY7m5
k:offer ends	/6U64ea
k:offer from	;<FGG]^
k:offer money	?7;MFg5
k:offer month	CgG<V::
k:offer new	TRAMKa=
k:offer not	8S?>BeV
k:offer valid	A4FBJl:
k:offer we	J0<ISaX
k:offer year	KONE@aF
k:offer you	JOa/EXP
k:owed	f?<;a<a
k:owed after	]aB:D?G
k:owed amount	jJCBHJ8
k:owed before	MTYZGB=
k:owed bill	a7?;ZE0
k:owed by	XV2AP;L
k:owed can	jX8*=:G
k:owed cancel	FG:?kJ3
k:owed closed	]7IG?B[
k:owed dated	f;DD[C1
k:owed day	RWWX+OG
k:owed debit	OMK7ISZ
k:owed deliver	T?H;7Qb
k:owed ends	G-aLfBB
k:owed free	K;CGNV]
k:owed from	d3<KM1Q
k:owed goeson	IaSEYD1
k:owed guarantee	>;XLeC@
k:owed if	g:5SKa3
k:owed instalment	n;X4IH6
k:owed insurance	O9AC^GU
k:owed lateby	XTEPRF2
k:owed leave	?dQOLK>
k:owed money	x;>FN?4
k:owed month	?7a5aaH
k:owed must	YMHSUG:
k:owed new	Y'Y.dMA
k:owed not	gIA;F<S
k:owed notice	iHKFHF=
k:owed paid	+6F@zCI
k:owed pay	a/<;aS+
k:owed permit	KbPFPJ@
k:owed please	W;@.a>O
k:owed premium	CCA2VQb
k:owed price	?^Y7E:Z
k:owed received	a=DVHA5
k:owed refund	^8?b7>A
k:owed renew	?eJ6T=A
k:owed rent	^3TS6IR
k:owed send	J5P,aAT
k:owed starts	V5C4TYI
k:owed subscri	Q@S@aI8
k:owed tell	S,HaO7K
k:owed thanks	gBK<IG*
k:owed we	_DH:aH@
k:owed week	P4fC2H]
k:owed within	@JH5Yg6
k:owed year	OWS_PC.
k:owed you	D;ClY5N
k:paid	AI6h{29
k:paid after	a9@TF?I
k:paid already	Q6a>ZA>
k:paid amount	B@DY^BD
k:paid before	W*8OGOV
k:paid bill	R@W@OLZ
k:paid by	bBAC];=
k:paid can	]B[>QBE
k:paid contract	LaMKAM<
k:paid cut	kCJD>FA
k:paid dated	4eNMUI:
k:paid day	ZQNGRG4
k:paid debit	+9DWo?I
k:paid ends	>aOaEB6
k:paid form	:ECP^@O
k:paid from	PM<_P6G
k:paid if	MEHI^?R
k:paid instalment	YRC:NCH
k:paid insurance	7XBDOM_
k:paid lateby	MVOMH:R
k:paid leave	I9F_HEX
k:paid money	U@=IO<_
k:paid month	fM?OLA8
k:paid new	OEJaNE:
k:paid not	XJ51h:C
k:paid owed	g:>]6CF
k:paid pay	EADPc=J
k:paid please	DJF6a>T
k:paid premium	L;>^BEa
k:paid price	fFKFMJ:
k:paid received	HCJ:dG9
k:paid refund	?FNeCMG
k:paid send	X@Ia9I8
k:paid subscri	AY_QL=6
k:paid tell	E8;UaGO
k:paid thanks	BID-nD>
k:paid we	K<1hVL7
k:paid you	JC3ba6;
k:pay	u28ajJ0
k:pay after	ME1aMLE
k:pay already	R<HOX;T
k:pay amount	L9<PcSF
k:pay apply	aECUK@G
k:pay before	n;03QT"
k:pay bill	Q1BQU=S
k:pay born	ICKY@L[
k:pay by	~19APL"
k:pay can	w,HPL:#
k:pay cancel	*=i>m6;
k:pay closed	t?C@2FB
k:pay contract	]UKGMH4
k:pay cut	fKQFBJ=
k:pay dated	=%:lJTN
k:pay day	r)CH9DV
k:pay debit	%@Q2~FF
k:pay deliver	O>EQ^:C
k:pay discount	F>B:aX:
k:pay dunning	mAE3MD4
k:pay ends	]T?^G*"
k:pay form	W=S[J><
k:pay from	Q@IOITS
k:pay goeson	BS><cSK
k:pay guarantee	W8IUQKE
k:pay if	TI@YVDG
k:pay instalment	zDK?6@?
k:pay insurance	0?9TdcV
k:pay itself	29V@m>X
k:pay lateby	r@5B:N@
k:pay leave	JEORd<0
k:pay money	g<6UUH>
k:pay month	M:Bi7[B
k:pay must	t6?GL<9
k:pay new	[:G_N:<
k:pay not	UN.LPZK
k:pay notice	YDUW/NP
k:pay owed	Z=HKWS-
k:pay paid	"W@ha?Q
k:pay period	.HKsDH7
k:pay permit	9GLEaIS
k:pay please	l*CGL>@
k:pay premium	UM9E>i@
k:pay price	Q^F@/TQ
k:pay received	FBJDk<8
k:pay refund	PIIURK?
k:pay renew	T:EPV[B
k:pay rent	f146HFa
k:pay send	f9<YHCB
k:pay starts	MGCT[;N
k:pay subscri	cDSKK=1
k:pay tell	Y.KQBNU
k:pay thanks	V<G3XIL
k:pay we	a/8SZFH
k:pay week	Y5Hf6N8
k:pay within	g4L>HMJ
k:pay year	W=S@IDa
k:pay you	Z9,sDIF
k:period	TJZQK=O
k:period after	>NdRTM>
k:period already	b=9WFGF
k:period amount	mA:>E=N
k:period bill	J@P9]JS
k:period by	OVLQI>M
k:period can	^EaHAN>
k:period dated	W9Ua3JT
k:period day	KS@JXEL
k:period debit	Q;TGUJO
k:period ends	W2vL6A+
k:period from	_^V42@F
k:period goeson	LaOC=EQ
k:period if	B/iPNEO
k:period insurance	BvR@'F-
k:period lateby	S5I>6F^
k:period leave	Q:gHNN@
k:period money	N5-Wa4R
k:period month	AInTNJ*
k:period new	LMYCZF9
k:period owed	c;OV<G5
k:period pay	aZBT7FC
k:period price	SL]HMI7
k:period renew	RQY@?Y6
k:period rent	a9SZ4G:
k:period starts	R:XLMCU
k:period tell	k;HKDJG
k:period we	X:TU8YE
k:period year	K>YaLMB
k:permit	.~M3>8L
k:permit after	SaDSBD3
k:permit apply	BMIA=Fd
k:permit before	8HYBXLT
k:permit bill	PWCB@[B
k:permit born	OUFD@GU
k:permit by	^eEU",;
k:permit can	Lm>JDF0
k:permit cancel	q46a1B5
k:permit closed	@GcK@GY
k:permit dated	GKUBKAa
k:permit day	5gTC5@M
k:permit ends	DwF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	IIdHPJ?
k:permit guarantee	@gOFCE7
k:permit if	9KM<K_Q
k:permit insurance	1WS90Aa
k:permit lateby	AdYDX?*
k:permit leave	=ZQA8EV
k:permit money	8?CJc1]
k:permit must	ZE_=?X/
k:permit not	=gK=CIK
k:permit notice	UhLHDJ3
k:permit owed	-m;FZB@
k:permit paid	5FD9VHc
k:permit pay	S8A;IVb
k:permit period	;R>9LDd
k:permit please	i^BD7C8
k:permit premium	PUL*X7J
k:permit price	<@HIGaX
k:permit renew	b2N@USN
k:permit starts	=bFKYE-
k:permit subscri	8UBa2IK
k:permit tell	7W^C9aP
k:permit thanks	8AMISMb
k:permit trial	Ja=D>:O
k:permit valid	Fl?BV.?
k:permit visit	C>VKBIc
k:permit we	5TaZ@V:
k:permit week	aLBJML?
k:permit year	IQU5O=X
k:permit you	VaO<E8I
k:please	qKA=E?a
k:please after	KCHFdD@
k:please amount	d:Q=XG4
k:please apply	7sCHCE.
k:please before	qSED"+H
k:please bill	=OY<RCa
k:please by	k5JB"1e
k:please confirm	:XLZDFW
k:please debit	PRKJ?FW
k:please dunning	^^@KEK<
k:please form	5YHW3<c
k:please from	A<aDHH^
k:please if	J:aU=LX
k:please insurance	UXDC;KT
k:please itself	hJLEBM?
k:please lateby	pOO-?D?
k:please leave	Y899SBf
k:please money	b?7k*B?
k:please new	QfEG1AL
k:please not	*CST|6I
k:please owed	;GNAlK<
k:please pay	~F>#=C*
k:please permit	K?HZSKM
k:please send	U@LE4Ja
k:please tell	6FOCJMj
k:please visit	_bC@<D5
k:please we	a]PO<65
k:please week	]MV=9?F
k:please within	lSWR*@+
k:please year	GaJYTA4
k:please you	OLR>E]S
k:premium	lEE;ZN;
k:premium after	^6CHS[@
k:premium already	7T9<-Tc
k:premium amount	@AHKaBV
k:premium apply	LUUMDY<
k:premium before	R=FU3[G
k:premium bill	Z>E<WC@
k:premium by	IT@aHa/
k:premium dated	O_HIQK8
k:premium day	NPOC5Ea
k:premium debit	Q@_CaN1
k:premium ends	lB>ND?A
k:premium from	F:cGG@a
k:premium if	X8Y0KRP
k:premium instalment	VKKC[H=
k:premium insurance	Z+>?^AR
k:premium lateby	dU3;VC7
k:premium money	cOQBOC2
k:premium month	QWFJSV9
k:premium must	a8J2VX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	W-JUa="
k:premium paid	Aq@;G5D
k:premium pay	k3IHJJ=
k:premium period	oPG=H="
k:premium please	sAX61B0
k:premium received	aTP>BCL
k:premium refund	N=CQc>.
k:premium renew	]KOB9GO
k:premium starts	aKRDCA;
k:premium subscri	[:9FbB,
k:premium tell	YER<JYO
k:premium we	H*SZXML
k:premium within	EAMHEGb
k:premium year	Z.UCaO>
k:price	FIR8;nW
k:price after	P[KF?X6
k:price amount	d?=a%=B
k:price apply	N]FAT>L
k:price before	O>JF]EJ
k:price by	F:M6<v?
k:price can	aMHLBXB
k:price cancel	dCEK6JT
k:price contract	K9^JRFM
k:price ends	6CcB=^K
k:price from	D_fV0;8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU0
k:price if	aX:;9]N
k:price money	XK]0C0d
k:price month	BWVELZ9
k:price new	AcWK<P3
k:price not	@L:?GSf
k:price offer	D=JHTbB
k:price owed	_?JZCHC
k:price paid	[ALX:HL
k:price premium	_RVH@G;
k:price rent	<QIJbJP
k:price starts	AQRHaY4
k:price tell	a]8@=I[
k:price valid	B>LHH^Q
k:price we	GB^W=aH
k:price year	CUXF=[A
k:price you	NUQ.IJX
k:received	9:>Y~<C
k:received after	X?G5:Y]
k:received amount	CSAQcA=
k:received before	G.YIbOD
k:received bill	F>[1cFR
k:received can	U>WFAHW
k:received cancel	_??X?IM
k:received contract	^=AM;O_
k:received dated	S:Z=AKb
k:received day	^R08>QZ
k:received debit	2K[:c@Z
k:received form	F5AJU?c
k:received from	7A=CrGG
k:received if	=fL8WB4
k:received lateby	?8X;UaQ
k:received money	S'=kQ@=
k:received month	VaVB6J7
k:received must	a?LKBLT
k:received new	YCG9CR_
k:received not	R[TSK44
k:received owed	>SDRbE+
k:received paid	>:HQfCI
k:received pay	PCERW>M
k:received please	ZW@X?D?
k:received premium	TQ6:aB7
k:received rent	E8RXEL_
k:received send	=AFYaN;
k:received subscri	VIFGUI@
k:received tell	S<O+e>V
k:received thanks	]NLPO7"
k:received visit	8[OG^K=
k:received we	G?aUJ;Q
k:received within	hQKAAJA
k:received year	WH8ISCS
k:received you	90@V{FB
k:refund	(E9~AAK
k:refund amount	>8;tM?3
k:refund bill	>bGH]4%
k:refund by	FCAqG1*
k:refund can	V:aS<]7
k:refund dated	C=Jn,I:
k:refund day	@LC[XTO
k:refund debit	W6ITP^1
k:refund from	HaCa9G9
k:refund goeson	A>CDXEa
k:refund if	7TLh6GE
k:refund insurance	CENY^L=
k:refund itself	X7J_EB/
k:refund lateby	C;D]5OZ
k:refund money	"J0z<3_
k:refund not	7QMCa[Q
k:refund notice	5IKiCKS
k:refund owed	Y?@R;KV
k:refund pay	H<<kC=?
k:refund premium	U?8U1Za
k:refund received	5NCS]a7
k:refund send	:?HXaEA
k:refund subscri	,0LKH<o
k:refund tell	RXLS?IS
k:refund we	a>RbB5+
k:refund within	A]WD=MP
k:refund year	KLL_OF2
k:refund you	I<Nx61=
k:renew	3a~5A9Q
k:renew after	CmHK?K7
k:renew already	S@RKDHX
k:renew amount	R>_:LA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d9TA1K_
k:renew by	JHj4ADN
k:renew can	4r?DO=E
k:renew cancel	_HZ?0J=
k:renew closed	CaTMKEI
k:renew contract	Y[WC<C*
k:renew dated	.bY>@DU
k:renew day	;XaGCEH
k:renew debit	RHaD7G:
k:renew ends	;WSEMEL
k:renew form	?R6;^:Y
k:renew free	EiLMEK5
k:renew from	-gU;T95
k:renew goeson	P@bLGMM
k:renew guarantee	GbZJ6J8
k:renew if	OjG<.:R
k:renew insurance	WG[@.GV
k:renew itself	:5~ED@F
k:renew lateby	7/wI;H3
k:renew leave	?FPJ]FM
k:renew money	NPl&J'?
k:renew month	@)rB,>W
k:renew new	>LY9P?V
k:renew not	C~5=-<5
k:renew owed	U_GX2G5
k:renew pay	hR;Z+>2
k:renew period	E@iFHK6
k:renew permit	Td>JFL>
k:renew please	YTUD6?A
k:renew premium	NFb8[>(
k:renew price	+@gS-9a
k:renew rent	:GaJ?KV
k:renew send	EaO<9FL
k:renew subscri	U=BE_BO
k:renew unless	>/WAE?g
k:renew visit	aAO?1AU
k:renew want	BMdLKM5
k:renew we	<Fb-V7R
k:renew year	@"tJ@E]
k:renew you	,Zg1W6F
k:rent	_kP7I7@
k:rent after	E;SUZJR
k:rent already	O^QHBJ?
k:rent amount	[AB7.Bk
k:rent apply	fVRE>I5
k:rent before	Q]NNE@>
k:rent bill	f?[F?K4
k:rent by	IdYM@?%
k:rent can	0lED=FM
k:rent cancel	Zd7?MJ5
k:rent contract	D[UE1?O
k:rent dated	BhOCJLG
k:rent day	bGLB8@Y
k:rent dunning	_?<6LGU
k:rent ends	LYZHP;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	GJZ@X@K
k:rent if	@"wRQJ8
k:rent insurance	=TiK?M9
k:rent lateby	[M=@SKR
k:rent leave	8i4F9J_
k:rent money	XPKB[?4
k:rent month	FQhH+CL
k:rent new	OK9P,Bg
k:rent not	NWOMX??
k:rent notice	Zd<=>E?
k:rent owed	~GH/,BB
k:rent paid	=KTYOKW
k:rent pay	J[L1c<-
k:rent please	WKZ6OEK
k:rent premium	fAUF>K>
k:rent renew	65vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	@QaHRLA
k:rent want	[;HUFLB
k:rent we	1QMFb:Y
k:rent week	@PGBaHQ
k:rent within	NBbOIOF
k:rent year	XLa6SB7
k:rent you	TcV>HA=
k:send	C;ArJMR
k:send after	cOF@<DQ
k:send amount	P6OdCQ,
k:send before	@b@:IWS
k:send bill	R?dFSA.
k:send by	SSC7B<b
k:send closed	S<O]Ca7
k:send dated	WTNZ9U9
k:send day	L4XZSR6
k:send debit	N:^Y?SJ
k:send dunning	X;JRVGF
k:send ends	CNQVaW8
k:send form	M]JI7TP
k:send from	ZAHB8V^
k:send if	98<LT?m
k:send lateby	B;Aj1QE
k:send leave	;Ia=XG@
k:send money	Z(=i?[*
k:send month	WDa6:Ec
k:send new	JLdL9HH
k:send not	EU2a91c
k:send owed	68N.j@V
k:send paid	;@EW-Di
k:send pay	T3CP_:1
k:send please	T1W]KDE
k:send premium	W8?[;V=
k:send received	ZaDZ4@9
k:send refund	A=Kd?HX
k:send rent	>9a_GFA
k:send tell	QJaFPH:
k:send want	LYBFaL<
k:send we	TENO@OY
k:send within	=R]CR>X
k:send year	BCERM=a
k:send you	@8DoHQN
k:starts	B]>;?Oh
k:starts after	OJOE=E^
k:starts amount	58GCWBi
k:starts by	P@8+N)p
k:starts can	J%GARXf
k:starts cancel	6MP;46e
k:starts contract	@WVNKMD
k:starts dated	;WFAaHA
k:starts day	[PRT;@G
k:starts debit	JBMFBNa
k:starts ends	.wJ62:I
k:starts from	ZV<DASW
k:starts if	OL5@JDk
k:starts insurance	Hj?GDH8
k:starts lateby	DXA:H3^
k:starts leave	<WVI]A>
k:starts money	UOO<4VT
k:starts month	HSb9P@A
k:starts new	7A^J<ZV
k:starts not	SBdFQ1K
k:starts owed	O>SEOHa
k:starts pay	4LC^PC]
k:starts period	h6MQ;II
k:starts please	=8XFBDe
k:starts premium	]Q=9B:P
k:starts renew	GA>MFLh
k:starts rent	0_C=KBa
k:starts trial	8I^A9SZ
k:starts we	a6CQ09Z
k:starts week	NL?QRWI
k:starts year	EOJI_Y<
k:starts you	HPM_Sa1
k:subscri	F]j=H9F
k:subscri already	=IbIDJ:
k:subscri amount	_KS0D4P
k:subscri apply	89E<lDI
k:subscri before	KY9AN<b
k:subscri bill	@8a?RDU
k:subscri born	<LGbB[@
k:subscri by	V=UBQDU
k:subscri can	E@gG8DR
k:subscri cancel	cDJ6_M4
k:subscri closed	X^XB*=B
k:subscri dated	EIRGHCc
k:subscri debit	]n:D5A.
k:subscri deliver	E;MW?E]
k:subscri discount	ZILGCZ?
k:subscri ends	GUMKS9J
k:subscri form	8UbU<G:
k:subscri from	%_]0D2Z
k:subscri goeson	@>pN2BH
k:subscri if	QKXAT@B
k:subscri instalment	ICE?aCS
k:subscri insurance	<kDRP>1
k:subscri itself	98]HSJT
k:subscri lateby	<<p<U=#
k:subscri leave	=cB@SBG
k:subscri money	abZJ2,/
k:subscri month	aVUE7V"
k:subscri must	R;@C>@d
k:subscri new	LVH8WFT
k:subscri not	FqQ1C8@
k:subscri notice	bEWK@KI
k:subscri owed	QUQ[I@4
k:subscri paid	YPC-HDU
k:subscri pay	Pf@1P7<
k:subscri period	=ALUaEE
k:subscri please	Q[aF>I7
k:subscri premium	RNX8UAG
k:subscri price	UD81T^a
k:subscri received	=CR]SNC
k:subscri renew	Q"m3A<Y
k:subscri starts	5TYJZC6
k:subscri tell	aHP1F?U
k:subscri valid	=sJBF7%
k:subscri visit	M_[X::@
k:subscri we	VQ[9WR:
k:subscri week	V8jICI@
k:subscri year	CSjL9C@
k:subscri you	6OaZM1R
k:tell	7FdJQHa
k:tell after	SKTW=a;
k:tell already	E:ETUC]
k:tell amount	j,I0ESK
k:tell apply	JK]JPY7
k:tell bill	_CBVTC,
k:tell by	"/gOFQp
k:tell can	R9HZc=:
k:tell cancel	X2sCDK0
k:tell closed	4B?>bXa
k:tell confirm	>8UAQEd
k:tell contract	DS_[LJ/
k:tell cut	f@HG>JU
k:tell dated	ETYFI@V
k:tell day	IAgEGBO
k:tell debit	RRW7R<H
k:tell discount	^?DJTS:
k:tell dunning	EA_X>aA
k:tell ends	n=J2I7R
k:tell form	Q2WTWBL
k:tell free	=]NICaA
k:tell from	;Q^CEJY
k:tell goeson	M7URGaH
k:tell if	USLd9>@
k:tell instalment	UF?BaI?
k:tell insurance	VTNAUK<
k:tell lateby	2AaDiCA
k:tell month	HPdE@FD
k:tell must	,;rOK>R
k:tell new	QNQ]JD>
k:tell not	4H_VGKT
k:tell notice	:/mGHH[
k:tell owed	g6_6:BN
k:tell pay	XC="[QW
k:tell period	^>EP?MY
k:tell permit	=>VEQFg
k:tell please	L3VJYRM
k:tell premium	r<GD;H3
k:tell received	KJT8cQ4
k:tell refund	2LJn8I;
k:tell renew	RMhEDB/
k:tell rent	JUTEYI>
k:tell send	][V0T;&
k:tell starts	>V=GADa
k:tell subscri	1:gRcBB
k:tell thanks	]_HY3>3
k:tell trial	A[FKL_:
k:tell unless	AgMLDJ6
k:tell valid	=bJG@JI
k:tell visit	>>FEWOc
k:tell want	WCaJGM>
k:tell we	7Kp?PAU
k:tell week	HDd@9?Y
k:tell within	[9aVOE9
k:tell you	MN;PHCf
k:thanks	W;;5o5T
k:thanks before	PU=7P;]
k:thanks by	F8B>KCg
k:thanks from	7AC@nAD
k:thanks money	S1<)e.C
k:thanks new	U:H@N]H
k:thanks not	V4=<gC>
k:thanks owed	RcBDII9
k:thanks pay	EGL;iHB
k:thanks tell	8QYTXH<
k:thanks we	0_N/h6?
k:thanks year	3[HVMDP
k:thanks you	M<C;aA]
k:trial	2ap2"VO
k:trial after	Pa9F<?Z
k:trial before	=_RDGX9
k:trial by	8]^DCJ;
k:trial dated	FkIKFI9
k:trial ends	;LX@<]D
k:trial free	E<q81N3
k:trial money	Fg<71_(
k:trial new	?jYFCC/
k:trial not	TYG>8SM
k:trial owed	;X6=86W
k:trial permit	CdWOJK:
k:trial premium	RNXEB?P
k:trial we	TOU8S9I
k:trial you	IQa37OQ
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	F9^@PEY
k:unless can	B^DT@GV
k:unless cancel	a0<D1Ao
k:unless dunning	dIGJJLC
k:unless goeson	M8c@JY0
k:unless if	K?hUME4
k:unless month	V;fHHJ<
k:unless must	=c?<IES
k:unless not	:XaC>LF
k:unless renew	A9rH<B3
k:unless tell	I.XGWIX
k:unless we	aQa6+0F
k:unless year	aFaGEJ;
k:unless you	D>eE-bL
k:valid	'x>.+cI
k:valid after	:dTG=Q7
k:valid already	>TRIGZ@
k:valid amount	aXJH8??
k:valid by	-}J7@i"
k:valid from	DiC:@9L
k:valid month	UFFT4QW
k:valid new	FENGDVa
k:valid not	LI9;LRa
k:valid offer	A>F]DZE
k:valid please	EgPMJN6
k:valid renew	>W^JFL?
k:valid we	;_CJaW6
k:valid year	:]MC=?T
k:valid you	Gl+O3T?
k:visit	EW?>IPe
k:visit after	WOSJZJ9
k:visit already	I<@AWEa
k:visit amount	H9GMaYI
k:visit before	KW:>8YS
k:visit by	PIJU2aF
k:visit can	8LFF8Fl
k:visit cancel	@Y7X0EY
k:visit closed	]9?LFGa
k:visit confirm	F@HHRJ^
k:visit contract	?PZJAJR
k:visit dated	R1=OR?a
k:visit debit	IXFFQ?U
k:visit ends	[R;5DET
k:visit free	9N?FGTZ
k:visit from	CPVI>US
k:visit goeson	9=_GO?^
k:visit if	RaX<MO:
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	cII;PR*
k:visit month	I:^MRYJ
k:visit must	<>P;DEj
k:visit new	OO>b0@R
k:visit not	OSR9@TN
k:visit notice	D:hNKLE
k:visit owed	A_V;C@P
k:visit pay	b6HKNMH
k:visit permit	A9_F?I_
k:visit please	4VGA<>g
k:visit premium	V97U5k6
k:visit price	hEN@BJ@
k:visit subscri	ZaLC=AK
k:visit tell	CQR>MBZ
k:visit year	K?RIL]J
k:want	JUvG;A<
k:want before	_HI9EOO
k:want by	rFS(JM0
k:want can	G6STDBe
k:want cancel	@KmDLF+
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	=UXKGHP
k:want goeson	BuAA5T&
k:want if	Z5>D=Ij
k:want leave	(%~QCD#
k:want money	mQ;UE.-
k:want month	OeK<9F5
k:want new	Ja?FCXO
k:want not	JAlP):Q
k:want pay	aKFUL6+
k:want please	GJV<>E_
k:want renew	T0tFQ=&
k:want send	;9YIAbL
k:want tell	;_T6NFN
k:want we	VT[OQ=*
k:want week	>VYMEL=
k:want year	2d<SaZ,
k:want you	FaaBDCA
k:we after	^D]M+EN
k:we already	M.RIm;5
k:we amount	HYUJX7D
k:we apply	[?B;>@b
k:we before	aCb-;LS
k:we bill	L"O1jSB
k:we born	<EFCFCg
k:we by	k3d35B^
k:we can	aMR:/_E
k:we cancel	gL8QEGI
k:we confirm	#TC'tQ:
k:we contract	WeM=@CB
k:we cut	X<>QT:R
k:we dated	IDIR[?R
k:we day	QGRCR?Y
k:we debit	A#S.o=]
k:we discount	gY?H:PC
k:we dunning	aYAU2T.
k:we ends	]GFa2JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	E1a4[Mb
k:we goeson	IDoADN=
k:we guarantee	IJQIaA@
k:we instalment	Ca<6QJT
k:we insurance	4bZ-ZU:
k:we itself	Q9SIaJ0
k:we lateby	PPJ9RKT
k:we leave	cU*"LVN
k:we money	d9P^VG"
k:we month	W=i2OIH
k:we must	i<g8%PH
k:we new	_IG.ATZ
k:we not	ceOA<G;
k:we notice	5Da9N:a
k:we offer	WU<1RSN
k:we owed	L9Fah99
k:we paid	S4MZS6B
k:we pay	:-9~CLD
k:we period	dDUG?M@
k:we permit	RfCHJF7
k:we please	iCO?=KM
k:we premium	Z6<XPBV
k:we price	2ZWCI_O
k:we received	a9A>a9W
k:we refund	J2Ee?TR
k:we renew	-"~E>6a
k:we rent	CPiYAN;
k:we send	<+W|<Q@
k:we starts	LK;L6aX
k:we subscri	NY:SFa?
k:we tell	9HaQEL[
k:we thanks	L];VLMH
k:we trial	M_JABV4
k:we unless	Q?h=9AV
k:we visit	MBC>RWZ
k:we want	PFCVU[>
k:we week	PUT8QLE
k:we you	KM:XZTL
k:week	@P]FIPP
k:week after	M>JUV?T
k:week already	62dD@S^
k:week amount	C>CiQA3
k:week before	PPc;J5D
k:week bill	E?ZJUJS
k:week by	OHTJ>TQ
k:week contract	HU_JFN=
k:week ends	D_P8RMF
k:week from	^aPK7LB
k:week goeson	WXUNEM:
k:week if	HJJ@MT]
k:week instalment	RHM_>F>
k:week lateby	QbJ?5T*
k:week money	INQKUX<
k:week month	X<NJBNa
k:week must	6aHDU_8
k:week new	J>Q@gN@
k:week notice	=CUDMEX
k:week owed	9>EVT=X
k:week pay	A,QeQ=O
k:week premium	TW?GKHT
k:week price	D8TG;bP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU_
k:week subscri	L2cG4IZ
k:week tell	CLYJ4QZ
k:week we	@I_QXFH
k:week year	@?]YHMT
k:within	V9HVJUU
k:within after	B_XMFN9
k:within apply	W=ZB<;Y
k:within before	@<C>B^_
k:within bill	AEV7Rg5
k:within by	I=Pb1=S
k:within can	L>[MGa?
k:within dated	aG<U>ML
k:within ends	JYYEOL;
k:within if	P]OWNJ4
k:within lateby	aEREFJN
k:within month	_AAQaM8
k:within rent	CSSHJ[?
k:within we	S.c>9@[
k:within week	D>Taa>E
k:year	DWc@EE[
k:year after	DZaCaG%
k:year already	LYB?YBR
k:year amount	b;7V+5d
k:year apply	YaCT@G=
k:year before	EBlFQ9J
k:year bill	P@K1PaO
k:year by	GVO?5=d
k:year can	FPaO;ON
k:year cancel	3=mF7CI
k:year closed	LJYD7Aa
k:year contract	.P[YCGX
k:year dated	?PRZFCU
k:year day	=a=9GXN
k:year debit	ZTHKW25
k:year dunning	SX]H?ID
k:year ends	8kQKL2E
k:year form	aKHVK@J
k:year free	O;=CMU_
k:year from	QVc2EQ=
k:year goeson	K9wO5F)
k:year guarantee	UL0BXRN
k:year if	SF^JRK=
k:year instalment	OeWB9EA
k:year insurance	RSX5@MR
k:year itself	TFhBBE1
k:year lateby	ELbPKN@
k:year leave	RLQaCE?
k:year money	a.XCRIM
k:year month	KZb<'?L
k:year not	7SlJ3LP
k:year notice	@1l?WJE
k:year offer	@EHF>h@
k:year owed	XJY7QO@
k:year paid	FMFF@Hb
k:year pay	RW9H3:j
k:year period	bLIN9BD
k:year permit	/dW>ZFF
k:year please	HRbY3AM
k:year premium	d3_NLO<
k:year price	[aGEV=1
k:year received	K@_VQE?
k:year refund	7CIG9Bg
k:year rent	P[[O5F@
k:year send	eQ<OD7F
k:year subscri	ZMa94FK
k:year tell	9IvHE1M
k:year thanks	E<aI7EZ
k:year trial	JG9FD@e
k:year unless	V)GUAHc
k:year valid	NnIFB:2
k:year want	XF]?89N
k:year within	C;dMD[<
k:year you	1cZOCOJ
k:you after	7uAGT5D
k:you already	@GTVKMQ
k:you amount	cO6RHFE
k:you apply	EI=]KBY
k:you before	Sa9c=K?
k:you bill	_6R>c>@
k:you born	8FPPIaS
k:you by	6OPl8XM
k:you can	>YVGHGY
k:you cancel	.IX?w2A
k:you confirm	@;X0@]e
k:you contract	QcQ6G:H
k:you cut	^L<?:aU
k:you day	VVH=Q=T
k:you deliver	.UVhCR<
k:you discount	DQa@[DB
k:you dunning	eH+@S=V
k:you ends	CmKDUA8
k:you form	DVX<Xb6
k:you free	1aM"FH]
k:you from	2E<]O[_
k:you goeson	8]]QWF1
k:you guarantee	E]A?UUK
k:you if	OaMODEE
k:you instalment	UKKQ^<7
k:you insurance	aZW9BM>
k:you itself	SCT2b5H
k:you lateby	Yc?PEF?
k:you leave	.VaHIKQ
k:you money	Z+5~JR2
k:you month	>V_KXA>
k:you must	OfK7ODL
k:you new	;AfBbFS
k:you notice	?C]DL9^
k:you offer	EMDH:gK
k:you owed	Y,CKWIV
k:you paid	4(Nij7C
k:you pay	fF9DcN4
k:you period	SDlIH:F
k:you permit	[TS@CLA
k:you premium	Z6MQTW:
k:you price	Ih;3DI_
k:you received	1ZBjDEU
k:you refund	0TBjQ@B
k:you renew	/]T5M1]
k:you rent	JfS>F=D
k:you starts	/KEUUL]
k:you subscri	VFb:T2J
k:you tell	9MSHaOQ
k:you thanks	AWDKa9K
k:you trial	"M~:"K,
k:you unless	BhJA6MI
k:you valid	HaY9A%I
k:you visit	8?KN_Fa
k:you want	DKl??DN
k:you we	@TNZPBR
k:you week	V_V66RC
k:you within	:JF_e=I
k:you year	9aWQNIJ
ka	<ZWE>GP
kaap	SGA9YAN
kaap mutual	SGA9YAN
kaart	Hl>=*Z:
kaart ⏎	?f<IAC@
kaartje	@WNGDYK
kabel	FCP;NDa
kade	H=HRZ[J
kaffee	EQA?Q[O
kaffee und	K@DEU]I
kalender	7<<TV[M
kalenderjahr	Y>IA=F[
kamer	Ce>FVI9
kamp	Z9<=1=_
kan	]3^BCFS
kan de	X=ZH?LT
kan niet	dQB<7IO
kan ook	d>TI?MH
kan t	94kC=Y:
kan tot	Y"gUH3I
kan via	dI9EMM;
kann	^R8N?VS
kannst	A8;HkK>
kans	QAaLCJA
kantine	;:PBFBd
kanton	KQC==>a
kantoor	UQIW>DN
karim	aOE0J6X
karim ⏎	RJN;a?=
karoo	XHYXDT=
karte	6dECcP=
karte .	D=SWVHR
karte ist	BjEK@H7
karte ⏎	GbGGRF:
karten	@[UI@KI
kas	QRL:PDP
kassa	X[M7=X7
kasse	=60BI8p
kassel ⏎	VOQ:LTL
kassenwart	[9A=aG/
kassenwart ⏎	TB;BaJ;
kassenzeichen	v=A=4C6
kassenzeichen ⏎	q?BB2D:
kassierer	e?BAOF9
kater	[TE8S=C
kauf	fYBV2GC
kaufdatum	?h@?;<=
kaufprei	^BANK;;
kaufprei ¤	aJJ=QGL
kaufvertrag	eJN=AGK
kaution	PPAc>7-
kd	OXPWQ98
kd nr	R@UVQHH
kd ⏎	S[H>YBA
keep	MeU.OFG
keep a	TcOIDJ;
keep it	QcFBI>E
keep the	RZOC@DT
keep this	+IEOaR_
keep with	EkHH;A0
keep you	@lMU;>-
keep your	hNX4#UM
keeper	FQGDCHa
keepsafe	LTC@aK=
keer	iQA@S?5
keer ¤	c<JERJG
kehrung	a@A@7FW
kein	aHTA*VL
kein lastschriftmandat	fGGF@HD
kein sepa	mLMF6MH
kein versicherungsschutz	Z[@LAMC
keine	Dk;LMDK
keine aufschiebende	dLLM<OJ
keine kündigung	<PbK?J<
keinen	bVUF:H4
keith	<@]MF[O
keller	j?57:PS
kempen	aR?GPFE
kennzeichen	jO783@P
kenteken	@gE9N;N
kenteken r	=aFHYJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	KXB8WRM
kerbrat ⏎	DL?ASXa
kerk	DO:>VZO
kerosene	JIL>aEJ
kerstbomen	B>?<P<d
kervella	HBVL?]?
kes	^CNRDa;
kessler	@@[D<[[
kettle	OAPMS7a
kev	8OW:aa>
kevin	YaTA<S5
key	HN<8]BW
keys	Gq@BXB9
keys .	9eJCXW4
keys are	PaOKAK;
keys on	;hD@<AN
kfz	X>ODPAR
kg	FY7TRR5
kg ¤	J2F3^ZA
kg ⏎	XR:^<P5
khatib	?LaKWLO
kia	@IZQ=aH
kia ora	8J[R@aH
kid	aVG;::K
kids	7IR0KeM
kies	I^7<SBX
kijk	=?ZKG]?
kijken	KT<KDL_
kilo	.G[D=Ca
kilowattstunde	7Qf:<<E
kim	h?IC9DL
kind	Fl@PL1;
kind :	iKLA?LF
kind regard	5SA=aGW
kind ⏎	@n<=7A5
kinder	3UIB]>R
kinderen	=RM75aS
kinderopvang	U9=<aA;
kindly	mIQES8-
kindly let	m<R>9I?
kindly pay	eGNNDLI
kindly remit	bHNL@NJ
kindly settle	kDID:JC
king	P8O:7bG
kiosk	<SU]CU8
kirti	_[IACE9
kirti mandir	_[IACE9
kit	J;KXTRN
kita	LN@+a:N
kitchen	OI7BEfG
kitchen ⏎	?HD:6]Z
kl	oE>7&?Z
kl ⏎	bWCA9GL
klaar	R>NT<HX
klaar .	Y4JE2Sa
klage	YIHU>I;
klant	RPJ;MSI
klant :	9GOYbNI
klant ⏎	Z/P5R9Q
klantenservice	OAP=QGY
klantnummer	S<AQWFE
klantnummer ⏎	P@FJZFG
klasse	MMHOJ?W
klasse b	b=JBEKV
klavier	_RX8<@>
klein	fWGH9K:
kleine	=NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	RX8U2=L
kleingartenverein sonnenhang	J:Ba=DZ
klick	QOf=;G<
klinikum	OUF2aB9
klm	WQHE7G[
klm ⏎	SSLE8H]
kloofnek	UCH>WJU
kloofnek primary	VEI>WKR
klopt	J@TWSJD
km	aHE@a.N
km h	eIH=I?H
km ⏎	aXP8R@)
knee	N:W:a<R
knock	[[?K4X.
know .	a3PR>XP
know by	"BQ59Ox
know that	MJBAdEH
know where	K>RB<Ld
know you	LaFY<S5
know your	a9T@[L4
known	9[U^DLI
koffie	>aO@98T
kom	US=51VY
kom lang	P[;KG]8
komen	DL3P[O]
kommen	Z#n@<X?
kommen sie	E3_HEZS
kommt	FMQb@?L
kommt am	Z3KTGQK
komt er	dQOF8IE
komt op	Z5XA?=S
konnten	^HIU=MG
konto	Z,8tQ>&
konto .	C<Cw<6+
konto ab	HEE6jD@
konto abbuchen	fNMJ;NL
konto de	.A@NoKB
konto ein	QVa;NK;
konto ist	eBAANK;
konto ⏎	K:TU9J^
kontoauszug	8F=6DBp
kontoauszug ⏎	A@AD:Hf
kontostand	]7=54E^
kontostand ⏎	Z;?;<FZ
kontrolle	?1V5U9j
koper	[VJ9KJF
kopie	T9V,X?R
kopie für	KFKC]M@
kort	J?E4ad.
kost	R;a/Q2V
kost ¤	OMU9[</
kosten	UI9[G5U
kosten daarvan	dMJM?OJ
kosten te	aMJNENK
kosten ¤	XPDa=A1
kosten ⏎	PDGb7F5
kostenfrei	HCIFHCa
kostenlo	8L_HARW
kostet	V@a,L'S
kowalchuk	FU:aaC%
kowalchuk ⏎	RZ??_:4
kowalski	X<Q:KD[
kowhai	I>]BGIa
kr	t@%KI""
kr ⏎	d'/OX,(
kraamzorg	DUYPWJ6
kraan	aAVP9EB
kraftwerk	PW7FOFZ
krankenkasse	?#CXb,P
krankenkasse ⏎	L=BZNBS
krankenversicherung	RBHM5I]
krant	@dJ9S=C
kreditkarte	D^OBTE?
kreeg	DH@?eKX
krei	aYLJ@K;
krijg	HHCaNU1
krijg je	5KFaUV6
krijgen	Y@NP:FQ
krijgt	'^<pAXH
krijgt daarover	E?OKPM_
krijgt een	j@H?AMA
krijgt nog	KFH_>MH
krijgt terug	=JLdDHI
krijgt u	1_KMWWI
krijgt van	Ce<R4EK
ks	QUO@PKM
ks jo	KXQHXK;
ksh	w(3WWR"
ksh .	X>H?aU6
ksh ⏎	h1=RLY)
kt	Ue<JIC4
kt ⏎	RbEEJE=
ktr	PJHE@K[
kuiper	J:Af9>I
kuiper ⏎	KAEh@@:
kulkarni	8=IaUGU
kun	YXDY>@E
kun je	YXDY>@E
kunde	ahF=@;,
kunde ⏎	UcP@6G5
kunden	K?LVWJT
kundenkonto	L@[JZM@
kundennr	aNKNCOK
kundennr .	aNKNCOK
kundennummer	FNI:bFD
kundennummer ⏎	FPM:^GF
kundenservice	[@aIMNB
kundin	>^SR@B<
kunnen	^KR?;AV
kunnen wij	W>JKCJY
kunt	ITG3_RK
kunt de	E^Q=XD:
kunt u	H>E<c[M
kurs	Z;BCVDC
kurz	Mh@;K@H
kv	LL@V09T
kw	AIERTaH
kw ⏎	ZA?[WI8
kwabena	?VFN>F_
kwam	TK7YGEX
kwartaal	N+Y5fDD
kwartaal ¤	L8F?dH<
kwh	Xa=HQH8
kwh .	?_[B=Q4
kwh ¤	L;;PZGU
kwh ⏎	[T:KU;;
kwijt	J:UR[H>
kwijtscheld	9ED?mK>
kwitantie	W>A9]I?
kx	KPPRB:X
kx ⏎	:EOCNCc
kxd	U]IDKI@
können	OOZ;OLK
können .	F/j<=Z4
können den	K?TV=JW
können sie	DaL@^0I
können wir	eZ591FW
küche	VEI@3ZX
kündbar	8(w=O8,
kündbar .	IB^KRJ@
kündbar bis	@1qE>@@
kündigen	mPY3*::
kündigen .	KTU?2CO
kündigen sie	/1zGD?6
kündigen wir	w87:5H<
kündigt	@SPDQKU
kündigung	9Mb/];=
kündigung .	RVGJWK=
kündigung bedarf	Mf;JBL;
kündigung bis	>8mG9G9
kündigung ist	+P89]?[
kündigung läuft	I6jLEME
kündigung muss	I@eK?I:
kündigung möglich	J?cMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>dNFNG
kündigung vom	BcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	@AcDEAN
kündigungsfrist :	O<aKCKR
kündigungstermin	:7gCHB>
kündigungstermin :	>8hC:B?
kč	a%)KF(P
kč ⏎	O*.QU-V
l	<JFIT?j
l .	?MOaKQJ
l febbraio	V>V>PJV
l x	aVL?BCQ
l ¤	V8B5]=5
l ⏎	QE6I99i
l'a	=NIDSH_
l'abbiamo	:TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8T3
l'accueil	[fEE6FF
l'acte	ZGES>T>
l'addebito	V7X>YF6
l'agence	FdGGKG<
l'an prochain	aXBI>IO
l'anno	Q>aHNIF
l'année	L<XPATV
l'année ⏎	UQJ@7EZ
l'app	E[G@RFR
l'appli	]LGFVJ=
l'argent	cDZ=?G<
l'article	I@aNVN@
l'assemblea	B?WF[KS
l'assemblée	V=FQ:>a
l'assemblée générale	W?HR;?X
l'assicurazione	hEJI9JD
l'assurance	b[BD<JA
l'attestation	?[IBMDZ
l'autorisation	RC?DVIT
l'avance	bAgE=J5
l'avance .	OF_JSL>
l'avis	E>P<]JV
l'avoir	TWE]BF<
l'eau	JNWC9B]
l'eau sera	JFHGFDa
l'enfant	eTDH?FE
l'entrée	QX=F?TT
l'ha	;5aCaHL
l'hiver	CKZ?QRP
l'ho	c4J>YC5
l'importo	;BCjMH<
l'importo entro	eLKF=NH
l'importo sarà	6IHa^KF
l'iscrizione	TVSJ@H>
l'ordre	gY@<5FJ
l'ordre de	jGHF;KC
l'ufficio	KNZ_7G:
l'ultima	O[@JALW
l'échéance	OQT;[C.
l'échéance .	WUPBDM?
l'écrire	A=mLFND
l'équipe	@RZR=9W
l'équipe de	?MWC@Ea
l'état	FJC[=Fa
l'état des	FVEaFJ@
l'étude	]:>JRNH
la	XTI:RCa
la administración	_@RJCMO
la app	XJa>;F9
la aseguradora	S[G@SJD
la baja	>MiPQF(
la barrière	D]PJGI@
la boîte	^UW@8F<
la caisse	V:[3^S.
la caldera	?UTIYK?
la calle	CWDIQ@[
la cantidad	@GH;iH6
la carta	DQD9aCQ
la carte	WYDY1=D
la casa	Hi3A5F]
la cláusula	HCaOMOI
la cobertura	^KPNFJ<
la compañía	T@NRGNS
la comunidad	m;SB3IJ
la consommation	N=gOLNE
la copertura	_:QKDNG
la cotisation	h;_E4G9
la cuenta	[=N^?@G
la cuota	a=^DEBC
la date	PDO@SPV
la de	TSMGYE8
la dernière	LZWI@J?
la derrama	PCABbK1
la deuda	aE>IQLU
la deuxième	a>BCWY9
la devolución	ABOaUK:
la disdetta	AOfDEH3
la domanda	@Q;=@Bb
la duración	Hh<GKK9
la empresa	VEUMUN?
la encina	X:MCKKX
la factura	JALbKCM
la facture	VE_0QBC
la fattura	U1Z7YG4
la fecha	V@PSSLN
la feuille	[VTFCG<
la fianza	Ea?V3CK
la fin	TMdE;J=
la formule	=fFKFU<
la fornitura	mHGD<LG
la galette	aLPB8YA
la garantie	GaEILUA
la garanzia	=ZJA1Kb
la gare	N2TCZHR
la haute	HaIFPFG
la hora	Q;RaDMH
la informiamo	<W[NDNB
la invitiamo	pICL4NJ
la invito	aMJKGNK
la junta	];>;]FH
la lettre	@GQaHDX
la ley	m<HG:N@
la ligne	D?>C_IX
la linea	HYHDYI?
la lista	SWHX:DI
la location	OcFEAL9
la línea	b;C;JFN
la macchina	Q>CIUK_
la mairie	DAQA<Ae
la mano	=6Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@L[[L=
la misma	F[=^7IV
la mitad	[VRJJN;
la mutuelle	^gAC;G9
la même	KAXE]L?
la notification	dMDMFOH
la nouvelle	ERW>J]9
la oficina	>^HY=HE
la otra	W8fKKOE
la piscina	H^JFSJ=
la place	GP^A5ZC
la plaza	NE[>?F[
la police	_FQM@NI
la polizza	aDb9;B1
la porte	@DLF^KT
la poste	aLXH:MB
la potenza	eKDLDKK
la preghiamo	cQG<PJ8
la première	Ua.=RAX
la presente	R;L^JHP
la prima	TRIMUL;
la primera	a4a;9P8
la prochaine	aa:FBKM
la prossima	T5^Z:K=
la prova	6OfCE;9
la présente	bIGFKT9
la próxima	EJdFOLJ
la période	=>gVVK:
la póliza	^OVB1F=
la quota	d1IQJBG
la rata	D86[]D:
la reconduction	O;eMBJ?
la remise	O>CD[J_
la renouveler	BaSKEF4
la renovación	2@nG=C7
la renta	2JW9aCX
la revisión	WZNHQG;
la réception	Q<aG7Ja
la résiliation	YBFFWB>
la saison	CJgH?IG
la scuola	<^QH=F8
la seconda	W;>FSLX
la sede	>86TWIe
la segreteria	BLhAXC0
la semana	@;eKLIT
la serrure	IXGI[K<
la sierra	@<SAZJY
la signature	bBCAVM5
la siguiente	?<fETH:
la solicitud	<]E]:JL
la somma	Q:>iE=,
la somme	F<A[aD5
la source	4FIa2J^
la sra	H?PASZQ
la sua	EXBZO6L
la suite	HWaCTE6
la suma	aDTGGNB
la suscripción	BZZKDJ@
la suspension	aKLIEME
la suspensión	cNJHFNG
la tarjeta	KHX8QIa
la temporada	7RhG@K2
la tessera	YBHBZN@
la tienda	aG?9V[7
la trésorière	KHLFaKA
la vega	OR@[<LV
la venta	9bHT=MM
la visita	T[RG<M=
la voiture	;XKJ]LF
la vôtre	H?JD@Hc
la web	P9[FNKT
la última	F]EaEJ=
laat	>JaH;:X
laat het	1OaXJC9
laat weten	?R_GEM;
laatst	LHY[JM?
laatste	CX_BJI@
laatste dag	-]]2SX*
laatste op	LGbVB?:
laattijdige	ZIWL<NH
laattijdige betal	ZIWL<NH
lab	RUJG7BX
label	V[K@Q=L
labor	A?Q2Y7b
laboratoire	U;H9R?X
laboratorio	PI93U;[
laboratory	[?LG3Lb
labour hrs	aFLBOJ?
labrador	POTH@KV
lac	@]QY@<J
lacombe	aLUR5IE
ladder	HJOaMT=
ladi	WO@A5SN
ladle	:bR@>^3
lado	2QaISGT
lads	_7>:O7^
lady	V=QGYS=
lag	@4BPaUS
lage	UGNW4I[
lago	V;_:JAO
lago ⏎	UHTHXL?
laisser	9?Z?TLa
laissez	@AZLZTQ
lake	XN>2MOR
lakeshore	PCJ>U@Z
lakeside	5K?7SdT
lakshmi	bAFKIT;
lamal	GJGUaN?
lamb	QT@94YN
lambert	VKL<VFH
lambrecht	a;LKVI<
lambrecht ⏎	U?JO[J?
lamp	O5Ua+XR
lamp ⏎	P8Uc;DR
lampada	TD[IRH@
lampade	]LXG9M?
land	AN7VQ7_
landkrei	Gd;7[;D
landlord	.j4_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ%
landlord may	G9ROMNa
landlord's	FhB;6@J
lane	BDK8<Eu
lane allotment	AOAF2Jg
lane primary	ABLJSJa
lane surgery	B@JJIIc
lane ⏎	QRIE%9d
lang	F[N?:cA
lang .	PZEXJM>
lange	DdGCSI6
langer	C0gA?I[
langer dan	?>[BGJ^
lantern	2Q;<W]O
laps	c[KIBU"
laps on	^YO>PL,
lapse	Ce:6@AI
lapse on	JOE@XIQ
laptop	KF]6?d0
larch	7^=N[MP
large	T5ADBY[
larkfield	SR[SW;/
larkmobile	BCFPWZ1
larkmobile ⏎	BCFPWZ1
larkspur	O=?C^ZC
las	LNOAFBc
las :	=^F=C@a
las clas	H<EXNJa
las cuota	^AFC4K]
las h	MRWX9FH
las misma	COaMKN=
las molestia	B?BTWKa
las obra	OV:IWKT
las part	K2kKON<
lascia	EOcJEK=
lassen .	;SJ[ALW
lassen sie	TQQC@DR
last	PYI.XFO
last .	6^>BNf4
last chance	JM^C6Z6
last date	u3@335M
last day	7LLVXZL
last days	YcGE>E;
last lesson	Na;ECBW
last of	>^ZDWI6
last on	T?J@aG6
last one	WVP8R0>
last payment	gBJL>Y8
last three	ZaGMJM;
last time	RCA6WJW
last two	W^@AGF>
last until	6dQA86K
last visit	X^@EAKJ
last will	9>JFEJj
last year	fIH2O7N
last year's	F]>?44[
laste	mCI93J>
lastschrift	B+8)y:K
lastschrift ⏎	9CMClIC
lastschriftmandat	j@?>HD?
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	M<FG_J>
late	^,FL>W[
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	aFRKOE8
laten	Ad;E^FB
laten weten	WY>KIMV
later	aCkM4:>
later .	PXEIL?R
later is	RKWD9HX
later than	d4iT,D;
latest	f"OK9XF
latest .	g.Rc+2>
latest by	[G;CAIV
laufende	;XaG?L3
laufzeit	8a[:EIB
laufzeit :	H[V@A@C
laufzeit bis	<[TISF<
laufzeit monate	>WOMF[>
laufzeit ⏎	J@dOFOD
laufzeitende	F8kK@FB
launch	U>V>L^:
laundry	8WDN@Dd
lausanne	G^U=YH8
laut	O:SXS@N
lave	@a8<Q]6
lave linge	;kDE;DC
lavoie	L^Q=PKC
lavorativi	MFfMCMC
lavori	NQE2?La
lavoro	YJ87LAY
law	S]LR/<M
law ⏎	PELa@J=
lawn	0RX5dSN
lawn care	;Ba=RRZ
laws	a>TEJMQ
lawyer	HCQEEb8
lb	=eKGRF<
ld	F@K@^@_
le .	WKQbDD.
le :	FaMLG@M
le août	W^LC>IB
le au	fFC@?IA
le avant	R;]^A68
le avril	=POW=LY
le bail	LMfD?G1
le box	7eRB@J>
le bulletin	Va8<aJ8
le bureau	KMKJ_L@
le certificat	PZ>CEIS
le chiavi	Q[G@RK?
le chiediamo	dHOC;ME
le cobrará	=:H[OHa
le comité	JB]W?KI
le compte	T:>Y[A.
le comunicamo	VQ>Y?KU
le contrat	QBlRKG)
le copie	@RHHEJa
le corresponde	@BMcOI?
le damo	EX7c@G<
le devolveremo	<YHaBJ>
le dimanche	=?X@BcJ
le dossier	e@>>AFU
le décembre	NDBVP3_
le délai	L>HXVLU
le er	[(I,U@f
le et	UGOP:J[
le faire	E@WMEOa
le fatture	XSPU=NG
le formulaire	d^?B=E<
le février	GNS@LYN
le ho	^Z>EHM=
le informamo	NO77YFX
le janvier	MK@SQIW
le jeudi	HMINNb9
le juillet	WOWA6=Y
le juin	@MdC=FR
le le	FSMH_I<
le locataire	ZFb<EJD
le logement	C:]JUM[
le loyer	eJR@1HJ
le lundi	VN]J>W;
le magnolie	V@VJCLS
le mai	ECRBGUa
le mardi	JMP@N8^
le mars	IaPB7<U
le mois	GOKaGL>
le monde	NNTJUV;
le montant	e;LCJJM
le nous	9]XU?H@
le nouveau	L?MKXLX
le novembre	a6@VB?K
le numéro	ac=I?K>
le nuove	Y@VJRJD
le octobre	TLIR;VS
le par	<VD5fFY
le petit	:KaD<IS
le premier	H=S^@V@
le prix	M=fOLNJ
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	hE@9ID:
le recuerdo	Q^MKOM8
le renouvellement	@?kI?F=
le ricordiamo	UXMS>KC
le rogamo	qVFE/MA
le règlement	jCT<<G?
le samedi	Z<DHVZC
le sarà	8ESg?M>
le septembre	QB=HXHY
le service	UcD=4CX
le solde	lF>DLH?
le sur	<HEDFj>
le taux	aMQIBJK
le terme	?C^HZKG
le trésorier	E?BBaGU
le verrà	=HNaSLJ
le virement	>EIi=KE
le ¤	TBF3UER
le à	RJURO8J
le ⏎	QZDOK;L
lead	V6JDN_H
lead to	MCL@9aG
leaf	HME:QL[
leaflet	C8KTEh;
league	YIH>[N6
leak	JZ>R]7?
learn	A3L=LfN
lease	&z^)?19
lease begin	RW9G>B[
lease ends	?XaL?K/
lease is	O_QDAK;
lease of	?XBHaIU
lease renew	F4QONNa
lease ⏎	;ZBJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTK
leav .	NWTGUK8
leav us	K/XWKFY
leav your	kBC-P<0
leave	FIgSG'T
leave .	DPe75;^
leave at	C9GF[Gc
leave begin	?8He>EQ
leave it	pA?P?5?
leave the	H:c9BUT
leave us	47bdQ>9
leave your	1EL9h@[
leaver	AX[UIL?
leclerc	aVX0F9A
leclerc luc	_PFG;JP
leclerc ⏎	MVR@Z?<
lecteur	EVRSN=L
lectura	MJ@XO@Z
lectura actual	cMOJAOL
lectura anterior	bMOJCOM
lecture	9NK>BDf
ledenvergader	aE?JAMS
ledger	J@CBeB4
ledna	I?E>bF:
ledna ⏎	I?E>bF:
lee	Q8P;FKa
leed	I^IEN5W
leed ⏎	ZU@GRGK
leeg	Bb>JGMN
leer	URRC>WC
leest	<ZTFADJ
leest u	CLaKFK@
left	:uDTMH0
left .	9_K0S^)
left :	@eVIE26
left after	RXB><@V
left for	f=S5EKT
left in	Z3]@FDX
left of	GB^GC@a
left on	3kBSO;1
left over	26EaYIX
left the	VUM:XD8
left to	3BT<b=a
left us	6aI[DH:
left ¤	bBPV5L=
left ⏎	Pu2O15-
legal	RCQG+][
legale	f/L<QDP
legen	-_c?7T1
legen .	;U_HFI>
legen wir	6YaC<X8
legge	UN]L@LE
leggen	W>ADFc9
lei	MRCZH;T
lei per	M=DIdKD
leid	8BFbSEO
leider	bb:R/;L
leider nicht	HaHU4=K
leistung	i:5DMHQ
leisure	@LX?W>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCVX==Z
lena	Ph>S8A5
lend	8k?U:;Q
lendemain	K@^MCJV
lender	EYE?8Fa
lening	TPA44<Y
lent	ZK<U?ZE
lenz	RDMBD@W
leo	e;VO7=B
leonie	A=EF7Fi
leopold	:_Ra9GG
lerato	X^KBPI:
les	a:B@WRR
les compt	SV;a<<9
les deux	TZCY?V6
les factur	CIaLEMV
les fond	THREXC?
les frai	IO<:0j8
les jour	_?MSDTK
les parent	IHQMaM8
les pièc	bBNDDKF
les tilleul	Z9LD8I^
les ¤	f50YV9"
lesen	?DRPBa>
lesen sie	F@UXGWE
leserservice	AZP@@X?
leserservice ⏎	G;eKJJI
lesgeld	9PaJXJ7
less	E:S]Qd3
less %	;AQG_[D
less than	=OaY7PM
lesse	LTP[DL?
lessen	QSU@PSE
lesson	QD]&CdH
lesson :	cERB@E=
let	RZOC;?T
let it	SKW418d
let me	>YOMRRR
let op	YMJ=6c;
let the	KLKQ]=B
let us	]NWP%CK
let you	JhE=Z99
let's	lSE@?@5
letra	aXPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@OEIZKQ
letter	R5E-mBa
letter .	e>?+FM[
letter is	?9aO^HE
letter of	88A<mAW
letter with	O?FZ?J]
letter ⏎	M=J9[ZN
lettertj	PQKLZL?
letting	IX8YV<>
lettre	G6sLPO&
lettre recommandée	Y;fGHK6
lettura	Q;A8E;l
lettura contatori	=AKJGKc
letzte	a[F7ECG
letzte frist	_=A?5IY
letzte mahnung	bG=KRLA
letzten	KW<@WFV
letzter	BSb06Z?
letzter tag	5Da@<]G
leuk	?X9?[Db
leur	@YX;VBO
levante	X-?2I?e
level	LXUN/.Z
lever	ES;]=X;
levi	VGW9UCL
levy	j559[CB
levy for	d=D;S<=
levy ¤	[VD>P@A
levée	1BDUOJg
ley	gKFGNM;
lezer	R:N=^E5
lezioni	b)_;IAA
lezioni di	i3A>EE@
lf	O^IGKJ@
lg	cV<P:;4
li	F9,ae3C
liability	V[T=PA9
liability ¤	@]YLJNC
liable	l8^>7E7
liberale	6KQPdG>
libero	7HQ@J?f
libero ⏎	A=BENFc
librairie	=K>Wa<D
librari	QNE:P:Y
library	RC.<M:j
library ⏎	[DB@D4Z
libre	.NH:7Xh
libreta	^KECZC6
libretto	:=YC:Ah
libro	;MDBJCh
licenc	:_WK[I9
licence	RhW4FG+
licence fee	[P@BNIC
licence for	BdPLHH?
licence is	aMLE6;S
licence no	Y?CHXFY
licence number	[KHW?HP
licence renewal	a^BJAM=
licence ⏎	a]:;PO%
licencia	;dU?HCF
licencia de	>a[D>E;
licens	]SA=Q<F
licens ⏎	XN?BMBS
license	Uf?A5X:
license ⏎	GmHHEE1
licentie	9WcGEI9
licenza	:aaE;AA
licht	W<E3XEU
lichtbild	?l<DCJ7
lid	_N^5GN(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	HZVC7V=
lidnummer ⏎	HZVC7V=
lieb	REEC^H@
liebe	WDEaO'N
liebe eltern	XLS3KBP
liebe familie	SMMWOC@
liebe frau	YaLU%<<
liebe mitglieder	Y@<IaK;
lieber	CaIbK7-
lieber herr	Nb8[EA;
lieferschein	=49j-7I
lieferschein ⏎	86:j-7J
lieferung	Q,T]?[>
liegen	OOLZ:[C
liegt	WQPN2GW
liegt bei	dJNH.A[
liegt nicht	dIJF>ME
lien	aHJ6+TV
lies	@DMKeNC
lieu	?EG?eWM
lieu de	8]HNI_5
lieu le	L<X@b8D
lieux	DaA_CI?
lieve	74NCZCg
liever	RSk@->*
liever in	cNIKCNM
liever niet	<LgE?E9
life	1G.cERc
life .	C/DKFRn
life assur	>UFVNJR
life assurance	N=IIRNY
life cover	[aAC:H;
life ⏎	>^:PFRN
lifeboat	2@IUYCd
lift	_"M&PJg
lift a	X-YAX@U
lift maintenance	M<fONN>
lift out	O=CBVGY
light	WKC;G[O
lighthouse	RJZ;W>M
lign	NaSLDJ=
ligne	SKFCH1_
ligne .	[7[VOC6
ligne ⏎	aIGDCKS
ligt	D6NaE;T
ligt klaar	TJ8^BGM
lijst	VWTBVE7
like	PAZ&BMh
like .	J508-an
like a	.a-@aXR
like it	[=];R7T
like the	X1d^:D4
like to	BN_8/@a
like you	=aZITG8
like your	S2YFE[S
lim	QHVIO>V
lima	PNHb2;F
limit	L_P=0aG
limit .	TNE93aL
limit ¤	DXK<[LR
limite	YRVEOD'
limite :	Q]CAOF>
limite de	U;YPS?5
limpieza	i2I9K<P
linde	YS;K>A^
linde ⏎	X;?RCE_
linden	?NFS@aC
lindenau	[@AU<L[
lindenhof	aKA9QDG
lindenstraße	A<ADEFf
lindenweg	:?<UfDG
lindenweg ⏎	?FEWaE<
lindgren	;;KS>Eg
lindner	U;FSUA7
lindqvist	VFO3STM
lindqvist ⏎	<MJ=fIU
line	C[:=GRa
line is	NQ9XEHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>ADV
ling	?bL[CD;
linge	MeG?=KL
linie	R??EPYS
link	F4IH3uR
link .	LYXB3a8
link ⏎	O=YKKFU
lion	EA>;8Qh
liquidación	bG;Y?Q?
liquidación de	a9=UDSH
lisbon	D=FRZ:Z
list	S<Q&[JX
list .	RAX>bE8
list for	N04>X4m
list of	7ZN<?Bb
list ⏎	B@DD;Pb
lista de	Q];KEMT
liste	CeNB;EI
listino	gHXD>J8
listo	^KUG@LC
listo .	aLQH@LD
listopada	jMOB;OE
litoral	R^@P4AG
litr	V@G:XRG
litr ⏎	WBKQQD;
litre	^IO<=WR
little	P?<O:Ha
little acorn	K7AQS;]
littoral	B<6YW]W
littoral ⏎	GA8GZV]
living	1@Ob8^S
livraison	:0LbDWI
livraison ⏎	5:GhV;>
livret	3?E4/6r
livré le	[QHN8=Q
lizenz	;bY=???
liège ⏎	=aYFNJE
llamada	^=[H@KE
llame	KXK@LAT
llav	<a@aMJG
llave	SPMaDH>
llc	UZEL)RK
llc ⏎	RTHK2UN
llega	;Sa]99@
llegada	5PL>bFa
llegado	X=aMFM@
lleva	AZYM5UA
lleve	]I<CQCQ
lli	<SSAbG>
lm	C^>CaG9
lm ⏎	A]?HZH@
ln	@XLHCJZ
lo	LZTWT=2
lo contrario	U-c:JKQ
lo de	S8XW8GP
lo dica	/WXB=?O
lo hace	aVELBOB
lo que	PaCQLF=
lo sportello	BTMV?LT
lo stesso	L@VLXKE
load	Z1a^7BN
loan	BO6=UNa
loan a	HZH;WF>
loan number	RSND@MW
loan ⏎	TGJZR:A
local	@L>:MbZ
locale	PSF>[AG
locataire	S[ZNA>0
locataire :	aQWI6K@
location	YhN82?>
location :	JbJKAHM
location du	dRBD5LN
locatore	FaKICLC
locazione	<hIH@K:
lock	WaL'YP+
lock in	JaN>:a/
lock up	SCC>ZO:
locker	KaO3a>/
lockridge	]k7Q&+>
lodg	Z6=SUU7
lodg by	p@B;HG;
lodge	Ka<XR/B
loft	I>>MS[U
loft ⏎	MJLUWM=
log	T_I=I>C
log in	UaK@KC5
logement	PMQMQ=M
logement :	a=UX@LB
logistic	>5JZPHZ
lohn	BV<N<C^
lohnabrechnung	?AGfE@<
lohnsteuer	,0;i5:Y
lohnsteuer ⏎	5?HVADY
loi	bKSFHL@
loire	Y6LAaDR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	NUBVO[6
long	LVG-OJX
long .	Bk<LFF;
long as	HFW;X5^
long term	N@MICLc
longer	Hh@AaE2
longer .	GaD<ZCC
longer be	JdFMKK<
look	KX8WB<V
look after	LfLLMB8
look again	?=KNXHa
look at	6a;XICT
look for	JYI^9HF
look forward	VNMJ7Da
look out	X:Gc7I<
loon	d?E^8H7
loonheff	9<Fa=EQ
loonheff ⏎	=>GZ@HS
loonstrook	CC@bMB4
loopt	:lX6=L9
loopt af	<v@;.A%
loopt de	_?QOKOI
loopt het	@8jMGKC
loopt t	=;L?Y_1
loopt tot	IfSK>CB
looptijd	-cf?CD0
lopen	JOO@]LC
lopende	>/vK@L7
lordo	/8Wn:CF
lordo ⏎	?HVaFJ=
loredana	R[<ECHT
lorraine	SBI<ULT
lorry	RU?;NET
lors	CCS]=AW
lorusso	WCQZ@H?
los cinco	MMQ^=G?
los interes	[UVD<I<
los primero	@LSFTVR
los que	H<bKNLS
los recibo	X>FH]J:
los vecino	OA@FOKa
los ¤	d@;@TD8
lose	@Q:KQ3b
lose you	=aC?]D7
loss of	R<YJEJa
lost	AxM.>;G
lost .	Yk93E7-
lost property	R=W?ELY
lot	b9TBVL8
lot .	KJ>S8cB
lot ⏎	^ET4R7F
lots	m1:H/X@
lotte	YWRB9DK
lou	M1T8[7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aCMJ]9A
lover	:1GA?p7
low	P1IWCQZ
lower	VO^R6KG
lowther	?ZLa=DK
loyer	VTL(TQB
loyer de	b,R6UC>
loyer ⏎	H;E@cJD
loïc	SaTK@E;
lp	3SI^KBU
lp ⏎	4RJaFBW
lr	UcFDJH9
lr kxd	U]IDKI@
ls	_[G<TGG
lsv	L9M/fA6
lt	]eAH8H;
ltd	MESaS?F
ltd .	TMN>YEH
ltd payslip	@HMgLK?
ltd ⏎	R@JgPBA
ltda	DNX?;L_
luc	cF^@>>=
luc ⏎	g8NQ=I=
luca	E_NKM=L
luca ⏎	?[ZJ:IP
luce	V[JGQ:5
lucia	;EMXZMZ
luck	49IcZCR
lucky	8DLRCg;
lucía	QEPP@Ja
ludlow	SKPH@ZM
luego	UBaT3B?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	]^CA4EI
luglio	<bN@3@S
lugo	P^?JJFD
lui	BH_UX=G
lui même	MM^MIN?
luis	DT9[SGO
lukt	bHLKAMC
lukt dat	aLDNFOK
lumen	HYAaNJ9
lump	B6>cW>O
lun	CKIDWAa
luna	Sj8?4;K
lunch	69?41[s
lunch ¤	@KN?;eA
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	MFaOEPL
lune	VEZI*<Z
lune a	MQKX=HS
lune de	]8^95BT
lunedì	FIR7?Wa
lunedì gennaio	LJ_E;GU
lupita	YCXJ=CZ
lust	=OXX<GT
luz	JS@LFJ_
luz del	TCOZ7HX
luz ⏎	SDKE;Ma
lycée	C@EUaDV
lyle	J=MC[VQ
lyon	2QF]U>_
là	V7[>GRT
là .	Y5KRBZP
länger	OMTZ7LM
länger als	STL]<N=
längsten	[ZI:<CO
längsten .	iLDDBLG
läuft	4jY8ID=
läuft am	R^J;OAB
läuft bis	=JaI@GK
läuft der	OGcJ<LA
léa	KFV@UDS
légal	aNUI;JH
lì	lU3IOI@
límite	_QS8@EJ
límite de	XSL>FKR
línea	N1:M[8a
línea ⏎	?8=NY=a
líquido	47Eo/?I
líquido a	<@I[?FS
líquido ¤	<CKh>G:
löschen	>;UEUKa
m .	JRAG]<S
m :	aMeD8F7
m december	M7:^3_7
m februari	11KYTXU
m januari	:HR=A]S
m n	JNR;aHE
m pesa	S<DdU;4
m ¤	M7NKYCW
m ⏎	JbJY3FK
ma	Z1H7HDd
ma part	aJHNJMH
maak	zR0>7@;
maak het	v?>6.G<
maakt	k<G=<BR
maakt u	cGLGGKE
maand .	=KPbILO
maand van	L6gJDJ;
maand voor	BUaOJK;
maandag	O<a?ITN
maandag januari	LMXAPV>
maandelijkse	=CES<Ia
maanden	PcQ7HU7
maanden .	RIZD?UL
maanden en	Pa?HOL?
maanden na	aCQOBOK
maanden voor	L2MJ^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96DL
maar	d4BPa>=
maar niet	SICIYM?
maart	FJYO9I^
maart .	=QNGMWW
maart en	aM]F9H:
maart ¤	UCIY<U@
maart ⏎	NaFO<4V
maas	;=P@>Xc
maat	43HnO@;
mabel	FX=BaEB
mac	<aW@<FP
macchina	N<JHSJ]
machen	2mYK3?'
machen wir	@k5E?E;
machine	2aD=J5^
macht	nOY.0?0
machtig	^>F<XH7
madam	CkHP<a-
madam ⏎	OVLS>^8
madame	EV@RMKW
madame nos	PQ?HZNQ
madame ⏎	BX:XVBK
made	@I3]VJZ
made .	Y?H8SBR
made by	LCL_6KQ
made for	<NSRXVJ
made on	3WAXX>Y
made the	YUIB]H4
made to	F=AHDUX
madrid	PZ?89I[
maes	KQHO]B7
maestra	Q>KD?CY
maestro	F^MWNC<
mag	Vl6FT;3
mag .	aYAP2D?
mag u	@cOHUJ8
magasin	DDT9?Z_
magazine	ZFX?W>,
magazine ⏎	a;XEKG8
maggio	ITZ9DQL
maggio .	TT[CJD4
maggio ⏎	CBNF<[]
magister	]aHEIM>
magistrat	[@C<X?K
magistrat court	T;E@aCN
magnolie	V@VJCLS
mahnbescheid	gIKF?JG
mahngebühr	aGBLONC
mahnkosten	TC9GcM>
mahnung	g;1<cG5
mahnung und	aKCNFOM
mahnung vom	IGAAeJ@
mahnung ⏎	kGCHBJC
mahnungen	hJFIBMF
mai	GOIG?O_
mai .	HKO>PI[
mai ¤	OIF[JE>
mai ⏎	8aCC@OO
mail	FXajAF(
mail .	TFaWS?9
mail a	SSJOaK6
mail by	;?GbQBI
mail genügt	ABeLIMG
mail it	U>D^7DG
mail to	h-S8NB^
mail you	2IKf5I_
mail ⏎	P^;aS9+
mailbox	ScEY@E:
mailtje	UPVI@HG
main	RHO4GKa
main d'œuvre	[YGDGS;
main in	J@IMKIe
main ⏎	CEFCGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	l2ZK%6Q
maintenance bill	aLNNEPF
maintenant	=aNKNE:
mairie	IMKBQ3b
mairie de	LRIHU8U
mais	]EU@H=P
maison	WD?R3eD
majoration	GJI?V_C
make	mO@?AFH
make a	Od@BI>8
make check	jNOE@OE
make it	a;HT:QH
make model	GdNKHN>
make payment	cKOK@LG
make sure	cOL:Q@2
make your	f?GC<EW
make ¤	UAHTVB=
maken	Q26c9<]
maken .	a>K6QDV
maker	0^J9Qa7
making	DSI>;bH
mal	RB]VUC'
malabar	?XC=CJV
maladie	ERONaF<
malati	VDCWSL<
male	Q?MS7Hc
malerbetrieb	UCIUTC;
malgré	gA?G8KR
malgré nos	_CDK@MU
mama	e85X06O
mamani	ZTSM1CH
mamani ⏎	_AHTEL=
mamá	V=VI:IV
man	^*NK%S]
man .	[@FCB>[
manage	gOH@:GE
management	WSE=MKT
management ⏎	a[=L4U<
manager	=OSKQTV
manager ⏎	KRZUQM9
manca	PVS;KBN
mancano	o;7F?G=
mancanza	OQ[H9MQ
mancanza di	G=fNGOJ
mancato	a<]H;MD
manda	W9H[@FP
mandamo	Z=BXWI:
mandar	V]F8AMS
mandat	Z9G,aM+
mandate	7HA4iBQ
mandi	LHW[;KE
mandiamo	XTRK?KH
mandir	gWE?AB2
mandir college	_[IACE9
mando	NK_M1Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ;XA:
manon	K?aZA@?
manor	Y;KDB[G
manque	h))X":Y
manque encore	cBDD9IU
manque toujour	kAADAJ@
manteaux	GHHCVc:
mantenimiento	WN[@NF4
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGc
manufacturer's	ARFDDa?
manutenzione	?S_E;RJ
many	BID'URc
many thank	Q=OBXDN
map	?TQLDLV
maple	^VS2ENE
maple harbour	XUDD=VQ
mar	UT826Nb
mar :	;VDG=Ha
mar ¤	QHMSVE?
mar ⏎	Re3/EPG
marca	MUU4PDO
march	KaQ<0Ua
march !	EX;794a
march .	Da_>?TH
march :	KA=5M=h
march ;	GDYV8=a
march and	:SaKFh6
march at	Y8dH-5T
march for	>E[GCTQ
march if	W4THD?b
march is	6K@:iAL
march or	IH?9>?h
march so	XEOX;DL
march the	LV@X<Y:
march to	WV=25SV
march unles	^d;:?A0
march will	ZGDXGX9
march ¤	Y9I[MG4
march ⏎	BgD.ADa
marchetti	TRE;ZAI
marchetti ⏎	PMG?]HI
marché	27V9]8g
marco	BSG?>Fc
marco ⏎	BUFB7Id
marcu	TEQEE6a
marcu ⏎	DT[F[H5
mardi	K@Z8=-h
mardi janvier	O3]A8<c
margaret	Tf0Ba'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZX@5
marguerite	GPG;eF@
maria	EWB9[<S
marina	BJX=-]]
marina ⏎	_EEJ@E[
marine	6^FQ;G_
marisol	Li=K;JJ
marisol ochoa	;hCAHAJ
marisol's	R[J]D;?
marisol's cake	O[J]H;?
maritime	Sa===CU
mark	>WRW6BY
market	IUXTQU6
market ⏎	a>E;>UB
markt	@LTNGYP
markt ⏎	IOL>Q=X
marktgemeinde	OQMP9EZ
marktgemeinde st	WVVD@JL
marktplatz	=;MTOX]
marktplatz ⏎	H9AGSKd
marli	aLDSFI?
marlo	V?Y>M@R
marri	1AATBBn
marriage	I5H6]Ab
mars	KIVS15X
mars .	KRaAGAG
mars au	?OJB@Cb
mars et	VE[XL?2
mars h	X@SEBKT
mars kr	O49h0<5
mars ¤	LIL_8DH
mars à	ZGZK>IJ
mars ⏎	SHJ?Q8Z
marsh ⏎	GSZW:BL
mart	T+Pg6PD
mart de	)BP^E>c
marta	]V<NL9J
martedì	^KJ/GNR
martedì e	XREGTL@
martedì gennaio	TRU@Q=D
martin	4L_S7=e
martine	R]EVEK>
mary	OJHa@EI
marzo	AJN<CAo
marzo .	7YT3_MB
marzo al	QFWJ?I[
marzo de	8VMIF6b
marzo e	;ELK<Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	BL?DVYW
maschinell	I9YaIIM
maschinell erstellt	I9YaIIM
mascota	H^RDQF<
mason	gLNB>KE
massage	1gC>?^0
massimo	WP_G>K=
master	]:T@TA6
mastercard	E4I:p@3
mat	@G?YYNY
mat .	=K>[aAU
match	P-AaTDJ
mate	SE8;NXY
mateo	X^K5G>D
material	RC=PIWQ
material .	YSNW>G>
material ¤	RGMR8?]
maternity	=U@m1?<
maternity pay	84Hj;CO
math	8;9L)am
math :	=EMBEIe
math tuition	SGL[6H?
mathematic	Q?LaBEO
matin	9>NWa:T
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	IgHM6@>
matricola ⏎	Q^GHEG@
matricule	ZHNDRL;
matrícula	fh8G3M&
matrícula del	XP@ZBLC
matteo	X?V<HEW
matter	^)P9VYH
matthia	TcCYBG5
mattina	CRDY7>Y
mattres	;MDMYMX
matur	7aZd5:&
matur on	/dTa=@,
maturity	6b]]A;8
maturity .	VP[TEH7
maturity date	6aPZ;EM
maturity ⏎	ULTEWM?
matériel	aOKG<HM
maule	K@F>UE[
maureen	PaT[D5'
max	@XDFNXT
maximum	LAFGCLa
may	PVF=<Ld
may .	GhP7ALF
may and	6:[@_YX
may apply	KYH]@GG
may ask	DaST>BO
may be	aP?,*S[
may cancel	J:dMDLK
may concern	A9LHGMl
may end	3[PGGGO
may follow	iFMJ:KD
may have	JaFARNF
may i	X^LDEH:
may lead	dIMIAGD
may need	?ED=>aU
may not	X_FC:@L
may pay	^FMF>DU
may so	9CUZEC^
may take	V^EX@K9
may we	a:KUW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wc
mayo	C?Z:Y@^
mayo .	IRJI^J;
mayo de	LBa@SBT
mayor	J@C6LVc
mazda	^>=FYT9
mazout	WDE?UG>
maël	]KFE@JS
maître	dI;@P?E
mb	JY@FPYA
mc	jLQC>KA
md	BIEIRGa
mdm	NVTTC:M
mdm lim	LJa[EI@
me	~;P"CL=
me .	SUX</AT
me a	ELa<H>W
me before	[6UC=YP
me by	q(Q*ATA
me know	3WSJHZM
me la	^^E98D=
me le	S?XEBFW
me li	cB<GUE?
me lo	mMH<6>6
me the	KR?C^?H
me ¤	l>K?9D@
meal	U7@HPXX
mean	dhA@2-G
meanwhile	Y>G[=DR
measure	98@W9U[
mechelen	@;Pa_J9
med	9a6#k,J
med .	[I9/a6K
mededel	w-2/7>V
mededel .	gB>LFNI
media	B8>B>Vf
mediante	IKXY;MO
medical	HZ;2IN^
medical aid	WAL9SLU
medical center	e?JIIJE
medical scheme	a2SLHBX
medical ⏎	?>LAa]@
medicare	J9DTO6g
medicin	APNI?Mb
medico	_]:@FDG
medien	K;H=@C_
mediodía	ASTI@MX
mee	F2WP4If
mee .	DC9SLT_
meer	B_:-hIG
meer .	?c6>eG.
meer te	16;<nKV
meet	_#@6GFn
meet is	O?IGEL_
meet of	TGJ=:Gc
meet on	cCV?OAB
meet you	:9GEX]U
mehr	4]N9eID
mehr .	Zp8@CF-
mehr ?	@LfJAK=
mei	LZKI04^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DMaI[H?
mein	d8UFFH5
meine	XKDZ<DH
meld	RPXG>AN
melden	C]B:H@a
melden sie	DaDDGLI
member	F>BbDJa
member .	g5;E3=^
member :	"HEaN?^
member are	>AH^JFO
member in	]@YJJNB
member no	;aEH>KO
member of	X:?MVCQ
member who	E7bUMEK
membership	TaU0P%B
membership .	PC[HSI=
membership is	WMN@-E[
membership runs	LFaMKK8
membership will	=bUIGM;
membership ¤	ZD]E>I@
membership ⏎	]fCE9;G
membre	bWPE:C6
membresía	X<bH8I:
memo	_ME4UCE
memorial	WCEWU;E
memory	>EJ@^C_
mend	W5CU?5a
mend .	VDM[?KK
meneer	=_>VHAZ
meno	[>YHFRD
meno que	a;aLBMB
menon	;@HWCIc
menor	B[YJGK=
mensa	YL62Y8L
mensa ⏎	XYKDOK9
mensen	IV_OKN@
mensile	4dNFQA<
mensile ¤	=XYLDMK
mensile ⏎	EaDJNGD
mensual	%SYWW9S
mensual .	U^ME<KC
mensualidad	[VASMH7
mensualidad de	R?CZYL=
mensualité	QNWL<?a
mensuel	GH<Fa[U
menu	P<e6MML
menuiserie	UBJ5Oa9
menü	ETP=ZAO
mer	GC<;e=D
merci	U0@LcFD
merci !	d:X7:=a
merci .	>;TBhIG
merci de	[F?KRRD
merci pour	4CJ9jDJ
mercoledì	6NSNAQa
mercoledì gennaio	,EO9FWg
mercredi	P<W@@C]
mercredi janvier	NDVB8E]
meridian	=LM>[J]
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AINe>6
merten	OACa:DQ
mes .	7_Z5V3A
mes ante	J6UMELX
mes ⏎	BDaU@W=
mesa	QKL<6T_
mese	8RaNEXB
mese .	FJa3SV;
mese de	^9^JDMA
mese di	F^AH9JT
mese más	5.vLEJD
mese prima	PWEK?LY
mese salvo	EBcOKMH
mese sin	H:THU_>
mese y	F9lKDK?
mese ⏎	@OE[CaO
mesi	>VbIFY0
mesi .	SDeQ-DF
mesi dalla	W@aKINK
mesi di	I_PE=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB^G
mesi ⏎	<SY?0bA
mess	XDH9]J;
messa	f>AC3FQ
messag	a]?E9DJ
message	:JbHa7E
message .	TFVWRD2
messaggi	<aSJ?B<
messaggio	I;Ta6Y=
messe	1;E<27s
messr	WXF=TKB
met %	?JWUUJL
met .	HYP?XE;
met de	dM9N=7Q
met december	QX:PDEP
met deze	AA>TAdA
met een	HVaDOF8
met februari	CQNQV^2
met het	2BVPWUW
met inachtnem	GOaNHNF
met januari	UQPVIO9
met je	@QPLFLZ
met maanden	B@iN@ME
met maart	R?NDfH2
met mei	?fVD7OK
met ons	QFhI=L<
met uw	GRIBaF<
met vriendelijke	<@[NQ[P
met ¤	^AI??a=
met één	R>dMHMB
met ⏎	TPLQ>DW
meter	aMK=O4R
meter .	]VX>VE8
meter read	X5FQ*Bj
meterstand	HB88N?g
method	>T>Hg=T
method direct	'^FIqC?
metr	S[EE;CR
mettre	Y.iF:CJ
mettre fin	Q7eLIM=
metà	_OB?7<Y
meubl	UWGI6;Y
meuse	_TKM=KH
mevr	S;3KPUW
mevr .	S>7NWVI
mevrouw de	N@PALK^
mevrouw hoekstra	?NIGSZR
mevrouw s	DGJNaOJ
mevrouw ⏎	Hc8@Ta6
mews	LTLB]J>
mezzo pec	EAfOLOH
mg	AN:L:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>OEF*U
mi .	45S_7?S
mi chiede	Y>QK;KW
mia	Y7=3^@O
mich	jZ=J<M<
mick	6EFY?Ac
microchip	cUXC5K>
mid	:=F?YDf
midi	]]WP3B/
midi .	aaDJ?H>
midland	RQUI>]<
midnight	IR59EhG
midnight .	>GEF=Fj
midnight on	X[:E>^:
miete	CJE&[:]
miete ⏎	<=TH<Jd
mieter	>WS[DAL
mieter :	>JQaPIR
mieter ⏎	TJE@CMa
mieterin	iE@3VA7
mieterinnen	NJ@HHNa
mieterinnen und	NJ@HHNa
mietverhältni	PcP=EK5
mietvertrag	AiLHDB6
mietvertrag für	4bL@9KP
mietzeit	SWRLEK<
mietzin	X6WCKGT
might	cYV8<?:
mij	U<B_J;8
mijn	ZELD:2Y
mijnheer	O<RL]ME
mil	L=N>QK[
mila	M=GX4Da
milano	YV>MJXI
milano ⏎	XV?NKYI
mile	8Y;GG-c
mile ⏎	5NG<R;c
mileage	@UJj*CS
mileage ¤	DFKj5F9
milk	_8C?MHV
mill	RMMT5F]
mill lane	WSE=LGN
mill road	V;HJHKZ
millbrook	IZFaVB9
mille	bGK:MBN
million	;<:JHnH
milner	_AJ9M@J
mimosa	a@YFETG
min	cAA)K[N
min .	^XH<6P<
mind	[PY+M3J
mind .	R:WFDEW
mind ?	TVQKTI3
minder	<]H]CK>
mindesten	FDYSXZ9
mindestlaufzeit	>4lITG<
mine	G[SO:9Z
mini	E-S9N_Y
minimum	^Z[/;?H
minimum payment	jGJ9AH<
minimum term	*d^;>8C
ministerio	FDNCGJc
ministry	=TC]:DU
ministry of	=RC]:DV
minorée	fIFJGFA
minsten	@6gIWHU
minuit	KdP>2FP
minuit .	>fLC7GP
minut	"B@CDL|
minut .	TTB<8QU
minut and	DCIMLKc
minut before	;;M=_CT
minut of	1BK@@Rk
minute	3T@@>bR
minuten	5KLc7C^
minuti	6MBJ7Wd
minuto	G=MVDZR
mio	T8]HQFJ
mir	sCDA*8F
mir bis	q8D7>?3
mir das	RUL>HLU
mirador	:OSSPRQ
miramar	AC>IXK_
miramar ⏎	FC@JX=a
miriam	XGK@QLU
mis	@POC6Ta
mise	W7C]CYC
mise en	Z=<SGWJ
misma	:WSd3HJ
mismo	Bf?NG?U
mismo día	VaJHGN;
miss	QGHa9LX
miss .	K[MN8JW
miss a	aG@V1@a
miss the	FSJa8W9
miss you	INB6[UN
missen	c<GC;FW
mistake	YEG?bG?
mit	2^EMiEE
mit .	WIXP/EN
mit ablauf	G[5NCHY
mit beiliegendem	oF=D=JC
mit dem	5XDPa=O
mit der	QOO@WDL
mit diesem	UWLL?UG
mit einer	F2cHKTJ
mit freundlichem	F^=V5LV
mit ihrer	AFUBaKB
mit verwarnungsgeld	nEGB;J0
mitad	XSRIGa8
mitbringen	UHB96<b
mitgeben	kI=J?IA
mitgli	ObY;L=.
mitglieder	PV3WU9S
mitglieder ⏎	R85[YBM
mitgliedschaft	5PeAH@D
mithin	aHETCF@
mitnehmen	Be?C;DN
mits	S:_LTL:
mitteilung	94Og@BJ
mittente	C8;^5@[
mittwoch	KIS@95c
mittwoch .	NASJA9^
mix	>aLAJDN
miércol	T:[C>GW
ml	DCH=j>1
ml ⏎	SGIF^E9
mlk	G;JKBT]
mlk day	G;JKBT]
mm	ETIF6:d
mm ⏎	DULJC=Z
mme	EMH=ORa
mme solène	GGOGBJa
mn	ITTV>MT
mn ⏎	ITTV>MT
mnd	4F[?9@X
mo	6[NSQFI
mo .	=;Va?CE
mo do	PVYIRK7
mo fr	OZ?GRLN
mobiel	9=ID^J[
mobil ⏎	P?YRSIB
mobile	MENEY.X
mobile :	7XP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK::G<
modalità :	<LNLaML
mode	:CK5vV(
mode :	L>JDiH3
mode de	D@F;iJC
mode of	EaLOVN@
model	=VIB/]Q
modello	cCCS3VO
modelo	_LE>IMS
modem	J5P@cY:
modifica	CAVK@M_
modo	RQP7OB[
modulo	C4PR89_
modèle	@_NYEH>
moet	_aM4JH>
moet er	XRIKRM@
moet u	Ub7RFD>
moeten	_NLB=HR
mogelijk	MS[MIO?
mogen	HPG<NZS
mogen wij	VOSK>HV
moi	k2M@@=M
moin	WKiIAQ3
moin d'un	Mb@GUN?
moin de	aRKDBER
moira	TYNN7CN
mois	1ReEQPA
mois .	=SbJ<X8
mois au	HQ_LEL?
mois de	BRYXOD2
mois en	Q:a^ALA
mois et	RV^M?L=
mois pour	DSJT^M:
mois sur	dQEJCK@
mois à	S8dFQI=
mois ⏎	-Qg?;GN
moitié	eSG<7Y0
mokoena	aK<LT6F
molestia	H?ATUJ[
molestia .	J@BTVLW
moment .	>PRTN?U
mon	I>GD8Go
mon compte	a7V<LG<
mon jan	T8EB@;f
monat	HT]CE/K
monat .	E:XZ?5a
monat nach	g?>ENL>
monat vorher	F7^IBEN
monat zum	RI[MUN=
monat ⏎	;8]VZJB
monate	EFuGHE#
monate .	Q5kNSF-
monate an	=RcIDDA
monate lang	LY@SVLA
monate vor	XMWL@M?
monate vorher	G0ZM^J%
monate wenn	CIkOHO;
monate ⏎	<SZHKW7
monaten	PRRXBI:
monaten zum	QHaLGN8
monatlich	B9Md.:^
monatlich .	aCCG<L]
monatlich ¤	OFO^:JC
moncayo	NQXF@MR
monday	a8O8DQX
monday april	9QEDSLa
monday february	:GWEJTa
monday january	n'N>JAJ
monday march	[1Y<R8S
monday th	dVSG?F5
monde	MVSITU7
money	o0EWKJ6
money .	:QCSW]I
money back	NYNI<<W
money by	z1;E:</
money for	ULNDXG=
money in	[EI4IVQ
money is	T/QQDaJ
money on	iM>::8F
money order	nCD>J?=
money out	7HaEABa
money to	W@Ab:A7
monique	N@XS=DS
monitor	XaOPG8*
monsieur nos	MAXK?NZ
mont	]=VFL?A
mont ⏎	]ATFM?:
montag	<MVC@Fa
montage	G/90a]S
montanari	KZLEWB?
montant	W-:U^=G
montant :	=?N]aI8
montant dû	kNJD;NJ
montant sera	?HZXVN@
montant ttc	?DFEdIF
montant ¤	XACHU>4
montant ⏎	gBBCFK;
montaña	8aVUIF;
monteur	<;HCQ?j
month	PW_KBK7
month .	;TOJV[B
month :	PQMJ5N[
month after	a/X]=L>
month and	]aH:@>G
month are	DaRLRN=
month at	DPd?KAA
month before	A:]GWBO
month by	]E@JTIJ
month commenc	H_LNMN@
month end	s2BW,;9
month for	AG.CMfO
month free	VP@EC_>
month from	W<cSLAG
month in	DIdHGIM
month instead	=TTWYK4
month is	aHTZML(
month notice	5b^HBH&
month of	JUe[A:)
month on	I>eG8]R
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE=
month the	TWGV7IF
month to	QXES<6V
month unles	K3]NHIW
month until	MUIG]D=
month ¤	oAO6AO.
month ⏎	FCeU8UO
month's	N2N*a:^
month's notice	D2MBaC^
monthly	PICDG0o
monthly charge	UMYNRM=
monthly direct	QGB?eD1
monthly payment	ZFBGK@Z
monthly premium	aL9>aG1
monthly rent	9aJMVML
monthly ¤	:E_I?IX
monto	V58P[EI
monture	G5?N[Z<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	JKB>bCC
moor	[N8,Y7;
mora	vQ;9>H>
more	>aVPUE@
more .	Ka=6P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	T:_[>NI
more to	9W?SaI:
more year	CaWJCG=
moreno	K>PISM^
morgen	UUYZCB8
morning	h<H>:BO
moroso	eLEI>NC
mortgage	Ma8(a0I
mortgage company	EILChI2
mortgage ⏎	OaIE;BR
morvan	NFQEXT>
moss	?-6XPTa
most	RYJX3GP
mostra	;@EGE<g
mot	JaV>G14
mot runs	CcEJDG@
mot test	LcAE@=2
mother	N4K>EWb
mother's	O8MJHaT
mother's name	L>NNLN^
motif	?<aLKXa
motivo	>AGXUD_
motivo :	I=H]8Ia
moto	cU9Q>G8
motor	_J48JYR
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNFA8Ea
motor vehicle	<PKKaLY
motor ⏎	cP:=P=I
moulin	a7IQ:5W
moulin ⏎	[COG?JX
mount	FFS@Kg1
move	2ZZ^5@W
move in	aOO>E:O
move out	HbT>VD,
move to	.SeTN<K
moved	XKHS9-]
moved in	fWI98HH
moved out	FLHaSI;
moved to	TRC;Q>_
movilidad	=cECTIF
moving	;ZbBETD
moving out	VZZE;L;
moyen	]EUGOM<
moyennant un	?DhNJOD
mq	_8NI?Z:
mq occupanti	aJLT:KH
mr	La3MPBT
mr .	6MN?=c]
mr a	?hJGZ=;
mr abara	KDQEGGa
mr and	KZ7STW4
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	NV:[XG>
mr k	T[QGDI@
mr mrs	DWT5RXI
mr okafor	7/K?^Dd
mr osei	Q@?Z8K^
mr p	LPC?YKR
mr r	DYL^QG8
mr rawcliffe	dJKA>R@
mr s	VPFNWD6
mr t	^K?DN@P
mri	=>MEZLb
mrs	OKATaNB
mrs .	MLNFS<W
mrs a	MJG8aBP
mrs adeyemi	ALRIdL7
mrs b	]AM?REO
mrs d	V=AEQd9
mrs e	GLX=aL@
mrs f	>BRDaFQ
mrs hale	eFKD?5Z
mrs j	UYT<ST*
mrs m	cHMGELB
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	TGK]8X6
mrs tasker	STRKNO>
mrs winifr	9aHTaC7
ms	Ce2FV9W
ms .	QPLS?SP
ms a	nHK>:J>
ms r	@@9KLLf
much	TM;GUQL
much .	cFB;aC1
mucha	NV=HSVT
mucho	L<JE>ZU
mud	Y<I>WMO
muddy	TBM;XSS
muebl	d?71J;U
muestra	SDL?SGV
mulder	R?X8?Gg
mulhearne	fY2_;10
mulhearne ⏎	]a:T?7A
multa	aGA>TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	lQI8G7J
municipal de	bBBB:DX
municipale	JR?<X@O
municipalidad	dX=?G>0
municipalidad de	]_CG>A8
municipalidad distrital	^JEDMJ=
municipality	[GJ<RDN
municipality of	U9L?TFZ
municipalité de	@^IIVKL
municipio	8F??CGi
museo	IZ2QJ4W
museo della	O_FG?EL
museum	KeHL<;L
museum ⏎	;]AY@EI
music	HNa<L8T
musica	9=W@YXI
musikschule	a[@HN>'
musikschule ober	Z>YX<K?
musique	XH^FDL>
muss	Z&jG?W:
muss am	dDACQM=
muss bis	a9d==?9
muss ich	Y>ELEMU
muss uns	I;cME[;
musst	aEN;8BY
must	i[V2"SF
must be	qPG/2KI
must come	;fDMEJD
must end	?ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	WMZL:5J
must pay	REOVCa8
must reach	T:d<6@O
must receive	?JaGE[G
mutua	;WS8a;L
mutual	LaWND;<
mutual bank	PG^<<DQ
mutual insurance	JdFC<L9
mutual ⏎	EeJ@UJ8
mutualité	@AHXaL=
mutuelle des	H[FMQ@L
mutuelle ⏎	X@FZJJ?
mutuo	E<O;TH^
muy	aQLP,RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	[L^DDD7
muziekschool de	bRWK=F=
mw	Oa0M0TS
mw .	Pa0@3TV
mwst	eCC0VJ:
mwst %	oDC<8DE
mwst .	OPM<XP6
my	aVB">LR
my account	j<S69E?
my door	i@FFA?E
my last	?aFD?DU
más	h7SRBK;
más .	KIcDNIG
más tardar	e1X]"=0
más tarde	W^IN5BN
máximo	RFZT8FR
máximo de	B@TYBJZ
mängel	BeNW@A:
märz	>MXFKNU
märz .	LOPWG@J
märz bis	F8IWTG[
märz uhr	D>IDYC_
märz und	@FaA=WP
märz ⏎	N0><1Za
médecin	N>?H@Wa
médiathèque	H=?=5>j
médical	?W<@FCa
médicaux	?bIBOIH
médico	M[L_:G2
ménage	f@SBIG=
ménage de	dFIECIE
même	WMe5J<B
même .	U]VE4I2
même durée	DKaONOI
mí	b9MFQJ<
mínima	C@HLOMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	S186SUW
möchten	DVg:5A2
möchten sie	-Ve?=C%
möglich	RQPE;FX
möglich .	^[6N4OJ
möglich bis	<6cD]Z;
música	>UTFQDP
mühlbach	WGJJ@N[
müssen	6QTMT6U
müssen nicht	2:BTaH]
müssen sie	FL_6S:F
müssen wir	Xa@E=IQ
müssten	di0BAI6
müssten wir	_]<FEK?
n	@gANUDH
n .	A_ETSQ?
n :	L@KaANU
n a	U8FZUD@
n b	^VJMJN?
n c	_6KRTJ=
n client	[EUY=CD
n de	HWJ;eC7
n g	L?F:]HU
n rue	_INB9KQ
n v	QQIa8U=
n º	AmF9M?H
n ⏎	MkP9I?D
n'a pas	Sc<H=TG
n'avez	DL1Qb=W
n'avez aucune	MD?XNKZ
n'avez pas	nERC2H?
n'avez plus	??IIfM?
n'avez rien	%W6QcAa
n'avon	aGG[5LB
n'en	M9cFGT:
n'est	Md@M=<V
n'est pas	_ZGP-@R
n'est plus	O_SIAL;
n'y	EhFF;J9
n'y a	?iBF>J9
na	MIK^SE/
na de	WVL?NQD
na het	[8GL]LD
naam	bdX0;6/
naam :	QgEIEH5
naam van	WZIGLK?
naar	Z(WRDYH
naar een	aDEJXM<
naar het	WTO]<I8
naar ¤	<DdLGNI
naast	aDECFJU
nac	YaIG:FJ
nach	STA9MTR
nach ablauf	X[DFBJ>
nach bekanntgabe	a@@EQL>
nach dem	PN>I.=e
nach den	6MaCMIY
nach der	A7VTZGW
nach rechnungsdatum	aNOMBOL
nachforderung	XRAMTJ7
nacho	L_6DYJS
nachricht	?;nG<L:
nachrichten	CNOS@M[
nacht	HWENVX0
nacht ⏎	QUCR6[=
nachtvissen	8i?C9G?
nachzahlung	[68d64-
nachzahlung ¤	V=<[D8;
nacimiento	;XLDVHM
nacional	?aH?@EK
nada	"@ZSwEB
nada .	>GG]aOK
nada :	23l:bD6
nadat	hEKLBNF
nadat deze	cJILENJ
nadia	DY;7_7V
nadia ⏎	cI>EWL=
nadie	RXV:IGJ
nadien	ZYHI:MO
nadine	TSRO?LL
nadège	KDFa3Z>
nagpur	N?NURNX
nail	k:V>:A?
nair	HMO?BQa
nairobi	g1DV5SB
nairobi ⏎	f8HZ::7
nakagawa	9QOFaGI
namaste	ZdD9<68
name	2c69>No
name .	Se6DSV2
name :	*_@GHGa
name and	a<B@9@d
name for	;=JDGba
name in	7PG>?Fh
name is	Si8KCD=
name of	V<J@YEZ
name on	aPN=9QK
named insur	?[GaKK;
namelijk	AcJLHJ>
namen	^@BTSHB
namen het	Y?RMCNT
namur	OSQ6X?J
namur le	XA>G^MD
namur ⏎	PLO8ZAM
nant	PFLZSH=
napoli	COCCIIa
nashik	==GaSDT
nashik ⏎	>@JaUHH
nata il	YWGPIF3
national	F[=O5GW
national insurance	>GH_DLY
nato	PSA;5D^
nato il	PSA;5D^
natural	rQFK*A?
nature	]=IZ8IW
nc	aAH_8JC
nct	OcQIEF:
nd	^F>S:MH
nd february	N=QW:SQ
nd half	cFJ@RD=
nd instalment	?LOaALZ
nd january	[aCHCK6
nd part	bCLHGDM
nd payment	XLMLTH5
ne	MYF<UFV
ne le	ZKZA=IJ
ne pas	6@XWgIE
ne pourra	Xa@DBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	CI<>_JX
ne seront	Fb?KZL:
ne sont	_VCGMF0
ne souhaitez	F;iNKBD
ne vaut	iWHI7KD
ne vous	1N8UhRO
near	E-9O23r
near you	:0>699r
nearly	4hUF(X8
nearly over	@eWJF??
nebenkosten	[A5X=IW
nebst	aDFZ>J7
necesitamo	OVM[C>:
nederland	VWVT2GJ
nederlandse	R[?JDJS
nee	waA7%?4
need	@HLJ^SO
need .	'70[_aQ
need a	OF[KAaA
need by	TGBAW?V
need days	O:dMHKD
need do	3E[UKIX
need it	i<M8GBM
need not	8DBQd?R
need the	XNV?7YG
need this	KTI><Ga
need to	1SPOc)W
need your	MKS31[V
need ⏎	Fa=X<HR
needn't	"%Kaa@a
needn't do	47PMJJh
neem	UUD@5:_
neem een	UaHMHK=
neem uw	DBUL@Ha
neemt	a9=BaK9
neft	=JMcFKC
negozio	Qc8X>Q;
nehmen	3DLaeC4
nehmen wir	E>QcLE:
nei	@>AA[T]
neige	B:X:TAa
neighbor	OCOG<Cb
neighbour	K,6Q2oO
nein	^F^I>M5
neither	i<B;KDL
nel	E;jGMGS
nella	GH[?[>N
nelson	<;bX?UJ
nemen	L8aS_=1
nemmeno	Ih;J@J@
neo	hF<H/7N
neo ⏎	bVAQ>@7
nerea	aa@@<II
nergen	HF5B?gS
neri	IVAc:A7
neri ⏎	JEHd;C;
nessun	9RB8iW3
nessuna	@QHJXaF
nessuno	?1[@QCa
net	a(<~<1)
net days	k=K1?F7
net pay	5EKj9FF
net payé	?JLR<Ma
net to	9AFlAE:
net ¤	?JTf:H=
net ⏎	f;Bc;>*
nether	eBP<=HO
netj	>RLZCJ[
neto	I=Qk0<8
nett	PLL^WK<
netto	S(9y".K
netto .	LLTD>L_
netto in	;CJKDH_
netto ¤	@BCm6B3
netto ⏎	L.3yB="
nettoyage	b=MD7FM
network	5VW;QZI
neu	LYONF_5
neue	6XL.KJa
neue jahr	aKUEBH7
neuen	=b_KD60
neuer	BRI@[:W
neuer abschlag	aCA@OMB
neuer kontostand	AECG@Jc
neuer saldo	M?E6UCW
neuf	QOE;_DC
neuter	]KFD:IU
neve	I8ZA<B_
never	X@IO7Ta
never ask	@CNd@CW
new	DMLBHcU
new addres	I<ZKVJX
new agreement	EjGMLN9
new amount	.:B^a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]HK]K1
new charg	OJJJZM<
new customer	A8RCAk:
new deal	Ml<;79E
new one	NYWEE;I
new ones	8g@H59S
new payment	a@W>ILE
new plan	C^NKWK;
new price	FA[Ca=J
new purchas	gMLL9OI
new rate	K7]k1=8
new season	HaSF@Q<
new year	HA^3?gE
news	J7CgO:X
news !	3UCZXa2
news from	HUFVC6W
newsletter	=C^RAZI
next	JLY<HC_
next .	La;JQLD
next bill	SU?MR@4
next check	<XF?UER
next day	7LZG;AW
next door	U?;O:U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	kAA?CD>
next meet	IAGCCCg
next month	WJT8DCU
next on	JP8C]CS
next one	DDaTDQL
next payment	a-Q_6:I
next premium	^:@WQN>
next season	:;ZJ^?Y
next service	-a85H?R
next term	EaPC8EI
next test	AmEGFE1
next visit	J=GC=Bh
next year	BSb?V@4
next year's	X1YJ:C_
next ⏎	8IM?@Bg
ng	XQKU@HQ
ngozi	:[C]JT3
nguyen	@iPVM@6
nguyen ⏎	F^aEJK6
ni	Fn.MTED
ni ⏎	@HNdHK?
nicht	@JXHZ7W
nicht !	@MUIZI=
nicht .	&R39h9q
nicht ?	Q9ST?VL
nicht ab	L=VD@A[
nicht an	c<EIaL:
nicht auf	[XWD?M>
nicht bis	n)a=,F"
nicht drei	[E_MEN4
nicht ein	SQ@USI=
nicht eingegangen	iEKM;NJ
nicht gezahlt	YF<LYNG
nicht kündigen	ISdJIF5
nicht mehr	+aU>e?C
nicht mit	U8IGOYV
nicht möglich	cAOF;[B
nicht nötig	Q]4L8JX
nicht rechtzeitig	e?YE<M;
nicht spätesten	O@aNLOB
nicht tun	3ASYLDa
nicht von	OnU<+?"
nicht vor	W38X-Ca
nicht zu	.ENAdDZ
nicht übertragbar	>j=CAB<
nido	b;A;R<;
niederschlagswasser	aKKIKNF
niemand	K67eGCW
niente	2NVaXTA
niente .	00TZO]O
niet .	L^;J1Aa
niet ?	2Fd_B8F
niet af	Pl0I=JE
niet betaald	y168'IM
niet binnen	bCEGFJD
niet dan	eON<,CQ
niet door	Jb4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	[WFU;KH
niet meer	>c73k?B
niet naar	LEFcKK8
niet nodig	0WBVXCT
niet ontvangen	hJKI;L=
niet op	fT6MKHO
niet opnieuw	M]XC7IE
niet over	6FS?bMU
niet te	">?We:h
niet thui	@==9;Ek
niet van	[@BIO[<
niet vanzelf	ZfBF<J>
niet verlengd	<m2IaH1
niet verlengen	>8aHPHW
niet voldaan	fDLG>KA
niet voor	IaIBUG?
niet vóór	^<_2C=E
nieuw	3b>S@S]
nieuwe	=RZCX3M
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@B;d
nieuwsbrief	<RTLFHX
night	FW>@Mb@
night .	Ua?=LOK
night before	E=GCACh
night from	GCGE=_T
night in	<RKIB]W
night of	f2E8@V@
night ⏎	KXUQU5A
niks	8SaM]?6
niks dan	D[QEVB4
niks voor	?:WZaM=
nil	"7AP~6C
nil .	57G8iHP
nil ⏎	/MGVu9+
nimmt	a5aDF>P
nine	BUG@RA]
nine month	@RV[?IG
ninety	[F^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJT
ninguna de	F=fMLOE
ningún	2h.NSBZ
nino	UOMN:6V
nino ⏎	UNQT@=K
niño	8OG?aWP
nl	>AIP_QR
no .	C]DST=R
no :	LEUMJ;Z
no abona	RD<=dE?
no action	.>>[bBW
no card	]b2E6V3
no cash	b_G:4Q5
no change	FbF=@R@
no charge	?;IY(Ze
no claim	T?8<XAb
no desea	E9bJYK?
no earlier	<bIJIFG
no es	R;M@8@h
no está	CBI?]IW
no esté	^DKI=MT
no exception	g@C?=K>
no exit	Ha=O_F4
no extension	BMOH>Q]
no fee	K5C=S=e
no form	70ka8HK
no further	PT>Pb>1
no gap	SO]MJF?
no good	5HBCM@f
no habrá	8C:@JFl
no hace	5M?XhAK
no hacerlo	ZERK:MT
no haga	7;bBcE=
no hard	:<mGUE9
no hay	BYL?cGG
no haya	ZKWFKG;
no hemo	f9KF8KZ
no hurry	bCIY@I9
no interest	VWJB<[A
no join	:<?HDk;
no la	>^RPWH7
no later	a3mU(>;
no le	8DF[iC5
no lo	DTadPB%
no longer	FcEKc3-
no me	bUPD=D:
no money	a3DZ-VW
no more	TX46a;)
no más	c>IM7AQ
no need	1LAaV?X
no new	9HLf;CL
no nos	SIj;8E.
no notice	4_PJaJ7
no obligation	63I>9bZ
no paga	kF?B8FU
no payment	FA<6[OZ
no podremo	>ND:=>e
no podrá	pD;G6K9
no problem	::S@[]P
no puede	S3DT?G^
no quier	<A^JG^F
no recibimo	SBRB9Ha
no refund	M^Q5Z;C
no renovación	E7fLIJI
no reply	G=cWOJD
no responda	9XTZFI@
no school	<;II@?j
no se	Hj.^Q<C
no si	T1aDVH<
no signature	P]NFXH:
no te	>AP5VYV
no tenemo	Y_BE?IB
no tien	<8VaUCR
no tiene	M.6hQDS
no volveremo	bIHKAMH
no ⏎	P^CYP;1
nobody	<QJQ^RF
nobody will	:a?ZWB:
noch	e_@3E9I
noch .	aBBUCM:
noch bis	*iD,aJA
noch einmal	fOO<;IC
noch immer	W>>B8J]
noch nicht	a8T;0DW
noch offen	S@D;YH7
noch zu	jJJB<KD
noch ¤	_4=MR65
nodig	;a;LI<Y
nodig .	ANJRT?V
nog	tS=>L83
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJXF:
nog niet	~J8:"B.
nog open	^AL=TB9
nog steed	YZLLGM>
nog te	V:N7SFN
nog tot	S<WAQDX
nog zes	V_7L>HV
nog ¤	j<;QDE7
nog één	a=<N]NL
noi	<;ZWTHa
noi !	T@JIYHE
noi .	G9C]VJS
noir	GP[YQD?
noleggio	MCT8V:V
nom	UeQ:0IA
nom de	eIYA;EF
nom ⏎	T]RMKN@
nombre	i]C2"9U
nombre de	[WE;4C^
nominat	AJMb?LK
nomination	@I>GEAh
nominee	?_IDDMQ
non	VTIPON;
non c'è	J7c]DF7
non ci	84dRMPU
non desidera	Y;OLXME
non deve	&,SaXVU
non devi	<6>aaX?
non ha	Pa?D;MY
non la	FRcI;EB
non le	M[@G>^A
non lo	WFZISE<
non occorre	<>QTaJ@
non oltre	k?QJ=D8
non paga	V?C?4Za
non payment	XP7H;Ma
non più	P?RKZKB
non può	[FLH:LX
non refundable	Y9VEWJJ
non risulta	oDJH5MG
non sarà	QF<PR?W
non serve	<a5bBDA
non si	Op'ZM=@
non sono	CYPATS?
non ti	<NaC?W<
non viene	X>^LFMF
non è	oG<E37X
none of	hUWE3L8
none ⏎	1ZJQLYN
nonna	.cU:2=W
nonostante	hJII>NH
nooit	QaMJDA?
noon	JMW".Xa
noon .	8]K?7XR
noon on	JPa4I[D
noon ⏎	a>K?<QU
noor ⏎	_D?LWJF
noord	ILEaJ:L
noord ⏎	JRIbPB3
nor	^?9<YGG
nord	JZJV:?P
nordlicht	A_?T<AZ
nordlicht versicherung	DXBE:K^
nordwest	R;E9XFa
noreen	aY8W33K
noreen mulhearne	Z_KB>G9
noreen ⏎	UN=_:9I
normal	>3FENOp
normal .	KSF?MC^
normalement	L@DPALb
normally	H:Gc9]9
norman	O@E@X>X
norte ⏎	L@Q<JF]
north	CGJAX;^
northbound	aKNJELR
northern	_B?[(;Q
northgate	@DWIFWR
northmoor	_INDU;L
nos	H9UVO=a
nos ha	[55i2C4
nos lo	Ob>CWL=
nostra	KMCW4Ia
nostre	KPDKaLD
nostri	WS]JAL?
nostro	eLC3QD>
not	[OIGJ^?
not .	g9JA9NT
not a	%OCWWMf
not affect	BJDKFLa
not an	BQKL?aD
not attend	S>I?SDY
not be	CZ7<UXQ
not been	aSD93AW
not cover	gVVU(AH
not drive	W9GC@Li
not even	<bSKLI?
not extend	Vb=OLN:
not for	6Yp<,G#
not go	bAHU?G>
not had	aYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	VS<P2VG
not less	J?lNHM9
not make	6<LWUKa
not need	:a1SX<J
not on	JZ>EART
not paid	x5:O*9,
not pay	1D>?xCA
not reach	m;GQ;L>
not receiv	oKJH6EH
not renew	Dw'ITA%
not requir	W=JH_H<
not return	lFLCHB4
not send	:@G=nGQ
not settl	WLLJVJ?
not take	;GJXZNV
not taken	<hFRCE5
not the	XUJZ6B2
not to	LJM;gT)
not transferable	EhKH>??
not valid	6EDDAeN
not want	K7lMCM;
not wish	R<cNIN?
not yet	aRIJADO
not you	:OLbTEB
nota	W<>i>6G
nota .	e=UF:LB
nota de	MCBYUB:
nota di	*CCoGH>
notaire	d?<O4OL
notaire ⏎	VBER;SQ
notarial	Q=L=_AG
notariskantoor	RCD9FZ[
notary	4OHY@T[
notdienst	B[R^@L6
note	BXUKS/P
note .	a8Z7;Hb
note :	L@WJAVY
note cn	9EM^XIA
note d'honorair	S5A?XIQ
note de	??E^IF[
note ⏎	FW?_FBO
noth	"GJB~Cc
noth .	%QN?cUT
noth and	@YbAI;?
noth else	8P[FeH3
noth for	&.>9o^S
noth further	F:J<cKW
noth has	^XS]3@4
noth is	(AVJ^Cg
noth left	>8LCLJj
noth more	6Z:NcJ9
noth owing	4EM>aJY
noth to	"9HLkDe
noth will	7a6G^EK
noth you	;5UaFGY
noth your	eQ1B:@V
notic	@fJJNLD
notic that	B[IOVJ<
notice	R:bBI@_
notice .	EBH@IAk
notice :	7DR>abS
notice about	RaPE@J?
notice before	a3QK>Ga
notice by	<4qMGB=
notice date	S?IATJ[
notice for	h/7BIJ_
notice hw	aKNLKOF
notice in	a.WAbG?
notice is	T0g?HGS
notice must	8ReJHK:
notice no	M@ZBZHH
notice of	X0XU@=^
notice on	6[]GVE<
notice period	ISVNJN<
notice that	YgL;5D@
notice to	R9HDR8d
notice you	<X9AdDF
notice ⏎	hBQW'0T
noticia	TB]IIN@
notifi	H]aHAM1
notifica	]UEF>LP
notification	]TAIDZ=
notificato	n>SE5G=
notificato il	l@JF:G@
notre	VZ2"k:A
notre compte	^JF8TKE
notre faveur	]CB/YI:
notre rappel	CFFDeLC
notte	_EOC<JT
nous	YJTJL2R
nous .	?FKDcBO
nous a	aAI>IEJ
nous accuson	ACPDcM?
nous au	C4nHDML
nous avant	9>aDA>a
nous avon	BS1SLCa
nous devez	=JIKRN]
nous est	9ROAeK?
nous faire	dFD;1GX
nous l'écrire	A=kLFNF
nous la	IDMU^A9
nous le	KaO_2O.
nous n'avon	aGG[5LB
nous ne	E]L4S=V
nous parvenir	O6dB;RK
nous régler	gMEGDKJ
nous somm	M:VE]=R
nous vous	FTBq06I
nouveau	>OFXSAZ
nouveau solde	?FLY1Jd
nouvel	T9JF?Gd
nouvell	4OiHNE6
nouvell de	;KhLDH9
nouvelle	2QXK8bM
nov	c<&HNGU
nov .	X=9VIQN
nov :	cHL6NA;
nov and	]M>OOG4
nov to	U;JH=aG
nov ¤	k7G?T7%
nov ⏎	EJ8LOSX
novanta	@EXKDNZ
novanta giorni	@EXKDNZ
novedad	7X^KFJC
november	iK4b>B?
november .	>U.]VX@
november :	U5G]L?L
november and	P7F]J4Z
november at	A;DHIVd
november en	aC@JXNB
november haben	f=DQ;A0
november is	bMKDSC5
november ist	U??W5Ka
november to	BVLa@D@
november und	f?9C<LZ
november ¤	pAI-=TA
november ⏎	QbM=J4M
novembre	d3=QS>>
novembre :	HIS>^KD
novembre au	]KXI@MF
novembre e	WD=CWKT
novembre et	NFH<NJa
novembre ¤	WAPSI>:
novembre ⏎	Z=Q^E@8
novena	?@SLDIa
noventa	P>_MELQ
noventa días	PBbOIO?
noviembre	kJ4KP@C
noviembre .	[@G>?I[
noviembre de	_?GBMHP
noviembre y	_E9F]M9
novità	KAcNHME
now	ON>8V^J
now %	9bWDABO
now .	YYDLI=C
now :	5UC=jH=
now clos	5@W;mH;
now due	gEL;BIP
now have	KBK:YR]
now runs	HPAK<K]
now ¤	?a80Qd9
now ⏎	bCX<@GV
nowak	OKI9^GT
noé	a]TA9E7
nr	NgLS;@<
nr .	MeLS<@?
nr :	MaOXFM:
ns	:[V^OH<
ns .	@HVaUNG
nsw	RWNCRJ=
nsw ⏎	IZQFUK=
nu	QWR1<PR
nu ¤	JJFE=Gc
nudge	ZVED?FO
nuestra	QJGXI@R
nuestra consideración	SUKY=M=
nuestra oficina	M3Na6EX
nuestro	_Ua1%=Q
nuestro :	UPOJ>OV
nueva	SUT3JJM
nuevo	?DZA^LN
nuit	V<U@H<^
nulla	"VHVpXE
nulla .	7S:OW]Y
nulla è	;9EDiIN
number	ET:7,]t
number .	=HXH0fQ
number :	5Z@88Bx
number and	I[?;9XN
number by	_WAGD?F
number ending	gYMI:HA
number of	ScHZ7C3
number on	ZFAd3V,
number to	;VS=@@a
number ⏎	aFHL5Ac
numeri	V6b><>I
numero	NMP3NMT
numero del	@NVHCKT
numero verde	B4R=KV_
nummer	Ee<KI<Q
nummer ⏎	=SGEYHX
nummerplaat	[^@C7H?
numéro	ANc;@AX
numéro du	VVTJEK=
nun	_:BQaB5
nunca	G>;WeJ>
nuoto	:RB<dFS
nuova	2n:QWA/
nuove	L8eFNI;
nuovi	85WDaG]
nur	=XH'Fu;
nur auf	GdBJBHD
nur bis	5LO@1bI
nur für	278Okc8
nur mit	R=YKBCa
nur noch	6jG?=T7
nur zum	^AYNCN@
nur ¤	L:>>AeC
nuria	hZE8H</
nurs	hjE=&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	CZ:3a7N
nursery ⏎	=Q>5a=a
nuts	[EK>;[J
nutzungsrecht	MTB@WIM
nutzungsrecht an	6PGE[LQ
nwosu	XDD:TNW
nwosu ⏎	VFD;VAa
nº	6aLCG@^
nº ⏎	@UPMSDT
nächste	;YaL80R
nächste abbuchung	DFdNEMF
nächste hu	Ua=?<HJ
nächste wartung	=gRA:H:
nächsten	*ChXEEW
nächster	b=TA=CO
nächte	>A>Ub=S
nämlich	da8D>K7
né	X[B7*>V
né le	aSD>2EP
néant	6AJ@gLX
nómina	4?B^eCG
nómina ⏎	EDMaGJO
nötig	Ec2V4FT
nötig .	Ec2V4FT
número	9UKK+da
número de	^GXE<MU
o	vPR;)FC
o b	E7KHGKe
o con	iT>G>KC
o en	uV?4,G2
o pec	B:iMDMB
o por	fQP;1FJ
o v	hIAJAKJ
oak	m3T=#Fj
ob	EBW;:Aa
ober	YTXT7I;
obermoser ⏎	[[6>KCL
oberwiesach	EG>KSMb
objection	kSH@;E2
objekt	O;<>_HN
objekt :	KDBEcI:
objet	@QQB[BT
oblig	aP9:ACU
obligation	;GF:FaT
obligation .	7;GAOT_
obligation to	C>PHHf<
obligatoria	@MPCXGW
obra	KQ9OP3_
occorre	9PUS_H7
occupanti	^IJS9KF
occupanti ⏎	aJLT:KH
ocho	Q@[GBH[
ochoa	[_BJ5;H
ochoa :	fIMD;I;
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYQH&
october	ERHO=)f
october .	FDQXJ2[
october and	]HHDC>]
october to	KXFPY<H
october ¤	JCN@]LK
october ⏎	>a:B0=W
octobre	dCKa:NB
octobre .	T@WGVX>
oder	wJV)"6P
odette	HOF9e;7
odile	YMF>VAE
odile ⏎	KLD@XHS
oduya	<YPYBBV
oduya ⏎	6fW]GH7
of %	VRZR(QE
of .	UORUD8I
of :	OcEUV>-
of a	UU^K:LA
of account	E<S9hJE
of addres	I_HM[M<
of admission	DCNJLLa
of america	KbMNML=
of an	I:WMLM^
of any	F<XA7Fb
of assessment	U7GWPIT
of august	QKH[:IT
of benefit	<CNZ;N[
of birth	>XJC>J_
of busines	aKBU:B?
of cancellation	YM@@ZL;
of charge	9FTXQ4a
of commencement	RNLKZO>
of completion	aLMM8IV
of contract	FcENKJC
of course	_GCK8FV
of court	?GMaAMP
of cover	,tU9>D(
of date	2tFJRB"
of days	W<]MQOA
of dec	=GNhHC:
of december	N.9VTFZ
of deposit	8EKXEZZ
of each	GW8=b?N
of employment	D:K=GKl
of eur	a?H<BZ3
of expiry	9|GHDH"
of grace	aJIH@MH
of india	D=JRTLa
of insurance	HnDA@G3
of interest	4a[6=GZ
of invoice	cBSH3EV
of issue	9]P>HHa
of it	TY]JB6E
of its	OO^J?JK
of january	HDL7i4S
of job	?PIHC_M
of land	G:Ka;D_
of mail	@bXC@FD
of march	6^1TZTD
of may	7L9^U<W
of month	>7a_aI>
of motor	>QG@SF^
of mr	NYW:V<E
of my	W;F>ADe
of november	CSEaT;K
of october	REWM@JY
of one	V=UA4g4
of op	aXGR6G7
of order	?BKBZG_
of our	<@UU@ZY
of payment	CJOUe<@
of port	MBHPaGJ
of premium	UaID?MD
of r	_;:QcO"
of registration	@RJI:Ia
of rent	>;:@KJi
of revenue	EUK]aI0
of rs	_C;S[.0
of s	[ROX8@@
of secondary	T7F@><a
of service	T8RCPIX
of shar	a?GU<B>
of six	ONPGR[8
of social	>NLf<J:
of st	W:I7a8A
of stay	HjKLJB6
of ten	B7VG^a?
of term	?]_GHDA
of that	_QVSRI+
of them	bCZ9KKI
of these	CdOVIA4
of this	LKF"LW^
of twelve	?RaaGD;
of u	H9lLHM:
of up	JON;MMZ
of us	R'laA2F
of use	8HPD@Ac
of via	a7]HAX<
of which	aXU=BGH
of work	SGK<P=X
of year	;UF?XFX
of you	^E]E.7Z
of your	E=JPiJN
of ¤	l2D=Le?
of ⏎	TQ=C=Qa
oferta	FJBFLbD
off	=CT0T{>
off %	fKVO=JH
off a	9N?6Cm5
off and	Ic4GO>G
off any	H=aHF[?
off auto	Q'dAa:1
off by	YFLAYE@
off for	UA<I3[a
off from	B>LXER_
off in	@QfH:@I
off on	KE@3V]U
off peak	@NdDR<4
off so	[a=a0G=
off the	LOZ7]N:
off to	RJ=<a5H
off your	S.W)XgI
off ¤	<WC]>[:
off ⏎	2SJ:Rg>
offen	qB6AE;H
offen .	YS<QI=O
offen :	lGE?:K=
offen sind	eK?GEMD
offen ⏎	^EHBLI9
offence	_aHIF?C
offence .	MeGKDCD
offence :	jGIIEK<
offener	IVKBaI9
offer	H>/JAtF
offer .	=OGYE^9
offer of	J5IRD?h
offer to	jK54I-P
offer you	W^A<=9U
offert	,R@HOl=
offert .	J?CEPaM
offerta	HW7OF^=
offerte	"K51HwP
office	RFO[P0R
office .	NiA=<:Q
office by	ZK_0I1J
office clos	a=RAPEL
office is	a@RRCBF
office notarial	OFDAa@?
office of	RJEYN>N
office on	7:J^]EJ
office or	hEMH=KD
office visit	ZGO^>O;
office ⏎	QL=LQFW
officer	<-M@Hla
official	6LH>aXU
offline	aa:MQL@
offre	<BU;Pi3
oficial	P;AQZGF
oficina	F[@S-=a
oficina de	LVAR8ET
oficina o	aTP>@J9
often	Q?aBZG=
og	R97^CHZ
og link	R=9WJI]
oggetto :	HWRMTO6
oggi	Hb>?<AV
ogni	K^BCT;T
ogni momento	N?HKRL^
ogunleye	=KIZDUP
oh	GMY<D8b
oh ⏎	O:SKVLa
ohne	dfG85JE
ohne abzug	sEK3.=Q
ohne dass	Dn5JFK:
ohne kündigung	GBmF9I:
ohne unterschrift	P@YKNMV
ohne weitere	nF@J8LH
oil	>6BNaOQ
ojo	LTJE_L?
ok	S7CaNGH
okafor	DLH+Z7a
okafor ⏎	?OF5b=T
okonjo	8ZAJaBH
okonjo ⏎	>dGNLE=
okoro	J]FC=@P
oktober	KM;[UIK
oktober .	M_ADUI;
oktober ¤	RDH@]MC
oktober ⏎	MZCB]C@
ola	QIIB=Gc
olave's	J<I>XDa
old	=U:XEHa
old .	HQ^LKU8
old card	M.HG@Gp
old one	8=IaP:a
older	;aNFE:R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JVOHW
olive	S@?ZX>F
oliver	8@JZ8Gh
olmedo	_AHN@GQ
olmo	GO7XF=a
olmo ⏎	S<CZC@U
oltmann	BaYCTJ8
oltre	p9UG@C.
oltre il	_B[NGF;
oluwaseun	R4><YL_
om	C3e5??h
om de	T8P?cI0
om op	4>h?PF5
om u	V9ZR4AM
om uur	QRBI)9a
oma	H.5W4:j
omaggio	JCPXVH?
omar	Ya7VDF@
ombudsman	X7R_PH5
omdat	E^D>NWR
omschrijv	DNUT^I:
on .	FNHKfAC
on :	4KKR^KW
on a	J[UBQ?M
on account	f?FC@=W
on after	S[QBQ?5
on all	:;LNBh?
on an	P^WLJM=
on and	P?NR<5c
on any	EXJCCa@
on anyth	Q5CW;XU
on apr	8SL^PKK
on april	.]IcEIK
on as	]63UaFJ
on at	H@OHVQ^
on august	-]9VTDV
on by	F6SJUA_
on continue	Q?aJFEB
on dec	IH7Na%S
on december	M/Fa_(T
on est	V?HVAHP
on feb	HXC6LPT
on february	LeGBM7Q
on file	AY_D-CV
on for	B8y@T6"
on friday	?S]aV>/
on from	K3WFGZa
on hold	56D95df
on it	>_70_MH
on its	)K^lY/"
on jan	RTR[NJ.
on january	;R0SiER
on july	M5MaI<[
on june	Q^W?.PF
on last	bEXGDNF
on late	VJLO:IV
on loan	4UO97Ff
on mar	ZHS8U;O
on may	"T[H]BV
on me	Z<JGNBP
on monday	U8VBX<T
on my	eZDH2CD
on n'a	c[I?7C?
on nd	EaQKML?
on ne	N[EC;FY
on new	Ya@JJT8
on nov	LJ9ZMGS
on november	UL=bBDB
on october	URHO>9X
on or	U;Uj9>M
on our	VPB-YRI
on repart	H3oNJMB
on sale	ZXD33c8
on sat	H1Td63T
on saturday	::fd)NM
on sept	OM8D[FW
on september	QRa>3=S
on st	NM]XX;)
on sunday	d7O;2J]
on th	7[^^XE>
on that	M[XY@B7
on the	cNBCQ9T
on this	8i46V:6
on thur	LAL9MGc
on thursday	Q9XUO1X
on time	eCJG7FY
on to	E_IQ^:.
on top	_?Ra8M:
on tuesday	RAOa=7Y
on until	HJWDdI6
on us	',DFTz0
on vous	TRQY>QB
on with	a9;D7Ef
on work	MSC@XBR
on you	fCOD;DN
on your	Th1ZJA,
on ¤	R5gFVE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	[ZhIJ<,
once .	5POgLE:
once ?	gFIIHOC
once a	OT>=XDQ
once it	hXF9>C9
once the	OY]E*ZA
onder	d:a?JF7
onder vermeld	gIJB>ID
onderhoud	OSU@5AX
onderlinge	]_O94?P
one	^VQ.@b9
one .	BFXIa>T
one :	HY?DBC]
one ?	DC3@:De
one and	HcF=C^5
one by	^>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	IOII]O<
one from	<aTCRDD
one go	cFLBQH>
one half	UUSKJR=
one in	geQB3D-
one is	LVA];>D
one month	a6LFAIZ
one month's	MJcITH;
one more	HaaKC;>
one of	YaCX7a1
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeMQV%
one ⏎	W6D:PaJ
one's	^9Z5M:U
oneri	JHDLaJK
ones	?k6,XMB
online	QS<H9Q[
online .	_W3P(WQ
online at	RdKJEL>
online by	]1S::YQ
online from	MBL_HV:
online or	Uj@<1@M
online ⏎	GEEc>CV
onlinebank	=EMB?Gg
only	:S@/;zN
only .	R8T(>hW
only if	XIG?W<R
only need	3EH<>h[
only the	M9HC[Ha
only until	=aDHFUG
only ¤	;DI7Dq1
only ⏎	?P;7RQZ
ons	GOSIM:X
ons .	WNV@8FZ
ons binnen	^>ST3Z=
ons dan	PaMTDJ;
ons een	A9VHbKA
ons genoegen	aGZI?JB
ons kantoor	aEKL=MU
ons niet	KAW[IL@
ons weten	@<aHGKO
ons ¤	ZFJa9H?
ont	JLWV,Q[
ont été	SAPT3Ha
ontario	TaJT@E9
ontvangen	;K4Sj?O
ontvangen .	OY5;aFA
ontvangen dit	nIK95LC
ontvangen op	B;N1hEO
ontvangen van	7EK?kF=
ontvangen wij	@SYB?IS
ontvangen ¤	;JHmEEG
ontvangen ⏎	RK=Y77U
ontvangt	A4RrBC5
ontvangt dit	7JKgEMH
ontvangt ¤	<JEg?IG
ontvingen	T8F?YB8
onze	bHQ09XT
onze monteur	D?WLBJ[
onze reken	vDC.=F<
ook	_YROBJ,
ook .	QbBH6DP
ook als	8Ze^:F5
ook niet	R^4J^K?
oost	TVHR2OQ
oost ⏎	ZT:T6QC
op	7GCTY6i
op .	?IM<hJD
op :	C?TTNYM
op ?	E^E[GL;
op april	HCaX?BR
op de	DMS0a2T
op december	8O07a6j
op dinsdag	@VQJRBX
op donderdag	O;ME<Hb
op een	7=NaTYO
op en	U_AA<HS
op februari	KbOIO@@
op januari	DK?SZ9[
op je	C8TO]E9
op juli	:F]_=JO
op juni	DMRI>IX
op maandag	U?SIAYH
op maart	C]OT;MN
op mei	PO]LAJ@
op met	O[=HULT
op november	aCCIRLH
op oktober	M<I?XI[
op ons	APSB;G]
op onze	jG=(>TV
op proef	E]NKHI=
op reken	UCI^A?A
op te	KCfA6E6
op tijd	]e5>ZC:
op uw	"VRwN8"
op voorhand	?PbKFL=
op vrijdag	ZYOS7F=
op vóór	?MYB>E]
op woensdag	HOM>>Ea
op zaterdag	6@MUFWa
op zondag	:GXNXNT
op ¤	CN>[ZB9
op ⏎	SDPIS2K
opa	8^<BB>Z
opdracht	Z6Q@V?:
open	^DQ74ZS
open .	oLT@:>/
open :	P?7LVFa
open again	PQSA6=]
open at	:<EKYFa
open balance	@QD:><k
open day	TVa@D9E
open for	cU?H;EJ
open on	JCV<NTQ
open the	Te;D:W.
open to	[LILGY=
open ¤	kEJ?=D@
open ⏎	lL[@2KE
openstaand	'GI>rHa
openstaand ¤	9LMGhLL
operation	VWOA<BT
operative	HLBU[@I
operative ⏎	QDG^@F@
opgehaald	[7F75<a
opgemaakt	@QFGTRV
opgemaakt op	O@BOCA[
opgezegd	S,RGbC2
ophalen	>VFVL?R
ophalen .	@aGNJOE
ophalen kan	9IM[;CS
opnieuw	SUf6'?F
oponerse	KBaOKOK
oponerse a	BBeOLOK
opposer	R7nNDM;
oppure	mW7K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	ALDa<G^
optician	8SN6bMN
optik	68PIaZE
option	XEMXMX<
optional	@AICYaL
optique	PN@TSI:
opvang	YBB@UFC
opzeg	8MbJTM=
opzegg	<Ca;cF>
opzeggen	VKb@?B#
opzeggen :	?XOLCLF
opzeggen doet	Q@_OGOI
opzeggen kan	Z"fE<G8
opzegt	F2QDLE_
opzegt .	E9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YWJJKJ9
opzegtermijn :	CF^H=HQ
opzegtermijn van	Y>aLFL?
opération	QHLM9L^
opération débit	FIMEEMa
or	uWK<"SM
or a	UQLSY9F
or about	7:DaLBa
or after	*ARP9Xl
or ask	dHHEELB
or at	V_E:NS0
or bank	^KNW?MC
or before	mDUj"/%
or by	W1S^4;R
or call	PaXF=A@
or cancel	UaUDOD7
or card	b3>?3UW
or cash	fDIJ?BG
or cheque	tCKD4E@
or in	W^TG<F>
or it	Q-VB1]Z
or january	<?FBCQe
or just	H:O7f;H
or km	6BAEUAe
or leave	@<VF:Ma
or more	:FaIF_A
or no	dHR@AAM
or not	HTF>DCa
or on	WWJH>?Q
or online	ac?G9M9
or pay	lKJJ;I?
or quit	PU6LGKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J>FE[
or transfer	sEF:7<=
or we	bTE?;<T
or write	IAcLJLG
or you	IXJL[L3
or you'll	<gTD<?5
or your	fYU3&]'
or ¤	V:@WE_5
or ⏎	aAHKBJI
ora	O@NGG]V
orario	AC[<2?e
orchard	N==,RYV
orde	WY=?:4S
orden	OY@ILFO
order	=.9b[j<
order .	9<I<Y^X
order :	IWZ_H3@
order a	OhC;8S5
order by	2X>4?m>
order date	W=F4^:K
order for	FJK>c>?
order from	=>JaDY@
order of	8EJaXEI
order on	Q=I4Z>^
order or	eINM?LH
order plac	:DAe4_5
order that	a?H77D]
order to	<CJZb>F
order total	VCM9Q<W
order ¤	VJN;MTD
order ⏎	Z1AaV36
ordinaria	O9JL_DJ
ordinary	O/Gj0US
ordine	B0QgL=B
ordnungsamt	KOB9a>P
ordnungsamt ⏎	[GIEOE9
ordre	R:G7c?>
ordur	dLJLCNJ
ore	FU3M:+n
ore .	?YQCRGO
ore :	DRGM2Bb
ore del	>fCF;KW
ore ⏎	HR+A,/i
oreste	LBK8Ya?
original	GLB5f5O
original ⏎	ILRI_L:
orla	JMUa5LS
orme	F=TU[GV
ornella	PJaBTB@
oro	GXOC[C=
oro ⏎	NXODTD?
ort	<>HZ?Aa
ortega	6MAZSGa
orthodontic	^=J=UG;
orthodontic ⏎	c=J>NG<
orthopedic	[EPZ;M=
orto	>MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	^>JGOJJ
ostheim	S:E[@=9
ostheim ⏎	S:E[@=9
otal	Z_BQ;H>
other	kNO;CF?
other .	aPUF@G@
other half	g?HO?D>
other ¤	o4DKC4L
otherwise	p>v'"65
otherwise .	a7h@8D6
otherwise the	aAQ=9UP
otherwise we	@PZIKHX
otherwise we'll	V^XB;<7
otra	BFTKV=X
otro	8;}>;IG
otro año	>0wE;H5
otro seis	ALbMIG?
otter	a>FYO@Q
ottilie	P?I]CFQ
ottobre	N9GB[@Y
ou	~Pa,"DJ
ou au	]SWIBL@
ou en	k=C?8ET
ou par	fTN:1GN
ou virement	xFA92IF
oud	8L>AETf
oud papier	:@CFWY]
oude	UHB9LaS
ouder	ZAJ9N;U
ouder van	^9NDKEL
ouder ⏎	];XC;EK
oui	@VIYaU4
our	JM:M@zD
our account	u;B(O@/
our agent	=LE:Cg@
our bank	kCF5;X9
our best	EMO_NG?
our book	XRI>a:;
our client	rI=0LC>
our fee	OEM@ZPE
our fees	9BBYLId
our first	?Q]NF[;
our invoice	UEI?[G8
our last	8QDGdJN
our office	I[RYQH9
our property	aFZH8KQ
our ref	YPK>ZIK
our solicitor	eFMEELF
our standard	ElDED==
our team	W6Ea7BX
our term	d5_</:a
our van	BAH[Fa<
our warehouse	=CKl4>@
our website	Y9AHRHY
our year	IDWO]H8
our ¤	V9ID<cA
ours	WTMDIY7
out	<DLPbJW
out .	@KOFVC^
out :	K7@U7Mf
out ?	Z;cL<@O
out and	[QAGK[/
out at	G4M]S8Q
out by	;aDWN2Q
out for	^H?]N@.
out in	7?I?VTm
out of	3K?>v5Z
out on	SOGNTH@
out or	>U[MFW?
out the	>2V8]Gf
out with	X]DOEI@
out your	O<KVCDX
out ¤	MAMD8]V
out ⏎	V7>;Q?]
outback	LYTG=JV
outdoor	JFJX<^@
outpatient	<;FJVKf
outside	b*;0@]U
outside the	U@FHIWW
outstand	R%AcZR"
outstand .	ZFJDaM<
outstand :	9GN_SKG
outstand ¤	SHM>WDB
ouvert	ZEOL3e+
ouvert le	<BEADl8
ouverte	ZTA@:BV
ouverture de	R@DHRJZ
ouvrabl	P;[KULF
oven	?a[V=O@
over .	@p>W@G7
over :	6NQg>I>
over and	I9CHHUb
over christma	aAU>:EW
over de	=9V_[BC
over for	45a^a@0
over on	EgI4R>=
over op	CX=b>JH
over s	>>KQB_Q
over so	>aCGEJW
over te	e<C3PAH
over the	W>a>F<T
over to	^FY@K@L
over vóór	ZBB];FC
over ¤	L3D3_e4
over ⏎	;PICDUX
overdraft	XMWO1BQ
overdue	bHT4R;H
overeenkomst	B_[HIL8
overeenkomst wordt	CaLODOF
overleaf	eNVG7CJ
overleaf .	aBLQBJX
overmaken	~75*;8+
overmaken ?	vA?::C:
overmaken uiterlijk	cLMICMJ
overmaken voor	fJGJBJJ
overnight	QAX@?A^
overpaid	5;CiY<<
overpayment	aDM7aI5
oversea	]GJP?IP
overtime	P@EO6E]
overzicht	G>L2P7a
owe	a9@UNEG
owe by	cNNFCMI
owe noth	A?IBaKR
owe you	%DJ{,BK
owe ¤	xAF&LA,
owe ⏎	PFJ:PL[
owed	M.MTWBT
owed .	8JMCkI@
owed ¤	aKLF5JW
owen	LBF@5Hl
owing	Q;C6k:<
owing .	<RL>kH9
owing ¤	ZEH;XE6
own	FdM;;XN
owner	WUA@a9@
owner :	9dMUCCQ
owner name	EaLFWN=
owner of	JIK=_EP
owner ⏎	_8O9UEW
oyelaran	RW>TRCA
oyelaran ⏎	NY@RUF@
où	UFYIFY@
p	KaKH=Da
p .	HW@FMAa
p a	PaPAMG?
p m	OAa<A8^
p o	_.<W3E[
p s	VIaP;G8
p ⏎	@NNJ@Kd
pa	G<?7dBZ
pa ⏎	5NLEaEZ
paar	;<=hAZ>
pacht	f5<7U:2
paciente	a4@3QDV
paciente :	a=C9MES
pack	TRG<JOR
package	=]Q2_a-
paco	[2OTJ<J
padr	fBDBEFV
padrón	PAMH@L_
pads	A>F=c@T
pads ¤	ADN>[H[
paga	L<-OZO]
paga a	]>IG<L_
paga entro	hJLB=G@
paga hasta	dMMHCLI
paga la	>@V@XK]
paga ⏎	BCEVaH8
pagabile	h5H;L@7
pagabile fino	m:@>6C:
pagada	0^MTa?D
pagado	@H3Ya8I
pagado con	AAH_XI<
pagado en	5VKLfD9
pagado ⏎	<PJFfMA
pagamenti	TcJ@BG?
pagamento	TG=RUBC
pagamento :	aI>NHS;
pagamento a	gGFH<FD
pagamento entro	k@KA6IC
pagamento ⏎	D7>3iCY
pagando	dBADBU@
pagano	N8aFRHC
pagar	}:.+M=7
pagar .	cGLKEIG
pagar :	KLKK>O]
pagar ante	aIJ@PF:
pagar en	nD;=GHB
pagar ¤	[?N8VB9
pagare	g*R@H9D
pagare .	WBKaCH6
pagare entro	qBU:<E5
pagare in	kKLL7ML
pagare ¤	UJL>SJG
pagare ⏎	V;F5UGC
pagarlo	mO;G9J@
pagará	5W]]681
pagata	Y)2-WAZ
pagata .	SCC?ZLB
pagata ⏎	Z;EBIDY
pagate	ZEJ]3K@
pagati	OJKbAB>
pagato	=NDJ^EV
pagato il	7KS=gJ@
pagato in	1USTdA6
pagato ¤	QWF8DE]
page	IHC,@<q
page .	aQJ@MIK
page of	PWHC?LZ
page ⏎	UNJE=KZ
paghi	wO7;)R7
pago	^1DWa>+
pago .	VQSCSE>
pago automático	6JXIhNC
pago con	]AOGOE=
pago de	RC=9dF7
pago domiciliación	:B_K[KF
pago en	KCDbBME
pago ⏎	NUA8[G=
pagopa	fJ;8LE0
pague	i5//[G&
pague en	WGHHVT>
pagó	TGKGZK=
paid	O<AZq0A
paid .	R:NJL?Y
paid :	aRKGOJ8
paid at	]8H6Z@5
paid by	T97GjE8
paid cash	<GOCiNH
paid december	jGJM<H5
paid for	TLHBV2U
paid in	MD:QOGT
paid into	@BIj;L?
paid it	WXKONK<
paid january	/dHZbE1
paid no	hIJGCME
paid on	H%JgY9I
paid online	^GL[FJ8
paid out	J?Zd8H@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OR
paid the	X9HAaG8
paid to	JCJZZA6
paid too	;LOb7MV
paid up	1bOFY0D
paid with	%5V]s@2
paid within	QDVM8Da
paid you	Q<BYD>Q
paid ¤	U:GJF1d
paid ⏎	IO?TQ-V
paie	<=DfM=I
paie ⏎	CILbDM@
paiement	f4?TAU8
paiement :	d8DNIA2
paiement en	dLNC<NM
paiement par	bF[I7MI
paiement prélèvement	6FFKjNI
paiement ⏎	H;Uf>@7
pain	>IQCCHe
paint	73IOFeW
pair	1U@ULXM
pair of	BaKBRZ<
paix	[KIMVM@
pakbon	88>k/<J
paket	;0Y_:e0
pakket	O9O>4Wa
palermo	L>^JAKW
palermo ⏎	O@YLCLX
palestra	X1L<R?]
palm	Z=I]>B=
pan	MKXEA?Z
pancak	8EIHGAj
panda	QP8<aB9
pane	ZBTCTD;
panel	LiWR9P+
panier	>Jb@@PL
panier de	9NcCER;
panne	IGZb5FO
paolo	QT@Z6EB
papadaki	>WH<_BM
papel	a>U;39[
paper	LDT"WEa
paper .	LR[J;DQ
paperwork	@GcKLMS
papier	/,KPXTc
papier .	;:KYYXG
par .	;P=a]I:
par carte	iFIOFC7
par chèque	aT9/QAS
par courrier	:KMVaEP
par la	DMUC_4R
par le	W]G24<T
par lettre	Q5lMOM7
par mois	?SaUFR5
par périod	S<aNGNI
par recommandé	IHcNEME
par téléphone	W8bIB=V
par virement	R7;f;AP
par vos	aIIF;LT
par votre	bRE<GH@
par écrit	J7cERJH
para	RPa.=XR
para cualquier	EJMDaOI
para el	fQAE>KF
para evitar	^7aA>B8
para la	>RV=UWL
para no	h:JC9GV
para pagar	iLLH?GE
para que	G<d>+Cb
para su	6MG9^G_
para ti	AdDNGLB
parade	O@EA=Qa
parado	X?GC?J^
paragraph	GCW_EI:
paramaribo	l8<?>EO
parc	H3Q7aOR
parce	M;YCTU<
parcel	A&MPTPb
parcel ⏎	UKIUSF4
parcela	fQX=3BB
parcela :	fHMB8EM
parcella	m4GA@@@
parcella n	e6IGHGF
parcheggio	aDAIMH?
parent	a7CAV-Z
parent :	];CFYHH
parent and	bKNMKN?
parent de	B@TDeF=
parent even	O:IEF@a
parent of	X8X>VFN
parent ⏎	Y8Q=[:M
pargeter	O^UOCG;
pari	3ELR_9O
pari a	5LF^[C6
parish council	>TSJJMY
parish hall	FQQ@^Y:
parish of	TVDIW<2
park	=]I2hO@
park appeal	CMOKaNG
park charge	_>E8Y;1
park in	]DLKI[>
park office	SFUBYK<
park on	[9BF=:j
park permit	@e=FUDI
park servic	=HHOXKZ
park ⏎	Q^M:]:3
parkeervergunn	<cUDIF3
parken	J@I>_C8
parkeren	6fJ9X?=
parkkarte	ESmMHM/
parkschein	UBIDWD9
parle	PCIYXK<
parochie	VU>:A@X
parque	@;UA@aR
parrocchia	T5G@YDT
parroquia	?VLA;A_
part	RAVTE=X
part .	8VNEa<Q
part and	]aBF=>L
part nous	FaKIKMC
part of	V6QZ:<V
part time	>SJh@G4
part until	QaKL?F;
part ¤	^CJ4PG<
part ⏎	JLMHG?c
parte	9PXPZ:F
partenza	9MTVC;_
parti	HHZOQ;R
participation	pAF9;B/
partie	aFXZEA4
partir de	OAW<SQO
partire	?]PHCLO
partire dal	?]PHCLO
partner	LGRUF?W
partner ⏎	SNL6P?U
party	^Na+Q4;
party give	HAdOMM:
parvenir	f1^2'LR
parvenu	>DEDiMA
parviendra	M>BRXLX
parzelle	Wb;0?9A
parzelle ⏎	W@?D=F[
pas	aQAG?>a
pas .	KTCH(Ai
pas avant	A9fHAEX
pas besoin	ZOVWAK;
pas de	afE2@M@
pas en	OLJN]O?
pas encore	mBOB5JC
pas le	^=QEIKC
pas les	fZ>EBE=
pas op	=;aKZMJ
pas payer	"BH[oKV
pas reconduit	Fn5MFM=
pas tout	Cf=MHMI
pas une	MHTa>W@
pas votre	4[YZPK>
pas à	?:OCaJ[
pas ⏎	QiH@;B3
pasa	S9cNMDE
pasa a	C9hZ@H;
pasada	aQaB8H=
pasada esa	XR]C=I@
pasamo	cTCKBNJ
pasar	pMAB3I;
pasaremo	%gK6aF1
pasará	NB@FQL]
pascal	Y>UI^K>
pase	Wh;?9D8
pasfoto	GcHMJK@
pasje	G_8=VGF
paso	Y-QZ;?Y
pass	6oMGQM4
pass .	WA_[4E7
pass is	6QY@0VU
pass on	GbHa=A8
pass to	ZaA:OW2
pass ⏎	;r=@77C
passa	hOJW&H9
passage	N>DMGNa
passano	B@aKDWN
passare	cJMA<LJ
passe	JbLLH2M
passe à	?Naa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	Y7ICH>a
passeport	AeCIFFF
passer	o<K8>I.
passera	>8WFBF_
passerà	DWEAC;_
passez	d_FC3?5
passi	XOP@FU9
passo	W<HD[HD
passport	Pa>I?3Q
passport office	B?LE?Ki
passport ⏎	>gKJVK3
passt	MA]R;;S
passé ce	HMV=CWY
passé cette	WZWA2EG
past	MqDQ":F
past due	tQB;-DG
pasti	j;EDNE8
pat	B.]8SPb
patente	Vn58*C=
path	NAS>5>f
patience	:PUB>bW
patient	VA:<^<U
patient :	LY?2O<[
patient balance	mING9N7
patient name	>FOL:Og
patient ⏎	KDHWP@W
patientin	LLLEaM>
patio	O7UA;Za
patiënt	T7;Da@N
patiënt :	U=>IYDJ
patiëntenfactuur	eGLG>KJ
patrol	<[HCD;]
patron	ZHV?a@.
patron :	ZSHGPF=
patronato	EZ3>ODa
paul	<:E?I>i
pauline	Q[PPED:
pause	V3m<7<I
pavilion	HDKQFMb
paw	>[WHDG@
paws	XSJ3b<9
pay	b<>[MY5
pay .	5[8VU2Z
pay :	h@J>GBI
pay a	>X]JTK=
pay advice	EJMaHL:
pay at	z:F6IR%
pay before	LO=3Lf-
pay by	~7A(S="
pay date	3@Ia7DV
pay for	4[G=+bT
pay in	Z=DM4XV
pay it	a;CRJ@J
pay monthly	aLKBARK
pay no	]IME?XA
pay noth	LDKD;d8
pay on	a-PJZ<<
pay online	~8H7,A6
pay or	bLMJELF
pay period	?FKiFL5
pay r	@AKcZE7
pay slip	@MOd?LH
pay the	IU;OaX7
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	6>HVWbI
pay us	]DKQ<MX
pay within	X2ERJ<W
pay you	"MEr^]K
pay your	:nA9>>8
pay ¤	a5LPLHH
pay ⏎	1.NeaVF
payabl	?KXNKXW
payable	LFBsI1@
payable .	:DOUeBJ
payable :	aVMS<NF
payable at	TDKA]F7
payable au	sCD-EJ<
payable by	BQB&k8W
payable en	mIL:>LC
payable in	f[NI'@B
payable jusqu'au	[@E;NE>
payable le	WQC9SD=
payable on	TOBV"H[
payable to	%6H~,=T
payable within	PGaVFL;
payable ¤	XaH7OD0
payable à	cKGA<LE
payable ⏎	ZJVE=OX
payant	:FV<f=U
payant ⏎	5TJJgKH
paybill	gHMH<GG
paye	97F^8F]
paye ⏎	A@Ji>I7
payee	FHIZ<HY
payer	^B;4[3I
payer :	<CJ4[Ja
payer au	_HI3OL;
payer avant	FDB6b:V
payer eur	kCF;CF>
payer le	?LL=gKC
payer pour	pHJ<5KC
payer ¤	ZDDBPE?
payer ⏎	O5?S[BG
payez	];L5Ba6
payg	CJMN;Ia
paying	OV8AWV@
paying the	aRL6IC@
payment	_,7ccH0
payment .	N:<Ke<O
payment :	P>ESb7'
payment are	RQJX9DV
payment at	QHSa>L>
payment by	K]D4O;U
payment can	cGL[<M>
payment date	7JOo5J=
payment due	t/NV4A"
payment for	qRV08A-
payment in	aJMLFNO
payment is	2F?YZbS
payment january	E?IL]?Z
payment method	RW@GT>;
payment must	oKKF:LB
payment of	Q:1ESU]
payment on	j6DUMF)
payment plan	g==/RF/
payment receiv	R>F<cI2
payment schedule	T9CaICN
payment term	iJNA<HI
payment thank	iLH=,MT
payment to	@S@n<=4
payment was	S:@7]Y=
payment will	0OFfXF1
payment would	BfJFE<A
payment ¤	T@<DX8U
payment ⏎	HPFaJ5L
paynow	K>K]V:6
payout	.=Ku096
paypal	+RXSm/+
paypal on	5^ITb:@
paypoint	|;E?*D<
payroll	?A:dO=R
pays	,SFacRJ
payslip	(NCv8<:
payslip ⏎	4>Hb:FQ
payé	EC.dW*O
payé en	4IN;hMa
payé ¤	CXOa;NI
payé ⏎	ICKJ^F<
payée	^_S7<I>
paz	NLR9WEP
paziente	BLB:e>P
pc	=b:@US;
pcc	_XNKKL<
pcn	D=IFO_M
peak	4UcFO<J
pec	BUbGCS2
pec con	Q@_OIOG
pec o	GFaOLNM
pecan	gYGA?9D
pechhulp	?aTKAKB
pedido	?9;l1<T
pedimo	VXJS5HN
pedir	9]KN2C[
pedir la	MJ[G<KS
pediste	7VIIaG@
pedrazzini	[9dH@LC
pedrazzini ⏎	O;fMFNI
peel	8NP@?]Z
peeter	JRJ9N]<
peeter ⏎	Z<YBPAC
pelican	]@G:aG:
pellet	U9Ci2;3
pen	CDIMGbP
pena	a<YJ?L>
penale	bUIE<KH
penalti	X^I@OF5
penalty	fCB-ZFE
penalty .	@TBF>_R
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F=9?9
penalty ¤	dBJ>FFK
penalty ⏎	dEKOC?J
pencill	[KM@;:X
pencill in	dQEFEBC
pendant un	KUCDXX@
pendient	d@<^EF4
pendiente	Y6<,aA(
pendiente :	?JKEdKH
pendiente ¤	UGG<SJF
penhallow	>[B_?WR
peninsula	QOUTE>P
pennine	EQ?<aPM
penningmeester	e;KDFW7
penny	RaPDB9;
pensez	IcKB<EP
pensez à	Q[>ECGV
pensioen	AFHdBH>
pensioenfond	G7=Y7@d
pensioenpremie	=?HVAIV
pensioenpremie ⏎	B?ITBJV
pension	%"0w8>m
pension del	?JHd@IA
pension fund	FBFjAE6
pension scheme	BEMaHLK
pension ¤	;IHi>D:
pension ⏎	(<Ea>@[
pensione	507^*6i
pensioner	L:F_QVC
pensionskasse	C6>i2>U
pensión	9/8dC:c
pensión ⏎	:>E_HJZ
people	CSY[3]C
people in	?<F>KcJ
per	I6]LPVR
per .	NR^GML>
per aangetekende	FBfNJOG
per altri	1UhD8@1
per brief	=8oNDLD
per chi	VU:BM^=
per child	[CaBUC:
per day	cRFB:HC
per e	PCbKEOF
per favore	WB^I;AU
per februari	B@TLXMX
per giorni	ZUSK@JH
per i	>[DCKRV
per il	d)KLN+U
per iscritto	TYVJBK7
per jaar	:UL>CA_
per januari	CREIN;a
per kwh	WcGC9X8
per la	K2[.[=^
per lastschrift	88:7tA4
per maand	4NOVPHV
per mail	Y?MNZN?
per mesi	R>_KBUH
per month	S?YMBIY
per non	OCfA;A:
per person	>>VHJe>
per post	V?]EBKX
per posta	E@JDcNF
per share	EEHdCG>
per tutti	L@aKEM@
per un	7Zg@DS(
per week	=bG7;GW
per year	WcEBCH?
per ⏎	P:UZECZ
perché	gXI1J4.
perché il	a<OETF7
percibir	<@I[?FS
perde	:jGE5E8
perderá	Zh9E>K1
perdita	bCWG>LE
perdu	WBSHV@I
perdue	9VRc<KC
pereira	M:Db<GH
performance	:A@G@>k
period	8oXK/FX
period .	ATKQ8IZ
period december	;VUL9HZ
period ending	8TJa:Na
period from	DeFBFHB
period of	6laH?X"
period to	K<OV7Dc
period ⏎	TV@B4@b
periode	NO[]F=(
periode :	VDSYAM=
periode t	IAQc;GB
periode ⏎	N@UVPC>
periodo	U/aATCT
periodo :	>8KNPEc
periodo de	HDNJaNE
periodo di	WYTJCM<
periodo facturado	SLNJ7N[
periodo ¤	FFGHbOE
periodo ⏎	Z>LRGGT
permanencia	-[ZK@TS
permanent	P@;THWS
permanente	W<[F<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=D9
permesso di	Cp@GFG4
permi	4oC<9P;
permi de	Dl>A?T3
permiso	XaC@=E;
permiso de	RaED?E=
permission	VfC@<?C
permit	QbA6B5S
permit no	A_RKFI6
permit zone	EgKITG;
permit ⏎	;uDHBE,
permitt	L<W0[7Z
permitt .	HSG<cB9
pero	bVCCJ@@
perrin	T=HKRBX
perrot	f@HE7LY
pers	PO;[2X1
pers nr	<WDa=C:
person	@XJ:KgG
person .	MUY?FUL
person discount	G@LDeH=
person ⏎	DaHGQDA
persona	0YN70Wa
personal	>^4@IWZ
personal loan	G@G7a9a
personal ⏎	Ia7=5CZ
personalauswei	Al>JEG5
personale	BU>;T>a
personen	3dL60aJ
personen ⏎	IR?D;YW
personn	[OF=9SW
personnel	4UUQ^GJ
pertanto	aJNOIOI
pervenire	ZDcBAME
perçu	IL?i8F9
período	eE>X8EP
período de	RW5LUN]
pesa	P;Dc];1
peso	LP>UNAR
peso m	^INHRN>
pest	B_YKJD;
pet	OO:.aNM
pet :	WcDI>L=
pet cover	hE9FMG6
pet insurance	:a:KRMZ
pet plan	ONJ<YDS
pete	1DTb;A_
peter	2FACV@h
petersham	aLA;PEQ
petersham property	aOC>RGE
petición	S;EJXNa
petit	@KaLVFN
petit rappel	aCYGFK@
petite	_MTF=EF
petrol	_KHVAF;
pets	La??HW>
peut	SX[GEM3
peut vous	AaKMCLG
peut être	YQUI9R?
peux	nABC=D=
peña	27AZa:a
pf	BUKbAA8
ph	N<KLHMd
pharmacie	X=<JY8D
pharmacie du	[:A=[>:
pharmacy	G]>NC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	R7I?TDb
phone	VGPU1WP
phone .	RTOWL8K
phone by	G;ZYAXG
phone call	G5U@aGV
phone on	YJNR<W?
phone or	YBYD>CV
phone us	>>Sc?KS
photo	GW6C9Di
photo id	VBDQ9;_
photocard	?dFEVA4
photograph	ITD9F?]
physio	KQ<a9BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	ZS9:N+T
piano di	[AAC;J^
piano lesson	hBE@ME:
piano ⏎	RD;9aBJ
piave	M3:^SBG
piazza	8N:;69k
pick	9HIiMDN
pick a	9bLCCR:
pick up	C'ClF:a
pickle	IPB<_BT
pickup	8AYHaUJ
picture	R=CaIOO
pida	__EH=a9
pide	9TKIBaY
pie	@9>RU[O
pie ⏎	8@ENWVR
pied	D>@7d;]
piera	aVC?OH:
pierde	BUAY[F9
piero	LQYI<IS
pies	;JU@@R]
pietro	L_OE;S7
pieve	J_SJ=KC
pieza	VNU?JAP
pike	ULH<QEX
pike ⏎	MULJYM@
pilar	J?aHXLK
pillay	USMHUN@
pin	DN9MaW9
pin ⏎	DOKDaE@
pina	cRJEH=8
pine	BNDY3WW
pink	]UDMA@J
pins	L^LTLK@
pintura	L8N7M_L
piotr	FaA@MGU
pipe	L/?OO4k
piscina	4dP=[C?
piscine	9aEARAT
piso	gL@LK@6
piso .	f=MO5H9
piso º	WKMLRG?
pitch	YXYT6D6
pittet	RAWCaL=
pizza	76H:NhU
pièc	KUR=Z@E
pièce	=FHX?SV
pièce d'identité	<H?ZE9]
più	DZEWW<L
più .	;ZSB[LN
più tardi	J.Za@CL
pl	ETQF?Ga
pl ⏎	@VTJCN_
plaat	OWEO;?V
plaat van	IUM;?E[
plac	DFQe-h1
plac ⏎	CAIf8Q?
placa	X^L:B?G
place	K]I>A?a
place .	AYISM:V
place :	ZLFJ=LS
place at	PAJBACe
place de	_QQD8HN
place in	Qc<=89K
place of	9SFDTTZ
place on	cF;;5YM
place ⏎	@THEDHa
plafond	@YbH?VB
plain	_^AH6CE
plan	YFP8N<^
plan .	f@;IFE[
plan :	hCI0ZLA
plan and	BMVF>[P
plan anual	ICaOKNL
plan before	PU;E?H]
plan by	YPZB>@:
plan carri	aSJW9HL
plan de	C5B5]?e
plan for	PNF;YBT
plan is	SDU@^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	JBJ7=Le
plan renew	S2T>LHX
plan runs	KT^MIK?
plan will	[T6D[J9
plan ¤	YTK3N<K
plann	43C'W=|
plann for	<3V<e6]
planta	;[HE?AZ
plaque	b[BL2=1
plas	aU:11a2
plat	aVE>>IU
plate	W]8RG0E
plate :	IbJMCLA
plateau	TX?C:IY
platz	JS^8D>E
platz ⏎	QTVD9DK
play	GlS5O-9
playhouse	HZK@U_;
plaza	BLLFBaU
plaza de	>XXFaJ?
plaza mayor	TARIBa>
plazo	UIQ/RBR
plazo :	cPHFKLA
plazo de	eGC9MMH
plazo fijo	7a_JDF9
plazo para	T?bJGNA
plazo se	h@JI:MC
plazo ⏎	B4T9O<e
plaît	Z@LX?C@
plc	8eFYNFN
plc ⏎	9eFSSFL
pleas	ISKYG<Q
pleas to	ISKYG<Q
please	WQG>K<_
please !	P8R8<Bc
please .	iBD+=4X
please accept	7bBe;D3
please apply	=iHJFG5
please be	;HTHBLe
please bring	eAU:B?N
please by	SCaK=HI
please call	DHCIGIb
please check	O<T6VKX
please clear	E[N<>FY
please collect	JAHH?Gc
please disregard	=JMAjL>
please do	<9ZG_E[
please hand	aYHCBHB
please ignore	1=HWpL9
please keep	>NPNGFa
please leave	]MFF9JX
please let	]RS-3ER
please make	SLPKVL@
please pay	kY@/F6+
please put	aBJ:ZK8
please remit	hMNDDJI
please return	Q>Y6=@W
please ring	XQDG>JT
please send	eFFL>TE
please settle	uC@G:G:
please sign	:XH=AE^
please take	=_H^@ED
please tell	8Q]ZAEI
pleasure	4I?=UCh
pleasure to	?QJBBJa
pledg	f8C5a83
pledg ¤	f=G7U;7
plein	SbEDMI9
plein droit	GaKGNJ=
plek	S_VC9?.
plenty	U:FJCR^
plinara	jMOB;OE
plinara ⏎	jMOB;OE
pln	c=CCRL9
pln ⏎	c=CCRL9
plot	YPI=P*S
plot b	^d48M<5
plot ⏎	I<[FYGG
plouvenec	aPJKGLE
plow	aMDGAEU
pls	|B3&2/?
plug	;5AAa<h
plumb	OaG>X>3
plumb heat	jSOH9KE
plumber	_5V<>DR
plus	JR^W>L@
plus de	TUOHOV4
plus rien	.R/7fSa
plus tard	VHXY0GF
plus tax	aPNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGJ
plus ¤	VLQT9V:
plus ⏎	<cP=8S=
plusieur	cAV=?EE
plätze	4g[=<;9
pm	E5I/NGu
pm .	Q'J/VSa
pm on	PLW@%Ma
pm to	W=ICXAM
pm ⏎	D6<IVDc
pneu	EDH>a]?
po	IRK@HR^
po box	EY>DLU[
poche	Ga;BUT;
pocket	_TE=?AS
poder	W<Pd7@3
podremo	KMB99>d
podrá	aNFA^A)
pohl	Q?O?VGU
poi il	:aA;7;^
poi la	aVRE=I=
poi si	H*g@SFP
poi va	QFaLDK?
point .	MaTBCA<
point ⏎	YAIG^F<
poli	OTZ2@7T
poli ⏎	LcU?6DA
police municipale	GKDA^E?
police ⏎	OR]L?K>
policy	[VWII99
policy expiry	e;JLDNI
policy hh	DD^KVO=
policy hp	Fq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Cg16GHU
policy period	NcSBAL4
policy renew	lCO>II-
policy schedule	<oJ>7K9
policy which	?]<aNMF
policy will	YIa6GED
policy ⏎	bI7XA>.
policyholder	N[7KMEK
polikliniek	^FDI<Ga
polisblad	<hDF>FD
polish	TAHAVD@
polisnummer	]E^D@MJ
polizia	QP>>aAI
polizia locale	QP>>aAI
polizza	RYb3A=9
polizza casa	Y=c?=G;
polizza infortuni	7TWCaH=
polizza si	N>_KHMI
polizze	P]ADUM;
poll	9FIb<Kc
polo	aFGM1DU
ponant	HZJY5ES
ponant ⏎	R[NF6LT
pons	aEFOGH@
pont	DKABaBU
pontile	;ZYDBJB
poot	^SVD<I>
pop	_@^W59L
pop in	T:]ZHIS
pop it	mMC>;=4
popcorn	:[UB;[A
popolare	5T;=XF^
popolare del	BZ=A6Ha
populaire	3]DIPBV
popular	7E@?MDh
population	?T@AH?a
por	K?[TIKS
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	KTWG>MK
por correo	>SWKJMQ
por el	bGNJUE+
por escrito	XQZ@JE?
por este	Q@ULaO@
por favor	l>D7=DD
por lo	C=HaKLW
por mese	[0hJ>I?
por obra	@XMHFG]
por otro	V6hI:K;
por periodo	EAbLELF
por su	HND;YZS
por teléfono	@OSSQGS
por transferencia	R35cHDO
por un	?FjBL;P
por ¤	8QgB?a6
porcelain	E>IJXH[
porch	aL]6B<S
porfa	k@A=:G<
porque	TYT96CQ
port	MN?@SOT
port .	?QVKDKZ
port ⏎	FJX:L?[
porta	]UQ7JV2
portail	RULS@EO
portal	EMVT,=a
portal .	a>YB<JT
portal by	<PSKMN]
portare	C6:EPHh
porte	R<MWM@Q
porter	QfEADX2
porti	EbAC;KW
portion	]DKNPI7
porto	YA;3/7i
portrait	PCF:XRS
portugal	QbKD=F@
porté	J?]CaJ>
pos	TBDFX>O
pose	P>B:LbI
position	?1UD>Gn
posizione	@?G9P@e
possession	CsEC>C/
possibile	@HQ@[a=
possibilité	NAbOKOJ
possono	TBcMBN@
post	9EASQYa
post .	A"RIZ8p
post by	KJXb=H;
post it	5=IBYAg
post office	S]=_.7L
post to	@]FcA?6
post ⏎	HFV<CS]
posta	W4M?XHY
postage	=ACeA^5
postal	N;OYQHO
postale	=AJNJ>d
poste	LMPG;@_
posterior	TYaC7MF
postfach	JWH?[HJ
postma	SBIJA>a
postma ⏎	SKOM2@[
postmark	p=I=;GA
posto	DSO6fU(
posto barca	M]QD<A4
posto è	EH]FXH?
poststempel	EVaJGO?
posé	a=K>@T<
pot	PFO,SLZ
potato	H9BYKVN
potenza	dJCLCKJ
potrà	]_<MCND
pots	SC;@6Ld
pottery	?cIKU(P
pound	a8<?V^<
pound .	bMKMMQ>
pour	S:a@AbG
pour accord	>EJKEdC
pour arrêter	R6gDGEB
pour douze	=X^NHL:
pour information	7?KIiJJ
pour la	MUORQM>
pour le	z(FH.FN
pour les	_=P:BKU
pour mois	6Sf?EJ<
pour ne	RYW>6D7
pour nous	P9I;PB_
pour régler	gLK>@HI
pour répondre	PSOCZM>
pour six	HGcNMND
pour tout	PMQ@:_<
pour toute	6a:@9h4
pour troi	N>NYYF>
pour un	K"hATES
pour une	>UaA6QN
pour vos	/AC>fDa
pour votre	D4a6dAR
pour vous	gFZ3<R6
pour y	[;fH=H>
pour ¤	;TQMWW@
pour éviter	NAT@>^;
pourra	Xd?DAE8
pourrez	Nf5U<Z:
pourriez	XAXG=JY
poursuit	P:dJNL@
poursuite	dAEIMI>
poursuivre	T@aK<AW
pouvez	N:U6>2h
pouvez contester	ZJDRVK=
pouvez résilier	D@bGGEL
pouvez vous	_BfHDH9
pouvon	MC>XFJ[
power ⏎	L<@CaST
pp	K:PCKaN
practical	=OEDGCb
practice	hQJ6E<D
practis	AjJHAF7
prairie	ObAY@7E
praktijk	Q@PESKV
pranzo	<IGA@Ce
pratica	NX;TXV5
praxi	O<<JO>b
praxi dr	O>AMTC[
pre	=JG7TdA
preaviso :	@RSG[H<
preaviso de	C7kLFM@
preavviso	SKa=@EL
preavviso .	C[LD5FL
preavviso di	c?eD9L:
precedenti	VH?JTJT
precio	AD]:*aU
precio ¤	VYPIHB8
prefer	d=P;ABZ
preferisce	JLZJ<KV
prefier	BGbKIFC
prefiere	GHeV@L9
prega	d=SR:IA
prega di	d=SR:IA
preghiamo	eON<KI7
preghiamo di	fPG<NJ7
pregunta	A8@G[Kb
prei	<QM-4jM
prei .	<Y?DE]S
prei :	?bPFDL>
prei ¤	?RHB@Aa
prei ⏎	BGGDBa=
preise	=ZS@:[P
preisgarantie	AaU?XD0
preisgarantie bis	KZUGTF5
prelievo	7=B<aFa
premie	IcQ?D?C
premie van	PZTT8H<
premie ¤	HaPCBFA
premier	GLVXLU:
premier rappel	gLGJANI
premio	GbK@>[<
premio di	aT9D<IE
premio ¤	=k<F8JE
premis	AaT8LCM
premis :	T]FC<GL
premium	VaGBH7A
premium :	VLSNTJ3
premium for	HV9W[G8
premium is	e:P?OJ;
premium notice	eBJMFNJ
premium of	l,1HWBN
premium ¤	_[OR"?8
première	IY3JaUT
prend	LkH<H=:
prend fin	Lo;F3@7
prendra	Wg6?CF-
prendra fin	Yc:@DG.
prendre	:LO_CCL
preneur	QaNEJF?
preneur :	Ya=G;IF
prenez	>ZZHELM
prenotazione	F3954Co
prepaid	%lAKV,D
prepar	[Ka91RF
prepayment	bBAAY<M
pres	M<=d<>J
prescrib	=4DA<Ci
prescription	Ed33C/R
prescription for	?kDGDA5
presence	:;NDCFk
presence of	??PIEKf
present .	=JF@aIU
present :	>HME@Hi
present cover	OTGJF[;
presenta	OP<YaM8
presentar	VL9IRMZ
presentare	I;OaAM]
presente .	jHFK9MI
presente contrato	GcKGLL:
presente ⏎	aBNIVJ<
presenza	P;GT<D_
president	FDI<FaX
president day	EKN>9aS
presidente	XO?=WDQ
presso	OMQaDB?
pressure	@:D;VAi
prestation	BQ<dUH4
prestazione	jBFP3G?
prestazioni	PDPP6Da
prestito	:PP62Bg
presto	JZ@F;UX
presto ⏎	7[CHDWY
presupuesto	1;?6AtQ
prevail	?bUFHH:
prevent	^;[GCF9
preventivo	8C0,%{3
previa	O]P?=FL
previdenza	C?NP;Cb
previou	k3EJ=GZ
previou balance	aLLBKM8
previou read	jHKHEM7
prevista	:GDZ1VY
prezzo	=VZI>a9
prezzo bloccato	E^QJIL@
pric	/DO9AiO
pric .	CV<EJ9d
pric are	R>[NMV@
price	0=HA-~J
price .	:d@@9[,
price :	QBPB@M^
price for	HM5=Qc6
price is	F5AXdUL
price of	B<YJ7k+
price until	B;TMX^C
price ¤	NCcN"Ae
price ⏎	6FS=Y]P
prieto	M]H[<M;
prij	5QX7>i-
prij .	@V^IDF=
prij blijft	C8[LFYT
prima	OJ_9JKM
prima .	d8>TG=X
prima che	[FQGSE:
prima del	E4U=8aU
prima della	>SaKOKL
prima ¤	EeLE<CE
prima ⏎	U9PJPFZ
primaria	C?EIRI_
primary	[D>0W4a
primary school	MRF:_DJ
primary ⏎	S:IETBa
primavera	1PdW8GO
prime annuelle	RIX;KY?
prime de	8VBZREU
primer	E2_UVHR
primera	T=U75^P
primero	?aR9LLA
primero .	O[HGOF>
primi	;]FKaTG
primo	/]L2)[[
principal	XWU*C:S
principal and	S_R=@D<
principal ¤	P@aF=KX
principale	?SDDcMG
print	;@ZMPFb
print .	>F^FHXM
print and	Q5H^LJY
print on	TFA;XDP
print ⏎	N:YJNLX
printemp	=Xa<:>O
prion	iELE6L?
prion de	kFCE6L@
prior	a2aB9AT
prior to	Y7dI?CF
prise	LRO:S;R
prise en	MJ>BSF[
pritchard	;QVMEHa
privileg	d:JDIFA
prix	GXX7Ka:
prix de	RAaICK?
priya	M[_W4DD
priya ⏎	C:aWQGQ
prize	K(OlFT3
prlv	DFLB8Md
pro	_KaEIE.
pro ⏎	XT]F;KG
probate	UBPZ4?J
probe	PFaMKNE
probeabo	>6_DCVP
proberen	b?QC4IZ
problem	::S@[aR
procedimiento	^GFMUO@
proceeding	ZEGLYM?
proces	cBGV9J8
process	<NFU'Zd
prochain	7VOaO3L
prochain contrôle	AhB;AD:
prochain prélèvement	<EPKXNV
prochain versement	>DIaPLG
prochaine	fJL6I;K
procè	@mM2:98
procè verbal	Bn55?<:
product	'Q[R^>O
product :	:=dDaW<
proef	8aRAAW2
proefabonnement	CXZGFF:
prof	CQBP7;^
prof .	DQBP8;a
profesional	M_NJGK@
professional	WSG:VBN
professionnel	>FQTVKS
profile	>M9<_a<
profilo	HPg==@9
profit	9;W[9ZY
profitez	P;hH?=<
program	(^UGcBI
program ⏎	B]BTW@A
programm	<USC;BW
programme	83O=F6j
project	AZH;C]K
prolongée	UXRH7LD
promemoria	aPN=*>a
promi	I@KYA?Z
promis	b[B:I7?
promise	0i@CYUE
promo	=UPIK^<
promoción	:4NCSf;
promotion	?5>?Bl9
promptly	>SI]ZJ9
pronta	[9NBYG;
pronto	f(J6SOF
proof	DV.FK0e
proof .	T@G?KH^
proof of	1S7SRAb
propane	dBP8JS<
propane ⏎	YEK>UUB
property :	MHNU;I[
property id	;DHPfLB
property management	Bf<D<V?
property tax	B?Gb[A5
property ¤	CbLJHNC
property ⏎	XBL@DMX
propietario	S8N;RB]
propietario c	HCDJaKW
propos	LW>BAC^
proprietor	8iPH?FB
proprio	d;:FRD?
propriétaire	KIG8ZEa
propriété	Fa@TNE=
prorogato	?9qJAL8
prorroga	FQfFFJ:
prorroga por	X=^LRN;
prorrogable	BAfK?KC
prorrogado	M.iIMLP
prorrogado por	I:iLDN@
prosegue	26rFWF5
prospetto	N;GO5V[
prosser	T^?ZJI6
prossima	SF^NC=I
prossima rata	TBUS@GE
prossimo addebito	?CPM_MF
protea	KH?<TRZ
protect	Ef;2HPI
protect .	]Z2CIA8
protect up	5UV@>C_
protection	-eV>MSA
protection is	@]?B8G^
protection juridique	O?XHZNC
protection ⏎	;YBD@@a
protezione	@9JHEFe
protokoll	?A8=2:n
prova	P[XL+Q"
provid .	PSXWY<*
provident	>HG[<ZO
provider	5TBRFCa
provider :	BENFANd
provision	m.3EJ<X
provisional	]BG@DG]
provvedere	lFDH=MH
prueba	<Ia4ETQ
pryce	MLC]:BR
prämie	:hKV+CM
préavi	<Xf=>?5
préavi :	EEbLDJC
préavi de	L6mKDL?
précédent	aSIY.LQ
préfecture	OZAF?AQ
préférez	@OiK?D=
prélevé	%:N0w>Q
prélevé le	2=VElC;
prélevé sur	=QJ7jK<
prélevée	7QP8eEQ
prélevée le	5@I=fHV
prélèvement	M"XGdAN
prélèvement .	OFRAZF?
prélèvement automatique	JDFEaLI
prélèvement de	^DUE:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFJE
prélèvement à	PBBdIC6
prélèvement ⏎	4@TGjMF
prénom	R_QD=R6
prépare	JdDNIM?
présent	>LHA:Gi
présentation	IGH>=dC
présentation de	M<I>@e;
présenter	9bG=9]6
préstamo	AT68@=k
prévenez	9KMDRC_
prévenez nous	@MKE@C_
prévoyance	SKI^<XD
prévu	?3UgLCK
prévu le	NFCd@GD
prêt	GS01RWT
prórroga	NSXFOF4
prórroga automática	>>ZLaMG
próxima	]TUKF?<
próxima anualidad	@VaOHPK
próximo	P:cg0@C
próximo de	eC[C9N?
próximo pago	DIAaNLG
próximo recibo	?@cMTOI
prüfbericht	7Z=;AHS
prüfen	=LL;=Eg
prüfer	?g>@SI>
prüfung	=a?a5AH
ps	N=W[MDN
pt	SBaN=VJ
pta	2;@18Yi
pte	TSOVI?I
pte ltd	PQPUN@K
pty	=ITaDWN
pty ltd	=ITaDWN
pu	RROKKZ4
public	^]:JLH<
public .	cVID>D:
public library	GNFUd?6
publiqu	TKJ:MJY
publiqu ⏎	SKJ:NJZ
puebla	@^HDWGG
pued	MUE?LQS
puede	]W8MBAZ
puede pagar	mF@I>NH
puede venir	X<TIILU
puerto	aXSO/:3
puerto ⏎	aMYG@?;
pues	LCHIaNB
puesto	@aCDCVC
pugh	ZRI@?YG
puis	aAQQ6UK
pulizia	p:P=:D9
pull	TS@RQE9
pullman	f@@APF9
pump	^>R=6I^
pump ⏎	M;AS:_U
pune	ESRTS@Q
punta	:NNF^HU
punti	RS?ZTF7
punto	_HOa<G5
puoi	W+aUP?9
pupil	S6O>8W_
pupil :	QCLJBLa
purchas	Ma>*R1N
purchas .	FTK:R=Z
purchas ¤	cNNL?ND
purchase	<UBV7[^
purchase of	aaL:@C9
pure	>K[:VSJ
purpose	QaH:;DP
purtroppo	NZLD7LW
pusteblume	KWMB:KY
put	ZNIR>GM
put back	<XANHAW
put it	TBFbK7H
put on	c8?Y-<X
put right	GbIEG>H
put the	&ReOHXG
put you	XAW<9<a
put ¤	YaD66>B
può essere	EAQFaZ6
può pagare	dIHMCML
può recedere	DaZEI;8
pv	VAB88Gb
px	HWISa?3
páguese	mCJC7E=
pásate	_]:DCG?
på	T]5C]1+
père	TEU?FYM
pénalité	[CBC8G^
pénalité de	cMMI@JH
périod	O;eNFNI
périod de	N?cOJOJ
période	JDc]8EE
période :	<JPLNM]
période du	QB>eEI5
période en	BFdLHM?
pêche	>fEG>CJ
póliza	TnO>=C#
póliza .	aMOC9G@
póliza :	Z@ZNBOJ
póliza de	JhH<J?7
póliza hogar	cRR?:LD
póliza se	U;WGOMD
público	DaKa=M6
pünktlich	XCFMV@;
q	/V5V[a@
q ⏎	>XDKHaP
qf	GMPCX?W
qq	ANL?JMh
qq c	IJOAMOd
qr	r5@>ADI
qr code	cKGNGML
qr einzahlungsschein	dJALIML
qty	D.>L#Du
qty item	ZDGX5<L
qté	WAMWRP9
qu'il	cNO</FN
qu'on	W:cIFF>
quadrimestre	ULUDE@V
quai	CEG;gR7
quai des	?CCIdVA
quai ⏎	JEQ>^IB
quail	UJJC[I<
quale	N@XH>Na
qualify	:U?VTTM
qualora	LWYLAN@
quand	a>E7E@d
quando	S>:OCYa
quando vuoi	T=6E6a^
quanto	HFGEeU8
quaranta	J[?BVMN
quartal	VC8RG?X
quartal ⏎	U@DPHCW
quarter	p"X=NC?
quarter .	U<aa;;5
quarter :	XFI8WI6
quarter ⏎	V9Y8ZBR
quarterly	EbTIMKA
quarterly ⏎	EXYG;W8
quatre	OQZ[5S:
quatre ans	IZUKVK?
quatre semain	<A[aGE@
quay	<aMDYAI
quayside	K6IJU>a
que	JVOQ[:H
que a	^=GINMO
que de	H;[Y?LW
que el	GLa6aF?
que en	NHNY@XE
que figura	^?FGBOa
que hacer	I+[hL>B
que haya	Q<UCWKO
que je	a;TEPK;
que la	=QZ5NAa
que le	C5WOQYW
que lo	]7a=1BM
que me	b:PEAEB
que no	PJ^FaI)
que nos	4Ta[V<6
que se	@Z?[WAI
que su	D[:QaG>
que te	A^BK_D6
que termina	<ETM^LA
que usted	@=X^SMO
que viene	ODaLDNB
que votre	DWN?YHT
que vous	NXT[<N?
que ya	Q<MG_M>
queda	=NY"s3;
queda en	BOP9TA^
queda por	FJL>aJG
queda sin	OO8?iK;
quedamo	E8QDPIa
quedan	VQMQRF6
quedará	PT]R3F9
quedará sin	K^?U>J@
queen	@GKGAYa
quel	MfEO>B5
quel giorno	P]NCHF?
quella	Y[=BJHP
quello	S]NS7BG
quello di	XYZG7K>
queremo	NMSF?FW
queri	]6NBaD.
querida	F7C@:Ej
querido	8JGEAGf
queré	>ZTKHKD
querétaro	HW[EVJ>
quest'anno	@GaCXI;
questa	aLMRFBH
questa lettera	HR@WYNJ
question :	ZZO=9HN
question ?	AT;UaKG
questionnaire	11A>E?r
questo	a7Z;DCV
queue	ZQ?H?VP
qui	IM]MV?C
qui se	JBgOIMA
qui vous	<YBaRM=
quick	HbK7EGP
quien	['W:NDW
quien no	i@RH8J8
quier	BbDF?aC
quiera	SZ?LBMZ
quiere	MaD<7?T
quiet	JNC>UUR
quietanza	@:>SiA8
quill	WM<=aAE
quillfeather	KZTYHK>
quilt	B@CKVEf
quimper	O9KEVE^
quince	V-Q<OD]
quince días	a1SFRGD
quindi	GPDRe=>
quintanilla	cINI?DI
quinto	NONH_I;
quinze	M=UTYH6
quinze jour	M=TUZH5
quiroga	R]M=OCD
quiroga ⏎	TXH@RF;
quispe	dNRO2E>
quispe mamani	ZPFWAL?
quit	RD3AYB]
quittance	C?F@eJC
quittance de	8BG@jKE
quitter	J=_LDJP
quittung	'7C2z@8
quittung nr	7<K>lEB
quittung ⏎	:EIBfIE
quoi	SQU<3?Y
quot	S=AP9c;
quota	[=H=[3N
quota di	WV:UXG7
quotation	"5?3.~T
quotation for	@?LHAYW
quotation q	8AIA?cV
quote	>83CQs@
quote for	ABI<9i;
quote part	HKJE^H@
québec	LWFVMS4
québec ⏎	PXFWDS6
qx	O4AH(9p
qz	OGF>RHa
r	]CB^UL1
r .	Wb?F60U
r a	W9GFCTU
r for	m2BRC>3
r in	TPJMWU1
r l	2K_]LVH
r on	a?GEUG7
r r	X8?XE=L
r to	a?]@:IH
r ¤	U;I7EYU
r ⏎	f7>FbR(
ra	INE;cV@
ra ⏎	NMGJbK7
rabi	=gBA<?K
raccolta	=hHTKA1
raccomandata	S'qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=A
rad	AX8WUET
radio	[ETK07Z
radiology	O=MT9La
raffle	@4YO64g
rag	eEI7NCE
rag .	eEI7NCE
rahman	?LMRBLa
rail	5YIGAY[
railcard	;r??86O
rain	E=]SEOU
rais	F8UGG8g
rais ¤	5BFGC<l
raison	?TEHaKT
ramonage	ZAE=XL8
ramonage ⏎	>YMN]EF
rang	[^P<GF:
rappel	hJIRF@:
rappel :	LAMD]H<
rappel de	VDWZ9I>
rappel ⏎	gEOEALE
rapport	A?ZB[NT
rapporto	KdP>>B:
raquett	NRD@;F]
rata	h.:OSA;
rata :	iCV8;IF
rata di	I=<cG?:
rata entro	gFED9GA
rata ¤	bGCHRKF
rata ⏎	R?ATJFV
rate	VXO]4DF
rate %	L@Y/-:i
rate .	]Ha@;AQ
rate :	dXB6??I
rate amount	O=JN0X]
rate bond	;bTNHI9
rate for	_A[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCIXCH:
rate of	IdA;9MH
rate on	HaRHFEB
rate p	9dRX;D9
rate von	d==48?]
rate ¤	NQPaK;0
rate ⏎	mM?G5AH
rateale	gAGB:HF
raten	_@D:QS>
raten zu	bGKBCUE
ratenplan	cEHHLMK
rather	WC[Z"EH
rather not	SVPZ?I@
rather than	]ODQ7;L
rating	a?TKEEY
raum	F@IHHVa
raus	AAFh2a1
ravalement	bHJIBKN
ravi	ZJ?FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T446
ray ⏎	cRHT8D9
raymond	JaQ56;a
rc	WT>>aC2
rc auto	aM>NTNJ
rd	a<9/=Sb
rd ⏎	V:G<5Rg
re	LFaQ]C=
re :	9IeTf6A
re ⏎	RD@@WH?
reach its	Aa;G?KY
reach the	8I_1Y6a
reach us	|(Q%G8G
reach you	&O=q?[:
reach your	=>Ia[X2
read	VNA?DNa
read .	P<=^aJ6
read by	[9AC=Ig
read on	Q8ERTCY
read the	;:VB<Xb
read ⏎	OSDB<Ha
reader	"ARMhd2
reader ⏎	.NN7aVD
ready	U/GBRC_
ready .	QCL1E3g
ready for	MM_[6BJ
ready to	OAD8@[[
real	IR>>I<e
real estate	T^K?TL9
real ⏎	]IJP?HQ
really	TKUM>a3
rear	Ha<5YY;
reason	TC7FES^
reason for	CFMKONa
rebaja	C<EDHi8
rebate	21;vRE#
rec'd	DYA5h5)
recall	d,FI+8a
recargo	sPA>:E6
recargo del	jJHJ?KF
recaudación	lIII;LC
recaudación ⏎	bLMLDMJ
recedere	BYaDE;6
receipt	"+8G~CS
receipt .	8M>7Z>a
receipt for	28DDk;T
receipt no	-=KVvB%
receipt of	g6D?GDY
receipt ⏎	"GB#~6R
receiv	Y(FJs2B
receiv .	R:H_4ZV
receiv :	O@IBdH@
receiv after	o?JF<L>
receiv by	W-U0b8J
receiv dec	aDL6W<?
receiv from	"2I/o;S
receiv in	B?JSe@<
receiv jan	A>J<iII
receiv january	3VDSX<]
receiv november	TZK=<JU
receiv on	H>WMbC9
receiv thank	iHNAAM?
receiv the	bDMCTFE
receiv this	ZBXG=LW
receiv with	fOE4L:0
receiv your	^7DCKAa
receiv ¤	U?HQDFX
receiv ⏎	U3B[WDH
receive	9FXb?[Q
receive it	B;aV?Ea
receive the	FT@YDIX
receive your	EMa<LXW
receive ¤	M:8i7MA
recepción .	SD[IRK>
reception	dLW45@R
recesso	GNXIWT@
recevez	ANYT?U;
recevoir	8Q6N8fU
recevon	S@aC:LA
recevrez	5<?o7>M
recevrez ¤	>CFhDC8
recharge	Bh;>/XP
rechnen	a;J;<?S
rechnen ?	_?B==?U
rechnung	V0KAg=;
rechnung .	^JY>KF8
rechnung ist	.BBDsK7
rechnung nr	Y>?<YF;
rechnung vom	S7KUUCD
rechnung über	TSJ=GJY
rechnung ⏎	S>D3]><
rechnungen	HXLS?K[
rechnungsabschlus	CHDKDKb
rechnungsbetrag	aCG<R@<
rechnungsbetrag ¤	mJKB<AH
rechnungsdatum	R98:aB>
rechnungsdatum .	eOPN<OM
rechnungsdatum ⏎	II@J_KI
recht	TK;WHIX
rechter	aJIX8L;
rechtsanwältin	XCBX@E:
rechtsschutz	;CdHUM:
rechtzeitig	Yg;9PA;
reciba	FJPTaM<
reciba un	FJPTaM<
recibida	XN;VMI;
recibido	TNDJ]A(
recibido su	aV>DMOI
recibimo	BEG7YEa
recibimo su	:LTBbK=
recibir	Y8QL1aT
recibirá	/RId3F[
recibo	II@Hj>H
recibo .	LaHCSJ8
recibo de	DHBXX<Q
recibo domiciliado	EVIAbK?
recibo se	N@KL^MB
recibo ⏎	J<;AhI6
recibí	0GQWa?D
recipient	7aFK<<L
reckon	e<H8RT8
reclamación	RCFa:J?
reclamo	UORQ9JQ
recogida	a=;T8BS
recommandé	S;XH[H:
recommandée	X;gHHK6
recommend	1m>;W<3
reconduction	/HkFXC'
reconduction .	8a:KeI8
reconduction :	@WYMEMC
reconduction de	S=aMDKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	J3h<:BX
reconduit .	W8]C?FR
reconduit pour	<3rJDJ;
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN=
reconduite	FOaNJL?
reconexión	fMLK?NE
reconnection	cFJHBGE
record	,i>MGRQ
record .	3IL[]AP
record date	?INe@KC
record for	AaHRZM=
record show	CRM74a^
record ⏎	In96C?7
recordamo	S[V>KH=
recordamo que	P]YCGH8
recour	aIDY<ND
recouvrement	T@@HZDP
recouvrement ⏎	TI@NaNJ
recover	>;C]eC5
recoveri	bFLBOCA
recoveri ⏎	aHMBPDB
recovery	aHV]7D8
recuerde	M=VH]J?
recuerdo	WaHISM4
recupero	aCGBTH=
recurso	OW;DYGR
recycl	9KbFXYS
red	DX7UaP>
redeem	.e=.Oh0
redevance	eNR?4I7
reds	8@I@AcU
reduc	_8TGE]B
reducción	lDJE?JB
reducción del	fILGCLF
reed	XDUBaC@
reembolso	MCUe9KD
ref	N9IFV>c
ref .	aVJZ,D=
ref :	GON?HRa
ref ⏎	K1GUSAa
refer	eCK<RF;
reference	DA:JELo
reference .	WUB:dA,
reference :	55C>4_p
reference to	aSFA>IS
reference ⏎	HFMGFNb
referencia	KS>U8J_
referr to	NaGMJN?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	[VF?LJE
refresher	Ta?G><F
refund	36@}?CH
refund .	=a84a=M
refund for	CIUaGFF
refund of	34EBbcL
refund to	>ELg<F@
refund ¤	?<DkJC=
refund ⏎	<DMcQF@
refundable	Q@MMaU3
refundable .	G;L?gD@
refundable deposit	aZJALJ@
refus	WaGAJI<
refuse	RZ[<WA,
refuse r	VLNETM=
refusé	xDH>(HA
refusée	g[9FCG8
reg	ZP=RGKG
reg .	NPD<ARZ
regalo	-y:60D7
regard	QLGLb??
regard ⏎	:RKD]OQ
regd	P_NMPM=
regd .	P_NMPM=
regel	cSOE6HF
regelen	PW;F]H9
regional medical	gIMT=N:
regionale	aHH<FJa
regione	JWQZEJ<
register	D_0AK9f
register .	aUGAJE4
register for	]aJGEC@
register in	;HNUJLe
register of	CFOKIKa
register to	DeAK>W?
register ⏎	>X>RU=U
registrar	ECOCREb
registration	Um/3GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	eD<F[E8
registration ⏎	<^IGNFQ
registrato	8d@CVJ9
registrato il	;iCE=M@
registry	T3CAa8a
registry ⏎	UNM<ZBG
reglamento	dFLLBND
rego	cN:?X=4
regola	Bb?@UJ>
regolamento	N[HK;MR
regolare	S@LLDLZ
regolarmente	EJNLaOJ
regret	YG<ZQGA
regular	=WJaZJ8
rehearsal	H0<76^i
reichen	B8D<;Ej
reichen sie	F:G==Ef
reihe	BU]>QE@
rein	hMJC:IE
rein netto	hMJC:IE
reis	5SP@M_K
reiseversicherung	S[JE?E@
reisverzeker	AY]7AZ4
rejet	aJMMBMK
rejeté	nEDF6KP
reken	W0>nW3"
reken .	6V;mEDG
reken op	UHPa8IB
reken staat	XIH>aNG
reken van	a<b<CH<
reken ⏎	K9E]UB?
rekenen	d6N=>ER
rekenen we	R>UITLP
rekenen wij	dNLJ?NN
relai	M7Jh9:A
relance	kCC@LJ:
relance :	bOMKINE
relation	S9WNPTH
releas	060[p6?
releas .	A@C[fJ3
releas on	A:I[VFO
releas to	MMG^=IA
release	P4FYA_E
relevé	-->M]1o
relevé au	>FPAPA_
relevé de	A79BI>m
relief	1aJcAV>
remain	kVJ"L?;
remain balance	gDLBDF@
remain in	QbDH=HF
remain our	cWGK<ND
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	UNJC@^5
remark	FcJKJFB
remboursement	RO5f9S%
remboursement ⏎	?]=]?LB
remboursé	,REp9U0
remboursé .	AZIIEZ@
remedio ⏎	a[W>>J@
remember	_WR<35L
remember the	_aBF@?8
remercion	_NJAQB9
remercion .	=]KKZND
remercion de	iCMCDB@
remettre	l4<;)7[
remettre au	b=EGFDU
remi	<EIaYXK
remi en	G?XEQ^H
remind	_RW;=AA
remind you	ZXW?AH8
reminder	][A7S:A
reminder .	TcPG3EM
reminder :	L@K;UIa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	?ZECdG7
reminder ⏎	i^=<3CA
remit	s@L:EE@
remit by	hLOC@MI
remitt	@?Ha_@8
remittance	<;Jl3WE
remittance advice	0JNn6KF
remov	PMHMaC-
remov from	U[JGQM=
removal	^<I?<]:
remove	AiFJDF:
remplacement	GDO>SUX
remplacement de	@GGCaaJ
rendez	MUEQ3;W
rendez vous	SWH84?Z
rendre	JB4M?3j
rendre le	QB@=;:e
rendu	H7GZT6W
rendu exécutoire	bHKHDLI
renew	@Ia6N5a
renew .	GAU>_AJ
renew :	EPVN3BQ
renew and	YT=JXF/
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cW>?;;K
renew every	VD;CBHg
renew for	*1nFS;U
renew in	OHO@6D^
renew is	Dp=L=D6
renew it	DPh;J?E
renew on	O0]46Qa
renew online	3bCC@JU
renew please	^5aMJGB
renew the	=VaK>IH
renew unles	?>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KWi9Q17
renewal .	LFlI<G1
renewal :	OlS>BC%
renewal date	*eY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HV
renewal notice	Zb;FQG+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	h?XB7A?
renouveler	?aVF@C/
renouvelle	>DWONET
renouvelle le	LKcNNOF
renouvelle pas	DaJKGMB
renouvellement	4Vb?/5D
renouvelé	OLW[8@6
renovación	"Ow91;1
renovación :	->rC<B8
renovación automática	4AnE;E8
renovación de	>TTFIHN
renovado	a9E86?]
renovado por	:?lIFNB
renovar	SZ6EOEZ
renovarlo	J[NA@IN
renovará	=XcJ=L;
rent	r>8EH3T
rent .	BdN3SFH
rent :	7^BGUKQ
rent account	U6ASGHS
rent arrear	aNNJJOG
rent demand	f@KHAKB
rent for	b3C7UAF
rent is	yHI7'CK
rent of	VI@6g=&
rent receipt	?FMAULV
rent stay	92NC?In
rent will	@=UHAHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	6KR6ZB]
renta .	?SN@<Ka
rental	YJUQV98
rental agreement	;JV:VI[
rental of	Q_QFEI=
rental ⏎	i;UA=I=
rente	<S/^3Da
rentenkasse	U?ES9Ga
renter	9dE><YH
renueva	4Fd@I@Q
renueva por	AFfLLL<
renueva sola	<Q_NJLI
renueva solo	8YdF4H2
renuncia	bILKENF
renuncia a	bILKENF
renvoyer	S;CN7Va
renvoyez	=aA^4]3
renvoyez le	GQ?Y?]9
renvoyez nous	?^GZ=T@
reopen	1OX<OZ^
reopen on	5VZASVN
rep	hFKL4AR
repa	X@NBTMO
repa x	hINC8JK
repaid	O;GEVFX
repair	CRJJ2Ne
repair .	<PQDEaO
reparación	FZ9W6@Y
repart	2EjWJA+
repart pour	:'{HRG5
reparti	>;LZTJR
repay	[1EJ_;D
repayment	uB60EF8
repayment of	p?E=6D6
repeat	OVD?3O[
replac	kLM673U
replac the	N>DEYEa
replace	EPX8A[S
replacement	VLIKK-T
reply	>>PKDgX
reply .	QS9U1UZ
reply by	0-aCA[[
reply to	MI?G^?V
report	>N46C'v
report to	AEK<FJc
report ⏎	90GA9Gs
reposición	_=RI;IV
reprend	TXAK3=V
reprend le	UTIN;DT
reprendre	__DD<L8
reprennent	K?Q@SI]
representative	=TPLJ_D
repri	KbTIAD9
reprise	R5[RQ>Q
reprise des	YDTC@HW
republic	IUFG4SW
requerimiento	iJKJ?NE
request	>"VEt5[
request .	H9CSYDY
request for	7BXIS@d
request to	Y;V4f=C
request ⏎	OOORZM>
requiere	a^>MCNG
requir	INOYaT1
requir .	0B=Wa_E
requir to	]OJ=WDG
require	PMcGFK9
rescue	WRQ9[<=
rescue ⏎	SS[AYC1
reserv	]/B;6R^
reserva	c:=9FAX
reservation	_4>X3;V
reserve	A9D:Ifa
reserver	ECC>aDW
residence	>LID=E_
residencia	SS>DTCQ
resident	<Z@@5:l
resident :	OQ^BYG6
resident of	>6J?CGm
resident park	JbLKDJ?
resident permit	EdLYBK;
resident ⏎	<?CQ9Aj
resident's	OUEDXH;
residente	KfD>7IA
residenti	;aSD;HM
residential	CS8EY=_
residential home	F<I<eHK
residential lease	;a=NJL_
residentie	WEEY7I<
residue	KAAcOIB
residuo	KVCL@AZ
reso	J<OdZ>3
resolución	@OJZ]L<
resourc	@^BI=IX
respect	TQCXSD5
respect of	ZZIG@LE
respinto	nDBC2KD
responda	8WUZEI@
respondent	J:JZ<=^
responsabile	a?WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI=Ma
responsabilità civile	EGWI@M^
responsabilité	O_=B:W:
responsabilité civile	R[BD;W<
responsable	>aJITKP
responsibility	QBL;OF]
responsibility .	V8RF?N]
responsible	L7WS[HJ
respuesta	L9@;T?c
rest	l+@J2HP
rest by	lGKP1G=
rest ¤	Y?I03;[
resta	[.m>ON?
restano	k6Q7+@a
restant	c:H40?Z
restaurant	??PXNRX
restbetrag	g<<1V49
reste	OS=5f3@
reste dû	E@I8gG=
reste en	TONC>K[
reste impayée	cJSKANK
reste ¤	dU7/MG7
reste à	Y&O(a?M
restent	mRH7986
rester	Sa[C5E6
restera	R]@IWJ?
resterà	AC;DWLe
restez	JgBD8GJ
resti	Pb=LIMG
restituire	9AObGIK
restituito	Ta9HDKV
restitution	4TEm;F6
resto	qS5*>2M
restrict	kFIGBM>
restrict street	bKLLJND
restschuld	=b=359a
restzahlung	Q:J8XE@
resuelve	=B_M_NC
result	=B7J6=t
result in	aOKGFGK
result ⏎	@EN]RLN
resultado	LWAS<>U
resumen	MaF:6HZ
resumen de	OWG:6H[
retail	eL>T5KK
retail park	e>CFCQ>
retailer	?5FDA_b
retain	K@DIcKN
retainer	]@^<RF7
retard	aG=P@FR
rete	YGOC>FX
retenu	;;ERWCZ
retenue	M<>T^85
retest	RRJDG;T
retir	@IGZRXK
retirement	*KAE0>t
retirer	CBC@EEd
retiro	WA[Z7FL
reto	=Ba=a@Z
retour	,?@nAKX
retrait	O3ZIQAZ
retraite	?8@j+AZ
retro	ZUV<4CS
retta	m7T:H;5
retta gennaio	f=?BMBA
return	CIATN:a
return .	ETANE1a
return by	[R8JM?P
return for	?FEJ^DT
return has	IFHI@Fb
return it	@8@ZUG^
return of	4ROWBFa
return this	R3_38PV
return to	3W>aV]>
return with	WHIDaK9
return ¤	pIM86C9
return ⏎	CcEE@:K
reunido	=aNKCM@
rev	U?ACZHP
revenu	:>OQ0Bn
revenue	R6B[GTQ
revenue custom	RMMC4L_
revenue office	QMM]<J?
revenue service	XCKO>MU
revenue ⏎	J]KSZG9
reverse	XZKGBW<
review	CNMOC5g
review .	UZIT?IJ
review your	DJOYYL<
revis	G>IWYHQ
revis bill	MING]J@
revisado	<KGa@EU
revisión	WNXAJU@
revista	BNaKIMA
revoke	D=DGBJf
revue	FL_GQI:
reward expir	YCN?OBK
rey	XO>>O=V
reye	aNP>Q<M
rezept	8Q;79@d
reçu	;@LHt4@
reçu de	1@G;pH;
reçu le	]IQ>OD5
reçu par	R[IY9D>
reçu votre	=X;V[K0
reçu ⏎	7HM@lK9
reçue	A7QLbDQ
rg	eJLDCGJ
rhône	H0T["fQ
rhône énergie	O6HK%g=
rib	AGAa[D=
ribera	>OP6aG]
rice	?FVW@@Z
riceve	NK[AVJ9
ricevere	dYDW2>9
riceverà	<TS^7FP
riceviamo	RDXAVJ?
ricevimento	aHAHNME
ricevimento della	hIBL@NK
ricevuta	6&ABw9M
ricevuta .	P@J]NK?
ricevuta n	H;G?dF:
ricevuta ⏎	CFC7gD:
ricevuto	QF3Oa;N
ricevuto il	UVCWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A;
richiesta .	HAT^<HK
richiesto	CXE@OKW
richten	aCWV?KB
ricordiamo	RaIOEV6
ricordiamo che	P[DFNW8
ricorso	fSGF=H=
ride	:XBW6ZH
ridge	O2D3^SL
ridgeway	Z?@DNQR
ridotta	g=IF=JC
ridotto	M;?A9>d
riego	QK=FFXV
rien	1^AQdCM
rien .	BaD:YQM
rien ne	UW<AX]3
rien à	'MHQo6R
riepilogo	@>_C[MB
riesgo	XE?FXWA
rifacimento	F>XHXJV
right	aUFU?)N
right .	OBR4X?T
right to	_ZF=;DL
rijbewij	HaFF@JN
rijden	aa>H:H<
rilasciata	5n@A3FH
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9V[b6I;
rimborso	><Jt)E7
rinaldi	PS?V7GV
ring	Ia:<=ZU
ring .	5NGbFHS
ring before	Oc:9@T5
ring the	N[F?=;T
ring to	>B@AXE_
ring us	XWGBL8O
ring you	ZF999Z[
rinnova	:O]DO?N
rinnova .	<?XJaL>
rinnova da	IQbHHH0
rinnova per	A6tMGLA
rinnovata	PKT52;[
rinnovato	aGAFTER
rinnovato per	P<dLBNC
rinnovi	Rg:JAA@
rinnovo	/Qi:2JO
rinnovo automatico	<.kJNG@
rinnovo tacito	BaMLALE
rinnovo è	DaEMLND
rioolheff	ZEF;UF@
riparte	C4dHTIB
riquelme	W:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL@@NF
rise	WTRMHT9
rise to	aDVFDI?
rise ⏎	6W[M[BB
riservata	VKOGCZ@
risico	MZS?SHD
risposta	90Q7DXc
risposta entro	A9H<Ia]
risulta	aR6NXF,
risulta che	ObEU>L;
risultano	aJHJILE
ritardo	eALa*E7
riva	ad;:2C8
rive	=BKZYKM
rive ⏎	ACGBeKQ
river	CLO4?@f
riverain	@YGIEG[
riverside	XU@;QDP
riviera	X>OZ@CD
rivista	CIZKWK=
rivièr	JBP:KAb
rm	AHT2cEL
rm ⏎	AHT2cEL
rn	Dh>U;@C
rn ⏎	MjAE?D<
road	DX2:NKc
road .	TY>FUEF
road ⏎	JT@OENV
roadside	;XRWJDF
roadside cover	AFU[=JW
roadside rescue	C^RJOI?
roam	:<YJlGC
robl	aETR<MS
roble	X?K?NFT
roble ⏎	W?K?OFT
robo	E]SJ>KK
roca	JXJ>PFT
rochat	OWP<MEL
rocío	Z@I[:MX
rod	KeGMLGC
rod licence	KdGMMHD
rodari	O=I@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLYK9MP
rogamo	pKN64B8
rogamo que	lJEHBND
roger	KSBdBC6
rois	EB@A;X_
rol	KDH_=DC
roll	CAsLDFD
roll on	@BeHFHN
roll over	(HiVUO'
roll ⏎	SXJXAP=
roma	3>FYL;f
roma ⏎	E@B[UFL
roman	<=F=XZT
ron	E:VOWWP
rond	&OMgH8a
rond januari	<^>[IAJ
rood	a?C6YD>
roof	WE>@(ba
roof .	fES;M:@
roof ¤	}INH"Z?
roof ⏎	UVGT4^?
room	KW:EDEY
room .	HaVBGCE
room ¤	V<KZ=A@
room ⏎	@E@JeCE
rosalind	5hXAV9H
rosalinda	CbGH??K
rosario	WVKCU>2
rosario ⏎	RVRQME8
rose	UBQ9QRR
rosenmontag	KQUD<GV
rosenmontag .	NTME>HX
rota	.K5JUJh
rotterdam	?<FFCaS
round	U[LTJQ2
roussel	PKBU*a1
roussel ⏎	XVL@>UB
route	B=RA,[f
route .	F<_Z>O<
route ⏎	?K<FACe
router	<eC;V=B
roux	;WY=TEV
rover	9JF_Z?H
row	LaI@Y1G
row f	XWECK;N
row k	0]<Ed@F
rowan	Pa><:8Q
rowe	@aI?JLV
roy	FUWH>LV
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<T><
rp	@aA:XCB
rp ⏎	DUH=ZGI
rr	A=Q:B<f
rs	}3=Z?L"
rs .	u;6VCD-
rs ⏎	j=XU=B9
rt	^a9XC=4
rt ⏎	[a?C:B?
ruben	UdOE:EG
rubén	Ua6=EDX
rue de	MO@aT?G
rue des	<OCHQOd
rue du	YK=NIRP
rueda	L^RETG8
rufen	3[OZ3BV
rufen sie	3[OZ3BV
rufnummer	NNKKWK=
rugby	EN<HaT?
ruilen	9>L;i@C
rule	eXa/72>
rule .	YUb@KE2
run	M:LXCC_
run for	UBJ3VJH
run out	EKDa-Ba
rund	8_NP>GP
rundfunk	UEJ=]G;
runn	6]<]GHZ
runs	GcW6M=C
runs for	NS_JKO9
runs from	]N:<Z5V
runs on	e5d?FLA
runs out	)~A7AG/
runs through	HZFJ[L=
runs to	D<c:UUU
runs until	NGcFM@K
ruolo	fHKJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	U6RL8>f
rush	PQEB><[
russo	QZH?.H_
russo vincenzo	QQOH5L]
rut	h?SBEK9
ruth	;[@TSMN
räumen	]YNCGJ@
règle	Z=D<R=Q
règlement	kEJ%W=.
règlement :	MFU@[IA
règlement de	ZSN8XF?
réception	MLU<WHN
réception .	SHXH;KV
réception de	DTJAdK9
réduction	6FP>KaX
réel	QTLY6GA
réf	RQKNQ@N
réf .	RQKNQ@N
référenc	LLKS>MZ
référence	SDOG<L_
régie	[ITJR?;
régie des	R?NWRE=
régler	z:=+BK4
régler avant	j;J@E>;
régler cette	aLH=?HY
régler par	lID@<KJ
régler ¤	eNLK@NK
réglez	e?4(-b;
réglé	LT=GXOF
réglé le	CVM=O@[
réglé par	2X>TgD:
réglé ¤	aDL>EEJ
réglée	A[F7jF6
réglée le	IILDbNI
régularisation	WFA_JK:
réparation	fZS;/H@
répondre à	>ELaIMW
réponse	Q4?8De^
république	@SKHGKa
république française	@SKHGKa
réseau	ZKI<KCa
réservation	a<7K/<e
réservée	KKDCAg:
résidence	MOFHW:Q
résidence les	SKK;[>@
résident	If>DOHC
résiliation	>0d<J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	31^BNC[
résiliez	?>lH??:
résilié	s?&Oa=(
résilié .	lA7@F@>
résultat	/a9W6LT
résultat :	8aAa>>;
réunion	3?PFOFg
révision	@6V=Q?a
río	<XY9@aP
ríos	<QJ[?LX
rôle	aFGCOI@
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	CBL]^=5
rückstand	r=6:7GA
rückzahlung	7;Dl=B<
s a	^QK3DHU
s d	bNK?RA/
s l	HQ?b@SL
s n	PTHLWI;
s p	S0ICXSM
s r	:RXVFXG
s v	<ZBH?K[
s ¤	VNHVX(A
s ⏎	Y1AWVPF
s'achève	CbVE@J9
s'achève le	CbVE@J9
s'applique	B[PLXF@
s'arrête	3mJB5E3
s'arrête le	=[SHCH>
s'il	e>HW;A?
s'il vous	cETBBIG
s'élève	Z=GWWE2
s'élève à	Z=GWWE2
sa	S=VBYCK
sa ⏎	WQSKXH1
sabato	KDa1IXQ
sabato febbraio	CMY?M[F
sabato gennaio	W7;@VRR
sabe	QUVIOM>
sacchi	=<Gg5Z2
sacco	h7GP7<=
sache	eAUEBI?
sack	UCEK;?]
sad	N7Y=ZDL
safe	6SGYi:;
safe .	D2JVhDB
safety	<q<1-HI
safety check	E6J@=Hg
safety record	=wB?@E'
sagen	LFc?==H
sagen sie	DAcAC>S
sagt	G3e?]C.
sagt uns	ND_NKL>
sahyadri	:VIYOAQ
sai	R:RB_J;
said	xL)=L%-
said .	T?HTYD7
said no	ja?F6G=
said you'd	Ma@CO@;
sail	MVR+NZJ
sail club	PTX?OIG
saint	OC@6XNa
saint aubin	bFGFDLQ
sainte	ALA6_=]
saisie	R?EGZII
saison	RY]@89F
saison ⏎	jNFA9I@
sala	MXK3LQR
sala ⏎	=UKE=HV
salaire	4=D]WFR
salaire brut	@JLg=M>
salari	5A:Oa=V
salario	7NDd7BL
salario base	=BIVBFW
salario ⏎	DFMcBL:
salarisspecificatie	=BITBIW
salarié	CaIXGG;
salary	9:<hH8[
salary on	Q<IcHI5
salary ⏎	;DL[CI[
saldare	oFF9>C<
saldare entro	kJIF8HE
saldata	*YKDsKF
saldato	PAJZPK?
saldi	A>C>:j6
saldo	F/16V3y
saldo .	JcS9EH9
saldo :	D;I5bFR
saldo a	RMFS;NR
saldo anterior	JDU?PIX
saldo final	<BGB7Ij
saldo finale	<IHB<Ig
saldo iniziale	<JHD>Je
saldo ¤	T1G,W?T
saldo ⏎	@3;16;v
sale	>=GZ:y7
sale .	SHRY??@
sale el	RAX]<D9
sale of	R?Cb6@O
sale tax	A?JK^=S
sale ⏎	I6C6DbT
salida	U3=YM5R
salina	C]K?7JX
salle	>?YH?a]
salle de	OSVA=^=
salle des	L:_FAEQ
salon	TEBQ8VN
salt	0TOI1Mk
salt path	:ALG?Gh
salt road	CPK<AVZ
salud	27O[W@b
salud ⏎	<BSLZLX
saludo	LVQSZC7
saludo .	CNDa]K>
saludo cordial	<BZKRNW
saludo ⏎	WU_BIJ*
salut	ZDS1^4A
saluti	Z?TBYEC
saluto	5SWZ8EM
saluto ⏎	?NWIAMX
salvatore	KX?YTK>
salvo	8'X@YNa
salvo aviso	D9MNILa
salvo disdetta	O4JLAJ^
salvo que	J4aAKAO
salón	N=ATGa/
sam	I>GL:?f
same	MHbCL8S
same .	:LDVIIb
same account	V8Cb7JT
same as	CYg<Q@+
same day	[a@>VB1
same term	CAVKHMa
samedi	C5N=TS^
samedi janvier	D:HFZVS
samedi mars	JGaMWN@
samen	l-5IM=N
samen ¤	a<>=UB>
samira	NaJJ;FO
samira ⏎	G^SNFJ>
sample	Q>HE@[P
samstag	Q;?0NYZ
samstag .	6AZAXOZ
samt	M:YTBFT
san	Y35GKIa
san isidro	>@F]?FY
sander	L9?SE?e
sandhu	:]]]BH9
sandoval	X?GaSG9
sandra	U3]aI=0
sandrine	OSTI?KS
sanitaria	EJ>FQBb
sanjay	>JCa>=Y
sankt	YY6T2?O
sanne	IWL;S9S
sanne ⏎	NXLJYG7
sans	ZNO.JUI
sans autre	fCHLDNB
sans engagement	69EOJbZ
sans frai	=/R3FVa
sans nouvell	;IiJCF9
sans objet	2BK@nME
sans règlement	hEII8HJ
sans réponse	b:@<2Ta
santa	PBAO]8J
santé	@RIPTXJ
sanz	>M>XRIY
sanzione	j8GB6HP
saoirse	VG>:WVK
saranno	EG:?WG^
sarl	N@O[YN7
sarl ⏎	OKP[KG?
sarr	WKIMVN?
sarà	DS8eE6a
sarà accreditato	6EEj=K<
sas	WC?IYLU
sat	P=R@FCe
sat feb	M7Pa8:Y
sat jan	O3AR?Ka
sat january	6CTU9Va
sat th	CTcMEF?
satisfi	OMLC^H>
saturday	C/RNQ[Y
saturday .	K<NG>[V
saturday december	f6CM:9M
saturday february	07Z@ATg
saturday january	6AKOXP]
saturday march	PD]A@a;
satz	4_3U]=6
satzung	OWUFRJ9
sauer	M=D_H<9
sauer ⏎	M<F[J><
sauf	P-aL3LP
sauf congé	F=hILK=
sauf erreur	nD?J>KC
sauf résiliation	:7DK?Eg
sauf si	C>dYEL?
sauna	LYLJX@K
save	6=B.?|5
save %	B:EFBi9
save a	L@HBMd?
save ¤	G=KCJb@
saved	>F;W]RC
saver	#fQM+8a
saver ⏎	<TZTBJR
saving	<I=P8Ye
saving account	>?MWZLQ
saving bank	UY:M3BU
saving ⏎	5]:O<OY
saw	>VWBaJE
say	9RiRDQ>
say no	N2nE>95
say so	:[UZ9=P
say that	<IBRfBA
say yes	?7?FGm9
says	]:EUE&a
sc	GNJ<B9j
sc ⏎	MVRD7F^
scad	[=R=TC>
scad .	[=R=TC>
scade	a[L4ND+
scade il	PWN9TL<
scadenza	YfS/K6)
scadenza .	JW]ATC7
scadenza :	bb583=4
scadenza contratto	JaDOFOM
scadenza del	<=^K^MD
scadenza il	B^YG@K;
scadenza importo	^;FR?XC
scadenza rata	;@UEYL[
scadenza ⏎	YJO1X>7
scadeva	IFJHaNI
scaduta	_P:GUKB
scaduta il	[B@HXLE
scaduto	l7FH>JB
scaduto il	f;HKBNH
scaffold	,7I=>[l
scala	ERBC6Fd
scala b	U=?I@Kb
scan	HA8Q'Sh
scan is	AINJBNa
scelto	<[MI_HC
scelto il	V_FL?IH
schade	;WFZY>C
schade dass	KU7R[G3
schaden	:LCa[CK
schaden nr	<>Gf<IR
schalter	VAD;aAP
schedul	94EHo/V
schedul for	G;GPV<[
schedule	PgNT"1E
schedule of	RULWAA9
schedule ⏎	SlEM%B?
schein	aZ@F9GB
scheme	JJQV@PM
scheme .	DZbA;F7
scheme ⏎	EFRaU8D
schicken	<Jc7DI^
schicken wir	92g:=Je
schildersbedrijf	UJMF5]H
schlichtungsstelle	HG9LeOI
schließt	C_?G>a;
schlus	3eMB8@U
schlussrechnung	UXBWAD8
schlüssel	*mOVO=-
schnee	BJQGREa
schneiden	9AQFAGe
schon	RCWXOL<
school	M<?CHJi
school .	1<?EBGq
school :	8A]EYGT
school fees	cILASG9
school office	g=J6YAF
school ⏎	X>I:R+_
schoolreken	aJMF@LE
schreiben	a<U@a?A
schreiben vom	M<IVbL8
schreiben wurde	R<VLSMV
schreibt	UQ[JBM=
schreinerei	YBH4UBN
schriftelijk	I0rVFL2
schriftlich	C%jI6?[
schriftlich bis	TB_YEN6
schrijven	+VQ-l>M
schrijven dit	B^J4UJF
schrijven we	EKSJaE;
schrijven wij	99A9RGc
schuhhau	T=:]<a4
schuld	L=B@8Ia
schuldeiser	JGIF_K=
schulden	sD?-@D@
schuldig	aCRV9H<
schule	PT7=9Hc
schulgeld	jJACAH;
schuljahr	TSVENG7
schutz	FaMDTE5
schuur	8UKIAKZ
schweiz	<SSJaKB
schäden	K[AX?F?
schätzen	<CCJKKc
schätzen wir	<CCJKKc
schön	OHVRW:D
schön dass	X6bCMA9
schüler	g@MK?N>
schülerin	bIRJDJB
schülerin :	bIRJDJB
sci	^K>=4>]
science	Y@F;;=a
scolaire	W^C8V?B
scolaire ⏎	RaF9VCC
scolastica	g:FAKD5
scolastico	J[@JXL>
sconto	VY<8^J<
scontrino	A[DF_D@
scor	OaF8CET
scorso	CD]KZL?
scout	eHO>S<>
scout ⏎	eDIHGDC
scratch	UI6Va60
screen	@Q6SaIS
scritta	[TPL;NB
scritto	J3G8l?3
scrive	DM_CSB:
scuola	OHICX6R
scuola dell'infanzia	R>=TCE_
scusiamo	9LLVPJ]
se abonará	<JGZ:=]
se acaba	Q[OIFF>
se aprobó	XFBJYL9
se carga	>BbI]MA
se cargará	OCV=ZF3
se cobra	^>a<>CM
se entenderá	>FjJENA
se entiende	Y>bMCL<
se entrega	RRI[AH?
se exigirá	cJIJBMH
se extingue	Wh6JBJ=
se ha	e90ZJ@[
se il	bENQJJ8
se invece	C5lKEIB
se la	W]6XM=H
se le	_;1CXNK
se lo	)XEbTVQ
se no	[8cK;K>
se non	FJg9"SM
se paga	a9MZNA0
se pagan	Z>CHGK[
se poursuit	J:eJQMA
se prorroga	FQfFFJ:
se puede	VaBFAK:
se queda	LYU8LCS
se renouvelle	?GSONFU
se renovará	=XcJ=L;
se renueva	5Ha@I@R
se te	U^?A@D?
se terminant	5SJIgF4
se termine	2[a@PE-
sea	5AV8WZT
sea view	<AD@OL^
seal	=?MHa>b
search	J2B</]i
season	/Tk%]a:
season .	ZIX=YM0
season on	?NLD[>U
season park	?OZGXE<
season ticket	2Yc;f/*
season ⏎	JTFCI9^
seat	TDV7RWJ
seat and	[QYCO?<
seat for	a8[<K>V
seat ⏎	3SPCGTZ
sec	QO]FR@E
sech	SYa;2DF
sech monate	ObJJFN9
sech wochen	DTd@;EJ
second	p%LU8QG
second half	_<BRXA'
second payment	pKM9=J=
second reminder	ZbJMGM7
second year	=M[UHFO
seconda	[,8@TTZ
seconda rata	Z99CUGV
secondary	[4E?H;Y
secret	>_>;9bG
secretario	JELB_I<
secretary	YTL26<Y
secretaría	MIC:a@P
secretaría de	CHCBaHP
secrétariat	[?SP<EN
secteur	8gEA9CO
section	fMC;T2F
section ⏎	dC>@S4K
security	0^OURUB
security deposit	=ZFRe@.
security ⏎	CLSF<Ac
sede	M4JKMEf
see	IU8LcP@
see it	MMDlA<5
see the	O?9PT]L
see us	LUMCW?N
see you	AXFAjM;
see your	RbG<NFM
see ⏎	DRQ@]BJ
seed	-C]gAOO
seen	HC<H;Vh
seen :	eBKE=IR
segreteria	[W[=I>&
segreteria .	fB?KJMF
seguimo	;SbKFLJ
seguir	GcE:b=%
seguito	GDbR?MT
segunda	H^L>ANJ
segundo	g>7JEZC
seguridad	I6BaM[4
seguridad social	CAKe?G=
seguro	UUZCFR:
seguro .	CHNKaNH
seguro de	FbTSH;+
seguro del	aULM<NE
seguro la	aK;DQI:
seguro se	^?GFWF>
seguro ⏎	Q]XB9JA
según	UPVWIF/
sehr geehrte	?LJaTPM
sehr geehrter	XQENG:T
sei	P8aTE8T
sei denn	WDaLIM6
sei mesi	a6M[IK>
seid	[@VAMG@
seidel	CO9UaH8
sein	v,S9E98
sein .	i4_E(<C
seine	EaRKGL>
seine gültigkeit	IaFKGMA
seis	=U^>PN>
seis mese	<Sa?PO:
seit	MFIKCBc
seit .	GSCNG9]
seit dem	3CHZWWU
seit ⏎	YUM?<FO
seizoen	[H[HFH@
sekretariat	H9_ZDLG
selbst	_Q>6CYU
selbst .	LW?=M]H
selbstbeteiligung	Z=RX6G>
selbstverständlich	<X^H]K5
select	E:?<:p2
select for	AEJ@Ae?
self	T6Q?MJ_
self assessment	TMMM:KW
self storage	^2U>aCF
sell	4X@A8^S
sell the	;bF=PHQ
sell you	:TE[<?T
seller	.UBeE3_
sello	dLAH@I@
selon	@>OWWIS
sem	_?Z?CGJ
semain	BObYIH<
semain .	RD@FOVW
semana	C^a?I6E
semester	aH=E0AY
semestrale della	T?=GOLa
semestre	P,c3Z=I
semestre ⏎	aDBCPL?
sempre	KCZDT<N
sempre .	^>KFWH=
send	S>CRNaJ
send a	@bAJOSJ
send an	F?SKZMS
send back	LB>^WHP
send by	JJPN8ZQ
send in	;5[=e>R
send it	L>GWDVS
send the	COUMAc?
send this	YGLM7KV
send us	W)S:M=h
send you	F8N[GS[
senden	Ma96:@X
sender	KJI07_Y
sender .	Y=K4AVU
sendung	?;AXA^T
senior	D_4E@RT
sent	[<SFY7P
sent :	FHbGDHP
sent back	_VNL:E:
sent by	CDLgDJ@
sent it	EZJQaE7
sent to	=6QTS;a
senza	_TK6KAH
senza bisogno	Al5KHM<
senza tacito	Fe=MHMC
sep	OfA8<8N
sep ⏎	KeLLIN>
sepa	D4D4uC.
sepa lastschrift	5GCHmHG
sepa lastschriftmandat	dONM=OM
sepa mandat	aB?9YH7
separately .	EBY@TMV
sept	BO=IY<a
september	QMUR.1a
september .	<S_a=5O
september and	R9_@@J[
september to	N=GGWUV
september ¤	Z5E^%>E
september ⏎	A]D%N>a
septembre	RVL;XBH
septiembre	MZUA<GN
septiembre de	MaHCAHI
ser	9JFbJ@_
sera	A5N_HT[
sera coupée	PEEC?Ca
sera fermé	@VKYFGR
sera fermée	?CLJHAc
sera pas	;K0C^<a
sera prélevé	@OP;eL>
sera reconduit	:#oE;IZ
sera remi	?JSII^Y
sera renouvelé	:<mHDKD
sera résilié	s:3;KB9
serai	MN?EQD]
serena	KYQ>WF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	;kRC7B5
seront	L<Oa>VR
seront plus	HbALVL;
seront prélevé	?BWEaLB
seront suspendu	RHBG?]F
serrure	IXGI[K<
serv	<Na9EF]
serv .	?;G@VCe
serve	DZFZ5QQ
serve più	E^RF<H:
server	F=UMXHa
servic	5eLFICa
servic on	?hFR9KA
servic ⏎	;a;XFRQ
service	CgN>GCW
service .	N6S;F]Z
service :	APP9UT[
service abonnement	:ScG;J:
service addres	cOOKDOA
service charg	cLOJCOE
service charge	i6=2CAY
service client	K@QG4Hg
service des	>]L^UE3
service description	aJMVBO=
service due	2o@>9E>
service is	BSZMXL<
service on	W@FS6=_
service will	ICGHjJ4
service ⏎	NV?IKDR
servicekosten	hDEC8JW
servicio	?YKOR?W
servicio de	=ZPJPCW
servicio público	J_Fa>N9
servizi	IZN@]G:
servizio	LXN8Y;K
servizio clienti	O@_LSMF
servono	XTKDUG8
será	FHFMOBb
será de	?VZLEMG
serán	fJDI;NG
ses	OLR=DTZ
session	fZC=F*A
session ¤	Z?L<UB@
session ⏎	dBJI=DJ
set	V.E;GXc
set for	W6a?HPO
set up	i@+-POS
sets	[4Ce-QB
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	L/a=J@W
settimane	CKkUF<F
settimane .	6T[_:HO
setting	[5[KMF<
settl	K77IyA"
settl .	DEPBfK<
settl by	l:>2OC6
settl on	aKJKEKF
settl the	9GHY_IB
settle	~,88@B9
settle by	dCFCPG:
settle it	o<BL:L?
settle this	eINE=LG
settle up	o8G?==<
settlement	Z<AcHO.
settlement administrator	SMMZ;H@
settlement date	f>LGKD7
settlement ⏎	9TLaKIK
settore	BdEFRJ7
setzen	x@C28G?
setzen ihnen	hE?IFNJ
setzt	@AdJWN<
setzt sich	@AdJWN<
seul	Zf@?AR@
seul .	Sj5KBKC
seven	MNAN;XU
seven year	L_R?<W5
severn	H9E?^Da
sevilla	Q>Q@ZH@
sewer	eIKFIH>
sewerage	bCMDPL;
sex :	EEMKHLa
sex sexe	MaONOO?
sezione	aHRR:I9
señal	cWJH<LG
señor	QF^6[C?
señor nuestro	VRXJ>OD
señora ⏎	=E[Y=LV
sg	@WF;U@W
sgd	a8DKY9@
shall	YaRa346
shall be	FLRj>>B
shall not	[^9H>HQ
shall pay	aRP:CHF
shanti	a7@APEW
shar	B=5q"QF
shar held	DMOaCMI
shar ⏎	NGI[=TA
share	^%Ko/2*
share :	QEGYGG@
share is	VCFUNC:
share of	WCI]AD/
share ¤	qEHC4H7
sharp	[=BEA@Y
shaw	JWIY5AX
shaz	YEQX:9O
she	>UNOOGX
she is	=eDA:FQ
she'll	JI?5e:L
she's	aWZ8M?5
shed	.bUPU9I
shed ⏎	KaP99BP
sheet	O998=)x
sheet ⏎	:?E@7Hp
sheila	MIGH7Eb
shelf	?SFTb?6
sheriff	MJM^DJ@
shift	Ia<E5UL
ship	DFeICTM
shipp	WMHV.TI
shire	bBDZ?S7
shire of	m<GU:C:
shirt	a>FLZ@-
shoe	F0TaJTS
shop	Ri@K6S<
shop .	Og@=4a0
shop by	PbC;@O6
shop with	aaHF=G=
shop ⏎	>]>XV@E
shopp with	3GES_<R
shopper	MRFX:RO
short	I@J[@9c
short .	aIU<@CP
short sleev	99LHEAm
shortfall	a>I;@HQ
shorthold	?]FIGMM
shorthold tenancy	?]FIGMM
shot	=jK<D<D
should	DD=nA:R
should a	KXI>_EF
should arrive	=INcBJR
should be	B6GkH+[
should have	cI?I*8Q
should the	ARX^HJ=
should we	9X>NB=a
should you	UQZN=X1
shout	<UP<L:a
shout if	<[VKNIS
show	<Q8RAbQ
show it	8cYTPH4
show on	R3Fq-;2
show that	WGMF[>L
show the	ADIGVIc
show this	8;N?Ci=
show up	:KXaUB9
show you	I6E5T[V
show your	>UJ:RPU
show ¤	K?K?HCa
shown	W;D7aKQ
showroom	AaIFJ[@
shri	MG?]QBF
shut	ZEUMG0W
shut at	_<D[6CH
shut for	aMQW@F>
shut on	P>WDEG]
si	QEcDFEO
si comunica	?OTTWIG
si conclude	<cOC=FC
si el	_NOV:J9
si fa	T8[GCHP
si intende	>JbHAMX
si la	YSSG<MN
si le	6^TKWW>
si ninguna	F>eMLOE
si no	_7eB6BL
si nous	Q<dC9L?
si paga	UOB9ED^
si prefiere	K:cWALC
si prega	a?VR=IA
si può	XOWA6GP
si quiere	TdAFFK9
si rinnova	<FbDPCO
si se	X]DF?M=
si su	L=BF^LY
si te	@LV@WW6
si tiene	=7U:@Cf
si votre	K^QW?L:
si vous	??o>JMG
si ya	eNSH7J=
si è	S98QSGa
siamo	<QP=OVQ
sich	GCW8EBd
sich bitte	WI@GEKX
sich der	C7nHUH1
sich die	Z<YIDMP
sich eine	fCGL7I>
sich ihr	BZWGHK@
sich ihre	RCdL?N=
sich jeweil	[AVLQM=
sich mit	:IJAhLD
sich nicht	7i6A.Ba
sich um	G)dIALN
sich verlängert	VE=HGLa
sich wenn	@TDKGJ[
sicher	Y3F>=Ga
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	;GBG<Hp
side .	=HDDBLg
sido	FL,OV[Y
sie am	aF>;[@K
sie an	T_NT:H8
sie auf	^=QLQOD
sie bei	S^6IFIQ
sie bis	::lV"d:
sie bitte	M]H@H=U
sie brauchen	0MXOaG@
sie das	DJcEd8;
sie den	hGQ?.AV
sie die	V3_4JaK
sie dies	dZE?:FE
sie ein	ZDH<EAZ
sie erhalten	*2>q>XM
sie es	[aM<6EN
sie für	QUU@<IU
sie ihn	cWH9:@M
sie ihre	:FJ=A_X
sie im	9ZHWCXK
sie in	jCAL:B=
sie ist	XM?FNCa
sie können	Z>GGKRV
sie mir	gLI3?AK
sie mit	@[W?<Z3
sie müssen	/CJ[]GU
sie nicht	"<mLa@Z
sie noch	;PBa9WV
sie rechtzeitig	Sd?JCK=
sie sich	C^I3GCX
sie sie	F_U61C[
sie sind	72P7WCf
sie so	<C[e>JA
sie spätesten	hZA3CLD
sie uns	YKMA4H]
sie weiter	ZZKK@L=
sie wird	DQRaGIE
sie ¤	m@CG>C>
siempre	JRINaCE
siempre .	P>OVRIR
sierra	=E]ONFW
sierra ⏎	A>HB[LZ
siete	7:ZJ[HW
siete días	CGbOMOM
siew	@TaY<FK
sig	TEEJUS9
sig .	YCHUVG1
sig ra	LML=RWL
sign	3PTGFOe
sign .	FSbQK<H
sign and	PLAAD@g
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	[0VRQQE
sign the	@_=INAZ
sign up	?GOAKn+
signature	K?GCMaZ
signature .	X6J<MDe
signature :	/1O]?aW
signor	8WRcQ>C
signor ⏎	;a>UZO@
signora	_4YGUA>
signora bernasconi	T<KL]NA
signora ⏎	R9eKMN@
signore	5F<BhK[
signore ⏎	:L>HhNF
signé	OUN9JWJ
signé le	aJ=GSAU
signée	P>BXUBM
sigu	2Wb=>>2
sigue	G<XH]KR
sigue en	K=]Z>KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKVO>
siguiente	C<kLU@@
siguiente .	N>fIBF8
siguiente :	U?QNENW
sikkema	[AG9;>a
sile	aPII;JW
silke	M<UVJJT
silver	CI;WAQa
silver ⏎	CQH>@]L
sim	6^R6]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Gb
simple	E9]?TVY
simply	6MX;RA[
simply carri	C7iNBNW
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	?BiHCG=
since	YYO>.<[
since .	WSRD<LO
since :	dTID<GB
since january	A9E@QGj
since march	;WaGBCE
since november	UVA:;@V
since september	P8FGIMg
since the	Y[OU8D?
since you	P]OHWL)
since ⏎	J:MD?@j
sincerely	XEaEGDP
sincerely ⏎	EGbJPGR
sind	YDUM-A]
sind .	e-@93>c
sind bis	dEK=CJS
sind december	;YYDBDF
sind innerhalb	=FRJKJa
sind januari	=5Q]AES
sind noch	jO8>2FU
sind wir	Y=YG@JR
sind zu	aKKS?MF
sind ¤	gD=T4B=
sing	LMTD9TX
singapore	:;DK<Sl
singapore ⏎	8;GPFCg
singer	e?AB?<S
singh	;TLAAGe
single	LX1/e=L
single person	G@LDeH=
siniestro	7_M_6EJ
sinistre	JHSaN@;
sinistri	@DWb>JE
sinistro	6>O[aHC
sink	eFK<KH@
sink fund	gCK>CJ?
sino	YaDG@EE
sino al	VaGG@EE
sinon	ZIU@)_?
sinon on	N?bLGLH
sint	FW9C_6N
sinéad	SSNHZF?
siobhan	PHS^2DV
sir	OdKPC^)
sir ⏎	@ZTZOF?
sistema	CNFMaGJ
sister	GG8Za<O
sit	WPUASL,
site	=WTE*R]
site .	DQKE@N[
sitt	dUS2AV0
situación	1;=;aDk
situation	QL4GGD_
six	KCoX.PF
six .	a6Ea>RF
six mois	D0vIBH6
six month	4V_b9JK
six semain	PNaJFM<
sixty	M/bBYIU
sixty days	Z2cGELN
sk	ZEK<MEa
ski	OUGN2TM
skiing	LPHHF@a
skip	e.f)IN)
skip the	GF]B]D<
skoda	TgDG<F6
skonto	iCE9H1A
skylark	VaJG?GW
sleep	FDT1GcN
sleev	99LHEAm
sleutel	MaK6K;O
sligo	UTI@PX@
slip .	QJIHaH>
slip below	JYVE<GQ
slip by	,<W=D=q
slip ⏎	IFIR9V[
slipp	aTB;6RH
slipper	4P@BD[_
slot	BTY55Kb
slot .	J?F@CW]
sluit	?:UE^GX
sluiten	NJT7U=R
sluiten wij	S>C:T>U
slx	MiDICF<
slx b	MiDICF<
small	OH=dFRD
smart	T2X<REY
smc	bFQICJI
smedt	MSR[=H>
smettere	EDcMFNG
smile	^9G:.?d
sms	Q1REVTX
sms .	X.P:QTU
smt	?7DMPDj
smt .	H9DOREd
sn	ZIDA7G^
snap	bLLATM2
snc	OVaHAJC
sneek	OaEP7UG
sneek ⏎	PaJ=?WA
so	^R=[P5K
so .	TL?S29a
so by	7OSbD?P
so can	kAG>=A<
so could	fKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G><CV
so i	[PAY4X/
so i'm	DGGY[H?
so if	RXTAV?E
so in	H=_K[M>
so it	cY>U9A<
so it's	TNCVUD5
so jan	aAE?VFA
so lange	R_BEEJ?
so no	6)aYH=d
so please	VV@1^=0
so that	_CZH-7W
so that's	oS?47C9
so the	:T<Sd=K
so there	;OQXC@_
so there's	8>P4a6c
so this	fQDOF;4
so we	QI5S+Ra
so we're	DQBObB7
so we've	RKMP:_:
so you	E[[.^2J
so you'll	V_CH:H<
so you're	;:R]ZCL
so your	ER=NC7e
so ¤	d;GQ4=V
so ⏎	aHGX9AB
sobre	m6N7GCD
soc	VTHY@I>
soccorso	JaVE=K;
soci	R>aMIN>
socia	6cD?KGS
socia :	:^YAOJE
social	=;<y"AZ
social security	;>IZ>@a
social ⏎	4G?v3B,
sociale	Z*DYZ:9
society	@aDPX;D
society ⏎	;XOWT>M
società	[MRIRJ;
socio	LI^SV<=
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	WGPL8SX
sock	;0a6R>f
soep	I?PD5@g
sofa	T-<?AZc
sofern	G*s@;HA
sofern er	KCcMKL4
sofia	b>@CDKQ
sofort	PLSa>MC
soft	UNK=SR>
software	^<aJ;GJ
soggiorno	8R=>LY_
sohn	JZTKV9;
sohn ⏎	RFVSPG<
soin	WSNZ8Y3
soin .	VINX<WD
soin du	?@EaBa?
soit	kLO=L.;
soit le	dLIJENF
soit ¤	cACIT<6
sol	PVAU;a6
sola	VOY6@>M
sola .	EPYE8FV
solange	JSOEWa1
solar	4E>P]d1
solar ⏎	8UCKeN8
sold	"B>mLdO
sold .	+a<d3CQ
sold the	6PUaVO8
sold to	Y9VCXAU
solde	I5:JT0e
solde au	7>L<BHi
solde de	cTHK5C9
solde en	PGBaNI;
solde précédent	IML];NW
solde ¤	@;@@X0e
solder	VKL]?M=
soldé	EWD7[DQ
solicite	<cXB@F:
solicitor	YLAI[7:
solicitor ⏎	K>FTZAQ
solicitud	?WFZ8HT
solidarity	:6DWY<^
solito	I9[Y:HU
soll	8SUFaKT
sollecito	m=Q<EB>
sollecito ⏎	jILI8NI
sollte	fBJS5H8
solo	1^W1[QI
solo .	VaUA*E,
solo per	B@NEYTU
solution	aE[RDC@
solène	@JJ8V<a
somebody	:Q]KNFV
somebody else	VTL?;?X
someone	EYF5F:^
someone else	>e;>VCC
someth	*eVRAGP
somit	=h=XGI7
somm	X3XNX=K
somm à	hMML=OJ
somma	W6>hC=+
sommation	jCHKAL?
somme	c/AJ[;1
somme .	bLJM@GH
somme avant	jEF?@IA
somme de	=??JjE:
somme est	bJIT7KD
somme pour	iGJG7MJ
somme sous	aOJJFNO
sommer	>Q>>R7g
sommersemester	UGHZ:IA
sommersemester ⏎	dJI@>KE
son	fR>GC9?
son terme	=][JDJ;
son ¤	haG7.;0
son échéance	^LJ@IMC
sonderumlage	kIH5AJ?
sonnenhang	G6A[9>a
sonntag	G1W=>cO
sonntag .	?=HEI_R
sono	maD'RF"
sons	eWABBJL
sons ⏎	lPLE:CE
sonst	HKaJ"XI
sonst läuft	PDLEF^?
sont	VTU*BSR
sont pas	_RGHOG3
sont payabl	?KXNKXW
sont à	Y8B>4[[
soon	MMZ9^N:
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	MDSE_G=
sooner	WRK3>ZE
soort	LcCFLH=
sorgen	G0G8f@O
sorgen sie	I7@9aCS
sorry	6IBna4M
sorry !	>NKVdR+
sorry .	NWJYL<H
sorry about	ADJaLDR
sorry for	L0?QM<b
sorry to	9WBaV<K
sorry we	i:L99BZ
sort	w7LI?<C
sort code	qBE:2?P
sort it	p6LCFE4
sortie	EQ<P_9T
sosa	GaP;XG;
sospesa	[B?@HLa
sospesa .	fIGDGNK
sosta	PV=@J[E
sostituito	=GeLPNI
sostituzione	PHI=KRY
sotto	Q2:Oa:K
souhaitez	>L_LHW4
souhaitez pas	C6qMJB8
soup	8;C>P=e
source	2AIa.Ib
sous	WSGVDX8
sous jour	S@M[BGQ
souscrit	^]AF1DT
souscrit le	CZAJ?FV
southern	@PCa@ZL
soy	bUFMJ5+
sozialversicherung	W;C]:C:
sozialversicherung ⏎	@?IcGE?
spa	HaW.1MO
spa ⏎	PWM99QT
space	F_OAYH,
space .	I?OI_HB
sparbank	PS<?6<b
spare	57TUZNZ
sparer	4GJ9g>U
sparkasse	=VDa13V
sparkle	>DJ?bV?
speak	Xa@D?[4
speak to	aUEGAX9
special	N.7HMiH
special assessment	jAJ0<BU
special levy	YDJ>aE8
specialist	B<HW@Ga
spectacl	+o2<8<N
spedito	TAL_8H<
spedito il	PAN_:H=
speed	V8ZDXT:
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u9
spent	@u>N55*
sperre	I><>]Ga
sperren	lIEE6IE
sperren wir	gKHF;JH
sperrung	H>GIOKa
spesa	A:@DBfR
spese	n1G+WN:
spese .	kFEB=N@
spese di	h8E<JW:
spese ⏎	XFF@]I?
spett	QIO?KTX
spett le	QIO?KTX
spielzeit	C7iK@NS
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E>bF:
split	a5Ob4E2
split it	d?SHEME
sponsor	aFJ>c?-
sport	Ef=FL]<
sportcentrum	T@ZGULF
sporten	JTAG^L?
spot	W^H=FAJ
spread	n.=1M[)
spread it	n>C>BH;
spread the	HFKF_[9
sprechen	>W=>=ZX
spring	U@NELZI
spring .	D[ZD6UG
spring term	c-AJM1K
spring ⏎	T<?M5Qa
spät	QFHa=IB
später	@[dD:G1
spätesten	fE_Y#C0
spätesten .	MILc6AN
spätesten am	^H^^%@*
spätesten ⏎	]CZK?NI
sq	aQ;E?HX
sq ft	Zc>JEB7
squad	_>GFZC6
squar	NBJ=cH:
square	K?K0sC)
sr	V<EcK;C
sr .	U;GeB=G
sra	?=GKaaH
sra .	=>JKaaH
srd	e/QTM@2
srd ⏎	a=E>TG<
sri	UGC>SOS
srl	[WIKJ@C
srl ⏎	]SCSQC8
ssa	ZVK6@AP
ssa ilaria	[ZLK>GD
ssn	@AJd>FK
st	S<ALY@Y
st .	VHDUI5N
st brigid's	=PJ?XGa
st february	A<[WZ7Q
st half	_HKBTH=
st january	aLQI=EM
st march	=[YG?X@
st of	aVAA:EF
st part	bCLHGDM
st payment	YLMLSH4
st quarter	ZIN<OM=
st wilfrid's	GHJKHKa
st ⏎	MBS8QYV
sta	YUX@3?6
staan	c.a>O>A
staan .	^8ZEHKR
staat	a1RZR:5
staat .	^A@=XMP
staat er	:FQZUKS
staat het	aGCZ?KC
staat in	SHTJVN?
staat klaar	O?R>O>a
staat nog	_XJ=N@*
staat op	21[][Y=
staat uiterlijk	GEGb:HA
stad	N^S;4AO
stadlbauer	aWEVBF;
stadt	T]D8P5I
stadtbücherei	JN0/H:d
stadtkasse	eAG<RI;
stadtwerke	X0JG]CH
staff	2a>SP)b
staff train	U?VQ@IX
staff ⏎	<WFb6CG
stage	]DA3aBH
stagione	B7hJUKD
stair	(C>L*Cv
stairlift	C^>C@b2
stall	A6U,Oa_
stamp	JL@KOPS
stamp duty	TAT<3W^
stampa	LZPF@II
stand	IQB2V0g
stand .	Q:ND6Ch
stand :	PJFR<L]
stand charg	PGJJ]N9
stand order	S4D4_>L
stand ⏎	ZLB?F@X
standard	2sLKN8@
standard rate	>hKKA@:
standard time	AbLGUMC
standard variable	FdGLJEE
star	TGT>Y[5
start	=;JCRb_
start .	VNaC6@P
start :	(CLSW6a
start again	V=G8G?d
start date	AEGDbKK
start jan	8c?ETM>
start january	VWGM>8U
start march	BXX;eM-
start of	S]LD;[6
start on	X&JFH%p
start ⏎	5eHGNBL
stat	?TQLB]M
stat of	KbMNML=
stata	S<;R^CP
state	ERGQD=]
state pension	7>E[>Ha
statement	A'FS>4~
statement .	eBVGCL@
statement as	7EMMQLa
statement date	e6DQ=ER
statement for	NQBL/@c
statement is	RINg7NB
statement no	@FTMLI^
statement of	VKJCB>_
statement period	PBK:7Je
statement will	@:NKSBa
statement ⏎	C0AV"7~
station	7c13MNb
station approach	JaHKHLH
stationnement	J^;3Q2S
stationnement ⏎	:]CBO:X
statistic	S>C=D7c
stato	NT@@T?X
stato ⏎	Z@HGRI?
statt	C%MIOfR
statt .	:5UUIWX
statt euro	Y88>bBB
statu	5>BEe^P
statu :	9QGVY]:
statu ⏎	TAI0WE4
stay	GZIAM@Y
stay .	9nEJAG0
stay as	41OVA?m
stay at	73KV8Hm
stay in	7W]LHVI
stay on	B[@6eC@
stay open	FGaJ;HO
stay the	<5WITHe
stay where	N4;EXDa
stay with	@bN?,=[
stazione	J@GEV]9
std	I3=a[;N
std .	K:>^K=R
steady	K[GS<FQ
steed	RJfKBK6
steel	D>LbV@;
stefano	F?ZLZMK
steg	>TZKWN=
steht	O7_aLM?
steht ihnen	9?ZaQKG
steigt	5Cd<L;^
stellen	Wg:5E?F
stellen sie	Am=CAH4
stellen u	bEBNHOI
stellen wir	Q8I=TEY
stellplatz	=YmC>H)
stempel	R]==FCL
stemvork	?VXMXK=
step	W1DHDP^
stern	hIN:BFD
stesse	G?jMIL<
stesse condizioni	HAhMJL=
stesso	NLVFUH@
stet	QCFFDJa
steuer	K9AMMCZ
steueramt	W5>MV>J
steueramt ⏎	^@D7TB8
steuererklärung	?@IE^I^
steuerklasse	ACKaHIC
steuerklasse ⏎	ACKaHIC
sticht	5IOWfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGNG
still	iYB0=HQ
still be	FAGDaCH
still got	L]BE>;S
still have	[WR?UF3
still haven't	[UFD;JT
still in	]ZR>8;A
still need	<TWA:Dc
still open	pR@A2C3
still owe	VWBYCD=
still owing	jTMA6EA
still to	YEI=NZ9
still unpaid	o?GI;E=
still want	Qa7K;E^
stillschweigend	S4jIAM9
stilzwijgend	O1tK7I7
stilzwijgend verlengd	[EaM?M>
stimmen	G7OC?Bd
stitch	]:F:NDT
stock	CIBCBlF
stock last	EEMKNaD
stock ⏎	R>FTGLV
stond	>DD>hC9
stone	U^K@QC5
stop	Ma]"XV0
stop .	9RR?U]E
stop at	aY<AL=?
stop by	cNSC<;>
stop it	R1lJ?H>
stop on	Oo4,9PA
stop the	L6cL[DK
stop to	VLGG=]9
stop using	A6@I<>l
stop work	_a.D??G
stop your	J6ZCd<7
stopgezet	aEDJGLJ
stopp	PWC:Y:H
stopp the	U:AFQCa
stoppen	PJ]@A?N
stoppen .	R=EJEKb
stopt	Rt64MJ*
stopt op	>_FLTL@
stopt uw	Z_Q>6E8
stopt vanzelf	@n3G@WB
stopzetten	L8hEED>
stor ⏎	T]JGMR?
storage	cPQ(YD5
storage unit	QNc>RH4
storage ⏎	UE>BaAH
store	LH@JP]J
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JG
storniert	4CGEsL7
storno	,XL[dJ@
stornorechnung	%KKGlLZ
stort	i3;LI:4
storten	v6;9@=5
storten tegen	dFIFBKF
story	K?Ea;CQ
str	R<@Y_B:
str .	R<@Y_B:
straat	FF8:7Za
straat .	J=CDA^Q
strada	B>HF?Hg
straight	:G>VhW:
straight to	9BKa[H=
strait	J_D>5GX
strak	A6MH9aX
strand	CGUEJPa
strata	a>U9XB2
strata plan	VCB<]C8
straße	T7DJQE_
street	?@93<do
street .	A1A=UTh
street ⏎	CY:?aEI
streichen	CJ@<^]7
strictly	O>K<TVU
strike	GIF^K>W
string	UWTS7<J
strip	A4C=3fZ
strom	dQ@5B;I
strom ⏎	i6;C=EO
strookje	@7A9NRc
stroom	RM@WI?R
stroom en	J>PTXIH
struck	Z:CBRGU
struggl	cAGGKU<
struggl ?	cCKHLG@
stub	ECLT6D_
student :	L@aGYJJ
student award	U>KPZJE
studenti	Nd?GAC>
studenti ⏎	Ob@GBD@
studi	aPKE;BO
studiedag	IA>A6Di
studio	eNB5TE?
studio dentistico	WLWCOF?
studio legale	h6DD9FV
study	;[F@;DZ
stufa	^@OXAG;
stuff	=TWY=FT
stuk	HI>1DiG
stunden	QH3?aBX
sturen	La7SR[4
stuur	ILT/99f
stuurden	ELGLcOJ
stuurt	<MaM[G;
su	G?HaJKX
su abono	NeJ>WF)
su banco	^;FORH4
su cargo	lEOG4LB
su carta	=ZZGKJC
su contrato	UJO3A;[
su cuenta	5J,dh@C
su cuota	E;WC[CU
su declaración	G>RU8C[
su deuda	SJGE[K<
su dni	8?PW6@^
su favor	(XDm1HS
su pago	U=;8aHM
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	:CD=bI[
su póliza	NUWOLH5
su recibo	T[E<OMG
su saldo	c=SA?K?
su seguro	e,Z9L>/
su servicio	<aDNRMJ
su suscripción	bAHCDG>
su tarjeta	FUOOE:V
su transferencia	LWF<aIA
su voluntad	H?]OZPJ
su ⏎	6HJ_?II
sua	:U?aa,N
sua disdetta	B6GCfM@
sua richiesta	QJDf3F8
sub	@YZX6EO
subaru	MaFF<HT
sube	I;eMGa:
subito	d<KGKID
subject	J;aMZR@
subject :	N@bNaI2
subject to	R9LT:ZW
submitt	TGBD2Aa
subs	l7>,[(>
subs for	SFIEY@A
subscriber	SVc;R:7
subscription	a5d"a6G
subscription .	;IB;iCF
subscription renew	9EiL@E:
subscription to	;XQE:@X
subscription will	a@KHXI>
subscription ⏎	WKZH8FQ
subsidy	>GJAkF6
succeed	9aMA_IB
successful	?;IRo8C
successive	Q9lJBN=
successive period	FAeOKOD
successive term	JAcPLOF
successivo	[@YERKA
such	OKHC>Jb
sud	H?aZ>IU
sue	WCISRS;
sueldo	JDEQaJ:
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FiSO>F
suffit .	?>e[DJ<
suffit de	[PVIAM?
sugli	GOQF7L^
suit	WNE8H.d
suit .	HUKB6C_
suit :	LaBW@J<
suite	EUcQY>%
suite .	?SdH<N;
suite à	N3LaYG/
suite ⏎	7KZ@dD?
suivant	UMYT6X2
suivant :	<VUWD[9
suivante	;QkGRH5
sul	IDIaW4H
sul c	9DEDhJ?
sul conto	M0BdX>8
sul retro	]WY>7D@
sul suo	3ADeXG=
sulla	D<[aMKH
sulla carta	;*ih1E3
sulle	GQ]NIM@
sum	YGQYQJ-
sum assur	8YDVPHR
sum insur	>aZEHL=
sum of	T2HB[ZD
sum ¤	UAJL_=7
suma	Y;K:VF=
suministro	h5Q?;CS
suministro ⏎	VC^K?J>
summary	&OS)/=y
summary ⏎	4ZF:3Ce
summe	U5;Qa1)
summe eur	5@F@o9>
summe ¤	NCHE_A:
summe ⏎	]@Bb*E:
summer .	RRB6aII
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	T@GD:XT
summon ⏎	;?JDKCh
sums	H@DYWBS
sun	)%ATF^j
sun jan	H;DZ4P^
sunday	Y+S@Ua@
sunday february	Q>XDAXR
sunday january	Q.QO7X[
sunita	IWD=KE[
sunny	]EKJLQ;
sunny tour	fMO<@L7
sunrise	HCPGGGc
suo	;ULiY@/
suo abbonamento	8aPDNF2
suo carico	_BH8MJC
suo conto	%2CZj?P
suo contratto	WRZB:I>
suo credito	7HKb3I]
suo debito	aBC?aL=
suo favore	3GJl9LD
suo posto	EP]LIN?
suoi	J4FGcFK
super	=QJIREa
superior	?BI>O]X
superior court	@ENFYJZ
supervisor	?]KQFIW
supper	D;>U4U_
suppli	MaGC5YL
supplier	B5WZa>;
supply	bGJ4LKN
supply will	b>ICAEZ
supply ⏎	dK?95SC
support	'ZXm;V(
support ⏎	QBTX?DQ
sur	?B?cUaG
sur la	9XaMO]5
sur le	L<BKYJX
sur les	P:LOR^?
sur notre	e@C7KGV
sur présentation	IHK>?e9
sur ton	@;=c[:8
sur votre	3MHjT7H
sur ⏎	SHPaF65
surcharge	[AJ9a>2
surcharge ¤	EOMEdE?
sure	bLP:Q@7
surgeon	aDM=RIE
surgery	:T=H=,o
surgery :	<TIIE?b
surgery ⏎	ZLD=8?a
surname	LWGD@TQ
surrender	8WODbI9
survey	<'=*6ak
surveyor	G?WDEXU
sus	OQKJYR5
suscripción	SIa;8>-
suscripción se	Y9UHFJ;
suspend	Y6N=Hb<
suspend .	]<WE@^:
suspende	aHYG@OE
suspendu	O6;FJ[^
suspendue	jBAFIJ@
suspension	URKH?a<
suspensión	lGJF:LP
suspensión del	bHJIAMS
suspenso	aEHMENK
suya	G8XIWMY
sv	A@O^ZK:
svp	cOPD@B;
swap	?M]4[CQ
swap it	7]RDEDS
sweep	Ie=6KY9
sweet	JWIdCC7
sweet marisol's	O[J]H;?
swept	NbM,[:5
swim	5eM<a8A
swimm	h78?>3a
swimmer	aXAH?BP
switch	(Sb;AaK
switch off	KZ[9<QE
switch to	23O2MjP
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	a<<GH@Y
syndic ⏎	ZLJV<KD
system	Y>L3_>J
szymanski	UNP[>FA
sábado	M+cFC;a
sábado de	E6cL8=a
sé	VPbA5I3
séanc	aGCIHJR
séance	^BGD4Ja
sécurité	CZY=XO7
séjour	OeAEF9I
séjour du	YBKS0FZ
séjour ⏎	H[FQVB7
série	?hQG=CC
sérénité	=YaHEG=
sì	LTVELT6
sì ⏎	D6fMHMN
sí	:HZCTST
söhne	0]HUZGJ
süd	DZ9XSCO
süd ⏎	EVCZ8GV
t	;EFOUP[
t .	8M<OkGR
t a	;J_IWJJ
t e	Z@GGJLW
t m	BCQX+^Y
t ⏎	9EDY<4k
ta	MWE3q"'
ta !	D_H<Z:=
ta carte	OSLK]C;
tab	^9J7SDW
tabaccheria	a>?a8F:
tabl	M>BFVXT
table	jBFA&^M
table .	@YJVHZ9
tableau	9QCAQPW
tablet	<[PATBS
tacitamente	FRaL?L>
tacitamente .	ELaNFNG
tacite	BN^MQI>
tacitement	KIbMRM8
tacitement .	RSXNFN@
tacitement pour	P8gOKOG
tacito	6eTH9H<
tacito rinnovo	:aYJ@JA
taco	@?XA>aO
tae	8:GEXV^
tag	=]UFIPD
tag der	JUSY@J@
tag herr	LP<YMGS
tag ⏎	:_9;PYG
tage	_*dT9KM
tage nach	OGOQUM@
tage netto	aFH>7FZ
tage vorher	;=aHHZN
tage zu	^FH[@IC
tage ⏎	M7_VR@C
tagen	_J@SDHN
tagen .	?[WXNH6
tagen ab	iHACCK<
tagen mit	aKQLDNF
tagen nach	dFSH>ME
tagen ohne	RJE>TKY
tagen zu	NVOE9LZ
tagliando	XR@;4BW
tags	EYHE_F9
taille	b=OV49Q
take away	DaJKYW6
take five	KaHFHGI
take it	N@N'SKb
take notice	aSH@@FM
take off	^FSJ:XM
take place	N1MOCY]
take this	BJG?hZ7
take up	UTYXBE3
take us	aOLDED@
take you	[@hP.:S
take your	QQOOC9W
take ¤	ENZ4V5S
taken	.MB?p?_
taken .	4RK?aaF
taken by	.[<He>S
taken from	F+IPF>l
taken off	K9GPcDH
taken on	RW[,K0V
taken out	@_C:fK5
taking	KeF6J9P
tale	_SAI=JS
tale termine	aZCLFN>
talk	Fm=//AQ
talk to	MkI>BC5
taller	oRG4'5W
taller de	K>^GEC[
talon	[KLa=MA
tamarack	PLKNaA6
también	NI@]Ma:
tamm	IaC=ECO
tamm ⏎	P[F?JGP
tan	RLK<:Va
tandartspraktijk	NDP@aG>
tank	T==)UYX
tanneur	J[I@LUK
tanneur ⏎	B?PFWFb
tante	SD7:15p
tanto	ITUHWM<
tanvi	UW0^Q<9
tap	TR76PQQ
taquilla	DSTG7GZ
tard	XFZZ.GB
tard .	k;X5KF3
tard le	BLXa2FQ
tard ⏎	cVJE?MF
tardar	d/U[*<9
tardar el	_5Ya/>*
tarde	]GaT"JF
tarde .	a@R;>@W
tarde del	XDPO<AU
tarde el	GDhP2U?
tardi	P+T[C@T
tardi il	>9Pa0FV
targa	a]59O?<
tari	h>HS>H;
tarief .	9ZTIXIB
tarieven	PALG^F;
tarif	<aK:MCX
tarif de	>CQI>Ea
tarifa	7Ga?aAW
tariff	KfQ?A4F
tariff ⏎	LaZL;C:
tarjeta	AcQHW6A
tarjeta :	;VTKWLE
tarjeta de	Go?CGE,
tarjeta el	G6K8[D[
tarjeta en	bE=EQLB
tarjeta ⏎	1[ROYEI
tarn	SS@T=UH
tarrant	BLKU<aK
tasa	]M^7IA0
tasa de	W@G@WJ>
tasker	@J^UR<S
tasker ⏎	N[X>W;B
tassa	r2U>-F6
tasso	=PT:4Nb
tauschen	;AWYDN[
taux	8[IBC/e
taux %	9SE979i
taux légal	cMOI=JK
tax	VD9QHAb
tax %	YWGJQH8
tax .	_TTY)?B
tax and	?=LTAJe
tax bill	QIL;HK^
tax code	:=GQ;Ff
tax collector	dLMFCJB
tax deduct	<8HL4Hm
tax for	O^?PSD8
tax invoice	N;F1b<K
tax office	3e=X6CW
tax on	QfJA.?E
tax return	O:I?MFd
tax revis	MING]J@
tax to	SDNR=MV
tax withheld	9GJI<Hi
tax year	Y2MA9Ae
tax ¤	MCHN75f
tax ⏎	r/AAB=S
taxable	EGLP:Jb
taxe	^4JCZCD
taxe d'habitation	hKMF7LG
taxe de	PCSG^B8
taxe foncière	aFE>UKB
taxe sur	P?RA[BA
taxe ¤	LL@E]JI
taxe ⏎	aHQ>PIC
taxi	ABHY[C>
taxpayer	eKFNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKa=ID
te	Y;WMTH;
te betalen	e0="]<?
te doen	&5IRe=a
te geven	RBcLDNE
te la	I<YTd=.
te laat	kAR@7K=
te lo	Wa>a(=O
te maken	eAH4MBL
te ontvangen	69@p=X8
te rekenen	^>?B>GU
te schrijven	S?MHQKV
te storten	x>?25?:
te vas	@^BF[JC
te veel	RZ9KW>6
te vereffenen	XFGY8I<
te voldoen	h9A*HT6
te weten	OSGJ]L?
te worden	OaGOCOD
te zeggen	;BfAOC4
te zijn	PE_D;LW
tea	aXI7#CQ
tea .	fRK<AB>
tea and	9@HGEZc
tea room	AfQH=I>
teacher	:DSc7WS
team belastingen	BHH@cID
team vom	ORSKSL8
team von	a?ZDCI>
tear	+CD@q[@
tear up	08LCqE<
teatro	8XN[<FT
technician	U:aAXHC
technique	6]DZAAM
tecnico	7/Z@<Od
ted	a<?:[@H
tegemoet	jLKH2JH
tegemoet .	gMLI4KH
tegen	l?E<?LG
tegen .	nDH<8G;
tegen de	>FaF_JE
tegen het	?W_OCOJ
tegen januari	eABE:EE
tegen ⏎	I7=6a=^
teil	TIT9[F2
teil .	E>XE^J>
teilbetrag	W9BZ4DL
teilen	L?Ha+>V
teilen sie	7H>YAGa
tejado	_=>>AAa
tekenen	?:fG?LV
tel	9HO;J@i
tel .	=KM:E?g
telecom	E[=;cFB
telefon	IXA@NCZ
telefonata	8]W?JFL
telefonisch	EXI>LGY
telefoon	Q@TJG[C
telephone	;DM_<aO
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9dKDM>
tell	4IgPK1[
tell me	W0]M8>R
tell the	1N]Y_=,
tell us	9RbQO6M
telt	E=gL=MK
temp	PT5ObAE
tempo	R7,VU9a
tempo fino	^,1OK<V
tempo indeterminato	L?<FWJ_
temporada	.XgA8DH
temporal	Bm;FEJ5
temporary	Vb=:8CA
ten	[RSAa=1
ten instalment	W4CDcD9
ten laatste	c>_P7:2
ten laste	eCI@9ME
ten minut	HPP?GVW
ten work	FS?a@CL
ten year	7e3=d5E
tenancy	&aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	>]DBWFK
tenancy is	7cEJaK0
tenant	IXCOL:X
tenant .	@O?BEIb
tenant :	6d<<MFS
tenant ⏎	wXD6%=E
tenant's	NaJ>YK;
tenant's copy	KaMMJNC
tendrá	aaB<4JQ
tendría	cGFL=JH
tendría que	aIHL@JJ
tenemo	RgAB9FE
tener	<^V>=KW
tenga	K@XJSCO
tengo	i]2;8F4
tennant	SMUFLY;
tennant ⏎	SMUFLY;
tenni	YIG>IZ1
tenni club	X6<AM]6
tenth	b;O>AYF
tenu	;LOGD[W
tenzij	Y-TBHFZ
tenzij u	PDFF9Ha
ter	G3;RhBB
tercero	HZGEK^1
teresa	QI5aY@,
teresa ⏎	a::aNF;
term	ab^4C::
term .	9RXOU8Q
term :	JYQ.e98
term and	=Q]F@GY
term are	kGLA>AB
term date	<9[BSDa
term due	f;>/ID/
term iii	_?JJTI=
term is	MlKFCD2
term january	LCAZ@DR
term month	EWd@IE0
term on	5Vd<;@L
term term	hOOIAMG
term to	>WRDCJO
term ¤	~<L;'A:
term ⏎	>ZP4^:Q
terme	9jb9E?%
terme :	@UXKEM>
terme de	@WTOMNI
terme le	B_UMFL?
termijn	e?m94:9
termijn van	ZNW5E?H
termijn ¤	aIKQ8IH
termijnbedrag	Q6MTWHB
termijnen	B@?fVC;
termijnen van	;JJY[MF
termijnen ¤	;GDbXLG
termin	O5A4R+k
termin .	<Z=FGA^
termin :	>5?7VDj
termina	0qZ>D65
termina con	GJX[@LE
termina el	5qT5E;"
termina il	@_OAEEN
terminación	EVNZRL?
terminada	2>NPiH6
terminada en	2>NPiH6
terminado	bb<>=B9
terminal	F3R>WGd
terminant	0SJUeF3
terminant par	4?IOgH=
terminat	UgR?HF+
terminat with	IPdOMMA
terminate	LaY?2DA
termination	U]T=LB<
termine	Ve]4@A3
termine :	^RMIBJ:
termine le	2[a@PE-
termine per	[7eI9K<
termine ⏎	LcJC7GE
terminen	:JI?iHG
terminé	@RFYYNM
termo	FaO<OA;
termoidraulica	9YUAVDG
terpstra	MYYHFE7
terpstra ⏎	NZUHFE9
terra	SEPa;AJ
terrace	Ia?DEaI
terrace ⏎	XaGBRD8
terre	C7PB^IY
terug	9=5nPBP
terug .	8WLn7X%
terug te	WHMP<DG
terug ¤	<JHeBJJ
terugbetalen	cJS9DMH
teruggaaf	0AHn;G=
terza	][LE8J?
tes	7f8@;=U
tess	7FVH?<]
tessera	@mF4C?N
tessera ⏎	EbJEQI;
tesserino	9j@F@G<
test	Db89#H]
test :	EcIMJKB
test due	;[@B@?O
test from	KdJNNH;
test is	>>BDC@n
test on	><HaDE_
test ⏎	P9KDB@d
teurer	aRRDCA@
tevoren	9SdE>FH
texa	KcO?:>L
text	,HXDFba
text .	YXBP@AM
textform	[@QLUN;
textform gekündigt	aEMNRO>
textil	5]>WHDP
th	ZPJBE>V
th .	@5I)d4c
th and	1Q3YFKa
th day	.a@B?E_
th dec	hEJHD@>
th december	CE^6WSQ
th feb	LRbE8DR
th february	DRY]PT5
th january	Z8ZNDKO
th march	=hcL?8,
th of	OTS1V:Q
th so	b:Ba4?:
than	cDiR)M7
than .	YHIXIH>
than april	S>][GIA
than days	Y@cG:JI
than december	e?EF>A[
than february	SYEK4MO
than january	R9R]3X0
than march	Tj>DAI;
than that	WWQBMF8
than the	SZVLJJ=
than three	C:dXRKF
than you	d3J8a@G
than your	ZX[M9FB
thandeka	FeOIQK<
thandi	m:4/6DX
thank	M<=Es7D
thank !	XGMBXC=
thank .	caDJ>D+
thank for	?UTJXFL
thank from	4DHBoG6
thank to	>9[A3;l
thank you	P0:HlBM
thank ¤	oGHE5?B
thank ⏎	EIKBeA?
that	SmHAS;?
that .	GnATT."
that are	NdLLHL4
that come	Nk=Q4@9
that date	f[K6,<F
that day	LmDN+1M
that has	EQRGHa<
that i	7L[9ZGW
that is	eTLK65H
that it	a_*7/9a
that it's	BLUDaY.
that leav	W7<V6Ga
that make	SII@?ZP
that morn	[R?Q=DQ
that one	XKV>LV:
that our	RaOB>BE
that price	9;QEDh?
that take	S4YBZ>U
that the	WLMJ]8H
that there	aHFUAHO
that time	D_a:59Q
that unles	cYCC@H9
that was	,1[Jg]X
that we	WQJULN;
that would	[XUAPF1
that you	H>hRcA<
that you're	/4rCZFI
that your	HtBGDD9
that ¤	h6WV5?4
that's	XGCOhD4
that's a	U?EXP==
that's all	<2>Ck@K
that's not	F=cM[OG
that's the	QZWR;GA
that's when	LJPFB=Z
that's ¤	Z9Ea4K0
the	OT;MUOX
the above	QX?=TFM
the account	_(BX^5:
the addres	KaNGC[<
the agm	dR?NLE9
the agreement	?Xp9EG9
the amount	-IS]p[=
the annual	[MV=JGN
the app	XX?YCBJ
the aquarium	RII;DIV
the arrear	;VP[YL<
the assessment	KGJOaH8
the association	Q<[JYH?
the autumn	DYPX<DS
the baby	8aJ[>VA
the back	^;;/=Od
the balance	taA:<<+
the bank	R9HXcJ:
the bar	aQKFG4J
the bell	G@CV[FP
the best	NQ?R=P[
the bike	I@I[DJZ
the bill	C3aMh:,
the bin	<@@UaG_
the bins	F?EF[Ia
the blue	U?TV6Aa
the board	N3FKPP^
the boiler	JFMB;Dg
the bond	?SHNP_<
the book	k=OAO0B
the bottom	<][J]J9
the box	TLaM+5T
the branch	MV[9?XE
the budget	LHJ9gK;
the build	IfFG=E:
the cake	PCV;:Ba
the cancellation	^A@JXI@
the car	<^?HZSF
the card	=]YfG;:
the case	KXC9=NY
the cash	[TGLFR<
the certificate	TJP>RYG
the charge	l;A7S@/
the christma	B3[_L=Q
the claim	C0=N_?]
the claimant	Z@KPO@F
the clerk	k6Q?@GE
the club	bBX<7RE
the clubhouse	SRQU>GL
the co	L<HMaN9
the code	JKET=YQ
the coming	T:bI@HK
the committee	G8M8DAm
the company	7ZMT2<a
the concert	79WSa@Q
the content	dVT@6F<
the contract	V6dB]E?
the copper	?gH:a<,
the corn	I:EX>ZS
the cost	Y5BWXP<
the cottage	cJIV=?;
the council	,SWJUCa
the council's	a]HBIE;
the counter	SCSMN5U
the country	M_?A=]2
the county	RRG2_=F
the course	U>>>49e
the court	[4CP]=:
the cover	e?V?TE-
the credit	:aRLb9+
the crown	K=KJ_KK
the current	BajU9F'
the cut	DAF]7Ha
the date	KQ>8bWA
the day	QMR;Q5W
the debt	n;F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	=pSASB-
the difference	T=DWQD8
the direct	XFP>WHG
the director	9GGgBDL
the doctor	=PJAXI]
the door	Z6=.EZ]
the draw	PKDb9N4
the driver	==Kk7EL
the due	=FPAlJ<
the earliest	Z[JLLK9
the end	UZIBP@H
the envelope	]@HAFOU
the estate	W=Ia4BB
the even	^=G<>CV
the extra	9YBTFBW
the factory	9aD?Q?S
the fee	n"[=QAD
the fence	Q@CV@AY
the file	aWGBJH>
the final	1MGaWZ>
the fire	:PKW9Ea
the first	iAMaIL/
the fixed	Ga<HD@V
the flat	Ba7Q0>_
the follow	BKE9>Vh
the form	@HPEUVT
the free	.Z:8[[:
the friday	iMR7;D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUN[659
the garage	_NH>:IV
the gate	QhN>0Q=
the good	F7WVCM]
the green	GXK?ZDN
the half	TRW[8?D
the hall	[3C5R:a
the harbour	5]XI<[9
the health	RZF@ZD<
the hear	a?G4HZC
the heat	8PQS?ZS
the hire	J]O@]?6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPH>=
the hour	<aCY?@F
the house	MVH@SZ?
the hut	b>KW2:O
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M?EEf
the invoice	L<I9]&R
the issue	9GP>aCN
the january	@LMf@LC
the key	DWH@XKY
the keys	Mn@NHI2
the kitchen	D4T<VAc
the landlord	La[;/?H
the last	]aKBb8"
the late	T7FaMO8
the latest	o)aU)2<
the law	[aJF.DD
the lease	1[f=RBA
the letter	<CZKdN>
the library	W6D>:UV
the licence	RUZGVD,
the lift	/AV:3^_
the lighthouse	;K[IOEV
the line	Gk7C>C3
the link	:cC@<fD
the list	YJK5TUF
the loan	AaPCTC=
the lock	H_F<U9N
the lot	G4[8^a/
the lower	TLUI@VG
the machine	>QNJSDX
the magistrat	gHLHCI;
the mail	J<FcQB3
the main	>UYD>AV
the matter	l9F>PBB
the meet	OC=B:Ff
the meter	IAL=UF^
the minimum	Z<KHMLW
the miss	cGCV;LK
the money	bXKaBK"
the month	kE1XJP2
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDd
the name	Qm(OX=0
the new	@CQUFEd
the next	>GaYOBN
the night	WTP4E2V
the notice	VEI:aE<
the number	agND8K%
the office	IIgUL,M
the old	6KD^?8i
the ombudsman	Y;VWTN<
the one	OQIFX/U
the online	WVE<ACX
the open	cJYE?=F
the order	=>GZQAa
the original	7XCNcGP
the other	hHPIQ)7
the owner	S[I7J@N
the pack	KOC?cI9
the paper	a<U-V^1
the parish	=TQ:gAL
the pass	GcaF5C3
the pay	I7LLa>N
the payment	@<LdFAP
the penalty	eDH?PDK
the period	OR=<UIS
the person	V?MSJI[
the phone	dYCU&5G
the place	aFUVBJ8
the plan	*cSWD=K
the plant	RCG<^>Q
the policy	a=TVRD4
the pool	ZNI@TAJ
the porch	ATD=QEV
the position	GDMDLLa
the post	.:@gcPM
the premium	UGKQ;J_
the presence	??PIEKf
the present	^LWJ@M=
the price	<5_?IiE
the property	8U^=SJS
the public	S^BARO8
the rate	PHaLIT9
the receipt	<WQHQHU
the record	?OHGZJU
the red	GT@GYFT
the reference	O[C=NAR
the register	=YGC[FT
the registrar	F?LKILc
the remain	mE^3<9.
the reminder	4AQ=mGO
the renewal	@:rCW<&
the rent	U:]Y0E[
the respondent	KAKaA@R
the rest	gGI<GFJ
the reverse	_XNIEH@
the right	Z7L[7H[
the road	YY:A<AQ
the roof	?AIKO;i
the room	]ZC@AAF
the said	^JO;?KZ
the salt	4GIL5Qj
the same	KKUDR@U
the scaffold	9GPADPa
the scheme	RJ^O-CN
the school	g9H6[7D
the season	a=V=LKU
the second	a-RZ9?K
the secretary	1cLCDGT
the sender	aAL6>>a
the service	WTYHCI9
the shed	HYXAYC3
the sheet	aXCDGB@
the shop	^U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	S^N6G=M
the slot	??YLML^
the small	^ILKPU:
the spot	PaCCT>8
the spring	S[[;PJ2
the st	fL<M-8N
the stair	0IA87?p
the standard	<cSK@I<
the statement	UAJKaJ=
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	?hIHA=A
the system	_9X@CHS
the table	[<RWGDG
the tax	Rj<)88K
the tea	UZJE:=S
the team	ATYLXV:
the tenancy	4SaIVGI
the tenant	4]a2XFM
the term	1aeC:FI
the test	hHFA<>N
the third	P7E^P@N
the three	Y_A7[7/
the ticket	CWAXS@O
the till	C:I=B]a
the time	YX::6BU
the tin	O^KD:HK
the tour	_;IaC;8
the treasurer	Y?BBaE,
the truste	L>Jd;AB
the two	IM@aYCI
the unit	DEfN6MU
the usual	PJ_Z;;F
the van	X3E9YRR
the vehicle	DCE?OFc
the very	Y=D<UCV
the wait	XVU8M3F
the wall	WGL>BYM
the water	PNJ@]BH
the way	O9aUJCR
the week	f>SN;QA
the whole	SJaRb9"
the windscreen	@cLH@EE
the winter	5JKB=Rc
the work	T7D58Ol
the wrong	5CX[HH[
the yard	d=K=<=]
the year	a4XOEBP
the yearly	QNTG?GV
the yellow	YUL;:@X
the ¤	h,9Va00
the ⏎	O/?X,bF
theatre	4_Z@ZVB
theft	:RAV<Bb
their	PBV^8,]
their own	CaFE=FY
theke	gZ7AUC-
them	KcOO?GG
them by	;WIb;EK
them for	SRSX=R9
them on	cO[438J
them to	GJFZA<a
then	ThV=A>A
then .	]RMX=7G
then and	]Z7<4OQ
then be	=IQQYKS
then extend	E4mOMND
then if	We7E>F=
then it	=?b[DAJ
then monthly	XCQD4A]
then on	aTZ?ML0
then or	bVKFH>=
then the	<X_=;AT
then you	:^U=VFH
then ¤	B]7=T]4
theory	R=VKWCX
there	)PAhO[Q
there are	IT5<RXM
there by	>SHfAFI
there is	5BGjNHZ
there will	9[G;>D_
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	GWEHR?Z
there's a	[f:?I>G
there's no	J[Y_>DC
there's noth	#.A<[1v
there's ¤	K_<.VGL
thereafter	^SPEIT0
therefore	fNDOK99
these	D[EBA/h
they	9^XLG;U
they are	YCHII7^
they were	a>KF3@]
they'll	E]9RS0I
they're	aR-5Ca<
thibodeau	DKL<PFb
thibodeau ⏎	KE=>@He
thierry	HTO@VEV
thing	KD[UT4O
thing .	3APVOFa
thing we	UATMYN@
think	:VHN6bQ
think of	?O?EEf=
third	TMO[:DK
third instalment	bCLGDIH
thirty	QRQI7QT
thirty days	aOMD:IU
this	DQI:[dK
this .	;[XRQHH
this account	nIHJ8K@
this agreement	Db=B6A[
this amount	V6I[HGG
this because	H=_K@RT
this bill	LGJ6aG4
this by	l:F8N77
this card	5hS4"RM
this certifi	CbKMHKI
this certificate	<FGDSDe
this contract	GLjBHJ<
this email	X<]KQK?
this for	V9C>]Ca
this form	>YDCBA]
this from	FBU:iD0
this has	aZAK;EP
this in	KINYaM?
this invoice	PIMGXJ@
this is	GC?HMOh
this isn't	JCJ5=][
this lease	AdGOJNC
this letter	O?@IOMa
this message	JaIFHEB
this month	aFVVFE/
this month's	[EI6TGH
this must	kJI<FK;
this notice	XH89D?c
this one	ZG^PZ:"
this page	OaBC8RS
this period	5SJ_PJQ
this plan	TZDH>IO
this policy	CaOLCKC
this price	80<DBr4
this receipt	99H>fXE
this slip	C:V;aRP
this statement	BHVe:NQ
this sum	k:JM;G9
this term	SECXb@1
this text	=[CLC]9
this th	4MDFEHj
this time	MUVJH4S
this to	D;Q_7C]
this up	TQH@KY:
this visa	HjEK=GB
this week	F=8;OeS
this will	=IJVZHN
this year	X<UZa)7
this year's	j5UFM>G
this ⏎	R;TE8Je
thistle	<IUVQYQ
thoma ⏎	G<NVUKT
thornbury	Q?>UG7b
those	eKDQB.L
those who	Z4QZR<B
though	Yh6?Q=0
thousand	.FFXaZJ
three	bYPH,c/
three days	aGL[;G9
three installment	XJNHWM@
three month	F6q;S_5
three week	]dT?645
three year	7rDRG78
threlkeld	BSHC_X9
through	=kBEKa9
through .	2ZVOXGM
through :	T]EE<W<
through and	^<WEHJD
through february	-eF9Ia:
through january	QUZ??VE
through march	@e?K@>O
through the	dLaJ9S8
through to	=iT?EA3
through your	9L.V_UH
through ⏎	>XF9?Qa
throw	49@2I]f
thru	DWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EP
thu	B<M<FXg
thu ⏎	H@TCIEa
thui	%=:Y@8n
thur	96KQRDg
thur jan	>2B;KAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0M:79Y
thursday january	A+W]M;_
thursday march	X:;RaR9
tick	a@K:]>?
ticket	B^D<aFH
ticket .	HO<8U=a
ticket :	C8FPjA5
ticket are	XJR@;XR
ticket de	EbHGEGD
ticket office	LUGI[K?
ticket will	[OGXTE8
ticket ¤	V7=P5_I
ticket ⏎	R5XDK@d
tidewater	M]@9LKT
tidwell	hR?_7;)
tidwell fence	]OH_>H2
tidwell ⏎	UVIZE@@
tidy	W7?CXGX
tie	SJQS5=Y
tiempo	P?I7Q[S
tien	FgFTGJ:
tien que	:_JRO?M
tienda	PM5,Z_L
tienda de	NS?D:I_
tiendra	K@MHEU[
tiene	RF2cQ9V
tiene que	Q+:aSDY
tienen	A5OFSIg
tient	N;>_VB=
tier	CIMIb<H
tier payant	<F?=fGV
tierarztpraxi	fRG<EH;
tietjen	BROX;WM
tietjen ⏎	ETSY<Y7
tight	]IaLHJ=
tigli	NCHaRD>
tijd	Aa0AG3b
tijd .	<aIFWHH
tijd een	GgBKHL;
tijd ⏎	@bA@AGR
tijdelijke	8f?F<IM
tijden	]ARG=LS
tijdvak	[AIX<IO
til	3UK?Q@a
tile	VX?20UX
tiling	QGW>5aQ
till	@O@FRh:
till .	6@OP/aZ
till february	6Y??<aF
till march	MYFCZT4
till the	[QIT6R=
tilleul	DG>9FRk
tilleul ⏎	XQ;?3:e
timbro	N;IGbLD
time	NLDGP:a
time !	YHI[7EL
time .	FCS=PPa
time :	K2G>=Fk
time ;	N:aKYMC
time ?	X[WGBD6
time before	<SDDYB^
time for	V>P[8AQ
time in	YR:EdE2
time it	4W=JaN]
time of	^?HJLSJ
time on	Sa7;_C2
time so	aZRJDL<
time to	TaQV7<=
time you	Xa@MGJ>
time ¤	dBK>XL9
time ⏎	?RH^:AX
timetable	<:SHB:j
tin	NaA79WD
tip	]MU7T=C
tip :	TEVFVL?
tipo	=dA81@[
tipo %	=@LB=Hf
tipp	cHWN;OL
tipp :	cHWN;OL
tips	7HVgFGO
tire	=@YaBV<
tischlerei	SCJULS=
title	[7?F@2i
titolare	9lJG@H5
titolo	SPRPWE4
titre	K_AJV@@
titre :	I_LIUI@
titre de	JhCQ?G0
titulaire	Dq9J4=9
titulaire :	FdBS@K@
titular	=cSEHAL
titular :	NaMO7EM
tl	j9A60:7
to	KQC_>NZ
to %	;:HD?cW
to :	DfLRH@G
to a	ZUWR2N<
to add	W7JC6^V
to agree	kQH?DL:
to all	=QJD>Kl
to am	B<WGB@e
to and	U[h17@1
to another	)O]:aKT
to answer	=?BAAac
to any	PdJF7DL
to appear	T?C@OXO
to apply	TV8NO9L
to april	<"S-SLn
to ask	FWVY9?H
to attend	=AICHDh
to august	EODG<Id
to avoid	OCj3>a"
to bank	>?Jf@JK
to be	oOBM3C?
to book	/R<?9Pi
to bring	:f<?^BH
to call	3Q=aSVP
to cancel	H@hKH:N
to carry	MRJE=CZ
to certify	@JKB?Bd
to change	;JVFC6j
to check	V5Ed07W
to choose	;^>CGC^
to claim	/DT_P^J
to collect	gEFRDH>
to come	OU.TN<T
to confirm	8YU7I@]
to continue	9Z^A7Z4
to court	YBIT;HW
to customer	^@YEDJJ
to date	N8KA^DR
to days	]S_<:EG
to dec	aW=<HM=
to december	BP>PPUS
to do	3*KQtFS
to drive	McA;4UJ
to end	N@cB8TQ
to every	R1@O=]a
to everyone	8_TCU@B
to expire	EV>LEKW
to extend	Ci?HEF7
to feb	5HVRCbL
to february	"aHOWYF
to fill	<5e[XI=
to find	WJDGL_9
to finish	JG;Ed?B
to follow	Y=Ge5;;
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV-/DMa
to give	bGdI.P1
to go	XJ""CXh
to hand	XMS;_K7
to have	jaHGAI*
to hear	;VDBWHa
to hold	xB=F.-:
to inform	=XGODYT
to it	jHS:2CM
to its	@mT<9C0
to jan	AZ==YYB
to january	5_4S/UZ
to july	^<RUM>F
to june	OU?MEAX
to keep	U~E:;A"
to know	D1aB@Ea
to late	kLND>IB
to leave	4So5X<(
to let	aP?IRIN
to lift	86cDaH?
to lose	=aC?]D7
to make	hT?6B:B
to mar	WU=IN?N
to march	6KT?>aX
to may	S=@QOUW
to me	q5T:N;.
to member	:6EWBIg
to midnight	ZT?G?Y;
to month	<XR>:@W
to move	A6cHVLV
to mr	iF@1AAX
to mrs	WAB>GF]
to my	I9IBDBg
to november	@]CSLCM
to october	IcVFFF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@;?C
to our	LP8M6]T
to pay	H:B=sOA
to pm	M5H0LBl
to prevent	^;[GCF9
to put	K][RI:@
to r	b=ZB>IE
to reach	lE2X"LK
to receive	@H@m7Z*
to remain	Mj6E@JF
to renew	RIg9?;D
to reply	J:GH>Lj
to return	dFT4SK=
to say	*ZcRWG2
to school	ZGJHG?Y
to see	^h0DM,A
to sell	>bIV@a,
to send	=<T]^[*
to september	VFB^:QC
to show	8VZi5F4
to sign	@S[[5<L
to somebody	TH^AC?I
to someone	^=AKWFK
to st	]XC?@@M
to start	e?NE<9W
to stay	TqC>@8"
to stop	2Bq6a=;
to take	[DLLN_2
to tell	S]RQG<E
to tenant	I5Nd5IT
to that	PNB^HL6
to the	e:MRKCL
to this	HGGR[>W
to those	a@D?@CS
to us	TTb9OY/
to use	?aHB?DK
to vacate	;C^BeG5
to vote	^B@LMHO
to whom	A:LHGMk
to withdraw	L;BGADe
to work	HWUZRG4
to year	M7a??G]
to you	"C>~%98
to your	'4P~LE>
to ¤	X=QMQPE
to ⏎	HWH;0Sc
tobia	A[GMa;7
tobia ⏎	LaEHWK@
toca	aVJHAE:
toch	6RaE]D5
toch liever	DNaL@J@
tochter	Qb<?;a7
toda	O]LE:EL
toda la	OZRLEJ>
todavía	Wb8^5I;
today	FM8-IgY
today .	;L=5c;Y
today and	;OI>a]9
today ¤	iILJ6GN
today ⏎	QBK:3X^
todo	DKGaUOG
todo el	UBOX=@T
toe	ORMBUZ:
toegang	FMEGTCa
together with	7<=Q_T^
togliamo	W?EEZIA
toi	R9Ua:?P
toitur	B@AAd[<
token	L[DLb:3
told	<IFJl5F
told .	@T@CTHa
told us	GCCZa;P
toll	I<AF][I
tollgate	NfIAAE7
tom	ZLO8%5a
tom ⏎	UZHC:FR
tomador	K[[J@K?
tomador :	O[TJAK@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUM
tommaso	?T9@YE[
ton	><LXdNG
ton compte	B8EbZ97
tonight	P_DRO=6
tonn	DRFaU;E
too .	OK@PH_@
too little	7JOj>N?
too much	g3A9<ZY
took	>aBDS/a
took out	EbJIHJA
tool	4CBQXO]
top	aAC/>Ud
top of	W9N[8HT
top up	bXE,I/Q
tope	aHZD7KM
torch	PCDCG>c
torna	/aKZ=AI
torneo di	J=CHTG]
torre	LbOA<C@
tort	kJE8CH?
tot	8^U9PCW
tot .	SDY5U=K
tot april	MYG5WBH
tot december	=I?EfIE
tot eind	=<_LHLQ
tot en	OfUG>M5
tot februari	=?iR&aK
tot januari	V;H*U'^
tot juni	F6gWBK?
tot maart	96R<JWi
tot mei	>VIF[LM
tot u	Z>]JBM@
tot uur	EQBI/;h
tot zes	dXIJ9MG
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJO*/Q
totaal	V1<8bR4
totaal ¤	S7;&^W?
totaal ⏎	S<O=^?;
total	a?CHXTG
total .	^6;7V[/
total :	RaS.Q:B
total a	_BJU=JP
total amount	;[Gi6CQ
total charg	=GK8NJf
total chf	k5A6K?L
total de	G9@aUEN
total deduction	AJNgDL5
total due	C?JOf6M
total eur	L?JOXBM
total for	]MNHPI@
total ht	a>NHHY8
total payable	V]LQ?M?
total rs	Y7K:FC_
total s	LKIJ^L@
total tax	DGM?>Id
total to	THMI*Ga
total ttc	I5E9XaK
total ¤	h<B3NVE
total à	bIIJMNI
total ⏎	a#D7d2@
totale	Q.6>gX>
totale chf	[IK@MJC
totale euro	W?D?QRA
totale iva	VQFF6^?
totale ¤	R9>+aV)
totale ⏎	L9DGaS1
touch	E@aWT?R
toujour	kKAKKB1
toujour pas	iCCD>JE
tour	eJQNEE3
tour ⏎	eEKJCN0
tournoi	V7?FXEX
tous	BIUR?WX
tous les	:CYXN[M
tout	=[EIZXJ
tout est	;SCIjIE
tout moment	@APS_V?
tout seul	Pi@AGAF
toute	U[B99i&
tow	gXB<62H
toward	[B;QSa)
toward the	h9APH6.
towel	^8SAAIW
tower	FSXS=QO
town	BK@J;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	MUHI59_
township	aZKF@KA
toyota	Cb<J?HQ
tr	:XD>XXT
tr ⏎	WTLKZK;
tra	@>UY<?a
trabajador	?]>g@J2
trabajador :	AUIeBK4
trabajadora	:WLS=CQ
trabajadora :	A]?]EI9
trabajo	Fi93F<W
trabajo temporal	Gh@FHK6
track	UFI?SYC
trad	ZaGMH@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	_HG7>a7
trae	+IZ>XYX
traer	d87>E:[
traiga	Pc5P8BG
trail	QME8YY@
trailer	^WECB;V
train	5d;OLAW
train .	=8]T^MA
train on	@;FUa<O
train ⏎	KX=:ETP
trainer :	FaJEFFH
trainieren	X4BGiH3
traitement	OGKPYG=
tram	WCX>?>_
tramite	QDIX9J[
tran	aN><;AV
transaction	O4G8CFg
transcurrido	hCLI:NA
transcurrido el	eFGK>NE
transfer	D;8hD^D
transfer .	dGN?=EX
transfer :	LMO8NI]
transfer before	FBK_6VA
transfer by	iHLB8BD
transfer it	[FIXIB@
transfer on	=;Gl9D8
transfer the	]9GA6Z8
transfer this	FDMf6B<
transfer to	OIDd(a/
transfer ⏎	1XNCeGH
transferable	EhKH>??
transferable .	EhKH>??
transferencia	eL0Z?>@
transferencia .	b?CBLLF
transferencia a	mLKG8LG
transferencia ante	>ILg?JF
transferencia o	iK@I>OM
transferencia ⏎	EZH?YKG
transitoria	Dd=MKNF
transmi	bNNLCNL
transport	RYJ,P3S
transport office	N>JKZKY
transport ⏎	CZYH:IR
transporte	Fc?W@CM
tranter	D=WRP]7
tras	=gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IYSM>HQ
trascorso	gD>LBND
traslochi	Da>C?GQ
trasporto	I8?FWYU
trasporto e	QFD@Q]=
tratamiento	bAFEMJ=
tratta	7g>E:BO
trattenute	1AEr=C0
trattenute ⏎	AIJbEJ>
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Qb::R?;
travaux	Y7LE3Pa
travaux ¤	jNMI9LE
travel	0yABQP7
travel card	<hEEWD6
travel cover	?KSG<XY
travel insurance	=gRDET4
travel ⏎	JaUEVI4
travé	F@WGKMa
tray	@;[Y>?Y
tre	OL]VKC6
tre anni	B<OKXXS
tre mesi	UJ]PFE1
tre settimane	A]PW8FO
treasurer	i<:Ib.)
treasurer ⏎	QKM=^K<
treasury	WGNS;LS
treat	OX:0>_I
treat as	aGLDKIB
treatment	DXU/HPV
tree	O.AKB[d
tremblay	NRW>UE<
tremblay ⏎	[WBDUJ<
trenta	aHSNDOH
trenta giorni	aHSNDOH
trente	T?UFGTT
trente jour	Y@QFHJV
treppenhau	F>DVXSL
tres mese	?SLUSWJ
tres semana	X[OCBH9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	WMBUO<H
treviño	SEN]@OD
trial	@Sd.%VJ
tribunal	M6Q_QAC
tributaria	PGFbOI9
tributario	eBJDDKH
tributi	d>GR?H:
tributi ⏎	h>HS,H;
tried	nMGP<>F
tried to	kYC@:@N
trim	h@F86;P
trimestral	8]XCCJ;
trimestrale	UR]L>OD
trimestre	UDO;[AH
trimestre .	eDUFBH>
trimestre :	hJGA<KA
trimestre ¤	UBA:aJ8
trimestre ⏎	L::4WCZ
trip	Wi684%^
trip to	fUE;?G:
trip ⏎	XJD>9>a
trocken	:BLaADJ
troi	SA^[L:B
troi ans	VWKY;J@
troi fois	e8KV@@+
troi jour	CX@aONG
troi mois	FAnCTG/
troi rivièr	JBP:KAb
troi semain	U=VFYT9
troi vallé	UXIC9HS
troisième	gJIJ?MG
trop	Z;Nh'<1
trop perçu	<GCl9J@
trotz	nC>F<NH
trotzdem	Z;]MANG
trout	JaKLHJ?
trouver	dUKI>C>
trouverez	bTX==GA
truck	_Q97.a:
truly	FaQNFL>
trust	]d9Q<D:
trust ⏎	Pc=8BAX
truste	U.Sa.6T
try	SI6B;o,
try again	_5DPO:N
try the	U5<DAf<
trámite	F;JMJCa
trámite .	;DQPPEY
trägt	T9@?HFg
trésor	k@HB=KC
trésor public	k@HB=KC
trésorier	G:X@_FI
trésorière	JEHDdI>
tsh	L;E=IDc
tsv	FI0W[?R
tsv grün	TZ=JSLA
ttc	O8H4_ZA
ttc ¤	M5C<QaS
ttc ⏎	?;L:mQ0
tu	DeZ;EAE
tu peux	nC?D@E=
tu plan	BS[M@I>
tu tarjeta	4Q_@aF;
tu veux	@WRMWKH
tua	KF@JcRF
tube	KY>CV?T
tuck	[RL>9^;
tucson	Y:EZLF>
tucson az	aMLFCMP
tue	I>U@V=[
tue jan	7IVG_HR
tues	k0U447V
tuesday	^4NL"Ra
tuesday february	<:ReHAO
tuesday from	];C9;.^
tuesday january	E3[42<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMQII=
tuition ¤	^ENV:I=
tuition ⏎	V?J/_E9
tulsa	8GLC[D_
tun	44U^Q@X
tun .	0FAa[ET
tunde	Y?GSUE<
tuned	P=K<aB=
tuner	dBJAIJ@
tuner ⏎	bBKAJKA
tuning	w@K=5?;
tuo	>WWWD6Q
tuo profilo	>WaHDI>
tuoi	8SMFcG=
turismo	U9G;YC]
turkey	A?RVNaD
turn off	J6c8^5E
turn on	K=Ca;?]
turn up	;/^X]OP
turnhout	Z<FDYJA
turno	B=U?B?c
tus	IV?VMaL
tussen	9@NKQXX
tussen en	2>NRR;^
tutor	>4KX?Dj
tutte	D9C>7Hl
tutti	H@U3CY[
tutti i	<<MDF]V
tutto	GXF1FcH
tv	KDK-QaS
tv .	E<MLdKE
tv licence	HG:DSaM
tv ⏎	;JSET<a
tva	b.Q<8OS
tva %	]7X:<SO
tvac	ZCG?WKC
twaalf	5KaVAZ:
twaalf maanden	6LaMC[>
twee	XR@TT<E
twee delen	O?H[N@:
twee jaar	KY@UBIZ
twee keer	a9:GVLA
twee maanden	O1SSaG@
tweede	n+]7?:8
tweede helft	X8PDXIF
twelfth	UUE5]BL
twelve	@V^X.VB
twelve month	ILdW5=K
twelve week	Ri?H==7
twenty	@V[FVBL
twice	;>DMu7B
twice .	8<FYiLN
twint	M:AOa::
two	Fh>BPMJ
two .	U9HR@WW
two days	Q'HNMZ[
two flue	N8I7b?8
two halv	^HV9ICI
two hour	=QP?A?a
two minut	YcGGCA2
two month	D;hC_R"
two night	M9AXJ5a
two of	TK^LGI<
two part	L<I^TE>
two payment	MTHNYB<
two week	I>=LaB]
two wheeler	Q_K@RE8
two year	3x7/1QE
tx	Ue9S4DU
tx ⏎	Ia=O:La
txt	R]V:9Z;
tyne	ORL[<JP
type	4~9='H6
type :	;aEF;XJ
type p	NeOOOO:
tyre	JFK3aUJ
tácitamente	Q?aN@OJ
técnico	6aTCRFK
téléphone	S5aCN<X
télésurveillance	BQaKQK<
télésurveillance ⏎	CRZKRL=
término	OXbE3F6
tösstalstrasse	^Y><9JQ
tú	>aL;2TY
tür	UKYEDY3
u	XDHPS>S
u .	M,YPW6P
u aan	aMHH2LZ
u b	aFSHFK>
u bent	]DE1I]L
u betaalt	^CJ1TE=
u bij	QFCJ?Ia
u binnen	6RF<^H[
u dan	?WLB;H^
u dat	WS^W(D@
u de	LaNPIC=
u dit	s<<<-U=
u een	NS@POG]
u en	M9SKWJU
u er	7KYKZLM
u geen	V6NG:Lb
u heeft	;S<Zj?2
u het	mUM<4EP
u hoeft	+6@aa?e
u in	LVG>R@V
u is	aMKNFNK
u krijgt	/ZEr"9Q
u kunt	OVO6H>R
u mag	@FHKbNX
u met	DaINXO>
u moet	eRB1U?2
u niet	N6e<PAS
u nog	CE]XWK:
u ons	@R[E@CL
u ontvangt	3:PqFF<
u op	YKL98XW
u s	^<I62Lf
u te	V=CAYE=
u terug	:?C^[FB
u tot	]SFHQK=
u voor	GSM?_C9
u vroeg	D7V<aGN
u vóór	ANYCPZ>
u weggooien	>@IIfKB
u wel	?V@CfLA
u zelf	cb?B1E;
u zich	PbIKBM?
u ¤	o3;7'N^
u ⏎	[>AW>;W
ue	<bFEFEF
uf	f8fC7G>
uffici	<>UHDFa
ufficio	PPTV?;N
ufficio crediti	RM@EJN]
ufficio permessi	@WEKBMY
ufficio tributi	c@ILDI=
ugo	UUH;9FW
uguale	?CfMHMA
uhr	<IHC.Az
uhr .	O3RLR?^
uhr fr	KPTNWM@
uhr im	gWAA6?D
uhr in	U9N>A=a
uhr ⏎	8N4Q:Hg
uit	M=[T-OZ
uit dan	jJBM@NH
uit dat	BCgKMM>
uit de	ENU@N<Z
uitbetaald	-<Cd5?T
uitbetal	1>=v5=6
uiterlijk	a3V]*:L
uiterlijk .	lJHH6LE
uiterlijk betalen	QGL:YJH
uiterlijk februari	dXVE-E7
uiterlijk januari	S7ag"44
uiterlijk mei	aBN@CIQ
uiterlijk op	cTEV1KD
uiterlijk ⏎	aHI;NH?
uiterste	d9aH??5
uiterste betaaldatum	mEF?<E@
uiterste datum	GAa=XH?
uitker	<<QNcA;
uitslag	?U>=<;^
uittreksel	TA]<NEM
uittreksel uit	=MWIGLW
ulteriore	XGbK=MF
ultima	UBAC9C_
ultimo	pPF:3?@
ultimo giorno	dZP=.@6
um	TD^9F=U
um :	TJ;5LFa
um ausgleich	vCH?5H6
um die	BURJYK9
um ein	W=QJDKX
um eine	F[e?@F6
um monate	H6hINI5
um uhr	VONE@;W
um überweisung	iKL=@KC
un	9N_UDTN
un %	NIYX;X6
un abbraccio	F2V9NA^
un abrazo	9TP:N8b
un altro	6SeFMD3
un an	9/g>_OQ
un anno	OQ^>QR%
un año	LIkQDN"
un bonifico	aD>@;KW
un chèque	OBE^KI@
un cordial	DHUT[L9
un cordiale	?NWIAMX
un coup	<SYaAG>
un courriel	TF_MIM@
un délai	MEVJ:K^
un mes	S<ZBCFW
un mese	Ie<CDFW
un mois	M2ROI[U
un mot	@J_IGF=
un máximo	B@TYBJZ
un nouveau	Ci=FVJC
un nuovo	F]RJCM?
un po	RBaLJMA
un préavi	N:hKIM@
un rappel	DA?ZTKW
un saldo	^YBS2K6
un saludo	QW:K[DG
un solde	RIFa0LR
un virement	UEFY=@D
una	KYZF=a9
una antelación	HFfOEOL
una settimana	U7[FOFM
una telefonata	<TWD>HS
una vez	Z7;RBJa
unabhängig	cDDUBN?
unas seis	SXILUM?
unbefristet	L:IKWMb
unbestimmte	N9_KWKC
unbestimmte zeit	N9_KWKC
unchang	>AQaCFV
uncle	6KC]FST
und	KiBK8QM
und .	MHC<T[J
und am	=PXTXAE
und androhung	aKBMFOM
und das	_VI?:KR
und den	PBEH^M@
und der	aNZASI4
und die	L?a8]EH
und endet	Ga?IIXH
und frau	T>TKBOX
und geht	?PaKHLE
und ist	OFgCNGF
und mieter	NJ@HHNa
und müssen	?eVEFA2
und sie	<S]EJa;
und uhr	1NPa9BR
und verlängert	R_JI<GI
und wird	IBP8cAP
und zwar	gJR7Q@+
und ¤	eEDFJF=
und ⏎	U:D?>De
under clause	WRIT>I?
under s	NRJ@VAU
under section	V@VGBK[
under the	RL5Na4E
under your	F>Sa@IH
understand	d;AONAQ
une	FaNI8NT
une année	TMaF=H=
une durée	@ZOHAKR
une erreur	JFSUVG<
une fois	d6X>JHK
unhappy	^5JYMKH
unica	Z];6DEK
unico	5S:U8>d
unidad	ENF=Fg;
uniform	M5=3?Y_
union	HYD>DUZ
union ⏎	PHQ/MW]
unione	AaTGAH@
unique	AFQA?If
unit	aZS3OH9
unit .	fJXJ?H;
unit :	aEKBIEN
unit b	W[TCAA4
unit c	OGFBd>:
unit is	Q=aLDKO
unit stat	KbMMML=
unit ¤	U8CECYY
unit ⏎	[]O=M@;
university	d3A@%=i
university of	jDGE0BV
university ⏎	B=MAELh
unles	[Yp1":B
unles either	E9kNLK7
unles it	WNhA3H5
unles terminat	NBcPNNG
unles the	dEK[09/
unles we	S5jF1:T
unles you	%j]/"JS
unles you've	WbCB7AS
unlimit	9]IFh@7
unlock	MLG1NZP
uno	ad?@1FE
unos	@?_GHIW
unpaid	s3H(<^/
unpaid .	n;CAECE
unpaid after	aFGK@HG
unpaid for	FAeOIOF
unpaid on	eFMJ@JD
unregister	UXIGSK@
uns	I<_ANG]
uns .	TZYTBL;
uns auf	8OT<WVR
uns bekannten	aONMCON
uns bis	I;h4/aF
uns bitte	VDS[5HO
uns das	JYTVQL2
uns den	KS@X8ER
uns eingegangen	E<I@iL9
uns im	AXRWQM?
uns nicht	]IZC1JP
unser	WOC*QWS
unser konto	nEI;;JE
unsere	>;WGdSJ
unsere mahnung	>HDCiLE
unserem	eY4;ICI
unserem konto	mH=B<KI
unseren	mHV55J@
unserer	?O;BJ>h
unsubscribe	@?HCAh8
unten	oQ7:DHD
unter	C;cQKEX
unter angabe	QJHG;N[
unter einhaltung	DEfLLO?
unterlagen	?>GC^La
unterricht	VKW>JBK
unterschreiben	9WTH>FY
unterschrieben	@=PJVM^
unterschrift	_G[I@JM
unterschrift gültig	P@YKNMV
untersuchung	ab<;4IF
untersuchung ⏎	^d@B6J3
unterweg	F9a^CBR
until	.iV%IaP
until .	Rl5FI86
until :	0aB=<<W
until about	=:YJHFd
until april	DEb>NGQ
until august	?O_Z5AG
until december	UPLGR@P
until feb	H]3YGFE
until february	7jS2(bD
until it	QCU<XLZ
until jan	c@EZWD4
until january	CZJ"YPK
until june	:Dg3.[]
until mar	M?LLGKe
until march	6dZ%:UP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZUS
until then	M::J]?a
until we've	kDG=;Q<
until you	ER_VB?E
until ⏎	8[3LUf8
unus	6i=a0;1
unverändert	Q;LHGD]
up	LaO:PRF
up !	SZ>A<7U
up .	C3PEnNJ
up :	M?OVQ@W
up a	NL>WXAO
up again	MaXI@>G
up and	daK?.X3
up before	_8PO<]2
up by	iX3E6T?
up for	I%Q7URi
up from	2SDZb:9
up front	[MDRE^%
up in	JMOdK:F
up on	GhUDRI/
up so	[@HE6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f:A@;QN
up your	RMSS4=]
up ¤	[;M;^G2
up ⏎	bJV@#G[
updat	2IRJWCa
update	MBAY"a_
update your	a98;/f3
update ⏎	<BQa<>c
upgrade	Z_F51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH6=Sa
upon	Y@I.*Zg
upper	T?Q8O>^
upright	BPD6[=Z
ups	WQIRPP5
upto	]HX4HU=
ur	cI>>2<Y
urbana	<CX@eL@
urbano	8bM^8C?
uren	.QIa_CE
urgencia	INE@cH;
urlaub	U;O]AB;
ursina	RNVE6JY
us .	K^8ZXQ4
us :	f=K<=Lc
us ?	>SdJFH9
us a	A^aI*5X
us about	YK<BT>X
us and	:>]VWYL
us anyth	79C;LMm
us at	M=dDZHE
us before	_UO;/KN
us by	b1r460X
us days	P;YMaMC
us for	UlQJ9/B
us have	wT>G+<*
us if	:b8Y8RL
us in	-TaGUB^
us know	0FaULI]
us no	I1]?BIb
us noth	<SGFZaC
us on	@WQZW?F
us or	X[BYFJ<
us otherwise	@NeGCKA
us since	XHaF@@;
us six	L?^ONMG
us so	J[H6[CO
us that	Z.EEfAI
us the	dG9.IVL
us to	L];CR=T
us two	J9aHYMS
us until	MZYC=DD
us with	gEKGAHA
us within	Y<[GTKE
us you	438ZZMe
us your	N8DF:We
us ¤	i8PHBB4
us ⏎	/=MV:aa
usa	5iR=<AL
usage	h[G?<IG
uscita	a;O?[@8
usd	BIE3Ol.
use	L^U)0Aa
use .	8NZ<UHZ
use by	5IESYXN
use it	2j7-0D[
use the	l(X3:7b
use them	<jEAC>6
use your	]:aG=I?
use ⏎	ZSH<:@O
used	=pHTI*B
used .	;aNc<F@
used up	X[?5P;J
used ⏎	C^ICUB?
user	G1B9_Y8
using	GCG9[5b
using it	TC=C@Da
using the	E][MCJ?
uso	P]K<QFA
ust	Y9Y3QW2
ust %	IGKCaDB
ust .	PEWF9]B
usted	H:@Vh?O
usted .	M=WW[N;
usted no	FDFNbJ9
usted nos	YBBZ9J@
usted puede	cF;M<NX
usual	Q:RW:<g
usual .	Q+DOK?i
usually	J;E@E]a
usuario	TdOF:FB
ute	U[X<MC<
utente	ALPY8L]
utenza	R@@@UDT
utile	gAAD5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	;UF?5Ge
utrecht ⏎	?_IH@MZ
uur	CA?B.G|
uur .	KMOIG?[
uur in	>BTDE]N
uur ¤	aEBS8XA
uur ⏎	>:D?LGp
uw	<KRYUGM
uw aanvraag	XG?Q7?c
uw abonnement	LLUJXL;
uw administratie	7WJHeH?
uw auto	MV?K9Ka
uw bank	:9LaeD<
uw betal	6WA7kB9
uw contract	Lgb97I5
uw kenmerk	[TLK=JO
uw nieuwe	S>LMEI_
uw opzegg	A.ZDaKJ
uw poli	]LaA5D:
uw proefabonnement	CXZGFF:
uw reken	0K7xQ<*
uw straat	=9E>?a[
uw verzeker	WFY81DV
uw verzekeraar	cKMCFLJ
uw zorgverzekeraar	bEJ>EFF
uwe	gDL>6GM
v	E[@JVOG
v .	HV@VWI@
v v	k>?B7Fa
v ⏎	[TI9,]2
va	QDgEGEA
va a	Y=]J?KJ
va avanti	Q4mH9I7
va bene	E]PA<[3
va inviata	GEeN@NI
va pagato	g>:EQG8
vaart	BA@Ad@O
vacacion	E+XWO9[
vacat	KIAHeJ:
vacate	;C^BeG5
vaccination	;3>?H=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8RCWH<
vaisselle	:DHBX_=
val	Ma<V6Ga
valable	?f?85aC
valable du	<a@A@WI
valable jusqu'au	DVB@CaP
vale	:NAGi^:
vale fino	NaPH?@<
vale per	<RYLVKF
vale por	?68a3VS
vale un	Q9LF^K?
valencia	@GDWaNF
valeur	EMZH1=a
valid	1SIDEbM
valid after	?aFIAR>
valid for	@X?B?J[
valid from	@FGCZNY
valid thru	AdLKGQ7
valid till	VH:6aBW
valid to	2X3WFCN
valid until	BaUPCW/
valid with	I@MKL]I
valida	@aJC[Q6
valida fino	J_=FTS;
valide	JaC@K@S
validez	Q^=?4WH
validity	CnFJBI9
validity :	MeMNJL>
validità	7iED6BI
validité	@kDD>F<
validité :	HdHIEJA
valido	EfLACSF
valido dal	HaJLII?
valido fino	=hPD>V0
valle	PaZJMA=
valle del	QUTGRI?
valley	YHIK8SX
vallon	SVL>WGC
vallon ⏎	OJH@]JN
vallé	NYHU7GR
vallé ⏎	OVIU8HT
vallée	DDH;aIT
valor	Y?ONT4>
valor de	9?L9aI[
valor ¤	O=D6_D8
valore	D<F@QHc
valt	@RQ5S<[
valt op	9]NA=Ha
valu	E@Oa?RJ
valuation	I5FONN]
value	<S=T"[c
value ¤	aK</27_
valuta	:&3gZ6J
valuta ⏎	5;D^c@3
vamo	9DNEcHI
van	IRAMaDG
van .	<0K9dPU
van :	GQV<^H8
van dalen	DQGSR];
van de	X+^9K:Z
van december	OJPYa;+
van der	PYTJ?a0
van deze	d@<HTLN
van drie	LM_LHM?
van een	E9lD;[:
van euro	_RUH6K4
van februari	H9QOOBa
van het	IdN9TEC
van jaar	B=bMGMU
van januari	C5Z>]QT
van je	M=S'a8a
van mei	UH?HTNY
van november	]8M=XI=
van ons	A[6^I;X
van tevoren	<PeD?FJ
van tot	NN8V24b
van twee	R@bNINF
van u	]CGJVW-
van uw	KYJ"i=1
van wyk	XBGTaJ5
van ⏎	7V8k,9G
vanaf	,FRK(Yk
vanaf april	L;@G?Kj
vanaf de	WCLL?NY
vanaf februari	DHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	4YGLAT[
vanaf uur	DBDF?@e
vanaf zaterdag	?VXLJLC
vandaag	TIJH@NY
vandamme	POPBWE>
vane	?VVECDW
vanish	=mD<;96
vanno	FUVSWL9
vanwege	J<Z]:JQ
vanzelf	<q:4UJC
vanzelf .	U^5=HUT
vanzelf door	@6aK?IY
vanzelf op	Bf1JaL>
variabele	Fa;WWJC
variabele tarief	Aa<XXJC
variable	/nJ><OA
variable rate	=iHGC?>
varifocal	F=M[[?8
vas	?VJCaE6
vas a	GEVKaJ=
vasseur	^S?VG;A
vast	JQXE<c8
vast .	D=_A:[Q
vast tot	PZOJIK=
vaste	=[PS4WL
vat	r<I<HP=
vat %	X?Q<aA,
vat .	FIKN[X@
vat at	NSPK;H]
vat return	IDL6OI_
vat ¤	lFIGDG5
vat ⏎	mASS.Q(
vault	9_VZHL@
vaut	fX@C?X?
ve	1VaTJEJ
vecchia	R[>J>VG
vecchio	J8^H8Gb
vece	VXCXOB.
vecina	dBC?W<7
vecino	dW:=I=K
veel	RTSIX>,
veel betaald	9IMj9KD
veel betaalde	5];=aI@
veertien	QSOKWL;
veertien dagen	OUMKYM>
veg	O>b8WIH
vega	NW;Z5K[
vehicl	DZD=1<^
vehicl ⏎	FSFC=D[
vehicle	Dw8EK;<
vehicle :	H]R8F?T
vehicle is	GfF8=>F
vehicle licence	ChMOHOB
vehicle was	gHNHGFA
vehicle ⏎	<KLRZJ]
vehículo	QcDJQ@6
veicolo	NVHQ<HT
veinte	aKXCAL>
veit	_[T<;GB
veit am	XVVB@JL
vemo	9WGUOJX
ven	?HF@U<g
ven ⏎	C:=DZ@g
vence	oEZ/D5"
vence :	=YRJYJ@
vence el	lGY=7A%
vence ⏎	JTD@aCA
vencida	c=CJEKQ
vencimento	V3@]G@>
vencimento ⏎	^:G:MB?
vencimiento	YWJ1N5O
vencimiento .	B6aZLMT
vencimiento :	bNX3C@A
vencimiento del	=8Q?6Bh
vencimiento el	@UQHYMB
vencimiento ¤	k;AG:J?
vencimiento ⏎	Ia>3[;=
vencía	8BJ=iJ?
vendeur	9CDgSD9
vendita	MMF67Xa
vendredi	QD[GN;Q
vendredi février	I?aHXJE
vendredi janvier	P7NMK>^
venerdì	TGNBI9X
venerdì .	>YaKYL?
venerdì gennaio	VGCFG;Y
vengono	<8f?]K7
venir	LGW@1Cb
vent	_[PU8J@
venta	I_RR8KI
ventanilla	bLG6OF;
vente	XCBX,UQ
verandert	6aT^>H:
verano	7JUC]TV
verbal	Al>6?=:
verbal ⏎	If=;ED:
verbale	U%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	GXWFSK>
verbrauch	a<>]6E3
verbraucht	AWDZYJ>
verbruik	YGUPEE<
verbruikt	YABY;NG
verde	/_X=>Oa
verde .	@_OKNF?
verde ⏎	=Z]DOI=
verder	FO]?[A,
vereffenen	XFGY8I<
verein	NFaFVL4
vereinbart	e=9?]D2
vereinsheim	[5?_M80
vereinskonto	mD8J>M@
verenig	Xa9J7ES
verfahren	I=O<bC6
verfallen	YdDC;C6
verfällt	0i?P6P8
verfällt am	7fLM9<7
verfügung	VAQUBZ=
vergader	TENG?L[
vergeben	Zj2LGM=
vergessen	a^FFOA4
vergo	BRQU[G@
vergoedt	fGK??KG
vergunn	8cQ?VC4
verhoeven	WYDY8C=
verhuur	RTC<T?K
verhuurder	4gDAPG9
verification	EBI>DMg
verkauf	AF@[<d5
verkoop	H?MHGWX
verleng	6__?(B2
verlengd	OHQ9V@T
verlengd .	NGW:Z>B
verlengd met	O@YN>NV
verlengd tenzij	K3DGSJb
verlengen	'iX8/<?
verlengen .	?TPGEFT
verliert	TeCHAL7
verliert am	FfEIFL9
verloopt	1vH=6>+
verloopt op	AaQIEI4
verloren	HXIJ<K]
verlust	<jHEED5
verlängern	'Vd=/<D
verlängert	F>VADAb
verlängert .	T:C>UDa
verlängert sich	EK^F1DT
verlängerung	0mS<I<"
verlängerung um	IIaLDLC
vermeld	s>;5AE4
vermeld van	nEF=8IC
vermieter	@MQa8CR
vero	NUBJVX?
verplicht	S=EIAa:
verr	J;AQaC?
verrechnen	LZMa?C;
verrechnen wir	LaOVFC>
verrechnet	KWN=YI=
verrà	[N8MYBA
vers	NJ8W@<c
vers le	<7B[M?e
versa	ZCBF<J]
versamento	V?N&]=I
versammlung	[=FM:AZ
versammlung vom	[AAN;AX
versand	D]C9YW<
versare	f:?DT@/
versare entro	gGJ;DHA
versare ¤	cKKH<JH
versata	Wa:@ME6
versati	NTA:QCT
versato	OI=Ga;B
versato il	F]J?VHC
versato ⏎	HEIQ^I?
verschuldigd	fEMDKK6
versement	Y27]X4B
versement .	dYIL?M?
versement :	>EIeHJH
versement de	c=>=5?a
versement ¤	iDHD+FU
verser	~;1,6<&
verser cette	fDKG@MJ
versi	k<8;H?9
versichert	:h:?4AQ
versichert .	?a=A7EV
versicherte	BaCQSD<
versicherung	aDI9P=X
versicherung ag	NXFT6IX
versicherungsbeginn	KTSKTL=
versicherungsschein	EaFXLD1
versicherungsschein nr	SUBLUN@
versicherungsschutz	Ub;IKI9
versicherungsschutz mehr	Xa?LBL@
versicherungsteuer	CGBHeNF
versicherungsverein	XPRINL;
version	:LO>]8U
verslag	N8B?=>h
verso	X=[<FKY
verstraete	bDUL:NI
verstuurd	VRI^;I=
versé	47BrU4N
versé le	0NKnFB-
versé sur	>]?a=KC
versé ¤	ABFWB=b
versé ⏎	=FK]aH>
versée	>G>l6P7
verte	KZCZMG8
vertrag	HTS9I@Y
vertrag :	GaBHYJ8
vertrag auf	W@aODOH
vertrag bis	:ZIJ?FU
vertrag endet	Ud1HLJ.
vertrag hat	QE=JIM_
vertrag verlängert	8BXI<I]
vertrag zum	LPaDNJ=
vertrag ⏎	I?W=YFS
vertragsbeginn	=b@:DE[
vertragsbeginn ⏎	?ObLUK@
vertragsende	.WaMM;"
vertragsende :	7a<QSB-
vertragsende ⏎	?LcE;A3
vertragskonto	9[;IeFB
vertragskonto ⏎	8a@JaGF
verträge	^S:LGHG
vervaldag	a=^3M85
vervaldag :	[?J<TIA
vervaldag ⏎	>BaKdKJ
vervaldatum	YQ6)S2D
vervaldatum :	c4@AGED
vervaldatum ⏎	L[D8V@9
vervallen	7O<]jC6
vervallen op	Y9Ba;K?
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9'
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	TBWZD<D
verwacht	U5La-:]
verwachten	j<U;.CG
verwachten wij	kEI>5E:
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A4b=F
verwarnungsgeld :	SHJG>NW
verwarnungsgeld ⏎	lGJE>K6
verwendungszweck	gI;MGNI
verwerkt	;Z>XKLX
verwerkt .	D?BYPMY
very good	>cJA[BB
very sorry	=dAUOGE
verzeker	TXVL2AJ
verzekeraar	XVU@JJB
verzekerd	P^R>LD/
verzekerd .	MaMK@K@
verzekerde	=ZYGVJD
verzekerden	MaCG?KF
verzekeringen	P[a;@D,
verzekeringen ⏎	>^TELIF
verzend	KEC?cJ@
verzichten	W=dIGM>
verzoek	N6A7dAA
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUB:T
verzonden ⏎	aEBJ2A[
verzugszinsen	fKGI?MH
vessel :	@aIEdG9
vet	]KK?2=V
veterinario	^?QCPHB
veterinary	OPN0kA#
veterinary clinic	DDXEbK<
vets	R+R-V7^
vets ⏎	V9H5P>Z
veut	VBZMEN@
veux	?[MLWJG
vez	ZAYL9BV
vi	L0INb0L
via	OGFQX@M
via de	aB:VJSM
via dei	OTJWS?C
via del	=cJKDK?
via domiciliër	.CZEiLC
via mijn	d7NB-8Q
via roma	6AGaF<b
viaggio	VU=_4C8
viaje	IdA1,[B
vic	ZZJFFF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@TFEMD_
vidange	d>GDDHP
video	B8R<?]Y
vie	:LHDBY_
vie .	@PNJFWX
vieja	9DQSVPV
viejo	FaYI9J>
viele	<ZZA=CP
viele grüße	@PYDDIU
vielen	BE7E[La
vielen dank	DH9GaNZ
viene	AMf;ZE/
vieni	Z=IIUW:
vient	ACaGXJ@
vier weken	NSVSPF:
vier wochen	J6]>OMV
vieren	;RNEA[P
viern	]BV;E@P
viern de	^MR?GDF
vieux	aNYNF@=
view	I4C8W[X
view ⏎	_FLT;LL
vigencia	TeX9692
vigencia :	ObLD6E8
vigencia actual	FEaNHME
vigencia hasta	?aSIGD<
vigente	_IcB/@0
vigente hasta	LV_H@E;
vignette	?cTBKG8
vigor	DNH?aDH
vigor hasta	OY<E]K@
vigore	92Z@TBb
vijf jaar	E<S^XLJ
villa	QWB7VBN
village	QHD5+Bg
village hall	QQOD:=Y
ville	Gd:9M@P
ville de	H_@9MAR
vin	6[Q7*9k
vin :	?aME7KX
vincenzo	QQOH5L]
vincenzo ⏎	OQOI6L]
vindt	?ORYQEJ
vindt plaat	CSU]=L>
vingt	>;cEAH]
vingt jour	ADcNKMH
violation	KBIAcD8
vir	EHMD<Nd
virement	_91s+59
virement .	XEITNE=
virement avant	SIIY=>E
virement du	9LMh<MD
virer	y<A0+@3
virtual	_>[IBKC
viré	2DEr0C<
viré sur	?KIi5MD
visa	EEJEn2D
visa ending	D:a?OE^
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ua::^<)
visible	@aIQBII
visit	MdL6SAD
visit is	@J_MBCU
visit of	M?IRWBP
visit on	C<KBfY1
visit ¤	ZKOHRJ@
visit ⏎	WeMR.1:
visita	RTH-:PZ
visita ⏎	IRJ>5]Q
visite	[IQ:]65
visite annuelle	JGbOKOC
visitor	LdTB/8C
visto	aJ<S7KP
vitali	UOK]=J:
vite	B_KIYI;
vito	VCN>[FD
viva	W@^ATF:
vo	GLWD<F[
voce	OGUY?HP
vogliono	OZNI@KK
voi	I4_ZWV.
voici	P@V>NaF
void	&]0Pd]4
void .	c>BNMKA
void after	1j>N5S1
voir	EMg@8?N
voiture	@XKJ[LE
vol	T5Z?Q]8
voldaan	"]A"~*I
voldaan .	EBJ?[DW
voldaan ⏎	1cI<]AA
voldoen	t07&DO*
voldoen .	LLLF@]J
voldoen ¤	iKIA<FK
volgen	aaEF;J6
volgende	]&^IARO
volgende termijn	n=:83><
volgt	gQ=L:KN
volgt een	iGGFANA
volksbank	KA[V6>R
volkskasse	;c@W;DQ
volle	[aQEDH?
volledige	DHSFaMD
voller	CWR?EJW
vollständig	8J=IWFa
volta	a9VP5HT
volte	?SCcFBP
voluntad	H?]OZPJ
voluntario	h=@AJH=
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	ABAIaQY
vom .	B==QY_T
vom bis	>YB.H]O
vom ist	LDNZXH<
vom lohn	K]CQCG?
vom ¤	ZKDBQF@
vom ⏎	V'6GX*_
von	J3=LgUV
von .	>QM:@Ac
von allein	Jf?LHL=
von bis	I2PSEQc
von der	a5Z2RAW
von drei	XC_LFM:
von einem	S9TKLLU
von eur	Q03U#aR
von euro	H02B[bK
von ihnen	hOT1P2&
von ihrem	EAQ)r@-
von ihrer	I>QT]G<
von sech	9<hEKGN
von selbst	5_0<O]U
von uns	N:2PQEh
von vier	C<aMTIT
von zwei	P;XISMO
von ¤	R8DjRL"
von ⏎	PKEP;Ea
voor	CEU-ZQ[
voor .	Q:aa-6L
voor :	/LRBmBH
voor de	AZC8[<[
voor drie	S_KEDK<
voor een	5eRATR;
voor euro	LYSLAL;
voor februari	fWHHBK<
voor het	S5jIH<E
voor januari	e0M)Q5N
voor je	JNV<U<N
voor maart	[@LXEFK
voor te	?<VZXNC
voor twee	@f>GAGI
voor u	CD]@a?O
voor uw	4W2La7c
voor ¤	)8_2Hr"
voor één	XU@MXN@
voor ⏎	JUB:^?=
voordeel	S=Ja5H7
voorhand	?PbKFL=
voorjaar	J?NJ:Za
voorlopige	OHO^>JA
voorrijkosten	U@MM[J?
voorschot	k;;6PA;
voorschotten	a?HY?E;
voorstel	?c9:UYH
voortgezet	N9iMCLC
voortgezet .	B=gNJME
vooruit	;]FK9M_
vor .	SQ<;NBY
vor dem	UCNOL@N
vor der	9A[XM]8
vor ende	U?UMTNA
vorau	_AaB:E>
vorau .	GKaMMNH
voraussichtlich	*GOi=?W
vorauszahlung	QKH]@K@
vorauszahlungen	n6=KD7,
vorauszahlungen ¤	S>@XVA2
vorauszahlungen ⏎	nGK56AH
vorbei	Be<TKDR
vorbei .	;e@[DH<
vorgang	D?MDMLa
vorgeworfen	ZFGB9JS
vorgeworfen am	ZFGB9JS
vorhanden	HaAE;EN
vorher	?CRLLFa
vorher .	6HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	9VVJIIT
vorig	R9QT7Fa
vorig jaar	X?MXAKK
vorige	jMDA>AG
vorliegen	<1YU9WV
vorliegen .	@4QV<XW
vorliegt	E9gCKKI
vormittag	9XUEEFU
vorn	ADZFaJG
vorname	MdMNNK@
vorschreibung	UGU@RI@
vorst	<<YDEFc
vorstand	[.G:N:Y
vos	FLHN@Jc
vos droit	RFJN=a;
vos garanti	TRKCWH=
vos soin	WWKU:LD
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	DHL_Q<L
votiva	OOWITH@
votre	9BLYaMQ
votre abonnement	JbX8=:?
votre adhésion	@?cMXM?
votre assurance	U<[<VFK
votre badge	GbGLCL<
votre banque	hEGL@J>
votre box	MLaE=DS
votre carte	1OMbC&Z
votre charge	XQ7BaD-
votre chèque	a<BQX>.
votre coli	E;=T:aR
votre compte	&CBXo;N
votre contrat	fCI3H7V
votre cotisation	YLUDRE8
votre demande	WS6:^GB
votre espace	WI_>NH<
votre facture	a>=RPED
votre faveur	"BFtDF<
votre forfait	78aK7:Z
votre lettre	<1h@_E4
votre mutuelle	X>IRQK>
votre nom	P?UEAHZ
votre paiement	aHE;SKA
votre part	:8YTTS[
votre police	MD]LUN@
votre quote	WLJV@MF
votre rue	@FQJIZY
votre règlement	]VI>LJE
votre titre	OSEU?KQ
votre virement	P[HBRI;
voucher	=x;QAI"
voucher for	AVMb?BA
voucher ⏎	IiCTG,6
voulez	BId>9@R
vouloir	nEBG6LB
vous	JNLd=ML
vous .	T5TATES
vous a	VSQ7QG7
vous acquitter	cKJICMJ
vous attend	9S4a=SI
vous au	S]NH?I<
vous avez	KARPaBH
vous aviez	;=G[aG6
vous convient	>AJFCaO
vous devez	iCQ:;G@
vous disposez	aJSE=LJ
vous déménagez	I:bG[L=
vous en	VcI9BFD
vous est	1AJcS<a
vous et	V;:VLHX
vous informon	ESaMIN?
vous le	RaTJCN+
vous même	iQJF2K:
vous n'avez	DL1Qb=W
vous ne	37a>Q;a
vous nous	^g@:C?L
vous parviendra	M>BRXLX
vous payez	]F_F=KF
vous plaît	Z@LX?C@
vous pourrez	IZ<YDaD
vous pouvez	N>b9A4X
vous prion	iELE6L?
vous préférez	@OiK?D=
vous recevez	BOWT?V<
vous recevrez	9>?l9@N
vous remercion	iCMCDB@
vous restez	JgBD8GJ
vous sera	47=rXV5
vous seront	;<=i4HW
vous trouverez	bTX==GA
vous y	AL_MWK7
vous êtes	+WI6adX
vous ⏎	6CT9WP_
voyage	>S<KDI^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a>K=K?
vragen	c@OX18J
vragen ?	;?@aPDJ
vragen u	gGL<<E@
vreni	SRL];I=
vriendelijke	@@[MO[O
vriendelijke groet	B<XAMaV
vriendelijke groeten	BOWXTM8
vrienden	@6f@_A:
vrij	+;B:56w
vrijdag	^GQLI7M
vrijdag februari	I_LLHL>
vrijdag januari	V?SAS<T
vrije	U=VC?E[
vroeg	K1M:dEG
vroom	aP9BAXK
vroom anneli	UKJZUJ:
vroom ⏎	_T<749X
vs	9YGC9Eb
vto	_TB>GC:
vto .	_TB>GC:
vu	OJNU2@^
vue	DWB?;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	L7RC3_[
vuole	JNhAH?+
vve	e;?HM?P
vystavení	q<?8%@7
vzw	PORc1C4
válida	;WFBXZ9
válida hasta	EaNFGS<
válido	LMVH>KR
válido hasta	<b_DCO-
véhicule	[J?<XQJ
vélo	IC=D;aX
vétérinaire	MVUBSG9
vétérinaire des	AYRD[I;
vía	]ERH:KU
vóór	]SPK,FQ
vóór .	l;OL7B8
vóór de	a?WE;K>
vóór december	2c[8Y4E
vóór februari	H"NV2Xf
vóór januari	^:NO<VK
vóór maart	ZTOR>JC
vóór of	dP?S8H:
vôtre	HQND<G_
vœux	X@WBLHJ
w e	_>JH@MT
w ⏎	NNaTIGB
wa	QX9AU?O
waar	J;]T>GX
waarborg	R_GD?F?
waarborgsom	UW>;T?:
waarde	BAU@II^
waarvan	I?[FTGS
waarvoor	J@EFWYQ
wachtlijst	aL?JTDF
wage	575qI,W
wage on	I<KcK@2
wagen	O5HXLSQ
wait	O[KW5W=
wait .	AP6HTUN
wait for	cD<_.6I
wait list	[aX>M51
waiv	?7ANj<C
wakefield	HH=LaIY
walk	:V;WdZ0
walk in	4VK?aTA
walk ⏎	;XFC_GJ
wall	OXK4YMB
wallet	EQ8IFe?
walt	CDC=W@b
walter	KE@V]JP
wann	?LYEXGK
want	_GV'RMH
want a	GM=GH>f
want his	cCLGEHH
want it	]D];S>;
want the	[bJ7-QF
want to	6P_;_V8
war	CK5@k3a
war am	L;FXBG[
ward	0L@ZC6c
ward ⏎	<TH:8@g
warden	NaEE;BN
ware	K?@LNUV
warehouse	FF6j"aG
waren	]1BRP?T
warm	K^N.?8Q
warme	aFBW:JV
warn	aVTCNA;
warn ⏎	aWCJFKE
warrant	bWG=DQ5
warranty	<hN8RAA
warranty card	FjHJ<B2
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	COaMFMD
wartung	@kY<?F1
wartungsvertrag	BaYB8D<
was	:B:]iEU
was .	b6HCJGV
was approv	GN@h3DE
was cancell	aA?c%GW
was due	70BQtA:
was for	=k@DFC9
was grant	RgIN:A2
was in	[YNDBJ9
was issu	TdG?AAB
was last	IWZKEJ?
was not	^T>H?^3
was on	37YUYI^
was op	C>aLBJW
was paid	a7F(L?a
was park	aJNLIND
was payable	JGN=YLZ
was renew	HF/C?Fi
was return	S?C?aJQ
was taken	?O?:O]U
was to	:@LHkMD
was ¤	J%DM?bZ
wash	2V<7QJa
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	V[NU8;F
wasserverband	OJM9[LG
wasserwerk	N>@FKBa
waste	JMM1d<K
waste water	@KOMUM_
waste ⏎	gFKD;IO
wastewater	YIKMSN=
wat	HB_FS<Q
watch	'a/QbKL
water	j*T0[*R
water .	a6B>]=3
water arrear	fNOB9LC
water will	@>FJD@i
water ¤	dKA>LBD
water ⏎	aXF:FBK
waterschap	P?COT?P
waterschap de	]NNV9JL
watersysteemheff	XHK?REJ
wattle	AJBOa<W
wattle creek	F?MIWI_
wauter	AYWDSH:
way	UCS_O>;
way .	MH_@^7?
way and	>NHh8EF
way ⏎	F7AW<XX
ways	gRK=@DM
we accept	FACVbJ>
we af	IYHYPM@
we agre	pXL5-G6
we also	W=[^LH9
we are	IaQP1DU
we ask	wLO86D*
we call	[7F<7@d
we can	c4YF"VS
we can't	GuH>%3I
we cannot	Pe=Q.Y,
we charge	ZH>J7?a
we check	;YUG<F^
we collect	>Q6ZWb.
we confirm	49H<nFK
we could	AIDQ6dQ
we couldn't	iU>>4B9
we count	a[A=UB<
we de	aU?K6LX
we did	UWOWBD=
we do	I[S<FEU
we don't	AiQ3K7L
we expect	d>IIBKP
we get	[:?A[Z6
we give	_GI?7?Z
we got	@V;eHF@
we had	VCCHbI9
we have	U@;GoH=
we haven't	ZZG;>]0
we hear	TB_H2PE
we hebben	C6Qc]F2
we hereby	B>LKBMi
we het	=*lDPIT
we hold	PPLZ*:V
we hope	2J_XP?[
we je	eEJG>BM
we keep	ZRJJ0;Y
we know	_MP>8ZJ
we look	];=E.?i
we mail	LBEa8HY
we may	OkOA6W"
we miss	X<I;>ZX
we must	g2hF6:(
we need	]=aA"CY
we never	^EDT6=X
we niet	bCIHZH9
we notic	EIHPWX@
we op	/[H9hBI
we owe	4JNl3JO
we paid	eAY07JV
we pay	9<Wo5<A
we receiv	U;IGLJa
we receive	aAW84GY
we said	VPHXJE9
we schrijven	OQUAYH;
we send	<AP]=H^
we shall	]QZMR>&
we should	VH@36V[
we start	FUGaN5I
we still	Q:V<5De
we take	c<U6J?W
we then	:ZSJBLY
we tried	mSA<?@N
we u	DAVNaOK
we were	AKEXaC<
we will	/A^ZjAC
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[S7=2[S
we write	8_M>EBT
we wrote	^XGCQF;
we ¤	]5XEXK;
we'd	[X?CAIP
we'd be	eO?>9X6
we'd hate	OlAA7A7
we'd like	IJ;>=Lg
we'd love	MCK^IK;
we'd rather	PSFHDZ>
we'll	/1US_Pb
we'll be	:FI=[Bc
we'll cancel	fD9@=EX
we'll carry	[6WG=?W
we'll charge	"DX3w7F
we'll collect	9XM9i@K
we'll do	<OXH]MO
we'll give	DH<=QgG
we'll have	g99S.=Y
we'll hold	?J?Y=>a
we'll keep	a3b1Y<3
we'll pay	,TBm-SM
we'll post	A;G@d?[
we'll put	UZPNDD:
we'll refund	BGIY9La
we'll renew	20p@SDI
we'll send	D+^]COU
we'll take	5Lg*_GK
we'll try	]9>QN:P
we'll write	V0QJCLe
we're	M5;TUDb
we're chang	8.Z=<:n
we're clos	DaK[Y>-
we're in	;CM;?a]
we're sorry	JM>fRF5
we're work	?=KCEaT
we've	KDGFeTD
we've been	WhQ=9<5
we've cancell	;5FAgKU
we've got	Y6aTJBG
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	CXB3_UG
we've stopp	QaBH2I^
wear	Z6C3S1j
weather	KE>3]7a
weather permitt	HDG<dC>
web	N@V[<Z@
website	^a2@H9O
website .	^B<ENCa
website and	Hf<MEHH
wechseln	?VMGXLQ
wed	M1B&Y;n
wed feb	S?AC=@e
wed jan	E@T=a?W
wedd	NPBLBa0
wednesday	J4XC:Ik
wednesday february	9@JKKIg
wednesday january	M4[=OJ]
weds	a@JH6@_
week .	7NJhGFT
week :	T:HYCVO
week ahead	ZJ]>T=@
week and	>[a6N?I
week at	YYANER2
week before	dGW:Q59
week end	PVK@ZB;
week for	a>>BJb7
week from	a]GJH@3
week is	FgEEDH:
week notice	LMHE8Ga
week of	?ZTJUQE
week so	O[>Y<BS
week start	R:HJ:@b
week to	NZ@O[N3
week van	@LGWUH[
week you	b>MIUN@
week ¤	NYH6V@M
week ⏎	IXMcD88
week's	U=S>UAS
weekday	ECN>ZXR
weekend	NCR8?eL
weekend .	]?H>WMA
weekly	K/ai7RD
weer	H>kNM8?
weer een	X/kF;F/
weer op	KYQSCJ<
weet	bACGPK=
weg	KZQ9@8W
weg .	aa7PHF8
wegen	9DXPX?Y
wegen der	>SaYSF5
weggooien	3;SFpI:
weggooien .	7=OFmJ>
weidenheim	WFKV@GD
weidenheim ⏎	WFKV@GD
weil	UDQON?P
weil sie	M<XWCKP
weir	NU@XOGO
weiter	6BzD>HB
weiter .	5LdCDCQ
weiter für	?R]JGAE
weiter jahr	Z7[F9FR
weitere	i5ZNSB*
weitere ankündigung	dHILAMK
weitere monate	@PcJBHE
weiterhin	c7d<:D9
weiß	hI:TF=>
weken	A_aSI;=
weken van	?PkLGK5
weken voor	J[THAF:
wel	DQU:]ED
wel .	XW@EPMB
welcome	;NLMXOZ
welcome .	[9[CA;S
welcome to	4[<[6>]
weld	aNG^=E1
weld llc	dQITFI3
well	H7QaGTS
well .	G;CaE;c
well done	@?GhS:F
welli	J:F@R=c
wenden	MX>K^N@
wendy	<PGYN:T
wenn	dDV@?EN
wenn das	dD<FAMP
wenn der	m;S?:H2
wenn er	T<BGLKc
wenn nicht	F9ZDGZN
wenn sie	VNSN9CS
wenn wir	QZR9VD6
wensen !	>QWLHLV
went	5)]9lDW
went out	@2cNaX+
went through	;RH@iF7
went to	50U7a?]
wer	fZP6A?:
wer nicht	WVVG?GC
werd	bJQB:KU
werden	LAHKNIa
werden .	W?L;GSW
werden am	KWSJ@NQ
werden nicht	IOHT@HZ
were	T-:Og5V
were out	Q6GKTRW
werkdag	VGC]@NE
werkdagen	[?aY4G3
werkdagen .	ZE]JCL@
werken	KHE=MBb
werken .	:aAHVNT
werkgever	7^8HLHa
werknemer	@QAR9C[
werkt	S]/CUa2
werktagen	L@YKEOZ
werte	CX[VTB8
wertstellung	HADc:BC
weserland	BS@Z:GW
west	LaB;M=T
west ⏎	CWECN@Z
western	T3@P=aU
wet	PASCU@Q
weten	8TVLG;V
weten of	C6ZGHI^
weten vóór	?RICAE^
weten ⏎	Y@AJ]LC
wettelijk	HCRbDL>
wettelijke	XJCa9I=
wettelijke rente	iEDGBKE
wexcombe	OV@GUDQ
wharf	VE[:LWA
wharfside	FPE@QHV
what	AGNId3^
what happen	<K_E^EF
what it	GS9BeG5
what the	]WC>HDM
what we	Y5U0JB]
what you	C?NJa7h
what you'll	:LPbMFP
what's	QSU?IJQ
what's left	I^RT?F:
what's new	G;_NXLN
whatever	?_a9L;E
whatever is	9lAGIG:
whatsapp	UA^=5a5
wheel	[GCMTL6
wheeler	Q_K@RE8
when	]C?G2Y[
when :	>>GVXF_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]Q
when the	QWX/LPH
when we	kKK<P?4
when you	_<?+1_b
whenever	?86SE]b
whenever you	E=9<PbX
where	3QFHSN]
where the	McP8@HB
where they	?T@DXBS
whether	?5]L28l
whether you	F?_EFH[
which	cN]HFH3
which is	aBQ;V=L
which mean	b_F5GAC
which must	aDKGCHO
which the	WXW>=F;
which was	=EWKaNP
which we	CGHQeKH
which would	;GLGdLX
which you	NG=?Baa
whichever	?AYAaZ@
while	BkI.0^G
while the	JaVG@;L
while we	H9I@6;l
while you	DdD::Z>
whisker	DaSJAP;
whitby	IFR;SF_
whitby ⏎	SJT=WIG
whitcomb	aOVHDMA
whitcombe	^Ja@LG:
white	<cGJM-^
white ⏎	A^SVRF8
whitlock	<TBDaFT
whitlock ⏎	?VILaKB
who	D3YDOaa
who has	Z7aD9AR
who have	Y8_JHID
who haven't	NCYC[H<
who was	?LOYAWU
whoever	GcMEACL
whole	K>YY_P2
whole of	JRaIaL1
whole ¤	]EFa1H?
wholesale	RTD>UW:
whom	F6XB4Gl
whom it	A:LHGMk
whose	{???.?/
why	6>K=c]Q
wichtig	CSMK[K;
wick	JEMcGDC
widerrufen	aF=JBK[
widerspruch	b;>RMG3
wie	9)ZKiTL
wie besprochen	PIRZ;JF
wie gewohnt	):QCa>d
wie gewünscht	BN;G_KU
wie immer	F*XVaB+
wiebe	bPGF8BM
wieder	HEcVFEH
wieder am	@;S[FKV
wien	V4OGK:Y
wien ⏎	T=QU>FS
wife	HBG;_RT
wij betalen	;IKfFJA
wij de	n/W8)@N
wij een	[=NA3E^
wij gaan	M@GF;Ia
wij hebben	@GH1a?a
wij het	Q7I6^AU
wij maken	1GJn8JG
wij niet	NM[G5ZE
wij ontvangen	rGK48I=
wij schrijven	#^I5gJA
wij stellen	_?SNGMB
wij u	OUJIYM@
wij uw	P4V:,>d
wij verlengen	>OaB8GS
wij verzoeken	eLGH?LI
wij vragen	dPU:9D9
wij zijn	9:^BA^N
wil	XVW<=:F
wil je	PaUF7E8
wilfrid's	GHJKHKa
will	6NBia<O
will .	aRNB:IM
will accept	hKJD@HJ
will be	>CKYWAa
will bring	M7Ei3@E
will call	E0USB?d
will collect	,]G1nEL
will come	/NKZIaL
will drop	R4SWZFU
will end	UY;AWL<
will follow	J@R5gBK
will get	@GJg@E<
will go	YBaRD=I
will have	EdHa)1G
will leave	/QH=bHT
will need	AkFIWH2
will no	UfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDH
will renew	-&f@aFT
will ring	]O<>=DY
will see	@YFd<B<
will send	L7?fBFV
will show	A8EiMD6
will still	M]QG?HK
will stop	9o3=IAO
will take	TDc;GCQ
will then	L^@KUH9
will work	THAEa>V
will write	IQ:EHKa
will you	N;GLHXX
will ⏎	U=Kb=EF
willemstad	d<QJ<LO
willen	MRBF=Gb
willkommen	I_HGPF8
willow	6f;=OQQ
wilma	<VDa>DV
wilt	VS]8-HJ
wilt u	^SL:3KT
wim	RJE7[CQ
win	;@K];bD
wind	;UaX-^=
wind up	C[YEEV9
window	OR<"]ZA
window done	LDM>aA>
windscreen .	JcMMIKA
wine	6RNK5f>
wing	7IDZRZS
winifr	8[Dd]><
winkel	J^6VKY1
winn	OAH8<cI
winner	39DX8fQ
winter	C@VCMfK
winter .	7IIC@W^
winter storage	VVGMUC?
winter ⏎	aDKL>TO
winterthur	aNN@A>W
winterthur ⏎	^QTGFG3
wiped	,a>2XIY
wir	GI?RLP]
wir %	hINL<FI
wir .	99]AX?U
wir ab	eOb?4K9
wir am	@_Ha9;K
wir auf	EcEFGBL
wir bestätigen	=N>=kF5
wir bis	TXJa(K@
wir bitten	d5?.L@Y
wir brauchen	?IMCBEd
wir buchen	W=I2^95
wir danken	WBB8JD^
wir das	_QCW-F:
wir den	RPM0[7N
wir die	Y6X@MCW
wir ersuchen	j?EA@G@
wir fordern	aGFMGOL
wir gern	ETXA<E]
wir haben	LIE^D9Q
wir ihn	JG>IFIb
wir ihnen	<_MX@[G
wir ihre	[G_6J>E
wir ihren	URV6/_1
wir in	78Id>G]
wir kündigen	bZ:H?M?
wir leider	Hl8DHM9
wir mit	@BbB]K>
wir nicht	ORNa+DQ
wir ohne	bHKLCMK
wir setzen	mD??@MI
wir sind	=RTFA^T
wir uns	S8Q;Ka6
wir von	A^B=_C<
wir wie	/4OBcD]
wir würden	SAMC>D_
wir ziehen	CM92k@M
wir ¤	T?YC;GV
wir überweisen	(EJv6F>
wird	+FK[cAR
wird .	F9P>GIa
wird am	*YV3^@U
wird auf	KDIcJJ?
wird bis	6D?aBB]
wird das	U]HC=EK
wird der	F[O=<AZ
wird die	NXA9/aG
wird ihnen	@8<o1D:
wird mit	;RJ:aFR
wird nicht	DWA8^>J
wird vorgeworfen	ZFGB9JS
wird wie	:=?ZWEZ
wireles	?WA=]WH
wirklich	C;^aFLP
wirksam	XEDXDM:
wirkung	dLLM<OJ
wish	H;cUQ<P
wish for	=SR_DM<
wish to	HJhABJA
wish you	a1T;K:X
wish ⏎	;ECYJDc
wit	JZGY;6K
wit ⏎	MXDZ47N
with	QU7JLbK
with a	TN6IMaH
with any	Q2QJEeB
with best	6JJaQJX
with children	FMEI=I^
with dr	EAET7Gd
with fine	dBLKCK=
with interest	M3^cBL8
with it	JrU177%
with me	hDE>>>P
with no	Sf9P8U1
with one	<D[FIZR
with our	2^NL7k5
with payment	a@K<R=I
with thank	CHE*t5%
with the	JUEVM3V
with them	_;SE=BY
with this	><FARlC
with us	McS6EHI
with you	4UDdKJM
with your	BEHaIaE
with ¤	mDSY49'
withdraw	OEC2?Ve
withdrawal	>%bHBQi
withdrawal ⏎	=AL@ZI]
withdrawn	3,VD~O%
withdrawn .	AA[6kA?
withheld	W;EF1Fa
withhold	J@I9WF[
within	=?XaNXT
within busines	Z>aOMOG
within days	JBY<QRZ
within five	PF]KWN?
within six	EVK[WH:
within ten	<dHc>E9
within the	ERHT<b7
within two	?3WOPBa
without	jhJ6,=?
without a	LcS;J=D
without any	L8aXBI^
without fine	h>IJAI<
without further	fCYF:J7
without insurance	AeKKANC
without it	RlM518@
without one	@iGMIH;
witnes	>BLJKJe
witte	9ASEXF]
wk	MWVJRJ>
wks	aU@5FG3
wm	IhJMCH9
wo	.>GQMNg
woche	HaL;PQM
wochen	NTZ8EVD
wochen .	AO]?[Q<
wochen ab	cJILFMD
wochen nach	S:YYTI7
wochen vor	OCgIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIELa
wochen zum	>;hK>EO
wochenende	SHMA[=L
woensdag	4>a6W<a
woensdag januari	;5T;^Da
wohnbau	^E;OJ@O
wohnung	RT4QH:[
wohnung .	M=<T>Je
wollen	HO_:YD3
wolter	bQHEI/E
wolter ⏎	fPD:K<>
won	'6=p0b2
won't	>ZAFe:J
won't be	RR.7eE@
won't open	Fj<H9FK
won't pay	O]Z?;;@
won't renew	[7MKYKV
won't take	6U3>bDS
wonen	9c?E@IZ
woningsticht	O:@=N>b
wood	X@Q=)<f
woonsticht	d;C?3Ga
woonsticht de	bCND?LS
word	?'ZQ>8l
word ⏎	4:XC5Jl
worden	aTa5CD*
wordt	@8aVF=V
wordt de	]9aJ9M?
wordt het	A0lDVF0
wordt in	2:^h5EH
wordt je	aHTDDMH
wordt niet	<t.ATB?
wordt op	Y2ZP2CH
wordt per	W@ML=MY
wordt stilzwijgend	Z:_NDNG
wordt verlengd	??QIAJZ
work	/UCiJEX
work .	>VBQT0^
work :	BFFZDNa
work day	=XE^VG;
work days	CCSgaG2
work hour	ENE@ZEa
work in	6SIWBaD
work is	ZMK:WFU
work on	@H8a2P^
work out	W1S^;BF
work permit	GQaMMN4
work until	FSGEY?R
work with	JTB=PIW
work ¤	QLJ<YLF
work ⏎	N_?PGRC
worker	0U7aXX>
worker :	@ZIX:HK
workshop	FQNBa:M
worktop	S:B:5_V
world	@JJKHGc
worldwide	>VTHKY?
worm	D<WC:Da
worri	FV[K@R@
worry	J;<8QJk
worry .	V>JCX@T
worth	8^QS9d@
worth ¤	&[TY7cI
would	mSP2<IB
would be	hZ@4=-I
would go	BfJFE<A
would have	;AM;kFQ
would like	JK@K?Va
would love	XU:EEXD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYQCQ
wrap up	;TLH=VW
wren	8UJXVDY
wrist	XX?U*@T
writ	MIlQQ;>
writ about	aU@GEHF
writ by	97bHEHa
writ not	GDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	Q>mJ+8X
write the	kFK34KX
write to	RIi?.7O
written	M9m9YAC
written notice	<%pK@JX
written off	JIMChM8
written on	X]DBWI:
wrong	F:BPgNF
wrote	WPDA^F6
wulp	Y<BL3@W
wulp ⏎	Y<BL3@W
wunsch	6LC9VRa
wurde	C(DTdaH
wurde am	C9EUWAc
wurde maschinell	E:[aKIM
wurden	D8HM3Wc
wx	=cDFVAF
wx ⏎	>aFGXAD
wyk	XBGTaJ5
während	X:<H<W]
während der	P<>I?X^
wäre	JE8:dCY
würden	O@LW<B[
würden dann	aONMCON
x	P@8_a>F
x m	L@K7I]a
x ray	[IN?1Na
x ¤	c>2OSJ5
x ⏎	Q9:fYD-
ximena	WEP:7G^
xx	IG6U^MJ
xx ⏎	@[H[VEG
xxx	U9AWEUT
xxx xx	AFJa?JY
xxx ⏎	aFOMMNE
xxxx	WUOQP?1
y a	^-LQYD1
y así	D9aLaKA
y despué	PWUA=IP
y diciembre	aF<I_N<
y el	VKFC?:e
y la	Z<SEO=Q
y las	:9^ECJ^
y le	EGQaAJ=
y lo	N9PI[IQ
y los	RWNGQJ;
y mettre	X?aOKNE
y no	<CZFO;a
y nos	NWNCWL@
y que	LFNScK4
y se	KGU8N?X
y si	<#g>aSN
y solo	FU<I]a<
y te	B:MH[_>
y un	>SRaFK5
y ya	XS?APFQ
y ⏎	5TOG]EZ
ya	Y;Q-b6J
ya está	e)E5aEA
ya están	?;SJPM^
ya lo	Na@OOK=
ya no	KOS5X?K
ya pagó	fGKK?LA
yani	T^WGDC7
yard	W:GCW-^
yd	nIBG7@:
year	GYa;G@Y
year !	^GTHA7X
year .	BTfNGJB
year :	BR6UUMS
year ?	XXTJI@:
year after	J;aNYN?
year and	QdNKEF@
year as	J_FWMK<
year at	/JmF<X)
year end	U7MUNGP
year ending	=W;48Bm
year ends	QC;D<Fa
year finish	[FRL@I=
year fixed	8fSKGH8
year from	aTSC>Q>
year guarantee	?YCCZ9L
year if	EWZKJK=
year in	Q_SBFE9
year is	XUXE:BG
year of	FBaEd5D
year old	7aaU@R+
year on	<;^[b@/
year or	=_>]KY8
year so	>a??9F[
year to	:TaE74_
year unles	A'[H?GY
year we	6h>BJQK
year with	;<NB_?[
year without	;HTYILY
year you	aJSLGL=
year ¤	DFaHf=(
year ⏎	XMX,@OP
year's	nLO1/'L
year's cover	V6aMLL=
year's price	^SMKEA<
yearly	ROSR@4S
yearly plan	>@[I9IZ
yellow	OTC2L7a
yes	?GU8DlI
yes .	D_MKFS=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3)RM
yet .	NUA;4=a
yilmaz	Ic=T?HM
yo	l>TK+;>
yoga	9S]B;XJ
yolanda	W8NCPIX
you	>RGaUNK
you .	HZNXMQ8
you :	;Oai/6J
you ?	;YaS(X'
you a	HI9MLI^
you about	cHEWFCJ
you accept	:>I_D_N
you after	lPMA8L8
you agre	fBM<:I[
you agree	EDEGFUa
you all	=>IZP?a
you and	X:HN]PK
you another	NjAGCB8
you any	BOiLMH;
you are	<7[JRYa
you as	CV9LSa:
you asked	NECNI3c
you at	2@>aHI_
you back	@R;[>d9
you believe	YaGKHI5
you book	,TB<RhE
you both	g?CDEBP
you bought	.a9KW3U
you by	53Ww8DU
you came	RVRVIE=
you can	8KY=[0d
you can't	7U=@,a_
you cancel	</XEEB^
you change	<<FC]Ia
you choose	BaIBEZ9
you chose	W9CTM=P
you come	S8YJWAV
you could	AX:7@^O
you days	]QOH>FB
you disagree	Q<EI?Ba
you do	YOKKS.L
you don't	BBa[T:J
you down	MQT:MCW
you drop	pAIC<E3
you earn	GVIA3=c
you fancy	8SHW?=Z
you fly	CX?;Z5S
you for	PA6Vc=E
you from	LY><]?7
you gave	7ENYe9N
you get	V0Nh%3S
you give	9DdGNZ?
you go	4XFUa>?
you had	WGS;BR]
you have	XNQ9DRP
you haven't	NaU813S
you hold	8UOT_DK
you join	;<LD]TY
you keep	^aU51B>
you kindly	ZQKS@EA
you leave	K??;.;m
you left	HZGWN@=
you let	i:QGG?I
you like	MDO0K_O
you make	cSS<BFE
you may	8S[IKSV
you miss	d=IM5NR
you move	LXL[EK:
you moved	BhBVO@.
you mr	?HI?kI3
you must	PdJ?,RK
you need	5O[QY8P
you needn't	"#Kaa@a
you no	>XO:]FN
you now	B>J7fFX
you off	F4bRb7:
you on	;E=zF;J
you order	CKC,WeI
you out	RMP[CM@
you overpaid	5AIgVAE
you owe	o;C"^M4
you paid	5?TToA>
you pay	8ZR>Y)b
you please	gFMFEN@
you ring	aI:?Aa3
you said	mM73T0(
you say	6QXN6_B
you see	TOHDXG8
you send	Ba>@8aT
you should	^K7Q*VC
you sign	UaG%R[7
you so	IP>>[FW
you spend	D>LEHcB
you start	;X]dD=,
you stay	VQYAW>>
you still	So77C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la<AJ
you that	B]GU5SN
you the	I9JfTCD
you think	FK=TG<d
you this	6aFNRY=
you through	2aRR6a+
you to	U_A6Z9D
you told	DE:TRE_
you took	5c::a<T
you turn	B=5DhAN
you two	_^DHF<5
you until	aQ>SS8.
you up	_aA?8V1
you used	Y.LaJD1
you wait	2bBa7Y>
you want	^FT6VHE
you were	q3H<YC<
you when	=9OZHAb
you will	:W<cM5L
you wish	2N_A]N:
you with	Fc:A8Aa
you within	9^T^DL6
you won't	APZKUK@
you would	AaTV:W)
you write	ARWX@IK
you your	;WC;hE;
you ¤	<>=~(JF
you ⏎	^D/_?GN
you'd	I_PG9>Z
you'd be	6Y>GCTT
you'd have	JcOP?C5
you'd like	9]N5RCX
you'd rather	[)^P29W
you'll	"m?{>"O
you'll be	7f;h"4N
you'll find	;=Ha;@c
you'll get	AKDr*7C
you'll have	1AY^V9X
you'll need	NfFD=IG
you'll pay	B^Z@NC<
you'll see	A:CdRHA
you're	OPSTW8H
you're a	ATQN??X
you're all	7/AXW@W
you're away	T8AAAAg
you're gett	X<bI?RF
you're happy	@INJSLX
you're in	<Kg]H=9
you're leav	CNOQ^L=
you're not	k:=AP?T
you're on	dOB1X33
you've	NaCIY3H
you've asked	D9XChE4
you've got	_S?AS<F
you've had	ajO:,5.
you've paid	d0PP5Ea
your	CaAYSJK
your .	Q2@dTS"
your account	B?QtQ98
your addres	2R0T<Te
your agent	LUK^BG:
your agreement	@_a@XF)
your alarm	Ka;EWH/
your annual	VOU9XCO
your appeal	OCNH^M9
your application	YD?K8?]
your appointment	I6I9/Gp
your area	CFW=Kh3
your autopay	=I@9JEd
your badge	RX^MQ=1
your balance	*bFN_9>
your bank	:7Ayh="
your bill	@O?HcNK
your birthday	GNKCDcF
your boiler	3W?98=i
your bond	NF_aB@5
your book	k5Q1<?R
your breakdown	HeBJEJA
your card	O4caW?=
your case	a3K_BFU
your certificate	JaFMVK4
your check	[=DaFD>
your cheque	]8C,[S.
your child	F1HW7;g
your child's	aDHV?@J
your claim	8+Cz-PO
your code	CaU??Z?
your contact	AbDA@]4
your contract	@T];PLD
your course	YGJO>BQ
your cover	:fJJA:U
your coverage	UWIJVJ@
your credit	U1P.]<]
your current	_.Wa'LZ
your daughter	bX@R?F>
your day	Ib7C8?T
your december	]MHY8FA
your deposit	QL;YU7<
your detail	BiGTAJ9
your diary	>YUJGIW
your direct	V6?KYGP
your doctor	CMFB:Ia
your door	Q;+ZSa0
your driv	=i:FC^3
your e	QOT5NVW
your electricity	c;HP-Aa
your employer	GG@E^DR
your employment	D_L=;IV
your energy	>iAG>?R
your entitlement	VeF@BC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	[JC:UT6
your father	W=J@SKW
your favour	BWM_BJ@
your file	<7S7bCc
your final	U4DGW@T
your first	L1+A3sZ
your fixed	4dK:P:M
your flight	cLHQ>;A
your fob	@PKK_H<
your for	<D[X=B^
your form	9TDLWLY
your free	+fb7"%G
your gas	aQ@7Y<L
your gift	UKU:[;M
your glass	PEMD>Ga
your half	n^A11:9
your health	KDE9R<b
your house	iBET8@A
your id	K^[?@<N
your information	@AK@ZG^
your instalment	dAW6II4
your insurance	PI;L1Dd
your insurer	UQE0TFM
your is	OUOa6AL
your january	ZEOFWB9
your landlord	8?9aWD_
your last	;LN6ZSV
your late	;]M=fL>
your lease	@Y_7KBB
your letter	+BU9m@N
your licence	kCEI.RL
your line	[RC@@GO
your list	:R>?^NK
your loan	8TF0SZa
your locker	RTPBUT/
your medical	FEF9YGa
your membership	4TZ4H1Y
your meter	C??OEIg
your mind	]US6H9E
your minimum	Fe=HQCC
your money	0F^OD7e
your month	+xEH-31
your monthly	S@EGh:@
your mortgage	LJA8j>E
your name	DGM,<gY
your new	R3>0t,V
your next	W"Z:Baa
your nominat	FLNcAM<
your notice	'I]SUCS
your number	iDG2CRS
your old	E_/_"KU
your on	KJDd>N8
your order	R:EVF8W
your own	TeEI8TD
your package	:JaDVa:
your paper	E]HD=GV
your parcel	16I[K]a
your passport	?a@YO8L
your pay	15HTi?G
your payment	MQ75^[E
your pension	W(8gF4L
your permit	Y_=JFGB
your pet	G<<FYJc
your phone	WA=SOPH
your photo	aMBa7:8
your pin	4_Ca@CN
your place	a]AB=HA
your plan	k1FMC5Z
your policy	dU[=4?=
your premium	=^@YJ>Q
your present	UJM;WVB
your price	9]@SZVC
your rate	CRNaFIA
your receipt	?A<SDY[
your record	3.BNf;b
your refund	DELa8EU
your registration	]O;;;WT
your rego	@NDMaI?
your renewal	U44U[Ed
your rent	iBU>DD4
your rental	G[QVBK:
your request	1+TDg<[
your return	B9Ca4<^
your right	ScDGDKA
your road	<ENFB[Z
your roof	PaC>KTE
your room	NiU?DB/
your salary	S>EO_>?
your saving	4MSY_Q?
your season	BIY=fH4
your seat	iH33VX-
your service	DFKQ[Y?
your share	X2Wa<:3
your shed	=ZC[CEN
your shop	GAGc;CU
your sim	EUX;La4
your six	HBYF;H_
your stand	N>G;^FC
your state	;=NX@J^
your statement	>INNSN[
your storage	>UcICJ9
your street	2CB:3sA
your student	;OMYEK^
your subscription	NJc2M-K
your supply	a?GE?C^
your tariff	R[;L<D]
your tax	E2@?W>i
your tenancy	3Q=8hDP
your th	HaP@TKC
your ticket	6H[aZ3C
your till	AeD?WE7
your time	4YGLUTG
your to	T>;^[S,
your travel	<X_H>SA
your trial	?7aCBa:
your two	Lf:7W;?
your until	<LZCWFS
your vehicle	lLDECAG
your visa	LPZ[EM:
your wage	LA=ZM4S
your wallet	>FG:7gP
your water	KXD>6L_
your website	Ke>OFJA
your windscreen	W_GIFT9
your work	<>_[;E]
your year	;eLCS?;
your yearly	MNOM:@_
your ¤	6H?ag;>
your ⏎	G9MR_7S
yourself	MDN^;P^
yourselv	P9_CUDF
youssef	=]HJ>Ka
yr	<a8PaK9
yusuf	Qp<MM<&
yverdon	V?RBSIM
yverdon ⏎	S?SDVLN
yvonne	FN;ScC=
yıldız	k@>7FGT
yıldız ⏎	gE=9RIN
z	IDM/+8k
z .	MAaMLOK
z ⏎	KILD9Ec
za	a'9Y"NQ
zaal	OND:2?d
zahlbar	[8IDZD&
zahlbar bis	Q1F"gJ/
zahlbar in	eMNH=KI
zahlbar innerhalb	]LXL@NK
zahlbar innert	bUGDAL>
zahlbar ohne	dMMF?JK
zahlen	U9AWKLQ
zahlen .	TAK;MCY
zahlen bis	t=@4E84
zahlen eur	eKMH?MK
zahlen sie	XG;G1XZ
zahlen wir	-Q?s3IO
zahlschein	w6KS)F4
zahlt	E5IPb@R
zahlteil	aIJLDMJ
zahlteil ⏎	aIJLDMJ
zahlung	JM1GiM3
zahlung bis	aEH=S6@
zahlungsart	EEA;dJ@
zahlungsart :	KGA>_LA
zahlungseingang	aCBBLHD
zahlungserinnerung	XHG@XK<
zahlungsfrist	_?E2RB8
zahlungsfrist :	TDI?TG=
zahlungsverzug	hH>ICNK
zahlungsziel	l/=#O4.
zahlungsziel :	WGK@RFG
zahn	aITJ?NG
zahnarztpraxi	WEG<VHO
zahnarztpraxi dr	OGK@aLC
zahnreinigung ⏎	eJNJ<NK
zanchetta oreste	N9[HWHS
zanchetta ⏎	LZYFQG:
zanon ⏎	ZaK?OG9
zapłaty	m<>34;5
zaragoza ⏎	IZRG@HN
zat	_8OGSBH
zaterdag	QIQB&V[
zaterdag februari	WFTD7FY
zaterdag januari	*NN:KaT
ze	?T=WD6W
ze niet	EELd>G9
zeg	APa[8G/
zeg dan	BVRLGM>
zeggen	fJa5:R.
zeggen wij	lC=E>K:
zegt	>;[HWLR
zehn	Y8aRKL>
zehn jahre	V<_WBND
zeichen	R?OK[K?
zeit	>C?Qd:[
zeit .	IMDJbM<
zeit vom	TYG>KKP
zeitraum	J/@VWAX
zelf	rR:#HP5
zelf over	m>=;AEA
zelle	UGM>>[E
zero	]JY0WS%
zero .	W=I=]M7
zes	PS[:KQ?
zes weken	EY_=PD;
zet	E)a>YaR
zettel	R>^T<BI
zetten	I2hHIIO
zetten we	L<dNHMF
zgraggen	XcJM-=>
zgraggen ⏎	M_NB7KG
ziehen	GIH&m8?
ziehen wir	MIT6_C4
zieht	_FQDOK>
ziekenfond	Y=?[OH9
ziekenhui	W>EZ9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	D@T=BEc
zijn	R?ID6Vc
zijn op	TJM;1Fb
zimmer	C[3=^DP
zin	>Bo@5S0
zinsen	I[IG(6^
zinssatz	4a@06Cg
zinssatz %	4a517Cg
zit	EJYQ7aJ
zit .	DXWMIN>
zit er	AaLKIK=
zit u	@DaHIY:
zn	MOKNNZ0
zn .	TTPXDH9
zo	8HF<VZZ
zo ⏎	EJCU>^I
zoal	7d>4R>X
zoal u	>L=DbGQ
zolang	LQ8@5]Y
zoll	IED=V[G
zona	LdDK5<R
zondag	@MV7L6^
zondag januari	B9^FCB_
zonder	ZXVB-ML
zone	SmC?D*A
zone b	B[THXL<
zone c	@KT8@E^
zone d	CbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;W
zoon	VV<HPKR
zorg	I[FG^K=
zorg dat	Y^C;SL@
zorgt	NWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	TABa<EA
zorgtoeslag ⏎	XBCV=GC
zorgverzekeraar	QNBIU@R
zorgverzekeraar ⏎	MGH@XEF
zou	[;DE9Ha
zr	W^RJFI=
ztl	ReGE?I9
zu	i8E>QQG
zu %	O=>@Bf8
zu .	DLTU;@^
zu begleichen	kCUA9H?
zu berechnen	eJK?BK@
zu bezahlen	jILC>K;
zu den	@EV>fGA
zu ende	=WWZAM;
zu entrichten	p6D'<U?
zu erheben	RH:FNJ]
zu ihren	H@Fj3E7
zu je	gJK=>IG
zu kündigen	Xb8NFOL
zu melden	BLKHBMa
zu rechnung	,KJ@pKB
zu spät	QFHa=IB
zu tun	<8QTaHS
zu zahlen	V9E*_9M
zu überweisen	jDU:GEF
zugang	K8ODDFb
zuid	TB;XTIK
zuid ⏎	XF?[;KP
zulassungsstelle	L;G>QLb
zuletzt	K:CFCJb
zum	L2]B:a_
zum auf	VDJJ3@Y
zum ende	K:RGIGX
zum gekündigt	:HNMKKZ
zum jahreswechsel	AYMMZO@
zum kündigen	FIfNKN8
zum laufzeitende	I=eMDGD
zum möglich	R;eT<C1
zum und	B_OLAK4
zum von	j<R5C9:
zum ⏎	eBG8IC=
zur	?aIU?FW
zurück	63NaY:V
zurück .	9?ThS,H
zurückgegeben	nIHG3KC
zusammen	S@G/cY+
zusammen ¤	a4A8Ra6
zustellung	^EH^=I8
zustimmung	7<LBBCf
zusätzlich	?PWL[U?
zuzahlung	l=BW1@9
zwar	^DU5N>K
zwar bis	eVO:?A3
zwart	XWR[7D8
zwei monate	NIkIEL+
zwei monaten	=aMMGN@
zwei wochen	b@CMQPF
zweimal	W>K[=LP
zweite	TKX;6GZ
zweite halbjahr	RHQD:J]
zweitschrift	KHJ?_D>
zwembad	LFK8K8^
zwembad de	L[VAP?I
zwemmen	aJMF@LE
zwischen	(UMX.;a
zwischen und	1HMa5>a
zwolle ⏎	Y8@Z8C[
zwölf	B2tZ8J1
zwölf monate	E2uT:K3
zzgl	=IMEXaI
zzgl .	=IMEXaI
zzz	2>B?pKB
zähler	OT:<YFK
zählerstand	955BWCi
zürich	7J=WJBa
zł	]*.a&-<
zł ⏎	X+/a*/?
¤	l<EZZW-
¤ !	946C1tM
¤ %	XcC=<D<
¤ .	~5QN3S:
¤ :	t%I0'e"
¤ ;	UQVW9ID
¤ ?	LUCERa@
¤ a	FMXM>ZJ
¤ ab	];d<9C8
¤ af	5;bDeH9
¤ after	O9D;P^N
¤ al	.VcVKK"
¤ all	TaT<:O;
¤ am	aAM8SD?
¤ and	o=Fa4@3
¤ ante	o61U981
¤ appli	^[IF?G7
¤ april	cBS@UG4
¤ are	a_FE6@6
¤ arriv	@8GLgA4
¤ as	g?D=8DR
¤ at	e=FX.Z=
¤ au	KN<WBaQ
¤ auf	OTaHCM:
¤ avant	YA56H^:
¤ back	QN?l06-
¤ before	dI@R7R<
¤ behind	e4AZ6B7
¤ betaald	U_@5<BV
¤ betalen	XEG=PGC
¤ bezahlt	a^TF5LE
¤ bis	n98?*O,
¤ bitte	l?BAAI;
¤ bruto	9W<a<AO
¤ by	~%;<>I3
¤ card	::KGcBY
¤ cash	F5D8f7U
¤ chacun	PE[?YDC
¤ charg	7bHAaD7
¤ come	T"eLU5N
¤ con	?NaK[G9
¤ cost	[HM?KHQ
¤ cr	:EKmLI1
¤ credit	8ZGRYN<
¤ day	hHMEK;;
¤ de	Z0G@SXN
¤ del	RVI@TJA
¤ deposit	X2>d+IP
¤ di	QC>]6FC
¤ die	GEER_G@
¤ due	_B?KP=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	K?ZXSU"
¤ entro	VC6_9?K
¤ est	M@M4V]=
¤ excl	CNgL:M?
¤ fall	dHKEFKD
¤ feb	[PB4EZ4
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	_4EZQN5
¤ from	d2DCXHM
¤ fällig	b0?-O?K
¤ für	N3[7aW3
¤ goes	>0cnD=?
¤ has	l#:(ZZ9
¤ hasta	f;IE=>N
¤ hebben	SWE;PFQ
¤ if	Y,S0#iG
¤ im	>aLIF-X
¤ in	dC9X?N0
¤ incassokosten	aKKLHOI
¤ incl	YODGVJ=
¤ includ	YHKUWM8
¤ inkl	IYU@XD;
¤ instead	8ZPB?WY
¤ into	W;@e<B<
¤ is	v==_%?C
¤ isn't	gFEU:IA
¤ ist	aQA5GFW
¤ iva	AYV<TQ2
¤ january	t9H@??'
¤ je	25jk7>A
¤ jusqu'au	cKJJGHC
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8>NFaDW
¤ late	CNNLCcF
¤ le	^,^MR3,
¤ leav	.WU?b@;
¤ left	J4FLaDT
¤ less	O@JYAY?
¤ march	c9G4Ea4
¤ mensual	9WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?MEa
¤ monatlich	J?VF>G[
¤ month	_U8AV>4
¤ monthly	H[_K:G6
¤ more	]OXF0Z;
¤ must	nCY;/>1
¤ niet	o766ID.
¤ no	a7DMLEN
¤ nog	eILH=MD
¤ non	v<D:2F:
¤ not	I=Ka8X[
¤ now	K<aF9_=
¤ of	lIAH5H<
¤ off	'"D>(~"
¤ offen	q@KD5LG
¤ on	Q>IKr?,
¤ ontvangen	:]:?TCa
¤ op	P*S[M?J
¤ open	~<A>(D7
¤ or	T[179b0
¤ over	^>J2DSZ
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	UOaQ3ME
¤ payable	XaDMGA<
¤ payé	UVJ@QJ>
¤ penalty	kGMK?GD
¤ per	NOZ:=LO
¤ plus	yBQG*7(
¤ por	MLWVO@<
¤ pour	]42SU0:
¤ que	L1>aa??
¤ reach	OYBDYB>
¤ receiv	6P?'b1]
¤ remain	cCEP9CG
¤ reward	R>L;O>a
¤ réglé	7aGU4=Y
¤ schuldig	^FKW;I?
¤ se	N/bWP9;
¤ sera	@B]_HK=
¤ seront	@=aH]JC
¤ should	a@H]:B6
¤ si	R;n=;?4
¤ so	e8aI6FC
¤ still	c=IHVG:
¤ sur	IUYI2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y<
¤ that	O6E-e^)
¤ the	MCX[QG<
¤ this	d>1^1U8
¤ to	b)XRY,@
¤ too	iGLI2F;
¤ total	7PD6IIj
¤ ttc	cQSC;B;
¤ uiterlijk	bC@N:JD
¤ und	jB?@EG6
¤ until	D5A>?m2
¤ van	W7>MKFX
¤ vat	bDZI?HA
¤ voldaan	=kE;*AU
¤ voor	[CEQT:7
¤ vous	P;@k':-
¤ vóór	DILd<KJ
¤ was	C"9"hYX
¤ water	iBJH;I?
¤ we	@B]RXJC
¤ when	U?Z?4UZ
¤ which	48U]aNS
¤ will	7DZvR3"
¤ wird	?NPo9B0
¤ with	Y4VbIS%
¤ within	JIKYBX=
¤ wordt	TC:i4G9
¤ y	L+ee7E0
¤ you	H9aTSIQ
¤ zahlbar	UAH3W>?
¤ zu	^:CX,=/
¤ ¤	x7>P6B:
¤ à	w@@/?87
¤ è	XaJD;LG
¤ ⏎	b:8^_Q:
ª	b?E?EJU
ª rata	dDCCJF?
º	JV<(MaV
º a	BDEM]]7
º b	Z+?3N[F
º c	<JFEZLZ
º de	MJWF^J8
º ⏎	:dO@<VI
à	[WI7@GY
à :	9XU>9>X
à ce	QE@YMEY
à domicile	C:YaECS
à défaut	f:aF2F9
à déposer	M^??AJS
à effectuer	R[?PACN
à faire	+HKXl<M
à h	E6L?@Ct
à heur	aBIGAFP
à jeun	C;PHBIb
à jour	dAQ39HM
à l'accueil	abFF6FK
à l'agence	FdGGKG<
à l'article	EBeOLOF
à l'avance	bAgE=J5
à l'ordre	gN?E>HL
à l'échéance	NM>@aC>
à l'étude	[>DMLBO
à la	ZJS4;N]
à minuit	=jOG8I3
à notre	G=U=gF4
à nous	hLS:6FK
à partir	BIIN<Ua
à payer	]?42^9A
à présenter	:bA=9^6
à remettre	]7@A99_
à rendre	5E8>M=k
à régler	m=G.JQ*
à sa	MXYJGL>
à son	7^YHAHG
à tous	SBVI@HX
à tout	>@TR_U;
à très	?UNJXV?
à une	FC^E?H]
à venir	SVWNEL>
à verser	w6;7<?3
à virer	r>B6/C:
à votre	ZCNQW;7
à vous	<YJT]>E
à ¤	PDTYHa"
à échéance	>aK?<Ga
à ⏎	Y>ST:CR
área	a@XH>LS
ändern	H7N?VL^
ändert	XBXA2Ea
ändert sich	A4[FCGb
änderung	C=PHEF_
ça	b%P7WX7
è	OG9[XCT
è a	M=J_?F]
è annullato	6E@^aJ?
è arrivata	J>VCTY;
è arrivato	KQ:PYHQ
è bloccato	NHKAP^<
è di	hg<=0I3
è dovuto	67REdTV
è in	VLHWA>M
è previsto	GYER>LY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	L<<SaCQ
è stato	7SAKaBa
échue	Y@=?WG;
échue le	OJ>F[H@
échéanc	l@GF9IA
échéance	P^M=M4I
échéance .	RZ9G7Ja
échéance :	^ROVF6%
échéance annuelle	GKdNBNE
échéance au	W;?QSI@
échéance du	C4aAZHW
échéance ⏎	@ML4k:.
échéancier	>BJHfG?
école	J<Q8U@^
école de	RCZB@FU
écrire	VSQU=KA
écrit	J2bCPGQ
écrivez	EJXZ>UF
écrivez nous	GLZ[>V7
édité	GPMH_D<
édité le	GPMH_D<
électricité	KE?5cS;
électricité du	FLL@cKA
électrique	M]@EAI[
élève	U^A;REG
émis	LWCUTG=
émis le	KXCUTG=
émise	TaE@OF>
énergie	ZHGY-a*
énergie ⏎	U6GJ%g<
érabl	NUH<JD[
érabl ⏎	RSE?KFX
établi	LEJE>aF
établi le	LEJE>aF
étage	@HZ@WKY
était	H99TeB7
étant	eJGW3FB
état	TNCVPF@
état de	X>IATKK
étienne	I>ZZGLY
étude	hA<KL@8
étude de	iDAM8B;
étudiant	Xi6EJC3
été	W*5]R?Z
été réglée	XDIFaN?
éviter	QAS@<^8
één	iMLL@U:
één jaar	SG]V:K<
één keer	[WEIPL=
één maand	b6RJ@JS
êtes	)VM5[cY
être	WJS5KZH
ñuñoa	JNPa4AG
óptica	=S>PLa9
özdemir	KPTYOG;
özdemir ⏎	PPTZ<H;
öztürk	:^GBWAT
última	2aDNLQY
último	hTL6@L@
último día	cN^:*?@
último pago	fHMI:JI
über	-aD]E8a
über das	C_NFVG>
über den	=2[UEaI
über die	/XAbI6K
über einkommensteuer	WFF[CG=
über ¤	MaF3F-Z
übergabe	SfD5@Z6
übergeben	KME^SH<
übergeben .	HNE^UH<
übernimmt	aCV><KQ
übertragbar	>j=CAB<
überweisen	h5/]QN"
überweisen .	cCO>[H9
überweisen ihnen	6JLjAIF
überweisen sie	~21"8V+
überweisen wir	2V=iSIA
überweist	fKEHDME
überweisung	m/5b457
überweisung bis	tFK53J<
überwiesen	/=={+?2
überwiesen .	4DHl:HA
übrigen	M[N7U?E
क	b@HA@CL
त	a=F??BT
त थ	a>F??BR
थ	a=F??BT
न	a=F??BU
य	b?H@@CM
ल	a@H@@BN
⏎	Oa5PNKd
⏎ %	U-JV(o-
⏎ .	JEEN;/k
⏎ :	+'24~"I
⏎ a	I_9hE=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFDNGOJ
⏎ aanslag	W@F2Z?;
⏎ aanslagbiljet	gHD>FFG
⏎ aanslagnummer	aGF:NFF
⏎ aanwezig	8:@>B@k
⏎ ab	P6CBWVU
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM@;W8
⏎ abgeholt	[PB=N@<
⏎ ablauf	9hMC7F/
⏎ ablesung	LAJ]:HU
⏎ abn	FPYSYM@
⏎ abonado	2XGaaD4
⏎ abonnement	a]M4HA2
⏎ abonné	[LaA<J9
⏎ abono	TaSU-=F
⏎ abrazo	FKOM^K>
⏎ abrechnung	>K>hID9
⏎ abrechnungszeitraum	XECZJK>
⏎ abschlag	QJL8[KG
⏎ abschläge	KCU]4GR
⏎ abteilung	W[BLDI?
⏎ accept	;HMV>bO
⏎ acces	@W?G[BL
⏎ acconto	T=D4[C<
⏎ account	I:J?a8^
⏎ accredito	7AH]6Ea
⏎ acct	Q=E7eG=
⏎ accu	WZG=OA=
⏎ ach	=<da?LL
⏎ acompte	aEIJ@Q7
⏎ acquittée	'FM=vEI
⏎ acta	AALJELf
⏎ addebito	O6N:aBA
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	RKVKSI@
⏎ admin	]FFRKF@
⏎ administración	P@LBaHG
⏎ admission	T@KE9Bb
⏎ admit	UZD@=8L
⏎ admitt	B=KJCHe
⏎ adre	OT=E@HW
⏎ adult	CaF=C;S
⏎ advance	<?Ie2Bc
⏎ afdel	?PYUYL>
⏎ afgegeven	;bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aHF@QHB
⏎ agence	GGWSaT2
⏎ agm	T7RH;?]
⏎ agreement	QMONR<I
⏎ agua	^GEROF:
⏎ ai	T?HBXGU
⏎ aktenzeichen	GAEaRC8
⏎ al	<[=WZCN
⏎ all	2L8]YNU
⏎ alla	PTAZ7AF
⏎ alle	88ANXX]
⏎ alquiler	N;T=ZIN
⏎ already	PDGXG[9
⏎ als	N<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB<G:
⏎ alumna	QNT@TBL
⏎ alumno	_@C?QEL
⏎ am	CQF,H^Z
⏎ amende	PIIIZF?
⏎ amount	Z;ELY>C
⏎ an	VY?LGOH
⏎ anbei	[>XJAJO
⏎ and	a#_&<Gj
⏎ ander	HP>C5Id
⏎ angebot	9=C<:j@
⏎ anke	NY=A3:e
⏎ anlagebetrag	4fW@<S8
⏎ anneli	Q;D6TUX
⏎ anno	OaIJTH?
⏎ annual	X?KFL8a
⏎ annulée	/ILDnLH
⏎ anreise	BD@BX?_
⏎ ante	bRPG=MC
⏎ any	.OQ>HV^
⏎ anyone	S>EVB<]
⏎ anzahlung	V9A0VW6
⏎ apellido	@fHGEG8
⏎ appartement	]DG@PHG
⏎ appel	fF;<OGE
⏎ applicant	3=F];=l
⏎ application	MCCH@Wa
⏎ apply	Q[JJB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P9J
⏎ aprovechamo	G@[OYOK
⏎ aprè	TKQV8;3
⏎ arbeid	TU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4E_W?0
⏎ arriv	C=Q[A;X
⏎ arrival	F=?E5:m
⏎ arrivée	:UE=T<^
⏎ art	NaRFOI?
⏎ as	NRWV@IK
⏎ ascensor	I?IICEc
⏎ ask	>UJF>YV
⏎ assemblée	aDYJBL:
⏎ assess	U_J@DIG
⏎ assistenza	EaN@GT9
⏎ assurance	;AeJPVA
⏎ assuré	<bRBTG8
⏎ asunto	BO]>^K2
⏎ at	aH;W?RG
⏎ atención	TYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFMA:LG
⏎ attestation	1c@O1>X
⏎ attiva	K]UHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLD]1H
⏎ aucun	Ka6F4GY
⏎ aucune	3@LZbDM
⏎ auf	=K5aObK
⏎ august	a:>EFGZ
⏎ augustu	LAI^<FB
⏎ aus	U:_MKK?
⏎ ausgestellt	6k;878K
⏎ auszahlung	"A1~'/'
⏎ auszug	VaTJ?M7
⏎ auto	HT^2T/K
⏎ automatische	WM]EHG@
⏎ autopay	7>H-x5-
⏎ autumn	SCBVOE8
⏎ aux	:@aIWIN
⏎ av	X<II7Oe
⏎ avis	UEVO>BT
⏎ aviso	Z1W:S>V
⏎ avoir	WGJQNG=
⏎ avviso	a9T<TA?
⏎ award	<ZHDF<U
⏎ az	=aHBaK=
⏎ b	YSK(?AR
⏎ back	=D@a,9m
⏎ bail	T_IIDJ<
⏎ baja	LMeD6H9
⏎ balanc	cNOFEMC
⏎ balance	WHB3a7N
⏎ bank	X<J[Q=G
⏎ bar	H9B2f>E
⏎ base	qHGL.B9
⏎ basic	8THn(@D
⏎ be	b;L;LBM
⏎ because	@JHd]?7
⏎ bedankt	45UDVDb
⏎ bedrag	?Y=[a;3
⏎ before	QNBa<;D
⏎ begin	CdCC=BH
⏎ beginn	IUQC%6a
⏎ beginsaldo	W7?9<;]
⏎ behandel	DGKBaBH
⏎ behandlung	JBGQ_I;
⏎ bei	eL>S/;R
⏎ beitrag	J[PASE:
⏎ beitragsnummer	[@D9ZD8
⏎ beitragsrechnung	a?BCQJC
⏎ beleg	REHTTE7
⏎ benefit	:NF_NES
⏎ bent	cFGJ@NT
⏎ berth	YQD:K>P
⏎ bescheid	MK@fNA*
⏎ best	?[EQ<AY
⏎ besteld	;;Cp0@1
⏎ bestellt	?9<o4<7
⏎ betaal	xGG4.HC
⏎ betaald	4=;^_4C
⏎ betaaldatum	E:CRS;Y
⏎ betaalde	I9BV+Ce
⏎ betaalt	k;WA:I:
⏎ betaaltermijn	X;E/U3>
⏎ betaalwijze	2GJGnJL
⏎ betal	Z<X7QC>
⏎ betalen	M8H1_36
⏎ betrag	KM=A_S4
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	FCF_XJ8
⏎ betrifft	^=RUAK@
⏎ between	VWCO4?U
⏎ bev	CEGBPGd
⏎ bewaar	4UJC^CN
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	9<D[iC2
⏎ bezwaar	KIT=[JH
⏎ bij	jUCE4RF
⏎ bijdrage	bYFC:AC
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILc
⏎ bis	S,O6EaX
⏎ biscuit	MFZ<U<T
⏎ bise	aII@=ET
⏎ bitte	]Q<.G:a
⏎ blijft	dF;I<M]
⏎ blue	A>IGaMa
⏎ board	bAJ8XD9
⏎ boete	]GJ:OH?
⏎ bogotá	KSKX;KV
⏎ boiler	=POBUFW
⏎ boleta	Q;F6ZDO
⏎ bolletta	T8@HZD@
⏎ bond	83IaUGZ
⏎ bonifico	H>Da?;[
⏎ bonjour	C_NVD9L
⏎ bonne	<@MG/Rj
⏎ book	HX7HUg.
⏎ borrower	L>L<WEV
⏎ both	JHKc<HN
⏎ bought	Cl=6/5L
⏎ box	@UQLC[L
⏎ bpay	eIMJAMH
⏎ brake	JDN?_J;
⏎ branch	C7I_XSB
⏎ brest	?iKI9N9
⏎ bring	KN3EFUV
⏎ brother	f@H?:=R
⏎ brut	?HLf?L=
⏎ bruto	<?HX@GW
⏎ brutto	aBFU<=@
⏎ btw	c5D:LN4
⏎ bueno	FYIC_G9
⏎ building	Cb?DRJD
⏎ bulletin	;@Fb8F]
⏎ buon	;6MOU]Q
⏎ buongiorno	=LSCaEO
⏎ bureau	>X9WKCY
⏎ burgo	?RUKXKE
⏎ bus	L<OHGBa
⏎ buse	B@ILJFb
⏎ busines	SLIH?A[
⏎ buy	9PES;XU
⏎ by	BN@UX,_
⏎ bénéficiaire	QGDb8@:
⏎ c'est	J><?]E]
⏎ caduca	2f<O4Y7
⏎ caducidad	9hSB;E?
⏎ caja	V8MPOIS
⏎ call	GN;?G_X
⏎ calle	@@EE:Xa
⏎ cambio	LLI7k?1
⏎ can	fPI[,7G
⏎ can't	G6:Z;7c
⏎ canal	V@MLWMJ
⏎ cancel	4Sc?>SK
⏎ cancell	W7;@gG4
⏎ cancellation	]=<EaG:
⏎ canone	^XR1M?0
⏎ capital	EbH+RAY
⏎ car	PbA:]<)
⏎ card	ImF*a+%
⏎ cargo	aAa;=E3
⏎ cari	Y;PHSIP
⏎ carné	QhDA<F6
⏎ caro	<8c<QAV
⏎ carry	8aA>=]K
⏎ carta	Ba?SW>H
⏎ carte	2sC4P7>
⏎ case	:QPUW7X
⏎ cash	F'L8i;V
⏎ cassetta	;]VIVK>
⏎ cb	2;E@jBI
⏎ ce	?KLWRQP
⏎ cedolino	?EHfGH7
⏎ certificado	9MYAYCW
⏎ certificat	ObG?2LB
⏎ certificate	+^;6NOW
⏎ certificato	@dEIFJ>
⏎ cette	@^I[XB2
⏎ chang	GI^=MAT
⏎ change	Y9M4X>S
⏎ charg	C3F_O?V
⏎ charge	O/=Q[CN
⏎ chassi	JdOMHN=
⏎ che	E@UAVDW
⏎ check	GW=]N9J
⏎ cheer	<=^QSTQ
⏎ chequ	]AEV8AL
⏎ cheque	Z=ETN?2
⏎ cher	YMK6eJ+
⏎ chf	j18[?=2
⏎ chi	SNR9QMN
⏎ child	C>JHVG_
⏎ chèque	^>A>[B:
⏎ chère	<eCOOAU
⏎ ci	LWT:QD=
⏎ ciao	EON5dJ?
⏎ cita	?7DBPIg
⏎ claim	A@9l2VQ
⏎ claimant	JJN_<LT
⏎ clas	Lh:DDKH
⏎ classe	RWF@<DY
⏎ clear	p:KD3E<
⏎ clearview	[6KEG[I
⏎ client	M=LAO=c
⏎ cliente	?FWXXW/
⏎ clos	D?H=8Lp
⏎ club	1RP?R^P
⏎ co	DnEZ9C2
⏎ coach	a2E8[:L
⏎ cobrado	.8HDrA@
⏎ code	4+940kc
⏎ codice	MaN?Ea7
⏎ cognome	AbFR@JE
⏎ col	gTDA?A:
⏎ collect	C9?Wd4F
⏎ collecte	6?F=K<k
⏎ come	BKL?fRE
⏎ comedor	YGCA>C]
⏎ commande	U9Hn1:.
⏎ comme	Q>OHXIO
⏎ commencement	;jFHEF5
⏎ communication	qHEA4JC
⏎ como	_B?JRMD
⏎ complet	<eFHa=;
⏎ compte	NNGT>C[
⏎ comunicazione	A@JORD^
⏎ con	YUWKLG(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	I]THIK<
⏎ condition	DaTB9UH
⏎ condizioni	ZAYIPH?
⏎ conduttore	HbIIBL>
⏎ conferma	>HTaHX;
⏎ confermiamo	BaAFLBS
⏎ confirmation	A8KIWI_
⏎ conformément	F?gNLND
⏎ congratulation	D??aW7N
⏎ congé	FWAe=H4
⏎ consegna	>5Eb0TO
⏎ conservez	@]NSPKC
⏎ consommation	cE>RCH>
⏎ consumer	dEM=KJ;
⏎ consumo	e@K=IG>
⏎ content	;V]PKG=
⏎ contract	KY[Z>99
⏎ contraente	KX[F=D;
⏎ contrassegno	AbJJDKC
⏎ contrat	?bLFU@C
⏎ contrato	XXK@8BP
⏎ contratto	TXX@7H@
⏎ contribuente	[AIWKK=
⏎ contributi	B<CQ4?d
⏎ contributie	_NH=JB@
⏎ contribution	O<S:YBY
⏎ contributo	fCDCJGC
⏎ contribuyente	QHGQ[F9
⏎ controllo	_cC>2@:
⏎ contrôle	Zd=8:?/
⏎ copia	SQFD]:,
⏎ copie	+AN>hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIPEW
⏎ corso	Jc?9ZA1
⏎ corte	YBG=2H]
⏎ cost	YTGIY<6
⏎ cotisation	JD5cU;G
⏎ could	mV>83L-
⏎ council	C:H5cEZ
⏎ coupon	C4@BMn7
⏎ coupure	AEJHLMb
⏎ couronne	ZHI:RIC
⏎ course	MOF7U;Y
⏎ couverture	WXBGMG>
⏎ cover	BSO3_8P
⏎ coverage	J[F8XC8
⏎ coût	LT@JA<_
⏎ credit	/5AsYJ1
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBQ
⏎ crown	b@IAJKI
⏎ cuenta	SE9M_F9
⏎ cuota	d7UGK6I
⏎ current	FU_-a@I
⏎ customer	;KNMX6d
⏎ cut	>?JBX_:
⏎ código	G:SCA?e
⏎ d	7QNNX:a
⏎ da	VN;IOKC
⏎ daarna	RLeB7C:
⏎ dag	NXN>K>S
⏎ dagteken	Y@E_FB9
⏎ dal	+YFHPaO
⏎ dalle	<ND@B^U
⏎ dan	Y;aFACS
⏎ danach	D^W6D4J
⏎ dank	@VILPK[
⏎ danke	UNJ9=8a
⏎ dankend	6AI>iG?
⏎ das	JM<_aV2
⏎ dat	R]ZF:KA
⏎ data	6LEKQTa
⏎ date	CNENQ<e
⏎ dated	1JH6YGm
⏎ datum	MNK?U;Q
⏎ days	Me>PJH:
⏎ de	LWFKI5a
⏎ deadline	H2W66Y[
⏎ debe	mD;P7H5
⏎ debit	)<D3tBO
⏎ dec	a-CKG)c
⏎ december	ODa^JD=
⏎ decision	7FLSUDd
⏎ declan	]d>>7<D
⏎ decorrenza	CgOD<E8
⏎ deductible	>_G[?MD
⏎ deduction	IJMdTK8
⏎ defendant	YDL=YEI
⏎ dein	IFeGM=D
⏎ deine	.<LS_Ca
⏎ del	H-<aJ[J
⏎ delinquent	dHJACCH
⏎ deliver	WFAI_I0
⏎ delivery	Z9IZQ0@
⏎ den	JZ:ZUN=
⏎ deposit	_R;QIE>
⏎ der	RBRKO1[
⏎ dernier	SHQ9%aR
⏎ derrama	qCE;C@-
⏎ description	EDL@H[a
⏎ descrizione	_DLW7JC
⏎ descuento	SIAc5BP
⏎ desde	3YB=QTT
⏎ destinatario	Q9CZ2CZ
⏎ destino	;d@<[EA
⏎ detach	gKKHANA
⏎ deux	bKL7AGa
⏎ devi	F5E>5n=
⏎ deze	T@T>?ZQ
⏎ dhr	CF8eSHE
⏎ di	/+@HO7s
⏎ dic	aCCLOF<
⏎ dicembre	aUE<CBS
⏎ did	NERd8O>
⏎ die	HY6XM<Y
⏎ dienst	FZIR9KZ
⏎ dienstag	X8M@B?Z
⏎ dies	?OQGXaN
⏎ diese	6EBR^BQ
⏎ dinner	6fDU=>E
⏎ dirección	RX<K^NB
⏎ direct	S?LUXB-
⏎ disdetta	aEe?%A7
⏎ distinti	VHPD[K4
⏎ dit	Fa?GNZ=
⏎ dividend	6?Jc<G]
⏎ division	@^LIELV
⏎ dni	BeJFCJ<
⏎ do	R?JALSV
⏎ dob	>VJIEJU
⏎ document	PB@:QC_
⏎ documento	2IFaGAY
⏎ does	a;?T<FQ
⏎ dog	Z]EC9BL
⏎ don	U:;QJ@X
⏎ don't	MNN[1DT
⏎ done	IiF93FD
⏎ door	A4I;H^d
⏎ dopo	F7hFQHE
⏎ dos	XZG?AW7
⏎ dossier	MH:Na;E
⏎ dott	@STMBNU
⏎ dpto	]YB=JKA
⏎ dr	T?PR@Ba
⏎ driver	]SESD:C
⏎ drop	YDC8R?X
⏎ du	#VE@TfP
⏎ due	^:ERC=W
⏎ duplicata	XJNDQB@
⏎ duración	BVaH>I?
⏎ durata	BZT@F_6
⏎ durée	;Z[><HM
⏎ duty	YSJAR@8
⏎ débit	J?@3dG4
⏎ début	6aQ</>[
⏎ décembre	HXPVQG7
⏎ déjà	QNUX=BI
⏎ délai	Z?SSKH7
⏎ délivré	EbKHGH@
⏎ délivrée	<bCE[F<
⏎ départ	UUBO7BX
⏎ dépôt	MXBV8[>
⏎ día	;AAG?Eg
⏎ e	d36N@[T
⏎ each	3JOcDC[
⏎ early	6SQ;8dL
⏎ earning	4BKr;GJ
⏎ ecco	UHBT:VW
⏎ een	RZ5BKa6
⏎ eerste	NaFa,:.
⏎ efecto	BfLI8FC
⏎ effective	BmOCRE2
⏎ eft	Y=IaGH<
⏎ eftpo	0OOKoLG
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	bZL@CD0
⏎ einddatum	9q<@C?1
⏎ einde	4eB<8@X
⏎ eindsaldo	W7?9<;]
⏎ eine	FB=H8__
⏎ einfacher	aONMCON
⏎ eingang	HARa?JU
⏎ einkommensteuer	^FHT>LG
⏎ einladung	A@HHIJc
⏎ einzahlung	nGK:6GH
⏎ el	R=RRF6a
⏎ electricity	TaNR?BI
⏎ elle	XK<<TEW
⏎ elternbeitrag	REC=^F?
⏎ emergency	jMIK0@H
⏎ emil	Rd?E>F:
⏎ emisión	S^JEUG4
⏎ emitida	i=JD:BB
⏎ empfangsschein	aIJLDMJ
⏎ empfänger	I7A[6DW
⏎ emplacement	LZLMWM@
⏎ employee	.=?bQEa
⏎ employer	0R@E7Bo
⏎ employment	?FL^GKP
⏎ empresa	4WEDXEZ
⏎ end	I=^F;?b
⏎ ende	1AR<F>i
⏎ ending	:XJE=Ia
⏎ ends	7UP=6aG
⏎ energy	b>MTIKU
⏎ energía	JKBGaNB
⏎ enfant	UTQ;VD:
⏎ engineer	>NICOHZ
⏎ english	C;KIGLh
⏎ enjoy	?HAaQB[
⏎ enter	3^LDcUD
⏎ entrada	WQDB7Gb
⏎ entrega	PBIi+:>
⏎ entregado	P=C[N:L
⏎ entri	aKW=@CL
⏎ entro	b@56U:6
⏎ entrée	M[=:F>a
⏎ equipo	EbMCJD:
⏎ er	g0PAZ5-
⏎ es	P4LI_;N
⏎ esporre	DVJD@EY
⏎ estado	8]Q=YGO
⏎ estate	W?Wa:@A
⏎ este	>C?;aH]
⏎ estimada	Q_>RUB>
⏎ estimado	:USXPV?
⏎ estimat	=TCS>XR
⏎ estimate	H<K<;g;
⏎ estratto	W@O6IEV
⏎ et	Q/LFQZW
⏎ euer	c>T;<GK
⏎ eur	a%3ZA1"
⏎ euro	n(+<M,P
⏎ exam	c>TBC9K
⏎ examen	TaA=8RE
⏎ exces	<a]T3C8
⏎ exigible	c<C@LD:
⏎ exp	9b:=6]5
⏎ expect	39Gg<@Z
⏎ expedición	FaEJHG@
⏎ expediente	gGLHBGG
⏎ expir	Ek,:-d"
⏎ expiration	>eBG=b9
⏎ expire	7YT>:[:
⏎ expiry	4kGEE9J
⏎ extra	jND61=S
⏎ extract	RNUNYM9
⏎ extracto	AVDA9Jc
⏎ extrait	GGaWELC
⏎ factura	VT:?U?B
⏎ facture	V581b9J
⏎ factuur	bS=.N94
⏎ factuurdatum	hBED@E?
⏎ fahrzeug	<j=FCG7
⏎ fait	MR@7SKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A65=;
⏎ fall	R56SL=^
⏎ fam	aaGA:@9
⏎ familie	N>VG[H?
⏎ famille	9ZQ?hJ;
⏎ family	RcBCS6E
⏎ fare	>5G<b;U
⏎ father's	J9NMTM_
⏎ fattura	a49'V98
⏎ fd	@QDMDLY
⏎ fdo	Q?K<aHL
⏎ feb	h.B7BH[
⏎ febbraio	R@E>EWX
⏎ februari	Y18b<48
⏎ february	Y"GKPEb
⏎ fecha	IPHWH:V
⏎ fed	BGMbINA
⏎ fee	PFIOb/A
⏎ fees	]>O2Q;T
⏎ feliz	>UTD;[=
⏎ ferie	@EKfIH8
⏎ festgesetzt	aGGZ<I?
⏎ fibra	>:;F]bF
⏎ fiche	=PHc<L=
⏎ file	<bHU<GW
⏎ fin	8aKLH7U
⏎ final	a/CTUU&
⏎ fine	VYH/[2:
⏎ finish	VY?A9LQ
⏎ fino	:>YD@aH
⏎ fire	b3FCC@c
⏎ firma	X<XS?BW
⏎ first	O59QTZT
⏎ fitt	9XBD@_T
⏎ five	<[J_BEC
⏎ fixed	A]F7=B[
⏎ flat	]]:NDT7
⏎ flight	:NK[:B]
⏎ fond	OFE@@F^
⏎ fondo	fRC:@DO
⏎ food	IRKSV<P
⏎ for	;GE8f[R
⏎ forderung	fIEDBL?
⏎ forfait	PT=RRFN
⏎ form	a;?OJ6R
⏎ forma	:KW:iF:
⏎ fornitura	aMNJDMM
⏎ four	bTFK=?:
⏎ fr	O0//.4o
⏎ frai	dSOZ#?1
⏎ franchise	T;XUYI<
⏎ frau	J9FPOMa
⏎ free	+PE:1nK
⏎ freundliche	FSXTSH:
⏎ fri	PFGER@Z
⏎ from	2ZESK4a
⏎ fuel	@IJTiG;
⏎ full	NRB8TX>
⏎ fund	CXAX,:a
⏎ further	K3?[UEY
⏎ fällig	YRC,Y<"
⏎ fälligkeit	jPQ*=C:
⏎ fälligkeiten	cIIGJKD
⏎ février	NSNa4CE
⏎ für	W>KRNJN
⏎ g	KOV;P@U
⏎ g'day	4_U=KLG
⏎ gaat	I5bCWI?
⏎ galette	BCFCR?b
⏎ garage	WPC@^G6
⏎ garanti	9I[?_@<
⏎ garantie	?hE9Z@2
⏎ garantiebewij	DgBE>D>
⏎ garantía	@]EUTE>
⏎ garanzia	AcA=VQ>
⏎ garde	ZJUT@JG
⏎ garden	:=VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N:RDWTK
⏎ geb	YaKCDJ=
⏎ gebi	;iED6F>
⏎ geboren	E]B;>=T
⏎ gebühr	aaCO:?3
⏎ gebührenbescheid	kFDH8LD
⏎ geen	ULa<DR;
⏎ gegen	QBETN_9
⏎ geht	^?COKF8
⏎ geld	c8K=8DO
⏎ geldig	4wB84.:
⏎ geleverd	Z?BO^A4
⏎ geliefert	=BDaWBF
⏎ gelieve	pBJD3IB
⏎ general	aKJEBHV
⏎ gennaio	]DJJE=W
⏎ gent	OSL?MGV
⏎ geoff	aSGADHL
⏎ gerät	EdEHECB
⏎ gesamt	e@9ML?5
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	I?VJDJY
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKDa
⏎ gift	9iEQY33
⏎ give	9aC@CI^
⏎ given	>bJHFFN
⏎ già	FYPDWI?
⏎ goed	BOBRgJ9
⏎ good	/q>M3S@
⏎ got	3;E=fZL
⏎ government	HCLETHa
⏎ graag	aFIA9BX
⏎ grab	]?D:JUR
⏎ gracia	dHP2H<>
⏎ grand	@CLDI[X
⏎ grant	4YCg2[%
⏎ grati	:^UDA6P
⏎ grave	Wc@EDI8
⏎ grazie	YYBI56c
⏎ green	^VWJ;G@
⏎ groet	d]EGH:*
⏎ groeten	7aMGBEU
⏎ groetj	Z@M@NBU
⏎ gros	8GFa7>]
⏎ ground	i?IB?I<
⏎ grund	?<D>[Bb
⏎ grundabgabenbescheid	aGGGJLA
⏎ grundprei	D_K>S@>
⏎ grundsteuer	XBCIWF9
⏎ gruß	[OV3UB/
⏎ grüezi	AZUFTK@
⏎ gst	iHV??I9
⏎ guarantee	CbFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIBI<
⏎ gute	?H^OJDU
⏎ guten	MNJXI@R
⏎ guthaben	--;S.2m
⏎ gutschrift	8=Ih:FE
⏎ gültig	1cG91EJ
⏎ h	[=<SS5O
⏎ ha	VM/OO:U
⏎ haben	aCLNGNJ
⏎ hai	X3fALIC
⏎ half	a6LQERD
⏎ hallo	OfBVD6=
⏎ handteken	RUFBZK?
⏎ happy	C^a9[5F
⏎ hartelijke	9[VIAHG
⏎ hasta	@_9;7aB
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vd
⏎ he's	e?K=>CQ
⏎ hear	?=H:]F_
⏎ hebt	IZGXRM@
⏎ hecho	UAF>6b<
⏎ heizung	G@IS[JP
⏎ held	@KMFKDc
⏎ hello	TR@F[,M
⏎ hemo	B[=ZRG9
⏎ henk	a@?KVM>
⏎ here	JaVW9I4
⏎ here's	?;P=S^R
⏎ herr	kaG=*8D
⏎ herrn	YOFKYL8
⏎ herzlich	@TJFHIa
⏎ herzliche	=YPA[IA
⏎ het	S"R[3;e
⏎ heur	MBHj=H;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	>aM=JKF
⏎ hire	~?PB'G5
⏎ ho	NNGbEJ=
⏎ hochachtungsvoll	]@TRLL>
⏎ hoi	OTNGZC:
⏎ hola	K[K8KTF
⏎ hold	NDMSU@B
⏎ holder	Bu@a25"
⏎ holiday	HEOg:LK
⏎ home	EY<4T=Y
⏎ honorair	aFJV4J=
⏎ honorar	PEHX7GV
⏎ hoofdsom	aLLGKMC
⏎ hora	:=EARKg
⏎ hospital	EUKG=K^
⏎ hot	B;HGABj
⏎ hotel	>8EW5aL
⏎ hour	=MEY]>O
⏎ hous	MGNb=LB
⏎ house	VIQXTF=
⏎ how	JNV8cU9
⏎ hr	1W@^V=N
⏎ hst	dFXL>HH
⏎ huur	=M]7]>M
⏎ huurder	B^]G@H9
⏎ i'd	bKDEHHD
⏎ i'll	XIJ^<A9
⏎ i'm	]NLA29W
⏎ iban	c>C4L@M
⏎ ich	[52PN>Z
⏎ id	T]KUGK<
⏎ if	dJIT4>V
⏎ ihnen	]BO@7JO
⏎ ihr	JVNJJ+T
⏎ ihre	F[Ib9:Q
⏎ ik	@JG@LEe
⏎ il	RMJRL>P
⏎ im	U_DMV@0
⏎ immatriculation	DaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY@
⏎ importe	HV:L]<@
⏎ importo	QLUKYI%
⏎ imposta	aAC;SID
⏎ impuesto	d<?=LCM
⏎ impôt	M;GV/Da
⏎ in	>EM]L=^
⏎ incasso	Y>U<AE^
⏎ información	H<N@KD^
⏎ information	Z;MGEK]
⏎ ingang	?k<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	T>F^1EM
⏎ inh	PY^H?GG
⏎ inhaber	Bh?HB@<
⏎ inicio	[ZO?4=C
⏎ inizio	JRB>1YX
⏎ inkomstenbelast	LAI^<FB
⏎ inscription	XI>@NBY
⏎ inspect	ESD?BDV
⏎ install	@cCG7TR
⏎ instalment	vP@(4>H
⏎ instruction	5[M8GFV
⏎ instrument	?XG>:Da
⏎ insur	7oSF,@E
⏎ insurance	a3HNNE=
⏎ int	bFIG<JC
⏎ interes	BPKB>Hb
⏎ interest	]:LQ"8d
⏎ intervention	XLHIYE>
⏎ intestatario	OVJEXD=
⏎ intérêt	?VM5B>f
⏎ inv	R@F0i>8
⏎ invoice	WLC8PSQ
⏎ irpef	:AHQCE]
⏎ irpf	>@IW@FV
⏎ is	V0YX?TM
⏎ iscritto	9PV;@A_
⏎ issue	bIYX6E+
⏎ it	IDKhDHN
⏎ it'll	AaJd;@8
⏎ it's	K@;HIbY
⏎ item	@HPa>6[
⏎ iva	j04EAIP
⏎ j	U0PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGVJH?
⏎ jahresbetrag	RBCBaF=
⏎ jahresgebühr	JLN?aIJ
⏎ jahreskarte	AgFGDK;
⏎ jan	d%E:;Bd
⏎ januari	MKKY?4U
⏎ janvier	MFEGZ@R
⏎ je	GAT^R;K
⏎ jens	NOIHaJ:
⏎ job	fWBIB4=
⏎ join	GL>Z4d>
⏎ jour	<@R>^Fa
⏎ july	dHBM/FO
⏎ june	I/RSYVH
⏎ juror	;BKTEEd
⏎ just	[V59MHL
⏎ k	SQ6TYEJ
⏎ kan	a?DAMJX
⏎ kantoor	QRIXTK>
⏎ kassenzeichen	n?AA<D9
⏎ kaufdatum	?h@?;<=
⏎ kaution	aZAG3E<
⏎ kd	XAP]9ED
⏎ keep	8SETLOY
⏎ keine	8a9[6AF
⏎ kennzeichen	jP@<,CN
⏎ kenteken	AhB;N<H
⏎ key	KPHWVD>
⏎ keys	BXH>[?S
⏎ kg	XXBY695
⏎ kind	RO<1X>T
⏎ kindly	j2BOHAK
⏎ kit	K=DZWGH
⏎ klant	UKBDL:U
⏎ kleine	NPRLZL<
⏎ km	CVJ>e<;
⏎ konto	PH9Y/?a
⏎ kontoauszug	9OH>;Ff
⏎ kopie	QGJ@XKB
⏎ kosten	[J=_0BQ
⏎ kr	a9G>XJ6
⏎ kunde	a[ACMD9
⏎ kundennummer	QNG<]GF
⏎ kündbar	?0sE<?>
⏎ kündigung	9;aER@M
⏎ kündigungsfrist	@SPIQJQ
⏎ kč	j13W"4%
⏎ l	KG?<TBa
⏎ l'abbonamento	;[SMVLC
⏎ l'assemblea	GFYH]M>
⏎ l'importo	4GFl>KB
⏎ l'équipe	HR[T@:M
⏎ la	IWWHT?J
⏎ laatste	BS_KAW-
⏎ labor	BEJ?TBa
⏎ labour	W@J>aB=
⏎ land	PTF@VHJ
⏎ landlord	>e:J_F?
⏎ las	A*SFW@c
⏎ last	MSD;FUW
⏎ late	V0C1TGX
⏎ laufzeit	2bYA3T/
⏎ lave	UQCHZE@
⏎ lavoro	h@GB8IV
⏎ le	CYNl;8K
⏎ leak	BFKJfMA
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	kC2Q/7J
⏎ left	TZ=Ba:/
⏎ leider	RFUG8M]
⏎ less	ZHFF[:,
⏎ lesson	WAS>aB0
⏎ let	DQ?5YWQ
⏎ letter	aA<:8De
⏎ lettura	Z;BC:Ce
⏎ letzte	]_/@CHO
⏎ letzter	GQ^2/[H
⏎ lever	8<E_8aF
⏎ levy	lCCATB5
⏎ licence	ScK:P62
⏎ licencia	BfWD5H:
⏎ license	P^MMIL?
⏎ lid	[]M=BD<
⏎ lidnummer	HZVC7V=
⏎ liebe	LNPRQ:M
⏎ lieber	7a8dT;:
⏎ lief	>QURAEX
⏎ lieferschein	ICGN?F_
⏎ lieferung	JBFe?L;
⏎ lien	bFLI=JW
⏎ lieve	H:RHOI]
⏎ liever	U[ZE6G9
⏎ lift	T/:7[9Z
⏎ ligne	V??RPFS
⏎ limit	FUGFCa;
⏎ limpieza	c@BFDGU
⏎ line	TEE<O>[
⏎ linea	fL?<.AS
⏎ liquidación	j=EO5T7
⏎ livré	aTGS:<H
⏎ lo	.?WeNCT
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	VYNFII<
⏎ location	]CTC@GY
⏎ logement	RaK>RI8
⏎ lohnsteuer	3=Ea=BV
⏎ loonheff	9<Fa=EQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA6F8
⏎ lordo	;GJgBG;
⏎ lost	YYSR8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VX?2SU>
⏎ lugano	]RLI?MB
⏎ lugar	a=FE?KY
⏎ lunch	F@KNOGa
⏎ luz	GSSRYI=
⏎ läuft	>_MDXC5
⏎ línea	R4G<]E<
⏎ líquido	:7Ek1@J
⏎ m	NG<a:LX
⏎ ma	@4GA;Ml
⏎ maak	qEED6JG
⏎ maart	O?WUPD?
⏎ mahngebühr	iKCM<NE
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	dHKM@MG
⏎ mail	SS=]?IF
⏎ main	V<HIES[
⏎ maintenance	d@J>6IW
⏎ make	aNME>KV
⏎ malgré	nC@K?NA
⏎ manager	9LFSSKa
⏎ mano	g>CETD?
⏎ mantenimiento	=UQJZKD
⏎ many	U@NCTAO
⏎ mar	F7GJEFj
⏎ march	O@>a2SO
⏎ marcu	Y<HMG@_
⏎ margaret	hW75J<8
⏎ mars	F?Eg/<@
⏎ marzo	J8=X9Rf
⏎ material	?RJMNaU
⏎ math	=?G=>Ug
⏎ matricola	NaHB8BI
⏎ matricule	UHNFWM>
⏎ matrícula	Pe<<FS3
⏎ maturity	5aKY;DH
⏎ may	W-8Sa5Z
⏎ me	i;?<9>S
⏎ mededel	g:AA4DZ
⏎ medical	SWI;QIJ
⏎ medicare	KFK]<KW
⏎ mei	HVCa:AK
⏎ member	HMJa:BT
⏎ membership	s[I<"9,
⏎ mensa	d:GGFJK
⏎ mensualité	a[<NABB
⏎ menu	dQSB@=A
⏎ merci	R9>T[S8
⏎ met	5CVHT]W
⏎ meter	eNEQA>L
⏎ meterstand	JH=:PA]
⏎ method	4EHJjKZ
⏎ mevr	L5EUPVW
⏎ mevrouw	=@E]WRS
⏎ mi	GKQ7E<d
⏎ miete	MZQ:5AN
⏎ mieter	8_TPMDD
⏎ mietvertrag	M^>S7F7
⏎ mietzeit	SWRLEK<
⏎ mileage	MWJW<KR
⏎ mini	=:SI[LW
⏎ minimum	iSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@VI
⏎ miss	OFL7_<P
⏎ mitgli	X]UA?C=
⏎ mittwoch	G=D?EGf
⏎ mme	BX9QgK6
⏎ mobile	>?G=9Gn
⏎ mode	8@L9wF1
⏎ model	EVFD7YK
⏎ moin	T9YEYJ9
⏎ mon	U:H>F;a
⏎ money	]?GLL<K
⏎ monitor	d[DG7E<
⏎ montant	M8?[P9V
⏎ month	XXML4RJ
⏎ monthly	MRZO01]
⏎ monto	Q:<5_GQ
⏎ monture	J;AQaC?
⏎ more	XESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Tb=A88-
⏎ mother's	P:NJJaR
⏎ motivo	-FOYZDb
⏎ motor	:q@@4[.
⏎ move	2KQU4Mc
⏎ moving	a?[NIN@
⏎ mr	GS9SGJa
⏎ mrs	cPJPG;E
⏎ ms	=MH>W;e
⏎ must	LcD?<V3
⏎ mutuelle	cDI>IJ@
⏎ mwst	y@;?6=D
⏎ my	Z.>79=o
⏎ ménage	dGJFBID
⏎ möchten	9^YHEM:
⏎ n	7k<?SKE
⏎ na	aOOD;@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	n?=BHB9
⏎ name	&q7HI4W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	MnNNNN0
⏎ nd	o;F@G>C
⏎ ne	0SGEgXQ
⏎ net	P*<xD70
⏎ neto	I@Gk0<8
⏎ netto	E*7u#2H
⏎ neu	>LYED^<
⏎ neue	@3SFSUW
⏎ neuer	EJGKP=]
⏎ new	T-QHFWZ
⏎ next	CVPSJ:P
⏎ ni	DJNaHM=
⏎ nicht	:aVVGR2
⏎ niet	GQECb:L
⏎ nieuw	UANC6Ea
⏎ nieuwe	JVUE8AX
⏎ nieuwjaarsborrel	>>SBE>c
⏎ nieuwsbrief	@TVMIJR
⏎ night	W9CL5^S
⏎ no	"U-UdSb
⏎ noch	BJQ;f<K
⏎ nog	VZA/X;7
⏎ nom	8gHGCP:
⏎ nombre	;S@:?@e
⏎ nome	NW=KTJT
⏎ nomination	DEAJHJf
⏎ nominee	?_IDDMQ
⏎ non	8aSUVSA
⏎ nonostante	cJIIENI
⏎ normal	J;EM;V]
⏎ nos	LFHaL=N
⏎ not	NWMU"f2
⏎ nota	CLBaT;E
⏎ note	X,NLRPC
⏎ noth	"5=2|Hg
⏎ notice	XBSDK9a
⏎ notificato	j?JF<GB
⏎ notre	QQQBUF;
⏎ nous	MAKKS4]
⏎ nov	E3AHIQf
⏎ november	b8AR@@S
⏎ now	M^G<WC4
⏎ nr	KcIP;IA
⏎ nu	DO=I<aa
⏎ nueva	Q<UAaEL
⏎ nuevo	C=IaB[Q
⏎ nulla	:DGClI9
⏎ number	[aFV3CD
⏎ nummer	5eC@OFA
⏎ numéro	GAKHMMa
⏎ nuovo	M>XICIa
⏎ nur	16@:Uq1
⏎ nº	6eB:GG[
⏎ nächste	DaQD=0O
⏎ nächster	aAUD?EL
⏎ née	X[I?DHM
⏎ o	MaN93;W
⏎ objection	aJNKJOE
⏎ objekt	U;<?ZIO
⏎ objet	LaR=A=[
⏎ oct	<IJU[HP
⏎ october	^:C59Jb
⏎ of	XaFIF3C
⏎ off	9WR?I6a
⏎ offen	oDC@AH4
⏎ offence	d=GOFHK
⏎ offener	GVNDaK:
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	E?OIaL[
⏎ offre	E==GEl?
⏎ oggetto	SUFRRR<
⏎ ohne	YNh@/>:
⏎ old	PG;TJ=Y
⏎ omschrijv	EOQT^I:
⏎ on	mJ=>DHI
⏎ onderwerp	ROWJPL<
⏎ one	OPW)FbA
⏎ online	aF@HU>Q
⏎ only	a<C:9a:
⏎ ons	L=QF[JL
⏎ ontvangen	)9>-|?8
⏎ onze	O=TIPIW
⏎ open	0GUC9Vp
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	FGJXP@Q
⏎ opzeggen	8IjH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F2Q=6@i
⏎ orchard	GDKG>aW
⏎ order	3G:xCa%
⏎ ordinary	BCLaCTP
⏎ ordine	J6Kl1?0
⏎ ore	=9H_XCQ
⏎ original	[JOEWB6
⏎ otherwise	_EXJHE>
⏎ our	W2BBFhV
⏎ out	L4>6V;a
⏎ outstand	E=E]^C4
⏎ over	b?>H@a6
⏎ overdue	]EN?YI/
⏎ overtime	<AFOBH_
⏎ owing	@BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	Q8VVN>W
⏎ paar	?9:lIC5
⏎ pacht	Z<:?Y@=
⏎ paciente	a4A7ODX
⏎ pack	ROGX<?R
⏎ paga	0;EXmS2
⏎ pagabile	n>@=/C:
⏎ pagada	6;YEkL@
⏎ pagado	:LAXg:+
⏎ pagamento	LECS]69
⏎ pagar	aJJ=RD>
⏎ pagato	.NBVi@6
⏎ page	<ID>@Ed
⏎ pago	U:PG]>2
⏎ pague	gFEC4QA
⏎ paid	)ORXtA5
⏎ paiement	a@LPDR9
⏎ pakbon	A;Gj5B6
⏎ paper	Z1W8Q=V
⏎ papier	G<?;<:j
⏎ par	WaHY:C9
⏎ para	T8cN8U?
⏎ parent	O9JATC^
⏎ parish	M>FHF[T
⏎ park	CDC1[Mc
⏎ part	QV=DF0V
⏎ parzelle	Mf<43=C
⏎ pas	QV^8+8T
⏎ pass	>fEAB>D
⏎ passage	]HIET=B
⏎ passenger	V2H<A=c
⏎ passport	TPH@LDW
⏎ passt	T9]S=;O
⏎ passé	UXC<4XQ
⏎ past	U;U>:Fa
⏎ pasti	e<FEPE<
⏎ patient	LK>8^CX
⏎ patiënt	S<>G[CI
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~0>T";M
⏎ payable	X08fA/3
⏎ paye	@@Ji@I8
⏎ payez	^FGD:[E
⏎ payment	_5>_AOA
⏎ payroll	O>IJZJP
⏎ payé	BNF5q=5
⏎ paziente	ANC?c@R
⏎ pedido	I7Do-A-
⏎ penalty	OID3a?P
⏎ pendiente	P@H:ZHA
⏎ pensioenpremie	=?HVAIV
⏎ pension	1BHd8ER
⏎ pensioner	U?Ja;=K
⏎ pensión	B6AZB=c
⏎ per	PHGDaLL
⏎ period	6jMI3SZ
⏎ periode	b4QOE?;
⏎ periodo	X6HKSES
⏎ permesso	DfJHGJ<
⏎ permit	Vm?O5=)
⏎ personal	NaAJSC@
⏎ período	VBIY>JN
⏎ petit	FN_EYG:
⏎ phone	SSSA=JV
⏎ photo	[aQ>5>K
⏎ piano	XWD:XD=
⏎ pick	:=AbYNR
⏎ pin	2XE:n89
⏎ pitch	S_UDBH<
⏎ pièc	DfJHFG@
⏎ plac	a>IAUW8
⏎ placa	]XB?IE9
⏎ plan	RMWLP8E
⏎ plann	>PTDFA]
⏎ plaque	X[CT9D4
⏎ plate	TaD?A9G
⏎ plazo	Q=R6a?@
⏎ please	NJAEO:^
⏎ plot	EgA8Y;@
⏎ plus	<<XQCRU
⏎ poi	6WC9>]Z
⏎ poli	:QX?SAX
⏎ policy	QhBMC@B
⏎ policyholder	K[9BJEP
⏎ polisblad	DaCJDII
⏎ polizia	PVEG:GW
⏎ polizza	LeJB7H>
⏎ pool	R@DCa=T
⏎ pop	V9Fa?9]
⏎ portare	<:?GBKi
⏎ porto	P=EC=Fa
⏎ pose	BBF@TcM
⏎ position	J@GSKNc
⏎ post	.WW<H>b
⏎ posto	8_KA;]=
⏎ pour	T=]:ETL
⏎ practical	?PEDGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=WJBBX
⏎ preaviso	FEdHFH?
⏎ preavviso	H6ZF=Ka
⏎ precio	NHZD5TR
⏎ prei	>aG8F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	T@]A<BQ
⏎ premio	NdN?E:0
⏎ premis	CcI@BHL
⏎ premium	X_-,O@@
⏎ prepar	LEKG@ZW
⏎ present	SDY=6ST
⏎ prestazione	iBFQ5G@
⏎ presupuesto	=;@;GlD
⏎ preventivo	D5;50r3
⏎ previou	e;GOJJJ
⏎ prezzo	PIb>8PJ
⏎ pric	E/TFNiE
⏎ price	;LTQ4_W
⏎ prij	@P]L?Y>
⏎ prima	U^R9EG?
⏎ prime	MXVL?TG
⏎ primera	@TDMJaC
⏎ principal	aLV0BAR
⏎ print	IEa?YP;
⏎ prise	KNF=T=V
⏎ private	@^[K@GJ
⏎ prix	T_I=2Z3
⏎ priya	6cCY;?E
⏎ prlv	DFLB8Md
⏎ process	QVLa=H7
⏎ prochain	<SHBT>X
⏎ prochaine	h9O:7?V
⏎ product	/ZY;aG/
⏎ promemoria	7FUF>Cf
⏎ promoción	@;DEEg>
⏎ proprietor	AbIJCLH
⏎ prossima	NQWDM=P
⏎ prossimo	:ATaJFM
⏎ prot	USQH=NP
⏎ protection	8bOC;X8
⏎ provider	A@NR?Mb
⏎ provision	g@EK5HC
⏎ prämie	CiM9-DN
⏎ préavi	CVUKCL@
⏎ prélèvement	a/JTA>Z
⏎ prêt	LR?<]?G
⏎ prórroga	W>aH=F?
⏎ próxima	iUD=??C
⏎ próximo	>7^j+AH
⏎ ps	UB]_7J0
⏎ puede	Q[QU9H5
⏎ pulizia	rAB>2G>
⏎ pupil	bCHBEFO
⏎ purchas	KgEBS?0
⏎ put	MaG=L=N
⏎ può	eH;V6DC
⏎ páguese	kHKD8G@
⏎ période	SRSa7D<
⏎ póliza	SeW@=>/
⏎ qty	X>FT,:a
⏎ quarter	m;E=7DH
⏎ quarterly	G@ZaVG5
⏎ que	VQLUTE6
⏎ queda	JEH=aBA
⏎ queri	g<DCXG2
⏎ querido	9NQFCG_
⏎ question	KZ<VUGC
⏎ quittung	0BH;kHB
⏎ quota	KJF7Z;W
⏎ quotation	+>E:6z3
⏎ quote	3C=AOm@
⏎ r	a@6_L;D
⏎ raccomandata	hJFKDNJ
⏎ rappel	[?OWKF5
⏎ rata	_0BKQND
⏎ rate	a[[QF5&
⏎ ray	YQCd/:/
⏎ rd	M@JAUDZ
⏎ re	PWZFVG=
⏎ read	SIA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@MNDW
⏎ recargo	jGHF:KC
⏎ receipt	6(BE~2,
⏎ receiv	G8FJk=8
⏎ rechnung	f:;KQ='
⏎ rechnungsbetrag	_CG<Q@<
⏎ rechnungsdatum	W:=9ZB@
⏎ reciba	FJPTaM<
⏎ recibimo	6SG@XLW
⏎ recibo	<1>UaA]
⏎ recibí	@QEUQFR
⏎ reconduction	A<kMDKC
⏎ record	?GLc=ES
⏎ recuerde	M=YJWLF
⏎ redevance	[TZH:KD
⏎ ref	;EORUQ[
⏎ reference	WSDKXX+
⏎ referencia	NIFY>NY
⏎ refund	)AEw>>;
⏎ refuse	eLNGBM>
⏎ reg	PW?_>?5
⏎ regard	GZMaY@/
⏎ regd	P_NMPM=
⏎ register	,Z:RLGa
⏎ registration	UjAB1:@
⏎ rego	aDGFVB?
⏎ regular	@@YfHM@
⏎ reken	e<>AH==
⏎ relevé	C9<<a<_
⏎ remain	PVE0XB:
⏎ remboursement	UBF^7G=
⏎ remi	BIN_YC;
⏎ reminder	UOHEUJ9
⏎ renew	UgUC67"
⏎ renewal	R_H7D:F
⏎ renouvellement	GTQJ@:R
⏎ renovación	4Di@BCE
⏎ rent	aKBGG8O
⏎ rental	]B^FAO?
⏎ rente	8Y>Y6:W
⏎ repa	a8C7WS<
⏎ repair	W9QC8Ra
⏎ replace	R:HCR_3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hN
⏎ report	A*?4P1n
⏎ reprise	U@QBRDV
⏎ reserve	QFIGS_>
⏎ resident	DiX=O7@
⏎ respect	LSKYNK>
⏎ responsabilité	VR@G?ZB
⏎ rest	[5=G22_
⏎ resta	[YB8LA?
⏎ restbetrag	a=C3V=<
⏎ reste	S/:%k=4
⏎ restzahlung	Q:J8XE@
⏎ result	DJBJ:Nd
⏎ resultado	PWFT=AK
⏎ resumen	RTB:7I]
⏎ retour	*7CeN:_
⏎ retrait	]DH?KEW
⏎ retta	n:<:I<9
⏎ return	BG7JLHh
⏎ review	;KIGCHa
⏎ reçu	9ON?o>1
⏎ ricevuta	<5B.m@P
⏎ rien	?aVBQF=
⏎ rilasciato	<e?=?AL
⏎ rinnovo	;IfI8FA
⏎ road	:6I=]Dc
⏎ roam	:<YJlGC
⏎ rogamo	hFC9ABC
⏎ rol	KDH_=DC
⏎ roll	a7a?4PG
⏎ roof	LKUE=@^
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	S@E8B_X
⏎ rs	aFMOHKA
⏎ rue	@S?N=[a
⏎ runs	8aLD;UO
⏎ rupe	>DOSNGa
⏎ règlement	J@W:bB:
⏎ réf	TTPU:BQ
⏎ référence	SFIH=La
⏎ réglé	X;H6UA;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCA@R?
⏎ s	L=Ma?B[
⏎ safe	PVLAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BBNAi
⏎ salaire	5HJ_4LX
⏎ salario	7RE];CS
⏎ salary	;>EcBI[
⏎ saldo	B"5=P*~
⏎ sale	83NgHbA
⏎ salle	YMC@6VZ
⏎ saludo	ZOaD6J>
⏎ salut	X3Z:V@K
⏎ saluti	a;aIAJC
⏎ samen	f:=<T?9
⏎ sans	GDc80_H
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWYR
⏎ sauf	iHCKBLG
⏎ saving	@U_GGNN
⏎ scade	=fE?a?.
⏎ scadenza	MdM-Q-/
⏎ schade	<N7_TDR
⏎ schaden	>QBe=H@
⏎ schlussrechnung	VJJW>GC
⏎ school	[2Q9_=F
⏎ schön	S=QA[>C
⏎ se	R.^NWR>
⏎ season	>bVFS@B
⏎ seat	[VCQ-a?
⏎ second	v>BA=7B
⏎ section	>]AIbK9
⏎ security	NIa^L?4
⏎ see	=FNLXZS
⏎ seen	a[JF>LA
⏎ segundo	e>BAJT=
⏎ seguro	[UOP->M
⏎ self	JEJO<N_
⏎ send	Q2DRCJZ
⏎ senior	KNLV=UR
⏎ sent	ZKaG;BC
⏎ senza	[VHKEJ@
⏎ september	_NDX3D@
⏎ serial	CtDF<:*
⏎ servic	CKG=2Ei
⏎ service	U]M;Q;?
⏎ servicio	OMRRQ@J
⏎ servizio	N6]H^J9
⏎ session	G_@NI=J
⏎ settle	qDH<5;;
⏎ settlement	d:JNI?9
⏎ sewerage	dNNJDN>
⏎ señor	UGa;PDF
⏎ shar	=BIY=D]
⏎ sheila	OFML=N^
⏎ shop	?SHD@Db
⏎ should	DHaUS=P
⏎ show	>[<G)cF
⏎ sie	EMFdDHK
⏎ sig	aP=]?>B
⏎ sign	#TJMELh
⏎ signature	T2UaD;T
⏎ sin	>AEEK[a
⏎ since	O]LVE@D
⏎ sincerely	ELWE@H_
⏎ sind	?M^HCHO
⏎ single	MaKFXI0
⏎ sink	dINH@LC
⏎ sir	GjBHIF8
⏎ sister	M@H:d>I
⏎ site	AHPVG?a
⏎ six	e>CF9TV
⏎ sneek	W:NW>Z=
⏎ snow	O?IGZEU
⏎ so	63<TX:i
⏎ socio	ZTM:HCL
⏎ soep	NFDE9Dd
⏎ soft	YIL>VH>
⏎ sold	>W>JKUT
⏎ solde	F3;FV1f
⏎ sollte	eKPB=I@
⏎ sommation	jCHKAL?
⏎ somme	r?R4;CD
⏎ son	m;K3*9;
⏎ sono	]5XESFB
⏎ sonst	B@VECa?
⏎ sorry	=+@bK8b
⏎ sort	jBKD9DP
⏎ sostituzione	PLD>MD[
⏎ sozialversicherung	@?IcGE?
⏎ special	;=IM_^;
⏎ speed	M<WG]HD
⏎ spend	8fG@7]3
⏎ spese	xA@=HE;
⏎ spett	NJP?LTX
⏎ spring	b7DRAPD
⏎ sr	ROE^KE8
⏎ sra	F4HWOaH
⏎ st	Y6CPG>Y
⏎ staat	nG@;6H>
⏎ stamp	aCHM+@a
⏎ stand	Q,A.S4i
⏎ standard	DWXa@O?
⏎ start	0aJCHg5
⏎ state	M9L[FB^
⏎ statement	Y*GNJ@[
⏎ station	<KGJBWa
⏎ statu	+]JJrE7
⏎ stay	=g9VSG5
⏎ steuernummer	aGHNJIB
⏎ still	^AO2QJO
⏎ stop	a7]K:<L
⏎ stoppen	RPXKHI=
⏎ stor	SWEIZI;
⏎ storno	3YI_YKD
⏎ stornorechnung	*KKHfL[
⏎ street	>RJJHEY
⏎ strip	G;HD7bW
⏎ strom	fAMJFL?
⏎ struggl	cDKHKG?
⏎ student	UXNMXF0
⏎ studio	a:H:SCO
⏎ su	JTKaG:E
⏎ sub	=^JFCJW
⏎ subject	K?gQ;TJ
⏎ subs	bFKIRD=
⏎ subscription	dBJ2J:N
⏎ suite	P6K^QE8
⏎ sum	AXZQV:=
⏎ summe	J9AFl2-
⏎ summer	X=BQGSM
⏎ sun	95A9W^V
⏎ sunday	QBKUVP<
⏎ suspensión	bHNL=MW
⏎ swap	@BaD>EY
⏎ séjour	U@JS;FZ
⏎ t	@JNZY;L
⏎ ta	OR=B_=:
⏎ tacito	BHaLFLL
⏎ tag	=aED?UJ
⏎ take	U_AN@HD
⏎ taken	@SN<aBS
⏎ taller	F@LGDEa
⏎ tan	ESK@<Za
⏎ targa	^^>@>F8
⏎ tari	a?HTEI<
⏎ tarif	3WbFZD9
⏎ tarifa	<P;EaGY
⏎ tariff	HfAKJA9
⏎ tarjeta	=iF<UC1
⏎ tasa	_XI<BF9
⏎ tassa	k<BB6G;
⏎ tasso	;CG@@Ag
⏎ taux	+aM.*3m
⏎ tax	U)?ST7[
⏎ taxe	aEJ/XI7
⏎ taxpayer	j8IJOI;
⏎ te	aDHZGJ3
⏎ tel	=YNFTIO
⏎ tell	Q_NW)=M
⏎ ten	mTC95=:
⏎ tenancy	FQFTgF*
⏎ tenant	9e7USFJ
⏎ tenga	XEKVRM<
⏎ ter	4ERHgKS
⏎ term	PBU=aCF
⏎ terme	LaWBEE5
⏎ termijn	l><9=>>
⏎ termin	Q=G5[AI
⏎ termine	[ZV76=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM>GA2
⏎ test	6kA?>;B
⏎ text	49?[7]Y
⏎ th	XQU@7YF
⏎ thank	NDBT_@C
⏎ that	P3R5l<5
⏎ that's	TADaIJ=
⏎ the	WEHYG@X
⏎ then	aQ8:JPI
⏎ there	:OBeV9J
⏎ there's	TR9WY@<
⏎ these	4CFWA<j
⏎ they	Cj?E,<H
⏎ third	aaEG?D>
⏎ this	+TI6_Ud
⏎ three	]E606[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC6JYU
⏎ ticket	-E4EjXC
⏎ tiene	]@F^9CC
⏎ tier	CVPBaM;
⏎ tijdvak	[AIX<IO
⏎ time	EZTZ=<I
⏎ tip	KJ[FT@N
⏎ tipo	C^B<6C^
⏎ title	>FJH>Je
⏎ titre	UXGFUE>
⏎ titulaire	;q=N7E4
⏎ titular	?eUJ<AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	HOM9c9G
⏎ top	I.><U6g
⏎ tot	SP:7YOR
⏎ totaal	V1<8bR4
⏎ total	O>AMfY>
⏎ totale	O03CgU@
⏎ toute	iVJG8L>
⏎ town	4II]?;]
⏎ trabajador	BTJeBK5
⏎ trabajadora	@Z>aBF5
⏎ trade	HW@@;SY
⏎ train	TWKH>HT
⏎ trainer	FaJEFFH
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transport	VFN?^ED
⏎ trasporto	IFC9aa:
⏎ tratta	7g>E:BO
⏎ trattenute	3DGl>E7
⏎ travaux	ZBNH?F[
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	SHI@TAO
⏎ trip	XgC35=O
⏎ trop	6ECl<D@
⏎ trotz	dHFHCNJ
⏎ try	CDJEEh:
⏎ tsh	ZBJA5I_
⏎ ttc	a@PDW<C
⏎ tu	Cna)"CC
⏎ tuesday	cML@?YI
⏎ tuin	[VXG7I=
⏎ tuition	c8E(W>H
⏎ tutto	O@NIV_=
⏎ tv	W@CJ8Gd
⏎ tva	g3O@9OI
⏎ tvq	dGGCHLF
⏎ two	JI7<WE_
⏎ type	8l>D<U6
⏎ término	AYYH?GB
⏎ u	FK@]PNO
⏎ uit	aSBE=BW
⏎ uitbetal	5@?s7@9
⏎ uiterlijk	UBIOPD@
⏎ uiterste	i:aC9>7
⏎ uittreksel	VPWIGL<
⏎ un	;BN]HKb
⏎ und	JKXA=VP
⏎ under	C>RXV>Y
⏎ une	HVTP5IW
⏎ unidad	WWIH@FO
⏎ unit	QKIBcV*
⏎ unles	kIU63?G
⏎ unser	IZG6R=V
⏎ unsere	>8[9b[6
⏎ until	7WBPJ[K
⏎ up	J[BB;MT
⏎ usage	daJH;L@
⏎ use	JL7.I_Q
⏎ ust	OEJ@]BA
⏎ usted	TQ7OU>G
⏎ uur	U:A?Q<]
⏎ uw	ZaAV=5M
⏎ vacacion	9>UbEHQ
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	7n@?5TA
⏎ valeur	KQI=9>_
⏎ valid	%UEDK^B
⏎ validity	LdMMJK;
⏎ validità	DdCJ>F@
⏎ valido	EnBFF>2
⏎ valor	a<P'S8=
⏎ valuation	a:HTTE7
⏎ value	3]DX<>X
⏎ van	9Z3Ma]6
⏎ vanaf	.@QFNUa
⏎ vat	aBMJN?H
⏎ vehicle	BuFFE5;
⏎ vehículo	M^G@WGD
⏎ vence	M]N9Y:2
⏎ vencimiento	Q^F,M3P
⏎ verbale	P2E<PFd
⏎ verbrauch	fA:S:G9
⏎ verbruik	ZHOQEE=
⏎ verlängerung	T_LE7F<
⏎ versement	@7?[Z>V
⏎ versicherte	Kc?V3F?
⏎ versé	<HKaSI@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:FE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	>a?CZGE
⏎ vervaldag	a9S6Q8?
⏎ vervaldatum	TV@2O;P
⏎ vervalt	Ya?4F@;
⏎ verwarnungsgeld	M=D?[CL
⏎ verzonden	OQW]B@<
⏎ vessel	HaECaD3
⏎ vet	8[_KHK@
⏎ veuillez	UONV=JR
⏎ vi	^9MHB;V
⏎ vidange	gEKI>JB
⏎ viele	>O]D>HU
⏎ vielen	Q?FNTRJ
⏎ vigencia	WaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	EHMD<Nd
⏎ virement	NBIk1C=
⏎ visa	:[G9i<<
⏎ visit	M<CVS?a
⏎ visita	NQJ==YX
⏎ visite	cGTJ;JG
⏎ void	'aBOaS9
⏎ voldaan	"=B=~<:
⏎ volgende	c,AJG0W
⏎ vom	=?DLUaK
⏎ von	F3P3n?U
⏎ voor	JDb8a58
⏎ voorschot	eCBCHBC
⏎ voorschotten	P@HaHGC
⏎ vorauszahlungen	f>D0U=;
⏎ vorschreibung	VII@RJE
⏎ vos	NOEO>=a
⏎ votre	HaNSI6K
⏎ voucher	JeB76BN
⏎ vous	NMQOX4M
⏎ vreni	WTOV>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC:CP
⏎ w	<MJBHG_
⏎ walk	SYLCM;O
⏎ want	:OL8Xb<
⏎ ware	?DHO;E_
⏎ warm	_?VH@JO
⏎ warranty	<aIG[CN
⏎ wartung	;i>CNK5
⏎ wartungsvertrag	F_VF=K5
⏎ was	N4IMc7M
⏎ wasser	dC>PEJK
⏎ wastewater	YIKMSN=
⏎ wat	UOPMN@K
⏎ water	a3I/U>Y
⏎ watersysteemheff	XHK?REJ
⏎ we	NJIWV7R
⏎ we'd	TI;R1Ha
⏎ we'll	%%_c]"e
⏎ we're	P=;MULV
⏎ we've	@D;]aHL
⏎ wed	X?GC?@_
⏎ wedd	^ZJR;?:
⏎ week	GC:IeKB
⏎ weekly	Y;GbEC6
⏎ wegen	86XCRGf
⏎ welcome	D@R[APa
⏎ well	A:cO[FH
⏎ wenn	RXXD=EC
⏎ wer	dY>?AHJ
⏎ wertstellung	CBDc=CD
⏎ wharf	SN[K?HG
⏎ what	ARSVY;N
⏎ what's	L:]K[LL
⏎ when	:_<_F:Q
⏎ who	HY?I@CZ
⏎ why	8BUAdE[
⏎ wie	5PBRfOU
⏎ wien	PDJ:WEV
⏎ wij	JW>CWJR
⏎ wilt	gFYD=F>
⏎ winter	N+@1W_U
⏎ wir	PL,NR5_
⏎ wird	=6NZ_;:
⏎ with	N=IPdS<
⏎ withdrawal	[7R9H@Z
⏎ without	eN>@;IR
⏎ wo	97@>>=m
⏎ wordt	+Daac:&
⏎ work	CITAS<b
⏎ worker	?^FX9FH
⏎ would	^NOY<G@
⏎ x	E%G]X1X
⏎ y	59VMPdM
⏎ you	WE5KY@[
⏎ you'll	:C8lC3U
⏎ you're	_LUO::Q
⏎ you've	>c9QK@L
⏎ your	PYHUH-Y
⏎ za	B8B?>Ph
⏎ zaal	NCF@?Ea
⏎ zahlbar	]88PMI5
⏎ zahlen	iFEB?FC
⏎ zahlungsart	EEA;dJ@
⏎ zahlungsfrist	[@F:RD:
⏎ zahlungsziel	f1@,R:0
⏎ zeitraum	G6:VP@^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF18Dg
⏎ zo	=LAACXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HGCJ?
⏎ zone	?aFD=EQ
⏎ zu	U<BDa8G
⏎ zusammen	R9U:S]7
⏎ zuzahlung	j>BX2@9
⏎ zwei	_XIH<JC
⏎ zwemmen	aJMF@LE
⏎ zwischen	CcGCBGJ
⏎ zzgl	9INFYbJ
⏎ ¤	~O*HG8#
⏎ ª	kMG:A?5
⏎ º	J9@=aA[
⏎ à	Y[H:W7:
⏎ è	cTEHAJ@
⏎ échéance	XgK9C1;
⏎ élève	P]EAWF7
⏎ émise	R^H@NG?
⏎ établi	AEKKFaF
⏎ último	gF]?&CG
⏎ überweisung	;<>eL:L
⏎ übrigen	WM]I<LC
⏎ ⏎	IROECAr`,
};
