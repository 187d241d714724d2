// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05555,
  lines: `!	5C9RU~C
! !	VPQV?h"
! .	aLYRC;8
! a	=;I]:YV
! die	0:EJia5
! if	BR8AA<h
! il	I_XB9D=
! je	B@RNa6U
! le	@UTFZIM
! the	a6PPYBC
! to	iRD>A8B
! tu	JUV?8@X
! uw	DaLJFK>
! votre	?ZP^=BB
! we	KPK/@_[
! wir	8[I?Q_6
! your	PbABa97
! ¤	X*9VUFC
! ⏎	7CQUCuE
%	HK:B2~B
% %	HRKIAa=
% .	FiX<2R>
% :	_<GBZE7
% a	RUFYRC7
% and	XeCH;@5
% auf	:3<G>p6
% chf	WUPZ1C5
% de	c;S@6^:
% des	<OMe>FB
% en	BOWJIa:
% fino	?ANA?Af
% gros	@PaAIMU
% is	XNM[@H8
% jusqu'au	3ES8X:i
% kort	XKXD=[=
% less	=?>DCj8
% mwst	L=V=UXO
% of	UNDY[>0
% off	)=94=~"
% on	E9GB<iL
% p	BrT12E9
% penalty	lLNF;IE
% per	kHONH<2
% si	eMMHCLK
% skonto	hCE:I2?
% sur	V@@DGh;
% to	F;G>?a[
% until	>?C58;n
% ust	QFJ>Pa=
% ¤	RF=?AFm
% ⏎	ML8UCk;
.	OU;NWH_
. %	FHILQe>
. .	aOOBB7J
. :	C:TVJ:Z
. a	NaP9IPF
. ab	0WLNW<Z
. accru	cKLJEKH
. after	IS]W;DA
. ah	LVNKVE=
. al	UU<NE]G
. all	H0SMa]D
. alla	JaM?<F=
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
. aprè	aAZXD@6
. art	ES[MUK=
. as	mOKB@O8
. ask	^=PK?YA
. at	Q@GDK^G
. aucun	NF1AjCC
. auf	kJ0BI>P
. august	QT<?YAS
. auto	Do?K9E6
. avec	=FGJ_XE
. b	aQK[1><
. bakker	dWID9JC
. balance	-_K:pE3
. because	X4O=_IX
. bedankt	YEFCR;C
. bei	WCZC<>U
. bel	@cLLHM@
. bent	JRNC4Ga
. betaal	s;>>/IC
. betaalt	fGCIKMO
. bij	^:XJ7LN
. bitte	GBR&X^R
. book	B^??7aM
. both	aGHCIMQ
. box	U;DVHKZ
. brandl	kCBH6IK
. bring	^"9RM8a
. btw	N>aQRB=
. by	aOB<R6S
. c	MaST(HC
. c'est	JWA?[QR
. call	EdM:3YI
. can	bL>03;Y
. can't	]7FADHZ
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
. ci	BD;_.@e
. claim	B5_fCI4
. collect	6;VKdAS
. come	A9ENX,i
. comme	XUaI?>@
. complaint	BHaKYM>
. con	CSFGgL=
. could	w3>173N
. customer	XEUA7Ia
. d	YES>FAT
. da	VPPYI?2
. daarna	DNaV@AN
. daarom	aYC=7Y?
. dal	WPRDRH=
. damit	JXK@]G5
. danach	PWWH6R@
. danke	7^PJUHK
. das	EXJKV9R
. date	Q1RWMIT
. datum	KGAEaLH
. de	<THKa?R
. december	VANZAS;
. decorso	U^HMHO@
. del	HG>YaOG
. den	J];NGRS
. dent	bAG=OL:
. der	BCDHU>g
. des	Q;<<Q[Y
. deshalb	_CPR<KE
. despué	;YU8;WN
. deze	RFFPSW>
. dezember	RMNcCK>
. di	KTOG]L7
. dial	@JD^76W
. die	;XN[dM3
. diese	<OLX1Ad
. dit	R.SSJFY
. dlamini	^:ULWJE
. do	A_K5IcD
. doe	HPcH:G@
. don't	-D^YN>a
. dopo	CUc@6GH
. dr	W5U>BBX
. du	KPI_H9=
. due	a>LDX?9
. dès	UCaLDJ?
. dürfen	Y@CAD@V
. e	aOBN%?W
. each	QXDZBL@
. een	XKQP=ES
. ein	SaLKPR+
. eine	Ik=EDDN
. either	4RUKKGa
. el	WHIBeC>
. elle	T>UC[CG
. en	bCQ;CCU
. ends	F@FHCe8
. ensuite	KKU?T[6
. er	PR59H@k
. es	EPU*^=O
. este	<GaJXG;
. et	RJR?WCM
. eén	LUIH@]C
. f	Kj9BGG<
. fall	9XSLWM>
. februar	FJUa@XD
. fecha	_IGW?LD
. fees	S9TE_I9
. ferreira	YI@RO=I
. fill	SC?AEDb
. fin	NSVLJL>
. fino	EJZE?LW
. first	],]RPH@
. for	OLSNHX@
. free	:/D9ZXX
. from	XWTB92a
. für	VWaJ*AH
. g	K;PZQGO
. gardez	?RLZVK>
. geen	S=T<BNY
. geht	c3[E?J;
. get	WII=:WW
. give	3T4Ah70
. gli	FFNLaLB
. go	Q=FBZAT
. god	8@IV@f<
. good	N8FIcL;
. graag	hAHE=FD
. gracia	IC<6g:S
. grazie	D>>?e@V
. gst	XIPDOI@
. guest	PPSJXL=
. h	>H<_]@M
. half	rIC81R1
. happy	<F?aW;S
. hasta	;Q>HcCO
. have	LTL<<?^
. hb	aUF>DJD
. he	D8CUHX_
. her	VCI?HK^
. here's	=9VQ_Q<
. het	JKBIe<M
. hij	R?ILZNP
. his	1:YCSDc
. hoekstra	HOC_OQ=
. hoor	9^QICK@
. hören	<Y]FDJ3
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	MQ6jB6)
. i've	8NRKa4U
. ibarlucea	<WR;IHX
. ich	a=;X@IK
. if	MY]8G?O
. ihr	H@JA^ZI
. ihre	L@^TUS1
. ik	d:H@VG7
. il	LJHaB<a
. im	RB]GH[<
. in	^0bBOFL
. interest	^GRM3>O
. iqbal	QUTKTK;
. is	h8PL=AF
. ist	ZS5_GF8
. it	Lg8E=2a
. it'll	.PKaX4O
. it's	YNM5@?_
. j	[>N]JJ=
. j'ai	QB?SUIV
. jan	UDSKXD3
. je	HI7XoB+
. juni	WXR?CU9
. just	MPJB?M[
. jänner	YJQO>JN
. k	JXDV?HT
. keep	;;<+acT
. kindly	^W]?=@6
. klachten	<HWFVHX
. kosten	=MC?[I]
. kowalchuk	TR@RXI3
. kowalczyk	TM?[9CO
. l	YOKaGL;
. l'abbonamento	8MKGMH]
. la	LZG?a>J
. laat	6<QB9>g
. last	d?H8@OR
. late	MCKB?B_
. later	FKaJFDK
. le	[BMLD=Y
. leave	GKYU7:[
. ledna	I?E?bF:
. les	aFWD=FR
. let	<HRE+Mh
. lindqvist	TRE>WCH
. lo	Va6HYH/
. look	RPRa8I9
. los	J<cKNRO
. love	;NOZ@D[
. luego	IOYH>JN
. lunch	?>EEIFk
. maak	oQ>>5F:
. mahnung	lIEI5LE
. mai	GSJ4IQW
. mail	f[M;7E8
. make	k^A6@:2
. me	pB?=+>K
. med	baC6LH/
. member	d7a=EHJ
. merci	UDP)b7?
. minimum	C;]KRYI
. minut	;LNJKJf
. miss	ZRGFM=K
. moving	M5kOLLD
. mr	W=WDBI]
. mrs	a;AaP<7
. mulhearne	[V<TNC3
. mwst	NUJ?[A5
. my	Hg925XF
. märz	>PTHNNT
. möchten	<ZTFEI6
. n	DXE?_C?
. nach	BXOW;HS
. name	?NIKCBb
. nandakumar	UGM^7B2
. ne	T@HZHNL
. new	GU52da5
. next	@^B+p59
. nicht	PZA^BE7
. niet	=+R58g[
. no	5M(9oS]
. nobody	5YGXa@M
. non	"R9Rfaa
. nos	<AYPUK[
. not	TKpQ+J4
. noth	%FY]]IK
. nous	LZ6URBS
. november	Y4EaFXF
. nr	k:D;<D;
. number	^MLQAE<
. of	X:DPLDX
. offen	WB>[@KK
. og	M:8_CH]
. ohne	bPOE:L>
. okafor	aeKICG6
. oktober	FaB;VSB
. on	Hf[C3OB
. once	FaP=XC8
. one	B2H5KkP
. only	K;Ka?UW
. onze	4BZZ]LS
. ook	][EG<NI
. op	DXO8U@N
. opzeggen	a>UF?I5
. or	ZFLG=[<
. order	Cc@:<_/
. osei	FRS_>D5
. otherwise	[,e586W
. our	VHE+ca8
. owner	>LPLXOZ
. p	UYID9CU
. paghi	kE@B<DG
. para	K]k>,S)
. park	BHGFKCe
. pas	UI<T[BP
. passé	IPaV@>G
. pay	l-=,"j'
. payment	S<Z9>Ba
. pensez	Kg@E>HI
. per	]YWU+9.
. pero	a]6;=I@
. pick	@]AXDM=
. pls	eKA=H@=
. poi	OgN?18.
. por	ZMTHIL@
. postma	G:A>QDd
. pour	FYa20_7
. precio	D9SJFXY
. pric	E9[ICNZ
. price	?8QH^ZJ
. pued	DH0FYVZ
. puede	gN@CMGI
. può	O76ALHh
. quartal	UE=PN@O
. question	=APIaIZ
. quien	S=aA7IT
. quote	ZDIA?J[
. r	hOFK98C
. rate	c<>DSB1
. reed	3OPMmON
. register	N>PWHK_
. renew	3{0D1E)
. renewal	F]WNJM?
. rent	BXZI:IT
. reply	CEQC8aV
. return	W:T9O@d
. ring	NaBN-MU
. rozeboom	SSDGG>W
. rs	aUW5P=0
. s	[K9HKXC
. s'il	OB?^CCN
. same	ELRU6E]
. sans	a^J1>[+
. scadenza	l8CABE>
. se	TQVR>LD
. security	>PK<Y_6
. see	2.M;lYI
. send	A1VE=ca
. september	a=PE/@T
. shall	<RGeOF;
. she	?XPBZIS
. shop	@SJBDJa
. should	UeKEIA7
. show	ZfEC5S4
. si	NaQT;ED
. siamo	<SODHa<
. sie	B2RO_?[
. sign	@WIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	ZSP;?IR
. so	d%08NI^
. son	H^JFZK<
. sonst	PIU@8BY
. sorry	G:QYT.W
. stay	GhMB<D;
. stock	R+PGHZV
. stop	T:@ABS^
. su	BS<@YF^
. t	Z@<GVXD
. ta	^V66Y;/
. take	QD@T]>H
. tasker	L>aRXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	L]WLEM3
. terpstra	L>^DYJB
. text	NQ];;^:
. thank	=1DI]O]
. that	BeLND](
. that's	X6C@bVH
. the	NRANaEF
. then	BadD<>>
. there	MP9LSQU
. there's	+YPZb9A
. they	PAFSY.X
. they're	WWGGV>;
. this	6aWT]D>
. those	g]E?:C1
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
. um	O:_>FEY
. un	]RU>-SD
. una	b=?M[OE
. und	T<T;S=X
. under	WSNMNE:
. une	EZQI<WS
. unit	@dSF?A9
. unles	aB[58CT
. unser	2ENC]aB
. unsere	[HME9Ma
. until	XV=C7_L
. up	aTJJEK@
. use	Oj71*?J
. ust	a@^C@H=
. usted	BF>TdL8
. uw	SPL:ORQ
. v	IVH%a:D
. va	b=QLANB
. van	JIZg:EA
. vanaf	JQG=AU[
. vat	OFG;RVU
. veit	XaTB=JC
. vencimiento	U?MIRJE
. visit	<d@@S=M
. vom	R8MBcF5
. voor	R[EYOL7
. vos	K>PXZM=
. votre	CRCGfAJ
. vous	6XT9_=Q
. vraag	^Y?LFM>
. w	<NWCaFJ
. want	OfFJC=A
. was	XGAa=GP
. we	]VMOF?H
. we'd	PQ5526h
. we'll	5%Y_fFU
. we're	K=:US,_
. we've	_:I7aW2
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
. wir	M=Ja8N[
. with	hAEEDED
. without	AY]??AL
. wolter	YVETGA:
. would	sOQ0/>.
. write	a@XGEHH
. x	B75hI6K
. y	QZR<?EM
. ya	[;RJWK?
. you	@EGHe/d
. you'd	@KRIA>a
. you'll	/@/ec5I
. you're	@bIOI8N
. your	DX(SjDF
. zahlen	UAF99Ca
. ze	cV<JDME
. zij	PGQ@OHU
. zonder	ZLh@4G/
. zorg	XaG@OM:
. zorgt	HYP>UCB
. zu	XC@B^DK
. ¤	o.GCUT#
. à	QYd5)7H
. è	a86:4Cg
. über	aAM[>MB
. überweisen	h;C;HI:
. ⏎	^Q@UIIS
:	WOAPT>[
: %	7>O3@mR
: .	c@GA?CF
: :	@%G"94~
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
: avant	Z:GU;@R
: bank	KZK^DL>
: bis	@gP4<:Q
: biscuit	MeODRE1
: bitte	DSZH?HW
: bonifico	h?FS:G;
: c	KZA?>Ia
: c'est	AO>IQX^
: chf	RHWJXA.
: d	OXN<X@B
: dagen	WKETKU5
: dal	dQ[9,7J
: das	DVaN4DA
: date	>]ECQFR
: days	iDaVG7)
: de	]THQB6L
: dear	8VM>fH9
: dec	a5FM?9U
: december	@Y=]<SP
: dein	TUXFAI<
: del	NaKXOC:
: der	bMVI>N6
: desde	F_BF?FZ
: deux	a>_H?NG
: dhr	?LPKZHU
: die	LAc@3DZ
: domiciliación	6KIEjOC
: dr	DOFV>Ca
: du	0bV;QE[
: due	-?]?kJZ
: días	F4^aJa(
: e	=]J>:FW
: el	>JX>aCO
: en	Z:XHLLO
: enero	ZV:[4B>
: er	>UYYNK4
: es	GEI>HIb
: estacionar	eHKGDLG
: eur	[@HUV0<
: euro	fP=>T29
: f	-cI<OIV
: fam	<Y<2QQa
: familie	8O]WZFI
: favorable	FaGFHE@
: feb	b=M09ZP
: febbraio	US?@DVL
: februari	WSM_*8D
: february	a8TW4AS
: fino	@ZOJJL=
: flat	9]NV;HN
: fr	bIH9<BO
: frau	N^E;0a:
: from	2qB@%A^
: février	V;RKV>N
: g	8lB?XP1
: garage	^TG?QI8
: gb	=dBCTE:
: gennaio	Z5^4@SZ
: giorni	R6]IAMZ
: h	DSGSK<Z
: hasta	_LUJ)V4
: het	WU@JVMD
: hi	SG7O[8M
: hora	F_AD9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YEU
: if	B8fGaH8
: ihr	;Qc_:D9
: ihre	QELC]K;
: in	[QI;FAP
: information	@[QOYN=
: it	B@UaE]E
: j	HXKMZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	P5)aYPJ
: january	WGGEL;a
: janvier	UGA@W9G
: je	VRIJ?KY
: jour	_>WMIR?
: jun	DLOJBNa
: june	@jB0DDP
: k	UKHP:CY
: keine	>]8=PEY
: km	FWHaAJ;
: ksh	XYIAZE6
: kwh	YHFFWM6
: l	^LDWAD?
: la	Ga@NRMN
: le	;aGG[?Q
: lease	NXSIEL<
: lena	JEO:>Ie
: les	F@DFcFI
: los	B=QIXLa
: m	3]B+g<V
: maart	RSX:D<J
: mar	:D@HU_U
: march	3UR-@4p
: marcu	J=]YCHR
: mars	TQSB8HW
: mart	:GNaCLS
: marzo	JYJL<]@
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
: non	aQ<UP?B
: none	01?;aRh
: not	q^@G/K6
: nous	_VE6QT<
: nov	=?MJXK]
: november	5lCHVG2
: nur	XZLJ=LG
: nuria	gYEE5G<
: obermoser	g:UX8B:
: oct	aYG9MB5
: october	?d@H6?H
: off	=aJHV<<
: on	UaW:'9K
: one	AXSEK^;
: ore	LO@=;Ed
: oui	<[ZJaGA
: p	DJaa+;V
: page	=FNBEJd
: paid	BGN=aMQ
: passport	FKLD<Mb
: payment	iAL<0CT
: payroll	?PGNaJ>
: please	a=:=[BK
: pln	c=CDRL9
: plus	:JOaM?=
: pm	GBa1_)P
: r	Y;AVO1N
: re	@3SPnF0
: rechnung	YB=BYF?
: recibo	dGBILND
: remedio	@YZCSHF
: rs	XU<ZM>5
: samstag	U8:CAYZ
: saturday	V9>?c4I
: se	?P>7SA[
: see	_UK=OE>
: september	?aG:?CY
: si	NNZG;FS
: sie	SJ9aWI<
: smt	KBEQDKa
: sparer	?QH>XC]
: su	a@>0VaI
: t	<WaOU>F
: tage	aI@Y5:M
: tan	VQJQ@MT
: ten	GHDBc>J
: th	[aIDYH1
: the	e[Q9@9C
: tischlerei	MFD:LE]
: to	V]DKH?C
: troi	O>UCNF[
: tu	VaU:5B7
: tuesday	Y<IDC;]
: two	T?AAM@]
: u	LO9YUW9
: uhr	R8?6+Ju
: unit	XTPJRH9
: uur	X<AX<GY
: uw	7NdRNEB
: votre	@V[>MWN
: vous	-OJZaCS
: we	3]cPCN?
: we'll	9KZFaK@
: with	FDIDDEa
: x	^4BJM=R
: y	@;HD=Gl
: you	<S>@RZX
: your	<dMA^M8
: ¤	SMBda-2
: à	aAP;D9X
: ⏎	DS?NO>j
;	LO]PW<E
; a	[@_MBM:
; after	SJXT;AP
; der	O@WKBNW
; despué	<SKe<E=
; el	2K[HXIQ
; es	GJeI?ME
; if	FdUVAK1
; il	aRLVAM>
; it	B;Pg;@L
; la	iOK<HI5
; le	KS:AaD;
; no	WOED@K_
; otherwise	]KaBEB5
; se	H7l]>M:
; si	NaEJSM=
; the	N^MKa<"
; u	3aHHHG_
; we	J3aCXGU
; you	ND=WaEK
?	[Aj44aE
? ask	_QLBTF8
? bel	Z]=?<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	T[K1>SP
? dann	2P_;WX8
? even	RM]KAJ;
? geef	LCOa<IA
? if	^VUIDJ:
? la	f_:F<H?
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
? we	_;N>4_G
? we'll	W_HG=N;
? yes	:XPFEWL
? your	AfMIKA8
? zeg	=9mICJ>
? zet	?AfLEKK
? ¤	PGIJZX@
? ⏎	K2I0>~F
a %	aAJD:]:
a .	FfDLV=G
a :	EJR=L5b
a bill	1@JXH_c
a bit	LEGWN?Y
a c	YN9RR8A
a call	]bT<8;1
a car	OSEaMD8
a card	w888%<a
a cargo	QNT:XB<
a carico	F5I8e@N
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
a current	Bq?MHK7
a different	GP[<ZGM
a direct	RCL?[G6
a disposizione	=YJN<DX
a domicilio	WUMZ?K<
a días	aUMJ>MI
a euro	6FTTV[:
a febbraio	IIaKDKE
a fee	AbA@<RR
a few	QPV<TMI
a final	V^ET>L6
a finger	Z0]C[D7
a first	CFGa?BQ
a fixed	U^RHCK9
a form	UNHY=JR
a fortnight	VXR5U8E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J?@bd5
a full	AWI7AR]
a further	GPl@TE*
a gap	aD;K^F8
a giorni	e@UA<D<
a glance	?X[JDIK
a good	^7ZW?;L
a grace	J<dLFMB
a h	KMTZ9FS
a head	bEB9RZ6
a ingresar	nJL:9DD
a la	aBUPHCD
a las	ZGNJ@=W
a late	UaKHMF=
a list	HCL@JMc
a little	;KCQ5aX
a look	3^>@WPI
a los	I4ANXBf
a m	DZK?WFQ
a mano	KZK@=GO
a medical	:bJE[F?
a member	Z@OUGMO
a meno	S4gH7J9
a metà	XQBA;=^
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
a pagare	gLK?CJG
a paid	9RcFYHB
a partire	?]PHCLO
a pasar	fHDI<MK
a payment	X4D=VBY
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	=@I[?GS
a photo	MHG>@?d
a place	j=734,a
a plan	TRZHAO8
a plazo	4^A=7?c
a posto	)?@GsI;
a prepayment	m<KFD>:
a presto	Ka@G<VS
a quarter	EAPJPa>
a questa	=UZY:F?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	R:XURH@
a rate	kGL7AHC
a read	XDJA^K<
a refund	9HD,eZU
a reminder	JZB=RGT
a restrict	cKLLJND
a review	^UEC6@Q
a s	k@R?J??
a saldare	hLIC=IE
a saldo	HCI?cG=
a second	ZEAN3aL
a service	>OZHDKU
a short	=OHYE@Z
a sign	]<ODD>Z
a single	8c8S^NB
a small	eW?87J?
a special	YWDPAD<
a student	VGED<G^
a su	*YXaO?I
a summon	eIKK>IB
a sunday	[CDAZK?
a suo	FAEhIAL
a tax	N=KDBaX
a tempo	IW8DUHX
a term	IJbJFJG
a thing	8USTRIF
a ticket	aWJHA@D
a tiempo	P5BC^HZ
a time	I@]HHFZ
a todo	U?;_KFI
a travé	F@WGKMa
a tu	<:a@UDY
a tutti	V3W=8NY
a u	aCOEMGI
a un	?XQUHFJ
a usted	PEaKDLF
a voce	>N_KGKP
a vroom	R@IAOWS
a wait	GYTZIK:
a warrant	kBJE9@G
a week	DF<^OIS
a year	&Po8TP>
a zone	X?EE]D:
a ¤	<>UPJ]S
a été	R4.aWBW
a ⏎	?LDPI@d
aalst ⏎	VTIFKW<
aan	SQN]>MB
aan .	WVEE9JQ
aan :	EGRPKa?
aan bij	PLD^>I<
aan de	TFH(UCZ
aan euro	EVULEL>
aan het	WMD<YCI
aan huis	[FG@5F_
aan je	BBAaUIE
aan ons	X9RLQCN
aan u	=HKg:HG
aan vast	D0^A;aU
aanbetal	aGEQ7D?
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLENA
aangetekende	OLZLPL>
aangetekende brief	aOQMCM@
aangifte	L@ZRVG<
aankomst	@@ABXDd
aankondig	aFIFNJ@
aankoop	8ZE<Y[7
aanman	R;?BcJ:
aanman ⏎	dHIN<OM
aannemer	EBDGDFg
aanslag	P:FL_:3
aanslag inkomstenbelast	TJK]5HG
aanslagbiljet	_AAQKE>
aanslagnummer	ZFDJPF?
aanslagnummer ⏎	_GHNDF?
aansluit	OD=DaM>
aanvraag	aMCR4<[
aanvragen	WBOHWN?
aanwezig	46DS??h
aanwezig :	8:@>B@k
ab	KJJ?GTZ
ab .	AJ[I:?a
ab :	%U=4j<V
ab dem	EaRIF@U
ab erhalt	gKBHBLC
ab februar	d<@GZB5
ab uhr	;+AR1Vg
ab ¤	33V0Kn,
ab ⏎	YW3MF5C
abajo	kEJF;K@
abara	EQNW4DX
abbey	K@CTFG]
abbiamo	HA8S[?a
abbiamo ricevuto	B:8A[I_
abbonamento	7cX1MZ"
abbonamento annuale	;Z]EAC>
abbonato	V7O>V@R
abbraccio	F2V9N@^
abbuchen	gCWD3JC
abbuchen .	fDYF6KF
abbuchung	bCZ5H??
abbuchung :	NUO@UIC
abbuchung ⏎	_KOIBH>
abend	]=SZ;JD
aber	c:YDX:=
aber nicht	;eJMBLB
abernathy	^P@@QEN
abernethy	P<^b7E@
abernethy ⏎	QB]Z?ID
abfallwirtschaft	Y=G>W@M
abgeben	YSF<1>T
abgebucht	+IT3lBU
abgebucht .	*1F7kG^
abgegeben	71>S:>i
abgeholt	RT@9S;O
abgeholt ⏎	QU@;P<Q
abgelaufen	Z8ABXHU
abgelesen	T=3;dHL
abgerechnet	g09V893
abgeschlossen	*R^BkJ7
abgestellt	A>FFFHf
abholung	5MLaXBH
ablauf	HcL>I>?
ablauf .	9ZeG?J6
ablauf :	EfBJFN=
ablauf der	S<QJ?M]
ablauf des	ZR>KIFS
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;O2O8
able to	Wc;O2O8
ablesung	D:R]GFY
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RTaNIC-
abo bis	J@cNMNC
abogada	dBBLBOV
abogado	]AOJ@NY
abona	V553l?2
abonada	=]X>ZI7
abonada el	@a@EUJ>
abonado	9cFSO?M
abonado :	>[;MFI[
abonado ⏎	DUOSaJ@
abonar	a;?.S[5
abonaremo	9?Pl5E=
abonará	:GF^9=Z
abone	lEDB4JU
abone el	dJKIBNK
abonnement	7pa)E54
abonnement est	@NaKTFL
abonnement loopt	LUOLUN>
abonnement op	B7fI=HC
abonnement se	>aOJCJ?
abonnement ¤	aH@CKKG
abonnement à	HUUJTI@
abonnement ⏎	IYZG:J5
abonné	UMg9;FD
abonnée	AS]LFL?
abono	S_Ka'1P
abono en	[DLb9I>
abono joven	?m6DCB8
about	"Y@OW?m
about .	Z<JO@YT
about a	<aSW>>I
about february	3@K?d@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CX<BC@_
about your	<pSPL:"
about ¤	@Y9??La
above	cWD%CXD
above .	cDTD?JP
above the	ZDC8<WV
abr	B<F?:aR
abrazo	6RP:Y7^
abrazo ⏎	;OPDbEN
abrechnung	YG4^F>=
abrechnungszeitraum	SB:YWK:
abreise	=HKCaGS
abril .	TUWMKM9
abril de	KZLK>AX
abrimo	?KFKLaQ
abroad	8a_V>T>
absagen	8<RVCJb
abschaltung	eEIF=KH
abschlag	W6C-eE7
abschlag beträgt	_D>EQMB
abschlagsplan	8GE@lIJ
abschläge	L;G]N?J
abschläge ¤	TG>UOIA
abschnitt	DEC::=g
absent	V6V9@WS
abteilung	SX=GBEP
abwasser	^LNV9ME
abzug	mDKJ-=O
abzug bis	jKKE;HG
ac	[=L=DEg
acaba	:fP8S9+
acaba el	=aY:891
acacia	6OVU5ZL
academia	_8=RVV3
academic	K6=X;Ad
academic year	N:=Y=FU
academy	YPCX;?H
acc	b;D:T>C
accept	F"XfcS<
accept .	QJX];H>
accept a	GE^ZBI?
accept by	;ILU?bK
accept it	T;ENI>^
accept that	@FLaaL>
accept this	:IG@R_V
accept your	=;AacG<
accept ¤	iGKD?CD
accept ⏎	ICK[VD>
acceptance	=;I_G^M
accepté	XRB:MDR
acces	LnD;N64
acces to	XUTCVJ=
acceso	Z]ND9H:
accolta	Q<D]OI;
acconti	fBF8LJ;
acconto	W9?CYA7
acconto versato	SKM@VKC
accord	CDCC8b[
accordé	QWCa@M?
account	O0E^g>F
account .	>^B]])2
account :	H8KZWAL
account and	6?SOaaL
account are	?XU]9@E
account as	[8DaHJG
account at	CV=K9Ib
account balance	4@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaF?
account ending	K=W[NGK
account for	[NS-T;G
account goes	iCM?@L>
account holder	a9K@7Gb
account in	HFJKX]:
account is	M-7HoM;
account number	TNF."Ho
account of	B<K0[>a
account on	E2DVmJ6
account ref	eJNK>IG
account statement	@DHD=Kj
account that	B]@^@I>
account to	n:F?8C<
account up	eEFRGK@
account we	A>>_TNU
account with	Z=M9TJL
account within	IJL[PL?
account ¤	kGJP<E/
account ⏎	R?RD:4l
accountant	YWL:HF_
accreditata	7IJfUKH
accreditato	6@Di=JI
accredito	1=Bj0BO
accru	[AIQ7EP
acct	a4:>b;,
acct ⏎	aGHLKDC
accu	T^H<N?<
accuson	BCPEcN?
accuson réception	BCPEcN?
accè	HS[ATE:
aceite	K<A=QE^
acequia	bG]G7JC
ach	<<dQ<K^
achat	W[F6MS5
achebe	RRRKV;C
achebe ⏎	W<J=XEY
acheté	<aJ@:X=
acheté le	FbHIDEG
achetée	7b<J:a6
achieng	a?F>EYG
achille	:IQF_FY
acht	LTHNaV9
acht weken	>ZLUXGI
acht wochen	URHL[L9
achter	PL<6[VF
achter de	GVGAR[6
achterberg	IhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>C^FV
achterstand	V^BI9NI
acknowledgement	=KL;aLb
acompt	R>=SYB=
acompte	]9;a7L:
acompte de	RGHY3VB
acompte reçu	bJLV3LF
acorn	R7APT;V
acorn nursery	??F<aD_
acqua	[QH=FGW
acque	QDJFYL@
acque del	QDJFYL@
acquedotto	B?CeN?S
acquedotto del	LGIdFD:
acquisto	a^D.5?]
acquitter	wCE@0G?
acquittée	)ZA3vA;
acre	YgF<;G9
acros	Y9G>;aQ
act .	U<IK^NI
act for	J;J=;_]
acta	@5A?WEh
acta de	<>HFWKa
acte	RLCV=VN
actif	T]PC=HH
action	@0@a]F]
action is	=F@AWIa
action need	9HLaUHC
action ⏎	=ELRBMc
activa	8L[D[IQ
active	]dF>FA/
activity	E@C<FQ^
activo	=]JI[MJ
activé	G3fGY@E
actual	Q>mR,DL
actual :	I<eJFLD
actual ¤	a?DJCNV
actual ⏎	a>VJ?Ka
actuel	D?aKGIY
actuelle	??aJ@JW
acuerdo	I?PN^JF
ad	M^J:GKO
ad adempiere	dJGJFNI
ada	Jf?E4HO
ada lovelace	@iAH7LB
add	sE>;0_:
add a	H>GT?aG
add ¤	f?A?K[7
addebitata	;=iJYMD
addebitato	/WEOgHB
addebiteremo	>FhJGF?
addebiti	7J;A[HX
addebito	7-a5u?4
addebito diretto	M<BB_ID
addebito il	>>dHQIF
addebito in	HJUAcF:
added	f?UW:AA
added .	fJMI=JF
added to	dC]S7H:
addition	HGM@JNc
additional	aAB9WC@
addres	,a2KI[_
addres .	<IFLaHU
addres :	TCGBLJa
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
adresse	T@XB[G=
adresser	I?aFFKM
adriatica	8EHU]IZ
adult	9i2]PK=
adult ⏎	6UHQXSO
advance	ZNa^?35
advance .	MFeKEL?
advance and	T>a[KM@
advance on	CcFEXJ8
advice	.QHx-:>
advice ⏎	%LLw+?G
advise	IaI?<HG
aert	BH;Oa>M
aert ⏎	EK<4^?P
aeschlimann	aRUB:M7
af	6dO2a/J
af .	NTO*S8U
af op	;g@;W>D
af te	b7P?TD<
af van	2[Q6ZJ<
af ⏎	7Y:>6D_
afbetalingsplan	dFCNEOJ
afdel	9NZRaJ;
affect	A97<>Ct
affect .	87D?BHo
affitto	eEN>2CH
afgegeven	DaFAKCG
afgelopen	KaOP=I=
afgeschreven	_?ICAIQ
afgeschreven .	bCFF4LT
afgesloten	[?=BLD]
afgesproken	IfGL:L7
afloop	TZTM@KF
afraid	?]a]7H3
afreken	K=GW[F4
african	ZKKS?NL
afschrijv	*;f>bAI
afschrijven	d;=<VF;
afschrijven .	_<?>XF<
afsluit	^DJFRJ;
afspraak	<ZGDaDP
after	cbJ87NF
after .	KQD<IRa
after april	KaTB;;S
after days	C6aaBJL
after december	XNIV>a1
after due	iJMD=NC
after easter	LTZJRG8
after february	Da?>?WV
after it	aSIFAME
after january	JJA7GfA
after march	a_63NU<
after that	Mg[;*@M
after the	U<YLNKO
after this	YHX>MQA
after which	OaJDQI;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9a
afterward	RSM96DV
afterward .	a?:>?=d
afvalkalender	@@A>R=b
afvalstoffenheff	KCE7cF=
ag	T>EAVGZ
ag ⏎	QN;M]PJ
again	RTH9O1a
again .	Pa[RJ@8
again before	8aLC[KI
again by	7<>VTGg
again for	PR]GAI>
again from	:9I=9Sj
again on	PXD:GHX
against invoice	9[KVWK?
against the	4XUGGMa
age	B?I7FTm
agence de	K?]aEZ=
agence du	;FS8Q>a
agencia	e>3[7CH
agencia tributaria	BKLdCL?
agency	PHCTQ6T
agency .	fEIEPL7
agency ⏎	JPHWS9K
agenda :	^XQMBL:
agent	NDFTNc5
agentur	@JQIMN]
agenzia	fCITFC4
agenzia delle	SHGb9K@
agenzia di	O?YCXKH
aggiornamento	?aD@>FT
agm	bBIGA9S
agm on	aP:NR@I
ago	@cUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;bFF@FQ
agre	RR6d2&T
agre .	-H@TQBf
agre to	FZIJP?U
agree	bE<MJPI
agreement	8hY<H2P
agreement .	^G[GEM@
agreement come	;fRG?K:
agreement has	E>aC^OE
agreement is	GYW>aJ2
agreement sign	9SEG@G_
agreement ⏎	?eH,24[
agréer madame	>TJITNY
agua	B3JgT<F
agua del	;KGhHIC
ah y	KSZGHD:
ahead	KFW;UFV
ahead .	9MWOVGU
ahead of	F4[<]E[
ahmed	C_DKDZ4
ahora	W8OAWJT
ahorro	;UDS'>f
ahorro ⏎	9aR=<FY
ahí	NVQAWB7
ai	FFR>X>Y
ai genitori	a=PERJ>
ai sensi	TIUL>MX
aid	@b:@YIJ
aid at	IoKKIC/
aide	>CEh6SP
aids	B_IEOV=
ailleur	@_NMLJC
ainsi	L:_MHWD
air	TRB8KLT
aircon	aXTH@K?
aire	I4M9YA^
airport	=LGIgGE
akela	dC=:Q=M
akkoord	MA>CXE[
akte	C]F<bH?
aktenzeichen	?@EaQDT
aktenzeichen ⏎	GBJ]OD9
aktiv	@aXA@@A
al %	JHLB<bD
al .	C7I[LXX
al :	]LJF4Ja
al aprile	^^IH;D7
al año	<<^AOHW
al banco	WVOAQF=
al betaald	cZ=O9LA
al cobro	=fT@FL8
al correo	N:eGHL=
al corriente	K8?BNEa
al de	MW>M4aT
al dicembre	?9FOSAc
al día	VC;AQJ]
al een	EAPJaLH
al febbraio	GXQ1)aO
al gennaio	JQGI?.a
al giorno	<bSHDKC
al giugno	GZKEaE0
al luglio	AbLGCI9
al maggio	8EaD<GX
al marzo	LLY>LKP
al mes	1eSO53F
al mese	,Lb].W&
al numero	3>WGdF3
al per	[>F;:C^
al più	K.Ta@BR
al vencimiento	@]XJ@L>
al ¤	A@@:J=g
al ⏎	WXGD,*b
alan	BQDW?F]
alarm	AjP-J2D
alarm monitor	IWRGHK;
alarm ⏎	ALVB=A]
alba	<XRJBIY
albacete	SSKU?X<
albert	VLDD]K>
alcun	4YG:RG^
alcuna	;ZBRPMZ
alder	eUJ</<T
aldou	^KYQ;@@
alert	?CGFXd<
algemene	XLOY=DJ
alguien	R5Pa8JU
alguna	;9_LZNT
all	+EBS[]W
all .	HI?M?0i
all at	ZVISW3,
all day	BRIHC@_
all in	V>]FBTI
all member	H?H<VG_
all of	?.TXTC^
all paid	4W@^R:@
all set	E9L>@If
all staff	8^<_<CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4]KKcMB
alle	=6P5USn
alle .	CWO8-8g
alle gute	?=JZ:Fa
alle in	A>GIXF^
alle ore	EKID>Gc
alle stesse	HAhMJL=
alleen	7>K5ZU_
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	fDI>>LE
allegato	z<@;3EH
allegato .	jKDI@JI
allein	CaKLHK<
allemaal	ZNEH@IW
allen	e8[?EH?
aller	>Rd:?JR
allgemeine	@LAA[GY
allo	RK<7Q?[
allo sportello	INL<SHZ
allocataire	TSAO:FU
allocation	:MG_;JV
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
almendro	^=KG4H_
almendro ⏎	X@PJAKX
almeno	I:nJHJK
almeno giorni	HKaNFMF
almost	4p:7]?4
aloi	aRR>2DL
along	OgPW0J+
along with	MaM]9I8
alor	]ZW<7B3
alpina	MNV@;Ga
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
also nicht	IO7^YNG
alt	8<C4n?:
alta	DaGL>IT
alta ⏎	LV8[MBK
altdorf	]IPSMH=
alten	0CTB?>f
alter	DQH>RJ[
altijd	M'Z=ABa
altiplano	EBYUYL>
alto	X=AMFJ[
altogether	j;XG:D<
altri	DK^IU9H
altri dodici	F=iNLM@
altri mesi	9Y_D9A9
altrimenti	]JO9PR<
altrimenti il	SO?@QZN
altro	;G_K]BE
altro .	9;FSaKZ
altro anno	=2wI;J8
alumna	JINWX=A
alumna :	XDFAVE;
alumno	m<J9DCC
alumno :	S?HBXHR
alway	HI[VA7Y
alway .	L0aSHA[
am	=S:ROAj
am :	>gFNE8C
am and	9AR;>Ao
am auf	EBHd?KC
am aus	K_DY>E>
am b	8nI;@I1
am bei	CTRFaMC
am dienstag	99VBD[X
am donnerstag	=QTHEJY
am ein	DCB=ZH^
am in	@<XIJLd
am ist	A7V?]JW
am markt	GPXD[@F
am mühlbach	WFJI@N[
am on	B]<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	VEY@U:J
am schalter	aBKB;FW
am see	JUP=^F8
am seine	IaFKGMA
am tag	:bYFEH9
am to	E1@G7Mp
am um	^M6M.DT
am und	aSOH>LD
am von	4-I2nGa
am ¤	OBK7aB[
am ⏎	G^:?RCT
amalgamat	W<D6a8N
ambulance	]MLCRL@
ambulatorio	a/67F<a
amend	<?dDDKZ
amende	FEUCX^8
amende forfaitaire	eHGJGI@
amende minorée	fIFJGF@
america	@]KCJWJ
america ⏎	KaMNML=
amica	SS?YQF;
amici	5aPE@WQ
amis	X9SZHA=
amm	_FFE>JT
amministratore	RDQ@?G]
amministrazione	G?ZD]LA
amount	GAIkWA;
amount .	aLLUANB
amount :	3SZ[L<X
amount by	qAKR3D>
amount due	OBFaLB@
amount is	;>Ga_H3
amount overdue	dNMJCLJ
amount owing	ZLM=OL?
amount payable	WaKPCI.
amount receiv	3IM=nK@
amount rs	XYKJNI<
amount will	9GIXeJ:
amount you	GIO:bLK
amount ¤	E?CaV:L
amount ⏎	b2@Y?LM
amparo	1a6WZAL
amrani	U[XT6H<
amrani ⏎	ZYRI>KD
amt	bIQX(V/
amt für	NTB_8>7
amtsgericht	a@HRNEG
an .	FGZYZ9?
an account	T[;;;[=
an alle	[YK:45L
an au	D?IKaNF
an das	I=YTYH8
an dem	U4ZRJHT
an den	H4BJ[Fa
an der	RXE=M5Q
an die	YV@;U9S
an dies	:DGHIcQ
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
an sie	7>Mj>C;
an uns	UYCDXD8
an ⏎	M:bENT9
analisi	@BNFYH^
anbei	bEM<KFD
anche	@[bBFMG
anche per	=4hB@GN
ancien	BRFA8Ic
ancora	jEB@X<:
ancora fino	@9GJfI<
and .	U/QRG<X
and addres	G>LEGHh
and after	>]XEE]6
and again	K;R>_?N
and all	?DPZ_7D
and am	CGQ??Df
and any	]I>YOHA
and april	]>@@/SX
and are	[NWPSD<
and as	?]]M@M:
and back	J>I>SYU
and benefit	;FHLJIb
and bring	CaNE4:Z
and by	P^IJET?
and can	X9DC?Hj
and collect	=0ZDaMT
and come	_BC7T>S
and content	>?W[ZK9
and cost	K=[UR=L
and december	Q-KHO7i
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
and i'd	AYYY=GG
and i'll	V.IgLX.
and i'm	mID>AF9
and if	Y6[A^=6
and includ	X^e08@+
and insurance	:VFECXY
and interest	f]Q67F1
and is	e>jT%8M
and it	X?LLVIP
and it'll	CGZRD_:
and it's	QbSQ8F4
and jan	cEM;6^@
and january	F->L1Vf
and june	83bFeL7
and keep	ILWE?a9
and last	Ed<GAML
and let	:_LYKGI
and look	X>SHHYI
and mail	RcEC;HF
and march	83O*SSu
and may	Y9WB@_G
and mr	aUC04:M
and mrs	?Z?OWRI
and must	HUG[J[4
and need	X2R6;@h
and never	kULC5I>
and night	WWLKKT:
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
and pm	>GTHIIb
and re	R=[F7TV
and remov	YJLHSG@
and renew	H0bMBKN
and reopen	;>YCVYa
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
and that	NCV=Y;Z
and that's	9bCTa9%
and then	VVT@S-H
and there	?AGKY@]
and there's	A;M?JRg
and this	M<FJdKH
and two	GYO?^B:
and we	VX]S>FA
and we'd	Tf>F>M9
and we'll	N;N@+uD
and we're	;>U^@Fa
and will	%:Vf[NZ
and would	f<ERFI>
and you'd	P[R@@AN
and you'll	>W[?-F_
and you're	IWZa/;A
and your	Vf14VDD
and ¤	_8j_;21
and ⏎	hHL;G:I
ander	bDZ2F;I
ander wordt	W@eDBL@
andere	RLK>[DJ
anderen	II8AaVT
andernfall	]V[=8A/
andernfall wird	OaTB>I9
andina	]DOX5IS
androhung	dKBLEOL
anfrage	I?aCBa6
angabe	ICDFKJa
angaben	C?9>RJb
angeben	eDIDLL<
angebot	"H4/,xN
angebot nr	.5C9:kZ
angebot ⏎	8AD?@g>
angekommen	MCITaC/
angekommen .	UH6WXF7
angela	@C[JUNV
angepasst	DPDY]I:
angler	AHKB;<a
anil	UTI<SAL
animal	]dG706I
animal servic	?eJGDEC
anja	QP?YVGF
anke	aY@X%?Q
ankündigung	cCFH@JW
anlage	aWJV<NF
anlagebetrag	4fW@<S7
anlas	LF[HYN=
anmeldung	>9]9T^O
ann	QJE>JAa
anna	<cIG@GB
anne	aSHK6BT
anne ⏎	XaLV<LA
anneke	?@@;X=c
anneli	ba-P@C?
anneli ⏎	O_BQS9@
anni e	IBdOJOJ
anni ⏎	HC[G?JZ
annika	IXE>A5^
annika ⏎	[YJT>DF
anniversary	S_LNJL>
anno	>:iAXQJ
anno .	I?jDTG1
anno a	OSTJ=Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LCX@Z
announc	U;B[EWK
annual	BLR6PEf
annual assessment	iLMIAL=
annual benefit	HFL?ILa
annual fee	f1G8YZ)
annual general	>OYDGL[
annual leave	@YBdBK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	QeSG><<
annual premium	RIZB7KX
annual rent	OaAFBKG
annual statement	4AF52Et
annual travel	AL9LAXY
annuale	VKg9<7+
annuel	RbS=M@3
annuelle	LGX1UOU
annuelle :	S5a7THS
annuelle ⏎	9=UG@Gd
annuity	6LMi?LJ
annulation	<:?VNR]
annuler	@RIAHaU
annuleren	W?IF.Bc
annullata	9A>?pH?
annullato	<:0ee?5
annulé	5/TadCM
annulée	G:=7bBN
annulée le	8LMIfNK
annulée ⏎	5KIGkKD
annuo	<RcDIIN
annuo ¤	<>bKUMJ
année !	?<VC?Gc
année .	J[YIQI3
année et	@NWMKMU
année ⏎	VC>VNKT
another	@an7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	WGQDaB8
another season	>aVLILB
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	eLGHGH?
anouk	VZKR<C7
anreise	FA=<U<b
anruf	<^[B?Y0
anrufen	F=ZHKKZ
ans	>[:a<QZ
ans .	;GN^YUJ
ans ⏎	@XI?1Na
anschlus	^VEFD[:
anselm	BYNU^B9
ansonsten	?AcFDa=
answer	BFLK2Ph
answer within	UP[LHL=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hK[J5E5
ante del	]HT["PH
anteil	R3Q8^8O
anteil ¤	K@=>e?=
anterior	]LO6LOI
anterior .	_BP@OJ=
anterior ¤	VFVASJ9
anterior ⏎	NKNE=N_
anticipación	NPcH=J7
anticipación .	SVRKGL@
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
any	9O><ToM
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
anybody	Co<R3<L
anyone	N8@MAiJ
anyone who	J2LS=aR
anyth	FD=QX?[
anyth .	".@?gBm
anyth and	E8@b9N^
anyway	I]QGAN>
anzahlung	i,5KKD"
anzahlung erhalten	aHJ=HB@
anzahlung ¤	WD?XX6;
anzahlung ⏎	L@HCbD@
ao	@FRd<LH
aoife	MP_TOD9
août	K]NQT=:
août ¤	PHFZIE>
aparte	I>OFaI:
apartment	CUW@LSK
apartment ⏎	MJ]F?FR
apellido	EbB?8DP
aperta	lE<@1BE
aperti	YMBM?^@
apertura	A@]EYW@
apk	2c9CECX
apologi	4FL^SG]
apotheek	R8HPUFD
apotheke	8F=c:[?
app .	NMUc8JB
appareil	8V^H=ER
appartement	cE7SQ;3
appeal	BE9"lMS
appeal .	MUG>IaN
appear	U,@5ZRY
appear on	_8O<aC4
appel	d@Q9PE@
appel de	jGA<KG0
appli	OaUBO]1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XY
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	,:D[5Mr
applicant :	7=Fa2>h
application	KP;M*Gh
application for	gHJ2FEE
apply	@URL8aK
apply .	4:cWNc@
apply again	^FC?BJV
apply for	SaVW04;
apply from	L:BBK[]
appoint	5:VHIFk
appoint my	;@KJJGh
appointment	=?C0"Ty
appointment .	B>KHDGe
appointment is	FEFJDHe
appointment on	B<LH9Kf
appointment ⏎	HDHLILa
approv	3=BvJTF
approv .	B6CTC[c
approv on	VQIW;IN
approv ¤	3AKjUB8
approv ⏎	6KGlP99
approval	I]DPPX8
approvato	I?B<PGb
approve	TOFA@Fa
appuntamento	CMKH<Ja
apr	NE7HJR]
apr .	5HHXSCY
apr jun	j?HAFI:
apr ¤	ZHIWEF<
apr ⏎	S[=6RKH
apre	=V_K@H<
apreciada	P@TY;MT
apremio	dHHJCLG
april	HORO=8c
april .	0XaQL:U
april :	+CF8pGc
april ;	a;IDEWF
april and	>;R0hZH
april at	K7]IMM]
april en	LXQKUL8
april if	8EVIDM_
april in	;0UDHZa
april to	:DAY<Ue
april your	@IZW1DW
april ¤	a4IQE9O
april ⏎	@SVO,;d
aprile	:VV5<Ma
aprile .	@ZVA/AQ
aprile e	MMaMGN@
aprile ⏎	GMQCU];
aprobada	NHQ@ZL?
aprovechamo	G@[OYOL
aprovechamo para	G@[OYOL
aprè	a[NV@G'
aprè .	@ARJ[IS
aprè la	dNQM?L@
aprè le	EoDIJ>&
apt	IRR?RKT
apt ⏎	K@LDRM]
aquarium	SGA;QHU
aquarium .	RII;DIV
aquí	WCS=EXO
aquí .	_Q@H?a:
aragón	<?RVULW
arbeid	XZ<BT4F
arbeit	FT:ONEZ
arbeiten	KP:BDFc
arbeitsprei	9eO4M9J
arbeitsvertrag	?i<?AHF
arcade	@OMZNaA
arch	L@EGRKa
are	VYI=>IY
are .	JBTNP=Z
are a	CO@;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XUAH6
are coming	>8YJIGf
are due	V2CR&4f
are entitl	4XKYCKZ
are free	3XLB=@_
are given	W@BB]CH
are giving	6OEHXKW
are going	;SFIIc;
are guarante	QZWOKI@
are hereby	d8KJ?JP
are in	N1La_C?
are includ	JQGA[W9
are kept	VVODB<R
are no	8Y88a7T
are not	HG]O_4J
are now	]>]EBFI
are on	Q']6T>b
are over	FcE?X=9
are paid	ZRD;Q@L
are payable	W;QU4?O
are protect	6_>@<@[
are ready	RNJ7T:Z
are requir	]OBW3?M
are review	FHaOXN;
are send	:;Sc?VJ
are still	LESL]W/
are the	<8Za@D^
are to	FFXh8BA
are up	Si?LCJ8
are you	8VCG=b<
are your	YCY=MIR
are ¤	h=>1^J+
area	=DUV2_^
aren't	M]@CX>G
arequipa de	;KYGYMN
arequipa ⏎	[VKG1EN
around	9GIETHd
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
arrendamiento	?[TJRL7
arrendamiento de	BQXLTM@
arrendatario	AUSMWN@
arrest	@>HFEbV
arriba	HaLH7UJ
arriendo	FgRA8G-
arriv	8?Hca"Q
arriv by	W8DO2C]
arriv on	,P8Pf2H
arriva	9H[eI??
arrival	D2CW/6m
arrivare	];MB6DV
arrivata	V7MQUX4
arrivato	KQ:PYHQ
arrive by	Q8Cb6>B
arrive à	;cN?<FO
arrivera	C[O]@M>
arriverà	B;G^TJX
arrivo	J;:NL<g
arrivé	E9GY[GQ
arrivée	5MHHOUZ
arrêt	O6^HFB[
arrêter	M9oM7>5
arrêté	MDHD?Lc
arrêté au	MDHD?Lc
art	PMWF?BV
article	TQRB=FS
artigiani	C=RRGBa
artigiani ⏎	OME@:G^
artikel	HRQR=]7
artisan	GE[IVU?
artículo	?TWLRKB
as	Y3FDg<Y
as a	D;NUfGF
as agre	PV=WA>K
as alway	F)baECX
as at	B;F,1Bs
as before	J%>7l9Y
as ever	A=[LHFb
as it	Q,OYO:[
as last	S[@H^H4
as long	>NW:W5_
as much	?aIGBEQ
as normal	=;E@KJi
as of	TAW7aX;
as on	D<LC^LQ
as per	[OU7V>B
as request	J1>:oF7
as soon	QFXE<YN
as the	aQNY;Y0
as they	?>CA@Dj
as usual	R1>NK?i
as we	QZSQ->R
as well	J3abJX<
as you	H9FOhLM
as you've	JBAHdG=
as ⏎	hCJ7+FU
asamblea	IBLF=Kc
asbl	_IVY3M?
ascensor	Y+M5Z>W
ascensor .	[JJI@MU
asegurado	>QcTTE9
asegurado :	F<VXZLC
aseguradora	FcBOVD6
ash	bEKD7PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDSBK<
aside	B4BSST^
asilo	P@FD[BC
asilo nido	P@FD[BC
asistencia	:[X?XI?
ask	aXMT>H:
ask at	H]CUVE>
ask for	rNMF#H8
ask the	RZEY@I:
ask us	L=QVJ<Y
asked	B7J;l*b
asked .	PO?KWBJ
asked for	F-<Fd7b
asked to	OPaCc@)
asked us	TM49RBY
asked you	=CF8gJY
asking	+Aa:l8S
asking for	9KA?h?N
asks	RcWL38D
asks for	U]YF;E?
asociación	b;XE7HR
asociación de	eAPH9KM
aspettiamo	E8RAHEb
assembly	?>WHaTX
assemblée	Y>ZG>JJ
assemblée générale	YA[G>JG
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
assicurazioni	LYDZF=G
assicurazioni monviso	a6@DWJG
assicurazioni san	DaMZ?IC
assicurazioni ⏎	I^AE<JY
assistance	=gISC?L
assistant	JQC[?IQ
assistenza	FaTKCR7
association	H7RJhHH
association ⏎	VCQM[:@
assunta	RGGY<IN
assur	8Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMN
assuranc	ISNYKU4
assuranc ⏎	[^AG6H>
assureur	Te=CND7
assuré	=da?RE3
assuré :	?aRCVJ?
asunto	CUSEd?"
asunto :	?VTFe?"
así	?SPY_=&
así que	?a>PfA2
at	MMFC:Tj
at %	Zf8HKL-
at .	S9I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	JH;?^LT
at am	JE?36Hm
at any	cR50?QX
at december	=SX9ADb
at home	IDL:=Og
at it	VJL]>HG
at least	P=hEALQ
at maturity	UHW[=I<
at midnight	9bCND^9
at mine	3TWAAEf
at no	K;R<Si?
at noon	SYP=LY=
at once	V;A]P@>
at our	NaOS(a:
at p	SEDH;YX
at pm	@HT,]0]
at present	2aA=S?a
at reception	bYGF9T3
at sharp	M@HHJC_
at this	A4>Fa^T
at work	BnIYE@,
at your	PG7[L7X
at ¤	U=z7CBE
at ⏎	:/LVQAi
atelier	U^X5><C
atención a	L<VNXOW
atención al	MaNSMI5
atla	O6IU[4?
atla des	MDK3]CS
atm	:DDD?Ii
att	a5I9V>?
attach	cOINI93
attach .	k<E4GC5
attend	I53^DMa
attend .	?>I>LDd
attendance	C8G@IFj
attendiamo	gFM@:LG
attendiamo il	gFM@:LG
attendu	a6;8K>a
attention	9Ja?8dK
attest	I[C>ZC:
attestation	)j?J+:Z
attestation d'assurance	=^JH@FP
attestation de	<K@R<Fb
attestato	=l>B@E7
attestazione	6TNFiB;
attiva	WXO;CU2
attiva dal	K]UHBE@
attivazione	H;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f<C5N;H
attract a	]IJCXB:
au	HOMP4Ra
au .	c4LLNRI
au avril	TB?JYWN
au bureau	PEF?WER
au comptoir	l>UF8I=
au delà	jc;@5A3
au dos	YQVF:FR
au décembre	M[9a0;O
au er	A7YG<X_
au février	:@J12h^
au guichet	WeIB<C/
au janvier	^BVEMN<
au lieu	5VIPLaL
au mars	C4Y8^AW
au moin	SRcKCL:
au même	==PEYJY
au plus	UIWX2HE
au tarif	DTSMWK?
au taux	X@^NDNH
au titre	@VLH^JB
au ¤	@=><8Cj
au à	=]WIELI
au ⏎	@WFLC>b
aubin	cEGFDLQ
aubry	IOFBW[?
auch	aEQ?EAT
auch .	:G?Z?La
auch im	@;iG?K>
auction	NKNX=XF
auction on	M>H[:EW
aucun	>_/7[JV
aucune	JA>ZWHQ
aucune démarche	IA<aOEU
auf	SNHk:Z+
auf .	BPR>]BP
auf das	g>M_(E/
auf dem	eKFMK8>
auf der	[VKDNK5
auf die	SXFVCK?
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	%^;m/@:
auf ihre	XQLN:Z2
auf ihrem	8<?j=X=
auf ihren	B@@US]P
auf sie	^8S=A^:
auf unbestimmte	M9_KWKC
auf unser	nGE@>JC
auf unserem	oH;B;KH
auf ¤	DQcW=J4
auf ⏎	N:B^JGJ
aufbewahren	8_ABOA]
aufenthaltserlaubni	@o=JII7
aufforderung	a@@E8J]
aufgehoben	B=E@TMc
aufhören	NUXG:HN
aufschiebende	dLLM<OJ
aufschiebende wirkung	dLLM<OJ
auftrag	PCSM8YS
auftrag ⏎	VU?9;?W
auftraggeber	WHGE<KZ
auftraggeber :	WHGE<KZ
aufzug	OURD=DR
aug	?ZI6>8^
auguri	3HSBP^O
august	<DBBV+s
august .	.HNNX6c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	]@aK@K=
august ⏎	D?=>@<r
augustu	P6V[6<U
augustu ¤	KAI^=FB
aula	N7B7CBk
aumento	H@ZVEKQ
aunt	3MS]4;_
auntie	U_I7K7F
auparavant votre	JBgOIMA
auprè	[IVINM=
auprè de	YJVJOM>
aura	>HX[Q8O
aura lieu	T?TFW;Q
aurora	=>K<E_]
aus	K]FVQL>
aus .	Ka8]=<N
aus :	9DIk;J?
aus dem	G1a:NBY
aus den	VZNLBN<
aus der	UCX/ZAK
aus und	DJYJaM=
ausgabe	9Xe9NE9
ausgeglichen	QB98fG8
ausgeglichen .	YDE>ZL;
ausgenommen	H^ECNP>
ausgestellt	4m8768J
ausgestellt :	EjDGED7
ausgestellt ⏎	GbHJIE?
ausgleich	n>C2MB4
aushang	@^:N:>X
auslagen	gLJKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDLJL=
australia	7POW?ZM
australia day	B=QFFaO
austritt	2KhBODQ
auswei	EZPQ,8M
auszahlung	"=.~"P"
auszahlung ⏎	8T>e@C;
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
auto renewal	52iB]60
auto ⏎	GZ6V<FX
autohau	Oj61J9>
autolettura	VFBI=FZ
autolinee	U]DF<C?
automatic	9ZE=aNN
automatic renewal	?b5H7H[
automatically	Q<kPH?E
automatically .	XTZ?>AM
automatically for	?=iOKNI
automatically on	H>[F^I4
automatically unles	RAaNGOG
automatico	08pRZC/
automatico .	B[VFZL;
automatico ⏎	G?aKGHH
automatique	H7bBaF8
automatiquement	>DAZ1Ei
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
autopay	/N4"|,U
autopay is	SCG?[C:
autopay schedul	-ELAs8>
autorización	C^A6ZMQ
autoscuola	H]HHWM>
autr	N:RHaVG
autre	_dAD7F/
autre avis	fCHKDNB
autumn	GLT]P9I
autumn term	[>?W/DP
autónomo	DW:QWHW
aux	4GMXHKh
aux frai	gCV7FFC
aux même	>7XEBLc
aux parent	@ATI]HQ
außer	<4NA<El
av	VS8M2B]
av .	fX=A.GV
av ⏎	>KMd=I@
available	VZB3]G7
avant	V@UK'aV
avant .	=_=GaCS
avant l'échéance	V:bNIL=
avant la	J=jJ>K=
avant le	Z=TR"aU
avant son	RaIOKKG
avanti	NEjG1G5
ave	TTBIB?S
avec la	NZ9EWZ:
avec le	e_;71;P
avec les	HPM=@[S
avec nos	2X]IRJA
avec nous	@?aJaI>
avec un	VS^JCG7
avec une	=SY=VGU
avec votre	=d6Y>R3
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
avis d'échéance	jQQ8?H2
avis de	Z8WK=FV
avis des	gMML>OI
avis ⏎	I?BDBDa
avisa	MQMW;LT
avisando	W<bMHN@
avisando con	W<bMHN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Y+P5RKa
aviso a	ABAEBEe
aviso de	X>^BSAE
avoid	M=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	SFLVS=,
avoir n	5AJeNG<
avon	>Q4SKAf
avon bien	BU;ORJS
avril	JLZX1KV
avril et	;aEXTSN
avril ⏎	aR^9,UE
avrà	TPRHPI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G=SIEDb
avvisare	2Y_C<DP
avvisi	NR;>;<e
avviso	e@@-R;T
avviso del	aTOG;HA
avviso di	^/L:TDX
avviso ⏎	Q@BHEH_
avíseno	53jCEDR
award	"U<y@JH
award you	3?LeX@J
award ⏎	;BLdCLN
away	LF;5O[^
away .	MY3MOFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM>KJ
ayuda	CPJ_7=Q
ayuntamiento	OU:XJ@N
ayuntamiento de	OV:XK?J
az	Ve:EMB0
az .	Ld=7WD2
az sint	ZIHW>NG
azienda	a8@40=c
azienda sanitaria	TCEH@IZ
azul	J:a?YHN
azul ⏎	>CaD_L@
aïssatou	UTNS?KB
año	N;kNGBE
año !	?UJYZHC
año .	ILdRJE:
año más	EFhJDK7
año salvo	SA>JRLd
año y	SVRL@MH
año ⏎	P7_TRE5
años	>aKEMZM
años de	SQCKSX>
años ⏎	:[SDH]J
b	S^:>DA_
b .	GSH9ZHQ
b :	KIE4I6c
b b	=ZREXU7
b be	FcLILN>
b c	UeBGBG8
b f	:KI?_JY
b is	TNEYVF7
b v	=QR^HJN
b ¤	i8IV5@8
b ⏎	WQ;OG9[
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
bag	(VFU][5
baggage	:@IY@Sa
bagno	FVP:3_O
bags	M=6Q+Vb
bahnhofstrasse	Q8G@YCV
bail	<i[:(=B
bail .	CcKLEL?
bail du	=AkIHM;
bail en	B]MNLL<
bail ⏎	@XXKGIJ
bailiff	VVIG>Z<
bailleur	IiB<IC9
bain	UPA=FVR
baja	E9cQW>F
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
balance	KQ?/a=V
balance .	4MEFg4V
balance :	6aC6r9%
balance at	RZQ@;CY
balance by	fFLCJI=
balance due	nAH2:EL
balance for	dMOK@ME
balance forward	8BWCVC]
balance in	T;GEJJa
balance is	_6BI]B.
balance nil	:GOEjO>
balance of	hOJ?@Q*
balance on	7FD.T;k
balance owing	gNLKEN?
balance to	aJM>ZH:
balance ¤	S4CJGDa
balance ⏎	S1D"ACo
balcony	]BII=[A
bald	J_EDWI;
balie	MXD9U=N
balie .	UaRFBJ?
ball	]8KD7Ac
ballarat	GHP?G^Q
ballot	>0E94?r
banca	?8GCSQj
banca del	;?W;KFc
banca delle	9=ECaK]
banca popolare	:Z=AJG_
bancaire	<YFWZA6
bancaria	N:[;aF:
bancaria ⏎	;KMDiNG
bancario	gNNM;ON
banco	aQGC?:R
banco del	=dX?;E<
banco el	OcXC=GH
banco nos	aD9C[MC
bancomat	2AK=nFJ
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
bank ltd	=@NNVIa
bank on	m.FAMA1
bank sent	kACA;HD
bank terrace	XWJB>X=
bank transfer	X:B^IR*
bank will	^;D63c7
bank ⏎	(_EN;^_
bankomat	=CK=dGR
banksia	JBIJaC<
bankverbindung	a@:@SB;
banque	PQ<;G;a
banque du	H=DA<If
baobab	_KCHR?7
bar	CLEEv88
bar .	O;JH<B]
bar bezahlt	9]LA_MA
bar erhalten	+>J5uC@
bar ⏎	:TTAd;G
barca	M]QD<A4
barcode	UAHLIb@
bari	M@Sa2=X
bari ⏎	W>Ya<D9
barn	TX;*>aF
barn ⏎	I?KB[XO
barra	UAP[?JB
barrier	CaFDX?M
barrio	?TNFZIL
barrière	D]PJGH@
base	c9ON%I[
base ⏎	T8PS;DN
based	^<X9:I^
basi	UJU@PVD
basic	3PLk"9S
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
bath	HZP=VGH
batteri	Ua>F;?K
batterie	CY>LSFZ
battery	SMP46UU
bay	PMQCO6T
bay ⏎	@F]GPHV
baz	a@J@NS8
baño	JCF8Md9
bb	@FGE]IL
bd	8LCBU?]
be	RY:ZHGQ
be .	F>IWMLU
be a	JaBN:?P
be able	Wa=@7S>
be accept	aNMHKL@
be added	QEKaCL?
be announc	U;B[EWK
be at	>8PZ;9j
be auto	<LUIbLB
be back	M1@UU9c
be bill	Q]X3;BQ
be cancell	vQ.0%EC
be carri	BXD>@E[
be charg	>Oc&e8>
be claim	FSG=gL<
be clear	jFLA>GA
be clos	K;WFPD_
be collect	J4VXZ:S
be credit	E/EcI>R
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
be issu	DVQaHB8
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
be out	4QC857k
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
be taken	FKO+kBK
be test	KaKNNK?
be the	JTWC=KS
be there	55FaVB]
be used	%j74NET
be with	M"^bF,S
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
beantworten	NG7KdNE
bear	XHE48]N
beat	A6W@eUB
beatriz	]aB?OE6
because	J]XaMI%
because it	[IFDRI?
because of	;NEg.[C
because the	[e=EI=0
because you	94VWgFQ
because your	Ke@^0B0
beck	S]GEXG?
becom	=bUR7X>
become	LSGH=VR
bed	MRIZ4SM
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
bedrag over	ZJD_<KG
bedrag rond	RcH9@MI
bedrag staat	DFGe9LF
bedrag uiterlijk	[EEZ6JC
bedrag van	YCVWHM=
bedrag voor	eCUB9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5>[d94
bedrag ⏎	T:J[TB6
bedragen	HMPL;Ha
bedroom	;9==Ffa
bee	H@[GKD]
been	IW1GeRC
been .	eGHB6DQ
been a	:F>P[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	J<K0a@[
been grant	CjKY;K4
been in	a9CF_D5
been made	Y=FDQ@S
been offer	T9LF?Ae
been on	ZaQJFI;
been paid	_I?SN?A
been paying	BfJS<@A
been receiv	c=a;4a/
been renew	OI5>VCb
been select	BHNAFe?
been taken	5CI^[EX
been told	GMF>ZGW
been withdrawn	;BMZcI2
beenden	]5]J=J@
beendet	?AA?jG5
bees	ZGN[;EK
beffroi	M=FB^H=
beffroi ⏎	M=FB^H=
before	^PN;;f:
before .	S,;OcJ]
before and	=8@Bbd9
before april	C;<1U<o
before december	Ob?<CPE
before departure	>EM@iFA
before feb	DNY@>ZE
before february	M/LJ?t8
before i	mQA?45:
before it	A_T@WU&
before jan	_CBP?TO
before january	O@[I=^J
before june	F_TF=D;
before march	OUWB*Y>
before midnight	CKJ@Qd=
before or	PNB?EVQ
before september	ABfYBJ8
before th	O?_KDKO
before that	8vI:P:"
before the	[HZ;9RM
before then	]o"-77Q
before to	VBE>>TZ
before we	N;TaNQ+
before you	k-MBQ3P
before your	>TaQ_D-
before ⏎	^X?@1XB
beforehand	C_]KT4C
beforehand .	@Ka;bAR
befreit	SDG<aG=
befristet	.v465@A
began	DaMNG:Q
began on	6TNW6@a
begin	RE3LMLY
begin .	X5=aYB@
begin :	O[D;9HQ
begin february	f>WA=>A
begin march	WTIY?B?
begin on	-?AP0_j
beginn	QQS;B1[
beginn :	XA5N9Ab
beginn balance	:EJ?=Lh
beginn uhr	?dVHEF1
beginn ⏎	9TdBSG:
beginnen	OFE@SJZ
beginner	LT?PNQL
beginnt	FR?HQQ[
beginnt am	<^=>BUZ
beginsaldo	W8?9<;]
beginsaldo ⏎	W8?9<;]
begint	SARE:ZO
begint op	A@VKD]L
begleichen	r;K()?T
begleichen sie	wFB55G4
beglichen	D]4FfD%
beglichen .	5N<?kJ7
begonnen	<8eGKHV
begun	)TSXa94
behalten	,]RNSDR
behalve	I>XKYLN
behandel	E;M>a@U
behandlung	T=>N[FH
behind	dM9?>UI
behind .	g9E@MH=
behind the	><=QL_[
behouden	?>mNAOA
bei .	TObL7GM
bei allen	aDXGEM=
bei der	=FBjRCC
bei ihrer	?JKBeLB
bei mir	R^9N8IW
bei uns	ZLKJQ=L
bei zahlung	pEIE6CE
bei zahlungsverzug	eJ>OFOM
beide	8MUMfHE
beiliegendem	oF=D=JC
beiliegenden	a[EC>J<
beim	Q]QC3BU
being	UVQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	ZHO+Y>D
beitrag für	fT;GNG=
beitrag von	hDHI<KG
beitrag ¤	JVT>VE@
beitragsnummer	Z@E9ZD9
beitragsnummer ⏎	eCJ<QE:
beitragsrechnung	_??ASI@
beitragsservice	]CJ=ZF:
beiträge	VAV1TEO
bekannt	MVAVVK<
bekannt gegeben	PEEUZM@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	a@@ERL>
bekommen	KHFf*0Q
bekommen sie	5N<aB@^
bel ons	Yc;MAW5
belastingdienst	bBKS8ME
belastingen	M@N8aC9
belastingen ⏎	PCF:[C@
belastingkantoor	O@Fd/D=
belastingkantoor oost	KAI^=FB
belastung	>7R@p95
beleg	N,CDZH[
belege	Q<<MIC_
believe	R^LVCH3
believe it's	EaIMMJ<
belkacem	@a=G>IT
bell	KY?PF4[
bell fête	aWMMDN@
bell ⏎	JUG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	BJIaPH<
bellinzona ⏎	BJIaPH<
belong	UXIMKG?
belong to	TXJNKG@
below	L?XGHaQ
below .	URR5Ba3
below and	O<LAFCf
ben	W0QWARN
benali	aAZ>4?Z
benali ⏎	]O^=?F9
bene	B[US5Z.
beneficiario	QL=ISN]
beneficiary	9IIa=D]
beneficiary :	KLJBBJa
benefit	8H/lF-Z
benefit statement	BDKJGLb
benefit was	cFNP7M8
benefit ¤	5:En9@N
benefit ⏎	Q?DX0Ga
benhaddou	Kb@FDEB
bent	[B4>YRV
bent .	RO>S<K^
bent u	WGE>RE[
benötigen	=D]@@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lN;5:BM
berechnen .	]T@9?FR
berechnen wir	gDECBID
berechnet	TAC@KCa
berechnet .	]ADH0Gb
bereit	IE?I_ZE
bereken	aJLJALE
berg	KMKDaDG
bergen	?BaCAM]
bergsig	jI>:58O
bericht	DRY?XHF
bernasconi	_SM?LF7
bernasconi ⏎	SMQFWL=
bernd	AbXG?H9
beroep	[EJBUK@
bert	JKE?SaH
berth	TJa,U6B
berth c	^<[@KD7
berth licence	OTaI<GJ
berth ⏎	N]FDWJ3
berücksichtigt	UCHW9FX
berücksichtigt .	UEJR>FY
bescheid	^4PeA<=
bescheid .	C=O9VEa
bescheid für	aDFQHH@
bescheid vom	LCF^QF:
bescheid über	LEGh=H8
bescheinigung	5EGM9Ei
beschikk	GBDRaH=
beschlossen	k?FO5@2
beschlossen .	eGFJ@D=
beschwerden	BGHMaOK
besluit	;b=?aHK
beso	X1G;S>a
besoin	XIaQ:DA
besoin de	Y?^UBG;
besprochen	RHPZ;IC
best	ES@aE=U
best wish	4UEXGF^
beste	:WGKX@[
beste bewoner	<9@@<a_
beste klant	IUXFSK=
beste lezer	S>I=^E6
beste meneer	=b:R>Ba
beste mevrouw	EYLZC@O
beste ouder	T3V?GC[
beste wensen	9UXJFLP
besteht	HKaCVH4
besteld	95Hp.<C
bestell	H67cU;@
bestellen	2EB5=k]
bestellen sie	?J:;Dm:
bestellt	I>Wo,9/
bestellt ⏎	?BFe?C9
bestellung	D8:WF<e
bestellung ⏎	NIK;>F^
besten	]7LATH2
besten dank	UBTFSJ;
bestuur	V:cFCIG
bestätigen	4K11dBZ
bestätigung	DS@FaG;
betaal	~8Y'#;0
betaal je	LHe>J@:
betaal uiterlijk	eJLBCLH
betaald	UP*kE1@
betaald .	WB5ZFAW
betaald met	/:?Zf@2
betaald op	ML>j1A4
betaald ¤	XXHZ1H9
betaaldatum	Q.=UR6P
betaaldatum ⏎	]EHULG8
betaalde	;QBPJ=a
betaalde termijnen	8KIcXKH
betaalt	]MC"W?W
betaalt in	lKMB5KI
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3;
betaalwijze	2GJGnKL
betaalwijze automatische	4IKKkKN
betal	a:G:ZK"
betal :	W59YaE:
betal uit	eKEMDNH
betal van	;aAC_K?
betal ⏎	gDHGAKF
betala	iCH5:AA
betalen	o%<"a>/
betalen .	W<ICYHK
betalen :	jDD1EJD
betalen ?	aJIKBKJ
betalen binnen	O@Q@SGX
betalen door	FEH7bIW
betalen in	dLNH=MN
betalen op	_HM9KJG
betalen tegen	^LI=JG?
betalen uiterlijk	KEB?aAA
betalen voor	<?C7mA?
betalen vóór	f;C8E68
betalen ¤	bHNCFAD
betalen ⏎	K?EBaEC
betalingskenmerk	aJH?QMH
beth	[SC::5a
beto	[?>>VGP
betrachten	WED=aGD
betrachten sie	VEE=aGD
betrag	V>CLf@/
betrag :	MBETVE>
betrag am	5@SeQI<
betrag bis	fGHW3J9
betrag chf	V[?DLKF
betrag dankend	PDM@ZGD
betrag eur	ZCI@MHL
betrag ist	lD@9=L?
betrag nicht	cLMMBOJ
betrag von	UBDE]E;
betrag wird	/?NLpG9
betrag zu	dKJH>MH
betrag ¤	<ED8e[A
betrag ⏎	]@EIHHP
betreff	IJP7e=?
betreff :	IJP7e=?
betreft	HEOMW;O
betreft :	ICP<[;R
betrieb	FKIV)4a
betriebskostenabrechnung	J=KaRC3
betriebskostenabrechnung ⏎	MADaTD8
betrifft	O4TR_J8
betrifft :	^9WUAL@
beträge	L??KdI<
beträge von	>GK>cJE
beträgt	^H9ZZA"
beträgt ¤	RW:ZTG5
better	O]WIE3M
between	56DX"Qy
between am	9BS;>An
between and	I"UQF5m
between february	4I:?>Qe
between january	59J=>Xe
between march	G@J[C[C
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	I<K9W;_
bevalt het	?_RDEDE
bevor	_BS@@IL
bewaar	5XFNaAI
bewaar dit	>aHQVGB
bewij	9n;:M79
bewilligung	:cN_8F1
bewohnerparkauswei	Bi<HFA9
bewoner	?P46>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	r:G)>X4
bezahlen .	eLMF?NA
bezahlt	HSG[Y;:
bezahlt am	YRH6JEJ
bezahlt mit	1FMbXIA
bezahlt ⏎	^[M7=GO
bezirk	@OYXDHU
bezirksschornsteinfeger	WEED8Hb
bezoek	N]OBBF@
bezorg	KLNRX>H
bezorgd	^FFW>DL
bezorgd .	aMKNFNK
bezorgen	EQaFGD=
bezwaar	G:LJaDO
bezwaar maken	Z>CIMIZ
beëindigd	aDACULH
bianca	EUU?UGL
biblioteca	@2(E:3|
biblioteca civica	O>EOII]
biblioteca municipal	8JAAADf
bibliotheek	CTE@G8d
bibliothèque	JY=?<O[
bici	VJ<IVKT
bicycle	4LASXCY
bien	SGLL[;J
bien .	g8U92EP
bien reçu	<U9UXJH
bien vouloir	mFBG7LB
bientôt	BUW=UU>
bientôt sur	PMTJXH?
bientôt ⏎	D9RIVWU
bienvenue	L:>@=Za
big	FT:FMVM
biglietto	:@DS=@g
bij	OI;9GTj
bij .	cQO?6JL
bij de	^f9.NN7
bij een	bSEMDND
bij het	HQP>IVQ
bij laattijdige	ZIWL<NH
bij ons	JKG9QS^
bij onze	>ZMKD]:
bij te	k<>;,XV
bijdrage	aJG?P:I
bijlage	MWYNBO>
bijna	CV[87>P
bijna op	EaPKHI?
bike	8a;IaIO
bilbao	DTP=_D@
bill	N@KO[GJ
bill .	IJD?[RP
bill :	E^;RT=P
bill date	j==)GEM
bill for	c:[7UM*
bill from	T@I@_G7
bill is	T7B-SD[
bill no	@>I;nKJ
bill number	jILG8LH
bill of	34AY_VU
bill period	[HN>KML
bill to	T0Q+TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XN7Ga
bill ⏎	B0Of*:o
biller	eJMJBMH
billet	OBAIK<a
bin	@D;>f8_
bin .	6XBXeK9
binnen	i=HO<OK
binnen acht	XFPY?MD
binnen dagen	PMM@LZL
binnen de	X>SHWLD
binnen drie	L<aRUF;
binnen eine	gGS?>GA
binnen is	fJWE5LD
binnen maanden	U@HLZMH
binnen tagen	hQP:CT5
binnen twee	JKSS;HV
binnen werkdagen	OIK]>MF
binnen zes	>>[E]MV
binnen zijn	V2U?4XY
binnen zwei	ZFWXDF;
bins	f9H:E8Z
bins will	X@JETJC
biology	ADOIIMc
birch	VEM@B^5
birchmount	XBH:[GS
bird	9+PN@mK
birth	GUIA:Gb
birth :	<TKGDG[
birth certificate	a8MHCF[
birthday	SaP23LK
bis	PSXB.WS
bis .	QLL>6V]
bis :	QgM[.'9
bis beantragen	JSaAB=6
bis bei	[9S=SG6
bis dahin	fIB<UFG
bis danach	@PE4?7g
bis einschließlich	SY]S4E9
bis ende	gGN?NB?
bis freitag	h2aL<E?
bis im	b6YA>BR
bis längsten	iLDCBLF
bis mit	TVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI<HK
bis spätesten	MCLaCOG
bis uhr	<GQACPc
bis und	LTaLFK8
bis zeit	]?BC9La
bis zu	46??AlI
bis zum	O@XF:]J
bis zur	VJFE?Ja
bis ⏎	4kP)KGZ
biscuit	?aJ,^JJ
biscuit .	G;JIEX]
biscuit beagle	QcLK=J<
biscuit's	HDKBi@7
bise	ZCST59M
bise ⏎	[=RABGW
bisher	=-C_MXU
bisher ¤	<CW]NEC
bisogno	RdKE5J5
bisogno di	<k@JCM;
bist	5YVE]H7
bit	BXOTT7K
bit of	@[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	ZT?->Hg
bitte an	CbMUAM<
bitte begleichen	lGMI=LA
bitte bis	aEN"=9Z
bitte den	;hII=NG
bitte denken	a@_J<M?
bitte nicht	2;I<wEH
bitte schriftlich	A8aXIMN
bitte selbst	iLLI;NA
bitte sorgen	W@CB>Ka
bitte zahlen	X5E&=]T
bitte zum	iJL?CJ9
bitte überweisen	m;=0UD1
bitten	e5>+O?T
bitten sie	lEH9@K=
bitten um	W9A8MAZ
bizum	p+7RB<4
bizum ante	g>B=CBA
bj	EcC:S9;
bl	KBKV<DX
bl ⏎	IBKV=DX
black	MGLH?8f
blad	UHE?8Gb
blanc	F>DGV7_
blanca	?=DbPEQ
blanco	:@Z=N[X
blanket	ASLV_H8
blatt	6[G?6G_
blaue	>^ZJBJ:
blauwe	[YRGCH@
blazer	UCJU8[@
bleiben	<SHPD9a
bleiben sie	@ZRUPE=
bleibt	W"lL:AZ
bleibt bis	LBSB:G_
bleibt die	G=PEXJX
bles	H4F0_c6
bles you	I8K8Ya@
bless	7AE<TeP
bleue	Z<D8QCT
blick	?PNM]NF
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GV7EUZO
blijven	:gE=M=K
bloccato	HZT>KZ4
block	TKI7YSL
blood	>LA7.7q
blood pressure	SVKI=KT
blood test	F;JHIKb
bloqué	X;aK<LV
blowout	>AE@Cg=
blue	ONKRL;S
blue badge	8N@<]Da
bluff	?VJF?[R
board	MD5JFV[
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
boeken	@@@:hX;
boekhandel	?ILTaEC
boer	BMHV9WW
boete	S_:1[?-
bogotá	SMGMN@U
bogotá d	LOPX>JS
bogotá ⏎	ZQE@SE9
boiler	?aL4H@V
boiler service	HjD=UH-
boiler ⏎	[GFI;QS
bois	aA>ZIW3
boleta	C8?[_;F
boletín	?>VFVIb
bolletta	Q.>U[@D
bolletta di	FFSa?LG
bolletta n	UB@B]FA
bollette	VLC^:LC
bollettino	v)Q;;BD
bollettino allegato	r??G1GF
bollo	[JQ>KDH
bollo ¤	gHJDGHG
bologna	7XPEAGa
bolzano	KZ?Xa86
bolzano ⏎	VTBZS99
bon	H@:MOk@
bon .	??G@YZQ
bon de	PR>_"NE
bon pour	E>CICcK
bon à	FRFP<^B
bon ⏎	H>D,gN6
bond	BYDf7MF
bond matur	8^XWBE7
bonifica	eHLE@JD
bonificación	aRUF8JF
bonifico	f+Ac,7S
bonifico a	S>Da9EO
bonifico entro	VHCa*EG
bonifico ⏎	_CKX;G<
bonjour	@bIVG/N
bonjour m	P_?Y=CQ
bonjour madame	HY7RZ?O
bonjour mme	J<HB;Tb
bonjour monsieur	5S_T/C]
bonjour ⏎	3[FN]?R
bonne	I>NQ-Lg
bonne année	Q>QP9A]
bono	9g4HP<?
bonu	E2GgIUa
book	EF(8TaY
book .	_J<I98e
book :	dAJBCEH
book a	6ZIC;g:
book before	4:?DAiT
book by	(V@4?x.
book for	ZJ>UK(T
book on	ja<N1:6
book the	UT=H9[G
book with	A7UF@Pd
book ⏎	@MADS1d
booking	<cABWa8
bookkeep	aSH<OIC
booster	W-Z7DUY
boot	KR@U2Y[
booth	aMRECR:
borg	_a9S9H9
borgo	JKGZE>T
borgo ⏎	@TJ]>IQ
born	=9?^3Oi
born may	7@HFU][
born on	A;OIENh
born ⏎	FMD[7EY
borough	BQDR^>M
borough council	N@KRSKR
borrow	NL62^MM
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
bouge	SXBE@CV
bought	C~-"/5H
boulangerie	2[L<BU]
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
box :	RKQ5d@7
box is	:NZ@bE4
box m	GWa?EH=
box office	UGXU>[=
box ⏎	U?c9NTD
boxe	/TD;[RT
boxe ⏎	HD<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	QT^<.<Q
boîte à	OaUE=J@
bp	;5aCOFb
bpay	d?I;KF?
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DRB;
bramble	TZ>B8?V
branch .	O>ZFUXF
branch ⏎	Q??Na1N
brand	RCZY4FU
brandl	]Q8=DFW
brandl ⏎	^WCD?LR
brandt	]PBP/0a
brandt rawcliffe	RVWO4:S
brandt ⏎	Ta>XC<A
bras	KBM_?AV
brauchen	*?aQMN]
brauchen nicht	5NSR_KC
brauchen sie	6>^P6Fc
brauchen wir	PLZG<LQ
braucht	QcFKCJD
bravo	NWN]6FJ
breach	KG<ZGLa
break	NI]JXO7
break the	E5iLMM>
breakdown	>kKVIC(
breakdown cover	EcHFUF0
breakfast	MJRGM9a
breda	_D[G=K?
bremen	AAKa;<^
bremsbeläge	KCH?_F?
brendan	aBJANIF
brendan's	HDL@YHX
breng	;9Cc:a>
brengen	NHG]?IL
brennstoffe	cMNI@LH
brenta	b>E97Ca
brest	LXEP8EY
brest le	[gDH4K7
brian	UZOMQK7
bridge	Y;=;L?_
bridge street	];HIDSP
bridge ⏎	W?HBYBS
bridget	FXFTO>P
brief	:RS@iCC
brief .	C8QKQL^
brief of	ACeOMOK
briefje	?@aI@Ga
briefkasten	H]LU?DA
bright	L=GNKEc
brightwater	B[EM<GW
brightwell	ZYV8ALD
brigid's	5]H=VBX
brindle	aLM<BLd
bring	X<:MMG^
bring a	H@GYAB_
bring glov	>RULESP
bring it	^GHVC8M
bring the	d@PK,SN
bring this	M?B</cX
bring your	^T74IOL
bring ¤	G>LACEb
bringen	MX9:ME]
bringen sie	;Y>;OF^
bristol	=RHBN[Z
broadband	ATf5RK?
broadband ⏎	C^T;R:K
broken	H7N]:^L
broker	YVB2JPH
broker ⏎	IaS?VA8
bronwen	;KKZEG_
brother	a-=-VGS
brought	N=MPBWZ
brought forward	P;C[BBU
brown	[[P82>P
brown bin	aVR;:>P
bruno	RZ?@WAE
brush	XGM>KSG
brut	(OPx+<8
brut ⏎	CJMaDME
bruto	%]:d*5R
brutto	O:0oA61
brutto ¤	IC;aWH;
bs	H^LA?HV
btw	_7Y>OI+
btw %	e6G<EO7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?BI
buchen	GHV#h.I
buchen wir	8NZ/e8R
buchhaltung	QTTW=JA
buchung	VOA9AB^
budget	I>AMaES
buena	a=XS:I7
buena tard	Y@UXBM=
bueno	7LNHT?^
bueno días	FYID_G9
build	7iHMJ/Q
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
bulletin de	3@SiFGJ
bundel	7_>C^H@
bundle	7DTD^A]
buon	G1HK_ZH
buon anno	H5EMWaO
buona	HUJE@Ha
buona lettura	>NPFCJ]
buongiorno	YHN;RCI
buongiorno sig	O8XE[I@
buono	.mN23a=
bureau	FF;NX0b
bureau de	A=A>REc
buren	U65]=B[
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
bus	WTM#FBW
bus .	=SU=NAU
bus ⏎	PXRF>@G
buse	B18794v
busines	XHYa8S=
busines day	MCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	U^HH@FL
busta	S6:TN=U
busy	TgBA;D9
busy bees	aWDFCIE
but	oU:@&;Z
but i	eTEE:HV
but not	]VEI=KO
but only	JYEK=?U
but the	jQG63>I
but you	RYB<ECU
but your	SaIASI:
button	hDC>9>T
buurthui	D?@DF:h
buy	<V4P/s0
buy now	X=CCBa=
buy the	QVRYER9
buyer	-6BGRc]
buying	>gO>>W7
bußgeldstelle	C@F?aGZ
bußgeldstelle ⏎	C@F?aGZ
bv ⏎	Ub>PCCL
bx	S;K9QKc
by	^>OZ>QP
by %	;<C^[TF
by .	o5?^-6N
by :	]ZY9G3:
by a	8EdTMNO
by am	9=F;Oa_
by and	O6RVUQC
by apr	P@LE>Id
by april	ia9L"CG
by august	D*aeK<K
by bank	N?E^JU6
by card	</@@m2Z
by check	VLMCTL?
by cheque	S];X+BO
by close	aPDT<A5
by dec	h'@e-&J
by december	E88j,R[
by direct	"aO:z?E
by e	>>]DZM[
by email	L<Y]WL<
by feb	]IDQAY/
by february	f"RG"am
by fri	a9S=:;T
by friday	b4IB;GX
by giving	L^MIHJ8
by half	W>@BGA[
by hand	aaCHBG<
by itself	IHN5]4]
by jan	h5PQGN0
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
by pm	RMQ7X=Q
by post	QHX87OV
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
büro	c]Q>5B:
c	E[CEN;b
c .	LeMN=?J
c :	>6DUcIJ
c a	H>ZM@[W
c b	]NYL;ME
c c	=B@?jGK
c f	QZJC?KS
c goes	RII;DIV
c o	N=TDZJK
c reihe	PM9DZKP
c ¤	YGD[LE>
c ⏎	?[OY.5^
c'est	aRG.XFK
c'est le	[a>CPHA
c'est ¤	SVHDWJ@
c'è	EG[YI>O
ca	1S2^ZNP
ca .	=JAD@[_
cabane	HCQFAaF
cabin	Y?M?>VU
cabinet	aLLAD@P
cable	BTE5[?[
cactu	aCOa6F6
cad	aRUJ=F>
cada	=BE]SL_
cada año	HF=NJNf
cada mes	8ROQaB2
cada tres	@USLXOH
cadeau	6oE,QV'
caduca	7y+H.U.
caduca :	<iED@G@
caduca el	Bt266Y"
caducan	BRJaHL?
caducidad	8kQB9E;
caffè	O/I8NPb
café	5OYW9aL
caisse	@OGYSQI
caisse d'allocation	QADV5CZ
caisse de	9EHh9FF
caisse des	]URL6F6
caja	1RG^IEb
caja de	?SP_BT;
caja del	/]C?=:m
cake	EFULK=_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	CaS=MMJ
calder	7TFDEZb
caldera	4EbXZD8
calendar	KJTK@3e
calendar month	[TUAEL8
calendar year	YJPS@KL
calendario	R2PQ[FG
call	LY=72_a
call .	<JBeL=R
call for	bL=?P@H
call in	c?V>@W<
call me	:fC?@]7
call off	6gCN3=:
call on	[>M14>e
call or	IVbHID7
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
calma	?[]HBM>
calor	:XOCU?X
cambia	JM?[NWN
cambia .	8>TMU[P
cambiar	CWUJXL?
cambiare	aNDNFNM
cambiato	C6fWUM:
cambio	L<L-e:L
cambio de	[IK9S@D
came	GV>he""
came back	_7@]7;6
came in	HFB)r=4
came to	^IIKM>I
came up	:UKeDCA
camera	Z.<;@[^
cami	Q7H[a:<
camille	<^GFAJ[
camp	TLL.UFR
camp ⏎	_@IESPF
campo	o<KDAC3
can	JXKI@ST
can apply	VaHIFJ<
can ask	ZRGLYH6
can be	=a6SDYD
can change	>37DREk
can come	I;=ZFCa
can do	Eb<C<]E
can get	6JI8XBa
can give	N<Z@@R[
can go	BV1bUXE
can have	J?7aBP]
can hold	]7E>Da:
can i	a=ZECCA
can keep	^G<;dA3
can leave	@?pHXA*
can only	PV??<PP
can pay	Z:G:87b
can renew	AMEH?Ka
can see	;aLDLFO
can still	@QcA0WJ
can stop	MA^<aW-
can take	@CU].>a
can you	YOA>(O[
can't	W}3@"?K
can't be	EtES'29
can't carry	U_DEEE;
can't come	X=D>8Ch
can't do	X]BA?FN
can't make	L8;[C;]
can't manage	]RFD@HN
can't pay	VJYP=FR
can't renew	:Y;GGGZ
can't take	40dBGaV
canada	GV@Y2YI
canal	Ma+9aU@
canal road	Fe6BaE5
cancel	I1p396Z
cancel .	V8[?J<V
cancel before	IQeD587
cancel by	,%y?.7K
cancel it	>AaL?JQ
cancel the	nQ:D=E;
cancel with	F86OIMm
cancel your	T&R>SFX
cancel ⏎	ECaN[N6
cancela	I-r=7?6
cancelación	X]72+8a
cancelada	I@<EfLB
cancelado	JK9aaA/
cancelar	aM@=9GV
cancelaremo	t?3:6B7
cancele	E?VIKCV
cancele ante	FAiIMC8
cancell	P:=Qs/:
cancell .	i&&2c;K
cancell and	c9JAYK=
cancell by	CCa<_D8
cancell on	P;D]WFD
cancell your	K/O?gG7
cancell ⏎	*ILalH=
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1k
cancellation ⏎	OJDEaJ9
candidate	aKEDD=Q
cane	QXaD8G<
canna	eFF?BI@
cannot	Zk6I"VB
cannot be	9bBEAPU
canone	NbP;Q9=
canone annuo	<@dMUMI
canone di	HJ94_CS
canone trimestrale	WSXK?OH
canone ¤	PaA@>E@
canteen	Y<F5Z?Z
cantidad	H?;6nGF
cantidad de	8GI=kI9
cantiere	=[<F?Ha
cantine	]7?-UAT
cantonale	[@NDVMA
cap	]S=OE?R
caparra	a5XP153
cape	PAMOV]<
capital	=SEHQ8a
capitale	??R?WIZ
captain	QETCa;J
capucine	OCaNHMI
car	UGH9]RG
car .	>:RZ]K=
car insurance	l+DC8Oa
car park	TEM;]M=
cara	PLEU_>E
caravan	:mP@/C>
card :	baE9E>1
card and	BMPP%Kf
card as	K29DMIl
card at	F[MEYA;
card by	X%Mn"aF
card detail	4^L87g6
card ending	PXOFa+7
card expir	EKZM@GX
card for	RbL<X90
card has	>aGGWK:
card holder	XVJDDW;
card in	7W<CSQR
card is	UH;ZH8P
card no	ZcDR5=:
card number	XUBA5aA
card on	PDhTH.C
card or	[W>@FU?
card payment	=8E@qD8
card statement	YMM=SK<
card that	MYXFXG;
card to	dAKG>JN
card was	X[>_;@=
card will	YBV3V6Y
card you	4@IvR;>
card ¤	CTJOQ-a
card ⏎	KrI"1@P
care home	AILV=I_
care of	m6E(PC*
care plan	;XOA_?B
care ⏎	:WTEPIW
carer	Ya=a3;2
carer ⏎	gFGLIL?
caretaker	a;GP;GS
carga	O?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	O6X=[F4
cargo	J>W:Z:V
cargo .	ZX7HXL?
cargo :	3TGEdNV
cargo a	1IaDJCW
cargo del	STX@KKA
cargo en	79]:fJA
cari	V5BDMDa
cari genitori	VERJWL>
carico	R8H.a?H
carico .	kBH;FL<
carico del	>BPDdEE
cariño	aROAEI>
carlo	b=W>3IP
carmen	9f9IJAP
carnaval	GMMB9?d
carnet	?aA>6C[
carnevale	J0X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	<DaQK<U
caro saluto	JWL[BG<
carol	3/PU&7w
carpet	H1OOSg>
carpintería	VDH;MX@
carri	AGX=P3d
carri forward	/BBPVGe
carri on	Q>YDQ7X
carri over	<EB>EHj
carriage	KZHXBT9
carrier	>WGZVJO
carrowbeg	9NA<IYb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLJK:
cars	M=DF>Qg
cart	S7G6L:b
carta	+PZaf/8
carta .	H[E?<Ga
carta certificada	Q;[MBOS
carta che	H3hFXJC
carta d'identità	JY9A]FB
carta di	@a>9[H9
carta il	<AfFXKA
carta ⏎	>>U]DFQ
carte	4y>M?E=
carte bancaire	>[GSYB:
carte d'identité	NVE[EF7
carte de	JY)4NOU
carte le	1Ab8iE9
carte ou	jGBJ?LH
carte ⏎	?Z?[I>V
cartolina	OYW>LI>
carton	76;a:Ld
carver	eZOK<MC
cary	<EWZ?Ca
cas	NQRLJ@U
casa	=M>XaGO
casa .	GKVU=CT
casa de	NaCC:GU
casa ⏎	EEQSbD7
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
castellano	6^B[3CY
castellano ⏎	9JF_6Ia
castle	IV=0-5j
castle street	P?KF?Jf
casualty	HdCLSN6
casualty company	@eFMTO;
cat	^PN?7BV
cat .	]XC@:DQ
catalogue	^RB>SU<
cataract	W?IGEI]
category	GjIBEG1
categoría	AWEN@DU
caus	9<D_aKD
causa	U5HV;AR
causale	C9G6_C^
causale :	<<E8]Fa
caution	G?CY>Fa
cave	J:@a8VF
cavour	HHFC9W^
cazal	UVLG>TP
cb	7>R9m<C
cb ⏎	E5UDgF?
ccori	ATaF>KR
ce	MX@SKY?
ce contrat	N^LJBM>
ce courrier	N<AOPU^
ce document	P:MU:Hc
ce délai	QMOO*TV
ce jour	RMB;a<D
ce lo	FZU8+WC
ce message	Y@VZ=LB
ce montant	PCER[J8
ce que	I;@WTWX
ce qui	9dEV>EJ
ce ⏎	hYP?0FC
ceas	Ik8W9F/
cease	BsD<9A.
cease to	7pG?CB3
ceci	BKaRRH:
cedar	[FJ[+CN
cedolino	.=Da<BU
ceip	]9?:9@_
cela	5[A=XZQ
cellar	R2Y=7Za
cello	PYbF)5J
celui	aKXFFF7
cementerio	aOVCCJ<
ceneri	CaSFRJ>
cent	8cZCNAA
cent .	8Wb?Y61
center	Z@EZBHO
centinela	FPXLVM?
central	NNP?M:[
centrale	>jI8.DO
centre	RUJ>HKW
centre .	7dK@DER
centre de	aJLC:IW
centre hospitalier	Q>EFaKP
centre ⏎	PeTGSK1
centro	1a9JI2^
centro de	:U<@5Ff
centro ⏎	GYOZBJ>
ceresio	Y?cI;KE
cerrada	F=>FXBb
cerro	?Q]ICNQ
cert	S^C<;@N
certain	C?dMJNG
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
certificate no	?aJI=JT
certificate number	J7IHfGW
certificate of	/XD0-Gk
certificate ⏎	7Q:<ZEa
certification	d:IC=MS
certificato	Pc9@G?I
certificato di	9a=B?ES
certificato medico	aQ:JTI=
certify	;AI@=Bo
certify that	=/JC?Ez
ces	@FM9UE_
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H?
cesserà il	[WAB<IB
cet	W@_LCLW
cette	aXOQE>+
cette date	Laa>FB9
cette lettre	[IXL@MH
cette somme	a>?QP@B
ceux	V:hCBI5
ceux qui	S:iDDJ6
cfa	[HILXL8
ch	gR>V6F>
chacun	NSU>[C?
chair	jE<266_
chairman	cHC;M=@
chambre	IQ?Z^C3
champ	Q@VIEC^
chance	TIa?DY0
chang	C)PDSCs
chang .	TOBP"_O
chang :	GNaIFID
chang on	b:PGCDU
chang our	:-b@;:g
chang to	G3U789o
chang we	<DZE_JS
chang ⏎	7OL=V@^
change	*<:Lf)t
change .	Y>JNS=P
change the	9W99Q>c
change your	HPQPK>V
change ⏎	TNG6Z>H
changement	L<PJJEa
changer	VMRJSL?
changé	RV@]LE;
channel	fG;;R6P
chantier	YM<CH@^
chapel	H:B6SAh
chaque	O>K7ZXU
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
charg ¤	LRTNE8]
charg ⏎	R3=?[GY
charge	n6T0NDS
charge .	I3^L8Og
charge :	[/X;JFZ
charge for	P3Y>PDa
charge is	W6D7[EP
charge notice	e=DDKCJ
charge of	lPD5=a4
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW>jF9
charge ¤	q7R7GJ?
charge ⏎	a8AX>9M
charity	1QMGP<d
chassi	IdOMHN=
chassi no	JaONIOA
chat	ZOP5G[?
chaud	M<bHWH;
chaudière	R4I8X=]
chauffage	R7QSY>>
chauffe	]=aFDJC
che	<UYKfA:
che ci	L=YVVJ@
che ha	^DYE8JC
che il	BJYGdC5
che la	9WQPLJW
che le	:cPT8KQ
che non	W=aH>M<
che termina	@ZWRCK?
che è	XY=H=KS
check	P29nO/V
check .	ZUE7WO;
check account	;INcJNF
check at	cEL;FJR
check by	pAI>7D5
check for	B:HoB@/
check in	V2C*aCQ
check on	XFBaT>/
check or	uJJ>6<2
check out	S0IM[>S
check payable	lNOD<OC
check that	?EVaWMM
check to	oZ=65B3
check up	I4?85]d
check will	0CLq9K5
check your	QRU_2BG
check ¤	CJNZ]L=
check ⏎	/FAN[=f
cheer	D9[O_OJ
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
cher parent	XF<:dF5
chez	?RGU)_W
chez nous	ZYLD7F7
chf	l8IPX3(
chf .	CTVZ/EL
chf ⏎	u-3J[9"
chi	cQOCB[3
chi non	aIL9WBC
chi vuole	=FhJ>J;
chiami	FPITUW:
chiara	NOOZ?IQ
chiara ⏎	=^AGZU@
chiavi	IcL=UA5
chicken	;P=A?@g
chiede	a8QR1IR
chiedere	XZ<Y5G8
chiediamo	kEL<2G<
chiediamo di	kFH=5G<
chien	XPRE2UO
chiesto	0:FXkGC
child	^%UO4,a
child .	X=FCXDS
child :	I=KIDHf
child benefit	TEIV4HV
child's	JJFaS>J
childcare	CbFGbE;
childcare account	EdHDSI@
children	EM9A6Bi
chimney	Rg?40^1
chip	aQR@7NG
chipkarte	UbBMFND
chiude	?]aI?GF
chiudo	h78>V<6
chiusa	HG6>SOb
chiusi	;;PDD[Y
chiuso	@2CLYUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Fi
choir	R?@:M:a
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
chèqu	]BWQ<JB
chèque	n:9>OR4
chèque .	bMTD?NE
chèque de	4?FYRd>
chèque ou	~C>6,F:
chèque à	xAB<0F5
chère	6eFJS?V
chère cliente	;PKKaKU
chère madame	L_I?OBP
ci dessou	dOQE9WA
ci dessu	WCQJWK?
ci ha	H=XTVK?
ci joint	Kb>OKEK
ci risulta	gJEBBNH
ci scusiamo	9MLVPJ]
ciao	MGNRaI6
cie	GBG>Pd:
cierra	cLQF1DS
cierra el	aDWJ=IC
cierra por	WIRI<HY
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
circular	]BF:9@[
ciro	J?VFUKZ
cita	;J@6MBl
citizen	CDEFIHc
citizen ⏎	DFEFKIa
citizenship	CKMDAKa
città	FHVaPK;
città di	FHVaPK;
city	UE>@[FO
city council	hTNF8IG
city of	C>AMgLP
civica	O>EOII]
civil	;KDTVAa
civile	ITC>/Ta
ck	<^M@a>;
ck ⏎	<^M@a>;
cl	WXQV8DH
clae	ROT?ZB8
clae ⏎	P;QB[EB
claey	UaTH==;
claim	.B?~7XB
claim .	N]U_/7F
claim :	@;Va@IY
claim and	<FMQfL?
claim for	2<ap2?V
claim no	RBNW<JT
claim number	?=NP?[a
claim was	F>Jc;FO
claim ¤	@>W_BDV
claim ⏎	[JIZ.33
claimant	D8IgA<O
claimant :	DENa=JU
claire	CWI^;TD
clara	=GGFMVc
clas	F_2J5:b
clas :	@R?KV>Y
clas c	HJA3=Ae
clase	L]7Q?SH
clase de	VC;IJXV
class	MXACO?Q
class begin	J@KSaR6
classe	F@:<R<j
classe de	OAIC;Ha
classic	AMZ>aG=
clause	SIbQ8G6
clave	IJYA@Fa
clean	J1FW[AX
clean ¤	?BM^[I?
cleaner	a<E6_?5
clear	eJ>1bK1
clear .	[UF@UC9
clear by	l=JP1?=
clear fund	l8E=PD:
clear the	=[M.^9a
clear ⏎	YDIJWI?
clearance	@^VM[W1
clearview	M6K@VZG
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
clinique	TMI5Z?G
clinique sainte	VHK<[E>
clinique vétérinaire	NVPCTG9
clio	GCDELJd
cliënt	TUE?KHR
clock	aSPW/L2
clos	5EHD[Oe
clos .	9IJFx5:
clos balance	FMD2N>a
clos date	a@KG<M[
clos december	JDFaKGP
clos february	j=J>49M
clos for	>Ia4NWT
clos on	B]W_DI=
clos the	ZTGC@BP
clos ⏎	CCJ3eOP
close	caZL&>6
close of	bQTR6?6
close on	>gTT:N6
close the	S@BCDC]
close your	9aXA>AK
closure	3^I>LaM
cloth	W7=0KUW
cloud	GDZ=G]S
club	a]U0CD6
club .	>VWX>CJ
club de	HZT9[C9
club social	_CRM>LK
club ⏎	d^9)EF;
clubhouse	VQPT=FK
cláusula	7^UB>FR
clé	_NMMN?8
clés	JaFB<BV
clínica	jJ?7B:G
clínica dental	b9C?IB?
cm	E80e/Ja
cm ⏎	TA6U:8^
cn	4SLcUH;
cn ⏎	7SLX^I<
co	EV=QXCJ
co .	PI@T^T6
co op	O4CaJGL
co operative	HLBV[@I
co ⏎	S^F<M?K
coach	Q:1ONU[
coal	U8E8F?b
coast	:HFSTQY
coat	QWNL:a8
cobertura	VjCE=B0
cobertura de	X9SRQLA
cobertura queda	a>SNGOK
cobra	WCaU7@E
cobrado	-RB<s?9
cobran	P<ZDDJY
cobranza	]CDAWJ9
cobrar	3D>bNb.
cobraremo	DMO;U5W
cobrará	58JeLCU
cobro	NZ?YK7H
cobro en	/dXVEG7
cobro ⏎	ZI=YDKE
coche	^RC=0XO
cochera	KVbIAK:
cod	N=RRMWM
cod .	SBSUSL?
code	TF;G&oS
code :	CN?N5cM
code account	cKMA:GY
code at	OEM@IEb
code de	>;aGWFa
code l	?GMOHJa
codice	SXLHHY9
coffee	9DL=DSh
cognome	@bFR@JE
coin	P=N?YWJ
col	gaB=A>C
col .	eHEHEND
colaboradora	l?CADG?
colaboradora .	bBJKHJF
cold	ZEB9>aR
cole	96]_QVE
colegio	c>8,P:Z
colegio san	UEG:[H7
colette	>_ASRDS
coli	R,>Z&TT
colin	CKOK[4W
colle	Y6GX97a
colle ⏎	VBE]>AP
collect	E3IMs?L
collect :	;<LSXMa
collect by	BGS[VG=
collect from	MN@Y[<D
collect it	=AAWZB[
collect on	O@Q8dFE
collect the	HXCAaW>
collect this	6CSAbH^
collect your	-dKKDBX
collect ¤	YAGHd6&
collecte	;9B9H;n
collection	aT5JFED
collection .	Ca>>Q]9
collection agency	gJOHFN?
collection ⏎	^OD>6@X
collector	o?KL9B7
collector ⏎	fJMBBK@
college	LR7h<BK
college ⏎	GG;fF/N
colli	>6>aA?W
collège	M8O8MBb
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
come down	X@QB=@]
come first	=4]F]WP
come from	WAI:aHL
come home	J>LXZ=J
come in	aFJaJ0?
come off	[Sa/]."
come on	<;-RZ/k
come out	H8:@mCD
come prima	A?TKHWZ
come sempre	LRZ;WA2
come through	C9F[[CQ
come to	bYI8:PG
come up	^:P?:?^
come with	HKWU6XS
comedor	FI7PE8b
comercial	?aOJVKD
comfort	]IFH6ZN
comincia	CO^LFM<
coming	UEa?=IU
coming .	NaNJFKG
coming back	?]Ca<EP
coming to	CNGB^>Y
coming up	aL^B<?E
comisión	>PD@NVb
comité	N=YR8FT
comité de	PD@UDIV
commande	?/SlAT=
commande du	D9Hm6::
comme convenu	X<USY<=
comme vous	:[59RSY
commenc	9nKFSX,
commenc on	BfTN;L9
commence	Z;BC?E[
commencement	AlBEOE*
commencement :	RaMMRO=
comment	40OB@=s
commercial	CbLHDHH
commission	<G5o0EV
commitment	JTJYBV;
committee	H0GN;3u
committee ⏎	Q<FY;<Y
common	A]W:a@?
commun	hD?HAKI
communale	iGD>7EK
commune	VQD7?7^
commune de	SO78C6a
communication	lX@I?G1
communication :	bKMIDNH
community	YI6ZC*P
community college	^6EU6:S
como muy	aIXM3TB
como no	dW?@=G>
como siempre	6FUFWKZ
como tarde	O8aU;C@
comodato	JO]a=F:
compact	<dVDGF8
compagnia	=WVYRJ>
company ⏎	P[S4N?L
compare	[>QHDZM
compañía de	MIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]=>f
complaint	OC[]RI?
complet	1jJ>]HE
complete	.NLB_S[
complete .	;7A@aJ[
completion	>SM[+YP
completion .	JJOL;_A
completo	Z<M<MDY
completo ¤	YGM>PEE
compliance	S=J^GC<
composition	c=GEJEN
compra	OY7Z)]2
compra :	CdDG?H@
comprende	@RVaFM@
comprensivo	YQA>7BX
compresa	bBBUADJ
compreso	NUJ>R>S
compri	SQ:;5ZY
compri .	UME?9<^
comprise	aL7;S>H
comprobante	JT=SVGB
compromiso	SX5TIZ=
compt	VL6X4;T
compte	;-GYk5X
compte .	EKM[YC5
compte :	NESG[I@
compte de	^=A7[D/
compte est	ABF<]H^
compte le	?4LeZB(
compte présente	[MGG=MX
compte se	?EG?dLG
compter de	aGLH=KU
compteur	a>C:KJ^
comptez	=YKYKFL
comptoir	mRQC4?6
compton	bFF?;KV
computer	CWC6cT@
computer generat	<YNHbH9
comunale	LG<6R>d
comune	MT/EUNT
comune di	QU4HY9M
comunica	?AfPSGL
comunicación	aZOC=L4
comunicamo	ITDc7HK
comunicamo que	MNJd7HC
comunicar	H;bLDNQ
comunicarlo	;?mMGND
comunicazione	@MPLJC^
comunidad	YDH0L=]
comunidad .	eHNJAN@
comunidad de	]KJ8NAO
comunque	aEaI<H<
común	S[FJUL;
con addebito	CEKIaNG
con bonifico	T>DZMGC
con calma	?[]HBM>
con cargo	66gHbI=
con dos	T=bMCNG
con días	MHbD8GF
con efecto	=BK[HXV
con el	YaNCU8)
con este	YPF@ZJ<
con fecha	Y>M^:N=
con giorni	MDaMTLB
con i	LYM82D[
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
con tarjeta	J8:PiC2
con todo	SSSKQN?
con un	LHOO9O[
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
concession	RdMBHB6
concessione	<eBBRG:
conclu	XA[NGM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN<
concluye el	<S^LGN>
condicion	=PX>>Na
condicion particular	?^VJFIF
condition	3Ge99Hi
condition .	?CaMJWL
condition :	BbVMIMB
condition de	YBaN>OK
condition of	HQ?JXKX
condition ⏎	>P[LJGU
condizioni	P<g@ACV
condizioni generali	DGODBJa
condomini	:?NCbJR
condominio	]0F@X:H
condominio le	aBND:IN
condominio via	P6HI[?P
condominium	eBH5TDI
condomino	[GQS=K?
conducir	BeEEDH;
conductor	HY@AaU?
conduire	EbBGLY=
conduit	aHEBPO;
conduttore	FeCIBL=
conferma	1;C[LTY
confermato	=<C?QDf
confermiamo	:[QCTAL
confidence	Q[UHDH>
confidential	:fMA3_@
confidential ⏎	OfPI9G;
confirm	-B>UjMN
confirm .	@HLYTDT
confirm that	1KLNf=F
confirm your	3NGVR]F
confirm ⏎	8QF[a=:
confirmamo que	D<ZEWMY
confirmation	5D5=a6e
confirmation of	;RGE[KL
confirmation ⏎	@5AJa?Z
conforme	IQGU<D^
conformément	Q<gMFN@
conformément à	P>eMFNB
confort	CBaJULG
congratulation	3(9lTEY
congratulation !	2:FaRRT
conguaglio	RFEc1H@
congé	9IdeC>A
congé donné	>QeIGJ;
connection	_Q?8^6?
conocimiento	?PQLZNI
consegna	<CBeBaF
consegnata	SYE@VD>
consegnato	R:?PaA9
conseil	A>9APEh
consent	JZ<H;?a
conservancy	SLMCXK>
conservancy charg	SLMCXK>
conservatory	TBAAN]<
conserver	>OaSZAI
conservez	6IEIVF]
conservez ce	=TMKDJ_
consider	Xa>DLI9
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KE@=q
consommation	c7VPAFH
consommation ¤	UMKaALI
consorcio	[XE?NE=
consorzio	eHLE@JD
consorzio di	eHLE@JD
consta	mHIA:MB
constabulary	NUHF@IV
constancia	EaC;a@:
constaté	RDFGaD<
constaté le	RDFGaD<
consular	RKAJS8S
consular section	X3E4W:a
consult	OaKX=J=
consulta	?8XGVKX
consultant	@YLVBKO
consultation	T8@YMAN
consultation ¤	IIMCaIA
consultation ⏎	@GMYPKS
consumer	gDUEGD8
consumi	E6FUZDW
consumo	c7W<NG7
consumption	bALSIJ<
contact	;JDFZaR
contact lens	=dDHE>O
contado	KXKa>IB
contador	<DC^OFa
container	ZSA=2@^
contamo	DTWYGJ>
contant	JO<.dU)
contanti	L2H=i>0
contatore	]375;<j
contatori	=@PJGKb
conteggio	cFIU5J<
content	KPiQJ?#
content cover	L=[aSK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	EDDCeG9
contester	^B@WQK9
conti	V?C8C^5
conti ⏎	aJICKAA
continu	HDb>ZEJ
continu for	M;dLEK=
continua	=LcXCGB
continuare	;gFJHI@
continue	4Sm9LQ4
continue .	>;bGPGN
continuer	Aa@?IJa
continuou	OP]D?EK
conto	G"GWf4T
conto .	MDbW9J<
conto al	<FF;SJ[
conto corrente	;FHTaLA
conto del	sFA<1E@
conto della	aHBIRLG
conto deposito	:<C??@j
conto di	>IK@cJR
conto entro	=JGf8KC
conto il	7NSGhI;
conto ⏎	9F[NXJV
contract	KW[J=9P
contract .	W^PD9V6
contract :	S9^T@L>
contract eindigt	EJjMGM;
contract ends	;AiI@CN
contract is	=dPAFCK
contract loopt	=bOBFK>
contract no	FV[KEJ>
contract price	h_<E9=;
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
contrat est	L>[IZL?
contrat habitation	AaTB2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	aCUG=LG
contrat ⏎	DYIE^J@
contrato	KaO@->Z
contrato de	3oO9*AS
contrato vence	HGaOLOC
contrato ⏎	NSDZ>JR
contratto	OYZ;I?D
contratto di	FaaC5H2
contratto scade	P<ZOTOJ
contratto si	N/mLAMB
contratto termina	JAXL]L@
contratto è	MRQI?KQ
contrattuali	GJaOLOK
contravention	aDDICEP
contravention ⏎	cLJKIHG
contre	VdJ5N?0
contribuente	Z@F]HJ;
contribute	a:GN:DS
contributi	I79W8>a
contributi ⏎	1BJe?FT
contributie	aEC1U;>
contributie van	S?><^G>
contributie ¤	OZSF?KI
contribution	S;HOTGQ
contribution ¤	K=D7W<_
contributo	W<PPWC6
contribuyente	[ADPTD4
contro	MZGX5BD
control	2YKN_W>
control room	;GGDgJ=
controle	Y8;I2=d
controllo	YHHGB8X
contrôle	Od5C8?J
contrôle des	;R?CMCY
contrôle technique	>^FCDCO
convenience	bLNFILF
conveniencia	bZCNBPI
convenio	GAOG?X[
convention	JHTLT]>
convenu	XHPQX;9
convert	2^W@UCW
conviction	R5IJaKZ
convient	?BJFCaN
convocation	PBDHHGa
convocazione	S;CD?Hd
cook	IEFHAGa
cool	>NMDHDa
coolabah	a>HD;F_
cooperative	aLM8MM<
cooperative ⏎	aLM8MM<
coopérative	Q5KX29U
copertura	GaTCHO3
copi	NN7]?MS
copia	ONB3aQF
copia di	bIGP8HG
copia per	<PKBfH<
copie	7IH:WDl
copier	;SaK:IF
copper	<]<6[7M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	HVJD^F:
copropriété	l=7B1<T
copropriété les	aB@?:AV
copropriété ⏎	hGB7CFQ
copy	(<C=gMq
copy .	3<JAeF_
copy for	7OJ?^J_
copy of	->WWT<g
copy to	B@MK>Ke
copy ⏎	<cMHeL5
cordial	8KXXYJD
cordial saludo	?OSZYJ6
cordial ⏎	<BZKRNW
cordiale	>NWJAMX
cordiale saluto	>NWJAMX
cordialement	B^^G9K<
cordialement ⏎	EXaJ<L=
cork	aEO4U_6
corn	V>XT3XG
corn exchange	Z7G;=]U
corner	DW>N^>D
coro	S>OWKCM
corolla	CRALCLa
corona	jFHC9KB
corp	QHP?^HG
corporate	dNH>WB6
corporation	bIVR=C6
corporation ⏎	aNZGDJ<
corre	[6WANJV
correct	CNT;;Md
corrente	25aRaIC
correo	EO_K:W<
correo de	]A^FGN<
correo del	=K[KJLP
corresponde	B>DgJI<
corrido	IDI_>NR
corriente	HYC?CA[
corriente .	B]<@AF[
corrispondere	dKIJ<MG
corsa	5K:9Q?d
corso	IPYO[B8
corso :	4_Q@YH9
corso di	H3Q5h=I
corso finisce	@N^JFNG
corte	e?;:FFX
corte a	cMNL;NH
cortesia	eFIP6FE
cortile	Q7HG^EO
corve	@fEA=H>
corve garage	@fEA=H>
cosa	EYV>NBN
cose	;^XIEK=
cost	gWFAD6L
cost .	BR@6bQS
cost :	JdCEKE9
cost and	VRTKVH<
cost noth	?VEHEAa
cost of	R2Ag2PC
cost you	L[S=TT<
cost ¤	aHN,M4U
coste	HScHGK>
costi	M9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	NMHERGa
costume	n8B:41M
così	Y>S?LQS
cotisation	a3DKYAH
cotisation :	QFYG=JZ
cotisation annuelle	dC?HRKD
cotisation de	]JR9SA;
cotisation ¤	JOUPSF@
cottag	Z=[ZBU;
cottage	aL6MMIG
cottage ⏎	VNBF<LX
couch	>bJHFT9
coucou	VKWV9<:
cough	fNF>7<J
cough up	m;B@=B<
could	o<4)"mG
could be	]WK>FQE
could have	K?=EAeH
could not	.IGM@hW
could start	8AKECeS
could you	~I8&(1E
couldn't	oL=;/@7
council	U[C7P9Z
council of	PbIGAJC
council tax	h?C9N>M
council ⏎	M[@GO=V
council's	a]HBIE;
count	cA?57Ie
counter	a2OJW.H
counter .	?IDUSEZ
country	RQ:</WX
county	LT5ET<_
county council	PSAI8F[
county court	VAC6KZQ
county of	A9LFYHb
county tax	aMNGHKL
county treasurer	WJITLI>
county ⏎	POMQ9BY
coup	IQU_?F<
coup de	<SXaAG>
coupon	T.:35y5
coupure	N=HBFEd
coupure d'eau	=DHGKJc
coupée	E@Q?3Aj
coupée le	SFGB9Hb
cour	JagB;FE
cour .	PXKZ;D3
cour :	ZWUF=L7
cour de	@Rd7K<a
courant	V9M8LBY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	dDF7JG=
courriel	Q>jLDL;
courrier	D?MOXMY
cours	WKQ7;]N
course	NM54TGa
course .	VKE=<Ba
course fee	PEJ<PBW
court	I<TUX:Q
court .	_NIX9B@
court :	]>KEAKS
court at	]5D>-6f
court jusqu'au	E;i[BE,
court of	J?JFTH_
court on	<9FH?Hl
court ⏎	FT5NOAa
courtesy	>F]>VTO
courthouse	BFMDIJa
couvert	U[MD;U:
couverture	[]CAOC4
cove	P@K>YFS
cover	MfT7U6@
cover .	aBU9V;Q
cover :	@vC;BB:
cover by	L3F5dDK
cover ends	3sMN"9L
cover for	]XRCU?"
cover from	BIDKIHa
cover has	@KCEhD5
cover if	b@RE?KA
cover is	eFKEVJ2
cover it	Y=B<ZDQ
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
coverage	;p7IM:;
covid	=9MIFFk
cowork	NZOIVK6
coût	VQFC=<a
coûte	]856XVZ
coûte ¤	^9:7XVP
cp	bMP8HNO
cr	5CJb_FE
cr ⏎	<HK_YHG
cra	P@;]aK=
crack	[.GXSAV
crat	=:_A@D[
cream	_:G9Y9H
credit	2^;S^JH
credit .	@MGCIUa
credit balance	6ILTfKG
credit card	e<NFGX8
credit note	>dFC]5*
credit of	.hCFR<M
credit on	21ZaOTJ
credit to	@*@mY9@
credit union	SQL(?Pe
credit ¤	O8HS@H[
credit ⏎	7ZLAf:=
crediti	PIB?UKW
creditnota	6@FmMC<
credito	:2EuA?D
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
cross with	FGDAiC<
crown	XB=/KVY
crown court	?=HFHCi
cruis	PGK?=aM
cruise	Y?T>6eB
crèche	R7:;^7S
crèche les	N:>6_=R
crédit	5M8ZMRY
crédit ⏎	DDJ?QK^
crédito	@:NYZGP
cs	@RLA<bM
ct	@aH8[PH
ct kwh	?eIEP@9
ct ⏎	GCUI[[4
cu	b^@H>H>
cualquiera	iX>B>J;
cualquiera de	e@JCGLB
cuando	HW>OYGR
cuando quiera	S[=LBN[
cuatro	LNCGaIM
cubierta	2aV@UB5
cubre	WeJ<C?5
cucina	1HY:eWG
cuenta	F:BVd=R
cuenta .	QO;^HW5
cuenta :	?TK@cH:
cuenta ante	PJLb7LB
cuenta de	Z-?TJ>U
cuenta del	jFF>DL:
cuenta el	J,LIdC+
cuenta que	OHB]RN=
cuenta ⏎	R64MJGa
cuento	<9^Z@KP
cuesta	]_4<6a8
cuesta ¤	_W:?:a>
cugino	Q7JAZBV
cui	M_C[;I?
cuisine	9VFKP_<
cum	?NIFZLP
cumple	9[aG=IF
cuneo	W?KFVKE
cuota	c6U;QAI
cuota .	9;AHWA]
cuota :	cKI=JB=
cuota a	L?LJCJa
cuota anual	S=cGOF7
cuota de	s19.LN&
cuota del	iAY<@J:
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
curso	FfP9RC7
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
d	IU=<SOY
d .	Pa5J_J:
d c	R>VLBLa
d d	KFO@UGX
d o	E4KHGKg
d ª	]SGH?ZF
d ⏎	BQG,O]V
d'accordo	7ZYUU=6
d'allocation	QADV5CZ
d'année	Z3aW<HH
d'année en	Z>]MFL;
d'assurance	GiHG2OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cE4
d'eau	?>ADRGg
d'effet	=][K?KB
d'entretien	KJaJOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	lHI>4?B
d'essai	8VHA:aY
d'expiration	DdKJBK;
d'habitation	eEI;1EX
d'habitude	[BRHWL@
d'hiver	MDf7ISM
d'hiver ⏎	K:^DQEa
d'honorair	P4@?XUO
d'ici	e:SU"<a
d'ici au	lFTa"=3
d'ici le	a+aE"J^
d'ici là	/O6X8>i
d'identità	JY9A]FB
d'identité	;O;_>5U
d'impôt	>DJLIBd
d'office	-aaEHC:
d'office pour	?OcKIH:
d'un	RWY@NV,
d'un an	AXaAIT4
d'une	=<J=LcU
d'échéance	gUPH<E/
d'échéance ⏎	aOSJ=G9
d'épargne	2H;d@F[
d'être	=WHAeED
d'œuvre	[YHDGS8
da	DMEOa[@
da .	[E8PSEW
da :	3INKdVA
da a	2MSC[^3
da euro	BMBAY_<
da inviare	B@aLF[D
da ist	GNP^?GQ
da lei	9ZNXL?R
da lunedì	<PeLCME
da nino	RMRT4=N
da noi	FV?ZISW
da pagare	c1LMF?D
da parte	@a8PYHQ
da sie	OaJW@J<
da sola	MPWIVG7
da solo	D^TAOB2
da sé	;RcK>L@
da un	Fb@XPIA
da versare	X=@NZ?1
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	DXUQY86
daarna een	NWUM>NI
daarna gaat	fFDY.>I
daarna niet	;f@G8GS
daarom	cYH;1W6
daarover	L?OJNM]
daarvan	cCaJ8MB
daarvoor	HUVJTL=
dabei	VP^>SA*
dabei .	>ReKFM8
dach	kIH6AK@
dad	GTBP^5I
dadurch	a:CR<KU
dafür	OTY[-IC
dag	LRQ9FHV
dag .	BGB=SCc
dag nadat	dIFMFNJ
dag om	N8dH:IB
dagen na	VQAVBZ9
dagen op	CE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	Y?@]KB9
dagteken :	BHIaXI=
dagteken januari	eHF9JGF
dagteken ⏎	eLKG?KM
daher	[^NC<J;
dahin	fIB<UFG
dai	CaA8Q=R
daily	lcEG77+
dairy	bBJOE@7
dak	Q7@I6aR
dal .	XTWJ>M@
dal :	[TKI@GN
dal al	aL?AF0[
dal aprile	CKJD@Ja
dal dicembre	H>YH]K?
dal febbraio	5VSWIJT
dal gennaio	:ZGG=cO
dal marzo	V^LE67R
dal suo	7>L6lF;
dal tuo	<Q]Z?H<
dal ⏎	7XKTOUM
dale	XK>WBW@
dalen	FJ>B?Va
dall	E=DBVH_
dall'app	dINI=LB
dalla	]D_8??T
dalla notifica	ZVFF@MQ
dalla scadenza	aITNANL
dalle	BHF5'Xk
dalle alle	INF=6;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	,LS4qQH
damit erledigt	9JJ[aKF
damit ist	>@UDaKD
damit rechnen	Y@CAD@V
damit sie	S]CIOL>
damo	QW2c:F7
dan	haV0"AQ
dan ?	DaPLHH=
dan bent	S]SJ>K?
dan blijft	D1hJDZ@
dan de	AYMJMa=
dan een	Ad>YUI?
dan gaat	Y]=KGN?
dan komt	i;>?;DN
dan krijgt	>QO@YIX
dan kunt	f=SD?KO
dan moet	K<^KCZ;
dan niet	Ga>C;Fa
dan op	UaJG9K8
dan stopt	bU8DUG>
dan uiterlijk	A5iBBGR
dan wordt	e<aD:M:
danach	>]d+E:M
danach ist	5ZK@aF1
danach können	RFaKRJ9
danach nicht	CUBHbL@
danach verlängert	P8LMFL[
danach verlängerung	G=dOLMH
danach wird	Y]O?=A9
dance	O@GHIO^
daniel	VP:QOVB
daniel t	O9JXQGY
daniel ⏎	WRHILX>
dank	OOA<TNR
dank !	b<X@GB5
dank .	RPCFSY9
dank für	R<BODO^
dank u	CXFDaM=
dank voor	>aEJ>JT
danke	FUG,a1S
danke !	><5BeE]
danke .	BGJFcL@
danke für	EJV6U<a
danken	TYC9GEZ
dankend	FC@1l@5
dankend erhalten	FGC5hB8
dann	Ddd9;W'
dann noch	aYKKEL>
dann zu	aONMCON
danni	R>QTVL=
dans	O=QJPPW
dans le	V8LQRBS
dans les	^6KN]P8
dans votre	FGV<OTT
dar	WKTH:JT
daran	b:aG:M=
darauf	DgFW?J0
dare	W?EG?K]
daremo	j<B<=H>
darf	MR>@YIP
darin	4FEZiJ@
dark	8iGF@BN
darren	>DKHWa@
darse	J:aIWK;
darse de	K;^JWK<
das	R@T_N?G
das erste	I8cF<HR
das geld	]:/cV:8
das grab	<aBE;LZ
das guthaben	F?C^IGS
das ist	YNMEWL9
das jahr	RJ?HWAP
das konto	b=>a7I5
das mietverhältni	OcP=EJ6
das neue	=AdKDMW
das nicht	X-g<ECK
das nächste	K5gVBH3
das probeabo	D9VHEYU
das wasser	F@GEXK_
dass	EULUP4J
dass die	F@ZMZKK
dass es	<c;DADV
dass ihr	RM?TRDN
dass sie	SZQ7L>B
dat	JKbBTK@
dat de	EZ]COJ?
dat er	9>XH[MX
dat het	aBT>NL@
dat in	R?VTFLQ
dat is	PM^JJL?
dat je	MVJDY<:
dat kan	H9Y9LaR
dat niet	^;aB;HQ
dat op	];aD:G=
dat u	aRST>C<
data	6GD^VOX
data :	MBXJ-Jb
data de	fE@A8EU
data di	CbOCKJ=
data ⏎	Q9JaHFN
date .	:WG7caF
date :	HLGOIDe
date amount	a7GYDE/
date and	VKEGG>]
date by	jCGB>K>
date d'envoi	iIFHBKA
date d'expiration	DdKJBK;
date d'échéance	WYLOEJ@
date dec	HAK<aF<
date december	UaDTNO1
date description	IHL:TM[
date detail	LBID=Jc
date du	AV:UaR;
date due	iDFA-FT
date et	=QCKG^O
date february	XG[H;HW
date for	mQP1"0U
date is	DJG49@j
date issu	;TJ?WFQ
date jan	AEEQaDR
date january	.VLqY>A
date june	FGHJAMc
date limite	YKa(RI-
date march	ZRDJ=LR
date on	WE29PC]
date to	hCIJAM=
date transaction	EIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	9=DEn5^
dated december	7OFIYJa
dated february	RPFW>@R
dated january	8EM9kGS
daten	<3EFUdK
dati	9?O]aKQ
dato	;ZS]7DF
datum	R@KG_8H
datum :	?RRK^CM
datum der	:d?DBKC
datum januari	?K>L[MZ
datum splatnosti	a9<4Y=0
datum vystavení	q=@8%@7
datum ⏎	L8@TaFN
dauer	@YD:<;^
dauerauftrag	[3B8Z?L
dauert	9ZOCVIO
daughter	WO<RG5W
daughter funeral	fEL@EIC
davide ⏎	[XN<6DR
davon	EZSKXF9
dawn	V7EHJIe
day	K]??:Wa
day .	DOQ[B<a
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
day you	Ba;P>=W
day your	QeMJFG4
day ⏎	V;<60Nb
days	[KaBHJB
days .	HE_=eSB
days :	ZWC>EEJ
days after	UGX@GHT
days ahead	eJaA<E;
days and	SUXX<K?
days before	G?lCa>-
days beforehand	98_YeL3
days for	NAAHIEa
days from	eNY93P=
days in	QaaQ6C0
days late	[@AB@DZ
days later	KX?V^I8
days left	>nU>292
days notice	O0fFMFM
days of	RE[PCb,
days please	eJNAFLD
days prior	Y;aGAL>
days so	f8IB=?[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	NCLTWQ?
days ⏎	=LTG_ZC
dayton	MB]@OCN
dayton oh	a;TKGMZ
dazu	<?FWTaM
daño	8YQa>D<
dd	PRJY7HR
de	IX?JNEd
de %	J?BA[XI
de :	?>YLbJJ
de ;	a8a?<HR
de a	EN[Z,?V
de aanslag	ACH;gG?
de abajo	gJEI?MI
de abril	JaPEC>U
de acuerdo	@BXE_L@
de agosto	RQUMQN?
de ahorro	AY=V+@^
de al	VaI8C<G
de algemene	YaNL;J:
de alquiler	XNG@@J^
de andere	fD=KQM:
de ans	X?ACCYV
de anticipación	NPcH=J7
de apremio	dHHJCLG
de arrendamiento	?aVKEL9
de arriendo	BaUIDNB
de años	MYAE@^F
de baja	a9O7^J5
de balie	P[A<T>I
de barra	bIGMGNJ
de base	7HSMPM[
de beste	9UXJFLP
de betal	eLJF7HJ
de bewoner	H:DGUZW
de bien	fE@V6L>
de bijdrage	aG]D;L>
de boer	@TNW>FX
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
de cette	fFQ?ALI
de chf	M?aHRKQ
de cinco	BaCS9EM
de clas	a=CGCHZ
de classe	=ACGUKb
de cliente	hHGC>LG
de cobertura	<aQIOKG
de cobranza	eGHIDMG
de cobro	[<CSWG7
de comedor	IXDaPH3
de compte	NAD9OH^
de conducir	CcFEEH=
de contrato	:VLZSKL
de contravention	hHFIFF?
de contributie	];::[E<
de conveniencia	bZCNBPI
de copropriété	hGB7CFQ
de corte	eKFGKL=
de cotisation	mHJE5KH
de crédito	G@T_LL>
de cuenta	G2I6;Go
de d	O@KHXLR
de dag	VSFH7K[
de de	U/;[ZFU
de deceso	<SYLaNI
de dekk	aOOIBM@
de denuncia	gDJGCKB
de depósito	AJZ_BK9
de derde	aJLOFOI
de descuento	aKPJCMI
de deur	=XHMBMZ
de deurwaarder	aECHSMA
de deux	MGaT;ES
de devolución	W<<KCIa
de diciembre	K@JZ^>J
de dos	<@gMUOE
de douze	FYZMFI>
de décembre	UCHP]>(
de días	UWOM*PS
de e	HV9S/>Z
de einddatum	;STMXKE
de electricidad	4IHEeNV
de emisión	[=HE@M^
de en	aEUN6FR
de esa	DdEIFK@
de ese	N3aJVEA
de esta	bUFHEN>
de euro	Ta>?X=-
de expensa	dDKF:HS
de factuur	P<O[QF6
de febrero	JOR8@aT
de fil	<SXaAG>
de fin	OMNa7JL
de fond	cJGTDH3
de février	OLP<_C9
de garantie	LcLV?N(
de garantía	Oe@BIT4
de gas	Y=OF=J_
de gelegenheid	aKLMGOK
de gouden	FaBV@J>
de h	BK95/[j
de haven	[^9A6@Q
de heer	[a?>DHQ
de hogar	RaNZ6E5
de huur	_RPB?GJ
de huurprij	@?bLEMR
de invierno	9AFD@Dj
de janvier	aFE4U=I
de jour	H=ZLCVS
de julio	LHO=OD]
de junio	EVZJE=M
de justice	[?D?]H8
de kaart	SSaK@J>
de kerk	GC;AW[Q
de kosten	V>C<[CH
de krant	=^KCWE>
de l'année	Z3H6:WZ
de l'enfant	dGHI@HI
de l'étude	bGF=UHB
de la	XAOEK@[
de laatste	1a=<MAc
de las	P1e>YGF
de le	JaBY<J>
de lectura	TYMZ5HO
de linde	bG;D7>]
de livraison	94Hg85O
de lo	YKO9:JX
de location	8bSJCJ<
de looptijd	@T]KBM?
de lopende	HEbNKOF
de los	Y;P[CMA
de loyer	7?S@iKD
de lui	EMaMIN>
de luz	BETA;Ld
de m	ICE4YWR
de ma	a=ILGLY
de machtig	XGEEVM?
de mantenimiento	b8]D;J;
de marzo	MFP<I4g
de mayo	NEa=MBW
de me	fEFQ6E=
de mese	LL^L>MF
de mme	A=EVJEa
de moin	Q]NKOM>
de musique	P:Y97B]
de más	^?LT=WH
de naam	bFYK>L>
de ne	6?UR_KO
de nieuwe	RQS2Y;?
de no	R(aKN=W
de nos	Q?KH@M^
de nota	N>[QXI7
de notre	NL>A]JS
de nous	kPYQ'G.
de novembre	aL>@IJ;
de noviembre	aL;MTAF
de noé	YRYKHI=
de nuevo	SYABWE=
de nuit	OPSO7JV
de o	a>S@@?<
de obra	WW:5U6N
de octubre	QJJQ<Ka
de overeenkomst	CZ_HIL<
de pago	P3HSe>9
de paie	,BGl.HN
de paiement	a0@UV@&
de paix	ZKIMVM?
de passage	EBB<EQb
de payer	aKLKALG
de penningmeester	^HWJ@LD
de pension	-;3eD;[
de permanencia	?THVNKV
de personn	cEDEBVE
de piano	XJ<8H?U
de plein	GaKFOJ=
de plus	=5aO<aP
de poli	fLBKBMB
de por	HRMGaJ:
de preaviso	TS<LYMR
de premie	WRH@FGQ
de prij	QVNKYE7
de printemp	BYZ><CK
de propietario	V;N;TCT
de prueba	DIT<W]/
de prélèvement	P?N>ZH@
de que	gCHFLCB
de quoi	QAJE@Ha
de recaudación	aMMMENK
de rechter	aJIY8L;
de reconduction	9[HI^J8
de reken	Y8GTWG2
de renovación	>HcJCLB
de rente	9ZL><CY
de reserva	X@H@PFS
de retard	rIE@5IC
de retraite	;>Em6D8
de règlement	ZEC:WH>
de régler	aOOLCNM
de régularisation	@LLdDNE
de résiliation	>EkAUE'
de rôle	bKKFDKF
de saint	GTE7^@S
de sainte	@VGCUKZ
de salario	7?Hb7DQ
de salud	C:G?PEi
de san	[4:VF6U
de santé	<U@DRaP
de se	MFLJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbH
de septiembre	NaNA<GO
de service	GCNF>V]
de siempre	RNJT[G.
de siniestro	@VH_GJA
de six	>6pJFM:
de sleutel	?bFJDKP
de smedt	MSR[>H?
de socio	XZVJ8L7
de soin	iUBL1E3
de sport	DVSMI[>
de stationnement	J]8:L7R
de stemvork	>VXMXK=
de stroom	a[@A6HD
de su	I1WDa9Y
de suministro	H;[H>Ga
de séjour	>gKRVC+
de série	FaSKGHG
de taxe	dIG=JK:
de todo	aMKIENE
de trabajo	Em8EFJ4
de transport	BaAEEGK
de tres	PCaNONF
de troi	U@a]@B5
de tu	<ZRDZT8
de tweede	]ECHNN?
de un	^APONV8
de una	HUNY?KL
de uso	XVJG<MO
de usted	W:MRTNP
de vacacion	O=W>aCJ
de validité	HaHJIJC
de vehículo	DZWW?EA
de vencimiento	XZG9JE7
de vente	SEJT?JU
de verano	C@NKYVU
de versement	STS<aJ7
de verser	lAFC6I=
de verzeker	AS[E=KU
de viaje	;hGE@CB
de vida	<LMQAE^
de villa	LY@?]K>
de volgende	[5g=9W1
de vos	X@UO>KS
de votre	>EV@]PP
de vous	7O_=ODT
de wachtlijst	a;AJTEL
de website	M=?UVLX
de week	?MYWSHM
de wit	MXDZ48N
de witte	>KVKZJK
de y	AXE:[RR
de ¤	P5XSVZ,
de ⏎	JWGZP?E
dead	Vf;5F:=
deadline	=#S%a]V
deadline :	M8M;1W[
deal	+UAL"v@
dealer	9ZJ@6H[
dear	N^@SEYF
dear callum	W7F3eCN
dear customer	K_O%MZC
dear declan	^WEC9DK
dear dr	9V[h:E>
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
dear noreen	dN@DCCK
dear oluwaseun	a@FCHPR
dear owner	OQO:dF8
dear parent	]>MPV4F
dear policyholder	U?LUTNH
dear reader	+TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG7+>I
deb	GH[EaG6
debe	aCS<CTM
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
dec	T-5T^IR
dec .	O24aZ+V
dec :	F9J2X;d
dec ?	lEK?;=>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[EM<ZB7
dec to	T?C5a5O
dec ¤	c6@7Z5"
dec ⏎	GJ:XIYK
deccan	PWE9?D^
deceas	K=Kb?EE
december	T;9]IK^
december !	N?CP9Ra
december .	^.7hFLG
december :	T%>@_5S
december ;	h=DQ6A@
december ?	lDJ=8><
december and	a'LKIQR
december at	5JMYEO]
december bij	;E[D=A[
december december	HEI[7Da
december en	aICLIOI
december for	ZDII4[U
december has	BCI?eNU
december in	R<F6R>a
december is	><DPaG]
december or	=7Af<8]
december so	p/KFH3+
december t	K<Kc:B;
december to	@KGa@EX
december tot	ADHEeHC
december was	2XIeRD<
december with	GdG0S?D
december ¤	UG:@N0a
december ⏎	?RKPHJc
deceso	9Q^K[NG
decid	9TD;WXR
decide	ZZ;CHIV
decir	FLaEAHI
decision	6<DaO:d
deckung	Ea@:^D.
declan	dYNE87H
declan ⏎	YXVF:JE
declar	QHJW=DP
declaración	G2UUOBW
declaración de	?4W@XI]
declaration	EaKCDJP
declin	iLG;5V<
decorrenza	FcWQ5E2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHU>J<
decorso	c[DJAN:
decreto	YIGI?MV
decreto ingiuntivo	dJHLAMG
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
defendant :	V?I?QHV
definitieve	]HQO=KD
definitieve bereken	aJLJALE
defunto	^TGE>H@
defunto :	[VJFAH@
degli	A3N=3An
degree	M>LHHGd
dei	CH9QP3h
dei mille	]KQC8FU
dei tigli	MCGaSD>
dein	J7d?]9?
dein team	QGYFUH>
deine	AIFUQ8a
deinen	I<;7X=c
deja	GZKF>KY
dejarlo	>.hLHMU
deje	PZXD>IC
dekk	R[TF:H<
del	BLC[KGa
del %	vCR:B@1
del .	[+UaC6G
del :	WXX=MG<
del al	TM=l/P=
del ascensor	L;Q<bJF
del borgo	XO<W6CO
del campo	aRMJ;I?
del cliente	8UaTSI:
del club	TRYKDL@
del colle	G@E]@=_
del condominio	TCD8]E<
del contratto	P?]KOKE
del de	G=OG:aa
del dicembre	AEQOc>J
del edificio	bESN;OE
del febbraio	<NE>L^[
del gennaio	#HFYjOG
del litoral	R^@O4AG
del marzo	JOZLFM@
del maule	@CG@^Ia
del mes	d?IC<LP
del novembre	[BIXMG;
del periodo	_<WHHMN
del presente	VeADGJ6
del puerto	_JUR3;6
del río	L<QESHa
del servicio	V<TE@Ja
del suo	NcBA2HT
del sur	C3Kg*9a
del trimestre	@ICCfMB
del valle	^IV>GIH
del vencimiento	MAcOIOJ
del º	XJHEPY7
del ⏎	AS4]WHD
delacroix	I^TTLG:
delay	2>GhKb3
delcourt	B^JE_K<
delen	[5KaC>0
delen :	nEG99IA
delen aan	BEIe:GD
delet	<dA==a5
delet .	Df;G@V@
delgado	GRDPcC2
delight	QGGX8?[
delight to	TFJZ<AT
delinquent	v4<4263
delinquent after	q4<:875
delinquent if	aNMFKLK
deliver	@4SEjUB
deliver on	ZBG2[8a
deliver to	>9QSaOU
deliver ⏎	XNGU9X9
deliveri	?ARKEbI
delivery	I?4IUWS
delivery .	@KB=N>b
delivery note	?DUg9F=
delivery ⏎	Y>?8]9O
dell'art	]KAK@NY
dell'art .	]KAK@NY
dell'infanzia	S>=TCE_
della	SWKFC9Z
della fattura	lFDB8LF
della polizza	U=TE;I[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZNGNI9V
delle	96XaL6e
delle entrate	SHGb9K@
delle parti	N;gMFOG
dello	]LFCWH8
delphine	GaNK6BP
delphine !	OORN?FW
delvaux	YYOV8H7
delvaux ⏎	SQOX@K<
delà	jc;@5A3
dem	PAJMO6]
dem .	PbATHN@
dem konto	a32]S=0
dem sie	G;bVFMF
dem uns	aONMCON
demand	oA@1RR'
demand ⏎	n=GC<J=
demanda	Ia?ICNR
demande	XW76QMO
demande de	WX3?IDS
demander	:SKa1AX
demander .	AFMT;Ga
demandez	Vb?F=[7
demandé	5@G7aXa
demandé .	2GECVYa
demeure	k?;DJRF
demeure impayée	fDDMGND
demirel	G^KUBM>
demirel ⏎	G^KUBM>
den	QPHLV8P
den .	KNXZQC:
den antrag	4a4BCFX
den beitrag	nGS@3KI
den betrag	aKRSH6&
den eingang	GR@C]M9
den ferien	NPI>MGX
den jahresbeitrag	N@=HaG@
den neuen	<Za@B</
den platz	LXVIAK;
den vertrag	a6UF5GU
dendermonde	EWTLXN@
dendermonde ⏎	AWULYN@
denise	La;2Z7D
denken	eJYF1JB
denken sie	]RZI;L=
denn	?U_W2DF
dent	]8@4ZIE
dent .	bAG=OL:
dentaire	dHG=DJB
dental	i7D3J3U
dental plan	QWI@IET
dental ⏎	@9QAYH^
dentistico	]KWBIE=
dentistry	fKLH5OQ
dentro de	a5OSEKM
denuncia	cBaP;H9
depart	@ILG][:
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
deposit are	4=Z?@[c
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
depui	BAMQGFd
depui le	F2BNK:l
depósito	3MXW=>^
depósito a	8;[>8@h
der	Q:ILD<o
der .	Q,^OH>W
der app	9GXF>D^
der beitrag	^6D;QCW
der bescheid	aBEQHLC
der betrag	XFMGaA%
der jahresbeitrag	[>>;aB8
der kassenwart	aA?@VJ7
der laufzeit	U=MKS[>
der letzte	HN[LFM@
der neue	@JDJFKc
der plas	=Z?98d:
der rechnung	_HDFOL9
der rest	lFC?@G:
der rückseite	^NHKHM@
der stadt	aRZJEK;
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
dernier avis	kLLLCJA
dernier jour	BIK9M[Q
dernière	CeO?KCB
derrama	d:<5Y>=
derrama del	PA@BdH1
derrama para	lGJB@C;
dertig	NEdNEO@
dertig dagen	OFaNFOC
derzeit	YUSS>L5
derzeit bis	^>XLGM;
des	GGCJFEo
des .	ST=>8I]
des condition	HIaOKOH
des deux	=ONJbEP
des eaux	O=DYL@Q
des frai	SFG9V[6
des fête	;>^HDFU
des hall	aVA=HDL
des impôt	WBD;VD?
des intérêt	iGN7FFC
des lieux	DaA_CI?
des mont	aAWFM?9
des parent	GCQB<Hb
des rois	EBAA<X_
des somm	gMML>OI
des tilleul	EQ76.Rm
des troi	FPXRG>P
des érabl	SSE>LFW
descanso	6;UcGEO
descontará	AGB@gH?
description	<1L:<Tv
description amount	OKN@>N^
description charg	OHLS[N5
description charge	_LLK<OT
descrizione	ZBDX4IS
descuento	U5RXLY7
descuento de	K4Y?K^@
desde	HaG>9K]
desde la	[OQE8LX
desde las	?jDE:B;
desde ⏎	<XPBBW;
desea	<]TIXJ2
desert	@WLHWKT
deshalb	ZdHO4H8
deshkar	NA<aW5M
deshkar ⏎	<QJXCHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	M_EAZH8
design	O_UHDV7
desistir	A7WJDY_
desk	[mNIH5&
desk .	?Z?a_@@
desk by	SUX:3NV
desk or	IaQJ=ME
desk ⏎	X3=]YM@
desmond	DQKSaC<
despué	JfSN&HF
despué de	d_FC1J8
dessou	dOQE9WA
dessou .	_YKN@NG
dessu	SOGZSF2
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
detto	>2lGXE5
deuda	f8:<VGE
deuda es	eNJH@MG
deur	KVRH:FV
deurwaarder	a@AGPMQ
deutsch	KGW>;?Z
deutschland	<^OGYU;
deux ans	DaEV1PT
deux fois	Q?DSIA[
deux jour	C;^L^NE
deux rive	ADJBbKV
deuxième	B3]bFW)
devant	O;JP7Gc
deve	BFSaGNL
deve fare	98SF^XM
devengado	;MM[;FR
devengado ⏎	>AJZ<GU
devez	W<P6VFS
devi	16,ES~'
devi d	=ADEBdI
devi fare	?7CaaX@
devi ⏎	55@=<o4
devic	KXa:FL5
devic ⏎	KHbGL6=
device	SOZPJ;O
devient	H=gFD?D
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
devuelto por	iJHA9MI
deze	^?@A9eV
deze brief	U;<CWJa
deze factuur	NCFE_J=
deze nota	eIET;NK
dezelfde	X;OAFFa
dezember	XEERXC@
dezember .	ICUiDB,
dezember :	H5]3e>9
dezember bei	S9O[8FQ
dezember war	GaDOKOF
dezember ¤	f<EP*BA
dezember ⏎	?aKE_6G
dhr	9FYaK>R
dhr .	;IacR@A
di	P_=NI5Y
di .	6R899aa
di almeno	?Q]NINH
di anno	Z=_NBND
di anticipo	I<lLCMG
di aver	<aDDZKE
di bonifica	eHLE@JD
di borgo	LRVE=JV
di cortesia	bIGP8HG
di credito	-=@lQF:
di dicembre	LRF7X@M
di disdetta	;aUJBM9
di due	ITcMEO:
di emissione	aFLMJOK
di euro	[_=VD9(
di fr	JLbJHN:
di garanzia	Dm?=5@5
di gennaio	:K9S_?S
di giorni	AFhXKL;
di manutenzione	CNfJGJ?
di mesi	QTUD4HR
di musica	<CYD]GO
di noleggio	D=YGFJZ
di non	J<]WUND
di pagamento	a:?5[F;
di pagare	[DUCSK=
di ritardo	aBH]4F=
di saldare	bLMGCMI
di san	Q<@BRB]
di scadenza	PaJEFK>
di sicurezza	<S^LWL?
di spese	dIUC?NA
di tre	HUJaDI?
di treviso	YDSDUL@
di versamento	Y=[EPIA
di via	F^O>5ER
di ¤	VKEPRX-
dia	Y>;_0CL
diagnosi	DBONGNe
dial	<R?]5<T
dial to	CI?^;:X
diallo	BS=c.>W
diallo ⏎	RaAS7E;
diary	JGQAa<K
diary ⏎	>[RJGIX
dic	kA1T@8F
dic ¤	RCL=WIE
dic ⏎	]M8IFBT
dica	/WXC=?O
dice	NGc@NP*
dice nada	LPaC@A5
dicembre	XH;EW9X
dicembre .	X=LOYDI
dicembre :	j+<<3A^
dicembre e	S[D;LJV
dicembre non	aBDFRLE
dicembre ⏎	<_BW[CD
dich	a3a75;Y
dichiarazione	L@DU]J;
dicho	VOSRFM@
dicht	@5=6:4r
diciamo	?[LILXE
diciembre	a:ATT<R
diciembre .	eHJ3AAX
diciembre al	M@ROSHU
diciembre se	?BZ?^GO
diciembre y	C8>caFI
diciembre ya	XB=CTKT
diciembre ¤	dHS?DI<
diciembre ⏎	L;?PM:_
did	XINUM?L
did not	nO?B9F?
did you	C7Pa8O[
didn't	e>S[&7T
die	CN?RaDV
die abrechnung	bJGP<LA
die beiträge	N<dKUM4
die belege	OA<WCFY
die beträge	HBF;fI>
die erste	]DVU?IB
die euro	U:W[TF7
die forderung	^CB8NES
die frist	[??PXK?
die garage	Z@VDaC3
die gebühr	U>M2S^F
die hauptversammlung	GDIZUI@
die karte	CZ<:X>Q
die kaution	P?Q]?ME
die kündigung	d?PGNID
die letzte	@]>FZJO
die lieferung	W<<;Kb=
die mahnung	;JIHhOE
die miete	U3R@^IK
die mitgliedschaft	;9iHUI:
die nebenkosten	UI9]HJL
die neue	<1YCbV@
die nächste	?HaUIFK
die rechnung	78X4_@e
die sache	dIIHGNG
die schlichtungsstelle	HG9LeOI
die sie	^OMS=F6
die tijd	C_UJDI:
die u	K??SaL?
die uhr	BURJYK8
die van	e=SDIJ?
die verlängerung	<OaLHGC
die warteliste	BaQLFN:
die wir	<WIHaLE
die wohnung	:TDaICX
die zahlung	UZIM?OJ
die ¤	d4LKPF9
die überweisung	HAEf6G<
dieci	RO9U]ED
dieci anni	NZ@[PI9
dieci giorni	]GDH<MW
died	Q<GKGYT
diefstal	PTaI?K=
dienst	<^HaE7T
dienstag	MKG2FOa
dienstag .	R-E:<Tc
dient	KTU7FZO
dierenkliniek	dHPA=HA
dies	SaG3Ja4
dies angebot	5DGHAjQ
dies schreiben	h7HBOHI
diese	I>GOW9X
diese rechnung	ZFC<]K4
diesem	Dd@TSJ6
diesem schreiben	aTPN@OL
diesem tag	EaJG=FB
diesen	IQ@K]W1
diesen bescheid	XBDVUJ;
dieser	T1OKD]Q
diesmal	LT;V]B2
diez	FY<RXHP
difetto	gCLH>KB
difference	^4F^=::
difference ¤	MFFaDC:
difficile	PF?L_K?
difficult	TDIFH_=
diffida	bEHFPLC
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
dios	AS?N[DT
dipendente	<CIU@Ia
diploma	T[EL9=L
dir	G,XhG=>
dire	OZa82>(
dirección	]Z3QF@P
dirección de	]W=BUIB
direct	0=RI~>@
direct debit	8FT0{A;
direct deposit	4CKr7F@
direct ⏎	9<G^@Jb
directie	R=[KXM?
direction	TEHPB@[
direction des	bJKP9G9
directiva	C?TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?[G?
direkt	<AK9lG;
diretto	P;A>^IC
direzione	O:Pa<IL
diritti	;aQ_;JD
diritto	U1McIC5
dirk	E?XKSMZ
disabl	>bBaEC1
disagree	Q<EH?Ba
disappear	>H@=.Yb
disattiva	>-qEB;>
disc	VT98a;;
discharg	V9H7]CS
discharge	X-@T1>d
disclosure	8WX_=IL
disconnect	P[P>]<4
disconnection	oFIB3D9
disconnection notice	hJMF:H?
discount	O_JJLP7
discount ¤	MCKC^J?
disdetta	SFc;??N
disdetta .	Wa3D_H5
disdetta :	<HbL;LA
disdetta a	CAhOKPH
disdetta con	Q;HOJN]
disdetta da	G;gNINI
disdetta del	W]?B0K]
disdetta entro	9=nH:JB
disdetta giorni	JHiPMM?
disdetta è	?67EnMA
disdetto	[ASL@LA
dish	T=aIJAS
dishwasher	=_H?G^6
display	@cJEVHB
dispone	R@TKBKX
dispone de	L@UKFLY
disponibile	<M[]TF>
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G5uDJ
disregard the	2FMCpK8
distacco	_?aD:LF
distinti	UHRC[K5
distinti saluti	UHRC[K5
distribuidora	F?<ZDKa
distribution	I>ZQJJU
district	NEQJF8a
district ⏎	a9BK8DV
distrital	^JEDMJ>
distrital de	^JEDMJ>
dit	]NIMKE=
dit bedrag	bT;S<BE
dit graag	jIK>9LD
dit is	Q:D?UIT
dit jaar	CMLd4IP
dite	,6hKIS^
dite le	BJ]USF=
ditta	L?KF@Jb
diventa	;>dCEAU
diversion	A@HGFGf
dividend	'0Rw0=N
dividend of	6>ZgBJF
dividend ⏎	BBKaEG@
dix ans	L@YYWG;
dix jour	N[EH;UQ
dk	[Y>KHKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	V;XPVEI
dlamini ⏎	aEaJ]I3
dni	-aBP.<^
dni .	>RPCAH^
do	KCU1jHP
do .	C*UG];b
do :	X=^;TE;
do a	?:WPXLR
do anyth	;0GVaB_
do bis	XWHWDK;
do it	a]H6MN@
do not	(6O@tdP
do noth	#cfKK5@
do so	aOYH-M8
do that	A[Y]=E3
do the	GaM<K6T
do uhr	INZLUM<
do zapłaty	m<>34;5
do ⏎	N;=7e<:
dob	FD;2M@k
dob :	?EJHEKe
dob ⏎	MJA6QA^
doble	REG@NIX
doc	VKH?YBC
doce	?MeW:L<
doce mese	<6lYFNB
doch	IbY:NC7
dock	KDMNU;[
doctor	=X:EI6e
doctor's	C_KA?JU
document	J67KV3i
document .	;>@9IIi
documento	8[<BZ/a
documento di	:9X[7AY
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=?
doe dat	B;hJ@KE
doe je	HLYCY@;
doen	4DGPe=X
doen .	'=<Z_Ab
doen we	PS>AWGR
does	XaHY7AB
does not	EaF^CAI
doesn't	Z<FNR5[
doesn't suit	@=VICFe
doet	SFd<A@K
doet u	WFa>4BJ
dog	NV9FTTH
dog :	<PLJ[J@
dog licence	VQ<HZB8
dogs	KVI<Oa@
doing	9CYBaNV
dois	UGFW9?F
doit	WD_;CYA
doit nous	a5fA4P1
doit être	Q5SGJ]O
doivent	ZGD>P[:
dollar	1O>2Kl<
dolor	ISP?RGW
dom	?:TDDBe
domain	MZI=OUA
domain name	DTXI>^8
domanda	K^5;7A^
domenica	OAW5>VW
domenica gennaio	RIV:EYH
domestic	YhIB;I1
domestica	F@C@aIV
domicile	>SS[KAO
domicile ⏎	8?ZbNKM
domiciliación	U6W>XH9
domiciliación bancaria	=@]DcJ>
domiciliado	:aC8iE4
domiciliado en	3]HFbHF
domiciliation	T:V9WH<
domiciliazione	SBJ@VHH
domiciliazione bancaria	WDK@QHH
domicilio	PaTU5HC
domiciliër	DF^<RFV
domingo	(Uc<6SO
domingo de	7TVF==[
dominio	V@cC2GL
don	aTE;JJL
don't	FM^VK/S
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
donateur	4>D@kFQ
donati	MTB?]H:
donati ⏎	DZKDaL>
donation	37F:S;j
donc	FM*Kq:K
donc pas	:O<EdJT
donderdag	S/T:@:g
donderdag januari	55NBRCh
done	TY0DX/M
done !	O4BaZ;<
done .	QI<9_=Q
done on	5q=<S?/
done ⏎	h=G==CT
donne	<^BB[CR
donner	W[S>6E5
donnerstag	>GUCQHZ
donné	BJmDLG7
donné par	EDbMMNA
dont	e3KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	_:;;T4U
door de	F5FaNES
door on	I:GZ=XU
door open	=EEI8Qf
door tot	I7kH>B7
door uw	fJHEBJI
door voor	@IfKIE=
door ⏎	;FK1_OZ
doorgaan	S[QNEM?
doorlopende	IXLCZ@9
doos	E8Ua<WC
dopo	RVX>N7E
dopo il	CIaJSKC
dopo non	?aOLCEB
doreen	^=Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UO
dos	a=OBPUA
dos .	aPPF;FM
dos años	F;TEaIW
dos días	H>YMHMY
dos mese	[*TFWVB
dos vece	Q>CZOH>
dose	>7>74=w
dossier	E>3E_ZW
dossier .	M>?>YEW
dossier :	JGE9bB?
dossier ⏎	KIK^TD1
dot	THWZ>C7
dott	_]O;>A=
dott .	PXXIBL>
dott ssa	_YG=CBD
double	E:KHScE
douze mois	D^ULAS4
dove	KLNCa?E
dovrà	aWNHEK@
dovuta	cGXD;M=
dovuto	G/LJeNJ
dovuto .	;9BFdIV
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
drauf	aZFI;K8
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	O<F^@a;
drawing	?QUF]?A
drawn	g.ZU)a(
drei	R>aRFQ9
drei jahre	ZLSXVJ1
drei monate	T=WDUFD
drei monaten	RHYV?LG
drei raten	dLKFEKM
drei tage	?UOLJLY
drei teilen	WCCZ8E9
dres	R:;?S4c
drie	PaUCFN>
drie jaar	GcOJRK:
drie keer	^EI=SKG
drie maanden	J]N<@BP
drie termijnen	eHG7CDC
drill	=]K?>ZP
drink	HMES2aJ
dritte	]CP@AMX
driv	2w0G=P7
driv licence	Cr<EDC.
drive	CUN@9SY
driver	PF8^O7P
driver :	_EGa7?M
driver's	AnEIBE7
droit	E[LWBT@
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
dt	f4B7J=H
dt .	a<F?TB;
du	@SAEaGW
du .	NAHaLH9
du :	R>^P9LU
du au	HHLP2[^
du bail	?^SKBLA
du bist	;?SHdKB
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GKZ;Q
du e	ZZSH@LD
du four	ZTDG=RP
du février	MaX;RN7
du garage	MMaDBHM
du haut	H@ZW9ES
du janvier	.*B)l[d
du jour	I=YKJIZ
du littoral	B>6XXU[
du locataire	DOcNJNE
du lundi	@KYSSIS
du mars	OSPOYO=
du mois	T=U<ZLS
du moulin	_DEPF9I
du novembre	LBP[WF7
du parc	M=K9aBO
du ponant	GZJY5ES
du pont	ODE8_MG
du port	Q[:F7Ea
du premier	W<=AaHT
du rhône	5@Y];IZ
du service	4XWBbE:
du val	RS>ZD?R
du vallon	VBM?ZHJ
du vieux	ZT[B9D:
du ¤	gLGG>H=
du ⏎	F[*cSE6
duarte	K[JZ@FA
dublin	A^VM6BT
due	L>AKE4|
due .	aIZ0B9R
due :	>e<d"3]
due after	iINH@IH
due amount	cEJW>F8
due april	bAA1:;a
due around	>9KK?Cg
due at	Q;G6XYH
due back	76AK5:n
due by	Ib:?_74
due date	o7EGLD7
due dec	NJL@[E@
due december	D=HK]HT
due dt	hBH<:D<
due feb	75;3G2k
due february	V5P%L2W
due for	%m2TZS?
due giorni	B<XH@VZ
due in	92;d//h
due jan	=5C#v=G
due january	eC="Q6A
due march	aP8)=2Z
due may	a8I@UFL
due mesi	IK]EVC3
due on	q7BZ4:H
due september	f@KD7LY
due to	,D?w"3Z
due volte	@XFeII2
due within	@KL4Vh7
due ¤	rDIM1=I
due ⏎	X7:"^,a
dues	K%J+o4G
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?VL=jG5
duplicado	CROYWJ7
duplicata	ONM>[A<
dura	OLW@VEH
duración	>gS><BH
duración .	?MLJGM]
duración :	IBbNFOJ
duración del	EfCFIJ8
durante	R:aM[G;
durante seis	?SKJ]MB
durante un	X<YSPL@
durata	;YcFA[8
durata di	OYMF7LU
durata mesi	D;WH@aC
duration	K][KJI:
durban	SXG@XD;
durch	PNWJTT6
during	JBaTI<O
during the	RIVN5AW
durée	4iTB<DL
dus	KK2Ej<Y
dus niet	0ME<mKU
dust	5R=IX;_
duty	ZKN8LLL
duty ¤	W9X@VJC
duurder	Z=IBBXU
duurt	N^AK7EW
dw	CWKL^C@
dwangbevel	iGFG;ME
dwell	6qCD?J9
dwell ¤	EaMJINE
dylan	HITLSZ;
dès	aBH4C[S
dès h	MGIEdL8
dès le	CGL@/Za
débit	I+B"n<P
débit crédit	HFK@KLa
débito	+Zd6g=.
débito automático	A:PCeG@
débité	=<Z>j<-
début	8bS=.>Y
début de	AOYC:DZ
décembre	YD:WNIM
décembre .	NT>aA6V
décembre :	[@ETEDA
décembre au	FPeTLL6
décembre nous	?HFY[MU
décembre ¤	PJKLWB2
décembre ⏎	PaNAL>S
déchet	dFJDAHQ
décision	QP<WFLU
déclaration	E=QG:Gc
décompte	@9J]_B7
décompte de	P@CZPD@
découverte	EZ]HHE9
défaillanc	?dHEHD>
défaut	g:bE0F7
défaut de	cBTJ=IA
délai de	Y6LJQWM
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<^@@YCK
délivrée le	@VJGaLG
démarche	EJ9eNDT
démarche à	H@@aOEU
déménagement	]ZOH<H;
déménagez	I:bG[L=
déneigement	Z4a4U>O
dénonciation	KCeMFLA
départ	HV2EK6f
déplacement	QXFF;QY
déplacé	@<PEA=f
déposer	U]@83?U
déposé	<KQa[;G
déposée	f<CHNLX
dépôt	V=Df9P6
dépôt de	QDD[KT5
día	SLN2X8Y
día .	MVN:^C;
día :	A=CFWJ]
día de	UG45Z>Z
día en	IZB@?HV
día para	F7jHAIA
día y	a?aOGOG
días	JFbZBO@
días .	RQVL=WA
días a	A@eNYOG
días ante	QQb@7H2
días calendario	_AVI@NA
días de	YSK<ZGA
días natural	c>NGAMR
días para	S@SI>KZ
días y	J@aKZM>
días ⏎	:PXE<SR
díganoslo	@QXYJMA
dña	C;aGSNW
dña .	C;aGSNW
dû	T@9IZBN
dû :	?LMAeMD
dû le	ZECDQH?
dû ¤	gKL:DKF
dürfen	[WOO/9G
dürfen sie	SAXa>G=
dürfen wir	a?>>??U
e	SRF=OJW
e .	RR=Ia>D
e a	TA[I?HV
e bike	IaH=YF@
e ci	OBSJ?MZ
e f	^=HHQLO
e famiglia	L?[LELS
e ha	=;GCXXZ
e il	CaTTQ?B
e in	^BbE=LC
e kwartaal	F;CA_JW
e la	NTWJTA>
e le	ROL[5EQ
e mail	2W]ZVJ:
e non	TaE2L?O
e per	dEGJGNJ
e poi	ZJaG8FC
e se	ca6H9VD
e semestre	jEJA9J@
e si	O,OIFHb
e termijn	]JKR<KH
e termina	PaELEM@
e ticket	42I;H:m
e transfer	U>E?d:/
e trimestre	T8FTGAT
e v	aMORX7%
e versement	{BAC&G3
e étage	@I[AXKT
e ⏎	G<QQTWQ
each	n@?V>FB
each .	n,?S%N<
each month	OQ;7d9X
each on	cFM=8D[
each time	X]NE?AM
each year	JZ6:SFQ
each ⏎	^BZE3AV
ear	B<EAY>b
earl	TBLDa?=
earlier	GhQ888B
earlier .	PV^CC@8
earlier than	IeIKJF=
earliest	Qa::A7T
early	"EQYSjD
early .	?=UZGDZ
early bird	@8=6@p2
earn	6]4Z%B^
earn %	;[D:ACd
earning	29GrF=O
earning statement	@GMiHN6
earning ¤	:FM[AFa
east	DH94fFX
easter	1[N5XPa
easy	bRF@J9H
eat	@ZC=87i
eau	p:H=5G6
eaux	J;D[Q>R
eaux du	M@D]OBN
eb	ELBC@I_
ebro	G=a@WIS
ec	1BLJnJU
ec karte	2GLJnKM
ecco	V@ESCTT
ecg	PTDF?J[
ed	d>UD8IO
edificio	b[ND<I>
editor	<RVEEVW
education	=RC[@ZM
een	EJf?@QO
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	fHFK>NF
een factuur	X@ZFJLA
een half	C@cGDW@
een incassobureau	fJEH@OJ
een jaar	R"~O5C%
een maand	RKVE9EQ
een machtig	BGQHbND
een mailtje	?J_KDJK
een nieuw	5aLIUWG
een nieuwe	@^K?QDP
een opzegtermijn	T@bLGL?
een pasfoto	HaINLLC
een reken	C>]KHKV
een termijn	N:aH?MT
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
eft	a6B^L>0
eftpo	3FKAtD<
eg	1_HaJ9L
eg ⏎	0[CcN:K
egger	LS;c<B>
eggs	a9D1U:T
egregio	<SR[YI6
egregio signor	IWR]7I9
eh	WT;=VIW
ei	FCFPHKb
eiche	E_H89PU
eigen	SQG:]BG
eigen bijdrage	RBA?[FQ
eigen risico	QWP?SHF
eigenaar	bMH8QG8
eigenanteil	c[@.F@6
eigenanteil ¤	Q^E5NCB
eigentum	eZCL=NC
eigentümer	a;?C<?[
eight	Hf>aZG+
eight week	JgH>TN0
ein .	JOD(i:J
ein anruf	@]XHDV4
ein gute	dQFJGK@
ein guthaben	7SHdDLC
ein halb	4^QCXJ:
ein jahr	F>dFOFJ
ein neuer	DbADOI@
ein und	aITDBLH
ein weiter	Z7[F9FQ
ein ⏎	>;UHEEa
einbau	BEC?K[a
einbauschrank	[DH9NX<
einbehalten	FS=La>7
eind	A-aBJFZ
eindafreken	S:AdDC;
einddatum	,sO:A<0
einddatum :	D]OI<I>
einddatum ⏎	>c;FSFB
einde	?lC:E?J
einde van	IYTMQL7
eindigt	GaaCR@&
eindigt op	ESXHaA(
eindsaldo	W8?9<;]
eine	Ob7F:^S
eine frist	YBNV@I=
eine kündigung	Aa;<0B]
eine letzte	eHFEGNL
eine monat	m<M3HCF
eine neue	8o8C5IU
eine verlängerung	8jHGDJ;
einem monat	R8RGTKT
einen	NOVB5UR
einen blick	?PNM]NF
einen monat	S1^OJFI
einen neuen	Di?KCJ5
einer	DWe<:ME
einer frist	G3gIJFL
einer kündigung	Dg=JGL:
einer woche	REXG<KT
einfach	8Hg-N8Q
einfach weiter	<6pI?H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	W;SRLBV
eingang bei	^9W@9KZ
eingang ihrer	AR@]QK8
eingegangen	OI?6iF;
eingegangen .	PR<E]K:
eingegangen danke	BFJFdL?
eingeht	fCOBDL=
eingeht .	fCOBDL=
eingestellt	2XN9nB8
eingetroffen	P4RRAYL
eingezogen	,DH2w?-
eingezogen .	)1K9x@1
einhaltung	MDcLJO?
einhaltung einer	QEaMJO@
einheit	iFFK7D;
einkauf	S=LCN_I
einkommensteuer	f<BV7A7
einkommensteuer ⏎	cFIM=E>
einladung	<=IFHGf
einlösbar	5e@77X5
einlösbar bis	6gC:9P8
einmal	fXEI>H6
einmalig	B_BWON<
einsatz	[ZQD;EF
einschließlich	aSaQ6B6
einschließlich .	R[ZE<J=
einschreiben	R;UXRN=
einspruch	a@HVBE6
einstellgebühr	[GJCWJ;
einstellgebühr .	[GJCWJ;
eintritt	D:BP2Tb
eintritt frei	@IJFFCc
eintritt ⏎	LBIN9D[
einverstanden	A@eIQKJ
einwendungen	FU8RIG_
einwendungen gegen	NY@GPKQ
einwände	MGI]SM>
einzahlen	PEHBaG=
einzahlung	wD@5-C=
einzahlung bis	bKKG>JE
einzahlungsschein	pC>C?GB
einzel	X[DIOM@
einzug	=<_RaH@
einzuzahlen	r9;8EC5
einzuzahlen .	n>E<9F<
either	KCh61?]
either party	::jLGJO
ejercicio	@RV[KL@
el %	d=OU<L?
el .	NYAa;HI
el :	eJUE<LF
el ;	GT?]VNC
el administrador	aMLGKM@
el amrani	WN_E:JG
el ascensor	f9J=KEP
el aviso	J8_C[JF
el año	aEHQ8AX
el banco	kC=LHHF
el bono	=_=_WJ8
el cliente	<OOJWJa
el como	R]>7T?;
el curso	NbDELG:
el código	eHIK@MI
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
el mart	O8GDUE_
el miércol	W@aEFHC
el nuevo	Q?]=TKK
el número	FOWK9La
el padrón	JBOH@La
el pago	r;D4KD9
el para	dKMKCHJ
el plazo	g:RG>IL
el portal	>QTa<HL
el primer	aFUHDMB
el procedimiento	bJHOGOI
el próximo	a4^?@KM
el recargo	bKGJCLJ
el recibo	V"S*aBB
el registro	TLMZ>LN
el resto	oAC95B>
el siguiente	C@MW_M<
el sistema	XTCX?KE
el sábado	V4bK7@M
el taller	bEOFFF>
el vehículo	Ta@JULA
el viern	m=R@5E2
el y	DBOaN;M
el ¤	e<U;DE=
el último	>a=GcJA
election	//J8Y9r
electoral	:7A=9>p
electric	VJASH3V
electric cooperative	aLM8MM<
electric ⏎	REMbD:?
electrical	?fJ@XB?
electricity	CPHt"CU
electricity bill	;ILq&MS
electricity kwh	YGOF7N]
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dF@:[?
elektro	Jb>UP;4
elementary	R:CF@@c
elena	fXG7ABE
elettrica	M<ABaGO
eleven	TiEIG:A
eleven year	8MLHXEW
eligible	L2T]Db4
elk	J9]8PSV
elk jaar	IA_MEZ?
elke	,Bac[FC
elke maand	;6aZ]E8
ella	GXa?MGN
elle	WWLJR8?
elle est	YRQ^.@,
elle sera	^<U9MHS
ellen	2KK:hBU
ello	eDHE;MS
elm	[I=[*>O
elphin	n;K??B;
else	;_L>aHH
else .	a:RSJ?L
else can	<a<IGH]
elsewhere	5eH;EB[
eltern	YERFC@V
eltern der	PML=;EZ
eltern ⏎	JWSU9HL
elternabend	Q;<ABCe
elternbeitrag	TEB<]F?
elvira	hKD@AFD
em	?PT[W8G
email	@9eNYUB
email is	^<aOJOC
embassy	]OF9^?6
emeka	7[=9K8[
emergency	dQRI0:K
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	aNC@FBR
emessa il	_YHDGI>
emi	W[B7T<2
emi of	VYHBL@;
emil	afGQG6&
emilia	GXGS=KX
emily	Q?C??Fa
emisión	[NC=HFT
emisión ⏎	dCHGJK=
emissione	VZFGLK?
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
employee	+8@eMDc
employee :	3??gUHX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KECKg
employer	0X8AL;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gc
employeur	/]@QIH_
employment	JU>G0>e
employment ⏎	E=K=EJj
empresa	?QVBVDT
empti	k9CA?GG
empty	Ff/<R?J
empty .	:Y@F]E;
en .	G>OYPES
en agence	KWR@8GX
en année	Z>]MFL;
en caja	8aLVY@@
en cas	RSMBL@X
en casa	ILO_8CJ
en caso	XWPG?MC
en charge	MGL=VEX
en cour	2QkU@C:
en cualquier	WMOUQG7
en cuenta	-TWabB-
en curso	PAaNFOF
en daarna	U:GIaL=
en dan	bMOC8AH
en dat	8RNGa[H
en de	QF@MC@f
en december	eDDHRN?
en demeure	eE=ELSJ
en deux	aF<TI=Q
en diciembre	b>8B>Jb
en die	^ZBHJK:
en dos	j?XB4I>
en décembre	mBK<5C<
en días	ZaBJ=X>
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	JJLT>Ha
en enero	SROX:IM
en espèc	BBK7h@;
en esta	JQ<J]W?
en febrero	G=aEVKB
en februari	FB;>VaV
en gaat	RXZCLD2
en gas	K>FT[IH
en het	R7SWRJK
en is	BP[J=LR
en januari	N9NQ<Kb
en je	LGPA]@M
en junta	cMKHJMB
en la	^=Na?9K
en las	K:[XRHN
en ligne	SWUGA7L
en los	[]=B6UN
en línea	UJ?]QJ4
en met	PhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	^DB/YI8
en nuestra	b=S]4H7
en op	PTAMaN?
en ordre	DO@CfG?
en place	P>CDXGS
en que	Pa>@>IT
en remercion	>]KKZNC
en schrijven	EaGMIKG
en secretaría	QTMCWI?
en su	<5KrZ?)
en suspenso	aEHMENK
en taquilla	@VZKIN=
en tres	X>KDXZ0
en troi	mJCS6N"
en tu	BgV<9U2
en u	?UQTJHM
en un	[YIK>Z.
en une	]KaD>S@
en uur	74TL]@S
en uw	Lb=INL<
en ventanilla	ROI?^L=
en vigor	FXL?VFL
en votre	"BFtEF<
en wij	MVOHAZ7
en wordt	^FNJ5JY
en zona	eGKGELF
en ⏎	8SNRgG.
encaissé	EAO9bA7
encarnación	MYLF>KU
encina	O6@6SFb
encina ⏎	P:;7TH_
enclos	RHJY@BV
enclos .	YROGN;F
enclos form	>YV>D[F
encore	hB]G=9>
end	W]TCFN8
end .	QVP?VB:
end date	7[EJbB)
end it	MZRAFH9
end of	YYO9J5N
end on	LgF7T<8
end the	J8aDKHa
end your	aGb=8AI
end ⏎	Gj?LDC<
ende	H=WG>;h
ende :	4:>@;Co
ende der	O7OERGW
ende des	F<hMSM6
ende januar	eDDIHLC
ende ⏎	:iOD?G<
ended	D2BSX=d
endet	5aR+Cc@
endet am	C>o7<["
endet auf	CAVKgGC
endet mit	:aHB;GO
ending	4bSLR,Z
ending .	aAFEL@P
ending :	KIMU_L8
ending balance	:EJ?=Lh
ending in	97Y=jD>
ending on	[]VGJ;1
ending ⏎	DZ^QR9=
ends	"f^+Ff:
ends .	8fVITP4
ends :	AYYE>QD
ends and	?b=FPDV
ends at	>^Aa?V8
ends february	8?KG[LX
ends january	9UP@Qa6
ends march	5SC80U]
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7TZ9:
ene .	E<BhIE<
ene ⏎	cRJ9NA1
energia	PSEMS:Q
energie	Dp.PGIA
energie haven	XGLZ>JC
energie ⏎	Wc@0LE<
energy	[]CJ?GN
energy bill	NGID=YZ
energy ⏎	NT<PH@X
energía	/3VMZEd
energía ¤	A=[ERGX
enero	Z@BISWN
enero .	@PSSIIT
enero :	H=R<WDa
enero ;	73aDXIV
enero a	[CT9SDK
enero al	DQE?:gB
enero de	UC?H^DM
enero el	_G@KOLM
enero la	=F@YbMG
enero no	HP9XSWM
enero por	LEaAHAB
enero que	PH>R_G>
enero se	7:KHfKW
enero y	A#a?IS^
enero ¤	K<Q[WD2
enero ⏎	J#>RKUc
enfant	IQ^NST+
enfant :	WISGQH@
enforcement	]JMMTH>
engagement	K4KLK_Q
engine	VVI@>^1
engineer	"JG;JHr
engineer :	>@KERJb
england	<XJUOLT
english	OE@;@=k
enjoy	OPQPG0V
enjoy the	N1OOaBL
enkel	NXGI>IX
enough	V5pPHR+
enough .	?:adGG?
enough in	N=MF]L?
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]F5=SFV
enrollment	aILG?NV
enrolment	Y-V;9XR
ensemble	@GaITJT
ensuite	fMRI@J;
ente	a;@<VEN
entenderá	>FjJENA
entenderá prorrogado	C=eMJOF
enter	@a;@_PM
entfallen	eHGHAI=
entfällt	BS>Eb>U
entgelt	I:V@9C^
entgeltabrechnung	8?IXBCV
entidad	eEB;RI?
entidad colaboradora	fHFBFKC
entiende	Y>bMCL<
entiende prorrogado	GBgNKOE
entier	HUa[AJ:
entitl	MaDa0@A
entitl to	H[E_3BI
entitlement	Ib9<7;R
entitlement to	BgKDBJ=
entièrement	CaFDYLH
entonc	Ca7RDEY
entonc no	TZBQ5LT
entra	7V[J@WO
entrada	SGL7<;c
entrate	^PCZ2H<
entrate ⏎	SVE^9IB
entre	5LI]8Cg
entre el	HIJU,Dc
entre h	C;aS>KX
entre las	;;[EDJ^
entre le	9OBd8NU
entrega	IECh"5S
entregado	N;@ZN9S
entretien	JI>Ka=U
entretien chaudière	Q7:?a@a
entri	VKV2.2]
entrichten	o6D)=U?
entrichten .	W:L<H[H
entrichten :	bHH;BGG
entrichtet	BPFa=IX
entro	n0UO5NF
entro :	SaT@0Y8
entro e	ZKLX@E:
entro giorni	T;YTYI=
entro il	b'PV;OS
entro le	>SRFUGS
entro mercoledì	8WbDAE5
entro sabato	h;YA3=7
entro venerdì	[;E?H@T
entro ⏎	R;OMO@R
entry	P[8BSKK
entry of	J<NLMMb
entré	9cFH:>T
entrée libre	9<BEDMi
entschuldigung	1EKCYNe
entstehen	QPF8V@R
entsteht	N_FV;I:
envelop	VI>TW=H
envelope	nO<UJ6.
envie	MPaKFK?
environ	O@BW9SW
envoi	_AKF=HY
envoyé	a6a9LG5
envoyée	?ZVHXMG
envío	[T8PKJU
equal	RXQ;NIR
equipment	3DWIRZZ
equipo	@cN@D@K
er	TDG6R=d
er avril	7@RP[@U
er bijna	PUD?>Ea
er een	TDbKMK6
er février	^GF>XIE
er geen	?TbKEKC
er gilt	9JN[KK[
er is	QQ[J?KI
er ist	T5^BLGH
er janvier	NNT:TNM
er mai	FZKI^M>
er mars	MJF>C9h
er nicht	U6IEGJa
er niet	a^GH3JF
er nog	BcPIBL?
er octobre	?QOaAL@
er op	];>X6JV
er semestre	BKJHaMG
er staat	G4^G_F<
er trimestre	T?@QLAT
er verlängert	V<CLEKa
er versement	nIJF0K=
er weer	Y?XNINB
er ¤	^=AA;I]
era	T-*VlA7
eraf	TZBC=^6
eras	5oIC4??
erbij	SN[LBJ=
erf	_QSCJC=
erfolgt	?]Mj92)
ergebni	?]JD^F=
ergibt	_@LV3G8
ergibt sich	eBMN5H9
erhalt	e=D=FJU
erhalten	4F7XjAK
erhalten .	C8>He=[
erhalten :	ZGJI2Ga
erhalten am	5cDH[L?
erhalten sie	/>QbWDI
erhalten ⏎	bGJ<QE<
erheben	Q@OFLJX
erheben .	R@LFLJY
erhoben	T:A:^CP
erhöht	]8YB=HR
erhöht sich	^@CFDMY
erinnerung	]VQ;YC1
erlauben	hJCBAK>
erledigt	*>AalE6
erledigt .	:IJZaKE
erlischt	Ep6;;CA
erlischt am	;jEA>D8
erläuterungen	TGIa@LB
erläuterungen ⏎	TGIa@LB
ermee	?TaLEMJ
erneuern	;6KCUFb
erneuert	TB]6T?R
erneuert sich	:RdLHO<
erneuerung	<^QHSH7
erop	WI_DME1
erreichbar	K>aLGOF
erreichbar .	K>aLGOF
erreur	Y;?PZC2
erreur de	]A@MVH?
error	5H:PX7d
ersatz	AfMGFD9
ersetzt	NMLMN=V
ersetzt .	9U[H_LA
erst	a+COHTU
erstatten	O6DXO;P
erstattet	U@XU8JR
erstattet .	=FT^DMV
erstattung	A=Kn=A6
erste	bMZR%U;
erste miete	aEQF@MF
erste rate	aBH>DZG
erstellt und	Q@TKRMU
ersten	a7LMaU-
erstmal	;GaJYA4
erstmal am	>WG?aKA
ersuchen	h>PA@G>
erteilen	]JLI@KX
erteilen .	aONMCON
erteilt	ZTMERJ=
eruit	BYRLUK;
ervan	H:iJHL=
ervoor	9/THaWH
erwachsene	?a;EWDQ
erwarten	cHI:4E[
es	JD[JN=[
es am	=[DA:>]
es bei	aGKMIOC
es bitte	Xd>N@LB
es de	YWRSCD/
es einer	Dg=JGL:
es el	YXK?JIK
es gilt	C@aHQLV
es ihnen	8L<d<EX
es ist	:EMGhM9
es kommt	@@aD[K@
es nicht	MXYW9KA
es nur	]LDHDZ?
es por	B<QJWL]
es sei	WDaLIM6
es sich	a@IJINU
es sind	baD<=H=
es un	TMG@3Jc
es válido	]:hJII6
es wenn	aONMCON
es wird	<G^IGIV
es ⏎	R3U:a@A
esa	JZ_<HC0
esa fecha	P^N?KE7
esch	]DE@TE<
escrita	AJbOLPM
escrito	WPZAOF=
escrito con	Z@HK[NC
escritura	j=?D5AP
escrow	6IMjTD0
escuela	a8F:YCI
escuela infantil	MIF@]JF
ese	aZMDH>C
ese día	?K[WRCJ
ese mismo	Qa?HXM;
eseguito	ZR9<LBQ
esercizio	gKK8DMC
esito	NaM=QE8
esos	PQ@FWLY
espace	XE_<KFL
espace client	X=eACLB
español	6ZFJ6^U
especial	8XB6a@[
especial de	9U>6a@a
espera	_R2U<GN
esperamo	QSW?WE7
esperanza	ZULH?FM
esplanade	Q9KFZAL
esporre	KYHC<DW
esporre sul	DVJD@EY
esposito	6FQEGDj
espèc	L=D5f=6
espèc au	hHIE=JE
essai	==lI?9C
essay	2<GR3Gn
essen	]>N>QFN
essensgeld	QPC3a@1
essere	N@W>U]@
est	@@KT]UP
est annulée	>CEFaIY
est bien	0PO<nJ<
est bloqué	F<ZNMNY
est de	?Og>X<B
est due	c:eH8M;
est en	)[YGeW5
est garanti	G^aHCD<
est là	[CU8LBL
est parti	B?DO^?Z
est payé	[BDX4ER
est reconduit	C2bH@IT
est reconduite	HEcNLMB
est sans	G>KAdKP
est soldé	EFJ;aHW
est valable	9dJFV>C
est à	^[1(IXR
esta	fN.OOFP
esta carta	a;<T>H[
establish	cQLA;=O
estacionar	aCGARJA
estacionar en	aCGARJA
estado de	N?[CSLI
estado ⏎	Q;JTUG>
estamo	O@ORYNI
estar	aL;8JDT
estará en	=MSYYM=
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
estimada	IZ?Z]B5
estimada clienta	WBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;PYE;
estimado	9XVTQT@
estimado cliente	A9VaXG9
estimado sr	6STQNIX
estimado vecino	WaEIQN>
estimat	WR=G#Ra
estimat payment	[JMTAL?
estimat tax	nTH*7GJ
estimate	1&B>@nb
estimate ⏎	-5G=3sI
esto	4LPHQWZ
estratto	R?O1Q@Y
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	QGC[KH6
está	NHG8a9R
está en	QaA@OGJ
están	H7WFIWZ
esté	T]GD6IO
et	S_@HLKJ
et aprè	a:ZA=U>
et c'est	a?SECBN
et de	Ca8GaUI
et décembre	TGI<OJa
et fils	WOC?[A2
et h	=7^S:Ka
et il	W]:6aL9
et la	aXJAIFF
et le	HNHY3Fa
et les	^OO8QDF
et main	IaKKHHG
et mme	KSW@ZCF
et ne	Bf9NIXC
et nous	=YLPZEM
et novembre	aG@@VJS
et on	6E]?bAK
et rien	:Q:H[ZT
et sans	eQ<H<IT
et sera	H7jLKMB
et si	T<LKXW?
et signature	@TGJG]I
et une	GJMaDNH
et votre	3aK=aDQ
et à	^>^BGI8
et ça	^@IJ<^G
etwa	BVBd,PB
eu	PMZ1TB^
euch	K6V[REC
euer	^<^<;EH
eur	{,6]LG"
eur .	U,S_3b8
eur bezahlt	gOJ=7H<
eur by	lELGI>3
eur fällig	e:L<BI;
eur ⏎	i38YY5)
eure	Z9<XW?B
euro	~(ABdW"
euro .	m>IW>a"
euro al	?X_C@==
euro che	RAaEQKC
euro da	nLH::KE
euro e	[_BK>M@
euro entro	RCE?]G;
euro ist	KAB?X]8
euro per	OVGG=^;
euro ⏎	v"9#]M.
europa	?aSG@G@
europe	BHGHELa
eusebio	BbNECE@
eux	B@FA_^A
eve	P=UABbO
even .	XS=GUO6
even for	YY>OAAL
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
everyth	@3-YTca
evitar	]6cA=B8
evitar la	^8aA=B8
ewan	>JEaAE]
ex	<NQfJD>
exactly	A6a@IIa
exam	aNHKDJG
exam :	?VYMKKR
examen	Ta8RFW<
examination	i*;W(2U
examination fee	aEMKIL@
examination ⏎	S6F@><]
example	"Ya%N~C
example .	;6]C9b]
example ⏎	.ba;FYA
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
exercice	WCCa6IA
exercice ⏎	REF]9KC
exigible	n8<1O@+
exigible le	j9?6MA2
exigirá	bJIJBMH
exist	;VTJ[IG
exit	>cSJN4E
exit fee	BjMNH72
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
expir :	-d;C:a2
expir feb	@UEIU>U
expir on	CyT:%2(
expir ⏎	=m>@JX-
expiration	,kQ=0e>
expiration .	IaIOMKG
expiration date	3VE>6hM
expiration ⏎	DcCJELE
expire	&jS/%LT
expire le	8Ta;:Z/
expire on	9I=<8:i
expiry	UkH=C:8
expiry .	IZWMEN>
expiry :	JjNNNN7
expiry date	cRH=<5P
expiry of	R[LL?K@
expiry ⏎	<aEGaG*
explanation	CDNW:Na
explanation of	CDNW:Na
export	8^Kk/@5
expres	6>IePS:
expte	RUA=ZG9
expte .	RUA=ZG9
expédié	CHUWaK>
extend	Ceg87>9
extend .	<l<GGI7
extend by	E,pCAJP
extend for	BQhKIJ7
extend it	=hFEEG=
extension	LcGJH@I
extension .	W[LGVB/
extingue	^h4J=J<
extra	MH<X@aF
extra .	Y0UFAb7
extraction	S:JC_F5
extracto	>QM@;Jf
extracto de	=VF@6Jf
extrait	KEUOH@V
extraordinaria	U@BGQHY
exécutoire	fGIF@KF
eye	T.:?R=l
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
fa	^2Z/%SV
fa ⏎	N]KJ@?V
fabbri	Z<VT5DR
fabio	aZCX:LB
fabrizio	Q]OA:CI
faccia	UZR>8IL
facciamo	@9cLELR
face	NYV:IUK
fach	T<]IUN=
facile	UY?>XD=
factory	9aD?QDR
factur	S;^>LKP
factura	YD=HX8G
factura .	Y;P;GGW
factura :	3fY?AMS
factura de	A7D_XGM
factura ⏎	f1B6CDO
facturado	SFJb*JX
facturation	aCWWEL6
facture	].E<e7>
facture .	;CIa[IQ
facture date	U?JDXC?
facture de	]>GWED=
facture du	a;<AWBE
facture f	d:H3LB:
facture n	WCI=P@V
facture à	=CG:eCW
facture ⏎	]:CIG@Q
facturé	Y2D?OOa
facturé .	C@NJXVQ
factuur	aDEHV9'
factuur :	LdJV;KC
factuur datum	K>RJaC=
factuur niet	?JUNbOH
factuur van	a<LGMD2
factuur ⏎	R9>4]=B
factuurdatum	s=9A:D<
factuurnr	aEBBKKD
factuurnummer	iJ;ICJK
fahren	:AUI=Je
fahrer	L@EPTCT
fahrrad	P9;WWCT
fahrt	NKPUE?T
fahrzeug	9bB=:CN
fai	aD?Y;J?
fail	lCbK4;9
fail which	hGb>4F.
failure	D?I;8iB
failure to	D?I;8iB
fair	%Cab.I^
faire	L:NNW;Z
faire .	:?3RiC[
faire parvenir	iBA7.CV
fais	LNOXU?<
fait	ESHD>Mb
fait .	BJaMKJJ
fait le	XH?=:O_
fait à	ASC@_FP
faite	IZPDXK;
faithfully	Q1UCWKY
faithfully ⏎	O3VITL]
faktura	a/8%b4'
faktura ⏎	M5=+h92
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	rQK5,@F
fall	hLICPC=
fall away	3aDXjD)
fall due	n4Q1SD(
fall on	eBXN7S3
fall sie	UPXF>KQ
fall to	gQE<<I:
fall ⏎	@?JHVBa
fallen	U8<F^IK
false	VASHWM?
falta	TB<M^:R
falta de	[9CF_JC
falta que	<6Q_RIU
faltan	lR@=6F6
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbPQMS
famiglia ⏎	H?_I?WF
famili	eI8A:-[
famili who	d:SAPG6
famili ⏎	V/9<?9h
familia	TNPUUC5
familial	3O>a2E^
familiale	Y>NMWMD
familiar	JMSO[H6
familie	aWONS/+
familie yildiz	NBVW@LP
familie ⏎	E^LG@DL
famill	^@CGMFK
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
fare nulla	8OUC]OP
farm	_Q?ASFF
farmacia	M3BTaEH
farmer	SUIa<DJ
faro	F?FIVE_
farrow	T@W:JSS
fast	6^C6DaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G9MMSLb
fatima	5UXFT?]
fatta	M<JANJ_
fatti	ZFIU;LE
fatto	_?_=5II
fattura	a39?a;+
fattura del	TI<NWA5
fattura di	a@UCIKB
fattura n	c2>:ODA
fattura ⏎	S7H3]A8
fatture	_^JN+J@
fatura	f180W74
fault	RkADL7@
faut	PZZ1LBH
faute	I;O8YFa
faute de	T>PE9H^
favaro	OTE<?Ba
favaro nino	LTE<@Ba
faveur	F;<hNA.
favor	[IBd(>F
favor .	dKUF=LI
favor :	M^G_6I:
favore	VPRj%9:
favour	>TKf?E=
fd	@RDMDLY
fdo	Q?K<aHL
featherstonehaugh	;aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5CaU
feb .	G_9LMEM
feb :	M:Z>87i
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
febbraio	?MO8EdZ
febbraio .	0Vc+8aT
febbraio ;	EPWJ?IS
febbraio e	5H]USAR
febbraio è	?EATaLY
febbraio ⏎	EJ<A@hT
febrero	HMU@@[Q
febrero .	9gT:G1T
febrero :	O<YJHGa
febrero a	aP;F:J[
febrero al	<7EIFEj
febrero de	MIS?E^K
febrero y	QJb:97S
febrero ⏎	B4F@9[a
februar	S>ZULT>
februar .	EDaT:RK
februar :	>[LJDJS
februar an	>B]JJJY
februar aus	:8UTZHX
februar bis	MLL?:Qa
februar und	GV4R6cG
februar von	QFb?QD8
februar ¤	fIDIEIG
februar ⏎	JT;%]KS
februari	TEIU;TS
februari .	@_KUCRH
februari :	=8:Z[aB
februari ?	Z>>GJ?[
februari de	7@WB[]?
februari een	@ca><I3
februari en	MXXG7IL
februari is	V@TCKLR
februari om	XW=C:CR
februari tot	95aF?Ga
februari ¤	X'c]/L.
februari ⏎	SR8DJLV
february	SGCH5b_
february .	LTOS@WG
february :	L,FKQMe
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBAAo
february and	]HR8CaC
february as	9;?>jBV
february at	@4UN+Dr
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdO@T-
february from	^5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	gIM>N;=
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
february ¤	Z6<KSS:
february ⏎	RGA>IJd
fecha	MNLRR=P
fecha :	@DB.lFL
fecha concepto	SCKG?Ka
fecha de	E[Nc==F
fecha límite	yLV="H6
fecha tope	a<[E9LO
fecha ⏎	GL@VYEH
fed	GAHgBL=
fede	>6WK[JX
federal income	FKNDFMa
federal tax	DNOaMOC
fee	b5F>Yc4
fee .	J:Y(aVK
fee :	eHKIQ=:
fee appli	ODMV=aD
fee for	O5A;M[X
fee is	b,V3MOS
fee of	W6P@=fD
fee r	X:?ELCZ
fee receipt	=TJIcLB
fee rs	^BDX/?K
fee ¤	VUMIW?)
fee ⏎	I6?^MZJ
feed	Q:CRRAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKD
fees	{>J0U(:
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
feld	YP?<UEI
feld c	SM8CZKO
feldman	TBLZ4B_
feliz	@PHNZSO
feliz año	EXIUaB6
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
fennel	=PT]TC>
fennimore	:kNJ6EH
fenwick	HCMW@EZ
fera	F<]LaKE
ferie	<<MiCEC
ferien	HKGNH@]
ferma	@cDDJGN
ferme	a:a>T6F
fermeture	=9RG?Ag
fermo	KMNB4Ba
fermé	MO?M?XW
fermé le	[AGI@WR
fermée	D5C?C8o
fermín	GS?DaJ@
fernand	9]FU;DQ
fernhill	?HPVaGS
ferramenta	Wa?FWD?
ferrand	S8BLVAY
ferrand ⏎	Z;FL8F_
ferrante	VMUa7?F
ferrante ⏎	POW^@AG
ferrari	B8SCRIb
ferreira ⏎	ASRaW;5
ferrero	LLO^DB:
ferretería	QLJ1^DK
ferreyra	GD;WB^U
ferri	XUB<S=I
ferrovie	8ZKPXFQ
ferry	Da?MJ<W
ferrybank	JMA;15e
fertig	Y=EOBDW
fest	:e]K1PD
festa	=WX?HBX
feste	HVII=I_
festgeld	9jL99U5
festgesetzt	_DF]6FF
fetch	JV>Z5?R
fetch it	@>H[?OY
feuille	aRRA?EE
feuille de	eDOCCM=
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
fiesta	FGFD8Z]
fiet	5K8PFaX
fifty	:]ABTZG
figli	aPIL@L@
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
file .	ZLRJ.C[
file :	ES?KPLW
file ⏎	7V@C_FX
filed	DSC28Xd
filiale	;>a7?]T
filing	g>JF8AJ
fill	EJTBAPa
fill a	AAHJHGe
fill in	8AaT5WX
fill up	?aRHHUG
fille	[9^Q@<B
film	CZS7XR6
fils ⏎	OQI@ORR
filter	1:T<SCj
fin	@kUH0R;
fin .	:2iMJKP
fin de	<h]K;M"
fin del	da<KAMH
fin le	Kc>:6a#
fin previsto	I:>KJJh
fin à	UAXMYN@
fin ⏎	DiBI>J>
final	M08R]WM
final balance	bANWCG>
final bill	:<GEdBR
final date	gILH<J@
final day	CKI<BaJ
final de	V@R[=LD
final demand	KGK>bJ@
final notice	_;<G@c.
final payment	P?K7cC:
finale	F2A<A=p
finaliza	HYaKDK9
finaliza el	HYaKDK9
finally	0PeG:GS
financ publiqu	UKJ:MJY
finance	bE4VCT@
finance ⏎	W,BUb>;
financial assistance	SGN>ZKI
finanzamt	R84WI4U
finanzamt ⏎	L8D73>i
finca	D>G/eAW
finch	O[P74EX
finch ⏎	QWN=>BT
find	D8BaD]a
find a	59GSEPd
find it	@8C^Pa=
finden	?PWAR>U
finden sie	CUIEU@V
findet	K3XTCVS
findet am	7<>WMXY
fine	aMD"[BH
fine .	S8OCa@Q
fine :	b?JE?Z9
fine and	[>I>^@5
fine del	N^IG?NE
fine if	g?FJCGB
fine of	iKEFAC;
fine rs	dFLLELB
fine ¤	>=J>n;3
fine ⏎	gLQG;I=
finger	X-aRZB3
finger .	^5TCYD<
fini	06YBVDc
finisce	7^h816.
finisce il	.a^<8:9
finish	,uC"NVA
finish by	;N9B9Ci
finish on	3tM%G;C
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
firmata	G6aK9aQ
firmato	<;X@MXZ
first	V8BYF[R
first aid	8i?:GJF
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
fiscale	8UTMZDT
fish	KP8K.Mb
fissa	UVD?ZE:
fit	cWIDJ=@
fitnes	PaM;QQ@
fitnes ⏎	V]EDX@7
fitt	?4B#YmV
fitt .	C9G:KZ_
fitt ¤	N7C>^7Q
fitter	OHGIGa>
five	CaYaC.C
five days	UWKX>HB
five minut	@PKJJI^
five week	7a]??OC
five work	WEY@]I5
five year	7fU[4;B
fix	Vm33GC7
fixe	Cb4N_K-
fixed	<xE/H6O
fixed .	H]RHWK:
fixed penalty	oBM:GC?
fixed rate	,fM@8PZ
fixed tariff	MJaHGIM
fixed term	7k0@VC>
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
flight from	U@KSA[F
flood	4P@^C<]
floor ⏎	=9QIIWd
flor	T>LMGLa
florian	E?aa;EI
flower	K5FV:;a
flown	ZeFA<?5
flu	/ET>9<n
flue	KCD1a=V
flue swept	N:K7aA;
flur	KcG;8U@
fly	<m8-[J5
flying	WPJ<:a9
fob	WKO=^C7
foglio	ZZLB3BQ
fois	i<EHLH=
fois .	M?E[BHX
fois :	dCFT5A?
fois ¤	aBEEYI;
fois ⏎	m?M54ED
fold	LL=?9aX
folder	8H?VUQZ
folgen	W]?JINF
folgende	dGRLEN?
folgenden	9HVB[aD
folgt	G@HQ2>a
folio	?8FLRF^
folk	FVY?YP@
follow	^>LSQHB
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTCQM<
foncière	N;AG]Z6
fond	YJ@DA6]
fond de	B=CFXHa
fond er	[MKJOM?
fond travaux	aKJVFH;
fondo	JIE]C5X
fondo de	UUCZDF6
fondo pensione	8<@[<>_
food	Na7AMGP
foot	a9RV?FJ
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
for december	a?G:[EN
for delivery	6?I6TaU
for each	cQT?=JI
for every	MIX?7OW
for february	[)8,e5Y
for five	@WEU<HZ
for free	^LDCA^?
for from	:MWL_KX
for giving	<8@9M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VYDA;BS
for home	H=DG@Y[
for income	?DNA]JX
for information	4>@7U@e
for is	f8FE>BK
for it	Z,Nm73=
for jan	]:BT78Z
for january	W4><bJF
for july	eDNCIHC
for jury	BBJFIHe
for lett	9SAEaFI
for march	Z2a9P;I
for me	^7C@EC[
for money	R7>PMDb
for month	-fU>O["
for more	Q_VY?I4
for mr	SW@76PS
for new	8JH:NbO
for next	HC_C5:a
for nine	KbF/[E5
for non	UT7H;L^
for noth	9[?CYOO
for now	YKG@9D^
for october	[NOLZO<
for on	P3@82k6
for one	DXa4Oa"
for our	Y?VIFZ:
for paying	>LO7kH@
for payment	L:E2i8H
for renewal	-bB:ZQE
for room	K<GWPGW
for sale	JaHI<GC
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
for three	FdG]P:4
for to	EHMK>Kc
for twelve	7^U]9AA
for two	/}EREI"
for up	YIYY8AL
for which	_QWIBE2
for work	:eGc3BB
for year	A>a=79h
for you	TKLaQAA
for your	[F<,TQQ
for ¤	CGS@Eu3
for ⏎	N,UNLaK
force	FYQ5N:R
force until	<VS>6AZ
ford	QI>C>[U
fordern	gGFIAMH
fordern sie	aGFNGOL
forderung	^??4WDM
foreign	BfKIKL=
forfait	QDYQJ8L
forfait ¤	ZD;DVJB
forfaitaire	n>FFFE<
forfaitaire ¤	e@GGPHB
forfeit	MWW79a0
forget	"YA2u3K
forgiven	3BMAp?4
forgot	_QBXBH=
form	CFRAC6k
form .	C8aXJGY
form a	DkIKFH5
form and	AB6C]@_
form by	MEMR@9a
form no	E:JZ@G_
form of	AESJbFM
form to	ALcQ;FQ
form ⏎	TZJ:I@N
forma	<RSBgBA
forma de	?LU9fF:
formation	7]MD;>W
former	FE<PGcI
formula	>CUGURT
formulaire	ec=A<E7
formular	iKJG;K@
formular alegacion	cKNIDMG
formulario	>CCWBG_
formule	:^SDLOE
formulier	PV;[7@X
fornitura	hCO@EJB
fort	FKf:7PR
fort .	E?hJEN<
fortbildung	=iK??C4
fortnight	YXNSGG;
forty	:aLSMT<
forward	K2NJJ3f
forward to	YMLI6CZ
forward ¤	8@QYJB^
forward ⏎	R>G:/Hk
foto	Q_P<EAG
foto .	SQBH@M[
found	QWGNaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	N5ai;2T
four year	Im<?EC1
four ⏎	>JDEZL_
fournisseur	>AMGWFb
fourniture	O]FIBU@
fourteen	bPKFGB:
fourth	aVIKAG;
foyer	SHOSB>W
foyer ⏎	O=UX:CR
fr	WHF>L/Y
fr .	r.TM:1@
fr uhr	G^KFaJ8
fr ⏎	6]>BcBL
fra	7YHF_EA
fragen	==YAYZJ
frai	W>F4KhC
frai .	aC?H>[A
frai de	ZH;5Qf"
fram	?<L<dV:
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
free hear	C@HFJf<
free month	?][=/.N
free of	?ESX<2a
free on	:VVGDGY
free to	9b8??ZA
free trial	;Sc@@L:
free until	>HUIA:c
free with	V;ZI>a;
free ⏎	T4=;:j6
freezer	;EEX=Ab
frei	=a;PF4]
frei .	FkM>>F6
freiburg	9FTF[MV
freight	VDQE?ZT
freitag	[D[Q/SH
freitag .	MN[V?JE
french	EMFKIFa
fresh	2mAVC:K
freuen	1RHRRST
freundliche	FSXTSH:
freundliche grüsse	CXQOaI/
freundliche grüße	PF]W6MQ
freundlichem	B]<U5K[
freundlichem gruß	B]<U5K[
freya	mBG@9>E
fri	C-C%W#r
fri feb	N@I?Z;W
fri jan	S8B9C<i
friday	]7RcC-G
friday december	X=E]6<M
friday february	7QTaa=/
friday january	P8RIWCU
friday march	ZSLWA9C
friday may	fKNCGMD
friday th	XJVR==M
fridge	;4BX@7i
friedhofsverwaltung	cW;?.IM
friend	=T5*]i@
friend of	/I.,a__
friendly	aFAY9UK
frist	FCXIa?F
frist .	QYC@WI?
frist bis	M@AT_H;
frist kündigen	@cIA?G9
frist von	I1gHKFI
fristgerecht	P^7@WK4
fristlo	qC?F8M@
from	?P=MNY]
from .	V0@W0Le
from :	<aZDAUO
from all	OCW[;>T
from am	9@EB9<n
from april	IRIQ@*a
from august	K=@6YEc
from feb	Z=SS7aN
from february	CV5P;RZ
from jan	5iT_BO3
from january	QTEU0WM
from july	D?SR;Ka
from last	RDBb8?T
from mar	X6ZS>^O
from march	U7EAGCh
from may	?3_aGUM
from me	WGI>a><
from mr	ABM;qC5
from mrs	@?LH_[@
from ms	?HMCgI9
from next	a>@?CG]
from november	5<IiY<P
from october	EQIb4>L
from our	GXAZB[?
from pm	9UGFA9b
from r	89a@@h=
from september	K?CXRHQ
from the	MT<=W:Z
from then	Fb[<NM/
from this	SKOE9<[
from to	YP<+@J[
from until	_QLKJ=M
from us	RH6aRMG
from year	Z;cNJN:
from you	dQd:8;>
from your	JMQ"y%D
from ¤	"H@&V~A
from ⏎	:a@WH2R
front	UMLV2IR
front and	IWJBTZ9
front back	^DLBIR>
front desk	JYYXC;8
frontscheibe	Pb78W?@
frozen	LBNWQ^;
fruta	:EZ@@XV
frühesten	9SL@U5[
ft	]H/<HAH
ft ⏎	[@=4?3S
fue	SQF>VGQ
fuel	OI<J[]'
fuent	M6RAaHZ
fuite	TY>GTO;
full	6VEKbSK
full .	0@AKV_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	PCJ9^KU
full year	Q7Y:9Qa
full ⏎	7aG7V=Y
fully	0CDEkY>
fully paid	8QKGgB4
fumi	LWKG@FU
function	MIE@B@c
fund	KP2mB0D
fund .	YMH5SAQ
fund hour	aJMESK>
fund ¤	W?CEa<6
fund ⏎	84@s?;Q
funeral	WDE<eR+
funeral director	_BK5YD>
funkwerk	_?[S9LB
fuori	Z?RHOX=
furgone	=TKAYIJ
furniture	U:@R+aU
further	OI[Hf6;
further is	>=KC^L^
further month	A7lNFM@
further notice	VVRD6BS
further to	;:QZWJU
future	U@BH=VX
fx	gLEA9I>
fz	EbAGUK?
fällig	fa.&I5H
fällig .	wZ;3*C-
fällig :	MXG8GCR
fällig am	fP@4@=E
fällig zum	TGLa?HH
fällig ⏎	@XJ-fCD
fälligkeit	[H[%S<3
fälligkeit :	XZB@ONE
fälligkeit ⏎	N?_4X>>
fälligkeiten	hIIFEJC
fälligkeiten ⏎	hLLK8NH
fällt	XYL<UG/
février .	NUU<LCQ
février et	T^LG>JA
février pour	YIIUU4K
février ¤	R@Bb9<7
février à	VTJ=8KW
février ⏎	PH><X]A
fête	LQaA5XD
fête .	DGZH?UO
fünf	>eCSUS3
fünf jahre	@^AB]CI
für	9QQFVMZ
für :	@RT9Y[5
für alle	P^QB@FH
für das	GOMT?0_
für deinen	MGIBZJ@
für den	FcFCT6K
für dich	L9Y?>?a
für die	I?MPQ/d
für ein	<4hJZM:
für ihr	A9VeLEF
für ihren	L[G6B@Z
für januar	fPN;TG5
für monate	8aaE>D@
für sie	<S:[I_P
für weitere	UN[G>ID
für ¤	G,v<,Z/
für über	aDFQHH@
fürs	TD4:XA[
g	KNE:QO[
g .	XEI>aIE
g ¤	C<J9Ea_
g ⏎	Ie=UOM4
g'day	*ZTRXGG
ga	R];@VBN
gaan	KPQ:FCZ
gaat	VMW9RFI
gaat de	iF>K?LD
gaat het	_HHZ0CL
gaat in	T[;E5Ka
gaat niet	SJJ@UGO
gaat om	gLJJDMC
gaat op	A2a<hC:
gaat vanzelf	BNeNHL>
gabi	NWUMJM=
gagnon	FTT6]FK
gal	b=G2MO6
gal ⏎	iIJ=K@@
galette	KEJ9>]V
galette des	DAAA<Xa
gallery	TAHFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RI
game	W]=41MN
ganz	T1]FTGR
ganze	aBPEXN9
gap	YGOBa>0
gap .	aQCLJF@
gar	>IJB5Gh
gar nicht	AJEB5Gi
garag	9_LE?E]
garage	^aH;A*M
garage n	QMTHUL?
garage ⏎	L^7CS/I
garaje	9aZGDC3
garanti jusqu'au	DXbKDP;
garanti seront	dDRH=JC
garantie	Et8MSG%
garantie :	aaBE<H<
garantie de	Xb=D@FC
garantie jusqu'au	JBgOIMA
garantie ¤	MEPW:aF
garantie ⏎	GlD>:>:
garantiebewij	Al?B7?8
garantiebewij ⏎	Al?B7?8
garantiekarte	@fB@==@
garantiekarte ⏎	DbHB?BB
garantito	DZL@Q@Q
garantizado	C7bMJY@
garantizado hasta	D7aMJY@
garantía	:fOXNK0
garantía .	MIFaUN?
garantía ⏎	@eBD?U>
garanzia	Ik7@GGB
garanzia ⏎	=n@@?@3
garda	Ra?GCIJ
garde	3FfXOVC
garden	YDII[3O
garden waste	Z>UDNGP
garden ⏎	XSaFNB7
gardener	_SO;P?9
garder	Er%C=WF
gardez	RaXNN52
gare	HIR<S>[
gare ⏎	KO@C[BN
gareth	EaLGJGF
garnier	?QEKDIa
garten	Q;aE>JX
gartenbau	^@B>??T
gartenbau holm	Y@CAD@V
garza	F^V;TL>
gas .	W<aKDMT
gas bill	aIK9WL;
gas main	J=JLKHe
gas safety	Do?89C?
gas ⏎	NYAPD3^
gastherme	M;VD?G_
gasto	M49?PbS
gasto de	a=E:G^>
gate	J_IJO?K
gate .	TWBU99K
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	T[;AHBQ
gave	:PKVYGQ
gave us	8QFXSVU
gave you	9iPFEG4
gavin	@>V>cIF
gaz	C0Q3gLW
gb	2VCHkMB
gb ¤	>=FDaZH
gb ⏎	3abGZE4
gbp	O;BTJj+
geachte	NVP<LXK
geachte heer	;]KKUTL
geachte mevrouw	TND5HZX
geb	KkC(F8I
geb .	KmC'F7F
geben	gCaD5BC
geben sie	a:_;4GS
geben wir	a_ACIG;
gebi	<j@D6F=
gebitsreinig	aB[J?KI
geboren	9OHUJ2a
geboren am	;;EY@Dc
geboren ⏎	NLGWUA;
gebreke	dAHJDNF
gebruik	GJMD:Ta
gebunden	78KA<eW
gebunden .	6BBEGfL
gebühr	_NE=GW9
gebühr ist	^ZSF7D8
gebühr ¤	^CMEND?
gebührenbescheid	mFDG6KD
gedaan	LJ7P:Ac
gedacht	M]<IBET
gedekt	=]PFPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	?LJaTOL
geehrte frau	;LHaUQL
geehrter	XQENG:S
geehrter herr	URBQH:T
geel	AX=CQAa
geelong	=dEJ=W9
geen	EJG%QQg
geen reken	7L<EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHEJT
gefällt	=[JV=Y5
gegeben	D@BJcH:
gegeben .	PEEUZM@
gegen	SL@WSa1
gegen die	PKD_CK>
gegen diesen	RTCUTH9
gegenstandslo	I@?7jC8
gegenstandslo .	NB@7gC:
gegeven	>JQDXEX
gehalt	63?3Q>l
gehen	FNUXQC?
geht	U[_Y5<.
geht am	6I[aBLF
geht bis	ULbC?D1
geht dann	PXaI=LB
geht das	aC>T<I=
geht der	iEOA8I=
geht es	<aPa:F<
geht's	K6nH@K;
gekauft	9i;C76N
gekauft am	>bG>:8S
gekeurd	HiEB::8
gekregen	Ba;Ce:@
gekregen .	A[KFbL@
gekündigt	VPNF<FS
gekündigt .	dIQJCL<
gekündigt werden	O@QJDKV
gekündigt wird	T4PKIJX
geld	d*-fKV:
geld .	J@F6VaI
geld bis	PADa>JA
geld ist	;WJaKMJ
geld nicht	k<9Q5F9
gelden	BTLI?ZU
geldig	6sD1=[:
geldig t	<r@>?;/
geldig tot	4fIBOa/
geldig van	FbBHFE@
geldt	ATU6[VA
geldt tot	:UO>UZ;
geleden	B[JZ<KU
gelegenheid	bIHLDMF
geleverd	^6SQV>0
geliefert	G=L_S>?
geliefert am	XEHNXE?
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelijke termijnen	@LJW]NL
gelten	82Z@WV[
gelukt	ZP=?RBB
gelöscht	DV=RQIW
gelöscht .	DV=RQIW
gemeente	KaA@Q1Q
gemeente haven	jIN?9IK
gemeentelijke	dEE?KF@
gemeinde	JK9HB3k
gemeindewerke	[A=U9E]
gen	SFRNF;W
genannten	DC:BgLS
genehmigt	7Q:ASDc
genehmigt .	:??CWGb
general	?aFEVQJ
general insurance	?a>YTF?
general rate	hJLMFM>
general ⏎	NSKI@KZ
generali	OFNC>J^
generat	UVX@YF2
genitori	U-Y6B?a
genitori di	]ECKVN=
genitori ⏎	D7[BNE^
gennaio	[<DIJKZ
gennaio .	GHJaFQP
gennaio :	@BMS[>S
gennaio ;	RDQaAJ?
gennaio ?	pF?B2E<
gennaio a	AXYCRH>
gennaio al	Q/@9-bX
gennaio alle	3:fFSIR
gennaio dalle	DQ@E;=e
gennaio in	TCO=[FI
gennaio la	Y9SOKU9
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
gentile signora	];XIOCH
genügt	KYa;EU%
genügt .	;XVGRT6
genügt ein	I^SIGM<
geoff	aQF@RGI
geom	SMH>KUR
geom .	SMH>KUR
gepind	0QCDm>R
geplaatst	JUU@VC9
gepland	?RHLSE[
geprüft	JS@WA>Q
geraghty	a=LQEGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBXJ;
gerlinde	>ZSUPCH
gern	FaK3IJX
gerust	=R>E_FT
gerät	;gA::?R
geräte	:jE@<C?
gesamt	k=7P@NB
gesamt ¤	nDC3B>:
gesamt ⏎	UD?BYLE
gesamtbetrag	BDG@gJD
gesamtbetrag ¤	?DMAhJE
geschlossen	NHb>F9T
geschlossen .	UDL=LB]
geschorst	a6DJ?MZ
geschrieben	L;;CaJ[
geschäftsbedingungen	AC^I?J^
gesendet	J?VJDJX
gesendet :	J?VJDJX
gesetzt	I?N_GJX
gesine	UUFYQ,'
gesine ⏎	A]W4aC;
gesloten	CS>9UOa
gesloten .	=OYKaNA
gesloten op	OANCZX7
gesperrt	U_2;M:T
gesperrt .	Tf;KGK8
gestellt	ZBOE=YM
gestion	AQVFQ[@
gestione	bPC@MB9
gestión	a=aT?K=
gestoría	ZWMOAJ@
gestrichen	IBH@bDJ
gestructureerde	fEFH<MD
gestructureerde mededel	fEFH<MD
gesund	@QIWSJN
get	D<1c,y@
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
geweest	O=IIOL^
gewesen	X:?ATKZ
gewohnt	):QDa>d
gewone	aSWE>F;
gewoon	D?_0VUP
gewoon door	BO^LSH?
geworden	T<@U>Da
gewünscht	8Q:EhIS
geyser	M@GEbHD
gez	@FPIRH_
gez .	@FPIRH_
gezahlt	G62eH6S
gezahlte	E:9JU?a
gezien	g?BJCK@
gezin	7aSASBN
geändert	L=OHZX<
geölt	SQ<@8Q[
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
gilt	?dYE<4R
gilt bis	=eBA?AB
gilt der	?>OKGN]
gilt für	9Q^I@MP
gilt noch	>aVHCI7
gimnasio	IFD3_2Y
ging	;<:;lCM
gino	Z>PN<BX
gio	VX>H:FY
giorni .	E8XUXVJ
giorni dal	a>UGHJ@
giorni dalla	aOQ>IGH
giorni lavorativi	MGeMCMC
giorni prima	M,eI9HT
giorni ⏎	Z<^MENE
giorno	HaJA%>_
giovedì	CI[:T=W
giovedì gennaio	7K_C<BZ
gira	[XHEPL>
girasole	P<<R[=F
girl	[2</e7<
giro	D:X4_EU
girokonto	9bKNTP2
gita	O6D9X=X
giugno	[ERJW94
giugno .	6_NE[G1
giugno ⏎	a<7=YD:
giulia	_DK6P9J
giulia ⏎	?=<BbDX
give	NSh:BKE
give days	KHaMQM7
give it	5OeOJ6P
give me	4ZUAKE]
give the	RaYC5;G
give us	:_e>F94
give you	dDJRB^.
give your	aPKWG?7
given	aQT;KEB
given .	K[K?SV5
given name	IeMLKKA
given to	W6B==bM
giving	%ENZX]O
giving you	AgDR?O6
già	M^<PLMF
già pagato	YA@BHHY
già versato	GAaC_I>
gk	^YCH9GH
glad	FDY<ZBM
glance	?X[JDIK
glas	DRLR_N;
glass	DYB32QT
glaz	KFM@R[O
gleich	M2GU@Gb
gleich .	O6MHFHa
gli	XNL3JUO
glov	9OOI<Q_
gläubiger	DDDBeLB
gmbh	]LFWF=D
go	]T=3NYL
go !	aU<1Z<;
go .	SX?<J^A
go ahead	8RGD[b;
go back	]L>M2XK
go off	k1A7M2S
go on	YZF,AOS
go out	V:WS,S[
go through	fV6B:J?
go to	SFHXA7]
go ¤	9GJLiAB
god	=;BS[c6
god bles	?>G8Ye8
goed	0OOH^WR
goed om	OSGJ^L>
goede	YS]GED=
goes	E4PiZLE
goes back	8>5dHbN
goes from	83M9V<i
goes in	X?HQ=RR
goes into	=]NVVJ=
goes on	0?kJc6B
goes out	P8=Hi>B
goes to	o9=TD&H
goes up	9?AfIUI
goff	FUARM9Y
goff ⏎	P?P=SHa
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKR_>
golf	RQK9a<G
golf club	V8HC]BP
gone	4]WKWTE
gone .	ABBMZ:a
good	-x@IAUA
good .	6eCDN:O
good for	1vE9<QB
good news	D;JkFOI
good on	dHW@AI4
good remain	aINMBKE
good through	-iC5Hg4
good till	8NAHAaT
good time	<UJ=^>M
good until	@iO8)IH
good ⏎	W@HU?JY
got	5RMR]7T
got a	@GT.JT^
got it	R:G5n@/
got the	C@Z>WCY
got your	UTHGO:P
gott	5EW<aF]
gouden	B_DURH8
govern	SaIFTM7
government of	:XHEXHM
gp	IRO;;Da
gr	Ia@aZ7+
gr .	F>@aY>5
graag	u>V,,6M
graag overmaken	eKMJ?LI
graag uiterlijk	nII<4LC
graag voor	l@FE9>:
grab	cQ:/@aF
grabstätte	LO7CZLP
grace	f<W7C=N
grace .	dABL?JH
grace period	MFbJPK9
gracia	bL@-[2E
gracia !	c<V:J@@
gracia .	GcFNXG5
gracia por	9HI2h<]
graciela	bQVC9J<
grade	eJIWE6>
gradska	iMOC;OE
gradska plinara	iMOC;OE
graham	H[GS3BS
gran	9HYBAS[
grand	B6a1IeR
grande	.aJR<VU
granite	L^=D3>_
grant	3g5k"OF
grant .	HjE<?FE
grant for	9[La@BQ
grant of	a=QF=YX
grant on	OaMXDI>
grant ⏎	GaAI>CQ
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G@AGB
grati	"N^6/oR
grati .	FDNT:aB
grati ⏎	4C=OZaJ
gratuit	FRU;Q_8
gratuita	8)a2EZ_
gratuite	?IE?GHf
gratuitement	KYYCHO>
gratuito	2T2V1E_
grave	[^=@<FJ
gravel	j=XD>?5
graz	C^F[^7%
graz ⏎	;X8_^:2
grazie	]FI9J-Z
grazie !	h<9:B?Q
grazie .	P:M@WJS
grazie per	4OUS>?_
great	[XA:ZW%
greco	X=GM7H_
green	WWOJKH?
green ⏎	9<Ib5QP
greenhouse	V?ERQEP
greet	L@SHGKY
greta	jR>@1P8
grey	.?HL];i
groen	KPYT=CQ
groene	?QX_NIC
groep	Q95:78a
groet	RPXDJQ@
groet ⏎	<H]JLYN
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
group is	CeOGFI9
group ⏎	gK=95?T
groupe	GUAdDK1
grove	L@GAAOb
grow	Z>J7cV5
grower	<=Tf;>F
grown	[7CX99Q
große	@QQUDDW
gruber	>Q_[VG8
grund	D>PQTA]
grund :	FEB?XD^
grundprei	D^H?WA=
grundschule	KEB;L;d
grundschule am	R8:<7=j
grundsteuer	f><@KC5
grundsteuer b	QEE?aJ=
grundsteuerbescheid	dEH?KE?
grundversicherung	D>TASH[
grupo	<TQFBT[
gruppo	4aYFRJ:
gruß	OgO9><B
gruß ⏎	Bh/S=IO
gráinne	3X^a?G<
grüezi	?SY?]F5
grüezi frau	?:gDVH@
grüezi herr	La@H[L>
grün	[YCFRJ:
grün weiß	TZ=JSLA
grüsse	>VTYYG+
grüsse ⏎	CXROaI.
grüße	@VTHRCO
grüßen ⏎	RKS>YHI
grüßt	b?T@@MC
gsm	dJIMANK
gst	d4P7LYB
gst %	cVOJ@N?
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
guarde	LbBT<J7
guest	9ETFaQS
guest pass	=M]Eh<1
guichet	[eF@8A9
guida	UYA@XH8
guild	hHC+H?G
guild of	f@I5=CS
guildhall	;;KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	OCFh/C8
gut	SXM8V;A
gute	YJSR@8R
gute fahrt	ZXVK;K9
gute neue	eQFECH?
guten	JJLUY@L
guten tag	JJJUY@L
gutgeschrieben	>URa9AN
gutgeschrieben .	@WUZ?FP
guthaben	/59aL.h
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
gärtnerei	LR>VUFK
générale	R3QML<Z
générale du	TA?T@@X
gérance	VJGYRG7
gérard	LaAPQE=
gültig	5eG5JO>
gültig bis	6rK?KP"
gültig vom	G[RA<V3
gültig ⏎	6C:?]6a
gültigkeit	Ak>CB@A
gültigkeit .	DcAFEKG
h	KH?KC:s
h et	Z4^Q6EV
h h	A6:O4@j
h on	[GN>LJM
h salle	==[F@@_
h à	OJ?90Th
h ⏎	:A5K,*~
ha	P?3[HKa
ha de	RYWFHO@
ha devuelto	oD=I:NE
ha durata	HZXKCM@
ha già	SDXHUJ@
ha renovado	h;1AAC]
ha sido	F43OW[Z
haalt	@IACTBa
haar	<LcSTGA
hab	h=CQ>C8
habe	_25MHA[
habe ich	X7;@PGa
haben	OO@UQOJ
haben bis	Z?CD:La
haben sie	Z:=bF<J
haben wir	SK0GXPW
haber	4M=kBBU
habitant	>_DJFJP
habitation	EaY<8BP
habitual	<AZL=Da
habrá	>NF=JDe
había	:@HGhMD
hace	CU6R_PQ
hace falta	3N=YhAL
hacer	J)OgS>G
hacer nada	K0a_N?C
hacerlo	X:^FHKK
had	bRT4FTF
had a	SUF4IVK
had been	RTKSPF?
had enough	64nIXR6
had it	aNK>=FS
had no	iVY=.?:
had to	AV?a>FM
had your	Q8?WMZJ
had ¤	iDL6<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	fR:37W@
haftpflicht	Z>R^<E<
haga	8Bf6_?R
haggi	;DABGbS
hai	FQVXX4+
haie	aFYU8I@
hail	?GL]@EY
hairdresser	O<J9b>F
hal	DWE?AAY
halb	2^SBXJ9
halb jahr	4^QCXJ:
halbjahr	NLQ@D?a
hale	Z7O;SHW
hale ⏎	]:C;THU
halen	33b:a]B
half	l*L<Ei;
half is	^CK:UR=
half jaar	=@cIEXB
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
halle	E_]9>8A
hallo	ZZ7SM<B
hallo herr	Tg=GGI7
halt	LQUH?@W
halten	B7BQBdG
halten wir	EGBGHaA
halv	hGV6<BG
halv :	^<H;>IR
halve	9CN@=aG
ham	J>QWCHW
hamburg	I?@Aa>V
hamburg ⏎	HGHAa@L
hammer	TDCQX03
hand	^GBTR1K
hand .	]^?A>BE
hand back	3MUIfGP
hand by	_QaEFL9
hand in	QMJX=FP
hand it	>C?gU;K
hand out	[7AK8A_
hand over	eR>C8>F
hand the	ZYV>>DC
hand to	lGJC8JD
handl	TPG4]78
handsender	9a^HAM;
handset	a8Q@VBS
handteken	PSRBZI=
hang	BQKPN6^
hann	H;^7WAW
hannah	8U=U6Ee
hanno	25TLNCf
happen	YIY?W7D
happen next	9MaUXI:
happy	MaZPS-=
happy new	ICZ?SOU
har	7X91c4=
harbor	L@KFRH[
harbour council	eXKF9K?
harbour mutual	RZHG@NB
harbour office	F9_2^:I
harbour saving	9SC8@Rf
harcourt	S[FIVG8
hard	j:d2G9>
hard feeling	:<mGUE9
hardship	]FLHWK=
hardware	GRI9aY1
hargreave	YUFWLH7
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	[7S;<Bg
harrogate	A=I]ZW9
harrow	B:YB9Hf
hart	AQGM4>e
hart ⏎	JUJL9D[
hartelijk	c=WIBF>
hartelijk dank	cBJJCF?
hartelijke	9[VIAHG
hartelijke groet	=aTLDJL
hartley	VVJ?YE>
hartwell	bSNKENF
hartwell card	bPNKEOH
has	KR7GdIP
has a	L"]P9El
has already	L2=SEEh
has arriv	]5A_?AJ
has been	CE0IkIQ
has chang	2V67T<h
has come	MB;CYP^
has expir	TS>K=XC
has gone	JaA3a>6
has not	aKZE2FN
has now	N>H_WC?
has paid	SJE>aD?
has pass	T]IYCH8
has reach	6ETC^]L
has to	kWP8"Q:
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	LOT[LG9
hast	@2[AWA[
hast du	C:ZF]CM
hasta	TRW:2US
hasta :	WRS@7=Q
hasta el	S:^D5RZ
hasta entonc	;_>IPLZ
hasta las	:oFA8A5
hasta ⏎	Nj?6K.E
hat	[5EOV4W
hat .	KQY86C]
hat die	^C[R;J9
hat es	Q5OH^MV
hat keine	cHCL;NX
hat sich	?;B8lCR
hatch	j5F?ODB
hatchback	Va<KQL+
hate	To<>0H/
hate to	UgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=;BA5
hauptversammlung	GDIZUI@
hauptzollamt	T8B:XHa
haus	RDF,CIe
hause	<=ACDYc
hausmeister	<NYEFFV
hausrat	E1Q@lE<
hausratversicherung	If6>ZBD
hausratversicherung ⏎	Lg6HEFL
hausverwaltung	WCRXO;:
haut	L[]S09C
have .	PO=a<GO
have a	C<a0AlV
have agre	5[Ma@HM
have already	X@ICFIc
have an	>S[MG]G
have been	<U7JfYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EhCIDF9
have had	HVP;VAS
have heard	dKGKEMH
have it	[YWV%6D
have look	RPLPYK6
have moved	Y[GRED<
have no	^k1@@A@
have not	k>FAGBJ
have noth	DYKT[L>
have paid	V?C^,CO
have receiv	Z5F_]B1
have the	YV6X>;M
have this	uWC6.E3
have told	MH8Di<2
have two	@LKFFaD
have until	I;b)aZ:
have you	SQF;[X0
have your	d)PHT@W
have ¤	a5:R5:Y
haven	la,K2F5
haven ⏎	fVB<?@=
haven't	Y]R:4HL
haven't paid	UDLEYK?
having	KYFPR9L
hay	RaRJL;=
hay que	aUXD1F/
haya	PA]?UFH
hb	OL4aA:Y
hb ⏎	SW<NFER
hc	aaBU6J<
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
hear from	CHj9/GT
hear noth	]QHX5:F
heard	RbHQ/QC
heard from	QbRW5D6
heard noth	dKGKEMH
heat	<UMVCXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o-O=R?.
heb ik	m<@?JA4
hebben	M:ELdDP
hebben de	A@GBaIZ
hebben je	KDBe=G=
hebben uw	:LD8aAW
hebt	aIBFM8R
hecho	_HF:1b8
hecho :	gFKFCLE
hecke	R;@;=?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	CP8M_<]
heeft de	MaF?UH9
heeft dit	<FXaRLE
heeft een	6ESJcMU
heeft ons	CHHFdNG
heeft u	MLIAHIa
heel	N2cWGOJ
heer en	SaELCL>
heer hoekstra	YHULSM=
heer s	TPTB8LZ
heer ⏎	AFWHBLa
heft	:Pg@@;E
height	UZMFOU=
heike	?XCW[E?
heil	;VJWDEX
heizkostenverteiler	B>LGJHb
heizkörper	E<CV@Fb
heizöl	aEH8KG6
held	PBOP#][
held at	McMPLI9
held for	PY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e4K?E[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	a/N@WE@
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	>S@QTaL
help .	Qa@E9BS
help ⏎	9YARbE3
hem	4RaRS=T
hemi	;aY@NQ<
hemo	B]1Qa:A
hemo recibido	P^BJSH:
hen	JEJLUa@
hendrick	<AD_9C_
henk	Z;GESHT
henrike	RGCA:[P
her	]VIS85M
here	hE>MHc/
here !	RCIB@UZ
here .	eM=FHY2
here by	r=@9=FD
here is	LVDT[G5
here's	F"QMae>
here's how	I<H^WH;
here's what	;>WD^KT
hereby	TBAA6Gj
hereby certify	JAONLNa
herinner	dM?>QJ:
herinner ⏎	dZGK6ME
hermano	Y_?@5CO
hernán	BHY[VK;
herr	_j9T:5?
herr obermoser	VSKBXF<
herr pohl	YFDE]M8
herr yıldız	ZGJ>TKQ
hervé	ZWV;?H>
herzlich	@SKEGIa
herzlich ⏎	UaMKHM7
herzliche	?YPAZIA
herzliche grüße	@ZJAaIC
het	aILGP<R
het .	CMHDbL;
het ?	=VSDEYA
het abonnement	YHAJ@H_
het bedrag	b6<YRA%
het bestuur	V?bKEL8
het binnen	B>?PTE]
het contract	O1UGRJW
het door	C?^YGMI
het dossier	BBGDgK7
het eerst	?HcYBME
het eerste	Z/QV=ER
het einde	B]RKTK7
het formulier	RP<W8@a
het geld	;<Y_QJU
het in	S8ZI6I[
het is	RT=EUJS
het jaar	^@H>PKL
het kantoor	^VJH>IB
het laatste	?SWH>LP
het niet	^WL<-CR
het nieuwe	F@lJ7KL
het ons	7LcS=HG
het op	PT0@KGa
het oude	G=NJBY]
het seizoen	N@JMXOT
het terug	LO6M]BQ
het uiterlijk	IGfJDL>
het verzoek	V<FEYDI
het weten	ETSY>I:
heuer	U6b[?H/
heur	^/Na1=X
heur .	_AVF<GO
heure	O@R?:@f
heute	P?UaI@>
hexham	A=MGAGj
hey	ZYU;HG9
hh ⏎	FDaJaO;
hi	TS0T].L
hi !	YdD<M;8
hi all	iLM?:<F
hi anneli	[g>1>4I
hi its	V:QCQCT
hi mr	T?<FcEP
hi mrs	ENI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	UEB4aYF
hierbij	ZRF9/A^
hierbij de	[;P?,F_
hiermit	YZC6FHP
hiermit eine	bJGLIOM
hieronder	_?K?;^L
hiervoor	M@EHUF]
high	M=>DJU_
high school	G6KZOGX
high street	5AEIKRe
higher	c9XG@KP
hij	.@XVR?b
hija	Hc@a=H.
hijo	_NIH=LU
hill	G7<,PXf
him	R7FP[ME
him .	@@TFaKS
hin	_>;HCM_
hinfällig	7GH9oK>
hinfällig .	?HI:iK@
hinten	]CFVPH?
hinter	>fPH?G<
hinter die	BcEJEIC
hinterleitner	Y;VQAHQ
hinwei	PWSIQK>
hinweise	VFNLWN@
hinweise ⏎	aKPNDOH
hire	x_N2"G:
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXR@YA.
hire ¤	h4E>;U?
hire ⏎	L_QBSE9
his	SAM5e=M
history	PDM9UFZ
hiver	bOBEGIM
hiya	KaANUH1
hm	KLBF&Xd
hm revenue	PEI>2][
hm ⏎	O[FB=LO
hnos	NWAIa=9
hnos .	NWAIa=9
ho	Ra9OW37
hoa	^<IDUGN
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSE:OaH
hochachtungsvoll	]@TRLL>
hochachtungsvoll ⏎	[@TRML?
hoe	QMRLE[<
hoef	<QN=Xa>
hoeft	";A[f=f
hoeft niet	'9=[b<_
hoeft u	74MPRJa
hoekstra	Mb7VMH7
hoekstra ⏎	LYAVPO8
hof	MRT5LWE
hof ⏎	A7RBD]P
hofer	UB@@RGT
hofstätter	aEJB:XD
hogar	QZRP3>V
hogar ⏎	WWJV5BL
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	J7T1aCY
hoja	KLK@N<c
hola	R_IHGG=
hold	ML>S4_P
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	QW9S9SJ
hold on	?aBL_JC
hold the	i=XL6:9
hold until	7UBB?WR
hold your	kAEE16F
holder	>d8X1VH
holder :	Dc8XO5>
holder of	IJGM6cJ
holder ⏎	;;Jd??W
holen	Kd3ZRJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	IaOWJ<G
hollin	6DX1L:m
hollow	gHBGI=E
holloway	=gFa@K0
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
hon	cWJ:K7;
hon .	cWJ:K7;
honda	JKFA5Hc
hondenbelast	YEF>NFB
honorair	_GFRKT2
honorar	MBFV5F]
honorario	_VNK<MA
honorarium	MAI[SI<
honour	Y^GB;A:
hoofdsom	bKKFJLA
hoor	SUZE<E3
hoor ik	9^QICK@
hoort	>PXNIMV
hope	?XXXO4N
hope the	JZVISI>
hope to	>JG^<Fa
hope you	G:]Z<JX
hora	?W?ASO[
hora :	B;DG=Kg
hora de	R:J[CMU
hora del	@]CGTHG
hora ⏎	6hCBDHD
horario	:QY<UBX
horen	9UcKFK;
horizon	FVQF;=]
hors	[WOAHF>
horst	V3:TCUZ
hospice	V?JGU:U
hospital	K4=0b.l
hospital ⏎	a+F*J>d
hospitalier	Q>EFaKP
host	iXS?3<7
hostel	^6>TU?6
hot	Ga<K.QS
hotel	<?+eKSX
hotel ⏎	OLB[@PQ
houden	4TY7^NI
houden .	CQaL@L9
houdt	>l7<7@[
houdt u	NaIHCMC
hour	<SEa@LV
hour .	5IIF?]h
hour at	X=HWWC;
hour before	9>G?]Db
hour mon	IbOGALA
hour of	NaSU?U4
hour ¤	lGIH/BM
hour ⏎	aUEOM<K
hous	TC;VWQF
hous association	H@QaCNU
hous benefit	hAFJ6F>
house	VLIQ5^J
house .	XU;,:YR
house is	=EM<aBZ
house rule	cMQF@D>
household	W*3Z0Hd
householder	?6DEFaZ
householder ⏎	GAHKJbG
housekeep	C=iNMK<
how	>IJPY>]
how many	/<>DHCp
how we	H7>CBBk
how you	7?HZ^FX
how your	=@YZ[G>
hoy	L@aIPMT
hp	Cp-IWI?
hp ⏎	Gp0KFLE
hr	1^DbAWC
hr .	U3P:W[5
hr ⏎	=RIU8[M
hrs	FJN^C;U
hrs ¤	]MNMJK?
hrs ⏎	OABcAAH
hs	:QYWQHQ
hst	g9_G;O8
hst ¤	fAWJ?DE
ht	S6TC=RY
ht ⏎	a8KCEPR
hu	[]=>:GE
hub	VDX?Y@E
huber	]YUU:E1
huerta	?<a@D^:
huerto	9aU>@>>
hugh	8UVBEFZ
hugo	IHCR?Ac
huguette	LXM9JH[
hui	O>E;VaN
hui min	M>E<VaO
huidige	GXWC=KL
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
husband	:aIMCIH
hut	PGERV6Q
huur	DTS2Z<K
huur van	fUDCEGE
huurder	?_aAQF+
huurovereenkomst	0gYBFH<
huurprij	=S_E>LO
huurt	5bWIBKA
hw	UPJZCC?
hx	6XUT<Fa
hydro	aLH6OL>
hydro ⏎	NMO=[MH
hygienist	@8IDdHV
hygienist visit	B>KF^JZ
hábil .	JPZLWN>
hängt	W>;HFCa
höchsten	YWTHRG9
höhe	I3Ke6Y8
höhe von	L>Bb;[3
hören	:_aA=G.
hören wir	9^ZECJ2
i	QRIRYF:
i .	<_OKOQJ
i am	7T<Z7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	iDIF8DE
i do	dPV<:R0
i don't	cFWIAG;
i e	kOM:@R5
i euro	P.1Uj7+
i giorni	CVWFTI?
i go	hJMDBEH
i have	OAL65]Z
i know	d;AE>HM
i lavori	BWN=QFU
i must	MaHX>H:
i need	_JFA]:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8SMFcG=
i will	MEFX4@^
i'd	nMIF-2B
i'd be	hBK@CEE
i'll	N"KpMCD
i'm	_>SaO%:
i'm afraid	?]a]7H3
i'm sorry	VROL@KP
i've	]BWGW"I
i've been	IaVHJJ7
i've got	KW_FSF7
iban	Y4DPK<U
iban de	>ILGMK_
iban it	iEKB@J;
ibarlucea	HOXHI>W
ibarlucea otal	Y_BQ;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	e:LNABQ
ich den	@fA>8KR
ich die	^4L;aD9
ich hab	j@=?DF>
ich habe	[CCP?GP
ici	KA7GREa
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
identiteitskaart	=ME[<DT
identity	=UK?9B^
identity card	GQOG>F[
idraulica	cAJFAHI
idrico	JGCZ<GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	O>=JVC^
iemand	WSLX>BA
iets	AIUPaT;
if	aZK=7WP
if a	A6cUVLQ
if any	@HANa@S
if i	QT9E?[O
if it	TLK^J2I
if it's	[aSC:A8
if no	=A^WELY
if not	P5CY(g+
if noth	aNRX9@1
if paid	pBG>-U?
if payment	gDMMFOC
if that	NFWOL;T
if that's	Z4VBAG^
if the	ZSY=T0C
if they	8R_@>GZ
if this	w98#*SA
if we	bPHBDMJ
if you	G][E"aP
if you'd	KTUA(?a
if you're	aLJ5W(M
if you've	AHP9bXE
if your	F5GGVT_
if ¤	_B@EWI:
ignatiu	J<F]>@Y
ignore	8.9F{X(
ignore if	kGNG9MI
ignore the	%@I9|I1
ignore this	dEGK>MT
igual	K0n>M>G
ihn	]S@8G<X
ihn bis	gZ>@3G?
ihnen	MFKiJJ<
ihnen .	eNS:=;;
ihnen ab	CYO>;JZ
ihnen bis	M8Bn2?6
ihnen das	O7UX:Z:
ihnen den	OYL[9I:
ihnen ein	A@ZaPLC
ihnen eine	dP;LCJD
ihnen hiermit	dIFLEOM
ihnen hören	>VYIELE
ihnen wird	^NBA6JN
ihnen zu	BGF>eFU
ihnen ¤	+EGs?FA
ihr	:bJPHLJ
ihr abo	T[UFAI*
ihr abonnement	AWRHYJ2
ihr anteil	IA@LaB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q;aG?LX
ihr beitrag	a?^@9KD
ihr festgeld	=fP==D>
ihr kind	9NM^9JQ
ihr konto	J1=fJY8
ihr neuer	SA>8cH@
ihr paket	?7OX9f6
ihr platz	C8c@?KP
ihr schutz	AaNCUE5
ihr tarif	C;@HGBg
ihr termin	04;?=Er
ihr vertrag	X?;CQGh
ihre	@NHOXAY
ihre anfrage	I?aCBa6
ihre bestellung	A=>MSEe
ihre daten	IA:?a_>
ihre hecke	Y@CAD@V
ihre krankenkasse	CFH=fG9
ihre kündigung	<Oa9PAJ
ihre letzte	aDZJ7LQ
ihre mitgliedschaft	L>lIAJ1
ihre rechnung	7JRBLIc
ihre rente	6DLm:F@
ihre stadtwerke	SAUG@MY
ihre versicherung	f7F7PA8
ihre vorauszahlungen	aEET9D<
ihre zahlung	_CB@UI9
ihre überweisung	aHL=OJ:
ihrem	:MJYdQ2
ihrem konto	?>MNl=+
ihren antrag	EEGY:I_
ihren gunsten	-EJp>GC
ihren vertrag	YZXC9I0
ihrer	1NQWfY2
ihrer kündigung	GR?@aL5
ii	UR=AW?R
ii ⏎	HX>HYCE
iii	fSC;PC8
ik	]DN@F2Z
ik ben	R<RZ;EU
ik heb	aAXK?ME
ik niks	8]SIBK>
iker	C^CBYG@
il	XVBPC<Y
il %	[RLW?KA
il .	LaW[C/;
il :	iBI:0EV
il ;	DX^<OG:
il a	:ZJ^CC=
il aprile	3[O:F8c
il bollettino	p-T?8FH
il bollino	B=TKXLV
il bonifico	MJXZCG=
il canone	1^P<V?R
il certificato	aN:KVK?
il cliente	V7_B>HV
il comune	WP@JVLD
il con	WMA<WKQ
il conto	b<[H@HB
il contratto	JHU>VBS
il corso	49V^RCP
il credito	eFKHDKC
il dicembre	aB==WIP
il doit	<SQNHXX
il e	AQ_=>E[
il est	C=M[6Ab
il faut	6^YADIJ
il febbraio	DTL:OSW
il gennaio	]UOb"?I
il giorno	>8IS5>h
il girasole	P<<R[=F
il giugno	BKaWTJ;
il maggio	^TNE:D=
il mancato	a>[J>NI
il manque	j<6L7EE
il martedì	b@CLQMF
il marzo	+VJBOR_
il me	gAOK>LB
il modulo	I9FS::a
il n'y	?iBF>J9
il ne	Ag??4XN
il nostro	>IFDaK_
il nous	b8L6CCV
il novembre	DLL?XHY
il numero	WXN;0UN
il nuovo	FH[G@LX
il pagamento	fAEGLG:
il posto	fKVB4F2
il premio	^PH8/EV
il presente	T=aFUMC
il presidente	TVOAYJ:
il prezzo	8OPOKd<
il primo	?9FA>cY
il prossimo	UQOHVJ;
il repart	B9d[BG7
il reste	bSEX/C4
il rinnovo	FQT80QW
il saldo	mDHL5H:
il sera	4=TI7aZ
il suffit	aTMJEM?
il suo	L^NYIK'
il tecnico	@>IFFS]
il tuo	MWU3H;S
il verbale	J:JDaGJ
il versamento	oDD@4LB
il vous	:VJ[ZGF
il ¤	aJKIMLH
il è	D;F@dJM
il ⏎	LU?Cb-E
ilaria	YMYH9R@
illustration	7LOZ>Id
ils	T>RY7@T
ilse	LGHaD:S
im	KUTNHU>
im auftrag	=[FA^K1
im büro	XYSG=EE
im dezember	XSF<a<2
im hof	>DUFJa;
im januar	7aAS<XD
im juni	J7QGUZM
im monat	.^QJH.X
im neuen	ADaaBJ=
im november	aVPD@E7
im onlinebank	=EMB?Gg
im vereinsheim	]76]N80
im vorau	^BaC<F>
imag	I@HF@Kg
immatriculation	DaJHDJ@
immer	QEJVU:K
immer zum	fJDG?KH
immigration	Q9D;+?o
immobiliare	XSRC8JR
immobilière	_SPK?NE
immondic	aHJEFKF
immunisation	D;KJHEd
imogen	<OEd@>R
impaga	Y@HB:JX
impago	XCPKUN@
impayé	pFM@*HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	RDBB:Ba
import	WYK8O9=
important	^UD>6XJ
important information	d=QOJPD
importe	aA6UQ:;
importe :	_RBHHB3
importe ante	eLIG@NI
importe de	aBBTGNF
importe ¤	JL@Ch?(
importe ⏎	m8;6IB5
importo	[FKUPE0
importo :	R9S=aKA
importo chf	aEGETL=
importo ¤	RTT)QOJ
importo ⏎	a>CV6W@
impos	aMOIALG
imposta	]@O;QHH
imposte	bC@RCDD
imposte ¤	FKHJaJK
imprimerie	Y^C9?@N
impuesto	b6@NQ@H
impuesto de	^@CZBJC
impôt	V5?NI<Z
impôt sur	HMMD:Kd
imran	Q?Y@;Tb
in !	F9MaZ<<
in .	Z6T<[NK
in :	dR?4H4M
in ?	T>ESAc4
in a	gF?:Fa>
in advance	bYbD@A%
in agenzia	mH8E<HB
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
in banca	C?VL]JC
in bar	@EIBa[A
in before	Y<JAYOP
in busta	[>?V7FQ
in by	q6Q<HP9
in casa	;/7T]<b
in cash	DOEQbT0
in contanti	C:RKeG=
in conto	KH_=^E7
in corso	JCbEFQP
in credit	P2C_TC9
in data	=KKKaDR
in days	[LBIIW:
in de	7DZOPLW
in december	jR>@CG2
in den	[A]K*QI
in der	FFaD?2b
in die	RbC9=GO
in dieci	??KDdLB
in dienst	7WI_MFI
in difetto	gCLH>KB
in drei	YH5_1AL
in drie	c>DIIA>
in due	YCMV<IR
in einer	bKFMFOL
in england	>FMWINa
in februari	:ag?>G3
in february	?BaWSEM
in for	FUUD2LV
in force	HZR6O<N
in four	aCI?ZH6
in full	.J@QqBH
in giorni	K@THHaE
in good	UTGIV<J
in het	;YaM&>N
in höhe	J>Bb<[3
in ihrem	S7T?BHa
in it	Z[[<F>1
in january	aHS.0PV
in je	b4QV0E<
in june	EAE@MJc
in maart	HAfJHKC
in mancanza	OQ[H9MQ
in march	PKjPM=-
in mei	@UGHEH_
in mijn	KG^BTJ=
in mora	hLAKBNK
in my	dHY968K
in negozio	Dd;XAR<
in nome	aLIJGNJ
in november	aQFN>EI
in october	ZL<KMGU
in oggetto	>HRU8M_
in ogni	K=GVQKa
in on	:<ABkRQ
in one	sH?6E;7
in ons	bDPM>ME
in op	?Q;:_D]
in open	>BL?aFQ
in or	]5SE@TV
in our	SKHT7QR
in payment	lMN>:DC
in plaat	U@W=AFa
in place	:aNAWVU
in raten	aBIGDVB
in re	OBK^9GB
in regola	?bAAVK>
in respect	ZZIG@LF
in ritardo	TNG[<NI
in sala	?=aG?Z:
in scadenza	CWbJDGD
in segreteria	iWAH3I@
in seguito	OAbLIOI
in service	?O[JBHW
in so	WMbF@I;
in solidarity	B7E5^Aa
in store	77QUK_M
in tabaccheria	fFFH;JC
in te	Y@[J@LQ
in textform	XBMMZN<
in that	S9PD;R^
in the	LO:HKGa
in this	[aVJ;?C
in three	g4@GPL=
in time	Q=<PY]K
in touch	=;Jd]H3
in tre	J;IeFH9
in tutto	hENB;I?
in twee	^95aJA4
in two	YTGQJM6
in una	OCaKAMC
in unica	F]IBTJ@
in uw	.5KXKcZ
in via	9AAY8W]
in vigore	92Y@TBb
in with	WXaUDS*
in writ	H3sCDEU
in your	"RH~"^F
in ¤	M4YG,U_
in één	]UCIPK<
in ⏎	S@RU68a
inachtnem	GOaNHNF
inachtnem van	GOaNHNF
inbegrepen	9^MCCDT
inboedel	N[I@<KR
inc	G0aXK[K
inc .	L8aZFHQ
incassato	-U;Ud87
incasseren	?>^D_JA
incassi	U>>?aJB
incasso	T=T2W9V
incasso van	aFFIJLF
incasso ⏎	A=]IaKC
incassobureau	gFCV4LB
incassokosten	SEBGaMB
inch	B9JHCaV
inchangé	5QTG=FZ
inchangé .	;VQLFKS
incl	a0LC[HR
incl .	Q6ND]JS
includ	QVaTGY(
includ .	XYLSOV-
includ february	>QaLEG>
includ january	P^A?;=Q
includ ⏎	<[KFEa8
incluida	?QcLGLI
incluido	D6aF4_N
incluido .	UBUN?NW
inclusief	TWYLEM:
inclusive	R[XAIC8
inclusive .	XTWE<HG
income	Q,IKMHb
income tax	F8IEXGa
income ¤	@HL_YKB
income ⏎	@GM@GKd
increas	U7V>[GK
increase	1NZbGAK
indemnité	YSA^?A<
indemnité forfaitaire	bBMILJH
independent	^_CJME:
indeterminato	L?<FWJ_
index	<IKPVGa
indicada	H@UXONR
indicando	uCMB3M7
indicando el	eEZCBN=
indicato	OEKb=JA
indien	aBTK?ND
indiqué	aBJ:CM[
individual	<CU=?Jf
industrial	7AaYYHV
ine	G?XMDNa
ines	]=@8T8Z
infant	:[Ca?AK
infantil	MEE@]HQ
infirmary	N;KJDIe
infirmary ⏎	O<MKDKc
info	IP<6WNa
inform that	XaOKKL8
inform you	=XGNDYT
informa	aA_ECM@
información	N9G=SC_
informamo	KM86^ET
informamo de	SX6=THJ
informamo que	E>BGcLN
informarle	BRaNGOE
information	.=E'^<s
information .	76E8Y@b
information about	a<UNJOJ
information only	@XMC]KP
information ⏎	GFE?LEe
informativa	9MAF[Ga
informativo	9@WD]J[
informe	PXD<:DZ
informiamo	:PZJ;M[
informiamo che	:PZJ;M[
informon	FSaMJN=
informon que	GV^MJO@
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHBWK>
infraction	RFCHYI>
infringement	Q@K<fE6
infringement ⏎	M@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GfIE=G3
ingangsdatum	4hD=4>V
ingangsdatum ⏎	<hJF;F<
ingebrekestell	cGINEOI
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHLAMG
inglé	]AC@=YQ
ingresar	mFH5KA:
ingresaremo	4KHm;JH
ingreso	]A6e6O5
ingreso en	a?G[*G8
ingresso	B<F86Aj
ingresso libero	9EID=Df
ingrid	2JUSaTT
inh	[YSPK?0
inh .	[YSPK?0
inhaber	>gQGB@8
inicial	L@RWAIY
inicio	ZZW<0;?
inicio :	;JXHEH[
inicio de	__@GBH6
inicio ⏎	<_VHCG:
initial	XXUJ?CG
iniziale	7IHDMIe
inizio	GQF>>YW
ink	EgOIIS5
inkl	SCU0[CH
inkl .	SCU0[CH
inkomstenbelast	O>Fe-A;
inkomstenbelast ⏎	]IKX8JD
inleveren	9b60,I_
inner	QYC=ZA9
inner harbour	eXKF9K?
innerhalb	X:D=VE[
innerhalb eine	aCM=QH;
innert tagen	ZMJUNG3
innsbruck	>VS=T]6
innsbruck ⏎	>VS=T]6
inps	N>@]4ET
inps ⏎	<BGWDHZ
inquilina	eKRI8MG
ins	F3[K=^V
ins .	JDI[?HV
inschrijv	Ba_C<J=
inscription	SRI>RVJ
inside	?VU6R[K
insieme	PJ9V[CP
inspect	(a0OS:N
inspect and	8Y?FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI]EB]
inspector	Dc<A=?V
instalación	D>DBaZE
install	4m9>.aG
installation	33NRa_R
installer	YaPL6F9
installment	p2@&YA&
installment agreement	YEL<UL@
installment of	p=L;9J7
installment ¤	f@D4TD;
instalment	i1E7e@)
instalment :	VHK>5Ga
instalment are	jGN:JK8
instalment due	TFMIZK>
instalment is	d>UA?MD
instalment may	aMMK=MI
instalment of	RF;E]LC
instalment ¤	NHR]<BH
instalment ⏎	p?I@@DB
instead	9CLVDIh
instead of	1IOTBQc
institute	a7Fa>II
institution	I^D<SXL
instituto	AH@aLFP
instruct	m5=SR@0
instruction	8RXG^2J
instrument	FX_H<AP
insur	AiSN/S@
insur :	2aHU2FX
insurance	EpBI7OP
insurance .	ORCG=TY
insurance broker	F[>>VY6
insurance company	A]H@EMU
insurance is	ENaJFW<
insurance paid	XIMYKN2
insurance payment	EJM>Wa<
insurance plc	Gq0KFLC
insurance policy	9hDCNL<
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTF4>
insure	5NHMG^Z
insurer	>UTAi;<
insurer has	EHL@cMB
int	iRCF6DF
int .	jSCG7D=
intend	=TYa@GB
intend to	?WZbBI7
intende	ACbE=J[
intende tacitamente	J?bNIOI
interac	6aG;mE?
interes	ULM9-aN
interes .	b9?DDe7
interessi	L7KOLC_
interessi ⏎	AFH>hJ:
interest	aE?b"@U
interest %	VVFRMJ:
interest .	[VVBNR.
interest at	ZSQ?Z?0
interest free	eXCBAR5
interest from	P@I];CI
interest is	X=WSBML
interest of	U8S_OH1
interest on	PTF[D?J
interest paid	68U13Bq
interest rate	aN[4HGB
interest runs	m?M>CF=
interest ¤	a;EU6DY
interest ⏎	CSU<9K^
interim	MGHa>D=
interim dividend	?IJbDIC
international	7Oa8Z^K
internet	IgAIDSD
internet ⏎	@BRJaTF
interno	aGHT9HD
intero	[?YEMH>
interruption	HQAGLGd
interval	?DMMUE]
intervention	eIACRCE
intervento	UEaIBMD
interview	=SFAa=U
intestatario	OVJEXD=
into	2[aw,D1
into a	8WeC8P4
into your	(6L~"=2
introductory	@^?GFY<
intégral	:?PWbI>
intérêt	^KF%E4a
inutilmente	cMDNJOM
inv	Y9CDb8-
inv ⏎	]EL5aD9
invece	UKZDKQ5
inventaire	G?NV?I]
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
invoice date	mCH6,_I
invoice dated	<KMaWNC
invoice due	?BK8jE4
invoice for	w><5>,C
invoice has	4MOFaL_
invoice number	>HNF3Ek
invoice of	d-EaF8+
invoice ⏎	aRD3IAS
inès	ENOZU3F
inès ⏎	>PR_LIC
inés	8OPF^BC
io	]5/PWCR
ipc	K<aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?6BS?
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IXGE[F;
ironbark	8QPNN^B
irpef	/<Ba5CW
irpef ⏎	8?FU>FY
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
is an	?[MKIOU
is april	[?HIXU:
is at	cJ9M5DJ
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
is dat	cBHW<J=
is dated	P[RZ@@@
is de	>POC_GR
is december	k9DC??K
is due	PLHV7QW
is dus	:FCNfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	M5kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	HLWV[I:
is for	KCNJY@W
is free	<:D>4_e
is geen	B<KEcMT
is geldig	:dPKCZ7
is gesloten	O<NHXMP
is gett	HV@=>Q[
is going	PH;cS<1
is gone	=X?VWAR
is good	)uE9-V?
is grati	H@RZEIV
is guarante	O=KAe@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	YaC<GEL
is in	KPEX=SL
is includ	S8Ya]C4
is january	73ZVLP[
is left	Cj?@WD5
is lost	PhL:896
is march	a9GCU<K
is more	@XTMKMX
is nearly	+nXN1G(
is need	1EJVc<W
is niet	XTM[2EE
is no	AV6ZM8W
is nog	aX@IBH@
is not	@WMSPOQ
is noth	"/O^XEd
is now	Z9?KU7T
is off	Vf9[=<G
is on	8(GI]f_
is only	Lq96/F)
is op	SO54Q>a
is open	W1PT>4a
is order	XFMS7FO
is over	HtL9BK"
is owed	3>FXMS_
is paid	XQ@T?;P
is payable	J5PYIJ^
is r	b=L7aD8
is ready	H.N/N;o
is receiv	r1U<@K5
is register	QaDL>FK
is renew	?/~KFF"
is requir	NSN5]@K
is right	1PA]:Ba
is runn	<VHWXDP
is set	=T=9FDc
is spent	VeG;DE6
is still	^B5N)Gd
is switch	Hh=M<FA
is taken	B2[:-Tg
is that	NV[JIU?
is the	7^]CYK<
is then	GId[TI7
is therefore	QPHa;DO
is to	dE?H97Z
is unpaid	n>GB6HS
is until	[VVDIJ:
is up	T^b.@H;
is uw	T:OKQI>
is valid	;ZbAMG;
is van	]NOH=LN
is verlengd	KB8AaI[
is verwerkt	C?AYRMX
is void	aIDWRF5
is voor	OaRBMJ;
is wait	9>KZA^R
is what	aKG<TI;
is withdrawn	?CI=kBI
is your	0PZjVK+
is ¤	~95P23&
is ⏎	c?S=6EO
iscritti	9RRG[Y?
iscritto	NR[B2>U
iscrizione	Cc<G[G4
iscrizioni	=;TDREa
ish	WL?;<KW
isidro	>@F]>FX
isla	8BIZaFM
island	N@D:H^R
isle	;]B_PHK
isn't	bP@a"LJ
isn't paid	rADA9I?
issu	N[IS?NH
issu .	C?U<bGU
issu :	KRRO5Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c3
issu january	jBYCCI:
issu on	S^LW;E@
issu ⏎	JaFWG<N
issue	PZS=H@P
issue .	[>bG9FK
issue :	?aSDIJS
issue a	_NE:@GZ
issue date	aKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	aOBER=O
ist .	f5KG)@]
ist ab	PUaBOC=
ist alle	@EHIPLa
ist am	a>VEN7J
ist bei	T8EVdI6
ist bezahlt	TXX@7IM
ist binnen	YWRJDM>
ist bis	]VPE-:Q
ist da	KK8UYAR
ist damit	(?BNnET
ist dann	<aYLHN:
ist das	<5aDAJe
ist der	Z=aJB>O
ist die	_OS;KG7
ist eingegangen	fJNJ?OG
ist es	eZAE=Z7
ist für	I@@DcJV
ist ihr	PLV?XJ>
ist im	WYSQ:?C
ist mit	RP[=HEI
ist nicht	MP/F[>O
ist noch	S_@;6IS
ist nur	8b:F^F:
ist ohne	b>SCBJT
ist vom	:AYYCJZ
istat	I>eOKOI
istituto	OH6T1=^
istituto comprensivo	YQA>7BX
it	eVGQE9H
it !	S<D;J;e
it .	KPGRQ4V
it :	aNWC5IF
it ;	^=UQAI<
it ?	OCfNCP6
it again	DaNKP>H
it all	^4OV;>Q
it and	LKfKP6J
it arriv	fIL>?LI
it as	HDOUaI7
it at	aRUW7V-
it back	6Y4aM7Z
it before	Ta5BWS%
it but	XQDC?[=
it by	W;CV/(i
it came	1RIhO@>
it can	=^<R2_9
it can't	KZ?YDFJ
it come	aM4P5;V
it does	7g3c9GF
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Kj;KFI?
it finish	>HEG0Ei
it from	PVLMVY8
it goes	DNSaL(J
it has	OT?OW:O
it hasn't	OZ@R=FO
it if	VCBU=D[
it in	RGQUQ+S
it into	BZIe=L9
it is	a]XC<>E
it isn't	JYMm2="
it last	[Q@DD[F
it look	aV<<WC1
it may	LW<BEJe
it must	NAG=TE[
it no	J9bPAIO
it now	<E?C6Ck
it off	TRV;Y@:
it on	IBLeW(C
it online	K]AGB>S
it or	PWD@AFV
it out	]>EVQ6B
it over	C^OYS=-
it reach	fHCJFFD
it renew	="<J4Fx
it right	TNOTUF5
it runs	Ga]K>I*
it should	FBEl8@;
it so	qKD8.CL
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gCHFJ
it this	J;HGWI]
it through	gHCA96R
it to	_VH[@*B
it two	C>cM]M5
it until	Ga0X/OG
it up	aFaU"7R
it was	MVANR4P
it will	DCL>^SU
it with	[SL[6<I
it within	WIMYLE=
it without	M_N>ZE1
it won't	aS.FNAY
it x	kFK@>J;
it yourself	hMME4KU
it ⏎	CKL9gV4
it'll	4RFaVPF
it'll be	8J7kOO<
it's	OfQK5DE
it's been	9VHV:]J
it's due	UXSU?H8
it's gone	;NS?>R[
it's the	F^aE=>C
it's your	*T0]dQ:
it's ¤	ZXHGQL"
italia	FYCG8UX
item	F@BZS*Y
item :	RDLXSI8
itinerary	O@NLVIZ
its	=aN^9EK
its door	H;FH@aW
its end	1oME?C5
its mot	HaFKFHB
its way	?KQlS2&
itself	]AN'V-Y
itself .	V=R>T9Y
iv	R:DS;@Z
iva	^AS4G^>
iva %	b48HBLT
iva compresa	c?L?FJ@
iva incluido	D@_M@NX
iva ¤	P4C5Mc2
iva ⏎	L]OCOE:
iván	VZ>RDX<
j'ai	O:IVW8J
ja	&T^Fo7;
ja ⏎	3BX?iA=
jaar	=CwS7AN
jaar .	K&mPYJ2
jaar aan	U8fLHH;
jaar bij	NRSXFM@
jaar en	Tf7XBN;
jaar geleden	Da@Z=MW
jaar op	H>_JBJY
jaar verlengd	K:kLKL5
jaar ¤	E>USDGV
jaar ⏎	1^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLK@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R98O:^
jahr	M@mFQ9=
jahr .	AEdCMFN
jahr weiter	?3nLBL?
jahr wenn	R@IMON[
jahr ⏎	P=LSV?M
jahre	?URSOJO
jahre .	<:X_BKV
jahre garantie	JZ@WSR7
jahre ⏎	Ta>DBIA
jahren	CHU@:YX
jahren .	L<HFBUb
jahresabo	2KjFOH<
jahresabrechnung	W=>WJ@O
jahresbeitrag	^2@7d>.
jahresbeitrag von	OAEFaB?
jahresbeitrag ¤	VGH?YKB
jahresbetrag	TAAB]E:
jahresbetrag eur	VFHFXJ>
jahresgebühr	GBa?aJF
jahreshauptversammlung	RFUGWM@
jahreskarte	<o>C@C4
jahresrechnung	RD<SSGR
jahreswechsel	BYMMZO@
jammer	5P3RlB3
jan	WC>F_:T
jan .	^AJRK?O
jan :	S1WHH5a
jan ?	q>DB:A9
jan am	PI<^::[
jan at	^7QI5MY
jan feb	]:B5B9_
jan is	QYD;X@B
jan jan	<C8[<@c
jan mar	_@GANG8
jan please	hJLI@L@
jan so	T5E2fAH
jan to	GO<DEZT
jan ¤	L9=QaH"
jan ⏎	G[DRd<9
jannik	K]F?UH6
januar	UI>GMPV
januar .	^IBHZF:
januar :	T;X>HYP
januar an	XC<_DLM
januar auf	V;9b=9O
januar bis	EZH>1_J
januar damit	Y@CAD@V
januar in	9OQZOIR
januar ist	IKC<RHa
januar uhr	a@R=:=X
januar und	Zd5Y;A5
januar ¤	a[LJ8J5
januar ⏎	ES?IWLT
januari	KL=LMJ^
januari .	WPYTL-B
januari :	H7O0O;f
januari aan	U@Fa;KH
januari af	EdC@CNK
januari bij	Z<QL=N[
januari dan	TNTF@IP
januari de	h=@?9IP
januari en	X^16DWP
januari februari	>?BFD>d
januari in	<ZK]=G@
januari is	c:AJ5FW
januari niet	_XHN:K=
januari om	;7ZA>@a
januari op	I1McFAP
januari over	=@Ea?ZO
januari t	O=D;>aH
januari te	AZTB^D;
januari tot	OL;G'W_
januari tussen	;:R8aDT
januari uur	4CY7*_Z
januari van	L<O:dI=
januari via	I:O]@JP
januari ¤	Q*CITFW
januari ⏎	IP7MSQT
january	N8GUSSZ
january !	D>NHFZT
january :	DFP8gMA
january ;	JCW@L7a
january ?	|D<J245
january am	81CYA8d
january and	5T=IKeX
january at	EEQ8ISb
january because	S@aENM<
january between	:Q]S8BW
january by	N@GNYQM
january february	C=HE<Wc
january fees	aJKBNL<
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	OGYB[:J
january january	BAJA>Ai
january no	58PCY[X
january on	;TR@aXI
january or	](]DIPB
january otherwise	]RIE;Y>
january please	e?B9:@T
january pm	?MQ7WI]
january r	]GHCVD9
january so	D*B/agF
january thank	LaQDKD9
january the	R"C>UMl
january then	U7FH6W[
january to	6HUK._f
january until	6EHJECi
january we	jECP>FA
january we'll	;5=AeEX
january whether	B>YYBE]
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
janvier entre	=>bb@A>
janvier est	6BNUXKW
janvier et	SZS+UL>
janvier h	=a?B;<X
janvier il	S6W95>b
janvier nous	L=Y<VHX
janvier par	WCJK@]=
janvier pour	P=PV:ZQ
janvier sans	IS@VDJW
janvier sur	I?XWUH=
janvier votre	[BUB;DC
janvier ¤	[=B=Y;2
janvier à	J<[7FOa
janvier ⏎	XG;'TJb
japan	]UMNGH@
jardin	NPMRGY2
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
je hoeft	1ILHlH1
je in	P=QWBXF
je krijgt	NI9aXH<
je kunt	O]K>WH9
je ne	l-P:L:I
je niet	LYPC?AO
je nieuwe	94MPhJ?
je niks	@DYKaG@
je nog	VSG];HB
je op	cQ?G=JV
je reken	@7LbaE9
je vous	o,BK@>O
je zit	W<FJGXX
je ¤	]MZ6IBC
jean	]J@R?7V
jede	M?KKaW?
jedem	[a:I8KO
jeden	[^AD;UG
jeden dienstag	M_9IQLK
jeder	dE2@8aB
jederzeit	F1GDHYe
jederzeit mit	G>NHSK^
jeevan	U<KTWNF
jelle	OaOG@B@
jens	XZGEO>G
jens obermoser	JdI;7DN
jens ⏎	U@WKSKB
jess	_=RBIFS
jeter	7DGJa]W
jetzt	]EO)DMT
jeudi	HPaL;ZH
jeudi février	UEBKYW;
jeudi janvier	4MWI=Df
jeun	8JEA6Ak
jeweil	C0i[Y?1
jeweil ein	E:jLGN<
jeweil um	X:aFFGN
jeweil ¤	CLJCbJK
jij	O<]G;HV
jim	^JOC;BU
jn	?AKZ?J_
jo	6TS@N9c
joan	H5AEg3S
joanne	GLU[UI<
job	WH/]<KO
job :	RVCR48W
joe	V1Y>X5W
johan	RXJ[ZN6
join	+:HRFoS
join fee	I9<G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG:
joint	eX9H+>P
joint .	nZ>50B8
joke	NMO;GAa
jona	EVT2a5>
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
jour	X5Q@RZI
jour .	[MSD<NQ
jour avant	?GgIUT1
jour de	W8JVMS@
jour là	]>OG:B]
jour ouvrabl	P;[KULE
jour pour	a0_B5?O
jour ⏎	_NO93YG
journal	eX:;9EF
journey	O;@WX6N
journée	M<CA;Od
jouw	BQeG?F:
joven	:oD@=A2
jubilación	4YF_5?T
judge	]@KFDKV
judgment	IRJE_@N
judith	Y??T:GT
judo	_^@A<H:
judo club	]]@C@H;
juev	UHUNC9T
juev de	PL[:K:T
juf	SC?F<Ea
juillet	YUZG5>N
juillet .	VNa:@CO
juillet ⏎	MLYJ=HY
juin	:Sn9?:T
juin .	9CiDUFJ
juin et	OMgLCL1
juin ⏎	PaNJ;C>
jul	aE>?C7]
jul ¤	yFHB,D9
jule	OFY=PDU
juli .	8MV[IIQ
julie	eEHBBMR
julio	NHM=ND]
julio de	XOLG<IX
julián	PHOC>La
jullie	HTI@K?[
july	UNDQ03f
july .	[/U[C5U
july at	GXKY@LN
july to	]7GX=?L
july ¤	bCL=SG@
july ⏎	MV=A@;f
jun	SdBA14V
jun rs	a=J[=F7
june	?J]?@Fh
june .	PIS6OQR
june ;	Q>CLODa
june and	G6vN1IH
june ¤	M8DVQW@
june ⏎	;cC5<Aj
juni	SMZ8<SM
juni .	87sP8Y=
juni und	GV]GRK=
juni ⏎	LaK9FNL
junio	EUaJE>L
junio de	:]Z9BAK
junior	kSK?@C?
junior ⏎	^X@@=DI
juniper	PCH>IBc
juniper court	S?JC?N_
junta	k7=7U@G
junta del	R>FD[FP
juridique	N=TH^MC
juror	3AK]?Cd
jury	0IB_48i
jury service	:9FU8Aj
jury summon	@BJJLFd
jusqu'au	;Db4>[d
jusqu'au .	NEXT;QJ
jusqu'au :	E]RKUE<
jusqu'au avril	MbR>9RA
jusqu'au décembre	LDS:4b>
jusqu'au er	N8TJ]@5
jusqu'au février	:KaV@IT
jusqu'au inclu	aE]I>MB
jusqu'au janvier	ZOO.7ZQ
jusqu'au juin	>Ij?8=Z
jusqu'au mai	DUKK@J[
jusqu'au mars	<Ic35LW
jusqu'au pour	[HG4@D[
jusqu'au ⏎	OAI4SN]
jusqu'à	FH]=5d@
just	<[S<gT;
just a	GiNK>C:
just after	?<Q<lG:
just to	N]O@M=G
just ¤	<?FAFh?
justice	WLC>[GF
juzgado	^8;5TCR
juzgado de	T>A>ZIN
jährlich	:8cDCCP
jährlich .	CHgMGN6
jänner	_ION<JM
jänner .	i?K67FR
jänner bis	IAD:@De
jänner uhr	9QYC?FW
jänner ⏎	UY2SCIL
jörg	UV@Z5AK
k	Xa1LC;Q
k .	P]:T?6Q
k qz	TAM=?I^
k ⏎	VaB]3R>
k:after	YgR:DI@
k:after already	>bIKHGE
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	SR<5F9]
k:after cancel	aJEC:YP
k:after closed	7G7BB]a
k:after contract	U9cNIOD
k:after cut	Rg>IDE6
k:after dated	Y]U6&OE
k:after day	I[G=]@I
k:after debit	FBZDaID
k:after deliver	M9_YEKL
k:after dunning	gBFKFME
k:after ends	U_@BCSE
k:after from	;IZH<^L
k:after goeson	XRaC>A.
k:after if	QMK93Ua
k:after itself	8AqFXI;
k:after lateby	^8VI6XR
k:after leave	=l5JXL<
k:after money	i7ZIOA&
k:after month	NK]^);H
k:after must	>KaJTDV
k:after new	=a[Y/W0
k:after not	Ht@4H<?
k:after owed	g5V>QF+
k:after pay	Q>PaE9N
k:after please	5U[DCGa
k:after price	AB[>JC_
k:after received	_?M9OKH
k:after refund	LTUH@EW
k:after renew	B=UI;Ga
k:after rent	;JQJEMa
k:after send	IDHSZ?R
k:after starts	aVLIAV8
k:after subscri	IL^HF@Q
k:after tell	a]C>1CM
k:after visit	;aT@W@8
k:after we	X[N2MS>
k:after year	CImC=V>
k:after you	@gYVH?4
k:already after	S7kG?I>
k:already amount	QGGGT8R
k:already before	aUZ>4U8
k:already bill	T>BBXG[
k:already by	BEYQ)P[
k:already can	SXLG@JQ
k:already cancel	c5aA=H:
k:already closed	;7X?:^W
k:already contract	M^MIPK=
k:already dated	V;ME7Ja
k:already day	OUL6C<a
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
k:already not	XI8IZOR
k:already owed	MDGH]Z<
k:already paid	jF2U@8B
k:already pay	G0DGUUY
k:already period	BF;IaNR
k:already permit	VK?LGHa
k:already please	gCGE:KL
k:already premium	IYO@=BU
k:already price	OJ=EOWX
k:already renew	@GYPPVP
k:already rent	@bUI@OC
k:already send	]PML,?T
k:already subscri	1QPFHWZ
k:already we	O4PWV:W
k:already week	C@^KCMZ
k:already year	6;tJ4XF
k:already you	5VLBXJa
k:amount	i:?KiDF
k:amount after	gPF=;AJ
k:amount already	M:D;/?k
k:amount before	j0QQ%S@
k:amount bill	K<PWCDa
k:amount by	~4=B84>
k:amount can	@PEFZZA
k:amount closed	?CXF_LF
k:amount dated	O2LSZHP
k:amount day	T8:WQ?Q
k:amount debit	:.L:r>M
k:amount deliver	CCA8c<R
k:amount dunning	PGT^9K@
k:amount ends	a[4>J4E
k:amount form	J?J9^FM
k:amount from	HJ:Jk74
k:amount goeson	8X<F;Fg
k:amount if	gXPF;?.
k:amount instalment	M[?UZB4
k:amount insurance	5^TQIAV
k:amount itself	AFJ@dNK
k:amount lateby	l3;X<EE
k:amount money	a@@7dJS
k:amount month	;Y_A>CT
k:amount must	hKJ;PG:
k:amount new	4:S7jFU
k:amount not	d)/WN]0
k:amount notice	EXE;WXI
k:amount owed	b<CYQ@7
k:amount paid	9HM>l:K
k:amount pay	lC>G?CS
k:amount period	C[ZK[N5
k:amount permit	7[DC]HJ
k:amount please	oFGHBF3
k:amount premium	:QB4WHe
k:amount price	XDFE@TV
k:amount received	>2C)z<+
k:amount refund	%=JwCE1
k:amount rent	#3L3gDh
k:amount send	h6K=SDN
k:amount starts	5CCQ4Ek
k:amount subscri	WSNB=JT
k:amount tell	J5FVUCT
k:amount thanks	QHNG^K;
k:amount valid	M3[C9aU
k:amount we	s2B-aQ"
k:amount within	X@Da:IL
k:amount year	a[7G;TE
k:amount you	;M3wVM,
k:apply	@VKJHJ]
k:apply after	RjGQ:G0
k:apply amount	UHL;aI?
k:apply before	9S?<8aa
k:apply by	aRR9)RA
k:apply can	RXD@SEP
k:apply cancel	52cCZXB
k:apply dated	?KHSYIR
k:apply day	?ROZ=UP
k:apply from	S9H?TYX
k:apply guarantee	WOKI:EX
k:apply money	[5E^;VH
k:apply new	MdU@4=B
k:apply not	CLGC4Xa
k:apply notice	^?HA;LV
k:apply owed	QNKF<WY
k:apply pay	H5@NOCa
k:apply period	VDXSHM@
k:apply permit	W:BCAKd
k:apply premium	O2FcC:U
k:apply price	>aGNILa
k:apply rent	aQ[G9KD
k:apply send	<9Y=Z^M
k:apply subscri	K_A@;CT
k:apply tell	AcFZ8<M
k:apply week	BTT[?EM
k:apply year	_W><N@N
k:before	YKY?:WM
k:before after	Q75a7Pd
k:before already	T7aa>G8
k:before amount	UMSIWB3
k:before by	EP@0=f[
k:before can	R;I63^Y
k:before cancel	;"R?b>^
k:before closed	C@C;8Vc
k:before contract	APbGFJ@
k:before cut	cFKK?SI
k:before dated	@nNM7S0
k:before day	MlGENF<
k:before debit	TZa9-GS
k:before deliver	OIV?D]C
k:before discount	cMJDAQF
k:before dunning	Q;QDPFZ
k:before ends	COmFP:B
k:before form	c@QJCGI
k:before free	U7PC9WV
k:before from	DBJ?[WS
k:before goeson	BEgXNA3
k:before guarantee	KWXCXB=
k:before if	TUZQJF8
k:before instalment	QFRL_B3
k:before insurance	Q1cT7XR
k:before itself	LXH@>LZ
k:before lateby	?gY@I<+
k:before money	V>S?.nE
k:before month	TcG4BY5
k:before must	Q]OIQE?
k:before not	MQLJXa+
k:before owed	.FRLkFV
k:before paid	T[6]<@;
k:before pay	F=CAVeN
k:before period	b?aJAL:
k:before price	C?fH9SQ
k:before received	M8X@UEV
k:before renew	2OoBSA(
k:before send	NOM98ZP
k:before starts	[9XCUP2
k:before subscri	L1^@9ZP
k:before tell	DQ[G?_@
k:before thanks	A[CDW;V
k:before unless	LQb>>?>
k:before valid	>OOI^BL
k:before want	lND>4B2
k:before we	a=UC@SJ
k:before within	E<PCSTY
k:before year	NJp>'K?
k:before you	L?c?_FG
k:bill	h8E@r=>
k:bill after	D@H<TE]
k:bill amount	OM@cP9>
k:bill before	F9=>h@P
k:bill born	bDJBSJ8
k:bill by	a&VOZ:>
k:bill can	FDSBDIe
k:bill cancel	/<CIvC7
k:bill closed	ZW=PDH<
k:bill cut	^HDF;GY
k:bill dated	cE@:DPY
k:bill day	g4bJDE,
k:bill debit	rDT?8LK
k:bill deliver	V:L]N86
k:bill discount	UGL>XF<
k:bill ends	H6B%qHG
k:bill form	U>NHYH?
k:bill from	[OT&^4,
k:bill goeson	JB@?eF1
k:bill if	aFOQSC/
k:bill instalment	]5EJGNO
k:bill insurance	DHIaNO3
k:bill lateby	a5B2V>N
k:bill money	mA<%d66
k:bill month	PNS;TJM
k:bill new	c?EAMFU
k:bill owed	HF9%s;,
k:bill paid	;IQHlD3
k:bill pay	O8A;h5H
k:bill period	]B9LP@R
k:bill permit	CaTGK@5
k:bill please	cGFR9HT
k:bill premium	I<LVYG>
k:bill price	C9K?aGU
k:bill received	D6QRQGU
k:bill refund	9BJhFH@
k:bill renew	KVc@7H9
k:bill rent	OMO9HF^
k:bill send	J=Qc7GW
k:bill subscri	^4HHDFY
k:bill tell	IEIUaG@
k:bill want	VaI>K?E
k:bill we	VHCIK=^
k:bill year	b6V9EFQ
k:bill you	d6K=[AE
k:born	Ka;C"@j
k:born amount	IBKS^J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	AYCR=EW
k:born ends	6pI@<E0
k:born money	hGM4D=P
k:born month	?;K]Ea=
k:born not	JCJ?CAd
k:born period	cHJC@LJ
k:born permit	VIJB=C]
k:born starts	PaHTBI=
k:born tell	I;KHKNe
k:born valid	EiSED91
k:born visit	Z^GT6AC
k:born we	:WG:>@c
k:born you	F:DS4Nn
k:by	RQTI8XT
k:by after	LQm=71N
k:by already	ESQN@RO
k:by amount	]SF'SDI
k:by apply	>I[6.O[
k:by before	G?^V&UR
k:by bill	a;M7TB5
k:by can	UYGN9=R
k:by cancel	70l@fG0
k:by closed	@RH5@U_
k:by contract	Z:o>[B*
k:by cut	V;D>/Pg
k:by debit	B1O>c;a
k:by deliver	47<<XpF
k:by discount	Y1H:MaI
k:by ends	eQN2CKE
k:by form	_O;L%LS
k:by free	LT?14eO
k:by from	MSBT#Z[
k:by goeson	K:gY.]4
k:by guarantee	<_D:a:L
k:by if	]D[A8?X
k:by instalment	sCI4/Y9
k:by insurance	cUS6P28
k:by itself	KIT3^@P
k:by lateby	TH?a7[M
k:by leave	THRC6RT
k:by money	iG79KLM
k:by month	d(^MK_3
k:by must	aV?I/8Q
k:by new	PLUI-K_
k:by not	ZSWHFQ@
k:by notice	BF^GP<R
k:by offer	CXF>@WU
k:by owed	?RG/qN:
k:by paid	TFDW^+8
k:by pay	h4@]"aE
k:by period	VKaFIE5
k:by permit	:;aOfAB
k:by please	]29CJL_
k:by premium	JaZG;P<
k:by price	1EEHCZm
k:by received	2=YZ]XD
k:by refund	rWD4%SG
k:by renew	J_a9N-"
k:by rent	^Ia>A@L
k:by send	a,M?Y2a
k:by starts	c=aH+FP
k:by subscri	PG]R@6V
k:by tell	MDZM=B^
k:by thanks	h*>%UN7
k:by unless	h9S:3[=
k:by valid	LPhK?BH
k:by visit	bFTABSG
k:by want	VaX97;3
k:by we	T:DLGZ[
k:by week	BN^@PFQ
k:by within	ISO^>F=
k:by year	KGd3MDT
k:can	VWK=>Ma
k:can after	BXG1LNY
k:can already	Z:QULX=
k:can amount	ONMM4F]
k:can apply	SR:X2WJ
k:can before	aJI:[8M
k:can bill	IBO<@Lb
k:can cancel	;1e=G<d
k:can closed	2MhDW[5
k:can confirm	U>LVCLY
k:can contract	PNXK<JR
k:can cut	_RELOM?
k:can day	7*Va==b
k:can debit	jeJ@2B2
k:can dunning	PCOG?Ib
k:can ends	HTVF1EY
k:can form	UJC<^VA
k:can from	6RbZ/KM
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=B]
k:can if	_QU4.:T
k:can itself	IB^L7CX
k:can lateby	E=W>RF[
k:can leave	=9i8RJQ
k:can money	S=K_OOB
k:can must	?EI=<^X
k:can new	MaIDOQ@
k:can not	dc=?"=Z
k:can owed	6iM7^G7
k:can paid	]9^X=I@
k:can pay	|:6<@EB
k:can permit	]aAM@L?
k:can please	XWNTL<A
k:can premium	aFG74Ba
k:can price	iBJ:&_K
k:can received	9OJaF]G
k:can refund	>EaYCNT
k:can renew	?v*6C@U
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
k:can within	V6QLPFY
k:can year	JEZVN=Q
k:can you	XN@1OQa
k:cancel	8/|>n7I
k:cancel after	;7JKVHc
k:cancel already	FR=FFHb
k:cancel amount	0^?;jC4
k:cancel apply	>9fI]F8
k:cancel before	3Oo78-T
k:cancel bill	"?LX|E/
k:cancel by	""~@D"Q
k:cancel can	Y>i6%8S
k:cancel confirm	;25?gDS
k:cancel dated	?>TCdLQ
k:cancel day	T%j>SW<
k:cancel ends	B+T4]aN
k:cancel free	V5K93/i
k:cancel from	[PDQa;(
k:cancel goeson	D'kDZC4
k:cancel if	Z^EEJJ8
k:cancel insurance	g=IX:J@
k:cancel lateby	K&z>>CB
k:cancel money	CLR;gT.
k:cancel month	D58EdLi
k:cancel must	=RhCPC%
k:cancel new	PYWDLJ1
k:cancel not	,c;Jd<^
k:cancel notice	WKL@@DT
k:cancel owed	MFQAaI;
k:cancel pay	6UKGkM>
k:cancel please	HQ3VaIM
k:cancel premium	GFbQTB2
k:cancel received	UXG=WD0
k:cancel refund	1@Ae[I;
k:cancel renew	1F~D5H&
k:cancel rent	VSU:MI3
k:cancel send	DOQZVI2
k:cancel subscri	7DUEUGT
k:cancel tell	3E{EYE/
k:cancel unless	LBbMIF=
k:cancel we	ag>6R71
k:cancel within	H=WEa>E
k:cancel year	M;ba7E;
k:cancel you	a9NKh;9
k:closed	N<J27ch
k:closed after	OSEDN]@
k:closed already	R4>CaA[
k:closed amount	YQ@6;9]
k:closed before	>JIBaAT
k:closed by	D&[4C>m
k:closed can	V9ED3>g
k:closed day	_?^1HCK
k:closed ends	SG^NFM>
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	FCR80Ta
k:closed goeson	ZJKJJa>
k:closed instalment	UWO@BV7
k:closed insurance	?@]JRMX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8N
k:closed new	FVXYM=F
k:closed not	Y8MAV@P
k:closed pay	HGE?Sd:
k:closed please	P=_MGYC
k:closed renew	JZKH>WI
k:closed year	=V9=QTY
k:closed you	H[KGY?H
k:confirm	"A6IhDp
k:confirm by	0UH=4Vf
k:confirm dated	9JHU1Fe
k:confirm money	IHA%gOL
k:confirm received	6R=@aKR
k:confirm tell	G@VLINa
k:confirm you	"PGCiPP
k:contract	?kc;C;N
k:contract after	9[UJQH5
k:contract amount	K<CLUGY
k:contract bill	T>SAFN[
k:contract by	1QW>V9R
k:contract can	P-QI@H]
k:contract cancel	tC8PRC1
k:contract closed	HScLDIG
k:contract dated	3Sk:8FH
k:contract debit	fAPG?MF
k:contract dunning	EHoMKN4
k:contract ends	=ca8NA9
k:contract form	UHK@I>W
k:contract from	=aH>>CX
k:contract goeson	;Xe?@DC
k:contract if	Y@Y=KDM
k:contract instalment	UIM@YHA
k:contract insurance	=a[I7L?
k:contract itself	HR]ELH=
k:contract lateby	5]aAHDL
k:contract leave	Ma:KSB1
k:contract money	NdOD@0C
k:contract month	IMhKOK5
k:contract new	1aiF7I-
k:contract not	)d9@ZCb
k:contract pay	[E1aQ5*
k:contract period	OcXK8J1
k:contract please	Fa6FaF2
k:contract price	cMaD:9.
k:contract renew	D<lH0AS
k:contract rent	6rG<4EA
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
k:cut	o4:8IQ_
k:cut after	>DTFTI^
k:cut already	=>KT>Kf
k:cut by	G/U6_:Z
k:cut day	e=O:PAE
k:cut debit	UDGB_H=
k:cut ends	NACGCaF
k:cut from	gKRB*CS
k:cut if	_N?ETJJ
k:cut money	^>H;ZM)
k:cut month	:Gb^BMB
k:cut not	o?7BGGH
k:cut notice	hJMF:H?
k:cut owed	gFCZ7K=
k:cut pay	a@FE<YN
k:cut tell	RTPE?KU
k:cut we	b6CKCQT
k:cut year	F<XZZB<
k:cut you	gE0>=U]
k:dated after	QeHA7EH
k:dated already	IORH=Ka
k:dated amount	SNBJW@K
k:dated apply	?SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGUE?Z
k:dated born	;^EF:Ia
k:dated by	ZP6.Q5R
k:dated can	BIJ-OPb
k:dated cancel	D=TUQVR
k:dated closed	^@IG>FS
k:dated day	JSPL>KZ
k:dated debit	BGBLaFQ
k:dated deliver	VJG:5Df
k:dated dunning	XZKSAN<
k:dated ends	Uw@A+S3
k:dated form	KEU?Va@
k:dated from	?NPYMWI
k:dated goeson	dQTA<K@
k:dated if	TYD^,GI
k:dated instalment	WI?GEWV
k:dated lateby	iTV2=@A
k:dated leave	I>]G@L^
k:dated money	?CDGeQM
k:dated month	T6fTQF3
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<>_AH
k:dated notice	I1E6LFl
k:dated owed	z5@LE@+
k:dated paid	AAJaWJ4
k:dated pay	X3B[V:;
k:dated period	TNH?UJV
k:dated permit	F>ZGGHh
k:dated please	IUH27<d
k:dated premium	L^@OE>K
k:dated price	<XWDPDO
k:dated received	Y5G4ZHS
k:dated refund	EJE=Q>d
k:dated renew	3faO?K'
k:dated rent	FL:=WI^
k:dated send	a;ELCBU
k:dated starts	NM[?KCP
k:dated subscri	cGJE8BY
k:dated tell	@VNUVAJ
k:dated thanks	N:RA^KF
k:dated valid	<sCB:U1
k:dated visit	aQVRE>A
k:dated want	[]MA>F@
k:dated we	#;SYUBl
k:dated week	8ALZVAX
k:dated year	XNP7GEZ
k:dated you	EFFUiIB
k:day	QQQG?RW
k:day already	g,Z@7GP
k:day amount	a?=T4TG
k:day apply	T9UEYEF
k:day before	BDrJLE=
k:day bill	UVH?PHM
k:day by	CGZaFFI
k:day can	8EMOX@b
k:day cancel	E;d@N:R
k:day contract	VIaLCMC
k:day cut	aCTLHE?
k:day dated	GaN@J@Q
k:day debit	PIR=-3d
k:day deliver	NaD7:DO
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	[GLO;]A
k:day goeson	9IPFCSa
k:day guarantee	_RCC9^?
k:day if	GRU<CHa
k:day insurance	QY;?QDN
k:day lateby	FbA5E,a
k:day leave	^Y9@;DW
k:day money	[IGVDW3
k:day month	NJ4Uc9H
k:day must	7_OGQET
k:day not	@UbE+]O
k:day notice	Q<JTGIc
k:day owed	aJN<7AR
k:day pay	x9N>D<8
k:day period	FCa]FO?
k:day permit	=[EFDDU
k:day please	WRPU5@M
k:day premium	e<^G=?8
k:day price	aFN?QU3
k:day received	OM5?_HN
k:day renew	MNbI?D9
k:day rent	RWMHSK;
k:day send	U=PM=NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	^QO@IJ@
k:day unless	L9]LWZ>
k:day valid	BL?FECa
k:day visit	>aKCVVE
k:day want	;bBHFJV
k:day we	@FQIXHX
k:day week	PbF@SCB
k:day within	IEaF@HS
k:day year	QQaM<FB
k:day you	A]UQP=J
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
k:debit contract	??IGcM>
k:debit cut	WYK>F[0
k:debit dated	c0D3R@b
k:debit day	;]Z<QTF
k:debit deliver	LEE_N?Q
k:debit ends	3kO0WH>
k:debit form	X]:FPG?
k:debit free	[Z9BN6F
k:debit from	UdG+]>:
k:debit goeson	>SAI3Ci
k:debit if	:CqKL5V
k:debit itself	R+P:eF=
k:debit lateby	SaIJQ@'
k:debit leave	P_DSR7)
k:debit money	WPg/U9:
k:debit month	TEaBIA<
k:debit must	=ZP:9_6
k:debit new	NEc6Q?Q
k:debit not	daL4HG>
k:debit notice	a:CCUBC
k:debit owed	;6@Ue;U
k:debit paid	Ia8N]C1
k:debit pay	V>@AZQK
k:debit please	t<DN,?F
k:debit premium	IK@@^W@
k:debit price	RFVG@Ka
k:debit refund	ZBQ>:Ka
k:debit renew	3GYE5B_
k:debit send	U'GDWE[
k:debit subscri	J[^>?7N
k:debit tell	W5dMSIM
k:debit thanks	K4<XHFd
k:debit unless	?@R^@DU
k:debit valid	6~3>P%9
k:debit want	B<bKSFA
k:debit we	c=XMKL5
k:debit week	ZcB<8D=
k:debit year	ZTX8N<A
k:debit you	JGQ6q=C
k:deliver	H7=p5aN
k:deliver already	THHc?;;
k:deliver amount	VFF8<5_
k:deliver before	L<;a?NU
k:deliver bill	8WGQV2]
k:deliver by	>J?]Wa>
k:deliver can	FP@1fBH
k:deliver dated	OQEJ+;c
k:deliver day	lZ=G3KB
k:deliver ends	IOK?Da?
k:deliver from	PGZC4]H
k:deliver guarantee	>MSVMFT
k:deliver money	k:S,LT"
k:deliver month	7Ta?:@T
k:deliver new	]ZI>>E=
k:deliver not	JOKXFY@
k:deliver owed	a:VO1YG
k:deliver paid	@LHaU:/
k:deliver pay	f9BCNN.
k:deliver please	F=FY6A]
k:deliver received	A>F]K?M
k:deliver tell	K@NaDKB
k:deliver we	H0YXDUO
k:deliver within	[E[I@LA
k:deliver year	:AYd;@G
k:deliver you	8J6l3MX
k:discount	=H;CVoN
k:discount already	VZ8@[;5
k:discount amount	7CJ=Z?a
k:discount bill	G>PWULW
k:discount by	SKIMVQ3
k:discount day	LGVa;QR
k:discount debit	9QBBcW<
k:discount from	Cb>=Z;S
k:discount if	]?WCCWG
k:discount money	<E<ASiQ
k:discount not	ZM<F<XV
k:discount pay	mCH?/<=
k:discount starts	WCA<UAP
k:discount we	CASCfN;
k:discount week	9?XMTa;
k:discount you	(NUOQSa
k:dunning	g7EC^@C
k:dunning apply	>CIWFCd
k:dunning by	PPfRL?0
k:dunning can	iIO?7AH
k:dunning contract	C>GFVNb
k:dunning from	BILVEJa
k:dunning if	^C<GGLY
k:dunning insurance	gI@JMI<
k:dunning money	a2SEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLFL;K
k:dunning notice	H8B</ac
k:dunning owed	lHDU6M?
k:dunning pay	THHQVD/
k:dunning price	S@DCcI5
k:dunning tell	I=@KaBX
k:dunning we	QB2Mf=7
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	JVL=D>[
k:ends amount	M87TcEG
k:ends apply	Ea?VHE<
k:ends before	DSNNR9N
k:ends bill	X6U@YA;
k:ends by	3YZKJ,V
k:ends can	VaH?;MC
k:ends cancel	CDLAgO>
k:ends closed	XQCI8UQ
k:ends contract	/ShAJB5
k:ends cut	Z;VMGNY
k:ends dated	AfF6VX:
k:ends day	NpKPF@"
k:ends debit	NK[5_77
k:ends deliver	_GD;CTT
k:ends form	?qEDGG5
k:ends free	<[RHBHT
k:ends from	ZLV.NKM
k:ends goeson	OOb;J:E
k:ends guarantee	?[@ZCGC
k:ends if	b5iCRQ#
k:ends instalment	OGG2UC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<@[E
k:ends lateby	[H[IH>F
k:ends leave	iO:=9K9
k:ends money	a_8M8D>
k:ends month	cX@S?77
k:ends must	=QR?C?a
k:ends new	a%iCG9Y
k:ends not	;mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WB<W
k:ends paid	=2<Dq=6
k:ends pay	I-8Dt>3
k:ends permit	FbOE6BK
k:ends please	i_.209L
k:ends premium	AaN;J?I
k:ends price	-fRIVB<
k:ends received	->K^ZFD
k:ends renew	LUa;%:J
k:ends rent	Oc?=1Ca
k:ends send	AE^YE@S
k:ends starts	A1][CaN
k:ends subscri	;VcLGM8
k:ends tell	@Dk9bT"
k:ends thanks	qJB=3?9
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
k:form before	-A9VJ]]
k:form bill	_>LBKHD
k:form by	"0KS"d~
k:form dated	AXC@TKV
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
k:form pay	YHG=V:V
k:form permit	Ye@LGL9
k:form premium	fBSE>B;
k:form price	H=DJJ[Z
k:form renew	>^LFDKT
k:form rent	aJ]D>>C
k:form send	7N;RFCo
k:form starts	>XIHEEU
k:form tell	:bKIFJH
k:form valid	P8VGKaK
k:form we	XXUH<?L
k:form within	_<P@EGO
k:form year	]3XUB@K
k:form you	9UVIRVR
k:free	,GC51|]
k:free already	DX@DFDa
k:free before	BaHI@Z5
k:free by	34MKJ]_
k:free cancel	7757C+q
k:free day	>D[IEPY
k:free debit	@AVX=3a
k:free ends	7Aa[8aE
k:free from	WZV<7EP
k:free if	I:V>EcM
k:free money	Y.RJQ^=
k:free month	AYX<7LJ
k:free not	,d250U]
k:free pay	W@]A?R<
k:free price	W@FLCZS
k:free renew	:Z>ICF[
k:free subscri	aMa>8E>
k:free tell	;Q=BDh>
k:free trial	;Sc@@L:
k:free visit	KV@HA[E
k:free we	@7aD@bS
k:free year	aFHLJHL
k:free you	Na07HUM
k:from	@SCHEWf
k:from after	YKS>E:U
k:from already	NTN0KRU
k:from amount	Q?G3h;<
k:from apply	YHF:Ba>
k:from before	A5c6h:A
k:from bill	iJQR>E-
k:from by	5Y7X"Q_
k:from can	BCf[0TO
k:from closed	8LKH6Sf
k:from contract	Q/PE6?l
k:from dated	QDP?BBa
k:from day	^aF7<MK
k:from debit	]G@4/^U
k:from deliver	W9[8TPG
k:from ends	5gGQ'NL
k:from free	O7ADgUE
k:from goeson	NUPAJ=Y
k:from if	SFCOR-a
k:from instalment	<UW>cB@
k:from insurance	?SQPRCR
k:from lateby	QQ>R@TP
k:from leave	S[<U?RC
k:from money	:.OAS{F
k:from month	MZDL/UT
k:from must	7R_C=C^
k:from new	:VIX;N_
k:from not	DiPP2L@
k:from owed	?:LVPBc
k:from paid	_XBS6CO
k:from pay	EBHVX0V
k:from period	eJXN@L7
k:from permit	OUHB:UL
k:from please	K;V7C;h
k:from premium	MGJ7b=M
k:from received	g==WJH9
k:from renew	;EZGZ>N
k:from rent	DZL>JEZ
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
k:from year	-:a2<Dr
k:from you	JLTD[>R
k:goeson	0Zx9SK?
k:goeson after	PbJDPC9
k:goeson amount	lEV7:JA
k:goeson before	H1pC]='
k:goeson bill	aH@=aD/
k:goeson by	C^_F>FB
k:goeson can	Oa4AAEY
k:goeson cancel	O-ZGZF8
k:goeson closed	;S?E5Od
k:goeson contract	LKcI?L=
k:goeson dunning	dHKKAMJ
k:goeson ends	TLYS:PL
k:goeson from	McN305M
k:goeson if	2H[MO_B
k:goeson insurance	=dGXOF<
k:goeson itself	M@OJXGP
k:goeson leave	UP:JYGJ
k:goeson money	AS]1ULK
k:goeson month	AHy<L@"
k:goeson new	(FjKT>F
k:goeson not	FVJ:_QD
k:goeson owed	kK<J<KA
k:goeson pay	V>V:EAY
k:goeson period	ICkFCF:
k:goeson please	<QYMLKX
k:goeson premium	C<]MaN5
k:goeson price	XMWJ8AM
k:goeson received	F=^B_D?
k:goeson renew	NcIL?M=
k:goeson rent	V;OL^NC
k:goeson send	7UY:;ST
k:goeson subscri	C9kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	G[OHVH@
k:goeson want	5ZWUBG0
k:goeson we	WaQD(BN
k:goeson within	VaGQ;M=
k:goeson year	WAn9F>;
k:goeson you	CNj:LOH
k:guarantee	6~:8^D+
k:guarantee by	%ad+_JA
k:guarantee cut	cEFKJLJ
k:guarantee debit	LaFH6AN
k:guarantee ends	5b@<O=T
k:guarantee goeson	HdJD:D:
k:guarantee insurance	aTGL>HI
k:guarantee money	=Z8^*XR
k:guarantee month	OELH_=D
k:guarantee not	LKUU_V(
k:guarantee pay	e<BA7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	FbNE;KE
k:guarantee starts	NXEBX<<
k:guarantee year	MR?VEIV
k:guarantee you	Ft:<ALB
k:if already	aPL<ICN
k:if amount	q4CR7EE
k:if apply	RMJGXY5
k:if before	aC8DD_>
k:if bill	]NR8LEC
k:if by	j,GU6DW
k:if can	_];1H;R
k:if cancel	ZVDUWE'
k:if closed	jB>U<MC
k:if contract	CRfLDN9
k:if cut	G>QIYJW
k:if day	8OP[QBZ
k:if debit	ILH-h>B
k:if deliver	Sa>V5FL
k:if discount	7FN=_I]
k:if ends	U[<LO?S
k:if form	:YF=TYV
k:if from	JIKT[@O
k:if goeson	?TZBQGG
k:if insurance	GO@A[KO
k:if itself	G>dNIOH
k:if lateby	6VbKH?B
k:if leave	OUP@BFU
k:if money	m=VAC=4
k:if month	_7KPPCN
k:if must	U9X9<Ia
k:if new	@bWGQF<
k:if not	ZDdS%RC
k:if owed	]4YMSF.
k:if paid	x5>O%N/
k:if pay	d8JR:8S
k:if permit	:BPEDLf
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	T=_[?E:
k:if received	ZZG+MCP
k:if refund	H:c<bH=
k:if renew	BKh@NBK
k:if rent	DNSXWK=
k:if send	+iCYM^2
k:if subscri	:6bE;]<
k:if tell	ROM;Q;W
k:if visit	A1Td7RS
k:if want	ElLH=AA
k:if we	PGcIKEG
k:if week	R@bAPEE
k:if within	_SUK?I9
k:if year	KV]IUG7
k:instalment	iGEPWC1
k:instalment amount	A/GEhUF
k:instalment apply	HUcC@GA
k:instalment before	SNJXCT?
k:instalment bill	XPGF[G9
k:instalment by	bEL75=Y
k:instalment can	aQTGUE1
k:instalment contract	Q9M7aG<
k:instalment dated	NZU4<FN
k:instalment debit	7[O9aDS
k:instalment ends	U9F9UTL
k:instalment from	/PWNXJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6OEW
k:instalment lateby	YVA@UFB
k:instalment money	s?ENE?-
k:instalment month	NaV@6DQ
k:instalment new	i6YL<G6
k:instalment not	]D@PWP;
k:instalment notice	f@IXAH5
k:instalment owed	[2K.XFH
k:instalment paid	f7S9SC9
k:instalment pay	g*HTH;2
k:instalment premium	V;HD[W?
k:instalment refund	>@Eh9K@
k:instalment tell	DN>WbC4
k:instalment we	QQI,VZK
k:instalment year	IXH=VKL
k:instalment you	QYYJMG:
k:insurance	GkQKRB:
k:insurance after	Hn<G5F1
k:insurance already	QSC]<P8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	NP>C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>]??
k:insurance can	F_QX1FJ
k:insurance cancel	dFS@V>"
k:insurance contract	B_aDMF0
k:insurance dated	N[D1UDK
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	PL[AN>P
k:insurance form	WPK]BD;
k:insurance from	Ne>3&9W
k:insurance goeson	9VR7V=V
k:insurance guarantee	RaE@:DC
k:insurance if	dDQ2TI1
k:insurance instalment	=1@SaHZ
k:insurance lateby	KgA?7AR
k:insurance leave	Vn<:JC*
k:insurance month	a:bD6G;
k:insurance new	aUJ5<CR
k:insurance not	IaB5eGA
k:insurance notice	D8OXQFY
k:insurance owed	WM>;YKR
k:insurance paid	R4BUUGU
k:insurance pay	_"GLZU-
k:insurance period	FqX36B+
k:insurance permit	;fEC8DS
k:insurance please	aBTHJMD
k:insurance premium	eTL;JE"
k:insurance price	]Q=CTGN
k:insurance received	WPGVQI7
k:insurance refund	a<F[1HP
k:insurance renew	W>n.48S
k:insurance rent	KaE:ZJI
k:insurance send	6<^a]L=
k:insurance starts	5pVC7A,
k:insurance subscri	=PHDJFa
k:insurance tell	SOATOV<
k:insurance thanks	VZ?GWM6
k:insurance valid	DcWA9K5
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WKT<P>P
k:insurance you	KTOX@SJ
k:itself	DIu7]@:
k:itself after	C=WCbJ=
k:itself amount	HTVB]L4
k:itself before	K^SIOI6
k:itself bill	aFQM;VE
k:itself by	a<aV.W/
k:itself can	XPFIZJ<
k:itself cancel	@U^C,IO
k:itself debit	NA@8j7F
k:itself from	WCPE[M:
k:itself goeson	G-]FPFX
k:itself if	@OiYEF"
k:itself insurance	[2BYUH;
k:itself lateby	V6a9[F6
k:itself leave	=8mNFK@
k:itself money	B0mCP5S
k:itself month	E2zK<J>
k:itself new	4IkK>I:
k:itself not	jI-@QCT
k:itself owed	??IFiIC
k:itself period	G@iMIO?
k:itself premium	YDaJ@ME
k:itself renew	2]c;J?;
k:itself tell	>THZNII
k:itself we	LWH=I?X
k:itself year	C-qD9Ia
k:itself you	8@GEaEc
k:lateby	cT]A=EB
k:lateby after	PDN6XUO
k:lateby already	G^FFVK=
k:lateby amount	P68/8<j
k:lateby bill	gE6@LGT
k:lateby by	YYMN>)K
k:lateby can	TAPRYI>
k:lateby cancel	1@z59K"
k:lateby closed	T]MJ8KN
k:lateby contract	Oc@D:K?
k:lateby dated	qHD-,5O
k:lateby day	=MgH@a9
k:lateby debit	df1>NG>
k:lateby deliver	7NV8Xb1
k:lateby ends	@EaL^KC
k:lateby from	?=PQaTL
k:lateby goeson	D8a@@Ha
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cB1
k:lateby insurance	V:TH<M_
k:lateby leave	B6aHFKU
k:lateby money	[KI;W3O
k:lateby new	=ba5TE?
k:lateby not	UVOEE.R
k:lateby owed	aa<>QE*
k:lateby paid	00B5o?a
k:lateby pay	~I3"?C;
k:lateby period	8MIZYNW
k:lateby please	Y;ASRCM
k:lateby premium	K^9=BCS
k:lateby received	ZNK9RF;
k:lateby renew	MNeEKI6
k:lateby rent	T[G9[H5
k:lateby send	Q?N]8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCG
k:lateby unless	]@YA/TH
k:lateby valid	Q_QI=D=
k:lateby visit	Ef?=4=R
k:lateby we	WT^=?T?
k:lateby week	DG]AZ8P
k:lateby you	KQXb@CA
k:leave	Dad=PG;
k:leave after	<aKE[@-
k:leave amount	MVHYRM>
k:leave before	]AaS<A6
k:leave by	_NT-:IM
k:leave can	WNXA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ja9B=;R
k:leave dated	KNRA<Kb
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	=?8G]aH
k:leave goeson	@UJEXKU
k:leave if	DUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sg6X94
k:leave money	kG26DNC
k:leave month	C7aJ^LB
k:leave must	<XaLXN?
k:leave new	Fm2C:DD
k:leave not	GfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?P
k:leave permit	AG[H?GX
k:leave please	6S_FDI[
k:leave renew	9:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaSC[D
k:leave starts	>4Gd<DZ
k:leave tell	M+}=3X"
k:leave we	8>maO7C
k:leave year	[DR;4=a
k:leave you	MmQ.R@8
k:money	l<E[ZV.
k:money after	^QF+H^<
k:money already	APaPW=F
k:money amount	Z5@MRXY
k:money apply	Q][9U=.
k:money before	[]?J%_6
k:money bill	L>B'qB/
k:money by	v%6><m<
k:money can	uFHRGL"
k:money cancel	<Fu7UN3
k:money closed	r#07N@E
k:money contract	W[TE@B7
k:money cut	O1>X.fK
k:money dated	f,2OUA1
k:money day	X#RV6LZ
k:money debit	V9_B]K%
k:money deliver	K/F>IeU
k:money discount	<Q>NOYS
k:money dunning	R8NRa>C
k:money ends	aM:6TF3
k:money form	H0G-SaU
k:money free	Ka?6P]:
k:money from	d"JWGf0
k:money goeson	V*>E?a[
k:money guarantee	;HF7aN^
k:money if	a"fPD_1
k:money instalment	nMS0#Aa
k:money insurance	H<NR]9P
k:money itself	G0PNaOF
k:money lateby	n.)WDH>
k:money leave	J;aIZQA
k:money month	4cYA6RK
k:money must	~'F1"H"
k:money new	]GXOFJ5
k:money not	~,=57LO
k:money notice	P<ZBXHL
k:money offer	7?4O;p0
k:money owed	~+@CMC"
k:money paid	5^8Ph:O
k:money pay	e9<ZaA6
k:money permit	Y:WCP_.
k:money please	~F?5J83
k:money price	LA7CPs0
k:money received	HR>Oh"@
k:money refund	0=>zF2J
k:money renew	MMY>57Q
k:money rent	W-JaV:=
k:money send	TN>]%d&
k:money starts	cAVBHZ&
k:money subscri	rIT5?F6
k:money tell	b"TTOJ>
k:money thanks	0BM&l1a
k:money unless	F@gAS?;
k:money valid	=K?78x"
k:money visit	UZS0SO2
k:money want	|IK<%,;
k:money we	t47R_L"
k:money week	9GU_WWB
k:money within	]1UMCEQ
k:money year	OSWB>LP
k:money you	b,GrQE*
k:month	=YjLDF@
k:month after	kBVLJE/
k:month amount	^HOZ>AG
k:month before	<'hD^GN
k:month bill	X5V0^U0
k:month by	RYc+HX"
k:month can	OHIe>T4
k:month cancel	M&uD>R>
k:month closed	OHbKCIG
k:month contract	NR_=2ON
k:month dated	ESHaQK5
k:month day	MCRY@V?
k:month debit	J<mKOJ+
k:month ends	cU[D;67
k:month form	3QI?MDb
k:month free	[E<CJcH
k:month from	[>Qa<=M
k:month goeson	M=h@[@2
k:month guarantee	VZGC;Z8
k:month if	U=v?=>/
k:month instalment	AAd3IWY
k:month insurance	AaZQ7D3
k:month itself	B;kBWC5
k:month lateby	HTQPEZ<
k:month leave	QfO:?;/
k:month money	PQaJEFB
k:month new	;4QkQG<
k:month not	OJc?KX<
k:month notice	EVN<S>P
k:month owed	K-L-fH]
k:month paid	HT;[=IS
k:month period	=SdMENB
k:month please	dZLL4?3
k:month premium	LMa+ALW
k:month price	GaC=<YQ
k:month refund	>JKWBYP
k:month renew	@@NFIFb
k:month rent	9caCJI9
k:month send	^VHR7HA
k:month starts	HIe2@KS
k:month subscri	-[LCWDY
k:month unless	=AkHPG=
k:month valid	]_?J@G=
k:month want	6XVJDY7
k:month week	R;Dc@IO
k:month year	=?k8[U8
k:must	aNW>FSJ
k:must amount	j8VV@@8
k:must apply	FiBCHHA
k:must before	ZVF4a0?
k:must bill	QXUA;KR
k:must by	eXR)5>K
k:must cancel	aGa@9GA
k:must day	JJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJDLa
k:must ends	<_I@<a6
k:must form	.G]a2:X
k:must from	F@UD>Ta
k:must if	FQWNL;T
k:must insurance	/_FAT_O
k:must lateby	iEZ55?D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	QAl:A=E
k:must new	?Qa@L@N
k:must not	'G=FlOa
k:must paid	x>TK6F7
k:must pay	u)9O7Y5
k:must please	O];aS=9
k:must received	OAYW3a5
k:must refund	o=6G4X-
k:must renew	<d1FCGX
k:must tell	5@hYQ3T
k:must unless	?>WVAJa
k:must visit	O]LA7EO
k:must we	i<h31FN
k:must within	]2X@GFS
k:must year	aa]409A
k:must you	HaMOASE
k:new	>SZADNa
k:new after	H>/7,8s
k:new amount	P7:ZS?Q
k:new apply	5kET=4M
k:new before	GTQLD]>
k:new bill	JEYPN<W
k:new by	8AF,SNk
k:new can	8Y?4UOV
k:new closed	:G[BETY
k:new contract	<w2KERQ
k:new dated	aIVD:GL
k:new day	J=XQG>^
k:new debit	BMZ9BMa
k:new deliver	LaTC<=E
k:new dunning	8>Z?T^L
k:new ends	PHV5UGP
k:new form	4XW_=GH
k:new free	6XLD<XO
k:new from	6WK_ISE
k:new goeson	ZD]F-PX
k:new guarantee	<ZVIXF?
k:new if	K]N3O5S
k:new instalment	t*OX;1&
k:new insurance	=ON=aQO
k:new lateby	Ua;*J-O
k:new leave	a3Y<4D_
k:new money	_4c49aL
k:new month	9UeAK3W
k:new not	LJQcBe,
k:new owed	"]DP&2h
k:new pay	Z%:q>P*
k:new period	V@l8?ED
k:new permit	DjU7B9.
k:new please	E4TMX@[
k:new premium	L?j@]A/
k:new price	K;g>QGJ
k:new renew	PJc?NF.
k:new rent	Bg96R>K
k:new starts	K3[:[UN
k:new subscri	BRQ:SXJ
k:new tell	6aDIWJT
k:new thanks	aCPIYE8
k:new trial	Ca:@>:J
k:new visit	AUP0J7d
k:new want	7XMHJ_?
k:new we	(LOCNYe
k:new week	LHXV?JR
k:new year	NDu6FY/
k:new you	Q?^:SKS
k:not after	XcF99U:
k:not amount	X=FBm34
k:not apply	0LN_Y;T
k:not before	IH[K20g
k:not bill	>R7VWE]
k:not born	JUEA@?]
k:not by	bMkI)<A
k:not can	T1GQJ2l
k:not cancel	C_j;7:C
k:not closed	2a68QkJ
k:not contract	O[RKVQ%
k:not cut	T4JK_BP
k:not dated	MG=;KAg
k:not day	GPWP93[
k:not debit	iJC;;KY
k:not deliver	FG=(ZcO
k:not discount	YQ<CGXO
k:not dunning	D-HGa>f
k:not ends	Ud@C*/_
k:not form	K:fO4Bb
k:not free	JDH64]Z
k:not from	>IdVI0V
k:not goeson	EnGGUA4
k:not if	L|+]LF4
k:not insurance	gb<<9?G
k:not itself	Z~":'N<
k:not lateby	OSQHI7R
k:not leave	NW]LSD"
k:not money	^,APEn,
k:not month	[7k;IL?
k:not must	"?:gnGY
k:not new	7]aIBKD
k:not notice	QSO9GDR
k:not offer	6gBF@_>
k:not owed	T?>.jW8
k:not paid	~'24%<8
k:not pay	D88I~K9
k:not permit	HUTDC<W
k:not please	J^ZKJ5F
k:not premium	bI+QO?P
k:not price	]BW9>UP
k:not received	e1BUDFY
k:not refund	@cX?a@>
k:not renew	;x56a==
k:not rent	ROSQ)CX
k:not send	7OCOcMP
k:not starts	fRF7=BP
k:not subscri	2c[<V@9
k:not tell	ZEfA+IX
k:not thanks	VHa?<>Q
k:not unless	T=aP0XH
k:not valid	In=F,a(
k:not want	;#~LOE>
k:not we	j=]O1FJ
k:not week	OOFK^:N
k:not within	a>>K+YU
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
k:notice money	hQOFE>4
k:notice month	H@h=:AO
k:notice must	3[cHAI1
k:notice not	L;PZS=X
k:notice owed	_8Z>aD'
k:notice pay	^5CM3A]
k:notice period	JQT]AI6
k:notice rent	a*_?4J_
k:notice send	IWM[>HK
k:notice subscri	I@VHELa
k:notice tell	]3Y6WVA
k:notice thanks	Ca<AN?W
k:notice we	Q3WQNLV
k:notice week	D2SHQJc
k:notice you	DZE;^TF
k:offer	"<7>4~7
k:offer by	19PX7m5
k:offer ends	/6U64e[
k:offer from	<=GGG]]
k:offer money	A7<MGf4
k:offer month	BgG<V:9
k:offer not	8S?>BeV
k:offer valid	A4FBJl:
k:offer we	B/<ISeW
k:offer year	AMLD?fB
k:offer you	KOa0EWO
k:owed	f?<:a<a
k:owed after	]aB:D?G
k:owed amount	jJD@HJ8
k:owed before	MTYZGB=
k:owed bill	a7?;ZE/
k:owed by	XV1EP;K
k:owed can	jX9)=:G
k:owed cancel	FH:>kJ3
k:owed closed	]7IG?B[
k:owed contract	^LOJLN@
k:owed dated	f;DDaC1
k:owed day	RWWX+OG
k:owed debit	OMK8HSZ
k:owed deliver	T?H<8Qb
k:owed ends	G-aLfBA
k:owed free	K<DGNVa
k:owed from	d3;KN0Q
k:owed goeson	I[SEYD1
k:owed guarantee	>;XLeC@
k:owed if	g:5SKa3
k:owed instalment	n;X4IH6
k:owed insurance	O9AC^HT
k:owed lateby	YTEPRF1
k:owed leave	?dQOLK>
k:owed money	x;>FN?4
k:owed month	@7a5aaH
k:owed must	YMHSUG;
k:owed new	Y'Z.dMA
k:owed not	hIB:F<S
k:owed notice	iHKFHF=
k:owed paid	+7F@zCH
k:owed pay	a/=;aS+
k:owed permit	KbPGPJ?
k:owed please	V;@.a?O
k:owed premium	DCA2VPb
k:owed price	@^Y7E:Z
k:owed received	]=DVHA5
k:owed refund	^8?b7>B
k:owed renew	?eJ7T=A
k:owed rent	^3TS6IR
k:owed send	I5Q,aAT
k:owed starts	U5C4TYH
k:owed subscri	QAS@aI8
k:owed tell	S-HaO7K
k:owed thanks	gCK=IG*
k:owed we	_DH:aH@
k:owed week	L3eC2Bb
k:owed within	@JH3Yg6
k:owed year	OVS_PC/
k:owed you	E;CkY5N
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
k:paid from	PM<^O6H
k:paid if	MEHI^?R
k:paid instalment	XSC9OCI
k:paid insurance	7XBDOM_
k:paid lateby	NVOMH:Q
k:paid leave	I9F_HDX
k:paid money	U@=HP<_
k:paid month	fM?OLA8
k:paid new	PFJaNE;
k:paid not	XI57h9B
k:paid owed	g:>]7DF
k:paid pay	D@DOc=L
k:paid please	DJG6a>T
k:paid premium	L;?^BEa
k:paid price	fFKEMJ:
k:paid received	HCJ:dG9
k:paid refund	?FNeDMG
k:paid send	X@Ia9I8
k:paid subscri	AY_PL=6
k:paid tell	E8;VaFO
k:paid thanks	CID-mD>
k:paid we	M<2gWM7
k:paid you	JC3ba7;
k:pay	u28aiJ0
k:pay after	LD1aMJJ
k:pay already	R<IOX;S
k:pay amount	L8<PcSE
k:pay apply	aFCTL@G
k:pay before	p;13QT"
k:pay bill	Q1BQU=R
k:pay born	ICKY@L[
k:pay by	~19@PL"
k:pay can	w,HPM;#
k:pay cancel	*=h=m6;
k:pay closed	s?C@2FB
k:pay contract	]UKGMH4
k:pay cut	fKQFCJ=
k:pay dated	?&;nGSL
k:pay day	r)CG9CU
k:pay debit	%@Q2~FE
k:pay deliver	T>EP^9@
k:pay discount	F>B9aX9
k:pay dunning	nAE2MD3
k:pay ends	]T?^G*"
k:pay form	W=S[K><
k:pay goeson	BS><cSJ
k:pay guarantee	W8IURKD
k:pay if	LH?XTCV
k:pay instalment	zEK?4A?
k:pay insurance	0@:TdcU
k:pay itself	29V@m?X
k:pay lateby	r@5B:N@
k:pay leave	HEOQdK.
k:pay money	h<6UUH<
k:pay month	M:Ci7[B
k:pay must	w6@EI<9
k:pay new	[:H_O:;
k:pay not	VN.JPZJ
k:pay notice	YDUV/NP
k:pay owed	Y=HLXS,
k:pay paid	#W@ha?Q
k:pay period	.IKsEH7
k:pay permit	9GLEaIS
k:pay please	l+CGL>?
k:pay premium	UL8D?hD
k:pay price	P^F?/TQ
k:pay received	FBJDl<7
k:pay refund	QIITRK?
k:pay renew	T:EPV[A
k:pay rent	f146HGa
k:pay send	c9<SE=S
k:pay starts	LGCTZ;N
k:pay subscri	bDSKK=1
k:pay tell	X.KQBNU
k:pay thanks	V<G3YIL
k:pay unless	ZBUHRC@
k:pay valid	j@>E7EG
k:pay we	a/8QYFP
k:pay week	Y5Hf6N8
k:pay within	h4M=HMH
k:pay year	W<QBICa
k:pay you	a9-rEID
k:period	TIZQL=N
k:period after	>NdQTM>
k:period already	b=9XFHF
k:period amount	mA:=E>O
k:period bill	J@P:]JS
k:period by	PULPI>L
k:period can	^EaIAN>
k:period dated	W9Ua3JT
k:period day	LS@JXEL
k:period debit	Q;TGUJO
k:period ends	V3vL6A,
k:period from	a]U41?F
k:period goeson	KaOC=EQ
k:period if	C/iPNEO
k:period insurance	BvR?'F-
k:period lateby	S5I>7F^
k:period leave	Q:gGNN?
k:period money	N5-Wa4R
k:period month	BInSNJ*
k:period new	LMYBZF9
k:period owed	d;OV<F5
k:period pay	ZZBW6FA
k:period price	SL]HMI7
k:period renew	RQY@>Y6
k:period rent	a9SZ4H9
k:period starts	R:XLMDU
k:period tell	k;HKDJG
k:period we	^8RSFV>
k:period year	K>Y_KMC
k:permit	.~M3>8L
k:permit after	SaDRBD3
k:permit apply	CMIA=Fd
k:permit before	8HYCXLT
k:permit bill	PWCB@[B
k:permit born	OUGD@HU
k:permit by	^eFU",<
k:permit can	Lm>JDF0
k:permit cancel	q46[1B5
k:permit closed	@GcK@GY
k:permit day	5gTB5@M
k:permit ends	DwF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	@gOFCE7
k:permit if	9KM<K_Q
k:permit insurance	1WS90Aa
k:permit lateby	AdYDX?*
k:permit leave	=ZQA8EV
k:permit money	8?CJc1]
k:permit must	ZF_=@X/
k:permit not	=gK=CIK
k:permit notice	ThMHDJ3
k:permit owed	-n;F[B?
k:permit paid	5FD:WHc
k:permit pay	S8A;IVb
k:permit period	;R>8LDd
k:permit please	i^BE7C8
k:permit premium	PUL*W7K
k:permit price	<@HHHaX
k:permit renew	b2N?USN
k:permit starts	>bFKYE-
k:permit subscri	8UBa2IL
k:permit tell	7W^B9aP
k:permit thanks	8BMISMb
k:permit trial	La=D>:N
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
k:please before	pSED"+H
k:please bill	=OY<RC[
k:please by	j5JD"2e
k:please confirm	:XLZDFW
k:please debit	PRKJ?FW
k:please dunning	^^@KEK<
k:please form	4YGV3<e
k:please from	A<aDHH^
k:please if	I:aU=LX
k:please insurance	UXDC;KU
k:please itself	hJLEBM>
k:please lateby	pOO-?D?
k:please leave	X899SBe
k:please money	^>8i(AL
k:please new	QfEG1AL
k:please not	*CSV|6H
k:please owed	;GNAlK<
k:please pay	~F>%<C)
k:please permit	L?HZSKL
k:please send	T?LE4Jc
k:please tell	6FOCKMi
k:please visit	_bC@<D5
k:please we	_aPQ<65
k:please week	]MV=9?E
k:please within	kSWS*@+
k:please year	GaJYTA3
k:please you	NLR@E]S
k:premium	kEE>ZN;
k:premium after	_6CHS[@
k:premium already	7T9<-Tc
k:premium apply	LUUNDY<
k:premium before	S=FU4[H
k:premium bill	Z>E<WC@
k:premium by	IT@aHa.
k:premium dated	O_HHQK8
k:premium day	LMMC4Ca
k:premium debit	R@^CaN1
k:premium ends	lB?NC?A
k:premium from	G:cGG@a
k:premium if	X8Y0KRP
k:premium instalment	UKLD[H=
k:premium insurance	Z+?>^AR
k:premium lateby	dU3;VC7
k:premium money	cNPDOC2
k:premium month	RWFJRU9
k:premium must	a8J2VX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	X-ITa="
k:premium paid	Aq@;F5D
k:premium pay	k3IGKJ>
k:premium period	nPGDH>"
k:premium please	sAX62B0
k:premium received	aSP>CDM
k:premium refund	N=CPc>.
k:premium renew	^KOB9GN
k:premium starts	aKSDCA;
k:premium subscri	a:9DbB,
k:premium tell	YER<JYO
k:premium we	H*SZXMK
k:premium within	EAMHEGa
k:premium year	Y.UB]O?
k:price	FIR7;nW
k:price after	P[KF?X5
k:price amount	d?=a%=B
k:price apply	N]FAT?L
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
k:price not	@L:?GSf
k:price offer	D>JHUbB
k:price owed	_?JZDHC
k:price paid	[ALX:HL
k:price premium	_RVHAF;
k:price rent	<QIJbJP
k:price starts	AQRHaX4
k:price tell	a]8@<I[
k:price valid	B>LHH^Q
k:price we	H@^VCaF
k:price year	CUXF=[A
k:price you	NVQ.IJX
k:received	9:>X~<B
k:received after	X?G4:Y]
k:received amount	CSAQbA=
k:received before	H.YHaOD
k:received bill	E>[1dFP
k:received can	U>WE@GW
k:received cancel	_??X?IM
k:received contract	^=AM;O_
k:received dated	T:Z<AKb
k:received day	^S09=PY
k:received debit	2K[:c@Z
k:received form	F6AIU?c
k:received from	7A<CrGG
k:received if	=fK8WA4
k:received lateby	?8X;UaQ
k:received money	S'=kQ@<
k:received month	VaVB5J7
k:received must	a?LKBLS
k:received new	YCG9CR_
k:received not	R[TSK45
k:received owed	>SERbE+
k:received paid	=9GQfBO
k:received pay	PDERW>M
k:received please	ZW@X?D?
k:received premium	TQ6:aB7
k:received rent	E8RXEL_
k:received send	=BFYaN;
k:received subscri	VIFGUI@
k:received tell	S<O,e?U
k:received thanks	XNKOU7"
k:received visit	8[OF^K=
k:received we	H?aVI<Q
k:received within	iQKA@JA
k:received year	TG8ISCX
k:received you	:0@V|FA
k:refund	'E9~AAK
k:refund amount	?8;rN@2
k:refund bill	>aGH^4%
k:refund by	FCAqG2*
k:refund can	V:aR<^7
k:refund dated	C=Km-I;
k:refund debit	W7ITO^0
k:refund from	CaCb7G4
k:refund goeson	B>DBXFa
k:refund if	8ULh7GF
k:refund instalment	?EHZZLA
k:refund insurance	CENY^L=
k:refund itself	X8J_EB.
k:refund lateby	D;Da5O[
k:refund money	"J1y=4_
k:refund not	6QMCa[Q
k:refund notice	5HKiCKS
k:refund owed	Y?@Q;KV
k:refund pay	I<<jD=@
k:refund premium	U?8T1Z]
k:refund received	5NCS]a7
k:refund send	7?G^ZD?
k:refund subscri	,0LKH<o
k:refund tell	SXLS?IR
k:refund we	a?RaB5*
k:refund within	B^WD=MP
k:refund year	LML]OF2
k:refund you	H<Nz60<
k:renew	4a~5A9Q
k:renew after	CmHK?K7
k:renew already	R@RKDHX
k:renew amount	R>_:LA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d8TA1K_
k:renew by	JHj4ADN
k:renew can	4r?DO=E
k:renew cancel	^HZ?1K>
k:renew closed	CaTMJDI
k:renew contract	Y[WB<C*
k:renew dated	.bY=@DU
k:renew day	;XaGCEH
k:renew debit	SIaD7G:
k:renew ends	;WSELEL
k:renew form	?R6;^:Y
k:renew free	EiLMEL5
k:renew from	-gU;T95
k:renew goeson	P@bLFNN
k:renew guarantee	GbZJ6J7
k:renew if	OjG</:R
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
k:renew rent	:GaJ?KV
k:renew send	EaO<8FL
k:renew subscri	U=BD_BO
k:renew unless	>/VAE?g
k:renew visit	aAO@1AU
k:renew want	AMdLKM5
k:renew we	<Fb-V7R
k:renew year	@"tJ@E]
k:renew you	,Zg0W6F
k:rent	_kP7I7@
k:rent after	E;RTZJR
k:rent already	N^QHBJ?
k:rent amount	_AA4+@k
k:rent apply	hURD<H4
k:rent before	R^NME@>
k:rent bill	g?[F?K3
k:rent by	IdYN@?%
k:rent can	0mED>FL
k:rent cancel	[d7?MJ5
k:rent contract	D[UE1?O
k:rent dated	AhOCKLG
k:rent day	bGLB8?Y
k:rent dunning	_?<6LGU
k:rent ends	KYZHP;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	GJZ@X@L
k:rent if	A"wRQJ9
k:rent insurance	=TiK?M9
k:rent lateby	[M=@SKS
k:rent leave	8i4F9J_
k:rent money	WPKB[?5
k:rent month	FQhI+CL
k:rent new	OK9P,Bg
k:rent not	NWOMX??
k:rent notice	Zd<>?E?
k:rent owed	~GH.,BB
k:rent paid	=KTYOKW
k:rent pay	J[L1c=-
k:rent please	XKZ5OFJ
k:rent premium	fAUE>K>
k:rent renew	65vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	AQaHRLB
k:rent want	[;HUFLA
k:rent we	1QMFb:Y
k:rent week	@PGBaHQ
k:rent within	NBbOIOF
k:rent year	XLa6SB7
k:rent you	ScV>HA=
k:send	C;ArJMR
k:send after	cOF@<DP
k:send amount	Q6OcDR,
k:send before	@b@:JWS
k:send bill	R>cER@8
k:send by	RSC7B=b
k:send closed	S<O]Da7
k:send dated	WTNZ9U9
k:send day	L5YYSS5
k:send debit	M:^Y@SJ
k:send dunning	X<JQVGG
k:send ends	DNQVaW7
k:send form	L]JH7SQ
k:send from	ZAHB7V^
k:send if	98=LT>m
k:send lateby	B;Aj2QE
k:send leave	;Ia=XG@
k:send money	X(=m=Z)
k:send month	WDa6;Ec
k:send new	JLdK9HH
k:send not	FU2[91d
k:send owed	78N.i@V
k:send paid	;@EV-Di
k:send pay	S3CQ_:0
k:send please	T1W]LDE
k:send premium	W8@[;V=
k:send received	][CZ2@7
k:send refund	B=Kd?HX
k:send rent	>9a_GFA
k:send tell	NJaEPGI
k:send want	LYBFaM<
k:send within	7Q]BP;_
k:send year	ACERN=a
k:send you	@7DnHRO
k:starts	B]>;?Og
k:starts after	OJOE=E]
k:starts amount	48GCWBi
k:starts by	OA8+N)p
k:starts can	J%GBRXf
k:starts cancel	6MP:46e
k:starts contract	@WVNKMD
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
k:starts period	h6MR;IJ
k:starts please	>8XFBDe
k:starts premium	]Q=9A:P
k:starts renew	GA>MFLh
k:starts rent	0_C>KB]
k:starts trial	9J^B9SX
k:starts we	a6CQ09Z
k:starts week	OL?QRWI
k:starts year	DOKH_Y<
k:starts you	HPM_Sa1
k:subscri	E]j@H9E
k:subscri already	>IbIDJ:
k:subscri amount	_KS0D4O
k:subscri apply	89E<lDI
k:subscri before	KY9@N<b
k:subscri bill	A8a>RDT
k:subscri born	<MGbB[@
k:subscri by	V=UBQDU
k:subscri can	F@gG8DR
k:subscri cancel	cDJ5_M4
k:subscri closed	X^XA*>B
k:subscri dated	EJQGICc
k:subscri debit	]n:D6A.
k:subscri deliver	E;MX@E]
k:subscri discount	ZILFDZ?
k:subscri ends	GUMKS9J
k:subscri form	8UbU<G:
k:subscri from	#_^0D2Z
k:subscri goeson	@>pM2BH
k:subscri if	QKX@T@B
k:subscri instalment	IDE?aDS
k:subscri insurance	<kDRP>1
k:subscri itself	98]HSJT
k:subscri lateby	<<p<U=%
k:subscri leave	>cB?SBG
k:subscri money	aaZO/,-
k:subscri month	aVUD8V"
k:subscri must	S:@C>@d
k:subscri new	KVH8WFT
k:subscri not	ErQ0C8@
k:subscri notice	bEWK@KI
k:subscri owed	PUQ[I@4
k:subscri paid	YPC+HDU
k:subscri pay	af@'K68
k:subscri period	<ALVaEE
k:subscri please	Q[aE>I7
k:subscri premium	RNX7UAG
k:subscri price	UD81T^a
k:subscri received	=CRaSNC
k:subscri renew	Q"m1B<Y
k:subscri starts	5TYJZC6
k:subscri tell	aHP0F?U
k:subscri valid	=sJAF7%
k:subscri visit	J_[X;:A
k:subscri we	UR[8WR:
k:subscri week	V8kICI?
k:subscri year	CSjK9C@
k:subscri you	6OaYN1R
k:tell	7FdJQHa
k:tell after	SKUW=a:
k:tell already	E:ETUC]
k:tell amount	i,I0ESK
k:tell apply	JK]JPY7
k:tell bill	_DBWUD,
k:tell by	"/gOFQp
k:tell can	T8GYb=9
k:tell cancel	X2sCCK0
k:tell closed	4B??bXa
k:tell confirm	>8UAQEd
k:tell contract	DS_[LK0
k:tell cut	f@HG>KU
k:tell dated	ETYEJ@V
k:tell day	HAgEHBO
k:tell debit	RRW7R<H
k:tell discount	^?DITS:
k:tell dunning	EA_X>a@
k:tell ends	n>J1I7S
k:tell form	O0VTW@R
k:tell free	>]NIBaA
k:tell from	9Q^HDJY
k:tell goeson	M7URGaH
k:tell if	SSLd9=C
k:tell instalment	VF?B[I?
k:tell insurance	VTNAUK<
k:tell lateby	7@aChC@
k:tell month	IPdE@FD
k:tell must	,;rOK>R
k:tell new	QNQ]JD>
k:tell not	4H_WGKS
k:tell notice	:/mGHH[
k:tell owed	g6_6:BN
k:tell pay	ZA="ZQX
k:tell period	^?EP@MY
k:tell permit	=>VEQFg
k:tell please	P1UIXRK
k:tell premium	r<GD:H4
k:tell received	KJT8cQ3
k:tell refund	2MKn8I;
k:tell renew	RMhEDB/
k:tell rent	JUTEYI>
k:tell send	^[V0T;&
k:tell starts	=V=GACa
k:tell subscri	1:gRcBB
k:tell thanks	^_HY3>4
k:tell trial	B[FKL_:
k:tell unless	AgNLDJ6
k:tell valid	=bJH@JI
k:tell visit	>>FDWOb
k:tell want	VCaJGM>
k:tell we	7KpAPAU
k:tell week	HEd@9?Y
k:tell within	a9aVOE8
k:tell you	MN;PGCf
k:thanks	V;;5p5T
k:thanks before	OU=7P;]
k:thanks by	G8B>KCg
k:thanks from	7ADAnAE
k:thanks money	T1<)e.B
k:thanks new	V:H@N]H
k:thanks not	W4==fC=
k:thanks owed	ScBDHI9
k:thanks pay	DGL;iHC
k:thanks tell	8QYTXH=
k:thanks we	1_N/h6?
k:thanks year	3[HVLEQ
k:thanks you	N<C;aAa
k:trial	.ap1"VT
k:trial after	P]9G<?Z
k:trial before	=_RDGW9
k:trial by	8]^DCJ;
k:trial dated	GkIKFI9
k:trial ends	;LX@<]C
k:trial free	E=r82O2
k:trial money	;e:5/^V
k:trial new	?jYFCC/
k:trial not	TYG>8SM
k:trial owed	<Y6=87V
k:trial permit	CdWOJK:
k:trial premium	QNXEB?P
k:trial we	UOU8S9H
k:trial you	IQa37OP
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	E9^@PFY
k:unless can	B^DT@GV
k:unless cancel	a/<D1Ao
k:unless dunning	dJGJJLD
k:unless goeson	M8c@JY0
k:unless if	K@hVME3
k:unless month	V:fHHJ=
k:unless must	=c?<IES
k:unless not	:XaC>LF
k:unless renew	A9rH<B2
k:unless tell	I.XHWIX
k:unless we	aQa6+0G
k:unless year	aFaGEJ;
k:unless you	D>eE-bL
k:valid	'x>.,cI
k:valid after	:dTG<Q7
k:valid already	>TRIGZ@
k:valid amount	aXJH8??
k:valid by	,}J7Ah"
k:valid from	CjC:@9L
k:valid month	UFFT4QW
k:valid new	FENGDVa
k:valid not	MI9;LRa
k:valid offer	A>G]DZE
k:valid pay	i;JA4FU
k:valid please	EgPMJN7
k:valid renew	>W^JFL@
k:valid we	;_CJ[W6
k:valid year	:^MC=?S
k:valid you	Hm+N3T?
k:visit	EW?>JPe
k:visit after	WOSIZJ9
k:visit already	I;@AWEa
k:visit amount	I9GMaYI
k:visit before	KW:>7YR
k:visit by	OIJX2aE
k:visit can	8LFF8Fk
k:visit cancel	@Y7X0EY
k:visit closed	]8?LFGa
k:visit confirm	F@HHRJ^
k:visit contract	?PZJAJR
k:visit dated	R1>OR?a
k:visit debit	IXFER?T
k:visit ends	[R<5EET
k:visit free	9N?FFTZ
k:visit from	CQVI>US
k:visit goeson	9=_GO?^
k:visit if	RaX<MO:
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	bII;PR*
k:visit month	I:^MRYJ
k:visit must	<?P;DEj
k:visit new	OO>a0@R
k:visit not	OSR9@TN
k:visit notice	D:hNKLE
k:visit owed	A_V:C@P
k:visit pay	b6HKNMI
k:visit permit	A8_F?I_
k:visit please	4WGA<>g
k:visit premium	U97V5k6
k:visit price	gEN@BJA
k:visit subscri	XaLD>BK
k:visit tell	BQR>NBZ
k:visit year	J?RHL]K
k:want	JUvF;A<
k:want before	_HI9EPO
k:want by	rFS(JM/
k:want can	G6STDBe
k:want cancel	@KmDLF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	=UXJGHQ
k:want goeson	BuAA6T'
k:want if	Z5>D=Ij
k:want leave	(%~QCD#
k:want money	mQ;TE.,
k:want month	OeK<9F5
k:want new	Ja?FCXO
k:want not	KAlO*:P
k:want pay	]LFTL6+
k:want please	EJV<>Ea
k:want renew	U0tFQ=%
k:want send	;9YHAbL
k:want tell	;_T6OFM
k:want we	VT[OQ=*
k:want week	?VYMEL=
k:want year	2d<SaZ,
k:want you	F]aBDCA
k:we after	]D]L+EP
k:we already	M.RIm;5
k:we amount	HYUHX7D
k:we apply	[?B;>@b
k:we before	aCc-;LR
k:we bill	M"O0jSB
k:we born	=EFCECg
k:we by	k3d34C^
k:we can	aMR</aF
k:we cancel	gL8QEGI
k:we confirm	#TC'tQ:
k:we contract	WeM=@DB
k:we cut	W<>RT:R
k:we dated	GDHQ[;V
k:we day	QGRCR?Y
k:we debit	A#S.o=]
k:we deliver	>AWAHRa
k:we discount	gZ?H:PC
k:we dunning	aXAU3T.
k:we ends	^GGa2JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	E1a4[Na
k:we goeson	JDnADN=
k:we guarantee	IJQHaB>
k:we instalment	Ca<6QJT
k:we insurance	5bZ.YU:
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
k:we pay	8-9~BLI
k:we period	eEUF?M?
k:we permit	QeCEQF6
k:we please	iBO><KM
k:we premium	Y5;aPBU
k:we price	2ZWCI_O
k:we received	a9A>a9X
k:we refund	J2Ed?TR
k:we renew	."~E=6a
k:we rent	BPiYAN<
k:we send	<+W{<Q@
k:we starts	MK;L6aX
k:we subscri	OY:RFa?
k:we tell	8HaSFLZ
k:we thanks	L];WMNE
k:we trial	M_JABW3
k:we unless	Q?h=9AV
k:we want	QFCUU[>
k:we week	OUT8QQC
k:we within	YIK]GQ@
k:we year	CGaKJBX
k:we you	KN:XZTL
k:week	@P]FIQP
k:week after	M>KVV?T
k:week already	62dD@S^
k:week amount	C>CiQA3
k:week before	OPc;J4F
k:week bill	F?ZJUJR
k:week by	OHTJ>TQ
k:week contract	HU_KFN=
k:week ends	D_P8RMF
k:week from	aaPK7KE
k:week goeson	WXUNEM:
k:week if	IJJ@MTa
k:week instalment	RIM_>F=
k:week lateby	RbJ?5T)
k:week money	HNQKUX;
k:week month	X<OJBN_
k:week must	6aHDU_8
k:week new	F>Q?fJH
k:week notice	=CUDMEX
k:week owed	9>EVS=X
k:week pay	A-QeQ<O
k:week premium	TW?GKHT
k:week price	D8TG;aP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU_
k:week subscri	L2cF4IZ
k:week tell	DLYI4PZ
k:week year	@?]YHMT
k:within	V9HVJUV
k:within after	B_XMFN9
k:within apply	W=ZB<;Y
k:within before	@<B>B^_
k:within bill	AEV5Rg5
k:within by	I=Pb1>T
k:within can	K>[MGa@
k:within dated	aG<U>NL
k:within ends	JZYEOL;
k:within if	P]OWNJ4
k:within lateby	aEREFKN
k:within month	aAAQaM8
k:within pay	KJQaAN@
k:within rent	CSSHJ[>
k:within we	U.c>8A[
k:within week	E>T__<G
k:year	DWc@FE[
k:year after	FX_@YR+
k:year already	KYB>YBS
k:year amount	b;8U-5d
k:year apply	YaCT@G=
k:year before	EBlFQ9J
k:year bill	Q?J0PaP
k:year by	GWP>5>c
k:year can	HPaN;ON
k:year cancel	3=lF7CJ
k:year closed	MJYD7A[
k:year contract	.PaYCGX
k:year dated	?PRZFCU
k:year day	<a=8GXO
k:year debit	ZTHJW25
k:year dunning	SX]I?ID
k:year ends	8kQJL2E
k:year form	aKHVK@I
k:year free	O;=DMU_
k:year from	QWc3EQ;
k:year goeson	K9wO5F)
k:year guarantee	UL0BWRM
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
k:year offer	8CFE>kI
k:year owed	XJY7QO@
k:year paid	GMFF?Hb
k:year pay	TV8G3:j
k:year period	bLIO8BC
k:year permit	0dX>ZFE
k:year please	GRbY3AM
k:year premium	d3aMLO<
k:year price	ZaGEV=1
k:year received	K?_VQE?
k:year refund	7CIG9Bg
k:year rent	P[[O5F@
k:year send	eQ<ND7F
k:year subscri	ZMa94FL
k:year tell	8HvHE0O
k:year thanks	F<aH7EZ
k:year trial	JG9ED?e
k:year unless	V)GUBHc
k:year valid	NnIFB:2
k:year want	YF]?89N
k:year within	C<dMD[;
k:year you	0cZRCOJ
k:you after	=uACT4B
k:you already	@HTVKMR
k:you amount	dO6RHFD
k:you apply	DI=^KBY
k:you before	Sa9b=K?
k:you bill	^6R<a>G
k:you born	9FQOIaS
k:you by	6OPl8XM
k:you can	>XVGHHY
k:you cancel	.IX@v2A
k:you confirm	A<X1A]d
k:you contract	QbQ6G:I
k:you cut	]L<?:aU
k:you day	UVH<R=T
k:you deliver	8UVgBR7
k:you discount	DQa?aEB
k:you dunning	eH+@S=V
k:you ends	DmKDTA9
k:you form	DVX<Xb7
k:you free	2aM"FIa
k:you from	2E<]N[_
k:you goeson	8]]QWF2
k:you guarantee	DaA>UTM
k:you if	NaMPDEE
k:you instalment	UKJS]=6
k:you insurance	aZW8DM=
k:you itself	SCT3b5H
k:you lateby	Zd@ODF?
k:you leave	.VaHIKQ
k:you money	Z+4~JR1
k:you month	?V_JXA>
k:you must	OfK7NDL
k:you new	;AfBbGS
k:you notice	?C]EL9^
k:you offer	FMDH:gK
k:you owed	Y,CKVJV
k:you paid	4(Nhk7C
k:you pay	eF9DbN6
k:you period	TClHH;E
k:you permit	aTS?CLA
k:you premium	Y6MUSV9
k:you price	Ig;2FI_
k:you received	2ZBjDET
k:you refund	2TBjQ@B
k:you renew	/]T4M1]
k:you rent	JfS>F=C
k:you starts	1JETUL]
k:you subscri	REaDR2I
k:you tell	:MSH[OQ
k:you thanks	AWDKa9K
k:you trial	"M~:"K+
k:you unless	AhJB6MI
k:you valid	HaY9B&I
k:you visit	8?KN_Fa
k:you want	CKl??DO
k:you we	@TNZPBR
k:you week	V_V66RC
k:you within	;IFae>I
k:you year	:]XPNII
ka	<ZWE?GP
kaap	SHA:YAN
kaap mutual	SHA:YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IAC@
kaartje	@WNGDYK
kabel	FCP<NDa
kade	H=HSZ[J
kaffee	EQB?Q[O
kaffee und	K?CEU]I
kalender	7<<TV[M
kalenderjahr	Y>I@>G[
kamer	De>FVI9
kamp	Z9<=0=_
kan	^4_BBFR
kan de	Y=ZH?LT
kan niet	dQB<7IO
kan ook	d?TI?MH
kan t	94kC=Y:
kan tot	Y"gVH3I
kan via	dI9EMM;
kann	]R8N?VU
kannst	A9;HkK>
kans	QAaLDKA
kantine	;:PBFBd
kanton	JQC=<>a
kantoor	UQIX>DN
karim	aPE0J6W
karim ⏎	SJN;a?<
karoo	XHYXDT=
karte	5dFCdP<
karte .	D>SWWHR
karte ist	BjEK@H7
karte ⏎	GcGHRF9
kas	QRL:PDP
kassa	X[N8>X7
kasse	>60BI8p
kassel ⏎	VOR:LRK
kassenwart	[9A=aH/
kassenwart ⏎	UB;AaJ;
kassenzeichen	u>A>5C6
kassenzeichen ⏎	q?BB3D:
kassierer	e?BAOF9
kater	[TE7S>C
kauf	gYBU2GC
kaufdatum	?h@?:<=
kaufprei	^BANK;;
kaufprei ¤	aJK<RGL
kaufvertrag	fJN=BFK
kaution	OPAc>8-
kd	OXPWQ:8
kd ⏎	T[H>YBA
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
keer	gQAAT@6
keer ¤	c=JFSKG
kehrung	a@BA8GV
kein	aHTA*UM
kein lastschriftmandat	fGGF@ID
kein sepa	lLMG6MI
keine	Dk;LMEK
keine aufschiebende	dLLM<OJ
keine kündigung	<ObK@J<
keinen	aWUF9H4
keith	<@aMF[O
keller	j?57:PS
kempen	aR?HPFE
kennzeichen	jO883@P
kenteken	@gE9N<N
kenteken r	=aGHYJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	KXB5XRM
kerbrat ⏎	EK??SXa
kerk	DO;>UZO
kerosene	JIL>aEI
kerstbomen	C>?<P<d
kervella	HBVL?]?
kes	_CNRDa;
kessler	A@[D=[Y
kettle	PAPLS7a
kev	8OW:aa>
kevin	YaTB<S5
key	HN<8]BV
keys	Gq@BXB8
keys .	9eJCXW4
keys are	PaOKAK;
keys on	;iD@=AN
kfz	Y?ODOAR
kg	GY7TSS3
kg ¤	J2F3^ZB
kg ⏎	YR;^=P2
khatib	>LaKWLO
kia	?JZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7HR/KeM
kies	I^7;SBX
kijk	=?ZKG]?
kijken	KT<KDM_
kilo	/G[C=Ca
kilowattstunde	7Qf:=<E
kim	g?IC9DL
kind	FlAPL1;
kind :	hKLA@LG
kind regard	6SA=aGW
kind ⏎	An<>7A4
kinder	3UIB]>R
kinderen	<RM74aS
kinderopvang	T9=<aA;
kindly	mJRET8-
kindly let	m<S>9I?
kindly pay	eHNNELI
kindly remit	bHNL@NJ
kindly settle	kDID:JC
king	P8O:7bG
kiosk	<SU]CU8
kirti	_[IACE9
kirti mandir	_[IACE9
kit	J9KXWRN
kita	KN@+a:N
kitchen	OI7BDfG
kitchen ⏎	?HE:7]Z
kl	oE>7&?Z
kl ⏎	bWCA8GK
klaar	Q>NU<HY
klaar .	Y4JE2Sa
klage	YIIU?H<
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Z/P5R9Q
klantenservice	NAP>QGY
klantnummer	S<APWFE
klantnummer ⏎	O@FJZFG
klasse	MMHNJ?W
klasse b	c=JBEKV
klavier	aRX8<@=
klein	fWGH9J:
kleine	=NaAP^+
kleine lettertj	QQKLZL?
kleingartenverein	RX8U2=L
kleingartenverein sonnenhang	J:Ba=D[
klick	QOf=;G<
klinikum	OVG3aC9
klm	VQHE7H[
klm ⏎	RSLE9H]
kloofnek	UCH>WJV
kloofnek primary	VEI>WJR
klopt	I@TXTKD
km	aHE@a.M
km h	eIH=I?H
km ⏎	]XP9R@)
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
kommt am	Z3KUHQK
komt er	dQOF8IE
komt op	Z5X@?=S
konnten	aIIU>MH
konto	Z,8sR=%
konto .	F<Cw:0*
konto ab	GFE6jD@
konto abbuchen	fNMK<OL
konto de	.BAQnKB
konto ein	MRZ8WI:
konto ist	eBAANK;
konto ⏎	K:TU:J^
kontoauszug	7F=6DBp
kontoauszug ⏎	A@BD9Hf
kontostand	a7=53E^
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
kosten ¤	XPD_>B1
kosten ⏎	ODGc7F5
kostenfrei	GCIFHCa
kostenlo	8L^HARW
kostet	V@a,L'S
kowalchuk	FV:_aC%
kowalchuk ⏎	RZ??_:4
kowalczyk ⏎	J@YESLY
kowalski	Y<Q:KD[
kowhai	I>]BGIa
kr	t@%LI""
kr ⏎	d'/PX-(
kraamzorg	CUYPXK7
kraan	aAVP9EB
kraftwerk	OW7FOFZ
krankenkasse	>#DXb-Q
krankenkasse ⏎	L=CZOCS
krankenversicherung	RBGM4Ia
krant	AdJ9S=C
kreditkarte	D^OBUE>
kreeg	DHA?eKX
krei	aYLJ@K;
krijg	HHDaNU1
krijg je	5KFaVV6
krijgen	[>MP7FP
krijgt	(]=pAXH
krijgt daarover	E?OKPM_
krijgt een	j@H?AMA
krijgt nog	JFH_>MH
krijgt terug	=JLcDII
krijgt u	3_KMVWI
krijgt van	Ie<Q2EJ
ks	QUN@PKM
ks jo	KXQIXK;
ksh	v(4VWR"
ksh .	X>H?aU6
ksh ⏎	g1=SLY)
kt	Ue<JHC4
kt ⏎	RbEEJE>
ktr	OJHE@Ka
kuiper	K:Af9>I
kuiper ⏎	LAFh@A9
kulkarni	8=IaUGU
kun	YXDY>@E
kun je	YXDY>@E
kunde	fgEG=:#
kunde :	hSCLIK4
kunde ⏎	UcP@6G5
kunden	K?LVVJT
kundenkonto	LA[JYN@
kundennr	aNKNDOK
kundennr .	aNKNDOK
kundennummer	FOI:bFC
kundennummer ⏎	FPM:^GE
kundenservice	Z@aINNB
kundin	>^SQAB=
kunnen	]KR?;AV
kunnen wij	W>JKCJY
kunt	ITG3_RK
kunt de	E^Q=XE:
kunt u	J>E;b[M
kurs	Z;BCWDC
kurz	Kh@;K@L
kv	LL@V0:T
kw	AIERTaG
kw ⏎	ZA?[WI8
kwabena	?VFM?E_
kwam	TK7YGEX
kwartaal	R+Y4eDB
kwartaal ¤	L9F@cI<
kwh	Xa>HQG8
kwh .	?_[B=Q4
kwh ¤	L;;PZHU
kwh ⏎	[T:LU;;
kwijt	J:UR[H>
kwijtscheld	9EE>mK>
kwitantie	W?B9]I?
kx	KPORB:X
kx ⏎	:EOCNCc
kxd	U]IDKI?
können	QNY;NKL
können .	F/j<<Z4
können den	K@TV>JW
können sie	DaL@^0J
können wir	d[591FV
küche	WFI@4YW
küchenstudio	LSD?>C^
küchenstudio wels	LHHA@D_
kündbar	8(w=P8,
kündbar .	IC^KRJ@
kündbar bis	@1qE>@@
kündigen	mPY3+:9
kündigen .	KTV?2BN
kündigen sie	/1zFD?6
kündigen wir	w87:5H;
kündigt	@SPDQKU
kündigung	9Mb/];=
kündigung .	SVFJWJ=
kündigung bedarf	Mf;JBL:
kündigung bis	>8mG9G9
kündigung ist	+P89]?[
kündigung läuft	I6jLEME
kündigung muss	J@eK?I:
kündigung möglich	J?bMGMK
kündigung nicht	=ZVL;M;
kündigung spätesten	H>dNFNH
kündigung vom	BcB=UI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcDEBO
kündigungsfrist :	O<aKDKR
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
l'a	=OIDSI_
l'abbiamo	:TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8T1
l'accueil	[fEE6FF
l'acte	[GES>T=
l'addebito	V7X>YF7
l'agence	EdGGKG=
l'amministratore	SAK@VHN
l'an prochain	aYBI>IO
l'anno	Q>aHNIF
l'année	M=YNAUU
l'année ⏎	URJ@9FY
l'app	E[G@RGQ
l'appli	]LGFVJ<
l'argent	cEZ<?G<
l'article	JAaNVN@
l'assemblea	B?WE[LS
l'assemblée	U=FR:?a
l'assemblée générale	V?IS<?X
l'assicurazione	hEJI9JD
l'assurance	b[BC=KA
l'atelier	h8AD9?U
l'attestation	?[IBLDZ
l'autorisation	RC?DVIS
l'avance	bAgE=J2
l'avance .	OF_JSL=
l'avis	G>O<aIU
l'avoir	TXEaBF=
l'eau	JNWD9Ba
l'eau sera	IFHGFDa
l'enfant	fTDH?FC
l'entrée	QY=E?TS
l'ha	;5aCaHL
l'hiver	CK[?QRP
l'ho	c4K>YC5
l'importo	;BCiMH<
l'importo entro	eLKF=NH
l'importo sarà	6IH[^KF
l'iscrizione	TVSJ@H>
l'ordre	fY@<5FJ
l'ordre de	jHHF<LC
l'ufficio	KNZ_7G:
l'ultima	O[@JALW
l'échéance	OQT;[C-
l'échéance .	WVPCDM>
l'écrire	A=mLFNC
l'équipe	@S[Q=:W
l'équipe de	?NWB@Ea
l'état	FJC[<Fa
l'état des	FVEaFJ@
l'étude	]:>IROG
la	YTI9RC[
la administración	_@RJCMO
la app	WJa>;F:
la aseguradora	R[G@SJD
la baja	>MiPQF(
la barrière	D]PJGH@
la boîte	^UW@8F=
la caisse	V:[2_S-
la caldera	>UTIYK?
la calle	CWDIQ@[
la cantidad	@GI;iH7
la carta	DPD9aCQ
la carte	WXDY1=E
la casa	Gi3A5F]
la cláusula	HCaOMOI
la cobertura	^KPNFJ<
la compañía	T@MRGNS
la comunidad	m;SB3IJ
la consommation	I:dNKJT
la copertura	_:QKDNG
la cotisation	h;_E4G8
la cuenta	[=N^?@G
la cuota	a=^DEBC
la date	PDO@SPV
la de	TSMGYE8
la dernière	LZWIAJ?
la derrama	QCABbK1
la deuda	aE>IQLU
la deuxième	a?BDWY9
la devolución	BBOaSK:
la disdetta	@OfDEH3
la domanda	@Q;=@Bb
la duración	Hh<GKK9
la empresa	VEUMUN@
la encina	X:MDKKX
la factura	LALbJCL
la facture	VF_0QCA
la fattura	U1Z8YG4
la fecha	V@PSSLN
la feuille	[VTEDG=
la fianza	Ea?W3CK
la fin	SKcD:GL
la formule	=fFKFU<
la fornitura	lHGE<LG
la galette	aMOA8YA
la garantie	GaEHLUA
la garanzia	=ZJB1Kb
la gare	O2TCZHR
la haute	IaIFPFG
la hora	Q;RaDMH
la informiamo	<W[NDNB
la invitiamo	pICL5NJ
la invito	aMJKGNK
la junta	a;>;^FH
la lettre	@GQaHEW
la ley	m<HG:N@
la ligne	D??C_IX
la linea	GYHDYI?
la lista	SWHX:DI
la location	OcFFAL9
la línea	b;C;JFN
la macchina	Q>CIUK_
la mairie	CAQA<Ae
la mano	>6Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@M[[L=
la misma	F[=^7JV
la mitad	[VRJIN<
la mutuelle	^gAA;G9
la même	LBXE]L?
la notification	dMEMGOH
la nouvelle	ERX>J]9
la oficina	>_HY=IE
la otra	W8fKKOE
la piscina	H^JFSJ=
la place	GP^A6ZB
la plaza	NE[>?Fa
la police	_FQM@NI
la polizza	_Db9:B1
la porte	?@JE]GZ
la poste	aLXI:MC
la potenza	eKDLDKK
la preghiamo	cQG=PJ8
la première	Ua.=RAX
la presente	R;K^JHP
la prima	TRIMUL:
la primera	a4a;9P8
la prochaine	aa:FBKM
la prossima	T6^Y;K=
la prova	6OfCE;9
la présente	bIGFKU9
la próxima	EJdFNLJ
la période	=>hWVK9
la póliza	^PVC1F=
la quota	d1IQJBG
la rata	F74Z]D9
la reconduction	N;eLBJ?
la remise	O>DD[J_
la renouveler	CaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCX
la revisión	WZNHQH;
la réception	Q<aG7J[
la résiliation	YBFFXB?
la saison	CJgH?IF
la scuola	<^QI=F8
la seconda	W;>FSLX
la sede	>86SWIe
la segreteria	BLhAXC0
la semana	@;fKKIS
la serrure	IXGJ[K;
la sierra	@<SAZKY
la signature	a>AAVLD
la siguiente	?<fETH;
la solicitud	<]E^:JL
la somma	Q:>iE=,
la somme	F<BZaD5
la source	4FI_2K^
la sra	H?PASZQ
la sua	EXBZO6M
la suite	HW]CTE6
la suma	aDTGGNB
la suscripción	BZZJDJ@
la suspension	aKMJEME
la suspensión	cNJHFNF
la tarjeta	KHX8PIa
la temporada	7RhH@K2
la tessera	ZBHBZN@
la tienda	aG?9V[7
la trésorière	KHLFaK@
la vega	OR@[<LV
la venta	9bHT=MM
la verser	lBC3PD=
la visita	T[RH=M=
la voiture	;XKI]LG
la vôtre	G@KDAHc
la web	P9[FNKT
la última	F]EaEJ=
laat	@IaG::X
laat dan	aHWI@NB
laat het	0OaXKC9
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
laboratorio	RI:3S;[
laboratory	[@LG3Lb
labour hrs	bFLAOJ>
labrador	QOTH@KU
lac	@]QY@=J
lacombe	aLUQ6ID
ladder	HJOaMT<
ladi	WO@@5SO
ladle	:bR@>^4
lado	2Q[ISGT
lads	_7?:O7^
lady	V=QGYS=
lag	@4BPaUR
lage	UGNW5J[
lago	U<_:JAO
lago ⏎	UHTHXL?
laisser	9?Y>TLa
laissez	@AZLZTQ
lake	XN>2MOS
lakeshore	QCJ=U@[
lakeside	5K?6SdT
lakshmi	bAFKIT;
lamal	GJGUaN?
lamb	QT@95YM
lambert	WKM:VGG
lambrecht	a<LJVH=
lambrecht ⏎	U@JO[J?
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
landlord's	GhB;6AJ
lane	BDK8<Eu
lane allotment	AOAF2Jg
lane primary	ABLJSJa
lane surgery	B@JJIIc
lane ⏎	QRIE%9d
lang	F[N?:c@
lang .	PZEXIM>
lange	DdGDSI6
langer	D0gA?I[
langer dan	?>[BGJ^
language	CUJd?AD
language servic	9GMe?EP
lantern	2Q;<W]O
laps	c[KIBU"
laps on	^YO>PL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?d0
larch	7^=M[NP
large	T5ADAY[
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
lascia	DOcJEK>
lassen .	;SJ[BLW
lassen sie	TQQC@DR
last	PYI.WFO
last .	6^>ANf4
last chance	JM^C6Z6
last date	u3@335N
last day	7LLVXZL
last days	YcGE>E;
last lesson	Na;ECBW
last of	>^YDWI5
last on	T?J@aG6
last one	WVP8R0>
last payment	gBJL>Y7
last three	ZaGMJM;
last time	RCA6XJW
last two	W^@AGF>
last until	7dQA86J
last visit	X^@EAKJ
last will	9>JFEJj
last year	gJH0O7N
last year's	F]>>44[
laste	lCI93J>
lastschrift	A+8)y:K
lastschrift ⏎	9CMClIC
lastschriftmandat	k@>>HD=
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	N<FG_J>
late	^,FL?Wa
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	aFRKOE7
laten	Ad;E_FB
laten weten	VY>KIMV
later	_CjP4:=
later .	PYEIL?R
later is	RKWD9HX
later than	d4iT,D;
latest	g"OJ9XE
latest .	g.Sb+2>
latest by	[G;CAIV
laufende	:WaG?L3
laufzeit	8a[:EIB
laufzeit :	HaV@A@C
laufzeit bis	<[TISE<
laufzeit monate	>WOMF[=
laufzeit ⏎	J@dOFOD
laufzeitende	F8kK@FB
launch	U>V>M^:
laundry	8WDN@Dd
lausanne	G^U=ZH8
laut	O:TXSAN
lave	@a8<Q]6
lave linge	;jDE;EB
lavoie	M^Q=QKC
lavorativi	MGeMCMC
lavori	NQE2?La
lavoro	YJ86LAY
law	R^LS/<M
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba=RRZ
laws	a>TEJMQ
lawyer	HCQDEb8
lb	>eKGRF<
ld	F@K@^@^
le .	WLQaDE-
le :	FaNKH@L
le août	V^LD>IB
le au	fFC@?IA
le avant	S;]^A68
le avril	=QOV=LX
le bail	MMfD?G1
le box	7eRB@J>
le bulletin	Wa8<aJ7
le bureau	KMKJ_M@
le certificat	PZ>BFIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	=:H[OHa
le comité	JB]W?KH
le compte	U:>X[A.
le comunicamo	VQ>Y?KU
le contrat	PClRKG)
le copie	@RHHEJa
le corresponde	@BMbOI?
le damo	EX7c@G<
le devolveremo	<YIaBJ>
le dimanche	=?X@AcJ
le dossier	e@?=AFU
le décembre	NCBUP2a
le délai	K?HXVLT
le er	[(I+U@f
le et	VGON;J[
le faire	E@WMEOa
le fatture	aSNT<NE
le formulaire	d_?B=E<
le février	GNT>LZN
le goff	FUARM9Y
le ho	^Z>EHM=
le informamo	MO77YFX
le janvier	LK@VQHV
le jeudi	IMINNb8
le juillet	WOW@6=Y
le juin	@MdB=FQ
le le	GTMH_I<
le locataire	ZFb<EJD
le logement	C:]KUM[
le loyer	eJR?1HI
le lundi	VN]I?W;
le magnolie	V@VJCLS
le mardi	JMP@O8]
le mars	IaPA8<U
le mois	GOKaFL>
le monde	NNTIUV;
le montant	g;L@JJM
le nous	:]XU?H@
le nouveau	L?MKXLX
le novembre	b6@VA?M
le numéro	Oc=F:FS
le nuove	Y@VJRJD
le octobre	ULIQ;VS
le par	<VD4fFX
le petit	:KaD<IS
le premier	H=S^@V@
le prix	M=fOLNJ
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	gE@9JE:
le recuerdo	Q^MKPN8
le renouvellement	@?kI?F=
le ricordiamo	UXMS>KC
le rogamo	qVFE/MA
le règlement	jCT<<G?
le résiliez	LEaNMNC
le samedi	[=DGV[B
le sarà	8ESg?M?
le septembre	RA=HXHX
le service	VcD<4DX
le solde	lF>EMH>
le sur	<HECGj=
le terme	?C^HZKG
le trésorier	E?BBaHU
le verrà	=HNaTLJ
le virement	9EIm<JD
le ¤	SCG4VFQ
le à	SJVQO8H
le ⏎	RZEML;I
lead	V6JCN^H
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
lease renew	G4QONNa
lease ⏎	:ZBJFJ]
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
leclerc	aVX0F9A
leclerc luc	aQFF;JP
leclerc ⏎	MVR@Z?;
lecteur	EVRTN=K
lectura	MJ@XNAZ
lectura actual	cMOJAOL
lectura anterior	bMOJCOM
lecture	8NK>BDf
ledenvergader	aE?JAMS
ledger	J@CBeB3
ledna	I?E?bF:
ledna ⏎	I?E?bF:
lee	R8Q;FKa
leed	G^IEN5Z
leed ⏎	UT@FQGR
leeg	Bb?JGMN
leer	QRRB>WI
leest	<[TE@DJ
leest u	DLaKFK@
left	:tDTMH0
left .	9_K0S_)
left :	@eVHE26
left after	RXB><@W
left for	f=S5DKT
left in	Z3]@FDX
left of	GB^GC@a
left on	4kBSN;1
left over	16EaYIY
left the	VUM;XC8
left to	3BT<c=a
left us	5aIaDH:
left ¤	bBPU5L=
left ⏎	Pu2O15-
legal	RCQG+]a
legale	f/L<QDP
legen	-_c?7T1
legen .	;U_HFI>
legen wir	6YaC=X8
legge	UN]M@LE
leggen	W>ADGc9
lei	MRCZI;T
lei per	M=DIdKD
leid	8BFbSFO
leider	bb:Q/<L
leider nicht	HaHU4=K
leipzig	REVGVN@
leistung	f95CNGU
leisure	@LX?W>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCVX==Z
lena	Jf;=-QR
lena hart	GSJ/:@f
lend	9k?U:;Q
lender	EYF?8Fa
lening	TPA44=Y
lent	ZK<T?ZE
lenz	RDMBD@X
leo	e;VO6=B
leonie	A=EF7Fi
leopold	:_Qa9GG
lerato	X^KBPI:
les	[;B>XRT
les compt	SV;[<<8
les deux	TZCY?V5
les factur	CIaLEMV
les fond	TIREXD@
les frai	IO<90j7
les jour	_?NSDTK
les parent	IIQMaM7
les pièc	bBNEDLF
les tilleul	[:LE8I]
les ¤	f50XV9"
lesen	?DRPBb=
lesen sie	F@UXGWD
leserservice	AZP@AX?
leserservice ⏎	G;eKJII
lesgeld	YL]9QB4
less	E:S]Qd3
less %	;ARG_[D
less than	=OaY6PM
lesse	LTP[DL?
lessen	PSU@PTE
lesson	QD]&CdG
lesson :	cERB@E<
let	QYOD;?T
let it	SKW418d
let me	?XPLRRR
let op	XMJ>6c;
let the	KMKQ]=C
let us	aNWR%CK
let you	JhE=Y99
let's	lSE??@5
letra	aXPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PFIZKP
letter	R5E0mBa
letter .	f>?*FM[
letter is	?9aO^HE
letter of	88A<m@W
letter with	O?FZ?J]
letter ⏎	M=K9aZM
lettertj	QQKLZL?
letting	IX8YU<?
lettre	F6tLQO%
lettre recommandée	Y;fGHK6
lettura	Q;A8E;k
lettura contatori	=AKJGKc
letzte	aaF8EDG
letzte frist	_=A?5JY
letzte mahnung	bG=KRLA
letzten	JW<?WFV
letzter	CSb16Z?
letzter tag	5Da@;]G
leuk	?X9@[Db
leur	@YX:VBO
levante	W-?2I?e
level	LXUO/.Z
lever	ES;]>Y;
levi	UGW9UCM
levy	i658[CB
levy for	d=D;S<>
levy ¤	[VD>P@A
levée	1BDUOJh
lexbridge	9GMe?EP
lexbridge language	9GMe?EP
ley	gKFGNM;
lezer	R9N=^E5
lezioni	b)_;HAA
lezioni di	i3A>DE@
lf	N^IHKJ@
lg	cV<P9;4
li	F9,ae3C
liability	UYT<UB8
liability ¤	@]YKJNC
liable	l8^>7E7
liberale	6KQQcG>
libero	7HQAK?f
libero ⏎	A>BFNFc
librairie	=L>Va<C
librari	QNE:P:Y
library	RC.<M:j
library ⏎	[DB@D4Z
libre	.NH:7Xh
libreta	^KECZC6
libretto	:=YE:Ag
libro	;MDBKCh
licenc	7^V[YH5
licence	ShW3GG+
licence fee	[P@BNIC
licence for	CdPLHH?
licence is	aMLE6;S
licence no	Z?CHXFY
licence number	[KHW?HQ
licence renewal	a]BJAM=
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
lidnummer	IZVA7V=
lidnummer ⏎	IZVA7V=
lieb	REED]H@
liebe	WEEaO'N
liebe eltern	XLS3KBP
liebe familie	RMMXOC?
liebe frau	ZaLU%;;
liebe mitglieder	X@<IaL;
lieber	DaIaK7-
lieber herr	Nb8[EA;
lieferant	7GWHDId
lieferschein	>5:j.8E
lieferschein ⏎	97:j/8F
liefertermin	4EE<<Yh
lieferung	V+RZ;WK
lieferung ⏎	M@TM<@]
liegen	POLY;[C
liegt	WPPN2GW
liegt bei	dJNH.A[
liegt nicht	dIJF>ME
liegt uns	JA^JNH@
lien	aHJ6+TV
lies	@DMKeNC
lieu	?FH>eWM
lieu de	9]HMI_4
lieu le	L<X@b8C
lieux	DaA_CI?
lieve	74NCZCg
liever	QSk@-?*
liever in	cNJLDNM
liever niet	<LgF>E9
life	1G.cERc
life .	C/DKFRn
life assur	>UFVOJR
life assurance	O>JIRNY
life cover	[aAC:H;
life ⏎	>^;OGRN
lifeboat	2@IUYDc
lift	_"M&PJg
lift a	X-YBX@U
lift maintenance	M<fONN>
lift out	O=CCVGY
light	WLC;H[O
lighthouse	RJZ;W>M
lign	NaSLDJ=
ligne	UKFBH1_
ligne .	[7[VPC6
ligne ⏎	aIFDCKS
ligt	E6NaD;T
ligt klaar	UJ8^AGM
lijst	VWTAVE7
like	PAZ&BMh
like .	J618-an
like a	/a-@aXR
like it	[>];R7T
like the	X1d]:D3
like to	BN_7/@a
like you	=aZITG8
like your	O0XEDZZ
lim	PHVJO>V
lima	QNHb2;F
limit	L_P<0aG
limit .	TNE93aL
limit ¤	CXK;[LR
limite	ZRUCPE&
limite :	Q]CBPG=
limite de	U;YNT@5
limpieza	i2I9K<P
linde	aQ:B==Z
linde ⏎	a9=G@?[
linden	>NFS@aC
lindenau	[@AU<L[
lindenhof	aLA9RDG
lindenstraße	A<ADDEg
lindenweg	:@<UfDF
lindenweg ⏎	?FEWaE<
lindgren	;:KS>Eg
lindner	V;GRUA7
lindqvist	VFO3STM
lindqvist ⏎	<MK<gIU
line	C[:=GRa
line is	NQ9XEHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>@DV
ling	?bL[DD;
linge	MeG?>LL
linie	R??EPYS
link	E5IH4uR
link .	LYXB3a8
link ⏎	N=YKKFU
lion	DA>;8Qh
liquidación	bG;Y?Q@
liquidación de	a9=UDSH
lisbon	D=FRZ:Z
list	S<Q&ZJX
list .	QAX=bE;
list for	N04>W4m
list of	8ZN<?Ba
list ⏎	B@DD;Pb
lista de	Q];KEMT
liste	CeNB<EJ
listino	gHXD>J8
listo	^KUG@LC
listo .	aLQH@LD
listopada	iMOC;OE
litoral	R^@O4AG
litr	V@G;XRG
litr ⏎	WBKQQD<
litre	]IO<=WR
little	P?<O:Hb
little acorn	K8AQS;]
littoral	A<6XX]W
littoral ⏎	GA8F[V]
living	1@Oa8^S
livraison	60LbBWN
livraison ⏎	6:GhV;<
livret	3?E4/6r
livré le	[RIO8>N
lizenz	;bY=???
liège ⏎	=aYFNJE
llamada	^=[H@KE
llame	JXK@LAS
llav	<a@aMJG
llave	SPMaDH>
llc	UZEK)RL
llc ⏎	RUHJ2UM
llega	;Sa]89A
llegada	5PL>bFa
llegado	W=aMFM@
lleva	AZYM5U@
lleve	aI=CRCQ
lli	<SS@bG>
lm	C^>CaG9
lm ⏎	A]?HZH@
ln	@XLGDJZ
lo	KZTYT=2
lo contrario	U-c:JKQ
lo de	S8XW8GP
lo dica	/WXC=?O
lo hace	aVELBOB
lo que	PaCQLF=
lo sportello	BTMV?LT
lo stesso	L@VLXKE
load	Z1a]7BO
loan	BO6<UNa
loan a	HYH<WF>
loan number	RSND@MW
loan ⏎	TGJZR:A
local	AL>:MbZ
locale	OSF>[AF
locataire	S[ZMB>0
locataire :	aQWI7K@
location	YhO93?>
location :	KbJKAHM
location du	dRBE5LM
locatore	FaKICLC
locazione	<hIH@K:
lock	WaM'YP*
lock in	JaN>:a/
lock up	RCC>ZO:
locker	LaO3a>.
lockridge	]k7R&+>
lodg	Z6=SUU7
lodg by	o@B;HG;
lodge	Ka<XS/B
loft	I?>MS[U
loft ⏎	MJLUWM=
log	T_I=I>C
log in	UaKAKC5
logement	PLPKQ<P
logement :	a=UX@LA
logistic	>5JZPHZ
lohn	AV=N=C^
lohnabrechnung	@AGfEA<
lohnsteuer	,0;h6;Y
lohnsteuer ⏎	5?HUBEY
loi	bKTFHL@
loire	]6L=_DR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	NUBVO[6
long	LVG+OJX
long .	Ck<LFF;
long as	HFW:X6^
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
look out	X:Gc7I;
loon	c?E^8H7
loonheff	;=F_=FQ
loonheff ⏎	>>GY@HS
loonstrook	DCAbMB4
loopt	:lX6=L:
loopt af	<v@;.A%
loopt de	_?QOKOJ
loopt het	A8jMGKC
loopt t	=;L?X_1
loopt tot	HfSK>CB
looptijd	-cf@CD0
lopen	JOO@]LC
lopende	>/vK@L8
lordo	08Wm;CF
lordo ⏎	?HWaFK=
loredana	R[<ECHT
lorna	9aBIKSQ
lorraine	SBI<VLS
lorry	RU?;NET
lors	DCSa=BV
lorusso	WCQZAH?
los cinco	MMQ_=G?
los interes	[UVD=I<
los primero	@LRFUVS
los que	H=bJNLS
los recibo	X>FH]J:
los vecino	OA@FOKa
los ¤	d@;@TD8
lose	?Q:KQ3b
lose you	=aC@]C8
loss of	R<YIEJa
lost	AxM->;G
lost .	Zk92E7-
lost property	R>W?ELY
lot	b9TBVL8
lot .	KJ?S8cB
lot ⏎	]ET4S7F
lots	m1;H/X?
lotte	YWRB9DK
lou	N1T7[7b
loup	K?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aDMJ]:A
lover	:1GA?p7
low	P2IWDQZ
lower	VO]R6KF
lowther	?ZLa=DK
loyer	VTL'TQA
loyer de	b,R6UC>
loyer ⏎	G;E@cJD
loïc	RaTJAE<
lp	3SI^LBU
lp ⏎	4RJaFBW
lr	UcFDJH9
lr kxd	U]IDKI?
ls	_[G<TGF
lsv	K9N0fA6
lt	]dAH8G;
ltd	MES^R?I
ltd .	UMN=YEH
ltd payslip	@HMgLK?
ltd ⏎	P@JeOBH
ltda	ENX?;L_
luc	bF^??>=
luc ⏎	g8NQ=I=
luca	E_NKM=L
luca ⏎	?ZZJ:IP
luce	V[JGR:5
lucia	;EMXZMZ
luck	49IcZDR
lucky	8DLQCg;
lucía	QEPP@Ja
ludlow	SKPH@ZM
luego	UBaT3B?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	^^CB4EH
luglio	;bN@3@S
lugo	O^?IJFD
lui	AG^TX<K
lui même	MM^LIN>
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
lundi	MFaNFPK
lune	VEZI*<Z
lune a	MQKX=HS
lune de	]8^94BT
lunedì	FIR7?Wa
lunedì gennaio	LJ_E:GU
lupita	YCXJ<CZ
lust	=PWX<GT
luz	IS@LFJa
luz del	TCOZ7HX
luz ⏎	SDKE;Ma
lycée	C@EUaDV
lyle	J=MCaVQ
lyon	2QF]U?^
là	V7a=GRT
là .	Y5LQC[O
länger	OMT[7LM
länger als	STL]<N<
längsten	[ZI:<CO
längsten .	iLDCBLF
läuft	5jY8ID=
läuft am	S^J;OAB
läuft bis	=JaI@GJ
läuft der	OHcJ<LA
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
m december	M7:^2_7
m februari	01KYTXU
m januari	:HR=A]S
m n	JNR;aHE
m pesa	R<DeU;4
m ¤	M7NKZCV
m ⏎	NaJX.EM
ma	Y1H7HDd
maak	{Q0>6@:
maak het	w==5,G:
maakt	k=G==CS
maakt u	cGKGGKE
maand .	=KPbILO
maand van	L6hJDJ;
maand voor	ATaOJL<
maandag	N<a?ITN
maandag januari	KNXAPV>
maandelijkse	=CES<Ia
maanden	PcQ7HU7
maanden .	QIZD@UL
maanden en	Oa?HOL?
maanden na	aCQOCOK
maanden voor	L2MJ^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96CK
maar	d4BPa>=
maar niet	SICIYM?
maart	JJYM9H^
maart .	;QNGMWX
maart en	_N]F9I:
maart ¤	_ADP9Q=
maart ⏎	MaFP<4V
maas	;=P@>Xc
maat	43HnO@;
mabel	FX=AaEB
mac	<aW@<FQ
macchina	N<JHSJ]
machen	2mYK3@'
machen wir	Ak5E?E;
machine	2aD=J5^
macht	nOY.0?0
machtig	^?F<XI7
madam	CkHP=a-
madam ⏎	OVLS>^8
madame	DV@VLJU
madame nos	PQ?GZNQ
madame ⏎	DX:WVBK
made	@I3]VJY
made .	Y?H8SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	4WAXX>X
made the	ZUIA]H4
made to	F=AHDUX
madrid	PZ?89I[
maes	KQHO]B6
maestra	Q=LD?CY
maestro	F^MWNC<
mag	Vl6FU;3
mag .	aYAP3D?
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
mahnbescheid	fIKF?KF
mahngebühr	aGBLONC
mahnkosten	TD:GbM>
mahnung	h;1=bH5
mahnung und	aKCNFON
mahnung vom	IGAAdJ@
mahnung ⏎	jGCHBJC
mahnungen	hJFHBMF
mai	HOJG?O^
mai .	HKP>QI[
mai ¤	PHFZIE>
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
mailtje	UPVI?HG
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
mairie de	LRIHU9T
mais	]EU?I=O
maison	WE?Q3eC
majoration	KIH<T_A
majoration de	ZIJ?XKB
make	mO@?AFH
make a	Od@BI>8
make check	jNOE@OE
make it	a;GT:RH
make model	GdNKHN>
make payment	cKOK@LG
make sure	cOL;Q@2
make your	f?GD=EW
make ¤	UAHTVB=
maken	P26c:<]
maken .	[>K6QDW
maker	/^J9Qa7
making	ESI=;bH
mal	QB]VUC&
malabar	?XC=CJV
maladie	ESONaG<
malati	WDCWRL<
male	Q?MT7Hc
malerbetrieb	UCIUTC;
malgré	gB?F9KR
malgré nos	_CDJ@MU
mama	e85W07O
mamani	ZTSN1CH
mamani ⏎	_AHTEL=
mamá	V=VI:IV
man	^*NJ%S]
man .	a@FCB>[
manage	gOH@;GD
management	WSE=NKT
management ⏎	a[<L4U<
manager	<OSJPTY
manager ⏎	KRZUQM9
manca	PVS;KBN
mancano	o;7F?G=
mancanza	OQ[H9MQ
mancanza di	G=fNGOJ
mancato	_<]I<MD
manda	W9H[@FQ
mandamo	Z=BXWI:
mandar	V]F8AMS
mandat	V9G,aLB
mandate	7HA4jBQ
mandi	RGUZ:KD
mandiamo	XTRK?KH
mandir	gWE>AB2
mandir college	_[IACE9
mando	NK_M1Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ;XA:
manon	K?aZA@?
manor	Y;KDB[G
manque	h()W":Y
manque encore	cBDC:IU
manque toujour	kBADAJ?
manteaux	GHHCWc:
mantenimiento	WN[@NF4
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGd
manufacturer's	ARGCDa?
manutenzione	?S_E;RI
many	BID'URc
many thank	Q=OBXDN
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
march if	X4UHD?b
march is	6K@:iAM
march or	IH?9>@h
march so	XEOY;DL
march the	LV@W<Y:
march to	WV=25SV
march unles	^d<9?A0
march will	ZGDXGX9
march ¤	Y9I[MG3
march ⏎	AgD.BD]
marchetti	TRE;ZAI
marchetti ⏎	OMG>]HI
marché	27W8]8f
marco	KPEM:D_
marco ⏎	BUFA7Id
marcu	TEQDE6a
marcu ⏎	DT[F[H5
mardi	KAZ8>-g
mardi janvier	O3]@8<c
margaret	Te0Ba'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZX@5
marguerite	HPF:eF?
maria	DWB:[<T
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
markt	@KTMHYP
markt ⏎	IOL?Q=X
marktgemeinde	OQMP9EZ
marktgemeinde st	VVVE@KL
marktplatz	=;LTNX]
marktplatz ⏎	H9AGSKd
marli	aMDSFI?
marlo	V?Y>NAS
marri	1AATBBn
marriage	J5H6]Ab
mars	JIWS25Y
mars .	KRa?HAH
mars au	@PJBACa
mars et	VE[XL?1
mars h	X@SEBKT
mars kr	M49h1=5
mars ¤	LIL_8DH
mars à	YGZK?II
mars ⏎	SHJ>Q9Z
marsh ⏎	GSZX:BM
mart	T+Pg6PD
mart de	)BP^E>c
marta	]V<NL9J
martedì	^KI/GNR
martedì e	XREGTL@
martedì gennaio	TRU@Q=D
martin	4K_Y7=c
martine	RaEVEK>
mary	OJHa@EI
marzo	AJO<CAo
marzo .	7YT3aMB
marzo al	QFWJ>I[
marzo de	8VMJF6b
marzo e	;ELL<Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	BL?DWYV
maschinell	J9YaIIM
maschinell erstellt	J9YaIIM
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
material .	ZSNX>G>
material ¤	RGMQ8?]
maternity	=U@m1?;
maternity pay	84Hj;CO
math	8;9L)]m
math :	<EMBEIe
math tuition	SGL[6H?
mathematic	R?LaBEO
matin	:?OWa;R
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	IgHM6@>
matricola ⏎	Q^GHEG@
matricule	ZHNDRL<
matrícula	fh8G3M&
matrícula del	YP@ZBLC
matteo	X?V<HEX
matter	^)P9VYH
matthia	TcCYBG5
mattina	CQEY6=Y
mattres	;MDMYNW
matur	8bZc5;&
matur on	0dTa=@+
maturity	7b]]A<8
maturity .	WQ[SEH7
maturity date	6aPZ;EM
maturity ⏎	UMTFWM?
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
may concern	A:LHGMl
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
may we	a:KTW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wc
mayo	C?Z:Y@^
mayo .	ISJI^J;
mayo de	MBa@SBT
mayor	I@C6LVc
mazda	^>=FYT9
mazout	WDE?VG>
maître	cJ<@Q?E
mb	JY@FPYA
mc	jLQB>KA
md	BIEIRGa
mdm	MVTTC:M
mdm lim	LJa[EI@
me	~;P"CL>
me .	TUX<0AT
me a	ELa<H>W
me before	[6UD=YP
me by	r(Q*ATA
me know	3VSJHZM
me la	^^E98D=
me le	R?XFCFX
me li	bB=GVF?
me lo	mMH;6>6
me the	KR?C^?H
me ¤	l>K?9D@
meal	U7?HOXX
mean	ggA=1,G
meanwhile	Y?GZ=DR
measure	98@W9U[
mechelen	@:Pa_J9
med	9a6#k,J
med .	[H9/a6L
mededel	w-207>V
mededel .	gB>LFNH
media	B8>B=Vf
mediante	IKXY;MO
medical	HZ;2IN_
medical aid	WAL9SLU
medical center	e?JHIJE
medical scheme	[2SLHBX
medical ⏎	?>LAa]@
medicare	K9DSO6g
medicin	APNH@Ma
medico	_a:AFDG
medien	K;H>?C_
mediodía	ASTI@MX
mee	F2WP4If
mee .	EC9RLT_
meer	B_:-hIG
meer .	?c6>eG.
meer te	16;;nKV
meet	^#@6GFn
meet is	O?IGEL_
meet of	TGJ=:Gc
meet on	cCV?OAC
meet you	:9GEX]T
mehr	4]N9eID
mehr .	Zp8@AF-
mehr ?	@LfJAK=
mei	KZKI14^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	EMaI[H>
mein	f8UFEH5
meine	VJCY;CM
meinem	aHSGG>K
meld	RPXG?AN
melden	D]B;H@[
melden sie	CaDDGLJ
member	I>B_CJa
member .	g5<D3=^
member :	DHDWI=a
member are	>AH^KFP
member in	]@YKJNB
member no	;aEG>KO
member of	X:@LWCR
member who	E7bUMEK
membership	TaU/P%B
membership .	PC[GSJ=
membership is	WMN?-E[
membership runs	LFaMKK8
membership will	=bUIHM;
membership ¤	[E]C>I@
membership ⏎	]fCE9;H
membre	bWPE:C5
membresía	X<bH8I:
memo	_ME4UCE
memorial	XCEWU;E
memory	>EJA^C^
mend	X5CU?4]
mend .	VDM[?KL
meneer	=_>WHA[
meno	[?YIFRD
meno que	a;aLBMB
menon	;@HVCIc
menor	B[YJGK=
mensa	YL62Y8L
mensa ⏎	XYKDOK9
mensen	IV_OKN@
mensile	4cNEQA<
mensile ¤	=XYLDMK
mensual	%SYWV9S
mensual .	U^ME=KC
mensualidad	[VASNH7
mensualidad de	R?CZYL=
mensualité	QNWK=?a
mensuel	GH<Fa[T
menu	P<e6MML
menuiserie	S>GJMZC
menü	ETP>YAO
mer	GC<;e=C
merci	U0ALdFD
merci !	d:X7:=a
merci .	><TAhIG
merci de	[F?JSRD
merci pour	4CJ9jDJ
mercoledì	6NSN@Qa
mercoledì gennaio	,EN:FWg
mercredi	Q=X@@Da
mercredi janvier	NDWB9Ea
meridian	=LM>[J]
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AINe>6
merten	OAC]:DQ
mes .	7_Z5V3A
mes ante	J6UMELX
mes ⏎	BDaV?W=
mesa	RKL<5T_
mese	8RaNEXB
mese .	FJa4SV;
mese de	^9^JDMA
mese di	F^AH9JT
mese más	5.vLEJD
mese prima	PWEK?LY
mese salvo	EBcOKMH
mese sin	H:THU_>
mese y	F9lKDK>
mese ⏎	@OE[CaO
mesi	?VbIFY/
mesi .	SDeQ.DF
mesi dalla	W@aKINK
mesi di	H^PE=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB^G
mesi ⏎	<SX?1b@
mess	XDH9]J;
messa	f>AC3FQ
messag	a]?D8DJ
message	:JbHa6D
message .	TFVWRD3
messaggi	<aSJ?B;
messaggio	I;Ta6Y>
messe	0;D;27s
messr	WXF=TKA
met %	?JWUUJL
met .	HYP?XE;
met de	dM9N=6Q
met december	TX:OBEO
met deze	AA>TAdA
met een	HVaDOF8
met februari	BQNRW^2
met het	2BVPWUW
met inachtnem	GOaNHNF
met januari	UQQVIO9
met je	@QQMFLZ
met maanden	B@iN@ME
met maart	Q?NDfH2
met mei	?fVD7OK
met ons	QFhI>L<
met uw	ESICaG<
met vriendelijke	?@ZMP[O
met ¤	^AI??a=
met één	R>dMHMB
met ⏎	TPLQ?DX
meter	aMK=O4R
meter .	]VX>VE8
meter read	X5FQ*Bj
meterstand	HB88N?g
method	>T=Gg=T
method direct	'^FIqD?
metr	S[ED;CS
mettre	Y.iF:CJ
mettre fin	P7eLIM=
metà	_OB@7<X
meubl	UWGH6;X
meuse	_TKM=KG
mevr	T;3JPTW
mevr .	S>7MWVI
mevrouw de	K@QBMK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Hc8@Ta6
mews	LTLB]J?
mezzo pec	EAfOLOH
mg	BN:K:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>ODF+U
mi .	36S_7?S
mi chiede	Y>QK;KW
mia	Y7=3^@O
mich	YU;G:aH
mick	6EFY?Ab
microchip	cUXC5K>
mid	:=F@YDf
midi	_]WN2B/
midi .	a_DF=H>
midland	PQUJ@]<
midnight	IR69EhF
midnight .	?GEG=Gj
midnight on	Y[:E>^:
miete	CJE&[:^
miete ⏎	<=TH<Jd
mieter	>WSZDAL
mieter :	>IQaQIR
mieter ⏎	TJE@CMa
mieterin	iE@4WA7
mieterinnen	NJ@HHNa
mieterinnen und	NJ@HHNa
mietverhältni	OcP=EJ6
mietvertrag	AiLHDA6
mietvertrag für	4bL@9KP
mietzeit	SWRLEK=
mietzin	V7WDLHT
might	cYV8<?9
mij	V<B_J;8
mijn	ZELD;3Y
mijnheer	O;RM]MD
mil	L=N=QK[
mila	M=HX4Ea
milano	YV>NJXI
milano ⏎	XV?NKXI
mile	8Y;GH-c
mile ⏎	5MG<R;d
mileage	AUJi*CS
mileage ¤	DFKj5F:
milk	_8C@MHU
mill	QMMT5F^
mill lane	WSE<LGN
mill road	V;HJHKZ
millbrook	I[FaVB8
mille	cGK:MBN
million	;<:JHnH
milner	_AJ9M@J
mimosa	[@YFETH
min	cAA)L[N
min .	^XH<6P<
mind	[PY*N3J
mind .	R:VEDEW
mind ?	TVQJTI3
minder	<]H]CK>
mindesten	FDYTXZ9
mindestlaufzeit	=5lJTG<
mine	G[SO;9Z
mini	E-S9N_Y
minimum	]Z[.;?I
minimum payment	jGJ9AH;
minimum term	*d^:>8C
ministerio	EDNCGJc
ministry	<TC]9DU
ministry of	<RC]9DV
minorée	fIFJGF@
minsten	@6gIWHU
minuit	LdP>2FO
minuit .	>fLC7GO
minut	"B@BDL|
minut .	TTB<8QU
minut and	DCIMLKc
minut before	;;M<_CT
minut of	1BK@@Rk
minute	3U@A?bQ
minuten	6KLb7D^
minuti	6MBK7Wd
minuto	G=MVDZR
mio	W8[FPFJ
mir	rCDA+6I
mir bis	q8D7>>3
mir das	NTL>HJ[
mirador	:OSSPRQ
miramar	BC>IWK_
miramar ⏎	FCAJX>a
miriam	WGK@QLU
mis	DPOC4Ta
mise	W8DaCZB
mise en	Z=<SHWI
misma	:WSc3IK
mismo	Bf?NG?U
mismo día	VaJHGN;
miss	RGH[9LW
miss .	K[NN8JW
miss a	aG@V1@a
miss the	FSJa8W9
miss you	INB5[UN
missen	b<HC;FW
mistake	YEG>bG?
mit	2]ENiED
mit .	WJXP/EO
mit ablauf	OY5LAGX
mit beiliegendem	oF=D=JC
mit dem	5XENb=O
mit diesem	UWLL?UF
mit einer	F2cHKUJ
mit freundlichem	B]<U5K[
mit ihrer	AFUAbKB
mit verwarnungsgeld	nEGB;J0
mitad	XSRIGa8
mitbringen	UHB96=b
mitgeben	kI>J?JB
mitgli	NaY;L<5
mitglieder	OV3WU9T
mitglieder ⏎	Q85[ZBM
mitgliedschaft	5Pe@H@D
mithin	aIESCFA
mitnehmen	Be?C;DN
mits	S:aLTL:
mitteilung	84OgABJ
mittente	C8;]6@a
mittwoch	KIT@96c
mittwoch .	MATKA9^
mix	>aLAIEN
miércol	T:[C>FW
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
mo	6[NRQFI
mo .	>;Va>CD
mo do	QVYIQK7
mo fr	MZ?HSLO
mobiel	9=ID^J[
mobil ⏎	P?YRTIB
mobile	MENEY.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK;:G<
modalità :	<LNLaML
mode	;CK4vV'
mode :	L>JCiH3
mode de	D@F;iJA
mode of	EaLOVN@
model	=VIB/]Q
modello	fC@R2UN
modelo	_LE>IMS
modem	J5P@cY:
modifica	CAVK@M_
modo	RPP8OB[
modulo	C4PR89_
modèle	A_NXEI=
moet	_aM4JH>
moet er	XRIKRM@
moet u	Tb7SFD>
moeten	_NLB=HR
mogelijk	LS[MIO?
mogen	HPG<NZS
mogen wij	VNSK>HV
moi	l2M?A=L
moin	XKjIAQ2
moin d'un	MbAGUN?
moin de	aQJCBEQ
moira	TYNN7CN
mois	2SeDQP@
mois .	>SbJ<Y6
mois au	HQ_LEL>
mois de	CRYXOD1
mois en	R:a^ALA
mois et	QV^M?L=
mois pour	DTJT^M:
mois sur	dQEJCK?
mois à	S8dGQI<
mois ⏎	-Qg?;GN
moitié	eSG<7Y0
mokoena	aK<LT6F
molestia	H?ATUJZ
molestia .	K@BUVKV
moment .	=PRSN?U
mon	I>GD9Gn
mon compte	a8V;LG<
mon jan	U8EB@;e
monat	IT]BE/K
monat .	J:XY>5[
monat nach	g?>EOL>
monat vorher	E7^IBEN
monat zum	RI[MVN=
monat ⏎	;8]VZJB
monate	DFuGIE#
monate .	Q5kNSF-
monate an	=RcIDDA
monate lang	LY@SVLA
monate vor	XMWL@M>
monate vorher	G0ZM^J%
monate wenn	CIkOHO;
monate ⏎	;SZHKW7
monaten	PRRXCJ:
monaten zum	QHaLGN8
monatlich	C9Md.:]
monatlich .	_CCG<L]
monatlich ¤	OFP^:JC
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
money on	iM>::8F
money order	nCD>J?=
money out	7IaEAB_
money to	W@Bb:A8
monique	N@XS=DS
monitor	XaOPG8)
monsieur nos	MAXK?NZ
mont	]=VFL?B
mont ⏎	]ATFM?:
montag	<MVC@Ea
montage	F-7-Ta]
montage .	6>C;<Lj
montage ⏎	2=B;[TX
montanari	KZLDXB?
montant	V.;aa;E
montant :	C@NZ^I8
montant de	bJGTDMB
montant dû	kNJC;NJ
montant sera	?HZWWN@
montant ttc	@EFDcIE
montant ¤	YACCV?4
montant ⏎	kABAFK7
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
month by	XB@ISIW
month commenc	H_LNMN@
month end	s2BW,<9
month for	AG/CMeO
month free	VP@EC_>
month from	W<bSLAG
month in	?HcGEHU
month instead	=TTWXK3
month is	]HTZML(
month notice	5b^HBH&
month of	JUe[A:)
month on	J=eG8]R
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE<
month the	TWHV7IF
month to	RXER<6V
month unles	K3]MHIW
month until	MUIG]D<
month ¤	oBP6AO.
month ⏎	FCeU8UO
month's	N2N*a:^
month's notice	E3MBaC^
monthly	PICCG1o
monthly charge	UMYNRM=
monthly direct	QGB@eE1
monthly payment	ZGBGK@Z
monthly premium	aL9>aG1
monthly rent	9aJLVMM
monthly ¤	:E_I?IX
monto	V57O[EI
monture	G5?NaZ<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	KKB>bCC
moor	[N8,Y7;
mora	vQ;9>H>
more	>aVQUE@
more .	La=6P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	U:_[>NI
more to	9W@RaI:
more year	CaWJCG=
moreno	K>PISM^
morgen	VUYZCB8
morn .	>VGXRKP
morning	h<H>:BO
moroso	eLEI>NC
mortgage	Ma7(a0I
mortgage company	EILChI1
mortgage ⏎	OaIE:BR
morvan	KDPSVQ9
moss	?-7XQT_
most	RYJW3GP
mostra	<AEGE<f
mot	KaV>G13
mot runs	DcEJDG@
mot test	NbAE@=/
mother	N5K>EWb
mother's	O8MJHaT
mother's name	L>NNLN^
motif	?<aMKXa
motivo	>AGXTD_
motivo :	J=H]7Ia
moto	bV:R?H7
motor	_J57JYR
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNGB8Ea
motor vehicle	<PKKaMY
motor ⏎	cP:=P=I
moulin	b7IP:5W
moulin ⏎	[COG?JX
mount	FFS@Kg1
move	2ZZ^5@W
move in	aOO>E:N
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
mr osei	Q@?Z8K^
mr p	LPC>YKS
mr r	DYL^QG9
mr rawcliffe	eJKA>Q@
mr s	UPFNWD6
mr t	_K?DN@P
mri	=>MEZLb
mrs	OKATaNB
mrs .	MLNGS<V
mrs a	MKG7aBP
mrs adeyemi	BLRIdL7
mrs b	]AM>REO
mrs d	V>AEQd9
mrs e	FLX>aL@
mrs f	>BRDaFQ
mrs hale	eFKD?6Z
mrs j	UYT=TT*
mrs m	cHMGELB
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	STRKNO>
mrs winifr	9aHTaC8
ms	Dd2FV9W
ms .	RPLS?SP
ms a	oHK>:J=
ms r	@@9LLLf
much	UM;FUQL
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
multa	aGA=TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	lQI8H7J
municipal de	bBBB;DX
municipale	JR?<Y@N
municipalidad	dY=?F=0
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ>
municipality	[HJ=RDN
municipality of	T9L@TG[
municipalité de	@^IIWKL
municipio	7F??CGi
museo	IZ2QK4W
museo della	O_FG?EL
museum	KeGL<<L
museum ⏎	;]AZ@EI
music	GNa<L8T
musica	8>W@ZXH
musikschule	aa@GN>'
musikschule ober	Z>YX<K?
musique	P:Y97B]
musique des	J>C=<Cb
muss	Y&jG@W<
muss am	dEBDQM=
muss bis	a:d==@9
muss ich	Z>ELEMT
muss uns	I;cME[:
musst	aEN;9BY
must	i[V2"SE
must be	qPG/2KI
must come	;fDMEJD
must end	@ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	WMZL:5J
must pay	REOVCa8
must reach	T:d;6@O
must receive	@JaGE[G
mutua	;WS8a;L
mutual	LaWNG;;
mutual bank	PG^<<DQ
mutual insurance	JdFC<L9
mutual ⏎	DcJ=YJ6
mutualité	@AHXaL=
mutuelle des	GaGLR@L
mutuelle ⏎	X@FYJJ>
mutuo	E<O;TH^
muy	aQLP,RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	cI[7B?5
muziekschool de	iOT::@9
mw	Oa0L0TR
mw .	Qa0?3TU
mwst	dCC/VH?
mwst %	oDC<8DD
mwst .	NPM<XNA
my	aVB">LS
my account	j=S79E?
my door	i@FFA@E
my last	?aFD?DU
más	h7SRBK;
más .	KIcDNIH
más iva	@XOMFNU
más tardar	e1Xa"=0
más tarde	W^IM5BN
máximo	RFYT8FR
máximo de	B@TYCJZ
mängel	BeOW?A:
märz	>MYFKMU
märz .	LOPWG@J
märz bis	F8IWTG[
märz uhr	D>IDYD_
märz und	@FaA=WP
märz ⏎	N0><1Zb
médecin	N>?H@W_
médiateur	F?]KIIZ
médiathèque	H=?=6?j
médical	?W<>FCa
médicaux	?bIBOIH
médico	M[L_:G2
ménage	g@SAIG<
ménage de	dFIECHD
même	WNf4J<A
même .	U]VF5I1
même durée	EKaONPI
mí	b9LFQJ<
mínima	C@HLPMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	R285UUW
möchten	CVg;6B2
möchten sie	-Ve@=C%
möglich	RQPF<FW
möglich .	^[6N4OJ
möglich bis	<6cD]Z;
música	>UTFQDP
mühlbach	WFJI@N[
müssen	6QTNR7X
müssen nicht	3;CW_I]
müssen sie	FL_6S:G
müssen wir	Za@E=IQ
müssten	di0BAI6
müssten wir	_]<FEK?
n	@gBMUDI
n .	B^ESSQ?
n :	L@KaBNV
n a	V8FZUD@
n b	]VJMJN?
n c	_6KQUJ=
n client	]EUY=C@
n de	HWJ;eC6
n g	L?F9]GU
n rue	_INB9KQ
n v	RQJa7U=
n º	AmF9M?H
n ⏎	KkQ7I>I
n'a	L_INFR@
n'a pas	Sc<H=UG
n'avez	DL1Pb>W
n'avez aucune	MD?XNK[
n'avez pas	nERC2H>
n'avez plus	@?JIfM=
n'avez rien	%X7PcA[
n'avon	aGH[5LC
n'en	M9cFGT9
n'est	Oc@L<;W
n'est pas	aZGO,@Q
n'est plus	O_SJBL;
n'y	EhFF;J8
n'y a	?iBF>J9
na	MIK^SE/
na de	VVL@OQD
na het	[8GL]LD
naam	adX0;6/
naam :	QgEIEH5
naam van	WZIGLK?
naar	Y(WREYH
naar een	aDEJXM<
naar het	WTO]=I8
naar ¤	<EdLGNI
nac	YaIG:FJ
nach	QS@7LWU
nach ablauf	X[EGCJ>
nach bekanntgabe	aA@ERL>
nach dem	TL=H-=c
nach den	7MaCLIY
nach der	:5TOSBb
nach rechnungsdatum	aNOMBOL
nachforderung	XRALTJ7
nachkontrolle	XESWHM@
nacho	L_6DYJS
nachricht	?;nG<L;
nacht	IWENVX0
nacht ⏎	QUCR5[=
nachtvissen	9i?@:G?
nachzahlung	Z78d64-
nachzahlung ¤	V=<ZE8;
nacimiento	;XLDVHM
nacional	?aH?@EK
nada	"@ZSwEA
nada .	>GG]aOJ
nada :	23l:bD6
nadat	gEKLBNF
nadat deze	cJILENJ
nadia	DY;7a7V
nadia ⏎	dI>EWL=
nadie	RXV:IGI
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
name .	Re6CSV3
name :	*_@GHGa
name and	a<B?9Ae
name for	;=JDGaa
name in	8PG>>Fh
name is	Si8JCD>
name of	V<J@YEZ
name on	aPN=9QJ
named insur	?[GaKK;
namelijk	AcJLHJ>
namen	^@BTSHB
namen het	Y@RMCNT
namur	OSQ6X@I
namur le	WA>G^MD
namur ⏎	PLO7ZAM
nandakumar	RTJ]6@A
nandakumar ⏎	UUK^7A6
nant	TELYRH<
napoli	COCDIIa
nashik	==GaSDT
nashik ⏎	>@JaUHH
nata il	YWGPIG3
national	F[=O5GW
national insurance	>GI_ELY
nato	PSA;5D^
nato il	PSA;5D^
natural	rQFJ*A?
nature	]=IY8IV
nc	aAH_9JD
nct	PcQIEF:
nd	^F>S:MH
nd february	N=QW:SQ
nd half	cFJ?RD=
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bCLGGEM
nd payment	YLMLTI4
ne	MYF9UFU
ne le	ZK[A=IJ
ne pas	6@XVhIE
ne pourra	Xa@DBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	CI<;_KX
ne seront	Fb@KZL9
ne sont	aVCHMG/
ne souhaitez	F;iNKBD
ne vaut	hWHI8LD
ne vous	1N8UhRO
near	E-9O23r
near you	:0>599r
nearly	5hUF(Y8
nearly over	@eWJG??
nebenkosten	[A5X<IW
nebst	bEFZ=J7
necesitamo	OVM[C?:
nederland	VXVT3GK
nederlandse	R[?JDJS
nee	waA6%?4
need	@HLJ^SO
need .	'70[_aQ
need a	OF[LAaA
need by	UGBAW?V
need days	O:dMHKC
need do	3E[UKIX
need it	i<M8GBM
need not	7DBQd?R
need the	YNV>7YG
need this	JTI><Ga
need to	1RPOc)W
need your	MKS31[U
need ⏎	Fa=Y<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	UUD@5:^
neem een	UaHMHK=
neem uw	DBUK@Ha
neemt	a9=BaK9
neft	=JMcFKC
negozio	Qc8W>Q<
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
nemen	L8aS_=1
nemmeno	Ih;J@J@
neo	hF<H/7N
neo ⏎	bVBQ>@7
nerea	aa@@;II
nergen	HF5B?gS
neri	JVBc;A7
neri ⏎	JEHd;B;
nessun	9RB8iW4
nessuna	@QHIXaF
nessuno	?1[@QCa
net	[(<~;1)
net days	k=K1@F7
net pay	6EKi9FF
net payé	?JLR=Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	F?CTXAQ
net ⏎	e<Bc;>*
nether	eBP<=HO
netj	>RLZCJ[
neto	I=Qk0<8
nett	PLL^WK<
netto	M(:|"-I
netto .	IJRD?Ka
netto in	;CJKDH_
netto ¤	8ACr1@3
netto ⏎	K.3xB=&
nettoyage	b=MD7FM
network	5VW<QZI
neu	HYNWC^4
neue	6XL.LJa
neue jahr	bKUEBG7
neuen	=b_KC70
neuer	ARI@a;W
neuer kontostand	BECF@Jc
neuer saldo	M?E5VBW
neuf	ROE;^DB
neuter	]KFD:IU
neve	H8ZB<B_
never	X@IO8Ta
never ask	@CNd@CW
new	DMLAHcU
new addres	I=ZKVJX
new agreement	EjGMLN9
new amount	.:B^a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]HK]K0
new charg	OJJJZM<
new customer	A8RCAj:
new deal	Ll<;79E
new one	NYWEE;I
new ones	8g@H59S
new payment	a@W>ILE
new plan	C^NKWK;
new price	EA[C[=K
new purchas	gMLL9OI
new rate	K7]k1=9
new season	HaSF@Q<
new year	HA^3?gD
news	J7DgP:W
news !	3UCZXa2
news from	HTFVC6W
newsletter	=C^QBZI
next	JLY<HCa
next .	Ma;JQLD
next bill	TU?LS@3
next check	<XF?UER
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
next premium	^:AWQN>
next season	:<ZJ^>Y
next service	.a85H?R
next term	FaPC8EI
next test	AmEHFE1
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
nicht !	@MUIZI=
nicht .	'R39h9q
nicht ?	Q9ST@VL
nicht ab	M=VC@A[
nicht an	b<FIaM;
nicht auf	[XWC>M>
nicht bis	o)a=,F"
nicht drei	ZEaMEN5
nicht ein	SQ@USI=
nicht eingegangen	iEKM;NJ
nicht gezahlt	YF<LYNG
nicht kündigen	ISdJIF5
nicht mehr	+aU>e@C
nicht mit	U8IGOZU
nicht möglich	bAOF;[B
nicht nötig	R]4L8JW
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNLOB
nicht tun	3AS[KE[
nicht von	OnU<*?"
nicht vor	Y38X-Ca
nicht zu	-EOAeDZ
nicht übertragbar	>j=BAA<
nido	b;A;R<;
niemand	K67eGCV
niente	2NVaXTA
niente .	00TZO]O
niet .	L^;J1Aa
niet ?	0FdaB8F
niet af	Pl0I=JE
niet betaald	y168'IM
niet binnen	bCEGFJD
niet dan	eON<-CQ
niet door	Jb4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	ZWFU;KG
niet meer	>c72k?A
niet naar	KEFcKK8
niet nodig	0WBVWCT
niet ontvangen	hJKI:L=
niet op	eT6MKIO
niet opnieuw	L]XC7IF
niet over	6GS?bMV
niet te	">?Ve:i
niet thui	@==9;Ek
niet van	a@BHO[<
niet vanzelf	ZeBE<J>
niet verlengd	<m2HaH1
niet verlengen	>8aIPHW
niet voldaan	fELG>KB
niet voor	IaIBUG?
niet vóór	^<_3B=E
nieuw	3b>S@S]
nieuwe	=RZCX3N
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@B;d
nieuwsbrief	<RTLFHY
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
nil ⏎	/MGWu:+
nimmt	a6aCF>P
nine	ATG?TA]
nine month	>QUZKIE
ninety	aE^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJT
ninguna de	F=fMLOE
ningún	2h.NSBZ
nino	TOMN;6W
nino ⏎	UNQT@=K
niño	8OG?aWQ
nl	>@IQ_QQ
no .	C]DRS=T
no :	LEUNJ;Z
no abona	RD<=dE?
no action	.>>[aBW
no card	]b2F6V3
no cash	b_G:3Q5
no change	GbF<@R@
no charge	?;IY(Zd
no claim	S?8<XAb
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
no hard	:<mGUE9
no hay	BYL?cGG
no haya	ZKWGKG;
no hemo	f9KF8KZ
no hurry	aCIY@I9
no interest	VWJB<[A
no join	:<?HDk;
no la	>^RPWH7
no later	a2lV(>;
no le	8DF[iC5
no lo	DTacPB%
no longer	FcEKc3-
no me	cUPE=E:
no money	a3DZ-WW
no more	TX46a;)
no más	c>IM7AQ
no need	0J@_Y?V
no new	9HLf;CL
no nos	SIj;8E/
no notice	4_PJaJ7
no obligation	63I>:bZ
no paga	kF@C7FU
no payment	FA<6aPZ
no podremo	>MD:=>e
no podrá	pD;G6K9
no problem	::S@[]P
no puede	S3DT@G^
no quier	<A^JG^F
no recibimo	SBRB9Ha
no refund	N^R4Z;B
no renovación	E7fLIJJ
no reply	H=cWOJD
no responda	9WTZFI@
no school	;;II@?j
no se	Hj.^Q<C
no si	T1aEVH<
no signature	P]NGXH:
no te	>AP5VYV
no tenemo	Y_BE?IB
no tien	<8VaUCR
no tiene	M.6hQDS
no volveremo	bIHKAMH
no ⏎	P^CYP<1
nobody	;PJQ^RH
nobody has	4]WIDJR
nobody will	:a?ZWA:
noch	e_@4D9I
noch .	aBCVDM:
noch bis	*iD,aJA
noch einmal	fPO<<IC
noch immer	W>>B8J]
noch nicht	a8T;/DW
noch offen	T@D;YH8
noch zu	iJJB=KD
noch ¤	_4=NQ65
nodig	;a;LI=Z
nodig .	ANJRT?V
nog	tS=>L83
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJWF:
nog niet	~J8:"C.
nog open	]AL=TB8
nog steed	XZLMGM>
nog te	V:N6SFN
nog tot	S<WAQDX
nog zes	V_7L>HV
nog ¤	j<;QDE7
nog één	a=<N]NL
noi	<;ZWTHa
noi !	T@JIYHE
noi .	F9C]VJS
noir	GP[YQD?
noleggio	MCT7V:W
nom	VeQ:0I@
nom de	eIYB:EE
nom ⏎	T]RMKN@
nombre	j]C2":T
nombre de	[XE<4D]
nominat	AJMb?LK
nomination	@I>FEAh
nominee	?_IDDMQ
non	VTIPON:
non c'è	J7c]CF7
non ci	84dQMPU
non desidera	Y;OLXME
non deve	&,S_XVU
non devi	<6>aaX@
non ha	Pa?D<MY
non la	FRcI;EB
non le	M[@G>^A
non lo	ZEYGRE;
non occorre	<>QUaJ@
non oltre	k?QK=D8
non paga	U?C?4Za
non payment	XQ7H;Ma
non più	P?RKZKB
non può	ZFLH:LX
non refundable	Y9VDWJJ
non risulta	nDJH5MG
non sarà	QF<PR@W
non serve	<a5bBDA
non si	Op'ZM=@
non sono	CYPATS?
non ti	<NaC?W<
non viene	X>^LFMF
non è	oG<F37X
none of	hUWE3L8
none ⏎	1ZJQLYN
nonna	.dU:2=W
nonostante	hJII?NH
nooit	QaMJDA?
noon	JMW"-Xa
noon .	8]K?7XR
noon on	JPa4IaD
noon ⏎	[>K@<QU
noor ⏎	_D?LWJF
noord	ILEaJ:L
noord ⏎	KRIbPB3
nor	^?9<ZGG
nord	JYKV:?P
nordlicht	@_@T<BZ
nordlicht versicherung	DWBD:K^
nordwest	P<E9XGa
noreen	aY8W33K
noreen mulhearne	Z_KA>F9
noreen ⏎	UN=_:9I
normal	>3FFNOo
normal .	KSG?MC^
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
nos lo	Oa>CWL=
nostra	JMCW4Ia
nostre	KPDKaLD
nostri	WS]JAL?
nostro	eLC3RD>
not	[OIGJ^?
not .	g9JA9MT
not a	%OBWWLf
not affect	BIDKFLa
not an	BQKK?aC
not attend	R>I?SDY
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
not later	WS=O2WG
not less	J?lNHM9
not make	6<LVUKa
not need	;a1SX<J
not on	JY>EART
not paid	w6:O*9,
not pay	1D>?xC@
not reach	n;GP;L>
not receiv	oKKG6EH
not renew	Dw'ITA%
not requir	W=JH_H=
not return	lFLBHB4
not send	9@FQmFK
not settl	XLLJUJ?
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
nota	W=>i>6F
nota .	e=UF:LB
nota de	LCBZUB:
nota di	+CCoHH=
notaire	d@=O4OJ
notaire ⏎	VCER<SP
notarial	Q>L>_AG
notariskantoor	RCD9FZ[
notary	4OIX@Ta
notary public	@THKIGZ
notdienst	B[R^@L6
note	BXULT0N
note .	]7Z6;Ha
note :	L@WJAWY
note cn	9EL_XIA
note d'honorair	S5A?XIP
note de	@?E^IF[
note ⏎	FW?aFBM
noth	"GJB~Dc
noth .	%QN>cUT
noth and	AYbAJ;?
noth else	8P[FeH3
noth for	'.>9o^S
noth further	F:J<cKW
noth has	^XS]3@4
noth is	(AVJ^Cg
noth left	?8LCLJj
noth more	7Z:NcJ8
noth owing	4EM>aJY
noth to	"9ILkDe
noth we	?XWWKM<
noth will	6a6G^EK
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
notice for	h/7BIJ_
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
notre	WZ2"k:?
notre compte	^JF8TKE
notre faveur	^DB/YI8
notre rappel	CFFDeLC
notte	^EOC<JT
nous	ZKUIL2Q
nous .	?GKDcCO
nous a	bAI=IEJ
nous accuson	BCPEcN?
nous au	C4nGDML
nous avant	9>]CA>a
nous avon	BS1TLCa
nous devez	=JIKSN]
nous est	9RO@eK?
nous faire	cFD;2HX
nous l'écrire	A=kLFNE
nous la	HDMV_A8
nous le	L]P_2O-
nous n'avon	aGH[5LC
nous ne	E]L2S>W
nous parvenir	U6d>8RL
nous régler	gMEGDKI
nous somm	N:WD]=P
nous vous	FTCq07H
nouveau	>OGXSAZ
nouveau solde	@FLY1Jd
nouvel	S:JE?Gd
nouvell	4OiHNE5
nouvell de	<KiLDH8
nouvelle	2QXK8bN
nov	c<&HNGU
nov .	X=9UIQN
nov :	cHL6NA;
nov and	]M>OOG4
nov to	U;JH=aG
nov ¤	k7G?T7%
nov ⏎	EK8KOSX
novanta	@EXKDNZ
novanta giorni	@EXKDNZ
novedad	7X^KFJC
november	hK5b>B?
november .	?U.]VX@
november :	V5G]L?L
november and	P7F]J4Z
november at	@:DHIVd
november en	aC@JXNB
november haben	f=DQ:A1
november is	bMKDSC5
november ist	V??W4Ka
november to	BVLa@D@
november und	f?9C<L[
november ¤	pAI.>UA
november ⏎	RbM=J4M
novembre	d4>PS?>
novembre :	IIS>^KD
novembre au	]KXJ@MF
novembre e	WD=CWKT
novembre et	NFH=NJa
novembre ¤	X@OSI>9
novembre ⏎	[=Q_D@7
novena	?@SLDIa
noventa	P>_MELQ
noventa días	PBbNIO>
noviembre	kJ4KP@C
noviembre .	[@G??I[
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
noé	]]TB9E6
nr	NgKS;C<
nr .	MfLR=C>
nr :	LaOXFM:
ns	:[V^PH<
ns .	?HV[VNH
nsw	SWNDRJ<
nsw ⏎	IZPFUK=
nu	QWR1<PR
nu ¤	IJFE=Gc
nudge	ZVEC?FO
nuestra	QJGXI@R
nuestra consideración	SUKY=M=
nuestra oficina	M3Na6EX
nuestro	_Ua1%=Q
nuestro :	TPOJ>OV
nueva	SUT3JJM
nuevo	?DZA^LN
nuit	V<U@H<^
nulla	"VHUqXE
nulla .	7S:OW]Y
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
numeri	W6b><=I
numero	NMP3NMT
numero del	@NVHCKT
numero verde	B4R=KV_
nummer	Ge<KI=P
nummer ⏎	=SGEYHX
nummerplaat	[^@C7H?
numéro	;Nb9>?_
numéro du	IVTF>FT
nun	_:BQaB5
nunca	F><WeJ>
nuoto	:RB<cGS
nuova	2n:PWA/
nuove	L8eFNI;
nuovi	85WDaH]
nur	<XH'Fu<
nur auf	GdBJBHD
nur bis	6LO@1bI
nur die	c[>L<LD
nur für	278Okd7
nur mit	R=YKBCa
nur noch	6jG?=T7
nur zum	]AYNCN@
nur ¤	K:?>AeC
nuria	hZE8H</
nurs	hjE<&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	CZ:3a7M
nursery ⏎	=Q>5]>_
nuts	[EK>;[K
nutzungsrecht	LTC@WIM
nutzungsrecht an	5PHE[LQ
nwosu	XDD:TOV
nwosu ⏎	VGD;VAa
nº	5aLCH@^
nº ⏎	@UPMSDT
nächste	<YbL80R
nächste abbuchung	CFeNEMF
nächste hu	U[=?;HJ
nächste wartung	=gRB:I:
nächsten	(Ch^AEV
nächster	b=TA<CO
nächte	>A>Ub>S
nämlich	da8D>K7
né	X[C8*>V
né le	aSD>2EQ
néant	6BJAgLV
nómina	4?B^eCG
nómina ⏎	EDMaFJO
nötig	Ec2V4FT
nötig .	Ec2V4FT
número	9UKK+da
número de	^GXD<MU
o	wPR;)FC
o .	aHCHF@Y
o b	E7KHGKe
o con	iT>G>KC
o en	uV?4,G2
o pec	C:iMDMB
o por	fQP;1FJ
o v	hIAJAKJ
oak	m4T=#Fi
oake	QUL]GL>
ob	EBW;:Aa
ober	YTXT7I;
obermoser ⏎	[[6>KDK
oberwiesach	FG>JSMb
objection	kSH@;E2
objekt	O;<>_GN
objekt :	JDBEcI:
objet	@QQ@aBT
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
ochoa :	eIMD;I;
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYRH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>a
october to	GWEWX=F
october ⏎	>a:B0=W
octobre	dCK[;NB
octobre .	T@WGVX>
oder	vJU)"7Q
odette	HOF9e;7
odile	XNF>VAF
odile ⏎	LLD@XHT
oduya	<YQYBBV
oduya ⏎	7fW]GH7
of %	VRZR(QE
of .	VORTD8I
of :	OcEUW>-
of a	VU^J:LA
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
of cover	,tU:>D)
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
of india	C<ISTLa
of insurance	InCA?G3
of interest	5a[6=GZ
of invoice	cBSI3EV
of issue	9]Q>HHa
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
of november	CSEaT;L
of october	SFWL@JY
of one	U=UA4g4
of op	aXGR6G7
of order	?BKBZG_
of our	=AUU@ZY
of payment	CJOUe<@
of port	MBHOaGJ
of premium	UaID?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	>;:@KJi
of revenue	ETK^aI/
of rs	_C;Sa.0
of s	[ROX8@@
of secondary	T7F@><a
of service	T8RCPIX
of shar	a?GU<C>
of six	ONPGR[8
of social	>OLf;J;
of st	V:I6]8A
of stay	HiKLJB6
of ten	B7VG^a>
of term	?]_GHDB
of that	_RVSRI+
of them	^CY8KHP
of these	CdOVIA4
of this	LKE+MW]
of twelve	?RaaGD<
of u	H9lLHM:
of up	JON;MM[
of us	R'lbA1F
of use	8HPD@Ac
of via	a7]HAX<
of which	aXU=CGG
of work	aGK.K;T
of year	;UF?XFW
of you	aD]M.7Y
of your	D=JRhJN
of ¤	l2C=Le>
of ⏎	UQ=B=Qa
oferta	FJBGKbD
off	=CT/T{>
off %	fKVO=KH
off a	9N?6Cm4
off and	Ic4GO>G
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
offen	rB6AE;H
offen .	YS<QI=N
offen :	kGE@:K=
offen sind	fK>GDMD
offen ⏎	^FHBKI9
offence	_aHIF?C
offence .	MeGKDCD
offence :	jGIIEK=
offener	IVKBaI9
offer	G>/KAtG
offer .	=OGYF^9
offer of	I5ISD?h
offer to	hK54I-S
offer you	X^A<=9U
offert	,R@HPm<
offert .	I?CDPaM
offerta	HW7OF^<
offerte	"K51HwP
office	RFOZQ0R
office .	NiA<<:Q
office by	ZK_0I0K
office clos	a<QAPEL
office is	a@RRCBG
office notarial	OFDAaA?
office of	RJEXN>N
office on	7:J^]EJ
office or	gEMH=KD
office visit	YGO^>O;
office ⏎	QL=KQFW
officer	;,MHHka
official	6LH>aXU
offline	aa:MRL@
offre	=BU;Qi2
oficial	P;AQZGF
oficina	F[@S-=a
oficina de	LVAR8ET
oficina o	aTP>@J9
often	R?aAZG=
og	Q97_CHZ
og link	Q=9WJI]
oggetto :	HWRMTO5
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
ohne unterschrift	R@XJMLU
ohne weitere	oF@J7LH
oil	>6BNaOQ
ojo	LTIE_L?
ok	S7CaNHH
okafor	DMH+Z7a
okafor ⏎	?OF5b=S
okonjo	8ZAJaBG
okonjo ⏎	>dGNLE=
okoro	J]FC=@P
oktober	LM<[TIJ
oktober .	M_ADUI;
oktober ¤	RDH@]MC
oktober ⏎	NZCB]C@
ola	QIIB=Gc
olave's	J<I>XDa
old	>U:WEHa
old .	HQ^LKU9
old card	L.HGAGp
old one	8=IbP:_
older	;_NFE:R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JVOHW
olive	S@?ZX>F
oliver	8@JZ9Gh
olmedo	_AHN@GQ
olmo	GO7XF=a
olmo ⏎	T<CZC@U
oltmann	CaYCTJ8
oltre	p9UG@C.
oltre il	_B[NGF;
oluwaseun	Q4><YL_
om	C3e6??h
om de	S9P?cI0
om op	4>h>PF5
om u	W9ZR4AL
om uur	PRBJ)9a
oma	H.5W4:j
omaggio	JCPXVH?
omar	Ya7VDF@
ombudsman	X8R_PI4
omdat	E^D>NWR
omschrijv	CNUU^I:
on .	FNHKfAD
on :	4KKR^KV
on a	J[UBQ?M
on account	g?FB@>W
on after	S[QBQ?5
on all	:;LNBh>
on an	P^VLJM=
on and	P?NR<5c
on any	EXJCCa@
on anyth	R5CW;XU
on apr	8SM^QKK
on april	.]IcEIK
on as	]63UaFJ
on at	G@OHVQ^
on august	-]9VTDV
on by	F6SIUA_
on continue	R?aIFEB
on dec	IH7Na%S
on december	M/F__(T
on est	W?HVAHP
on feb	HXC6MPT
on february	KeGAM6R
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
on n'a	c[I?8C>
on nd	EaQKML?
on ne	O[EC;FY
on new	Ya@JJT9
on nov	LJ9ZMGS
on november	UL>bBDB
on october	URIM>9X
on or	U;Vi9>M
on order	JHLDGa@
on our	WPB-YSI
on repart	H3oMJMB
on sale	ZXE33c7
on sat	H1Tc63U
on saturday	::fd)NL
on sept	ON8D[FW
on september	QQa=3=T
on st	NM]XX;(
on sunday	d7O:2J]
on th	7[^_XE>
on that	L[XX@B6
on the	bNBDR9T
on this	8i46V:6
on thur	LAL9MGc
on thursday	Q9XUO1Y
on time	eCJG7FY
on to	E_IQ^:.
on top	_?Ra8M:
on tuesday	RAOa=7X
on until	HJWDdI6
on us	',DFTz0
on vous	TRQX>QB
on with	a9;C7Ef
on you	fCOD;DN
on your	Rg1YIA3
on ¤	Q5gFVE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aZhII<-
once .	2NOgLDI
once ?	gGIIIOC
once a	OT>=XDP
once it	hXF9>C9
once the	OZ]D+ZA
onder	d:a?KG6
onder vermeld	fIKB>JE
onderhoud	PSU@5AX
onderlinge	]_O94?P
one	^VQ/@b9
one .	CGXIa>S
one :	HY@DBD]
one ?	DC3@:Df
one and	HcF=C^5
one by	^>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	JOII]O<
one from	=aUCRDD
one go	bFLBQH>
one half	UUSKJR=
one in	geQB3D-
one is	LVA]<>D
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
online at	RdKJEL>
online by	]1S::XQ
online from	MBL_HV:
online or	Tj@<1@L
online ⏎	FEEc>CV
onlinebank	=EMB?Gg
only	;S@.:zN
only .	S8T(>hV
only if	YJH?W<R
only need	4EH<>hZ
only the	M9HC[Ha
only until	=aDHFUG
only ¤	;DI7Dq2
only ⏎	?P;7RQZ
ons	HOSIM:X
ons .	WNV@8FZ
ons binnen	^>TS4Z=
ons dan	PaMTDJ;
ons een	A9VHbKA
ons genoegen	aGZI?JB
ons kantoor	aEKL=MU
ons niet	JAW[IL@
ons weten	@<aHGKO
ons ¤	ZFJa:H?
ont	LJUT+P^
ont été	R=NT3Ea
ontario	UaJT@E9
ontvangen	<K4Sj?O
ontvangen .	OY5;aFA
ontvangen dit	nIK95LC
ontvangen op	A;N1hEP
ontvangen van	7EK?kF=
ontvangen wij	@SYB?IS
ontvangen ¤	<JHlEEG
ontvangen ⏎	RK=Y77U
ontvangt	C3QrAC3
ontvangt dit	7JKgFMH
ontvangt ¤	<JEg?IG
ontvingen	T8F?YB8
onze	cHQ08XS
onze monteur	D?WLCJ[
onze reken	wBC.<F;
ook	aYROBJ+
ook .	QbBI6DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	TVHQ2OQ
oost ⏎	ZT:S5QC
op	7HCTY6i
op .	?IM;hJD
op :	B?TTNYM
op ?	D^E[GL;
op april	HCaX?CQ
op de	DMS0a2T
op december	8O07a6j
op dinsdag	@VQJRBX
op donderdag	N;ME<Hb
op een	6=NaTYO
op en	U_AA<HS
op februari	KbOIO@@
op januari	DK?SZ9[
op je	C9TO^E:
op juli	:F]_=JP
op juni	CMRI?IX
op maandag	U?SIAYG
op maart	A]OU;MN
op mei	NO]LAJ@
op met	O[=HULT
op november	aCCIRLH
op oktober	M<I?XI[
op ons	APSB<G]
op onze	kG='=TV
op proef	E]NKHI=
op reken	TCI^A?A
op te	JCfB6E6
op tijd	ae5<YC:
op uw	#VRwN8"
op voorhand	?PcLFL=
op vrijdag	YYOS7F>
op vóór	?MYB>E]
op woensdag	HOM>>Ea
op zaterdag	6@MUEWa
op zondag	:GXNXNT
op ¤	BN>[ZB9
op ⏎	RDPIR2L
opa	8^<BB=Z
opdracht	Z6Q@V?:
open	^DQ74ZT
open .	oLT?:>/
open :	P?6LVFa
open again	PQS@6=]
open at	:=EKYFa
open balance	@QD:><k
open day	TVa@D:E
open for	cU?H;EJ
open on	JCV;NTQ
open the	Te;D:W.
open to	ZLJLGY=
open ¤	kEK?=D@
open ⏎	lL[?2KE
openstaand	'GI?rH]
openstaand ¤	9MMGiLL
operation	VWOA<BT
operative	HLBV[@I
operative ⏎	PDG^AF@
opgehaald	[7F74<a
opgemaakt	@QFHTRV
opgemaakt op	O@BOCA[
opgezegd	S,RGbC2
ophalen	>VGVK?R
ophalen .	@aGNJOE
ophalen kan	9IM[;CS
opnieuw	RUf6'?G
oponerse	KBaOKOK
oponerse a	BBeOLOK
opposer	R7nNDM:
oppure	mW8K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	BLDa<G^
optician	8SN6bMN
optik	58OHaZE
option	YEMWMX;
optional	@AICYaL
optique	PN@STI:
opvang	YBB@UFC
opzeg	7MbJTM=
opzegg	;Ca;bF>
opzeggen	VLb@@B#
opzeggen :	?XOLCLF
opzeggen doet	P@_OGOI
opzeggen kan	Z"fE<G8
opzegt	G2QDLE_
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
or at	U_E:NS0
or bank	^KNW?MC
or before	mDUi"/&
or by	W1S^4;R
or call	PaXF=A@
or cancel	UaUDOD7
or card	b3>?3UW
or cash	eEJJ?BF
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
or we	bTE?;<S
or write	JAcKJLG
or you	IXJL[L3
or you'll	<gUD<?5
or your	fYU2&]'
or ¤	V:@WE_4
or ⏎	aAIJCJI
ora	O@NGG]V
orario	AC[<2?e
orchard	N==,RYV
orde	WX=>:4S
orden	OY@JKFP
order	<-9c[k=
order .	7:HJY^W
order :	JWZaI3=
order a	PhC<8S5
order by	2X>4@m<
order date	X>F4_;I
order for	FJK>c>=
order from	>>JaDY@
order of	8EJaXEI
order on	P=I4Z>^
order or	eINM?LH
order plac	:DAf4_4
order that	a?H77D]
order to	<CJZb>E
order total	VCM8R<W
order ¤	VJN;MTD
order ⏎	T1AaT2E
ordinaria	O9JL_DJ
ordinary	O/Gi0US
ordine	B0QhL=B
ordnungsamt	KOC9a>O
ordnungsamt ⏎	[GIEPE8
ordre	R:G7d?<
ordur	dMJKDNJ
ore	FU3M:+n
ore .	?YRCRGO
ore :	ERGM2Bb
ore del	>fCG;KW
ore ⏎	GR+A,/i
oreste	LBK9Ya@
original	GLB5f5O
original ⏎	ILRI_L:
orla	KMUa5MS
orme	F=TT[GV
ornella	PJaBTB@
oro	GXOC[C=
oro ⏎	NXODTD?
ort	=>HZ?Aa
ortega	6MAYTGa
orthodontic	_=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	[EP[;M=
orto	>MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	^>JFOJJ
ostheim	R;E[=>:
ostheim ⏎	R;E[=>:
otal	Y_BQ;H>
other	kNO<CF?
other .	aPUF@G@
other half	g?HN?D=
other ¤	o4DKC4L
otherwise	p>v'"65
otherwise .	a7h@8D6
otherwise the	_AQ=9UP
otherwise we	?PZIKHX
otherwise we'll	V^XB;<6
otra	BFTKV=X
otro	8;}>;IG
otro año	>0wE;H5
otro seis	ALbMIG?
otter	a>FYO@Q
ottilie	O?I]CFQ
ottobre	N:GC[@Y
ou	~Pa,"DH
ou au	]SXIBL@
ou en	j=C?8EU
ou par	fTN92GL
ou virement	xGA:2ID
oud	8L>AETf
oud papier	9@CFWY]
oude	UHB9LaR
ouder	ZAJ9N;U
ouder van	^:NEKEL
ouder ⏎	];YD;EK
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
our office	I[RYQH9
our property	aFZH8KQ
our ref	ZPK>ZIK
our solicitor	eFMDEKF
our standard	ElDED==
our team	W6Ea7BX
our term	d5_;/:a
our van	BAH[Fa<
our warehouse	<CKl4>?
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
out for	^G?]N@-
out in	7?I?VTm
out of	2K?>v5Z
out on	SOGNTH@
out or	>U[MFW?
out the	?2V8]Ff
out your	O<KVCDX
out ¤	MBMD8]V
out ⏎	V8>;R?]
outback	LYTG=JV
outdoor	JFJX<^@
outpatient	<;FJVKf
outside	b*;/@]U
outside the	V@FHIWV
outstand	Q%AcZR"
outstand .	ZFJDaM<
outstand :	9GN_SLG
outstand ¤	SIM>WDB
ouvert	[EPK3e*
ouvert le	<BEADl8
ouverte	[TA@:BV
ouverture de	R@DHRJY
ouvrabl	P;[KULE
oven	?a[V=O@
over .	?p>W@G7
over :	6NQg>I>
over and	I9BGHUb
over christma	aAU>:EW
over de	@8V_ZBB
over for	45a^a@0
over on	EgI5R?<
over op	CX=b>JH
over s	>>KQB_P
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>F<T
over to	^FY?K@L
over vóór	YCB^<FC
over ¤	K3E3_e4
over ⏎	;PICDUY
overdraft	XMWO1BQ
overdue	bHS5R;H
overeenkomst	B_[HIL8
overeenkomst wordt	CaLODOF
overleaf	eNVF8CI
overleaf .	aBKQBJX
overmaken	~75*;9+
overmaken ?	vA?::B:
overmaken uiterlijk	cMMICMJ
overmaken voor	fJGJAJJ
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
owe ⏎	PFK;PLZ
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
owner :	9dMUCDQ
owner name	EaLFWN=
owner of	JIK<_EQ
owner ⏎	_8O9UEV
oyelaran	RW>TSD@
oyelaran ⏎	NY@RUF@
où	TFYIFY@
p	KaKK=C_
p .	IW@MJ?Z
p a	PaP@MG@
p m	PAa;A8^
p o	_.<W3E[
p s	VIaO<G7
p ⏎	ANNJAKd
pa	G=?8dBZ
pa ⏎	6NLEaEZ
paar	<<=hAZ>
pacht	f5<7U;2
paciente	a4@3QDV
paciente :	]=C9MES
pack	SRH=JOQ
package	=]Q3_a-
paco	[2OTJ<J
padr	fBDAEFV
padrón	PAMH@La
pads	A>G=cAT
pads ¤	@DN>[H[
paga	M<,OZOa
paga a	]>IF<L_
paga entro	hJLB=G@
paga hasta	dMMHCLI
paga la	>@V@XL]
paga ⏎	BCEVaH8
pagabile	h5G;L@6
pagabile fino	m:@>6C:
pagada	0^MUa?D
pagado	?H3Ya8I
pagado con	AAH_XI<
pagado en	5VKMfD9
pagado ⏎	<OJFfMA
pagamenti	TcJ@CG?
pagamento	SF=[RAB
pagamento :	aI>MIS:
pagamento a	gGFH<FD
pagamento entro	k@KA6IC
pagamento ⏎	D7=2jCY
pagando	dBADBU@
pagano	O8aFRHC
pagar	}:.+M=7
pagar .	cGLKDIF
pagar :	KLKK>O]
pagar ante	aIJ?OF9
pagar en	nE<=FHB
pagar ¤	[?N8VB9
pagare	g*R@I:D
pagare .	WBKaCH6
pagare entro	qBU9<F5
pagare in	kKLL7ML
pagare ¤	UJK=SJG
pagare ⏎	U;F7UGC
pagarlo	mO;G9J@
pagará	5X]a681
pagata	Y)2-XAZ
pagata .	TCC?YLB
pagata ⏎	Y;EAJEZ
pagate	ZEJ]3K@
pagati	OJKbAB>
pagato	=NDJ^EV
pagato il	8KS=gJ@
pagato in	1USUdA6
pagato ¤	QWF8DE]
page	IHC,A<q
page .	aQJ@MIK
page of	PWHB?L[
page ⏎	UNJE=KY
paghi	wO7<)R7
pago	^2DWa>+
pago .	VQSCSE?
pago automático	6JWIhNC
pago con	]AOGOE<
pago de	RC=9dF8
pago domiciliación	:B_K[KF
pago en	KCDbCME
pago ⏎	NU@7[G=
pagopa	eJ;8LE0
pague	i5//[G&
pague en	WGHHUT>
pagó	TGKGZK=
paid	O<AZq0A
paid .	S;NIL?Y
paid :	aRKGOJ8
paid at	]8H6Z@5
paid by	T97GjE8
paid cash	<GOCiNH
paid december	jGJM<H5
paid for	ULHBV2T
paid in	ND:POGT
paid into	ACJi<L@
paid it	WXKNNK<
paid january	/dHZbD1
paid no	hIJGCME
paid on	G%IgY9M
paid online	^GL[FJ8
paid out	J?Yd8I@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OS
paid the	X9HAaG8
paid to	JCJYZA6
paid too	:LOb7MV
paid up	1bOFZ0D
paid with	%6Uar@2
paid within	QDVM8Da
paid you	Q<BYD>Q
paid ¤	U9GJE1d
paid ⏎	IO?TQ-V
paie	<=EfN=I
paie ⏎	CILbEM@
paiement	d3?RATA
paiement :	d9ENIA1
paiement en	dLNC<NL
paiement par	MEZF2G]
paiement prélèvement	6FFJjNH
paiement ⏎	H;Vf>@6
pain	>IQDCHe
paint	73INFeV
pair	2U@ULXM
pair of	BaKBRZ<
paix	ZKIMVM?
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
pane	ZBTCTD;
panel	JhWX9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	IGZb5FO
paolo	QT@Z5EB
papadaki	>WH<_BM
papel	a>U;39[
paper	LDT"VEa
paper .	LR[J;DQ
paperwork	AGcKLMS
papier	/,JOXTc
papier .	;:KYYXH
par .	<P=_]I:
par carte	iGIOFC7
par chèque	aT90QAR
par courrier	:KMU]EQ
par la	DMUC_4R
par le	W]H24<T
par lettre	P5lMOM7
par mois	@SaUFS4
par périod	S<aNGNI
par recommandé	IHcNEME
par téléphone	W8bIB=U
par virement	R7;g;AO
par vos	aIIF<LT
par votre	bRE;GH@
par écrit	H5bERGO
para	RPa.>XR
para cualquier	EJMDaOI
para el	fQBE>KF
para evitar	^8aA=B8
para la	=RV=UWL
para no	h:JC9GV
para pagar	iLLH?GE
para que	G<d>+Cb
para su	6MG9]H_
para ti	BdDNGLB
parade	O@EA>Qa
parado	X@GC?J^
paragraph	GCW_EI:
paramaribo	l8<?>EO
parc	H3Q7aOQ
parce	M;YCTU<
parcel	B&MPTPa
parcel ⏎	UKIUTF3
parcela	fQX<3BB
parcela :	fHMA8EM
parcella	m4GA@@@
parcella n	e6IFHGF
parcheggio	aDAIMH?
parent	a7CAW-Y
parent :	];CFYIH
parent and	bKNMKN?
parent de	C@TDeG<
parent even	O:IEF@a
parent of	X8X>VFO
parent ⏎	Z8Q=[:M
pargeter	O^UOCG:
pari	3ELR_9O
pari a	5MF^[C7
parish council	>SSJJMY
parish hall	FQQ@^Y:
parish of	TVDIW<2
park	<]I2hO@
park appeal	BMOKaNG
park charge	_>E8Y<1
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
parrocchia	T5GAXDS
parroquia	?VLA;A_
part	TATUE=W
part .	8VNEa<Q
part :	Y;=]<=J
part and	aaBF>?L
part nous	FaKHKNC
part of	V6R[:<V
part time	>SJg@G4
part until	QaKL?F:
part ¤	^CJ4PG<
part ⏎	JLMGH?c
parte	;PWPZ:F
parte il	C;cCYJ?
partenza	9NSVD;_
parti	IHZMR;R
participation	o99Q3:(
participation aux	WB>[@B=
partie	aFYZEA4
partir de	OAW<SRO
partire	?]PHCLO
partire dal	?]PHCLO
partner	LGRUF?W
partner ⏎	SNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	g2^0&LS
parvenu	=DECiMA
parviendra	H>BYVLW
parzelle	Wb;0?9A
parzelle ⏎	W@?C=F[
pas	]QAE@?a
pas .	KTCI(Ah
pas avant	A9fHBEX
pas besoin	[OVVBK:
pas de	afE3@M?
pas en	PLJN]O?
pas encore	mCOB5JC
pas le	^=QDIKC
pas les	eZ>EBE=
pas op	=;aKZMK
pas payer	"BH[oKV
pas reconduit	Fn5LFM=
pas tout	Cf=MHMI
pas une	MHTa>W?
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
pass is	6QYA0VU
pass on	GbHa=A8
pass to	ZaA:OW2
pass ⏎	;r=@77C
passa	hOJW'H:
passage	N?DMHNa
passano	B@aKDWN
passare	bJMA<LJ
passe	JaLKH2M
passe à	>Maa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	AeCHFFF
passer	o<K7>I/
passera	>9XGBF^
passerà	DWEAC;_
passez	c_FC3@5
passi	XOP@FU9
passo	W<HD[HD
passport	Pa>H?2Q
passport office	B>LE?Ki
passport ⏎	>gKJVK3
passt	LA]R;;T
passé ce	LIQO?SY
passé cette	V[W?2EF
passé le	M]B@GIU
past	MqDQ":F
past due	tQB:-DG
pasti	j;EDNE8
pat	B.]8SPb
patente	Vn58*C=
path	NAS>5>f
patience	:PUC>bW
patient	VA:<^<V
patient :	LY?2O<[
patient balance	mING9O7
patient name	>FOL:Og
patient ⏎	JEHVP@W
patientin	KLLE]M>
patio	O7UA;Za
patiënt	T7;Da@N
patiënt :	U=>IYDJ
patiëntenfactuur	eGKG>KJ
patrol	<[HCD;]
patron	ZHV?a@.
patron :	ZSHFOF=
patronato	EZ3>OE[
paul	<:E?I>i
pauline	Q[PPED9
pause	V3m<8<H
pavilion	HDKPFMb
paw	?[WHDG@
paws	WSJ3a<:
pay	a<>[MY6
pay .	5[8VU3Y
pay :	h@J?HBI
pay a	?X]JTJ=
pay advice	FJMaHL;
pay at	y:F6IR%
pay before	LO<2Lf-
pay by	~8B'R="
pay date	4AI_7EW
pay for	5[G=+bT
pay in	X:CR5XV
pay it	a;CSJ?H
pay monthly	aLKBARK
pay no	^IME?XA
pay noth	LDKD;d8
pay on	[,PFW:Q
pay online	~8H7,A6
pay or	bLMIELF
pay period	>FKiFL5
pay r	@BLbZE7
pay slip	?MOe?LH
pay the	HT;RaX7
pay this	bFJ<IEC
pay to	D@Kc2?X
pay until	6>HVWaI
pay us	]DKQ<MW
pay within	Y2EQJ<V
pay you	"MEq^]K
pay your	:nA9>>8
pay ¤	b5LOLHH
pay ⏎	1.NdaVF
payabl	;GWMJXa
payable	MFBrI3=
payable .	:DOUeBJ
payable :	aVMR=NF
payable at	SDKA]F7
payable au	sCD,FJ=
payable by	BQB&k8W
payable en	wDI56H/
payable in	f[NH'@B
payable jusqu'au	a@E;ME=
payable le	VQC8TD>
payable on	SOBU"OZ
payable to	%6H~,=T
payable within	PGaVFL;
payable ¤	XaH7OD1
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
payer au	_HI2OL:
payer avant	GDB5b;V
payer eur	kDG:DE=
payer le	?LL=fKB
payer pour	pHJ;5JB
payer ¤	X?CNLE=
payer ⏎	O6?QaBG
payez	];L5Ba5
payg	DJMK;Ja
paying	OV8AWV@
paying the	aRL6IC@
payment	_,7cbH/
payment .	Q:<He:N
payment :	P>ESb8'
payment are	RQJX9DV
payment at	QHSa>L>
payment by	J]D4O;U
payment can	bGLa<M>
payment date	HDLo+@+
payment due	u/NU5A"
payment for	rRV08B-
payment in	aJMLFNO
payment is	2F?]ZbQ
payment january	E?IL]?Z
payment method	RW@FU>;
payment must	oKKF;LB
payment of	Q:1DTU]
payment on	k6DTMF)
payment plan	g==/SF/
payment receiv	R>F<cI2
payment schedule	T9CaICO
payment term	iJN@=HI
payment thank	iLH<,MT
payment to	@S@n<=4
payment was	T:@7aY=
payment will	.NEhWF1
payment would	BfJFE<A
payment ¤	U@<CX8U
payment ⏎	HPFaJ5L
paynow	K>K]V:6
payout	-=Ku096
paypal	*RWXm/'
paypal on	5^ITb:@
paypoint	|;E?)D<
payroll	?A:cP=R
pays	-REacQM
payslip	(NCu8<:
payslip ⏎	4>Ga:FQ
payé	ED/dX*N
payé en	4IN;hMa
payé ¤	CXOa;NI
payé ⏎	HDLJ_G;
payée	^_S7<I=
paz	NLR9WEP
paziente	BLB9f>P
pc	=b:@UT<
pcc	_XNKKL<
pcn	C>IGO_M
peak	4UcFO<J
pec	BUbGCS3
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	fYGA?9D
pechhulp	@aTJAKB
pedido	>9;l1<T
pedimo	WXKR5HO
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
penalti	X^IAOF5
penalty	hCB+ZED
penalty .	?TBF>_R
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F>:?:
penalty ¤	hBJ5FCI
penalty ⏎	bEKPC@K
pencill	[KM@;;X
pencill in	dQEFFBC
pendant les	8D]KCE_
pendant un	KUDCXY?
pendient	d@<^DG4
pendiente	Y6=,aA(
pendiente :	?JKEdKH
pendiente ¤	VGG;RJF
penhallow	=[B_@WR
peninsula	QOUTE>O
pennine	EQ?<aPN
penningmeester	e;KDFW8
penny	RaPDB9;
pensez	JcK?<EP
pensez à	TZ=BBGV
pensioen	BFHcCH>
pensioenfond	G7=X7@d
pensioenpremie	>?IVAIV
pensioenpremie ⏎	B@ITBJW
pension	%"0w8>n
pension .	WEHS=LS
pension del	?JHd@IA
pension fund	HBFiBE7
pension ¤	<IHh>D;
pension ⏎	(<Ea>@[
pensione	517^*7i
pensioner	L:F_QVC
pensionskasse	C7>i2>U
pensión	:/8dC:c
pensión ⏎	;?E^HJZ
people	DSY[3]C
people in	?<F?KcJ
per	I6]LQVR
per .	OR^GML>
per aangetekende	FBfNJOG
per altri	1UiC8A1
per brief	<8oNDMD
per chi	UU;BM^=
per child	[CaCUC:
per day	cRFA:HB
per e	PCbLEOF
per favore	WB^I;AU
per februari	B@TLXNX
per giorni	ZUSK@JH
per i	>[ECKRV
per il	d)KLN+U
per iscritto	SYVIBK7
per jaar	;UL>CB_
per januari	BREJN<a
per kwh	WcGC9X8
per la	L2Z.[=^
per lastschrift	78:7t@4
per maand	4NOVPHW
per mail	Y?MNZN?
per mesi	R>_KBUH
per month	R?YNBIY
per non	OCfB;A:
per person	>>VHJe>
per post	W?]EBKX
per posta	E@JEcNE
per share	EEHdCG?
per tutti	L@aKEN@
per un	7Zg@DS(
per week	<bG7;GW
per year	WcEBCI?
per ⏎	P:UZECZ
perché	gXI1J4/
perché il	a<OESF7
percibir	=@I[?GS
perde	BjFC4E8
perderá	Zh9E>K1
perdita	bCWH>LF
perdu	VBTGW@I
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
periode t	IAQc<GB
periode ⏎	N@UVQD>
periodo	V/aASCU
periodo :	?8KNOFc
periodo de	HDNJaNE
periodo di	WYSJCM<
periodo facturado	SLNJ7N[
periodo ¤	FFGHbOE
periodo ⏎	Z>LRFGT
permanencia	,[ZK@TT
permanent	P@;THWT
permanente	W<[F<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=D9
permesso di	Cp@GFF4
permi	5oC<9P;
permi de	Dl?@?T3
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
perrot	g@HD7LX
pers	PO;[2W1
pers nr	<WDa=B:
person	@XJ:KgG
person .	MUY?FUL
person discount	G@LCeH=
person ⏎	DaHGQDA
persona	0YM70Wb
personal	>^4?HWY
personal loan	GAG7a9a
personal ⏎	Ia7=5CZ
personalauswei	Al>KEG4
personale	BU>;T>a
personen	3dL60aJ
personen ⏎	IR?D;YW
personn	aOF=9SW
personnel	4UUP^GJ
pertanto	aJNNIOI
pervenire	YDcCBME
perçu	JL?h8F9
período	eE>X7EP
período de	RW5LUN]
pesa	O;Dc];1
peso	LP>UNAS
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
petit	@K]KVFN
petit rappel	aCYGFK@
petite	_MTF=EE
petrol	_KHVAF;
pets	La??HW>
peut	RWZFEL9
peut vous	AbKLCLF
peut être	YRVI:R?
peux	nABD=D<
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
photo id	QADZ7;a
photocard	?dFEVA4
photograph	FSCJF?]
photography	ZEH=CHZ
photography ⏎	ZEH=CHZ
physio	KQ<a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	XR87L)[
piano di	ZABC;J^
piano lesson	hBEAME:
piano ⏎	SD;9aCI
piave	M2:^RBG
piazza	7M:;69k
pick	9HIiMDM
pick a	:bLCCR:
pick up	C'ClG:a
pickle	IQB<_CT
pickup	8AYGaUJ
picture	R=CaIPO
pida	__EI=a9
pide	9TKIBaY
pie	@9>RU[N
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
pin	AN9LaWC
pin ⏎	EPLEaD?
pina	cRJEH=8
pine	BNDY4WW
pink	]UDMB@I
pins	L^MTMK?
pintura	L8N7M_L
piotr	FaA?MGU
pipe	M/?OO4k
piscina	4dP=[C?
piscine	9aEASBT
piso	gM@LK@6
piso .	f=LO5H9
piso º	WKNLRG?
pitch	YXYT6D7
pittet	RAWBaL<
pizza	76H;NhU
pièc	IUS<[@F
pièce	<FIW@SV
pièce d'identité	;I@YF:a
più	CZEWX<M
più .	;ZSB[LN
più tardi	J.Za?CL
pl	ETQF?Ga
pl ⏎	@VTJCN^
plaat	OWEO;?V
plaat van	IUM;?E[
plac	EFQe-h1
plac ⏎	CAIf8Q>
placa	X^L:B?G
place	DaH=@>c
place .	BZJSM:T
place :	ZLFJ=LS
place at	QAJAACe
place de	aQQD8HM
place in	Rc==89J
place of	:TFDTTY
place on	cF;;5XM
place ⏎	ATHEDHa
placement	9aEa@;:
plafond	@YbH?VA
plain	_^AH6CE
plan	WFO=N<^
plan .	f@;HFD[
plan :	hDI0ZLA
plan and	BLVE>[P
plan anual	ICaOKNL
plan before	PU;D?H]
plan by	YPZB>@9
plan carri	aSJV9HL
plan de	C5B4]?e
plan for	QNF:XBT
plan is	RDU?^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	JBJ7=Le
plan renew	S3U<MHW
plan runs	KT^MIK?
plan will	aS6D[I:
plan ¤	YTK2N<K
plann	43C&W={
plann for	=3V<e6]
plant	PURBTL@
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
plazo fijo	7a_JDF:
plazo para	T?bJGNA
plazo se	h@JI:MC
plazo ⏎	B4T9O=e
plaît	[@MW?D?
plc	8eFXNFN
plc ⏎	9eFSSFM
pleas	ISKYG<P
pleas to	ISKYG<P
please	WPG>K<_
please !	P8R8<Bc
please .	jBD+=4X
please accept	4aAe:DB
please apply	=iHJFG5
please be	<HTHBLd
please bring	eAU:B?M
please by	SCaK=HI
please call	DICIGIb
please check	P<T7VKW
please clear	E[N=>GX
please collect	IAHH?Gc
please disregard	>JMAjL>
please do	98YT^EV
please hand	aYHCBHB
please ignore	1=HWpL9
please keep	=LORGEa
please leave	]MFF9JX
please let	^RR,3ER
please make	TLPKVL@
please pay	kX@/G7*
please put	Y?HIZK7
please remit	hMNDDJI
please return	Q>Y5=@W
please ring	YQDF>JT
please send	eFGL>TD
please settle	uC@G:G9
please sign	:XH=AE^
please take	=_H^@ED
please tell	9Q]YAEH
pleasure	4I?=UCh
pleasure to	?QJBBJa
pledg	f8C4a82
pledg ¤	f=G7U;6
plein	TbEDNI8
plein droit	GaKFOJ=
plek	R_VC9?.
plenty	U:FICR^
plinara	iMOC;OE
plinara ⏎	iMOC;OE
pln	c=CDRL9
pln ⏎	c=CDRL9
plomberie	GGYHaR@
plot	XPI=Q*S
plot b	^d48M<6
plot ⏎	I<[FYGG
plouvenec	bPJLGMA
plow	aMDGAFU
pls	|B3&2/?
plug	;5AAa<h
plumb	PaG=X>3
plumb heat	iSOH9KE
plumber	_5V;>DS
plus	JR^V>L@
plus rien	.S/7fS[
plus tard	VHXX1HE
plus tax	aPNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGJ
plus ¤	VLQT9V:
plus ⏎	<cP>8R=
plusieur	c@V=?ED
plätze	4g[=<;9
pm	E5I0NGt
pm .	Q'J/VSa
pm on	PLW@%Ma
pm to	X<IBYAM
pm ⏎	D5<IVDb
pn	<DXf@F=
pneu	EDH?a]>
po	EQK;FPf
po box	FY>DLVZ
poche	Ga;BUT;
pocket	_TF=?BS
poder	W<Pd7@3
podremo	KMB99>d
podrá	aNFA^A)
pohl	R?O?TGU
poi il	:aA;8;^
poi la	aVRE=I=
poi si	H*g@SFP
poi va	QFaKDK?
point .	LaTACA<
point ⏎	N<DY[>L
poli	OTZ2@7T
poli ⏎	LcU>6DA
police municipale	GKDA^E=
police ⏎	PR]L?K=
policy	[VWHJ:9
policy expiry	e;JLDNI
policy hh	DD^KVO=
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
polisnummer	]E^C@MJ
polizia	QP>=aAI
polizia locale	QP>=aAI
polizza	RYb3A=9
polizza casa	Y=c?<G;
polizza infortuni	7TVBaH=
polizza si	N>_LHMI
polizze	P]ADUM;
poll	9FIb<Kc
polo	aFGM1DT
ponant	GZJY5ES
ponant ⏎	Q[NF6LU
pons	aEFOGH@
pont	DKABaCU
pontile	;ZYDBJB
poot	_SVD<I>
pop	a@^W59L
pop in	T:]ZHIS
pop it	mMC>;=3
popcorn	:[UB;[A
popolare	5S;=XF^
popolare del	BZ=A6Ha
populaire	3]DHOBV
popular	7E@@MDh
population	?T@BH@a
por	K?[TIKS
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	KTWG>MJ
por correo	>SWKJMQ
por el	bGNJUE+
por escrito	XQZAJE?
por este	Q@ULaO@
por favor	l>D7=DD
por lo	D=HaKLW
por mese	[0hJ>I?
por obra	@XMHFG]
por otro	V6hI:K;
por periodo	FAbLELF
por su	HNE;YZS
por teléfono	@OSSQGS
por transferencia	R35cIDN
por un	@FjBL;P
por ¤	9QgB?a5
porcelain	D>IJXHa
porch	aLa6B<S
porfa	k@A=:G<
porque	TYT96CQ
port	MN?@TPS
port .	@QVKDKZ
port ⏎	GJX;L?[
porta	]UQ7JV2
portail	RUKS@EO
portal	CLVT+=^
portal .	a?YB<JT
portal by	<PSKMN]
portare	C6:EPHh
porte	Q:KVN?V
porter	QfFBDX2
porti	EaAC<KW
portion	]DKOPI7
porto	XA;4/7i
portrait	PDF;XRR
portugal	QaKD>G?
porté	I?]DaJ>
pos	KACXT<P
pose	P;@9LbN
position	?1UD>Gn
posizione	?@G:PAe
possession	DsEC>C/
possibile	@HQA[a=
possibilité	MAbOKOI
possono	TBcMBN@
post	9EASQYa
post .	@"RJ[8o
post by	KJXb=I;
post it	5=IBYAg
post office	S]=_-7L
post to	@]FcA?6
post ⏎	HFV<CT]
posta	V4M?XHY
postage	>ADeA^4
postal	N:OYQHN
postale	>AJNJ>c
poste	QMPE7A_
posterior	TYaC8ME
postfach	JWH@[HJ
postma	RBILA>a
postma ⏎	QKPO2@[
postmark	p=I=;GA
posto	DSO7eU(
posto barca	M]QD<A4
posto è	DH]GXH?
poststempel	EVaJGO?
posé	b=K=@T;
pot	PFO,SLZ
potato	H9BZKVN
potenza	dJCLCKJ
potrà	]_<MCND
pots	SC;@6Ld
pottery	?cIKU(P
pound	a8<?V^<
pound .	bMLMMQ>
pour	S:_AAbH
pour accord	=AGJEdM
pour arrêter	R6gEGDB
pour douze	=X^NIL9
pour information	7?KIiJJ
pour la	UTOLQL<
pour le	x)FG.FQ
pour les	^=P:BKU
pour mois	6Sf?FJ<
pour ne	RZW<7D7
pour nous	P9I:PBa
pour régler	gML<AIH
pour répondre	OSOBZM>
pour six	HGcNMND
pour tout	QMQ?:_<
pour toute	6a:@9h4
pour troi	N>NYYF=
pour un	M"g@TFS
pour une	?UaA6RM
pour vos	/AC=fDa
pour votre	D4a5dAR
pour vous	hFZ2<S5
pour y	[;fH=H>
pour ¤	;SQMWW@
pour éviter	NBT@?^<
pourra	Xd?DAE8
pourrez	Nf6T<Z:
pourriez	XAXH=JY
poursuit	P:dIOL?
poursuite	dAFINI=
poursuivre	S@aJ<AW
pouvez	P:V3>2g
pouvez contester	ZKEOWL=
pouvez résilier	D@bHGEK
pouvez vous	_BfIDH9
pouvon	MC>XFJ[
power ⏎	L<@CaST
pp	K:OCKaN
practical	=OEDFCb
practice	hQJ6E;D
practis	AjJIAF7
prairie	Pb@X@7E
praktijk	Q@PESKV
pranzo	<IGA@Ce
pratica	NX;TXV5
praxi	O<<JO>b
praxi dr	O>AMTCa
pre	=JG7TdA
preaviso :	@RSH[H<
preaviso de	C7kLFM@
preavviso	SKa=@EL
preavviso .	C[LD5FL
preavviso di	b?eD9L:
precedenti	VH?JTJT
precio	AD]:*aU
precio ¤	VYPIHB8
prefer	d>P;ABZ
preferisce	JLZI<KV
prefier	BGbKIFC
prefiere	GHeV@L9
prega	d=SQ;IA
prega di	d=SQ;IA
preghiamo	eON<KI7
preghiamo di	eQG<NJ7
pregunta	A8@G[Kb
prei	=QM-5jL
prei .	=Z?EF]S
prei :	?bQFDL?
prei ¤	?RHB@Aa
prei ⏎	BGGEBa=
preise	=ZS@:[O
preisgarantie	AaU?XD1
preisgarantie bis	KZUGTF5
prelievo	8=B=aFa
premie	IcQ?D@C
premie van	PZTT8H<
premie ¤	HaPCBFA
premier	GKUWLU?
premier rappel	fMGJANI
premio	FbK?>[<
premio di	aT9D<IE
premio ¤	=k=E8JE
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
prendra	Wg6?CF.
prendra fin	Yc9@DG.
prendre	;MO_DCL
preneur	QaNEIF?
preneur :	Ya=G;IF
prenez	?ZZHFLK
prenotazione	F3964Co
prepaid	%lAKV,D
prepar	WKa80UK
prepayment	bBAAY<L
pres	M<=c<>J
prescrib	<4DA<Ci
prescription	Fd33C/R
prescription for	@kDGDA5
presence	:<NDCFk
presence of	?@PIEKe
present .	=JF@aIU
present :	>HME@Hi
present cover	PTGJF[;
presenta	OP<YaM8
presentar	VL9HRMZ
presentare	I;OaAM]
presente .	jHFK9MI
presente contrato	GcKGLL:
presente ⏎	aBNIVJ<
presenza	O;GT<D_
president	EDI<FaW
president day	EKN>9bS
presidente	XO?=WDQ
presso	OMRaCB?
pressure	=9C;V=l
prestation	CR<bUH4
prestazione	jBFO4G?
prestazioni	PDPP6Ea
prestito	:PP62Bg
presto	JZ@E;UX
presto ⏎	7[CGDWY
presupuesto	1;?5AtQ
prevail	?bUEHI;
prevent	^;[GCE9
preventivo	8D0+%{3
previa	O]P?=FL
previdenza	C?NO;Cb
previou	k4EI=GZ
previou balance	aLLBKM8
previou read	jIKIEM7
prevista	:GD[1VX
prezzo	<VZI?a9
prezzo bloccato	E^QJIL@
pric	/EO9AiO
pric .	CV<EJ9d
pric are	S?[NMV@
price	0>H@-~J
price .	:dA@9[,
price :	QBPA@M^
price for	HN5>Qc6
price is	F5AXdUL
price of	B<YJ7k,
price until	?;SJWb?
price ¤	NCbN"Af
price ⏎	6FS=Y]P
prieto	L]H[<M:
prij	5QX7>i.
prij .	@V^JDF=
prij blijft	C8[LFYT
prima	OJ_9JKM
prima .	d8>SG=X
prima che	[FRGSE:
prima del	D4U=8aU
prima della	>SaKOKL
prima ¤	EeLE<CE
prima ⏎	U9PJPFZ
primaria	D?EISI^
primary	[D>/W4a
primary school	NRF:_DJ
primary ⏎	S;IETBa
primavera	7OcV7GN
prime	?NJcGJL
prime annuelle	RIX;LY?
prime de	9VBYREU
primer	E2_UVHR
primera	T=U75^P
primero	?aR9LLA
primero .	O[HGOF>
primi	<aFKaTG
primo	/]L3)[[
principal	XVU*C:S
principal and	T_R=@D=
principal ¤	O@aE=KX
principale	?SDEcMF
print	;@ZLPFb
print .	>F^FHXM
print and	Q5H^LJY
print on	TEA:XDP
print ⏎	N:YJNLY
printemp	@Xa;8>N
prion	iELE6L>
prion de	kFCE6L?
prior	a2aB9AT
prior to	Y7dH?CF
prise	LQO9S;R
prise en	MJ>BSFa
pritchard	;QVLEHa
privileg	d:JDIFA
prix	GXX6Ka8
prix de	RBaICK?
priya	K[_W4DG
priya ⏎	C:aWQGQ
prize	K(OmFT4
prlv	EFLB8Md
pro	[J[GHD8
pro ⏎	YT]F;KF
probate	UBPZ4@J
probe	PFaMKNE
probeabo	>6_DCVO
proberen	b?QC4IZ
problem	::S@[aR
procedimiento	^GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFT'Yd
prochain	8VO[O3L
prochain contrôle	BgB;AD:
prochain prélèvement	<EPKXNV
prochain versement	>EJaQMH
prochaine	fJL5I;K
procè	@lM2:99
procè verbal	Bn56?<;
product	'Q[R^>O
product :	:=dEaV<
proef	8aRAAW2
proefabonnement	DXZGFF:
prof	CQBP8;^
prof .	CRCP9;]
profesional	M_NJGK@
professional	WSG:WBN
professionnel	>FQTVKS
profile	>M9<_a<
profilo	GPg>>@9
profit	7<V^8ZX
profitez	P;hH?=<
program	(^UHcBI
program ⏎	B]BTW@A
programm	<USC;CW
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
pronta	[9NCYG;
pronto	f(J6SPF
proof	DV/FK0e
proof .	T@G?KH^
proof of	2S7SRAb
propane	eCP8JS;
propane ⏎	YFK>UUA
property :	MHNU;I[
property id	<EIOfLC
property management	Cf<D<V>
property tax	B?Ga[A5
property ¤	CbLJHNC
property ⏎	XBL@EMX
propietario	S8N;RB]
propietario c	GCDJaKW
propos	LW>AAC^
proprietor	8iPH?FB
proprio	e;:FRD?
propriétaire	KIG8ZEa
propriété	Ha@SME=
prorogato	?9qJAL8
prorroga	FQfFFJ:
prorroga por	X=^LRN<
prorrogable	BAfK?KC
prorrogado	M.iIMMP
prorrogado por	I:iLDN@
prosegue	26rFWF6
prospetto	a;FC3UX
prosser	T^?ZIJ6
prossima	SF^LD>I
prossima rata	UBUR@GF
prossimo addebito	?CPM_MF
protea	KI?<TRZ
protect	Ef<1HPI
protect .	][2CIA8
protect up	5UV@>Ca
protection	-eV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	;YBD@@[
protezione	@9JHEFe
protokoll	?A8=3:n
prova	P[XL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HG[=[O
provider	5TBRFCa
provider :	AENFANd
provision	l.4EK<X
provvedere	lFDH=MH
prueba	=Ia4ETQ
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
prélevé sur	=QJ7jK<
prélevée	7QQ8eEP
prélevée le	6@I=fHV
prélèvement	M"YFeBM
prélèvement .	NFRAZG?
prélèvement automatique	JDFEaLI
prélèvement de	^DUE:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFJE
prélèvement à	PBBdID6
prélèvement ⏎	4@TGjME
prénom	R_QD>R6
prépare	JdDNIM>
présent	>LHA;Gi
présentation	IHH==dC
présentation de	N<I=@e:
présenter	:bG=9]5
préstamo	AT68@=k
prévenez	:KNCRC^
prévenez nous	AMKD@C_
prévoyance	SKI]<XD
prévu	@3VfLDK
prévu le	OGCdAHD
prêt	GT11RWT
prórroga	NSXFOF4
prórroga automática	>>ZLaMG
próxima	]TUJF?<
próxima anualidad	@VaOIPK
próximo	P:cg0@C
próximo de	eC[C9N?
próximo pago	EIAaNLG
próximo recibo	?@bMTOI
prüfbericht	7Z=;AHS
prüfen	=LL;=Eg
prüfer	?g>@SI>
prüfung	=_?a5AH
ps	N=W[LDN
pt	SBaM>VK
pta	2;@08Yi
pte	TSOVI>H
pte ltd	PQPVN@J
pty	>ITZEWM
pty ltd	>ITZEWM
public	^a:IOH;
public .	cVIC>D:
public library	GNFVd?7
publiqu	UKJ:MJY
publiqu ⏎	SKJ:NJY
publish	TLK6?B_
puebla	@^HDWGG
pued	MUE?LQS
puede	]W8MBA[
puede pagar	mF@J>NH
puede venir	X<TIILU
puerto	aXSO/:3
puerto ⏎	aMYG@?;
pues	LCHIaNA
puesto	@aCDCVC
pugh	ZRI@?YG
puis	aAQP5UJ
pulizia	p:P<:D9
pull	TS@RQE9
pullman	f@@APE8
pump	^>R<6I^
pump ⏎	M;AR:^U
pune	ESRTS@Q
punta	:NNF^HU
punti	RR?ZUF8
punto	^IO[=G5
puoi	W+aUP?9
pupil	T6N>8W_
pupil :	QCLJBLa
purchas	Ma>*R1N
purchas .	ETK:R=Z
purchas ¤	cNNL?ND
purchase	7UBS5Zg
purchase of	aaL:@C8
purchase order	;GK5?Gl
pure	>K[;VTJ
purpose	QaH:;DP
purtroppo	NZLD7LW
pusteblume	KWMB;KY
put	ZNIS>GM
put back	<XANHAW
put it	TBGaK7H
put on	c8?Y-<X
put right	GbIEG>I
put the	&SeOHXG
put you	XAW=9<a
put ¤	YaD66>A
può essere	FBQFaZ7
può pagare	dIHMCML
può recedere	DaZEI;8
pv	UAB88Hb
px	HWISa?3
páguese	mCJB8E=
pásate	_]:CCG?
på	T]5D]1+
père	UEU?FYL
pénalité	[BBC8F]
pénalité de	dMMI@JF
périod	O;eNFNH
périod de	N?bOJOJ
période	JDd]8ED
période :	<JPLNM]
période du	QB>eEI5
période en	BFdLHM?
pêche	>fEG>DI
póliza	SnO?=C#
póliza .	aMOC9G@
póliza :	Z@ZNBOJ
póliza de	JhH<I?7
póliza hogar	cRR?:LD
póliza se	U;WGOMD
público	DaKa=M6
pünktlich	YCELU@;
q	0V5U[a@
q ⏎	>XDKHaP
qf	GLPCX?W
qq	ANL?JMh
qq c	JJOAMOd
qr	r5@>ADH
qr code	bKGNHML
qr einzahlungsschein	cJALIML
qty	E.>M#Dt
qty item	ZDGX5<J
qu'il	cNO</FN
qu'on	W:cIFF=
quadrimestre	ULUDE@V
quai	=BGXdQ5
quai des	?CBHdV?
quai ⏎	A?PZZG@
quail	VJJC[I<
quale	N@XH>Na
qualify	:U?WTTM
qualora	MXXLAN@
quand	a>E7E@c
quando	S>:OBYa
quando vuoi	S=6E6a^
quanto	HFGEdU8
quaranta	J[@BVMN
quartal	X@7OK>S
quartal ⏎	X=ALL@P
quarter	p"XAMC=
quarter .	U<aa;;5
quarter :	WFI9XI5
quarter ⏎	S9XFYBP
quarterly	EcTHMKB
quarterly ⏎	EXYG;W8
quatre	PQ[Y6S9
quatre ans	IYUKVK?
quatre semain	<AaaGE?
quay	<aMDYAI
quayside	K6IJU?a
que	JVPP[;H
que a	^=GINMO
que de	I<[Y?LV
que el	GKa6aF?
que en	NHNY@XE
que figura	^?FGBOa
que hacer	I+[hL>B
que haya	R<UCVKO
que je	a;TDPK:
que la	=QZ5NAa
que le	C5WOQYV
que lo	^7a<1BM
que me	c:PEAEB
que no	PJ^FaI(
que nos	4Ta[V<6
que se	@Z?[WAI
que su	D[:QaG>
que te	A^BK_D6
que termina	<ETM^LA
que usted	A=X^SMO
que viene	ODaLDNB
que votre	EWN?YHS
que vous	OXT[<N>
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
quel giorno	P]NCHG?
quella	Y[=BJHP
quello	S]NR7BG
quello di	XYZG7K>
queremo	NMSF?FW
queri	[4MBaD<
querida	F7C@:Ej
querido	8JGEAGf
queré	>ZTKHKC
querétaro	HW[DVJ>
quest'anno	DF^BWI:
questa	aLLRFBH
questa lettera	HR@XYNJ
question :	ZZO=9HN
question ?	BU<TaLG
questionnaire	21A=E?r
questo	a7Z:DCV
queue	ZQ?H?VP
qui	IM]MW?C
qui se	JBgOIMA
qui vous	=YBaSM=
quick	HbK7EGP
quien	['W:NDW
quien no	i@QH8J8
quier	BbDF?aC
quiera	RZ?LBM[
quiere	MaD=7?T
quiet	JNC>UUR
quietanza	@:>SiA8
quill	WM<=aAE
quillfeather	KZTYHK>
quilt	B@CKVFf
quimper	N9KDWE^
quince	V-Q<OD]
quince días	a1SFRGD
quindi	GPDQe<>
quintanilla	cINI?DI
quinto	OONH_I;
quinze	M=UTYH5
quinze jour	M=TTZH5
quiroga	R]M>OCD
quiroga ⏎	TWH@RF;
quispe	dNRP2E=
quispe mamani	ZPFWAL?
quit	RD4AXB]
quittance	C?F@eJC
quittance de	8BG@jKE
quitter	K=_LDJP
quittung	'7D2z@7
quittung nr	7<K>lDA
quittung ⏎	;EIBeIE
quoi	SQU=3?Y
quot	T>AP9c;
quota	[=H<[3N
quota di	WV:UWG7
quotation	"4>@.~S
quotation for	=?KEAaV
quotation q	8AIA?bV
quote	>60GOqK
quote for	?AI<9hI
quote part	N@<P[?5
québec	KWFVNS4
québec ⏎	PWGWDS6
qx	O4AG)9p
qz	PGF>RHa
r	]CB^UL1
r .	Wb?F60U
r a	W9GFCTU
r for	m2BRB>3
r in	UPJLWU1
r l	1K_]LVH
r on	a?GEUG7
r r	Y8@XF=L
r to	a?]@;IH
r ¤	U;I6EYU
r ⏎	f7>FbS(
ra	INF:cV@
ra ⏎	NMGIbK7
rabi	=gB@<?K
raccolta	=hHSKA1
raccomandata	S'qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=@
rad	AX8WUET
radio	[DTL07Z
radiology	N=MT9La
raffle	@4YO64g
rag	eFI5ODE
rag .	eFI5ODE
rahman	?LMRCLa
rail	5YIGAY[
railcard	;r??86O
rain	A=]RELY
rais	F8UGG8g
rais ¤	5BFGC<l
raison	>TEHaKT
ramonage	ZAE;XL6
ramonage ⏎	?YMN]ED
rang	Z^P<HF:
rappel	hJIRG@9
rappel :	LAMD]I=
rappel de	UDWZ:I>
rappel ⏎	gEPDBLD
rapport	@?ZB[NU
rapporto	KdP??B9
raquett	NSD?;F]
rata	i.:PRA:
rata :	iDV7;IF
rata di	J=<cG@;
rata entro	gFEC9G@
rata ¤	aGCHRKG
rata ⏎	W<?VDDQ
rate	YWO^5CE
rate %	L@Y/-:i
rate .	]Ha@;AR
rate :	dXB6??I
rate amount	N=JN0Y]
rate bond	;bTMHI9
rate for	^B[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCJXCH:
rate of	IdA:9NH
rate on	HaRHFEB
rate p	:dRV;E9
rate von	d>=49?]
rate ¤	MQP_J;=
rate ⏎	cI<PH>A
rateale	gAGB;HG
raten	O?C8aS;
raten sind	DKKEaKF
raten zu	bHLBBUE
ratenplan	cEHHLMK
ratenvereinbarung	XFH>RHA
rather	WC[Z"EH
rather not	SVPZ?I@
rather than	]ODP8;M
rating	a?TKEEY
raum	B?GGHUa
raus	BAFh1[1
ravalement	cHJIBKM
ravi	ZJ@FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T446
ray ⏎	cRHT8D9
raymond	KaQ46;a
rc	WT?>_D2
rc auto	aM>NTNJ
rd	a<9/>Sb
rd ⏎	V;G<5Qg
re	KFaQ^C=
re :	9IeTf6A
re ⏎	QE@AXH?
reach its	Aa;G?KY
reach the	8I_0Y6a
reach us	|(Q0G8E
reach you	&O=q?[:
reach your	<>Ia[X2
read	VNA?DNa
read .	P<=^aJ5
read by	Z9AB=Ig
read on	P8ERTCZ
read the	<:VA<Xb
read ⏎	OTDB<Ha
reader	"ARMhd7
reader ⏎	.NN7aVD
ready	U/GBRBa
ready .	QCL1E3g
ready for	MM_[6BJ
ready to	LAD7@Ya
real	IR>=I=e
real estate	T^K?TL9
real ⏎	^IJP?HQ
really	TKUL>a3
rear	Ia<5XY;
reason	TC7EFT^
reason for	CFMKONa
rebaja	C=EDHi8
rebate	21;uRF#
rec'd	DYA5i5)
recall	d,FI+8a
recargo	tPA>9E6
recargo del	jJHJ?KF
recaudación	lIII;LC
recaudación ⏎	bLMLDMJ
recedere	BYaDE;6
receipt	"+8F~CS
receipt .	8M>8Z>a
receipt for	28DCk:T
receipt no	-=KVvB%
receipt of	g6C?GDY
receipt ⏎	"HB#~6R
receiv	Y(FIr2C
receiv .	S9H_5ZV
receiv :	O@IBeH@
receiv after	o?JF<L=
receiv by	W,U0b8J
receiv dec	aDL6W=@
receiv from	"2I/o;S
receiv in	@=ISe@K
receiv jan	A>J=hIJ
receiv january	3VERW<^
receiv november	TZK=<JU
receiv on	H>WMbC9
receiv thank	jHNAAM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	gPE4K:0
receiv your	^7DCKAa
receiv ¤	U?HQDFX
receiv ⏎	U3CaWDF
receive	8EWb>[S
receive it	?:[V>E_
receive the	FU@XDIX
receive your	FMa<KXW
receive ¤	M:8i7MA
recepción .	SD[IRK>
reception	dMX45@R
recesso	GNXIWT@
recevez	ANYT?U;
recevoir	8Q6N8fU
recevon	S@aC:LB
recevrez	5<?o7>N
recevrez ¤	>CFhED9
recharge	Bh;>/WO
rechnen	a;J;<?S
rechnen ?	_?B>>?U
rechnung	V0IBf:C
rechnung .	]JY?KG7
rechnung begleichen	NIK;>F^
rechnung folgt	;@RV7B[
rechnung ist	.BBDsL6
rechnung nr	]>?:X;:
rechnung vom	S7KUVCC
rechnung über	TSJ>GJX
rechnung ⏎	T>D3]?:
rechnungen	HXLS?KZ
rechnungsabschlus	CHDKDLa
rechnungsbetrag	aCG<S@;
rechnungsbetrag ¤	mJKB=BH
rechnungsdatum	Q989bB=
rechnungsdatum .	eOPN<OM
rechnungsdatum ⏎	HI@JaLI
recht	SK;WHIX
rechter	aJIY8L;
rechtsanwältin	XCBX@D:
rechtsbehelfsbelehrung	XDEE[M?
rechtsschutz	;CdHUM:
rechtzeitig	Yg;:PA;
reciba	FJPUaM<
reciba un	FJPUaM<
recibida	XN;VMJ;
recibido	TNDJ^A(
recibido su	aV>DMOI
recibimo	BEG7YEa
recibimo su	:LTBbK=
recibir	Y9QL1aU
recibirá	/RId3F[
recibo	II@Hj?H
recibo .	LaHDSJ8
recibo de	DHBXX<Q
recibo domiciliado	EVIAbK>
recibo se	N@KL^MB
recibo ⏎	J=;AgI7
recibí	0GQXa?C
recipient	8aFK<<L
reckon	e<H8ST8
reclamación	SCFa8J@
reclamo	UORQ8JQ
recogida	a=;S8BS
recommandé	S;YH[H9
recommandée	X;gHHK6
recommend	1m>;W<3
reconduction	/HkFXC'
reconduction .	8a:KeI8
reconduction :	?WYMEMC
reconduction de	S=aMDKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	J3h<;BX
reconduit .	W8]B?FR
reconduit pour	<3rJEJ:
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN=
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
recouvrement ⏎	TJ@NaNJ
recover	>;C]eD5
recoveri	cFLAOCA
recoveri ⏎	aHMBPDB
recovery	]GV]7C8
recuerde	M=VH]J?
recuerdo	WaHJSM4
recupero	aCGBTI=
recurso	OW;DYGR
recycl	9KbFXYS
red	DX7UaP>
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
ref :	GPN?HSa
ref ⏎	K2GUSAa
refer	eCK<RF;
reference	DA:IELp
reference .	WUB:dA,
reference :	65C>5_o
reference to	]SFA>IR
reference ⏎	IFMGFNa
referencia	KS>U8J_
referr to	NaGMJM?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	[VF?LJE
refresher	Ua?G><E
refund	36@~@CG
refund .	>a83a=N
refund for	CIUaGFF
refund of	44EAbcL
refund to	;EKj:F:
refund ¤	@<DjJC=
refund ⏎	<DMcQF@
refundable	R@MMaU3
refundable .	H;L?gC@
refundable deposit	aZJALJ@
refus	WaGBJI<
refuse	RZ[<WA,
refuse r	VLNETM>
refusé	xDH=(HA
refusée	g[9FCG7
reg	ZP=RGKG
reg .	NPD;ARZ
regalo	-y:60D7
regard	QLGLa@?
regard ⏎	:RKD]OQ
regd	P_NMPM=
regd .	P_NMPM=
regel	bSOF7HF
regelen	PW;G]G9
regional medical	gIMU=N:
regionale	aGH<FJa
regione	KWQYEJ=
register	D_0AK8f
register .	aUGAJE4
register for	]aJGEC@
register in	;HNUJMd
register of	CFOKIKa
register to	DeAK>W?
register ⏎	>X>RU=U
registrar	ECOCRDb
registration	Um/2GM<
registration :	V:MMHLX
registration mark	MeOOOO<
registration renewal	dD<F[E8
registration ⏎	<^IGNFQ
registrato	8d@CVJ9
registrato il	;iCE=M@
registry	T3CAa8a
registry ⏎	UOM<ZBG
reglamento	dFLLCND
rego	cN:?X=4
regola	Bb?AUJ>
regolamento	N[HK;NR
regolare	R@LLDLZ
regolarmente	EJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	B8D<;Ej
reichen sie	E:G==Ef
reicht	MF_EEY@
reihe	BU]=QE?
rein	iMJC;IC
rein netto	iMJC;IC
reis	5SP@M_K
reiseversicherung	S[JE>E@
reisverzeker	@Y]7AZ4
reitverein	[GJCWJ;
reitverein einstellgebühr	[GJCWJ;
rejet	aJMMBMK
rejeté	nEDF6LQ
reken	W/>nW3"
reken .	6V;mEDG
reken op	THPa7IB
reken staat	aFG<ZMD
reken van	b<b;CH<
reken ⏎	K9EaVB>
rekenen	d6N<>DR
rekenen we	R>UISLP
rekenen wij	dNKJ?NN
rekeningnummer	WCC^>L?
relai	M7Jh::A
relance	kCC@LJ:
relance :	bOMLINE
relation	S9WMQTH
releas	060[p6?
releas .	@@C[fJ3
releas on	A:I[VFO
releas to	MMG^=IA
release	Q4FXA_E
relevé	+,>Ra1o
relevé au	>GPAPA_
relevé de	;59OF>m
relevé du	aKLKKL?
relief	1aJcAV>
remain	kVJ"M?;
remain balance	gDLBDF@
remain in	QbDH=HF
remain our	cWGK<ND
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	UNKB@^5
remark	FcJKJFB
remboursement	QO6g9S%
remboursement de	LJNa;LD
remboursement ⏎	?]>a?LB
remboursé	)REq9U0
remboursé .	AZIIEZ@
remedio ⏎	a[W>>J@
remember	_WQ<35M
remember the	_aAE@?8
remercion	aNJ@QB9
remercion .	>]KKZNC
remercion de	iCMCDB?
remettre	m5<;*7Z
remettre au	c=EGFDT
remi	<EJaZXI
remi en	F@XDQ^G
remind	_RW;=AA
remind you	ZXW?AH8
reminder	][A7S:A
reminder .	UcPG3EM
reminder :	M@K;UIa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	?[ECdG7
reminder ⏎	i^=<3CA
remit	s@L:EE@
remit by	hLOC@MI
remitt	@?Ga_@8
remittance	<;Jm3VD
remittance advice	0INo6IC
remov	PMHMaC-
remov from	U[JGQM>
removal	]<I?<]:
remove	AiFJDF:
remplacement	GDP>SUW
remplacement de	@GGBaaJ
rendez	NVEP3<W
rendez vous	SWH85?Y
rendre	JB5N@3i
rendre le	QC@>;:d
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
renew in	NHO?6D^
renew is	Do=L=D6
renew it	DPh;J?E
renew on	P0]46Qa
renew online	4bCC@JU
renew please	^5aMJGB
renew the	<VaK>IH
renew unles	?>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KXi9Q17
renewal .	MGlI<G1
renewal :	OlS>BC%
renewal date	*eY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HW
renewal notice	Zb;FQH+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	i?XB7A>
renouveler	?aVG@C.
renouvelle	>DWONET
renouvelle le	LKdNNOE
renouvelle pas	DaJKGMA
renouvellement	4Vb>/5D
renouvelé	NLX[9A7
renovación	"Ow:1;1
renovación :	->rC<B8
renovación automática	4AnE;E8
renovación de	>TTFIIN
renovado	a9E96?]
renovado por	:?lIENB
renovar	SZ6EOEZ
renovarlo	J[NB@IN
renovará	=XcJ=L;
renseignement	@JVZYNE
rent	r>8DG3T
rent .	AdN3SFH
rent :	7^BGUKQ
rent account	U6ATGHS
rent arrear	aNNJJOG
rent demand	h?KG?J@
rent for	b3C7UAF
rent is	yHI7'CK
rent of	VI@6g=&
rent receipt	>FMAVLV
rent stay	92NB?In
rent will	@=UHBHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	6LR6ZB]
renta .	?SN@<Ka
rental	YJUQV98
rental agreement	;JV9VI[
rental of	Q_QEEI=
rental ⏎	i;UA=I=
rente	:T0^4Da
rentenkasse	T@FS:Ha
renter	9dE><YH
renueva	4Fd@H@Q
renueva por	AFeLLL=
renueva sola	<Q_NJLI
renueva solo	8YdF4H2
renuncia	bILKENF
renuncia a	bILKENF
renvoyer	S;CL7Va
renvoyez	>]A^4]1
renvoyez le	HQ?Y?^8
renvoyez nous	>^GZ=T?
reopen	2PX;OZ^
reopen on	6VZASVN
rep	gFKL4AR
repa	X@NATMO
repa x	iINC7JI
repaid	P;GEUFX
repair	CSJI2Ne
repair .	<PQCEaO
reparación	FZ9W6@Y
repart	3EjWJB+
repart pour	:'{GRH5
reparti	>;LZTJR
repay	[1EJ_;D
repayment	uB6/EF8
repayment of	p?E=6D7
repeat	OVD?3OZ
replac	lLM583U
replac the	N>DEYDa
replace	EPX8A[R
replacement	VLIJK-T
reply	>>PKDgX
reply .	QS9U1UZ
reply by	0.aCA[Z
reply to	MI?G^?V
report	>N55C'v
report to	AEK<FJd
report ⏎	90GA9Gs
reposición	^=RI;IV
reprend	UYBI4>U
reprend le	VTIL;EU
reprendre	a_DB=L8
reprennent	K?R@SI]
representative	=TPLJ^D
repri	JbTJBD9
reprise	T5[RR?N
republic	ITFG4SW
requerimiento	iJKJ?ND
request	>"VEt5[
request .	H9CSYDY
request for	7BXIS?d
request to	Y;V4f=C
request ⏎	OOORZM>
requiere	a^>MCNG
requir	IMOYaT1
requir .	1B=VaaE
requir to	]OJ=WDH
require	PMcGFK8
rescue	WRQ9Z<=
rescue ⏎	ST[BYC1
reserv	^/C;6R^
reserva	c:=9FAX
reservation	_4>Y3;V
reserve	A:D:Hfa
reserver	ECC>aDW
residence	>LID<E_
residencia	SR>DTCQ
resident	<Z@@5:l
resident :	OQ^AYG6
resident of	>6J?CGm
resident park	JbLKDJ>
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
reso	J<OdZ>3
resolución	@OJZ]L<
resourc	@^BH=IX
respect	UQCXSD5
respect of	ZZIG@LF
respinto	nDBC2KD
responda	8WUYEI@
respondent	J;J[<=]
responsabile	]?WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI<Ma
responsabilità civile	EGXI?M^
responsabilité	O_=B:W:
responsabilité civile	Q[BD<W<
responsable	>aKITKP
responsibility	QBL;OF]
responsibility .	V8RF?N]
responsible	M7WT[HI
respuesta	L9@<T?c
rest	l+?J3ER
rest by	lGKO1H=
rest ¤	X?I14;[
rest ⏎	]GJT8FA
resta	a.l>ON>
restano	j6Q7,@a
restant	c:H40?Z
restaurant	??PXNRX
restbetrag	f<=3W48
reste	QS>4e3?
reste dû	E@I8fG<
reste en	SONC>K[
reste impayée	cKSKANK
reste ¤	eU7/MG6
reste à	[&N&[?L
restent	mRH7986
rester	Ta[C5E5
restera	R]@HWJ?
resterà	AC;DWLe
restez	JgBD8GJ
resti	Pb=LIMG
restituire	9AObGIK
restituito	Ta9HDKV
restitution	4TEm;F7
resto	qS5*=2N
restrict	kFIGBL>
restrict street	cKLLJND
restschuld	=b=259[
restzahlung	P:J8XE@
resuelve	=B_M_NC
result	=C8J6=t
result in	aOKGFGL
result ⏎	@EN]RLN
resultado	LWAS=>U
resumen	MaF:6HZ
resumen de	OWG:6H[
retail	eL>T5KJ
retail park	e>CEDQ>
retailer	?5FDA_b
retain	K@DIcKN
retainer	]@^<RG7
retard	dG>N?FP
rete	YGOB>FX
retenu	;;EQXCZ
retenue	M<?R^95
retest	RRJDG;T
retirement	*LAE0?t
retirer	CBC=EEe
retiro	WAZZ6FL
reto	=B[=a@Z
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
return to	4W>aV]>
return with	WHIDaK:
return ¤	pIM76C:
return ⏎	CcEE@9K
reunido	=aNKCM@
rev	V?ABZHP
revenu	<=OO0Bn
revenue	R6CZHTQ
revenue custom	RMMB4L_
revenue office	QMM]<J?
revenue service	XCKO>MV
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
rey	XO>>O=V
reye	aNP>Q<M
rezept	8Q<79Ad
reçu	=@LGs5?
reçu de	1@F;pH:
reçu le	]IQ=OD5
reçu par	R[IY9D<
reçu votre	=X;V[K0
reçu ⏎	6HMAlK8
reçue	@7RJbDR
rg	eJLDCGI
rhône	I/TZ"fP
rhône énergie	P6HI%g;
rib	@GAa[E=
ribera	>OP6aG]
rice	?FVV@@Z
riceve	OK[AVJ9
ricevere	cYDW2>:
riceverà	=TS^7FP
riceviamo	RDXAVJ@
ricevimento	aHAHNME
ricevimento della	gIBL@NK
ricevuta	6&ABw9M
ricevuta .	P@J]NK?
ricevuta n	H;G?dF:
ricevuta ⏎	CFC7gD:
ricevuto	RF3O[:N
ricevuto il	UVCWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A<
richiesta .	HAS^<HK
richiesto	CXE?OKW
richten	^CVU>K@
ricordiamo	RaIOEV6
ricordiamo che	P[DFNW8
ricorso	fSGF>H=
ride	;XBW7ZH
ridge	O2D3^SL
ridgeway	Z?@DNQR
ridotta	g=IF=JC
ridotto	L;?A9?d
riego	QK=FFWV
rien	3^BOeCK
rien .	B]D8YQM
rien n'est	HNC[@KY
rien ne	UW=AX]1
rien à	'NIPo6Q
riepilogo	@>_D[MB
riesgo	XE?FXWA
rifacimento	F>XGXJV
right	aUFT?)M
right .	OBR3X?T
right to	aZF<;DL
rijbewij	HaFD@JN
rijden	a_>H:H<
rilasciata	5n@A3FH
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9V[b6I;
rimborso	9;Hw'D6
rinaldi	OS?V7GV
ring	Ha:@=ZU
ring .	5NGbFHR
ring before	Od:8@T5
ring the	N[F?=;T
ring to	>B@AXE_
ring us	XWGAL8O
ring you	ZF998Z[
rinnova	:O]DO?N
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
rinnovo è	EaDMLND
rioolheff	YEF;VG@
riparte	B4dHTIB
riquelme	X:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL?@NF
rise	WTRMHT9
rise to	aDVFDI@
rise ⏎	7X[M[BA
riservata	VKPGCZ?
risico	MZS?SHD
risposta	91Q7DXc
risposta entro	A9H<Ia]
risulta	[R6NXF,
risulta che	ObEU>L;
ritardo	dALa+E8
riva	ad;:2C8
rive	>CKZYKM
rive ⏎	ACGBeKQ
river	CMO4?@e
riverside	XU@;QDP
riviera	X>OZ@CD
rivista	CIZKWK=
rivièr	KCP:LAa
rm	@GR3cBP
rm ⏎	AIT3cEL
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
rochat	PWP=NEJ
rocío	U<GUMKU
rod	KeGMMGC
rod licence	KdGMMHD
rodari	P=I@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLYK9MP
rogamo	pKN64B8
rogamo que	lJEHBND
roger	LSBbCD5
rois	EBAA<X_
rol	KDH_=DC
roll	CAsLEFC
roll on	@BeHFGN
roll over	(HjWUO'
roll ⏎	SXJYAP<
roma	==E[J;e
roma ⏎	M=@aQDH
roman	<=F<XZT
ron	E:VPVWP
rond	'NMgH9a
rond januari	<^>[IAJ
rood	a?C7YD>
roof	WE?@(ba
roof .	gFS;M:@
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
rosenmontag	KQVE=GV
rosenmontag .	MTNF?HX
rota	.K5IUKg
rotterdam	?<FFCaT
round	U[LSJR2
roussel	OLBU*a1
roussel ⏎	XVL@>UA
route	C=RA,[f
route .	F<_Z>O<
route ⏎	?L<FACd
router	<eC;V=B
roux	;WY=TEU
rover	9IF_Z?I
row	LaI@X1F
row f	XWECJ;O
row k	0]<DdAF
rowan	Pa>;:8Q
rowe	@aI>ILV
roy	FUWH?LU
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<T>;
rp	AaA:XCB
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
rue des	=OCGPPb
rue du	YK=MISO
rueda	L^RESG8
rufen	3[OZ3BV
rufen sie	3[OZ3BV
rufnummer	NNKKWK>
rugby	EN=HaT?
ruilen	:?M;h@B
rule	eXa/72>
rule .	YUb@KE2
run	M:KVCCa
run for	UBJ3VJG
run out	EKDa-Aa
rund	8_NP>GP
rundfunk	VEK=]G<
runn	4[;aGHY
runs	HcW6M<C
runs for	OS_JKO8
runs from	]N:<Z5V
runs on	e5d>FLB
runs out	)~A6AG/
runs through	I[FJ[L=
runs to	D<c:TUU
runs until	NGcFM@K
ruolo	fHKJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	R3QP9>e
rush	PREB><[
russo	QZH?.I_
russo vincenzo	QQOI5L]
rut	h?SBEK9
ruth	;[@TSMN
räumen	]ZNCGJ@
règle	[=D;S=P
règlement	lEJ#W=-
règlement :	NGT>[I@
règlement de	ZSN8XF>
réception	MLU=WHN
réception .	SHYH;KU
réception de	DTIAdK:
réduction	7FP>KaX
réel	QTKY6GA
réf	RQKNR@N
réf .	RQKNR@N
référenc	LLKR?MZ
référence	SEPG<L_
régie	[ITIS?;
régie des	R?NWSF=
régler	s8;(AJL
régler avant	m;J>E>5
régler cette	aMH<@HX
régler en	hDKG=JC
régler par	mIC@<KF
régler pour	YEICQH@
régler ¤	eNLK@NJ
réglez	e?4(-c;
réglé	LT=FXOF
réglé le	CVL=O@a
réglé par	2X>TgD:
réglé ¤	aDL;EEJ
réglée	@[F7jF6
réglée le	IILDbNI
régularisation	ZEA^IK:
réparation	e[S;/I@
répondre à	>EL[JMW
réponse	J2?W?c[
république	@SKHGKa
république française	@SKHGKa
réseau	YKI<KC]
réservation	a<7K/<e
réservée	LKDCAg9
résidence	LOFHW:Q
résidence les	SKK<[>?
résident	If>DOHC
résiliation	>0d<J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	31^BNC[
résiliez	?>lH??9
résilié	r?'O]>(
résilié .	kA7@GA?
résultat	/a9V6LU
résultat :	8aBa??;
réunion	3@PFOFg
révision	@7V=R?a
río	<XY9?aP
ríos	<QJ[?LX
rôle	aFGBOH@
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	CBL]^=5
rückstand	r=6;7GA
rückzahlung	7<Dl=B<
s a	^QK2EHU
s d	bNK?RA/
s l	IQ?b?SM
s n	QTHLVI<
s p	R0IAXSN
s r	9RYVGXG
s v	<ZBG?K[
s ¤	VNHVX(A
s ⏎	Y1AWVPF
s'achève	CbVDAJ9
s'achève le	CbVDAJ9
s'applique	>YNKWCN
s'arrête	4mJB5E2
s'arrête le	=[SICH=
s'il	d;GV:?L
s'il vous	dETABIE
s'élève	Y>GVWE2
s'élève à	Y>GVWE2
sa	T=VAYCJ
sa ⏎	WQSKXH1
sabato	KDa1IXQ
sabato febbraio	CMY>M[F
sabato gennaio	W7;@VRQ
sabe	QUVIOM>
sacchi	><Gf5Z2
sacco	h7GP7<=
sache	eATEBI?
sack	TCEK<?a
sad	N7Y=ZDL
safe	7SGXi:;
safe .	E2IUhDB
safety	<r<1-HI
safety check	E6J@=Hg
safety record	=wB>@E(
sagen	MEc?==H
sagen sie	DAcBC>T
sagt	G3e?]C.
sagt uns	ND_NKL>
sahyadri	:VIYOAQ
sai	R:RB_J;
said	xL)=L%-
said .	S?HUYD7
said no	ja?F6G=
said you'd	Ma@CN?;
sail	MVR+NZJ
sail club	PTX@OIH
saint	OC@6YNa
saint aubin	cEGFDLQ
sainte	BLB>a>]
sainte anne	XKLW=JT
saisie	U?DFYHI
saison	SY]@89E
saison ⏎	jOFA9I@
sala	SWJ0HQQ
sala ⏎	=UKE=HV
salaire	5>D[XGS
salaire brut	AJLg>M>
salari	6B;Oa=V
salario	7NDd6BL
salario base	>BIV@GW
salario ⏎	EFMcAL:
salarisspecificatie	?CJSCIX
salarié	DaIXGG;
salary	8:<jG9[
salary on	R<IcHI5
salary ⏎	;ELZCIa
saldare	nFF:>D<
saldare entro	kJIF8HF
saldata	*YKDsKF
saldato	PAKZQK?
saldi	A>C>:j6
saldo	F016V3y
saldo .	JcS:EH9
saldo :	D;I5bFR
saldo a	RMFS;NR
saldo anterior	JCU>PIX
saldo final	<BGB7Ii
saldo finale	<IHB<Ig
saldo iniziale	<JHD>Je
saldo ¤	T0F+W?T
saldo ⏎	A3;15;v
sale	>=GZ:y7
sale .	SHRY??@
sale el	RAX]<D9
sale of	R?Cb6@O
sale tax	A@JK^=R
sale ⏎	I6C6DbT
salida	V3=YM5Q
salina	C]K?7JX
salle	>?YG?aa
salle de	PSW@>^;
salle des	K:_GAEQ
salon	UEBQ8VN
salt	0TOI1Nk
salt path	;ALG?Gh
salt road	BOK<AVZ
salud	37O[W@b
salud ⏎	<BSLZLY
saludo	LVQTZC6
saludo .	CND[]K>
saludo cordial	<BZKRNW
saludo ⏎	WU_BIJ+
salut	ZES2^4@
saluti	Z?TAYEC
saluto	>SVY8EM
saluto ⏎	>NWJAMX
salvatore	KX?YTK>
salvo	8'X@YNa
salvo aviso	D9MNILa
salvo disdetta	O4JLAJ^
salvo que	J4aAKAO
salón	N=ATGa/
sam	I>GL:?f
same	MHbBM8S
same .	:LDVIIb
same account	V8Cb7JS
same as	CYg<Q@+
same day	[_@=ZB/
same term	CAVKHMb
samedi	D5O<TT]
samedi janvier	D:HFZWR
samedi mars	KGaNWN?
samen	l-5IM=N
samen ¤	a;><UB>
samira	NaJJ;GN
samira ⏎	G^SNFJ>
sample	Q>HD@[P
samstag	Q;?0MY[
samstag .	7AYAXOZ
samt	N:YTBFT
san	Y35GKIa
san isidro	>@F]>FX
sander	L9?SE@e
sandhu	;]]aBI9
sandoval	X?GaSG9
sandra	U3]_I=0
sandrine	NSTI@KS
sanitaria	EJ>FRCb
sanjay	>JCa>=Y
sankt	YY6T2?N
sanne	IWL<S9S
sanne ⏎	MXLKXG7
sans	WMO=ITG
sans autre	fCHKDNB
sans engagement	69ENJbY
sans frai	=/R3FWa
sans nouvell	;IiJCF8
sans objet	2BK@nNE
sans règlement	hEIH8HI
sans réponse	V8>[-N]
santa	PBAO]8I
santé	@RIOTXJ
sanz	>M>YRIX
sanzione	j8GB6HP
saoirse	VG>:WVJ
saranno	DG:?WG^
sarl	O@OZYO3
sarl ⏎	OKPZLG@
sarr	WKIMVN?
sarà	ES8dE6a
sarà accreditato	7EEj=K=
sas	XC@IXLU
sat	P=R?FCe
sat feb	M7P[8:Z
sat jan	O3AR?Ja
sat january	6CTT9Va
sat th	CTcMDF>
satisfi	OMMC^H>
saturday	B/RNQZZ
saturday .	K<NG>[V
saturday december	f6CM:9M
saturday february	07Z@ATf
saturday january	6AKOXQa
saturday march	PD]A@a;
satz	3a3U^>6
satzung	OWUGRJ9
sauer	L>D_H=:
sauer ⏎	L<FaK?<
sauf	P.aL3LO
sauf congé	F=hILK=
sauf erreur	nD?J>KC
sauf résiliation	:7DK?Eg
sauf si	C>dYFL>
sauna	MYLJW@K
save	6=B.?|5
save %	B:EFBi9
save a	L@HBMd?
save ¤	G=KBJb@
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
sc	GNJ<B9k
sc ⏎	LVRD7F^
scad	[=R=TC>
scad .	[=R=TC>
scade	a[L4ND,
scade il	PWN9TL<
scadenza	YfS.K6)
scadenza .	JW]ATC7
scadenza :	bb584>4
scadenza contratto	JaDOFOM
scadenza del	<=^K^MD
scadenza il	B^YG@K;
scadenza importo	];FQ@XC
scadenza rata	;@UEYL[
scadenza ⏎	YJO0X>7
scadeva	IFJHaNI
scaduta	_Q:GUKA
scaduta il	[B@HXLE
scaduto	m7FG>JB
scaduto il	f;HJBNH
scaffold	-7I=>ak
scala	ERBC6Fd
scala b	U=@I@Kb
scan	HA8Q'Th
scan is	AINJBNa
scelto	<[MI_HB
scelto il	V_FL?IG
schade	<WFZY>B
schade dass	LT7R[G3
schaden	9MCa[DK
schaden nr	<>Gf<HR
schalter	V@D:aAO
schedul	94EGo0V
schedul for	G;GPV<[
schedule	PfNT"1E
schedule of	QULWAA9
schedule ⏎	SlEM%B?
schein	[Z@F9GB
scheme	JJQV@PM
scheme .	DZbA;F8
scheme ⏎	EFRaV8D
schicken	:Ib7DHa
schicken sie	OW@HBM]
schicken wir	92g:=Ke
schildersbedrijf	UJMG5]H
schlichtungsstelle	HG9LeOI
schließt	D_?F>a;
schlus	3eNB8@U
schlussrechnung	UXCW@D8
schlüssel	*mOVO=-
schnee	AJQGREa
schneiden	9AQFAGe
schon	RCWYPL<
school	M;?CHJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG9
school office	f=J7YAF
school ⏎	X>I:R*_
schoolreken	aKMG@LE
schreiben	a<U@a?A
schreiben vom	M<HVbL9
schreiben wurde	T<UKRLU
schreibt	VQ[IBM=
schreinerei	VAG6V@R
schriftelijk	I0rVFL2
schriftlich	D&jJ6@[
schriftlich bis	SB_YEN6
schrijven	+VQ-l>M
schrijven dit	B^J4UJF
schrijven we	DKSJaE<
schrijven wij	99A9RGc
schuhhau	U=:a;a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD?-@D@
schuldig	aCRV9H<
schule	PT7=9Ic
schulgeld	jJACAH;
schuljahr	TRVDNG7
schutz	FaMDTE5
schuur	8UKIAKZ
schweiz	<SSJaKA
schäden	L[BX@F?
schätzen	>CCJJLc
schätzen wir	>CCJJLc
schön	OHVSW:C
schön dass	X6cCMA9
schüler	g@MK?N>
schülerin	bIRJDJC
schülerin :	bIRJDJC
sci	^K>=4>]
science	Y@F<;=a
scolaire	W^C7V@A
scolaire ⏎	RaF9VCB
scolastica	g:F@LD5
scolastico	K[@JXL>
sconto	VY<8^J<
scontrino	A[DEaD@
scor	OaG8CET
scorso	BE]JZL?
scout	eHO>S<>
scout ⏎	eDIHGDB
scratch	UI6V_60
screen	@Q6SaIS
scritta	[TPM;NB
scritto	J3G8l?3
scrive	DM_CSB:
scuola	OHIBX5R
scuola dell'infanzia	S>=TCE_
scusiamo	9MLVPJ]
se abonará	<JGZ:=]
se acaba	Q[OIFF>
se aprobó	XFBKYL9
se carga	>BbI]NA
se cargará	OCW=ZF4
se cobra	^>a<>CN
se entenderá	>FjJENA
se entiende	Y>bMCL<
se entrega	RRI[AH?
se exigirá	bJIJBMH
se extingue	Wh7JBJ=
se ha	d90ZJ@[
se il	bENPJJ8
se invece	C5kKEIB
se la	W]6YM=G
se le	_;1CXNK
se lo	)XEbTVP
se no	[8cK;K>
se non	GJg9"SM
se paga	a9MZMA0
se pagan	Z>CHGK[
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
season on	?NLD[=U
season park	?OZHXE<
season ticket	2Yc;f/*
season ⏎	JTFCI9^
seat	TDV6RWJ
seat and	[RYCO?<
seat for	a8[<K>W
seat ⏎	3SPDGTZ
sec	QO]FR@E
sech	TZa<1DE
sech monate	ObKJFN9
sech wochen	ETd@:FJ
second	o#LV8PI
second half	_<BRYA'
second payment	pKM9=J<
second reminder	[bJMGM7
second year	=M[UGFO
seconda	[-8@TTZ
seconda rata	Z99CUGV
secondary	[4E?H;Y
secret	>_>;9bH
secretario	JELB_I<
secretary	YTL26<Y
secretaría	MIC:a@P
secretaría de	CHCBaHP
secrétariat	a@SP=FM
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
seen :	eBKE=IR
segreteria	aW[=H>&
segreteria .	fB?KJMF
seguimo	;SbKFLJ
seguir	GcE:b=%
seguito	GDbR?MT
segunda	H^L>ANJ
segundo	g>7JEZB
seguridad	D4@_V[3
seguridad social	>=GcRE<
seguro	UUZCFR:
seguro .	CHNKaNH
seguro de	GbTSH;,
seguro del	aULM;NE
seguro la	aK;DQJ:
seguro se	^?GFWF>
seguro ⏎	Q]XB9JA
según	VPVVIF/
sehr geehrte	?LJaTOL
sehr geehrter	XQENG:S
sei	O8aTE8U
sei denn	WDaLIM6
sei mesi	_6M[IK>
seid	[@VAMG@
seidel	DO9UaH9
sein	u,R9E9;
sein .	h4_E(<F
seine	EaRKGM=
seine gültigkeit	IaFKGMA
seis	=U_>PN>
seis mese	;Sa?PO:
seit	MFIKCCc
seit .	GRCNH9]
seit dem	3CHZWWU
seit ⏎	ZUM?<FN
seizoen	[H[HFH?
sekretariat	H9aZDLF
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	KW?=M]H
selbstbeteiligung	Z=RX6G?
selbstverständlich	<X^H]K5
select	E;?;:p2
select for	AEJ@Ae>
self	R6QGMJ]
self assessment	UMML:KW
self storage	]2U=aCF
sell	3W@G7^S
sell it	LREYHY;
sell the	;bF=OHQ
sell you	:TE[<?T
seller	.UBeE3a
sello	dLAH@IA
selon	@>OWWIS
sem	^?Z?CGJ
semain	BNbXIG@
semain .	P@>FOTa
semana	C^a?I6F
semester	aH=E0AY
semestrale della	T?>GNLa
semestre	P,c3Z>H
semestre ⏎	aDBBPL?
sempre	MCZDT<N
sempre .	^?KFWH=
send	R>CSO[K
send a	@bAIOSJ
send an	F?SKZMR
send back	FA>]WBW
send by	KJPN8ZP
send in	;5[=e>R
send it	O?HUDVR
send the	DOUMAc>
send this	YGLN8KV
send us	T'RHN=e
send you	F8O[GSZ
senden	Ma95:@X
sender	KJI07_Y
sender .	Y=K4AVU
sendung	?;BYB^T
senior	Ea4EART
sent	a<SEY7P
sent :	FHbFDHP
sent back	aVNK:E:
sent by	CDLgDK@
sent it	EZJQaE7
sent to	=6QTS;_
senza	_TK6KAH
senza bisogno	Bl5KHM<
senza tacito	Fe=MHMC
sep	OfA8=8N
sep ⏎	KdLLIN>
sepa	D5D5vC-
sepa lastschrift	5GCHmIF
sepa lastschriftmandat	gNLM<NK
sepa mandat	[C@:ZI7
separately .	EBY@TMV
sept	AN<IY;c
september	QLUR.1a
september .	=S_a=4O
september and	S9_@@J[
september to	N=GGWUV
september ¤	Z5E^%>E
september ⏎	A]D%N>a
septembre	SVL:XBG
septiembre	MZUA<GN
septiembre de	MaHCBHJ
ser	9JFbI@_
sera	A5N]IUa
sera coupée	OEEC?Cb
sera fermée	>DLHHBd
sera pas	;J0?^<a
sera prélevé	@OP;eL>
sera prélevée	PC_@VNF
sera reconduit	;#oE;IZ
sera remi	?JSHI^X
sera renouvelé	;<mGEKD
sera résilié	s;3;KC:
serai	MN@EQE]
serena	KYQ=WF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	<kRC7B5
seront	K<Oa>VR
seront plus	HcAKVL:
seront prélevé	?BWEaLB
seront suspendu	RGBG?]F
serrure	BWFaVD9
serv	:MaHEEa
serv .	?;G>VCe
serve	DZF[5QP
serve più	E^SF<H:
server	F=UMXHa
servic	0dLPGBa
servic on	?hFQ9KA
servic ⏎	5_<aBPO
service	CgN=GBX
service .	N7S;F]Z
service :	APP9UTZ
service abonnement	;ScF<J:
service addres	dOOKDO@
service charg	cLOJCOE
service charge	i6=2CAY
service client	L@QF4Hg
service des	?^M]VE2
service description	aJMWBO=
service due	2n@>8E>
service is	BSZMXL;
service on	W@FS6=_
service will	JCGHjK4
service ⏎	NV?IKDR
servicekosten	hDFC8JW
servicio	?YKOR?W
servicio de	=[PKPCW
servicio público	J_Fa>N8
servizi	IZN@]G:
servizio	LXN8Y;K
servizio clienti	O@_LSMF
servono	WTLDUG9
será	FHFNOBb
será de	?VZLEMG
serán	fJDI;NG
ses	OLR=DSZ
session	fZC=G)@
session ¤	Z?L<UA@
session ⏎	dBJI=DJ
set	V.E:GXc
set for	X6a?HPO
set up	i@+,POS
sets	[4Cd-QB
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	K/a=J@W
settimane	CKkUE<F
settimane .	6T[_:HO
setting	[5[KMF<
settl	K77HyA"
settl .	DEPBfK<
settl by	l:>2OC6
settl on	aKJKEKF
settl the	9GHY_IB
settle	~,88@C9
settle by	dCFCPG9
settle it	o<BL:L?
settle this	eINE=LG
settle up	o8G?==<
settlement	Z<AbHO.
settlement administrator	SMMY;H?
settlement date	g>LFKD7
settlement ⏎	9TLaKIL
settore	CdEFRJ7
setzen	wAC2:H@
setzen ihnen	hE?IFNJ
setzt	@AdJWN<
setzt sich	@AdJWN<
seul	Zf@?AR>
seul .	Tj5KBKB
seven	LOBN;XU
seven year	L_R?<W5
severn	H9E?^Da
sevilla	Q>Q@ZHA
sewer	eIKFIH>
sewerage	aCMDPL;
sex :	EDMKHLa
sex sexe	MaONOO?
sezione	aHRR:I9
señal	cWJH<LG
señor	QF^6[C?
señor nuestro	VRXJ>OD
señora ⏎	=E[Y>LV
sg	@WF<U@W
sgd	a9DKY9@
shall	YaRa356
shall be	FLRj>>B
shall not	[^9G>HQ
shall pay	aRP:CHF
shanti	a7@APEW
shar	B>6q"QF
shar held	DMOaDMI
shar ⏎	NGI[>TA
share	^%Kp02*
share :	PEHYGG@
share is	VCFUNC:
share of	WCI]BD0
share ¤	rEHB3H7
sharp	Z=BFA@Y
shaw	KWIX5AX
shaz	XEQX:9O
she	>UNNOGX
she is	>eDA:FP
she'll	JI?5e:L
she's	[VZ8L?=
shed	.bUPV9I
shed ⏎	KaP:9BP
sheet	O998=(w
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?TGTb?6
sheriff	MJN^DJ@
shift	Ia<E5UL
ship	EFeIDUK
shipp	XMHV.TF
shire	bBDZ?T7
shire of	m<GU:C9
shirt	a>FMZ@.
shoe	F0T[JTS
shop	Ri@K6S<
shop .	Og@=4a0
shop by	PbC;@O6
shop with	aaHF=G=
shop ⏎	>]>XV@E
shopp with	4GER_=Q
shopper	MRFX:RO
short	J@J[@:b
short .	aJU<ACP
short sleev	99LHEAm
shortfall	a>I<@HQ
shorthold	?]FIGMN
shorthold tenancy	?]FIGMN
shot	=jK<D<D
should	DD=oA:Q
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
show the	ADIGVIc
show this	8;N?Ci=
show up	:KXaUB:
show you	I6E5T[V
show your	>UJ;RPU
show ¤	K?K?HC_
shown	W;D6aKQ
showroom	AaIEJ[@
shri	MH@^QBF
shut	ZEUMG0W
shut at	^<D[7CH
shut for	aMQV@E>
shut on	P?WCEG]
si	OEcDFES
si comunica	@OTTWIG
si conclude	<cOC=FC
si el	_NOV:J9
si fa	T8[GCHO
si intende	?JbHAMX
si la	YSSG<MM
si le	6^TKXW=
si ninguna	F>eMLOE
si no	a7eB6BK
si nous	R<dC:L?
si paga	UOB9ED^
si prefiere	K:cWALC
si prega	a?VR>IA
si può	XNWA6GP
si quiere	TdAFFK9
si rinnova	<FbDPCO
si se	X]DF?M=
si su	L=BF^LY
si te	@LV@WW5
si tiene	=7U;?Cf
si votre	K^QW?L9
si vous	4>o<HLY
si ya	eNSH7J=
si è	T98QSGa
siamo	>QO=OVP
sich	GCV8EBd
sich bitte	WI@GELX
sich der	C7nIUH1
sich die	Z<YIDMQ
sich eine	fCGL7I>
sich ihr	IZVFFK?
sich ihre	SCdL?N=
sich jeweil	[AVLQM>
sich mit	:IJAhLD
sich nicht	8i6A.Ba
sich um	G)dIALN
sich verlängert	VE=HFL]
sich wenn	?TDKGJ[
sicher	X3F>=Ga
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	<GBF<Hp
side .	=HDDCLg
sido	FL,OV[Y
sie am	ZF><[@K
sie an	S_NT:H8
sie auf	^>PHOKA
sie bei	S^6HFIQ
sie bis	;:lU"d9
sie bitte	TaH>F=P
sie brauchen	0MXOaGA
sie das	CJcEd8;
sie den	gGQ?/BV
sie die	Y2^3I[I
sie dies	fZD?9FC
sie ein	ZDH<EAZ
sie erhalten	*2>q>YM
sie es	ZaM<6EN
sie für	QUT@<IV
sie ihn	bWH9;AM
sie ihre	:FJ=A_X
sie im	9[IWCYJ
sie in	jDAL:B=
sie innerhalb	=DHEWNa
sie ist	WM?FODa
sie können	[<GEJRX
sie mir	eKH3?AQ
sie mit	@[W><Z3
sie müssen	0DJ][HU
sie nicht	"<mLa@Y
sie noch	8OB[9W[
sie rechtzeitig	Sd?JCK=
sie sich	B^I3GCX
sie sie	D_U61Ca
sie sind	82P8VCf
sie so	<C[d>J@
sie spätesten	gZA3DLE
sie uns	XKMB5H]
sie weiter	ZZKK@L=
sie ¤	m@CG>C>
siempre	JRINaCE
siempre .	P>OVRIR
sierra	<E]ONFX
sierra ⏎	A?HB[LZ
siete	7:ZJ[HW
siete días	CGbONOM
siew	@TaY<FK
sig	TEEIUS9
sig .	YCHTWH1
sig ra	LML<RWL
sign	2PTHFPd
sign .	GSbRK<H
sign and	MK@?CQe
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	[1VQRPE
sign the	=]<PNAZ
sign up	?GOAKn+
signature	K?FDLaZ
signature .	X7J<MDe
signature :	/1O]@aV
signature de	TLIKFa?
signature du	?KN?IEc
signe	NR>W>RH
signor	8WRbQ>C
signor ⏎	;a>UZO@
signora	^4YFVA>
signora bernasconi	T<KL]NA
signora ⏎	R9eKMN@
signore	6F<BhK[
signore ⏎	:L>GhNF
signé	PUN9JWH
signé le	]K=GSAS
signée	Q>BXUBL
sigu	2Wb>>>2
sigue	G<XH]KR
sigue en	K=]Z>KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKUO>
siguiente	C<jLT@@
siguiente .	N>fIBG8
siguiente :	U@QNDNX
sikkema	[AG9;>a
sile	aPII;JW
silke	L<VVJJT
silver	CI<WAQa
silver ⏎	CQH>@]L
sim	5^S6]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Fb
simple	E8]>TVX
simply	6MX;RA[
simply carri	C7iNBNW
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	?BiHCG=
since	YYP>.<[
since .	WSRD<KO
since :	dTID<GB
since january	A9E@QGj
since march	;WaHCCE
since november	UVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]PHWL)
since ⏎	K;MD?@j
sincerely	YEaEFDO
sincerely ⏎	EGbJOGR
sind	VDUL7@]
sind .	e-@92>c
sind bis	dEL=CJS
sind december	;YYDAEF
sind innerhalb	=GSJKJa
sind januari	=5Q]@ET
sind noch	jO8>1FU
sind wir	Y=YG@JR
sind zu	^LKR>MF
sind ¤	hD=S4C=
sing	LMTD9TX
singapore	:;EK<Sk
singapore ⏎	8;GPFCg
singer	e?BB?<S
singh	:TLA@Gf
single	KW0:e=K
single person	G@LCeH=
siniestro	8_M_6EJ
sinistre	JHSaN@;
sinistri	@DWb>JE
sinistro	6>OZaHC
sink	eFK<KH@
sink fund	gCK?CJ?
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
situación	1;<:aDk
situation	RL5EGD_
six	KCpX.PG
six .	a6Ea>RE
six mois	D0vJBH6
six month	5V_b9JK
six semain	QOaJFM<
sixty	M/bAXIU
sixty days	Z2cGELN
sk	ZEK<ME[
ski	OTGN2TN
skiing	LPHIF@a
skikur	j:@7;>=
skip	e.f)IN)
skip the	GF]C]D<
skoda	TgDF=F6
skonto	hCE:I2?
skylark	VaJG?GW
sl	AOK@TC[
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
sluiten	MJT8U=R
sluiten wij	S>C:T>V
slx	MiDICF<
slx b	MiDICF<
small	OH=dFRD
smart	T2X<REY
smc	bEQIBJI
smedt	MSR[>H?
smettere	EDcMFNG
smile	^9G:.?d
sms	Q1SEVTX
sms .	Y.P9QTT
smt	?7DMPEj
smt .	H9DOREd
sn	ZIDA7H^
snap	bLLATL2
snc	PVaHAJB
sneek	RaEO5UG
sneek ⏎	TaJ:<W@
so	^R=ZP5J
so .	TL?S39[
so by	7OSbD?P
so can	kAG>=A<
so could	fKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G><BW
so i	[PAY4X/
so i'm	DGGY[H?
so if	SYTAV?D
so in	I=_K[M>
so it	cZ>T9A<
so it's	TNCVVD5
so jan	[AE@VFA
so lange	R_BEFJ?
so no	6)aYH>d
so please	WV@1^=0
so that	_CZI-7W
so that's	oS?37C8
so the	:T<Sd=J
so there	;ORWD@_
so there's	9>P4]6c
so this	fQENF;4
so we	RI5S+Ra
so we're	DQBObB7
so we've	RKMQ:_:
so you	D[[.^2K
so you'll	V_CH:H<
so you're	;:R][CK
so your	ER=NC7e
so ¤	d<GQ4=V
so ⏎	aHGW9AC
sobre	m6N7GCD
soc	WTHY@I>
soccorso	IaVE=K;
soci	R>aMIN>
socia	6cD?KGS
socia :	9^YAOJE
social	<:<x1AZ
social security	<?IZ>@a
social ⏎	1E=tKA,
sociale	Z*DXZ:9
society	@aDPX:D
society ⏎	;XOWT>M
società	[MRIRJ;
socio	MI^RV<=
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	XHPL7SW
sock	;0[6R>f
soep	H?PD5@g
sofa	T-<?BZb
sofern	G*s@;HA
sofern er	KCcMKL4
sofia	b>@CEKQ
sofort	OLTa?LC
soft	UOK=SR=
software	^<aJ;GI
soggiorno	8R==LY_
sohn	I[ULV:;
sohn ⏎	QFVTPH=
soin	YRNZ5Y3
soin .	VINX<XD
soin du	?@EaBa?
soin ⏎	[LNV@MI
soir	S[GSKM@
soit	kLO=M.:
soit le	dLIKENF
soit ¤	cACIU<5
sol	PVAU;a6
sola	VOY6@>M
sola .	EPYE8GV
solange	JSODW]0
solar	5E>O]d1
solar ⏎	8UCJeN8
sold	"B>mLdO
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Y:VCXAU
solde	I4:HT/f
solde au	7>L<BHi
solde de	cTHJ5C8
solde en	PGCaNI9
solde précédent	IML]:NW
solde ¤	@<@?Y1e
solder	VKL]?M=
soldé	FWD8[DQ
solicite	<cXB@F:
solicitor	YLAI[7:
solicitor ⏎	K>FTZAP
solicitud	?WFZ8HT
solidarity	:6DWY<^
solito	I9[X;HU
soll	8SUFaKS
sollecito	m=Q<EB>
sollecito ⏎	jIMI8NI
sollte	fBJS5H8
solo	1^W1[QI
solo .	VaUA*E,
solo per	C@NEYTU
solution	aE[REC@
solène	@JJ8V<a
some	@QSKIB[
somebody	:Q]KNFU
somebody else	VTL?;?X
someone	EYF5F:^
someone else	>e;>VCC
someth	*fVSAGP
somit	@g=WFH6
somm	Y4XNX=I
somm à	gMML>OI
somma	W6>hC=+
sommation	iCHKAL?
somme	d0AHa<1
somme .	cLKKAHG
somme avant	jEF>@IB
somme de	=??IjE9
somme est	bJIS7KC
somme pour	iHJG7MJ
somme sous	aOJKFNN
sommer	>Q>>R7g
sommersemester	VGHY:I@
sommersemester ⏎	dJIA>KE
son	dR=OB8>
son terme	=][JDJ9
son ¤	haG7.;0
son échéance	_LJ@IMB
sonderumlage	kIH6AK@
sonnenhang	F6A[9>a
sonntag	F1W>>dO
sonntag .	@=GFI_R
sono	maD'RF"
sons	fWABBJL
sons ⏎	lPME:DE
sonst	GKaJ"XI
sonst läuft	PDLDF^?
sont	WTU)BTQ
sont pas	_QGHNG3
sont payabl	?KXNKXW
sont à	X9B>4aZ
soon	MMZ8^N;
soon .	CYZCa>0
soon as	QFXE<YN
soon ⏎	MCRD_G=
sooner	UQKD>ZD
soort	KcCFLH=
sorgen	F0G8f@P
sorgen sie	H7@9aCS
sorry	6IBna4M
sorry !	>NKVdR,
sorry .	NWJYL=H
sorry about	ADJaLDR
sorry for	L0?PM<c
sorry to	9WB]V<L
sorry we	i:L99BZ
sort	w7LI?;C
sort code	qBE:2?Q
sort it	p6LCFE4
sortie	EQ<O_9S
sosa	GaP;XG;
sospesa	ZB?AILa
sospesa .	fIGEGNK
sosta	OV=@K[E
sostituito	=GeKPNI
sostituzione	PHI=KRY
sotto	T29Na:K
souhaitez	>L_LHW3
souhaitez pas	C6qMJB7
soup	8;C>P=e
source	0?Ha-Ie
sous jour	J?LZ?C]
souscrit	_]BF1DS
souscrit le	CZAJ?FV
southern	@PC[@ZL
soy	bUFMJ5+
sozialversicherung	W;D];C:
sozialversicherung ⏎	@?IbGE?
spa	HaW.1MO
spa ⏎	PWM99RT
space	F_OAYH,
space .	I?OI_HB
sparbank	PS<?5<b
spare	57TUZNZ
sparer	4GK9g?U
sparkasse	>VDa13V
sparkle	>DJ?bV?
speak	Xa@D?[4
speak to	aUEFAX9
special	M.7HNiI
special assessment	jAJ0<BU
special levy	YDJ?aE9
specialist	B<HW@Ga
spectacl	+o298<O
spedito	RALa8G<
spedito il	NAOa:H=
speed	V8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?N55*
sperre	H><>]Ha
sperren	lIEF6IE
sperren wir	gKHF;JH
sperrung	J>GIMKa
spesa	@:@DBfR
spese	n1G+WN:
spese .	kFEB=N@
spese di	h8E<JW:
spese ⏎	XFEAaI?
spett	QIO?KTX
spett le	QIO?KTX
spielzeit	C7iJ@NS
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E?bF:
split	a5Ob4E2
split it	d?THEME
sponsor	aGJ>c?-
sport	Df=GL];
sportcentrum	T@ZGULF
sporten	JTAH^L?
spot	O]H1B?Y
spread	j,=/Q];
spread it	n>C>AH:
spread the	HBKCc[8
sprechen	>W===ZX
spring	U@NELYI
spring .	D[ZD6UG
spring term	c-AKL2K
spring ⏎	S<?N6Qa
spät	RFIa=IA
später	=ZcC:F?
spätesten	fF_Y#C0
spätesten .	MILd6AN
spätesten am	^I^]%@*
spätesten ⏎	]CZK?NI
sq	aQ;E?IX
sq ft	Zb>JEB7
squad	_>GFZC6
squar	NBJ=cH:
square	K?K0sC)
sr	W<EcK;C
sr .	V;GdB=G
sra	?=HKaaH
sra .	=>JKaaH
srd	d/QUM@2
srd ⏎	a=E>TG<
sri	UGC=SOS
srl	[WIKJ@C
srl ⏎	]SCTQC8
ssa	ZVJ6@AP
ssa ilaria	[ZLK>GD
ssn	@AJd>FK
st	S<ALY@Y
st .	VHEUI5N
st brigid's	=PJ?WGa
st february	A<[W[7Q
st half	_HKBTH=
st january	[LQI=EN
st march	=[YG?XA
st of	aVAA:DG
st part	bCLGGEM
st payment	YLMLTI3
st quarter	YIN<PM=
st wilfrid's	GGJKHKa
st ⏎	MBS9PYV
sta	YUX@3?6
staan	c.a?O>A
staan .	^8ZEHJS
staat	a1RZQ:5
staat .	b?@;WMN
staat er	:FQZUKS
staat het	aGCZ?KD
staat in	SHTIVN?
staat klaar	M?R>O>a
staat nog	aXJ<N@*
staat op	11[][Y=
staat uiterlijk	GEGb:HB
stad	N^S;4AO
stadlbauer	]WEVBF;
stadt	T]D8P5I
stadtbücherei	JN0/H:d
stadtkasse	fBG<RI;
stadtwerke	X0KIaDG
staff	2a>SP)b
staff train	V?VQ@IX
staff ⏎	<WFb6CG
stage	]DA2aAH
stagione	B7hJUKE
stair	(C>M*Cv
stairlift	C^>C@b1
stall	A6U-Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stampa	LZPF?II
stand	IQB2V0g
stand .	Q:ND5Ch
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
start .	VNaC6@P
start :	)CLSW6a
start again	U=G8G?d
start date	AEGDaKK
start jan	9c?ETM>
start january	UWGN>8T
start march	BXX<eL-
start of	S]LD;[6
start on	Y&JFH%p
start ⏎	5eHGNBL
stat	@SQLB]M
stat of	KaMNML=
stata	S;;Q^CP
state	FRGQD=]
state pension	7>E[>Ha
statement	B(FR>4}
statement .	aAUX@L9
statement as	6EMMQLa
statement date	e6DP=ES
statement for	OQBL/@c
statement is	RINg7NB
statement no	@FTMLI^
statement of	ZKI@B=^
statement period	PBK:7Je
statement will	@:NKSBa
statement ⏎	C0AX"7~
station	8c12MNb
stationnement	K^;3R2R
stationnement ⏎	:^CBO:X
statistic	S>C=E7c
statnik	P>Ac7AP
stato	NT@?T?X
stato ⏎	Z@HGRI?
statt	B%MIPfR
statt .	:5UUIVX
statt euro	Y89>bBA
statu	5>BEe^P
statu :	9QGVY]9
statu ⏎	TAI0WE5
stay	GZICM@X
stay .	9nEJAF0
stay as	41OUA?m
stay at	73KU8Hm
stay in	4V]UGVH
stay on	B[@5eC?
stay open	FGaJ;HP
stay the	<5WITHe
stay where	H3:UXCa
stay with	AbN?,=[
stazione	J@GEV]9
std	F3<aY:K
std .	I9>aH<O
steady	K[GR<FQ
steed	QJfKBK6
steel	D>LbV@;
stefano	F?ZLZMK
steg	?TZKWN=
steht	M7_[MLC
steht ihnen	9@ZaRKG
steigt	5Cd<M;]
stellen	Xg:6E@E
stellen sie	Bm=CAH4
stellen u	bEBNHOH
stellen wir	Q8I=TEX
stellplatz	=YmC>H)
stempel	R]>=FCL
stemvork	>VXMXK=
step	Y1EHDP]
stern	hIN:BFC
stesse	G?jMIL<
stesse condizioni	HAhMJL=
stesso	NLVFUH@
stet	TCEEBIa
steuer	J9ANNDZ
steueramt	W6>MV>J
steueramt ⏎	_@D7SB8
steuererklärung	?AIE^I_
steuerklasse	BCKaHHC
steuerklasse ⏎	BCKaHHC
steuernummer	bDGQHI@
steuernummer ⏎	bDGNKIA
sticht	5IOXfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGNG
still	iYB0=HQ
still be	FAGDaBH
still got	M]BE>;T
still have	[WR?UF3
still haven't	ZUFD;JT
still in	aZR>8;A
still need	<TW@:Dc
still open	pR@A2C3
still owe	VWBYCD=
still owing	jUMA6EA
still to	YEI=NZ9
still unpaid	p?GI;E<
still want	Qa7J;E]
stillschweigend	S4jIAN:
stilzwijgend	O1sK7I7
stilzwijgend verlengd	[EaM>M>
stimmen	G7OC?Cd
stitch	]:F:NDT
stock	CIBCBkF
stock last	EEMKNaD
stock ⏎	S>FTHKU
stond	>DD=hC9
stone	R^JTQB1
stop	Ma]"XU0
stop .	9RR?U]E
stop at	aY<BL=?
stop by	cNSC<;>
stop it	R1lJ?H>
stop on	Oo4,9PA
stop the	L6cL[DK
stop to	VKGG=]9
stop using	A6@I<>l
stop work	^a.D??G
stop your	J6ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:H
stopp the	U:AFQDa
stoppen	PJ]@A?N
stoppen .	R=EJFKb
stopt	Rt64MK*
stopt op	>_FLTLA
stopt uw	Z_Q>6F8
stopt vanzelf	@n3G@WB
stopzetten	M8hEEE=
stor ⏎	T]JGMR?
storage	cPQ(YD5
storage unit	QNb>RH4
storage ⏎	UE>AaAH
store	LI@JP]J
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JG
storniert	4CHFsL7
storno	+XLZeJ?
stornorechnung	%KKHlLZ
stort	i3;KI:4
storten	v6;9@=5
storten tegen	dFIFBKF
story	K?Ea;CQ
str	S<@X^B9
str .	S<@X^B9
straat	FF8:7Za
straat .	J=CDA^R
strada	A?IF?Hg
straight	:G>VhW:
straight to	9BKa[H=
strait	J_E=5GY
strak	A6MH:aX
strand	CGUEJQa
strata	a>U8XB2
strata plan	VCB<^C8
straße	S7DJQE_
street	?A93<do
street .	A1A=UTh
street ⏎	CY:?aEH
streichen	CK@<^]7
strictly	P?K<TWT
strike	GIF^K>W
string	UWTT8<J
strip	A5C=4f[
strom	cP@6B;L
strom ⏎	h6<D=DO
strookje	@7A:NRc
stroom	RM@WI?R
stroom en	J>QUXIH
struck	Z:DBRGU
struggl	cAFGKU;
struggl ?	cDKGLG?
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
su	J?HaIKW
su abono	NeJ>WF)
su banco	_;FOQH4
su cargo	lEOG4LB
su carta	=ZZFKJC
su contrato	UJO4A;[
su cuenta	5J,dg@C
su cuota	E;WC[CU
su declaración	G>RU7C[
su deuda	SJGE[K<
su dni	8?PW6@^
su favor	(XDm1HS
su iban	aDVEFL?
su pago	T=;8aHN
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	9CD<bIa
su póliza	NUWOLH5
su recibo	T[E=OMG
su saldo	c=SA?K?
su seguro	e,Z9L>/
su servicio	<aDNRMJ
su suscripción	bAHBDG>
su tarjeta	FVOOE:V
su transferencia	KWF<aIB
su voluntad	H?]OZPK
su ⏎	6HJ_?IJ
sua	:U?aa,N
sua disdetta	B6GCfM@
sua richiesta	RJDf3F8
sub	@YZX6EO
subaru	MaFF<HS
sube	H;eMGa:
subito	d<KHKID
subject	J;aMZR@
subject :	N@bNaH3
subject to	R9LT:ZW
submitt	TGBD2Ab
subs	l7>,[(>
subs for	SFIEY@A
subscriber	TVc;R:7
subscription	a5d"[6F
subscription .	:IB;iCF
subscription renew	9EiL@E:
subscription to	;XQD:@X
subscription will	a@KHXI>
subscription ¤	k;=34AV
subscription ⏎	VKZI9FQ
subsidy	>GJAkF6
succeed	9aMAaIA
successful	?<IQo8C
successive	Q9lJBN=
successive period	FAeOKOD
successive term	JAbOLOF
successivo	[@YERKA
such	OKHC>Jb
sud	H?]Y?JU
sue	WCJSRS:
sueldo	JDEQaJ:
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FjSO?E
suffit .	?>e[DJ<
suffit de	[QVIAM>
sugli	GOQF7L^
suit	WNE8H.c
suit .	IVLB6C^
suit :	LaBWAK<
suite	FUcPY>%
suite .	?SdH<N;
suite à	N3LaZG/
suite ⏎	7KZ@dD=
suivant	UMYS6X1
suivant :	<VUWD[8
suivante	;QkGRH6
sul	GCHcW4G
sul c	9DEDhJ?
sul conto	N0BcX>8
sul retro	aWY=7DA
sul suo	-?CjVF;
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
summe	U6<Qb1(
summe eur	3AFAp9=
summe ¤	ODHC_B:
summe ⏎	]@Bc*D:
summer .	RRB7[II
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	T@GD:XS
summon ⏎	;@JDKCh
sums	F>CXWAY
sun	)%ASG^j
sun jan	H;DZ4P^
sunday	Y,S@Ta@
sunday february	Q>XDAXR
sunday january	Q.QO7X[
sunita	IWD=KE[
sunny	]EKJLQ;
sunny tour	eMO<@L7
sunrise	HCPFGGc
suo	9TLkX?/
suo abbonamento	8aQDNF2
suo carico	_BH8MJC
suo conto	&2CYj?P
suo contratto	WRZB:I>
suo credito	8IKa3I]
suo debito	aBC?aL=
suo favore	4GJl9LD
suo posto	EP]LIN?
suoi	K4FFcFK
super	=RJIREa
superior	?BI>O]X
superior court	@ENGYJZ
supervisor	?]KQFHW
supper	D;>T4U_
suppli	NaGC5YK
supplier	:2VS_<Y
supply	^FJ/KJW
supply will	b>ICAEY
supply ⏎	dK?:5SC
support	'ZXm;V(
support ⏎	RBTW?DQ
sur	8A=gS[N
sur la	:X]LO^4
sur le	G;BWWFU
sur les	Q:LNR^>
sur notre	e@D7LGV
sur place	5ZHFACe
sur présentation	JIK=?e9
sur ton	A<=b[:8
sur votre	1KEnT7F
sur ⏎	TIPaF65
surcharge	[BJ9a>2
surcharge ¤	EOMEdE?
sure	cLP;P@7
surgeon	aEM=RIE
surgery	:T=H=,o
surgery :	<TIID?a
surgery ⏎	ZLD=8?a
surname	LWGD@TQ
surrender	9WODbJ9
survey	<'=*7ak
surveyor	F?WDEXU
sus	OQKJXR5
suscripción	TJa;8>-
suscripción se	Y:UHFJ;
suspend	Y6N=Hb=
suspend .	]<WF@^;
suspende	aHYG@OE
suspendu	O6;FK[^
suspendue	jBAFIJ@
suspension	TRKH?a<
suspensión	lGJE:LP
suspensión del	bHJHAMS
suspenso	aEHMENK
suya	G8XIWMY
sv	A@O^ZK9
svp	cOPEAC;
swap	?M]4[CQ
swap it	7]RDEDS
sweep	He=6KY9
sweet	JWIdCC7
sweet marisol's	O[J]H;?
swept	MbM,[:5
swim	6eM<a8A
swimm	h68?>3a
swimmer	]XAH?BP
switch	)Sb;AaK
switch off	KZ[9<QE
switch to	23O2MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	a=<GHAY
syndic ⏎	ZLJW;KD
system	Y>L3_>J
szymanski	TNP[>FA
sábado	M+cFC;]
sábado de	E6cL8=a
sé	VPb@4I3
séanc	NC@EFDd
séance	^AGD4Ia
sécurité	EZY<XO7
séjour	OeAEF9I
séjour du	YBKS0FZ
séjour ⏎	H[FRVB6
série	?hQF=CB
sérénité	=YaGEH=
sì	LTVELT6
sì ⏎	D6fMHMN
sí	:HYBTST
söhne	0]HU[GI
süd	BY9XRCV
süd ⏎	DVC[8GV
t	;EFNVP[
t .	8M<PkGR
t a	;J_HWJJ
t e	Z@HGJLW
t m	BDQX+_Y
t n	aAJUBJA
t ⏎	8FDY=4j
ta	MVE3q",
ta !	D_H<Z:=
ta carte	PSLK]D;
tab	^9J7SDW
tabaccheria	a>@a8G;
tabl	M>BFUXT
table	jBFA&^M
table .	@YJVHZ9
tableau	9QCAQQW
tablet	9[O@TBW
tacitamente	GRaL?L>
tacitamente .	ELaOFNG
tacite	BN^LQJ>
tacitement	KIbMRM8
tacitement .	RSXNFN?
tacitement pour	P8gOKOG
tacito	6eUH9H<
tacito rinnovo	:aYJ@JA
taco	@?XA>aO
tae	8:GEXV^
tag	>^VFIOD
tag der	JUTY@J@
tag herr	MP<YLHT
tag ⏎	;a:<QWG
tage	_*cU:KL
tage netto	bGH@7EW
tage vorher	;=aIHZM
tage zu	^FI[@IC
tage ⏎	K6^VR?R
tagen .	>[WXNH6
tagen ab	iIACCK<
tagen mit	bKQLDNF
tagen nach	eFSH>MC
tagen ohne	RJE>UKY
tagen zu	NVOE9LZ
tagliando	YR@;3BW
tags	EYHD_F9
taille	c<PU49P
take about	?XMFAYR
take away	DaJKYW6
take five	JaHFHFI
take it	N@O&SKb
take notice	aSH@@FM
take off	^FSJ:XL
take place	N1MNCY]
take this	BIG?hZ7
take up	UTYXBE3
take us	aOLDEC@
take you	[?hP.:S
take your	QQOOC9W
take ¤	ENZ4V5R
taken	.MB?p@_
taken .	4RJ?aaE
taken by	.[<He>S
taken from	F+IQE>l
taken off	K9GPcDG
taken on	RW[-K0U
taken out	@_C;fK5
taking	LeF6J9P
tale	_SAI=JS
tale termine	aZCLEN>
talk	Cm<./?U
talk to	MkI>BC5
taller	oRG4'5W
taller de	K>^GEC[
talon	[KLa>MA
tamarack	PLKO]A6
también	NI@]Ma:
tamm	IaD=ECO
tamm ⏎	Q[F?JGP
tan	QLK<:Va
tandartspraktijk	NDP@aG>
tank	T>=)UYX
tanneur ⏎	B?PGXFb
tante	SD7:15p
tanto	JTUHWM<
tanvi	UW0^P<9
tap	TR66PQR
taquilla	DSTG7GZ
tard	XFZY.GB
tard .	j<Y6KF4
tard le	BLXa2FQ
tard ⏎	dVJD?MF
tardar	d/U[*<9
tardar el	_5Ya/>*
tarde	]GaT"JF
tarde .	a@R;>@W
tarde del	XEPO<AU
tarde el	GDhP2U?
tardi	P+TaC@T
tardi il	>9Pa0FV
targa	a]58O?<
tari	h>HR>H;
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
tarrant	BLKU<aK
tasa	aM^6IA0
tasa de	W@G?WJ>
tasker	@J^TR<S
tasker ⏎	N[X=W;B
tassa	r2U>-F6
tasso	=PT:4Nb
tauschen	;AWYDN[
taux	8ZHAC.f
taux %	9SF97:i
taux légal	dMOI=JI
tax	WD:RIAb
tax %	YWGIQI8
tax .	]SRa*?B
tax and	?=LTAJe
tax bill	QIL;HK]
tax code	;=GP;Ff
tax collector	cLMFCJB
tax deduct	<8HK4Hm
tax for	O^?QSD8
tax invoice	N;F1a<K
tax office	3e=W6CW
tax on	QfJA.?E
tax return	O:I>MFd
tax revis	MING]J@
tax to	RDNS=MV
tax withheld	:GJF=Ii
tax year	Y3MA9Ad
tax ¤	NCHL85f
tax ⏎	q0ADA=R
taxable	EGLO;Jb
taxe	^4JCZCC
taxe d'habitation	hKMF7MG
taxe de	QCSF^B7
taxe foncière	[FE?UKB
taxe sur	P?R@[B@
taxe ¤	LL@E]JI
taxe ⏎	bHQ>PIB
taxi	BAHY[C=
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKb=ID
te	Y;WLTH;
te betalen	e0="]<?
te doen	%5IRf=a
te geven	RBcLDNE
te la	I<YUd=.
te laat	n@R>5J;
te lo	Wa>[)=P
te maken	dAH4MBL
te ontvangen	69@p>X8
te rekenen	^>?B>GU
te schrijven	S?MHQKV
te storten	x>?24?9
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	XFGY8H<
te voldoen	h9A*HT6
te weten	OSGJ^L>
te worden	NaGOCOD
te zeggen	;BfANC4
te zijn	PE_D;LW
tea	aXI7%CQ
tea .	fRK<AB>
tea and	:@HGEZc
tea room	AfQI=I>
teacher	:DSc7WS
team	@RYPSQG
team belastingen	BHHAcID
team vom	ORSKSL8
team von	a?ZECI=
tear	+CD?p[@
tear up	08LCqE<
teatro	8XN[<FT
technician	U;aAXHC
technique	6]EZABL
tecnico	7/Z@<Od
ted	b;?:[@G
tegemoet	iLKH2JH
tegemoet .	gMLI4KI
tegen	l?E<?LG
tegen .	nDH;8G;
tegen de	=FaF_JE
tegen het	?W_OCOJ
tegen januari	eABE:EE
tegen ⏎	I7=6a=^
teil	SIT9[F2
teil .	E>XE^J=
teilbetrag	W:BZ4DL
teilen	L?Ha+>V
teilen sie	7H>YAGa
tejado	_=>>AAa
tekenen	>:fG?LV
tel	9HO;KAi
tel .	=KM:E?g
telecom	E[=;cFB
telefon	IXA@NCZ
telefonata	8]W?KFL
telefonisch	EXI>LGY
telephone	;DM_;aN
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9eKDM>
tell	4IfQK1[
tell me	X0]M7>R
tell the	1N]Y_=,
tell us	9RbQO6N
telt	E>gL=MK
temp	OU5ObBE
tempo	R7,VU9a
tempo fino	^,1OK<V
tempo indeterminato	L?<FWJ_
temporada	.XgA8DH
temporal	Bm;FEJ5
temporary	Vb>:8CA
ten	ZRSAa=3
ten instalment	W4CDcE9
ten laatste	c>_P7:2
ten laste	eCI@9MD
ten minut	IPP?GVV
ten work	FS@aACL
ten year	7e4=d5E
tenancy	&aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	>]DBWFK
tenancy is	7cEJaK1
tenant	JXCOL:X
tenant .	AO?BEIb
tenant :	6d<<MFT
tenant ⏎	wXD6%=F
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
tenni club	X6<@M]6
tenth	b<O>AYF
tenu	<MOGD[V
tenzij	Y-TAGFZ
tenzij u	PDFF9Ha
ter	G3;RhBB
tercero	HZGEK^1
teresa	QI5aYA,
teresa ⏎	a::aNF<
term	ab^4C::
term .	9RXOU8Q
term :	JYQ.e98
term and	=Q]F@GY
term are	kGLA>AB
term date	<9[BSDa
term due	f;>0ID/
term iii	^?JJTI=
term is	NlKECD2
term january	LCAZ@DR
term month	FWd@IE/
term on	5Vd<;@L
term term	hOOIBMG
term to	>WRDCJO
term ¤	~<L;'A;
term ⏎	>ZP4^:Q
terme	9kb9F?%
terme :	AUXKEM>
terme de	?WUOMNI
terme le	A_UMFL>
termijn	e?m84::
termijn van	ZNW5E?H
termijn ¤	aIKQ8IH
termijnbedrag	Q6MTWHA
termijnen	P?=^S?9
termijnen van	;JKYaMF
termijnen ¤	;HDbYLG
termin	O5A3R+k
termin .	<Z=FGA^
termin :	>5?7VDj
termina	0qZ>C66
termina con	GJX[?LE
termina el	5qT5E;"
termina il	@_O@EEO
terminación	EVNZRL?
terminada	2>NOiH6
terminada en	2>NOiH6
terminado	bb<?=B9
terminal	E3R?WGd
terminant	0SJTeF3
terminant par	5?JNgH<
terminat	UgR?HF+
terminat with	IOdOMMB
terminate	MaY?2DA
termination	U]T<LB<
termine	Ve]4@A3
termine :	^RMIBJ:
termine di	aNR@EIP
termine le	2[a@PE-
termine per	[7eI9K<
termine ⏎	LcJC8GE
terminen	BEG<hGB
termo	FaO<OA;
termoidraulica	9YUAVDG
terpstra	NYYHFE7
terpstra ⏎	NZUHFE9
terra	SEPa;AI
terrace	Ia?DFaI
terrace ⏎	XaGBRE8
terre	D7PA^IY
terug	:=5nPBO
terug .	8WLn7X%
terug te	WHMQ=DG
terug ¤	<JHeCJJ
terugbetalen	cJS:DMH
teruggaaf	1AIn;G=
terza	][LD9J?
tes	7f8@;=T
tesorería	RBE>XJS
tess	7FVH?<]
tessera	?mF4C?N
tessera ⏎	DbJEQI;
tesserino	9i@E@G<
test	Eb89#Ha
test :	FcIMKKB
test due	;[@B@?O
test from	KdJNNH;
test is	?>BDC@m
test on	?<H[DE_
test ⏎	Q9KDA@d
teurer	aRRCCA@
tevoren	9SdD>FH
texa	KcO?:>L
text	-HXCFba
text .	YYBP@AM
textform	Z@QLUN<
textform gekündigt	aEMNRO>
textil	6]>WHDP
th	ZPJBE>V
th .	@5I)d4c
th and	1Q3XFKa
th day	.a@B>E_
th dec	hEJHD@>
th december	CE^6WSQ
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
than february	SYEJ4MO
than january	S9Ra3X0
than march	Tj>CAI;
than that	WWQBMF8
than the	SZVLJJ=
than three	C:dXRKF
than you	c1I<a@F
than your	ZX[M9FB
thandeka	FePIQK<
thandi	m:407DY
thank	N<>Es7D
thank !	XGMBWC=
thank .	daDJ>D+
thank for	?UTJWFM
thank from	4EHCoG6
thank to	>9ZA3;l
thank you	Q0:GlBM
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
that is	eTLJ65H
that it	a_*6/9a
that it's	ALUDaY/
that leav	W7<V6Ga
that make	SIIA?ZP
that morn	[R?Q=DQ
that one	XKV>LV:
that our	RaOB>BE
that price	9;QEDh?
that take	S4YBY>U
that the	VKLL]8H
that there	aGFUAHO
that time	D_[:59Q
that unles	dYCC@H8
that was	,1[Jg]X
that we	XQJULN;
that would	[XUAPF0
that you	H>hRcB=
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
the account	a(BW^59
the addres	G[NX@[7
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
the bank	Q9HWcJ:
the bar	aQKFG4J
the bell	G@CV[FO
the best	NQ?R=PZ
the bike	I@I[DJZ
the bill	C4aMh:+
the bin	<@@UaG_
the bins	G?EG[Ia
the blue	U?TV6Aa
the board	N3GJPP^
the boiler	IFMC;Dg
the bond	>SHOP_<
the book	j=O@O=A
the bottom	<][J]J:
the box	TMaL+5T
the branch	NV[9>XD
the budget	MHJ:gK;
the build	IfFG=E:
the cake	OCV<:Ba
the cancellation	^A@JWIA
the car	<^?HZSG
the card	=]YeG;;
the case	KXC9=NY
the cash	[TGLFR<
the certificate	TJP>QYG
the charge	l;A7T@/
the christma	A3[_L=Q
the claim	D0>N_?a
the claimant	[@KPO@E
the clerk	k6Q>@GE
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
the cost	Y4BV]P;
the cottage	cJIV=?;
the council	,SWIUCa
the council's	a]HBIE;
the counter	SCSMN5U
the country	M_?B=]2
the county	SRG1_=F
the course	V>>>49e
the court	[5CO]=:
the cover	e?V@TE-
the credit	:aRLa9+
the crown	K=KJ_KK
the current	AajU9F'
the cut	DAF]7Ha
the date	IP=BaVD
the day	RMR;Q6W
the debt	n<F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	=pSATB,
the difference	T=DWQD9
the direct	YFP>WHG
the director	:GGgCDM
the doctor	=QJBXI]
the door	Z6=.EZ]
the draw	PKDb9N4
the driver	==Kk7EL
the due	=FPAlJ<
the earliest	Z[JLLK9
the end	TZIBO@J
the envelope	]?HAFOU
the estate	W=Ia4BB
the even	^=G<>CV
the extra	9YBTFBW
the factory	9aD>Q?S
the fee	n"[=QAE
the fence	P@CV@AY
the file	aWGAJH>
the final	2MGaVZ>
the fire	:OKW9Ea
the first	iAMaHL.
the fixed	Ga<HD@V
the flat	Ca7P0>_
the follow	BKE9>Vh
the form	=HPCUUW
the free	.Z;8[[9
the friday	iNR7;D3
the fridge	Q?IS>FY
the front	Q[RWEB6
the full	dUOZ658
the garage	_MH=:IV
the gate	QhN?0P=
the good	E8WVCM]
the green	GXK>ZDN
the half	TQW[8?D
the hall	Z3C5R:[
the harbour	5]XI<[9
the health	RZF@ZD<
the hear	b?G4HZC
the heat	8PRS?YS
the hire	J]O@]@6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPI>=
the hour	<aCZ?@F
the house	MVI@SZ>
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M?EFf
the invoice	L<I8]&R
the issue	9GP>aCN
the january	@LMf@LC
the key	DWH@XJY
the keys	Mn@NGI2
the kitchen	E4T<VAc
the landlord	La[;/?H
the last	]aKAb8"
the late	U7FaMO8
the latest	p)aU)2;
the law	[aJG.DD
the lease	1[f=RBA
the letter	<CZKdN>
the library	W6D?:UV
the licence	RUZGVD,
the lift	/AV:3^_
the lighthouse	:K[IOEV
the line	Hk7C>C3
the link	9cC@<fD
the list	XIK5TUI
the loan	@aPCTC=
the lock	H_G<U9N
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
the money	bXK[BK"
the month	jE1WJP6
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDc
the name	Pn(OX=0
the new	ACQUFEd
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:aE<
the number	agNC9L#
the office	JIgTL,M
the old	7KD^?8h
the ombudsman	Z;WWTN<
the one	OQIEX/U
the online	WVE<ACX
the open	cJYE?=F
the order	=>GZQAa
the original	7XCOcGP
the other	hHPJQ)7
the owner	S[I7J@N
the pack	KOC?cI9
the paper	a<U.V^1
the parish	=TQ:gAL
the pass	GcaF5C4
the pay	I7LLa>N
the payment	A<LcFAP
the penalty	eDH?PDK
the period	OR=<UIS
the person	V?MRJJ[
the phone	dYCU&5G
the place	aFUVBJ8
the plan	*cSVD=K
the plant	RCG<^>Q
the policy	b=TVRD4
the pool	ZNI?TAJ
the porch	ATD>QEV
the portal	>URAEG[
the position	GEMDLLa
the post	.:@fcQM
the premium	UGKQ;J_
the presence	?@PIEKe
the present	^LWJ@M>
the price	<5_?IhE
the property	8U^=SJS
the public	S_BARO8
the rate	PHaKIT9
the receipt	<WQHQHU
the record	?OHGZJU
the red	GT@GYFT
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
the season	[<V=LKU
the second	_,RY9?N
the secretary	1cLCDGU
the sender	aAL6>>a
the service	XTYHCI9
the shed	HYXAYC3
the sheet	aXDDGB@
the shop	^U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	S^N6G=M
the slot	??YLML^
the small	^ILKPU:
the spot	Q_CCT>7
the spring	S[[;PJ2
the st	fK<N,8N
the stair	0IA87?p
the standard	=cSJ@I<
the statement	]AJC_F<
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	@hIHA=@
the system	_9X@CHS
the table	[<RVGEG
the tax	Sj<)88K
the tea	TZJE;=S
the team	ATYKXV:
the tenancy	4SaIVGI
the tenant	4aa3XFM
the term	1aeB:FI
the test	hHFA=>N
the third	P7E^P@N
the three	Y_@7[7/
the ticket	CWAXS@O
the till	C:I=B]a
the time	VW995AX
the tin	O^KD:HK
the tour	_;IaC<8
the treasurer	Z?BAaE,
the truste	M>Jd;AA
the two	JM?aYCI
the unit	DEfN6MU
the usual	PJ_Z;;F
the van	X4E9YRR
the vehicle	DCE>OFc
the very	Y=D=UCV
the wait	YVU8M3E
the wall	WGL?BYM
the water	PNJ@aBH
the way	O9aUICS
the week	f=SN;QA
the whole	RIaRb9%
the windscreen	@cLH@EE
the winter	5JKB=Rc
the work	T7D59Ol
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
theke	fZ7AUC-
them	JcON?FI
them by	8VHb;EP
them for	TSSX=R9
them on	dO[438J
them to	HJGZA<[
then	ThV=A>@
then .	]RMX>7G
then and	^Z7<4OQ
then be	=IPQYKS
then extend	E4mOMND
then if	We7E>F=
then it	>?b[DAI
then monthly	XCQD4A]
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AT
then you	:^U=VGI
then ¤	Ba7=T]4
theory	R=VKWCX
there	)PAhO[Q
there are	IT5<RXM
there by	>SHfAFI
there is	5BGjNHZ
there will	9[G:>D^
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	FVEJS?Y
there's a	Xe:LI>F
there's noth	%.B<[1v
there's ¤	K_<.UGL
thereafter	^SPEIT0
therefore	fNDOK99
these	E[EA@/h
they	:^XKG<T
they are	YCHIJ7^
they were	a>KF3@]
they'll	F]9RS0H
they're	aR-5C[<
thibodeau	CKL;QGb
thibodeau ⏎	JF=>AIe
thierry	JTO@VES
thing	LD[TT4O
thing .	3APVOFa
thing we	UATMYN?
think	:VHN6bP
think of	?O?EEf=
third	TMO[:DK
third instalment	cCLGDIH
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
this invoice	PIMFXJ?
this is	GC?HMOh
this isn't	JCJ5=][
this lease	AdGOJNB
this letter	M>@MOMa
this message	KaIFHEA
this month	]FVVFE/
this month's	[EI6UGI
this must	kJI<FK;
this notice	XH88D?c
this one	ZG^OZ:"
this order	GCM1ZC^
this page	OaBC8RS
this period	4SJ_PJR
this plan	TZDH>IO
this policy	CaOMCKC
this price	60=CBt3
this receipt	99H?fXE
this slip	C:V;aRP
this statement	CHVd:NQ
this sum	l:JL;G9
this term	SECXb@1
this text	=[DLC]9
this th	4MDFEHk
this time	KUVIH4V
this to	C;Q_7C]
this up	TQH@KY:
this visa	HjEK=GB
this week	F=8;OeS
this will	=IJVZHM
this year	X<UZa)7
this year's	j5UEM>G
this ⏎	R;TE8Je
thistle	<IUVQYQ
thoma ⏎	F<NWVKS
thornbury	Q@>UF7a
those	dLEQC.L
those who	Z4QZR<B
though	Yh6?Q=0
thought	W?H[HL@
thousand	/FFXaZI
three	bYPI,c/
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
through and	^<WDHJD
through february	-eF9Hb:
through january	QUZ??WE
through march	@e?K@>N
through the	dLaJ9T7
through to	=iT?FA3
through your	8L.V_VG
through ⏎	>XF9?Qa
throw	49@3J^f
thru	DWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EO
thu	B<M<FXg
thu ⏎	I@TCIEa
thui	%=:Y@8n
thur	96KQRDg
thur jan	>2B;JAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Z
thursday january	A,W^M;^
thursday march	X:;RaR9
tick	aAK9]=?
ticket	A^C<aFH
ticket .	HN<8U=a
ticket :	C9FPiA5
ticket are	XJR@;XR
ticket de	EbHGEGC
ticket office	KUGI[K?
ticket will	[OGXTE8
ticket ¤	V7=P5^J
ticket ⏎	R5XDK@d
tidewater	M]@8LKT
tidwell	hR?_6;)
tidwell fence	]OH_>H2
tidwell ⏎	TVIZE@@
tidy	W7?CXGX
tie	PIPZ3<U
tiempo	P?I7Q[S
tien	FgETGJ:
tien que	:_JRO?M
tienda	PM5,Y_L
tienda de	NS?D:I_
tiendra	K@MHEU[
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
tijd	Ca0AG3b
tijd .	<aIGWHH
tijd een	GgBKHL;
tijd ⏎	?bA@AGR
tijdelijke	8f?G<IM
tijden	]ARG=LS
tijdvak	ZBJX=JO
til	3UK>Q@a
tile	VX?20UX
tiling	QGW>5aQ
till	?P@FSi:
till .	7?OP/aZ
till february	6Y??<aE
till march	MYFCZT4
till the	ZQIT6S=
tilleul	BE;2BPo
tilleul ⏎	RN76/6k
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
time of	^?HKLSJ
time on	Sa8;_C2
time so	aZRJDL<
time to	UaQU7<=
time you	Xa@MGJ>
time ¤	dBK>XL9
time ⏎	?RH^:AW
timetable	<:SHB:j
tin	NaA79WD
tip	]MU7T=C
tip :	TEVFVL?
tipo	=dA81@a
tipo %	=@LB=Hf
tipp	cHWN;OL
tipp :	cHWN;OL
tips	7HVgFGO
tire	=AYaCV;
tischlerei	R=EKFWT
tischlerei lena	NIK;>F^
title	Z7?M?2g
titolare	9lJG@H5
titolo	RPRPWE4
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
to a	XUWW1O:
to add	V7JB6]V
to agree	kQH?DL:
to all	=QJC>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAAac
to any	PdJF6DL
to appear	T?C@OXO
to apply	TV8NO:L
to april	<"S-SLo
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
to claim	/DT_P^J
to collect	gEFRDH>
to come	OU.SN=T
to confirm	8YU7I?]
to continue	:Z^A7Z4
to court	XBIU;HW
to customer	^@YEDJJ
to date	O8KA^DR
to days	]S_<:EG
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
to fill	;5e[XI=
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
to hear	;VDBWHa
to hold	xB=E/-:
to inform	=XGNDYT
to it	jHS:2CM
to its	@mT<9C0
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
to mar	WU=IN?N
to march	6KT?>aY
to may	S=@QOUW
to me	q5T9N:.
to member	:6EVBIg
to midnight	ZT@G?Y;
to month	<XR=:@W
to move	A6cHULV
to mr	hF@1AAX
to mrs	WAB>FF]
to my	I9IBEBg
to november	@]DSLCM
to october	IcVGEF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@;?C
to our	MP8M6]S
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
to september	WFB^:PB
to show	8WZi5F5
to sign	AS[[5<K
to somebody	TH^AC?I
to someone	^=AKWFL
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
to vacate	;C^CeG6
to vote	^C@LMHN
to whom	A:LHGMk
to withdraw	L;BGADe
to work	GWUZQG3
to year	M7a??G^
to you	"C?~%99
to your	'4O~LD>
to ¤	Y=QLQPE
to ⏎	HWH:0Sd
tobia	@[GMa;7
toca	aVJHAE:
toch	6RaE]D4
toch liever	DNaL@J@
tochter	Qc<?;a7
toda	O]LE:EM
toda la	OZRLEJ>
todavía	Wb8^5I<
today	EL8,Ig[
today .	:K=5c<[
today and	;OI>a]9
today ¤	iILI6GN
today ⏎	QBK;3X^
todo	DKGaUOG
todo el	UBOX<?T
toe	NRMBUZ:
toegang	FMEGTCa
together with	7<=Q_T^
togliamo	W?EEZIA
toi	R:Va:@P
toitur	B@A@d[:
token	L[DLb:3
told	=IFJl5G
told .	@T@CTHa
told us	GCCZa;P
toll	I<AF][I
tollgate	NfIAAE7
tom	ZLO8%5a
tom ⏎	UZHC:FR
toma	YMNGSM@
tomador	K[[J@K?
tomador :	O[TK@K@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUL
tommaso	?T9@YE[
ton	?<LVcNF
ton compte	C8Eb[:7
tonight	P_DRO=6
tonn	CSF[U<F
too .	OL@PH_@
too little	7JOj>N?
too much	g3A9;ZY
took	>aBCS0a
took out	EbJIHJA
tool	2BBQXN_
top	aBC/>Uc
top of	W9N[8HS
top up	bXE,I/P
tope	aHZD7KM
torch	PCDCG>c
torna	/aKY>AJ
torneo di	J=CHTG]
torre	MbOA<C@
tort	kJE7CI@
tot	8_U:PCW
tot .	SDY5U=L
tot april	MYG5WBH
tot december	=I?EfIE
tot eind	=<_LHLQ
tot en	OfUG>M5
tot februari	=?iR&aK
tot januari	V;H*U&^
tot juni	F6gWBK?
tot maart	96R<JWi
tot mei	>VIF[KM
tot u	Z>]JBM@
tot uur	EQBI0;h
tot zes	dXIJ9MG
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJO*/Q
totaal	V2<7bR4
totaal ¤	S7;%^X?
totaal ⏎	T<O>^?;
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
total eur	K?JOYBM
total for	]MNHPI@
total ht	Y>MEEXN
total payable	W]LP@M?
total rs	Y7K9FC_
total tax	EGM>?Jd
total to	THMI*Ga
total ttc	J5E6XaG
total ¤	h;B6NUD
total à	cIIJMNI
total ⏎	a%D6e3@
totale	Q.6=gX>
totale euro	W?D?QRA
totale iva	VQFF6_?
totale ¤	R9?+aV)
totale ⏎	K:DFaS1
touch	F@aWT?Q
toujour	lKBJKB0
toujour pas	iCCB>JD
tour	eJQOEE2
tour ⏎	eEKKCN0
tournoi	V7?FXFY
tous	CIUQ@WW
tous les	:CYXN[M
tout	>[EHZXJ
tout est	;SCIjIC
tout moment	DAPQ^V>
tout seul	Pi@BGBD
toute	U[C9:i%
tow	gXB;62H
toward	[B;QSa(
toward the	h9AQH6.
towel	^8S@AIW
tower	DSXT=RO
town	CK@I;Kh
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
track	UFJ?SYC
trad	ZaGMH@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	^HG7?a7
trae	+IZ>XYX
traer	d87>E:[
traiga	Oc5P8BG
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
tramite	QDIX9J[
tran	aN><;AV
transaction	O4G7CFg
transcurrido	gCLI;NA
transcurrido el	eFGJ>NE
transfer	C;8hD^E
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
transferencia .	b?DBLLF
transferencia a	pKJE4LF
transferencia ante	>HLg?JF
transferencia o	iK@I>OM
transferencia ⏎	EZH@XLG
transitoria	Dd=MKNG
translator	fGM7?JP
transmi	cNNLBNK
transport	SYJ+P3R
transport office	M>JLZKY
transport ⏎	CZYH:IR
transporte	Fc?W@CM
tranter	C=WRQ]7
tras	=gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IYSM>HQ
trascorso	gD?LBND
traslochi	Da>C?GQ
trasporto	I7?FWYT
trasporto e	QFD@P]=
tratamiento	aAFEMJ=
tratta	7g>D;BO
trattenute	1BEr=C0
trattenute ⏎	@IJbEJ=
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Sc::R@:
travaux	Y7LF3P_
travaux ¤	jNMI9LE
travel	0yAAQP7
travel card	<hEEWD6
travel cover	?KTH<XY
travel insurance	=gRDET4
travel ⏎	JaUEVI5
travé	F@WGKMa
tray	@;[Y??X
tre	KK]aJB5
tre anni	B<OKXXS
tre mesi	UK]PFE1
tre settimane	A]PW8FO
treasurer	h<:Ib.)
treasurer ⏎	QKM>^K<
treasury	WGNT;LS
treat	OX:0>_H
treat as	aGLDKIC
treatment	EXU/HPV
tree	P.AJB[d
tremblay	NRW>UE=
tremblay ⏎	[WBDUJ<
trenta	aHSNDOH
trenta giorni	aHSNDOH
trente	T?UFHTS
trente jour	Y@QFHJV
treppenhau	E>DVXSL
tres mese	?SLUSWJ
tres semana	X[OCBG9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	WLBUP<H
treviño	SEN]@OD
trial	BTd.%VI
tribunal	M7Q_RBB
tributaria	PGFbOJ9
tributario	eBJCDKH
tributi	d>GR?H;
tributi ⏎	h>HS,H<
tried	nMGQ<>E
tried to	kYC@:@M
trim	g@F86;P
trimestral	8]XDBJ;
trimestrale	TR]K>OD
trimestre	UDO:[BG
trimestre .	eDUFBH>
trimestre :	hJHA<K@
trimestre ¤	TCB;]K7
trimestre ⏎	M::5WDY
trip	Wi684%^
trip to	fUE;?G:
trip ⏎	XJD>9>a
trocken	:BMaADI
troi	QA]XK9J
troi ans	VXLY;K?
troi fois	d9KWBA*
troi jour	BX@aONF
troi mois	FAoCUG.
troi rivièr	KCP:LAa
troi semain	U=VGYT8
troi séanc	M?CC7Fd
troi vallé	XXIB9HP
troi versement	eHJ?RI1
troisième	fJIJ?MG
trop	Z;Nh&<0
trop perçu	<GCl9J@
trotz	nC?G<NH
trotzdem	Y;]MANG
trout	JaKLHJ?
trouver	cTKI>D?
trouverez	eTX;<G@
trova	[EBKZN@
truck	_Q97.a;
truly	FaPNFL>
trust	]d9P<D:
trust ⏎	Pc=8BAW
truste	T-Sa.6T
try	TI7A:n,
try again	_5DOO:O
try the	V5<DAf<
trámite	F;JNJCa
trámite .	;DQQPDY
trägt	T9@?HFg
trésor	jAHB>KD
trésor public	jAHB>KD
trésorier	G:X@_FH
trésorière	JEHCdJ=
tsh	L;E>IDc
tsv	FI0Wa?R
tsv grün	TZ=JSLA
ttc	N7G=^YF
ttc ¤	N5C;R]P
ttc ⏎	;8HKkMJ
tu	DeZ:EAE
tu peux	mC@DAF=
tu plan	BS[L@I>
tu tarjeta	4Q_AaF:
tu veux	@WRMWKG
tua	KF@JcQF
tube	KY>CV?T
tuck	[RL>9];
tucson	Y:EZKF>
tucson az	aMLECMP
tue	I>U@V=[
tue jan	7JVG_HQ
tues	k0U457V
tuesday	^4NL"Ra
tuesday february	=:RfHAN
tuesday from	];C9;.^
tuesday january	E3[42<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMPII=
tuition ¤	^ENV:I=
tuition ⏎	V?J/_E9
tulsa	8GLC[D_
tun	54V_P@W
tun .	1FAaZFT
tunde	Y?GSUE<
tuned	P=K=aB;
tuner	dBJAIJ?
tuner ⏎	bBKAJK@
tuning	xAK<5?;
tuo	>WWWD6Q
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
tutti	I@U3BY[
tutti i	<<MDF]V
tutto	HXF1FcG
tv	KDJ-QaS
tv .	E<MLdKE
tv licence	HG:DSaM
tv ⏎	;JSES<a
tva	a-O:7MW
tva %	[5V7:QW
tvac	ZDG?WKC
twaalf	5KaVAZ:
twaalf maanden	6LaMC[>
tweddle	E@LJaRP
twee	XR@TT<E
twee delen	O?H[N@:
twee jaar	JY@VBIZ
twee keer	a9:GVLA
twee maanden	O1SSaGA
tweede	n+]7?:8
tweede helft	Y8PDWIF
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
two days	Q'HNMZ[
two flue	N8I6b?8
two halv	]HV9ICI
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
u	VDHUQ>S
u .	M,ZOW6P
u a	IRE^;HC
u aan	aMHH2LZ
u b	aFRGFK>
u bent	]DE1I]M
u betaalt	^CK0TE=
u bij	QFCJ?Ia
u binnen	<QF:]HZ
u dan	>WLB;H^
u dat	WS^X(D@
u de	LaNPIC=
u dit	s=<<-U=
u een	PR@PNG]
u en	M9SKWJU
u er	7KYKZLM
u geen	[5ME6Kb
u heeft	;S<Zk?2
u het	lUM<4EP
u hoeft	+6@a[?e
u in	LVG>RAV
u is	aMKNFNK
u krijgt	1ZEr"9Q
u kunt	OWO6I>S
u mag	@FHKbNX
u met	DaINXO>
u moet	eRB1U?1
u niet	N6e<PAS
u nog	CE]YWK:
u ons	@R[EACL
u ontvangt	3:PqFF=
u op	YKL98XW
u s	^<I52Lf
u te	X<C?YE;
u terug	:?C^aFB
u tot	aTGHRK>
u voor	HSM?_C9
u vroeg	D7V<aGN
u vóór	ANYCPZ?
u weggooien	>@IIfKB
u wel	?V@CfLA
u zelf	cb@B1E;
u zich	PbIKBM?
u ¤	o3;6'N^
u ⏎	[?AV>;W
ue	<bFDFEF
uf	f8fC7G>
uffici	<>UHEF_
ufficio	PPTV@;N
ufficio crediti	QM@EKN]
ufficio permessi	@WEKBMY
ufficio tributi	c@ILDI>
ugo	TUH<9FW
uguale	@CfNHMA
uhr	<IID.Ay
uhr .	O3RLR?^
uhr fr	LPTNWM@
uhr im	gWBA6?D
uhr in	U9N>A=a
uhr ⏎	8N4R;Hf
uit	O=[T,OY
uit dan	iJBMANH
uit dat	BCgKLM?
uit de	ENU@N<Z
uitbetaald	.<Cd5?T
uitbetal	0>=w5>6
uiterlijk	a3V]*:L
uiterlijk .	lKHH6LE
uiterlijk betalen	QHL:YJH
uiterlijk februari	cXVE-E7
uiterlijk januari	S7ag"44
uiterlijk mei	aBN@CIQ
uiterlijk op	cTEV2KD
uiterlijk ⏎	aHI;NH?
uiterste	g7[E?>5
uiterste betaaldatum	pAE9;D@
uiterste datum	FAa=XH?
uitker	<<QMcA;
uitslag	?U>=<;^
uittreksel	TA]<NEM
uittreksel uit	=MWIGLW
ulteriore	XGbK=MG
ultima	UBAD9C_
ultimo	pPF:3@@
ultimo giorno	dZP=.@6
um	VC^9E=U
um :	UJ;6LF[
um ausgleich	uCH@6I7
um die	BURJYK8
um ein	V=QJDKX
um eine	F[e?@F6
um monate	G6hIOI5
um uhr	UONE@;W
um überweisung	iKL>@KC
un	:NaUDTM
un %	NIYX;X7
un abbraccio	F2V9N@^
un abrazo	9TP:N8b
un altro	6SeFMD3
un an	:0g=_OP
un anno	OQ^>PR%
un año	MIkQDN"
un bonifico	bD>@;KW
un caro	JWL[BG<
un chèque	OBE^KI?
un cordial	DHUT[L:
un cordiale	>NWJAMX
un coup	<SXaAG>
un courriel	UF_MIM@
un délai	LFWJ;L^
un mes	S<ZBDFW
un mese	Ie<CDFW
un mois	N2RNI[U
un mot	@J_IGF=
un máximo	B@TYCJZ
un nouveau	Ci=FVJC
un nuovo	E]RJCM?
un po	SBaLJMA
un préavi	N:hLIM?
un rappel	DA?ZTKW
un saldo	^YBT2K6
un saludo	QW:LaEF
un solde	SJFa1LR
un virement	UEFY=@C
una	KYZF=a9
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
und	LiBK9QL
und .	MHC<T[J
und am	>PXTWAF
und androhung	aLCMGOM
und danach	@ZUKCNI
und das	_VI?:KR
und den	PBFH^M@
und der	]NZASI4
und die	L?a8]FH
und endet	Ga@IIXG
und frau	S?TLCOW
und geht	?PaKHLE
und ist	QFfCNGF
und mieter	NJ@HHNa
und müssen	?eVEFA2
und sie	<S]EJ];
und uhr	1NPa:BP
und verlängert	R_JI<GI
und wird	GBQ8cBP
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
une erreur	JGSTVG<
une fois	d6X=JHL
une majoration	dLLH@NJ
unhappy	^6JYMKH
unica	Y];6DEK
unico	6S:U8?d
unidad	ENF<Fg;
uniform	N5=3?Y_
union	HYD=DUZ
union ⏎	PHQ/MW]
unione	AaTGAH@
unique	AFQA?If
unit	aZS3OG9
unit .	eJXJ?H<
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
unles you	%j]/"JS
unles you've	WbCB7AS
unlimit	9]IFg@7
unlock	NLG1NZO
uno	ad?@1FE
unos	@?_FHIW
unpaid	s3H(<^/
unpaid .	n;CAECE
unpaid after	aFGK@HG
unpaid for	FAeOIOF
unpaid on	dFMJ@JD
unregister	UXIGSK@
uns	I<_ANFa
uns .	TZYTBK;
uns auf	8OT<WWR
uns bekannten	aONMCON
uns bis	J<i50_E
uns bitte	VDS[5HO
uns das	JYTURL2
uns den	JS@X9FS
uns eingegangen	F<IAhL9
uns im	AXRWQM>
uns nicht	_IZC0IO
unser	VOB+RWS
unser konto	nFJ;;JE
unsere	><WGdSI
unsere mahnung	=HDDiLE
unserem	eY4<IDI
unserem konto	nH=B<KI
unseren	aEU12E_
unserer	>O;BJ>h
unsubscribe	A?HCAh8
unten	nR8:EHE
unter	C;cQLFX
unter angabe	PKIH<N[
unter einhaltung	DEfLLO?
unterlagen	>>GC^Ma
unterricht	VKW>IBJ
unterschreiben	9WTG>FY
unterschrieben	<<OJULb
unterschrift	aG[I?JL
unterschrift gültig	R@XJMLU
untersuchung	ab<;4IF
untersuchung ⏎	^d@B6J3
unterweg	G9a^CBQ
until	-iV%IaQ
until .	Pl5EH8<
until :	0aB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	TOKLR@O
until feb	I^3YGFE
until february	7jT2(bD
until it	QCU<XL[
until jan	c@EYWD5
until january	BZJ"YPL
until june	:Dg3.[]
until mar	M?LLGJe
until march	6dZ%:UP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZTS
until then	M::J]?a
until we've	kDG=;Q<
until you	ER_VA>E
until ⏎	8[3KUf7
unus	6i=a0;1
unverändert	Q;LIGD]
up	L]O9PRF
up !	SZ>A<7U
up .	C3PEnMK
up :	M?OVQ@W
up a	NL>WXAO
up again	MaXI@>G
up and	daK?.X3
up before	_8PO=]3
up by	iX3D6T?
up for	I%Q7URi
up from	1SCZb:9
up front	[NDRE^%
up in	JMOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f;A@;QN
up your	SMSS4<a
up ¤	[;M<^G2
up ⏎	bJV@%G[
updat	2IRJWCa
update	MCAY"a_
update your	a97:/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH6=Sa
upon	Y@I-*Zg
upper	T?R8O>^
upright	BPD6[=Z
ups	XQIQPP5
upto	aHX5HU<
ur	cJ>>2<Y
urbana	=DXAeM@
urbano	8bM^8C@
uren	.QIa_DD
urgencia	HNE@cH;
urlaub	U;OaAB:
ursina	RNVE5JY
us .	K^8YXS3
us :	f<K<=Lc
us ?	?SdJFH9
us a	B]]H*5Y
us about	ZL<BT?X
us and	:>]VWYM
us anyth	67B9QLk
us at	I<dCYHM
us before	aUO;/KN
us by	c1r360X
us days	Q;YMaMC
us for	UlQJ9/B
us have	uS=L+<)
us if	:b8Y8RK
us in	-TaGUB^
us know	1FaULH]
us no	I1]>BIb
us noth	=SGFZaB
us on	@XQZW?F
us or	X[BYFJ<
us otherwise	@NeGDKB
us since	XHaF@@;
us six	L?^ONMF
us so	J[H5aCO
us that	Z.EDfAI
us the	cE87HVL
us to	L];DR=T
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
use your	^:aG=I?
use ⏎	ZSH<;@O
used	=pHTI*B
used .	;aNc<F@
used up	Xa?5P;J
used ⏎	C^ICUB>
user	G1B9_Y8
using	GCG8[5c
using it	TC=C@Da
using the	E][LCJ?
uso	P]K=QFA
ust	Y:Y3RV1
ust %	HGKDaDB
ust .	QEVF9aB
usted	H:@Vh?O
usted .	M>WW[N;
usted no	FDFNbJ9
usted nos	YBBZ9J@
usted puede	cF;M<NX
usual	Q:RW:<g
usual .	Q,EOK?i
usually	J;EAE]a
usuario	TdOF:FB
ute	T[X<MC<
utente	ALPX8L]
utenza	R@@@UDT
utile	gAAE5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	;TF?5Ge
utrecht ⏎	?_IH@MZ
uur	BA?A.G}
uur .	KMOIG?[
uur in	>BTDE]N
uur ¤	]EBS8XB
uur ⏎	>:D@LGp
uw	;KRZUGM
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
uw proefabonnement	DXZGFF:
uw reken	0K7xQ<*
uw straat	=9E>?a[
uw verzeker	WFY91DV
uw verzekeraar	cKMCFLJ
uw zorgverzekeraar	bEJ>EFF
uwe	hDL>6GL
v	E[@JVOH
v .	IW@VWI?
v v	k>@B7Fa
v ⏎	ZTH9+]=
va	QDgEGEA
va a	Y=]J?KJ
va avanti	P4mI9I7
va bene	F]PA<[3
va inviata	GEeN@NI
va pagato	g>:EQG8
vaart	BA@Ad@O
vacacion	E+XXO:[
vacanc	?UKRPAY
vacat	KIAHeJ:
vacate	;C^CeG6
vaccination	;3>>H=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8RDWH=
vaisselle	9DHAX_=
val	Ma<U7Ga
valable	?f>85aD
valable du	<aAA@WI
valable jusqu'au	DUB?CaQ
vale	:NAGi^:
vale fino	NaPH?@<
vale per	<RYLVKF
vale por	?78a3VS
vale un	Q:LF^K@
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
valida	@bJC[Q6
valida fino	Ja=ETS;
valide	JaC@J@S
validez	P^=?4WH
validity	DnFJBI9
validity :	MeMNJL>
validità	7iED6BI
validité	@kDD>F<
validité :	HdHIEJA
valido	EfL@CSF
valido dal	HaJLII?
valido fino	=hPC>V/
valle	PaZJLA=
valle del	QUTGRI?
valley	XGIN8RX
vallon	SVL>XGB
vallon ⏎	OJH@]JN
vallé	PYHV8HO
vallé ⏎	QVIV8IQ
vallée	DDH;aIT
valmont	AEHb@?S
valor	Y?OMT4>
valor de	9?L9aI[
valor ¤	O=D6_D8
valore	D<F?QHc
valt	@RQ5S<Z
valt op	9]NA=Ha
valu	E@Oa?RJ
valuation	I5FOMN]
value	;S=T"[c
value ¤	aK</27_
valuta	;&4f[6J
valuta ⏎	5;E^c@3
valve ⏎	aHMKNKF
vamo	9DNEcHI
van	IRAMaDG
van .	=/K9dQU
van :	HRV=^H8
van dalen	DQGSR];
van de	X+^9K:Z
van december	OJPZa<+
van der	PYTJ@a0
van deze	d@=HTLN
van drie	KM_LIM?
van een	E9kD;[:
van euro	_RUH6K5
van februari	G9QPOBa
van het	IdN8TEC
van jaar	C=bMFMU
van januari	B6Z>]QT
van je	N=S([8a
van mei	UH?HTNY
van november	]8M>XI=
van ons	CZ6^I;W
van tevoren	<PeD?FJ
van tot	NN8V24a
van twee	R@bNINF
van u	]CGJVW,
van uw	KYJ"i=1
van wyk	XBGTaJ5
van ⏎	7V8k,9G
vanaf	+FRK(Yk
vanaf april	L;@G?Kj
vanaf de	XCKL?MY
vanaf februari	DHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	4YGLAT[
vanaf uur	DBDF?@e
vanaf zaterdag	?VXLJMC
vandaag	TIJH@NY
vandamme	POPBWE>
vane	?VVDCDW
vanish	=mD;;96
vanno	FUVSWL9
vanwege	J<Z]:JQ
vanzelf	<q:4UJC
vanzelf .	T^6=HUT
vanzelf door	@6aK?IY
vanzelf op	Bf1JaL>
variabele	Fa;WWJD
variabele tarief	Aa<WYJC
variable	/nJ><OB
variable rate	=iHGC?>
varifocal	F=M[[?8
vas	?VJCaE7
vas a	GEVKaJ=
vasseur	^S?VH;A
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
vaut	eX@C@X?
ve	1VaTJEJ
vecchia	R[>J>VH
vecchio	J8^G8Gb
vece	VXCXOB.
vecina	dBC?W<7
vecino	dW:=I<L
veel	RTSIX>,
veel betaald	9IMj9LD
veel betaalde	5];=aI?
veertien	QSOKXL;
veertien dagen	OUMKYM>
veg	O>b9WIH
vega	NW;Z5K[
vehicl	DZD=1<^
vehicl ⏎	FSFC=D[
vehicle	Dw8EK;<
vehicle :	H]R8F?U
vehicle is	GeF8=>G
vehicle licence	ChMOHOA
vehicle was	gHNHGEA
vehicle ⏎	<KLRZJ]
vehículo	QbDKQ@6
veicolo	NVGQ<HT
veille	_FZGDF?
veinte	aKXCAL>
veit	^[T<;GC
veit am	WVVC@JM
vemo	9XGTOJX
ven	?GF@U<h
ven ⏎	B:=DZ@g
vence	oEZ/C5"
vence :	=YRJYJ@
vence el	lGY=7A%
vence ⏎	JTD@aCA
vencida	c=BJDKQ
vencimento	V3@aH@>
vencimento ⏎	^:G9MB?
vencimiento	ZWJ0N5O
vencimiento .	B6aZLMS
vencimiento :	cNX2CAA
vencimiento del	>8Q?6Bh
vencimiento el	@UQHYMB
vencimiento ¤	k;AG:J@
vencimiento ⏎	Ia>3a;>
vencía	8BJ=iJ?
vendeur	9CDfSD9
vendita	MMF67Xa
vendredi	QE[FN<Q
vendredi février	J?aHXJE
vendredi janvier	O8NLK?_
venerdì	TGNBI9W
venerdì .	>YaKYL?
venerdì gennaio	VGCFG;Y
venez	68VWA@a
vengono	<8f?aK7
venir	NGW@2Ca
vent	MYOa1H?
venta	I_RR8KI
ventanilla	bLG6OF:
vente	XCBX,UP
verandert	6aT^>H:
verano	7JUCaTV
verbal	Al>6?=;
verbal ⏎	If=;ED:
verbale	T%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	HXWCSK>
verbrauch	a<>]6F3
verbraucht	AWDZYJ=
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	/^Y=>Oa
verde .	@_OKNF?
verde ⏎	=Z]DOI=
verder	GO]?[A,
vereffenen	XFGY8H<
verein	OFaFVL4
vereinbart	d=9?^D2
vereinsheim	a5?^M8/
vereinskonto	mE8J>M@
verenig	Xa9J7ES
verfahren	I=O<bC6
verfallen	YdDC;D6
verfällt	0i?O6P7
verfällt am	8fLM9<7
verfügung	UAQUC[=
vergader	TENG?L[
vergeben	Zj2LGM>
vergessen	a^FFPA4
vergo	BRQU[G@
vergoedt	fHK??KG
vergunn	8cQ?VC4
verhoeven	VYDY8C=
verhuur	RTC;U?K
verhuurder	4gDAPG9
verification	EBI?DMg
verkauf	AF@[<d5
verkoop	H?MHGWX
verleng	6__?(B3
verlengd	OHQ9V@T
verlengd .	NGW:Z>C
verlengd met	O@YN>NV
verlengd tenzij	K3DGSJb
verlengen	'iX7/<?
verlengen .	?TPHEFU
verliert	TeCHAL7
verliert am	GfEIFL9
verloopt	1vH=6>+
verloopt op	AaQIEI4
verloren	HXIJ<K]
verlust	=jHFFC5
verlängern	&Vd>0<D
verlängert	E>VADAb
verlängert .	T:C=UDa
verlängert sich	EK^F2ET
verlängerung	0mS<I<"
verlängerung um	JIaLCLC
vermeld	s>;5AF4
vermeld van	nEG=9IC
vermieter	?MQa8DR
vero	NUBKUX?
verplicht	S=EIAa:
verr	I;AQ]C?
verrechnen	LZMa?C;
verrechnen wir	LaOVFC>
verrechnet	GVMJVH:
verrà	ZN8MYBA
vers	NJ8W@<c
vers le	<7BZN?e
versa	ZCBF<J]
versamento	a>M"a>G
versammlung	[>FM:BZ
versammlung vom	[ABN;BX
versand	C]C:ZW<
versare	f;>DT@/
versare entro	gGG:FHA
versare ¤	cKLH<JH
versata	Va:?NE6
versati	NTA;QDT
versato	PI=Fa;B
versato il	GaJ?VIB
versato ⏎	HEIQ^I?
verschuldigd	fEMDKK6
versement	W04hS/;
versement .	JT>d:I:
versement :	>EIdIKH
versement de	b=?<5Aa
versement ¤	jDHC+GU
versement ⏎	fGIIMG/
verser	~:1#59%
verser cette	fDKG@MJ
versi	k<8:H?9
versichert	;h:?4AQ
versichert .	?a=B7EW
versicherte	BaCPSD<
versicherung	aDI9O=X
versicherung ag	NXFT6HX
versicherungsbeginn	JTSKTM=
versicherungsnummer	T>DY9CS
versicherungsschein	DaFXLD2
versicherungsschutz	Ub;IJI9
versicherungsschutz mehr	Xb?LBL@
versicherungsteuer	BGBHeNF
versicherungsverein	XPRINL<
version	;MO>]8T
verslag	M8B?=>h
verso	Y<[<FKY
verstraete	bDUL:NI
verstuurd	VRI^:I=
versé	58BqV5M
versé le	1NKnFC-
versé sur	>]?a=KC
versé ¤	BBFUC>b
versé ⏎	=FKaaH>
versée	>G?k5P7
verte	LZCZMH7
vertrag	HTS9I@Y
vertrag :	FaBHYK9
vertrag auf	W@aODOH
vertrag bis	:ZIJ@FT
vertrag endet	Ud1HLJ.
vertrag hat	QD=JIMa
vertrag verlängert	8BXI<Ia
vertrag zum	LPaDNJ=
vertrag ⏎	J>W=YFS
vertragsbeginn	=b@:EFZ
vertragsbeginn ⏎	?ObLUK@
vertragsende	/XaMM;"
vertragsende :	7a<QTB-
vertragsende ⏎	?LcE;A4
vertragskonto	:[;IdFB
vertragskonto ⏎	8a@JaGF
verträge	^S:KHHG
vervaldag	a=^4N75
vervaldag :	[?J<TIA
vervaldag ⏎	>BaKdKI
vervaldatum	YQ6(S3D
vervaldatum :	c4@@GED
vervaldatum ⏎	K[D7WA9
vervallen	7O<]jC6
vervallen op	Z9Ba;K>
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9(
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	TBWZC<D
verwacht	T5La-:]
verwachten	j<U;/CG
verwachten wij	kEI>5E:
verwaltung	]EIG=FT
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A5b>F
verwarnungsgeld :	THJG>MV
verwarnungsgeld ⏎	lGJE?K6
verwendungszweck	gI;LGNI
verwerkt	;Z>YKLX
verwerkt .	D?BYPMY
very good	>cJ@[BC
very sorry	=dATOGF
verzeker	TXVL2AJ
verzekeraar	XVU@JJA
verzekerd	P_R>LD/
verzekerd .	LaMKAK@
verzekerde	=ZYFVJD
verzekerden	MaCG?KF
verzekeringen	Q[a;?D,
verzekeringen ⏎	?^TELIF
verzend	KEC?cJ?
verzichten	W=dIGM>
verzoek	O6A7dAA
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUC;T
verzonden ⏎	aEBJ2A[
verzugszinsen	fKGI?NH
vessel	E^B@XCG
vessel :	@aIEdG9
vet	]KK?1<V
veterinario	^?QDPHB
veterinary	OPN0kA%
veterinary clinic	DDXEcK<
vets	S+R-V7^
vets ⏎	V9H5Q>Y
veut	WBZMEN?
veux	?aMMWKF
vez	aAYL7BV
vi	L0IMb0L
via	PGFQX@M
via de	aB:VJSL
via dei	NTJVS?C
via del	=cJKDK?
via domiciliër	.CZEiLC
via mijn	c7NB.9Q
via roma	@?F^C<a
viaggio	VU=_4C8
viaje	JdA1,aB
vic	ZZJGFF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@UFEMD_
vidange	d>GDDHP
video	B8R<?]Y
vie	:LHDBY_
vie .	@PNJFWX
vieja	9DQSVPV
viejo	FaYI9J=
viele	;Z[B=CP
viele grüße	?PYEDIU
vielen	BE7E[Ka
vielen dank	EI9HaLZ
viene	AMf;ZE/
vieni	Z=IIUW;
vient	ACaGXJ@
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
vigente hasta	MVaI?E:
vignette	?cTBKG8
vigor	DNH?aDH
vigor hasta	OY<E]K@
vigore	92Y@TBb
vijf jaar	E<S_XLJ
villa	QWB7VBO
village	QHD5+Cg
village hall	QQOD:>Y
ville	Gd:9M@P
ville de	H_@:MAQ
vin	6[Q7*9k
vin :	?aME7KX
vincenzo	QQOI5L]
vincenzo ⏎	OQOI6L]
vindt	?ORYQEJ
vindt plaat	CSU]=L>
vingt	?;cEAH]
vingt jour	@DcNLMG
violation	KBI@cD8
vir	FHMC<Nd
virement	a:2s+68
virement .	YEISNE:
virement avant	TIIY=>D
virement du	:LMh=MD
virer	y=A0,A3
virtual	_>[IBKC
viré	2EEq1C;
viré sur	@KIh5MD
visa	EEJEn2D
visa ending	E:a?OE]
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	6HKaHBa
visa ⏎	Ua:8^<*
visible	@aIPBII
visit	MdL9SAC
visit is	@J_MCCU
visit of	M?ISWBP
visit on	C<KCfY1
visit ¤	[KOGRJ@
visit ⏎	WeMR.1:
visita	STH,:QZ
visita ⏎	HSJ>5]Q
visite	[IQ9]67
visite annuelle	JGbOKOC
visitor	McTB/8C
visto	aJ<S7KP
vitali	VOKa=J:
vite	C_KIYJ;
vito	UCN>[FD
viva	W@^ATF:
vo	GLWD=F[
voce	OGUY?HP
vogliono	OZNI@KK
voi	I4_YWV.
voici	Q@V=NaE
void	&]0Pd]4
void .	c>BMMLA
void after	1j>N5S1
voir	:Mf?4<[
voiture	?XKIaLF
vol	U5Y?Q]7
voldaan	"]A"~*H
voldaan .	GBJ>[EW
voldaan ⏎	1cI=^AA
voldoen	t07&DO*
voldoen .	LLLF@]J
voldoen ¤	iKIA<FK
volgen	aaEF;J6
volgende	^&^HBRO
volgende termijn	n=:73><
volgt	gQ=M:KN
volgt een	iGHFANA
volksbank	LA[U6>R
volkskasse	:c@W;DQ
volle	[aQEDH?
volledige	DHSFaMD
voller	CXR?FJW
vollständig	8K>IWFa
volta	c9UP4HS
volte	?SCcGBP
voluntad	H?]OZPK
voluntario	h=@AJH<
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	BBAIaQX
vom .	D==QX^T
vom bis	>YB.H]O
vom ist	LDNZXI<
vom lohn	I]CQDG@
vom ¤	ZKDBQF@
vom ⏎	V'6HY+]
von	I3=LgUV
von .	?QM:@Ab
von allein	Jf?LIL=
von bis	J2PSEQc
von der	b5Z2QAW
von drei	XC_LFM:
von einem	R:UKLLU
von eur	S03U#aQ
von euro	H02B[bL
von ihnen	hNT1O3%
von ihrem	D@Q)s@-
von ihrer	G>QT]G<
von sech	9<hEKHN
von selbst	5^0<O^T
von uns	M:2PREh
von vier	D<aMSIT
von zwei	S;WIRMN
von ¤	Q8DjRL"
von ⏎	PKEP:E]
voor	CEU-ZR[
voor .	Q:a[-6L
voor :	/LRAmBH
voor de	AZC8[<[
voor drie	QaKGDK=
voor een	5eR@UR;
voor euro	LYSL@L;
voor februari	fWHHBK<
voor het	S5jIH<E
voor januari	d0M)Q5N
voor je	INV=V=O
voor maart	[@LXEFK
voor te	?<VZXNC
voor twee	?f>GAGI
voor u	CD]?a>O
voor uw	6V1L[7c
voor ¤	)8_2Hr"
voor ⏎	JUB:^?=
voordeel	S>Ja6G8
voorhand	?PcLFL=
voorjaar	J?NJ:Za
voorlopige	NHO_>KA
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	a@HY?E<
voorstel	;c9;VYH
voortgezet	N9iMCLC
voortgezet .	B=gNJME
vooruit	;]FK9M_
vor .	SQ<<NBX
vor dem	VCNOK@N
vor der	9A[XM]8
vor ende	U?VLUNA
vorau	^BaC<F>
vorau .	GLaMMNH
voraussichtlich	2EOi??V
vorauszahlung	QKH]@K@
vorauszahlungen	n5=KE7+
vorauszahlungen zur	fDJ8?FA
vorauszahlungen ¤	S>AXWB2
vorauszahlungen ⏎	nGK55@G
vorbei	Be<TKDR
vorbei .	;e@[DH<
vorgang	D?MDMLa
vorgeworfen	[FGB9JR
vorgeworfen am	[FGB9JR
vorhanden	HaAE;DN
vorher	?CRLLGa
vorher .	5HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	9VVJIIS
vorig	Q9QU7Fa
vorig jaar	W?MYBKK
vorige	jLDA>AH
vorliegen	<1YU9WU
vorliegen .	@4QV<XW
vorliegt	D9gCLKI
vormittag	9XUEEFU
vorn	ADZFaIG
vorname	MdMNNK@
vorschreibung	VGUARI@
vorst	<<YEEFc
vorstand	[.G:N:X
vos	HMHM?Jb
vos droit	RFJM=a;
vos garanti	SRLDWH=
vos soin	YVKZ6KA
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	DGL_Q<L
votiva	OOWITH@
votiva ⏎	@VSKXME
votre	:BKZaMP
votre abonnement	JbX6>:?
votre adhésion	@?cLXM?
votre assurance	T<a;WFK
votre assureur	PQMITG@
votre badge	GbGLCM=
votre banque	hEGK@J>
votre box	MLaE=DS
votre carte	1OMaD&Z
votre charge	XR8B]D-
votre chèque	a<BPY>.
votre coli	F;=S:aR
votre compte	'CCVp;O
votre contrat	fCI2H8U
votre cotisation	ZLUBSE7
votre demande	WS6:^GC
votre espace	WJa>NH;
votre facture	a>>RQEC
votre faveur	"BFtEF<
votre forfait	78aJ7:Z
votre lettre	<1hA_E4
votre mutuelle	Y>IRPK=
votre nom	Q?VEAIZ
votre paiement	_HF;SKA
votre part	=8YPTSZ
votre police	MD]LUN@
votre prime	AHHeC?@
votre quote	[A<a8A8
votre rue	@FQJIZY
votre règlement	]VI>MJD
votre titre	OSET?KQ
votre virement	WZG>NH:
votre échéancier	?CKAcIE
voucher	=w;QAI"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BId?9@Q
vouloir	mFBG7LB
vous	GMKd=LP
vous .	T5UAUER
vous a	WSQ6QH7
vous acquitter	cKJICMJ
vous attend	9T4a=SI
vous au	T]NH?I:
vous avez	N?OS_@G
vous aviez	<=GZaH6
vous convient	?BJFCaN
vous devez	iCQ9<H@
vous disposez	aJSE=MJ
vous déménagez	I:bG[L=
vous en	UcH:CFE
vous est	2AKcT<a
vous et	U<:VLHX
vous informon	FSaMJN=
vous le	SaTICN*
vous même	iQJE2K;
vous n'avez	DL1Pb>W
vous ne	47a>R;a
vous nous	^g@9D?M
vous parviendra	H>BYVLW
vous payez	]F_F=KE
vous plaît	[@MW?D?
vous pourrez	IZ<YDaD
vous pouvez	P>c6A5X
vous prion	iELE6L>
vous préférez	@OiJ?D=
vous recevez	BPWT?V<
vous recevrez	:>?l:@N
vous remercion	iCMCDB?
vous restez	JgBD8GJ
vous sera	47=rXV4
vous seront	<<=i4HW
vous trouverez	eTX;<G@
vous y	AL_MWL7
vous êtes	+WI5adW
vous ⏎	6DT9WQ_
voyage	>S<JEJ^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a>K=K?
vragen	c@OX18J
vragen ?	;?@aQDJ
vragen u	gGK;<D@
vreni	SRL];I=
vriendelijke	B@ZMN[O
vriendelijke groet	E;X@LaV
vriendelijke groeten	BOWXTM8
vrienden	@6f@_A:
vrij	,;B956w
vrijdag	^HQLI7M
vrijdag februari	H_LLHL>
vrijdag januari	V?SAS<T
vrije	U=VC?E[
vroeg	K1M:dEG
vroom	aP9BAXK
vroom anneli	UKJZUJ:
vroom ⏎	_T<648X
vs	:YGC:Fb
vto	_TB>GC:
vto .	_TB>GC:
vu	PJNT3@^
vue	DWB?;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	L7RB3_[
vuole	JNhAH>+
vve	e;?GM?P
vystavení	q=@8%@7
vzw	PORd1C4
válida	;WFCXZ9
válida hasta	EaNFGS<
válido	LMVH>KR
válido hasta	<b_DCO-
véhicule	ZJ?<XQJ
vélo	IC=D;aX
vétérinaire	MVUCTG9
vétérinaire des	AYRE[I;
vía	]ERH;KU
vóór	]SPK,FQ
vóór .	l;OL7B8
vóór :	aDU@HBA
vóór de	a?WE;K?
vóór december	2c[8Y4E
vóór februari	H"NV2Xf
vóór januari	^:NO<VK
vóór maart	ZTOR>JC
vóór of	cP@S8H:
vôtre	HQOC=G_
vœux	X@WALHJ
w e	_>JH@MT
w ⏎	NNaTIGB
wa	RX9AU?O
waar	J;]T>GX
waarborg	R_GD?F?
waarborgsom	UW>:U?:
waarde	CAU@II^
waarvan	H?[FTGS
waarvoor	K@EFVYQ
wachtlijst	aL?JTDG
wage	575qI,V
wage on	I<KcL@2
wagen	O5HXMSQ
wait	O[KW5W=
wait .	BP6HTUN
wait for	aC<_-5M
wait list	[aX>M50
waiv	?7AMj<C
wakefield	HH=LaIY
walk	;V;WdZ0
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
want to	5O_;_V<
war	CK5@j3a
war am	L;FXBGa
ward	1L@ZC6c
ward ⏎	<TH;8@f
warden	NaEE;BN
ware	K@@LOUU
warehouse	FF6j"aG
waren	a1CSP?T
warm	K^N.?7Q
warme	aFBW:JV
warn	aVTCMB;
warn ⏎	aWBJFKE
warrant	bWG=DQ5
warranty	<hN8RAA
warranty card	FjHJ<B1
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMFME
wartung	@kY<?F1
wartungsvertrag	BaYB8D<
was	:B:]iEV
was .	b6HCJHV
was approv	GN@h3DE
was cancell	bA?c%GW
was due	70BQtA:
was for	=k@DFC9
was grant	RgIN:A2
was in	[YNDBJ9
was issu	UdG?AAA
was last	JXZKDJ?
was not	^S>H?^3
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
was ¤	J%DM?bZ
wash	3V<6QJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	V[NT8;F
wasserverband	PJM9[LG
wasserwerk	N>@FKBa
waste	JMN1d=K
waste ⏎	gFKD;IO
wastewater	YIJMSN<
wat	GB_FS<R
watch	'a/QbKL
water	j*T0[*R
water .	a6B>^=3
water arrear	eNOC9LC
water will	@>FID@i
water ¤	dKA>LCD
water ⏎	aXF:EBK
waterschap	P?COT?P
waterschap de	aNNW9JL
watersysteemheff	XGK?SEJ
wattle	AJBOa<W
wattle creek	F?MIWI_
wauter	BYWDSH:
way	UCS_O>;
way .	MH_@^7@
way and	>NHh8EG
way ⏎	F7AW<XX
ways	gRK=@DM
we accept	EACVbJ>
we af	HYHYPM@
we agre	pXL5-G6
we also	X>[^LH8
we are	JaPP1DT
we ask	wLO86D*
we call	a7F;7@d
we can	c3YD"XR
we can't	FuHD%3I
we cannot	Qe=Q.Y,
we charge	[G>J7?a
we check	;YUG<E^
we collect	>Q6ZWb.
we confirm	59H<nFK
we could	AIDQ6dR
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
we had	WCCGbI9
we have	U@;FoH=
we haven't	Z[G;>]1
we hear	RB_O2OE
we hebben	C6Qc]F2
we hereby	B>LKBMi
we het	=*lEPHT
we hold	PQLY*:V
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
we receiv	T;IGLJa
we receive	YAW73Ga
we said	VPGXJE9
we schrijven	OQUAYH;
we send	<AO]=H^
we shall	]QZMR>%
we should	WHA46V[
we start	FUGaN6I
we still	Q:V<5De
we take	d<T6J?W
we then	:ZSJBLY
we tried	mSA=?@M
we u	DAVNaOK
we were	AKEXaC<
we will	/A^[iAB
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[S7=2[S
we write	8_M?EBT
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
we'll do	=OXH]MN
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
we'll try	]9>PM:Q
we'll write	V0QJCLe
we're	M5;TUDb
we're chang	8.Z=;:n
we're clos	DaKZZ>-
we're in	:CM<?a]
we're sorry	JN>fRF5
we're work	?=KCFaS
we've	LDGEeTD
we've been	WhQ<9<5
we've cancell	<5FAgKU
we've got	Y6aUJBF
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	CXB3_UG
we've stopp	QaBH2I^
wear	Z6C3S1j
weather	KE>3]7]
weather permitt	HDG=dC>
web	M@V[<Z@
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
week from	a]GJH@2
week is	GgEEDH:
week notice	LMHE8Ga
week of	?ZTJUQE
week so	O[>Y<BS
week start	R:HJ:Ab
week to	N[@O[O3
week van	?LGXUH[
week you	c>MIUN?
week ¤	NYH6V@L
week ⏎	IXNcD88
week's	U=S>UAS
weekday	ECN>ZXR
weekend	NCR8?eK
weekend .	]?H>WM@
weekly	K/ai7RC
weer	I>kNL8>
weer een	X/kF;F/
weer op	KYQSCJ<
weet	bACGPK=
weg	LZQ9@8V
weg .	aa7PHF9
wegen	9EXPX?X
wegen der	?SaYSF5
weggooien	3;SEpI:
weggooien .	7=OFmJ>
weil	TERPN?O
weil sie	M=XXCKO
weir	NU@YOGO
weiter	5BzC?HB
weiter .	5MdCDDQ
weiter für	?R]JH@D
weiter jahr	Z7[F9FQ
weitere	i5[NSB*
weitere ankündigung	dHILAMK
weitere monate	@PcJBGE
weiterhin	c7d<:D9
weiß	hI;TF<>
weken	B_aRI;=
weken van	?PkLGK5
weken voor	J[THAF:
wel	EQU9]ED
wel .	XW@EQMA
welcome	;MLLXOZ
welcome .	[9[BA;S
welcome to	4[<Z6>^
weld	aNG^=E1
weld llc	dQITFI3
well	H7QaGTT
well .	G<CaE;c
well done	@?GhS:F
welli	K:F@R=c
wels	Y@@@G<Y
wels ⏎	]CAC4=Z
wenden	MX>K^N@
wendy	<PGYO:S
wenn	eDU??EN
wenn das	dD<FBMP
wenn der	m;S?:H2
wenn er	T<BGLKc
wenn nicht	G:ZDGZM
wenn sie	TMSN9CT
wenn wir	QZR8VD6
wensen !	>QWLILV
went	5*]9lDW
went out	@2cN]X+
went through	<RH@iF7
went to	50U8a?]
wer	fZP7A?9
wer nicht	WVVG@HC
werd	aJRB:KU
werden	LAIJMHa
werden .	X@L;GRV
werden am	JWSJ@NR
were	T.:Pg5V
were out	Q6GKTRV
werkdag	VFC]@ND
werkdagen	[@bY4G3
werkdagen .	ZE]JCL@
werken	KHE=MBb
werken .	:aAHWNT
werkgever	7^8GLHa
werknemer	AQBR9C[
werkt	S]/CUa2
werktagen	M@YKEOZ
werte	CX[VTB8
wertstellung	HADc:AB
weserland	CS@Y:HW
west	LaB;M=T
west ⏎	CWECN@Z
western	S3@P=]U
wet	M@STU@N
weten	7TVLG;V
weten of	C6ZGHH^
weten vóór	>RICAE^
weten ⏎	Y@AJ]LC
wettelijk	HCRbDL>
wettelijke	XJC_9I>
wettelijke rente	iFDGBKE
wexcombe	OV@FUDQ
wharf	UF[9LWA
wharfside	FPE@QHV
what	AGNJd4]
what happen	9J^Q^ED
what it	GS9BeH5
what the	aWC>HDM
what we	Y6U0KB]
what you	C@NIa7h
what you'll	;LPbMFP
what's	QSU?IJQ
what's left	I^RT?F:
what's new	G;_NXMN
whatever	?_a8L;E
whatever is	9lAGIG9
whatsapp	UA^=5a4
wheel	[GCMTL6
wheeler	P_K@RE8
when	^C?F2Z[
when :	?>GVWE_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]R
when the	PWX.LUG
when we	kKK<P?3
when you	_<?+2_b
whenever	?87SE]b
whenever you	E=9<ObX
where	2QFLSN]
where the	McP7@HC
where they	?T@CXBS
whether	=5]R29k
whether you	F?_DFH[
which	bN]IFH4
which is	_APIV=K
which mean	b_F5GAC
which must	aDKFCHO
which the	WXW>=F;
which was	=EWKaNP
which we	?DHQdJS
which would	;GLGdLX
which you	OG=?Baa
whichever	?AY@aZ@
while	AkI70^F
while the	HZUU@;K
while we	I:I?6;l
while you	DdD9:Z>
whisker	DaSJAP;
whitby	IGR;SEa
whitby ⏎	SJT=WIG
whitcomb	aOVHDMA
whitcombe	^Ja@LG:
white	<cGJM-]
white ⏎	A^SVRG9
whitlock	<UBDaGT
whitlock ⏎	@VILaKB
who	D4YDOaa
who has	Z7aD9AR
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
why	6>K<c]Q
wichtig	CSMK[K;
wick	KEMcGDC
widerrufen	aF=JBK[
widerspruch	b;=RMG4
wie	9*[KiTK
wie besprochen	PIRZ;JF
wie gewohnt	):QDa>d
wie gewünscht	BN;G_KU
wie immer	F*XVaB+
wiebe	cPGC8BM
wieder	HEcVFEH
wieder am	@<T[FKU
wien	V4OGK:Y
wien ⏎	T=QU>GS
wife	HBG;_RT
wij betalen	;IKfFJA
wij de	n/W8)@N
wij een	Z=NA3E^
wij gaan	K@GG<Ja
wij hebben	@GH1a?a
wij het	Q7I6^AU
wij maken	1HJn8JH
wij niet	NM[G5ZE
wij ontvangen	rGK48I=
wij schrijven	#^I5gJA
wij stellen	_?SNGMB
wij u	OUJIYM@
wij uw	P4V:,>d
wij verlengen	>OaC8GS
wij verzoeken	eLGH?LI
wij vragen	dPU:9C9
wij zijn	8:^BA^N
wil	XVW<<:G
wil je	PaUF7E8
wilfrid's	GGJKHKa
will	6NBia<O
will .	aRNB:IN
will accept	hKJD@HJ
will be	=CKZWAa
will bring	M7Ei3@E
will call	E0USB?d
will collect	-]G1mEL
will come	/OKZIaM
will drop	R4SWZFU
will end	UY;@WL<
will follow	J@R5gBK
will get	@GJgAE<
will go	ZCaRD>H
will have	DdHa)1G
will leave	/QH<bHT
will need	AkFIWH2
will no	VfIF8C:
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDH
will renew	-&e@aFT
will ring	]O<>=DY
will see	@YFd<B<
will send	L7?fAFV
will show	B8EiND5
will still	M]QG?HK
will stop	9o3=HAO
will take	TEc;GCQ
will then	M^@KTH9
will work	THAE[>V
will write	IQ:EHKa
will you	N<GLHXX
will ⏎	U=Kb=EF
willemstad	d<QJ<LO
willen	MRBF=Gb
willkommen	H_HGQF9
willow	7f;=PQP
wilma	=VDa>DV
wilt	VS]8-GJ
wilt u	^SL:3KT
wim	RJE7[CQ
win	;@K];bC
wind	;UaX.]=
wind up	D[YEEV9
window	OR<"]Z@
window done	LDM>aA=
windscreen .	JcMMIK@
wine	6RNK5f>
wing	7IDZRZS
winifr	8[Dc]><
winkel	J^6VJY1
winn	OAH8<cI
winner	39DW8fQ
winter	C@VCMfK
winter .	7IIB@W^
winter storage	VVGMUC?
winter ⏎	aDKL>TN
winterthur	aNNAA>W
winterthur ⏎	^RTHEG4
wiped	,a>3XHY
wir	FJ?RMO^
wir %	iHMK<GI
wir .	99]AX?U
wir ab	eOb?4K9
wir am	@_Ha9;K
wir auf	EcEFGBL
wir bestätigen	>N>>jF6
wir bis	UXJ[(K@
wir bitten	f5?.J@W
wir brauchen	@IMCBEd
wir buchen	W=I2]:5
wir danken	WCB9KE]
wir das	_QCW-F:
wir den	QQM0a7N
wir die	Z6X@MCW
wir ersuchen	j?EA@G?
wir fordern	aGFNGOL
wir gern	ETXA<E]
wir haben	MJE^D9Q
wir ihn	IG>IFIb
wir ihnen	=aMXAZF
wir ihre	[G_6J>E
wir ihren	URV6._2
wir in	78Id?Ga
wir kündigen	cZ:H>M?
wir leider	Il8DGM9
wir mit	@BbB]K>
wir nicht	NRNa+EP
wir ohne	bHKLCMK
wir setzen	mD??@MI
wir sind	=RTFA^T
wir uns	U9Q<L_6
wir von	A^B=_C<
wir wie	.4PBdD]
wir würden	UCND?D^
wir ziehen	AJ81l>J
wir zum	4UJCOId
wir ¤	U?YC;GU
wir überweisen	(EJv6F=
wird	+FK[cAR
wird .	F:P?GIa
wird am	+YV3]@U
wird auf	IEIcJJ?
wird bis	6D?aCC]
wird das	T]HC=EK
wird der	EaP==AZ
wird die	PVA7-aF
wird ihnen	@8<p0D:
wird mit	8RHH]EP
wird nicht	DWA9^>J
wird vorgeworfen	[FGB9JR
wird wie	:=?ZWEY
wireles	>WA=]WH
wirklich	C;^aEMO
wirksam	XEDXDM:
wirkung	dLLM<OJ
wish	H;cUP=P
wish for	=SR_DM=
wish to	HJhABJA
wish you	a1T;J:X
wish ⏎	;FCXKDc
wit	JZGY;6K
wit ⏎	MXDZ48N
with	RT8JLbK
with a	TO6HMaH
with any	R2QJEeB
with best	6JJ]QJY
with children	FMEI=I^
with dr	EAET7Gd
with fine	dBLKCK=
with interest	M3^cBL7
with it	HrTA78%
with kind	ULP@YJB
with me	hDE>>>P
with no	Sf9P9U1
with one	<D[FIZR
with our	2^NL7k5
with payment	aAK=R=I
with thank	DHE*s5#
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
withdrawn	3,VD~O%
withdrawn .	A@[6kA?
withheld	Y;EC2Fa
withhold	G@IIVFX
within	<?W]NXT
within busines	[>aOMOF
within days	JBY?QRX
within five	PF]KWN?
within six	@VJ[WBM
within ten	<dGc>E9
within the	ERIS<b7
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
witte	9ASEXF]
wk	MWVJRJ>
wks	aU@4FG3
wm	IgJMCH9
wo	.>GPMNg
woche	F[L;PQO
wochen	NTZ9FWB
wochen .	AO]@[R;
wochen ab	bJILFMC
wochen nach	S:YYTI8
wochen vor	OCgIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIDLa
wochen zum	>;hK>EO
wochenende	THMA[=K
woensdag	3>a6W<a
woensdag januari	;5T;_Da
wohnbau	^E;OKAP
wohnung	PT4RI:[
wohnung .	M=<T>Je
wollen	HO_:YD3
wolter	cQHEI/E
wolter ⏎	fPD:K<>
won	'6=p0b1
won't	>ZAFe:J
won't be	SR.6eE@
won't open	Gj<H8FK
won't pay	O]Z?;;A
won't renew	[7MKYKV
won't take	6U3>bDS
wonen	9c?D@IZ
woningsticht	N:@=O>b
wood	X@Q=)<f
woonsticht	c;C@4Ga
woonsticht de	aDNE@LT
word	>&ZP>7n
word ⏎	39XB5In
worden	_Ta5DD+
wordt	?8aVF=V
wordt de	]9aJ:M?
wordt het	A0lDVF0
wordt in	2:^h5EH
wordt je	aHTDDMH
wordt niet	=t.ATB?
wordt op	Y2ZP2CH
wordt per	V@MM=MY
wordt stilzwijgend	Z:_NDNF
wordt verlengd	??QIAJZ
work	3UChIEW
work .	>VBQT0^
work :	BFFZDNa
work day	=XE^VG;
work days	CCShaF1
work hour	ENE@ZF[
work in	6TIWBaD
work is	ZMK:WFU
work on	AH8a2P^
work out	V1S^;BG
work permit	FQaMMN5
work until	GSGEY?R
work with	JTB=PIW
work ¤	QLJ<YLF
work ⏎	K^>OHRF
worker	0U7aXX?
worker :	@ZIX:HK
workshop	NPMA]:K
worktop	S:B:6_W
world	@JKKHGc
worldwide	>VTHKY?
worm	D<WC:Da
worri	GV[K@R@
worry	J;<8QKk
worry .	V>JCX@T
worth	7^QS9d?
worth ¤	&[TY7cI
would	mSP2<IB
would be	hZ@4=-I
would go	BfJFE<A
would have	;AM;kFQ
would like	JK@K?Va
would love	XU;EEYD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	?EOYPBQ
wrap up	;TLH=VW
wren	8UJXUDY
wrist	XX?U*@T
writ	MIlQQ;>
writ about	aU?GEHF
writ by	97bHEHa
writ not	GDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	R>mI+8X
write the	kFK44KW
write to	RIi?/7N
written	N9m8YAC
written notice	<%pJ@JX
written off	JIMChM8
written on	X]DBWI:
wrong	F:BOgNF
wrote	WQDA_F5
wulp	Y<BL3@W
wulp ⏎	Y<BL3@W
wunsch	7MC9WRa
wurde	D(DTdaG
wurde am	C9EUWAc
wurde maschinell	F:ZaKIM
wurden	J6GL1Wa
wx	=cDFVAE
wx ⏎	>aFFXAD
wyk	XBGTaJ5
während	X:<H<Xa
während der	P<?I?X]
wäre	ID9:dCY
würden	PALX=BY
würden dann	aONMCON
x	Q@8^a>D
x m	M@K7J]Z
x ray	[IN>1Na
x ¤	c>3NTK5
x ⏎	P9:eYE,
ximena	WEP:7G^
xx	JG6T^MJ
xx ⏎	@[I[VEG
xxx	U9AWEUT
xxx xx	AFJa?JZ
xxx ⏎	aFOMNNE
xxxx	UUORQ?2
y a	^-LQYD1
y así	D9aLaKA
y despué	PWUA=IQ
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
y te	A:MI[_>
y un	>SRaFK5
y ya	XS?BPFR
y ⏎	5TOGaE[
ya	Y;Q-b6J
ya está	d)E6aEA
ya están	>;SJPM^
ya lo	Na@OOK<
ya no	KOS6Y?K
ya pagó	fGKK?LA
yani	T^WHDC7
yann	P?DQP?a
yard	W:GCW-^
yd	nIBG7@;
year	GY];G@Y
year !	^GTHA7W
year .	BTfMGJB
year :	BR6UUMR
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
year on	=;^[b@/
year or	=_?]KY8
year so	=a??9F[
year to	:TaE74_
year unles	A'[H?GY
year we	6h?BJQK
year with	;<NB_?[
year without	;HTXILY
year you	aJSKGL=
year ¤	DFaIf=(
year ⏎	YMX,@OP
year's	nLP0.'M
year's cover	V6aMLL>
year's price	^SMKEA<
yearly	SOSQ@5S
yearly plan	>@[I9IZ
yellow	OTC2L7a
yes	@GU8DlI
yes .	D_MKFR=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3)RN
yet .	NUA:4=a
yilmaz	Ic=T?HL
yo	l?TK+;>
yoga	8S]B<XJ
yolanda	W8NCPIX
you	?RG_UNK
you .	HZNXMQ8
you :	;Oai/6J
you ?	<YaR(X'
you a	II9MLI^
you about	cHEWFCJ
you accept	;>I_D^M
you after	kPMA8L8
you agre	fBM<:I[
you all	=>IZP?[
you and	X:HN]PK
you another	NjAGCB8
you any	BOiLMH;
you are	<8[IRYa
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
you change	<<FC]Ja
you choose	BaIBEZ9
you chose	W9CTM=P
you come	T8YJWAV
you could	AX:7@^O
you days	]QOG>FC
you disagree	Q<EH?Ba
you do	YOKJS.L
you don't	BBaaT:J
you down	MQT:MCW
you drop	pAIC<E3
you earn	GVI@3=c
you fancy	8SHX?=Z
you fly	CX?<Z5S
you for	PA6Vc=G
you from	LY><]?7
you gave	7ENYe9N
you get	V0Nh%4S
you give	9DdFNZ@
you go	4XGUa>?
you had	WGS;BR]
you have	XNQ9DRP
you haven't	NaU823S
you hold	8UOS_DK
you join	;<LD]TY
you keep	_aU51B>
you kindly	[QKR@EA
you leave	K??;.;m
you left	GZGWN@>
you let	h:RGG>I
you like	NDO0K_N
you make	cST<BFE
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
you on	<E=zF;J
you order	CKC,WeI
you out	QMP[CM@
you overpaid	5AIgVAE
you owe	p;C"^M3
you paid	5?TToA?
you pay	9[R=Z)b
you please	gFMFEM@
you ring	aI:>Aa2
you said	mM73T0(
you say	7QXN6_B
you see	SOHDXG8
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
you that	?]GZ5SN
you the	I9JfUCD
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
you want	aFT6VGI
you were	r3H<YC<
you when	>9OZGAb
you will	:W<cM5L
you wish	3N_A]N:
you with	Gc:A8Aa
you within	9]T^DL6
you won't	APZKUK@
you would	AaTV;W)
you write	ARWX@IK
you your	;WC;hE;
you ¤	<>=~(JG
you ⏎	^D/^?GN
you'd	J_PG9>Y
you'd be	6Y>GDTT
you'd have	JcOO?C6
you'd like	:^O4RCX
you'd rather	a)^P29V
you'll	"m?{>"N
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
you're in	<Kg]H=9
you're leav	CNOQ^L=
you're not	k:=AP?T
you're on	dOB1X33
you've	OaCHY3H
you've asked	E9XChD4
you've got	_S?AS<F
you've had	ajO:,5.
you've paid	c0PP6Ea
your	CaAXSJK
your %	J^LWBD:
your .	Q2@eTS"
your account	C?QtQ99
your addres	2R0T<Te
your agent	MUK^CG:
your agreement	@_a@XG)
your alarm	Ka;DXH/
your annual	VOU9XCO
your appeal	OCNG^M9
your application	XD>P8?]
your appointment	I6I8/Gp
your area	CFW=Kh3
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
your breakdown	HeBJEJA
your busines	P<TV:aT
your card	O4caV?=
your case	a3K_BFU
your certificate	JaFMUK5
your check	[=DaFD>
your cheque	]8C,ZS/
your child	F1HW7;g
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
your day	Db7B8;Y
your december	]MHY8FA
your deposit	QL;YT7<
your detail	BiGTBJ9
your diary	>YUJGIW
your direct	V6?KYGQ
your doctor	BNFB:Ia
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
your instalment	dBW6II4
your insurance	PI;K1Dd
your insurer	UQE0TFL
your invoice	5JOWLGc
your is	OUOa6AL
your january	ZEOFWA9
your landlord	8?9aWD_
your last	;LN7[SV
your late	;]M=fL>
your lease	@Y_7KBA
your letter	+BU8m@N
your licence	kCEI.RL
your line	[RC@@GO
your list	:R>?^NJ
your loan	8TF0SZa
your locker	RTPCUU/
your medical	FEF8YGa
your membership	4TZ2I1Y
your meter	C??NEIg
your mind	]US5H9E
your minimum	Fe=GQCC
your money	1F^ND7e
your month	+xEH-31
your monthly	S@EGh:@
your mortgage	LJA8j>E
your name	EGM,<gY
your new	R3?1t,V
your next	W"Z9B[a
your nominat	FLNc@M<
your notice	'I]SUCS
your number	iCG2CRS
your old	E_/_"LU
your on	LJDd=N7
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
your photo	aMBa7:8
your pin	5_Ca@CN
your place	a]AB=H@
your plan	k1FKC5Z
your policy	dU[>4@=
your premium	=^@YJ>R
your present	UKM;WVA
your price	9]@RZVC
your rate	CRNaFIA
your receipt	?A<SDY[
your record	3/BNf;b
your refund	DELa8EU
your registration	]O;<;WT
your rego	?NDMaI?
your renewal	U44U[Ec
your rent	iBU>DD3
your rental	G[PWBK:
your request	0+SDg<[
your return	B:Ca4<^
your right	SbDGDKA
your road	<ENFB[Z
your roof	PaC>JTE
your room	NiU?DB/
your salary	P>ER^>?
your saving	4MSY_Q?
your season	BIY=fH4
your seat	iH43VX-
your service	EFKQ[Y?
your share	X3Wa<:3
your shed	=ZC[CEN
your shop	GAGc;CT
your sim	FUX;La5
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
your until	<LZCWFR
your vehicle	lLDECAG
your visa	LPZ[DN;
your wage	LA>ZM3S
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
yverdon	W?SBSIM
yverdon ⏎	S?SDVLM
yvonne	FN;ScC=
yıldız	k@>7GGT
yıldız ⏎	gE=9RIN
z	HDM/+8k
z .	MAaMLOL
z ⏎	KILE9Ec
za	a&9Y"NR
zaal	OND:2@e
zahlbar	[8IDZC&
zahlbar bis	Q2F"gI/
zahlbar in	fMNH<KH
zahlbar innerhalb	^LXL?NJ
zahlbar innert	bUHDAL=
zahlbar ohne	dMMG?KJ
zahlen	U9AVLLQ
zahlen .	TAK;NCY
zahlen bis	s>A4E84
zahlen eur	eKMH?MJ
zahlen sie	WF;H2YZ
zahlen wir	.Q?s3IN
zahlschein	w7LS*F4
zahlt	E5IPbAQ
zahlteil	bIJLDMJ
zahlteil ⏎	bIJLDMJ
zahlung	KL1GhK5
zahlung bis	[EH>S7@
zahlungsart	EFA<dK?
zahlungsart :	KGA>_L@
zahlungseingang	aCBBLGD
zahlungserinnerung	XHGAXK<
zahlungsfrist	_?E2RB8
zahlungsfrist :	UDI?TG=
zahlungsplan	i<C9=>>
zahlungsverzug	hH>IDNK
zahlungsziel	l/=#Q5-
zahn	aITJ?NG
zahnarztpraxi	WEG<VHO
zahnarztpraxi dr	OGK@aLC
zahnreinigung ⏎	eJNJ<NJ
zanchetta oreste	O9[HWHS
zanchetta ⏎	LZYGQG:
zanon ⏎	ZaK?OG9
zapłaty	m<>34;5
zaragoza ⏎	JZRG?HN
zat	_8OFSAH
zaterdag	QIQB&V[
zaterdag februari	WFTD7FY
zaterdag januari	)NN:KaU
ze	?T=WD6W
ze niet	EELd>G9
zeg	@Pa[8G/
zeg dan	BVRLGM>
zeggen	eJa59R.
zeggen wij	lC=E>K:
zegt	>:[HWLR
zehn	Y8aRLL=
zehn jahre	V<_WBND
zeichen	R?OK[K?
zeit	?D?Pd:[
zeit .	HMDJbL<
zeit vom	UYG=KKP
zeitraum	I0AVXAX
zelf	rR:#HP4
zelf over	n==:@E?
zelle	VGM>>[D
zero	aJX0WT%
zero .	W=I=]M7
zes	PSa:KQ?
zes weken	EZ_=QD;
zet	E)a>YaR
zettel	S>]T<BI
zetten	I2hHIIO
zetten we	L<dNHMF
zgraggen	XcJM->>
zgraggen ⏎	M_NB7KG
ziehen	EGG&o8=
ziehen die	>GK>cJE
ziehen wir	LJT6_D4
zieht	^FQEPK=
ziekenfond	Y=?[OG9
ziekenhui	W>E[9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	D@T=BDc
zijn	R?ID7Vc
zijn op	TJM:0Fb
zimmer	?[3=^CS
zin	>Bo@5S0
zinsen	I[IG(6^
zinssatz	4a@06Cg
zinssatz %	5a507Cg
zit	DJYQ7aJ
zit .	DXWMIN>
zit er	AaLKIK=
zit u	@DaHIY:
zn	OOKMMZ0
zn .	TTPXDH:
zo	9HF<VZY
zo ⏎	EJCU>^J
zoal	7d>5R>X
zoal u	>L=DbGQ
zolang	LQ8@5]Y
zoll	IEE=V[F
zona	KdDK5<S
zondag	?MV7L6^
zondag januari	B9^FCB_
zonder	YXVB.ML
zone	SmC>D*A
zone b	B[THXL<
zone c	@KT8?E^
zone d	DbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;W
zoon	VV<HPKR
zorg	L[EG]K<
zorg dat	a]C9RK>
zorgt	OWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	RAB]<EA
zorgtoeslag ⏎	XBCV=GD
zorgverzekeraar	PNBIU@S
zorgverzekeraar ⏎	MGH@XDF
zou	[;DE9Ha
zr	W^RJFI=
ztl	SeGE?I8
zu	i8D=QPJ
zu %	L<=?Bf@
zu .	DLTU;A^
zu begleichen	lCVA8H<
zu berechnen	eJK?CK@
zu bezahlen	jJLC>K<
zu den	FAT<eF>
zu ende	>WWZAM;
zu entrichten	o6D)=U?
zu erheben	RH;FNKa
zu ihren	HAFj3E8
zu ihrer	hKRBBL8
zu je	gJK>=IG
zu kündigen	Xb9NFOL
zu rechnung	:FF9mF:
zu spät	RFIa=IA
zu tun	=8QTaHS
zu unseren	^IH12Ea
zu zahlen	V:E*_:M
zu überweisen	jDU:FFE
zugang	K8ODEFa
zuid	TB;WUIK
zuid ⏎	XG?[;KP
zulassungsstelle	K;G>QLb
zuletzt	K:CFCJb
zum	L2]A9[a
zum .	VDOR>EU
zum auf	TDJJ4AY
zum ende	J:SGJGX
zum gekündigt	:HNMKKZ
zum jahreswechsel	BYMMZO@
zum kündigen	FIfNKN8
zum laufzeitende	I=eMDGD
zum möglich	R;dT<C1
zum und	B_OLAK4
zum von	j<R5B::
zum ⏎	eBG7JC=
zur	>aIV@FX
zur einkommensteuer	fDJ8?FA
zurück	53NcW;W
zurück .	:@TgS-G
zurückgegeben	nIHG3LC
zusammen	TAH/dX+
zusammen ¤	]5A9S[7
zusatzbeitrag	d9?EQ<8
zustellung	_EH^=I7
zustimmung	7<LBCDf
zusätzlich	?PWL[U>
zuzahlung	l>BW2@9
zwar	]DU5N>K
zwar bis	fVN:?A2
zwart	XWR[7D8
zwei monate	NIkIEK+
zwei monaten	=aMMGN@
zwei wochen	b@CNQPE
zweimal	W>K[=LP
zweite	UKX;6GZ
zweite halbjahr	RHQD;J]
zweitschrift	KHJ?_D=
zwembad	LFK8K8^
zwembad de	M[UAQ?I
zwemmen	aKMG@LE
zwischen	(UMY/;^
zwischen und	1HMa5?Y
zwolle ⏎	Y8@Z8C[
zwölf	C2tZ9J1
zwölf monate	E2uT:K3
zzgl	=IMEXaI
zzgl .	=IMEXaI
zzz	2>B?pKB
zähler	OT:=ZFK
zählerstand	955BWCi
zürich	8I=WJBa
zł	]*.a&-<
zł ⏎	X+/a*/?
¤	l<E[ZV.
¤ !	:46B1tL
¤ %	XcC=;D=
¤ .	~5QN3S:
¤ :	t%I0'e"
¤ ;	QOUW8IS
¤ ?	LUDERa?
¤ a	FMXM>ZJ
¤ ab	];d<9C8
¤ af	5;bDeH9
¤ after	O9D<O^N
¤ al	/VcVJK"
¤ all	TaT<:O;
¤ am	aBM8SD@
¤ and	o=Fa5@3
¤ ante	o61U981
¤ appli	^[IF?G7
¤ april	cBSAUG4
¤ are	]^EW4@0
¤ arriv	A7GLgA4
¤ as	g?D=8DR
¤ at	e=FX.Y=
¤ au	JN<WBaQ
¤ auf	NTaHCM:
¤ avant	YA66I_:
¤ back	PN?m/6-
¤ before	dI@R7R<
¤ behind	e4AZ6B7
¤ betaald	U_@5<BV
¤ betalen	WEG>QGC
¤ bezahlt	]^TF5LE
¤ bis	n98?)P,
¤ bitte	l@CA@I;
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
¤ de	Z0G?TXM
¤ del	QVI@TJA
¤ deposit	V1>d+HT
¤ di	QC>]6FC
¤ die	FEERaF@
¤ due	_B?KP=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	K?ZXSU"
¤ entro	WC6_9>L
¤ est	M@M4V]=
¤ excl	CMgL:M?
¤ fall	cHKEFKD
¤ feb	aOB4EZ5
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	_4EZQN5
¤ from	c1DCYGM
¤ fällig	c0?-P@I
¤ für	M4[7aW4
¤ goes	>0cnD=>
¤ has	l#:(ZZ9
¤ hasta	f;IE=>M
¤ hebben	SWE<PFQ
¤ if	Y,S0#iG
¤ im	?aLIF-X
¤ in	dC9W@N1
¤ incassokosten	aKKMHOI
¤ incl	YODGVJ<
¤ includ	ZHKUXM8
¤ inkl	IYU?XD<
¤ instead	8ZPA?WX
¤ into	W;@d<B<
¤ is	v==_%?C
¤ isn't	gFEV9IA
¤ ist	]RA5FFX
¤ iva	AYV<TQ2
¤ january	u9H@??'
¤ je	25jk7>A
¤ jusqu'au	cKJJGGD
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8>NFaDW
¤ late	CNNLCcF
¤ le	],^NS3,
¤ leav	.WU?b@;
¤ left	J4FLaDT
¤ less	P@JYAY?
¤ march	c9G4Da4
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?LEa
¤ monatlich	I?WF?G[
¤ month	_U8@V>4
¤ monthly	H[_K:G6
¤ more	^OXE0Z;
¤ must	nCY;/>0
¤ niet	o766ID.
¤ no	a7DMLEN
¤ nog	eILI=MD
¤ non	v<D:2F:
¤ not	I=Ka8X[
¤ now	L<aF9_<
¤ of	lIAH5H<
¤ off	'"D>(~"
¤ offen	q@KD5LH
¤ on	R>JKr?+
¤ ontvangen	:]:?SCa
¤ op	P*SaM?J
¤ open	~<A=)D7
¤ or	T[179b0
¤ over	^>J2CSZ
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	UO]Q3ME
¤ payable	X]DMGA<
¤ payé	TWJ@RJ>
¤ penalty	kGMK?HD
¤ per	OOZ9=LO
¤ plus	yBQG+7(
¤ por	MLWVO@=
¤ pour	]42RU0;
¤ que	L2>aa??
¤ reach	OYBDYB>
¤ receiv	6P?'b1]
¤ remain	cCEP9CF
¤ reward	R?M;O>a
¤ réglé	7aGU4=Y
¤ schuldig	]FKX;I?
¤ se	N0bXP9;
¤ sera	@B]_HK<
¤ seront	@=aH]JC
¤ should	]@H]:B6
¤ si	S;n=;?3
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
¤ ttc	aPSV8>7
¤ uiterlijk	bC@O:JD
¤ und	jB@AFG6
¤ until	E5A>?m2
¤ van	W7>MKFX
¤ vat	bDZI?HA
¤ voldaan	<kE;*BU
¤ voor	[CEPT:7
¤ vous	P;@k':-
¤ vóór	DILc<LJ
¤ was	D"9"hYX
¤ water	iBJH;I?
¤ when	U@Z?4UZ
¤ which	36TaaMS
¤ will	8DZvR3"
¤ wird	>NPo9B1
¤ with	Z4VbIS%
¤ within	JIKYBX=
¤ wordt	TC:h4G9
¤ y	L+ee7E1
¤ you	H:aTSJQ
¤ zahlbar	UAH3W>?
¤ zu	^:CX,>.
¤ ¤	x7?O6B:
¤ à	x@@.?85
¤ è	XaJD;LF
¤ ⏎	b:8_^P;
ª	b?E>EJU
ª rata	dEDBKF?
º	JV<(M]V
º a	BDEL]]7
º b	[+?3N[F
º c	<JFDZLZ
º de	MJWF^J8
º ⏎	:dO@<VI
à	ZWI7?G[
à :	;XU>9?W
à ce	RF@XMFY
à charge	aAGXPK:
à domicile	B:YaFCT
à défaut	f:aF3G8
à déposer	F^>=<E[
à effectuer	R[?OACO
à faire	*HKWl=M
à h	E7M>@Ds
à heur	aBIGAFP
à jeun	C<PHCIb
à jour	eAQ39HK
à l'accueil	abFF6FK
à l'agence	EdGGKG=
à l'article	EBeOLOE
à l'avance	bAgE=J2
à l'ordre	gN?E>HL
à l'échéance	NM>AaC>
à l'étude	[?DLMCO
à la	ZIS3;N^
à minuit	>jOG8I3
à notre	G=V=gF4
à nous	hLT96FK
à partir	BIIM<V_
à payer	]>48]9@
à présenter	:bA=9^6
à remettre	_8@B9:^
à rendre	6E9>M=j
à régler	c:E,IOQ
à sa	NXYJGL=
à son	7^YHAHF
à tous	SBVH@HW
à tout	B@TQ^U:
à très	?UNIXV>
à une	FC^D?H]
à venir	TVWNEM<
à verser	w6;8<@3
à virer	r>B60C:
à votre	ZDOPX;7
à vous	=YKS]?E
à ¤	PDTXHa"
à échéance	>aK?<Ga
à ⏎	Y=TT:DR
área	a@XH?LS
ändern	H7N?VL^
ändert	ZBWA1E[
ändert sich	F3ZFAGa
änderung	C=PHEF_
ça	b%P6WY6
è	PG9[XCT
è a	M=J_>F]
è annullato	7E@^aJ?
è arrivata	J>VCTY;
è arrivato	KQ:PYHQ
è bloccato	NHKAP^<
è di	gg<=1I3
è dovuto	67REeTV
è già	]W<D:HX
è in	VMHWA>M
è previsto	GYER>LY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	M<<RaCQ
è stato	7SAKaBa
échue	Y@>>WG;
échue le	OK?E[H@
échéanc	kAGG;J?
échéance	P^MDL4F
échéance .	QZ9G7Ja
échéance :	_SOTG6"
échéance annuelle	GKdMBNE
échéance au	W<?QSI@
échéance du	C4aAZHW
échéance ⏎	@ML3l:,
échéancier	BBIEeG=
école	C6O0M9k
école de	N;W75>a
écrire	VSQU=K@
écrit	I0aCPEU
écrivez	EJXZ>UF
écrivez nous	FLZ[>V8
édition	>RT_<MI
édition du	>RT_<MI
édité	HPMH^E:
édité le	HPMH^E:
électricité	KE?4cT9
électricité du	GLL@cKA
électrique	M]@EAI[
élève	U^A<SEF
émis	LWCUTG=
émis le	JWDUTG=
émise	TaE@OF>
énergie	[HGX-a*
énergie ⏎	U6GI%g:
érabl	OUH<JE[
érabl ⏎	SSE>LFW
établi	MFKD>aC
établi le	MFKD>aC
étage	@HZ@WKX
était	H:9TeB6
étant	eJGW3FB
état	TNDUQF@
état de	X>IATKK
étienne	H>[ZGLY
étude	iA=ILA8
étude de	iDAK8B;
étudiant	Xi6EJC3
été	V)4aS>[
été réglée	XCIGaN@
éviter	QAS@=^8
één	iMLL@U:
één jaar	SH]V:K;
één keer	[WEIPL=
één maand	b6RJ@JS
êtes	)VN5[dX
être	VJT5KZG
ñuñoa	JNPa4AG
óptica	=S>PLa9
özdemir	KPTYOG:
özdemir ⏎	QPTZ;H:
öztürk	:^GCWAS
última	2aDNLQY
último	hTL6@L@
último día	cN^:*?@
último pago	fHMH:JI
über	/]C]E8a
über das	B_NFWG>
über den	=2[UEaI
über die	2XAaH7K
über einkommensteuer	VGF[EG?
über ¤	MaF3F-Z
übergabe	SfD5@Z6
übergeben	KME^SH;
übergeben .	HNF^UH<
übernimmt	aCV><KP
übertragbar	>j=BAA<
überweisen	h6/]RM"
überweisen .	bDO>ZH9
überweisen ihnen	6JLjAIE
überweisen sie	~42#9V+
überweisen wir	2V=iSHA
überweist	fKEHDME
überweisung	p05a366
überweisung bis	tGK53I=
überwiesen	0==z,?3
überwiesen .	4DHl;IB
übrigen	M[N7U>D
क	b@H@ACK
त	a=F??BS
त थ	a>F??BQ
थ	a=F??BS
न	a=F??BU
य	b?H@@CM
ल	a@H@@BN
⏎	Oa5PNKd
⏎ %	U-JV(n-
⏎ .	KEDM=/k
⏎ :	+'23~"I
⏎ a	I_9gF=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFENGOJ
⏎ aanslag	W@F2Z?:
⏎ aanslagbiljet	gHD>FFG
⏎ aanslagnummer	aGF:NFF
⏎ aanwezig	8:@>B@k
⏎ ab	O6CBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM?;W8
⏎ abgeholt	ZPB<PA=
⏎ ablauf	9hMC7F0
⏎ ablesung	LAJ]:HU
⏎ abn	FPYSYM@
⏎ abonado	2XGaaD4
⏎ abonnement	a]M3HA1
⏎ abonné	aLa@=J9
⏎ abono	TaSU-=F
⏎ abrazo	FKOM^K>
⏎ abrechnung	=L>hID9
⏎ abrechnungszeitraum	WECZJK=
⏎ abschlag	RJL8[KG
⏎ abschläge	JCU]4GS
⏎ abteilung	WaBLDI@
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	T>D5ZC<
⏎ account	I:J@a8]
⏎ accredito	8AHa6E[
⏎ acct	Q=E7eG=
⏎ accu	WZG=PA=
⏎ ach	<<da?LL
⏎ acompte	bFII@Q5
⏎ acquittée	'FM=vFH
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
⏎ afdel	?PZTZL>
⏎ afgegeven	:bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aIF@QHB
⏎ agence	FGXSaT2
⏎ agm	T7RH;?]
⏎ agreement	RMONR<I
⏎ agua	^GESOF:
⏎ ai	T?HBXFU
⏎ aktenzeichen	FAFaRD8
⏎ al	;[=WZCN
⏎ all	3L8]YNT
⏎ alla	PTAZ8BF
⏎ alle	-7?LfX[
⏎ alquiler	N;T=ZIN
⏎ already	QDGXF[9
⏎ als	N<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB;G:
⏎ alumna	QNT@TBL
⏎ alumno	_@C?QEL
⏎ am	DQF,H^Z
⏎ amende	PHIHZF?
⏎ amount	[;FLY>C
⏎ an	UX?LGRH
⏎ anbei	[>XJAJO
⏎ and	a#_%=Gj
⏎ ander	HP>C5Id
⏎ angebot	3=C<;mH
⏎ anke	NY=A3:e
⏎ anlagebetrag	4fW@<S7
⏎ anneli	R;D6TVX
⏎ anno	OaIJTH@
⏎ annual	W?KFL8a
⏎ annulée	/ILDnLH
⏎ anreise	BD@BX?_
⏎ ante	bRPG=MC
⏎ any	.OQ>HW^
⏎ anyone	S>EVB;]
⏎ anzahlung	X:B1UT3
⏎ apellido	?fHGEG8
⏎ appel	fG;<OGE
⏎ applicant	3=F];=l
⏎ application	MDCG@Va
⏎ apply	Q[JIB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P:K
⏎ aprovechamo	G@[OYOL
⏎ aprè	TKRV8;2
⏎ arbeid	TU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4EaW?0
⏎ arriv	C=Q[A;W
⏎ arrival	F>?E5:m
⏎ arrivée	;UF=T<]
⏎ art	NaRFOI?
⏎ as	NRWV@IK
⏎ ascensor	H?IICEc
⏎ ask	>UIF>YV
⏎ assemblée	aEYJCL:
⏎ assess	U_J@DIG
⏎ assistenza	EaN@GT9
⏎ assurance	<AeIPW?
⏎ assuré	=cRCTG8
⏎ asunto	BO]>^K2
⏎ at	aI;W?QG
⏎ atención	TYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LG
⏎ attestation	1cAN1>X
⏎ attiva	K]UHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLC]2G
⏎ aucun	Ka6F5GY
⏎ aucune	4@LYbEM
⏎ auf	>K5aPaM
⏎ august	a:>DFHZ
⏎ augustu	KAI^=FB
⏎ aus	U;_MKK>
⏎ ausgestellt	6k;878K
⏎ auszahlung	"A1~&/&
⏎ auszug	VaTJ?M6
⏎ auto	HS^1T/K
⏎ automatische	WL]EHG?
⏎ autopay	7>H-x5-
⏎ autumn	SCBVOE8
⏎ aux	:@aIWIN
⏎ av	X<IH7Oe
⏎ avis	WEVO=BS
⏎ aviso	Z1W:S>W
⏎ avoir	UEIVMB:
⏎ avviso	a9T<TA?
⏎ award	<[HDF=T
⏎ az	=aIBaK=
⏎ b	YSK'?AR
⏎ back	<D@a,9m
⏎ bail	T_IIDK;
⏎ baja	LMdD6H9
⏎ balanc	cNOEEMC
⏎ balance	WHC2a8N
⏎ bank	Y<J[Q=G
⏎ bar	F:B1h>F
⏎ base	rHGK,C8
⏎ basic	8UHm)AD
⏎ be	b;L;LBM
⏎ because	@JHd]?7
⏎ bedankt	45UDUDb
⏎ bedrag	?Z=[a;3
⏎ before	RNBa<;D
⏎ begin	CdCA>BH
⏎ beginn	IUQC%6a
⏎ beginsaldo	W8?9<;]
⏎ behandel	DGLBaBH
⏎ behandlung	JCGQ_I;
⏎ bei	fM>S/;Q
⏎ beitrag	J[PASE:
⏎ beitragsnummer	Z@E9ZD9
⏎ beitragsrechnung	]?CCQIC
⏎ beleg	REHSTF7
⏎ benefit	;NG_NER
⏎ bent	bFHJ@NU
⏎ berth	ZQD:K>P
⏎ bescheid	PI?fMA*
⏎ best	?[EP<AY
⏎ besteld	<;Cp0@1
⏎ bestellt	?:<o4=6
⏎ betaal	xGG3.GC
⏎ betaald	4=;^_4C
⏎ betaaldatum	=5B]P:Y
⏎ betaalde	I9BW+Ce
⏎ betaalt	k;W@:I:
⏎ betaaltermijn	X;D/U3=
⏎ betaalwijze	2GJGnKL
⏎ betal	Y<X7QC>
⏎ betalen	M8H0a36
⏎ betrag	KM>A_S3
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	ECG_XJ8
⏎ betrifft	^=RUALA
⏎ between	VWCO4?U
⏎ bev	DEGBQGd
⏎ bewaar	5VKD^CM
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	9<DaiC2
⏎ bezwaar	KIT<[JH
⏎ bij	jUCE4RF
⏎ bijdrage	bYFC:AD
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	b&M.@YS
⏎ biscuit	MGZ<U<T
⏎ bise	aII@=ET
⏎ bitte	^P<.G:a
⏎ blijft	dF;I=M]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	aHJ:PH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFW
⏎ boleta	Q;F6ZDP
⏎ bolletta	S8AGZD@
⏎ bond	83IaUGZ
⏎ bonifico	I>D_@;[
⏎ bonjour	BaNVE:L
⏎ bonne	<@LH/Ri
⏎ book	HW7HTg.
⏎ borrower	K>L=VFV
⏎ both	LHKb<HM
⏎ bought	Cl>6/5M
⏎ box	@URMC[K
⏎ bpay	fIMIAMG
⏎ brake	IDN?_J;
⏎ branch	C7I_XSB
⏎ brest	?iKI9N9
⏎ bring	LN3EFUV
⏎ brother	f@H?;=R
⏎ brut	?HLe@L=
⏎ bruto	=?HWAHW
⏎ brutto	aADU<<H
⏎ btw	c5D9LN4
⏎ bueno	FYID_G9
⏎ building	Cb?DRJD
⏎ bulletin	<@Fa8F]
⏎ buon	;6MPU]Q
⏎ buongiorno	=LSCaEO
⏎ bureau	?X9WKDX
⏎ burgo	?RUKXKE
⏎ bus	L;OHGAa
⏎ buse	B@ILJFb
⏎ busines	SLIH?A[
⏎ buy	9PES;XU
⏎ by	BN@TX,_
⏎ bénéficiaire	QGDa9@:
⏎ c'est	J>=?]E]
⏎ caduca	2e<P4Y7
⏎ caducidad	8hSB:E?
⏎ caja	V8MPOIS
⏎ call	GN;>G_X
⏎ calle	@@EE:Xa
⏎ cambio	MLI7k?1
⏎ can	fQIZ,7G
⏎ can't	F6:Z;7d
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
⏎ caro	;8c=RAV
⏎ carry	8a@>=]K
⏎ carta	Ba?RW>I
⏎ carte	2sC5P7>
⏎ case	;QPUW7W
⏎ cash	F'L8i;V
⏎ cassetta	;]VIVK>
⏎ cb	2;E?jAI
⏎ ce	?KLVSQO
⏎ cedolino	?EHfGI7
⏎ certificado	9MYAYCW
⏎ certificat	ObG>2MB
⏎ certificate	+^;6NPW
⏎ certificato	@dEIFJ>
⏎ cette	@^I[XB1
⏎ chang	GI^=MAT
⏎ change	X9M4X>S
⏎ charg	C3F_O?V
⏎ charge	O/>Q[CN
⏎ chassi	JdOMHN=
⏎ che	E@UBVDW
⏎ check	GW=]N9K
⏎ cheer	<=^QSSR
⏎ chequ	]AEV8@L
⏎ cheque	Z=ETN?2
⏎ cher	YML7eK*
⏎ chf	k18[?=2
⏎ chi	SMR9QMN
⏎ child	C>JGVG_
⏎ chèque	_?A>aB7
⏎ chère	<eCOOAT
⏎ ci	LWT;QD<
⏎ ciao	EON5dJ?
⏎ cita	?7DBQIg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Lh:EEKG
⏎ classe	RWFA<EY
⏎ clear	p:KD3E<
⏎ clearview	[7LEG[I
⏎ client	N>LAO>b
⏎ cliente	AFWWWW.
⏎ clos	D?H=8Lp
⏎ club	1RQ?R^O
⏎ co	DnEZ9C2
⏎ coach	a2E7a:L
⏎ cobrado	.8HDrA@
⏎ code	4+940kc
⏎ codice	MaN?Fa7
⏎ cognome	@bFR@JE
⏎ col	gTDA?A:
⏎ collect	C9?Wd4F
⏎ collecte	6?F=L=j
⏎ come	DKK>eRE
⏎ comedor	YGCA>C]
⏎ commande	V:Ho1;-
⏎ comme	P>OHXIP
⏎ commencement	;jFHEF5
⏎ communication	qHF@4JB
⏎ como	_B?JRMD
⏎ complet	;eFGa=;
⏎ compte	NNGT?C[
⏎ comunicazione	A@JNRE^
⏎ con	YUWLLF(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	I]THIK=
⏎ condition	A_RB9SM
⏎ condizioni	ZAYIOH?
⏎ conduttore	HbIIBL>
⏎ conferma	>HSaHX;
⏎ confermiamo	BaAFLBS
⏎ confirmation	A9KHWI_
⏎ conformément	F?gNLNC
⏎ congratulation	D??aW7N
⏎ congé	FXAe=I4
⏎ consegna	>5Eb0TN
⏎ conservez	@]NSPKB
⏎ consommation	dE>QCH<
⏎ consumer	dEM>KJ;
⏎ consumo	f@K=HG>
⏎ content	;V]PKG=
⏎ contract	KY[Z?99
⏎ contraente	KX[F=D;
⏎ contrassegno	AbJJDKC
⏎ contrat	?bMEV@C
⏎ contrato	XXK@8BP
⏎ contratto	UXX?7H?
⏎ contribuente	[BIWLK=
⏎ contributi	C<AP4?c
⏎ contributie	aNH;IB@
⏎ contribution	N<S:YBY
⏎ contributo	fCDCKGB
⏎ contribuyente	QHGQ[F9
⏎ controllo	_cC>2@:
⏎ contrôle	Zd=8:?/
⏎ copia	TQFCa:,
⏎ copie	*BN>hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIPEW
⏎ corso	Lc>8ZA1
⏎ corte	YBG<2H]
⏎ cost	YTGIY<6
⏎ cotisation	KD5aV;G
⏎ could	mV>73L-
⏎ council	C:H5bEZ
⏎ coupon	C5@BMn7
⏎ coupure	AEJHLMb
⏎ cour	M:>GO?a
⏎ couronne	ZII:QIC
⏎ course	NOG7U;X
⏎ couverture	XYBFNG<
⏎ cover	BSO3_8P
⏎ coverage	J[F8XC7
⏎ coût	LT@JA<_
⏎ credit	06ArYJ1
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBQ
⏎ crown	b@IAJKI
⏎ cuenta	SE9M^F9
⏎ cuota	b6UEO5H
⏎ current	FU_-a@J
⏎ customer	<KNMX6c
⏎ cut	>?JBW_:
⏎ código	G:SCA?e
⏎ d	7QNNX:a
⏎ da	VN;JPKC
⏎ daarna	RLeB7C:
⏎ dag	NXN>K>S
⏎ dagteken	Y@E_FB9
⏎ dal	+YFHPaO
⏎ dalle	<ND@B^T
⏎ dan	Z;aFACR
⏎ danach	D_W6E5H
⏎ dank	@VJLPK[
⏎ danke	UNK9=8_
⏎ dankend	6BI>iG?
⏎ das	JM<^]U5
⏎ dat	Q]ZF;LA
⏎ data	7LEYLSa
⏎ date	DNEMR=e
⏎ dated	2JH6YGm
⏎ datum	MNK?V;Q
⏎ days	Me>PJH:
⏎ de	LWGKI5[
⏎ deadline	H2V66YZ
⏎ debe	mD;Q7H5
⏎ debit	(<D4tBO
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
⏎ delinquent	dHJADCH
⏎ deliver	UEAI_I9
⏎ delivery	V8IVN/P
⏎ den	NY:YTI<
⏎ deposit	aR;QIE>
⏎ der	SBRJO1[
⏎ dernier	SHQ9&aS
⏎ derrama	qCE;C@-
⏎ descrizione	_DLV8JC
⏎ descuento	SIBc6BO
⏎ desde	3YB=RTU
⏎ destinatario	Q9CZ2CZ
⏎ destino	:d@<[EA
⏎ detach	fKLHANA
⏎ deux	bKL5AH[
⏎ devi	F3B=4nH
⏎ deze	T@T>?ZR
⏎ dhr	CG8eSHF
⏎ di	/+@IP7s
⏎ dic	aCCLOF=
⏎ dicembre	aUE<CBS
⏎ did	OESd8O>
⏎ die	HY6XK<[
⏎ dienst	FZIR9KZ
⏎ dienstag	X8M?B?Z
⏎ dinner	6fDU=>E
⏎ dirección	RX<K^NB
⏎ direct	S?LUXB-
⏎ disdetta	aEe?%A7
⏎ distinti	VHPC[K5
⏎ dit	Fa?GNZ=
⏎ dividend	6?Jb<G]
⏎ division	@^LIELV
⏎ dni	BeJFCJ=
⏎ do	R?J@MSV
⏎ dob	>VJIEJV
⏎ document	PB@:QC^
⏎ documento	2IFaGAX
⏎ does	a;@T<FQ
⏎ dog	Z]EB9CL
⏎ don	U:;QK@X
⏎ don't	MNN[1DS
⏎ done	IhE93FD
⏎ door	A4I:H^d
⏎ dopo	F7hFQHE
⏎ dos	XZG?AW7
⏎ dossier	LH:Na;E
⏎ dott	@STMBNU
⏎ dpto	]YB=KKA
⏎ dr	T?PQ@Ba
⏎ driver	]SESD:B
⏎ drop	YDC8S?X
⏎ du	%VE?UfP
⏎ due	^:ERC=W
⏎ duplicata	XJNBRB?
⏎ duración	BVaH=I?
⏎ durata	AZT@F_7
⏎ durée	<Z[><HL
⏎ duty	YSJAR@8
⏎ débit	I@@3eG5
⏎ début	6aQ=/>Z
⏎ décembre	IXPVQG7
⏎ déjà	PNUY=CG
⏎ délai	a>SRKH6
⏎ délivré	EbKHGH@
⏎ délivrée	=bCE[F<
⏎ départ	VTBO7BW
⏎ dépôt	MXBW8[>
⏎ día	;AAG?Eg
⏎ e	d36MA[T
⏎ each	3JOcDB[
⏎ early	7SQ;9dL
⏎ earning	4BKr;GJ
⏎ ecco	UHCT:VV
⏎ een	RZ5BKa6
⏎ eerste	MaFa,:.
⏎ efecto	BfLI8FD
⏎ effective	BmOCRE2
⏎ eft	Y=IaGH<
⏎ eftpo	0OOLoLF
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	a[M@CD1
⏎ einbauschrank	[DH9NX<
⏎ einddatum	9q<@C?1
⏎ einde	5eB:8@Y
⏎ eindsaldo	W8?9<;]
⏎ eine	FB=I9a_
⏎ einfacher	aONMCON
⏎ eingang	GARa?IU
⏎ einkommensteuer	cBGR;KC
⏎ einladung	@@HHIJc
⏎ einzahlung	nGK:6GH
⏎ el	R>RRF6a
⏎ electricity	TaNR?BI
⏎ elle	YK<:TEW
⏎ elternbeitrag	REC<^F?
⏎ emergency	jMIK0@G
⏎ emil	Qd?D>E:
⏎ emisión	R^JEUG4
⏎ emitida	i=JC:CB
⏎ empfangsschein	bIJLDMJ
⏎ empfänger	I7AZ6DW
⏎ emplacement	LZMMWN?
⏎ employee	.=?bQEa
⏎ employer	0S@E8Bo
⏎ employment	?FL^GKP
⏎ empresa	4WEDYEZ
⏎ end	I=^F;@b
⏎ ende	1AR<F?i
⏎ ending	:WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	a>MTHKU
⏎ enfant	UTQ;VD9
⏎ engineer	>NICPHZ
⏎ english	C;KIGLh
⏎ enjoy	?HAaQB[
⏎ enter	3^LEcTD
⏎ entrada	WQCB7Gb
⏎ entrega	PBIi+:>
⏎ entregado	P=C[O;K
⏎ entri	aKW=@CM
⏎ entro	b?55U:6
⏎ entrée	M[=:F>]
⏎ equipo	EbMCJD:
⏎ er	f0PA[5-
⏎ erläuterungen	TGIa@LB
⏎ es	P4LI^<N
⏎ esporre	DVJD@EY
⏎ estado	8]Q<YGO
⏎ estate	W?Wa:@A
⏎ este	>C?;bHa
⏎ estimada	Q_>RUB=
⏎ estimado	:USXPV?
⏎ estimat	=TCS?XR
⏎ estimate	H<K<;g;
⏎ estratto	W@O6IEV
⏎ et	R/MFQZU
⏎ euer	b?T<<GK
⏎ eur	_%3[C0"
⏎ euro	o(+<L,P
⏎ exam	c>TAC9K
⏎ examen	TaA=8RE
⏎ exces	<a]T3C8
⏎ exigible	c=C?LD:
⏎ exp	9b:=6]5
⏎ expect	39Gg<@Z
⏎ expedición	FaEJHG@
⏎ expediente	gGLHBGG
⏎ expir	Ek,:-d"
⏎ expiration	>eBE=b9
⏎ expire	7YT>:[:
⏎ expiry	4kGFD9J
⏎ extra	jNE61=S
⏎ extract	RNUNYM9
⏎ extracto	AVEA9Jc
⏎ extrait	GGaWEMB
⏎ factura	VT;?U?B
⏎ facture	V58-b8N
⏎ factuur	bT=.N94
⏎ factuurdatum	hBEE@E?
⏎ fahrzeug	;j=FCG7
⏎ fait	MR@6SKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A65=;
⏎ fall	S56SM=^
⏎ fam	aaGB:@9
⏎ familie	M>VH[H?
⏎ famille	9ZQ?hJ;
⏎ family	RcBCT6E
⏎ fare	>5G<b;V
⏎ father's	J9NMTM_
⏎ fattura	a49'V97
⏎ fd	@RDMDLY
⏎ fdo	Q?K<aHL
⏎ feb	h.B8BH[
⏎ febbraio	QAF>EWX
⏎ februari	a07a:26
⏎ february	Y"GKPEb
⏎ fecha	IQHWI:V
⏎ fed	CGMaJNB
⏎ fee	PFHOb/A
⏎ fees	]>O2Q;T
⏎ feliz	>UTD;[=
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
⏎ fire	a3FCC@c
⏎ firma	X<XS?BW
⏎ first	O69QTZT
⏎ fitt	9XBD@_T
⏎ five	<[J_BEB
⏎ fixed	A]F7=B[
⏎ flat	]]:NDT7
⏎ flight	:NK[:B]
⏎ fond	OFE@@F^
⏎ fondo	fRC:@DP
⏎ food	IRKRV=Q
⏎ for	;GE8fZR
⏎ forderung	fIEDAK>
⏎ forfait	PT=RRFM
⏎ form	a<?OJ6S
⏎ forma	:KW9iF:
⏎ four	bTFK=@:
⏎ fr	N0///5o
⏎ frai	bSOZ#?1
⏎ franchise	T;XTYI<
⏎ frau	L9FNNLa
⏎ free	+PF:1nK
⏎ freundliche	FSXTSH:
⏎ fri	PEGER@Z
⏎ from	2ZETK4a
⏎ fuel	@IJTiH;
⏎ full	NRA8TX=
⏎ fund	CXAX,:a
⏎ further	L3?[UEY
⏎ fällig	ZRC+Y<"
⏎ fälligkeit	iPQ+>B:
⏎ fälligkeiten	bJIGJKD
⏎ février	PRN[3BD
⏎ für	W@KSOHM
⏎ g	JOV;Q@U
⏎ g'day	5_U=KLG
⏎ gaat	I5bDVI?
⏎ galette	BCFDR?b
⏎ garage	XPC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	@gD:Z?7
⏎ garantiebewij	DgBE>D>
⏎ garantía	@]EUTE>
⏎ garanzia	AcA=VP>
⏎ garde	ZJTT@JG
⏎ garden	:=VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N;RDWTK
⏎ geb	YaLDDJ>
⏎ gebi	<hED6G>
⏎ geboren	E]B;>=T
⏎ gebühr	baCO:?3
⏎ gebührenbescheid	kFDH8KD
⏎ geen	ULa=ER;
⏎ gegen	V?DSM_8
⏎ geht	^@COKF8
⏎ geld	c8K=8DO
⏎ geldig	4wB84.:
⏎ geleverd	Z?BO^A4
⏎ geliefert	=BDaXBF
⏎ gelieve	pBJD2HB
⏎ general	aKJEBHV
⏎ gennaio	]DJJE>W
⏎ gent	OSL@MGV
⏎ geoff	aSFADGK
⏎ gerät	EdEIECB
⏎ gesamt	d>9KKQ3
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	J?VJDJX
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKE[
⏎ gift	9iEQX32
⏎ give	9aC@CI^
⏎ given	?bJHFFN
⏎ già	GYPDWI?
⏎ goed	AOBRgJ8
⏎ good	0q?M3S@
⏎ got	3;E=f[K
⏎ government	HCLFSIa
⏎ graag	aFIA:BX
⏎ grab	]@E;JUR
⏎ gracia	dHP2H<?
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDA6Q
⏎ grave	WcADDI9
⏎ grazie	YYBI56c
⏎ green	^VWJ<G@
⏎ groet	d]EFH:*
⏎ groeten	7aMGBEU
⏎ groetj	Z@N@NBU
⏎ gros	9GFa8?]
⏎ ground	h?IB?I<
⏎ grund	?;D>[Ab
⏎ grundprei	D_L>T@>
⏎ grundsteuer	XCCHWF9
⏎ gruß	[OV4UB/
⏎ grüezi	AZUFTK@
⏎ gst	iHV??I9
⏎ guarantee	CcFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIBI<
⏎ gute	?H^OJDU
⏎ guten	NNJWH@R
⏎ guthaben	--;S.2n
⏎ gutschrift	7=Gk7EB
⏎ gültig	0cG92EJ
⏎ h	a<;RS5O
⏎ ha	VM/NO:V
⏎ haben	aCLNGOJ
⏎ hai	X3fALIC
⏎ half	a6LQERD
⏎ hallo	NfBVE7=
⏎ hand	NJHb@C9
⏎ handteken	RUFBZK?
⏎ happy	B^a:[5F
⏎ hartelijke	9[VIAHG
⏎ hasta	@_9;7aC
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vd
⏎ he's	e?K=>CQ
⏎ hear	?>H:]F^
⏎ hebt	IZGWRM@
⏎ hecho	UAF>6b<
⏎ heizung	F@IRaJQ
⏎ held	@KMEKDc
⏎ hello	SR@E[,M
⏎ hemo	B[=ZRG:
⏎ henk	a@@KWM>
⏎ here	JaVW:I4
⏎ here's	?;P=S_Q
⏎ herr	kaG=*8E
⏎ herrn	[MFJYK6
⏎ herzlich	ATJFHIa
⏎ herzliche	?YPAZIA
⏎ het	U"QZ2;e
⏎ heur	NBHj>I;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	=aM=IKF
⏎ hire	~?PC'G5
⏎ ho	NNGbEJ=
⏎ hochachtungsvoll	]@TRLL>
⏎ hoi	OTNGZC:
⏎ hola	K[K8KTF
⏎ holder	Cu@a25"
⏎ holiday	HDOg:LL
⏎ home	EY<4T>Y
⏎ honorair	aFKV4J=
⏎ honorar	OEHX7GV
⏎ hoofdsom	aLLGKMB
⏎ hora	:=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HGABj
⏎ hotel	<7DW5aR
⏎ hour	=MEY]>N
⏎ hous	MGNc>LB
⏎ house	VIQXUF<
⏎ how	INV8cT=
⏎ hr	1W@]V=N
⏎ hst	cFXL>IH
⏎ huur	=M]7]>M
⏎ huurder	B^]G@H9
⏎ i'd	aKDEHID
⏎ i'll	UGI]<=L
⏎ i'm	]NLA29W
⏎ iban	c?C4M@M
⏎ ich	[52QN<Z
⏎ id	U]KUGK;
⏎ if	eKIS5?U
⏎ ihnen	^COA7JN
⏎ ihr	KWNIJ+U
⏎ ihre	C[Ha7:W
⏎ ik	@JGALEe
⏎ il	RMJQM>O
⏎ im	U_DNV@0
⏎ immatriculation	DaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	HV;K]=@
⏎ importo	NKTVUG%
⏎ imposta	aAC;RID
⏎ impuesto	d<@=KCN
⏎ impôt	M;GV/Ca
⏎ in	>EM]L>]
⏎ incasso	Z>U<@E^
⏎ información	H<N@KD^
⏎ information	Z;MGEK]
⏎ ingang	?j<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	T>F^1EM
⏎ inh	PY^I@HF
⏎ inhaber	Bh?GC@<
⏎ inicio	[ZO?4=C
⏎ inizio	IRB>2YX
⏎ inkomstenbelast	KAI^=FB
⏎ inscription	WI>@OBY
⏎ inspect	ESD?BDV
⏎ install	@cCG7TR
⏎ instalment	vP@(4>H
⏎ instruction	5[M8GGV
⏎ instrument	?XG>:Da
⏎ insur	7oSF,@F
⏎ insurance	b3GNNE>
⏎ int	bGIE=JD
⏎ interes	BPKB>Hb
⏎ interest	]:LQ"9d
⏎ intervention	YMHHYE=
⏎ intestatario	OVJEXD=
⏎ intérêt	=VM5C?e
⏎ inv	R@F0h>8
⏎ invoice	WLC8PSO
⏎ irpef	:AHPDE]
⏎ irpf	?@IW>FV
⏎ is	W0YX>SM
⏎ iscritto	9PV;AA_
⏎ issue	bIYX5E+
⏎ it	IDKhEHN
⏎ it'll	AaJd;A8
⏎ it's	K@;HIbY
⏎ item	@IPa>6Z
⏎ iva	k04CAIP
⏎ j	U/PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGVJH?
⏎ jahresbetrag	QBCC]E=
⏎ jahresgebühr	ILN@aJK
⏎ jahreskarte	@gFGDJ<
⏎ jan	d&E9;Bd
⏎ januari	VJIS>2S
⏎ je	GAT^R;L
⏎ jean	UIIYFK@
⏎ jens	NOJHaJ:
⏎ job	dVAHB4A
⏎ join	EL>Z5d?
⏎ jour	<@R>^Ga
⏎ july	cHBM/FO
⏎ june	I/RRYVH
⏎ juror	:BKTFEd
⏎ just	[V59MHK
⏎ k	SQ6TYEJ
⏎ kan	a?DAMJX
⏎ kantoor	PRHYTK>
⏎ kassenzeichen	m@AA=D9
⏎ kaufdatum	?h@?:<=
⏎ kaution	aZAF3E<
⏎ kd	YBPa:FC
⏎ keep	8SESLOY
⏎ keine	8a9[6AE
⏎ kennzeichen	jP@<,CN
⏎ kenteken	AhB;N<H
⏎ key	KPHVVE?
⏎ keys	BXH>[?S
⏎ kg	XXBY696
⏎ kind	RO<1X>T
⏎ kindly	j2BOHAK
⏎ kit	L=D[VGH
⏎ klant	TKCDM:U
⏎ kleine	OPRLYL<
⏎ km	CVJ>e<;
⏎ konto	OH:Z.?a
⏎ kontoauszug	:OH>:Ff
⏎ kopie	QGJ@XKB
⏎ kosten	ZJ=a0AP
⏎ kr	a9G>XJ6
⏎ kunde	cZ@LHB,
⏎ kundennummer	QNG<]GF
⏎ kündbar	?0sE<?>
⏎ kündigung	9;aEQ@N
⏎ kündigungsfrist	@SPIRJQ
⏎ kč	j13W"4%
⏎ l	LG?<TBa
⏎ l'abbonamento	;[SMULC
⏎ l'assemblea	GFYG]M?
⏎ l'importo	4GFl>KB
⏎ l'équipe	HR[SA;M
⏎ la	IWWHT?J
⏎ laatste	BS_KAW-
⏎ labor	BEK?UBa
⏎ labour	W@J=aB=
⏎ landlord	>e:J_F?
⏎ las	A*SFW@c
⏎ last	MSD;FUW
⏎ late	V1C1TGX
⏎ laufzeit	2bYA3T0
⏎ lave	UQCHZE@
⏎ lavoro	hAGB8IV
⏎ le	CYNm;8K
⏎ leak	BFKIfMA
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	kC2Q/7J
⏎ left	TZ=Aa:/
⏎ leider	QFUG8M]
⏎ lesgeld	]RI9SD=
⏎ less	ZHFF[:,
⏎ lesson	WAS>aB0
⏎ let	DQ?5YWQ
⏎ letter	aB<98De
⏎ lettura	Z;BC:Ce
⏎ letzte	]_/@BHO
⏎ letzter	GQ]2/[H
⏎ lever	8<E_8aE
⏎ levy	lCBATB5
⏎ licence	ScK:P62
⏎ licencia	CfWD5I:
⏎ license	P^MMIL?
⏎ lid	NZKX:A;
⏎ lidnummer	IZVA7V=
⏎ liebe	LNPRQ:N
⏎ lieber	7a8dT;:
⏎ lief	>QURAEX
⏎ lieferschein	ICHN?G_
⏎ lieferung	S>Ba9EL
⏎ lien	bFLI=JW
⏎ lieve	H:RHOI]
⏎ liever	U[ZE6H9
⏎ lift	T/:7[9Z
⏎ ligne	V??QPFS
⏎ limit	FUGFCa;
⏎ limpieza	c@BFDGU
⏎ line	TEE<O>[
⏎ linea	fL?;.AS
⏎ liquidación	j=EO5T8
⏎ livré	]TGS:=G
⏎ lo	+=UjMCR
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNFII=
⏎ logement	R]K>RI7
⏎ lohnsteuer	3=Ea=BV
⏎ loonheff	;=F_=FQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA7F8
⏎ lordo	;GJgCG;
⏎ lost	YYSR8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VX?1SU=
⏎ lugano	]RLH?MB
⏎ lugar	a=FE?KX
⏎ lunch	F@KMOGa
⏎ luz	GSSRYI=
⏎ läuft	>_MDXC5
⏎ línea	R4G<]E<
⏎ líquido	:8Fk0@J
⏎ m	PF;[:LY
⏎ ma	@4GA;Ml
⏎ maak	qEED6JG
⏎ maart	a=SMM?<
⏎ mahngebühr	iKCM<NE
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	cIKMAMG
⏎ mail	TS=a?IE
⏎ main	V<HIESZ
⏎ maintenance	d@J>6IV
⏎ make	aMME>KV
⏎ malgré	nC@K@NA
⏎ manager	9LFSSKa
⏎ mano	h>CETD?
⏎ mantenimiento	=UQJYKD
⏎ many	U@NCTAO
⏎ mar	E7GJEFj
⏎ march	O@>a2SO
⏎ marcu	Z<HMF@_
⏎ margaret	hW75J<7
⏎ mars	D?Eg0<@
⏎ marzo	J8=X9Rf
⏎ material	?SKLNaU
⏎ math	=?G=>Ug
⏎ matricola	NaHB8BI
⏎ matricule	UHNFWM>
⏎ matrícula	Pe<<FS3
⏎ maturity	5bKZ;DG
⏎ may	W-8S]5Z
⏎ me	i;?<9>S
⏎ mededel	g:AB4DZ
⏎ medical	SWI:PIJ
⏎ medicare	KFKa<LW
⏎ mei	GVCa:AL
⏎ member	MMJ_9BS
⏎ membership	s[J;"8,
⏎ mensa	d:GGFJK
⏎ mensualité	][<LABB
⏎ menu	eQSBA=@
⏎ merci	R9>SaS8
⏎ met	7CVHS]V
⏎ meter	eNEQA>L
⏎ meterstand	IH=:PB]
⏎ method	4EHJjKZ
⏎ mevr	L5ETQVW
⏎ mevrouw	<@E]WRS
⏎ mi	GKQ7E<d
⏎ miete	MYQ:5@N
⏎ mieter	8_TPMDD
⏎ mietvertrag	M^>S7F7
⏎ mietzeit	SWRLEK=
⏎ mileage	NWJW<KR
⏎ mini	=:SIZLX
⏎ minimum	jSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	OFL6_<P
⏎ mit	E]I@WEL
⏎ mitgli	X]UA?C<
⏎ mittwoch	G=D?DGf
⏎ mme	CX9QgK5
⏎ mobile	>@G=9Gn
⏎ mode	8@L8wF0
⏎ model	EVFD7YK
⏎ moin	S9YFYJ9
⏎ mon	V:H>F<a
⏎ money	]?GLM<K
⏎ monitor	d[DF7E<
⏎ montage	M9?7WRT
⏎ montant	K8?bN6S
⏎ month	XXML4RJ
⏎ monthly	NRZN01]
⏎ monto	Q:<5_GQ
⏎ monture	I;AQ]C?
⏎ more	YESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Ub=A88+
⏎ mother's	P:NJJaR
⏎ motivo	.FOYZDb
⏎ motor	:q@@4[.
⏎ move	2LQT4Mc
⏎ moving	a?[NIN?
⏎ mr	FS9TGJ[
⏎ mrs	cPJOG<E
⏎ ms	>MH=W;e
⏎ must	KcE?<V3
⏎ mutuelle	cDI=IJ@
⏎ mwst	v?:=7=P
⏎ my	Y.>89<o
⏎ ménage	dGJEBHC
⏎ möchten	9^YHEM:
⏎ n	7k<?SKD
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	n?>BHB:
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	MnNNNN1
⏎ nd	o;F?G>C
⏎ ne	0SGEgXQ
⏎ net	P*<yB70
⏎ neto	I@Gk0<8
⏎ netto	E*8t#3I
⏎ neu	>MYEE^<
⏎ neue	?4SFTUW
⏎ neuer	EJGKQ=a
⏎ new	T.QGGWZ
⏎ next	CVPRJ:P
⏎ ni	DJNaHM>
⏎ nicht	8aUUGR=
⏎ niet	GQECb:K
⏎ nieuw	VANC6Ea
⏎ nieuwe	JVUE8AX
⏎ nieuwjaarsborrel	>>SAE>c
⏎ nieuwsbrief	?TVMIJR
⏎ night	W9CL5^S
⏎ no	"U-TdSb
⏎ noch	BJQ;e<L
⏎ nog	VZA.X;7
⏎ nom	8gHGCP:
⏎ nombre	=S@;?Bd
⏎ nome	NW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	8[SUWSA
⏎ nonostante	cJIIENI
⏎ normal	J;EM;V]
⏎ nos	LGIaL>O
⏎ not	OWMU"f1
⏎ nota	BLBaU;E
⏎ note	X,NLRPB
⏎ noth	"5=2|Ig
⏎ notice	XBSCK9a
⏎ notificato	j@JF<GB
⏎ notre	RQRBUF:
⏎ nous	LBKLS4]
⏎ nov	E3AHIQf
⏎ november	a8AR@@S
⏎ novembre	VFSATJ@
⏎ now	N^G<WC5
⏎ nr	JcIP;HA
⏎ nu	DO=I=aa
⏎ nueva	Q<UAaEM
⏎ nuevo	C=IaB[Q
⏎ nulla	:DGBlI9
⏎ number	ZaFV3CD
⏎ nummer	5eC@PFA
⏎ numéro	GAKHNMb
⏎ nuovo	M>XICIa
⏎ nur	16@:Uq1
⏎ nº	5dB:GG[
⏎ nächste	DaQD<1N
⏎ nächster	aAUD?EL
⏎ née	Y[I?CHM
⏎ o	NaN83;W
⏎ objection	aJNKJOE
⏎ objekt	T<<?ZIO
⏎ objet	MaR<A=Z
⏎ oct	<IJT[HP
⏎ october	]:C59Jb
⏎ of	XaFIF3C
⏎ off	9WR>I6a
⏎ offen	nDC@AH4
⏎ offence	d=GOGHJ
⏎ offener	FVND]K9
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	E?OHaL[
⏎ offre	E==FFl>
⏎ oggetto	SUFRRR<
⏎ ohne	YNh@/>9
⏎ old	PG;SK=Z
⏎ omschrijv	DOQU_I:
⏎ on	mJ==EHI
⏎ onderwerp	ROWJPL<
⏎ one	OPW(FbA
⏎ online	aF@HT>R
⏎ only	a<C:9a:
⏎ ons	L=QG[JK
⏎ ontvangen	)9>-|?8
⏎ onze	O=UIPIW
⏎ open	0GUC9Vq
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	EGJXO@Q
⏎ opzeggen	8IiH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F2Q=6@i
⏎ orchard	GDLG>aV
⏎ order	0G;vCa1
⏎ ordinary	ACLaCTQ
⏎ ordine	H6Kl1?1
⏎ ore	=9H_XCQ
⏎ original	[JOEWB6
⏎ otherwise	_EXJHE>
⏎ our	W2ABFhV
⏎ out	L4>6V;a
⏎ outstand	E=E]^C3
⏎ over	b?>H?a7
⏎ overdue	]EN?YI/
⏎ overtime	<AFOBH_
⏎ owing	?BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	Q8VUN>W
⏎ paar	?9:lIC5
⏎ pacht	Z<:?Y@=
⏎ paciente	a5A7ODX
⏎ pack	ROGX<@R
⏎ paga	0;EXmS2
⏎ pagabile	o>@=/C:
⏎ pagada	6;YEkLA
⏎ pagado	:LAXg:+
⏎ pagamento	MECQ]68
⏎ pagar	aJJ=RD>
⏎ pagato	.NBViA6
⏎ page	<ID>@Ed
⏎ pago	U:PF]>2
⏎ pague	gFEC4QA
⏎ paid	)ORXtA5
⏎ paiement	a@LPDR8
⏎ pakbon	A;Gj5B6
⏎ paper	Z1W9Q=V
⏎ papier	F;?;;:k
⏎ par	VaHZ:D8
⏎ para	T8cN9U?
⏎ parent	O9JATC_
⏎ parish	M>FGE[T
⏎ park	CDC1[Mc
⏎ part	QV=CG0V
⏎ parzelle	Mf<43=C
⏎ pas	QV^8+8S
⏎ pass	>fEAB>D
⏎ passage	^HICU=A
⏎ passenger	U2H<A=c
⏎ passport	TPH?LDV
⏎ passt	T9]S=;O
⏎ passé	UXD85YQ
⏎ past	U;T>:Fa
⏎ pasti	e=FEPE<
⏎ patient	LK>8^CX
⏎ patiënt	S<>G[CH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~1?R";M
⏎ payable	W09gB/2
⏎ paye	@@Ji@I8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	_4>c@N=
⏎ payroll	P>IJZJP
⏎ payé	BNE5q<5
⏎ paziente	ANC>c@R
⏎ pedido	H7Do-B,
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:YH@
⏎ pensioenpremie	>?IVAIV
⏎ pension	1BHc8FR
⏎ pensioner	U?Ia;=K
⏎ pensión	C6AZB=b
⏎ period	4jMM3RY
⏎ periode	a4QOE?;
⏎ periodo	Y6HKSES
⏎ permesso	DfJHGJ<
⏎ permit	Vm?O5>)
⏎ personal	NaAJRC@
⏎ período	XBIY<JN
⏎ petit	FN_EYG9
⏎ phone	SSSA=JV
⏎ photo	aaQ>5>K
⏎ piano	YWD;XD<
⏎ pick	:=AbYNR
⏎ pin	3YF:n88
⏎ pitch	S_UDBH<
⏎ pièc	DfJHFG@
⏎ plac	]>IAUW8
⏎ placa	]XB?IE9
⏎ plan	RMWKP8E
⏎ plann	?PTDFB]
⏎ plaque	X[CT9D4
⏎ plate	TaD?A9G
⏎ plazo	R=R7a?@
⏎ please	MIAEN:a
⏎ plot	EgA8Y:@
⏎ plus	<<XQCSU
⏎ poi	6WC:>]Y
⏎ poli	:QX?SAX
⏎ policy	QhBMC@B
⏎ policyholder	K[9BIEP
⏎ polisblad	DaCJDII
⏎ polizia	PUEG:HW
⏎ polizza	LeJB7H>
⏎ pool	R@DCa=T
⏎ pop	W9Fa?9]
⏎ portare	;;?GBKi
⏎ porto	O=EC=Ga
⏎ pose	B>C>ScR
⏎ position	K@GSKNc
⏎ post	.WW;H>b
⏎ posto	8_KA;]=
⏎ pour	T=]9FUL
⏎ practical	?PEEGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=VJBBX
⏎ preaviso	FEcHEH?
⏎ preavviso	H6ZF=Ka
⏎ precio	NHZD5TR
⏎ prei	?aG7F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	T@^B<BP
⏎ premio	MdN?E;0
⏎ premis	DcIABHK
⏎ premium	X_--NA@
⏎ prepar	BCJD?aa
⏎ present	SDY=6ST
⏎ prestazione	iBFP5G@
⏎ presupuesto	=;@;GlD
⏎ preventivo	D5;40r3
⏎ previou	f;GNJJJ
⏎ prezzo	OIb>8QK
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
⏎ prlv	EFLB8Md
⏎ process	QVLa=H7
⏎ prochain	<SHBT=Y
⏎ prochaine	h9O97?V
⏎ product	/ZY;aG/
⏎ promemoria	7FUF?Cf
⏎ promoción	@;DFEg>
⏎ proprietor	AbIJCLH
⏎ prospetto	TAGD:UX
⏎ prossima	NQWCM=P
⏎ prossimo	:ATaJFM
⏎ prot	USQH=NP
⏎ protection	8bOC;X8
⏎ provider	@@NR?Mb
⏎ provision	g@EJ5HC
⏎ prämie	BiM8-DN
⏎ préavi	CVUKCL@
⏎ prélèvement	b/KSB>Z
⏎ prêt	LR@<]?F
⏎ prórroga	W>aH=F?
⏎ próxima	iUD<@?D
⏎ próximo	?7^j+AI
⏎ ps	UBa_7J0
⏎ puede	Q[QU9H5
⏎ pulizia	rAB=2G>
⏎ pupil	bCHBDFO
⏎ purchas	KgEAS?0
⏎ put	MaG<L=O
⏎ può	dH;W7DC
⏎ páguese	kHKC8G@
⏎ période	SSSa7E;
⏎ póliza	SeW@=>/
⏎ qty	Y>FT,:[
⏎ quarter	n:E<5DH
⏎ quarterly	H@ZaVH4
⏎ que	VQLUTE6
⏎ queda	JEG=aBA
⏎ queri	g<DCXG1
⏎ querido	9NQFCG_
⏎ question	JZ<ZTGA
⏎ quittung	1BH:kHB
⏎ quota	KJF7Z;W
⏎ quotation	*>E85{2
⏎ quote	.B>9NmW
⏎ r	[@6_L;D
⏎ raccomandata	hJFKDNJ
⏎ rappel	[?OVLG4
⏎ rata	a/AMOL@
⏎ rate	_[[PE6+
⏎ ray	ZQCd/:/
⏎ rd	M@J@UD[
⏎ re	OXZFVG<
⏎ read	SHA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@LNDW
⏎ recargo	kGHF:KC
⏎ receipt	6(BD~2,
⏎ receiv	G8GJk=7
⏎ rechnung	h;;JQ9&
⏎ rechnungsbetrag	^CG=QA;
⏎ rechnungsdatum	W:>9ZB?
⏎ rechtsbehelfsbelehrung	XDEE[M?
⏎ reciba	FJPUaM<
⏎ recibimo	6SG@XLW
⏎ recibo	<1>UaAa
⏎ reconduction	A<kMDKB
⏎ record	?GLb>ES
⏎ recuerde	M=YJWLG
⏎ redevance	[TZG;LD
⏎ ref	<EOQUQ[
⏎ reference	URCKXX3
⏎ referencia	NIFY>NY
⏎ refund	*AEv>>;
⏎ refuse	eLNGBM>
⏎ reg	PW?_>?5
⏎ regard	HZMaY@/
⏎ regd	P_NMPM=
⏎ register	,Z:RLGa
⏎ registration	UjAB1:@
⏎ rego	aDGFVB?
⏎ regular	@@YfHM@
⏎ reken	e<?AH==
⏎ relevé	?7;H^;_
⏎ remain	PVE0YB:
⏎ remboursement	RBGa6G<
⏎ remi	BIN_YC:
⏎ reminder	UOHEUJ:
⏎ renew	UgUC67"
⏎ renewal	R_H7D:F
⏎ renouvellement	GTQI@:R
⏎ renovación	4Di@BCE
⏎ renseignement	@JVZYNE
⏎ rent	aKAGG8O
⏎ rental	]C^FAO?
⏎ rente	8Y>X6:W
⏎ repa	a8C7WS<
⏎ repair	W:QC8Ra
⏎ replace	R:HCR_3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hO
⏎ report	A*?4P1m
⏎ reprise	V@QARET
⏎ reserve	QFIGS_>
⏎ resident	DiX=O8@
⏎ respect	LSKYNK>
⏎ responsabilité	UR@G?ZA
⏎ rest	[6>F22^
⏎ resta	[YB9LB?
⏎ restbetrag	_>C6W<;
⏎ reste	U/:%j=3
⏎ restzahlung	P:J8XE@
⏎ result	DJBJ:Nd
⏎ resultado	PWFT=AK
⏎ resumen	RTB:7I]
⏎ retour	)7BgN7_
⏎ retrait	]DI?KEV
⏎ retta	n:<:I<9
⏎ return	BG7KKHh
⏎ review	:KIFCHa
⏎ reçu	9ON@n>0
⏎ ricevuta	<5B.m@P
⏎ rien	?aWBRF=
⏎ rilasciato	<e@>?AM
⏎ rimborso	:HTe>KG
⏎ rinnovo	;IfI8FA
⏎ road	:6I<]Dc
⏎ roam	:<YJlGC
⏎ rogamo	hFC9ABC
⏎ rol	KDH_=DC
⏎ roll	a7a?5PG
⏎ roof	LKUE=@]
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	T@E8A_X
⏎ rs	aFMPHKA
⏎ rue	CS?M=[Z
⏎ runs	8aLD;UO
⏎ rupe	>DOSNGa
⏎ règlement	J@W8bB:
⏎ réf	TTPT:BP
⏎ référence	SFIH=La
⏎ réglé	X<H5UA;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCB@R?
⏎ s	M=Ma?BZ
⏎ safe	QVLAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BBOAi
⏎ salaire	6HJ_5LX
⏎ salario	7RE]:CS
⏎ salary	;>EcBI[
⏎ saldo	B"5<Q+~
⏎ sale	83NfHb@
⏎ salle	YMD@6VZ
⏎ saludo	ZOaD6J>
⏎ salut	X4[:VAK
⏎ saluti	_;aJAJC
⏎ samen	f:=;T?:
⏎ sans	?BbY.aD
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWXQ
⏎ sauf	iICKBLG
⏎ saving	@U_GGNM
⏎ scade	=fE?a?.
⏎ scadenza	MdM,R-/
⏎ schade	<O7_TDQ
⏎ schaden	>QBe=H@
⏎ schlussrechnung	VJJW>GC
⏎ school	[2Q9_=F
⏎ schön	S=QA[?C
⏎ se	Q.^NWR>
⏎ season	>bVFS@B
⏎ seat	ZVCR-a?
⏎ second	s=B@=5K
⏎ section	?]AIbK9
⏎ security	NIa^M?5
⏎ see	=FNLXZR
⏎ seen	a[JF>L@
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
⏎ service	S^M:Q:E
⏎ servicio	OMRRQ@J
⏎ servizio	N5]H^J9
⏎ session	H_@NI=I
⏎ settle	qDH<4;;
⏎ settlement	e:JMJ?9
⏎ sewerage	dNNJDN>
⏎ señor	UGa;PDF
⏎ shar	=BIY>D]
⏎ sheila	PFML=N^
⏎ shop	>SHC@Db
⏎ should	DHaTS=P
⏎ show	>[<H)cF
⏎ sie	CMFeDIL
⏎ sig	aP=a?>C
⏎ sign	#TJMELg
⏎ signature	U2VaC;S
⏎ sin	>AEEK[a
⏎ since	N]LWE@D
⏎ sincerely	ELWE@H_
⏎ sind	@M^HCHO
⏎ single	MaKFXI0
⏎ sink	dINH@LC
⏎ sir	GjBHIF7
⏎ sister	M@H:d>I
⏎ site	BHPVG>a
⏎ six	e>CF9UV
⏎ sneek	Z8NV<Z:
⏎ snow	O?IFZEV
⏎ so	73<SX:i
⏎ socio	ZTM:HCL
⏎ soep	MFDF9Dd
⏎ soft	YIL>VH>
⏎ sold	>W>JKUT
⏎ solde	F4;EW2e
⏎ sollte	eKPB=I@
⏎ sommation	iCHKAL?
⏎ somme	r?R4<CC
⏎ son	m;K2*9;
⏎ sono	]5XERFB
⏎ sonst	C@VDCa?
⏎ sorry	=,AbK8c
⏎ sort	jBKD9DP
⏎ sostituzione	PKD>MD[
⏎ sozialversicherung	@?IbGE?
⏎ special	;=IN_^;
⏎ speed	M<WG]HD
⏎ spend	8fG@7]3
⏎ spese	xA@=HE;
⏎ spett	NIP@LTX
⏎ spring	b7DRAPD
⏎ sr	SOF]KE8
⏎ sra	F4HWOaH
⏎ st	Y6COG>Y
⏎ staat	nG@;7H>
⏎ stamp	aCHM,@a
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
⏎ stoppen	RPYKHI=
⏎ stor	SWEHZI;
⏎ storno	2YI^ZKC
⏎ stornorechnung	)KKIfL[
⏎ street	>RJJGEY
⏎ strip	G;HC7bX
⏎ strom	c@LIEKM
⏎ struggl	cDKGKG?
⏎ student	UXNLXF0
⏎ studio	_:H:SCO
⏎ su	JTKaG:F
⏎ sub	=^JFCJW
⏎ subject	K@gP;TJ
⏎ subs	bFKIRD=
⏎ subscription	kAJ)H:J
⏎ suite	Q6K]RE8
⏎ sum	BXZQV:=
⏎ summe	I:BEm3,
⏎ summer	X=BQGSM
⏎ sun	95@9W^V
⏎ sunday	QBJTVP<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bHNK=MW
⏎ swap	ABaD>EY
⏎ séjour	U@JS;FZ
⏎ t	AJNZY;L
⏎ ta	OR=A_=9
⏎ tacito	BHaLFLL
⏎ tag	=aEC?UJ
⏎ take	V_AM@HD
⏎ taken	@SN<aBS
⏎ taller	F@LGDEa
⏎ tan	DSK?<Za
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
⏎ tel	=ZNFSIO
⏎ tell	Q_NW)=M
⏎ ten	mTC95>:
⏎ tenancy	FQFTgF*
⏎ tenant	9e7USFJ
⏎ tenga	XEKVRM<
⏎ ter	4ERHgKT
⏎ term	PBU<]CG
⏎ terme	LaWBEE5
⏎ termijn	m><8<>>
⏎ termin	Q=G5[@I
⏎ termine	[ZV67=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM=GA3
⏎ test	5kB?>;B
⏎ text	49?[7]Y
⏎ th	XQU@6YF
⏎ thank	NCBT_@C
⏎ that	P3R5l<5
⏎ that's	TADbIK=
⏎ the	WEIYG@X
⏎ then	aQ8:JPI
⏎ there	9OBeV9K
⏎ there's	TR9WY@<
⏎ these	4CFVA<j
⏎ they	Cj?D,<H
⏎ third	aaEF?D>
⏎ this	,TJ5_Ud
⏎ three	]E606[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC7IYU
⏎ ticket	.E4EjXC
⏎ tiene	]@F]9CD
⏎ tier	DVPBaM;
⏎ tijdvak	ZBJX=JO
⏎ time	EZTY==J
⏎ tip	KJ[FT@O
⏎ tipo	B_B<6C^
⏎ title	>FJH>Je
⏎ titre	TXGFUE>
⏎ titulaire	<q>N7E4
⏎ titular	?eUJ;AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	HOM9d9F
⏎ top	I.><U6g
⏎ tot	SP96YOR
⏎ totaal	V2<7cR4
⏎ total	O>ANfY=
⏎ totale	O03BgV@
⏎ toute	iVJF8L;
⏎ town	4II]?<]
⏎ trabajador	BTJe@K5
⏎ trabajadora	@Z>aBF5
⏎ trade	HW@?;SY
⏎ train	TWKH>HS
⏎ trainer	FaJEGFH
⏎ transaction	FAM?RL]
⏎ transcurrido	aKJKBNI
⏎ transfer	@KNWWHU
⏎ transport	VEN?^ED
⏎ trasporto	IFC9[a9
⏎ tratta	7g>D;BO
⏎ trattenute	4DHl?E7
⏎ travaux	YBOH@G[
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	SHI@TAO
⏎ trip	XgC35=O
⏎ trop	5ECl<C@
⏎ trotz	cHGHDNJ
⏎ try	CDJEEh:
⏎ tsh	ZBJA5H_
⏎ ttc	P<KAS6]
⏎ tu	Cna)"CC
⏎ tuesday	cML??YI
⏎ tuin	[VXG7I=
⏎ tuition	c8E(W>H
⏎ tutto	N@NIV_=
⏎ tv	W@CJ8Gd
⏎ tva	f1N>8NP
⏎ tvq	eGGCHLF
⏎ two	II7;WD_
⏎ type	9l>D<U6
⏎ término	AYYH@GB
⏎ u	FK@]PNP
⏎ uit	aSBE=BW
⏎ uitbetal	5@?s7@9
⏎ uiterlijk	UBIOOD@
⏎ uiterste	l8a?9>6
⏎ uittreksel	VPWJGL<
⏎ un	<BNaHKa
⏎ und	JKXA=WO
⏎ under	B>RXW>Y
⏎ une	HVTO5JV
⏎ unidad	WWIH@FO
⏎ unit	QLIBdV*
⏎ unles	kIU63@G
⏎ unser	HZG7S>V
⏎ unsere	=8[9b[6
⏎ until	7WBOJ[K
⏎ up	J[BB;MT
⏎ usage	daKH;M@
⏎ use	JL7.I^Q
⏎ usted	TQ7OU>G
⏎ uur	U:@?Q<]
⏎ uw	ZaAW=5M
⏎ vacacion	9>UcDHQ
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	6m??5SE
⏎ valeur	KQJ=9>^
⏎ valid	&UECK^B
⏎ validity	LdMMJK;
⏎ validità	DcCI?F@
⏎ valido	EnBFF>2
⏎ valor	a<P&T8>
⏎ valuation	a:HTTE6
⏎ value	3]DX<>X
⏎ van	:Z3Na]6
⏎ vanaf	.@QFNUa
⏎ vat	bBMIO?F
⏎ vehicle	BuFFE5;
⏎ vehículo	L^G@WGD
⏎ vence	M]N9Y:2
⏎ vencimiento	Q^F+M3P
⏎ verbale	P2E<QFd
⏎ verbrauch	fA9T:G8
⏎ verbruik	YHOQEE=
⏎ verlängerung	T_LE8F<
⏎ versamento	PTI0PHX
⏎ versement	@7?Z[?U
⏎ versicherte	Kc?U3F?
⏎ versé	<HKaTI@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:GE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	?a?CZHE
⏎ vervaldag	a9S6R7?
⏎ vervaldatum	TV@2P<P
⏎ vervalt	Ya?4FA;
⏎ verwaltung	]EIG=FT
⏎ verwarnungsgeld	M=D?[DL
⏎ verzonden	OQW]B@<
⏎ vessel	H]ECaD3
⏎ vet	8[_KHKA
⏎ veuillez	TONV>JR
⏎ vi	^9MGB;V
⏎ vidange	gEKI>JA
⏎ viele	=O]D>HT
⏎ vielen	R@GOTQJ
⏎ vigencia	VaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	FHMC<Nd
⏎ virement	OBIi2C<
⏎ visa	:[G9i=<
⏎ visit	M<CVS?a
⏎ visita	NQJ==YX
⏎ visite	cGTJ;KG
⏎ void	'aBNaT8
⏎ voldaan	"=B<~<9
⏎ volgende	c+AIG0W
⏎ vom	<?DLTaK
⏎ von	F3P3n>U
⏎ voor	JDb7a58
⏎ voorschot	eCBCHBC
⏎ voorschotten	P@H]IGC
⏎ vorauszahlungen	d@E2V=<
⏎ vos	OOEN>=a
⏎ votre	K_MRI6I
⏎ voucher	JeB76BN
⏎ vous	PLOQX3K
⏎ vreni	XTOU>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC;CO
⏎ w	=MJBHG_
⏎ walk	SYLCM;O
⏎ want	9OL8Xb<
⏎ ware	@DIO;E_
⏎ warm	_?VG@JO
⏎ warranty	<]IG[DM
⏎ wartung	;i>DNK5
⏎ wartungsvertrag	G_VF=L5
⏎ was	M4IMc6P
⏎ wasser	dC>PEIL
⏎ waste	@HLC_LY
⏎ wastewater	YIJMSN<
⏎ wat	TOPMN@K
⏎ water	a3I/U?Y
⏎ watersysteemheff	XGK?SEJ
⏎ we	NJIWV8R
⏎ we'd	TI;R1Ha
⏎ we'll	&%_c]"e
⏎ we're	P=;MULV
⏎ we've	AD;aaHL
⏎ wed	X?GC?@_
⏎ wedd	_ZJS;?9
⏎ week	GC:JeKB
⏎ weekly	Y;GbEC6
⏎ wegen	87XCQGf
⏎ welcome	D@R[APa
⏎ well	B:cO[FH
⏎ wenn	MWXC=DK
⏎ wer	dY>@BIJ
⏎ wertstellung	CBDd=CC
⏎ wharf	SN[K?HH
⏎ what	@RSYY;L
⏎ what's	L:]K[LL
⏎ when	:^<_F:Q
⏎ who	HY?I@DY
⏎ why	8BUAdE[
⏎ wie	4PBRfOU
⏎ wien	ODJ:WEV
⏎ wij	JW>CWJR
⏎ wilt	gFYC=F>
⏎ winter	N+@2W_U
⏎ wir	ML,KS4b
⏎ wird	<6La]:8
⏎ with	L<ITdS<
⏎ withdrawal	[7R9I@Z
⏎ without	eN>@;IR
⏎ wo	98@>>>m
⏎ wordt	+Da[c:%
⏎ work	CITAS<b
⏎ worker	?^FX9FH
⏎ would	^NOY<H@
⏎ x	D%H]Y2W
⏎ y	59VMPdM
⏎ you	WE5KY@[
⏎ you'll	:C8lC3U
⏎ you're	aLUO::Q
⏎ you've	>c9QK@L
⏎ your	PYITH-Y
⏎ za	@6??>Ok
⏎ zaal	NCF@?Ea
⏎ zahlbar	]99PNH5
⏎ zahlen	iFEB@GC
⏎ zahlung	Q?CCWJR
⏎ zahlungsart	EFA<dK?
⏎ zahlungsfrist	[@F:RD:
⏎ zahlungsziel	f1@,T:0
⏎ zeitraum	F6:VP@^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF19Dg
⏎ zo	=LABCXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HHDJ?
⏎ zone	?aFC=ER
⏎ zu	U=BEa8G
⏎ zusammen	S:U;Ta8
⏎ zuzahlung	j>BX2@9
⏎ zwei	aXJG;JB
⏎ zwemmen	aKMG@LE
⏎ zwischen	CcGCBGJ
⏎ zzgl	:INEYbI
⏎ ¤	}N*KE9(
⏎ ª	kMG9A?5
⏎ º	J9A=aA[
⏎ à	S[H<V5H
⏎ è	cTEHAJ@
⏎ échéance	WfKDB29
⏎ édité	SVQOCI@
⏎ élève	Q]EBWF4
⏎ émise	R^H@NG?
⏎ établi	BFKKFaC
⏎ último	gF]>'CG
⏎ überweisung	;<?dL:M
⏎ übrigen	WMaI=LC
⏎ ⏎	IRODDAq`,
};
