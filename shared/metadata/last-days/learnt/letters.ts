// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05551,
  lines: `!	5B9RU~C
! !	VPRV?h"
! .	aLYRC;8
! a	=;I]:YV
! die	/:EJia5
! if	BR7AA<h
! il	I_XB9D=
! je	BARNa6T
! the	a6PPYBD
! to	iRD>A8B
! tu	JUV?8@X
! uw	DaLJFK>
! votre	?ZP^=BC
! we	KPK/@_[
! wir	8[I?Q_6
! your	PbABa97
! ¤	X*9VUFC
! ⏎	7CQUCuE
%	HK:B2~B
% %	IQKHAa=
% .	FiX<2R>
% :	^<GBZE7
% a	RUFYRC7
% and	XeCH;@5
% auf	;3<F>p6
% chf	WUPZ1C5
% de	c;S@6^:
% des	<OMe>FB
% en	BOWJIa:
% fino	?AOA?Af
% gros	@PaAIMU
% is	XNMa@H8
% jusqu'au	3ES8X:i
% kort	XKXD=[=
% less	=?>DCj8
% mwst	L=V=UXP
% of	UNDY[=0
% off	)=94=~"
% on	E9GB<iL
% p	BrT12E9
% penalty	lLNF;IE
% per	kHONH<2
% si	eMMHCLK
% skonto	iCE:I2@
% sur	V@@DGh;
% to	F;G>?a[
% until	>?C58;n
% ust	QFJ>Qa<
% ¤	RF=?AFm
% ⏎	ML8UCk;
.	PU;NWH_
. %	FHILRe>
. .	aOOBC7J
. :	B:TVJ:Z
. a	NaP9IPF
. ab	0WLNW<Z
. accru	cKLKEKH
. after	IS]W;DA
. ah	LVNKVE=
. al	UU<NE]H
. all	H0SMa]D
. alla	JbM?<F=
. alle	:4W>RE_
. allow	HKKaDHE
. als	hTAE6Y8
. am	BmGI,=F
. an	a6KHG5a
. and	HSXBJ^9
. ander	XDVGQK?
. andernfall	OLcGAK6
. any	TLE/R5^
. anyth	8aUYDID
. april	GPFa86S
. aprè	aAZXD@5
. art	ES[MUK=
. as	mOKB@O8
. ask	^=PK?YA
. at	Q@GCK^G
. aucun	NF1AjCC
. auf	kJ0BI>P
. august	RT<?Y@S
. auto	Do?K9E6
. avec	=FGJ_XE
. b	aQK[1><
. bakker	dWID9JC
. balance	-_K:pE3
. because	X4O=_IW
. bedankt	YEFCR;C
. bei	WCZC<>U
. bel	@cKLGM@
. bent	KRNC4Ga
. betaal	s;>>/IC
. betaalt	fGCIKMO
. bij	^:XJ7LN
. bitte	HBR&W^R
. book	B^??7aM
. both	aGHCIMQ
. box	U;DVIKZ
. brandl	kCBH6IK
. bring	^"9RL8a
. btw	N>aQRB=
. by	[OB<R6S
. c	MaST(HC
. c'est	JXA?[QR
. call	EdM:3YI
. can	bL>03;Y
. can't	]7FACHZ
. cancel	RUYD:Q=
. card	;KC>XZO
. cash	m=E92a2
. castellano	=^FU:HX
. ce	a3I:PT:
. check	W8DWI>Q
. chequ	gILGALF
. chf	a>>VHH;
. chi	_Ua>C=(
. choose	BiABA=;
. ci	BD;a/@e
. claim	B5_fCI4
. collect	6;VKdAS
. come	A9ENX,i
. comme	WUaI?>@
. complaint	BHaKYM>
. con	CSFGgL=
. could	w3>173O
. customer	XEUA7Ia
. d	YES>FAT
. da	VPPYI?2
. daarna	ENaV@AN
. daarom	aYC=7Y?
. dal	WPRDRH=
. damit	JXK@]G5
. danach	PWWH6R@
. danke	6^PJWHK
. das	EXJKV9R
. date	Q1RWMIT
. datum	KGAEaLG
. de	<THJ_>R
. december	UAOZAS;
. decorso	U^HMHO@
. del	GG>ZaOG
. den	I];NGRS
. dent	bAG<OL:
. der	ACDHV>h
. des	Q;<<Q[Y
. deshalb	_CPS<KE
. despué	;ZU8;WN
. deze	SFFPSW>
. dezember	RMNcDK>
. di	KTOGaL6
. dial	@JD^76W
. die	:XN[eM3
. diese	<OLX1Ac
. dit	R.SSJFY
. dlamini	^:ULWJE
. do	A_K5IcD
. doe	HPcH:G@
. don't	-D^YN>a
. dopo	CUc@6GH
. dr	W4U>BBX
. du	KPI_H9=
. due	[>LDX?9
. dès	UBaLDJ@
. dürfen	Y@CAD@V
. e	aOBN%?W
. each	QXD[BL@
. een	XKQP<ES
. ein	SaLJPR+
. eine	Ik=FDDN
. either	4RUKKGa
. el	WHICeC>
. elle	T>VC[CG
. en	bCQ;CCU
. ends	F@FHCe8
. ensuite	KKU?T[6
. er	QR59H@k
. es	DPU*_=O
. este	<GaJXG;
. et	RJR?WCM
. eén	LUIH@]C
. f	Kj9BGG<
. fall	9XSLWM>
. februar	EJVa@XD
. fecha	_IGW?LD
. fees	S9TE_I9
. ferreira	YI@RO=I
. fill	SC?AEDb
. fin	MSVLJL?
. fino	EJZE?LW
. first	],]RPH@
. for	OLSNHX@
. free	:/D9ZXX
. from	XWTB92a
. für	VXaJ*AH
. g	K;PZQGO
. gardez	?RLZWK>
. geen	R=T<BNY
. geht	c3[E?J;
. get	WII=:WW
. give	3T4Ah70
. gli	FFNLaLB
. go	Q=FBZAT
. god	8@IV@f<
. good	O8FIcL;
. graag	hAHE=FD
. gracia	HC<6g:U
. grazie	C>>?f@V
. gst	XIPDOI@
. guest	PPSJXL=
. h	>H<_]@L
. half	rIC81R1
. happy	<F?aW;S
. hasta	;Q>HcCO
. have	LTL<<?^
. hb	aUF>DJD
. he	D8CUHX_
. her	VCI?HK^
. here's	=9VQ_Q<
. het	JKCIe<M
. hij	R?ILZNP
. his	1:YCSDc
. hoekstra	HOC_OR=
. hoor	9^QICK@
. hören	<Y]FDJ3
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	MQ6jB6)
. i've	8NRKa4U
. ibarlucea	=WR;IHX
. ich	a=;X@IK
. if	LY]8G?O
. ihr	H@JA^ZI
. ihre	M@^UUS1
. ik	d:H@VG8
. il	LIHaB<a
. im	QB]GH[<
. in	^0bAOFL
. interest	^GRM3>O
. iqbal	QUTKTK;
. is	h8PL=AF
. ist	ZS5_GF8
. it	Lg8E=2a
. it'll	.PKaX4O
. it's	YNM4@?_
. j	[>N]JJ=
. j'ai	QB?SUIV
. jan	UDSKXD3
. je	HI7XoB+
. juni	WXR?DU:
. just	MPJB?M[
. jänner	YJQN>JO
. k	JXDV?HT
. keep	;;<+acT
. kindly	^W]?=@6
. klachten	=HWFVHX
. kosten	>NC?[I]
. kowalchuk	TR@RXI3
. kowalczyk	TM?[9CO
. l	YOKaGL;
. l'abbonamento	8MKGMH]
. la	LZG?a>J
. laat	6<QB9>h
. last	d?H8@OR
. late	MCKB?B_
. later	GKaJFDK
. le	[BMLD=Z
. leave	GKYU7:[
. ledna	I?E?bF:
. les	aFWD=FR
. let	<HRE+Mh
. lindqvist	TRE>WCH
. lo	Ua6IYH/
. look	RPRa8I9
. los	J<cKNRO
. love	;NOZ@D[
. luego	IOYH>JN
. lunch	?>EEIFk
. maak	oQ>>5E:
. mahnung	mIEI5LE
. mai	GSJ4IQW
. mail	f[M;7E8
. make	k^A6@:2
. me	pB?=+>K
. med	b]C6LH/
. member	d7a=EHJ
. merci	VDP)b7?
. minimum	C;]KRYI
. minut	;LNJKJf
. miss	ZRGFM=L
. moving	M5kOLLD
. mr	W=WDBI]
. mrs	a;AaP<7
. mulhearne	[V<TNC3
. mwst	OUJ?[A5
. my	Hg925XG
. märz	=PTHNNT
. möchten	=ZTFEI6
. n	DXE?aC?
. nach	BXNW;HS
. name	?NIKCBb
. nandakumar	UGM^7B2
. ne	T@HZHNL
. new	GU52da5
. next	@^B+p59
. nicht	OZA^BE7
. niet	=+R58g[
. no	5M(9oS]
. nobody	5YGXa@M
. non	"R9Rfaa
. nos	<AYPUK[
. not	TKpQ+J4
. noth	%FY]]IK
. nous	LZ6URBT
. november	X4EaGXF
. nr	k:D;=D;
. number	^MLQAE<
. of	X:EPLDX
. offen	WB>[@KJ
. og	N:8_CH]
. ohne	bPOE:L>
. okafor	aeKICG6
. oktober	FaB;VSB
. on	Hf[C3OB
. once	FaP=XC8
. one	B2H5KkP
. only	K;Ka?UW
. onze	4BZZ]LS
. ook	][EG<NI
. op	DXO9U@N
. opzeggen	a>UF>I5
. or	ZFLG=Z<
. order	Cc@:<_/
. osei	FRS_=D5
. otherwise	[,e586W
. our	VHE+ca8
. owner	>LPLXOZ
. p	UYID9CU
. paghi	kE@B<DG
. para	K]k>,S)
. park	BHGFKCe
. pas	UI<T[BP
. passé	IPaU@>H
. pay	l-=,"j'
. payment	S<Z9>Ba
. pensez	Kg?D>HI
. per	]YVU+9.
. pero	a]6;=I@
. pick	@]AXDM=
. pls	eKA=H@=
. poi	OgN?18.
. por	ZMTHIL?
. postma	F:A>QCd
. pour	FYa20_6
. precio	D9SJFXY
. pric	E9[ICNZ
. price	?8QH^ZJ
. pued	DH0FYVZ
. puede	gN@CLGI
. può	O76ALHh
. quartal	RH>TJCU
. question	=APIaIZ
. quien	S=aA7IT
. quote	ZDIB?J[
. r	hOFK98C
. rate	c@AIPE5
. reed	3OPMmON
. register	N>PWGK_
. renew	3{0D1E)
. renewal	F]WNJM?
. rent	BXZI:IT
. reply	CEQC8aV
. return	W:T9O@d
. ring	NaBN-MU
. rozeboom	TSDGG>W
. rs	aUW5P=0
. s	[K9HKXB
. s'il	OB?^BCO
. same	ELRU6E]
. sans	a^J1>[*
. scadenza	l8C@BD>
. se	SQVS>LD
. security	>PK<Y_6
. see	2.M;lYJ
. send	A1WE=ca
. september	a=PF/@T
. shall	<RGeOF;
. she	?XPBZIS
. shop	@SJBDJa
. should	UeKEIA7
. show	ZfEC5S4
. si	NaQT;EF
. siamo	<SODHa<
. sie	B2ROa?[
. sign	@WIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	ZSP;?IR
. so	d%08NI^
. son	H^JFZK<
. sonst	PIU@8BY
. sorry	G:QZT.W
. stay	GhMB<D;
. stock	Q+PHHZV
. stop	T:@ABS^
. su	BS<@YF^
. t	Z@<HVXD
. ta	^V66Y;0
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	K]WLEM3
. terpstra	L>^DYJB
. text	NQ];;^:
. thank	<1DI^O]
. that	BeLND](
. that's	X6C@bVH
. the	NRANaEF
. then	BadD<>>
. there	MP9LSQU
. there's	+YPZb9A
. they	PAFSY.X
. they're	WWGGV>;
. this	6aWT]D>
. those	g^E?:C1
. ti	GA^[:H?
. ticket	OHP@]=Q
. tiene	bULH=NC
. to	X?]%6^U
. toch	I[QNJI@
. ton	=4SAa[A
. total	O>H[@FR
. traer	WC;DU>U
. traiga	Ya:>BE:
. tranter	C?Z?Ta;
. treasurer	]UJ7V:8
. tu	MV@a<3R
. u	BI7ZYCZ
. um	N:_>EEY
. un	]RU>-SD
. una	b=?M[OF
. und	T<T;S=W
. under	WSNMNE:
. une	FZQI<WS
. unit	@dSF?@9
. unles	aB[58CT
. unser	2ENDaaB
. unsere	[HMF8Ma
. until	XV=C7_L
. up	aTJJEK@
. use	Oj71*?J
. ust	a@^B@G>
. usted	BF>TdL8
. uw	SQL:ORP
. v	IVH%a:D
. va	b=QLANB
. van	JIZg:EA
. vanaf	JQG=AU[
. vat	OFG;RVU
. veit	XaTB>JC
. vencimiento	U?MIRJE
. visit	<d@@S=M
. vom	R8MBcF6
. voor	R[EYOL7
. vos	K>PXZM=
. votre	CRCGfAJ
. vous	6XT9_=R
. vraag	^Y?LFM>
. w	;NWCaFJ
. want	OfFJC=A
. was	XGAa=GP
. we	]VMOF?H
. we'd	PQ5526h
. we'll	5%Y_fFU
. we're	K=9UT,_
. we've	_:I7aW1
. wear	X8FAC7e
. well	5PHhN?D
. wenn	XMUI8>L
. wer	ZVa;1?<
. what	K?_DZLC
. what's	ZYIUCE9
. wie	I>l@HZ8
. wij	5NJdSCO
. wil	?[XH<H=
. will	_4[XGC5
. wilt	TZK>;PN
. wir	M=J[:N[
. with	hAEEDED
. without	AY]??AL
. wolter	YVETGA:
. would	sOQ0/>.
. write	a@XGEHH
. x	B75hI6K
. y	QZR=?EM
. ya	[;RJWK?
. you	@EGHe/d
. you'd	@KRIA>a
. you'll	/@/ec5I
. you're	@bIOI8M
. your	DX(SkDF
. zahlen	VAF99Ca
. ze	cV<JDME
. zij	PGQ@OHU
. zonder	[Lh?3G/
. zorg	XaG@OM:
. zorgt	HYP>UCB
. zu	XC@B^DK
. ¤	o.GCUT#
. à	RYd5)7H
. è	a8695Cg
. über	[AM[>MB
. überweisen	h;C;II:
. ⏎	^Q@UIIT
:	WOAPT>[
: %	8>O3@mQ
: .	c@GA?CF
: :	@%G":4~
: a	KHGDPEa
: ab	L;G>?[Y
: account	?<aFXNR
: all	4TLXR@W
: am	L6Y0aA[
: and	5:TYCGb
: annual	9@TF_Ma
: apr	BBKEbKU
: april	-CaWI7^
: au	UB>VBHX
: august	6PBD>Li
: avant	Z9GU;@R
: bank	KZK]DL>
: bis	@gP4<:Q
: biscuit	MeODRE1
: bitte	DSZH?HW
: bonifico	g?FS:G;
: c	KZA?>Ia
: c'est	BO>IQX^
: chf	RHWJXA.
: d	OXN<X@B
: dagen	WKETKU5
: dal	dQ[9,7J
: das	DVaN4DA
: date	>]ECQFR
: days	iDaVG7)
: de	]TGQB6L
: dear	8WM>fH:
: dec	a5FM?9U
: december	@Y=]<SP
: dein	TUXFAI<
: del	NaKXOC:
: der	bMVI>N6
: desde	F_BF?FZ
: deux	a>_H?NF
: dhr	>LPKZHU
: die	LAc@3DZ
: domiciliación	6KIEjOC
: dr	DOFV>Ca
: du	/bV;RE[
: due	-?]?kJZ
: días	F4^aJa(
: e	=]J>9FW
: el	>JX>aCO
: en	Z:XHLLO
: enero	ZV:[3B>
: er	>UYYNK4
: es	GEI>HIc
: estacionar	eHKGDLG
: eur	a?HUU0=
: euro	fP=>T29
: f	-cI<OIV
: fam	<Y<3RQa
: familie	8O^WYFI
: favorable	FaGFHE@
: feb	b=M09ZP
: febbraio	US?@EVL
: februari	XSM_*8D
: february	a8TW4AS
: fino	AZOJJL=
: flat	9]NV;HN
: fr	aIH9<BP
: frau	N^E;0a:
: from	2qB@%A^
: février	U;RKU>O
: g	8lB?XP1
: garage	^TG?QI8
: gb	=dBCTE:
: gennaio	Z5^4@SZ
: giorni	R6]IAMZ
: h	DSGSK<Y
: hasta	_LUJ)V3
: het	WU@JVND
: hi	SG7O[8M
: hora	F_AD9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YEU
: if	B8fGaH9
: ihr	;Pc_9D9
: ihre	PELD]K;
: in	[QI;FAP
: information	@[QOYN>
: it	C@UaD]E
: j	HXKMZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	P5)aXPJ
: january	WGGEL;a
: janvier	TGA@W9H
: je	VRIJ?KX
: jour	_>WMIR@
: jun	DLOJBNa
: june	@jB0DDP
: k	UKHP:CY
: keine	>]8=PEY
: km	FWHaAJ;
: ksh	WYIAZE6
: kwh	YHFFWM6
: l	^LDWAD?
: la	Ga@NRMN
: le	;aGGZ>Q
: lease	NXSIEL<
: lena	JEO:>Ie
: les	F@DFcFH
: los	B=QIXL[
: m	3]B+g<V
: maart	RSX:D;J
: mar	:D@HU_U
: march	2UR-@4p
: marcu	J=]YCHR
: mars	TQSB8HV
: mart	:GNaCLT
: marzo	KYJK<]@
: may	N:E:P8k
: mese	X=UHTLB
: miss	KSIT?DS
: mme	XRLF3PV
: mo	TCSS=BU
: monate	:>g?9BW
: month	?L_DAEY
: mr	BEFOX2a
: mrs	SGRFaT?
: ms	aQ]<??K
: must	X_MOKM?
: mw	I_<=B^8
: n	J];UY@;
: net	kMOIANG
: niet	JYNKMH=
: nil	1OJXe@<
: no	^k+R79T
: non	aQ<TP?B
: none	01?;aRh
: not	q^@G/K6
: nous	aUE6QT<
: nov	=?MJXK^
: november	5lCHVG2
: nur	XZLJ=LG
: nuria	gYEE5G<
: obermoser	g:UX8B:
: oct	aYG9MB5
: october	?d@H6?H
: off	=aJIV<<
: on	UaW:'9K
: one	AXSEK^;
: ore	LO@=;Ed
: oui	<[ZJaGA
: owner	OHIT[E@
: p	DJaa+;V
: page	=FNBEJd
: paid	BGN=aMQ
: passport	FLLD<Mb
: payment	iAL<0CT
: payroll	?PGNaJ>
: please	a=:=[BK
: pln	c=CDRL9
: plus	:JOaM?=
: pm	GBa0_)P
: r	Y;AVO1M
: re	@3SPnF/
: rechnung	YB=BYF?
: recibo	dGBIMND
: remedio	@YZCSIF
: rs	XU<ZM>5
: samstag	V8:CAYZ
: saturday	W9>?c4I
: se	?P>7SA[
: see	_UK=OE>
: september	?aG:?CY
: si	NNZG;FS
: sie	SJ9aWI<
: smt	KBEQDKa
: sparer	@QG=XC]
: su	a@>0VaI
: t	<WaOU>F
: tage	bI?Y5:N
: tan	VQJQ@MT
: ten	GHDBc>J
: th	[aIDYH1
: the	f[Q9@9C
: tischlerei	MED:KE]
: to	V]DKH?C
: troi	O>UCNF[
: tu	VaU:5B7
: tuesday	Y<ICC;]
: two	T>AAM@]
: u	LO9YUW9
: uhr	R8?6+Jt
: unit	XTPKQH9
: uur	W<AX<GY
: uw	7NdRNEB
: votre	@V[>MWN
: vous	-OJZaCS
: we	4]cPCN?
: we'll	9KZFaK@
: with	FDIDDEa
: x	^4BJM=Q
: y	@;HD=Gl
: you	<S>@RZW
: your	<dMA^M8
: ¤	SMBda-2
: à	aAP;D9X
: ⏎	DS?NO>k
;	LO]PW<E
; a	[@_MBM:
; after	TJXT;AP
; der	O@WKBNW
; despué	<SKe<E=
; el	2K[HXIQ
; es	FJeI?ME
; if	FdUVAK1
; il	aRLVAM>
; it	C;Pg;@L
; la	iOK<HI5
; le	KS:AaD;
; no	WOED@K_
; otherwise	]KaBEB5
; se	G7l]=M;
; si	NaEJSM=
; the	M^MKa<"
; u	3aHHHG_
; we	J3aCXGU
; you	ND=WaEK
?	[Aj44aF
? ask	aQLBTF8
? bel	Z]=?<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	T[K1>SP
? dann	3P_;WX8
? even	RM]KAJ;
? geef	LCOa<IA
? if	^VUIDJ:
? la	f_:F<H>
? laat	5PZYMDB
? le	T[RE>LF
? let	6Q_ADBR
? meld	CSfLFB<
? no	1Hf:ZZJ
? reply	MFTCV@P
? ring	K[OCXD<
? send	c=GJX=<
? stuur	HSF>NE^
? switch	7UbF:;S
? tell	HB^CY@Q
? thank	hJMK6FE
? the	]S@D:QH
? then	JMOF]@Q
? u	MTKNKZ@
? un	@OaGVC1
? vous	UFMXCW@
? we	_;N>4_G
? we'll	W_HG=N;
? yes	:XPFEWL
? your	AfMIKA8
? zeg	>9mICJ=
? zet	?AfLEKK
? ¤	PGIJZX@
? ⏎	J2I0>~G
a %	aAJD:]:
a .	FfDLV=G
a :	EJR=L5b
a bill	1@JXH_c
a bit	MEGWN?Y
a c	YN9RR8A
a call	]bT<8;1
a car	OSEaMD8
a card	w788%<a
a cargo	QNT:XB<
a carico	F5I8f@N
a casa	QKH[9[=
a case	=8F>@m8
a cent	<VRHaB>
a certificate	JAKDUJc
a chara	PgEV<B.
a charge	_>eA;FD
a check	SG6k@B@
a cheque	SM@o'7+
a chi	K@TG@b;
a claim	H]X1S<G
a close	MdKGJC;
a cobrar	9;HdVD>
a collection	kFKGBM=
a computer	@ZOHaH9
a copy	UITV0NT
a courtesy	<>[@WWS
a credit	<ZGXYA,
a cuenta	aFH7KDA
a current	Br?MHK7
a different	GP[<ZGM
a direct	RCL?[G6
a disposizione	=YJN<DX
a domicilio	WUMZ?K<
a días	aUMJ>MI
a euro	6ETSV[;
a febbraio	IIaKDKE
a fee	AbA@<RR
a few	QPV<TMI
a final	V^ET>L5
a finger	Z0]C[D7
a first	CFGa?BQ
a fixed	U^RHCK9
a form	UNHY=JR
a fortnight	VXR4U8E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J?@bd5
a full	AWI8AR]
a further	GPl@TE*
a gap	aD;K^F8
a giorni	e@VA<D<
a glance	@X[JDIK
a good	^7[W?;L
a grace	J<dLFMB
a h	KMTZ9FS
a head	bEB9RZ6
a ingresar	nJL:9DD
a la	aBUPHCD
a las	ZGNI@=W
a late	UaKHMF=
a list	HCL@JMc
a little	;KCQ4aX
a look	3^>@WPI
a los	I4ANXBf
a m	DZK?WFQ
a mano	LZL@>GO
a medical	:bJD[F?
a member	Z@OUGMO
a meno	S4gH7J9
a metà	XRBA;=_
a mezzo	S=eJENC
a month	/_aILP<
a month's	A7DJ@Gf
a más	e1Xa"=0
a name	7?JFFVc
a new	EsR6%6L
a nombre	aaMH:J?
a notice	cXEKHLD
a nuestro	fEXF;J>
a pagar	l/D5MAA
a pagare	gLK?DJG
a paid	9RcFYHB
a partire	?]PHCLO
a pasar	fHDI<MK
a payment	X4D=VBX
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	=@I[?GS
a photo	MHG>@?d
a place	i=734,a
a plan	TRZHAO8
a plazo	4^A=7?c
a posto	)?@GsI;
a prepayment	m;KFD>:
a presto	Ka@G<VS
a quarter	EAPJPa>
a questa	=UZY:F?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	R9XURH@
a rate	kFL8AGB
a read	XDJA^K<
a refund	9HD,eZU
a reminder	IZB=RGT
a restrict	bKLLJND
a review	^UEC6@Q
a s	k@R?J??
a saldare	hLIC=IE
a saldo	HCI?bG=
a second	ZEAO3aL
a service	>OZHDKU
a short	=OHYE@[
a sign	]<ODD>Z
a single	8c8S^NB
a small	eW?87J?
a special	YWDPAD<
a student	VGED<G^
a su	+YXaO?I
a summon	eIKK>IB
a sunday	[CDAZK?
a suo	FAEiIAL
a tax	N=KDBaX
a tempo	IW8DUHX
a term	IJbJFJG
a thing	8UTTRIF
a ticket	aWJHA@D
a tiempo	P5BC^HZ
a time	I@]HHFZ
a todo	U?;_KFI
a travé	F@WGKMa
a tu	<:a@UDY
a tutti	V4W=8NY
a u	aCOEMGI
a un	?XQUHFJ
a usted	PEaKDLF
a voce	=N_KGKP
a vroom	R@IAOWT
a wait	GYTZIJ:
a warrant	kBJE9@G
a week	DF<^OIS
a year	&Qo8TP>
a zone	W?EE]D:
a ¤	<>UPJ]S
a été	R4.aVBW
a ⏎	?LDPI@d
aalst ⏎	VTIFKW=
aan	SQN]>MB
aan .	WVEE9JQ
aan :	EGRQKa?
aan bij	PLD^>I<
aan de	TFH)UCZ
aan euro	EVULEL>
aan het	WMD<YCI
aan huis	[FG@5G_
aan je	ABAbUIE
aan ons	X9QLQCN
aan u	>HKg:HG
aan vast	D0^A;aU
aanbetal	aGEQ7D?
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLFNA
aangetekende	OLZLPL>
aangetekende brief	aOQMCM@
aangifte	L@ZRVG<
aankomst	@@ABXDd
aankondig	aFIFNJ@
aankoop	8ZD<Y[7
aanman	Q<?BcJ:
aanman ⏎	dHIN<OM
aannemer	EBDGDFg
aanslag	P:FL_93
aanslag inkomstenbelast	UIK]5HG
aanslagbiljet	_AAQKE>
aanslagnummer	[FDJOF?
aanslagnummer ⏎	_GHNDF?
aansluit	OD=DaM>
aanvraag	aMCR4<[
aanvragen	WBOHWN?
aanwezig	46DS??h
aanwezig :	8:@>B@k
ab	KJJ?GTZ
ab .	AJaI:?a
ab :	%U=4j<U
ab dem	EaRIF@U
ab erhalt	gKBHBLB
ab februar	d;@HYB5
ab uhr	;+AR1Vg
ab ¤	33V0Kn,
ab ⏎	YW3ME5C
abajo	kEJF;K@
abara	EQNW4DX
abbey	K@CTFG]
abbiamo	HA8S[?a
abbiamo ricevuto	B:8A[I_
abbonamento	7cX1MZ"
abbonamento annuale	:Z]EAC>
abbonato	V7O>V@R
abbraccio	E2V9N@^
abbuchen	gCWD3JC
abbuchen .	fDYF6KF
abbuchung	bCZ5H??
abbuchung :	OUO@UIC
abbuchung ⏎	_KOIBH>
abend	]=SZ<JD
aber	c:YDX:=
aber nicht	;eJMBLA
abernathy	^P@@QEN
abernethy	P<^b7E@
abernethy ⏎	QB]Z?ID
abfallwirtschaft	Y=G>W@L
abgeben	XSF<2>T
abgebucht	+IT3lBU
abgebucht .	)1F7lG^
abgegeben	71>S:>i
abgeholt	ST@9R;O
abgeholt ⏎	RU@;O<Q
abgelaufen	Z8ABXHU
abgelesen	T=3<dHL
abgerechnet	g09V893
abgeschlossen	*R^BkJ7
abgestellt	A>FGFHf
abholung	5MLaXBH
ablauf	HdL>I>?
ablauf .	9ZeG?J6
ablauf :	EfBJFN=
ablauf der	S<QJ?M]
ablauf des	YR>KIFS
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;O2O8
able to	Wc;O2O8
ablesung	D:R]GFY
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RTaNIC-
abo bis	I@cNMNC
abogada	dBBLBOV
abogado	]AOJ@NY
abona	V553l?2
abonada	=]X>ZI7
abonada el	@a@EUJ>
abonado	9cFSO?N
abonado :	>[;MFI[
abonado ⏎	DUOSaJ@
abonar	a;?.R[5
abonaremo	9?Pl5E=
abonará	:GF^9=Z
abone	lEDB4JU
abone el	dJKIBNK
abonnement	7pa)E54
abonnement est	?NaKTFM
abonnement loopt	KUOLUN>
abonnement op	B7fI=HC
abonnement se	>aNJCJ?
abonnement ¤	aH@CKKG
abonnement ⏎	IYZG:J5
abonné	UMg9;FD
abonnée	AS]LFL?
abono	S_Ja'1P
abono en	[DLb9I>
abono joven	?m6CCB8
about	"Y@OW?m
about .	Z<JO@YT
about a	<aSW=>I
about february	3@K?d@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CX<BC@_
about your	=pSPL:"
about ¤	@Y9??La
above	cWD%CXD
above .	cDTD?JP
above the	ZDC8<WU
abr	B<F?:aR
abrazo	6RP:Y7^
abrazo ⏎	;OPDbEN
abrechnung	YG4^G><
abrechnungszeitraum	TB:YWK:
abreise	=HKCaGR
abril .	TUWMKM9
abril de	KZLK>AX
abrimo	?KFKLaQ
abroad	8a_V>T>
absagen	8<RVBJc
abschaltung	eEIF=KH
abschlag	V6C-fE7
abschlag beträgt	_D>EQMB
abschlagsplan	8GE?lIJ
abschläge	L;GaP?I
abschläge ¤	TG>VOIA
abschnitt	DFC::=g
absent	U6V9@WS
abteilung	SX=GBEP
abwasser	^LNV9ME
abzug	mDKJ,=P
abzug bis	jKJE;HG
ac	[=L=DEg
acaba	:fP8S9+
acaba el	=aY:891
acacia	6OVU4ZL
academia	^8=RVV3
academic	K6=X;Ad
academic year	N:=Y=FU
academy	YPCX;?H
acc	b;D:T>C
accept	F"XfcS=
accept .	QJX];H>
accept a	GE_ZBI?
accept by	;ILU?bK
accept it	T;ENI>^
accept that	@FLaaL>
accept this	:IG@RaV
accept your	=;AacG<
accept ¤	iGKD?CD
accept ⏎	ICK[VD>
acceptance	=;I_G^M
accepté	XRB:MDR
acces	LnD;N64
acces to	XUTCVJ=
acceso	Z]ND9H:
accolta	Q<D^OI;
acconti	fBF9MJ;
acconto	W9?BYA7
acconto versato	SKM@VKC
accord	CDCC8b[
accordé	QXCa@M?
account	N0E^g>F
account .	>_B]])2
account :	H8KZWAL
account and	6?SOaaL
account are	?XU]9@E
account as	[8DaHJG
account at	CV=K9Ib
account balance	4@J%sEE
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaG@
account ending	K=W[NGK
account for	[NS-T;G
account goes	iCM?@L>
account holder	a9K@7Gc
account in	HFJKX]:
account is	M-7HoN;
account number	TNF."Ho
account of	C<K0[>a
account on	E2DVmJ6
account ref	eJNK>IG
account statement	@EHD=Kk
account that	B]@^@I>
account to	n:F?7C<
account up	eEGRGK@
account we	A>>_TNU
account with	Z=M9TJL
account within	IJL[PL?
account ¤	kGJP<E/
account ⏎	R?RD:4l
accountant	YWL:HF_
accreditata	7IJfUKH
accreditato	6@Di<JI
accredito	0=Bj/BO
accru	[AIQ7EP
acct	a4:>b;,
acct ⏎	aGHLKDC
accu	T^G<N?<
accuson	BCPEcN?
accuson réception	BCPEcN?
accè	HS[ATE:
aceite	K;A=QE^
acequia	bG]G7JC
ach	<<dQ<K^
achat	W[F6MS5
achebe	RRRKV;C
achebe ⏎	V<J=XEY
acheté	<aJ@:X=
acheté le	FbHIDEG
achetée	6b<J:a6
achieng	a?F>EYG
achille	:IQF_FY
acht	LTHNaV9
acht weken	>ZLUXGI
acht wochen	URHL[L9
achter	PK<5[VG
achter de	GVGAS[6
achterberg	IhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>C]FV
achterstand	X^BG9NH
acknowledgement	=KL;aLb
acompt	Q>=SYB>
acompte	]9;a7L9
acompte de	QGHY3VB
acompte reçu	aJLV4LF
acorn	R7APT:V
acorn nursery	??F<aD_
acqua	[QH=FGW
acque	QDJFZL@
acque del	QDJFZL@
acquedotto	B?CeN?S
acquedotto del	LGIdFD:
acquisto	[^D/5?]
acquitter	wCE@0G?
acquittée	)ZA3uA;
acre	YgF<;G9
acros	Y9G>;aQ
act .	U<IK^NI
act for	J;J=;_]
acta	@5A?WEh
acta de	<>HFWKa
acte	RLCV=VN
actif	T]PC=HG
action	@0@a]F]
action is	=F@AWIa
action need	9HLaUHC
action ⏎	=ELRBMc
activa	8L[D[IQ
active	]dF>FA/
activity	E@C<FQ^
activo	=]JIaMJ
activé	F3fGY@F
actual	Q>mR,DL
actual :	I<eJFLD
actual ¤	a?DJCNV
actual ⏎	a>VJ?Ka
actuel	D?aKGIY
actuelle	??aJ@JW
acuerdo	I?PN^JG
ad	M^J:GKO
ad adempiere	dJGJFNI
ada	Jf?E3HO
ada lovelace	@iAH7LB
add	sE>;0_:
add a	H>GT?aG
add ¤	f?A?K[7
addebitata	;=iJYMD
addebitato	/WEOgHB
addebiteremo	>FhJGF?
addebiti	7J;A[HX
addebito	7-a5u?4
addebito diretto	L<BBaID
addebito il	>>dHQIF
addebito in	HJUAcF:
added	f?UW:AA
added .	fJMI=JF
added to	dC]S7H:
addition	HGM@JNc
additional	aAB9WC@
addres	,a2KI[_
addres .	<IFLaHU
addres :	SCGBLJa
adempiere	dJGJFNI
adesso	[?dC@M=
adeudo	aKJIOMA
adeyemi	EKFOdPH
adeyemi ⏎	?PKDcKN
adhérent	POOMST5
adhésion	@QaHSL<
adicional	_?TMRO@
adicional .	Z@UNUOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	b@?NME>
administración	S4L5cDK
administración :	DIDKeLO
administración de	NCZ@MKW
administratie	WVL=RF6
administratiekosten	QII<YLE
administration	MEO;6Wb
administrator	REPa9FD
admission	Y*;8WN]
admit	T[@<97N
admitt	D9HEZ>_
adre	WXL>5FQ
adresse	U@XB[G=
adresser	H?aGEKM
adriatica	8EHU]IZ
adult	9i2]PK=
adult ⏎	6UHPXSO
advance	ZNa^?35
advance .	MFeKEL?
advance and	T>a[KM@
advance on	CcFEXJ8
advice	.QHx-:>
advice ⏎	%LLw,?G
advise	IaI?<HG
aert	BH;Oa>M
aert ⏎	EK<4^?P
aeschlimann	aRUB9M7
af	7dO2a/J
af .	NTO*S8U
af op	;g@;W>D
af te	b7P>SD;
af van	2[Q6ZJ<
af ⏎	7Y:>6D_
afbetalingsplan	dFDNEOJ
afdel	9NZRaJ;
affect	A97<>Ct
affect .	87D?BHo
affitto	fDN>1CH
afgegeven	DaFAKCG
afgelopen	KaOP=I=
afgeschreven	a?ICAHQ
afgeschreven .	bCFF4LT
afgesloten	[?=BLD]
afgesproken	IfGL:L7
afloop	SZTM@KF
afraid	?]a]7H3
afreken	K=GW[F4
african	ZKKS?NL
afschrijv	*;f>bAI
afschrijven	d;==WF;
afschrijven .	_=?>XF<
afsluit	^DJFRJ;
afspraak	;ZGDaDP
after	cbJ87NF
after .	KQD<IRa
after april	KaTA;;S
after days	C6aaCJL
after december	XNIV>a1
after due	iJMD=NC
after easter	LTZJRG8
after february	Da?>?WV
after it	aSIFAME
after january	JJA7GfA
after march	a_63NU<
after that	Mg[;*@M
after the	T<YLNKP
after this	YHX>MQA
after which	PaJDQI;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9a
afterward	RSM96DV
afterward .	a?:>?<d
afvalkalender	@@B>S=b
afvalstoffenheff	JCE7cF=
ag	T=EAVGZ
ag ⏎	RN;M]PJ
again	STH9O1a
again .	Pa[RJ@8
again before	8aLC[KI
again by	7<>VTGg
again for	PR]GAI>
again from	:9I=9Sj
again on	PXD:GHX
against invoice	9[KVWK?
against the	4XUGGMa
age	B?I7FTm
agence de	K?][EZ=
agence du	;FS8Q>a
agencia	e>3[7CH
agencia tributaria	BKLdCL?
agency	PHCTQ6T
agency .	fEIEPL7
agency ⏎	JPHWS9K
agenda :	^XQLBL:
agent	NDFTNc5
agentur	@JQIMNa
agenzia	fCITFC4
agenzia delle	SHGb9K@
agenzia di	P?YDXKH
aggiornamento	@aD@>FS
agm	bBIGA9S
agm on	aP:NR@I
ago	@cUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;bFF@FQ
agre	RQ6d2&T
agre .	-H@TQBf
agre to	FZIJQ?U
agree	bE<LJOI
agreement	8hY<H2P
agreement .	^G[GEM@
agreement come	;fRG?K:
agreement has	E>aC^OE
agreement is	GYW=aJ2
agreement sign	9SEG@G_
agreement ⏎	?eH,24[
agréer madame	>TJITNY
agua	B3JgT<F
agua del	;KGhHIC
ah y	JSZGHC:
ahead	KFW;UFV
ahead .	9MWOVGU
ahead of	F4[<]E[
ahmed	C_DKDZ4
ahora	W8OAWJT
ahorro	;UDS'>f
ahorro ⏎	9aR=<FY
ahí	NVQAWB7
ai	GFQ?X>Y
ai genitori	a=PERJ>
ai sensi	TIUL>MX
aid	@b:@YIJ
aid at	IoKKIC/
aide	>CEh6SO
aids	B_IEOV=
ailleur	@_NMLJC
ainsi	L:_MHWD
air	TRB8KLT
aircon	aXTH@K?
aire	I4M9YA^
airport	=LGIgGE
akela	dB<:Q=M
akkoord	NA>BXE[
akte	C]F<bH?
aktenzeichen	?@EaQDT
aktenzeichen ⏎	HBJ]OD9
aktiv	@aXA@@A
al %	JHLB<bD
al .	C7I[LXX
al :	]LJG4Ja
al aprile	^^IH<D7
al año	<<^AOHW
al banco	WVOAQG=
al betaald	cZ<O9LA
al cobro	=fT?FL8
al correo	N:eGHL=
al corriente	K8?BNEa
al de	MW>M4aT
al dicembre	?9FOTAc
al día	VC;AQJ]
al een	DAPJaLH
al febbraio	FXQ0)aO
al gennaio	JQGI?.a
al giorno	<bSHDKC
al giugno	GZKEaE0
al luglio	BbLGCI9
al maggio	8EaD<GX
al marzo	LLY>LKP
al mes	1eSO53F
al mese	,Lb].W&
al numero	3>WGdF3
al per	[>E::C^
al più	K.Ta@BR
al vencimiento	@]XJ@L>
al ¤	A@@:I>g
al ⏎	WYGD,*b
alan	BQDW?F]
alarm	AjP-J2D
alarm monitor	IWRGHK;
alarm ⏎	ALVB=A]
alarma	OLWKRM@
alba	<XRJBIY
albacete	SSJU?X<
albert	VLDD]K>
alcun	4YG:RG^
alcuna	;ZBRPMZ
alder	eUJ<.<T
aldou	^KYQ;@@
alert	?CGFXd<
algemene	XLOY=DJ
alguien	R5Pa8JU
alguna	;9_LZNT
all	+EBS[]W
all .	HI?M?0i
all at	[VISW3,
all day	BRIHC@_
all in	V>]FBTI
all member	H?H<VG_
all of	?.TXTC^
all paid	3W@^R:@
all set	E9L>@If
all staff	8^<_;CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4]KKcMB
alle	A7P5OSn
alle .	CWO8-8f
alle gute	?=J[;Ga
alle in	@>GIXF^
alle ore	DKID>Gb
alle stesse	HAhMJL=
alleen	7>K5ZU_
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	fDI?>LE
allegato	z<@;3EH
allegato .	kKDI@JI
allein	CaKLHK;
allemaal	ZNEH@IW
allen	e8[?EH>
aller	>Rd:?JR
allgemeine	@LAB[GX
allo	RK<7Q?[
allo sportello	INL<SHZ
allocataire	TSAO:FU
allocation	;MG_;JV
allora	;aNJALJ
allotment	NZ_IH8E
allotment plot	WF^GIJ:
allotment ⏎	@^OZ+BS
allow	D^=dA4J
allow until	=ALj9D?
allowance	CMOqC=%
allowance ⏎	LAK^WF9
allée	HXHaJK<
almacén	LCMLV?W
almenara	6XG?gG?
almendro	^=LG4H_
almendro ⏎	X@PJAKX
almeno	I:nJIJK
almeno giorni	HKaNFMF
almost	4p:7]?4
aloi	aRQ>1CM
along	OgPW0J+
along with	MaM]9I8
alor	]ZW<7B3
alpina	MMV@<Ga
alquiler	TFT6KEW
alquiler del	gRBGAKB
alquiler ⏎	[TICMJ@
already	F7;TWS]
already .	EQM@aTN
already paid	aSFQ5EI
als de	S:TWOK<
als gegenstandslo	WED=aGD
als je	8I[B<ZN
als tage	WCK^>OE
als u	A]gQ7A)
also	rIWNH1*
also bis	ZaQ;=>1
also nicht	HO7^YNG
alt	8<C4n?:
alta	EaGL>IT
alta ⏎	LV8[MBK
altdorf	]IPSMH=
alten	0CTB?>f
alter	DQH>RJ[
altijd	M'Z=BBa
altiplano	EBYUYL>
alto	X=AMFJ[
altogether	j;XG:D<
altri	DK^IU9H
altri dodici	E=iNLM@
altri mesi	9Y_D9A8
altrimenti	]JO9PR<
altrimenti il	SO?@RZO
altro	<G_K]BE
altro .	9;FSaKZ
altro anno	=2wI;J8
alumna	JINWX=A
alumna :	XDFAVE;
alumno	m<J9DCC
alumno :	S?HBXHR
alway	HI[VA7Y
alway .	M0aSHA[
am	=S:ROAj
am :	>gFNE8C
am and	9AR;>Ao
am auf	EBHd?KC
am aus	K_DY>E>
am b	8nI;@I1
am bei	BTRFbMC
am dienstag	99VBD[X
am donnerstag	=QTHEJY
am ein	DCB=ZG^
am in	@<XIJLd
am ist	A7V?]JV
am markt	GPXD[@F
am mühlbach	WGJJ@N[
am on	B]<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	VEY@U:J
am schalter	aBKB;FW
am see	IUP=^G8
am seine	IaFKGMA
am tag	:bYFDH9
am to	E1?G7Mp
am um	_L6M.CT
am und	aSOH>LD
am von	4,I2nGa
am ¤	OBK7aB[
am ⏎	H^:?QCT
amalgamat	W<D6a8N
ambulatorio	a/66F<a
amend	<?dDDK[
amende	FEUCX^8
amende forfaitaire	eHHJGI@
amende minorée	fIFJGF@
america	@]KCJWJ
america ⏎	KaMNML=
amica	SS?YQF;
amici	5aPE@WQ
amis	X9SZHA=
amm	_FFG=IS
amministratore	SDQA?G]
amministrazione	G?YE]LA
amount	GAIkWA;
amount .	aLLUANB
amount :	3SZ[L<X
amount by	qAKR3D>
amount due	OBFaLB@
amount is	;>Ga_H3
amount overdue	dNMJCLJ
amount owing	ZLM=OL@
amount payable	XaKPCI-
amount receiv	3IM=nK@
amount rs	XYKJNI<
amount will	9GIXeJ:
amount you	GIO:bLK
amount ¤	E?CaV:L
amount ⏎	b2@Y?LM
amparo	1a6WZAL
amrani	V[XT6H<
amrani ⏎	ZYRI=KD
amt	bIQX(V/
amt für	MTB_8>7
amtsgericht	a@HRNEG
an .	FGZYZ9?
an account	T[;;;[=
an alle	[YK945L
an au	C?IKaNG
an das	H=YTZH8
an dem	U4ZRKHT
an den	I4BJ[F_
an der	RXD=M5Q
an die	YV@;V9R
an dies	:DGHIcR
an email	D>aNMMS
an end	JZPLI7M
an engineer	CRWGD@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	:<=R5]d
an ihrem	<g:W<F2
an initial	eHNFGMI
an instalment	aCXFKOD
an invoice	O<F@KaK
an offence	EgNJCCG
an sie	7>Mj>C<
an uns	UYCDXD8
an ⏎	M:bENT9
analisi	@BNFYH^
anbei	bEM<JEE
anche	@ZbBFMF
anche per	=4hB@GN
ancien	BRFB8Ic
ancora	jEBAX<:
ancora fino	@9GJfI<
and .	U/QRG<X
and addres	G>LEGHh
and after	>]XEE]6
and again	K;R>_?N
and all	?DPZ_7D
and am	DGQ??Df
and any	]I>YOHA
and april	]>@@/SX
and are	[NWPSD<
and as	?]]M@M:
and back	J>I>SYU
and benefit	;FHLJIb
and bring	CaND4:Z
and by	P^IJET?
and can	X9DC?Gj
and collect	=0ZDaMT
and come	_BC7T>S
and content	>?W[ZK9
and cost	K=[UR=L
and december	P-KHO7i
and don't	[3LGVV5
and ends	:f1EXDS
and february	#@:5Uag
and final	TSCQVB=
and for	7X:FTHa
and get	5>@,4uI
and go	]>NC]J9
and has	f?SB=HP
and have	bV5G5SJ
and i	aCO[6<J
and i'd	@YYY=GH
and i'll	W.IgLX.
and i'm	mHD>AF9
and if	Y6[@^=6
and includ	X^e08@*
and insurance	:VFECXY
and interest	f]Q67F1
and is	e>jT%8M
and it	X?LLVIO
and it'll	CGZRD_:
and it's	QbSQ8F4
and jan	cEM;6^?
and january	F->L1Vg
and june	83bFeL7
and keep	ILWE?a9
and last	Ed<GAML
and let	:_LYKGH
and look	X>SHHYI
and mail	RcEC;HF
and march	83O*SSu
and may	Y9WB@_G
and mr	aUC04:M
and mrs	?Z?OWRI
and must	HUG[J[4
and need	X2R6;@h
and never	kULC5I>
and night	XWLKKT:
and no	NdG2QS<
and not	T[O593S
and noth	VA>U_=M
and november	Q7GVWCT
and on	J>=aC>[
and only	H;R[YAS
and open	KAIE<Df
and other	D<WKLLd
and paid	;DKHgGK
and pay	UJK1)fD
and please	OB^ZJK;
and pm	>FTHIHb
and re	R=[F7TV
and remov	YJLHSG@
and renew	H0bMBKN
and reopen	;?YCVYa
and return	SR789X]
and roll	K9gMMNB
and runs	6eVGRK5
and send	Ga@*a6W
and shall	9QZZBJS
and should	5BHuO77
and so	XcHRM>%
and stop	;WCI^<O
and take	IZM_NN&
and tax	CGMFKJc
and tell	6Q>UQ?]
and that	NCV=Y;Y
and that's	8bCTa9%
and then	VVT@S-H
and there	?AGKY@]
and there's	A;M?JRg
and this	M<FJdKH
and two	GYO?^B:
and we	VX]S>FA
and we'd	Tf>F>M9
and we'll	N;N@+uD
and we're	;>U^@Fa
and will	%:VfZNZ
and would	f<ERFI>
and you'd	P[R@@AN
and you'll	=W[?-E_
and you're	IWZa/;A
and your	Vf14VDD
and ¤	_8j_;21
and ⏎	hHL;G:H
ander	bDZ2E;I
ander wordt	W@eDBL@
andere	RLK=[DJ
anderen	II8AaVT
andernfall	]V[=7A/
andernfall wird	OaTB>I9
andina	]DOX5IS
androhung	dKBLEOL
anfrage	H?aCBa7
angabe	JCDFJJa
angaben	B?9>RJb
angeben	eDIDLL<
angebot	"G4.,xP
angebot nr	-4C8:ka
angebot ⏎	8AD?@g>
angekommen	MCITaC.
angekommen .	UH6WXF6
angela	@C[JUNV
angepasst	DPDY]I:
angler	AHKB;<a
anil	UTI<SAL
animal	]dG706I
animal servic	?eJGDEC
anja	QP?YVHE
anke	aY@X%?Q
ankündigung	cCFH@JW
anlage	aWJV<NE
anlagebetrag	4fW@<S7
anlas	ME[HYN=
anmeldung	>9]9T^O
ann	QJE>JAa
anna	;cJG@GB
anne	]SHK6CT
anne ⏎	XaLV<LA
anneke	?@@;X=c
anneli	ba-P@C?
anneli ⏎	O_BQS9@
anni e	IBdOJOJ
anni ⏎	HC[G?JZ
annika	IXE>A5^
annika ⏎	[XJT>DF
anniversary	S_LNJL>
anno	=:iAXQJ
anno .	I?jDTG1
anno a	OSTJ=Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LCX@Z
announc	U;B[EWK
annual	BLR6PEf
annual assessment	hLMIAL=
annual benefit	HFL?ILa
annual fee	f1G8YZ)
annual general	>OYDGL[
annual leave	@YBdBK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	QeSG><<
annual premium	RIZB7KX
annual rent	NaAFBKG
annual statement	4@F52Et
annual travel	AL9LAXY
annuale	UKg9=7+
annuel	RbS<M@3
annuelle	LGX1UOU
annuelle :	S5a7THS
annuelle ⏎	:=UG@Gd
annuity	6LMi?LJ
annulation	<:?VNQ^
annuler	@RIAHaU
annuleren	X?JE.Bc
annullata	9A>?qH?
annullato	<:0ee?5
annulé	4/TadCN
annulée	F:=7bBP
annulée le	8LMIfNK
annulée ⏎	5KIGkKD
annuo	<RcDIIN
annuo ¤	<>bKUMJ
année !	?<VC?Gc
année .	J[ZIQI3
année et	?NVLKMU
année ⏎	VC>VNKU
another	@an7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	WGQDaB8
another season	>aVLILB
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	eLGHGH?
anouk	VZKR<C8
anreise	GA=<U<b
anruf	<^[B?Y0
anrufen	F=ZHKKZ
ans	>a:a<QZ
ans .	;GN^YUK
ans ⏎	AXI?1Na
anschlus	]VEFE[:
anselm	BYNU^A9
ansonsten	?AcFDa=
answer	BFLK2Ph
answer within	UP[LHK=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hKaJ5E5
ante del	]HT["PI
anteil	R3Q8^8O
anteil ¤	K@=>e?=
anterior	]LO6LOI
anterior .	_BP@OJ=
anterior ¤	VFVASJ9
anterior ⏎	NKNE=N_
anticipación	NPcH=J7
anticipación .	SVRKGL?
anticipación a	AGfONOG
anticipato	XEWHNK?
anticipo	RGg;PD5
anticipé	Z_>MEHI
antigüedad	@BHbUJ8
antiviru	.]]D2Aa
antrag	<W>^C2T
antrag auf	Ma8Oa<+
antwerpen	Y;KA8Gc
antwort	:EQABBe
anual	iDf7>;1
anual de	[<]LBK>
anual ¤	:Z]FRG:
anual ⏎	>T]LHN>
anualidad	:FeMDMR
anula	CGTWXM?
anulada	.68TlBT
anulada .	7IFaaMC
anulado	<D<AmHC
anwesend	=ADH@Fe
any	:O><ToM
any branch	yGE=3<2
any change	B>XaZMF
any day	:=PbTAB
any more	>JB;_<a
any of	;RKYUWE
any other	E>;MJa^
any paypoint	q@GD5H@
any post	e_DB4F@
any shop	XXLGFU=
any time	DKJ.RZX
anybody	Bo<R3<L
anyone	N8@MAjJ
anyone who	J2LS=aR
anyth	FD=QX?Z
anyth .	".@@gBm
anyth and	E8@b9N^
anyway	I]QGAN>
anzahlung	h,4LLE"
anzahlung erhalten	aHJ<GB@
anzahlung ¤	XD?WW5:
ao	@FRd<LH
aoife	MP_TOD9
août	J^NQT=:
août ¤	PHFZIE=
aparte	I>OFaI:
apartment	CVW@LSK
apartment ⏎	MJ]F?FR
apellido	EbB?8DP
aperta	lE<@1BE
aperti	YMBM?^@
apertura	A@]EYW@
apk	2c9CECX
apologi	4FL^SG]
apotheek	R8HPUFD
apotheke	9F>c:[?
app .	NMUc8JA
appareil	8V^H=ER
appartement	cE7SQ;2
appeal	BE9"lMS
appeal .	MUG>IaN
appear	U,@5ZRY
appear on	a8O<[C4
appel	d@Q9PE?
appel de	jGA<KG0
appli	NaUBO]1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XY
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	,;D[5Mr
applicant :	7=Fa2>h
application	KP;M*Gh
application for	gHJ2FEE
apply	@URL8aK
apply .	4:cWNc@
apply again	^FC?AJV
apply for	SaVW04;
apply from	L:BBK[]
appoint	5:VHIFk
appoint my	;@KJJGh
appointment	=?C0"Tz
appointment .	B>KHDGe
appointment is	FEFJDHe
appointment on	B<LH9Kg
appointment ⏎	HDHLILa
approv	3=BvJTF
approv .	B6CTC[c
approv on	VQIW;IN
approv ¤	3AKjUB8
approv ⏎	6KGlP99
approval	I]DPPX8
approvato	J?A>PFb
appuntamento	CMKH<Jb
apr	NE7HJR]
apr .	5HHXSCY
apr jun	j?HAFI:
apr ¤	ZHIWEF<
apr ⏎	S[=6RKH
apre	<VaK@H<
apreciada	P@TY;MT
apremio	cHHJCLG
april	HORO=8c
april .	0XaQL:U
april :	+CF8pGc
april ;	a;IDEWF
april and	>;R/hZH
april at	K7]IMM]
april en	LXQKUL8
april if	8EVIDM_
april in	;0UDHZa
april to	:DAY<Ue
april your	@IZW1DW
april ¤	a4IQE9O
april ⏎	@SVO,:d
aprile	:VV5<Ma
aprile .	@ZVA/AQ
aprile e	MMaMGN@
aprile ⏎	GMQCT]:
aprobada	NHQ@ZL?
aprovechamo	G@[OYOK
aprovechamo para	G@[OYOK
aprè	a[NV@G(
aprè .	@ARJ[IR
aprè la	cNQM?L@
aprè le	EoDHJ>&
apt	IRR?RKT
aquarium	SGA;QHU
aquarium .	RII;DIV
aquí	XCS=EXO
aquí .	_Q@H?a:
aragón	<?RVULX
arbeid	XZ<BT4F
arbeit	FT:ONEZ
arbeiten	KP:BDFc
arbeitsprei	:eO4M9J
arbeitsvertrag	?i<>AHF
arcade	@OMZNaA
arch	M@EGRKa
are	VYI=>IY
are .	JBTNP=Z
are a	CO?;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XUAH6
are coming	>8YJIGf
are due	V2CR&3f
are entitl	4XKYCKZ
are free	3XLC=@_
are given	W@BB]CH
are giving	6OEHXKW
are going	;SFIIc;
are guarante	QZWOKI@
are hereby	d8KJ?JP
are in	N1La_C?
are includ	JQGA[W9
are kept	VVODB<R
are no	8Y88a7T
are not	HF]O_4J
are now	]>]EBFI
are on	Q']6S>b
are over	FcE?X=9
are paid	ZRD;Q@L
are payable	W;QU3?O
are protect	6_>@<@[
are ready	RNJ7T:Z
are requir	]OBW3?M
are review	FHaOXN;
are send	:;Tc?VJ
are still	LESL]W/
are the	<8Za@D^
are to	FFXh8BA
are up	Sj?LCJ7
are you	8VCG=b<
are your	YCY=MIR
are ¤	h=>1^J+
area	=DUV2_^
aren't	L]@CX=G
arequipa de	;KYGYMN
arequipa ⏎	[VKG1EN
around	9FIETHd
around .	VSPK@CR
arrang	aQ@3;Aa
arrange	Ha>BSCN
arrangement	OD<RaR2
arrangement .	B;GX^U;
arrear	f-CZS<%
arrear of	A@MNfIA
arrear ¤	cINZ6J;
arrear ⏎	cKLDDMB
arrendador	UUTJ@MG
arrendamiento	@[TJRL7
arrendamiento de	BQXLTM@
arrendatario	AUSMWN@
arrest	@>HFDbV
arriba	HaLH7UJ
arriendo	FgRA8G-
arriv	8?Hca"Q
arriv by	W8DO2C]
arriv on	,P8Pf2H
arriva	9H[eI?>
arrival	D2BW/6m
arrivare	]<MB6DV
arrivata	U7MQUX4
arrivato	KQ:PYHQ
arrive by	Q8Cc6>B
arrive à	:cN?;FP
arrivera	C[O]@M?
arriverà	A;G^TJX
arrivo	I;:OL<g
arrivé	E9GY[GP
arrivée	5MHHOTZ
arrêt	O6^HFB[
arrêter	M9oM7>6
arrêté	MDHC?Lc
arrêté au	MDHC?Lc
art	PMWF?BV
article	TQRB=FT
artigiani	C=RRFBa
artigiani ⏎	PME@:G^
artikel	HRQR=]6
artisan	GE[IVU?
artículo	?TWLRKB
as	Z3FDg<Y
as a	D;NUfGF
as agre	PV=WA>K
as alway	F)baECX
as at	B;F,1Bs
as before	J%>7l9Y
as ever	A=[LHFb
as it	R,OYO:[
as last	S[@H^H4
as long	?NW:W5_
as much	?aIGBEQ
as normal	=;E@KJi
as of	TAW7aX;
as on	D<LD^LQ
as per	[OU7V>B
as request	J1>:oF7
as soon	QFXE<ZN
as the	aQNY;Y0
as they	?>CA@Dj
as usual	R1>NK?i
as we	QZSQ->R
as well	J3abJX<
as you	H9FOhLM
as you've	JBAHdG=
as ⏎	hCJ7+FU
asamblea	IBLF=Kc
asbl	_IVY3M@
ascensor	Y+M5Z>W
ascensor .	[JJI?MU
asegurado	>PcTTE9
asegurado :	F<VXZLC
aseguradora	FcBOVD5
ash	bEKD7PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDSBK<
aside	B4BSST^
asilo	P@FD[BC
asilo nido	P@FD[BC
asistencia	:[X?XI?
ask	]XMT>H:
ask at	H]CUVE>
ask for	rNMF#G8
ask the	RZEY@I:
ask us	L=QVJ<Y
asked	B7J;l*b
asked .	PO>KWBJ
asked for	F-<Fd7b
asked to	OPaCc@)
asked us	TM49RBY
asked you	=CF7gJY
asking	+Aa:l8S
asking for	9KA?h?N
asks	RcWL38D
asks for	U]YF;E?
asociación	b;XE7HR
asociación de	eAPH9KM
aspettiamo	E8RAHEb
assembly	?>WHaTX
assemblée	Y>ZG=JK
assemblée générale	X@[G>JG
assenze	I?HFYMY
assess	ZYFF>EQ
assessment	e*BCPEZ
assessment :	R;KHUHd
assessment statement	aNNH9LQ
assessment year	?DMVMM[
assessment ⏎	a@FOHFI
assessor	B>KZCU_
assicurata	FO>BGLd
assicurato	UHNS?MV
assicurazione	WZG<MG;
assicurazioni	LYDZG=F
assicurazioni monviso	a6@DWJG
assicurazioni san	D[MZ?IC
assicurazioni ⏎	H^AF<JY
assistance	=gISC?L
assistant	JQC[?IQ
assistenza	FaTKCR7
association	H7RJhHH
association ⏎	VCQM[9A
assunta	RGGY<IN
assur	9Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMM
assuranc	ISNYKU4
assuranc ⏎	[^AG6H>
assureur	Te=BND7
assuré	=d[?RE3
assuré :	?aRCVJ?
asunto	CUSEd?"
asunto :	?VTFe?"
así	>SPZ_=&
así que	?a>PfA1
at	KMFD;Tj
at %	[f8HKK-
at .	T9I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	KH;?^LT
at am	KE?35Hm
at any	dR50?QX
at december	>SX9ADb
at home	IDL:=Og
at it	VJL]>HG
at least	P=hEALQ
at maturity	UHW[=I<
at midnight	9bCND^9
at mine	3TWAAEf
at no	L;R<Si?
at noon	SYP=LY=
at once	V;A]P@>
at our	NaOS(a:
at p	SEDH;YX
at pm	@HT,]0]
at present	2aA=S?a
at reception	cYGF9T3
at sharp	M@HHJC_
at this	A4>Fa^T
at work	BoIYE@,
at your	PG7[L6X
at ¤	U=z7CBE
at ⏎	:/LVRAi
atelier	U^X5?<C
atención a	L<VNXOW
atención al	MaNSMI5
atla	O6IU[4?
atla des	MDK3aCS
atm	:DDD?Ii
att	a5I9V>?
attach	cOINI93
attach .	k<E4GC5
attend	I53^DMa
attend .	?>I>LDd
attendance	C8GAIFj
attendiamo	gFM@:LG
attendiamo il	gFM@:LG
attendu	a6;8K>a
attention	9Ja?8dK
attest	I[C>ZC:
attestation	)j?J+:Y
attestation d'assurance	=_JH@FP
attestation de	<K@R<Fa
attestato	=l>B@E6
attestazione	6TNFiB;
attiva	WXO;CU2
attiva dal	K]UHBE@
attivazione	H;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f<C5N;H
attract a	]IJCXB:
au	HOMP3Rb
au .	b4LLNRI
au avril	TB?JYWM
au bureau	PEF?WDR
au comptoir	k>TF8I?
au delà	jc;@6A3
au dos	YRVF:FR
au décembre	M[9a0;O
au er	A7YG<X_
au février	;@J12h^
au guichet	VeIB<C0
au janvier	^BVEMN<
au lieu	5VIPKaL
au mars	C4Y7]AX
au moin	SRcKCL:
au même	==PEYJY
au plus	UIWX1HE
au tarif	DTSMWK?
au taux	X@^NDNH
au titre	@VLH^JB
au ¤	@=><8Cj
au à	=]WIELH
au ⏎	?WFLC>c
aubin	bEGFDLR
aubry	IOFCX[?
auch	aEQ?DAU
auch .	:G?Z?La
auch im	@;jG?K>
auction	NKNX<XF
auction on	M>H[:EW
aucun	>_/7[JV
aucune	JA>ZWHQ
aucune démarche	IA<aPEU
auf	QNHk;Z+
auf .	BPR>]BP
auf das	g>M_(E/
auf dem	dKFMK8>
auf der	[VKDNK5
auf die	TXEVCK@
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	%^;m/@:
auf ihre	XQLN:Z3
auf ihrem	8<>j=X=
auf ihren	B@@UR]Q
auf sie	^8S=A^:
auf unbestimmte	M9_KWKC
auf unser	nGE@>JC
auf unserem	oH;B;KH
auf ¤	DQcW=J4
auf ⏎	N:B^JGJ
aufbewahren	8_ABOA]
aufenthaltserlaubni	@o=JII7
aufforderung	[@@E:J]
aufgehoben	C=E@TMc
aufhören	NUXG:HN
aufschiebende	dLLM<OJ
aufschiebende wirkung	dLLM<OJ
auftrag	QDUP<aK
auftraggeber	XHGE<JZ
auftraggeber :	XHGE<JZ
aufzug	OURD=DR
aug	?ZI6>8^
auguri	3HSBP^O
august	=DBBV+s
august .	.GNNX5c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	]@aK@K=
august ⏎	D?<=@<q
augustu	Q5VZ6<T
augustu ¤	MAI^=FB
aula	O7B7BAk
aumento	H@ZVEKQ
aunt	3MS]4;_
auntie	U_I7K7E
auparavant votre	JBgOIMA
auprè	[IVINM=
auprè de	YJVIOM>
aura	>HX[Q8P
aura lieu	T?TFW;Q
aurora	=>K<E_]
aus	K]FVQL>
aus .	La8]=<N
aus :	9DIk;J@
aus dem	F1a:NBY
aus den	VZNLBN<
aus der	TCX/Z@K
aus und	CJYJaM<
ausgabe	9Xe9NE9
ausgeglichen	OB98gG8
ausgeglichen .	WDE>[L;
ausgenommen	H^ECNP>
ausgestellt	4m8768J
ausgestellt :	EjDGED7
ausgestellt ⏎	GbHJIE?
ausgleich	o=B2LB3
aushang	@^:N:>X
auslagen	gLJKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDKJL=
australia	7POW?ZM
australia day	B=QFFaO
austritt	2KhBODQ
auswei	EZPQ,8M
auszahlung	"=.~"P"
auszahlung ⏎	8T>d@C;
auszug	>QR747g
auszug aus	VaTJ?M6
author	8CKbBOa
authoris	=ZRCUFP
authority	Bg>VCAO
authority of	EAGWBLb
auto	QFY=]2L
auto debit	5BLIlKE
auto loan	b=B5JEX
auto renew	LVKAT2J
auto renewal	51iB]60
auto ⏎	GZ6V<FX
autohau	Oi61J9>
autolettura	VFBI=FZ
autolinee	U]DF<C?
automatic	9ZE=[NN
automatic renewal	?b5H7H[
automatically	Q<kPH?E
automatically .	XTZ?>AM
automatically for	?=iOKNI
automatically on	H>[F^I4
automatically unles	RAaNGOG
automatico	08pRZC/
automatico .	B[VEZL;
automatico ⏎	G?aKGHH
automatique	H7bBaF8
automatiquement	=DAZ1Ei
automatisch	IDa3XO.
automatische	=SW:b9E
automatische incasso	D2D>j=Q
automatische verlängerung	EaKJBI@
automática	+:vCLA:
automática por	>7kMIKA
automática ⏎	AFbKDJC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	)?Z<vD2
automóvil	LY@GVHH
autopay	/N4"|,U
autopay is	SCG?[C:
autopay schedul	-ELAs8>
autorización	C^A7ZMR
autoscuola	H]HHWM>
autr	N:RH[VG
autre	^dAD6F0
autre avis	fCHKDNB
autumn	GLT]P9I
autumn term	[>?W/DP
autónomo	DW:QWHV
aux	4GMXHKh
aux frai	gCV7FFC
aux même	>7XEBLc
aux parent	?ATI]HR
außer	<4NA;Em
av	VS8M2B]
av .	fX=A.GV
av ⏎	>KMd=IA
available	VZB3]G7
avant	V@UJ'aW
avant .	=_=GaCS
avant cette	S]LMFM@
avant l'échéance	V:cNIL=
avant la	J=jJ>K>
avant le	Z=TR"aV
avant les	WXUJ@MK
avant son	RaIOKKG
avanti	NEjG1G5
ave	TTBIC?S
avec la	NZ9EWZ:
avec le	d_;71;P
avec les	GPM=@[S
avec nos	2X]IRJB
avec nous	@?aJaI>
avec un	VS^JCF7
avec une	=SY=VGU
avec votre	=c6Y>R3
aver	:ZXCXG?
average	;TUW3>^
avere	OQX>PFM
avesse	WE?M[OL
avez	L<RZa?C
avez choisi	PDI9aJB
avez jusqu'au	a;@M/9[
aviez	<=GZaH6
avis	a5X>,>d
avis aux	7N>EGDj
avis avant	hMLLEKB
avis d'échéance	kQQ8?H2
avis de	Z8WK<FW
avis des	gMML>OJ
avis ⏎	I?BDBDa
avisa	MQMW;LT
avisando	W<bMGN@
avisando con	W<bMGN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Z+P5RKa
aviso a	ABBEBEe
aviso de	X>^BSAE
avoid	M=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	SFLVS=-
avoir n	5@JeNG=
avon	>Q4RK@f
avon bien	BU;ORJS
avril	JLZX1JV
avril et	;aEXTSN
avril ⏎	aR^9,UE
avrà	TPRHQI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G<RIEDb
avvisare	2Y_C<DP
avvisi	NR;>;<e
avviso	e@@-R;T
avviso del	aTOG;HA
avviso di	]/L:TDX
avviso ⏎	Q@BHEH_
avíseno	53jCEDR
award	"U<y@JH
award you	3?LeX@J
award ⏎	;BLdCLN
away	LF;5O[^
away .	MY3MOFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM>JJ
ayuda	CPJ_7=Q
ayuntamiento	OU:XJ@N
ayuntamiento de	OV:XK?J
az	Ve:EMB0
az .	Ld=7WD3
az sint	ZIHW=NG
azienda	a8@40=c
azienda sanitaria	TBEH@I[
azul	J:a?ZHN
azul ⏎	>CaD_L?
aïssatou	UTNS?KC
año	N;kNGBD
año !	?UJYZGB
año .	ILdRJE:
año más	EFhJDK7
año salvo	SA>JRLd
año y	SVRL@MH
año ⏎	P7_TRE5
años	>aKEMZM
años de	SQCKSX>
años ⏎	:[SDH]J
b	S^:=DA_
b .	GSH9ZHQ
b :	KIE4I6c
b b	=ZRDXU7
b be	FcLILN>
b c	UeAGBG8
b f	:KI?_JY
b is	TNEYVF7
b v	=QR^HJN
b ¤	i8IW5@8
b ⏎	XQ;OG9[
baby	GNEa'C[
baby is	RCC<?<^
bacheca	;YQ@9@[
back	3M:ePO[
back !	Ia<;]N@
back .	Na@QJJE
back :	91Q;[^X
back and	;NEKST[
back at	DXO^X;9
back by	VUUV7M?
back for	Na7N;JP
back from	<XM9aY@
back in	TOFDS6U
back into	TUFX?C@
back of	X7GU=>d
back on	D?Od<NT
back or	OQZ?GJM
back the	Ca4j23A
back to	CU7|80D
back with	TJFS@=X
back ¤	g<FJL>6
backdat	@CKi@I6
bacs	ADGe<KI
badge	6gEB_J9
badge .	DhDB>Y2
bag	)VFU][5
baggage	:@IY@Sa
bagno	FVP:3_O
bags	M=6Q+Vb
bahnhofstrasse	Q8G@YCV
bail	<i[:(=B
bail .	CcKLEL?
bail du	=AkIHM:
bail en	B]MNLL<
bail ⏎	@XXKGIJ
bailiff	VVIG>Z<
bailleur	IiB<IC9
bain	VPA=FVR
baja	E9cPW>F
baja .	CMGFbB<
baja a	S=;JeK<
baja de	B7K_^J:
baja ⏎	MVIZ/KY
bajo	L6OXZHH
bajío ⏎	dNOM<NJ
bakery	NSIZ:[@
bakfiet	H]F=OBN
bakker	WIAML@W
bakker ⏎	F?GWSI]
bakkerij	DF?AF[_
bal	Yd?F1?@
balanc	k?GH,PB
balanc payment	_OO;8LS
balance	JQ?/a=V
balance .	3MEFg4V
balance :	6aC6r9%
balance at	RZQ@;CY
balance by	fFLCJI=
balance due	nAH2:EL
balance for	dMOK@ME
balance forward	9BWCVC]
balance in	T;GEJJa
balance is	_6BI]B.
balance nil	:GOEjO>
balance of	hOJ?@Q*
balance on	6FD.T;k
balance owing	gNLKEO?
balance to	aJM>ZH:
balance ¤	S4CJGDa
balance ⏎	S1D"ACo
balcony	]BII=[A
bald	J_EDWI;
balie	MXD:U=N
balie .	UaRFBJ?
ball	]8KD7Ac
ballarat	GHP?G^Q
ballot	>0E94?r
banca	?8GDSQj
banca del	;?W;KFc
banca delle	9=ECaK]
banca popolare	:Z=AJG_
bancaire	<YFWZA6
bancaria	N:[;aF:
bancaria ⏎	;KMDiNG
bancario	gNNM;ON
banco	aQGC?:R
banco del	=dX?;E<
banco el	OcXC<GH
banco nos	aD9C[MB
bancomat	1AK=nFJ
bancontact	4OOLi<2
band	QI>?WMQ
bank	V:6eOOH
bank .	QQ9XV7@
bank :	OZGRS>6
bank account	.1Vme9+
bank by	@?Fm<O?
bank can	IHMd<KC
bank credit	aMOAHNF
bank detail	N=BeGU<
bank holiday	CQTc9DF
bank ltd	=@NOVIa
bank on	m.FAMA1
bank sent	kACA;HD
bank terrace	XWJB>X=
bank transfer	X:B^IR*
bank will	^;D63c7
bank ⏎	(_EN;^_
bankomat	=CK=dGR
banksia	JBIJaC<
bankverbindung	FD<IcF?
banque	PQ<;G;a
banque du	H=DA<If
baobab	_KCHR?7
bar	CLEEu87
bar .	O;JH<B^
bar bezahlt	8]LA_M@
bar erhalten	+>J5uC@
bar ⏎	:TTAd;G
barca	M]QD;A4
barcode	UAHLIb@
bari	M@Sa1=X
bari ⏎	W=Ya<D9
barn	TX;*>aF
barn ⏎	I?KB[XO
barra	UAP[?JB
barrier	CaFDX?M
barrio	?TNFZIL
base	c9ON%I[
base ⏎	T8PS;DN
based	_<X9:I^
basi	VJU@OUD
basic	3QLk"9S
basic pay	AGNM@K]
basisschool	^:<9E9^
basisschool de	^:<9E9^
basso	LTXHPL@
basta	aQY96P,
basta una	OQUH<X>
bastano	YPJC5aH
bastien	Ga?QSI;
basura	T?BA^I>
batch	W6CY>TX
bateau	KYSLQN@
bath	HZP=UGH
batteri	Ua>F;?J
batterie	CY>LSFZ
battery	SMP46UU
bay	PMQCO6T
bay ⏎	@F]GPHV
baz	a@J@NS8
baño	JCF8Md9
bb	@FGE]IL
bd	8LCBU?]
be	RZ:ZHGQ
be .	F>IWMLU
be a	JaBN:?P
be able	Wa=@7S>
be accept	aNMHKL?
be added	QEKaCL?
be announc	U;B[EWK
be at	>8PZ:8j
be auto	<LUIbLB
be back	M1@UU9c
be bill	Q]X3;BQ
be cancell	vQ.0%EC
be carri	BXD>@E[
be charg	>Oc&f8>
be claim	FSG=gL<
be clear	jFLA>GA
be clos	K;WFPD_
be collect	J4VXZ:S
be credit	D/EcI>R
be debit	)QH2tE4
be delet	9_@@;b;
be deliver	:KDJ3[_
be disconnect	I[Q?_>4
be empty	6nCFAE3
be extend	BWaHIM=
be given	[[AN2P=
be grateful	r9F::C;
be hand	_FFB4>[
be held	[9S:CRS
be here	]BC@AFa
be in	[2Qb>;M
be issu	CVQaHB8
be kept	SJM=WCW
be left	^LHQ=FH
be levi	ICKDGKa
be lodg	pC?M:A6
be look	Ph@HJJ8
be made	KG?fU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	hDL<EGE
be off	1FL?<3s
be offer	Jd@EBBK
be on	CT7OLUV
be out	3QC857k
be paid	j+@p-E&
be pick	B8XYGHc
be post	C:TdWA4
be put	bW;T%Z.
be read	]@U?MJQ
be receiv	bCFHBW?
be refund	8.WcPBH
be releas	@8Bb]DL
be renew	6I]8a9Q
be replac	>KXEDF_
be return	1QOfJAR
be seen	:HD]LSS
be sent	aCQb@??
be settl	g@H<5Z=
be shut	<>MGFIl
be sold	UIXF>a=
be suspend	UHMDB];
be switch	@T>@TBZ
be taken	GKO+lBK
be test	KaKNNK?
be the	JTWC=KS
be there	55FaVB]
be used	%j74NET
be with	N"^bF,S
be your	NfBBND8
be ¤	CY;/TO^
be ⏎	3JY]aA=
bea	[:NWVA;
beach	[XK;15T
beachten	G][JDG;
beacon	<MH<PBa
beagle	Ki>H1HH
beagle mix	LbNKAI=
bean	3MW1)[]
beantragen	YYS7/6F
beantragen .	Og.C>=L
beantragen sie	DbBLHLM
beantworten	MG7KeNE
bear	XHE48]N
beat	A5X@eUB
beatriz	]aB?OE6
because	J^XaMI%
because it	[IFDRI?
because of	;NEg.[C
because the	[e=EI=0
because you	94VWgFQ
because your	Ke@^0B0
beck	S]GEXG?
becom	=bUR7X>
become	LSGI=VR
bed	MRI[4SM
bedankt	F(D/YQa
bedankt voor	T3B9S>]
bedarf	JfEI=K:
bedarf .	Dg=JGL:
bedd	:]JDaY6
bedenktijd	VY>IGZA
bedingungen	LGAEQEb
bedraagt	^PQQ8I<
bedrag	Z:<YZ>7
bedrag :	AbM:EJ[
bedrag af	8:X=fKL
bedrag binnen	NML]<NJ
bedrag over	[JD_<KG
bedrag rond	RcH9@MI
bedrag staat	DFGf9LF
bedrag uiterlijk	[EDZ6JC
bedrag van	YCVWHM=
bedrag voor	eCUC9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5=Zd84
bedrag ⏎	T:J[TB6
bedragen	HMPL;Ha
bedroom	;9==Fea
bee	H@[GKD]
been	IW1GeRC
been .	eGHB6DQ
been a	:F>P[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	J<K0a@[
been grant	BjKY;K4
been in	a9CF_D5
been made	Y=FDQ@S
been offer	T9LF?Ae
been on	ZaQJFI;
been paid	^I?SN?A
been paying	BfIS<@A
been receiv	c=a;4a/
been renew	OI5>VCb
been select	BHNAFe?
been taken	5BI^[EX
been told	GMF>ZGW
been withdrawn	;BMZcI2
beenden	]5]J=J@
beendet	?AA?jG5
bees	YHN[;EK
beffroi	M=FB^H<
beffroi ⏎	M=FB^H<
before	^PO;;f:
before .	S,;OcJ]
before and	=8@Bbd9
before april	B;<1U<o
before december	Pb?<CPE
before departure	>EM@iFA
before feb	DNY@>ZE
before february	M/LJ?t8
before i	mQA?45:
before it	A_T@WU&
before jan	_CBP?TO
before january	O@[I=^J
before june	FaTF=D;
before march	OUWB*Y>
before midnight	CKJ@Qd=
before or	PNB?EVQ
before september	ABfYBJ8
before th	O>_KDKO
before that	8vI:P:"
before the	[HZ;9RM
before then	]o"-77Q
before to	VBE>>TZ
before we	N;TaNQ+
before you	k-MAQ3P
before your	>TaQ_D-
before ⏎	^X?@1XB
beforehand	C_]KT4C
beforehand .	@Ka;bAQ
befreit	SDG<aG=
befristet	.w465@A
began	DaMNG:Q
began on	6TNW6@a
begin	RE3LMLY
begin .	X5=aYB@
begin :	O[D;9HQ
begin february	f>WA=>A
begin march	WTIY?B?
begin on	-?AP0aj
beginn	QQS;B1[
beginn :	XA5N9Ab
beginn balance	:EJ?=Lh
beginn uhr	?dVHEF1
beginn ⏎	9TdBSG:
beginnen	OFE@SJZ
beginner	LT?POPL
beginnt	FR?HQQ[
beginnt am	<^=>BUZ
beginsaldo	W8?9<;]
beginsaldo ⏎	W8?9<;]
begint	SARE:ZO
begint op	A?VKD]L
begleichen	r;J()?U
begleichen sie	vEB55G6
beglichen	D]4FfD&
beglichen .	5N<?kJ7
begonnen	;8eFKHV
begun	)TSXa94
behalten	,]RNSDR
behalve	I>XKYLN
behandel	E;M>a@U
behandlung	T=>N[FH
behind	dM9?>UI
behind .	g9E@MH=
behind the	><=QL_[
behouden	?>mNAOA
bei .	TObL6GM
bei allen	aDXGEM=
bei der	=FBjQCC
bei ihrer	?JKBeLB
bei mir	Q^9N8IW
bei uns	ZLKJQ=K
bei zahlung	pEIE6CE
bei zahlungsverzug	eJ>OFOM
beide	8MTNfHE
beiliegendem	oF=D=JC
beiliegenden	a[EC>J<
beim	Q]QC3BU
being	UVQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	ZHO+Y>D
beitrag für	fT;GNG=
beitrag von	hDHI<KG
beitrag ¤	IVT>VE@
beitragsnummer	Z@E9ZD9
beitragsnummer ⏎	eCJ<RE:
beitragsrechnung	_??ASI@
beitragsservice	aCJ<[E:
beiträge	VAV0TEN
bekannt	MVAVWK<
bekannt gegeben	PEEUZM@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	a@@EQL>
bekommen	KHFf*0Q
bekommen sie	5N<aB@^
bel ons	Yc;MAW5
belastingdienst	bBKS8ME
belastingen	M@N8aC:
belastingen ⏎	PCF:[C@
belastingkantoor	P?Fc/D=
belastingkantoor oost	MAI^=FB
belastung	>7R@p95
beleg	N,CDZH[
belege	Q<<MIC_
believe	R^LVCH3
believe it's	EaIMMJ<
belkacem	Aa=G>IS
bell	KY?PF4[
bell fête	aWMMDN@
bell ⏎	JUG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	BJIaPH<
bellinzona ⏎	BJIaPH<
belong	VXIMKG?
belong to	TXJNKG@
below	L?XFHaQ
below .	VRR5Ba3
below and	O<LAFCf
ben	W0QWARM
benali	aA[?4?Z
benali ⏎	]O^=?F9
bene	B[US5Z.
beneficiario	QM=ISN]
beneficiary	9IIa=D]
beneficiary :	KLJBBKa
benefit	8H/lF-Z
benefit statement	ADKJGLb
benefit was	cFNP7M7
benefit ¤	6:En9@N
benefit ⏎	Q?DX0Ga
benhaddou	Kb@FDEB
bent	[B4>XRV
bent .	RO>S<K^
bent u	WGF>RE[
benötigen	>D]@@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lN:5:AM
berechnen .	]T?9?FR
berechnen wir	gDECBID
berechnet	TAC@KCa
berechnet .	^ADH/Gb
bereit	IE?I_ZE
bereken	aJLJALE
berg	KMKDaDF
bergen	?BaCAM]
bergsig	jI>:58O
bericht	CRY?XHF
bernasconi	_SM?MF7
bernasconi ⏎	SMQFWL=
bernd	AbXG?H9
beroep	ZEJCUK@
bert	JKE?SaH
berth	UJa,U5B
berth c	^<[@KD7
berth licence	OTaI<GI
berth ⏎	N]FDWJ3
berücksichtigt	UCGW9FX
berücksichtigt .	UEJR>FY
bescheid	^4PeB<=
bescheid .	C=O9UEa
bescheid für	aDFQHH@
bescheid vom	KBF^RF:
bescheid über	LEGh=H8
bescheinigung	5EGM9Ei
beschikk	GBDRaH=
beschlossen	k?FO5@2
beschlossen .	eGFJ@D=
beschwerden	AGHMaOK
besluit	;b=?aHK
beso	X1G;S>a
besoin	YIaQ:CA
besoin de	Y?^UBG;
besprochen	SHPZ:IC
best	ES@aE=U
best wish	4UEXGF^
beste	:WGKX@[
beste bewoner	<9@@<aa
beste klant	IUXFSK=
beste lezer	S>I=^E6
beste meneer	>b:R>Ba
beste mevrouw	DYLZC@O
beste ouder	T3V?GC[
beste wensen	9UXKFLP
besteht	HLaCVH4
besteld	95Hp.<C
bestell	H67cU;@
bestellen	3EA5=ka
bestellen sie	?J:;Dm:
bestellt	J>Wo,9/
bestellt ⏎	>BFe?C:
bestellung	D7:WE;f
bestellung ⏎	NHK:>F_
besten	]7KATH2
besten dank	UBTFSJ;
bestuur	V:cFCIG
bestätigen	3K10dB[
bestätigung	ES@FaG;
betaal	~8Y'#;0
betaal je	LHe=I@:
betaal uiterlijk	eJLBCLH
betaald	UP*kE1@
betaald .	XB5ZFAW
betaald met	/:?Zf?2
betaald op	ML>j1A4
betaald ¤	XXHZ1H9
betaaldatum	P.=TS6P
betaaldatum ⏎	]EHULG8
betaalde	<QBPJ=a
betaalde termijnen	9KIcWKG
betaalt	]MC"W?W
betaalt in	lKMB5KI
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3;
betaalwijze	2GJGnKL
betaalwijze automatische	4IKKjKN
betal	a:G:ZK"
betal :	W59YaE:
betal uit	eKEMDNH
betal van	:aAC_K?
betal ⏎	gDHHAKF
betala	iCH5:@A
betalen	o%<"a>/
betalen .	W=ICYHK
betalen :	jDC1EJD
betalen ?	aJIKBKJ
betalen binnen	O@Q@SGX
betalen door	FEH7bIW
betalen in	dKNH<LM
betalen op	_HM9KJG
betalen tegen	^LI<JG>
betalen uiterlijk	KEB?aAA
betalen voor	;?C7mA?
betalen vóór	f;C9E68
betalen ¤	bHNCFAD
betalen ⏎	K?EB]EC
betalingskenmerk	aJH?QMH
beth	[SC::5a
beto	a?>>VGP
betrachten	WED=aGD
betrachten sie	VEE=aGD
betrag	W>BKg@.
betrag :	NBETVE>
betrag am	5@SeQI<
betrag bis	gGHW3J9
betrag chf	V[?ELKF
betrag dankend	PDM@ZGE
betrag eur	ZCI@MGK
betrag ist	lD@9<L?
betrag nicht	cLMMBOJ
betrag von	TBDE_D;
betrag wird	/?NLpG9
betrag zu	dKJH>MH
betrag ¤	<ED8e[A
betrag ⏎	]?EIHHP
betreff	IJP7e=?
betreff :	IJP7e=?
betreft	GEOMW;O
betreft :	ICP=[;R
betrieb	FKIV)4a
betriebskostenabrechnung	J=KaRC3
betriebskostenabrechnung ⏎	MADaTC8
betrifft	O4TR_J8
betrifft :	^9WUAL@
beträge	QA@MaK>
beträgt	_G9ZZA"
beträgt ¤	SV:ZTG5
better	O]WIE3M
between	56DX"Qy
between am	9BS;>An
between and	I"UQF5m
between february	4I:?>Qd
between january	59J=>Xe
between march	G@J[C[C
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	H<K9W;_
bevalt het	?_RCEDE
bevor	_BS@@IL
bewaar	5XENaAK
bewaar dit	>aHQVGB
bewij	9n;:M7:
bewilligung	:cN_8F1
bewohnerparkauswei	Bi<HFA9
bewoner	?P46>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	s:G)=X4
bezahlen .	eLMF?N@
bezahlt	HSG[Y;;
bezahlt am	YRH6JEJ
bezahlt mit	1FMbXIA
bezahlt ⏎	^[M7=GO
bezirksschornsteinfeger	XEED8Hb
bezoek	N]OBBF@
bezorg	KLNRX>H
bezorgd	^FFW>DL
bezorgd .	aMKNFNK
bezorgen	DQaFGD=
bezwaar	G:LJaEO
bezwaar maken	Z>CIMIZ
beëindigd	aDACULH
bianca	EUU?UGL
biblioteca	@2(F;3|
biblioteca civica	O=EPII]
biblioteca municipal	8JAAADf
bibliotheek	CTE@G8d
bibliothèque	JY=?<O[
bici	VJ<IVKT
bicycle	4LASXCY
bien	SGKL[;J
bien .	g8U92EP
bien reçu	<U9UXJH
bien vouloir	mEBG7LB
bientôt	BUW=UU?
bientôt sur	PMTJXH?
bientôt ⏎	D9RIVWU
bienvenue	L:>@=Za
big	FT:FMVM
biglietto	:@DS=@g
bij	NI;9GTj
bij .	cQO@6JL
bij de	]f9.NN7
bij een	bSEMDND
bij het	HQP=IVQ
bij laattijdige	ZIWL<NH
bij ons	JKG9QS^
bij onze	>ZMKD]:
bij te	j<>;,XV
bijdrage	bJG>P:I
bijlage	MWYNBO>
bijna	CV[87>P
bijna op	EaPKHI?
bike	8a;IaIN
bilbao	DTP=_D@
bill	N@KO[GJ
bill .	HJD?[RP
bill :	E^;RT=P
bill date	k==)GEM
bill for	c:[7UM*
bill from	T@I@_G7
bill is	T7B-SD[
bill no	A>I;nKJ
bill number	jILG8LH
bill of	34AY_VU
bill period	[HN>KML
bill to	T0Q+TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XN7Ga
bill ⏎	B0Of+:o
biller	eJMJBMH
billet	OAAIK<a
bin	@D;>f8_
bin .	6XBXeK9
binnen	i=HO<OK
binnen acht	XFPY?MD
binnen dagen	PMM@LZL
binnen de	X>THWLD
binnen drie	L<aRTE;
binnen eine	gHS?>GA
binnen is	fJWE5LD
binnen maanden	U@HLZMH
binnen tagen	fPP9GT5
binnen twee	JKSS;HV
binnen werkdagen	OIK]>MF
binnen zes	>>[E]MV
binnen zijn	W2T?4XY
binnen zwei	ZFWXDF<
bins	f9H:E8Z
bins will	X@JETJC
biology	ADOIIMc
birch	VEM@B^5
birchmount	XBH:[GS
bird	9+PN@mL
birth	GUIA:Gb
birth :	<TKGDG[
birth certificate	a8MHCF[
birthday	SaP23LK
bis	PTXB.WS
bis .	QLL=6V]
bis :	BkO^1,=
bis beantragen	JSaAB=6
bis bei	a9S=SG6
bis dahin	fIB;UFG
bis danach	@PE5?7g
bis einschließlich	SY]S4E9
bis ende	gGM?NB@
bis freitag	i1aL<E?
bis im	b6XA>BR
bis längsten	iLDCBLF
bis mit	TVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI;HK
bis spätesten	MCLaCOH
bis uhr	<GQACPc
bis und	LTaLFK8
bis zeit	a?BC9La
bis zu	46??AlJ
bis zum	O@XF:]J
bis zur	WJFE?Ja
bis ⏎	4jP)KGY
biscuit	?aJ,_JJ
biscuit .	G;JIEX]
biscuit beagle	QcLK=J<
biscuit's	HDKBi@6
bise	ZCST59M
bise ⏎	[=RABGW
bisher	=-C_MXV
bisher ¤	<CW]OEC
bisogno	RdKE5J5
bisogno di	<l@JCM;
bist	5ZVE]H6
bit	BXOTT7K
bit of	@[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	ZT?->Hg
bitte an	CbMU@M<
bitte begleichen	lGMI=LA
bitte bis	aEN"<9Y
bitte den	;hII=NG
bitte denken	_@_J=M?
bitte nicht	1;I<wEH
bitte schriftlich	B8aXIMN
bitte selbst	iLLI;NB
bitte sorgen	W@CC>Ka
bitte zahlen	Y5E&=]T
bitte zum	hJL?BJ;
bitte überweisen	n:=0VE1
bitten	b4>,R?V
bitten sie	lEH9@J=
bitten um	R9B9PB]
bizum	p+7RB<4
bizum ante	g>B=CBA
bj	FcC:R9;
bl	KBKV<DX
bl ⏎	IBKV=DX
black	MGLH?8f
blad	UHE?8Gb
blanc	F>DGV7_
blanca	?=DbPEQ
blanco	:@Z=N[X
blanket	ASLV_H8
blatt	6[G?7G_
blaue	>^ZJBJ:
blauwe	[YRGCH@
blazer	UCJU8[@
bleiben	<SHPD9a
bleiben sie	@ZRUPE=
bleibt	W"lL;AZ
bleibt bis	KBSB:G_
bleibt die	G=PEXJW
bles	H4F0_c6
bles you	I8K8Ya@
bless	7AE<TeP
bleue	Z<D8QCT
blick	?POM]NF
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GV7EUZO
blijven	:hE=M=K
bloccato	HZT>KZ4
block	TKI7YSL
blood	>LA7.7q
blood pressure	SVKI=KT
blood test	F;JHIKb
bloqué	X;aK<LV
blowout	>AE@Cg=
blue	ONKRL;S
blue badge	8N@<]Da
bluff	?VJF>[R
board	MD5KFV[
board has	QGIIaF7
board of	RSO5,6[
board ¤	QCIDRY8
board ⏎	:B?a6?b
boat	ZVG6US6
bocciofila	Pf9F=EI
bodega	;QaD@a7
body	^BJ9ZV@
body corporate	eCI?XC7
boek	DH:?RCf
boeken	??@9hX;
boekhandel	?ILS]EC
boer	DMHV8WW
boete	S_:1[?-
bogotá	SMGMN@U
bogotá d	LOPX>JS
bogotá ⏎	ZQE@SE9
boiler	?aL4G@V
boiler service	HjD=UH-
boiler ⏎	[GFI;QS
bois	aA>ZIW3
boleta	C8?[_;F
boletín	?>VFVIb
bolletta	Q.>U[@C
bolletta di	FFSa?LF
bolletta n	TB@B]FA
bollette	VLC^:LC
bollettino	v)Q;;BD
bollettino allegato	r??G1GF
bollo	[JQ>KDH
bollo ¤	gHJCGHG
bologna	7XQEAGa
bolzano	KZ?Xa85
bolzano ⏎	VTBZS98
bon	H?:LOkA
bon .	??G@YZQ
bon de	PR>_"NE
bon pour	E>CICcK
bon à	FRFP<^B
bon ⏎	H>D,gN7
bond	AYDf7MF
bond matur	8^XWBE7
bonifica	eGLE@JD
bonificación	aRUF8IF
bonifico	f+Ad,7S
bonifico a	S>Da9EO
bonifico entro	VHCa*EG
bonifico ⏎	aCKW;G;
bonjour	@bIVG/N
bonjour m	P_?Y=CQ
bonjour madame	HY7RZ?O
bonjour mme	J<HB;Ta
bonjour monsieur	5S_T/C]
bonjour ⏎	3[FN]?R
bonne	I>NQ-Kg
bonne année	Q>QP9A]
bono	9g4HP<?
bonu	E2GgIUa
book	EF(8TaY
book .	_J<I98e
book :	dAJBCEH
book a	6ZIC;g:
book before	4:?DAiT
book by	(V@4?x/
book for	ZJ>UK(T
book on	ka<M1:6
book the	UT=H9[G
book with	A7UF@Pd
book ⏎	@MADT1e
booking	=cABWa8
bookkeep	aSH<OIC
booster	W-Z7DUY
boot	KR@U2Y[
booth	aMRECR:
borg	_a9T9H9
borgo	JKG[E>T
borgo ⏎	@TJ]>IQ
born	=9?^3Oi
born may	7@HFU][
born on	A;OIENh
born ⏎	FMD[7EY
borough	BQDR^>M
borough council	N@KRSKR
borrow	OL62^MM
borrower	Q4C7O?]
borrower :	N:F?^FN
bos	5JKBeET
bota	?<DVK^M
bote	<TVC?IU
boten	J=aEaK@
both	gM:U&AS
both keys	@fFJLM?
bottl	=0aPZYC
bottle	9CCY>ZV
bottom	@g[DP>-
bouge	SYBE@CV
bought	C~-"/5H
boulangerie	2[K<BU]
bouma	YPTY:G@
bounce	iU>B3@G
bourg	YCYM@MO
bourse	M=Ic:A>
bout	9CRdJER
bout de	K<RGWJV
bowl	K[E/MGQ
bowl club	UW><M6M
box	8Xd?A[K
box .	Pe=8N:6
box :	SKQ5d@6
box is	:NZ@bE4
box m	GW[?EH=
box office	UGXU>[=
box ⏎	T?c9NTD
boxe	/TD;[RT
boxe ⏎	HD<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	RT^<.<Q
boîte à	OaUE=J@
bp	;5aCPFa
bpay	d?I;JF?
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DRB;
bramble	TZ>B8?V
branch .	O>ZFUXF
branch ⏎	Q??Na1N
brand	RCZY4FU
brandl	]Q8=DFW
brandl ⏎	^WCD?LR
brandt	^PBP/0a
brandt rawcliffe	RVWP4:S
brandt ⏎	Ua>XC<A
bras	KAM_?@W
brauchen	+?aRNN]
brauchen nicht	5NSR_KC
brauchen sie	6>^P6Fc
brauchen wir	PMZG<LQ
braucht	PcFKCJD
bravo	NWN]6FK
breach	KG<ZGLa
break	NI]JXO6
break the	E5iLMM=
breakdown	>kKVIC(
breakdown cover	EcHFUF0
breakfast	MJRGM9a
breda	_D[G=K?
bremen	AAKa;<^
bremsbeläge	KCH?_F?
brendan	aBJANIF
brendan's	HDL@YHX
breng	:9Cc:a>
brengen	NHG]?IL
brennstoffe	cMNI@LI
brenta	c>E86Ca
brest	KWEP8DY
brest le	[gDH4L7
brian	UZOMQK7
bridge	Y;=;L?_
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
bring	X<:MMG^
bring a	H@GY@B_
bring glov	>RULESP
bring it	^GHVB8M
bring the	d@PK,SN
bring this	M?B</cX
bring your	^T74IOL
bring ¤	G>LACEb
bringen	MX9:LE]
bringen sie	;Y>;OF^
bristol	=RHBN[Y
broadband	ATf5RK?
broadband ⏎	C^T;R:J
broken	H7N]:^M
broker	YVB2JPH
broker ⏎	IaS?VA8
bronwen	;KKZEG_
brother	a-=-VGS
brought	N=MPBWZ
brought forward	P;C[BBU
brown	[[P82>Q
brown bin	aVR;:>P
bruno	RZ?@WAE
brush	XGM>KSG
brut	(OPx,<8
brut ⏎	CJMaDME
bruto	%]:d*5R
brutto	O:0oA61
brutto ¤	HC;aWH;
bs	H^LA?HV
btw	_7Y>OI+
btw %	e6H<EO7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?BI
buchen	GHV#h.I
buchen wir	8NZ/e8R
buchhaltung	QTTX=JA
buchung	VNA9AA^
budget	H>AMaET
buena	a=XS:I7
buena tard	Y@UXBM=
bueno	7LNHT?^
bueno días	FYID_G9
build	8iHMJ/Q
build society	2aJTU4O
builder	HEAE=@k
building	;WRTZG2
building and	>?W[ZK9
built	F@KMGIc
buiten	EGH?XUZ
bukit	7RHF^Ha
bulb	_@HA;[?
bulle	aG9RN@5
bulletin	MF8aF>Y
bulletin de	3@RiFGJ
bundel	7_>C^H@
bundle	7CTD^A]
buon	G1HK_ZH
buon anno	H5FMWaO
buona	HUJE@Ha
buona lettura	>NPFCJa
buongiorno	YHN;RCI
buongiorno sig	O8XE[I@
buono	.mN23a=
bureau	FF;NX0b
bureau de	A=A>REc
buren	U65]=BZ
burgerzaken	XaFHDI>
burgerzaken ⏎	GaIMHLE
burgo	=MRIWIV
burial	kT;-K</
burn	IM=<SaL
burofax	O>^KBMW
burofax con	a?^LGOA
bursar	aDaPCA9
bursar's	GNGVaF5
bursar's office	GNGVaF5
bursary	.POvT@/
bursary of	8YHfDJ=
burst	L=BV<Ed
bus	XTM#FBW
bus .	=SU=OAU
bus ⏎	PXRF>@G
buse	B18794v
busines	XHYa8S=
busines day	MCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	V^HH@FL
busta	S7:TN=U
busy	ThBA;D9
busy bees	aWDFCIE
but	oU:@&;Z
but i	eTEE:HV
but not	]VEI=KO
but only	JYEK=?U
but the	jQG63>I
but you	RYB<ECU
but your	SaIASI:
button	hDC>9>T
buurthui	E?@DF:h
buy	<V4P/s0
buy now	X=CCBa=
buy the	QVRYER9
buyer	-6BGRc]
buying	>gO>>W7
bußgeldstelle	C@G?aGZ
bußgeldstelle ⏎	C@G?aGZ
bv ⏎	Ub>PCCL
bx	S;K9QKc
by	^>OZ>QP
by %	;<C^[TF
by .	o5?^-6N
by :	]ZY9G3;
by a	8EdTMNO
by am	9=F;Oa_
by and	O6RVUQC
by apr	P@ME>Id
by april	ia9L"CG
by august	C*aeK<K
by bank	O?E^JU6
by card	</@@m2Z
by check	VLMCTL?
by cheque	S];X+BO
by close	aPDT<A5
by dec	h'@e-&J
by december	E88j,R[
by direct	"aO:z?D
by e	>>]DZM[
by email	L<Y]WL<
by feb	]IDQAY.
by february	f"RG"am
by fri	a9S=:;T
by friday	b4IB;GX
by giving	L^MHHJ8
by half	W>@BGAZ
by hand	aaCHBG<
by itself	IHN5]4]
by jan	h5PQGN1
by january	k"YMBUG
by july	=a:a4>K
by june	MKUa*5U
by law	;V=;=Ce
by mail	QfEHEJ:
by mar	MOWF9IY
by march	QL_E"Qa
by may	ag@H"G9
by midnight	^>NCDc:
by monday	jSSAEA2
by month	[?VDQLE
by noon	<M?:>aX
by notice	J>aOOMG
by nov	C>BX;ZU
by november	LdS=04O
by october	RBGU;@X
by or	qMG<.@?
by paying	o<ED>C?
by phone	aBSL5;T
by please	jIMJ>F<
by pm	RMP7X<Q
by post	PHX87OV
by sat	nEGA?;;
by september	@XLXHAM
by st	G;DA^CZ
by sunday	_BM@BMO
by th	aDOR0RG
by that	XVV:3CQ
by the	^9OEF>a
by then	llM'"80
by thursday	b8^D=FH
by to	bBaC5?:
by transfer	DEHY<XX
by tuesday	H>]UFIN
by upi	CBHEdH=
by us	@ZRJ[CR
by visa	;@LAiF;
by wednesday	c>UDGAK
by you	n^C"B5G
by your	9;EQr>?
by ¤	QKTf7B/
by ⏎	Z:JZWI4
básico	BUHU?I[
bénéficiaire	GGCa8Y9
bénéficiaire :	Q9Ic;B<
büro	b]Q>5B:
c	E[CEN;b
c .	LeMN=?J
c :	>6DUcIJ
c a	H>ZM@[W
c b	]NYL;ME
c c	=B@@jGK
c f	QZJB?KS
c goes	RII;DIV
c o	N=TDZJK
c reihe	PM9DZKP
c ¤	YGD[LE>
c ⏎	?ZOY.5^
c'est	aRG.XFK
c'est le	[a>CPHA
c'est ¤	SVHDWJ@
c'è	EG[YJ>O
ca	1S2^ZNP
ca .	=JAD?[_
cabane	ICQFAaF
cabin	Y?M?>UU
cabinet	_LLAD@Q
cable	BTE5[?[
cactu	aCOa6F6
cad	aRUJ=F>
cada	=BE]SL_
cada año	HF=NJNf
cada mes	8ROQaB3
cada tres	@USLXOH
cadeau	6oE,QV'
caduca	7y+H.U.
caduca :	=iED@G@
caduca el	Bt266Y"
caducan	BRJaHL>
caducidad	8kQB9E;
caffè	O/I8NPb
café	5OYX9aK
caisse	@OGYSQI
caisse d'allocation	QADV5CZ
caisse de	9EHh9FF
caisse des	^URL6F6
caja	1RG^HEc
caja de	?SP_BT;
caja del	/]C?=:m
cake	EFULK=_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	BaS<MMJ
calder	7TFDEZb
caldera	4EbXZD8
calendar	KJTK@3e
calendar month	[TUAEK8
calendar year	YJPS@KM
calendario	R2PQ[FH
call	LY=72_a
call .	<JBeL=R
call for	bL=?P@H
call in	c?V>@W<
call me	:fC?@]7
call off	6gCN3=:
call on	[?M14>e
call or	HVbHID7
call out	q@F=L5-
call the	D@Y7c@L
call to	NJHPX@R
call us	NW66"0o
calle	8FARDLp
calle olmo	9W?[GCc
calloway	TcE67@S
calloway county	AcF?FHU
callum	MHJ%a2i
callum ⏎	ROD0[9_
calma	?[]GBM>
calor	:XOCU?X
cambia	JM?[NWN
cambia .	8>TMU[P
cambiar	CWUJXK?
cambiare	aMDNFNM
cambiato	C6fWUM:
cambio	L<K-e:M
cambio de	ZHJ9S@E
came	GV>he""
came back	_7@]7;6
came in	HFB)r<4
came to	^IIKM>I
came up	:VKeDCA
camera	Z.<;@[^
cami	Q7H[a:<
camille	=^GFAJ[
camp	TLL.TFR
camp ⏎	_?IESPF
campo	o<KDAC3
can	JXKI@ST
can apply	VaHIFJ<
can ask	ZRGLYH6
can be	<a6SDYD
can change	>37DREk
can come	I;=ZFCa
can do	Eb<C<]E
can get	6JI8XAa
can give	N<Z@@R[
can go	BV1bUXE
can have	J>7aBP]
can hold	]7E>Da:
can i	a=ZECCA
can keep	^G<;dA3
can leave	@?pHXA*
can only	PV??<PP
can pay	Z:G:87c
can renew	AMEH?Ka
can see	;aLDLFO
can still	@QcA0WJ
can stop	MA^<aW-
can take	@CU].>a
can you	YOA>(O[
can't	W}3@"?K
can't be	EuES'28
can't carry	U_CEEE;
can't come	X=D>7Ch
can't do	X]BA?FN
can't make	L8;[C;]
can't manage	]RFD@GN
can't pay	VJYP=FR
can't renew	:Y;GGGZ
can't take	30dBGaV
canada	GV@Y2YI
canal	Ma+9aU@
canal road	Fe6BaE4
cancel	I1p396Z
cancel .	V8[?J<V
cancel before	IQeD587
cancel by	,%y?.7K
cancel it	>AaL?JQ
cancel the	nQ:D=E;
cancel with	F76OIMm
cancel your	U&R>SFX
cancel ⏎	ECaN[N6
cancela	I-r=7?6
cancelación	X]72+8a
cancelada	I@<DfLB
cancelado	JK9aaA/
cancelar	aM@=9GV
cancelaremo	t?3:6B7
cancele	E?VIKCV
cancele ante	FAiIMC8
cancell	P9=Qs/:
cancell .	i&&2c;K
cancell and	c9JAYK=
cancell by	CCa<_D8
cancell on	P;D]WFD
cancell your	K/O?gG7
cancell ⏎	*ILalH>
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1k
cancellation ⏎	OJDEaJ9
candidate	aKEDE=Q
cane	QXaD8G;
canna	eFF?BI@
cannot	Zk5I"VA
cannot be	9bBEAPU
canone	NbP;Q9=
canone annuo	<@dMUMI
canone di	HJ94_CS
canone trimestrale	WSXL?OH
canone ¤	PaA@>D@
canteen	Y<F5Z?Z
cantidad	H?;6nGF
cantidad de	8GI=kI9
cantiere	=[<F?Ha
cantine	a7?-UAU
cantonale	[@NDVMA
cap	]S=OE?R
caparra	b5XP153
cape	PANOV]<
capital	=SEHQ8a
capitale	??R?WIZ
captain	QETCa;J
capucine	OCaNHMI
car	UGH9]RF
car .	>:RZ]K>
car insurance	l+DC8Oa
car park	TEM;]M=
cara	PLEU_>E
caravan	:mPA/C>
card :	baE9E>1
card and	BMPP%Kf
card as	K29DMIl
card at	G[MEYA;
card by	X%Mn"aF
card detail	4^L87g6
card ending	PXOFa+7
card expir	EKZM@GX
card for	RbL<W90
card has	>aGGWK9
card holder	XVJDDW;
card in	7W<CSQR
card is	UH;YH8P
card no	ZcDR5=:
card number	XUBA5aA
card on	PDhTH.C
card or	[W>@FU?
card payment	=8E@qD8
card statement	YMM=SK<
card that	MYXFXG;
card to	dAKG>JN
card was	W[>_;@=
card will	YBV3V6Y
card you	4@IvR;>
card ¤	CTJOQ-a
card ⏎	KrI"1@P
care home	AILV=I_
care of	m6E(PC*
care plan	;XOA_?B
care ⏎	:WTDPIW
carer	Ya=a3;2
carer ⏎	gFGLIL?
caretaker	a;GP;GS
carga	O?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	P6X=[F4
cargo	J>W:Z:V
cargo .	ZX7HXL?
cargo :	3TGEdNV
cargo a	1IaDJCW
cargo del	STX@KKA
cargo en	79]:fJA
cari	V5BDMDa
cari genitori	VEQJWL>
carico	R8H.a?H
carico .	kBH;FL<
carico del	>BPDdED
cariño	aROAEI>
carlo	b=W>3IP
carmen	9f9IJAP
carnaval	FMMB:?d
carnet	?aA>6C[
carnevale	J0X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	<DaQK<U
caro saluto	JWLaBG<
carol	3/QU&7w
carpet	H1OOSg>
carpintería	VDH;MX@
carri	AGX=P3d
carri forward	/BBPVGd
carri on	Q?YDQ7X
carri over	<EB>EHj
carriage	KZHXBT9
carrier	>WGZVJO
carrowbeg	9NA<IYb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLIK:
cars	M=DF>Qg
cart	S7G6K:b
carta	+PZaf/8
carta .	H[E?<Ga
carta certificada	Q;[MBOS
carta che	H3hEXJC
carta d'identità	KY9@]FC
carta di	@a>9[H9
carta il	<AfFXKA
carta ⏎	>>U]DFQ
carte	4y>M?E=
carte bancaire	>[GSYB:
carte d'identité	MUE[EE8
carte de	JY)3NOU
carte le	1Ab8iE9
carte ou	iGBJ?MI
carte ⏎	?Z?[I>U
cartolina	OYW>LI>
carton	76;a:Ld
carver	eZOK<MC
cary	<EWZ?Ca
cas	NQRLJ@U
casa	=M>XaGO
casa .	GKVU=CT
casa de	OaCC:GU
casa ⏎	EEQSbD6
cascade	Y<M>PK^
case	0FNNMca
case is	Q<T@Ja9
case no	>AMJGMh
case ⏎	=SCOVWO
casella	TaCH9W=
casella pec	C_DJ>Y@
cash	N7:AqN@
cash .	aU=JPK<
cash card	cEIG3]A
cash in	YOB3_8,
cash or	f4B2(aJ
cash to	SDGXJV=
cash ¤	1EK;kBU
cash ⏎	;EMBdJO
caso contrario	dVHF@K>
cassa	PH7GFQZ
cassa del	T?A@9@a
cassa malati	WDCWRL<
cassetta	YTb:>A3
casta	:VXa>ED
castellano	5^B[3CY
castellano ⏎	9JF_6Ia
castle	IV=0-5j
castle street	P?KF?Jf
casualty	HdCLSN6
casualty company	@eFMTO;
cat	^PN?7BW
cat .	]XC@:DR
catalogue	^QB>SU=
cataract	W?IGEI]
category	GjIBEG1
categoría	AWEN@DU
caus	9<D_aKD
causa	U5HV;AR
causale	C9G6_C]
causale :	<<E8]Fa
caution	G?CY>Fa
cave	J:Aa8VF
cavour	HHFC9W^
cazal	TVLG>TP
cb	8>R9m<C
cb ⏎	E5UDgF?
ccori	ATaF>KR
ce	MX@SKY?
ce contrat	N^KJBM>
ce courrier	N<AOPU^
ce document	P:MU:Hc
ce délai	QMOO*TW
ce jour	RMB;a<D
ce lo	FZU8+WC
ce message	Y@VZ=LB
ce montant	PCER[J8
ce que	I;@WTWX
ce qui	9dEV>EJ
ce ⏎	hYQ?0FD
ceas	Ik8W9F/
cease	BsD<8A.
cease to	7pG?CB3
ceci	BLaRRH:
cedar	[FJ[+CN
cedolino	.=Da<BU
ceip	]9?:9@_
cela	5[A=XZQ
cellar	R2Y=7Za
cello	PYbF*5J
celui	aKXFFF7
cementerio	aOVCCJ<
ceneri	CaSFRJ>
cent	8cZCNAA
cent .	8Wb?Y62
center	Z@EZBHO
centinela	FPXLVM?
central	NNP?M:[
centrale	>jI8-DO
centre	RUJ>HKW
centre .	7dK@DER
centre de	aJLC:IW
centre hospitalier	P>EFaKQ
centre ⏎	PeTGSK0
centro	1a9JI2^
centro de	:U<@5Ff
centro ⏎	GYOZBJ>
ceresio	Y@cI;KE
cerrada	F=>FXBb
cerro	?Q]ICNQ
cert	S^C<;@O
certain	B?dMJNG
certifi	]UE;6;R
certifi copy	K<NMMMa
certifi that	>hGKCDF
certifica	:HB=;Hg
certificada	P9[LBNW
certificado	.V]XL=N
certificado de	0[LZP=J
certificat	Jn94*LF
certificat de	@WEJ>E[
certificat médical	Qf@FJM;
certificate	,^B8CEh
certificate .	H6HDVFi
certificate is	?aBH@BT
certificate no	?aJI<JT
certificate number	J7IHfGW
certificate of	/XD0-Gk
certificate ⏎	7Q:<ZEa
certification	d:IC>MS
certificato	Pc9@G?I
certificato di	:a=B?ES
certificato medico	aQ:JTI=
certify	;AI@=Bo
certify that	=/JC?Ez
ces	@FM:UF_
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H?
cesserà il	[WAB<IB
cet	W@_LCLW
cette	aXOQE>,
cette date	Kaa>FB:
cette lettre	[IXL@MH
cette somme	[>?QP@B
ceux	V:hCBI6
ceux qui	S:iDCI7
cfa	[HILXL8
ch	gQ>V6F>
chacun	NSU>ZC>
chair	jE<266_
chairman	cHC;M=@
chambre	IQ?Z^C3
champ	Q@VIEC^
chance	TIa?DY/
chang	C)PDSCs
chang .	TOBP"_O
chang :	GNaIFID
chang on	b:PGCDU
chang our	:,b@<:f
chang to	F3U789o
chang we	<DZE_JS
chang ⏎	7OL=V@^
change	*<:Lf)t
change .	Y>JNS=P
change the	9W99Q>c
change your	HPQPK>V
change ⏎	TNF6Z>H
changement	L=PJJEa
changer	VMRJSL?
changé	RV@^LE;
channel	fG;;R6P
chantier	XM<CI@^
chapel	H:B6SAh
chaque	O>K7ZXT
chaque année	N>JLDWY
chaque mois	>NA<eYB
chara	PgEV<B.
chara ⏎	QbFY>D2
charg	Q?[=e2J
charg .	X9R>]AQ
charg :	J>J9ZIX
charg at	8U[<;@d
charg courant	dMMK:LE
charg for	>YL;_EN
charg on	Y@a9WEK
charg rs	TCH^:GA
charg to	8?P'w:7
charg ¤	LRTNE7]
charg ⏎	R3=?[GY
charge	n6T0NDS
charge .	I3^L8Og
charge :	a/X;JFZ
charge for	P3Y>PDa
charge is	X6D7[EP
charge notice	e=DDKCJ
charge of	lPD5=a4
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW>jF8
charge ¤	q7R7GJ?
charge ⏎	a8AX>9M
charity	1QMGP<d
chassi	IdOMHN=
chassi no	JaONIOA
chat	ZOP6G[?
chaud	M<bHWH;
chaudière	R4I8X=a
chauffage	R7QSY>>
chauffe	]=aFDJC
che	<UYKfA:
che ci	L=YVVJ@
che ha	^DYE8JC
che il	BJYHdC5
che la	9WQPLJW
che le	:cPT8KQ
che non	W=aH>M<
che termina	@ZWSCK?
che è	XY=H=KT
check	P29nO/V
check .	ZUF7WO;
check account	;INcJNF
check at	cEL;FJR
check by	pAI>7D5
check for	B:HoB@/
check in	V2C*aCQ
check on	XFBaT>/
check or	uJJ>6<2
check out	R0IM[>S
check payable	lNOD<OC
check that	?EVaWMM
check to	oZ=65B3
check up	I4?75]d
check will	0CLq9K5
check your	QRU_2BG
check ¤	CJNZ]L=
check ⏎	/FAN[=f
cheer	C9[O_OJ
cheer ⏎	aF]?;FC
cheese	G<A8KeN
chemical	_[[FAB3
chemin	QXMHWK7
chemin des	M]LJPM<
chemistry	[<JMQGT
chequ	lF:JP89
chequ to	fEFY;B.
cheque	_9*yD:"
cheque .	YX?:8@Q
cheque by	aCKT;CD
cheque for	<:FnC>9
cheque or	iFMA;JE
cheque ⏎	S;F<aK/
cher	[LF3aFG
cher monsieur	ZML?aP1
cher parent	WF<:dF6
chez	?RGU)_W
chez nous	ZYLD7F7
chf	l8IPX3(
chf .	CTVZ/EL
chf ⏎	u-3J[9"
chi	cQOCC[3
chi non	aIL9WBC
chi vuole	=FhJ>J;
chiami	FPITUW:
chiara	NOOZ?IQ
chiara ⏎	=^AGZU@
chiavi	IcL<UA5
chicken	;P=A?@g
chiede	a8QR1IR
chiedere	XZ<Y5G8
chiediamo	kEL<2G<
chiediamo di	jFH=5G=
chien	XORD2UQ
chiesto	0:FXkGC
child	^%UO4,a
child .	X=FCXDS
child :	I=KIDHf
child benefit	TEIV4HV
child's	JJFaS>J
childcare	CbFGbD;
childcare account	EdHDSI@
children	DM9A6Bi
chimney	Rg?40^1
chip	aQR@7NG
chipkarte	UbBMFND
chiude	?]aI?GF
chiudo	h78>V<6
chiusa	HG6=SOb
chiusi	;;PDD[Y
chiuso	@3CLYUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Fi
choir	S?@:M:a
choir ⏎	IEBDGAa
choisi	^AH6QE=
choisi le	ZBH:TE=
choos	WaI<CEB
choose	%uLI/J9
choose a	4ZZA<RB
chose	W1ORK;V
chose to	W?NI;Da
chosen	*-2;d?r
christma	U7XXBOL
christma .	Z[ROH>9
chur	;QPFQKZ
chur ⏎	;QPFQKZ
church	aE=JS3J
chèqu	]BWQ<JC
chèque	n:9>NR4
chèque .	bMTE?NF
chèque de	4?FYRd?
chèque ou	~C>6,F;
chèque à	xAB<0F6
chère	6eFJS?V
chère cliente	;PKKaKU
chère madame	L_I?OBP
ci dessou	dOQE9VA
ci dessu	WCQJWK?
ci ha	H=XTVL?
ci joint	Kb>OJEK
ci risulta	gJEBBNH
ci scusiamo	:LLVPJ]
ciao	MGNR_I6
cie	FBG>Qd:
cierra	cLQF1DS
cierra el	aDWJ=IC
cierra por	WIRI<HX
cierre	B:S?]KT
cimitero	WTYF9K>
cinco	FYQ^J?2
cinco días	J8[b:F8
cinema	@aEE>[A
cinq	3=LgV?Q
cinq ans	7;LdUGQ
cioè	P<^JXKA
circa	P]<a@K?
circolo	KYMGYF:
circular	]BF:8@[
ciro	J?VEUKZ
cita	;J@6MBl
citizen	CDEFIHc
citizen ⏎	DFEFKIa
citizenship	CKMD@Ka
città	EHVaPK;
città di	EHVaPK;
city	UE>@[FO
city council	iTNF8IG
city of	D>AMgLP
civica	O=EPII]
civil	;KDTVAa
civile	JTC>/Ta
ck	<^M@a>;
ck ⏎	<^M@a>;
cl	WXQV9DH
clae	ROT?ZB8
clae ⏎	P;QB[EB
claey	UaTH==;
claim	.B?~7XB
claim .	N]U_/7F
claim :	@;Va@IY
claim and	<FMQfL>
claim for	2<ap2?V
claim no	RBNW<JT
claim number	?=NP?[_
claim was	F>Jc;FO
claim ¤	@>W_BDV
claim ⏎	[JIZ.33
claimant	D8IgA<O
claimant :	DENa=JU
claire	CWI^;TD
clara	=GGFMVc
clas	F_2J5:b
clas :	@R?KW>Y
clas c	HJA3=Ae
clase	L]7Q?SH
clase de	VC;IJXW
class	MXACO?Q
class begin	J@KSaR6
classe	F@9<R<j
classe de	PBIC;Ha
classic	AMZ>aG=
clause	SIbQ8G6
clave	IJYA@Fa
clean	J1FW[AW
clean ¤	?BM^[I?
cleaner	a<E6_?5
clear	eJ>1bK2
clear .	[UF@UC9
clear by	l=JO1?=
clear fund	l8E=PD:
clear the	=[M.^9a
clear ⏎	YDIJWI?
clearance	@^VM[W1
clearview	L6K?VZF
clerk by	_@JEDJR
clerk of	>EJYaGA
click	OGB?8d;
client	UGX6DJa
client .	GWX@SKO
client :	RTN5ZI@
client account	mIL9GJ?
client will	Y?OMXMA
clienta	S8bX:MM
clienta :	M?ZY?NP
cliente	PFZOWH8
cliente .	_bAG>HF
cliente :	K,bi;Q+
cliente ¤	6;HRgFC
cliente ⏎	FUXIJ@[
clienti ⏎	MBcNFOI
climb	Jf;6Y8:
clinic	BMC+W4e
clinic ⏎	P]O3V>D
clinique	TLI4Z?H
clinique sainte	VHK<[E>
clinique vétérinaire	NVPBTG9
clio	FCDFLJd
cliënt	TUE?KHR
clock	aSPW/L2
clos	6EHD[Oe
clos .	9IJFx5:
clos balance	FMD2N>a
clos date	b@KG<M[
clos december	IDFaKGP
clos february	j=J?49M
clos for	>Ia4NWT
clos on	B]W_DI=
clos the	ZTGC@BQ
clos ⏎	CCJ3eOP
close	caZL&>6
close of	bQTR6?6
close on	>gTT:N6
close the	S@BCDC]
close your	9aXA>AK
closure	3^I>LaM
cloth	W7=0KUX
cloud	GDZ=G]S
club	aaU0CD6
club .	>VXX>CJ
club de	HZT9[C9
club social	_CRM>LK
club ⏎	d^9)EF;
clubhouse	VQPT=FK
cláusula	7^UB>FR
clé	_NMMN?8
clés	JaFC<BV
clínica	jJ?7B:G
clínica dental	b9C?IB?
cm	E80e/Ja
cm ⏎	UA6U98^
cn	4SLcUH;
cn ⏎	7SLX^I<
co	EV=QXCJ
co .	PI?T^T6
co op	O4CaJGL
co operative	HLBV[@I
co ⏎	S^F<M?L
coach	Q:1ONU[
coal	U8E8F?b
coast	:HFSTQY
coat	QWNL:a8
cobertura	VjCF=B0
cobertura de	X9SRQLA
cobertura queda	a>SNGOK
cobra	WCaU7?E
cobrado	-RB<s?9
cobran	P<ZDDJY
cobranza	]CDAWJ8
cobrar	3D>bOb-
cobraremo	DMO;U5W
cobrará	58JeLCT
cobro	NZ?YK7H
cobro en	/dXVEG7
cobro ⏎	ZI=YDKE
coche	^RC=0XO
cochera	KVbIAK:
cod	N=RRMWM
cod .	TBSUSL@
code	SF;G&oS
code :	CN?O5cM
code account	cKMA:GY
code at	OEM@IEb
code de	>;aGWFa
code l	?GMOHJa
codice	SXLHHY9
coffee	9DL=DSh
cognome	@bFR@JE
coin	P=N?YWJ
col	gaB=A>C
col .	eHEHDND
colaboradora	l?CADG?
colaboradora .	bBJKHJF
cold	ZEB9>aR
cole	96]_QVE
colegio	c>8,P:Z
colegio san	UEG:[H7
colette	>_ASRDS
coli	Q,>Z&TU
colin	CKOK[4W
colle	Z6GX86a
colle ⏎	VAE]>AP
collect	E3IMs?L
collect :	;<LSXMa
collect by	BGS[VG=
collect from	MN@Y[<D
collect it	=AAW[B[
collect on	O@Q8dFE
collect the	HXCAaW>
collect this	7CSAbH^
collect your	-dKJDBX
collect ¤	YAGHd6&
collecte	;9B9H:n
collection	aT5JFED
collection .	Ca>>Q]8
collection agency	gJOHFN?
collection ⏎	^OD>6@X
collector	o?KL9B8
collector ⏎	fJMBAK@
college	LR7h<BK
college ⏎	GG;fF/N
colli	>6>a@?W
collège	N8O7MBa
colonia	NR?BUFU
colour	<TR?UWL
com	8SC<J[Y
com .	G3HFE]U
combi	@gEFZH8
combi boiler	BaLH^L<
combustibl	]GF5S>>
come	QJHGa;Q
come .	;MOeE<T
come and	=XD-XNT
come back	BWFSZU<
come by	[7CW.;a
come da	HXXAUI<
come down	X@QA=@]
come first	=4]F]WP
come from	WAI9aHL
come home	J>LXZ=I
come in	aFJaJ0?
come off	[Sa/]."
come on	;;-RZ/l
come out	H8:@mCD
come prima	A?TKHWZ
come sempre	LRZ;WA2
come through	C9F[[CQ
come to	bYI8:PG
come up	^:P?:?^
come with	HKWU6XS
comedor	FI7OE8b
comercial	?aOJVKD
comfort	]IFH6ZN
comincia	BO^LFM<
coming	UEa?=IU
coming .	NaNJFKG
coming back	>]Ca<EP
coming to	CNGB^>Y
coming up	]L^B<?E
comisión	>PD@NVb
comité	N=YR8FT
comité de	PD@UDIV
commande	?/SlAT=
commande du	D9Hm6::
comme convenu	X<USY<<
comme vous	:[59RSZ
commenc	9nKFSX,
commenc on	BfTN;L9
commence	Z;BC?E[
commencement	AlBEOE*
commencement :	RaMMRO>
comment	40OB@=s
commercial	CbLHDHH
commission	<G5o0EV
commitment	KTJYBV;
committee	H0GN;3u
committee ⏎	Q<FY;<Y
common	A]W:a@?
commun	hD?H@KI
communale	iGD>6EK
commune	VQD6?7^
commune de	SP78C6a
communication	lX@I?G1
communication :	bKMIDNH
community	YI6ZC)P
community college	^6EU6:S
como muy	aIXM3TB
como no	dW?@=G>
como siempre	6FUFWKZ
como tarde	O8bV;C?
comodato	JO]a=F:
compact	<dVDGF8
compagnia	=WVYRJ>
company ⏎	P[S4N?K
compare	[>QHDZM
compañía de	MIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]<>f
complaint	OC[]RI?
complet	1jJ>]HE
complete	.NLB_S[
complete .	;7A@aJ[
completion	>SM[+YP
completion .	JJOL;_A
completo	Z<M<MDY
completo ¤	YGM>PEE
compliance	T=J^GC<
composition	c=GEJEN
compra	OY7Z)]2
compra :	CdDG?H@
comprende	@RVaFM@
comprensivo	YQA>6BX
compresa	cBBUADJ
compreso	NUJ>R>S
compri	SP:;5ZZ
compri .	UME?9<_
comprise	aL7;S>G
comprobante	JT=SVGB
compromiso	SX5TIZ=
compt	UL5X4;U
compte	;-GYj5X
compte .	EKM[YC5
compte :	NDSG[I@
compte de	^=@6ZC0
compte est	ABF<]H^
compte le	>4LeZB(
compte présente	[MGG=MX
compte se	?EG?dLG
compter de	aGLH=KU
compteur	[>C:KJ^
comptez	=YKYKFL
comptoir	mQQB3?7
compton	bFF?;KV
computer	CWC6cT?
computer generat	<YNHbH9
comunale	KG<6R>d
comune	MT/EUNT
comune di	QU4HY9M
comunica	>AfPSGL
comunicación	aZOC=L4
comunicamo	ITDc7HK
comunicamo que	MNJd7HC
comunicar	H;bLDNQ
comunicarlo	;?mMGNC
comunicazione	@MPLJC^
comunidad	YDH0L=]
comunidad .	eHNJAN@
comunidad de	]KJ8NAO
comunque	[EaI<H<
común	S[FJUL:
con addebito	CEKIaNG
con bonifico	U>DZMGB
con calma	?[]GBM>
con cargo	66gHbI=
con dos	T=bMCNG
con días	MHbD8GF
con efecto	>BK[HXV
con el	YaNCU8)
con este	YPF@ZJ<
con fecha	Y>M^:N=
con giorni	MDaMTLB
con i	MYM82DZ
con il	eVJF0>M
con la	GFaPXB?
con le	VBbKBNE
con lettera	J?dPMPL
con lo	[[EI<L<
con los	JRXF=GT
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKF@KD
con scadenza	?<IU]NZ
con su	E-K_/Aa
con tarjeta	K8:PiC1
con todo	SSSKQN?
con un	LHON9O[
con una	Q/aAJHW
con valuta	9:AaTHV
concede	Wb>JFM>
concedida	=b=_<DH
concepto	^872FGd
concepto :	JDBAeL?
concepto importe	]GFC;La
concern	94WUWLa
concern ⏎	D<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	Q>ONK.^
concession	RdMCHB6
concessione	<eBBRG:
conclu	XAaNHM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN<
concluye el	<S^LGN>
condicion	=PX>>Na
condicion particular	?^VJFIF
condition	3Ge99Hi
condition .	?CaMJWM
condition :	BbVMIMB
condition de	YBaN>OK
condition of	HQ?JXKX
condition ⏎	>P[LJGU
condizioni	P<g@ACV
condizioni generali	DGODBJa
condomini	;?NDaJR
condominiali	MDLC]K@
condominio	a0G.[:K
condominio le	bANE:HM
condominio via	J8J5_@U
condominium	eBH5TDI
conducir	BeEEDH;
conductor	HY@AaU?
conduire	EbBGLY=
conduit	aHEBPO;
conduttore	FeCIBL=
conferma	1;C[LTY
confermato	><C?QDe
confermiamo	:[QCTAL
confidence	Q[UHDH>
confidential	:fMB3_@
confidential ⏎	OfPI9G;
confirm	-B>UjMN
confirm .	@HLYTDT
confirm that	1KLNf=F
confirm your	3NGVR]F
confirm ⏎	8QFaa=:
confirmamo que	D<ZEWMY
confirmation	5D5=a6e
confirmation of	;QGE[KL
confirmation ⏎	@5AJa?Z
conforme	IQGU<D^
conformément	Q<gMFN@
conformément à	P>eMFNB
confort	CBaJULG
congratulation	2(9lTEY
congratulation !	1:FaRRU
conguaglio	RFEc1H@
congé	9IdeC>A
congé donné	>QeIGJ;
connection	_Q?8^6?
conocimiento	?PQLZMI
consegna	<CBdAaG
consegnata	SYE@VD>
consegnato	S:?P_A9
conseil	A>9APEh
consent	JZ<H;?a
conservancy	SLMBXK>
conservancy charg	SLMBXK>
conservatory	TBAAN]<
conserver	>OaSZAI
conservez	6IEIVF]
conservez ce	=TMKDJ_
conservé	WPET@HR
consider	Xa>DLI9
consideración	SUKZ=M=
consideración :	SUKZ=M=
consideration	88KE@=q
consommation	c7VPAFH
consommation ¤	UMKaAMI
consorcio	[XE>NE=
consorzio	eGLE@JD
consorzio di	eGLE@JD
consta	mHIA:MA
constabulary	NUHF@IV
constancia	EaC;a@:
constaté	RDFGaD=
constaté le	RDFGaD=
consular	RKAJS8S
consular section	X3E4W:a
consult	OaKX=J=
consulta	?8XGVKX
consultant	@YLVBKO
consultation	T8@YMAN
consultation ¤	JIMCaIA
consultation ⏎	@GMYPKS
consumer	hDUEGD8
consumi	E6FUZDW
consumo	c7W<NG6
consumption	bALSIJ<
contact	;JDFZaR
contact lens	=dDHD>O
contado	JXKa>IB
contador	<DC^OFa
container	[SA<2@^
contamo	DTWYGJ=
contant	JO<.dU)
contanti	M2H=i>0
contatore	^365;<j
contatori	=@PJGKb
conteggio	cFIU5J<
content	LPiQJ?#
content cover	L=[aSK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	DDCCeG9
contester	^B@WRK8
conti	V?C8C^5
conti ⏎	aJIDKAA
continu	HDb>ZEJ
continu for	M;dLEK=
continua	=LcXCGB
continuare	;gFJHIA
continue	4Sm9LQ4
continue .	>;bGPGN
continuer	Aa@?IJ]
continuou	OP]D?EK
conto	F"GXf4T
conto .	LDbW9J<
conto al	<FF;SJ[
conto corrente	;FHTaLA
conto del	sFA=1E@
conto della	aHBIRLG
conto deposito	:<C??@j
conto di	>IK@cJR
conto entro	<JGg7KC
conto il	7NSGhI;
conto ⏎	9F[NXJV
contract	KW[J=9P
contract .	W^PD9V6
contract :	T9^T@L>
contract eindigt	EJjMGM;
contract ends	;AiI@CN
contract is	=dPAFCK
contract loopt	=bOBFK>
contract no	FV[KEJ>
contract price	g_<E9=;
contract runs	C1ZL^Ia
contract with	;YLP8GZ
contract ⏎	KO[W:C>
contractor	c>QS;EG
contraente	KXZF=D:
contraente :	>ZYHAF?
contrario	a?]8@HJ
contrario con	I:gMKOI
contrario se	F<]JKMY
contrassegno	?[RF=JS
contrat	PPX@P<E
contrat .	QXTJ>L<
contrat :	QB[GYC,
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhIC?G5
contrat est	L=[IZL@
contrat habitation	AaTB2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	bCUG=LG
contrato	KaO@->Z
contrato de	3oO9*AS
contrato vence	GGaOLOC
contrato ⏎	NSDZ>JR
contratto	OYZ<I?E
contratto di	FaaC5H2
contratto scade	P<ZOTOJ
contratto si	N/mLAMB
contratto termina	J@XL]LA
contratto è	MRQI?KQ
contrattuali	GJaOLOK
contravention	aDDICEP
contravention ⏎	bLKKIHG
contre	VdJ5N?0
contribuente	Z?F]HJ;
contribute	a:GN:DS
contributi	I79X8>a
contributi ⏎	1BJe?FT
contributie	bEC1U;>
contributie van	U?><^G>
contributie ¤	NZSF?KI
contribution	S;HOTGQ
contribution ¤	K=D7W<_
contributo	W<PPWC6
contribuyente	[ADPTD4
contro	MZGX5BD
control	2YKN_W>
control room	;GGDgJ=
controle	Y8;I2=d
controllo	ZHHGA8X
contrôle	Od5C8?K
contrôle des	;R?BLCZ
contrôle technique	>^FCDCO
convenience	bLNFILF
conveniencia	bZCNBPI
convenio	GAOG@X[
convention	JHTLT]=
convenu	XHOPX;8
convert	2^W@UCW
conviction	R5IJaKZ
convient	?BJFCaN
convocation	PBDHHHa
convocazione	S;CE?Hd
cook	IEFHAGa
cool	>NMDHDa
coolabah	a>HD:F_
cooperative	aLM8MM<
cooperative ⏎	aLM8MM<
coopérative	R5KX29U
copertura	GaTCHO3
copi	NN7]?MS
copia	PNB4aQF
copia di	bIFP8HG
copia per	<PKBfH<
copie	7IH:VDl
copier	;SaK:IF
copper	<]<6[7M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	IVJD^F:
copropriété	l=7B1<U
copropriété les	aB@?:AW
copropriété ⏎	hGB7CFQ
copy	(<C=gMq
copy .	2<JAeF_
copy for	7OJ?^J_
copy of	->WWT<g
copy to	B@MK>Ke
copy ⏎	<cMHeL5
cordial	8KYXYJD
cordial saludo	?OSZYJ6
cordial ⏎	<BZKRNW
cordiale	>NWJAMX
cordiale saluto	>NWJAMX
cordialement	B^^G9K<
cordialement ⏎	EXaJ<L=
cork	aEO4U_6
corn	V>XT3XH
corn exchange	Z7G;=aV
corner	DW>N^>D
coro	S>OWKCM
corolla	CRALCLa
corona	iFHC9KB
corp	QHP?^HG
corporate	dNH>WB6
corporation	bIVR=C6
corporation ⏎	aNZGCJ<
corre	[6WANJV
correct	CNT;;Md
corrente	15aRaIC
correo	EO_K:W<
correo de	]A^FGN<
correo del	=K[KJLP
corresponde	B>DgJI<
corrido	IDI_>NR
corriente	HYC?CA[
corriente .	B]<@BF[
corrispondere	dKIJ<MG
corsa	5K:9Q?d
corso	IPYO[B8
corso :	4_Q@YH9
corso di	H3Q5h=J
corso finisce	@N^KFNG
corte	e?;:FFX
corte a	cMNL;NH
cortesia	eFIP6FE
cortile	Q7HG^EO
corve	@fEA=H@
corve garage	@fEA=H@
cosa	EYV?NBN
cose	;^XIEK=
cost	gWFAD6L
cost .	BR@6bQS
cost :	KdCEKE9
cost and	VRTKVH<
cost noth	?VEHEAa
cost of	R2Ag1PC
cost you	L[S=TT;
cost ¤	aHN,M4U
coste	HScHGK>
costi	M9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	NMHERGa
costume	n8B:41M
così	Y>S?LQS
cotisation	]3DKYAH
cotisation :	QFYG=JZ
cotisation annuelle	dC?HRKD
cotisation de	]JR9SA;
cotisation ¤	JOUPSF@
cottag	Z=[ZBU;
cottage	aL6MLIG
cottage ⏎	VNBF<KX
couch	>bJHFT9
coucou	VKWV9<:
cough	fNF>7<J
cough up	m;B@=B<
could	o<4)"mG
could be	]WK>FQE
could have	K?=EAeH
could not	.IGM@hW
could start	8AKECeS
could you	~I8&(1F
couldn't	oL=;/@7
council	U[C7P9Z
council of	PbIGAJC
council tax	h?C9N>M
council ⏎	M[@GO=V
council's	a]HBIE;
count	cA?57Ie
counter	a2OJW.H
counter .	?IDUSEZ
country	SQ:</WX
county	LT5ET<_
county council	PSAI8F[
county court	VAC6KZQ
county of	A9LFYHb
county tax	aMNGGKL
county treasurer	WJITLI>
county ⏎	POMQ9BY
coup	IQU_?F<
coup de	<SXaAG>
coupon	T.:35y5
coupure	N=HBFEc
coupure d'eau	=DHGKJc
coupée	E@Q?3Aj
coupée le	SFGB9Hb
cour	KagF>H9
cour .	QXKZ:D4
cour :	ZWUE<L:
cour de	AUhAPCJ
courant	V9M8LBY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	cDE7KG=
courriel	P>jLDL<
courrier	D?MOXMY
cours	WKQ7;]N
course	MM54TGa
course .	VKE=<Ba
course fee	QEJ<PBW
court	I<TUX:Q
court .	_NIX9BA
court :	]>KDAKS
court at	^5D>-6f
court jusqu'au	E;j[BE+
court of	J>JFTH_
court on	<9FH>Hl
court ⏎	ET5NOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[MD;U:
couverture	[]CAOC4
cove	P@K>YFS
cover	MfT7U6@
cover .	aBU9V;Q
cover :	@vC;BB:
cover by	L3F5dDK
cover ends	3sMN"9L
cover for	]XRCU>"
cover from	BIDKIHa
cover has	@KCEhD5
cover if	b@RE?KA
cover is	eFKEVJ2
cover it	Y=B<YDQ
cover on	=aYZKI@
cover runs	W?OKBG]
cover start	7bPHRI8
cover stop	_Z;L8H@
cover the	X8L;HHa
cover this	:FK=hKF
cover to	@_UKFI<
cover until	;SSEdH=
cover will	>ZQFZK>
cover you	YRL=NBQ
cover ⏎	QTLYCM@
coverage	;p7IM::
covid	=9MIFFk
cowork	NZOIVK6
coût	VQFB<<a
coûte	]756XUZ
coûte ¤	^9:6XVQ
cp	bMP8HNO
cr	5CJb_FE
cr ⏎	<HK_ZHG
cra	P@;]aK=
crack	[.GXSAV
crat	=:_A@D[
cream	_:G9Y9H
credit	2];S]JH
credit .	@MGCIUa
credit balance	6ILTfKG
credit card	e<NFGX8
credit note	>dFC]5*
credit of	.hCFR<M
credit on	21ZaOTJ
credit to	@*@mX9@
credit union	SQL(?Pe
credit ¤	N8HSAHa
credit ⏎	7ZLBf:=
crediti	QIB?UKW
creditnota	6@FmMC<
credito	92EvA?D
credito ⏎	:BJaEJ[
creditore	dJJHEKD
crema	K?UETYJ
cres	SAH>[HI
crest	Q>WY@C[
crete	rSNG/L@
crew	K[W4R:K
criminal	UANNKLa
cros	RaE*@8W
cross	>K;9pQE
cross with	FGD@iC<
crown	YB=/KVY
crown court	?=HFHCi
cruis	PGK?=aM
cruise	Y?T>6eA
crèche	R7:;^7S
crèche les	N:>6_=R
crédit	5M7ZMRY
crédit ⏎	DDJ?QK^
crédito	@:NY[GP
cs	@RLA;bM
ct	@aH8[OH
ct kwh	?eIEP@9
ct ⏎	HCUI[[4
cu	c^@H>H>
cualquiera	iX>B>J;
cualquiera de	e@JCGLB
cuando	HW>OYGR
cuando quiera	S[=LBN[
cuatro	LNCGaIM
cubierta	1aW@UB5
cubre	XeJ<C?5
cucina	0HY:eWG
cuenta	F:BVd=R
cuenta .	QO;^HW5
cuenta :	?TK@cH:
cuenta ante	PJLb7LB
cuenta de	Z-?TJ>U
cuenta del	jFF>EL:
cuenta el	J,LIdC+
cuenta que	OHB]RN=
cuenta ⏎	R64MJGa
cuento	<8^Z@KQ
cuesta	]_4<6a8
cuesta ¤	_W:?:a>
cugino	Q7IAZBV
cui	M_Ca;I?
cuisine	9VFJP_<
cum	?NIFZLP
cumple	9[aG=IF
cuneo	W?KFVKE
cuota	c6U;QAI
cuota .	9;AHWA]
cuota :	cKI=JB=
cuota a	L?LJCJa
cuota anual	S=cGOF7
cuota de	r19.LN&
cuota del	iAY<@J9
cuota ¤	CRV>]G@
cuota ⏎	fAFLCKC
cup	S?FBAF_
cupo	D[^I@LD
cura	XRKB8G]
cure	EKDOLMa
current	D[aP@8H
current account	+1Ud*=d
current charg	bMN8LM>
current term	6YaE@H0
curso	GfP9RC7
curso :	=dLCFJ?
cursu	M7Q7aQM
curtain	<NW=FTS
custom	Q>H3@Z^
custom ⏎	OGJ;1Ed
customer	;OPGJgT
customer :	3ISRO>d
customer care	7PNb8^>
customer no	jJOM9O?
customer reference	2<L^9Ke
customer service	@<JBIId
customer your	B_A7N_5
customer ⏎	HXI)QMW
cut off	eH?b-4I
cycle	:X:We?1
cylinder	X:IGU?O
cédula	QOMaCJ<
código	bBP=1>^
código de	cRFH=LN
cómo	JCSGcG8
côté	DPYZ1DR
cœur	CDUGaKL
d	IU=<TOY
d .	Pa5J_J:
d c	R>VLBLa
d d	KFO@UGX
d o	E4KHGKg
d ª	]SGH?ZF
d ⏎	BQG,O]V
d'accordo	7ZYTU=6
d'allocation	QADV5CZ
d'année	Y3aW<HI
d'année en	Z>]MFL;
d'assurance	GiHG2OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cE5
d'eau	?>ADRGg
d'effet	=][K?KB
d'entretien	KJaJOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	lHI>4?A
d'essai	NYJE>a7
d'expiration	DdKJBK;
d'habitation	eEI;1EX
d'habitude	[BRHWL?
d'hiver	MDf6ISN
d'hiver ⏎	K:^DPE]
d'honorair	P4@?XUO
d'ici	e:SU"<a
d'ici au	lFTa"=4
d'ici le	a+aE"J^
d'ici là	/O6X8>i
d'identità	KY9@]FC
d'identité	;O:_=5W
d'impôt	>DJLIBd
d'office	-aaEHC;
d'office pour	?OcKIH:
d'un	RWY@NV,
d'un an	AXaAIT4
d'une	><J=LcT
d'échéance	gUPG<E0
d'échéance ⏎	aOSJ=G9
d'épargne	3H;d@F[
d'été	aQGF@JS
d'être	=WHAeED
d'œuvre	[YHDGS8
da	EMEOa[@
da .	[E8PSEW
da :	3INKeVA
da a	2MSC[^3
da euro	BMBAY_<
da inviare	B@aLF[D
da ist	GNP^?GQ
da lei	8ZNXL?R
da lunedì	<PeLCME
da nino	SMRT4=N
da noi	FV?ZISW
da pagare	c1LMF?E
da parte	@a8PYHQ
da sie	OaJW@J<
da sola	MPWIVG7
da solo	D^TAOB2
da sé	;RcK>L@
da un	Gb@XOIA
da versare	Y=@NY?1
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	EXUQX86
daarna een	NWUM>NI
daarna gaat	fFDY->I
daarna niet	;f@G8GS
daarom	cYH;1W6
daarover	L?OJOM]
daarvan	dCaJ8MB
daarvoor	HUVJTL=
dabei	UP^>TA*
dabei .	>ReKFM8
dach	kIH6AK@
dad	FTBP^5I
dadurch	a:CR;KU
dafür	OTY[-IC
dag	MRQ9FGV
dag .	BGB=SDc
dag nadat	dIGMFNJ
dag om	N8dH:IB
dagen na	VQAVBZ9
dagen op	BE]TXM?
dagen vooraf	;@cNZM>
dagen ⏎	98aYZG>
dagteken	Z?@]KB8
dagteken :	BHIaXI=
dagteken januari	fHF8JGF
dagteken ⏎	eLKG@KM
daher	[]NC<I;
dahin	fIB;UFG
dai	BaA8Q=R
daily	lcEG77+
dairy	bBJOE@7
dak	R7@I6aR
dal .	XTWJ>M@
dal :	[TKI@GN
dal al	aL?AF0a
dal aprile	CKJD@Ja
dal dicembre	H>YH]K?
dal febbraio	5VSWIJT
dal gennaio	:ZGG=cO
dal marzo	V^LE67R
dal suo	7>L5lF;
dal tuo	<Q]Z?H<
dal ⏎	7XKTOUN
dale	XK>WBWA
dalen	FJ>B?Va
dall	E=DBUH_
dall'app	dINI=LB
dalla	]D_8??T
dalla notifica	ZVFF@MQ
dalla scadenza	aITNANL
dalle	BHF5(Xk
dalle alle	INF=7;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	+LS4qQH
damit erledigt	8JJ[_KF
damit ist	=@UDaKD
damit rechnen	Y@CAD@V
damit sie	S]CIOL>
damo	RW2c:F7
dan	iaV0"AQ
dan ?	DaPLIH=
dan bent	S]SJ>K?
dan blijft	D1hJDZ@
dan de	AYMJMa=
dan een	Ad>YUI?
dan gaat	Y]=KGN?
dan is	PNJL@K^
dan komt	i;>?;DN
dan krijgt	>QO@YIX
dan kunt	g=SE?KO
dan moet	L<^KCZ;
dan niet	Ga>B;Fa
dan op	TaJG9K8
dan stopt	bU8DUG>
dan uiterlijk	A5iBBGR
dan wordt	e<aD:M:
danach	>]d+E:M
danach ist	5ZK@aF2
danach können	RFaKRJ9
danach nicht	CUBHaL@
danach verlängert	P8KMFL[
danach verlängerung	G=dOLMH
danach wird	Y]O?=A9
dance	O@GHIO^
daniel	VP:QOVA
daniel t	O9JXQGY
daniel ⏎	WRHILX>
dank	OOA<TNR
dank !	b<X?GB5
dank .	QPCFSY9
dank für	Q<BOEO^
dank u	CXFCaM<
dank voor	>aEK>JT
danke	MUG,X1T
danke !	=<5BeE]
danke für	DJV6V<a
danken	TYC9HEZ
dankend	FC@1l@6
dankend erhalten	FGC5hB8
dann	Ddd9;W'
dann noch	aYKKFL>
dann zu	aONMCON
danni	R>QTVL=
dans	O=QJPPW
dans le	V8LQRBS
dans les	^6KN]P8
dans votre	GGV<OUS
dar	WKSH:JT
daran	a:aG:M=
darauf	DgFW?J/
dare	W?EG?K]
daremo	j<B<=H>
darf	NR>?YIP
darin	4FEZiJ@
dark	8iGF@BN
darren	>DKHWa@
darse	J:aIWK;
darse de	K;^JWK<
das	R@T_N?G
das erste	H8cF<HR
das geld	a:/cV:8
das grab	<aBE;LZ
das guthaben	F?C^IGR
das ist	ZNMEWL9
das jahr	RJ?HWAQ
das konto	b=>a7I5
das mietverhältni	OcP=EK6
das neue	=AdKDMW
das nicht	X-h<ECK
das nächste	K5gVBH3
das probeabo	D9VHEYU
das wasser	G@GEXK_
dass	EULUP4J
dass die	F@ZMZKK
dass es	<c;DAEV
dass ihr	RM?TRDM
dass sie	SZQ7M>B
dat	JKbBTK@
dat de	EZ]COJ?
dat er	9>XH[MX
dat het	aBU>NL@
dat in	R?VTFLQ
dat is	PM^JJL?
dat je	MVJDY<:
dat kan	H9Y9LaR
dat niet	^;aB;HQ
dat op	];aD:G=
dat u	bRST>C<
data	6GD^VOX
data :	MBXJ-Jb
data de	fE@A8EU
data di	CbOCKJ=
data ⏎	R9JaGFN
date .	:WG7caF
date :	HLGOIDe
date amount	a7GYDE/
date and	VKEGG>]
date by	jCGC>K>
date d'envoi	iIFHBKA
date d'expiration	DdKJBK;
date d'échéance	WYLPEJ@
date dec	HAK;aF<
date december	UaDTNO1
date description	IHL:TM[
date detail	LBID=Jc
date du	AV:UaR;
date due	iDFA-FT
date et	=QCKG^O
date february	XG[H:HW
date for	mQP1"0U
date is	DJG49@j
date issu	;TJ?WFQ
date jan	AEEQaDR
date january	.VLqY>A
date june	FGHJ@Mc
date limite	ZKa(RI-
date march	ZRDJ=LR
date on	WE29PC]
date to	hCIJAM=
date transaction	EIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	9=DEn5^
dated december	7OFHYJa
dated february	RPFW=@R
dated january	8EM9kGS
daten	<3EFUdK
dati	9?O][KQ
dato	;ZS]7DF
datum	R@KG_8G
datum :	@RRK^CM
datum der	9d?DBKC
datum januari	?K>LaMZ
datum splatnosti	a9<4Y=0
datum vystavení	q=?8%@7
datum ⏎	L8@TaFN
dauer	?XD:;;_
dauerauftrag	[3B8Z?L
dauert	9ZOCVIO
daughter	WO<RH5W
daughter funeral	fEL@EIC
davide ⏎	[XN<6DR
davon	EZSKXF9
dawn	V7EHJHf
day	K]??:Wa
day .	COQ[B<a
day :	HI8]9WQ
day after	U]JB@<K
day and	WT;K8NX
day before	[KN;^98
day feb	ZAHK<ZP
day february	V[KIEY7
day for	TH;/XQM
day is	aXR45JL
day january	75NI=Tj
day march	LKEAM<]
day notice	V8JMGNa
day nursery	V[MNCK@
day of	'a0OXM]
day to	a9kC"MI
day will	XXKJ?ET
day with	9UP=NIW
day you	Ba;O>=X
day your	QeMJFG4
day ⏎	V;<60Nb
days	[KaBHJB
days .	HE_=eSB
days :	ZWC>EEJ
days after	TGX@GHT
days ahead	eJaA<E;
days and	SUXX<K?
days before	G?lCa>-
days beforehand	98_YeL3
days for	NAAHIEa
days from	eNY93P=
days in	QaaQ6C0
days late	[@AB@DZ
days later	LX?V^I8
days left	>nU>2:2
days notice	O0fFMFM
days of	RE[PCb,
days please	eJNAFLD
days prior	Y;aGAL>
days so	f8IB=?[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	NCLTWQ>
days ⏎	>LTG_ZC
dayton	NB]@OCN
dayton oh	a;TKGMZ
dazu	<?FWTaM
daño	8YQa>D<
dd	PRJY7HR
de	IX?JNEd
de %	J?BA[XI
de :	?=YLbJJ
de ;	a8a?<HR
de a	EN[Z,?V
de aanslag	ACH;gG@
de abajo	gJEI?MI
de abril	JaPEC>U
de acuerdo	@BXE_L@
de agosto	QQUMQN?
de ahorro	AY=V+@^
de al	VaI8C<G
de algemene	YaNL;J:
de alquiler	XNG@?J^
de andere	fD=KQM9
de ans	X?ADDZV
de anticipación	NPcH=J7
de apremio	cHHJCLG
de arrendamiento	?aVKEL9
de arriendo	BaUIDNA
de años	MYAE@^F
de baja	a9O7^J5
de balie	P[A<T>I
de barra	bIGMGNJ
de base	7HSMPM[
de beste	9UXKFLP
de betal	eLJF7HJ
de bewoner	H:DGUZW
de bien	fE@V6L>
de bijdrage	aG]D<L>
de boer	BSNW=FY
de boete	LDF>aF>
de bon	W5?a^92
de borg	Y]:U>I9
de bus	IOQ=L<Z
de c	@JM>aJ[
de cada	S>@[XL:
de caisse	EbHGEGC
de caja	1DE?lJK
de caldera	@AaJXKD
de cargo	4GGX^MT
de ce	U:FC9d9
de cette	fGR@ALI
de chf	M?aHRKQ
de cinco	BaCS9EM
de clas	a=DGCHZ
de classe	=ACGTJb
de cliente	hHGC>LG
de cobertura	<aQIOKG
de cobranza	eGHIDMF
de cobro	[<CSWG7
de comedor	IXDaPH3
de compte	NAC8NH_
de conducir	CcFEEH=
de contrato	:VMZSKL
de contravention	hHFIFF?
de contributie	^;::[D;
de conveniencia	bZCNBPI
de copropriété	hGB7CFQ
de corte	eKFGKL=
de cotisation	mHJE5KH
de crédito	G@T_LL>
de cuenta	G2I6;Go
de d	O@KHXLR
de dag	UTFH7K[
de de	U/;[ZFU
de deceso	<SYLaNI
de dekk	aOOIBM@
de denuncia	gDJGCKB
de depósito	AJZ_BK9
de derde	aKLOFOI
de descuento	aKPJCMI
de deur	=XHMBMZ
de deurwaarder	aDCGSMA
de deux	LGaT;ES
de devolución	W<<KCIa
de diciembre	K@JZ^>J
de dos	<@gMUOE
de douze	FYZMFI>
de décembre	UCHP]>(
de días	VWOM*PS
de e	HV9R/>Z
de einddatum	;STMXKE
de electricidad	4IHEeNV
de emisión	[=HE@M^
de en	aEUN5FR
de esa	DdEIFK@
de ese	N3aJVEA
de esta	bUFHEN>
de euro	Ta>?X=-
de expensa	dDKF:HS
de factuur	Q<O[PF6
de febrero	JOR8@aT
de fil	<SXaAG>
de fin	OMNa7JL
de fond	cJGTDH3
de février	OLP<_C9
de garantie	LcLV?N(
de garantía	Oe@BIT4
de gas	Z=OF=J_
de gelegenheid	aKLMGOK
de gouden	FaBV@J>
de h	BK95/[j
de haven	[^9B6AQ
de heer	[a?>DHQ
de hogar	RaNZ6E5
de huur	_RPB?GJ
de huurprij	@?bLEMR
de invierno	9AFD@Dj
de janvier	aFE4T=I
de jour	H=ZLCVT
de julio	LHO=OD]
de junio	EVZJE=M
de justice	[?D?]H8
de kaart	SSaK@J>
de kerk	FC;AX[Q
de kosten	V>C<[CG
de krant	=^KDWE>
de l'année	Z3H6:W[
de l'enfant	dGHI@HJ
de l'étude	bGF=UHB
de la	XBOEK@[
de laatste	1a=<MAc
de las	P1e>YGF
de le	JaBY<J>
de lectura	TYMZ5HO
de linde	YJ<O9Cb
de livraison	95Hg85O
de lo	YKO9:JX
de location	8bSJCJ<
de looptijd	@T]KBM?
de lopende	HEbNKOF
de los	Y;P[CMA
de loyer	7?S@iKD
de lui	EMaMIN>
de luz	BETA;Ld
de m	ICE4YWS
de ma	a=ILGLX
de machtig	XGEEVM?
de mantenimiento	b8]D;J;
de marzo	MFP<I4g
de mayo	NEa=MBW
de me	fEFQ6E=
de mese	LL^L>MF
de mme	@<DUIDb
de moin	Q^NKOM=
de musique	YH^FDL>
de más	^?LT=WH
de naam	bFYK>L>
de ne	6?UR_KO
de nieuwe	RQS2Y;?
de no	R'aKN=W
de nos	Q?KG@M_
de nota	N>[QXI7
de notre	NL=A]JS
de nous	kPYQ'G/
de novembre	aL>@IJ;
de noviembre	aL;MTAF
de noé	YRYJHI=
de nuevo	SYABWE=
de nuit	OPSO7JV
de o	a>S@@?<
de obra	WW:5U6N
de octubre	QJIQ<Ka
de overeenkomst	CZ_HIL<
de pago	P3HSe>9
de paie	,BGl.HN
de paiement	a0@UV@'
de paix	ZKIMVM@
de passage	EBB<EQb
de payer	aKLKALG
de penningmeester	^HWJ?LD
de pension	-;3eD;[
de permanencia	?THVNKV
de personn	cEDEBVE
de piano	bQAEPI<
de plein	GaKFOJ=
de plus	=5aN<aP
de poli	fLBKBMB
de por	HRMGaJ:
de preaviso	TS<LYMR
de premie	XRH@FGQ
de prij	QVNKYE7
de printemp	BYZ><CK
de propietario	V;N;TBU
de prueba	DIT<W]0
de prélèvement	P?N>ZH@
de que	gCHFLCB
de quoi	QAJE@Ha
de recaudación	aMMMENK
de rechter	aJIX8L;
de reconduction	9[HI^J8
de reken	Y8GTWG2
de renovación	>HcJCLB
de rente	9ZL><CZ
de reserva	X@H@PFS
de retard	rIE@5IC
de retraite	;>Em6D7
de règlement	ZEC:WH>
de régler	aOOLCNM
de régularisation	@LLdDNE
de résiliation	>EkAUE'
de rôle	bKKFDKF
de saint	GTE7^@T
de sainte	@VGBUKZ
de salario	7?Hb7DQ
de salud	C:G?PEi
de san	[4:VF6U
de santé	<U@DRaP
de se	MFLJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbH
de septiembre	OaNA<GO
de service	GCNF>V]
de siempre	RNJT[G.
de siniestro	@VH_GJA
de six	>6pJFM:
de sleutel	>bFJDKP
de smedt	MSR[=G?
de socio	XZVJ8L7
de soin	iUBL1E3
de sport	DVSMH[>
de stationnement	J]8:L7R
de stemvork	?VXMXK=
de stroom	a[@A6HD
de su	I1WDa9X
de suministro	H;[H>Ga
de séjour	>gKRVC+
de série	FaSKGHG
de taxe	dHG=JK9
de todo	aMKIFNF
de trabajo	Em8EFJ4
de transport	BaAEEGK
de tres	PCaNONF
de troi	U@a]@B5
de tu	<ZRDZT8
de tweede	]ECHNN?
de un	]APONV7
de una	HUNY?KL
de uso	XVJG;MO
de usted	W:MRTNP
de vacacion	O=W>aCJ
de validité	HaHJIJC
de vehículo	DZWW?EA
de vencimiento	XZH9KE7
de vente	SEJT?JU
de verano	C@OKZVU
de versement	STS<aJ7
de verser	lAFC6I=
de verzeker	AS[E=KU
de viaje	;hGE@CB
de vida	<LMQAE^
de villa	LY@?]K>
de volgende	[5g=9W1
de vos	X@UO>KT
de votre	>EV@]PP
de vous	8O_=ODT
de wachtlijst	a;AJTEL
de website	M=?UVLX
de week	?MYWSHM
de wit	NXDZ48N
de witte	>KVKZJK
de y	AXE:[RR
de ¤	P5XSVZ,
de ⏎	KWGZP?D
dead	Vf;5F:=
deadline	=#S%a]V
deadline :	M8M;1WZ
deal	+UAL"v@
dealer	8ZJ@6H[
dear	N^@SEYF
dear callum	W7F3eCN
dear customer	K_O%MZC
dear declan	^WDC9DK
dear dr	8V[h:E>
dear famili	V5@AD@a
dear friend	]?=5TaA
dear margaret	aFHNQD5
dear mdm	ETJU9?Z
dear member	a4SC_;C
dear miss	+R/_LIa
dear mr	Ko;MH;K
dear mrs	C^YaZ02
dear ms	Da:QS2O
dear neighbour	X/C87lB
dear noreen	dN@DCDK
dear oluwaseun	a@FCHPR
dear owner	ORO:dF8
dear parent	]>MPV4F
dear policyholder	U?LUTNH
dear reader	+TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG7*>I
deb	GH[E_G6
debe	aCS;CTM
debe ¤	aEG:;CT
deberá	b[O<AI5
debit	(FN"~9:
debit .	@_E@aN?
debit :	8DL@mI=
debit card	6]>B:@^
debit credit	PIH>aOM
debit date	>HNBiN?
debit for	9FW;]LW
debit from	>>K>lJ9
debit is	QCRCYH>
debit of	i7J<HC=
debit on	<NM4m@8
debit order	'<W<xD3
debit so	LOCEaL4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	cW1-L?G
debt	~><+F0"
dec	S-5T^IS
dec .	O24aZ+V
dec :	F9J2X;d
dec ?	lEK?;=>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[DM<ZB7
dec to	T?C5a5O
dec ¤	c6@7Y5"
dec ⏎	GJ:XIYK
deccan	PWE9?D^
deceas	K=Kb?EE
december	T;9]IK^
december !	N?CP9Ra
december .	^.7hFLG
december :	T%>@_5R
december ;	h=DQ6A@
december ?	lDJ=8><
december and	b'LKIQR
december at	5JMYDOa
december bij	;E[D=A[
december december	HEI[7Da
december en	aICLIOI
december for	[DII4[U
december has	BCI?eNU
december in	R<F6R>a
december is	><DPaG]
december or	=7Af<8]
december so	p/KFH3+
december t	L<Kc:B;
december to	@KGa@EX
december tot	ADHEeHB
december was	2XIeRD<
december with	GdG0S?D
december ¤	VG:@N/a
december ⏎	?RKPHJc
deceso	9Q^K[NG
decid	9TD;WXR
decide	ZZ;CHIV
decir	FLaE@HJ
decision	6<DaO:d
deckung	Ea@:^D.
declan	dYNE87H
declan ⏎	YXVF:JE
declar	RHJW=DP
declaración	G2UTOBW
declaración de	?3W@XI]
declaration	EaKCDJP
declin	iLG;5V<
decorrenza	FcWQ5E2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHU>J<
decorso	c[DJAN:
decreto	YIGI>MV
decreto ingiuntivo	dJHMAMG
deduct	0;SLa>c
deduct ⏎	EBKHALc
deductible	Ad@aFF7
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	H?FPTFU
deed	J1B8_<g
deed ⏎	;:NHAGm
deel	Q8TVU<5
default	w=B:5E6
defaulter	h;JACK:
defendant	Y9GIU@Q
defendant :	W?I?QHV
definitieve	aHQP=KD
definitieve bereken	aJLJALE
defunto	^TGE>H@
defunto :	[VJFAH@
degli	A3O=3Bn
degree	M>LHHGd
dei	DH9QP2g
dei mille	]KQC8FU
dei tigli	LCGaRD>
dein	J7d?]9?
dein team	QGYFUH>
deine	AIFUQ8a
deinen	H<;7Y=c
deja	GZJE>KY
dejarlo	>.hLHMU
deje	PZXD>IC
dekk	Q[TF:H<
del	BLC[JGa
del %	vCR:B@1
del .	[+UaC6G
del :	WXX=MG<
del al	SM=l/P=
del ascensor	L;Q<bJF
del borgo	WO<X7BO
del campo	aRMJ;I?
del cliente	8UaTSI:
del club	TRYKDL@
del colle	G@E]@=_
del condominio	TCD9aE;
del contratto	P?]LOKE
del de	G=OG:aa
del dicembre	AEQOc>J
del edificio	bESN;OF
del febbraio	;NE>M^[
del gennaio	#GFYjOG
del litoral	R^@P4AG
del marzo	JOZLFM@
del maule	@CG@^Ia
del mes	e?IC<LP
del novembre	[BIXMG;
del periodo	_<WHHMN
del presente	VeADGJ6
del puerto	_JUR3;6
del río	L<QESHa
del servicio	W<TE@Ja
del suo	NcBA2HT
del sur	C3Kg*9a
del trimestre	@ICCfMB
del valle	^IV>GIH
del vencimiento	MAcOIOJ
del º	XJHEPY7
del ⏎	AS4]WHD
delacroix	I^TTLG:
delay	1>GhKb3
delcourt	A^JE_K<
delen	[5K[C>0
delen :	nDG99IA
delen aan	DEId:GD
delet	<dA==a5
delet .	Df:G@V@
delgado	GRDQcC2
delight	QGGX8?[
delight to	TFJZ<AT
delinquent	v4<4263
delinquent after	q4<:875
delinquent if	aMMFKLK
deliver	@4SDjUC
deliver on	ZBG2[8a
deliver to	>9QSaOU
deliver ⏎	XNGU9X9
deliveri	?ARKEbI
delivery	I?4IUWT
delivery .	@KB<M=a
delivery note	?DUg9F=
delivery ⏎	Y>?8]9P
dell'art	]KAL@NY
dell'art .	]KAL@NY
dell'infanzia	S>=TCE_
della	SWKFD9Z
della fattura	lFDB8LF
della polizza	U=TE;J[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZOGNI9V
delle	96XaL6e
delle entrate	SHGb9K@
delle parti	N;gMFOG
dello	]LFDWH8
delphine	GaNK6BP
delphine !	OORN?FW
delvaux	YYOV8H7
delvaux ⏎	SQOX@K<
delà	jc;@6A3
dem	PAJMO6^
dem .	PbATHN@
dem konto	_32]S=0
dem sie	G;bVFMF
dem uns	aONMCON
demand	oA@1RR'
demand ⏎	n=GC<J=
demanda	Ia?ICNR
demande	XW76QMO
demande de	WX3?HDS
demander	:TKa1AX
demander .	AFMT;Ga
demandez	Vb?F=[7
demandé	5@G7aX]
demandé .	2GECVYa
demeure	k?;DJRF
demeure impayée	fDDMGNE
demirel	G^KUBM>
demirel ⏎	G^KUBM>
den	QPGKV8P
den .	JNXZRC:
den antrag	4a4BCFX
den beitrag	oGS@3KI
den betrag	aJRRI6&
den eingang	GR@C]M9
den ferien	NPI>MGX
den jahresbeitrag	O@=HaG?
den neuen	<Za@B</
den platz	LXVIAK;
den vertrag	_6UF5GU
dendermonde	EWTLXN@
dendermonde ⏎	AWULXN@
denise	La;2Z7C
denken	dIYF2JB
denken sie	aRZI<M<
denn	?U_W2DF
dent	]8@3ZIE
dent .	bAG<OL:
dentaire	cGG=DJB
dental	i7D3J3U
dental plan	QWI@IEU
dental ⏎	@9QAYH^
dentistico	]KWBIE=
dentistry	fKLH5OQ
dentro de	a5OTEKM
denuncia	cBaO;H9
depart	@JLG][:
departamento	LBKWZG7
departamento de	PDM@]I@
department	GS=aHNN
department of	G^?b5LH
department ⏎	@VIEVYI
departure	29I:P@h
departure .	;DL?eFJ
deportivo	bYECGF>
deposit	d><t6E1
deposit advice	;[?ODFR
deposit are	4=Y?@[c
deposit by	HAEh>;8
deposit date	8ZHiFK4
deposit held	?VCX=FT
deposit is	7EFR_a9
deposit of	aDBBaS.
deposit on	69KOiC4
deposit paid	IXDTJ<R
deposit receiv	uHN?3D9
deposit to	JCKg?C:
deposit ¤	{E?T/."
deposit ⏎	b:IQ<GV
deposito	/YKY2Na
deposito ⏎	=<SBABe
depot	B7T8KMf
dept	[/=a>aE
dept .	e7BD>[I
depto	=cKHQJ3
depui	BAMQGFe
depui le	F2COK:l
depósito	3MXW=>^
depósito a	7;Z>8@h
der	R:JMD<n
der .	Q,^OG=X
der app	9GXF>D^
der beitrag	]6D;QCX
der bescheid	aBEQHLC
der betrag	XEMGaA%
der jahresbeitrag	[>>;_C8
der kassenwart	aA?@WJ7
der laufzeit	U=MKS[>
der letzte	IN[LFM@
der neue	@JDJFKc
der plas	=Z?98d:
der rechnung	_HDFOL:
der rest	lFB?@G:
der rückseite	^NHKHM@
der stadt	aRZJDK;
der theke	iU>ABE1
der unterricht	QQW@=CR
der verlängerung	F[VGGL>
der vertrag	7SbC5FQ
der vorstand	_7B?Q?N
der woche	@^GJHKS
derde	bVJG@LD
derecho	LD8Q@Cd
derecho a	HU@_=MR
derecho de	fHKM>NH
dernier	]NU05SJ
dernier avis	kLKLCJ@
dernier jour	BIK9M[Q
dernière	CfO?KCB
derrama	d:<5Y>=
derrama del	PA@CdH1
derrama para	lGJB@C<
dertig	NEdNEO@
dertig dagen	OFaNFOC
derzeit	YUSS>L5
derzeit bis	]>XLGM;
des	GGCKFEn
des .	ST=?8I]
des condition	HIaOJOG
des deux	>ONJbEP
des eaux	O=DYL@Q
des frai	SFG9V[6
des fête	:>^HDFU
des hall	[VA=HDL
des impôt	WBD;VD?
des intérêt	iGN7FFC
des lieux	DaA_CI?
des mont	aAWFM?9
des parent	GCQB<Gb
des rois	EB@A;X_
des somm	gMML>OJ
des tilleul	GT;?3Tg
des troi	FOXRF=Q
des érabl	SSE>KFW
descanso	6;UcGEN
descontará	AGB@gH?
description	<1L:<Tv
description amount	OKN@>N^
description charg	OHLS[N5
description charge	_LLK<OT
descrizione	ZBDW4IS
descuento	U5RXLY7
descuento de	K4Y?K^@
desde	HaG>9K]
desde la	[OQE8LX
desde las	?jDE:B;
desde ⏎	;XPBBW;
desea	<]TIXJ2
desert	@WLHWKT
deshalb	ZdHO4H8
deshkar	NA<aW5M
deshkar ⏎	<QJXCHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	L_EAZH8
design	P_UHDV7
desistir	A7WJDY_
desk	[mNHH5&
desk .	?Z?a_@@
desk by	SUX:3NV
desk or	IaQJ=ME
desk ⏎	X3=]YM@
desmond	DQKSaC<
despué	JfSM&HF
despué de	d_FC1J7
dessou	dOQE9VA
dessou .	_YKN@NG
dessu	ROGZSF3
dessu .	VFUKSL?
destinatario	S6AY0A]
destinatario :	O;D_7ET
destination	CcIICLA
destino	:d@<[EA
destroy	?HHDOHa
detach	lJJG?N<
detach and	hLKKEOA
detail	TPDC4dL
detail are	cOR=RBB
detail ⏎	HHNAINa
detalle	LaIB:I:
detto	=2lGXE5
deuda	f8:<UGE
deuda es	eNJH@MG
deur	KVRH:FV
deurwaarder	a@AFPMQ
deutsch	KFW>:?Z
deutschland	<^OGYU;
deux ans	DaEV1PT
deux fois	R>DSIA[
deux jour	C;^L^NE
deux rive	ADJBbKV
deuxième	B3]bFW*
devant	O;JP7Gc
deve	BESaFNL
deve fare	98SF^XM
devengado	;MM[;FR
devengado ⏎	>AJZ<GU
devez	W<P6VFS
devi	16,ET~(
devi d	=ADEBdI
devi fare	?7CaaX@
devi ⏎	55@=<o4
devic	KXa:FL5
devic ⏎	KHbGL6=
device	SOZPJ;O
devient	H=gED?E
devo	V[GEMH;
devolucion	9>TTdI=
devolución	C28k;:P
devolución de	.DCoK@8
devolución ¤	fLACGNK
devolvemo	4DJj>PA
devolver	*6WaA=^
devolveremo	4XHj?H;
devon	HOW]?I=
devuelta	cC;H1Fa
devuelto	k4BB;DZ
devuelto .	YFD?ILa
devuelto el	jD>HGME
devuelto por	iJHA9MJ
deze	^?@A9dV
deze brief	U;<CWJa
deze factuur	NCFE_J=
deze nota	eIET;NK
dezelfde	X;OAFFa
dezember	XEERXC@
dezember .	ICUiCB,
dezember :	H5]3e>9
dezember bei	S9O[8FP
dezember war	GaDOKOF
dezember ¤	g<EO*BA
dezember ⏎	@aKE^6F
dhr	9FYaK>R
dhr .	;IacR@A
di	P_=NI5Y
di .	6R799ab
di almeno	>Q]NINH
di anno	Z=_NBND
di anticipo	I<lLCMG
di aver	<aDDYKE
di bonifica	eGLE@JD
di borgo	KRVE=JV
di cortesia	bIFP8HG
di credito	-=@lQF:
di dicembre	LRF7X@M
di disdetta	;aUJBL9
di due	IUcMEO:
di emissione	aFLMJOK
di euro	[^=WE9'
di fr	JKbJHM:
di garanzia	Cm?=5@5
di gennaio	:K9S_?S
di giorni	@FhXKL;
di manutenzione	CNfJGJ?
di mesi	PTUD4HR
di musica	<CYD]GO
di noleggio	D=YGFJZ
di non	J<]WUND
di pagamento	]:?6[F;
di pagare	[DUCSK=
di ritardo	aBH]4F=
di saldare	bLMFCMI
di san	Q<@BRB]
di scadenza	PaJEFK>
di sicurezza	<S^LWL?
di spese	dIUC@NA
di tre	HUJaDI?
di treviso	YDSDUL?
di versamento	Y=[DPIA
di via	G^O>5ER
di ¤	VKEQRX-
dia	Y>;_0CL
diagnosi	EBONGNe
dial	<R?]5<T
dial to	CI?^;:X
diallo	BS=d.>W
diallo ⏎	RaAS7E;
diary	JGQAa<K
diary ⏎	>[RJGIX
dic	kA1T@8F
dic ¤	RCL=WIE
dic ⏎	]M8IFBT
dica	/WXC=?O
dice	NGc@NP*
dice nada	LPaC@A5
dicembre	YH;EW9X
dicembre .	X=LOYDI
dicembre :	j+<<3A^
dicembre e	S[D;LJV
dicembre non	aADFRLE
dicembre ⏎	<_BW[CD
dich	a3a74;Y
dichiarazione	L@DU]J;
dicho	VOSRFM@
dicht	@5=7:4r
diciamo	?[LILXE
diciembre	a:ATT<R
diciembre .	eHJ3AAX
diciembre al	M?RORHU
diciembre se	?BZ?^GO
diciembre y	C8>caFI
diciembre ya	XB=CTKT
diciembre ¤	dHS?DI<
diciembre ⏎	L;?PM:a
did	XINUM?L
did not	nO?B9F?
did you	C7Pa8O[
didn't	e>S[&7T
die	DN?RaDU
die abrechnung	aJGO<LA
die beiträge	N<dKUM4
die belege	OA<WCFY
die beträge	MDH<bKA
die erste	]DVU>IB
die euro	U:W[TF7
die forderung	^CB8NES
die frist	Z??PYK?
die garage	Z@VD[C3
die gebühr	U>M2R^F
die hauptversammlung	GDJZUI@
die karte	DZ<:X>Q
die kaution	P?Q]@ME
die kündigung	d?PGNID
die letzte	@]>FZJP
die lieferung	W<<;Jb>
die mahnung	:JIHiNE
die miete	U3R@^IK
die mitgliedschaft	;9iHUI:
die nebenkosten	UI9]HJL
die neue	<1YCbV@
die nächste	?HaUIFK
die rechnung	::Z6bC^
die sache	eIIHGMF
die schlichtungsstelle	HG9LeOI
die sie	^NMS=F6
die tijd	C_UJDI:
die u	K??SaL?
die uhr	BURJYK8
die van	e=SDIJ?
die verlängerung	<OaLHGC
die warteliste	AaQLFN:
die wir	<WIHaLE
die wohnung	:TDaICX
die zahlung	UZIM@OJ
die ¤	d3LKPF9
die überweisung	IAEf6G<
dieci	RO9U]ED
dieci anni	NZ@[PI9
dieci giorni	]GDH<MW
died	Q<GKGYS
diefstal	PTaI?K=
dienst	<^H[E7T
dienstag	MKG2FOa
dienstag .	R-E:<Tc
dient	KTU7GZO
dierenkliniek	dHPA=IB
dies	SaG3Ja5
dies angebot	5DGHAjR
dies schreiben	h7HCOHI
diese	I>GOW9X
diese rechnung	YEC<]J6
diesem	Dd@TSJ5
diesem schreiben	aTPN@OL
diesem tag	EaJG>FB
diesen	IQ@K]W1
diesen bescheid	XBDVUJ;
dieser	T1OKD]Q
diesmal	LT;VaB2
diez	FY<SXHP
difetto	gCLH>KB
difference	^4F^=::
difference ¤	MFFaDC:
difficile	PF?L_K?
difficult	TDIFH_=
diffida	bEHFPLB
diffida ad	cJGJFNJ
diga	A=dAEAL
digital	DZIF1ZV
digitale	STA;ZH9
dimanche	@<W8/_a
dimanche janvier	B:R<8Ya
dinero	Z::h*I9
dinner	3Z7I@aW
dinosaur	FTB96@g
dinsdag	MGPT<KU
dinsdag januari	M4NBM@c
dios	AS?O[DT
dipendente	<CIT@Ia
diploma	T[EL9=L
dir	H,XhG=>
dire	OZa82>)
dirección	]Z3PF@P
dirección de	]W=BTIB
direct	0=RI~>@
direct debit	8FT0{A;
direct deposit	4CKr7F@
direct ⏎	9<G^@Jb
directie	R=[KXM?
direction des	aJKP9G;
directiva	C?TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?[G?
direkt	<AK9lG;
diretto	P;A?^IC
direzione	O:Pa<IL
diritti	;aQ_;JD
diritto	U1McJC5
dirk	E?XKSMZ
disabl	>bBaEC1
disagree	Q<EH?Ba
disappear	>H@=.Yb
disattiva	>-rEB;>
disc	VT98a;;
discharg	V9H7]CS
discharge	X-@T1>d
disclosure	8WX_=IL
disconnect	P[P>]<4
disconnection	oFIB3D9
disconnection notice	hJMF:H?
discount	O_JJLP7
discount ¤	MCKC^K?
disdetta	SFc;??N
disdetta .	Wa3D_H5
disdetta :	<HbL;LB
disdetta a	CAhOJPH
disdetta con	Q;HOJN]
disdetta da	G;gNINI
disdetta del	W]?B0K]
disdetta entro	9=nH:JB
disdetta giorni	IHiPMM@
disdetta è	?67EnMA
disdetto	[@SL@LA
dish	T=aIJAS
dishwasher	=_H?G^6
display	@cJEVHB
dispone	S@TKBKY
dispone de	L@UKFLZ
disponibile	<M[]TF=
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G5uDJ
disregard the	2FMCpK8
distacco	_?aD:LF
distinti	UHRD[K4
distinti saluti	UHRD[K4
distribuidora	F?<ZDKa
distribution	I>ZQJJU
district	NEPJF8a
district ⏎	a9BK8DV
distrital	^JEDMJ=
distrital de	^JEDMJ=
dit	]NIMKE=
dit bedrag	bT;S<BE
dit graag	jIK>9LD
dit is	Q:D?VIT
dit jaar	BMLd4IP
dite	,6hKIS^
dite le	AJ]USF=
ditta	L?KG@Jb
diventa	;>dCEAU
diversion	A@HGFGf
dividend	'0Rw0=N
dividend of	6>ZgBJF
dividend ⏎	BBKaEG@
dix ans	L@YYWG:
dix jour	N[EH;UP
dk	[Y>KHKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	V;XPVEI
dlamini ⏎	aEaJ]I3
dni	.aBP.<^
dni .	>RPCAH^
do	KCU1jHP
do .	C*UG];b
do :	X=^;TE;
do a	?:WPXLR
do anyth	;0GVaB_
do bis	XWHWDK;
do it	a]H6MN@
do not	(6P@tdP
do noth	#cfKK5@
do so	aOYH-M8
do that	A[Y]=E3
do the	GaM<K6T
do uhr	INZLUM<
do zapłaty	m<>34;5
do ⏎	O;=7e<:
dob	FD;2N@k
dob :	?EJHEKe
dob ⏎	LJA6QA_
doble	REG@OIX
doc	VKH?YBC
doce	?MeW:L<
doce mese	<6lYFNB
doch	IbY9NC7
dock	KDMNU;[
doctor	=X:EI6e
doctor's	C_KA?JU
document	J67KV3i
document .	;>@9IIi
documento	8[<BZ/a
documento di	:9X[7AZ
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=>
doe dat	B;hJ?KE
doe je	HLYCY@;
doen	4DGPe=X
doen .	'=<Z_Ab
doen we	PS>AWHR
does	XaHY7AB
does not	EaF^CAI
doesn't	Z<FNR5a
doesn't suit	@=VICFe
doet	SFd<A?K
doet u	WFa>4BJ
dog	NV9FTTG
dog :	<PLJ[J@
dog licence	VQ<HZB7
dogs	KVI<Oa@
doing	9CYBaNV
dois	UGFW9?F
doit	WD_;CYA
doit nous	a5fA4P2
doit être	Q5SGJ]O
doivent	ZGD>P[:
dollar	1O>2Kl<
dolor	ISP?RGW
dom	?:TDDBe
domain	MZI=OUA
domain name	DUXI>^8
domanda	K^5;8A^
domenica	NAW5?VW
domenica gennaio	RIV:EYH
domestic	YhIB;I1
domestica	F@C@aIV
domicile	>TS[KAO
domicile ⏎	8?ZbNKM
domiciliación	U6W=XH9
domiciliación bancaria	=@]DcJ>
domiciliado	:aC8iE4
domiciliado en	3]HFbHF
domiciliation	T:V9WG<
domiciliazione	SBJ@VHH
domicilio	PaTU5HC
domiciliër	DF^<RFU
domingo	(Uc<6SO
domingo de	7TVF=>Z
dominio	V@cC2GL
don	aTE;JJL
don't	FM^VK/R
don't .	R@ZMFNZ
don't be	[?VF>KU
don't have	M?T^TLC
don't hear	?Ra@A?S
don't let	6XEY;NQ
don't make	a=[CCDQ
don't need	;1FZd;T
don't pay	FV@9PRX
don't reply	L>aOSF:
don't want	@.]DOJ_
donateur	4>D@kFP
donati	MTB?]H:
donati ⏎	DYKDaL>
donation	37F:S;j
donc	GM*Kq:K
donc pas	:O<EdJT
donderdag	S/T9@:f
donderdag januari	55NBRCh
done	TY0DX/M
done !	O4BaZ;<
done .	QI<9_=Q
done on	5q=<S?/
done ⏎	h=G==CT
donne	<^BB[CR
donner	W[S>6E5
donnerstag	>GUCQHZ
donné	BJmDMG7
donné par	EDbMMNA
dont	e3KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	_:;;T4T
door de	F5FaNES
door on	I:GZ=XU
door open	=EEI8Qf
door tot	I7kH>B7
door uw	fJHEBJI
door voor	@IfKIE=
door ⏎	;FK1_OZ
doorgaan	T[QNEL?
doorlopende	HXLCZ@9
doos	E8Ua<WC
dopo	RVX>N7F
dopo il	CIaJSKD
dopo non	?aOLCEB
doreen	]=Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UO
dos	a=OBPUA
dos .	aPPF;FM
dos años	F;TEaIW
dos días	H>YMHMY
dos mese	[*TFWVB
dos vece	Q>CZOH?
dose	>7>74=w
dossier	E>3E_ZW
dossier .	M>?>YEW
dossier :	JGE9bB?
dossier ⏎	KIK^TD1
dot	THWZ>C7
dott	_]O;?A=
dott .	PXXIBL>
dott ssa	_YG=CBD
double	E:KHScE
douze mois	D^ULAS4
dove	KLNCa?E
dovrà	aWNHEK@
dovuta	bGXD;M=
dovuto	H/LJeNJ
dovuto .	;9AFdIV
down	aXH#ON:
down .	Ji:;VK+
down and	ZaPC;D7
down for	V?c;O7Q
download	9Z[E9UC
doy	MV<AHD_
doyle	>[OIJPT
dozen	).WLQhF
doña	9@2*RVk
dpto	TV>YHF:
dpto .	TV>YHF:
dr	UEDU81e
dr .	XMKV35X
dr ⏎	EaLLOLJ
dra	aRNELG>
dra .	aRNELG>
drachten	QORK<KX
draft	O3JMZ7Q
drain	WCI8E>b
drama	a;_DKC6
dran	[ZJ>MG7
drauf	bZFI;K8
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	O<F^@a;
drawing	?QUF]?A
drawn	g.ZU)a(
drei	R>aRFQ9
drei jahre	ZLSXVJ1
drei monate	T=WDUFD
drei monaten	RHYV?LG
drei raten	cMKGFKM
drei tage	>UOLJLY
drei teilen	XBBZ8E8
dres	R:;?S4c
drie	I]VGGO?
drie jaar	HcOJQK:
drie keer	aDH;QIE
drie maanden	KaN<@BP
drill	=]K?>ZP
drink	HMES2aJ
dritte	aCP@AMX
driv	2w0G=P7
driv licence	Cr<EDC.
drive	CUN@9SY
driver	PF8^O7P
driver :	_EGa7?M
driver's	AnEIBE7
droit	E[KWBT@
droit .	@EKY]LE
droit de	ITaGSM?
droit à	PMO?NCX
drop	[B?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW=>[9U
dropp	a1C9^:G
drukkerij	E<O<]CV
drum	B2e]T6S
ds	9<LCNFf
dt	f4A7J=I
dt .	a<F?TB;
du	@SAEaGX
du .	NAHaLH9
du :	R>^O9LU
du au	HHLP2[^
du bail	?^SKBLA
du bist	;?SHdKB
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GKZ;P
du e	ZZSH@LD
du four	ZTDG=RP
du février	MaX;RN8
du garage	MMaDBHL
du haut	H@ZW9ES
du janvier	.*B)l[d
du jour	H=YKJIZ
du littoral	B>6XXU[
du locataire	DOcNJNE
du lundi	@KYSSIS
du mars	OSPOYO>
du mois	T=U<ZLS
du moulin	_DEPF9H
du novembre	LBP[VF7
du parc	M=K9aBN
du ponant	HZJY5ES
du pont	ODE8_MG
du port	P[:F7Ea
du premier	W<=AaIT
du rhône	5@Y];IZ
du service	4XWBbE:
du val	RS>ZD?R
du vallon	VBM?ZHJ
du vieux	ZT[B9D:
du ¤	gLGG>H=
du ⏎	F[*cSE6
duarte	K[JZ@FA
dublin	A^VM6BT
due	L>AKE4}
due .	aIZ0B9R
due :	>e<d"3]
due after	iINH@IH
due amount	cEJW>F8
due april	bAA1:;[
due around	>9KK?Cg
due at	Q;G6WYH
due back	76AK5:n
due by	Hb:?_75
due date	o7EGLD7
due dec	NJL@[E@
due december	D=HK]HT
due dt	iBH<9D<
due feb	75;3G2k
due february	V5O%L2W
due for	%m2TZS?
due giorni	B<XH@VZ
due in	92;d/.h
due jan	=5C#v=G
due january	eC="Q6A
due march	aP8)=2Z
due may	a8I@UFL
due mesi	IK]EVC3
due on	q8BZ4:H
due september	f@KD7LY
due to	,D?w"3Z
due volte	@XFeII2
due within	@KL4Vh7
due ¤	rDIM1=I
due ⏎	X7:"^,a
dues	K%J*n4G
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?VL=jG5
duplicado	CROYWJ7
duplicata	ONM>[A<
dura	OLW@VEH
duración	>gS><BH
duración .	?MLJGM]
duración :	IBbNFOI
duración del	EfCFIJ8
durante	R:aM[G;
durante seis	?SKJ]MB
durante un	X<YSPL@
durata	;YcF@[8
durata di	OYMF7LU
durata mesi	D;WH?aC
duration	K][KJI:
durban	SXG@XD;
durch	PMWIST6
during	JBaTI<O
during the	RIVN5AW
durée	4iTB<DL
dus	KK2Dj<Y
dus niet	/ME<mKU
dust	5R=IX;_
duty	ZKN8LLL
duty ¤	W9X@VJB
duurder	Z=IBBXU
duurt	N^AK7EW
dw	CWKL^C@
dwangbevel	iGFG;ME
dwell	6qCD?J9
dwell ¤	EaMJINE
dylan	HITLSZ;
dès	aBH4C[S
dès h	MGIEdL7
dès le	CGL@/Za
débit	I+B"n<P
débit crédit	HFK@KLa
débito	+Zd6g=.
débito automático	A:PCeG@
débité	=<Z>j<-
début	8bS<.>Y
début de	AOYC:D[
décembre	YD:WNIM
décembre .	NT>aA6U
décembre :	[@ETFDB
décembre au	EPeTLL6
décembre nous	?HFY[MU
décembre ¤	PJKLWB1
décembre ⏎	PaNAL>S
déchet	dFJDAHQ
décision	QP<WFLU
déclaration	F=QG:Gc
décompte	@9J]_B7
décompte de	P@CZPD@
découverte	EZ]HHE:
défaillanc	?dHEHD>
défaut	g:bE0F7
défaut de	cBTJ=IA
délai de	Y5LIQWN
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<^@@YCK
délivrée le	@VJGaLG
démarche	DJ9eNDT
démarche à	H@@aOEU
déménagement	]ZOH<H;
déménagez	I:bG[L=
déneigement	[4a4U>O
dénonciation	KCeMFLA
départ	HV2EK6f
déplacement	QXGF;QY
déplacé	?<PEA=f
déposer	U^@83?U
déposé	<KQa[;G
déposée	f<CHNLX
dépôt	V=Df9O5
dépôt de	QDD[KT5
día	SLN2X8Y
día .	MVN:^C;
día :	A=CFWJ]
día de	UG45Z>Z
día en	IZB@?HV
día para	F7jHAI@
día y	a?aOGOG
días	JFcZBO@
días .	RQVL=WA
días a	A@eNYOG
días ante	QQb@7H2
días calendario	_AVI@NA
días de	YTK<ZGA
días natural	c>NGAMR
días para	S@SI>KZ
días y	I@aKZM>
días ⏎	:PXE<SR
díganoslo	@QXYIMA
dña	C;aGSNW
dña .	C;aGSNW
dû	T@9I[BN
dû :	?LMAeMD
dû le	ZECDQG?
dû ¤	gKL:EKF
dürfen	[WOO/9G
dürfen sie	SAXa>G=
dürfen wir	a?=>??U
e	SRF=NJW
e .	RR=Ia>D
e a	TA[I?HV
e bike	IaH=YF?
e ci	OBSJ?MZ
e f	^=HHQLO
e famiglia	M?[LELS
e ha	=;GCXXZ
e il	CaTTQ?A
e in	^BbE=LC
e kwartaal	F;CA_JW
e la	NTWJTA>
e le	ROL[5EQ
e mail	2W]ZVJ:
e non	TaE2L?O
e per	dEGJHNJ
e poi	ZJaG8FC
e se	ca6H9VD
e semestre	jEJA9J@
e si	O,OIFHb
e termijn	]JKQ<KH
e termina	QaELEM@
e ticket	42I;H:m
e transfer	U>E?d9/
e trimestre	T8FSFAU
e v	]MORW7%
e versement	{BAB&G2
e étage	@I[AXKT
e ⏎	G<QQTWQ
each	n@?V>FB
each .	n,?S%N<
each month	OQ;7d9X
each on	cFM=8Da
each time	X]NE?AM
each year	JZ6:SFQ
each ⏎	^BZE3AV
ear	B<EAY>b
earl	TBLDa?=
earlier	GhQ888B
earlier .	PV^CC@8
earlier than	IeIKJF=
earliest	Ra::@7T
early	"EQYSjD
early .	?=UZGDZ
early bird	@8=6?p2
earn	6]4Z%B^
earn %	;[D:ACd
earning	29GrF=O
earning statement	@GMiHN6
earning ¤	:FM[AFa
east	DH94fFX
easter	1[N5XPa
easy	bRF@J8H
eat	@ZC=87i
eau	p:H=5G6
eaux	J;D[Q>R
eaux du	M?D]OBO
eb	ELBC@I_
ebro	G=a@WIS
ec	1BLJnJU
ec karte	2GLJnKM
ecco	V@ESCTT
ecg	PTDF?J[
ed	d>UD8IO
edificio	b[NC<I>
editor	=RVEEVW
education	=RC[@ZM
een	EJf?@QO
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	fHGK>NF
een factuur	X@ZFJLA
een half	D@cGCW@
een incassobureau	fJEH@OJ
een jaar	Q"~O5D%
een maand	RKVE9EQ
een machtig	BGQHbND
een mailtje	@J_KDJK
een nieuw	5aLIUWG
een nieuwe	@_K?RDP
een opzegtermijn	T@bLGL?
een pasfoto	HaINLLC
een reken	D>]JHKV
een termijn	O:aF?LT
een week	Y@<JYKU
eens met	M>AZQLV
eerder	<o:aBB(
eerst	Q<iSMI6
eerste	UNRV/PJ
eerste jaar	]>PMLMJ
efectivo	>4>1u90
efecto	IeGELO>
efecto desde	QdED8G>
effect	9bSVP;>
effect .	OXTYFI9
effect on	:cSBAFA
effective	H^PaD>F
effective date	VeKI@L=
effet	UX@KUMD
eft	a6B^M>0
eftpo	3FKAtD<
eg	1_HaJ9L
eg ⏎	0[CcN:K
egger	LR;b<B>
eggs	a9D1U:T
egregio	<SR[ZI6
egregio signor	IWR]7I9
eh	WT;=VIW
ei	FCFPHKb
eiche	E_H89OU
eigen	SQG:]BG
eigen bijdrage	SBA?[EQ
eigen risico	QWP?SHF
eigenaar	bMH8QG8
eigenanteil	c[?.F@5
eigenanteil ¤	P^E5NCB
eigentum	eZCL=NB
eigentümer	a;?C<?[
eight	Hf>aZG+
eight week	JgI>TN0
ein .	LPE)g:L
ein anruf	@]XHDV4
ein gute	dQFJGK@
ein guthaben	7SHdDLC
ein halb	3^QCXJ:
ein jahr	F>dFOFJ
ein neuer	DbADOIA
ein und	aITDBLH
ein weiter	Z7[F9FR
ein ⏎	>;UHEEa
einbau	BEC?J[]
einbauschrank	[DH9MX>
einbehalten	FS=Ma>7
eind	A-aBJFZ
eindafreken	R:AdDC;
einddatum	,sO:A<0
einddatum :	D]OI<I>
einddatum ⏎	>c;FSFB
einde	?lC:E?J
einde van	JYTMQL7
eindigt	GaaCR@&
eindigt op	ESXHaA(
eindsaldo	W8?9<;]
eine	Ob7F:^S
eine frist	XBNV?I=
eine kündigung	Aa;<0B]
eine letzte	eHFEGNL
eine monat	m<M3ICF
eine neue	8o8C5IU
eine verlängerung	8jHGDJ;
einem monat	R8RGTKT
einen	NOVB5UR
einen blick	?POM]NF
einen monat	S1^OJFI
einen neuen	Di?KCJ5
einer	DWe<:ME
einer frist	G3gIJFL
einer kündigung	Dg=JGL:
einer woche	REXG<KT
einfach	8Hg-N8Q
einfach weiter	<6pH?H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SRLBV
eingang bei	^9W@9KZ
eingang ihrer	AR@]QK8
eingegangen	[I@7aF=
eingegangen .	OR<D^K:
eingeht	fCOBDL=
eingeht .	fCOBDL=
eingestellt	2XN9nB8
eingetroffen	O4QSAYL
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	MDcLJO?
einhaltung einer	QEaMJO@
einheit	iEFK8D:
einkauf	S=LCN_I
einkommensteuer	f<BU7A7
einkommensteuer ⏎	cFIM=E>
einladung	<=IFHGf
einlösbar	5e@77X5
einlösbar bis	6gC:9P8
einmal	fXEI>H5
einmalig	B_BWNN<
einsatz	ZZQD;EF
einschließlich	aSaQ6B6
einschließlich .	R[ZE<J=
einschreiben	R;UXSN=
einspruch	a@HVBE5
eintritt	D:BP2Tb
eintritt frei	@IJFFDc
eintritt ⏎	LBIN9D[
einverstanden	@@eIQKK
einwendungen	FU8RIG_
einwendungen gegen	NY@GQKQ
einwände	MGI]SM>
einzahlen	PEHBaG=
einzahlung	wC@5-B<
einzahlung bis	bKKG=JE
einzahlungsschein	pC>C?GB
einzel	Y[DIOM@
einzug	=<_RaH?
einzuzahlen	r9;8GC5
einzuzahlen .	m>E<:F<
either	KCh61?]
either party	::jLGIO
ejercicio	@RV[KL@
el %	d=OV<K?
el .	NYAa;HI
el :	eJUE<LF
el ;	GT?]VNC
el administrador	aMLGKM@
el amrani	WN_E:JG
el ascensor	f9J=KEP
el aviso	J8_C[JF
el año	aEHQ8AX
el banco	kC=LHHG
el bono	<_=_WJ8
el cliente	<OOJWJ[
el como	S]>7T?;
el curso	NbDELG:
el código	fHIK@MI
el de	BSFDSJa
el del	_HEBZD6
el descuento	QC]K@FR
el dinero	f6DZ3N*
el domingo	:XbE>G5
el día	YHD7V@O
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
el miércol	W@aEFHC
el nuevo	Q?]=TKJ
el número	FOWK9La
el padrón	JBOH@La
el pago	r;D4KD9
el para	dKMKCHJ
el plazo	g:RG>IK
el portal	>QTa<HL
el primer	aFUHDMB
el procedimiento	bJHOGOI
el próximo	a4^?@KM
el recargo	bKGJCLJ
el recibo	W"S*aBB
el registro	TLMZ>LN
el resto	oAC95B>
el siguiente	C@MW_M<
el sistema	XTCX?KE
el sábado	V4bK7@M
el taller	bEOFFF>
el vehículo	Ta@JULA
el viern	m=R@5E2
el y	DBOaN;M
el ¤	e<V;DE=
el último	>a=GcJA
election	//J8Y9r
electoral	:7A=9>p
electric	VJASH3V
electric cooperative	aLM8MM<
electric ⏎	REMbD:?
electrical	>fJ@XB?
electricity	CPHt"CT
electricity bill	:ILq&MS
electricity kwh	YGOF7N]
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dFA:[?
elektro	Jb>UQ;4
elementary	R:CF@@c
elena	fXG7BBE
elettrica	M<AAaGO
eleven	TjEIG:@
eleven year	8MLHXEV
eligible	K2T]Db4
elk	J9]8PSU
elk jaar	IA_MEZ?
elke	,Bac[EC
elke maand	;5aZ]D8
ella	GXa?MGN
elle	WWLJR8?
elle est	YRQ^.@,
elle sera	^<U9MHS
ellen	2KK:hBU
ello	eDHE;MS
elm	[I=[*>O
elphin	n;K??B;
else	;_L>aHH
else .	a:SSJ?L
else can	<a<IGH]
elsewhere	5eH;EB[
eltern	YDRFC@W
eltern der	PML=;EZ
eltern ⏎	JWSU9HL
elternabend	Q;<ABCe
elternbeitrag	TDB<]F?
elvira	hKC?AFE
em	?PT[W8G
email	@9eNYUB
email is	^<aOJOC
embassy	]OF9^?6
emeka	7[=9K8[
emergency	dQRI0:K
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	[NC@GBR
emessa il	^YHDHI>
emi	W[B7T<2
emi of	VYHBL@;
emil	]fGQG6&
emilia	HXGS=KX
emily	Q?C??Fa
emisión	[NC=HFT
emisión ⏎	dCHGJK=
emissione	UZFGMK?
emitida	gLHACB9
emitida ⏎	^TLGHE@
emp	BIMbDK=
empfangsschein	bIJLDMJ
empfangsschein zahlteil	bIJLDMJ
empfänger	I7AZ6DW
empieza	C6M@SCc
empieza el	E@@G?Gg
emplacement	C_LC]K6
employ	MKF:DDd
employee	*8@eMDc
employee :	3??gUHX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KECKg
employer	0X8AL;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gc
employeur	/]AQIG_
employment	JU>G0>e
employment ⏎	E=K=EJj
empresa	?QVBVDT
empti	k9CA?GG
empty	Ff/<R?J
empty .	:Y@F]E;
en .	G>OYPES
en agence	KWR@8FX
en année	Z>]MFL;
en caja	8aLVY@@
en cas	RSMBL@X
en casa	ILO_8CJ
en caso	XWPG?MC
en charge	MGL=VEX
en cour	1PkU?B>
en cualquier	WMOUQG7
en cuenta	-TWabB-
en curso	PAaNFOF
en daarna	U:GIaL=
en dan	bMPD8AH
en dat	8RNGa[H
en de	QF@MC@f
en december	eDDHRN?
en demeure	eE=ELSJ
en deux	aE<TI=Q
en diciembre	b>8B>Jb
en die	^ZBHJK:
en dos	j?XA4I>
en décembre	mBJ<5C=
en días	ZaBJ=X>
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	JJLT>Ha
en enero	RROX:IM
en espèc	BBK7h@;
en esta	JQ<J]W?
en febrero	G=aEVKB
en februari	FB;?VaV
en gaat	RXZCLD2
en gas	K>FT[IH
en het	R7SWRJK
en is	BP[J=KR
en januari	N9NQ<Kb
en je	LGPB]@M
en junta	cMKHJMB
en la	^=Na?9J
en las	L:[XRHN
en ligne	RWUGA7L
en los	[]=B6UN
en línea	UJ?]QJ4
en met	QhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	^DB/YI:
en nuestra	b=S]4H7
en op	PTAM]N?
en ordre	DO@CfG@
en place	P>CDXGS
en que	Pa>@>IT
en remercion	=]KKZND
en schrijven	EaGMIKG
en secretaría	QTMCWI?
en su	<5KrZ?)
en suspenso	aEHMENK
en taquilla	@VZKIN=
en tres	X>KDXZ0
en troi	dLDW9Q)
en tu	BgV<9U2
en u	?UQTJHM
en un	[YIK>Z.
en une	]KaD>T@
en uur	74TL]@S
en uw	Lb=INL<
en ventanilla	ROI?^L=
en vigor	GXL?VFL
en votre	"BFtEF;
en wij	MVOHAZ7
en wordt	]FNJ5JY
en zona	eHKGELF
en ⏎	8SNRgG.
encaissé	EAO9bA7
encarnación	MYLF>KU
encina	O6@6SFb
encina ⏎	P:;7TH_
enclos	RHJY@BV
enclos .	YROGN;F
enclos form	=YV>D[F
encore	hB]G=9>
end	W]TCFN8
end .	QVP?VB:
end date	7[EJbB)
end it	MZRAFH9
end of	YYO9J5N
end on	LgF7T<7
end the	J8aDKHa
end your	aGb=8AI
end ⏎	Gj?LDC<
ende	H=WG=;h
ende :	4:>@;Co
ende der	O7OERGW
ende des	F<hMSM7
ende januar	eDDIHLB
ende ⏎	:iOD?G<
ended	D2BSX=e
endet	5aQ+Cc@
endet am	C>o7<["
endet auf	CAVKgGC
endet mit	:aHB;GO
ending	4bSLR,Z
ending .	aAFEL@P
ending :	KIMU_L8
ending balance	:EJ?=Lh
ending in	97Y=jD?
ending on	[]VGJ;1
ending ⏎	DZ^QR9=
ends	"f^+Ff:
ends .	8fVITP3
ends :	AYYE>QD
ends and	?b=FPDV
ends at	>^Aa?W8
ends february	8?KG[LY
ends january	9UP@Qa6
ends march	5SC80U]
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7TZ9:
ene .	E<BhIE<
ene ⏎	cRJ9NA1
energia	PSDNS:Q
energie	Dp.PGIA
energie haven	XGLZ>JC
energie ⏎	Vc@0LE<
energy	[]CJ?GN
energy bill	NGID=YZ
energy ⏎	NT<PH@X
energía	/2VMZEd
energía ¤	A=[ERGX
enero	Z@BISWN
enero .	@PSSIIT
enero :	H=R<WDa
enero ;	73aDXIV
enero a	[BT9SDK
enero al	DQE?:gB
enero de	UC?H^DM
enero el	_G@KOLM
enero la	=F@YbMG
enero no	HP9XSWM
enero por	LEaAHAB
enero que	PH>R_G>
enero se	7:KHfKW
enero y	A#a?IT^
enero ¤	K<Q[WD2
enero ⏎	J#>RJUc
enfant	IQ]NSS,
enforcement	]JMMTH>
engagement	K3KLK_P
engine	VVI@>^1
engineer	"JG;JHr
engineer :	>@KERJb
england	=XJUOLT
english	OEA;@=k
enjoy	OPQPG0V
enjoy the	N1OOaBL
enkel	NXGI>IX
enkele	GCURE[@
enough	V5pPHR*
enough .	?:adGG?
enough in	N=MF]L?
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]F5=SFV
enrollment	aILH?NV
enrolment	Y-V;9YR
ensemble	@GaITJT
ensuite	fLRI@J;
ente	a;@<VEN
entenderá	>FjJENA
entenderá prorrogado	C=eMJOG
enter	@a;@_PM
entfallen	eHGHAI>
entfällt	BS>Eb>U
entgelt	I:V@8C_
entgeltabrechnung	8?IXBCV
entidad	eEB;RI?
entidad colaboradora	fHFBFKC
entiende	Y>bMCL<
entiende prorrogado	GBgNKOE
entier	GU[[@J;
entitl	MaDa0@A
entitl to	H[Fa3BI
entitlement	Ib9<7;R
entitlement to	BgKDBJ=
entièrement	CaFDYLG
entonc	Ca7RDEY
entonc no	TZBQ5LT
entra	6V[J@WP
entrada	SGL7<;b
entrate	]PC[2H<
entrate ⏎	SVE^9IB
entre	5LI]8Cg
entre el	HIJU,Dc
entre h	C;aT>KX
entre las	;;[EDJ^
entre le	9OBd8NV
entrega	JECh"5S
entregado	N;@ZN9S
entretien	JI>Ka=U
entretien chaudière	Q7:?a@a
entri	VKV2.2^
entrichten	o6D)=U>
entrichten .	W:L<H[H
entrichten :	bHH;BGF
entrichtet	BQFa=IX
entro	n0UO5NF
entro :	SaT?0Y8
entro e	[KLX@E:
entro giorni	T;YTYI=
entro il	b'PV;OS
entro le	>SRFUGS
entro mercoledì	8WbDAE5
entro sabato	h;Y@3=7
entro venerdì	[;E?H@T
entro ⏎	S;OMO@R
entry	P[8BSKK
entry of	J<NLMMb
entré	9cFH:>T
entrée libre	:<BEDMi
entschuldigung	1EKCYNe
entstehen	QPF8V@R
entsteht	N_FV;H;
envelop	VI>TW=H
envelope	nO<UJ6.
envie	MPaKFK?
environ	O@BW9SW
envoi	_AKF=HY
envoyé	a6a9LG5
envoyée	?ZVHXMF
envío	[T8PKJU
equal	RXQ;NIR
equipment	3DWIRZZ
equipo	@cN@E@K
er	TDG6R=d
er avril	7@RP[@U
er bijna	PUD?>Ea
er een	TDbKMK6
er février	^GF>XID
er geen	@TbKEKC
er gilt	9JN[KK[
er is	RQ[J?KI
er ist	S5^BMGH
er janvier	NNT9TNM
er mai	FZKH]M>
er mars	MJF>C9h
er nicht	U6IEGJa
er niet	a^GH3JF
er nog	CcPIBL>
er octobre	?QOaAL@
er op	];>X6JV
er semestre	BKJHbMH
er staat	G4^G_F<
er trimestre	T?@QLAT
er verlängert	V<DLEKa
er versement	nIJF/K=
er weer	Y?XNINB
er ¤	^=AA;I]
era	T-*VlA6
eraf	TZBC=^6
eras	5oIC4??
erbij	SN[LBJ=
erf	_QSCJC=
erfolgt	?]Mj92)
ergebni	?]JD^F=
ergibt	a@LV3G8
ergibt sich	eBMN5H9
erhalt	e=D=FJU
erhalten	5F7Xj@L
erhalten .	C8>Hf=[
erhalten :	ZGJI1Ga
erhalten am	4cDHaL?
erhalten sie	/>QbWDI
erhalten ⏎	bGJ<QE<
erheben	Q@OFLJX
erheben .	R@LFLJY
erhoben	T:A9^CP
erhöht	^8YB<HR
erhöht sich	_@CFCLY
erinnerung	]VQ:ZC0
erlauben	hJCBAK>
erledigt	5?Cc_F8
erledigt .	9IJY]KE
erlischt	Ep6;;CA
erlischt am	;jEA>D8
erläuterungen	TGIa@LB
erläuterungen ⏎	TGIa@LB
ermee	?TaLEMJ
erneuern	;6KCUFa
erneuert	TB]6T>R
erneuert sich	:RdLHO<
erneuerung	<^QHSH7
erop	WI_DME2
erreichbar	K>aLGOF
erreichbar .	K>aLGOF
erreur	Y:?PYC2
erreur de	]A@MVH?
error	5H:PX7d
ersatz	AfMGFD9
ersetzt	NMLMN=V
ersetzt .	9U[H_LA
erst	a+COHTU
erstatten	O7DYO;P
erstattet	U@XU8JR
erstattet .	=FT^DMV
erstattung	A=Kn=A6
erste	bMZR%U;
erste miete	aEQF@MF
erste rate	aBH?EZG
erstellt und	Q@TKSMU
ersten	a7LMaU-
erstmal	;GaJYA4
erstmal am	>WG?aKA
ersuchen	h>P@@G=
erteilen	]JLI@KX
erteilen .	aONMCON
erteilt	ZTMERJ=
eruit	BYRLUK;
ervan	H:iJHL=
ervoor	9/THaWH
erwachsene	@a;EVDQ
erwarten	dHI:4E[
es	JD[JN=[
es am	=[DA:>]
es bei	aGKMIOC
es bitte	Xd>N@LB
es de	YWRSCD/
es einer	Dg=JGL:
es el	YXK?JIK
es gilt	C@aGQLV
es ihnen	9L<d<EX
es ist	:EMGhM:
es kommt	@@aDZK@
es nicht	MXYW8KA
es nur	]LDHDZ?
es por	B<QJWL]
es sei	WDaLIM6
es sich	a@IJINU
es sind	baD<>H=
es un	TMG@3Jc
es válido	]:hKII6
es wenn	aONMCON
es wird	<G^IGIV
es ⏎	R3U:a@A
esa	JZ_<HC0
esa fecha	P^N?KE7
esch	]EE@TE<
escrita	AJbOLPM
escrito	WPZAOF=
escrito con	Z@HK[NC
escritura	j=?D5AP
escrow	6IMjTD/
escuela	a8F:YCI
escuela infantil	MIF@]JF
ese	aZMDH>C
ese día	?K[WRCJ
ese mismo	Qa?HXM;
eseguito	ZR9<LBQ
esito	NaM=QE8
esos	PQ@FWLY
espace	XE_<KFL
espace client	X=eACLB
español	6ZFJ6^U
especial	8XB6a@[
especial de	9T>6a@a
espera	_R2U<GN
esperamo	QSW?WE7
esperanza	ZULH?FM
esplanade	Q9KFZAL
esporre	KYHC<DW
esporre sul	DVJD@EY
esposito	7FQFGDj
espèc	L=D5f=6
espèc au	hHIE<JE
essai	==lI?9C
essay	2<GR3Gn
essen	]>N>QFM
essensgeld	QPC3a@1
essere	N@W>U]@
est	?@KT]UP
est annulée	=CEFaIZ
est bien	0PO<nJ<
est bloqué	F<ZNMNY
est de	?Og>X<B
est due	b:eH8M>
est en	)ZYGeW6
est garanti	G^aHCD<
est là	[CU8LBL
est parti	B?DO^?Z
est payé	[BDX4ER
est reconduit	C2bH@IT
est reconduite	HEcNLMB
est sans	G>KAcKP
est soldé	EFJ;aHW
est valable	9dJEV>C
est à	^[1(IXR
esta	fN.OOFP
esta carta	a;<T>H[
establish	cQLA:=O
estacionar	aCGARJB
estacionar en	aCGARJB
estado de	N?[CSLI
estado ⏎	Q;JTUG>
estamo	O@ORYNI
estar	aL;8JDT
estará en	=MSYYM<
estat	XQC92B]
estat ⏎	VUH=8JV
estate	ZDJaL8B
estate of	T?Hf4=@
estate tax	WNOBVM?
este	M2b2]a:
este aviso	BI@AT_S
este año	LCgH9K<
este correo	<_IZIL@
este papel	_F<D@;V
estensione	AbHFBF@
estimada	JZ?ZaB4
estimada clienta	WBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;PYE;
estimado	9XVTRT?
estimado cliente	A9VaXG9
estimado sr	6STQNIX
estimado vecino	WaEIQN>
estimat	WR=G#Ra
estimat payment	[JMTAL?
estimat tax	nTH*7GK
estimate	1&B>Anb
estimate ⏎	-5F=3sI
esto	4LPHQWZ
estratto	R?O1R@X
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	QGC[KH6
está	NHH8a9R
está en	QaA@OGJ
están	H7WFIWZ
esté	T]GD6IO
et	R_@HKKK
et aprè	a:ZA=U>
et c'est	a?SECBN
et de	Ba8GaUI
et décembre	TFI<OJa
et fils	WOC?[A1
et h	=7_S:Ka
et il	W]:6aL9
et la	aXJAIFF
et le	INHY3Fa
et les	^OO8QDF
et main	IaKKHHG
et mme	KSW@ZCF
et ne	Bf9NHXC
et nous	=YLPZEM
et novembre	aG@@VJS
et on	6E]?bAK
et rien	9Q:H[ZT
et sans	eQ<H<IT
et sera	H7jLKMB
et si	T<LKXW?
et signature	@TGJF]I
et une	GJMaDNH
et votre	4aK=aDQ
et à	]=^BGI8
et ça	^@IJ<^G
etwa	BVBd,PA
eu	PMZ1TB^
euch	K6V[REC
euer	_<^;:EG
eur	z+6]MG"
eur .	U,S_3b7
eur bezahlt	gOJ=6H;
eur by	lELGI>2
eur fällig	e:K<AI;
eur ⏎	h38Y[5)
eure	a9<XW?A
euro	~(ABdW"
euro .	m>IW>a"
euro al	?XaC@==
euro che	RAaEQKB
euro da	nLH::KD
euro e	[_BK>M@
euro entro	RCD?]G;
euro ist	KAB?X]8
euro per	NVGG=^;
euro ⏎	v"8%]M.
europa	?aSG@G@
europe	BHGHELa
eusebio	BbNECE@
eux	B@FA_^A
eve	P=UABbO
even .	XS=GUO6
even for	YY>NAAL
even if	KRVTVE=
evening	P8H;[=U
event	F7DT-k=
event ⏎	;GL@<h<
ever	4GKQ=aX
ever .	93FU8^Z
evergreen	V_.:Ia@
evergreen insurance	Gp0KFLE
every	@HB:DvM
every day	V?JGI]H
every four	ODGeFH:
every month	Gi=AO;U
every three	YH^E=HO
everybody	YNOQ93X
everyday	GW@EBJ]
everyone	RaRBPM8
everyth	@3-YTda
evitar	]6cA=B8
evitar la	^7aA=B8
ewan	>JEaAE]
ex	<NQfJD>
exactly	A6a@IIa
exam	aNHKDJG
exam :	?VYMKKR
examen	Ta8RFW;
examination	i*;W(2U
examination fee	aEMKIL?
examination ⏎	S6F@><]
example	"Ya%N~C
example .	;6]C9b]
example ⏎	-ba;FYA
except	PM^WIC:
exception	e<B>:KQ
exces	MXYa#=)
exces ¤	O]]G3A4
exchang	E;IVa>K
exchange	BLA0T_Q
excl	SMfK3K?
excl .	SMfK3K?
excursión	[>:A;<a
excus	4=EAVDe
exemption	W?L;SGZ
exercice	WCCa6IB
exercice ⏎	REF]9KC
exigible	n8<1O@+
exigible le	j9?6MA2
exigirá	bJIJBMH
exist	;VTJ[IG
exit	>cSKN4E
exit fee	BkMNH72
exp	3c9MIY5
exp ⏎	CeGE?FF
expect	G48q#-b
expect it	OXKaBM4
expect to	?<Ia?Fa
expedición	>b@@>DK
expedición ⏎	A^CA?FN
expediente	b;H8TAG
expens	8EEhP:L
expensa	a?I?HDO
expensa diciembre	jFKC9IC
expense	T[DA?CS
expir	?pJ)0j-
expir .	d@3:HXK
expir :	-d;C;a2
expir feb	@UEIU>U
expir on	CyT:%2(
expir ⏎	=m>@JX-
expiration	,jQ=0e>
expiration .	IaIOMKG
expiration date	3VE>6hM
expiration ⏎	DcCJELD
expire	&jS/%LT
expire le	8Ta;:Z/
expire on	9I=<8:i
expiry	TkH=C:8
expiry .	IZWMEN>
expiry :	JjNNNN7
expiry date	cRH=<6P
expiry of	R[LL?K@
expiry ⏎	<aEGaG*
explanation	CCNV:Na
explanation of	CCNV:Na
export	8^Kk.@5
expres	6>IePS:
expte	RUA=ZG9
expte .	RUA=ZG9
expédié	CHUWaK>
extend	Ceg87>9
extend .	<l<GGI7
extend by	D,pCAJP
extend for	CQhKIJ7
extend it	=hFEEG=
extension	LcGJH@I
extension .	W[LGVB/
extingue	^h4J=J<
extra	NH<W@aF
extra .	Y0UGAb7
extraction	S:JC_F5
extracto	>QM@;Jf
extracto de	=VF@6Jf
extrait	KEUOH@V
extraordinaria	U@BGQHY
exécutoire	fGIF@KG
eye	S.:?R=l
eye clinic	U@JJCJ]
eyes	V[TP@D;
ez	8bBF=B_
eén	GaFE<a=
f	Kl>/Z5H
f .	UV<H^;8
f :	jGP>;LB
f cfa	[HILXL8
f lli	<SS@bG>
f ¤	[@QB?KY
f ⏎	1d:5P?V
fa	^2[.%SV
fa ⏎	N]KJ@?V
fabbri	Y<VU5DR
fabio	aZCX:LB
fabrizio	Q]OA:CJ
faccia	UZR>8IL
facciamo	@9cLELR
face	NYV:IUJ
fach	T=]IUN=
facile	UY?>XD=
factory	9aD?QDR
factur	S;^>LKP
factura	YD=HX8G
factura .	Z;P;GGW
factura :	3fY?AMS
factura de	A7D_XGM
factura ⏎	f1B6BDO
facturado	SFJb*JX
facturation	aCWWEL6
facture	].E<e7?
facture .	;CIa[IQ
facture date	U>JDXC?
facture de	]>GWED>
facture du	a;<AVBF
facture f	d:H3LB:
facture n	WCI=P@V
facture à	=CG:eCW
facture ⏎	a:CIG@R
facturé	Y2D?OOa
facturé .	C@NJXVQ
factuur	aDEHV9'
factuur :	LdJV;KC
factuur datum	K>RJaC=
factuur niet	>JUNbOH
factuur van	a<LGMD2
factuur ⏎	S9>4]=B
factuurdatum	s=9A:D<
factuurnr	aEBCKKD
factuurnummer	iJ;ICJK
fahren	:AUI=Je
fahrer	L@EPTCT
fahrrad	P9;WXCT
fahrt	NKPUE?T
fahrzeug	9bB=:CM
fai	aD?Y;J?
fail	lCbK4;9
fail which	hGb>4F.
failure	D?I;8jB
failure to	D?I;8jB
fair	%Cab.I^
faire	L:ONX;Z
faire .	:?3RiC[
faire parvenir	iBA7.CV
fais	LNOXU?<
fait	ETHD>Mb
fait .	BJaMKJJ
fait le	YH?=;O_
fait à	ASC@_FQ
faite	JYPDXK:
faithfully	Q1UCWKY
faithfully ⏎	O2VITLa
faktura	a/8%b4'
faktura ⏎	M5=+g92
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	rQK5-?F
fall	hLICPC=
fall away	3aDXjD)
fall due	n4Q1SD(
fall on	eBXN7S3
fall sie	UPXF>KQ
fall to	gQE<<I:
fall ⏎	@?JHVBa
fallen	T8<F^IK
false	VASHWM?
falta	TB<M_:R
falta de	[9CF_JD
falta que	<6Q_RIU
faltan	lR@<6F6
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbPQNS
famiglia ⏎	H?_I?WF
famili	eI8A:-[
famili who	d:SAPG6
famili ⏎	V/9<?9h
familia	TNPUUC5
familial	3O>a2E^
familiale	Y>NMWMD
familiar	JMSO[H6
familie	RYPRU3.
familie yildiz	NAUW?LP
familie ⏎	F^LF@CL
famill	_?CGMFK
famille	LYVMQO5
family .	V:DAVVV
family dentistry	bKLI9OT
family ⏎	:aWTTI>
fancy	?ROVEHS
fanno	b=UE;F@
far	aWP<8<J
far ¤	aKNJCLS
fare	O@JIaTI
fare niente	;5Q[VY5
fare nulla	8OUD]OP
farm	_Q?ASFF
farmacia	M3BTaEH
farmer	SUI[<DJ
faro	F?FIVE_
farrow	T@W:JSS
fast	6_C6DaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G8MMSLb
fatima	5UXFT?]
fatta	M<JAOJ_
fatti	ZFIU;LE
fatto	_>_=5II
fattura	a29?a;+
fattura del	TI<MWA5
fattura di	a@UCIKB
fattura n	c2>:ODA
fattura ⏎	R7H2]A8
fatture	_^JM+J@
fatura	f180W64
fault	RkADL7@
faut	PZZ1LBH
faute	I;O8YF[
faute de	U>PE9H^
favaro	OTE<?B]
favaro nino	LTE<@B]
faveur	F;<gNA/
favor	[IAd(=F
favor .	dKUF=LI
favor :	M^F_6I9
favore	UPRk%9:
favour	>TKf?E=
fd	@RDMDLY
fdo	Q?K<aHL
featherstonehaugh	;aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5CaU
feb .	G_9LMEM
feb :	N:Z>87i
feb ?	sOD72:3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	S@LF]Y<
feb for	8E]^<AO
feb mar	_:G?7=X
feb or	XWD?;<Y
feb pm	X=GDLWO
feb to	CAUY-aL
feb ¤	p4<@DM%
feb ⏎	VPQ;O]2
febbraio	?MO7EdZ
febbraio .	0Vc+8aT
febbraio ;	EPWJ?IS
febbraio e	5H]VSAR
febbraio è	?EAUaLY
febbraio ⏎	EI<A@hT
febrero	HMU@@[Q
febrero .	9gT:G1T
febrero :	O<YJHGa
febrero a	aP;F:J[
febrero al	<7EIFEj
febrero de	MHS?E^K
febrero y	QJb:97S
febrero ⏎	B4F@9[a
februar	S>ZULT>
februar .	EDaT:RK
februar :	>[LJDJS
februar an	>A]JJJZ
februar aus	:8UTZHX
februar bis	MLL?:Qa
februar und	GV4R6cG
februar von	QFb?QD8
februar ¤	fIEIEIG
februar ⏎	JT;%]KS
februari	SEJV;TT
februari .	@_KUCRH
februari :	>8:Y[aB
februari ?	Z>>GJ?[
februari de	7@WB[]@
februari een	@ca><I3
februari en	MXXG7IL
februari is	V@TCKLR
februari om	XW=C:CR
februari tot	95aF?Ga
februari ¤	M(ea2O/
februari ⏎	TR8CILV
february	SGCH5b_
february .	LTOS@WG
february :	L,FKQMe
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBBAo
february and	]HR8CaC
february as	9;?>jBW
february at	A4UN*Dr
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdO@S-
february from	^5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	fIM>N;=
february or	mNA4JY)
february paid	SOOFPN;
february please	P;IY>BO
february pm	P6A82Za
february so	Ea;PNIK
february the	YQM8<@a
february then	8YT9=^6
february to	F:]5-^[
february unles	TiP:4?6
february until	>?DKHV]
february we	XS4:=OV
february we'll	GSC4RMZ
february will	c4@5,Cc
february with	>BOF<iA
february you	QMZV<>T
february your	3VFPKQ[
february ¤	Z6<KSS9
february ⏎	QGA>IJd
fecha	MNLRR=P
fecha :	@DB.lFL
fecha concepto	SCKG?Ka
fecha de	E[Nc==F
fecha límite	yLV<"H6
fecha tope	a<[E9LN
fecha ⏎	GL@VYEH
fed	GAHgBL=
fede	>6WK[JX
federal income	FKNDFMa
federal tax	DNOaMOC
fee	b5F?Yc4
fee .	J:Y(aVK
fee :	eHKIQ=:
fee appli	ODMV=aD
fee for	O5A;M[X
fee is	b,V3MOS
fee of	W6P@=fE
fee r	W:?ELCZ
fee receipt	=TJIcLB
fee rs	^BDX/?K
fee ¤	VUMIW?)
fee ⏎	I6?_MZI
feed	Q:CSRAN
feel	TKYGBa8
feeling	:<mGUE8
feeling .	C?gKBKC
fees	z>J0U(;
fees .	JT@?UFQ
fees :	NaGAa@3
fees and	I:HUXDR
fees are	]SQ@VD7
fees for	a;A6a<%
fees ¤	zOA.89C
fees ⏎	d8M7SA0
feet	@[@YEXA
fehlen	V2?Y6@X
fehlt	u>9B9L;
fehlt noch	nA@D:M=
feld	YO?;UDI
feld c	SM8CZKO
feldman	SBLZ4B_
feliz	@PHNZSO
feliz año	EXIVaB6
fell	dGG;SCD
fell due	l;EE@M<
fellside	5[DYPa5
felt	STJF:OT
femi	G?D[5:f
femke	S_D?RHB
fenc	aOFDGT<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	JUH;T=X
fenna	@ZG4_UB
fenna ⏎	Q_@BWC6
fennel	=PT]SC>
fennimore	:kNJ6EH
fenwick	HCMW@EZ
fera	F<]LaKE
ferie	;<MiCEC
ferien	HJGNI?^
ferma	@cCDJGN
ferme	a:a>T6F
fermeture	=9RG?Ag
fermo	KLNB4Ba
fermé	MO@M?XW
fermé le	[AGI?WR
fermée	D5C?B7o
fermín	GS?DaJ@
fernand	9]FU;DQ
fernhill	?HPVaGS
ferramenta	W]?FWD?
ferrand	R8BLVAY
ferrand ⏎	[;FL8F^
ferrante	VMUa8?F
ferrante ⏎	POW^@AF
ferrari	B8SCRIb
ferreira ⏎	ASRaW;5
ferrero	EPQ^JD?
ferretería	QLJ1^DK
ferreyra	GD;WB^U
ferri	XUB<S=I
ferrovie	8ZKPXFQ
ferry	Da?MJ<W
ferrybank	JMA;15e
fertig	Y=DOBDW
fest	:e]K0PD
festa	=WX?HBX
feste	HVII=I_
festgeld	9jL99U5
festgesetzt	_DE]6FF
fetch	JV>Z5?R
fetch it	@>H[?OY
feuille	aRRA?EE
feuille de	eDOCCL=
fever	R;LJJJc
few days	b:QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[JTH>FS
fianza	?_B^2BH
fiat	ZB@CYHI
fibra	TQQ1M]-
fibre	IKF5ab/
fibre ⏎	QNJLXS@
fiche	:RHdIJ:
fidélité	Y:B2Ud/
field	Z_G.A:Q
fiesta	FGFD8Za
fiet	5K8OEaW
fifty	:]ABTZG
figli	bPIL@L@
figlia	M@RLSMT
figlio	BFN_UH<
figur	IMGJJJa
figura	]B8@3Gg
figure	N8P_XD5
fija	XVFa7KT
fijn	_3^DHB<
fijn dat	Z4_DJC>
fijo	[WYD0V5
fijo ¤	jMNH6MK
fil	<SXaAG>
fila	@eO<HCL
file	FVa6G>W
file .	ZLRJ/C[
file :	ES?KPLW
file ⏎	7V@C_FX
filed	DSC28Xd
filiale	;>a7?]S
filing	g>JF8AJ
fill	EJTBAPa
fill a	AAHJHGe
fill in	8AaT5WX
fill up	?aRHHUG
fille	[8^Q@<B
film	BZS7XR6
fils ⏎	OQI@ORR
filter	1:T<SCj
fin	@kUH0R;
fin .	:2iMIKQ
fin de	<h]K;M"
fin del	da<KAMH
fin le	Kc>:6a#
fin previsto	I:>KJJh
fin à	UAXMYN@
fin ⏎	DiBI>J?
final	N08R]WM
final balance	bANWCG>
final bill	:<GEdBR
final date	gILH<J@
final day	CKI<BaJ
final de	U@R[=LD
final demand	JGK>bJ@
final notice	_;<G@c.
final payment	P?K7cB:
finale	F1A<A=p
finaliza	HYaKDK9
finaliza el	HYaKDK9
finally	0PeG:GS
financ publiqu	TKJ:MJY
finance	bE4VDT@
finance ⏎	W,BUb>;
financial assistance	SGN>ZKI
finanzamt	R84WI4U
finanzamt ⏎	L8D73>i
finca	D>G/eAW
finch	O[P74EX
finch ⏎	QWN=>BT
find	D8BaD]a
find a	59GSEPe
find it	@8C^Pa=
finden	?PWAS>U
finden sie	CUIEU@V
findet	K2XTCVT
findet am	7<>WMXY
fine	aMD"[BH
fine .	S8OCa@Q
fine :	b?JE?Z9
fine and	[>I>^@5
fine del	N^IG?NE
fine if	h?FJCGB
fine of	iKEFAC;
fine rs	dFLLELB
fine ¤	>=J>n;3
fine ⏎	gLQG;I=
finger	X-aRZB2
finger .	^5TCYD<
fini	05YBVDd
finisce	7^h916.
finisce il	.a^<8:9
finish	,uC"NVA
finish by	;N9B9Ci
finish on	3tM%F;C
finit	FX[PN?1
finit le	:aVDBG>
fino	ITTH<MR
fino a	QIT:[Z7
fino al	IVQK8HW
fintan	;SDaYH6
fire	IPEJ>3a
firm	aMTA:HM
firma :	1MKQSBU
firmado	P?M^49S
firmata	F6aK9aQ
firmato	<;X@MXZ
first	V8BYF[S
first aid	8i?:GIF
first clas	^>OJF]A
first day	3YC:0Mg
first half	YBJGX=J
first instalment	KDYIT[?
first lesson	EQaEZM5
first month	].EU5j2
first name	IDNIJLa
first of	uI:1A90
first on	:SW?a?T
first one	e=Q;S<>
first payment	a3Li6F6
first term	G4RMBJd
first three	HDEIEd@
first time	8T@GjE7
first ¤	fKJPI7B
fiscal	<9V6PZ^
fiscale	9UTL[DT
fish	KP8K.Mb
fissa	TVD?ZE:
fit	cWIDJ=@
fitnes	PaM;QQA
fitnes ⏎	V]EDX@7
fitt	?4B#YmV
fitt .	C9G:KZ_
fitt ¤	N7C>^7Q
fitter	OHGIGa>
five	CaYaC.C
five days	UWKX>HB
five minut	@PKJJI_
five week	7a]??OC
five work	WEY@]I5
five year	7fU[4;B
fix	Vm33GC7
fixe	Cb4N_K-
fixed	<xD/H6N
fixed .	H]RHWK:
fixed penalty	oBM:FC?
fixed rate	,fM@8PZ
fixed tariff	MJbHGIM
fixed term	7k0@VC=
fixée	cGOHCC>
fjord	GDHDFf8
fk	EBIaMIA
flame	ccMA?E:
flat	NR=OMCU
flat .	Z^JIBB=
flat b	^@HAPLR
fleur	D9J3^>b
flexible	HYDA@BX
flight	RH9W"Pa
flight from	U@JSA[F
flood	4P@^C<]
floor ⏎	=9QIIWd
flor	T>LMGLa
florian	E?aa;EH
flower	K5FV:;a
flown	ZeFA<?5
flu	/ET>9<n
flue	KCD1a=V
flue swept	N:K7aA;
flur	KcG;8U@
fly	<m8-[J5
flying	WPJ<;a9
fob	WKO=^C7
foglio	ZZLB3BQ
fois	j<EHLH=
fois .	M>E[BHX
fois :	eBFT4A>
fois ¤	[BEEYI=
fois ⏎	m?M53EE
fold	LL=?9aX
folder	8H?VUQZ
folgen	W]?JINF
folgende	dGRLEN?
folgenden	9HVB[aE
folgt	NBJS7CY
folio	?8FLRF^
folk	FVY?YP@
follow	^>LSQHB
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTCRM<
foncière	N;AG]Z6
fond	YJ@DA6]
fond de	B=CFXHa
fond er	[MKJOM>
fond travaux	aKJVFH<
fondo	JIE]C5X
fondo de	UUCZDF6
fondo pensione	8<?[<>a
food	Na7AMGP
foot	a9RV?FI
for	JJIEIaW
for %	<<FFCi:
for .	cC<;P2U
for :	PL8>]LF
for a	4Z^5?aN
for all	D]BA]S2
for an	RM65F=f
for another	P9u240R
for any	>YLO[I?
for anyone	7MRIHk5
for april	CEDIQ;_
for as	9YPFUDU
for beginner	LWFR9EP
for being	f6YRK?;
for by	C;DQc8O
for choos	X^I=CED
for christma	LSOUEY9
for collection	JZJa6BM
for days	?XcF>a?
for december	a?G:[EM
for delivery	6?I6TaU
for each	cQT?=JI
for every	MIX?7OW
for february	[)8,e5Y
for five	@WEU<HZ
for free	^LDCA^?
for from	:MWL_KY
for giving	<8@9M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VYDA:BS
for home	H=DG@Y[
for income	?DNA]JX
for information	4>@7U@e
for is	f8FE>BK
for it	Z,Nm73=
for jan	]:BT78Z
for january	V4><bJF
for july	eDNCIGB
for jury	BBJFIHe
for lett	9SAEaFI
for march	Z2a9P;I
for me	^7C@ECa
for money	R7>PMDb
for month	-fU>O["
for more	Q_VY?I4
for mr	SW@76PS
for new	7JH:NbO
for next	HC_C5:a
for nine	KbF/[E5
for non	UT7H;L^
for noth	9[?CYON
for now	XKG@9D_
for october	ZNOLZO<
for on	P3@82l6
for one	DXa4Oa"
for our	Y?VIEZ:
for paying	>LO7kH@
for payment	M:E2i8H
for renewal	-bB:ZQE
for room	K<GWPGW
for sale	IaHI<GC
for service	DjHHIK1
for shopp	46HRb=T
for spring	N<DBXTP
for stay	>J9D2cZ
for successive	D:lOIO?
for taking	[ZXGAH?
for tax	A8IRC_W
for that	FEY[P8L
for the	Q0PUOE]
for this	VRM^JG0
for those	8;DVQDe
for three	FdG]P:3
for to	EHMK>Kc
for twelve	7^U]9AA
for two	/}EREI"
for up	YIYY8AL
for which	_QWIBE2
for work	:eGc3BB
for year	A>a=79h
for you	TKLaQAA
for your	[F<,TQR
for ¤	CGS@Eu3
for ⏎	N,UNMaK
force	FYQ5N:R
force until	<VS>6AZ
ford	QI>C>[U
fordern	gGFIAMH
fordern sie	aGFNGOL
forderung	_??4WDL
foreign	BfKIKL=
forfait	QDYQJ8L
forfait ¤	ZD:DVJB
forfaitaire	n>FFFE<
forfaitaire ¤	e@GGPHB
forfeit	MWW79a0
forget	"YA2u3L
forgiven	3BMAp?4
forgot	_QBXBH=
form	CFRAC6k
form .	C8aXJGY
form a	DkIKFH5
form and	AB6C]@_
form by	MEMR@9a
form no	E:JZ@G_
form of	AESJbFM
form to	ALdQ;FQ
form ⏎	TZJ:I@N
forma	<RSBgBA
forma de	?LU9fF:
formation	7]MD;>W
former	FE<PGcI
formula	>CUGURT
formulaire	dc=A<E6
formular	iKJG;K@
formular alegacion	cKNIDMG
formulario	=CCWBG_
formule	;^SDLOF
formulier	PV;Z7@X
fornitura	hCO@FJB
fort	FKf:7PR
fort .	E?hJEN<
fortbildung	=iK>?C4
fortnight	YXNSGG;
forty	:aLSMT<
forward	K2NJJ3f
forward to	YMLI6CZ
forward ¤	8@QYJB^
forward ⏎	R>G:/Hk
foto	Q_P<EAG
foto .	SQBH@N[
found	QWGNaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	N4ai;2T
four year	Im<?EC1
four ⏎	>JDEZL_
fournisseur	>AMGWEb
fourniture	O]FIBU@
fourteen	bPKFGB:
fourth	aVIKAG;
foyer	SHOSB>W
foyer ⏎	O=UX:DR
fr	WHE>L.Y
fr .	r.SM:1A
fr uhr	G^KFaJ8
fr ⏎	6]>BcBL
fra	7YHF_EA
fragen	==YAZZK
frai	W>F4KhB
frai .	aC?H>[B
frai de	ZH;5Qf"
fram	@<L<dV:
frame	^[@:G7B
france	8QG@_Ca
franchise	aAVKTA7
française	@SKHGKa
frau brandt	FaGVG>G
frau dr	H_[NFD:
frau mag	^Q>R5FL
frau petersen	EaAG7EY
frau wolter	YRP-I@R
frau ⏎	U4I?^YI
free	0J;86~P
free .	KJ+)TR_
free cancellation	;>9=I1k
free entry	;d9HWK5
free for	GDJ@<a[
free hear	B@HFJf=
free month	?][=/.N
free of	?ESX<2_
free on	:VVGDGY
free to	9b8??ZA
free trial	;Sc@@L:
free until	>HUIA:c
free with	V;ZI>a;
free ⏎	T4=;:j6
freezer	;EEX=Ac
frei	=a;OF4]
frei .	FkM>>F6
freiburg	9FTF[MV
freight	UDQE?ZT
freitag	[D[Q/SH
freitag .	MN[V?JE
french	EMFKIFa
fresh	2mAVC:K
freuen	0RHRRRU
freundliche	FSXTSH:
freundliche grüsse	CXQOaI/
freundliche grüße	PF]W6MQ
freundlichem	A]<U4K[
freundlichem gruß	A]<U4K[
freya	mBG@9>E
fri	C-C%W#r
fri feb	N@I?Z;W
fri jan	S8B9C<i
friday	]7RcC-G
friday december	X=E]6<M
friday february	7QTaa=/
friday january	P8RIWCU
friday march	ZSLWA9D
friday may	fKNCGMD
friday th	XJVR==M
fridge	;4BX@7i
friedhofsverwaltung	cW;?.IM
friend	=T5)]i@
friend of	/I.,a__
friendly	aFAY9UK
frist	FCXIa?F
frist .	PYC@XI?
frist bis	M@AT_H;
frist kündigen	@cIA?G9
frist von	I1gHKFI
fristgerecht	Q^7@WK4
fristlo	qC?F9M@
from	?P=MNY]
from .	V0@W0Le
from :	<aZDAUO
from all	OCW[:>T
from am	9@EB9<n
from april	IRIQ@*a
from august	K=@6YEc
from feb	Z=SS7aN
from february	CV5P;RZ
from jan	5iT_BO3
from january	QTEU0WN
from july	D?SR;Ka
from last	RDBb8?T
from mar	X5ZS>^O
from march	V7EAGCh
from may	?3_aGUM
from me	WGI>a><
from mr	ABM;qC5
from mrs	@?LHa[@
from ms	?HMCgI9
from next	a>@?CG]
from november	5<IiY<P
from october	EQIb4>L
from our	GXAZB[?
from pm	9VGFA9b
from r	89a@@i=
from september	K?CXRHQ
from the	MU<=W:Z
from then	Fb[<NM/
from this	SKOE9<[
from to	YP<+@J[
from until	_QLKJ=M
from us	RH6aRMG
from year	Z;cNJN:
from you	dQd:7;>
from your	JMQ"y%D
from ¤	"H@&V~@
from ⏎	:a@WH2R
front	UMLV1IR
front and	IWJBTZ9
front back	^DLBIR>
front desk	JYYXC;8
frontscheibe	Pb78W?@
frozen	MBNWQ^;
fruta	:EZ@@XV
frühesten	9SK@U5a
ft	]H/<HAH
ft ⏎	[@=4?3S
fue	SQF>VGQ
fuel	NI<K[]'
fuent	M6RAaHZ
fuite	TY>GTO:
full	6VEKbSK
full .	0@ALV_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	PCJ9^KU
full year	Q7Y:9Qa
full ⏎	7]G7V=Y
fully	0CDEkY>
fully paid	8QKGgB4
fumi	LWKG@FV
function	MIE@B@c
fund	KP2mB0D
fund .	YMH5SAQ
fund hour	aJMESK>
fund ¤	W?CEa<6
fund ⏎	84@s?;Q
funeral	WDE<eR+
funeral director	_BK5YD>
funkwerk	_?[S9LB
fuori	Y?RINX=
furgone	=TKAYIK
furniture	U:@R+aU
further	OI[Gf6;
further is	>=KC^L^
further month	A7lNFM@
further notice	VVRD6BS
further to	;:QZWJU
future	U@BH=VX
fx	gLEA9I>
fz	EbAGUK?
fällig	fa.&I5I
fällig .	wZ;3*C-
fällig :	LXG8HCR
fällig am	fP@3@=E
fällig zum	TGLa?HH
fällig ⏎	@XJ-eCD
fälligkeit	aHZ%S<2
fälligkeit :	WZB?PNE
fälligkeit ⏎	N?_4X>>
fälligkeiten	hIIFEJC
fälligkeiten ⏎	hLLK7NH
fällt	XYL<UG/
février .	NUU<LCR
février et	T^LG>J@
février pour	YIIUU4K
février ¤	S@Bb8<7
février à	VTJ=8KW
février ⏎	PH><X]A
fête	LQaA5XD
fête .	DFZH>UP
fünf	=eCSUS4
fünf jahre	@^AB]CI
für	9QQEVMZ
für :	ART9Y[5
für das	FOMT?0_
für deinen	MGIB[J@
für den	FcFBT6L
für dich	L9Y?>?a
für die	H?LPR/d
für ein	<4hJZM:
für ihr	A9VeLEF
für ihren	L[G6B@[
für januar	fPN;SG5
für monate	8aaE>D@
für sie	<S:aI_P
für weitere	UN[G>ID
für ¤	F,v<,Z/
für über	aDFQHH@
fürs	TD4:XA[
g	KNE:QO[
g .	XEI>aIE
g ¤	C<J9Ea_
g ⏎	Ie=UOM4
g'day	*ZTRXGG
ga	R];@VBN
gaan	LPQ:FBZ
gaat	VMW9RFI
gaat de	iF>K?LD
gaat het	_HHZ0CL
gaat in	T[;E6Ka
gaat niet	SJJ@UGO
gaat om	gLJJDMC
gaat op	A2a<hC:
gaat vanzelf	CNeNHK>
gabi	NWUMJM=
gagnon	FTT6]EK
gal	b=G2MP6
gal ⏎	iIJ=K@@
galette	KEJ9>]W
galette des	DA@A;Xa
gallery	TAHFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RI
game	W]=41MM
ganz	U1]FTGR
ganze	aBPEXN8
gap	YGOBa>0
gap .	aQCLJF@
gar	>IJB5Gh
gar nicht	AJEB5Gi
garag	9_LE?E]
garage	^bH;@*M
garage n	QMTHUL?
garage ⏎	L^7CS/J
garaje	9aZGDC3
garanti jusqu'au	EXbKDP;
garanti seront	dDRH=JC
garantie	Eu8MSG%
garantie :	aaBE<H=
garantie de	Xb=D@FC
garantie jusqu'au	JBgOIMA
garantie ¤	MEPW:aG
garantie ⏎	GlD>:>9
garantiebewij	Al?B6?8
garantiebewij ⏎	Al?B6?8
garantiekarte	@fB@==@
garantiekarte ⏎	DbHB?BB
garantito	DZL@Q@Q
garantizado	C7bMJY@
garantizado hasta	D7aMJY@
garantía	:fOXNK0
garantía .	MIFaUN?
garantía ⏎	@eBD?U>
garanzia	Ik7AHGB
garanzia ⏎	=n@@?@3
garda	Ra?GCIJ
garde	3FfXOVC
garden	YDII[3O
garden waste	Z>UDNGP
garden ⏎	XSaFNB7
gardener	_SO;P?9
garder	Er%C=WF
gardez	RaXNN51
gare	HIR<T>[
gare ⏎	JO@C[BN
gareth	EaLGIGF
garnier	>QEKDIa
garten	Q;aE>JX
gartenbau	^@B>??T
gartenbau holm	Y@CAD@V
garza	F^V:TL>
gas .	W;aKDMT
gas bill	aIK9WL<
gas main	J=JLKHe
gas safety	Do?89C?
gas ⏎	NY@PD3^
gastherme	M<VD?G_
gasto	M49?PbS
gasto de	a=E:G^>
gate	I_IJO?K
gate .	TWBU99K
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	U[;AHBQ
gave	:PKVZGQ
gave us	8QFXSVU
gave you	9iPFEG4
gavin	@>V>cIF
gaz	C0Q3gLW
gb	2VCHkMB
gb ¤	>=FDaZH
gb ⏎	3abFZE4
gbp	O;BUJk+
geachte	NVO;LXK
geachte heer	;]KKUTL
geachte mevrouw	TND5HZX
geb	KkC(F8I
geb .	LmC'F7F
geben	gCaD5BC
geben sie	a:_;4GS
geben wir	]_ACIG;
gebi	;j@D6F=
gebitsreinig	_B[J?KI
geboren	8OHUJ2a
geboren am	;;EY@Dc
geboren ⏎	NLGWUB;
gebreke	dAHJDNF
gebruik	GJMD:Ta
gebunden	68K@<dW
gebunden .	6BAEGfM
gebühr	_NE=GW9
gebühr ist	^ZTF7D8
gebühr ¤	^CMEND?
gebührenbescheid	mFDG6KD
gedaan	LJ7P:Ac
gedacht	M]=IBET
gedekt	=]PFPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	?LJaTOL
geehrte frau	;LHaUQK
geehrter	XQENG:S
geehrter herr	TRAPH:U
geel	AX=CQAa
geelong	=dEJ=W9
geen	EJG%QQf
geen reken	7L<EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHEJU
gefällt	=[JW=Y5
gegeben	D@BJcH:
gegeben .	PEEUZM@
gegen	SL@WTa1
gegen die	OKD_DK>
gegen diesen	RTCUTH9
gegenstandslo	I@?6jC8
gegenstandslo .	NB@7gC:
gegeven	>JQEXEX
gehalt	63?3P>m
gehen	FNUXQC?
geht	U[_Y5<.
geht am	6I[aBLF
geht bis	ULbC?D0
geht dann	PXaI>LB
geht das	aC>T;I=
geht der	iEOA9I=
geht es	<aPa:F<
geht's	K6nH?K;
gekauft	9i;C76N
gekauft am	>bG>:8S
gekeurd	HiFB::8
gekregen	Aa;Ce:@
gekregen .	AaKFbL@
gekündigt	VPNF<FS
gekündigt .	dIQJCL<
gekündigt werden	O@QJDKV
gekündigt wird	T4PKIJX
geld	d*-fKV:
geld .	J@F6WaI
geld bis	PADa>JA
geld ist	;WJaLMJ
geld nicht	k<9Q5F8
gelden	BTLI?ZU
geldig	6sC1=[:
geldig t	<r@>?;.
geldig tot	4fIBNa.
geldig van	FbBHFE@
geldt	ATU6[VA
geldt tot	:UO>UZ;
geleden	B[JZ<KU
gelegenheid	bIHLDMF
geleverd	^6SQV>0
geliefert	G=KaS>?
geliefert am	XEHNXE?
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelten	82Z@XVZ
gelukt	ZP=?RBB
gelöscht	DV=RQIW
gelöscht .	DV=RQIW
gemeente	KaA@Q1Q
gemeente haven	jHN?9HK
gemeentelijke	dFE?KF@
gemeinde	KK9HB3k
gemeindewerke	[@<U9E]
gen	SFRNF;W
genannten	DC:CgLT
genehmigt	7Q:ASDc
genehmigt .	9??CWGb
general	?aFEVQJ
general insurance	?a>YTF?
general rate	hJLMFM>
general ⏎	NSKI@KZ
generali	PFNC>I^
generat	UVX@YF2
genitori	U-Y6B?_
genitori di	]ECKVN=
genitori ⏎	D8[BNE^
gennaio	[<DIJKZ
gennaio .	GHJaGQP
gennaio :	@AMSa>S
gennaio ;	RDQaAJ?
gennaio ?	pF?B2E<
gennaio a	AXYCSH>
gennaio al	Q/@9-bX
gennaio alle	3:fFSIR
gennaio dalle	DQ@D;=e
gennaio in	UCO=[FI
gennaio la	Y8TOLU9
gennaio non	F5O_>WL
gennaio ore	D<K>J8j
gennaio poi	OL4Q5;^
gennaio si	?6fEJJZ
gennaio è	6Q@XcGK
genoeg	LLW?TDM
genoegen	aAQDNH=
genoegen ⏎	dDYG8H?
gent	MJDJN@^
gent ⏎	WDQUMH?
gentile cliente	IPdOKD=
gentile sig	FLIXY:E
gentile signor	>ZEa6AP
gentile signora	a;XIOCH
genügt	KYa;EU%
genügt .	;XVGRT6
genügt ein	I^SIGM<
geoff	aQF@RGI
geom	SMH@KTR
geom .	SMH@KTR
gepind	0QCDm>R
geplaatst	JUU@WC9
gepland	?RHLSE[
geprüft	JS@WA>Q
geraghty	a=LQFGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBYJ;
gerlinde	>ZSUPBH
gern	FaK3IJX
gerust	>R>E_FT
gerät	;gA::?R
geräte	:jE@<C?
gesamt	k=7P@NB
gesamt ¤	nDC3B>:
gesamt ⏎	TD?BYLD
gesamtbetrag	BDG@gJD
gesamtbetrag ¤	?DMAhJE
geschlossen	NHb>F9T
geschlossen .	UDL=LBa
geschorst	a6DJ?MZ
geschrieben	L;;CaJ[
geschäftsbedingungen	AC^I?J^
gesendet	I?VJDJX
gesendet :	I?VJDJX
gesetzt	I?N_GJX
gesine	UUFYP,&
gesine ⏎	AaW4aC;
gesloten	CS>9UOa
gesloten .	=OYKaNA
gesloten op	OANCZX7
gesperrt	V_2;M:T
gesperrt .	Tf;KGK8
gestellt	[BND<YM
gestion	AQVFQ[@
gestione	bPCBLB9
gestión	a=aT?K=
gestoría	ZWMOAJ@
gestrichen	IBI@bDJ
gestructureerde	fEFH<MD
gestructureerde mededel	fEFH<MD
gesund	@QIWSJN
get	C<1c,y@
get a	IB<F@m>
get in	6:D_@=h
get on	9NH_:VO
get one	CEXJKaB
get that	fSK?HAC
get the	OOKW'_9
get to	L@HHFMb
get your	MB:?EV^
get ¤	4*An/b=
getekend	]RJFOL<
gets	tOLH,O5
gets you	SXMYY@6
gett	CWTQ)PU
gett this	X<bI?RE
geven	RQUF6DS
gevraagd	LbBIKM>
gewartet	IVOAZJ@
geweest	O=JIOL^
gewesen	X:?ATKZ
gewohnt	)9QDa>d
gewone	aSXE>F;
gewoon	D?_0VUP
gewoon door	BO^LRH?
geworden	T<@U>Da
gewünscht	8Q:EhIS
geyser	M@GEbHD
gez	@FPIRH^
gez .	@FPIRH^
gezahlt	G62eH6R
gezahlte	E:9JU?a
gezien	g@BJCK@
gezin	7aSASBN
geändert	M=OHZX<
geölt	SQ<@8Pa
gf	_=W@@JX
gg	Y^VQ3?3
gh	IcGELH=
giada	EaUH@P@
gialla	=<VBUF]
gibt	:JG4Ia^
gibt es	,OH8Ea]
gift	"wB,VGN
gift card	'e>I=VK
gift of	:USCXLN
gift voucher	6pF<?;8
gil	1c89aBF
gilt	>dYE=4R
gilt bis	=eB@?AB
gilt der	?>OKGN]
gilt für	9Q^I@MQ
gilt noch	>aVHCI7
gimnasio	JED3_2Y
ging	;<:;lCM
gino	Z>PN<BX
gio	VX>H:FY
giorni .	E8XUXVJ
giorni dal	a>UGHJA
giorni dalla	aOQ>IGH
giorni lavorativi	MGeMCMC
giorni prima	M,eI9HT
giorni ⏎	Z<^MEND
giorno	HaJA%>_
giovedì	CI[:T=W
giovedì gennaio	7K_C<BZ
gira	[XHEPL>
girasole	P<<R[=F
girl	[2</e7<
giro	D:X5_EU
girokonto	:bKMSP2
gita	O6D9X=X
giugno	[ERJW94
giugno .	6_NE[G1
giugno ⏎	a<7>YD:
giulia	_DK6P9I
giulia ⏎	?=<BbDX
give	NSh:CKE
give days	KHaMPM8
give it	4OeOJ6P
give me	4ZUAKE]
give the	R[YC5;G
give us	:_e>F94
give you	dDJRB^.
give your	aPKWG?6
given	aPT;KEB
given .	L[K?SV5
given name	IeMLKKA
given to	W6B==bM
giving	%ENZX]O
giving you	AgDR?O6
già	M^<PLMF
già pagato	YA@BHHY
già versato	GAaC_I>
gk	^YCH9GH
glad	FDY<ZBM
glance	@X[JDIK
glas	ERLR_M;
glass	DYB32QT
glaz	KFM@R[O
gleich	M1FT@Gc
gleich .	P6LHFHa
gli	XNL3JUO
glov	9OOI<Q_
gläubiger	DDDBeLB
gmbh	aMHYB>F
go	]T=3NYL
go !	aU<1Z<;
go .	SX?<J^A
go ahead	8RGD[b;
go back	]L>M2XK
go off	k1A7M2S
go on	YZF,AOS
go out	V:WS,S[
go through	fV6A:J?
go to	RFHXA7]
go ¤	9GJLiAB
god	=;BS[c6
god bles	@>G8Ye8
goed	0OOH_WR
goed om	OSGJ^L?
goede	YS]GED=
goes	E4PiZLE
goes back	8>5dHbN
goes from	83M9V<i
goes in	X?HQ=QR
goes into	=]NVVJ=
goes on	0>kJc6B
goes out	P8=Hi>B
goes to	o9=TC&H
goes up	9?AfIUI
goff	EUARM9Y
goff ⏎	P?Q=SH_
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKR_>
golf	RQK9a<G
golf club	V8HC]BP
gone	4]WKWTE
gone .	ABBMZ:a
good	.x@IAUA
good .	6eCDN:O
good for	1wE9<QB
good news	D;JkFOI
good on	dHW@AI4
good remain	aINMCKE
good through	-iC5Hg4
good till	8NAHAaT
good time	<UJ=^>M
good until	@iO8)IH
good ⏎	W@HU?JZ
got	5RMR]7T
got a	@GT.KT^
got it	R:G5n@/
got the	C@Z=WCY
got your	UTHGO:P
gott	5EW<aF]
gouden	B_DURH8
govern	SaIETM7
government of	:XHEYHM
gp	IRO;;Da
gr	Ia@aZ7+
gr .	F>@aY>5
graag	u>V,+6M
graag overmaken	eKMJ?LI
graag uiterlijk	nII<4LC
graag voor	l@FD9>:
grab	cP:/@aF
grabstätte	LO7CZLP
grace	g;W7C=N
grace .	d@BL?JH
grace period	NFbJPK9
gracia	bL@-[2E
gracia !	c<V:J@@
gracia .	GcFNXG5
gracia por	:HJ2h<]
graciela	bQVC9J<
grade	eJIWE5>
gradska	jMOC;OE
gradska plinara	jMOC;OE
graham	H[GS3BS
gran	9HYB@S[
grand	A6a1IeR
grande	.aJR<VT
granite	L^=D2>_
grant	3g5k"OF
grant .	HjE<?FE
grant for	9[La@BQ
grant of	a<QF=YX
grant on	OaMXDI>
grant ⏎	GaAI>CQ
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G@AGB
grati	"N^6/oR
grati .	FCNT:aB
grati ⏎	4C=OZaJ
gratuit	ERU:P_:
gratuita	8)a2E[_
gratuite	?HE>GHf
gratuitement	KYYCHO>
gratuito	2T2V1E_
grave	[^=@<FJ
gravel	k=XD>?5
graz	D^F[]7%
graz ⏎	;X8_^:2
grazie	aFI9J-Z
grazie !	h<9:B?Q
grazie .	P:M@WJS
grazie per	4OUS>?_
great	[XA:ZW%
greco	Y=GM7H_
green	WWOJKH?
green ⏎	9<Ib5QQ
greenhouse	V?ERQEP
greet	L@SHGKY
greta	jR>?1P8
grey	.?HL];i
groen	KPYS=CQ
groene	?QX_NIC
groep	Q95:68a
groet	RPXDJQ@
groet ⏎	<HaJLYN
groeten	,WaPUBF
groeten van	>RSLKMU
groeten ⏎	9J]U[J<
groetj	[?Q?N@S
groot	V]THFK=
gros	4@Gg::a
gros pay	ALMh@G:
grote	HDI;4Y^
ground	bMD*+MX
ground rent	u5E:5B4
group	EV>)NV]
group is	BeOGFI:
group ⏎	gK=95?T
groupe	GUAdDK1
grove	L@GAAOb
grow	Z>J7cV5
grower	<=Tf;>F
grown	[7CX99Q
große	@QQUDDW
gruber	=Q_[WG7
grund	D>PQTA]
grund :	FEB?XD^
grundabgabenbescheid	aGHGJLA
grundprei	E^H?WA=
grundschule	KEB;L;d
grundschule am	R79<7=j
grundsteuer	e><@KC5
grundsteuer b	PEE?]J=
grundsteuerbescheid	dEH?JE?
grundversicherung	D>SATH[
grupo	<TQFBT[
gruppo	4aYFSJ:
gruß	OgO9><B
gruß ⏎	Bh/S=IO
gráinne	3X^a?G<
grüezi	?SY?]F6
grüezi frau	?:gDVH@
grüezi herr	La@H[L>
grün	[YCFRJ:
grün weiß	TZ=KSLA
grüsse	>VTYYG+
grüsse ⏎	CXROaI.
grüße	@VTHRCO
grüßen ⏎	RKS>YHI
grüßt	b?T@@MC
gsm	dJIMANK
gst	d4P7LYB
gst %	cVOJ?N?
gst ¤	EJM?aU>
gst ⏎	c:?FFWE
guadalupe	8BZMZIY
guadual	SFJXRK?
guarante	6LN4gOO
guarante until	=QZFK?U
guarantee	&^?4[2a
guarantor	JOMUaM?
guard	gEDH:U?
guardamo	?a<I]N<
guarde	LbBU<J7
guest	9ETFaQS
guest pass	=M]Eh<1
guichet	ZeF@8A:
guida	UYA@XH8
guild	hHC+H?G
guild of	f@I5=CS
guildhall	;;KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	OCFh/C8
gut	SXM8V;A
gute	XJSR@8R
gute fahrt	ZXVK;K9
gute neue	eQFEDH?
guten	IJLUY@L
guten tag	JJJUZ@L
gutgeschrieben	?URa9AN
gutgeschrieben .	@WUZ@FP
guthaben	048aL.g
guthaben von	5GGiAKD
guthaben ¤	-1=QZ6h
gutschein	*U8UITS
gutschrift	D@>h%;W
gutschrift ⏎	BFKb@MH
gutter	?5C5WhH
guy	jM@:L@7
gwen	1P4GS1i
gwen ⏎	;aFVWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	LR>WUFL
générale	R2QMK<Z
générale du	TA?T@@X
gérance	VJGYRG7
gérard	LaAPQE=
gültig	5eG5KO>
gültig bis	6rK?JP"
gültig vom	G[RA<V3
gültig ⏎	6C:?]6a
gültigkeit	Aj>CB@B
gültigkeit .	DcAFEKG
h	KH?KC:s
h et	Z4^Q6EV
h h	A6:O4@j
h on	[GN>LJM
h salle	==[E?@a
h à	NJ?90Ti
h ⏎	:A5L,*~
ha	P?3[HKa
ha de	RYWFHO@
ha devuelto	pD=I:NE
ha durata	HZXKCM@
ha già	SDXHUJ@
ha renovado	h;1AAC]
ha sido	F43OW[Z
haalt	@IACTBa
haar	<LcSTGA
hab	h=CR>C8
habe	_25MHA[
habe ich	X7;@PG]
haben	ON@UQOJ
haben bis	Z?CC:La
haben sie	Z:=bF<J
haben wir	SK/GXPW
haber	4M=kBBU
habitant	=^DIFJQ
habitation	DaY=8BP
habitual	<AZL=Da
habrá	=NF=JDe
había	:@HGhMD
hace	BU6R_PQ
hace falta	3N=YhAL
hacer	J)OgS>G
hacer nada	K0a_N?C
hacerlo	Y:^FHKK
had	aRT4FTF
had a	SUF4IVK
had been	RTKSPF?
had enough	64nIXR6
had it	aNJ>=FS
had no	iVY=.?:
had to	AV?a>FM
had your	Q8?WMZJ
had ¤	iDL6<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	fR937W@
haftpflicht	Z>R^<E<
haga	8Bf6_?R
haggi	;DABGcS
hai	FQVXX4+
haie	_FYU8I@
hail	?GL]@EY
hairdresser	P<J9b>F
hal	DWE?BAY
halb	2^SBXJ9
halb jahr	3^QCXJ:
halbjahr	NLQ@D?a
hale	Z7O;SHW
hale ⏎	]:C;THU
halen	33b:a]B
half	l*L<Ei;
half is	^CK:UR=
half jaar	>@cHEXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?T]7@R
half price	3I<:Ex%
half term	RKT9UWD
half year	f7R>8>a
half yearly	bEHVED5
half ¤	VGH8]<7
halifax	GZYY9EI
hall	IV9HFBd
hall .	ZHUZ<=G
hall on	=;Y?aDW
hall ⏎	Ya0/'@Q
halle	E_^9>8@
hallo	ZZ7SM<B
hallo herr	Tg=GGI7
halt	LQUH?@W
halten	B7AQAdH
halten wir	EGBGHaB
halv	hGV6<BG
halv :	^<H;>IR
halve	:CN@=aG
ham	J>QWCHW
hamburg	I?@Aa>V
hamburg ⏎	HGHAa@L
hammer	TDCQX03
hand	^GBTR1K
hand .	]^?A?BD
hand back	3MUIfGP
hand by	_QaEFL:
hand in	QMJX=FP
hand it	>C?gU;K
hand out	[7AK8A_
hand over	eR>C8>F
hand the	ZYV>>DC
hand to	lGJC8JD
handl	TPG4]78
handsender	9a^HAM:
handset	a8Q@VBS
handteken	PSRBZI=
hang	BQKPN6^
hann	H;^7WBW
hannah	8U=U6Ee
hanno	25TLNCf
happen	YIY?W7D
happen next	8MaUXI:
happy	MaZPS-=
happy new	ICZ?ROU
har	7X91c4=
harbor	L@KFRH[
harbour council	eXKF9K?
harbour mutual	RZHG@NC
harbour office	F9_2^:I
harbour saving	9SC8@Rf
harcourt	S[FIVG8
hard	k:d2G9>
hard feeling	:<mGUE8
hardship	]FLHWK>
hardware	GRI9aY1
hargreave	YUFWMH7
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	[7S;<Bg
harrogate	A=I]ZW9
harrow	B:YB9Hf
hart	AQGM3>e
hart ⏎	JUIL9Da
hartelijk	c<WIAE>
hartelijk dank	cAJIBF?
hartelijke	9[VIAHG
hartelijke groet	=aTLDJL
hartley	VVJ?YE>
hartwell	bSNKENF
hartwell card	bPNKEOH
has	KR7GdIP
has a	L"]P9Em
has already	L2=SEEh
has arriv	]5A_?AJ
has been	CE0IkIQ
has chang	2V67T<h
has come	MB;CYP^
has expir	TS>K=XC
has gone	J[A3a>6
has not	aKZE2FN
has now	N>H_WC?
has paid	SJE>aD>
has pass	T]IYCH8
has reach	6ETC^]L
has to	kWP8"Q:
hasn't	d_UC%2/
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	LOT[LG9
hast	@2[AWA[
hast du	C:[F]CM
hasta	TRW:2US
hasta :	WRS@7=Q
hasta el	S:^D5RZ
hasta entonc	;_>IPLZ
hasta las	:oFA8A5
hasta ⏎	Nj?6K.E
hat	[5EOV4X
hat .	KQY86C]
hat die	^C[R:J9
hat es	Q5OH^MV
hat keine	cHCL;NX
hat sich	>;B8mCQ
hatch	j5F?ODB
hatchback	Va<KQL+
hate	To<>0H/
hate to	UgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=;BA5
hauptversammlung	GDJZUI@
hauptzollamt	T8B:XHa
haus	RDF,CIf
hause	<=ACDYd
hausmeister	<NYEFFV
hausrat	E1Q@lE<
hausratversicherung	If6>YBD
hausratversicherung ⏎	Lg6HDFL
hausverwaltung	WCRXP;:
haut	L[]S09C
have .	PO=a<GO
have a	C<a0AlV
have agre	5[Ma@HM
have already	X@ICFIc
have an	>S[MG]G
have been	<U7JfYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EiCIDF9
have had	GVP;VAS
have heard	dKGKEMH
have it	[YVU%6D
have look	RPLPYK6
have moved	Y[GRED;
have no	^k1@@A@
have not	k>FAGBJ
have noth	DYKT[L>
have paid	V?C^,CO
have receiv	Y5F_]B1
have the	YV6X>;M
have this	uWC6-E3
have told	MH8Di<2
have two	@LKFFaD
have until	I;b)aZ:
have you	SPF;[X0
have your	d)PHT@W
have ¤	a5:R5:Y
haven	la,K1F5
haven ⏎	fVB<?@=
haven't	Y]R:4HL
haven't paid	UDLEYK?
having	KYFPR9L
hay	RaRKL;=
hay que	aUXD1F/
haya	PA]?UFH
hb	OL4aA:Y
hb ⏎	RW<NFER
hc	aaBV6J<
he	G9EXVJZ
he has	?:@_>Ha
he is	J;UB@Y]
he'll	&OMRT>]
he's	EaEPU0O
head	eUM@GP1
head .	a<>A<YB
head of	Q>XLKZK
head up	.jW?M43
health	<P5OG0h
health form	K=DA>Ed
health fund	V?GXLDP
health insurance	?bMG[M=
health medical	==W<SH^
health plan	aF?@7J^
health ⏎	YQA:;G[
hear	=PWIOWO
hear about	;?IJ[J[
hear from	CHj8/GT
hear noth	]QHX5:F
heard	RbHQ/QC
heard from	QbRW5D5
heard noth	dKGKEMH
heat	<UMVCXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o,O=R?.
heb ik	m<@?JA4
hebben	M:ELdDP
hebben de	@@GBaIZ
hebben je	KDBe=G=
hebben uw	:LD8aAW
hebt	aIBFM8R
hecho	_HF:1b8
hecho :	gFKFCLE
hecke	R;@;<?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	DP7M_<]
heeft de	NaE>UH8
heeft dit	<FXaRLE
heeft een	6ESJcMU
heeft ons	DHHFdNG
heeft u	MLIAHIa
heel	N2cWGOJ
heer en	SaELCM>
heer hoekstra	YGUKSL<
heer s	TPTB8LZ
heer ⏎	@FWHBLa
heft	:Pg@@;E
height	VZMFOU=
heike	?XCW[E?
heil	;VJWDEX
heizkostenverteiler	B>LHJHb
heizkörper	E<CV@Eb
heizöl	aEH7KG7
held	PBOP#][
held at	McMPLI9
held for	PY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e4K?F[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	a/N@WE@
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	>S@QTaL
help .	Qa@E9BS
help ⏎	9YARbE3
hem	5QaRS=T
hemi	;aY@NQ<
hemo	B]1Qa:A
hemo recibido	P^BJSH:
hen	JEJLUa@
hendrick	<AD_9C_
henk	Z;GESHT
henrike	RGCA;[P
her	]VIS85M
here	gE>MHc/
here !	RCIB@UZ
here .	eM=FHY2
here by	r=@9=FD
here is	LVDT[G5
here's	F"QMae>
here's how	I<H^WH:
here's what	;>WD^KT
hereby	TB@A6Gj
hereby certify	JAONLNa
herinner	eM?>QJ:
herinner ⏎	dZGK6ME
hermano	Y_?@5CO
hernán	BHY[VK;
herr	^j9T;5?
herr obermoser	WSKAWF<
herr pohl	VFDE^M8
herr yıldız	ZGJ>TKQ
hervé	ZWV;?H>
herzlich	@SKEGIa
herzlich ⏎	UaMKHM7
herzliche	@YPAZI@
het	aILGP<R
het .	CMHDbL;
het ?	=VSDEYA
het abonnement	YHAJ@H_
het bedrag	a6<YRA%
het bestuur	V?bKEL8
het binnen	B>?PTE]
het contract	N1UGRJW
het door	C?^YGMH
het dossier	CBGCgK7
het eerst	?HcYBME
het eerste	Z/PV=ER
het einde	B]RKUJ7
het formulier	SP<W8@a
het geld	;<Y^QJU
het in	S8ZI5I[
het is	RT=EVJS
het jaar	^@H>QKL
het kantoor	^VJH>IB
het laatste	?SWH>LP
het niet	^WL<-CR
het nieuwe	F@lJ7KL
het ons	7LcS=HG
het op	PT0@KGa
het oude	G=NJBY]
het seizoen	N@JMXOT
het terug	LN6M]BQ
het uiterlijk	JGfJDL>
het verzoek	V<FEYDI
het weten	ETSY>I:
heuer	U6c[?H/
heur	^/Oa1=X
heur .	_AVF<GO
heure	O@R?:@f
heute	Q?UaH@=
hexham	A=MGAGj
hey	ZYU;HG9
hh ⏎	FDaJaO<
hi	TS0T].L
hi !	YdD<M;8
hi all	iLM?:<F
hi anneli	[g>1>4I
hi its	V:QCQCT
hi mr	T?<FcEP
hi mrs	ENI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	TEB4]YF
hierbij	YRF9/A^
hierbij de	[;P?,F_
hiermit	Y[C6FHP
hiermit eine	bJGLIOM
hieronder	_?K?;^L
hiervoor	M@EHUF]
high	M=>DJU_
high school	G6KZOGX
high street	5AEIKRe
higher	c9XG@KP
hij	.@XVR?b
hija	Hc@a=G.
hijo	_NHH=LU
hill	G7<,PXf
him	R7FP[ME
him .	@@TFaKT
hin	_>;HCM_
hinfällig	7GH9oK?
hinfällig .	?HI:iKA
hinten	]CFVPH?
hinter	=fPH?G<
hinter die	BcEJEIC
hinterleitner	Z;VOAHQ
hinwei	PWSIPK>
hinweise	VFNLWN@
hinweise ⏎	aKPNDOH
hire	x_N2"G:
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXR@YA.
hire ¤	h4E>;U?
hire ⏎	L_QBSE8
his	SAM5e=M
history	QDM9UFY
hiver	cOBEGIM
hiya	KaANUH1
hm	KLBF&Xd
hm revenue	PEI>2][
hm ⏎	O[FB=LO
hnos	NWAIa=9
hnos .	NWAIa=9
ho	Ra9OW37
hoa	^<IDTGN
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSD:OaH
hochachtungsvoll	]@TRLL>
hochachtungsvoll ⏎	[@TRML?
hoe	RMRLE[<
hoef	<QN=Xa>
hoeft	";A[f=f
hoeft niet	'9=[c<_
hoeft u	74MPRJa
hoekstra	Mb7VMH7
hoekstra ⏎	LYAVPO8
hof	MRT5LWE
hof ⏎	A7QBD]Q
hofstätter	]EIA9XE
hogar	QZRP3>V
hogar ⏎	WWJV5BL
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	J7T1aDY
hoja	KLK@N<c
hola	R_IIGG=
hold	ML>S4_P
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	RW9S9SJ
hold on	?aBL_JC
hold the	i=XL6:9
hold until	7UBB?WR
hold your	kAEE16F
holder	>d8X1VH
holder :	Dc8XO5>
holder of	IJGM6cJ
holder ⏎	;;Jd??W
holen	Kd3ZQJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	HaOWJ<G
hollin	6DX1M:m
hollow	gHBGI=E
holloway	=gFa?K0
holm	N4@=V>a
holt	:XDAWZM
holy	@KKXGGa
home	UAA?YRU
home .	I6JZQJX
home and	_PTG@I8
home in	?LDV]AM
home insurance	IR_@U?@
home loan	WdIW3;0
home on	gDG64?W
home ⏎	[N9&U4W
homeowner	SU=CYa0
homeowner association	^FFOXD/
hon	cWJ:L7;
hon .	cWJ:L7;
honda	JKFA5Hc
hondenbelast	YEF>NFB
honorair	_GFRKT2
honorar	NBFV5Fa
honorario	_VNK<MA
honorarium	MAI[SI<
honour	Y^GB;A:
hoofdsom	bKKFJLA
hoor	RUZE<E3
hoor ik	9^QICK@
hoort	>PXNJMV
hope	?XYXO4N
hope the	JZVISI>
hope to	>JG^<Fa
hope you	G:]Z<JX
hora	?W?ATO[
hora :	B;DG=Kg
hora de	R:IaCMU
hora del	@]CGTHG
hora ⏎	6hCBDHD
horario	:QY<UBX
horen	9UcLFK;
horizon	FVQF;=]
hors	[WOAHF>
horst	V3:TBUZ
hospice	V?JGU:U
hospital	K4=0b.l
hospital ⏎	a+F*J>d
hospitalier	P>EFaKQ
host	iXS?3<7
hostel	^6>TU?6
hot	Ga<K.QS
hotel	<?+eKSW
hotel ⏎	OLB[@PQ
houden	4TY7^NI
houden .	CQaL@L9
houdt	>l7;7@[
houdt u	NaIHCMC
hour	<SE_@LV
hour .	5IIF?]h
hour at	X=HWWC;
hour before	9>G?]Db
hour mon	JbOHALA
hour of	NaSU?U4
hour ¤	lGIH.BM
hour ⏎	aUEOM<K
hous	TC;VWQF
hous association	H@QaCNT
hous benefit	hAFJ6F>
house	VLIQ6^J
house .	XU;,:YR
house is	=EM<aBZ
house rule	cMQF@D=
household	W*3Z0Hd
householder	>6DEFaZ
householder ⏎	GAHKJbG
housekeep	C=iNMK<
how	>IJPY>]
how many	/<>DHCp
how we	H7>CBBk
how you	7?HZ^FX
how your	=@YZ[G>
hoy	L@aIPMT
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^DbAWC
hr .	U3P:W[5
hr ⏎	=RIU8[L
hrs	FJN_C;U
hrs ¤	]MNMJK?
hrs ⏎	OABcAAH
hs	:QYWQHQ
hst	g9_G;O8
hst ¤	fAWJ?DE
ht	S6TB=QZ
ht ⏎	a8KCEPR
hu	[]=>:GE
hub	VDX?Y@E
huber	]YUT;E1
huerta	?<a@D^;
huerto	9aU=@=>
hugh	8UVBEFZ
hugo	IHCR?Ac
huguette	LWM9JH[
hui	N>E;V[O
hui min	M>E<V[O
huidige	FXWC=KL
huis	WAV?2Da
huisartsenpraktijk	95D?]Cf
huisvuil	R=DAAD_
hull	D_CFQQ;
hulp	AeBCSCE
human	=]H?<F[
human resourc	A^B@?IY
hun	WWPXAH7
hund	?AEBMIc
hundr	:4IGc:a
hurry	T3CL7g/
husband	:aILCIH
hut	PGERV6Q
huur	DTS2Z<K
huur van	gTDBEGE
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
hängt	W>;HFCa
höchsten	YWTHRG9
höhe	J3Ke6Y8
höhe von	L>Bb;[3
hören	:_]A=G.
hören wir	9^ZECJ2
i	QRISYE:
i .	<_OKOQK
i am	7T<Z7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	iDIF8DE
i do	dPV<:R0
i don't	dFWIAG;
i e	kOM:@R5
i euro	P.1Uj7+
i giorni	CVWESI?
i go	hJMDBEH
i have	OAL65]Z
i know	d;AE>HL
i lavori	CWN=PFU
i must	MaHX>H:
i need	aJFA]:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8SMFcG=
i will	MEFX4@^
i ¤	JGI^ME@
i'd	nMIF-2B
i'd be	hBK@CEF
i'll	N"KpMCD
i'm	_>SaO%:
i'm afraid	?]a]7H3
i'm sorry	VROL@KP
i've	^BWGW"I
i've been	IaVHJJ7
i've got	KW_FSF7
iban	W5ENM<X
iban de	?HLGMK_
iban it	aGMSCL>
ibarlucea	IOXHI>W
ibarlucea otal	Z_BQ;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	d:LNABQ
ich den	@fA>8KS
ich die	^4L;aD8
ich hab	j@=?EF>
ich habe	[CCP?GP
ici	JA8GREb
id	"KMRP>m
id .	VLTGJ:T
id :	<2IR1Go
id and	WIaXGK=
id card	MPFD>FZ
id ⏎	5dDW1CW
idea	5MaX=ES
ideal	7CAMg8T
ideal op	9FMEgLH
identification	8LODCCd
identiteitskaart	<ME[<DT
identity	=UK?9B^
identity card	GQOG>F[
idraulica	cAJFAHI
idrico	JGCZ<GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	O>=JVC^
iemand	WSLX>BA
iets	BIUPaT;
if	_ZK=7WP
if a	@5cUVLQ
if any	@HANa@T
if i	QT9E?[O
if it	TLK^J2I
if it's	[aSC:A8
if no	=A^VELY
if not	P5CY(g*
if noth	aNRX9@2
if paid	pBG>-U?
if payment	gDMMFOC
if that	NFWOL;T
if that's	Z4VBAG^
if the	YSY=T0C
if they	8R_@>GZ
if this	w98#*SA
if we	bPHBDMI
if you	G][E"aP
if you'd	KTUA(?a
if you're	_LJ5W(M
if you've	AHP9bXE
if your	F5GGVT_
if ¤	_B@EWI:
ignatiu	J<F]>?Z
ignore	8.9F{X(
ignore if	kGNG9MI
ignore the	%@I9|I1
ignore this	dEGK>MT
igual	K0n?M>G
ihn	]R@8G<X
ihn bis	gZ>@4G?
ihnen	NFKiJI<
ihnen .	eNS:=;;
ihnen ab	CYO>;JZ
ihnen bis	L8Bn2?6
ihnen das	O7UX:Z:
ihnen den	OXL[9I:
ihnen ein	A@ZaPLC
ihnen eine	dP;LCJD
ihnen hiermit	dIFLEOM
ihnen hören	>VYIELE
ihnen wird	^NB@6JN
ihnen zu	BGF>eFT
ihnen ¤	+EGs?FA
ihr	:bJPHLJ
ihr abo	T[UFAI*
ihr abonnement	AWRHYJ2
ihr anteil	IA@LaB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q<aG?LX
ihr beitrag	a?^@9KE
ihr festgeld	=fP==D>
ihr kind	9NM^9JP
ihr konto	J1=fJY7
ihr neuer	R@=8dH?
ihr paket	?7OX9f6
ihr platz	C8cA?KP
ihr schutz	AaNCUE5
ihr tarif	C;@HGBg
ihr termin	04<?>Er
ihr vertrag	X?;CQGh
ihre	@NHOXAY
ihre anfrage	H?aCBa7
ihre bestellung	A=>MSEe
ihre daten	IA:?a_>
ihre hecke	Y@CAD@V
ihre krankenkasse	CFH=fG9
ihre kündigung	<Oa9PAI
ihre letzte	aDZJ7LQ
ihre mitgliedschaft	L>lIAJ1
ihre rechnung	7JRBLIc
ihre rente	6DLm:F@
ihre stadtwerke	SAUG@MY
ihre versicherung	f7F7PA8
ihre vorauszahlungen	aEET9D;
ihre zahlung	^BB@WI9
ihre überweisung	aHL<OJ:
ihrem	:NKZcR2
ihrem konto	??NOk>*
ihren antrag	FEGY:I_
ihren gunsten	-EJp>GB
ihren vertrag	XZXC9I1
ihrer	0NQWfY2
ihrer kündigung	GR?@aL5
ii	UR<BW>Q
ii ⏎	HX>HYCE
iii	eSC<PC8
ik	aDN@F2Z
ik ben	R<RZ;EU
ik heb	aAXK?ME
ik niks	8]SIBK>
iker	C^CBYG@
il	XUAQC;Y
il %	[RLW?KA
il .	LaW[B/;
il :	iBI:0EV
il ;	DX^<OG:
il a	9ZJ^CC=
il aprile	3[O:E8c
il bollettino	p-T?8FH
il bollino	B=TKXLV
il bonifico	MJXZCG=
il canone	1^P;W?R
il certificato	aN:KVK?
il cliente	V7_B>HV
il comune	WP@JVLD
il con	VMA<WKQ
il conto	b<[H@HB
il contratto	IHU>VCS
il corso	49V]RCP
il credito	eFJHDKC
il dicembre	aB==WIP
il doit	<SQNHXX
il e	AQ_=>E[
il est	C=N[6Aa
il faut	5^YADIJ
il febbraio	CTL:OTW
il gennaio	]UOb"?I
il giorno	>8IS5>h
il girasole	P<<R[=F
il giugno	AKaWTJ;
il maggio	^UNE:D=
il mancato	]>[I>NI
il manque	j<6L7EE
il martedì	b@CLQMF
il marzo	+VJCOR_
il me	gAOK>LB
il modulo	I9FS::a
il n'y	?iBF>J9
il ne	@g?>4XN
il nostro	>IFDaK_
il nous	b8L6CCV
il novembre	DLL?XHY
il numero	WXN;0UN
il nuovo	FH[G@LX
il pagamento	fAEGLG:
il posto	fKVB4F2
il premio	^PH8/EV
il presente	T=aGUMC
il presidente	TVOAYJ:
il prezzo	8OPOKd<
il primo	>9FB>cY
il prossimo	UQOHVJ;
il repart	A9e[BG7
il reste	aSDX/C6
il rinnovo	FQT80QW
il saldo	mDHL5H:
il sera	4=TI7aZ
il suffit	aTMJEM?
il suo	L]NZHK&
il tecnico	@>IFFS]
il tuo	LWU3H;S
il verbale	J:JDaGI
il versamento	pDD@3KB
il vous	:VJ[ZGF
il y	K@aSPJG
il ¤	aJKIMLH
il è	D;E@dJN
il ⏎	LU?Cb-E
ilaria	YMYH9R@
illustration	7LOZ>Id
ils	T>RY7@T
ilse	LGHaD:S
im	KUTNHU>
im auftrag	>[FA^K1
im büro	XYSG=EE
im dezember	XSF<a<1
im hof	>DUFJa;
im januar	7aAS<XD
im juni	J7QGUZM
im monat	/^QJH.X
im neuen	ADaaBJ=
im november	_VPD@E6
im onlinebank	=EMB?Gg
im vereinsheim	]76]N80
im vorau	^BaC<F>
imag	I@HF@Kg
immatriculation	EaJHDJ@
immer	QEJVU:K
immer zum	fJDG?KH
immigration	Q9D;+?o
immobiliare	XSRD7JR
immobilière	_SPK?NE
immondic	aHJEFKF
immunisation	D;KJHFd
imogen	<OEd@>R
impaga	Y@HB:JX
impago	XCPKUN@
impayé	pFM@*HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	RDBB9Ba
import	WYK8O9=
important	^UD>5XJ
important information	d=QOJPD
importe	a@6UQ:;
importe :	_RBHHB3
importe ante	eLIG@NI
importe de	aABTGNF
importe ¤	JL@Ch?(
importe ⏎	m8;6IB5
importo	[FKUOE/
importo :	R9S=aKA
importo chf	aEGETL=
importo ¤	STS)QOJ
importo ⏎	a>CV6W@
impos	aMOIALG
imposta	]@O;QHH
imposte	bC@RCDD
imposte ¤	FKHJaJK
imprimerie	Y^C9@@M
impuesto	b6@NQ@H
impuesto de	^@CZBJC
impôt	V5?NJ=[
impôt sur	GMMD:Ke
imran	Q?Y@;Tb
in !	F9MaZ<<
in .	Z6T<[MK
in :	dR?4H4M
in ?	T>ESAc4
in a	gF?:Fa?
in advance	bZbD@A%
in agenzia	mH8E<IB
in all	cXH9>=M
in an	aSW6<a*
in and	]B[*Z>E
in anno	Z=_NBND
in any	QZS9F]>
in april	:aYEVI?
in arrear	h5G5TFB
in at	ZNWL0?R
in automatico	=@^BaJB
in balance	9BMC@Ji
in banca	B?VL]JC
in bar	@EIBa[A
in before	Y<JAYOP
in busta	[>?V7FQ
in by	q6Q<HP9
in casa	;/7T]<b
in cash	DOEQbT/
in contanti	C:RKeG=
in conto	KH_=^E7
in corso	JCbEFQP
in credit	P2C_TC9
in data	=KKKaDR
in days	[LBIIW:
in de	7DZOPLW
in december	jR>@CG2
in den	[A]L*QI
in der	FFaD?2b
in die	RbC9=GO
in dieci	??KDdLB
in dienst	7WI_MFI
in difetto	gCLH>KB
in drei	YH4_1AL
in drie	[@IQLGB
in due	YCMV<IR
in einer	bKFMFOL
in england	?FMWINa
in februari	:ag?>G3
in february	?BaXSEM
in for	GUUD2LV
in force	HZR6O<N
in four	aCI?ZH6
in full	.J@QqBH
in giorni	K@THHaE
in good	UTGIV<J
in het	<YaM&>N
in höhe	J>Bb<[3
in ihrem	S8T@BHa
in it	Z[[<F>1
in january	aHS.0PV
in je	b4QV/E<
in june	EAE@MJc
in maart	IAfJHKC
in mancanza	NQ[H9MR
in march	PKjPM=-
in mei	@UGHEH_
in mijn	LF^ATI=
in mora	hLAKBNK
in my	dHY968K
in negozio	Dd;XAR<
in nome	aLIJGNI
in november	aQFN>EI
in october	ZL<KMGU
in oggetto	>IRU8M_
in ogni	K>GVQKa
in on	:<ABkRQ
in one	sI?6E;7
in ons	bDPM>MD
in op	?Q;:_D]
in open	>BL?aFQ
in or	]5SE@TW
in our	SKHT7QR
in payment	lMN>:DC
in plaat	T@W=AFa
in place	:aNAWWU
in raten	aBIGDVA
in re	OBK^9GB
in regola	?cAAVK>
in respect	ZZIG@LF
in ritardo	TNGa<NH
in sala	?=aG?Z:
in scadenza	CWbJDGD
in segreteria	iWAH3I?
in seguito	OAbLIOI
in service	?O[JBHW
in so	WMbF@I;
in solidarity	B7E5^Aa
in store	87QUK_M
in tabaccheria	fFFH;JC
in te	Y@[J?LQ
in textform	XBMMZN<
in that	S9PD;R^
in the	LO:IKGa
in this	[aVJ;?C
in three	g4@GPL=
in time	Q=<PY]K
in touch	=;Je]H3
in tre	R=K^II;
in tutto	hENB;I?
in twee	^95aJA4
in two	YTGQJM6
in una	OCaKAMC
in unica	G]HBTJ@
in uw	/5KXKcZ
in via	9AAY8V]
in vigore	92Z@TBb
in with	WXaUDS*
in writ	H3sCDEU
in your	"RH~"^F
in ¤	M4YG,U_
in één	]UCIQK<
in ⏎	S@RU68a
inachtnem	GOaNHNF
inachtnem van	GOaNHNF
inbegrepen	9^MCCDT
inboedel	N[I@<KR
inc	G0aXK[K
inc .	L7aZFHQ
incassato	-U;Ud87
incasseren	?>^D_I@
incassi	U>>?aJB
incasso	T=T2V9U
incasso van	aFFIJLF
incasso ⏎	A=]IaKC
incassobureau	gFCV4LB
incassokosten	SEBGaMB
inch	B9JHCaV
inchangé	5QTG=F[
inchangé .	;VQLFKS
incl	a0LC[HR
incl .	Q6ND]JS
includ	RVaTGY(
includ .	XYLSOV-
includ february	>QaLEG>
includ january	P^A?;=Q
includ ⏎	<[KFEa8
incluida	?QcLGLI
incluido	D6aF4_N
incluido .	UBUN?NW
inclusief	UWYLEM:
inclusive	R[XAIC8
inclusive .	XTWE<HG
income	Q-IKMHb
income tax	F8IEXGa
income ¤	@HL_XKC
income ⏎	@GM@GKd
increas	U7V>[GK
increase	1NZbGAK
indemnité	YSA^?A<
indemnité forfaitaire	bBMILJH
independent	^_CJME:
indeterminato	L?<FWJ_
index	<IKOVGa
indicada	H@UXONR
indicando	uCMB3M7
indicando el	eEZCBN=
indicato	OEKb=JA
indien	aBTK?ND
indiqué	aBJ:CM[
individual	<CU=?Jf
industrial	7AaYYHV
ine	G?XMDN[
ines	]=@8T8Z
infant	:[Ca?AK
infantil	MED@]HQ
infirmary	N;KJDIe
infirmary ⏎	O<MKDKc
info	IP<6WNa
inform that	XaOKKL8
inform you	=XGNDYT
informa	aA_ECM@
información	N9G=SC_
informamo	KM86^ET
informamo de	SX6=THJ
informamo que	E>BGcLM
informarle	BRaNGOE
information	.=E'_<t
information .	76E8Z@b
information about	a<UNJOJ
information only	@XMC]KP
information ⏎	GFE?LEe
informativa	9MAF[Ga
informativo	9@WD]J[
informe	PXD<:DZ
informiamo	:PZJ;M[
informiamo che	:PZJ;M[
informon	ESaMIN?
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHBWK>
infraction	RFCHYI>
infringement	Q@K<fE6
infringement ⏎	M@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GgJE=G3
ingangsdatum	4hD=4>V
ingangsdatum ⏎	<hJF;F=
ingebrekestell	cGINEOI
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHMAMG
inglé	]AC@<YQ
ingresar	mFH5KA:
ingresaremo	4KHm;JH
ingreso	]A6e6O5
ingreso en	a?G[*F8
ingresso	B<F86Aj
ingresso libero	9EID=Df
ingrid	2JUSaTT
inh	[YSPL?0
inh .	[YSPL?0
inhaber	>gQGB@8
inicial	L?RWAIY
inicio	ZZW<0;?
inicio :	;JXHEH[
inicio de	__@GBH6
inicio ⏎	<_VHCG:
initial	XXUJ?CG
iniziale	7IHDMIe
inizio	GQF>>YW
ink	EgOIIS5
inkl	TCU0[BI
inkl .	TCU0[BI
inkomstenbelast	P>Ee-A:
inkomstenbelast ⏎	]IKX8JC
inleveren	9b50,I_
inner	QYC=ZA9
inner harbour	eXKF9K?
innerhalb	X:D=VE[
innerhalb eine	aCM=QH;
innerhalb von	W@LFWHR
innert tagen	ZMIUNG3
innsbruck	=VT>T]6
innsbruck ⏎	=VT>T]6
inps	N>@]4ET
inps ⏎	<BHWDHZ
inquilina	eKRI8MG
ins	F3aK=^V
ins .	JDI[?HV
inschrijv	Ca_C<J>
inscription	SQI>RVK
inside	>WU6R[K
insieme	OJ9W[CP
inspect	(a0OS:O
inspect and	8Y?FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI]EB]
inspector	Cc<A=?V
instalación	D>DBaZE
install	4m9>.aG
installation	32NRa_R
installer	YaPL6F9
installment	p1@%YA%
installment agreement	YEL<UL@
installment of	p=L;9J7
installment ¤	f@D4TD;
instalment	j0E7e@)
instalment :	VHK>5Ga
instalment are	jGN:JK8
instalment due	TFMIZK>
instalment is	d>UA?LD
instalment may	aMMK=MI
instalment of	RF;D]LB
instalment ¤	NHR]<BH
instalment ⏎	p?I@@DB
instead	9CLVDIh
instead of	1IOTBQc
institute	a7Fa>II
institution	I^D;SXL
instituto	AH@aLFP
instruct	m5=SR@0
instruction	8RXG^2J
instrument	FX_H<AP
insur	AiSO/S@
insur :	2aHU2FX
insurance	EpBI7OP
insurance .	ORBG=TY
insurance broker	E[>>VY6
insurance company	A]H@EMU
insurance is	ENaJFW<
insurance paid	XIMYKM2
insurance payment	EJM>Wa<
insurance plc	Gq0KFLC
insurance policy	9hDCNL<
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTF4>
insure	5NHMG^Z
insurer	>UTAi;<
insurer has	EHL@cMB
int	hSD98DH
int .	jUD9:D@
intend	<TYa@GB
intend to	>WZbBI7
intende	ACbE=J[
intende tacitamente	J?bNIOI
interac	6aG:mE?
interes	TLM9-aN
interes .	b9@DDe7
interessi	L7KOLC_
interessi ⏎	AFH>hJ:
interest	aE?b"@U
interest %	VVFRMJ;
interest .	[VVBNR.
interest at	ZSQ?Z?0
interest free	eXCBAR5
interest from	P?I];CH
interest is	X=WSBML
interest of	U8S_OH1
interest on	PTF[E?J
interest paid	68U13Bq
interest rate	aN[4HGB
interest runs	m?M>CF=
interest ¤	a;EU6DY
interest ⏎	CSU<9K^
interim	MGHa>D=
interim dividend	?IJbDIC
international	7O]8Z^K
internet	IgAIDSD
internet ⏎	@BRJaTF
interno	aGHU8HD
intero	[?YEMH>
interruption	HQAGLGd
interval	?DMMUE]
intervention	eIACRCE
intervento	UEaIBMD
interview	=SFAa=T
intestatario	OVJEXD=
into	2[aw,D1
into a	8WeC8P4
into your	(6L~"=1
introductory	@^?GFY<
intégral	:?PWbI>
intérêt	^KE%E4a
inutilmente	cMDNJOM
inv	Y9CDb8-
inv ⏎	]EL5aD9
invece	UKZDKQ5
inventaire	G@NV?I]
inventario	Q8NY=F[
invernale	C>O]MHP
investment	;PD:CUb
inviare	;TIAAWZ
inviata	@CeKYMF
inviato	@ZYTQJC
invierno	6SDA<Ba
invit	7<FV?Pf
invit to	D>JHKW]
invitation	K/*:]hN
invitiamo	pICL4NJ
invitiamo a	lJIL6NK
invito	cLJJDMK
invoic	R3YQ?K[
invoice	f@C8YK?
invoice .	WOLG1Sa
invoice :	S;HBa@>
invoice date	mCH6+_I
invoice dated	<KMaWNC
invoice due	?BK8jE4
invoice for	w><5>,D
invoice has	4MOFbL_
invoice number	>HNF3Ek
invoice of	c-EaF8,
invoice ⏎	aRD3IAS
inès	DNOZU3G
inès ⏎	>PR_LIC
inés	8OPF^BC
io	]5/QWCR
ipc	K<aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?6BT?
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IXGE[F;
ironbark	8QPNN^B
irpef	/<Bb5CW
irpef ⏎	8?FV>FY
irpf	C=FV0>]
irpf %	?DIC<Ag
irpf ⏎	PFK^=I=
is	YSDMK>[
is %	?QR^RMB
is .	a7OW;7a
is about	;eYZBC2
is added	cELRIE5
is all	[DP9[@<
is almost	Fg=>SFA
is an	@[MKIOU
is april	[?HIXU:
is at	dJ9M5DJ
is attach	?WGScA2
is away	7HXAcGZ
is back	9R^A>XK
is being	"R/^PUT
is betaald	a;W7LH;
is bill	_LVL=L@
is book	T[I416[
is by	aGHU:BK
is cancell	U'J4j:Q
is chang	0O5:pC<
is charg	EClCTDK
is clear	g@JBLH>
is clos	/aOGa0K
is collect	aXKH>@:
is complete	09=S_<_
is cover	T[Q98GW
is dat	cCIW<K=
is dated	P[RZ@@@
is de	>POC_GR
is december	k9DC??K
is due	PLHV7QW
is dus	:FCNfMF
is een	CMOH6Ic
is er	Y8QR1EY
is extend	L5kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	HLWV[I:
is for	KCNJY@W
is free	<:D>4_e
is geen	B<JEcMT
is geldig	:dPKCZ7
is gesloten	N<NHXMQ
is gett	HV@=>Q[
is going	PH;cS<1
is gone	=X?VWAR
is good	(vE9-V?
is grati	H@RZEIU
is guarante	O=KAe@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	YaC<GEL
is in	KPEX=SL
is includ	S8Ya]C4
is january	73[VLP[
is left	Cj?@WD5
is lost	PhL:896
is march	a9GCU<K
is more	@XTMKMX
is nearly	+nXN1G(
is need	1EJVc<W
is niet	YTM[2EE
is no	AV6ZM8V
is nog	aXAIBH@
is not	@WMSPOQ
is noth	"/O_XEd
is now	Z9?KU7T
is off	Vf9[=<G
is on	8(GI]f_
is only	Lq96/F)
is op	SO54Q>a
is open	W1PT>4a
is order	YFMS7FO
is over	HtL9BK"
is owed	3>FXMS_
is paid	XQ@T?:P
is payable	J5PYHJ^
is r	b=L7aD8
is ready	H.N/N;o
is receiv	s1U<@K4
is register	QaDL>FK
is renew	?/~KFF"
is requir	NSN5]@K
is right	1PA]9Ba
is runn	<VHXXDP
is set	=T=9FDc
is spent	WfG;DE6
is still	^B5N)Gd
is switch	Hh=M<FA
is taken	B2[:-Tg
is that	NV[JIU?
is the	7^]CYK<
is then	GJd[TI7
is therefore	QPHa;DO
is to	dE?H97Z
is unpaid	n>GB6HS
is until	[VVDIJ:
is up	T^b.@H;
is uw	T:OKQI>
is valid	;ZbAMG;
is van	]NOG=KN
is verlengd	KB8AaI[
is verwerkt	C?AYRMX
is void	aIDWRF5
is voor	OaRAMI;
is wait	9>KZA^R
is what	aKG<TI;
is withdrawn	@CI=kBI
is your	0PZjVK+
is ¤	~95P23&
is ⏎	c?S=6EO
iscritti	9RRG[Y?
iscritto	NR[B2>U
iscrizione	Cc<G[G4
iscrizioni	=;TDREa
ish	WL?;<KV
isidro	>@F]>FX
isla	8BIZaFM
island	N@D:H^R
isle	;]B_PHK
isn't	bP@a"LI
isn't paid	rADA9I@
issu	N[IS?NH
issu .	C?U<bGU
issu :	LRRO5Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c3
issu january	jBYCCI:
issu on	S^LW;E@
issu ⏎	JaFWG;N
issue	PZS=H@P
issue .	[>bG9FK
issue :	?aSDIJS
issue a	_NE:@GZ
issue date	aKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	[OBER=O
ist .	f5KG)@]
ist ab	PUaBOC=
ist alle	@EHIQLa
ist am	a>VFO7J
ist bei	S8EVeI6
ist bezahlt	TXX@7IM
ist binnen	YWRJDM>
ist bis	]VPE-:Q
ist da	KK8UYAR
ist damit	(?BNnET
ist dann	<aYLHN;
ist das	<5aDAJe
ist der	Z=aJA>O
ist die	_OS;KG8
ist eingegangen	dJNJCOG
ist es	eZAE=Z7
ist für	I@@DcJV
ist ihr	PLV?XJ=
ist im	WYRQ:?C
ist mit	RP[=HEI
ist nicht	MP/FZ>O
ist noch	Q_@;7IS
ist nur	8b:G^F;
ist ohne	b>SCBJT
ist vom	:@YYCJZ
istat	I>eOKOI
istituto	OH6T1<^
istituto comprensivo	YQA>6BX
it	eVGRE9H
it !	S<D;J;e
it .	KPGRQ4V
it :	aMWB5IF
it ;	^=UQAI<
it ?	OCfNCP6
it again	DaNKP>H
it all	^4OV;>Q
it and	LKfJP6J
it arriv	fIL>?LI
it as	HCOUaI7
it at	]RUW7V-
it back	6Y4aM7[
it before	Ta5BWS%
it but	YQDC?[=
it by	X;CV/(i
it came	1RIhO@>
it can	=^<R3_9
it can't	KZ?YDFJ
it come	aM4P5;V
it does	7g3c9GE
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Kj;KFI?
it finish	?HEG0Ei
it from	PVLMVY8
it goes	DNSaL(J
it has	PT?OW:O
it hasn't	OZ@R=FO
it if	UCBU=D[
it in	RGQUQ+S
it into	BZIe=L9
it is	a]XC<=E
it isn't	JYMm2="
it last	[Q@DD[E
it look	aV<<WC1
it may	LW<BDJe
it must	NAG=TE[
it no	J9bPAIO
it now	<E?C6Ck
it off	URV;Y@:
it on	IBLeW(B
it online	K]AGB>S
it or	PWD@AFV
it out	^>EVQ6B
it over	C^OYS=-
it reach	fHCJFFD
it renew	="<J4Fx
it right	TNOTUF5
it runs	Ga]K>I*
it should	FBEm8@<
it so	qKD8.CK
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gCHFJ
it this	K;HFWI]
it through	gHCA96R
it to	aVH[@*B
it two	C>cM]M5
it until	Ga0X/OG
it up	aFaU"6R
it was	MVANR4P
it will	ECL>^SU
it with	[SL[6<I
it within	WIMYLE=
it without	M_N>ZD1
it won't	aS.FNAY
it x	dGMPAK>
it yourself	hMME4KU
it ⏎	CKL9gV4
it'll	4RFaVPF
it'll be	8J7kOO<
it's	PfQK5DE
it's been	9VHV:]J
it's due	UXSU?H8
it's gone	;NS?>R[
it's the	E^aE=>C
it's your	*T0]dQ:
it's ¤	ZXHGQL"
italia	FYCG8UX
item	F@BZS*Y
item :	RDLXSI8
itinerary	O@NLVIZ
its	=aN^9EK
its door	H;FH@]W
its end	1oME?C5
its mot	HaFKFHB
its way	?KQlS2&
itself	]AN'V-Y
itself .	V=R>T9Y
iv	R:CS;@Z
iva	^AS5G^>
iva %	b48IBLT
iva compresa	c?L?FJ@
iva incluido	D@aM@NX
iva ¤	P4C4Mc2
iva ⏎	L]OCOE:
iván	VZ>RDX<
j'ai	O:IVW8J
ja	&T^Fo7;
ja ⏎	3BX?iA=
jaar	=CwS7AN
jaar .	K&mPYJ2
jaar aan	T8fLHI;
jaar bij	NRSXFM@
jaar en	Tf7XBN;
jaar geleden	Da@Z=MW
jaar op	G>_JBJY
jaar verlengd	K:kLKL5
jaar ¤	D>USDGW
jaar ⏎	1^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLJ@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R99O:^
jahr	M@mFR9=
jahr .	AEdCMFN
jahr weiter	>3oLCL?
jahr wenn	R@IMON[
jahr ⏎	P=LSV?M
jahre	?URSOJO
jahre .	<:X_AKV
jahre garantie	JZ@WSR7
jahre ⏎	Ta>DAIA
jahren	CHU@:YY
jahren .	L<HFBUb
jahresabo	2KjFOH<
jahresabrechnung	V=>WI@O
jahresbeitrag	_2@7d>.
jahresbeitrag von	OBEFaB?
jahresbeitrag ¤	VGI?YKB
jahresbetrag	TAAB]E:
jahresbetrag eur	WFHFWJ>
jahresgebühr	GBa?aIF
jahreshauptversammlung	RFUGWL@
jahreskarte	=o>C@C4
jahresrechnung	RD<SSGR
jahreswechsel	AYMMZO@
jammer	5P3RlB3
jan	WC>F_:T
jan .	^AJRK?O
jan :	S1WHH5a
jan ?	q>DB9A9
jan am	PI<^::[
jan at	^7QI5MY
jan feb	]:B5B9_
jan is	QYD;X@B
jan jan	<C8[<@c
jan mar	_@GANG8
jan please	gJLI@LA
jan so	T5E2fAH
jan to	GO<DEZT
jan ¤	L9=QaH"
jan ⏎	G[DRd<9
jannik	K]F?UH6
januar	TI>GNPV
januar .	^IBGZF:
januar :	S;X?HYP
januar an	XC<_DLM
januar auf	V;9b=9O
januar bis	EZH>1_J
januar damit	Y@CAD@V
januar in	8OPZPIR
januar ist	IKC<RHa
januar uhr	a@R=9=X
januar und	Zd5Y:A5
januar ¤	a[LJ8K5
januar ⏎	FS?HWLT
januari	JL=MMK^
januari .	WPYTL-B
januari :	I6O/O;f
januari aan	U@Fa;KH
januari af	EdC@CNK
januari bij	Z<QL=N[
januari dan	TNTF@IP
januari de	g=@?:IP
januari en	X^16DWP
januari februari	>?BFD>d
januari in	=ZK]=G@
januari is	c:AJ5FW
januari niet	aXHN:K=
januari om	;7ZA>@a
januari op	I1McFAP
januari over	=@Ea?ZO
januari t	P=D;>aG
januari te	AYTB^C;
januari tot	PL;G'V^
januari tussen	;:R9aDT
januari uur	4CY6+_Z
januari van	K<O:dI=
januari via	I:O]@JP
januari ¤	H*EQVIY
januari ⏎	IP7MSQT
january	N8GUSSZ
january !	D>NGFZT
january :	DFP8gMA
january ;	JCW@L7a
january ?	|D<J245
january am	80CYA8d
january and	5T=IKeX
january at	EEQ8ISb
january because	S@aENM<
january between	:Q]S8BW
january but	ESH@aCS
january by	N@GNYQM
january february	C=HE<Wc
january fees	aJKBNL;
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	OGYB[:J
january january	BAJA>Ai
january no	58PCY[W
january on	;TR@aXI
january or	](]DIPB
january otherwise	]RIE;Y>
january please	e?B9:@T
january pm	?MQ7WJ]
january r	]GHCVD9
january so	D*B/agE
january thank	LaQDKD9
january the	R"C>UMk
january then	U7FH6Wa
january to	6HUK._f
january until	6EHJECi
january we	iECP>FA
january we'll	;5=AeEX
january whether	B>YYAE]
january will	_=U>Z?7
january you	L5b0W8[
january your	m:PJ0BJ
january ¤	b,@GWI:
january ⏎	UH?BJJa
january's	SQI^:W;
janv	XW@DH?S
janv .	XW@DH?S
janvier .	OEQG^4O
janvier :	D1M@YLa
janvier ?	kD>F?H?
janvier au	MEJ67eT
janvier en	YOJJUG?
janvier entre	=>bb@A=
janvier est	6BNUXKW
janvier et	SZS+UL>
janvier h	=a?B;<X
janvier il	S6W95>b
janvier nous	L<X<VHY
janvier par	WCJK@]=
janvier pour	P=PW:ZQ
janvier sans	IS@VDJW
janvier sur	I?XWVH=
janvier votre	[BTB;DC
janvier ¤	[=C<Y;3
janvier à	J<[7FN]
janvier ⏎	XG;'TIb
japan	]UMNGH@
jardin	NPMRHY2
jardin de	8FUZaK=
jardinier	Z@aGEL?
je abonnement	T5N;aD>
je bestell	N:<eIAE
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US^C>E7
je de	@O_I>DL
je gewoon	GQBEaL@
je hebt	aDOPR@>
je het	XRNG?DS
je hoeft	1ILGlH1
je in	Q<QWBXF
je krijgt	NI9aXH<
je kunt	P]K=VH9
je ne	l-P:L:J
je niet	LYPC?AO
je nieuwe	:4MPgJ?
je niks	@DYKaF@
je nog	VSG];HB
je op	cQ?G=JV
je reken	@7LbaE9
je vous	o,BK@>P
je zit	X<FJGXX
je ¤	aMZ7JBC
jean	^J@R?7V
jede	M?KK]W?
jedem	[a:J8KO
jeden	[^AD;UG
jeden dienstag	M_9IQLK
jeder	dE2@8aB
jederzeit	E1GDHYe
jederzeit mit	G>NHSK^
jeevan	U<KTWNF
jelle	OaOG@B@
jens	WZGEO>G
jens obermoser	JdI;7DN
jens ⏎	U@WJSKB
jess	_=RBIFS
jeter	7DGJa]W
jetzt	]EO)DMT
jeudi	HP[L;ZH
jeudi février	UEBKYW;
jeudi janvier	4MVH=Cf
jeun	8IEA6Ak
jeweil	C0i[Y?1
jeweil ein	E:jLGN<
jeweil um	X:]FFGN
jeweil ¤	CLJCbJK
jij	O<]G;HV
jim	^JOC;BU
jn	?AJZ?J_
jo	6TS@N9d
joan	H5AEg3S
joanne	GLU[UI<
job	WH/]<KO
job :	QUBR48W
joe	V1Y>X5W
johan	RXJ[ZN6
join	+:HREoS
join fee	I9<G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG:
joint	eX9H+>Q
joint .	nZ>50B8
joke	NMO;GAa
jona	EVT2a4>
jona ⏎	L8V?aBD
jonna	NSZZ8A5
jonte	U1=6X?X
joost	HLG@aBV
jori	HWI:ODU
josef	:AR<ZCa
joseph	;4JZTGa
josiane	_CQZCM>
josé	aFDF>Z?
josée	LWYH:L;
jour	X5Q@RZJ
jour .	[MSD<NQ
jour avant	?GgIUT1
jour de	W8KVMS@
jour là	]>OG:B]
jour ouvrabl	P;[KULE
jour pour	a0_B5?O
jour ⏎	_NO:3YG
journal	eX:;9EF
journey	O;@WX6N
journée	M<C@:Nd
jouw	BQeG?F:
joven	:oD@=A2
jubilación	4YF_5?T
judge	]@KFDKW
judgment	IRJE_@N
judith	Y??T9GT
judo	^^@A<G:
judo club	]]@C@H;
juev	UHUNC9T
juev de	PM[:K:T
juf	SC?F<Ea
juillet	YUZG5>N
juillet .	VNa:@CN
juillet ⏎	MLYJ=HY
juin	:Sn9?:T
juin .	8CiDUFJ
juin et	OMgLCL1
juin ⏎	PaNJ;C>
jul	aE>?C7]
jul ¤	zFHB,D9
jule	OFX=PCU
juli .	8MV[IIQ
julie	eEHBBMS
julio	OHM=ND]
julio de	XOLG<IX
julián	PHOC>La
jullie	HTI@K?[
july	UNDQ03f
july .	[/U[C5U
july at	GXKY@LN
july to	]7GX=?L
july ¤	bCL=SG@
july ⏎	MV=@?;f
jun	SdBA14V
jun rs	a=J[=F7
june	?J]?@Fh
june .	PIS6OPR
june ;	Q>CLODa
june and	G6vN1IH
june ¤	M8DVQW@
june ⏎	;cC5<Aj
juni	SMZ8<SM
juni .	87sP8Y=
juni und	FV]GRK=
juni ⏎	LaK9ENL
junio	EUaJE>L
junio de	:]Z9BAK
junior	kSK?@C?
junior ⏎	_X@@=DH
juniper	QCH>IBc
juniper court	S?JC?N_
junta	k7=7U@G
junta del	R>FD[FP
juridique	N=TH^MC
juror	3AK]?Cd
jury	0IB_38j
jury service	:9FU8Aj
jury summon	@BJJLFd
jusqu'au	;Db4>[d
jusqu'au .	NEXT;QJ
jusqu'au :	E]RKUE<
jusqu'au avril	MbR>9RC
jusqu'au décembre	KDS:4b>
jusqu'au er	N8TJ]@5
jusqu'au février	:KaV@IT
jusqu'au inclu	aE]I>MB
jusqu'au janvier	[OO/7YR
jusqu'au juin	>Ij?8=Z
jusqu'au mai	DUKK@J[
jusqu'au mars	<Ic35MW
jusqu'au pour	[HG4@D[
jusqu'au ⏎	PAI4SN]
jusqu'à	FH]=5d@
just	;[S<gT;
just a	GiNK>C:
just after	?<Q<lG:
just to	N]O@M=G
just ¤	<?FAFh?
justice	WLC>[GF
juzgado	^8;5TCR
juzgado de	T>A>ZIN
jährlich	:8cDCCP
jährlich .	CHgMGN6
jänner	^HON<JM
jänner .	j?K57FR
jänner bis	HAD:@De
jänner uhr	9QYD?FW
jänner ⏎	VY2SCIL
jörg	UV?Z5AL
k	Xa1LB;Q
k .	P]:U?6Q
k qz	TAM=?I^
k ⏎	V]B]2R>
k:after	YgR:EI?
k:after already	>bIJHGE
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	SR<4F9]
k:after cancel	aJEC:YP
k:after closed	7G7BB]a
k:after contract	U9cNIOD
k:after cut	Rg>IDE6
k:after dated	Y]U6&OE
k:after day	I[G=a@I
k:after debit	FBZDaID
k:after deliver	M9aYEKM
k:after dunning	gBFKEME
k:after ends	U_@BCRE
k:after from	;IZG<^M
k:after goeson	XRaC>A.
k:after if	QMK93T]
k:after itself	8AqFXI;
k:after lateby	]8UI6XR
k:after leave	>l5JYL<
k:after money	i7ZIOA&
k:after month	NK]^);H
k:after must	>KaJTDV
k:after new	=a[Y.W0
k:after not	Hu?3H<?
k:after owed	g5V>QF+
k:after pay	P=PaE9O
k:after please	4U[DCGa
k:after price	AB[>JC_
k:after received	_?M9OKH
k:after refund	LTUH@EW
k:after renew	B=UI;Ga
k:after rent	;JQJEMa
k:after send	IDHSZ?R
k:after starts	aVLIAV8
k:after subscri	IL_GF@Q
k:after tell	a]C>1CM
k:after visit	<aT?W@8
k:after we	X[N2MS>
k:after year	CImC=V?
k:after you	@gYVH?4
k:already after	S7kG?I>
k:already amount	QGGGT8R
k:already before	aUZ>4U8
k:already bill	T>BBXG[
k:already by	BEYQ)PZ
k:already can	RXLG@JQ
k:already cancel	c5aA=H:
k:already closed	;7X?:^W
k:already contract	M^MIPK=
k:already dated	V;ME7Ja
k:already day	NUL6C<a
k:already debit	?PW>QJY
k:already dunning	R@P>WGP
k:already ends	S^TF/GG
k:already from	YMKK9ON
k:already goeson	EBaLIJJ
k:already lateby	U7Y?TEN
k:already money	dJ0M>;W
k:already month	1Vc[#M4
k:already must	H@JLGKc
k:already new	=NACZP[
k:already not	WI8IZOR
k:already owed	MDGH]Z<
k:already paid	jF2U@8B
k:already pay	H0DGTUY
k:already period	BF;IaNR
k:already permit	VK?LGH]
k:already please	gCGE:KL
k:already premium	IYO@=BU
k:already price	OJ=EOWX
k:already renew	@GYPPVP
k:already rent	@bUIAOC
k:already send	]PML,?T
k:already subscri	1QPFHWZ
k:already we	O4PWV:W
k:already week	C@^KCMZ
k:already year	6;tJ4XF
k:already you	5VLBXJa
k:amount	i:?KiDF
k:amount after	gPF=<AJ
k:amount already	M;D:/?k
k:amount before	j0QQ%S@
k:amount bill	K<PWDDa
k:amount by	~4<A84>
k:amount can	@OEFZZA
k:amount closed	?CXF_LF
k:amount dated	O2LSYHP
k:amount day	T8:WQ?Q
k:amount debit	:.L;r>M
k:amount deliver	CCA8c<S
k:amount dunning	PGT^9K@
k:amount ends	][4>J4E
k:amount form	J?J9^FM
k:amount from	HJ:Jk74
k:amount goeson	8X<F;Fg
k:amount if	fXPF;?/
k:amount instalment	M[?UZB4
k:amount insurance	4_TQIAV
k:amount itself	AFJ@dNK
k:amount lateby	l2;X;EE
k:amount money	a@@7dJT
k:amount month	;Y_A>CT
k:amount must	hKJ;PG;
k:amount new	4:S7jFU
k:amount not	e)/WN]0
k:amount notice	EXE;WXI
k:amount owed	b<CXQ@7
k:amount paid	9HM>l:K
k:amount pay	lC>G?BS
k:amount period	C[ZK[N5
k:amount permit	7[DC]HI
k:amount please	oFGHBF3
k:amount premium	:QB4WHe
k:amount price	XDFE@TV
k:amount received	=2B)z<+
k:amount refund	%<JwBE1
k:amount rent	#4L3gDh
k:amount send	h6K=SDN
k:amount starts	5CCQ5Ek
k:amount subscri	WSNB=JT
k:amount tell	J5FVUCS
k:amount thanks	QHNG^K;
k:amount valid	M3[C9aU
k:amount we	s1B-]Q"
k:amount within	X@Da:IL
k:amount year	a[7G;TE
k:amount you	;M3wVM,
k:apply	@VKKHJ]
k:apply after	RjGQ:G/
k:apply amount	UHL;aI?
k:apply before	9R?<8aa
k:apply by	aRR9)RA
k:apply can	RXD@SEP
k:apply cancel	52cCZXB
k:apply dated	?KHSXIR
k:apply day	?ROZ=UP
k:apply from	S9H?SYX
k:apply guarantee	XOKI:EX
k:apply money	[4E^;VH
k:apply new	MdU@4=B
k:apply not	DLGC4Xa
k:apply notice	^?HA;LW
k:apply owed	QNKG<WY
k:apply pay	H5@NOCa
k:apply period	VDXSHM@
k:apply permit	W:BCAKd
k:apply premium	O2FcC:U
k:apply price	>aGNILa
k:apply refund	@AHXWLQ
k:apply rent	aQ[G9KD
k:apply send	<9Y=Z^M
k:apply subscri	K_A@;CT
k:apply tell	AcFZ8<M
k:apply week	BTT[?EM
k:apply year	^W><N@N
k:before	YKY?:WM
k:before after	Q75a7Pd
k:before already	T7aa>F8
k:before amount	UMSIWB3
k:before by	DP@0=f[
k:before can	R;I63^Y
k:before cancel	:"R?b>^
k:before closed	C@C;8Vc
k:before contract	APbGFJ@
k:before cut	cFKK?SI
k:before dated	@nNM7S0
k:before day	MlGENF<
k:before debit	TZa9-GS
k:before deliver	OIV?D]C
k:before discount	cMJDAQF
k:before dunning	R;QDPFZ
k:before ends	BOmFP:B
k:before form	c@QJCGI
k:before free	U7PC9WV
k:before from	DBJ?[WS
k:before goeson	CEgXNA3
k:before guarantee	KWXCXB=
k:before if	TUZQJF9
k:before instalment	QERL_B3
k:before insurance	Q1cT7XR
k:before itself	LXH@>LZ
k:before lateby	@gY@I<+
k:before money	V>S?.nE
k:before month	UcG5BY5
k:before must	Q]OIQE?
k:before not	MQLJWa*
k:before owed	.FRLkFV
k:before paid	T[6]<@;
k:before pay	F=CAVeN
k:before period	b?aJAL:
k:before price	C?fH8SQ
k:before received	M8X@UEV
k:before renew	2OoBSA(
k:before send	NOM98ZP
k:before starts	a9WCUP2
k:before subscri	K1^@9ZQ
k:before tell	DQ[G?_@
k:before thanks	A[CDW;V
k:before unless	LQb>>??
k:before valid	>OOI^BL
k:before want	lND>4B2
k:before we	a=UC@SJ
k:before within	E<PCSTY
k:before year	NJp>'K?
k:before you	L?c?_FG
k:bill	h8E@r=>
k:bill amount	OM@dO9>
k:bill before	F9=>h@P
k:bill born	bDJBSJ8
k:bill by	a&VOZ:>
k:bill can	FDSBDIe
k:bill cancel	/<CJvC8
k:bill closed	ZW=QDH<
k:bill cut	^HDF;GX
k:bill dated	cE@:DPY
k:bill day	g4bJCE-
k:bill debit	rDT?8LK
k:bill deliver	V:L]N86
k:bill discount	UGL>XE<
k:bill ends	H6B%qHG
k:bill form	U>NHYH?
k:bill from	[OS&^4-
k:bill goeson	JB@?eF1
k:bill if	aFOQSC/
k:bill instalment	[7INBQT
k:bill insurance	DHIaNO3
k:bill lateby	a5B2V>N
k:bill money	mA<%d67
k:bill month	PNS;UJM
k:bill new	b?EAMFU
k:bill owed	HF9%s;,
k:bill paid	;IQHlD3
k:bill pay	P8A:g5H
k:bill period	]A9LP@R
k:bill permit	BaTGK@8
k:bill please	dGFR9HT
k:bill premium	I<KVYG>
k:bill price	C9K?aGU
k:bill received	B6QRRGU
k:bill refund	9BJhFH@
k:bill renew	KVc@7H9
k:bill rent	OMO9HF^
k:bill send	J=Qc7GX
k:bill subscri	^4HHDFY
k:bill tell	IDIUaG@
k:bill want	VaI>K?E
k:bill we	VHCIK=^
k:bill year	b6V9EFQ
k:bill you	c6K=[AF
k:born	Ka;C"@j
k:born amount	IAKS^J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	AYCR=DW
k:born ends	6pI@<E0
k:born money	hGM4D=P
k:born month	?;K]Ea=
k:born not	JCJ?CAd
k:born period	cHJC@LJ
k:born permit	VIJB=C]
k:born starts	PaHTBI=
k:born tell	J;KIKNe
k:born valid	EjSED91
k:born visit	Z^GT6AD
k:born we	:WG:>@c
k:born you	F:DS5Nn
k:by	RQTI8XT
k:by after	LQm=71O
k:by already	ESQO@RO
k:by amount	]SF'RDI
k:by apply	>I[6.O[
k:by before	G?^V&UR
k:by bill	a;M7TB6
k:by can	UYGN9=R
k:by cancel	70l@fG0
k:by closed	@RH5@Ta
k:by contract	Z:o>[B*
k:by cut	V;D>/Ph
k:by debit	C1O=c;a
k:by deliver	47<<XpF
k:by discount	Z1H:LaI
k:by ends	ePN2CKE
k:by form	_O;L%LS
k:by free	LT?14eO
k:by from	MSBT#Z[
k:by goeson	K9gY.]4
k:by guarantee	<_D:a:L
k:by if	aD[A8?X
k:by instalment	sCI5/Y8
k:by insurance	cUS6P28
k:by itself	KIT3^@P
k:by lateby	TH?a7[M
k:by leave	THRC6RS
k:by money	jG78KLM
k:by month	d(^MK_3
k:by must	aV?I/8Q
k:by new	PLUI-K_
k:by not	ZSWHFQ?
k:by notice	BF^GP<R
k:by offer	CXF>@WU
k:by owed	?RG/qN:
k:by paid	TFDV^+8
k:by pay	h4@a"aE
k:by period	VKaFIE5
k:by permit	:;aOfAB
k:by please	]29CJL_
k:by premium	JaZG;P<
k:by price	1EEHCZm
k:by received	2=YZ]XE
k:by refund	rWD4%SG
k:by renew	J_a9N-"
k:by rent	^Ia>A?L
k:by send	a,M?Y2a
k:by starts	c=aH+FP
k:by subscri	PG]R@6V
k:by tell	MDZM<B^
k:by thanks	h*>%VN7
k:by unless	h9S:3[=
k:by valid	LPhK?BH
k:by visit	bFTABSG
k:by want	VaX97;3
k:by we	T:DLGZ[
k:by week	BN^@PFQ
k:by within	ISO^>F>
k:by year	KGd3MDT
k:can	VWK=>Ma
k:can after	BWG1LNY
k:can already	Z:QVLX=
k:can amount	ONMM4F]
k:can apply	SR:X3WJ
k:can before	]JI9[7M
k:can bill	HBO<@Lb
k:can cancel	;1e=G<d
k:can closed	2MhCW[5
k:can confirm	U>KVCLY
k:can contract	ONXK=JR
k:can cut	_RELOM?
k:can day	7*Va==b
k:can debit	jeJ@2B2
k:can dunning	PCOG?Ib
k:can ends	HTVF1EY
k:can form	UJC<^VA
k:can from	6RbZ/KM
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=C]
k:can if	^QU4-:T
k:can itself	IB^L7CX
k:can lateby	E=V>RF[
k:can leave	=9i8RJQ
k:can money	S<K_OOB
k:can must	?EI=<^X
k:can new	MaIDOQ?
k:can not	cc<?"=Z
k:can owed	6iM7^G7
k:can paid	]9^X=I@
k:can pay	|:6<@EB
k:can permit	]aAM@L?
k:can please	XWNTL<A
k:can premium	aFG74Ba
k:can price	hBJ:&_K
k:can received	9OJaF]G
k:can refund	>EaYCNT
k:can renew	?w*6C@V
k:can rent	:TgFDLB
k:can send	IUL,Y3V
k:can starts	HBK>@dJ
k:can subscri	=OWH[IL
k:can tell	<8VWH=c
k:can trial	DkFCDB?
k:can visit	.a_APAG
k:can want	KZ=JXLR
k:can we	[a7F@7X
k:can week	8fLF?:F
k:can within	V6QLOFY
k:can year	JEZVN=Q
k:can you	XN@1OQa
k:cancel	8/|>n7I
k:cancel after	:7JKVHc
k:cancel already	FR<FFHb
k:cancel amount	0^?;jC5
k:cancel apply	>9fI]F8
k:cancel before	3Oo79-T
k:cancel bill	"?LX|E/
k:cancel by	""~@D"Q
k:cancel can	Y>i6%8S
k:cancel confirm	;25?gDS
k:cancel dated	?=TCdLQ
k:cancel day	T%j>SW<
k:cancel ends	B+T4^aN
k:cancel free	V4K83/i
k:cancel from	[PCQa;(
k:cancel goeson	D'kDZC4
k:cancel if	Z^FEJJ8
k:cancel insurance	g=IX:J@
k:cancel lateby	K&z>>CB
k:cancel money	CLR;gT.
k:cancel month	D58EdLi
k:cancel must	=RhCPC%
k:cancel new	QYWDLK1
k:cancel not	+c;Jd<^
k:cancel notice	WKL@@CT
k:cancel owed	MFQAaI<
k:cancel pay	6UKGjM>
k:cancel please	HQ3VaIM
k:cancel premium	GFbQTA2
k:cancel received	UXG=WD0
k:cancel refund	1@Ae[I;
k:cancel renew	1F~D5H'
k:cancel rent	VSU:MI3
k:cancel send	DOQZVI2
k:cancel subscri	7CUFUGU
k:cancel tell	3E{EYE/
k:cancel unless	LAbMIF=
k:cancel we	ag>6R71
k:cancel within	I=WDa>E
k:cancel year	M;ba6E;
k:cancel you	_9NKh;9
k:closed	N<J27ch
k:closed after	OSEDN]@
k:closed already	R4>CaA[
k:closed amount	YQ@6;9]
k:closed before	>JIBaAT
k:closed by	D&[4C?m
k:closed can	V9ED3>f
k:closed day	_?^1GBL
k:closed ends	SG^NFM>
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	ECR80Ta
k:closed goeson	ZJKJJa>
k:closed instalment	VWO@BV7
k:closed insurance	?@^JRMX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8N
k:closed new	FWXYM=F
k:closed not	Y8MAV@P
k:closed pay	HGE?Sd:
k:closed please	P=_MGYC
k:closed renew	IZKH?WI
k:closed year	=V9=QTY
k:closed you	H[KGY?H
k:confirm	"A6IhDp
k:confirm by	0UH=4Vf
k:confirm dated	9JHU1Fe
k:confirm money	IHA%fOM
k:confirm received	6R=@aKR
k:confirm tell	G@VLINa
k:confirm you	"PGCiPP
k:contract	?kc;C;N
k:contract after	9[UJQH5
k:contract amount	K<CLUGY
k:contract bill	T>SAFN[
k:contract by	1QW>V9Q
k:contract can	P-QI@H]
k:contract cancel	tC8PQC2
k:contract closed	HScLDIF
k:contract dated	3Sk:8FH
k:contract debit	f@PG@MF
k:contract dunning	EHoMKN4
k:contract ends	=da8NA9
k:contract form	UHL@I>W
k:contract from	=aH=>BX
k:contract goeson	;Xe?@DC
k:contract if	X@Y=KDM
k:contract instalment	UIL@YHA
k:contract insurance	=a[I7L>
k:contract itself	HR]ELH=
k:contract lateby	5]aAHDL
k:contract leave	Ma:KSB0
k:contract money	NdOD@0C
k:contract month	IMhKOK5
k:contract new	1aiF7I-
k:contract not	)d9@ZCb
k:contract pay	[E1_Q5*
k:contract period	PcXK8J1
k:contract please	Fa6FaF2
k:contract premium	BUF^@KB
k:contract price	cMaD;9.
k:contract renew	D<lG0AS
k:contract rent	6rG<3EA
k:contract send	W6@aHC7
k:contract starts	-h)A2Bt
k:contract subscri	:YPKDIS
k:contract tell	2KbGMHP
k:contract valid	@FaHCIW
k:contract visit	c;NE>GR
k:contract we	PVWKYC'
k:contract within	^S<LXME
k:contract year	OVYI;KJ
k:contract you	GaG:_B>
k:cut	o3:8IQ_
k:cut after	>DTFTI^
k:cut already	=>KT>Kf
k:cut by	G/U6_:[
k:cut day	e=O:OAE
k:cut debit	UDGB_H=
k:cut ends	NACGCaF
k:cut from	hKRB*CS
k:cut if	_N?ETJJ
k:cut money	^>H;ZM*
k:cut month	:Gc^BMB
k:cut not	o?7BGGH
k:cut notice	hJMF:H?
k:cut owed	gFCZ7K=
k:cut pay	a@FE<YN
k:cut tell	RTPE?KU
k:cut we	b6CKCQS
k:cut year	F<XZZB<
k:cut you	gE0>=U]
k:dated after	QeHA7EH
k:dated already	IORH=K]
k:dated amount	SNBJW@K
k:dated apply	?SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGUE?Z
k:dated born	;^EG:Ia
k:dated by	ZP6.Q5Q
k:dated can	BIJ-OPb
k:dated cancel	D=TUQVR
k:dated closed	]@IG>FR
k:dated day	JSPL>KZ
k:dated debit	BGBLaFQ
k:dated deliver	VJF:5Dg
k:dated dunning	XZKSAN<
k:dated ends	Uw@A*S3
k:dated form	JEU?Va@
k:dated from	?NPYMWI
k:dated goeson	cQTA<K@
k:dated if	TYC^,GI
k:dated instalment	WI?GEWV
k:dated lateby	iSV2=@B
k:dated leave	I>]G@L^
k:dated money	?CDGeQM
k:dated month	T6fTQF3
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<>_AH
k:dated notice	J1E6LFl
k:dated owed	z5@LE@+
k:dated paid	AAJaWJ4
k:dated pay	X3AZV:;
k:dated period	TNH?UJU
k:dated permit	F>ZGGHh
k:dated please	IUH27<d
k:dated premium	L^@NE>K
k:dated price	<XWDPDO
k:dated received	Y5G4ZHS
k:dated refund	EJE=Q>c
k:dated renew	3faO?K'
k:dated rent	FL:=WI^
k:dated send	a;ELCBU
k:dated starts	NM[?KCP
k:dated subscri	cGJE8BY
k:dated tell	@VNUVAJ
k:dated thanks	N:RA^KF
k:dated valid	<sCB:U1
k:dated visit	aQVQE>A
k:dated want	[]NA>F@
k:dated we	#;SYUBl
k:dated week	8ALZVAY
k:dated year	XNP7GEZ
k:dated you	EFFUiIB
k:day	QQQG?RW
k:day already	g,Z@7GP
k:day amount	b?=T3TG
k:day apply	T9UEYEF
k:day before	BDrJLE=
k:day bill	UVH?OHM
k:day by	CGZaFFI
k:day can	8EMOX@b
k:day cancel	E;d@N:R
k:day contract	VIaMCMC
k:day cut	^CTKKD?
k:day dated	GaM@J@Q
k:day debit	PIR=-3d
k:day deliver	NaD7:DO
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	[GLO;]B
k:day goeson	9IPFCTa
k:day guarantee	_RCC9^?
k:day if	GRU<CH]
k:day insurance	QY;?QDN
k:day lateby	FbA5E,a
k:day leave	^Y9@;DW
k:day money	[IGVDW4
k:day month	OJ4Uc9H
k:day must	7_OGQET
k:day not	@UbE+]O
k:day notice	Q<JTGIc
k:day owed	aJN<7AR
k:day pay	x9N>D;8
k:day period	FCa]FO?
k:day permit	=[EFDDU
k:day please	WRPU5@M
k:day premium	e<^G=?8
k:day price	aFN?QT3
k:day received	OM5?_HN
k:day renew	MNcI?D9
k:day rent	RWMHSK;
k:day send	U=PM>NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	^QO@IJ@
k:day unless	M9]LWZ>
k:day valid	CL?FECa
k:day visit	>aKCVVE
k:day want	;bBHFJV
k:day we	@EQIXHX
k:day week	PbF@SCB
k:day within	IEaF@HS
k:day year	QQaM<FB
k:day you	@]UQQ<J
k:debit	HZP9lCD
k:debit after	SUR?VF5
k:debit already	ORaV=DN
k:debit amount	J;>,XLa
k:debit apply	GV?>7YX
k:debit before	POJKBd4
k:debit bill	YB8:RDW
k:debit by	EM=]1_T
k:debit can	JRKH[9J
k:debit cancel	cBY1B7I
k:debit closed	G?DGcGD
k:debit contract	>?IFcM>
k:debit cut	XYK>F[0
k:debit dated	c0D3R@b
k:debit day	;]Z<QTF
k:debit deliver	LED_N?Q
k:debit ends	3lO0WH>
k:debit form	X]:GPG?
k:debit free	[Z9BN6F
k:debit from	UdG*]>:
k:debit goeson	>SAI3Ci
k:debit if	:CqKL5V
k:debit itself	R+P:eF=
k:debit lateby	RaIJQ@'
k:debit leave	P_DSR7)
k:debit money	WPg/T9:
k:debit month	TEaBIA<
k:debit must	=ZP:9_6
k:debit new	NEc6Q?Q
k:debit not	daL4HG>
k:debit notice	a:CCUBC
k:debit owed	;6@Ud;U
k:debit paid	Ia8NaC2
k:debit pay	V=@AZQK
k:debit please	t<DN,?F
k:debit premium	IL@@^W@
k:debit price	RFVG@Ka
k:debit refund	ZBQ>:Ka
k:debit renew	4GYE5B_
k:debit send	U'GDWEZ
k:debit subscri	J[^>@7N
k:debit tell	W5dMSIM
k:debit thanks	K4<XHFd
k:debit unless	?@R^@DU
k:debit valid	6~3>P%9
k:debit want	B<bKSFA
k:debit we	b=XMKL6
k:debit week	ZcB<8D=
k:debit year	ZTX8N<A
k:debit you	JGP7q=C
k:deliver	H7>p6aM
k:deliver already	THHb?;;
k:deliver amount	VFF8;5_
k:deliver before	M<;a?NT
k:deliver bill	<YISX5S
k:deliver by	=J?]Wa>
k:deliver can	GP@1fBH
k:deliver dated	OQEJ+;c
k:deliver day	lZ=H3KB
k:deliver ends	IOK?Da?
k:deliver from	PGZC4]H
k:deliver guarantee	>MSVMFT
k:deliver money	k:S,LT"
k:deliver month	7Ta?:@T
k:deliver new	]ZI>>E=
k:deliver not	JOKXFY@
k:deliver owed	a:VO1YG
k:deliver paid	@LHaU:/
k:deliver pay	g9BCNN.
k:deliver please	8>F[6B_
k:deliver received	A>F^K?M
k:deliver tell	J@NaCJC
k:deliver we	I0YXDUP
k:deliver within	[E[I?LA
k:deliver year	9AYd;@G
k:deliver you	8J6l3MY
k:discount	=G;CUoN
k:discount already	VZ8@[;5
k:discount amount	7CJ=Z?a
k:discount bill	G>PWULV
k:discount by	SKILVQ3
k:discount day	KGVa;QR
k:discount debit	9QBBcW;
k:discount from	Cb>=Z;T
k:discount if	]?WCCWG
k:discount money	<E<ASiQ
k:discount not	ZM<F<XV
k:discount pay	mCH?/<>
k:discount starts	WCA<UAP
k:discount we	CASCfN;
k:discount week	9?XMTa;
k:discount you	(NUOQSa
k:dunning	g7EC^@C
k:dunning apply	>CIWFCd
k:dunning by	PPfRL?0
k:dunning can	iIO?7AH
k:dunning contract	C>GEVNb
k:dunning from	BILVEJa
k:dunning if	^C<GGLY
k:dunning insurance	gI@JMI<
k:dunning money	a2SEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLEL;K
k:dunning notice	H8B</ac
k:dunning owed	lHEU6M?
k:dunning pay	THGQVD/
k:dunning price	S@DCcI5
k:dunning tell	I=@KaBX
k:dunning we	QB2Mf=8
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	JVL=D>[
k:ends amount	N87TcEG
k:ends apply	Ea?VHE<
k:ends before	DSNNR9N
k:ends bill	X6U@YA;
k:ends by	3YZKJ,V
k:ends can	VaH?;MC
k:ends cancel	BDLBgO>
k:ends closed	XQCI8UQ
k:ends contract	/ShAJB5
k:ends cut	Z;VMGNX
k:ends dated	AfF6VX:
k:ends day	NpKPF@"
k:ends debit	NK[5_77
k:ends deliver	_GD;CTT
k:ends form	?qEDGG4
k:ends free	=[RHBHT
k:ends from	ZLV.NKM
k:ends goeson	OOb;J:E
k:ends guarantee	?[@ZCGC
k:ends if	b5iCRQ#
k:ends instalment	OGF2UC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<@[E
k:ends lateby	[H[IH>F
k:ends leave	iO:=9K9
k:ends money	a_8M8D>
k:ends month	cX@S?77
k:ends must	=QR?C?a
k:ends new	a%iCG:Y
k:ends not	;mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WB<W
k:ends paid	=2<Dq=6
k:ends pay	I-8Ds>3
k:ends permit	FbOE6BK
k:ends please	i_.209M
k:ends premium	AaN;J?I
k:ends price	-fRIVB<
k:ends received	->J^ZFD
k:ends renew	LUa;%:J
k:ends rent	Pc?<1Ba
k:ends send	AE^YE@R
k:ends starts	A1][CaN
k:ends subscri	;VcLGM8
k:ends tell	@Dk9bT"
k:ends thanks	qJB<3?9
k:ends unless	^KQKCK@
k:ends valid	>]HG?MO
k:ends visit	VZYCEM7
k:ends want	aW2JEC[
k:ends week	NFP9aTK
k:ends within	H^FZ@H:
k:ends year	6QoPAQB
k:ends you	LXP)a9M
k:form	<EGI?al
k:form already	I[Ca8M<
k:form amount	SD>OSDV
k:form before	-A9VK]]
k:form bill	_>LBKHD
k:form by	"0KS"d~
k:form dated	@XC@TKV
k:form ends	@NBE@c=
k:form from	GN6P7Me
k:form if	ZLRU9?I
k:form lateby	@DEDYa>
k:form money	tLM,?J3
k:form month	<XNXKEL
k:form must	IDUC?D_
k:form new	3hF:LE]
k:form not	LJ8CDWb
k:form owed	R:PEI<[
k:form paid	VUHKZA6
k:form pay	ZHG=V:V
k:form permit	Ye@LGL8
k:form premium	fBSE>B;
k:form price	H=DJJ[Z
k:form renew	>^LFDKT
k:form rent	aJ]D>>C
k:form send	7N;RFCo
k:form starts	>XIHEEU
k:form tell	9bKIEJH
k:form valid	P8VGKaL
k:form we	XXUH<?L
k:form within	_<P@DFO
k:form year	]3XUB@K
k:form you	9UVJRVR
k:free	,GC51|]
k:free already	DX@DFDa
k:free before	BaHI@[5
k:free by	44MKJ]_
k:free cancel	7757C+q
k:free day	>D[IEPY
k:free debit	@AVX=3a
k:free ends	7Aa[8aE
k:free from	WZV<6EP
k:free if	I:V>EcM
k:free money	Y.RJQ^=
k:free month	AYX<7LJ
k:free not	,d250U]
k:free pay	W@]A?R<
k:free price	W@FLCZS
k:free renew	:Z>ICF[
k:free subscri	aMa>8E=
k:free tell	;Q=BDh?
k:free trial	;Sc@@L:
k:free visit	KV@HA[E
k:free we	@7aD@bS
k:free year	aFHLJHL
k:free you	Na06HUN
k:from	@SCHEWf
k:from after	YKS>E:V
k:from already	NTN/KRU
k:from amount	Q?G3h;<
k:from apply	YHF:Ba>
k:from before	A5c6h:A
k:from bill	iJQQ>E-
k:from by	5Y7X"Q_
k:from can	BCf[0TO
k:from closed	8LKH6Sf
k:from contract	Q/PE6?l
k:from dated	QDP?BBa
k:from day	][F6<ML
k:from debit	]G@4/^U
k:from deliver	W9[8TPG
k:from ends	5gGQ'NL
k:from free	O7ADgUE
k:from goeson	NUPAJ=X
k:from if	SECOR-a
k:from instalment	<UW>cB@
k:from insurance	?SQPRCR
k:from lateby	QQ>R@TP
k:from leave	S[<U?RC
k:from money	:.OAT{F
k:from month	MZDL/UT
k:from must	7R_B=C^
k:from new	:VIX;N_
k:from not	DiPP2L@
k:from owed	?:LVPBc
k:from paid	_XBS6CO
k:from pay	EBHVX0W
k:from period	eJXN@L6
k:from permit	OUHB:UL
k:from please	K;V7C;h
k:from premium	MGJ7b=M
k:from received	g==WKH8
k:from renew	;EZGZ>N
k:from rent	D[L>JEZ
k:from send	UDQ=UTN
k:from starts	HALFTDa
k:from subscri	?:hCPSQ
k:from tell	V?U*J]O
k:from unless	V=]KDIU
k:from valid	>iGa31;
k:from visit	DQM?=Qa
k:from want	S[Z;U>?
k:from we	IP>SKJZ
k:from week	KQ<LPRU
k:from year	-:a2=Dr
k:from you	JLTE[>R
k:goeson	/Zx9SK?
k:goeson after	QbJDPC9
k:goeson amount	lEV7:JA
k:goeson before	H1pC]='
k:goeson bill	aH@=aD0
k:goeson by	C^_F>FA
k:goeson can	Oa4AAEY
k:goeson cancel	O-ZGZF8
k:goeson closed	;R?E5Od
k:goeson contract	LKcI>L=
k:goeson dunning	dHKKAMJ
k:goeson ends	TLYS:PK
k:goeson from	McN305M
k:goeson if	2H[MP_B
k:goeson insurance	=dGXOF<
k:goeson itself	M@OJXGP
k:goeson leave	VP:JYGJ
k:goeson money	AS]1ULK
k:goeson month	AHy<L@"
k:goeson new	(FjKT>F
k:goeson not	FVJ:_QD
k:goeson owed	kK<J<KA
k:goeson pay	U>V:FAZ
k:goeson period	JCkFCF:
k:goeson please	<RYMLKX
k:goeson premium	C<]MaN5
k:goeson price	XMWJ8AM
k:goeson received	F=^B_D?
k:goeson renew	NcIL?M=
k:goeson rent	V;OL^NC
k:goeson send	7UY:;ST
k:goeson subscri	B9kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	G[OHVH@
k:goeson want	5ZWUBG0
k:goeson we	WaQD(BN
k:goeson within	VaGQ;M=
k:goeson year	WAn9F>:
k:goeson you	CNj:LOH
k:guarantee	6~:8_D+
k:guarantee by	%ac+_JA
k:guarantee cut	cEFKJLJ
k:guarantee debit	LaFH6AN
k:guarantee ends	5b@<O<T
k:guarantee goeson	HdJD:D:
k:guarantee insurance	aTGL>HJ
k:guarantee money	=Z8^*XR
k:guarantee month	OELI_=D
k:guarantee not	LKUU_V(
k:guarantee pay	e<BA7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	FbNE;KE
k:guarantee starts	NYEBX<<
k:guarantee year	MR?VEIV
k:guarantee you	Ft:<BLB
k:if already	aPL<ICN
k:if amount	q4CR7EE
k:if apply	RMJGXY5
k:if before	bC8CD^>
k:if bill	]NR8LEC
k:if by	j,GU6DW
k:if can	_];1H;R
k:if cancel	YVDUWE'
k:if closed	jB>U<MC
k:if contract	CRfLDN9
k:if cut	G>QIYJW
k:if day	8OP[QBZ
k:if debit	ILH-h>B
k:if deliver	Sa>W5FL
k:if discount	7FN=_I]
k:if ends	U[<LO?S
k:if form	:YF=TYV
k:if from	JIKT[@O
k:if goeson	?TZBQGG
k:if insurance	FO@A[KO
k:if itself	G>dNIOH
k:if lateby	6VbLH?B
k:if leave	PUP@AFU
k:if money	m=VAD=4
k:if month	_7KPPCN
k:if must	U:X9<Ia
k:if new	@bWFQF<
k:if not	ZDdS%RD
k:if owed	]4YMSF.
k:if paid	w5>O%N/
k:if pay	d8JR:8S
k:if permit	:BPEDLg
k:if please	YGLH=HX
k:if premium	lO;B8KJ
k:if price	T=_[?E:
k:if received	ZZG+MCP
k:if refund	H:c<bH=
k:if renew	BKh@NBL
k:if rent	DNSXWK=
k:if send	+iCYM^2
k:if subscri	:6bE;]<
k:if tell	ROM;Q;X
k:if visit	A1Td7RS
k:if want	ElLH=@A
k:if we	PGcIKEG
k:if week	R@bAPEE
k:if within	_SUK?I9
k:if year	KV]IUG7
k:instalment	iGFPWD1
k:instalment amount	B/GEhUF
k:instalment apply	IUcC@GA
k:instalment before	SNJXBT>
k:instalment bill	XPGF[G9
k:instalment by	bEL85=Y
k:instalment can	aQTGUE1
k:instalment contract	Q9M7aG<
k:instalment dated	OZU4<FN
k:instalment debit	7[O9aDS
k:instalment ends	V9F9UTL
k:instalment from	/PWNWJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6PEW
k:instalment money	s>ENE?-
k:instalment month	NaV@6DQ
k:instalment new	i6YL<G6
k:instalment not	]C@PXP;
k:instalment notice	f@IWAH5
k:instalment owed	[2K.YFH
k:instalment paid	f6S9RC9
k:instalment pay	b*IZI;3
k:instalment premium	V;HD[W?
k:instalment received	eBIP.JX
k:instalment refund	>@Eh9J@
k:instalment tell	DN>WbC4
k:instalment we	QPI+WZK
k:instalment year	IXH=VKL
k:instalment you	TZYDNH;
k:insurance	GkQKQB:
k:insurance after	Hn<G5F1
k:insurance already	PSC]<P8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	NP>C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>^?>
k:insurance can	F_QX1FJ
k:insurance cancel	dFS@V>"
k:insurance contract	B_aDMF0
k:insurance dated	N[D1UDK
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	PL[AN>P
k:insurance form	WPKaCE;
k:insurance from	Ne>3&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	RaE@:DC
k:insurance if	dDQ2TI1
k:insurance instalment	=1@SaHZ
k:insurance lateby	KgA?7AR
k:insurance leave	Vn<:JC*
k:insurance month	a:bD7G;
k:insurance new	aUJ5<CR
k:insurance not	IaB5eGA
k:insurance notice	D8OXQFY
k:insurance owed	WM>;XKR
k:insurance paid	R4BUUGU
k:insurance pay	_"GKZU,
k:insurance period	FqX36B+
k:insurance permit	;fEC8DS
k:insurance please	aBTHJMD
k:insurance premium	eTL;JE"
k:insurance price	]Q=CTGO
k:insurance received	WPGVQI7
k:insurance refund	a<F[2HQ
k:insurance renew	W>n-48S
k:insurance rent	KaE:ZJI
k:insurance send	6<^a]L=
k:insurance starts	5pVC7A,
k:insurance subscri	=PHDJFa
k:insurance tell	SOATOV<
k:insurance thanks	VZ?GWM6
k:insurance valid	DcWA9K4
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WKT<P>P
k:insurance you	KTOX@SJ
k:itself	DIv7]@:
k:itself after	C=XCbJ>
k:itself amount	HTVB]L4
k:itself before	J^SIOI7
k:itself bill	aFQM;VE
k:itself by	a<aV-W/
k:itself can	XPFIZJ<
k:itself cancel	@U^C,IO
k:itself debit	NA@8j7F
k:itself from	WCPE[M:
k:itself goeson	H-]FPFX
k:itself if	?OiYEF"
k:itself insurance	[2BYUH;
k:itself lateby	V5a9[F6
k:itself leave	>8mNFJ@
k:itself money	B0mCP5S
k:itself month	E2zK<J>
k:itself new	4IkK>I:
k:itself not	jI-@QCT
k:itself owed	??IEiIC
k:itself period	G@iMIO?
k:itself premium	YDaJ@ME
k:itself renew	2]c;J?;
k:itself tell	>TH[NII
k:itself we	LWH=I?X
k:itself year	C-qD9Ia
k:itself you	8@GEaEc
k:lateby	cT]A=EC
k:lateby after	PDN6XUP
k:lateby already	G^FFVK=
k:lateby amount	P68/7<k
k:lateby bill	gE6@LGT
k:lateby by	YYMN>)K
k:lateby can	TAPRYI>
k:lateby cancel	1@z59K"
k:lateby closed	U]MJ8KN
k:lateby contract	Oc@D:K?
k:lateby dated	qHD-,5O
k:lateby day	=MgH@a9
k:lateby debit	df0>MG>
k:lateby deliver	7NV8Xb1
k:lateby ends	@EaL^KD
k:lateby from	?=PQaTL
k:lateby goeson	D7a@@Hb
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cB1
k:lateby insurance	V:TH<M_
k:lateby leave	B6aHFKU
k:lateby money	[KI;W3O
k:lateby new	=ba5TE?
k:lateby not	TVOED.R
k:lateby owed	aa<>QE*
k:lateby paid	00B5o?a
k:lateby pay	~I3"?C;
k:lateby period	8MIZYNW
k:lateby please	Y;ASRCM
k:lateby premium	K^9=BCS
k:lateby received	ZNK9RF;
k:lateby renew	MNeELI5
k:lateby rent	T[G9[H5
k:lateby send	Q?N]8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCG
k:lateby unless	]@YA/TH
k:lateby valid	Q_QI=E=
k:lateby visit	Ef?=4=R
k:lateby we	WT^=?T?
k:lateby week	DG]AZ7P
k:lateby you	KQXb@CA
k:leave	Ead=PG;
k:leave after	<aKE[@-
k:leave amount	MVHYRM>
k:leave before	]AaS<A7
k:leave by	_NT-:IM
k:leave can	WNYA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ja9B=;R
k:leave dated	LNRA<Kb
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	=?8G]aH
k:leave goeson	?UJEXKU
k:leave if	CUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sg6X94
k:leave money	kG26DNC
k:leave month	C7aJ^LB
k:leave must	<XaLYN?
k:leave new	Fm2C:DD
k:leave not	GfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?P
k:leave permit	AG[H?FX
k:leave please	6S_FDI[
k:leave renew	9:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaTB[D
k:leave starts	>4Gd<DY
k:leave tell	M+}=3X"
k:leave we	8>maO6D
k:leave year	[DR;4=a
k:leave you	MmQ.R@8
k:money	l<E[ZV-
k:money after	^PF+H^<
k:money already	APaPW=F
k:money amount	Z5@MRXY
k:money apply	Q][9U=.
k:money before	a]?J%_6
k:money bill	L>B'qB/
k:money by	v%6><m<
k:money can	uFHRGL"
k:money cancel	<Fu7UN3
k:money closed	r#06N@E
k:money contract	W[TD@B7
k:money cut	O1>X.fK
k:money dated	f,2OUA1
k:money day	X#RV6LZ
k:money debit	W9_B]K%
k:money deliver	L/F>HeV
k:money discount	<Q>NOYS
k:money dunning	R8NRa>C
k:money ends	aM:6TF3
k:money form	H0G-SaU
k:money free	Ka?6P]:
k:money from	e"JWGf0
k:money goeson	W*>E?a[
k:money guarantee	;HF7aN_
k:money if	a"fPD^2
k:money instalment	nMS0%Aa
k:money insurance	H<NR]9P
k:money itself	G0PNaOF
k:money lateby	n-)WDH>
k:money leave	J;aIZQA
k:money month	5cYA6RK
k:money must	~'F1"H"
k:money new	]GXOFJ5
k:money not	~,=57LO
k:money notice	P<ZBXHL
k:money offer	7?4O;p0
k:money owed	~+@CMC"
k:money paid	5^8Ph:O
k:money pay	f9<ZaA2
k:money permit	Y:WCP_/
k:money please	~E?5J83
k:money price	LA7CPs0
k:money received	HR>Oh"@
k:money refund	0<>zF2J
k:money renew	MMY>57Q
k:money rent	W-JaW:=
k:money send	TN>]%d&
k:money starts	cAVBHZ&
k:money subscri	rIT5?F6
k:money tell	b"TSNJ>
k:money thanks	0BM&l1a
k:money unless	F@gAS?;
k:money valid	=K?78x"
k:money visit	UZS/SO2
k:money want	|IK<%,;
k:money we	u47R_L"
k:money week	9GU_WWB
k:money within	]1UMCEQ
k:money year	OSWB>LP
k:money you	b,GrQE*
k:month	=YjLDF@
k:month after	kBWLJE/
k:month amount	^HOZ>AG
k:month before	;'hD^GN
k:month bill	X5V0^U0
k:month by	RYc+HX"
k:month can	OHIe>T4
k:month cancel	M&uD>R>
k:month closed	OHbLCIG
k:month contract	MR_=2ON
k:month dated	ESHaQK5
k:month day	MCRZ@V>
k:month debit	J<mKOJ+
k:month ends	cU[D;57
k:month form	3QI?MDb
k:month free	[E<CJcG
k:month from	[>Qa<=M
k:month goeson	L=h@[@2
k:month guarantee	VZGC;Z8
k:month if	U=v?<>/
k:month instalment	BAd3HWY
k:month insurance	AaZQ7D3
k:month itself	B;kBWC5
k:month lateby	HTQPFZ<
k:month leave	QfO:?;.
k:month money	PQaIEFB
k:month new	;4QkQG<
k:month not	OJc?KX<
k:month notice	EVM=S>P
k:month owed	K-L-fH]
k:month paid	HT;[=IS
k:month period	=SdMENB
k:month please	dZLL4?3
k:month premium	LMa*ALW
k:month price	G]C=<YQ
k:month refund	>JKWBYP
k:month renew	@@NFIFb
k:month rent	9caCJI9
k:month send	_VHR7HA
k:month starts	HIe2@KS
k:month subscri	-[LCWDY
k:month unless	=AkHPG=
k:month valid	]_?J@F=
k:month want	6XVJDY7
k:month week	R;Dc@IO
k:month year	=@k8[U8
k:must	aNW>FSI
k:must amount	j7VV@@8
k:must apply	FiBCHHA
k:must before	ZVF4a0>
k:must bill	QXUA;KR
k:must by	eXR)5>K
k:must cancel	aGa@9GA
k:must day	JJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJELa
k:must ends	<_I@<a6
k:must form	.G]a2:X
k:must from	E@UD>Ta
k:must if	FQWNL;T
k:must insurance	/_FAT_O
k:must lateby	iEZ55?D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	QAl:A=E
k:must new	?Qa@L@N
k:must not	'G=EmOa
k:must paid	x>UK6F7
k:must pay	u)9O7Y4
k:must please	O];aR=9
k:must received	OAYW3a5
k:must refund	o=6H4X-
k:must renew	<d1FCGX
k:must tell	5@hYQ3T
k:must unless	?>WVAJa
k:must visit	O]LA7EO
k:must we	h<h31FO
k:must within	]2W@GFS
k:must year	aa]409A
k:must you	HaMOASE
k:new	>SZADNa
k:new after	H>/6,8s
k:new amount	P7:ZR?Q
k:new apply	5kET=4M
k:new before	HTQLD]>
k:new bill	JEYPO<W
k:new by	8AF,SNk
k:new can	8Y?4UOV
k:new closed	:G[BEUY
k:new contract	<w2KERQ
k:new dated	aIVD:GL
k:new day	J=XQF>^
k:new debit	BMZ9BMa
k:new deliver	LaSC<=F
k:new dunning	8>Z?T^L
k:new ends	PHV5UGP
k:new form	4XW_=GH
k:new free	6XLD<XO
k:new from	6WK_ISE
k:new goeson	ZD]F-PX
k:new guarantee	<ZVIXF?
k:new if	J]N3O5S
k:new instalment	t)OX<0&
k:new insurance	=ON=aQO
k:new lateby	Ua;*J-O
k:new leave	a3Y<4Da
k:new money	_4c48aL
k:new month	8UeAK3W
k:new not	LJQcBe+
k:new owed	"]DP'2h
k:new pay	Z%:q>P)
k:new period	V@l8?ED
k:new permit	DjU7B9.
k:new please	F4TMW@[
k:new premium	M?j@]A0
k:new price	K;g>QGJ
k:new renew	PJc?NF.
k:new rent	Bg96R>K
k:new starts	K3[:[UN
k:new subscri	BRQ:SXJ
k:new tell	6aDIWJT
k:new thanks	aCPIYE8
k:new trial	Ca9@>:J
k:new visit	AUP0I7d
k:new want	7XMHJ_?
k:new we	'LOCNYe
k:new week	LHXV>JR
k:new year	NDu6FY/
k:new you	Q?^:SKS
k:not after	XcF99U:
k:not amount	X=FBm34
k:not apply	0LN_Z;T
k:not before	IH[K20g
k:not bill	>R7VWE]
k:not born	JUEA@?]
k:not by	bMkI(<A
k:not can	S1FQJ2m
k:not cancel	C_j;7:C
k:not closed	3a68QkI
k:not contract	O[RKVQ%
k:not cut	T4JK_BP
k:not dated	MG=;KAf
k:not day	GPWP93[
k:not debit	iJC:;KY
k:not deliver	FG=(ZcO
k:not discount	YQ<CHXO
k:not dunning	D-HGa=f
k:not ends	Ud@C*/_
k:not form	K:fO4Bb
k:not free	JDH64]Z
k:not from	>IdVI0V
k:not goeson	DnGGUA4
k:not if	K|+]LF5
k:not insurance	gb<=9?G
k:not itself	Y~":'N<
k:not lateby	OSQHI7R
k:not leave	NW]LSD"
k:not money	^,APFn,
k:not month	[7k;IL?
k:not must	"?:gnGY
k:not new	7]aJAKD
k:not notice	QSO9GDR
k:not offer	6gBF@_>
k:not owed	T?>.iW8
k:not paid	~'23%<8
k:not pay	E88I~K9
k:not permit	IUTDC<W
k:not please	J^ZKJ5F
k:not premium	bI+QO?O
k:not price	]BW8>UP
k:not received	d0BUDEY
k:not refund	@cX?a@>
k:not renew	;x56a=<
k:not rent	ROSQ(CY
k:not send	7OCNcMP
k:not starts	fRF7=BP
k:not subscri	2c[<V@9
k:not tell	YEfA+IX
k:not thanks	VHa?<>Q
k:not unless	T=aP0XI
k:not valid	Io=F,a(
k:not want	;#~LOE>
k:not we	i=]O1FJ
k:not week	POFK^:N
k:not within	a>>J+YU
k:not year	OXO6WV:
k:notice	Q;m@F?Y
k:notice amount	]LL9QMB
k:notice apply	_4?;MOX
k:notice before	Z)[H<E]
k:notice by	8@r?P7O
k:notice can	OZY=7@O
k:notice cancel	KRW=aJ2
k:notice cut	^FIE@La
k:notice dated	]:<@QE]
k:notice day	=7kDWH@
k:notice ends	?<aDX?S
k:notice from	?ISC:Va
k:notice if	XXVFSI,
k:notice instalment	RZTLGN>
k:notice insurance	REF[<KP
k:notice lateby	I.T]H@Z
k:notice leave	F[3GHLX
k:notice money	hPOGE>4
k:notice month	H@h=:AO
k:notice must	3[cHAI1
k:notice not	L;PZS=X
k:notice owed	_8Z=aD'
k:notice pay	^5CM3A]
k:notice period	JQT]AI6
k:notice rent	[*_?4J_
k:notice send	IWM[>HK
k:notice subscri	I@VHELa
k:notice tell	]3Y6WVA
k:notice thanks	Ca<AN?W
k:notice we	Q3WQNLV
k:notice week	D2SHQJc
k:notice you	DZE;^TF
k:offer	"<7=3~8
k:offer by	19PX7m5
k:offer ends	/6U64e[
k:offer from	<=GGG]]
k:offer money	A7<MGf4
k:offer month	BgG<V:9
k:offer not	8S?>BeU
k:offer valid	A4FBJl:
k:offer we	B/;HSdY
k:offer year	AMLD?fB
k:offer you	KOa0EWO
k:owed	f?<:a<a
k:owed after	]aB:D?G
k:owed amount	jJD@HJ8
k:owed before	MTYZGB=
k:owed bill	a7?;ZE0
k:owed by	XV1EP;K
k:owed can	jX9)=:G
k:owed cancel	FH:>kJ3
k:owed closed	]7IG?B[
k:owed contract	^LOJLN@
k:owed dated	f;DDaC1
k:owed day	RWWX+OG
k:owed debit	OMK8ISZ
k:owed deliver	T?H<8Qb
k:owed ends	G-aLfBA
k:owed free	K<DGNVa
k:owed from	d4<KN0Q
k:owed goeson	I[SEYD1
k:owed guarantee	>;XLeC@
k:owed if	g:5SKa3
k:owed instalment	n;X4IH6
k:owed insurance	O9AC^HT
k:owed lateby	YTEPRF1
k:owed leave	?dQOLK>
k:owed money	x;>EN?4
k:owed month	@7a5aaH
k:owed must	YMHSUG;
k:owed new	Y'Z.dM@
k:owed not	hIB:F<S
k:owed notice	iHKFHF=
k:owed paid	+7F@zCH
k:owed pay	[/=;aS+
k:owed permit	KbPGPJ?
k:owed please	W;@.a?N
k:owed premium	DCA2VPb
k:owed price	@^Y7E:Z
k:owed received	]=DVHA5
k:owed refund	^8?b7>B
k:owed renew	?eJ7T=A
k:owed rent	]3TS6IR
k:owed send	I5Q,aAT
k:owed starts	U5C4TYH
k:owed subscri	QAS@aI8
k:owed tell	S-HaO7K
k:owed thanks	fCK<IG*
k:owed we	_DH:aH@
k:owed week	L3fC2Bb
k:owed within	@JH3Yg6
k:owed year	OWT_PC/
k:owed you	D;CkY5N
k:paid	BI6h{29
k:paid after	a9@TF?I
k:paid already	Q6a>ZA=
k:paid amount	B@DY^BD
k:paid before	V*8OGOV
k:paid bill	R@W@PLZ
k:paid by	bBAC];=
k:paid can	]B[=QBE
k:paid contract	LaMKAM;
k:paid cut	kCJD>FA
k:paid dated	3eNMVI;
k:paid day	ZQNHRG4
k:paid debit	+9DWo?I
k:paid ends	>aOaFB6
k:paid form	:ECP^@O
k:paid from	PM<^O6G
k:paid if	MEHI^?R
k:paid instalment	YRC:NBH
k:paid insurance	7XBDOM_
k:paid lateby	NVOMH:Q
k:paid leave	I9F_HDX
k:paid money	U@=HP<_
k:paid month	fM?OLA8
k:paid new	PFJaNE;
k:paid not	XI57h9B
k:paid owed	g:=]7CF
k:paid pay	D@DOc=L
k:paid please	DJG5a>T
k:paid premium	L;?^CEa
k:paid price	fFKEMJ:
k:paid received	HCJ:dG:
k:paid refund	?FNeDMG
k:paid send	X@Ia:I8
k:paid subscri	AY_PL=6
k:paid tell	E8;UaGO
k:paid thanks	BID-nD>
k:paid we	M<2gWM7
k:paid you	JC3ba7;
k:pay	t28biJ0
k:pay after	LD1aNIK
k:pay already	R<IOX;S
k:pay amount	K8=PcSE
k:pay apply	]FCUK@G
k:pay before	o;13QT"
k:pay bill	Q1BQV=R
k:pay born	ICKY@L[
k:pay by	~29@QL"
k:pay can	w,HPM;#
k:pay cancel	*=i=m6;
k:pay closed	s?C@2FB
k:pay contract	]UKGMH4
k:pay cut	fKQFCJ=
k:pay dated	?%;nGSL
k:pay day	r)CG9CV
k:pay debit	#@Q1~FE
k:pay deliver	O>EQ^:B
k:pay discount	F>C9aX9
k:pay dunning	nAE2MD3
k:pay ends	]T?^G*"
k:pay form	W=SZJ><
k:pay goeson	BS><cSK
k:pay guarantee	W8IUQKD
k:pay if	UI@YUEG
k:pay instalment	zEK?4A?
k:pay insurance	0@:TdcU
k:pay itself	29V@n?X
k:pay lateby	r@5B:N@
k:pay leave	HEOQdK.
k:pay money	g<6UUH=
k:pay month	M:Ci7[B
k:pay must	v6@EI<9
k:pay new	[:H_N:<
k:pay not	VN.KPZJ
k:pay notice	YDUV/NP
k:pay owed	Y=HLXS,
k:pay paid	"W@ha?Q
k:pay period	.HKsEH7
k:pay permit	:GLEaIS
k:pay please	m+CGL>?
k:pay premium	UL8D>hD
k:pay price	Q^F?/TQ
k:pay received	FBJDl<7
k:pay refund	QIITRK?
k:pay renew	T:EPV[A
k:pay rent	f146HFa
k:pay send	c9<SE=S
k:pay starts	MGCTZ;N
k:pay subscri	bDSKK=1
k:pay tell	X.LQBNV
k:pay thanks	U<G3YIL
k:pay unless	ZBUHRC@
k:pay valid	j@>E7EG
k:pay we	a/7QYFP
k:pay week	Y5Hf6N8
k:pay within	g4M=HMI
k:pay year	W;QAIC]
k:pay you	[9-sEIE
k:period	TJZQK=N
k:period after	>NdQTM>
k:period already	b=9XFGF
k:period amount	mA:=E>N
k:period bill	J@P9]JR
k:period by	PULPH>L
k:period can	^EaIAN>
k:period dated	W9Ua3JT
k:period day	LS@JXEL
k:period debit	Q;TGUJO
k:period ends	V2vL6A,
k:period from	a]U41?E
k:period goeson	KaOC=EQ
k:period if	C/iPNEO
k:period insurance	BvR?'F-
k:period lateby	S5I>7F^
k:period leave	Q:gGNN@
k:period money	N5-Va4R
k:period month	BInSNJ*
k:period new	LMYCZF9
k:period owed	d;OV<F5
k:period pay	ZZBW7FA
k:period price	SL]HMI7
k:period renew	RQY@>Y6
k:period rent	a9SZ4H:
k:period starts	R:XLMCU
k:period tell	k;HKDJG
k:period we	X:TV8XE
k:period year	K>Y_LMB
k:permit	.~M3>8L
k:permit after	SaDRBD3
k:permit apply	CMIA=Fd
k:permit before	8HYCXLU
k:permit bill	PWCB@[B
k:permit born	OUFD@GU
k:permit by	^eFU",<
k:permit can	Lm>JDF0
k:permit cancel	q46[1B5
k:permit closed	?GcK@GY
k:permit day	5gTB5@M
k:permit ends	DwF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	@gOFCE7
k:permit if	9KM<K_Q
k:permit insurance	1WS90Aa
k:permit lateby	AdYDX?*
k:permit leave	=[QA8EU
k:permit money	8?CJc1]
k:permit must	ZF_=@X/
k:permit not	=gK=CIK
k:permit notice	ThMHDJ3
k:permit owed	-n;FZB?
k:permit paid	5FD9VHc
k:permit pay	S8A;IVb
k:permit period	;R>8LDd
k:permit please	i^BE7C8
k:permit premium	PUL*X7K
k:permit price	<@HHGaX
k:permit renew	b2N?USN
k:permit starts	>bFKYE-
k:permit subscri	8UBa2IL
k:permit tell	7W^B9aP
k:permit thanks	8BMISMb
k:permit trial	Ka=D>:O
k:permit valid	El?AU.@
k:permit visit	C>VJBIc
k:permit we	5TaZ@V;
k:permit week	aLBJML?
k:permit year	JQU5O=W
k:permit you	UaO@E8H
k:please	qKA=E?a
k:please after	HBHEdDI
k:please amount	d:Q=XG5
k:please apply	7sCHCE.
k:please before	qSED"+H
k:please bill	=OY<RC[
k:please by	j5JD"2e
k:please confirm	:XLZDFW
k:please debit	PRKJ?FW
k:please dunning	^^@KEK<
k:please form	4YGV3<e
k:please from	B<aDHH^
k:please if	I:aU=LX
k:please insurance	UXDC;KT
k:please itself	hJLEBM>
k:please lateby	pOO-?D?
k:please leave	X898SBe
k:please money	^>8i(AL
k:please new	QfEG1AL
k:please not	*CSV|6H
k:please owed	;GNAlK<
k:please pay	~F>#=C*
k:please permit	L?HZSKM
k:please send	T?LE4Jb
k:please tell	6FOCKMi
k:please visit	_bC@<D5
k:please we	_aPQ<65
k:please week	]MV=9?E
k:please within	lSWR*@+
k:please year	GaJYTA3
k:please you	NLR?F]S
k:premium	kEE>ZN;
k:premium after	^6CHS[@
k:premium already	7T9<-Tc
k:premium amount	AAHJaCV
k:premium apply	LUUNDY<
k:premium before	S=FU4[H
k:premium bill	Z>E<WC@
k:premium by	IT@aHa.
k:premium dated	O_HHQK8
k:premium day	LMMC4Ca
k:premium debit	R@^CaN1
k:premium ends	lB?ND?A
k:premium from	G:cGG@a
k:premium if	X8Y0KRP
k:premium instalment	VKLD[H=
k:premium insurance	Z+?>^AR
k:premium lateby	dU3:VC7
k:premium money	cNPDOC2
k:premium month	RWFJRU9
k:premium must	a8J2VX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	X-ITa="
k:premium paid	Aq@;F5D
k:premium pay	l3IGKJ=
k:premium period	nPGCH>"
k:premium please	sAX61B0
k:premium received	aTP>BDM
k:premium refund	N=CPc>.
k:premium renew	]KOB9GO
k:premium starts	aKSDCA;
k:premium subscri	a:9DbB,
k:premium tell	YER<JYO
k:premium we	H*SZXML
k:premium within	EAMHEGa
k:premium year	Y.UB]O?
k:price	FIR7;nW
k:price after	P[KF?X6
k:price amount	d?=a%=A
k:price apply	N]FAT>L
k:price before	O>JF]EJ
k:price by	F:M5<w?
k:price can	aMHLBXB
k:price cancel	dCEK6JT
k:price contract	K9^JRFM
k:price ends	6CcB=^K
k:price from	D_fV0:8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU/
k:price if	aX:;9]N
k:price money	XJ]1B0d
k:price month	BWVELZ9
k:price new	AcWK<P3
k:price not	@L:?GSg
k:price offer	D>JHUbB
k:price owed	_?JZDHC
k:price paid	[ALX:HL
k:price premium	_RVHAF;
k:price rent	<QIJbJP
k:price starts	AQRHaX4
k:price tell	a]8@<I[
k:price valid	B>LGH^Q
k:price we	H@^VCaF
k:price year	CUXF=[A
k:price you	NVQ.IJX
k:received	::>X~<C
k:received after	X?G4:Y]
k:received amount	CSAQbA=
k:received before	H.YHbOD
k:received bill	E>[1dFQ
k:received can	U>WE@GW
k:received cancel	_??X?IM
k:received contract	^=AM;O_
k:received dated	T:Z<BKb
k:received day	^S09>PZ
k:received debit	2K[:c@Z
k:received form	F6AIU?c
k:received from	7A<CrGG
k:received if	<fK8WA4
k:received lateby	@8X;UaQ
k:received money	S'=kQ@=
k:received month	VaVB6J7
k:received must	a?LKBLS
k:received new	XCG9CR_
k:received not	R[TSK45
k:received owed	>SERbE*
k:received paid	=9GQfCO
k:received pay	PDERW>M
k:received please	ZW@X?D?
k:received premium	TQ6:aB7
k:received rent	E8RXEL_
k:received send	=BFYaN;
k:received subscri	VIFGUI@
k:received tell	S<P,e>U
k:received thanks	^OLPO8"
k:received visit	8[OF^K=
k:received we	G?aUJ<Q
k:received within	iQKA@JA
k:received year	TG8ISCX
k:received you	:0@V|FA
k:refund	'E9~AAK
k:refund amount	?8;sN@2
k:refund bill	>bGH^4%
k:refund by	FCAqG2*
k:refund can	V:aR<^7
k:refund dated	C=Km-I;
k:refund day	@LCZXTO
k:refund debit	W7ITO^0
k:refund from	CaCb7G4
k:refund goeson	B>DBXFa
k:refund if	7TLh7GF
k:refund insurance	CENY^L=
k:refund itself	X8J_EB.
k:refund lateby	C;Da5O[
k:refund money	"J1y<4_
k:refund not	6QMCa[Q
k:refund notice	5HKiCKS
k:refund owed	Y?@R;KW
k:refund pay	I<<jC=@
k:refund premium	U?8T1Za
k:refund received	5NCS]a7
k:refund send	7?F^ZD?
k:refund subscri	+0LKH<o
k:refund tell	SXLS?IS
k:refund we	a?RaB5*
k:refund within	B^WD=MP
k:refund year	LML^OF2
k:refund you	H<Nz60<
k:renew	4a~5A9Q
k:renew after	CmHK>K7
k:renew already	R@RKDHX
k:renew amount	R>_:LA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d8TA1K_
k:renew by	JHj4ADN
k:renew can	4r?DO=E
k:renew cancel	^HZ?0K>
k:renew closed	CaTMJEI
k:renew contract	Y[WB<C*
k:renew dated	.bY=@DU
k:renew day	;XaGCEH
k:renew debit	SIaE7G:
k:renew ends	<WSELEL
k:renew form	?R6;^:Y
k:renew free	EiLMEL4
k:renew from	-gU;T95
k:renew goeson	P@bLGNM
k:renew guarantee	Gb[J6J7
k:renew if	OjG<.:R
k:renew insurance	WG[@.GV
k:renew itself	:5~ED@F
k:renew lateby	7/wH;H3
k:renew leave	?FPI]FL
k:renew money	NPl&J'?
k:renew month	@)rC->W
k:renew new	>LY9P?V
k:renew not	C~5<-<5
k:renew owed	U_GX2G5
k:renew pay	hR;Y+>1
k:renew period	E@iFHK6
k:renew permit	Td>JFL>
k:renew please	YTTD6?A
k:renew premium	NFb8[>(
k:renew price	+@gS-9a
k:renew rent	:GaJ>KV
k:renew send	EaO<8FL
k:renew subscri	U=BD_BO
k:renew unless	>/VAE?g
k:renew visit	aAO@1AU
k:renew want	AMdLKM5
k:renew we	<Fb-V7R
k:renew year	@"tJ@E]
k:renew you	,Zg0W6F
k:rent	akP7I7@
k:rent after	E;RTZJR
k:rent already	N^QHBJ?
k:rent amount	_AA4+@k
k:rent apply	hURD<H4
k:rent before	R^NME@>
k:rent bill	f?[F?K3
k:rent by	IdYN@?%
k:rent can	0mED>FL
k:rent cancel	[d7?MJ5
k:rent contract	D[UE1?O
k:rent dated	AhOCKLG
k:rent day	bGLB8@Y
k:rent dunning	_?<6LGV
k:rent ends	KYZHP;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	HJZ@X@L
k:rent if	A"wRQJ9
k:rent insurance	=TiK?M9
k:rent lateby	[M=@SKR
k:rent leave	8i4F9J_
k:rent money	WPKB[?4
k:rent month	FQhI+CL
k:rent new	OK9P,Bg
k:rent not	NWOMX??
k:rent notice	Yd<>?E?
k:rent owed	~GH.,BB
k:rent paid	=KTYOKW
k:rent pay	J[L1c=-
k:rent please	WKZ5OEJ
k:rent premium	fAUE>K>
k:rent renew	65vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	@QaHRLB
k:rent want	[;GUFLA
k:rent we	1QMFb:Z
k:rent week	@PGB]HQ
k:rent within	NBbOIOF
k:rent year	XLa6SB7
k:rent you	ScV>HA=
k:send	C;ArJMR
k:send after	cOF@<DP
k:send amount	Q6OcDQ,
k:send before	@b@:JWS
k:send bill	R>cER@8
k:send by	RSC7B=b
k:send closed	T<O]Da7
k:send dated	WTNZ9U9
k:send day	L4YZSS5
k:send debit	M:^Y@SJ
k:send dunning	Y<JQVGG
k:send ends	DNQVaW7
k:send form	L]JH7SQ
k:send from	ZAHA8V^
k:send if	98=LT>m
k:send lateby	B;Bj2QE
k:send leave	;Ia=XG@
k:send money	Y(=m=Z)
k:send month	WDa6;Ec
k:send new	JLdK9HH
k:send not	FU2[:1d
k:send owed	68N.i@V
k:send paid	;@EW-Di
k:send pay	S3CPa:0
k:send please	T1W]KDE
k:send premium	W8?[;V=
k:send received	][CZ2@7
k:send refund	B=Kd?HX
k:send rent	>9a_GFA
k:send tell	NJaDPGI
k:send want	LYBFaM<
k:send within	7Q]BP;_
k:send year	ACERM=a
k:send you	@7DnHRO
k:starts	B]>;?Oh
k:starts after	OJOE=E]
k:starts amount	48GCWBi
k:starts by	O@8+N)p
k:starts can	J%GBRXf
k:starts cancel	6MP;46e
k:starts dated	;WEAaHA
k:starts day	[PRT;@G
k:starts debit	JBMEBNa
k:starts ends	1wJ51:I
k:starts from	YV<EASW
k:starts if	OL5@KDk
k:starts insurance	Hj?GDH8
k:starts lateby	DXA:H3^
k:starts leave	<WVJ]A>
k:starts money	UON=4VT
k:starts month	HSc9PA@
k:starts new	7A^J<ZV
k:starts not	TBdFQ1J
k:starts owed	O>SEOH[
k:starts pay	4LC^PC]
k:starts period	h6MR;II
k:starts please	=8XFBDe
k:starts premium	]Q=9A:P
k:starts renew	GA>MFLh
k:starts rent	/_C>KB]
k:starts trial	8I^A9SY
k:starts we	a6CQ09Z
k:starts week	NL?QRWI
k:starts year	EOKH_Y<
k:starts you	HPM_Sa1
k:subscri	E]j@H9E
k:subscri already	=IbIDJ:
k:subscri amount	_KS0D4O
k:subscri apply	89E<lDI
k:subscri before	KY9@N<b
k:subscri bill	A8a=RDT
k:subscri born	<MGbB[@
k:subscri by	V=UBQDU
k:subscri can	E@gG8ER
k:subscri cancel	cDJ5_M4
k:subscri closed	X^XA*>B
k:subscri dated	DJQGICc
k:subscri debit	]n:D6A.
k:subscri deliver	E;MX@E]
k:subscri discount	ZILFCZ?
k:subscri ends	GUMKS9J
k:subscri form	8UbU<G:
k:subscri from	#_^0D2Z
k:subscri goeson	@>pM2BH
k:subscri if	QKX@T@B
k:subscri instalment	IDE?aDS
k:subscri insurance	<kDRO>1
k:subscri itself	98]HSJT
k:subscri lateby	<<p<U=%
k:subscri leave	>cB?SBG
k:subscri money	aaZO/,.
k:subscri month	aVUD8V"
k:subscri must	S:@C>@d
k:subscri new	KVH8WFT
k:subscri not	EqQ0C8@
k:subscri notice	bEWK@KI
k:subscri owed	PUQ[I@4
k:subscri paid	YPC+HDU
k:subscri pay	af@'K68
k:subscri period	<ALUaEE
k:subscri please	Q[aE>I7
k:subscri premium	RNX7UAG
k:subscri price	UD81T^a
k:subscri received	=CRaSNC
k:subscri renew	Q"m1B<Z
k:subscri starts	5TYJZC6
k:subscri tell	aHP0F?U
k:subscri valid	=sJAF7%
k:subscri visit	J_[X;:A
k:subscri we	UR[8WR:
k:subscri week	V8kICI?
k:subscri year	DSjK9C@
k:subscri you	6PaYN1R
k:tell	7FdJQHa
k:tell after	SKUW=a;
k:tell already	E:ETUC]
k:tell amount	i,I0ESK
k:tell apply	JK]JPY7
k:tell bill	_CBVTC,
k:tell by	"/gOFQp
k:tell can	T8GYb=9
k:tell cancel	X2sCCK0
k:tell closed	4B??bXa
k:tell confirm	>8UAPEd
k:tell contract	DS_[LJ/
k:tell cut	f@HG>KU
k:tell dated	ETYEJ@V
k:tell day	HAgEHBO
k:tell debit	RRW7R<H
k:tell discount	^?DJTS:
k:tell dunning	EA_X>a@
k:tell ends	n>J2I7S
k:tell form	O0VTW@R
k:tell free	>]NIBaA
k:tell from	9Q^HDJX
k:tell goeson	M7URGaH
k:tell if	SSLd9=C
k:tell instalment	UF?BaI?
k:tell insurance	VTNAUK<
k:tell lateby	7@aChC@
k:tell month	IPdE@FD
k:tell must	,;rOK>R
k:tell new	QNQ]JD>
k:tell not	4H_WGKS
k:tell notice	:/mGHH[
k:tell owed	g6_6:BM
k:tell pay	ZA="ZQX
k:tell period	^?EP@MY
k:tell permit	=>VEQFg
k:tell please	P1UIXRK
k:tell premium	r<GD:H4
k:tell received	KJT8cQ4
k:tell refund	2MKn8I;
k:tell renew	RMhEDB/
k:tell rent	JUTEYI>
k:tell send	^[V0T;&
k:tell starts	=V=GADa
k:tell subscri	1:gRcBB
k:tell thanks	]_HY3>4
k:tell trial	B[FKL_:
k:tell unless	AgNLDJ6
k:tell valid	=bJH@JI
k:tell visit	>>FDWOb
k:tell want	VCaJGM>
k:tell we	7KpAPAU
k:tell week	HDd@9?Y
k:tell within	[9aVOE8
k:tell you	MN;PGCf
k:thanks	W;;5o5T
k:thanks before	OU=7P;]
k:thanks by	F8B>KCg
k:thanks from	7AC@nAD
k:thanks money	S1<)e.B
k:thanks new	V:I@O]H
k:thanks not	W4==fC>
k:thanks owed	RcBDII9
k:thanks pay	DGL;iHB
k:thanks tell	8QYTXH=
k:thanks we	1_N/h6?
k:thanks year	3[HVLEQ
k:thanks you	M<C;bAa
k:trial	2ap2"WO
k:trial after	P]9G<?Z
k:trial before	=_RDGX9
k:trial by	8]^CCJ;
k:trial dated	FkIKFI9
k:trial ends	;LX@<]D
k:trial free	E<q81N3
k:trial money	Ff=71_(
k:trial new	?jYFCC/
k:trial not	TYH=8SM
k:trial owed	;X6=87W
k:trial permit	CdWOJK:
k:trial premium	QNXEB?P
k:trial we	UOU8S9I
k:trial you	IQa37OQ
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	F9^@PEY
k:unless can	B^DT@GV
k:unless cancel	a/<D1Ao
k:unless dunning	dJGJJLD
k:unless goeson	M8c?JY0
k:unless if	K?hVME4
k:unless month	V:fHHJ=
k:unless must	=c?<IES
k:unless not	:XaC>LF
k:unless renew	B9rH<B3
k:unless tell	I.XHWIX
k:unless we	aQa6+0G
k:unless year	aFaGEJ;
k:unless you	D>eE-bL
k:valid	&x>.,cI
k:valid after	:dTG<Q7
k:valid already	>TRIGZ@
k:valid amount	aXJH8??
k:valid by	,}J7@h"
k:valid from	CjC:@9L
k:valid month	UFFT4QW
k:valid new	FENGDVa
k:valid not	MI9;LRa
k:valid offer	A>G]DZE
k:valid pay	i;JA4FU
k:valid please	EgPMJN6
k:valid renew	>W^JFL@
k:valid we	;_CJaX6
k:valid year	:^MC=?S
k:valid you	Im+N3T?
k:visit	EW?>JPe
k:visit after	WOSIZJ9
k:visit already	I<@BWEa
k:visit amount	H9GMaYI
k:visit before	KW:>7YR
k:visit by	OIJX2aF
k:visit can	8LFF8Fl
k:visit cancel	@Y7X0EY
k:visit closed	]9?LFGa
k:visit confirm	F@HHRJ^
k:visit contract	?PZJAJR
k:visit dated	R1>OR?a
k:visit debit	IXFER?T
k:visit ends	[R<5DET
k:visit free	9N?FFTZ
k:visit from	CQVI>US
k:visit goeson	9=_GO?^
k:visit if	RaX<NO;
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	bII;PR*
k:visit month	I:^MRYJ
k:visit must	<?P;DEj
k:visit new	OO>a0@R
k:visit not	OSR9@TN
k:visit notice	D:hNKLE
k:visit owed	@_V:C@P
k:visit pay	b6HKNMH
k:visit permit	A8_F?I_
k:visit please	4WGA<=g
k:visit premium	U97V5k6
k:visit price	gEN@BJA
k:visit subscri	XaLD>BK
k:visit tell	BQR>NBZ
k:visit year	J@RHM]K
k:want	JUvF;A<
k:want before	_HI9EPO
k:want by	rFS(JM/
k:want can	G6STDBe
k:want cancel	@KmDLF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	>UXKGHP
k:want goeson	BuAA5T'
k:want if	Z5>D=Ij
k:want leave	(%~QCD#
k:want money	mQ;TE.-
k:want month	OeK<9F5
k:want new	Ja?FCXO
k:want not	KAlO*:P
k:want pay	]LFTK6+
k:want please	EJV<>Ea
k:want renew	T0tFQ=%
k:want send	;9YHAbL
k:want tell	;_T6OFM
k:want we	VT[OQ=*
k:want week	?VYMEL=
k:want year	2d<SaZ,
k:want you	F]aBDC@
k:we after	]D]L+EQ
k:we already	M.RIm;5
k:we amount	HYUHX7D
k:we apply	[?B;>@b
k:we before	aCb-;LS
k:we bill	M"O0jSB
k:we born	=FFDFCg
k:we by	k3d35C^
k:we can	aMR</aF
k:we cancel	gL8QEGI
k:we confirm	#TC'tQ:
k:we contract	WeM=@CA
k:we cut	W<>RT:R
k:we dated	GDHR[;V
k:we day	QGRCR?Y
k:we debit	A#S/o=]
k:we deliver	?AWAHRa
k:we discount	gZ?H:PC
k:we dunning	aXAU3T.
k:we ends	^GGa2JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	E1a4[Na
k:we goeson	JDnADN=
k:we guarantee	IJQHaB>
k:we instalment	Ca<6QJT
k:we insurance	4bZ.YU:
k:we itself	Q9SIaJ/
k:we lateby	OPK9RKT
k:we leave	cV*"MVN
k:we money	d9P^VG"
k:we month	W<i2OIH
k:we must	i<g8%PH
k:we new	^IG-ATZ
k:we not	deOA<G:
k:we notice	5Da9N:a
k:we offer	XU<0RRM
k:we owed	K9Fah99
k:we paid	R3M[S7B
k:we pay	8-9~BKJ
k:we period	eEUF?M?
k:we permit	QeCEQF6
k:we please	hCO>=KN
k:we premium	Y5;aPBU
k:we price	2ZWCI_O
k:we received	[9A>a9X
k:we refund	I2Ed?TR
k:we renew	-"~E>6a
k:we rent	BPiYAN<
k:we send	<+W|<Q?
k:we starts	MK;L6aX
k:we subscri	NY:RFb?
k:we tell	9HaSELZ
k:we thanks	L];WMNE
k:we trial	M_JABW3
k:we unless	Q?h=9AV
k:we want	QFCUU[>
k:we week	OUT8QPC
k:we within	YIK]HQ?
k:we year	CFaKJBY
k:we you	KN:XZTL
k:week	@P]FIQP
k:week after	M>KUV?T
k:week already	62dD@S^
k:week amount	C>CiQA3
k:week before	OPc;J4F
k:week bill	E?ZJUJR
k:week by	OHTJ>TQ
k:week contract	HU_KFN=
k:week ends	D_P8RMF
k:week from	aaPK7KE
k:week goeson	WXUNEM:
k:week if	HJJ@MT]
k:week instalment	RHMa>F=
k:week lateby	QbJ?5T)
k:week money	INQKUX;
k:week month	X<OJBN_
k:week must	6aHDU_8
k:week new	F>Q?fJH
k:week notice	=CUDMEX
k:week owed	9>EVS=X
k:week pay	A,QeQ<O
k:week premium	SX?GKHT
k:week price	E8TG;aP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU_
k:week subscri	L2cG4IZ
k:week tell	DLYJ4PY
k:week year	@?]YHMT
k:within	V9HVJUV
k:within after	B_XMFN9
k:within apply	W=ZB<;Y
k:within before	@<B>B^_
k:within bill	AEV5Rg5
k:within by	I=Pb1>T
k:within can	K>[MGa@
k:within dated	aG=U>NL
k:within ends	JZYEOL;
k:within if	P]OWNJ4
k:within lateby	aEREFKN
k:within month	aAAQaM8
k:within pay	KJQaAN@
k:within rent	CSSHJ[?
k:within we	U.c>8A[
k:within week	E>T__<G
k:year	DWc@FE[
k:year after	FX_@YR,
k:year already	KZB>YBS
k:year amount	b;8U,5d
k:year apply	YaCT@G=
k:year before	EBlFQ9J
k:year bill	Q?J0QaQ
k:year by	GWP>5=d
k:year can	HPaN:OM
k:year cancel	3=mF7CI
k:year closed	MJYD7A[
k:year contract	.PaZCGX
k:year dated	?PRZFCU
k:year day	<a=9GXN
k:year debit	ZTHJW25
k:year dunning	SX]I?ID
k:year ends	8kQKL2E
k:year form	aKHVK@I
k:year free	O;=DMU_
k:year from	QWc2EQ<
k:year goeson	K9wO5F)
k:year guarantee	UM0BXRM
k:year if	RF^LRK=
k:year instalment	PfWB9E@
k:year insurance	RSX5@MR
k:year itself	TFhBBE1
k:year lateby	ELbPKN@
k:year leave	RLQaBE>
k:year money	a.XCRHM
k:year month	LYb<(?L
k:year not	7SlI3LP
k:year notice	@1l>WJE
k:year offer	7CFE>kJ
k:year owed	XJY7QP@
k:year paid	GMFF@Hb
k:year pay	TV8F3:j
k:year period	aLIO9BD
k:year permit	0dX>ZFE
k:year please	GRbY2AM
k:year premium	c3aMLO<
k:year price	[aGEV=1
k:year received	K?_VQE?
k:year refund	7CIG9Bg
k:year rent	P[[O5F@
k:year send	eQ<ND7F
k:year subscri	ZMa94FL
k:year tell	8HvHE0O
k:year thanks	F<aH7EZ
k:year trial	JG8ED?e
k:year unless	V)GUBHc
k:year valid	NnIFB:2
k:year want	YF]?89N
k:year within	C<dMD[;
k:year you	1cZRCOJ
k:you after	<uACT4C
k:you already	@GTVKMQ
k:you amount	dO6RHFD
k:you apply	DI<^KBY
k:you before	Sa9c=K@
k:you bill	^6Q<a>G
k:you born	8FQPIaS
k:you by	7OPl8XM
k:you can	?XVGHGY
k:you cancel	.IX@w2A
k:you confirm	A<X0A]d
k:you contract	QbQ6G:I
k:you cut	^L<?:aU
k:you day	UVH<R=T
k:you deliver	8UVgAR8
k:you discount	DQa?aEB
k:you dunning	eH+?S=V
k:you ends	DmKDTA9
k:you form	DVX<Xb7
k:you free	2aM"FIa
k:you from	2E<]O[_
k:you goeson	8]]QWF2
k:you guarantee	DaA>UTM
k:you if	NaMPDEF
k:you instalment	UKJS]=5
k:you insurance	aZW8DM=
k:you itself	SCT3b5H
k:you lateby	Yd@ODF?
k:you leave	.VaGIKQ
k:you money	Z+4~JR1
k:you month	?V_JXA>
k:you must	OfK7ODL
k:you new	;AfBbGS
k:you notice	?C]EL9^
k:you offer	FMDH:gK
k:you owed	Y,CKVIV
k:you paid	4(Nhk7C
k:you pay	eF9DbN6
k:you period	TClHH:E
k:you permit	aTS?CLA
k:you premium	Y6MUSV9
k:you price	Ig;2EI_
k:you received	2ZBjDET
k:you refund	1TCjP@B
k:you renew	/]T4M1]
k:you rent	JfS>F=C
k:you starts	1JETUL]
k:you subscri	REaDR2I
k:you tell	9MSI[OQ
k:you thanks	AWDKa9K
k:you trial	"M~:"K,
k:you unless	AhJB6MI
k:you valid	GaY9B&I
k:you visit	8?KN_Fa
k:you want	CKl??DO
k:you we	@TNZPBR
k:you week	V_V66RC
k:you within	;IFae>H
k:you year	:]XPNII
ka	<ZWE?GP
kaap	SHA:YAN
kaap mutual	SHA:YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IAC@
kaartje	@WNGDYK
kabel	FCP<NDa
kade	H=HRZ[J
kaffee	EQA?Q[O
kaffee und	K?CEU]I
kalender	7<<TV[M
kalenderjahr	Y>I@>G[
kamer	De>FVI9
kamp	Z9<=0=_
kan	]3_BBFS
kan de	Y=ZH?LT
kan niet	dQB<7IO
kan ook	d?TI?MH
kan t	94kC=Y:
kan tot	Y"gUH3I
kan via	dI9EMM;
kann	]R8N?VU
kannst	B8;GkK>
kans	QAaLDKA
kantine	;:PBFBd
kanton	KQB=<>a
kantoor	UQIX>DN
karim	aOE0J6X
karim ⏎	SJN;a?<
karoo	XHYXDT=
karte	6dFCdP<
karte .	D>SWWHR
karte ist	BjEK@H7
karte ⏎	HcGHRF9
kas	QRL:PDP
kassa	X[M7>X7
kasse	>60BI8p
kassel ⏎	VPR:LRL
kassenwart	[9A=]H/
kassenwart ⏎	TB;AaJ;
kassenzeichen	u=A>5C6
kassenzeichen ⏎	q?BB3D:
kassierer	e?BAOF:
kater	[TE7S=C
kauf	gYBU2GC
kaufdatum	?h@?:<=
kaufprei	^BANK;;
kaufprei ¤	aJK<QFL
kaufvertrag	fJN=AFK
kaution	OPAc>8-
kd	OXPWQ:8
kd ⏎	S[H>YBB
keep	LeU.OEH
keep a	TcOIDJ;
keep it	QcFBI>E
keep the	QZOB@BW
keep this	+IENbR^
keep with	EkIH;A0
keep you	AlMU;>.
keep your	hNX5#UM
keeper	FPGDCGa
keepsafe	LTC@aK=
keer	hQA@S?5
keer ¤	c<JERJG
kehrung	a@A@7FW
kein	aHTA*UN
kein lastschriftmandat	fGGF@ID
kein sepa	lLMG6MI
keine	Dk;LNDK
keine aufschiebende	dLLM<OJ
keine kündigung	<ObK?J<
keinen	aVUF:H4
keith	<@aMF[O
keller	j?56:PS
kempen	aR?HPFE
kennzeichen	jO883@P
kenteken	@gE9N<N
kenteken r	=aGHYJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	KXB5XRM
kerbrat ⏎	EK??SXa
kerk	DO:>VZO
kerosene	JIL>bEI
kerstbomen	C>?<P<d
kervella	HBVL?]?
kes	^CNRDa;
kessler	A@[D<[Z
kettle	PAPLS7a
kev	8OW:aa>
kevin	YaTB<S5
key	HN<8]BV
keys	Gq@BWB8
keys .	9eJCXW4
keys are	PaOKAK;
keys on	;iD@<AN
kfz	Y>ODOAR
kg	GY7TRR4
kg ¤	J2F3^ZA
kg ⏎	YR:^=P4
khatib	?LaKWLO
kia	?JZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7HR/KeM
kies	I^7;SBX
kijk	=?ZKG]?
kijken	KT<KDM_
kilo	/G[C=Ca
kilowattstunde	7Qf:<<E
kim	g?IC9DL
kind	FlAPL1;
kind :	hKLA@LG
kind regard	6SA=aGW
kind ⏎	An<>8A4
kinder	3UIB]>R
kinderen	=RM75aS
kinderopvang	U9=<[A;
kindly	mJRET8-
kindly let	m<S>9I?
kindly pay	eGNNDLI
kindly remit	bHNL@NJ
kindly settle	kDID:JC
king	P8O:7bG
kiosk	<SU]CU8
kirti	_[IACE9
kirti mandir	_[IACE9
kit	J9KXWRN
kita	KN@+a:N
kitchen	OI7BEfG
kitchen ⏎	?HE:7]Z
kl	oE>7&?Z
kl ⏎	bWCA9GK
klaar	R>NT;HY
klaar .	Y4JE2Sa
klage	YIIU?H<
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Z/P5R9Q
klantenservice	OAP>QFY
klantnummer	S<APWFE
klantnummer ⏎	P@FJZFG
klasse	MMHNJ?W
klasse b	c=JBEKV
klavier	aRX8<@=
klein	fWGI9J:
kleine	>NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	RX7U2=L
kleingartenverein sonnenhang	J:Ba=D[
klick	QPf=;G<
klinikum	OVF3aC8
klm	VQHE7H[
klm ⏎	RSLE9H]
kloofnek	UCH>WJV
kloofnek primary	VEI>WJR
klopt	J@TWTJD
km	aHE@a.M
km h	eIH=I?H
km ⏎	]XP8R@)
knee	M:W:a<R
knock	[[?K3X.
know .	a3PR>XP
know by	"BQ59Ox
know that	MJBAdEH
know where	K?RB<Ld
know you	LaFX<S5
know your	b9T@[L4
known	9[U^DLI
koffie	=aOA98T
kom	US=51VY
kom lang	P[;LG]8
komen	DL3P[O]
kommen	Z#n@<X?
kommen sie	E4_HEZR
kommt	EMQb@?N
kommt am	Z3KUGQK
komt er	dQOF8IE
komt op	Z5XA?=T
konnten	aIIU>MH
konto	[,8sQ=&
konto .	G<Cv:0*
konto ab	GFE6jD@
konto abbuchen	fNMK<OL
konto de	-A@OoKA
konto ein	QVa;NK;
konto ist	eBAANK;
konto ⏎	K:TU9J]
kontoauszug	7G=6EBp
kontoauszug ⏎	A@AD9Hf
kontostand	]7=54E^
kontostand ⏎	Z;?;<FZ
kontrolle	?1U5U9j
koper	[VK9KJF
kopie	T9V,Y@Q
kopie für	KFKC]M@
kort	K?E4ad.
kost	R;a.Q2V
kost ¤	OMU9[</
kosten	UI9[G5U
kosten daarvan	dMJM?OI
kosten te	aMJNENK
kosten ¤	YPD_=B1
kosten ⏎	PDGc7F5
kostenfrei	GCIFHCa
kostenlo	7L^HARW
kostet	V@a,K'S
kowalchuk	GV:_aC%
kowalchuk ⏎	RZ??_:4
kowalski	Y<Q:KD[
kowhai	I>]BGIa
kr	t@%KI""
kr ⏎	d'/OX,(
kraamzorg	DUYOWK7
kraan	aAVP9EB
kraftwerk	PW7FOFZ
krankenkasse	>#DXb-P
krankenkasse ⏎	M=BZOBS
krankenversicherung	RBGM4Ia
krant	AdJ9S=C
kreditkarte	D^OBUE>
kreeg	CHA?eKX
krei	aYLJ@K<
krijg	HHCaNU1
krijg je	5KFaVV6
krijgen	[>MP7FP
krijgt	(]=pAXH
krijgt daarover	E?OKPN_
krijgt een	jAH?AMA
krijgt nog	JFH_>MH
krijgt terug	=JLcDII
krijgt u	3_KMVWI
krijgt van	Ie<Q2EJ
ks	QUO@PKM
ks jo	KXQIXK;
ksh	w(4VWR"
ksh .	Y>H?aU6
ksh ⏎	g1=SLY)
kt	Ue<JIC4
kt ⏎	RbEEJE>
ktr	OJHE@Ka
kuiper	K:Af9>H
kuiper ⏎	LAEh@A9
kulkarni	8=IaUGU
kun	YXDY>@E
kun je	YXDY>@E
kunde	egEG<9%
kunde :	gSCLIJ6
kunde ⏎	UcP@6G5
kunden	K?LVWJT
kundenkonto	L@[IZM?
kundennr	aNKNCOK
kundennr .	aNKNCOK
kundennummer	FOI:bFC
kundennummer ⏎	FPM:^GE
kundenservice	Z@aHNNA
kundin	>^SQAB<
kunnen	]KR?;AV
kunnen wij	W>JKCJY
kunt	JTG3_RK
kunt de	E^Q=XD:
kunt u	J>E;b[M
kurs	Z;ACWDC
kurz	Kh@;K?L
kv	LL@V1:S
kw	AIERTaG
kw ⏎	ZA?[WI8
kwabena	?VFM?E_
kwam	TK7YGEX
kwartaal	R+Y4eDB
kwartaal ¤	M9F?cH<
kwh	Xa>HQG8
kwh .	?_[B=Q4
kwh ¤	L;;OZHU
kwh ⏎	[T:LU;;
kwijt	J:UR[H>
kwijtscheld	9EE>mK>
kwitantie	W?A9]I?
kx	KPPRB:X
kx ⏎	:EOCNCc
kxd	U]IDKI?
können	QNY;NKL
können .	F/j<<Z4
können den	K@TV>JW
können sie	DaL@^0J
können wir	d[591FV
küche	WFI@4YW
kündbar	8(w=P8,
kündbar .	IC^KRJ@
kündbar bis	@1qE>@@
kündigen	mPY3+:9
kündigen .	KTV?2BN
kündigen sie	/1zFD?6
kündigen wir	w87:5H;
kündigt	@SPDQKU
kündigung	8Mb/];=
kündigung .	SVFJWK=
kündigung bedarf	Mf;JBL:
kündigung bis	>8mG9G9
kündigung ist	+P89]@Z
kündigung läuft	I6jLEME
kündigung muss	J@eK?I9
kündigung möglich	J?bMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>dNFNH
kündigung vom	BcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	@AcDEBO
kündigungsfrist :	O<aKCKS
kündigungstermin	:7gCHB>
kündigungstermin :	>8hC:B?
kč	a%)KF(P
kč ⏎	O*.QU-V
l	<JFJT?i
l .	ALOaJPJ
l febbraio	T>V>QIV
l x	aVL?BCP
l ¤	V8C5^=5
l ⏎	QE6I:9i
l'a	=OIDSI^
l'abbiamo	:TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8T2
l'accueil	[fEE6FF
l'acte	[GES>T=
l'addebito	V7X>YF7
l'agence	FdGGKG<
l'an prochain	aYBI>IO
l'anno	Q>aHNIF
l'année	M=YNATV
l'année ⏎	URJ@9FY
l'app	E[G@RGQ
l'appli	]LGFVJ<
l'argent	cEZ<?G<
l'article	JAaNVN@
l'assemblea	B?WF[LS
l'assemblée	U=FR:?a
l'assemblée générale	V?IS<@X
l'assicurazione	hEJI9JD
l'assurance	b[BC<KA
l'atelier	h8AD9?T
l'attestation	?[IBMDZ
l'autorisation	RC?DVIS
l'avance	bAgE=J4
l'avance .	OF_JSL=
l'avis	G>O<aIU
l'avoir	TXEaBF=
l'eau	JNWD9Ba
l'eau sera	JFHGFDa
l'enfant	fTDH?FC
l'entrée	QX=E>TT
l'ha	;5aCaHL
l'hiver	CK[?QRP
l'ho	c4K>YC5
l'importo	;BCiMH<
l'importo entro	eLKF=NH
l'importo sarà	6IH[^KF
l'iscrizione	TVSJ@H>
l'ordre	fY@<5FI
l'ordre de	jHHE<LC
l'ufficio	KNZ_7G:
l'ultima	O[@JALW
l'échéance	OQT;[C-
l'échéance .	WVPCDM>
l'écrire	A=mLFNC
l'équipe	@R[Q=9W
l'équipe de	?MWB@Ea
l'état	FJC[<Fa
l'état des	FVEaFJ@
l'étude	]:>IROG
la	YTI9RC[
la administración	_@RJCMO
la app	XJa>;F:
la aseguradora	S[G@SJD
la baja	>MiPQF(
la boîte	^UW@8F=
la caisse	V:[2_S-
la caldera	>UTIYK?
la calle	CWDIQ@[
la cantidad	@GI;iH7
la carta	CPD9bCQ
la carte	WYDX1=E
la casa	Gi3B5F]
la cláusula	HCaOMOI
la cobertura	^KPNFJ<
la compañía	T@MRGNS
la comunidad	m;SB3IJ
la consommation	I:dNKJT
la copertura	_:RKDNG
la cotisation	h;_E4G9
la cuenta	[=N^?@G
la cuota	a=^DEBC
la date	PDO@SPV
la de	TSMGYE8
la dernière	LZWHAJ?
la derrama	QCABbK1
la deuda	aE>IQLU
la deuxième	a?BDWY9
la devolución	BBOaSK:
la disdetta	@PfDEH3
la domanda	?Q;=@Bb
la duración	Hh<GKK9
la empresa	VEUMUN@
la encina	X:MDKKX
la factura	LALbJCL
la facture	VE_0QBA
la fattura	U1Z8YG4
la fecha	V@PSSLN
la feuille	[VTFDG=
la fianza	Ea?W3CK
la fin	RKcD:GL
la formule	=eFKFU<
la fornitura	lHGE<LG
la galette	aMOA8YA
la garantie	GaEHLUA
la garanzia	<ZJB1Kb
la gare	N2TCZHS
la haute	IaIFPFG
la hora	Q;RaDMH
la informiamo	<W[NDNB
la invitiamo	pICL5NJ
la invito	aMJKGNK
la junta	a;>;^FG
la lettre	@GQaHDX
la ley	m<HG:N@
la ligne	D??C_IX
la linea	HYHDYI?
la lista	SWHX:DI
la location	OcFFAL9
la línea	b;C;JFN
la macchina	Q>CIUK_
la mairie	DAQA<Ae
la mano	>6Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@M[[L=
la misma	F[=^7JV
la mitad	[VRJJN;
la mutuelle	^gAA;G9
la même	LAXE]L?
la notification	dMEMGOH
la nouvelle	ERX>J]9
la oficina	>^HY=IE
la otra	W8fKKOE
la piscina	H^JFSJ=
la place	GP^A5ZC
la plaza	NE[>?F[
la police	_FQM@NI
la polizza	_Db9;B2
la porte	>@JE]GZ
la poste	aLXH:MC
la potenza	eKDLDKK
la preghiamo	cQG=PJ8
la première	Ua.=RAX
la presente	R;L^JHP
la prima	TRIMUL:
la primera	a4a;9P8
la prochaine	aa:FBKL
la prossima	U6^Y;K=
la prova	6OfCE;:
la présente	bIGFKU9
la próxima	EJdFNLJ
la période	=>hWVK9
la póliza	^PVC1F=
la quota	d1IQJBG
la rata	G84ZaD9
la reconduction	N;eLBJ?
la remise	O>CD[J_
la renouveler	BaSKDF4
la renovación	2@nG=C7
la renta	2JW9aCX
la revisión	WZNHQH;
la réception	Q<aG7J[
la résiliation	YBFFXB>
la saison	CJgH>IF
la scuola	<^QI=F8
la seconda	W;>GSLX
la sede	>86SWIe
la segreteria	BLhAXC0
la semana	@;fKKIT
la serrure	IXGI[K;
la sierra	@<SAZJY
la signature	a>AAVKD
la siguiente	?<fETH:
la solicitud	<]E^:JL
la somma	Q:>iE=,
la somme	F<BZaD5
la source	4FI_2K^
la sra	H?PASZQ
la sua	EXB[O6M
la suite	HW]CTE6
la suma	aDTGGNB
la suscripción	BZZJDJ@
la suspension	aKMIELE
la suspensión	bNJHFNG
la tarjeta	KHX8PIa
la temporada	7RhH@K2
la tessera	YBHAZN@
la tienda	aG?9V[7
la trésorière	KHLFaKA
la vega	OR@[<LV
la venta	9bHT=MM
la verser	lBC3PD=
la visita	T[RH<M=
la voiture	;XKI]LG
la vôtre	G@KDAHc
la web	P9[FNKT
la última	F]EaEJ=
laat	@IaG::X
laat dan	aHWI@NB
laat het	1OaXKC9
laat weten	?R_GEM;
laatst	LHY[JM?
laatste	CX_BJI@
laatste dag	-]]2SX*
laatste op	LGcVB?:
laattijdige	ZIWL<NH
laattijdige betal	ZIWL<NH
lab	RVJG7BX
label	V[K@R=L
labor	A?Q2Z7b
laboratoire	U;H7S?X
laboratorio	RI:3S<[
laboratory	[?LG3Lb
labour hrs	aFLAOJ?
labrador	QOTH@KU
lac	@]QY@=J
lacombe	aLUQ5ID
ladder	HJOaMT<
ladi	WO@@5SO
ladle	:bR@>^4
lado	2Q[ISHT
lads	_7?:O7^
lady	V=QGYS=
lag	A4BPaUR
lage	UGNW5J[
lago	U<_:JAO
lago ⏎	UHTHXL?
laisser	9?Y>TLa
laissez	@AZLZTP
lake	XN>2NOS
lakeshore	QCJ=U@[
lakeside	5K?6SdT
lakshmi	bAFKIT;
lamal	GJGUaN?
lamb	QT@95YM
lambert	VKM:VGH
lambrecht	a<LJVH<
lambrecht ⏎	U?JO[J?
lamp	O5Ua+XQ
lamp ⏎	P8Uc;DR
lampada	TD[IRH@
lampade	]LXG9M?
land	BN7VQ7^
landkrei	Fd;7a;D
landlord	.j4_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	FhB;6AJ
lane	BDK8<Eu
lane allotment	AOAF2Jg
lane primary	ABLJRJa
lane surgery	B@JJIIc
lane ⏎	QRIE%9d
lang	F[N?:c@
lang .	PZEXIM>
lange	CdGDSI6
langer	C0hA?I[
langer dan	>>[BGJ^
language	CUJd?AD
language servic	9GMe?EO
lantern	2Q;<W]O
laps	c[KIBU"
laps on	^YO>PL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?d0
larch	8^=M[NP
large	T5ADBY[
larkfield	TR[SW;0
larkmobile	BCFPWZ/
larkmobile ⏎	BCFPWZ/
larkspur	O=@C_YC
las	LMOAEBc
las :	=^F=C@a
las clas	H<EXOJ[
las cuota	^BFC4K]
las h	MRWX9FH
las misma	COaMKN=
las molestia	B?BTWKa
las obra	NV:IWKT
las part	K2lKON<
lascia	EOcJEK=
lassen .	:SJ[BLW
lassen sie	TQQC@DQ
last	PYI.WFO
last .	6^>ANf4
last chance	JM^C6Z6
last date	u3@335N
last day	7LLVXZL
last days	YcGE>E;
last lesson	Na;ECBW
last of	>^YCWI6
last on	T?J@aG6
last one	WVP7R0>
last payment	gBJL>Y8
last three	ZaGMJM;
last time	RCA6WJW
last two	W^@AGF>
last until	7dQA86J
last visit	X^@EAKJ
last will	9>JFEJj
last year	gIH0O7N
last year's	F]>>44[
laste	mCI93J=
lastschrift	A+8)y:K
lastschrift ⏎	9CMClIC
lastschriftmandat	k@>>HD>
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	M<FG_J>
late	^,FL?Va
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	aFRKOE7
laten	Ad;E_FB
laten weten	VY>KIMV
later	_CjP4:=
later .	PYEIL?Q
later is	RKWD9HX
later than	d4iT,D;
latest	g"OJ9XE
latest .	g.Sb+2>
latest by	[G;CAIV
laufende	;WaG?L3
laufzeit	8a[:EIB
laufzeit :	H[V@A@C
laufzeit bis	<[TISE<
laufzeit monate	>WOMF[=
laufzeit ⏎	J@dOFOD
laufzeitende	F8kK@FB
launch	U>V>M^:
laundry	8WDN@Dd
lausanne	G^U=YH8
laut	O:SXS@N
lave	@a8<Q]6
lave linge	;kDE;EB
lavoie	M^Q=QKC
lavorativi	MGeMCMC
lavori	NQE2?La
lavoro	YJ86LAY
law	R^LS/<M
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba=RRZ
laws	a>TEJMQ
lawyer	HCQDEc8
lb	>eKGRF<
ld	F@K@^@^
le .	WKQaDE.
le :	FaNKH@M
le août	V^LD?IB
le au	fFC@?IA
le avant	S;]^A68
le avril	=POV=LX
le bail	MMfD?G1
le box	7eRB@J>
le bulletin	Wa8<aJ7
le bureau	KMKJ_M@
le certificat	PZ>BFIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	>:H[OHa
le comité	JB]W?KH
le compte	U:>X[A-
le comunicamo	VQ>Y?KU
le contrat	PClRKG(
le copie	@RHHEJa
le corresponde	@BMbOI?
le damo	EX7c@G<
le devolveremo	<YIaBJ>
le dimanche	=?X@AcJ
le dossier	e@?=AFU
le décembre	NCBUP3a
le délai	K?HXVLT
le er	[(I+U@f
le et	VGON:J[
le faire	E@WMEOa
le fatture	aSNT<NE
le formulaire	d_?B=E<
le février	GNT>LZN
le goff	EUARM9Y
le ho	^Z>EHM=
le informamo	NO77YFX
le janvier	LK@VQHV
le jeudi	IMINNb8
le juillet	XOW@6=Y
le juin	@MdB=FR
le le	GTMH_I<
le locataire	[Fb<EJD
le logement	C:]KUM[
le loyer	eJR@2HJ
le lundi	VN]I>W;
le magnolie	V@VJCLS
le mardi	JMP@O8]
le mars	IaPA7<U
le mois	GOKaFL>
le monde	NNTIUV;
le montant	g;L@JJM
le nous	:]XU?H@
le nouveau	L?MKXLX
le novembre	a6AVB?L
le numéro	Nc<F9FS
le nuove	Y@VJRJD
le octobre	ULIQ;VS
le par	<VD4fFX
le petit	:KaD<IS
le premier	H=S]@V@
le prix	M=fOLNI
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	gE@9JE:
le recuerdo	Q^MKPN8
le renouvellement	@?kI@F=
le ricordiamo	UXMS>KC
le rogamo	qVFE/MA
le règlement	jCT<<G?
le samedi	Z<DGVZC
le sarà	8ESg?M>
le septembre	RB=HXHX
le service	VcD<4DX
le solde	kF>EMH?
le sur	<HECGj=
le terme	?C^HZKG
le trésorier	D?BBaHU
le verrà	=HNaSLJ
le virement	9EIm<JD
le ¤	SBG4VFR
le à	RJVQO8I
le ⏎	RZDML;J
lead	V6JCN_H
lead to	NDL?9aG
leaf	HME:QK[
leaflet	@6KSDhI
league	YIH>[N6
leak	KZ>R]7?
learn	A3L>LfN
lease	&z^)?19
lease begin	RW9G>B[
lease ends	?XaL?K/
lease is	OaQDAK;
lease of	?XBHaIV
lease renew	F4QONNa
lease ⏎	:[BJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTK
leav .	OWTFUK8
leav us	K/XWJEY
leav your	kBC-P<0
leave	FIgSG*T
leave .	DPe75;^
leave at	C9GG[Gc
leave begin	?9He>EQ
leave it	p@?P?4?
leave the	I:c:BTT
leave us	37bdPM6
leave your	1EL9h@[
leaver	AX[UIL?
leclerc	aWX0F9A
leclerc luc	aQFF;JP
leclerc ⏎	MVR@Z?;
lecteur	EVRTN=J
lectura	MJ@XNAZ
lectura actual	cMNIAOL
lectura anterior	bMOICOM
lecture	8NK>BDe
ledenvergader	aE?IAMS
ledger	J@CBeB3
ledna	I?E?bF:
ledna ⏎	I?E?bF:
lee	R8Q;FKa
leed	G^IEN5Y
leed ⏎	UT@FQFR
leeg	Bb?JGMN
leer	QRRB>WI
leest	<[TEADJ
leest u	CLaKFK@
left	:tDTMH0
left .	9_K0S_)
left :	@eVHE26
left after	RXB><@W
left for	f=S5DKT
left in	Z3]@FDX
left of	GB^GC@a
left on	4kBSO;1
left over	16EaYIY
left the	VUM;XC8
left to	3BT<b=a
left us	5aIaDH:
left ¤	bBPU5L=
left ⏎	Pu2O15-
legal	RCQG+][
legale	f/L<QDP
legen	-_c?7T1
legen .	;U_HFI>
legen wir	6YaC<X8
legge	UN]M@LE
leggen	W>ADGc9
lei	MRCZH;T
lei per	M=DIdKD
leid	8BFbSEO
leider	bb:Q/;L
leider nicht	HaHU4=K
leipzig	REVGVN@
leistung	f95CNGU
leisure	@LX?W>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCVX==Z
lena	Jf;=-PS
lena hart	GSJ/:@g
lend	9k?U:;Q
lender	EYE?8Fa
lening	TPA44<Y
lent	ZK<T?ZE
lenz	RDMBD@X
leo	e;VO6=B
leonie	A=EF6Fi
leopold	:_Qa9GG
lerato	X^KBPI9
les	[;B>XRT
les compt	SV;[<<8
les deux	T[CY?V5
les factur	CIaLEMV
les fond	TIREXD?
les frai	IO<90j7
les jour	_?NSDTK
les parent	IIQMaM8
les pièc	bBNDDKF
les tilleul	Z:LD8I^
les ¤	f50XV9"
lesen	?DRPBa=
lesen sie	F@UXGWD
leserservice	AZP@@X?
leserservice ⏎	H;eKJII
lesgeld	9PaIXJ7
less	E:S]Qd2
less %	;ARG_[D
less than	=OaY6PM
lesse	LTP[DL?
lessen	PSU@PSE
lesson	QD]&CdG
lesson :	cERB@E<
let	QYOD;?T
let it	SKW418d
let me	?XPLRRR
let op	XMJ>6c;
let the	KMKQ]=B
let us	aNWR%CK
let you	JhE=Y99
let's	lSE??@5
letra	aXPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PEIZKP
letter	R5E0mBa
letter .	f>?*FM[
letter is	?9aO^HE
letter of	88A<mAW
letter with	O?FZ?J]
letter ⏎	M=K9aZM
lettertj	PQKLZL?
letting	IX7YU<?
lettre	F6tLQO%
lettre recommandée	Y;fGHK6
lettura	Q;A8E;k
lettura contatori	=AKJGKc
letzte	aaF8EDG
letzte frist	_=A?5IY
letzte mahnung	bG=KRLA
letzten	JW<@WFV
letzter	CSb16Z?
letzter tag	5Da@;]G
leuk	?X9@[Db
leur	AYX:VBO
levante	W-?2I?e
level	LXUO/.Z
lever	ES;]>Y;
levi	UGW9UCM
levy	i658[CB
levy for	d=D;S<>
levy ¤	[VD>P@A
levée	1BDVOJg
lexbridge	9GMe?EO
lexbridge language	9GMe?EO
ley	gKFGNN;
lezer	R:N=^E5
lezioni	b)_;HAA
lezioni di	i2A>EE@
lf	N^IHKJ@
lg	cV<P9;4
li	F9,ae3C
liability	UYT<UB8
liability ¤	@]YKJNC
liable	l8^>7E7
liberale	6KQPdG>
libero	7HQAK?f
libero ⏎	A>BFNFc
librairie	=L>Va;C
librari	QNE:P:Y
library	RC.<M:j
library ⏎	[DB@D4Z
libre	.NH:7Xh
libreta	^KECZC6
libretto	:=YC:Ah
libro	;MDBJCh
licenc	7^V[YH5
licence	ShW3FG+
licence fee	aP@BNIC
licence for	CdPLHH?
licence is	aMLE6;S
licence no	Z?CHXFY
licence number	[KHW?HQ
licence renewal	a]BJAM<
licence ⏎	a]::PO%
licencia	;dU?GCF
licencia de	=a[D>E;
licens	]SA=Q<F
licens ⏎	YN?BMBT
license	Uf?A5X:
license ⏎	GmHGEE1
licentie	9WcGEI9
licenza	:aaE;AA
licht	W<E3XEU
lichtbild	?l<DCJ7
lid	UL]RAM(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	IZVA8V=
lidnummer ⏎	IZVA8V=
lieb	REED]H@
liebe	WEEaO'N
liebe eltern	XLS3KBP
liebe familie	SMMWOC?
liebe frau	ZaLU%;;
liebe mitglieder	Y@<IaL;
lieber	DaIaK7,
lieber herr	Nb8[EA;
lieferant	7GWHDId
lieferschein	=49j-8H
lieferschein ⏎	86:j.8H
liefertermin	4EE<<Yh
lieferung	X+Ta>Y8
liegen	POLY;[C
liegt	WPPN2GW
liegt bei	dJNH.A[
liegt nicht	dIJF>MF
liegt uns	JA^JNH@
lien	aHJ6+TV
lies	@DMKeNC
lieu	?FG>fWM
lieu de	8]HMI_4
lieu le	L<X@b8C
lieux	DaA_CI?
lieve	74NCZCg
liever	RSk@-?*
liever in	cNJKDNM
liever niet	;LgF?E9
life	1G.cERc
life .	C/DKFRo
life assur	>UFVOJR
life assurance	O>JIRNY
life cover	[aAC:H;
life ⏎	>^;OGRN
lifeboat	2@IUYCc
lift	_"M&PJg
lift a	X-YAX@U
lift maintenance	M<fONN>
lift out	O=CCVGY
light	WLC;H[N
lighthouse	RJZ;W>M
lign	N]SLDJ=
ligne	UKFBH1_
ligne .	[7[VPC6
ligne ⏎	aIFDCJS
ligt	D6NaE;T
ligt klaar	TJ8^BGM
lijst	VWTAVE7
like	PAZ&BMh
like .	K618-an
like a	.a-@aXR
like it	[>];R7T
like the	X1d]:D3
like to	BN_7/@a
like you	=aZITG8
like your	O0XEDZZ
lim	PHVIN>V
lima	QNHb2;F
limit	L_P<0aG
limit .	TNE93aL
limit ¤	CXK;[LR
limite	ZRUCPE&
limite :	Q]CAPF>
limite de	U;YNT@5
limpieza	i2I9K<P
linde	YS;K>A]
linde ⏎	X;?RCE_
linden	>NFS@aC
lindenau	[@AU<L[
lindenhof	aKA9RDG
lindenstraße	A;ADDEg
lindenweg	;?<UfDE
lindenweg ⏎	@EEWaE<
lindgren	;:KS>Eg
lindner	V;GRUA7
lindqvist	VFO3STM
lindqvist ⏎	<MK<fIU
line	C[:=GRa
line is	NR9XEHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>@DV
ling	>bL[CD;
linge	MeG?>LL
linie	R??EPYS
link	E5IH3uR
link .	LYXB3a8
link ⏎	N=YKKFU
lion	DA>;8Qh
liquidación	bG;Y?Q?
liquidación de	a9=TDSH
lisbon	D=FRZ:Z
list	S<Q&ZJY
list .	QAX=bE;
list for	N04>W4m
list of	8ZN<?Ba
list ⏎	B@DD;Pb
lista de	P];KFMS
liste	CeNB<EI
listino	gHXC>J8
listo	^KUG@LC
listo .	aLQH@LD
listopada	jMOC;OE
litoral	R^@P4AG
litr	V@G:XRG
litr ⏎	WBKQQD<
litre	]IO<=WR
little	P?<O:Hb
little acorn	K7AQS;]
littoral	A<6XX]W
littoral ⏎	GA8F[V]
living	1@Oa8^S
livraison	70LbBWN
livraison ⏎	6:GhV;;
livret	3?E4/6r
livré le	[RIO8>N
lizenz	;bY=???
liège ⏎	=aYFNJE
llamada	^=[H@KE
llame	JXK@LAT
llav	<a@aMJG
llave	SPMaDH>
llc	UZEK)RL
llc ⏎	RUHJ2UM
llega	;Sa]89@
llegada	5QL>bFa
llegado	X=aMFM@
lleva	AZYM5UA
lleve	aI=CRCQ
lli	<SS@bG>
lm	C^>CaG9
lm ⏎	A]?HZH@
ln	@XLGDJZ
lo	MZTVT=2
lo contrario	U-c:JKQ
lo de	S8XW8GP
lo dica	/WXC=?O
lo hace	aVEMBOB
lo que	PaCQLF=
lo sportello	BTMV?LT
lo stesso	L@VLXKF
load	Z1a]7BO
loan	BO6<UNa
loan a	HZH<WF>
loan number	RSND@MV
loan ⏎	TGJZR:A
local	AL>:MbZ
locale	OSF>[AG
locataire	S[ZMB>0
locataire :	aQWI7K@
location	YhO93?>
location :	KbJKAHM
location du	dRBE5LN
locatore	FaKICLC
locazione	<hIH@K:
lock	WaM'YP*
lock in	JaN>:a/
lock up	RCC>ZO:
locker	LaO3a>.
lockridge	]k7R&+>
lodg	[6=SUU7
lodg by	p@B;HG;
lodge	Ka<XS/B
loft	I>>MS[U
loft ⏎	MJLUWM=
log	T_I=I>C
log in	UaKAKC5
logement	OLPKQ<P
logement :	]=UX@LA
logistic	>5JZPGZ
lohn	AV=N=C^
lohnabrechnung	@AGfEA<
lohnsteuer	,0;h6;Y
lohnsteuer ⏎	6?HUBEY
loi	bKTFHL@
loire	]6L=_DR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	NUBVO[6
long	LVG+OJX
long .	Ck<LFF;
long as	IFW:X6^
long term	N@MICLc
longer	Hi@AaE1
longer .	G_D<ZCC
longer be	JdFMKK<
look	KX9WB<V
look after	LfLKMB8
look again	?=KNXHa
look at	6a;XIDT
look for	JYI^9HF
look forward	VNMI7Da
look out	W:Gc7I<
loon	c?E^8H7
loonheff	:=F_=FQ
loonheff ⏎	>>GYAHS
loonstrook	CCAbMB4
loopt	:lX6=L:
loopt af	<v@;.A%
loopt de	_?QOKOI
loopt het	A8jMGKC
loopt t	=;L?Y_1
loopt tot	IfSK>CB
looptijd	-cf@CD0
lopen	IOO@]LC
lopende	>/vK@L8
lordo	08Wm:CG
lordo ⏎	?HWaFK=
loredana	Q[<ECHT
lorna	9aBIKSQ
lorraine	SBI<ULT
lorry	RU?;NET
lors	CCSa=BV
lorusso	WCQZ@H?
los cinco	MMQ_=G?
los interes	[UVD=I<
los primero	@LSFUVR
los que	H=bJNLS
los recibo	X>FH]J:
los vecino	OA@FOKa
los ¤	d@;@TD8
lose	@Q:KQ3b
lose you	=aC@]C8
loss of	R<YJEJa
lost	AxM->;G
lost .	Zk92E7-
lost property	R>W?ELY
lot	b9TBVL8
lot .	KJ?S8cB
lot ⏎	]ET4R7F
lots	m1;H/X?
lotte	YWRB9DK
lou	N1T7[7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aCMJ]:A
lover	:1GA?p7
low	P2IWDQZ
lower	VO]R6KF
lowther	?ZLa=DK
loyer	VTL'TQA
loyer de	b,R6UC?
loyer ⏎	G;E@cJD
loïc	SaTJAE;
lp	3SI^LBU
lp ⏎	4RJaFBW
lr	UcFDJH9
lr kxd	U]IDKI?
ls	_[G<TGF
lsv	K9N0fA6
lt	]eAH8G;
ltd	MES^S?I
ltd .	TMN=YEH
ltd payslip	@HMgLK?
ltd ⏎	P@JeOBH
ltda	ENX?;L_
luc	bF^??>=
luc ⏎	g8NQ=I=
luca	E_NKM=K
luca ⏎	?[ZJ:IP
luce	V[JGR:5
lucia	;EMWZMZ
luck	49IcZCR
lucky	8DLQCg;
lucía	QEPP@Ja
ludlow	SKPH@ZM
luego	UBaT3B?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	]^CB4EH
luglio	<bN@3@S
lugo	O^?IJFD
lui	AG^TX<K
lui même	NM^LIN>
luis	DT9[SGO
lukt	bHLKBMD
lukt dat	aLDNFOK
lumen	HYAaOJ9
lump	B6>cW>O
lun	CKIDWAa
luna	Sj8?4;K
lunch	69?31[s
lunch ¤	@KN?<e>
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	MFaNFPL
lune	VEZI*<Z
lune a	MQKX=HS
lune de	]8^94BT
lunedì	FIR7?Wa
lunedì gennaio	LJ_E;GU
lupita	YCXJ<CZ
lust	=PWX<GT
luz	JS@LFJ_
luz del	TCOZ7HX
luz ⏎	SDKE;Ma
lycée	C@EUaDU
lyle	J=MCaVP
lyon	2QF]U?_
là	V7a=GRT
là .	Y5LQCZO
länger	OMT[7LM
länger als	STL]<N<
längsten	[ZI:<CO
längsten .	iLDCBLF
läuft	5jY8ID<
läuft am	T^J;OAB
läuft bis	=JaI@GK
läuft der	OHcJ<LA
léa	KFU@UDS
légal	aNUI<IF
lì	lU3IOI@
límite	aQS8@EJ
límite de	XSL>FKR
línea	N1:M[8a
línea ⏎	?8=NY=a
líquido	48Eo.?I
líquido a	=@I[?GS
líquido ¤	<CKh=G:
löschen	>;UEUKa
m .	GRAMa<R
m :	]MeD7F7
m december	N7:^3_7
m februari	11KYTXU
m januari	:HR=A]S
m n	JNR;aHE
m pesa	R<DeV;4
m ¤	N7NJZCV
m ⏎	IbJX2FM
ma	Y1H7HDd
maak	{Q0>6@:
maak het	w=>5-G:
maakt	k<G=<BR
maakt u	cGLGGKE
maand .	=KPbILO
maand van	L6gJDJ;
maand voor	BUaOJK;
maandag	O<a?ITN
maandag januari	KNXAPV>
maandelijkse	=CES<Ia
maanden	PcQ7HU7
maanden .	QIZD@UL
maanden en	Oa?HOL?
maanden na	aCROCOK
maanden voor	L2MJ^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96CK
maar	d4BP]>=
maar niet	SICIYM?
maart	FJYO9I_
maart .	<QNGMVW
maart en	aM]F9H:
maart ¤	UCIY<U@
maart ⏎	NaFN<4V
maas	;=P@>Xc
maat	43HnO@;
mabel	FX=AaEB
mac	<aW@<FQ
macchina	N<JHSJ]
machen	2mYK3@'
machen wir	@k5E?E;
machine	2aD=J5]
macht	nOY.0?0
machtig	^?F<XH7
madam	CkHP=a-
madam ⏎	OVLS>^8
madame	CV@VLJU
madame nos	PQ?GZNQ
madame ⏎	DX:WVBK
made	@I3]VJZ
made .	Y?G8SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	3WAXX>X
made the	ZUIA]H4
made to	F=AHDUX
madrid	PZ?89I[
maes	KQHO]B6
maestra	Q=LD?CY
maestro	F^MWNC<
mag	Vl6FU;2
mag .	aYAP2D?
mag u	?cOHUJ8
magasin	DET9@Z^
magazine	[FX?W>,
magazine ⏎	a;XEKG8
maggio	IT[9DQL
maggio .	TT[DID4
maggio ⏎	CBNE<[]
magister	]aHDIM?
magistrat	[@C=X?K
magistrat court	T;E@aCN
magnolie	V@VJCLS
mahnbescheid	fIKF?KG
mahngebühr	aGBLONC
mahnkosten	TD9GcM>
mahnung	h;1=cG5
mahnung und	aKCNFOM
mahnung vom	HGAAeJ@
mahnung ⏎	kGCHBJC
mahnungen	hJFHBMF
mai	HOIF?O^
mai .	HKP>QI[
mai ¤	PHFZIE=
mai ⏎	8aDB@OO
mail	EXajAF+
mail .	QE[WR?@
mail a	SSJPaK6
mail by	<?GbQBI
mail genügt	ABeLIMG
mail it	U>D^7DG
mail to	e,R7NBb
mail you	2IKf5I_
mail ⏎	P^;aS9*
mailbox	ScEX@E:
mailtje	UPVI@HG
main	RHO4GLa
main d'œuvre	[YHDGS8
main in	J@IMKIe
main ⏎	CEFDGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	l2ZL%6Q
maintenance bill	aLNNEPF
maintenant	>aNJNE:
mairie	IMKBQ3b
mairie de	KRJHU9U
mais	]EU?I=O
maison	WE?Q3eC
majoration	KIH<T_A
majoration de	ZIJ?XKB
make	mO@?AFG
make a	Od@BI>8
make check	jNOE@OE
make it	a;HT:RH
make model	GdNKHN>
make payment	cKOK@LG
make sure	cOL;Q@2
make your	f?GD=EW
make ¤	UAHTVB=
maken	Q26c9<]
maken .	a>K6QDV
maker	/^J9Qa7
making	ESI=;bH
mal	QB]VUC&
malabar	?XC=CJV
maladie	ESONaG<
malati	WDCWRL<
male	Q?MT7Hc
malerbetrieb	UCIUTC<
malgré	gB?F9KR
malgré nos	_CDJ@MU
mama	e85W07O
mamani	ZTSN1CH
mamani ⏎	_AHTEL=
mamá	V=VI:IU
man	^*NJ%S]
man .	a@FCB>[
manage	gOH@;GE
management	WSE=NKS
management ⏎	a[<L4U<
manager	<OSJPTX
manager ⏎	KRZUQM9
manca	PVS;KBN
mancano	o;7F?G=
mancanza	NQ[H9MR
mancanza di	G=fNGOJ
mancato	a<]I;MD
manda	W9H[@FQ
mandamo	Z=BXWI:
mandar	V]F8AMS
mandat	U9G+aKB
mandate	7HA4iBQ
mandi	RGUZ:KD
mandiamo	XTRK?KH
mandir	gWE>AB2
mandir college	_[IACE9
mando	NK_M1Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ;XA:
manon	K?aZA@>
manor	Y;KDB[G
manque	h))W":X
manque encore	cBDC:IU
manque toujour	lBADAJ?
manteaux	GHHCVc9
mantenimiento	WN[@NF4
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGc
manufacturer's	ARGCDa?
manutenzione	?S_E;RI
many	BID'URc
many thank	P=OBXDN
map	?TQLDLV
maple	^VS2ENE
maple harbour	WUDC=VQ
mar	UT816Nb
mar :	;VDG=H]
mar ¤	QHMSVE@
mar ⏎	Re3/EPG
marca	MUU4PDO
march	KaQ;1Ua
march !	EX;894a
march .	Daa=?SH
march :	KA=5L<h
march ;	GDYV8=a
march and	;SaJFh6
march at	Y8dG-5U
march for	>E[FCTQ
march if	X4THD?b
march is	5K@:iAL
march or	IH?9>?h
march so	XEOY;DL
march the	LV@W<Y:
march to	WV=25SV
march unles	^d;9?A0
march will	ZGDXGX:
march ¤	Y9I[MG3
march ⏎	AgD.BD]
marchetti	TRE;ZAI
marchetti ⏎	OMG>]HI
marché	27W8]8g
marco	BSG?>Fc
marco ⏎	BUFB7Id
marcu	TEQDE6a
marcu ⏎	DT[F[H5
mardi	KAZ8>-g
mardi janvier	O3]@8<c
margaret	Tf0Ba'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZX@5
marguerite	HPF:eF?
maria	EWB9[<T
marina	BJX=-]]
marina ⏎	_EEJ@E[
marine	8^FQ9G_
marisol	Ki=J;JJ
marisol ochoa	;hCAGAJ
marisol's	R[J]D;?
marisol's cake	O[J]H;?
maritime	Sa===BV
mark	>WRW6BY
market	IUXTQU6
market ⏎	a>E;>UB
markt	@KTNGYP
markt ⏎	JOL?Q=X
marktgemeinde	OQMP9EZ
marktgemeinde st	WVVD@JL
marktplatz	=;LTNXa
marktplatz ⏎	H9AGSKd
marli	aMDSFI?
marlo	V?Y>N@R
marri	1AATBBn
marriage	J5H6]Ab
mars	JIWR25Y
mars .	KRa?GAI
mars au	?PJB@Ca
mars et	UE[XL?2
mars h	X@SEBKT
mars kr	N49h1<5
mars ¤	LJL_8DH
mars à	YGZK?IJ
mars ⏎	THJ>Q8Z
marsh ⏎	GSZX:BM
mart	T+Pg6PD
mart de	)BP^E>c
marta	]V<NL9J
martedì	^KI/GNS
martedì e	XREGTL@
martedì gennaio	TRU@Q=D
martin	4K_Y6=d
martine	RaEVEK>
mary	OJHa@EI
marzo	AJO<CAo
marzo .	7YT2aMB
marzo al	QFWJ?I[
marzo de	8VMJF6b
marzo e	;ELL<Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	BL?DWYV
maschinell	J9YaIIL
maschinell erstellt	J9YaIIL
mascota	H^RDQF<
mason	gLNA>KE
massage	1gC>?^0
massimo	WPaG>K=
master	]:T@TA6
mastercard	F4I9p@3
mat	@G@YYNX
mat .	=K>[aAT
match	P-AaTDJ
mate	SE8;NXZ
mateo	X^K5G>C
material	QC=OIWU
material .	YSNX>G>
material ¤	RGMQ8?]
maternity	=U@m1>;
maternity pay	84Hj;CO
math	8;9L)am
math :	<EMBEIe
math tuition	SGL[6H?
mathematic	R?LaBEO
matin	:?NWa;S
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
mattina	CREY7>Y
mattres	;MDMYNW
matur	8bZc5;&
matur on	0dTa=@+
maturity	7b]]A<8
maturity .	WQ[SEH7
maturity date	6aPZ;EM
maturity ⏎	UMTFWM>
matériel	bOLG<IH
maule	K@F=UEa
maureen	QaT[D5'
max	@XDENXT
maximum	MAFFCLa
may	OVF><Ld
may .	GhP6ALF
may and	6:[@^YX
may ask	B[RY>BN
may be	_P?+*S]
may cancel	K;eMDLJ
may concern	A9LHGMl
may end	3[PGGGO
may follow	iFMJ:KD
may have	JaFARNF
may i	X^LDEH:
may lead	dIMIAGD
may need	?ED=>aU
may not	X_FC:@L
may pay	^FMF>DU
may so	9CUYEC^
may take	V^EX@J9
may to	ZFGRO@P
may we	a:KTW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wc
mayo	C?Z:Y@^
mayo .	IRJI^J;
mayo de	MBa@SBT
mayor	I@C6LVc
mazda	^>=FYT9
mazout	WDE?VG>
maël	]KFE@JS
maître	cJ<@Q?E
mb	JY@FPYA
mc	jLQB>KA
md	BIEIRGa
mdm	MVTTC:M
mdm lim	LJa[EI@
me	~;P"CL>
me .	TUX</AT
me a	ELa<H>W
me before	[6UD=YP
me by	r(Q*ATA
me know	3VSJHZM
me la	^^E98D=
me le	S?XFCFX
me li	bB=GVF?
me lo	mMH<6>6
me the	KR?C^?H
me ¤	l>K?9D@
meal	U7?HOXX
mean	ggA=1,G
meanwhile	Y?GZ=DR
measure	:8@W9U[
mechelen	@;Pa_J9
med	9a6#k,J
med .	[H9/a6K
mededel	v-207>V
mededel .	gB>LFNI
media	B8>B=Vf
mediante	IKXY;MO
medical	HZ;2IN_
medical aid	WAL9SLU
medical center	e?JHIJE
medical scheme	[2SLHBX
medical ⏎	?>LAa]@
medicare	K9DSP6g
medicin	APNH@Ma
medico	_a:AFDG
medien	K;H=@C_
mediodía	ASTI@MX
mee	F2WP4If
mee .	EC9SLT_
meer	B_:-hIG
meer .	?c6>eG.
meer te	16;;nKV
meet	^#@6GFn
meet is	O?IGEL_
meet of	TGJ=:Gc
meet on	cCW?OAC
meet you	:9GEX]T
mega	HJFG@]W
mehr	4]N9eID
mehr .	Zp8@CF,
mehr ?	@LfJAK=
mei	LZKI04^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DMaI[H>
mein	f8UFEH5
meine	VJCY;CN
meinem	aHSGG>K
meld	RPXG?AN
melden	D]B;G@[
melden sie	CaDDGLI
member	I>B_CJa
member .	g5<D3=^
member :	DHDWI=a
member are	>AH^KFP
member in	]@YJJNB
member no	;aEG>KO
member of	X:@LWCR
member who	E7bUMEK
membership	TaU/P%B
membership .	PC[GSJ=
membership is	WMN?-E[
membership runs	LFaMKK8
membership will	=bUIHM;
membership ¤	[D]C>I@
membership ⏎	]fCE9;G
membre	bWPE:C5
membresía	X<bH8I:
memo	_ME4UCE
memorial	XCEWU;E
memory	>EJA^C^
mend	X5CU?4]
mend .	VDM[?KL
meneer	=_>VH@[
meno	[?YHFRD
meno que	a;aLBMB
menon	;@HVCIc
menor	C[YJGK=
mensa	YL62Y8L
mensa ⏎	XYKDOK9
mensen	IV_OKN@
mensile	4dNEQA<
mensile ¤	=XYLDMK
mensual	%SYWV9R
mensual .	U^ME=KC
mensualidad	[VASMH7
mensualidad de	R?CZYL=
mensualité	QNWK<?a
mensuel	GH<Fa[U
menu	P<e6MML
menuiserie	S>GKNZC
menü	ETP>YAO
mer	GC<;e=C
merci	U0ALdFD
merci !	d:X6:=a
merci .	><TAhIG
merci de	[F?JSRD
merci pour	4CJ9jDJ
mercoledì	6NSNAQa
mercoledì gennaio	,EN:FWg
mercredi	P<X@@C]
mercredi janvier	NDVB8E]
meridian	=LM>[J]
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AIMe>7
merten	OAC]:DQ
mes .	7_Z5V3A
mes ante	J6UMELX
mes ⏎	BDaV?W=
mesa	QKL<5T_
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
mesi	?VbIFY/
mesi .	SDeQ.DF
mesi dalla	W@aKINK
mesi di	I^PF=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB^G
mesi ⏎	<SX?1bA
mess	XDH9]J;
messa	f>AC3FQ
messag	a]?D8DJ
message	:JbHa6D
message .	TFVWRD2
messaggi	<aSJ?B;
messaggio	I;Ta6Y>
messe	0;D;27s
messr	WXF=TKA
met %	?JWUUJL
met .	GYP?XE;
met de	cM9N=6Q
met december	UX:OBEO
met deze	AA>TAdA
met een	HVaDOF8
met februari	BQNRW^2
met het	2BVPWUW
met inachtnem	GOaNHNF
met januari	UQQVIO9
met je	@QPMFLZ
met maanden	B@iN@ME
met maart	R?NDfH2
met mei	?fVD7OK
met ons	QFhI=L<
met uw	GRIBaF<
met vriendelijke	?@ZMP[O
met ¤	^AI??a=
met één	R>dMHMB
met ⏎	TPLQ?DX
meter	aMK=O4R
meter .	]VX>VE8
meter read	X5FQ*Bj
meterstand	HB88N?g
method	>T=Hg=T
method direct	'^FIqD?
metr	S[ED;CR
mettre	Y.iF:CJ
mettre fin	P7eLIM=
metà	_OB?7<Y
meubl	UWGH6;X
meuse	_TKM=KG
mevr	S;3JPTW
mevr .	S>7MWVI
mevrouw de	M@PALK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Hc8@Ta6
mews	LTLB]J?
mezzo pec	EAfOLOH
mg	BN:L:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>ODF+U
mi .	35S_7?S
mi chiede	Y>RK;KW
mia	Y7=3^@O
mich	XU;G:aH
mick	6EFY?Ab
microchip	cUXC5K>
mid	:=F@YDf
midi	_]WN2B/
midi .	a_DF=H>
midland	PQUI@]<
midnight	IR59EhG
midnight .	?GEG=Gj
midnight on	Y[:E>^:
miete	CJE&[:^
miete ⏎	<=TH<Jd
mieter	>WSZDAL
mieter :	>IQaPIR
mieter ⏎	TJE@CMa
mieterin	iE@3VA7
mieterinnen	NJ@HHNa
mieterinnen und	NJ@HHNa
mietverhältni	OcP=EK6
mietvertrag	AiLHDA6
mietvertrag für	4bL@9KP
mietzeit	SWRLDK<
mietzin	V7WDLHU
might	cYV8<?9
mij	V<B_J;8
mijn	ZELC:2Y
mijnheer	O<RM]MD
mil	L=N=QK[
mila	M=HX4Da
milano	YV>NJXI
milano ⏎	XV?NKXI
mile	8Y;GH-c
mile ⏎	5MG<R;d
mileage	AUJi*CS
mileage ¤	DFKj5F:
milk	^8C@MHU
mill	QMMT5F^
mill lane	WSE<LGN
mill road	V;HJHKZ
millbrook	I[FaVB8
mille	bGK:MBN
million	;<:JHnH
milner	_AJ9M@J
mimosa	a@YFETH
min	cAA)K[N
min .	^XH<6P<
mind	[PY*N3K
mind .	R9VEDEW
mind ?	TVQJTI3
minder	<]H]CK>
mindesten	FDYTXZ9
mindestlaufzeit	=5lJTG<
mine	G[SO:9Z
mini	E-S9N_Y
minimum	]Z[.;?I
minimum payment	jGJ9AH<
minimum term	*d^:>8C
ministerio	FDNBGJc
ministry	<TC]9DU
ministry of	<RC]9DV
minorée	fIFJGF@
minsten	@6gIWHU
minuit	KdP>2FP
minuit .	>fLC7GP
minut	"B@BDL|
minut .	TTB<8QU
minut and	CCIMLJc
minut before	;;M=_CT
minut of	1BK@@Rk
minute	3U@A?bQ
minuten	6KLb7D^
minuti	6MBK7Wd
minuto	G=MVDZR
mio	W8[GPFJ
mir	rCDA+6I
mir bis	q8D7>>3
mir das	NTL>HJ[
mirador	:OSSPRQ
miramar	BC>IWK_
miramar ⏎	FC@JX>a
miriam	XGK@QLU
mis	DPOC4Ta
mise	W8D]CZB
mise en	Z=<SHWI
misma	:WSc3HJ
mismo	Bf?NG?U
mismo día	VaJHGN;
miss	RGH[9LW
miss .	K[NN8JW
miss a	aG@V1@a
miss the	FSJa8W9
miss you	INB5[UN
missen	b<GC;FW
mistake	YEG>bG?
mit	3]ENiED
mit .	WJXP/EN
mit ablauf	OY5LAGX
mit beiliegendem	oF=D=JC
mit dem	5XENa=O
mit diesem	UWLL?UF
mit einer	F2cHKUJ
mit freundlichem	A]<U4K[
mit ihrer	AFTBbKB
mit verwarnungsgeld	nEGB;J0
mitad	XSRIGa8
mitbringen	UHB96=b
mitgeben	kI>J?IA
mitgli	NaY:L<5
mitglieder	PV3WU9T
mitglieder ⏎	R85[ZBM
mitgliedschaft	5Pe@H@D
mithin	aIESCF@
mitnehmen	Be?C;DN
mits	S:aLTL:
mitteilung	84OgABJ
mittente	C8;^5@[
mittwoch	KIS@95c
mittwoch .	MATKA9^
mix	>aLAIEN
miércol	T:[C>GV
ml	ECH=j>/
ml ⏎	UGIF]E7
mlk	G;JKBT]
mlk day	G;JKBT]
mm	GTIH4:c
mm ⏎	EVLJC=Y
mme	CMG<NQc
mme solène	GGOGBJa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@Y
mo	5[NRRFI
mo .	>;Va>CD
mo do	QVYIQK7
mo fr	MZ?HSLO
mobiel	8=JD^J[
mobil ⏎	P?YRSIB
mobile	MENEY.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK::G<
modalità :	<LNLaML
mode	;CK4vV'
mode :	L>JCiH3
mode de	D@F;iJA
mode of	EaLOVN@
model	=VIB/]Q
modello	fC@R3UN
modelo	_LE>IMS
modem	J5P@cY:
modifica	CAVK@M_
modo	RQP8OB[
modulo	C4PR89_
modèle	A_NXEI=
moet	_aM4JH>
moet er	XRIKRM@
moet u	Ub7RFD>
moeten	_NLB=HR
mogelijk	MS[MIO?
mogen	HPG<NZS
mogen wij	VNSK>HV
moi	l2M?@=L
moin	XKjIAQ2
moin d'un	MbAGUN?
moin de	aRKCBFR
moira	TYNN7CN
mois	2ReDQP@
mois .	>SbJ<Y7
mois au	HQ_LEL>
mois de	CRYXOD2
mois en	Q:a^AM@
mois et	QV^M?L=
mois pour	DTJT^M:
mois sur	dQEJCK?
mois à	S8dGQI<
mois ⏎	-Qf?;GN
moitié	eSG<7Y0
mokoena	aK<LT6F
molestia	H?ATUJZ
molestia .	J@BUVKW
moment .	=PRSN?U
mon	I>GD9Gn
mon compte	a8V;LG<
mon jan	U8EB@;e
monat	JT]BE/K
monat .	J9XY=5[
monat nach	g?>EOL>
monat vorher	E7^IBEN
monat zum	RI[MVN=
monat ⏎	;8]VZJB
monate	DFuHIE#
monate .	Q5kNSF-
monate an	=RcIDDA
monate lang	LY@SVLA
monate vor	XMWL@M>
monate vorher	G0ZM^J%
monate wenn	CIkOHO;
monate ⏎	<SZHKW7
monaten	PRRXBJ:
monaten zum	QHaLGN8
monatlich	C9Md.:]
monatlich .	aCCG<L]
monatlich ¤	OFO^:JC
moncayo	NQXF@MR
monday	a8O8DQX
monday april	9QEDSLa
monday february	:GWEJTa
monday january	n'N>JAJ
monday march	[1Y<R8S
monday th	eVSH?F5
monde	MWSHTU7
money	p0EVLJ7
money .	;QCRW]J
money back	NYNI<<W
money by	z1;E:</
money for	TLNDXH>
money in	[EI3IWQ
money is	T/QQDaI
money on	jM>::8F
money order	nCD>J?=
money out	7IaEAB_
money to	W@Bb:A7
monique	N@XS=DS
monitor	XaOPG8)
monsieur nos	MAXK?NZ
mont	]=VFL?A
mont ⏎	]ATFM?:
montag	<MVC@Ea
montage	I.90Y^T
montanari	KZLDXB?
montant	V/;aa;E
montant :	C@NZ^I8
montant de	bJGTDMB
montant dû	kNJC;NJ
montant sera	@HZWWN@
montant ttc	@EFDcIE
montant ¤	YACBV?4
montant ⏎	jAB@FK8
montaña	8aVVIF;
monteur	<;HBR>j
month	PW_KBK8
month .	;TOJV[B
month :	PQMJ5N[
month after	[-WaJK<
month and	]aH:@>G
month are	DaRLRN>
month at	DPd?KAA
month before	A:]GWBO
month by	YB@ISIW
month commenc	H_LNMN@
month end	s2BW,<9
month for	BG/CMeO
month free	VP@EC_>
month from	W<bSLAF
month in	?HcGFHU
month instead	=TTWXK3
month is	]HTZML(
month notice	5b^HBG&
month of	JUe[A:)
month on	J=eG8]R
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE<
month the	TWHV7IF
month to	RXER<6V
month unles	K3]MHIW
month until	MUIG]D<
month ¤	oAP6AO.
month ⏎	FCeU8UO
month's	N2N)a:^
month's notice	E3MBaC^
monthly	PICCG1p
monthly charge	UMYNRM=
monthly direct	QGB@eE1
monthly payment	ZGBFK@Z
monthly premium	aL9>aG1
monthly rent	9aJLVML
monthly ¤	:E_I?IX
monto	V47P[EI
monture	G5?NaZ<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	JKB>bCC
moor	[N8,Y7;
mora	vQ;9>H>
more	=aVQUE@
more .	La<6P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	U:_[>NI
more to	9W@RaI:
more year	CaWJCG=
moreno	K>PISM^
morgen	UUYZCB8
morn .	>VGXRKP
morning	h<H>:BO
moroso	eLEI>NC
mortgage	Ma7(a0I
mortgage company	EILChI2
mortgage ⏎	OaIE:BR
morvan	KDPSVQ9
moss	?-7XQT_
most	RYJW3GP
mostra	<AEGE<f
mot	JaV>G14
mot runs	CcEJDG@
mot test	MbAE@=1
mother	N4K>EWb
mother's	O8MJHaT
mother's name	L>NNLN^
motif	?<aMKXa
motivo	>AGXTD_
motivo :	J=H]7Ia
moto	cV:R?H7
motor	_J57JYQ
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNFB8Ea
motor vehicle	<PKKaMY
motor ⏎	cP:=P=H
moulin	b7IP:5W
moulin ⏎	[COG?JX
mount	FFS@Kg0
move	2ZZ^5@W
move in	aOO>E:O
move out	HbT>VC,
move to	.SeTN<K
moved	XKHS9-]
moved in	fWI98HF
moved out	ELH]RI;
moved to	TQC;Q?_
movilidad	=cECTIF
moving	<ZbBETD
moving out	VZYE<L;
moyen	^EUGOM<
moyennant un	?DhNJOC
mq	_8NI?Z:
mq occupanti	aJLT:LH
mr	La4MPBS
mr .	7MN?=c]
mr a	?hJGZ=;
mr and	KZ7STW4
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	NV:[XG=
mr k	T[QGDI@
mr mrs	DWT5QXI
mr okafor	7/K?^Dd
mr osei	P@?Z8K^
mr p	LPC>YKS
mr r	DYL^QG9
mr rawcliffe	eKKA>Q@
mr s	UPFNWD6
mr t	_K?DN@P
mri	=>MEZLb
mrs	OKATaNB
mrs .	MLNGS<V
mrs a	MKG7aBP
mrs adeyemi	BLRIdL7
mrs b	]AM>REO
mrs d	V>AEQd9
mrs e	GLX>aL@
mrs f	>BRDaFQ
mrs hale	eFKD?5Z
mrs j	UYT=TT)
mrs m	cHMGFKB
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	STRKNO>
mrs winifr	9aHTaC8
ms	Dd2FV9W
ms .	RPLS?SP
ms a	nHK>:J>
ms r	@@9LLLf
much	UM;FVQL
much .	cFB:aC1
mucha	NV=IRVT
mucho	L<JE>ZU
mud	Y<I>WMO
muddy	TBM;XTS
muebl	d?71I;U
muestra	SDL?SGV
mulder	R?X8?Gg
mulhearne	fY2_;0/
mulhearne ⏎	^a:T?7A
multa	aGA=TKN
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	lQI8G7J
municipal de	bBBB;DX
municipale	JR?<Y@O
municipalidad	dY=?F=0
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ=
municipality	[HJ<RDN
municipality of	U9L?TF[
municipalité de	@^IHVKL
municipio	8F??CGi
museo	JZ2QK4W
museo della	O_FG?EL
museum	KeGL<<L
museum ⏎	;]AZ@EI
music	GNa<L8T
musica	8>W?ZXH
musikschule	aa@GO>&
musikschule ober	Z>YX<K>
musique	YH^FDL>
muss	Y&jG@W<
muss am	dEADRM=
muss bis	a:d==@9
muss ich	Z>ELEMT
muss uns	I;cME[:
musst	aEN;8BY
must	i[V2"SF
must be	rPG/2KI
must come	;fDMEJE
must end	@ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	WMZL:5J
must pay	REOVCa7
must reach	T:d;6@O
must receive	?JaGE[G
mutua	;WS8a;L
mutual	LaWNG;;
mutual bank	PG^<<DQ
mutual insurance	JdFC<L9
mutual ⏎	DcJ=YJ6
mutualité	@AHXaL=
mutuelle des	GaFLR@L
mutuelle ⏎	X@FYJJ?
mutuo	E<O;TH^
muy	aQLP,RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	[L^EDD8
muziekschool de	bRWK=F=
mw	Oa0L0TS
mw .	Qa0?3TV
mwst	dBC/VH?
mwst %	oDC<8DD
mwst .	NPM<XNB
my	aVB">LS
my account	j=S79E?
my door	i@FE@@E
my last	?aFD?DU
más	h7SRBK;
más .	KIcDNIG
más iva	@XOMFNU
más tardar	e1Xa"=0
más tarde	W^IM5BN
máximo	RFZT8FR
máximo de	B@UYCJZ
mängel	BeOW?A:
märz	>MXFKMU
märz .	LNPWG@J
märz bis	F8IWTG[
märz uhr	D>JDYD_
märz und	@FaA=WP
märz ⏎	N0><1Zb
médecin	M>?H?Wa
médiateur	F?]KIIZ
médiathèque	H=?=5>j
médical	?W<>FCa
médicaux	?bIBOIH
médico	M[L_:G2
ménage	g@SAIG<
ménage de	dFIECHE
même	WNf4J<B
même .	U]WF5I1
même durée	EKaONPI
mí	b9MFQJ<
mínima	C@HLPMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	R185TUW
möchten	CVg;5B2
möchten sie	-Ve@=C%
möglich	QQPF;FX
möglich .	^[6N4OJ
möglich bis	<6cD]Z;
música	>UTFQDP
mühlbach	WGJJ@N[
müssen	5QTMT7W
müssen nicht	2:BTaIa
müssen sie	FL_6S:F
müssen wir	Ya@E<IQ
müssten	di0BAI6
müssten wir	_]<FEK?
n	@gBLUDI
n .	B^ESSQ?
n :	L@KaBNV
n a	V8FZUD@
n b	]VJLJN?
n c	_6KQUJ=
n client	]EUY=B?
n de	HWJ;eC6
n g	L?G9]GU
n rue	_INB9KQ
n v	RQJa7U=
n º	AmF9M?H
n ⏎	KlQ7I>I
n'a	L_INFR@
n'a pas	Sc<H=UG
n'avez	CL1Pb=X
n'avez aucune	MD?XNK[
n'avez pas	nERC2H>
n'avez plus	??IIfM>
n'avez rien	%W7PcAa
n'avon	aGG[5LC
n'en	M9cFGT9
n'est	Nc@L<;X
n'est pas	aZGO,@Q
n'est plus	N_SIBL;
n'y	EhFF;J8
n'y a	?iBF>J9
na	MIK^SE/
na de	VVM@NQD
na het	[8GL]LD
naam	bdX0;6/
naam :	QgEIEH5
naam van	WZIGLK?
naar	Z(WRDYH
naar een	_DEJXM<
naar het	VTO]=I8
naar ¤	<EdLGNI
naast	aDECFJU
nac	YaIG:FJ
nach	SS@8MXQ
nach ablauf	X[DGCJ>
nach bekanntgabe	aA@ERL?
nach dem	TL=H-<c
nach den	6MaCMHY
nach der	A7WTZGW
nach rechnungsdatum	aNOMAOL
nachforderung	XRALTJ7
nachkontrolle	XETWHM@
nacho	L_6DYJS
nachricht	?;nG<L;
nachrichten	CNOS@M[
nacht	HWENVY0
nacht ⏎	QUCR5[=
nachtvissen	9i?@:G?
nachzahlung	Z78d64-
nachzahlung ¤	V=<[E8;
nacimiento	;XLDVHM
nacional	?aH?@EK
nada	"@ZSwEA
nada .	>GG]aOJ
nada :	23l:bD6
nadat	gEKLBNF
nadat deze	cJILENJ
nadia	DY;6a7V
nadia ⏎	dI>EWL=
nadie	RXV:IGJ
nadien	ZYHI:MO
nadine	TSRO?LL
nadège	KDFa3Z=
nagpur	O?NURNX
nail	k:V>:A?
nair	HMO?BQa
nairobi	g1DV5SB
nairobi ⏎	e9HZ:;7
nakagawa	9QOFaHI
namaste	ZdD9<68
name	2d69>Nn
name .	Re6CSV2
name :	*_@GHGa
name and	a<B?9Ae
name for	;=JDGaa
name in	8PG>>Fh
name is	Si8JCD>
name of	V<J@YEZ
name on	aPN=9QJ
named insur	?[GaKK;
namelijk	AcILHJ>
namen	^@BTSHB
namen het	Y@RMCNT
namur	OSQ6X?J
namur le	WA>G^MD
namur ⏎	PLO7ZAM
nandakumar	STJ]6@A
nandakumar ⏎	UUK^7A6
nant	TELYRH=
napoli	COCCIIa
nashik	==GaSDT
nashik ⏎	>@JaUHH
nata il	YWGOIF3
national	F[=O5GW
national insurance	>GI_ELY
nato	OSA;5D^
nato il	OSA;5D^
natural	rQFJ*A?
nature	]=IY8IW
nc	aAHa8JC
nct	PcQIEF:
nd	^F>S:MH
nd february	N=QW:SQ
nd half	cFJ?RD=
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bCLGGEM
nd payment	YLMLTI5
ne	MYF9UFU
ne le	ZKZA=IJ
ne pas	7@XVhIE
ne pourra	Xa@DBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	DI<;_KX
ne seront	Fb@KZL:
ne sont	aVCHMG/
ne souhaitez	F;iNKBE
ne vaut	hWHI8LD
ne vous	1N9UhRO
near	E-9O23r
near you	:0>599r
nearly	5hUF(Y8
nearly over	@eWJG??
nebenkosten	[A5X<IW
nebst	bEFZ>J7
necesitamo	OVM[C?:
nederland	VXVT3GK
nederlandse	R[?JDJS
nee	waA6%?4
need	@HLJ^SO
need .	'70[_aQ
need a	OF[LAaA
need by	TGBAW?V
need days	O:dMHKC
need do	3E[UKIX
need it	i<M8GBM
need not	7DBQd?R
need the	YNV>7YG
need this	JTI><Ga
need to	1RPOc)W
need your	MKS31[U
need ⏎	Fa=X<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	UUD@5:^
neem een	UaHMHK=
neem uw	DBUK@Ha
neemt	a9=BaK9
neft	=JMcGKC
negozio	Qc8X>Q<
nehmen	3ELaeC4
nehmen wir	E>QcLE:
nei	@>AA[T]
neige	B:Y:TAa
neighbor	OCPG<Cb
neighbour	L,6Q2oN
nein	_F^I>L4
neither	i<B;KDL
nel	G;iGMGR
nella	GH[?[?N
nelson	<;bX?UJ
nemen	L8aT_=1
nemmeno	Ih;J@J@
neo	hF<H/7N
neo ⏎	bVAQ>@7
nerea	aa@@;II
nergen	HF5B?gS
neri	JVBc:A7
neri ⏎	JEHd;B;
nessun	9RC8hW4
nessuna	@QHIXaF
nessuno	?1[@QCa
net	a(<~;1)
net days	k=K1@F7
net pay	6EKi9FF
net payé	?JLR=Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	G?CTXAQ
net ⏎	e<Bc;>*
nether	eBP<=HO
netj	>RLZCJ[
neto	I=Qk0<7
nett	PLL^WK<
netto	M(9|"-J
netto .	HJRD?Ka
netto in	;DJKDI_
netto ¤	9ACq1@3
netto ⏎	K.3xB=&
nettoyage	b=MD7FL
network	5VW<QZI
neu	GYNWC^4
neue	6XL.LJa
neue jahr	aKUECH7
neuen	=b_LD70
neuer	ARI@a;W
neuer kontostand	ADCF@Jc
neuer saldo	N?E6VCV
neuf	ROE;^DB
neuter	]KFD:IU
neve	I8ZA<B_
never	X@IO7Ta
never ask	@CNd@CW
new	DMLAHcU
new addres	I=ZKVJX
new agreement	EjGMLN9
new amount	.:B]a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]HK]K0
new charg	OJJJZM<
new customer	A8RCAk:
new deal	Ll<;79E
new one	NYWEE;I
new ones	8g@H59S
new payment	a@W>ILE
new plan	C^NKWK;
new price	FA[C[=K
new purchas	gMLL9OI
new rate	K7]k1=8
new season	HaSF@Q<
new year	HA^3?gD
news	J7DgP:W
news !	3UCZXa2
news from	HTFVC6W
newsletter	=C^QBZI
next	JLY<HCa
next .	Ma;JQLD
next bill	TU?LR@3
next check	<XE?UER
next day	7LZG;AW
next door	U?<O:U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	k@A?CD>
next meet	IAGBCCg
next month	XJT8DCT
next on	JP8C]CS
next one	EEaTEQL
next payment	a-Q_6:I
next premium	^:@WQN>
next season	:;ZJ^>Y
next service	.a85H?Q
next term	FaPC8EI
next test	AmEGFE1
next to	O>FVBWV
next visit	J=GC=Bh
next year	BSb?VA4
next year's	X1YJ:C_
next ⏎	4GLN@Bf
ng	YQKT@HP
ngozi	:[C]JT3
nguyen	?iPVM@5
nguyen ⏎	F^aEJK6
ni	Gn.MUED
ni ⏎	@INcIK?
nicht	@JXHZ7W
nicht !	@MUIZI<
nicht .	'R3:h9q
nicht ?	Q9ST?VL
nicht ab	M=VC@A[
nicht an	b<FIaL;
nicht auf	[XWC?M>
nicht bis	n)a=,F"
nicht drei	ZEaMEN5
nicht ein	SQ@USI=
nicht eingegangen	iEKM;NJ
nicht gezahlt	XF<LYNG
nicht kündigen	ISdJIF6
nicht mehr	+aU>e@C
nicht mit	U8IGOZU
nicht möglich	bAOF;[B
nicht nötig	Q]4L8JW
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNLOB
nicht tun	3ASYLE[
nicht von	OnU<*?"
nicht vor	Y38X-Ca
nicht zu	-EOAeDY
nicht übertragbar	>k=BAA<
nido	b;A;R<;
niemand	K67eGCV
niente	2NVaXTA
niente .	00TZP]O
niet .	L^;J1Aa
niet ?	2Fd_B8F
niet af	Pl0I=JE
niet betaald	y168'IM
niet binnen	bCEGFJD
niet dan	eON<-CQ
niet door	Jb4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	ZWFU;KG
niet meer	>c72k?A
niet naar	LEFcKK8
niet nodig	1WBVXCT
niet ontvangen	hJKI:L=
niet op	eT6MKIO
niet opnieuw	M]XC7IE
niet over	6GS?bMU
niet te	">?Ve:i
niet thui	@==9;Ek
niet van	[@BHO[<
niet vanzelf	ZfBE<J>
niet verlengd	<m2HaH1
niet verlengen	>8aIPHW
niet voldaan	fDLG>KB
niet voor	IaIBUH?
niet vóór	^<_3B=F
nieuw	3b>R@S]
nieuwe	=RZCX3M
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@B;d
nieuwsbrief	<RTLFHX
night	FX>?Mb@
night .	Ua?=LOK
night before	F=GCACh
night from	GCGE=_T
night in	<RKIB]W
night of	f2E8@V@
night ⏎	KXUQU5B
niks	8SaN]?6
niks dan	D[QEVB5
niks voor	?:XZaM>
nil	"7AP~6C
nil .	57G8iHQ
nil ⏎	/MGVu:+
nimmt	a5aCF>Q
nine	ATG?TA]
nine month	>QUZKIE
ninety	[E^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJT
ninguna de	F=fMLOE
ningún	2i.NSBZ
nino	TOMN:6W
nino ⏎	UNQT@=K
niño	8OG?aWP
nl	@@IO_PQ
no .	C]DRS=T
no :	LEUNJ;Z
no abona	RD<=dE?
no action	.>>[aBW
no card	]b2F6V3
no cash	b_G:3Q5
no change	GbF<@R@
no charge	?;IY(Ze
no claim	T?8<XAb
no desea	E9bJYK?
no earlier	=bIJIFG
no es	R;M@8@h
no está	CBI?]IW
no esté	^DKI=MT
no exception	gAC?=K>
no exit	Ha=O_F4
no extension	BNOH>Q]
no fee	K5C=S=e
no form	60ka8HK
no further	PT>Oc>0
no gap	SO]MJF?
no good	4HBBM@g
no habrá	8C:@JFl
no hace	5M?YhAK
no hacerlo	ZERK:MT
no haga	7;bBcE=
no hard	:<mGUE8
no hay	BYL?cGG
no haya	ZKWGKG;
no hemo	f9KF8KZ
no hurry	aCIY@I9
no interest	VWJB<[A
no join	:<?HDk;
no la	>^RPWH7
no later	a2lV(>;
no le	8DF[iC5
no lo	DTadPB%
no longer	FcEKc3-
no me	cUPE=D:
no money	a3DZ-WW
no more	TX46a;)
no más	c>IM7AQ
no need	0J@_Y?V
no new	9HLf;CL
no nos	SIj;8E.
no notice	5_PJaJ7
no obligation	63I>:bZ
no paga	kF?B7FU
no payment	FA<6aOZ
no podremo	>MD:=>e
no podrá	pD;G6K9
no problem	::S@[]P
no puede	S3DT@G^
no quier	<A^JG^F
no recibimo	SARB9Ha
no refund	N^R4Z;B
no renovación	E7fLIJJ
no reply	H=cWOJD
no responda	9WTZFI@
no school	<;II@?j
no se	Hj.^Q<B
no si	T1aEVH<
no signature	P]NFXH:
no te	>AP5VYV
no tenemo	Y_BE?IB
no tien	<8VaUCR
no tiene	M.6hQDR
no volveremo	bIHKAMH
no ⏎	P^CYP<1
nobody	;PJQ^RH
nobody has	4]WIDJR
nobody will	:a?ZWA:
noch	e_@4E9I
noch .	aBBVCM:
noch bis	*iD,aJA
noch einmal	fPO<;IC
noch immer	W>>B8J]
noch nicht	a8T;0DW
noch offen	S?D;YG7
noch zu	iJJB=KD
noch ¤	_4=MQ65
nodig	;a;LI=Z
nodig .	ANJRT?V
nog	tS=>L83
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJXF:
nog niet	~J8:"C.
nog open	^AL=TB8
nog steed	YZLLGM>
nog te	V:N6SFN
nog tot	S<WAQDX
nog zes	V_7L>HV
nog ¤	j<;RDE7
nog één	a=<N]NL
noi	<;ZWUHa
noi !	T@JIYHE
noi .	G9C]VJS
noir	GP[YQD?
noleggio	MCT7W:W
nom	UeQ:0I@
nom de	eIYB:FE
nom ⏎	T]RMKN@
nombre	j]C2":T
nombre de	[XE<4D]
nominat	AJMb?LK
nomination	@I>FEAh
nominee	?_IDDMQ
non	VTIPON:
non c'è	J7c]CF7
non ci	84dRMPU
non desidera	Y;OLXME
non deve	&,SaXVU
non devi	<6>aaX@
non ha	Pa?D<MY
non la	FRcI;EB
non le	L[@G>^A
non lo	ZEYGRE;
non occorre	<>QUaJ?
non oltre	k?QJ=D8
non paga	U?C?4Za
non payment	XQ7H;Ma
non più	P?RKZKB
non può	ZFLH:LX
non refundable	Y9VEWJJ
non risulta	nDJH5MG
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
nonostante	hJII?NH
nooit	QaMJDA?
noon	JMW"-Xa
noon .	8]K?7XR
noon on	JPa4IaD
noon ⏎	[>K@<QU
noor ⏎	_D?LWJF
noord	ILEaJ:L
noord ⏎	KRIbPB3
nor	^@9<ZGG
nord	JZKV:?P
nordlicht	@_?T;AZ
nordlicht versicherung	DXBE:K^
nordwest	P<E9XGa
noreen	]Y8W33J
noreen mulhearne	Z_KA>F9
noreen ⏎	UN=_:9H
normal	>3FFNOp
normal .	KSF?MC^
normalement	L@DOBLb
normally	E7Fe9a9
norman	O@E@X>X
norte ⏎	L@Q;KF]
north	CHJAX<]
northbound	aKNJELQ
northern	_C?a(;P
northgate	:DW8?Ua
northmoor	_INDU;M
nos	H9UUP=a
nos ha	[55i2C5
nos lo	Ob>CWL=
nostra	JMCW4Ia
nostre	KPDKaLD
nostri	VS]JAL?
nostro	eLC3QD>
not	[OIGJ^?
not .	g9JA9MT
not a	%OBWWMf
not affect	BIDKFLa
not an	BQKK?aC
not attend	S>I?SDY
not be	CZ7<UXQ
not been	aSD83AW
not cover	gVVU(AH
not drive	X9GC@Li
not even	<bSKLI?
not extend	Vb>OLN:
not for	6Yp<,G#
not go	bAHU?G>
not had	aYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	VS<O2WG
not less	J?lNHM9
not make	6<LVUKa
not need	;a1SX<J
not on	JZ>EART
not paid	w6:O*9,
not pay	1D>>xC@
not reach	n;GQ;L>
not receiv	oKJG6EH
not renew	Dw'ITA%
not requir	W=JH_H=
not return	lFLBHB4
not send	9@FQmFK
not settl	WLLJVJ?
not take	;GJWZNV
not taken	<hFRCE5
not the	XUJZ6B1
not to	JIM:fT7
not transferable	EhKI>??
not valid	6EDDAeN
not want	K7lMCM;
not wish	R<cNIN?
not yet	aQIJADO
not you	:OLbTEB
nota	W<>i>6F
nota .	e=UF:LB
nota de	LCBZUC:
nota di	+CCoHH=
notaire	d@<O4OL
notaire ⏎	VCER<SQ
notarial	Q>L>_AG
notariskantoor	RCD9FZ[
notary	4OIX@Ta
notary public	@THKIGZ
notdienst	B[R^@L6
note	BXULT/N
note .	]7Z6;Hb
note :	L@WJAWY
note cn	9EL_XIA
note d'honorair	S5A?XIQ
note de	??E^IF[
note ⏎	FW?aFBN
noth	"GJB~Dc
noth .	%QN>cUT
noth and	AYbAJ;?
noth else	8P[FeH3
noth for	&.>9o^S
noth further	F:J<cKW
noth has	^XS]3@4
noth is	(AVJ^Cg
noth left	?8LCLJj
noth more	6Z:NcJ9
noth owing	4EM>aJY
noth to	"8ILkDe
noth we	?XWWKM<
noth will	6a6G^EJ
noth you	;6VaFGZ
noth your	eQ1@:@V
notic	@fJJOLC
notic that	C[IOVJ;
notice	R:bBI@_
notice .	EBH?IAk
notice :	7DR>abS
notice about	QaPF@J?
notice before	a3QK>Ga
notice by	<5qMGB=
notice date	S?IATJ[
notice for	h/7CIJ_
notice hw	aKNLKOF
notice in	a.WAbG?
notice is	T0g?GGS
notice must	8ReJHK:
notice no	M@ZBZHH
notice of	X1XU@=_
notice on	6[]HVE<
notice period	ISVNJN<
notice that	YgL;5D@
notice to	R9HER8d
notice you	<X9BdDF
notice ⏎	hBQW'0T
noticia	TB]IIN@
notifi	I]aGAM1
notifica	]UEF>LP
notification	]TAHEZ=
notificato	m>SD6G=
notificato il	k@JF:G@
notre	WZ2"k:@
notre compte	^JF8TKE
notre faveur	^DB/YI:
notre rappel	CFFDeLC
notte	^EOC<JT
nous	ZKUHL2R
nous .	?GKDcCO
nous a	aAI=IEJ
nous accuson	BCPEcN?
nous au	C4nGDML
nous avant	9>aCA>a
nous avon	BS1TLCa
nous devez	=JIKSN]
nous est	9RO@eK?
nous faire	cFD;2HX
nous l'écrire	@=kLFNE
nous la	HDMV_A8
nous le	LaP_2O-
nous n'avon	aGG[5LC
nous ne	E]L2S>W
nous parvenir	U6d>8RL
nous régler	gMEGDKJ
nous somm	M:WD]=P
nous vous	FTCq07I
nouveau	>OGXSAZ
nouveau solde	@FLY1Jd
nouvel	S:JE?Gd
nouvell	4OiHNE5
nouvell de	<KhLDH8
nouvelle	2QXK8bN
nov	c<&HNGU
nov .	X=9UIQN
nov :	cHL6NA;
nov and	]M>OOG4
nov to	U;JH=aG
nov ¤	k7G?T7%
nov ⏎	EJ8KOSX
novanta	@EXKDNZ
novanta giorni	@EXKDNZ
novedad	7X^KFJC
november	iK4b>B?
november .	?U.]VX@
november :	V5G]L?L
november and	P7F]J4Z
november at	A:DHIVd
november en	aC@JXNB
november haben	f=DR;A1
november is	bMKDSC5
november ist	U??W5Ka
november to	BVLa@D@
november und	f?9C<LZ
november ¤	p@I.=TA
november ⏎	RbM=J4M
novembre	d4>PS>>
novembre :	IIS>^KD
novembre au	^KXI?MF
novembre e	WD=CWKT
novembre et	NFH<NJa
novembre ¤	X@ORI>9
novembre ⏎	[=Q^E@7
novena	?@SLDIa
noventa	P>_MELQ
noventa días	PBbNIO?
noviembre	kJ4KP@C
noviembre .	[@G>?I[
noviembre de	_?GBMHP
noviembre y	_E9F]M9
novità	KAcNHME
now	ON>9V^J
now %	9bWCABO
now .	XYDOI=C
now :	5UC=iH=
now clos	5@W;mG;
now due	gEL;BIP
now have	LBK:YR]
now runs	HPAK<K]
now ¤	?a80Qd9
now ⏎	bCX<@GU
nowak	OKI9^GT
noé	]]TA9E6
nr	NgKS;C<
nr .	MeLR=C?
nr :	MaOXFM:
ns	:[V^PH<
ns .	?HV[VNG
nsw	RWNDRJ=
nsw ⏎	IZQFUK=
nu	QWR1<PR
nu ¤	JJFE=Gc
nudge	ZVEC?FO
nuestra	QJGXI@R
nuestra consideración	SUKZ=M=
nuestra oficina	M3Na6EX
nuestro	_Ua1%=Q
nuestro :	UPOJ>OV
nueva	SUT3JJM
nuevo	?DZA^LN
nuit	V<U@H<^
nulla	"VGUpXE
nulla .	8S:OW]X
nulla è	;9ECjIN
number	DS:6,]v
number .	=HXH0fQ
number :	5Z@78Bx
number and	J[?;9XN
number by	^WAHD?F
number ending	gYMI:HA
number of	ScH[7C3
number on	SFAa0TL
number to	;WS=@@a
number will	9TA@S^D
number ⏎	aFHL5Ab
numeri	V6b><>I
numero	NMP2NMS
numero del	@NVHCKT
numero verde	B4R=KV_
nummer	Ge<KI=P
nummer ⏎	=SGEYHX
nummerplaat	[^@C7H?
numéro	;Nb9>?_
numéro du	IVTF>FT
nun	_:BQaA5
nunca	F><WeJ?
nuoto	:RB<cGS
nuova	2n:PWA/
nuove	L8eFNI;
nuovi	85WDaH]
nur	<XH'Fu;
nur auf	GdBJBHD
nur bis	5LO@1bI
nur die	d[>L<LC
nur für	278Okd7
nur mit	R=YKBCa
nur noch	6jG?=T7
nur zum	]AYNDN?
nur ¤	K:>>AeC
nuria	hZE8H</
nurs	hjE<&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	CZ:3a7M
nursery ⏎	=Q>5]>_
nuts	[EK>;[K
nutzungsrecht	LTC@WIM
nutzungsrecht an	6PHE[LQ
nwosu	XDD:TOV
nwosu ⏎	UGD;VAa
nº	5aLCG@^
nº ⏎	@UPMSDT
nächste	<YbL80R
nächste abbuchung	DFeNEMF
nächste hu	Ua=?;HJ
nächste wartung	=gRB:I:
nächsten	(Ch^AEV
nächster	b=TA<CO
nächte	>A>Ub=S
nämlich	da8D>K7
né	X[C8*>V
né le	aSD>2EQ
néant	6AJAgLX
nómina	4?B^eCH
nómina ⏎	EDMaFJO
nötig	Ec2V4FT
nötig .	Ec2V4FT
número	9UKK+da
número de	^GXD<MU
o	wPR;)FC
o b	E7KHGKe
o con	iT>G>KC
o en	uV?4,G2
o pec	C:iMDMB
o por	fQP;1FJ
o v	hIAJAKJ
oak	m4T<#Fi
oake	QUL]GL>
ob	EBW;:Ab
ober	YTXT7I;
obermoser ⏎	[[6=KDL
oberwiesach	FG>KSMb
objection	kSH@;E2
objekt	O;<>_GN
objekt :	JDBEcI:
objet	@QQ@aBS
oblig	aP9:@CU
obligation	;GF:GaS
obligation .	7;HAOT_
obligation to	C>PHHf<
obligatoria	@LPCXGW
obra	KQ9OP3_
occorre	9PUS_H7
occupanti	^IJS9KF
occupanti ⏎	aJLT:LH
ocho	Q@[GBH[
ochoa	[_BJ5;I
ochoa :	fIMD;I;
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYRH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>a
october to	GWEWX<F
october ⏎	>a:B0=W
octobre	dCK[;NB
octobre .	T@WGVX>
oder	vJU)"7Q
odette	GOF:e;7
odile	XNF>VBF
odile ⏎	LLD@XHT
oduya	<YQYBBV
oduya ⏎	7fW]GH7
of %	VRZR(QE
of .	VORTD8I
of :	OcEUW>-
of a	UU^J:LA
of account	E=S9hJF
of addres	I_HM[M<
of admission	DCNJLLa
of america	KaMNML=
of an	I:WMLM^
of any	G=XC8Fa
of assessment	U7GWPIT
of august	QJH[:IT
of benefit	;CN[<N[
of birth	>XJC>J_
of busines	aKBU:B?
of cancellation	YM@@ZL;
of charge	9FTXQ4[
of commencement	RNLKZO>
of completion	aLMM8IV
of contract	FcENKJC
of course	_GCJ8EV
of court	@GMaAMP
of cover	,tU9>D)
of date	1tFJRB"
of days	X<]MQOA
of dec	>GNhHC:
of december	N.9VTFZ
of deposit	8EKYEZY
of each	GW8>a?N
of employment	D:K=GKl
of eur	a?H<BZ2
of expiry	9|GHDH"
of fine	aBNEUGA
of grace	aJJH@MH
of india	D<JSTLa
of insurance	InCA?G3
of interest	5a[6=GZ
of invoice	cBSI3EV
of issue	9]Q>HH]
of it	TY]JB6E
of its	OO^J?JK
of january	IDL7i4S
of job	?QIHCaL
of land	G:Ka;E_
of mail	@bYC@FD
of march	6^1TZTE
of may	7L9^U<X
of month	>7a_aI>
of motor	>QG@SF^
of mr	NYW:V<E
of my	W;F>ADe
of november	CSEaT;K
of october	SFWL@JY
of one	V=UA4g4
of op	aXGR6G7
of order	?BKBZG_
of our	=@UU@ZY
of payment	CJOUe<?
of port	MBHOaGJ
of premium	UaID?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	>;:@KJi
of revenue	ETK^aI/
of rs	_C;S[.0
of s	[ROX8@@
of secondary	T7F@><a
of service	T8RCPIX
of shar	a?GV<C>
of six	ONPGR[8
of social	>OLf;J;
of st	V:I6]8A
of stay	HiKLJB6
of ten	B7VG^a>
of term	?]_GHDA
of that	_RVSRI+
of them	^CY8KHP
of these	CdOVIA4
of this	LKE+MW]
of twelve	?RaaGD<
of u	G9lLHM:
of up	JON;MM[
of us	R'lbA1F
of use	8HPD@Ad
of via	a7]HAX<
of which	aXU=CGG
of work	aFK.K;T
of year	;UF?XFX
of you	aD]M.7Y
of your	D=JRhJM
of ¤	l2C=Le>
of ⏎	UQ=B=Qa
oferta	FJBGKbD
off	=CT/T{>
off %	fKVO=KH
off a	9N?6Cm5
off and	Ic4GO>H
off any	H=aHF[?
off auto	Q'dBa:1
off by	YFLAYE@
off for	UA<I3[a
off from	A>LXER_
off in	@QfH:@I
off on	JE@3V]V
off peak	@NdDQ<4
off so	[a=a0G=
off the	KOZ7]N:
off to	RJ=<a5H
off your	S.W)XgI
off ¤	<WC]>[:
off ⏎	3SJ;Rg>
offen	rB6AE;G
offen .	YS<QI=N
offen :	lGE@:K=
offen sind	fK>GEMD
offen ⏎	^EHBLI9
offence	_aHIF?C
offence .	MeGKDCD
offence :	jGIIEK=
offener	IVKBaI8
offer	G>/KAtG
offer .	=OGYE^9
offer of	I5ISD?h
offer to	hK54I-S
offer you	X^A<=9U
offert	,R@HPm=
offert .	J?CDPaM
offerta	HW7OF^<
offerte	"K52HwP
office	RFOZQ0R
office .	NiA<<:Q
office by	ZL_0I0K
office clos	a<RAPEL
office is	a@RRCBG
office notarial	OFEAaA?
office of	RJEXN>N
office on	7:J^]EJ
office or	gEMH=KD
office visit	YGO^>O;
office ⏎	QL=KQFW
officer	;,MHHka
official	6LH>aXU
offline	aa:MRL@
offre	=BU;Qi2
oficial	P<AQZGE
oficina	F[@S-=a
oficina de	LVAR8ES
oficina o	aTP>@J9
often	R?aAZG=
og	R97_CHZ
og link	Q=9WJI]
oggetto :	HWRMTO6
oggi	Hb??<AV
ogni	L^ACT;T
ogni anno	TI@KYNa
ogni momento	M?HKRL^
ogunleye	=KIZEVO
oh	HMY<D9b
oh ⏎	P:SJVLa
ohne	dfG85JD
ohne abzug	sEK3.>Q
ohne dass	Dn5JFK:
ohne kündigung	GBmF9I:
ohne unterschrift	R@XJNLU
ohne weitere	nG@J8LH
oil	>6BNaOQ
ojo	LTJE_L?
ok	S7CaNHH
okafor	DMH+Z7a
okafor ⏎	?OF5b=S
okonjo	8ZAJaBG
okonjo ⏎	>dGNLE=
okoro	J]FC=@P
oktober	LM<[TIJ
oktober .	M_ADUI;
oktober ¤	RDH@]MC
oktober ⏎	MZCB]C@
ola	QIIB=Gc
olave's	J<I>YDa
old	=U:WEHa
old .	HQ^LKU9
old card	L.HGAGp
old one	8=IbP:_
older	;_NFE:R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JVOHW
olive	S@?ZX>F
oliver	8@JZ8Gh
olmedo	_AHN@GQ
olmo	GO7XF=a
olmo ⏎	T<CYC@U
oltmann	CaYCTJ8
oltre	p9UG@C.
oltre il	_B[NGF;
oluwaseun	R4><YL_
om	C3e5??h
om de	T8O?cI0
om op	4>h>PF5
om u	V9ZR4AL
om uur	QRBI)9a
oma	H.5W4:j
omaggio	JCPXVH?
omar	Ya7VDF?
ombudsman	X8R_PI4
omdat	E^D>NWR
omschrijv	CNUU^I:
on .	FNHKfAD
on :	4KKR^KV
on a	J[UBQ?M
on account	g?FB@>W
on after	S[QBQ?5
on all	:;LNBh>
on an	P^WLJM=
on and	P?NR<5c
on any	EXJCCa@
on anyth	R5CW;XU
on apr	8SM^QKK
on april	.]IcEIK
on as	]63UaFJ
on at	G@OHVQ^
on august	-]9VTDV
on by	F6SIUA_
on continue	Q?aJFEB
on dec	IH7Na%S
on december	M/F__(T
on est	W?HVAHP
on feb	IXC6MPT
on february	KeGAM6S
on file	?Y_P,CU
on for	B8y@T6"
on friday	?S]aV>.
on from	K3WFGZa
on hold	56D95df
on it	>_70_MH
on its	)K^lX/"
on jan	RTR[NJ.
on january	;R0TiDR
on july	M5MaI<Z
on june	R_W?.PF
on last	bEXFDNF
on late	VJLO:IV
on loan	4UO97Ff
on mar	ZHS8U;O
on may	"T[H]BV
on me	Z<JGNBP
on monday	U8VBX<T
on my	e[DH2CC
on n'a	c[I?7C>
on nd	EaQKML?
on ne	N[EC;FY
on new	Ya@JJT9
on nov	LJ9ZMGS
on november	UL>bBDB
on october	URIN>9X
on or	U;Vi9>M
on order	JHLDGa@
on our	VPB-YSI
on repart	H3oMJMB
on sale	ZXE33c7
on sat	H1Tc63U
on saturday	::fd)NL
on sept	ON8D[FW
on september	QQa=3=T
on st	NM]XX;(
on sunday	d7O:2J]
on th	7[^^XE>
on that	L[XX@B6
on the	bNBDQ9T
on this	8i46V:6
on thur	LAL9MGc
on thursday	Q9XUO1Y
on time	eCJG7FY
on to	E_IQ^:.
on top	_?Ra8M:
on tuesday	RAOa=7X
on until	HJWDdI6
on us	',DFTz0
on vous	TRQX>RB
on with	a9;C7Ef
on you	fCOD;DN
on your	Rg1YIA3
on ¤	R5gFVE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aZhII<-
once .	2NOgLDI
once ?	gGIJIOC
once a	OS>=XDP
once it	hXF9>C9
once the	OZ]D+ZA
onder	d:a?KG7
onder vermeld	gIJB>ID
onderhoud	OSU@5AX
onderlinge	]_O94?P
one	^VQ/@b9
one .	CGXIa>S
one :	HY@DBD]
one ?	DC3@:De
one and	HcF=C^5
one by	^>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	JOII]O<
one from	<aUCRDD
one go	bFLBQH>
one half	UUSKJR=
one in	geQB3D-
one is	MVA]<>D
one month	a6LFAJZ
one month's	MJcITH;
one more	IaaKC;=
one of	W[C]6].
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeMQV#
one ⏎	W6D:PaJ
one's	^9Z5M:U
oneri	JHELaJK
ones	@k6,XNB
online	PS=H9Q[
online .	^W3P(WP
online at	ReKJEL>
online by	]1S::XQ
online from	MBL_HV:
online or	Tj@<1@M
online ⏎	FEEc>CV
onlinebank	=EMB?Gg
only	;S@.:zN
only .	S8T(>hV
only if	YIH?W<R
only need	4EH<>hZ
only the	M9HC[Ha
only until	=aDHFUH
only ¤	;DI7Dq2
only ⏎	?P;7RQZ
ons	HOSIM:X
ons .	WNW@8F[
ons binnen	^>TS3Z=
ons dan	PaMTDJ;
ons een	A9VHbKA
ons genoegen	aGZI?JB
ons kantoor	aEKL=MU
ons niet	JAW[IL@
ons weten	@<aHGKO
ons ¤	ZFJa:I?
ont	LJUT+P^
ont été	Q=NT3Ea
ontario	UaJT@E9
ontvangen	;K4Sj?O
ontvangen .	OY5;aFA
ontvangen dit	nIK95LC
ontvangen op	A;N1hEP
ontvangen van	7EK?kF=
ontvangen wij	@SYB?IS
ontvangen ¤	<JHlEEG
ontvangen ⏎	RK=Y77U
ontvangt	C3QrAC3
ontvangt dit	7JKgEMH
ontvangt ¤	<JEg?IG
ontvingen	T8F?YB8
onze	cHQ08XS
onze monteur	D?WLCJ[
onze reken	wBC.<F;
ook	aYROBJ+
ook .	QbBH6DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	TVHQ2OQ
oost ⏎	ZT:S6QC
op	7HCTY6i
op .	?IM;hJD
op :	C?TTNYM
op ?	E^E[GL;
op april	HCaX?CR
op de	CMS0a2T
op december	8O07a6j
op dinsdag	@VQJRBX
op donderdag	O;ME<Hb
op een	6=NaTYO
op en	U_AA<HS
op februari	KbOIO@@
op januari	DK?SZ9[
op je	D9TO]E9
op juli	:F]_=JO
op juni	CMRI>IX
op maandag	U?SIAYH
op maart	B]OT;MN
op mei	OO]LAJ@
op met	O[=HULT
op november	aCCIRLH
op oktober	M<I?XI[
op ons	APSB<G]
op onze	kG='=TV
op proef	E]NKHI=
op reken	UCI^A?A
op te	JCfA6E6
op tijd	ae5<YC:
op uw	"VRwN8"
op voorhand	?PcKFL=
op vrijdag	ZYOS7F=
op vóór	?MYB>E]
op woensdag	HOM>>Ea
op zaterdag	6@MUEWa
op zondag	:GXNXNT
op ¤	BN>[ZB9
op ⏎	RDPIS2L
opa	8^<BB=Z
opdracht	Z6Q@V?:
open	^DQ73ZT
open .	oLT?:>/
open :	P?7LVFa
open again	PQSA6=]
open at	:<EKYFa
open balance	@QD:><k
open day	TVa@D:E
open for	cU?H;EJ
open on	JCV;NTQ
open the	Te;D:W.
open to	[LJLGY=
open ¤	kEJ?=D@
open ⏎	lL[?2KE
openstaand	'GI>rHa
openstaand ¤	9MMGiLL
operation	VWOA<BT
operative	HLBV[@I
operative ⏎	PDG^AF@
opgehaald	[7F74<a
opgemaakt	@QFGTRV
opgemaakt op	O@BOCA[
opgezegd	S,RGbC2
ophalen	?VFVK?R
ophalen .	@aGNJOE
ophalen kan	9IM[;CS
opnieuw	RUf6'?F
oponerse	KBaOKOK
oponerse a	BBeOLOK
opposer	R7nNDM:
oppure	mW7K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	ALDa<G^
optician	8SN6bMN
optik	68OIaZE
option	YEMWMX;
optional	@AICYaL
optique	PN@STI:
opvang	YBB@UFC
opzeg	8MbJTM=
opzegg	<Ca;cF>
opzeggen	VLb@@B#
opzeggen :	?XOLCLF
opzeggen doet	Q@_OGOI
opzeggen kan	Z"fE<G8
opzegt	F2QDLE_
opzegt .	E9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YWJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	Y>aLFL?
opération	RHLL9L]
or	uWJ="SM
or a	VQLRY9F
or about	7:DaLBa
or after	*ARQ9Xl
or ask	dHHEELB
or at	V_E:NS0
or bank	^KNW?MC
or before	mDUi"/%
or by	W1S^4;R
or call	PaXF=A@
or cancel	UaUDOD7
or card	b3>?3UW
or cash	fEJJ?BF
or cheque	sCKE4E@
or in	W^TG<F>
or it	R-VB1]Y
or january	<>FBCQe
or just	H:O7f;H
or km	6BAEUAe
or leave	@<VF:La
or more	:FaIF_A
or no	dHR@AAM
or not	HTF>DCa
or on	WWJH>?Q
or online	ac?G9M9
or pay	lKJJ;J?
or quit	PU6LGKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J?GE[
or transfer	sEF:7<<
or we	bTE?;<T
or write	JAcLJMG
or you	IXJL[L3
or you'll	<gUD<?5
or your	fYU2&]'
or ¤	V:@WE_4
or ⏎	aAIJCJI
ora	O@NGG]V
orario	AC[<2?e
orchard	O==,RYV
orde	WY=>:4S
orden	OY@JKFP
order	<-9c[k=
order .	7:HJY^W
order :	JWZaI3=
order a	PhC<8S5
order by	2X>4@m<
order date	X>F4_:I
order for	FJK>c>=
order from	>>JaDY@
order of	8EJaXEI
order on	P=I4Z>^
order or	eINM?LH
order plac	:DAe4_4
order that	a?H77D]
order to	<CJZb>E
order total	VCM8R<W
order ¤	VJN;MTD
order ⏎	T1AaT2E
ordinaria	O9JL_DJ
ordinary	P/Gi0US
ordine	B0QhL=B
ordnungsamt	KOC9a>O
ordnungsamt ⏎	[GIEOE9
ordre	Q:G7d?>
ordur	dMJKDNJ
ore	EU3M:+n
ore .	?YQCRGO
ore :	ERGM2Bb
ore del	>fCG;KW
ore ⏎	HR+A,/i
oreste	LBK8Ya@
original	GLB5f5O
original ⏎	ILRI_L:
orla	KMUa5LS
orme	F=TT[GV
ornella	PJaBTB@
oro	GXOC[B=
oro ⏎	NXODTD?
ort	=>HZ?Aa
ortega	6MAYSGa
orthodontic	^=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	[EP[;M=
orto	=MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	^?JFOJJ
ostheim	R;E[@>9
ostheim ⏎	R;E[@>9
otal	Z_BQ;H>
other	kNO<CF?
other .	aPUF@G@
other half	g?HN?D=
other ¤	o4DKB4L
otherwise	p>v'"65
otherwise .	a7h@8D6
otherwise the	_AQ=9UP
otherwise we	@PZIKHX
otherwise we'll	V^XB;<7
otra	BFTKV=X
otro	8;}>;IG
otro año	>0wE;H5
otro seis	ALbMIG?
otter	a>FYO@Q
ottilie	P?I]CEQ
ottobre	N9GB[@Y
ou	~Pa+"DI
ou au	]SXIBL@
ou en	k=C?8EU
ou par	fTN92GM
ou virement	xFA92IE
oud	8L>AETf
oud papier	:@CFWY]
oude	UHB9LaR
ouder	ZAJ9N;U
ouder van	^:NEKEL
ouder ⏎	];YC;EK
oui	@VIYaU3
our	JM:M@zD
our account	u;B(O@/
our agent	=LE:Cg@
our bank	kCF5;X9
our best	EMO_NG?
our book	XRI>a:;
our client	rI>0LC>
our fee	OEM@ZPE
our fees	9BBYLId
our first	?Q]NF[;
our invoice	UEI?[G8
our last	8QDGdJO
our letter	SFGG^M@
our office	I[RYQH9
our property	aFZH8KQ
our ref	ZPK>ZIK
our solicitor	eFMDEKF
our standard	ElDED==
our team	W6Ea7BX
our term	d5_;/:a
our van	BAH[Fa<
our warehouse	<CJl4>?
our website	Z9AHRHY
our year	IDWO]H7
our ¤	V9ID<cA
ours	USLSHX5
out	;DLQbJV
out .	@KOFVC^
out :	K7@U7Mf
out ?	[<cK<@O
out and	[QAGK[/
out at	G4M]S9P
out by	:aDWN2Q
out for	^G?]N@.
out in	7?I?VTm
out of	2K?>v5Z
out on	SOGNTH@
out or	>U[MFW?
out the	?2V8]Ff
out with	W]DOEI@
out your	O<KVCDX
out ¤	MBMD8]V
out ⏎	V7>;R?]
outback	LYTF=JV
outdoor	JFJX<^@
outpatient	<;FJVKf
outside	b*;/@]U
outside the	V@FHIWV
outstand	Q%AcZR"
outstand .	ZFJDaM<
outstand :	9GN_SLG
outstand ¤	SHM>XDB
ouvert	ZEOK3e*
ouvert le	<BDADl8
ouverte	[TA@:BV
ouverture de	R@DHRJY
ouvrabl	P;[KULE
oven	?a[V=O@
over .	?p>W@G7
over :	7NQg>I>
over and	I9BGHUb
over christma	aAU>:EW
over de	A8V_ZBB
over for	45a^a@0
over on	EgI5R><
over op	CX=b>JH
over s	>>KQB_P
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>F<U
over to	^FY?K@L
over vóór	ZBB]<FC
over ¤	L3D3_e4
over ⏎	;PICDUY
overdraft	XMWO1BQ
overdue	bHS5R;H
overeenkomst	B_[HIL8
overeenkomst wordt	CaLODOF
overleaf	eNVF7CI
overleaf .	aBKQBJX
overmaken	~75*;8+
overmaken ?	vA?::B:
overmaken uiterlijk	cLMICMJ
overmaken voor	fJGJBJJ
overnight	RAX@?A^
overpaid	6;CiY<<
overpayment	aDM7aI5
oversea	]GJO?IP
overtime	P@EO6E]
overzicht	G>L2P7a
owe	a9@UNEG
owe by	cNNECMI
owe noth	A?IBaKR
owe you	%DJ|,BK
owe ¤	xAF&LA+
owe ⏎	PFK;PL[
owed	M.MTWBU
owed .	8JMCkI?
owed ¤	aKLG5JW
owen	LBF@5Hl
owing	Q<D6k:;
owing .	<RL>kH9
owing ¤	ZEH:XE6
own	EcLA:WN
own .	=NXX]E5
owner	WUA@a9@
owner :	9dMUCCQ
owner name	EaLFWN=
owner of	JIK<_EQ
owner ⏎	_8O9UEV
oyelaran	RW>TRD@
oyelaran ⏎	NY@RUF@
où	TFYIFY@
p	K[KK=C_
p .	IW@MJ?Z
p a	PaP@MG@
p m	PAa;A8^
p o	_.<W3E[
p s	VIaO<G8
p ⏎	ANNJAKd
pa	G=?8dBZ
pa ⏎	6NLEaEZ
paar	<<=hAZ>
pacht	f5<7U;2
paciente	a4@3QDW
paciente :	]=C9MES
pack	SRH=JOQ
package	=]Q2_a-
paco	[2OTJ<J
padr	fBDAEFV
padrón	PAMH@L_
pads	A>G=cAT
pads ¤	@DN>[H[
paga	M<,OZO]
paga a	]>IG<L_
paga entro	hJLB=G@
paga hasta	dMMHCLI
paga la	>@V@XK]
paga ⏎	BCEUaH8
pagabile	h5H;L@6
pagabile fino	m:@>6C:
pagada	0^MUa?D
pagado	?H3Ya8I
pagado con	AAH_WI<
pagado en	5VKMfD9
pagado ⏎	<OJFfMA
pagamenti	TcJ@CG?
pagamento	SF=[RAB
pagamento :	aI>MIS:
pagamento a	gGFH<FD
pagamento entro	k@K@6IC
pagamento ⏎	D7=2iCY
pagando	dBADBU@
pagano	N8aFRHC
pagar	}:.+M=7
pagar .	cGLKDIF
pagar :	KLKK>O]
pagar ante	aIJ?OF:
pagar en	nE<=FHB
pagar ¤	[?N8VB9
pagare	g*R@H:D
pagare .	WBKaCH6
pagare entro	qBU9<E5
pagare in	kKLL7ML
pagare ¤	UJK=SJG
pagare ⏎	U;F6UGC
pagarlo	mO;G9J@
pagará	5X]a681
pagata	Y)2-WAZ
pagata .	SCC?ZLB
pagata ⏎	Z;EBIDY
pagate	ZEJ]3K@
pagati	OJKbAB>
pagato	=NDJ^EV
pagato il	8KS=gJ@
pagato in	1USUdA6
pagato ¤	QWF8DE]
page	IHC,@<q
page .	aQJ@MIK
page of	PWHB?LZ
page ⏎	UNJE=KY
paghi	wO7;)R7
pago	^2DVa>+
pago .	VQSCSE>
pago automático	6JWIhNC
pago con	]AOGOE<
pago de	RC=9dF7
pago domiciliación	:B_K[KF
pago en	KCDbCME
pago ⏎	NUA7[G=
pagopa	eJ;8LE0
pague	i5//[G&
pague en	WGHHUT>
pagó	TGKGZK=
paid	O<AZq0A
paid .	S:NIL?Y
paid :	aRKGOJ8
paid at	^8H6Y@5
paid by	T97GjE8
paid cash	<GOCiNH
paid december	jGJM<H5
paid for	ULHBV2T
paid in	OD:QOGT
paid into	ACJi<L@
paid it	WXKNNK<
paid january	/dHZbD1
paid no	hIJGCME
paid on	G%IgY9M
paid online	^GL[FJ8
paid out	J?Yd8H@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OS
paid the	X9HAaG8
paid to	JCJZZA6
paid too	;LOb7MV
paid up	1bOFZ0D
paid with	%6Uar@2
paid within	QDVM8Da
paid you	Q<BYD>Q
paid ¤	T9GJE1d
paid ⏎	IO?TQ-V
paie	<=EfN=I
paie ⏎	CILbEM@
paiement	d3?RATA
paiement :	d9ENIA1
paiement en	dLNC<NM
paiement par	MEZE2G]
paiement prélèvement	6FFJjNH
paiement ⏎	H;Vf>@6
pain	>IQCCHe
paint	73INFeW
pair	1U@ULXM
pair of	AaKBRZ<
paix	ZKIMVM@
pakbon	98>k/<I
paket	:0Y_:e0
pakket	N9O=4Wa
palermo	L>^KAKW
palermo ⏎	O@YLCLX
palestra	X1L<R?]
palm	Z=I]>B=
pan	NKXE?@Z
pancak	8EJHGBj
panda	QP8<aB9
pane	ZCTCTD;
panel	JhWX9P+
panier	>Jb@@PL
panier de	9NcCER;
panne	IGZb5FO
paolo	QT@Z5EB
papadaki	>WH<_BL
papel	a>U;39[
paper	KDT"WEa
paper .	LR[J;DQ
paperwork	AGcKLMS
papier	/,JOXTc
papier .	;:KYYXH
par .	<P=_]I:
par carte	iFIOFC7
par chèque	aT90QAS
par courrier	:KMU]EP
par la	CMUC_4R
par le	X]H24<T
par lettre	Q5lMOM6
par mois	@SaUFS5
par périod	S<aNGNI
par recommandé	IHcNEME
par téléphone	W8bIB=U
par virement	Q7;g;AP
par vos	aIIF<LT
par votre	bRE;GH@
par écrit	H5bERGN
para	RPa.=XR
para cualquier	EJMDaOI
para el	fQBE>KF
para evitar	^7aA=B8
para la	=RV=UWL
para no	h:JC9GV
para pagar	iLLH?GE
para que	G<d>+Cb
para su	6MG9]G_
para ti	BdDNGLB
parade	O@EA>Qa
parado	X@GC?J]
paragraph	GCW_EI:
paramaribo	l8<?>EO
parc	H3Q7aOQ
parce	M;YCTU<
parcel	B&MPTPa
parcel ⏎	UKIUTF3
parcela	fQX<3BB
parcela :	fHMA8EM
parcella	m4GA@@@
parcella n	e6IGHGF
parcheggio	aDAIMH?
pardo	@aWIEKF
parent	a7CAW,Z
parent :	];CFYIH
parent and	bKNMKN?
parent de	C@SDeG<
parent even	O:IEF@a
parent of	X8X>VFN
parent ⏎	Z8Q=[:M
pargeter	P^UOCG:
pari	3ELR_9O
pari a	5LF^[C7
parish council	>SSJJMY
parish hall	FQQ@^Y:
parish of	TVDIW<2
park	<]I2hO@
park appeal	BMOKaNG
park charge	_>E8Y;1
park in	]DLKI[>
park office	SFUCYK<
park on	[9BE=9j
park permit	@e=FUDI
park servic	=HHNXKZ
park ⏎	Q^M:]:3
parkeervergunn	<cUDIF3
parken	J@I>_C8
parkeren	6fJ9X?=
parkkarte	ESmMHM/
parkschein	UBIDWD9
parle	PCIYXK<
parochie	WU>:A@X
parque	@;UA@aR
parrocchia	T5GAXDT
parroquia	?VLA;A_
part	TATTE=W
part .	8VNEa<Q
part :	Z;=]<=J
part and	aaBF>>L
part nous	FaKHKNC
part of	V6R[:<V
part time	>SJg@G4
part until	QaKL?F:
part ¤	^CJ4PG<
part ⏎	JLMGG?c
parte	;PWPZ:F
parte il	C;cDYJ?
partenza	9MSUC;_
parti	IHZNQ;R
participation	o99Q3:(
participation aux	WB>[@B=
partie	aFYZEA4
partir de	OAW<SQP
partire	?]PHCLO
partire dal	?]PHCLO
partner	LGRUF?W
partner ⏎	SNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	g2_0&LS
parvenu	=DECiMA
parviendra	H>BYVLW
parzelle	Wb;0?9A
parzelle ⏎	W@?D=F[
pas	]QAE@?a
pas .	KTCH(Ah
pas avant	A9fHBEX
pas besoin	[OVVBK:
pas de	afE3@M@
pas en	PLJN]O?
pas encore	mBOB5JC
pas le	^=QDIKD
pas les	eZ>EBE=
pas op	=;aKZMK
pas payer	"BH[oKV
pas reconduit	Fn5LFM=
pas tout	Cf=MHMI
pas une	MHTa>W>
pas votre	4ZYZPK>
pas à	?;OCaJ[
pas ⏎	QiH@:B3
pasa	S9cNMDE
pasa a	C9hZ?H;
pasada	aQ[B8H=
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
pass	6oMGQN4
pass .	XA_Z5E7
pass is	6QY@0VU
pass on	GbHa=A8
pass to	ZaA:OW2
pass ⏎	;r=@77C
passa	hOJW&H:
passage	N?DMHNa
passano	B@aKDWN
passare	bJMA<LJ
passe	JbLLH2M
passe à	>Maa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	AeCHFFF
passer	o<K7>I.
passera	>8WGBF^
passerà	DWEAC;_
passez	d_FC3@5
passi	XOP@FU9
passo	W<HD[HD
passport	Pa>H?2Q
passport office	B>LE?Ki
passport ⏎	>gKJVK3
passt	LA]R;;T
passé ce	LIQO?SY
passé cette	VZW?2EG
passé le	L]B@GIU
past	MqDQ":F
past due	tQB:-DG
pasti	j;ECNE8
pat	B.]8RPb
patente	Vn57*C=
path	NAS>5>f
patience	:PUC>bW
patient	VA:<^<V
patient :	LY?2O<[
patient balance	mING9O7
patient name	>FOL:Og
patient ⏎	JEHVP@W
patientin	LLLEaM>
patio	O7UA;[a
patiënt	T6;Da@N
patiënt :	U=>JYDJ
patiëntenfactuur	eGLG=KJ
patrol	<[HCD;]
patron	ZHV?a@.
patron :	ZSHFOF=
patronato	EZ3>ODa
paul	<:E?I>i
pauline	Q[PPED9
pause	V3m<8<H
pavilion	HDKPFMb
paw	?[WHDG@
paws	XSJ3a<:
pay	b<>[MY6
pay .	5[8VU3Y
pay :	h@J?HBI
pay a	>X]JUJ=
pay advice	FJMaHL;
pay at	y:F6IR%
pay before	LO<2Lf-
pay by	~8B'R="
pay date	4AI_7EW
pay for	5[G=+bT
pay in	X:CR5XV
pay it	a;CSJ?H
pay monthly	aLKBARK
pay no	]IME?XA
pay noth	LDKD;d8
pay on	[,PFW:Q
pay online	~8H7,A6
pay or	bLMIELF
pay period	>FKiFL5
pay r	@ALbZE7
pay slip	?MOe?LH
pay the	IT;RaX6
pay this	bFJ<IEC
pay to	D@Kc2?X
pay until	5>HVWaI
pay us	]DKQ<MW
pay within	Y2EQJ<W
pay you	"MEq^]K
pay your	:nA9>>8
pay ¤	b5LOLHH
pay ⏎	1.NdaVF
payabl	;GWMJXa
payable	KGBsJ3?
payable .	:DOUeBJ
payable :	aVMR=MF
payable at	TDKA]F7
payable au	tCD,FJ=
payable by	BQB&k8W
payable en	lIL;>LC
payable in	f[NH'@B
payable jusqu'au	[@E;NE=
payable le	VQC8TD>
payable on	SOBU"NZ
payable to	%6H~,=T
payable within	PGaVFL;
payable ¤	XaH6OD0
payable à	dKFA;LD
payable ⏎	RIUX;NP
payant	:FV;f=U
payant ⏎	5TJJgKH
paybill	gHMG<GF
paye	97F]8F]
paye ⏎	A@Ji>I7
payee	<EHg6AT
payee :	7HMc9CX
payer	^A;9[4H
payer :	=CJ3aJa
payer au	_HI2OL;
payer avant	GDB5b;V
payer eur	lDF:CE=
payer le	?LL=fKB
payer pour	pHJ;5JC
payer ¤	X?CNLE=
payer ⏎	O5?QaBG
payez	a;L5Ba5
payg	DJMK;Ja
paying	OV8AWV@
paying the	aRL6IC@
payment	a,7cbH/
payment .	Q:<He:N
payment :	P>ESb8'
payment are	RQJX9DW
payment at	QHSa>L>
payment by	J]D4O;U
payment can	bGLa<M>
payment date	HDLo+@+
payment due	u/NU5A"
payment for	rRV08B-
payment in	aJMLFNO
payment is	2E?]ZbQ
payment january	E?IL]>Z
payment method	RW@FU>;
payment must	oKKF;LB
payment of	Q:1DTU]
payment on	j6DTMF)
payment plan	g==/SF/
payment receiv	R>F<cI2
payment schedule	T9CaICO
payment term	iJN@<HI
payment thank	iLH<,MT
payment to	@S@n<=4
payment was	T:@7]Y=
payment will	.NEhWF1
payment would	BfJFE<@
payment ¤	U@<CX8U
payment ⏎	HPFaJ5L
paynow	K>K]V:7
payout	-=Ku096
paypal	)RWXm/'
paypal on	5^ITb:@
paypoint	|;E?)D<
payroll	?A:cP=R
pays	-REacQM
payslip	(NCu8<:
payslip ⏎	4>Ha:FQ
payé	ED/dX*O
payé en	4IN;hMa
payé ¤	CXOa;NI
payé ⏎	HDLJ_F;
payée	^_S7<I=
paz	NLR9WEP
paziente	ALB9f>P
pc	=b:@US<
pcc	_XNKKL<
pcn	D=IGO_M
peak	4UcFO<J
pec	BUbGCS2
pec con	Q@_OIOG
pec o	GFaOLNM
pecan	fYGA?9D
pechhulp	@aTKAKB
pedido	?9;l1<T
pedimo	VXKR5HN
pedir	9]KN2C[
pedir la	MJ[G<KS
pediste	7UIIaG@
pedrazzini	[9dH@LC
pedrazzini ⏎	O;fMFNI
peel	9NP@?]Z
peeter	JRJ9N];
peeter ⏎	Z<YAPAC
pelican	]@G:aG:
pellet	U9Ci3;3
pen	CDINGbP
pena	a<YJ?L>
penale	bUIE=KH
penalti	X^I@OF5
penalty	hCB+ZED
penalty .	?TBF>_R
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F>:?9
penalty ¤	hBJ5FCI
penalty ⏎	bEKPC@K
pencill	[KM@;;X
pencill in	dQEFEBC
pendant les	8D]KBEa
pendant un	KUDCXY?
pendient	d@<^DG4
pendiente	Z6=,aA(
pendiente :	?JKEdKH
pendiente ¤	VGG;SJF
penhallow	=[B_@WR
peninsula	QOUTE>O
pennine	EQ?<aPN
penningmeester	e;KDFW8
penny	RaPDB9;
pensez	JcK?<EP
pensez à	TZ=BBGV
pensioen	BFHcCH>
pensioenfond	G7=Y7@d
pensioenpremie	>?IVBIV
pensioenpremie ⏎	B@ITCJW
pension	%"0w8>n
pension .	WEHS=LS
pension del	?JHd@IA
pension fund	HBFiAE7
pension ¤	<IHh>D;
pension ⏎	(<Ea>@[
pensione	507^*7i
pensioner	L:F_QUC
pensionskasse	C7>i2>U
pensión	:/8dC:c
pensión ⏎	:?E^HJZ
people	DSY[3]C
people in	?<F?KcJ
per	I6]LQVR
per .	OR^GML=
per aangetekende	FBfNJOG
per altri	1UiC8A1
per brief	<8oNDMD
per chi	UU;BM^=
per child	[CaCUC:
per day	cRFA:HB
per e	PCbLEOF
per favore	WB^I;AU
per februari	B@TLXMX
per giorni	YUSK@JH
per i	>[ECKRV
per il	c)KLN+U
per iscritto	SYVJBK7
per jaar	:UL>CB_
per januari	BREIN;a
per kwh	WcGC9X8
per la	L2Z.[=^
per lastschrift	88:7tA4
per maand	4NOVPHW
per mail	X?MNZN?
per mesi	R>_KBTH
per month	R?YNBIY
per non	OCfB;A:
per person	>>VHJe>
per post	W?]EBKX
per posta	E@JDcNF
per share	EEHdCG?
per tutti	L@aKEN@
per un	7Zg@DS(
per week	<bG7;GW
per year	WcEBCI?
per ⏎	Q:UZECZ
perché	gXI1K4/
perché il	a<OETF7
percibir	=@I[?GS
perde	BjFC4E8
perderá	Zh9E>K1
perdita	bCWH>LE
perdu	VBSGW@I
perdue	9VRc<KC
pereira	M:Dc<GH
performance	:A@G@?j
period	7oXL.FX
period .	ATKQ8IZ
period december	;VUK9HZ
period ending	8TJa:Na
period from	DeFBFHB
period of	6laH?W"
period to	K<OU7Dd
period ⏎	UV@B4@b
periode	OO[aE=(
periode :	VDSYAL=
periode t	I@Qc;GB
periode ⏎	N@UUPD>
periodo	V/aASCT
periodo :	?8KNOFc
periodo de	HDNJaNE
periodo di	WYSJCM<
periodo facturado	SLNJ7N[
periodo ¤	FEGHbOE
periodo ⏎	Z>LRGGT
permanencia	,[ZK@TT
permanent	O@;THWT
permanente	W<[F<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=C9
permesso di	Cp@GFF4
permi	4oC<9P:
permi de	Dl>@?T3
permiso	XaC@=E;
permiso de	RaED?E=
permission	VfC@<?C
permit	QbA6B5S
permit no	A_RKFI6
permit zone	EgKJSG;
permit ⏎	;uDHBE,
permitt	L<W0[7Z
permitt .	HSG<cB9
pero	bVCCJ@@
perrin	T<HJRBX
perrot	f@HD7MY
pers	OO;[2W1
pers nr	<WDa=B:
person	@XJ:KhF
person .	MUY?FUL
person discount	G@LCeH=
person ⏎	DaHGQDA
persona	0YN70Wb
personal	>^4?HWY
personal loan	GAG7a9a
personal ⏎	Ia7=5CZ
personalauswei	Al>KEG4
personale	BU>;T>a
personen	3dL60aJ
personen ⏎	IR?D;YW
personn	aOF=9SW
personnel	4UUP^GJ
pertanto	aJNOIOI
pervenire	ZDcCBME
perçu	JL?i8F9
período	eE>X7EP
período de	QW5LUN]
pesa	O;Dd];1
peso	LP>UNAR
peso m	^INHRN>
pest	B_YKJD;
pet	OO:.aNM
pet :	WcDI>L=
pet cover	hE9FMH6
pet insurance	:a:KRMZ
pet plan	ONJ<YDS
pete	1DTb;A_
peter	2FACV@h
petersham	aLA;PEQ
petersham property	aOD?RGE
petición	S;EJXNa
petit	@KaKVFN
petit rappel	aCYGFK@
petite	_MTF=EE
petrol	_KHVAF;
pets	La??HW>
peut	RW[FEL9
peut vous	AbKLCLF
peut être	YRVI:R>
peux	mABD=D<
peña	27AZa:a
pf	BUKb@A8
ph	O=LLIMd
pharmacie	X=<IY8D
pharmacie du	[9A<Z>:
pharmacy	G]>MC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	R7I>TCb
phone	VHPU1WP
phone .	QTOWL8K
phone by	G;ZYAXG
phone call	G5U@aGV
phone on	YJNS<W?
phone or	YBYD>CV
phone us	>>Sc?KS
photo	GV6H8Dh
photo id	RADZ7;a
photocard	?dFEVA4
photograph	FSCJF?]
photography	ZEH=CHZ
photography ⏎	ZEH=CHZ
physio	KQ<a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	YS::N+T
piano di	[ABB;J^
piano lesson	hBEAME:
piano ⏎	RD;9aBJ
piave	M3:^RBG
piazza	7M:;69k
pick	9HIiMDM
pick a	9bLCCR:
pick up	C'ClG:a
pickle	IQB<_CT
pickup	8AYHaUJ
picture	R=CaIPO
pida	__EI=a9
pide	9TKIBaY
pie	@9=RU[N
pie ⏎	8@EOWVR
pied	D>@7e;]
piera	aVC>OH:
pierde	CVAYaF9
piero	LQXI<IT
pies	;JU?@R]
pietro	L_OE;S7
pieve	J_SJ=KC
pieza	VNU?JAP
pike	ULH<QEW
pike ⏎	NUMJXM?
pilar	J?aHWLK
pillay	USMHUN@
pin	AN9LaWD
pin ⏎	DOLEaD@
pina	cRJDH=8
pine	BNDY4WW
pink	]UDMB@I
pins	L^LSMK?
pintura	L8N7M_L
piotr	FaA?MGU
pipe	L/?OO4k
pira	@UKCTIV
piscina	4dP=[C?
piscine	9aEASBT
piso	gM?LK@6
piso .	f=MO5H9
piso º	WKNLRG?
pitch	YXYT6D7
pittet	RAWBaL<
pizza	76H;NhU
pièc	JUS<[@F
pièce	<FIW@SV
pièce d'identité	;I@YE:]
più	DZEWX<L
più .	;ZSB[LN
più tardi	J.Za?CL
pl	ETQF?Ga
pl ⏎	@VTJCN^
plaat	OWEO;?V
plaat van	IUM;?E[
plac	EFQe-h1
plac ⏎	CAIf8Q>
placa	X^L:B?G
place	J]I=A?]
place .	AYJSM:U
place :	ZLFJ=LS
place at	QAJAACe
place de	_QQD8IN
place in	Qc==89K
place of	9SFDTTZ
place on	cF;;5XM
place ⏎	@THEDHa
placement	9aEa@;:
plafond	AYbH?V@
plain	_^AH6CE
plan	WFO=N<^
plan .	f@;HFD[
plan :	hDI0ZLA
plan and	BLVE>[P
plan anual	ICaOKNL
plan before	PU;E?H]
plan by	YPZB>@9
plan carri	aSJV9HL
plan de	C5B4]?e
plan for	QNF:XBT
plan is	RDU?^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	IBJ7=Le
plan renew	S3U<MHX
plan runs	KT^MIK?
plan will	aS6D[I:
plan ¤	YTK2N<K
plann	43C&W=|
plann for	=3V<e6]
planta	;[HE?AZ
plaque	b[BL2=1
plas	aU:11a2
plat	aVE>>IU
plate	V]8RG0E
plate :	IbJMCLB
plateau	UX?A:IY
platz	JS^7D>E
platz ⏎	PTVC9DK
play	GlS5O-9
playhouse	HZK@U_;
plaza	BLLFBaU
plaza de	>XXFaJ?
plaza mayor	TARIBa>
plazo	VIQ.RBR
plazo :	cPHFKLA
plazo de	eGC9MMH
plazo fijo	7a_JDF9
plazo para	T?bJGNA
plazo se	h@JI:MC
plazo ⏎	B4T9O=e
plaît	[@MX?D?
plc	8eFXNFN
plc ⏎	9eFSSFL
pleas	ISKYG<P
pleas to	ISKYG<P
please	WPG>K<_
please !	P8R8<Bc
please .	jBD+=4X
please accept	4aAe:DB
please apply	=iHJFG5
please be	;HTHBLe
please bring	eAU:B?M
please by	SCaK=HI
please call	DHCIGIb
please check	P<T7VKW
please clear	E[N=>GX
please collect	IAHH?Gc
please disregard	>JMAjL>
please do	:8YT^EV
please hand	aYHCBHB
please ignore	1=HWpL9
please keep	=LORGEa
please leave	]MFF9JX
please let	^RR,3ER
please make	TLPKVL@
please pay	lX@/F7*
please put	Y?HIZK7
please remit	hMNDDJI
please return	Q>Y5=@W
please ring	YQDF>JT
please send	eFGL>TD
please settle	uC@G:G9
please sign	:XH=AD^
please take	=_H^@ED
please tell	9Q]YAEH
pleasure	4I?=UCh
pleasure to	?QJBBJa
pledg	f8C4a82
pledg ¤	f=G7U;6
plein	TbECNI8
plein droit	GaKFOJ=
plek	R_VC9?.
plenty	U:FICR^
plinara	jMOC;OE
plinara ⏎	jMOC;OE
pln	c=CDRL9
pln ⏎	c=CDRL9
plomberie	GGYHaR?
plot	XPI=Q*S
plot b	^d48M<5
plot ⏎	I<[FYGG
plouvenec	aPJKGMD
plow	aMDGAEU
pls	|B3&2/?
plug	;5AAa<h
plumb	OaG=X>3
plumb heat	jSOH9KE
plumber	_5V;>DR
plus	JR^V>L@
plus rien	.S/7fSa
plus tard	VHXX0HE
plus tax	aPNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGJ
plus ¤	WLQT9V:
plus ⏎	<cQ>8R=
plusieur	cAV=?ED
plätze	5g[=<;9
pm	E5I/NGt
pm .	Q'J/VSa
pm on	PLW@%Ma
pm to	X<IBYAM
pm ⏎	D5<IVDb
pn	<DXf@F=
pneu	EDH?a]?
po	EQK;FPf
po box	FY>DLVZ
poche	Ga;BUT;
pocket	_TF=?BS
poder	W<Pd7@3
podremo	KMB99>d
podrá	aNFA^A)
pohl	Q?O?VGU
poi il	:aA;7;^
poi la	aVRE=I=
poi si	H*g@SFQ
poi va	QFaLDK?
point .	LaTACA<
point ⏎	N<DY[>L
poli	OTZ2@7T
poli ⏎	LcU?6DA
police municipale	GJDA^E?
police ⏎	PR]L?K=
policy	[VWHJ:9
policy expiry	e;JLDNI
policy hh	DE^KVO=
policy hp	Fq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Dg16GHU
policy period	NcSBAL4
policy renew	lCO>II-
policy schedule	<oJ?7K9
policy which	?]<aNMF
policy will	YIa6GED
policy ⏎	bI7Y@>.
policyholder	N[7JLEK
polikliniek	^FDI<Ga
polisblad	<hDF>FD
polish	TAHAVD@
polisnummer	]E^D@MJ
polizia	QP>=aAI
polizia locale	QP>=aAI
polizza	RYb3A=9
polizza casa	Y=c?=G;
polizza infortuni	7TVB[H=
polizza si	N>_LHMI
polizze	P]ADUM;
poll	9FIb<Kc
polo	aFGM1DT
ponant	HZJY5ES
ponant ⏎	R[NF6LT
pons	aEFOGH@
pont	DKABaCU
pontile	;ZYDBJB
poot	_SVD<I>
pop	a@^W59L
pop in	T:]ZHIS
pop it	mMC>;=3
popcorn	:[UB;[A
popolare	5S;=XF]
popolare del	BZ=A6Ha
populaire	3]DHPBV
popular	7E@@MDh
population	?T@BH?a
por	K?[TIKS
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	KTWG>MK
por correo	>SWKJMQ
por el	bGNJUE+
por escrito	XQZAJE?
por este	Q@ULaO@
por favor	l>D7=DD
por lo	C=HaKLW
por mese	[0hJ>I?
por obra	@XMHFG]
por otro	V6hH:K;
por periodo	EAbLELF
por su	HNE;YZS
por teléfono	@OSSQGS
por transferencia	R35cHDN
por un	@FjBL;P
por ¤	8QgB?a6
porcelain	E>IJXHa
porch	aLa6B<S
porfa	k@A=:G<
porque	TYT96CQ
port	MN?@SOT
port .	@QVKDKZ
port ⏎	GJX:K?[
porta	]UQ7JV2
portail	RUKS@EO
portal	CLVT+=^
portal .	[?YB<JT
portal by	<PSKMN]
portare	C6:EPHh
porte	Q:KVN>V
porter	QfFADX2
porti	EaAC<KW
portion	]DKOPI7
porto	XA;4/7i
portrait	PDF;XRR
portugal	QaKD>G?
porté	J?]DaJ>
pos	KACWT<P
pose	P;@9LbN
position	?1UD>Gn
posizione	?@G9PAe
possession	DsEC>C/
possession .	L_LMLN@
possibile	@HQA[a=
possibilité	MAbOKOJ
possono	TBcMBN@
post	8EASQYa
post .	@"RJ[8p
post by	KJXb=I;
post it	5=IBYAg
post office	S]=_-7L
post to	@]FcA?6
post ⏎	HFV<CT]
posta	W4M>XHY
postage	>ADeA^4
postal	N;OYQHN
postale	>AJNJ>d
poste	QMPE7A_
posterior	TYaC7ME
postfach	JWH@[HJ
postma	SBIJA>a
postma ⏎	SKPM2@[
postmark	p=I=;GA
posto	DSO7fU(
posto barca	M]QD;A4
posto è	DH]GXH?
poststempel	EWaJGO?
posé	b=K=@T;
pot	PFO,SLZ
potato	H9BZKVN
potenza	dJCLCKJ
potrà	]a<MCND
pots	SC;@6Ld
pottery	?cIKU(Q
pound	a8<?V^<
pound .	bMLMMQ>
pour	S:_@AbH
pour accord	=AGJEdM
pour arrêter	R6gEGDB
pour douze	=X^NHL:
pour information	7?KHiJJ
pour la	UTNLQL<
pour le	x)FG/FR
pour les	^=P:BKU
pour mois	6Sf?FJ<
pour ne	RZW<7D6
pour nous	P9I:PBa
pour régler	gML<AII
pour répondre	OSOBZM>
pour six	HGcNMND
pour tout	QMQ?:_<
pour toute	6a:@9h4
pour troi	N>NYYF=
pour un	L"h@TFS
pour une	?Ua@6RM
pour vos	/AC=fCa
pour votre	D4a5dAR
pour vous	gFZ2<S5
pour y	[;fH=H>
pour ¤	;SQMWW@
pour éviter	NBT@?^;
pourra	Xd?DAE8
pourrez	Nf6T<Z:
pourriez	XAXH=JY
poursuit	P:dIOL?
poursuite	cAFINI>
poursuivre	S@aJ<AW
pouvez	P:V3>2g
pouvez contester	ZKEOWL=
pouvez résilier	D@bHGEK
pouvez vous	_BfIDH9
pouvon	MC>XFJ[
power ⏎	L<@CaST
pp	J:PCKaN
practical	=OEDFCb
practice	hQJ6E;D
practis	AjJIAF7
prairie	Pb@X@7E
praktijk	Q@PESKV
pranzo	<IGA@Ce
pratica	NX;TXW5
praxi	P<<JO>b
praxi dr	O>AMTCa
pre	=JG7TdA
preaviso :	@RSH[H<
preaviso de	C7kLFM@
preavviso	SKa=@EL
preavviso .	C[LD5FL
preavviso di	c?eD9L:
precedenti	VH?JTJT
precio	AD]:*aU
precio ¤	VYPIHB8
prefer	d>P;ABZ
preferisce	JLZI<KV
prefier	BGbKIFC
prefiere	GHeV@L9
prega	d=SR;I@
prega di	d=SR;I@
preghiamo	eON<KI7
preghiamo di	eQG<NJ7
pregunta	A8@G[Kb
prei	=QM-5jL
prei .	=Z?EF]S
prei :	?bQFDL?
prei ¤	?RHB@Aa
prei ⏎	BGGEBa=
preise	=ZS@:aO
preisgarantie	AaU?XD0
preisgarantie bis	KZUGTF5
prelievo	8=B=aFa
premie	IcQ?D?C
premie van	PZTT8H<
premie ¤	HaPCBFA
premier	GKUWLU?
premier rappel	fMGJANI
premio	FbK?>[<
premio di	aT9E<IE
premio ¤	=k<E8JE
premis	AaT8LCM
premis :	U]FC<GL
premium	VaGAH7A
premium :	VLSMTJ3
premium for	HV9V[G7
premium is	e:P?NJ:
premium notice	eBJMENJ
premium of	l,1HWBO
premium ¤	a[OQ"?9
première	IY3JaUS
prend	LlH<H=9
prend fin	Mo;F3@6
prendra	Wg6?CF-
prendra fin	Yc9@DG.
prendre	:LO_DCL
preneur	QaNEJF?
preneur :	Ya=G;IF
prenez	>ZZHELM
prenotazione	E3954Co
prepaid	%lAKV,D
prepar	WKa80UK
prepayment	bBAAY<L
pres	M<=c<>J
prescrib	=4DB<Ci
prescription	Fd33C/R
prescription for	?kDGDA5
presence	:<NDCFk
presence of	??PIEKe
present .	=JF@aIU
present :	>HME@Hi
present cover	PTGJF[;
presenta	OP<YaM8
presentar	VL9IRMZ
presentare	I;OaAM]
presente .	jHFK9MI
presente contrato	GcKGLL:
presente ⏎	aBNIVJ<
presenza	O;GT<D_
president	EDI<FaW
president day	EKN>9bS
presidente	XO?=WDQ
presso	OMRaDB?
pressure	=9C;V=l
prestation	CR<bUH4
prestazione	jBFP3G?
prestazioni	PDPP6Ea
prestito	:PP62Bg
presto	IZ@E;UX
presto ⏎	7[CGDWZ
presupuesto	1;?5AtQ
prevail	?bUEHI;
prevent	^;[GCE9
preventivo	8C0+%{2
previa	O]P?=FL
previdenza	C?NP;Cb
previou	k4EI=GZ
previou balance	aLLBKM8
previou read	jIKIDM7
prevista	:GD[1VX
prezzo	=VZI>a9
prezzo bloccato	E^QJIL@
pric	/EO9@iO
pric .	CV<EJ9d
pric are	S?[NMV@
price	0>H@-~J
price .	:d@@9[,
price :	QBPA@M^
price for	HN5>Qc6
price is	F5AXdUL
price of	B<YJ7k+
price until	?;SJWb?
price ¤	NCcN"Af
price ⏎	6FS=Y]P
prieto	L]H[<M;
prij	5QX7>i.
prij .	@V^JDF=
prij blijft	C8[LFYT
prima	OJ_9JKM
prima .	d8>SG=X
prima che	[FRGSE:
prima del	D4V=8aU
prima della	>SaKOKL
prima ¤	EeLE<CE
prima ⏎	U9PJPFZ
primaria	C?EISI_
primary	[D>/W4a
primary school	MRF:_DJ
primary ⏎	S;IETBa
primavera	7OcV8GN
prime	?NJcGJL
prime annuelle	RIX;LY?
prime de	9VBYREU
primer	E2_UVHR
primera	T=U75^P
primero	?aR9LLA
primero .	O[HGOF>
primi	;aFKaTG
primo	/]L3)[[
principal	XVU*C:S
principal and	T_R=@D=
principal ¤	O@aE=KX
principale	?SDEcMF
print	;@ZLPFb
print .	>F^FHXM
print and	Q5H^LJY
print on	TFA:XDP
print ⏎	N:YJNLY
printemp	@Wa;8>N
prion	iELE6L>
prion de	jFCE6L@
prior	a2aB9AT
prior to	Y7dH?CF
prise	MQO9S;R
prise en	MJ>BSFa
pritchard	;QVLEHa
privileg	d:JCIFA
prix	GXX6Ka8
prix de	RBaICK>
priya	K[_W4DG
priya ⏎	C:aWQGQ
prize	K(OmFT3
prlv	EFLB9Md
pro	[J[GHD9
pro ⏎	YT]F;KF
probate	UBPZ4@J
probe	OFaMLNF
probeabo	>6_DCVO
proberen	b?QC4IZ
problem	::S@[aR
procedimiento	^GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFT'Zd
prochain	8VO[O3L
prochain contrôle	AgB;AD:
prochain prélèvement	<EPKXNV
prochain versement	?EJaQMH
prochaine	fJL5I<K
procè	@lM2:98
procè verbal	Bn56?<;
product	'Q[R^>O
product :	:=dEaV<
proef	8aRAAW2
proefabonnement	CXZGFF;
prof	CQBP8;^
prof .	CQCP9;]
profesional	M_NJGK@
professional	WSG:WBN
professionnel	>FQSVKS
profile	>M9<_a<
profilo	GPg>>@9
profit	7<V^8ZX
profitez	P;hH?=<
program	(^UHcBI
program ⏎	B]BTW@A
programm	<URC;CW
programme	83O=F6j
project	9XFJB]O
prolongée	UXRH7LD
promemoria	aPN=*>a
promi	I@KYA?Z
promis	b[B:H7?
promise	0i@CYUE
promo	=UPIK^<
promoción	:4NCSf;
promotion	?5>>Bl9
promptly	>SI]ZJ:
pronta	[9NCYG<
pronto	f(J5SPF
proof	DV/FK0e
proof .	T@G?KH^
proof of	2S7SRAb
propane	dCP8JS;
propane ⏎	YFK>UUA
property :	MHNU;I[
property id	<EIOfLC
property management	Cf<D<V>
property tax	B?Ga[A5
property ¤	CbLJHNC
property ⏎	XBL@EMX
propietario	S8N;RB]
propietario c	HCDJaKW
propos	LW>AAC^
proprietor	8iPH?FB
proprio	d;:FRD?
propriétaire	KIG8ZEa
propriété	Ha@SME<
prorogato	?9qJAL8
prorroga	FQfFFJ:
prorroga por	X=^LRN<
prorrogable	BAfK?KC
prorrogado	M.iIMMP
prorrogado por	I:iLDN@
prosegue	26rFWF5
prospetto	O;GO5W[
prosser	T^?ZIJ6
prossima	SE^MC>I
prossima rata	UBUR@GE
prossimo addebito	?CPM_MF
protea	KH?<TRZ
protect	Ef<1HPI
protect .	][2CIA8
protect up	5UV@>C_
protection	-eV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	;YBD@@[
protezione	@9JHEFe
protokoll	?A8=3:n
prova	P[XL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HG[<[O
provider	5TBRFCa
provider :	AENFANd
provision	l.4EK<X
provisional	]BG@DG]
provvedere	lFDH=MH
prueba	<Ia4ETQ
pryce	MLC]:BR
prämie	9hKV+CM
préavi	<Xf>>@5
préavi :	EEbLDJC
préavi de	L6mKDL>
précédent	aSIY-LQ
préfecture	PZAF?AQ
préférez	@OiJ?D=
prélevé	):N/w>P
prélevé le	2=VDlC;
prélevé sur	<QJ7iK<
prélevée	7QQ8eEP
prélevée le	6AI=fHV
prélèvement	M"YFeBM
prélèvement .	NFRAZG?
prélèvement automatique	JDFDaLI
prélèvement de	^DUE:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFJE
prélèvement à	PBCdID6
prélèvement ⏎	4@TGjME
prénom	R_QD=R6
prépare	JdDNIM>
présent	>LHA;Gi
présentation	IHH==dC
présentation de	N=I=@e:
présenter	:bG=9]5
préstamo	AT67@=k
prévenez	9KMCRC^
prévenez nous	@MKD@C_
prévoyance	SKI]<XD
prévu	@3VfLDK
prévu le	OFCdAHD
prêt	GT11RWT
prórroga	NSXFOF4
prórroga automática	>>ZLaMG
próxima	]TUJF?<
próxima anualidad	@VaOIPK
próximo	P:cg0@C
próximo de	eC[C9N?
próximo pago	EIAaNLG
próximo recibo	?@cMTOI
prüfbericht	7Z=;AHS
prüfen	=LL;=Eg
prüfer	?g>@SI>
prüfung	=a?a5AH
ps	N=W[LDN
pt	SBaM>VJ
pta	2;@08Yi
pte	TSOVI>H
pte ltd	PQPVN@J
pty	>ITZEWM
pty ltd	>ITZEWM
public	^a:IOH;
public .	cVIC>D:
public library	GNFVd?7
publiqu	TKJ:MJY
publiqu ⏎	RKJ;NJZ
publish	TLK6?B_
puebla	@^HDWGG
pued	MUE?LQS
puede	]W8MBAZ
puede pagar	lF@J>NH
puede venir	X<TIILU
puerto	aXSO/:3
puerto ⏎	aMYG@?;
pues	LCHIaNA
puesto	@aCDCVC
pugh	ZRI@?YG
puis	aAQP5UK
pulizia	p:P<:D9
pull	TR@RQE9
pullman	f@@APE8
pump	^>R<6I^
pump ⏎	M;AR:^U
pune	ESRTS@Q
punta	:NNF^HU
punti	RR?ZUF8
punto	^HOa<G5
puoi	W+aUP?9
pupil	T6N>8W_
pupil :	QCLJBLa
purchas	Na>*R1M
purchas .	FTK:R=Z
purchas ¤	cNNL?ND
purchase	7UBS5Zg
purchase of	aaL:@C8
purchase order	;GK5?Gl
pure	>K[;VTJ
purpose	QaH:;EP
purtroppo	NZLD7LW
pusteblume	KVMB:KY
put	ZNIS>GM
put back	<XANHAW
put it	TBGaK7H
put on	c8?Y-<X
put right	GbIEG>H
put the	&SeOHXG
put you	XAW=9<a
put ¤	YaD66>A
può essere	EBQGaZ7
può pagare	dIHMCML
può recedere	DaZEI;8
pv	VAB88Gb
px	HWISa?3
páguese	mCJB8E=
pásate	_]:CCG?
på	T]5C]1+
père	UEU?FYL
pénalité	[CBC8F]
pénalité de	dLMI@JF
périod	O;eNFNH
périod de	N?cOJOJ
période	JDd]8ED
période :	=JPLNM]
période du	QB>eEI5
période en	BFdLHM?
pêche	>fEG>CI
póliza	TnO?=C#
póliza .	aMOC9G@
póliza :	Z@ZNBOJ
póliza de	JhH<I?7
póliza hogar	cRR?:LD
póliza se	U;WGOMD
público	DaKa=M6
pünktlich	YBELU@;
q	0V5U[a@
q ⏎	>XDKHaP
qf	GLPCX?W
qq	ANL?JMh
qq c	IJOAMOd
qr	r5@>ADI
qr code	bKGNHML
qr einzahlungsschein	cJALIML
qty	E.>M#Dt
qty item	ZDGX5<J
qu'il	cNO</FN
qu'on	W:cIFF=
quadrimestre	ULUDE@V
quai	<BGXcQ6
quai des	?CBHdVA
quai ⏎	A?PZZG@
quail	VJJC[I<
quale	N@XH>Na
qualify	:U?WTTM
qualora	LXXLAN@
quand	a>E7E@c
quando	S>;OBYa
quando vuoi	S=6E7a^
quanto	HFGEeU8
quaranta	J[@BVMN
quartal	VC8RG?X
quartal ⏎	U@DQGCW
quarter	p"XANC=
quarter .	U<aa;;5
quarter :	WFI9XI5
quarter ⏎	S9XFYBO
quarterly	EbTHMKB
quarterly ⏎	EXYG;W8
quatre	PQ[Y6S9
quatre ans	IZUKVK?
quatre semain	<AaaGE?
quay	<aMDYAI
quayside	K6IJU?a
que	JVPP[;H
que a	^=GINMO
que de	I<[Y?LV
que el	GLa6aF?
que en	NHNY@XE
que figura	^?FGBOa
que hacer	I+[hL=B
que haya	R<UCVKO
que je	a;TDPK:
que la	=QZ5NAa
que le	C5WOQYV
que lo	]7a=1BM
que me	b:PEAEB
que no	PJ^FaI)
que nos	4Ta[V<6
que se	@Z?[WAI
que su	D[:QaG>
que te	A^BK_D6
que termina	<ETM^LA
que usted	A=X^SMO
que viene	ODaLDNB
que votre	DWN?YHT
que vous	NXT[<N>
que ya	R<MG_M>
queda	=NY"s3;
queda en	BOP9TA^
queda por	FJL>aJG
queda sin	OO8?iK;
quedamo	E8QEPIa
quedan	VQMQRF6
quedará	PT]R3F9
quedará sin	K^?U>J@
queen	@GKGAY[
quel	MfEO>B5
quel giorno	P]NCHF?
quella	Y[=BJHP
quello	S]NS7BG
quello di	XYZG7K>
queremo	NMSF?FW
queri	[4MBaD<
querida	F7C@:Ej
querido	8JGEAGf
queré	>ZTKHKC
querétaro	HW[DVJ>
quest'anno	EF^BWI:
questa	aLLRFBH
questa lettera	HR@XYNJ
question :	ZZO=9HN
question ?	BU<TaLG
questionnaire	21A=E?r
questo	a7Z:DCV
queue	ZQ?H?VP
qui	IM]MV?D
qui se	JBgOIMA
qui vous	=YBaSM=
quick	HbK7EGP
quien	['W:NDW
quien no	i@QH8J8
quier	BbDF?aC
quiera	RZ?LBMZ
quiere	M_D=7?T
quiet	JNC>UUR
quietanza	@:>SiA8
quill	WM<=aAE
quillfeather	KZTYHK>
quilt	B@CKVFf
quimper	N9KDWE^
quince	V-Q<OD]
quince días	a1SFRGD
quindi	GPDRe<>
quintanilla	cINI?DI
quinto	OONH_I;
quinze	M=UTYH5
quinze jour	M=TTZH5
quiroga	R]M>OCD
quiroga ⏎	TWH@RF;
quispe	dNRP2E>
quispe mamani	ZPFWAL?
quit	RD4AXB]
quittance	C?F@eJB
quittance de	9BG@jKD
quitter	J=_LDJO
quittung	'7D2z@7
quittung nr	7<L>lDB
quittung ⏎	:EIAfIE
quoi	SQV=3?Y
quot	T>AP9c;
quota	[=H=[3N
quota di	WV:VWG7
quotation	"4>@.~S
quotation for	=?KEAaV
quotation q	8AIA?bV
quote	>60GOqK
quote for	?AI<9hI
quote part	N@<P[?5
québec	KWFVNS4
québec ⏎	PXFWDS6
qx	O4AG)9p
qz	PGF>RHa
r	]CB^UL1
r .	Wb?F60U
r a	W9GFCTU
r for	m2BRC>3
r in	UPJLWU1
r l	1K_]LVH
r on	a?GEUG7
r r	X8?XF=L
r to	a?]@;IH
r ¤	U;I6FYU
r ⏎	f7>FbS(
ra	INF:cV@
ra ⏎	NMGJbK7
rabi	=gB@<?K
raccolta	<hHSKA1
raccomandata	S'qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=A
rad	AX8WUET
radio	[DTL07Y
radiology	N=MT9La
raffle	@4YO64g
rag	eFI7NCE
rag .	eFI7NCE
rahman	?LMRCLa
rail	5YIGAY[
railcard	;r??86O
rain	A=]RELY
rais	F8UGG8g
rais ¤	5BFGC<l
raison	>TEHaKT
ramonage	ZAE;XL6
ramonage ⏎	?XMN]ED
rang	Z^P<HF:
rappel	hJIRF@9
rappel :	LAMD]I<
rappel de	UEWZ:I>
rappel ⏎	gEPDBLD
rapport	@?ZB[NU
rapporto	JdP??B9
raquett	NSD?;F]
rata	i.:OSA;
rata :	iCV8;IF
rata di	J=<cG?:
rata entro	gFED9G@
rata ¤	aGCHRKF
rata ⏎	R?ATJFV
rate	VXO^4DF
rate %	L@Y/-:i
rate .	]Ha@;AQ
rate :	dXB6??I
rate amount	O=JN0X]
rate bond	;bTMHI9
rate for	^B[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCIXBH:
rate of	Id@:9NH
rate on	HaRHFEB
rate p	:dRV;E9
rate von	d>=49?]
rate ¤	MPP_K;=
rate ⏎	mM?G5AH
rateale	gAGB;HF
raten	^@D:RS>
raten zu	aHLBCUE
ratenplan	cEHHKMK
rather	WC[Z"EH
rather not	SVPZ?I@
rather than	]ODP8;M
rating	a?TKEEY
raum	A?GGHUa
raus	BBFh1[1
ravalement	cHJIBKM
ravi	ZJ@FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T446
ray ⏎	cRHT8D9
raymond	KaQ46;[
rc	WT?>_D2
rc auto	aM>NTNJ
rd	a<9/>Sa
rd ⏎	V;G<5Qg
re	KFaQ^C=
re :	9IeTf6@
re ⏎	RE@@XG>
reach its	Aa;G?KY
reach the	8I_0Y6a
reach us	|(Q0G8E
reach you	&O=q?[:
reach your	<>Ia[X2
read	VNA?DNa
read .	P<=^aJ5
read by	Z9AB<Ig
read on	Q8ERSCZ
read the	;:VA<Xb
read ⏎	OTDB<Ha
reader	"ARMhd6
reader ⏎	.NN7aVD
ready	U/GBRBa
ready .	QCL1E3g
ready for	MM_[6BJ
ready to	LAD7@Ya
real	IR>>I=e
real estate	T^K?TL9
real ⏎	^IJP?HQ
really	TKUL>a4
rear	Ia<5XY;
reason	TC7EFT^
reason for	CFMKONa
rebaja	C<EDHi8
rebate	21;uRE#
rec'd	DYA5i5)
recall	d,FI+8a
recargo	tPA>9E6
recargo del	jJHJ?KF
recaudación	lIII;LC
recaudación ⏎	bLMLDNJ
recedere	BYaDE;6
receipt	"+8F~CS
receipt .	8M>8Z>a
receipt for	28DCk;T
receipt no	-=KVvB%
receipt of	g6C?GDY
receipt ⏎	"HB#~6R
receiv	X(FIs2C
receiv .	S9H_5ZV
receiv :	O@IBeH@
receiv after	o?JF<L=
receiv by	W,U0b8J
receiv dec	aDL6W=@
receiv from	"2I/o;S
receiv in	@=ISe@J
receiv jan	A>J=hIJ
receiv january	3VERW<^
receiv november	TZK=<JU
receiv on	H>WMbC9
receiv thank	iHNAAM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	fOE4L:0
receiv your	^7DCKAa
receiv ¤	U?HQDFX
receiv ⏎	U3CaWDF
receive	8EWb>ZS
receive it	?:[V>E_
receive the	FU@XDIX
receive your	FMa<LXW
receive ¤	M:8i7MA
recepción .	SD[IRK>
reception	dMX45@R
recesso	GNXIWT@
recevez	ANYT?U;
recevoir	8Q6N8fU
recevon	S@aC:LA
recevrez	5<?o7>N
recevrez ¤	>CFhED9
recharge	Bh;>/WP
rechnen	a;J;<?S
rechnen ?	_?B>=?U
rechnung	V1JCf;@
rechnung .	]JY?KG8
rechnung begleichen	NHK:>F_
rechnung ist	.BBDsL7
rechnung nr	]>?:X;:
rechnung vom	S7KUVCD
rechnung über	TSJ=GJX
rechnung ⏎	S>D3]?:
rechnungen	HXLS?KZ
rechnungsabschlus	CHDKDKb
rechnungsbetrag	aCG<S@<
rechnungsbetrag ¤	mJKB<AH
rechnungsdatum	Q989bB=
rechnungsdatum .	fOPN<OM
rechnungsdatum ⏎	HI@JaLI
rechnungsnummer	]JJIRK@
recht	TL;WHIW
rechter	aJIX8L;
rechtsanwältin	XCBX@D:
rechtsbehelfsbelehrung	XDEE[M?
rechtsschutz	;CdHUM:
rechtzeitig	Yg;:PA:
reciba	FJPTaM<
reciba un	FJPTaM<
recibida	XN;VMJ;
recibido	TNDJ^A(
recibido su	aV>DMOI
recibimo	BEG7YEa
recibimo su	:LTBbK=
recibir	Y8QL1aU
recibirá	/RId4F[
recibo	II@Hj?G
recibo .	LaHCSJ8
recibo de	DHBXX<Q
recibo domiciliado	EVIAbK?
recibo se	N@KL^MB
recibo ⏎	J=;AgI7
recibí	0GQXa?C
recipient	8aFK<<L
reckon	e<H8ST8
reclamación	SCFa8J?
reclamo	UORQ8JQ
recogida	a=;S8BS
recommandé	S;YH[H9
recommandée	X;gGHK6
recommend	1m>;W<3
reconduction	/HkFXC'
reconduction .	8a:KeI8
reconduction :	?WYMEMC
reconduction de	S=aMDKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	J3i<;BX
reconduit .	W8]B?FR
reconduit pour	<3rJEJ:
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN<
reconduite	FOaNJL?
reconexión	fMLK>ND
reconnection	dFJHBGE
record	+i>NHRQ
record .	3IL[]AP
record date	?JNe@KD
record for	AaHRZM=
record show	CRM84a_
record ⏎	In96C@7
recordamo	S[V=KH=
recordamo que	P]YCGH8
recour	_HCX;MB
recouvrement	TA@GZDP
recouvrement ⏎	TI@NaNJ
recover	>;CaeD5
recoveri	cFLAOCA
recoveri ⏎	aHMBPDB
recovery	]GV]7C8
recuerde	M=VH]J?
recuerdo	WaHJSM4
recupero	aCGBTI=
recurso	OW;DYGR
recycl	9KbFXYS
red	DX7VaP>
redeem	.e=.Oh1
redevance	eNR?4I7
reds	8@I@AcU
reduc	]7TFDaH
reducción	lDJE?JB
reducción del	fILGCLF
reed	XDUBaC@
reembolso	MCUe9KD
ref	M9IGW>c
ref .	aWJZ-D=
ref :	GON?HSa
ref ⏎	K2GUSAa
refer	eCK<RF;
reference	DA:IELp
reference .	WUB:dA,
reference :	65C>5_o
reference to	]SFA>IR
reference ⏎	IFMGFNa
referencia	KS>U8J_
referr to	NaGMJN?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	[VF?LJE
refresher	Ua?G><F
refund	26@~@CG
refund .	=a83a=N
refund for	CIUaGFF
refund of	44EAbcL
refund to	;EKj:F:
refund ¤	?<DjJC=
refund ⏎	<DMcQF@
refundable	Q@MMaU3
refundable .	G;L?gC@
refundable deposit	aZJALJ@
refus	WaGBJI<
refuse	RZ[<WA,
refuse r	VLNETM>
refusé	xDH=(H@
refusée	g[9FCG7
reg	ZP=RGKG
reg .	OPD;ARY
regalo	-y:60D7
regard	QLGLa@?
regard ⏎	:RKD]OQ
regd	P_NMPM=
regd .	P_NMPM=
regel	cSOE6HF
regelen	PW;G]G9
regional medical	gIMU=N:
regionale	aGH<FJa
regione	JWQYEJ<
register	D_0AK8f
register .	aUGAJE4
register for	]aJGEC@
register in	;HNUJMd
register of	CFOKIKa
register to	DeAK>W?
register ⏎	>X>RU=U
registrar	ECOCRDb
registration	Um/2GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	dD<F[E8
registration ⏎	<^IGNFQ
registrato	8d@CVJ9
registrato il	;iCE=M@
registry	T3CAa8a
registry ⏎	UOM<ZBG
reglamento	dFLLCND
rego	cN:?X=4
regola	Bb?AUI>
regolamento	N[HK;NR
regolare	S@LLDLZ
regolarmente	EJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	B8D<;Ej
reichen sie	E:G==Ef
reicht	LF_EEY@
reihe	BU]=QE?
rein	iMJC;IC
rein netto	iMJC;IC
reis	5SP@M_K
reiseversicherung	S[JE>E@
reisverzeker	AY]7AZ4
rejet	aJMMBMK
rejeté	nEDF6KP
reken	W/>nW3"
reken .	6V;mEDG
reken op	UHPa7IB
reken staat	aFG<ZMD
reken van	b<b;CH<
reken ⏎	L9EaVB>
rekenen	d6N=>ER
rekenen we	R>UISLP
rekenen wij	dNKJ?NN
rekeningnummer	WCC^>L?
relai	M7Jh::A
relance	kCC@LJ:
relance :	bOMLINE
relation	S9WMQTH
releas	060[p6?
releas .	@@C[fJ3
releas on	A:I[VFP
releas to	MMG^=IA
release	Q4FXA_E
relevé	+,>Ra1o
relevé au	>GP@PA_
relevé de	;59OF>m
relevé du	aKLKKL@
relief	1aJcAV=
remain	kVJ"M?;
remain balance	gDLBDF@
remain in	QbDH=HF
remain our	cWGK<ND
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	UNKB@_5
remark	FcJKJFB
remboursement	QO6g9S%
remboursement de	LJNa;LD
remboursement ⏎	?]>a?LB
remboursé	)REq9U0
remboursé .	AZIIEZ@
remedio ⏎	a[W=>J@
remember	_WR<35M
remember the	_aAE@?8
remercion	_NJ@QB9
remercion .	=]KKZND
remercion de	hCMCDB?
remettre	m5<;*7Z
remettre au	c=EGFCU
remi	<EJaZXJ
remi en	F@XDQ^H
remind	_RW;=AA
remind you	ZXW>AH8
reminder	][A7S:A
reminder .	UcPG3EM
reminder :	M@K;UIa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	?[ECdG7
reminder ⏎	i^=<3CA
remit	s@L:ED@
remit by	hLOC@MI
remitt	@?Ga_@8
remittance	<;Jm3VD
remittance advice	0INo6IC
remov	PMHMaC-
remov from	U[JGQM>
removal	^<I?<]:
remove	AiFJDF:
remplacement	HDP>SUW
remplacement de	@GGBaaJ
rendez	MVEP3;W
rendez vous	SWI85?Y
rendre	JB4N@3i
rendre le	QB@>;:d
rendu	H7GZT6W
rendu exécutoire	bHKGDLH
renew	AIa5N5a
renew .	GAU=_AJ
renew :	EPVN3BQ
renew and	YT=JXF/
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cV>?;;K
renew every	VD<CBHg
renew for	*1nFS;U
renew in	OHO?6D^
renew is	Dp=L=D6
renew it	DPh;J?E
renew on	O0]46Qa
renew online	4bCC@JU
renew please	^5aMJGB
renew the	<VaK>IH
renew unles	?>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KXi8Q17
renewal .	MGlI<G1
renewal :	PlS>BC%
renewal date	*eY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HW
renewal notice	Zb;FQG+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	h?XB7A?
renouveler	?aVF@C/
renouvelle	>DWONET
renouvelle le	LKcNNOF
renouvelle pas	DaJKGMA
renouvellement	5Vb>/5D
renouvelé	OLX[9A6
renovación	"Ow:1;1
renovación :	->rC<B8
renovación automática	4AnE;E8
renovación de	>TTFIIN
renovado	a9E86?]
renovado por	:?lIENB
renovar	SZ6EOEZ
renovarlo	J[NB@IM
renovará	=XcJ=L;
rent	r>8DH3T
rent .	AdN3SFH
rent :	7^BGUKQ
rent account	T6ATGHS
rent arrear	aNNJKOG
rent demand	h?JG?J@
rent for	b3C7UAG
rent is	yHI7'DK
rent of	VI@6h=&
rent receipt	>FMAVLV
rent stay	92NB?In
rent will	@=UHBHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	6KR6ZB]
renta .	?SN@<Ka
rental	YJUQV98
rental agreement	;JW9VI[
rental of	Q_QEEI=
rental ⏎	i;UA=I=
rente	;T0^3Da
rentenkasse	T@FS:Ha
renter	9dE><YH
renueva	4Fd?H@Q
renueva por	AFfLLL<
renueva sola	<Q_NJLI
renueva solo	8YdF4H2
renuncia	bILKENF
renuncia a	bILKENF
renvoyer	S;CK7Va
renvoyez	>]A^4]1
renvoyez le	GQ?Y?^8
renvoyez nous	>^GZ=T?
reopen	1PX;OZ^
reopen on	6VZASVN
rep	gFKL4AR
repa	X@NATMO
repa x	hINC8JK
repaid	P;GEUFX
repair	CSJI2Ne
repair .	<PQCEaO
reparación	FZ9W6@Y
repart	3EjWJA+
repart pour	:'{GRH4
reparti	>;LZTJR
repay	[1EJ_;D
repayment	uB60EF8
repayment of	p?E=6D7
repeat	OVD?3OZ
replac	lLM683U
replac the	N>DEYDa
replace	EPX8A[R
replacement	WLIJK-T
reply	?>PKDgW
reply .	QS9T1VZ
reply by	0.aCA[Z
reply to	NI?G^?V
report	>N55C'v
report to	AEK<FJc
report ⏎	90GA9Gs
reposición	^=RI;IV
reprend	UYBI4>V
reprend le	VTIL;EU
reprendre	a_DB=L8
reprennent	K?R@SI]
representative	=TPLJ^D
repri	JbTIBD9
reprise	R5[RR?P
reprise des	YDTC@HW
republic	JUFG4SW
requerimiento	iJKJ?ND
request	>"VEt5[
request .	H9CSYDY
request for	7BXIS?d
request to	Y;V4f=C
request ⏎	OOORZM>
requiere	a^>MCNG
requir	IMOYaT1
requir .	0B=VaaE
requir to	]OJ=WDH
require	PMcGFK8
rescue	WRQ9Z<=
rescue ⏎	ST[BYC1
reserv	^/C;6R^
reserva	c:=9GAX
reservation	_4>Y3;V
reserve	A:D:Hfa
reserver	ECC?aDW
residence	>LID<E_
residencia	SS>DTCQ
resident	<Z@@5:l
resident :	OQ^AYG6
resident of	>6J?CGm
resident park	JbLKDJ?
resident permit	EdLYBK;
resident ⏎	<?CQ9Aj
resident's	OUEEXH;
residente	JfD>7IB
residenti	<aSD;HM
residential	CS8EY=_
residential home	F<I<eHK
residential lease	;a=NJL^
residentie	WEEY7H;
residue	KBAcOIB
residuo	KVCL@AZ
reso	J<OeZ>3
resolución	@OJZ]L<
resourc	@^BH=IX
respect	UQCXSD5
respect of	ZZIG@LF
respinto	nDBC2KD
responda	8WUZEI@
respondent	J;J[<=]
responsabile	a?WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI=Ma
responsabilità civile	EGWJ@M^
responsabilité	O_=B:W:
responsabilité civile	R[BD<W<
responsable	>aKITKP
responsibility	QBL;OF]
responsibility .	V8RF?N]
responsible	M7WT[HI
respuesta	L9@<T?c
rest	l+?J2ES
rest by	lGKO1G=
rest ¤	Y?I03;Z
resta	a.l>ON>
restano	j6Q7,@a
restant	c:H40?Z
restaurant	??PXNRX
restbetrag	f<<3W39
reste	PS=4e3?
reste dû	D@I8gG=
reste en	SONC>K[
reste impayée	cKSKANK
reste ¤	dU7/MG7
reste à	[&N'[?L
restent	mRH7986
rester	Sa[C5E5
restera	R]@HWJ>
resterà	AC;DWLe
restez	JgBD8GJ
resti	Pb=LIMG
restituire	9APbGIK
restituito	Ta9HDKV
restitution	4TEm;F7
resto	qS5*=2N
restrict	kFIGBL>
restrict street	bKLLJND
restschuld	=b=259a
restzahlung	Q:J8XE@
resuelve	=B_M_NC
result	=C8J6=t
result in	aOKGFGK
result ⏎	@EN]RLN
resultado	LWAS=>U
resumen	MaF:6HZ
resumen de	OWG:6H[
retail	fL>T5KJ
retail park	e>CEDQ>
retailer	?5FDA_b
retain	K@DIcKN
retainer	a@^<RG7
retard	dG>N?FP
rete	YGOC>FX
retenu	;;EQXCZ
retenue	M<?S^95
retest	QRJDG;T
retirement	*LAE0?t
retirer	CBC=EEe
retiro	WAZZ6FL
reto	=Ba=a@Z
retour	+?@p@IW
retrait	P3ZHQAY
retraite	?8@j+AZ
retro	YUV<4CS
retta	l7U:H;5
retta gennaio	e=?BMBA
return	CIASN<a
return .	DS@NE1c
return :	L=IMTKW
return by	[R8JM?P
return for	?FEJ]DT
return has	IFHI@Eb
return it	@8@ZTG^
return of	4RNWBFa
return this	R3_38OV
return to	3W>aV]>
return with	WHIDaK:
return ¤	pIM76C:
return ⏎	CcEE@9K
reunido	<aNKCM@
rev	V?ABZHP
revenu	<=OO0Bn
revenue	R6CZHTQ
revenue custom	RMMB4L_
revenue office	QMM]<J?
revenue service	XCKO>MU
revenue ⏎	K]KTZG9
reverse	XZKGBW<
review	BNLSB5e
review .	VZIT?II
review your	DJOYYL<
revis	G>IWYHQ
revis bill	MING]J@
revisado	<KGa@EU
revisión	WNXAJU@
revista	BNaJIMA
revoke	D=EGBJf
revue	FK_FRI:
reward expir	XCN?PBK
rey	WO>?O=V
reye	aOP>Q<M
rezept	7Q<79Ad
reçu	<@LGt5@
reçu de	1@F;pH;
reçu le	]IQ=PD5
reçu par	R[IY9D<
reçu votre	=X;V[K0
reçu ⏎	7HM@lK9
reçue	@7RJbDR
rg	eJLDCFI
rhône	I0TZ"fQ
rhône énergie	P6HI%g<
rib	@GAa[E=
ribera	>OP6aG]
rice	?FVW@@Z
riceve	OK[AVJ9
ricevere	cYDW2>9
riceverà	<TS^7FP
riceviamo	RDXAVJ@
ricevimento	aHAHNME
ricevimento della	gIBL@NK
ricevuta	6&ABw9M
ricevuta .	P@J]NK?
ricevuta n	H;G?dF:
ricevuta ⏎	CFC7gD:
ricevuto	QF4Oa;N
ricevuto il	UVBWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A<
richiesta .	HAS^<HK
richiesto	CYE@NKW
richten	^CVU>K@
ricordiamo	RaIOEV6
ricordiamo che	P[DFNW8
ricorso	fSGF>H=
ride	;XBW7ZH
ridge	O2D3^SL
ridgeway	Z?@DNQR
ridotta	g=IF=JC
ridotto	L;?A9?d
riego	QK=FFXV
rien	3^BOdCL
rien .	B]D8YQL
rien n'est	HNC[@KY
rien ne	UW=AX]1
rien à	'MIPo6Q
riepilogo	@>_C[MB
riesgo	XE?FXWA
rifacimento	F>XHXJV
right	aUFT?)M
right .	OBR3X?T
right to	aZF<;DL
rijbewij	HaFD@JN
rijden	aa>H:H<
rilasciata	5n@A3FH
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9V[b6I;
rimborso	?<Js)E7
rinaldi	PS?V7GV
ring	Ha:@=ZU
ring .	5NGbFHR
ring before	Od:8@T5
ring the	N[F?=;T
ring to	>B@AXE_
ring us	XWG@L8O
ring you	ZF998Z[
rinnova	9O]DO?N
rinnova .	<?XJaL>
rinnova da	IQbHGH0
rinnova per	A6tMGLA
rinnovata	PKT62;[
rinnovato	aGAFTER
rinnovato per	P<dLBNC
rinnovi	Rg:JAA?
rinnovo	/Qi:2JO
rinnovo automatico	<.jJMG@
rinnovo tacito	BaMLALE
rinnovo è	DaDMLND
rioolheff	ZEF;UF@
riparte	B4dHTIB
riquelme	X:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL@@NF
rise	WTRMHT9
rise to	aDVFDI?
rise ⏎	7X[M[BA
riservata	VKPGCZ?
risico	MZS?SHD
risposta	91Q7DXc
risposta entro	A9H<Ia]
risulta	[R6NXF,
risulta che	ObEU>L;
ritardo	dALa*E7
riva	ad;:2C8
rive	>CKZYKM
rive ⏎	ACGBeKQ
river	DMO4?@e
riverside	XU@;QDP
riviera	X>OZ@CD
rivista	CIZKWK=
rivièr	JBP:KAb
rm	@FR3cBP
rm ⏎	BHT2cEK
rn	Eh>U;?C
rn ⏎	MjAE?C<
road	DX2:NKc
road .	TY>FUEG
road ⏎	JT@OEOU
roadside	;XRWJDF
roadside cover	AFU[=JW
roadside rescue	C^RJOI>
roam	:<YJlGC
robl	aETR<MS
roble	X?J?NFT
roble ⏎	W?K?OFU
robo	E]SI>KK
roca	JXJ>PFT
rochat	PWP<MEK
rocío	T<GUMKV
rod	KeGMMGC
rod licence	KdGMMHD
rodari	P=I@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLYK9MP
rogamo	pKN64B8
rogamo que	kJEHBND
roger	LSBcCD5
rois	EB@A;X_
rol	KDH_=DC
roll	CAsLEFC
roll on	@BeHFGN
roll over	(HjWUO'
roll ⏎	SXJYAP<
roma	3>FYL;f
roma ⏎	E@B[UFM
roman	<=F<XZT
ron	E:VPVWP
rond	&OMgH8a
rond januari	<^>[IAJ
rood	a?C7YD>
roof	WE?@(ba
roof .	fFS;M:@
roof ¤	}INH"Z?
roof ⏎	UVGT4^?
room	KW:DDEY
room .	HaVBGCE
room ¤	V<KZ=A@
room ⏎	@E@JeCE
rosalind	5hXAV9H
rosalinda	CbGH@@K
rosario	WVKCU>2
rosario ⏎	RURQME8
rose	UBQ9QRR
rosenmontag	KQVD=GV
rosenmontag .	MTNE>GY
rota	.K5IUKg
rotterdam	?<FFCaT
round	U[LSJR2
roussel	OLBU*a1
roussel ⏎	XVL@=U@
route	C=RA,[f
route .	E<_Z>O<
route ⏎	>K<FACe
router	<eC;V=B
roux	<WY=TEU
rover	9JF_Z?H
row	LaI@Y1F
row f	XWECK;O
row k	0]<DdAE
rowan	Pa><:8Q
rowe	@aI>ILV
roy	FUWH?LU
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<T>;
rp	@aA:XCB
rp ⏎	DUH=ZGI
rr	A=Q:B<e
rs	}4=Z?K"
rs .	u;6VCD-
rs ⏎	j=XU=B9
rt	^a9XB=4
rt ⏎	[a?C:B?
ruben	UdOF:EF
rubén	Va6>BDY
rue de	LO@aT?H
rue des	=OCGPOc
rue du	ZK=MISO
rueda	L^RESG8
rufen	3[OZ3BV
rufen sie	3[OZ3BV
rufnummer	NNKKWK>
rugby	EN<HaT?
ruilen	9?L;h@C
rule	eXa/72>
rule .	YUb@KE2
run	M:LVCCa
run for	UBJ3VJG
run out	EKDa-Aa
rund	8_NP>GP
rundfunk	UEJ=]G<
runn	4[;aGHY
runs	HcW6M<C
runs for	NS_JKO8
runs from	]N:<Z5V
runs on	e5d>FLB
runs out	)~A6AG/
runs through	I[FI[L=
runs to	D<c9TUU
runs until	NGcFM@K
runs up	S[OOEM@
ruolo	fHKJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	R3QP9>e
rush	PREA><[
russo	QZH?.H_
russo vincenzo	QQOI5K]
rut	h?SBEK9
ruth	;[@TSMN
räumen	]ZNCGJ@
règle	[=D;S=Q
règlement	lDJ#W=-
règlement :	NGT>[I@
règlement de	ZSN8XF>
réception	MLU=WHN
réception .	SHYH;KV
réception de	DTIAdK9
réduction	7FP>KaX
réel	QTKY6GA
réf	RQKNR@N
réf .	RQKNR@N
référenc	LLKR?MZ
référence	SEPG<L_
régie	[ITIS?;
régie des	R?NWSF=
régler	z:=)CL4
régler avant	j;J?F>;
régler cette	aMH<@HY
régler en	gDKG=JG
régler par	lID@<KJ
régler ¤	dNLLANL
réglez	e?4(-c;
réglé	LT=FXOE
réglé le	CVL=O@a
réglé par	2X>TfD:
réglé ¤	aDL;FEJ
réglée	@[F7jF6
réglée le	IILDbNI
régularisation	ZEA^IK:
réparation	e[S;/H@
répondre à	>EL[JMW
réponse	K2?W>c[
république	@SKHGKa
république française	@SKHGKa
réseau	ZKJ;KCa
réservation	_<7K/<e
réservée	KKDCAg:
résidence	LOFHW:Q
résidence les	SKK<[>?
résident	If>DOHC
résiliation	>0d<J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	41^BNC[
résiliez	?>lH??;
résilié	r?&N]>(
résilié .	kA7@GA?
résultat	/a9V6LT
résultat :	8aBa??;
réunion	3@PFOGg
révision	@7V=R?a
río	<XY9?aP
ríos	;QJ[?LX
rôle	aFGBOH?
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	BBL]^=5
rückstand	r=6;7GA
rückzahlung	7<Dl=B<
s a	^QK3EHU
s d	bNK?RA/
s l	IQ?b?SM
s n	RTHMVI<
s p	S0IAXSN
s r	9RYVGXG
s v	;ZBG?K[
s ¤	VNHVX(A
s ⏎	Y1AWUPF
s'achève	CbVDAJ8
s'achève le	CbVDAJ8
s'applique	>YNKWCN
s'arrête	3mJB5E2
s'arrête le	=[SICH=
s'il	d;GV:>L
s'il vous	cETABIF
s'élève	Z=GVWE2
s'élève à	Z=GVWE2
sa	T=VAYCK
sa ⏎	WQSKXH1
sabato	JDa1IXQ
sabato febbraio	CMY?M[F
sabato gennaio	X7;@VRQ
sabe	QUVIPM>
sacchi	=<Gf5Z1
sacco	h7GP7<=
sache	fAUEBI?
sack	UCEK;?a
sad	N7Y=ZDL
safe	6SGXi:;
safe .	E2IUhDC
safety	<r<1-HI
safety check	E6J@=Hg
safety record	=wB>@E(
sagen	MFc?==H
sagen sie	DAcBC>T
sagt	G3e?]C.
sagt uns	ND_NKL>
sahyadri	:VIYOAQ
sai	R:RB_J;
said	xL)=L%-
said .	T?HUYD6
said no	ja?F6G=
said you'd	Ma@CN?;
sail	MVR+NZJ
sail club	PTX@OIH
saint	OC@6YNa
saint aubin	bEGFDLR
sainte	BLB>a>]
sainte anne	XKLW=JT
saisie	U?DFYHI
saison	SY]?89F
saison ⏎	jNFA9I@
sala	TWJ0GQQ
sala ⏎	=UKE=HV
salaire	4>D[XGR
salaire brut	AJLg>M>
salari	6B:Oa=V
salario	7NDd6BL
salario base	>BIVAGW
salario ⏎	EFMcAL:
salarisspecificatie	?CJSCIX
salarié	DaIXGG;
salary	8:<jG9[
salary on	R<IcHI5
salary ⏎	;ELZCIa
saldare	nFF:>C<
saldare entro	kJIF8HF
saldata	*YKDsKF
saldato	PAKZQK?
saldi	A>C>:j6
saldo	F016W3y
saldo .	JcS:EH9
saldo :	E;I5bFR
saldo a	RMFS;NR
saldo anterior	JCU>PIX
saldo final	<BGB7Ii
saldo finale	;IHB<Ig
saldo iniziale	<JHD>Je
saldo ¤	T1F+W?T
saldo ⏎	@3;16;v
sale	>=GZ:y7
sale .	SHSY??@
sale el	SAX]<D9
sale of	R?Cb6@O
sale tax	A@JK^=R
sale ⏎	I6C6DbT
salida	V3=YM5Q
salina	C]K?7JX
salle	>?YG?a]
salle de	PSV@=^<
salle des	K:_GAEQ
salon	UECQ8VN
salt	0TOI1Nk
salt path	;ALG?Gh
salt road	BOK<AVZ
salud	37O[W@c
salud ⏎	<BSLZLX
saludo	LVQTZC6
saludo .	CND[]K>
saludo cordial	<BZKRNW
saludo ⏎	WU_BIJ*
salut	ZES2^4A
saluti	Z?TBYEC
saluto	>SVY8EM
saluto ⏎	>NWJAMX
salvatore	KX?YTK>
salvo	8'X@YNa
salvo aviso	D9MNILa
salvo disdetta	O4JLAJ_
salvo que	J4aAKAO
salón	N=ATGa/
sam	I>GL:?f
same	MGbBM8S
same .	:LDVIIb
same account	W8Cb6JS
same as	BYg<Q@+
same day	[_@=ZB/
same term	CAVKHMb
samedi	C5N<TS^
samedi janvier	D:HFZVS
samedi mars	JGaNWN@
samen	l-5IM=N
samen ¤	a<><UB>
samira	NaJJ;GN
samira ⏎	G^SNFJ>
sample	Q>HD@[P
samstag	Q;?0MY[
samstag .	7AYAXOZ
samt	M:YTBFT
san	Y35FKIa
san isidro	>@F]>FX
sander	L9?SE@e
sandhu	;]]aBI9
sandoval	X?GaSG9
sandra	U3]aI=0
sandrine	NSTI@LS
sanitaria	EJ>FRCb
sanjay	>JCa>=Y
sankt	YY6T2>N
sanne	JWL;S9S
sanne ⏎	OXLJXG7
sans	WMO=HTG
sans autre	fCHKDNB
sans engagement	69ENJbY
sans frai	=/R3FWa
sans nouvell	;IiICF8
sans objet	2BK@nNE
sans règlement	hEIH8HI
sans réponse	V8?[-N]
santa	PBAO]8I
santé	@RIOTXJ
sanz	>M>YRIX
sanzione	j8GA6HP
saoirse	VG>:WVK
saranno	DG:?WG^
sarl	O@OZYO3
sarl ⏎	OKPZLG@
sarr	WKIMVN?
sarà	ES8eE6a
sarà accreditato	6EEj=K<
sas	XC@IXLU
sat	Q=R?FCe
sat feb	M7P[8:Z
sat jan	P3AR?Ja
sat january	6CTT9Va
sat th	CTcMDF?
satisfi	OMLC^H>
saturday	B/RNQZZ
saturday .	K<NG>[V
saturday december	f6CM:9L
saturday february	07Z@ATg
saturday january	6AKOXQa
saturday march	PD]A@a;
satz	3a3U^>6
satzung	OWUGRJ9
sauer	M=D_H=:
sauer ⏎	M<FaJ?<
sauf	P.aL3LO
sauf congé	F=hILK=
sauf erreur	nD?J>KC
sauf résiliation	:7DK?Eg
sauf si	C>dYFL?
sauna	MYLJW@K
save	6=B.?|5
save %	B:EFBi9
save a	L@HBMd?
save ¤	G=KBJb?
saved	>F;X]RB
saver	#fQM+8a
saver ⏎	=TZSBJR
saving	<I>P8Ye
saving account	>?MWZLQ
saving bank	UY;M3BU
saving ⏎	5]:N<OY
saw	:UVRaID
say	:RiRDQ>
say no	N2nE>94
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7?FGm9
says	]:EUE&a
sc	GNJ<B9j
sc ⏎	LVRD7F^
scad	[=R=TC>
scad .	[=R=TC>
scade	a[L4ND+
scade il	PWN9UL<
scadenza	YfS.K6)
scadenza .	JW]ATC7
scadenza :	bb584>4
scadenza contratto	JaDOFOM
scadenza del	<=^K^MD
scadenza il	B^YG@K;
scadenza importo	^;FQ?XC
scadenza rata	;@UEYL[
scadenza ⏎	YJO0Y>7
scadeva	IFJHaNI
scaduta	_Q:GUKB
scaduta il	[B@HXLE
scaduto	m7FG>JB
scaduto il	f;HJBNH
scaffold	,7I=>ak
scala	ERBC6Fd
scala b	T=?I@Kb
scan	HA8Q'Th
scan is	AINJBNa
scelto	<[MI_HB
scelto il	V_FL?IG
schade	;WFZY>B
schade dass	LT7R[G3
schaden	9MCa[DJ
schaden nr	<>Gf<HR
schalter	W@D:aAO
schedul	94EGo0V
schedul for	G;GPV<[
schedule	PfNT"0E
schedule of	QULWAA9
schedule ⏎	SlEM%B?
schein	aZ@F9GB
scheme	JJQV@PM
scheme .	DZbA;F8
scheme ⏎	EFRaV8D
schicken	9Ib6EHa
schicken sie	OW@HBM]
schicken wir	92g:<Je
schildersbedrijf	UJMF5]H
schlichtungsstelle	HG9LeOI
schließt	D_?F>a;
schlus	3eNB8@U
schlussrechnung	UXCXAD8
schlüssel	*mOVO=-
schnee	BJQGREa
schneiden	9AQFAGe
schon	RCWYPL<
school	M;?CHJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG9
school office	f=J7YAF
school ⏎	X>I:R*_
schoolreken	aKMF@LE
schreiben	a<U@a?@
schreiben vom	M<HVbL9
schreiben wurde	T<UKRLU
schreibt	VQ[IBM=
schreinerei	VAF6V@S
schriftelijk	I0rVFL2
schriftlich	D&jJ6@[
schriftlich bis	TB_YEN6
schrijven	+VQ,l>M
schrijven dit	B^J4UJF
schrijven we	DKSJaE;
schrijven wij	99A9RGc
schuhhau	T=:a<a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD?,@D@
schuldig	_CRV9H<
schule	PT7=9Hc
schulgeld	jJACAH;
schuljahr	TRVDNG7
schutz	GaLDTE5
schuur	8UKIAKZ
schweiz	<SSJaKA
schäden	L[BX@F?
schätzen	>CCJJLc
schätzen wir	>CCJJLc
schön	OHVSW:C
schön dass	X6bCMB9
schüler	g@MK?N>
schülerin	bIRJDJC
schülerin :	bIRJDJC
sci	^K>=4>]
science	Y@F<;=a
scolaire	V^C7V@B
scolaire ⏎	RaF9VCC
scolastica	g:F@LD5
scolastico	J[@IXL>
sconto	VY<8^J<
scontrino	A[DEaD@
scor	OaG8CET
scorso	BE]KZL?
scout	eHO>S<>
scout ⏎	eDIHGDB
scratch	UI6V_60
screen	@Q6SaIS
scritta	[TPL;NB
scritto	J3G8l?3
scrive	DM_CSB:
scuola	OHIBX6R
scuola dell'infanzia	S>=TCE_
scusiamo	:LLVPJ]
se abonará	<JGZ:=]
se acaba	P[OIFF>
se aprobó	XFBKYL9
se carga	>BbI]NA
se cargará	OCW=ZF4
se cobra	^>a<>CM
se entenderá	>FjJENA
se entiende	Y>bMCL<
se entrega	RRI[AH?
se exigirá	bJIJBMH
se extingue	Wi6JBJ=
se ha	d90ZJ@[
se il	bENQJJ8
se invece	C5kKEIB
se la	W]6YM=H
se le	_;1CXOK
se lo	)XEbTVP
se no	[8cK;K>
se non	GJg9"SM
se paga	a9MZMA0
se pagan	Z>CHHK[
se poursuit	K:eJQM@
se prorroga	FQfFFJ:
se puede	VaBF@K:
se queda	LYU8LCS
se renouvelle	@GSOOFU
se renovará	=XcJ=L;
se renueva	5Ha@I@R
se te	U^?A@D?
se terminant	5SJHgF4
se termine	2[a@PE-
sea	5AV8WZT
sea view	<AD@OL^
seal	=?MHa>b
search	J2B</]i
season	/Tk%]a:
season .	ZIX=YM0
season on	>NLD[=U
season park	?OZHXE<
season ticket	2Yc;f/*
season ⏎	JTFCI9^
seat	TDV6RWJ
seat and	[RYCO?<
seat for	a8[<K>W
seat ⏎	3SPDGTZ
sec	QO]FR@E
sech	TZa<2DE
sech monate	ObJJFN9
sech wochen	DTd@:FJ
second	o#LV8PI
second half	_<BRYA'
second payment	pKM9=J<
second reminder	[bJMGM7
second year	=N[UGFO
seconda	[-8@TTZ
seconda rata	Z99CUGV
secondary	[4E?H;Y
secret	>_>;9bG
secretario	JELB_I<
secretary	YTL26<Y
secretaría	MIC:a@P
secretaría de	CHCBaHP
secrétariat	a@SP<EN
secteur	8gEB9CO
section	gMC;T3F
section ⏎	dD>@S4K
security	0^OTRUB
security deposit	<ZFSe@.
security ⏎	CLTE<Ac
sede	L4JKMEf
see	JU8LcP?
see it	MNDlA<5
see the	P@9PT]L
see us	LUMCW?N
see you	AXFAjM;
see your	RbG<NFM
see ⏎	DRQ@]BJ
seed	-C]hAOO
seen	HC<H;Vh
seen :	eBKD<IR
segreteria	aW[=H>&
segreteria .	fB?KJMF
seguimo	;SbKFLJ
seguir	GcE:b=%
seguito	GDbR?MT
segunda	H^L>ANJ
segundo	h>7JEZB
seguridad	D4@_V[3
seguridad social	>=GcRE<
seguro	UUZCFR:
seguro .	CHNKaNH
seguro de	GbTSH;+
seguro del	aULM;NE
seguro la	aK;DQJ:
seguro se	^?GFWF>
seguro ⏎	Q]XB9JA
según	UPVWIF/
sehr geehrte	?LJaTOL
sehr geehrter	XQENG:S
sei	P8aTE8U
sei denn	WDaLIM6
sei mesi	_6M[IK>
seid	[@VAMG@
seidel	CO9UaH9
sein	u,R9E9;
sein .	h3_D(<F
seine	EaRKGM=
seine gültigkeit	IaFKGMA
seis	=U_>PN>
seis mese	;Sa?PO:
seit	MFIKCCc
seit .	HRCNH9]
seit dem	3CHZWWU
seit ⏎	ZUM?<FN
seizoen	[H[HFH?
sekretariat	H9aZDLF
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	KW?=M]H
selbstbeteiligung	Z=RX6G>
selbstverständlich	<X^H]K5
select	E:?;:p2
select for	AEJ@Ae?
self	R6QGMJ]
self assessment	UMML:KX
self storage	^2U=aCF
sell	3W@G7^S
sell it	LREYHY;
sell the	;bF=OHQ
sell you	:TE[<?T
seller	.UBeE3a
sello	dLAH@IA
selon	@>OWWIS
sem	_?Z?CGJ
semain	ANaXIGA
semain .	P@>FOTa
semana	C^a?I6E
semester	aH=E0AY
semestrale della	T?=GNL[
semestre	P,c3Z>I
semestre ⏎	aDBBPL?
sempre	MCZDT<N
sempre .	^?KFWH=
send	R>CSO[K
send a	@bAIOSJ
send an	F?SKZMR
send back	FA>^WBW
send by	KJPN8ZQ
send in	;5[=e>R
send it	O?HUDVR
send the	DOUMAc>
send this	YGLN8KV
send us	T'RHN=e
send you	F8O[GS[
senden	Ma96:@X
sender	KJI/7_Y
sender .	Y=K4AVU
sendung	?;BYA^T
senior	Ea4E@RT
sent	a<SEY7P
sent :	FHbFDHP
sent back	aVNK:E:
sent by	CDLgDK@
sent it	EZJQaE7
sent to	=6QTS;_
senza	_TK6KAH
senza bisogno	Al5KHM<
senza tacito	Fe=MHMC
sep	OfA8=8N
sep ⏎	KeLLIN>
sepa	D5D5vC-
sepa lastschrift	6GCHmIF
sepa lastschriftmandat	fNLM<NK
sepa mandat	[C@:ZI7
separately .	EBY@TMV
sept	AN<IY:c
september	QLUR.1a
september .	=S_a=4O
september and	S9_@@J[
september to	N=GGWUV
september ¤	Z5E^%>E
september ⏎	A]D%N>a
septembre	SVL:XBG
septiembre	MZUA<GN
septiembre de	MaHCBHI
ser	9JFbI@_
sera	A5N]IU[
sera coupée	PEEC?Ca
sera fermée	?DMHHBc
sera pas	;J0?^<a
sera prélevé	@OP;eL=
sera prélevée	OC_@VNG
sera reconduit	:#oE;IZ
sera remi	?JSHI_Y
sera renouvelé	;<mGEKD
sera résilié	s;3;KB9
serai	MN@EQE]
serena	JYQ>WF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	;kRC7B5
seront	K<Oa>VR
seront plus	GcAKVL;
seront prélevé	?BWEaLB
seront suspendu	RGBG?]F
serrure	BWFaVD9
serv	:MaHDEa
serv .	?;G>VCe
serve	CZFZ5QQ
serve più	E^SF<H:
server	F=UMXHa
servic	0dLPGBa
servic on	?hFQ9KA
servic ⏎	5_<aBPO
service	CgN=GBX
service .	N7S;F]Z
service :	APP9UTZ
service abonnement	;ScF<J:
service addres	cOOKDO@
service charg	cLOJCOE
service charge	j6=2CAY
service client	L@QF4Hg
service des	?^M]VE2
service description	aJMWBO=
service due	2o@>8E>
service is	BSZMXL;
service on	W@FS6=_
service will	JCGHjK4
service ⏎	NV?IKDR
servicekosten	hDEC8JW
servicio	?YKOR?W
servicio de	=[PKPCW
servicio público	J_Fa>N9
servizi	IZN@]G:
servizio	LXN8Y;K
servizio clienti	O@_LSMF
servono	XTKDUG9
será	FHFNOBb
será de	?VZLEMG
serán	fJDI;NG
ses	OLR=DTZ
session	fZC=F)A
session ¤	Z?L<UA@
session ⏎	dBJI=DJ
set	V.E;GXc
set for	X6a?HPO
set up	i@+,POS
sets	[4Bd-QA
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	K/a=J@W
settimane	CKkUE<F
settimane .	6T[a:HO
setting	[5[KMF<
settl	K77HyA"
settl .	DFPBfK<
settl by	l:>2OC6
settl on	aKJKEKF
settl the	9GHY_IB
settle	~,88@C9
settle by	dCFCPG9
settle it	o<BL9L?
settle this	eINE=LH
settle up	o8G?==<
settlement	Z<AbHO.
settlement administrator	SMMY;H?
settlement date	g>LFKD7
settlement ⏎	9TLaKIL
settore	CdEFRJ7
setzen	wAC29H@
setzen ihnen	hE?IFNJ
setzt	@AdJXN<
setzt sich	@AdJXN<
seul	Zf@>AR?
seul .	Tj5KBKB
seven	LOBN;XU
seven year	L_R?<W5
severn	H9E?^Da
sevilla	Q>Q@ZHA
sewer	eIKFIH>
sewerage	bCMDPL;
sex :	EDMKHLa
sex sexe	MaONOO?
sezione	aHRR:I8
señal	cWJH<LG
señor	QF^6[C?
señor nuestro	VRXJ>OD
señora ⏎	=E[Y=LV
sg	@WF<U@W
sgd	a9DKY9@
shall	YaRa346
shall be	FLRi>>B
shall not	[^9G>HQ
shall pay	aRP:CHE
shanti	a7@APEW
shar	B>6q"QF
shar held	DMOaDMI
shar ⏎	NGI[>TA
share	^%Kp02*
share :	QEHYGG@
share is	VCFUNC:
share of	WCI]BD0
share ¤	rEHB3H7
sharp	Z=BFA@Y
shaw	KWIY5AX
shaz	XEQX:9O
she	>UNNOGX
she is	>eDA:FQ
she'll	JI?5e:L
she's	[VZ8L?=
shed	.bUPV9I
shed ⏎	KaP:9BP
sheet	O998=(w
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?TGTb?6
sheriff	NJM^DJ@
shift	Ia<E5UL
ship	EFeIDUK
shipp	XMHV.TG
shire	bBDZ>S7
shire of	m<GU:C9
shirt	a>FLZ@.
shoe	G0TaJTS
shop	Ri@K6R<
shop .	Og@=4a0
shop by	PbC;@O6
shop with	aaHF=G=
shop ⏎	>]>XV@E
shopp with	4GER_=Q
shopper	MRFX:RO
short	J@J[@:b
short .	aJU<ACP
short sleev	99LHEAm
shortfall	b>I<@HQ
shorthold	?]FIGMM
shorthold tenancy	?]FIGMM
shot	=jK<D<D
should	DD=oA:R
should a	KXI>_EF
should arrive	=HNcBJR
should be	B6GkH+[
should have	cI?I*8Q
should the	ARX^HJ=
should we	9Y>MB=a
should you	URZN=X1
shout	<UP<L:a
shout if	<[VJNIS
show	=Q8RAbQ
show it	8cZTPH4
show on	R3Fq-;1
show that	WGMF[>L
show the	ACIGVIc
show this	8;N?Ci=
show up	:KXaUB:
show you	I6E5T[V
show your	>UJ;RPU
show ¤	K?K?HCa
shown	W;D6aKQ
showroom	AaIEJ[@
shri	MH?^QBF
shut	ZEUMG0W
shut at	^<D[6CH
shut for	aMQV@E>
shut on	P?WCEG]
si	RFcDFEO
si comunica	?OTTWIH
si conclude	<cOC=FC
si el	_NOV:J9
si fa	T8[GCHP
si intende	>JbHAMX
si la	YSSG<MM
si le	6^TJXW=
si ninguna	F>eMLOE
si no	_7eB6BL
si nous	R<dC9L?
si paga	UOB9ED^
si prefiere	K:cWALC
si prega	a?VR=I@
si può	XNWA6GP
si quiere	TdAFFK9
si rinnova	;FbDPCO
si se	X]DF?M=
si su	L=BF^LY
si te	@LV@WW6
si tiene	=7U:?Cf
si votre	J^QW?L:
si vous	??o>JNG
si ya	eNSH7J=
si è	S98QSGa
siamo	>QO=OVP
sich	GCV8EBe
sich bitte	WI@GELX
sich der	C7nIUH1
sich die	Z<YIDMP
sich eine	fCGL7I>
sich ihr	IZVFEK?
sich ihre	SCdL?N=
sich jeweil	[AVLQM=
sich mit	:IJAhLD
sich nicht	7i6A.Ba
sich um	G)dIALN
sich verlängert	VE=HFLa
sich wenn	@TDKGJ[
sicher	X3F>=Ga
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	<GBF<Hp
side .	=HDDCLg
sido	FL,OV[Y
sie am	ZF>;a@K
sie an	S_NT:H8
sie auf	^=QLQND
sie bei	S^6HFIQ
sie bis	::lU"d9
sie bitte	TaH>F=Q
sie brauchen	0MXOaG@
sie das	CJcEd8;
sie den	gGQ?/BV
sie die	Y2^3I[J
sie dies	fZD?9FD
sie ein	ZDH<EA[
sie erhalten	*2>q>XN
sie es	ZaM<6EN
sie für	QUT@<IV
sie ihn	bWH9;AM
sie ihre	:FJ=@_X
sie im	9ZIWCYJ
sie in	jDAL:B=
sie innerhalb	=DHEXNa
sie ist	WM?FODa
sie können	[<GEJRX
sie mir	eKH3>@Q
sie mit	@[W?<Z3
sie müssen	/CJ[]GU
sie nicht	"<mLa@Y
sie noch	8OA[9W[
sie rechtzeitig	Sd?JCK=
sie sich	B^I3GCY
sie sie	E_U61Ca
sie sind	72P7WCf
sie so	<C[e>J@
sie spätesten	gZA3DLE
sie uns	XKMB5H]
sie weiter	ZZKK@L=
sie ¤	m@CG>C>
siempre	JRINaCE
siempre .	P>OVRIR
sierra	=E]ONFW
sierra ⏎	A>HB[LZ
siete	7:ZJ[HW
siete días	CGbONOM
siew	@TaY<FK
sig	TEEIUS9
sig .	YCHTVH1
sig ra	LML=RWL
sign	2PTHFPd
sign .	GSbRK<H
sign and	MK@?CQe
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	[0VQRPF
sign the	=]<PNAZ
sign up	?GOAKn+
signature	K?FDMaY
signature .	X6J<MDe
signature :	/1O]@aV
signature de	TLIKFa?
signature du	?KN?IEc
signe	QR>V>QG
signor	8WRbQ>C
signor ⏎	;a>UZO@
signora	^4YGVA>
signora bernasconi	T<KK]NA
signora ⏎	R9eKMN@
signore	5F<BhK[
signore ⏎	:L>HhNF
signé	PUN9JWH
signé le	]K=GSAS
signée	Q>BXUBL
sigu	2Wb=>>2
sigue	G<XI]KR
sigue en	K=]Z>KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKUO>
siguiente	C<kLT@@
siguiente .	N>gIBF8
siguiente :	U?QNDNX
sikkema	[AG9;=a
sile	aPII;JW
silke	L<VVJJT
silver	CI<WAQa
silver ⏎	CQH>@]L
sim	5^S5]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Fb
simple	E8]>TWX
simply	6MX;RA[
simply carri	C7iNBNW
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	?BiHCG=
since	YYP>.<[
since .	WSRD<KO
since :	dTID<GB
since january	A9E@QGj
since march	;WaHBCE
since november	UVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]PHWL)
since ⏎	K;MD?@j
sincerely	YEaEFDO
sincerely ⏎	EGbJPGR
sind	ZDUM-@]
sind .	e-@93>c
sind bis	dEL=CJS
sind december	;YYDBEF
sind innerhalb	=GSJKJa
sind januari	=5Q]AES
sind noch	jO8>2FU
sind wir	Y=YG@JR
sind zu	]LKR@MF
sind ¤	hD=S4C=
sing	LMTD9TX
singapore	:;EK<Sl
singapore ⏎	8;GPFCg
singer	e?BB?<S
singh	:TLA@Gf
single	KW09e=K
single person	G@LCeH=
siniestro	8_M_6EJ
sinistre	JHSaN@:
sinistri	@DWb>JE
sinistro	6>OZaHC
sink	eFK<KH@
sink fund	gCK>CJ?
sino	YaDG@EE
sino al	VaGG@EE
sinon	ZIU@)_?
sinon on	M?bLGLH
sint	FW9C_6N
sinéad	SSNHZF?
siobhan	PHS^2DV
sir	OdKPC^)
sir ⏎	AZTZNF?
sistema	CNFNaGJ
sister	EG8Za;R
sit	WPUASL,
site	=WTD*R]
site .	DQKE@N[
sitt	cVS2AV0
situación	1;=:aDk
situation	RL5EGD_
six	KCpX.PG
six .	a6Ea>RE
six mois	D0vJBH6
six month	5V_b9JJ
six semain	QNaJFM<
sixty	M/bAYIU
sixty days	Z2cGELN
sk	ZEK<ME[
ski	OUGN2TN
skiing	LPHIF@[
skip	e.f)IN)
skip the	GF]C]D<
skoda	TgDF<F6
skonto	iCE:I2@
skylark	VaJG?GW
sleep	FDT1GcO
sleev	99LHEAm
sleutel	MaK5K;O
sligo	UTI@PX@
slip .	RJIHaH>
slip below	JYVE<GQ
slip by	,<W=D=q
slip ⏎	IFIQ9V[
slipp	aTB:6RH
slipper	4P@BD[a
slot	BTY55Kb
slot .	J?F@DW]
sluit	?:UE^GX
sluiten	NJT7U=R
sluiten wij	T>C:T>U
slx	MiDICF<
slx b	MiDICF<
small	OH=dFRD
smart	T2X<REY
smc	bFQIBJI
smedt	MSR[=G?
smettere	EDcMFNG
smile	^9G:.?d
sms	Q1SEVTX
sms .	X.P9QTT
smt	?7DMPDj
smt .	H9DOREd
sn	ZIDB7G^
snap	bLLATL2
snc	PVaHAJB
sneek	SaEO5UG
sneek ⏎	TaJ:<W@
so	^R=ZP5K
so .	TL?S29a
so by	7OSbD?P
so can	kAG>=A<
so could	fKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G><BW
so i	[PAY4X/
so i'm	DGGY[H?
so if	RYTAV?D
so in	I=_K[M>
so it	cY>T9A<
so it's	TNCVVD5
so jan	[AE@VFA
so lange	R_BEFJ?
so no	6)aYH>d
so please	WV@1^=/
so that	_CZI-7W
so that's	oS?37C8
so the	:T<Sd=J
so there	;OQWD@_
so there's	8>P4]6c
so this	fQENF;4
so we	RI5S+Ra
so we're	DQBObB7
so we've	RKMQ:_:
so you	D[[.^2J
so you'll	V_CH:H<
so you're	;:R]ZCK
so your	ER=NC7e
so ¤	d<GQ4=V
so ⏎	aHGW9AC
sobre	m6N7GCD
soc	VTHYAI>
soccorso	IaVE=K;
soci	R>aMIN>
socia	6cD?KGS
socia :	9^YAOJE
social	<:<x1AZ
social security	<?IZ>@a
social ⏎	2E=tKA,
sociale	Z*DXZ;9
society	@aDPX:D
society ⏎	;XOWT>M
società	[MRIRJ;
socio	MI^RV<=
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	WHPL8SW
sock	;0[6R>f
soep	I?PD5@g
sofa	T-<?BZb
sofern	G*s@;HB
sofern er	KCcMKL4
sofia	b>@CEKQ
sofort	OLTa>LC
soft	VOK=SR=
software	^<aJ;GI
soggiorno	8R==LY_
sohn	I[TLV9;
sohn ⏎	QFVTPH=
soin	YRNZ5Y3
soin .	VINX<XD
soin du	?@EaBa?
soin ⏎	[LNV@MI
soit	kLO=L.:
soit le	dMIKENF
soit ¤	cACHU<6
sol	PVAU;a6
sola	VOY6@>L
sola .	EPYE8GV
solange	JSODW]1
solar	5E>P]d1
solar ⏎	8UCJeN8
sold	"B>mLdO
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Y:VCXAU
solde	I4:HU/f
solde au	7>L<BHi
solde de	cTHK5C8
solde en	PGBaNI:
solde précédent	IML]:NW
solde ¤	@<@?Y1e
solder	VKL]?M=
soldé	FWD8[DQ
solicite	<cXB@F:
solicitor	YLAI[7:
solicitor ⏎	K>FTZAP
solicitud	?WFZ8HT
solidarity	:6DWY<^
solito	I9[Y;HU
soll	8SUFaKS
sollecito	m=Q<EB>
sollecito ⏎	jILI8NI
sollte	fBJS5H8
solo	1^W1[QI
solo .	VaUA*E,
solo per	C@NEYTU
solution	aE[REC@
solène	@JJ8V<a
some	@QSKIB[
somebody	:Q]KNFV
somebody else	VTL?;?X
someone	EYF5F:^
someone else	>e;>VCC
someth	*fVSAGP
somit	?g=XFH6
somm	X4XMX=J
somm à	gMML>OJ
somma	V6>hC=+
sommation	iCHKBL?
somme	d0AHa<1
somme .	cLKKAHH
somme avant	jEF>@IB
somme de	=??IjE9
somme est	bJIS7KC
somme pour	iHJG7MJ
somme sous	aOJKFNN
sommer	>Q>>R7f
sommersemester	VGHY:I@
sommersemester ⏎	dJI@>KE
son	dR=OB8>
son terme	=][JDJ:
son ¤	haG7.;0
son échéance	_LJ@IMB
sonderumlage	kIH6AK@
sonnenhang	F6A[9>a
sonntag	F1W=>dO
sonntag .	?=GFI_R
sono	laD'RF"
sons	fWABBJL
sons ⏎	lPME:DE
sonst	GKaJ"XI
sonst läuft	PDLDF^?
sont	WTU)ATQ
sont pas	_RGHNG3
sont payabl	?KXNKXW
sont à	X9B>4aZ
soon	MMZ8^N;
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	MCRD_G=
sooner	UQKD>ZD
soort	LcCFLH=
sorgen	F0G8f@O
sorgen sie	H7@9bCS
sorry	6IBna4M
sorry !	>NKVdR,
sorry .	NWJYL=G
sorry about	ADJaLDR
sorry for	L0?QM<c
sorry to	9WB]V<L
sorry we	i:L99BZ
sort	w7LI?;C
sort code	qBE:2?Q
sort it	p6LCFE4
sortie	EQ<P_9S
sosa	GaP;XG;
sospesa	ZB?AILa
sospesa .	fIGEGNK
sosta	PV=@J[D
sostituito	=GeKPNI
sostituzione	PHI=KRY
sotto	S29Na:K
souhaitez	>L_LHW4
souhaitez pas	C6qMJB8
soup	8;C>P=e
source	0?Ha-Ie
sous jour	J?LY>C^
souscrit	_]AF1DS
souscrit le	CZAJ?FV
southern	@PC[@ZL
soy	bUFNJ5+
sozialversicherung	W;C];C9
sozialversicherung ⏎	@?IcGE?
spa	HaW.1MO
spa ⏎	PWM99RT
space	F_OAYH,
space .	I?OI_HB
sparbank	PS<?6<b
spare	57TUZOZ
sparer	4GK9g?U
sparkasse	>VDa13V
sparkle	>DJ?bV>
speak	Xa@D?[4
speak to	aUEFAX9
special	M.7HNiI
special assessment	jAJ0<BU
special levy	YDI?aE9
specialist	B<HW@Ga
spectacl	+o298<N
spedito	SALa8G<
spedito il	OAOa:H=
speed	V8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?N55*
sperre	I><>]Ga
sperren	lIEF6IE
sperren wir	gKHF;JH
sperrung	H>GIOKa
spesa	@:@DBfR
spese	n1G+WN:
spese .	kFEB=N@
spese di	h8E;JW:
spese ⏎	XFEA]I?
spett	QIO?KTX
spett le	QIO?KTX
spielzeit	C7iJ@NT
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E?bF:
split	a5Ob4E2
split it	d?THEME
sponsor	aFJ>c?-
sport	Df=GLa<
sportcentrum	T@ZGULF
sporten	JTAH^L?
spot	O]H1B?Y
spread	j,=.Q];
spread it	n>C>AH:
spread the	HBKCc[7
sprechen	>W===ZX
spring	U@NELYI
spring .	D[ZD6UG
spring term	c-AJL2K
spring ⏎	S<?N6Qa
spät	RFHa=IA
später	=ZcC:F?
spätesten	fE_Y#C0
spätesten .	LILd6AN
spätesten am	^H^]%@*
spätesten ⏎	]CZJ>NI
sq	aQ;E?IX
sq ft	Zb>JEB7
squad	_>GFZC6
squar	NBJ=cH:
square	K?K0sC)
sr	W<EcK;C
sr .	V;GdB=G
sra	?=GKaaH
sra .	=>JKaaH
srd	d/QUM@2
srd ⏎	a=E>TG<
sri	UGC=SOS
srl	[WIKJ@C
srl ⏎	]SCTQC8
ssa	[VJ6@AP
ssa ilaria	[ZLK>GD
ssn	@AJd>FK
st	S<ALY@Y
st .	VHEUI5N
st brigid's	=PJ?XGa
st february	A<[WZ7Q
st half	_HKBTH=
st january	[LQI=EN
st march	=[YG?XA
st of	aVAA:DG
st part	bCLGGEM
st payment	YLMLTI4
st quarter	YIN<PM=
st wilfrid's	GGJKHKa
st ⏎	MBS9PYV
sta	YUX@3?6
staan	c.a?O>A
staan .	^8ZEHJS
staat	a1RZQ:5
staat .	b?@;WMN
staat er	9FQZUKS
staat het	aGCZ?KD
staat in	SHTJVN?
staat klaar	N?R>O>a
staat nog	aXJ<N@*
staat op	21[][Y=
staat uiterlijk	GEGb:HA
stad	N^S;4AO
stadlbauer	aWEVBF;
stadt	T]D8P5H
stadtbücherei	IN0/H:d
stadtkasse	fAG;RH;
stadtwerke	X0JH]DG
staff	2a>SP)b
staff train	V?VQ@IX
staff ⏎	<WFb6CG
stage	]DA2]AH
stagione	B7hJUKE
stair	(C>M*Cv
stairlift	C^>C@b1
stall	A6U,Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stampa	LZPF?II
stand	IQB2V0g
stand .	Q:ND6Ch
stand :	PJFR<L]
stand charg	PGJJ]N9
stand order	S4D4^>L
stand ⏎	ZLB?F@X
standard	2sLJN8@
standard rate	>hKKA@:
standard time	AbLGUMC
standard variable	FdGLJEE
star	UGT>Y[5
start	=;JCRb_
start .	VNaC6@O
start :	(CLSW6a
start again	U=G8G?d
start date	AEGDaKK
start jan	8c?ETM>
start january	UWGN>8T
start march	BXX<eL-
start of	S]LD;a6
start on	Y&JFH%p
start ⏎	5eHGNBL
stat	@SQLB]M
stat of	KaMNML=
stata	S<;R^CP
state	FRGQD=]
state pension	7>E[>Ha
statement	B(FR>4}
statement .	aAUX@L9
statement as	6EMMQLa
statement date	e6DP=ES
statement for	OQBL/@c
statement is	RINg7NB
statement no	@FTMLI^
statement of	ZKJ@B=^
statement period	PBK:7Je
statement will	@:NKSBa
statement ⏎	C0AW"7~
station	8c12MNb
stationnement	J^;2R2S
stationnement ⏎	9]CBO:X
statistic	S>C=E7c
statnik	P>Ac7AQ
stato	NT@@T?X
stato ⏎	Z@HGRI?
statt	B%MIOfR
statt .	:5UUIVX
statt euro	Y89>bBA
statu	6>BEe^P
statu :	9QGVY]9
statu ⏎	TAI0VE5
stay	GZICM@X
stay .	9nEJAF0
stay as	41OUA?m
stay at	73KU8Hm
stay in	4V]UGVH
stay on	C[@5eC?
stay open	FGaJ;HO
stay the	<5WITHe
stay where	H3:UXCa
stay with	@bN?,=a
stazione	J@GEV^9
std	F2<aY:K
std .	I9>aH<O
steady	K[GR<FQ
steed	RJfKBK6
steel	D>LbV@;
stefano	F?ZLZMK
steg	>TZKWN=
steht	M7_[MLC
steht ihnen	9@ZaRKG
steigt	5Cd<L;^
stellen	Xg:5E@E
stellen sie	Bm=BAH4
stellen u	bEBNHOH
stellen wir	Q8I=TEX
stellplatz	=YmC>H)
stempel	R]>=FCL
stemvork	?VXMXK=
step	X1EHDP^
stern	hIN:BFD
stesse	F?jMIL<
stesse condizioni	HAhMJL=
stet	TCEFBIa
steuer	J9ANNDZ
steueramt	W6>LV>I
steueramt ⏎	_@D6TB8
steuererklärung	?AIE^I_
steuerklasse	BCKaHHC
steuerklasse ⏎	BCKaHHC
steuernummer	aDGQHI@
steuernummer ⏎	bDGNKIA
sticht	5IOWfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGNG
still	iYB0=HQ
still be	FAGDaBH
still got	M]BE>;T
still have	[WR?UF3
still haven't	ZUFD;JT
still in	]ZR>8;A
still need	<TW@:Dc
still open	pR@A1C3
still owe	VWBYCD<
still owing	jUMB6EA
still to	YEI=NZ9
still unpaid	p?GI;E<
still want	Qa7J;E]
stillschweigend	S4jIAN:
stilzwijgend	O1sK7I7
stilzwijgend verlengd	[EaN?M>
stimmen	G7OC?Cd
stitch	]:F:NDT
stock	CIBCBkF
stock last	EEMKNaD
stock ⏎	R>FUHKU
stond	>DD=hC9
stone	R^JTQB1
stop	Ma]"XU0
stop .	9RR?U]E
stop at	aY<AL=?
stop by	cNSC<;>
stop it	R1lJ?H>
stop on	Oo4,9PA
stop the	L6cL[DK
stop to	VKGG=]9
stop using	A6@I<>l
stop work	^a.D??G
stop your	J6ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:G
stopp the	U:AFQDa
stoppen	PJ]@A?N
stoppen .	R=EJFKb
stopt	Rt64MJ*
stopt op	>_FLTLA
stopt uw	Z_Q>6E8
stopt vanzelf	@n3G@WB
stopzetten	M8hEEE=
stor ⏎	T]JGMR?
storage	cPQ(YD5
storage unit	QNb>RH4
storage ⏎	UE>AaAH
store	LH@JP]J
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JG
storniert	4CGEsL7
storno	+XL[dJ@
stornorechnung	%KKGlLZ
stort	i3;KI:4
storten	v6;9@=5
storten tegen	dFIFBKF
story	K?Ea;CQ
str	S<@X^B9
str .	S<@X^B9
straat	FF8:7Za
straat .	J=CDA^Q
strada	A>IF?Hg
straight	:G>VhW:
straight to	9BKa[H=
strait	J_E=5GY
strak	A6MH:aX
strand	CGUEJQa
strata	a>U8XB2
strata plan	VCB<^C8
straße	S7DJQE_
street	?@93<do
street .	A1A=UTh
street ⏎	CY:?aEH
streichen	CK@<^]7
strictly	O>K<TWU
strike	GIF^K>W
string	UWTT7<J
strip	A5C=4f[
strom	cP@6B:L
strom ⏎	h6;D>DO
strookje	@7A:NRc
stroom	QM@WI?R
stroom en	J>PUXIH
struck	Z:DBRGU
struggl	cAFGKU;
struggl ?	cCKGLG?
stub	ECLT6D_
student :	M@aGYJJ
student award	U>KPZJE
studenti	Od?GAC>
studenti ⏎	Ob@GBD@
studi	aPKE;AO
studiedag	IA>A6Di
studio	eNA5TE?
studio dentistico	WLXCOF?
studio legale	h6DD8FV
study	;[F@;DZ
stufa	^@NXAG;
stuff	=TWY=FS
stuk	II>0CiG
stunden	QH4?aCX
sturen	Ma7SR[4
stuur	ILT/:9f
stuurden	DLHLcOK
stuurt	<MaM[G;
su	G?HaIKX
su abono	NeJ>WF)
su banco	_;FOQH4
su cargo	lEOG4LA
su carta	=ZZFKJC
su contrato	UJO3A;[
su cuenta	5J,dg@C
su cuota	E<WC[CU
su declaración	H>RU7C[
su deuda	SJGE[K<
su dni	8?PW6@^
su favor	(XDm1HS
su pago	U=;8aHM
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	9CD<bI[
su póliza	NUWOLH5
su recibo	T[E=OMG
su saldo	c=SA?K?
su seguro	e,Z9L>/
su servicio	<aDNRMJ
su suscripción	bAHBDG>
su tarjeta	FUOOE:V
su transferencia	KWF<aIA
su voluntad	H?]OZPK
su ⏎	6HJ_?IJ
sua	9U?aa,N
sua disdetta	B6GCfM@
sua richiesta	RJDf3F8
sub	@YZX6EO
subaru	MaFF<HS
sube	I;eMGa:
subito	c<KHLID
subject	J;aMZR@
subject :	N@bNaH3
subject to	R9LT:ZW
submitt	TGBD2Ab
subs	l7>,[(>
subs for	SFIEY@A
subscriber	SVc;R:7
subscription	a5d"[6F
subscription .	:IB;iCF
subscription renew	9EiL@E:
subscription to	;XQD:@X
subscription will	a@KHXI>
subscription ¤	l;=34AV
subscription ⏎	VKZI9FQ
subsidy	?GJAkF6
succeed	9aMAaIA
successful	?<IQo8C
successive	Q9lJBN=
successive period	FAeOKOC
successive term	JAcOLOF
successivo	[@YERKA
such	OKHC>Jb
sud	H?]Y?JU
sue	WCJSRS:
sueldo	JDEQaJ:
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FiSO>F
suffit .	?>e[EI<
suffit de	[PVIAM>
sugli	GOQG7L^
suit	WNE8H.c
suit .	IUKB6C^
suit :	LaBWAK<
suite	FUcPY=%
suite .	?SdH<N;
suite à	N3LaZG/
suite ⏎	7KZ@dD?
suivant	UMYS6X1
suivant :	<VUWD[8
suivante	;QkGRH6
sul	IDIaW4H
sul c	:DEDhJ?
sul conto	M0BcX>8
sul retro	aWY>7DA
sul suo	3ADdXG=
sulla	D<[aMKI
sulla carta	;*ih1E4
sulle	GQ]NIM@
sum	YGQYQJ-
sum assur	8YDVPHR
sum insur	>aZEHL=
sum of	T2HA[ZE
sum ¤	UAJK_=7
suma	Y;K9VF=
suministro	h5Q?<CS
suministro ⏎	VC^K?J>
summary	&OS(/>y
summary ⏎	4ZF:3Ce
summe	V6;Qa1(
summe eur	5@F@p9=
summe ¤	OCHC_B:
summe ⏎	]@Bc*D:
summer .	RRB7[II
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	U@GD:XS
summon ⏎	;@JDKCh
sums	F>CXWBY
sun	)%ASF^j
sun jan	H;DZ4P^
sunday	Y,S@Ta@
sunday february	Q>XDAXR
sunday january	Q.QO7X[
sunita	IWD=KEa
sunny	]EKJLQ;
sunny tour	eMO<@L7
sunrise	HCPFGGc
suo	:UMiY@/
suo abbonamento	8aQDNF2
suo carico	_BH7MJC
suo conto	%2C[j?P
suo contratto	WRZB:I>
suo credito	7HKa3I]
suo debito	aBC?aL=
suo favore	3GJl9LD
suo posto	EP]LIN?
suoi	K4FGcFK
super	=RJIREa
superior	?BI>O]X
superior court	@ENGYJZ
supervisor	?]KQFHW
supper	D;>T4U_
suppli	MaGC5YL
supplier	:2VS_<Y
supply	^FJ/KJW
supply will	b>ICAEY
supply ⏎	cK?:5SC
support	'ZXm;V(
support ⏎	RBTW?DQ
sur	;A>gT[I
sur la	:X]LO^4
sur le	G;BVWFU
sur les	P:LOR^?
sur notre	e@D7LGV
sur présentation	IIK=?e9
sur ton	A<=b[:8
sur votre	1KEnT7G
sur ⏎	SHPaF65
surcharge	[BJ8a>2
surcharge ¤	EOMEdE?
sure	cLP;P@7
surgeon	aEM=RIE
surgery	:T=H=,o
surgery :	<TIIE?a
surgery ⏎	ZLD=8?a
surname	LWGD@TQ
surrender	9WODbJ9
survey	<'=*7ak
surveyor	F?WDEXU
sus	OQKJXR5
suscripción	TJa:7>-
suscripción se	Y:UHFJ;
suspend	Y6N=Hb=
suspend .	]<WF@^;
suspende	aHYG@OE
suspendu	O6:FK[^
suspendue	jBAFIJ?
suspension	URKH?a<
suspensión	lGJE:LP
suspensión del	bHJHAMS
suspenso	aEHMENK
suya	G8XIWMY
sv	AAO^ZK:
svp	cOPDAC;
swap	?M]4[CQ
swap it	7]RDEDS
sweep	He=6KY9
sweet	JWIdCC7
sweet marisol's	O[J]H;?
swept	MbM,[:5
swim	6eM<a8A
swimm	h68?>3a
swimmer	]XAH?AP
switch	)Sb;AaK
switch off	KZ[9<QE
switch to	23O2MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	a<<GHAY
syndic ⏎	ZLJW;KD
system	Y>L3_>J
szymanski	TNP[>FA
sábado	M+cFC;]
sábado de	E6cL8=a
sé	VPb@4I3
séanc	aGCHHJR
séance	^AGD4Ja
sécurité	EZY<XO7
séjour	OeAEF9H
séjour du	XBKS0FZ
séjour ⏎	H[FQVB6
série	?hQF=CB
sérénité	=YaGEG=
sì	LTVELT6
sì ⏎	D6fMHMN
sí	;HZCUST
söhne	0]HU[GI
süd	BY9XRCU
süd ⏎	EVCZ8GV
t	<EFNVP[
t .	8M<PkGR
t a	;J_HWJJ
t e	Z@HGJLW
t m	BCQX+_X
t n	aAJUBJA
t ⏎	9FDY=4j
ta	MVE2q",
ta !	D_H<Z:=
ta carte	PSLK]D;
tab	^9J7SDW
tabaccheria	a>?a8F:
tabl	M>BFUXT
table	jBFA&^M
table .	@YJVHZ9
tableau	9QCAQQW
tablet	9[O@TBW
tacitamente	GRaL?L>
tacitamente .	ELaOFNG
tacite	BN^LQJ>
tacitement	KIbMRM8
tacitement .	RSXNFN@
tacitement pour	P8gOKOG
tacito	6eTH9H<
tacito rinnovo	:aYJ@JA
taco	@?XA>aO
tae	8:GEXV_
tag	>^VFIOD
tag der	JUTY@J@
tag herr	LP<YMHT
tag ⏎	;a:<QWF
tage	_*cT9JM
tage netto	aGH@7EY
tage vorher	;=aIHZM
tage zu	^FH[@IC
tage ⏎	L6^VR?R
tagen .	>[WXNH6
tagen ab	iHACCK<
tagen mit	bKQLDNF
tagen nach	dFSH>MD
tagen ohne	RJE>UKY
tagen zu	OVOE9LY
tagliando	YR@;3BW
tags	EYHD_F9
taille	b<PU49P
take about	?XMFAYR
take away	DaJKYW6
take five	JaHFHFI
take it	N@O&SKb
take notice	aSH@@FM
take off	^FSJ:XL
take place	N1MNCY^
take this	BIG?hZ7
take up	UTYXBE3
take us	aNLDEC@
take you	[?hP.:S
take your	QQOOC9W
take ¤	ENZ4V5S
taken	.MB?p@_
taken .	4RJ?aaE
taken by	.[<Ge>T
taken from	F+IQE?l
taken off	K9GPcDG
taken on	QW[-K0U
taken out	@_C:fK5
taking	LeF6J9P
tale	_SAI=JS
tale termine	aZCLFN>
talk	Cm<./?U
talk to	MkI>BC5
taller	oRG4'5W
taller de	K>^GEC[
talon	[KLa>MA
tamarack	PLKO]A6
también	NI@]Ma:
tamm	IaD=ECO
tamm ⏎	Q[F?JGP
tan	RLK<:Va
tandartspraktijk	NDP@aG>
tank	T>=)UYX
tanneur ⏎	B?PGXFb
tante	SD7:15p
tanto	ITUHWM<
tanvi	UW0^Q<9
tap	TR66PQR
taquilla	DSTG7GZ
tard	XFZY.GB
tard .	j<Y6KF3
tard le	BLXa2FQ
tard ⏎	dVJC?MF
tardar	d/U[*<9
tardar el	_5Ya/>*
tarde	]GaT"JF
tarde .	a@R;>@W
tarde del	XEPO<AU
tarde el	GDhP2U?
tardi	P+TaB@T
tardi il	>9Pa0FV
targa	a]59O?<
tari	h>HS>H;
tarief .	9ZTHXIB
tarieven	PALG^F;
tarif	<aK:MCX
tarif de	>CQI>Ea
tarifa	7Ga?aAW
tariff	KfQ?A4F
tariff ⏎	LaZL;C:
tarjeta	AcQHW7A
tarjeta :	;VTKWLE
tarjeta de	Go?CGE,
tarjeta el	F6K8[Da
tarjeta en	bE=EQLB
tarjeta ⏎	1[ROYEI
tarn	SS@T=UH
tarrant	BLKU<]K
tasa	aM^6IA0
tasa de	W@G?WJ>
tasker	@J^TR<S
tasker ⏎	O[X=W;B
tassa	r2U>-F5
tasso	<PT:4Nb
tauschen	;AWYDN[
taux	8ZHAC.f
taux %	9SF97:i
taux légal	dMOI=JI
tax	WD:RIAa
tax %	YWGIQI8
tax .	]SRa*?A
tax and	?=LTAJe
tax bill	QIL;HK^
tax code	;=GP;Ff
tax collector	cLMFCJB
tax deduct	<7HK4Hm
tax for	O^?QSD8
tax invoice	N;F1a<K
tax office	3e=W6CW
tax on	QfJA.?E
tax return	O:I>MFe
tax revis	MING]J@
tax to	RDNS=MV
tax withheld	:GJF=Ii
tax year	Y3MA9Ae
tax ¤	NCHL85f
tax ⏎	r0ADA=R
taxable	EGLP;Jb
taxe	^4JCZCC
taxe d'habitation	hKMF7MG
taxe de	QCSF^B7
taxe foncière	[FE?UKB
taxe sur	P?R@[BA
taxe ¤	LL@E]JI
taxe ⏎	bHQ=PIB
taxi	ABHY[C>
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKb=ID
te	Y;WLTH;
te betalen	e0="];?
te doen	%5IRf=a
te geven	RBcLDNE
te la	I<YUd=.
te laat	n@R>5J;
te lo	Wa>[)=O
te maken	eAH4MBL
te ontvangen	69@p>X8
te rekenen	^>?B>GU
te schrijven	S?MHQKV
te storten	x>?25?9
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	XFGY8H<
te voldoen	h9A*HT6
te weten	OSGJ^L?
te worden	OaGOCOD
te zeggen	;BfANC4
te zijn	PE_D;LW
tea	aXI7#CQ
tea .	fRK<AB>
tea and	:@HGEZc
tea room	AfQI=I>
teacher	:DSc7VS
team belastingen	BHHAcID
team vom	ORSKSL8
team von	a?ZECI=
tear	+CD?q[@
tear up	08LCqE<
teatro	8XN[<FT
technician	U;aAXHC
technique	6]EZABL
tecnico	7/Z@<Od
ted	b;?:[@G
tegemoet	jLKH2JH
tegemoet .	gMLI4KH
tegen	l?E<?LG
tegen .	nDH;8G;
tegen de	=FaF_JE
tegen het	?W_OCOJ
tegen januari	eABE:EE
tegen ⏎	I7=6a=^
teil	SIT9[F2
teil .	E>XE^J=
teilbetrag	W:BZ4DL
teilen	M?Ha+>U
teilen sie	7H>Y@Ga
tejado	_=>>AAa
tekenen	>:gG?LV
tel	9HO;KAi
tel .	=KM:E?g
telecom	E[=;cFB
telefon	IXA@NCZ
telefonata	8]W>KFL
telefonisch	EXI>LGY
telephone	;DM_;aN
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9eKDM>
tell	4IgQK1a
tell me	X0]M7>R
tell the	1N]Y_=,
tell us	9RbQO6N
telt	E>gL=MK
temp	OU5ObBE
tempo	R7,VU9a
tempo fino	^,1OK<W
tempo indeterminato	L?<FWJ_
temporada	.XgA8DH
temporal	Bm;FEJ5
temporary	Vb>:8CA
ten	ZRSAa=3
ten instalment	W4CDcE9
ten laatste	c?_P7:2
ten laste	eCI@9MD
ten minut	IPP?GVV
ten work	FS@aACL
ten year	7e4=d5E
tenancy	&aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	>]DBWFK
tenancy is	7cEJaK1
tenant	IXCOL:X
tenant .	@O?BEIb
tenant :	6d<<MFT
tenant ⏎	wXD6%=E
tenant's	NaJ>YK;
tenant's copy	JaMMJNC
tendrá	aaB<4JQ
tendría	cGFL=JH
tendría que	aIHL@JJ
tenemo	RgAB:FE
tener	<^V>=KX
tenga	K@XJTCO
tengo	i]2;8F4
tennant	SMUFLY;
tennant ⏎	SMUFLY;
tenni	XIG=JZ1
tenni club	X5<@M]6
tenth	b<O>AYF
tenu	<MOGD[V
tenzij	Y-TBGFZ
tenzij u	PDFF9Ha
ter	G3;RhBB
tercero	HZGEK^1
teresa	QI5aYA,
teresa ⏎	[::aNF;
term	ab^3C::
term .	9RXOU8Q
term :	JYQ.e98
term and	=Q]F@GY
term are	kGLA>AB
term date	<9[BSDa
term due	f;>0JD/
term iii	^?JJTI=
term is	NlKECD2
term january	LCAZ@DR
term month	FWd@IE/
term on	5Vd<;@L
term term	hOOIBMG
term to	>WRDCIO
term ¤	~<L;'A:
term ⏎	>ZP4^:Q
terme	9kb9F?%
terme :	AUYKEM>
terme de	@WUOMNI
terme le	A_UMFL?
termijn	e?m84:9
termijn van	ZNW5E?H
termijn ¤	aIKQ8IH
termijnbedrag	Q6MTWHA
termijnen	B@@fWC<
termijnen van	;JJY[MF
termijnen ¤	;HDbXLG
termin	O5A3R+k
termin .	<Z=FGA^
termin :	>5?7VDj
termina	0qZ>C66
termina con	GJX[?LE
termina el	5qT5E;"
termina il	@_O@EEO
terminación	EVNZRL?
terminada	2>NPiH6
terminada en	2>NPiH6
terminado	bb<?=B9
terminal	F3R?WGd
terminant	0SJTeF3
terminant par	5?JNgH<
terminat	UgR?HF+
terminat with	IOdOMMB
terminate	MaY?2DA
termination	U]T<LB<
termine	Ve]4@A2
termine :	^RMIBJ:
termine di	[NR@EIP
termine le	2[a@PE-
termine per	[7eI9K<
termine ⏎	LcJC7GE
terminen	@EG<iGB
termo	FaO<OA;
termoidraulica	9YUAVDG
terpstra	MYYHFE7
terpstra ⏎	NZUHFE9
terra	SEPa;AJ
terrace	Ia?DFaI
terrace ⏎	XaGBRD8
terre	D7PA^IY
terug	:=5nPBO
terug .	8WLn7X%
terug te	WHMQ=DG
terug ¤	<JHeCJJ
terugbetalen	cJS:DMH
teruggaaf	0AIn;G=
terza	][LE8J?
tes	7f8@;=U
tesorería	SBE>XJS
tess	7FVH?<]
tessera	?mF4C?N
tessera ⏎	DbJEQI;
tesserino	9i@E@G<
test	Db89#H]
test :	EcIMJKB
test due	;[@B@?O
test from	KdJNNH;
test is	?>BDC@m
test on	><H[DE_
test ⏎	P9KDA@d
teurer	aRRCCA@
tevoren	9SdE>FH
texa	KcO?:>L
text	-HXCFba
text .	YYBP@AM
textform	Z@QLUN<
textform gekündigt	aEMNRO>
textil	5]>WIDO
th	ZPJBE>V
th .	@5I)d4c
th and	1Q3XFKa
th day	.a@B>E_
th dec	hEJHD@>
th december	CE^5WSQ
th feb	LRbE8DS
th february	DRY]PT4
th january	Z8ZODKO
th march	=hcK?8,
th of	NTS1V:Q
th so	b:Ba4>:
than	cDhR)M7
than .	YHIXIH>
than april	P=]_GI@
than days	Y@cF:JI
than december	e?EG>A[
than february	SYEK4MO
than january	S9Ra3X0
than march	Tj>CAI;
than that	WWQBMF8
than the	SZVLJJ=
than three	C:dXRKF
than you	c1I<a@F
than your	ZX[M9FB
thandeka	FeOIQK<
thandi	m:407DX
thank	M<>Es7D
thank !	XGMBWC=
thank .	caDJ>D+
thank for	>UTJWFM
thank from	4DHCoG6
thank to	>9[A3;l
thank you	P0:HlBM
thank ¤	oGHE5?A
thank ⏎	EIKBeA?
that	SmHBS;>
that .	GmASW."
that are	GdK[DK0
that come	Nk=Q4@9
that date	g[K6,<F
that day	LmDN+1M
that has	EQRGHa<
that i	7L[9ZGW
that is	eTLK65I
that it	a_*6/9a
that it's	AMUDaY/
that leav	W7<V6Ga
that make	SIIA?ZP
that morn	aR?Q=DQ
that one	XKV>LV;
that our	QaOB>BE
that price	9;QEDh?
that take	S4YBY>V
that the	WKLL]8H
that there	aGFUAHO
that time	D_a:59Q
that unles	cYCC@H8
that was	,1[Jg]X
that we	XQJULN;
that would	[XUAPF0
that you	H>hRcB<
that you're	/4rBZFI
that your	HtBEDD9
that ¤	h6WV5?4
that's	WGCOhD3
that's a	T?EYP>=
that's all	<2>Ck@K
that's not	F=cM[OG
that's the	QZWQ;GA
that's when	LJPFB=Z
that's ¤	Z9Ea4K0
the	OT;LUOW
the above	QX?=TFM
the account	_(BW^59
the addres	G[NX@[6
the agm	cR?NME9
the agreement	?Xp9EG9
the amount	-IS]p[=
the annual	[LV=JGN
the app	YX?YCBJ
the aquarium	RII;DIV
the arrear	;VPaYL<
the assessment	KGJOaH8
the association	Q<[JYH>
the autumn	DYQX<DS
the baby	8aJ[?V@
the back	^;;/=Oc
the balance	saA:<<+
the bank	R9HWcJ:
the bar	aQKFG4J
the bell	G@CV[FO
the best	NQ?R=P[
the bike	I@I[DJZ
the bill	C3aMh:+
the bin	<@@UaG_
the bins	G?EG[Ia
the blue	U?TV6Aa
the board	N3GJPP^
the boiler	IFMC;Dg
the bond	>SHNP_<
the book	j=O@O=A
the bottom	<][J]J9
the box	TMaL+5T
the branch	NV[9>XD
the budget	MHJ:gK;
the build	IfFG=E:
the cake	OCV<:Ba
the cancellation	^A@JXI@
the car	<^?HZSG
the card	=]YeG;;
the case	KXC9=NY
the cash	[TGLFR<
the certificate	TJP>QYG
the charge	l;A7T@.
the christma	B3[_L=P
the claim	D0>N_?a
the claimant	[@KPO@E
the clerk	k6Q>@GF
the club	bBX<7RE
the clubhouse	SRQU>GM
the co	L<HMaN:
the code	KKET=YQ
the coming	T:bI?HK
the committee	G8M8DAm
the company	7ZMT2<a
the concert	79WSa@Q
the content	dVT@6F<
the contract	V6dB]E?
the copper	?gH:a<,
the corn	I:EX>ZS
the cost	Z3BV]P;
the cottage	cJIV<?;
the council	,SWIUCa
the council's	a]HBIE;
the counter	SCSMN5U
the country	M_?B=]2
the county	SRG1_=F
the course	V>>>49e
the court	[5CO]=:
the cover	e?V@TE-
the credit	:aRLb9+
the crown	K=KJ_KK
the current	BajU9F'
the cut	DAF]7Ha
the date	IP=BbVD
the day	RMR;Q6W
the debt	n<F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	=pSASB-
the difference	T=DWQD9
the direct	YFP>WHG
the director	:GGgCDL
the doctor	=QJBXI]
the door	Z6=.EZ]
the draw	PKDb9N4
the driver	==Kk7EL
the due	=FPAlJ<
the earliest	Z[JLLK9
the end	TZIBO@J
the envelope	]?HAFOU
the equipment	@A^[NOE
the estate	W=Ia4BB
the even	^=G<>CV
the extra	9YBTFBW
the factory	9aD>Q?S
the fee	n"[<QAE
the fence	P@CV@AY
the file	aWGAJH>
the final	2MGaVZ>
the fire	:OKW9Ea
the first	iAMaHL.
the fixed	Ga<HD@V
the flat	Ca7P0>_
the follow	BKE9>Vh
the form	=HPCUUX
the free	.Z;8[[9
the friday	iNR7;D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUOZ658
the garage	_MH=:IV
the gate	QhN?0P=
the good	E7WVCM]
the green	GXK>ZDN
the half	SQW[8?D
the hall	[3C5R:[
the harbour	5]XI<[9
the health	RZF@ZD<
the hear	b?G4HZC
the heat	8PRS?YS
the hire	J]O@]@6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPH>=
the hour	<aCZ?@F
the house	MVI@SZ>
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M@EEf
the invoice	L<I8]&R
the issue	9GP>aCN
the january	@LMf@LC
the key	DWH@XJY
the keys	Nn@NGI2
the kitchen	E4T<VAc
the landlord	La[;/?H
the last	]aKAb8"
the late	U7FaMO8
the latest	p)aU)2;
the law	[aJG.DD
the lease	1[f=RBA
the letter	<CZKdN>
the library	W6D>:UV
the licence	RUZGVD,
the lift	/AV:3^_
the lighthouse	:K[IOEV
the line	Gk7C>C3
the link	9cC@<fD
the list	XIK5TUI
the loan	@aPCTC=
the lock	H_G<V9N
the lot	G4[8^a/
the lower	TLUH@VG
the machine	>QOJSDX
the magistrat	gHLHCI;
the mail	J<FcQB3
the main	>UYD>AV
the matter	k9F>PBB
the meet	OB=B:Ff
the meter	IAL=UF^
the minimum	Z<KHMLW
the miss	cGCV;LK
the money	bXKaBK"
the month	jE1WJP6
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDd
the name	Pn(OX=0
the new	ACQUFEd
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:aE<
the number	agNC9L%
the office	JIgTL,M
the old	7KD^?8h
the ombudsman	Z;WWTN<
the one	OQIEX/U
the online	WVE<ACX
the open	cIYF?=F
the order	=>GZQAa
the original	7XCOcGP
the other	hHPJQ)7
the owner	S[I7J@N
the pack	KOC?cI9
the paper	a<U.V^1
the parish	=TR:gAL
the pass	GcaF5C3
the pay	I7LLa>N
the payment	A<LcFAP
the penalty	eDH?PDK
the period	OR=<UIS
the person	V?MRJJ[
the phone	dYCU&5G
the place	aFVVBJ8
the plan	*cSVD=K
the plant	RCG<_>Q
the policy	b=TVRD4
the pool	ZNI?TAJ
the porch	ATD>QEV
the portal	>URAEG[
the position	GEMDLLa
the post	.:@fcQM
the premium	UGKQ;J_
the presence	??PIEKe
the present	^LWJ@M>
the price	<5_>IiE
the property	8U^=SJS
the public	S_BARO8
the rate	PHaKIT9
the receipt	<WQHQHU
the record	?OHGZJU
the red	GU@GYFT
the reference	O[C=OAR
the register	>YGB[FT
the registrar	E?LKILc
the remain	mE^3<9.
the reminder	4AQ=mGO
the renewal	@:rBW<&
the rent	U:]Y0E[
the respondent	KAK]A@Q
the rest	fGI<GDN
the reverse	_XNIEH@
the right	Z7L[6H[
the road	YY:A<AQ
the roof	?AIKO;i
the room	]ZC@AAF
the said	_JO<?KZ
the salt	4GIL5Qi
the same	LJUCT@T
the scaffold	:GQADPa
the scheme	RJ^O-CN
the school	g9H7[7D
the season	a<V=LKU
the second	_,RY9?N
the secretary	1cLCDGU
the sender	aAL6>>a
the service	XTYHCI9
the shed	HYXAYC3
the sheet	aXDDGB@
the shop	^U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	S^N6H=M
the slot	??YLML]
the small	^ILKPU:
the spot	Q_BCT>7
the spring	S[[;PJ2
the st	fK<N,8N
the stair	0IA87?p
the standard	=cSJ@I<
the statement	]AJC_F<
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	?hIHA=@
the system	_9X@CHS
the table	[<RVGEG
the tax	Sj<)88K
the tea	TZJE:=S
the team	ATYKXV:
the tenancy	4SaIVGI
the tenant	4aa2XFM
the term	1aeB:FI
the test	hHFA=>N
the third	P7E^P@N
the three	Y_@7[7/
the ticket	CW@XS@O
the till	C:I=B]a
the time	VX995AW
the tin	O^KD:HK
the tour	_;IaC;8
the treasurer	Z?BAaE,
the truste	L>Jd;AA
the two	IM?aYCI
the unit	DEfN6MU
the usual	PJ_Z;;F
the van	X4E9ZRR
the vehicle	DCE>OFc
the very	Y=D=TCV
the wait	YVU8M3E
the wall	WGL>BYM
the water	PNJ@aBH
the way	O9aUJCR
the week	f=SN<QA
the whole	RIaRb9%
the windscreen	@cLH@EE
the winter	5JKB=Rc
the work	T7D58Ol
the wrong	5CX[HH[
the yard	d=K><=^
the year	a4XPEBP
the yearly	QNTF?GV
the yellow	YUL;:@X
the ¤	h,9Va00
the ⏎	P/?W,bF
theatre	4_Z?YVB
theft	9RAV=Bb
their	PBV^8,]
their own	CaFE=FY
theke	gZ7AUC-
them	JcON?FI
them by	8VHb;EP
them for	TSSX=R9
them on	dO[438J
them to	GJGZA<[
then	ThV=A>@
then .	]RMX>7G
then and	^Z7<4OQ
then be	=IPQYKS
then extend	E4mOMND
then if	We7E>F=
then it	>?c[DAI
then monthly	XCQD4A]
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AT
then you	:^U=VGI
then ¤	B]7=T]4
theory	R=VKWCX
there	)PAhO[Q
there are	IT5<RXM
there by	>SHgAFI
there is	5BGjNHZ
there will	9[G:>D^
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	FVEJS?Y
there's a	Xe:LI>F
there's noth	%.B<[1v
there's ¤	K_<.UGL
thereafter	^SPEIT0
therefore	fNDOJ99
these	D[EA@/h
they	:^XKG<T
they are	YCHIJ7^
they were	a>KF3@]
they'll	F]9RS0H
they're	aR-5C[<
thibodeau	CKL;QGb
thibodeau ⏎	JF=>AIf
thierry	JTO@VES
thing	LD[TT4O
thing .	3APVOFa
thing we	UATMYN?
think	:VHN6bP
think of	?O?EEf=
third	TLO[:DK
third instalment	cCLGDIG
thirty	QRQH7QT
thirty days	aOMD:IU
this	CQI:ZdL
this .	;[XQQHH
this account	oIHJ8K@
this agreement	Db=B6A[
this amount	V6I[HGG
this because	G=_K@RT
this bill	LGJ5aG4
this by	l:F8N77
this card	5hS4"SM
this certifi	CbKMHKI
this certificate	=FGESDe
this contract	GLjBHJ<
this email	X<]LQK?
this for	V9C>]Ca
this form	?ZDCCA]
this from	FBU9jD0
this has	aZAK;EP
this in	KINYaM?
this invoice	PIMFXJ@
this is	GC?HMOh
this isn't	JCJ5=][
this lease	AdGOJNB
this letter	M>@MOMa
this message	KaIFHEA
this month	]FVVFE0
this month's	aEI6UGI
this must	kJI<FK;
this notice	XH88D?c
this one	ZG^OZ:"
this order	GCM1[C^
this page	OaBC8RS
this period	4SJ_PJQ
this plan	TZDH=IO
this policy	CaOMCKC
this price	60=CBt3
this receipt	99H?fXE
this slip	C:V;aRP
this statement	CHVd:NQ
this sum	k:JL;G9
this term	SECXb@1
this text	=[DLC]9
this th	4MDFEHj
this time	LUVIH4V
this to	C;Q_7C]
this up	TQH@KY:
this visa	HjEK>GB
this week	F=8;OeS
this will	=IJVZHM
this year	X<UZa)7
this year's	j5UEM>G
this ⏎	R;TE8Je
thistle	<IUVQYQ
thoma ⏎	G<NWVKS
thornbury	Q@>UF7a
those	dLEQC.L
those who	Z4QZR<B
though	Yh6?Q=0
thought	W?H[HL@
thousand	/FFXaZI
three	bYOI,c/
three days	aGL[;G9
three installment	XJNHWM@
three month	F6q;S_5
three week	]dT?645
three work	I?I^GVA
three year	5rCVG77
threlkeld	BSHBaX9
through	=kBDKa:
through .	2YVOXGN
through :	T]ED<W<
through and	^;WDHJD
through february	-eF9Hb9
through january	QUZ??WE
through march	@e?K@>N
through the	dLaJ9T7
through to	=iT?EA3
through your	8L.V_VG
through ⏎	>XF9?Qa
throw	49@3I^f
thru	DWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EO
thu	B<M<FXg
thu ⏎	H@TCIEa
thui	%=:Y@8n
thur	96KQRDg
thur jan	>2B;JAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Y
thursday january	A,W^M;^
thursday march	X:;RaR9
tick	aAK9]=?
ticket	B^C<aFH
ticket .	HO<8U=a
ticket :	C9FPiA5
ticket are	XJR@;XR
ticket de	EbHGEGC
ticket office	KUGI[K?
ticket will	[OGXTE8
ticket ¤	V7=P5_J
ticket ⏎	R5XDK@d
tidewater	M]@8LKU
tidwell	hR?_6;)
tidwell fence	]OH_>H2
tidwell ⏎	UVIZE@?
tidy	W7?CXGX
tie	PIPZ3<V
tiempo	P?I7Q[S
tien	FgFTGJ:
tien que	:_JRO?M
tienda	PM5,Y_L
tienda de	NS?D:I_
tiendra	K@MHEUZ
tiene	RF2cP9V
tiene que	Q+:aSDY
tienen	A5OFSJf
tient	P<?]VB;
tier	BIMIc<G
tier payant	<F?=fGV
tierarztpraxi	fRG;EH;
tietjen	BRPX;WM
tietjen ⏎	FTSX<Y7
tight	]IaLHJ=
tigli	NCGaRD>
tijd	Ca0@G3b
tijd .	<aIGWHI
tijd een	GgBKHL;
tijd ⏎	?bA@AGR
tijdelijke	8f?G<IM
tijden	aBRH=LS
tijdvak	[BJX=JO
til	3UK>Q@a
tile	VX?20UX
tiling	QGW>5aQ
till	?O@FRi:
till .	6?OP/aZ
till february	6Y??<aE
till march	NYFCZT4
till the	ZQIT6S<
tilleul	DG>9FRk
tilleul ⏎	XQ:>3:f
timbro	N;IGbLD
time	NLDGP:b
time !	ZHI[7EL
time .	FCS=PPa
time :	K2G><Fk
time ;	N:aJYMC
time ?	X[WGBD6
time before	<SCDYB^
time for	T=OZ8@W
time in	YR:EdE2
time it	4W=JaNa
time of	^?HJLSJ
time on	Sa7;_C2
time so	aZRJCL<
time to	UaQU7<=
time you	Xa@MGJ>
time ¤	dBK>XL9
time ⏎	?RH^:AX
timetable	<:SHB:j
tin	NaA78WD
tip	]MU7T=C
tip :	TEVGVL?
tipo	=dA81@[
tipo %	=@LB=Hf
tipp	cHWN;OL
tipp :	cHWN;OL
tips	7HVgFGO
tire	=@YaCV;
tischlerei	R=EKEWU
tischlerei lena	NHK:>F_
title	Z7?M?2g
titolare	9lJG@H5
titolo	SPRPWE4
titre	K_AJV@@
titre :	I_LIUI?
titre de	KhCP?G/
titulaire	Eq9J4=8
titulaire :	FdBR@K?
titular	>cSFGAM
titular :	NaMO5EM
tl	j9A50:7
to	KQC_>NY
to %	;:HD?cW
to :	DgLRH@G
to a	XUWW1N:
to add	W7JB6]V
to agree	kQH?DL:
to all	=QJC>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAAac
to any	PdJF6DL
to appear	T?C@OXO
to apply	TV8NO9L
to april	<"S-SLn
to ask	FWVY9?H
to attend	<AICHDi
to august	EODG<Id
to avoid	OCj3>a"
to bank	>?Jf@JK
to be	oOBM3C>
to book	,Q<?9Nl
to bring	:f<?^BH
to call	3Q=aSVP
to cancel	H@iKG:N
to carry	MRJE=CY
to certify	AJKB?Bd
to change	;JVFC6j
to check	V5Ed07W
to choose	<^>CGC^
to claim	/DT_P^K
to collect	gEFRCH>
to come	OU.SN=T
to confirm	8YU7I?]
to continue	:Z^A7Z4
to court	XBIU;HW
to customer	^@YEDJJ
to date	N8KA^DR
to days	]S_=:EG
to dec	aW=<HM=
to december	BP>ROUR
to do	3*KQtFS
to drive	MbA;3UJ
to end	N@cB8TQ
to every	R1@N=]a
to everyone	8_TCU@B
to expire	EV>LEJW
to extend	Ci?HEF7
to feb	5GVSCbL
to february	"aHOWYG
to fill	;5e[XI>
to find	WJDGL_9
to finish	JH;Ed?B
to follow	Z=Ge5;:
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV-/DMa
to give	bGdI.P1
to go	YJ""BXh
to hand	XMS;_K6
to have	kaHGAI*
to hear	;VDBXHa
to hold	xB=E/-:
to inform	=XGNDYT
to it	jHS:2CM
to its	@mT;9C0
to jan	AZ=>YYB
to january	5_4S/UZ
to july	^<RUM>F
to june	OU?LEAX
to keep	V~E:;A"
to know	D1aC@Ea
to late	kLND>IA
to leave	4So5X;)
to let	aP?IRIN
to lift	86cEaH?
to lose	=aC@]C8
to make	hT?6B:B
to mar	WU=IN?O
to march	6KT?>aY
to may	S=@QOUW
to me	q5T9N:.
to member	:6EVBIg
to midnight	ZT@G?Y;
to month	<XR=:@W
to move	A6cHULU
to mr	iF@1AAX
to mrs	WAB>FF]
to my	I9IBEBg
to november	@]DSLCM
to october	IcVGEF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@;?C
to our	LP8M6]S
to pay	H:B=sO@
to pm	M5H0LBl
to prevent	^;[GCE9
to put	K][QI:@
to r	b=ZB>IE
to reach	mE3W"KK
to receive	@H@l7Z*
to remain	Mj6E@JF
to renew	SIg9?<D
to reply	J:GG>Lj
to return	dFT5SK=
to say	*ZcSWG2
to school	ZHJHH?Y
to see	^h0EL+@
to sell	>bIW@a,
to send	<;SaaZ)
to september	VFB^:PC
to show	8WZi5F5
to sign	AS[[5<K
to somebody	TH^AC?I
to someone	^=AKXFL
to st	]XC?@@M
to start	e?ND<9W
to stay	RqCJ@8"
to stop	1Bq6a=;
to take	[DLLN_2
to tell	QaRVH<D
to tenant	I5Nd6IT
to that	PNB_GL6
to the	d:MTKCK
to this	HHGR[>W
to those	a@D?@DS
to us	UTb9OY/
to use	?aHA?DK
to vacate	;C^CeG5
to vote	^B@LMHN
to whom	A:LHGMk
to withdraw	L;BGADe
to work	GWUZQG3
to year	M7a??G^
to you	"C?~%99
to your	'4O~LD>
to ¤	Y=QLQPE
to ⏎	HWH:0Sd
tobia	@[GMa;7
toca	aVJHAE;
toch	5RaE]D5
toch liever	DNaL@J@
tochter	Qc<?;a7
toda	O]LE:EL
toda la	OZRLEJ>
todavía	Wb8^5I;
today	EL8,Ig[
today .	:K=5c<[
today and	;OI>a]9
today ¤	iILI6GN
today ⏎	QBK;3X^
todo	DKGaUOG
todo el	UBOX<?T
toe	NRMBUZ;
toegang	FMEGTCa
together with	7<=Q_T^
togliamo	W?EEZIA
toi	R:Va:@P
toitur	B@A@d[:
token	L[DLb:3
told	<IFJl5G
told .	@T@CTH]
told us	GCCZa;P
toll	H<AF][I
tollgate	NgIAAE7
tom	ZLO8%5a
tom ⏎	UZHC:FR
toma	XMNGSM@
tomador	K[[J@K?
tomador :	O[TK@K@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUL
tommaso	?T9@YE[
ton	?<LVcNG
ton compte	C8Eb[:7
tonight	P_DRO=6
tonn	DSF[U<F
too .	OK@PH_@
too little	7JOj>N?
too much	g3A8<ZY
took	>aBCS0a
took out	EbJIHJA
tool	2BBQXN_
top	aBC/?Uc
top of	W9N[8HT
top up	bXE,I/P
tope	aHZD7KM
torch	PCDCG=c
torna	/aKZ=AI
torneo di	J=CHTG]
torre	MbOA<C@
tort	kJE7CI@
tot	8^U9PCW
tot .	SDY5U=L
tot april	MYG5WBH
tot december	=I?EfIE
tot eind	><_LHLQ
tot en	OfUG>M5
tot februari	=>iR&aK
tot januari	V;H*U&^
tot juni	F6gWBK?
tot maart	:6R<JWi
tot mei	>VIF[KM
tot u	Z>]JBM@
tot uur	EQCI/;h
tot zes	dXIJ9MG
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJO*/Q
totaal	V1<7bR4
totaal ¤	S7;%^X?
totaal ⏎	S<O>^?;
total	a?CHYTH
total .	^6<7V[/
total :	SaS.P;B
total a	aBJU<JP
total amount	;[Gi6CQ
total charg	=FK8NJf
total chf	l5A6J?L
total de	H9@[VFO
total deduction	AJNhDL5
total due	C?JOf7L
total eur	L?JOYBM
total for	]MNHPI@
total ht	X>MEEXN
total payable	W]LP?M?
total rs	Z7K9FC_
total tax	EGM=>Jd
total to	THMI*Ga
total ttc	J5E6XaG
total ¤	h;B6NUD
total à	cIIJMNI
total ⏎	a%D6e3@
totale	Q.6=gX>
totale euro	W?D?QRA
totale iva	VQFF6_?
totale ¤	R9?*aV)
totale ⏎	L:DGaS1
touch	F@aWT?Q
toujour	lKBJKB0
toujour pas	iCCB>JD
tour	eJQOEE2
tour ⏎	eEKKCN0
tournoi	V7?FXEY
tous	CIUQ@WW
tous les	:CYXN[L
tout	>[EHZXK
tout est	;SCIjID
tout moment	DAPQ^V>
tout seul	Pi@AGAE
toute	T[C9:i&
tow	gXB;62H
toward	[B;QSa)
toward the	h9AQH6.
towel	^8S@AIW
tower	DSXT=RO
town	BK@I;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	MUHI59_
township	a[KF@KA
toyota	Cb<J?HQ
tr	:XD>XXT
tr ⏎	WTLKZK;
tra	@>VY<?a
trabajador	:[=dUH1
trabajador :	AUIfAK4
trabajadora	:WLS=CQ
trabajadora :	A]?]EI9
trabajo	Fi93F<W
trabajo temporal	Gh@GHK6
track	UFI?SYC
trad	ZaGMH@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	^HG7>a7
trae	+IZ>XYX
traer	d87>E:[
traiga	Pc5P8BG
trail	QME8YY@
trailer	^WEBB;V
train	5d;OLAW
train .	=8]T^M@
train on	@;FUa<O
train ⏎	KX=:FTP
trainer :	FaJEGFH
trainieren	X4BGiH3
traitement	OHKOYF<
tram	WCW>?>^
tramite	QDIY9J[
tran	aN><;AV
transaction	O4G7CFg
transcurrido	gCLI:NA
transcurrido el	eFGJ>NE
transfer	D;8hD^E
transfer .	eGN?=EW
transfer :	LMO8NI]
transfer before	FBK_6VA
transfer by	iHLB8BC
transfer it	[FIXIB@
transfer on	=;Gk9E8
transfer the	]9GA6Z7
transfer this	FDMf6B<
transfer to	PIDd(a.
transfer ⏎	1XNCeGH
transferable	EhKI>??
transferable .	EhKI>??
transferencia	fM0Z>>@
transferencia .	b?CBLLF
transferencia a	pLJE4LF
transferencia ante	>HLg?JF
transferencia o	iK@I>ON
transferencia ⏎	EZH@XLG
transitoria	Dd=MKNG
translator	fGM7?JP
transmi	bONLBNL
transport	SYJ+P3R
transport office	N>JLZKY
transport ⏎	CZYH:IR
transporte	Fc?W@CM
tranter	C=WRQ]7
tras	=gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IYSM>HQ
trascorso	gD>LBND
traslochi	Da>C?GQ
trasporto	I7?FWYT
trasporto e	QGD@Q]=
tratamiento	bAFEMJ=
tratta	7g>D;BO
trattenute	1BEq=C0
trattenute ⏎	AIJbEJ>
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Sc:9R@:
travaux	Y7LF3Pa
travaux ¤	iNMI9LE
travel	0yAAQP7
travel card	<hEEWD6
travel cover	?KTH<XY
travel insurance	=gRDET4
travel ⏎	JaUEVI5
travé	F@WGKMa
tray	@;[Y??X
tre	OK]VKC7
tre anni	B<OKXXS
tre mesi	UJ]PFE1
tre settimane	A]PW8FO
treasurer	h<:Ib.)
treasurer ⏎	QKM>^K<
treasury	WGNT;LS
treat	OX:0>_H
treat as	aGLDKIC
treatment	EXU/HPV
tree	O.AJB[d
tremblay	NRW>UE=
tremblay ⏎	[WBDUJ<
trenta	aHSNDOG
trenta giorni	aHSNDOG
trente	T?UFHTS
trente jour	Y@QFHJV
treppenhau	E>DVXSL
tres mese	?SLUSWJ
tres semana	X[OCBG9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	WLBUP<H
treviño	SEN]@OD
trial	ATd.%VJ
tribunal	M7Q_RBB
tributaria	PGFbOJ9
tributario	eBJDDKH
tributi	d>GR?H:
tributi ⏎	h>HS,H<
tried	nMGQ<>E
tried to	kYC@:@M
trim	h@F86;P
trimestral	8]XDBJ;
trimestrale	TR]L>OD
trimestre	UDO:[BH
trimestre .	eDUFBH>
trimestre :	hJGA<KA
trimestre ¤	TCB;]K9
trimestre ⏎	M::4WCZ
trip	Wi684%^
trip to	fUE;?G:
trip ⏎	XJD>9>a
trocken	:BLaADI
troi	TB^ZL;@
troi ans	VXLX;K?
troi fois	e9KVA@+
troi jour	BX@aONG
troi mois	EAoCUG.
troi rivièr	JBP:KAb
troi semain	U=VFYT8
troi vallé	WXIB9HP
troisième	gJIJ?MG
trop	Z;Nh&<0
trop perçu	<GCl9J@
trotz	nC>G<NH
trotzdem	Y;]MBNG
trout	JaKLHJ?
trouver	cTKI>D?
trouverez	eTX;<G@
trova	[EBJZN@
truck	_Q97.a;
truly	FaPNFL>
trust	]d9P<D:
trust ⏎	Pc=8BAW
truste	U-Sa.6T
try	TI6A;o,
try again	_5DOO:N
try the	V5<DAf<
trámite	F;JNJCa
trámite .	;DQQPDY
trägt	T9@?HFg
trésor	jAHB>KC
trésor public	jAHB>KC
trésorier	G:X@_FI
trésorière	JEHCdJ=
tsh	L;E=IDc
tsv	FI0W[?R
tsv grün	TZ=KSLA
ttc	M7G=]YG
ttc ¤	N5C;Q]P
ttc ⏎	;8HKkMJ
tu	DeZ:EAE
tu peux	mC@D@F=
tu plan	BS[L@I>
tu tarjeta	4Q_AaF:
tu veux	@WRMWKG
tua	KF@JcQF
tube	KY>CV?T
tuck	aRL>9];
tucson	Y:EZKF>
tucson az	aMLECMO
tue	I>U@V=[
tue jan	7JVG_HQ
tues	k0U447V
tuesday	^4NL"Ra
tuesday february	=:RfHAN
tuesday from	];C9;.^
tuesday january	E3[42<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMPII=
tuition ¤	]ENV:I=
tuition ⏎	V?J/_E9
tulsa	8GLC[D_
tun	44V^Q@W
tun .	1FAa[FT
tunde	Y?GSUE<
tuned	P=K=aB<
tuner	dBJAJJ?
tuner ⏎	bBKAKKA
tuning	wAK<5?;
tuo	>WXWD6Q
tuo profilo	>WaHDI>
tuoi	8SMFcG=
turismo	U9G<YCa
turkey	A?RUNaD
turn off	J6c9^5E
turn on	K>Ca;?]
turn up	;/^X]OP
turnhout	Z<FDYJA
turno	B=U?B?c
tus	IV?VLaL
tussen	9@NKPXX
tussen en	2>NRR;^
tutor	>4KX?Dj
tutte	C9C>7Hl
tutti	H@U3CYa
tutti i	<<MDF]V
tutto	HXF1FcG
tv	KDJ-QaS
tv .	E<MLdKE
tv licence	HG:DSaM
tv ⏎	;JSET<a
tva	a-O96MX
tva %	[5V7:QW
tvac	ZDG?WKC
twaalf	5KaVAZ:
twaalf maanden	6LaMC[>
tweddle	E@LJaRP
twee	XR@TT<E
twee delen	O?H[N@:
twee jaar	JY@VBIZ
twee keer	a9:GVLA
twee maanden	N1SSaGA
tweede	n+]7@:8
tweede helft	X8PDXIF
twelfth	UUE6aBL
twelve	AU^X.VB
twelve month	ILdW5<K
twelve week	Ri?H==7
twenty	@V[FVBK
twice	;>DMu7B
twice .	8<FYiLN
twint	N:AOa::
two	Gh>BPMJ
two .	U9HQ@WW
two days	Q'HNMZZ
two flue	N8I6b?8
two halv	^HV:ICI
two hour	=QP?A?a
two minut	YcGGCA2
two month	D;hC_R"
two night	M9AXJ5a
two of	TK^LGI<
two part	L<I^TE>
two payment	MTHNYB<
two week	I>=LaB]
two wheeler	P_K@RE8
two year	3x6.1QE
tx	Ue9S4DU
tx ⏎	Ia=O:La
txt	R]V:9Z;
tyne	KOJ_<IP
type	4~9='I6
type :	;aEF;XJ
type p	NeOOOO:
tyre	KFK3aUJ
tácitamente	Q?aN?OJ
técnico	7aTCRFJ
téléphone	S5aBN=X
télésurveillance	CQaKRK;
télésurveillance ⏎	DRZKRL<
término	OXbE3F6
tösstalstrasse	^Y><9JQ
tú	>aL;2TY
tür	VKYEDY3
u	VDHUR>S
u .	N,YOW6O
u a	IRE_;HC
u aan	aMHH2LZ
u b	aFSHFK>
u bent	]DE1I]M
u betaalt	^CJ0TE=
u bij	QFCJ?Ia
u binnen	<QF:]HZ
u dan	?WLA;H^
u dat	WS^X(D@
u de	LaNPIC=
u dit	s=<<-U=
u een	QR@ONGa
u en	M9SKWJU
u er	7KYKZLM
u geen	[5ME6Kb
u heeft	;S<Zk?2
u het	lUM<4EP
u hoeft	+6@aa?e
u in	LVG>RAV
u is	aMKNFNK
u krijgt	1ZEr"9Q
u kunt	OVO6H>R
u mag	@FHKbNX
u met	DaINXO>
u moet	eRB1U?2
u niet	N6e<QAS
u nog	CE]YWK:
u ons	@R[E@CL
u ontvangt	2:PqFF=
u op	YKL98XW
u s	^<I52Lf
u te	X<C?YE;
u terug	:?C^aFB
u tot	]SGHQK=
u voor	GSM?_C9
u vroeg	D7V<aGN
u vóór	@NYCPZ?
u weggooien	>@IIfKB
u wel	?V@CfLA
u zelf	cb?B1E;
u zich	PbIKCM?
u ¤	o3;6'N^
u ⏎	[?AW>;W
ue	<bFEFEF
uf	f8fC7G>
uffici	<>UHDFa
ufficio	PPTV@;N
ufficio crediti	RM@EJN]
ufficio permessi	@WEKBMY
ufficio tributi	c@ILDI=
ugo	TUH<9FW
uguale	@CfNHMA
uhr	<IIC.Az
uhr .	O3RLR?^
uhr fr	LPTNWM@
uhr im	gWBA6?E
uhr in	U9N>A=a
uhr ⏎	8N4Q;Gg
uit	O=[T,OY
uit dan	iJBMANH
uit dat	BCgKMM?
uit de	EMU@N<Z
uitbetaald	-<Cd5?T
uitbetal	1>=v5>6
uiterlijk	a3V]*:L
uiterlijk .	lKHH6LE
uiterlijk betalen	QHL:YJH
uiterlijk februari	cXVE-E7
uiterlijk januari	T7ag"44
uiterlijk mei	aBN@CIQ
uiterlijk op	cTEV1KD
uiterlijk ⏎	aHI;NH?
uiterste	g7[D?>5
uiterste betaaldatum	pAE9;D@
uiterste datum	FAa=XH?
uitker	<<QNcA<
uitslag	?U>=<;^
uittreksel	TA]<NEM
uittreksel uit	=MWIGLW
ulteriore	XGbK=MG
ultima	UBAD9C_
ultimo	pPF:3?@
ultimo giorno	dZP<.@6
um	TD^9F=V
um :	UJ;6LF[
um ausgleich	vCG?5H5
um die	BURJYK8
um ein	W>QJDKX
um eine	F[e?@F6
um monate	H6hINI5
um uhr	VONE?;W
um überweisung	jKL=@JB
un	:NaUDTM
un %	NIYX;X7
un abbraccio	E2V9N@^
un abrazo	9TP:N8b
un altro	6SeFMD3
un an	:0g=_OP
un anno	OQ_>QR%
un año	MIkQDN"
un bonifico	bD>@;KW
un caro	JWLaBG<
un chèque	OBE^KI@
un cordial	DHUT[L:
un cordiale	>NWJAMX
un coup	<SXaAG>
un courriel	TFaMIM@
un délai	LFWJ;L^
un mes	S<ZBDFW
un mese	Ie<CDFW
un mois	M2RNI[U
un mot	@J_IGF=
un máximo	B@UYCJZ
un nouveau	Ci=FVJB
un nuovo	E]RJCM?
un po	SBaLJMA
un préavi	N:hLIM?
un rappel	DA?ZTKW
un saldo	^YBT2K6
un saludo	QW:LaEF
un solde	SJFa0LQ
un virement	UEFY=@D
una	LYZF=a9
una antelación	HFfOEOL
una settimana	T7[EOFM
una telefonata	<TWD>HS
una vez	]7;Q?Ja
unabhängig	cDDUBO?
unas seis	SXILUM?
unbefristet	L:IKWMb
unbestimmte	M9_KWKC
unbestimmte zeit	M9_KWKC
unchang	>BQaCFV
uncle	7KC]FST
und	LhBK8QL
und .	MHC=T[J
und am	=PXTWAE
und androhung	aLCMFOM
und danach	@ZUKCNH
und das	_VI?:KR
und den	PBEH^M@
und der	]NZASI4
und die	L?a8]EH
und endet	Fa@IIXH
und frau	S?TLCOW
und geht	?PaKHLE
und ist	QFfCNGF
und mieter	NJ@HHNa
und müssen	?eVEFA2
und sie	<S]EJa;
und uhr	1NPa9BR
und verlängert	R_JI<GI
und wird	HBP8cAP
und zwar	gKR7QA+
und ¤	eFCGJF=
und ⏎	V:D?>Ee
under clause	WRIT>I?
under s	NRJ@VAU
under section	V@VGBK[
under the	SL5Ma4E
under your	F>Sa?IH
understand	d;AON@Q
une	GaNH8NS
une année	UMaF=H<
une durée	@ZOGAKR
une erreur	JFSTVG<
une fois	d6X=JHK
une majoration	dLLH@NJ
unhappy	^6JYMKH
unica	Z];6DEJ
unico	5S:U8>d
unidad	ENF<Fg;
uniform	M5=3?Y_
union	HYD=DUZ
union ⏎	PHQ/MW]
unione	AaTGAH@
unique	BFQB?Ie
unit	aZS3OG9
unit .	eJXJ?H;
unit :	aEKBIEN
unit b	W[TCAA4
unit c	NGFBd>:
unit is	Q=aKDKO
unit stat	KbMNML=
unit ¤	U8CECXY
unit ⏎	Z]N>M@;
university	d3A@%=i
university of	jDGD0BW
university ⏎	B=M@ELh
unles	[Yp1":B
unles either	E9kNLK8
unles it	XNhA3H4
unles terminat	NBcPNNH
unles the	dEK[0:/
unles we	S5jF1:T
unles you	%j]."JS
unles you've	WbCB7AS
unlimit	9]IFg@7
unlock	MLG1NZO
uno	ad?@1FE
unos	@?_FHIW
unpaid	s3H(<^/
unpaid .	n;CADCE
unpaid after	aFGK@HG
unpaid for	FAeOIOF
unpaid on	dFMJ@JD
unregister	UXIGSK@
uns	I<_ANFa
uns .	TZYTAK;
uns auf	8OT<WWR
uns bekannten	aONMCON
uns bis	J<i50_F
uns bitte	VDS[5HN
uns das	JYTUQL2
uns den	JS@X9FS
uns eingegangen	E<I@iL9
uns im	AXRWQM?
uns nicht	_IZC0IO
unser	WOC*QWS
unser konto	nFJ;;JE
unsere	><WGdSI
unsere mahnung	=HDDiLE
unserem	eY4<IDI
unserem konto	nH=B<KH
unseren	aEU12E_
unserer	>O;BJ>h
unsubscribe	@?HCAh8
unten	nR7:EHE
unter	C;cQLFX
unter angabe	QKHH;N[
unter einhaltung	DEfLLO?
unterlagen	?>GC^La
unterricht	VKW>JBJ
unterschreiben	9WTG>FY
unterschrieben	;<OIULb
unterschrift	aG[I?JL
unterschrift gültig	R@XJNLU
untersuchung	ab<;4IF
untersuchung ⏎	_d@B5J3
unterweg	G9a^CBQ
until	-iV%IaQ
until .	Pl5EH8<
until :	0bB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	SOKLR@O
until feb	I^3YGFE
until february	7jT2(bD
until it	QCU<XLZ
until jan	c@EYWD4
until january	BZJ"ZPL
until june	:Dg3.[]
until mar	M?LLGJe
until march	6dZ%:UP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZUS
until then	M::J]?a
until we've	lDG=;Q<
until you	ER_VA>E
until ⏎	8[3KUf7
unus	6i=a0;0
unverändert	Q;LIGD]
up	L]O9PRF
up !	SZ>A<7U
up .	C3PEnMK
up :	M?OVQ@W
up a	NL>WXAN
up again	MaXI@>G
up and	daK?.X3
up before	_8PO=]3
up by	iX3D6T?
up for	I%Q7TRi
up from	1SCZb:9
up front	[NDRE^%
up in	JMOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f:A@;QN
up your	SMSS4<a
up ¤	[;M<^G2
up ⏎	bJV@#G[
updat	2IRJWCa
update	MCAY"a_
update your	a97:/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH6=Sa
upon	Z@I-*Zg
upper	T?R8O>^
upright	BPD6[=Z
ups	XQJQPP5
upto	]HX5HU<
ur	cJ>>2<Y
urbana	=DXAeM@
urbano	8bM^8C@
uren	.QIa_DD
urgencia	HNE@cH;
urlaub	U;OaAB:
ursina	RNVE5JY
us .	K^8ZXS3
us :	f<K<=Lc
us ?	?SdJFH9
us a	B^]H*5Y
us about	ZL<BT>X
us and	:>]VWYM
us anyth	67B9QLk
us at	I<dCYHM
us before	aUO;/KN
us by	b1r360X
us days	Q;YMaMC
us for	UlQJ9/B
us have	uS=L+<)
us if	:b8Y8RK
us in	-TaGUB^
us know	1FaTLH]
us no	J1]>BIb
us noth	<SGFZaB
us on	@XQZW?F
us or	X[BYFJ<
us otherwise	@NeGDKA
us since	XHaF@@;
us six	L?^ONMF
us so	J[H5[CO
us that	Z.EDfAI
us the	cE87HVL
us to	L];CR=T
us two	J9aGYMS
us until	MZYD=DC
us with	gEKGAHA
us within	V;ZVRJ?
us you	438ZZMe
us your	N8DF:Xe
us ¤	i8PHBB5
us ⏎	-<LV:ac
usa	5iR=<AL
usage	h[G?<IF
uscita	[;O?a@8
usd	BIE3Ol.
use	K]U,0Aa
use .	9NZ<UHZ
use by	5IESYXN
use it	0j6-0D^
use the	l(X3:7b
use them	<jEAC>6
use your	]:aG=I?
use ⏎	ZSH<:@O
used	=pHTI*B
used .	;aNc<F@
used up	X[?5P;J
used ⏎	C^ICUB>
user	G1B9_Y8
using	GCG8[5c
using it	TC=C@Da
using the	E][LCJ?
uso	P]K=QFA
ust	Z9Y3RV2
ust %	IGKCaDB
ust .	PEVF9aB
usted	H:@Vh?O
usted .	M>WW[N;
usted no	FDFNbJ9
usted nos	YBBZ9J@
usted puede	cF;M<NX
usual	Q:RW:<g
usual .	Q,EOK?i
usually	J;EAE]a
usuario	TdOF:FB
ute	U[X<MC<
utente	ALPX8L]
utenza	R@@@UDT
utile	gAAE5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	;TF?5Ge
utrecht ⏎	?_IH@MZ
uur	CA?A.G}
uur .	KMOIG?[
uur in	>BTDE]N
uur ¤	]EBR8XB
uur ⏎	>:C?LGp
uw	<KRYUGM
uw aanvraag	YG?P7?c
uw abonnement	MLUIXL;
uw administratie	7WJHeH>
uw auto	MV?K9Ka
uw bank	99LaeD<
uw betal	6WA7kB8
uw contract	Lga97I5
uw kenmerk	[TMK=JO
uw nieuwe	S>LMEI_
uw opzegg	A.ZCaKK
uw poli	]LaA5D:
uw proefabonnement	CXZGFF;
uw reken	/K7xQ<*
uw straat	=9E>?a[
uw verzeker	WFY91DV
uw verzekeraar	cKLCFLJ
uw zorgverzekeraar	bEJ>EFF
uwe	hDL>6GL
v	E[@JVOG
v .	IW@VWI?
v v	k>@B7Fa
v ⏎	ZTH9+]=
va	QDgEFEA
va a	Y=]J?KJ
va avanti	P4mI9I7
va bene	E]PA<[3
va inviata	GEeN@NI
va pagato	g>:EQG8
vaart	BA@Ad@O
vacacion	E+XXO:[
vacanc	?UKRPAZ
vacat	KIAHeJ:
vacate	;C^CeG5
vaccination	;3>>H=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8RDWH=
vaisselle	9DIAX_=
val	Ma<U6Fa
valable	?f>85aD
valable du	<aAA@WI
valable jusqu'au	DUB?CaQ
vale	:NAFi^:
vale fino	NaPH?@<
vale per	<RYLVKF
vale por	?68a3VT
vale un	Q:LF^K?
valencia	@GDWaNF
valeur	FMZG2=a
valid	0SIDEbN
valid after	?aFIAR>
valid for	@X?B?I[
valid from	@FGDZNY
valid thru	AdLKGQ7
valid till	VH:6aBW
valid to	2X3WGCN
valid until	@aUOCV1
valid with	I@MKL]I
valida	?bJC[Q6
valida fino	Ja=ETS;
valide	JaC@K@T
validez	P^=?4WH
validity	DnFJBI8
validity :	MeMNJL>
validità	7iED6BI
validité	@kDD>F;
validité :	HdHIEJA
valido	EfL@CSF
valido dal	HaJLII?
valido fino	=hPC>V/
valle	PaZJLA=
valle del	QUTGRI?
valley	XGIN8RX
vallon	SVL>XGB
vallon ⏎	OJH@]JN
vallé	PYHV8GO
vallé ⏎	PVIV8IQ
vallée	DDH;aIT
valmont	BEHb@?S
valor	Y?OMT4>
valor de	9?L9aI[
valor ¤	O=D6_D8
valore	D<F@QHc
valt	@RQ5S<Z
valt op	9]NA=Ha
valu	E@Oa?RJ
valuation	I5FOMN]
value	;S=T"[c
value ¤	aK</27_
valuta	:&4g[6J
valuta ⏎	5;E^c@3
valve ⏎	aHMKNKF
vamo	9DNEcHI
van	IRAMaDG
van .	<0K9dQU
van :	HRV=^H8
van dalen	DQGSS];
van de	X+^9K:Z
van december	OJPZa<+
van der	PYTJ@a0
van deze	d@=HTLN
van drie	LM_LIM?
van een	E9kD;[:
van euro	_RUH6K5
van februari	H9QPOBa
van het	IdN8TEC
van jaar	B=bMFMU
van januari	B5Z>]QT
van je	M=S([8a
van mei	UH?HTNY
van november	]8M=XI=
van ons	CZ6^I;W
van tevoren	<PeD?FJ
van tot	NN8V24a
van twee	R@bNINF
van u	aCGJVW-
van uw	KYJ"i=1
van wyk	XBGTaJ5
van ⏎	7V8k,9G
vanaf	+FRK(Yk
vanaf april	L;@G?Kj
vanaf de	WCLL?NY
vanaf februari	DHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	4YGLAT[
vanaf uur	DBDF?@e
vanaf zaterdag	?VXLJLC
vandaag	TIJH@NY
vandamme	POPBWE>
vane	?VVDCDW
vanish	=mD;;96
vanno	FUVSWL9
vanwege	J<Z]:JP
vanzelf	<q:4UJC
vanzelf .	U^6=HUT
vanzelf door	@6aK?IY
vanzelf op	Bf1JaL>
variabele	Fa;WWJD
variabele tarief	Aa<WYJC
variable	/nJ><OA
variable rate	=iHGC?>
varifocal	F=M[[?8
vas	?VJCaE7
vas a	GEVKaJ=
vasseur	^S?VH<A
vast	JQXE<c8
vast .	D=_A:[Q
vast tot	OZOJIK=
vaste	=[PS4WL
vat	s<I<HP<
vat %	X?Q<aB+
vat .	FILO[X@
vat at	NSPK;H]
vat return	IDL6OI_
vat ¤	mFIGEG5
vat ⏎	mASS.Q(
vault	9_VYHL@
vaut	fX@C@X?
ve	1VaTJEJ
vecchia	R[>J>VG
vecchio	J8^H8Gb
vece	VXCXOB.
vecina	dBC?W<7
vecino	dW:=I<L
veel	RTSIX>,
veel betaald	9IMj9LD
veel betaalde	5];=aI?
veertien	QSOKXL;
veertien dagen	NUMKYM>
veg	O>b9WIH
vega	NW;Z5K[
vehicl	DZD=1<^
vehicl ⏎	FSFC=D[
vehicle	Dw8EK;<
vehicle :	H]R7F?T
vehicle is	GeF8=>G
vehicle licence	ChMOHOA
vehicle was	gHNHGEA
vehicle ⏎	<KLRZJ]
vehículo	QbDKQ@6
veicolo	NVHQ<HT
veille	_FZGDF?
veinte	aKXCAL>
veit	^[T<;GC
veit am	XVVB@JL
vemo	9XGTOJX
ven	?GF@U<h
ven ⏎	C:=DZ@g
vence	oEZ/C5"
vence :	=YRJYJ@
vence el	lGY=7A%
vence ⏎	JTD@aCA
vencida	c=CJDKQ
vencimento	V3@aH@>
vencimento ⏎	^:G9MB?
vencimiento	ZWJ0N5O
vencimiento .	B6aZLMS
vencimiento :	cNX2CAA
vencimiento del	>8Q>6Bh
vencimiento el	@UQHYMB
vencimiento ¤	k;AG:J@
vencimiento ⏎	Ia>3a;=
vencía	8BJ=iJ?
vendeur	9CDgSD9
vendita	MMF67Xa
vendredi	PD[EN<Q
vendredi février	I?aHXJE
vendredi janvier	N8NLK?_
venerdì	TGNBI9W
venerdì .	>YaKYL?
venerdì gennaio	VGCFG;Y
vengono	<8f@aK7
venir	MGW@1Cb
vent	MYOa1H?
venta	I_RR8KI
ventanilla	bLG6OF:
vente	XCBX,UP
verandert	6aT^>H:
verano	7JUC]TV
verbal	Al>6?=;
verbal ⏎	If=;ED:
verbale	U%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	GXWCSK>
verbrauch	a<>]6F3
verbraucht	AWDYYJ>
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	/_Y=>Oa
verde .	@_OKNF?
verde ⏎	=Z]DOI<
verder	FO]?[A,
vereffenen	XFGY8H<
verein	OFaFVL4
vereinbart	d=9?]D2
vereinsheim	a5?^M80
vereinskonto	mE8J>M@
verenig	Ya9J7ES
verfahren	I=O<bD7
verfallen	YdDC;D6
verfällt	0i?O6P8
verfällt am	8fLL9<6
verfügung	UAQUC[=
vergader	TENG?L[
vergeben	Zj2KGM=
vergessen	a]FFPA4
vergo	BRQU[G@
vergoedt	fGK??KG
vergunn	8cQ?VC4
verhoeven	WYEY8C=
verhuur	RTC;T?K
verhuurder	4gDAPG9
verification	EBI?DMg
verkauf	AF@[<d5
verkoop	H?MHGWX
verleng	6__?(B3
verlengd	OHQ9V@T
verlengd .	NGW:Z>C
verlengd met	O@YN>NV
verlengd tenzij	K3DGSJb
verlengen	'iX8/<?
verlengen .	?TPHEFU
verliert	TeCHAL7
verliert am	FfEIFL9
verloopt	1vH=6>+
verloopt op	AaQIEI4
verloren	HXIJ<K]
verlust	=jHFFC5
verlängern	'Vd=/<D
verlängert	F>VADAb
verlängert .	T:C=UDa
verlängert sich	EK^F1ET
verlängerung	0mS<I<"
verlängerung um	JIaLCLC
vermeld	s>;5AF4
vermeld van	nEF=8IC
vermieter	@MQa8DR
vero	NUBKVX?
verplicht	S=EIAa:
verr	J;AQ]C?
verrechnen	LZMa?C;
verrechnen wir	LaOVFC>
verrechnet	GWMJVH:
verrà	ZN8MYBA
vers	NJ8WA<c
vers le	<7BZN?e
versa	ZCBF<J]
versamento	V?N&]>I
versammlung	Z>FN:A[
versammlung vom	[ABO<BX
versand	C]C:ZW<
versare	f;>ET@/
versare entro	hGG;EHA
versare ¤	cLLH<JH
versata	Wa:?ME6
versati	NTA;QCT
versato	PI=Ga;B
versato il	G]J>VHC
versato ⏎	HEIQ^I?
verschuldigd	fEMDKK6
versement	Q04jT0>
versement .	JT>d:I9
versement :	?EIdIKH
versement de	c=?<5@a
versement ¤	jDHC*FU
verser	~:1#59%
verser cette	fDKG@MJ
versi	k<8;H?9
versichert	;h9?4AQ
versichert .	?a=B7EW
versicherte	BaCPSD<
versicherung	aDI9O=X
versicherung ag	NXFT6HX
versicherungsbeginn	JTSKTM=
versicherungsnummer	U>DY9CS
versicherungsschein	EaFXLD2
versicherungsschutz	Ub;IKI9
versicherungsschutz mehr	Xa?LBL@
versicherungsteuer	BGBHeNF
versicherungsverein	XPRINL;
version	:MO>]8T
verslag	N8B?=>h
verso	Y<[<FKY
verstraete	bDUL:NI
verstuurd	VRI^:I=
versé	58BqV5M
versé le	0NKnFC-
versé sur	>]?a=KC
versé ¤	BBFUC>a
versé ⏎	=FKaaH>
versée	>G?k5P7
verte	LZCZMH7
vertrag	HTS9I@Y
vertrag :	GaBHYK9
vertrag auf	W@aODOH
vertrag bis	:ZIJ@FS
vertrag endet	Ud1HLJ.
vertrag hat	QE=JIM_
vertrag verlängert	8BXI<I]
vertrag zum	LPaDNJ<
vertrag ⏎	J>W=YFS
vertragsbeginn	=b@:DFZ
vertragsbeginn ⏎	?ObLUK@
vertragsende	/XaMM;"
vertragsende :	8a<QSB-
vertragsende ⏎	?LcE;A4
vertragskonto	9[;IdFB
vertragskonto ⏎	8a@JaGF
verträge	^S:KHHG
vervaldag	a=^3M75
vervaldag :	[?J<TIA
vervaldag ⏎	>BaKdKI
vervaldatum	YP5(S3D
vervaldatum :	c4@@GED
vervaldatum ⏎	L[D7V@9
vervallen	7O<]jC6
vervallen op	Z9Ba;K>
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9'
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	TBWZC<D
verwacht	U4La-:]
verwachten	j<U;.CG
verwachten wij	kEI>5E:
verwaltung	]EIG=FT
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A5b>F
verwarnungsgeld :	THJG>NV
verwarnungsgeld ⏎	lGJE>K6
verwendungszweck	gI;MGNI
verwerkt	;Z>YKLX
verwerkt .	D?BYPMY
very good	>cJ@[BC
very sorry	=dATOGF
verzeker	TXVL2AJ
verzekeraar	XVU@JJA
verzekerd	P_R>LD/
verzekerd .	MaMK@K@
verzekerde	=ZYFVJD
verzekerden	MaCG?KF
verzekeringen	Q[a;?D,
verzekeringen ⏎	?^TELIF
verzend	KEC?cJ?
verzichten	W=dIFM>
verzoek	O6A7dAA
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUB;T
verzonden ⏎	aEBJ2A[
verzugszinsen	fKGI@MH
vessel	F^B@XCG
vessel :	@aIEdG9
vet	]KK?1<V
veterinario	^?QCPHB
veterinary	OPN0kA%
veterinary clinic	DDXEbK<
vets	S+R-V7^
vets ⏎	V9H5Q>Z
veut	WBZMEN?
veux	?aMLWKF
vez	aAYL7BV
vi	L0IMb0L
via	OGFQX@M
via de	aB:VJSL
via dei	OTJWR?C
via del	=cJKDK?
via domiciliër	.CZEiLC
via mijn	d7NB-8Q
via roma	6AGaF<b
viaggio	VU=_4C8
viaje	JdA1+aB
vic	ZZJGFF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@UFEMD_
vidange	d?GDDHP
video	B8R<?]Y
vie	:LHDBY_
vie .	@PNJFWX
vieja	9DQSVPV
viejo	FaYI9J>
viele	;ZZA=CP
viele grüße	?PYDDIU
vielen	BE7E[Ka
vielen dank	DI9HaLZ
viene	BMf;ZE/
vieni	Z=IIUW:
vient	ACbGXJ@
vier weken	NSVRPF:
vier wochen	J6]>ONV
vieren	;RNEA[P
viern	]BV;E@Q
viern de	^MR?HDF
vieux	]NYNF@;
view	I4C8W[X
view ⏎	_FLU;LL
vigencia	TeX9692
vigencia :	ObLD6E8
vigencia actual	FEaNHME
vigencia hasta	?aSJGD<
vigente	_IcB/A0
vigente hasta	MVaI?E;
vignette	?cTBKG8
vigor	DNH?aDH
vigor hasta	OY<E]K@
vigore	92Z@TBb
vijf jaar	E<S_XLJ
villa	QWB7VBO
village	QGD5+Cg
village hall	QQOD:>Y
ville	Gd:9M@P
ville de	H_@9MAR
vin	6[R7*9k
vin :	?aME7KX
vincenzo	QQOI5K]
vincenzo ⏎	OQOI6L]
vindt	?ORYQEJ
vindt plaat	BSU]=L>
vingt	>;cEAH]
vingt jour	@DcNLMG
violation	KBI@cD8
vir	FHMC<Nd
virement	a:2s+68
virement .	XEISNE<
virement avant	TIIY=>D
virement du	:LMh=MD
virer	y=A0,A3
virtual	_>[IBKC
viré	2EEq1C;
viré sur	@KIh5MD
visa	EEJEn2D
visa ending	E:a?OE]
visa expir	IhGK>GE
visa on	S8T9aA5
visa ¤	6HKaHBa
visa ⏎	Ua:8^<)
visible	@aIPBII
visit	MdL9SAC
visit is	@J_MBCU
visit of	M?ISWBP
visit on	C<KCfY1
visit ¤	[KOGRJ@
visit ⏎	WeMR.1:
visita	STH,:QZ
visita ⏎	IRJ>5]Q
visite	[IQ9]66
visite annuelle	JGbOKOC
visitor	McTB/8C
visto	aJ<S7KP
vitali	VOKa=J:
vite	B_KIYJ;
vito	VCN>[FD
viva	W@^ATF:
vo	GMWD=F[
voce	OGUY?HP
vogliono	OZNI@JK
voi	I4_YWV.
voici	Q@V=OaF
void	&]0Pd]4
void .	c>BMMLA
void after	1j>N5S1
voir	:Mg?4<[
voiture	?XKIaLF
vol	T5Z?Q]7
voldaan	"]A"~*H
voldaan .	FBJ>[DW
voldaan ⏎	2cI<]AA
voldoen	t07&DO*
voldoen .	LLLF@]J
voldoen ¤	iKIA<FK
volgen	aaEF;J6
volgende	^&^HBRN
volgende termijn	n=;73><
volgt	gQ=M:KO
volgt een	iGHFANB
volksbank	MA[U6>R
volkskasse	:c@W;DQ
volle	[aQEDH?
volledige	DHSFaMD
voller	CXR?FJW
vollständig	8K>IWFa
volta	c9UP4HS
volte	?SCcGBP
voluntad	H?]OZPK
voluntario	h=@AJH=
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	BBAHaPY
vom .	D==QY^T
vom bis	>YB.H]O
vom ist	LDNZXI<
vom lohn	I]CQCG@
vom ¤	ZKDBQF@
vom ⏎	V'6GY+^
von	J3=KgUV
von .	>QM9@Ac
von allein	Jf?LHL=
von bis	J2PSEQc
von der	a5Z2RAW
von drei	XC_LFM:
von einem	R:UKLLU
von eur	R03U"aQ
von euro	H02B[bK
von ihnen	hNT1O2%
von ihrem	DAR)rA-
von ihrer	G>QT]G<
von sech	9<hEKHN
von selbst	5^0<O^U
von uns	N:2PQEh
von vier	D<aMTIT
von zwei	S;XIRMN
von ¤	Q8DjRL"
von ⏎	PKEP;Ea
voor	CEU,ZQ[
voor .	Q:a[-6L
voor :	/LRAmBH
voor de	AZC8[<[
voor drie	S_KEDK<
voor een	5eRAUR;
voor euro	LYSLAL;
voor februari	fWHHBK=
voor het	S5jII<E
voor januari	d0M)Q5N
voor je	INV=V=O
voor maart	[@LXEFK
voor te	?<VZXNC
voor twee	?f>GAGI
voor u	CD]@a?O
voor uw	6V1K[7c
voor ¤	)7_2Hr"
voor één	XU@MXNA
voor ⏎	JUB:^?=
voordeel	S>Ja6G8
voorhand	?PcKFL=
voorjaar	I?NJ:Za
voorlopige	OHO^>JA
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	a@HY?E<
voorstel	>c9:UYH
voortgezet	N9iMCLC
voortgezet .	B=gNJME
vooruit	;]FK9M_
vor .	TQ<<NBX
vor dem	VCNOK@N
vor der	9A[XM]8
vor ende	U?VLUNA
vorau	^BaC<F>
vorau .	GLaMMNH
voraussichtlich	2ENi>?V
vorauszahlung	QKH]@K@
vorauszahlungen	n5=KD7+
vorauszahlungen zur	fDJ8>FA
vorauszahlungen ¤	S>@XVB2
vorauszahlungen ⏎	oGK55@H
vorbei	Be<TKDR
vorbei .	;e@[DH<
vorgang	D?MDMLa
vorgeworfen	[FGB9JR
vorgeworfen am	[FGB9JR
vorhanden	IaAE;DN
vorher	?CRLLGa
vorher .	5HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	9VVJIIT
vorig	R9QT7Fa
vorig jaar	X?MXBKK
vorige	jMDA?AH
vorliegen	<1YU9WU
vorliegen .	@4QV<XW
vorliegt	E9gDKKH
vormittag	9XUEEFU
vorn	ADZFaIG
vorname	McMNMK@
vorschreibung	VGU@RI@
vorst	<<YEEFc
vorstand	[.G:N:X
vos	HMHM?Jc
vos droit	RFJM=a;
vos garanti	SRLDWH=
vos soin	YVKZ6KA
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	DHL_Q<L
votiva	OOWITH@
votiva ⏎	@VSKXME
votre	:BKZaMP
votre abonnement	JbX6>:?
votre adhésion	@?cLXM?
votre assurance	T<a;WFL
votre assureur	PQMITG@
votre badge	GbGLCM=
votre banque	hEGK@J>
votre box	MLaE=DS
votre carte	1OMaD&Z
votre charge	WR8B]D-
votre chèque	a<BPY>.
votre coli	F;=S:aS
votre compte	&CCVp;O
votre contrat	fCJ2H8U
votre cotisation	ZLUBSE8
votre demande	WS6:^GC
votre espace	WI_>NH;
votre facture	a>=RQEC
votre faveur	"BFtEF;
votre forfait	78]J7:Z
votre lettre	<1hA_E4
votre mutuelle	Y>IRPK>
votre nom	Q?UEAHZ
votre paiement	_HF;SKA
votre part	=8YPTSZ
votre police	ND]LUN@
votre prime	AHHeC?@
votre quote	[A<a8A8
votre rue	@FQJIZY
votre règlement	aVI>MJD
votre titre	OSET?KQ
votre virement	WZG>NH:
votre échéancier	?CKAcIF
voucher	=w;QAI"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BId?9@Q
vouloir	mEBG7LB
vous	JNKe=MM
vous .	T5TAUES
vous a	WTQ6QG7
vous acquitter	cKJICMJ
vous attend	8T4a=SJ
vous au	S]NH?I<
vous avez	N?OS_@G
vous aviez	<=GZaH6
vous convient	?BJFCaN
vous devez	iCQ9<H@
vous disposez	aJSE=MJ
vous déménagez	I:bG[L=
vous en	UcH:CFE
vous est	1AJcT<a
vous et	U<:VMHX
vous informon	ESaMIN?
vous le	SaTICN+
vous même	iRJE2K;
vous n'avez	CL1Pb=X
vous ne	37a=R;a
vous nous	^g@9D?M
vous parviendra	H>BYVLW
vous payez	]F_F=KF
vous plaît	[@MX?D?
vous pourrez	IZ<YDaD
vous pouvez	P>c6A5X
vous prion	iELE6L>
vous préférez	@OiJ?D=
vous recevez	BPWT?V<
vous recevrez	:>?l:@N
vous remercion	hCMCDB?
vous restez	JgBD8GJ
vous sera	47=rXV5
vous seront	<<=i4HW
vous trouverez	eTX;<G@
vous y	AL_MWL7
vous êtes	*WI5adX
vous ⏎	6CT9WQ_
voyage	?S<JDJ^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a>K=K?
vragen	c@OX28J
vragen ?	;?@aQDJ
vragen u	gGK;<D@
vreni	SRL];I=
vriendelijke	B@ZMN[O
vriendelijke groet	E<X@LaV
vriendelijke groeten	BOWXTM8
vrienden	@6f@_A:
vrij	+;B956w
vrijdag	^GQLI7M
vrijdag februari	I_LLHL>
vrijdag januari	V?SAS<T
vrije	U=VC?E[
vroeg	K1M:dEG
vroom	aP9BAXK
vroom anneli	UKJZUJ:
vroom ⏎	_T<648X
vs	:YGC:Eb
vto	_TB>GC:
vto .	_TB>GC:
vu	PJNT3@^
vue	DWB?;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	L7RC3_[
vuole	JNhAH>+
vve	e;?GM?P
vystavení	q=?8%@7
vzw	PORd1C4
válida	;WFCXZ9
válida hasta	EaNFGS<
válido	LLVH>KR
válido hasta	<b_DCO-
véhicule	ZJ?<XQJ
vélo	IC=D;aW
vétérinaire	MVUBTG9
vétérinaire des	AYRE[I;
vía	]ERH;KU
vóór	]SPK,FQ
vóór .	l;OL7B8
vóór :	aDU@HBA
vóór de	a?WE;K?
vóór december	2c[8Y4E
vóór februari	H"NV2Xf
vóór januari	^:NO<VK
vóór maart	ZTOQ>JB
vóór of	cP@S8H:
vôtre	HQND<G_
vœux	X@WALHI
w e	_>JH@MT
w ⏎	NNaTIGB
wa	RX9AU?O
waar	J;]T>GX
waarborg	R_GD?F?
waarborgsom	UW>:T?:
waarde	CAU@II^
waarvan	I?[FTGS
waarvoor	J@EFWYQ
wachtlijst	aL?JTDG
wage	575qI,V
wage on	I<KcL@2
wagen	O5HXLSQ
wait	O[KW5W=
wait .	BP6HTUN
wait for	aC<_-5M
wait list	[aX>M50
waiv	?7AMj<C
wakefield	HH=LaIY
walk	;W;WdZ0
walk in	4VK?_TA
walk ⏎	;XFC_GJ
wall	OXK4YMB
wallet	EQ8IFe?
walt	CDC=W@b
walter	KF@T]JQ
wann	?LYEXGK
want	^GV&RMI
want a	FM=GH>e
want his	cCLGEHH
want it	]D];S>;
want the	[aJ7.QF
want to	5P_;_V<
war	CK5@j3[
war am	L;FXBGa
ward	0L@ZC6c
ward ⏎	<TH;8@g
warden	NaEE;BN
ware	K@@LNUV
warehouse	FF6j"aG
waren	a1CSP?T
warm	K^N.?7Q
warme	aFBW:JV
warn	[VTCNB;
warn ⏎	aWBJFKE
warrant	bWG=DQ5
warranty	<hN8RAA
warranty card	FjHJ<B1
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMFME
wartung	@kY<@F1
wartungsvertrag	BaYB8D<
was	:B:]iEV
was .	b6HCJHV
was approv	GN@h3DE
was cancell	bA?c%GW
was due	70BQtA:
was for	=k@DFC9
was grant	RgIO:A2
was in	[YNDBJ9
was issu	UdG?AAA
was last	IXZKDJ?
was not	^S>H?^2
was on	37YUYI_
was op	C>aKBJW
was paid	b7G(L?a
was park	aJNLIND
was payable	JGN=YLZ
was renew	HF/C?Fi
was return	S>C@aJQ
was taken	?O?:O]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DN?bZ
wash	3V<6QJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	V[NU8;F
wasserverband	OJM9[LG
wasserwerk	O>@EKBa
waste	JMM1d=K
waste ⏎	gFKD;IO
wastewater	YIJMSN<
wat	GB_FS<R
watch	'a/QbKL
water	j*T0[*R
water .	a6B>]=3
water arrear	fNOC9LC
water will	@>FID@i
water ¤	dKA>LCD
water ⏎	aXF:EBK
waterschap	P?COT?P
waterschap de	]NNV9JL
watersysteemheff	XHK?REJ
wattle	AJBOa<W
wattle creek	F?MIWI_
wauter	AYWDSH:
way	UCS_O>;
way .	MH_@^7@
way and	>NHh8EG
way ⏎	F7AW<XX
ways	gRK=@DM
we accept	EACVbJ>
we af	IYHYPM@
we agre	pXL5-G6
we also	X>[^LH8
we are	JaPP1DT
we ask	wLO76D)
we call	a7F;7@d
we can	c3YD"XR
we can't	FuHD%3I
we cannot	Qe=Q.Y,
we charge	ZH>J7?a
we check	;YUG<E^
we collect	>Q6ZWb.
we confirm	59H<nFK
we could	AIDQ6dQ
we couldn't	iU>>5B9
we count	a[A=UC<
we de	aU?K6LX
we did	UWOWBD<
we do	I[S<FEU
we don't	AiQ2K7L
we expect	d?IIAKO
we get	[:?A[Z6
we give	aGI?7?Z
we got	@V;eGF@
we had	WCCGbI8
we have	U@;FoH=
we haven't	Z[G;>]0
we hear	RB_O2OE
we hebben	C6Qc]F2
we hereby	B>LKBMi
we het	=*lEPHT
we hold	PPLY*:V
we hope	1J_XP?[
we je	eEJG>BN
we keep	[RJJ0<X
we know	_MP>8ZJ
we look	];=E.?i
we mail	LBEa8HY
we may	MjOL6W"
we miss	X<I;>ZX
we must	g2hF6:'
we need	^=aA"CY
we never	^FDT6=W
we niet	bCIHZH8
we notic	FIHPWX?
we op	/[H9iBI
we owe	3JNl3JP
we paid	eAY07JV
we pay	.7Tp19V
we receiv	U;IGLJa
we receive	YAW73Ga
we said	VPGXJE9
we schrijven	OQTAYH;
we send	<AO]=H^
we shall	]QZMR>%
we should	WHA46V[
we start	FUGaN6I
we still	Q:V=5De
we take	d<T6J?W
we then	:ZSJBLY
we tried	mSA<?@M
we u	DAVNaOK
we were	AKEXaC<
we will	/A^[iAB
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[S7=2[S
we write	8_M>EBT
we wrote	^XGCQF;
we ¤	]5XFXK;
we'd	ZX?CAHQ
we'd be	eP?>9X5
we'd hate	OlAA7A7
we'd like	EI;=<Lj
we'd love	MCK^IK;
we'd rather	PSFGDZ?
we'll	/1US_Pa
we'll be	:FI=[Bc
we'll cancel	eD9@=EX
we'll carry	[6VG=?W
we'll charge	"DX3w7F
we'll collect	9VM8k@J
we'll do	<OXH]MN
we'll give	DH<<QgG
we'll have	g99S.=Z
we'll hold	?J?Y=>a
we'll keep	a3b1Y<3
we'll pay	,UBm-TK
we'll post	B;G@d?[
we'll put	UZPNDD:
we'll refund	CGIY9La
we'll renew	20p@SDJ
we'll send	D+^]COU
we'll take	5Lg+_GK
we'll try	]9>PN:P
we'll write	V0QJCLe
we're	M5;TUDb
we're chang	8.Z=<:n
we're clos	DaKZZ>-
we're in	:CM<?a]
we're sorry	JM>fRF5
we're work	?=KCFaS
we've	LDGEeTD
we've been	WhQ<9<5
we've cancell	;5FAgKU
we've got	Y6aUJBF
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	CXB3_UG
we've stopp	QaBH2I^
wear	Z6C3S1j
weather	KE>3]7]
weather permitt	HDG<dC?
web	N@V[<Z@
website	a_2EH9O
website .	^B<ENCa
website and	Hf<MEHH
wechseln	?VMGXLQ
wed	M1B&Y;n
wed feb	S?AC=@e
wed jan	E@T=a?W
wedd	MPALB_8
wednesday	J4WD:Ik
wednesday february	9@JKKIh
wednesday january	M4[<NJ]
weds	a@JI6@_
week .	7NJgFJS
week :	T:HYCVN
week ahead	ZJ]>T=@
week and	>[a6N?H
week at	YYANER2
week before	bGW:P2A
week end	PVK?ZB;
week for	a>>BJb7
week from	a]FJH@2
week is	GgEEDH:
week notice	LMHE8Ga
week of	?ZTJUQE
week so	O[>Y<BR
week start	R:HJ:@c
week to	N[@O[O3
week van	?LGXUH[
week you	c>MIUN?
week ¤	NYH6V@L
week ⏎	IXMcD88
week's	U=S>UAS
weekday	ECN>ZXR
weekend	NCR8?eK
weekend .	]?H>WM@
weekly	K/ai7RC
weer	I>kNL8>
weer een	X/kF;F/
weer op	KYQSCJ<
weet	aACGPK=
weg	LZQ9@8V
weg .	aa7PHF9
wegen	9EXPX?X
wegen der	?SaYSF5
weggooien	3;SEpI:
weggooien .	7=OFmJ>
weil	TDRON?P
weil sie	M<XXCKP
weir	NU@YOGO
weiter	5BzC?HB
weiter .	5MdCDDP
weiter für	?R]JH@D
weiter jahr	Z7[F9FR
weitere	i5[NSB*
weitere ankündigung	dHILAMK
weitere monate	@PcJBHE
weiterhin	c7d<:D9
weiß	gI;TF<>
weken	B_aRI;=
weken van	?PkLGK5
weken voor	J[THAF:
wel	DQU9^ED
wel .	XW@EQMB
welcome	;MLLXOZ
welcome .	[9[BA;S
welcome to	4[<Z6>^
weld	aNG^=E1
weld llc	dQITFI3
well	H7QaGTS
well .	G<CaE;c
well done	@?GhS:F
welli	K:F@R=c
wenden	MX>K^N@
wendy	<PGYO:S
wenn	eCU??EN
wenn das	dD<FAMP
wenn der	m;S?:H2
wenn er	T<BGLKc
wenn nicht	F:ZDGZM
wenn sie	TMSN9CU
wenn wir	QZR8WD6
wensen !	>QWLILV
went	5*]9lDW
went out	@2cN]X+
went through	<RH@iF7
went to	50U8a?]
wer	eZP7A?9
wer nicht	WVVG@HC
werd	bJRB:KT
werden	LAHJNHa
werden .	X@L;GRV
werden am	JWSJ@NQ
were	T-:Pg5V
were out	Q6GKTRV
werkdag	VGC]@ND
werkdagen	[@bY4G3
werkdagen .	ZE]JCL@
werken	KHE=MBb
werken .	:aAGVNT
werkgever	7^8GLHa
werknemer	AQAR9C[
werkt	S]/CUa2
werktagen	M@YKEOZ
werte	CX[VTB8
wertstellung	HADc:AB
weserland	CS@Y:HW
west	LaB;M=T
west ⏎	CWECN@Z
western	S3@P=]U
wet	M@STU@N
weten	7TWLG;V
weten of	C6ZGHH^
weten vóór	>RICAE^
weten ⏎	Y@AJ^LC
wettelijk	HCRbDL>
wettelijke	XJC_9I>
wettelijke rente	iFDGBKE
wexcombe	OV@FUDQ
wharf	UE[9LWA
wharfside	FPE@QHV
what	AGNJd4]
what happen	9J^Q^ED
what it	GS9BeH5
what the	]WC>HDM
what we	Y6U0KB]
what you	C@NIa7h
what you'll	;LPbMFP
what's	QSU?IJQ
what's left	I^RT?F:
what's new	G;_NXMN
whatever	@_a8L;E
whatever is	9lAGIG9
whatsapp	UA^=5a5
wheel	[GCMTL6
wheeler	P_K@RE8
when	]C?F2Z[
when :	?>GVWE_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]R
when the	PWX.KUG
when we	kKK<P?3
when you	_<?+2_b
whenever	?87SE]b
whenever you	E=9<PbX
where	2QFLSN]
where the	McP7@HC
where they	?T@CXBS
whether	=5]R29k
whether you	F?_DFH[
which	bN]IFH3
which is	_APIV=K
which mean	b_F5GAC
which must	aDKFCHO
which the	WXW==F;
which was	=EWKaNP
which we	?DHQdJS
which would	;GLGdLX
which you	NG=?Baa
whichever	?AY@aZ@
while	AkI70^F
while the	H[UU@;K
while we	I:I?6;l
while you	EdD9:Z>
whisker	DaSJAP;
whitby	IGR;SEa
whitby ⏎	SJT=WIG
whitcomb	aOVHDMA
whitcombe	^Ja@LG:
white	<cGJM-]
white ⏎	A^SVRG8
whitlock	<UBDaGT
whitlock ⏎	@VILaKB
who	D4YDOaa
who has	Z7aE9AR
who have	Y8_JHID
who haven't	NCYC[H<
who was	?LOYAWU
whoever	HcMEACL
whole	J>YY^P4
whole of	KRaIaL1
whole ¤	]EFa1H>
wholesale	RTD=UW9
whom	F6XC4Gl
whom it	A:LHGMk
whose	{???.@0
why	6>K<c^Q
wichtig	CSMK[K;
wick	KEMcGDC
widerrufen	aF=JBK[
widerspruch	b;=RMG4
wie	9*ZJiTL
wie besprochen	PIRZ;JE
wie gewohnt	)9QDa>d
wie gewünscht	BN;G_KU
wie immer	F*XVaB+
wiebe	cPGC8BM
wieder	HEcVFDH
wieder am	@;S[FKU
wien	V4OGK:Y
wien ⏎	T=QU>GS
wife	HBG;_RT
wij betalen	;IKfFJA
wij de	n.W8)@N
wij een	Z=NA3E^
wij gaan	L@GF;Ia
wij hebben	?GH1a?a
wij het	Q7I6^AU
wij maken	1HJn8JH
wij niet	NM[G5ZE
wij ontvangen	rGK48I=
wij schrijven	#^I5gJA
wij stellen	_?SNGMB
wij u	NUJIYM@
wij uw	P4V:,>d
wij verlengen	>OaC8GS
wij verzoeken	eLGH?LI
wij vragen	dPU:9C9
wij zijn	8:^BA^N
wil	YVW<=:F
wil je	PaUF7E8
wilfrid's	GGJKHKa
will	6NBia<O
will .	aRNB:IN
will accept	hKJD@HJ
will be	=CKZWAa
will bring	M7Ei3@E
will call	E0USB?d
will collect	-]G2mEL
will come	/OKZIaM
will drop	R4SWZFU
will end	UY;@WL<
will follow	J@R5gBK
will get	@GJgAD<
will go	ZCaRD>H
will have	DeHa)1G
will leave	/QH<bHT
will need	AkFIWH2
will no	VfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDH
will renew	,&e@aFT
will ring	]O<>=CY
will see	@YFd<B<
will send	K7?fAFV
will show	B8EiND5
will still	M]QG?HK
will stop	9o3=HAO
will take	TEc;GCR
will then	L^@KTH9
will work	THAE[>V
will write	IQ:EHKa
will you	N<GLHXX
will ⏎	U=Kb=EF
willemstad	d<RJ<LO
willen	MRBF=Gb
willkommen	I_HGQF8
willow	6f;=PQP
wilma	<VDa>DV
wilt	VS]8-GJ
wilt u	^SL:3KT
wim	RJE7[CQ
win	;@K];bC
wind	;UaX.]=
wind up	D[YEEV9
window	OR<"^Z@
window done	LDM>aA=
windscreen .	JcMMIK@
wine	6RNK5f=
wing	7IDZRZS
winifr	8[Dc]><
winkel	J^6VJY1
winn	OAH8<cI
winner	39DW8fQ
winter	C@VCMfK
winter .	7IIB@W^
winter storage	VVGMUC?
winter ⏎	aDKL>TN
winterthur	aNN@A>W
winterthur ⏎	^QTGFF3
wiped	+a>3XHY
wir	FJ?RLO_
wir %	iHMK<GI
wir .	99]AX?U
wir ab	eOb?4K9
wir am	@_Ha:;K
wir auf	EcEFGBL
wir bestätigen	=N>>kF5
wir bis	UXJa(K@
wir bitten	d5@.L@Y
wir brauchen	@IMCBEd
wir buchen	W=H2]95
wir danken	XBB8KD]
wir das	_QCW-F:
wir den	QQM0a7N
wir die	Z6X@MCW
wir ersuchen	j?EA@G?
wir fordern	aGFNGOL
wir gern	ETXA<E]
wir haben	MIE]E9P
wir ihn	IG>IFIb
wir ihnen	=aMXAZF
wir ihre	[G_6J>E
wir ihren	VRV6._1
wir in	78Id?Ga
wir kündigen	cZ:H>M>
wir leider	Hl8DHM9
wir mit	@BbB]K>
wir nicht	ORNa+DP
wir ohne	bHKLCMK
wir setzen	mD??@MI
wir sind	=RTFA^T
wir uns	U9Q<L_6
wir von	A^B=_C<
wir wie	.4OBdD]
wir würden	TBND>C_
wir ziehen	CM92k@M
wir zum	4UJCOIc
wir ¤	U?YC;GV
wir überweisen	(EJv6F=
wird	+FK[cAR
wird .	F:P?GIa
wird am	*YV3^?U
wird auf	IEIcJJ?
wird bis	6D?aCC]
wird das	U]HC=EK
wird der	EaP==AZ
wird die	PVA7-aF
wird ihnen	@8<o1D:
wird mit	9RHH]EP
wird nicht	DWA9^>J
wird vorgeworfen	[FGB9JR
wird wie	:=?ZWEZ
wireles	>WA=]WH
wirklich	C;^aEMO
wirksam	XEDXDM:
wirkung	dLLM<OJ
wish	H;cUP=P
wish for	=SR_DM<
wish to	HJhABJA
wish you	b1T;J:X
wish ⏎	;FCXJDc
wit	JZGY;6K
wit ⏎	NXDZ48N
with	QT8JLbK
with a	TO6HMaH
with any	R2QJEeB
with best	6JJ]QJY
with children	FMEI=I^
with dr	EAET7Gd
with fine	dBLKCK=
with interest	M3^cBL7
with it	HrTA78%
with kind	VLP@YJB
with me	hDE>>>P
with no	Sf9P8U1
with one	<D[FIZR
with our	2^NL7k5
with payment	aAK=R=I
with thank	CHE*t5#
with the	KUEVM3V
with them	_;SE=BY
with this	><FBRlD
with us	McS6EHI
with you	4UDdKJM
with your	CEHaI^D
with ¤	mDSX4:'
withdraw	PEB2?Ve
withdrawal	?%bGBQj
withdrawal ⏎	=AL@ZI]
withdrawn	4,VD~O%
withdrawn .	A@[5kA?
withheld	Y;EC2Fa
withhold	G@IIVFX
within	<?W]NXT
within busines	[>aOMOF
within days	JBY?QRX
within five	PF]KWN?
within six	@VJ[WBM
within ten	<dGc>E9
within the	ERIT<b7
within two	@3WOPBa
within work	BDUaXK@
without	jhJ5-=?
without a	KbS:J=F
without any	M8aXBI^
without fine	h>IJAI<
without further	fCYF:J7
without insurance	AeKKANB
without it	QlM528@
without one	@iGMIH;
witnes	>BLJKJe
witte	9ASDXF]
wk	MWVJRJ>
wks	aU@4FG3
wm	IgJMCH9
wo	.>GPMNg
woche	F[L;PQP
wochen	NTZ9FWB
wochen .	AO]@[R;
wochen ab	cJILENC
wochen nach	S:YYTI8
wochen vor	OChIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIELa
wochen zum	>;hK>EO
wochenende	THMA[>K
woensdag	4>a6W<a
woensdag januari	;5T;_Da
wohnbau	^E;OKAP
wohnung	PT4RI:[
wohnung .	L=<T>Je
wollen	HO_:YD3
wolter	cQHEI/E
wolter ⏎	fPD:K<>
won	'6=p0b1
won't	>ZAFe:J
won't be	SR.6eE@
won't open	Fj<H8FK
won't pay	O]Z?;;A
won't renew	[7MKYKV
won't take	6U3>bDS
wonen	9c?D@IZ
woningsticht	O:@=N>b
wood	X@Q=)<f
woonsticht	d;C?3Ga
woonsticht de	bCND?LT
word	>&ZP>7n
word ⏎	39XB4In
worden	_Ta6CD*
wordt	?8aUF=V
wordt de	]9aJ:M?
wordt het	A0lDVF0
wordt in	2:^h5EH
wordt je	aHTDDMH
wordt niet	<t.ATB?
wordt op	Y2ZP2CH
wordt per	V@ML=MY
wordt stilzwijgend	Z:_NDNG
wordt verlengd	??QIAJZ
work	3UChIEW
work .	>VBQT/^
work :	BFFZDNa
work day	=XE^VG;
work days	CCShaF1
work hour	ENE@ZF[
work in	6TIWBaD
work is	ZMK:WFU
work on	AH8a2P^
work out	W1S^;BF
work permit	FQaMMN5
work until	FSGEY?R
work with	JTB=PIW
work ¤	QLJ<YLF
work ⏎	K^>OHRE
worker	0U7aXX>
worker :	@ZIX:HK
workshop	NPMA]:K
worktop	S:B:5_W
world	@JKKHGc
worldwide	>VTHKY?
worm	D<WC:Da
worri	GV[K@R@
worry	J;<8QKk
worry .	W>JCX@T
worth	8^QS9d?
worth ¤	&[TY7cI
would	mSP2<IB
would be	hZ@4=-I
would go	BfJFE<@
would have	;AM;kFQ
would like	JK@K?Va
would love	XU:EEYD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYPBQ
wrap up	;TLH=VW
wren	8UJXUDY
wrist	XX?U*@T
writ	MIlQQ;>
writ about	aU?GEHF
writ by	97bHEHa
writ not	GDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	Q>mI+8X
write the	kFK44KW
write to	RIj?/7O
written	M9m8YAC
written notice	<%pJ@JX
written off	JIMChM8
written on	X]DBWI:
wrong	F:BOgNF
wrote	WQDA^F5
wulp	X<BL3@W
wulp ⏎	X<BL3@W
wunsch	6MC9WRa
wurde	D(DTdaG
wurde am	C9EUWAc
wurde maschinell	F:ZaKIM
wurden	I6GL1Wa
wx	=cDFVAE
wx ⏎	>aFFXAD
wyk	XBGTaJ5
während	X:<H<X]
während der	P<>I?X^
wäre	JE9:dCY
würden	PALX<BZ
würden dann	aONMCON
x	P@8_a>E
x m	M@K7I][
x ray	[IN>1Na
x ¤	d>3NSK5
x ⏎	Q9:eYD,
ximena	WEP:7G^
xx	IG6T^MJ
xx ⏎	@[H[VEG
xxx	U9AWEUT
xxx xx	AFJa?JZ
xxx ⏎	aFOMNNE
xxxx	WUOPP?2
y a	^-LQYD1
y así	D9aLaKA
y despué	PWUA=IP
y diciembre	aF<I_N<
y el	WKFC@:e
y la	Z<SEO=Q
y las	;9^ECJ^
y le	EGQaAJ=
y lo	N9PI[IQ
y los	RWNGQJ;
y mettre	X?aOKNE
y no	<CZEO:a
y nos	NWNCWK@
y que	LFNScK4
y se	KGU8N?X
y si	<#g>aSN
y solo	FU<J]a;
y te	B:MI[_>
y un	>SRaFK5
y ya	XS?BPFQ
y ⏎	5TOG]E[
ya	Y;Q-b6J
ya está	d)E6aEA
ya están	?;SJPM^
ya lo	Na@OOK<
ya no	KNS6Y?K
ya pagó	fGKK?LA
yani	T^WHDC7
yann	O?DQQ?]
yard	W:GCW-]
yd	nIBG7@;
year	GY];G@Y
year !	^GTHA7W
year .	BTfMGJB
year :	BR6UUMR
year ;	@WWYFHK
year ?	XXTJI@:
year after	J;aNYN?
year and	QdMKEF@
year as	J_FWMK<
year at	/KmF<X)
year end	U7MUNGP
year ending	=W;39Bl
year ends	QC;D<Fa
year finish	[FRL@I=
year fixed	8fSJGH7
year from	aTSD>Q>
year guarantee	@YCCZ9L
year if	EWZKJK=
year in	Q_SBFE9
year is	XUXE:BG
year of	EBaEd5E
year old	7aaU@R+
year on	<;^[b@/
year or	=_?]KY8
year so	=a??9F[
year to	:TaE74_
year unles	A'[H?GY
year we	6h?BJQK
year with	;<NB_?[
year without	<HTXILY
year you	aJSKGL=
year ¤	DFaIf=(
year ⏎	YMY,@OP
year's	nLP0.'M
year's cover	V6aMLL>
year's price	^SMKEA<
yearly	ROSQ@5S
yearly plan	>@[I9IZ
yellow	OTC2L7a
yes	@GU8DlI
yes .	D_MKFR=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3)RN
yet .	NUA:4=a
yilmaz	Ic=T?HL
yo	k?TK,;>
yoga	8S]B<XJ
yolanda	W8NCPIX
you	?RG_UNK
you .	HZNXMQ8
you :	;Oai/6J
you ?	<YaR(X'
you a	II9MLI^
you about	cHEWFCJ
you accept	;>I_D_N
you after	kPMA8L8
you agre	fBM<:I[
you all	=>IZP?[
you and	X:HN]PK
you another	NjAGCB8
you any	BOiLMH;
you are	<8[ISYa
you as	CV9LSa:
you asked	NECNI3c
you at	2@>aHI_
you back	@R;[>d8
you believe	YaGKHI5
you book	,TB<RhE
you both	g?CDEBP
you bought	.a9KW3U
you by	63Wv8DU
you came	RVRVIE=
you can	8KY?[0d
you can't	<U=:+aa
you cancel	</XEEB^
you change	<<FC]Ia
you choose	BaIBEZ9
you chose	W9CTM=P
you come	T8YJWAV
you could	AX:7@^O
you days	]QOG>FB
you disagree	Q<EH?Ba
you do	YOKKS.L
you don't	BBaaT:J
you down	MQT:MCW
you drop	pAIC<E3
you earn	GVI@3=c
you fancy	8SHX?=Z
you fly	CX?<Z5S
you for	PA6Vc=F
you from	LY><]?7
you gave	7ENYe9N
you get	V0Nh%4S
you give	9DdFNZ?
you go	4XGUa>?
you had	WGS;BR]
you have	XNQ9DRP
you haven't	NaU823S
you hold	8UOS_DK
you join	;<LD]TY
you keep	^aU51B>
you kindly	[QKR@EA
you leave	K??;.;m
you left	GZGWN@>
you let	h:RGG>I
you like	NDO0K_N
you make	cST<BFD
you may	8S[HKSU
you miss	d=IM5NQ
you move	LXL[EK:
you moved	AhBWOA.
you mr	?HI@kI3
you must	PdJ?,RK
you need	5O[PY8Q
you needn't	"#Kaa@a
you no	>XO:]FN
you now	B>J7fFX
you off	F4bRb8:
you on	<E=zF;I
you order	CKC,WeI
you out	RMP[CM@
you overpaid	5AIgVAE
you owe	o;C"^M4
you paid	5?TToA?
you pay	9ZR=Z)b
you please	gFMFEN@
you ring	aI:>Aa2
you said	mM73T0(
you say	6QXN6_B
you see	TOHDXG8
you send	Ba>@8aT
you should	_K7Q*VC
you sign	UaG%R[7
you so	IP>>[FW
you spend	D>LEHbB
you start	;X]dD=,
you stay	VQYAW>>
you still	To77C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la<AJ
you that	?]GY5SN
you the	I9JfTCD
you think	GK=TG<c
you this	7aFNRY=
you through	2aRR6a+
you to	U_B5Z9D
you told	CE:TRE_
you took	5c:9a<T
you turn	C=5DhAN
you two	a^DHF<5
you until	^Q=SS59
you up	_aA@8V1
you used	Y.LaJD1
you wait	2bBa7Y>
you want	[FT6VGI
you were	r3H<YC;
you when	=9OZGAb
you will	:W<cM5L
you wish	3N_A]N:
you with	Gc:A8Aa
you within	9]T^DL6
you won't	APZKUK@
you would	AaTV;W)
you write	ARWX@IJ
you your	;WC;hE;
you ¤	<>=~(JG
you ⏎	^D/^?GN
you'd	I_PG9>Y
you'd be	6Y>GDTT
you'd have	JcOO?C6
you'd like	:^O4RCX
you'd rather	[)^P29W
you'll	"m?z>"N
you'll be	7f;g"4O
you'll find	;=Ha;@b
you'll get	AKDr*7B
you'll have	1AY^V9X
you'll need	NfFD=IG
you'll pay	B^ZANC<
you'll see	B:CcRHA
you're	OPSTW8G
you're a	@TQN??X
you're all	7/AXW@W
you're away	T8AABBf
you're gett	X<bI?RE
you're happy	@INJSLX
you're in	<Kg]H=:
you're leav	CNOQ^L=
you're not	k:=AP?T
you're on	dOB1X33
you've	NaCHY3H
you've asked	E9XChD4
you've got	_S?AS<F
you've had	ajO:,5.
you've paid	c0PP6Ea
your	CaAXSJK
your %	J^LWBD:
your .	Q2@eTS"
your account	C?QtQ99
your addres	2R0T<Te
your agent	LUK^CG:
your agreement	@_a@XG)
your alarm	Ka;DXH/
your annual	VOU9XCO
your appeal	OCNG^M9
your application	XD>P8?]
your appointment	I6I8/Gp
your area	CFW=Jh3
your autopay	=I@9JEd
your award	@VLb;G?
your badge	RX^MQ=1
your balance	*bFN^9>
your bank	:7Axi>"
your bill	@O?HcNK
your birthday	GNKCDcE
your boiler	2W?97=i
your bond	NG_aB@5
your book	k5Q1<?R
your breakdown	HeBJDJA
your busines	P<TV:aT
your card	O4caV?=
your case	a3K_BFU
your certificate	JaFMUK5
your check	[=DaFD=
your cheque	]8C,ZS/
your child	F0HW7;g
your child's	aDHV@AI
your claim	8+Cz-PO
your code	CaU?>Z?
your contact	AbDA@^4
your contract	@T]:PLD
your course	YGJO>CQ
your cover	:fJJ@:U
your coverage	UWIJVJ@
your credit	U1P.]<]
your current	_.Wa'LZ
your daughter	bY@Q?F>
your day	Db7B8;Z
your december	]MHY8FA
your deposit	QL;YT7<
your detail	BiGTBJ9
your diary	>YUJGIW
your direct	V6?KYGQ
your doctor	BMFB:Ia
your door	Q;+ZSa/
your driv	=i:FC^3
your e	QOT5NVV
your electricity	d;HP.A[
your employer	FG@E_DR
your employment	D_L<;IW
your energy	?iAF>?Q
your entitlement	VeFAAC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	aKC9UT7
your father	W=J@SKW
your favour	BWM_BJ@
your february	_>DOCKG
your file	<7S7bCc
your final	U4DGW@T
your first	R1,<3rY
your fixed	4dK:P:M
your flight	cLHQ>;A
your fob	@PKK_H<
your for	<D[X=B^
your form	9TDLWLY
your free	+fb7"%G
your gas	aQ@8Y<K
your gift	UKU:[;M
your glass	PEMD>Ga
your half	n^A21:9
your health	KDE9R<a
your house	iBET9@A
your id	K^[@@<N
your information	@AK@ZH^
your instalment	dAW6II4
your insurance	PI;K1Cd
your insurer	UQE0TFL
your invoice	5JOWLGc
your is	OUOa6AL
your january	ZEOFWA9
your landlord	8?9aWD_
your last	;LN7ZSV
your late	;]M=fL>
your lease	@Y_7KBA
your letter	+BU8m@N
your licence	kCEI.RL
your line	[RC@@GO
your list	:R>?^NJ
your loan	8TF0SZa
your locker	RTPCUU/
your medical	FEF8YGa
your membership	4TZ2H1Y
your meter	C??NEIg
your mind	]US5H9E
your minimum	Fe=HQCC
your money	1F^ND7e
your month	+xEH-31
your monthly	S@EGh:@
your mortgage	LJA8j>E
your name	DGM,=gY
your new	R3?1t,V
your next	W"Z9B[a
your nominat	FLNc@M<
your notice	'I]SUCS
your number	iCG2CRS
your old	E_/_"LU
your on	KJDd=N8
your order	R:EWF8W
your own	ReEP7SB
your package	;JaDVa:
your paper	E]HC<GV
your parcel	17I[K][
your passport	?a@XO8L
your pay	15HUi?G
your payment	MQ75^[E
your pension	T(8iE5K
your permit	Z_=JFGB
your pet	G<<FXJc
your phone	WA=SOPH
your photo	aMB[7:8
your pin	5_CaACM
your place	a]AB=HA
your plan	k1FKC5Z
your policy	dU[>4?=
your premium	=^@XJ>Q
your present	UKM;WVA
your price	9]@RZVC
your rate	CRNaFIA
your receipt	?A<SDY[
your record	3/BNf;b
your refund	DELa8EU
your registration	]O;;;WT
your rego	?NDMaI?
your renewal	U44U[Ec
your rent	iBU>DD4
your rental	G[PWBK:
your request	0+TDg<[
your return	B:Ca4<^
your right	SbDFDKA
your road	<ENFB[Z
your roof	PaC>JTE
your room	NiU?DB/
your salary	Q>ER^>?
your saving	4MSY_Q?
your season	BIY=fH4
your seat	iH33VX-
your service	EFKQ[Y?
your share	X3Wa<:3
your shed	=ZC[CEN
your shop	GAGc;CT
your sim	EUX;La5
your six	HBYF;H_
your stand	N>G;^FB
your state	;=NX@J^
your statement	>INNSN[
your storage	>UbICJ9
your street	2CB;3sA
your student	;OMXEK^
your subscription	NJc1M-K
your supply	a?GE?C]
your tariff	S[;L<D]
your tax	E2@>W>j
your tenancy	3Q=8hDP
your th	HaP@TKC
your ticket	5H[aZ3C
your till	AeD?WE7
your time	4YGKUTF
your to	T>;^[S,
your travel	;X_H>RA
your trial	?7aCBa:
your two	Lf;7W;?
your until	<LZCWFS
your vehicle	lLDECAG
your visa	LPZ[DN:
your wage	LA=ZM3S
your wallet	>FG:7gP
your water	KXD>6L_
your website	Cc=[FI@
your windscreen	W_GIFT9
your work	<>_Z;E]
your year	;eLCS?;
your yearly	MNOM:@_
your ¤	6H?ag:>
your ⏎	G9MR_7R
yourself	MDN^;P^
yourselv	O9_CUEF
youssef	=]HJ>K]
yr	<a8PaK9
yusuf	Qp<MM<&
yverdon	W?RBSIM
yverdon ⏎	S?SDVLM
yvonne	FN;ScC=
yıldız	k@>7GGT
yıldız ⏎	gE=9RIN
z	HDM/+8k
z .	MAaMLOL
z ⏎	KILE9Ec
za	a&9Y"NR
zaal	PND:2?d
zahlbar	[8ID[C&
zahlbar bis	Q2F"gI/
zahlbar in	fMNH<KH
zahlbar innerhalb	^LXL@NJ
zahlbar innert	bUGDAL=
zahlbar ohne	dMMG?KK
zahlen	U8AVKLQ
zahlen .	TAK;NCY
zahlen bis	t=A3E84
zahlen eur	eKMH?MJ
zahlen sie	XF;G1YZ
zahlen wir	.Q?s3IN
zahlschein	w7LS)F4
zahlt	E5IPbAR
zahlteil	bIJLDMJ
zahlteil ⏎	bIJLDMJ
zahlung	KL1GiK5
zahlung bis	[EH>S7@
zahlungsart	DEA<dJ?
zahlungsart :	KGA>_L@
zahlungseingang	aCBALGD
zahlungserinnerung	YHG@XK<
zahlungsfrist	_?E2RB8
zahlungsfrist :	UDI?TG=
zahlungsverzug	hH>ICNK
zahlungsziel	l/=#P4-
zahlungsziel :	WGK@SEG
zahn	bITJ?MG
zahnarztpraxi	WEG<VHO
zahnarztpraxi dr	OGK@aLC
zahnreinigung ⏎	eJNJ<NJ
zanchetta oreste	N9[HWHS
zanchetta ⏎	LZYGQG:
zanon ⏎	ZaK?OG9
zapłaty	m<>34;5
zaragoza ⏎	JZRG?HN
zat	_8OFSAH
zaterdag	QIQB&V[
zaterdag februari	WFTD7FY
zaterdag januari	*NN:KaT
ze	?T=WD6W
ze niet	EELd>G8
zeg	@Pa[8G/
zeg dan	BVRLGM>
zeggen	eJa59R.
zeggen wij	lC=E>K:
zegt	=:[HWLR
zehn	Y8aRLL=
zehn jahre	V<_WBND
zeichen	R?OK[K?
zeit	?D?Pd:[
zeit .	HMDJbM<
zeit vom	UYG=KKP
zeitraum	I0AVWAX
zelf	sR:#HP4
zelf over	o<=:@E>
zelle	UGM>>[E
zero	aJX0WS%
zero .	W=I=]M7
zes	PS[:KQ?
zes weken	EZ_=QD;
zet	E)a>YaR
zettel	R>]T<BJ
zetten	H2hHIIO
zetten we	L<dNHMF
zgraggen	XcJM->>
zgraggen ⏎	M_NB7KG
ziehen	GIH&m9?
ziehen wir	MIT6_D4
zieht	^FQEPK=
ziekenfond	Y=?[OG9
ziekenhui	W>E[9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	D@T=BDc
zijn	R?ID7Vc
zijn op	TJM:0Fb
zimmer	?Z3=_CS
zin	>Bo@5S0
zinsen	I[IG(6^
zinssatz	4a@06Cg
zinssatz %	5a517Cg
zit	DJYQ7aJ
zit .	DXWMIN>
zit er	AaLKIK=
zit u	@DaHIY:
zn	NOKMNZ0
zn .	TTPXDH:
zo	8HF<VZZ
zo ⏎	EJCU>^J
zoal	7d>5R>X
zoal u	=L=DbGQ
zolang	LQ8@5]Y
zoll	IEE=V[F
zona	KdDK5<S
zondag	?MV7L6^
zondag januari	B9^FCB_
zonder	ZXVA.ML
zone	SnC>E*A
zone b	B[THXL<
zone c	@KT8?E^
zone d	DbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;W
zoon	VV<HPKR
zorg	K[EG]K<
zorg dat	a]C:RK>
zorgt	NWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	TAB]<EA
zorgtoeslag ⏎	XBCV=GD
zorgverzekeraar	PNBIU@R
zorgverzekeraar ⏎	MGH@XEF
zou	[;DE9Ha
zr	W^RJFI>
ztl	SeGE?I8
zu	i8E=PQJ
zu %	L<=?Bf@
zu .	DLTU;A^
zu begleichen	lCVA8H<
zu berechnen	eJK?CK@
zu bezahlen	jJLC>K<
zu den	EAT<fF=
zu ende	>WWZAM;
zu entrichten	o6D)=U>
zu erheben	RH;FNKa
zu ihren	H@Fj3E7
zu ihrer	gKRBAL:
zu je	gJK>>IG
zu kündigen	Xb9NFOL
zu rechnung	,KJ@pKA
zu spät	RFHa=IA
zu tun	=8QTaHS
zu unseren	^IH12Ea
zu zahlen	V:E*_:M
zu überweisen	iDU:GFE
zugang	K8ODEFa
zuid	TB;WUIK
zuid ⏎	XF?[;KP
zulassungsstelle	L;G>QKb
zuletzt	K:CFCJb
zum	M2]A9[a
zum .	VDOR>EU
zum auf	UDJJ3AY
zum ende	J:SGJGX
zum gekündigt	:HNMKKZ
zum jahreswechsel	AYMMZO@
zum kündigen	FIfNKN8
zum laufzeitende	I=eMDGD
zum möglich	Q;eT<C1
zum und	A_OLAK4
zum von	j<R5C::
zum ⏎	eBG8JC=
zur	>aIV@FX
zur einkommensteuer	fDJ8>FA
zurück	53NcX:W
zurück .	:?TgT-G
zurückgegeben	nIHG3LC
zusammen	TAH/dX+
zusammen ¤	]5A9S[7
zusatzbeitrag	d9?EP<8
zustellung	_EH^=I7
zustimmung	7<LBCDf
zusätzlich	?PWL[U>
zuzahlung	l>BW2@8
zwar	]DU5N>K
zwar bis	fVN:?A2
zwart	XWR[7D8
zwei monate	NIkIEK+
zwei monaten	=aMMGN?
zwei wochen	b@CMQPF
zweimal	W>K[=LP
zweite	TKX;6GZ
zweite halbjahr	RHQD;J]
zweitschrift	KHJ?_D>
zwembad	LFK8K8^
zwembad de	L[UAQ?I
zwemmen	aKMF@LE
zwischen	(UMX.;a
zwischen und	1HMa5?[
zwolle ⏎	Y8@Z8C[
zwölf	B2tZ9J1
zwölf monate	E2uT:K3
zzgl	>IMEXaI
zzgl .	>IMEXaI
zzz	2>B?pKB
zähler	OT:=ZFK
zählerstand	955BWCi
zürich	8I=WJBa
zł	]*.a&-<
zł ⏎	X+/a*/?
¤	l<E[ZV-
¤ !	946B1tL
¤ %	XcC=;D<
¤ .	~5QN3S:
¤ :	t%I0'e"
¤ ;	QOUW8IS
¤ a	FMXM>ZJ
¤ ab	];d<9C8
¤ af	5;bDeH9
¤ after	O9D<P^N
¤ al	/VcUJK"
¤ all	TaT<:O;
¤ am	aBM8SC@
¤ and	o=Fa4@3
¤ ante	o61U981
¤ appli	^[IF?G7
¤ april	cBS@UG4
¤ are	a^EW4@1
¤ arriv	A7GLgA4
¤ as	g?D=8ER
¤ at	f=FX.Y=
¤ au	JN<VBaQ
¤ auf	NTaHCM:
¤ avant	YA65I_:
¤ back	PN?m/6-
¤ before	dH@R7R<
¤ behind	e4AZ6B7
¤ betaald	U_@5<BV
¤ betalen	WEG=PGC
¤ bezahlt	a^TF5LE
¤ bis	o98>)O+
¤ bitte	k@CAAI;
¤ bruto	9W<a<AO
¤ by	~%;<>I3
¤ card	:;KGcBY
¤ cash	F5D8f7U
¤ chacun	OE[?YDC
¤ charg	7bHAaD7
¤ come	T"eLU5N
¤ con	?NaK[G9
¤ cost	[HM>KHR
¤ cr	:EKmLI1
¤ credit	8ZGQYN<
¤ day	hHMDK;;
¤ de	[0G?SXN
¤ del	QVI@TJA
¤ deposit	V1>d+HT
¤ di	QC>]6FC
¤ die	FEES_F@
¤ due	_B>KP=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	L?ZXSU"
¤ entro	VC6_9>L
¤ est	L@M4V]=
¤ excl	CNgL:M?
¤ fall	cHKEFKD
¤ feb	aOB4EZ5
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	_4EZQN5
¤ from	c1DCYGM
¤ fällig	b0?-P@J
¤ für	M4[7aW4
¤ goes	>0cnD=?
¤ has	l#:(ZZ9
¤ hasta	f;IE=>M
¤ hebben	SWE<PFQ
¤ if	Y,S/#iG
¤ im	?aLHG-X
¤ in	dC9W@N0
¤ incassokosten	aKKLHOI
¤ incl	YODGVJ<
¤ includ	ZHKUXM7
¤ inkl	IYU@XD;
¤ instead	8ZPA?WX
¤ into	W;@d<B<
¤ is	w==_%?D
¤ isn't	gFEV9IA
¤ ist	aRA5GFX
¤ iva	AYV<TQ2
¤ january	t9H@?>'
¤ je	26jk7>@
¤ jusqu'au	cKJJGHD
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8>NFaDW
¤ late	CNNLCcF
¤ le	^,^MR3,
¤ leav	.WU?c@;
¤ left	J4FLaDT
¤ less	P@JYAY?
¤ march	c9G4Da4
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?MDa
¤ monatlich	I?WF?G[
¤ month	_U8@V>4
¤ monthly	H[_K:G6
¤ more	^OXE0Z;
¤ must	nCY;/>0
¤ niet	o766ID.
¤ no	a7DMLEN
¤ nog	eHKH=MD
¤ non	v=D:2F:
¤ not	I=Ka8X[
¤ now	K<aF9_<
¤ of	lIAH5H<
¤ off	'"D>(~"
¤ offen	q@KD5LH
¤ on	Q>JKr?+
¤ ontvangen	:]:?TCa
¤ op	P*S[M?J
¤ open	~;A=(D7
¤ or	T[179b0
¤ over	^>J2CSZ
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	UO]Q3ME
¤ payable	XaDLG@<
¤ payé	TWJ@RJ>
¤ penalty	kGMK?HD
¤ per	OOZ9=LO
¤ plus	yBQG*7(
¤ por	MLWVO@=
¤ pour	]42RU0:
¤ que	L1>aa??
¤ reach	OYBDYB>
¤ receiv	6P?'b1]
¤ remain	cCEP9CF
¤ reward	R?M;O>a
¤ réglé	7aGU4=Y
¤ schuldig	]FKX;I?
¤ se	N/bXP9;
¤ sera	@B]_HK<
¤ seront	@=aH]JC
¤ should	]@H]:B6
¤ si	R;n=;?4
¤ so	e8aI6FC
¤ still	c=IHVG:
¤ sur	IUYI2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y<
¤ that	O6E-e^*
¤ the	NCX[QG;
¤ this	d>1^1U8
¤ to	b)XRY,@
¤ too	iGLI2F;
¤ total	7PD5IIk
¤ ttc	_PSV8>7
¤ uiterlijk	bC@O:JD
¤ und	jB?@EG6
¤ until	E5A>?m2
¤ van	W7>MKFX
¤ vat	bDZI?HA
¤ voldaan	=kE;)AU
¤ voor	[CEPT:7
¤ vous	P;@k':-
¤ vóór	DILc<LJ
¤ was	D"9"hYX
¤ water	iBJH;I?
¤ when	U@Z?4UZ
¤ which	36UaaMS
¤ will	8DZvR3"
¤ wird	>NPo9B1
¤ with	Z4VbIS%
¤ within	JIKXBX=
¤ wordt	TC:i4G9
¤ y	L+ee7E1
¤ you	H:aTSJQ
¤ zahlbar	UAH3W>?
¤ zu	^:CX,=.
¤ ¤	x7?O6B;
¤ à	x@@.?86
¤ è	XaJD<LF
¤ ⏎	b:8a^P;
ª	b?E>EJU
ª rata	dECCKF?
º	JV<(M]V
º a	BDEL]]7
º b	[+?3NaF
º c	<JFEZLZ
º de	MJWF^J8
º ⏎	:dO@<VI
à	[WI7?GY
à :	:XU>9>W
à ce	RF@XMFY
à charge	aAGXPK:
à domicile	B:YaECT
à défaut	f:aF2G8
à déposer	F^>=;E[
à effectuer	R[?OACO
à faire	*HKWl=M
à h	E7L>@Ds
à heur	aBIGAFP
à jeun	C;PHBIb
à jour	eAQ39HK
à l'accueil	abFF6FK
à l'agence	FdGGKG<
à l'article	EBeOLOE
à l'avance	bAgE=J4
à l'ordre	gN?E>HL
à l'échéance	MM>AaC>
à l'étude	[?DLMCO
à la	ZIT3<N^
à minuit	>jOG8I3
à notre	G=V=gF4
à nous	hLT96FJ
à partir	BIIM<V_
à payer	]?48]9@
à présenter	:bA=9^6
à remettre	^8AA9:^
à rendre	6E8>M=k
à régler	m=H.JQ*
à sa	NXYJGL=
à son	7^YHAHF
à tous	SBVH@HW
à tout	B@TQ^U:
à très	?UNIXV?
à une	FC^D?H]
à venir	SVWNEL=
à verser	w6;8<@4
à virer	r>B60C:
à votre	ZDOPX;7
à vous	=YKS]?E
à ¤	PDTXHa"
à échéance	=aK?<Ga
à ⏎	Z>SS:CR
área	a@XH?LS
ändern	H7N?VL^
ändert	YBXA1F[
ändert sich	F3ZFAHa
änderung	C=PHEF_
ça	b%P6WY6
è	OG9[XCT
è a	M=J_?F]
è annullato	6E@^aJ?
è arrivata	J>VCTY;
è arrivato	KQ:PYHQ
è bloccato	NHKAP^<
è di	gg==1I3
è dovuto	67REeTV
è già	]W;D:HX
è in	VLHWA>M
è previsto	GYER>KY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	L<<SaCQ
è stato	7SAKaBa
échue	Y@>>WG;
échue le	OJ?E[H@
échéanc	kAGG;JB
échéance	P^MDL4G
échéance .	QZ9G7Ja
échéance :	_ROTG6#
échéance annuelle	GKdMBNE
échéance au	W<?QSI@
échéance du	D4aAZHW
échéance ⏎	@ML3l:,
échéancier	BBIEeG=
école	B<Q7R=e
école de	SCZB@FU
écrire	VSQU=K@
écrit	I0aCPEU
écrivez	DJXZ=UF
écrivez nous	FLZ[>V7
édition	>RT_<MI
édition du	>RT_<MI
édité	HPMH^E;
édité le	HPMH^E;
électricité	KE?4cS9
électricité du	GLL@cK@
électrique	M]@EAI[
élève	U^A;REG
émis	LWCUTG=
émis le	JWCUTG=
émise	TaE@OF>
énergie	[HGX-a*
énergie ⏎	U6GI%g;
érabl	OUH<JD[
érabl ⏎	SSE>KFW
établi	LFKE>aC
établi le	LFKE>aC
étage	@HZ@WKX
était	H98SeB6
étant	eJGW3FB
état	TNCUQF@
état de	X>IATKK
étienne	H>[ZGLY
étude	iA=ILA8
étude de	iDAK8B;
étudiant	Xi6EJC3
été	W)4aS>[
été réglée	XCIGaN?
éviter	QAS@=^8
één	iMLL@U:
één jaar	SH]V:K;
één keer	[WEIPL=
één maand	b6RJ@JS
êtes	)VN5[dY
être	VJT5KZH
ñuñoa	JNPa4AG
óptica	=S>PLa9
özdemir	KPTYOG:
özdemir ⏎	QPTZ;H;
öztürk	;^GCWAS
última	2aDNLQY
último	hTL6@L@
último día	cN^:*?@
último pago	fHMH:JI
über	.aC]E8a
über das	C_NFWG>
über den	=2[UEaJ
über die	2XAaH7K
über einkommensteuer	VGF[EG?
über ¤	MaF3F-Z
übergabe	SfD5@Z6
übergeben	KME^SH<
übergeben .	HNF_UH<
übernimmt	aCV><KQ
übertragbar	>k=BAA<
überweisen	g5/]RN"
überweisen .	bDO>[H9
überweisen ihnen	6JLjAIE
überweisen sie	~31#9V+
überweisen wir	2V=iSHB
überweist	fKEHDME
überweisung	n/5a567
überweisung bis	uFK53I<
überwiesen	0==z+?3
überwiesen .	4DHl;IB
übrigen	M[N7U>D
क	b@H@@CL
त	a=F??BT
त थ	a>F??BR
थ	a=F??BT
न	a=F??BU
य	b?H@@CM
ल	a@H@@BN
⏎	Oa5PNKd
⏎ %	V-JV(n-
⏎ .	JEDN;/k
⏎ :	+'23~"I
⏎ a	J_9hF=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFENGOJ
⏎ aanslag	W@G2Z?;
⏎ aanslagbiljet	gHD>FFG
⏎ aanslagnummer	aGF:NFF
⏎ aanwezig	8:@>B@k
⏎ ab	O6CBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM?;W8
⏎ abgeholt	[PB<OA<
⏎ ablauf	9hMC6F0
⏎ ablesung	LAJ]:HU
⏎ abn	FPYSYM@
⏎ abonado	3XGaaD4
⏎ abonnement	a]M3HA1
⏎ abonné	[La@=J9
⏎ abono	TaSU-=F
⏎ abrazo	FKOM^K>
⏎ abrechnung	>L>hID8
⏎ abrechnungszeitraum	WECZJK>
⏎ abschlag	RJL8[KG
⏎ abschläge	JCU]4GR
⏎ abteilung	XaBLDI?
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	T=D4ZC<
⏎ account	I:J@a8]
⏎ accredito	8AHa6Ea
⏎ acct	Q=E7dG=
⏎ accu	WZG=PA=
⏎ ach	<<da?LL
⏎ acompte	aFII@Q5
⏎ acquittée	'FM=vFI
⏎ acta	@ALIELf
⏎ addebito	O6M;aBA
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	SKVJSI?
⏎ admin	]FGRKF@
⏎ administración	P@LBaHH
⏎ admission	T@KF8Bb
⏎ admit	UZD@=8L
⏎ admitt	B=LJCIe
⏎ adre	OT=F@HW
⏎ adult	CaF<C;S
⏎ advance	=?Id2Bc
⏎ afdel	?PYTZL>
⏎ afgegeven	;bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aIF@QHB
⏎ agence	FGXSaT2
⏎ agm	T7RH;?]
⏎ agreement	RMONR<I
⏎ agua	^GESOF:
⏎ ai	T?HBXFU
⏎ aktenzeichen	GAFaRD8
⏎ al	;[=WZCN
⏎ all	3L8]YNT
⏎ alla	PTAZ7AF
⏎ alle	88@MXX]
⏎ alquiler	N;T=ZIN
⏎ already	PDGXF[9
⏎ als	N<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB;G:
⏎ alumna	QNT@TBL
⏎ alumno	_@C?REL
⏎ am	DQF,H^Y
⏎ amende	PIIIZF?
⏎ amount	[;FLY>C
⏎ an	UX>LFRH
⏎ anbei	[>XJAJO
⏎ and	a#_%=Gj
⏎ ander	HP>C5Id
⏎ angebot	2=B<;mI
⏎ anke	NY=A3:e
⏎ anlagebetrag	4fW@<S7
⏎ anneli	R;D6TVX
⏎ anno	OaIJTH@
⏎ annual	W?KFL8a
⏎ annulée	/ILDnLH
⏎ anreise	BD?BX?_
⏎ ante	bRPG=MC
⏎ any	.OQ>HW^
⏎ anyone	S>EVB;]
⏎ anzahlung	V:B1VU6
⏎ apellido	?fHGEG8
⏎ appartement	]DG@PHG
⏎ appel	fG;<OGD
⏎ applicant	3=F];=l
⏎ application	MDCG@Va
⏎ apply	Q[JIB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P:J
⏎ aprovechamo	G@[OYOK
⏎ aprè	TKRU8;3
⏎ arbeid	TU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4EaW?0
⏎ arriv	C=Q[A;W
⏎ arrival	F>?E5:m
⏎ arrivée	:UE=T<]
⏎ art	NaRFOI?
⏎ as	ORWV@IK
⏎ ascensor	H?IICEc
⏎ ask	>UJF>YV
⏎ assemblée	aDYJCL:
⏎ assess	U_J@DIF
⏎ assistenza	EaN@GT9
⏎ assurance	<AeIPW?
⏎ assuré	=cRCTG8
⏎ asunto	AO]>^K2
⏎ at	aH;W?QG
⏎ atención	TYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LG
⏎ attestation	1cAN1>X
⏎ attiva	K]UHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLC]2H
⏎ aucun	La6F4GX
⏎ aucune	4@LYbEM
⏎ auf	=K5[PaN
⏎ august	a:>DFHZ
⏎ augustu	MAI^=FB
⏎ aus	U;_MKK?
⏎ ausgestellt	6k;878K
⏎ auszahlung	"A1~%/&
⏎ auszug	VaTJ?M6
⏎ auto	HS^1U/K
⏎ automatische	VM]EHG?
⏎ autopay	7>H-x5-
⏎ autumn	SCBVOE8
⏎ aux	:@aIWIN
⏎ av	W<IH7Oe
⏎ avis	WEVO=BS
⏎ aviso	Z1W:S>W
⏎ avoir	UEIVMB:
⏎ avviso	a9T<TA?
⏎ award	<[HDF=T
⏎ az	=aHAaK>
⏎ b	YSK'?AR
⏎ back	=D@a,9m
⏎ bail	T_IIDK;
⏎ baja	LMdD6H9
⏎ balanc	cNOEEMC
⏎ balance	WHC2a8N
⏎ bank	Y<J[Q=G
⏎ bar	H9A1g>E
⏎ base	rHGK,C8
⏎ basic	8UHm)AD
⏎ be	b;L;LBM
⏎ because	@JHd]?7
⏎ bedankt	45UDUDb
⏎ bedrag	?Z=[];3
⏎ before	RNBa<;D
⏎ begin	CdCA>BH
⏎ beginn	IUQC%6a
⏎ beginsaldo	W8?9<;]
⏎ behandel	DGKBaBH
⏎ behandlung	JCGQ_I;
⏎ bei	fM>S/;Q
⏎ beitrag	J[PASE:
⏎ beitragsnummer	Z@E9ZD9
⏎ beitragsrechnung	]?BBQIC
⏎ beleg	REHTTF7
⏎ benefit	;NG_NES
⏎ bent	bFGJ@NU
⏎ berth	ZQD:K>P
⏎ bescheid	OI?fNA*
⏎ best	?[EP<AY
⏎ besteld	<;Cp0@1
⏎ bestellt	?:<o4=7
⏎ betaal	wGG3.GC
⏎ betaald	4=;^_4C
⏎ betaaldatum	=5B]Q:Y
⏎ betaalde	I9BV+Ce
⏎ betaalt	k;W@:I:
⏎ betaaltermijn	X;D/U3>
⏎ betaalwijze	2GJGnKL
⏎ betal	Y<X7QC>
⏎ betalen	M8H0a36
⏎ betrag	KM>@_R3
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	ECG_XJ8
⏎ betrifft	^=RUALA
⏎ between	VWCO4?U
⏎ bev	CEGBQGd
⏎ bewaar	4VJC^CN
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	9<D[iC2
⏎ bezwaar	KIT=[JH
⏎ bij	jUCE5RF
⏎ bijdrage	bYFC:AD
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	T,O6EaX
⏎ biscuit	MGZ<U<T
⏎ bise	aII@=ET
⏎ bitte	]P<.G:a
⏎ blijft	dF;I<M]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	aHJ:PH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFW
⏎ boleta	Q;F6ZDP
⏎ bolletta	T8@GZD@
⏎ bond	83IaUGZ
⏎ bonifico	H>D_@;[
⏎ bonjour	BaNVE:L
⏎ bonne	<@MH/Qj
⏎ book	HX7HUg.
⏎ borrower	K>L<WFV
⏎ both	LHKb<HM
⏎ bought	Cl=6/5M
⏎ box	@URMC[K
⏎ bpay	fIMIAMG
⏎ brake	IDN?_J;
⏎ branch	C7I_XSB
⏎ brest	?iKI9N9
⏎ bring	LN3EFUV
⏎ brother	f@H?:=R
⏎ brut	?HLe@L=
⏎ bruto	=?HWAHW
⏎ brutto	a@DU;<I
⏎ btw	c5D9LN4
⏎ bueno	FYID_G9
⏎ building	Cb?DRJD
⏎ bulletin	<@Fa8F^
⏎ buon	;6MOU]Q
⏎ buongiorno	<LSCaEO
⏎ bureau	?Y:WKDX
⏎ burgo	?RUKXKE
⏎ bus	L;OHGAa
⏎ buse	B@ILJGb
⏎ busines	SLIH?A[
⏎ buy	9PES;XU
⏎ by	BN@TX,_
⏎ bénéficiaire	RGDa9@:
⏎ c'est	J>=?]E]
⏎ caduca	2e<P4Y6
⏎ caducidad	8hSB:E?
⏎ caja	V8MPOIS
⏎ call	GN;>G_X
⏎ calle	@@EE:Xa
⏎ cambio	LLI7k?1
⏎ can	fQIZ,7G
⏎ can't	F6:Z;7c
⏎ canal	V@MLWMJ
⏎ cancel	4Sc>>SL
⏎ cancell	W7;@fG3
⏎ cancellation	^=<E_G:
⏎ canone	^XR1M?0
⏎ capital	EbG+RAY
⏎ car	PbA:]<)
⏎ card	IlF+a+&
⏎ cargo	[?_7KC3
⏎ cari	Y;PHRIP
⏎ carné	QhDA<F6
⏎ caro	;8c<RAW
⏎ carry	8a@>=]K
⏎ carta	Ba?RW>I
⏎ carte	2sC5O7>
⏎ case	;QPUW7W
⏎ cash	E'L8i;V
⏎ cassetta	;]VIVK>
⏎ cb	2;E?jAI
⏎ ce	?KLVSQO
⏎ cedolino	?EHfGI7
⏎ certificado	9MYAYCW
⏎ certificat	ObG>2MB
⏎ certificate	+^;6NPW
⏎ certificato	@dEIFJ>
⏎ cette	@^I[XB1
⏎ chang	GI^=MAU
⏎ change	Y9M4X>S
⏎ charg	C3F_O?V
⏎ charge	O/>Q[CN
⏎ chassi	JdOMHN=
⏎ che	D@UBVDW
⏎ check	GW=]N9K
⏎ cheer	<=^QSSR
⏎ chequ	]AEV8@L
⏎ cheque	Z=ETN?2
⏎ cher	YML7eK*
⏎ chf	k18[?=2
⏎ chi	SNR9QMN
⏎ child	C>JGVG_
⏎ chèque	_?A>aB7
⏎ chère	<eCOPAT
⏎ ci	LWT;QD=
⏎ ciao	EON5dJ?
⏎ cita	?7DBQIg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Lh:EEKH
⏎ classe	RWF@<DY
⏎ clear	p:KD3E<
⏎ clearview	[7LEG[I
⏎ client	N>LAO>b
⏎ cliente	AFWWWW.
⏎ clos	D?H=8Lp
⏎ club	1RP?R^O
⏎ co	DnEZ9C2
⏎ coach	a2E7a:L
⏎ cobrado	.8HDrA@
⏎ code	4+940kc
⏎ codice	MaN?Ea7
⏎ cognome	@bFR@JE
⏎ col	gTDA?A:
⏎ collect	C9?Wd4F
⏎ collecte	6?F=K<k
⏎ come	DKK>eRE
⏎ comedor	YGCA>C]
⏎ commande	V:Ho1;-
⏎ comme	Q>OHXIO
⏎ commencement	;jFHEF5
⏎ communication	qHE@4JB
⏎ como	_B?JRMD
⏎ complet	;eFGa=;
⏎ compte	ONGT>C[
⏎ comunicazione	A@JNRD^
⏎ con	YUWLLF(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	I]THIK<
⏎ condition	A_RB9SM
⏎ condizioni	ZAYIOH?
⏎ conduttore	HbIIBL>
⏎ conferma	>HSaHX;
⏎ confermiamo	BaAFLBS
⏎ confirmation	A9KHWI_
⏎ conformément	F?gNLNC
⏎ congratulation	D??aW7N
⏎ congé	FXAe=I4
⏎ consegna	>5Eb0TO
⏎ conservez	@]OSPKB
⏎ consommation	dE>QCH=
⏎ consumer	dEM>KJ<
⏎ consumo	f@K=IG>
⏎ content	;V]PKG=
⏎ contract	KY[Z?99
⏎ contraente	KX[F=D;
⏎ contrassegno	AbJJDKC
⏎ contrat	?bMEU@C
⏎ contrato	XXK@8BP
⏎ contratto	UXX?7H?
⏎ contribuente	[BIWKK=
⏎ contributi	D<AP4?c
⏎ contributie	aNH;IB@
⏎ contribution	N<S:YBY
⏎ contributo	fCDCKGB
⏎ contribuyente	QHGQ[F9
⏎ controllo	_cC>2@:
⏎ contrôle	Zd=8:?/
⏎ copia	UQFCa:,
⏎ copie	*BN=hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIPEW
⏎ corso	Lc>8ZA1
⏎ corte	YBG<2H]
⏎ cost	YTGIY<6
⏎ cotisation	KD5aV<G
⏎ could	mV>73L-
⏎ council	C:H5bEZ
⏎ coupon	C5@BMn7
⏎ coupure	AEJHLMb
⏎ couronne	ZHI:RIC
⏎ course	NOG7U;X
⏎ couverture	XYBFNG;
⏎ cover	BSO3_8P
⏎ coverage	J[F8XC7
⏎ coût	LT@JA<_
⏎ credit	06ArZJ1
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBR
⏎ crown	b@IAJKI
⏎ cuenta	SE9M^F9
⏎ cuota	b6UEO5H
⏎ current	FU_-a@J
⏎ customer	<KNMX6c
⏎ cut	>?JBX_:
⏎ código	G:SCA?e
⏎ d	7QNNX:a
⏎ da	VN;JOKC
⏎ daarna	RLeB7C:
⏎ dag	NXN>K>S
⏎ dagteken	Y@E_FB9
⏎ dal	+YFHPaO
⏎ dalle	<ND@B^T
⏎ dan	Z;aFACR
⏎ danach	D_W6D5H
⏎ dank	@VJLPK[
⏎ danke	UNK9>8_
⏎ dankend	6BI>iG?
⏎ das	JM<_]U5
⏎ dat	Q]ZF;KA
⏎ data	7LEYLSa
⏎ date	DNEMR=e
⏎ dated	2JH6YGm
⏎ datum	MNK?V;Q
⏎ days	Me>PJH:
⏎ de	MWFKI5[
⏎ deadline	H2V66YZ
⏎ debe	mD;Q7H5
⏎ debit	(<D4tBN
⏎ dec	a-CJH)c
⏎ december	ODa^JD=
⏎ decision	7FLSUDd
⏎ declan	]d>=7;E
⏎ decorrenza	CgOD<E8
⏎ deductible	>_G[?MD
⏎ deduction	IJNdTK9
⏎ defendant	YDL=YEI
⏎ dein	JFdFM=D
⏎ deine	/<LR_Ca
⏎ del	H-<aI[J
⏎ delinquent	dHJACCH
⏎ deliver	UEAI_I9
⏎ delivery	V8IVO/P
⏎ den	OY:YTI<
⏎ deposit	aR;QIE>
⏎ der	RBRKO1[
⏎ dernier	SHQ9&aR
⏎ derrama	qCE;C@-
⏎ description	EDL@H[a
⏎ descrizione	_DLV8JC
⏎ descuento	SIBc6BO
⏎ desde	3YB=QTU
⏎ destinatario	Q9CZ2CZ
⏎ destino	:d@<[EA
⏎ detach	fKKHANA
⏎ deux	bKL6AH[
⏎ devi	F3B=4nH
⏎ deze	T@T>@ZR
⏎ dhr	CF8eSHF
⏎ di	/+@HO7s
⏎ dic	aCCLOF<
⏎ dicembre	aUE<CBS
⏎ did	OESd8O>
⏎ die	IY6XM<X
⏎ dienst	FZIR9KZ
⏎ dienstag	X8M?B?Z
⏎ diese	DDAOa@L
⏎ dinner	6fDU=>E
⏎ dirección	RX<K^NB
⏎ direct	S?LTXB-
⏎ disdetta	aEe?%A7
⏎ distinti	VHPD[K4
⏎ dit	Fa?GNZ=
⏎ dividend	6?Jb<G]
⏎ division	@^LIELV
⏎ dni	BeJFCJ=
⏎ do	R?J@MSV
⏎ dob	>VJIEJV
⏎ document	PB@:QC_
⏎ documento	2IFaGAX
⏎ does	a;@T<FQ
⏎ dog	Z]EB9CL
⏎ don	U:;QK@X
⏎ don't	MNN[1DS
⏎ done	IiE93FD
⏎ door	A4I:H^d
⏎ dopo	F7hFQHE
⏎ dos	XZG?AW7
⏎ dossier	LH:Na;E
⏎ dott	@STMCNU
⏎ dpto	]YB=JKA
⏎ dr	S?PQ@Ba
⏎ driver	]SESD:B
⏎ drop	YDC8S?X
⏎ du	%VF>UfP
⏎ due	_:ERC=W
⏎ duplicata	XJNCRB?
⏎ duración	BVaH=I?
⏎ durata	AZS@F_7
⏎ durée	<Z[><HL
⏎ duty	YSJAR@8
⏎ débit	I@@3eG5
⏎ début	6aQ=/>Z
⏎ décembre	IXQUQG7
⏎ déjà	QNUY=BG
⏎ délai	a>SQJH7
⏎ délivré	EbKHGH@
⏎ délivrée	<bCE[F<
⏎ départ	UTBO7BX
⏎ dépôt	MXBV8[>
⏎ día	;AAG?Eg
⏎ e	d36MA[T
⏎ each	3JOcDB[
⏎ early	6SQ:8dL
⏎ earning	4BKr;GJ
⏎ ecco	UHBT:VW
⏎ een	RZ5BKa6
⏎ eerste	MaFa,:.
⏎ efecto	BfLI8FD
⏎ effective	BmOCRE2
⏎ eft	Z=IaGH<
⏎ eftpo	0OOKoLF
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	a[M@CD1
⏎ einbauschrank	[DH9MX>
⏎ einddatum	9q<@C?1
⏎ einde	5eB:9@Y
⏎ eindsaldo	W8?9<;]
⏎ eine	FB=I8a_
⏎ einfacher	aONMCON
⏎ eingang	HARa?IU
⏎ einkommensteuer	cBGR;KC
⏎ einladung	@@HHIJc
⏎ einzahlung	oGK:6FH
⏎ el	R=RRF6a
⏎ electricity	UaNR?BH
⏎ elle	YK<:TEW
⏎ elternbeitrag	REC<^F?
⏎ emergency	jMIK0@G
⏎ emil	Rd?D>E:
⏎ emisión	R^JEUG4
⏎ emitida	i=JC:CB
⏎ empfangsschein	bIJLDMJ
⏎ empfänger	I7AZ6DW
⏎ emplacement	LZMMWN?
⏎ employee	.=?bQEa
⏎ employer	0S@E7Bo
⏎ employment	?FL^GKP
⏎ empresa	4WEDYEZ
⏎ end	I=^F;@b
⏎ ende	1AR<F?i
⏎ ending	:WJE=Ia
⏎ ends	7UP=6aF
⏎ energy	a>MTHKU
⏎ enfant	UTQ;VD:
⏎ engineer	>MICPHZ
⏎ english	C;LIGLh
⏎ enjoy	?HAaQB[
⏎ enter	3^LEcTD
⏎ entrada	WQDB7Ga
⏎ entrega	PBHi+:>
⏎ entregado	P=C[O:L
⏎ entri	aKW=@CM
⏎ entro	b@55U:6
⏎ entrée	M[=:F>a
⏎ equipo	EbMCJD:
⏎ er	g0PA[5-
⏎ erläuterungen	TGIa@LB
⏎ es	P4LI_<M
⏎ esporre	DVJD@EY
⏎ estado	8]Q<YGO
⏎ estate	W?Wa:@B
⏎ este	>C?;bHa
⏎ estimada	Q_>RUB=
⏎ estimado	:USXPV>
⏎ estimat	=TCS?XR
⏎ estimate	H<K<;g;
⏎ estratto	V@O6IEV
⏎ et	Q/MFQZV
⏎ euer	c?T;<GK
⏎ eur	a%3[B/"
⏎ euro	n(+<M,P
⏎ exam	c>TAD9K
⏎ examen	TaA=8RE
⏎ exces	<a]T3C8
⏎ exigible	d<C?LC:
⏎ exp	9b:=6]5
⏎ expect	39Gg<?Z
⏎ expedición	FaEJHG@
⏎ expediente	fGLHBGG
⏎ expir	Ek,:-d"
⏎ expiration	>eBE=b9
⏎ expire	7YT>:[:
⏎ expiry	4kGEE9J
⏎ extra	jND61=S
⏎ extract	RNUNYM9
⏎ extracto	AVEA:Jc
⏎ extrait	GGaWEMB
⏎ factura	VT;?U?B
⏎ facture	V58-b8O
⏎ factuur	bS=.N94
⏎ factuurdatum	hBEE@E?
⏎ fahrzeug	;j=FCG7
⏎ fait	MS@6SKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A65=;
⏎ fall	S56SM=]
⏎ fam	aaGB:@9
⏎ familie	N>VG[H?
⏎ famille	9ZQ>hJ;
⏎ family	RcBCT6E
⏎ fare	>5G<b;V
⏎ father's	J9NMTM_
⏎ fattura	a49&V97
⏎ fd	@RDMDLY
⏎ fdo	Q?K<aHL
⏎ feb	h.B8BH[
⏎ febbraio	RAF>EWX
⏎ februari	Y19b<49
⏎ february	Y"GKPEb
⏎ fecha	IQHVI:V
⏎ fed	CGMaJNB
⏎ fee	PFHOb/A
⏎ fees	]>O2Q;T
⏎ feliz	>UTD;[<
⏎ ferie	@EKfIH8
⏎ festgesetzt	aHHZ<IA
⏎ fibra	>:;F]bF
⏎ fiche	>PHc=L=
⏎ file	<bHU<GW
⏎ fin	8aKLH7U
⏎ final	a/CTUT%
⏎ fine	VYH/[2:
⏎ finish	WY?B9LP
⏎ fino	:>YD@aH
⏎ fire	a3FCB@c
⏎ firma	X<XS?BW
⏎ first	O59QTZT
⏎ fitt	9XBD@_T
⏎ five	<[J_BEB
⏎ fixed	A]F7=B[
⏎ flat	]]:NDT7
⏎ flight	:NK[:B]
⏎ fond	OFE@@F^
⏎ fondo	fRC:@DP
⏎ food	IRKRV<Q
⏎ for	;GE8fZS
⏎ forderung	fIEDAK>
⏎ forfait	PT=RSFM
⏎ form	a<?OJ6S
⏎ forma	:KW9iF:
⏎ four	bTFK=@:
⏎ fr	N0//.5p
⏎ frai	bSOZ#?1
⏎ franchise	T;XUYI<
⏎ frau	M9FNNLa
⏎ free	+PF:1nK
⏎ freundliche	FSXTSH:
⏎ fri	PEGER@Z
⏎ from	2ZETK4a
⏎ fuel	@IJTiG;
⏎ full	NRA8TX=
⏎ fund	CXAX,:a
⏎ further	L3?[UEY
⏎ fällig	ZRC+Y<"
⏎ fälligkeit	jPQ+>B9
⏎ fälligkeiten	bJIGJKD
⏎ février	PRN[3BD
⏎ für	W?KROHN
⏎ g	JOV;Q@U
⏎ g'day	5_U=KLF
⏎ gaat	I5bDVI?
⏎ galette	BCFDR?b
⏎ garage	XPC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	@gD:Z?7
⏎ garantiebewij	DgBE>D>
⏎ garantía	@]EUTE>
⏎ garanzia	AcA=VQ>
⏎ garde	ZJTT@JG
⏎ garden	:=VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N:RDWTK
⏎ geb	YaKDDJ>
⏎ gebi	<iED6G>
⏎ geboren	F]B;>=T
⏎ gebühr	aaCO;?3
⏎ gebührenbescheid	kFDH8KD
⏎ geen	ULa<DR;
⏎ gegen	V?DSM_8
⏎ geht	^?COKF8
⏎ geld	c8K=8DO
⏎ geldig	4wB84.:
⏎ geleverd	Z?BO^A4
⏎ geliefert	=BDaXBF
⏎ gelieve	pBJD2HB
⏎ general	aKJEBHV
⏎ gennaio	]DJJE=W
⏎ gent	OSL?MGV
⏎ geoff	aSFADGK
⏎ gerät	EdEIECB
⏎ gesamt	d>9KKQ3
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	I?VJDJX
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKE[
⏎ gift	9iEQX32
⏎ give	9aC@CI^
⏎ given	?bJHFFN
⏎ già	GYPDWI?
⏎ goed	AOBQgJ8
⏎ good	/q?M3S@
⏎ got	3;E=f[K
⏎ government	HCLFTIa
⏎ graag	aFI@:BX
⏎ grab	]?D:JUR
⏎ gracia	dHP2G<>
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDA6Q
⏎ grave	Wc@DDI9
⏎ grazie	YYBI56c
⏎ green	^VWJ;G@
⏎ groet	d]EFH:*
⏎ groeten	7aMGBEU
⏎ groetj	Z@M@NBU
⏎ gros	9GFa8?]
⏎ ground	h?IB?I<
⏎ grund	?;D>[Ab
⏎ grundabgabenbescheid	aGHGJLA
⏎ grundprei	D_K>T@>
⏎ grundsteuer	WCCHXF9
⏎ gruß	[OV4UB/
⏎ grüezi	AZUFTK@
⏎ gst	iHV??I9
⏎ guarantee	CcFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIBI<
⏎ gute	?H^OJDU
⏎ guten	MNJWI@R
⏎ guthaben	--;S.2m
⏎ gutschrift	7=Gk7EB
⏎ gültig	1cG91EJ
⏎ h	[<;RS5O
⏎ ha	VM/OO:V
⏎ haben	aCLNGNJ
⏎ hai	X3fALIC
⏎ half	a6LQERD
⏎ hallo	OfBVE7=
⏎ hand	NJGb@C9
⏎ handteken	RUFBZK?
⏎ happy	B^a9[5F
⏎ hartelijke	9[VIAHG
⏎ hasta	@_9;7aC
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vc
⏎ he's	e?K=>CQ
⏎ hear	?>H:]F^
⏎ hebt	IZGXSM@
⏎ hecho	UAF>6b<
⏎ heizung	G@IRaJQ
⏎ held	@KMEKDc
⏎ hello	TR@E[,M
⏎ hemo	B[=ZRG:
⏎ henk	a@?KVM>
⏎ here	JaVW:I4
⏎ here's	?;P=S_Q
⏎ herr	kaG=*8E
⏎ herrn	[MFJYK6
⏎ herzlich	@TJFHIa
⏎ herzliche	@YPAZI@
⏎ het	U"QZ2;e
⏎ heur	NBHj=I:
⏎ hey	YPa?IL)
⏎ hi	^NAIV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	>aM=JKF
⏎ hire	~?PC'G5
⏎ ho	NNGbEJ=
⏎ hochachtungsvoll	]@TRLL>
⏎ hoi	OTNGZC:
⏎ hola	K[K8KTE
⏎ holder	Cu@a25"
⏎ holiday	HEOg:LL
⏎ home	EY<4T>Y
⏎ honorair	aFKV4J=
⏎ honorar	PEHW7GV
⏎ hoofdsom	aLLGKMB
⏎ hora	:=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HGABj
⏎ hotel	<7DW5aR
⏎ hour	=MEY]>N
⏎ hous	MGNc=LA
⏎ house	VIQXUF<
⏎ how	INV8cT=
⏎ hr	1W@]V=N
⏎ hst	cFXL>IH
⏎ huur	=M]7]>M
⏎ huurder	B^]G@H9
⏎ i'd	aKDEHID
⏎ i'll	UGI]<=L
⏎ i'm	]NLA29W
⏎ iban	d>C4M@M
⏎ ich	[52QN<Z
⏎ id	U]KUGK<
⏎ if	eKIS4?U
⏎ ihnen	^COA7JN
⏎ ihr	JWNIJ+U
⏎ ihre	C[Ha8:W
⏎ ik	@JGALEe
⏎ il	RMJQM>O
⏎ im	U_DMV@0
⏎ immatriculation	EaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	HV:K]<@
⏎ importo	NKTVTG%
⏎ imposta	aAC;RID
⏎ impuesto	d<@=KCN
⏎ impôt	M;GV/Da
⏎ in	>EM]L=]
⏎ incasso	Y>U<AE^
⏎ información	H<N@KD^
⏎ information	Z;MGEK]
⏎ ingang	?k<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	T>F^1EM
⏎ inh	PY^H?HG
⏎ inhaber	Bh?GC@<
⏎ inicio	[ZO?4=C
⏎ inizio	IRB>2YX
⏎ inkomstenbelast	MAI^=FB
⏎ inscription	WI>@OBY
⏎ inspect	ESD?BDV
⏎ install	@cCG7TR
⏎ instalment	vP@(4>H
⏎ instruction	5[M8GGV
⏎ instrument	?XG>:Da
⏎ insur	7oSF,@E
⏎ insurance	b3GNNE=
⏎ int	bFIG<JC
⏎ interes	BPKB>Hb
⏎ interest	]:LQ"9d
⏎ intervention	XMHHYE>
⏎ intestatario	OVJEXD=
⏎ intérêt	=VM5C?e
⏎ inv	R@F0i>8
⏎ invoice	WLC8PSP
⏎ irpef	:AHPDE]
⏎ irpf	?@IW>FV
⏎ is	W0YX>SM
⏎ iscritto	:PV;@A_
⏎ issue	bIYX5E+
⏎ it	IDKhEHN
⏎ it'll	AaJd;A8
⏎ it's	K@;HIbY
⏎ item	@IPa>6Z
⏎ iva	k04DAIP
⏎ j	U/PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGVJH?
⏎ jahresbetrag	RBCC]E=
⏎ jahresgebühr	ILN@aIK
⏎ jahreskarte	AgFGDJ;
⏎ jan	d%E9;Bd
⏎ januari	MKKX?4U
⏎ je	GAT]R;L
⏎ jean	TIIYGK@
⏎ jens	NOJHaJ:
⏎ job	dVAHB3A
⏎ join	EL>Z5d?
⏎ jour	<@R>^Ga
⏎ july	dHBM/FO
⏎ june	I/RRYVH
⏎ juror	:BKTFEd
⏎ just	[V59MHL
⏎ k	SQ6TYEJ
⏎ kan	_?DAMJX
⏎ kantoor	PRIYTK>
⏎ kassenzeichen	n@AA<D9
⏎ kaufdatum	?h@?:<=
⏎ kaution	aZAF3E<
⏎ kd	YBPa:EC
⏎ keep	8SESLOY
⏎ keine	9a9[6AE
⏎ kennzeichen	jP@<,CN
⏎ kenteken	AhB;N<H
⏎ key	KPHVVE?
⏎ keys	BXH>[?S
⏎ kg	XXBY696
⏎ kind	RO<1X>T
⏎ kindly	k2BOH@K
⏎ kit	L=D[VGH
⏎ klant	UKBDM:U
⏎ kleine	NPRLZL<
⏎ km	CVJ>e<;
⏎ konto	PH:Y.?a
⏎ kontoauszug	9OH>;Ff
⏎ kopie	QGJ@XKB
⏎ kosten	[J=_0AP
⏎ kr	a9G>XJ6
⏎ kunde	bZ@LGA-
⏎ kundennummer	QNG<]GF
⏎ kündbar	@0sE<?>
⏎ kündigung	9;aEQ@N
⏎ kündigungsfrist	@SPIRJQ
⏎ kč	j13W"4%
⏎ l	KG?<TBa
⏎ l'abbonamento	;[SLVLC
⏎ l'assemblea	GFYH]M>
⏎ l'importo	4GFl>KB
⏎ l'équipe	HR[SA;M
⏎ la	IWWHT?J
⏎ laatste	BS_KAW-
⏎ labor	BEK?UBa
⏎ labour	W@J=aB=
⏎ land	QTF@UHJ
⏎ landlord	>e:J_F?
⏎ las	A*SFW@c
⏎ last	MSD;FUW
⏎ late	V1C1TGX
⏎ laufzeit	2bYA3T0
⏎ lave	UQCH[E@
⏎ lavoro	hAGB8IV
⏎ le	CYNl;8K
⏎ leak	BFKIfMA
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	kC2R/7J
⏎ left	TZ=Aa:/
⏎ leider	RFUG8Ma
⏎ less	ZHFF[:,
⏎ lesson	WAS>aB0
⏎ let	DQ?5YWQ
⏎ letter	aB<98De
⏎ lettura	Z;BC:Ce
⏎ letzte	a_/@BHO
⏎ letzter	GQ^2/[G
⏎ lever	8<E_8aE
⏎ levy	lCBATB5
⏎ licence	ScK:P62
⏎ licencia	CfWD5I:
⏎ license	P^MMIL?
⏎ lid	NZKX:A;
⏎ lidnummer	IZVA8V=
⏎ liebe	LNPQQ:M
⏎ lieber	7a8dT;:
⏎ lief	>QURAEX
⏎ lieferschein	ICHN?F_
⏎ lieferung	VAFc>I3
⏎ lien	bFLI=KW
⏎ lieve	H:RHOI]
⏎ liever	U[ZE6G9
⏎ lift	T/:7[9Z
⏎ ligne	W??QPFS
⏎ limit	FUGFCa;
⏎ limpieza	c@BFDGU
⏎ line	TEE<O>[
⏎ linea	fL?;.AS
⏎ liquidación	j=EO5T8
⏎ livré	]TGS:=G
⏎ lo	1>VdNCS
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNGII=
⏎ location	]CTC@GX
⏎ logement	R]K>RI7
⏎ lohnsteuer	3=Fa=BV
⏎ loonheff	:=F_=FQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA6F8
⏎ lordo	;GJgBG;
⏎ lost	YYSR8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VY?1SU>
⏎ lugano	]RLH?MB
⏎ lugar	a=FE?KY
⏎ lunch	F@KMOGa
⏎ luz	GSSRYI=
⏎ läuft	>_MDXC5
⏎ línea	R4G<]E<
⏎ líquido	:8Fk0@J
⏎ m	PF;[:LY
⏎ ma	@4G@;Ml
⏎ maak	qEED6JG
⏎ maart	O?WUPD?
⏎ mahngebühr	iKCM<NE
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	cIKMAMG
⏎ mail	TS=a?IE
⏎ main	V<HIESZ
⏎ maintenance	d@J>6IW
⏎ make	aNME>KV
⏎ malgré	nD@K@NA
⏎ manager	9LFSSKa
⏎ mano	h>CETD?
⏎ mantenimiento	=UQJYKD
⏎ many	U@NCTAO
⏎ mar	E7GJEFj
⏎ march	O@>a2SO
⏎ marcu	Z<HMF@_
⏎ margaret	hW75J<7
⏎ mars	F?Eg/<@
⏎ marzo	J8=X9Rf
⏎ material	?RJLNaT
⏎ math	=?G=>Ug
⏎ matricola	NaHB8BI
⏎ matricule	UHNFWM=
⏎ matrícula	Pe<<FS3
⏎ maturity	5bKZ;DG
⏎ may	W-8Sa5Z
⏎ me	i;?<9>S
⏎ mededel	g:AA4DZ
⏎ medical	SWI:PIJ
⏎ medicare	KFKa<LW
⏎ mei	HVCa:AK
⏎ member	MMJ_9BS
⏎ membership	s[J;"8,
⏎ mensa	d:GGFJK
⏎ mensualité	][<LABB
⏎ menu	eQSBA=@
⏎ merci	R9>SaS8
⏎ met	7CVHS]V
⏎ meter	eNEQA>L
⏎ meterstand	JH=:PB]
⏎ method	4EHJjKZ
⏎ mevr	L5ETQVW
⏎ mevrouw	=@E]WRS
⏎ mi	GKQ7E<d
⏎ miete	MYQ:5@N
⏎ mieter	8_TPMDD
⏎ mietvertrag	N^>S7F7
⏎ mietzeit	SWRLDK<
⏎ mileage	NWJW<KR
⏎ mini	=:SIZLX
⏎ minimum	jSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	OFL6a<P
⏎ mit	F]I@WEL
⏎ mitgli	Y]UA>C<
⏎ mittwoch	F=D?DGf
⏎ mme	CX9QgK5
⏎ mobile	>@G=9Gn
⏎ mode	8@L8wF0
⏎ model	EVFD7YK
⏎ moin	T9YFYJ8
⏎ mon	V:H>F<a
⏎ money	]?GLM<K
⏎ monitor	d[DF7E<
⏎ montage	S;B<aTA
⏎ montant	K8?bN6S
⏎ month	XXML4RJ
⏎ monthly	NRZN01]
⏎ monto	Q:<5_GQ
⏎ monture	J;AQ]C?
⏎ more	YESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Tb=A88-
⏎ mother's	P:NJJaR
⏎ motivo	.FOYZDb
⏎ motor	:q@@4[.
⏎ move	2KQT4Mc
⏎ moving	a?[NIN?
⏎ mr	GS9TGJ[
⏎ mrs	cPJOG<E
⏎ ms	>MH=W;e
⏎ must	KcE?<V3
⏎ mutuelle	cDI=IJ@
⏎ mwst	v?:=7=P
⏎ my	Z.>89<o
⏎ ménage	dGJEBHC
⏎ möchten	9^YHEM:
⏎ n	8k<?SKD
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	n?>BHB9
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	MnNNNN1
⏎ nd	o;F?G>C
⏎ ne	0SGEgXQ
⏎ net	P*<yB70
⏎ neto	I@Gk0<8
⏎ netto	F*7t#2I
⏎ neu	>MYEE^<
⏎ neue	@3SETUW
⏎ neuer	EJGKP=a
⏎ new	T-QGGWZ
⏎ next	CVPRJ:P
⏎ ni	DJNaHM=
⏎ nicht	8aUUGR=
⏎ niet	GQECb:K
⏎ nieuw	UANC6Ea
⏎ nieuwe	IVUE8AX
⏎ nieuwjaarsborrel	>>SAE>c
⏎ nieuwsbrief	@TVLIJR
⏎ night	W9CL5^S
⏎ no	"U-TdSb
⏎ noch	BJQ;f<K
⏎ nog	VZA.X;7
⏎ nom	8gHGCP:
⏎ nombre	=S@;?Bd
⏎ nome	MW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	8[SUWSA
⏎ nonostante	cJIIENI
⏎ normal	I;EM;V]
⏎ nos	LGIaL>N
⏎ not	OWMU"f1
⏎ nota	BLBaU;E
⏎ note	X,NLRPB
⏎ noth	"5=2|Ig
⏎ notice	XBSDK9a
⏎ notificato	j@JF<GB
⏎ notre	RQRBUF:
⏎ nous	LAKLS4]
⏎ nov	E3AHIQf
⏎ november	b8AR@@S
⏎ novembre	VFSATJ@
⏎ now	N^G<WC5
⏎ nr	KcIP;HA
⏎ nu	DO=I=aa
⏎ nueva	Q<UAaEM
⏎ nuevo	C=IaBZQ
⏎ nulla	:DGBlI9
⏎ number	ZaFV3CD
⏎ nummer	5eC@PFA
⏎ numéro	GAKHMMa
⏎ nuovo	M>XICIa
⏎ nur	16@:Uq1
⏎ nº	5dB:GG[
⏎ nächste	DaQD<0N
⏎ nächster	aAUD?EL
⏎ née	X[I?CHM
⏎ o	NaN83;W
⏎ objection	aJNKJOE
⏎ objekt	U<<?ZIN
⏎ objet	MaR<A=Z
⏎ oct	<IJU[HP
⏎ october	]:C59Jb
⏎ of	XaFIF3C
⏎ off	9WR>I6a
⏎ offen	oDC@AH3
⏎ offence	d=GOGHJ
⏎ offener	GVND]K9
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	E?OHaL[
⏎ offre	E==FFl=
⏎ oggetto	SUFRRR<
⏎ ohne	YNh@/>:
⏎ old	PG;SK=Z
⏎ omschrijv	DOQU_I:
⏎ on	mJ==EHI
⏎ onderwerp	ROWJPL<
⏎ one	OPW(FbA
⏎ online	aF@HT>R
⏎ only	a;C:9a:
⏎ ons	L=QG[JK
⏎ ontvangen	)9>-|?8
⏎ onze	O=UIPIW
⏎ open	0GUC9Vq
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	FGJXO@Q
⏎ opzeggen	8IiH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F2Q=6@i
⏎ orchard	GDLG>aV
⏎ order	0G;vBa1
⏎ ordinary	BCLaCTP
⏎ ordine	I6Kl1?1
⏎ ore	=9H_XDQ
⏎ original	aJOEWB6
⏎ otherwise	_EXJHE>
⏎ our	W2ABFhV
⏎ out	L4>6V;a
⏎ outstand	E=E]^C3
⏎ over	b?>H@a7
⏎ overdue	]EN?YI/
⏎ overtime	<AFOBH_
⏎ owing	?BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	P8VUN>W
⏎ paar	?9:lIC5
⏎ pacht	Z<:?Y@<
⏎ paciente	a4A7ODX
⏎ pack	ROGX<@R
⏎ paga	0;EXmS2
⏎ pagabile	n>@=/C:
⏎ pagada	6;YEkLA
⏎ pagado	:LAXg:+
⏎ pagamento	MECQ]68
⏎ pagar	aJJ=QD>
⏎ pagato	.NBViA6
⏎ page	<ID>@Ed
⏎ pago	U:PF]>2
⏎ pague	gFEC4QA
⏎ paid	)ORXtA5
⏎ paiement	a@LPDQ8
⏎ pakbon	A;Gj5B6
⏎ paper	Z1W9Q=V
⏎ papier	G;?;;:j
⏎ par	VaHZ:C8
⏎ para	T8cN8U?
⏎ parent	O9JATC^
⏎ parish	M>FGE[T
⏎ park	CDC1[Mc
⏎ part	QV=CG0V
⏎ parzelle	Mf<43=C
⏎ pas	QV^7+8T
⏎ pass	>fEAB>D
⏎ passage	^GICU=A
⏎ passenger	U2H<A=c
⏎ passport	TPH?LDV
⏎ passt	T9]S<;O
⏎ passé	TXD85YQ
⏎ past	U;T>:Fa
⏎ pasti	e=FEPE<
⏎ patient	LK>8^CX
⏎ patiënt	S<>G[CH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~1?R";M
⏎ payable	X08fA/2
⏎ paye	@@JiAI8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	_4>c@N=
⏎ payroll	P>IJZJP
⏎ payé	BNE5q<5
⏎ paziente	ANC>c@S
⏎ pedido	H7Do-A,
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:YH@
⏎ pensioenpremie	>?IVBIV
⏎ pension	1BHc8FR
⏎ pensioner	U?Ia;=K
⏎ pensión	C6AZB=c
⏎ per	PHGDaLL
⏎ period	4jMM3RY
⏎ periode	b4QOE?;
⏎ periodo	Y6HKSES
⏎ permesso	DfJHGJ<
⏎ permit	Vm?O5>)
⏎ personal	NaAJRC@
⏎ período	XBIY<JN
⏎ petit	FNaEYG9
⏎ phone	SSSA=JV
⏎ photo	[aQ>5>K
⏎ piano	XWD:XD=
⏎ pick	:=AbYNR
⏎ pin	3XF:n88
⏎ pitch	S_UDBH<
⏎ pièc	DfJHFG@
⏎ plac	]>IAUW8
⏎ placa	^XB?IE9
⏎ plan	RMWKP8E
⏎ plann	?PUDFB]
⏎ plaque	X[CT9D4
⏎ plate	TaD?A9G
⏎ plazo	R=R7a?@
⏎ please	MIAEN:a
⏎ plot	EgA8Y:@
⏎ plus	<<XQCSU
⏎ poi	6WC9>]Z
⏎ poli	:QX?SAX
⏎ policy	QhBMC@B
⏎ policyholder	K[9BJEP
⏎ polisblad	DaCJDII
⏎ polizia	PVEG:HW
⏎ polizza	LdJB7H>
⏎ pool	R@DCa=T
⏎ pop	W9Fa?9]
⏎ portare	;:?GBKj
⏎ porto	O=EC=Ga
⏎ pose	B>C>ScR
⏎ position	J@GSKNc
⏎ post	.WW;H>b
⏎ posto	8_KA;]=
⏎ pour	T=]9EUL
⏎ practical	?PEEGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=VJBBX
⏎ preaviso	FEdHFH?
⏎ preavviso	H6ZF=Ka
⏎ precio	NHZD5TR
⏎ prei	>aG8F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	T@^B<BP
⏎ premio	MdN>E;0
⏎ premis	DcIABHK
⏎ premium	X_--NA@
⏎ prepar	BCJD?aa
⏎ present	SDY=6ST
⏎ prestazione	iBFP5G@
⏎ presupuesto	=;@;GlD
⏎ preventivo	D5;50r3
⏎ previou	e;GNJJJ
⏎ prezzo	PIb=8QJ
⏎ pric	E/TFNiE
⏎ price	;LTQ3_W
⏎ prij	@P]L?Y>
⏎ prima	U^R9EG?
⏎ prime	LXVL@TG
⏎ primera	@TDMJaC
⏎ principal	aLV1CAR
⏎ print	IEa>YP;
⏎ prise	KMF<T=V
⏎ private	A^[K@GJ
⏎ prix	T_I<2[2
⏎ priya	7bCY;?E
⏎ prlv	EFLB9Md
⏎ process	QVLa=H7
⏎ prochain	<SHBT=X
⏎ prochaine	h9O97?V
⏎ product	/ZY;aG/
⏎ promemoria	7FUF>Cf
⏎ promoción	@;DFEg>
⏎ proprietor	AbIJCLH
⏎ prossima	NQWDM=O
⏎ prossimo	:ATaJFM
⏎ prot	USQH=NP
⏎ protection	8bOC;X8
⏎ provider	@@NR?Mb
⏎ provision	g@EK5HC
⏎ prämie	BiM8-DN
⏎ préavi	CVUKCL@
⏎ prélèvement	b/JSB>Z
⏎ prêt	KR@<]?G
⏎ prórroga	W>aH=F?
⏎ próxima	iUD<@?D
⏎ próximo	?7^j+AI
⏎ ps	UBa_7J0
⏎ puede	Q[QU9H5
⏎ pulizia	rAB>2G=
⏎ pupil	bCHBEFO
⏎ purchas	KgEAS?0
⏎ put	MaG<L=O
⏎ può	dH;W7DC
⏎ páguese	kHKC8G@
⏎ période	SSSa7E;
⏎ póliza	SeW@=>/
⏎ qty	Y>FT,:[
⏎ quarter	n:E<5DH
⏎ quarterly	H@ZaVH5
⏎ que	VQLUTE6
⏎ queda	JEG=aBA
⏎ queri	g<DCXG1
⏎ querido	9NQFCG_
⏎ question	JZ<ZTGA
⏎ quittung	1BH;kHB
⏎ quota	KJF7Z;W
⏎ quotation	*>E85{2
⏎ quote	.B>:NmW
⏎ r	a@6_L;D
⏎ raccomandata	hJFKDNJ
⏎ rappel	[?OVLG4
⏎ rata	_0BJQND
⏎ rate	a[[PF5+
⏎ ray	ZQCd/:/
⏎ rd	M@J@UDZ
⏎ re	PXZFVG<
⏎ read	SHA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@MNDW
⏎ recargo	kGHF:KC
⏎ receipt	6(BD~2,
⏎ receiv	G8GJl=7
⏎ rechnung	h;;JQ9'
⏎ rechnungsbetrag	^CG<Q@;
⏎ rechnungsdatum	W:>9ZB?
⏎ rechtsbehelfsbelehrung	XDEE[M?
⏎ reciba	FJPTaM<
⏎ recibimo	6SG@XLW
⏎ recibo	<1>UaAa
⏎ reconduction	A<kMDKB
⏎ record	?GLb>ES
⏎ recuerde	M=YJWLF
⏎ redevance	[TZG;LD
⏎ ref	<EOQUQ[
⏎ reference	URCKXX3
⏎ referencia	NIEY>NY
⏎ refund	)AEv>>;
⏎ refuse	eLNGBM>
⏎ reg	PV?_>?5
⏎ regard	HZMaY@/
⏎ regd	P_NMPM=
⏎ register	,Z:RLGa
⏎ registration	UjAB1:@
⏎ rego	aDGFVB?
⏎ regular	@@YfHM@
⏎ reken	e<>AH==
⏎ relevé	?7;H^;_
⏎ remain	PVE0YB:
⏎ remboursement	RBGa6G<
⏎ remi	BIN_YC:
⏎ reminder	UOHEUJ9
⏎ renew	UgUC67"
⏎ renewal	R_H7D:F
⏎ renouvellement	GTQI@:R
⏎ renovación	4Di@BCE
⏎ rent	aKAGG8O
⏎ rental	]C^FAO?
⏎ rente	8Y>X6:W
⏎ repa	a8C7WS<
⏎ repair	W:QC8Ra
⏎ replace	R:HCR_3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7iN
⏎ report	A*?3P1m
⏎ reprise	V@QARDU
⏎ reserve	QEIGS^>
⏎ resident	DiX=O8@
⏎ respect	LSKYNK>
⏎ responsabilité	VR@G?ZA
⏎ rest	[5=G23_
⏎ resta	[YB9LB?
⏎ restbetrag	_=C5W<<
⏎ reste	U/:%j=4
⏎ restzahlung	Q:J8XE@
⏎ result	DJBJ:Nd
⏎ resultado	QWFS=AK
⏎ resumen	RTB:7I]
⏎ retour	)7BgN7_
⏎ retrait	]DI?LEV
⏎ retta	n:<:I<9
⏎ return	BG7KKHh
⏎ review	:KIFCHa
⏎ reçu	9PN@n>1
⏎ ricevuta	<5B-m@P
⏎ rien	?aVBRF=
⏎ rilasciato	<e@>?AL
⏎ rinnovo	;IfI8FA
⏎ road	:6I<]Dc
⏎ roam	:<YJlGC
⏎ rogamo	hFC9ABC
⏎ rol	KDH_=DC
⏎ roll	a7a@5PG
⏎ roof	LKUE=@]
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	T@E8A_X
⏎ rs	aFMPHKA
⏎ rue	BS?M=[[
⏎ runs	8aLD;UO
⏎ rupe	>DOSNG[
⏎ règlement	J@W8bB:
⏎ réf	TTPT:BP
⏎ référence	SFIH=La
⏎ réglé	X<H5UA;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCB@R?
⏎ s	L=Ma?B[
⏎ safe	PVLAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BBOAi
⏎ salaire	6HJ_5LX
⏎ salario	7RE]:CS
⏎ salary	;>EcBI[
⏎ saldo	B"5<Q*~
⏎ sale	83NfHbA
⏎ salle	YMD@6VY
⏎ saludo	ZOaD6J>
⏎ salut	X3Z:V@K
⏎ saluti	a;aJAJC
⏎ samen	f:=;T?:
⏎ sans	?BbY.aE
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWYQ
⏎ sauf	iICKBLG
⏎ saving	@U_GGNM
⏎ scade	=fE>a?.
⏎ scadenza	MdM,R-/
⏎ schade	<O7_TDQ
⏎ schaden	>QBe=H@
⏎ schlussrechnung	VJJX>GC
⏎ school	[2Q9_=F
⏎ schön	T=QA[?C
⏎ se	Q.]NWR>
⏎ season	>bVFS@B
⏎ seat	[VCR-a?
⏎ second	s=B@=5K
⏎ section	?]AIbK9
⏎ security	NIa^M?5
⏎ see	=FNLXZR
⏎ seen	a[JF>LA
⏎ segundo	e>BAJT=
⏎ seguro	[UPP->M
⏎ self	KEJO<N^
⏎ send	Q2DRCJZ
⏎ senior	LOLV=VR
⏎ sent	ZKbF;BC
⏎ senza	[VHKEJ@
⏎ september	_MDX3D?
⏎ serial	CtDF<:*
⏎ servic	CKG<2Ei
⏎ service	R^M:Q:E
⏎ servicio	OMRRQ@J
⏎ servizio	N5]H^J9
⏎ session	G^@NI=J
⏎ settle	qDH<4;;
⏎ settlement	e:JMJ?9
⏎ sewerage	dNNJDN>
⏎ señor	UGa;PDF
⏎ shar	<BIY>D]
⏎ sheila	PFML=N^
⏎ shop	>SHC@Db
⏎ should	EHaTS=P
⏎ show	>[<H)cF
⏎ sie	CMFdEIK
⏎ sig	aP=]?>C
⏎ sign	#TJMELh
⏎ signature	U2VaC;S
⏎ sin	>AEEK[a
⏎ since	N]LWE@D
⏎ sincerely	ELWE@H_
⏎ sind	?M^HCHO
⏎ single	MaKFXI0
⏎ sink	dINH@LC
⏎ sir	GjBHIF7
⏎ sister	M@H:d>I
⏎ site	BHPVG>_
⏎ six	e>CG9UV
⏎ sneek	Z8NV<Z:
⏎ snow	O?IFZEV
⏎ so	63<SX:i
⏎ socio	ZTM:HCL
⏎ soep	MFDF9Dd
⏎ soft	YIL>VH>
⏎ sold	>W>JKUT
⏎ solde	F4;EW1e
⏎ sollte	eKPB=I@
⏎ sommation	iCHKBL?
⏎ somme	r?R4<CD
⏎ son	m;K2*9;
⏎ sono	]5XESFB
⏎ sonst	C@VDCa?
⏎ sorry	=,AbK8c
⏎ sort	jBKD9DP
⏎ sostituzione	PLD>MD[
⏎ sozialversicherung	@?IcGE?
⏎ special	;=IN_^;
⏎ speed	M<WG]HD
⏎ spend	8fG@7]3
⏎ spese	xA@=HE;
⏎ spett	NJP?LTX
⏎ spring	b7DRAPD
⏎ sr	SOF]KE8
⏎ sra	F4HWOaH
⏎ st	Y6COG>Y
⏎ staat	nG@;7H>
⏎ stamp	aCHM+@a
⏎ stand	Q,A.S5i
⏎ standard	DVXaAO?
⏎ start	0aJDHf5
⏎ state	M8L[FB^
⏎ statement	Y*GNJA[
⏎ station	>KGJAW_
⏎ statu	+]JJrE7
⏎ stay	=g9VSG5
⏎ steuernummer	dDGNII@
⏎ still	^AO2QIO
⏎ stop	a7]J:<L
⏎ stoppen	SPXKHI=
⏎ stor	RWEHZI;
⏎ storno	2YI_YKD
⏎ stornorechnung	*KKHfL[
⏎ street	>RJJGEY
⏎ strip	G;HC7bX
⏎ strom	c@LIEKM
⏎ struggl	cDKGKG?
⏎ student	UXNLXF0
⏎ studio	a:H:SCO
⏎ su	JTKaG:E
⏎ sub	=^JFCJW
⏎ subject	K@gP;TJ
⏎ subs	bFKIRD=
⏎ subscription	kAJ)H:J
⏎ suite	Q6K]RE7
⏎ sum	BXZQV:=
⏎ summe	K:AEl2,
⏎ summer	X=BRGSM
⏎ sun	95@9W^V
⏎ sunday	QBJTVP<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bHNK=MW
⏎ swap	@BaD>EY
⏎ séjour	U@JS;FZ
⏎ t	@JNZY;L
⏎ ta	OR=A_=9
⏎ tacito	BHaLFLL
⏎ tag	=aEC?UJ
⏎ take	V_AM@HD
⏎ taken	@SN<aBS
⏎ taller	F@LGDEa
⏎ tan	ESK?<Za
⏎ targa	_^>@>F8
⏎ tari	a?HTEI<
⏎ tarif	4WbFZD8
⏎ tarifa	<P;EaGY
⏎ tariff	IeAKIA9
⏎ tarjeta	=hF<UC1
⏎ tasa	_XI;BF9
⏎ tassa	k<BB6G;
⏎ tasso	;CG@@Ag
⏎ taux	+aM.*4m
⏎ tax	V)?RT7[
⏎ taxe	aEJ.XI7
⏎ taxpayer	j8IJOI;
⏎ te	aDHYGJ3
⏎ tel	=ZNFTIO
⏎ tell	Q_NW)=M
⏎ ten	mTC95=:
⏎ tenancy	FQFTgF*
⏎ tenant	9e7USFJ
⏎ tenga	XEKVRM<
⏎ ter	4ERHgKT
⏎ term	PBU<]CF
⏎ terme	LaWBEE5
⏎ termijn	m><8=>>
⏎ termin	Q=G5a@I
⏎ termine	[ZV66=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM=GA3
⏎ test	5kA?>;B
⏎ text	49?[7]Y
⏎ th	XQU@7YF
⏎ thank	NCBTa@C
⏎ that	P3R5l<5
⏎ that's	TADbIK=
⏎ the	XEIYG@X
⏎ then	aQ8:JPI
⏎ there	9OBeV9J
⏎ there's	TR9WY@<
⏎ these	4CFVA<j
⏎ they	Cj?D,<H
⏎ third	aaEF?D>
⏎ this	,TJ5_Ud
⏎ three	]E606[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC7JYU
⏎ ticket	.E4EjXC
⏎ tiene	]@F]9CC
⏎ tier	DVPBaM;
⏎ tijdvak	[BJX=JO
⏎ time	EZTY==J
⏎ tip	KJ[FT@O
⏎ tipo	C^B;6C^
⏎ title	>FJH>Je
⏎ titre	TXGFUE>
⏎ titulaire	;q=N7E4
⏎ titular	?eUJ;AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	HOM9c9G
⏎ top	I.><U6g
⏎ tot	SP96ZOR
⏎ totaal	V1<7bR4
⏎ total	O>ANfY=
⏎ totale	O03BgV@
⏎ toute	iVJF7L>
⏎ town	4II]?<]
⏎ trabajador	BTJe@K5
⏎ trabajadora	@Z>aBF5
⏎ trade	HW@?;SY
⏎ train	TWKH>HS
⏎ trainer	FaJEGFH
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transfer	@KNWWHU
⏎ transport	VFN?^ED
⏎ trasporto	IFC9[a9
⏎ tratta	7g>D;BO
⏎ trattenute	4DHl?E7
⏎ travaux	YBNH?Fa
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	SHI@TAO
⏎ trip	XgC36=O
⏎ trop	5ECl<C@
⏎ trotz	cHFHCNJ
⏎ try	CDJEEh9
⏎ tsh	ZBJA5H_
⏎ ttc	Q<K@S6]
⏎ tu	Cna)"CC
⏎ tuesday	cML??YI
⏎ tuin	[VXG7I=
⏎ tuition	c8E(W>H
⏎ tutto	N@NIV_=
⏎ tv	W@CJ8Gd
⏎ tva	e1N=8NP
⏎ tvq	eGGCHLF
⏎ two	JJ7;WD_
⏎ type	9l>D<U6
⏎ término	AYYH@GB
⏎ u	FK@]PNP
⏎ uit	aSBE>BW
⏎ uitbetal	5@?s7@9
⏎ uiterlijk	UBIOPD@
⏎ uiterste	l8a?9>6
⏎ uittreksel	VPWJGL<
⏎ un	<BN]HKb
⏎ und	JLXA=WO
⏎ under	B>RYW>Y
⏎ une	HVTO5JV
⏎ unidad	WWIH@FO
⏎ unit	QLIBdV*
⏎ unles	kIU63@G
⏎ unser	IZG7R>V
⏎ unsere	=8[9b[6
⏎ until	7WBOJ[K
⏎ up	J[BB;MT
⏎ usage	daKH;M@
⏎ use	JL7.I_Q
⏎ ust	OEJ@^AA
⏎ usted	TQ7OU>G
⏎ uur	U:@?Q<]
⏎ uw	ZaAV=5M
⏎ vacacion	9>UcDHQ
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	6m??5SE
⏎ valeur	LQJ=9>^
⏎ valid	&UEDK^B
⏎ validity	LdMMJK;
⏎ validità	DcCI?F@
⏎ valido	EnBFF>2
⏎ valor	a<P&T8>
⏎ valuation	a:HTTE6
⏎ value	3]DX<>X
⏎ van	9Z3Na]6
⏎ vanaf	.@QFNUa
⏎ vat	bBMIO?G
⏎ vehicle	CuFFE5;
⏎ vehículo	L^G@WGD
⏎ vence	M]N9Y:2
⏎ vencimiento	Q^F+M3P
⏎ verbale	P2E<QFd
⏎ verbrauch	fA9T:G8
⏎ verbruik	ZHOQEE=
⏎ verlängerung	T_LE8F<
⏎ versement	A7?YZ>U
⏎ versicherte	Kc?V3F?
⏎ versé	<HKaTI@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:GE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	?a?CZHE
⏎ vervaldag	a9S6Q7>
⏎ vervaldatum	TV@2P;P
⏎ vervalt	Ya?4FA;
⏎ verwaltung	]EIG=FT
⏎ verwarnungsgeld	M=D?[DL
⏎ verzonden	OQW]B@<
⏎ vessel	HaECaD2
⏎ vet	8[_KHK@
⏎ veuillez	TONV>JR
⏎ vi	^9MGC;V
⏎ vidange	gEKI>JC
⏎ viele	=O]D>HU
⏎ vielen	R@GNTQJ
⏎ vigencia	VaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	FHMC<Nd
⏎ virement	OBIi2C<
⏎ visa	:[G9i<<
⏎ visit	M<CVS?a
⏎ visita	NQJ==YX
⏎ visite	cGTJ;JG
⏎ void	'aBNaS8
⏎ voldaan	"=B<~<9
⏎ volgende	c+AIG0W
⏎ vom	<?DLUaK
⏎ von	F3P3n>U
⏎ voor	JDb7a58
⏎ voorschot	eCBCHBC
⏎ voorschotten	P@H]HGC
⏎ vorauszahlungen	d@E2V=<
⏎ vorschreibung	WII@RID
⏎ vos	OODN>=a
⏎ votre	K_MRI6J
⏎ voucher	JeB76BN
⏎ vous	PLPQX3L
⏎ vreni	XTOU>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC;CO
⏎ w	=MJBHG_
⏎ walk	SYLCM;N
⏎ want	9OL8Xb<
⏎ ware	?DHO;E_
⏎ warm	_?VG@JO
⏎ warranty	<]IG[DM
⏎ wartung	;i>DNK5
⏎ wartungsvertrag	G_VF=L5
⏎ was	M4IMc6P
⏎ wasser	dC>PEIL
⏎ wastewater	YIJMSN<
⏎ wat	TOPMN@K
⏎ water	a3I/U?Y
⏎ watersysteemheff	XHK?REJ
⏎ we	NJIWV8R
⏎ we'd	TI;R1Ha
⏎ we'll	&%_c]"e
⏎ we're	P=;MULV
⏎ we've	AD;aaHL
⏎ wed	X?GC?@_
⏎ wedd	_ZJS;?9
⏎ week	GC:JeKB
⏎ weekly	Y;GbEC6
⏎ wegen	86XCQGf
⏎ welcome	D@R[APa
⏎ well	B:cO[FH
⏎ wenn	MWWC=DL
⏎ wer	dY>?AIJ
⏎ wertstellung	CBDd=CC
⏎ wharf	SN[K?HG
⏎ what	@RSYY;L
⏎ what's	L:]K[LL
⏎ when	:_<_F:Q
⏎ who	HY?I@DY
⏎ why	8BUAdE[
⏎ wie	5PBRfOU
⏎ wien	PDJ:WEU
⏎ wij	JW>CWJR
⏎ wilt	gFYC=F>
⏎ winter	N+@2W_U
⏎ wir	KL,LQ4d
⏎ wird	<6La]:8
⏎ with	L<ITdS<
⏎ withdrawal	[7R9I@Z
⏎ without	eN>@;IR
⏎ wo	97@>>=m
⏎ wordt	+Da[c:%
⏎ work	CITAS<b
⏎ worker	?^FX9FH
⏎ would	^NOY<H@
⏎ x	E%G]X2W
⏎ y	59VMPdM
⏎ you	WE5KY@[
⏎ you'll	:C8lC3U
⏎ you're	aLUO::Q
⏎ you've	>c9QK@L
⏎ your	PYITH-Y
⏎ za	@6??>Ok
⏎ zaal	OCF@?Ea
⏎ zahlbar	]88PNH5
⏎ zahlen	iFEB@FC
⏎ zahlung	Q?CCWJS
⏎ zahlungsart	DEA<dJ?
⏎ zahlungsfrist	[@F:RD:
⏎ zahlungsziel	f1?,S:0
⏎ zeitraum	G6:VP@^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF19Dg
⏎ zo	<LABCXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HGCI?
⏎ zone	?aFC=EQ
⏎ zu	U<BEa8F
⏎ zusammen	S:U;Ta8
⏎ zuzahlung	j>BX2@9
⏎ zwei	aXJG;JB
⏎ zwemmen	aKMF@LE
⏎ zwischen	CcGCBGJ
⏎ zzgl	:INEYbI
⏎ ¤	~N*KF9#
⏎ ª	kMG9A?5
⏎ º	J9A=aA[
⏎ à	W[H<W6?
⏎ è	cTEHAJ@
⏎ échéance	WfKDB2:
⏎ élève	P]EAWF7
⏎ émise	R^H@NG?
⏎ établi	BFKKFaC
⏎ último	gF]>'CG
⏎ überweisung	;<>dL:M
⏎ übrigen	WMaI<LC
⏎ ⏎	IRODDAr`,
};
