// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05558,
  lines: `!	5C9RU~C
! !	VPQV?h"
! .	aLYRC;8
! a	=;I]:YV
! die	0:DJia5
! if	BR8AA<h
! il	I_XB9D=
! je	BARNa6T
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
%	GK:B2~B
% %	HRKIAa>
% .	FiX<2R>
% :	^<GBZE7
% a	RTFYRC7
% and	XeCH;@5
% auf	:3<G>p6
% chf	WUPZ1C5
% de	c;S@6^:
% des	<OMe>FB
% en	BOWJIa:
% fino	?ANA?Af
% gros	@PaAIMU
% is	XNM[@H8
% jusqu'au	3ES7X:i
% kort	XKXD=[=
% less	=?>DBj8
% mwst	L=V=UXO
% of	UNDY[>0
% off	)=:4=~"
% on	E9GB<iL
% p	BrT12E9
% penalty	lLNF;IE
% per	kHONH<3
% si	eMMHCLK
% skonto	hDF9I2?
% sur	V@@DGh;
% to	F;G>?a[
% until	>?C58;n
% ust	QFJ=Pa=
% ¤	RF=?AFm
% ⏎	ML8UCk;
.	OU;NWH_
. %	FHILRe>
. .	aOOAC8J
. :	C:TVJ:Z
. a	NaP9IPF
. ab	0WLNW=Z
. accru	cKLKEKH
. after	IS]W;DA
. ah	LVNKVE=
. al	UU<NE]G
. all	H0SLa]D
. alla	JaM?<F=
. alle	;4W>QE_
. allow	HKKaDHE
. als	hTAE7Y8
. am	BmGI,=F
. an	a7KGG5a
. and	HSXBJ^9
. ander	WDVGQK?
. andernfall	OLcG@K6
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
. b	aQL[1><
. bakker	dWID9JC
. balance	-_K:pE3
. because	X4O=_IW
. bedankt	YEFCR;C
. bei	WCZC<>U
. bel	@cLKHM@
. bent	KRNC4Ga
. betaal	s;>>/IC
. betaalt	fGCIJMO
. bij	^:XJ7LN
. bitte	GBR%X^R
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
. chi	_Ua>D>(
. choose	BiABA=;
. ci	BD;a.@e
. claim	B5_fCI4
. collect	6;VLdAS
. come	A9ENX,i
. comme	XUaI?>@
. complaint	CHaKYM>
. con	CSFGgL=
. could	w3>173N
. customer	XEUA7Ia
. d	YES>FAT
. da	VPPYJ?2
. daarna	DNaV@AN
. daarom	aYC=7Y?
. dal	WPRDRH=
. damit	JXK@]G5
. danach	QWWH6R@
. danke	7^PJVHK
. das	EXJKV9R
. dat	JMGCaSK
. date	Q1RWMIT
. datum	KGAEaLH
. de	<THKa?R
. december	VANZAS;
. decorso	U^HMHO@
. del	HG>YaOG
. den	I];NGRS
. dent	bAG=OL:
. der	CCDGU>g
. des	Q;<<Q[Y
. deshalb	_CPS<LE
. despué	;YU8;WN
. deze	RFFOSW>
. dezember	RMNbDK>
. di	KTOG]L7
. dial	@JD^76W
. die	:XN[eM3
. diese	=OLX1Ad
. dit	R.SSJFY
. dlamini	^:ULWJE
. do	A_K5IcD
. doe	IPcH:G@
. don't	-D^YN>a
. dopo	CUc@6GH
. dr	W5U>BBX
. du	KPJ_H9>
. due	a>LDX?9
. dès	UCaLDJ?
. dürfen	Y@CAD@V
. e	aOBN%?W
. each	QXD[BL@
. een	XKQP=ES
. ein	SaLJPR+
. eine	Ik=EDDN
. either	4RUKKGa
. el	WHIBeC>
. elle	T>UC[CG
. en	bCQ;CCU
. ends	F@FHCe8
. ensuite	KKU?T[6
. er	PR59I@k
. es	DPU*_=O
. este	<GaJXG;
. et	RJR?WCM
. eur	X8ESDEQ
. eén	LUIH@]C
. f	Kj9BGG<
. fall	9XSLWM>
. februar	FJVa@XD
. fecha	_IGW?LD
. fees	S9TE_I9
. ferreira	YI@RO=I
. fill	SC?AEDb
. fin	MSVLJL>
. fino	EJZE?LW
. first	],]RPH@
. for	OLSNHX@
. free	:/D9ZXX
. from	XWTB92a
. für	VXaJ*AH
. g	J;PZQGO
. gardez	?RLZWK>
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
. hb	aUF=DJD
. he	D8CUHX_
. her	VCI?HK^
. here's	=9VQ_Q<
. het	JKBIe<M
. hij	R?ILZNP
. his	1:YCSDc
. hoekstra	HOB_OQ=
. hoor	9^QIDK@
. hören	<Y]FEJ3
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	MQ6jB6)
. i've	8NRKa4U
. ibarlucea	=WR;IHX
. ich	a=;X@IK
. if	MY]8G?O
. ihr	H@KA^ZI
. ihre	L@^UUS1
. ik	d:H@VG7
. il	LJHaB<a
. im	RB]GH[<
. in	^0bAOFL
. interest	^GRM3>O
. iqbal	QUTKTK;
. is	h8PL=AF
. ist	YS5_GF8
. it	Lg8E=2a
. it'll	.PKaX4O
. it's	YNM4@?_
. j	[>N]JJ=
. j'ai	RB?RUIV
. jan	UDSKWD3
. je	HI7XoB+
. juni	XXR<DU:
. just	MPJB?M[
. jänner	YJQO>KN
. k	JXDV?HT
. keep	;;<+acT
. kindly	^W]?=@6
. klachten	=HWFVHX
. kosten	=MC?[I]
. kowalchuk	TR@RXI3
. kowalczyk	SM?[9CO
. l	YOKaGL:
. l'abbonamento	8MKGMH]
. la	LZG?a>J
. laat	6<QB9>g
. last	d?H8@OR
. late	MCKB?B_
. later	FKaIFDK
. le	[BMLD=Y
. leave	GKXU7:[
. ledna	I?E?bF:
. les	aFWB=FR
. let	<HRE+Mh
. lindqvist	TRE>WCH
. lo	Va6HYH/
. look	RPRa8I9
. los	J<cKNRO
. love	;NOZ@D[
. luego	IOYH>JN
. lunch	?>EEIFk
. maak	oQ>>5F:
. mahnung	mIEI5LE
. mai	GSJ4IQW
. mail	f[M;7E8
. make	k^A5@:2
. me	pB?=+>K
. med	baC6LH/
. member	d7a=EHJ
. merci	VDP)b7?
. minimum	C<]KRYI
. minut	;LNJKJf
. miss	ZRGEM=K
. moving	M5kOLLD
. mr	W=WDBI]
. mrs	];AaP<7
. mulhearne	[V<TNC3
. mwst	NUJ?[B6
. my	Hg925XF
. märz	?PTENNT
. möchten	<ZTFEI6
. n	DXE?_C?
. nach	BXOW;HS
. name	?NIKCBb
. nandakumar	UGM^7B2
. ne	U@HZHNL
. new	GU52da5
. next	@^B+p59
. nicht	PZA^BE7
. niet	=+R58g[
. no	5M(9nS]
. nobody	5YGX[@M
. non	"R9Rfaa
. nos	<AYPUK[
. not	TKpP+K4
. noth	%FY]]IK
. nous	LZ6URBS
. november	Y4E[GXF
. nr	k:D;<D;
. number	^MLQAE<
. of	X:DPLDX
. offen	WB>[@KK
. og	M:8_DH]
. ohne	bPOE:L>
. okafor	aeKICG6
. oktober	EaB;WSB
. on	Hf[C3OB
. once	FaP=XC8
. one	B2H5KkP
. only	K;Ka?UW
. onze	4BZZ]LS
. ook	][EG<NI
. op	DXO8U@N
. opzeggen	a>UF>I6
. or	ZFLG=[<
. order	Cc@:<_/
. osei	FRS_>D5
. otherwise	[,e586W
. our	VHE+ca8
. owner	>LPLXOZ
. p	UYIC9CT
. paghi	kE@B<DG
. para	K]k>,S)
. park	BHGFKCe
. pas	UI<T[BP
. passé	IPaU@>G
. pay	l-=,"j'
. payment	S<Z:>Ba
. pensez	Kg@E>HI
. per	]YVU+9.
. pero	a]6;=I@
. pick	@]AXDM=
. pls	eKA<H@=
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
. quartal	UE=PNAO
. question	=APIaIZ
. quien	S=aA7IT
. quote	ZDIA?J[
. r	hOFK98C
. rate	c=?DSB1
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
. s'il	OB@^CCO
. same	ELRU6E]
. sans	a^J1>[+
. scadenza	l8CABE>
. se	TQVS>LD
. security	>PK<Y_6
. see	2.M;lYI
. send	A1VE=ca
. september	a=PB/AT
. shall	<RGeOF;
. she	?XPBZIS
. shop	@SJBDJa
. should	UeKEIA7
. show	ZfEC5S4
. si	NaQT;ED
. siamo	<SNDHa<
. sie	B2RNa?[
. sign	@WIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	[SP;?IR
. so	d%08NI^
. son	H^JFZK<
. sonst	PIU@9CY
. sorry	G:QYT.W
. stay	GhMB<D;
. stock	R+PGHZV
. stop	T:@ABS^
. su	BS<AYF^
. t	Z@<HVXD
. ta	^V66Y;/
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	K]WLEM4
. terpstra	L>^DYJB
. text	NQ];;^:
. thank	=2DI^O]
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
. ticket	NHP@]=Q
. tiene	bULH=NC
. to	X@]%6^U
. toch	I[QNJI@
. ton	=4SAa[A
. total	O>H[@FR
. traer	WC;DU>U
. traiga	Ya:>BE:
. tranter	C?Z?Ta;
. treasurer	]UJ7V:8
. tu	MV@a<3R
. u	BI7ZYCZ
. um	O:_>EEY
. un	]RU>-SD
. una	b=?M[OE
. und	T<T;S=X
. under	WSNMNE:
. une	EZQI<WS
. unit	@dSF?A9
. unles	aB[58CT
. unser	2ENDaaB
. unsere	[HMF9Ma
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
. vat	PFG;RVU
. veit	XaTB=JC
. vencimiento	U?MIRJE
. visit	<d@@S=M
. vom	R8LBcG5
. voor	R[EYNL7
. vos	K>PXZM=
. votre	CRCGfAJ
. vous	6XT8_=Q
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
. well	5PHhM>D
. wenn	XMUI8>L
. wer	ZVa;1?<
. what	K?_DZLC
. what's	ZYITCE9
. wie	H>l@HZ8
. wij	5NJdSCO
. wil	?[XG<H=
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
. you're	@bIOI8M
. your	DX(SjDF
. zahlen	VAF99Ca
. ze	cV<IDME
. zij	PHQ@OHU
. zonder	ZLh@4G/
. zorg	XaG@OM:
. zorgt	HYP>UCB
. zu	XC@B^DK
. ¤	p.GCUT#
. à	RYd5)7H
. è	a86:4Cg
. über	[ANa>MB
. überweisen	h;C;HI:
. ⏎	^Q@UIIS
:	WOAPT>[
: %	7>O3@mR
: .	c@GB?CF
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
: au	UB>VAHX
: august	6PBE>Li
: avant	Z:HV;@R
: bank	KZK^DL>
: bis	?hP3<:R
: biscuit	MeOCRE1
: bitte	DSZH?IW
: bonifico	g?FS:G;
: c	KZA?>Ia
: c'est	BO>IQX^
: chf	RHWJWA.
: d	OXN<X@B
: dagen	XKETKU5
: dal	eQ[9,7J
: das	DVaN4DA
: date	>]ECQFR
: days	iDaVG7)
: de	]THQB6L
: dear	8VM>fH9
: dec	a5FM?9U
: december	@Y=]<SP
: dein	TUXFBI<
: del	NaKXOC:
: der	bMVI>N6
: desde	F_BF?FZ
: deux	a>_H?NG
: dhr	?LPKZHU
: die	LAc@2DZ
: domiciliación	6KIFjOC
: dr	COFV>Ca
: du	0bV<QE[
: due	-?]?kJZ
: días	F4^aJa(
: e	=]J>:FW
: el	>JX>aCO
: en	Z:XHLLO
: enero	ZV:[3B>
: er	>UYYNK4
: es	GEI>HIb
: estacionar	eHKGDLG
: eur	[@HTV1<
: euro	fP=>T29
: f	-cI<OIV
: fam	<Y<2RQa
: familie	8O^WZFI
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
: g	8lB@XP1
: garage	^TG?QI8
: gb	=dBCTE:
: gennaio	Z5^4@SZ
: giorni	R6]IAMZ
: h	DSGSK<Z
: hasta	_LUJ)V4
: het	WU@JUND
: hi	SG7O[8M
: hora	F_BD9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YEU
: if	B9fGaH8
: ihr	<Qc]:E9
: ihre	QEMD]K;
: in	[QI;FAP
: information	@[QOYN=
: it	B@UaE]E
: j	HXKMZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	P5)]XPJ
: january	WGGEL;a
: janvier	TGA@W:G
: je	VRIJ?KY
: jour	_>WMIR?
: jun	DLOJBNa
: june	@jB0DDP
: k	TKHP:CY
: keine	>]8=PEY
: km	FWHaAJ;
: ksh	XYIAZE6
: kwh	YHFEVM6
: l	^LDWBD@
: le	;aGG[?Q
: lease	NXSHEL<
: lena	JEO;>Ie
: les	F@DEcFI
: los	B=QIXLa
: m	3]B,g<V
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
: monate	:>f?9BW
: month	?L_DAEY
: mr	BEFOX2a
: mrs	SGRFaT?
: ms	aQ]=??K
: must	X_MOKM?
: mw	I_<=B^8
: n	J];UY@<
: net	kMOIANG
: niet	JYNKMH=
: nil	1OJXe@<
: no	^k+R79T
: non	aQ<UP?B
: none	01?;aRh
: not	q^@G/K6
: nous	_VE6QT=
: nov	=?MJXK]
: november	5lCHVG2
: nur	XZLJ<LG
: nuria	gYEE5G<
: obermoser	g:UX8B:
: oct	aYG9MB6
: october	?d@H6?H
: off	=aJIV<<
: on	VaW:'9K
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
: r	Y;AVO1M
: re	@3SPnF0
: rechnung	YB=BYF?
: recibo	dGBILND
: remedio	@YZCSHF
: rs	XU<ZM>5
: samstag	U8:CAYZ
: saturday	V9>?c5I
: se	?P>7SA[
: see	_UK=OE>
: september	?aG:?CY
: si	NNZG;FS
: sie	SJ9aXI<
: smt	KBEQDKa
: sparer	?QH>XC]
: su	a@>0VaI
: t	<WaOU>F
: tage	bI@Y4:M
: tan	VQJQ@MT
: ten	GHDCc>J
: th	[aIDYH1
: the	e[Q9A9C
: tischlerei	MFD:KE]
: to	V]DKH?C
: troi	O>UCNF[
: tu	VaU:5B7
: tuesday	Y<IDC;]
: two	T>AAM@]
: u	LO9YUW9
: uhr	R8?6+Ju
: unit	XTPJRH9
: uur	X<AX<GY
: uw	7NdRNEB
: votre	@V[>LWN
: vous	-OJZaCS
: we	3]cPCN?
: we'll	9KZFaK@
: with	FDIDDEa
: x	^4BJM=R
: y	@;HD=Gl
: you	=S?@RZX
: your	<dMA^M8
: ¤	SMBda-2
: à	aAP;D9X
: ⏎	ES?MO>j
;	LO]PW<E
; a	[@_MBM:
; after	SJXT;AP
; der	O@WKBOW
; despué	<SKe<E=
; el	2K[HXIQ
; es	FJeI?ME
; if	FdUVAK1
; il	aRLVAM>
; it	B;Pg;@L
; la	iOK<HI5
; le	LS:AaD;
; no	WOEC@K_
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
? geef	MCOa<IA
? if	^VUIDJ:
? la	f_:F<H?
? laat	5PZYMDB
? le	T[RE>LF
? let	6Q_ADBR
? meld	CSfLFB<
? no	1Hf:ZZJ
? reply	MFTCV@P
? ring	K[OCXD<
? send	b=GJX=<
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
? ⏎	J2I0>~F
a %	aAJD:]:
a .	EfDLV=G
a :	EJR=L5b
a bill	1@KXH_c
a bit	MEGWN?Y
a c	YN9QR8A
a call	]bT;9;1
a car	OSEaND8
a card	w888%<a
a cargo	QNT:XB<
a carico	F5I8e@N
a casa	QKH[9[=
a case	=8F>@m8
a cent	<VRIaB>
a certificate	JAKDUJc
a chara	PgEV<B.
a charge	_>eA;FD
a check	SG6j@B@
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
a domicilio	WUMZ?K;
a días	aUMJ>MI
a euro	6FTTV[:
a febbraio	IIaKDKE
a fee	AbA@<RR
a few	QPV<TMI
a final	V^ET>L6
a finger	Z0]C[D8
a first	CFGa?BQ
a fixed	U^RHCK9
a form	UNHY=JR
a fortnight	VXR5U8E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J@@bd5
a full	AWI7AR]
a further	GPl@TF*
a gap	aD;K^F8
a giorni	e@UA<D<
a glance	@X[JDIK
a good	^7ZW?;L
a grace	J<dLFMB
a h	KMTZ9FS
a head	bEB9RZ6
a ingresar	nJL:9DD
a la	aBUPHCD
a las	ZGNJ@=W
a late	UaKHMF=
a list	HCL@KMc
a little	;KCQ5aX
a look	3^>@WPI
a los	I4ANXBf
a m	DZK?WFQ
a mano	KZK@>GO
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
a pagare	gLK?DJG
a paid	9RcFYHB
a partire	?]PHCLO
a pasar	fHDI<MK
a payment	X4D=VBX
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	=@I[?GS
a photo	MHG>@@d
a place	j=734,a
a plan	TRZHAO8
a plazo	4^A=7?c
a posto	)?@GsI;
a prepayment	m;KFD>:
a presto	Ka@G<VS
a quarter	EAPJPa>
a questa	=UZY:F?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	Q:XURH@
a rate	kGL7AHC
a read	XDJA^K=
a refund	9HE,eZU
a reminder	JZB=RGT
a restrict	cKLLJND
a review	^UEC6@Q
a s	k@R?J??
a saldare	hLID=IE
a saldo	HCI?bG=
a second	ZEAN3aL
a service	>OZHDKU
a short	=OHZE@Z
a sign	]<ODD>Z
a single	8c8S^NB
a small	eW?87J?
a special	YWDPAD<
a student	VGEC<G^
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
a un	?XQTHFJ
a usted	PEaKDLF
a voce	>N_KGKP
a vroom	R@IAOWS
a wait	GYTZIK:
a warrant	kBJE9@G
a week	DF<^OIS
a year	&Qo8TP>
a zone	X?DE]D:
a ¤	<>UPJ]S
a été	S4.aWBW
a ⏎	?LDPI@d
aalst ⏎	VTIFKW<
aan	SQN]>MB
aan .	WVEE9JQ
aan :	EGRQKa?
aan bij	PLD^>I<
aan de	SFH(UCZ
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
aankomst	@@ACXDd
aankondig	aFIFNJ@
aankoop	8ZE<Y[7
aanman	Q;?BcJ:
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
ab	KJJ>GTZ
ab .	AJ[H:?b
ab :	%U=5i<V
ab dem	EaRIF@U
ab erhalt	gLBHBLC
ab februar	d;@GYB5
ab uhr	;+AR1Vg
ab ¤	33V1Kn,
ab ⏎	YW3MF5C
abajo	kEJF;K@
abara	EQNW4DX
abbey	K@CTFG]
abbiamo	HA8S[?a
abbiamo ricevuto	B:8A[I^
abbonamento	7cX1MZ"
abbonamento annuale	;Z]EAC>
abbonato	V7O>V@R
abbraccio	F2V9NA^
abbuchen	hCWE3JC
abbuchen .	fDYG6KF
abbuchung	bCZ5H??
abbuchung :	NUO@UIC
abbuchung ⏎	_KOIBH>
abend	]=SZ<JD
aber	c:YCX;=
aber nicht	<eJMBLB
abernathy	^P@@QEN
abernethy	Q<^b7E@
abernethy ⏎	QB]Z?ID
abfallwirtschaft	Y=G>W@M
abgeben	YSF=2>T
abgebucht	+IT3lBU
abgebucht .	*1F7kG^
abgegeben	71>S:>i
abgeholt	ST@9R;O
abgeholt ⏎	RU@:P<Q
abgelaufen	Z7ABXHU
abgelesen	T=3;dHL
abgerechnet	g09V893
abgeschlossen	#Q^@rI6
abgeschlossen ⏎	0JSEnMJ
abgestellt	A>FGFHf
abholung	5MLaXBH
ablauf	HcL>I>?
ablauf .	9YeG?J6
ablauf :	EfBJFN=
ablauf der	S<QJ?M]
ablauf des	YR>KIFS
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;O2O8
able to	Wc;O2O8
ablesung	E:RaGFY
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RTaNIC-
abo bis	J@cNMNC
abogada	dBBLBOV
abogado	]AOJ@NY
abona	V553l?2
abonada	=]X>ZI7
abonada el	@a@EUJ>
abonado	9cFTO?M
abonado :	>[;MFI[
abonado ⏎	DUOSaJ@
abonar	a;?.S[5
abonaremo	9?Pl5E=
abonará	:GF^9=Z
abone	lEDB4JU
abone el	dJKIBNK
abonnement	7pa)D54
abonnement est	@NaKTFL
abonnement loopt	LUOLUN>
abonnement op	B7fI=HC
abonnement se	>aOJCJ?
abonnement ¤	aH@CKKG
abonnement à	HUUJTI@
abonnement ⏎	IYZG:J5
abonné	UMg:;FD
abonnée	AS]LFL?
abono	S_Ka'1P
abono en	[DLb9I>
abono joven	?m6DCB8
about	"Y@OW?m
about .	Z<JO@YT
about a	<aSW>>I
about february	3@K?d@[
about it	a>BUGBI
about march	<@ZYDXQ
about our	hFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CX<BC@_
about your	=pSPL:"
about ¤	@Y9??La
above	cWD%CXD
above .	cDTD?JP
above the	ZDC8<WV
abr	B<F?:aR
abrazo	6RP:Y7^
abrazo ⏎	;OPEbEN
abrechnung	YG5^F>=
abrechnungszeitraum	TB:YWK:
abreise	=HKCaGS
abril .	TUWMKM9
abril de	KZLK>AW
abrimo	?KFKLaQ
abroad	8a_V>T>
absagen	8<RWCJb
abschaltung	eEHF=KH
abschlag	X6C,eE7
abschlag beträgt	_D>EQMB
abschlagsplan	8GEAlIJ
abschläge	L;G]N?J
abschläge ¤	TG=UOIA
abschnitt	DFC::=g
absent	U6V9AWS
abteilung	SX=FBEP
abwasser	^LNV:ME
abzug	mDKJ->O
abzug bis	jKKE;HG
ac	[=L=DEg
acaba	:fP8S9+
acaba el	=aY:891
acacia	6OVU4ZL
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
acces	LnD:N64
acces to	XUTDVJ=
acceso	Z]ND9H:
accolta	Q<D]OI;
acconti	fBF9LJ<
acconto	W:?CYA7
acconto versato	SKM@VKC
accord	CDCC8b[
accordé	QWCa@M?
account	O1E^g>F
account .	>^B]])2
account :	H8K[WAL
account and	6?SOaaL
account are	?XU]9@E
account as	[8DaHJG
account at	CV=J9Ib
account balance	4@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaF?
account ending	K=W[NGK
account for	[NS-T;G
account goes	iCM?@L>
account holder	a9K@7Gb
account in	HFJJX]:
account is	M-7HoM;
account number	TNF."Ho
account of	C<K0[>a
account on	E2DVmJ6
account ref	eJNK>IG
account statement	@EHD=Kj
account that	Ba@^@I>
account to	n:F?8C<
account up	eEFRGK@
account we	A>>_TNU
account with	Z=M9TJL
account within	IJL[PL?
account ¤	kGJP<E/
account ⏎	R?RD:4l
accountant	YWL:HF_
accreditata	7IJfUKH
accreditato	6@Di<JI
accredito	1=Bj0BO
accru	[AIQ7EP
acct	a4:>b;,
acct ⏎	aGHLKDC
accu	T^H<N?<
accuson	BCPDcN?
accuson réception	BCPDcN?
accè	HS[ATE:
aceite	K<A=QE^
acequia	bG]G7JC
ach	<<dQ<K^
achat	V[G6MS5
achebe	RRRKV;C
achebe ⏎	V<J>XEY
acheté	<aJ@:X=
acheté le	FbHIDEG
achetée	7b<J:a6
achieng	a?F>EYG
achille	:IQF_FY
acht	LTHNaV9
acht weken	?ZLUXGI
acht wochen	URHL[L9
achter	PL<6[VF
achter de	GVHAS[6
achterberg	IhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>C^FV
achterstand	V_BI9NI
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
acquisto	a^D.5@]
acquitter	wDEA0G?
acquittée	)ZA2vA;
acre	YgF<;G9
acros	Y9G>;aQ
act .	U<IK^NI
act for	J;J=;_]
acta	@5B?WEh
acta de	=>HFWKa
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
add a	H>GS?aG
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
addition	HGM@JMc
additional	aAB9WC@
addres	-a2JI[_
addres .	<IFLaHU
addres :	TCGBLJa
adempiere	dJGJFNI
adesso	[?dC@M=
adeudo	aKJIOMA
adeyemi	EKFOdPH
adeyemi ⏎	?PKDcKN
adhérent	QOOLST6
adhésion	@QaHSL<
adicional	_?TMROA
adicional .	Z@UNUOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	b@?NME>
administración	S4L5cDK
administración :	DIDKdLO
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
adresser	I?aFEKM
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
aert	AH;Oa>M
aert ⏎	DK<4_?P
aeschlimann	aRUB9M7
af	6dO2a/J
af .	NTO*S8U
af op	;g@;W>D
af te	b7P?TD<
af van	2ZQ6ZJ<
af ⏎	7Y:>6D_
afbetalingsplan	dFDNEOJ
afdel	9NZRaJ;
affect	A97<>Cs
affect .	87D?BHo
affitto	eEN>2CH
afgegeven	DaFAKCG
afgelopen	LaOP=I=
afgeschreven	_?ICAIQ
afgeschreven .	bCFF4LT
afgesloten	[?=BLD]
afgesproken	IfGL:L7
afloop	TZTM@KF
afraid	?]a]7H3
afreken	K=GWaF4
african	ZKKS?NL
afschrijv	*;f>bAI
afschrijven	d;=<VF;
afschrijven .	_<?=XF<
afsluit	^DJFRJ;
afspraak	<ZGDaDP
after	cbJ97NF
after .	KQD<IRa
after april	KaTB;;S
after days	C6aaCJL
after december	XNIV>a1
after due	iJMD=NC
after easter	LTZJRG8
after february	Da?>?WV
after it	aSIFAME
after january	JJA7GfA
after march	__63NU<
after that	Mg[;*@M
after the	U<YLNKP
after this	YHX>MQA
after which	PaJDQI;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9a
afterward	RSM96DV
afterward .	a?:>?=d
afvalkalender	@@A>R=b
afvalstoffenheff	KCE7cF=
ag	S>EAVGZ
ag ⏎	QM;M]PJ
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
agence de	L?][EZ=
agence du	;FS7R>a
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
agenzia di	O?YDXKH
aggiornamento	?aD@>FT
agm	bBIGA9S
agm on	aP:NR@I
ago	@cUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;bFF@FQ
agre	RR6d2&T
agre .	-H@TQBf
agre to	FZIKP?U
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
ai	FFR?X>Y
ai genitori	a=PERJ>
ai sensi	TIUL>MX
aid	@b:@ZIJ
aid at	IoKKIC/
aide	=CEh6SP
aids	B_IEOV=
ailleur	@_NLLJC
ainsi	L:_LHWD
air	TRB8KLT
aircon	aXTI@K?
aire	I4M9YA^
airport	=LGIgGE
akela	dC=;Q=M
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
al banco	WVOAQG=
al betaald	cZ=O9LA
al cobro	=eT@FL8
al correo	N:eGGL=
al corriente	K8?BNEa
al de	MW>M4aT
al dicembre	?9FOSAc
al día	VC;AQJ]
al een	EAPJaMH
al febbraio	GWQ1)aO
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
al ⏎	WYGD,+b
alan	BQDW?F]
alarm	AjP-J2D
alarm monitor	IWRGHK;
alarm ⏎	ALVB=A]
alba	<XRJBIY
albacete	SSKU?X<
albert	VLDD]K>
alcun	4YG:RG^
alcuna	;ZBROMZ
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
all of	>.TXTC^
all paid	4W@^R:@
all set	E9L>@If
all staff	8^<_;CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4]KKcMB
alle	B6P5QSm
alle .	CWO8-8g
alle gute	?=J[:Fa
alle in	A>GIXF^
alle ore	DKID>Gc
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
allgemeine	@LAB[GY
allo	RK<7Q?[
allo sportello	INL<SHZ
allocataire	TSAO:FU
allocation	;MG_<JV
allora	;aNJALJ
allotment	NZ_IH8E
allotment plot	WF^GIJ:
allotment ⏎	A^OZ+BS
allow	D^=e@4J
allow until	=ALj9D?
allowance	CMOqC=%
allowance ⏎	LAK^WF9
allée	HXHaJK;
almacén	LCMKV?W
almenara	6XG?gG?
almendro	^=KG4H_
almendro ⏎	X@PJAKX
almeno	I:nJHJK
almeno giorni	HKaNFMF
almost	4p:7]?4
aloi	aSR=2DL
along	OgPW0J+
along with	MaM]9I8
alor	]ZW<7B3
alpina	MNV?;Ga
alquiler	TFT6KEW
alquiler del	gRBGAKB
alquiler ⏎	[TICMJ@
already	F7;TWS]
already paid	aSFQ5EI
als de	S:TWPK<
als gegenstandslo	VED=aGD
als je	8I[B<ZN
als tage	WCK^>OE
als u	@]gQ8A*
also	rIWNH1*
also bis	ZaQ:=>1
also nicht	IO7^YNG
alt	8<C4n?:
alta	DaGL>IT
alta ⏎	LV8[MBK
altdorf	]IPSMH=
alten	0CTB?>f
alter	DQH>RJ[
altijd	N'Z=ABa
altiplano	EBYUYL>
alto	X=AMFJ[
altogether	j;XG:D<
altri	DK^IU9H
altri dodici	F=iNLM@
altri mesi	9Y_D9A9
altrimenti	]JO9PR<
altrimenti il	SO?@QZN
altro	<G_K]BE
altro .	9;FSaKZ
altro anno	=2wI;J8
alumna	JINWX=A
alumna :	XDFAVE;
alumno	m<J9DCC
alumno :	S?HBXHR
alway	HI[VA7Y
alway .	L0aSHA[
am	=S:QNAj
am :	>gFNE8C
am and	9AR;>Ao
am auf	DBHd?KC
am aus	L_DY>E>
am b	8nI;@I1
am bei	CTRGaMC
am dienstag	99UBD[X
am donnerstag	=QTGEJY
am ein	DCB=ZH^
am in	@<XIJLd
am ist	A7V?]JW
am markt	WNW?R>E
am mühlbach	WFJJ@N[
am on	B]<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	VEY@U:I
am schalter	aBKB;FW
am see	JUP=^F8
am seine	IaFKGMA
am tag	:bYGEH9
am to	E1@G7Mp
am um	^M6N.DT
am und	aSOH>LD
am von	5-I2nGa
am ¤	OBK7aB[
am ⏎	G^:?RCT
amalgamat	W<D6a8N
ambulance	^MLCRL@
ambulatorio	a/67F<a
amend	<?dEDKZ
amende	FEUCX^8
amende forfaitaire	eHGKGI@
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
amount will	:GIWeJ:
amount you	GIO:bLK
amount ¤	E?CaV:L
amount ⏎	b2@Y?LM
amparo	1a6WZAL
amrani	U[XT6H<
amrani ⏎	ZYRI=KD
amt	bIQW(V0
amt für	NTB_8>7
amtsgericht	a@HSNEG
an .	FHZYZ9?
an account	T[;;;[=
an alle	[YK:45L
an au	D?IKaNF
an das	I<YTYG8
an dem	U4ZRJHT
an den	I4BJ[Fa
an der	RXE;M5Q
an die	JQ>ZR8P
an dies	:DGHIcQ
an email	D>aNMMS
an end	JZPLI7M
an engineer	CRWGD@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	:<=R5]d
an ihrem	<g:V<F3
an initial	eHNFGMI
an instalment	bCXEKOC
an invoice	O<F@KaK
an offence	EgNICCG
an sie	7>Mj>C;
an uns	UYCCXD8
an ⏎	M:bENT9
anbei	bEM=KFD
anche	@[bBFMG
anche per	=4hB@GN
ancien	BRFB8Ic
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
and can	X9DC?Gj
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
and i'd	@YYY=GH
and i'll	W.IfMX.
and i'm	mID>AF9
and if	Y6[A^=6
and includ	X^e08A+
and insurance	:VFECWY
and interest	f]Q56F1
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
and must	IUG[JZ4
and need	X2R6;@h
and never	kULC5I>
and night	WWLKKT:
and no	NdF2QS<
and not	T[O593S
and noth	VA>U_=M
and november	Q7GVWCT
and on	J>=aC>[
and only	H;R[YAS
and open	KAIE<Df
and other	E<WKLLd
and paid	;DKHgGK
and pay	UJK1)fD
and please	OB^ZJK;
and pm	>GTHIIb
and re	R=[F7TV
and remov	YJLHSG@
and renew	H0bMBKN
and reopen	;?YCVYa
and return	SR779X]
and roll	K9gMMNB
and runs	6eVFRK5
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
anderen	II8@aVT
andernfall	]V[=8A/
andernfall wird	OaTA>J9
andina	]DOX5IS
androhung	dKBMEOK
anfrage	I?aCBa6
angabe	ICDFKJa
angaben	B?9>RJb
angeben	dDIDLL<
angebot	"H4/,xN
angebot nr	.5C9:kZ
angebot ⏎	8AD?@g>
angekommen	MCHTaC/
angekommen .	VH6WXF7
angela	@C[KUNV
angepasst	DQEY]I:
angler	AHKB;<a
anil	UTI<SAL
animal	]dG706I
animal servic	?eJGDEC
anja	QP?YVGF
anke	aY@X%?R
ankündigung	cCFH@JW
anlage	aWJV<NE
anlagebetrag	4fW?<S7
anlas	LF[GYN=
anmeldung	>9]:T^O
ann	QJE?JAa
anna	<cIG@GB
anne	aSHL6BT
anne ⏎	XaLW<LA
anneke	?@@;X=c
anneli	ba-P@C@
anneli ⏎	O_BQS9@
anni e	IBdOJOJ
anni ⏎	HC[G?JZ
annika	IYE>A5_
annika ⏎	[YJT>DF
anniversary	S_LNJL>
anno	>:iAXQJ
anno .	I?iDTG1
anno a	OSTJ=Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LBX@Z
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
annual statement	4AF62Et
annual travel	AL9LAXY
annuale	VKg9<7+
annuel	RbS<M@3
annuelle	KGX1UOU
annuelle :	S5a7THS
annuelle ⏎	9=UG@Gd
annuity	6LMi?LJ
annulation	<:?VNR]
annuler	@RIAHaU
annuleren	W?IF.Bc
annullata	:A>@pH?
annullato	<:0ee?5
annulé	5/TadCM
annulée	G:=7bBN
annulée le	8LMIeNK
annulée ⏎	5KIGkKD
annuo	<RcDIIN
annuo ¤	<>bKUMJ
année !	?<VC?Gc
année .	J[YIQI3
année et	?NWLKMU
année ⏎	VC>VOKT
another	@an7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	WGQDaB8
another season	?aVLILB
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	eLGHGH?
anouk	VZKR<C8
anreise	GA=:U<b
anruf	<^[B?Y0
anrufen	F=ZHKKZ
ans	>[:_<QZ
ans .	<GN]YUK
ans ⏎	@XI?1Na
anschlus	]VEFD[:
anselm	BYNU^B9
ansonsten	?AcFDa=
answer	BFLJ2Ph
answer within	UP[LHL=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hK[J5E5
ante del	]HT["PH
anteil	Q3Q9^8O
anteil ¤	K@=?e?=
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
antigüedad	@BHbUJ9
antiviru	.]]D2Aa
antrag	=W>^C2T
antrag auf	Ma8Oa<+
antwerpen	Y;KA8Gc
antwort	:EQABBe
anual	iDf7>;1
anual de	[<]LBK>
anual ¤	:Z]FRG:
anual ⏎	>T]LHN>
anualidad	:FeMDMR
anula	CGTWWM?
anulada	.68TlBT
anulada .	7IFaaMC
anulado	<D<AmHC
anwesend	=ADG@Fe
any	9O><ToM
any branch	yGE>3<2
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
anzahlung	g+3VID"
anzahlung erhalten	aBD[D?9
anzahlung ¤	VE?VX6<
anzahlung ⏎	LAHBaD@
ao	@FRd<LH
aoife	MP_TOD9
août	K]NQT=:
août ¤	PHF[IE>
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
apotheke	8F=c:Z?
app .	NMUc8JB
appareil	8V^H=ER
appartement	cE7SQ;3
appeal	CE9"lMS
appeal .	MUG>IaN
appear	U,@5ZRY
appear on	_8O<aC4
appel	d@Q9PE?
appel de	kGA<KG0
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
apply again	]FC?BJV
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
aprobada	NHQAZL?
aprovechamo	G@[OYOL
aprovechamo para	G@[OYOL
aprè	][NV@G'
aprè .	@ARJ[IS
aprè la	cNQM?L@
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
arbeiten	KP:CDFc
arbeitsprei	9eO4M9J
arbeitsvertrag	?i<>AHF
arcade	@OMZNaA
arch	L@EGRKa
are	VYI=>IY
are .	JBTNP=Z
are a	CO@;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XUAH6
are coming	>8YJIGf
are due	V2CR'4f
are entitl	4XKYCKZ
are free	3XLC=@_
are given	W@BB]CH
are giving	6OEHXKW
are going	;SFIIc;
are guarante	QZWOKI@
are hereby	d8KJ?JP
are in	N1La_C?
are includ	JQGA[W9
are kept	VUODB<R
are no	8Y88a7T
are not	IF]O_4J
are now	]>]EBFI
are on	Q']6S>b
are over	FcE?X=9
are paid	ZRD;Q@L
are payable	W;QU3?O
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
around	:GIETHd
around .	VSPJ@CR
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
arrest	@>HFEbV
arriba	HaLH7UJ
arriendo	FgRA8G-
arriv	7?Hca"Q
arriv by	W8DO2C]
arriv on	,P8Pf2H
arriva	9H[eI??
arrival	D2CW/6m
arrivare	];MB6DV
arrivata	V7MQUX4
arrivato	KQ:PYHQ
arrive by	Q8Cb6?B
arrive à	;cN?<FO
arrivera	C[O]@M>
arriverà	B;G^TJX
arrivo	J;:NM<g
arrivé	E9GX[GQ
arrivée	5MHHOUZ
arrêt	O6^IFB[
arrêter	N9oM7>5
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
as a	D;NUfGG
as agre	PV=WA>K
as alway	F)baECX
as at	B;F,1Bs
as before	J%>7l9Y
as ever	A=[LHFb
as it	Q,OYO;[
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
as usual	Q1>NK?i
as we	QZSQ->R
as well	J3abJX<
as you	H9FOhLM
as you've	JBAHdG=
as ⏎	hCJ7+FU
asamblea	IBLF=Kc
asbl	^IVY3M?
ascensor	Y+M5Z>W
ascensor .	[JJI@MU
asegurado	>QcTTE9
asegurado :	F=VXZLC
aseguradora	FcBOVD6
ash	bEKD7PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDRBK<
aside	B4BSRT^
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
asked for	F-=Fd7b
asked to	OPaCcA)
asked us	TM49RBY
asked you	=CF7gJY
asking	+A]:l8S
asking for	9KA?h?N
asks	RcWM38D
asks for	U]YF;E?
asociación	b;XE7HR
asociación de	eAPH9KM
aspettiamo	E8RAHEb
assembly	?>WGaTX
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
assicurazione	WYG<MG;
assicurazioni	LYDZG=G
assicurazioni monviso	a6@DWJG
assicurazioni san	DaMZ?IC
assicurazioni ⏎	H^AF<JY
assistance	=fISC?L
assistant	JQC[?IQ
assistenza	FaTKCR7
association	H7RIhHH
association ⏎	VCQM[:@
assunta	RGGY<IN
assur	8Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMN
assuranc	ISNYKU4
assuranc ⏎	[^AG6H>
assureur	Te=BND7
assuré	=d[>RE3
assuré :	?aRCVJ?
asunto	CUSEd?"
asunto :	?VTFe?"
así	?SPY_=&
así que	?a>PfA2
at	MMFC:Tj
at %	[f8HKL-
at .	S9I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	KH;?^LT
at am	JE?36Hm
at any	dR50?QX
at december	=SX9ADb
at home	IDL:=Og
at it	VJL]>HG
at least	P=hEALQ
at maturity	UHW[=I<
at midnight	9bCND^9
at mine	3TWBAEf
at no	K;R=Si?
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
at ⏎	:/LWR@i
atelier	U^X5><C
atención a	L<VNXOW
atención al	LaNSMI5
atla	O6IU[4?
atla des	MDK3]CS
atm	:DDD?Ii
att	a5I9V>?
attach	cOINI93
attach .	k<E5GC5
attend	I53^DMa
attend .	?>I>LDd
attendance	C8G@IFj
attendiamo	gFM@:LG
attendiamo il	gFM@:LG
attendu	_6;8K>a
attention	9Ja?8dK
attest	I[C>ZC:
attestation	)j?J+:Y
attestation d'assurance	=^JH@FP
attestation de	<K@R<Fa
attestato	=k>B@E7
attestazione	6TNFiB;
attiva	WXO;CU2
attiva dal	K]UHBE@
attivazione	H;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f<C5N;H
attract a	]IJCXB:
au	HOMO4Ra
au .	c4LLNRI
au avril	TB?JYWN
au bureau	PEF?WER
au comptoir	l>UF8I>
au delà	jc;A5A3
au dos	ZQVF:FR
au décembre	M[9a0;O
au er	A7YG<X_
au février	:@K12h^
au guichet	WeIB<C/
au janvier	^BVEMN<
au lieu	5VJOLaL
au mars	B4Y8^AW
au moin	SRcKCL:
au même	==PEYJY
au plus	UIWX2HE
au tarif	DTSMWK>
au taux	W@^NDNH
au titre	@WLH^JB
au ¤	@=><8Cj
au à	=]WIELI
au ⏎	?WFLC>b
aubin	cEGFDLQ
aubry	IOFCW[>
auch	aEQ?EAT
auch .	:G?Z?La
auch im	@;iH?K>
auction	NKNX<XF
auction on	M>H[:EW
aucun	=_/7aJV
aucune	JA>ZWHQ
aucune démarche	IA<aPEU
auf	SNHk;Z+
auf .	BPR>]BP
auf das	f>M_(E0
auf dem	eKFLK8>
auf der	[VKCNK5
auf die	TXFVDK?
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	#];n/@:
auf ihre	ZQLK;Z3
auf ihrem	9=?i=Y=
auf ihren	B@@US]P
auf sie	^9S<A^:
auf unbestimmte	M9_KWKC
auf unser	nGE@>JC
auf unserem	oH;B;KH
auf ¤	DQcW=J4
auf ⏎	N:B^JGJ
aufbewahren	8_ABOA]
aufenthaltserlaubni	@o=III7
aufforderung	a@AD9J]
aufgehoben	C=E@TMc
aufhören	NUXG:HN
aufschiebende	cLLM<OJ
aufschiebende wirkung	cLLM<OJ
auftrag	PCSM8YS
auftrag ⏎	UU@9;?X
auftraggeber	WHGE<KZ
auftraggeber :	WHGE<KZ
aufzug	VMNR6>K
aug	?ZI6>8^
auguri	3HSBP^O
august	<DBBV+s
august .	.GNNX6c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	]@aK@K=
august ⏎	C?==@<r
augustu	P6V[6<U
augustu ¤	KAI^=FB
aula	N8B7CBk
aumento	H@ZVEKQ
aunt	3MSa4;_
auntie	U_I7K7E
auparavant votre	JBgOIMA
auprè	[JVINM>
auprè de	YJVJPM>
aura	>HX[Q8O
aura lieu	T?TFW;Q
aurora	=>K<E_]
aus	E[EaOK<
aus .	La8a=<N
aus :	:DIk;K@
aus dem	G1a:NBY
aus den	VZNLBN<
aus der	C>UZX?H
aus und	DJYIaM=
ausgabe	9Xe9NE9
ausgeglichen	PB98fG8
ausgeglichen .	XDE>[L<
ausgenommen	H^ECNP>
ausgestellt	4m8768J
ausgestellt :	EjDGED7
ausgestellt ⏎	GbHJIE?
ausgleich	n>C3MB4
aushang	@^:N:>X
auslagen	gLJKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDKJL=
australia	7POW?ZM
australia day	B=QFFaO
austritt	2KhBODQ
auswei	DZPQ,8M
auszahlung	"=.~"P"
auszahlung ⏎	8T>e@C;
auszug	>QR747g
auszug aus	WaTJ?M6
author	8CKbBOa
authoris	=ZRCUFP
authority	Bg>VCAO
authority of	EAGWBLb
auto	QFY=]2L
auto debit	5BLIlKE
auto loan	b=B5JEX
auto renew	LVKBT2J
auto renewal	52iB]60
auto ⏎	GZ6V=FX
autohau	Oj61J9>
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
automatico .	B[VFZL;
automatico ⏎	G?aKGHH
automatique	I7bBaF8
automatiquement	>DAZ1Ei
automatisch	IDa3XP.
automatische	=SW:b9E
automatische incasso	D2D?j=Q
automatische verlängerung	EaKJBI@
automática	+:vCLA:
automática por	>7kMIKA
automática ⏎	AFbLDJC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	)?Z<vD1
automóvil	LY@GVHH
autopay	/N4"|,U
autopay is	SCH?[C:
autopay schedul	-ELAs8>
autorización	C^A7ZMQ
autoscuola	H]HHWM>
autr	N:RH[VG
autre	^dAD7F/
autre avis	fCHKDNB
autumn	GLT]P9I
autumn term	[>?W/DP
autónomo	DW:QWHW
aux	4GMXHKh
aux frai	gCV7FFC
aux même	>7XEBKc
aux parent	?AUI^HQ
außer	<4NA<El
av	VS8M2B]
av .	fX=A.GV
av ⏎	>KMd=I@
available	VZB3]G7
avant	V@UJ'aV
avant .	>_=GaCS
avant l'échéance	V;bNIL=
avant la	J=jJ>K=
avant le	Z=TR"aU
avant son	RaIOKKH
avanti	NEjG1G5
ave	TTBIB?S
avec la	NZ9EWZ:
avec le	e_;71;P
avec les	HPM=@[S
avec nos	2X]IRJA
avec nous	@?aJaI>
avec un	VS_JCG7
avec une	=SY<VGU
avec votre	=d6Y>R3
aver	:ZXCXG?
average	;TUW3>^
avere	OQX>PFM
avesse	WE?M[OL
avez	L<RZa?C
avez choisi	PDI9aJB
avez jusqu'au	a;AN/9[
aviez	<=GZaH6
avis	a5X>,>d
avis aux	7N>EGDj
avis avant	hMMLFKC
avis d'échéance	jQQ8?H2
avis de	Z8WK<FW
avis des	gMML>OI
avis ⏎	I?BDBDa
avisa	MQMW;LT
avisando	W<bMGN@
avisando con	W<bMGN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Y+P5RKa
aviso a	ABAEBEe
aviso de	X>^BSAE
avoid	M=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	TFLVT=,
avoir n	5AJdNH<
avon	>Q4QKAf
avon bien	CU;ORJS
avril	JLZX1KV
avril et	;aEXTSN
avril ⏎	_R^:,UF
avrà	TPRHPI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G=RIEDb
avvisare	2Y_C<DP
avvisi	NR;>;<e
avviso	d@@-R;T
avviso del	]TOG;HA
avviso di	^/L;TDX
avviso ⏎	Q@BHEH_
avíseno	53jCEDR
award	"U<y@JH
award you	3?LeX@I
award ⏎	;BLdCLN
away	LF;5O[^
away .	MY3MOFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM>KJ
ayuda	DPJ_7=Q
ayuntamiento	OU:XJ@N
ayuntamiento de	OV:XK?J
az	Ve:EMB0
az .	Ld=7WD2
az sint	ZJIW>NG
azienda	a8@40=c
azienda sanitaria	TCEH@IZ
azul	J:a?YHN
azul ⏎	>CaE_L@
aïssatou	UTNR?KB
año	N;kNGBE
año !	?UJYZHC
año .	ILdRJE:
año más	EFhJDK7
año salvo	SA>JRLd
año y	SVRL@MH
año ⏎	P7_TRE5
años	>aKEMZM
años de	TQCKSX>
años ⏎	:[SDH]J
b	S^:>DA_
b .	GSH9ZHQ
b :	KIE4I6c
b b	=ZREXU7
b be	FcLILN>
b c	UeAGBG8
b f	:KI?_JY
b is	TNEYVF7
b v	=QR^HJN
b ¤	i8IV5@8
b ⏎	XQ;OG9[
baby	GNEa'C[
baby is	RCC<?<^
bacheca	;YQ@9@[
back	3M:ePO[
back !	Ia<;]N@
back :	91Q;[^X
back and	;NEKST[
back at	EXO^X;9
back by	VUUV7M?
back for	Na7N;JP
back from	<XM9aY@
back in	TOFDS6U
back into	TUFX?C@
back of	X7GU=>d
back on	D?Od<NT
back or	OQZ?GJM
back the	Ca4j23A
back to	CU7{80D
back with	SJFS@=X
back ¤	g<FJL>6
backdat	@CKi@I6
bacs	ADGe<KI
badge	6gEB_J9
badge .	DhDB>Y2
bag	)VFU][5
baggage	:@IX@Sa
bagno	FVP:3_O
bags	M=6Q+Vb
bahnhofstrasse	R7G@YCV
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
bakery	MTI[:[@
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
balance on	6GD.T;k
balance owing	gNLKEN?
balance to	aJM>ZH:
balance ¤	S4CJGDa
balance ⏎	S1D"ACo
balcony	]BII=[A
bald	J_EDWI;
balie	MXD9U=N
balie .	UaREBJ?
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
banco del	=dX@;E<
banco el	NcXC=GH
banco nos	aD9C[MC
bancomat	1AK=nFJ
bancontact	4OOLi<2
band	QI>?VMQ
bank	V:6eOOH
bank .	QQ9XV7@
bank :	OZGRS>6
bank account	.2Vme9+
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
bank ⏎	(_EM;^_
bankomat	=CK=dGR
banksia	JBIJaC<
bankverbindung	aA:@TB;
banque	PQ<;G;a
banque du	H=DA<If
baobab	^KCHR?7
bar	CMEDv88
bar .	O;JH<B]
bar bezahlt	8]LA_MA
bar erhalten	+>J4uD@
bar ⏎	;TTAd;G
barca	M]QD<A4
barcode	UAHLIb@
bari	M@Sa2=X
bari ⏎	W>Ya<D9
barn	TX;*>aF
barn ⏎	J?KB[XO
barra	UAP[?JB
barrier	CaFEX?M
barrio	?TNFYIL
barrière	E]PJGH@
base	c9ON%I[
base ⏎	T8PS;DN
based	_<X8:I^
basi	UJU@PVD
basic	3PLk"9S
basic pay	AGNM@K]
basisschool	^:<9E9^
basisschool de	^:<9E9^
basso	LTXHPL@
basta	aPY96P,
basta una	OQUH<X>
bastano	YPJC5aH
bastien	Ha?PSI;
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
bd	8LCBU?a
be	RY:ZHGQ
be .	F>IWMLU
be a	JaBN:?P
be able	Wa=@7S>
be accept	aNMHKL@
be added	QEKaCL?
be announc	U;B[EWK
be at	>8PZ:9j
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
be issu	DVQaHB8
be kept	SJM=WCW
be left	^LHQ=FH
be levi	ICKDGKa
be lodg	pC?M:A6
be look	Ph@HJJ8
be made	KG?fU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	hDL<FGE
be off	1FL?<3s
be offer	Jd@EBBK
be on	CT7OLUV
be out	4QC857k
be paid	i+@p-E&
be pick	B8XYGHc
be post	C:TdWA4
be put	bW;S%Y.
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
beach	[XK:15T
beachten	G][JDG;
beacon	<MH<PBa
beagle	Ki>H1HH
beagle mix	LbNKAI=
bean	3MW1)[]
beantragen	YYS7/6F
beantragen .	Og.C?=L
beantragen sie	DbBLHLM
beantworten	NG7KdNE
bear	XHE48]N
beat	A6X@eUB
beatriz	]aB?OE6
because	J]XaMI%
because it	[IFDRI?
because of	;NEg.[C
because the	[e=EI=0
because you	94VWgFQ
because your	Ke@^0B0
beck	S]GEXG?
becom	=bUR7X>
become	LSGI=VR
bed	MRIZ4SM
bedankt	F(D/YQa
bedankt voor	T3B9S>]
bedarf	JfEI=K:
bedarf .	Dg=JGL:
bedd	:]JDaY6
bedenktijd	VZ>IGZA
bedingungen	LGAEQEb
bedraagt	^PQQ8I<
bedrag	Z:<YZ>7
bedrag :	AbM:EJ[
bedrag af	8:X=fKL
bedrag binnen	NML]<NJ
bedrag over	ZJD_<KG
bedrag rond	RcH9@MI
bedrag staat	DFGf9LF
bedrag uiterlijk	[EEY6JC
bedrag van	YCVWHM=
bedrag voor	eCUC9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5>[d94
bedrag ⏎	T:J[TB6
bedragen	HMPL;Ha
bedroom	;9==Fea
bee	H@[GKD]
been	IW2GeRC
been .	eGHB6DQ
been a	:F>P[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	J<K1a@[
been grant	CjKY;K4
been in	a9CF_D5
been made	Y=FDQ@S
been offer	T9LF?Ae
been on	ZaQJFI;
been paid	^I?SN?A
been paying	BfJS<@A
been receiv	c=a;4a/
been renew	OI5=VCb
been select	BHNAFe?
been taken	5CI^[EX
been told	GMF>YGW
been withdrawn	;BMZcI2
beenden	]5]J=J@
beendet	?AB?jG6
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
before you	k-MAQ3P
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
begleichen sie	wFB65G4
beglichen	D]4EfD%
beglichen .	5N<?kJ7
begonnen	<8eGKHV
begun	)TSXa94
behalten	,]RNSDR
behalve	I>XKYLN
behandel	E;M?a@U
behandlung	T=>N[FH
behind	dM9?>UI
behind .	g9E?MH=
behind the	><=QL_[
behouden	?>lNAOA
bei .	TObL7GM
bei allen	aDXGEL=
bei der	=FBjRCC
bei ihrer	?JKBeLB
bei mir	R^9N9IW
bei uns	ZLKJP=L
bei zahlung	pEIE6CD
bei zahlungsverzug	eJ>NFOM
beide	7MTNfHE
beiliegendem	oF=D=JC
beiliegenden	a[EC>J<
beim	Q]QC3BU
being	UVQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	ZIO+Y>D
beitrag für	fU<FNG=
beitrag von	hDHI<KG
beitrag ¤	JWT>VE@
beitragsnummer	Z@E9ZD9
beitragsnummer ⏎	eCJ<QE:
beitragsrechnung	_??ASIA
beitragsservice	]CJ=ZF:
beiträge	VAV1TEO
bekannt	MVAVVK<
bekannt gegeben	PEEUZM@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	a@@ERL>
bekommen	LHGe*0Q
bekommen sie	6N<_C@^
bel ons	Yc;MAW5
belastingdienst	bBKS8LD
belastingen	M@N8aC9
belastingen ⏎	PCF:[C@
belastingkantoor	O@Fd/D=
belastingkantoor oost	KAI^=FB
belastung	>7R@p95
beleg	N-CDZH[
belege	Q<<MIC_
believe	R^LVCH3
believe it's	EaIMMJ<
belkacem	@a=G>IT
bell	KY?PG4[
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
beneficiary :	KLJBBKa
benefit	8H/lF-Z
benefit statement	BDKJGLb
benefit was	cFNP7M8
benefit ¤	5:En9@N
benefit ⏎	Q?DX0Ga
benhaddou	Kb@FDEB
bent	[B4>XRV
bent .	RO>R<K^
bent u	XFE>RE[
benötigen	=D]@@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lN;5;BM
berechnen .	]T@:?FR
berechnen wir	gDECBID
berechnet	TAC@KCa
berechnet .	]ADH0Gb
bereit	HE?I_ZE
bereken	aJLJALE
berg	KMKDaDG
bergen	?BaCAM]
bergsig	jI>:58O
bericht	DRY?XHF
bernasconi	_SM?LF7
bernasconi ⏎	SMQFWL=
bernd	AbYG?H9
beroep	ZEJCUK@
bert	JKE?SaH
berth	TJa,U6C
berth c	^<[@KD6
berth licence	OTaI<GJ
berth ⏎	N]FDWJ3
berücksichtigt	UCGX9FX
berücksichtigt .	UEJR>FY
bescheid	^4PeB<=
bescheid .	C=O9VEa
bescheid für	aDFRGH@
bescheid vom	KCF^RF:
bescheid über	LEGh=H8
bescheinigung	5EGM9Ei
beschikk	GBDSaH=
beschlossen	m@GH6A3
beschlossen .	fHGFAE>
beschwerden	BGHMaOK
besluit	;b=?aHK
beso	X1G;S>a
besoin	YIaQ:DA
besoin de	Y@^UBG;
besprochen	SHPY<IC
best	ES@aE=U
best wish	4UEXGF^
beste	:WGKX@[
beste bewoner	<9@@<a_
beste klant	IUWFSK=
beste lezer	S>I=_E6
beste meneer	=b:R>Ba
beste mevrouw	EYLZC@O
beste ouder	T3V?GC[
beste wensen	9UXJFLP
besteht	HLaCVH4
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
bestätigen	4K10dBZ
bestätigung	DS@EaG;
betaal	~8Y(#;0
betaal je	LHe>J@:
betaal uiterlijk	eJLBCLH
betaald	UP*kE1@
betaald .	WB5ZFAW
betaald met	/:?Zf?2
betaald op	ML>j1A4
betaald ¤	XXHY1H9
betaaldatum	P.=UR6P
betaaldatum ⏎	aEHULG8
betaalde	;QBPJ=a
betaalde termijnen	8KIcXKG
betaalt	]MC"W?W
betaalt in	lKMB5KI
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3;
betaalwijze	2GJHnKL
betaalwijze automatische	4IKKjKN
betal	a:G:ZK"
betal :	W59YaE:
betal uit	eKEMDNH
betal van	;aAC_K?
betal ⏎	gEHGAKF
betala	iCH5:AA
betalen	n%<"a>/
betalen .	W<ICYHK
betalen :	jDD2EJD
betalen ?	aJIKBKJ
betalen binnen	O@Q@SGX
betalen door	FEH7bIW
betalen in	dLNH=MN
betalen op	_HM9KJG
betalen tegen	^LI=JG?
betalen uiterlijk	KEB?aAA
betalen voor	;?C7mA?
betalen vóór	f;C8E68
betalen ¤	bHNCEAD
betalen ⏎	K?EBaEC
betalingskenmerk	aJH?QMH
beth	[SC::5a
beto	[?>>VGP
betrachten	VED=aGD
betrachten sie	VEE=]GD
betrag	V>CLf@/
betrag :	MBEUVE>
betrag am	5@SePI<
betrag bis	fGHW3J9
betrag chf	V[?EKKF
betrag dankend	PDM@ZGE
betrag eur	ZCI@MHL
betrag ist	lD@9<L?
betrag nicht	cLMMBOJ
betrag von	UBDE]E;
betrag wird	/?NLpG9
betrag zu	dKJH>MH
betrag ¤	<ED8e[A
betrag ⏎	]@EIHHP
betreff	IJP7d=?
betreff :	IJP7d=?
betreft	HEOMW;O
betreft :	ICP=[;R
betrieb	EKHV)4a
betriebskostenabrechnung	J=LaRC3
betriebskostenabrechnung ⏎	MADaTD8
betrifft	O4TR_J9
betrifft :	]9WUAL@
beträge	L??KdI<
beträge von	>GK>cJE
beträgt	_G9YZA"
beträgt ¤	SW:ZTG5
better	O]WIE3M
between	56DX"Qy
between am	9BS;>An
between and	I"UQF5m
between february	4I:?>Qe
between january	5:J=>Xe
between march	G@J[C[C
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	I<K9W;_
bevalt het	?^RDEDE
bevor	_BS@@IL
bewaar	5XFNaAI
bewaar dit	>aHQVGB
bewij	9n;:M79
bewilligung	:cN_8F1
bewohnerparkauswei	Ai<HFA:
bewoner	>P46>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	r;G)>X5
bezahlen .	eLMF?NA
bezahlt	KSGZW;:
bezahlt am	XSH6KEK
bezahlt mit	1FMbYIA
bezahlt ⏎	^[M7=GO
bezirk	@OXXDHU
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
biblioteca	@2(F;3|
biblioteca civica	O>EOII]
biblioteca municipal	8JAAADf
bibliotheek	CTE?G8d
bibliothèque	JY=?<O[
bici	VJ<IVKT
bicycle	4LASXCY
bien	SGLK[;J
bien .	g7U:2EP
bien reçu	=U9UXJH
bien vouloir	mFBG7LB
bientôt	BUW=UU>
bientôt sur	PMTJXH?
bientôt ⏎	D9RIVWU
bienvenue	L:>@=Za
big	FT:FMVM
biglietto	:@DS=@g
bij	NI<9GTj
bij .	cQO?6JL
bij de	]f9.NN7
bij een	bSEMDND
bij het	HQP>IVQ
bij laattijdige	ZIWL;NH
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
bill from	T@I?_G7
bill is	T7B-SD[
bill no	@>I;nKJ
bill number	jILG8LH
bill of	44AY_VU
bill period	[HN>KML
bill to	T0Q+TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XO7Ga
bill ⏎	B0Of+:o
biller	eJMJBMH
billet	OBAHK<a
bin	@D;>e8_
bin .	6XBXeK9
binnen	i=HO<OK
binnen acht	XFPY?MD
binnen dagen	PMM@LZL
binnen de	X>SHWLD
binnen drie	L<aRUF;
binnen eine	gGS>>GA
binnen is	fJWE5LD
binnen maanden	V@HLZMH
binnen tagen	gQP:DT5
binnen twee	JKSS;HV
binnen werkdagen	OIK]>MF
binnen zes	>>[E]MV
binnen zijn	V2U?4XY
binnen zwei	ZFWXDF;
bins	f9H:E8Z
bins will	X@JETJD
biology	ADOIIMc
birch	VEM@B^5
birchmount	XBH:[GS
bird	9+PN@mK
birth	GUIA:Gb
birth :	<TKGDG[
birth certificate	a8MHCF[
birthday	SaP33LK
bis	QSXB.WR
bis .	PMM=7V^
bis :	RhMZ/(9
bis beantragen	JSaAB=6
bis bei	Z9S=TG6
bis dahin	fIB<UFG
bis danach	@PE5?7g
bis einschließlich	SY]S4E9
bis ende	fGN?OB?
bis freitag	h1aL<E?
bis gewähren	aOOMCJN
bis im	b6YA>BS
bis längsten	iLDCBLG
bis mit	SVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI<HK
bis spätesten	MCLaCOG
bis uhr	<GQABPc
bis und	LTaLFK8
bis zeit	]?BC9La
bis zu	46??AlJ
bis zum	O@XF;]J
bis zur	WJEE?Ja
bis ⏎	7iO/JGY
biscuit	?aJ,^JJ
biscuit .	G;JIEX]
biscuit beagle	QcLJ>J<
biscuit's	HDKBi@7
bise	ZCST59M
bise ⏎	[=RBBGW
bisher	=-C_MXV
bisher ¤	;CW]NEC
bisogno	RdKE5J5
bisogno di	<k@JCM;
bist	5YVD]H7
bit	BXOTT7K
bit of	@[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	YT?,?Hg
bitte an	CbMU@M<
bitte begleichen	lGMI=LA
bitte bis	aEN"=9Z
bitte den	;hII=NG
bitte denken	_A_J=M?
bitte nicht	1;I<wEH
bitte schriftlich	B8aXIMN
bitte selbst	iLLI<NB
bitte sorgen	X@CB>Ka
bitte zahlen	X5E'=]T
bitte zum	iJL@BK9
bitte überweisen	l;=0UD1
bitten	d5>+O?T
bitten sie	lEH9@K=
bitten um	V9B8NA[
bizum	p+7RB<4
bizum ante	f>B=CBA
bj	EcC:R9;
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
bleiben	<THPC9a
bleiben sie	@ZSUPE=
bleibt	W"lL:AZ
bleibt bis	LBSB:G_
bleibt die	G=PEXJX
bles	H4F0_c6
bles you	I8K8Ya@
bless	7AE<TeP
bleue	Z=D8QCU
blick	?POM]NF
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GV7EUZO
blijven	:gE=M=K
bloccato	HZT>KZ4
block	TKI7YSL
blood	>LA7.7q
blood pressure	SVKI=KU
blood test	F;JHIKb
bloqué	X;aK<LV
blowout	>AE@Cg=
blue	ONKRL;S
blue badge	8N@<]Da
bluff	?VJF?[R
board	MD5KGV[
board has	QGIIaF7
board of	RSO5,6[
board ¤	PCIDSY8
board ⏎	:B?a6?b
boat	ZVG6US6
bocciofila	Pf9F=EI
bodega	;QaD@a7
body	^BJ9ZV@
body corporate	eCI?XC7
boek	DH:>RCf
boeken	@@@:hX;
boekhandel	?ILT]EC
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
bollettino	v)Q<;BD
bollettino allegato	r??G1GF
bollo	[JQ>KDH
bollo ¤	gHJDGHG
bologna	7XQEAGa
bolzano	KZ?Xa86
bolzano ⏎	VTBZS99
bon	H@:MOk@
bon .	??G@YZQ
bon de	PR>_"NE
bon pour	E>CICcK
bon à	FRFP<^B
bon ⏎	H>D,gN6
bond	BYDf7MF
bond matur	8^XVBE7
bonifica	eHLE@JD
bonificación	aRUF8JF
bonifico	f+Ac,7S
bonifico a	S>Da9EO
bonifico entro	VHCa*EG
bonifico ⏎	_CKX;G<
bonjour	AbIUG/N
bonjour m	P_?Y=CQ
bonjour madame	HX7RZ?N
bonjour mme	J<HB;Tb
bonjour monsieur	5S_S/C]
bonjour ⏎	3[FN]?R
bonne	I>NQ-Lg
bonne année	Q>QP9A]
bono	9g4HP<?
bonu	E2GgIUa
book	EF(8TaY
book .	_J<I99e
book :	dAJBCEH
book a	6ZIC;g:
book before	4:?DAiT
book by	(V@4?x.
book for	ZJ>UK(T
book on	ja<N1:6
book the	UT=H9[G
book with	A7UF@Pd
book ⏎	@MADS1d
booking	=cABWa8
bookkeep	aSH<OIC
booster	W-Z7DUY
boot	JR@T2Y[
booth	aMRECR:
borg	_a9S9H9
borgo	JKG[E>T
borgo ⏎	@TJ]>IQ
born	=9?^3Oi
born may	7@HFU][
born on	A;OIENh
born ⏎	FMD[7EY
borough	BQDR^>M
borough council	N@KSSKR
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
bouma	YPTY;G@
bounce	hU>B3@G
bourg	YCYM@MO
bourse	?<Gp0?7
bout	9CRdJER
bout de	K<RGWJV
bowl	K[E/MGQ
bowl club	UW><M6M
box	8Xd?A[K
box .	Pe=8N:6
box :	RKQ5d@7
box is	:NZ?bE4
box m	GW[?EH=
box office	UGXU>[=
box ⏎	U?c9NTD
boxe	0TD:[RT
boxe ⏎	HD<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	QT_</<Q
boîte à	NaUE=JA
bp	;5aCOFb
bpay	d?I<KF?
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DRB;
bramble	TZ>B8?V
branch .	O>ZFUXF
branch ⏎	Q??Na1N
brand	RCZY4FU
brandl	]Q8=EFW
brandl ⏎	^WCD?LR
brandt	bL?U+.X
brandt rawcliffe	RVWO4;S
brandt ⏎	aS9a:7;
bras	KBM^?AV
brauchen	*?aQNN]
brauchen nicht	5NSR_KC
brauchen sie	6>^P6Fc
brauchen wir	PMZG<LQ
braucht	PcFKCJD
bravo	NWO]6FJ
breach	KG<ZGLa
break	NI]JXO7
break the	E5iLMM>
breakdown	>kKVIC(
breakdown cover	EcHFUF0
breakfast	MJRGM9a
breda	_D[G=K?
bremen	@AKa;<^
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
brief	9RS?jCC
brief .	C8QKQL^
brief of	ACeOMOK
briefje	?@aI@Ga
briefkasten	I]LU?DA
bright	L=GNKEc
brightwater	B[EM<GW
brightwell	ZYV8ALD
brigid's	5]H=VBX
brindle	aLM<BLd
bring	X<:MMG^
bring a	H@GYAB_
bring glov	>RULESP
bring it	^GHVB8M
bring the	d@PK,SN
bring this	M?B</cX
bring your	^T74IOL
bring ¤	G>LACEb
bringen	MX9:LE]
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
brown bin	aVR;:>O
bruno	QZ?@WAE
brush	WGM>KSG
brut	(OPx+<8
brut ⏎	CJMaDME
bruto	%]:d*5R
brutto	O:0oA61
brutto ¤	IC;aWH;
bs	H^LA?HV
btw	_7Y>OI+
btw %	e6G<EN7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADY?CI
buchen	GHV#h.I
buchen wir	8NZ/e8R
buchhaltung	RTTW=JA
buchung	UOA9AB_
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
built	F@LMGIc
buiten	EGH?XUZ
bukit	7RHF^Ha
bulb	_@HA;[?
bulle	aG9RN@5
bulletin	MF8aF>Y
bulletin de	3@SiFGJ
bundel	7_>C^H@
bundle	7DTD^A]
buon	G1HL_ZH
buon anno	H5EMWaO
buona	HUJE@Ha
buona lettura	>NPECJ]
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
bursary	.POvT@0
bursary of	8YHfDJ=
burst	L=BV<Ed
bus	XTM#FBW
bus .	=SU=OAU
bus ⏎	PXRF>AG
buse	B18794v
busines	XHYa8S=
busines day	MCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	U^HH@FL
busta	S6:TM=U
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
bußgeldstelle	C@G?aGZ
bußgeldstelle ⏎	C@G?aGZ
bv ⏎	Ub>PCCL
bx	S;K9QKc
by	^>OZ>QP
by %	;<C^ZTF
by .	o5?^-6N
by :	]ZY9G3:
by a	8EdTMNO
by am	9=F;Oa_
by and	O6RVUQC
by apr	P@MD>Id
by april	ia9L"CG
by august	D*aeK<K
by bank	N?E^JU6
by card	</@@m2Z
by check	VLMCTL?
by cheque	S];X+BO
by close	aQET<A5
by dec	h'@e-'J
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
by law	<V=;=Ce
by mail	QfEHEJ:
by mar	MOWF9IY
by march	QL_E"Qa
by may	ag@H"G9
by midnight	^>NDDc:
by monday	jSSAEA2
by month	[?VDQLE
by noon	<M?:>aX
by notice	J>aOOMG
by nov	C>BX;ZU
by november	LdS>04O
by october	RBGT;@X
by or	qMG<.@?
by paying	o<ED>C?
by phone	aBSL5;T
by please	jIMJ>F<
by pm	RMQ7X=Q
by post	QHX87OV
by sat	nEGB?;;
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
by upi	DBHEdH=
by us	@ZRJ[CR
by visa	;@LAiF;
by wednesday	c>UDGAK
by you	n^C#B5G
by your	9;EQr>?
by ¤	QKTf7B/
by ⏎	Z:JZWI4
básico	BUHU?I[
bénéficiaire	FGCa8Y:
bénéficiaire :	P9Ic<B<
büro	c]Q>5B:
c	E[CEN;b
c .	LeMN=?J
c :	>6DUcIJ
c a	H>ZM@[W
c b	]NYL;ME
c c	=B@@jGK
c f	QZJC?KS
c goes	RII;DIV
c o	N=TDZJK
c reihe	OM9CZLP
c ¤	YGD[LE>
c ⏎	?[OY.5^
c'est	aRG.XFK
c'est le	[a>CPHA
c'est ¤	SVHEWJ@
c'è	EG[YJ>O
ca	1S2^ZNP
ca .	=JAC@[_
cabane	ICQFAaF
cabin	Y?M?>UU
cabinet	aLLAD@P
cable	BTE5[?[
cactu	aCOa6F6
cad	aRUJ=F>
cada	=BE]SL_
cada año	HF=NJNf
cada mes	8RORaB2
cada tres	@USLXOH
cadeau	6oE,QV'
caduca	7y+H.U.
caduca :	<iED@G@
caduca el	Bt266Y"
caducan	BRJaHL?
caducidad	8kQB9E;
caffè	O/I8NPb
café	5OYX9aL
caisse	@OGYTQI
caisse d'allocation	QAET6DZ
caisse de	9EHi9FF
caisse des	]URM6F6
caja	1RG^IEb
caja de	?SP_BT;
caja del	/]C?=:m
cake	DFULK=_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	CaS=MMJ
calder	7TFDEZb
caldera	4EbXZD8
calendar	KJTK@3e
calendar month	[TUAEL8
calendar year	YJPS@KL
calendario	R2PQ[FG
call	LY=62_a
call .	<JBeL=R
call for	bL=?P@H
call in	c?V>@W<
call me	:fC?@]7
call off	6gCN3=:
call on	[?M14>e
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
came in	HFB)r<4
came to	^IIKM>I
came up	:UKeDCA
camera	Z.<;@[^
cami	Q7H[a:<
camille	<^GFAJ[
camp	TLL.UFR
camp ⏎	_@IESPF
campo	o<KDAC3
can	JXKI@ST
can apply	WaHHFJ<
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
can still	AQcA0WJ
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
can't pay	WJYP=FR
can't renew	:Y;GGGZ
can't take	40dBGaV
canada	GV@Y2YI
canal	Ma,9aU@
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
cancell ⏎	*ILalH>
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1j
cancellation ⏎	OJDEaJ9
candidate	aKEDE=Q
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
cantine	]7?.UAT
cantonale	[@NDVMA
cap	]S=OE?R
caparra	a5XP153
cape	PAMOV]<
capital	=SEHQ8a
capitale	??R?WIZ
captain	QETCa;J
capucine	PCaNHMI
car	UGH9]RG
car .	>:RZ]K=
car insurance	l+DC8Oa
car park	TEL;]M=
cara	PLEU_>E
caravan	:mP@/C>
card :	baE:E>1
card and	BMPP%Kf
card as	K29DMIl
card at	F[MFYA;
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
caretaker	];GP;GS
carga	O?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	O6X=[F5
cargo	J>W:Z:V
cargo .	ZX7HXL?
cargo :	3TGEdNV
cargo a	1IaDJCW
cargo del	STX@KKA
cargo en	79]:fJA
cari	V5BDMDa
cari genitori	VERJWL>
carico	R8H.a?H
carico .	kBH;EL<
carico del	>BPDdEE
cariño	aROAEI>
carlo	b=W>3IP
carmen	9f9IJAP
carnaval	GMMB9?d
carnet	?aA>6C[
carnevale	J0X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	=DaQK<U
caro saluto	KWL[BG<
carol	3/PU&7w
carpet	H1OOSg>
carpintería	VDH;MX@
carri	AGX=P3d
carri forward	/BBPVGe
carri on	Q?YDQ7X
carri over	<EB>EHj
carriage	KZHXBT9
carrier	>WGZUJO
carrowbeg	9NA<IYb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLJK:
cars	M=DF?Qg
cart	S7G6L:b
carta	+PZaf/8
carta .	H[E?<G[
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
carver	fZOK<MC
cary	<EWZ?Ca
cas	NQRMJ@U
casa	=N>XaGO
casa .	GKVU=CT
casa de	OaCC:GU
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
cash ⏎	;EMAdJO
caso contrario	dVHF@K>
cassa	PH7GFQZ
cassa del	T?A@9@a
cassa malati	WDCWRL<
cassetta	YTb:>A3
casta	:VXa>ED
castellano	6^B[3CY
castellano ⏎	9JFa6Ia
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
causale	B9G6_C^
causale :	<<E8]Fa
caution	G?CY>Fa
cave	I:@a8VF
cavour	HHFC9W^
cazal	UVLG>TP
cb	7>R9m<C
cb ⏎	E5UDgF?
ccori	ATaF>KR
ce	MX@SKY?
ce contrat	N^KJBM>
ce courrier	M<AOPU^
ce document	P:MT:Hc
ce délai	QMOO*TV
ce jour	RMB;a<D
ce lo	FZU8+WC
ce message	X@VZ=LB
ce montant	PCEQ[J8
ce que	I;@XTWX
ce qui	9dEV>EJ
ce ⏎	hYP?0FC
ceas	Ik8W9F/
cease	BsD<9A.
cease to	7pG?CB3
ceci	BKaRRH;
cedar	[FJ[+CN
cedolino	.=Da<BU
ceip	]9?:9@_
cela	5[A=XZQ
cellar	R2Y=7Za
cello	PYbF)5J
celui	aKXFGF7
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
centro de	;U<@5Ff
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
certificat de	AVDJ>E[
certificat médical	Qf@FJM;
certificate	,^B8CEh
certificate .	H6HDVFi
certificate is	?aBH@BT
certificate no	?aJI<JT
certificate number	J7IHfGW
certificate of	/XD0-Gk
certificate ⏎	7Q:<ZEa
certification	d:IC=MS
certificato	Pc9@G?I
certificato di	:a=B?ES
certificato medico	aQ:JTI=
certify	;AI@=Bo
certify that	=/JC?Ez
ces	@FM9UE_
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H?
cesserà il	[WAB<IB
cet	W@_LDLW
cette	aXOQE>+
cette date	Laa>FB9
cette lettre	[IXL@MH
cette somme	a>?QP@B
ceux	V:hCBI5
ceux qui	S:iDDJ7
cfa	[HILXL8
ch	gQ>V6F>
chacun	NSU>[C?
chair	jE=366_
chairman	cHC;M=@
chambre	IQ?Y^C3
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
change	*<:Lf*t
change .	Y>JNS=P
change the	9X98R>c
change your	HPQPK>V
change ⏎	TNG6Z>H
changement	L=PJJEa
changer	VMRJSL?
changé	RV@]KE;
channel	fG;;R6P
chantier	YM<CI@^
chapel	H:B6SAh
chaque	O>K7YXU
chaque année	O>JLDWY
chaque mois	>NA=eYB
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
charge :	a/X;JFZ
charge for	P3Y>PDa
charge is	X6D7[EP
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
chat	ZOP6G[?
chaud	M<bHWH;
chaudière	R4I8X=]
chauffage	R7QSX>>
chauffe	]=aFDJC
che	<UYKfA:
che ci	L=YVVJ@
che ha	^DYE8JC
che il	BJYGdC5
che la	9WQPLJW
che le	:cPT8KQ
che non	W=aH>M<
che termina	@ZWSCK?
che è	XY=H=KS
check	P29nO/V
check .	ZUF7WO;
check account	;INcJNE
check at	cEL;FJR
check by	pAI>7D5
check for	B:HoB@/
check in	V2C*aCQ
check on	XFBaT>/
check or	uJJ>6<2
check out	S0IM[>S
check payable	lNOD<OC
check that	?EVaWMM
check to	oZ=55B3
check up	I4?86]d
check will	0CLq9K5
check your	QRU_2BG
check ¤	CJNZ]L=
check ⏎	0FAN[=f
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
cher parent	WG<:dF5
chez	?RGU)_W
chez nous	[YLC7F7
chf	l8IPX3(
chf .	DTVZ/EL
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
chiediamo	kEL=2G<
chiediamo di	jFH=5G<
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
chipkarte	UbBLEND
chiude	?]aI?HF
chiudo	h78>V<6
chiusa	HG6>SOb
chiusi	;;PDD[Y
chiuso	@2CLYUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Fi
choir	R?@:M:a
choir ⏎	IEBDGAa
choisi	^AH6PE=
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
chèqu	]BWQ=JC
chèque	n:9>OR4
chèque .	bLTD?NE
chèque de	4?FYQd>
chèque ou	~C>7,F;
chèque à	xAB=0F5
chère	6eFJS?V
chère cliente	;PKKaKU
chère madame	L_I?OBP
ci dessou	eOQE9VA
ci dessu	WCPJWK?
ci ha	H=XTVK?
ci joint	Jb>PKEK
ci risulta	gJEBBNH
ci scusiamo	9LLVPJ]
ciao	MGNRaI6
cie	GBG>Pd:
cierra	cLQF1DS
cierra el	aDWJ=IC
cierra por	WIRI<HX
cierre	B:S?]KT
cimitero	WTYF9K>
cinco	FYQ^I?2
cinco días	J8[b:F8
cinema	@aEE>[A
cinq	3=LgV?Q
cinq ans	7;LcVGQ
cioè	P<^JXKA
circa	P]<a@K?
circolo	KYMGYF:
circular	]BF:9@[
ciro	J?VEUKZ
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
ck	<^M@a><
ck ⏎	<^M@a><
cl	WXQV9DH
clae	ROT?ZB8
clae ⏎	P;QB[EB
claey	UaTH==;
claim	.B?~7XB
claim .	N]U_/7F
claim :	@;Va@IY
claim and	<FMQfL?
claim for	2<ap2?V
claim no	RBNV<JT
claim number	?=NP?[_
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
classe	E@:<R<j
classe de	OBIC;Ha
classic	AMZ>aG=
clause	SIbQ8G6
clave	IJYA@Fa
clean	J1FW[AX
clean ¤	?BM^[I?
cleaner	a<E6_?5
clear	eJ>1bK1
clear .	aUF@UC9
clear by	l=JO1?=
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
cliente :	L,bi;Q+
cliente ¤	6;HRgFC
cliente ⏎	FUXIJ@[
clienti ⏎	MBcNFOI
climb	Jf;6Y8:
clinic	BMC+W4e
clinic ⏎	P]O3V>D
clinique	UMI4Z?G
clinique sainte	VHK<[E>
clinique vétérinaire	NWPCTG9
clio	GCDELJd
cliënt	TUE?KHR
clock	aSPW/L2
clos	6EHD[Oe
clos .	9IJFw5:
clos balance	FMD2N>a
clos date	a@KG<M[
clos december	JDFaKGP
clos february	j=J?49M
clos for	>Ia4NWT
clos on	B]W_DI=
clos the	ZTGC@BP
clos ⏎	CCJ3eOP
close	caZL'>6
close of	bQTR7?6
close on	>gTT:N6
close the	S@BCDC]
close your	9aXA>AK
closure	3^I>LaM
cloth	W7=0KUW
cloud	GDZ=G]S
club	aaU0CD6
club .	>VWX>CJ
club de	GZT:[C9
club social	_CRM>LK
club ⏎	d^9)EF;
clubhouse	VQPT=FK
cláusula	7^UB>FR
clé	_NMMN?8
clés	JaFB<BV
clínica	iJ?7B:G
clínica dental	b9C?IB?
cm	E91e/Ja
cm ⏎	TA6U:8^
cn	4SLcUH;
cn ⏎	7SLX^I<
co	EV=QXCJ
co .	PI?T^T6
co op	O4CaJGL
co operative	HLBV[@I
co ⏎	T^F<M?K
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
cobranza	]CDBWJ9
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
code :	CN?O5cM
code account	bKMA:GY
code at	OEM@IEb
code de	>;aGWFa
code l	?GMOHJa
codice	SXLHHY9
coffee	9DL=DSh
cognome	@bFR@JE
coin	P=N?YWJ
col	gaB=A?C
col .	eHEHEND
colaboradora	l?CADG?
colaboradora .	bBJKHJF
cold	ZEB:>aR
cole	96]_QVE
colegio	c>8,P:Z
colegio san	UEG:[H7
colette	?_ARSDS
coli	R,>Z&TT
colin	CKOK[4W
colle	Y6GX97a
colle ⏎	VBE]>AP
collect	E3JMs?L
collect :	;<LSXMa
collect by	BGS[VG=
collect from	MN@Y[<D
collect it	=AAWZB[
collect on	O@P8dFE
collect the	HXCAaW>
collect this	7CSAbH^
collect your	-dKKDBX
collect ¤	YAGHd6&
collecte	;:B9H;n
collection	aT5IFED
collection .	Da>>Q]9
collection agency	gJOHFN?
collection ⏎	^OD>6@X
collector	o?KL9B7
collector ⏎	fJMBAK@
college	LR7h<BK
college ⏎	GG;fF/N
colli	>6>aA?W
collège	M8O8MBa
colonia	NR?BUFU
colour	=TR?UWL
com	8SC<J[Y
com .	G3HFE]U
combi	@gEFZH8
combi boiler	BaLH^L<
combustibl	]GF5S>?
come	QJHFa;Q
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
comedor	FI7OE8b
comercial	?aOJVKD
comfort	]IFH6ZN
comincia	CO^LFM<
coming	UEa?=IU
coming .	NaNJFKG
coming back	?]Ca<EP
coming to	CNGB^>Y
coming up	]L^B<?E
comisión	>PD@NVb
comité	N=YQ8FT
comité de	PD@UDIV
commande	?/SlAT=
commande du	D9Hm6:;
comme convenu	Y<URY==
comme vous	;[59RSY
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
communale	iGD=7EK
commune	VQD6?7]
commune de	SO77C6a
communication	kX@I?G1
communication :	bKMIDNG
community	YI6ZC*P
community college	^6EU6:S
como muy	aIXM3TB
como no	dW?@=G>
como siempre	6FUFWKZ
como tarde	O9aU;C@
comodato	JO]a=F:
compact	<dVDGF8
compagnia	=WVYRJ>
company ⏎	P[S4N?L
compare	[>QHDZM
compañía de	MIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]<>f
complaint	PCZ]RI?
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
compreso	NUJ>Q>S
compri	SQ:;5ZY
compri .	UNE?9<^
comprise	aL7;S>H
comprobante	JT=SVGB
compromiso	TX5TIZ=
compt	VL6X4;T
compte	8-G]j5W
compte .	;JLhUB1
compte :	OESF[I@
compte de	]>A7aD0
compte est	ABF;]H^
compte le	?4Lc[B)
compte présente	[MGG=LX
compte se	?EG>dLG
compter de	aGLH=KU
compteur	a>C:KJ^
comptez	<YKYKFL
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
comunicamo que	MOJd7IC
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
con efecto	>CK[HXV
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
concern	94WUVLa
concern ⏎	D<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	Q>ONK.^
concession	RdMBGB6
concessione	<eBBSG:
conclu	XA[NGM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN<
concluye el	<S^LHN>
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
condominio	]0F@Y:H
condominio le	aBND;IN
condominio via	O6HI[?Q
condominium	eBH5TDI
condomino	ZGQS=K?
conducir	BeEEDH;
conductor	HY@AaU?
conduire	EbBGLY=
conduit	aHEBPO;
conduttore	FeCIBL=
conferma	1;C[LTY
confermato	=<D?QDf
confermiamo	:[QCTAL
confidence	Q[UHDH>
confidential	:fMA3_@
confidential ⏎	OfPI9G;
confirm	-B>UjMN
confirm .	@HLYTDT
confirm that	1KLNf=F
confirm your	3NGVRaF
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
consegna	<CBeAaF
consegnata	SYE@VD>
consegnato	R:?Q_A9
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
consulta	?8XFVKX
consultant	@YLVBKO
consultation	T8@YMAN
consultation ¤	IIMCaIA
consultation ⏎	@GMYPKS
consumer	gDUEGD8
consumi	E6FUZDW
consumo	c7W<NG7
consumption	bALSIJ<
contact	:JDEZaR
contact lens	=dDHE>O
contado	KXKa>IB
contador	<DC^OFa
container	ZSA<2@^
contamo	DTWYGJ=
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
conto della	aHBIRLH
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
contrat est	L>[JZL>
contrat habitation	AaTA2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	bCUG=LG
contrat ⏎	DYIE^J@
contrato	KaO@->Y
contrato de	3oO9*AS
contrato vence	GGaOLOC
contrato ⏎	MSDZ>JR
contratto	OYZ;I?D
contratto di	FaaC5H2
contratto scade	P<ZOTOJ
contratto si	N/mLAMB
contratto termina	J@XL]L@
contratto è	MRQI?KQ
contrattuali	GJaOLOK
contravention	aDDICEP
contravention ⏎	cLJKIHG
contre	WdJ5N?0
contribuente	Z?F]HJ;
contribute	a:GN:DS
contributi	I79W8>a
contributi ⏎	1BJe?FT
contributie	aEC1U;>
contributie van	T?><^G>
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
contrôle	Od5C8?J
contrôle des	;R?CLCY
contrôle technique	=^FCDCO
convenience	bLNFILF
conveniencia	bZCNCPI
convenio	GAOG?X[
convention	JHTLT]>
convenu	XHPPX;9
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
coopérative	Q5KY29U
copertura	GaTCHO3
copi	NN7]?MS
copia	ONB4aQF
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
corn	V>XT4XH
corn exchange	Z7G;=]U
corner	DW>N^>D
coro	S>OWKCM
corolla	CRALCLa
corona	iFHC9KB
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
corso finisce	@N^KFNG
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
cost noth	?WEHEAa
cost of	Q2Ag1QC
cost you	L[S=TT<
cost ¤	aHN,M4U
coste	HScHGK>
costi	M9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	NMHERGa
costume	n8B951M
così	Y>S?LQS
cotisation	a3DKYAH
cotisation :	QFYG=JZ
cotisation annuelle	dC?HRKD
cotisation de	]JR9SA:
cotisation ¤	IOUQSF@
cottag	Z=[ZBU;
cottage	aL6MLIG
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
could you	~H8&(1E
couldn't	oL=;/@7
council	U[C7P9Z
council of	PbIGAJC
council tax	g?C9N>M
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
coup	HQU_?F<
coup de	;SXaAG>
coupon	T.:35y5
coupure	N=HBFEd
coupure d'eau	=DHGKJc
coupée	E@Q?3Aj
coupée le	SFGB9Hb
cour	T[f6<EE
cour .	PXKZ;E3
cour :	YWUE>M8
cour de	<Re6M>^
cour en	jUF3DF:
courant	V9M7LBY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	cDF7JG=
courriel	Q>jLDL<
courrier	D?MOXMY
cours	WKQ7;]N
course	NM54TGa
course .	VKE=<Ba
course fee	PEJ<PBW
court	I<TUX:Q
court .	_NIX9B@
court :	]>KDAKS
court at	]5D>-6f
court jusqu'au	E;j[BE,
court of	J?JFTH_
court on	<9FH?Hl
court ⏎	FT5NOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[MD;U:
couverture	[]CANC4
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
cowork	NZOIVK7
coût	VQFC=<a
coûte	]856XUZ
coûte ¤	^9:7XVQ
cp	bMP7HNO
cr	5CJb_FE
cr ⏎	<HK_YHG
cra	P@;]aK=
crack	[.GXSAV
crat	=:_A@D[
cream	^:G9Y9H
credit	2^;S^KH
credit .	@MGBIUa
credit balance	6ILTfKG
credit card	e<NFGX8
credit note	>dFC^5*
credit of	.hCFR<M
credit on	21ZaOTJ
credit to	@*@mX9@
credit union	SQL(?Pe
credit ¤	O8HSAH[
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
cross	>K;:pQE
cross with	FGDAiC<
crown	XB=/KVY
crown court	?=HFHCi
cruis	PGK?=aM
cruise	X?T>6eB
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
cubre	WeJ<B?5
cucina	1HY:eWG
cuenta	E:BVd=R
cuenta .	QO;^HW5
cuenta :	?TK@cH:
cuenta ante	PJLb7LB
cuenta de	Z-?TJ>U
cuenta del	jFF>DL:
cuenta el	J,LIdC+
cuenta que	OHB]RN=
cuenta ⏎	R64MJGa
cuento	<9^Z@KP
cuesta	]_4<7a8
cuesta ¤	_W:?:a>
cugino	Q7JAZBV
cui	M_C[;I?
cuisine	9VFKP_<
cum	?NIFZLP
cumple	9[aG=IF
cuneo	W?KFVKE
cuota	c6U;QAI
cuota .	9;AHWA]
cuota :	cKI=JA=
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
cut off	eH?b.4I
cycle	:X:We?1
cylinder	X:IGU?N
cédula	QOMaCJ<
código	bBP=1>^
código de	cRFH=LN
cómo	JCSGcG8
côté	DPY[1DR
cœur	CDUGaKL
d	IU=<TOY
d .	Pa5J_J:
d c	R>VLBLa
d d	KFO@UGX
d o	E4KHGKf
d ª	]SGH?ZF
d ⏎	BQG,O]V
d'accordo	7ZYUU=6
d'allocation	QAET6DZ
d'année	Z3]W<HH
d'année en	Z>]MFL;
d'assurance	GiHG2OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cE4
d'eau	?>ADRGg
d'effet	=][K?KB
d'entretien	KJaJOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	lII>4?B
d'essai	8WHA;aY
d'expiration	DdKKBK;
d'habitation	eEI;1EX
d'habitude	[BRIWL@
d'hiver	LDf7ISM
d'hiver ⏎	K:^DQEa
d'honorair	P5@?XUO
d'ici	e;ST"<a
d'ici au	lFTa"=3
d'ici le	a+[D"J^
d'ici là	/O6X8>i
d'identità	JY9A]FB
d'identité	;O;_>5U
d'impôt	>DJLIBd
d'office	-aaEHC:
d'office pour	?OcKIH:
d'un	RWY@NV,
d'un an	AXaAIT4
d'une	><J=LcT
d'échéance	gUPH<E/
d'échéance ⏎	aOSJ=G9
d'épargne	2H;dAF[
d'être	=WHAeED
d'œuvre	[YHDGS8
da	DMEOa[@
da .	[F8PTEW
da :	3INKdVA
da a	2MSC[^3
da euro	BMBAY_<
da inviare	B@aLF[D
da ist	GNP^?GQ
da lei	9ZNXK?R
da lunedì	<PeLCME
da nino	RMRT4=O
da noi	FV?ZISW
da pagare	c1LMF?D
da parte	@a8PYHQ
da sie	NaJW@J<
da sola	MPWIVG7
da solo	D^TAOB2
da sé	;RcK>L@
da un	Fb@XOIA
da versare	X=@NZ?1
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	DXUQX86
daarna een	NWUM>NI
daarna gaat	fFDY.>I
daarna niet	<f@G8GS
daarom	cYH;1W7
daarover	L?OJNM]
daarvan	cCaJ8MB
daarvoor	HUVJTL=
dabei	VP^=SA*
dabei .	>ReKFM8
dach	lJI4BKA
dad	FTBP^5I
dadurch	a:CR<KU
dafür	OTY[-IC
dag	LRQ9FHV
dag .	AGB=TCc
dag nadat	dIGMFNJ
dag om	N8dH:IB
dagen na	VQAVBZ9
dagen op	CE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYYG>
dagteken	Y?@]KC9
dagteken :	BHIaXI=
dagteken januari	eHF9JGF
dagteken ⏎	eLKG?KM
daher	[^NC<I;
dahin	fIB<UFG
dai	CaA8Q=R
daily	lcEG78+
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
dall	E=DBUH_
dall'app	dINI=LB
dalla	]D_8??T
dalla notifica	ZVFF@MQ
dalla scadenza	aITNANL
dalle	BHF5'Xk
dalle alle	INF=7;g
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	,LS5pQH
damit erledigt	9JJ[aKF
damit ist	=AUDaKD
damit rechnen	Y@CAD@V
damit sie	T]CIOL>
damo	QW2c:F7
dan	haV0"AQ
dan ?	DaPLIH=
dan bent	S]SK>K?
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
danach ist	5ZK@aF2
danach können	SFaKRJ9
danach nicht	CUBHaL@
danach verlängert	P8LMFL[
danach verlängerung	G=dOLMH
danach wird	Y]O?=A9
dance	O@GHIO^
daniel	VP:QNVB
daniel t	P9JXQGY
daniel ⏎	WRHILX>
dank	OOA<TNR
dank !	b<X@GB5
dank .	QPCFSY9
dank für	R<BODO^
dank u	CXFDaM=
dank voor	>aEK>JT
danke	FUG,_1S
danke !	><5BeE]
danke .	BGJGcLA
danke für	DJV6U<a
danken	TYC9HEZ
dankend	FC@0l@6
dankend erhalten	FHC5hB8
dann	Edd9;W&
dann noch	aYJJEL>
dann zu	aONMCON
danni	R>QTVL=
dans	O=QJPPW
dans le	V8LQRBS
dans les	^6KN]P8
dans votre	GGV<OTT
dar	WKTH:JT
daran	a:aG:M=
darauf	DgFW?J0
dare	W?EG?K]
daremo	j<B<=H>
darf	MR>@YIP
darin	4FEZiJ@
dark	8iGF@BN
darren	>DKHWa@
darse	J:aIWK;
darse de	K;^JWK<
das	R@T^O@G
das erste	I8cF<HR
das geld	];/cV:8
das grab	<aBE;LZ
das guthaben	G?CaIGR
das ist	ZNMDWL9
das jahr	RJ?GWAQ
das konto	b=>a7I5
das mietverhältni	OcP=EK6
das neue	=AdKDMW
das nicht	X-g<ECJ
das nächste	K6gVBH3
das probeabo	E9VIEYU
das wasser	F@GEXK_
dass	DULUP4J
dass die	F@ZMZKK
dass es	<c;EADV
dass ihr	RM?SRDN
dass sie	SZQ7M>B
dat	JKbBTK@
dat de	EZ]COJ?
dat er	9>XH[MX
dat het	aBT=NL@
dat in	R?VTFLR
dat is	PM^JJL?
dat je	MVJCY<:
dat kan	H9Y:LaR
dat niet	^;aB;HQ
dat op	]<aD:G=
dat u	aRST>C<
data	6GD^VOX
data :	MBXJ-Jb
data de	fE@B8EU
data di	CbOCJJ=
data ⏎	Q9JaGFN
date .	:WG6caF
date :	HLGOIDe
date amount	a7GYEE/
date and	VKEGG>]
date by	jCGC>K>
date d'envoi	iIFGBKA
date d'expiration	DdKKBK;
date d'échéance	WYLPEJ@
date dec	HAK<aF<
date december	UaDTNO1
date description	IHL:TM[
date detail	LBID=Jc
date du	BV:TaR;
date due	iDFA-FT
date et	=QCKG^O
date february	XG[G;HW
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
dated	9=DEn6^
dated december	7OFIYJa
dated february	SPFW>@R
dated january	8EM9kGS
daten	<3EFUdK
dati	9?O]aKQ
dato	<ZS]7DF
datum	Q@KG_8H
datum :	?RRK^CM
datum der	:d?DBKB
datum januari	?K>L[MZ
datum splatnosti	a9<4Y=0
datum vystavení	q=@8%@7
datum ⏎	L8@T[FN
dauer	@YD:<;^
dauerauftrag	[3C8Z?L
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
day march	LKE@N<]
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
days .	HF_=eSB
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
days left	>nU>2:2
days notice	O0fFMFM
days of	RE[PCb,
days please	eJNAFLD
days prior	Y;aGAL>
days so	f8IB=?[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	NCLTWQ?
days ⏎	>LTG_ZC
dayton	MB]@OCN
dayton oh	a;TKGMZ
dazu	<?FWTaM
daño	8YQa>D<
dd	PRJY7HR
de	IX?JNEd
de %	J?BB[XI
de :	@=YLbJJ
de ;	a8a?<HR
de a	EN[Z,?V
de aanslag	ACH;gG?
de abajo	gJEI?MI
de abril	J[PEC>U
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
de balie	P[A;T>I
de barra	bIGMGNJ
de base	7HSMPM[
de beste	9UXJFLP
de betal	eLJF7HJ
de bewoner	H:DHUZW
de bien	fE@V6L>
de bijdrage	aG]D;L>
de boer	@TNW>FX
de boete	LDF>aF>
de bon	W5?a^92
de borg	Y]:U>I9
de bus	IOQ=L<Z
de c	@JM?aJ[
de cada	S>@[XL:
de caisse	EbHGEGC
de caja	1DE?lJK
de caldera	@AaJXKD
de cargo	4GGX^MT
de ce	U:FC9d9
de cette	fFQ@ALI
de chf	N?aHRKQ
de cinco	BaCS9EM
de clas	a=CGCHZ
de classe	=BCGUKb
de cliente	hHGC>LG
de cobertura	<aQIOKG
de cobranza	eGHIDMG
de cobro	[<CSWG7
de comedor	IXD[PH3
de compte	MAD9OH^
de conducir	CcFEEH=
de contrato	:VLZSKL
de contravention	hHFJFF?
de contributie	];::[E<
de conveniencia	bZCNCPI
de copropriété	hGB7CFQ
de corte	eKFGKL=
de cotisation	mHJE5KH
de crédito	H@T_LL>
de cuenta	G2I6;Go
de d	O@KHXLR
de dag	VSFH7K[
de de	U/;[ZFU
de deceso	<SYLaNI
de dekk	]OOIBM@
de denuncia	gDJGCKB
de depósito	AJZ_BK9
de derde	aJLOFOI
de descuento	aKPJCMI
de deur	=XHMBMZ
de deux	MGaT;ES
de devolución	W<<KCIa
de diciembre	K@JZ^>J
de dos	<@gMUOE
de douze	FYZMFI>
de décembre	UCHO]>(
de días	VWOM*PS
de e	GV9S/>Z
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
de fil	;SXaAG>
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
de kerk	FC;AX[Q
de kosten	V>C<[CG
de krant	=^KCXE>
de l'année	Z3H6;W[
de l'enfant	dGHI@HI
de l'étude	bGF=UHB
de la	XAOEK@[
de laatste	1a=<MAc
de las	P1e>YGF
de le	JaBX<J>
de lectura	TYMZ5HO
de linde	bG;D7>]
de livraison	94Hg85O
de lo	YKO9:JX
de location	8bSJCJ<
de looptijd	@T]KCM?
de lopende	HEbNKOF
de los	Y;P[CMA
de loyer	7?S@iKD
de lui	EMaMIN>
de luz	BETA;Ld
de m	ICE5YWR
de ma	a=ILGLY
de machtig	XGEEVM?
de mantenimiento	b8]D;J;
de marzo	MFP<I4g
de mayo	NEa=MBW
de me	fEFP6E=
de mese	LL^L>MF
de mme	A=EVJEa
de moin	Q]NKON>
de musique	T8WJ.>Z
de más	^?LT=WH
de naam	bFYK>L>
de ne	6?UR_KO
de nieuwe	QQS2Y;?
de no	R(aKN=W
de nos	Q?KGAM^
de nota	N>[QXI7
de notre	NL>A]JS
de nous	kPYP'G.
de novembre	aL>@IJ;
de noviembre	aL;MTAF
de noé	YRYKHI=
de nuevo	SYABWE=
de nuit	NPSO7JV
de o	a>S@@?<
de obra	WW:5U6N
de octubre	QJJQ<Ka
de overeenkomst	CZ_HIL<
de pago	P3HSe>9
de paie	,BGm.HN
de paiement	[0AUW@&
de paix	ZKIMVM?
de passage	EBB;EQb
de payer	aKLKALG
de penningmeester	^HWJ?LD
de pension	-;3eD;[
de permanencia	?THVNKV
de personn	cEDEBVE
de piano	TK=6KAW
de plein	GaKFOJ=
de plus	<5aO<aP
de poli	fLBJBMB
de por	HRMGaJ:
de preaviso	TS<LYMR
de premie	WRH@FGQ
de prij	QVNKYE7
de printemp	BYZ><CK
de propietario	V;N;TCT
de prueba	DIT<W]/
de prélèvement	Q?O>ZH@
de que	hCHFLCB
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
de régularisation	ALLcDNE
de résiliation	>Ek@UE'
de rôle	bKKFDKF
de saint	GSE7^@S
de sainte	@VGBUKZ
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
de sport	DVTMI[=
de stationnement	I^9:M7R
de stemvork	>VXMXK=
de stroom	a[@A6HD
de su	I1WDa9Y
de suministro	H;[H>Ga
de séjour	>gKRVC+
de série	FaSKGHG
de taxe	dIG=KK:
de todo	aMKHFNE
de trabajo	Em8FFJ4
de transport	BaAEEGK
de tres	PCaNONF
de troi	T@a]@B5
de tu	<ZRDZT8
de tweede	]ECHNN?
de un	]APONV8
de una	HUNY?KL
de uso	XVJG<MO
de usted	W:MRTNP
de vacacion	O=W>aCJ
de validité	HaHKIJC
de vehículo	DZWW?EA
de vencimiento	XZG9JE7
de vente	SEJS?JU
de verano	D@NKYVU
de versement	RTS<aK7
de verser	lAFC6I=
de verzeker	AS[E=KU
de viaje	;hGE@CB
de vida	<LMQAE^
de villa	LY@@]K>
de volgende	[5g=9W1
de vos	X@UO>KS
de votre	>EV>]PP
de vous	8O_=ODT
de wachtlijst	a;AJTEL
de website	M=?UVLX
de week	?MYWSHM
de wit	MXDZ48N
de witte	>KVKZJK
de y	AXE9[RR
de ¤	P5XRVZ,
de ⏎	JWGZP?E
dead	Vf;5F:=
deadline	=#S%a]V
deadline :	M8M;1W[
deal	+UAL"v@
dealer	9ZJ@6H[
dear	N^@SEYF
dear callum	W7F3eCN
dear customer	L_O%MZC
dear declan	^WEC9DK
dear dr	8V[h:E>
dear famili	V5@AD@a
dear friend	]?=5TaA
dear margaret	aFHNRD5
dear mdm	ETJU9?Z
dear member	]4SC_;C
dear miss	+R/_LIa
dear mr	Ko;MH;K
dear mrs	C^YaZ02
dear ms	Da:QS2O
dear neighbour	X/C87lB
dear noreen	dN@DCCK
dear oluwaseun	a@FCHPR
dear owner	OQO:dF8
dear parent	]>MPV4F
dear policyholder	V?LUTNH
dear reader	+TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG7+>I
deb	GH[E_G6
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
dec	S-5T^IR
dec .	O24aZ+V
dec :	F9J2X;d
dec ?	lEK@;=>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[EM<ZB7
dec to	T?C5a5O
dec ¤	c6@7Z5"
dec ⏎	GJ:XIYK
deccan	PWE9?D^
deceas	K=Ka?EE
december	T;9]IK^
december !	N?CP9Ra
december .	^.7hFLG
december :	T%>@_5S
december ;	h=DQ6A@
december ?	lDJ=9><
december and	b'LKIQR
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
declar	RHJW=DP
declaración	G2UUOBW
declaración de	?4W@XI]
declaration	EaKCDJP
declin	iLG;5V<
decorrenza	FcWQ5E2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHU>J<
decorso	c[DJAN:
decreto	YIGI?MV
decreto ingiuntivo	dJHLANG
deduct	0<SLa>c
deduct ⏎	EBKHALc
deductible	Ad@aFF6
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
definitieve	aHQO=KD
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
deinen	I<;8X=c
deja	GZKE>KY
dejarlo	>.hLHMU
deje	PZXD>IC
dekk	R[TF:H<
del	BLC[KGa
del %	vCR:B@1
del .	[+UaC6G
del :	VXX=MG<
del al	SM=l/P=
del ascensor	L;Q<bJF
del borgo	XO<W6CO
del campo	aRMJ;I?
del cliente	7UaTSI:
del club	TRYKDL@
del colle	G@E]@=_
del condominio	TCD8]E<
del contratto	P?]KOKE
del de	G=OG:aa
del dicembre	AEQOc>J
del edificio	cERN;OE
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
delay	2>GiJb3
delcourt	B^JF_K<
delen	[5KaC>0
delen :	nDG99IA
delen aan	BEIe:GC
delet	<dA==a5
delet .	Df;G@V@
delgado	GRDQcC2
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
delivery .	@KB<N>b
delivery note	?DUg9F=
delivery ⏎	Y>?8]9O
dell'art	]KAK@NY
dell'art .	]KAK@NY
dell'infanzia	S>=TCE_
della	SWKFC9Z
della fattura	lFDB8LF
della polizza	U=TE;J[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZNGNI9V
delle	96XaL6e
delle entrate	SHGb9K@
delle parti	N;gMFOG
dello	]LFCWH8
delphine	GaNK6BP
delphine !	OORN?FW
delvaux	YYOU8H8
delvaux ⏎	SQOX@K=
delà	jc;A5A3
dem	PAJMO6]
dem .	PbATHN@
dem konto	a42]S=0
dem sie	G;bVGMF
dem uns	aONMCON
demand	oA@1RR'
demand ⏎	n=GC<J=
demanda	Ia?ICNR
demande	XW76QMO
demande de	WX3?IDS
demander	:TKa1AX
demander .	AFMT;Ga
demandez	Vb?F=[7
demandé	6@G7aXa
demandé .	2GECVYa
demeure	k?;DJRF
demeure impayée	fDDMGND
demirel	G^KUBM>
demirel ⏎	G^KUBM>
den	QPHJV8P
den .	KNXZQC:
den antrag	4a4BCFX
den beitrag	oGS@3KI
den betrag	aKRSH6&
den eingang	GR@C]M9
den ferien	NPI>MGX
den jahresbeitrag	O@=HaG@
den neuen	<Za@B</
den platz	LXVIAK;
den vertrag	_6UF5GU
den ⏎	YPI@RLJ
dendermonde	EWTLXN@
dendermonde ⏎	AWULXN@
denise	La;2Z7D
denken	dJYF1JB
denken sie	]RZI<M=
denn	?U_W2DF
dent	]8@4ZIF
dent .	bAG=OL:
dentaire	dHG=DJB
dental	i7D3J3U
dental ⏎	@9QAYH^
dentistico	]KWBIE=
dentistry	fKLI5OQ
dentro de	a5OSEKM
denuncia	cBaP;H9
depart	@ILG][:
departamento	LBKWZG7
departamento de	PDM@]I@
department	GS=aINN
department of	G^?b5LH
department ⏎	@VIEVYI
departure	29I:P@h
departure .	;DL?eFJ
deportivo	bYECGF>
deposit	d><u6E1
deposit advice	;[?ODFR
deposit are	4=Z?@[c
deposit by	GAEh>;8
deposit date	8ZHiFK4
deposit held	?UCX=FT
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
depui le	F2BNK9k
depósito	3MXW=>^
depósito a	8;Z>8@h
der	O:IPC<o
der .	Q,^OH>W
der app	9GXF>D^
der beitrag	^7D;QCW
der bescheid	aBEQILC
der betrag	XFMGaA%
der jahresbeitrag	[>>;aB8
der kassenwart	aA??VJ7
der laufzeit	U=MKS[>
der letzte	IN[LFM@
der neue	@JDJFKc
der plas	=Z?98d:
der rechnung	^HDFPL9
der rest	lFC?@G:
der rückseite	^NHKHM@
der stadt	aRZJDK;
der theke	iU>ABE1
der unterricht	QQW@=CQ
der verlängerung	F[VFGL>
der vertrag	7SbB6FQ
der vorstand	_7B?Q?N
der woche	@^GJHKS
derde	bVJG@LD
derecho	LD8Q@Cd
derecho a	HU@_=MR
derecho de	fHKM>NH
dernier	]NU05SJ
dernier avis	kLLLDKA
dernier jour	BIK:N[Q
dernière	DeO?KCB
derrama	d:<5Y>=
derrama del	PA@CdH1
derrama para	lGJB@C;
dertig	NEdNEO@
dertig dagen	OFaNFOC
derzeit	YUSS>L5
derzeit bis	]>XKGM;
des	FGCJFEo
des .	ST=>8I]
des condition	HIaOKOH
des deux	>ONIbEP
des eaux	O=DZL@Q
des frai	SFG9V[6
des fête	;>^HDFU
des hall	aVA=HDL
des impôt	WBC;VD?
des intérêt	iGN7FFC
des lieux	DaA_CI?
des mont	aAVFM?9
des parent	HCQB<Hb
des rois	EBAA<X_
des somm	gMML>OI
des tilleul	CQ84/Rn
des troi	FPXRG>P
des érabl	SSE>LFW
descanso	6;UcGEO
descontará	AGB@gH?
description	<1L:<Tv
description amount	OKN@>N]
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
deshalb	YdHO4H8
deshkar	NA=aW5M
deshkar ⏎	<QJXCHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	M_EAZH8
design	O_UHDV7
desistir	A7WJDY_
desk	[mNHH5&
desk .	?Z?a_@@
desk by	SUX:3NV
desk or	IaQJ=ME
desk ⏎	X3=]YM@
desmond	DQKSaC<
despué	JfSN&HF
despué de	d_FD1J8
dessou	eOQE9VA
dessou .	_YKN@NG
dessu	SOGZSF2
dessu .	VFUKSL?
destinatario	S6AY0A]
destinatario :	O;D_7ET
destination	CcIICLA
destino	:d@<[FA
destroy	?HHDPHa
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
deurwaarder	a@AGPMQ
deutsch	KGW>;?Z
deutschland	<^OGYU;
deux ans	DaEU1PT
deux fois	R?DSIA[
deux jour	C;^L]NE
deux rive	ADJBbKV
deuxième	A3]cFW)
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
devient	G=gFE?D
devo	V[GEMH;
devolucion	9>TTdI=
devolución	C28k;:P
devolución de	.DCoK@8
devolución ¤	fLACGNK
devolvemo	4DJj>PA
devolver	*6WaA=^
devolveremo	4XHj?H;
devon	IOW]?I=
devuelta	cC;H1Fa
devuelto	k4BB;D[
devuelto .	YFD?ILa
devuelto el	jD>HGME
devuelto por	iJHA9MI
deze	^?@A9eV
deze brief	U;<CWJa
deze factuur	NCFE_J=
deze nota	eIET;NK
dezelfde	X:OAFF[
dezember .	ICUiDB,
dezember :	F6]4e?:
dezember bei	S9O[8FQ
dezember war	GaDOKOF
dezember ¤	f<EO*BB
dezember ⏎	?aKE_6G
dhr	9FYaK>R
dhr .	;IacR@A
di	P_=NI5Y
di .	6R899aa
di almeno	?Q]NINH
di anno	Z=_NBND
di anticipo	I<lLCMG
di aver	<aDDZKF
di bonifica	eHLE@JD
di borgo	LRVE=JV
di cortesia	bIGP8HG
di credito	-=@lQF:
di dicembre	LRF7X@M
di disdetta	;aUJBM9
di due	ITcMEO:
di emissione	aFLMJOK
di euro	[_=VD:(
di fr	JLbJHN:
di garanzia	Dm?=5@5
di gennaio	:K9S_?S
di giorni	AEhWKL;
di manutenzione	CNfJGJ?
di mesi	QTUD4HR
di musica	<DYD]GO
di noleggio	D=YGFJZ
di non	J<]WUND
di pagamento	a:?6[F;
di pagare	[DUCSK=
di ritardo	aBH]4F=
di saldare	bLMGCMI
di san	Q<@BRB]
di scadenza	PaJEFK>
di sicurezza	<S^LWL?
di spese	dIUC@NA
di tre	HUKaDI?
di treviso	YDSDUL@
di versamento	Y=[EPIA
di via	F^O>5ER
di ¤	VKEPRX-
dia	Y>;_0CL
diagnosi	EBONGNe
dial	<R?]5<T
dial to	CI?^;:X
diallo	CS=c.>W
diallo ⏎	SaAS7E;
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
dicht	@5=7:4r
diciamo	?[LILXE
diciembre	a:ATT<R
diciembre .	eHJ3AAX
diciembre al	M@ROSHU
diciembre se	?BZ?^GO
diciembre y	C8>caGI
diciembre ya	XB=CTKT
diciembre ¤	dHS?DI<
diciembre ⏎	L;?PM:_
did	XINUM?L
did not	nO?B9F?
did you	C7Pa8O[
didn't	e>S[&8T
die	BN?U_DV
die abrechnung	bJGP<LA
die beiträge	N<dKUM4
die belege	OA<WCFY
die beträge	HAF;fI>
die eigentümer	GABd?B=
die erste	^DVU?JB
die euro	U:W[TF7
die forderung	^CB8NES
die frist	Z??PYK?
die garage	[@VC[C3
die gebühr	U>M2S^F
die hauptversammlung	GDIZUI@
die karte	CZ<:X>Q
die kaution	O?Q^@MF
die kündigung	d?OHNID
die letzte	@]>EZJO
die lieferung	W<<;Kb=
die mahnung	;JIHhOE
die miete	U2R@^IK
die mitgliedschaft	;9iHUI:
die nebenkosten	UI9]HJL
die neue	<1YCbV@
die nächste	>HaUJFK
die rechnung	A8X2Z?d
die sache	eIIHGMF
die schlichtungsstelle	IG9LeOI
die sie	aONN>G7
die tijd	C_UJDI:
die u	K??SaL?
die uhr	BURJYK8
die van	e=SDIJ?
die verlängerung	<OaLHGC
die warteliste	BaQLEN:
die wir	<WIHaLE
die wohnung	:TDaICX
die zahlung	UZIM?OJ
die ¤	d4LKPF9
die überweisung	IAEf6G<
dieci	RO9U]ED
dieci anni	NZ@[PI9
dieci giorni	]GDH<MW
died	Q<GKGYT
diefstal	PTaI?K=
dienst	<^HaE7T
dienstag	MKG3FOa
dienstag .	R-E:<Tc
dient	KTU7FZO
dierenkliniek	dHPA=HA
dies	SaH3Ja5
dies angebot	5DGHAjQ
dies schreiben	h7HBOII
diese	I>GNW9X
diese rechnung	YFC<]K4
diesem	Cd@TTK6
diesem schreiben	[TPN@OL
diesem tag	CaKG>FB
diesen	IQ@K]W1
diesen bescheid	XBDVUJ;
dieser	T1OJE]Q
diesmal	LT;VaB2
diez	FY<RXHP
difetto	gCLH>KB
difference	^5F^=::
difference ¤	MFFaEC:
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
dios	AS?O[DT
dipendente	<CIU@Ia
diploma	T[EL9=L
dir	H,XhG=>
dire	OZa82>(
dirección	]Z3QF@P
dirección de	]W=BUIB
direct	0=RI~>@
direct debit	8FT0{A;
direct deposit	4CKr7F@
direct ⏎	9<G^@Jb
directie	R=[KXM?
direction	TEHOB@[
direction des	bJKP9G9
directiva	C?TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?[G?
direkt	<AK9lG;
diretto	P;A>^IC
direzione	O:Pa<IL
diritti	;aQ_;JD
diritto	U1MbJC5
dirk	E?XKSMZ
disabl	>bBaEC1
disagree	Q<EH?Ba
disappear	>H@=.Yb
disattiva	>-qEB;>
disc	VT98a;;
discharg	V9H7]CS
discharge	X-@U1>d
disclosure	8WW_=IL
disconnect	P[P>]<4
disconnection	oFIB3D9
disconnection notice	hJMF:H?
discount	O_JJLP7
discount ¤	MCKC^K?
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
dispone	S@TKBKX
dispone de	L@UKFLY
disponibile	<M[]TF>
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G5uDJ
disregard the	2FMCpK9
distacco	_?aD:LF
distinti	UHRC[K5
distinti saluti	UHRC[K5
distribuidora	F?<ZDKa
distribution	I>ZQJJU
district	NEQJF8a
district ⏎	a9BK8DV
distrital	^JEDMJ>
distrital de	^JEDMJ>
dit	]NILKE=
dit bedrag	bT;S<BE
dit graag	kIK=9LD
dit is	Q:C?UIT
dit jaar	BMLd4IP
dite	,6hKIS^
dite le	BJ]USF=
ditta	L?KF@Jb
diventa	;>dCEAU
diversion	A@HGFGf
dividend	'0Rw0=N
dividend of	6>ZgBJG
dividend ⏎	BBKaEG@
dix ans	L@YYWG:
dix jour	N[EH;UQ
dk	[Y>KHKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	V<XPVEI
dlamini ⏎	aEaJ]H3
dni	-aBP.<^
dni .	>RPCAH^
do	KCU1jHP
do .	C*UG];b
do :	X=^;TE;
do a	?:WPXLR
do anyth	;0GWaB_
do bis	XWHWDK;
do it	a]H6MN@
do not	(6P@tdP
do noth	#cfKK5@
do so	aOYH-M8
do that	A[Y]=E3
do the	GaM<K6T
do uhr	INZLUM<
do zapłaty	m<>34;5
do ⏎	N;=7e<:
dob	FD;2N@k
dob :	?EJHEKe
dob ⏎	LJA6QA^
doble	REG@NIX
doc	VKH?YBC
doce	?MeW:L<
doce mese	<6lYFNB
doch	IbY:NC7
dock	KDMOU;[
doctor	=X:EI6e
doctor's	C_KA?JU
document	J67KV3i
document .	;>@9IIi
documento	8[<CZ/a
documento di	:9X[7AY
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=>
doe dat	B;hJ?KE
doe je	HLYCY@;
doen	4DGPe=X
doen .	'=<Z_Ab
doen we	OS>AXHR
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
doing	:CYAaNV
dois	UGFW9?F
doit	WD_;CYA
doit nous	a5fA4P1
doit être	Q5SGJ]O
doivent	ZGD>Q[:
dollar	1O>2Kl<
dolor	ISP?RGW
dom	?:TDDBe
domain	MZI=OUA
domain name	DTXI>^8
domanda	K^5;8A^
domenica	OAW5>VW
domenica gennaio	RIV:EYH
domestic	YhIB;I1
domestica	F@C@aIV
domicile	=SS[KAO
domicile ⏎	8?ZbNKM
domiciliación	U6W>XH9
domiciliación bancaria	=@]DcJ>
domiciliado	:aC8iE4
domiciliado en	3]HFbHF
domiciliation	T:V9WH<
domiciliazione	SBJ@VHH
domicilio	PaTU5HC
domiciliër	DF^=RFV
domingo	(Uc<6SO
domingo de	7TVF=>[
dominio	V@cC2GL
don	aTE;JJL
don't	FM^VK/S
don't .	R@ZMFNZ
don't be	[?VF>KU
don't have	M?T_TLC
don't hear	?Ra@A?S
don't let	6XEY;NQ
don't make	a=[CCDQ
don't need	;1FZd;T
don't pay	FV@:PRX
don't reply	L>aOSF:
don't want	@.]DOJ_
donateur	4>D@kFQ
donati	MTB?]H:
donati ⏎	DZKD[L>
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
donner	W[S=6E5
donnerstag	>GUCQHZ
donné	BJmDMG7
donné par	FDbMMNA
dont	f3KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	_:;;T4U
door de	F5FaNES
door on	I:GZ=XU
door open	=EEI9Qf
door tot	I7kH>B7
door uw	fJHEBJI
door voor	@IfKIE=
door ⏎	;FK1_OZ
doorgaan	S[QNEM?
doorlopende	HXLCZ@9
doos	E8Ua=WC
dopo	RVX>N7E
dopo il	CIaJSKD
dopo non	?aOLCEB
doreen	^=Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UO
dos	a=OBPUA
dos .	aPPF;FM
dos años	F;TFaIW
dos días	H>YMHMY
dos mese	[*TFWVB
dos vece	Q>CZOH>
dose	>8>74=w
dossier	E>3D_YW
dossier .	M>?>ZEW
dossier :	JGE9bB?
dossier ⏎	KIK^TD1
dot	THWZ>C7
dott	_]O;>A=
dott .	PXXIBL?
dott ssa	_YG=CBD
double	E:KIScE
douze mois	D^ULAS4
dove	KLNCa?D
dovrà	aWNHEK@
dovuta	cGXD;M=
dovuto	G0LJeNJ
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
dpto	SV>YHF:
dpto .	SV>YHF:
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
drawn	g.ZU)a)
drei	S>aOGQ:
drei jahre	YLSXVJ1
drei monate	T=XDUFD
drei monaten	RHYV?LF
drei raten	cMKGEKM
drei tage	>UOKJLY
drei teilen	ZCCV9F9
dres	R:;?S4c
drie	PaUCFN>
drie jaar	GcOJRK:
drie keer	^EI=SKG
drie maanden	J]N<@BP
drie termijnen	eHG8CDC
drill	=]K?>ZP
drink	HMES2aJ
dritte	]CP@AMX
driv	2w0F=P7
driv licence	Cr<EDC.
drive	CUN@9SY
driver	PF8^O7P
driver :	_EGa7?M
driver's	AnEIBE7
droit	E[KWBT@
droit .	?EKY]LE
droit de	ITaGSM?
droit à	PMO?NCX
drop	[B?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW>?[9U
dropp	a1C9^:G
drukkerij	E<O<]DV
drum	B2e]T6S
ds	9<LCNFf
dt	f4B7J=H
dt .	a<F?TB;
du	ASADaGW
du .	NAHaLH9
du :	R>^O9LU
du au	HHLP2[^
du bail	?^SKBLA
du bist	;?SHdKB
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GJZ;Q
du e	ZZSH@LD
du four	YTDG=RP
du février	MaX;RN8
du garage	MMaDBHM
du haut	I@ZW9ES
du janvier	.*B)l[d
du jour	I=YKJIZ
du littoral	B?6XXU[
du locataire	DOcNJNE
du lundi	?KYTSIS
du mars	OSPOYO=
du mois	T>U<[LS
du moulin	^DEQF9I
du novembre	LBP[VF8
du parc	N=K8aBO
du ponant	HZJY5ES
du pont	ODE8_MG
du port	UY9K4BX
du premier	X<=AaIT
du rhône	6@X];IZ
du service	4XWAbE:
du val	RS>YD@R
du vallon	VBM>ZHJ
du vieux	ZT[A:D:
du ¤	gLGG>H=
du ⏎	E[+dTE6
duarte	J[JZ@FA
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
due dec	NJL@[E?
due december	D=HK]HT
due dt	hBH<:D<
due feb	75;3G2k
due february	V5P%L2W
due for	%m2TZS?
due giorni	B<XH@VZ
due in	92;d//h
due jan	=5C#v>G
due january	dC="Q6A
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
dura	PLW@VEH
duración	=gS><BH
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
durch	PNWGTU7
during	JBaTI<O
during the	RIVN4AW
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
dwell	6qCD?J:
dwell ¤	EaMJINE
dylan	HITLSZ;
dès	aBH4C[S
dès h	MGIEdL8
dès le	BGL@/Za
débit	I+B"n<P
débit crédit	HFK@KLa
débito	+Zd6g=.
débito automático	A:PCeG@
débité	=<Z>j<-
début	8bS=.>Y
début de	AOYC:DZ
décembre	YD:WNIM
décembre .	NT>[A6V
décembre :	a@ETEDA
décembre au	FPeTLL6
décembre nous	>HFY[MU
décembre vous	@CN[YAB
décembre ¤	PJKLWB2
décembre ⏎	PaNAL>S
déchet	dFJDAHQ
décision	QO<WFLU
déclaration	F=QG:Gc
décompte	@9J]_B7
décompte de	P@CZPD@
découverte	EZ]HHE:
défaillanc	?dHEHD>
défaut	g:bE0F7
défaut de	cBTJ=IA
délai de	X6LJRWM
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<^@@YDK
délivrée le	@VJGaLG
démarche	EJ9eNDT
démarche à	H@@aOEU
déménagement	]ZOH<H;
déménagez	J:bG[L=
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
día :	B=CFWJ]
día de	UG45Z>Z
día en	IZB@?HV
día para	F7jHAIA
día y	a?aOGOG
días	JFbZBO@
días .	RPVL=WA
días a	A@eNYOG
días ante	QQb@7H2
días calendario	_AVH@NA
días de	YSK<ZGA
días natural	c>NGAMR
días para	SASI>KZ
días y	J@aKZM>
días ⏎	:PXE<SR
díganoslo	@QXYIMA
dña	C;aGSNW
dña .	C;aGSNW
dû	T@9IZBN
dû :	@LMAeMD
dû le	ZECDQH?
dû ¤	gKL:EKF
dürfen	[WPO/9G
dürfen sie	SAXa>G=
dürfen wir	a?>>??U
e	SRF=OJW
e .	RR=Ia>D
e a	TA[I?HV
e bike	JaH=YF@
e ci	NBSJ?MZ
e f	^>HHQLO
e famiglia	L?[LELS
e ha	=;GCXXZ
e il	CaTTQ?B
e in	^BbE=LC
e kwartaal	F;CA_JW
e la	NTWJTA>
e le	ROL[5EQ
e mail	2W]ZVJ:
e non	TaE2M?O
e per	dEGJHNJ
e poi	ZJaG8FC
e se	ca6H9VD
e semestre	jEJB9J@
e si	O,OIFHb
e termijn	]JKR<KH
e termina	QaELEM@
e ticket	42I;H:m
e transfer	U>E?d9.
e trimestre	S9FTHAU
e v	aMORX7%
e versement	{CAB&G4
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
early bird	@8=7@p2
earn	6]4Z%B^
earn %	;[D9ACd
earning	29GrF=O
earning statement	@GMiHN6
earning ¤	:FM[AFa
east	DH94fFX
easter	2[N5XPa
easy	bRF?J9H
eat	@ZC=87i
eau	p:H=5G6
eaux	J;DaQ>R
eaux du	M?D]OBN
eb	ELBC?I_
ebro	G=a@WIS
ec	1CLJnJU
ec karte	2GLJnKM
ecco	V@ESCTT
ecg	PTDF?J[
ed	d>UD8IO
edificio	b[ND<I>
editor	=RVEEVW
education	=RC[@ZM
een	EJf?AQO
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	fHGK>NF
een factuur	Y@ZFJLA
een half	C@cGDWA
een incassobureau	fJEH@OJ
een jaar	R"~O5C%
een maand	RKVE9EQ
een machtig	BGQHbND
een mailtje	?J_KDJK
een nieuw	5aLIUWG
een nieuwe	@^K?RDP
een opzegtermijn	T@bLGL?
een pasfoto	HaINLLC
een reken	C?]JHKV
een termijn	N:aH@MT
een week	Y@<JYKU
eens met	M>AZQLV
eerder	<o:aBB(
eerst	Q<iSMI6
eerste	UNRV/PJ
eerste jaar	]>PMLMJ
efectivo	>4>1u90
efecto	IeGELO>
efecto desde	QdED8G?
effect	9bSVP;>
effect .	OXTYFI9
effect on	:cSBAFA
effective	H^PaD>F
effective date	VeKI@L=
eft	a6B^M>0
eftpo	3FKAtD<
eg	2aHaJ:L
eg ⏎	0[CcN:K
egger	LS<c<B>
eggs	a9D1U:T
egregio	<SR[YI6
egregio signor	IWR]7I9
eh	WT;=VIW
ei	FCFPHKb
eiche	E_H79PU
eigen	SQG:]BG
eigen bijdrage	RBA?[FQ
eigen risico	QWP?THF
eigenaar	bMH8QG8
eigenanteil	c[@.F@6
eigenanteil ¤	P^E5NCB
eigentum	eZCL=NC
eigentümer	L7;_9=W
eigentümer ⏎	A@Be@HM
eight	Hf>aZG+
eight week	JgI>TN1
ein .	JOD(i:J
ein anruf	@]XHDV4
ein gute	dQFJGK@
ein guthaben	7SHdDLC
ein halb	3^QBXJ:
ein jahr	F>dFOFJ
ein neuer	DbADOI@
ein und	aITDALH
ein weiter	Z7[F:FQ
ein ⏎	>;UIEEa
einbau	BEC?K[a
einbauschrank	[DH8NX=
einbehalten	ES=Ma>7
eind	A-aAJF[
eindafreken	S:AdDC;
einddatum	,sN:A<0
einddatum :	D]OI<I>
einddatum ⏎	>c;ESFB
einde	?lC:E?J
einde van	IYTMQL7
eindigt	GaaCR@&
eindigt op	ESXHaA(
eindsaldo	W8?9<;]
eine	Pb7D:^S
eine frist	YBMV@I<
eine kündigung	Aa;<0B]
eine letzte	eHFEGNL
eine monat	m=N3ICF
eine neue	8o8C5IU
eine verlängerung	8jHGDJ;
einem monat	R8RGTKT
einen	NOVB5UR
einen blick	?POM]NF
einen monat	S1^OJFI
einen neuen	Di>KCK5
einer	DWe;:ME
einer frist	G3gIJFL
einer kündigung	Dg=JGL:
einer woche	REXG<KT
einfach	8Hg-N8Q
einfach weiter	<6pI>H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SQLBV
eingang bei	^9W@9KZ
eingang ihrer	AR@]QK8
eingegangen	XH?6aE:
eingegangen .	DR<CfK:
eingegangen danke	BFJGdL@
eingeht	fCOBDL=
eingeht .	fCOBDL=
eingestellt	2XN:mB8
eingetroffen	O4QSAYL
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	LDcMJO?
einhaltung einer	QEaMJO@
einheit	jFFG7E;
einkauf	R>LCO_I
einkommensteuer	f=BV7A7
einkommensteuer ⏎	bFIM=E>
einladung	<=IFHGg
einlösbar	5e@77X6
einlösbar bis	6gC:9P8
einmal	fXEI>H6
einmalig	B_AWON<
einsatz	[ZQD;EF
einschließlich	aSaQ6B6
einschließlich .	R[ZE=J=
einschreiben	R<UXSN=
einspruch	a@HVBE6
einstellgebühr	[GJCWJ;
einstellgebühr .	[GJCWJ;
eintritt	C:BP3Tb
eintritt frei	@IJFFCc
eintritt ⏎	KBIN9D[
einverstanden	A@eIQKJ
einwendungen	EU8RIG_
einwendungen gegen	NY@GQKQ
einwände	MGI]SM>
einzahlen	PEHBaG>
einzahlung	wDA6-C=
einzahlung bis	bKKG=JE
einzahlungsschein	pC>C?GB
einzel	X[DIOM@
einzug	=<_RaH@
einzuzahlen	r9;8FC5
einzuzahlen .	n>E<9G<
either	KCh61?]
either party	::jLGJO
ejercicio	@RV[KL@
el %	d=OV<K?
el .	NYAa;HH
el :	eJUE<LF
el ;	GT?]VNC
el administrador	aMLGKM@
el amrani	VN_E:JG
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
el domingo	:XaE>G5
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
el resto	oAC95C>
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
electricity	CPHt"CT
electricity bill	;ILq&MS
electricity kwh	YGOF7N]
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dF@:[?
elektro	Jb>VP;4
elementary	R:CF@@c
elena	fXG7ABE
elettrica	L<ABaGO
eleven	TiEIG:A
eleven year	8MLHXEW
eligible	L2T]Db4
elk	J9]8PSU
elk jaar	IA_MEZ?
elke	,BacaFC
elke maand	;6aZ]E8
ella	GXa?MGN
elle	XWLIR8?
elle est	YRQ].@,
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
elternabend	Q;<@BCe
elternbeitrag	UEB<]F?
elvira	hKD@AFD
em	?PT[W8G
email	@9eNYTB
email is	^<aOJOC
embassy	]OF9^?6
emeka	7[=:K8[
emergency	dQRI0:K
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	aNC@FBR
emessa il	_YHDGI>
emi	W[B7T<2
emi of	VYHBL@;
emil	afGQG6&
emilia	GXGS=KX
emily	Q?C??Ea
emisión	[NC=HFT
emisión ⏎	dCHGJK=
emissione	VZFGLK?
emitida	gLHACB9
emitida ⏎	^TLGHE@
emp	BIMbDK=
empfangsschein	bIJLDMJ
empfangsschein zahlteil	bIJLDMJ
empfänger	H7AZ6EW
empieza	C6M@SCc
empieza el	E@@G?Gg
emplacement	C_LB^K6
employ	MKF:DDd
employee	+8@dMDc
employee :	3??gUHX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KECKg
employer	0X8AL;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gc
employeur	/]AQIH_
employment	JU>G0>e
employment ⏎	E=K=EJj
empresa	?QVBVDT
empti	k9CA?GG
empty	Gf/;R?J
empty .	:Y@F]E;
en .	G>OYPES
en agence	KWR?8GX
en année	Z>]MFL;
en caja	7aLVY@@
en cas	RSMAK@X
en casa	ILO_8CJ
en caso	XWPG?MC
en charge	MGL=VEX
en cour	1QkU@C;
en cualquier	WMOUQG7
en cuenta	-TWabB-
en curso	PAaNFOF
en daarna	U:GIaL=
en dan	bMPC8AH
en dat	8RNGa[H
en de	QF@MC@f
en december	eDDHRN?
en demeure	eE=DLSJ
en deux	aF=SI>Q
en diciembre	b>8B>Jb
en die	^ZBHJK:
en dos	i?XB4I>
en décembre	lBK<5C<
en días	ZaBJ=X>
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	JJLT>Ha
en enero	SROW:IM
en espèc	BBK8h@;
en esta	JQ<J]W?
en febrero	G=aEVKB
en februari	FB;>VaV
en gaat	RXZCLD2
en gas	K>FT[IH
en het	R7SWRJK
en is	BP[J=LR
en januari	M9NQ<Kb
en je	LGPA]@M
en junta	cMKHJMB
en la	^=N]?9K
en las	K:[XRHN
en ligne	SWUGA7L
en los	[]=B6UN
en línea	UJ?]QJ4
en met	PhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	]DB0ZJ9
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
en troi	lG@T/K"
en tu	BgV<9U2
en u	?UQTJHM
en un	[YIK>Z.
en une	aKaD>T@
en uur	74TL]@S
en uw	Lb=HNL<
en ventanilla	ROI?^L=
en vigor	FXL?VFL
en votre	"BFtEG<
en wij	MVOHAZ7
en wordt	^FNJ5JY
en zona	eGKGELF
en ⏎	8SNSgG.
encaissé	EAO9bA7
encarnación	MYLF>KU
encina	O6@7SFb
encina ⏎	P:;7TH_
enclos	RHJX@BV
enclos .	YROGN;F
enclos form	>YV>D[F
encore	hB]F=9>
end	W]TCFN8
end .	QVP?VB:
end date	7[EJbB)
end it	MZRAFH9
end of	YXO9J5N
end on	LgF7T<8
end the	J8aDKH[
end your	aGb=8AI
end ⏎	Gj?KDC<
ende	H=WG><h
ende :	4:>@<Co
ende der	O7OERGW
ende des	G<hMSM6
ende januar	eDCIHLB
ende ⏎	:iOD?G<
ended	D2BSX=e
endet	5aR*Cc@
endet am	C>o8<["
endet auf	CAVKgGC
endet mit	:aHB<GO
ending	4bSLR,Z
ending .	aAFEL@P
ending :	KIMU_L8
ending balance	:EJ?=Lh
ending in	97Y=jD>
ending on	[]VGJ;1
ending ⏎	DZ^QR9=
ends	"f^+Ff:
ends .	8fVITP4
ends :	AYYE?QD
ends and	?b=FPDV
ends at	>^Aa?V8
ends february	8?KG[LX
ends january	9UP@Qa6
ends march	5SC80U]
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7TZ9:
ene .	E<BgIE<
ene ⏎	cRJ9NA1
energia	PSEMS:Q
energie	Dp.PGIA
energie haven	XGLZ>JC
energie ⏎	Wc@0LE<
energy	[]CJ?GN
energy bill	OGID=YZ
energy ⏎	NT<PH@X
energía	/3VMZEd
energía ¤	A=[ERGX
enero	Z@BISWN
enero .	@PSSIIT
enero :	H=R<WDa
enero ;	73aCXIV
enero a	[CT9SDK
enero al	DQE?:gB
enero de	UC?I^DM
enero el	_G@KOLM
enero la	=F@YbMG
enero no	HP9XSWM
enero por	LEaAHAB
enero que	PH>R_G>
enero se	7:KHfKW
enero y	A#a?IS^
enero ¤	K<QZWD2
enero ⏎	J#>RKUc
enfant	IQ^NST+
enfant :	WISGQH@
enforcement	]JMMTH>
engagement	K4KLK_Q
engine	VVI@>^1
engineer	"JG;JHr
engineer :	>@KERJb
england	<XJUOLT
english	OEA;@=k
enjoy	OPQPG0V
enjoy the	N1OOaBL
enkel	MYGI>IX
enough	V5pPHR+
enough .	?:adGG?
enough in	N=MF]L?
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]F5=SFV
enrollment	aILH?NV
enrolment	Y-V;9XR
ensemble	@GaITJT
ensuite	fMRI@J;
ente	a;@<VEN
entenderá	>FjJENA
entenderá prorrogado	C=eMJOF
enter	@a;@_PM
entfallen	eHGHBI>
entfällt	CS>Bb>U
entgelt	I:V@9C^
entgeltabrechnung	8?IXBCV
entidad	eEB;RI?
entidad colaboradora	fHFBFKC
entiende	Y>bMCL<
entiende prorrogado	GBgNKOE
entier	GUa[AJ:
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
entre h	D;aS>KX
entre las	;;[EDJ^
entre le	9OBd8NU
entrega	IECh"5S
entregado	N;@ZN9S
entretien	JI>Ka=U
entretien chaudière	Q7:?a@a
entri	VKV2.2]
entrichten	n7D)=U?
entrichten .	W:L<H[H
entrichten :	bHH;BHG
entrichtet	BPFa=IX
entro	n0UO5NF
entro :	SaT@0Y8
entro e	ZKLX@E:
entro giorni	T;YTYI=
entro il	a'PV;OS
entro le	>SRFUGS
entro mercoledì	8WbDAE5
entro sabato	h;YA3=7
entro venerdì	[;E?H@T
entro ⏎	S;OMO@R
entry	P[8BSKK
entry of	J<NLMMb
entré	9cFH:>T
entrée libre	9<AECMi
entschuldigung	1EKCZNe
entstehen	QPF8U?R
entsteht	M_FW;I:
envelop	VI>TW=H
envelope	nO<TK6.
envie	MPaKFK?
environ	O@BW9SW
envoi	_AKF=HY
envoyé	a6a9LG5
envoyée	?ZVIXMG
envío	[T8PKJU
equal	RXQ;NIR
equipment	3DWIRZZ
equipo	@cN@E@K
er	TEG6R=d
er avril	7@RP[@U
er bijna	PUD?>Ea
er een	TDbJNK6
er février	^GF=XIE
er geen	?TbKEKC
er gilt	9JN[LK[
er is	QQ[J?KI
er ist	T5^CLGH
er janvier	NNT:TNM
er mai	FZKI^M>
er mars	MJF=C9h
er nicht	U6IEGJa
er niet	a^GH3JF
er nog	BcPIBL?
er octobre	>QOaAL@
er op	];>X6JV
er semestre	BKJHaMG
er staat	G5^F_G<
er trimestre	T?@QLAT
er verlängert	V<CLEKa
er versement	nIJE0K=
er weer	Y?XNINB
er ¤	^=AA;I]
era	T-*VlA7
eraf	TZBC=^6
eras	5oIC4??
erbij	SN[LBJ=
erf	_QSCJC=
erfolgt	@]Mi92)
ergebni	@]JD^F=
ergibt	a?LV3G8
ergibt sich	eBMN5H9
erhalt	f=D=DJU
erhalten	3E7aj@K
erhalten .	C8>Hf=a
erhalten :	ZGJH2Ha
erhalten am	5cDH[L?
erhalten sie	(<OjTBF
erhalten ⏎	bGJ;RE<
erheben	Q@OFLKX
erheben .	Q@LFMJY
erhoben	S:B:^CP
erhöht	^8YB=HR
erhöht sich	_@BFCLY
erinnerung	aWQ:ZC1
erlauben	gJCBBK>
erledigt	*>AakE6
erledigt .	:IJZaKE
erlischt	Ep6;;CA
erlischt am	;jEA>D8
erläuterungen	TFIa@LB
erläuterungen ⏎	TFIa@LB
ermee	?TaLEMJ
erneuern	<6KCUFb
erneuert	TB]6T?R
erneuert sich	:RdLHO<
erneuerung	<^QHSH7
erop	WI_DME1
erreichbar	K>aLGOF
erreichbar .	K>aLGOF
erreur	Y;?OZC3
erreur de	^A@LVH?
error	5H:PX7d
ersatz	@fMGFD9
ersetzt	MMLLN=V
ersetzt .	9U[HaLA
erst	a+COHTV
erstatten	O6CXO;P
erstattet	U@XU9JR
erstattet .	=FT^DMV
erstattung	A=Km=A6
erste	bMZQ%U;
erste miete	aEQG?MF
erste rate	[BH?EZG
erstellt und	Q@UJSMU
ersten	a7LM]U-
erstmal	;GaJYA4
erstmal am	>WG?aKA
ersuchen	h>QA@G>
erteilen	]JLI@KX
erteilen .	aONMCON
erteilt	ZUMDRJ=
eruit	BYRLUK;
ervan	H:iJHL=
ervoor	9/THaWH
erwachsene	?a;EWDQ
erwarten	dHI:4E[
es	JD[JN=[
es am	=[DA:>]
es bei	aGKMIOD
es bitte	Wd>N@LB
es de	YWRSCD/
es einer	Dg=JGL:
es el	YXK?JIK
es gilt	B@aHRLV
es ihnen	9L<d<EX
es ist	:EMGhM:
es kommt	@@aD[K@
es nicht	MXZW8KA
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
esch	]EE@TE<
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
espace client	X=eBCLB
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
espèc au	hHIE<JE
essai	==lI?9C
essay	2<GR3Gn
essen	a>N>QFN
essensgeld	QPC3a@1
essere	N@W>U]@
est	@@KS]UP
est annulée	>CEEaIY
est bien	0PO<nJ<
est bloqué	F<ZNMNY
est de	?Og>X<B
est due	c:eH8M;
est en	)[YGeW5
est garanti	G^aHCD<
est là	[CU8LBL
est parti	C?DO^?Z
est payé	[BDX4ER
est reconduit	C2bH@IT
est reconduite	HEcNLMB
est sans	G>KAcKP
est soldé	EFJ:aHW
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
estate of	T?Hf5=@
estate tax	WNOBVM?
este	M2b2]a:
este aviso	BI@AT_S
este año	LCgH9K<
este correo	<_IZIL@
este papel	_F<D@;V
estensione	AbHFBF@
estimada	IZ?ZaB4
estimada clienta	WBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;PYE;
estimado	9XVTQT@
estimado cliente	A9VaXG9
estimado sr	6STQNIX
estimado vecino	WaEIQN>
estimat	XR=G#Ra
estimat payment	[JMTAL?
estimat tax	nTH*7GJ
estimate	1&B>@nb
estimate ⏎	-5G=3sI
esto	4LPHQWZ
estratto	R?O1Q@X
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	QGC[KH6
está	NHH8a9R
está en	QaA@OGJ
están	H7WFIWZ
esté	T]GE6IO
et	S_@HLKJ
et aprè	a:Z@=U>
et c'est	a?SECBN
et de	Ca8GaUI
et décembre	TGI<OKa
et fils	WOC?[A2
et h	=7^S:Ka
et il	X]:5[L9
et le	HNHY3Fa
et les	^OO8QDF
et main	IaKKHHG
et mme	KSW@ZCF
et ne	Bf9NIXC
et nous	=YLPZEM
et novembre	[G@@VJS
et on	6E]?bAK
et rien	:Q:H[ZT
et sans	eQ<H<IT
et sera	H7jLKMB
et si	T<LKXW?
et signature	@TGJF]I
et une	GJMaDNG
et votre	3aK=bDQ
et à	^>^BGI8
et ça	^@IJ<^G
etwa	BVBd+PA
eu	PMY1TB^
euch	K6V[REC
euer	^<^<;EH
eur	|*5^KE"
eur .	U,S^3c8
eur bezahlt	gOJ<7H<
eur bis	Y9BQ8X9
eur by	lELGI>3
eur fällig	d;L;CI;
eur ⏎	j17ZY5)
eure	Z9<XW?B
euro	~(ABdW"
euro .	m>IW>a"
euro al	?X_C@==
euro che	RAaEQKC
euro da	nLH::KE
euro e	[_BK>M@
euro entro	RCE?]G;
euro ist	K@B>X]8
euro per	OVGG=^;
euro ⏎	v"9#aM.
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
evitar	]6cA=B7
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
example	"Ya%O~C
example .	;6]C9b]
example ⏎	-ba;FYA
except	PM^WIC:
exception	e<B>:KQ
exces	MXYa#=)
exces ¤	O]]G4A4
exchang	E;IVa>K
exchange	BLA0T_Q
excl	SMfK3K?
excl .	SMfK3K?
excursión	[>:A;<a
excus	4=EAVDe
exemption	W?L;SGZ
exercice	WCCa6HA
exercice ⏎	RDF]9KB
exigible	n8<1OA+
exigible le	j9?6MA2
exigirá	bJIJBMH
exist	;VTJ[IG
exit	>cSKN4E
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
expensa	a?I?HEO
expensa diciembre	jFKC9IC
expense	T[DA?CS
expir	?pJ)0j-
expir .	d@3:HXK
expir :	-d;C:a2
expir feb	@UEIU>U
expir on	CyT:%3(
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
explanation	CCNW:N[
explanation of	CCNW:N[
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
extension	LcGIH@I
extension .	W[LGVB/
extingue	^h4J=J<
extra	MH<X@aF
extra .	Y0UGAb7
extraction	S:JC_F5
extracto	>QM@;Jf
extracto de	=VF@6Jf
extrait	KEUNH@V
extraordinaria	U@BGQHY
exécutoire	fHIF@LF
eye	T.:?R=l
eye clinic	U@JJCJ]
eyes	V[TP@D;
ez	8bBF=B_
eén	GaFE<a=
f	Kl>/Z5H
f .	UV<H^;8
f :	jGP>;LA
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
fach	T=]IUN=
facile	UY?>XD=
factory	8aD?QDR
factur	T;^>LKP
factura	YD=HX8G
factura .	Y;P;GGW
factura :	3fY?AMS
factura de	A7D_XGM
factura ⏎	f1B7CDO
facturado	SFJb*JX
facturation	aCWWEM6
facture	].E<f7>
facture .	;CIa[IQ
facture date	U>JDXC?
facture de	]>GWED=
facture du	a;<AWBE
facture f	d:H3LB:
facture n	WCI=O@V
facture à	=CG;eCW
facture ⏎	]:CIG@Q
facturé	Y2D?OOa
facturé .	C@NJXVQ
factuur	[DEHV9'
factuur :	LdJV;KC
factuur datum	L>RJaC=
factuur niet	?JUNbOH
factuur van	a<LHMD2
factuur ⏎	R9>4]=B
factuurdatum	s=9A:D<
factuurnr	aEBBKKD
factuurnummer	iJ;ICJK
fahren	:AUI=Je
fahrer	L@EPSCT
fahrrad	P9;WXCT
fahrt	NKPUE?T
fahrzeug	9bB<:CN
fai	aD?Y;J?
fail	lCbK4;9
fail which	hGb>4F.
failure	D?I;8iB
failure to	D?I;8iB
fair	%Cab.I^
faire	L:NNW;Z
faire .	:?3RiC[
faire parvenir	iBA7.CV
fais	LMOXU?<
fait	ESHD>Mb
fait .	BJaMKJJ
fait le	YH?=:O_
fait à	ASC@_FP
faite	IZPEXK;
faithfully	Q1UCWKY
faithfully ⏎	O3VITLa
faktura	a/8%b4'
faktura ⏎	M5=+g92
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	rQK5,@F
fall	hLICPC=
fall away	3aDXjD)
fall due	n4Q1SD(
fall on	dBXN7S3
fall sie	UPXF>KQ
fall to	gPE=<I:
fall ⏎	@?JHVBa
fallen	U8<F^IK
false	VASHXM?
falta	TB<M_:R
falta de	[9CF_JC
falta que	<6Q_RIU
faltan	lR@=6F6
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbPQMS
famiglia ⏎	H?_I?WF
famili	eI8@:-[
famili who	e:S@PG6
famili ⏎	W/9<?9h
familia	TNPTUC5
familial	3O>[2E^
familiale	Y>NMWMD
familiar	JMSO[H6
familie	aWOMT/+
familie yildiz	NBVW@LP
familie ⏎	E^LF@DL
famill	^@CHMFK
famille	LYVMPO5
family .	V:DAVVV
family dentistry	bKLI9OT
family ⏎	:aWTTI>
fancy	?ROVEIS
fanno	b=UE;F@
far	aWP<8<J
far ¤	aKNJCLS
fare	O@JIaTI
fare niente	;5Q[VY5
fare nulla	8OUC]OP
farm	_Q?ASFF
farmacia	M3BTaEH
farmer	SUIa<DJ
faro	F?FIUE_
farrow	T@W:KSS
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
fattura ⏎	R7H3]A8
fatture	a^JN+J@
fatura	f180W74
fault	RkADL7@
faut	PZZ1LBH
faute	I;O8YFa
faute de	T>PE9H^
favaro	OTE<?Ba
favaro nino	LTE<@Ba
faveur	F;<gOA.
favor	[IBd(>F
favor .	dKUF=LI
favor :	M^F_6I:
favore	VPRj%9:
favour	>TKf?E=
fd	@RDMDLY
fdo	Q?K<aHL
featherstonehaugh	;aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5CaU
feb .	G_9LMEM
feb :	M:Z>87i
feb ?	sOD72;3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	S@LF]Y<
feb for	8E]^<AO
feb mar	_:G?7=X
feb or	XWD>;<Y
feb pm	X=GDLWO
feb to	CAUY-aL
feb ¤	p4<@DM%
feb ⏎	VPQ;O]2
febbraio	?MO8EdZ
febbraio .	0Vc+8aT
febbraio ;	EPWJ?IR
febbraio e	5H]USAR
febbraio è	@EATaLY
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
februar an	?B]JJJY
februar aus	:8UTZHX
februar bis	LLL?:Q]
februar und	FV4R6cG
februar von	QFb@QD8
februar ¤	fIEIEIG
februar ⏎	JT;%]KS
februari	TEIV;TS
februari .	@_KUCRH
februari :	>8:Z[aB
februari ?	Z>>GJ?[
februari de	7@WB[]?
februari een	@ca><I3
februari en	MXXG7IL
februari is	V@TDLLR
februari om	XW=C:CR
februari tot	95aF@Ga
februari ¤	X'c]/L.
februari ⏎	SR8DJLV
february	SGCH5b_
february .	LTOS@WG
february :	L,FKQMe
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBAAo
february and	]HR9CaC
february as	9;?>jBV
february at	@4UN+Er
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdP@T-
february from	^5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	gIM>N;=
february or	mNA5JY)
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
fee	b5F?Yc4
fee .	J:Y(aVK
fee :	eHKIQ>:
fee appli	ODMV=aD
fee for	O5A<M[X
fee is	b,V3MOS
fee of	W6P@=fD
fee r	X:?ELCZ
fee receipt	=TJIcLB
fee rs	^BDX/?K
fee ¤	VUMIW?)
fee ⏎	I6?^MZJ
feed	Q:CRSAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKD
fees	z>J0U);
fees .	JT@?UFQ
fees :	NaGAa@3
fees and	I:HUXDR
fees are	]SQ@VD7
fees for	a;A6a<%
fees ¤	zOA/89C
fees ⏎	d9M7SA0
feet	@[@YEWA
fehlen	V2?Y6@X
fehlt	t>9B9L<
fehlt noch	nA@E:M=
feld	YP?<UEI
feld c	RM8CZKO
feldman	SBLZ4B_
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
fenna	@ZG4_UC
fenna ⏎	Q_@BWC6
fennel	=PT]TC>
fennimore	:kNJ6EH
fenwick	HCMW@EZ
fera	F<]LaKE
ferie	<<MiCEC
ferien	HKGNH@]
ferma	@cDDJGN
ferme	a:a?T6F
fermeture	=9RG?Ag
fermo	KMNB4Ba
fermé	MO?M?XW
fermé le	[AGI?WR
fermée	D5C>C8o
fermín	GS?DaJ@
fernand	9]FV;DQ
fernhill	?HPVaGS
ferramenta	Wa?FWD?
ferrand	S8BKVAY
ferrand ⏎	[;FK8F_
ferrante	VMUa7?F
ferrante ⏎	POW^@AG
ferrari	B8SCRIb
ferreira ⏎	ASRaW;5
ferrero	LLO^DB:
ferretería	PLJ1^DK
ferreyra	GD;WB^U
ferri	XUB=S=I
ferrovie	8ZKPXFQ
ferry	Da?MJ<W
ferrybank	JMA;15e
fertig	Y=DOBDW
fest	:e]K0PC
festa	=WX?HBX
feste	HVIH=I_
festgeld	9jL99U5
festgesetzt	_DE^6FE
fetch	JV>Z5?R
fetch it	@>H[?NY
feuille	aRRA?EE
feuille de	eDOCCL=
fever	R;LJJJc
few days	b:QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[JTH>FS
fianza	>^B^2BH
fiat	ZB@CYHI
fibra	TQQ1M]-
fibre	IKF5ab/
fibre ⏎	QNJLXS@
fiche	:RHdHJ:
fidélité	Y:B3Ud/
field	Z_G.A:Q
fiesta	FGFD8Za
fiet	5K8PFaW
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
fil	;SXaAG>
fila	@eO<HCL
file	FVa6G>W
file .	ZLRJ/C[
file :	ES?KPLW
file ⏎	7V@C_FX
filed	DSC28Xd
filiale	;>a6?]T
filing	g>JF8AJ
fill	EJTCAPa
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
fin le	Lc>:6a#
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
find a	69GSEPd
find it	@8C^Pa=
finden	?PWAR>U
finden sie	CUIEU@V
findet	K2XTCVS
findet am	7<=WMXY
fine	aMD"[BH
fine .	S8OCa@Q
fine :	b?JE?Z:
fine and	[>I>^@5
fine del	N^IG?NE
fine if	g@FJCGB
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
first	V8BYF[S
first aid	8i?:GJF
first clas	^>OJF]A
first day	3YC90Mg
first half	ZBJGX=J
first instalment	KDXIT[?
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
fiscale	9UTMZDT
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
fix	Vm33FC7
fixe	Cb4M_K-
fixed	<xE/H6O
fixed .	H]RHWK:
fixed penalty	oBM;GC?
fixed rate	,fM?8PZ
fixed tariff	MJaHGIM
fixed term	7k0@VC>
fixée	cGOHCC>
fjord	GDHDFf8
fk	EBIaNIA
flame	ccMA?E:
flat	NR=OMCU
flat .	Z^JIBB=
flat b	^@HAPLR
fleur	D9J3]>b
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
flur	LcG<8U@
fly	<m8-[J5
flying	WPJ<;a9
fob	WKO=^C7
foglio	ZZLB3BQ
fois	i=EHMI=
fois .	M?E[BHX
fois :	eCFT5B?
fois ¤	aBEEYI;
fois ⏎	l?N54EE
fold	LL=?9aX
folder	8H?VUQZ
folgen	W]?JJNF
folgende	cGRLEN?
folgenden	9HVB[aD
folgt	F@HQ3>a
folio	?8GLRF^
folk	EVY?YP@
follow	^>LSQHB
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTCRM<
foncière	N;AG]Z6
fond	XJ@DA6]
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
for an	SM64F=f
for another	P9u240R
for any	>YLO[I?
for anyone	7MRIHk6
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
for february	[)8,e6Y
for five	@WEU<HZ
for free	^LDCA^?
for from	:MWL_KX
for giving	<8@9M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VYDA;BS
for home	H=DG@Y[
for income	?DNA]JX
for information	4>@6U@e
for is	f8FE>BK
for it	Z,Nm73=
for jan	]:BT78Z
for january	W4><bJF
for july	eDNCIHC
for jury	BBJFIHe
for lett	9SADaFI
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
for october	ZNOLZO<
for on	P3@82k6
for one	DXa4Oa"
for our	Y?VIFZ:
for paying	>LO7kH@
for payment	L:E2i8H
for renewal	-bB;ZQE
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
for year	B>a=89h
for you	TKLaQAA
for your	[F<-TQQ
for ¤	CGS@Eu3
for ⏎	N,UNMaK
force	FYQ5N:R
force until	<VS>6AZ
ford	QI>C>[U
fordern	gGFIAMH
fordern sie	aHFNGOL
forderung	_??4WDM
foreign	BfKIKL=
forfait	QDYQJ8L
forfait ¤	ZD;DVJB
forfaitaire	n>FFFE<
forfaitaire ¤	e@GGPHB
forfeit	MWW79a0
forget	"YA2u3K
forgiven	3BMAp?4
forgot	_QBXBH=
form	CFR@C6k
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
formule	;]SDLOE
formulier	PV;[6@X
fornitura	hCO@EJB
fort	FKf:7PR
fort .	E?hJFN<
fortbildung	=iK??C4
fortnight	YXNSGG;
forty	:aLSMT<
forward	K2NJJ3f
forward to	YMLI6CZ
forward ¤	8@QYJB^
forward ⏎	R>G:/Hk
foto	Q_P;EAG
foto .	SQBH@N[
found	PWGNaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	N5ai;2T
four year	Im<?EC1
four ⏎	>JDEZL_
fournisseur	>AMGWFb
fourniture	O]FJBU@
fourteen	bPKFGB:
fourth	aVIKAG;
foyer	SHORB>W
foyer ⏎	O=UX:CR
fr	WHF>L/Y
fr .	r.TM:1@
fr uhr	G^KF]J8
fr ⏎	6]>BcBL
fra	7YHF_EA
fragen	==YAYZJ
frai	X>F4KhB
frai .	aC?H>[A
frai de	ZH;5Qf"
fram	@=L<dV:
frame	^[@:G7B
france	8QG@_Ca
franchise	aAVKTA7
française	@SKIFKa
frau brandt	DaGUG>H
frau dr	H_[NFD:
frau mag	^Q?R5FL
frau petersen	DaAG7EY
frau wolter	YRP-I@R
frau ⏎	U4I?_YI
free	0J;86~P
free .	KJ+)TR_
free cancellation	;>9=I1j
free entry	;d9HWK5
free for	GDJ@<a[
free hear	C@HFJf<
free month	?][=/.N
free of	?ESX<2_
free on	:VVGDGY
free to	9b8??ZA
free trial	;Sc@@L:
free until	>HUIA:c
free with	V;ZI>a;
free ⏎	T4=;:j6
freezer	;EEX=Ab
frei	=a;PF4]
frei .	FjM>>F6
freiburg	9FTF[MV
freight	VDQE?ZT
freitag	[D[R/SH
freitag .	MN[V?ID
french	EMFKIFa
fresh	2mAVC:K
freuen	1RHRRST
freundliche	GSXTSH:
freundliche grüsse	DXQOaI.
freundliche grüße	PFaV6MQ
freundlichem	A]<U5K[
freundlichem gruß	A]<U5K[
freundlichen	[KPS@@I
freundlichen grüßen	aLNSA@J
freya	mBG@9>E
fri	C-C%W#r
fri feb	N@I?Z;W
fri jan	S8B9B<i
friday	]7RcC-G
friday december	X=E]6<M
friday february	7QTaa=/
friday january	P8RIWCU
friday march	ZSMWA9C
friday may	fKNCGMD
friday th	XJVR==M
fridge	;4BX@7i
friedhofsverwaltung	cW;>/IM
friend	=T5*]i@
friend of	/I.,a__
friendly	aFAY9UK
frist	FCXIa?F
frist .	PYCAXI?
frist bis	M@AS_H;
frist kündigen	?cJA?G:
frist von	I1gHKFI
fristgerecht	P^7@WK4
fristlo	qC?F9M@
from	?P=MNY]
from .	V0@W0Le
from :	<aZDAUO
from all	OCW[;>T
from am	9@EB9<n
from april	IRIQ@*a
from august	K=@6YEc
from feb	Z>SS7aN
from february	CV5P;RZ
from jan	5iT_BO3
from january	QTEU0WM
from july	D?SS;Ka
from last	RDBb8?T
from mar	X6ZS>^O
from march	U7EBGCh
from may	?3_aGUM
from me	WGI>a><
from mr	BBM;qC5
from mrs	@?LH_[@
from ms	?HMCgI9
from next	a>@?CG]
from november	5<IiY<P
from october	EQIb4>M
from our	GXAZB[?
from pm	9UGFA9b
from r	89a@@h=
from september	K?CXRHQ
from the	MT<>W:Z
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
front	TMLV2IR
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
fuel	NI<K[]'
fuent	M6RAaHZ
fuite	TY>GTO;
full	6VEKbSK
full .	0@AKV_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	PCJ9^KU
full year	R7Y:9Qa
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
funkwerk	^?[S9LB
fuori	Y?RHOX=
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
fällig	fa.%I5H
fällig .	wZ;4*C-
fällig :	LXG8HCR
fällig am	fP@4A=E
fällig zum	TGLa?HH
fällig ⏎	AXJ,fCD
fälligkeit	[H[%S<3
fälligkeit ⏎	N?_4X>>
fälligkeiten	hIIFEJC
fälligkeiten ⏎	hLLK7NH
fällt	XYL;UG/
février .	NUU<LCQ
février et	T^LH>JA
février pour	YIIUU4K
février ¤	S@Ba9<7
février à	VTJ=8KW
février ⏎	QH>;X]A
fête	LQaA5XD
fête .	DGZH?UO
fünf	>eCSUS3
für	9RQEVMZ
für :	@RT9Y[5
für das	FOMT?0_
für deinen	MGIBZJ@
für den	FcFCT6L
für dich	K9Y?>?a
für die	I?MOQ/d
für ein	<4hJZM:
für ihr	A9VeLEF
für ihren	M[G5B@Z
für januar	fPN;SG5
für monate	8aaE>D@
für sie	<S:aI_P
für weitere	UO[G>IE
für ¤	G,v<,Z/
für über	aDFRGH@
fürs	TD4:XA[
g	KNE:QO[
g .	XEJ>aIE
g ¤	B<J9Ea_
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
gabi	MWUMJM=
gagnon	FTT6]FK
gal	b=G2MO6
gal ⏎	iIJ=K@@
galette	KEJ9>]V
galette des	EBAA<Xa
gallery	TAHFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RI
game	W]=41MN
ganz	T1]FTGR
ganze	aBPEXN9
gap	YFOBa>0
gap .	aQCLJF@
gar	>IJB5Gh
gar nicht	AIEB5Gi
garag	9_LE?E]
garage	^bH;@*M
garage n	PMTHUL?
garage ⏎	L^7CS/I
garaje	9aZGDC3
garanti jusqu'au	EXbKDP;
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
garde	3GfXPVC
garden	YDII[3O
garden waste	Z>UDNGP
garden ⏎	XSaFNC7
gardener	_SO;P?9
garder	Er%C=WF
gardez	RaXMN52
gare	HIR<S>Z
gare ⏎	KO@C[BN
gareth	EaLGJGF
garnier	?QEKDIa
garten	Q;aF>JX
gartenbau	^@B>??T
gartenbau holm	Y@CAD@V
garza	F^V;TL>
gas .	W;aKDMT
gas bill	aIK9WL;
gas main	J=JLKHe
gas safety	Do?89C?
gas ⏎	NYAPD3^
gastherme	M<VD?Ga
gasto	M49?PbS
gasto de	a=E:G^>
gate	J_IJO?K
gate .	TWBU99K
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	U[;AHBQ
gave	:PKVYGQ
gave us	8QFXSVU
gave you	9iPFEG4
gavin	@>V>cIF
gaz	C0Q3hLW
gb	2VCHkMB
gb ¤	>=FEaZH
gb ⏎	3abFZE4
gbp	O;BTJj+
geachte	NVO<LXK
geachte heer	;]KKUTL
geachte mevrouw	TND5HZX
geb	KkC(F8I
geb .	KmD(F7F
geben	gCaD5BC
geben sie	a:_;4GS
geben wir	a_BCIG;
gebi	<j@D6F=
gebitsreinig	_B[J?KI
geboren	9OHUJ2a
geboren am	;;EX@Dc
geboren ⏎	NLGWUA;
gebreke	dAHJDNF
gebruik	GJMD:Ta
gebunden	78K@<eW
gebunden .	6BBEGfL
gebühr	_NE<GW9
gebühr ist	^YSF7D8
gebühr ¤	^CMEND?
gebührenbescheid	mFDG6KD
gedaan	LJ7P:Ac
gedacht	M]=IBET
gedekt	=]PFPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	?LJ[TOM
geehrte frau	:LHaUQL
geehrter	XQFNG:S
geehrter herr	TRBQI:T
geel	AX=CQAa
geelong	=dEJ=W9
geen	EJG%QQf
geen reken	7L<EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHEJT
gefällt	=[JV=Y5
gegeben	F@BIbH9
gegeben .	PEEUZM@
gegen	SL@WSa1
gegen die	PKD_CK>
gegen diesen	RTCUTH9
gegenstandslo	I@?7jC8
gegenstandslo .	MB@7gC:
gegeven	>JQDXEX
gehalt	53@4Q>l
gehen	FNUXQC?
geht	U[_Y5<.
geht am	6I[aBLF
geht bis	TMbC@D1
geht dann	PXaI=LB
geht das	aC>T;H=
geht der	iEOA8I=
geht es	;aP[:F<
geht's	K6nH?K;
gekauft	9i;C76N
gekauft am	>bG>:8S
gekeurd	HiFB::8
gekregen	Aa;Ce:@
gekregen .	A[KFbL@
gekündigt	VPNF<FS
gekündigt .	eIQJBL<
gekündigt werden	O@QJDKV
gekündigt wird	T4PKIJX
geld	d*-fKV:
geld .	J@F6VaI
geld bis	PADa>KA
geld ist	;WJaKMJ
geld nicht	k<9Q5F9
gelden	BTLI?ZU
geldig	6sD1=[:
geldig t	<r@>?;/
geldig tot	4fIBOa/
geldig van	FbCHFE@
geldt	ATU6[VA
geldt tot	:UO>UZ;
geleden	B[JZ<KU
gelegenheid	bIHLDMF
geleverd	^6SQV>0
geliefert	G=L_S>?
geliefert am	XEINXF?
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelijke termijnen	@LJW]NL
gelten	72Z?WV[
gelukt	ZP=?RBB
gelöscht	CV=RQIW
gelöscht .	CV=RQIW
gemeente	KaAAQ1Q
gemeente haven	jIN?9IL
gemeentelijke	dFE?KF@
gemeinde	JL9HB3k
gemeindewerke	[A=U9E]
gen	SFRNF;W
genannten	DC9BgLS
genehmigt	7Q:ASDb
genehmigt .	9??CWGb
general	?aFEVQJ
general insurance	?a>YTF?
general rate	hJLLFM>
general ⏎	NSKI@KZ
generali	PFNC>J^
generat	UVX@YF2
genitori	U-Y6B?a
genitori di	]ECKVN=
genitori ⏎	D7[BNE^
gennaio	[<DIJKZ
gennaio .	GHJaFQP
gennaio :	@BMSa>S
gennaio ;	RDQaAJ@
gennaio ?	pF?B2E<
gennaio a	AXYCRH>
gennaio al	Q/@9-bX
gennaio alle	3:fGSIR
gennaio dalle	DQ@E;=e
gennaio in	TCO=[FI
gennaio la	Z9SOKU9
gennaio non	F5O_>WL
gennaio ore	D<K>J8j
gennaio poi	OL4Q5;^
gennaio si	?7fEJJZ
gennaio è	6Q@XcGK
genoeg	MLW?TDM
genoegen	aAQDNH=
genoegen ⏎	dDYG8H?
gent	MJDJN@^
gent ⏎	WDQUMH?
gentile cliente	IPdOKD=
gentile sig	FLIXY:E
gentile signor	>ZEa6AP
gentile signora	];XIOCH
genügt	JZa;EU%
genügt .	;XVGRT6
genügt ein	I^SHGM=
geoff	aQF@RGI
geom	SMH>KUR
geom .	SMH>KUR
gepind	0QCDm>R
geplaatst	IUU@VC:
gepland	?RHLSE[
geprüft	JS@WA>Q
geraghty	a=LQEGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBXJ;
gerlinde	=ZSUPCG
gern	GaK3IJX
gerust	=R>E_FT
gerät	;gA::?R
geräte	:jE@<C?
gesamt	k=7O@NB
gesamt ¤	nDC2B>:
gesamt ⏎	UD?BYLE
gesamtbetrag	BDG@gJD
gesamtbetrag ¤	>DMAhJE
geschlossen	NHb>F9T
geschlossen .	UDL>LB]
geschorst	a6DJ?MZ
geschrieben	L;;CaJ[
geschäftsbedingungen	AC^I?J^
gesendet	J?VIDJX
gesendet :	J?VIDJX
gesetzt	I?N_GJX
gesine	UUFYP,'
gesine ⏎	A]W4aC;
gesloten	CS>9UOa
gesloten .	>OYKaNA
gesloten op	OANCZX7
gesperrt	U_2;M:T
gesperrt .	Uf;KGK8
gestellt	ZBOD=YM
gestion	AQVFQ[@
gestione	bPCAMB9
gestión	a=aT?K=
gestoría	ZWMOAJ@
gestrichen	HBI?bDJ
gestructureerde	fEFH<MD
gestructureerde mededel	fEFH<MD
gesund	@RIWRJN
get	D<2c,y@
get a	IB<G@m>
get in	7:D_@=h
get on	9NH_:VO
get one	CEXJLaB
get that	fSK?HAC
get the	OOKW'_9
get to	L@HHFMb
get your	MB:?EV^
get ¤	4*An/a=
getekend	]RJEOL<
gets	tOLH,O5
gets you	SXMYY@6
gett	CWTQ)PU
gett this	X<bI?RE
geven	RQUF6DS
gevraagd	LbBIKM>
gewartet	IVOAZJ@
geweest	O=IIOL^
gewesen	X:?BTKZ
gewohnt	):QDa>d
gewone	aSWE>F;
gewoon	D?_1VUP
gewoon door	BO^LRH?
geworden	S<@U>Da
gewünscht	8Q:EhIS
geyser	M@GEbHD
gez	@FPIRH_
gez .	@FPIRH_
gezahlt	G62eH6S
gezahlte	E:9JU?a
gezien	g@BJCK@
gezin	7aSASBM
geändert	L=OHZX<
geölt	SQ<?9Q[
gf	_=W@@JX
gg	Y^VQ3?3
gh	IcGELH=
giada	EaUH@P@
gialla	=<VBUF]
gibt	:JH3Ja^
gibt es	,OH7Ea]
gift	"wB,VGN
gift card	'e>I=VK
gift of	:USCXLN
gift voucher	6pF<?;8
gil	1c89aBF
gilt	LdYD24R
gilt als	iQ[H4M>
gilt bis	;eBA@AB
gilt der	?>OKGN]
gilt für	8Q^I@MQ
gilt noch	>aVHCI7
gimnasio	IFD4_2Y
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
girasole	O<<R[=F
girl	[2</e7<
giro	D:X4_EV
girokonto	:cKKTQ2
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
give the	R[YC5;G
give us	:_e>F94
give you	dDIRB^.
give your	aPKWG?7
given	aQT;KEB
given .	K[K?SV5
given name	IeMLKKA
given to	W6B==bM
giving	%ENZX]O
giving you	AgDR?O6
già	N^<PLMF
già pagato	YA@BHHY
già versato	GAaC_I>
gk	^YCH9GH
glad	FDY<ZBM
glance	@X[JDIK
glas	DRLR_N;
glass	DYB32QT
glaz	KFM@R[O
gleich	M2GU@Gb
gleich .	P6MHFHa
gli	XNL3JUO
glov	9OOI<Q_
gläubiger	DDDBdLB
gmbh	aLFWF=D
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
goed om	OSGJ]L?
goede	YS]FFD=
goes	D4PiZLE
goes back	8>5dHbN
goes from	83M9V<i
goes in	X?HQ=RR
goes into	=]NVVJ=
goes on	0?kJc6B
goes out	P8=Hi>B
goes to	o9=TD&H
goes up	9?AfIUH
goff	FUARM9Y
goff ⏎	P?P=SH_
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKR_>
golf	RQK9a<G
golf club	V8HC]BP
gone	4]WLWTE
gone .	ABBMZ:a
good	.x@HBUA
good .	6eCDN:O
good for	1vE9<QB
good news	D;JkFOI
good on	dHW@AI4
good remain	aINMBKE
good through	-iC5Hg4
good till	8NAIAaT
good time	<UJ=^>M
good until	?iO8)IH
good ⏎	W@HU?JY
got	5RMR]7T
got a	@GT.KT^
got it	R:G5n@/
got the	C@Z>WCY
got your	UTHGO:P
gott	5EW<aF]
gouden	B_DURH8
govern	SaIETM7
government of	:YHEXHM
gp	IRO;;Da
gr	Ia@aZ7+
gr .	F>@aY>5
graag	u>V,,6M
graag overmaken	eKMJ?LI
graag uiterlijk	nII<4LC
graag voor	l@FE9>:
grab	cQ:.AaF
grabstätte	MO7CZLP
grace	f<W7C=N
grace .	dABL?JH
grace period	MFbJPK9
gracia	bL@-[2E
gracia !	c<V:J@@
gracia .	GcFNXG5
gracia por	9HI3h<]
graciela	bQVC9J<
grade	eJIWE5>
gradska	iMOB;OE
gradska plinara	iMOB;OE
graham	H[GS3BS
gran	9HXBAS[
grand	B6a1IeR
grande	.aJR<VU
granite	L^=D2>_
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
graz ⏎	:X8_^:2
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
greta	jR>?1P8
grey	.?HL];i
groen	JPYT=CQ
groene	?QX_NID
groep	Q95:78a
groet	RPXDKQ@
groet ⏎	<H]JLYN
groeten	,WaPUBF
groeten van	=RSLKMU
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
groupe	FUAeDK1
grove	L@GBAOb
grow	Z>J7cV5
grower	<=Tf;>G
grown	[7CX99Q
große	@QQUDDW
gruber	>Q_[VG8
grund	D>PQTA]
grund :	FEB?XD_
grundprei	D^H?WA=
grundschule	LEB;K;d
grundschule am	R8:<7=j
grundsteuer	e?<AKC5
grundsteuer b	QEE?]J=
grundsteuerbescheid	dEH?KE?
grundversicherung	D>SASH[
grupo	<TQFBT[
gruppo	4aYFSJ:
gruß	OgO9=<B
gruß ⏎	Bh/S=IO
gráinne	3X^a?G<
grüezi	?SY?]F5
grüezi frau	?:gDVH@
grüezi herr	La@H[L>
grün	[YCFQJ:
grün weiß	TZ=KSLA
grüsse	>VTYYG+
grüsse ⏎	CXROaI-
grüßen	]KORJ@A
grüßen ⏎	PLT<ZHJ
grüßt	b?T@@MC
gsm	dJIMANK
gst	d4P7LYB
gst %	cVOJ@N?
gst ¤	EJM?bU>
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
guichet	aeF@8A9
guida	UYA@XH8
guild	hHC+H?G
guild of	e@I5=CS
guildhall	;;KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	OCFh.C8
gut	SXM8V;A
gute	XJSR@8R
gute fahrt	ZXVK;K9
gute neue	eQEFCH?
guten	JJLUY@K
guten tag	JJJUY@L
gutgeschrieben	>URa9AN
gutgeschrieben .	@WUZ?FP
guthaben	059aL.h
guthaben von	5GGiAKD
guthaben ¤	-1=QZ6h
gutschein	*U8TITS
gutschrift	D@>h%;X
gutschrift ⏎	CFKb@MH
gutter	?5C5WhH
guy	jM@;L@7
gwen	1P4GS1i
gwen ⏎	;aFVWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	LR>WUFL
générale	R3QLL<Z
générale du	TA?T@@X
gérance	VJGXRG7
gérard	LaAPQE=
gültig	5eG5KO>
gültig bis	5rK?KP"
gültig vom	F[RA<V3
gültig ⏎	6C:@]6a
gültigkeit	Ak>CC@A
gültigkeit .	DcAFEKG
h	KH?KC:s
h et	Z4^P6EV
h h	A6:O4@j
h on	[GN>LJM
h salle	==[F@@_
h à	OJ?90Ti
h ⏎	:A5L,*~
ha	P?4[HKa
ha de	RYWFHO@
ha devuelto	oD=I:NE
ha durata	HZXKCM@
ha già	SDXHUJ@
ha renovado	h;1AAC]
ha sido	F43OW[Z
haalt	@IACTBa
haar	<LcSTGA
hab	h=DR>D9
habe	_25MHAZ
habe ich	X7;@PGa
haben	OO@UQOJ
haben bis	[?CC:La
haben sie	Z:=bF<K
haben wir	SK0GXPW
haber	4M=kBBU
habitant	>_DJFJP
habitation	EaY<8BP
habitual	<AZL=Da
habrá	>NF=JDe
había	:@HGhMD
hace	CU6R_PQ
hace falta	3N=YhAL
hacer	J)NgS>G
hacer nada	K0a_N?C
hacerlo	X:^FHKK
had	bRT3FTF
had a	SUF4IVK
had been	RTKSPF?
had enough	64nHXR6
had it	aNK>=FS
had no	iVY=.?:
had to	AV?a>FM
had your	Q8?VNZK
had ¤	iDL6<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	eS:38XA
haftpflicht	Y>R^<E<
haga	8Bf6_?R
haggi	;DABGbS
hai	FQVXX4+
haie	aFYU8I@
hail	?GL]@EY
hairdresser	P<J9b>F
hal	DWE?BAY
halb	2^SBXJ9
halb jahr	3^QBXJ:
halbjahr	MLQ@D?a
hale	Z7O;SHW
hale ⏎	]:C;THU
halen	33b:a]B
half	l*L<Ei;
half is	^CK;UR=
half jaar	>@cHEXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?T]7@R
half price	3I<;Ew%
half term	RKT9UWD
half year	f7R>8>a
half yearly	bEHVED5
half ¤	VGH8]<7
halifax	GZYY9EI
hall	IV9HFBd
hall .	ZHUZ<=G
hall on	=;Y?aDW
hall ⏎	Ya0/'@Q
halle	E_]:>8A
hallo	[Z7SM<B
hallo herr	Tg=GFI7
halt	LQUH?@W
halten	B7BRAdG
halten wir	EGBGHaA
halv	hGV6<BG
halv :	^<H;>IR
halve	9CN@=aG
ham	J>QWCHX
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
hand over	eR>C9>F
hand the	ZYV>>DC
hand to	lGJC8JD
handl	TPG4]78
handsender	9a^HAM;
handset	a8Q@VBS
handteken	PSRBZI>
hang	BQKPN6^
hann	H;^7WBW
hannah	8U=U6Ee
hanno	25TLNCf
happen	YIY@W7D
happen next	9MaUXI:
happy	MaZPS-=
happy new	ICZ?ROU
har	7X91c4=
harbor	M@KFRH[
harbour council	eXKF9K?
harbour mutual	RZHG@NB
harbour office	F9_2^:I
harbour saving	9SC8@Rf
harcourt	S[FIVG9
hard	j:d2G9>
hard feeling	:<mGUE9
hardship	]FLHVK=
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
hartwell	bSNKENE
hartwell card	bPNKEOH
has	KR7GdIP
has a	L"]P9El
has already	L2=SEEh
has arriv	]5A_?AJ
has been	CE0IkIQ
has chang	2V67T<h
has come	MB;CYP^
has expir	TS>K=XC
has gone	J[A3a>6
has not	aKZE2FN
has now	M>H_WC?
has paid	SJE>aD?
has pass	T]IYCH8
has reach	6ETC^]L
has to	kWP8"Q:
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	LOT[LG9
hast	@2[AWA[
hast du	C:[E]CM
hasta	TRW;2US
hasta :	WRS@7=Q
hasta el	S:^D5RZ
hasta entonc	;_>IPLZ
hasta las	9oFA8A5
hasta ⏎	Nj?6K.E
hat	[6EOV4X
hat .	KQY86C]
hat die	_C[Q;J9
hat es	Q5OH^MV
hat keine	cHCL;NX
hat sich	?;B8lCR
hatch	j5F?ODB
hatchback	Va<KQL+
hate	To<>0H/
hate to	UgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=<CA5
hauptversammlung	GDIZUI@
hauptzollamt	T8B:XHa
haus	RDF,CIf
hause	<=ACDYd
hausmeister	<NYEFFW
hausrat	E1Q@lE<
hausratversicherung	Hf6>ZCD
hausratversicherung ⏎	Lg6HEFL
hausverwaltung	YCRUP;;
haut	L[]R09C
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
have it	[YVV%6D
have look	RPLPYK6
have moved	Y[GRED;
have no	^k1@@A@
have not	k>FAGBJ
have noth	DYKT[L>
have paid	V?C^,CO
have receiv	Z5F^]B1
have the	YV6X>;M
have this	uWC6.E3
have told	MH8Di<2
have two	@LKFFaD
have until	I;b)aZ:
have you	SQF;[X0
have your	d)PHT@W
have ¤	a5:R5:Y
haven	l],K2F5
haven ⏎	fVB<?@=
haven't	Y]R94HL
haven't paid	UDLEYK?
having	KYFOR9L
hay	RaRKL;=
hay que	aUXD1F/
haya	PA]?UFH
hb	OL4aA:Y
hb ⏎	SW<NFER
hc	]aBU6J<
he	G9EXVJZ
he has	?:@^>Ha
he is	J;UB@Y]
he'll	&OMRS>]
he's	EaEPU0O
head	eUM@GP1
head .	a<>A<YB
head of	Q>XLKZK
head up	.jW?M43
health	<P5OH0h
health form	K=DA>Ec
health fund	V?GXLDP
health insurance	?bMG[M=
health medical	==W<SH^
health plan	aF?@7J^
health ⏎	YQA:;G[
hear	=PWIOWO
hear about	;?IJ[J[
hear from	CHj9/GT
hear noth	]QHX5:F
heard	SbHQ/QC
heard from	QbRW5D6
heard noth	dKGKEMH
heat	<UMVCXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o-O=R?.
heb ik	m=@?JA4
hebben	M:EKdDP
hebben de	A@GBaIZ
hebben je	KEBe=G>
hebben uw	:LD8aAW
hebt	aIBFM8R
hecho	_HF:1b8
hecho :	gFKFCLE
hecke	R;@;=?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	CP8M_<]
heeft de	NaF?UH9
heeft dit	<FXaRLE
heeft een	6ESJcMU
heeft ons	CHHFdNG
heeft u	MLIAHIa
heel	N2cWGOJ
heer en	SaELCL>
heer hoekstra	YGULSM=
heer s	TPTB8LZ
heer ⏎	@FWHBLa
heft	:Pg@@;E
height	UZMFOU=
heike	>XCW[E?
heil	;VJWDEX
heizkostenverteiler	B>LHJHb
heizkörper	E<CV@Fb
heizöl	aEI8KG6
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
henrike	RGBA:[P
her	]VIS85M
here	gE>MHc/
here !	RCIB@UZ
here .	eM=FHY2
here by	r=@:=FD
here is	LVDT[G5
here's	F"QMae>
here's how	I<H^VH;
here's what	;>WD^KT
hereby	TB@@6Gj
hereby certify	JAONLNa
herinner	dM?>RJ:
herinner ⏎	dZGK6ME
hermano	Y_?@5CO
hernán	BHY[VK;
herr	^j9T:5?
herr obermoser	VSKBXF<
herr pohl	XFDF]M8
herr yıldız	ZGJ>TKQ
herrn ⏎	ETCJaMP
hervé	ZWV;?H>
herzlich	@SKEHIa
herzlich ⏎	UaMKHM7
herzliche	@YPAZIA
het	aILGP<R
het .	CMHDbL;
het ?	=VSDEYA
het abonnement	YHAJ@H_
het bedrag	b6<YRA%
het bestuur	V?bKEL8
het binnen	B>?PTE]
het contract	O1UGRJW
het door	C?^YGMI
het dossier	BBGDfK7
het eerst	?HcYBME
het eerste	Z0QV=ER
het einde	B]RKTK7
het formulier	RP<W8@a
het geld	;<Y_QJU
het in	S8ZI5I[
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
het terug	LN6M]BQ
het uiterlijk	IGfJDL>
het verzoek	V<FFYDI
het weten	ETSY>I:
heuer	U6c[?H/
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
hi mr	T?=FcEP
hi mrs	ENI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	TEB4aYF
hierbij	YRF9/A^
hierbij de	[;P?,F_
hiermit	X[C5FHP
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
him .	A@TFaKS
hin	_>;HCM_
hinfällig	7GH9oK>
hinfällig .	?HI:iK@
hinten	]CFVPH?
hinter	=fPH?H<
hinter die	BcEJEIC
hinterleitner	Y;VQAHQ
hinwei	PXSHQK>
hinweise	VFNLXN@
hinweise ⏎	aKPNDOH
hire	x_N2"G:
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXR@YA.
hire ¤	h4E?;U?
hire ⏎	L_QBSE9
his	SAM5e=M
history	PDM9UFZ
hiver	cOBEGHM
hiya	KaANUH2
hm	KLBF&Xd
hm revenue	PEI>2][
hm ⏎	O[FB=LN
hnos	NWAIa=9
hnos .	NWAIa=9
ho	Sa9OW37
hoa	^<IDTGN
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSE:OaH
hochachtungsvoll	]@TRKL?
hochachtungsvoll ⏎	a@TSML?
hoe	RMRLE[<
hoef	<QN>Xa>
hoeft	";A[f=f
hoeft niet	'9=[b<_
hoeft u	74MPRJa
hoekstra	Mb7VMH7
hoekstra ⏎	LYAVPO8
hof	MRT6LWE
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
holder	>c8X1VH
holder :	Dc8XO5>
holder of	IJGM6cJ
holder ⏎	;;Jd??V
holen	Kd4ZRJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	IaOWJ<G
hollin	6DX1M:m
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
homeowner	SU=CXa0
homeowner association	^FFOXD/
hon	cWJ:K7;
hon .	cWJ:K7;
honda	JKFA5Hc
hondenbelast	ZEF>NFB
honorair	_GFRKT2
honorar	MBFV5F]
honorario	_VNK<MA
honorarium	MAI[SI<
honour	Y^GB;A:
hoofdsom	bKKFJLA
hoor	RUZE<F3
hoor ik	9^QIDK@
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
horst	U3:TCUZ
hospice	V?JGU:U
hospital	K4=1b.l
hospital ⏎	a+F*J>d
hospitalier	Q>EFaKP
host	iXS?3<7
hostel	^6>TU?6
hot	Ga<K.QS
hotel	<?+eKSX
hotel ⏎	OLB[@PQ
houden	4SY7^NI
houden .	CQaLAL9
houdt	>k7<7@[
houdt u	MaIHCMC
hour	<SE_@LV
hour .	5IIF?]h
hour at	X=HWWC;
hour before	9>G?]Db
hour mon	IbOHALA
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
how your	=@YZZG>
hoy	L@aIPMT
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^EbAWC
hr .	U3P;W[5
hr ⏎	=RIU8[M
hrs	FJN_C;U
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
huerta	?<aAD^:
huerto	9aU>@>>
hugh	8UVBEFZ
hugo	IHCR?Ac
huguette	KXM9JH[
hui	O>E;VaN
hui min	M>E<VaO
huidige	GXWC=KL
huis	WAV?2Da
huisartsenpraktijk	95D?]Cf
huisvuil	R=EAAD_
hull	D_CFQQ;
hulp	AdBCSCE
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
huurder	?^aAQF+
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
höchsten	XWTHRG9
höhe	K4Ld6Y8
höhe von	L>Bb;[2
hören	:_aA=G.
hören wir	9^ZECJ2
i	QRIRYF:
i .	<_OKOQJ
i am	7T<Y7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	iDIF8DE
i do	dPV<:R0
i don't	cFWIAG;
i e	kOM:@R5
i euro	P.1Uj7+
i giorni	CVWFSI?
i go	hJMDAEH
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
iban it	iFKB@J;
ibarlucea	HOXHI>W
ibarlucea otal	Y_BQ;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	e:LMABQ
ich den	@fA>8KR
ich die	^4L;aD9
ich hab	i@>@EF>
ich habe	[CCP?GP
ici	JA8GREa
id	"KMRP>m
id .	VLTHJ:T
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
if	aZK=7WP
if a	A6cUVLQ
if any	@HANa@S
if i	QT9E?[O
if it	TLK^J2I
if it's	[aSD:A8
if no	=A^WELY
if not	P5CY(g+
if noth	aNRX9@1
if paid	pBG>-U?
if payment	gDMMFOC
if that	NFWOL;T
if that's	Z4UBAG^
if the	ZSY=T0C
if they	9R_?>GZ
if this	w98#*SA
if we	bPHBDMJ
if you	G][E"aP
if you'd	KTUA(?a
if you're	aLJ6W(M
if you've	AHP9bXE
if your	F5GGVT_
if ¤	_B@EWI:
ignatiu	J<F]>@Y
ignore	8.9G{X(
ignore if	kGNG9MI
ignore the	%@I9|J1
ignore this	dEGK>MT
igual	K0n?M>G
ihn	]S@8G<X
ihn bis	gZ>A3G?
ihnen	MFKiJJ<
ihnen .	eNS;=;;
ihnen ab	CYO=:JZ
ihnen bis	M8Bn1?6
ihnen das	O7UX;Z:
ihnen den	OYK[9I:
ihnen ein	A@ZaPLC
ihnen eine	dP;LCJD
ihnen hiermit	dIFKEOM
ihnen hören	>VYIELE
ihnen wird	^OCA6JO
ihnen zu	BGF>eFU
ihnen ¤	+EGs?E@
ihr	;bKNHLJ
ihr abo	S[UFAI*
ihr abonnement	AWRHYJ2
ihr anteil	IA@LaB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q;aG?LX
ihr beitrag	a?^@9KE
ihr festgeld	=eP>=D>
ihr kind	9NM^9JQ
ihr konto	I1=gJY8
ihr neuer	SA>9cH@
ihr paket	?8PX9f6
ihr platz	C8cA?KP
ihr schutz	AaNCUE5
ihr tarif	C;@HGBf
ihr termin	04<?>Er
ihr vertrag	X?;CQGh
ihre	?NHRWAY
ihre anfrage	I?aCBa6
ihre bestellung	A=>MSEe
ihre daten	IA:@a_>
ihre hecke	Y@CAD@V
ihre krankenkasse	CFH=fG9
ihre kündigung	<Oa8PAJ
ihre letzte	aDZJ7LQ
ihre mitgliedschaft	L>lIAJ1
ihre rechnung	7JRBLIc
ihre rente	6DLm:GA
ihre stadtwerke	S@UG@MY
ihre versicherung	f7G7PA8
ihre vorauszahlungen	aFET9D<
ihre zahlung	_CB@UI9
ihre überweisung	aHL=OJ:
ihrem	9MJYeQ2
ihrem konto	?>MMl>+
ihren antrag	EEGY:I_
ihren gunsten	-EJp>GB
ihren vertrag	XZXC9I1
ihrer	1NQVfY2
ihrer kündigung	GR?@aL5
ii	UR=BW?R
ii ⏎	HX>HXCE
iii	eSC;PC8
ik	aDN@F2Z
ik ben	R<RZ;EU
ik heb	aAXK?ME
ik niks	8]SIBK>
iker	C^CBYG@
il	XVBPC<Y
il %	[RLW?KA
il .	LaW[C/;
il :	iBI:0EV
il ;	DX^<OG:
il a	9ZJ^CC=
il aprile	3[O:E8c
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
il est	C=N[6Ab
il faut	6^YADIJ
il febbraio	DTL:OSW
il gennaio	]UOb"?I
il giorno	>8IS5>h
il girasole	O<<R[=F
il giugno	BKaWTJ;
il maggio	^TNE:D=
il mancato	a>[J>NI
il manque	j<6L7EE
il martedì	b@CLQMF
il marzo	+VJBOR_
il me	gAOK>LB
il modulo	I9FS::a
il n'y	?iBF>J9
il ne	Ag@?4XN
il nostro	>IFEaK_
il nous	b8L6CCV
il novembre	DLL?XHY
il numero	WXN;0UN
il nuovo	FH[G@LX
il pagamento	fAEGLG:
il posto	fKVB4F2
il premio	^PH8/EV
il presente	T=aFUMC
il presidente	TVOAYJ:
il prezzo	8OPOKc<
il primo	?9FB>cY
il prossimo	UQOHVJ;
il repart	B9d[BG7
il reste	bSEX/C4
il rinnovo	FPT80QW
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
il ⏎	KU?Cb-E
ilaria	YMYH9R@
illustration	7LOZ>Id
ils	T>RY7@T
ilse	LGHaD:S
im	JUTNHU>
im auftrag	>[FA^K1
im büro	XYSG=EE
im dezember	WSF<a=2
im hof	>DUGJa;
im januar	7aAS<XD
im juni	J7QGUZM
im monat	/^QIG.X
im neuen	ADa]BJ=
im november	aVPD@E6
im onlinebank	=EMB?Gg
im vereinsheim	]76]N80
im vorau	]CaB=F?
imag	I@HF@Kg
immatriculation	EaJHDJ@
immer	QEJVU:K
immer zum	eJDG?KH
immigration	Q9D;+?o
immobiliare	XSRC8JR
immobilière	^SPK?NE
immondic	aHKEFKF
immunisation	D;KJHEd
imogen	<OEd@>R
impaga	Y@HB:JX
impago	XCPKUN@
impayé	pFM@*HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	RDBB9Ba
import	WYK8O:=
important	^UD>5XJ
important information	d=QOJPD
importe	a@6UQ:;
importe :	_RBHHB3
importe ante	eLIG@NI
importe de	aBBTGNF
importe ¤	JL@Ch?(
importe ⏎	m8;6IB5
importo	[FKUPE0
importo :	R9S=aKA
importo chf	aEGETL=
importo ¤	RTS)QOJ
importo ⏎	a>CV6W@
impos	aMOIALG
imposta	]@O;QHH
imposte	bC@RCDD
imposte ¤	FKHJaJK
imprimerie	Y^C:?AN
impuesto	b6@NQ@H
impuesto de	^@CZBJC
impôt	V5?NI<Z
impôt sur	HMMD:Kd
imran	Q?Y@;Tb
in !	F9MaZ<<
in .	Z6T;[NK
in :	dR?4H4M
in ?	T>ESAc4
in a	gF?:Fa>
in advance	bYbD@A%
in agenzia	mH8F<IB
in all	cXH9>=M
in an	aSW5<a*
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
in by	q6Q;HP9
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
in den	[@]L*QI
in der	GFaA?2b
in die	RbC:>GO
in dieci	??KDdLB
in dienst	7WI_MFI
in difetto	gCLH>KB
in drei	[H5a1BL
in drie	c>DJIA>
in due	YCMV<IR
in einer	bKFMFOL
in england	?FMWINa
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
in ihrem	R7T?BHa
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
in november	aQFO>EI
in october	[L<KNGU
in oggetto	>HRU8M_
in ogni	K=GVQKa
in on	:<ABkRQ
in one	sH?6E;7
in ons	bDPL>ME
in op	?Q;:_D]
in open	>BL?aFQ
in or	]5SE@TV
in our	SKHT7QR
in payment	lMN>:DC
in plaat	U@W=AFa
in place	:aNAWVU
in raten	aCIGDVB
in re	OBK^9GB
in regola	?bAAVK>
in respect	ZZIG@LF
in ritardo	TNGa<NI
in sala	?=aG?Z:
in scadenza	CWbJDGD
in segreteria	iWAH3I@
in seguito	OAbLIOI
in service	?O[JBHW
in so	WMbF@I;
in solidarity	B7E5^Aa
in store	87QUK_M
in tabaccheria	fFFH;JC
in te	Y@[J?LQ
in teilen	GEEf7F=
in textform	XBML[N<
in that	S9PD;R^
in the	LO:HKGa
in this	[aVJ;?C
in three	g4@GPL=
in time	Q=<PY]K
in touch	=;Jd]H3
in tre	J;IfFH9
in tutto	hENB;I?
in twee	^95aJA4
in two	YTGQJM6
in una	OCaKAMC
in unica	F]IBTJ@
in uw	/5KXKcZ
in via	9AAY8W]
in vigore	92Y@TBb
in with	WXaUDS*
in writ	H3sBDEU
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
incassobureau	gFCV3LB
incassokosten	SEBGaMB
inch	B9JHCaV
inchangé	5QTG=FZ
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
inclusief	TWYLEM:
inclusive	R[XAIC8
inclusive .	XTWE<HG
income	Q,IKMHb
income tax	F8IEWGa
income ¤	@HL_XKB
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
indicato	OEJb=JA
indien	aBTK?ND
indiqué	aBJ:CM[
individual	<CU=?Jf
industrial	7AaYYHV
ine	G?XMDNa
ines	]=@8T8Z
infant	:[Ca?AK
infantil	MEE@]HQ
infirmary	N;KJDIe
infirmary ⏎	O<MJDKc
info	IP<6WNa
inform that	XaOKKL8
inform you	=XGNDYT
informa	aA^ECM@
información	N9G=SC_
informamo	KM86^ET
informamo de	SX6=THJ
informamo que	E>BGcLN
informarle	BRaNGOE
information	.=E'^<t
information .	76E8Y@b
information about	a<UNJOJ
information ⏎	GFE?LEe
informativa	9MAF[Ga
informativo	9@WD]J[
informe	PXD<:DZ
informiamo	:PZJ;M[
informiamo che	:PZJ;M[
informon	FSaMJN=
informon que	HV^MJO@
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
ingangsdatum ⏎	<hJE;F=
ingebrekestell	cGINEOI
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHLANG
inglé	]AC@=YQ
ingresar	mFH5KA:
ingresaremo	5KHm;JH
ingreso	]A6e6O5
ingreso en	a?G[*G8
ingresso	B<F86Aj
ingresso libero	9EID=Df
ingrid	2JUSaTT
inh	[YSPK?0
inh .	[YSPK?0
inhaber	>gQGB@8
inicial	L@RXAIY
inicio	ZZW<0;?
inicio :	;JXHEH[
inicio de	__@GBH6
inicio ⏎	<_VHCG:
initial	XXUJ?CG
iniziale	7IHDMIe
inizio	GQF>>YW
ink	EgOIIS5
inkl	SCV0[CH
inkl .	SCV0[CH
inkomstenbelast	O>Fe-A;
inkomstenbelast ⏎	]IKX8JD
inleveren	9b60,I_
inner	QYC=ZA:
inner harbour	eXKF9K?
innerhalb	X:D=VE[
innerhalb eine	aCM=QH;
innert tagen	ZMJUMG3
innsbruck	>VT>T]6
innsbruck ⏎	>VT>T]6
inps	N>@]4ET
inps ⏎	<BGWDHZ
inquilina	eKRI8MG
ins	F3aK<^V
ins .	JDI[?HV
inschrijv	Ba_D<J=
inscription	SRI>RVJ
inside	?VU6R[K
insieme	PJ9V[CP
inspect	(a0OS:N
inspect and	8Y?FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI^EB]
inspector	Dc<A=?V
instalación	D>DBaZE
install	4m9>.aG
installation	32NRa_R
installer	YaPL7F9
installment	p2A&YA&
installment agreement	YEL;UL@
installment of	p=L;9J7
installment ¤	f@D4TD;
instalment	i1E7e@)
instalment :	VHK>5Ga
instalment are	jGN:KK8
instalment due	TFMIZK>
instalment is	d>U@?MD
instalment may	aMNK=MI
instalment of	QF;E]LC
instalment ¤	NHR]<BH
instalment ⏎	p@I@@DB
instead	9CLVDIh
instead of	2IOTBQc
institute	[7Fa>II
institution	H^D<TXL
instituto	AH@aLFP
instruct	m5=TR@0
instruction	8RXG^2J
instrument	EX_G<AP
insur	AiSN/S@
insur :	2aHU2FX
insurance	EpBI7OP
insurance .	ORCG=TY
insurance broker	E[>>VY6
insurance company	A]H@EMU
insurance is	ENaJFW=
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
intende	ACbE=JZ
intende tacitamente	J?bNIOI
interac	5aG:mE?
interes	ULM9.aN
interes .	b9?DDe7
interessi	L7KOLC_
interessi ⏎	AFH>hJ:
interest	aE?b"@U
interest %	VVFRMJ:
interest .	[VVANR.
interest at	ZSQ?Z?0
interest free	eXDBAR5
interest from	Q?I];CI
interest is	X=WSBML
interest of	U8S_OH1
interest on	PTF[D?J
interest paid	78U13Bq
interest rate	aN[4HGB
interest runs	m?M>CF=
interest ¤	a;EU6DY
interest ⏎	CSU<9K^
interim	MGHa>D=
interim dividend	?IJbDIC
international	7O]8[^L
internet	IgAIDSD
internet ⏎	@BRJaTF
interno	aGHT9HD
intero	[?YEMG>
interruption	HQAGLGd
interval	?DMMUE]
intervention	eIACRCE
intervento	UEaIBMD
interview	=SFBa=U
intestatario	OVJEXD=
into	2[aw,D1
into a	8WeD8P4
into your	(6L~"=2
introductory	@^?GFY<
intégral	:?PWbI>
intérêt	]KF%E4b
inutilmente	cMDNJOM
inv	Y9BDb8-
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
invoice .	XOLG1Sa
invoice :	S;HBa@>
invoice date	mCH6+_I
invoice dated	<KMaWNC
invoice due	?BK8jE4
invoice for	w><5>,C
invoice has	4MOFbL_
invoice number	>HNF3Ek
invoice of	c-EaG8+
invoice ⏎	aRD3IAS
inès	ENOYU3G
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
irpef	/<Bb5CW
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
is an	@[MJIOU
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
is chang	1O5:pC<
is charg	EClCTDK
is clear	g@JBLH>
is clos	/aOFa0K
is collect	aXKH>@:
is complete	09=S_<_
is cover	T[Q98GW
is dat	cBIW<J=
is dated	P[RZ@@@
is de	>POC_GR
is december	k9DC??K
is due	PLHV7QW
is dus	:FCNfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	M5kNLL8
is february	^S9GR1B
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
is guarante	O=KAd@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	YaC<GEL
is in	KPEX=SL
is includ	S8Ya]C4
is january	73ZVLP[
is left	Cj?@WD5
is lost	PhL:896
is march	a9GCU<K
is nearly	+nXN1G(
is need	1EJVc<W
is niet	XTM[2EE
is no	AV6[M8W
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
is paid	XQ@T@;P
is payable	I5PYHJ^
is r	b=L7aD8
is ready	H.N/N;o
is receiv	r1U<@K5
is register	QaDL>FK
is renew	?/~KFF"
is requir	NSN5]@K
is right	1PA]:Ba
is runn	<VHXXDP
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
isidro	>@F]?FX
isla	8BIZaFM
island	O@D:H^R
isle	;]B_PHK
isn't	bP@a"LJ
isn't paid	rADA9I?
issu	N[IS?NH
issu .	C?U<bGU
issu :	LRRO5Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c3
issu january	jAYCCI:
issu on	S^LW;E@
issu ⏎	JaFWG<N
issue	PZS<H@P
issue .	[>bG9FK
issue :	?aSDIJS
issue a	_NE:@GZ
issue date	aKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	ZPBET=O
ist .	f5KG)@]
ist ab	PUaAOC=
ist alle	@EHIPL_
ist am	a>VFN7J
ist bei	T8EVdI6
ist bezahlt	DWX>THM
ist binnen	YWRJDM>
ist bis	^UPE,:Q
ist da	KK8UYAR
ist damit	(?BNnET
ist dann	=aYLHN:
ist das	<5aD@Je
ist der	Z=aJB>O
ist die	_OS<KG7
ist eingegangen	eJNJ@OG
ist es	eZAE=Z7
ist für	I@@DcJV
ist ihr	OMW?XJ>
ist im	VYSQ;?C
ist mit	RP[=HEI
ist nicht	MP/FZ>O
ist noch	R_@;7JS
ist nur	9b:G]F:
ist ohne	a>SCBJT
ist vom	:AYYDJZ
istat	I>eOKOI
istituto	OH6T1=^
istituto comprensivo	YQA>7BX
it	eVGQE9H
it !	S<D;J;e
it .	KPGRQ4V
it :	aNWC5IF
it ;	^=UQAI<
it ?	OCfNCP6
it again	CaNKP>H
it all	^4OV<>Q
it and	LKfKP6J
it arriv	fIL>?LI
it as	HDOUaI7
it at	aRUW7V-
it back	6Y4aM7Z
it before	T[5BWS%
it but	YQDC?[=
it by	W;CV/(i
it came	1RIhO?>
it can	=^<R3_9
it can't	KZ?YDFJ
it come	aM4P5;V
it does	7g3c9GF
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Kj;KFI?
it finish	?HEG0Ei
it from	PVLMVY8
it goes	DNSaL(J
it has	OT?OW:O
it hasn't	OZ@Q=FO
it if	UCBU=D[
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
it should	FBEm8@;
it so	qKD8.CL
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gCHFJ
it this	J;HFWI]
it through	gHCA:6R
it to	aVH[@*B
it two	C>cM]M5
it until	Ha0X/OG
it up	aFaU"7R
it was	MVANR4P
it will	DCL>^SU
it with	[SL[6<I
it within	WIMYLE=
it without	M_N>ZE1
it won't	aS.FNAY
it x	kFK@>J;
it yourself	hMMD4KU
it ⏎	CKL9gV4
it'll	4RFaVPF
it'll be	8J7kOO<
it's	PfQK5DE
it's been	9VHV:]J
it's due	UXSU?H8
it's gone	;NS?>R[
it's the	F^aE=>C
it's your	*T0]dQ:
it's ¤	ZXIGQL"
italia	FYCG8UX
item	F@BZS*Y
item :	RELXSJ8
itinerary	O@NLVIZ
its	=aN^9EK
its door	H;FH@aW
its end	1nME?C5
its mot	HaFKFHB
its way	?KQlS2&
itself	]AN'V-Y
itself .	V=R>T9Y
iv	R:CS;@Z
iva	^AS4G^>
iva %	b48HBLT
iva compresa	c?L?FJ@
iva incluido	D@_M@NX
iva ¤	P4C5Mc2
iva ⏎	L]OCOE:
iván	VZ>RDX<
j'ai	O;IVW8J
ja	&T^Go7;
ja ⏎	3BX?iA=
jaar	=CwS7AN
jaar .	J&mPYJ2
jaar aan	U8fLHH;
jaar bij	NRSXFM@
jaar en	Tf7XBN;
jaar geleden	Da@Z=MW
jaar op	G>_JBJY
jaar verlengd	K:kLKL5
jaar ¤	E>USDGV
jaar ⏎	1^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLK@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R99O:^
jahr	M@mFR9=
jahr .	AEdCMFN
jahr weiter	>3nLCL?
jahr wenn	R@IMPN[
jahr ⏎	P>LRV?M
jahre	?URROJN
jahre .	=;X_BKU
jahre garantie	IZ@XSR7
jahre ⏎	Ta>DAIA
jahren	CHU?:YX
jahren .	L<HEBUb
jahresabo	2KjFOH<
jahresabrechnung	X=>TJAO
jahresbeitrag	^2@7d>.
jahresbeitrag von	PBEFaB?
jahresbeitrag ¤	VGH?YKB
jahresbetrag	TAAA]E:
jahresbetrag eur	VFHFXJ>
jahresgebühr	GBa?aJF
jahreshauptversammlung	RFUFWM@
jahreskarte	<o>C@C4
jahresrechnung	RD<SSGR
jahreswechsel	AYMMZO@
jammer	5P3RlB3
jan	WC>G_:T
jan .	^AJRK?O
jan :	S1WHH5a
jan ?	q>DB9A9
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
januar	UJ>GMPV
januar .	]IBHZF:
januar :	U;X=HYO
januar an	XC<_DLM
januar auf	V;9b=9O
januar bis	EZH?1_J
januar damit	Y@CAD@V
januar in	9OQZPIR
januar ist	JKC=QHa
januar uhr	a@R=:=X
januar und	Zd5Y;A5
januar ¤	a[LJ8J5
januar ⏎	ES?HXLU
januari	KL=LMJ^
januari .	WPYTL-B
januari :	H7O0O;f
januari aan	U@Fa;KH
januari af	EdC@CNK
januari bij	Z<QL=N[
januari dan	TOTF@IP
januari de	h=@?9IP
januari en	X^16DWP
januari februari	>?BFD>d
januari in	<ZK]=G@
januari is	c:AJ6FW
januari niet	aXGN:K=
januari om	;7ZA>@a
januari op	I1McFAP
januari over	=@Ea?ZO
januari t	O=D;>aH
januari te	AZTB^D;
januari tot	PL;H'W_
januari tussen	;:R8aDT
januari uur	4CY7+_Z
januari van	L<O:dI=
januari via	I:O]@JP
januari ¤	Q*CITFW
januari ⏎	HP7MSQT
january	N8GUSSZ
january !	D>NHFZT
january :	DFP8gMA
january ;	JCW@L7a
january ?	|D<J345
january am	81CYA8d
january and	5T=IKeX
january at	FEQ8ISb
january because	S@aENM<
january between	:Q]S8BW
january by	N@GNYQM
january february	C=HE=Wc
january fees	aJKBNL<
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	OGYBZ:J
january january	BAJA>Ai
january no	58PCY[X
january on	;TR@aXI
january or	](]DIPB
january otherwise	]RIE;Y>
january please	e?B9:@T
january pm	?MQ7WI]
january r	]GHCUD9
january so	D*B/agF
january thank	LaQDKE9
january the	R"C>UMk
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
janvier .	OEQF^4O
janvier :	C1MAYLa
janvier ?	jD>F?H?
janvier au	MEJ67eT
janvier en	YOJJUG?
janvier entre	=>bb@A>
janvier est	6BNUXKW
janvier et	TZS+UL>
janvier h	=a?B;<X
janvier il	S6W95>b
janvier nous	L=Y<VHX
janvier par	XBJK@]=
janvier pour	P<PW:ZQ
janvier sans	IS@WDJW
janvier sur	J?XUVH=
janvier votre	[BUB;DC
janvier ¤	[=C;Y<2
janvier à	K<[7FOa
janvier ⏎	XG;'TJb
japan	]UMNGH@
jardin	NPMRGY2
jardin de	8FUZaK=
jardinier	ZAaGEL?
je abonnement	T5N;aD>
je bestell	N:<eIAE
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US_C?E7
je de	@O_I>DL
je gewoon	GQBEaL@
je hebt	aDOPR@>
je het	XRNG?DS
je hoeft	1ILGlH1
je in	P=QWCXF
je krijgt	NI9aXH<
je kunt	P]K>WH9
je ne	l-P9L:I
je niet	LYPC?AO
je nieuwe	94MPhJ?
je niks	@DYKaG@
je nog	VSG];HB
je op	cQ?G=JV
je reken	@7LbaE9
je vous	o,BK@>O
je zit	W<FJGXX
je ¤	]MZ7JBC
jean	]K@R?7V
jede	M?KKaW?
jedem	[a:I8KO
jeden	[^AD;UG
jeden dienstag	N_9IQLK
jeder	dE2@8aB
jederzeit	F1GDHYe
jederzeit mit	G>NHSK^
jeevan	U<KTWNF
jelle	OaOG@B@
jens	XZGEO>G
jens obermoser	KdI:7DN
jens ⏎	U@WKSKB
jess	_=RBIFS
jeter	7DGJa]W
jetzt	]EO(DMT
jeudi	GPaL;ZH
jeudi février	UEBKYW;
jeudi janvier	4MWI=Df
jeun	8JEA6Ak
jeweil	C0i[Y?1
jeweil ein	E:jLGN<
jeweil um	X:aFFGO
jeweil ¤	CLJDbJK
jij	O<]G;HV
jim	^JOC;BU
jn	?AJZ?J_
jo	6TS@N9c
joan	H5AEg3S
joanne	GLU[UI<
job	WH/]<KO
job :	RVCR48W
joe	V1Y>X5W
johan	RXJ[ZN6
join	+:HREoS
join fee	I9<G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG:
joint	eX9H+>P
joint .	nZ>50B8
joke	NMO;GAa
jona	EVT3a5>
jona ⏎	L8V?aBD
jonna	NSZZ8A5
jonte	U1=7X?X
jori	HWI:ODU
josef	:AR=ZCa
joseph	;4JZTGa
josiane	_CQZCM>
josé	aFDF>Z?
josée	LWYH:L;
jour	X5Q@RZI
jour .	[MSC<NQ
jour avant	?GgIUT1
jour de	W8KVMS@
jour là	]>OG:B]
jour ouvrabl	P;[KULE
jour pour	a0_B5?O
jour ⏎	_NP:3YG
journal	eX:;9EF
journey	N;@WX6N
journée	L<CA;Od
jouw	BQeG?F:
joven	:oD@=A2
jubilación	4XF_5?T
judge	]@KFDKV
judgment	IRJE_@N
judith	Y??S:GT
judo	^^@B<H:
judo club	]]@C@H;
juev	UHUNC9T
juev de	PL[:K:T
juf	SC?F<Ea
juillet	YUZG5>N
juillet .	VNa:@CO
juillet ⏎	MLYJ<HY
juin	:Sn8?:U
juin .	9CiDUFJ
juin et	OMgLCL1
juin ⏎	PaNJ;C>
jul	aE>?C7]
jul ¤	yFHB,D9
jule	OFX<PDU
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
july ⏎	MV=@@;f
jun	SdBA14V
jun rs	a=J[=F7
june	?J]?@Fh
june .	PIS6OQR
june ;	Q>CLODa
june and	G6vN1IH
june ¤	M8DVQW@
june ⏎	;cC5<Aj
juni	SNZ6=TM
juni .	87sP9Y=
juni und	FV]GRK=
juni ⏎	LaK:FNL
junio	EUaJE>L
junio de	:]Z9BAK
junior	kSK?@C?
junior ⏎	^Y@@=DI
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
jusqu'au avril	MbR?9RA
jusqu'au décembre	LDS94b>
jusqu'au er	N8TJ]@5
jusqu'au février	;KaV@IT
jusqu'au inclu	aE]I>MB
jusqu'au janvier	[OO.7ZQ
jusqu'au juin	>Ij?8=[
jusqu'au mai	DUKK@J[
jusqu'au mars	<Ic35LW
jusqu'au pour	ZHG5@D[
jusqu'au ⏎	PAI4SN]
jusqu'à	GH]=5d@
just	<[S<gT;
just a	GiNK>C:
just after	?<Q;lG:
just to	N]O@M=G
just ¤	<?FAFh?
justice	WLC>aGF
juzgado	^8;5TCR
juzgado de	T>A>ZIN
jährlich	:8cDCCP
jährlich .	BHgMGN6
jänner	^ION<JM
jänner .	i?K58FR
jänner bis	IAD:@De
jänner uhr	9QYC?FW
jänner ⏎	UY2RCIL
jörg	UV?Z4AK
k	Xa1KC;Q
k .	P]:T?6Q
k qz	TAM=?I^
k ⏎	V]B]3R>
k:after	YgR:DI@
k:after already	>bIKHGE
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	SR<5F9]
k:after cancel	aJEC:YP
k:after closed	7G7BB]a
k:after contract	U9cNIOD
k:after cut	Rg>IDE6
k:after dated	Y]U7&OE
k:after day	I[G=]@I
k:after debit	FBZDbID
k:after deliver	M9_YEKL
k:after dunning	gBFKFME
k:after ends	U_@BCSE
k:after from	;IZH<^L
k:after goeson	XRaC>B.
k:after if	QMK93Ua
k:after itself	8AqFWI;
k:after lateby	^8VH6XR
k:after leave	>l5JXL<
k:after money	i7ZIOA&
k:after month	NK]^);H
k:after must	>KaJTDV
k:after new	=a[Y/W0
k:after not	Ht@4H<?
k:after owed	g5V>QF+
k:after pay	P>PaE9N
k:after please	5U[DCGa
k:after price	AB[>JC_
k:after received	a?M9NKH
k:after refund	LTUH@EW
k:after renew	B=UI;Ga
k:after rent	;JQJEMa
k:after send	IDHSZ?R
k:after starts	aVLIAV8
k:after subscri	IL^HF@Q
k:after tell	a]C=1CM
k:after visit	;aT?W@8
k:after we	X[N2MS>
k:after year	CImC=V>
k:after you	@gYVH?4
k:already after	S7kG?I>
k:already amount	QGGGT8R
k:already before	aUZ>4U8
k:already bill	T>BBXG[
k:already by	AEYQ)P[
k:already can	SXLG@JQ
k:already cancel	c5aA=H9
k:already closed	;7X@:^W
k:already contract	M^MIPK=
k:already dated	V<ME7Ja
k:already day	OUL6C<a
k:already debit	?PW>QJY
k:already dunning	R@P>WGP
k:already ends	S^TF/GG
k:already from	YMKK9ON
k:already goeson	EBaLIJJ
k:already lateby	U7Y?TEN
k:already money	dJ0M>;W
k:already month	1Vc[#M4
k:already must	H@JLHKc
k:already new	=NACZP[
k:already not	XI8IZOR
k:already owed	MDGH]Z<
k:already paid	jF2U@8B
k:already pay	G0DGUUY
k:already period	BF;IaNR
k:already permit	VK?LGHa
k:already please	gCGE:KL
k:already premium	IYO@<BU
k:already price	OJ=EOWX
k:already renew	@GYPPVP
k:already rent	@aUI@OC
k:already send	]PML,?T
k:already subscri	1QPFHWZ
k:already we	O4PWV:W
k:already week	C@^KCMZ
k:already year	6;tJ4XF
k:already you	6VLBXJa
k:amount	i:?KiDF
k:amount after	gPF>;AJ
k:amount already	M:D;/?k
k:amount before	j0QQ%S@
k:amount bill	K<PWCDa
k:amount by	~4=B94>
k:amount can	@PEFZZA
k:amount closed	?CXF_LF
k:amount dated	O2LSZHP
k:amount day	T8:WQ?Q
k:amount debit	:.L;r>M
k:amount deliver	CCA8c<R
k:amount dunning	PGT^9K@
k:amount ends	a[4>J4E
k:amount form	J?J9^FM
k:amount from	HJ:Jk74
k:amount goeson	8X<F;Fg
k:amount if	gXPF;?.
k:amount instalment	M[?UZB4
k:amount insurance	5^TQIAV
k:amount itself	AFJAdNK
k:amount lateby	l2;X<EE
k:amount money	a@@7dJS
k:amount month	;Y_A>CT
k:amount must	hKJ;PG:
k:amount new	4:S7jFU
k:amount not	d)/WN]0
k:amount notice	EXE;WXI
k:amount owed	b<CXQ@7
k:amount paid	9HM>l:K
k:amount pay	lC>G?CS
k:amount period	C[ZK[N5
k:amount permit	7[DC]HJ
k:amount please	nFHHBF3
k:amount premium	:QB4WHe
k:amount price	XDFE@TV
k:amount received	>2C)z<+
k:amount refund	%<JwBE1
k:amount rent	#4L4gDh
k:amount send	h6K=SDN
k:amount starts	5CCQ4Ek
k:amount subscri	WSNB=JT
k:amount tell	J5FVUCT
k:amount thanks	QHNG^K;
k:amount valid	M3[C9aU
k:amount we	s2B-aQ"
k:amount within	X@Da:IL
k:amount year	a[7F;TE
k:amount you	;M3wVM-
k:apply	@VKJHJ]
k:apply after	RjGP:G0
k:apply amount	UHL;aI?
k:apply before	9S?<8aa
k:apply by	aRR8)RA
k:apply can	RWD@SEP
k:apply cancel	52cCZXB
k:apply dated	?KHSXIR
k:apply day	?ROZ=UP
k:apply from	S9H?TYX
k:apply guarantee	WOKJ:EX
k:apply money	[5E^;VH
k:apply new	MdU@4=B
k:apply not	CLGC4Xa
k:apply notice	^?HA;LV
k:apply owed	QNKG<WY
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
k:apply year	_W>;N@N
k:before	YKY?:WL
k:before after	Q75a7Pd
k:before already	T7aa>G8
k:before amount	UMSIWB3
k:before by	DP@0=f[
k:before can	R;I63^Y
k:before cancel	;"R?b>^
k:before closed	C@C;7Vc
k:before contract	APbGFJ@
k:before cut	bFKK?SJ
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
k:before if	TUZPJF8
k:before instalment	PFRL_B3
k:before insurance	Q1cT7XR
k:before itself	LXH@>LZ
k:before lateby	?gY@I<+
k:before money	V>S?.nE
k:before month	UcG5BY5
k:before must	Q]OIQF?
k:before not	MQLJXa+
k:before owed	.FRLkFV
k:before paid	S[6]<@;
k:before pay	F=CAVeN
k:before period	a?aJAL:
k:before price	C?fH9SQ
k:before received	M8X@UEV
k:before renew	2OoBSA(
k:before send	NOM98ZP
k:before starts	a9XCUP2
k:before subscri	L1^@9ZP
k:before tell	DQ[G?_@
k:before thanks	A[CDW;V
k:before unless	MQb>>?>
k:before valid	>OOI^BL
k:before want	lND>4B2
k:before we	a=UC@SJ
k:before within	E<PCSTY
k:before year	OJp>'K?
k:before you	L?c?_FG
k:bill	h8E@r=>
k:bill after	C@H<UE^
k:bill amount	OM@cP9>
k:bill before	F9=>h@P
k:bill born	bDJBSJ8
k:bill by	[&WOZ:>
k:bill can	FDSBDIe
k:bill cancel	/<CIvC7
k:bill closed	ZW=PDH=
k:bill cut	^HDF;GY
k:bill dated	cE@:DPY
k:bill day	g4bJDE,
k:bill debit	rDT?8LK
k:bill deliver	V:L]N86
k:bill discount	UGL>XE<
k:bill ends	H6B&qHG
k:bill form	V>NHYH?
k:bill from	[OT&^4,
k:bill goeson	JB@?eF1
k:bill if	aFOQSC/
k:bill instalment	]5FJGOO
k:bill insurance	DHIaNO3
k:bill lateby	a5B2V>N
k:bill money	lA<%e66
k:bill month	PNS;TJM
k:bill new	c?EAMFU
k:bill owed	HF9%s;,
k:bill paid	EHPEdC1
k:bill pay	O8A;h5H
k:bill period	]A9LP@R
k:bill permit	CaTGK@5
k:bill please	cGFR9HT
k:bill premium	I<LVYG>
k:bill price	C9K?aGU
k:bill received	D6QRQGU
k:bill refund	9BJhFH@
k:bill renew	KVc@7H9
k:bill rent	OMO9HF^
k:bill send	J=Qc7GW
k:bill subscri	^4HIDFY
k:bill tell	IEIUaG@
k:bill want	VaI>K?E
k:bill we	VHCHK=^
k:bill year	b6V8EFQ
k:bill you	c6K=[AE
k:born	Ka;C"@j
k:born amount	IAKS^J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	AYCR=EW
k:born ends	6pI@<E0
k:born money	hGM5D=P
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
k:by amount	]SF'SEI
k:by apply	>I[6/O[
k:by before	G?^V&UR
k:by bill	a;M7UB5
k:by can	UYGN9=R
k:by cancel	70l@fG0
k:by closed	@RH5@U_
k:by contract	Z:o>[B*
k:by cut	V;D>/Pg
k:by debit	B1O>c;a
k:by deliver	47<<XpF
k:by discount	Y2H:MaI
k:by ends	dQN2CKE
k:by form	_O;L%LS
k:by free	LT?14eO
k:by from	MSBT#Z[
k:by goeson	K:gY.]4
k:by guarantee	<_D:a:L
k:by if	]D[@8?X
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
k:by owed	?RG0qN:
k:by paid	TFDW^+8
k:by pay	g4@]"aE
k:by period	VK_EIE5
k:by permit	;;aOfAB
k:by please	]29CJL_
k:by premium	IaZG;P<
k:by price	1EEHCZm
k:by received	1=YY]XD
k:by refund	rWD4%SG
k:by renew	J_a9N-"
k:by rent	]Ia>B@L
k:by send	a,M=Z2a
k:by starts	b>aH+FP
k:by subscri	PG]R@6V
k:by tell	MDZM=B^
k:by thanks	h*>%UN7
k:by unless	h9S:3[=
k:by valid	LPhK?BH
k:by visit	bFTABSG
k:by want	VaX97;3
k:by we	T;DLGZ[
k:by week	AN^@QFQ
k:by within	ISO^>F=
k:by year	KGd1MDT
k:can	VWK=>Ma
k:can after	BXG1LNY
k:can already	Z:QULX=
k:can amount	ONMM4F]
k:can apply	SR:W2WJ
k:can before	aJI:[8M
k:can bill	IBO<@Lb
k:can cancel	;1e=G<d
k:can closed	2MhCW[5
k:can confirm	U>LVCLY
k:can contract	ONXK=JR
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
k:can not	dc=>"=Z
k:can owed	6iM7^G7
k:can paid	]9^X=I@
k:can pay	|:6<@EB
k:can permit	]aAM@L?
k:can please	XWNTL<A
k:can premium	aFG64Ba
k:can price	iBJ:&_K
k:can received	9OJaF]G
k:can refund	>EaYCNT
k:can renew	?v*6C@U
k:can rent	:TgFDLB
k:can send	IUL,Y3V
k:can starts	HBK>@dJ
k:can subscri	=OWH[IL
k:can tell	<8VWH=c
k:can trial	DkFCEB?
k:can visit	.a_APAG
k:can want	KZ=JXLR
k:can we	[a7F@7X
k:can week	8fLE?:F
k:can within	V6QLPFY
k:can year	JEZVN=Q
k:can you	XN@1OQa
k:cancel	8/|>n7I
k:cancel after	:7JKVIc
k:cancel already	FR=FFHb
k:cancel amount	0^?;jC4
k:cancel apply	>9fI]F8
k:cancel before	3Oo88-T
k:cancel bill	"?LX|E/
k:cancel by	""~@D"Q
k:cancel can	Y>i7%8S
k:cancel confirm	;25?gDS
k:cancel dated	>>TCeLQ
k:cancel day	T%j>SW<
k:cancel ends	B+T4]aN
k:cancel free	V5K94/i
k:cancel from	[PDQa;(
k:cancel goeson	C'kD[C4
k:cancel if	Z^EEJJ8
k:cancel insurance	f=IX:J@
k:cancel lateby	K&z>>CB
k:cancel money	CLR;gT.
k:cancel month	D58EdLi
k:cancel must	<RhCQC%
k:cancel new	QYWCLJ1
k:cancel not	,c;Jd<^
k:cancel notice	WKL@@DT
k:cancel owed	MFQAaI;
k:cancel pay	6UKGjM>
k:cancel please	HQ3V]IM
k:cancel premium	GFbQTB2
k:cancel received	UXG=WD0
k:cancel refund	2@Ae[I;
k:cancel renew	1F~D5H'
k:cancel rent	VSU;MI3
k:cancel send	DOQZVI2
k:cancel subscri	7DUEUGT
k:cancel tell	3E{EXE/
k:cancel unless	LBaMIF=
k:cancel we	ag>6R71
k:cancel within	H=WEa>E
k:cancel year	M;ba7E;
k:cancel you	a9NKh;9
k:closed	N<J27ch
k:closed after	OSEDN]@
k:closed already	R4>CaA[
k:closed amount	YQ@6;9]
k:closed before	>JIAaAT
k:closed by	D&[4C?m
k:closed can	V9ED3>g
k:closed day	_?^1HCK
k:closed ends	SG^NFM>
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	ECR90Ta
k:closed goeson	ZJKJJa>
k:closed instalment	UWO@BV7
k:closed insurance	?@]JRMX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8N
k:closed new	FVXYM=F
k:closed not	Y8MAV@P
k:closed pay	HGE?Sd:
k:closed please	P=_MGYC
k:closed renew	IZKH>WI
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
k:contract by	1QW>V9Q
k:contract can	P.QI@H]
k:contract cancel	tC8PQC1
k:contract closed	HScLDIG
k:contract dated	3Sk:8FH
k:contract debit	f@PG?MF
k:contract dunning	EHoMKN4
k:contract ends	=ca8NA9
k:contract form	UHK@I>W
k:contract from	=aH>>CX
k:contract goeson	;Xe?@DC
k:contract if	X@Y=KDM
k:contract instalment	UIM@YHA
k:contract insurance	=aaI7L?
k:contract itself	GR]ELH=
k:contract lateby	5]aAHDL
k:contract leave	Ma:KSB1
k:contract money	NdOD@0C
k:contract month	IMhKOK5
k:contract new	1aiF7I-
k:contract not	)d9?ZCb
k:contract pay	[E1aQ5*
k:contract period	OcXL8J1
k:contract please	Fa6FaF2
k:contract price	cMaD;9.
k:contract renew	D<lH1AS
k:contract rent	6rG<4EA
k:contract send	W6@aHC7
k:contract starts	-h)A2Bt
k:contract subscri	:YPKDIS
k:contract tell	2KbGMHQ
k:contract valid	@FaHCIW
k:contract visit	c;NE>GR
k:contract we	PVWLYD'
k:contract within	]S<KXME
k:contract year	OVYH;KJ
k:contract you	GaG:_B>
k:cut	o4:8IQ_
k:cut after	>DTFTI^
k:cut already	>>KT>Kf
k:cut by	G/U6_:Z
k:cut day	e=O:OAE
k:cut debit	UDHB_H=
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
k:cut we	b6CLCQT
k:cut year	F<XZZB<
k:cut you	gE0==U]
k:dated after	QeHA7EH
k:dated already	IORH=Ka
k:dated amount	SNBJW@K
k:dated apply	>SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGUE?Z
k:dated born	;^EF:Ia
k:dated by	ZP6.P5R
k:dated can	BIJ-OPb
k:dated cancel	D=TUQVR
k:dated closed	]@IF>FS
k:dated day	JSPL>KZ
k:dated debit	BGBLaFQ
k:dated deliver	VJG:5Df
k:dated dunning	XZKSAN<
k:dated ends	Uw@A+S3
k:dated form	KEU?Va@
k:dated from	?NPYMWI
k:dated goeson	dQTA<K@
k:dated if	TYD^,GI
k:dated instalment	VI?GEWV
k:dated lateby	iTV2=@A
k:dated leave	I>]G@L^
k:dated money	?CDGeQM
k:dated month	S6fTQF3
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<>_AH
k:dated notice	I1E6LFl
k:dated owed	z5@LE@+
k:dated paid	AAJaWJ4
k:dated pay	X3A[V:;
k:dated period	TNH?UJV
k:dated permit	F>ZGGHh
k:dated please	IUH27<d
k:dated premium	L^@OE>K
k:dated price	<XWDPDO
k:dated received	Y5G4ZHS
k:dated refund	EJE=Q>d
k:dated renew	3faO?K(
k:dated rent	FL:=WI^
k:dated send	_;ELCBU
k:dated starts	NM[?KCP
k:dated subscri	cGIE8BY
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
k:day already	g,Z@8GP
k:day amount	a?=T4TG
k:day apply	T9UEYEF
k:day before	BDrJLE=
k:day bill	UVH?PHM
k:day by	CGZaFFI
k:day can	8EMOX@b
k:day cancel	E;d@N:R
k:day contract	VIaLCMC
k:day cut	_CTKIE?
k:day dated	GaN@J@Q
k:day debit	PIR=-3d
k:day deliver	NaD7:DO
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	[GLO;]A
k:day goeson	9IPFCSa
k:day guarantee	_RCC8^?
k:day if	GRU<CHa
k:day insurance	QY;?QDN
k:day lateby	FbA5D,a
k:day leave	^Y9@;DW
k:day money	[IGVDW3
k:day month	NJ4Uc9H
k:day must	7_OGQET
k:day not	@UbE+]O
k:day notice	Q<JTGIc
k:day owed	aIN<7AR
k:day pay	x9N>D<8
k:day period	FCa]FO?
k:day permit	=[EFDDU
k:day please	WRPU5@M
k:day premium	e<^G=?8
k:day price	aFN?QU3
k:day received	OM5?_HN
k:day renew	MNbI?D9
k:day rent	RWMHSK;
k:day send	U=PM>NX
k:day starts	O=WLEUV
k:day subscri	OXJF<IY
k:day thanks	^QO@IJ@
k:day unless	L9]LWZ>
k:day valid	BL?FECa
k:day visit	>aKCVVE
k:day want	;bBHFJV
k:day we	@FQIXHX
k:day week	PbF@SCB
k:day within	IEaF@HS
k:day year	RQaM<FB
k:day you	@]UQP=J
k:debit	HZP9lCD
k:debit after	SUR?VF5
k:debit already	ORaV=DN
k:debit amount	K;>,XLa
k:debit apply	GV?>7YX
k:debit before	POJJBd4
k:debit bill	YB8:RDW
k:debit by	EM=]1_T
k:debit can	JRKH[9K
k:debit cancel	cBY1B7I
k:debit closed	G?DGcGD
k:debit contract	??IFcM>
k:debit cut	WYK>F[0
k:debit dated	c0D3R@b
k:debit day	;]Z<QTF
k:debit deliver	LEE_N?Q
k:debit ends	3kO0WH>
k:debit form	X]:FPG?
k:debit free	[Z9BN6F
k:debit from	UdG+]>:
k:debit goeson	>SAI3Ci
k:debit if	:CqKK5V
k:debit itself	R+P:eF=
k:debit lateby	SaIJQ@'
k:debit leave	P_DSR7)
k:debit money	WPg/U9:
k:debit month	TEaBIA<
k:debit must	>ZP:9_6
k:debit new	NEc6Q?Q
k:debit not	daL4HG>
k:debit notice	a:CCUBC
k:debit owed	;6@Ue;U
k:debit paid	Ia8NaC2
k:debit pay	V>@AZQK
k:debit please	t<DN,?F
k:debit premium	IL@@^W@
k:debit price	RFVG@Ka
k:debit refund	ZBQ>:Ka
k:debit renew	4GYE6B_
k:debit send	U'GDWE[
k:debit subscri	J[^>?7N
k:debit tell	W5dMTIM
k:debit thanks	K4<XHFd
k:debit unless	?@R_?DU
k:debit valid	6~3>P%9
k:debit want	B<bKSFA
k:debit we	c=XMKL5
k:debit week	ZcB<8D=
k:debit year	ZTX8N<A
k:debit you	JGQ6q=C
k:deliver	H7=p6aN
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
k:deliver money	j:S,LT"
k:deliver month	7Ta?:@T
k:deliver new	]ZI>>E=
k:deliver not	JOKXFY@
k:deliver owed	a:VN1YG
k:deliver paid	@LHbU:/
k:deliver pay	f9BCNN.
k:deliver please	F=FY6@a
k:deliver received	A>F]K?M
k:deliver tell	K@NaDKB
k:deliver we	H0YXDUO
k:deliver within	[E[I@LA
k:deliver year	9AYd;@G
k:deliver you	8J6l4MY
k:discount	=H<BVoN
k:discount already	VZ8@[;5
k:discount amount	7CJ=Z?a
k:discount bill	G>PWULW
k:discount by	RKILWR3
k:discount day	LGVa;QR
k:discount debit	9QBBcW<
k:discount from	Cb>=Z;S
k:discount if	]?WCCWG
k:discount money	<E<ASiQ
k:discount not	ZM<G<XV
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
k:dunning pay	THHQWD/
k:dunning price	S@DCcI5
k:dunning tell	I=@KaBX
k:dunning we	PB2Mf=8
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	JVL=D>[
k:ends amount	M97TcEG
k:ends apply	Ea?VHE<
k:ends before	DSNNR9N
k:ends bill	X6U@YA;
k:ends by	3YZKJ,V
k:ends can	VaH?;MC
k:ends cancel	BDLBgO>
k:ends closed	XQCI8UQ
k:ends contract	/Sh@JB5
k:ends cut	Z;VMGNY
k:ends dated	AfF6VX:
k:ends day	NpKPF@"
k:ends debit	NK[5_77
k:ends deliver	_GD;CTT
k:ends form	?qEDGG5
k:ends free	=[RHBHT
k:ends from	ZLV.NKM
k:ends goeson	OOb;J:E
k:ends guarantee	?[@ZCGC
k:ends if	b5iCRQ#
k:ends instalment	NGG1UC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<?[E
k:ends lateby	aH[HH>F
k:ends leave	iO:=9K9
k:ends money	a_8M8D>
k:ends month	cX@R@77
k:ends must	=QR?C?a
k:ends new	a%iCG9Y
k:ends not	;mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WB<W
k:ends paid	=2<Dq=6
k:ends pay	H-8Dt>3
k:ends permit	FbOE6BK
k:ends please	i_.209L
k:ends premium	AaN<J?I
k:ends price	-fRIVB<
k:ends received	->K^ZFD
k:ends renew	LUa;%:J
k:ends rent	Oc?=1Ca
k:ends send	AE^YD@S
k:ends starts	A1][CaN
k:ends subscri	;VcLGM8
k:ends tell	@Dk9bT"
k:ends thanks	qJB=4?9
k:ends unless	^KQKCK@
k:ends valid	>]HG?MO
k:ends visit	VZYCEM7
k:ends want	aW2JEC[
k:ends week	NFP9aTK
k:ends within	H^FZ@H:
k:ends year	6QoPAQB
k:ends you	LXP)a9M
k:form	<EGI?al
k:form already	IZCa8M<
k:form amount	SD>NSDV
k:form before	-A9VJ]]
k:form bill	_>LBLHD
k:form by	"0KS"d~
k:form dated	AXC@TKV
k:form ends	@NBE@c=
k:form from	GN6P7Me
k:form if	ZLRU9?I
k:form lateby	@DEDYa>
k:form money	tLM,?J3
k:form month	<XNXKEL
k:form must	JDUC?D_
k:form new	3hF:LE]
k:form not	LJ8CDWb
k:form owed	R:PEI<[
k:form paid	VUHKZA6
k:form pay	YHG>V:V
k:form permit	Ye@LGL9
k:form premium	fBSE>B;
k:form price	H=DJJ[Z
k:form renew	>^LFDKT
k:form rent	aJ]D>>C
k:form send	7N;RFCo
k:form starts	>XIHEEU
k:form tell	:bKIFJH
k:form valid	O8VFKaK
k:form we	XXUH<?L
k:form within	_<P@EGP
k:form year	]3XUB@K
k:form you	9UVIRVR
k:free	,GC51|]
k:free already	DX@DFDa
k:free before	BaHI@Z5
k:free by	34MLJ]_
k:free cancel	7758C+q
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
k:free we	A7aD@bS
k:free year	aFHLJHL
k:free you	Na07HUM
k:from	@SCHEWf
k:from after	YKS>E:U
k:from already	NTN0KRU
k:from amount	Q?G3h;<
k:from apply	YHF:Ba>
k:from before	A5c5h:A
k:from bill	iJQR>E-
k:from by	5Y7X"Q_
k:from can	BCf[0TO
k:from closed	8LKH6Sf
k:from contract	Q/PE6?l
k:from dated	QDP?BBa
k:from day	]aF7<MK
k:from debit	]G@4/^U
k:from deliver	W9[8TPG
k:from ends	5gGQ'NL
k:from free	O7ADgUE
k:from goeson	NUPAJ=Y
k:from if	TECOR-a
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
k:from paid	_XBS6CP
k:from pay	EBHVX0V
k:from period	eJXO@L7
k:from permit	OUHB:UL
k:from please	K;V6C;h
k:from premium	MGJ7b=L
k:from received	g==VKI9
k:from renew	;EZGZ>N
k:from rent	DZL?JEZ
k:from send	UDQ=UTN
k:from starts	HALFTDa
k:from subscri	?:hCPSQ
k:from tell	V?U)J]O
k:from unless	V=]KDIU
k:from valid	>iGa31;
k:from visit	DQM?=Qa
k:from want	S[Z;U>?
k:from we	IP>SKJZ
k:from week	KQ<LPRU
k:from year	-:a2=Dr
k:from you	JLTD[>R
k:goeson	0Zx9SK?
k:goeson after	PbJDPC9
k:goeson amount	lEV7:JA
k:goeson before	H1pC]='
k:goeson bill	aH@=aD/
k:goeson by	C^_E>FB
k:goeson can	Oa4AAEY
k:goeson cancel	O-ZGZG8
k:goeson closed	;S?E5Od
k:goeson contract	LKcI?L=
k:goeson dunning	eHKKAMJ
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
k:goeson period	JCkFCF:
k:goeson please	<QYMLKX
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
k:goeson within	VaGP;M=
k:goeson year	WAn9F>;
k:goeson you	CNj:LOH
k:guarantee	6~:8^D+
k:guarantee by	%ad+_JA
k:guarantee cut	cFFKJLJ
k:guarantee debit	LaFH6AN
k:guarantee ends	5b@<O=T
k:guarantee goeson	HdJD:D:
k:guarantee insurance	aTGL>HI
k:guarantee money	>Z8^*XR
k:guarantee month	OELH_=D
k:guarantee not	LKUU_V(
k:guarantee pay	e<BA7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	FbNE;KE
k:guarantee starts	NXEBX<<
k:guarantee year	MR?VEIV
k:guarantee you	Et:<BLB
k:if already	aPL<ICN
k:if amount	q4CR7EE
k:if apply	RMJGXY5
k:if before	bC8DD_>
k:if bill	]NR8LEC
k:if by	j,GU6DW
k:if can	_];1H;R
k:if cancel	ZVDUWE'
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
k:if insurance	GP@A[KO
k:if itself	G>dNIOH
k:if lateby	7VbLH?B
k:if leave	OUP@BFU
k:if money	m=VAD=4
k:if month	_7KPPCN
k:if must	U:X9<Ia
k:if new	@bWFQF<
k:if not	ZDdS%RC
k:if owed	]4YMSF.
k:if paid	x5>O%N/
k:if pay	d8JR:8S
k:if permit	:BPEDLf
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	T=_[?E:
k:if received	ZZH+MCP
k:if refund	H:c<bH=
k:if renew	BKh@NBK
k:if rent	DNSXWK=
k:if send	+iCYM^2
k:if subscri	:6bE;]<
k:if tell	ROM;Q;W
k:if visit	A1Td7RS
k:if want	ElLH=AA
k:if we	QGcIKEG
k:if week	R@bAPEE
k:if within	_SUK?I9
k:if year	KV]IUG7
k:instalment	kGEPVC1
k:instalment amount	A/GEhUF
k:instalment apply	HUcC@GA
k:instalment before	SNJXCT?
k:instalment bill	XPGF[G9
k:instalment by	bFL76=Z
k:instalment can	aQTGUE1
k:instalment contract	Q9M7aG<
k:instalment dated	NZU4<FO
k:instalment debit	6[O9aDS
k:instalment ends	U9F9VTL
k:instalment from	/PWNXJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6PEW
k:instalment lateby	YVA@UFB
k:instalment money	r?EMF@-
k:instalment month	NaV?6DQ
k:instalment new	i7YL<G6
k:instalment not	aD@PWP;
k:instalment notice	f@IWAH4
k:instalment owed	Z2K.YFH
k:instalment paid	e7S9TC9
k:instalment pay	g*HTI;2
k:instalment premium	V;HD[W?
k:instalment received	_?FKDFT
k:instalment refund	>@Eh9K@
k:instalment tell	DN>WbC4
k:instalment we	QQI,VZK
k:instalment year	IXH=VKL
k:instalment you	QZYJNG:
k:insurance	GkQKRB:
k:insurance after	Hn<G5F1
k:insurance already	QSC]<P8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	NP>C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>^??
k:insurance can	F_QX1FJ
k:insurance cancel	dFS@U>"
k:insurance contract	A_aDMG0
k:insurance dated	N[D1UDK
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	PL[BN>P
k:insurance form	WPKaBE;
k:insurance from	Ne>3&9W
k:insurance goeson	9VR7V=V
k:insurance guarantee	RaE@;DC
k:insurance if	dDQ3TI1
k:insurance instalment	=1@SaHZ
k:insurance lateby	KgA?7AR
k:insurance leave	Vn<:JC*
k:insurance month	a:bD7G;
k:insurance new	aUJ5<CR
k:insurance not	IaB5eGA
k:insurance notice	D8OXQFY
k:insurance owed	WM><YKR
k:insurance paid	R4BUUGU
k:insurance pay	_"GLZU,
k:insurance period	FqX36B+
k:insurance permit	;fEC8DS
k:insurance premium	eTL;JE"
k:insurance price	]Q=ATGN
k:insurance received	WPGVQI7
k:insurance refund	a<F[1HP
k:insurance renew	W>n.48S
k:insurance rent	KaE:ZJI
k:insurance send	6<^aaL=
k:insurance starts	5pVC7A,
k:insurance subscri	=PHCJFa
k:insurance tell	SOATOV<
k:insurance thanks	VZ?GWM6
k:insurance valid	DcWA9K5
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WKT;P>P
k:insurance you	KTOW@SJ
k:itself	DIu7]@:
k:itself after	C=WCbJ>
k:itself amount	HTVB]L4
k:itself before	K^SIOI6
k:itself bill	aFQM;VE
k:itself by	a<aV-W/
k:itself can	XPFIZJ<
k:itself cancel	@U^C,IO
k:itself debit	NA@8j7F
k:itself from	WCPE[M:
k:itself goeson	H-]FPFX
k:itself if	@OiYEG"
k:itself insurance	[2BYUH;
k:itself lateby	V6a9[F6
k:itself leave	=8mNFK@
k:itself money	B0mCP5S
k:itself month	E2zK<J>
k:itself new	4IkK>I:
k:itself not	jI-@QCT
k:itself owed	??IFiIC
k:itself period	G@iMIO@
k:itself premium	YDaJ@ME
k:itself renew	2]c;J?;
k:itself tell	?TH[NII
k:itself we	LWI<I?X
k:itself year	C-qD9Ia
k:itself you	8@GEaEc
k:lateby	cT]A=EB
k:lateby after	PDN5XUO
k:lateby already	G^FFVK=
k:lateby amount	P68/8<j
k:lateby bill	gE6@MGT
k:lateby by	ZYMN>)K
k:lateby can	TAPRYI>
k:lateby cancel	1@z59K"
k:lateby closed	U]MJ8KN
k:lateby contract	Oc@E:K?
k:lateby dated	qHD-,5O
k:lateby day	=MgH@a9
k:lateby debit	df1>MG>
k:lateby deliver	7NV8Xb1
k:lateby ends	@EaL^KC
k:lateby from	?>PQaTL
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
k:lateby please	Z;ASRCM
k:lateby premium	K^9=BCS
k:lateby received	ZNK9RF;
k:lateby renew	MNeFKI6
k:lateby rent	T[G9[H5
k:lateby send	Q?Na8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCG
k:lateby unless	^@Y?/TH
k:lateby valid	Q_QI=D=
k:lateby visit	Ef?=4=R
k:lateby we	WT^<?T?
k:lateby week	DG]AZ8P
k:lateby you	LQWb@CA
k:leave	Dad<PG;
k:leave after	<aKE[@-
k:leave amount	MVHYRM>
k:leave before	]AaS<A6
k:leave by	_NT-:IM
k:leave can	WNXA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ja9B=;R
k:leave dated	LNRA<Kb
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	>?8G]aH
k:leave goeson	?UJEWKU
k:leave if	DUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sg7X94
k:leave money	kG26ENC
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
k:leave tell	M+}>3X"
k:leave we	8>maO7D
k:leave year	[DR;4=a
k:leave you	MmQ.R@8
k:money	l<EZZV.
k:money after	^QF+H^<
k:money already	APaPW=F
k:money amount	Z5@MRXY
k:money apply	Q][9U=.
k:money before	[]?J%_5
k:money bill	O=B'nB/
k:money by	v%6><n=
k:money can	uFHRGL"
k:money cancel	<Fu7UN3
k:money closed	r#07N@E
k:money contract	W[TE@B7
k:money cut	O1>X.fK
k:money dated	f,2OUA1
k:money day	X#RV7LZ
k:money debit	V:_B]K%
k:money deliver	K/F>IeU
k:money discount	<Q>NOYS
k:money dunning	R9NRa>C
k:money ends	aM:7TF3
k:money form	H0G-SaU
k:money free	Ka?6P]:
k:money from	d"JWGf0
k:money goeson	V*>E?a[
k:money guarantee	;HF7aN^
k:money if	a"fPD^1
k:money instalment	mNS0%Ba
k:money insurance	H<NR]9P
k:money itself	H0PMaOF
k:money lateby	n.)XDH>
k:money leave	J;aIZQA
k:money month	4cYA6RK
k:money must	~'F2"H"
k:money new	]GXNFJ5
k:money not	~,=57LO
k:money notice	P<ZBXHL
k:money offer	7?4O;p0
k:money owed	~+@CMC"
k:money paid	4^8Ph:O
k:money pay	e9<ZaA6
k:money permit	Y:WCP_.
k:money please	~F?5J83
k:money price	MA7CPs0
k:money received	HS>Oh"@
k:money refund	1=>zF2J
k:money renew	MMY>57Q
k:money rent	W-JaV:=
k:money send	TN?a%d&
k:money starts	cAVBHZ&
k:money subscri	rIT5?F6
k:money tell	b"TSOJ>
k:money thanks	0BM&l1a
k:money unless	F@gAS?;
k:money valid	<K?78x"
k:money visit	UZS/SO2
k:money want	|IK=%,;
k:money we	s47U^L"
k:money week	9GU_WWB
k:money within	]1UMCEQ
k:money year	OSWB>LP
k:money you	b,GrQE*
k:month	=YjLEF@
k:month after	kBVKJE/
k:month amount	^HOZ?AG
k:month before	<'hD^GN
k:month bill	X5V0^U0
k:month by	RYc+HX"
k:month can	OHIe>T4
k:month cancel	M&uD>R>
k:month closed	OHbKCIG
k:month contract	MR_=3ON
k:month dated	ESHaQK5
k:month day	MCRZ@V>
k:month debit	J<lKOJ+
k:month ends	cU[D;67
k:month form	3QI?MDb
k:month free	[E<CJcH
k:month from	[>Qa<=M
k:month goeson	M=h@[@2
k:month guarantee	VZHC;Z8
k:month if	U=v?=>/
k:month instalment	ABd3IWY
k:month insurance	AaZQ7D3
k:month itself	B;kBWC5
k:month lateby	HTQPEZ<
k:month leave	QfO9?;/
k:month money	PQaIEFB
k:month new	;4QkQG<
k:month not	OJc?KX<
k:month notice	EVN<S>P
k:month owed	K-L-fH]
k:month paid	HT;[=IS
k:month period	=SdMENB
k:month please	cZLL4?3
k:month premium	LMa*ALW
k:month price	GaC=<YQ
k:month refund	>JKWBYP
k:month renew	A@NFIFb
k:month rent	9caCJI9
k:month send	_VHR7HA
k:month starts	HIe2@KS
k:month subscri	-[LCWDY
k:month unless	=AkHPG=
k:month valid	]_?J@G=
k:month want	6XVJDY7
k:month week	R;Dc@IO
k:month year	=@k8[U8
k:must	aNW>FSJ
k:must amount	j8VV@@8
k:must apply	FiBCHHA
k:must before	YVF5a0?
k:must bill	QXUA;KR
k:must by	eXR)5>K
k:must cancel	aGa@9GA
k:must day	JJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJELa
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
k:must refund	o=7H4X.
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
k:new before	HTQLD]>
k:new bill	JEYPN<W
k:new by	8AF,SNk
k:new can	8Y?4UOV
k:new closed	:G[BETY
k:new contract	<w2KERQ
k:new dated	aIVD:GL
k:new day	J=XRF>^
k:new debit	BMZ9BMa
k:new deliver	LaTC<=E
k:new dunning	8>Z?T^L
k:new ends	PHV5UGP
k:new form	4XW_=GH
k:new free	6XLD<XO
k:new from	6WK_ISE
k:new goeson	ZD]F-PX
k:new guarantee	;ZVIYF?
k:new if	K]N3O5S
k:new instalment	s*OX<1&
k:new insurance	=ON=aQO
k:new lateby	Ua;*J-O
k:new leave	a3Y<4D_
k:new money	_4c48aL
k:new month	9VeAK3W
k:new not	LJQcBd,
k:new owed	"]DP&2h
k:new pay	Z%:q>P*
k:new period	V@l8?ED
k:new permit	EjU7B9.
k:new please	F4TMX@Z
k:new premium	L?j@]A0
k:new price	K;g>QGJ
k:new renew	PJc?NF.
k:new rent	Bg96R>K
k:new starts	K3[:[UN
k:new subscri	BRQ:SXJ
k:new tell	5aDIXJT
k:new thanks	aCPIYE8
k:new trial	Ca:@>:J
k:new visit	AUP0I7d
k:new want	8XMHJ_?
k:new we	'LOCNYe
k:new week	LHXV>JR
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
k:not closed	2a68QjJ
k:not contract	O[RLVQ%
k:not cut	T4JK_BP
k:not dated	MG=;KAf
k:not day	GPWP93[
k:not debit	iJC;;KY
k:not deliver	FG=(ZcO
k:not discount	YQ<CGXO
k:not dunning	D-HGa>f
k:not ends	Ud@C*/_
k:not form	K:fN4Bb
k:not free	JDH64]Z
k:not from	>IdVI0V
k:not goeson	EnGGUA4
k:not if	L|+]LF5
k:not insurance	gb<<9?G
k:not itself	Z~":'N<
k:not lateby	OSQHI7R
k:not leave	NW]LSD"
k:not money	^,APEn,
k:not month	[7k<IL?
k:not must	"?:gnGY
k:not new	7^aIBKD
k:not notice	QSO9GDR
k:not offer	6gBF@_>
k:not owed	T?>.jW8
k:not paid	~'24%<8
k:not pay	E88I~K9
k:not permit	HUTEC<W
k:not please	J^ZKJ5F
k:not premium	bI+QN?P
k:not price	]BW9>UP
k:not received	d1BUDFY
k:not refund	@cX?a@>
k:not renew	;x56a==
k:not rent	ROSR)CX
k:not send	8OCOcMP
k:not starts	fRF7=BP
k:not subscri	2c[<V@9
k:not tell	ZEfA+IX
k:not thanks	VHa?<>P
k:not unless	T=aP0XH
k:not valid	In=G,a(
k:not want	;#~LOE>
k:not we	j=]O1FJ
k:not week	OOFK^:N
k:not within	a>>K+YU
k:not year	OXO6WV:
k:notice	Q;m@F?Y
k:notice amount	]LL9QMB
k:notice apply	^4?;MOX
k:notice before	Z)[H<E]
k:notice by	8@r?P7O
k:notice can	OZY=7@P
k:notice cancel	KRW=aJ2
k:notice cut	^FIE@La
k:notice dated	]:<@QE]
k:notice day	=7kDWH@
k:notice ends	?<aEX?S
k:notice from	?ISC:Va
k:notice if	XXVESI,
k:notice instalment	RZTLGN>
k:notice insurance	REF[<KP
k:notice lateby	J.T]H@Z
k:notice leave	F[3GHLX
k:notice money	hQPFE>4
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
k:notice week	D2RGQJd
k:notice you	DZE;^TF
k:offer	"<7>4~7
k:offer by	19PX7m5
k:offer ends	/6U64e[
k:offer from	<=GGG]]
k:offer money	A7<MGf4
k:offer month	BgG<V:9
k:offer not	8S?>BeV
k:offer valid	A4FBJl:
k:offer we	B/<HSeW
k:offer year	AMLC?fB
k:offer you	KOa0EWO
k:owed	f?<:a<a
k:owed after	]aB:D?G
k:owed amount	jJD@HJ8
k:owed before	MTYZGB>
k:owed bill	a7?;ZE/
k:owed by	XV1EP;K
k:owed can	jX9)=:G
k:owed cancel	FG:>kJ3
k:owed closed	]7IG?B[
k:owed contract	^LOJLN@
k:owed dated	f;DDaC1
k:owed day	RWWX+OG
k:owed debit	OMK8HSZ
k:owed deliver	T?H<8Qb
k:owed ends	G-aLfBA
k:owed free	K<DGNVa
k:owed from	d4<KN0Q
k:owed goeson	I[SEYD1
k:owed guarantee	>;XLeD@
k:owed if	g:5SKa3
k:owed instalment	n;X4IH6
k:owed insurance	O9AC^HT
k:owed lateby	YTEPRF1
k:owed leave	?dQOLK>
k:owed money	x;>FN?4
k:owed month	@7a5aaH
k:owed must	YMHSUG;
k:owed new	Y'Z.dMA
k:owed not	gIB:G<S
k:owed notice	iHKFHF=
k:owed paid	+7F@zCH
k:owed pay	a/=;aS+
k:owed permit	KbPFPJ?
k:owed please	W;@.a?O
k:owed premium	DCA2VPb
k:owed price	@^Y8E:Z
k:owed received	]=DVHA5
k:owed refund	^8?b7>B
k:owed renew	?eJ7T=A
k:owed rent	]3TS6IR
k:owed send	I5Q,aAT
k:owed starts	U5C4TYH
k:owed subscri	QAS@aI8
k:owed tell	S-HaO7K
k:owed thanks	fCK=IG*
k:owed we	_DH:aH@
k:owed week	L3eC2Bb
k:owed within	@JH3Yg6
k:owed year	PVS_PC/
k:owed you	E;CkY5N
k:paid	BI6g{29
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
k:paid ends	>aOaGB6
k:paid form	:ECQ^@N
k:paid from	PM<_O6H
k:paid if	MEHI^?R
k:paid instalment	_RB6HBG
k:paid insurance	7XBDOM_
k:paid lateby	NVOMH:Q
k:paid leave	I9F_HDX
k:paid money	U@=HP<_
k:paid month	fM?OLA8
k:paid new	PFJaNE;
k:paid not	XI57h9A
k:paid owed	g:>]7DF
k:paid pay	D@DPc=L
k:paid please	DJG6a>T
k:paid premium	L;>^BEa
k:paid price	fFKEMJ:
k:paid received	HCJ:dG9
k:paid refund	?FNeDMG
k:paid send	X@Ia9I8
k:paid subscri	AY_PL=6
k:paid tell	E8;UaFO
k:paid thanks	BID-nD>
k:paid we	L<2gWM7
k:paid you	JC3ba7;
k:pay	u28aiJ0
k:pay after	LD1aMJJ
k:pay already	R<HOX;S
k:pay amount	L8=PcSE
k:pay apply	aFCUL@G
k:pay before	p;03QT"
k:pay bill	Q1BQU=R
k:pay born	ICKY@L[
k:pay by	~19@QL"
k:pay can	w,HPM;"
k:pay cancel	+=h>m6;
k:pay closed	s?C@2EB
k:pay contract	]UKGMH4
k:pay cut	fKQFCJ=
k:pay dated	?&;nGSL
k:pay day	r)CG9CU
k:pay debit	%@Q2~FE
k:pay deliver	T>EP]9@
k:pay discount	F>B9aX9
k:pay dunning	nAE2LD3
k:pay ends	]T?^G*"
k:pay form	W=S[K><
k:pay goeson	BT><cSK
k:pay guarantee	W8IURKD
k:pay if	KH?XTCW
k:pay instalment	zEK?5A@
k:pay insurance	0@:TdcU
k:pay itself	29V@m?X
k:pay lateby	r@5A:N@
k:pay leave	HEOQdK.
k:pay money	h<6UVH<
k:pay month	M:Ci7[B
k:pay must	w6@EI<9
k:pay new	[:H_O:;
k:pay not	VN.JPZJ
k:pay notice	YDUV/NP
k:pay owed	Y=HLWS,
k:pay paid	#W@ha?Q
k:pay period	.ILsEH7
k:pay permit	:GLEaIS
k:pay please	m+CGL>?
k:pay premium	UL8D?hD
k:pay price	P^F?/TQ
k:pay received	FBJDl<7
k:pay refund	QIITRK?
k:pay renew	T:EPV[A
k:pay rent	f147HGa
k:pay send	c9<SF=S
k:pay starts	LGCTZ;N
k:pay subscri	bDSKK=1
k:pay tell	X.LPBNV
k:pay thanks	V<G3YIL
k:pay unless	ZBUHRC@
k:pay valid	j@>E7EG
k:pay we	a/8QYFP
k:pay week	Y5Hf6N8
k:pay within	h4M=HMI
k:pay year	X<QAICa
k:pay you	a9-qEID
k:period	TJZQL=N
k:period after	>NdQTM>
k:period already	b=9XFHF
k:period amount	mA:=E>O
k:period bill	J@P:]JS
k:period by	PULPI>M
k:period can	^EaIAN>
k:period dated	W9Ua3JT
k:period day	KS@JXEL
k:period debit	Q;TGUJO
k:period ends	V3vL6A,
k:period from	a]U41?F
k:period goeson	KaOD=EQ
k:period if	C/iPNEO
k:period insurance	BvR?'F-
k:period lateby	S5I>7F^
k:period leave	Q:gGNN?
k:period money	N5-Wa4R
k:period month	BInSNJ*
k:period new	LMYBZF9
k:period owed	d;OV<F5
k:period pay	ZZBW7FA
k:period price	SL]HMI7
k:period renew	RQY@>Y6
k:period rent	a:SZ4H9
k:period starts	R:XLMDU
k:period tell	k;HKDJG
k:period we	^8RRFV>
k:period year	K>Y_KMC
k:permit	.~M3>8L
k:permit after	SaDSBD3
k:permit apply	CMIA=Fd
k:permit before	8HYCXLT
k:permit bill	PWCC@[B
k:permit born	OUGD@HU
k:permit by	^eFU",<
k:permit can	Lm>JDF0
k:permit cancel	q46[1B5
k:permit closed	?GcK@GY
k:permit day	5gTB5@M
k:permit ends	DwF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	@gOFCE8
k:permit if	9KM<K_Q
k:permit insurance	1WS90Aa
k:permit lateby	AdYDX?*
k:permit leave	=ZQA8EV
k:permit money	8?CJc1]
k:permit must	ZF_=@X/
k:permit not	=gK=CIK
k:permit notice	ThMHDJ3
k:permit owed	-m;FZB?
k:permit paid	5FD:WHc
k:permit pay	S8A;IVb
k:permit period	;R>8LDd
k:permit please	i^BD7C8
k:permit premium	PUL*W7K
k:permit price	<@HHGaX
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
k:please	qKA<E?a
k:please after	HBHEdDI
k:please amount	c:Q=XG5
k:please apply	7sCHCE/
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
k:please itself	hJLFBM>
k:please lateby	pOO-?D@
k:please leave	X899SBe
k:please money	^>8i(AL
k:please new	QfEG2AL
k:please not	*CSV|6H
k:please owed	;GNAlK<
k:please pay	~F>%<C)
k:please permit	L?HZSKL
k:please send	T?LC4Jc
k:please tell	6FOCKMi
k:please visit	_bC@<D5
k:please we	_aPP<65
k:please week	]MV=9?E
k:please within	kSWS*@+
k:please year	HaJXTA3
k:please you	NLR?F^S
k:premium	kEE>ZN;
k:premium after	_6CHS[@
k:premium already	7T9<-Tc
k:premium amount	AAHJaCV
k:premium apply	LUUNDY<
k:premium before	R=FU4[H
k:premium bill	Z>E<VC@
k:premium by	IT@aHa.
k:premium dated	O_HHQK8
k:premium day	LMMC5Ca
k:premium debit	R@^CaN1
k:premium ends	lB?NC?A
k:premium from	G:cGG@a
k:premium if	X8Y0KRP
k:premium instalment	UKLD[H>
k:premium insurance	Z,?>^AS
k:premium lateby	dU3:VC7
k:premium money	cNPDOC2
k:premium month	SWFIRU9
k:premium must	a8J2VX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	X-IUa="
k:premium paid	Aq@;G5D
k:premium pay	k3IGKJ>
k:premium period	nPGDG>"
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
k:price apply	N]FBT?L
k:price before	O>JF]EJ
k:price by	E:M5<w?
k:price can	aMHLBXB
k:price cancel	dCEK6JT
k:price contract	L9^JRFM
k:price ends	6CcB=^K
k:price from	D_fV0:8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU/
k:price if	aX:;9]N
k:price money	XJ]1B0d
k:price month	BWVELZ9
k:price new	AcWK<P3
k:price not	@L:?GSf
k:price offer	C>JHUbB
k:price owed	_?JZDHC
k:price paid	[ALW:HL
k:price premium	_RVHAF;
k:price rent	<QIJbJP
k:price starts	AQRHaX4
k:price tell	a]8@=I[
k:price valid	B>LHH^Q
k:price we	H@^VCaF
k:price year	CUXF=[A
k:price you	NVQ.IJW
k:received	::>Y~=B
k:received after	X?G4:Y]
k:received amount	CSAQbA=
k:received before	H.YHbOD
k:received bill	E>[1dFQ
k:received can	U>WE@GW
k:received cancel	_??X?IM
k:received contract	^=AM<O_
k:received dated	T:Z<AKb
k:received day	^S09=PZ
k:received debit	2K[:c@Z
k:received form	F6AIU?c
k:received from	7A<CrGG
k:received goeson	APR@OIY
k:received if	=fK8WB4
k:received lateby	?8X;UaQ
k:received money	S'=jQA=
k:received month	VaVB6J7
k:received must	a?LKBLS
k:received new	YCG9CR_
k:received not	R[TSK45
k:received owed	>SERbE+
k:received paid	=9GQfBO
k:received pay	PDERW>M
k:received please	ZW@X@D?
k:received premium	UQ6:aB7
k:received rent	E8RXEL_
k:received send	=BFYaN;
k:received subscri	VIFGUI@
k:received tell	S<P,e?U
k:received thanks	YNKOT8"
k:received visit	8[OF^K=
k:received we	G?aUJ<Q
k:received within	iPKAAJA
k:received year	TG8ISCX
k:received you	90@Y{FA
k:refund	'E9~AAK
k:refund amount	?8;rN@3
k:refund bill	>bGH^4%
k:refund by	FCAqG2*
k:refund can	V:aR<^8
k:refund dated	C=Km-I;
k:refund debit	W7ITO^0
k:refund from	CaCb7G4
k:refund goeson	B>DBXFa
k:refund if	7ULh7GE
k:refund instalment	?EHYZLA
k:refund insurance	CENY^L=
k:refund itself	X7J_EB.
k:refund lateby	C;Da5O[
k:refund money	"J1y=4_
k:refund not	6QMCa[Q
k:refund notice	5HKiCKR
k:refund owed	Y?@Q;KV
k:refund pay	I<<jD=@
k:refund premium	U?8T1Z]
k:refund received	5NCS]a7
k:refund send	7?G][D?
k:refund subscri	,0LKH<o
k:refund tell	SXLS?IR
k:refund we	a?RaB5*
k:refund within	B^WD=MP
k:refund year	NML[PF2
k:refund you	H<Nz60=
k:renew	4a~5A9Q
k:renew after	CmHK>K7
k:renew already	S@RKDHX
k:renew amount	R>_:LA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d8TA0K_
k:renew by	JIi4ADN
k:renew can	3r?DO=E
k:renew cancel	^HZ?1K>
k:renew closed	CaTMJDI
k:renew contract	Y[WB<C*
k:renew dated	.bY=@DU
k:renew day	;XaGCEH
k:renew debit	SIaE7G:
k:renew ends	;WSELEL
k:renew form	?R6;^:Y
k:renew free	EiLMEL5
k:renew from	-gU;T95
k:renew goeson	O@bLFNN
k:renew guarantee	GbZJ6J7
k:renew if	OjG</:R
k:renew insurance	WG[@.GV
k:renew itself	:5~ED@F
k:renew lateby	7/wH;H3
k:renew leave	?FPJ]FL
k:renew money	NPl&J'?
k:renew month	@)rC->W
k:renew new	>LY9P?V
k:renew not	C~5<-<5
k:renew owed	U_GX2G5
k:renew pay	hR;Y+>1
k:renew period	E@iFHK6
k:renew permit	Td>JFL>
k:renew please	YSTD6?A
k:renew premium	NFb8[?(
k:renew price	+@gS-9a
k:renew rent	:GaJ?KV
k:renew send	EaO<8FL
k:renew subscri	U=BD_BO
k:renew unless	>/VAE?g
k:renew visit	aAO@1AU
k:renew want	BMdLKM5
k:renew we	<Fb-V7R
k:renew year	@"tJ@E]
k:renew you	,Zg0W6F
k:rent	_kQ7I7@
k:rent after	E;RTZJR
k:rent already	N^QHBJ?
k:rent amount	_AA4,Ak
k:rent apply	hURD<H4
k:rent before	Q^NMEA>
k:rent bill	g?[F?K3
k:rent by	HdZN@?%
k:rent can	0lED>FL
k:rent cancel	Zd7?MJ5
k:rent contract	D[UE1?O
k:rent dated	AhOCJLG
k:rent day	bGLB8?Y
k:rent dunning	_?<6LGU
k:rent ends	KYZHP;.
k:rent form	KSL<R:U
k:rent from	J]R9SAF
k:rent goeson	HJZ@X@L
k:rent if	A"wRQJ9
k:rent insurance	=TiK?M9
k:rent lateby	[M=@SKS
k:rent leave	8i4F9J_
k:rent money	WPKB[?5
k:rent month	FQhI+CL
k:rent new	OK9P,Bg
k:rent not	OWOMX??
k:rent notice	Zd<>?E?
k:rent owed	~GH.,BB
k:rent paid	=KTYOKW
k:rent pay	J[L2c=-
k:rent please	XKZ5OEJ
k:rent premium	fAUE>K>
k:rent renew	65vC7DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	AQaHRLB
k:rent want	[;HUFLA
k:rent we	2QMFb:Y
k:rent week	@PGBaHQ
k:rent within	NBbOIOF
k:rent year	XLa5SB7
k:rent you	ScV>HA=
k:send	C;AsIMR
k:send after	cOF@<DP
k:send amount	Q6OcDR,
k:send before	@b@:JWS
k:send bill	R>cER@8
k:send by	QSB>@<a
k:send closed	S<O]Da7
k:send dated	WTNZ9U9
k:send day	L5YYSS5
k:send debit	M:^Y@SJ
k:send dunning	X<JQVGG
k:send ends	DNQVaW7
k:send form	L]JI7SQ
k:send from	YAHB8V^
k:send if	98=LT>m
k:send lateby	B;Bj2QE
k:send leave	;Ia=XG@
k:send money	Y(=l=[)
k:send month	XDa6;Ec
k:send new	KLdK9HH
k:send not	FU2[91d
k:send owed	78N.i@V
k:send paid	;@EV-Di
k:send pay	T3CP_:0
k:send please	T1W]LDE
k:send premium	W8@[;V=
k:send received	][CZ2@7
k:send refund	B=Kd?HX
k:send rent	>9a_GFA
k:send tell	NJaDPGH
k:send want	LYBFaM<
k:send within	7Q]BP;_
k:send year	BCEQN=a
k:send you	@8DmHRO
k:starts	B]>;?Og
k:starts after	NJOE=E]
k:starts amount	58GCWBi
k:starts by	O@8+N)p
k:starts can	J&GBRXf
k:starts cancel	6MP:46e
k:starts dated	;WEAaHA
k:starts day	[PRT;@G
k:starts debit	JBMEBNa
k:starts ends	1wJ51:I
k:starts from	YV<EASW
k:starts if	OL5?KDk
k:starts insurance	Hj?GDH8
k:starts lateby	DXA:H3^
k:starts leave	<WVJ]A>
k:starts money	UON=4VT
k:starts month	HSc9PA@
k:starts new	7A^J<ZV
k:starts not	SBdGQ1J
k:starts owed	O>SEOH[
k:starts pay	4LC^PC]
k:starts period	h6MR;IJ
k:starts please	>8XFBDe
k:starts premium	]Q=9A:P
k:starts renew	GA>MFLh
k:starts rent	0_C=KB]
k:starts trial	9J^B9SX
k:starts we	a6CQ09Z
k:starts week	NL?QRWI
k:starts year	EOKH_Y<
k:starts you	HQN_Sa1
k:subscri	E]j@H9E
k:subscri already	>IbIDJ:
k:subscri amount	_KS0D4O
k:subscri apply	89E<lDI
k:subscri before	KY9@N<b
k:subscri bill	A8a>RDT
k:subscri born	<MGbB[@
k:subscri by	V=UBQDU
k:subscri can	F@gG8ER
k:subscri cancel	cDJ5_M4
k:subscri closed	X^XA*>B
k:subscri dated	EJQGICc
k:subscri debit	]n:D6A.
k:subscri deliver	E;MX@E]
k:subscri discount	ZILFDZ?
k:subscri ends	GUMKS9J
k:subscri form	8UbU<G:
k:subscri from	#_^0D2Z
k:subscri goeson	@>pL2BH
k:subscri if	QKX@T@B
k:subscri instalment	HDE?aDS
k:subscri insurance	<kDRP>1
k:subscri itself	98]HSJT
k:subscri lateby	<<p<U=%
k:subscri leave	>cB?SBG
k:subscri money	aaZO/,-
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
k:subscri price	VD81T^a
k:subscri received	=CRaSNC
k:subscri renew	Q"m1B<Y
k:subscri starts	5TYJZC6
k:subscri tell	aHP0F?U
k:subscri valid	=sJAF7%
k:subscri visit	J_[X;:A
k:subscri we	UR[8WR;
k:subscri week	V8kICI?
k:subscri year	CSjK9C@
k:subscri you	7OaXN1R
k:tell	7FdJQHa
k:tell after	SKUW=a:
k:tell already	E:ESUC]
k:tell amount	j,I0ESK
k:tell apply	JK]JPY7
k:tell bill	_DBWUD,
k:tell by	"/gOFQp
k:tell can	U8GYb=9
k:tell cancel	X2sCCK0
k:tell closed	4B??bXa
k:tell confirm	>8UAQEd
k:tell contract	DT_[LK0
k:tell cut	f@HG>KU
k:tell dated	ETYEJ@V
k:tell day	IAgEHBO
k:tell debit	RRW7R<H
k:tell discount	^?DITS:
k:tell dunning	EA_X>a@
k:tell ends	n>J1J7S
k:tell form	O0VTW@R
k:tell free	>]NIBaA
k:tell from	9Q^HDJY
k:tell goeson	M7URHaH
k:tell if	SSLd9=C
k:tell instalment	VF?B[I?
k:tell insurance	VTNAUK<
k:tell lateby	7@aBhC@
k:tell month	IPdE@FD
k:tell must	+;rOK>R
k:tell new	QNQ]JD>
k:tell not	4H_WGKS
k:tell notice	:/mGHH[
k:tell owed	g6_6:BN
k:tell pay	ZA="ZQX
k:tell period	^?EP@MY
k:tell permit	=>VEQFg
k:tell please	Q1UIXRK
k:tell premium	r<FD:H4
k:tell received	LJU8cQ3
k:tell refund	2MKn8I;
k:tell renew	RMhEDB/
k:tell rent	JUTEYI>
k:tell send	VZTQL9"
k:tell starts	=V=GACa
k:tell subscri	1:hRcBB
k:tell thanks	^_HY3>4
k:tell trial	B[FKL_:
k:tell unless	AgNLDJ6
k:tell valid	=bJH@JI
k:tell visit	>>FDWOb
k:tell want	VCaJGM>
k:tell we	7KpAPAU
k:tell week	HEd@9?Y
k:tell within	a9aUOE8
k:tell you	MN;OHCf
k:thanks	V;;5p5T
k:thanks before	OU=7P;]
k:thanks by	F8B>KCg
k:thanks from	7ADAnAE
k:thanks money	S1<)e.B
k:thanks new	V:H@N]H
k:thanks not	W4==fC>
k:thanks owed	RcBDHI9
k:thanks pay	DGL;iHC
k:thanks tell	8QYTXH=
k:thanks we	1_N.h6?
k:thanks year	3[HVLEQ
k:thanks you	N<C<aAa
k:trial	-ap1"WT
k:trial after	P]9F<?Z
k:trial before	=_RDGW9
k:trial by	8]^DCJ;
k:trial dated	GkIKFI9
k:trial ends	<LX@<]C
k:trial free	E=q92O2
k:trial money	:e:50^W
k:trial new	?jYFCC/
k:trial not	TYG>8SM
k:trial owed	<Y6=87V
k:trial permit	CdWOJK:
k:trial premium	RNXEB?P
k:trial we	UOU8S9H
k:trial you	IQa37OP
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	E9^@PEY
k:unless can	A^DT@GV
k:unless cancel	a/<D1Ao
k:unless dunning	dJGJJLD
k:unless goeson	M8c@JY0
k:unless if	K@hVME3
k:unless month	U;fHHJ=
k:unless must	=c?<IES
k:unless not	:XaC>LF
k:unless renew	A9rH<B2
k:unless tell	I.XHWIX
k:unless we	aQa6*0G
k:unless year	aFaGEJ:
k:unless you	D>eD-bL
k:valid	&x>.,cI
k:valid after	:cTG<Q7
k:valid already	?TRIGZ@
k:valid amount	aXJH7??
k:valid by	,}J7Ah"
k:valid from	CjC:@9L
k:valid month	VFFT4QW
k:valid new	FENGDVa
k:valid not	MI9;LRa
k:valid offer	A>G]DZE
k:valid pay	i;JA4FU
k:valid please	EgPMJN7
k:valid renew	>W^JFL@
k:valid we	;_CJaW6
k:valid year	:^MC=?S
k:valid you	Hm+N3T?
k:visit	EW?>JPe
k:visit after	WOSIZJ9
k:visit already	I<@AWEa
k:visit amount	I9GMaYI
k:visit before	KW:>7YR
k:visit by	OIJX2aF
k:visit can	8LFF8Fk
k:visit cancel	@Y7X0EY
k:visit closed	]9?LFGa
k:visit confirm	F@HHRJ^
k:visit contract	?PZJAJR
k:visit dated	R1>OR?a
k:visit debit	IXFER?T
k:visit ends	[R;5EET
k:visit free	9N?FFTZ
k:visit from	CQVI>US
k:visit goeson	9=_GO?^
k:visit if	RaX<NO:
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	bII;PR*
k:visit month	I:^MRYJ
k:visit must	<?P;DEj
k:visit new	OO>a0@Q
k:visit not	NSR9@TN
k:visit notice	D:hNKLE
k:visit owed	A^V:C@P
k:visit pay	b6HJNMH
k:visit permit	A8_F?I_
k:visit please	4WGA<>g
k:visit premium	U97V5k6
k:visit price	gENABJA
k:visit subscri	YaLD>BK
k:visit tell	BQR>NBZ
k:visit year	K@REM]K
k:visit you	EKL@WKZ
k:want	JUuF;A<
k:want before	_HI9EOO
k:want by	rFS(JM0
k:want can	G6STDBe
k:want cancel	@KmDMF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	=UXKGHQ
k:want goeson	BuAA6T'
k:want if	Z5>C=Ij
k:want leave	(%~QCD#
k:want money	mQ<TE.,
k:want month	OeK<9F5
k:want new	Ja?FDXO
k:want not	KAlO*:P
k:want pay	]LFTK6+
k:want please	EJV<>Ea
k:want renew	U0tFQ=%
k:want send	;9YHAbL
k:want tell	;_T6OFM
k:want we	VT[OQ=*
k:want week	?VYMEL=
k:want year	2d<S]Z,
k:want you	F]aADDA
k:we after	]D]L+EP
k:we already	M.RHm;5
k:we amount	IYUHX7D
k:we apply	[?B;>@b
k:we before	aCc-;LS
k:we bill	M"O0jSA
k:we born	=EFDECg
k:we by	k3d35C^
k:we can	aMR</aF
k:we cancel	gL8QEGJ
k:we confirm	#TC'tQ:
k:we contract	WeM=@DB
k:we cut	W<>RT:R
k:we dated	GDHQ[;V
k:we day	QGRCR?Y
k:we debit	A#S.o=]
k:we deliver	>AWAHRa
k:we discount	gZ?H9PC
k:we dunning	aXAU3T.
k:we ends	^GFa2JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	E1a3[Na
k:we goeson	JDnADN=
k:we guarantee	IJQHaB>
k:we instalment	Cb<6QJT
k:we insurance	4bZ.YU;
k:we itself	Q9SIaJ/
k:we lateby	OPK8RKT
k:we leave	bV*"MVN
k:we money	d9Q^VG"
k:we month	W<i2OIH
k:we must	i<g8%PH
k:we new	^IG-ATZ
k:we not	deOA<G:
k:we notice	5Da9N:a
k:we offer	XU<0RRM
k:we owed	K9Fai99
k:we paid	R3M[S7B
k:we pay	8-9~BLI
k:we period	dEVG?M?
k:we permit	QeCEQF6
k:we please	iBO>=KN
k:we premium	Y5;[PBU
k:we price	2ZWCI_O
k:we received	a9A>a9X
k:we refund	J2Ed?TR
k:we renew	."~E>6a
k:we rent	BPiYAN<
k:we send	<+W{<Q@
k:we starts	MK;L6aX
k:we subscri	OY:QGa?
k:we tell	9HaSFLZ
k:we thanks	L];WMNE
k:we trial	M_JABW3
k:we unless	Q?h=9AV
k:we want	QFCUU[>
k:we week	OUT8QQC
k:we within	YIK]GQ?
k:we year	CGaKJBX
k:we you	JM:YZTL
k:week	@P]FIQP
k:week after	M>KVV?T
k:week already	63dD@S^
k:week amount	C>CiQA3
k:week before	OPc;J4F
k:week bill	E?ZJUJR
k:week by	OHTJ>TQ
k:week contract	HU_KFN=
k:week ends	D_P8RMF
k:week from	aaPK7KE
k:week goeson	WXUNEM:
k:week if	IJJ@MTa
k:week instalment	RIM_>F=
k:week lateby	QbJ?5T)
k:week money	HNQKUX;
k:week month	X<OJBN_
k:week must	6aHDU_8
k:week new	F>Q?fJH
k:week notice	=CUDMEX
k:week owed	9>EVS=X
k:week pay	A-QeQ<O
k:week premium	TX?GKHT
k:week price	D8TG;aP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU^
k:week subscri	L2cF4IZ
k:week tell	DLYI4PZ
k:week year	A?]YHMT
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
k:within month	aAAPaM8
k:within pay	KJQaAN@
k:within rent	CSSHJ[>
k:within we	U.c>8A[
k:within week	D>T_a<G
k:year	CWcAFE[
k:year after	FX_@YR+
k:year already	KYB>YBS
k:year amount	b;8U-5d
k:year apply	YaCT@G=
k:year before	EBlFQ9J
k:year bill	Q?J0PaP
k:year by	HWP<5>c
k:year can	HPaN;ON
k:year cancel	4=lE7CJ
k:year closed	MJYD7A[
k:year contract	.PaYCGX
k:year dated	?PRYFCU
k:year day	<a=8GXO
k:year debit	ZTHJW25
k:year dunning	SX]I?ID
k:year ends	8kQJL2E
k:year form	aKHVK@I
k:year free	O;=CMU_
k:year from	QWc3EQ;
k:year goeson	K9wO5F)
k:year guarantee	UL0BWRM
k:year if	RF^LRK=
k:year instalment	<aSb6C=
k:year insurance	RSX5@MR
k:year itself	TFhBBE1
k:year lateby	ELbPKN@
k:year leave	RLQaCE?
k:year money	a.XARHM
k:year month	LZb<(?L
k:year not	7SlI3LP
k:year notice	@1l>WJE
k:year offer	8CFE>kI
k:year owed	XJY7QO@
k:year paid	GMFF?Hb
k:year pay	TW8F3:j
k:year period	bLIO8BC
k:year permit	0dX>ZFE
k:year please	GRcY3AM
k:year premium	d3aMLO<
k:year price	[aGEV=1
k:year received	K?_VQE?
k:year refund	7CIG9Bg
k:year rent	P[[O5F@
k:year send	eQ<NE7F
k:year subscri	ZMa94FL
k:year tell	8HvHE0O
k:year thanks	F<aH7EZ
k:year trial	JG9ED?e
k:year unless	V)GUBHc
k:year valid	NnIFB:2
k:year want	YF]?89N
k:year within	C<dMD[;
k:year you	1cZQCOK
k:you after	<uACT4B
k:you already	@HTVKMR
k:you amount	dO6QHFD
k:you apply	DI=^KBY
k:you before	Sa9b=K?
k:you bill	^6R;a>G
k:you born	9FQOIaT
k:you by	6OPl8XM
k:you can	>XVGHHY
k:you cancel	.IX?w2A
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
k:you if	NaNPDEE
k:you instalment	TLJR^=6
k:you insurance	aZW8DM=
k:you itself	SCT3b5H
k:you lateby	Zd@OEF?
k:you leave	.VaGIKQ
k:you money	[+4~JR1
k:you month	?V_JXA>
k:you must	OfK7NDL
k:you new	;AfBbGS
k:you notice	?C]DL9^
k:you offer	FMDH:gK
k:you owed	Y,CLVJV
k:you paid	4(Nhk7C
k:you pay	eF9DbN6
k:you period	TClHH;E
k:you permit	aTS?CLA
k:you premium	Y6MUSV9
k:you price	Ig;2FI_
k:you received	1ZAlCES
k:you refund	3TCiQ@B
k:you renew	/]T4M1]
k:you rent	JfS>F=C
k:you starts	1JETUL]
k:you subscri	REaDR2I
k:you tell	9MSK[OQ
k:you thanks	AWDKa9K
k:you trial	"M~:"K+
k:you unless	AhJB6MI
k:you valid	HaY9A&I
k:you visit	8?KN_Fa
k:you want	CKl??DO
k:you we	@TNZPBR
k:you week	V_V66RC
k:you within	;IFae>I
k:you year	;]XONII
ka	<ZWE?GP
kaap	SHA:YAN
kaap mutual	SHA:YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IAC@
kaartje	@WNGDYK
kabel	FCP<NDa
kade	H=HSZ[J
kaffee	DQB?R[O
kaffee und	J?CDV]I
kalender	7<<TV[M
kalenderjahr	Y>J@>G[
kamer	De>FVI9
kamp	Y9=<1=_
kan	]4^BCFS
kan de	Y=ZH?LT
kan niet	dQB<7IO
kan ook	d?TI?MH
kan t	94kC=Y:
kan tot	Y"gVH3I
kan via	dI9EMM;
kann	]R8M?VT
kannst	A9;GkK>
kans	QAaLDKA
kantine	;:PBFBd
kanton	JQC==>a
kantoor	UQIX>DN
karim	aPE0J6W
karim ⏎	SJN;a?<
karoo	XHYXDT=
karte	5dFBdP<
karte .	D>SWWHR
karte ist	BjEK?H7
karte ⏎	GcGHRF9
kas	QRL:PDP
kassa	X[N8>X7
kasse	=60@I8p
kassel ⏎	VOR:MRK
kassenwart	[9A=aH/
kassenwart ⏎	UB;A[J;
kassenzeichen	u>A>5C6
kassenzeichen ⏎	q?BB2D:
kassierer	e?BAPF:
kater	ZTE8S>C
kauf	fYBU3HC
kaufdatum	?h@?:<=
kaufprei	^BAOL;;
kaufprei ¤	[JK<RGL
kaufvertrag	fJN=BGJ
kaution	OQBb?8.
kd	OXPWQ:8
kd ⏎	T[H>YBA
keep	LeU.OEH
keep a	TcOIDJ;
keep it	QcFAI>E
keep this	+IENbR^
keep with	EkIH;A0
keep you	AlMU;>.
keep your	hNX5#UM
keeper	FPGDCGa
keepsafe	LTC@aK=
keer	gQAAT?6
keer ¤	c=JFSKG
kehrung	a@BA8GV
kein	aHT>*UN
kein lastschriftmandat	fGGF@ID
kein sepa	lLMG6MI
keine	Ck;LMEK
keine aufschiebende	cLLM<OJ
keine kündigung	<ObK@J<
keinen	aWUF:H4
keith	<@aMF[O
keller	j?56:PS
kempen	aR?HPFE
kennzeichen	jO884@P
kenteken	@gE9N<N
kenteken r	=aGHYJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	LXB5XRM
kerbrat ⏎	EK>?SXa
kerk	DO;>UZO
kerosene	JIL>aEI
kerstbomen	C>?<P<d
kervella	HBVK?^?
kes	^CNRDa;
kessler	A@[D=[Y
kettle	PAPLS7a
kev	8OW:aa>
kevin	YaTB<S5
key	HN<8]BV
keys	Gq@BXB9
keys .	9eJBXW4
keys are	PaOKAK;
keys on	;iD@=AN
kfz	Y?ODOAR
kg	GY7TSS3
kg ¤	J2F3^ZB
kg ⏎	YR;^=P2
khatib	?LaKWLO
kia	@JZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7HR0KeM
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
kinderen	<RM75aS
kinderopvang	T9=<aA;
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
kita	KN@,a:N
kitchen	OI7BDfG
kitchen ⏎	?HE:7]Z
kl	oE>7&?Z
kl ⏎	bWCA9GK
klaar	Q>NU<HY
klaar .	Y4JE2Sa
klage	YIIU?H<
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Z/P5R9Q
klantenservice	NAP>QGY
klantnummer	S<APWFE
klantnummer ⏎	P@FJZFG
klasse	MMHNJ?W
klasse b	b=JBEKV
klavier	_RX9<@=
klein	fWGH9J:
kleine	=NaAP^+
kleine lettertj	QQKLZL?
kleingartenverein	RX8U3=L
kleingartenverein sonnenhang	J:Ba=D[
klick	QOf=;G<
klinikum	OVG3aC9
klm	VQHE7G[
klm ⏎	RSLE9H]
kloofnek	UCH>WJV
kloofnek primary	VEI>WJR
klopt	H@UXTKE
km	aHE@a.M
km h	eIH=I?H
km ⏎	]XP8R@)
knee	M:W:a<R
knie	@DQKSK[
knock	[[?K3X.
know .	a3PR>XP
know by	"BQ59Ox
know that	MJBAdEH
know where	K?RB<Ld
know you	LaFX<S5
know your	a9T@[L4
known	9ZU^DLI
koffie	=aOA98T
kom	US=51VY
kom lang	O[;LG]8
komen	DL3P[O]
kommen	Z#n@<X?
kommen sie	E4_HEZR
kommt	EMQb@?M
kommt am	Z3KTHQK
komt er	dQOF8IE
komt op	Z5XA?=S
konnten	aIIU>MH
konto	[-8sS=%
konto .	F<Cw:0*
konto ab	HFE6jD@
konto abbuchen	fNMK<OL
konto de	.BAQnKB
konto ein	MRZ8WI:
konto ist	eBAANK;
konto ⏎	K:UU:J^
kontoauszug	7G=6DBp
kontoauszug ⏎	A@BD9Hf
kontostand	a7=63E^
kontostand ⏎	Z;?;<FZ
kontrolle	?1U5U9j
koper	[VK9KJF
kopie	T9V,Y@Q
kopie für	KFKC]M@
kort	K?E4ad.
kost	R;a.P2V
kost ¤	PMU9[</
kosten	UI9[G5U
kosten daarvan	dMJM?OI
kosten te	aMJNENK
kosten ¤	XPD_>B1
kosten ⏎	ODHc7F5
kostenfrei	GCIGHCa
kostenlo	8L^HARW
kostet	V@a,L'S
kowalchuk	FV:_aC%
kowalchuk ⏎	RZ??_:4
kowalczyk ⏎	J@YESLY
kowalski	X<Q:KD[
kowhai	I>]BGIa
kr	s@%MI""
kr ⏎	c'/PX,(
kraamzorg	CUYPXK7
kraan	aAVP9EB
kraftwerk	PW7FOFZ
krankenkasse	>#DXb-Q
krankenkasse ⏎	L=CZOCS
krankenversicherung	SBGM4Ia
krant	AdJ9S=C
kreditkarte	D^OBUE>
kreeg	DH@?eKX
krei	aYLJ@K<
krijg	HHDaOU1
krijg je	5KFaVV6
krijgen	[>MP7FP
krijgt	(]=pAXH
krijgt daarover	E?OKPM_
krijgt een	jAH?AMA
krijgt nog	JFH_>MH
krijgt terug	=JLcDII
krijgt u	3_KMVWI
krijgt van	Ie<Q1DJ
ks	QUN@PKM
ks jo	KXQHXK;
ksh	v(4VWR"
ksh .	X>H?aU6
ksh ⏎	g1=SLY)
kt	Ue<JHC4
kt ⏎	RbEEJE>
ktr	OJHE@Ka
kuiper	J:Af9>I
kuiper ⏎	LAFh@A9
kulkarni	8=IaUGU
kun	YXDY>@E
kun je	YXDY>@E
kunde	egEG=:#
kunde :	hSCLIK4
kunde ⏎	TcP?6G5
kunden	K?LVVJT
kundenkonto	LA[JZN@
kundennr	aNKNCOK
kundennr .	aNKNCOK
kundennummer	FOI:bFC
kundennummer ⏎	FPM;^GE
kundenservice	Z@aINNB
kundin	>^SQAB=
kunnen	]KR?;AV
kunnen wij	W>JKCJY
kunt	ITG3_RK
kunt de	D^Q=XE:
kunt u	J>E;c[M
kurs	[;ACVDC
kurz	Kh@;K@L
kv	LL@W0:S
kw	AIERTaG
kw ⏎	ZA?[WI8
kwabena	?VFM?E_
kwam	TK7YGEX
kwartaal	R+Y4eDB
kwartaal ¤	M9F@cI<
kwh	Xa>HQG8
kwh .	?_[B=Q4
kwh ¤	L;;PZHU
kwh ⏎	[T:KU;;
kwijt	J;UR[H>
kwijtscheld	9EE>mK>
kwitantie	W?B9]I?
kx	KPORB:X
kx ⏎	:DOCNCc
kxd	U]IEKI?
können	QNY;NKL
können .	G/j<<Z4
können den	J@TV>JW
können sie	DaL@^0J
können wir	d[592FV
küche	WFI@4YW
küchenstudio	KSD??C^
küchenstudio wels	LHHA@D_
kündbar	8(w>O8,
kündbar .	IC^KRJ@
kündbar bis	@2qE>@@
kündigen	lPY3+:9
kündigen .	KTV?2BN
kündigen sie	01yGD?6
kündigen wir	w97:5H<
kündigt	@SPDQKU
kündigung	9Mb/];=
kündigung .	SVFJWJ=
kündigung bedarf	Mf;JBL:
kündigung bis	>8mG9G9
kündigung ist	+P89]@[
kündigung läuft	I6jLEME
kündigung muss	J@eK?I:
kündigung möglich	J?bMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>dNFNH
kündigung vom	AcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcCEBO
kündigungsfrist :	O<aKDKS
kündigungstermin	:7gCHB>
kündigungstermin :	>7hC:B?
kč	a%)KF(P
kč ⏎	O*.QU-V
l	<JFJT?i
l .	ALOaJPJ
l febbraio	T>V>QJV
l x	aVL?BCP
l ¤	U8C5^=5
l ⏎	QE6I:9i
l'a	=OIDSI_
l'abbiamo	:TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8T1
l'accueil	[fEF6FF
l'acte	[GER>T=
l'addebito	V7X>YF7
l'agence	EdGGKG=
l'amministratore	SBK@VHN
l'an prochain	aYBI>IO
l'anno	Q>aHNIF
l'année	L=YNBUU
l'année ⏎	URJ@9FY
l'app	F[G@RGQ
l'appli	]LGFWJ<
l'argent	cEZ<?G<
l'article	JAaNVN@
l'assemblea	B?WE[LS
l'assemblée	U=FR:?a
l'assemblée générale	V?HS<?X
l'assicurazione	hEJI9JD
l'assurance	b[BC=KA
l'atelier	h8AD9?U
l'attestation	?[IBMDZ
l'autorisation	SB?CVIS
l'avance	bAgE=J2
l'avance .	OF_JSL=
l'avis	G>O<aIU
l'avoir	TXEaBF=
l'eau	JNWD9Ba
l'eau sera	IFHGFDa
l'enfant	fTDH?FC
l'entrée	QY=F?TS
l'ha	;5aCaHL
l'hiver	CK[@QQP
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
l'échéance .	WVPBDM>
l'écrire	A=mLFNC
l'équipe	@R[Q>:W
l'équipe de	?MWB@Ea
l'état	FJC[<Fa
l'état des	FVEaFJ@
l'étude	]:>ISOG
la	YTI9RC[
la administración	_@RJCMO
la app	WJa?;F:
la baja	>MiPQF(
la barrière	E]PJGH@
la boîte	^UWA8F=
la caisse	V:[2^S-
la caldera	>UTIYK?
la calle	CWDIQ@[
la cantidad	@GI;iH7
la carta	DPD8aCQ
la carte	WXDY0=E
la casa	Gi3A5F]
la cláusula	HCaOMOI
la cobertura	^KPNFJ<
la compañía	T@MRGNS
la comunidad	m;SB3IJ
la consommation	I:dNKJT
la copertura	_:QKDNG
la cotisation	h;_D4G8
la cuenta	[=N^?@G
la cuota	a=^DEBC
la date	PDO@SPV
la de	TSMGYE8
la dernière	LZWHAJ?
la derrama	QCABbK1
la deuda	aE>IQLU
la deuxième	a?BDWY9
la devolución	ABObSK:
la disdetta	@OfDEH3
la domanda	?Q;=@Bb
la duración	Hh<GKK9
la empresa	VEUMUN@
la encina	X:MDKKX
la factura	MALbJCL
la facture	VF_/QCA
la fattura	U1Z8YG4
la fecha	V@PSSLN
la feuille	[VTEDG=
la fianza	Ea?W3CK
la fin	SKcE:GL
la formule	=eFKFU<
la fornitura	lHGE<LG
la galette	aMOB8YA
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
la mutuelle	^gAB;G9
la même	LBXE]L?
la notification	dMEMGOH
la nouvelle	ERX>J]9
la oficina	>_HY=IE
la otra	W9fKKOE
la piscina	H^JFSJ=
la place	GP^A6ZB
la plaza	NE[>?Fa
la police	_FQM@NI
la polizza	_Db9:B1
la porte	?@JE]GZ
la poste	aLXH:MC
la potenza	eKDLDKK
la preghiamo	cQG=PJ8
la première	Ua.=RAX
la presente	R;K^JHP
la prima	TRIMUL:
la primera	a4a;9P8
la prochaine	aa:FBKM
la prossima	U6^Y;K=
la prova	6OfCE;9
la présente	bIGFKU9
la próxima	EJdFNLJ
la période	=>gWVK9
la póliza	^PVC1F=
la quota	d1IQJBG
la rata	F74Z]D9
la reconduction	O;eLBJ?
la remise	N>DD[J_
la renouveler	CaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCX
la revisión	WZNHQH;
la réception	Q<aG7J[
la résiliation	YBFFXB?
la saison	CJgH?IF
la scuola	<^QI=F8
la seconda	W;>GSLX
la sede	>86SWIe
la segreteria	BLhAXC0
la semana	@;fKKIS
la serrure	IXGJ[K;
la sierra	@<SAZKY
la signature	a>AAVLD
la siguiente	?<fETH;
la solicitud	<]E^:JL
la somma	Q:?iF=,
la somme	G<BZaD5
la source	4FI_2K^
la sra	H?PASZQ
la sua	EXBZO6M
la suite	HW]CTE6
la suma	aDTGGNB
la suscripción	BZZJDJ@
la suspension	aKMJEME
la suspensión	bNJHFNF
la tarjeta	KHX8PIa
la temporada	7RhH@K2
la tessera	ZBHAZN@
la tienda	aG?9V[7
la trésorière	KHLGaK@
la vega	OR@[<LV
la venta	9bHT=MM
la verser	lBC3PD=
la visita	T[RH=M=
la voiture	;XKJ]LG
la vôtre	G@KDAHc
la web	P9[FNKT
la última	F]EaEJ=
laat	AIaG::X
laat dan	aHWI@NB
laat het	0OaXKC9
laat weten	?R_GEM;
laatst	LHY[JM?
laatste	CX_BJI@
laatste dag	-]]3SX*
laatste op	LGbVB?:
laattijdige	ZIWL;NH
laattijdige betal	ZIWL;NH
lab	RVJH7BX
label	V[K@R=L
labor	A?Q2Z8b
laboratoire	U;H7S?X
laboratorio	RI:3S;[
laboratory	[@LG3Lb
labour hrs	bFLAOJ>
labrador	QOTH@KU
lac	@]QY@=J
lacombe	aLUP6ID
ladder	HJOaMT<
ladi	WO@@5SO
ladle	:bR@>^4
lado	2Q[ISGT
lads	_7?:O8^
lady	V=QGYS=
lag	A5BMaUR
lage	UGNW5J[
lago	U<_:JAO
lago ⏎	UHTHXL?
laisser	:?Y>TLa
laissez	@AZLZTQ
lake	XN>2MOS
lakeshore	QCJ=U@[
lakeside	5K?6SdT
lakshmi	bAFKIT;
lamal	GJGUaN?
lamb	QT@95YM
lambert	VKM;VGG
lambrecht	a<LJVI=
lambrecht ⏎	U@JO[J?
lamp	O5Ua+XQ
lamp ⏎	P8Uc;DR
lampada	TD[IRH@
lampade	]LXG9M?
land	AN7VQ7^
landkrei	Fd;7[;D
landlord	.j5_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	GhB;6AI
lane	BDK8<Eu
lane allotment	AOAF2Jg
lane primary	ABLJSJa
lane surgery	B@KJIIc
lane ⏎	QRIE%9d
lang	FaN?9c@
lang .	PZDXIM>
lange	CdGDSI6
langer	D0gA?I[
langer dan	?>[BGJ^
language	CUJd?AD
language servic	9GMe?EO
lantern	2Q;<W]O
laps	c[KIBU"
laps on	^YO>PL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?d0
larch	7^=M[NP
large	T5ADAY[
larkfield	SR[SW;0
larkmobile	BCFQWZ/
larkmobile ⏎	BCFQWZ/
larkspur	O=@C_YC
las	LMOAEBc
las :	=^F=C@a
las clas	H<EXOJ[
las cuota	^BFC4K]
las h	MRWY9FH
las misma	COaMKN=
las molestia	B?BTWKa
las obra	NV:IWKT
las part	K2lKON<
lascia	DOcJEK>
lassen .	:SJ[BLW
lassen sie	TQQC@DR
last	PYI.WFO
last .	6^>ANf4
last chance	JM^C6Z6
last date	u3@335N
last day	7LLVXZL
last days	YcGE>E;
last lesson	Na;ECBW
last of	>^YCWI5
last on	T?J@aG6
last one	WVP8R0>
last payment	gBJL>Y7
last three	ZaGMJM;
last time	RCA6XJW
last two	W^@AGF>
last until	7dQA86J
last visit	Y^@EAKJ
last will	9>JFEJj
last year	gIH0O7N
last year's	F]>=44[
laste	lCI93J>
lastschrift	A+9)y:K
lastschrift ⏎	9CMClIC
lastschriftmandat	k@>>HD=
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	N<FG_J>
late	^,FL?Va
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	aFRKOE7
laten	Ad;E_FB
laten weten	VY?KIMV
later	_CjP4:=
later .	PYEIL?R
later is	RKWD9HX
later than	d4iT,D;
latest	g"OJ9XE
latest .	g.Sb+2>
latest by	[G;CAIV
laufende	;WaG?L3
laufzeit	8a[9EIB
laufzeit :	HaV@A@C
laufzeit bis	<[UISE<
laufzeit monate	>WOMF[=
laufzeit ⏎	J@dOFOD
laufzeitende	F8kK@FB
launch	U>V>M^:
laundry	8WDN@Dd
lausanne	G^U=YH8
laut	O:TXS@N
lave	@a8<Q]6
lave linge	;jDE;EB
lavoie	L^Q=QKC
lavorativi	MGeMCMC
lavori	NQE2?La
lavoro	XJ86LAY
law	R^LS/<M
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba=RRZ
laws	a>TEJMQ
lawyer	HCQDEb8
lb	>dKGRF<
ld	F@K@^@^
le .	XLQaDE-
le :	FaNKH@L
le août	V^LD>IB
le au	fFD@?IA
le avant	S;]^A68
le avril	>QOV=LX
le bail	MMfD?G1
le box	7eRA@J?
le bulletin	Wa8<aJ7
le bureau	KMKJ_M@
le certificat	PZ>BFIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	=:H[OHa
le comité	JB^V?KH
le compte	U:>W[A.
le comunicamo	VQ>Y?KU
le contrat	PClRKG)
le copie	@RHHEJa
le corresponde	@BMbOI?
le damo	EX7c@G<
le devolveremo	<YIaBJ>
le dimanche	=?X@AcJ
le dossier	e@?=AFU
le décembre	OCBUP2a
le délai	L?HXVLT
le er	[(I+U@f
le et	VGON;J[
le faire	F@WMEOa
le fatture	aSNT;NE
le formulaire	d_?A=E<
le février	GNT=LZN
le goff	FUARM9Y
le ho	^Z>EHM=
le informamo	MO77YFX
le janvier	LK@VQHV
le jeudi	IMIMNb9
le juillet	WOWA6=Y
le juin	AMdB=FQ
le le	FTMH_I<
le locataire	ZGb<EKD
le logement	C:]KUM[
le loyer	eJR?1HI
le lundi	VN]I>W;
le magnolie	V@VJCLS
le mardi	JMP@O8]
le mars	HaPA8<U
le mois	GOLaFL=
le monde	NNTIUV;
le montant	f;LAJJM
le nous	:]XT?H@
le nouveau	L?MKXLX
le novembre	b6@VA?M
le numéro	Oc=F:FS
le nuove	Y@VJRJD
le octobre	ULIQ;VS
le par	<VD4fFX
le petit	:KaD<IS
le premier	G=S^@V@
le prix	M=fOLNJ
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	gE@9JE:
le recuerdo	Q^MKPN8
le renouvellement	@?kI@F=
le ricordiamo	UXMS>KC
le rogamo	qVFE/MA
le règlement	jCT;<G?
le résiliez	LEaNMNC
le samedi	[=DHV[B
le sarà	8ESg?M?
le septembre	RA=HXHX
le service	VcD<4DX
le solde	lF>EMH>
le sur	<HECGj=
le terme	?C^HZKG
le trésorier	E?BBaHU
le verrà	=HNaTLJ
le virement	9FIl<JD
le ¤	SCG4VFR
le à	SJVQO8H
le ⏎	RZENL;I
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
lease of	?XBIaIV
lease renew	G4QONNa
lease ⏎	:ZBJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTK
leav .	OWTFUK9
leav us	K/XWJEY
leav your	kBC-P<0
leave	FIgSG*T
leave .	DPd75;^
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
lecteur	EVRTN=K
lectura	MJ@XNAZ
lectura actual	cMOJAOL
lectura anterior	bMOJCOM
lecture	8NK>BDf
ledenvergader	aE?JAMS
ledger	J@CBeB3
ledna	I?E?bF:
ledna ⏎	I?E?bF:
lee	R8Q;GKa
leed	G^IEN5Z
leed ⏎	UT@FQGR
leeg	Bb?JGMN
leer	QRRB>WI
leest	<[TE@DJ
leest u	CLaKFK@
left	:tDTMH0
left .	9_K0S_)
left :	@eVIE26
left after	RXB><@W
left for	f=S5DKT
left in	Z3]?GDX
left of	GB^GC@a
left on	4kBSO;1
left over	26EaYIY
left the	VUM;XD8
left to	3BT<c=a
left us	5aIaDH:
left ¤	bBPU5L=
left ⏎	Pu2O15-
legal	RCQG+][
legale	f/L<QDP
legen	-_c?8T1
legen .	;U_HFI>
legen wir	6YaC=X8
legge	UN]M@LE
leggen	W>ADFc9
lei	MRCZI;T
lei per	M=DIdKD
leid	8BFbSFP
leider	bc:Q/<L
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
lender	FYF>8Fa
lening	TPA44=Y
lent	ZK<T?ZE
lenz	RDMBD@X
leo	e;VO7=B
leonie	A=EF7Fi
leopold	:_Qa9GG
lerato	X^KBPI:
les	Y:BCWRT
les compt	TU;[<<8
les deux	T[CY?V6
les factur	CIaLEMV
les fond	TIREXD@
les frai	IO<90j7
les jour	_?MSDTK
les parent	IIQMaM7
les pièc	bBNDDLF
les tilleul	[:LD8I]
les ¤	f50XV9"
lesen	?DRPBb=
lesen sie	F@UXGWD
leserservice	AZP@AX?
leserservice ⏎	G;eKJII
lesgeld	YL]9QB4
less	E:S]Qd2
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
let us	]NWR%CK
let you	JhE=Y99
let's	lSE??@5
letra	aXPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PFIZKP
letter	R5E0mBa
letter .	f>?*FM[
letter is	?:aO^HE
letter of	88A<m@W
letter with	O?FZ?J]
letter ⏎	M=K9aZM
lettertj	QQKLZL?
letting	IX8YU<?
lettre	F6tLQO%
lettre recommandée	Y;fGHK6
lettura	Q;A8E;k
lettura contatori	=AKJGKc
letzte	_aF7EDG
letzte frist	^=A>5JY
letzte mahnung	bG<KRLA
letzten	JW<?WFV
letzter	CSb16Z?
letzter tag	5Da@;]G
leuk	?X9@[Db
leur	AYX:VBO
levante	W-?2I?e
level	LXUO/.Z
lever	ES;]>Y;
levi	UGW9UCM
levy	i659[CB
levy for	d=D;S<>
levy ¤	[VD>P@A
levée	0BDVOJh
lexbridge	9GMe?EO
lexbridge language	9GMe?EO
ley	gJFGNM;
lezer	R9N=^E5
lezioni	b)_;HAA
lezioni di	i3A>EE@
lf	N^IHKJ@
lg	cV<P9;4
li	F9,ae3C
liability	UYT<UB9
liability ¤	@]YKJNC
liable	l8^>7E7
liberale	6KQQdG>
libero	7HQAK?f
libero ⏎	A>BFNFc
librairie	=L>Ua<C
librari	QNE:P:Y
library	RC.=M:j
library ⏎	[DB@D4Z
libre	.NH:7Xh
libreta	^KECZC6
libretto	:=YE:Ag
libro	;MDCKCh
licenc	7^V[YH5
licence	ShV3GG+
licence fee	[P@BNIC
licence for	CdPLHH?
licence is	aMLE6;S
licence no	Z?CHXFY
licence number	[KHW?HQ
licence renewal	a]BJAM=
licence ⏎	a]::PN%
licencia	;dU?GCF
licencia de	=a[D>E;
licens	]SA=Q<F
licens ⏎	YN?BMBT
license	Uf?A5X:
license ⏎	GmHGEE1
licentie	9WcGEI9
licenza	:aaE;AA
licht	W<E3XEU
lichtbild	?l<DCK7
lid	UL]RBM(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	IZVA7V=
lidnummer ⏎	IZVA7V=
lieb	RFEC]H@
liebe	WEE[O'N
liebe eltern	XLS3KBP
liebe familie	SMMWOC?
liebe frau	ZaLU%;;
liebe mitglieder	X@<IaL;
lieber	CaIaK7-
lieber herr	Nb8[EA;
lieferant	7GWHDId
lieferschein	>5:j/8F
lieferschein ⏎	97:j/8F
liefertermin	4EE<<Yh
lieferung	V+RY;WK
lieferung ⏎	L@TM<@]
liegen	POLY;[C
liegt	WPPN2GW
liegt bei	dJNH.A[
liegt nicht	dIJG>ME
liegt uns	KA^JNH@
lien	aHJ6+TV
lies	@DMKeNC
lieu	@FH>eWM
lieu de	9]HMI_4
lieu le	M<X@b8C
lieux	DaA_CI?
lieve	74NCZCg
liever	QSk@-?*
liever in	cNJLDNM
liever niet	<LgF>E9
life	1G.cERc
life .	C/DKFRn
life assur	>UFVOJR
life assurance	O>JIQNY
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
ligne ⏎	aIFECKS
ligt	D6NaD;T
ligt klaar	TJ8^BGM
lijst	VWTAVE7
like	PAZ&BMh
like .	K618-an
like a	/a-@aXR
like it	[>];R7T
like the	X1d]:D3
like to	BN_7/@a
like you	=aZITG8
like your	O0XEDZZ
lim	PHVJO>V
lima	QNIb2;F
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
lindenhof	b@;LM@C
lindenhof ⏎	b8BO9A>
lindenstraße	@<ADEFg
lindenweg	;@<UfDF
lindenweg ⏎	?FEWaE<
lindgren	;:KS>Eg
lindner	U;GSUA8
lindqvist	VFO3STM
lindqvist ⏎	<MK=fIU
line	C[:=GRa
line is	NR9XEHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>@DV
ling	>bL[DD;
linge	MeG?>LL
linie	R??EPYS
link	E5IH4uR
link .	LYXB3a8
link ⏎	N=YKLFU
lion	DA>;8Qh
liquidación	bG;Y?Q@
liquidación de	a9=UDSH
lisbon	D=FRZ:Z
list	S<Q&ZJX
list .	QAX=bE;
list for	N04>W4m
list of	8ZN<?Ba
list ⏎	B@DD;Pb
lista de	Q];KEMS
liste	CeMB<EJ
listino	gHXD>J8
listo	^KUG@LC
listo .	aLQH@LD
listopada	iMOB;OE
litoral	R^@O4AG
litr	V@G;XRG
litr ⏎	WBKRQD<
litre	]IO<=WR
little	P?<O:Hb
little acorn	K8AQS;]
littoral	A<6WX]W
littoral ⏎	GA8G[V]
living	1@Oa8^S
livraison	70LbBWN
livraison ⏎	6:GhV;<
livret	3?E4/7r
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
llegada	5PL>bF[
llegado	W=aMFM@
lleva	AZYM5U@
lleve	aI=CRCQ
lli	<SS@bG>
lm	C^>CaG9
lm ⏎	A]?HZI@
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
locataire	S[ZNB>0
locataire :	aQWI7K@
location	YhN93?>
location :	KbJKAHM
location du	dRBE5LM
locatore	FaKICLC
locazione	<hIH@K:
lock	WaM'YP*
lock in	JaN>:a/
lock up	RCC?ZO:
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
lohnabrechnung	?AGfEA<
lohnsteuer	,0;i6;Y
lohnsteuer ⏎	6?HVAEY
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
longer .	G_D;ZCC
longer be	JdFMKK<
look	KX9WC<V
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
loopt het	@8jMGKC
loopt t	=;L?X_1
loopt tot	HfSK>CB
looptijd	-cf@CD0
lopen	JOO@]LC
lopende	?/uK@L8
lordo	08Wm:CF
lordo ⏎	?HVaFK=
loredana	R[<ECHT
lorna	9_BIKSQ
lorraine	SBI<VLS
lorry	RU?;NET
lors	DCS]<AV
lorusso	WCQZAH?
los cinco	MMQ_=G?
los interes	aUVC=I<
los primero	@LRFUVS
los que	H=bJMLS
los recibo	X>FH]J:
los vecino	OA@FOKa
los ¤	d@;@TD8
lose	@Q:KQ3b
lose you	=aC@]C8
loss of	R<YIEJa
lost	AxM.>;G
lost .	Zk92E7-
lost property	R>W?ELY
lot	b9TBVL8
lot .	KJ?S8cB
lot ⏎	^ET4R7F
lots	m1;H/X?
lotte	YWRB9DK
lou	N1T7[7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aDMJ]:A
lover	:1GA?p7
low	O2IXDQZ
lower	VO]R6KF
lowther	?ZLa=DK
loyer	VTL'TQA
loyer de	c,R5UC>
loyer ⏎	H;E@cJD
loïc	RaTKAE<
lp	3SI^LBU
lp ⏎	4RJaFBW
lr	UcFDJH9
lr kxd	U]IEKI?
ls	_[G<TGF
lsv	K9N0fA6
lt	]dAH9G;
ltd	MES^R?I
ltd .	TMN=YEH
ltd payslip	@HMgLK?
ltd ⏎	P@JeOBH
ltda	ENX?;L_
luc	bF^??>=
luc ⏎	g8NQ=I<
luca	E_NKM=L
luca ⏎	?ZZJ;IP
luce	V[JGR:5
lucia	;EMXZMZ
luck	49IcZDR
lucky	8DLQCg;
lucía	QEPP@Ja
ludlow	SKPH@ZM
luego	UBaT3B?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	]^CB4EH
luglio	;bN@3@S
lugo	O^?IJFD
lui	BG^TX<K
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
lundi	MFaOFPK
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
lycée	C@EVaDV
lyle	J=MCaVQ
lyon	2QF]U?^
là	V7a=GRT
là .	Y5LQC[O
länger	OMU[8LM
länger als	RTM]=N<
längsten	[ZI9<DO
längsten .	iLDCBLG
läuft	5jY7ID=
läuft am	T^J;OAB
läuft bis	=JaI@GK
läuft der	NHcJ<LB
léa	JGU@VDS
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
m .	HRAMa<R
m :	]MeD8F7
m december	M7:^2_7
m februari	01KYTXU
m januari	:HR=A]S
m n	JNR;aHE
m pesa	R<DeU;4
m ¤	M7NKZCV
m ⏎	NaJX/EM
ma	Y1H7HDd
maak	{Q0>6@:
maak het	w==5,G:
maakt	k=G>=CS
maakt u	cGKGGKE
maand .	=KPbILO
maand van	M6gJDJ;
maand voor	AUaOJL<
maandag	N=a?ITN
maandag januari	KNXAPV>
maandelijkse	=CES<Ia
maanden	OcQ7HU7
maanden .	RIZD@UL
maanden en	Oa?HOL?
maanden na	aCQOCOK
maanden voor	L2MK^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96CK
maar	d4BP]>=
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
machen	2mYL3@'
machen wir	Ak5E?E;
machine	2aD<J5^
macht	nOY.0?0
machtig	^?F<XH7
madam	CkHP=a-
madam ⏎	OVLS>^8
madame	DV@VLIU
madame nos	PQ?GZNQ
madame ⏎	DX:WVBK
made	@I3]VJY
made .	Y?H8SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	4WAXX>X
made the	YUIA]H4
made to	F=AHDUX
madrid	PZ?89I[
maes	KQHO]B7
maestra	Q=LD?CY
maestro	F^MWNC<
mag	Vm6EU;3
mag .	aZAO3D?
mag u	?cOHUJ8
magasin	DET9@Z_
magazine	[FX?W>,
magazine ⏎	a;XEKG8
maggio	IT[9DQL
maggio .	TT[CID4
maggio ⏎	CBNE<[]
magister	]aHDIM?
magistrat	[@C=X?K
magistrat court	T;E@aCN
magnolie	V@VJCLS
mahnbescheid	fIKF?KF
mahngebühr	aGBLONC
mahnkosten	TD9FcM>
mahnung	h<1=bH5
mahnung und	aKCNFON
mahnung vom	IGAAdK@
mahnung ⏎	jGCHBJC
mahnungen	hJFHBMF
mai	HOJG@O^
mai .	HKP>QI[
mai ¤	PHF[IE>
mai ⏎	8aDB@OO
mail	EXajAF+
mail .	QF[WR?@
mail a	SSJPaK6
mail by	<?GbQBI
mail genügt	ABeMIMG
mail it	U>D^7DG
mail to	e,R7NBb
mail you	2IKf5I_
mail ⏎	P^;aS9*
mailbox	ScEX@E:
mailtje	UPVI@HH
main	RHO4GLa
main d'œuvre	[YHDGS8
main in	J@IMKIe
main ⏎	CEFDGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	l2ZL%6Q
maintenance bill	aLNNEPF
maintenant	=aNJNE:
mairie	IMKBQ3b
mairie de	LRIHU8T
mais	]EU?I=O
maison	WE?R3eC
majoration	KIH<T_A
majoration de	YIJ?XKB
make	mO@>AFH
make a	OdAAI>8
make check	kNOE@OE
make it	[;HT:QH
make model	GdNKHN>
make payment	cKOK@LG
make sure	cOL;Q@2
make your	f?GC=EW
make ¤	UAHTVB=
maken	P26c:<]
maken .	[>K6QDW
maker	/^J9Qa7
making	ESI>;bH
mal	QB]VUC&
malabar	?XC=CJV
maladie	ESONaG<
malati	WDCWRL<
male	Q?MT7Hc
malerbetrieb	UCIVTC;
malgré	gA?F9KR
malgré nos	_CDJ@MU
mama	e85W07O
mamani	ZTSN1CH
mamani ⏎	_AHTEL=
mamá	V=VI:IV
man	^*NJ%S]
man .	a@FCB>[
manage	gOH@;GD
management	WSE=MKT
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
mandat	U9G,aLC
mandate	8HA4jBQ
mandi	RGUZ:KD
mandiamo	XTRK?KH
mandir	gWE>AB2
mandir college	_[IACE9
mando	NK_M1Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ<XA:
manon	K?aZA@?
manor	Y;KDB[G
manque	h()W":Y
manque encore	cBDC:IU
manque toujour	kBADAJ?
manteaux	GHHCVc:
mantenimiento	WN[@NF4
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGc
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
march :	KA=5L=h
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
mardi janvier	O3]A8<c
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
markt ⏎	WMK;K<X
marktgemeinde	PQMN9EZ
marktgemeinde st	WVVE@KL
marktplatz	=;LTNX]
marktplatz ⏎	H9AGSKd
marli	aMDSFI?
marlo	V?Y>N@S
marri	1AATABn
marriage	J5H6]Ab
mars	JIWR25Y
mars .	KRa?HAH
mars au	?PJBACa
mars et	UE[XM?1
mars h	X@SEBKT
mars kr	M49i1=5
mars ¤	MJL^8EH
mars à	YGZK?II
mars ⏎	SHJ>Q9Z
marsh ⏎	GSZX:BM
mart	T+Pg6PD
mart de	)BP^E>c
marta	]V<NL9J
martedì	^KI/GNR
martedì e	XREGTL@
martedì gennaio	TRUAQ=D
martin	4K_X7=c
martine	RaEVEK>
mary	OJHa@EI
marzo	AJO<CAn
marzo .	7YT3aMB
marzo al	QFWJ>I[
marzo de	8VMJF6b
marzo e	;ELL<Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	BL?DWYV
maschinell	I9YaJIM
maschinell erstellt	I9YaJIM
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
material ¤	RGMR8?]
maternity	=U@m1?;
maternity pay	84Hj;CO
math	8;9L)]m
math :	<EMBEIe
math tuition	SGL[6H?
mathematic	R?LaBEO
matin	9?OWa<R
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	IgHM6@>
matricola ⏎	Q^GHEG@
matricule	YHNDSL<
matrícula	fh8G3M&
matrícula del	YP@ZBLC
matteo	X?V<HEX
matter	^)P9VYH
matthia	TcCYBG5
mattina	CQEY6=Y
mattres	;MDMYNW
matur	8bZc5;&
matur on	0dTa=@+
maturity	6b]]A<8
maturity .	VQ[SEH7
maturity date	6aPZ;EM
maturity ⏎	UMTFWM?
matériel	bOLG<IH
maule	J@F=UEa
maureen	QaT[D5'
max	@XDENWT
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
mazout	WDE?UG>
maître	cJ<@Q?E
mb	JY@FPYA
mc	jLQB>KA
md	BIEIRGa
mdm	MVTTD:M
mdm lim	LJa[EI@
me	~;P"CL>
me .	TUX=/AT
me a	ELa<H>W
me before	[6UD=YP
me by	r(Q*ATA
me know	3VSJHZM
me la	^^E:8D=
me le	S?XFCFX
me li	bB=GVF?
me lo	mMH<6>6
me the	KR?C^?H
me ¤	l>K?9D@
meal	U7@HOXX
mean	ggA=1,G
meanwhile	Y?GZ=DR
measure	:8@W9U[
mechelen	@;Pa_J9
med	9a6#k,J
med .	[H9/a6L
mededel	v-208>V
mededel .	gB>LFNH
media	B8>B=Vf
mediante	IKXY;MO
medical	GZ;2IN_
medical aid	WAL9SLU
medical center	e?JHIJE
medical scheme	[2SLHBX
medical ⏎	?>LAa]@
medicare	K9DSP6g
medicin	APNH@Ma
medico	_a:AFDG
medien	K;H>?C_
mediodía	ASTI@MX
mee	F3WP4If
mee .	EC:RLT_
meer	B_:-hIG
meer .	?c6>eG.
meer te	16;;nKV
meet	^#@6GFn
meet is	O?IGEL_
meet of	TGJ=:Gc
meet on	cCV?OAC
meet you	:9GEX]T
mehr	3]N9eJD
mehr .	Yp8@BF-
mehr ?	@LfJAK=
mei	KZKI04^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DM]I[H>
mein	f8UFEH5
meine	VJCY<CM
meinem	aHSGG>K
meld	RPXG>AN
melden	D]B;H@[
melden sie	CaDDGLJ
member	I>B_CJa
member .	g5<D3=^
member :	DHDWI=a
member are	>AH^KFP
member in	]@YKJNB
member no	;aEG>KO
member of	X:@LVCR
member who	E7bUMEK
membership	TaU/P%B
membership .	PC[HSJ=
membership is	WMN?-E[
membership runs	LFaMKK8
membership will	=bUIHM;
membership ¤	[D]C>I@
membership ⏎	]fCD9;H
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
mensual	%SYWW9S
mensual .	U^ME=KC
mensualidad	[VASNH7
mensualidad de	R?CZYL=
mensualité	QNWJ=?a
mensuel	HH<Fa[T
menu	P<e6MML
menuiserie	S>GKMZC
menü	DTP>YAO
mer	GC<;e=D
merci	U0AKdFD
merci !	e:X7:=a
merci .	><TAhIG
merci de	[F?ISRE
merci pour	4CJ9jDJ
mercoledì	6NSN@Qa
mercoledì gennaio	,EN:FWg
mercredi	P=X@@Da
mercredi janvier	NDWB9Ea
meridian	=LM>[J]
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AINe>6
merten	RACZ:ER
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
messaggi	<aSJ?B<
messaggio	I;Ta6Y>
messe	0;D;27s
messr	WXF=TKA
met %	@JWUUJL
met .	HYP?XE;
met de	cN9N=6Q
met december	TX:OBEO
met deze	AA>TAdA
met een	HVaDOF8
met februari	BQNRW^2
met het	2BVPXUW
met inachtnem	GOaNHNF
met januari	UQQVIO9
met je	@QQMFLZ
met maanden	B@iN@ME
met maart	Q?NDfH2
met mei	?eVD7OK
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
mettre	X.iF:CJ
mettre fin	P7eLIM=
metà	_OB@7<X
meubl	UWHH6;X
meuse	_TKM=KG
mevr	S;3JQTW
mevr .	T>7MWVI
mevrouw de	K@QBMK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Hc8@Ta6
mews	LTLB]J?
mezzo pec	EAfOLOH
mg	BN:L:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>ODF+U
mi .	36S_7?S
mi chiede	Y>QK;KW
mia	Y7=3^@O
mich	YU;G:aG
mick	6EFY?Ab
microchip	cUXC5K>
mid	;=F@YDf
midi	_]WN2B/
midi .	a_DF=H>
midland	PQUJ@]<
midnight	IR69EhF
midnight .	?GEG=Gj
midnight on	Y[:E>^:
miete	CJE'[:^
miete ⏎	<=TH<Jd
mieter	>WSZDAL
mieter :	>IQaPIR
mieter ⏎	TJE@CMa
mieterin	hE@4WA7
mieterinnen	NJ@HHNa
mieterinnen und	NJ@HHNa
mietverhältni	OcP=EK6
mietvertrag	AiLIDA6
mietvertrag für	4bL@9KP
mietzeit	SWRLEK=
mietzin	U7XCMHU
might	cYV8<?:
mij	V<B_J;8
mijn	ZELD;3Y
mijnheer	O<RM]MD
mil	L=N=QK[
mila	M=HX4Da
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
mille	bGK;MBN
million	;<:JHnH
milner	_AJ9M@J
mimosa	[@YFETH
min	cAA(K[N
min .	^XH<6P<
mind	[PY*N3J
mind .	R:VEDEW
mind ?	TVQJTI3
minder	<]H]CK>
mindesten	GDYTXZ9
mindestlaufzeit	=5lJTG<
mine	G[SO:9Z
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
minut	"B@CDL|
minut .	TTB<8QU
minut and	DCIMLKc
minut before	;;M=_CT
minut of	1BK@@Rk
minute	3U@A?bQ
minuten	6KLb7D^
minuti	6MBK7Wd
minuto	G=MVDZR
mio	W8[GQFJ
mir	rCDA+7I
mir bis	q8D7>>3
mir das	NTL>HJ[
mirador	:OSSPRQ
miramar	BC>IWK_
miramar ⏎	FCAJX>a
mis	DPOB4Ta
mise	W8DaCZB
mise en	Z=<SHWJ
misma	:WSc3IK
mismo	Bf?NG?U
mismo día	VaJIGN;
miss	RGH[9LW
miss .	K[NN8JW
miss a	aG@V1@a
miss the	FSJa8W9
miss you	INB5[UN
missen	b<HC;FW
mistake	YEG>bG?
mit	5aEPiDC
mit .	WJXO0EO
mit ablauf	OY5LAGX
mit beiliegendem	oF=D=JC
mit dem	5XENb=O
mit diesem	TWLL?VF
mit einer	F2cHKUJ
mit freundlichem	A]<U5K[
mit freundlichen	[KPS@@I
mit ihrer	AFUAbKB
mit verwarnungsgeld	nEGB<J0
mitad	XSRIGa8
mitbringen	UGB96=b
mitgeben	kI>J?JB
mitgli	NaY:L<5
mitglieder	QV3VU:T
mitglieder ⏎	R86ZZBN
mitgliedschaft	5Pe@H@D
mithin	aIETCF@
mitnehmen	Be?C;DN
mits	S:aLTL:
mitteilung	94PgABK
mittente	C8;]6@a
mittwoch	KIT@96c
mittwoch .	NATKA9^
mix	>aLAIEN
miércol	T:[C>FW
ml	ECH=j>/
ml ⏎	UGIF]E7
mlk	G;JKBT]
mlk day	G;JKBT]
mm	GTIH4:c
mm ⏎	EVLJC=Y
mme	CMG<OQc
mme solène	HGOGBJa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@Y
mo	5[ORRFI
mo .	>;Va>CD
mo do	QVYIQK7
mo fr	MZ?HSLO
mobiel	9=JD^J[
mobil ⏎	P?YRTIB
mobile	MENEY.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK;:G<
modalità :	<LNLaML
mode	;CK4vV'
mode :	L>JDiH3
mode de	D@F;iJA
mode of	EaLOVN@
model	=VIB/]Q
modello	fC@R2UN
modelo	_LE>IMS
modem	J5P@cY:
modifica	CAVK@M_
modo	RQP8OB[
modulo	C4QR89_
modèle	A_NXEH=
moet	_aM4JH>
moet er	XRIKRM@
moet u	Tb7SFD>
moeten	_NLA=HR
mogelijk	LS[MIO?
mogen	HPG<NZS
mogen wij	VNSK>HV
moi	l2M?A=L
moin	XKjIAQ2
moin d'un	MbAGUN?
moin de	aQJCBEQ
moira	TYNN7CN
mois	2SeDRP?
mois .	>SbJ<Y6
mois au	HQ_LEL>
mois de	BRYXOD1
mois en	Q:a^ALA
mois et	QV^M?L=
mois pour	DTJT^M:
mois sur	dQEJCK>
mois à	S8dGQI<
mois ⏎	-Rg?;GN
moitié	eSG=7Y0
mokoena	aK<LT6F
molestia	H?ATUJZ
molestia .	K@BUVKV
moment .	=PRSN?U
mon	I>GD9Gn
mon compte	a8V;LG<
mon jan	U8EB@;e
monat	IT]BE/K
monat .	J:XX>5[
monat nach	g@>FOL>
monat vorher	E7^IBEN
monat zum	QI[MVN=
monat ⏎	:8]VYJB
monate	DGuGIE#
monate .	P5kNSF-
monate an	=RcIDDA
monate lang	LY@RVLA
monate vor	XMWL@M?
monate vorher	G0ZM^K%
monate wenn	CIkOHO;
monate ⏎	;SZHKW7
monaten	PRRXCJ:
monaten zum	QHaLGN8
monatlich	D9Mc.:]
monatlich .	aCCG<L]
monatlich ¤	PFP]:JC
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
monique	N@XR=DT
monitor	XaOPG8*
monsieur nos	MAXK?NZ
mont	]=VFL?B
mont ⏎	]ATFM?:
montag	<MWB@Ea
montage	F-7,Ta]
montage .	6>C<<Lj
montage ⏎	2=B;[TX
montanari	KZLDXB?
montant	V.;aa;E
montant :	C@NZ^I8
montant de	bJGTDMB
montant dû	kNJC;NJ
montant sera	@HZWWN@
montant ttc	@EFDcIE
montant ¤	YACBW?4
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
month in	?HcGFHU
month instead	>TTWXK3
month is	]HTZML(
month notice	5b^HBH'
month of	JUe[A:)
month on	J=eG8aR
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE<
month the	TWHV7IF
month to	RXER<6V
month unles	K3]NHIW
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
monture	G5?MaZ<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	KKB>bCC
moor	[N8,Y7;
mora	vQ;9>H>
more	>aVQUE@
more .	La=6O6Z
more ?	W;fJEH>
more and	<a^ECF;
more than	U:_[>NI
more to	9W@RaI:
more year	CaWJCG=
moreno	K>PISM^
morgen	UUYZCB8
morn .	>VGXRKP
morning	h<H>:BO
moroso	eLEI>NC
mortgage	Ma8(a0I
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
motor	_J57IYR
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNGA8Ea
motor vehicle	<PKKaMY
motor ⏎	cP:=P=I
moulin	b7IQ:5W
moulin ⏎	[COG>JX
mount	FFS@Kg1
move	3ZZ^5@W
move in	aOO>E:N
move out	HbT>VD,
move to	.SeTN<K
moved	XKHS9-]
moved in	fWI98HF
moved out	ELHaSI;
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
mr p	KPC>YKS
mr r	DYL^QG9
mr rawcliffe	eJKA>Q@
mr s	UPFOWD6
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
mrs hale	eFKD?6Z
mrs j	UYT=TT*
mrs m	cHMGELB
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	SURKNO>
mrs winifr	9aHTaC8
ms	Dd2FV9W
ms .	RPLS?SP
ms a	oHK=:J=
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
mulhearne ⏎	]a:T?7A
multa	aGA=TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	kQI8H7J
municipal de	bBBB;DX
municipale	JR?<Y@N
municipalidad	dY=?F=0
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ>
municipality	[HJ=RDN
municipality of	T9L@TG[
municipalité de	@^IIWKL
municipio	7F??CGi
museo	IZ2QJ4W
museo della	O_FG?EL
museum	KeGL<<L
museum ⏎	;]AZ@EI
music	GNa<L8T
musica	8>W@ZXH
musikschule	_a@HO>'
musikschule ober	Z>YX<K?
musique	T8WJ.>Z
musique des	FAE:AFd
musique du	[FGQ6E7
muss	Y&jG@W<
muss am	dEBDQM=
muss bis	]:d<=@9
muss ich	Z>EKEMT
muss uns	H;cME[;
musst	aEN;9BY
must	i[V2"SF
must be	qPG/2KI
must come	;fDMEJE
must end	@ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	WMZL:6J
must pay	REOVCa8
must reach	T:d;6@O
must receive	@JaGE[G
mutua	;WS8a;L
mutual	LaWNG;;
mutual bank	PG^<<DQ
mutual insurance	JdFC<L9
mutual ⏎	DcJ=YJ6
mutualité	@AHWaL>
mutuelle des	GaGLR@L
mutuelle ⏎	X@GYJJ?
mutuo	E<O;TH^
muy	aQLP,RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	cI[7B?5
muziekschool de	iOT::@9
mw	Oa0L0TR
mw .	Qa0?3TU
mwst	cCC/WI?
mwst %	oEC<8DD
mwst .	MPM<YNA
my	aVB">LS
my account	j<S69E?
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
märz	?MYDKMU
märz .	KOPWH@J
märz bis	F8IWTG[
märz uhr	D>JDYD_
märz und	@FaA=WP
märz ⏎	N0><1Zb
médecin	N>?H@W_
médiateur	F?]KIIZ
médiathèque	H=?=5?j
médical	?W<>FCa
médicaux	?bIBPIH
médico	M[L_:G2
ménage	g@S@IG<
ménage de	eFIDCHD
même	WNf4J<A
même .	U]VF5I1
même durée	EKaONPI
mí	b9LFQJ<
mínima	C@HLPMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	X-3INQP
möbelhau brandt	]=@Z;B<
möchten	CVg;6B3
möchten sie	-Ve?=C%
möglich	RQPF<FW
möglich .	^[6N4OJ
möglich bis	<6bD]Z;
música	>UTFQDP
mühlbach	WFJJ@N[
müssen	6QTNR7X
müssen nicht	3;CW_I]
müssen sie	FL_6S:G
müssen wir	Za@E=IQ
müssten	di0BAI6
müssten wir	_]<FEK?
n	@gBLUDI
n .	B^ESSQ?
n :	L@KaBNV
n a	V8FYUD@
n b	]VJLJN?
n c	_6KQUJ=
n client	]EUY=C@
n de	HWJ;eC6
n g	L?F9]GU
n rue	_INB9KQ
n v	RQJa7U=
n º	AmF9M?H
n ⏎	KlQ6I>I
n'a	L_INFR@
n'a pas	Sc<H=UG
n'avez	DL1Pb>W
n'avez aucune	MD?XNK[
n'avez pas	nERC2H>
n'avez plus	@?JIfM=
n'avez rien	%X7PcA[
n'avon	aGH[5LD
n'en	M9cFGT9
n'est	Nc@L=;W
n'est pas	aZGO,@Q
n'est plus	O_SJBL;
n'y	EhFF;J8
n'y a	?iBF>J9
na	MIK^SE/
na de	VVL@NQD
na het	[8GL]LD
naam	adX0;6/
naam :	QgEIEH5
naam van	WZIGLK?
naar	Y(WREYI
naar een	aDEJXM<
naar het	WTO]=I8
naar ¤	<EdLGNI
nac	YaIG:FJ
nach	QS@7LWU
nach ablauf	X[EFCJ>
nach bekanntgabe	aA@ERL>
nach dem	TL>H-=c
nach den	7MaCLIY
nach der	:5UOSBb
nach rechnungsdatum	aNOMAOL
nachforderung	XRALTJ7
nachkontrolle	XESWHM@
nacho	L_6DYJS
nachricht	?;nG<L;
nachrichten	CNOT@M[
nacht	HWENVX0
nacht ⏎	QUCR6[=
nachtvissen	9i?A:G?
nachzahlung	Z78c74.
nachzahlung ¤	U=<ZE8;
nacimiento	;XLDVHM
nacional	?aH?@EK
nada	"@ZSwEA
nada .	>GG]aOJ
nada :	23l:bD6
nadat	gEKLBNF
nadat deze	cKILENJ
nadia	DY;7a7V
nadia ⏎	dI>EWL=
nadie	RXV:IGJ
nadien	ZYHI:MO
nadine	TSRO?LL
nadège	KDFa3Z=
nagpur	O?NURNX
nail	k;V>:A?
nair	HMO?BQa
nairobi	g1DV5SB
nairobi ⏎	e9HZ:;7
nakagawa	9QOFaHI
namaste	ZdD9<68
name	2c69>Nn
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
namur	OSQ6X?I
namur le	WA>G^MD
namur ⏎	QLO7ZAM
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
ne	NYF9UFU
ne le	ZK[A=IJ
ne pas	7@XVhIE
ne pourra	Xa@EBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	CI<;_KX
ne seront	Fb@KZL9
ne sont	aVCGMG/
ne souhaitez	F;iNKBD
ne vaut	hWHI8LD
ne vous	2N9UhRO
near	E-9O23r
near you	:0>599r
nearly	5hUF(Y8
nearly over	@dWJG??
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
need this	JTI?<Ga
need to	1RPOc)W
need your	MKS31[U
need ⏎	Ga=X<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	UUD@5:^
neem een	UaHMHK=
neem uw	DBUL@Ha
neemt	a9=BaK9
neft	=JMcGKD
negozio	Qc8W>Q<
nehmen	3ELaeC4
nehmen wir	E>QcLE:
nei	@>AA[T]
neige	B:X:TAa
neighbor	OCPG<Cb
neighbour	L,6Q2oN
nein	_F^H=L4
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
neri	IVBc;A7
neri ⏎	JEHd;B;
nessun	9RC8hW4
nessuna	@QHIXaF
nessuno	?1[@QCa
net	[(<~;1)
net days	k=K1@F7
net pay	6EKi9FF
net payé	?JLR=Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	G?CTXBQ
net ⏎	e<Bc;>*
nether	eBP<=HO
netj	>RLZCJ[
neto	I=Qk0<8
nett	PLL^WK<
netto	M(:|"-I
netto .	IJRD?Ka
netto in	;CJKDH_
netto ¤	8ACr2A3
netto ⏎	K.3xB=&
nettoyage	b=MD7FM
network	5VW<QZI
neu	GYNWC^4
neue	6XL.LJa
neue jahr	bKUEBG7
neuen	=b_KD70
neuer	ARI@a;W
neuer abschlag	aCBAOMC
neuer kontostand	BECG@Kc
neuer saldo	M?E6VCW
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
news from	HTFVC7W
newsletter	=C^QBZI
next	JLY<HCa
next .	Ma;JQLD
next bill	TU?LR@3
next check	<XF?UER
next day	7LZG;AW
next door	U?<O:U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	k@A?CD>
next meet	IAGBCCg
next month	XJT8DCT
next on	KP8C]CS
next one	EDaTEQL
next payment	a-Q_6:I
next premium	^:@WQN>
next season	:<ZJ^>Y
next service	.a85H?R
next term	FaPC8EI
next test	AmEHFE1
next to	O>FVBWV
next visit	J=GC>Bh
next year	BSb?VA4
next year's	X1YJ:C_
next ⏎	4GLN@Bf
ng	YQKT@HP
ngozi	:[C]JT3
nguyen	?iPVM@5
nguyen ⏎	F^aEJK6
ni	Gn.MUED
ni ⏎	@INcIK@
nicht	@JXHZ7W
nicht !	@MUJZI=
nicht .	'R39h9q
nicht ?	Q9SS@VL
nicht ab	M=VC@A[
nicht an	b<FIaM;
nicht auf	[XWC?M>
nicht bis	n)a=,G"
nicht drei	ZEaMEN5
nicht ein	SQ@USI=
nicht eingegangen	iEKM;NK
nicht gezahlt	YF<LYNG
nicht kündigen	ISdJIF5
nicht mehr	+aU>e@C
nicht mit	U8IFOZU
nicht möglich	bAOF;[B
nicht nötig	R]4L8JW
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNLOB
nicht tun	3AS[KE[
nicht von	OnU<*?"
nicht vor	Y38X,Ca
nicht zu	-EOAeDZ
nicht übertragbar	>j=BAA<
nido	b;A;R<;
niemand	L67eGCV
niente	2NVaXTA
niente .	00TZO]O
niet .	L^;J1Aa
niet ?	0FdaC8F
niet af	Pl0I<JE
niet betaald	y168'HM
niet binnen	bCEGFJD
niet dan	eON<,CQ
niet door	Jb4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	ZWFU;KG
niet meer	>c72k?A
niet naar	LEFcKK8
niet nodig	0WBVXCT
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
niet vóór	^<_3C=F
nieuw	3b>SAS]
nieuwe	=RZCX3N
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@A;d
nieuwsbrief	<RTLFHY
night	FX>?Mb@
night .	Ua?=LOK
night before	F=GCACh
night from	GCGE=_T
night in	<RKIB]W
night of	f2E8@V@
night ⏎	KXUQU5B
niks	8SaM]?6
niks dan	D[QEVB5
niks voor	?:XZaM>
nil	"7AP~6C
nil .	57G8iHQ
nil ⏎	/MGWu:+
nimmt	a6aDF>P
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
no change	GbF=@R@
no charge	?;IY(Zd
no claim	T?8=XAb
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
no haga	7;aBcE=
no hard	:<mGUE9
no hay	BYL?cGG
no haya	ZKWGKG;
no hemo	f9KF8KZ
no hurry	aCIY@I9
no interest	VWJA<[A
no join	:<?HDk;
no la	?^RPWH7
no later	a2lV(>;
no le	8DF[iC5
no lo	ETacPB%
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
no signature	P]NFXH:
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
noch bis	+iD,aJ@
noch einmal	fPO<;IC
noch immer	W>>B8J]
noch nicht	b8T;/DV
noch offen	T@D;YH8
noch zu	jJJB<KD
noch ¤	_4=MQ65
nodig	;a;LI=Z
nodig .	ANJRT?V
nog	tS=>L83
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJWF:
nog niet	~J8:"C.
nog open	]BL=TB8
nog steed	XZLMGM>
nog te	V:N6SFN
nog tot	S<WAQDX
nog zes	V_7K>HV
nog ¤	j;:QDD7
nog één	a=<N]NL
noi	<;ZWTHa
noi !	T@JIYHE
noi .	G9C]VJS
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
non lo	ZEYHRE;
non occorre	<>QUaJ@
non oltre	k?QK=D8
non paga	U?C?4Za
non payment	XP7H;Ma
non più	P?RKZKB
non può	[FLH:LX
non refundable	Y9VEWJJ
non risulta	nDJH5MG
non sarà	QF<PR@W
non serve	<a5bBDA
non si	Op'ZM=@
non sono	CYPATS?
non ti	<NaC?W<
non viene	X>^LFMF
non è	oG<E37X
none of	hUWE3L8
none ⏎	1ZJQLYN
nonna	.dU:2=W
nonostante	hJII?NH
nooit	PaMJDB?
noon	JMW"-Xa
noon .	8]K?7XR
noon on	JPa4IaD
noon ⏎	[>K@<QU
noor ⏎	_D?LWJF
noord	ILEaJ:L
noord ⏎	KRIbPB3
nor	^@9<ZGG
nord	JYKV:?P
nordlicht	?_@T<BZ
nordlicht versicherung	EWBE:K^
nordwest	P<E9XGa
noreen	aY8W33K
noreen mulhearne	Z_KA>F9
noreen ⏎	UN=_:9I
normal	>3FFNOo
normal .	KSG?MC^
normalement	M@DNBMb
normally	E7Fe9a9
norman	O@E@X>X
norte ⏎	L@Q;JF]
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
nostro	eLC3QD>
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
not even	<bSJLI?
not extend	Vb>OLN:
not for	6Yo<,G#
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
not you	:PLbTEB
nota	W=>i>6F
nota .	e=UF:LB
nota de	LCBZUC:
nota di	+CCoHH=
notaire	d@=N4OJ
notaire ⏎	VCER<SP
notarial	Q>L>_AG
notariskantoor	RCD9FZ[
notary	4OIY@Ta
notary public	@THKIGZ
notdienst	B[R^@L6
note	BXULT0N
note .	]7Z6;Ha
note :	L@WJAWY
note cn	9EL_WIA
note d'honorair	S5A?XIP
note de	@?E^IF[
note ⏎	FW?aFBM
noth	"GJB~Dc
noth .	%QN>cUT
noth and	AYbAJ;?
noth else	8P[FeH3
noth for	'.>:o^S
noth further	F:J<cKW
noth has	^XS]3@4
noth is	(AVJ^Cg
noth left	?8LCLJj
noth more	7Z:NcJ8
noth owing	4EM>aJY
noth to	"9ILkDe
noth we	?XWWKM<
noth will	7a6G^EK
noth you	;6VaFGZ
noth your	eQ1@:@V
notic	@fJJOLC
notic that	C[IOVJ;
notice	R:bBI@_
notice .	EBH?IAk
notice :	7DR>abS
notice about	QaPF@J?
notice before	a3QK?Ga
notice by	<5qMGB=
notice date	S?IATJZ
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
notification	]TAHDZ=
notificato	m>SD6G=
notificato il	k@JF:G@
notre	WZ2"k:@
notre compte	^JF8TKE
notre faveur	]DB0ZJ9
notre rappel	CFFDeLC
notte	^EOC<JT
nous	XJUML2Q
nous .	?GKDcCO
nous a	bAI=IEJ
nous accuson	BCPDcN?
nous au	C4mGCML
nous avant	9>]CA>a
nous avon	CS1SLDa
nous devez	=JIKSN]
nous est	9RO@eK?
nous faire	cFD;2HX
nous l'écrire	A=kLFNE
nous la	IDMU^A8
nous le	L]P_3O-
nous les	GJFd:L<
nous n'avon	aGH[5LD
nous ne	E]L2S>W
nous parvenir	U6d>8RL
nous régler	gMEGDKI
nous somm	N:VD]=P
nous vous	GTCo17I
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
nov ¤	k7G?T7&
nov ⏎	EK8KOSX
novanta	@EXKDNZ
novanta giorni	@EXKDNZ
novedad	7X^KFJC
november	iK5a>B?
november .	?U.]VX@
november :	V5GaM?L
november and	P7F]J4Z
november at	@:DHIVd
november en	aC@JXNB
november haben	f=DQ:A1
november is	bMKDSC5
november ist	V??W4Ka
november to	BVLa@D@
november und	f?9C<L[
november ¤	pAI.=UA
november ⏎	RbM=J4M
novembre	d4>PS?>
novembre :	IIS>^KD
novembre au	]KXJ@MG
novembre e	WD>CWKT
novembre et	NFH<NJa
novembre ¤	W@OSI>9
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
nowak	OKI:^GT
noé	]]UB9E6
nr	OfKT;B;
nr .	NeKS<B>
nr :	LaOXFM:
ns	:[V^PH<
ns .	?HV[VNH
nsw	RWNCRJ<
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
number and	J[@;9XN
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
nummerplaat	Z^AC7H?
numéro	;Nb9>?_
numéro du	IVTF?FT
nun	_:BQaB5
nunca	G><WeJ>
nuoto	:RB=cGS
nuova	2n:PWA/
nuove	L8eFNI;
nuovi	85WDaH]
nur	;XH'Fu<
nur auf	GdBJBHD
nur bis	5LOA1bI
nur die	c[>L<LD
nur für	278Old7
nur mit	R=YKBCa
nur noch	6jG?=T7
nur zum	]AYNCN@
nur ¤	K:?>AeC
nuria	hZE8H</
nurs	hjE=&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	CZ:3a7M
nursery ⏎	=Q>5]>_
nuts	[EK>;[K
nutzungsrecht	LTC@WIM
nutzungsrecht an	6PHE[LQ
nwosu	YDD:TOV
nwosu ⏎	VGD;VBa
nº	5aLCH@^
nº ⏎	@UPMSDT
nächste	;YbL80R
nächste abbuchung	CFeNEMF
nächste hu	U[=?;HJ
nächste wartung	=gRA:I:
nächsten	(Ch^BEV
nächster	b=TA<CO
nächte	>A>Ub>S
nämlich	da8E?K7
né	X[C8*>V
né le	aSD?2EQ
néant	6BJAgLV
nómina	4?B^dCH
nómina ⏎	EDMaFJO
nötig	Fc2T4FT
nötig .	Fc2T4FT
número	9UKK+da
número de	^GXD<MU
o	wPR;)FC
o .	aHCIE@Y
o b	E7KHGKe
o con	iT>F>KC
o en	uV@4,G2
o pec	C:iMDMB
o por	eQP;1FJ
o v	hIAJAKJ
oak	m4T=#Fi
oake	QUL]GL>
ob	EBW<:Ba
ober	YTXT7I;
obermoser ⏎	Z[6>KDK
oberwiesach	FG>JSMb
objection	kSH@;E2
objekt	O;<?_GN
objekt :	JDBEcI:
objet	@QQ@aBT
oblig	aP9:ACU
obligation	;GF:GaS
obligation .	7;HAOT_
obligation to	D>PHHf<
obligatoria	@LPCXGW
obra	KQ9OP3_
occorre	9PUS_H7
occupanti	^IJS9KF
occupanti ⏎	aJLT:LH
ocho	Q@[GBH[
ochoa	[_BJ5;I
ochoa :	eIMD<I;
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYRH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>a
october to	GWEWX=F
october ⏎	>a:B0=W
octobre	eCK[;NB
octobre .	T@WFVX>
oder	vJU)"7Q
odette	HOF9e;6
odile	XNF>VBF
odile ⏎	KLD@XHT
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
of december	N.9VUFZ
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
of job	?QIHC_L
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
of one	U=UA4g5
of op	aXGR6G7
of order	?BKBZG_
of our	=AUU@ZY
of payment	CJOUe<?
of port	MCHOaGJ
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
of st	V:I7]9A
of stay	HiKLJB6
of ten	B7VG^a>
of term	?]_GHDB
of that	_RVSRI+
of them	^CY8KHP
of these	CdOVIA4
of this	LKE+MW]
of twelve	?RaaGD<
of u	H9lMHM:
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
of ⏎	TQ=B=Qa
oferta	FJBGKbD
off	=CT/T{>
off %	fKVO=KH
off a	9N?6Cm4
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
offen	qB6AE;H
offen .	YS<QI=O
offen :	kGE@:K=
offen sind	eK>GEMD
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
offert	,R@GPm<
offert .	I?CDPaM
offerta	HW7OF^<
offerte	"K52HwP
office	RFOZQ0R
office .	NiA<<:Q
office by	ZK_0I0K
office clos	b<QAPEL
office is	a@RRCBG
office notarial	OFDAaA?
office of	RJEXN>N
office on	7:J^]EJ
office or	gEMH=KD
office visit	YGO^>O;
office ⏎	QL=KQFW
officer	;,MHHka
official	6LH>]XU
offline	aa:MQL@
offre	=BU;Pi2
oficial	P<AQZGF
oficina	F[@S-=a
oficina de	LVAR8ET
oficina o	aTP>@J9
often	R?aAZG=
og	Q97_CHZ
og link	Q=9VJI]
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
ohne dass	Cn5JFK:
ohne kündigung	GBmF9I:
ohne unterschrift	R@XJNMV
ohne weitere	nFAJ7LH
oil	>6BNaOQ
ojo	LTIE_L?
ok	S7CaNHH
okafor	DMH+Z7a
okafor ⏎	@OF5b=S
okonjo	8ZAJaBH
okonjo ⏎	=dGNLE=
okoro	J]FC=@P
oktober	LM;[UIJ
oktober .	M_ADUI;
oktober ¤	RDH@]MC
oktober ⏎	NYCB]C@
ola	QIIB=Gc
olave's	J<I>XDa
old	>U:WEH[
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
olmo	GO7XG=a
olmo ⏎	T<CZC@U
oltmann	DaYCTJ8
oltre	p9UG@C.
oltre il	_B[NGF;
oluwaseun	R4><YL_
om	C3e6??h
om de	S9P?cI0
om op	5>h>PF5
om u	W9ZR4BL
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
on december	M/Fa_(T
on est	W?HVAHP
on feb	IXC6MPT
on february	KeGAM7R
on file	?Y_P,CU
on for	B8y@T6"
on friday	?S]aV>/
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
on november	UL>aCDB
on october	URIN>9X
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
on sunday	d7O;2J]
on th	7[^^XE>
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
on work	MTC@XCR
on you	fCOD;DN
on your	Rg1YIA3
on ¤	Q5gFVE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aYhII<-
once .	2NOgLDI
once ?	gGIIIOC
once a	OS>=XDP
once it	hXF9>C9
once the	OZ]D+ZA
onder	d:a?KG6
onder vermeld	fIKB>JE
onderhoud	PSU@5AX
onderlinge	]_O94?P
one	^UQ/@b9
one .	CGXIa>S
one :	HY@DBD]
one ?	DC3@:De
one and	HcF=C^5
one by	^>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	JOII]O<
one from	=aUCRDD
one go	bFLBQH>
one half	UUSKJR=
one in	gdQB3D-
one is	LVA]<>D
one month	a6LFAJZ
one month's	MJcITH;
one more	IaaKC;=
one of	W[Ca6].
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeMQV#
one ⏎	W6D:PaJ
one's	^9Z5M:U
oneri	JHELaJL
ones	@k6,XNB
online	PT=H:Q[
online .	^W3P(WP
online at	RdKJEL>
online by	]1S:;XQ
online from	MBL_HV:
online or	Tj@<1@L
online ⏎	FEEc>CV
onlinebank	=EMB?Gg
only	;S@.;zN
only .	R8T(>hV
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
ont été	Q=NT3Ea
ontario	UaJT@E9
ontvangen	<K4Rj?O
ontvangen .	OY5;aFA
ontvangen dit	nIK85LC
ontvangen op	A;N1hEP
ontvangen van	7EK?kF=
ontvangen wij	ASYB?IS
ontvangen ¤	<JHlEEG
ontvangen ⏎	RK=Y77U
ontvangt	C4QrAC4
ontvangt dit	7JKgFMH
ontvangt ¤	<JEg@IG
ontvingen	T8F?YB8
onze	bHQ09XS
onze monteur	D?WLCJ[
onze reken	wBC.<F:
ook	aYROBJ+
ook .	QbBI6DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	TVIQ2OQ
oost ⏎	ZT:S6QC
op	7HCTY6i
op .	?IM;hJD
op :	C?TTOYM
op ?	D^E[GL;
op april	GCaX?CQ
op de	CMS/a2T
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
op mei	OO]LAJ@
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
op voorhand	?PbLFL=
op vrijdag	ZYOS7F>
op vóór	?MYB>E]
op woensdag	HOM>>Ea
op zaterdag	6@MUEWa
op zondag	:GXNXNT
op ¤	BN>[ZB9
op ⏎	RDPIR2L
opa	8^<BB=Z
opdracht	Z6Q@V?:
open	^DQ74ZS
open .	oKT?:>/
open :	P?6LWFa
open again	PQSA6=]
open at	:=EKYFa
open balance	@QD:><k
open day	TVa@D:E
open for	cU?H;EJ
open on	JCV<NTQ
open the	Te;D:W.
open to	ZLJLGY=
open ¤	kEK?=DA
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
opnieuw	SUf6'?G
oponerse	KBaOKOK
oponerse a	BBeOLOK
opposer	R7nNDM:
oppure	mW8K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	BLDa<G^
optician	8SN6bMN
optik	48OIaZE
option	YEMWMX;
optional	@AICYaL
optique	PN@SSI:
opvang	YBB@UFC
opzeg	8MbJTM=
opzegg	;Ca;cF>
opzeggen	VLb@@B#
opzeggen :	?XOLCLF
opzeggen doet	P@_OGOI
opzeggen kan	Z"fE<G8
opzegt	F2QELE_
opzegt .	E9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YXJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	Y>aLFL?
opération	SHLK9L]
or	uWK="SM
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
or quit	PU6LFKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J?GE[
or transfer	sEF:7<<
or we	bTE?;<S
or write	JAcLJLG
or you	IXJL[L3
or you'll	=gUC<?5
or your	fYU2&]'
or ¤	V:@WE_4
or ⏎	aAIJCJI
ora	O@NGG]V
orario	AC[<2?e
orchard	N==,RYV
orde	WX=>:4S
orden	OY@ILFP
order	<-9b[k=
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
ordinary	P0Gi0US
ordine	B0QhL=B
ordnungsamt	KOC:a>O
ordnungsamt ⏎	[GIEOF9
ordre	R:G7c?<
ordur	dMJKDNJ
ore	FU3M:+n
ore .	?YRCRGO
ore :	ERGM2Bb
ore del	>fCG;KW
ore ⏎	GR+A,/i
oreste	LBK9Xa@
original	GLB5f5O
original ⏎	ILRI_L:
orla	KMUa5MS
orme	F=TT[GV
ornella	PJaBTB@
oro	GXOC[C=
oro ⏎	NXODTD?
ort	=>HZ?Aa
ortega	6MAYSGa
orthodontic	_=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	[EP[;M=
orto	>MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9[LDR
ost	^?JGOJJ
ostheim	S;E[>>:
ostheim ⏎	S;E[>>:
otal	Y_BQ;H>
other	kNO<CF?
other .	aPUF@G@
other half	g?HN?D=
other ¤	o4DKC4L
otherwise	p>v'"65
otherwise .	a7hA8D6
otherwise the	_AQ=9UP
otherwise we	?PZIKHX
otherwise we'll	V^XB;<6
otra	BFTKV=X
otro	8;}>;IG
otro año	>0wE;H5
otro seis	ALbMIG?
otter	a>GYO@Q
ottilie	O?I]CFQ
ottobre	N:GC[@Y
ou	~Pa,"DH
ou au	]SWIBL@
ou en	j=C@8EU
ou par	gTN92GL
ou virement	xGA:3ID
oud	8L>AETf
oud papier	9@CFWY]
oude	UHB9LaS
ouder	ZAJ9N;U
ouder van	_:NEKEL
ouder ⏎	];YD;EK
oui	@VIYaU3
our	JM:M@zD
our account	u;B(O@/
our agent	=LF:Cg@
our bank	kCF5;X9
our best	EMO_NG?
our book	XRI?a:;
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
our van	CAH[Fa<
our warehouse	<CKl5>?
our website	Z9AHRHY
our year	IDWO]H7
our ¤	V9ID<cA
ours	USLSHX5
out	<DKQbJV
out .	@KOFVC^
out :	K7@U7Mf
out ?	Z<cK=@O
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
out ¤	MBMC8]V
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
ouvert	ZEPK3e*
ouvert le	<BEADl8
ouverte	[SA?:BV
ouverture de	P@DGTJY
ouvrabl	P;[KULE
oven	?a[V=O@
over .	?p>W@G7
over :	6NQg>I>
over and	I9CGHUb
over christma	aAU?:EW
over de	@8V_ZBB
over for	45a^a@0
over on	EgI5R?<
over op	CX=a>JH
over s	>>KQB_P
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>E<T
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
overmaken ?	vA?::C:
overmaken uiterlijk	cMMICMJ
overmaken voor	fJGJAJJ
overnight	RAX@?A^
overpaid	6;CiY=<
overpayment	aDM7aI5
oversea	]GJO?IP
overtime	P@EO6E]
overzicht	G>L3P7a
owe	a:@UNEG
owe by	cNNECMI
owe noth	A?IBaKR
owe you	%DJ|,BK
owe ¤	xAF&LA+
owe ⏎	PFK;PLZ
owed	M.NTWBU
owed .	8JMCkI?
owed ¤	aKLG5JW
owen	LBF?5Hl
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
oyelaran	RW>TRD@
oyelaran ⏎	NY@RUF@
où	TFYJFY@
p	KaKJ=C_
p .	IW@MJ@Z
p a	PaP@MG@
p m	PAa;A7^
p o	_.<W3E[
p s	VIaO<G7
p ⏎	ANNJAKd
pa	G=?8dBZ
pa ⏎	6NLEaEZ
paar	;<=hAZ>
pacht	f5<7U;2
paciente	a4@3QDV
paciente :	]=C9MES
pack	SRH=JOQ
package	=]Q2_a-
paco	[2OTJ<J
padr	fBDAEFV
padrón	PAMH@L_
pads	A>G=cAT
pads ¤	@DN>[H[
paga	M<,PZOa
paga a	]>IF<L_
paga entro	hJLB<G@
paga hasta	dMMHCLI
paga la	>@VAXL]
paga ⏎	BCEVaH8
pagabile	h5H;L@6
pagabile fino	m:@>6C:
pagada	0^MUa?D
pagado	?H3Ya8I
pagado con	AAH_WI<
pagado en	5VKMfD9
pagado ⏎	<OJFfMA
pagamenti	TcJ@CG?
pagamento	RF=[RAB
pagamento :	aI>MIS:
pagamento a	gGFH<FD
pagamento entro	k@KA6IC
pagamento ⏎	D7>2jCY
pagando	dBADBU@
pagano	O8aFRHC
pagar	}:.+M=7
pagar .	cGLKDIF
pagar :	KLKK>O]
pagar ante	aIJ?OF9
pagar en	nE<=GHB
pagar ¤	[?N8VB9
pagare	g*R@I:D
pagare .	WBKaCH6
pagare entro	qBU9<F5
pagare in	kKLL7ML
pagare ¤	UJK>SJG
pagare ⏎	U;F7UGC
pagarlo	mO;G9J@
pagará	5X]a681
pagata	X)2-XAZ
pagata .	TCC?YLB
pagata ⏎	Y;EBJEZ
pagate	ZEK]3K@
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
pago en	JCDbCME
pago ⏎	NU@7[G=
pagopa	fJ;8LE0
pague	i5//[G&
pague en	WGHHUT>
pagó	TGKGZK=
paid	O<AZr0A
paid .	R;NJL?Y
paid :	aRKGOJ8
paid at	]8H6Z@5
paid by	T97GjE8
paid cash	<GOCiNH
paid december	jGJM<H4
paid for	ULHAV2T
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
paid ¤	U9GJF1d
paid ⏎	IO?TQ-V
paie	<=EfN=I
paie ⏎	CILbEM@
paiement	d3?RBTA
paiement :	d9ENIA1
paiement en	dLNC<NL
paiement par	MEZE2H]
paiement prélèvement	6FFJjNH
paiement ⏎	I;Ve?@6
pain	?IQDCHe
paint	73INFeV
pair	2U@ULXM
pair of	BaKBRZ<
paix	ZKIMVM?
pakbon	98?k/<I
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
panel	JhWW9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	IGZb6FO
paolo	QT@Z5EB
papadaki	>WH<_BM
papel	a>U;39[
paper	LDT"VEa
paper .	LR[J;DQ
paperwork	AGcKLMS
papier	/,JOXTc
papier .	;:KXYXH
par .	=P=_^I:
par carte	iGINGC7
par chèque	[T90RAR
par courrier	:KMU]EP
par la	DMUC_4R
par le	W]H25=T
par lettre	P5lMOM7
par mois	@SaUFS4
par périod	S<aNGNI
par recommandé	IHcNEME
par téléphone	W8bIB=U
par virement	R7;g;AO
par vos	aIIF<LT
par votre	bRE;GH@
par écrit	H5bERGO
para	RPa.=XR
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
parcel ⏎	UKIUSF3
parcela	fQX<3BB
parcela :	fHMA8EM
parcella	m4GA@@@
parcella n	e6IGHGF
parcheggio	aDAIMH?
parent	a7CAW-Y
parent :	];CFYIH
parent and	bKNMKN?
parent de	C@TDeG<
parent even	O:IEF@a
parent of	X8X>VFO
parent ⏎	Z8Q=[:M
pargeter	P^UOCG:
pari	3ELR_9O
pari a	5MF^[C7
parish council	>SSJJMY
parish hall	FQQ@^Y:
parish of	SVDJW<3
park	<]I2hO@
park appeal	BMOKaNG
park charge	_>E8Y<1
park in	]DLKI[>
park office	SFUCYK<
park on	[9BE=9j
park permit	@e=FUDI
park servic	=HHNXKZ
park ⏎	Q^M:]:3
parkeervergunn	=cUDIF3
parken	J@I?_C8
parkeren	6fJ9X?=
parkkarte	ESmMHM/
parkschein	UBIEWE9
parle	PCIXXK<
parochie	WU>:A@X
parque	@;UA@aR
parrocchia	T5GAXDS
parroquia	?VLA;A_
part	TATTE=W
part .	8VNFa<Q
part :	Z;=]<=J
part and	aaBF>?L
part nous	FaKHKNC
part of	V6R[:<V
part time	>SJg@G4
part until	QaKL?F:
part ¤	^CJ4PG<
part ⏎	JLMHH?c
parte	;PWPZ:F
parte il	C;cCYJ?
partenza	9MSVD;_
parti	IHZMR;R
participation	o99Q3:(
participation aux	WB>[@B=
partie	aFYZEA4
partir de	OAW<SRO
partire	?]PHCLO
partire dal	?]PHCLO
partner	KGRUF?W
partner ⏎	RNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	g2^0&LS
parvenu	=DECiMA
parviendra	H>BYVLW
parzelle	Wb;0?9A
parzelle ⏎	V@?D=F[
pas	]QAD@?a
pas .	KTCI(Ah
pas avant	A9fHBEX
pas besoin	[OVVBK:
pas de	afE3@M?
pas en	PLJM]O?
pas encore	mCOB5JC
pas le	^=QDIKC
pas les	fZ>EBE=
pas op	=;aKZMK
pas payer	"BH[oKV
pas reconduit	Fn5MFM=
pas tout	Cf=NHMI
pas une	MHTa>W?
pas votre	4ZYZPK>
pas à	?;OCaJ[
pas ⏎	QhH@:B3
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
passage	N?DLHNa
passano	B@aKDWN
passare	bJMA<LJ
passe	KaLLH2M
passe à	>Maa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	AeCHEFF
passer	o<K7>I/
passera	>9XGBF^
passerà	DWEAC;_
passez	c_FC3@5
passi	XOP@FU9
passo	W<HD[HD
passport	Pa>H?2Q
passport office	B>LE?Ki
passport ⏎	?gKJVK3
passt	MA]R;;T
passé ce	LIQO?SY
passé cette	VZW@2EF
passé le	M]B@GIU
past	MqDQ":F
past due	tQB;-DG
pasti	j;EDNE8
pat	B/]8SPb
patente	Vn58*C=
path	NAS>5>f
patience	:PUB>bW
patient	VA:<^<V
patient :	LZ?2O<[
patient balance	mING9O7
patient name	>FOL:Og
patient ⏎	JEIVP@W
patientin	KLLE]M>
patio	O7UA;Za
patiënt	T7;Da@N
patiënt :	U=>IYDJ
patiëntenfactuur	eGLG>KJ
patrol	<[HCD;]
patron	ZHU?a@.
patron :	ZSHFOF=
patronato	EZ3>OE[
paul	<:E?I>i
pauline	Q[PPED9
pause	V3m<8<H
pavilion	HDKPFMb
paw	?[WHDG@
paws	XSJ3a<:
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
pay noth	MDKD;d8
pay on	[,PFW:Q
pay online	~8H7,A6
pay or	bLMIELF
pay period	>FKiFL5
pay r	@ALbZE7
pay slip	?MOe?LH
pay the	HT;RaX7
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	6>HVWaI
pay us	]DKQ<MW
pay within	Y1EQJ<V
pay you	"MEq^]K
pay your	:nA:>>8
pay ¤	b5LOLHH
pay ⏎	1.NdaVF
payabl	;GWMJXa
payable	LGBrI3>
payable .	:DOUeBJ
payable :	aVMR=MF
payable at	SDKA]F7
payable au	sCD,GJ=
payable by	BQB&k8W
payable en	vFJ49I3
payable in	f[NH'@B
payable jusqu'au	a@E;ME=
payable le	VQC9TD>
payable on	SOBU"OZ
payable to	%6H~,=T
payable within	PGaVFL;
payable ¤	XaH7ND0
payable à	dKFA;LD
payable ⏎	RIUX;NP
payant	:FV;e=U
payant ⏎	5TJJgKH
paybill	gHMG<GF
paye	97F]8F]
paye ⏎	A@Ji>I7
payee	<EHg6AT
payee :	7HMc9CX
payer	^A;9[4H
payer :	=CJ3]Ja
payer au	_HI3OL:
payer avant	GDB5b;V
payer eur	kDG:DE=
payer le	?LL=fKB
payer pour	pHJ;5KB
payer ¤	X?CMLE=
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
payment by	K]D4O;U
payment can	bGLa<M>
payment date	HDLo+@+
payment due	t/NU5A"
payment for	rRV08B-
payment in	aJMLFNO
payment is	2F?]ZbQ
payment january	E?IL^?Z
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
payment would	AfJFE<A
payment ¤	U@<CX8U
payment ⏎	HPFaJ5L
paynow	K>K]V:6
payout	-=Ku096
paypal	*RWXm/'
paypal on	5^ITb:@
paypoint	|;E?)D<
payroll	?A:cP=R
pays	-RE[cQM
payslip	(NCu8<:
payslip ⏎	4>Ha:FQ
payé	ED/dX*N
payé en	4IN;hMa
payé ¤	CXOa;NI
payé ⏎	HDLK_G;
payée	^_S7<I=
paz	NLR:WEP
paziente	BLB9f>P
pc	=b:@UT<
pcc	_XNKKL<
pcn	C>IGO_M
peak	4UcFO<J
pec	BUbGCS3
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	fYGA?9D
pechhulp	@aTKAKB
pedido	>9;l1<T
pedimo	WXKR5HO
pedir	9]KN2C[
pedir la	MJ[G<KS
pediste	7UIIaG@
pedrazzini	[9dH@LC
pedrazzini ⏎	O;fMFNI
peel	8NP@?]Z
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
penalty charge	aTFBN@C
penalty is	WDMCXE@
penalty of	z6F>:?:
penalty ¤	hBJ5FCI
penalty ⏎	bEKPC@K
pencill	[KM@;;X
pencill in	dQEFFBC
pendant les	8D]KCE_
pendant un	KUDCXY?
pendient	d@<^DG4
pendiente	Z6=,aA(
pendiente :	@JKEdKH
pendiente ¤	VGG;RJF
penhallow	=[B_@WR
peninsula	QOUTE>P
pennine	EQ?<aPN
penningmeester	e;KDFW8
penny	RaPDB9;
pensez	JcK?<EP
pensez à	TZ=BBGV
pensioen	BFHcCH>
pensioenfond	G7=X7@d
pensioenpremie	>?IVAIV
pensioenpremie ⏎	B@ITBJW
pension	%"0w8>m
pension .	WEHS=LS
pension del	?JHd@IA
pension fund	HBFiBE7
pension ¤	<IHh>D;
pension ⏎	(<Ea>@[
pensione	517^*7i
pensioner	L:F_QVC
pensionskasse	D7>i2>U
pensión	:/8eC:c
pensión ⏎	;?E^HJZ
people	DSY[3]C
people in	?<F?KcJ
per	I6]LQVR
per .	OR^GML=
per aangetekende	FBfNJOG
per altri	1UiD8A1
per brief	<8oNDMD
per chi	UU;BM^=
per child	[CaCUC:
per day	cRFA:HB
per e	PCbLEOF
per favore	WB^I;AU
per februari	B@TLXNX
per giorni	YUSK@JH
per i	>[ECKRV
per il	c)KMN+U
per iscritto	SYVIBK7
per jaar	;UL>CB_
per januari	BREIN<a
per kwh	WcGC9X8
per la	L2Z.[=^
per lastschrift	78:7t@4
per maand	4NOVPHW
per mail	X?MNZN?
per mesi	R>_KBTH
per month	R?YNBIY
per non	OCfB;A:
per person	>>VHJe>
per post	V?]EBKX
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
perdue	:VRc<KD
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
periode ⏎	N@UUPD>
periodo	V/aASCU
periodo :	?8KNOFc
periodo de	HDNJaNE
periodo di	WYSJCM<
periodo facturado	SLNJ7N[
periodo ¤	FFGHbOE
periodo ⏎	Z>LRFGT
permanencia	,[ZK@TT
permanent	P@;THWS
permanente	W<[F<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=D9
permesso di	Cp@GFG4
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
personal	>^4?HWZ
personal loan	GAG7a9a
personal ⏎	Ia7<5CZ
personalauswei	Al>KEG4
personale	BU>;T>a
personen	3dL70aJ
personen ⏎	HS?D<YW
personn	aOF=9SW
personnel	4UUP^GJ
pertanto	aJNNIOI
pervenire	YDcCBME
perçu	JK?i8F9
período	eE>X7EP
período de	RW5LUN]
pesa	O;Dd];1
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
petersham	aLA<PEQ
petersham property	aOD?RGE
petición	S;EJXNa
petit	@K]KVFN
petit rappel	aCYGFK@
petite	_MTE=EE
petrol	_KHVAF;
pets	La??HW>
peut	RWZFEL9
peut vous	AbKLCLF
peut être	YRVI:R?
peux	mABD>D<
peña	27AZa:a
pf	BUKb@A8
ph	O=LLIMd
pharmacie	X=<IY8E
pharmacie du	[9A<Z>:
pharmacy	G]>MC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	R7I?TCb
phone	VHPU1WP
phone .	QTOWL8K
phone by	G;ZYAXG
phone call	G5U@aGV
phone on	YJNS<W?
phone or	YBYD>CV
phone us	>>Sc?KS
photo	GV6H8Dh
photo id	QADZ7;a
photocard	@dFEVB4
photograph	FSCJF?]
photography	ZEH=CHZ
photography ⏎	ZEH=CHZ
physio	KQ<a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	VR96M*a
piano di	ZABC;J^
piano lesson	hBEANE:
piano ⏎	SD;9aCH
piave	M3:^RBG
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
pieza	VNU?IAP
pike	ULH<QEW
pike ⏎	NUMKXM?
pilar	J?aHWLK
pillay	USMHUN@
pin	AN9LaWC
pin ⏎	EPLEaD?
pina	bRJEH=8
pine	BNDY4WW
pink	]UDMB@I
pins	L^MTMK?
pintura	L8N7M_L
piotr	FaA?MGV
pipe	L/?OO4k
piscina	4dP=[C?
piscine	9aEASBT
piso	gM@LK@6
piso .	f=LO5H9
piso º	WKNLRH?
pitch	YXYT6D7
pittet	SAWAaL<
pizza	76H:NhU
pièc	JUS<[@F
pièce	=FIW@SV
pièce d'identité	<I@YF:a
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
place	DaH<A>d
place .	BZJSM:T
place :	ZLFJ=LS
place at	QAJAACd
place de	aQQD8HM
place in	Rc==89J
place of	:TFDTTY
place on	cF;;5XM
place ⏎	ATHEDHa
placement	9aEa@;:
plafond	AYbH?VA
plain	_^AH6CE
plan	WFO=N<^
plan .	f@;HFD[
plan :	hDI0ZLA
plan and	BLVE>[P
plan anual	ICaOKNL
plan before	PU;E?H]
plan by	YPZB>@9
plan carri	aSJV9HL
plan de	C5B5]?e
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
plant	PURBUL@
planta	;[HE?AZ
plaque	b[BL2=1
plas	aU:11a2
plat	aVE>>IU
plate	V]8RG0E
plate :	IbJMCLB
plateau	UX?A:IY
platz	JT^7D>E
platz ⏎	PTVC9DK
play	GlS5O-9
playhouse	HZK@U_;
plaza	BLLFBaV
plaza de	>XXFaJ?
plaza mayor	TARIBa>
plazo	VIQ.RBR
plazo :	cPHFKLA
plazo de	eGC9MMH
plazo fijo	6a_JDF:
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
please do	:8YT^EV
please hand	aYHCBHB
please ignore	1=HWpL9
please keep	=LORGEa
please leave	]MFF9JX
please let	^RR,3ER
please make	TLPKVL@
please pay	kX@/G7*
please put	Y?HIZK7
please remit	hMNDDJI
please return	Q>Y6=@W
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
plein	TbEDMI8
plein droit	GaKFOJ=
plek	S_VB9?.
plenty	U:FICR^
plinara	iMOB;OE
plinara ⏎	iMOB;OE
pln	c=CDRL9
pln ⏎	c=CDRL9
plomberie	GGYIaR@
plot	XPI=Q*S
plot b	^d48M<6
plot ⏎	I<[FYGG
plouvenec	aQKKHMB
plow	aMDGAFU
pls	|B3&2/?
plug	;5AAa<h
plumb	OaG=X>3
plumb heat	jSOH9KE
plumber	_5V;>DS
plus	JR^V>L@
plus rien	.S/7fS[
plus tard	VHXX1HE
plus tax	aPNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGJ
plus ¤	WLQT9V:
plus ⏎	<cQ>8R=
plusieur	cAV<@EE
plätze	4g[=<;9
pm	E5I0NGt
pm .	Q'J/VSa
pm on	PLW@%Ma
pm to	X<IBYAM
pm ⏎	D5<IVDb
pn	<DXf@F=
pneu	EDH?a]>
po	EQK;FPf
po box	EY>DLVZ
poche	Ga;BUT;
pocket	_TF=?BS
poder	W<Pd7@3
podremo	KMB99>d
podrá	aNFA^A)
pohl	R?O?UGU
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
polisnummer	]E^C@MJ
polizia	QP>>aAI
polizia locale	QP>>aAI
polizza	RYb3A=9
polizza casa	Y=c?=G;
polizza infortuni	7TVBaH=
polizza si	N>_LHMI
polizze	P]ADUM;
poll	9FIb<Kc
polo	aFGM1DT
ponant	HZJY5ES
ponant ⏎	Q[NF6LU
pons	aEFPGH@
pont	EKBAaCU
pontile	;[YDBJB
poot	_SVD<H>
pop	a@^W59L
pop in	T:]ZHIS
pop it	mMC>;=3
popcorn	:[UB;[A
popolare	5S;=XF^
popolare del	BZ=A6Ha
populaire	3]DHPBV
popular	7E@@MDh
population	?T@BH@a
por	K?[TIKS
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	KTWG>MJ
por correo	>SWJJMQ
por el	bGNJUE+
por escrito	XQZAJE?
por este	Q@ULaO@
por favor	l>D7=DC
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
porcelain	E>IJXHa
porch	aLa6B<S
porfa	k@A=:G<
porque	TYT96CQ
port	PM>FRNQ
port .	?QVKDKZ
port ⏎	SGUKE:V
porta	]UQ7JV2
portail	RUKS@EO
portal	CLVT+=^
portal .	a?YB<JT
portal by	<PRKMN]
portare	C6:EPHh
porte	O:KVO?V
porter	QfFBDX2
porti	EaAC<KW
portion	aDKOPI7
porto	XA;4/7h
portrait	PDF;XRR
portugal	QaKD>G?
porté	I?]CaJ>
pos	KACXT<P
pose	P;@9LbN
position	?1UD>Gn
posizione	?@G:PAe
possession	DsEC>C/
possibile	@HQA[a=
possibilité	NAbOKOI
possono	TBcMBN@
post	9EASQYa
post .	@"RJ[8o
post by	KJXb>I;
post it	5=IBYAg
post office	S]=_-7L
post to	@]FcA?6
post ⏎	HFV<CT]
posta	V4M?XHY
postage	>ADeA^4
postal	N:OXQHN
postale	>AJNJ>c
poste	QMPE7A_
posterior	TYaC8ME
postfach	IWH?[IK
postma	RBILA>a
postma ⏎	QKPO2@[
postmark	p=I<;GA
posto	DSO7fU(
posto barca	M]QD<A4
posto è	DH]GXH?
poststempel	EWaJGO?
posé	b=K=@T;
pot	PFO,SLZ
potato	H9BYKVN
potenza	dJCKCKJ
potrà	]_<MCND
pots	SC;@6Ld
pottery	?cIKU(P
pound	a8<?V^<
pound .	bMLMMQ>
pour	S:_AAbH
pour accord	=AGJEdM
pour arrêter	R6gEGEB
pour douze	=X^NIL:
pour information	7?KIiJJ
pour la	UTNLQL<
pour le	x)FG.FQ
pour les	^=P:BKU
pour mois	6Sf?FJ<
pour ne	RZW<7D7
pour nous	P9I:PBa
pour régler	gML=AIH
pour répondre	OSOBZM>
pour six	HGcNMND
pour tout	QMQ?:_<
pour toute	6[:@9h4
pour troi	N>NYYF=
pour un	M"g@TES
pour une	?UaA7RM
pour vos	/AC=fCa
pour votre	D4a5dAR
pour vous	hFZ2<S5
pour y	[;fH=H>
pour ¤	;SQMWW@
pour éviter	NBT@?^<
pourra	Xd?DAE8
pourrez	Nf6T<Z:
pourriez	XAXG=JY
poursuit	P:dIOL?
poursuite	dAEINI=
poursuivre	S@aJ<AW
pouvez	P:V3>2g
pouvez contester	ZKEOVL=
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
pratica	MX;TXV5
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
prefer	c>P;ABZ
preferisce	JLZI<KV
prefier	BGbKIFC
prefiere	GHdU@L9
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
preisgarantie bis	KZUHTF5
prelievo	8=B=aFa
premie	IcQ?D@C
premie van	PZTT8H<
premie ¤	IaPCBFA
premier	GKUWLU?
premier rappel	fMGJANI
premio	FbK?>[<
premio di	aT9E<IE
premio ¤	=k=E8JE
premis	AaT8LCM
premis :	T]FC=GL
premium	VaGAH7A
premium :	VLSMTJ3
premium for	HV9V[G7
premium is	e:P?NJ:
premium notice	eBJMENJ
premium of	l,1HWBO
premium ¤	a[OQ"?8
première	IY3JaUS
prend	LlH<H=9
prend fin	Mo;F3@6
prendra	Wf6>CF.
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
prescrib	<4DB<Ci
prescription	Fd33C/R
prescription for	@kDGDA5
presence	:<NDCFk
presence of	?@PIEKe
present .	=JF@aIU
present :	>HME@Hi
present cover	PTGJF[;
presenta	PP<YaM8
presentar	VL9IRMZ
presentare	I;OaAM]
presente .	jHFK9MI
presente contrato	GcKGLL:
presente ⏎	aBNIVJ<
presenza	O;GT<D_
president	EDI<FaW
president day	EKN>9aS
presidente	XO?=WDQ
presso	OMRaCB?
pressure	=9C;V=l
prestation	CR<bUH4
prestazione	jBFP4G?
prestazioni	PDPP6Ea
prestito	:PP62Bg
presto	JZ@F;UX
presto ⏎	7[CGDWY
presupuesto	1;?5AtQ
prevail	?bUEHI;
prevent	^;[GCE9
preventivo	8D0+%{3
previa	O]P>=FL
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
price for	HM5>Qc6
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
primaria	D?EIRI^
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
print	;@ZMPFb
print .	>F^FHXM
print and	Q5H^LJY
print on	TEA:XDP
print ⏎	N:YJNLY
printemp	@Xa;8>N
prion	iELE6L>
prion de	kFCE6L?
prior	a3aB9AT
prior to	Y7dH?CF
prise	LQO9S;R
prise en	MJ>CSFa
pritchard	;QVMEHa
privileg	d:JCIFA
prix	GXX7Ka8
prix de	RBaICK?
priya	K[_W4CG
priya ⏎	C:aWQGQ
prize	K(OlFT4
prlv	EFLB8Md
pro	aJ[GHD8
pro ⏎	YT]F;KF
probate	UBPZ4@J
probe	PFaMKNE
probeabo	>6_DCVO
proberen	b?PC4IZ
problem	::S@[aR
procedimiento	^GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFT'Zd
prochain	8VO[O3L
prochain contrôle	BgB;AD:
prochain prélèvement	<EPKXNV
prochain versement	>EJaQMH
prochaine	fJL5J<K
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
professionnel	=FQTVKS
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
pronto	f(J6SOF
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
propietario c	HCDJaKW
propos	LW>AAC^
proprietor	8iPH?FB
proprio	d;:FRD?
propriétaire	KIG8[Ea
propriété	Ia@SME=
prorogato	?9qJAL8
prorroga	FQfFFJ:
prorroga por	X=^LRN<
prorrogable	BAfK?KC
prorrogado	M.iIMLP
prorrogado por	I:iLDN@
prosegue	26rFWF6
prospetto	a;FC3UX
prosser	T^?ZIJ6
prossima	SF^LD>I
prossima rata	TBUR@GF
prossimo addebito	?CPM_MF
protea	KI?<TRZ
protect	Ef<1HPI
protect .	][2CIA8
protect up	5UV@>Ca
protection	-eV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	<YBD@@[
protezione	@9JHEFe
protokoll	?A8=3:n
prova	P[XL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HGZ=[O
provider	5TBRFCa
provider :	AENGANd
provision	l.4EK<X
provvedere	lFDH=MH
prueba	=Ia4ETQ
pryce	MLC^:BR
prämie	:hKV+CM
préavi	<Xf>>@5
préavi :	EEbLDJC
préavi de	L6mKDL>
précédent	aSIY-LQ
préfecture	PZAF?AQ
préférez	@OiJ?D=
prélevé	):N/w>P
prélevé le	2=VDlC;
prélevé sur	=QJ6jK<
prélevée	8QQ7dEP
prélevée le	6@I=fHV
prélèvement	M"YFeBM
prélèvement .	NFRAZG?
prélèvement automatique	JDFEaLI
prélèvement de	^DUF:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFJE
prélèvement à	QBBdID6
prélèvement ⏎	4@TGjME
prénom	Q_QD>R6
prépare	JdDNIM>
présent	>LHA:Gi
présentation	IHH==dC
présentation de	N<I=@e:
présenter	:bG=9]5
préstamo	AT68@=k
prévenez	:KNCRC^
prévenez nous	AMKD@C_
prévoyance	TKIa<XD
prévu	@3VfMDK
prévu le	OGCdAHE
prêt	GT11RWT
prórroga	OSXFOF4
prórroga automática	>>ZLaMG
próxima	]TUJF?<
próxima anualidad	@VaOIPK
próximo	P:cg0@C
próximo de	eC[C9N?
próximo pago	EIAaNLG
próximo recibo	@@bMTOI
prüfbericht	7Z=;AHS
prüfen	<LL;=Eg
prüfer	?g>@SI>
prüfung	=_?a5AH
ps	N=WaLDN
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
publiqu ⏎	TKJ:NJY
publish	TLK6?B_
puebla	@^HDWGG
pued	MUE?LQS
puede	]W8MBA[
puede pagar	mF@J>NH
puede venir	X<TIILU
puerto	aXSP/:3
puerto ⏎	aMYG@?;
pues	LDHIaNB
puesto	@aCDCVC
pugh	ZRI@?YG
puis	aAQP5UJ
pulizia	p:P<:D9
pull	TS@RQE9
pullman	f@@APE8
pump	^>R<6I^
pump ⏎	M<AR:^U
pune	ESRTS@Q
punta	:NNF^HU
punti	RR?ZUF8
punto	^IO[=G5
puoi	W+aUP?9
pupil	T6N>8W_
pupil :	QCLJBLa
purchas	Ma>*R1N
purchas .	ETK:R=Z
purchas ¤	cNNL?NC
purchase	7UBS5Zg
purchase of	aaL:@C8
purchase order	;GK5?Gl
pure	>K[;VTJ
purpose	QaH:;EP
purtroppo	NZLD7LW
pusteblume	KWNB;KY
put	ZNIS>GM
put back	<XANHAW
put it	TCGaK7H
put on	c8?Y-<X
put right	GbIEG>I
put the	&SeOIXG
put you	XAW=9<a
put ¤	YaD66>A
può essere	FBQFaZ7
può pagare	dIHMCML
può recedere	DaZEI;8
pv	UAB88Hb
px	HWISa?3
páguese	mCJB8E=
pásate	_]:CCG?
på	S]5D]1+
père	UFU?FYL
pénalité	[BBC8F]
pénalité de	dMMI@JF
périod	O;eNFNH
périod de	N?cOJOJ
période	JDc]8ED
période :	=JPMNM]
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
pünktlich	XCELU@;
q	0V5Uaa@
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
quai	=BGXcQ5
quai des	?CBHdV?
quai ⏎	A?PZZG@
quail	VJJC[I<
quale	N@XH>Na
qualify	:U?WTTM
qualora	MXXLAN@
quand	b>E7E@d
quando	S>:OBYa
quando vuoi	S=6E7a^
quanto	HFGEdU8
quaranta	J[@BVMN
quartal	XA7OK>S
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
que en	OHNY@XE
que figura	^?FGBOa
que hacer	I+[hL>B
que haya	R<UCVKO
que je	a;TDPK:
que la	>QZ5NAa
que le	C5WOQYV
que lo	^7a<1BM
que me	c:PEAEB
que no	PJ^FaI(
que nos	4Ta[V<6
que se	AZ?[WAI
que su	D[:QaG>
que te	A^BK_D6
que termina	<ETM^LA
que usted	A=X^SMO
que viene	ODaLDNB
que votre	EWN>YHS
que vous	OXTZ<N>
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
quella	Y[=CJHP
quello	S]NR7BG
quello di	XYZG7K>
queremo	NMSF?FW
queri	[4MBaD<
querida	F7C@:Ej
querido	8JGEAGf
queré	>ZTKHKC
querétaro	HW[EVJ>
quest'anno	DG^BWI:
questa	aLLRFBH
questa lettera	HR@XYNJ
question :	ZZO=:HN
question ?	BU<TaLG
questionnaire	21A=E?r
questo	a7Z:DCV
queue	ZQ?H?VP
qui	IM]MW?D
qui se	JBgOIMA
qui vous	=YBaSM=
quick	HbK7EGP
quien	['W:NDW
quien no	i@QH8J8
quier	BbDF?aC
quiera	RZ?LBM[
quiere	M_D=7?T
quiet	JNC>UUR
quietanza	@:>SiA8
quill	WM<=aAE
quillfeather	KZTYHK>
quilt	B@CJVFf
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
quispe	dNRP2E=
quispe mamani	ZPFWAL?
quit	RD4AXB]
quittance	C?F@eJC
quittance de	9BG@jKE
quitter	K=_LDJP
quittung	'8D2z@7
quittung nr	7<L>lDA
quittung ⏎	;EIBeIE
quoi	SQU<3?Y
quot	T>AP9c;
quota	[=H<[3N
quota di	WV:UWG7
quotation	"4>@.~S
quotation for	=?KEAaV
quotation q	8AIA?bV
quote	?60FOqK
quote for	?AI<9hI
quote part	O@<O[?5
québec	KWFVNS4
québec ⏎	PWGWDS6
qx	O4AG)9o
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
r ¤	U;I6EXU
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
radio	[DTK07Z
radiology	N=MT9La
raffle	@4YO65g
rag	eFI6ODE
rag .	eFI6ODE
rahman	?LMRCLa
rail	5YIGAY[
railcard	;r??86O
rain	A=]RELY
rais	F8UHG8g
rais ¤	5BFGC<l
raison	>TEHaKT
ramonage	ZAE;XL6
ramonage ⏎	?YMN]ED
rang	Z^P<HF:
rappel	hJIRG@9
rappel :	LAMD]I=
rappel de	UDW[:I>
rappel ⏎	gEPDBLE
rapport	@?ZB[NU
rapporto	KdP??B9
raquett	NSD?;F]
rata	h.:PSA:
rata :	iDV7;IF
rata di	J=<cG@;
rata entro	gFEC9G@
rata ¤	aGCHRKG
rata ⏎	W=?VEDQ
rate	ZVN^5CD
rate %	LAY/-:i
rate .	]Ia@;AR
rate :	cXC5@@I
rate amount	N=JN0Y]
rate bond	<cTLHI9
rate for	^B[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCIXBH9
rate nr	V7>SREB
rate of	IdA:9NH
rate on	HaRHFEB
rate p	:dRV;E9
rate von	d?>39@]
rate ¤	MQP_K;=
rate ⏎	cI<PG>B
rateale	gAGB;HG
raten	Y>C7VR:
raten sind	:IKCjJE
raten zu	aHLBBUF
ratenplan	m;@0DB?
ratenplan ⏎	q?D41DB
ratenvereinbarung	XFH?RHB
rather	XC[Z"EH
rather not	SVPZ?I@
rather than	]ODP8;M
rating	a?TKEEY
raum	B?GGHUa
raus	BAFh1[1
ravalement	cHJICKM
ravi	ZJ@FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T346
ray ⏎	cRHT8D9
raymond	JaQ46;a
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
read ⏎	OTDA<Ha
reader	"ARMhd7
reader ⏎	.NN7aVD
ready	T/GBRBa
ready .	QCL1E3g
ready for	MM_[6BJ
ready to	LAD7@Ya
real	IR>>I=e
real estate	T]K?TL9
real ⏎	]IJP?HQ
really	TKUL>a3
rear	Ia<5YY;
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
receipt for	28DCk;T
receipt no	-=KVvB%
receipt of	g6C?GDY
receipt ⏎	"HB#~6R
receiv	Y(FIr2C
receiv .	S9H_5ZV
receiv :	O@IBeH@
receiv after	o?JF<L=
receiv by	W-U0b9J
receiv dec	aDL6W=@
receiv from	"2I/o;S
receiv in	@=IRe@K
receiv jan	A>J=hIJ
receiv january	3VERW<^
receiv november	TZK=<JU
receiv on	H>WLbC9
receiv thank	jHN@AM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	gPE4K:0
receiv your	^7DCKAa
receiv ¤	U?HQDFX
receiv ⏎	U3CaWDF
receive	8EXb?[S
receive it	?:[V>E_
receive the	FU@XDIX
receive your	FMa<KXW
receive ¤	M:8i7MA
recepción .	SD[IRK>
reception	dMX45@R
recesso	GNXIWT@
recevez	ANYT?U;
recevoir	8Q6N8fU
recevon	S@aB:LB
recevrez	5<?o7>N
recevrez ¤	=CFhEC9
recharge	Bh;>/WO
rechnen	a;J;<?S
rechnen ?	_?B>=?U
rechnung	W0IAe;C
rechnung .	]JY>LG7
rechnung begleichen	NIK;>F^
rechnung folgt	;@RV7B[
rechnung ist	&ABBzJ5
rechnung nr	]>?:X<:
rechnung vom	R7KUVCC
rechnung über	SSJ>GJX
rechnung ⏎	S?D3]?:
rechnungen	HXLS?KZ
rechnungsabschlus	CHDKDLa
rechnungsbetrag	aCG<S@;
rechnungsbetrag ¤	mJKB<AH
rechnungsdatum	P989bB=
rechnungsdatum .	fOPN<OM
rechnungsdatum ⏎	HI@IaLI
recht	TK;WHJX
rechter	aJIY8L;
rechtsanwältin	YCBX@D:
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
recibirá	/RId4F[
recibo	II@Hj?H
recibo .	LaHDSJ8
recibo de	DHBXX<Q
recibo domiciliado	EVIAbK>
recibo se	N@KL^MB
recibo ⏎	J=;AgI7
recibí	0GQXa?C
recipient	8aFK<<L
reckon	e<H8ST8
reclamación	RCFa8J@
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
record show	CRM74a_
record ⏎	In96C@7
recordamo	S[V=KH=
recordamo que	P]YCGH8
recour	_HCX:MB
recouvrement	TA@GZEP
recouvrement ⏎	TJ@NaNJ
recover	>;C]eD5
recoveri	cFLAOCA
recoveri ⏎	aHMBPDB
recovery	]GV]7D8
recuerde	M=VH]J?
recuerdo	WaHJSM4
recupero	aCGBTI=
recurso	OV;DYGR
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
reference to	aSFA>IR
reference ⏎	IFMGFNa
referencia	KS>U8J_
referr to	NaGMJM?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	[VF?LJE
refresher	Ua?G><E
refund	26@~@CG
refund .	>a83a=N
refund for	CIUaGFF
refund of	44EAbcL
refund to	;EKj:F:
refund ¤	?<DjJC=
refund ⏎	<DMcQF@
refundable	R@MMaU3
refundable .	H;L?gC@
refundable deposit	aZJALJ@
refus	WaGAJI<
refuse	RZ[<WA,
refuse r	ULNETM>
refusé	xDH=(HA
refusée	g[9FCH7
reg	ZP=RGKG
reg .	NPE;ARZ
regalo	-y:60D7
regard	QLGLa@?
regard ⏎	:RKD]OQ
regd	P_NMPM=
regd .	P_NMPM=
regel	aSPF7HF
regelen	PW<G]G9
regional medical	gIMU=N:
regionale	aGH<FJa
regione	KWQYEJ=
register	D_0AK9f
register .	aUGAJE4
register for	]aJGEC@
register in	;HNUJLd
register of	CFOKIKa
register to	DeAK>W?
register ⏎	>X>QU=U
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
reglamento	cFLLCND
rego	cN:?X=4
regola	Bb?AUI>
regolamento	N[HK;NR
regolare	R@LLDLZ
regolarmente	EJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	B8D<;Ej
reichen sie	E:G=>Ef
reicht	MF_EEY@
reihe	AU]=QF?
rein	hMJC;IC
rein netto	hMJC;IC
reis	5SP@M_K
reiseversicherung	S[JE?E@
reisverzeker	AY]7AZ4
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
rekenen	d6N=>DR
rekenen we	R>UISLP
rekenen wij	dNKJ?NN
rekeningnummer	WCC^>L?
relai	M8Jh::A
relance	kCC@LI:
relance :	bOMLINE
relation	S9WMQTH
releas	060[p6?
releas .	@@C[fJ3
releas on	A:I[VFO
releas to	MMG^=IA
release	Q4FXA_E
relevé	*,>R]1o
relevé au	>GPAQA_
relevé de	;59OG>m
relevé du	]KKKKL?
relief	1aJcAV>
remain	kVJ"L?;
remain balance	gDLBDF@
remain in	QbDH=HF
remain our	cWGK<ND
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	UNKC@^5
remark	FcJKJFB
remboursement	RO6f9S%
remboursement de	LJNa;LE
remboursement ⏎	?]=a?LB
remboursé	(REq9U0
remboursé .	AZIIEZ@
remedio ⏎	a[W>>J@
remember	_WR;35M
remember the	_aAE@?8
remercion	aNJ@QA9
remercion .	>]KKZNC
remercion de	iCMBDB?
remettre	m5<;*7Z
remettre au	c=FGGDU
remi	<FJaZXI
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
remplacement	HDP>SUW
remplacement de	@GGCaaJ
rendez	NVEP3<W
rendez vous	SWH85?Y
rendre	JB5N@3i
rendre le	QC@>;:d
rendu	H7GZT6W
rendu exécutoire	bIKGDLH
renew	AIa5N5a
renew .	GAU=_AJ
renew :	EPVN3BQ
renew and	YT=JXF/
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cV??;;K
renew every	VD<CBHg
renew for	*1nFS;U
renew in	NHO?6D^
renew is	Do=L=D6
renew it	DPh<J?E
renew on	O0]46Qa
renew online	4cCC@JU
renew please	^5aMJGB
renew the	=VaK>IH
renew unles	?>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KWi9Q17
renewal .	MGlI<G1
renewal :	PlS>BC%
renewal date	*eY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HW
renewal notice	Zb;FQH+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	i?XB7A>
renouveler	?aVF@C.
renouvelle	?DWONET
renouvelle le	LKdNNOE
renouvelle pas	DaJKGMA
renouvellement	5Vb>/5D
renouvelé	OLX[9A7
renovación	"Ow:1;1
renovación :	->rC<B8
renovación automática	4AnF;E8
renovación de	>TTFIIN
renovado	a9E96?]
renovado por	;?lIENB
renovar	SZ6EOEZ
renovarlo	J[NB@IN
renovará	=XcJ=L;
renseignement	@JVZYNE
rent	r>8DG3T
rent .	AdN3SFH
rent :	7^BGUKQ
rent account	T6ATGHS
rent arrear	aNNJKOG
rent demand	h?KG?J@
rent for	b3C7UAG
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
rente	;T0]4Da
rentenkasse	U@FR:Ha
renter	9dE><YH
renueva	4Fd@H@Q
renueva por	AFeLLL=
renueva sola	<Q_NJLI
renueva solo	8YdF4H2
renuncia	bILLENF
renuncia a	bILLENF
renvoyer	T;DK7Va
renvoyez	>]A^4]1
renvoyez le	HQ?Y?^8
renvoyez nous	>^GZ=T?
reopen	2PX;OZ^
reopen on	6VZASVN
rep	gFKL4AR
repa	Y@NATMO
repa x	iINC7II
repaid	P;GEUFX
repair	CSJI2Ne
repair .	<PQCEaO
reparación	FZ9W6@Y
repart	3EjWJB+
repart pour	:({GRH5
reparti	>;LYTJR
repay	[1EJ_;D
repayment	uB6/EF8
repayment of	p?E=6D7
repeat	OVD?3OZ
replac	kLM683U
replac the	N>DEYDa
replace	EPX8A[R
replacement	VLIJK-T
reply	?>PKDgX
reply .	QS9U1UZ
reply by	0.aCA[Z
reply to	NI?G^?V
report	>N55C'v
report to	AEK<FJd
report ⏎	90GA9Gs
reposición	^=RI;IV
reprend	UYBJ4>U
reprend le	UTIM;EU
reprendre	a_DB<L8
reprennent	K?R@SI]
representative	=TPLJ^D
repri	JbTJBD9
reprise	S5aRR?N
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
reserver	ECC?aDW
residence	>LID<E_
residencia	SR>DTCQ
resident	<Z@@5:l
resident :	OQ^AYG6
resident of	>6J?CGm
resident park	JbLKDJ>
resident permit	EdLYBK;
resident ⏎	<?CQ9Aj
resident's	OTEEXH;
residente	JfD>7IB
residenti	<aSD;HM
residential	CS8EY=_
residential home	F<I;eHK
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
responda	8WUZEI@
respondent	J;J[<=]
responsabile	]?WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI=Ma
responsabilità civile	EGXJ?M^
responsabilité	O_=B:W:
responsabilité civile	Q[BD<W<
responsable	>aKITKP
responsibility	QBL;OF]
responsibility .	V8RF?N]
responsible	M7WT[HI
respuesta	L9@<T?c
rest	k+?J3ER
rest by	kGKO1H=
rest ¤	X@I14<[
rest ⏎	]GJT9EB
resta	a.l>ON>
restano	j6Q7,@a
restant	c:H40?Z
restaurant	??PXNRX
restbetrag	g<=2W48
reste	QS>4e3?
reste dû	E@J8fG<
reste en	SONC>K[
reste impayée	cKSKANK
reste ¤	eU7/MG6
reste à	[&N&[?L
restent	mRH7986
rester	Ta[C5E5
restera	R]@HWJ?
resterà	AC;DWLe
restez	JgBD8HJ
resti	Pb=LIMG
restituire	9BPbGIK
restituito	Ta9HDKV
restitution	4TEm;F7
resto	qS5*=2N
restrict	kFIGBL>
restrict street	cKLLJND
restschuld	=b=259[
restzahlung	P;J6XFA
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
retenue	N<?R^95
retest	RRJDG;T
retirement	*LAE0?t
retirer	CBC=EEe
retiro	WAZZ6FL
reto	=B[=[@Z
retour	+?@pAIW
retrait	P3ZHRAY
retraite	?8@j+AZ
retro	YUV<4CS
retta	l7U:H;5
retta gennaio	e=?BMBA
return	DIASN<a
return .	DS@ME1c
return :	L=IMTKW
return by	[R8IM?P
return for	?FEJ]DT
return has	IFHI@Fb
return it	A8@ZUG^
return of	5RNVBFa
return this	R3_38OV
return to	4W>aV]>
return with	WHIDaK:
return ¤	pIM76C:
return ⏎	DdEE@:K
reunido	=aNKCM@
rev	V?ABZHP
revenu	<=OO0Bn
revenue	R6CZHTQ
revenue custom	RMMB4L_
revenue office	QMM]<J?
revenue service	XCKO>MV
revenue ⏎	K]KTZG9
reverse	XZKGBW<
review	BNMSB5e
review .	VZIT?II
review your	DJOYYL<
revis	G>IWYHQ
revis bill	MING]J@
revisado	<KGa@EU
revisión	WNXAJU@
revista	BNaJIMA
revoke	D=EGBJf
revue	GK_FRI:
reward expir	XCN?PBK
rey	XO>?O=V
reye	aNP>Q<M
rezept	8Q<79Ad
reçu	<@MFt5?
reçu de	1@F;pH:
reçu le	]IQ=OD5
reçu par	S[IX9D<
reçu votre	=X;U[K0
reçu ⏎	6IMAmK8
reçue	A7RJbDR
rg	eJLCCGI
rhône	I/TY"fP
rhône énergie	P6HI%g;
rib	@HAa[E=
ribera	>OP7aG]
rice	?FVV@@Z
riceve	OK[AVJ9
ricevere	cYDW2>:
riceverà	=TS^7FP
riceviamo	QDXAVJ@
ricevimento	aHAHNME
ricevimento della	gIBL@NK
ricevuta	6&ABw9M
ricevuta .	P@J]NK?
ricevuta n	H;G?dF:
ricevuta ⏎	CFC7gD:
ricevuto	RF3Oa:N
ricevuto il	UVCWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A<
richiesta .	HAS^<HK
richiesto	CXE?OKW
richten	_CVU>K@
ricordiamo	RaIPEV6
ricordiamo che	P[DFMW8
ricorso	fSGF>H=
ride	;XBW7ZH
ridge	O2D3^SL
ridgeway	Z?@DNQR
ridotta	g=IG=JC
ridotto	L;?A9>d
riego	QK=FFWV
rien	4^BOdCK
rien .	B]D8YQL
rien n'est	HOC[@KY
rien ne	UW=AX]1
rien à	(NIPo6Q
riepilogo	@>_D[MB
riesgo	XE?FXWA
rifacimento	F>XGXJV
right	aUFT?)M
right .	OBR3X?T
right to	aZF=;DL
rijbewij	HaFD@JN
rijden	a_>H:H<
rilasciata	5n@A3FH
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9V[b6I;
rimborso	8;Hw'D6
rinaldi	OS?V7GV
ring	Ha:?=ZU
ring .	5NGbFHR
ring before	Oc:8@T5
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
rinnovo	/Pi:2JO
rinnovo automatico	<.jJMG@
rinnovo tacito	BaMLALE
rinnovo è	EaDMLND
rioolheff	YEF;VG@
riparte	B4dHTIB
riquelme	X:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL?@NF
rise	WURMHT9
rise to	aDVFDI@
rise ⏎	7X[M[BA
riservata	VKPGCZ@
risico	MZS?SHD
risposta	91Q7DXc
risposta entro	A9H<I[]
risulta	[R6NXF,
risulta che	ObEU>L;
ritardo	dALa+E8
riva	ad;:2C8
rive	>CKZYKM
rive ⏎	BCGAeKQ
river	DMO4?@e
riverside	XU@;QDP
riviera	X>OZ@CD
rivista	CIZKWK=
rivièr	JCP:LBa
rm	?GR3cBP
rm ⏎	AIT3cEL
rn	Eh>U;@C
rn ⏎	MiAE?C<
road	DX2:NKc
road .	TY>FUEG
road ⏎	JT@PEOU
roadside	;XRWJDF
roadside cover	AFU[=JW
roadside rescue	C^RJOI>
roam	:<YJlGC
robl	aETR<MS
roble	X?J?NFT
roble ⏎	W?K?OGU
robo	E]SI>KK
roca	JXJ>PFT
rochat	OWP>NEJ
rocío	U<GUMKU
rod	KeGMMGC
rod licence	KdGMMHD
rodari	P=H@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLYK9MP
rogamo	pKN65B8
rogamo que	lJEHBND
roger	MSBbCD5
rois	EBAA<X_
rol	JDH_=DC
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
rosenmontag	KQVE=GV
rosenmontag .	MTNF?HX
rota	.K5IUKg
rotterdam	?<FFCaT
round	U[LSJR2
roussel	OLBU*a1
roussel ⏎	XVL@>UA
route	C=RA,[f
route .	E<_Z>O<
route ⏎	?L<GACd
router	<eC;V=B
roux	;WY=TEU
rover	9IF_Z?H
row	LaI@X1F
row f	XWECJ;O
row k	0]<DdAF
rowan	Pa><:7Q
rowe	@aI>ILV
roy	FUWH?LU
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<T>;
rp	AaA;XCB
rp ⏎	DUH=ZGI
rr	A=Q:B<e
rs	}4=Z?K"
rs .	u;6VCD-
rs ⏎	j>XU=B9
rt	^a9XC=4
rt ⏎	[a?C:B?
ruben	UdOF:EF
rubén	Va6>BDY
rue de	LO@aT?G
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
runs to	D<c9TUU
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
règlement	lDJ"W=-
règlement :	NGU>[I@
règlement de	[SN7XF>
réception	NLU=WHN
réception .	SHXH;KU
réception de	DTJAdK:
réduction	7FP=KaX
réel	QTKY5GA
réf	RQKNR@N
réf .	RQKNR@N
référenc	MLKR?MZ
référence	SEPH<L_
régie	[ITJS?;
régie des	R?NWSE=
régler	r9;(AJM
régler avant	m;J>E>5
régler cette	aMH<@HX
régler en	gDLG=JD
régler par	mIC@<KF
régler pour	ZEICQH?
régler ¤	eNLK@NJ
réglez	e?4)-c;
réglé	LT=FXOF
réglé le	CVL=O@a
réglé par	2X>TgD:
réglé ¤	aDL;EEJ
réglée	@[F7jF6
réglée le	IILDbNI
régularisation	ZEA^IK:
réparation	e[S;/I@
répondre à	>ELaIMW
réponse	J2?X?c[
république	@SKIFKa
république française	@SKIFKa
réseau	ZKI<KCa
réservation	a<7J/<e
réservée	LKDCAg9
résidence	MOFHW:Q
résidence les	SKK;[>?
résident	If>DOHC
résiliation	>0d;J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	31^BNC[
résiliez	?>lH??9
résilié	r?'O]>(
résilié .	kA7@GA@
résultat	/a9V6LT
résultat :	8aBa??;
réunion	3@PFOGg
révision	?7V=S?a
río	<XY9?aP
ríos	<QJ[?LX
rôle	aFGBOH@
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	BBM]^=5
rückstand	q>6;7GA
rückzahlung	)8?u:A9
s a	_QK2EHU
s d	bNK?RA/
s l	IQ?b?SM
s n	QTHMVI<
s p	R0IBXSN
s r	9RXVGXH
s v	<ZBG?K[
s ¤	VNHVX(A
s ⏎	Y1AWVPF
s'achève	CbVDAJ8
s'achève le	CbVDAJ8
s'applique	>YNKWCN
s'arrête	4mJB5F2
s'arrête le	=[SICH=
s'il	d;GV;?L
s'il vous	dETABIE
s'élève	Y>GVWE2
s'élève à	Y>GVWE2
sa	T>W@YCK
sa ⏎	WQSKXH1
sabato	KDa1IXQ
sabato febbraio	CMY>M[F
sabato gennaio	W7;@VRQ
sabe	QUVIPM>
sacchi	><Gg5Z1
sacco	h7GP7<=
sache	fATEBI?
sack	UCEK<?a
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
saint	OCA6YNa
saint aubin	cEGFDLQ
sainte	CLB>a>]
sainte anne	XKLW=JT
saisie	U?DFYHI
saison	SY]?89E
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
salarié	CaIXGG;
salary	8:<jG9[
salary on	R<IcHI5
salary ⏎	;ELZCIa
saldare	nFF:>D<
saldare entro	kJIF8HF
saldata	*YKDsKF
saldato	PAKZQK?
saldi	A>C>:j6
saldo	F016W3y
saldo .	JcS:EH9
saldo :	D;I5bFR
saldo a	RMFS;NR
saldo anterior	JCU>PIX
saldo final	<BGB7Ii
saldo finale	<IHB<Ig
saldo iniziale	<JHD>Je
saldo ¤	U0F+W?T
saldo ⏎	@3;15;v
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
salle des	L:_GAEQ
salon	UEBQ8VN
salt	0TOI1Nk
salt path	;ALG?Gh
salt road	BOK<AVZ
salud	37O[W@b
salud ⏎	<BSLZLX
saludo	LVQTZC6
saludo .	CND[]K>
saludo cordial	<BZKRNW
saludo ⏎	WU_BIJ+
salut	YES2^4@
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
same as	BYg<Q@+
same day	[_@=ZB/
same term	CAVKHMb
samedi	D5O<TT]
samedi janvier	D:HFZWR
samedi mars	JGaNWN?
samen	l-5IM=N
samen ¤	a;><UB>
samira	NaJJ;GN
samira ⏎	G^SNFJ>
sample	Q>HD@[P
samstag	Q;?1MY[
samstag .	7AYAXOZ
samt	N:YTBFT
san	Y35FKIa
san isidro	>@F]?FX
sander	L9?RE@e
sandhu	;]]aBI9
sandoval	X?GaSG9
sandra	U3]_I=0
sandrine	NSTI@LS
sanitaria	EJ>FRCb
sanjay	>JCa>=Y
sankt	ZY6S2?N
sanne	IWL<S9S
sanne ⏎	MXLKXG7
sans	WMO=ITG
sans autre	fCHKDNB
sans engagement	69EMJbY
sans frai	>/R3FWa
sans nouvell	;IiICF8
sans objet	2BK@nNE
sans règlement	iEIH8HI
sans réponse	V8>[-N]
santa	PBAO]8I
sanz	>M>YRIX
sanzione	j8GB6HP
saoirse	VG>:WVJ
saranno	DG:?WG^
sarl	O@OZYO3
sarl ⏎	OKP[LG@
sarr	WKIMVN?
sarà	ES8eE6a
sarà accreditato	7EEj=K=
sas	XC?IXLU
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
satz	3_3U^>6
satzung	NWUFRJ9
sauer	M=D_H=:
sauer ⏎	M<F[K?<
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
saving ⏎	5];N<OY
saw	:UVRaID
say	:RiRDQ>
say no	N2nE>94
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7?FGm9
says	]:EUE&a
sc	GNJ<B9j
sc ⏎	MVRD7F^
scad	[=R=TC>
scad .	[=R=TC>
scade	a[L4ND,
scade il	PWN9TL<
scadenza	YfS.K6)
scadenza .	JW]ATC7
scadenza :	bb594>4
scadenza contratto	JaDOFOM
scadenza del	<=^K^MD
scadenza il	B^YG@K;
scadenza importo	];FQ@XC
scadenza rata	;@UEZL[
scadenza ⏎	YJO0X>7
scadeva	IFJHaNI
scaduta	_Q:GUKA
scaduta il	[B@HXLE
scaduto	m7FG>JB
scaduto il	f;HJBNH
scaffold	-7I=>ak
scala	ERCC6Fd
scala b	U=@I@Kb
scan	GA8Q'Th
scan is	AINJBNa
scelto	<[MI_HB
scelto il	U_FL?IG
schade	<WFZY>B
schade dass	LT7R[G3
schaden	9MCa[DK
schaden nr	<>Gf<IR
schalter	VAD;aAP
schedul	94EGo0V
schedul for	G;GPV<[
schedule	PfNT"1E
schedule of	QTLWAA9
schedule ⏎	SlEM%B?
schein	[Z@F9GC
scheme	JJQV@PM
scheme .	DZbA;F8
scheme ⏎	EFRaV8D
schicken	:Jb7DHa
schicken sie	OW@HBM]
schicken wir	93g;<Ke
schildersbedrijf	UJMG5]H
schlichtungsstelle	IG9LeOI
schließt	D_?F>a;
schlus	3eNB8@U
schlussrechnung	UXCWAD8
schlüssel	*mOVO=-
schnee	BJQGREa
schneiden	9AQFAGe
schon	RCWYOL<
school	M;?CHJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG9
school office	f=J7YAF
school ⏎	X>I:R+_
schoolreken	aKMG@LE
schreiben	a<U@]?A
schreiben vom	M<HVbL9
schreiben wurde	S<UKRLU
schreibt	VQ[IBM=
schreinerei	WAG5V@R
schriftelijk	I0rVFL2
schriftlich	D&jI6@[
schriftlich bis	SB_YEN6
schrijven	+VQ-l>M
schrijven dit	B^J4UJF
schrijven we	DKSJaE<
schrijven wij	9:A9QGc
schuhhau	T=:];a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD>-@D@
schuldig	aCRV9H<
schule	PT7=9Hc
schulgeld	jJACAH;
schuljahr	TRVDNG7
schutz	GaMDTE5
schuur	8UKIAKZ
schweiz	<SSJaKA
schäden	K[BX@F?
schätzen	>CCJJLc
schätzen wir	>CCJJLc
schön	MHVSX:C
schön dass	X6bCMA9
schüler	g@LK?N>
schülerin	bIRKDJC
schülerin :	bIRKDJC
sci	^K>=5>]
science	Y@F<;=a
scolaire	W^C7V@A
scolaire ⏎	RaF9VCB
scolastica	g:F@LD5
scolastico	K[@JXL>
sconto	VX<8^J<
scontrino	A[DE_D@
scor	OaG8CET
scorso	BE]JZL?
scout	eHO>S<>
scout ⏎	eDIHGDB
scratch	UI6V_60
screen	@Q6SaIS
scritta	[TPL;NB
scritto	J3G8l?3
scrive	DM_CSB:
scuola	OHIBX5R
scuola dell'infanzia	S>=TCE_
scusiamo	9LLVPJ]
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
se terminant	5SJIgF4
se termine	2[a@PE-
sea	5AV8WZT
sea view	<AD@OL^
seal	=?MHa>b
search	J2B</]i
season	.Tk%]a:
season .	ZIX=YM0
season on	?NLD[=U
season park	?OZHXE<
season ticket	2Yc;e/*
season ⏎	JTFCI9^
seat	TDV6RWJ
seat and	[RYCO?<
seat for	a8[<K>W
seat ⏎	3SPDGTZ
sec	QO]FR@E
sech	TZa<2DE
sech monate	ObKKFN9
sech wochen	DTd@;FJ
second	o#LV8PI
second half	_<BRYA'
second payment	pKM9=J<
second reminder	[bJMGM7
second year	=M[UGFO
seconda	[-8@TUZ
seconda rata	Z99CUGV
secondary	[4E?H;Y
secret	>_>;9bH
secretario	JELB_I<
secretary	YTL26<Y
secretaría	MIC:a@P
secretaría de	CHCBaHP
secrétariat	[@SP=FM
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
seguir	GcE;b=%
seguito	GDbR?MT
segunda	H^L>ANJ
segundo	g>7JEZB
seguridad	D4@_V[3
seguridad social	>=GcRE<
seguro	TUZCFR:
seguro .	CHNKaNH
seguro de	GbTSH;,
seguro del	aULM;NE
seguro la	aK;DQJ:
seguro se	^?GFWF>
seguro ⏎	Q]XB9JA
según	VPVVIF/
sehr geehrte	?LJ[TOM
sehr geehrter	XQFNG:S
sei	O8aTE8U
sei denn	WDaLIM6
sei mesi	_6M[IK>
seid	[@VAMG@
seidel	DO9UaH9
sein	u,S7E9;
sein .	h4_B)<F
seine	EaRKGM>
seine gültigkeit	IaFKGMA
seis	=U^>PN>
seis mese	;Sa?PO:
seit	MFIKCCc
seit .	GRCNH9]
seit dem	3CHZWWU
seit ⏎	ZUM?<FN
seizoen	[H[HFH?
sekretariat	H9aZDLG
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	KW?=M]H
selbstbeteiligung	Z=RW6G?
selbstverständlich	<X^H]K5
select	E;?;:p2
select for	AEJ@Ae>
self	R6QGMJ]
self assessment	UMMM:KW
self storage	]2U=aCF
sell	3W@G7^S
sell it	LREYHY;
sell the	;bF=OHQ
sell you	:TE[<?T
seller	.UBeE3a
sello	dLAH@IA
selon	@>OWWIS
sem	^?Z?CGJ
semain	ANbXIG@
semain .	P@>FOTa
semana	C^a?I6F
semester	aH=E0AY
semestrale della	T?>GNLa
semestre	P-c3Z>H
semestre ⏎	aDBCPL?
sempre	MCZDT<N
sempre .	^?KFWH=
send	S>CRO[K
send a	AbBHOSK
send an	F?SKZMR
send back	FA>]WBW
send by	KJPM9ZQ
send in	;5[=e>R
send it	O?HUDVR
send the	DOUMAc>
send this	YGLM8KV
send us	U'RGN=e
send you	F8O[GSZ
senden	Ma95:@X
sender	KJI07_Y
sender .	Y=K4AVU
sendung	?;BYB^T
senior	Ea4EART
sent	a<SEY7P
sent :	FHbFDHP
sent back	aVNK:E:
sent by	DDLgEK@
sent it	EZJPaE7
sent to	>6QSS;_
senza	_TK6KAH
senza bisogno	Bl6KHM<
senza tacito	Fe=MHMC
sep	OfA8=8O
sep ⏎	KdLLIN>
sepa	C5D5vC-
sepa lastschrift	5GCHmIF
sepa lastschriftmandat	gNLM<NK
sepa mandat	ZC@:[I7
separately .	EBY@TMV
sept	AN<IY;c
september	RMUQ.1a
september .	=S_a=4O
september and	S9_?@J[
september to	N=GGWUV
september ¤	[6Ea%>F
september ⏎	A]D%N>a
septembre	SVL:XBG
septiembre	MZUA<GN
septiembre de	MaHCBHJ
ser	9JFbI@_
sera	A5N]IUa
sera coupée	OEEC?Cb
sera fermée	>DLHHBd
sera pas	;J0?^<a
sera prélevé	@OP:eL>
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
seront	L<Oa>VR
seront plus	HcAKVL:
seront prélevé	?BWEaLB
seront suspendu	RGBG?]F
serrure	BWGaVD9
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
service client	M@QF4Hg
service des	>^M]VE2
service description	aJMWBO=
service due	2n@>8E>
service is	BSZMXL;
service on	W@FS6=_
service will	JCGHjK4
service ⏎	NV?IKDR
servicekosten	hDEC8JW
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
ses	OLR=DTZ
session	f[C=G*@
session ¤	Z?L<UA@
session ⏎	dBJI=DJ
set	V.E;GXc
set for	W6a?HPO
set up	i@+,POS
sets	[4Be-QB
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
setzen	w@C29H@
setzen ihnen	hE?HFNJ
setzt	@AdJWN<
setzt sich	@AdJWN<
seul	Zf@?AR>
seul .	Tj5JBKB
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
shall be	FLRi?>B
shall not	[^9G>HQ
shall pay	aRP:CHF
shanti	a7@APEW
shar	B>6q"QF
shar held	DMOaDMI
shar ⏎	NGI[>TA
share	]%Kp02*
share :	QEHYGG@
share is	VCFUNC:
share of	WCI]BD0
share ¤	rEHB3H7
sharp	Z=BFA@Y
shaw	JWIY5AX
shaz	XEQX:9O
she	>UNOOGX
she is	>eDA:FP
she'll	JI?5e:L
she's	[VZ8L?=
shed	.bUPV9I
shed ⏎	KaP:9BP
sheet	O998=)w
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?TGTb?6
sheriff	MJM^DJ@
shift	Ia<E5UL
ship	EFeJDUK
shipp	XMHV.TF
shire	bBDZ?T7
shire of	m<GU:C9
shirt	a>FMZ@.
shoe	G0T[JTS
shop	Ri@K6S<
shop .	Og@=4a0
shop by	PbC;@O6
shop with	aaHF=G<
shop ⏎	>]>XV@E
shopp with	4GER_=Q
shopper	MRFX:RO
short	J@J[@:b
short .	aJU;ACP
short sleev	99LHEAm
shortfall	b>I;@HQ
shorthold	?]FIGMN
shorthold tenancy	?]FIGMN
shot	=jK=D<D
should	DD=oA:Q
should a	KXI>_EF
should arrive	=HNcBIR
should be	B6GkH+[
should have	cI?I*8Q
should the	ARX^HJ=
should we	9Y>MB=a
should you	UQZN=X1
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
shri	MH@]QBG
shut	ZEUMG0W
shut at	^<D[7CH
shut for	aMQV@E>
shut on	O?WCEG]
si	OEcDFES
si comunica	@OTTWIG
si conclude	<cOC=FC
si el	_NOV:J9
si fa	T8[GCHO
si intende	?JbHAMX
si la	YSSG<MM
si le	6^TJXW=
si ninguna	F>eMLOE
si no	a7eC6BK
si nous	R<dB:L?
si paga	UOB9ED^
si prefiere	L:cWALC
si prega	a?VR>IA
si può	XNWA6GP
si quiere	TdAFFK9
si rinnova	<FbDPCO
si se	Y]DF?M=
si su	L=BG^LY
si te	@LV@WW5
si tiene	=7U;?Cf
si votre	K^QW?L9
si vous	4>o<HLZ
si ya	eNSH7J=
si è	S98QSGa
siamo	>QO=OVP
sich	GCW8EBd
sich bitte	WI@GELX
sich der	D7nIUH1
sich die	Z<XIDMP
sich eine	fCGL7I>
sich ihr	IZVFEK?
sich ihre	SCdL?N=
sich jeweil	[AVLQM>
sich mit	:IJAhLD
sich nicht	8i6@.Ba
sich um	G)cIALN
sich verlängert	VE=HFL]
sich wenn	?TDKGJ[
sicher	X3F?=Ga
sichtbar	JbEI?JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	<GBF<Hp
side .	=HDDCLg
sido	FL,OV[Y
sie am	ZF>;a@L
sie an	T_NS:H8
sie auf	^>PHOKA
sie bei	T^6HEIQ
sie bis	::lU"d9
sie bitte	TaH>F=P
sie brauchen	0MXObGA
sie das	CJcDd8;
sie den	gGQ?/BV
sie die	Y2^3I[I
sie dies	fZD?9FC
sie ein	ZDH<EAZ
sie erhalten	*2>q?YN
sie es	ZaM<6EN
sie für	RUT?<IV
sie ihn	bWH:;AM
sie ihre	:FJ=A_X
sie im	8[IWCYK
sie in	b?=Z5@7
sie innerhalb	=DHDXNa
sie ist	VM?GODa
sie können	[<GEKRX
sie mir	eKH3>@Q
sie mit	@[W><Z3
sie müssen	0DJ][HU
sie nicht	"<mLb@Y
sie noch	8OB[9W[
sie rechtzeitig	Rd?JCK=
sie sich	C^I3GCX
sie sie	D_U61Ca
sie sind	82P7VCf
sie so	<C[d?J@
sie spätesten	gZA3DLE
sie uns	XKMA5H]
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
sig ra	LML=RWL
sign	2PTHGPd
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
siguiente :	U@QNDNW
sikkema	[AG:;>a
sile	aPII;JW
silke	L<VVJJT
silver	CI<WAQa
silver ⏎	CQH>@]L
sim	6^S5]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Fb
simple	E8]>TVX
simply	6MX;RA[
simply carri	C7iNBNW
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	?BiHCG=
since	YYP=.<[
since .	WSRD<KO
since :	dTID<GB
since january	A9F@QGj
since march	;WaHBCE
since november	UVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]PHWL)
since ⏎	K;MD?@j
sincerely	YEaEFDO
sincerely ⏎	EHbJOGR
sind	YCUK5@]
sind .	r-@7+>b
sind bis	dEL=CJS
sind december	;YYDAEF
sind eingegangen	-JKHpKG
sind innerhalb	=GSJKJa
sind januari	=5Q]@ET
sind noch	jO8?2FV
sind wir	Y=YG@JR
sind zu	^LKS=MF
sind ¤	hD=R4C=
sing	LMTD9TX
singapore	:;EK=Sk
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
sinon	ZIU?)_?
sinon on	M?bLGLH
sint	FW9C_6N
sinéad	SSNHZF?
siobhan	PHS^2DV
sir	OdKPC^)
sir ⏎	@ZTZNF?
sistema	CNFNaGJ
sister	EG8Za;R
sit	WPUASL,
site	=WTD+R]
site .	DQKE@N[
sitt	cVS2AV0
situación	1;<:aDk
situation	RL5DGD_
six	KCpX.PG
six .	a6Ea>RE
six mois	D0vJBH6
six month	5V_b9JK
six semain	QOaJFM<
sixty	M/bAYIU
sixty days	Z2cGELN
sk	ZEK<ME[
ski	OTGN2TN
skiing	LPHIF@a
skikur	j:@8;>=
skip	e.f)IN)
skip the	GF]C]D<
skoda	TgDF=F6
skonto	hDF9I2?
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
slipp	aTB;6RH
slipper	4P@BD[a
slot	BTY55Kb
slot .	J?F@CW]
sluit	?:UE^GX
sluiten	MJT8U=R
sluiten wij	S>C:T>V
slx	MiDICF<
slx b	MiDICF<
small	OH>dFRD
smart	T2X<REY
smc	bEQIBJI
smedt	MSR[>H?
smettere	EDcMFNG
smile	^9G:.?d
sms	Q1SEVTX
sms .	Y.P9QTT
smt	?7DMPDj
smt .	H9DOREd
sn	ZIDA7H^
snap	bLLATL2
snc	PVaHAJB
sneek	SaEO5UG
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
so it	cY>T9A<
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
sobre	m6N7GDD
soc	VTIY@I>
soccorso	IaVE=K;
soci	R>aMIN>
socia	7cD?KGS
socia :	9^YAOJE
social	;:<x1AZ
social security	<?IZ>@a
social ⏎	1E=tKA,
sociale	Z*DXZ:9
society	@aDOX:D
society ⏎	;XOWT>M
società	[MRIRJ;
socio	MI^RV<=
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	XHPL7SW
sock	;0[6R>f
soep	H?PD5@g
sofa	T-<?BZb
sofern	G*s@;HB
sofern er	KCcMKL4
sofia	b>@CDKQ
sofort	PLT[?MD
soft	UOK=SR=
software	^<aJ;GI
soggiorno	8R==LY_
sohn	I[ULW:;
sohn ⏎	QFVSPH=
soin	YRNZ5Y3
soin .	VJNW<XD
soin du	?@EaBa?
soin ⏎	ZLNV@MI
soir	S[GSKM@
soit	kLO=M.:
soit le	dMIKEOF
soit ¤	cACHU<5
sol	PVAU;a6
sola	VOY6@>M
sola .	EPYE8GV
solange	JSODW]0
solar	5E>O]d1
solar ⏎	8UCKeN8
sold	"B>mLdO
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Y:VCXAU
solde	I4:HU/f
solde au	7>L<BHi
solde de	cTHJ5C8
solde en	OHCaOJ9
solde précédent	IML]:NW
solde ¤	@<@?Y1e
solder	VKL]?M=
soldé	FWE8[DR
solicite	<cXB@F:
solicitor	YLAI[7:
solicitor ⏎	K>FTZAP
solicitud	?WFZ8HT
solidarity	:6DWY<^
solito	I9[X;HU
soll	9TUEaKS
sollecito	m=Q<EB>
sollecito ⏎	jIMI8NI
sollte	fBJS6H8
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
someth	*fVRAGP
somit	@g=WFH6
somm	Y4XNX=I
somm à	gMML>OI
somma	V6>hC=+
sommation	iCHJAL?
somme	d0AHa<1
somme .	bLJLAHG
somme avant	jEF>@IB
somme de	=??IjE9
somme est	cKIR7KC
somme pour	iHJG7MJ
somme sous	aOJKFNN
sommer	>Q>>R7g
sommersemester	VGHY:I@
sommersemester ⏎	dJIA>KE
son	dR=OB8>
son terme	=][JDJ:
son ¤	haG7.;0
son échéance	_LJ@IMB
sonderumlage	lJI4BKA
sonnenhang	F6A[9>a
sonntag	F1W>>dO
sonntag .	?=HEI_R
sono	laD'RF"
sons	fWABAJL
sons ⏎	lPME:DE
sonst	GKaJ"XI
sonst läuft	PDLDF^?
sont	XTU(BTQ
sont pas	_QGGNG3
sont payabl	?KXNKXW
sont à	Y9B>4aZ
soon	MMZ8^N;
soon .	CYZCa>0
soon as	QFXE<YN
soon ⏎	MCRD_G=
sooner	UQKD>ZD
soort	LcCFLH=
sorgen	G0G8f@P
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
sostituito	=GdKPNI
sostituzione	PHI=JRY
sotto	T29Na:K
souhaitez	>L_LHW3
souhaitez pas	C6qMJB7
soup	8;C>P=e
source	0?Ha-Ie
sous jour	K?LY?C]
souscrit	_]BF1DS
souscrit le	CZAJ?FV
southern	@PC[@ZL
soy	bUFMJ5+
sozialversicherung	W;Da;C:
sozialversicherung ⏎	@?JbGE@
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
special levy	YDI?aE9
specialist	B<HW@Ga
spectacl	+o2:8<O
spedito	RALa8H<
spedito il	NAOa:H=
speed	W8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?N55*
sperre	H><>]Ha
sperren	lIEF6IE
sperren wir	gKHF;JH
sperrung	I>GIMLa
spesa	@:@DBfR
spese	n1G+WN:
spese .	kFEB=N@
spese di	h8E<JW:
spese ⏎	XFFAaI?
spett	QIO@KTX
spett le	QIO@KTX
spielzeit	C7iK@NS
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E?bF:
split	a5Ob4E2
split it	d?THEME
sponsor	aGJ>c?-
sport	Ef=GL];
sportcentrum	T@ZGULF
sporten	JTAG^L?
spot	P]H1B?Y
spread	j,=/Q];
spread it	n>C>AH:
spread the	HBKCb[8
sprechen	>W===ZX
spring	U@NELYI
spring .	D[ZD6UG
spring term	c-AKL2K
spring ⏎	S<?N6Qa
spät	RFIa=IA
später	=ZcC:F?
spätesten	fFaY#C0
spätesten .	LILd6AN
spätesten am	^I^]%@*
spätesten ⏎	]CZK?NI
sq	aQ;E?IX
sq ft	Zb>JEB7
squad	_>GFZC6
squar	NBJ=cH:
square	L?K0sC)
sr	V<EcK;C
sr .	V;GdB=G
sra	?=GKaaH
sra .	=>JKaaH
srd	d/QUM@2
srd ⏎	a=E>TG<
sri	UHC=SOS
srl	[WIKJ@C
srl ⏎	]SCTQC8
ssa	ZVJ6@AP
ssa ilaria	[ZLK>GD
ssn	@AJd>FK
st	S=ALY@Y
st .	VHEUI5M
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
staan	c.a?O?A
staan .	^8ZEHJS
staat	a1RZR:5
staat .	b?@;WMN
staat er	:FQZUKS
staat het	aGCZ?KD
staat in	SHTJVN?
staat klaar	M?R>O>a
staat nog	aXJ<O@*
staat op	11[][Y=
staat uiterlijk	GEGb:HB
stad	N^S;4AO
stadlbauer	]WEUBF;
stadt	T]D8P5I
stadtbücherei	IN0/H:d
stadtkasse	eBG<RI;
stadtwerke	X0KHaDG
staff	2a>SP)b
staff train	V?VP@IX
staff ⏎	<WFb6CG
stage	]DA3aAH
stagione	B7hJUKE
stair	(C>M*Cv
stairlift	C^>B@b1
stall	A6U-Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stampa	LZPF?II
stand	IRB2V0g
stand .	Q:ND5Ch
stand :	PJFR<L]
stand charg	QGJJ]N9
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
start january	UWGN>8U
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
statement will	A:NJSBa
statement ⏎	B0AX"7~
station	8c12MNb
stationnement	J^;2R2S
stationnement ⏎	9^CBP:X
statistic	S>C=E7c
statnik	P>Ac7AP
stato	NT@?T?X
stato ⏎	Z@HGRI?
statt	B%MIOfR
statt .	:5TUIVX
statt euro	Y89>bBA
statu	5>BEe^P
statu :	9QGVY]9
statu ⏎	TAI0WE5
stay	GZICM@X
stay .	9nEJAF0
stay as	41OUA?m
stay at	73KV8Hm
stay in	4V]UGVH
stay on	B[@5eC?
stay open	FGaJ;HP
stay the	<5WITHe
stay where	G3:UXCa
stay with	AbN?,=[
stazione	J@GFV]9
std	F3=aZ:K
std .	I9>aH<P
steady	K[GR<FQ
steed	QJfKBK6
steel	D>LbV@;
stefano	F?ZLZMK
steg	?TZKWN=
steht	M7_[MLC
steht ihnen	9@ZaQKG
steigt	5Cd<M;]
stellen	Xg:5E@E
stellen sie	Bm=CAH4
stellen u	bEBNHOH
stellen wir	Q8I<TEX
stellplatz	=YmC>H)
stempel	R]>=FCL
stemvork	>VXMXK=
step	X1EHDP]
stern	hIN:BFC
stesse	F?jMIL<
stesse condizioni	HAhMJL=
stesso	NLVFUH@
stet	TCEFBIa
steuer	J:ANNDZ
steueramt	W6>LV>J
steueramt ⏎	_@E7SB8
steuererklärung	?AID^I^
steuerklasse	BCKaIIC
steuerklasse ⏎	BCKaIIC
steuernummer	bDGRHI?
steuernummer ⏎	bDGOKIA
sticht	5IOXfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGNG
still	iYB0=HQ
still be	FAGDaCH
still got	M]BE?;T
still have	[WR?UF3
still haven't	ZUFD;JT
still in	]ZR>8;A
still need	<TW@:Dc
still open	pR@A1C3
still owe	VWBYCD=
still owing	jUMB6EA
still to	YEI=NZ9
still unpaid	p?GI;E<
still want	Qa7J;E]
stillschweigend	R4jIAN:
stilzwijgend	O1sK7I7
stilzwijgend verlengd	[EaM>M>
stimmen	F7OB?Cd
stitch	]:F:NDT
stock	CIBCBkF
stock last	EEMKNaD
stock ⏎	S>FTGKU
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
storniert	3CHFsL7
storno	+XL[eJ?
stornorechnung	%KKHmLZ
stort	i3;KI:4
storten	v6;9A=5
storten tegen	dFIFBKF
story	L?E_;CQ
str	S<@X_B9
str .	S<@X_B9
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
straße	T7DIQE_
street	?A93<do
street .	A1A=UTh
street ⏎	CY;?aEH
streichen	CK@<^]7
strictly	P?K<TWT
strike	GIF^K>W
string	UWTT8<J
strip	A5C=4f[
strom	cP@6B;L
strom ⏎	h6<D<DO
strookje	@7A:MRc
stroom	RM@WI?R
stroom en	J>QUXIH
struck	Z:DBRGU
struggl	cAFGKU;
struggl ?	cDKGLG?
stub	ECLT6D_
student :	M@aGYJJ
student award	U>KPZJE
studenti	Nd?GAC>
studenti ⏎	Ob@GBD@
studi	aPKE;AO
studiedag	IA>A6Di
studio	eNA5TE?
studio dentistico	WLXCOF?
studio legale	h6DD9FV
study	;[F@;DZ
stufa	^@NXAG;
stuff	=TWY=FS
stuk	II>0CiG
stunden	QH3?aCX
sturen	Ma7SR[4
stuur	ILT/:9f
stuurden	ELHLcOK
stuurt	<MaM[G;
su	J?HaIKW
su abono	NeJ>WF)
su banco	_;FOQH4
su cargo	lEOG4LB
su carta	=ZZFKJC
su contrato	UJO3A;[
su cuenta	5J,eg@C
su cuota	E;WC[CU
su declaración	G>RU7C[
su deuda	SJGE[K<
su dni	8?PW6@^
su favor	(XDm1HS
su iban	aDVEFL?
su pago	T=;8aHN
su parte	aEJUDN=
su pensión	8EBXMCZ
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
sube	I;eMGa:
subito	d<KHKID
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
subscription to	;XQE:@X
subscription will	a@KHXI>
subscription ¤	k;=34AV
subscription ⏎	UKZI9FQ
subsidy	>GJAkF6
succeed	9aMA_IA
successful	?<IQo8C
successive	Q9lJBN=
successive period	FAeOKOD
successive term	JAbOLOF
successivo	[@YERKA
such	OKHC>Jb
sud	H?aY?JU
sue	WCJSRS:
sueldo	JDEQaJ;
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FjSO?E
suffit .	?>e[DJ<
suffit de	aPVIAM>
sugli	GOQG7L^
suit	WNE8H.c
suit .	IVLB6C^
suit :	LaBW@K<
suite	FUcOY>%
suite .	?SdH<N;
suite à	N3LaZG/
suite ⏎	7KZ?dD>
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
suma	Y;K:VF=
suministro	h5Q?;CS
suministro ⏎	VC^K?J>
summary	&OS(/>y
summary ⏎	4ZF:3Ce
summe	U6<Qb1(
summe eur	2AG@p9>
summe ¤	OCHD_B:
summe ⏎	]@Bb*D:
summer .	SRB6[II
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	T@GD:XS
summon ⏎	;@JDKCh
sums	F>CXWBY
sun	)%ASG^j
sun jan	H;DZ4P^
sunday	Y,S@Ta@
sunday february	Q>XDAXR
sunday january	Q.QO7X[
sunita	IWD=KE[
sunny	]EKJLQ;
sunny tour	eMO<@L7
sunrise	HCPFGGc
suo	9TLkX@/
suo abbonamento	8aQDNF2
suo carico	_BH8MJC
suo conto	&2CYj?P
suo contratto	WRZB:I>
suo credito	8IKa3I]
suo debito	aBC?aL=
suo favore	3GJl9LD
suo posto	EP]LIN?
suoi	K4FFcFK
super	<RJHSEa
superior	?BI>O]X
superior court	@ENGYJZ
supervisor	?]KQFHW
supper	D;>T4U_
suppli	NaGC5YK
supplier	:2VS_<Y
supply	_FJ/KJW
supply will	b>ICAEY
supply ⏎	dK?:5SC
support	'ZXm;V(
support ⏎	RBTW?DQ
sur	6@=iS[N
sur la	:X]LO^4
sur le	H;BVWFU
sur les	Q:LNR^>
sur notre	d@D7LGV
sur place	4[IEBDe
sur présentation	JIK=?e9
sur ton	A<=b[:8
sur votre	,KEsS7E
sur ⏎	TIPaF65
surcharge	[BJ9a>2
surcharge ¤	EOMEdE?
sure	cLP;P@7
surgeon	aEM=RIE
surgery	;T=H=,o
surgery :	<TIIE?a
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
suspension	TRKH@a<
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
syndic	a=<GIAY
syndic ⏎	ZLJW;JD
system	Y?L3_>J
szymanski	TNP[>FA
sábado	M+cFC;]
sábado de	E6cL8=a
sé	VPb@4I3
séanc	MC@EFEd
séance	^AGD4Ia
sécurité	D[Y=XO7
séjour	OeAEF9I
séjour du	XBKS0FZ
séjour ⏎	H[FQVB6
série	?hQG=CB
sérénité	=YaGEG=
sì	LTVELT6
sì ⏎	D6fMHMN
sí	:HYCTST
söhne	0^HU[GJ
süd	BY9XRCV
süd ⏎	DVC[8GV
t	;EFOVP[
t .	8M<PkGR
t a	;J_HWJJ
t e	Z@GFJLW
t m	BDQX+_Y
t n	aAJUBJA
t ⏎	8FDY=4j
ta	MVE2q",
ta !	D_H<Z:=
ta carte	PSLK]D;
tab	]9J7SDW
tabaccheria	_?@a9G;
tabl	M>BFVXT
table	jBFA&^M
table .	@YJVHZ9
tableau	:QC@QQW
tablet	9[O@TBW
tacitamente	GRaL?L>
tacitamente .	ELaOFNG
tacite	BN^MQJ>
tacitement	KIbMRM8
tacitement .	RSXNFN?
tacitement pour	P8gOKOG
tacito	6eUH9H<
tacito rinnovo	:aYJ@JA
taco	@?XB>aO
tae	8:GEXV^
tag	>^UEIOD
tag der	JUTY@J@
tag herr	MP<YLHT
tag ⏎	;a:<QWG
tage	_+cU:KL
tage netto	bGH?7EX
tage vorher	;=aIHZM
tage zu	^FH[@IC
tage ⏎	K6^VR?R
tagen .	>[WXNH6
tagen ab	iIACCK<
tagen mit	bKQLDNF
tagen nach	eFSH>MC
tagen ohne	QJE>ULY
tagen zu	OVOE9LZ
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
take you	[@hP.:S
take your	QQOOC9W
take ¤	ENZ4V5R
taken	.MB?p@_
taken .	4RK?aaE
taken by	.[<He>S
taken from	F+IQE>l
taken off	K9GPcDG
taken on	RW[-K0U
taken out	@_C;fK5
taking	KeF6J9P
tale	_SAI=JS
tale termine	aZCLEN>
talk	Cm<./?U
talk to	MkI>BC5
taller	oRG4'5W
taller de	K>^GEC[
talon	[KLa=MA
tamarack	PLKO]A6
también	NI@]Ma:
tamm	IaD=ECO
tamm ⏎	Q[F?JGP
tan	QLK<:Va
tandartspraktijk	NDP@aG>
tank	T>=)UYX
tanneur ⏎	B?PFWFb
tante	SD7:15p
tanto	JTUHWM<
tanvi	UW0^P<9
tap	TQ66PQR
taquilla	DSTG7GZ
tard	XFZY.GB
tard .	j<Y6LF4
tard le	BLXa2FQ
tard ⏎	dVJD?MF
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
tarif	;aK9NCX
tarif de	>DQH>Fa
tarifa	7Ga?aAW
tariff	KfQ?A4F
tariff ⏎	LaZL;C:
tarjeta	AcQHW7A
tarjeta :	;VTKWLE
tarjeta de	Fo?CGF,
tarjeta el	F6K8[Da
tarjeta en	bE=EQLB
tarjeta ⏎	1[ROYEI
tarn	SS@T=UH
tarrant	BLKU<aK
tasa	aM^6IA0
tasa de	W@G?WJ>
tasker	@J^TR<S
tasker ⏎	O[X=W;B
tassa	r2U>-F6
tasso	=PT:4Nb
tauschen	;AWYDN[
taux	8ZH@C.f
taux %	9SF97:i
taux légal	dMOI=JI
tax	WD:RIAa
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
tax to	SDNR=MV
tax withheld	:GJF=Ii
tax year	Y3MA9Ad
tax ¤	NCHL85f
tax ⏎	q0ADA=R
taxable	EGLP;Jb
taxe	^4JCZCC
taxe d'habitation	hKMF7MG
taxe de	QCSG^B7
taxe foncière	[FE>UKB
taxe sur	P?R@[B@
taxe ¤	LL@E]JI
taxe ⏎	bHQ>PIC
taxi	BBHYZC=
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKb=ID
te	Y;WLTH;
te betalen	e0="^<?
te doen	&5IRf=a
te geven	RBcLCNE
te la	I<YUd=.
te laat	n?R>5J;
te lo	Wa>[)=P
te maken	dAH4MBL
te ontvangen	69@o>X8
te rekenen	^>?B>GU
te schrijven	S?MHQKV
te storten	x>?25?9
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	XFGY8H<
te voldoen	h9A*HT6
te weten	OSGJ]L?
te worden	NaGOCOD
te zeggen	;BfANC4
te zijn	PE_D;LW
tea	aXI7%CQ
tea .	fRK<AB>
tea and	:@HGEZc
tea room	AfQI=I>
teacher	:DSc7WS
team belastingen	BHHAcID
team vom	ORSKSL8
team von	a?ZEDI=
tear	+CD?p[@
tear up	08LCqE<
teatro	8XN[<FT
technician	U;aAXHC
technique	5]DZABL
tecnico	7/Z@<Od
ted	b;?:[@G
tegemoet	iLKH2JH
tegemoet .	gMLI4KI
tegen	l?E<@LG
tegen .	nDH;8G;
tegen de	=FaF_JE
tegen het	?W_OCOJ
tegen januari	eABE:EE
tegen ⏎	I7=6a=^
teil	SIT9[F2
teil .	E>XE^J=
teilbetrag	V:B[4DL
teilen	J=Gf(=T
teilen sie	6H>YAGa
tejado	_=>>AAa
tekenen	>:fG?LV
tel	9HO;JAi
tel .	=KM:E?g
telecom	E[=;cFB
telefon	IXA@NCZ
telefonata	8]W?KFL
telefonisch	EXI>LGY
telephone	;DM_;aN
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9dKDM>
tell	4IfQK1[
tell me	X0]M7>R
tell the	1N]Y_=,
tell us	9RbQO6N
telt	E>gL=MK
temp	OU5ObBE
tempo	R7,VU9a
tempo fino	^-2OK<V
tempo indeterminato	L?<FWJ_
temporada	.XgA8DH
temporal	Bm;FEJ5
temporary	Vb>98CA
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
tenni club	X6<AM]6
tenth	b<O>AYF
tenu	<MOGD[V
tenzij	Y-TBGFZ
tenzij u	PDFF9Ha
ter	F3;RhBB
tercero	HZGEK^1
teresa	QI5aYA,
teresa ⏎	[::aNF<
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
terme	9kb8F?%
terme :	@UXKEM>
terme de	@WUOMNI
terme le	B_UMFL?
termijn	e?m84::
termijn van	ZNW5E?H
termijn ¤	aIKQ8IH
termijnbedrag	Q6MSWHA
termijnen	P?=^S?9
termijnen van	;JKYaMF
termijnen ¤	;HDbYLG
termin	O5A3R+k
termin .	<Z=FGA^
termin :	>5?7VDj
termina	0qZ>C66
termina con	GJX[?LE
termina el	6qT5E;"
termina il	@_O@EEO
terminación	EVNZRL?
terminada	2>NPiH6
terminada en	2>NPiH6
terminado	ab<?=B9
terminal	F3R?WGd
terminant	0SJSeF3
terminant par	5?JMgH<
terminat	UgR?HF+
terminat with	IOdOMMB
terminate	MaY?2DA
termination	U]T=LB<
termine	Ve]4@A3
termine :	^RMIBJ:
termine di	aNR@EIP
termine le	2[a@PE-
termine per	[7eI9K<
termine ⏎	LcJB8GE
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
terugbetalen	cJS9DMH
teruggaaf	1AIn;G=
terza	][LD9J?
tes	7f8A;=T
tesorería	RBE>XJS
tess	7FVH?<]
tessera	?mF4C?N
tessera ⏎	DbJEQI;
tesserino	9i@E@G<
test	Fb89#Ha
test :	FcIMJKB
test due	;[@B@?O
test from	KdJNNH;
test is	?>BDC@m
test on	?<H[DE_
test ⏎	Q9KDA@d
teurer	aRRDCA@
tevoren	9SdD>FH
texa	KcO?:>L
text	-IXCFba
text .	YYBP@AM
textform	Y@QLVN<
textform gekündigt	[FMNSO>
textil	5]>WHDP
th	ZPJBE>V
th .	@5I)d4c
th and	1Q3XFKa
th day	.a@B>E_
th dec	hEJHD@>
th december	CE^6WSQ
th feb	LRbE8DS
th february	DRYaPT4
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
thank you	Q0:HlBM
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
that is	eTLJ65I
that it	a_*6/9a
that it's	ALUDaY/
that leav	W7<V6Ga
that make	SIIA?ZP
that morn	[R?Q=DQ
that one	XKV>LV;
that our	QaOB>BE
that price	9;QEDh?
that take	S4YBY>U
that the	VKLL]8H
that there	aGFUAHO
that time	D_[:59Q
that unles	cYCC@H8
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
the annual	[MV=JGN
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
the board	N3GJQP]
the boiler	IFMC;Dg
the bond	?SHNP_<
the book	j=O@N=A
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
the christma	B3[_L=Q
the claim	D0>N_?a
the claimant	[@KPO@E
the clerk	k6Q?@GE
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
the council	,SWJUCa
the council's	a]HBIE;
the counter	SCSLN5U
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
the factory	9aD?R?S
the fee	n"[=QAE
the fence	P@CV@AY
the file	aWGAJH>
the final	2MGaVZ>
the fire	:OKW9Ea
the first	iAMaHL.
the fixed	Ga<HD@V
the flat	Ca7P1>_
the follow	BKE9>Vh
the form	=IPBUUX
the free	.Z;8[[9
the friday	iNR7;D4
the fridge	Q?IS>FY
the front	Q[RWEB6
the full	dUOZ658
the garage	_MH=:IV
the gate	QhN?0P=
the good	E8WVCM]
the green	GXK?ZDN
the half	TQW[8?D
the hall	[3C5R:[
the harbour	6]XI<[9
the health	RZF@ZD<
the hear	b?G4HZC
the heat	8PQS?YS
the hire	J]O@]@6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	WVFPH>=
the hour	<aCZ?@F
the house	MVI@SZ>
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M?EFf
the invoice	L<I8]&R
the issue	9GP>aCO
the january	@LMf@LC
the key	DWH@XJY
the keys	Mn@NGI2
the kitchen	E4T<VAc
the landlord	La[;/?H
the last	]aKAb9"
the late	U7FaMO8
the latest	p)aU)2;
the law	[aJG.DD
the lease	1[f=RBA
the letter	<CZKdN>
the library	W7D>:UV
the licence	RUZGVD,
the lift	/AV:3^_
the lighthouse	:K[IOEV
the line	Hk7C>C3
the link	9cC@<fD
the list	XIK4TUI
the loan	@aPCTC=
the lock	H_G<V9N
the lot	G4[8^a/
the lower	TLUH@VG
the machine	>QOJSDX
the magistrat	gHLICI;
the mail	J<FcQB3
the main	>UYD>AV
the matter	k9F>PBB
the meet	OB=B:Ff
the meter	IAL=UF^
the minimum	Z<KHMLW
the miss	cGCV;LK
the money	bXKaBK"
the month	jE1XJP6
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDc
the name	Pm(OX=0
the new	ACQUFEd
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:aE<
the number	agNC9L#
the office	JIgTL,M
the old	7KD^?8h
the ombudsman	Z;WWTN<
the one	OQIEX/U
the online	VVE<ACX
the open	cJYE?=F
the order	=>GZQAa
the original	7XCOcGP
the other	hHPJQ)7
the owner	T[I7J@N
the pack	KOC?cI9
the paper	a<U.V^1
the parish	=TR:gAL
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
the pool	ZNI@TAJ
the porch	ATD=QEV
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
the reference	O[C>OAR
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
the room	]ZC@BAF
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
the sheet	aXDDGC@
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
the treasurer	Z?BBaE,
the truste	M>Jd;AA
the two	IM?aYCH
the unit	DEfN6MU
the usual	PJ_Z;;F
the van	X4E9YRR
the vehicle	DCE?OFc
the very	Y=D=TCV
the wait	YVU8M3E
the wall	WGL>BYM
the water	PNJ@aBH
the way	O9aUICS
the week	f=SN;PA
the whole	RIaRb9%
the windscreen	@cLH@EE
the winter	5JKB=Rc
the work	T7D59Ol
the wrong	5CX[HH[
the yard	d=K><>^
the year	a4XPEBP
the yearly	RNTF?GV
the yellow	YUL;:@X
the ¤	h,9Va00
the ⏎	P/?W,bF
theatre	4_Z?ZVB
theft	9RAV=Bb
their	PBV^8,]
their own	CaFE=FY
theke	gZ7@UC-
them	JcON?FI
them by	8VHa;EP
them for	TSSW=R9
them on	dO[438J
them to	HJGZA<[
then	ThV=A>@
then .	]RMX>7G
then and	^Z7<4OQ
then be	=IPPYKS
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
thierry	KTO@VES
thing	LD[TT4O
thing .	3APVOFa
thing we	UATMYN?
think	:VHN6bP
think of	?O?EEf=
third	TMO[:DK
third instalment	bCLGDIH
thirty	QRQH7QT
thirty days	]OMD:IU
this	CQI:ZdL
this .	;[XQQHH
this account	nIHJ8K@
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
this form	?YDCCA]
this from	FBU9jD0
this has	aZAK;EP
this in	LINYaM?
this invoice	PIMFXJ?
this is	GC?HMOh
this isn't	JCJ5=][
this lease	AdGOJNB
this letter	M?@MOMa
this message	KaIFHEA
this month	]FVVFE/
this month's	[EI6UGI
this must	kJI<FK;
this notice	XH88D?c
this one	ZG^OZ:"
this order	GCM2ZC^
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
thornbury	Q@>UG7a
those	dLEQC/L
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
through and	^<WDHJD
through february	-eF9Hb:
through january	QUZ??WE
through march	@e?K@>N
through the	dLaJ9T7
through to	=iT?FA3
through your	8L.V_VG
through ⏎	>XF9?Q_
throw	49@3I^f
thru	DWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EO
thu	C<M<FXg
thu ⏎	I@TCIEa
thui	%=:Y@8n
thur	96KQRDg
thur jan	>2B;JAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Y
thursday january	A,W^M;^
thursday march	X:;RaR9
tick	aAK9]=?
ticket	A^D<aFH
ticket .	HN<8U=a
ticket :	C9FPiA5
ticket are	XJR?;XR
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
tier	CIMIc<G
tier payant	<F?=fGV
tierarztpraxi	fRG<EH;
tietjen	BRPX;WM
tietjen ⏎	ETSY<Y7
tight	]IaLHJ=
tigli	NCGaRD>
tijd	Ca0AG4b
tijd .	<aJFWHH
tijd een	GgBKHL;
tijd ⏎	?bA@AGR
tijdelijke	8f?G<IM
tijden	]ARG=LS
tijdvak	ZBJX=JO
til	3UK>Q@a
tile	VX?20UX
tiling	QGW>5aQ
till	?P@FSi:
till .	6?OP/aZ
till february	6Y??<aE
till march	MYFCZT4
till the	[QIT6S=
tilleul	@E;0CPp
tilleul ⏎	OO8407l
timbro	N;IGbLD
time	NLDGP:b
time !	ZHI[7EL
time .	FCS=PPa
time :	K2G><Fk
time ;	N:aJYMC
time ?	Y[WGBD6
time before	<SDDYB^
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
tip :	TEVGVL?
tipo	=dA91@a
tipo %	=@LB=Hf
tipp	cHVN;OL
tipp :	cHVN;OL
tips	7HVgFGO
tire	=AYaCV;
tischlerei	Q=FJFWT
tischlerei lena	NIK;>F^
title	Z7?M?2g
titolare	9lJG@H5
titolo	RPRPWE4
titre	L_AIV@@
titre :	I_LJUI?
titre de	LhCP?G/
titulaire	Eq9J4=8
titulaire :	FdBR@K?
titular	>cSFGAM
titular :	NaMO5EM
tl	j:A50:7
to	KQC_>NY
to %	;:HD?cW
to :	DgLRH@G
to a	XUWV1O:
to add	V7JB6]V
to agree	kQI?DL:
to all	=QJC>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAAac
to any	PdJF6DL
to appear	T?C@OXO
to apply	TV8NO:L
to april	<"S-SLn
to ask	FWVY9?H
to attend	<AICHDi
to august	DODG<Id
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
to come	OU/SN=T
to confirm	8YU7I?]
to continue	:Z^A7Z4
to court	XBIU;HW
to customer	^@YEDJJ
to date	O8KA^DR
to days	]S_=:EG
to dec	aW=<HM=
to december	BP>ROUR
to do	3+KQsFS
to drive	MbA;3UJ
to end	N@cB8TQ
to every	R1@N=]a
to everyone	8_TCU@B
to expire	EV>LEKW
to extend	Ci?HEF7
to feb	5GVRCbL
to february	"aHOWYG
to fill	;5e[XI=
to find	WJDGL_9
to finish	JH;Ed?B
to follow	Z=Ge5;:
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV./DMa
to give	bGdI.P1
to go	YJ""BXh
to hand	XMS;_K6
to have	kaHFAI*
to hear	;VDBXHa
to hold	xB=E/-:
to inform	=XGNDYT
to it	jHS:2CM
to its	@mT<9C0
to jan	AZ=>YYB
to january	5_4S/UZ
to july	^<RUM>F
to june	OU?LEAX
to keep	V~E:;A"
to know	D1aB@Ea
to late	kLND>IA
to leave	4So5X;)
to let	aP?IRIN
to lift	86cEaH?
to lose	=aC@]C8
to make	hT?6B:B
to mar	WU=IN?N
to march	6KT>>aY
to may	R=@QOUW
to me	q5T9N:.
to member	:6EVBIg
to midnight	ZT@G?Y;
to month	<XR=:@W
to move	A6cHULV
to mr	iF@1AAX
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
to put	L][QI:@
to r	b=ZB>IE
to reach	mE3W"KK
to receive	@H@l7Z*
to remain	Mj6E@JF
to renew	SIg9?<D
to reply	J:GG>Lj
to return	dFT5SK=
to say	*ZcRWG2
to school	ZHJHH?Y
to see	^h0EL+@
to sell	>bIW@a,
to send	<;SaaZ)
to september	VFB^:PC
to show	8WZi5F5
to sign	AS[[5<K
to somebody	TH^AC?I
to someone	^=AKWFL
to st	]XC?@@M
to start	e?ND<9W
to stay	RpCJ@8"
to stop	1Bq6a=;
to take	aDLLN_2
to tell	QaRVH<D
to tenant	I5Nd6IT
to that	PNB_GL6
to the	d:MTKCK
to this	HGGR[>W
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
to ¤	Y>QLQPE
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
toe	ORMBUZ:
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
tomador	K[[K@K?
tomador :	O[TK@K@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUL
tommaso	?T9@YE[
ton	?<LVcNF
ton compte	C8EaZ:7
tonight	P_DSO=6
tonn	CSF[U<F
too .	OL@PH_@
too little	7JOj>N?
too much	g3A9<ZY
took	>aBDS0a
took out	EbJIHJA
tool	2BBQXN_
top	aBC.?Uc
top of	W9N[8HS
top up	cXE,I/P
tope	aHZD7KM
torch	PCDCG>c
torna	/aKY>AJ
torneo di	J=CHTG]
torre	MbOA<C@
tort	kJE7CI@
tot	8_U9PCW
tot .	SDY4U=L
tot april	MYG5WBH
tot december	=I?EfIE
tot eind	=<_LHLQ
tot en	OfVG>M5
tot februari	=?iR&aK
tot januari	V;H*U&^
tot juni	F6gWBK?
tot maart	96R<JWi
tot mei	>VIF[KM
tot u	Z>]JBM@
tot uur	EQCI0;h
tot zes	dXIJ9MG
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJN*/Q
totaal	V2<7bR4
totaal ¤	S7;%^W?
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
total eur	K?JNYBM
total for	]MNHPI@
total ht	Y>MEEXN
total payable	W]LP@M?
total rs	Z7K9FC_
total tax	EGM>?Jd
total to	THMI*Ga
total ttc	K5E6XaG
total ¤	h;B6NUD
total à	cIIJMNI
total ⏎	[%E6e3@
totale	Q.6=gX>
totale euro	W?D?QRA
totale iva	VQFF6_?
totale ¤	R9?+aV)
totale ⏎	K:DFaS1
touch	F@aWT?Q
toujour	kKBKKB0
toujour pas	iCCC>JD
tour	eJQOEE2
tour ⏎	eEKKCN0
tournoi	V7?FXFY
tous	CIUQ@WW
tous les	:CYWN[M
tout	>[EGZXJ
tout est	;SCIjIC
tout moment	DAPQ^V>
tout seul	Pi@BGBD
toute	U[C9:i%
tow	gXB;62H
toward	[B;QSa)
toward the	h9APH7.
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
traiga	Pc5P8BG
trail	QME8YY@
trailer	^WEBB;V
train	5d;NLAW
train .	=8]S^M@
train on	@;FUa<O
train ⏎	KX=:FTP
trainer :	FaJEGFH
trainieren	X4BGiH3
traitement	OHKOYF<
tram	WCW>?>^
tramite	QEIX9J[
tran	aN><;AV
transaction	O4G7CFg
transcurrido	gCLI;NA
transcurrido el	eFGJ>NE
transfer	C;8hD^E
transfer .	eGN?=EW
transfer :	LMO9NI]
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
translator	eGM7?JP
transmi	cNNLBNK
transport	SYJ+P3R
transport office	M>JLZKY
transport ⏎	CZYH:IR
transporte	Fc?W@CM
tranter	C=WRQ]7
tras	>gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IYSM>HQ
trascorso	gD?LBND
traslochi	Da>C?GQ
trasporto	I7?GWYT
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
tre anni	B<OKXWS
tre mesi	UK]PFE1
tre settimane	A]PW8FO
treasurer	h<:Ib.)
treasurer ⏎	QKM>^K<
treasury	WGNT;LS
treat	OX:0>_H
treat as	aGLDKIC
treatment	EXU/HPV
tree	O.AKB[d
tremblay	NRW>UE=
tremblay ⏎	[WBDUJ<
trenta	aHSNDOH
trenta giorni	aHSNDOH
trente	T?UFHTS
trente jour	Y@QFHJV
treppenhau	E>DVXSL
tres mese	?SLUSWJ
tres semana	X[OCBH9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	WLBUP<H
treviño	SEN]@OD
trial	BTd.%VI
tribunal	M7Q_RBB
tributaria	PGFbOJ9
tributario	eBJCDKH
tributi	d>GR?H;
tributi ⏎	h>HS+H<
tried	nMGQ<>E
tried to	kYC@:@M
trim	g@F87;P
trimestral	8]XDBJ;
trimestrale	TR]K>OD
trimestre	UDO:[BG
trimestre .	eDUFBH>
trimestre :	hJHA<KA
trimestre ¤	TCB;]K8
trimestre ⏎	L:;5XDY
trip	Wi684%^
trip to	fUF;?G:
trip ⏎	XJD>8>a
trocken	:CMaBDI
troi	S@aXI9J
troi ans	VXLY;K?
troi fois	d:KVCA*
troi jour	BX@aONF
troi mois	FAoCUG.
troi rivièr	JCP:LBa
troi semain	U=VGYT8
troi séanc	L@DC8Ge
troi vallé	WXIB9HP
troi versement	aBCMDB'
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
try	TI7A;n,
try again	_5DOO:O
try the	V5<DAf<
trámite	F;JNJCa
trámite .	;DQQPDY
trägt	T9@?HFg
trésor	jAHB>KD
trésor public	jAHB>KD
trésorier	G:X@_FH
trésorière	JEHDdJ=
tsh	L;E>IDc
tsv	FI0Wa?R
tsv grün	TZ=KSLA
ttc	N7G>]YF
ttc ¤	N5C;R]P
ttc ⏎	;8HKkMJ
tu	DeZ:EAE
tu peux	nC@D@F=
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
tuesday february	=:ReHAN
tuesday from	];C9;.^
tuesday january	E3Z42<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMPII=
tuition ¤	]ENV:I=
tuition ⏎	V?J/_E9
tulsa	8GLC[D_
tun	54V^P@W
tun .	1FAaZFT
tunde	Y?GSUE<
tuned	P=K=aB;
tuner	dBJAIJ?
tuner ⏎	bBKAJK@
tuning	xAK=5?;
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
tus	IV?VMaL
tussen	9@NKPXX
tussen en	2>NRR;^
tutor	>4KX?Dj
tutte	C9C>7Hl
tutti	I@U3BY[
tutti i	<<MDF]V
tutto	HXF1FcG
tv	KDK.QaS
tv .	E<MLdKE
tv licence	HG:DSaM
tv ⏎	;KSES<a
tva	a-O:6MW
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
twint	M:AOa::
two	Gh>BPMJ
two .	U9HQ@WW
two days	Q'HNMZ[
two flue	N8I6b?8
two halv	]HV9ICI
two hour	=QP?A?a
two minut	YcGGCA2
two month	D;hC_R"
two night	M9AXJ5a
two of	TL^LGI<
two part	L<I^TE>
two payment	MTHNYB<
two week	I>=LaB]
two wheeler	Q_K@RE8
two year	3x6.1QE
tx	Ue9S4DU
tx ⏎	Ia=O:La
txt	R]V:9Z;
tyne	KOJ_<IP
type	4~:='I6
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
u .	N,ZOW6P
u a	IRE_;HC
u aan	aMHH2LZ
u b	aFSGFK>
u bent	]DE2I]L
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
u kunt	NWO7I>S
u mag	@FHKbNX
u met	DaINXO>
u moet	fRB1U?1
u niet	N6e<PAS
u nog	CE]XWK:
u ons	@R[EACL
u ontvangt	3:PqFF=
u op	YKL98XW
u s	^<I52Lf
u te	X<C?YE;
u terug	:?C^[FB
u tot	aTGHRK>
u voor	HSM?_C9
u vroeg	D7V<aGN
u vóór	ANYCPZ?
u weggooien	>@IIfKB
u wel	@V@CfLA
u zelf	cb@B1E;
u zich	PbIKBM?
u ¤	o3;6'N^
u ⏎	[?AV>;W
ue	=bFEFEF
uf	e8fC7G>
uffici	<>UHEF_
ufficio	PPTV@;N
ufficio crediti	QM@EKN]
ufficio permessi	@WEKBMY
ufficio tributi	c@ILDI>
ugo	TUH<9FW
uguale	@CfNHMA
uhr	<IID/Ay
uhr .	O3RLR?^
uhr fr	LPTNWM@
uhr im	gWBA6?D
uhr in	V9N>A=a
uhr ⏎	8N4R;Gf
uit	N=[T,OY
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
um	UC^9E=U
um :	UJ;6LF[
um ausgleich	uCH@6I7
um die	BURJYK8
um ein	V>QJEKX
um eine	F[e?@F6
um monate	H6hINI5
um uhr	UONE@;W
um überweisung	iKL=AKC
umlage	_:@P=D?
umlage aufzug	X;CT@FC
un	:NaUDTM
un %	NIYX;X7
un abbraccio	F2V9NA^
un abrazo	9TP:N8b
un altro	6SeFMD3
un an	:0g<_OP
un anno	OQ^>PR%
un año	MIkQDN"
un bonifico	bD>@;KW
un caro	KWL[BG<
un chèque	OBE^KI?
un cordial	DHUT[L:
un cordiale	>NWJAMX
un coup	;SXaAG>
un courriel	TFaMIM@
un délai	LFWJ;L^
un mes	S<ZBDFW
un mese	Ie<CDFW
un mois	N2RNI[U
un mot	@J_JGF=
un máximo	B@TYCJZ
un nouveau	Ci=FVJC
un nuovo	E]RJCM?
un po	SBaLJMA
un préavi	N:hLIM?
un rappel	DA?ZTKW
un saldo	^YBT2K6
un saludo	QW:LaEF
un solde	SJF_1LR
un virement	UEFY=@C
una	KYZF=a9
una antelación	HFfOEOL
una settimana	T7[EOFM
una telefonata	<TWD>HS
una vez	]7;Q?Ja
unabhängig	cDDUBN?
unas seis	SXILUM?
unbefristet	L:IJWMb
unbestimmte	M9_KWKC
unbestimmte zeit	M9_KWKC
unchang	=BQaCFV
uncle	7KC]FST
und	KiBK9QL
und .	MHC=T[J
und am	>PXTWAE
und androhung	aLBMFOM
und das	_VI?;KR
und den	PBEH^M@
und der	]NZBSI4
und die	L?a8]FH
und endet	Fa@IIXG
und frau	S?TLCOW
und geht	@PaKHLE
und ist	PFfCNGF
und mieter	NJ@HHNa
und müssen	?eVEFA2
und sie	<S]EJ];
und uhr	1NPa:BP
und verlängert	R_JI<GI
und wird	GBQ8cBP
und zwar	gKR7QA+
und ¤	eFDGJF=
und ⏎	V:D?>Ee
under clause	WRIT>I?
under s	NRJ@VAU
under section	V@VGBK[
under the	SL5Ma4E
under your	F>Sa?IH
understand	d;APN@Q
une	GaNH8NS
une année	UMaF=H=
une durée	@ZOGAKR
une erreur	JGSTWG=
une fois	d6X=JHL
une majoration	dLLH@NJ
unhappy	^6KYMKH
unica	Y];6EEK
unico	6S:U8?d
unidad	ENF=Fg;
uniform	M5=3?Y_
union	HYD=DUZ
union ⏎	PHQ/MW]
unione	AaTGAH@
unique	BFQA?If
unit	aZS3OH9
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
uno	bd?@1FE
unos	@?_FHIW
unpaid	s3H(<^/
unpaid .	n;CAECE
unpaid after	aFGK@HG
unpaid for	FAeOIOF
unpaid on	dFMJ@JD
unregister	UXIGSK@
uns	I<_@NFa
uns .	TZYTAK;
uns auf	8OT=WWR
uns bekannten	aONMCON
uns bis	J<i50_F
uns bitte	VDS[6IO
uns das	JYTUQL2
uns den	JS@X9FS
uns eingegangen	E=IAhL9
uns im	AWRWQM>
uns nicht	_IZC0IO
unser	VPC+RWS
unser konto	nFI;;JE
unsere	?<WEdSJ
unsere mahnung	=HDCiLE
unserem	eY4<IDI
unserem konto	nH=C<KI
unseren	aEU01E_
unserer	>O;BJ>h
unsubscribe	A?HCAh8
unten	nR7:EHE
unter	D;cOLFX
unter angabe	PKIH<N[
unter einhaltung	DEfLLO?
unterlagen	>>GC]Ma
unterricht	VKW>IBJ
unterschreiben	:WTH=FY
unterschrieben	<<OIULb
unterschrift	_G[H?JM
unterschrift gültig	R@XJNMV
untersuchung	ab<;4IF
untersuchung ⏎	^d@B6J3
unterweg	G9a^BBQ
until	-iV%IaQ
until .	Pl5EH8<
until :	0aB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	SOKLR@O
until feb	I^3XGFE
until february	7jT2(bD
until it	QCU<XLZ
until jan	d@EYWD5
until january	BZJ"YPL
until june	:Dg3.[]
until mar	M?LLGJe
until march	6dZ%:UP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZTS
until then	M::J]?a
until we've	kDG=;Q<
until you	ER_VA?E
until ⏎	8[3KUf7
unus	6i=a0;1
unverändert	Q;LHGD]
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
up front	[MDRE^%
up in	JMOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f:A@;QN
up your	SMSS4<a
up ¤	[;M<]G2
up ⏎	bJVA%G[
updat	2IRJWCa
update	MCAY"a_
update your	a98:/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH6=Sa
upon	Y@I-*Zg
upper	T?R8O>^
upright	CPD6[=Y
ups	XQIRPP5
upto	aHX5HU<
ur	cJ>>2<Y
urbana	=DXAeM@
urbano	8bM^8C@
uren	.QIa_DD
urgencia	HNE@cH;
urlaub	U;O]AB:
ursina	RNVE5JY
us .	K^8YXS3
us :	f<K<=Lc
us ?	?SdJFH9
us a	B]aH*5Y
us about	ZL<BT?X
us and	:>]VWYM
us anyth	67B9QLk
us at	I<dCYHM
us before	aUO;/KN
us by	c2r360X
us days	Q;YMaMC
us for	UlQJ9/B
us have	uS=L+<)
us if	:b8Y8RK
us in	-TaGUB^
us know	1FaULHa
us no	J1]>BIb
us noth	<SGFZaB
us on	@XQZW?F
us or	X[BYFJ<
us otherwise	@NeGDKB
us since	XHaF@@;
us six	L?^ONMF
us so	J[H5[CO
us that	[.EDfAI
us the	cE87HVL
us to	L];DR=T
us two	J9aGYMS
us until	MZYD=DC
us with	gEKGAHA
us within	V;ZVRJ?
us you	438ZZMe
us your	N8DE:Xe
us ¤	i8PHBB5
us ⏎	-<LV:ac
usa	5iR=<BL
usage	h[G?<IF
uscita	[;O?a@8
usd	BIE3Ol.
use	K]U,0Aa
use .	9NZ<UHZ
use by	5IESYXN
use it	0j6-0D^
use the	k(X3:7b
use them	<jEAC>6
use your	^:aG=I?
use ⏎	ZSH<;@O
used	=pHSI*B
used .	;aNc<F@
used up	X[?5P;J
used ⏎	C^ICUB>
user	G1B9_Y8
using	GCG8[5c
using it	TC=C@Da
using the	E][MCJ?
uso	O]K=QFA
ust	Y:Y3RV1
ust %	HGKDaDB
ust .	PEWF9aB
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
utile	gAAD5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	;TF?5Ge
utrecht ⏎	?_IH@MZ
uur	BA?A.G}
uur .	KMOIG?[
uur in	>BTDE]N
uur ¤	]EBS8XB
uur ⏎	=:D@LGp
uw	;KRZUGM
uw aanvraag	YG?P7?c
uw abonnement	MLUIXL;
uw administratie	7WJHeH>
uw auto	MV?K9Ka
uw bank	99LaeD<
uw betal	6WB7lB8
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
vale	;NAFi^:
vale fino	NaPH?@<
vale per	<RYLVKF
vale por	?78a4VS
vale un	Q:LF^K?
valencia	@GDWaNF
valeur	EMZH2=a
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
validité	@kDD=F<
validité :	HdHIEJA
valido	EfL@CSF
valido dal	HaJLII?
valido fino	=hPC>V/
valle	PaZJLA=
valle del	QUTGRI?
valley	XGIN8RX
vallon	TVL=XGB
vallon ⏎	OJH?]JN
vallé	PYHU8HO
vallé ⏎	QVIU8IQ
vallée	DDH;aIT
valmont	AEHb@?S
valor	Y?OMT4?
valor de	:?L9aI[
valor ¤	O=D6_D8
valore	D<F?QHc
valt	@RQ5S<Z
valt op	9]NA=Ha
valu	E@Oa?RJ
valuation	I5FOMN]
value	;S=T"[c
value ¤	aK</27_
valuta	;&4f[6J
valuta ⏎	5;D^c@3
valve ⏎	aHMKNKF
vamo	9DNEcHI
van	IRAMaDH
van .	=0K8dQU
van :	HRV=^H8
van dalen	DQGSR];
van de	X+^9K:Z
van december	OJPZa<+
van der	PYTI@a0
van deze	d@=HTLN
van drie	LM_MIM?
van een	E9kD;[:
van euro	_RUH6K5
van februari	G9QPOBa
van het	IdN8TEC
van jaar	C=bMFMU
van januari	A6Z>]QT
van je	N=S([8a
van mei	UH?HTNY
van november	a8M>XI=
van ons	CZ6^I;W
van tevoren	<PeD?FJ
van tot	NO8V24a
van twee	R@bNINF
van u	]CGJVW,
van uw	KYJ"i=1
van wyk	XBGTaJ5
van ⏎	7V8k,9G
vanaf	+FRL(Yk
vanaf april	L;@G?Kj
vanaf de	WCKL?NY
vanaf februari	DHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	4YGLAT[
vanaf uur	DBDF?@e
vanaf zaterdag	?VXLJMC
vandaag	TJJH@NY
vandamme	POPBWE>
vane	?VVDCDW
vanish	=mD<;96
vanno	FUVSWL9
vanwege	J<Z]:JQ
vanzelf	<q:4UJC
vanzelf .	U^6=HUT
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
vast tot	PZOJIK=
vaste	=[PS4WL
vat	s<I<HP<
vat %	X?Q<[B+
vat .	FIKN[X@
vat at	NSPK;H]
vat return	IDL6OI_
vat ¤	mFIGEG5
vat ⏎	mASS.Q(
vault	9_VYHL@
vaut	eX@B@X@
ve	1VaTJEJ
vecchia	R[>J>UH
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
vehicle	Dw9EK;<
vehicle :	H]R8F?U
vehicle is	GeF8=>G
vehicle licence	ChMOHOA
vehicle was	gHNHGEA
vehicle ⏎	<KLRZJ]
vehículo	QbDKQ@6
veicolo	NVGQ<HT
veille	_FZGDF?
veinte	aKXCAL>
veit	^[T=;GC
veit am	WVVC@JM
vemo	9XGTOJX
ven	?GF@U<g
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
vencimiento :	cNX3CAA
vencimiento del	>8Q>6Bh
vencimiento el	@UQHYMB
vencimiento ¤	k;AG:J@
vencimiento ⏎	Ia>3a;>
vencía	8BJ=iJ?
vendeur	9CEfSD9
vendita	MMF67Xa
vendredi	QE[FN<Q
vendredi février	J?aHXJE
vendredi janvier	O8NLK?_
venerdì	TGNBI9W
venerdì .	>YaKYL?
venerdì gennaio	VGCFG;Y
venez	69WWBAb
vengono	<8f?aK7
venir	NGW@2Ca
vent	MYOa1I?
venta	I_RR8KI
ventanilla	bLG6OF:
vente	YCBW,UQ
verandert	6aT^>H:
verano	7JUCaTV
verbal	Al>6?=;
verbal ⏎	If=;ED:
verbale	T%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	HXWCSK>
verbrauch	b=>a6F3
verbraucht	AWDZYJ=
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	/^Y=>Oa
verde .	@_OKNF?
verde ⏎	=Z]DOI=
verder	FO]?[A,
vereffenen	XFGY8H<
verein	OFaEVL4
vereinbart	d=9?]D2
vereinsheim	[5?^M80
vereinskonto	mE9J>M@
verenig	Xa9J7ES
verfahren	I=O<bD7
verfallen	YdDC;D6
verfällt	0i?P6P7
verfällt am	8fLM9<7
verfügung	UAQUC[=
vergader	TENG?L[
vergeben	Zj2KGM>
vergessen	a^FFPA4
vergo	BRQU[G@
vergoedt	fGK@?KG
vergunn	8cQ?VC4
verhoeven	VYDY8C=
verhuur	RTC;U?K
verhuurder	4gDAPG9
verification	EBI?DMg
verkauf	AG@[<d6
verkoop	H?MHGWX
verleng	6__?(B3
verlengd	OHQ9V@T
verlengd .	MGW:Z>C
verlengd met	P@YN>NV
verlengd tenzij	K3DGSJb
verlengen	'iX7/<?
verlengen .	?TPHEFU
verliert	TeCHAL8
verliert am	GfEIFL9
verloopt	1vH=6>+
verloopt op	AaQIEI4
verloren	HXHJ<K]
verlust	=jHFFC5
verlängern	'Vd>0<D
verlängert	E>VADAb
verlängert .	T:C=UDa
verlängert sich	EK^F2ET
verlängerung	0mS<I<"
verlängerung um	JIaLCLC
vermeld	s>;5AF4
vermeld van	nEG=9IC
vermieter	AMR^9DR
vero	MUBKVX?
verplicht	S=EIAa:
verr	J;AP]C?
verrechnen	KZMa?C;
verrechnen wir	KaOVFC>
verrechnet	GVMJVH:
verrà	ZN8MYBA
vers	NJ8W@<c
vers le	<7BZN?e
versa	ZCBF<J]
versamento	a>M"a>G
versammlung	a>FI;B[
versammlung vom	]BBJ<BX
versand	C]C:ZW<
versare	f;>ET@/
versare entro	gGG:FHA
versare ¤	cKLH<JH
versata	Va:?NE6
versati	NTA;QDT
versato	PI=Ga;B
versato il	GaJ?VIB
versato ⏎	HEIQ^I?
verschuldigd	fEMDKK6
versement	Y/3gQ/9
versement .	JT>c:I:
versement :	>EIeIKH
versement de	b=?<6A]
versement ¤	h>AL"@M
versement ⏎	bBCNCA'
verser	~:1#59%
verser cette	fDKG@MJ
versi	k<8:H?9
versichert	;h:?4AR
versichert .	?a=B7EW
versicherte	BaCPSD<
versicherung	aDJ9O=X
versicherung ag	NXFT6IX
versicherungsbeginn	ITTKTM>
versicherungsnummer	U>DY9CS
versicherungsschein	DaFXLE2
versicherungsschutz	Ub;IJI:
versicherungsschutz mehr	Wb?LBLA
versicherungsteuer	BGCHeNF
versicherungsverein	WPRINL<
version	:MO>]8T
verslag	M8B?=>h
verso	Y<[<FKY
verstraete	bDUL:NI
verstuurd	VRI^:I=
versé	58BpV5N
versé le	1NKnFC-
versé sur	?]?[?KD
versé ¤	BBFTC>b
versé ⏎	=FKaaH>
versée	>G?k6P7
verte	LZCZMH7
vertrag	HTS8I@Y
vertrag :	FaBHYK9
vertrag auf	W@aODOH
vertrag bis	:ZIJ@FT
vertrag endet	Ud1HLJ.
vertrag hat	QD=JIMa
vertrag verlängert	8BXI<Ia
vertrag zum	LPaENJ=
vertrag ⏎	J>W=YFS
vertragsbeginn	=b@:DFZ
vertragsbeginn ⏎	?ObLUK@
vertragsende	/XaMM;"
vertragsende :	8a<QTB-
vertragsende ⏎	?LcE;A4
vertragskonto	9[;IdFB
vertragskonto ⏎	8a@JaGF
verträge	^S:KHHG
vervaldag	a=^3N75
vervaldag :	Z?K<TIA
vervaldag ⏎	>BaKdKJ
vervaldatum	YQ6(S3D
vervaldatum :	c4@@GED
vervaldatum ⏎	K[D7VA9
vervallen	7O<]jC6
vervallen op	Z9Ba;K>
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9(
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	TBWZD<D
verwacht	T5La-:]
verwachten	j<U;/CG
verwachten wij	kEI>5E:
verwaltung	aFIF>GU
verwarnung	LCG?ZHO
verwarnung mit	nEGB<J0
verwarnungsgeld	K7A5b>F
verwarnungsgeld :	THJG>MV
verwarnungsgeld ⏎	lGJE?L6
verwendungszweck	gI;LGNI
verwerkt	;Z>YKLX
verwerkt .	D?BYPMY
very good	>cJ@[BC
very sorry	=dATOGF
verzeker	TXVL2AJ
verzekeraar	XUU@JJA
verzekerd	P_R>LD/
verzekerd .	LaMKAK@
verzekerde	=ZYFVJD
verzekerden	MaCG?KF
verzekeringen	Q[a;?D,
verzekeringen ⏎	?^TELIF
verzekeringnemer	@UaLFLJ
verzend	KEC?cJ?
verzichten	W=dIGM>
verzoek	O6A7dAA
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUC;T
verzonden ⏎	aEBJ2A[
verzugszinsen	fKGI?MH
vessel	E^B@XCG
vessel :	?aIEdG9
vet	]KK?2<V
veterinario	^?QDPHB
veterinary	OPN0kA%
veterinary clinic	DDXEcK<
vets	S+R-V7^
vets ⏎	V9H5Q>Y
veut	WBZMEN@
veux	?aMMWKF
vez	aAYL7BV
vi	L0IMb0L
via	PGFQX@M
via de	aB:VJSL
via dei	NTJVS?C
via del	=cJKDK?
via domiciliër	.CZEhLC
via mijn	c7NA.9Q
via roma	@?F^C<a
viaggio	VU=_4C8
viaje	JdA1,aB
vic	ZZJFFF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@UFEMD_
vidange	d>GDDHP
video	B8R;?]Y
vie	:LHDBY_
vie .	@PNJFWX
vieja	9DQSVPV
viejo	FaYI9J=
viele	;Z[A=CP
viele grüße	?PYDCIU
vielen	BE7E[Ka
vielen dank	EI9HaLZ
viene	BMf;ZE/
vieni	Z=IIUW;
vient	ACaGXJ@
vier weken	NSVRPF:
vier wochen	J6]=ONV
vieren	<RNEA[P
viern	]BV;E@Q
viern de	^MR?GDF
vieux	]NYNF@;
view	I4C8W[X
view ⏎	_FLU;LL
vigencia	TeX9692
vigencia :	ObLD6E8
vigencia actual	FEaNHME
vigencia hasta	?aSJGD<
vigente	_IcB/A0
vigente hasta	MVaI?E:
vignette	@cTBKG8
vigor	DNH?aEH
vigor hasta	OY<E]K@
vigore	92Y@TBb
vijf jaar	E<S_XLJ
villa	QWB7VBO
village	QHD5+Cg
village hall	QQOD:>Y
ville	Gd:9MAP
ville de	H_@9NAQ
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
virement .	YEISNE9
virement avant	TIJY=>D
virement du	9LMh=MD
virer	y<A0,A3
virtual	_>[IBKC
viré	2EEq1C;
viré sur	AKIg6MD
visa	EEJEn2D
visa ending	E:a?OE]
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ua:8^<*
visible	@aIPBII
visit	MdL9SAC
visit is	@J_MCCU
visit of	M?ISWBP
visit on	C<KCfY1
visit ¤	[KOHRJ@
visit ⏎	WeMR.1:
visita	RTH,:QZ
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
vol	T5Z?R]7
voldaan	"]A"~*H
voldaan .	FBJ>[EW
voldaan ⏎	1cI=]AA
voldoen	t07'DO*
voldoen .	LLLF@]J
voldoen ¤	iKIA<FK
volgen	aaEF;J6
volgende	^&^HBRN
volgende termijn	n=:73><
volgt	gQ=M:KN
volgt een	iGHFANA
volksbank	LA[U6>R
volkskasse	:c@W;DQ
volle	[aQECH?
volledige	DHSFaMD
voller	CXS?FJW
vollständig	9K>HWFa
volta	c9UP4HS
volte	?SCcFBP
voluntad	H?]OZPK
voluntario	h=@AJH<
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	BBAHaQX
vom .	E==PX^T
vom bis	=YB.H]O
vom ist	KDNZXI<
vom lohn	I]CQDG@
vom ¤	ZKDBQF@
vom ⏎	V(6HZ+]
von	J4=JhUV
von .	?QM:@Ab
von allein	Jf?LHL=
von bis	J2PRFQc
von der	b5Z2QAW
von drei	XC_LFM:
von einem	R:UKLLU
von eur	R03U#aR
von euro	I02>[bL
von ihnen	hNT2O3%
von ihrem	C@Q)r@-
von ihrer	G>QT]G<
von sech	9=iEKHN
von selbst	5^0<O^T
von uns	M:2PREh
von vier	D<_MTIT
von zwei	S;WIQMN
von ¤	R8DhSM"
von ⏎	PKEP:Ea
voor	CEU-ZR[
voor .	Q:a[-6L
voor :	/LRBmBH
voor de	AZC8[<[
voor drie	QaKGDK=
voor een	5eRAUR;
voor euro	LYSL@L;
voor februari	fWHHBK<
voor het	S5jIH<E
voor januari	d0M)R5N
voor je	INV=V=O
voor maart	[@LXEFK
voor te	?<VZXNC
voor twee	?f>GAGI
voor u	CD]@a>O
voor uw	6V1L[7c
voor ¤	)8_2Hr"
voor ⏎	JUB:^?=
voordeel	S>K_6G8
voorhand	?PbLFL=
voorjaar	I@NI;Za
voorlopige	MHO_>KB
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	a?HY?E<
voorstel	;c9;VYH
voortgezet	N9iMCLC
voortgezet .	B=gNJME
vooruit	;]FK9M_
vor .	SQ<<NBX
vor dem	VCNOK@N
vor der	9A[XM]8
vor ende	U?VLTNA
vorau	]CaB=F?
vorau .	GLaMMNH
voraussichtlich	2EOi??V
vorauszahlung	QKH]@K?
vorauszahlungen	n6=JE7,
vorauszahlungen zur	fDJ8>FA
vorauszahlungen ¤	R>AWWB2
vorauszahlungen ⏎	nGL56AH
vorbei	Be<SKDR
vorbei .	;e@[DH<
vorgang	D?MDMLa
vorgeworfen	[FHB9JR
vorgeworfen am	[FHB9JR
vorhanden	Ia@E;DN
vorher	?CRLLGa
vorher .	5HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	9VVJIIS
vorig	Q9QU7Fa
vorig jaar	W?MXAKK
vorige	jLDA?AH
vorliegen	<1YU9WU
vorliegen .	A4QV<XW
vorliegt	D9gCLKI
vormittag	9XUEEFU
vorn	ADZFaIG
vorname	MdMNNK@
vorschreibung	VHUAQI@
vorst	<<YEEFc
vorstand	[.G9N:X
vos	HMHM?Jb
vos droit	RFJN=a;
vos garanti	SRLDWH=
vos soin	YVKZ6KB
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	DGL_Q<L
votiva	OOWITH@
votiva ⏎	@VSKXME
votre	9BK[aMO
votre abonnement	KbX5>:?
votre adhésion	@?cLXM?
votre assurance	T<a;WFK
votre assureur	PQMITG@
votre badge	GbGLCM=
votre banque	hEGL@J>
votre box	MLaE=DS
votre carte	1OMaD&Z
votre charge	XR8B]D-
votre chèque	a<BOY>.
votre coli	F;=S;aR
votre compte	"CC]o;N
votre contrat	fCJ2H8U
votre cotisation	ZLUASE7
votre demande	WS6:^GC
votre espace	WIa>NH;
votre facture	a>>QQEC
votre faveur	"BFtEG<
votre forfait	78aJ7:Z
votre lettre	<1h@_E4
votre mutuelle	Y>IRPK=
votre nom	Q?VEAIZ
votre paiement	_HF;SKA
votre part	=8YPTSZ
votre police	ND]LUN@
votre prime	AHHeC?@
votre quote	[A<a8A8
votre rue	@FQJIZY
votre règlement	]VI>MJD
votre titre	PSET?KQ
votre virement	WZG>NH:
votre échéancier	?CKBcIE
voucher	=w;QAI"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BId?9@Q
vouloir	mFBG7LB
vous	GMKc=MQ
vous .	T5TAUER
vous a	WSQ6QH7
vous acquitter	cKJJCMJ
vous attend	9T4a=SI
vous au	T]NH?I:
vous avez	N?OS_@G
vous aviez	<=GZaH6
vous convient	?BJFCaN
vous devez	iCQ9<H@
vous disposez	aJSE=MJ
vous déménagez	J:bG[L=
vous en	UcH:CFE
vous est	2AKbT<a
vous et	V<:ULHY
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
vous remercion	iCMBDB?
vous restez	JgBD8HJ
vous sera	47=rXV4
vous seront	;<=i4HW
vous trouverez	eTX;<G@
vous y	AM_MWL7
vous êtes	+WI5adW
vous ⏎	6DT9WQ_
voyage	>S<IEJ^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a>K=K?
vragen	c@OX18J
vragen ?	;?@aPDJ
vragen u	gGK;;D@
vreni	TRL];I=
vriendelijke	C@ZMN[O
vriendelijke groet	F;X@LaV
vriendelijke groeten	BOWXTM8
vrienden	@6f@_A:
vrij	,;B956w
vrijdag	^GQLI7M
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
vu	PJNT2@^
vue	DWB>;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	L7RB3_[
vuole	JNhAH>+
vve	e;?GM@P
vystavení	q=@8%@7
vzw	PORc1C4
válida	;WFCXZ9
válida hasta	EaNFGS<
válido	LMVH>KR
válido hasta	=b_DCO-
véhicule	[J?<XQJ
vélo	IC=D;aW
vétérinaire	MVUCTG9
vétérinaire des	AYRE[I;
vía	]ERH;KU
vóór	]SPK,FQ
vóór .	l;OL7B8
vóór :	aDU@HB@
vóór de	a?WE;K?
vóór december	2c[8Y4E
vóór februari	H"NV2Xf
vóór januari	^:NO<VK
vóór maart	ZTOR>JC
vóór of	cP@S8H:
vôtre	HQOD=H_
vœux	X@WBKHJ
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
wagen	N6HXMSQ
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
want a	FM=HH>e
want his	cCLGEHH
want it	]D]<S>;
want the	[aJ7.QF
want to	5O_;_V<
war	CK5@j4a
war am	K;FXBGa
ward	1L@ZC6c
ward ⏎	<TH;8@f
warden	NaEE;BN
ware	L@@LNUU
warehouse	FF6j"aG
waren	]1CSP?T
warm	K^N.?7Q
warme	aFCW:JV
warn	aVTCMB;
warn ⏎	aWBJFKE
warrant	bWG=DQ5
warranty	<hN8RAA
warranty card	FjHJ<B1
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMGME
wartung	@kX<?F1
wartungsvertrag	BaY?8D<
was	:B:]iEV
was .	b6HCJHV
was approv	GN@h3DE
was cancell	bA?c%GW
was due	70BQtA:
was for	=k@DFC9
was grant	RgIO:A2
was in	[YNDBJ9
was issu	UdG?AAA
was last	JXZKDJ?
was not	^S>H?^3
was on	37YUYI_
was op	C>aKBJW
was paid	b7G(L?a
was park	aJNLIND
was payable	JGN=YLZ
was renew	HF0C?Fi
was return	S?C?aJQ
was taken	?O?:O]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DM?b[
wash	3V<6QJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	W[NS8;F
wasserverband	QKM8[LG
wasserwerk	N>@FKBa
waste	JMM1d=K
waste ⏎	gFKD;IO
wastewater	YIJLSN<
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
wauter	AYWDSH:
way	UCS_O>;
way .	MH_@^7@
way and	>NHh8EG
way ⏎	F7AW<XX
ways	gRK=@DM
we accept	EACUbJ>
we af	HYHYPM@
we agre	pXL5-G6
we also	X>[^LH8
we are	JaPP1DT
we ask	wLO86D*
we call	a7F;7@d
we can	c3YE"XR
we can't	FuHC%3I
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
we get	Z:?A[Z6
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
we look	];=D.?i
we mail	LBEa8HY
we may	MjOL6W"
we miss	X<I;>ZX
we must	g2hF6:'
we need	^=aA"CY
we never	^FDT6=W
we niet	bCIHZH8
we notic	FIHPWX?
we op	/[H9iBI
we owe	3JNl2JP
we paid	eAY07JV
we pay	.7Tp19V
we receiv	T;JGLJa
we receive	YAW73Ga
we said	VPGXJE9
we schrijven	OQUAYH;
we send	<@O]=H^
we shall	]QZMR>%
we should	WHA37V[
we start	FUGaN6I
we still	Q:V<6De
we take	d<T6J?W
we then	:ZSJBLY
we tried	mSA<?@M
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
we'd be	fP?>9X5
we'd hate	OlAA7A7
we'd like	EI;=<Lj
we'd love	MBK^IK;
we'd rather	PSFGDZ?
we'll	01US_Pa
we'll be	:FI=[Bc
we'll cancel	eD9@=EX
we'll carry	[6WG=?W
we'll charge	"DX3w7F
we'll collect	9VM8k@J
we'll do	=OXH]MN
we'll give	DH<<QgG
we'll have	g99S.=Z
we'll hold	?J?Y=>a
we'll keep	a3b1Y<3
we'll pay	,UBm-TK
we'll post	B;G@d?[
we'll put	UZPNDE:
we'll refund	CGIY9La
we'll renew	20p@SDJ
we'll send	D+^]COU
we'll take	5Lg*_GK
we'll try	]9>PN:Q
we'll write	V0QJCLd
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
wednesday	J4XD:Ik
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
week so	O[>Y<BR
week start	R:HI:Ab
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
weer een	X/kE;F/
weer op	KYQSCJ<
weet	bACGPK=
weg	RUOK<7S
weg .	aa7PHF9
weg lindenhof	Y;CT@FA
wegen	9EXOX?X
wegen der	?SaYSF5
weggooien	3;SEpI:
weggooien .	7=OFmJ>
weil	TERPN?O
weil sie	L=XXDKP
weir	NU@YOGO
weiter	5BzC?HB
weiter .	5MdCDDQ
weiter für	?R]JH@D
weiter jahr	Z7[F:FQ
weitere	i6[NSB*
weitere ankündigung	dHILAMK
weitere monate	@PcJBHE
weiterhin	c7d=:D9
weiß	hI;TE<>
weken	B_aRI<=
weken van	?PkLGK5
weken voor	J[THAF:
wel	EQU9]ED
wel .	XW@EQMA
welcome	;NLLXOZ
welcome .	[9[BA;S
welcome to	4[<[6>^
weld	aNG^=E1
weld llc	dQITFI3
well	H7QaGTS
well .	G<CaE;c
well done	@?GhS:F
welli	K:F@R=c
wels	XA@@H<Y
wels ⏎	]CAC4=Z
wenden	NX>K^N@
wendy	<PGYO:S
wenn	eDU?@EN
wenn das	dD=FBMP
wenn der	n;S?:H2
wenn er	S<BGLKc
wenn nicht	G:ZDGZM
wenn sie	TMSN:CT
wenn wir	QZR9VD6
wensen !	>QWLILV
went	5*]9lDW
went out	@2cN]X+
went through	<RH@iF7
went to	51U7a?]
wer	e[P6A?9
wer nicht	WVVH@HC
werd	aJRB:KU
werden	KBIJNHa
werden .	Y@L;HRV
werden am	JWSJ@NR
were	T.:Pg5V
were out	Q6GKTRV
werkdag	VFC]@ND
werkdagen	[@bY4G3
werkdagen .	ZE]JCL@
werken	KHE=MBb
werken .	:aAHWNT
werkgever	7^8GLHa
werknemer	AQBR:C[
werkt	S]/CUa2
werktagen	M@YKEOZ
werte	CX[VTB8
wertstellung	HBDc:AB
weserland	CS@Z:HW
west	LaB;M=T
west ⏎	BWECN@Z
western	S3@P=]U
wet	M@STU@N
weten	7TVLG;V
weten of	C6ZGHI^
weten vóór	>RICAE^
weten ⏎	Y@AJ]LC
wettelijk	HCRbDL>
wettelijke	XJC_9I=
wettelijke rente	iEDGBKE
wexcombe	OV@FUDQ
wharf	UE[9LWA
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
wheeler	Q_K@RE8
when	]C?G2Z[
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
which is	_AQIV=K
which mean	b_F6GAC
which must	aDKFCHO
which the	WXW==F;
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
who	D4YDO_a
who has	Z7aE9AR
who have	Y8_JHID
who haven't	NCYC[H<
who was	?LOYAWU
whoever	HcMDACL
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
widerrufen	aF=JCK[
widerspruch	b;=RMG3
wie	9*[JiTL
wie besprochen	QIRY<JF
wie gewohnt	):QDa>d
wie gewünscht	BN;G_KU
wie immer	F*XVaB+
wiebe	cPGC8BM
wieder	HEcVFEH
wieder am	@<T[FKU
wien	V4OFK:Y
wien ⏎	T=QT>GS
wife	HBG;_RT
wij betalen	;IKfFJA
wij de	n/W9)@N
wij een	Z=NA3E^
wij gaan	KAGG<Ja
wij hebben	@GH1a?a
wij het	P7I7^AU
wij maken	1HJn8JH
wij niet	NM[G5ZE
wij ontvangen	rGK48I=
wij schrijven	#^I5gJA
wij stellen	_?SNGMB
wij u	OUJIYM@
wij uw	P4V:,>d
wij verlengen	>OaC9GS
wij verzoeken	eLGH?LI
wij vragen	dPU:9C9
wij zijn	8:^BA^O
wil	XVW<=:G
wil je	PaUE7E8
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
will get	@GJgAD;
will go	ZCaRD>H
will have	DdHb)1G
will leave	/QH<bHT
will need	AkFJWH2
will no	VfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDI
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
wilt	VS]8-GK
wilt u	^SL:3KT
wim	RJE7[CQ
win	<@K]<bC
wind	;UaX.]=
wind up	D[YEEV9
window	OR<"]Z@
window done	LDM>aA=
windscreen .	JcMMIK@
wine	6RNK5f>
wing	7IDZSZS
winifr	8[Dc]><
winkel	J^6VJY1
winn	OAH8<cI
winner	39DW8fQ
winter	C@VCNfK
winter .	7IIC@W^
winter storage	VVGMUC?
winter ⏎	aDKL>TN
winterthur	aNNAA>W
winterthur ⏎	^RTHEG4
wiped	,a>3XIY
wir	GJ?RMO^
wir %	iHMK<GI
wir .	99]AX?U
wir ab	eOb>4K9
wir am	@_Ha:;K
wir auf	EcEFGBL
wir bestätigen	>N>>jF6
wir bis	UXJa(K@
wir bitten	f5@.J@W
wir brauchen	@HMCBEd
wir buchen	W=H3]:5
wir danken	WCB8KE]
wir das	aQCW.F;
wir den	PQM0a7N
wir die	[6X?MCW
wir ersuchen	j@EA@G?
wir fordern	aHFNGOL
wir gern	ETXA<E]
wir haben	MIE]D9Q
wir ihn	IG>IFIb
wir ihnen	=aMXAZF
wir ihre	[G_6J>E
wir ihren	VQV6._2
wir in	78Id?Ga
wir kündigen	cY:H>M?
wir leider	Hl9DGM9
wir mit	@BbC]K>
wir nicht	NRNa+EP
wir ohne	bHKLCMK
wir setzen	mC??@MI
wir sind	=RTFA^T
wir uns	T9Q=L_6
wir von	A^B>_C<
wir wie	.4PBdD]
wir würden	UCNE?D^
wir ziehen	AJ81l>J
wir zum	4UJCOId
wir ¤	U?YC;GU
wir überweisen	(EJv6F=
wird	+FK[cAR
wird .	F:P>HIa
wird am	+YV3]@U
wird auf	IEIdJJ?
wird bis	6D?aCC]
wird das	T]HC=EK
wird der	EaP<>AZ
wird die	PVA7-aF
wird ihnen	@8<p0D:
wird mit	8RIH]EQ
wird nicht	DWA9^>J
wird vorgeworfen	[FHB9JR
wird wie	:=?ZWEY
wireles	>WA=]WH
wirklich	C;^aFMO
wirksam	XEDWDM:
wirkung	cLLM<OJ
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
withdrawn .	AA[6kA?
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
without one	@iGMIH<
witnes	>BLJKJe
witte	9ASEXF]
wk	MWVJRJ>
wks	aU@4GG3
wm	IgJMCH9
wo	.>GPMNg
woche	FaL;PQP
wochen	NTZ8FWC
wochen .	BO]?[R<
wochen ab	cJILENC
wochen nach	S:ZYTI8
wochen vor	OCgIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIELa
wochen zum	>;hK>FP
wochenende	RHMAa=K
woensdag	3>a6W<a
woensdag januari	;5T;_Da
wohnbau	_E;MKAP
wohnung	QT4PI:a
wohnung .	M=<T>Je
wollen	HO_:YD3
wolter	cQHEI/E
wolter ⏎	gPD:K<>
won	'6=p0b1
won't	>ZAFe:J
won't be	SR.6eE@
won't open	Gj<H8FK
won't pay	O]Z?;;A
won't renew	[7MKYKV
won't take	6U3>bDS
wonen	9c?E@IZ
woningsticht	N:@=O>b
wood	X@Q=)<f
woonsticht	c;C@4Ga
woonsticht de	aDNE@LT
word	>&ZP>7n
word ⏎	39XB5In
worden	_Ta6CD+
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
work days	CCRhaF1
work hour	ENE@ZF[
work in	6TIWBaD
work is	ZMK:WFU
work on	AH9a2P^
work out	W1S^;BG
work permit	FQaMMN5
work until	GSGEY?R
work with	JTB=PIW
work ¤	QLJ=YLF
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
would go	AfJFE<A
would have	;AM;kFQ
would like	JK@K?Va
would love	XU;EEYD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYQBQ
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
write the	kFK34KW
write to	RIi?/7N
written	N9m8YAC
written notice	<%pJ@JX
written off	JIMChM8
written on	X]DBWI:
wrong	F:BOgNF
wrote	WQDA_F5
wulp	X<BL3@W
wulp ⏎	X<BL3@W
wunsch	7MC9WRa
wurde	F(DQeaG
wurde am	C9EUWAc
wurde maschinell	F:ZaKIM
wurden	J6GL1Wa
wx	=cDFVAE
wx ⏎	>aFFXAD
wyk	XBGTaJ5
während	X:<H<Xa
während der	O<?I?X]
wäre	IE9:dCY
würden	QALX=BY
würden dann	aONMCON
x	Q@8^a>D
x m	M@K7J][
x ray	[IN>1Na
x ¤	c>3NTK5
x ⏎	P9:fYE,
ximena	WEP:7G^
xx	JG6T^MJ
xx ⏎	@[I[VEG
xxx	U9AVEUT
xxx xx	AFJa?JZ
xxx ⏎	aFOMNNE
xxxx	UUORQ?2
y a	^-LPYD1
y así	D9aLaKA
y despué	PWUA=IQ
y diciembre	aF<I_N<
y el	WKFC@:e
y la	Z<SDO=Q
y las	;9^ECJ^
y le	EGQaAJ=
y lo	N9PI[IQ
y los	RWNGQJ;
y mettre	X?aOKNE
y no	<CZEO;a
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
yann	P?DQQ?a
yard	W:GCW-^
yd	nIBG7@;
year	GY];G@Y
year !	^GTHA7W
year .	CTfMGJB
year :	BR6UUMR
year ?	XXTJI@:
year after	J;aNYN?
year and	QdMKEF@
year as	J_FWMK<
year at	/KmF<X)
year end	U7MUNGP
year ending	>W;39Bl
year ends	QC;D<Fa
year finish	[FRL@I=
year fixed	8fSIGH7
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
year without	<HTXILY
year you	aJSKGL=
year ¤	DFaIf=(
year ⏎	YMX+@OP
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
yo	l>TK+;>
yoga	8S]B<XJ
yolanda	W8NCPIX
you	?RG_UNK
you .	HZNXMQ8
you :	:Oai/6J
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
you both	g?CCEBP
you bought	.a9KW3U
you by	53Wv8DU
you came	RVRWIE=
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
you give	9DdGNZ@
you go	4XGUa>?
you had	WGS;BR]
you have	YNQ9DRP
you haven't	NaU823S
you hold	8UOS_DK
you join	;<LD]TY
you keep	_aU51B>
you kindly	[QKR@EA
you leave	K??;.;m
you left	GZGWN@>
you let	i:RGG>I
you like	NDO0K_N
you make	cST<BFE
you may	8S[IJSU
you miss	d=IM5NQ
you move	LXL[EK:
you moved	AhBVPA.
you mr	?HI?kJ3
you must	PdJ?,RK
you need	5O[PY8P
you needn't	"#Kaa@a
you no	>XO:]FN
you now	B>J7fFX
you off	F4bQb8:
you on	<E=zF;J
you order	CKC+WeI
you out	QMP[CM@
you overpaid	5AIgVAE
you owe	o;C"^M3
you paid	5?TToA?
you pay	9[R=Z*b
you please	gFMFEM@
you ring	aI:>Aa2
you said	mM73T0(
you say	7QXN6_B
you see	SOHDXG8
you send	Ba>@8aT
you should	_L7Q*VC
you sign	UaG%R[7
you so	IP>>[FW
you spend	D>LFHbB
you start	;X]dD=,
you stay	VQYAW>>
you still	To77C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la<AJ
you that	?]GY5SN
you the	I9JfUCD
you think	GK=TG<c
you this	7aFNRY=
you through	2aRQ6a+
you to	U_B5Z9D
you told	CE:TRE_
you took	5c::a<T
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
you your	;WC;hE;
you ¤	<>=~(JG
you ⏎	^D/^?GN
you'd	J_PG9>Y
you'd be	6Y>GDTT
you'd have	JcOO?D6
you'd like	:^O4RCX
you'd rather	a)^P29V
you'll	"m?z>"N
you'll be	7f;g"4O
you'll find	;=Ha;@b
you'll get	AKDr*7B
you'll have	1AY^V9X
you'll need	NfFD=IG
you'll pay	B^ZANC<
you'll see	B:CdRHA
you're	OPSTW8G
you're a	@TQN??X
you're all	7/AXW@W
you're away	T8AABBf
you're gett	X<bI?RE
you're happy	@INJSLX
you're in	<Kg]H=9
you're leav	DNOQ^L=
you're not	k:=AP?T
you're on	dOB1X33
you've	OaCHY3H
you've asked	E9XChD4
you've got	_S?@S<F
you've had	ajO:,5.
you've paid	c1PP6Ea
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
your award	?VLb;G?
your badge	RX^MQ=1
your balance	*bFN^9>
your bank	:7Bxi>"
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
your direct	W6?KYGQ
your doctor	BNFB:Ia
your door	Q;+ZSa/
your driv	=i:FC^3
your e	QOT5NVV
your electricity	c;HP.A[
your employer	FG@E_DR
your employment	D_L<;IW
your energy	?iAF>?Q
your entitlement	VeFAAC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	[KC9UT7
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
your instalment	dBW6JI4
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
your membership	4TZ3I1Y
your meter	C??NEIg
your mind	]US5H9E
your minimum	Fe=GQCC
your money	1F^ND7e
your month	+xEH-31
your monthly	S@EGh:@
your mortgage	LJA8j>E
your name	EGM,=gX
your new	R3?1t,V
your next	W"Z9B[a
your nominat	FLNc@M<
your notice	'I]SUCS
your number	jDG2CRS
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
your rate	CROaFIA
your receipt	?A<SDY[
your record	3/BNf;b
your refund	DELa8EU
your registration	]O;;;WT
your rego	?NDMaI?
your renewal	U44U[Ec
your rent	iBU>DD3
your rental	G[PWBK:
your request	0+SDg<[
your return	B:Ca4<^
your right	SbDFDKA
your road	<ENFB[Z
your roof	PaC>JTF
your room	NiU?DB/
your salary	P>ER^>?
your saving	4MSY_Q?
your season	BJY=fH4
your seat	iH43VX-
your service	EFKQ[Y?
your share	X3Wa<:3
your shed	=ZC[CEN
your shop	GAGc;CT
your sim	FUX:La5
your six	HBYF;H_
your stand	N>G;^FB
your state	;=NX@J^
your statement	>INNSN[
your storage	>UbICJ9
your street	2CB;3sA
your student	;OMXEK^
your subscription	NJc2M-K
your supply	a?GE?C]
your tariff	S[;L<D]
your tax	E2@>W>j
your tenancy	3Q=8hDP
your th	HaP@SKC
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
your year	;eLBS?;
your yearly	MNOM:@_
your ¤	6I@ag:>
your ⏎	G9MR_7R
yourself	MDN^;P^
yourselv	O9_BUEF
youssef	=]HJ>K]
yr	<a8PaK9
yusuf	Qp<MM<&
yverdon	W?RASIM
yverdon ⏎	T?SCVLM
yvonne	FN;ScC=
yıldız	k@>8GGT
yıldız ⏎	gE<9RIN
z	HDL/+8k
z ⏎	KILE9Ec
za	a&9Y"NR
zaal	OND:2@e
zahlbar	Z9ID[D'
zahlbar bis	P2F"hI/
zahlbar in	fMNH<KI
zahlbar innerhalb	^LXL?NJ
zahlbar innert	bUGDAL=
zahlbar ohne	dMMG?KJ
zahlen	U9AULLQ
zahlen .	TAK;NCY
zahlen bis	s>A3F94
zahlen eur	eKMH?MJ
zahlen sie	XF;G2YZ
zahlen wir	.Q@s3IN
zahlschein	x7LR*F4
zahlt	E5IPbAQ
zahlteil	bIJLDMJ
zahlteil ⏎	bIJLDMJ
zahlung	KM1GhL5
zahlung bis	[FI>T8@
zahlungsart	EFA<dK?
zahlungsart :	LGA>^L@
zahlungseingang	aCBBLGD
zahlungserinnerung	XIGAXK<
zahlungsfrist	_?E2RB8
zahlungsfrist :	VDI?TG=
zahlungsplan	i<C:<>>
zahlungsverzug	hH>ICNK
zahlungsziel	l/=#Q5-
zahn	aITJ?NH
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
zeggen	eJa5:R.
zeggen wij	lC=E>K:
zegt	>:[HWLR
zehn	Y8aRLL=
zehn jahre	U<_WBND
zeichen	R?OK[K?
zeit	?D?Pd:[
zeit .	HMEJbM<
zeit vom	UYG=KKP
zeitraum	I0AVWAX
zelf	rR:#HP4
zelf over	n==:@E?
zelle	VGM>>[D
zero	aIX1WT%
zero .	W=I=]M7
zes	PSa:KQ?
zes weken	EZ_>QD;
zet	D)a>YaR
zettel	S>]T<BI
zetten	I2hHIIO
zetten we	L<dNHMF
zgraggen	XcJM->>
zgraggen ⏎	M_NB7KG
ziehen	EGG&o8=
ziehen die	>GK>cJE
ziehen wir	MJT6_D4
zieht	^FQEPK=
ziekenfond	Y=?[OG9
ziekenhui	V>E[9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	C@T=BDc
zijn	R?ID7Vc
zijn op	TJM:0Fb
zimmer	?[3=^CS
zin	>Bo@5S0
zinsen	I[IG(6^
zinssatz	4a@06Cg
zinssatz %	4a507Cg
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
zolang	KQ8@5]Y
zoll	HEE=W[G
zona	KdDK5<S
zondag	@MV7L6^
zondag januari	B9^FCB_
zonder	ZXVA.ML
zone	SnC>D*A
zone b	B[THXL<
zone c	@KT8?E^
zone d	DbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;W
zoon	VV<HPKR
zorg	LZFG]K<
zorg dat	]]C9RK>
zorgt	NWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	RAB]<EA
zorgtoeslag ⏎	XBCV=GD
zorgverzekeraar	PNBIU@S
zorgverzekeraar ⏎	MGH@XDF
zou	[;DE9Ha
zr	W^RJFI=
ztl	SeGE?I8
zu	i8E=QQJ
zu %	L<=?Bf@
zu .	DLTU;A^
zu begleichen	lDVA8H<
zu berechnen	eJK@CKA
zu bezahlen	jJLC>K<
zu den	FAT<eF>
zu ende	>WWZAM;
zu entrichten	n7D)=U?
zu erheben	RH;GNK]
zu ihren	H@Fj3E8
zu ihrer	hKRBBL8
zu je	gJK=>IG
zu kündigen	Xb9NFOL
zu rechnung	9FF9nF;
zu spät	RFIa=IA
zu tun	=9QTaHS
zu unseren	^IH12Ea
zu zahlen	U:E*_:N
zu überweisen	jDU:GFE
zugang	K8ODEFa
zuid	TB:WUIK
zuid ⏎	XF?Z;KP
zulassungsstelle	K;G>QLb
zuletzt	K:CFCJb
zum	L2]@9[a
zum .	UDOR>EU
zum auf	TDKJ4AZ
zum ende	J:SGJGX
zum gekündigt	;HNMKKZ
zum jahreswechsel	AYMMZO@
zum kündigen	FIfNKN8
zum laufzeitende	I=eMDGD
zum möglich	R;dT<C1
zum und	B_OL@K4
zum von	j<R5B::
zum ⏎	eBG8JC=
zur	>aIV@FX
zur einkommensteuer	fDJ8>FA
zurück	32MgT:U
zurück .	;@TfT-G
zurück ⏎	5;?YYC[
zurückgegeben	nIHG3LC
zusammen	TAH/dX+
zusammen ¤	]5A9S[7
zusatzbeitrag	d9?EP<8
zustellung	_EH^=I7
zustimmung	7<LBCDf
zusätzlich	>PWL[V?
zuzahlung	l=BW2@8
zwar	]DU5N>K
zwar bis	fVN:>A2
zwart	XWR[7D8
zwei monate	NIkIFK+
zwei monaten	=aMMGN@
zwei wochen	a@CNQPE
zweimal	W>Ka=LP
zweite	TKX;6GY
zweite halbjahr	RHQD;J]
zweitschrift	KHJ?_D>
zwembad	LFK8K8^
zwembad de	M[UAP?I
zwemmen	aKMG@LE
zwischen	(UMY/;^
zwischen und	1HM]5?Y
zwolle ⏎	Y8@Z8C[
zwölf	B2tZ9J1
zwölf monate	E2uT:K3
zzgl	=INEXaI
zzgl .	=INEXaI
zzz	2>B?pKB
zähler	OT:<ZFK
zählerstand	955BWCi
zürich	8I=WJBa
zł	]*.a&-<
zł ⏎	X+/a*/?
¤	l<EZZV.
¤ !	:46B1tL
¤ %	XcC=;D=
¤ .	~5QM3S:
¤ :	t%I0'e"
¤ ;	QOUW8IS
¤ ?	LUDERa@
¤ a	FMXM>ZJ
¤ ab	];d<9C8
¤ af	5;bDeH9
¤ after	O9D<O^N
¤ al	/VcVJK"
¤ all	TaT<:O;
¤ am	aBM8SD@
¤ and	o=F_5@3
¤ ante	o61U981
¤ appli	^[IF?G7
¤ april	cBSAUG4
¤ are	]^EW4@0
¤ arriv	A8GLgA4
¤ as	g?D=8DR
¤ at	e=FX.Y=
¤ au	JN=WCaQ
¤ auf	NTaHCM;
¤ avant	YA66I_:
¤ back	PN?m/6-
¤ before	dI@R7R<
¤ behind	e4AZ6B7
¤ betaald	U_@5<BV
¤ betalen	WEG>QGC
¤ bezahlt	[^TG6LF
¤ bis	n98?)O,
¤ bitte	l@CA@J;
¤ bruto	9W<a<AO
¤ by	~%;<>I3
¤ card	:;KGcBY
¤ cash	F5D8f7U
¤ chacun	OE[?ZDC
¤ charg	6bHAaD7
¤ come	T"eLU5N
¤ con	?NaK[G9
¤ cost	[HM>KHR
¤ cr	:EKmLI1
¤ credit	8ZGQYN<
¤ day	hHMDK;;
¤ de	[0G?TXN
¤ del	QVI@TJA
¤ deposit	V1>d,HT
¤ di	QC>]6FC
¤ die	JEFNaGA
¤ due	_B>KP=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	L?ZWSU"
¤ entro	WC6_9>K
¤ est	M@M5V]=
¤ excl	CMgL:M?
¤ fall	cHKEFKD
¤ feb	aOB4EZ5
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	_4EZQN5
¤ from	c1DCYGM
¤ fällig	d0?,P@I
¤ für	M3[8aW4
¤ goes	>0cnD=>
¤ has	l#:(ZZ9
¤ hasta	f;IE=>M
¤ hebben	SWE<PFQ
¤ if	Y,S0#iG
¤ im	?aLHF-X
¤ in	dC9W@N0
¤ incassokosten	aKKLHOI
¤ incl	YODGVJ<
¤ includ	ZHKUXM8
¤ inkl	HYU?XE<
¤ instead	8ZPB?WX
¤ into	W;@d<B<
¤ is	v==_%?C
¤ isn't	gFEV9IA
¤ ist	aRA5FFX
¤ iva	AYV<TQ2
¤ january	u9H@??'
¤ je	25jk7>A
¤ jusqu'au	cKJJGGD
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8>NFaDW
¤ late	CNNLCcF
¤ le	^-^LS3,
¤ leav	.WU?b@;
¤ left	J4FLaDT
¤ less	P@JYAY?
¤ march	c9G4Da4
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?LEa
¤ monatlich	I?WG?G[
¤ month	_U8@V>4
¤ monthly	H[_K:G6
¤ more	^OXE0Z;
¤ must	nCY;/>0
¤ niet	o766ID.
¤ no	a7DMLEN
¤ nog	eILI=MD
¤ non	v<D:2F:
¤ not	I=Ka8X[
¤ now	K<aF9_<
¤ of	lIAH5H<
¤ off	'"D>(~"
¤ offen	q@KE5LH
¤ on	R>JKr?+
¤ ontvangen	:]:?TCa
¤ op	P*SaM?J
¤ open	~;A=(D7
¤ or	T[179b0
¤ over	^>J2CSZ
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	UO]Q3ME
¤ payable	XaDMGA<
¤ payé	TWJ@RJ>
¤ penalty	kGMK?HD
¤ per	OOZ9=LO
¤ plus	yBQG+7(
¤ por	MLWVO@=
¤ pour	]42RU0;
¤ que	L2>aa??
¤ reach	OYBDYB>
¤ receiv	5P?'b1]
¤ remain	cCEP9CF
¤ reward	R?M;O>a
¤ réglé	7aGU4=Y
¤ schuldig	]FKX;I?
¤ se	N0bXP9;
¤ sera	@B]_IK<
¤ seront	@=aH]JC
¤ should	]@H]:B6
¤ si	S;n=;?3
¤ so	e8aI6FC
¤ still	c=IHVG:
¤ sur	IUYH2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y<
¤ that	O6E-e^*
¤ the	NCX[QG;
¤ this	d>1^1U8
¤ to	b)XRY,@
¤ too	iGLI2F;
¤ total	7PD5IIk
¤ ttc	aPRV8>7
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
¤ within	JIKXBX=
¤ wordt	TC:i4G9
¤ y	L+ee7E1
¤ you	H:aTSJQ
¤ zahlbar	TAH4W>?
¤ zu	^:CX,=.
¤ ¤	x7?O7B:
¤ à	x@@.?85
¤ è	XaJD;LF
¤ ⏎	c:8_^P;
ª	b?E>EJU
ª rata	dEDBKF?
º	IV<(M]V
º a	BDEL]]7
º b	Z+?3N[F
º c	<JFDZLZ
º de	MJWF^J8
º ⏎	:dO@<VI
à	ZWI7?G[
à :	;XU>9?W
à ce	RF@XMFY
à charge	aAGWPK:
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
à l'échéance	NM>@aC=
à l'étude	[?DKMCO
à la	ZIS3;N^
à minuit	>jOG8I3
à notre	G=V=gF4
à nous	hLS96FJ
à partir	BIIM<V_
à payer	]>48]9@
à présenter	:bA=9^6
à remettre	^8AB::^
à rendre	6E9>M=j
à régler	b;E,IOR
à sa	NXYIGL=
à son	7^YHBHF
à tous	SBVH@HW
à tout	B@UQ^U:
à très	?UNIXV>
à une	FC^D?H]
à venir	TVWNEM<
à verser	w6;8<@3
à virer	r>B60C:
à votre	ZDOPX;7
à vous	=YKS]?E
à ¤	QDTXHa"
à échéance	>aK?<Ga
à ⏎	Y=TT:DR
área	a@XH?LS
ändern	H7M?VL^
ändert	ZBWA1E[
ändert sich	F3ZFAGa
änderung	C=PHEF_
ça	b%P7WY6
è	PG9[XCT
è a	M=J_>F]
è annullato	7E@^aJ?
è arrivata	J>VCSY;
è arrivato	KQ:PYHQ
è bloccato	NHKAP^<
è di	gg==1I3
è dovuto	67REeTV
è già	]W<D:HX
è in	UMHWB>M
è previsto	GYER>LY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	M<<RaCQ
è stato	7SAKaBa
échue	Y@>>WG;
échue le	OK?E[H@
échéanc	kBGG;J?
échéance	P^MDL4F
échéance .	QZ:G7Ja
échéance :	_SOTG6"
échéance annuelle	GKdMBME
échéance au	W<?QSI@
échéance du	C4aA[HW
échéance ⏎	@ML3l:,
échéancier	CBIDfG=
école	K5MEG7i
école de	S9TI,;_
écrire	VSQU>K@
écrit	I0aCPEU
écrivez	EJXZ>UF
écrivez nous	GLZ[>V8
édition	>RT_<MI
édition du	>RT_<MI
édité	HPMH^E:
édité le	HPMH^E:
électricité	KE?4cT:
électricité du	GLL?cKA
électrique	M]@EAI[
élève	T^A<SEF
émis	LWCUTG=
émis le	JWDUTG=
émise	TaE@OF>
énergie	[HGX,a*
énergie ⏎	U6GI%g:
érabl	OUH<JE[
érabl ⏎	SSE>LFW
établi	MFKD>aC
établi le	MFKD>aC
étage	@HZ@WKX
était	H:9TeB6
étant	eJGW3FB
état	TNCUQF@
état de	Y>I@TKK
étienne	I>ZZGLY
étude	iA=ILA8
étude de	iDAK8B;
étudiant	Xi6EJC3
été	W)5[S>[
été réglée	XCIGaN@
éviter	QAS@=^8
één	iMLL@U:
één jaar	SH]V:K<
één keer	[WEIPL=
één maand	b6RJ@JS
êtes	)VN5[dX
être	VJT5KZG
ñuñoa	JNPa4AG
óptica	=S>PLa9
özdemir	KPTYOG:
özdemir ⏎	QPTZ;H:
öztürk	:^GCWAT
última	2aDNLQY
último	hTL6@L@
último día	cN^:*?@
último pago	fHMH:JI
über	.]D]E8a
über das	B_NFWG>
über den	=2[UEaI
über die	2XAaH7K
über einkommensteuer	UGFaEG?
über ¤	LaF3F-Z
übergabe	RfD5@Z6
übergeben	KME^SH<
übergeben .	HNF^UH<
übernimmt	aCV=<KP
übertragbar	>j=BAA<
überweisen	h6/aRM"
überweisen .	bDO>[H9
überweisen ihnen	6JLkAIE
überweisen sie	~42#9V+
überweisen wir	2V=iSHA
überweist	fKEIDME
überweisung	p06a366
überweisung bis	tGK53J=
überwiesen	0==z,?3
überwiesen .	4DHl;HB
übrigen	M[N7U>D
क	b@HAACK
त	a=F??BS
त थ	a>F@?BQ
थ	a=F??BS
न	a=F??BU
य	b?H@@CM
ल	a@H@@BM
⏎	Pa5PNKd
⏎ %	U-JV(n-
⏎ .	KEDM=0k
⏎ :	*(23~"I
⏎ a	I_9gG=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFENGOJ
⏎ aanslag	W@F2Z?:
⏎ aanslagbiljet	gHD>FFG
⏎ aanslagnummer	aGF:NFF
⏎ aanwezig	8:@>B@k
⏎ ab	O6CBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM?;W8
⏎ abgeholt	aPB<OA<
⏎ ablauf	9hMC6F0
⏎ ablesung	MBJa:HU
⏎ abn	FPYSYM@
⏎ abonado	2XGaaD4
⏎ abonnement	aaM4HA1
⏎ abonné	[La@=J9
⏎ abono	TaSU-=F
⏎ abrazo	FKOM^K>
⏎ abrechnung	=L>hID9
⏎ abrechnungszeitraum	WECZJK=
⏎ abschlag	SJL7[KG
⏎ abschläge	JBU]4GR
⏎ abteilung	WaBLDI@
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	T>D5ZC<
⏎ account	I:J@a8]
⏎ accredito	8AHa6E[
⏎ acct	Q=E7dG=
⏎ accu	WZG<OA=
⏎ ach	<<da?LL
⏎ acompte	bFII@Q5
⏎ acquittée	&FM=wFH
⏎ acta	@ALIEMf
⏎ addebito	O6M;aBA
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	SKVITI?
⏎ admin	]FFQKF@
⏎ administración	P@LBaHH
⏎ admission	T@KF8Bb
⏎ admit	UZD@=8L
⏎ admitt	B=LJCIe
⏎ adre	OT=F@HW
⏎ adult	CaF<C;S
⏎ advance	=@Id2Bc
⏎ afdel	?PZTZL>
⏎ afgegeven	;bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aHF@QHB
⏎ agence	GGXSaT2
⏎ agm	T7RH;?]
⏎ agreement	QMONR<I
⏎ agua	^GESOF:
⏎ ai	T?HBXFU
⏎ aktenzeichen	FAFaSD8
⏎ al	;[=WZCN
⏎ all	3L8]YNT
⏎ alla	PTAZ8BF
⏎ alle	-7?LfX[
⏎ alquiler	N;T=ZIN
⏎ already	PDGXF[9
⏎ als	M<N8YVO
⏎ also	aUAEVH6
⏎ alta	AdPB;G:
⏎ alumna	QNT@TBL
⏎ alumno	_@C?QEL
⏎ am	CQF+I^Z
⏎ amende	PHIIZF?
⏎ amount	[;FLY>C
⏎ an	WX?HGSH
⏎ anbei	[>XJAJO
⏎ and	a#_&=Gj
⏎ ander	HP>C5Id
⏎ angebot	3=C<;mH
⏎ anke	NY=A3:e
⏎ anlagebetrag	4fW?<S7
⏎ anneli	R;D6TVX
⏎ anno	OaIJTH@
⏎ annual	W?KFL8a
⏎ annulée	/ILDmLH
⏎ anreise	BD@CX?_
⏎ ante	bRPG=MC
⏎ any	.OQ>HW^
⏎ anyone	S>EVB;]
⏎ anzahlung	X:C/UT4
⏎ apellido	?fHGEG8
⏎ appel	fG;<OGE
⏎ applicant	3=F];=l
⏎ application	MDCG@Va
⏎ apply	Q[JIB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P:K
⏎ aprovechamo	G@[OYOL
⏎ aprè	TLRV9;3
⏎ arbeid	TU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4EaW?0
⏎ arriv	C=Q[A;W
⏎ arrival	F>?E5:m
⏎ arrivée	;UF=T<]
⏎ art	NaRFOI?
⏎ as	NRWV@IK
⏎ ascensor	H?IICEc
⏎ ask	?UIF>YV
⏎ assemblée	aEYJCL:
⏎ assess	U_J@DIG
⏎ assistenza	EaN@GT9
⏎ assurance	<AeIPW?
⏎ assuré	=cRBTG8
⏎ asunto	BO]>^K2
⏎ at	aI;W?QG
⏎ atención	TYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LG
⏎ attestation	1cAN1>X
⏎ attiva	K]UHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLC]2G
⏎ aucun	Ka6F4GY
⏎ aucune	4@LYbEM
⏎ auf	?K5ZPaM
⏎ august	a:>DFHZ
⏎ augustu	KAI^=FB
⏎ aus	V;_LKK?
⏎ ausgestellt	5k;878K
⏎ auszahlung	"A1~%/&
⏎ auszug	WaTJ?M6
⏎ auto	HS^1T/K
⏎ automatische	WL]EHG?
⏎ autopay	7>H-x5-
⏎ autumn	SCBVOE8
⏎ aux	:@aIWIN
⏎ av	X<IH7Oe
⏎ avis	WEVN=BS
⏎ aviso	Z1W:S>W
⏎ avoir	UEIUMB:
⏎ avviso	a9T<TA?
⏎ award	<[HDF<T
⏎ az	=aIB_K=
⏎ b	YSK'?AR
⏎ back	<D@a,9m
⏎ bail	T_IIDK;
⏎ baja	LMdD6H9
⏎ balanc	cNOEEMC
⏎ balance	WIC2a8N
⏎ bank	Y<JZQ=G
⏎ bar	G:B0h>F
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
⏎ bei	fM>S0;Q
⏎ beitrag	I[P@SE:
⏎ beitragsnummer	Z@E9ZD9
⏎ beitragsrechnung	]?CCQJC
⏎ beleg	REHTTF7
⏎ benefit	;NG_NER
⏎ bent	bFHK@NU
⏎ berth	YQD:K>P
⏎ bescheid	OI?fMA*
⏎ best	?[EP<AY
⏎ besteld	<;Cp0@1
⏎ bestellt	?:<o4=6
⏎ betaal	xGG3-GC
⏎ betaald	4=;^_4C
⏎ betaaldatum	=5B^P:Y
⏎ betaalde	I9BW+Ce
⏎ betaalt	k;WA:I:
⏎ betaaltermijn	X;D/U3=
⏎ betaalwijze	2GJHnKL
⏎ betal	Y<X7QC>
⏎ betalen	M8H0a36
⏎ betrag	KM>AaS3
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	ECG_XJ8
⏎ betrifft	^=RUALA
⏎ between	VWCO4?U
⏎ bev	DEGBQGd
⏎ bewaar	5VKD^CM
⏎ bewohnerparkauswei	DcGIHF=
⏎ bezahlt	9<DaiC2
⏎ bezwaar	KIT=[JH
⏎ bij	jUCE4RF
⏎ bijdrage	bYFC:AD
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	b&M.@YS
⏎ biscuit	MGZ<U<T
⏎ bise	aII@=ET
⏎ bitte	^P<.G:a
⏎ blijft	dF;I<M]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	aHJ;OH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFW
⏎ boleta	Q;F6ZDP
⏎ bolletta	S8AGZD@
⏎ bond	83IaUGZ
⏎ bonifico	I>D_@;[
⏎ bonjour	BaNVE:L
⏎ bonne	<@LH/Ri
⏎ book	HW7HUg.
⏎ borrower	L>L<VFV
⏎ both	LHKb<HM
⏎ bought	Cl>605M
⏎ box	@URMC[K
⏎ bpay	fIMIAMG
⏎ brake	IDN?_J;
⏎ branch	C7I_XSB
⏎ brest	?iKH9N9
⏎ bring	KN3EFUV
⏎ brother	f@H?;=R
⏎ brut	?HLe@L=
⏎ bruto	=?HWAHW
⏎ brutto	aADU;<H
⏎ btw	c5D9LN4
⏎ bueno	FYID_G9
⏎ building	Cb?DRJD
⏎ bulletin	;@Fb8F^
⏎ buon	;6MPU]Q
⏎ buongiorno	=LSCaEO
⏎ bureau	?X9WKCX
⏎ burgo	?RUKXKE
⏎ bus	L;OHGAa
⏎ buse	B@ILJFb
⏎ busines	SLIH?A[
⏎ buy	9PES;XU
⏎ by	BN@UX,_
⏎ bénéficiaire	PGDb9A:
⏎ c'est	J>=?]E]
⏎ caduca	2e<P4Y7
⏎ caducidad	8hSB:E?
⏎ caja	V8MPOIS
⏎ call	GN;>G_X
⏎ calle	@@EE:Xa
⏎ cambio	MLI7k?1
⏎ can	fQIZ,7G
⏎ can't	G6:Z;7d
⏎ canal	V@MLWMJ
⏎ cancel	4Sc>>SL
⏎ cancell	V7;@gG3
⏎ cancellation	^=<E_G:
⏎ canone	^XR1M?0
⏎ capital	EbH+RAY
⏎ car	PbA:]<)
⏎ card	IlF+_+&
⏎ cargo	[?_7KC3
⏎ cari	Y;PHRIP
⏎ carné	QhDA<F6
⏎ caro	;8c=RAV
⏎ carry	8a@>=]K
⏎ carta	Ba?RW>I
⏎ carte	2sC4P7>
⏎ case	;QPUW7W
⏎ cash	F'L8i;V
⏎ cassetta	;]VIVK>
⏎ cb	2;E@jAI
⏎ ce	@KLUSQO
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
⏎ cher	YML6eK*
⏎ chf	j18[?=2
⏎ chi	SMR9QMN
⏎ child	C>JGVG_
⏎ chèque	_?A>aB7
⏎ chère	<eCNOAT
⏎ ci	LWT;QD<
⏎ ciao	EON5dJ?
⏎ cita	?7DBQIg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Lh:EEKG
⏎ classe	RWF@<EY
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
⏎ comme	Q>OGYIP
⏎ commencement	;jFHEF5
⏎ communication	qHF@4JB
⏎ como	_B?JRMD
⏎ complet	;eFGa=;
⏎ compte	NOGT?C[
⏎ comunicazione	A@JNRE^
⏎ con	YUWKLF(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	H]THIK=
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
⏎ consommation	dE?QCH<
⏎ consumer	dEM>KJ<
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
⏎ corte	YBG=2H]
⏎ cost	YTGIY<6
⏎ cotisation	KD5aV;G
⏎ could	mV>73L-
⏎ council	C:H5bEZ
⏎ coupon	C5@BMn7
⏎ coupure	AEJHLMb
⏎ cour	a9<3M=[
⏎ couronne	ZII;RIC
⏎ course	NOG7U;X
⏎ couverture	XYBFMG<
⏎ cover	BSO3_8P
⏎ coverage	J[F8XC7
⏎ coût	LT@J@<_
⏎ credit	06ArYJ1
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBQ
⏎ crown	b@IBKKI
⏎ cuenta	SE9M^F9
⏎ cuota	b6UEO5H
⏎ current	FU_,a@J
⏎ customer	<KNMX6c
⏎ cut	>?JBW_:
⏎ código	G:SCA?e
⏎ d	7QNNX:a
⏎ da	VN;JPKC
⏎ daarna	RLeB7C:
⏎ dag	NXN>K>S
⏎ dagteken	Y@E_FC9
⏎ dal	+YFHPaO
⏎ dalle	<ND@B^T
⏎ dan	Z;aFACR
⏎ danach	D_W6D5H
⏎ dank	@VJLPK[
⏎ danke	UNK9>8_
⏎ dankend	5BI>iG?
⏎ das	JM<^]U5
⏎ dat	Q]ZF;KA
⏎ data	7LEYLSa
⏎ date	DNEMR=d
⏎ dated	2JH6YGm
⏎ datum	MNK?V;Q
⏎ days	Me>PJH:
⏎ de	LWGKI5[
⏎ deadline	H2V66YZ
⏎ debe	mD;Q7H5
⏎ debit	(<D4tBO
⏎ dec	a-CJH*c
⏎ december	ODa^JD=
⏎ decision	7FLSUDd
⏎ declan	]d>=7;E
⏎ decorrenza	CgOD<E8
⏎ deductible	>_G[?MD
⏎ deduction	IKNcTK9
⏎ defendant	YDL=YEI
⏎ dein	JFdGM=D
⏎ deine	/<LR_Ca
⏎ del	H-<aI[J
⏎ delinquent	dHJADCH
⏎ deliver	UEAI_I9
⏎ delivery	V8IVN/P
⏎ den	NY:YTI=
⏎ deposit	aR;QIE=
⏎ der	SBRJN1[
⏎ dernier	SHQ9&aS
⏎ derrama	pCE;C@-
⏎ description	EDL@H[a
⏎ descrizione	_DLV8JC
⏎ descuento	SIBc6BO
⏎ desde	3YB=RTU
⏎ destinatario	Q9CZ2CZ
⏎ destino	:d@<[FA
⏎ detach	fKLHANA
⏎ deux	bKL6AH[
⏎ devi	F3B=4nH
⏎ deze	U@T>?ZR
⏎ dhr	CF8eSHE
⏎ di	/+@IP7s
⏎ dic	aCCLNF=
⏎ dicembre	aUE<CBS
⏎ did	NESd8O>
⏎ die	KY6WJ<[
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
⏎ document	PB@:QC_
⏎ documento	2IFaGAX
⏎ does	a;@T<FQ
⏎ dog	Z]EB9CL
⏎ don	U:;QK@X
⏎ don't	MNN[1DS
⏎ done	IhF93FD
⏎ door	A4I:H^d
⏎ dopo	F7hFQHE
⏎ dos	XZG?AW7
⏎ dossier	LH:Ma;E
⏎ dott	@STMBNU
⏎ dpto	]YB=JKA
⏎ dr	T?PR@Ba
⏎ driver	]SESD:B
⏎ drop	YDC8S?X
⏎ du	%VE?TfP
⏎ due	^:ERC=W
⏎ duplicata	XJNBRB?
⏎ duración	BVaH=I?
⏎ durata	AZT@F_7
⏎ durée	<Z[><HL
⏎ duty	YSJAR@8
⏎ débit	I@@4eG5
⏎ début	6aR=/>Z
⏎ décembre	HXPVRG7
⏎ déjà	PNUY=BG
⏎ délai	[>SRLH6
⏎ délivré	EbKHGH@
⏎ délivrée	=bCE[F<
⏎ départ	VTBO7BW
⏎ dépôt	MXBV8[>
⏎ día	;AAG?Eg
⏎ e	d36MA[T
⏎ each	3JOcDB[
⏎ early	7SQ;9dL
⏎ earning	4BKr;GJ
⏎ ecco	UHBT:VV
⏎ een	RZ5BKa6
⏎ eerste	MaFa,:.
⏎ efecto	BfLI8FD
⏎ effective	BmOCRE2
⏎ eft	Y=IaGH<
⏎ eftpo	0OOLoLF
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	a[M@DD1
⏎ einbauschrank	[DH8NX=
⏎ einddatum	9q<@C?1
⏎ einde	5eB:8@Y
⏎ eindsaldo	W8?9<;]
⏎ eine	FB=I9a_
⏎ einfacher	aONMCON
⏎ eingang	GARa?IU
⏎ einkommensteuer	cBGR;KC
⏎ einladung	@@HIIJc
⏎ einzahlung	nHK;6GH
⏎ el	R>RRF6a
⏎ electricity	TaNS?BI
⏎ elle	YK<9TEW
⏎ elternbeitrag	SEC<^F?
⏎ emergency	jMIK0@G
⏎ emil	Qe?D>F:
⏎ emisión	R^JEUG4
⏎ emitida	i=JC:CB
⏎ empfangsschein	bIJLDMJ
⏎ empfänger	H7AZ6EW
⏎ emplacement	LZMMWN?
⏎ employee	.=?bQEa
⏎ employer	0S@D8Bo
⏎ employment	?FL^GKP
⏎ empresa	4WEDYEZ
⏎ end	I=^F;@b
⏎ ende	1AR<F?i
⏎ ending	:WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	a>MTHKU
⏎ enfant	UTQ;VD9
⏎ engineer	>NIBPHZ
⏎ english	C;LIGLh
⏎ enjoy	?HAaQB[
⏎ enter	3^LEcTD
⏎ entrada	WQCB7Gb
⏎ entrega	PBIi+:>
⏎ entregado	P=C[O;K
⏎ entri	aKW=@CM
⏎ entro	b?55U:6
⏎ entrée	M[=:F>]
⏎ equipo	EbMCJD:
⏎ er	g1P@[5-
⏎ erläuterungen	TFIa@LB
⏎ es	P4LJ^<N
⏎ esporre	DVJD@EY
⏎ estado	8]Q=YGO
⏎ estate	W?Wa:@A
⏎ este	>C?;bHa
⏎ estimada	Q_>RUB=
⏎ estimado	:USXPV?
⏎ estimat	=TCS?XR
⏎ estimate	H<K<;g;
⏎ estratto	W@O6IEV
⏎ et	R/MFQZU
⏎ euer	b?T<<GL
⏎ eur	a"0]A."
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
⏎ expire	8YT>:[:
⏎ expiry	4kGFD9J
⏎ extra	jNE61=S
⏎ extract	RNUNYM9
⏎ extracto	AVEA9Jc
⏎ extrait	GGaVEMC
⏎ factura	VT;?U?B
⏎ facture	V58-b8N
⏎ factuur	bS=.N94
⏎ factuurdatum	hBEE@E?
⏎ fahrzeug	;j=ECG7
⏎ fait	MR@6TKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A65=;
⏎ fall	R56SM=^
⏎ fam	aaGA:@9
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
⏎ february	Y"GKPEc
⏎ fecha	IQHWI:V
⏎ fed	CGMaJNB
⏎ fee	PFIOb/A
⏎ fees	]>O2Q;T
⏎ feliz	>UTD;[=
⏎ ferie	@EKfIH8
⏎ festgesetzt	aHHZ<IA
⏎ fibra	>:;F]bF
⏎ fiche	>PHc=L=
⏎ file	<bHU<GW
⏎ fin	9aKLH7U
⏎ final	a/CTUT%
⏎ fine	VYH/[2:
⏎ finish	WY?B9LP
⏎ fino	:>YD@aH
⏎ fire	a3FCC@c
⏎ firma	W=XS?BW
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
⏎ forderung	fIFDBK>
⏎ forfait	PT=RSFM
⏎ form	a<?OJ6R
⏎ forma	:KW9iF:
⏎ fornitura	aMNJDMM
⏎ four	bTFK=@:
⏎ fr	O0///5o
⏎ frai	bSOZ#?1
⏎ franchise	T;XUYI<
⏎ frau	L9GMOLa
⏎ free	+PF:1nK
⏎ freundliche	GSXTSH:
⏎ fri	PEGER@Z
⏎ from	2ZESK4a
⏎ fuel	@IJTiH;
⏎ full	MRB8TX=
⏎ fund	BXAX,:a
⏎ further	L3@[UEY
⏎ fällig	YRC+Y<"
⏎ fälligkeit	iPQ+>B:
⏎ fälligkeiten	bJIGJKD
⏎ février	QRNZ3CD
⏎ für	V@KROHM
⏎ g	JOV;Q@U
⏎ g'day	5_U<KLG
⏎ gaat	I5bDVI?
⏎ galette	BCFDR?b
⏎ garage	XPC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	@gD:Z?7
⏎ garantiebewij	DgBE>D>
⏎ garantía	@]EUTE>
⏎ garanzia	AcA=VP>
⏎ garde	ZJTT@JG
⏎ garden	;=VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N;RDWTK
⏎ geb	YaLDDJ>
⏎ gebi	<hED6G>
⏎ geboren	E]B;>=T
⏎ gebühr	aaCO:?3
⏎ gebührenbescheid	kFDH8KD
⏎ geen	ULa=ER;
⏎ gegen	V?DSM_8
⏎ geht	^@COKF8
⏎ geld	c8J=8DO
⏎ geldig	4wB84.:
⏎ geleverd	Z?BO^A4
⏎ geliefert	=BDaXBF
⏎ gelieve	pBJD2IB
⏎ general	aKJEBHV
⏎ gennaio	^DJJE>W
⏎ gent	OSL@MGV
⏎ geoff	aSFADGK
⏎ gerät	EdEIECB
⏎ gesamt	d>9JKQ3
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	J?VIDJX
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKE[
⏎ gift	9iEQX32
⏎ give	9aC@CI^
⏎ given	?bJHFFN
⏎ già	GYPDWI?
⏎ goed	AOBQgJ8
⏎ good	0q?M3S@
⏎ got	3;E=f[K
⏎ government	HCLFSIa
⏎ graag	aFIA:BX
⏎ grab	]@E:KUR
⏎ gracia	dHP2H<?
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDA6Q
⏎ grave	WcADDI9
⏎ grazie	YYBI56c
⏎ green	^VWJ<G@
⏎ groet	c]EFI:*
⏎ groeten	7aMGBEU
⏎ groetj	Z@N@NBU
⏎ gros	9GF_8?]
⏎ ground	h?IB?I<
⏎ grund	?;D>[Ac
⏎ grundprei	D_L?T@>
⏎ grundsteuer	WCCIWF9
⏎ gruß	[OV4UB/
⏎ grüezi	AZUETK@
⏎ gst	iHV??I9
⏎ guarantee	CcFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIBI<
⏎ gute	?H^OKDU
⏎ guten	MNJWI@R
⏎ guthaben	--;S.2m
⏎ gutschrift	7=Gk7EB
⏎ gültig	0cG92EJ
⏎ h	[<<RS5O
⏎ ha	VM/NO:V
⏎ haben	aCLNGOJ
⏎ hai	X3fALIC
⏎ half	a6LQERD
⏎ hallo	OfBVE7=
⏎ hand	NJHb@C9
⏎ handteken	RUFBZK?
⏎ happy	B^a:[5F
⏎ hartelijke	9[VIAHG
⏎ hasta	@_9;7aC
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vd
⏎ he's	e?K=>CQ
⏎ hear	?>H:]F^
⏎ hebt	IZGWSM@
⏎ hecho	UAF>6b<
⏎ heizung	F@IRaJQ
⏎ held	@KMEKDc
⏎ hello	SR@E[,M
⏎ hemo	B[=ZRG:
⏎ henk	a@@KWM>
⏎ here	JaVW:I4
⏎ here's	?;P=S_Q
⏎ herr	kaG<)8E
⏎ herrn	[MFJYK6
⏎ herzlich	@TJFIIa
⏎ herzliche	@YPAZIA
⏎ het	U"QZ2;e
⏎ heur	NBHj>I;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	=aM<JKG
⏎ hire	~?PC&G5
⏎ ho	ONGbEJ=
⏎ hochachtungsvoll	]@TRKL?
⏎ hoi	OTNGZC:
⏎ hola	K[K8KTF
⏎ holder	Cu@a25"
⏎ holiday	HDOg:LL
⏎ home	EY<4T>Y
⏎ honorair	aFKV4J=
⏎ honorar	OEHX7GV
⏎ hora	:=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HGABj
⏎ hotel	<7DW5aR
⏎ hour	=MEY]>N
⏎ hous	MFNc=LB
⏎ house	VIQXUF<
⏎ how	INV8cT=
⏎ hr	1W@^V=N
⏎ hst	dFXL>IH
⏎ huur	=M]7]>M
⏎ huurder	B^]G@H9
⏎ i'd	aKDEHID
⏎ i'll	UGI]<=L
⏎ i'm	]NLA29W
⏎ iban	c?C4M@M
⏎ ich	[52QN=Z
⏎ id	U]KUGK;
⏎ if	eKIS5?U
⏎ ihnen	^COA7JN
⏎ ihr	LWNGJ+U
⏎ ihre	B[He5:V
⏎ ik	@JGALEe
⏎ il	RMJQM>O
⏎ im	U_DNV@0
⏎ immatriculation	EaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	HV;K]=@
⏎ importo	NKTWUG%
⏎ imposta	aAC;RID
⏎ impuesto	d<@=KCN
⏎ impôt	M;FV/C_
⏎ in	>EMaL>]
⏎ incasso	Z>U<@E^
⏎ información	H<N@KD^
⏎ information	Z<MGEK]
⏎ ingang	?j<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	T>F^1EM
⏎ inh	PY^I?HF
⏎ inhaber	Bh?GC@<
⏎ inicio	[ZO?4=C
⏎ inizio	IRB>2YX
⏎ inkomstenbelast	KAI^=FB
⏎ inscription	WI>@OBY
⏎ inspect	ESD?BDV
⏎ install	@cCG7TR
⏎ instalment	vQ@(4>H
⏎ instruction	5[M8GGV
⏎ instrument	?YH>:Da
⏎ insur	7oSF,@F
⏎ insurance	b3GNNE>
⏎ int	bGIF=JD
⏎ interes	BPKB>Hb
⏎ interest	a:LQ"9d
⏎ intervention	XMHHYE=
⏎ intestatario	OVJEXD=
⏎ intérêt	=VM5D?f
⏎ inv	R@F0h>8
⏎ invoice	WLC8PSO
⏎ irpef	:AHPCE]
⏎ irpf	?@IW>FV
⏎ is	W0YX>SM
⏎ iscritto	9PV<AA_
⏎ issue	bIYX5E+
⏎ it	IDKhEHN
⏎ it'll	AaJd;@8
⏎ it's	K@;HIbY
⏎ item	@IPa>6Z
⏎ iva	k04CAIP
⏎ j	U0PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGVJH?
⏎ jahresbetrag	RBCB]E=
⏎ jahresgebühr	ILN@aJK
⏎ jahreskarte	@gFFDJ<
⏎ jan	d&E9;Bd
⏎ januari	VJIS>2S
⏎ je	GAT^R;L
⏎ jean	UIIXGK@
⏎ jens	NOJHaJ:
⏎ job	dVAHB4A
⏎ join	EL>Z5d?
⏎ jour	<@R>^Ga
⏎ july	cHBM/FO
⏎ june	I/RSYVH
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
⏎ keine	8a9[5AE
⏎ kennzeichen	jP@<,CN
⏎ kenteken	AhB;N<H
⏎ key	KPHVVE?
⏎ keys	BXH>[?S
⏎ kg	XXCY696
⏎ kind	RO<1X>T
⏎ kindly	j2BOHAK
⏎ kit	L=D[VGH
⏎ klant	TKCDM:U
⏎ kleine	OPRLZL<
⏎ km	CVJ>e<;
⏎ konto	QI:X/@a
⏎ kontoauszug	9OH>:Ff
⏎ kopie	QGJ@XKB
⏎ kosten	ZJ=a0AP
⏎ kr	a9G>XJ6
⏎ kunde	cZ@LHB,
⏎ kundennummer	QNG<]GF
⏎ kündbar	?0sE<?>
⏎ kündigung	9;aFQ@N
⏎ kündigungsfrist	@SPIRJQ
⏎ kč	j13W"4%
⏎ l	KG?<TBa
⏎ l'abbonamento	;[SMULC
⏎ l'assemblea	GFYG]M?
⏎ l'importo	4GFl>KB
⏎ l'équipe	HR[SA;M
⏎ la	IWWHT?J
⏎ laatste	BS_KAW-
⏎ labor	BEK?UBa
⏎ labour	W@J=aB=
⏎ land	PTF@UHJ
⏎ landlord	>e:I_F?
⏎ las	A*SFW@c
⏎ last	MSD;FUW
⏎ late	V1C1TGX
⏎ laufzeit	2bYA3T0
⏎ lave	UQCHZE@
⏎ lavoro	hAFB8IV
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
⏎ letzte	a_/?CHO
⏎ letzter	FQ^2/[H
⏎ lever	8<E_8aE
⏎ levy	lCBATB5
⏎ licence	ScK:P62
⏎ licencia	CfWD5I:
⏎ license	P^MMIL?
⏎ lid	NZKX:A;
⏎ lidnummer	IZVA7V=
⏎ liebe	LNPQQ:N
⏎ lieber	7a8dU;:
⏎ lief	>QURAEX
⏎ lieferschein	ICHM?G_
⏎ lieferung	S>Ba9EL
⏎ lien	bFLI=JW
⏎ lieve	H:RHOI]
⏎ liever	U[ZE6H9
⏎ lift	T/:7[9Z
⏎ ligne	V@?PQGS
⏎ limit	FUGFCa;
⏎ limpieza	c@BEDGU
⏎ line	TEE<O>[
⏎ linea	fL?;.AS
⏎ liquidación	j=EO5T8
⏎ livré	aTGS:=G
⏎ lo	+=UjMCR
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNGIJ=
⏎ logement	R]K>RI7
⏎ lohnsteuer	3=Ea=BV
⏎ loonheff	;=F_=FQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA6F8
⏎ lordo	;GJgCG:
⏎ lost	YYSR8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VY?1SU=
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
⏎ maart	[=SMM?<
⏎ mahngebühr	iKCM<NE
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	cIKMAMG
⏎ mail	TS=a?IE
⏎ main	V<HIESZ
⏎ maintenance	d@J>6IW
⏎ make	aMME>KV
⏎ malgré	nC@K@NA
⏎ manager	9LFTSKa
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
⏎ matricule	UHNFXM>
⏎ matrícula	Pe<<FS3
⏎ maturity	5bKY;DG
⏎ may	W-8S]5Z
⏎ me	i;?<9>S
⏎ mededel	g:AB4DZ
⏎ medical	SWI;QIJ
⏎ medicare	KFKa<LW
⏎ mei	GVCa:AL
⏎ member	MMJ_9BS
⏎ membership	s[J;"8,
⏎ mensa	e:GGFJK
⏎ mensualité	a[<LACB
⏎ menu	eQSBA=@
⏎ merci	S9>SaS8
⏎ met	7CVHS]V
⏎ meter	eNEQA>L
⏎ meterstand	IH=:PB]
⏎ method	4EHJjKZ
⏎ mevr	L5ETQVW
⏎ mevrouw	<@E]WRS
⏎ mi	GKQ6E<d
⏎ miete	MZQ:5@N
⏎ mieter	8_TPMDD
⏎ mietvertrag	M^>S7F7
⏎ mietzeit	SWRLEK=
⏎ mileage	NWJW<KR
⏎ mini	=:SIZLX
⏎ minimum	jSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	OFL7_<P
⏎ mitgli	X]UA?C<
⏎ mittwoch	G=D?DGf
⏎ mme	CX9QgK5
⏎ mobile	>@G=9Gn
⏎ mode	9@L8wF0
⏎ model	EVFD7YK
⏎ moin	S9YFYJ9
⏎ mon	V:H>F<a
⏎ money	]?GLM<K
⏎ monitor	d[DG8E<
⏎ montage	L9?6WRT
⏎ montant	K8?bN6S
⏎ month	XYML4RJ
⏎ monthly	NRZN01]
⏎ monto	Q:<5_GQ
⏎ monture	J;AP]C?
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
⏎ ménage	dGJEBIC
⏎ möchten	9^YHEM:
⏎ n	7k<?SKD
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	n?>AHB:
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	MnNNNN1
⏎ nd	o;F?G>C
⏎ ne	0SGEgXQ
⏎ net	P*<yB70
⏎ neto	I@Gk0<8
⏎ netto	E*8t#3I
⏎ neu	?MYEE^<
⏎ neue	?4SFTUW
⏎ neuer	EJGKQ=a
⏎ new	T.QGGWZ
⏎ next	CVPRJ:P
⏎ ni	DJNaHM>
⏎ nicht	8aUUGR<
⏎ niet	GQECb:K
⏎ nieuw	UANC7Ea
⏎ nieuwe	JVUE8AX
⏎ nieuwjaarsborrel	>>SBE>c
⏎ nieuwsbrief	?TVMIJR
⏎ night	W9CL5^S
⏎ no	"U-TdSb
⏎ noch	CJR;e<L
⏎ nog	VZA.X;7
⏎ nom	8gHGCP:
⏎ nombre	<S@;?Bd
⏎ nome	NW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	8[SUVSA
⏎ nonostante	cJIIENI
⏎ normal	J;EM;V]
⏎ nos	LGIaL>O
⏎ not	OWMU"f1
⏎ nota	BLBaU;E
⏎ note	X,NLRPB
⏎ noth	"5=2|Ig
⏎ notice	XBSDK9a
⏎ notificato	j@JF<GB
⏎ notre	RQRBUF:
⏎ nous	GAKVR4a
⏎ nov	E3AHIQf
⏎ november	a8ARA@S
⏎ novembre	VFSATJ@
⏎ now	N^G<WC5
⏎ nr	IcIP<IA
⏎ nu	DO=I=aa
⏎ nueva	Q<UAaEM
⏎ nuevo	C=IaBZQ
⏎ nulla	:DGBlI9
⏎ number	ZaFV3CD
⏎ nummer	5eC@OFA
⏎ numéro	GAKHNMb
⏎ nuovo	M>XICIa
⏎ nur	16A:Uq1
⏎ nº	5dB:GG[
⏎ nächste	DaQD<1N
⏎ nächster	aBUD?EL
⏎ née	Y[I?CHM
⏎ o	NaN83;W
⏎ objection	aJNKJOE
⏎ objekt	T<=?ZIO
⏎ objet	MaR<A=Z
⏎ oct	<IJU[HP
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
⏎ omschrijv	DOQU^I:
⏎ on	mJ==EHI
⏎ onderwerp	ROWJPL<
⏎ one	OPW(FbA
⏎ online	[F@HT>R
⏎ only	a<C:9a:
⏎ ons	L=QF[JK
⏎ ontvangen	)9>-|?8
⏎ onze	O=UIPIW
⏎ open	0GUB9Vq
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	EGJXO@Q
⏎ opzeggen	8IiH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F2Q=6@i
⏎ orchard	GDLG>aV
⏎ order	0G;vCa1
⏎ ordinary	BCLaCTP
⏎ ordine	H6Kl1?1
⏎ ore	=9H_XCQ
⏎ original	[JOEWB6
⏎ otherwise	_EXJHE>
⏎ our	W2BBFhV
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
⏎ paga	0;EXmS1
⏎ pagabile	n>@=/C:
⏎ pagada	6;YEkLA
⏎ pagado	:LAXg:+
⏎ pagamento	MECQ]68
⏎ pagar	aJJ=QD=
⏎ pagato	.NBViA6
⏎ page	<ID>@Ed
⏎ pago	U:PG]>2
⏎ pague	gFEC4QA
⏎ paid	)ORXtA5
⏎ paiement	a@LPDR8
⏎ pakbon	A;Gj5B6
⏎ paper	Z1W9Q=V
⏎ papier	F;?;;:k
⏎ par	VaHY:D8
⏎ para	T8cN8U?
⏎ parent	O9JATC_
⏎ parish	M>FHF[T
⏎ park	CDC1[Mc
⏎ part	QV=CF0V
⏎ parzelle	Mf<43=C
⏎ pas	QV^8+8S
⏎ pass	>fEAB>D
⏎ passage	^GICU<A
⏎ passenger	U2H<A=c
⏎ passport	TPH?LDV
⏎ passt	T9]R=;O
⏎ passé	UXD85YQ
⏎ past	U;T>:Fa
⏎ pasti	e=FEPE<
⏎ patient	LK>8^CX
⏎ patiënt	S<>G[CH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~1?R";M
⏎ payable	W09gB/2
⏎ paye	@@JiAI8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	_4>c@N=
⏎ payroll	P>IJZJP
⏎ payé	BNE5q<5
⏎ paziente	ANC>c@R
⏎ pedido	H7Do-B-
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:YH@
⏎ pensioenpremie	>?IVAIV
⏎ pension	1BHd8FR
⏎ pensioner	U?Ja;=K
⏎ pensión	C6AZB=b
⏎ period	4jMM3RY
⏎ periode	b4QOE?;
⏎ periodo	Y6HKSES
⏎ permesso	DfJHGJ<
⏎ permit	Vm?O5>)
⏎ personal	NaAJSC@
⏎ período	XBIY<JN
⏎ petit	FN_EYG9
⏎ phone	SSSA=JV
⏎ photo	[aQ>5>K
⏎ piano	YWD;XD<
⏎ pick	:=AbYNR
⏎ pin	3YF:n88
⏎ pitch	S_UDBH<
⏎ pièc	DfJHFG@
⏎ plac	]>IAVW8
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
⏎ policy	QhBNC@B
⏎ policyholder	K[9BIEP
⏎ polisblad	DaCJDII
⏎ polizia	PUEG:GW
⏎ polizza	LdJB7H>
⏎ pool	R@DCa=T
⏎ pop	W9Fa?9]
⏎ portare	;;?GBKi
⏎ porto	O=EC=Ga
⏎ pose	B>C?ScR
⏎ position	K@GSKNc
⏎ post	.WW;H>b
⏎ posto	8_KA;]=
⏎ pour	T=]9EUL
⏎ practical	?PEEGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=VJBBX
⏎ preaviso	FEcHEH?
⏎ preavviso	H6ZF=Ka
⏎ precio	NHZD5TR
⏎ prei	?aG8F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	S@^B=BP
⏎ premio	MdN?E;0
⏎ premis	DcI@BHK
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
⏎ prime	LXVL@SG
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
⏎ prochaine	h9O98?V
⏎ product	/ZY;aG/
⏎ promemoria	7FUF>Cf
⏎ promoción	@;DFEg>
⏎ proprietor	AbIJCLH
⏎ prospetto	TAGD:UX
⏎ prossima	NQWCM=P
⏎ prossimo	:ATaJFM
⏎ prot	USQH=NP
⏎ protection	8bOC;X8
⏎ provider	@@NR?Mb
⏎ provision	g@EK5HC
⏎ prämie	CiM9-DN
⏎ préavi	CVUKCL@
⏎ prélèvement	b/JSB>Z
⏎ prêt	KR@=]?F
⏎ prórroga	W>aH=F?
⏎ próxima	iUD<@?D
⏎ próximo	?7^j+AI
⏎ ps	UBa_7J0
⏎ puede	Q[QU9H5
⏎ pulizia	rAB>2G>
⏎ pupil	bCHBDFO
⏎ purchas	KgEAS?0
⏎ put	MaG<L=O
⏎ può	dH;W7DC
⏎ páguese	jHKC8G@
⏎ période	SSSa7E;
⏎ póliza	SeW@=>/
⏎ qty	Y>FT,:Z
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
⏎ rate	aVWSC5)
⏎ ratenplan	i?D2BCA
⏎ ray	ZQCd/:/
⏎ rd	M@J@UD[
⏎ re	OXZFVG<
⏎ read	SHA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@MNDW
⏎ recargo	kGHF:KC
⏎ receipt	6(BD~2,
⏎ receiv	G8GJk=7
⏎ rechnung	h;;JQ9&
⏎ rechnungsbetrag	^CG<Q@;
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
⏎ relevé	?7;G_;_
⏎ remain	PVE0YB:
⏎ remboursement	RBGa6G<
⏎ remi	BIN_ZC:
⏎ reminder	UOHEUJ:
⏎ renew	UgUC67"
⏎ renewal	R_H7D:F
⏎ renouvellement	GTQI@:R
⏎ renovación	4Di@BCE
⏎ renseignement	@JVZYNE
⏎ rent	aKAGG8O
⏎ rental	]C^FAO?
⏎ rente	8Y>X6:X
⏎ repa	a8C7WS<
⏎ repair	W:QC8Ra
⏎ replace	R:HCR_3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hO
⏎ report	A*?4P1m
⏎ reprise	V@QASET
⏎ reserve	QFIGS_>
⏎ resident	DiX=O8@
⏎ respect	LSKYNK>
⏎ responsabilité	UR@G?ZA
⏎ rest	[6>F32^
⏎ resta	[YB9LB?
⏎ restbetrag	_>D5W<;
⏎ reste	U/:%j=3
⏎ restzahlung	P;J6XFA
⏎ result	DJBJ:Nd
⏎ resultado	PWFT=AK
⏎ resumen	RTB:7Ia
⏎ retour	)7BgN7_
⏎ retrait	^DI?KEV
⏎ retta	n:<:I<9
⏎ return	BG7KKHh
⏎ review	:KIFCHa
⏎ reçu	9ON@n>0
⏎ ricevuta	<5B.m@P
⏎ rien	?aVBRF=
⏎ rilasciato	<e@>?AM
⏎ rimborso	:HTe>KG
⏎ rinnovo	;IfI8FA
⏎ road	:6I<]Dc
⏎ roam	:<YJlGC
⏎ rogamo	hFC9ABC
⏎ rol	JDH_=DC
⏎ roll	a7a@5PG
⏎ roof	LKUE=@]
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	T@E8A_X
⏎ rs	aFMPHKA
⏎ rue	CS?M=[Z
⏎ runs	8aLD;UO
⏎ rupe	>DOSNGa
⏎ règlement	J@W8bB:
⏎ réf	TTPU:BP
⏎ référence	SFIH=La
⏎ réglé	X<H5UA;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCB@R?
⏎ rückzahlung	);As<B=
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
⏎ saluti	a;aJAJC
⏎ samen	f:=;T?:
⏎ sans	?BbY.aD
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWXQ
⏎ sauf	hICKBLG
⏎ saving	@U_GGNM
⏎ scade	=fE?a?.
⏎ scadenza	MdM,R-/
⏎ schade	<N7_TDQ
⏎ schaden	>QBf=H@
⏎ schlussrechnung	VIJW>GC
⏎ school	[2Q9_=F
⏎ schön	R=QA[>C
⏎ se	Q.^NWR>
⏎ season	>bVFS@B
⏎ seat	ZVCQ-a?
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
⏎ sent	ZKaF;BC
⏎ senza	[VHKEJ@
⏎ september	_NDX4D@
⏎ serial	CtDF<:*
⏎ servic	CKG<2Ei
⏎ service	S^M:Q:E
⏎ servicio	OMRRQ@J
⏎ servizio	N5]H^J9
⏎ session	G_@NJ=I
⏎ settle	qDH<4;;
⏎ settlement	e:JMJ?9
⏎ sewerage	dNNJDN>
⏎ señor	UGa;PDF
⏎ shar	=BIY>D]
⏎ sheila	PFML=N^
⏎ shop	>SHC@Db
⏎ should	EHaTS=P
⏎ show	>[<H)cF
⏎ sie	CMFdEIL
⏎ sig	aP=a?>C
⏎ sign	#TJMELg
⏎ signature	U2VaC;S
⏎ sin	>AEEK[a
⏎ since	N]LWE@D
⏎ sincerely	ELWE@H_
⏎ sind	?M^HCHO
⏎ single	MaKFXI0
⏎ sink	dINH@LC
⏎ sir	GjBHIF7
⏎ sister	M@H:d>I
⏎ site	BHPVG?a
⏎ six	e>CG9UV
⏎ sneek	Z8NV<Z:
⏎ snow	O?IFZEV
⏎ so	73<SX:i
⏎ socio	ZTM:HCL
⏎ soep	MFDF9Dd
⏎ soft	YIL>VH>
⏎ sold	>W>JKUT
⏎ solde	F4;DW2e
⏎ sollte	eKPB>I@
⏎ sommation	iCHJAL?
⏎ somme	r?R4<CC
⏎ son	m;K2*9;
⏎ sono	]5XERFB
⏎ sonst	C@VDCa?
⏎ sorry	=,AbL8c
⏎ sort	jBKD9DP
⏎ sostituzione	QKD>MD[
⏎ sozialversicherung	@?JbGE@
⏎ special	;=IN_^;
⏎ speed	M<WG]HD
⏎ spend	8fG@7]3
⏎ spese	xA@=HE;
⏎ spett	NIP@LTX
⏎ spring	b7DRAPD
⏎ sr	SOE]KE8
⏎ sra	F4HWOaH
⏎ st	Y6COG>Y
⏎ staat	nG@;6H>
⏎ stamp	aCHM,@a
⏎ stand	Q,A.S5i
⏎ standard	DVXaAO?
⏎ start	0aJDHf5
⏎ state	M9L[FB^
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
⏎ stornorechnung	)KKIgL[
⏎ street	>RJJGEY
⏎ strip	G;HC7bX
⏎ strom	b@LIFKM
⏎ struggl	cDKHKG?
⏎ student	UXNLXF0
⏎ studio	a:H:SCO
⏎ su	JTKaG:F
⏎ sub	=^JFCJW
⏎ subject	K@gP;TJ
⏎ subs	bFKIRD=
⏎ subscription	kAJ)H:J
⏎ suite	Q6K]RE8
⏎ sum	BXZQV:=
⏎ summe	I:BEm3,
⏎ summer	X=BRGSM
⏎ sun	95@9W^V
⏎ sunday	QBJTVP<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bHNK=MW
⏎ swap	ABaD>EY
⏎ séjour	U@KS;FZ
⏎ t	AJNZY;L
⏎ ta	OR=A_=9
⏎ tacito	BHaLFLL
⏎ tag	=aEC?UJ
⏎ take	V_AM@HD
⏎ taken	@SN<aBR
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
⏎ termin	Q=G5aAI
⏎ termine	[ZV67=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM>GA3
⏎ test	5kB?>;B
⏎ text	49?[7]Y
⏎ th	XQU@7YF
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
⏎ tiene	a@F]9CD
⏎ tier	DVPBaM;
⏎ tijdvak	ZBJX=JO
⏎ time	EZTY==J
⏎ tip	KJ[FT@O
⏎ tipo	B_B<6C^
⏎ title	>FJH>Je
⏎ titre	TXGFUE>
⏎ titulaire	;q>N7E4
⏎ titular	?eUJ;AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	HOM9c9F
⏎ top	I.>;U6g
⏎ tot	SP96YOR
⏎ totaal	V2<7bR4
⏎ total	O>ANfY=
⏎ totale	O03BgV@
⏎ toute	iVJG8L;
⏎ town	5II]?<]
⏎ trabajador	BTJe@K5
⏎ trabajadora	@Z>aBF5
⏎ trade	HW@?;SY
⏎ train	TWKH>HS
⏎ trainer	FaJEGFH
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transfer	@KNWVHU
⏎ transport	VFN?^ED
⏎ trasporto	IFC9[a9
⏎ tratta	7g>D;BO
⏎ trattenute	4DHl?E7
⏎ travaux	YBOH?G[
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	RHI?UBO
⏎ trip	XgC35=O
⏎ trop	5ECl<C@
⏎ trotz	cIFHDNK
⏎ try	CDJEEh:
⏎ tsh	ZBJA5H_
⏎ ttc	P<K@T6]
⏎ tu	Dna)"CC
⏎ tuesday	cML??YI
⏎ tuin	[VXG7I=
⏎ tuition	c8E(W>H
⏎ tutto	N@NIV_=
⏎ tv	W@CJ8Gd
⏎ tva	f1N>8NP
⏎ tvq	eGGCHLF
⏎ two	IJ7;WD_
⏎ type	9l>D<U6
⏎ término	AYYH?GB
⏎ u	FK@]PNP
⏎ uit	aSBF=BW
⏎ uitbetal	5@?s7@9
⏎ uiterlijk	UBIOOD@
⏎ uiterste	l8a?9>6
⏎ uittreksel	VPWJGL<
⏎ un	<BN]HKa
⏎ und	KKXA=WO
⏎ under	B>RXW>Y
⏎ une	HVTO5JV
⏎ unidad	WWIH@FO
⏎ unit	QLIBdV*
⏎ unles	kIU63@G
⏎ unser	IZG6R>V
⏎ unsere	>8[9b[6
⏎ until	7VBPJ[K
⏎ up	J[BB;MT
⏎ usage	daKH;M@
⏎ use	JL7.I^Q
⏎ usted	TQ7OU>G
⏎ uur	U:@?Q<]
⏎ uw	Z]AV=5M
⏎ vacacion	9>UcDHQ
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	6m??5SE
⏎ valeur	KQJ=9>^
⏎ valid	&UEDK^B
⏎ validity	LdMMJK;
⏎ validità	DcCI?F@
⏎ valido	EnBFF>2
⏎ valor	a<P'T8>
⏎ valuation	a:HTTE6
⏎ value	3]DX<>X
⏎ van	:Z3Ma]6
⏎ vanaf	.@QFNUa
⏎ vat	bBMIO?F
⏎ vehicle	BuFFE5;
⏎ vehículo	L^G@WGD
⏎ vence	M]N9Y:2
⏎ vencimiento	Q^F+M3P
⏎ verbale	O2E;QFd
⏎ verbrauch	fA9T;G8
⏎ verbruik	YHOQEE=
⏎ verlängerung	T_LE8F<
⏎ versamento	PTI0PHX
⏎ versement	L4<YS:Q
⏎ versicherte	Kc?U3F?
⏎ versé	<HKaTJ@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:GE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	?a?CZHE
⏎ vervaldag	a9S6R7?
⏎ vervaldatum	TV@2P<P
⏎ vervalt	Ya?4FA;
⏎ verwaltung	aFIF>GU
⏎ verwarnungsgeld	M=D?[DL
⏎ verzekeringnemer	@UaLFLJ
⏎ verzonden	OQW]B@<
⏎ vessel	H]FCaD3
⏎ vet	8[_KHKA
⏎ veuillez	TONU>JR
⏎ vi	^9MHB;V
⏎ vidange	hEKJ=JA
⏎ viele	=O]D>HT
⏎ vielen	S@GNTQJ
⏎ vigencia	VaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	FHMC<Nd
⏎ virement	OBIi2C<
⏎ visa	:[G9i=<
⏎ visit	M<CVS?a
⏎ visita	NQJ==YX
⏎ visite	cHTJ;KG
⏎ voici	O@WIUKC
⏎ void	'aBNaS8
⏎ voldaan	"=B<~<9
⏎ volgende	c+AIG0W
⏎ vom	<?DLTaK
⏎ von	F4Q3n>U
⏎ voor	JDb7a58
⏎ voorschot	eCBCHBC
⏎ voorschotten	P@H]HGC
⏎ vorauszahlungen	d@E3V=<
⏎ vos	OOEM?=a
⏎ votre	H_MWH6I
⏎ voucher	JeB76BN
⏎ vous	PLOQX3K
⏎ vreni	XTOU>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC;CO
⏎ w	=MJBHG_
⏎ walk	SYLCM;O
⏎ want	9OL8Xb<
⏎ ware	@DIO<E_
⏎ warm	_?VG@JO
⏎ warranty	<]IG[DN
⏎ wartung	;i>DNK5
⏎ wartungsvertrag	F_VD=L5
⏎ was	M4IMc6P
⏎ wasser	dC>PEIL
⏎ wastewater	YIJLSN<
⏎ wat	TOPMN@K
⏎ water	a3I/U?Y
⏎ watersysteemheff	XGK?SEJ
⏎ we	NJIWV8R
⏎ we'd	TI;R1Ha
⏎ we'll	&%_c]"e
⏎ we're	P=;LULV
⏎ we've	AD;aaHL
⏎ wed	X?GC?@_
⏎ wedd	_ZJS;?9
⏎ week	GC:JeKB
⏎ weekly	Y;GbEC6
⏎ wegen	87XCQGf
⏎ welcome	D@R[APa
⏎ well	B:cO[FI
⏎ wenn	NWXC<DK
⏎ wer	dZ>@BIJ
⏎ wertstellung	CBDc>CC
⏎ wharf	SN[K?HH
⏎ what	@RSXY;L
⏎ what's	L:]K[LL
⏎ when	:^<_F:Q
⏎ who	HY?I@DY
⏎ why	8BUAdE[
⏎ wie	5PBQfOU
⏎ wien	ODJ:WEV
⏎ wij	JW>CWJR
⏎ wilt	gFYC=F>
⏎ winter	N,@2W_U
⏎ wir	ML,JS4b
⏎ wird	<6La]:8
⏎ with	L<ITdS<
⏎ withdrawal	[7R9I@Z
⏎ without	eN>A;IR
⏎ wo	98@>>>m
⏎ wordt	+Daac:%
⏎ work	CITAS<b
⏎ worker	?^FX9FH
⏎ would	^NOY<H@
⏎ x	D%H]Y2W
⏎ y	59VMPdM
⏎ you	WE5KYA[
⏎ you'll	:C8lC3U
⏎ you're	aLUO::Q
⏎ you've	>c9QK@L
⏎ your	PYIUH-Y
⏎ za	@6??>Ok
⏎ zaal	NCF@?Ea
⏎ zahlbar	a99ONH6
⏎ zahlen	iFEB@GC
⏎ zahlung	Q?CCWJS
⏎ zahlungsart	EFA<dK?
⏎ zahlungsfrist	a@F:QD:
⏎ zahlungsziel	g1@,S:/
⏎ zeitraum	F6:VP@^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF19Dg
⏎ zo	=LABCXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HHDJ?
⏎ zone	?aFC=ER
⏎ zu	U=CEa9G
⏎ zusammen	S:U;Sa8
⏎ zuzahlung	j>BX2@9
⏎ zwei	aXJG;JB
⏎ zwemmen	aKMG@LE
⏎ zwischen	BcGDBGJ
⏎ zzgl	:INFYbI
⏎ ¤	}N+JE9(
⏎ ª	kMG9A?5
⏎ º	J9A=aA[
⏎ à	S[H<W5H
⏎ è	cTEHAJ@
⏎ échéance	WfKDC29
⏎ édité	TVQNDI@
⏎ élève	Q]EAWG5
⏎ émise	R^H@MG?
⏎ établi	BFKKFaC
⏎ último	gF]>'CG
⏎ überweisung	;<?dL:M
⏎ übrigen	WMaI=LC
⏎ ⏎	IRODDAq`,
};
