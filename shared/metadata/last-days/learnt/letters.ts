// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05563,
  lines: `!	5C9RU~C
! !	VPRV?h"
! .	aLYRC;7
! a	=;J]:YV
! die	0:DJia5
! if	BR8AA<h
! il	I_XB9D=
! je	AAROa6T
! le	@UTF[IM
! the	a6OPYBD
! to	iRD>A8B
! tu	JUV?8@X
! uw	CaLJFK>
! votre	?ZP^=BB
! we	KPK/@_[
! wir	8[I?Q_6
! your	PbACa97
! ¤	X*9VUFC
! ⏎	6CQUDuE
%	HK:B2~B
% %	HQKIAa=
% .	FiX<2R>
% :	_<GBZE7
% a	RTFYRC7
% and	YeCH;@5
% auf	93<G>p6
% chf	WUPZ1C5
% de	c;S@7^:
% des	<OMd>FB
% en	BOWJIa:
% fino	?ANA?Af
% gros	@PaAIMU
% is	XNL[@H8
% jusqu'au	3ES7X:i
% kort	XKXD=[=
% less	=@>DBj8
% mwst	K=V=UXO
% of	UNDY[>0
% off	)=:4=~"
% on	E9GB<iL
% p	BrT13E8
% penalty	lLNF;IE
% per	jHONH=3
% si	dMNHDLK
% skonto	hDF9I2?
% sur	V@@DGg;
% to	F;G>?aZ
% until	>?C58;n
% ust	QFJ=Pa>
% ¤	QF=?BGm
% ⏎	ML9UCk;
.	OU;NWH_
. %	EHILSe>
. .	aOOAB8J
. :	C:TVJ:Z
. a	NaP9IPF
. ab	0WLNW<[
. accru	cKLJDKH
. after	IS]W;DA
. ah	LVNKVE=
. al	UU<ND]G
. all	H0SLa]D
. alla	JaM?<F=
. alle	;4W>QE_
. als	hTAE7Y8
. am	BmGI,=G
. an	a6KGG5a
. and	HSXBJ^9
. ander	WDVGQK?
. andernfall	OLcGAK6
. any	TLE/R5^
. anyth	8aUYDID
. april	FPFa86S
. aprè	aAZXD@5
. art	ES[MUK=
. as	mNKB@O8
. ask	_=PJ?YA
. at	R@GDK]G
. aucun	NF1AjCC
. auf	lJ0AI>O
. august	QT<?YAT
. auto	Do?K9E6
. avec	=FGJ_XE
. b	dPKV0:9
. bakker	eWID9JC
. balance	-_K:pE3
. because	X4O=_IW
. bedankt	XFFCS<D
. bei	WDZC<>U
. bel	@cLKHM@
. bent	KRNC4Ga
. betaal	s;>>/IC
. betaalt	fGCIJMO
. bij	^:XJ7LN
. bitte	GBR&X^R
. book	A^??7aN
. both	aGHCIMQ
. box	U;DVIKZ
. brandl	kCBI7IK
. bring	^"9RM8a
. btw	N>aQRB=
. by	aOB<R6R
. c	NaST)HC
. c'est	KWA?[QR
. call	EdM:3YJ
. can	cK>03;Y
. can't	a8FADHZ
. cancel	RUYD:Q=
. card	;KC>XZO
. cash	l=E:2a2
. castellano	=^FU:HX
. ce	a3I;PT:
. check	V8DWI>Q
. chequ	gILGALF
. chf	a>>VGH;
. chi	_Ua>C>(
. choose	BiABA=;
. ci	BD;_.@e
. claim	B5_fCI4
. collect	6;VLdAS
. come	A9ENX,i
. comme	XUaI?>@
. complaint	CGaKYM>
. con	CSFGfL=
. could	w3>183N
. customer	XEUA8Ia
. d	YES>FAT
. da	VPPYJ?2
. daarna	DN]V@AN
. daarom	aYC=7Y?
. dal	WPRDRH=
. damit	JXK@]G6
. danach	PWXH6R@
. danke	7^PJVHK
. das	EXJJV9R
. date	Q1RWMIT
. datum	KGAEbLH
. de	<THKa?R
. december	VANZAS;
. decorso	U^HMHO@
. del	HF>ZaOG
. den	Ja<NGRR
. dent	b@G=OL:
. der	BCDHU>g
. des	Q;<<Q[Y
. deshalb	_CPS<LE
. despué	;YU8;WN
. deze	QFFPTW>
. dezember	RMNcCK>
. di	KTOGaL7
. dial	@JD^76W
. die	:XN[eM3
. diese	=OMX1Ad
. dit	R.RSJFY
. dlamini	^:ULWJE
. do	A_K5IcD
. doe	IPcH:G@
. don't	-D^YN>a
. dopo	CUc@7GH
. dr	W5U>BBX
. du	JPJ_H9=
. due	a>LDX?8
. dès	UCaLDJ?
. dürfen	Y@CAE@V
. e	_OBN%?W
. each	RXDZBL@
. een	XKQP=ES
. ein	SaLJPR+
. eine	Ik=EDDN
. either	4RUKKGa
. el	VHICeC>
. elle	U>UC[CG
. en	aCQ;DCU
. ends	F@FHCe8
. ensuite	KKU?T[6
. er	PR59H@l
. es	DPU*_>O
. este	;GaJXG;
. et	SJR?WCM
. eur	X8ESDEQ
. eén	KUIH@]C
. f	Jj9BFG<
. fall	9XSLWM>
. februar	HJU[?XD
. fecha	aIGW?LD
. fees	S9TE_I9
. ferreira	YI@RO=I
. fill	SC?AEDb
. fin	MTVLJL>
. fino	EJZE?LW
. first	],]RPH@
. for	PLSNGX@
. free	:/D9ZXX
. from	XWTB92a
. für	UXaI*AH
. g	J;QZQGO
. gardez	?RLZWK>
. geen	S=T;BNY
. geht	c3[E?J;
. get	WII=:WW
. give	4T4Ah70
. gli	FFNLaLB
. go	Q=FBYAT
. god	8@IV@f<
. good	O8FIcL;
. graag	hAHE=FD
. gracia	IC<6g:S
. grazie	D>>?e@V
. gst	XIPDOI@
. guest	QPSJXL=
. h	>H<_]@M
. half	rIC81R1
. happy	<F?aV;S
. hasta	;Q>IcCO
. have	LTL<<?^
. hb	aUF=DJD
. he	D8CUHX_
. her	VCI?HK^
. here's	>9VQ_Q<
. het	IKBIe<N
. hij	R?ILZNP
. his	1;YCSDc
. hoekstra	HOB_OR=
. hoor	:^QICK@
. hören	<Y]FEJ3
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G=Ob:;W
. i'm	MQ6jB6)
. i've	8NRKa4U
. ibarlucea	=WR;IHX
. ich	a=;X@IL
. if	MY]8G?O
. ihr	H@KB^ZI
. ihre	L@^TVS2
. ik	d:H@VG7
. il	MIHaB<a
. im	RB]GH[<
. in	]0bBOFL
. interest	_GRM3>O
. iqbal	QUTKTK;
. is	h8PL<AF
. ist	ZS5_GF7
. it	Lg8E=2a
. it'll	.PKaX4O
. it's	ZNM4@?_
. j	[>N]JJ=
. j'ai	RB?RUIV
. jan	UDSKWD3
. je	GI7XoB+
. juni	VXR=EU;
. just	MPJB?M[
. jänner	YJQO>KN
. k	JYDV@HT
. keep	;;<+acT
. kindly	^V]?=@6
. klachten	<HWFVHX
. kosten	>MC?[H]
. kowalchuk	TR@RXI3
. kowalczyk	SM?[9CP
. l	YOKaGL:
. l'abbonamento	9KKGNI]
. la	LZG?a>J
. laat	6<QB9>g
. las	VQXE@HL
. last	d?H8@OR
. late	MCKB?B_
. later	FKaIFDK
. le	[CMLD=Y
. leave	GKYU7:[
. ledna	I?E?bF:
. les	aFWC=FS
. let	<HRE+Mh
. lindqvist	TSE>WCH
. lo	Va6HYH/
. look	RPRa8I9
. los	J<cKNRO
. love	;NOZ@D[
. luego	IOYH>JN
. lunch	?>EEIFk
. maak	pQ>>4F:
. mahnung	kIFJ7LF
. mai	GSJ4IRW
. mail	f[M;7E8
. make	k^A6@:2
. me	pB?=+>K
. med	baC7KH/
. member	c8a=FHJ
. merci	UDP)b8@
. minimum	C<]KRYI
. minut	<LNJKJf
. miss	ZSGEM=K
. moving	M5kOLLD
. mr	W=WDBI]
. mrs	];AaP<8
. mulhearne	[V<TNC3
. mwst	NUJ@[B6
. my	Hg925XF
. möchten	<ZTFEI6
. n	DWF?_C?
. nach	BXOW;HS
. name	?NIKCBb
. nandakumar	TGM^7C3
. ne	T@HZHNL
. new	GU52da5
. next	@^B+p59
. nicht	PZA^BE7
. niet	<+R59g[
. no	5M(9oS]
. nobody	6YGX[@M
. non	"R9Rfaa
. nos	<AYPVK[
. not	TKpP+J4
. noth	%FY]]IK
. nous	LZ6URBS
. november	Y4E[GXE
. nr	k:D;=D;
. number	^MLQAE<
. of	X:DPLDW
. offen	WB>[AKJ
. og	N:8_CH]
. ohne	bPOE:L?
. okafor	aeKICG6
. oktober	EaB;WSB
. on	Hf[C3OC
. once	FaP=XC8
. one	B2G5KkP
. only	K;Ka?UW
. onze	4BZZaLS
. ook	][EG<NI
. op	DXO8V@N
. opzeggen	a>VF?I6
. or	ZFLG=Z<
. order	Bc@:=_/
. osei	FRS_=D5
. otherwise	a,e586W
. our	VHE+ca8
. owner	>LPLXOZ
. p	VYJD9CT
. paghi	kE?B<DG
. para	K]k>,S)
. park	BHGFKCe
. pas	UI<T[BP
. passé	IPaV@>G
. pay	l-=,"i'
. payment	T<Z:>Ba
. pensez	Kg@E>HI
. per	]YVU+9.
. pero	a]6;=I@
. pick	@]AXDM=
. pls	fKA<H@=
. poi	OgN?18.
. por	ZMTHIL@
. postma	H:A>QCc
. pour	FYa20_6
. precio	E9SJFXY
. pric	F9[ICNY
. price	?8QH^ZI
. pued	EH0FYVZ
. puede	eNACMGI
. può	O76ALHh
. quartal	TE=PNAO
. question	=APIaIZ
. quien	R=aA7IT
. quote	ZDIA?J[
. r	hPFK98B
. rate	c=?DSB1
. reed	4OPMlON
. register	N?PWHK_
. renew	3{0D1E)
. renewal	F]VNJM?
. rent	BXZI;IT
. reply	CEQC8aV
. return	W:T9O@d
. ring	NaBN-MU
. rozeboom	TSDFG>W
. rs	aUW5P=0
. s	[K9IKXC
. s'il	OB@]CCO
. same	ELRU6E]
. sans	a^J1?[+
. scadenza	k8CACE>
. se	SRVS>LD
. security	>PK<Y_6
. see	2.M;kYJ
. send	A1VE=ca
. september	a=PC0AT
. shall	<RGeOF;
. she	?XPBZIS
. shop	@SJBDJa
. should	VeKEIA6
. show	ZfEC6S4
. si	MaQT;EE
. siamo	<SNDHa<
. sie	A3ROa?[
. sign	@XIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	[SP;?IQ
. so	d%08NI^
. son	H^JFZK<
. sonst	QIV@8CW
. sorry	G:QZT/W
. stay	GhMB<D;
. stock	R+PGGZV
. stop	T:@ABS^
. su	BT<@YF^
. t	[@<GUXD
. ta	_V66X;/
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	K]WKEM4
. terpstra	L>^DYJB
. text	NQ]:;^:
. thank	=2DI]O]
. that	CeLND](
. that's	X6C?bVH
. the	NRANaEF
. then	BadD<>>
. there	MP9LSQU
. there's	+YPZb9A
. they	PAFSY.X
. they're	WWGGV><
. this	7aWTaD>
. those	g]E?:C1
. ti	GA^[:H?
. ticket	OHP@]=Q
. tiene	bULH>NC
. to	X?]%6^U
. toch	J[QNJI@
. ton	>4SAa[A
. total	O>H[@FR
. traer	WC;DU>U
. traiga	Ya:>CE:
. tranter	C?Z?Ta;
. treasurer	]UJ7V:8
. tu	MV@a<3R
. u	BI7ZYCZ
. um	L:_>FFZ
. un	]RU>-SD
. una	b=?M[NE
. und	T<T:S=X
. under	WSNMNE:
. une	EYQI<WS
. unit	@dSF?@9
. unles	[B[58CT
. unser	3ENDaaA
. unsere	aHME8Ma
. until	WV=C7_M
. up	aTJJEK@
. use	Oj71*?J
. ust	a@^C@H=
. usted	BF>TdL8
. uw	SPL:ORQ
. v	IVH%a:D
. va	b=QLANA
. van	KIZg:E@
. vanaf	JQG=AU[
. vat	PFG;QVU
. veit	XaTB=JD
. vencimiento	T?MIRJE
. visit	<d@@S=M
. vom	Q8MBcG6
. voor	R[EYOL7
. vos	K=PXZM=
. votre	CRDGfAJ
. vous	6XT8_=Q
. vraag	^Y?LFM>
. w	<NWCaFJ
. want	PfFJC=A
. was	XGAa=GO
. we	aVMOF?H
. we'd	PQ5526h
. we'll	5%Y_fFU
. we're	K=:US-_
. we've	^:I7aW2
. wear	X8FAC7d
. well	5PHhM?D
. wenn	XMUI8>L
. wer	YVa;2?<
. what	K?_DZLC
. what's	ZYITCE9
. wie	H>l@HZ9
. wij	5NJdSCO
. wil	?[XG<H=
. will	_5[XGD5
. wilt	TZK>;PN
. wir	M=Ja9N[
. with	hAEEDFD
. without	AY]??AL
. wolter	XVFTGA:
. would	sOQ0/>.
. write	a@XGEHH
. x	C75hI6K
. y	RZQ<?EM
. ya	a;RJWK?
. you	@EGHe/e
. you'd	@KRIA>a
. you'll	/A/ec5I
. you're	@aIOI8M
. your	EX(SjDF
. zahlen	UAF99Ca
. ze	dU<IDMD
. zij	PGQ@OHU
. zonder	ZLh@4G/
. zorg	XaG@OM:
. zorgt	HYP>UCB
. zu	XC@B]DJ
. ¤	o.GCUT#
. à	QYd6)7H
. è	[86:5Cg
. über	aAMa>MB
. überweisen	g;C;II:
. ⏎	^P@UIJT
:	XO@PT>[
: %	7>O3@mR
: .	b@HB@DF
: :	@%G"94~
: a	KHFDPEa
: ab	L;H>?[X
: account	?<aFXNR
: all	4TLXR@W
: am	L6Y0aA[
: and	5:TYCGb
: annual	9@TF_Ma
: apr	BBKEbKU
: april	.CaWH7^
: au	UB>VBHX
: august	6PBE>Li
: avant	_9EU9;O
: bank	KZK]DL>
: bis	>hP4=:Q
: biscuit	MeOCRE1
: bitte	DTZH?IW
: bonifico	h?FS:G;
: by	a<?RM91
: c	LZA?>Ia
: c'est	BO>IQX^
: chf	RHWJWA.
: d	OXN<X@A
: dagen	WKEULU5
: dal	eQ[9,7J
: das	DVaN4D@
: date	>]ECRFR
: days	iDaVG7)
: de	[THQC7M
: dear	8VM>fG9
: dec	a5GM?9U
: december	@Y=]<SP
: dein	TUXFAI<
: del	MaKXOC:
: der	aMVI>N6
: desde	E_BF?F[
: deux	a>_H>NF
: dhr	?LPKZHU
: die	LAc@3DZ
: domiciliación	7KIFjOC
: dr	CPFV>Ca
: du	/bV<QE[
: due	-?]?kJZ
: días	F4_aJa(
: e	<]J>:FW
: el	=KX>aCO
: en	Z:XHLLN
: enero	YV;[3B>
: er	=UYYNK4
: es	GEJ>GIb
: estacionar	eHKHDMG
: eur	[AIUV1:
: euro	fP=?T29
: f	-cI<OIV
: fam	<Y<2QQa
: familie	8O^WYFI
: favorable	FaGFHE@
: feb	b=M09ZP
: febbraio	US?@EVL
: februari	aPKa)6@
: february	a8TW2@R
: fino	AZOJJL=
: flat	9]NV;HO
: fr	bIH9<BO
: frau	M^E;0a:
: from	2qB@%A^
: février	U;SKV?O
: g	7lB@XP2
: garage	^TH?QI8
: gb	=dBCTE:
: gennaio	X5^5ATZ
: giorni	R6]IAMZ
: h	CSGTK<Z
: hasta	_LUJ)V4
: het	WU@JUMD
: hi	TG7O[8M
: hora	F_BC9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YET
: if	B9fGaH9
: ihr	<Qc]:E9
: ihre	QEMDaK<
: in	[QI<FAP
: information	@[QOYN=
: it	B@UaE]E
: j	HXKMZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	T3)[XNG
: january	VGGFM;]
: janvier	TGAAX:G
: je	VRIJ?KX
: jour	a>WMIR?
: jun	DLOJBNa
: june	Vi?-;<G
: k	TKHP:CY
: keine	>]8=PDY
: km	EWHaAJ;
: ksh	WYIAZE6
: kwh	YHFEWM6
: l	^MDWAD?
: le	;aGGZ?Q
: lease	NXSHEL<
: lena	JEO;>Ie
: les	F@DEcFI
: los	A=QIXLa
: m	3]C,g<V
: maart	QSX:D;J
: mar	:D@HU_U
: march	1VR.@5p
: marcu	J=]YCHS
: mars	TQRB8HV
: mart	9FNaCLT
: marzo	JYKL<]@
: may	N:E:P8k
: mese	X<UHTLB
: miss	LSIS?DS
: mme	XRLF3PV
: mo	TCSS=BU
: monate	9>f?9BW
: month	>L_DAEY
: mr	BEFOX2a
: mrs	SGRFaT?
: ms	aQ]=??K
: must	X_MOKM?
: mw	J_;=B^8
: n	Ia;UY@<
: net	kMOIANF
: niet	JYNKMH=
: nil	1OJXe@<
: no	^k+R7:T
: non	aQ<UQ?B
: none	/1?;aRi
: not	q^@G/K6
: nous	_VF6QT=
: nov	=?MJXK]
: november	5lCHVG2
: nur	XZLJ<LG
: nuria	gYEE5G<
: obermoser	g:UX8B9
: oct	_YG9MB6
: october	?d@H6?H
: off	=aJIV<<
: on	UaW:'9K
: one	AXSEK^;
: ore	LO@=;Ed
: oui	<[ZJaGA
: p	DJaa+;V
: page	>FNBEJd
: paid	BGN=aMQ
: passport	FLLD<Mb
: payment	iAL<0CT
: payroll	?PGNaK>
: please	a=:=[BK
: pln	c=CDRL:
: plus	:JOaM?=
: pm	GBa1a*P
: r	Y;AVO1M
: re	@3SPnG0
: rechnung	YB=BYF>
: recibo	dGBIMND
: remedio	@YZCSHF
: rs	XU<ZM>5
: samstag	T8:CAY[
: saturday	g6:7a.?
: se	?Q>7SA[
: see	_UK=OF>
: september	?aG:?DY
: si	ONYG;FS
: sie	SJ9aWI<
: smt	LBEQDKa
: sparer	@QH>XC]
: su	[@>1WaI
: t	<WaOU>F
: tage	bI@Y5:M
: tan	UQJR@MT
: ten	GHDBc>J
: th	[aIDYH1
: the	e[Q9A9C
: tischlerei	MFD:LE]
: to	U]DKH?C
: troi	O>UCNF[
: tu	VaU:5B7
: tuesday	Y<IDC;]
: two	T?AAM@]
: u	LO9YUW9
: uhr	R8?6*Ju
: unit	XTPJQH9
: uur	X<AX<GZ
: uw	7NdRNEB
: votre	@Va?LXN
: vous	-OJZaDS
: we	3]cPCN?
: we'll	9KZFaK@
: with	FDIDDEa
: x	^4BJM=Q
: y	@;HD=Gl
: you	<S?@RZX
: your	<dMA^M8
: ¤	SMBda-2
: à	aAP;D9X
: ⏎	ES?MO>j
;	LO]PW<E
; a	[@_MBM:
; after	TJXT;AP
; der	O@WKBNX
; despué	<SKe<E=
; el	2K[HXIQ
; es	FJeI?ME
; if	FdUVAK1
; il	aRLVAM>
; it	C;Pg;@L
; la	iOK<HI5
; le	KS;AaD<
; no	WOEC@K_
; otherwise	]KaBFC4
; se	G7l]>M:
; si	NaEJSM=
; the	N^MJa;"
; u	3aHHHG_
; we	J3aCXGU
; you	ND>WaEK
?	[Aj44bF
? ask	aQLATF8
? bel	[]=?<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	T[K1>SP
? dann	3P_;WX8
? even	RM]KAJ;
? geef	MCOa<IB
? if	^VUIDJ:
? la	e_;F<H?
? laat	5PZYMDB
? le	T[RE>LF
? let	6R_ADBR
? meld	CSfLFB<
? no	2Hf:ZZI
? reply	MFTCV@P
? ring	K[OCXC<
? send	c=GJX=<
? stuur	HSF>NE^
? switch	7UbF:;S
? tell	HB^CY@Q
? thank	hJMK6FE
? the	aT@D:QH
? then	JMOF]@P
? u	MTKNKZ@
? un	@OaGWC1
? we	_;N>4_G
? we'll	W_HG=N;
? yes	:XPFEWL
? your	AfMIKA8
? zeg	>9mICJ>
? zet	?AfLEKK
? ¤	PGIJZX@
? ⏎	J2I0>~F
a %	a@JD:]:
a .	EfDLV=G
a :	EJR=L6b
a bill	2@KXH_c
a bit	LFGWN?Y
a c	YN8QR8A
a call	]bT;9;1
a car	OSEaND8
a card	w888%<a
a cargo	QOT:WB<
a carico	F5I7f@N
a casa	QJH[:[=
a case	=8F>@m8
a cent	<VRIaB>
a certificate	IAKDUJb
a chara	PgEV=B.
a charge	_>eA;FD
a check	TG6j@B@
a cheque	SL@o&7+
a chi	K@TG?b;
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
a domicilio	UUMZ?K<
a días	aUMJ>MI
a euro	6ETTV[:
a febbraio	HIaKDLE
a fee	AbB@<QR
a few	QPV<TMI
a final	V^ET>L6
a finger	Z0]C[D7
a first	DFGa?BQ
a fixed	U^RHCK9
a form	UNGY=JR
a fortnight	VXR5U8E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J?@bd5
a full	AWI7AQ]
a further	GPl@TE*
a gap	aD<K^F8
a giorni	e?UA<D<
a glance	?X[JDIK
a good	_8ZW?;L
a grace	J<dLFMB
a h	KMTZ9FR
a head	bEB9RZ6
a ingresar	nJL:9DD
a las	YFNJA>X
a late	UaKHMF<
a list	HCM@KMc
a little	;KCQ5aX
a look	3^?@WPI
a los	I4ANXBf
a m	DZK?WFQ
a mano	KZL@>GO
a medical	:bJE[F?
a member	Z@OUGMO
a meno	S4gH7J9
a metà	XQBA;=^
a mezzo	S=eJENC
a month	0^aILP<
a month's	A7DJ@Gf
a más	e1X]"=0
a name	7?JFFVc
a new	EsR6%6L
a nombre	]aMH:J?
a notice	cXEKHLD
a nuestro	fEXF;J>
a pagar	l/D5MAA
a pagare	gLK?CIG
a paid	9RcFYHB
a partire	?]PHCLO
a pasar	fHDI<MK
a payment	X4D=VBY
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	=@I[?GS
a photo	LHG>@@d
a place	i=734,a
a plan	TRZHAO8
a plazo	4^A=7?c
a posto	)?AGsI;
a prepayment	l;KFD>:
a presto	La@F<VS
a quarter	EAQJP_?
a questa	=VZY:E?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	Q:YUSIA
a rate	kGL7AHC
a read	YDJA^K=
a refund	9HD,eZU
a reminder	IZB>RGT
a restrict	cKLLJND
a review	^UEC6@Q
a s	l@R?J??
a saldare	hLIC=IE
a saldo	ICI?bG=
a second	[EAN2aL
a service	>OZHDKU
a short	=OIZE@[
a sign	]<ODE>Z
a single	8c8S^NB
a small	eV?87J?
a special	YWDPAD<
a student	VGEC<G_
a su	+YXaO>I
a summon	fIKK>IB
a sunday	[CDAZK?
a suo	FAEiIAL
a tax	N=KDBaW
a tempo	IW8DUHX
a term	IJbIFJG
a thing	8USTRIF
a ticket	aWJHA@D
a tiempo	P5BB^HZ
a time	I@]HHFZ
a todo	T?;_KFI
a travé	E@WGKMa
a tu	<:a@UDY
a tutti	V4W=8NY
a u	aCOEMGJ
a un	?XQTIFJ
a usted	PEaKDLF
a voce	>N_KGKP
a vroom	R@IAOWS
a wait	GYTZIK:
a warrant	kBJE9@G
a week	EF<^OIS
a year	'Po8TP>
a zone	X?DE]D:
a ¤	<?UPJ]S
a été	S4.aWBW
a ⏎	?MDPJ@d
aalst ⏎	VTIFKW=
aan	RRN^>MB
aan .	VWEF9JQ
aan :	EGRQKa?
aan bij	PLD^>I<
aan de	SFI(UDZ
aan euro	EVULEL>
aan het	XMD<YCI
aan huis	[FG@6G_
aan je	ABAbUIE
aan ons	X9RLQCN
aan u	=HKg:HG
aan vast	D0^A;aT
aanbetal	_GEQ7E@
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLENA
aangetekende	NLZLQL>
aangetekende brief	aOQMCM@
aangifte	L@ZRVG;
aankomst	?@ACXDd
aankondig	aFIFMJ@
aankoop	7[E<Y[7
aanman	Q<@BcJ:
aanman ⏎	dHIN<OM
aannemer	EBDGDFg
aanslag	O:FM_:4
aanslag inkomstenbelast	RJK^5HG
aanslagbiljet	_AAQKE>
aanslagnummer	YGDKQF@
aanslagnummer ⏎	^HHOEG@
aansluit	OD=DaM>
aanvraag	aMCR5<[
aanvragen	WBOHWN?
aanwezig	36DS??h
aanwezig :	7:A>B@k
ab	KJJ>GTY
ab .	@J[H:?b
ab :	%V=5i<U
ab dem	EaRIF@U
ab erhalt	gLBICLC
ab februar	d;?GYB6
ab uhr	;+AR0Vg
ab ¤	33V1Kn,
ab ⏎	YW3MF5C
abajo	kEJF;K@
abara	EQNW4DW
abbey	L@CTFG]
abbiamo	HA8SZ?a
abbiamo ricevuto	B:8A[I_
abbonamento	/kV1IY"
abbonamento annuale	0hXB9A>
abbonato	W7O>V@R
abbraccio	F2V9M@^
abbuchen	gCWE3JC
abbuchen .	fDYG6KF
abbuchung	bCZ5H?@
abbuchung :	OUO@UIC
abbuchung ⏎	_KOIBH>
abend	]=SZ;JD
aber	c:YCY;<
aber nicht	<eJMBMB
abernathy	]P@@QEN
abernethy	P=^a7E@
abernethy ⏎	PB]Z?ID
abfallwirtschaft	X=G>W@M
abgeben	YSG=1?T
abgebucht	+IT3lBU
abgebucht .	*1F7kG^
abgegeben	71>S:>i
abgeholt	RT@9S<O
abgeholt ⏎	RU@:P<Q
abgelaufen	[7ABXHU
abgelesen	T=3;dHL
abgerechnet	f1:V893
abgeschlossen	%Q^@rI7
abgeschlossen ⏎	0JSEmMJ
abgestellt	@>FGFHf
abholung	6NLaXBH
ablauf	HcL>I>?
ablauf .	9YeG@J6
ablauf :	EfBJFN=
ablauf der	S<QJ?M]
ablauf des	YR?KJGS
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;O2O8
able to	Wc;O2O8
ablesung	E:RaGFY
abn	NKUMYH8
abn ⏎	NKUMYH8
abo	RSaMIC.
abo bis	J@cNMNB
abogada	dBBLBOV
abogado	]AOJ@NY
abona	U554l?2
abonada	=]X>ZI7
abonada el	@a@EUJ>
abonado	9cFTO?M
abonado :	?[;MFI[
abonado ⏎	DUOSaJ@
abonar	Z<?.S[5
abonaremo	9?Pl5E=
abonará	8GF_9=Z
abone	lEDB4KU
abone el	eJKHBNJ
abonnement	7pa*E54
abonnement est	@NaKTFL
abonnement loopt	KUPLUN>
abonnement op	B7fI>HC
abonnement se	?aNJCJ?
abonnement ¤	aH@CKKG
abonnement à	HUUJTI@
abonnement ⏎	IYZG:J5
abonné	UMg:;FD
abonnée	AS]LFL?
abono	S_Ka'1P
abono en	ZDLb9I>
abono joven	?m6DCB8
about	"Y@OW?m
about .	Z<JO@YT
about a	<aSW>>J
about february	3@K?d@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CX<BC@_
about your	=pSPL:"
about ¤	@Y9?@La
above	cWD%BXD
above .	cDTD?IP
above the	ZDC8<WV
abr	B<F?:aR
abrazo	6RP:Y7^
abrazo ⏎	;OPDbEN
abrechnung	YH5^F>;
abrechnungszeitraum	SB:YXK;
abreise	>HKCaGS
abril .	eQMEHJ3
abril de	HZLK>AX
abrimo	?KFKLaQ
abroad	8a_V>T>
absagen	7<RWCJb
abschaltung	eEIF=KG
abschlag	X7C,fE7
abschlag beträgt	_D>ERMC
abschlagsplan	8GEAlIK
abschläge	L;G]O?J
abschläge ¤	TG>UOIA
abschnitt	CFC:9=h
absent	V6V9@WR
abteilung	TX>FAEP
abwasser	^LNV:MF
abzug	mDKJ,=O
abzug bis	kKKE;HG
ac	a=L=DEg
acaba	9fQ8S9+
acaba el	=aY:891
acacia	6OVU5ZL
academia	g5;JRP.
academic	K6=X;Ad
academic year	N:=Y=FT
academy	ZPCX;?H
acc	b;D9T>C
accept	F"XfcS=
accept .	QJX];H>
accept a	GE_ZBI?
accept by	;ILU?bK
accept it	T;ENI>^
accept that	@FLaaL>
accept this	:IG@R_V
accept your	=;AacG<
accept ¤	iGKD?BD
accept ⏎	HDK[VD>
acceptance	=;I_G^M
accepté	WRB:MDR
acces	LnE:N64
acces to	XUTCWJ=
acceso	Z]NE9H:
accolta	Q<D]OI;
acconti	fBF9LJ<
acconto	V9@CYA7
acconto versato	SKM@VKC
accord	CDCC8b[
accordé	QWCa@M?
account	N1E^g>F
account .	>^B]])2
account :	G8K[WAL
account and	6?SOaaL
account are	?XU]9@E
account as	[8DaHJG
account at	CV=J9Ib
account balance	4@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaG?
account ending	K=W[NGK
account for	[NS-U<G
account goes	iCM?@L>
account holder	a9K@7Gb
account in	HFJJX]:
account is	M-7HnM;
account number	TNF."Ho
account of	C<K0[>a
account on	E2DVmJ6
account ref	eJNK>IH
account statement	@EHD=Kj
account that	Ba@^@I>
account to	n:F?7C<
account up	fEFRGK@
account we	B>>^TNU
account with	Z=M9TJL
account within	IJL[PL?
account ¤	jGJP>F.
account ⏎	R>RD:4l
accountant	YWL:HF_
accreditata	6IJfUKH
accreditato	6@Di<JI
accredito	1=Bj/BO
accru	[AIQ7EP
acct	a4:>b;,
acct ⏎	aGHLKDC
accu	S^H<O?<
accuson	ADPEcN?
accuson réception	ADPEcN?
accè	HR[ATE:
aceite	K;A=QE^
acequia	bG]G7JC
ach	;<dQ<K^
achat	R[H8OT6
achebe	RRRKW;C
achebe ⏎	V<J>XEY
acheté	<aJ@:X=
acheté le	FbHIDEG
achetée	6b<K:a6
achieng	a?F>EYG
achille	:IQG_FY
acht	LTHNaV9
acht weken	?ZLUXGI
acht wochen	URHL[L9
achter	OL<6aVG
achter de	GVHAS[6
achterberg	JhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>C]FV
achterstand	U_BI9NI
acknowledgement	<KL<]Lb
acompt	R>=SYB=
acompte	]:;a8L:
acompte de	RGHY3VB
acompte reçu	aJLV4LF
acorn	R7APT;V
acorn nursery	??F<aE_
acqua	kFG;5AV
acque	QDJFZL@
acque del	QDJFZL@
acquedotto	B>CeN?S
acquedotto del	KGIdGD:
acquisto	a^D.5?]
acquitter	wCEA0G?
acquittée	*ZA2vA;
acre	YgF<;G9
acros	Y9F>;aQ
act .	U=IK^NI
act for	J;J=;_]
acta	?6B@WEh
acta de	<>HFWKa
acte	RLCV=VN
actif	S]PC=HH
action	@0@a]G]
action is	=F@AWIa
action need	9HLaUHC
action ⏎	<ELRBMc
activa	8L[D[IQ
active	]dF>FB/
activity	F@C<FQ^
activo	=]JI[MJ
activé	F4fGY@E
actual	Q>mR,DL
actual :	I<eJFLD
actual ¤	a?DICNV
actual ⏎	a>VJ?Ka
actuel	D?aKGIY
actuelle	??aJ@JW
acuerdo	I?PN^JG
ad	L^J:GKO
ad adempiere	cJGKFNI
ada	If?E4HP
ada lovelace	@iAH7LB
add	sE>;1_:
add a	I>GS?aG
add ¤	f?A?K[7
addebitata	;=iJZMD
addebitato	/VEOgHB
addebiteremo	>FhJGF?
addebiti	7I;A[HX
addebito	7,b5v?4
addebito diretto	L;BBaID
addebito il	>>dHQIF
addebito in	IIUAcF:
added	f?UW:AA
added .	fJMI=IF
added to	dC]S7H:
addition	HGM@JMc
additional	aBB9WC?
addres	,a2KI[_
addres .	<IFLaHU
addres :	SCGBLJa
adempiere	cJGKFNI
adesso	a?dC@M=
adeudo	aKJIOMA
adeyemi	EKFOdPG
adeyemi ⏎	?PKDcKN
adhérent	QOOLST6
adhésion	@QaHSL<
adicional	_?TMRO@
adicional .	Z@UNUOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	b@?NME?
administración	R4M5cDL
administración :	DIDKdLO
administración de	MCZ@MKW
administratie	WVL>RF7
administratiekosten	QII<YLE
administration	MEO;6Wb
administrator	QEPa9FD
admission	Y*;8WN]
admit	S[@<97N
admitt	D9HEZ>_
adre	WXL>5FQ
adresse	T@XB[G=
adresser	I?aFEKM
adriatica	Z7DRF@Y
adult	9i2]PK=
adult ⏎	6UHQXTO
advance	ZNa^@35
advance .	MFeKEL?
advance and	T>a[KM@
advance on	CcFEXJ8
advice	.QHx-:>
advice ⏎	%LLw,?G
advise	IaI?<HG
aert	AH;O]>M
aert ⏎	DK<4_?P
aeschlimann	aRUB:M7
af	6dO2a/J
af .	NTO*S8U
af op	:g@;W>D
af te	b7P?TD<
af van	3[Q7ZJ<
af ⏎	7Y:>6D_
afbetalingsplan	dFCNEOJ
afdel	9NZRaJ;
affect	A97<>Cs
affect .	87D?BHo
affitto	eEN>2DH
afgegeven	CaFAKCH
afgelopen	LaOO=I=
afgeschreven	_?ICAIQ
afgeschreven .	bCFF4LT
afgesloten	[?=BLDa
afgesproken	FfGL;L7
afloop	SZTM@KF
afraid	?]a]7H3
afreken	K=HWaF4
african	ZKKS?NL
afschrijv	*;f>bAI
afschrijven	d;=<VF;
afschrijven .	a<?=XF<
afsluit	_CJEQJ;
afspraak	;ZGDaDP
after	cbJ87NF
after .	JQD<IRa
after april	KaTB;;S
after days	C6aaBJL
after december	XNIV>a1
after due	iJMD=NC
after easter	LTZJSG7
after february	Da?>?WV
after it	aSIFAME
after january	JJA7GfA
after march	a_63NT<
after that	Mg[;*@M
after the	U<XLNKO
after this	YHX>MQA
after which	PaJDQI;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9a
afterward	RSM96DV
afterward .	a?:>?=d
afvalkalender	@AB>R=b
afvalstoffenheff	JDE7cF=
ag	T=EAVGZ
ag ⏎	RM;M]PJ
again	SSH9O1a
again .	Pa[RJ@8
again before	8aLC[KI
again by	7=>VTGg
again for	PR]GAI>
again from	:9H=9Sj
again on	PXD:GHX
against invoice	9[KVWK?
against the	4XUGGMa
age	B?I7FTm
agence de	L?][EZ=
agence du	:GS7R>a
agencia	e>4[7CH
agencia tributaria	BKLdCL?
agency	PHCTQ6T
agency .	fEIEPL7
agency ⏎	JPHWS9K
agenda :	^XQMBL:
agent	MDFTNc5
agenzia	fCITFD4
agenzia delle	SGGb9K@
agenzia di	O?YDXKH
aggiornamento	?aD@>FS
agm	aBIGA9S
agm on	aP:NR@I
ago	@cUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;bFF@FQ
agre	RQ7d2&T
agre .	-H@TQBf
agre to	FZIKP?U
agree	bE<LJPI
agreement	8hY<H2P
agreement .	^G[GFM@
agreement come	;fRG?K:
agreement has	D>aC_OE
agreement is	GYW>aJ2
agreement sign	:SEG@G_
agreement ⏎	>eH,34[
agréer madame	>TJITNY
agua	A3JhT<F
agua del	:KHhHJD
ah y	JSZGHD:
ahead	KFW;UFW
ahead .	:MWOVGU
ahead of	F4[<]E[
ahmed	C_DKDZ4
ahora	W8OAWJT
ahorro	;UDS'>f
ahorro ⏎	9aR=<FY
ahí	NVQAWB7
ai	FGR?X>Y
ai genitori	a=PEQJ>
ai sensi	TIUL>MX
aid	@b:@YIJ
aid at	InKKIC/
aide	>CEh6SO
aids	B_IEOV=
ailleur	@_NLLJC
ainsi	L:_LHWE
air	TQB8JLT
aircon	]XTH@K?
aire	I4M9YA^
airport	=LGIfGE
akela	cC=;Q>M
akkoord	MA>CXE[
akte	C]F<bH?
aktenzeichen	?@EaRDT
aktenzeichen ⏎	HBJ]OD8
aktiv	@aXA@@A
al %	JHLB<bD
al .	C7I[LXX
al :	]LJF4Ja
al aprile	^^HH;D7
al año	=<^AOHW
al banco	WWOAQF=
al betaald	cZ=O9LA
al cobro	=fT@FL8
al correo	O:eGHL=
al corriente	L8?BNEa
al de	JW>N4aU
al dicembre	@9FOSAc
al día	VC;AQJ]
al e	G@VN[NE
al een	EAPJaLH
al febbraio	GXQ1)aO
al gennaio	JRGI?.a
al giorno	<bSHDKD
al giugno	HZKEaE0
al luglio	AbLGCI9
al maggio	8EaD<GY
al marzo	MKX>MKQ
al mes	1eSO53F
al mese	,Lb].W&
al numero	3>VGdF3
al per	[>F;:C^
al più	K.Ta@BR
al vencimiento	@]XJ@L>
al ¤	AA@;J=g
al ⏎	WXHD-*b
alan	BQDW?F]
alarm	AjP-J2D
alarm monitor	IWRGHK;
alarm ⏎	ALVB=A]
alarma	PLWKRM@
alba	=XRJBIY
albacete	SSKU?X<
albert	VLDD]K>
alcun	4YG:RG^
alcuna	;[BRPMZ
alder	eUJ<.<T
aldou	^KYQ;@@
alert	>CGFXd<
algemene	XLOY=DJ
alguien	R5Pa8JU
alguna	;9_LZNT
all	+EBS[]W
all .	HI?M?0i
all at	[VISW3,
all day	ARIHC@_
all in	V>]FBTI
all member	G?H<VG_
all of	>.TXTC^
all paid	4W@^R:@
all set	E9L>@If
all staff	8^<_<CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Bf<LF4Y
alla scadenza	4aKKcMB
alle	B7P5QSm
alle .	CWO8-8g
alle gute	?=IZ:Fa
alle in	@>GIXF^
alle ore	DKID>Gc
alle stesse	HAhMJL=
alleen	8>K5ZU_
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	fDI>>LE
allegato	z;@;2EH
allegato .	kKDI@JI
allein	DaKLHK<
allemaal	ZNEH@IW
allen	e8[?EH?
aller	>Rd:?JR
allgemeine	@KAA[GY
allo	RK<7Q?a
allo sportello	IML<SHZ
allocataire	TSAO:FU
allocation	;MG_<JV
allora	;aNJ@LJ
allotment	MZ_II9F
allotment plot	VF^GJJ;
allotment ⏎	@^OZ+CS
allow	D^=eA4J
allow until	=ALj9D?
allowance	CMOqC=%
allowance ⏎	LAK^WF9
allée	HXHaJK<
almacén	LCMLV?W
almenara	6XG?gG?
almendro	^=LH4H_
almendro ⏎	W@PJBKX
almeno	I:nJHJK
almeno giorni	HKaNFMF
almost	4p:7]?4
aloi	aSR=1DK
along	OgPW0J+
along with	MaM]9I8
alor	]ZW<8B3
alpina	LNV?<Ga
alquiler	TFT6KEW
alquiler del	gRBGAKB
alquiler ⏎	[TICMK@
already	F7;TWS]
already paid	aSFQ5EI
als de	S:TWOK<
als gegenstandslo	VED=aGD
als je	8I[B<ZN
als tage	WCL^>OE
als u	?]gQ8A*
also	qIWNI2*
also bis	ZaQ:=>2
also nicht	IO7^YMG
alt	9<C4n?:
alta	DaGM>IT
alta ⏎	KV8[MBK
altdorf	]IPSMH=
alten	1CTB?>f
alter	DQH>RJ[
altijd	N'Y=ABa
altiplano	EBYUYL>
alto	W=AMGJ[
altogether	j;XG:D<
altri	DJ^IU9H
altri dodici	F=iNLM@
altri mesi	9Y_D9A9
altrimenti	^JO9PR:
altrimenti il	TO?@QZN
altro	;G_K]BE
altro .	9;FSaKZ
altro anno	=2wI;J8
alumna	JINWX=A
alumna :	WDFAVE<
alumno	m<J9DCC
alumno :	S?HCXHR
alway	HI[VA7Y
alway .	M1aSHA[
am	=S:RNAj
am :	=gFNF8C
am and	9AR;>Ao
am auf	DBHd?KC
am aus	K_DY>F>
am b	8nI<AI1
am bei	CTRGaMC
am dienstag	99UBD[X
am donnerstag	>QTGEJY
am ein	DCB>ZH^
am in	@<XJJLd
am ist	A7V?]JV
am markt	XNW?Q>E
am mühlbach	UGJJ@N]
am on	B]<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	UEY@U:J
am schalter	aBKB;FW
am see	IUP=^G7
am seine	IaFKGMA
am tag	:bZFDH9
am to	E1@G7Mp
am um	^M6M.DT
am und	aSOH?LC
am von	4-J2nGa
am ¤	OBK8aB[
am ⏎	H^:?QCS
amalgamat	W<D6a8N
ambulance	^MLCRL@
ambulatorio	a/77F=a
amend	<?dEDKZ
amende	FEUCX^8
amende forfaitaire	eHHKGI@
amende minorée	fIFJHF@
america	@]KCJWJ
america ⏎	KaMNML=
amica	SR?YRF;
amici	5]PE@WQ
amis	X9SZHA=
amm	_FFE>JT
amministratore	RDQ@?G]
amministrazione	G?ZD]LA
amount	GAIkWA;
amount .	aLLT@NB
amount :	3SZ[L<X
amount by	qAKR3D>
amount due	OBFaLB@
amount is	;>Ga_H3
amount overdue	eNMJCLJ
amount owing	ZLM=OK?
amount payable	XaKPCI.
amount receiv	3IM=nK@
amount rs	VYKJOI<
amount will	:GIWdJ:
amount you	GIO:bLJ
amount ¤	D?CaV:L
amount ⏎	b3@Y?LM
amparo	2a6WZAL
amrani	V[WT6H<
amrani ⏎	ZYRI=KD
amt	bJQW(V/
amt für	NTC_8>7
amtsgericht	a@HSNEE
an .	FH[YZ9?
an account	T[;;;[=
an alle	[YK:45L
an au	D?IKaNF
an das	H=YTYH7
an dem	U4ZRKHT
an den	I4BJ[F_
an der	QXE<M5Q
an die	HR?ZS9Q
an dies	:DGHIcQ
an email	D>aNMMS
an end	KZPLI7M
an engineer	CRWGE@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	;<=R5]d
an ihrem	<g:V<F2
an initial	eHNFGMI
an instalment	bCXEKOC
an invoice	P<F@KaK
an offence	EgNICCG
an sie	7>Mj>C;
an uns	UYCDXD8
an ⏎	M:bENT9
anbei	bEM=KED
anche	@ZbAFMG
anche per	=4hB@GN
ancien	BRFB8Ic
ancona	JUDT@HU
ancora	jEC@X<:
ancora fino	@9GJfI<
and .	U/QRG<X
and addres	G>LEGHh
and after	>]XFE]6
and again	K;R>_?N
and all	?DPZ_7D
and am	DGP??Df
and any	]I>YOHA
and april	]>@@/SX
and are	ZNWPSE=
and as	?]]MAM:
and back	J>I>SYU
and benefit	<FHLJIb
and bring	CaOE4:Z
and by	P^IJET?
and can	X9DC?Hj
and collect	=0ZDaMT
and come	_BC7T>S
and content	>?W[ZK9
and cost	K=[UR=L
and december	Q-KHN7i
and don't	[3LGUV5
and ends	:f1EXDS
and february	"@:5Uag
and final	TSCQVB=
and for	7X:FTHa
and get	5>@,4uI
and go	a>NC]J9
and has	f>SB=HP
and have	bV5G5SJ
and i	]CO[6<I
and i'd	AYYY=GG
and i'll	W.IfLX.
and i'm	mHD>AF9
and if	Y6[A^=6
and includ	X^e08A+
and insurance	:VFECWY
and interest	f]Q56F1
and is	e>jT%8M
and it	X@LLVIP
and it'll	CGZSD_:
and it's	QbSQ8F4
and jan	bEM;6^@
and january	F->L1Vf
and june	83bFeL7
and keep	ILWE?a9
and last	Fd<GAML
and let	:_LYKGI
and look	X>SHHYI
and mail	RcEC;HF
and march	73O*SSu
and may	Y9WB@_G
and mr	aUC04:M
and mrs	>Z?OWRI
and must	IUGZIZ4
and need	X2R6;@h
and never	kULC5I>
and night	WWLKKT:
and no	NdF2QS<
and not	T[O593S
and noth	UA>U_=M
and november	Q7GVWCT
and on	J>=aC>[
and only	I;R[YAS
and open	KAIE<Df
and other	E<WKLLd
and paid	;DKHgGK
and pay	UJK1)fD
and please	OB^ZJK;
and pm	>GTHIIb
and re	R=[F7TV
and renew	H0bMBKN
and reopen	;?YCVYa
and return	SR779X]
and roll	J9gMMNB
and runs	6eVGRK6
and send	Ga@*a6W
and shall	9QZZBJS
and should	5BHuO77
and so	XcHRM>%
and stop	;WCI^<O
and take	IZM_NN&
and tax	DGMFKJc
and tell	6Q>UQ?]
and that	NCV=Y;Y
and that's	9bCTa9%
and then	VVT@S-H
and there	@AGKY@]
and there's	B<M?JRg
and this	M<FJdKH
and two	GYO?^C:
and we	UX]S>FA
and we'd	Tf>F>M9
and we'll	N;N@+uD
and we're	;>U^@Fa
and will	%:Vf[NZ
and would	f<ERFI>
and you'd	P[R@@BN
and you'll	>W[?-F_
and you're	IWZa/;A
and your	Vf14VDE
and ¤	_8j_;21
and ⏎	hHL;G:I
ander	aDZ2F;I
ander wordt	VAeDBMA
andere	RLK>[DJ
anderen	IJ8@aVT
andernfall	]V[=8A1
andernfall wird	OaTA>J9
andina	aDOX5IS
androhung	dKBMEOL
anfrage	I?aCBa7
angabe	ICDFKJa
angaben	C?9>SKb
angeben	eDJDLL<
angebot	"H4/,xM
angebot nr	.5D9;kZ
angebot ⏎	9AD?@g>
angekommen	MCITaC.
angekommen .	UH7WXF7
angela	@C[JUNV
angepasst	DPEY]I:
angler	AHKB;<a
anil	UTI<SAL
animal	]dG806I
animal servic	?eJGDEC
anja	QP?YWHF
anke	aY@X%?Q
ankündigung	cCFH@JW
anlage	aWIV<NE
anlagebetrag	4fW@<S7
anlas	LF[GYN=
anmeldung	?9a9T^O
ann	QJE>JAa
anna	<cIG@GB
anne	aSHL6CT
anne ⏎	XaLV<L@
anneke	>@@;X=c
anneli	aa-P@C@
anneli ⏎	O_BQS9@
anni e	IBdOJOJ
anni ⏎	GCaG?JZ
annika	IYE>B5_
annika ⏎	[XJT>DF
anniversary	S_LNJL>
anno	>:iAYQJ
anno .	J?iCTG1
anno a	OSTJ=Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LBX@Z
announc	T;C[FWK
annual	CKR6PEf
annual assessment	iLMIAL=
annual benefit	HFL?ILa
annual fee	f0G8YY)
annual general	>OYDGL[
annual leave	@YBdBK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	PeSG><<
annual premium	QIZB7LX
annual rent	OaAFBKH
annual statement	4AF62Ft
annual travel	AL9LAXY
annuale	KYe866,
annuale ⏎	3]aH;GD
annuel	RbT=NA3
annuelle	LGX1UOU
annuelle :	S5a7THS
annuelle ⏎	9=UG@Gd
annuity	6LMi@LJ
annulation	<:?VNR]
annuler	@RIAHaU
annuleren	V?IF.Bd
annullata	:A>?pG?
annullato	<90ee?5
annulé	5/TadCM
annulée	F:=7bBN
annulée le	8LMIeNK
annulée ⏎	5KIGkKD
annuo	<RcDJIN
annuo ¤	<>bLVMJ
année !	?<VC?Gc
année .	JZYIQI3
année et	?NWLKMU
année ⏎	VC>VOKT
another	@an7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	WGQEaC9
another season	?aVLILB
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	eLGHGH?
anouk	UZKR<C7
anreise	FA<:U<b
anruf	=^[B?Y0
anrufen	G=ZHKKZ
ans	>[:_<QZ
ans .	<HN]YUK
ans ⏎	@XI?1Na
anschlus	]VEFE[:
anselm	BYNV_B8
ansonsten	?AcFDa>
answer	BFLJ2Ph
answer within	UP[LHK=
ante	eMWV"JD
ante .	QGA:XAa
ante de	hK[J5E6
ante del	_GSZ"OG
anteil	R3Q8^7O
anteil ¤	K@=?e?=
anterior	^LO6LOI
anterior .	_BP@OJ=
anterior ¤	WFUASI8
anterior ⏎	NKNE=N_
anticipación	NPcH>J7
anticipación .	SVRKGL@
anticipación a	AGfONOG
anticipato	XFWHNK?
anticipo	RGg<PD6
anticipé	Z_>MEHI
antigüedad	@BHbUJ9
antiviru	.^]D3Aa
antrag	<W>^D2T
antrag auf	Ma8Pa<+
antwerpen	Y;K@8Gc
antwort	:EQACBe
anual	iDf7>;1
anual de	[<]LBK>
anual ¤	9Z]FRH:
anual ⏎	>S]LHN>
anualidad	:FeMDMR
anula	CGTWXM?
anulada	.68TlBT
anulada .	7IFaaLC
anulado	<D<AmHC
anwesend	=ADG@Fe
any	9O><ToN
any branch	yGE>3<2
any change	B>XaZNF
any day	:=ObTAB
any more	>JB;_<a
any of	;RKYUWE
any other	E>;MJa^
any paypoint	q@GD5H@
any post	e^DB4F@
any shop	XXLGFU=
any time	DKJ.RZX
anybody	Bo<R4<L
anyone	N8@MAiJ
anyone who	J2LS=aR
anyth	FD=QX?Z
anyth .	".@?gBm
anyth and	E8@b9N^
anyway	I]QGAN>
anzahlung	g+4VID"
anzahlung erhalten	[CD[E?9
anzahlung ¤	VE@VX6<
anzahlung ⏎	LAHBbD@
ao	@FRd<LH
aoife	MP_TOD9
août	I^NQU=:
août ¤	OHF[IE>
aparte	I>OFaI:
apartment	CVW@LSK
apartment ⏎	LJ]F?FR
apellido	DbB?8DP
aperta	lE<@1BE
aperti	YMBM@^@
apertura	A@]FYW@
apk	2c9CECX
apologi	4FL^SG]
apotheek	R8HPTFD
apotheke	8G=c:[?
app .	NMUc8JA
appareil	8V^H=ER
appartement	cE7SQ;3
appeal	CE9"lMS
appeal .	MUG>IaN
appear	U,@5ZRY
appear on	a8O<[C4
appel	c@Q9PE@
appel de	jGA<KG0
appli	OaUBO]1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XY
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	+;D[5Mr
applicant :	6>Fa2>h
application	JP;M*Gi
application for	gHJ2FFE
apply	AURL8aK
apply .	4:cWNc@
apply again	]FC?BJV
apply for	SaVV/5;
apply from	L:BBK[]
appoint	5:VHIFk
appoint my	;@KJJGh
appointment	D?C/"Sy
appointment .	A>KHDGe
appointment :	bIMH?FQ
appointment is	EEFJEHe
appointment on	A<LH9Kg
appointment ⏎	GDHLILa
approv	2=CvKTF
approv .	B6CTC[c
approv on	VQIW;IN
approv ¤	3ALjUB9
approv ⏎	6KGlP99
approval	I]DPPX8
approvato	I?B<PGb
approve	TOFA@Fa
appuntamento	CMLH=Jb
apr	NE7HJR]
apr .	5HHXSCY
apr jun	j?H@FI:
apr ¤	ZHIWEF<
apr ⏎	Sa=6RKH
apre	=V_K@H<
apreciada	P@TY;MT
apremio	dGHJCLG
april	HORO=8c
april .	0XaQL:U
april :	+CF8pGc
april ;	a;IDEWF
april and	=;R0hZH
april at	K7]IMM]
april en	KXQKUL8
april if	8EVIDM_
april in	;0UDHZa
april to	;DAY<Ue
april your	@IZW1DV
april ¤	]4IQE9O
april ⏎	?SVO,;d
aprile	:VV5<Ma
aprile .	AZVA/AQ
aprile e	MMaMGN@
aprile ⏎	GMQCU];
aprobada	MHQ@ZL?
aprovechamo	G@[OYOL
aprovechamo para	G@[OYOL
aprè	a[NV@G'
aprè .	@ARJ[IS
aprè la	cNRM@L@
aprè le	EoDIJ>&
apt	IRR?RKT
apt ⏎	K@LDSM]
aquarium	SGA;PHT
aquarium .	RII;DIV
aquí	WCS=FXO
aquí .	_Q@H?a:
aragón	<?RVVLW
arbeid	XZ<BT4F
arbeit	GT:OMEY
arbeiten	KP;CDFb
arbeitsprei	9eO4N9J
arbeitsvertrag	>i<>AHG
arch	L@EGRKa
are	VYI=>IY
are .	JBTNP=Z
are a	CO@;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XUAH6
are coming	>8YJIGf
are due	V2CR'4f
are entitl	4XKXCKZ
are free	3XLC=@_
are given	W@BB]DH
are giving	6OEHXKW
are going	;SFIIc;
are guarante	QYWOKI@
are hereby	d8KJ?JP
are in	N1La_C?
are includ	KQGA[W9
are kept	VVODB=S
are no	8Y88a7T
are not	HF]O_4J
are now	]>]EBFI
are on	Q']6S>b
are over	GcE?X=9
are paid	ZRD;Q@L
are payable	W;QU3?O
are protect	6_>@<@[
are ready	SNJ7T:Z
are requir	]OBW3?M
are review	FHaOXO;
are send	:;Sc?VJ
are still	LESL]W/
are the	<8Za@D^
are to	FFXh8BA
are up	Si?LCJ8
are you	8VCG=b<
are your	YCY=MIR
are ¤	h=>1^J+
area	=DUV2__
aren't	L]@CX>G
arequipa de	;KYGYMN
arequipa ⏎	ZVKH1EN
around	:GIETHd
around .	VSPJ@CR
arrang	aQ@3;Aa
arrange	Ha>BSCN
arrangement	OD<RaR2
arrangement .	B;GX^U;
arrear	f-CZS<%
arrear of	A@MNfIA
arrear ¤	cINY6J;
arrear ⏎	cLLDDMC
arrendador	UUTJ@MG
arrendamiento	@[TJRL7
arrendamiento de	BQXLUM@
arrendatario	AURMWN@
arrest	@>HFDbV
arriba	IaLH7UJ
arriendo	EgRA8G-
arriv	7?Hca"Q
arriv by	W8DO2C]
arriv on	-P8Pf2H
arriva	9H[eI??
arrival	D2CW/6m
arrivare	]<MB6DV
arrivata	V7MQUX4
arrivato	KQ:PYHQ
arrive by	Q8Cb6?C
arrive à	;cN?<FO
arrivera	C[O]@M>
arriverà	B;G]TJX
arrivo	I::NM<g
arrivé	E9GX[GQ
arrivée	5MHHOUZ
arrêt	O6]HFB[
arrêter	N9oL7>5
arrêté	MCHD?Lc
arrêté au	MCHD?Lc
art	PMWF?BV
article	TQRC=FT
artigiani	C=RRGCa
artigiani ⏎	OME@:G^
artikel	GSQR=]7
artisan	GE[IVU?
artículo	?TWLRKB
as	Y3FDg<Y
as a	E;NTfGG
as agre	QV=WA>K
as alway	F)aaECX
as at	B;F,1Br
as before	J%>7l9Y
as ever	A=[LHFb
as it	R,OYO:[
as last	S[@H^H4
as long	?NW:W5_
as much	?aIGBEQ
as normal	=;E@KJi
as of	T@W7aX;
as on	D<LC^LQ
as per	[OU7V>B
as request	J2>:oF8
as soon	QFXE<ZN
as the	aQNY;Y0
as they	?>CA@Dj
as usual	Q1>NK?i
as we	QZSQ->R
as well	J3abKX<
as you	H9FOhLM
as you've	KBAHdG=
as ⏎	hCJ7+FV
asamblea	HBLF>Kc
asbl	_IVY3M?
ascensor	Y+M5Z>W
ascensor .	ZJJJ@MU
asegurado	>QcTTE9
asegurado :	F<VXZLC
aseguradora	FcBOVD6
ash	bEKD7PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDRBK<
aside	C4BSRT^
asilo	O@FDaCC
asilo nido	O@FDaCC
asistencia	;[X?XI?
ask	aXMT>H:
ask at	H]CUVE=
ask for	rNMF#G8
ask the	RZEY@I:
ask us	L=QVJ<Y
asked	B7K;l*b
asked .	PP?KWBJ
asked for	G-=Fd7b
asked to	OPaCcA)
asked us	TM49RBY
asked you	=CG8gJY
asking	+A]:l8S
asking for	9KA?h?N
asks	RcWM38D
asks for	U]YF;E?
asociación	a;YF7HT
asociación de	eAQI:KN
aspettiamo	E8RAHEb
assembly	?>WGaTX
assemblée	Y>ZG>JJ
assemblée générale	YA[G>JG
assenze	I?HFYMY
assess	ZYFF>EQ
assessment	e*BCPEZ
assessment :	R;KHUHd
assessment statement	aNNH9LQ
assessment year	?CMVMM[
assessment ⏎	a@FOHFI
assessor	C>KZCU_
assicurata	FO>BGLd
assicurato	VHNS>MV
assicurazione	WYG<MG<
assicurazioni	LZDZG=G
assicurazioni monviso	a5@DWJG
assicurazioni san	DaMZ?IC
assicurazioni ⏎	I^AF<JY
assistance	=fISC?L
assistant	JQC[?IQ
assistenza	FaTKDR7
association	H8RJhHH
association ⏎	VCQM[:A
assunta	SGGY<IN
assur	9Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMN
assuranc	ISNYKU4
assuranc ⏎	[]AG6H>
assureur	Te=BND7
assuré	=da>RE3
assuré :	?aRCVJ?
asunto	CUSEd?"
asunto :	?VTFe?"
así	?SPY_=&
así que	?a>Of@1
at	MMFC:Tj
at %	[f8HKL-
at .	S9I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	JH;@^LT
at am	KE?36Hm
at any	dR50?QX
at december	=SX9ADb
at home	IDL:=Og
at it	VJL]>HG
at least	Q=hEALQ
at maturity	UHW[=I<
at midnight	9bCND^9
at mine	3TWBAEf
at no	L;R=Sh?
at noon	SYP=MY=
at once	V;A]P@>
at our	MaOS(a:
at p	SEDH;YX
at pm	@HT-]0]
at present	2aA=S?a
at reception	cYGF9T3
at sharp	L@HIJC_
at this	A4>Fa^T
at work	BnIYE@,
at your	PG7[L7X
at ¤	T=z8DBE
at ⏎	;/LWPAi
atelier	U^X5><C
atención a	M<VNXOW
atención al	KaNSMI5
atla	O6IU[4?
atla des	LDK3]CS
atm	:DDD?Ii
att	a5I9V>?
attach	cOINI93
attach .	k<E5GC5
attend	I53^DMa
attend .	@>I>LDd
attendance	C8G@IFj
attendiamo	gFM@:LF
attendiamo il	gFM@:LF
attendu	^6;9L?]
attention	9Ja?8dK
attest	G[D>[C:
attestation	)j@J+:Z
attestation d'assurance	=^JH@FP
attestation de	<K@R<Fa
attestato	=l>B@E6
attestazione	6TNFiB:
attiva	VXO;DU2
attiva dal	LaUHBE@
attivazione	I;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f<C5M;H
attract a	]IJCXB:
au	HOMP4Ra
au .	c4LLMQI
au avril	SB?JYWN
au bureau	PEF?WER
au comptoir	l>UF8I>
au delà	jc;A5A3
au dos	ZQVF:FR
au décembre	M[:a0;P
au er	A7YG<X_
au février	:@K12h^
au guichet	WeIB<C/
au janvier	aBVENN=
au lieu	6VJOLaM
au mars	C4Y8^AW
au moin	SRcKCL:
au même	==PEYJY
au plus	VIWX1HE
au tarif	ETSMWL>
au taux	X@^NDNG
au titre	@VLH^JB
au ¤	@=><8Cj
au à	=]WIELI
au ⏎	AWFMC>b
aubin	cEGFDLQ
aubrac	VRJFSL@
aubry	HOGCX[?
auch	aEQ?EAT
auch .	:G?Z?La
auch im	@;iH?K>
auction	NKNX<XF
auction on	M>H[:EW
aucun	=_/7aJV
aucune	JA>ZWHQ
aucune démarche	JA<aOEU
auf	RNHk;Z+
auf .	BPR>aBP
auf das	f>N_*E0
auf dem	eKFMK8=
auf der	[VKCNK5
auf die	TXFVDK@
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	%^:n/?:
auf ihre	ZQLK;Z3
auf ihrem	9=?i=Y=
auf ihren	B@@US]Q
auf sie	^9S<A^:
auf unbestimmte	L9_KWKC
auf unser	nGEA>JC
auf unserem	oH;B<KH
auf ¤	EQcV=J5
auf ⏎	O:B^IGJ
aufbewahren	8_BBOA]
aufenthaltserlaubni	@o=III7
aufforderung	N<?@8Gf
aufgehoben	B=E@SMc
aufhören	NUXG:HN
aufschiebende	dLLM<OJ
aufschiebende wirkung	dLLM<OJ
auftrag	TBSM7XQ
auftrag !	gLOJ<I>
auftrag ⏎	UU@9;?X
auftraggeber	VHGE<KZ
auftraggeber :	VHGE<KZ
aufzug	WNNR6>I
aug	?ZI6>8^
auguri	3ISBP^O
august	<EBBV,s
august .	.HNNX6c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	aAaKAK=
august ⏎	C?=>@<r
augustu	P6V[6<U
augustu ¤	LAI^<FB
aula	N8B7BBk
aumento	H@ZVEKQ
aunt	3MSa4;_
auntie	U_I7K7E
auparavant votre	JBgOIMA
auprè	[JVINM=
auprè de	YJVIPM>
aura	>HX[Q8O
aura lieu	T?TFW<Q
aurora	=>K<E_]
aus	E[EaPK<
aus .	La8a=<N
aus :	:DIk;J@
aus dem	H1a9NBY
aus den	VZNLBN<
aus der	C>UZX?H
aus und	DJYIaM=
ausgabe	:Xe9NE9
ausgeglichen	PB98fG9
ausgeglichen .	XDE>[L<
ausgenommen	H^ECNP>
ausgestellt	4m8758J
ausgestellt :	EjDGED7
ausgestellt ⏎	FbHJIE?
ausgleich	n>C2MB4
aushang	@^;N:>X
auslagen	hLJKALJ
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDKJL=
australia	7POW?ZM
australia day	B=QFFaO
austritt	2KhBODP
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
auto renewal	51iB]60
auto ⏎	GY6V=FX
autohau	Oj61J9>
autolettura	VFBI<FZ
autolinee	UaDF<C?
automatic	9ZE=[NN
automatic renewal	?b5H7H[
automatically	Q<kQH?E
automatically .	XTZ?>AM
automatically for	?=iOKNI
automatically on	I>[F^I4
automatically unles	RAaNGOG
automatico	08oR[C/
automatico .	B[VEZL;
automatico ⏎	G?aKGHH
automatique	I7cBaF8
automatiquement	>DAZ1Ei
automatisch	IDa3XP.
automatische	=SW:b9D
automatische incasso	D2D?j=Q
automatische verlängerung	EaKJBI@
automática	,;uCLA:
automática por	>7kMIKA
automática ⏎	AFbKDJC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	(?Z<vD1
automóvil	LY@GVHH
autopay	.N4"|,U
autopay is	SCH?[C:
autopay schedul	-ELAs8>
autorización	C^A6ZMR
autoscuola	I]HHWM>
autr	M:RHaVG
autre	^dAD7F/
autre avis	fCHKDNA
autumn	GLT]P9I
autumn term	[>?W/CP
autónomo	EW:QVHV
aux	3GMXHKh
aux frai	gCV7GFC
aux même	>8XEBLc
aux parent	?BUI^HQ
außer	<4NA<El
av	TX8L0A[
av .	gX=A.GV
av ⏎	;VKc9H?
available	VZB3]G7
avant	W@UJ'aV
avant .	=_=GaCS
avant l'échéance	V:bNIL=
avant la	J=jJ>K=
avant le	[=TR"[U
avant les	WXUJ@MK
avant son	RaIOLKH
avanti	MFjG2G5
ave	TTBJB?S
avec la	NZ9EWZ:
avec le	e_;71;P
avec les	GPM=@[S
avec nos	2X]IRJB
avec nous	@?aJaI=
avec un	VS^JCG7
avec une	=TY<VGU
avec votre	=c6Y>R3
aver	:ZXCWG?
average	<TUW3>^
avere	OQX>PGM
avesse	WE?N[OL
avez	M<QYa?C
avez choisi	ODJ:aJB
avez jusqu'au	_;AN/9[
aviez	<=GZaH6
avis	a5X>,>d
avis aux	7N>EGDj
avis avant	hMLLFKC
avis d'échéance	kQQ9?H2
avis de	Z8WK<FW
avis des	gMML>OI
avis ⏎	I?BDBDa
avisa	MQMW;LT
avisando	V<aMHNA
avisando con	V<aMHNA
avise	BNME?H^
avise ante	<=SGJLb
aviso	Y*P5RKa
aviso a	ABBEBEe
aviso de	X>^BSAE
avoid	N=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	TFLVT=,
avoir n	5@JdNH=
avon	?Q4QKAf
avon bien	CU;ORJS
avril	JLZX1KV
avril .	@TXULEI
avril et	;aEXUSN
avril ⏎	_R^:,UF
avrà	TPRHQI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G=SIEDa
avvisare	2Y_C<DP
avvisi	NR;>;<e
avviso	d@@-S;T
avviso del	aTOH<HA
avviso di	]/L:TDX
avviso ⏎	Q@BHEH_
avíseno	43jCEDR
award	"U<y@JH
award you	3?LeX@J
award ⏎	<BLdCLN
away	LF;5O[^
away .	MY3MOFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM?KJ
ayuda	BPJ_7=Q
ayuntamiento	WS9TI<K
ayuntamiento de	XU:TJ<G
az	Ve:EMB1
az .	Ld=7WD3
az sint	ZJIW>NG
azienda	_9@40=c
azienda sanitaria	TCEH@IZ
azul	I:a?ZHN
azul ⏎	>CaE_L@
aïssatou	UTNR?KB
año	N;lNGBE
año !	?UJYZHC
año .	ILdRJE:
año más	EFhJDK7
año salvo	TA>JRLd
año y	SVRL@MH
año ⏎	P7_TQE5
años	>aKEMZM
años de	SQCKSX>
años ⏎	:[SDH]J
b	T^:=DA_
b .	FRH9ZHR
b :	KIE4H6c
b b	=ZREXU7
b be	FcLILN>
b c	TeAGBH8
b f	:KI?_JY
b is	TNEYVF7
b v	=QR^IJN
b ¤	j8IV5@8
b ⏎	ZP;MG8Z
baby	GNEa'C[
baby is	RCC<?<^
bacheca	:YQ@9@[
back	4M:ePO[
back !	Ia<;]N@
back :	91R;[^X
back and	;NEKST[
back at	EXO^X;9
back by	UUUV7M@
back for	Na7N<JP
back from	<XM9aY@
back in	TOFDS6U
back into	TUFX?C@
back of	X7GU=>d
back on	D?Od;NT
back or	OQZ@HJM
back the	Ca4j23A
back to	CU7{80D
back with	TJFS@=X
back ¤	g<FJL>6
backdat	@CKi@I6
bacs	ADGe<LI
badge	5gFB_J9
badge .	DhDB>Y2
bag	)VFU][5
baggage	:@IX@Sa
bagno	FVP:3_O
bags	M=6Q+Vb
bahnhofstrasse	Q8G@YCW
bail	<i[:(=B
bail .	CcKLEL?
bail du	=AkIHM;
bail en	B]MNLL<
bail ⏎	@XXKGIJ
bailiff	VVIG>Z<
bailleur	HiB<IC9
bain	VPA=EUR
baja	D9cQX>F
baja .	BMGGbC<
baja a	S=;JeK<
baja de	B7K_^J;
baja ⏎	NVIZ.KY
bajo	L6OXZHH
bajío ⏎	dNOM<NI
bakery	LTIZ:[@
bakfiet	G]G=OBN
bakker	VIAML@W
bakker ⏎	F?GWSI]
bakkerij	DF?AF[_
bal	Yd?F1?@
balanc	k?GI,PB
balanc payment	_OO;8LS
balance	JQ?/a=V
balance .	4MEFg4V
balance :	6aC6r9%
balance at	R[Q@;CY
balance by	fFLCII=
balance due	nBH2:EL
balance for	dMOK?ME
balance forward	9BWCWC^
balance in	T;GEJJa
balance is	_6BI]B.
balance nil	:GOEjO>
balance of	hOJ?@Q*
balance on	6GD.U<k
balance owing	hNLKEN?
balance to	aIM>ZI:
balance ¤	S4CJGDa
balance ⏎	R1D#ACo
balcony	aBII>[A
bald	I_EDWI<
balie	NXD9U=N
balie .	UaREBJ?
ball	]8KD7Ab
ballarat	GHP?G^Q
ballot	>1E94?r
banca	>8GCTQj
banca del	<@W;KFc
banca delle	9=ECaK]
banca popolare	:Z=AKG_
bancaire	<YFW[B6
bancaria	M9[;aF:
bancaria ⏎	;KMDiNG
bancario	gNNM;ON
banco	bQGC?:R
banco del	=dX@;E<
banco el	OcXC<GH
banco nos	aD9CZMC
bancomat	0@K=oFJ
bancontact	4OOLi<2
band	QI>?VMQ
bank	V:6eOOH
bank .	RQ9XV7@
bank :	OZGRS>6
bank account	.1Vme9+
bank by	@?Fm<O?
bank can	IHMd<KC
bank credit	aMOAHNF
bank detail	O=BeGU<
bank holiday	CQTc9DF
bank ltd	=@NNVJa
bank on	m.FAMA1
bank sent	kACA;HD
bank terrace	XWJB>X<
bank transfer	X:B_IR*
bank will	^;D63c7
bank ⏎	)_EM;^_
bankomat	=CK=dGR
banksia	KBIIaC<
bankverbindung	a@:@TB;
banque	PQ<;G;a
banque du	H=DA;If
baobab	_KCHR?7
bar	BMEDu98
bar .	N;JH<B^
bar bezahlt	9]LA^MA
bar erhalten	,>J5tD@
bar ⏎	:TTAd;G
barca	M]QE<A4
barcode	UAHLIb@
bari	L?Sa2>X
bari ⏎	W>Ya<D9
barn	TX;*>aF
barn ⏎	I?KB[XO
barra	TAP[?JB
barrier	CaFDX?M
barrio	?TNFYIL
barrière	E]PJGH@
base	c9ON%I[
base ⏎	T8PS;DN
based	_<X8:I^
basi	UJU@PUD
basic	4PLk"9S
basic pay	AGNM@K]
basisschool	]:<9E9_
basisschool de	]:<9E9_
basso	LTWHPL@
basta	aPY86P,
basta una	OQUH<X>
bastano	YPJC5aH
bastien	Ha?PSI;
basura	S?BA^I?
batch	W6CY>TX
bateau	KYSLQN@
bath	HZP=UGH
batteri	Ua>F;?K
batterie	DY>LRFZ
battery	RMP47UU
bay	PMQCO6U
bay ⏎	@F]GPHV
baz	b@J@NS8
baño	JCG8Md9
bb	@FGE]IL
bd	7MBBU?a
be	RZ:ZHGQ
be .	F?IWLLU
be a	JaBN:?P
be able	Wa=@7S>
be accept	aNMGJL?
be added	QEKaCL?
be announc	T;C[FWK
be at	>8PY;9j
be auto	<LUIbLB
be back	M1@UU9c
be bill	Q]Y3;BQ
be cancell	vQ.0%EC
be carri	BXD>@E[
be charg	>Oc&e8>
be claim	FSG=gL<
be clear	jFLA>GA
be clos	J<WFPD_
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
be held	[9S:DRT
be in	[2Qb>;M
be issu	DUQaHA8
be kept	SJM=WCW
be left	_LHQ=FH
be levi	ICKDGKa
be lodg	pC?M:A6
be look	Ph@HJJ8
be made	KG?fU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	gEL<GGE
be off	1GL?<3r
be offer	Jd@EBBK
be on	CT7OLUV
be out	4QC857k
be paid	i+@p-E&
be pick	B8WYGHc
be post	C:TdWA4
be put	bW;S%Y.
be read	]@U?MJQ
be receiv	bCFHBW?
be refund	7/WcPBH
be releas	@8Bb]DL
be renew	6I]8a:Q
be replac	>KXEDF_
be return	1ROfKAS
be seen	:HD]LSS
be sent	aCQb@??
be settl	g@H<5Z=
be shut	<>MGFIk
be sold	UIXF>a=
be suspend	UHMDB];
be switch	AT>@TBZ
be taken	GKO+kBK
be test	KaKNNK?
be the	JTWC>KR
be there	55FaVB]
be used	%j84NEU
be with	M"^bF,S
be your	NfBBNE8
be ¤	CY;0TO^
be ⏎	3JX]aA>
bea	[:NWVA;
beach	[XK:15T
beachten	F][JDG;
beacon	<MH<PBa
beagle	Ki>H1HH
beagle mix	LbNKBI=
bean	3MW1)[]
beantragen	YYS7/6F
beantragen .	Og.C>=L
beantragen sie	DbBLHLL
beantworten	NG7KdNE
bear	XHE48]N
beat	A6X@eUC
beatriz	]aB?OE6
because	K]XaMI%
because it	aIFDQI?
because of	;NEg.[C
because the	ae=EI=0
because you	94VWgFQ
because your	Ke@^0B0
beck	T]GEXG?
becom	=bUR7X>
become	LSGH=VR
bed	MRIZ4SM
bedankt	R&A.VNZ
bedankt voor	R4B9T>^
bedarf	JfEI=K:
bedarf .	Dg=JGL;
bedd	:]JDaY6
bedenktijd	VZ>HGZA
bedingungen	LGADQEb
bedraagt	]PRQ8I<
bedrag	Y:=Y[>8
bedrag :	@bM;EJ[
bedrag af	8:X=fKL
bedrag binnen	NML]<NJ
bedrag over	ZJD_;KG
bedrag rond	RcH9@MI
bedrag staat	DFGf9LF
bedrag uiterlijk	ZFEZ6JD
bedrag van	YDVWHM=
bedrag voor	eBUB9KA
bedrag vóór	^EFT?HA
bedrag wordt	?IGX^KD
bedrag ¤	=6>[e95
bedrag ⏎	U:J[SB6
bedragen	GMPL<Ha
bedroom	<9==Fea
bee	H@[GKD]
been	IW2GeRC
been .	eGHB6DQ
been a	:F>P[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	I<K1]@[
been grant	CjKX;K4
been in	a9DF_D5
been made	Z=FDQ@S
been offer	T9LF?Ae
been on	ZaQJFI;
been paid	_I?SN?A
been paying	BfIS<@A
been receiv	d=a;4a/
been renew	NI5=VCb
been select	BHNAFe?
been taken	5CI^[EX
been told	GMF>ZGW
been withdrawn	;BMZcI2
beenden	]5]J=J@
beendet	?AB?jG6
bees	YGN[;EK
beffroi	M=FB^H=
beffroi ⏎	M=FB^H=
before	]PN;;f:
before .	S,;OcJ]
before and	=8@Bbd9
before april	C;<1T<o
before december	Ob?;CPE
before departure	>EM@iFA
before feb	DNY@>ZE
before february	L0LK?t8
before i	mQA?45:
before it	B_T@WU&
before jan	_CBP?TO
before january	O@ZI=^J
before june	G_TF=D;
before march	OUWB*Y>
before midnight	CKJ@Qd=
before or	ONB?EVQ
before september	ABfYBJ8
before th	O?_KDKO
before that	8vI:P:"
before the	[HZ;:SM
before then	]o"-77Q
before to	VBE>>TY
before we	N;TaNQ+
before you	k.MBQ3P
before your	>TaQ_D-
before ⏎	^X?@1XB
beforehand	C_]KT4C
beforehand .	@Ka;bAR
befreit	SDG<aG=
befristet	.w465@A
began	DaMNG:Q
began on	6TNW6@a
begin	QE3LMMY
begin .	X5=aYB@
begin :	P[D;9HQ
begin february	f>WA=>A
begin march	WTIY?B?
begin on	->AP0_j
beginn	RPS;B1[
beginn :	XA5N9Ab
beginn balance	:EJ?=Lg
beginn uhr	?dVHEF1
beginn ⏎	9TdBSG:
beginnen	OFE@SJZ
beginner	LT?PNQL
beginnt	DS?HQQ[
beginnt am	<_=>BUZ
beginsaldo	W8?9<;]
beginsaldo ⏎	W8?9<;]
begint	RBRE:ZO
begint op	A@VKD]L
begleichen	r<J()?T
begleichen sie	xEB65G4
beglichen	D]4EgD&
beglichen .	5N<?kJ7
begonnen	<8eGKHU
begun	)TSXa94
behalten	,]RNSDQ
behalve	I>XKYLN
behandel	E;M>a@U
behandlung	T=>N[FH
behind	dM9?>UI
behind .	h9E?MH<
behind the	><=QLa[
behouden	?>mNBOA
bei .	TPbL6GM
bei allen	bDXGEM=
bei der	<GCjRCB
bei ihrer	@JKBeLB
bei mir	R^9O9IV
bei uns	ZLKJQ=K
bei verspäteter	dHKAAJC
bei zahlung	pEIE6CD
bei zahlungsverzug	eJ>NFOM
beide	8MTNfHE
beiliegendem	nF=E=JC
beiliegenden	a[EC>J=
beim	Q]PC3BT
being	UUQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	[IN+Y>D
beitrag für	eU<GNH>
beitrag von	kDEG9IE
beitrag ¤	IWT>VF?
beitragsnummer	ZAE:[D9
beitragsnummer ⏎	dCJ<RF:
beitragsrechnung	_??BSIA
beitragsservice	[CJ=[F:
beiträge	WAV1TEN
bekannt	LWAVWK<
bekannt gegeben	OEEU[M@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	aA@FRL>
bekommen	KHGe+0Q
bekommen sie	6N=_CA^
bel ons	Yc;MAW5
belastingdienst	bBKS8ME
belastingen	MAN8aC:
belastingen ⏎	OCG:[C@
belastingkantoor	O@Fc/D=
belastingkantoor oost	LAI^<FB
belastung	>7R@p96
beleg	M,CDZH[
belege	Q<<MIC_
believe	R^LVCH3
believe it's	EbIMMJ<
belkacem	Aa=G>IS
bell	KY?PG4[
bell fête	aWMMDN@
bell ⏎	JVG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	CIJaPH<
bellinzona ⏎	CIJaPH<
belong	UXIMKG?
belong to	TXJNKG@
below	M?XFHaP
below .	VRR5Ba3
below and	P<LAFCf
ben	W0QWARN
benali	aAZ?4?Z
benali ⏎	]O^=?F9
bene	B[US5Z.
beneficiario	QM=ISN]
beneficiary	9IIa=D]
beneficiary :	KLJBBKa
benefit	9H/lF-Y
benefit statement	BDKJGLb
benefit was	cFNP7M7
benefit ¤	6:En9@N
benefit ⏎	R?DX0Ga
benhaddou	Kb@FDEB
bent	ZB4?XRV
bent .	RO>R<K^
bent u	WGF>RE[
benötigen	=D]@@Fa
bepaalde	Ak>CAI7
bepaalde tijd	Ak>CAI7
berechnen	lN;5;BL
berechnen .	^S@9?FR
berechnen wir	gDECBIC
berechnet	TAC@KCa
berechnet .	]ADH0Gb
bereit	HE@JaZE
bereken	aJLJALE
berg	KLJDaDG
bergen	?BaCAM]
bergsig	jI>:58O
bericht	CRY?XHF
bernasconi	aSM?MG7
bernasconi ⏎	SMQFWL=
bernd	AbXG?H9
beroep	[EJBUK@
bert	HLE?TaH
berth	TJa,U6C
berth c	]<[@KD7
berth licence	OTaI<GJ
berth ⏎	M]FDWJ4
berücksichtigt	UCGX9FX
berücksichtigt .	UEJR>FY
bescheid	a4PdB<;
bescheid .	C=O9VEa
bescheid für	^EGTHI?
bescheid vom	KCF^RF;
bescheid über	REGe=F6
bescheinigung	5FHN:Fh
beschikk	GBDRaH=
beschlossen	m@GI6A3
beschlossen .	fHGF@E>
beschwerden	BGHMaOK
besluit	<b=?aHK
beso	X1G;S>a
besoin	YI_Q:CA
besoin de	Y?^UBG;
besprochen	THPY;IC
best	ES@aE=U
best wish	4UEXGF^
beste	9XGKXA[
beste bewoner	<9@@<a_
beste klant	IUXFSK=
beste lezer	S>I=^E6
beste meneer	>b:R>Ba
beste mevrouw	EYLZB?O
beste ouder	R4V@GD[
beste wensen	9UXJFLQ
besteht	HLaCVG4
besteld	85Hp.<C
bestell	G68cU;@
bestellen	2EB5=ka
bestellen sie	?J:;Em:
bestellt	H?Wo,9/
bestellt ⏎	?BFe?C9
bestellung	D8:WF<e
bestellung ⏎	NIK;>G^
besten	a7LATH3
besten dank	TBTFSJ<
bestuur	U:cFCIG
bestätigen	3K10dB[
bestätigung	DS@EaG;
betaal	~8Y(%;0
betaal je	LHe>J@:
betaal uiterlijk	eJLABLH
betaald	TP*kE1@
betaald .	WC5ZFAW
betaald met	0:?Zf@2
betaald op	NL>j1A4
betaald ¤	XXHY1H9
betaaldatum	Q-=UR6P
betaaldatum ⏎	]EHULG8
betaalde	<QBPJ=a
betaalde termijnen	8KIcWKH
betaalt	aMC"W?W
betaalt in	lKMC6KJ
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3<
betaalwijze	2GJHnKL
betaalwijze automatische	4IKKjKN
betal	a;H:ZK"
betal :	U59YaF:
betal uit	fJEMDNH
betal van	:aAC_K?
betal ⏎	gDHGAKF
betala	iCH5:AA
betalen	n%<"a>/
betalen .	W=ICYHK
betalen :	jED2EJE
betalen ?	aJIKBKJ
betalen binnen	O@Q@SGX
betalen door	EEH7bIW
betalen in	dLNH=MN
betalen op	_HM9KJG
betalen tegen	^LI=JG>
betalen uiterlijk	LEB?[AA
betalen voor	;?C7nA?
betalen vóór	f<C9F69
betalen ¤	bHNBEAD
betalen ⏎	K?EBaEC
betalingskenmerk	aJG?QMH
beth	ZTC::5a
beto	a?>>VGP
betrachten	VED=aGD
betrachten sie	UEE=]GD
betrag	U>CLg@.
betrag :	LBFUWE>
betrag am	5@SePI<
betrag bis	fGHW3J9
betrag chf	V[?ELKF
betrag dankend	QDM@ZGD
betrag eur	ZCI@MHK
betrag ist	mD@9<L?
betrag nicht	cLMMBOJ
betrag von	TCDF]E;
betrag wird	/?OLpG9
betrag zu	eKJH=MH
betrag ¤	<EC8eZ@
betrag ⏎	a@EJIIP
betreff	IJP7d=?
betreff :	IJP7d=?
betreft	HEONW<O
betreft :	ICP=[;R
betrieb	FKHV)4a
betriebskostenabrechnung	J>LaRC3
betriebskostenabrechnung ⏎	MADaTD9
betrifft	O4TR_J9
betrifft :	^9WUAL@
beträge	L??KdI<
beträge von	>GK>cJE
beträgt	^H9YZA"
beträgt ¤	SW:ZSG6
better	O]WIE3M
between	56DX"Qy
between am	9BS;>An
between and	I"URF5m
between february	4I:?>Qd
between january	5:J=>Xe
between march	G@I[C[C
between november	;OYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	H<K9W;_
bevalt het	?^RDEDE
bevor	_BS@@IL
bewaar	5XFN_AJ
bewaar dit	>aHQVGB
bewij	9n;:L79
bewilligung	:cN_8F1
bewohnerparkauswei	Bi<HFA9
bewoner	?P46>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	r;G(>X4
bezahlen .	eLMF?NA
bezahlt	HSGZ[;:
bezahlt am	YSH7JFK
bezahlt mit	1FMbXIA
bezahlt ⏎	T[M4JGN
bezirksschornsteinfeger	XEED7Hb
bezoek	N]OBBF@
bezorg	KLNRX>H
bezorgd	^FFW>DL
bezorgd .	aMKNFNK
bezorgen	EQaFGD=
bezwaar	G:LJaEO
bezwaar maken	Z?CIMIZ
beëindigd	aDACULH
bianca	EUU?TGL
biblioteca	@2)F:3|
biblioteca civica	O>FOII]
biblioteca municipal	8JAAAEf
bibliotheek	BTD@G8e
bibliothèque	JY=?<O[
bici	VJ<IVKU
bicycle	4LASXCY
bien	SGLL[;J
bien .	g7U:2EP
bien reçu	=U:UXJH
bien vouloir	nEBG7LB
bientôt	BUW=UU>
bientôt sur	PMTJXH?
bientôt ⏎	C:RIWWU
bienvenue	L:>@=Za
big	FT:FMVM
biglietto	:@DS=@g
bij	NI<9GTk
bij .	cQO?6JL
bij de	]f9.NN8
bij een	bSFMDND
bij het	HQP>JVQ
bij laattijdige	YIWL<NH
bij ons	JKG9QS^
bij onze	=ZNKD]:
bij te	j<><,XW
bijdrage	aKH?P:I
bijlage	MWYNBO>
bijna	BVa88>P
bijna op	EaPKHI?
bike	7a;IaIO
bilbao	DTP=_D@
bill	N@KO[GJ
bill .	IJD?[RP
bill :	E^;RT=P
bill date	j==)GEM
bill for	d:[7UM*
bill from	T@H?^G7
bill is	T7B-SD[
bill no	A=I;nKJ
bill number	jILG8LH
bill of	44AY_VU
bill period	[HN=JML
bill to	S0Q,TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XN7Ga
bill ⏎	C0Of*:n
biller	eJMJAMH
billet	OBAHK<a
bin	AD;>e8_
bin .	6XBXeK9
binnen	i=HO<PK
binnen acht	XFPY?MD
binnen dagen	OMM@LZL
binnen de	X>THWLD
binnen drie	L<aRUE;
binnen eine	gHS>?HA
binnen is	fJWE5LD
binnen maanden	V@HLZMH
binnen tagen	gQP:ET5
binnen twee	JKSS;HV
binnen werkdagen	OIK]>MF
binnen zes	>>[E]MV
binnen zijn	V2U?4XY
binnen zwei	[FWYDF<
bins	f9H:E8Z
bins will	X@JESJD
biology	ADOIIMc
birch	VEM@B^5
birchmount	XBH:ZGR
bird	9+PN@mL
birth	FVIA:Gb
birth :	;TKGDG[
birth certificate	a8MHCF[
birthday	QaP33LL
bis	QSWA-VU
bis .	SLL=7Va
bis :	QhMZ/(9
bis beantragen	JSaAB<6
bis bei	[9S=TG6
bis dahin	eJB<UFH
bis danach	@PE5>7f
bis einschließlich	RY]S4E9
bis ende	fGN?OC?
bis freitag	g2aL=E@
bis im	b6XA>BS
bis längsten	iLDCBLF
bis mit	SVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI;HK
bis sonst	A>K=?9f
bis spätesten	MCLaCOG
bis uhr	<HRACPb
bis und	LTaLFK9
bis zeit	]?BB9La
bis zu	46??AlJ
bis zum	O@XE:]K
bis zur	VJFE@Ka
bis ⏎	8jO0JGX
biscuit	?aJ,_JJ
biscuit .	G;JIEX]
biscuit beagle	QcLK>J<
biscuit's	HDKBi@7
bise	ZCST59M
bise ⏎	[=RBBGW
bisher	=-C_MXU
bisher ¤	<CW]NEC
bisogno	RdKE5J5
bisogno di	<k@JCM<
bist	5ZVD]H7
bit	BXOTT7K
bit of	?aQZLJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	YT@,?Hg
bitte an	CbMU@M<
bitte begleichen	lGMI=LA
bitte bis	_FN"=:Z
bitte den	;hHI=NH
bitte denken	_A_J=M?
bitte geben	a<CD>EU
bitte nicht	1;I<wEH
bitte schriftlich	A8aXIMN
bitte selbst	iLLI<NB
bitte sorgen	W@CB?Ka
bitte zahlen	X5E'=^U
bitte zum	jJL?BK9
bitte überweisen	l;=0VD1
bitten	e5>+O?T
bitten sie	lEH9AJ>
bitten um	W9B8MAZ
bizum	o,8RB=5
bizum ante	f?C=CCA
bj	FcB:R9;
bl	KAKV<DX
bl ⏎	IAKV=DX
black	MGLH?8f
blad	TIE?8Ga
blanc	F>DGV7_
blanca	>=DbPEQ
blanco	;@Y=N[X
blanket	ASLV_H8
blatt	6[G?6Ga
blaue	?^ZJAJ:
blauwe	[YRGCH@
blazer	UCJU8[?
bleiben	<THPC9a
bleiben sie	@ZSUPE<
bleibt	W"lL:AZ
bleibt bis	KBSB;G_
bleibt die	G=PEXJX
bles	H4F0_c6
bles you	I8K8Ya@
bless	7AE<TeP
bleue	Z<D8QCT
blick	>POM]NF
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GV7EUZO
blijven	:gE=M=K
bloccato	HZT>KZ4
block	TKI7YSL
blood	>LA7.7q
blood pressure	SVKI=KT
blood test	F;JHIKb
bloqué	X;aK=LV
blowout	?AE@Cg=
blue	OOKRL;T
blue badge	8N@<]Da
bluff	?VJF?[R
board	ME5KGV[
board has	QGIIaF6
board of	QTO5,7[
board ¤	QCIDRY8
board ⏎	:B?a6?b
boat	ZVG6US6
bocciofila	Of9F<EI
bodega	;QaD@a7
body	^BJ9ZV@
body corporate	eCI?XC7
boek	R=27Q?d
boeken	@@@:hX;
boekhandel	?ILT]EC
boer	BMHV9WW
boete	Ta:1Z?,
bogotá	SMGMN@U
bogotá d	LOPX>JS
bogotá ⏎	ZQE@SE9
boiler	>aL4G@V
boiler service	HjD=UH-
boiler ⏎	ZGFI;QS
bois	aA>ZIW3
boleta	C9?[_;F
boletín	?>VFVIb
bolletta	O->U^@D
bolletta di	EFSaALG
bolletta n	UB@B]FA
bollette	VLC^:LC
bollettino	v)Q<;BD
bollettino allegato	r??H1GF
bollo	aJQ>KDH
bollo ¤	gHJDGHG
bologna	7XPEAGa
bolzano	KZ?Xa86
bolzano ⏎	VTBZS99
bon	G@:MPk@
bon .	??G@YZQ
bon de	PR>_"ND
bon pour	E>CICcK
bon à	FRFP<^B
bon ⏎	H>D,gN6
bond	BYDf7MF
bond matur	9^XVBE7
bonifica	eHLE@JD
bonificación	aRUF8IG
bonifico	g+Ac,7S
bonifico a	S>Da9EO
bonifico entro	WHCa)EG
bonifico ⏎	_BKX;H<
bonjour	FaIUF/L
bonjour m	P_?Y=CQ
bonjour madame	HX7RZ?O
bonjour mme	I<HB;Tb
bonjour monsieur	5S_S/C]
bonjour ⏎	MVDLW=J
bonne	I>NQ-Lg
bonne année	Q>QP9A]
bono	8g4IP<?
bonu	E2GgJUa
book	EF(8TaY
book .	_J<I99e
book :	cAJBCEI
book a	7ZIC;g:
book before	3:?DBjT
book by	(V@4?x.
book for	ZJ>UK(T
book on	ja<N2:6
book the	TT=H9[G
book with	A7UF@Pd
book ⏎	@MADS1d
booking	=cABWa8
bookkeep	]RH;NIB
booster	X,Z7CUY
boot	JR@T2Y[
booth	aMRECR:
borg	_a9S9H9
borgo	JKH[E>T
borgo ⏎	@TJ]>IQ
born	=9?^3Oi
born may	7@HFU][
born on	B;OIENg
born ⏎	GMD[7EY
borough	BQDR^>M
borough council	N@KSSKR
borrow	NL62^MM
borrower	Q3C7O?]
borrower :	N:F?^FN
bos	5JKBeET
bosco	PdHB;H?
bota	?<DUK^N
bote	<TVC?IU
boten	K=aDaK@
both	gM:U&AS
both keys	?fFJLM?
bottl	=0bPZYC
bottle	9CCY>ZV
bottom	@g[DP>-
bouge	SXBE@CU
bought	C~-"/5H
boulangerie	2[L<BU]
bouma	YPTY;G@
bounce	hU>B3@F
bourg	YCYM@MO
bourse	@<Gp0?7
bout	9CRdJER
bout de	K<RGWJV
bowl	J[E0NGR
bowl club	SX><N6N
box	7Xe?A[K
box .	Ne=8P;6
box :	RKQ5d@7
box is	:NZ?bE4
box m	GWa?EH=
box office	UGXU>[=
box ⏎	U?c9NTD
boxe	0TD:[RT
boxe ⏎	ID<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	QT^</<Q
boîte à	N]UE=JA
bp	;5aCOFb
bpay	d>I<KF>
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DRB:
bramble	TZ>A8?V
branch .	P>ZFUXF
branch ⏎	Q?@Na1N
brand	RCZY4EU
brandl	aQ8=EFW
brandl ⏎	]WCD@LR
brandt	aL?U+.X
brandt rawcliffe	RVWO4;R
brandt ⏎	aS9]:7;
bras	JBM_?AW
brauchen	+?aQMN]
brauchen nicht	5NSR_KC
brauchen sie	7>^P6Gc
brauchen wir	PLZG<LQ
braucht	PcFKCJD
bravo	NWN]6FJ
breach	KG<ZGLa
break	NI]JWO6
break the	E5iLMM>
breakdown	=kKVIC(
breakdown cover	DcHFUF0
breakfast	MJRGM9a
breda	aC[G=K?
bremen	@AKa;<^
bremsbeläge	JCH@aF@
brendan	aAJANIF
brendan's	HDL@XHX
breng	;:Cd:a>
brengen	NHG]@IL
brennstoffe	cMNIALH
brenta	b>E87Ca
brest	KXEP8EY
brest le	[gDH5L7
brian	UZOMQK7
bridge	Y;=;L?_
bridge street	];HIDSP
bridge ⏎	W?HBYBS
bridget	FXFTO>O
brief	9RS?jCC
brief .	C8QKQL^
brief of	ACeOMOL
briefje	?@aI@Ga
briefkasten	H]LU?DA
bright	L=GNKEc
brightwater	B[EM;GW
brightwell	ZYV8ALD
brigid's	6]H=VBX
brindle	aLM<BMd
bring	X;:MMG^
bring a	H@GY@B_
bring glov	>RULESP
bring it	]GHVB8M
bring the	d@PK,SN
bring this	L@B</cX
bring your	^T74IOL
bring ¤	G>LACEb
bringen	MX9:LE]
bringen sie	;Y>;OF^
bristol	=RHBN[Y
broadband	ATf5RK?
broadband ⏎	C^T;R:K
broken	H7N]9^L
broker	YVB2JPH
broker ⏎	I[S?VA8
bronwen	;KKZEG^
brother	a-=-VGS
brought	M=MPBWZ
brought forward	P;D[BBU
brown	Z[P82>P
brown bin	aVR;:>P
bruno	RY?@WAE
brush	WGM>KSG
brut	(OPx+=8
brut ⏎	CJMaDME
bruto	%];d*5R
brutto	O:1oA60
brutto ¤	IC;aWH<
bs	H^LA?GV
btw	_7Y>OI+
btw %	f6H<DO7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?CJ
buchen	GIV#h/I
buchen wir	8N[/e8R
buchhaltung	RTTW=JA
buchung	UOA9@B_
budget	I>AMaES
buena	a=XS:I7
buena tard	X@UXBM=
bueno	7LNHT?^
bueno días	GYID_G9
build	8hHLJ/Q
build society	2aJTU4O
builder	HEAE=@k
building	;WRTZG2
building and	>?W[ZK9
built	F@KMHIc
buiten	EGH?XUZ
bukit	7RHF^Ha
bulb	_@HA;[?
bulle	aG9RN@5
bulletin	MF8aF>Y
bulletin de	3@SiGGJ
bundel	7_>C^H@
bundle	7CTD^A]
buon	H1HK_ZH
buon anno	H5EMVaO
buona	HUJE@Ha
buona lettura	>NPECJa
buongiorno	YHN;RCH
buongiorno sig	O8XE[I@
buono	.mN24a=
bureau	FF;NX0b
bureau de	A=A>SEc
buren	U65]=B[
burgerzaken	X[FHDI>
burgerzaken ⏎	GaIMHLE
burgo	=MRIWIV
burial	kT;-K</
burn	JM=<SaL
burofax	O>^KBMW
burofax con	]?^LGOA
bursar	aDaPCA9
bursar's	GNGVaF5
bursar's office	GNGVaF5
bursary	.POvT@/
bursary of	8YHfDJ=
burst	L=BV<Ec
bus	WTM#FCW
bus .	=SU=OAU
bus ⏎	PXRF>AG
buse	B18794v
busines	XHYa7S=
busines day	NCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	V^HH@FM
busta	S6:TN=V
busy	TgBA;D9
but	oU:@&;Z
but i	eTEE:GV
but not	]UEI=KO
but only	JYEK=?U
but the	jPG63>I
but you	QYB<FCU
but your	TaIASI:
button	hDC>9>T
buurthui	D?@DE:h
buy	<V4P/s0
buy now	X=CCBa=
buy the	QVRYER9
buyer	-6BGRc]
buying	>gO>>W7
bußgeldstelle	C@G?[GZ
bußgeldstelle ⏎	C@G?[GZ
bv ⏎	Ub>PBCL
bx	T;J9QKc
by	_>OZ>QO
by %	;<C^ZTF
by .	n5?^-6N
by :	[[Y:H4;
by a	7EdTMNO
by am	9=F<Oa_
by and	O6RVUQC
by apr	O@ME>Id
by april	i]9L"CG
by august	C*aeL=K
by bank	N?F^JU6
by card	</@@m2Z
by check	VLMCTL>
by cheque	S];X+BO
by close	aQET<A5
by dec	g(@f-'K
by december	E88j,R[
by direct	"aO:z?D
by e	>?]DZM[
by email	L<Y]WL<
by feb	]IDQBY.
by february	e"RG"am
by fri	a9S=;;T
by friday	b4IC;GX
by giving	L^MIHJ8
by half	W>@BGA[
by hand	aaCHBG<
by itself	IHN5]4a
by jan	h5PQGN1
by january	k"ZMBUG
by july	<a:a4>K
by june	MKUa*6U
by law	<U=;=De
by mail	QfEIFJ:
by mar	MOWF9IY
by march	PL_F"Qa
by may	ag@H"G9
by midnight	^>NCDc:
by monday	jSSAEA2
by month	[?VDQLE
by noon	<M?;>aX
by notice	J>aOOMG
by nov	B>BX;ZU
by november	KeS>04O
by october	RBGT;@X
by or	qMG<.@?
by paying	o<ED>C?
by phone	aBSL5;T
by please	jIMJ>F<
by pm	SMQ7X<Q
by post	PHX87OV
by sat	nEGA?;;
by september	@XLXHAM
by st	F;EA^CZ
by sunday	_BM@BMO
by th	aDOR0RG
by that	XVV:3CQ
by the	^9OEF>a
by then	llM'"80
by thursday	b8^D=FH
by to	bBaC5?:
by transfer	DEHY<XX
by tuesday	H>]UGIN
by upi	DAHEdH=
by us	@ZRJZCR
by visa	;@LAiF;
by wednesday	c>UDGAK
by you	m^C#B5G
by your	9;EQr>?
by ¤	QKTf7C/
by ⏎	Y:JZWJ5
básico	BUHU?I[
bénéficiaire	FGCa9Y:
bénéficiaire :	O9Ic<B<
büro	c]R>5B:
c	E[CEN;b
c .	LdMN=?J
c :	>6DUcIJ
c a	H>YM@[W
c b	]NYL;ME
c c	<@A?kGK
c f	QZJC?KS
c goes	RII;DIV
c o	N=TDZJK
c reihe	PM9CZKP
c ¤	ZGD[LE>
c ⏎	>[OY.5^
c'est	aRG.XFK
c'est le	[[>COHA
c'est ¤	SVHEWJ@
c'è	EG[YI>O
ca	1R3^ZNQ
ca .	=JAC@[_
cabane	HCQFAaG
cabin	Z?M?>UU
cabinet	aLLAD@P
cabinet dentaire	oHK@0JC
cable	BTE5[?[
cactu	aDOa6F6
cad	aRUJ=F>
cada	=BF]SL_
cada año	HF=NJNe
cada mes	8RORaB3
cada tres	@USLXOH
cadeau	5oF,QV'
caduca	7y+H.U.
caduca :	<iED@G@
caduca el	Bt266Y"
caducan	BSJaHL?
caducidad	8kQB9E;
caffè	N/I8NPb
café	5OYW9aL
caisse	?OGYSQJ
caisse d'allocation	RAET6DZ
caisse de	9EIi9FG
caisse des	]VRM6G6
caja	1RG^IEb
caja de	?SP_BT;
caja del	/]C?>:m
cake	EFULK=_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	CaS=MMJ
calder	7TFDEZb
caldera	4EbXZD8
calendar	KJTJ@3e
calendar month	[TUAEK8
calendar year	ZJPS@JL
calendario	Q2QQ[FG
call	LY=62_a
call .	<JBeL=R
call for	aM>?Q@I
call in	c?V>AW<
call me	:fC?@]7
call off	6gCN3=:
call on	[?M14>d
call or	IVbHID7
call out	q?F=L5-
call the	D@Y7c@L
call to	NJHPW?R
call us	NW66"0o
calle	8FARDLp
calle olmo	9W?[HDc
calloway	TcE67@S
calloway county	AcF?EHU
callum	MHJ%a2i
callum ⏎	QPD0[:_
calma	?[]HBM>
calor	:XOCU?X
cambia	JM?[NWN
cambia .	8>TMU[P
cambiar	CWUJXL?
cambiare	aNDNFNM
cambiato	C6fWUM:
cambio	L=L-e:L
cambio de	[IK9S@D
came	GV>he""
came back	_7@]7;6
came in	HFB)r<4
came to	^IIKM>I
came up	:UKeDCA
camera	Z.<;@[^
cami	O7Haa:=
camille	<^HFAJ[
camp	TLL.UFR
camp ⏎	_?IESPE
campo	o<KDAC3
can	JXKI@ST
can apply	WaHHFJ<
can ask	YRGLYH6
can be	<a6SDYD
can change	>37DREk
can come	I;=ZFCa
can do	Eb<C<]E
can get	7JI8XBa
can give	N<Z@@R[
can go	BV1bUXE
can have	J>7]BP]
can hold	]7E>Da:
can i	a=ZECCA
can keep	^G<;dA3
can leave	A?pHXA*
can only	PW??<PP
can pay	Y:G;98c
can renew	AMEH?Ka
can see	;aLDLFO
can still	AQcA0WJ
can stop	MA]<aW-
can take	@CU].>a
can you	YOB>(OZ
can't	W}3@"?K
can't be	DuES'29
can't carry	U_CEEE;
can't come	X=D>8Ch
can't do	X]BA?FO
can't make	L8;[C;]
can't manage	]RFD@GM
can't pay	WJYP<FR
can't renew	:Y;GGGZ
can't take	40dBGaV
canada	GV@Y2YI
canal	Ma,9aU@
canal road	Fe6BaE5
cancel	I1p396Z
cancel .	V8[?J<V
cancel before	IQeD587
cancel by	+%y@.7K
cancel it	>AaL?JQ
cancel the	mQ:D=E;
cancel with	F86OIMm
cancel your	T&R>SFX
cancel ⏎	FCaN[N6
cancela	I-r>7?6
cancelación	V]83+8a
cancelada	I@<DfLB
cancelado	JK9aaA/
cancelar	iK<86DQ
cancelaremo	s@4;7C9
cancele	E?VIKCV
cancele ante	FAiIMC9
cancell	P:=Qs/;
cancell .	i&&2c;L
cancell and	b:JAZK=
cancell by	BCb<_D8
cancell on	P;D]WFD
cancell your	L/O?gG7
cancell ⏎	+ILalH=
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1k
cancellation ⏎	OJDEaJ9
candidate	aKEDE=Q
cane	QW]D8G<
canna	eFF?BI@
cannot	Zk6I"VB
cannot be	9bBEAPU
canone	NbP;Q9=
canone annuo	<@dMVMI
canone di	HJ94_CS
canone trimestrale	WSXK>OH
canone ¤	PaAA>E@
canteen	Y<F5Z?Z
cantidad	H?;6nHG
cantidad de	8GI=kI9
cantiere	=[<F?Ha
cantine	[7?.UBU
cantonale	[@NDVMA
cap	]S=OF?R
caparra	b5XP053
cape	OANOV]<
capital	=SEHQ8a
capitale	?>R?WIZ
captain	QETCa;J
capucine	PCaNHMI
car	UGH9]RG
car .	>:RZ]K=
car insurance	l+DC8Oa
car park	SEL;]M=
cara	QKEU_>E
caravan	;mPA/C>
card :	baE:F>1
card and	BMPP%Kf
card as	J29DMIl
card at	F[MFYA;
card by	X%Mn"aF
card detail	4^K88g6
card ending	PXOFa+8
card expir	EKZM@GX
card for	QbL<X90
card has	>aGGWK:
card holder	WVJDEW<
card in	7W<CSQR
card is	TH;ZH8P
card no	ZcDR5=:
card number	XUBA5aB
card on	PDhTH/C
card or	[W>@FU?
card payment	=9E@qD8
card statement	YMM=SK<
card that	MYXGXG;
card to	dAKG>JN
card was	W[>_;@=
card will	YCV3V6Y
card you	3@IvR;>
card ¤	CUJOQ-]
card ⏎	JrI"2@Q
care home	AJLV=I_
care of	m6E(PC*
care plan	;XOA_?B
care ⏎	:WTEPIW
carer	Za=a3;2
carer ⏎	gFGLIK?
caretaker	a;GP;HS
carga	O?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	P6X=[F4
cargo	J>W:Z:V
cargo .	ZX7HXL?
cargo :	3TFEdNV
cargo a	2IaDJCW
cargo del	STW@KKA
cargo en	79]:fJA
cari	V5BDMD_
cari genitori	VEQJWL>
carico	Q7H.b?H
carico .	kBH;EL<
carico del	>APDdED
cariño	aROBEI>
carlo	a=W>3IP
carmen	8f9IKAQ
carnaval	GMMB9?d
carnet	>aA>6C[
carnevale	J0X?HAd
carné	FeX@:D2
carné de	8kEBBH9
caro	=CaQK<U
caro saluto	KVLaBG<
carol	3/PU&7w
carpet	F1OOUg>
carpintería	VDI;NX@
carri	AGX=P3d
carri forward	.BBPVGe
carri on	Q>YDQ7X
carri over	<EB>EHj
carriage	KZHXBT9
carrier	>WGZUJO
carrowbeg	9OA<IYb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLJK:
cars	M=DF>Qg
cart	S7G6L:b
carta	*TZ_e09
carta .	H[E><G[
carta certificada	R;[MBOR
carta che	H3hFXJC
carta d'identità	H]8?[EB
carta di	B^@:aI;
carta il	;@fFYKA
carta ⏎	=>U]EFQ
carte	4y>M?E=
carte bancaire	=[GSZB:
carte d'identité	NVE[EF7
carte de	JY)4NOU
carte le	1Ab8jE9
carte ou	jGAJ?LH
carte ⏎	?Z@[I>V
cartolina	OYW>LI>
carton	76;a:Ld
carver	fZOK;MC
cary	<EWZ?Ca
cas	NQRMJ@U
casa	=M>XaGO
casa .	GKVU=CT
casa de	NaCC:GU
casa ⏎	EEQSbD6
cascade	Y<M>PK^
case	/FNNMca
case is	Q<T@Ja9
case no	>AMJGMh
case ⏎	=SCOVWO
casella	TaCH9W=
casella pec	C_DJ>Y@
cash	N7:AqN@
cash .	aV=JPK<
cash card	cEIG4]A
cash in	ZOB3_8,
cash or	f4B2(aJ
cash to	SDGXJV>
cash ¤	1EL;kBU
cash ⏎	;EMAcJO
caso contrario	dVHG@K?
cassa	PH7GFQZ
cassa del	T?A@9@a
cassa malati	WDCWRL<
cassetta	XTb:?A3
casta	;VXa>ED
castellano	5^B[3CY
castellano ⏎	9JF_6Ia
castle	HV=0-5j
castle street	Q?KF?Je
casualty	HdCLSN6
casualty company	@eFMTO<
cat	^PN?7BV
cat .	]XC@:DQ
catalogue	_QB>SU<
cataract	W?IGEI]
category	GjIBEG1
categoría	@WFN@DU
caus	9<D_aKD
causa	U5HV;AR
causale	B:G6_C]
causale :	<<E8]Fa
caution	G?CY>Fa
cave	J;Aa8VG
cavour	HHFC9W^
cazal	UVLG>TO
cb	7>R9m<C
cb ⏎	E5VDgF?
ccori	ATaF>KR
ce	OX@SKY?
ce contrat	N^LJBM>
ce courrier	V<@MLS]
ce document	P:MU:Hc
ce délai	QMOO*TV
ce jour	RMB;a<D
ce lo	FZU8+WC
ce message	X@VZ=LB
ce montant	PCEQ[J8
ce que	I;@XTWX
ce qui	8dEV?EJ
ce ⏎	hYP?0FC
ceas	Ik8W9F/
cease	CsD<9A.
cease to	7pG?CB3
ceci	BLaRRH;
cedar	[FJ[+CN
cedolino	.=Da<BU
ceip	a9@;9@a
cela	5[A=XZQ
cellar	R2Y=7Z]
cello	OYbF)5J
celui	aKXFGF7
cementerio	_OVCCJ<
ceneri	CaSFRK>
cent	8cZCNA@
cent .	8Wb?Y61
center	Z@EZBHO
centinela	GPXLVM?
central	NNP?M:[
centrale	>kI8.DO
centre	QUJ>HKW
centre .	7dK@DER
centre de	_KLD:IX
centre hospitalier	P>EFaKQ
centre ⏎	PeTFSK0
centro	1a9KJ2^
centro de	;U<@5Ff
centro ⏎	HWPZCJ>
ceresio	Z@cI;KE
cerrada	F=>FXBb
cerro	?Q]ICNQ
cert	S^C<;?N
certain	C?dMJNG
certifi	]VE;6;R
certifi copy	K<NMMMa
certifi that	>gGKCDF
certifica	:HB=;Hg
certificada	Q9[LBNW
certificado	-W]XL>N
certificado de	0aLZP>K
certificat	Jn84*LF
certificat de	AWDJ>E[
certificat médical	Qf@FJM;
certificate	+^B8CEh
certificate .	H6HDVFi
certificate is	?aBH@BT
certificate no	>aJI=JT
certificate number	J7IHfGW
certificate of	/XD0-Gk
certificate ⏎	6Q9<ZEa
certification	d:IC>MS
certificato	Pb9@H?J
certificato di	9a<B@ES
certificato medico	aP;JTJ=
certify	;AI@=Bo
certify that	<0JC?Ez
ces	@FM9UEa
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H?
cesserà il	[WAB<IB
cet	W@_LDLW
cette	aXOQE>+
cette date	Laa>FB9
cette lettre	[IXL@MI
cette somme	a>?QP@B
ceux	V:hCBI5
ceux qui	S:iDDJ7
cfa	[IILXL9
ch	gQ>V6F>
chacun	MSU>[C?
chair	jE=366_
chairman	cHC;N=@
chambre	IQ?Y^C3
champ	Q@VIEC^
chance	TI[?DY0
chang	C)PDSCs
chang .	TPBP"_O
chang :	GNaIFID
chang on	b:PGCDV
chang our	:-b@;:g
chang to	G3U789o
chang we	<DZE_JS
chang ⏎	7OL=U@^
change	*<:Lf*t
change .	Y>JNR=P
change the	9X98Q>c
change your	IPQPK>V
change ⏎	TNG6Z>H
changement	L=PJJEa
changer	VNRJSL?
changé	RV@^KE;
channel	fG;;Q6P
chantier	YM<CH@^
chapel	H:B6SAh
chaque	P>K7YXT
chaque année	O>JLDWY
chaque mois	>NA=eYB
chara	PgEV=B.
chara ⏎	QbFY>D2
charg	R?[=d2I
charg .	W9R>]AQ
charg :	J>J9ZIX
charg at	8T[<;@d
charg courant	dMMK:LE
charg for	>YL;_EN
charg on	Z@a9WEK
charg rs	TCH^:GA
charg to	8?P'v:7
charg ¤	MRTNE8]
charg ⏎	R3=?ZGY
charge	n6U0NDS
charge .	H3^L8Og
charge :	[/X;JF[
charge for	P3Y>PDa
charge is	W6D7[EP
charge notice	e=DDKCJ
charge of	lPD5=a4
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW>jF9
charge ¤	r7R7GJ?
charge ⏎	a8AX>9M
charity	1QMGP<d
chassi	JdOMHN=
chassi no	JaONIOA
chat	ZOP6G[?
chaud	M<bHWH:
chaudière	Q4I8X=]
chauffage	S7QSX>>
chauffe	]=aFDJC
che	<UXKfA:
che ci	L=YVVJ@
che ha	^DYF8JC
che il	BKYGdC5
che la	:WQPLJW
che le	:cPT8KQ
che non	W=aH>M<
che termina	@YWSCK?
che è	XX=H=KS
check	P29nO/V
check .	ZUF7WO;
check account	;INcJNE
check at	cEL;FJR
check by	pAI>7D5
check for	C:GnB@/
check in	V2C*aCQ
check on	XFBaT>/
check or	uJJ>6<2
check out	R0IM[>S
check payable	lNOD<OC
check that	?EVaWML
check to	oZ=55B3
check up	I4?85]d
check will	0CLq9K5
check your	PRU_2BG
check ¤	CJNZ]L=
check ⏎	/FAN[=f
cheer	D9[O_OJ
cheer ⏎	aF]?:FC
cheese	F<A8KeN
chemical	_[[FAB3
chemin	QXMHWK7
chemin des	M]LJPM<
chemistry	[<JMQGT
chequ	lF:JO89
chequ to	fEFY;B.
cheque	^9*yD;"
cheque .	YX?:8@Q
cheque by	[CKU<CD
cheque for	<:FnC>9
cheque or	iFMA;JE
cheque ⏎	R<F<]K/
cher	]KF4_FG
cher monsieur	YML?aP1
cher parent	WG<:dF6
ches	i:DG>=:
chez	@QGU)_V
chez nous	[YLC7F7
chf	l8IPX3)
chf .	DTVZ/EL
chf ⏎	t-4Ja9#
chi	cQOCC[3
chi non	aIL9WBC
chi vuole	=GhJ>J;
chiami	GOITUW:
chiara	NOOZ?IQ
chiara ⏎	=]AGZUA
chiavi	HcL=UA5
chicken	;P=A?@g
chiede	a8QR1IR
chiedere	XZ<Y5G8
chiediamo	kEL=2G<
chiediamo di	jFH>5G=
chien	XPRE2UO
chiesto	0:FXkGC
child	]%UO4,a
child .	X>FCXDS
child :	I=KIDHf
child benefit	TEIV4HV
child's	JJFaS>J
childcare	CbFHbE;
childcare account	FdHDSI@
children	DM9A6Bi
chimney	Rg?40^1
chip	aQR@7NG
chipkarte	UaBMFND
chiude	?]aI?GF
chiudo	h78>V<7
chiusa	HG6>SOb
chiusi	;;PDE[Y
chiuso	A2BLYUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Fi
choir	a<<5G4S
choir ⏎	_@>;<8W
choisi	^AH7QE=
choisi le	ZBH:TE=
choos	WaI<CEB
choose	%uMI/J9
choose a	4ZZA<RB
chose	W1ORK;V
chose to	V?NI;Da
chosen	*-2;d?r
christma	U7XXBOL
christma .	Z[ROH>9
chur	;QPFPKZ
chur ⏎	;QPFPKZ
church	aE=JS3J
chèqu	aCWQ>JC
chèque	m:9>PR4
chèque .	bLTD>NE
chèque de	4>FYQd>
chèque ou	~D>6,F;
chèque à	xBB=/F6
chère	7eFJS?V
chère cliente	;PKKaKU
chère madame	L_I?OBP
ci dessou	eOQE9VA
ci dessu	WCPJWK?
ci ha	I=XTVK?
ci joint	Jb>OKEK
ci risulta	gJEBBNH
ci scusiamo	9MLVPJ]
ciao	MFNRaI6
cie	GBG>Qd:
cierra	cLQF1DS
cierra el	aDXJ=IC
cierra por	WIRI<HX
cierre	B:S?]KT
cimitero	WTYF8K>
cinco	FYQ^I?1
cinco días	J8[b:F8
cinema	@aEE>[A
cinq	3=LgV?Q
cinq ans	7;McVGQ
cioè	P<^JXKA
circa	P]<a@K?
circolo	KYMGYG;
circular	]BF:9@[
ciro	I?VEUKY
cita	:K@6MBl
citation	OQJHZH@
citizen	CDEFIHc
citizen ⏎	DFEFKIa
citizenship	CKMD@Ka
città	FIVaOK:
città di	FIVaOK:
city	TF>@[FO
city council	hTNF8IG
city of	C>AMfMP
civica	O>FOII]
civil	;KDTVAa
civile	ISC>/Ta
ck	=^M@a><
ck ⏎	=^M@a><
cl	WXQV9DH
clae	QOT?ZB8
clae ⏎	P;QBaEB
claey	TaTH>=;
claim	.B?~7XB
claim .	N]U_/7F
claim :	@;VaAIY
claim and	<FMQeL>
claim for	2<ap2?V
claim no	RBNV<JT
claim number	?=NO?[_
claim was	F?Jc;FO
claim ¤	A>W_BDV
claim ⏎	[JIZ.33
claimant	C8IgA=P
claimant :	EENa=JU
claire	CWI^;TE
clara	=GGFMVc
clas	F_2J5:b
clas :	?R@LW>Y
clas c	HJA3=Ad
clase	L]7Q?SH
clase de	VC;IJXW
class	LXACO@Q
class begin	I@KSaR6
classe	E@:<R<j
classe de	OBIC<Ha
classic	@KZ>aG=
clause	SIbQ8G6
clave	IJYA@Fa
clean	J1FW[AW
clean ¤	?BM^[I@
clean ⏎	@FMS_IC
cleaner	a<E6_?5
clear	eJ>1bK1
clear .	aVF@UC9
clear by	l=JO1?=
clear fund	m8E=PD:
clear the	=[M.^9a
clear ⏎	YDIJWI?
clearance	?^VMaW1
clearview	M7K?VZG
clerk by	a@JEDJR
clerk of	?EJYaGA
click	NHB?8d;
client	UGX6DJa
client .	GWX@SKO
client :	RTN5ZI?
client account	mIL9FJ?
client will	Y?OMXMA
clienta	S8bX:MM
clienta :	L?ZY?NP
cliente	PGZOWH8
cliente .	_bAG>HF
cliente :	J,bi<Q+
cliente ¤	6;HRgFC
cliente ⏎	GUXIJ@[
clienti ⏎	LBcNFOI
climb	Jf;6Y8:
clinic	BMD+X4e
clinic ⏎	P]O3U>D
clinique	UMI4Z?G
clinique sainte	VHK<[E>
clinique vétérinaire	NVPCTG8
clio	GCCELJd
cliënt	TUE?KHR
clock	aSPW/L2
clos	:DGD[Nc
clos .	9JJFx5:
clos balance	DMD2N?a
clos date	k7DC5>E
clos december	IDFaKGP
clos february	i=K?4:N
clos for	>Ia4NWT
clos on	A]W_DI=
clos ⏎	CCJ3eOQ
close	caZL'>6
close of	bQTR7?6
close on	>gTT:N6
close the	T@BCDCa
close your	9aXA>AK
closure	3^I>LaM
cloth	X7=0KUW
cloud	GEZ=G]S
club	gZR/BB3
club .	>VWX>CJ
club de	LYR:[A7
club social	_CRM>LK
club ⏎	ia9)CD6
clubhouse	VQPT=FK
cláusula	8^UB>FR
clé	^NMMO@8
clés	JaFB<BV
clínica	iJ?7B:G
clínica dental	b9C?IB?
cm	D91e/Ja
cm ⏎	TA6U:8_
cn	4SLcUH;
cn ⏎	8SLX]I<
co	EV=QXCJ
co .	PI?T^T6
co op	O4CaJGL
co operative	HLBV[@I
co ⏎	S^F<M?K
coach	Q:1ONU[
coal	U8E8F?b
coast	:HFSTQY
coat	QWNL:a8
cobertura	VjCF=B0
cobertura de	W9SRQLA
cobertura queda	a>SNGOK
cobra	WCaU7@E
cobrado	-RB<r?9
cobran	P<ZDDJY
cobranza	]CDAWJ9
cobrar	2E?cOc-
cobraremo	EMO;U4W
cobrará	58JeLCU
cobro	NZ?YK7H
cobro en	/dWVEG7
cobro ⏎	ZI=YDKE
coche	^RC=1XO
cochera	KVbIAK:
cod	N=SRMWM
cod .	SCTUSL?
code	TF;G&oS
code :	CN?O5cM
code account	bKMB;GY
code at	NEMAIEb
code de	>;[GWFa
code l	@GMOHJa
codice	TWLHHY9
coffee	:DL=DSh
coin	P=N?YWJ
col	gaB=A>C
col .	eHEHEND
colaboradora	l?CADG>
colaboradora .	bBJKIJF
cold	ZEB:>aR
cole	96]_PVE
colegio	a>9-P<[
colegio san	VEG:[H6
colette	>_BRSDS
coli	Q,>Z&TT
colin	CKOK[4V
colle	X6HX97a
colle ⏎	UAE]?AP
collect	E3JMs?L
collect :	;<LSXMa
collect by	BGS[VG=
collect from	MN@Y[=D
collect it	=AAWZB[
collect on	N@Q8dFE
collect the	IXCAaW>
collect this	7CSAbH^
collect your	-cKKDBX
collect ¤	YAGHd6&
collecte	;:B9H;n
collection	aT5IFFD
collection .	Ca>>R]9
collection agency	gJOHFN?
collection ⏎	^OD>6@X
collector	o?KL9B8
collector ⏎	fJMBAK@
college	LR7h<BK
college ⏎	GG;fF/N
colli	?6>aA?W
collège	M8O8MBa
colonia	MR?BVGV
colour	=TR?UWL
com	8SC<J[Y
com .	G4HFE]U
combi	@fEFZH8
combi boiler	BaLH^L<
combustibl	]GF5S>>
come	QJHFa;Q
come .	:MOeE<T
come and	=WD-XNT
come back	BWFSZU<
come by	[7CW.;a
come da	HXXAUI<
come down	X@PA=@]
come first	=4]F]WP
come from	WAI:aHL
come home	K>LXZ=J
come in	aFJaJ0?
come off	[Sa/]."
come on	<;,RZ/k
come out	H8:@mCD
come prima	A?TKHWZ
come sempre	LRZ;WA2
come through	C9F[[CQ
come to	bXI8:PG
come up	^:P?:?^
come with	HKWU6XS
comedor	FI7PE8b
comercial	?aOJVKD
comfort	]IFH6ZN
comincia	CO]LFM<
coming	UEa?=IU
coming .	NaNJFKG
coming back	?]Ca<EP
coming to	BNGB^>Y
coming up	aL^B<?E
comisión	?PD?NVb
comité	O=YQ8FT
comité de	PD@UDIV
commande	?/SlAT>
commande du	D9Hm6:;
comme convenu	X<USZ==
comme vous	:[59RSY
commenc	9nKFSX,
commenc on	BfTN;L9
commence	Z;BC?E[
commencement	BlBEOE*
commencement :	RaMMRO>
comment	40OB@=s
commercial	CbLHDHH
commission	<G5o0EV
commitment	JUJYBV;
committee	H0GN:3u
committee ⏎	Q<FY;<Y
common	A]W:a@?
commun	hD?HAKI
communale	iGD=6EK
commune	VQD6?7]
commune de	SO77C6a
communication	lX@I?G1
communication :	bLMIDNG
community	YI6ZD*P
community college	^6EU6:S
como muy	aIXM3TB
como no	dW?@=G>
como siempre	6FUFWKZ
como tarde	P9aU;C@
comodato	JO]a=F:
compact	<dVDGF8
compagnia	>WVYRJ>
company ⏎	PaS4N?L
compare	Z>QHEZN
compañía de	NIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]=>f
complaint	PCZ]RI?
complet	1jJ>]HE
complete	.NLB_S[
complete .	;7A@aJ[
completion	>SM[+YP
completion .	JJOL;_A
completo	Z<L<MDX
completo ¤	ZGM>PEE
compliance	S>J_GD<
composition	c=GEJEN
compra	PY7Z(]2
compra :	CdDH?HA
comprende	@RVaFM@
comprensivo	YQA>7BX
compresa	bBCUADK
compreso	OUJ>Q>S
compri	SP:;5ZY
compri .	UME?9<^
comprise	aL7;S>H
comprobante	IT=SVGB
compromiso	SX5TIZ=
compt	VL6X4;T
compte	9-F]i5W
compte .	:JLhUB1
compte :	OESF[I@
compte de	^?A7ZB1
compte est	ABF;]H^
compte le	@4LcZB(
compte présente	[MGG=LX
compte se	?EG>dLG
compter de	aGLH=KU
compteur	a>C:KJ^
comptez	=YKYKFL
comptoir	mQQC4?6
compton	bGF?;KV
computer	CWC6cT@
computer generat	<YNHbH9
comunale	KG<6R?d
comune	MU/EUNT
comune di	PV4HX9M
comunica	?AfPSGL
comunicación	aYOC=M4
comunicamo	HTDc7HK
comunicamo que	LNJd7IC
comunicar	H;bLDNQ
comunicarlo	<?mMFNC
comunicazione	@MPLJC^
comunidad	YDH0L=^
comunidad .	eHNJAN@
comunidad de	]KJ8NAO
comunque	aEaI<H<
común	S[FJTL:
con addebito	CDKIaNG
con bonifico	U>DZLGC
con calma	?[]HBM>
con cargo	66gHbI=
con carta	@@FW^KB
con dos	T=aMCNG
con días	MHbD8GG
con efecto	>CK[HXV
con el	XaNCU8*
con este	YPF@YJ<
con fecha	Y>M^9N=
con giorni	MDaMTLB
con i	LZL82D[
con il	eVJF1>M
con la	GFaPXB?
con le	VAbKBNE
con lettera	J?dPMPL
con lo	[[EI<L<
con los	JRXF=GT
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKF@KD
con scadenza	?<JU]NZ
con su	E-K_/Aa
con tarjeta	K8:PiC2
con todo	RSSKQN?
con un	KHOO:O[
con una	R/aAJHW
con valuta	9;AaTHV
concede	Wb>JFM>
concedida	=b=_<DH
concepto	]883FGd
concepto :	JDBAdL?
concepto importe	]GFC;La
concern	94WUVLa
concern ⏎	C<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	Q>ONL.^
concession	RdMCGB6
concessione	<eBBRG:
conclu	XA[NGM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KVN<
concluye el	<S^LGN>
condicion	=PX>>Na
condicion particular	?^VJFIF
condition	3Ge99Hi
condition .	?CaMJWM
condition :	BbVMIMB
condition de	YBaN>OK
condition of	HQ?JXKX
condition ⏎	>P[LJGU
condizioni	O<g@ACV
condizioni generali	DGPDBJa
condomini	;?NCaJR
condominio	]1F@Y:H
condominio le	aBND:IN
condominio via	O6HI[?Q
condominium	eBH5TDI
condomino	[GQS=K?
conducir	BeEEDH;
conductor	HY@AaU?
conduire	EbBGLY=
conduit	aHEBPO;
conduttore	FeCIBL=
conero	^a8??;=
conero ⏎	_a;A-=B
conferma	1;C[LTY
confermato	=<D?PDf
confermiamo	:[QCTAL
confidence	Q[UHEH>
confidential	;fMB3_@
confidential ⏎	OfPI9G;
confirm	-B>UjMO
confirm .	@HLYTDT
confirm that	1KLNf=F
confirm your	3NGVRaF
confirm ⏎	7QF[a=;
confirmamo que	D<ZEWMY
confirmation	4D5=a6f
confirmation of	:QGEaKL
confirmation ⏎	@5AJa?[
conforme	IQGU<D^
conformément	Q<gMFN@
conformément à	P>eMFNB
confort	CBaJULG
congratulation	3(9lTEY
congratulation !	1:FaRRU
conguaglio	QFEc1H@
congé	:IdeC>@
congé donné	?QeIGJ;
connection	_Q?8^6?
conocimiento	?PQLZMI
consegna	<CBeAaF
consegnata	RYE@VD>
consegnato	S:?Q_A9
conseil	A>9APEh
consent	JZ<I;?b
conservancy	RLMCYK>
conservancy charg	RLMCYK>
conservatory	TBAAN]<
conserver	>OaSZAI
conservez	6IEIVF]
conservez ce	>TMKDJ_
conservé	XPET@HQ
consider	Xa>DLI9
consideración	SUKZ=M=
consideración :	SUKZ=M=
consideration	88KE@=q
consommation	c7VPBFH
consorcio	ZXE?NE=
consorzio	eHLE@JD
consorzio di	eHLE@JD
consta	mIIA;MB
constabulary	OUHF@IU
constancia	E_C;a@:
constaté	RDFGaD<
constaté le	RDFGaD<
consular	QKAJS8T
consular section	W3E4W;]
consult	OaKX=J=
consulta	>8XGVKX
consultant	@YLVBKO
consultation	T8@YMAN
consultation ¤	JIMCaIA
consumer	hCUEGC8
consumi	D6FU[DW
consumo	c7W<OG7
consumption	bALSIJ<
contact	:JDFZaR
contact lens	=dDHE?O
contado	KXKa>IA
contador	<DC^OFa
container	ZSA<2@^
contamo	DTWYGJ=
contant	HP<.dU)
contanti	L2I=i>0
contatore	]475;<j
contatori	=@PJGKb
conteggio	bFIU5J<
content	KPiQJ?#
content cover	L=ZaSK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	EDCCeG9
contester	^B@WQK9
conti	V?C8C^5
conti ⏎	aJICK@A
continu	GEb>ZEJ
continu for	L;dLEK=
continua	=LcXCGB
continuare	;gGJHI@
continue	5Sm9LQ3
continue .	>;bGPGN
continuer	Aa@?IJa
continuou	OP]D?EK
conto	F"GWg5T
conto .	MDbW8J<
conto al	<FF;RJ[
conto corrente	;EHTaLA
conto del	sFA<1E@
conto della	aHBIRLH
conto deposito	:=C??@j
conto di	>IK@cJR
conto entro	<JGf8KC
conto il	7NSGhI;
conto ⏎	9E[NXJV
contract	PVZI<8O
contract .	V^PD9V6
contract :	S9^T@L>
contract eindigt	b?_A=H4
contract ends	:AiIACN
contract is	<dPAFCK
contract loopt	=cOBFK=
contract no	FV[KEJ>
contract price	h_<E9=;
contract runs	B1ZL^Ia
contract with	;YLP8GZ
contract ⏎	KO[W:C>
contractor	c>QS;EG
contraente	KXZF=D:
contraente :	>ZYHAF@
contrario	a@]8@IJ
contrario con	J:gMKOI
contrario se	F<]JKLY
contrassegno	?ZRF>KS
contrat	OPX@P<E
contrat .	QXTJ>L<
contrat :	QB[GYC,
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhJC?G5
contrat est	M>[JZL>
contrat habitation	@aTB2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	bCUG=LG
contrat ⏎	DYIE^J@
contrato	JaPA.>Z
contrato de	3oO9*AS
contrato vence	GGaOLOC
contrato ⏎	MSDZ>JR
contratto	PYZ<I?D
contratto di	GaaC5I2
contratto scade	P<ZOTOJ
contratto si	N/mLAMB
contratto è	LRQI?KQ
contrattuali	GJaOLOK
contravention	aDDICEP
contravention ⏎	cLKKIHG
contre	VdJ5N?0
contribuente	[?F]HJ;
contribute	a:GN:DS
contributi	J79W8>a
contributi ⏎	1BJe?FT
contributie	aFD1V;>
contributie van	T?><^G>
contributie ¤	NZTG@KJ
contribution	S;HOTGQ
contribution ¤	J=D7W<_
contributo	W<PPWC6
contribuyente	aADOTD4
contro	M[GX5BC
control	2YKN_W>
control room	;GGDgJ=
controle	Y8;I1=d
controllo	YHHGB9X
contrôle	Oe5C8?J
contrôle des	;R?CLCY
contrôle technique	>^FCDCO
convenience	bLNFILF
conveniencia	bZCNBPI
convenio	GAOG?X[
convention	JHTLT]>
convenu	WHPPX;9
convert	2^W@UCW
conviction	R5IJaKZ
convient	?BJFCaN
convocation	NBDHHHa
convocazione	S;CE?Hd
cook	IEFHAGa
cool	?NMDHDa
coolabah	[>HD;F_
cooperative	bLM8MM<
cooperative ⏎	bLM8MM<
coopérative	R5KX29U
copertura	GaSCHO3
copi	aF4Y7JJ
copia	PNB4aQF
copia di	bIGP8HG
copia per	<OKBfI<
copie	7IH:VDl
copier	;SaK:IG
copper	=]<6[7M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	HVJC^F:
copropriété	l=7C1<U
copropriété les	aB@?;AV
copropriété ⏎	hGB7CFQ
copy	)<C=fMq
copy .	3<JAeF_
copy for	7OJ?^J_
copy of	->WWT<f
copy to	B@MK>Ke
copy ⏎	<cMHeL5
cordial	8KYXYJE
cordial saludo	>OSZYK7
cordial ⏎	<BZKRNW
cordiale	>NVJAMX
cordiale saluto	>NVJAMX
cordialement	B]^G9K<
cordialement ⏎	EXaJ<L=
cork	aEO4U_6
corn	V>XT4XH
corn exchange	Z7G;=aU
corner	DW>N^>D
coro	S>OWKDM
corolla	CRALCLa
corona	jFHC9KB
corp	QHP?^HG
corporate	dNH>WB6
corporation	bIVR=C6
corporation ⏎	aNZGCJ<
corre	[6WANJV
correct	DMT;;Md
corrente	14aRaIC
correo	DO_K:W<
correo de	aA_FGN=
correo del	>K[KJLP
corresponde	B>DgJI<
corrido	IDI_>NR
corriente	HYC?C@[
corriente .	B]<@BF[
corrispondere	dKJJ<MG
corsa	5K:9Q?d
corso	IPYOaB8
corso :	4_Q@YH9
corso di	H4Q5h=I
corso finisce	@N^KFNG
corte	e?;9FFX
corte a	dMNL;NG
cortesia	eEIP6FE
cortile	Q7GG^EO
corve	?fFA=H>
corve garage	?fFA=H>
cosa	DYV?OBN
cose	;^XIEK=
cost	gWFAD6L
cost .	BR@6bQS
cost :	KdCEKE9
cost and	URTKWH<
cost noth	?WEHEAa
cost of	R2Ag1PC
cost you	L[S=UT<
cost ¤	bHN,M4T
coste	HRcIHL>
costi	M9LMSIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	NMHERGa
costume	n8B951M
così	Y<S?LQT
cotisation	[3DKZBH
cotisation :	QFYG=JZ
cotisation annuelle	dC?HRKD
cotisation de	]JQ9SA:
cotisation ¤	HPUQSF@
cottag	Z=[ZAU;
cottage	aL6MMIG
cottage ⏎	VNBF=LX
couch	>bJHFT9
coucou	VKWV9<:
cough	fNF>7<J
cough up	m<B@=B<
could	o<4)"mG
could be	]WK>FQE
could have	K?=EAeG
could not	.IGM@hW
could start	8AKECeS
could you	~H8&(1F
couldn't	oL=;/@7
council	U[C7P9Z
council of	QbIGAJC
council tax	h?C9M>L
council ⏎	Ma@GO=V
council's	]]HBIE;
count	cA?57Ie
counter	a2OJW.H
counter .	?JDUSEZ
country	RQ:</WX
county	LT5ET<_
county council	PSAI8F[
county court	VAC6KYQ
county of	A9LFYHb
county tax	aMNFGKL
county treasurer	WJITLI>
county ⏎	POMQ9BY
coup	IQU_?F<
coup de	<SXaAG>
coupon	T.:35y5
coupure	N=HBFEc
coupure d'eau	>DHGKJc
coupée	E@Q?3Aj
coupée le	SFGB9Gb
cour	S[f6<FE
cour .	PXLZ;E3
cour :	YWUE>M8
cour de	<Rd6M>^
cour en	jUF3EG;
courant	W9M7KBY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	aDF8MG>
courriel	Q>jLDL;
courrier	I?LNWLX
cours	WLQ7;]N
course	NM54TGa
course .	VKE=<Aa
course fee	QEJ<PCW
court	I<TUX:Q
court .	_NIX9B@
court :	]>KDAKS
court at	]5D>-6f
court jusqu'au	E;i[BE,
court of	J?JFTH_
court on	=9FH?Hl
court ⏎	ET5MOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[MD;U:
couverture	[]BANC4
cove	P@K>YES
cover	MfT7U6@
cover .	aBU9V;Q
cover :	?uC;CB:
cover by	L4F5dDK
cover ends	3sMN"9M
cover for	]XRCU?"
cover from	BIDKIHa
cover has	@KCEhD5
cover if	b@RE@KA
cover is	eFKEVJ2
cover it	Y=B<YDQ
cover on	=aYZKI@
cover runs	W?OKBG]
cover start	7bPHRI8
cover stop	_Z;L8H@
cover the	X8L;HHa
cover this	:FK=hKF
cover to	A_UKFI<
cover until	<SSEdH=
cover will	>ZQFZK>
cover you	YRL=NBR
cover ⏎	QULYCM@
coverage	;p7IL::
covid	=9MIFFk
cowork	OZOIVK6
coût	VQFC=<a
coûte	a857XVZ
coûte ¤	^9:7YVQ
cp	bMP7HNO
cr	5CJb_FE
cr ⏎	<HK_YHG
cra	P@;]aK=
crack	[.GXSAV
crat	>:_A@D[
cream	_:G9Y9H
credit	2^;S^KH
credit .	?NGCIUa
credit balance	6ILTfKG
credit card	e=NFGX8
credit note	>dFC]5*
credit of	.hCFR<M
credit on	21ZaOTJ
credit to	@*@mX9@
credit union	SPL(?Pe
credit ¤	O8HTAH[
credit ⏎	7ZLAf:=
crediti	QIB?UKW
creditnota	6@FmMC<
credito	:2EvA?D
credito ⏎	:BJaDJ[
creditore	dJJHEKD
crema	K?UETYJ
cres	TAH>[HI
crest	Q>WY@C[
crete	rSNG/L@
crew	K[X4R:K
criminal	UANNKLa
cros	RaE*@8W
cross	>K;:pQE
cross with	FGDAiC<
crown	YB=/KVY
crown court	?=HFHCi
cruis	PGK?=aN
cruise	X?T>6eB
crèche	R7:;^8S
crèche les	N:=6_=S
crédit	5M8ZMRY
crédit ⏎	EDJ?QK^
crédito	A:NYZGP
cs	@RLA<bM
ct	@aH8[PH
ct kwh	?eIEP@9
ct ⏎	GCUI[[4
cu	b^@H>H>
cualquiera	jX>B>J:
cualquiera de	f@JCGLB
cuando	HW>OYGR
cuando quiera	S[=LBN[
cuatro	LNCGaIM
cubierta	2aV@UB5
cubre	VfK=C?5
cucina	1HY:eWG
cuenta	E:BVd=R
cuenta .	QO;^HW5
cuenta :	?TK@cH:
cuenta ante	PJLb7LB
cuenta de	Z-?TJ>U
cuenta del	jGF>EL;
cuenta el	J,LIdC+
cuenta que	OHB]RN=
cuenta ⏎	R54MJGa
cuento	;8^[@KP
cuesta	]_4<7a8
cuesta ¤	_W:?;a>
cugino	Q7JAZBV
cui	M_C[;I?
cuisine	9VFKP_<
cum	?NIFZLP
cumple	9[aG=IF
cuneo	W?KFVKE
cuota	b6U;QAJ
cuota .	9;AHWA]
cuota :	cKJ=KA=
cuota a	L?LJCJa
cuota anual	R=cGOF7
cuota de	r19.LN&
cuota del	hAY<@K:
cuota ¤	BRV?]G@
cuota ⏎	eAFLCKC
cup	S?FB@E_
cupo	D[^I@LD
cura	XRKB8G]
cure	DLDOLMa
current	D[aP@8H
current account	+1Ud*=d
current charg	bMM8LM>
current term	6YaE@H0
curso	TdO5P<4
curso :	<cMDGK?
curso de	^YN>=?C
cursu	N7Q7[QM
curtain	<NW=FTS
custom	Q>H3@Z^
custom ⏎	OGJ;1Ed
customer	;OPGJgT
customer :	3ISRO>d
customer care	7PNb8^>
customer no	jJOM9O?
customer reference	2<L^8Kf
customer service	@<JBIId
customer your	C_A7N_5
customer ⏎	HXI)QMW
cut off	dH@b.4J
cycle	;X9Wd?1
cylinder	X:IGU?N
cédula	QOMaCJ<
código	bBP=1>^
código de	cRFH=LN
cómo	JCSGcG8
côté	DPYZ1DR
cœur	CDVGaKL
d	IV=<SOY
d .	Pa5K_J:
d c	R>VLBLa
d d	LFO@UGX
d o	E4KHGKf
d ª	]SGH?ZF
d ⏎	BQG,O]V
d'accordo	7ZYUV=6
d'allocation	RAET6DZ
d'année	Z3]W<HI
d'année en	[>]MFL;
d'assurance	GiHG2OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cE5
d'eau	>?ADRGg
d'effet	=][K?KB
d'entretien	KJaJOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	lHI>4?B
d'essai	8WHA;aY
d'expiration	DdKKCK;
d'habitation	fEI;1EX
d'habitude	[BRIWL@
d'hiver	LDf7ISM
d'hiver ⏎	K:^DPEa
d'honorair	Q4@?XUN
d'ici	d;ST"<]
d'ici au	lFTa"=3
d'ici le	a+aD"J_
d'ici là	0O6X8>h
d'identità	H]8?[EB
d'identité	;O:_>5V
d'impôt	>DJLIBd
d'office	-aaEHC;
d'office pour	?OcKIH:
d'un	RWY@NV,
d'un an	AX]AIT4
d'une	=<J=LcU
d'échéance	gUPH<E/
d'échéance ⏎	aOSJ=G9
d'épargne	2H;dAF[
d'être	=WHAeED
d'œuvre	[YHDGS8
da	DMFO][@
da .	ZF8PTEW
da :	3INKdVA
da a	2MTCa^3
da euro	BMBAY^<
da inviare	B@aLF[D
da ist	GNP_?GQ
da lei	9YNXK?R
da lunedì	<PeLCME
da nino	RMRT4=O
da noi	FV?ZISW
da pagare	b1LMG?D
da parte	@[8PYHQ
da sie	OaJW@J<
da sola	MOVIVG7
da solo	E^UAOB2
da sé	;RcK>L@
da un	Fb@XOIA
da versare	X=@NZ?1
da ¤	<SXC>^F
daan	a?RW5CI
daar niet	:X<KWL_
daarna	DXUQX87
daarna een	NWUM>NI
daarna gaat	fFDY.>I
daarna niet	<f@G8GS
daarom	cYH;1W7
daarover	L?NJNM]
daarvan	cC]J8MB
daarvoor	HUVJTL=
dabei	UP^>SB+
dabei .	?ReKFM8
dach	lJI4BKA
dad	FTBP^5I
dadurch	]:CR;JT
dafür	OTY[-IC
dag	LRQ9FHV
dag .	BGB>TDc
dag nadat	dHFMFNJ
dag om	N8dH:IB
dagen na	VQ@VBZ9
dagen op	CE]TXM@
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	X@@^LC9
dagteken :	@IJbYJ=
dagteken januari	eHF9KGG
dagteken ⏎	fLKG?KM
daher	[^NC<I;
dahin	eJB<UFH
dai	C_A8Q=R
daily	lcEG78+
dairy	cBJOE@7
dak	Q7@I6aR
dal .	XTWJ>M@
dal :	[SLI@FN
dal al	aK?AG0[
dal aprile	CKJDAJa
dal dicembre	H>YH]K?
dal febbraio	5VSWIJT
dal gennaio	:ZGG<cO
dal marzo	W^LE67R
dal suo	8=L6lF;
dal tuo	<P]Z?H<
dal ⏎	7WKTPUM
dale	XK>WBW@
dalen	FJ>B@Va
dall	E=DBUH_
dall'app	dINI<LB
dalla	]D_8??T
dalla notifica	ZVFF@MQ
dalla scadenza	aITNANL
dalle	BIF5'Xk
dalle alle	INF=7;g
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	+MS5qQH
damit erledigt	9JJ[aKF
damit ist	=AUDaKD
damit rechnen	Y@CAE@V
damit sie	T]CIOL>
damo	RW2c:F7
dan	haV0"AQ
dan ?	EaPLIH=
dan bent	S]SJ>K?
dan blijft	D1hJDZ@
dan de	AYMJMa=
dan een	Ad>YUI?
dan gaat	Z]=KGN?
dan is	ONJL@K^
dan komt	j:>?;DN
dan krijgt	>QO@YIX
dan kunt	f=SD@JO
dan moet	K<^LCZ;
dan niet	Ga>C;Fa
dan op	TaKG9K8
dan stopt	bU8DUG>
dan uiterlijk	A5hBBGR
dan wordt	f<aD:L:
danach	>]e+E:L
danach ist	5ZK@aF1
danach können	SF[KRJ9
danach nicht	BUBHaLA
danach verlängert	P8LMFL[
danach verlängerung	G=cOLMH
danach wird	YaO?=A9
dance	O@GHIO^
daniel	VP:QOVB
daniel t	P9JXQGY
daniel ⏎	WRHILX=
dank	POA<TNQ
dank !	a=X@IB5
dank .	QPCFSY:
dank für	X;BNBN[
dank u	CXFDaM=
dank voor	>aEK>JT
danke	EUG,a1T
danke !	><5BeE]
danke .	BGJGcLA
danke für	DJW6U<]
danken	SYC9IFZ
dankend	FD@1k@6
dankend erhalten	GHC5hB8
dann	Ddd9;W'
dann noch	ZYKKFM?
dann zu	aONMCON
danni	R>QTVL=
dans	N=QJPPW
dans le	V8LQRBS
dans les	^6KN]O8
dans votre	GGV<OTT
dar	WKTH:JT
daran	a:aG:M>
darauf	DgFW?J0
dare	W>EG?K]
daremo	j<B<=H?
darf	NS>@YIP
darin	4FEZjJ@
dark	8iGF@BN
darren	>DKHWa@
darse	I:aIWK;
darse de	J<^JWK=
das	Q@T^O@G
das erste	I9cF=HR
das geld	a;/cU:9
das grab	<aBE;LZ
das guthaben	G?CaIGR
das ist	ZNMDWL9
das jahr	RJ@GWAO
das konto	b=>a7I4
das mietverhältni	OcP<EJ6
das neue	=AdKDMW
das nicht	X-g<ECJ
das nutzungsrecht	NMD@YJS
das nächste	L5gVBH3
das probeabo	E9VIEYV
das wasser	G@GEXK_
dass	EULUP4J
dass die	F@ZMZKK
dass es	<c;EAEV
dass ihr	RM>SRDN
dass sie	SZQ6M>C
dat	JKbBTK?
dat de	DZ]COJ?
dat er	9>XH[MX
dat het	aBT=NL?
dat in	R?VTFLQ
dat is	PM^JJL?
dat je	MWKDX<:
dat kan	G9Z:LaR
dat niet	^;aB;HQ
dat op	];aD:G=
dat u	bRST>C<
data	6EE^WOX
data :	MAXJ-Jb
data de	fF@B8EU
data di	CaPDKK>
data ⏎	R9JaGFN
date .	:WG6c]F
date :	GLGOJDe
date amount	a7GYDE/
date and	VKEGG>]
date by	kCGB>K=
date d'envoi	iIFGBKA
date d'expiration	DdKKCK;
date d'échéance	XYLOEJ@
date dec	GBK<bF=
date december	UaDTNO1
date description	IHL:TM[
date detail	LBID=Kc
date du	AV:TaR;
date due	iDFA-FT
date et	=QCKG^O
date february	f@XE7=J
date for	lQP1"0V
date is	CJG49@j
date issu	:TJ@WFQ
date jan	AEEQaDQ
date january	.VLqY>A
date june	FGHJAMc
date limite	YKa(RI-
date march	ZRDK=LR
date on	WE29PC]
date to	hCIJAM=
date transaction	FIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	9=DEn6^
dated december	7OFIYJa
dated february	SPFW>@R
dated january	8EM9kGS
daten	=4EFUdH
dati	9?O][KQ
dato	;[S]7DF
datum	Q@LG_8H
datum :	>RRK_DM
datum der	:d?DBKC
datum januari	?K>L[MZ
datum splatnosti	a9<4Y=0
datum vystavení	q=@8%@7
datum ⏎	L8@T[FN
dauer	?YD:<<^
dauerauftrag	Z3B8[?L
dauert	9ZOCVIO
daughter	WO<RH5W
daughter funeral	fEL@EIC
davide ⏎	aWN<6DS
davon	EZSKYG:
dawn	V7EHJIe
day	J^??:Wa
day .	DOQ[B<a
day :	HI8]9WQ
day after	V]JB@<K
day and	WT;K9NX
day before	ZKN;^98
day feb	ZAHL<ZP
day february	V[JIEY7
day for	SH;/XQN
day is	aWR45JL
day january	75NI=Tj
day march	LKE@M<]
day notice	V8JMGNa
day nursery	V[MNCK@
day of	'a0OXM]
day to	]9kB"MI
day will	YXKJ?ET
day with	9UP=NIW
day you	Ba;O>=W
day your	QeMJFG4
day ⏎	U;<60Nb
days	[JaBIJB
days .	HE_=eSB
days :	ZWC>EEJ
days after	UGX@GHT
days ahead	eJaA<E;
days and	SUXX<K?
days before	G?lCa>-
days beforehand	88_YeL4
days for	NAAHIEa
days from	eNY93P=
days in	QaaQ6C0
days late	[@AB@DZ
days later	KX?V^I8
days left	>nU>2:2
days notice	N0fFMFM
days of	QE[PDb,
days please	eIN@ELD
days prior	Y;aGAL>
days so	f8IB=>[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	OCLTWQ>
days ⏎	=LTG_[D
dayton	MB]@PCN
dayton oh	a;TKGMZ
dazu	:?FWTaN
daño	8YQb>D<
dd	PQJY7HR
de	IX?JNEd
de %	J?BB[XI
de :	?>YLbJJ
de ;	a8a?<HR
de a	DN[Z,?V
de aanslag	ACH;gG@
de abajo	gJEI?MI
de abril	TZMCB>R
de acuerdo	@BXE_L@
de agosto	QQUMQN?
de ahorro	AY=V+@^
de al	UaI9D<G
de algemene	YaNL<J:
de alquiler	XNG@@J^
de andere	fD=KQM:
de ans	X?ACCYV
de anticipación	NPcH>J7
de apremio	dGHJCLG
de arrendamiento	?aVKEL9
de arriendo	AaUIDNB
de años	MYBE@^F
de baja	a9P7^J6
de balie	PZA;T>I
de barra	bIGMFNJ
de base	7HSMPM[
de beste	9UXJFLQ
de betal	fLJF7HJ
de bewoner	H:DGUZW
de bien	fE@V6L>
de bijdrage	aH]E;L>
de boer	@TNW>FX
de boete	LDF>aF>
de bon	W5?a^92
de borg	Y]:U>I9
de bus	GOQ=L=Z
de c	@JM?aJ[
de cada	S>@[XL:
de caisse	EbHGEGD
de caja	1EE?lJK
de caldera	@AaJXKD
de cargo	4GGX]MT
de ce	Y:EA6c9
de cette	gFQ@ALI
de chf	N?aHRKQ
de cinco	BaCS:EM
de clas	[=DGCHZ
de classe	=BCGUKb
de cliente	hHFC>LG
de cobertura	=aQIOKG
de cobranza	eGHIDMF
de cobro	[<CSWG7
de comedor	HXDaPH3
de compte	MAD9OI^
de conducir	CcFEEH=
de contrato	:VMZSKL
de contravention	hHFJFF?
de contributie	];::[E<
de conveniencia	bZCNBPI
de copropriété	hGB7CFQ
de corte	eKFGKL=
de cotisation	lIKE5KH
de crédito	H@S_LL=
de cuenta	F2I6;Go
de d	O@KHXLR
de dag	VSFH7KZ
de de	U/;[ZFU
de deceso	<SYLaNI
de dekk	]OOIAL@
de denuncia	gDJGCKB
de depósito	@JZ_BK9
de derde	aKMOFOI
de descuento	aKPKCMI
de deur	>XHMBMZ
de deurwaarder	aECHSMA
de deux	MGaT;ES
de devolución	V<<KCIa
de diciembre	J@JZ^?K
de dos	<@gMUOE
de douze	FYZMFI>
de décembre	UCHP]>(
de días	VWOL*PS
de e	GW9S/>Z
de einddatum	;STMXKE
de electricidad	4IHEeNV
de emisión	a=HE@M^
de en	aEUN6GS
de esa	DdEIFK@
de ese	O3aJVEA
de esta	bUFGEN>
de euro	Sa>?X=-
de expensa	dDKF:HS
de factuur	P<P[QF6
de febrero	MOQ7@[S
de fil	<SXaAG>
de fin	NMNa8JM
de fond	cJGTDH3
de février	OLP<_C:
de garantie	LdLV>N(
de garantía	Oe@BIT4
de gas	X=OF>J_
de gelegenheid	aKLMGOK
de gouden	GaBV@I>
de h	CK95/[j
de haven	Z^9B6AQ
de heer	[a?>EHQ
de hogar	SaNZ6E5
de huur	_RPB?GJ
de huurprij	@?bLEMR
de invierno	8AGD@Dj
de janvier	aFE4T=I
de jour	H=ZLCVS
de julio	KHO=PD]
de junio	DVZJF>N
de justice	[?D?]H8
de kaart	STaK@J>
de kerk	FC;AW[Q
de kosten	V>C<[BH
de krant	=^KCXE>
de l'année	Z3H6:W[
de l'enfant	dGHI@HJ
de l'étude	bGF=UHA
de la	YANEK@[
de laatste	0a><NAc
de las	P1e>YGF
de le	JaBY=J?
de lectura	SYMZ6HO
de linde	bG;E7>^
de livraison	95Hg85O
de lo	YKO9:JX
de location	8bSJCJ<
de looptijd	@T]KCM?
de lopende	HEbNKOG
de los	X;Q[CMA
de loyer	7?S@iKD
de lui	EMaMIN>
de luz	BET@;Ld
de m	JCE5XWR
de ma	a=ILGLX
de machtig	WGEFWM?
de mantenimiento	b8]D;J;
de marzo	KFQ<I4g
de mayo	MEa=NBW
de me	gEFP6E=
de mese	LL^K>MF
de mme	A=EVJEa
de moin	Q^NKPN>
de musique	T8WK.>Z
de más	^?LU=WH
de naam	bFYK?L>
de ne	6?UR_KO
de nieuwe	RQS2Z;?
de no	Q(aLN=W
de nos	Q?KGAM^
de nota	N>[QYI7
de notre	ML>A]JS
de nous	jPYQ(G.
de novembre	aL>?IJ;
de noviembre	aL;MTAF
de noé	YRYKHI=
de nuevo	SYBBWE=
de nuit	OPSO7JV
de o	a>S@@?<
de obra	WW:5U6N
de octubre	QJIQ<Ka
de overeenkomst	CZ_HIL<
de pago	P3HSe?9
de paie	,BGm.HN
de paiement	[1AUW@&
de paix	ZKIMVN@
de passage	EBB;EQb
de payer	gHGJ>HB
de penningmeester	^HWJ@LD
de pension	-;3eE;[
de permanencia	?THVNKV
de personn	cEDEBVE
de piano	TK=6KAW
de plein	GaKFOK=
de plus	=5aO<aP
de poli	fLBJBMB
de por	IRMGaJ:
de preaviso	TS<LYMR
de premie	WRH@FHQ
de prij	QVNKYE7
de printemp	BYZ><CK
de propietario	V;N<TCU
de prueba	DIT<W]/
de prélèvement	Q?O>ZH?
de que	hCHFLCB
de quoi	QAJE@Ha
de recaudación	aMMMENK
de rechter	aJIX8L;
de reconduction	9[HI^J8
de reken	X8GTWG2
de relance	dNMMHME
de renovación	>HcJCLB
de rente	:ZL><CY
de reserva	Y@H@OFS
de retard	rIE@5IC
de retraite	;>Em6D8
de règlement	ZED:WH>
de régler	aOOLDNM
de régularisation	BLLcDNE
de résiliation	=Ek@UE'
de rôle	bKKFDKF
de saint	FTE7^AT
de sainte	@VGBUKZ
de salario	7?Hb7DQ
de salud	C:G?PEi
de san	Z4:VF6U
de santé	<U@DRaQ
de se	MGLJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbH
de septiembre	NaNA<GO
de service	HCNF>V]
de siempre	RNJT[G.
de siniestro	@VHaGJA
de six	>6pJFM:
de sleutel	?bFJDKP
de smedt	LSR[>H?
de socio	XZVJ8L7
de soin	gVCM2F4
de sport	DVSMI[>
de stationnement	I^9:M7R
de stemvork	>VXMXK=
de stroom	a[@A6HD
de su	H1XDa9Y
de suministro	G;[H>Ga
de séjour	>fKRVC+
de série	FaSLGHG
de taxe	bIH=LK;
de todo	aMJHENE
de trabajo	Em8EFJ4
de transport	AaAEEGK
de tres	OCaNONF
de troi	U@a]@B5
de tu	<ZRDZT9
de tweede	]FCHNN?
de un	]APONV8
de una	HVNZ?KL
de uso	XVJG<MO
de usted	W:MRTNP
de vacacion	P=W>aCJ
de validité	HaHKIKC
de vehículo	CZWW?EA
de vencimiento	WZH9JF7
de vente	SEJS?JU
de verano	C@NKZVU
de versement	RTS<aK7
de verser	lBFC6I=
de verzeker	AS[E=KU
de viaje	;hGE@CB
de vida	<LMQAE^
de villa	LY@?]K=
de volgende	Z5g=9W1
de vos	Y@UO>KS
de votre	=EV>]PP
de vous	7O_>ODT
de wachtlijst	a;AJTEK
de website	M=?UVLX
de week	?LXWTHM
de wit	MXDZ48N
de witte	=KVKZJK
de y	AXE9[RR
de ¤	P5XSVZ-
de ⏎	IWHZP@E
dead	Wf;5F:=
deadline	<#S%a]W
deadline :	J8M<1X[
deal	+UAL"v@
dealer	9ZJ@6H[
dear	N^@REYF
dear callum	W7F3eCN
dear customer	L_O%LZC
dear declan	^WEC9DK
dear dr	8V[h:E>
dear famili	V5@AD@a
dear friend	]?=5TaA
dear margaret	aFHOQD5
dear mdm	DTKU9?Z
dear member	a4SC_<C
dear miss	+R/_LIa
dear mr	Ko;MH;K
dear mrs	C^YaZ03
dear ms	Da:QS2O
dear neighbour	X/C87lB
dear noreen	cO@DCDK
dear oluwaseun	a@FCHPR
dear owner	OQO;dF8
dear parent	]>MPV4F
dear policyholder	V?LUTNH
dear reader	,TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG8*>I
deb	GH[EaG6
debe	aCS<CTN
debe ¤	aEG:;DT
deberá	b[O=AI5
debit	(FN"~9:
debit .	@_EAaN?
debit :	8DL@mI=
debit card	6]>B:@^
debit credit	PHH>aOM
debit date	>HNBiN?
debit for	9FW;]LW
debit from	>>K>lJ9
debit is	QDRCYH>
debit of	i7J<HB<
debit on	<NM4m@9
debit order	'<W<xD3
debit so	LOBEaL4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	cW2.L?H
debt	~><+F0"
dec	S-5T^IS
dec .	O24aZ+V
dec :	G9J2W;c
dec ?	lEK@;=>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[DM<ZB7
dec to	T?C5a5O
dec ¤	c7@7Y5"
dec ⏎	EJ:YJYL
deccan	PWE9?D^
deceas	K=Kb?EE
december	T;9]IK^
december !	N?CP9Ra
december .	^.7hFLG
december :	U%>@_5R
december ;	h=DQ6A@
december ?	lDJ<8><
december and	b'LKIQR
december at	5JMYEOa
december bij	;E[D=A[
december december	HEI[7Da
december en	aICKIOH
december for	ZDII4[U
december has	CCI?eNU
december in	S<F6R=a
december is	><DPaGa
december or	=7Af<8]
december so	p/KGH3,
december t	K<Kc:B;
december to	@KGa@EX
december tot	ADHEeHB
december was	2XIeRD<
december with	FdG1S?D
december ¤	UG:@N0a
december ⏎	?QKPHJc
deceso	9Q^K[NG
decid	9TD;WXR
decide	ZZ;CHIV
decir	FLaEAHI
decision	6<DaO:d
deckung	Da@:^D.
declan	dYNE87H
declan ⏎	YXVF:JE
declar	QHJW=DP
declaración	H2UTOAW
declaración de	?4W@WI]
declaration	EaKCDJP
declin	iLG<5V<
decorrenza	FcWQ5E1
decorrenza :	=aUKIKB
decorrenza ⏎	SWHU=J<
decorso	c[DJAN:
decreto	YIGI?MV
decreto ingiuntivo	dJIMANG
deduct	0<SLa>c
deduct ⏎	EBKHALc
deductible	Ad@aEF6
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	H?FPTFU
deed	J1B8_<g
deed ⏎	;:NHAGm
deel	Q8TVU<5
default	w=B:4E6
defaulter	h;JACK:
defendant	Y9GIU@Q
defendant :	V?I?QHV
definitieve	]HQO=KD
definitieve bereken	aJLJALE
defunto	^TGE>H@
defunto :	[VIFAH@
degli	A3N=3Bn
degree	M>LHHGd
dei	DH9QP3g
dei mille	]LQC8FU
dei tigli	LCGaSD>
dein	J7c?]9?
dein team	QGYFUH>
deine	AIFUQ9a
deinen	I<;8X>c
deja	GZKE>KY
dejarlo	>.hLHMU
deje	OZYD>IC
dekk	R[TF:H<
del	DLC[JGa
del %	uCR:B@1
del .	X,V^C7G
del :	VXX=MG<
del al	SM=l0P=
del ascensor	L;Q<bJF
del borgo	WO<W7CP
del campo	_RMJ;I?
del cliente	8UaTSI:
del club	SRYKCL@
del colle	F@E]A=_
del condominio	TDD8]E<
del contratto	P?]KOKE
del de	L=NE:^_
del dicembre	AFQOc>J
del edificio	cFRN;OE
del febbraio	<ND>L^[
del gennaio	%GFYjOG
del litoral	R^@P4AG
del marzo	JOZLFM@
del maule	@DG@^Ia
del mes	e?JC<LP
del novembre	aBIXMG;
del periodo	_<WHHMN
del presente	VeADGJ6
del puerto	]JUU3<7
del río	L<QESHa
del servicio	W<TE@Ja
del suo	NcBA2HT
del sur	B4Lh+:a
del trimestre	?ICCfMC
del valle	]IV>HIH
del vencimiento	MAcOIOJ
del º	XJHDPY7
del ⏎	@S5]XID
delacroix	I^TTLG:
delay	2>GhJb3
delcourt	A^JF_K<
delen	Z6KaC>0
delen :	nEH99JA
delen aan	AEJe:GC
delet	<dA==a5
delet .	Df;G@V@
delgado	GRDQcC2
delight	QGGX9?[
delight to	SFJZ=BT
delinquent	v4<3263
delinquent after	q4<:875
delinquent if	aNMFKLK
deliver	@4SEjUC
deliver on	ZBG2[8[
deliver to	>9QSaOU
deliver ⏎	XNGU8X9
deliveri	?ARKFbI
delivery	H?5IUWT
delivery .	@KB=N>b
delivery note	@DUg9F=
delivery ⏎	X>?9]9P
dell'art	]KAK@NY
dell'art .	]KAK@NY
dell'infanzia	R?=TCE_
della	SWKFC9Z
della fattura	mEDB8LF
della polizza	U=TE;J[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZOGNI9V
delle	86XaM6e
delle entrate	SGGb9K@
delle parti	N;gMFOG
dello	]LFCWH8
delphine	FaNK6BP
delphine !	OORN?FW
delvaux	YYOU8H8
delvaux ⏎	SQOX@K=
delà	jc;A5A3
dem	OAKMO6]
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
demirel	G^KTBM>
demirel ⏎	G^KTBM>
den	QPHJV9O
den .	KNXZQC:
den antrag	4a4BCFX
den beitrag	oGS@3KH
den betrag	aKRSH6&
den eingang	GR@C]M:
den ferien	NQI>MHX
den jahresbeitrag	O@=HaG?
den neuen	<Za@B<0
den platz	MXVHAK;
den vertrag	_6UF5FU
den ⏎	YPI@RLJ
dendermonde	EWTLXN@
dendermonde ⏎	@WULYN@
denise	Ka;2[8D
denken	dJYF1JB
denken sie	]RZI<M=
denn	@U_W2DE
dent	]8@4YIF
dent .	b@G=OL:
dentaire	fHG>CJA
dental	i7D3J3T
dental ⏎	@:QAYH^
dentistico	]KWBIE=
dentistry	fKLI5OQ
dentro de	a5OSEKL
denuncia	cBaP;H9
depart	@JLG][:
departamento	LBKWZG7
departamento de	PDM@]I@
department	FT=aHNN
department of	G^?b5LH
department ⏎	@VJEVYI
departure	2:I:Q@h
departure .	;DM?eFJ
deportivo	bYFCFF>
deposit	d><u6E1
deposit advice	;[?ODFR
deposit are	4=Y?@[c
deposit by	GAEh>;8
deposit date	8ZHiFK4
deposit held	?UCX=FT
deposit is	7EFR_a8
deposit of	aDCBaS.
deposit on	69KOiC4
deposit paid	IXDTJ<R
deposit receiv	uHN?3E8
deposit to	JCKg?C:
deposit ¤	{F?U//"
deposit ⏎	b:IQ<GV
deposito	/YKY2Na
deposito ⏎	=<SBABd
depot	A7T9KMf
dept	[/=a>aE
dept .	e7BD>[I
depto	=cKHQJ3
depui	BAMQGFd
depui le	F2CNK:k
depósito	3MXW=>^
depósito a	8;[>8@h
der	Q9IOB<n
der .	Q,^OH>V
der app	9GXF>D^
der beitrag	a6B;OBV
der betrag	WFMGaA&
der jahresbeitrag	Z>>;aC8
der kassenwart	aB??VJ7
der laufzeit	U=MKS[>
der letzte	IN[LFM@
der neue	@JDJFKc
der plas	=[?98c:
der rechnung	_HDFPL9
der rest	lFC?@H:
der rückseite	_NHKHM@
der stadt	aRYJEK;
der theke	iU>ABE1
der unterricht	QQW@=CQ
der verlängerung	F[WFGL=
der vertrag	7ScB6FP
der vorstand	_7B?R?N
der woche	@^GJHKS
derde	bVKG@LD
derecho	MD8Q@Cd
derecho a	HU@_=MQ
derecho de	fHKM>NH
dernier	]NU/5SJ
dernier avis	kLLLDKA
dernier jour	CIK9M[Q
dernière	CeO?KCB
derrama	d;<5Y>=
derrama ascensor	YLKKON@
derrama del	PA@CdH1
derrama para	lGJA@C;
dertig	MEdNFO@
dertig dagen	NFaOGOC
derzeit	YUSR>L5
derzeit bis	]>XKGM;
des	FGCJFEo
des .	ST=>8I^
des condition	HIaOKOH
des deux	>ONJbEP
des eaux	O=DZL@Q
des frai	WFG7TZ7
des fête	;>^HDFU
des hall	aVA=HDL
des impôt	WBD;VD?
des intérêt	iGN7FFC
des lieux	EaA_CI?
des mont	aAWGM?9
des parent	HCQB<Gb
des rois	EBAA;X_
des somm	gMML>OI
des tilleul	BQ84/Rn
des troi	EPXRH>P
des érabl	SSF>LFW
descanso	6;UcGEO
descontará	AHBAgH?
description	=1L:<Tv
description amount	PKN@>N]
description charg	PHLS[N5
description charge	_LLK<OT
descrizione	ZADX4JS
descuento	U5RXLY7
descuento de	K4Y?K^@
desde	H[G>9K]
desde la	ZOQE8LX
desde las	?jDE:B;
desde ⏎	;XPBBW;
desea	<]TIXJ2
desert	?WLHWKU
deshalb	YdHO4H8
deshkar	NA=[W5M
deshkar ⏎	<QJXCHU
deshpande	GHK[WM<
deshpande ⏎	JIL[UN<
desidera	M_DAZH8
design	P_UHDV7
desistir	B8WJDY_
desk	ZmNHH5'
desk .	=Z?a_@A
desk by	SUX:3NV
desk or	IaRJ>ME
desk ⏎	X3=]YM@
desmond	DRKSaC<
despué	IfSN&HF
despué de	e_FC1J8
dessou	eOQE9VA
dessou .	_YKN@NG
dessu	SOGZSF2
dessu .	VFUKSL?
destinatario	S6@Y0A]
destinatario :	O;D_7ET
destination	CdIICLA
destino	;d@<[EA
destroy	@HHDPHa
detach	lJJG?N<
detach and	hLKKDOA
detail	TPDC4dL
detail are	cOR=RBB
detail ⏎	HHNAINa
detalle	LaIB:I:
detto	=2lGXE5
deuda	f8:<UGE
deuda es	fNJH@MF
deur	KVRH:FU
deurwaarder	a@AGPMQ
deutsch	HGW?;@[
deutschland	<^OGYU;
deux ans	DaEU1PT
deux fois	Q?DSJB[
deux jour	C;^L^NE
deux rive	ADJBbKV
deuxième	C4]bFV+
devant	O;JP7Gc
deve	BFSaGNL
deve fare	88SF^YM
devengado	;MM[;FR
devengado ⏎	>AJZ<GU
devez	W<P6VFS
devi	15,ET~(
devi d	=ADEBdI
devi fare	?6CaaX@
devi ⏎	55@=<o4
devic	KXa:FL5
devic ⏎	KHbGL6=
device	ROZPK;O
devient	G=gFE?D
devo	V[GEMH;
devolucion	9>TTdI=
devolución	C29l;:P
devolución de	-DCpK@8
devolución ¤	gLACGNK
devolvemo	5DJi>PA
devolver	*6WaA=^
devolveremo	4XHj?H;
devon	HOW]?I=
devuelta	dC;H1Fa
devuelto	l4BB;DZ
devuelto .	YFD?ILa
devuelto el	jD>HGME
devuelto por	iJHA8MI
deze	]?@A:eW
deze brief	V;<CWJa
deze factuur	MCFEaJ=
deze nota	eIET;NK
dezelfde	X:OAFE[
dezember	XEFRYD@
dezember .	ICTiDB-
dezember :	F6]4e?:
dezember bei	S8O[8FQ
dezember war	GaDOKOF
dezember ¤	f<EO*BB
dezember ⏎	?aKF_6F
dhr	8FYaK?R
dhr .	;IacRAA
di	O_=NI5Y
di .	7R7::aa
di almeno	?Q]NHNH
di anno	Z=_NBND
di anticipo	I<lLCMH
di aver	<aDDYKE
di bonifica	eHLE@JD
di borgo	LQVE=JV
di cortesia	bIGP8HG
di credito	.=@lQF:
di dicembre	LRF7X@M
di disdetta	;aUJBL9
di due	ITcMEO:
di emissione	aGLMJOK
di euro	a^=VD:(
di fr	JLbJHN:
di garanzia	Cm?=5@5
di gennaio	9J9Sa?S
di giorni	AFhWKL;
di manutenzione	CNfJGJ?
di mesi	PTUD4HR
di musica	=DYD]GO
di noleggio	D>YFFJZ
di non	I<]WUND
di pagamento	a9?6aF;
di pagare	aDUCRK=
di ritardo	aBH]4F=
di saldare	aLNGCMJ
di san	Q;@BRB]
di scadenza	P_JEGK>
di sicurezza	<S^LXL?
di spese	dIUC?NA
di tre	HTKaDI?
di treviso	YCSDUM@
di versamento	Z=[EOIA
di via	G^O>5ER
di ¤	VKEPQX-
dia	X>;_0CL
diagnosi	EBONGNe
dial	<R?]5<T
dial to	CI?^;:X
diallo	BS=c.>W
diallo ⏎	RaAS7E;
diary	JGQAa<K
diary ⏎	>[RJGIX
dic	jB1TA9F
dic ¤	RCL=WIE
dic ⏎	aM8IGCT
dica	/WXC=?N
dice	NGc@NP*
dice nada	LPaC@A5
dicembre	XH;EW:W
dicembre .	X=KOYDI
dicembre :	j+<<3B^
dicembre e	S[D;LJW
dicembre non	aBDFRLE
dicembre ⏎	;_BW[CC
dich	a3a75;Y
dichiarazione	M@DU]J;
dicho	UOSSFM@
dicht	@5<7:4r
diciamo	>[LILXE
diciembre	[;AUT<R
diciembre .	eHJ3AAX
diciembre al	M@RPSHU
diciembre se	?B[?^GO
diciembre y	C8>caGJ
diciembre ya	XB=CTKT
diciembre ¤	cHS@EJ=
diciembre ⏎	K;@QM;_
did	XINUM?L
did not	nO?B9F?
did you	C7Oa8O[
didn't	e>S[&8T
die	AN?U_DW
die abrechnung	bJGP<L@
die beiträge	N<dKUM4
die belege	OA<WCFY
die beträge	GBF;fI>
die eigentümer	FABd?B=
die erste	]DVU?JB
die euro	U:W[UF7
die forderung	^CB9MES
die frist	Y?@QZL@
die garage	[@VC[C3
die gebühr	U>M1S^G
die hauptversammlung	GDIZUI@
die karte	DZ<;X>P
die kaution	O?Q]@MF
die kündigung	d?PHNID
die letzte	@]>EZJO
die lieferung	W<<;Kb=
die mahnung	:JIHhOF
die miete	U3R@^IK
die mitgliedschaft	:9iHVJ:
die nachzahlung	ZHIY>H@
die nebenkosten	UI9]HJL
die neue	<1YCaV@
die nächste	?HaVJFK
die rechnung	A8X2Y?d
die sache	dIIHGNG
die schlichtungsstelle	IG9LeOI
die sie	aOMO?G7
die tijd	C_UJDI:
die u	K??SaL?
die uhr	CURJYK8
die van	e=SDIJ?
die verlängerung	=PaLHGC
die warteliste	BaQLEN:
die wir	<WIHaLE
die wohnung	:TDaICX
die zahlung	VZIM?OJ
die ¤	e4KKPF9
die überweisung	IAEf6G<
dieci	SN9U]ED
dieci anni	NZ@[PI9
dieci giorni	^GDH<MW
died	R<GKGYS
diefstal	OTaI?L>
dienst	;^HaE7T
dienstag	MKG3FPa
dienstag .	R-E:=Tc
dient	KTU7FZP
dierenkliniek	dHPA=HA
dies	SaH3Ja5
dies angebot	5DGHAjQ
dies schreiben	h7HBOII
diese	I>GOW9W
diese rechnung	YFC<]K4
diesem	Bd@TTK5
diesem tag	CaKG>FB
diesen	HQ@L]W1
diesen bescheid	WCDWUK;
dieser	T1OJD]P
diesmal	LT;V]B3
diez	FY<SXHP
difetto	gDLH?KB
difference	^4F^=::
difference ¤	NFFaDC:
difficile	PF?L_L?
difficult	UDIFH_=
diffida	bDIFPLC
diffida ad	bJGKFNJ
diga	A=dAEAL
digital	EYIF1ZV
digitale	STA;ZH9
dimanche	@<W8/_a
dimanche janvier	B:R<8Ya
dinero	Y:;h*J9
dinner	3Z7I@aW
dinosaur	FTB96@g
dinsdag	LGPT=KU
dinsdag januari	M4NBM@c
dios	@S?O[DT
dipendente	<CIU@Ia
diploma	S[EL9=L
dir	G,XhG=>
dire	O[a82>(
dirección	]Z4QG@P
dirección de	]W=CUIB
direct	0=RI~>@
direct debit	8FT0{A;
direct deposit	3CKr7F@
direct ⏎	9<G^@Jb
directie	R=[KXM?
direction	TEHOB@[
direction des	bJKP9G9
directiva	B?TMTNV
directly	;FNa^C>
director	BFQVN=a
director ⏎	NOV?[G?
direkt	<AK9kG;
diretto	P;A>^IC
direzione	O:P_<IL
diritti	8eL]3GA
diritti euro	BaIE>KI
diritto	U1MbJC5
dirk	E?XKSMZ
disabl	>bBaEC1
disagree	R<EH?Ba
disappear	>H@=.Yb
disattiva	>-rEB;>
disc	WT98a;;
discharg	V9H7]CS
discharge	X-@U1>d
disclosure	9WX_=IL
disconnect	P[P>]<4
disconnection	oFIB3D:
disconnection notice	gJMF:H?
discount	O_JJLP7
discount ¤	MBKC^J?
disdetta	SEd;??N
disdetta .	Wa3D_H5
disdetta :	;HbL;LA
disdetta a	CAhOKPH
disdetta con	R;HOJN]
disdetta da	G;gNINI
disdetta del	W]?B0K]
disdetta entro	9<nH:JB
disdetta giorni	IHiPMM?
disdetta è	@67EmMA
disdetto	[ARL@LA
dish	T=aIJAS
dishwasher	=_H?G^6
display	@cJEVHB
dispone	S@TJBKX
dispone de	L@UKFLY
disponibile	<M[]TF>
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G5uDJ
disregard the	3FMCpK8
distacco	_@aD:LF
distinti	UHRC[K5
distinti saluti	UHRC[K5
distribuidora	E?<ZDKa
distribution	J>ZQJJU
district	NEQJF8a
district ⏎	[9BK8DV
distrital	^JEDMJ=
distrital de	^JEDMJ=
dit	]NILKE=
dit bedrag	bT<S<BE
dit graag	jIK=9LD
dit is	R9C>UIT
dit jaar	BMLd4IP
dite	,6hKIS^
dite le	AJ]USG=
ditta	L?KF@Jb
diventa	<=dCEAU
diversion	A@HGFGe
dividend	(0Rw0=N
dividend of	6>ZgBJF
dividend ⏎	BBKaEG@
dix ans	M@YYWG;
dix jour	N[FH;UP
dk	[Y>KIKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	W;XPVEI
dlamini ⏎	aDaJ]H3
dni	.aBP.<^
dni .	?RPCAH^
do	KCU1iHP
do .	C*UG];b
do :	Y=^;TD;
do a	?:WPXLR
do anyth	;0GVaB_
do bis	XVHWDK;
do it	a]H6MN@
do not	(6O@tdP
do noth	%cfKK6@
do so	aOYH-M8
do that	A[Y]=E3
do the	HaM<K6T
do uhr	INZLUM<
do zapłaty	m<>34;5
do ⏎	N;=7e<:
dob	FD;2M@k
dob :	?EJHEKe
dob ⏎	MJA6QA^
doc	UKH?ZBC
doce	?MeW:L<
doce mese	<6lYFNB
doch	HbY:NC7
dock	KDMOU;[
doctor	=X:EH6e
doctor's	C_KA?JU
document	J77KV3i
document .	:>@9IIi
documento	7Z<C[/a
documento di	:9X[7AY
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=?
doe dat	C;hJ?KE
doe je	GLZCY@;
doen	4DGPe=X
doen .	'=<Z_Ab
doen we	OS>AXHR
does	XaHX7AB
does not	EaF^CAI
doesn't	Z<FNR5[
doesn't suit	@=VICFe
doet	SFd<A@K
doet u	WFa>4BJ
dog	NV9FTTH
dog :	=PLJ[J@
dog licence	VQ<HZB8
dogs	KUI<Oa@
doing	:CYAaNV
dois	UGGW9?F
doit	WD_;CYA
doit nous	a5fA4P1
doit être	Q5SGJ]O
doivent	ZGD>Q[;
dollar	1O>2Kl<
dolor	ISP?QGW
dom	?:TDDBe
domain	MYI=PUA
domain name	DTXI>^8
domanda	K^5;7A^
domenica	OAW5>VW
domenica gennaio	RIV:DYH
domestic	YhIB;I0
domestica	F@C@aIV
domicile	=TS[KAO
domicile ⏎	8?ZbNKM
domiciliación	U6W>XH9
domiciliación bancaria	=?]DcJ>
domiciliado	:aC8iE4
domiciliado en	3]HFaIF
domiciliation	T;V9WH<
domiciliazione	RAJ@WHH
domicilio	NaTU5HC
domiciliër	DF^=RFV
domingo	(Uc=6SO
domingo de	7TVF=>[
dominio	V@cC2GL
don	aRE;JJL
don't	GM^VK/R
don't .	R@ZMFNZ
don't be	[?VF>KU
don't have	M?S_TLC
don't hear	?Ra@A?S
don't let	6XEY;NQ
don't make	a=[CCDQ
don't need	;1FZd;T
don't pay	GV@:PRX
don't reply	L>aOSF:
don't want	@.]DOJ_
donateur	5>D@kFQ
donati	MSC?^H;
donati ⏎	DYKDaL?
donation	37F:S;j
donc	FM*Kq:K
donc pas	9O<EdJT
donderdag	S/T:@:g
donderdag januari	55NBRCh
done	TY0DX/N
done !	O4BaZ;<
done .	QI<9_=P
done on	4q=<S?/
done ⏎	i=G==CT
donne	<^BB[CR
donner	W[S>6E5
donnerstag	?GUCQHZ
donné	CJmDMG7
donné par	FDbNMNA
dont	e4KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	^:;;U4U
door de	F5FaNES
door on	I:GZ=XU
door open	=EEI9Qf
door tot	I7kH>B7
door uw	fJHEBJI
door voor	?IfKIE=
door ⏎	<FK1_OZ
doorgaan	S[QNDL?
doorlopende	IXLDZ@9
doos	E8Ua=WC
dopo	RVX>M7F
dopo il	CIaJSKD
dopo non	@aOLCEB
doreen	^=Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UP
dos	a=OBOUA
dos .	aPPF;FM
dos años	F;TF[IW
dos días	H>YMHMY
dos mese	Z*TFWVB
dos vece	Q>CZOH>
dose	=8>74=w
dossier	E>3D_ZW
dossier .	M>?>YEW
dossier :	JGF9bB?
dossier ⏎	KIK^TD2
dot	THWZ>C7
dott	^]O<?A=
dott .	OXXJCL?
dott ssa	_YG=CBD
double	C:KIScE
douze mois	D^ULAS4
dove	KLMCa?D
dovrà	aWNHEK@
dovuta	bGXD<M=
dovuto	G0MJeNJ
dovuto .	;:BGdIV
down	aXH#PN:
down .	Ji:;VK+
down and	ZaPC;E7
down for	V?c;O7Q
download	9Z[E8UC
doy	NV<AHD_
doyle	>[OIJPT
dozen	).WLQhF
doña	9@2*SVk
dpto	SV>ZGF:
dpto .	SV>ZGF:
dr	TEDT:1e
dr .	WLKU85W
dr ⏎	DaLLOLJ
dra	aRNELG>
dra .	aRNELG>
drachten	QORK<KX
draft	O3JMZ7Q
drain	WCI8E>b
drama	a;_CKC6
dran	[[J>MG7
drauf	aZFI;K8
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	N<F^@a;
drawing	?QUF]?A
drawn	g.ZU)a)
drei	S>aOGQ:
drei jahre	ZLRXVJ1
drei monate	S=XDUFD
drei monaten	SHYV@LF
drei raten	dMKGEKM
drei tage	>UOKJLY
drei teilen	YDCW9F:
dres	R:;?S4c
drie	OaUDFN>
drie jaar	FcOJQK:
drie keer	^EI=SKG
drie maanden	J]N<@BP
drie termijnen	eHG8DED
drill	=]K?>ZP
drink	HMES2aK
dritte	]CP@AMX
driv	2w0F=P7
driv licence	Br<EDC.
drive	CUN@9SY
driver	PF8^O7P
driver :	_EG]7?M
driver's	AnEIBE7
droit	E[KWBT@
droit .	@EKY]LE
droit de	ITaGSM?
droit à	PMO?NCX
drop	[B?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW>?[9U
dropp	a1C9^:G
drukkerij	E<P<]DU
drum	B2d]T6S
ds	9<LCNFe
dt	f4B7J=I
dt .	a<F?TB;
du	ATAEaGW
du .	NAHaLH9
du :	Q>^O9LU
du au	IHLO2Z^
du bail	?^SKBLA
du bist	;?SHdKB
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GJZ;Q
du e	ZZSH@LD
du four	ZTDG=RP
du février	MaX;RN8
du garage	MMaDBHM
du haut	I@ZW9ES
du janvier	.*B)l[e
du jour	I=YKJIZ
du lac	@RS[DBQ
du littoral	B?6XXU[
du locataire	DOcNJNE
du lundi	?KYTRIS
du mars	OSPOYO>
du mois	S=U<[LS
du moulin	^DEQF9I
du novembre	LBP[VG8
du parc	M=K9aBO
du ponant	HZJY5ES
du pont	ODE8_MG
du port	TY9L3CX
du premier	X<=AaHT
du rhône	6@X]<IZ
du service	4XWAbE:
du val	RS>YE?Q
du vallon	VBM>ZHJ
du vieux	ZT[A:D:
du ¤	gLGG>I>
du ⏎	E[*dSE6
duarte	K[JY@FA
dublin	A^VM6BT
due	J>AKE4}
due .	aIY0B9R
due :	=e<d"3]
due after	iINH@IH
due amount	bEJW>F8
due april	bAA1:;a
due around	>9KK?Cg
due at	Q;G6XYH
due back	76AK5:o
due by	Ec:Aa86
due date	n7EGLD7
due dec	OJL@ZE?
due december	E<HK]HT
due dt	iBH<9D<
due feb	75;3G2k
due february	U5P%M3X
due for	%m2TZS?
due giorni	B<XH@VZ
due in	82;d//h
due jan	=5C#v>G
due january	eC="Q7A
due march	dP8';0Y
due may	a8I@UFL
due mesi	HK]EWC3
due on	q8BZ4:H
due september	f@KD7LY
due to	,D?v"3[
due volte	?XFeII2
due within	?KL4Vh7
due ¤	sDIM0=I
due ⏎	W7:"_,a
dues	I%K+o4H
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?VL=jG5
duplicado	CROYWJ7
duplicata	PMM>[A<
dura	PLW@VEH
duración	>gS>=BH
duración .	?MLJGM]
duración :	IBbNFOI
duración del	DfCFIJ8
durante	R:aMZG;
durante seis	?SKJ]MB
durante un	X<YSOL@
durata	;YcF@[8
durata di	OYMF7LU
durata mesi	D;WH@aC
duration	K][KJI:
durban	SXG@XD;
durch	QNWGTT7
during	JBaTI<O
during the	RIVN4AW
durée	4iTB<DL
dus	KK2Ej<Y
dus niet	/ME<mKU
dust	5R=IX;_
duty	[KN8KLL
duty ¤	X9X@VJC
duurder	Z<IBBXU
duurt	N^BK7EW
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
débito	+Zd6h=.
débito automático	@:PDeG@
débité	=<Z>i<-
début	8bS=.>Y
début de	AOYC:DZ
décembre	YD;WNIM
décembre .	NT>[A6V
décembre :	a@ETEDA
décembre au	EPeTLL6
décembre nous	>HFY[MU
décembre ¤	QIKLWB2
décembre ⏎	PaNAL>S
déchet	dFJDAHQ
décision	QP<WFLU
déclaration	E=QG:Gc
décompte	@9J]_B7
décompte de	P@DZQE@
découverte	EZ]HHE:
défaillanc	?dHEHD>
défaut	g:bE0F7
défaut de	bBTJ=IA
déjà	YNHZ@LG
délai de	X6LJRWM
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<^@@YCK
délivrée le	@VJGaLG
démarche	EI9eNDS
démarche à	H@@aOEU
déménagement	]ZOH<H;
déménagez	J:bG[L<
déneigement	Y4a5U?O
dénonciation	KCdMFLA
départ	IV2EK6f
déplacement	PXGF;QY
déplacé	@<PEA=f
déposer	U]@83?U
déposé	=KQa[;G
déposée	f<CHNLX
dépôt	V=Df8P6
dépôt de	QED[KT6
día	SLN2X8Y
día .	MVO:^C;
día :	A=CFWJ]
día de	TG45Z?Z
día en	JZB@?HV
día para	F7jGAI@
día y	a?aOGOG
días	JFbZBO@
días .	QQVL=WA
días a	A@eNYOG
días ante	QQb@7H2
días calendario	_AVH@NA
días de	ZTK<ZGA
días natural	c>NHANR
días para	SASI>KZ
días y	J@aJZM>
días ⏎	:PXE<SR
díganoslo	@QXYJMA
dña	C;aGSNW
dña .	C;aGSNW
dû	S@9I[BN
dû :	?LMAeMD
dû le	YECDQH?
dû ¤	hKL:DJG
dürfen	ZXPO/9G
dürfen sie	SAXa>G=
dürfen wir	_?>?A?U
e	YPF=LIV
e .	PR=I]?D
e a	T@[I>GV
e bike	HaH=ZF@
e ci	NBSJ@MZ
e f	^>HHQMO
e famiglia	L?[LELS
e ha	=;GCXXZ
e il	C[TTR?B
e in	^BbE=LC
e kwartaal	F<DA_JW
e la	MUWJTA>
e le	QPL[5EQ
e mail	2W]ZVK:
e non	SaE2M?O
e per	dEGJHNJ
e poi	YJaG8FC
e se	ca6H9VD
e semestre	jFKB:KB
e si	O,OIFHb
e termijn	gABP4@:
e termina	QaFLFM@
e ticket	32I;H:m
e transfer	U>E?d:/
e trimestre	R9GTHAU
e v	aMORW7%
e versement	{==<"A0
e étage	@I[BXKT
e ⏎	F<RQTWR
each	n@?V>FB
each .	n,?S%N<
each month	OQ;7d9W
each on	bFM=8Da
each time	X]NE?AM
each year	JZ6:SFQ
each ⏎	^BZE3AV
ear	B<EAY>b
earl	UBLDa?=
earlier	HhQ888B
earlier .	PV^CC@8
earlier than	IeIKJF=
earliest	Qa::A7T
early	"EQYSjD
early .	?=UZGDZ
early bird	A8=6?p2
earn	6]4Z%B^
earn %	;[D9ACd
earning	29GrF>P
earning statement	@HMiHN6
earning ¤	:GM[AFa
east	DH94fFX
easter	1[N5XPa
easy	bRF@J9H
eat	@ZC=87i
eau	p:H<5G6
eaux	J;D[Q>R
eaux du	M?D]OBN
eb	EKBC@Ia
ebro	F=a@WIS
ec	1CLJnJU
ec karte	2GLJnKM
ecco	V@FSCTT
ecg	PTEF?J[
ed	d>UD8IO
edificio	b[NC<I>
editor	=RVEEVW
education	=RCZ@ZM
een	DJg@AQO
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	fHGK>NF
een factuur	Y@ZFILA
een half	B@cGDWA
een incassobureau	fJEH@OJ
een jaar	R"~O5C%
een maand	RKVE9EQ
een machtig	BGQHbND
een mailtje	?J_KDJK
een nieuw	5aLIUWG
een nieuwe	@^K?RDP
een opzegtermijn	T@bLGL@
een pasfoto	HaINLLC
een reken	C?]JHKV
een termijn	N:aH@MT
een week	Y@<JYKU
eens met	M>AZQLV
eerder	<o:aBB(
eerst	Q<iSMI6
eerste	TNRV/PJ
eerste jaar	]>PMLMJ
efectivo	?4>1t90
efecto	IeGFLO>
efecto desde	QdEE8G?
effect	8bTVP;>
effect .	OXTYFI9
effect from	@RITZFK
effect on	:cSBAFA
effective	H^PaD>F
effective date	VeKI@L=
eft	a6B^L>0
eftpo	3FKAtD=
eg	1aHaJ:L
eg ⏎	0[CcN;L
egger	LS<b<B>
eggs	a9C1U:T
egregio	<SR[YI6
egregio signor	IWR]7I9
eh	XS;=VIV
ei	FCFPHKb
eiche	E_H79PU
eigen	SQH:]BG
eigen bijdrage	RBA?ZFQ
eigen risico	QWP?SHF
eigenaar	bMH8RG8
eigenanteil	c[@.E@6
eigenanteil ¤	P^E5NCB
eigentum	dZCL=NC
eigentümer	K7;_9>W
eigentümer ⏎	A@Ae@HM
eight	Gf>aZG+
eight week	JgI>TM0
ein .	JOD(i:J
ein anruf	A]XHDV4
ein gute	dQFJGK@
ein guthaben	7SHdDLB
ein halb	4^QBXJ:
ein jahr	F>eFOFI
ein neuer	DbADOI@
ein und	bITDALH
ein weiter	Z7[F:FQ
ein ⏎	?;UIEEa
einbau	BEC?K[a
einbauschrank	[DH8NX=
einbehalten	FS=Ma>7
eind	@.aBJFZ
eindafreken	S:AdDC:
einddatum	,sO:A<0
einddatum :	DaOI<I?
einddatum ⏎	>c;ESFB
einde	>lC:E?J
einde van	JZTMQL7
eindigt	QZY?Q>%
eindigt op	ROUDZ>%
eindsaldo	W8?9<;]
eine	Nb7E:_R
eine frist	XBNV?I<
eine kündigung	Aa<<0B^
eine letzte	eHFEGNL
eine monat	m=N3ICE
eine neue	8o8C5IU
eine verlängerung	8jHGDJ;
einem monat	R8SGTKS
einen	NOWB5UR
einen blick	>POM]NF
einen monat	R1^OJFI
einen neuen	Di>KCJ6
einer	DXe;:ME
einer frist	G3gIJFK
einer kündigung	Dg=JGL;
einer woche	REXG<KT
einfach	8Hg-O8Q
einfach weiter	=6pI>H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	W;SQKBV
eingang bei	]9W@9KZ
eingang ihrer	AR@]QK8
eingegangen	XH?6aE:
eingegangen .	CR<CfK:
eingegangen danke	BGJGdL@
eingeht	fCNBDL=
eingeht .	fCNBDL=
eingestellt	2XN:mB8
eingetroffen	O4RSAYK
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	MDcLJO?
einhaltung einer	QEaMKO@
einheit	kFFG7E;
einkauf	T>LCN_I
einkommensteuer	h=CV8A4
einkommensteuer ⏎	fFIL=C:
einladung	<>JGHHf
einlösbar	6e@77X5
einlösbar bis	6gC:9Q8
einmal	fXEI>H6
einmalig	B_BWON<
einsatz	YZQD;EG
einschließlich	ZUaQ6C7
einschließlich .	R[ZE<J=
einschreiben	R<UXSN=
einspruch	aAIWCF5
einstellgebühr	[GJCWJ;
einstellgebühr .	[GJCWJ;
eintritt	C:BP2Tb
eintritt frei	@IJFFCc
eintritt ⏎	KBIN9D[
einverstanden	A@eHQKK
einwendungen	EU8RIG_
einwendungen gegen	NY@GQKR
einwände	NGJ]SM>
einzahlen	PEHBaH>
einzahlung	wDA6.C=
einzahlung bis	bKKG>JF
einzahlungsschein	pC>C?HB
einzel	X[DIPM@
einzug	=<_RaI@
einzureichen	-:I<E:m
einzureichen .	:FLGLIb
einzuzahlen	r9;8EC5
einzuzahlen .	n>E=9G;
either	LCg61?]
either party	::iLGJO
ejercicio	@RV[KL@
el %	d=PV<K?
el .	NYAb;HH
el :	eJUE<LF
el ;	GT?]VNC
el administrador	aMLGKM@
el amrani	WN_E9JG
el ascensor	e9J=KEP
el aviso	J8_C[JF
el año	aEHQ8AX
el banco	lC=LGHF
el bono	<_=_WJ8
el cliente	<ONJWJ[
el como	R]>8T?;
el curso	KbDEMH;
el código	fHIK@MI
el de	ASFESJa
el del	_HEAZD6
el descuento	QC]K@FR
el dinero	f6DZ3O*
el domingo	:XbE>G5
el día	YHD7V@O
el ene	O>IaGDK
el expediente	aLSGBLG
el hasta	Na:EEIN
el idrissi	E^EXTH9
el importe	a>LVGI6
el ingreso	eAH[3I8
el juev	SQNR8;S
el lune	YI^T6C8
el mart	O8GDUE_
el miércol	X@[EFHC
el nuevo	Q?]=TKK
el número	EOWK9La
el padrón	JBOH@La
el pago	r;D4KD9
el para	dKMKCHJ
el plazo	g:RG>IL
el portal	>QT]<HL
el primer	aGUIENC
el procedimiento	bJHOGOI
el próximo	a4^?@KM
el recargo	aKFJCMJ
el recibo	V"S*aBB
el registro	SLMZ>LN
el resto	oBD:5C>
el siguiente	C@MW_M<
el sistema	XTCX?KE
el sábado	U4cL7@N
el taller	bEPFGF>
el vehículo	Ua@JULA
el viern	n=R?4E2
el y	EBOaN;M
el ¤	e<U;DE=
el último	=a=GcJA
election	//J8Y9r
electoral	:7A=9?p
electric	VJASH3V
electric cooperative	bLM8MM<
electric ⏎	REMbD:?
electrical	?fJ@XB?
electricity	DPHt"CT
electricity bill	;ILq&MS
electricity kwh	XGOG7N]
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dF@:[?
elektro	Jb>VP;4
elementary	R:CF@@c
elena	fXG7ABE
elettrica	L<ABaHO
eleven	TiEIG:A
eleven year	8MLHWEV
eligible	L2T]Db4
elk	J9]8PSV
elk jaar	IA_MEZ?
elke	,Bac[FD
elke maand	;6aZ]E9
ella	GXa?MGN
elle	XWLIR8?
elle est	YRQ]/@,
elle sera	^<U9MHS
ellen	2KK:hBU
ello	eDHE;MT
elm	[I=[*>O
elphin	n;K??A;
else	<_L>aHG
else .	a:RSJ?L
else can	<a<JGI]
elsewhere	5eH;EB[
eltern	YERFB@W
eltern der	PML=;EZ
eltern ⏎	IWSU9HM
elternabend	N;<ACDf
elternbeitrag	UEB<^F?
elvira	hKD?AFD
em	?PT[W8G
email	@9dNYUB
email is	^<aOJOC
embassy	]PF:^?6
emeka	7[=:K8[
emergency	dQRI0:K
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	[MC@HBR
emessa il	^YIDII>
emi	W[B7T<2
emi of	VYHBL@;
emil	[fHQH7&
emilia	GXGS=KX
emily	R?C??Ea
emisión	[NC=HFT
emisión ⏎	dCHGJK<
emitida	gLHACB:
emitida ⏎	^TLGHE@
emp	BIMbDK=
empfangsschein	bIJLCMJ
empfangsschein zahlteil	bIJLCMJ
empfänger	H7AZ6DW
empieza	B6MASCc
empieza el	D@AG@Hg
emplacement	B_LB^K6
employ	MKF:DDd
employee	*8@eMDc
employee :	2??hUHX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KECKg
employer	0X8AK;m
employer :	?YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gc
employeur	/]@QIH_
employment	IU?G1?e
employment ⏎	E=L=EJj
empresa	?QVCVDT
empti	k9CA?GG
empty	Gf/;R?J
empty .	:YAF]E;
en .	H>OYPES
en agence	KWR?8GX
en année	[>]MFL;
en caja	8aLVY@A
en cas	RSMAK@X
en casa	HLO_8CJ
en caso	XWPH?MC
en charge	MGL=VEX
en cour	1QkV@C:
en cualquier	XMOUQG7
en cuenta	-TW]bB-
en curso	PAaNFOF
en daarna	U:GIaL=
en dan	bMOC8AI
en dat	8RNHa[H
en de	QF@MC@f
en december	fDDHRN?
en demeure	eE=DLSJ
en deux	aF=TJ>R
en diciembre	b>8C>Jb
en die	^ZBHJK:
en dos	i?XB4J>
en décembre	lBK<5C<
en días	ZaBJ=X>
en efectivo	@9F6l<=
en eindigt	CdFHGN?
en el	IJLT>Ha
en enero	SRPX:IM
en espèc	BBK8h@;
en esta	JQ<J]W?
en febrero	G=aEVKB
en februari	EC;>VaW
en gaat	RXZCLD2
en gas	J>FT[IH
en het	R7SWRJK
en is	BP[J=LR
en januari	M9NQ<Kb
en je	MGPA]@M
en junta	cMKHJMB
en la	]=Na@9K
en las	K:aXRHN
en ligne	SXUGA7L
en los	[a=B6UM
en línea	TJ?]QJ4
en met	QhQG=M6
en mevrouw	Q_KLCL>
en moet	Oj:H>H:
en notre	[DB0[J9
en nuestra	b=S]4H7
en op	PTAMaN?
en ordre	DO@CfG?
en place	Q>CDXGS
en plusieur	eDG>@BE
en que	Pa>@>IT
en remercion	>]KKZNC
en schrijven	EaGMIKG
en secretaría	QTMCWI?
en su	<5KrZ?)
en suspenso	aEHNENK
en taquilla	@VZKIN=
en tres	X>KDXZ0
en troi	kHAT0K"
en tu	BgV<9U2
en u	?UQTJHM
en un	[YIK>[.
en une	aLaE?TA
en uur	74TL]@S
en uw	Kb=INL<
en ventanilla	QOI?^L>
en vigor	GXL?VFL
en votre	"BFtEG<
en wij	MVOHAZ7
en wordt	]FNJ5JY
en zona	eHKGELF
en ⏎	8SNSgG/
encaissé	EAO9bA7
encarnación	MYLF>LU
encina	O6@7SFb
encina ⏎	P:;8TH_
enclos	RHJX@BV
enclos .	YROGN;F
enclos form	>YV>D[F
encore	gC]F>9>
end	W]TCFN9
end .	QVP?VB:
end date	7[EJbB)
end it	MZRAFH9
end of	YXO9J5N
end on	LfF7T<8
end the	J8aDKH[
end your	[Gb=8AI
end ⏎	Gj?KDC<
ende	G=WG><h
ende :	5:>@;Co
ende der	O7OERGW
ende des	G<hMSM7
ende januar	fDCIHLB
ende ⏎	;iOD?G<
ended	D2BSX=d
endet	4aR+Dc@
endet am	C>o8<["
endet auf	CAVKgGC
endet mit	:aHB;GO
ending	4bSMR,Z
ending .	aAFEL@P
ending :	JIMU_L9
ending balance	:EJ?=Lg
ending in	98Y=jD?
ending on	[]VGJ:1
ending ⏎	DZ^QR9>
ends	"f^+Ff:
ends .	8fVJTP4
ends :	AYYE?QD
ends and	?b=FPDV
ends at	>^Aa?V8
ends february	8?KG[LX
ends january	9UP@Qa6
ends march	5SC80U]
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7T[9:
ene .	E<CgIE<
ene ⏎	bRJ9OA1
energia	aGCLC5P
energie	Dp.PGIA
energie haven	XGLY>JC
energie ⏎	Wc@0LE<
energy	[]CJ?GN
energy bill	OGID=YZ
energy ⏎	NT<PH@X
energía	03VMZEc
energía ¤	B=[ERGX
enero	]@AHSVM
enero :	F=R<XDa
enero ;	63aDXIV
enero a	[CU9SDL
enero al	BQE?:gC
enero de	UC@H^DL
enero el	_G@KOLL
enero la	=G@YbMG
enero no	HP9YSWM
enero por	KEaAHAB
enero que	PI>R_G?
enero se	7;KHfKW
enero y	@#a?IT^
enero ¤	J=R[WE2
enero ⏎	O#=OJRb
enfant	IQ^NST+
enfant :	WISGQH@
enforcement	]JMMTH>
engagement	K4KLK_Q
engine	VVIA>^1
engineer	"JG;JHr
engineer :	>@KERJb
england	<XKUOLT
english	OE@:@=k
enjoy	OPQPG0V
enjoy the	N0OOaBL
enkel	NYGI>IX
enough	V5pPHR+
enough .	?:adGG?
enough in	N=MF]L@
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]E5=SFV
enrollment	aILH?NV
enrolment	Y-V;9YR
ensuite	gMRI@J:
ente	a:@<VEN
entenderá	>FiJENA
entenderá prorrogado	C=eMJOF
enter	@a;@_PM
entfallen	eHGGBI>
entfällt	BS>Bb>V
entgelt	I:V@9C^
entgeltabrechnung	8>IXBCV
entidad	eEB;SI?
entidad colaboradora	fHFBFKC
entiende	Y=bMDL<
entiende prorrogado	GBgNKOE
entier	GVa[AJ:
entitl	NaDa0@A
entitl to	H[E_3BI
entitlement	Ib9<7;R
entitlement to	BgKDBJ=
entièrement	DaFDYLH
entonc	Ca7RDEY
entonc no	SZBQ5LT
entra	7V[J@WO
entrada	RGL7<;c
entrate	^PCZ2H<
entrate ⏎	SUF^:JB
entre	4MI]9Dg
entre el	HIKU,Dd
entre h	C;aS>KX
entre las	;;[EEJ^
entre le	9OCd8NU
entrega	IECh"5S
entregado	N;AZN9S
entreguen	jBE5G><
entreguen ¤	jBE5G><
entretien	II>Ka=U
entretien chaudière	P7:?a@a
entri	VKV2.3]
entrichten	p7D'=U=
entrichten .	a:K7GZG
entrichten :	bHH<BHG
entrichtet	AQG]=JW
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
entry	aV6APGF
entry fee	j<GD;>7
entry of	J<NLMMb
entré	9cFH:?T
entrée libre	9<BEDMi
entschuldigung	1EKCYNe
entstehen	QPF9U?R
entsteht	W]EQ;F7
envelop	VI>TW=H
envelope	nO<TJ60
envie	MPaKFK?
environ	P@BW9SW
envoi	aAKF=HY
envoyé	[6a:MG6
envoyée	?ZVIXMG
envío	[T8PKJU
equal	RXQ;NIR
equipment	3DWIRZZ
equipo	@cN@D@K
er	VDG6R<c
er avril	6ARP[@V
er bijna	PUD?>Ea
er een	TDbJMK6
er février	]HF=XJE
er geen	?TbKEKC
er gilt	9JN[KK[
er is	QQ[J?KI
er ist	S5^CLGH
er janvier	MNT:TNM
er mai	FZKI^M>
er mars	LJF>D9h
er nicht	T6IEGJa
er niet	_^GH3JG
er nog	BcPIBL?
er octobre	>QOaAL@
er op	];>X6JV
er semestre	ALJIbMH
er staat	G4^F_F<
er trimestre	R@@RLBU
er verlängert	V<DLELa
er versement	s@C?(C6
er weer	Y>XNINB
er ¤	^=AA;I]
era	T,*VlA7
eraf	TZBC=^6
eras	4oIC4>@
erbij	SN[LBJ=
erf	_QTCJC=
erfolgt	@]Mi92)
ergebni	>]JE_F=
ergibt	_@LW3H9
ergibt sich	eBMO5I9
erhalt	e>D=EKU
erhalten	3E7ai@K
erhalten .	C8>He=a
erhalten :	ZGJH2Ha
erhalten am	5cDHZL?
erhalten sie	'<OjTBE
erhalten ⏎	bGJ;QF=
erheben	Q@OFLKX
erheben .	R@LFMKY
erhoben	T:B:^DO
erhöht	^8YB=HR
erhöht sich	_@BFDLY
erinnerung	aWR:ZC1
erklärung	#?J?>Fv
erlauben	gJCBAK>
erledigt	*>AakE6
erledigt .	:IJZaKE
erlischt	Ep6;<C@
erlischt am	;jEA?D8
ermee	?TaLEMJ
erneuern	<6KCUFb
erneuert	TC]6T?Q
erneuert sich	:RdLHO<
erneuerung	;^QHSH7
erop	VI_EME2
erreichbar	K>aLGOG
erreichbar .	K>aLGOG
erreur	Y;?OZC3
erreur de	^A@LVH?
error	5H:PX7d
ersatz	AfMGFD9
ersetzt	NMLLN=U
ersetzt .	9U[H_LA
erst	a*CNHTV
erstatten	N7DYO;O
erstattet	U@XU8JQ
erstattet .	=FT^DMU
erstattung	A=Km=A6
erste	aMZR%U;
erste miete	aFQG@MG
erste rate	[BH?EZG
erstellt und	P@UJSMU
ersten	[7LL]U-
erstmal	;GaKYA4
erstmal am	=WG?aKA
ersuchen	h>PA@G>
erteilen	]JLI?KX
erteilen .	aONMCON
erteilt	ZTMDRJ=
eruit	BYRLUK;
ervan	H:hJHL=
ervoor	9/UHaWH
erwachsene	@[<EWDQ
erwarten	dHI:4E[
es	ID[JN=Z
es am	=[DA:>]
es bei	aGKMJOD
es bitte	Wd>N@LB
es de	YWRSCD/
es einer	Dg=JGL;
es el	YXK?JIK
es gilt	B@aGQLW
es ihnen	9L<c<EX
es ist	:EMGhM:
es kommt	@@aD[K@
es nicht	NXYW8KB
es nur	]LCIEZ?
es por	B<QJWL]
es sei	WDaLIM6
es sich	]@IJINU
es sind	baD<=H=
es un	UMG@3Jc
es válido	]:hJII6
es wenn	aONMCON
es wird	<G^IGIV
es ⏎	R3U:a@A
esa	JZ_<HB0
esa fecha	Q^N?KE7
esch	]EE@SE<
escrita	AJbOLPM
escrito	WPZAOF=
escrito con	Z@HK[NC
escritura	j=?D4AP
escrow	6IMjTD0
escuela	a8F:YDI
escuela infantil	MIF@]JF
ese	aZMEH>C
ese día	?K[WRCJ
ese mismo	R[?HXM;
eseguito	YQ9<MBQ
esercizio	gKK8DMC
esito	MaM=RE8
esos	PQ@FWLY
espace	XE_<KFL
espace client	W=eBCLB
español	6ZFJ6^U
especial	7XB6a@[
especial de	9U>6a@a
espera	_R2U<GN
esperamo	QSW?WE7
esperanza	ZULH?FM
esplanade	Q9KFZAL
esporre	KXHC<EX
esporre sul	DVJD@EY
esposito	7FQEGDj
espèc	L=D5f=6
espèc au	hHIE<JE
essai	==lI?9C
essay	2<GS3Gn
essen	]>N>QFN
essensgeld	NQC4a@2
essere	NAW>U]@
est	?AKS]UP
est annulée	>CEE]IY
est bien	1PN<mJ<
est bloqué	F<ZNMNY
est de	?Og>X<B
est due	c:eH8M;
est en	)[YGeW5
est garanti	G^aHCD=
est là	[CU8LBL
est parti	C?DO^?Y
est payé	[BDX4ER
est reconduit	D2bH@IT
est reconduite	HEcNLMB
est sans	F?KAdKP
est soldé	EFJ:aHW
est valable	9dJFV>C
est à	][1(IXR
esta	eN.OOGP
esta carta	a;<T>H[
establish	cQLA;=O
estacionar	aBGARJB
estacionar en	aBGARJB
estado de	N?ZCSLI
estado ⏎	Q<JTUG>
estamo	O@ORYNI
estar	aL;8JDT
estará en	=MSYYM=
estat	XQC92B]
estat ⏎	WUH=8JV
estate	ZDJaK8B
estate of	T?Hf5<?
estate tax	WNOBVM?
este	L2b3]]:
este aviso	BI@AT_S
este año	LCgH9K<
este correo	<_IZIL@
este papel	_F=D@;V
estensione	AbHFBF@
estimada	HZ@Z]B5
estimada clienta	WBTY;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;PYE;
estimado	?WSTQT=
estimado cliente	@9WaXG9
estimado socio	a5ZEFJ=
estimado sr	5STQNIX
estimado vecino	VaEIRN>
estimat	WR=G%Ra
estimat payment	[JMUAL?
estimat tax	nSH*7GJ
estimate	1&B>@nc
estimate ⏎	-5G=3sI
esto	4LPHQWZ
estratto	R>O1Q@Y
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	QGC[KH6
está	NHG8a9R
está en	QaA@OGJ
están	G7WFIWZ
esté	T]GD6IO
et	R_@HLKJ
et aprè	a:Z@=U>
et c'est	]>SECBN
et de	Ba8GaUI
et décembre	TGI<OKa
et fils	VOC?[A2
et h	=7^S:Ka
et il	X]:5[L9
et le	KNGY3Ea
et les	^OO8QDF
et main	IaKKHHG
et mme	KSW@ZCF
et ne	Bf9NIXC
et nous	<YLPZEN
et novembre	[G@@VJS
et on	6E]?bAK
et rien	:Q:H[ZT
et sans	eQ<H<IT
et sera	H7jLKMB
et si	S<LKXW?
et signature	@TGJG]I
et une	GJMaENG
et votre	4aK=aDQ
et à	]>^BHI8
et ça	^@IJ<^G
etwa	CVBd,PA
eu	OMZ1TB^
euch	K6V[QEC
euer	^<^<;EH
eur	y*4aKD-
eur .	U-T_3c6
eur bezahlt	[OJ8MH:
eur bis	Y9CQ8X8
eur by	lELGI>2
eur fällig	p9K85F8
eur ⏎	k28[Y6#
eure	Z9<XW?B
euro	~*AAbU"
euro .	l>IW>b"
euro al	?XaC@==
euro che	RAaERKC
euro da	nLH::KD
euro e	[_BK>M@
euro entro	RBE?]H<
euro in	QOPHFa@
euro ist	J@B?X]8
euro per	NVHG>^;
euro ⏎	s"9%_N/
europa	?aSG@G@
europe	BHGHELa
eusebio	BbOECE@
eux	B@FA_^A
eve	P=UABbP
even .	XR=GUN6
even for	YY>OAAL
even if	KRVTVE=
evening	P8H;Z=U
event	F7CT-k<
event ⏎	;GL@<h<
ever	4GKQ=aX
ever .	94FU8^Z
evergreen	V_.:Ia@
evergreen insurance	Gp0KFLE
every	@HB:DvM
every day	V?JGI]H
every four	PDGeFH:
every month	Hi=AO;U
every three	YH^E=HO
everybody	YNOQ:3X
everyday	GW@EBJ]
everyone	RaRBPM8
everyth	@3-YTca
evitar	a7dB=C8
evitar la	]8aB>C9
ewan	>JEaAE]
ex	<NQfJD>
exactly	A6a@IIa
exam :	?VYMKKR
examen	Sa8RFW;
examination	h*;X(2U
examination fee	aEMKIL@
examination ⏎	S7F@><]
example	"Ya#O~C
example .	;6]C9b]
example ⏎	.ba;FYA
except	PM^WIC:
exception	e<B>:KQ
exces	NXYa#=)
exces ¤	P]]G3A4
exchang	D;IVa>K
exchange	BLA0T_Q
excl	TMfK3K?
excl .	TMfK3K?
excursión	[>:A;<a
excus	4=EAUDe
exemption	W?L;SGY
exercice	WCCa6HA
exercice ⏎	REF]9KB
exigible	n8<1OA+
exigible le	i:?6MA2
exigirá	bJIJBMH
exist	;VTJ[IG
exit	>cSJN4E
exit fee	BjMNH72
exp	3c9MIY5
exp ⏎	CeGE?FE
expect	G48q#-b
expect it	OXKaBM4
expect to	?<Ia?Fa
expedición	>b@@>DK
expedición ⏎	B^CA?FN
expediente	b;H8TAG
expens	8EEhP:L
expensa	a?I?HDO
expensa diciembre	jFKC9IC
expense	T[DA?CS
expir	?pJ)0j-
expir .	c@4:HXK
expir :	-d;C:a2
expir feb	AUEIU>U
expir on	DyT:%3(
expir ⏎	=l>@KX-
expiration	,kQ=0e>
expiration .	IaIOMKG
expiration date	3VE>6hM
expiration ⏎	DcCJELD
expire	&jS/%LT
expire le	8Ta;:Z/
expire on	9I=<8:i
expiry	TkH=C:8
expiry .	IZWMEN>
expiry :	IjNNNN7
expiry date	bRH=<5P
expiry of	R[LL?K@
expiry ⏎	;aEGaG*
explanation	BDNW;Na
explanation of	BDNW;Na
export	8^Kk/@5
expres	5>IePS9
expte	RUA=ZG9
expte .	RUA=ZG9
expédié	DHUWaK>
extend	Ceg87>:
extend .	<l<GGI7
extend by	E,pCAJP
extend for	CQhKIJ7
extend it	=hFEEG=
extension	LbGIH@I
extension .	XZLGVB/
extingue	^h4J=J<
extra	MH<XAaF
extra .	Y0UGAb7
extraction	S:JC_E4
extracto	>QM@;Je
extracto de	=VF@6Jf
extrait	KEUNH@V
extraordinaria	U@BGQHY
exécutoire	fGIF@LF
eye	S.:?R=l
eye clinic	U@JJDJ]
eyes	V[TP@D;
ez	8bBF=B_
eén	FaFE<a=
f	Kl>/Z5H
f .	UV<H^;8
f :	jGP>;LB
f cfa	[IILXL9
f lli	<RS@bG>
f ¤	[@QB?KY
f ⏎	0d:5P?V
fa	]2[/%SV
fa ⏎	N]KJ@?V
fabbri	Z<VS5DR
fabio	aZCX:LB
fabrizio	Q]OA:CI
faccia	TZR>8IL
facciamo	@9bLELR
face	NYV:IVK
fach	T=]IUN=
facile	UY?>XD=
factory	9aD?QDR
factur	S<^>LKP
factura	YD=HX8G
factura .	Z;P;GGW
factura :	3gY?AMS
factura de	A7D_XGM
factura ⏎	g1B6BDN
facturado	SEJb*JX
facturation	[CXWFM6
facture	].E<e8>
facture .	<CIaZIQ
facture date	U>JDXC@
facture de	]?GWED=
facture du	[;<AWBE
facture f	d:H3LB:
facture n	WCI>P@V
facture à	=CG;eCW
facture ⏎	_:CIF@P
facturé	Z2D?ONa
factuur	[DEHV9'
factuur :	LdJV;KC
factuur datum	L>SJaC=
factuur niet	>JUNbOH
factuur van	a=LGMD2
factuur ⏎	S9>4]=B
factuurdatum	s=9A:D<
factuurnr	aEBBJJD
factuurnummer	iI;ICJK
fahren	:@UH=Ie
fahrer	L@EPSCT
fahrrad	P9;WWCT
fahrt	NKPUE?T
fahrzeug	8bB<:CN
fai	aD?Y;J?
fail	lCbK4;:
fail which	hGb?4F.
failure	D@I;8iB
failure to	D@I;8iB
fair	%Cab.I^
faire	L:ONX;Z
faire .	;?3RiC[
faire parvenir	hBA7.CV
fais	LMOXU?<
fait	ESHD>Mb
fait .	BJaMKJJ
fait le	XH?=;O_
fait à	ASC@_FP
faite	IZPEXK;
faithfully	Q1UCWKY
faithfully ⏎	O3VITL]
faktura	[/8%b4(
faktura ⏎	L5=+h92
fakturadatum	i<A55=;
fakturadatum ⏎	i<A55=;
falegnameria	rQK5,@F
fall	hLICPC=
fall away	4aDXjD)
fall due	m4Q1SD(
fall on	eBXN7S3
fall sie	TPXF?KQ
fall to	gPE<<I:
fall ⏎	@@JHVBa
fallen	U9<F^IK
false	VASHWM?
falta	TB<M^:R
falta de	[9CF_JC
falta que	<6Q_RIU
faltan	lS@=6G7
fam	OV2?I_I
fam .	OV2?I_I
famiglia	0JbPQMS
famiglia ⏎	G@_I@WF
famili	eI8@:-[
famili who	e:S@PG6
famili ⏎	V/9<@9h
familia	SNQUUD6
familial	3O>[3E^
familiale	Z>NMWMD
familiar	IMSO[H6
familie	[WONS0,
familie yildiz	MBVW@LO
familie ⏎	E^LF@DM
famill	^@CHMFK
famille	LYVMQO5
family .	V:DAVUV
family dentistry	bKLI9OT
family ⏎	:aWTTI>
fancy	?ROVEIS
fanno	b=UE;F@
far	aWP<7<J
far ¤	aKNJCLS
fare	O@JIaTI
fare niente	<4Q[VY5
fare nulla	8OUCaOP
farm	aQ?ASFF
farmacia	L3BTaEH
farmer	SUI[<DJ
faro	E?FJUF_
farrow	S@W;KST
fast	6_C6DaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G9MMSLb
fatima	6UXFT?]
fatta	M<JAOJ_
fatti	ZFIU;LE
fatto	_?_=5IH
fattura	_19?b<+
fattura del	SI<NXA5
fattura di	[@TCIKB
fattura n	c1>:ODA
fattura ⏎	Q6H3_B8
fatture	a^JN+J@
fatura	f180W75
fault	SjADL7@
faut	PZZ1LBH
faute	I;O8ZFa
faute de	T>PE9H^
favaro	OTE<?Ba
favaro nino	LTE<@Ba
faveur	D;<gPA.
favor	[IBd(>F
favor .	dKVF=LJ
favor :	M^G_6I:
favore	VORj%9:
favour	>TKf?E=
fd	@RDMDLY
fdo	Q?K<aHL
featherstonehaugh	<aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5CaU
feb .	H_9LMEM
feb :	L:Z?97i
feb ?	sOD72:3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	S@LF]Y<
feb for	8E]^<AO
feb mar	_:G?7=X
feb or	XWD>;<Y
feb pm	X=GDLWO
feb to	DAUY-aL
feb ¤	p4<@CM%
feb ⏎	UPQ;O]2
febbraio	?MO8FdZ
febbraio .	/Wc+9aT
febbraio ;	EPWJ?IR
febbraio e	5G^VSAR
febbraio è	@EAUaLY
febbraio ⏎	EI<A@hT
febrero	LMT??ZQ
febrero .	?fR9G1S
febrero :	M=ZKIGa
febrero a	[P;G:Ja
febrero al	;7FIFEk
febrero de	IIT@F^L
febrero y	PKb::8T
febrero ⏎	@4F@9[b
februar	S>ZULT=
februar .	DDaT:RK
februar :	=[LJDKS
februar an	?B]JJJY
februar aus	:8USZHX
februar bis	KLL?:Q]
februar und	FV4R6cG
februar von	QFb@QD8
februar ¤	fIEIEIG
februar ⏎	IU;%]KS
februari	XCHU;SR
februari :	>8:Z[aB
februari ?	Y?>HJ?[
februari de	7@WB[]?
februari een	@ca><I3
februari en	MXXG7IL
februari is	V@TDLLR
februari om	YV=C:CR
februari tot	95aF?Ga
februari ¤	X'c]/L.
februari ⏎	QS8DJMW
february	UGCH5b^
february .	LTOS@WG
february :	L,FKQMe
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBBAo
february and	aIR9DaC
february as	9;?>jBV
february at	@4UN+Er
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdP@T-
february from	]5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	gIM>N;=
february or	mNA4JY)
february paid	TOOEPN;
february please	P;IY>BO
february pm	P6A82Y_
february so	Ea;PNIK
february the	YQM8<@a
february then	8YT9=]6
february to	F:]6-^a
february unles	TiP:4?6
february until	>?DKHV]
february we	YS4:=OU
february we'll	GSC4RMZ
february will	c4@5,Cc
february with	>BOF<iA
february you	QMZV<>T
february your	3VFQKQa
february ¤	Y6=KSS:
february ⏎	TG@=HId
fecha	LNLRR>P
fecha :	@DB.lFL
fecha concepto	SCKG?Ka
fecha de	D[Nc=>F
fecha límite	yLV<"H6
fecha tope	a<[E9LO
fecha ⏎	GL@VXEH
fed	HAHgBL=
fede	>7WK[JX
federal income	FKNDFMa
federal tax	DNOaMOC
fee	d4E>Yb3
fee .	J:Y(aVK
fee :	eHKIQ>:
fee appli	ODMV=aD
fee for	O5A<L[X
fee is	a-V3MOS
fee of	W7P@=fE
fee r	X:?ELCZ
fee receipt	=TJIcLB
fee rs	^CDX0?K
fee ¤	TUMJW@*
fee ⏎	G6?_NZJ
feed	Q:CRSAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKD
fees	z>J0U);
fees .	JT@?UGQ
fees :	M]GAa@3
fees and	I:HUYDR
fees are	]SQ@VD7
fees for	];A6a<%
fees ¤	zOA.89C
fees ⏎	d9M7SB0
feet	@[@YEWA
fehlen	T2@Y6AX
fehlt	t?:C9L<
fehlt noch	nBAE;M=
feld	YP?<UEI
feld c	SM8CZKO
feldman	TBLZ4B_
feliz	@PHNYSO
feliz año	FXIUaB6
fell	dGG;SCD
fell due	l;ED@M<
fellside	6[DYPa5
felt	STJF:OT
femi	G?D[5:f
femke	S_D?RHB
fenc	aOFDGT<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	JVH;U=X
fenna	?[G4_UB
fenna ⏎	P_@CWC6
fennel	=PT]TC>
fennimore	:kNJ6EH
fenwick	HCMW@EZ
fera	F=]LaKE
ferie	<<LiCEC
ferien	HKGOI@]
ferma	@cCDIGN
ferme	a:a?S6F
fermeture	=9RG?Ag
fermo	KMNB4B_
fermé	MO@M@XW
fermé le	Z@HI@WS
fermée	D5C>C8o
fermín	FS?FaJ@
fernand	9]FV;DQ
fernhill	?HPUaGR
ferramenta	Wa?FWD?
ferrand	S8BKUAY
ferrand ⏎	Z;FK7F_
ferrante	VMUa7?F
ferrante ⏎	PNW^@AG
ferrari	B8SCSIb
ferreira ⏎	BSRaW;5
ferrero	LLO^DB:
ferretería	QLK1]DK
ferreyra	GD;WB^V
ferri	XUB=S=I
ferrovie	9XLQYGQ
ferry	Ca?MJ<W
ferrybank	JMA;15e
fertig	Y=DOBDW
fest	:e]K0PC
festa	<WX?HBX
feste	HVIH=I_
festgeld	9iL99U5
festgesetzt	UADa5EY
fetch	JV>Z5?R
fetch it	@>H[?NY
feuille	^RRB@EF
feuille de	cEODEM?
fever	R;LJJJc
few days	b;QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[HTH>FS
fianza	?_B^2BH
fiat	YB@CYHI
fibra	RQQ1N]-
fibre	HKF5ab/
fibre ⏎	QNJLXS@
fiche	:RHdHJ;
fidélité	Y:B3Ud/
field	Z_G.A:Q
fiesta	FGFD8Z]
fiet	5K8PFaX
fifty	:aABTZG
figli	aPIL@L@
figlia	M@RLSMT
figlio	BFN^UH<
figur	JMGJJJa
figura	aB8@3Gg
figure	M8P_XD5
fija	YVFa7KT
fijn	_3^DHC<
fijn dat	Z4^DJC>
fijo	[WYD1V5
fijo ¤	jMNH6MK
fil	<SXaAG>
fila	@eO=HCL
file	FVa6G>W
file .	ZMRJ/C[
file :	FS?KPLW
file ⏎	7V@C_FX
filed	CSC28Xd
filiale	;>a6?]T
filing	g>JF8AK
fill	EJTBBPa
fill a	AAHJHGe
fill in	8AaT5WX
fill up	?aRHHUG
fille	a9^Q@<B
film	BZS7XR6
fils ⏎	OQI@ORR
filter	0:T<SCj
fin	?kUH0R;
fin .	:2iMJKP
fin de	;h]K<M"
fin del	ca=KAMH
fin le	Kc>:6a#
fin previsto	I:>KJJh
fin à	UAXMYN@
fin ⏎	DiBI>J?
final	M08R]WM
final balance	bANWCG>
final bill	:<GEdBR
final date	fILH<J@
final day	CKI<BaJ
final de	U@R[=LD
final demand	KHK>aJ@
final notice	_;<G@c/
final payment	P?K7cC:
finale	E2A<A=p
finaliza	IYaKDK9
finaliza el	IYaKDK9
finally	0OeG:GS
financ publiqu	UKJ:MJY
finance	bE5VDT@
finance ⏎	V,BUb?;
financial assistance	SFN>ZKI
finanzamt	V.*P@+a
finanzamt kiel	^8?25@R
finanzamt ⏎	K9E83?h
finca	C>G/eBX
finch	N[P84EX
finch ⏎	QWN=?BU
find	D8BaD]a
find a	69GSEPd
find it	@8C^Qa=
finden	@PWAR>U
finden sie	DUIET@V
findet	K3XTCVS
findet am	6<>WMYY
fine	aMD"[BH
fine .	S8OCa@Q
fine :	b?JE?Z:
fine and	[?I>^@5
fine del	N^IG?NE
fine if	h@FJCGB
fine of	hLEFAD<
fine rs	dFLLELB
fine ¤	>=J>n:3
fine ⏎	gLQG;I=
finger	X-aRZC2
finger .	^5TCYD<
fini	06YBVDc
finisce	7^g816.
finisce il	.a^<8:9
finish	-tC"NVA
finish by	;N:B9Ci
finish on	4tM%G;C
finit	FX[PN?1
finit le	:aVDBG>
fino	ITTH<MR
fino a	QIT:ZZ7
fino al	IVPK8HW
fintan	;SDaYH6
fire	IPEJ>3a
firm	aMTA:HM
firma :	2MLQSBU
firmado	O?M^49S
firmata	G6aK9aQ
firmato	<;X@MXZ
first	V8BYF[S
first aid	8i?:GJF
first clas	^>OJF]A
first day	3YC90Ng
first half	ZBJGX=J
first instalment	KDXIS[?
first lesson	EQaEZM5
first month	].EU5j2
first name	IDNIJLa
first of	uI:1@90
first on	:TW?a?T
first one	e=Q;S<>
first payment	^4Li8G7
first term	G4RMBJd
first three	HDEIEd@
first time	8T@GjE7
first ¤	fKJPI7A
fiscal	<8V6PZ^
fiscale	8UTM[DT
fish	KP8K/Mb
fissa	UWD?YE:
fit	cWIDJ=@
fitnes	PaM;QQ@
fitnes ⏎	W]EDX@7
fitt	>4B#YmV
fitt .	C9G:KZ_
fitt ¤	N7C>_6Q
fitter	OHGIGa>
five	CaYaC.C
five days	UWKX>HC
five minut	@PKJJI^
five week	7a]??OB
five work	WEY@]I5
five year	7fU[4;B
fix	Vm33FC7
fixe	Cb4M_K-
fixed	<xE/H6O
fixed .	IaRHWK:
fixed penalty	oBM;FC>
fixed rate	,fM?8PZ
fixed tariff	NJaHGIM
fixed term	7k0@VC>
fixée	cGOHCC>
fjord	GDHDFf8
fk	DBIaNIA
flame	ccMA?E:
flat	NR=OMCU
flat .	Z^JIBB=
flat b	^@HAPLR
fleur	D9J3]>b
flexible	IYDA@BX
flight	RH9X"Qa
flight from	U@JSA[F
flood	4P@]C<]
floor ⏎	=9QIIWd
flor	T>LMGLa
florian	E?aa;EI
flower	K5FV:;a
flown	[eFA<?5
flu	/ET>9<n
flue	JDD1a=V
flue swept	N;K7aA;
flur	JcG<9U@
fly	<m8-[J5
flying	WPJ<:a9
fob	WKO=^C7
foglio	ZZMB3BR
fois	i=EINH=
fois .	L?E[BIX
fois :	dCFT6B?
fois ¤	aBFEYI;
fois ⏎	mAL75BC
fold	LL=?9aX
folder	7H?VUQZ
folgen	W]?JJNF
folgende	dGRLEN?
folgenden	9HVB[aE
folgt	F@HQ3>a
folio	@8FLRF^
folk	FVY?YP@
follow	^>LSQHB
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTCRM<
foncière	N;AG]Z6
fond	YJ@DA6]
fond de	B=CFXHa
fond er	[MKJNM?
fond travaux	aKJVFI<
fondo	JIE]C5X
fondo de	VUCZDF6
fondo pensione	8=@[<>_
food	Na7AMGP
foot	a9SV?FJ
for	JJIEIaW
for %	<<FFCi:
for .	cC<:P2U
for :	PL8>]LF
for a	4Z^5?aN
for all	D]BB]S2
for an	SM64F=f
for another	P9u240R
for any	>YLO[H?
for anyone	7MRIHk6
for april	BEDIQ;_
for as	9YPFUDU
for beginner	LWFR9EP
for being	f6YRL?;
for by	B;DQc8O
for choos	X^I=CED
for christma	LSOUEY9
for collection	JZJa6BN
for days	?XcF>a?
for december	a?G:[EN
for delivery	6?I6TaU
for each	bQT?=JI
for every	MIX?7OW
for february	[)8,e5Y
for five	@WFU<HZ
for free	^LDCA^?
for from	:MWL_KY
for giving	<8@9M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VXDA;BS
for home	H=DG@Y[
for income	?DNA]JX
for information	4>@7U@e
for is	f8FE>BJ
for it	Z,Nm73=
for jan	^:BT78Y
for january	W4><bJF
for july	eCNCIGB
for jury	BBJFIHe
for lett	9SADaFI
for march	Z2a9P;I
for me	^7C@EC[
for money	R7>PMDb
for month	-fU>O["
for more	P_VY?I4
for mr	SXA76PS
for new	8IH:NbP
for next	HC_C5:a
for nine	KbF/ZE5
for non	UT7H;L^
for noth	9[?CYOO
for now	YKG@9D^
for october	[NOLZN<
for on	P3@82k6
for one	EXa4Oa"
for our	Y?VIFZ:
for paying	>LO7kH@
for payment	L:E2j8I
for renewal	-bB;ZQE
for room	K<GWPGW
for sale	IaHJ<GC
for service	DjHHIK1
for shopp	46HRb=T
for spring	N<DCXTP
for stay	>J9D2cZ
for successive	C:lOIO?
for taking	[ZXGAH?
for tax	B8IRC_V
for that	FEY[P8L
for the	Q0PUOE]
for this	VRM^JG0
for those	8;DVQEe
for three	FdG]P:4
for to	EHMJ>Kc
for twelve	7^U]9AA
for two	0}ERDI"
for up	YIYY8AL
for which	_QWIBE2
for work	9eGd3BB
for year	B>a=89h
for you	TKLaQAA
for your	[F<-TQQ
for ¤	CGS@Eu3
for ⏎	N,UNLaK
force	FYQ5N:Q
force until	<VS>6AZ
ford	QI>C>[U
fordern	gHFIAMH
fordern sie	aHGNHOM
forderung	_??4WDL
foreign	AfKIKL=
forfait	QDYQJ8L
forfait ¤	ZC;EVJB
forfaitaire	n>FFFE<
forfaitaire ¤	e@GGPHB
forfeit	MWW79a0
forget	"YA2u3K
forgiven	3BMAp?4
forgot	_QBXBH=
form	CFR@C6k
form .	C8aXJGY
form a	EkIKFH5
form and	AB6C]A_
form by	MEMR@9a
form no	E:JZ@G_
form of	@ESJbFM
form to	ALcQ;FR
form w	aLMQIGC
form ⏎	SZJ:I@O
forma	<RSBgBA
forma de	?LU9fF:
formation	7]MD;>W
former	FE<PGcI
formula	>BUGURT
formulaire	dc=A<E7
formular	iKJG<KA
formular alegacion	bKNIDMG
formulario	=CCWBG_
formule	:]SDLOF
formulier	PV;Z6@X
fornitura	hDOAEJB
fort	FKf:7PR
fort .	E?hJFN<
fortbildung	=iK??C4
fortnight	YXNSGG;
forty	:aLSMT<
forward	K2NJJ3f
forward to	YMLI6CZ
forward ¤	8@QYJB]
forward ⏎	R>G:/Hk
foto	P_P;EAG
foto .	SRBH@N[
found	QWGNaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	N5ai;2T
four year	Im<?EC1
four ⏎	?JDEZL_
fournisseur	>AMGWFb
fourniture	N]FJCU@
fourteen	bPKFGB:
fourth	aVIKAG<
foyer	SHORB>W
foyer ⏎	O=UX:CR
fr	WHF>L/Y
fr .	r.TM:1@
fr uhr	G^KFaJ8
fr ⏎	5]>BcBM
fra	7YHF_EA
fragen	==YAYZK
frai	Z>F4KgB
frai .	aC?H>[A
frai de	[H<5Pf"
fram	?=L<dV;
frame	][@:G7B
france	8QG@_Ca
franchise	aAVKT@7
française	?SKHFKa
frau brandt	DaGUG>H
frau dr	H_[OFD;
frau mag	^Q?R5FL
frau petersen	EaAG7EY
frau wolter	YRP-I@R
frau ⏎	U4I?^YI
free	0J;86~P
free .	KJ+)TR_
free cancellation	;>9=I1k
free entry	:e9HWK5
free for	GDJ@<[[
free hear	C@HFJf<
free month	?][=/.N
free of	>ESX=2a
free on	:VVGDGY
free to	9b9??ZA
free trial	;Sc@@L:
free until	=IUIA:c
free with	W;ZI>a;
free ⏎	T4=;:j7
freezer	<EEX=Ab
frei	=a;PF4]
frei .	GjM?>F6
freiburg	9FTF[MV
freight	UDQE?ZT
freitag	ZE[R/SI
freitag .	NN[V?ID
french	EMFKIFa
fresh	2mAVC:K
freuen	1RHRRST
freundliche	GSXTSH:
freundliche grüsse	DXQOaI/
freundliche grüße	PFaV6MQ
freundlichem	B]<U5J[
freundlichem gruß	B]<U5J[
freundlichen	[KPS@AI
freundlichen grüßen	aLNS@AJ
freya	mBG@9>E
fri	C-C%W#r
fri feb	N@I?Y;W
fri jan	S8B9C<i
friday	^7RcC-G
friday december	X=E]6<M
friday february	7QTaa=0
friday january	P8RIWCT
friday march	ZSMWA9C
friday may	fKNCGMD
friday th	WJVR==M
fridge	<4BX@7i
friedhofsverwaltung	cW;?/IM
friend	=T5*]i@
friend of	/I.,a__
friendly	aFAY:UK
frist	FCYIa?E
frist .	OYCAXI?
frist bis	L@AT_H;
frist kündigen	?cIA@G:
frist von	I1hHKFI
fristgerecht	P^7@WJ4
fristlo	qC?F9M@
from	>P=MNY]
from .	V1@W0Ld
from :	;aZDAUO
from all	OCW[;>T
from am	9@EB9<n
from april	HRIQ@*a
from august	K=@6YEc
from feb	Z>SS7aN
from february	BV5P;RZ
from jan	5iT_BO3
from january	QTEU0WM
from july	D?SS;Ka
from last	RDBb8?T
from mar	X6ZS>^O
from march	U7EAGDh
from may	?3_aGUM
from me	XGI>a><
from mr	BBM;qC5
from mrs	@?LH_[@
from ms	?HMCgI9
from next	a>@?CG]
from november	5<IiY<P
from october	EQIb4>M
from our	GXAZB[?
from pm	8UGFA9c
from r	8:a@Ah=
from september	K?CXRHQ
from the	MT<=W:Z
from then	Fb[<NM/
from this	SKOE:<[
from to	YP<+@J[
from until	_QLJJ=M
from us	SH6aQMG
from year	Z;cNJN:
from you	dQd:8;>
from your	JMQ"y%D
from ¤	"H@&V~@
from ⏎	9a@WH2R
front	TMLV2IR
front and	HWJCTZ:
front back	^DLBJR>
front desk	JYYXC;8
frontscheibe	Qb78W?@
frozen	MBNWQ^;
fruta	:EZ@@XV
frühesten	:SL@U5[
ft	]H/<HAH
ft ⏎	Z@=4?3S
fue	RRF?VGQ
fuel	NI<K[]'
fuent	N6RA[HZ
fuite	TZ>GTO:
full	5VEKbSL
full .	0@AKV_[
full amount	rGKC7CB
full by	c:FLJO6
full fibre	D9DIFeQ
full on	OCJ9]KU
full year	R7Y:9Qa
full ⏎	7]G7V=Y
fully	0CDEkY>
fully paid	9QKGgB4
fumi	LWKG@FV
function	LIE@B@d
fund	KP2mB0D
fund .	YMH5SAP
fund hour	aJMESK>
fund ¤	W@CEa<6
fund ⏎	84@s?;Q
funeral	WDE<eR+
funeral director	_BK5YD>
funkwerk	^@[S9LB
fuori	Z@RHNX=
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
fällig	g].%H6H
fällig .	wZ;3*C-
fällig :	LXG8HCS
fällig am	fP@4@=D
fällig zum	TGLa?HH
fällig ⏎	IWI+aBC
fälligkeit	aAX"P9A
fälligkeit der	a:@:6DM
fälligkeit ⏎	M?_4X>=
fälligkeiten	hIIFEKC
fälligkeiten ⏎	hLLK7NH
fällt	XYL<UG0
février .	LUU=LDR
février et	S^LH?JA
février pour	YIIUU4K
février ¤	R@Ba:=8
février à	UTJ=8KW
février ⏎	PH?;X]A
fête	LQaA6XD
fête .	DGZH?UO
fünf	>eCSTS3
für	:RQFUNY
für :	@ST9Y[5
für alle	O^QB@FI
für das	FOMS@0_
für deinen	MGJBZJ@
für den	FcFCT7K
für dich	K9X?>?a
für die	H?MOQ/d
für ein	<4hJZM:
für ihr	@9VeLEG
für ihren	UZG6@@W
für januar	fPN;TG5
für monate	8aaE>D?
für sie	<S:[I_P
für weitere	UN[G>IE
für ¤	F,v<,Z/
für über	^EGTHI?
fürs	SE4;YB[
g	KNE:QO[
g .	XEJ>aIE
g ¤	B<J9Ea_
g ⏎	Ie=UOM4
g'day	*ZTQXGG
ga	R];@VBN
gaan	KPQ:FCZ
gaat	UMW9RFI
gaat de	iF>K?LD
gaat het	_HHZ0CL
gaat in	S[;E6Ka
gaat niet	TJJ@UGO
gaat om	gLJKDMC
gaat op	A2a<hC:
gaat vanzelf	BNeNHL>
gabi	LWUMKM>
gagnon	DTT7]FK
gal	b=G2MO6
gal ⏎	iIK=K@@
galette	JEJ9>]V
galette des	DBAA;Xa
gallery	SAIFF@e
galway	XZNT1O<
galway ⏎	QUIZ7RI
game	W]=41MM
ganz	U1]FTGR
ganze	]BPEXN9
gap	YFOBa>0
gap .	aQCLJF@
gar	>IJB6Gh
gar nicht	AJEC6Gi
garag	9_LE?E]
garage	]bH;A*M
garage n	QMTHUL?
garage ⏎	K_7CT/J
garaje	9a[GDC3
garanti jusqu'au	DXbKDP;
garanti seront	dDRH=JC
garantie	Ft8MSG%
garantie :	aaBE<H<
garantie de	Xb=D@FC
garantie jusqu'au	JBgOIMA
garantie ¤	NEPW:[F
garantie ⏎	GlD>:>:
garantiebewij	@l?B7?9
garantiebewij ⏎	@l?B7?9
garantiekarte	@fB@==@
garantiekarte ⏎	DbHB?BB
garantito	DZL@Q@Q
garantizado	C7bMJY@
garantizado hasta	D7aMJY@
garantía	:fOXNK0
garantía .	MIFaUN?
garantía ⏎	@eBD?U?
garanzia	Il8@GGB
garanzia ⏎	=n@@?@3
garda	Ra?GCIJ
garde	3GfXOVC
garden	YDJI[3O
garden waste	Y>UDNGP
garden ⏎	XSaFNB7
gardener	_SO;P?9
garder	Er%C=WF
gardez	RaXMN52
gare	HIR<S>Z
gare ⏎	KO@C[BN
gareth	EaLGJGF
garnier	?QEKDIa
garten	P;aF>JX
gartenbau	^@C>@?T
gartenbau holm	Y@CAE@V
garza	F]V;TL>
gas .	W<[KDMT
gas bill	[IK9WL;
gas del	a0IVFBC
gas main	I=JLKHe
gas safety	Co?89C?
gas ⏎	NY@PE3^
gastherme	M;UD>Ga
gasto	M49?PcS
gasto de	[=E:G^>
gate	J_IJO?K
gate .	TWBU99K
gate on	IOUWN>W
gate ⏎	P=IRDaJ
gauche	T[;AHBQ
gave	:PKVYGQ
gave us	8QFWSVU
gave you	9iPFEG4
gavin	@>V?cIF
gaz	B0R3hLW
gb	2VCHkMB
gb ¤	>=FEaZH
gb ⏎	3abGZE4
gbp	O;BTJj+
geachte	MVP<LXK
geachte heer	:^KKUTL
geachte mevrouw	TND5HZX
geb	KkC(F8I
geb .	LmD(F7F
geben	l@_B5>A
geben sie	g6]93BP
geben wir	[_BCJG;
gebi	<j@D6F=
gebitsreinig	aB[J?KI
geboren	8OHUJ2a
geboren am	:;EX@Dc
geboren ⏎	NLGWUA;
gebreke	dAGJDNF
gebruik	GIMD:Ta
gebunden	78KA=eV
gebunden .	6BBEGfL
gebühr	_ME<GW:
gebühr ist	^ZSF7D8
gebühr ¤	^CMEMD?
gebührenbescheid	nFDG6KD
gedaan	KJ7P:Ac
gedacht	M]<IBET
gedekt	=]PFQI?
geef	TPC]2@U
geef het	P?^WELA
geehrte	>LJ[TOL
geehrte frau	:LHaUQL
geehrter	XQFNG;S
geehrter herr	TRBQI;T
geel	BW=CQAa
geelong	=dEJ=W9
geen	DJG%QQg
geen reken	7L<EhLQ
geen zin	8>oC;C5
geen ⏎	_D>GKKT
gefragt	G8aHEJT
gefällt	=[JV=Y5
gegeben	FABIbH:
gegeben .	OEEU[M@
gegen	SM@XTa1
gegen die	PKD_CK>
gegen diesen	RTDUTH9
gegenstandslo	H@?7kC8
gegenstandslo .	LB@7gC:
gegeven	>KQEYEX
gehalt	63?4P>l
gehen	FNUXQC?
geht	U[_Y5<.
geht am	6I[aBLF
geht bis	TMbC@D1
geht dann	PXaI>LB
geht das	aC>T;H=
geht der	iEOA9I<
geht es	:aPa:F<
geht's	K6nH@K;
gekauft	9i;C76N
gekauft am	>bG>;8S
gekeurd	HiFB::9
gekregen	Aa;Ce:@
gekregen .	A[KFbL@
gekündigt	WPOF<FR
gekündigt .	eIPJBL;
gekündigt wird	T4OKIJX
geld	d+-fKV;
geld .	J@F6VaI
geld bis	PADa>KA
geld ist	;WJaKMJ
geld nicht	k<9R5F9
gelden	BTLI?ZU
geldig	6sD1=[;
geldig t	<r@>@;/
geldig tot	3gIBOa/
geldig van	FbCHFEA
geldt	ATU6[VA
geldt tot	9UO>UZ;
geleden	A[JZ<KU
gelegenheid	bIHLDMF
geleverd	_6SQV>0
geliefert	G=L_S>?
geliefert am	XEHMXF?
gelieve	p?HB;F>
gelieve te	eLMK;LI
gelijk	:>B?dLa
gelijke termijnen	@LJW]NL
gelten	82Z?WV[
gelukt	YP=?RBB
gelöscht	CW=SQIW
gelöscht .	CW=SQIW
gemeente	JaAAQ1Q
gemeente haven	jIN@9IL
gemeentelijke	dFE?KG@
gemeinde	ML:IA4h
gemeindewerke	[A=V9Ea
gen	SERNG;W
genannten	CC:CgLT
genehmigt	7Q;ASDb
genehmigt .	:?@CWGa
general	?aFEVQK
general insurance	?a>YTF?
general rate	hJLLFM>
general ⏎	MSKJ@KZ
generali	OFNC>J^
generat	UVX@YF2
genitori	U-Y6B?a
genitori di	]ECKVN=
genitori ⏎	E7[BNE^
gennaio	Z<DJJKZ
gennaio .	GHJaFQP
gennaio :	@AMS[>S
gennaio ;	RDQaAJ@
gennaio ?	pF?A2E<
gennaio a	AXYCRH>
gennaio al	Q/@9-bX
gennaio alle	3:fFSIR
gennaio dalle	DQ@E;=e
gennaio in	TBO<[FI
gennaio la	Z9TOKU9
gennaio non	F5O_>WL
gennaio ore	D=K>J8j
gennaio poi	OL4Q5;^
gennaio si	@7fEJJZ
gennaio è	7Q@XcGJ
genoeg	LLW?TDM
genoegen	aBQDNH=
genoegen ⏎	dEYG8I@
gent	MJDJO@^
gent ⏎	WDQUMH?
gentile cliente	IPdOJD=
gentile sig	FLIXY:E
gentile signor	?ZEa6AO
gentile signora	a:XIOCH
genügt	JZa;EU%
genügt .	:XVGRT6
genügt ein	I^SHGM=
geoff	[QF@RGI
geom	RMH>KUR
geom .	RMH>KUR
gepind	0QCDm>R
geplaatst	JUU@VC:
gepland	?SHLSE[
geprüft	IS@VA>Q
geraghty	a=LQEGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBXJ;
gerlinde	=ZSUPCH
gern	FaK3IJX
gerust	=R>E_FT
gerät	;gA;:?Q
geräte	:jE@<C?
gesamt	o=7O=N?
gesamt eur	aFGT8X9
gesamt ¤	mEC3D>;
gesamt ⏎	TD?BYLE
gesamtbetrag	BDG@hJD
gesamtbetrag ¤	>DMAhJE
geschlossen	NHb>F9T
geschlossen .	UDM>LBa
geschorst	b6DJ?MZ
geschrieben	L;;C]J[
geschäftsbedingungen	AC^H?J_
gesendet	J?VICJX
gesendet :	J?VICJX
gesetzt	I?N^GJX
gesine	TVGZQ-'
gesine ⏎	@]W4aC;
gesloten	CS>9UOa
gesloten .	>OYKaNA
gesloten op	OANCZX7
gesperrt	U_2;M:T
gesperrt .	Tf;KGK8
gestellt	[BOD=YL
gestion	BQVFQ[@
gestione	bPCAMB9
gestión	a=aT?K=
gestrichen	HBI?bDI
gestructureerde	eEFH<MD
gestructureerde mededel	eEFH<MD
gesund	@RIWSJN
get	D<2c+y@
get a	IB=G@m>
get in	7:D_@=h
get it	aGNGNNG
get on	9NH_:VO
get one	CEXJLaB
get that	fSK?HAC
get the	OOKW'_9
get to	L@HHFMa
get your	LC:?EW^
get ¤	4*An/a=
getekend	]RJFPM<
gets	tOLH,P5
gets you	SXMYY@6
gett	CWTQ)PU
gett this	X<bI@RE
geven	SQUF5DS
gevraagd	LbBIKM>
gewartet	JVOAZJ@
geweest	O=JIOL^
gewesen	W:@BUKZ
gewohnt	*:QDa>c
gewone	aSWE>F;
gewoon	D?a1VUO
gewoon door	BO^LRH?
geworden	T<@U>Da
gewünscht	8Q:DhIT
geyser	M@GEbHD
gez	@FPIRH_
gez .	@FPIRH_
gezahlt	F62eH6S
gezahlte	E;9KU@_
gezien	g@BJCK@
gezin	7aSASBN
geändert	L=OHZX<
geölt	SQ<?9Q[
gf	_=X@@JX
gg	Y^VQ3?3
gh	JcGELH=
giada	EaUH@P@
gialla	=<VBUF]
gibt	8JH4Ja^
gibt es	+OH7Ea]
gift	"wB,VGN
gift card	'f>I=VK
gift of	:USCXLN
gift voucher	5pF<?;8
gil	1c89aBF
gilt	LdYD14R
gilt als	iQ[H4M>
gilt bis	;eBA@AB
gilt der	?>OKGN]
gilt für	8Q]I@MQ
gilt noch	>aVHCI7
gimnasio	IFD4_2Y
ging	<<;;lCM
gino	Z?PN<BX
gio	UX>H:FY
giorni .	E8XUWVJ
giorni dal	a>UGIJA
giorni dalla	aOQ>IGH
giorni lavorativi	MFeMCMC
giorni prima	M,dI9HT
giorni ⏎	Z<^MEND
giorno	IaJA%?_
giovedì	BI[:T=X
giovedì gennaio	6K_C<BZ
gira	[XHEPL>
girasole	P<<Q[=F
girl	[2</e8<
giro	D:X4_EU
girokonto	:cKKTQ3
gita	O6D9X=X
giugno	aERJW94
giugno .	6_NE[G1
giugno ⏎	a<7=YD:
giulia	aCK6P9J
giulia ⏎	?=<BbEX
give	OSh:BKE
give days	KHaMPM7
give it	4OeOJ6Q
give me	4ZUAKE]
give the	R[YC5;G
give us	:_e>F94
give you	dDJRB^.
give your	aPKWG?6
given	aQT;KEB
given .	L[K?SV5
given name	IeMLKKA
given to	W6B==bM
giving	%ENZX]O
giving you	AgDR?O6
già	L^<PMMF
già pagato	WA@CJHY
già versato	GAaC_I>
gk	^XDH:FH
glad	GCY<ZBM
glance	?X[JDIK
glas	ERLR_N;
glass	CYB42QT
glaz	KFM?R[O
gleich	L2GU@Gb
gleich .	O6MHFH_
gli	XNL3JUO
glov	8OOI<Q_
gläubiger	DDDBdLB
gmbh	aLFXF=D
go	]T=3NYL
go !	aU<1Z<;
go .	RX?<J^A
go ahead	8RGD[b;
go back	]L>M2XK
go off	k1A7M2S
go on	ZZF,AOS
go out	V:WS,S[
go through	fV6B:J?
go to	SFHXA7]
go ¤	9GJLiAB
god	=;AR[c6
god bles	?>G8Ye8
goed	/POH_VR
goed om	OSGJ^L>
goede	VS]GHD=
goes	E4PiZLD
goes back	8>5dHaN
goes from	83M9V<i
goes in	X?HQ=RR
goes into	=]NVVJ=
goes on	1?kJc6B
goes out	P8=Hi>B
goes to	o9=TD&H
goes up	9?AfIUI
goff	FUARM9Y
goff ⏎	P?P=SH_
going	AWYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKQ_>
golf	QQK9a<H
golf club	U8HC]CP
gone	5]WKWTE
gone .	ABBMZ:a
good	.x@HAUA
good .	5eCDN:P
good for	2vE9<QB
good news	D;JkFOI
good on	dHW@AI4
good remain	aINMBKD
good through	-iC5Hg4
good till	8NAIAaT
good time	<UJ=^>M
good until	?iO8)IH
good ⏎	W@HU?JY
got	5RMR]7T
got a	@GT.KT^
got it	S:G5n@/
got the	B@Z>WCY
got your	UTHGO:P
gott	5EW<aF]
gouden	B_DURH8
govern	SaIFTM7
government of	:YHEYHM
gp	IRO;;Da
gr	Ia@aZ7+
gr .	F>@aY>5
graag	t?V,,6N
graag overmaken	eKMJ?LI
graag uiterlijk	nJI<4LC
graag voor	lAGE:?;
grab	cQ:.@aF
grabstätte	MO7CZKP
grace	f<W7C=N
grace .	dABL?JH
grace period	NFaJPK9
gracia	bL@-[2E
gracia !	c<V:J@@
gracia .	GbFNXG5
gracia por	9HJ2h<]
graciela	bQVC9J<
grade	dKJXE6?
gradska	jMOB;OD
gradska plinara	jMOB;OD
graham	H[GS3BS
gran	9IXBAS[
grand	B6a1IeR
grande	.aJR<UU
granite	L^=D3>_
grant	4g5k"OF
grant .	GjE=?FE
grant for	9[La@BQ
grant of	a=RF=YX
grant on	OaMXDI>
grant ⏎	GaAI>CQ
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G@AGB
grati	"N^6/pR
grati .	GCNT;aB
grati ⏎	4C=OZaJ
gratuit	ERU;Q_8
gratuita	8)a2E[_
gratuite	>IE?GHe
gratuitement	KYYCHO>
gratuito	2T2V1E_
grave	[^=@<FJ
gravel	j=XD>?5
graz	C_F[^7%
graz ⏎	;X9_^:1
grazie	aFI9J-Z
grazie !	g<::C?R
grazie .	Q:M@VJS
grazie per	4OUS>?_
great	[XA:ZW%
greco	Y=GM7H_
green	WWOJKH?
green ⏎	9<Ib5QP
greenhouse	V?ERQFP
greet	L@SHGKY
greta	jS?@1P8
grey	.?HL];i
groen	JPYT=CQ
groene	?RX_NID
groep	Q:6:78a
groet ⏎	=HaJLYN
groeten	,WaPVBF
groeten van	=RSLKMU
groeten ⏎	8J]U[J<
groetj	Z?Q?M@T
groot	V]THFK=
gros	3@Gg9:a
gros pay	ALMh@G:
grote	HDI;4Y^
ground	cMD*+MX
ground rent	u5E:6B4
group	FV>)NV]
group is	CeOGFI9
group ⏎	gJ=96?U
groupe	FUAeEK1
grove	K@HBAOb
grow	Z>J7cV5
grower	<=Tf;>G
grown	[7CX99R
große	@QQUDDW
gruber	>Q_[VG8
grund	C>PQTA]
grund :	FEB?XD^
grundabgabenbescheid	aHHGJLA
grundprei	D^H?WA=
grundschule	IFB<L<e
grundschule am	O8:=7=j
grundsteuer	d?=ALD6
grundsteuer b	QEE?aJ=
grundsteuerbescheid	cEI@KE?
grundversicherung	D>TATH[
grupo	:TQFCTa
gruppo	4aYFSJ:
gruß	NgO9=<C
gruß ⏎	Bg/S=IO
gráinne	3X^a?F<
grüezi	?SY?]F5
grüezi frau	?:gDUH@
grüezi herr	Ka@H[L>
grün	[YCFRJ:
grün weiß	SZ=KSLA
grüsse	?VTYYG+
grüsse ⏎	CXROaI.
grüße	@VTHRCO
grüßen	]KORJ@A
grüßen ⏎	OLT<ZHJ
grüßt	b?T@@MC
gsm	dJIMANK
gst	d4P8LYB
gst %	cVOJ@N?
gst ¤	EJM?aU>
gst ⏎	c:?FFWE
guadalupe	8BZMZIY
guadual	TFJXQK?
guarante	6LN4gOO
guarante until	>QZFK?T
guarantee	'^?4[2a
guarantor	JPMUaM?
guard	gDDH9U?
guardamo	?a<I]N<
guarde	LbBU<J7
guest	9ETFaQS
guest pass	=L]Eh=1
guichet	[eF@8A9
guida	UXAAYH8
guild	hHC+G?G
guild of	e@I5=DS
guildhall	;<KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	OCFh.C8
gut	SXM8V;@
gute	XJTR@8R
gute fahrt	ZXVK;K:
gute neue	eQEECH?
guten	JJLTY@K
guten tag	JKJUY@L
gutgeschrieben	>URa9AN
gutgeschrieben .	@WUZ?FP
guthaben	159aL.h
guthaben von	6GGiAKD
guthaben ¤	-1=QZ6h
gutschein	*U8TJUS
gutschrift	D@>g%;X
gutschrift ⏎	CFKb@MH
gutter	?5C5WhH
guy	jM@;L@7
gwen	1P4GS1i
gwen ⏎	;aFVWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	KR>WUFK
générale	Q3QLL<Z
générale du	TA?TA@Y
gérance	VJGXRG7
gérard	LaAPQE=
gültig	5eH5KO>
gültig bis	5rK?JP"
gültig vom	F[RA<V3
gültig ⏎	7C:@]6a
gültigkeit	Ak>CC@@
gültigkeit .	DdAFEKF
h	KH@KC:s
h et	Z4^Q6EV
h h	A6:O4@j
h on	[GN>LKN
h salle	==[F@@_
h à	OJ?90Th
h ⏎	9A5L,*~
ha	N?4[HKa
ha de	RYWFHO@
ha devuelto	oD=I:NE
ha durata	HZXKCM@
ha già	TDXHUJ@
ha renovado	g<2ABC]
ha sido	E43PWaZ
haalt	@IADTBa
haar	<LcSTGA
hab	g=DR>D8
habe	_26MHAZ
habe ich	X7;@PGa
haben	OO@UQPJ
haben bis	[?CC:La
haben sie	Y:>bF=J
haben wir	RJ0GXPW
haber	4M=kBBU
habitant	>_DJFJP
habitation	CaY<8BP
habitual	<AZL=Da
habrá	>NF>JDe
había	:@HGhMD
hace	BU6S_PQ
hace falta	3N=YhAL
hacer	J)OgS>H
hacer nada	K0a_N?D
hacerlo	X:^FHKK
had	bRT3FTF
had a	TTF4IVK
had been	RTKRPF?
had enough	64nHXR6
had it	aNJ>=FS
had no	iVY=.?:
had to	AV?a>FM
had your	R8?VNZJ
had ¤	iDL6<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	fS:28XA
haftpflicht	Y>R^<E=
haga	8Bf6_?R
haggi	;DABGbS
hai	GPVXW4+
haie	aFYU8I@
hail	?GL]@EY
hairdresser	P<J9b>F
hal	CWE?BAZ
halb	2^SBXJ9
halb jahr	4^QBXJ:
halbjahr	MLQ@D@a
hale	Z7O;SHW
hale ⏎	]:C;THU
halen	33b:a]C
half	k*L<Ei;
half is	^CK;UR=
half jaar	>@cHEXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?T]7@R
half price	3I<:Ew%
half term	SKT9UWD
half year	f7R>8>a
half yearly	aEHVDD5
half ¤	VGH8]<7
halifax	GZYY9EI
hall	IV9HFBd
hall .	ZHUZ==G
hall on	=;Y?aDW
hall ⏎	Ya0/'@R
halle	E_]:>7A
hallo	hU3PJ4>
hallo herr	Tg=HFI8
hallo zusammen	n<9>969
halt	LQUH?@W
halten	B7BRBdF
halten wir	EGBGHaB
halv	gGV6<BG
halv :	^=I<>IS
halve	9CN@=aG
ham	J>QWCHW
hamburg	I?@Aa>V
hamburg ⏎	HGH@a@L
hammer	TDCQX03
hand	^GBTR1K
hand .	]^?A>BD
hand back	3MUIfGP
hand by	^QaEFL:
hand in	QMJX=FP
hand it	=C?gU;K
hand out	Z8AK8A_
hand over	eR>C8>F
hand the	[YV>>DC
hand to	lGJD8JD
handl	TPG4]79
handsender	9a^GAM;
handset	a8Q@VBS
handteken	PSQBYI=
hang	BQKPN6^
hann	H;^7XBW
hannah	8U=U6Ee
hanno	25TLNCf
happen	YIY@W7D
happen next	8MaUXI:
happy	NaZPR-=
happy new	JCZ?ROU
har	7X91c4=
harbor	M@KFRH[
harbour council	eXKF9K?
harbour office	F9_2_:I
harbour saving	9SC8@Rf
harcourt	R[FIVG9
hard	k:d2G9>
hard feeling	:<mGUE9
hardship	]FLHVK=
hardware	GRI9aY1
hargreave	YUFWLH7
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	[7S;<Bg
harrogate	A=IaZW9
harrow	B:YB9Hf
hart	@QGM4>e
hart ⏎	JVJL9D[
hartelijk	c=WIBF>
hartelijk dank	cBJJCF?
hartelijke	:[VIAHG
hartelijke groet	=aTLDJL
hartley	VWJ?YE>
hartwell	aSNKENF
hartwell card	bPNKEOH
has	KR7GdIP
has a	M"]P9El
has already	L2=SEEh
has arriv	]5A_?AJ
has been	DE0IkIQ
has chang	2V67T<h
has come	MB;CYP^
has expir	SS>K=XC
has gone	K[A3a>5
has no	aEVF@HO
has not	aKZE2FN
has now	M>H_WC?
has paid	SJD>aD>
has pass	T]IYCI8
has reach	6ETC]]L
has to	kWP8"Q:
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	KOT[LG9
hast	@2[AWA[
hast du	C:ZE]BN
hasta	URV;2UR
hasta :	WSSA7=Q
hasta el	U:]D5SY
hasta entonc	;_>IQLZ
hasta las	:oFA8A5
hasta ⏎	Nj?6K.E
hat	[6EOV4W
hat .	JQY87C]
hat die	_C[Q;J9
hat es	R5OH^MV
hat keine	cHCL;NX
hat sich	?;B8lCQ
hatch	j5F?ODA
hatchback	Va<KQL+
hate	To<>1H/
hate to	UgCF;G<
hauptforderung	aMJMHOK
hauptuntersuchung	;m=<CA5
hauptversammlung	GDIZUI@
hauptzollamt	T8B:XHa
haus	RDF,CIf
hause	;>ACDYc
hausmeister	<NYEFFV
hausrat	D1R@lE<
hausratversicherung	Hf6>ZBE
hausratversicherung ⏎	Lg6HEFM
hausverwaltung	XCRUP;:
haut	L[]R09C
have .	PO=a<GO
have a	C<a0AkV
have agre	5[Ma@HM
have already	X@ICFIc
have an	>S[MG]G
have been	<U7KgYF
have cancell	E@^HWK<
have days	XGPB?K[
have gone	EiCIDF9
have had	HVP;UAS
have heard	dKGKDLH
have it	[YVV%6D
have look	RPLPYK6
have moved	X[GRED<
have no	^k1@@A@
have not	l>FAGBJ
have noth	DYKT[L>
have paid	V?C^,CO
have receiv	Z5F^]B1
have the	YV6X>;M
have this	uWC6-E3
have told	MH8Di<2
have two	@LKFFaD
have until	J;b)aZ:
have you	SPF;[W0
have your	d)PHT@W
have ¤	a5:R5:Y
haven	i]-M4H6
haven ⏎	eVB<?@>
haven't	Y]R94HL
haven't paid	UDLEZK?
having	KYFOR9L
hay	RaRJL;=
hay que	aUXD1F/
haya	PA]?VFH
hb	OL4aA:Y
hb ⏎	RW<NFER
hc	aaBV6J<
he	G9EXVJZ
he has	?:@_>Ha
he is	J;UB@Y]
he'll	&OMRS>]
he's	EaEPU0O
head	eTM@GP0
head .	a<>A<YB
head of	Q>XLKZK
head up	.jW?M43
health	<P6OH0h
health form	K=DA>Ec
health fund	V?GXLDP
health insurance	@aMG[M>
health medical	==W<SH^
health plan	bF?@7J]
health ⏎	YQA:;G[
hear	<PWIOWO
hear about	;?IJ[J[
hear from	CHj8/GT
hear noth	]RHX5:F
heard	RbHR0QC
heard from	ObRX6D6
heard noth	dKGKDLH
heat	<UMVDXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o-O=R?.
heb ik	m<@?JA4
hebben	M:EKdDP
hebben de	A@GBaIZ
hebben je	LDBe=G>
hebben uw	9LD8aAW
hebt	aICFN8S
hecho	_HF:1a8
hecho :	fFKFDLE
hecke	R;@;=?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	CP8M_<]
heeft de	NaF?UH8
heeft dit	<FXaRLE
heeft een	6ESJcMU
heeft ons	CHHFdNG
heel	N2cWGOK
heer en	SaELCM>
heer hoekstra	YGULSM=
heer s	SPTB9LZ
heer ⏎	@FWHBLa
heft	:Pg@@;E
height	UZMFOU>
heike	?XCW[E?
heil	;VJWCEX
heizkostenverteiler	B>LHJHb
heizkörper	D<CV@Fb
heizöl	_EI8LG7
held	PBOP#][
held at	McMPLI9
held for	PY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e5K?E[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	[0N@WE@
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	?S@QTaL
help .	Ra@E9BR
help ⏎	9YARbE3
hem	3RaRT=T
hemi	;aY@NQ;
hemo	A^2Qa:B
hemo recibido	P^BJTH:
hen	JEJLTa@
hendrick	<AD_:C_
henk	Z;GESHT
henrike	RGCA:[P
her	]VIS85M
here	gE>MHc/
here !	RCIB@UZ
here .	eM=FHY2
here by	r=@9=ED
here is	LVDT[G5
here's	F"QMae>
here's how	I<H^VH;
here's what	;>WD^KT
hereby	TB@@6Gj
hereby certify	JAONLNa
herinner	dM?>RJ:
herinner ⏎	dZGK5ME
hermano	Y_?@5CO
hernán	CIY[UK;
herr	^k9T;6?
herr obermoser	VSKBXF<
herr pohl	XFDF]M9
herr yıldız	YGJ>TKQ
herrn ⏎	ETCJaMO
hervé	ZWV;?H>
herzlich	ASKEGIa
herzlich ⏎	UaMKHM7
herzliche	?YPAZIA
herzliche grüße	@ZJAaIC
het	_HKFO;P
het .	CMHDbL;
het ?	=VSDEYA
het abonnement	YHAJ@H_
het bedrag	a6<YSA%
het bestuur	V?bKEL8
het binnen	B>?PTE]
het contract	a+P>MGU
het door	D?^YGMI
het dossier	BBGDgK7
het eerst	?HcYBME
het eerste	Z/PU=ER
het einde	B]RKTK7
het formulier	RP<W8@a
het geld	;<Y_RJU
het in	R8ZI5I[
het is	RT=EUJS
het jaar	^@I?QKM
het kantoor	^VJH>IB
het laatste	?SWH>LP
het niet	^WL<-CR
het nieuwe	F@kJ7KL
het ons	6LcS=HG
het op	OT0@KGa
het oude	F=NJBY]
het seizoen	N@JMXOT
het terug	KO6M]BQ
het uiterlijk	JGfJDL>
het verzoek	U=GFYDI
het weten	ETSY>I:
heuer	U6c[?I/
heur	^/Na1=X
heur .	_AVF<GO
heure	O@R?:@f
heute	O?UaI@>
hexham	A=MGAGj
hey	ZYU;HG9
hh ⏎	FDaJaO<
hi	TS0T].L
hi !	YdD<M;8
hi all	iLM?:<F
hi anneli	[g>1>4I
hi its	V:QCPCT
hi mr	T?=FcEP
hi mrs	EOI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	TEC4]YE
hierbij	YRE90A]
hierbij de	[<P?,F_
hiermit	W[C5FHQ
hiermit eine	bJGLIOM
hieronder	_?K?;^L
hiervoor	M@EHUF]
high	M=>DJU_
high school	H6KZOGW
high street	5AEIKRf
higher	c9XG@KP
hij	/@XVR?b
hija	Ec@a>H.
hijo	_NHH=LU
hill	G7<,PXf
hillside	eDG<I@5
him	R7FP[ME
him .	A@TFaKS
hin	_>;HCM_
hinfällig	7GH:oK?
hinfällig .	?HI:iK@
hinten	]CFVOH@
hinter	>fPH?H<
hinter die	BcEJEIC
hinterleitner	Y;VQAHQ
hinwei	PXSIPK>
hire	x_N2"G:
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXR@YA.
hire ¤	g4E?;U@
hire ⏎	L_QBSE8
his	SAM5d=M
history	PDM9UFZ
hiver	bOBEHIM
hiya	KaANUH1
hm	JLBF'Xd
hm revenue	PEI>2][
hm ⏎	NaFC=LO
hnos	NVAHa=9
hnos .	NVAHa=9
ho	S_9OW37
hoa	^<IDUGN
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSE:OaH
hochachtungsvoll	]@TRKL?
hochachtungsvoll ⏎	a@TSML?
hoe	QMRLE[=
hoef	;QN>Xa>
hoeft	";A[f=f
hoeft niet	'9=[b<_
hoeft u	74MPQJa
hoekstra	Mb7VMH7
hoekstra ⏎	KYAVPO9
hof	MRU6KWE
hof ⏎	A7RBD]Q
hofer	UB@@RGT
hofstätter	aEJB:XD
hogar	RZRP3>V
hogar ⏎	WWJV5BL
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	J7T1aDX
hoja	JLK@N<c
hola	R_IHGG=
hold	ML>S4_P
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	RW9S9SI
hold on	?aBL_JC
hold the	h>XM6:9
hold until	7UAB?WR
hold your	kAEE16F
holder	=d9X1VH
holder :	Cc8XO5>
holder of	IJGM6cJ
holder ⏎	;;Jd??W
holen	Kd3ZRJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	IaOVJ<G
hollin	5DX1M:n
hollow	gHBGI=E
holloway	=gFa@K0
holm	T4@=O>_
holm ⏎	SEEG8E]
holt	:XEAWZL
holy	@KKXGGa
home	TBA@YRU
home .	I6KZQJX
home and	_PTG@I8
home in	?LDV]AM
home insurance	IR_@U?@
home loan	WdIV3;0
home on	hDG64?W
home ⏎	aN9&U4W
homeowner	SU=CXa0
homeowner association	^FFOXD/
hon	cWJ:L7;
hon .	cWJ:L7;
honda	JLFA5Hc
hondenbelast	XFG?OGD
honorair	^HGSLT4
honorar	MBFV5F]
honorario	_VNK<MA
honorarium	MAI[SI<
honour	X^GB;A;
hoofdsom	bKKFJLA
hoor	SUZE<E3
hoor ik	:^QICK@
hoort	?PXNIMV
hope	?XXXO4N
hope the	KZVISI>
hope to	>JG^<Fa
hope you	G:]Z<JX
hora	>V?BSO[
hora :	A;DG=Kg
hora de	S:I[CMU
hora del	?]CGTHG
hora ⏎	5hCCDIE
horario	:QY=UBX
horen	9UcKFK;
horizon	FVQF;=]
hors	[WOAHF>
horst	V3:TCUY
hospice	V?JGU:U
hospital	K4=0b.l
hospital ⏎	a,F*J>d
hospitalier	P>EFaKQ
host	iXT?3<8
hostel	^6>TU?6
hot	Ga<K.QS
hotel	<?+eKSW
hotel ⏎	OLB[@PQ
houden	4TY7^NI
houden .	CQaLAL9
houdt	>k7<7@[
houdt u	MaIHCMC
hour	<SEa@LV
hour .	5IIF?]h
hour at	X=HWWC;
hour before	9>G?]Db
hour mon	JbOHALA
hour of	NaSU?U4
hour ¤	kGIH/BM
hour ⏎	aUEOM=K
hous	TC;VWQF
hous association	H@QaCNT
hous benefit	hAFJ6F>
house	VLIQ5^J
house .	XU;,:YR
house is	=EM<aBZ
house rule	cNQG@D>
household	W*3Z0Hd
householder	?6DEFaZ
householder ⏎	GAHKJbG
housekeep	C=iNMK<
how	>IJPY>]
how many	/<>DIDp
how we	H7>CBBk
how you	7?HZ^FX
how your	=@YZZG>
hoy	K@aJPMT
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^EbAWC
hr .	T3P;W[5
hr ⏎	=RIU8[M
hrs	FJN^C;U
hrs ¤	^MNMJK?
hrs ⏎	OABcAAH
hs	:QYWQHQ
hst	g9_G;O8
hst ¤	gAWJ>DE
ht	S6TC=QZ
ht ⏎	a8KCEPR
hu	[]=>:GE
hub	VDX?Y@E
huber	^YVU:E0
huerta	><aAD^:
huerto	7aU>@>>
hugh	7UVBEFZ
hugo	IICR?Ac
huguette	KXM9JH[
hui	O>E;U[N
hui min	M>E<VaO
huidige	GXWC=KL
huis	WAW?2Ea
huisartsenpraktijk	:5D?]Cf
huisvuil	R=DAAD_
hull	D_CFQQ;
hulp	@dBCSCE
human	=]H?<FZ
human resourc	A^B@@IY
hun	XWPX@H7
hund	?ADBMIc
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
hydro ⏎	OMO=[MH
hygienist	@8IEdHV
hygienist visit	B>KF^JZ
hábil .	JPZLWN>
hängt	W>;HFCa
höchsten	YWTHRG9
höhe	J4Ld6Y8
höhe von	K=Bb;[2
hören	:_aA=G/
hören wir	9^ZECJ2
i	QRIRYE:
i .	=_OKOQI
i am	8T<Y7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	iDIF8DE
i do	dPV<:R0
i don't	cFWIBG;
i e	jOM:AR5
i euro	O.1Vj8+
i giorni	CVWFTI?
i go	hJMDAEH
i have	OAL65]Z
i know	d;AE>HM
i lavori	CWN=QFT
i must	LaHX>H:
i need	_JFA]:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8SMFbG=
i will	MEFW4@^
i ¤	KGI]LE@
i'd	nMIF-2B
i'd be	hBK@CEE
i'll	O"KpMCD
i'm	_>SaO%:
i'm afraid	?]a]7H3
i'm sorry	VROL@KP
i've	^BWGW"I
i've been	JaVHJJ7
i've got	KW_FSF7
iban	X4EPL=U
iban de	>HLGNK_
iban it	iELC@K;
ibarlucea	HOXHJ=W
ibarlucea otal	Y_BQ;H>
ibarlucea ⏎	R=a<>G[
ice	X:A]J;J
ich	d:LNACQ
ich den	@fA>8JR
ich die	]4M;aE9
ich hab	i@>@EG>
ich habe	[CCP?GP
ici	JA8GREa
id	"KMRP>n
id .	VLTHJ:T
id :	<2IR1Go
id and	WIaXGK=
id card	MPFE>FZ
id ⏎	5dDW1CX
idea	6MaX=ES
ideal	7CAMg8T
ideal op	9FMEgLH
identification	8LODCCd
identiteitskaart	<ME[<DT
identity	bPE/.;V
identity card	fJH31>Q
idraulica	a@JFCHI
idrico	JGCZ;GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	O>=JVC^
iemand	WSLX>BA
iets	BIUPaT;
if	aZK=7WP
if a	A5cUVLQ
if any	AHANa@S
if i	QT9E?[O
if it	ULK^J2I
if it's	[aSC:A8
if no	=A^WELY
if not	O5CZ(g*
if noth	aNRX9@2
if paid	pBG>-U?
if payment	gDMMFOD
if that	NFWOL<T
if that's	Z4VBAG^
if the	ZSY=T0B
if they	8R_?>GZ
if this	w98#*SA
if we	bPHBDMI
if you	G][E"aP
if you'd	KTUA)@a
if you're	aLJ6V(M
if you've	AHP9bXE
if your	F5GGVT^
if ¤	aB@EWI:
ignatiu	J<F]>@Y
ignore	7.9G{X(
ignore if	kGNG9MI
ignore the	%@I9|J1
ignore this	dEGK?MT
igual	K1n?N?G
ihn	]SA8G<W
ihn bis	g[>A4G>
ihnen	MFKiJJ<
ihnen .	eNS;=;;
ihnen ab	CYO=:JZ
ihnen bis	M8Bn1?6
ihnen das	O8UX;Z9
ihnen den	OYK[9I:
ihnen ein	A@ZaPLC
ihnen eine	cP;MCJD
ihnen hiermit	dIFLEOM
ihnen hören	>VYIELF
ihnen wird	^OCA6JN
ihnen zu	AGG>eGU
ihnen ¤	+EGs?EA
ihr	:bKNHMI
ihr abo	TZUFAI*
ihr abonnement	AWRHYJ2
ihr anteil	HB?LbB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q;aG>LX
ihr beitrag	a?_@:LE
ihr festgeld	>eP>=D?
ihr kind	9NL^9JQ
ihr konto	J1>gJY6
ihr neuer	SA>9cH@
ihr paket	?8PY9f5
ihr platz	C8cA?KP
ihr schutz	AaNCUE5
ihr tarif	C;@HGBf
ihr termin	/4<?>Er
ihr vertrag	X?;CQGh
ihre	?NHRWBX
ihre anfrage	I?aCBa7
ihre bestellung	A=>MSEe
ihre daten	JA:?aa=
ihre hecke	Y@CAE@V
ihre krankenkasse	DFI=fG:
ihre kündigung	<Oa8PAJ
ihre letzte	bDZJ7LQ
ihre mitgliedschaft	K>lJAK2
ihre rechnung	7KRBLIc
ihre rente	6DLm:GA
ihre stadtwerke	S@UG@MY
ihre versicherung	f7G7PA8
ihre vorauszahlungen	aFET9D<
ihre zahlung	_CB@VI9
ihre überweisung	aHL=OJ:
ihrem	?LIXdP0
ihrem kind	c<DAFDN
ihrem konto	?>MMm>+
ihren	IGBZ@ZU
ihren antrag	FDGY:Ia
ihren auftrag	[BJ=6?a
ihren gunsten	-EJp=GC
ihren vertrag	YZXC9I0
ihrer	1NQVfY2
ihrer kündigung	GR?@aL6
ii	UR=BW?Q
ii ⏎	HX>HXCE
iii	eSC;OC8
ik	aDM@F2Z
ik ben	R<RZ;EU
ik heb	aBWK?ME
ik niks	9]SIBK>
iker	B^CBYG@
il	WVBPD<Y
il %	[RLW?KA
il .	LaX[B/;
il :	iBI:0EV
il ;	DX^<PH:
il a	:ZJ^CC=
il aprile	3[O:E8c
il bollettino	p-T?9FH
il bollino	B<TKXLV
il bonifico	MJXZCG=
il canone	1^P<V?R
il certificato	aM:KVK?
il cliente	V7_B>HV
il comune	WP@JVKD
il con	WN@<WKQ
il conto	b<[H@HB
il contratto	JHU>UBS
il corso	49V^RCP
il credito	eFKHDKC
il dicembre	aB==WIP
il doit	<SQNHXX
il e	APa=>E[
il est	C=N[6Aa
il faut	6^YADIJ
il febbraio	DSL:OTW
il gennaio	]UOb"?I
il giorno	=8IS5>h
il girasole	P<<Q[=F
il giugno	BKaWTJ;
il maggio	^UNE:D<
il mancato	a>[J?NI
il manque	k<6L6EE
il martedì	a@CMQMF
il marzo	+VJCOR_
il me	gAOK>LB
il modulo	I9FS::a
il n'y	?iBF>J9
il ne	Ag??4XN
il nostro	>IFEaK_
il nous	b8L6CCV
il novembre	DLL?XHY
il numero	VYN;0UN
il nuovo	FH[G@LX
il pagamento	eAFGMG:
il posto	fKVB4F2
il premio	^PH7.EV
il presente	T=aFVMC
il presidente	UUOAYJ;
il prezzo	8OPOKc<
il primo	?9EA>cY
il prossimo	VQNHVJ:
il repart	B9d[BG7
il reste	aTEX/C4
il rinnovo	FPT80QW
il saldo	mCIL5H:
il sera	4=TI7aZ
il suffit	aTMIDM?
il suo	L^NYHK'
il tecnico	@?IFFS]
il tuo	MVU3I;S
il verbale	J;JDaGJ
il versamento	oDD@4LB
il vous	9VJ[ZGE
il è	E;E@dJN
il ⏎	JW?Cb-E
ilaria	YMYH9S@
illustration	6LOZ?Id
ils	T>RY6@T
ilse	LGHaC:S
im	JUTNHU>
im auftrag	>ZFA^K1
im büro	XYSG=EE
im dezember	XSF<a=3
im hof	>DUGJa;
im januar	8aAS<XD
im juni	I7QGUZM
im monat	.^RJG.X
im neuen	ADaaBJ=
im november	aVPD@E7
im onlinebank	<EMB?Gg
im vereinsheim	]76]N80
im vorau	]BaC=F?
imag	I@HF@Kg
immatriculation	EaJHDJ@
immer	NEKVV:L
immer zum	fJEG?KH
immigration	Q9D;+?o
immobiliare	YSRC7JR
immobilière	^SPK?NE
immondic	aHKEFKF
immunisation	D;KJHFd
imogen	<OEd@>R
impaga	XAHB:JX
impago	XCPKUN@
impayé	pFM?*HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	QDBB:Ba
import	WYL8O:=
important	^UD>6XJ
important information	d=QOJPD
importe	a@6VR;;
importe :	^RBHHB3
importe ante	fLIG?NI
importe de	aABTGNF
importe ¤	IL@Ch?(
importe ⏎	m8;7KC5
importo	ZEKUQE/
importo :	R9S>aKA
importo chf	]EGETL=
importo ¤	RTT)QOJ
importo ⏎	a=CV7W@
impos	aMOIALG
imposta	]@O;RHH
imposte	bCARCDD
imposte ¤	FJHJaJK
imprimerie	Y^C:@AN
impuesto	b6@OQ@H
impuesto de	^@CZBJC
impôt	V5?NI<Z
impôt sur	HMMD:Kd
imran	Q?Y@;Tb
in !	F9MaZ<<
in .	Z6T<[MK
in :	dR?4H4N
in ?	T>ESAc4
in a	gF?:Fa?
in advance	bYbD@A#
in agenzia	mG8E<HB
in all	cXH9>=M
in an	bSW5<a*
in and	]B[*Z>E
in anno	Z=_NBND
in any	QZS9Fa>
in april	:aYEVI?
in arrear	h5G5TFB
in at	ZNXL0@R
in automatico	=@^BaJB
in balance	9BMC@Ki
in banca	C?VL]JC
in bar	@EJBaaA
in before	Z<JAXOO
in busta	[>?V7FQ
in by	q7Q;HQ9
in casa	;/7Ta<b
in cash	DOEQbT0
in contanti	C:RLeG=
in conto	JH_=_E7
in corso	KCbEFQP
in credit	O2C_TC9
in data	=KKKaDR
in days	[LBIHW:
in de	6DZOPLW
in december	kR>@CG2
in den	[@]L*QJ
in der	FFaA?2b
in die	RbC:>GN
in dieci	??KDdLB
in dienst	7XJ_MFI
in difetto	gDLH?KB
in drei	[H5a2BM
in drie	b?EJIA>
in due	YCLV<IR
in einer	bKFMFOL
in england	>FMWINa
in februari	:ag?>G3
in february	?BaWSEM
in for	FUUE2LV
in force	HZR6O<N
in four	aCI@ZI7
in full	.J@QqCH
in giorni	K?THHaE
in good	UTGIV<J
in het	;YaM&>N
in höhe	I=Bb<[3
in ihrem	R7T?BHa
in it	Z[[<F>1
in january	aHS.0PV
in je	b5QV0F<
in june	EAE@MJc
in maart	HAgJHKC
in mancanza	OQ[H8MQ
in march	PKjPM=-
in mijn	KG^BTJ=
in mora	hLAKANK
in my	dHY968K
in negozio	Dd;XAR<
in nome	aLIJGNJ
in november	aQFO>EI
in october	ZL<KNGV
in oggetto	>IRU8M_
in ogni	K>GVQKa
in on	:<ABkRQ
in one	sH>6E;7
in ons	bDPL>ME
in op	>Q;:_E]
in open	?BL?aFQ
in or	]5SF@TV
in our	SKHT7QR
in payment	lMN>:DC
in plaat	U@W<AFa
in place	:aNAWVT
in raten	aCIGDVB
in re	OBK^9GB
in regola	?cAAUK?
in respect	ZZIG@LF
in ritardo	UNG[<NH
in sala	?=aG@Z:
in scadenza	CWbJDGD
in segreteria	iVBH3I@
in seguito	OAbLIOI
in service	?O[JBHW
in so	WMbF@I;
in solidarity	B7E5^Aa
in store	77QUK_M
in tabaccheria	fEFH;JC
in te	Y@[J@LQ
in teilen	GEEf7F=
in textform	XBNL[N<
in that	R9PD;R^
in the	LO:HLGa
in this	aaVJ;?C
in three	g4@GPL=
in time	P=<QY]K
in touch	=;Jd]H3
in tre	J;IfFH9
in tutto	hENB;H?
in twee	^95aJA4
in two	XTGQJM7
in una	PDaKAMC
in unica	F]IBTJ@
in uw	.6KXKcZ
in via	9AAY8W]
in vigore	92Z@TBb
in with	WXaUDR*
in writ	H3sBDEU
in your	"RH~"]F
in ¤	M4YG,U_
in één	^UCIPK<
in ⏎	S?RU78a
inachtnem	GOaNHNF
inachtnem van	GOaNHNF
inbegrepen	9^MCCDT
inboedel	N[I@<KR
inc	G0aXK[K
inc .	L7aZFHQ
incassato	-V;Ud87
incasseren	?>^D_JA
incassi	U=>?aJB
incasso	S=T2X9V
incasso van	aGFIJLF
incasso ⏎	A=]IaKC
incassobureau	gFCV3LB
incassokosten	TEBGaMB
inch	B9JHCaV
inchangé	5QUG=FZ
inchangé .	<VQLFKR
incl	a0LC[HR
incl .	P6NE]JS
includ	QVaTGY)
includ .	XYLSOV-
includ february	>Q_LEG>
includ january	Q^A>;=Q
includ ⏎	<[KFEa8
incluida	?QcLGLI
incluido	D6[F4_N
incluido .	UBUN?NW
inclusief	TWYLEM:
inclusive	Q[XAIC8
inclusive .	XTXE<HG
income	R,IKMHb
income tax	F7IEWGa
income ¤	@HL_XKB
income ⏎	@GM@GKd
increas	U7V>[GK
increase	1NZbGAK
indemnité	YSA^>A<
indemnité forfaitaire	bBMILJH
independent	^^CJME:
indeterminato	L?<FWJ_
index	<IKOVGa
india	@DHQRJ_
indicada	I@UXONR
indicando	uCNB3M7
indicando el	eEZCBN=
indicato	OEKb=JA
indien	aBTK?ND
indienen	KHHaHIA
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
inform that	XaOJKL8
inform you	=XGNDYT
informa	aA^ECM@
información	O8G=RC_
informamo	LM86^ET
informamo de	SX6=THJ
informamo que	E>BGcLN
informarle	BRaNGOE
information	.=E'_<s
information .	76E8Y@b
information about	b<UNJOJ
information ⏎	FFF?LEe
informativa	8NAF[Ga
informativo	9@WD]J[
informe	NXD<;EZ
informiamo	:PZJ;MZ
informiamo che	:PZJ;MZ
informon	FSaMJN=
informon que	GV^MJO@
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHBWK>
infraction	RFCHYI>
infringement	Q@K<fF6
infringement ⏎	M@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GgIE=G3
ingangsdatum	4hD=4>V
ingangsdatum ⏎	<hJE;F=
ingebrekestell	cFINEOI
ingebrekestell ⏎	dGDNEOJ
ingiuntivo	dJIMANG
inglé	aBCA=ZQ
ingresar	mFH5KA:
ingresaremo	4KHm;JI
ingreso	]A6e6O5
ingreso en	a?GZ)F7
ingresso	A<F86Aj
ingresso libero	9EID=Df
ingrid	2IUSaTU
inh	[YSPL?0
inh .	[YSPL?0
inhaber	>gQGB@8
inicial	L@RWAIY
inicio	ZZW<0;?
inicio :	;JXHEH[
inicio de	a_?GAH6
inicio ⏎	<_VHCG:
initial	XXUI?CG
iniziale	7IHDMIe
inizio	GQF>>YW
ink	EgOIIS5
inkl	SDV1[DH
inkl .	SDV1[DH
inkomstenbelast	N>Ff-A;
inkomstenbelast ⏎	aIKX9KD
inleveren	8b60+Ia
inner	QYC=ZA:
inner harbour	eXKF9K?
innerhalb	X:D>VE[
innerhalb eine	aCM>QH;
innert tagen	ZMJUMG3
innsbruck	>VT>T]5
innsbruck ⏎	>VT>T]5
inps	N>@]4ET
inps ⏎	<BGWCHZ
inquilina	fJRI8MG
ins	F3[K<^V
ins .	JDI[?HV
inschrijv	Ca_D<J=
inscription	RRI>RVJ
inside	?WU6R[K
insieme	OI:W[CP
inspect	(a0OS:O
inspect and	8Y?FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI]EB]
inspector	Cc<A=?V
instalación	D?DBaZE
install	4m9>.aG
installation	33NRa_R
installer	ZaPL7F9
installment	p2@&YA&
installment agreement	ZEL;UL@
installment of	p=L;9J7
installment ¤	f@D4TD;
instalment	i1F7e@)
instalment :	VHK>5Ga
instalment are	jGN:KK8
instalment due	TFMIZK>
instalment is	d>U@?LC
instalment may	aMNK=MJ
instalment of	RF;E]LC
instalment ¤	NHR]<BH
instalment ⏎	p?I@@DB
instead	8CLVDIh
instead of	1IOTBQc
institute	a7Fa>II
institution	H^D<TXL
instituto	AH@aLEP
instruct	m5=SR@0
instruction	8RXG^2J
instrument	FX_G<AP
insur	AiSN/S@
insur .	XHGKEa@
insur :	2aHU2FX
insurance	EpBI7OP
insurance .	ORCG>TY
insurance broker	E[>>VY6
insurance company	A]H@EMU
insurance is	ENaJFW=
insurance paid	XIMYKM2
insurance payment	EJM>Wa=
insurance plc	Gq0KFLC
insurance policy	8hDCNL=
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTF4>
insure	5NHMG^Z
insurer	>UTAi;<
insurer has	EHL@bMB
int	hRCF7DF
int .	jSCG8D=
intend	=TYa@GB
intend to	?WZbBI7
intende	ACbE=JZ
intende tacitamente	I?bNIOI
interac	6aG:lE?
interes	ULM9-aM
interes .	b9?DDe7
interessi	L7KOMC_
interessi ⏎	AEH>hJ:
interest	aE?b"@U
interest %	VVFRMJ:
interest .	[VVANR.
interest at	ZSQ?Z?0
interest free	eXCBAR5
interest from	Q?I];BH
interest is	X=WSBML
interest of	U8S_OH1
interest on	PTF[E?J
interest paid	68U13Bq
interest rate	aN[4HGC
interest runs	m@M>CF=
interest ¤	a;EU6DY
interest ⏎	BSU<9K^
interim	MGHa>D=
interim dividend	?IJbDIC
international	6Oa8[_L
internet	HgAJESC
internet ⏎	@BRJaTF
interno	aFHT8HD
intero	Z>YENG?
interruption	HPAGLGd
interval	>DMMUE^
intervention	eIACRCE
intervento	TEaICMD
interview	=SFBa=U
intestatario	PTJEXD>
into	2[aw,D1
into a	8WeD8P4
into your	(6L~"=2
introductory	A^?GFY<
intégral	:?PWbI>
intérêt	]KF%E4b
inutilmente	cMDNJOM
inv	X9CDb8-
inv ⏎	aEL5aD9
invece	UKZCKQ5
inventaire	G?NV?I]
inventario	P8NY>F[
invernale	D?O]LHP
investment	;QD:CUb
inviare	;TIAAWZ
inviata	@CeKYMF
inviato	@ZYTQJC
invierno	5SEA<Ba
invit	7<FV?Pf
invit to	D>JHKW]
invitation	K/*:]hN
invitiamo	pICL5NJ
invitiamo a	lJIL6NK
invito	cLJJENK
invoic	R3YQ?K[
invoice	f@C8YK?
invoice .	XOLG0Sa
invoice :	Q;HCb@>
invoice date	mCH6,_I
invoice dated	<KMaWNC
invoice due	>BK8jE4
invoice for	x=<5>-C
invoice has	4MOFbL_
invoice number	>HNF3Ej
invoice of	d-EaG7+
invoice ⏎	aSD3HAS
inès	ENOYU3G
inès ⏎	>PR_LIC
inés	8PQF^BC
io	a6/QWCR
ipc	K<aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?7CT?
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IXGE[F;
ironbark	8QQNN^B
irpef	/;Ba5CW
irpef ⏎	8?FU>FZ
irpf	C=FW0>]
irpf %	?EIC<Ag
irpf ⏎	PFK^=J=
is	YSDMK>[
is %	?QR^RMB
is .	a7OW:7a
is about	;eYZBC2
is added	dELRIE5
is all	[DP9[@<
is almost	Fg=>SFA
is an	@[MJIOU
is april	Z?HIXU:
is at	cJ9N5DJ
is attach	?XGScA1
is away	7HXAcGZ
is back	9R^A>XK
is being	"R/^PUT
is betaald	a;W7LH;
is bill	_LVL=L@
is book	T[I416[
is by	]GHU:BK
is cancell	U'J4j:Q
is chang	1O5:pC<
is charg	EClCTDK
is clear	g@JBMH>
is clos	/aOFa0L
is collect	aXKH>@:
is complete	09=S_<_
is cover	T[Q98GW
is dat	cBHW<J=
is dated	P[RZ@@A
is de	=QOD_HR
is december	j9DC??K
is due	PLHV7QW
is dus	;FCOfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	M5kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	HLWV[I:
is for	KCNJY@W
is free	=:D>4_e
is geen	B<JEcMT
is geldig	:dPKC[7
is gesloten	N=OHXMQ
is gett	HV@=>Q[
is going	PH;cS<1
is gone	=X?VWAR
is good	)uE9-V?
is grati	G@RZEIV
is guarante	O=KAd@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	Y]C=GEL
is in	KPEX=SL
is includ	S8Ya]C4
is january	73[VLP[
is left	Cj?@WD5
is lost	PhM:897
is march	_9GCV<L
is more	@XTMKMX
is nearly	+nXN1G(
is need	1EJVc<W
is niet	YTM[1EE
is no	AV6[L8V
is nog	aX@IBH@
is not	@WMSPOQ
is noth	"/O^XEd
is now	Z9?KU7T
is off	Vf9[=<G
is on	8(GI]f_
is only	Lq96/F)
is op	SO54Q>a
is open	U1PT>5a
is order	XGMS7FO
is over	ItL9BK"
is owed	3>FXMS_
is paid	WQ@T@;P
is payable	J5PYIJ^
is r	b=L7aD8
is ready	H.N/N;o
is receiv	r1U<@K5
is register	QaDL>FL
is renew	?/~KFF"
is requir	NSN5]@K
is right	1PA]:Ba
is runn	<VHXXDP
is set	<T=:FDc
is spent	VfG;EE6
is still	^B5N)Gd
is switch	Hh=M<FA
is taken	B2[;-Tg
is that	NV[JIU?
is the	7^]CYK=
is then	GId[TI7
is therefore	PPHa;DO
is to	dE?H87Z
is unpaid	n>GB6HS
is until	[VVDIJ:
is up	T^a.@H;
is uw	T:OKQI>
is valid	;ZbAMG;
is van	]NOH=LN
is verlengd	KB8AaIa
is verwerkt	C?AYRMY
is void	aIDWRF5
is voor	OaSBMI;
is wait	9>KZA^R
is what	aKG<TI;
is withdrawn	?CI=kBI
is your	0PZjVK+
is ¤	~95P23&
is ⏎	c?S=6EO
iscritti	9RQG[Y?
iscritto	ORZB2>U
iscrizione	Cc<G[G5
iscrizioni	=;TDREa
ish	WL?;<KW
isidro	=@F]>GY
isla	8BIZaFN
island	O@D:H^R
isle	;]B_PHK
isn't	bP@a"LI
isn't paid	qADA9I@
issu	N[IT?NH
issu .	C?U<bGU
issu :	LRRO5Ga
issu at	G8XKGMg
issu by	GPG^=GS
issu for	4^W@8c3
issu january	kAYCCI:
issu on	T^LW;E@
issu ⏎	JaFWG<N
issue	PZS<H@P
issue .	[>bG9FK
issue :	?aSDIJS
issue a	_ME:AG[
issue date	bKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	YOAET=P
ist .	f5KG)@]
ist ab	OUaBOC=
ist am	a>WFO7J
ist bei	S8EVdI5
ist bezahlt	EWX>THM
ist binnen	YWQJDM?
ist bis	_RK@,8V
ist da	KK8UYAR
ist damit	(?BNnET
ist dann	<aYLHN:
ist das	<5aD@Je
ist der	Z=aJB?O
ist die	_OS<LG7
ist eingegangen	fJNK@OG
ist es	eZ@E=Z7
ist für	I@@DcJV
ist ihr	OMW?XJ>
ist im	VYSQ:?C
ist mit	RP[=HEI
ist nicht	LP/G[>O
ist noch	R_@;7JS
ist nur	9b;G^F:
ist ohne	a>SCBJT
ist vom	;AZYDJY
istat	I>eOKOI
istituto	OH6T1=^
istituto comprensivo	YQA>7BX
it	fVGQE9H
it !	S<D;J;e
it .	LPGRQ4V
it :	aMWC5IE
it ;	^=UQAI<
it ?	OCfNCP5
it again	CaNKP>H
it all	^4OV;>Q
it and	LKfJP6J
it arriv	fIL>?LI
it as	FDOVaI7
it at	[RUW7W.
it back	6Y5aM7[
it before	Sa5BWS%
it but	XQDC?[=
it by	W;CV/(i
it came	1RIhO@>
it can	=^<R3_9
it can't	KZ?YDFJ
it come	aM4P5;V
it does	7g3c9GF
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Ki<KFI>
it finish	>HEG0Ei
it from	QVLMVY8
it goes	CNSaL(J
it has	OT?OW:O
it hasn't	OZ@Q=FO
it if	UCBU=D[
it in	SGQUQ+S
it into	BZIe=L9
it is	a]XC<>E
it isn't	JYMm2="
it last	[Q@DD[F
it look	aV<<WC1
it may	LW<BEJe
it must	NAG=TE[
it no	J9aPAIO
it now	<E?C6Ck
it off	TRV;Z@:
it on	IBLeW(B
it online	K]AGB>S
it or	PWD@AFV
it out	]>EVP6B
it over	B^OYS=-
it reach	fHCJFFD
it renew	>"<J4Fx
it right	TNOTUF5
it runs	Ga]K>I*
it should	GBEl8@;
it so	qKD8/CK
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gCHFJ
it this	K;HFWI]
it through	gHCA:6R
it to	_VH[@+B
it two	C>cM]M5
it until	Ha0W/OG
it up	_FaU"7R
it was	MVANR4P
it will	DCL>^SU
it with	[SL[6<I
it within	WIMYLE=
it without	M_N>ZD1
it won't	aR.FNAY
it x	kELA>J;
it yourself	hMMD4KU
it ⏎	CKL9gU4
it'll	4REaVOF
it'll be	8J7kNO<
it's	PfQJ5DE
it's been	9VHV:]J
it's due	UXSU?H8
it's gone	;NS?>R[
it's the	F^aE=>C
it's your	*T0]dQ:
it's ¤	ZXIGQL"
italia	FYCG8UX
italiana	@eFC<IA
italiana ⏎	BaIF>KG
item	F@BZS*Y
item :	RDLXSI8
itinerary	O@NLVIZ
its	=aN^9EJ
its door	H;FH@aW
its end	1oME?C5
its mot	HaFKFHB
its way	?KQlR2&
itself	]AN'V-Y
itself .	V=R>T9Y
iv	R:CS;@Z
iva	aAS4I^>
iva %	a38HCMT
iva compresa	c?L?GJ@
iva incluido	D@_M@NX
iva ¤	P4C5Nc2
iva ⏎	L]OCOE:
iván	VZ>RDX<
j'ai	O:IVW8J
ja	'T^Go7:
ja ⏎	3BX?iA=
jaar	<BwS7AN
jaar .	K&mPYJ2
jaar aan	U8fLHH;
jaar bij	MRSXFM@
jaar en	Tf7XBN;
jaar geleden	C]@Z=MW
jaar op	G>_JBJY
jaar verlengd	K:kLKL5
jaar ¤	E>USDGV
jaar ⏎	2^L8K9W
jaarcontract	B^JK@LB
jaarlijkse	ZMLK@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R99O:^
jahr	M@nFR9<
jahr .	ADdCMFN
jahr weiter	>3nLCL?
jahr wenn	R@IMON[
jahr ⏎	P>LSW@L
jahre	@URROJN
jahre .	=;X_BKU
jahre garantie	JZ@XRR7
jahre ⏎	Ta>DBIA
jahren	CHV?:YY
jahren .	L<HEBUb
jahresabo	2KjFOH<
jahresabrechnung	W=>TJAP
jahresbeitrag	^2A7e>.
jahresbeitrag von	NBEFaC@
jahresbeitrag ¤	UGI?YKC
jahresbetrag	TAAA]E:
jahresbetrag eur	VFHFXJ>
jahresgebühr	GBa?aJF
jahreshauptversammlung	RFUFWM@
jahreskarte	<o>C@C5
jahresrechnung	RD<SSGR
jahreswechsel	AYNMZO@
jammer	5Q3RlB3
jan	WC>F_:T
jan .	^AJRK?O
jan :	S1WHH5a
jan ?	q>DB9A9
jan am	PI<^::[
jan at	^7QI5MY
jan feb	a:B5B9_
jan is	RYD;X@B
jan jan	<C8[<@c
jan mar	_@GANG8
jan please	hJLI@L@
jan so	T5E2fAG
jan to	HO<DEZT
jan ¤	L9=QaH"
jan ⏎	FaDRc<:
jannik	K^G?UH6
januar	TJ>GNPV
januar .	aIBI[F;
januar :	T;X=IYP
januar an	XC<_DLM
januar auf	U;9b>9O
januar bis	EZH>1_J
januar damit	Y@CAE@V
januar in	9OQZPIR
januar ist	JKC=QH_
januar uhr	a@R=:=Y
januar und	Yd5Y;A5
januar zu	eGS;FIG
januar ¤	a[LJ8J5
januar ⏎	DS?HXMU
januari	OJ<LLJa
januari .	ZNXSK-B
januari :	G7O0P;f
januari aan	U@Ea;KH
januari af	EdC@CNK
januari bij	Z<QL=N[
januari dan	TOTF@IP
januari de	h=A?9IP
januari en	W^16DWP
januari februari	=@BFD>d
januari in	<ZK]=G@
januari is	b:BJ6FX
januari niet	_XHO:K=
januari om	;7ZA>@a
januari op	H1McGAQ
januari over	=@Ea@ZP
januari t	N>D;>aH
januari te	AYSB^D;
januari tot	NL<H'W_
januari tussen	;:R9aDT
januari uur	3CY7+_[
januari van	L<O:dI=
januari via	I:O]@JP
januari ¤	P+CITFW
januari ⏎	PN6LROP
january	N8GUSSZ
january !	D>NHFZT
january :	EFP8gMA
january ;	JCW@L7a
january ?	{D<J345
january am	81CYA8d
january and	6T=IKeX
january at	FEQ8ISb
january because	S@aENM<
january between	:Q]S8BW
january by	N@GNYQM
january february	B=HE=Wc
january fees	aJKBNL;
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	OGYBZ:J
january january	BAJA>Ai
january no	58PCY[W
january on	;TR@aXJ
january or	](]DIPB
january otherwise	]RIE;Y>
january please	e?B99@T
january pm	>MQ7WJ]
january r	]GHCVD9
january so	D*C/agF
january thank	LaQDKE9
january the	R"C>UMk
january then	U7FH6Wa
january to	7HUK._f
january until	6EHKECi
january we	jECP>FA
january we'll	;5=AeEX
january whether	B>YYAE]
january will	^=U>Z?7
january you	L5b0W8Z
january your	m:PJ0BJ
january ¤	b,@GWI:
january ⏎	UH?BKJa
january's	SPI^:W;
janv	XW@DH?S
janv .	XW@DH?S
janvier	RAF@[LV
janvier .	NERG^4O
janvier :	C1MAYLa
janvier ?	jD>F?H?
janvier au	MEJ68eT
janvier en	YPJJUH?
janvier entre	<>bb@A>
janvier est	6BNUXKW
janvier et	XXR+TK=
janvier h	<a?B;<X
janvier il	R6X:5>b
janvier nous	L=Y<VHX
janvier par	WBJK@]=
janvier pour	P<PW:ZR
janvier sans	IS@WDJW
janvier sur	K?XUUH=
janvier votre	ZCUB;DC
janvier ¤	[=C;Y;2
janvier à	J<[7FOa
janvier ⏎	aF:'SIa
japan	]UMNGH@
jardin	NPMRGY2
jardin de	8FUZaK=
jardinier	Z@aGEL?
je abonnement	S5O<aD?
je bestell	M:<eIAE
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US_C?E7
je de	?O_I>DL
je gewoon	GQCEaLA
je hebt	[EOPS@>
je het	XROG?DS
je hoeft	1JLGlH1
je in	P=QWCXF
je krijgt	NI9aXH<
je kunt	O]K>WH9
je monat	NBT?JHa
je ne	m-P9L:I
je niet	KYQC?AO
je nieuwe	94MPhK?
je niks	@DYKaG@
je nog	USG];HB
je op	cQ?G>JV
je reken	@7LbaE9
je vous	o,BK@>O
je zit	W<FJGXX
je ¤	]MZ7JBC
jean	]K@R?7V
jeanne	bCA?9BR
jede	M?KKaW?
jedem	[a:I8KO
jeden	[^AD;UG
jeden dienstag	M_9IRLK
jeder	cE2@8aB
jederzeit	F1GDHYe
jederzeit mit	G>NHSK^
jeevan	U<KTWNF
jelle	OaOG@B@
jens	WZHEO>G
jens obermoser	KdI;7EM
jens ⏎	U@WKSKB
jess	_=RBIES
jeter	6DGJa]W
jetzt	aEO(DNT
jeudi	GPaL<ZH
jeudi février	UEBKYW;
jeudi janvier	4MWI=Df
jeun	8JEA6Ak
jeweil	C0i[X?1
jeweil ein	E;jLGN<
jeweil um	W:]FFGO
jeweil ¤	CMJDbJK
jij	O<]G;HV
jim	^JOC;BU
jn	?AJZ?J_
jo	5TSAN9c
joan	H5AEf3S
joanne	GLU[UI<
job	WH/]<LO
job :	QVCR48W
joe	V1Y>X5W
johan	QXJ[ZN6
join	+:HRFoS
join fee	I9<G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG:
joint	eX9G+>P
joint .	oZ=50B8
joke	MMP;GAa
jona	EVT3_5?
jona ⏎	L8V@_BE
jonna	NSZZ8A5
jonte	U1=7W?X
jori	HWI:OEU
josef	:AR=[Ca
joseph	;4JZTGa
josiane	_CQZCM>
josé	aFDF>Z?
josée	LWYH:L;
jour	X5Q@RZI
jour .	[MSC<NQ
jour aprè	a@NHULB
jour avant	?GgIUT1
jour de	W8KVMS@
jour là	]>OF:B]
jour ouvrabl	P;[KULE
jour pour	a0_B5?O
jour ⏎	^NP:3YH
journal	eX:;9EF
journey	O;@WW6M
journée	K<CA;Od
jouw	BQeG?F:
joven	9oE@=A2
jubilación	4YF_5?T
judge	]@KFDKV
judgment	IRJF_@N
judith	Y??S:HS
judo	]^@B<H:
judo club	a]@C@H;
juev	UHVNC9U
juev de	PL[:K:T
juf	QC?F=Fa
juillet	YUZG5>N
juillet .	VNa:@CO
juillet ⏎	MLYI<HY
juin	IQl7;9Q
juin .	8CiDVGJ
juin et	NMgLDL1
juin ⏎	]aKE5@:
jul	_E>@D7^
jul ¤	yGIC-E:
jule	OFY<PDU
juli .	9MU[IIQ
julie	eEHBBMR
julio	NHM>OD]
julio de	XOLG<IX
julián	PHOC>La
jullie	GTI@L?a
july	UNDQ03f
july .	[/U[C5U
july at	GXKY?LN
july to	]7GX=?L
july ¤	cCL=SG@
july ⏎	LV=A@<f
jun	RdBA14V
jun rs	a=J[=F7
june	DJ]>>Ff
june .	OIS7PQR
june ;	Q>CLODa
june and	F6vN1IH
june ¤	L9DVQW@
june ⏎	:cC5<Ak
juni	ZLY58RJ
juni .	77sP9Y=
juni und	FV]GRK=
juni ⏎	_XH7;HD
junio	DUaJE>M
junio de	9]Z:BAK
junior	jSK?@C?
junior ⏎	^Y@@=DI
juniper	PCH>ICc
juniper court	S?JC?N_
junta	j7=7U@G
junta del	R>FE[GQ
juridique	N=SH^MC
juror	3AK]?Cd
jury	0IB_48j
jury service	:9FU8Aj
jury summon	@BJJLFd
jusqu'au	;Db4>[d
jusqu'au .	OEXT;QJ
jusqu'au :	E]RKUE<
jusqu'au avril	MbR?9RA
jusqu'au décembre	LDS94b>
jusqu'au er	N8TJ]@5
jusqu'au février	;KaV@IS
jusqu'au inclu	aE]I>MB
jusqu'au janvier	ZOP.7ZR
jusqu'au juin	=Jj>8=[
jusqu'au mai	DUKK@J[
jusqu'au mars	CHb33LV
jusqu'au pour	ZHG5@D[
jusqu'au ⏎	OAI4SN]
jusqu'à	GH]=5d@
just	<[S<gT;
just a	FiNK>C:
just after	?<Q<lG:
just to	O]O@M=G
just ¤	<@FAFh?
justice	WLD>aGF
juzgado	]8;5TCR
juzgado de	T>A>ZIN
jährlich	:8cDCCP
jährlich .	CHfMGN7
jänner	^HOO=JM
jänner .	i?K57FR
jänner bis	H@D:@De
jänner uhr	9QYC?EW
jänner ⏎	VY2SBJK
jörg	UW@Z5AK
k	Wa1LC;Q
k .	N]:U?6R
k qz	TAM=?I^
k ⏎	V]B]3R>
k:after	XgR:DI@
k:after already	>bIKHGE
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	SR=5F9]
k:after cancel	aJFC;YP
k:after closed	8G7BB]a
k:after contract	U9cNIOE
k:after cut	Rg>IDE6
k:after dated	Z]U7&OE
k:after day	I[G=]@I
k:after debit	FBZDaID
k:after deliver	M9_YEKL
k:after dunning	gBFKEME
k:after ends	U_@BCSE
k:after from	;IZG<^L
k:after goeson	XRaC?B.
k:after if	QMK93T]
k:after itself	7AqFXJ;
k:after lateby	]8VI6XR
k:after leave	>l5JXL<
k:after money	i7ZIOA&
k:after month	OK]^);G
k:after must	>KaJTDV
k:after new	>a[Y/W0
k:after not	Ht@4H<?
k:after owed	g5V>QF+
k:after pay	P>PaF9N
k:after please	5U[DCGa
k:after price	AB[>JC_
k:after received	a?M9NKH
k:after refund	MTUH@EW
k:after renew	C>UI;Ga
k:after rent	;JQJEMa
k:after send	IDHSZ?R
k:after starts	aVLIAW8
k:after subscri	IL_HF@Q
k:after tell	_^C>2CM
k:after visit	;aT@W@8
k:after we	W[N2MS>
k:after year	CImC=V>
k:after you	@gYVH?4
k:already after	S7kG?I>
k:already amount	QFGGT7Q
k:already before	_VZ>4U8
k:already bill	U>BBXG[
k:already by	BEYQ)P[
k:already cancel	c5aA<H9
k:already closed	;7X@:^W
k:already contract	M^MIPK>
k:already dated	W<ME7Ja
k:already day	OUL6C<a
k:already debit	?PW>QJY
k:already dunning	R@P?WHQ
k:already ends	S^TF/GG
k:already from	YMKK9ON
k:already goeson	EBaLIJJ
k:already lateby	U7Y?TEN
k:already money	dK0M>;W
k:already month	1Vc[#M4
k:already must	H@KLGKc
k:already new	=NACZP[
k:already not	XI8IZOR
k:already owed	LDGH^Z<
k:already paid	jF2U@8B
k:already pay	G0DHUUY
k:already period	BF;IaNR
k:already permit	UL?LGHa
k:already please	fDGE:KM
k:already premium	JYN@<BU
k:already price	OJ=EOWX
k:already renew	@GYPPVP
k:already rent	@aUI@OC
k:already send	]PML,?U
k:already subscri	1QPFHWZ
k:already we	O4PWV:W
k:already week	C@^KCMZ
k:already year	6;tJ4XF
k:already you	5WLBXJa
k:amount	i:?KiDF
k:amount after	hPF><AJ
k:amount already	M:D;/?k
k:amount before	i1QR%S@
k:amount bill	K;PWDDa
k:amount by	~4=B95>
k:amount can	@OEFZZA
k:amount closed	?CXF_LF
k:amount dated	O2LSYHP
k:amount day	T8:WQ?Q
k:amount debit	:-M;r>M
k:amount deliver	DCA8c<R
k:amount dunning	PFS^8K@
k:amount ends	ZZ4>M5E
k:amount form	J>J9^FM
k:amount from	HJ:Jk74
k:amount goeson	8W<F;Fg
k:amount if	fXPF;?.
k:amount instalment	M[?UZB4
k:amount insurance	5^TQJAV
k:amount itself	@GJAdNK
k:amount lateby	k3;X<EE
k:amount money	a@@7dJT
k:amount month	;Y_A>CS
k:amount must	hKJ;PG:
k:amount new	A9R7dDQ
k:amount not	d)/WN]0
k:amount notice	EXE;WXI
k:amount owed	a<CYQ@7
k:amount paid	8GN?m:L
k:amount pay	hM<G>BS
k:amount period	C[ZK[N5
k:amount permit	7[DC]HJ
k:amount please	oFHHBF3
k:amount premium	:QB4WHe
k:amount price	XDFE@TV
k:amount received	=2C)z<+
k:amount refund	%<JwCE1
k:amount rent	#4L4gDh
k:amount send	h6K=SDN
k:amount starts	5CCQ5Ek
k:amount subscri	WSNB=JT
k:amount tell	J5FWUCS
k:amount thanks	PHNG^K;
k:amount valid	M3[C:aU
k:amount we	r1B-]Q"
k:amount within	X@Da:IL
k:amount year	[[8G;TE
k:amount you	<M3wVM,
k:apply	@VKJHJ]
k:apply after	RjGP:G0
k:apply amount	UHL;aI?
k:apply before	9S?<8aa
k:apply by	aRR8)RB
k:apply can	RXD@SEP
k:apply cancel	52cCZXB
k:apply dated	?KHRYIR
k:apply day	?ROZ>UP
k:apply from	S9H?SYX
k:apply guarantee	WOKJ:FX
k:apply money	a4E^:VH
k:apply new	MdU@4=B
k:apply not	CLGD4Xa
k:apply notice	^?HA;LV
k:apply owed	PNKG<WY
k:apply pay	H5@NOCa
k:apply period	VEXSHM@
k:apply permit	V;BCAKd
k:apply premium	N2FcC:U
k:apply price	?aGNILa
k:apply rent	aQ[G9KD
k:apply send	<9Y=Z^M
k:apply subscri	K_@@:CT
k:apply tell	AcFZ8=M
k:apply we	O@RKOLY
k:apply week	BTT[>EL
k:apply year	aW>;N@N
k:before	YKX?:WM
k:before after	Q75a6Pd
k:before already	S7aa>G8
k:before amount	WLSHUB3
k:before by	DQ@0=f[
k:before can	R;I63^Y
k:before cancel	?"R@b=]
k:before closed	C@C;8Vc
k:before contract	XG]>@F:
k:before cut	bFKK?SJ
k:before dated	@nNM8S0
k:before day	MlGENF<
k:before debit	TZa9-GS
k:before deliver	OIV?D]B
k:before discount	cMJDAPF
k:before dunning	R;QDPFZ
k:before ends	BOmFP:C
k:before form	c@QKCGI
k:before free	U7PC9WV
k:before from	DBJ?[WS
k:before goeson	CEgXNA3
k:before guarantee	KWXCWB=
k:before if	TUZPJF8
k:before instalment	UEQJ^?2
k:before insurance	R1cT7XR
k:before itself	LXH@?LZ
k:before lateby	@gYAI<+
k:before money	[;Q?-mD
k:before month	UcG5BY5
k:before must	Q]OIQF?
k:before not	MQLJXa+
k:before owed	-FRMlFW
k:before paid	T[6]<@;
k:before pay	F=CAVeN
k:before period	a?aJAL9
k:before price	C?fH9RQ
k:before received	M8X@UEV
k:before renew	2OoBSA(
k:before send	NOM99ZP
k:before starts	[9XCUP2
k:before subscri	L1^@9ZP
k:before tell	DQaG?_@
k:before thanks	A[CDW;V
k:before unless	MQb>>@=
k:before valid	>OOI^BL
k:before want	lOD>4C2
k:before we	a=UC@SJ
k:before within	E<PCSTY
k:before year	NJp>'K?
k:before you	K?c?_FG
k:bill	g8E@s=>
k:bill after	C@H<UE^
k:bill amount	NL@cQ9>
k:bill before	G9=>h@P
k:bill born	bDJBRJ8
k:bill by	a&VOZ:>
k:bill can	GDSBDIe
k:bill cancel	/<CIvC7
k:bill closed	[W=PDH<
k:bill cut	^HDF;GX
k:bill dated	cEA:DQY
k:bill day	g4bJDE,
k:bill debit	rDT?8LK
k:bill deliver	V;L]N86
k:bill discount	UGL>XF<
k:bill ends	G6B&rHG
k:bill form	U>NHYH?
k:bill from	[OT&^4,
k:bill goeson	KB@?dF1
k:bill if	aFOQSC/
k:bill instalment	]5FJGOO
k:bill insurance	DHIaNO3
k:bill lateby	[5B2V?O
k:bill money	lA<%d66
k:bill month	ONS;UJM
k:bill new	c?EALFU
k:bill owed	HG9%s<-
k:bill paid	@GPCiB0
k:bill pay	Q9B;g6G
k:bill period	aA9MP@R
k:bill permit	BaTGK@5
k:bill please	cGFR9HT
k:bill premium	I<LVYH?
k:bill price	C9K?aGU
k:bill received	D6QRQGT
k:bill refund	:BJhFH@
k:bill renew	KUcA7H9
k:bill rent	OMO9HG^
k:bill send	J=Qc7GW
k:bill subscri	]4HIEGY
k:bill tell	IDIUaG@
k:bill want	VaI>K?E
k:bill we	VHCHK=^
k:bill year	b5V9EFP
k:bill you	c6K=[AE
k:born	Ja<C"@k
k:born amount	IAKS^J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	@ZCR=EW
k:born ends	7nKA>F2
k:born money	hGM5D=P
k:born month	?;K]Ea=
k:born not	JCJ?CAd
k:born period	bIJDALK
k:born permit	UIJB>C]
k:born starts	PaHTBI=
k:born tell	I;KHKNd
k:born valid	EjSED91
k:born visit	Z^GT6AC
k:born we	:WG:>@c
k:born you	F:DS5Nn
k:by	SQTI8XU
k:by after	KQm=71N
k:by already	ESQN@RO
k:by amount	^SF(QDI
k:by apply	>I[6.O[
k:by before	G?^V&UR
k:by bill	a;M7TB6
k:by can	QXFM9=U
k:by cancel	70l@fG0
k:by closed	@RI5@U_
k:by contract	Y;o>[B*
k:by cut	V;E?/Pg
k:by debit	A2O>c;b
k:by deliver	47<<XpF
k:by discount	Y2I:M]I
k:by ends	dQO3CKE
k:by form	_O;L%LS
k:by free	LT?14eO
k:by from	MSBT#Z[
k:by goeson	K:gY.]4
k:by guarantee	<_D:a:L
k:by if	aD[@8?X
k:by instalment	sCI4/Y9
k:by insurance	cUR6P28
k:by itself	KIT3^@P
k:by lateby	TH?a7[M
k:by leave	THRC6RT
k:by money	jF79KLL
k:by month	d(^MK^3
k:by must	aV?I/8R
k:by new	NMVI.Ka
k:by not	YSWIGQ@
k:by notice	BF^GP<Q
k:by offer	DXF>@WU
k:by owed	>RG0qN:
k:by paid	TFDW^,8
k:by pay	h4?["aD
k:by period	VK_EIE5
k:by permit	:;aOfAB
k:by please	a2:CJMa
k:by premium	IaZG;P=
k:by price	2EEGCZm
k:by received	1=YY^XD
k:by refund	rWD4%SG
k:by renew	Jaa9N-"
k:by rent	]Ia>B@L
k:by send	a,M=Y2a
k:by starts	c>aH+FP
k:by subscri	OG]R@6V
k:by tell	LDZM=B]
k:by thanks	g*>%VO8
k:by unless	a7P92YM
k:by valid	LQhK@BH
k:by visit	aFTABSH
k:by want	V[Y97;3
k:by we	S;DLGZ[
k:by week	AN^@QFQ
k:by within	ISO^>F=
k:by year	KGd1MDU
k:can	VWK=>Ma
k:can after	CXG1MNY
k:can already	Z:QVLX=
k:can amount	ONMM4F]
k:can apply	RR:W3WJ
k:can before	aJI:[8M
k:can bill	IBO<@Lb
k:can cancel	E0d<G;b
k:can closed	2MhCW[5
k:can confirm	U>LVDLY
k:can contract	NNXK=JR
k:can cut	_RELOM?
k:can day	7*Va==b
k:can debit	jeJ@2B2
k:can dunning	PCOG?Ib
k:can ends	HTVF1EY
k:can form	TJC=^VA
k:can from	6RbZ/KM
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=B]
k:can if	_QU4.:S
k:can itself	IB^L7CX
k:can lateby	E=W>RFZ
k:can leave	=9i8RJQ
k:can money	S=K_POB
k:can must	?EI=<^X
k:can new	MaIDOQ@
k:can not	cc=?"=Z
k:can owed	6iN7^G7
k:can paid	]9^X>I@
k:can pay	{:6<@EC
k:can permit	]aAMAL?
k:can please	WWNTL=A
k:can premium	aGG64Ba
k:can price	hBJ:&aK
k:can received	9OJaF]G
k:can refund	>EaYDNT
k:can renew	>w*6C@V
k:can rent	:TgFDLB
k:can send	HUL,Y3V
k:can starts	IBK>@dJ
k:can subscri	=OWH[IL
k:can tell	<8VWH=c
k:can trial	CkFCEB?
k:can visit	.a_APAG
k:can want	KZ>JXLR
k:can we	[a7F@7X
k:can week	7fLF@:F
k:can within	W6QLPGX
k:can year	JEZVN=Q
k:can you	WN@0OQ^
k:cancel	9/|>n7H
k:cancel after	:7JKVIc
k:cancel already	FR=FFHb
k:cancel amount	0^?;jC4
k:cancel apply	>9fI]F8
k:cancel before	3Oo78-T
k:cancel bill	"?LX|E/
k:cancel by	#"~?D"P
k:cancel can	a>i7%7S
k:cancel confirm	;25?gDT
k:cancel dated	?>TCeLQ
k:cancel day	T&j>SW<
k:cancel ends	B+T4]aN
k:cancel free	V5K94/i
k:cancel from	[PCQa;(
k:cancel goeson	C'kD[C4
k:cancel if	Z^EEJJ8
k:cancel insurance	f=IX:J@
k:cancel lateby	K&z>>CB
k:cancel money	CLR;gT.
k:cancel month	E58EdLi
k:cancel must	<RhCQC%
k:cancel new	QYVCLJ1
k:cancel not	,c;Jd<_
k:cancel notice	WKM@@DT
k:cancel owed	MFQAaI;
k:cancel pay	6UKGjM?
k:cancel please	GQ3V]IM
k:cancel premium	GFbQTB2
k:cancel received	VXG=WC0
k:cancel refund	1@Ae[I;
k:cancel renew	1F~D5H'
k:cancel rent	VSU;MI4
k:cancel send	COQZVI2
k:cancel subscri	8CUEUGT
k:cancel tell	3E{EYE/
k:cancel unless	LBbMIG<
k:cancel we	ah>6R71
k:cancel within	H=WEa>E
k:cancel year	M;ba7E;
k:cancel you	^9OKh;9
k:closed	N<J27ch
k:closed after	PSEDN]@
k:closed already	R4>CaA[
k:closed amount	YQ@6;9^
k:closed before	=JIAaAT
k:closed by	B'a4D?n
k:closed can	V9EC2>f
k:closed day	_?^0GBK
k:closed ends	SG^NEM>
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	FCR90Ta
k:closed goeson	ZJKJJa>
k:closed instalment	UWO@BV7
k:closed insurance	?@]JRMX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8N
k:closed new	FWXYM=F
k:closed not	Y8MAV@P
k:closed pay	HGE?Sd:
k:closed please	P=_MHYC
k:closed renew	JZKH>WI
k:closed year	=U:=QTY
k:closed you	H[KGY?H
k:confirm	"A6IhDq
k:confirm by	1UH=4Vf
k:confirm dated	9JHU1Fe
k:confirm money	IHA%gOL
k:confirm received	6R=@aKR
k:confirm tell	G@VLINa
k:confirm you	"PGCiPP
k:contract	?kc;C;N
k:contract after	9[UJQH5
k:contract amount	K<CLUGY
k:contract bill	T>SAFN[
k:contract by	0QW>V9Q
k:contract can	P.RI@Ha
k:contract cancel	tC9PQC1
k:contract closed	GScLDIF
k:contract dated	3Sk:9FH
k:contract debit	f@PG?MF
k:contract dunning	EHoNKN4
k:contract ends	Fba5M@7
k:contract form	VHL@I>W
k:contract from	=aH>>CX
k:contract goeson	;Xe?@DC
k:contract if	X@Y=KDM
k:contract instalment	TIM@ZIA
k:contract insurance	=aaI7L>
k:contract itself	GR]ELH=
k:contract lateby	5]aAHDL
k:contract leave	Ma:KSB1
k:contract money	NdOD?0C
k:contract month	IMhKOK5
k:contract new	1aiF7I-
k:contract not	)d9?ZCb
k:contract pay	YF2aR5+
k:contract period	OcXL9J1
k:contract please	Ea6FaF2
k:contract price	cMaD;9.
k:contract renew	D<lH0AS
k:contract rent	6rG<4EA
k:contract send	W6@aHC7
k:contract starts	-h)A2Bt
k:contract subscri	;YPKDIS
k:contract tell	3KbGMHQ
k:contract valid	@FaHCIW
k:contract visit	c;NE>GR
k:contract we	PVWLYD'
k:contract within	^S<KXME
k:contract year	OVYH<LJ
k:contract you	GaG;_B>
k:cut	o4;8IQ_
k:cut after	>DUFTI^
k:cut already	=>KT>Ke
k:cut by	G/U6_:[
k:cut day	e=O:OAE
k:cut debit	UDHB_H=
k:cut ends	NACGCaF
k:cut from	hKRB*BS
k:cut if	_N?ETJJ
k:cut money	^>H<ZM)
k:cut month	:Gb^BMB
k:cut not	o?7BFGH
k:cut notice	gJMF:H?
k:cut owed	eFC[7K=
k:cut pay	a@FE<YN
k:cut tell	RUPE?KU
k:cut we	b6CLDQS
k:cut year	F<XZZB<
k:cut you	gE0==U]
k:dated after	PeIA7EH
k:dated already	JORH=Ka
k:dated amount	SNBJW@K
k:dated apply	>SD@;[[
k:dated before	;KF?C>g
k:dated bill	KRHUF?Z
k:dated born	:]EG:I]
k:dated by	ZP6.P5R
k:dated can	BIJ-OPb
k:dated cancel	C=TVQVR
k:dated closed	]@IF>FS
k:dated day	JSPL>KZ
k:dated debit	BGBLaFQ
k:dated deliver	VJF:5Df
k:dated dunning	XZKSAN<
k:dated ends	Tw@A+S4
k:dated form	KEU?Va@
k:dated from	?NPYMWI
k:dated goeson	cQTA<K@
k:dated if	TYD^,HI
k:dated instalment	VI?GEWV
k:dated lateby	jTV2<@A
k:dated leave	H>]G@L^
k:dated money	>CDHeQM
k:dated month	S6fTQF4
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<=aAI
k:dated notice	I2E6LFl
k:dated owed	z5@LE@,
k:dated paid	AAJaWJ4
k:dated pay	W3B[W:<
k:dated period	TMH?UJV
k:dated permit	F>ZGGIh
k:dated please	JUH27;d
k:dated premium	YZ=LB7A
k:dated price	<XWDPDP
k:dated received	Y5G4ZHS
k:dated refund	EJE=Q>d
k:dated renew	3faO?K(
k:dated rent	FL:=VI^
k:dated send	_;ELCBU
k:dated starts	NM[?KCP
k:dated subscri	bGIE8BZ
k:dated tell	@VOUVAJ
k:dated thanks	M:RB^KG
k:dated valid	<sCB:U1
k:dated visit	aQVRE>A
k:dated want	a]MA>F@
k:dated we	%;SYUBl
k:dated week	9ALZVAX
k:dated year	WNP7GEZ
k:dated you	EFFUiIB
k:day	QQQG?RW
k:day already	g,Z@8GQ
k:day amount	a?>U4TG
k:day apply	U9UEYEF
k:day before	BDrJLE<
k:day bill	UVH?PHM
k:day by	CHZaFFI
k:day can	8EMOX@b
k:day cancel	E;d@N:R
k:day contract	VIaLCLC
k:day cut	_DTLIE?
k:day dated	GaN@J@Q
k:day debit	PIS=-3d
k:day deliver	MaD8:DO
k:day dunning	]@HD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	[GLO;]A
k:day goeson	9IPFCSa
k:day guarantee	_RCC9^@
k:day if	GRU<CHa
k:day insurance	QY;?QDN
k:day lateby	FaA6E-a
k:day leave	^Y:@<DW
k:day money	ZIGVDW4
k:day month	NJ4Uc:H
k:day must	7_OGQET
k:day not	@UbE+]O
k:day notice	Q<JTGIc
k:day owed	[JN<7BR
k:day pay	x9N>D<8
k:day period	FCa]FO@
k:day permit	=[EFDDU
k:day please	VRPU6@N
k:day premium	d<^G=?8
k:day price	aFN?QT2
k:day received	NM5@_IN
k:day renew	LObI?D9
k:day rent	RWMHSK;
k:day send	U=PM>NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	^QO@IJ@
k:day unless	M9]LWZ>
k:day valid	CK@FEDa
k:day visit	=aKCVVE
k:day want	;bBHFJV
k:day we	@FQIXIX
k:day week	PbF@SCB
k:day within	IEaF@HS
k:day year	QQaM<GB
k:day you	A]UQP<J
k:debit	HZP9lCD
k:debit after	SUR?VF5
k:debit already	ORaV=DN
k:debit amount	J;>,XLa
k:debit apply	FV?>7YX
k:debit before	POJJBd4
k:debit bill	YB8:RDW
k:debit by	DN=]1_T
k:debit can	JRKH[9J
k:debit cancel	cBY1C7I
k:debit closed	G?DGcGD
k:debit contract	??IGcM>
k:debit cut	XYK>F[0
k:debit dated	c0E3QAb
k:debit day	;]Z<QTF
k:debit deliver	KEE_N?Q
k:debit ends	3lO0WH>
k:debit form	X]:FPG?
k:debit free	[Z9BN6F
k:debit from	UdG+]>:
k:debit goeson	>SAI3Ci
k:debit if	:DqKL6U
k:debit itself	R+P:eF=
k:debit lateby	SaIJQ@'
k:debit leave	P_ESR8)
k:debit money	WPg/T9:
k:debit month	TEaBIA=
k:debit must	=ZP:9_6
k:debit new	NEc6Q?Q
k:debit not	daL4HG>
k:debit notice	a;CCUBC
k:debit owed	O1=O_7N
k:debit paid	Ia8NaC1
k:debit pay	V=@AZQK
k:debit please	s<DN,?F
k:debit premium	JL@@^W?
k:debit price	RFVG@Ka
k:debit refund	YBQ>:Ka
k:debit renew	3GYE6B_
k:debit send	U(HDWEZ
k:debit subscri	J[^>?7O
k:debit tell	W4dMTIM
k:debit thanks	K4<XHFd
k:debit unless	?@R_@DU
k:debit valid	7~3>P%9
k:debit want	B<bKSFA
k:debit we	b>XMLL5
k:debit week	ZcB<8D=
k:debit year	ZTX8N<A
k:debit you	JGQ6r=C
k:deliver	H7>o6aN
k:deliver already	SHHc?;;
k:deliver amount	VFF8<5_
k:deliver before	M;;a?NU
k:deliver bill	6WGQW2]
k:deliver by	=J?]Wa>
k:deliver can	GP@1eBH
k:deliver dated	OQEJ+;d
k:deliver day	lZ<G3KB
k:deliver ends	JOK?Da?
k:deliver from	PGZC4]H
k:deliver guarantee	>MSVMFT
k:deliver money	m9R+LS"
k:deliver month	8Ta?:@T
k:deliver new	^ZI>>E=
k:deliver not	JOKXFY@
k:deliver owed	a;VO1YG
k:deliver paid	@LHaU:/
k:deliver pay	f9BDNN.
k:deliver please	F>FY6A]
k:deliver received	A>F]K?M
k:deliver tell	K@NaDKB
k:deliver we	H0YXDUO
k:deliver within	[E[I?LA
k:deliver year	9AYd;@G
k:deliver you	8K6l4MY
k:discount	<H<BVoO
k:discount already	VZ8@[;5
k:discount amount	7CJ=[?a
k:discount bill	H>PWULV
k:discount by	RKILWR3
k:discount day	LGVa<QR
k:discount debit	9QBBcW<
k:discount from	Cb>=Z;S
k:discount if	]?WCCWG
k:discount money	<F<ASiQ
k:discount not	ZM<G<XV
k:discount pay	mCH?/<>
k:discount starts	WCA<UAO
k:discount we	CASCfN;
k:discount week	9?XMTa;
k:discount you	(NUNQSa
k:dunning	g7EC^@C
k:dunning apply	>CIWFCd
k:dunning by	OPfRL?1
k:dunning can	iIO?7AH
k:dunning contract	C>GFVNb
k:dunning from	BILUDJa
k:dunning if	^C<GGLY
k:dunning insurance	gI@JMI<
k:dunning money	a2SEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLFL;K
k:dunning notice	H8B</ac
k:dunning owed	lHEV7M?
k:dunning pay	THHQVD/
k:dunning price	R@DCcI5
k:dunning tell	I=@KaCX
k:dunning we	QB2Mf=7
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	IVL>E>[
k:ends amount	VC1RZ@F
k:ends apply	Da?VHE<
k:ends before	DSNNR9N
k:ends bill	X6U@XA;
k:ends by	3ZZKK,V
k:ends can	VaH?;MC
k:ends cancel	BDLBgO>
k:ends closed	XQCI8UQ
k:ends contract	/Th@JB5
k:ends cut	Z;VMGNY
k:ends dated	@gF6VX;
k:ends day	NpKPF@"
k:ends debit	MKa5a77
k:ends deliver	_GD;CTT
k:ends form	?qEDGG5
k:ends free	<[RHBHT
k:ends from	ZKV.NLM
k:ends goeson	OOc;J:E
k:ends guarantee	?[@ZCGC
k:ends if	c5iCRQ#
k:ends instalment	NGG1VC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<?[E
k:ends lateby	aG[HH>F
k:ends leave	hO:=8K9
k:ends money	a^8N8D>
k:ends month	cX@R@67
k:ends must	=QR?C@a
k:ends new	a%hCG9Y
k:ends not	;mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WB<W
k:ends paid	<2=Dq=6
k:ends pay	H-8Dt>3
k:ends permit	FbOE6CL
k:ends please	i_.2/9M
k:ends premium	BaN<J?I
k:ends price	-fRIVB<
k:ends received	->K^ZFD
k:ends renew	KUa;&:J
k:ends rent	Oc?=1Ca
k:ends send	AE^YD@S
k:ends starts	A1][DaN
k:ends subscri	;UcLGM8
k:ends tell	@Dk9bT"
k:ends thanks	qJB=4?9
k:ends unless	^KQKCK@
k:ends valid	>]HG@MO
k:ends visit	VZZCEM7
k:ends want	aW2JEC[
k:ends week	OFP9aTK
k:ends within	H^FZ@H:
k:ends year	7PoPAQB
k:ends you	LXP)a9M
k:form	;EGI?al
k:form already	I[Ca8M=
k:form amount	SD>OSDV
k:form before	.A9VJ]]
k:form bill	_>LBLHD
k:form by	"1KS"d~
k:form dated	AXC@TKV
k:form ends	@NBE@c=
k:form from	GN6P7Me
k:form if	ZLRU9?I
k:form lateby	?DFDYa>
k:form money	uLM+?J2
k:form month	<XNXKEL
k:form must	JDTC?D_
k:form new	3hF:LE]
k:form not	LJ8CDWb
k:form owed	Q:PEI<a
k:form paid	VUHKZA6
k:form pay	YHG>V:W
k:form permit	Ye@LGL9
k:form premium	eBSE>B;
k:form price	H=DJJ[[
k:form renew	>_LFDKT
k:form rent	aJ]E>?C
k:form send	7N;RFCo
k:form starts	>XIHEEU
k:form tell	9bKIFJH
k:form valid	O8VFKaL
k:form we	XXUH<?L
k:form within	_<PAEGO
k:form year	^3XUB@L
k:form you	9UVIRVR
k:free	,GC51|]
k:free already	EX@DFDa
k:free before	BaHI@Z5
k:free by	35MLJ]^
k:free can	ZTHJIW@
k:free cancel	7758C+r
k:free day	>D[IEPY
k:free debit	?AVX=3a
k:free ends	7Aa[8aE
k:free from	WZV<7EP
k:free if	I:V>EcM
k:free money	Z.RJQ^=
k:free month	AYX<7LJ
k:free not	,d251U]
k:free pay	W@]A?R<
k:free price	W@FLCZS
k:free renew	:Z>ICF[
k:free subscri	aMa>8E=
k:free tell	;Q=BDh>
k:free trial	;Sc@@L:
k:free visit	KV@HA[E
k:free we	A7aD@bS
k:free year	aFHLJHL
k:free you	Na07HUM
k:from	@SCHFWf
k:from after	YKS>E:U
k:from already	NSN0KRU
k:from amount	Q?G3h:=
k:from apply	YHF:Ba>
k:from before	A5c5h:B
k:from bill	iJQR>E-
k:from by	5Y8X"Q_
k:from can	BCf[0TO
k:from closed	7LKH7Sf
k:from contract	Q0PE6?l
k:from dated	QDP?BBa
k:from day	]aF7=NJ
k:from debit	]G@4/^U
k:from deliver	W9[8TPG
k:from ends	5hHQ'NL
k:from free	O7ADgVE
k:from goeson	NUPAJ=X
k:from if	TFCOR-a
k:from instalment	;VW>cB@
k:from insurance	?SQPRCR
k:from lateby	QP?R@TP
k:from leave	S[<U?RC
k:from money	:.OAS{F
k:from month	MZDL/UT
k:from must	7R_B=C^
k:from new	:VIY;N_
k:from not	DiPP2L@
k:from owed	>:LVPBc
k:from paid	aYBS6CP
k:from pay	EBHVX0V
k:from period	eJXN@L7
k:from permit	OUHB:UL
k:from please	K<W7C<h
k:from premium	LGJ7c=M
k:from received	g==VKI9
k:from renew	;EZGZ>N
k:from rent	DZL?JEZ
k:from send	UDQ=UTN
k:from starts	HALFTDa
k:from subscri	?:hCPSQ
k:from tell	V?U)J]O
k:from unless	V=]KDIU
k:from valid	>iHa31<
k:from visit	EQL?=Qa
k:from want	S[Z;U>?
k:from we	IP>SLJZ
k:from week	KQ<LPRU
k:from year	.:a2<Dr
k:from you	JLTD[>R
k:goeson	0Zx9SK?
k:goeson after	PbJDPC9
k:goeson amount	mEV7:JA
k:goeson before	H1pC]='
k:goeson bill	aI@=aD/
k:goeson by	C^_E>FB
k:goeson can	Oa4AAEX
k:goeson cancel	O-ZGZG8
k:goeson closed	;S?E5Od
k:goeson contract	LKcI?L=
k:goeson dunning	eHJK@MJ
k:goeson ends	TLYS:PL
k:goeson from	MbN305M
k:goeson if	2I[MP_A
k:goeson insurance	>dGXNF<
k:goeson itself	M@OJXGP
k:goeson leave	VO:JYGJ
k:goeson money	AS]1VLK
k:goeson month	BHy;L@"
k:goeson new	(FjKS>F
k:goeson not	FVJ9_QD
k:goeson owed	kK<J<KB
k:goeson pay	V>V:EAY
k:goeson period	JCkFCF:
k:goeson please	<RYMLKX
k:goeson premium	C<]MaN5
k:goeson price	YMWJ8AL
k:goeson received	F=^B_D?
k:goeson renew	NcIL@M=
k:goeson rent	V;PL^NC
k:goeson send	7UY:;ST
k:goeson subscri	B8kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	G[OIVH@
k:goeson want	5ZVUBG0
k:goeson we	W_QD(BN
k:goeson within	VaGQ;M=
k:goeson year	WAn9F>:
k:goeson you	CNj:LOH
k:guarantee	6~:8^D+
k:guarantee by	%ad+_JA
k:guarantee cut	dFFKJLJ
k:guarantee debit	LaFH6AN
k:guarantee ends	5b@<O=T
k:guarantee goeson	HdJD:D:
k:guarantee insurance	aTGL>HI
k:guarantee money	>Z8^*XR
k:guarantee month	PDLI_=D
k:guarantee not	LKUU_V(
k:guarantee pay	e<BA7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	GbNE:KE
k:guarantee starts	NXEBX<<
k:guarantee year	NR?VEIV
k:guarantee you	Et:=AMC
k:if already	aPL<ICN
k:if amount	p4CR7FE
k:if apply	SMJGXY5
k:if before	aC8DD^?
k:if bill	]NR8LEC
k:if by	i,HV6DW
k:if can	fa8/G:O
k:if cancel	ZVDUWE'
k:if closed	jB>U<MC
k:if contract	CRfLDN9
k:if cut	G>QJYJW
k:if day	8OP[QBZ
k:if debit	ILH-g>B
k:if deliver	Sa?W5FL
k:if discount	7FN=_I]
k:if ends	UZ<LO?S
k:if form	:YG=TYU
k:if from	JIKT[@O
k:if goeson	@TZBQGG
k:if insurance	GP@A[KO
k:if itself	G>dNIOH
k:if lateby	6VbLH?B
k:if leave	OUP@BFU
k:if money	m=VAD=4
k:if month	_7KPPCN
k:if must	U:X9<I_
k:if new	@bWFQF<
k:if not	ZDdS%RD
k:if owed	]4YMSF.
k:if paid	x5>O%N/
k:if pay	d9JR:9S
k:if permit	:BPEDLf
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	T=_[?E:
k:if received	ZZH+LCP
k:if refund	H:c<bH=
k:if renew	BJh@NBK
k:if rent	DNSXWK=
k:if send	+iCYM^2
k:if subscri	:7bE;]<
k:if tell	ROM;Q;W
k:if visit	A2Td7RS
k:if want	ElLH=AA
k:if we	QGcIKEH
k:if week	R@bAPEE
k:if within	_SUK?I9
k:if year	KV]IUG6
k:instalment	jGEPVC1
k:instalment amount	A/GEhUF
k:instalment apply	HUcC@GA
k:instalment before	ZMHV@R<
k:instalment bill	XPGF[G9
k:instalment by	bFL76>Z
k:instalment can	aQTGUE1
k:instalment contract	P:N7aG<
k:instalment dated	NZU4<FO
k:instalment debit	6[O9aDS
k:instalment ends	T8F9WUL
k:instalment from	/PWNWJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6PEW
k:instalment lateby	YVA@UFB
k:instalment money	r?EMF@.
k:instalment month	MaV?6DQ
k:instalment new	i7ZL<H6
k:instalment not	aD@PWP<
k:instalment notice	f@IWAH5
k:instalment owed	[2K.XFH
k:instalment paid	e7S9SC9
k:instalment pay	g*HTI;2
k:instalment premium	V;HD[W?
k:instalment received	_?FLDFT
k:instalment refund	>@Fh9K@
k:instalment tell	DM>VbC4
k:instalment we	QQI,VZK
k:instalment year	IXH=VKM
k:instalment you	QYYJNH:
k:insurance	GkQKQB:
k:insurance after	Hn<G5F1
k:insurance already	PTC]<P8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	NP>C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>]??
k:insurance can	F_QX1FJ
k:insurance cancel	eFR@U>"
k:insurance contract	A_aDMG0
k:insurance dated	N[D1UDL
k:insurance day	XJJ[<IE
k:insurance debit	dW:C;TD
k:insurance ends	PK[BN>P
k:insurance form	XPKaBD;
k:insurance from	Ne>3&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	RaE@:DC
k:insurance if	dDQ3TI1
k:insurance instalment	=2@SaHZ
k:insurance lateby	KgA?7AR
k:insurance leave	Vn<:JC*
k:insurance month	a:bD7G;
k:insurance new	aUJ5<CR
k:insurance not	I[B5eGA
k:insurance notice	D8OXQFY
k:insurance owed	WM>;YKR
k:insurance paid	S4BUTGU
k:insurance pay	^#HLZU.
k:insurance period	FqY36B+
k:insurance permit	;fED8DS
k:insurance premium	eTL;KE"
k:insurance price	]Q=BTGO
k:insurance received	WPGVQI7
k:insurance refund	a<F[1HP
k:insurance renew	V?n.48S
k:insurance rent	K[E:ZJI
k:insurance send	7<^aaL=
k:insurance starts	5pVD7A,
k:insurance subscri	=PHCJFa
k:insurance tell	SNATOV<
k:insurance thanks	VZ?GWM6
k:insurance valid	DcWA9K4
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WJT<P>P
k:insurance you	KTOW@SJ
k:itself	DIu7]@:
k:itself after	C=WCaJ>
k:itself amount	GTVB]L4
k:itself before	K^SIOI6
k:itself bill	aFQM;VE
k:itself by	a<aV-W.
k:itself can	XPFIZJ<
k:itself cancel	?U^C,IO
k:itself debit	NA@8k7F
k:itself from	WCPE[M:
k:itself goeson	H-]FPFX
k:itself if	?OiYEF"
k:itself insurance	a2BYUH;
k:itself lateby	U6a9[F6
k:itself leave	=8mNFK@
k:itself money	C0mCP5S
k:itself month	E2zK=J>
k:itself new	5IkK>I:
k:itself not	jI.@RCT
k:itself owed	??IFiIC
k:itself period	F@iMIO@
k:itself premium	YDaJ@ME
k:itself renew	3]c;J?;
k:itself tell	?TH[NII
k:itself we	LWH<J?X
k:itself year	D-qD9Ia
k:itself you	8@HEaEc
k:lateby	cT]A=EC
k:lateby after	PDN6XUO
k:lateby already	G^FFUK=
k:lateby amount	T78.6:i
k:lateby bill	fF6@MGT
k:lateby by	ZYMN>)K
k:lateby can	TAPRYI>
k:lateby cancel	1@z59K"
k:lateby closed	T]MJ8KN
k:lateby contract	Oc@E:K?
k:lateby dated	qID-,5O
k:lateby day	=MgH@a9
k:lateby debit	de1>MG>
k:lateby deliver	7NV8Xb1
k:lateby ends	@EaL^KC
k:lateby from	?>PQaTL
k:lateby goeson	D8a@@Ha
k:lateby guarantee	LeIC;E?
k:lateby instalment	WHB1cB1
k:lateby insurance	V:TH<M_
k:lateby leave	B6aHFKU
k:lateby money	[KI;W3O
k:lateby new	=ba5TD?
k:lateby not	UVNED.R
k:lateby owed	ba<>PE+
k:lateby paid	00B5o?a
k:lateby pay	~I3"?D;
k:lateby period	8MIZYNV
k:lateby please	Y;ASRCM
k:lateby premium	K_9=BCS
k:lateby received	ZNK9RF;
k:lateby renew	MNeFKI6
k:lateby rent	T[G9[H5
k:lateby send	Q?Na8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCG
k:lateby unless	^AY?/TG
k:lateby valid	R_QI=E=
k:lateby visit	Ef?=4=R
k:lateby we	WT^<?T?
k:lateby week	DG]@Z8P
k:lateby you	KQWb@CA
k:leave	Dad=PG;
k:leave after	<aKE[@-
k:leave amount	LVHYRM>
k:leave before	]BaS<A6
k:leave by	_OT.:IM
k:leave can	WNXA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ka9B=;R
k:leave dated	KNRA<Kb
k:leave day	ZY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	>?8G]aI
k:leave goeson	@UJEWKU
k:leave if	DUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sf7X94
k:leave money	kG26DNC
k:leave month	C7aJ^LC
k:leave must	<XaLYN?
k:leave new	Gm2C:DD
k:leave not	GfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?P
k:leave permit	AG[H?GX
k:leave please	6S_FDI[
k:leave renew	9:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaSB[D
k:leave starts	>4Gd<DZ
k:leave tell	M+}>3X"
k:leave we	8>maO7C
k:leave year	[DR;4=a
k:leave you	MmQ.R@8
k:money	l<E[ZV.
k:money after	^QF,H^<
k:money already	APaPX=F
k:money amount	Y5@MRXY
k:money apply	Q][9U=-
k:money before	^[=J%_5
k:money bill	P>B'mB/
k:money by	v%6><n<
k:money can	tFHRHL"
k:money cancel	;Fv7UN3
k:money closed	q#07N@E
k:money contract	W[TE@B7
k:money cut	O2>X.fK
k:money dated	f,2OUB1
k:money day	X#RV7LZ
k:money debit	V:_B]K%
k:money deliver	K/F>IeU
k:money discount	=Q>NOYS
k:money dunning	R9NRa>C
k:money ends	^L;7UF3
k:money form	H0G-SaU
k:money free	Ja?7P]:
k:money from	d"IWGf/
k:money goeson	W*>E?a[
k:money guarantee	<HF7aN^
k:money if	b"dPD^1
k:money instalment	nNS0#Ba
k:money insurance	H<NR]9P
k:money itself	H0PM_OF
k:money lateby	m.)XDH=
k:money leave	J;aIZQA
k:money month	4cYB6RK
k:money must	~'F2"I"
k:money new	]HXOFJ5
k:money not	~,=47LO
k:money notice	P<ZBXHL
k:money offer	7?4O;p0
k:money owed	~+@CMC"
k:money paid	4^8Qh:O
k:money pay	d9<[aA6
k:money permit	Y9WCP_.
k:money please	~F@5K83
k:money price	MA7COs0
k:money received	GS?Oh"A
k:money refund	1=?zF2J
k:money renew	MMY>47Q
k:money rent	W.JaV:=
k:money send	TN?a%d&
k:money starts	dAVBGZ&
k:money subscri	qIT5?F6
k:money tell	c"UROJ>
k:money thanks	0CM&l2a
k:money unless	E@gAS?;
k:money valid	<K?78x"
k:money visit	UZS/SO2
k:money want	|IK<%,;
k:money we	s47T^L"
k:money week	9GU_WWB
k:money within	]1UMCEQ
k:money year	OSWB>LO
k:money you	b,FrQE*
k:month	=YjLEFA
k:month after	kBWLJE/
k:month amount	]HOZ?AG
k:month before	;'hD^GM
k:month bill	X5V0^U0
k:month by	QYc+HX"
k:month can	OHIe>T4
k:month cancel	N&uD>R>
k:month closed	OHbLCIG
k:month contract	MS_=3OM
k:month dated	ESHaQK5
k:month day	MCRZ@V>
k:month debit	J<lKOJ+
k:month ends	dU[D;66
k:month form	3QI?MDb
k:month free	[E<CJcG
k:month from	[>Qa<=M
k:month goeson	M=h@[@2
k:month guarantee	WYGC;Z8
k:month if	U=v?=>/
k:month instalment	ABd3IWY
k:month insurance	@aZQ7D4
k:month itself	B;kBWC5
k:month lateby	HTQPEZ;
k:month leave	QgO:?;/
k:month money	PQaIEFB
k:month new	:5RkQG<
k:month not	OJc?KX<
k:month notice	EVM<S>P
k:month owed	J-L-gH]
k:month paid	HS<[=JS
k:month period	>SdMENB
k:month please	dZLL4?3
k:month premium	LNa+ALV
k:month price	G]C=<YQ
k:month refund	>JKWBYP
k:month renew	A@NFIFb
k:month rent	9caCJI9
k:month send	_VHR7IA
k:month starts	HIe2@KS
k:month subscri	-[LCWDY
k:month unless	>AjIPG<
k:month valid	^_?J@F=
k:month want	6XVJDY7
k:month week	Q;Dc@IO
k:month year	=@k8[U7
k:must	aNW>FSI
k:must amount	j8VV@@8
k:must apply	FiBCHHA
k:must before	ZVF4a0?
k:must bill	QXUA;KR
k:must by	eXR)6>J
k:must cancel	aGa@9GA
k:must day	KJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJDLa
k:must ends	<_I@<a6
k:must form	.G]a2:X
k:must from	F@UC>Ta
k:must if	FQWNL;T
k:must insurance	/_FAT_O
k:must lateby	iEZ66?D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	QAl:A=E
k:must new	@Qa@L@M
k:must not	'G=FlOa
k:must paid	y>TK5F7
k:must pay	t)9O7Y5
k:must please	N];aS=:
k:must received	OAYW3a5
k:must refund	o=7H4X.
k:must renew	<d1FCGX
k:must tell	5@hYQ3T
k:must unless	?>WVAJa
k:must visit	O]LA7EO
k:must we	i<h41FN
k:must within	]2X@GFT
k:must year	aa]419B
k:must you	HaLOASE
k:new	>SZADNa
k:new after	I>/7,8s
k:new amount	O7:ZS?Q
k:new apply	5kET=5M
k:new before	HTQLD]>
k:new bill	JEYPN<W
k:new by	8AF,SNk
k:new can	8Y?4UOV
k:new closed	;G[BETY
k:new contract	<w2KERQ
k:new dated	_JVE;HM
k:new day	J=XQF>_
k:new debit	BMZ9BMa
k:new deliver	LaSC<=F
k:new dunning	8>Z?T^L
k:new ends	QHV5UGP
k:new form	4XW_=GH
k:new free	6XLD<XO
k:new from	6WK_ISE
k:new goeson	ZD]E.PX
k:new guarantee	;ZVIXF?
k:new if	J]N3O5S
k:new instalment	r+PX<2'
k:new insurance	=ON=aQO
k:new lateby	Ta;*J-O
k:new leave	a3Y<4D_
k:new money	^4c49aL
k:new month	9VeAK3W
k:new not	LJQcBd,
k:new owed	"]DP'2h
k:new pay	Y%:q?P*
k:new period	W@l8>ED
k:new permit	CjU7B9.
k:new please	E4TMX@[
k:new premium	M?j@]A/
k:new price	L;g>QGJ
k:new renew	PJc?OF.
k:new rent	Bg96R>K
k:new starts	K4[:[UN
k:new subscri	ARQ:TXJ
k:new tell	6aDIXJT
k:new thanks	hBPHSD1
k:new trial	Ca9@>:J
k:new visit	JUP/D5b
k:new want	8XMHJ_?
k:new we	'LNCNXe
k:new week	LGXV?JS
k:new year	ODu6GY/
k:new you	Q?^:SKR
k:not after	WcF99U:
k:not amount	W=FBm35
k:not apply	0LN_Y;T
k:not before	IHZK20g
k:not bill	>R7VWEa
k:not born	JUEA@?]
k:not by	bNkI)<A
k:not can	R1GQJ2l
k:not cancel	B_j;7:C
k:not closed	2a68QjJ
k:not contract	O[RKVQ%
k:not cut	T4JK_BP
k:not dated	MG=;KAg
k:not day	GPWP:3Z
k:not debit	iJC:;KY
k:not deliver	FH=(ZcO
k:not discount	YQ<CHXO
k:not dunning	D.HGa>f
k:not ends	Ud@C*/_
k:not form	K:fN4Bb
k:not free	JCH64]Z
k:not from	=IdVI1V
k:not goeson	EmGGTA4
k:not if	L|+]LF5
k:not insurance	gb<<9?G
k:not itself	Y~":'N<
k:not lateby	OSQHI7R
k:not leave	OWaLSD"
k:not money	_,BPDn+
k:not month	[7k;IL?
k:not must	"?:gnGY
k:not new	8]aIAKD
k:not notice	QSO9GDR
k:not offer	6gBF@_>
k:not owed	S@>.jW8
k:not paid	~'24#<8
k:not pay	D88I~L9
k:not permit	HUTEC<W
k:not please	J^ZLJ5E
k:not premium	bI+PN?P
k:not price	]BW8>UP
k:not received	d1BUCFY
k:not refund	@cX>a@>
k:not renew	;x56a==
k:not rent	ROSR)CX
k:not send	7OCOcMP
k:not starts	fRF7=BP
k:not subscri	3c[<V@9
k:not tell	ZEfA+IX
k:not thanks	VHa?<>Q
k:not unless	T=_P0XH
k:not valid	In=F,a(
k:not want	;%~LOE>
k:not we	j=]O1FJ
k:not week	OOFK^:N
k:not within	a>?K,YU
k:not year	PXO6WV:
k:notice	Q;m@F?Y
k:notice amount	]LL9QMB
k:notice apply	^4?;MOX
k:notice before	Z)[H<E]
k:notice by	8@r?P7O
k:notice can	OZY=7@O
k:notice cancel	JRW=aJ2
k:notice dated	]:;@QE]
k:notice day	=7kDWH@
k:notice ends	?<aEX?S
k:notice from	?ISC:Va
k:notice if	XXVESI,
k:notice instalment	RZTLGN>
k:notice insurance	REE[<KP
k:notice lateby	I.T]H@Z
k:notice leave	E[3GHLX
k:notice money	hQPFE>4
k:notice month	G@h=:AO
k:notice must	3[cHAI1
k:notice not	L;PZS=X
k:notice owed	_8Z>aD(
k:notice pay	^5CM3A]
k:notice period	JQT]AI6
k:notice rent	a*_?4J_
k:notice send	IWM[>HL
k:notice subscri	IAVHELa
k:notice tell	]3Y6WVA
k:notice thanks	Ca<@N?W
k:notice we	Q3WPNLV
k:notice week	D2RGQJd
k:notice you	DZE;]TF
k:offer	"<7>4~7
k:offer by	19PX7m5
k:offer ends	/6U64ea
k:offer from	<=GGG]^
k:offer money	@8<MGf4
k:offer month	BgG<V:9
k:offer not	8S?>BeU
k:offer valid	A4FBJl:
k:offer we	B/<ISeW
k:offer year	AMLD?fB
k:offer you	KOa0EVO
k:owed	h><:a<[
k:owed after	]aB:D?G
k:owed amount	lJDAHI6
k:owed before	LTYZGB>
k:owed bill	[7?;[E0
k:owed by	aR0AL9F
k:owed can	jX9)=:G
k:owed cancel	EH:>lJ3
k:owed closed	]7IG>B[
k:owed contract	_LOJLN@
k:owed dated	f;DDaC1
k:owed day	QWWX+OG
k:owed debit	OMK8HSY
k:owed deliver	S?H<8Qb
k:owed ends	G-aLfBA
k:owed free	K<DGNV]
k:owed from	d4<KN1Q
k:owed goeson	H[SEZD1
k:owed guarantee	>;XLeD@
k:owed if	f:5SK]3
k:owed instalment	n<X4JH6
k:owed insurance	O9AC^HT
k:owed lateby	XTEPRF1
k:owed leave	?dQOLK>
k:owed money	w;>FO?4
k:owed month	?7a5aaH
k:owed must	YMHSUG;
k:owed new	X(Z.dMA
k:owed not	fIB;G<S
k:owed notice	iHKFHF=
k:owed paid	+7F@yCI
k:owed pay	[0=<aS,
k:owed permit	JcPGPJ?
k:owed please	V<@/a?O
k:owed premium	CCA2WQb
k:owed price	@^Y8E:Z
k:owed received	]=DVHA5
k:owed refund	]8?b7>B
k:owed renew	?eJ7T=A
k:owed rent	]4TS6IR
k:owed send	I5Q-aAT
k:owed starts	U5C4TYH
k:owed subscri	PAS@aI8
k:owed tell	R-HaP7K
k:owed thanks	eCK=JG+
k:owed we	_DH:aH@
k:owed week	K3eC2Bb
k:owed within	@JH4Yg6
k:owed year	PVS_PC/
k:owed you	D;CkY5N
k:paid	AI6g{29
k:paid after	a9?TF?H
k:paid already	Q6a>ZA=
k:paid amount	B?DY^BD
k:paid before	U+8OGPV
k:paid bill	R@W@OLZ
k:paid by	aCAC]<=
k:paid can	]A[=QBE
k:paid contract	LaMK@M;
k:paid cut	kCJD>FA
k:paid dated	3fNMUI;
k:paid day	ZQNHRG4
k:paid debit	+:DWo?I
k:paid ends	>aOaFB6
k:paid form	:ECQ^@N
k:paid from	PM<_O6H
k:paid if	MEHI^?R
k:paid instalment	aRB6GBG
k:paid insurance	7XBDOM_
k:paid lateby	NVOMH:Q
k:paid leave	I9F_HDX
k:paid money	T?=HP<_
k:paid month	fM?OLA8
k:paid new	PFJaME;
k:paid not	ZI57g9A
k:paid owed	g;>]6DF
k:paid pay	@@DOh=K
k:paid please	CKG6a>U
k:paid premium	L<>^CEa
k:paid price	fFKFMK:
k:paid received	HCJ;dH9
k:paid refund	?FNeDMG
k:paid send	X@Ia9I8
k:paid subscri	BY_PL=6
k:paid tell	E8;VaFO
k:paid thanks	BJD-nD?
k:paid we	M<2gWM7
k:paid you	JC4ba7;
k:pay	u38aiJ0
k:pay after	KD1aNJJ
k:pay already	R<IOX;S
k:pay amount	L8=PcSE
k:pay apply	aFCUL@G
k:pay before	p;13QT"
k:pay bill	Q1BQU=R
k:pay born	ICKY@L[
k:pay by	~19@QL"
k:pay can	w,HPM;#
k:pay cancel	2=g=k5:
k:pay closed	s?C@3EA
k:pay contract	]UKGMH4
k:pay cut	fKQFCJ=
k:pay dated	>&;nHSM
k:pay day	r)CG9DU
k:pay debit	#@Q2~FE
k:pay deliver	T>EP]9@
k:pay discount	G>B9aX9
k:pay dunning	n@E2LD2
k:pay ends	]S?^H*"
k:pay form	W=S[K><
k:pay goeson	BS><cSK
k:pay guarantee	X8IUQKD
k:pay if	KH?XTCW
k:pay instalment	{DK@5??
k:pay insurance	0?:TdcV
k:pay itself	29V@n>X
k:pay lateby	r@6A:M@
k:pay leave	HEOQdK.
k:pay money	g<7UVH<
k:pay month	M:Ci7[B
k:pay must	w6@EI<9
k:pay new	Z:H_O;<
k:pay not	UN.JQZJ
k:pay notice	XDUW/NP
k:pay owed	Z=HMWR,
k:pay paid	#W@ha?Q
k:pay period	.ILsEH7
k:pay permit	9GLEaIT
k:pay please	l+DGL?@
k:pay premium	UL8D?iD
k:pay price	Q^F?/TQ
k:pay received	EBKDl=8
k:pay refund	QIITRK?
k:pay renew	U:EPV[A
k:pay rent	f147HGa
k:pay send	c8<SF=S
k:pay starts	LGCT[;N
k:pay subscri	bDSKK=1
k:pay tell	X.LPBNV
k:pay thanks	U<G3YIM
k:pay unless	ZBUHRC@
k:pay valid	j@>E7EG
k:pay we	a/8QYFP
k:pay week	Y5Hf6N8
k:pay within	h4M=HNH
k:pay year	W<RAJDa
k:pay you	a9-qEID
k:period	TJZQL=N
k:period after	>NdQTM>
k:period already	b=9XFHF
k:period amount	lA;=F>O
k:period bill	J@P:]JS
k:period by	OVLPJ>L
k:period can	^EaIAN>
k:period dated	W9Ua3JT
k:period day	JS@KYFL
k:period debit	P;TGUJO
k:period ends	V3vL6B,
k:period from	a]U41?F
k:period goeson	LaOD=EQ
k:period if	C/iPNEN
k:period insurance	CvR?'F-
k:period lateby	S5I>6F^
k:period leave	P:gHNN?
k:period money	N5-Wa4R
k:period month	BInSNJ*
k:period new	LMYBZF9
k:period owed	d;OV<F5
k:period pay	ZZBW7FA
k:period price	RL]HNI7
k:period renew	RQY@>Y6
k:period rent	a9SZ4H9
k:period starts	R:XLMDU
k:period tell	k;HKDKG
k:period we	_8RRFV>
k:period year	L=Y_LMC
k:permit	1~M3>8K
k:permit after	SaDSBD3
k:permit apply	BMIA=Fd
k:permit before	8IYCXLU
k:permit bill	PVCC@[B
k:permit by	]fFV",<
k:permit can	Km>JDF0
k:permit cancel	q46[1B5
k:permit closed	?GcK@GY
k:permit day	5gTB5@M
k:permit ends	CxF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	@gOFCE7
k:permit if	9KM<K_Q
k:permit insurance	0XS90Aa
k:permit lateby	AdYDX?*
k:permit leave	=ZQA8FV
k:permit money	9?CJc1]
k:permit must	ZF_=@X/
k:permit not	=gK=DIK
k:permit notice	ThMHDJ3
k:permit owed	Hi98R>:
k:permit paid	5GD:VHc
k:permit pay	R8A;JVb
k:permit period	;R?8LEd
k:permit please	i^BE7C8
k:permit premium	OUM+X7J
k:permit price	<@HHHaX
k:permit renew	b2N?USN
k:permit starts	=bFKYE-
k:permit subscri	8UBa2JL
k:permit tell	7W^B:aQ
k:permit thanks	9BMISMb
k:permit trial	Ja=D>9N
k:permit valid	El?AU.@
k:permit visit	B>VJBIc
k:permit we	5TaZ@V;
k:permit week	aLBJMK?
k:permit year	JQU5O=W
k:permit you	TaO@E8H
k:please	rKA=E?[
k:please after	HBHEdDI
k:please amount	d:Q=XG5
k:please apply	7sCHCE/
k:please before	pSED",H
k:please bill	>OY<RC[
k:please by	i6JE"2e
k:please confirm	:XLZDGW
k:please debit	PRKJ@FW
k:please dunning	^^@KEK=
k:please form	4YGV3<f
k:please from	A<aDHH^
k:please if	I:aU=LX
k:please insurance	UWDC;KU
k:please itself	hJLFBM?
k:please lateby	pOO-?D?
k:please leave	X898SBe
k:please money	^>8h(BL
k:please new	PfEG2AL
k:please not	)CSV|6I
k:please owed	;GNAlK=
k:please pay	~F>%<C)
k:please permit	L?HZSKM
k:please send	T@LC4Jc
k:please tell	6FOCJMi
k:please visit	_bC@<D5
k:please we	^aPQ<65
k:please week	]MV=9?E
k:please within	kSWR*@+
k:please year	GaJXUA3
k:please you	OKR?F]R
k:premium	kEE?ZN;
k:premium after	^6DIS[@
k:premium already	6U9<-Tc
k:premium amount	@@HJaCV
k:premium apply	LUUNDY<
k:premium before	R>FU4[H
k:premium bill	Y>E<WC@
k:premium by	IT@aHa.
k:premium dated	N_HIQK8
k:premium day	LMMC4Ca
k:premium debit	R@^DaN1
k:premium ends	lB?NC?A
k:premium from	G:cGF@a
k:premium if	X9Y0KRP
k:premium instalment	TKLDaI>
k:premium insurance	[,?>^AR
k:premium lateby	dU3:VC7
k:premium money	bOPDPC2
k:premium month	SWFIRU9
k:premium must	a8J2VX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	W-JUa>"
k:premium paid	Bq?;F5D
k:premium pay	k3JHKJ>
k:premium period	mPHDH>"
k:premium please	sAX62B0
k:premium received	[TP>CDM
k:premium refund	N=CPc>.
k:premium renew	]KOB9GO
k:premium starts	_KSDCA;
k:premium subscri	Z::DcC-
k:premium tell	YFR<JYO
k:premium we	I*SZXML
k:premium within	EALHEGa
k:premium year	Y.UB]O?
k:price	FIS8;nW
k:price after	P[KF?X6
k:price amount	c?=a%>B
k:price apply	O]FBS>K
k:price before	O>JF]EJ
k:price by	F:M5<w?
k:price can	aMHLCXB
k:price cancel	dCEK6JT
k:price contract	J9^JRFM
k:price ends	5CcB=^K
k:price from	E_fV0;8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU/
k:price if	aX:;9]N
k:price money	XK]1C0d
k:price month	AWVFLZ9
k:price new	AcWK<P3
k:price not	@L:?GSf
k:price offer	C>JHUbB
k:price owed	_?JZDHC
k:price paid	aALW:HL
k:price premium	_RVH@F;
k:price rent	<QIJbJP
k:price starts	AQRHaX4
k:price tell	a]8@=I[
k:price valid	B>LHH^Q
k:price we	HA_WCaF
k:price year	CUXF=[A
k:price you	NVQ.IJW
k:received	9:>Y~=B
k:received after	Y?G4:Y]
k:received amount	ASAQdB=
k:received before	G.YIbOD
k:received bill	F>[1dFQ
k:received can	U>WE@GW
k:received cancel	_??X?IM
k:received contract	^=AM<O_
k:received dated	T:Z<AKb
k:received day	^S09>PZ
k:received debit	2K[:c@Z
k:received form	F6AIU?c
k:received from	8A=CrGG
k:received goeson	APR@OIY
k:received if	=fK8WA4
k:received lateby	A8X;TaQ
k:received money	S'>kQA=
k:received month	WaVB6J7
k:received must	a?LKBLT
k:received new	YCG9CR_
k:received not	R[TRK45
k:received owed	=TERbE+
k:received paid	=9GQfCO
k:received pay	PCERW?M
k:received please	YW@X@D?
k:received premium	TQ6:aB7
k:received rent	D8RXEL_
k:received send	=BFYaN;
k:received subscri	WHFFUI@
k:received tell	T<O,e?U
k:received thanks	XNKOT8"
k:received visit	8[OF^K>
k:received we	G?aUJ<Q
k:received within	iQKA@JA
k:received year	TG8ISCX
k:received you	90@Y{FA
k:refund	&E9~AAK
k:refund amount	?8;rN@2
k:refund bill	>aGH^4%
k:refund by	ECAqG2*
k:refund can	V:aQ<^7
k:refund dated	D=Kn-I;
k:refund debit	W7ITO^1
k:refund from	CaCb7G4
k:refund goeson	B>DBXFa
k:refund if	8TLh7GE
k:refund instalment	?EHYZLA
k:refund insurance	CENY^L=
k:refund itself	X8J_EB/
k:refund lateby	D;Da5OZ
k:refund money	"J1y=4_
k:refund not	6QMCa[Q
k:refund notice	6HKiCKR
k:refund owed	X?@R;KW
k:refund pay	I<<jD=?
k:refund premium	U?8T1Z]
k:refund received	6NDS]a7
k:refund send	7?G][D@
k:refund subscri	,0LKG<o
k:refund tell	RXLS?IS
k:refund we	a>RaB5*
k:refund within	B^WD=MP
k:refund year	NML[OF3
k:refund you	H<Ny60=
k:renew	3a~5A9Q
k:renew after	CmHK>K7
k:renew already	S@RKDHX
k:renew amount	S>^:LA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d8TA1K_
k:renew by	JHj4ADN
k:renew can	3r?DO=E
k:renew cancel	^HZ?1K>
k:renew closed	CaTMJDI
k:renew contract	Y[WB<C*
k:renew dated	-cY=@DU
k:renew day	;XaGDEH
k:renew debit	RIaE7G:
k:renew ends	;WSELEL
k:renew form	@R6;^:Y
k:renew free	EiLMEL5
k:renew from	-gU;T95
k:renew goeson	O@aLFMN
k:renew guarantee	GbZJ6J7
k:renew if	NjG</:R
k:renew insurance	XG[@/GV
k:renew itself	:5~ED@F
k:renew lateby	7/wH;H3
k:renew leave	?FPJ]FL
k:renew money	NPl&J'@
k:renew month	@)rC->W
k:renew new	?LY9P?V
k:renew not	C~5<-<5
k:renew owed	U_FX2G5
k:renew pay	hR;Y+>2
k:renew period	E@iFHK6
k:renew permit	Td>JGL?
k:renew please	YTUD6?@
k:renew premium	NFb8[?(
k:renew price	+@gS-:a
k:renew rent	:GaJ?KV
k:renew send	EaO<8EL
k:renew subscri	U=CD_BO
k:renew unless	>/WAE?g
k:renew visit	aAO@1AU
k:renew want	BMdLKM5
k:renew we	<Fb-V7R
k:renew year	@"tJ@E]
k:renew you	,Zg0W6F
k:rent	_kQ7I7@
k:rent after	F;RTZJR
k:rent already	N^QHBJ?
k:rent amount	_AA4,Ak
k:rent apply	hURD=H5
k:rent before	Q^NMEA>
k:rent bill	g?[F?K3
k:rent by	HdZN@?%
k:rent can	0lED>FL
k:rent cancel	[d7?MJ5
k:rent contract	C[UE2?O
k:rent dated	AhOCJLG
k:rent day	bGLB8?Y
k:rent dunning	_?<6LGU
k:rent ends	JYZHQ;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	GJZ@X@L
k:rent if	A"wRQJ9
k:rent insurance	=TiK?M9
k:rent lateby	[L=@SKR
k:rent leave	9i4F9J_
k:rent money	WPKB[?5
k:rent month	FQhI+CL
k:rent new	OK9P,Bg
k:rent not	OWOMX??
k:rent notice	Zd<>?E?
k:rent owed	}GH.,BB
k:rent paid	=KTYOKW
k:rent pay	K[L2c=-
k:rent please	WKZ6OFJ
k:rent premium	fAUE>K>
k:rent renew	65vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	AQaHQLB
k:rent want	[;HUFLA
k:rent we	2QMFb:Z
k:rent week	@PGBaHQ
k:rent within	NBbOIOF
k:rent year	WLa6SB7
k:rent you	TcV>GA=
k:send	B;BsIMR
k:send after	cOF@<DP
k:send amount	Q6ObDQ,
k:send before	?b@:JWS
k:send bill	S>cER@8
k:send by	PSB>@<b
k:send closed	T<O]Da7
k:send dated	WTNZ9U:
k:send day	L4YZSS5
k:send debit	N;^Y@SJ
k:send dunning	Y<JPVGG
k:send ends	DNQVaW7
k:send form	K]JI7SQ
k:send from	YAHA8V^
k:send if	98=LT>m
k:send lateby	B;Aj2QE
k:send leave	;Ia=XG@
k:send money	Y(=l=Z)
k:send month	WDa6;Ec
k:send new	KLdK9HH
k:send not	FU2[91c
k:send owed	78N.i@V
k:send paid	;@EW-Di
k:send pay	U3CP_:0
k:send please	T1W]KDF
k:send premium	W8@[;V=
k:send received	^[CZ2@7
k:send refund	B=Kd?HX
k:send rent	>9a_GGA
k:send tell	NIaDPGH
k:send want	LYBFaM<
k:send within	7Q]BP;_
k:send year	BCEPN=a
k:send you	@8DnHRO
k:starts	B]>;?Og
k:starts after	NJOF>E]
k:starts amount	48GCWBi
k:starts by	OA8+N)p
k:starts can	J%GBRXg
k:starts cancel	6MP:46e
k:starts dated	;WEAaHA
k:starts day	[PRT;@G
k:starts debit	JBMEBNa
k:starts ends	1wJ51:I
k:starts from	YV<EASW
k:starts if	OL5@KEk
k:starts insurance	Hj?GDH8
k:starts lateby	DXA:H3^
k:starts leave	<WVJ]A>
k:starts money	UOO=4VT
k:starts month	HSc9PA@
k:starts new	7A^J<ZV
k:starts not	TBdGQ1J
k:starts owed	O>SEOH[
k:starts pay	4LC^PC]
k:starts period	h6NR;II
k:starts please	=8XFBDe
k:starts premium	]Q=9A:P
k:starts renew	GA>MFLh
k:starts rent	0_C=KB]
k:starts trial	9J^B:SX
k:starts we	a6CQ09Z
k:starts week	OL?QRWI
k:starts year	EOKH_Y<
k:starts you	HQM_Sa1
k:subscri	E^i@H9E
k:subscri already	>IbIDI:
k:subscri amount	_KS0E4O
k:subscri apply	89F<lDI
k:subscri before	JY9@N<b
k:subscri bill	@9a>RDT
k:subscri born	<LGbB[@
k:subscri by	V<UBQDU
k:subscri can	F@gG9EQ
k:subscri cancel	bDJ6aM5
k:subscri closed	Y^WA*=B
k:subscri dated	EIRGICc
k:subscri debit	]n:D5A.
k:subscri deliver	F;MX?E]
k:subscri discount	ZILFDZ?
k:subscri ends	GTMJT9J
k:subscri form	8UbU<G:
k:subscri from	#_^0D2Z
k:subscri goeson	@>pL2BH
k:subscri if	QKX@T@B
k:subscri instalment	HDF?aDS
k:subscri insurance	<kDRP>1
k:subscri itself	98]HSJT
k:subscri lateby	=<p<U=%
k:subscri leave	>cB?SBG
k:subscri money	baXO.,,
k:subscri month	aVUD8V"
k:subscri must	S:@B>@d
k:subscri new	KVH8WFT
k:subscri not	FqR0C8@
k:subscri notice	bEWK@KI
k:subscri owed	OUQ[I@4
k:subscri paid	YPC+HDV
k:subscri pay	[f@(K78
k:subscri period	<ALUaEE
k:subscri please	Q[aE>J7
k:subscri premium	QNX8UAG
k:subscri price	UD81T^a
k:subscri received	=CR]SNC
k:subscri renew	Q"m1B<Y
k:subscri starts	5TYJZD6
k:subscri tell	aHP0F?U
k:subscri valid	>rJAF7%
k:subscri visit	J_[X;:A
k:subscri we	VQ[8WR;
k:subscri week	V8kICI@
k:subscri year	=aiJ6B@
k:subscri you	7OaXN1R
k:tell	7GdJQH_
k:tell after	SKUW=a;
k:tell already	E:ESUC]
k:tell amount	i,I0FSK
k:tell apply	JK]JPY7
k:tell bill	_DBWUD,
k:tell by	"/fNFQp
k:tell can	T8GYb=9
k:tell cancel	X2sCCK0
k:tell closed	4B??bXa
k:tell confirm	>8UAQEd
k:tell contract	DT_[LK0
k:tell cut	f@HG>KU
k:tell day	IAgEHBO
k:tell debit	RRW7S<H
k:tell discount	^>DITS:
k:tell dunning	EA_X>a@
k:tell ends	kLH0F6Q
k:tell form	P0VTW@R
k:tell free	>]NICaA
k:tell from	9Q^HEJY
k:tell goeson	N7URGaG
k:tell if	SSLd9=C
k:tell instalment	VF?B[I?
k:tell insurance	VTNAUK<
k:tell itself	UZTLBK@
k:tell lateby	7@aChC@
k:tell month	IPdE@FD
k:tell must	,;rOK>S
k:tell new	QNQ]JD?
k:tell not	5H_WGKS
k:tell notice	:/mGHH[
k:tell owed	e7_7;CN
k:tell pay	ZA="[QX
k:tell period	^?EP?MY
k:tell permit	>>VEQFg
k:tell please	O2VIXSK
k:tell premium	r<FD:H3
k:tell received	LJT8cQ3
k:tell refund	3MKn8I;
k:tell renew	RNhEDB/
k:tell rent	JUTEYI>
k:tell send	WZTQL9"
k:tell starts	=V=GADa
k:tell subscri	1:hRcBB
k:tell thanks	]^HY3?4
k:tell trial	B[FKL_:
k:tell unless	AgNLDJ6
k:tell valid	=bJH@JI
k:tell visit	=>FDWOc
k:tell want	VCaJGM>
k:tell we	7KpAPAU
k:tell week	GEd@9@Y
k:tell within	a9aVOE8
k:tell you	MN;OHCf
k:thanks	X:;6p5S
k:thanks before	MU=8Q<^
k:thanks by	E8B>KCg
k:thanks from	7BDAnAE
k:thanks money	S1=)e.B
k:thanks new	V:H@N]H
k:thanks not	W4==fD>
k:thanks owed	RcBEHI:
k:thanks pay	DGL;iHC
k:thanks tell	8QYTXH=
k:thanks we	0_N/h6@
k:thanks year	3ZHVLER
k:thanks you	N<C<aAa
k:trial	-ap1"WT
k:trial after	P]9F<?Z
k:trial before	=_RDGW9
k:trial by	8]^DCJ;
k:trial dated	GjIKFI9
k:trial ends	;LX@<]D
k:trial free	E=r92O2
k:trial money	:f:50^W
k:trial new	?iYFCC/
k:trial not	TYG>8SM
k:trial owed	<Y6=87V
k:trial permit	CdWOJK:
k:trial premium	QOXEB?O
k:trial we	UOU8S9H
k:trial you	IQa47OP
k:unless	P9l98RV
k:unless bill	7VYJaLA
k:unless by	F9^@OEY
k:unless can	B^DT@GU
k:unless cancel	a/<D1Ao
k:unless contract	_UGICG@
k:unless dunning	dJGJJLC
k:unless goeson	M9d@JY/
k:unless if	K@hVME3
k:unless month	V;fHHJ<
k:unless must	=c?<JER
k:unless not	;XaC>LE
k:unless renew	B9rH<B1
k:unless tell	J.XHWIX
k:unless we	aQa6*0E
k:unless year	aF]GEJ9
k:unless you	E?eD-bJ
k:valid	&x>.,dI
k:valid after	:dTG=Q7
k:valid already	?SRJGZA
k:valid amount	aXJH8??
k:valid by	+}J7Ai"
k:valid from	CiC:@9L
k:valid month	VFFT4QV
k:valid new	FENGEVa
k:valid not	LI9;LRa
k:valid offer	B>G]DZE
k:valid pay	j;JA4FU
k:valid please	EgPMJN7
k:valid renew	>W^JFL@
k:valid we	;_CJ[W6
k:valid year	:^MC=?S
k:valid you	Il+N3T?
k:visit	FW>>IPe
k:visit after	WOSIZJ9
k:visit already	H<@AWEa
k:visit amount	H8GMaYI
k:visit before	KW:>8YS
k:visit by	OIJX2aE
k:visit can	8LFF8Fk
k:visit cancel	@Y7X0EY
k:visit closed	]9?LGGa
k:visit confirm	F@HHRJ^
k:visit contract	>PZJAJR
k:visit dated	R1>OR@a
k:visit debit	GYGER?U
k:visit ends	[R<5DET
k:visit free	9N?FFTZ
k:visit from	AQVI>US
k:visit goeson	9=_GO?^
k:visit if	QaX<NO:
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	fHC;PR'
k:visit month	I:^MRYJ
k:visit must	<?P;DEj
k:visit new	OO>a0@Q
k:visit not	NSR9@TN
k:visit notice	D:hNKLE
k:visit owed	@_V;C@Q
k:visit pay	b6HJONI
k:visit permit	@9_F?I_
k:visit please	3WGA<>g
k:visit premium	U97V5k6
k:visit price	gENACKA
k:visit subscri	XaLD>BK
k:visit tell	BQR>NC[
k:visit year	K@REM]K
k:visit you	EKL@WKZ
k:want	JUvF;A<
k:want before	aHI9EOO
k:want by	rFS)JM0
k:want can	G6STDBe
k:want cancel	@KlDLF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	=UXKGHQ
k:want goeson	BuAA6T'
k:want if	[5>C=Ij
k:want leave	(%~QCD#
k:want money	mQ;TE.,
k:want month	NeK<8F6
k:want new	Ja?FCXO
k:want not	KAlO*:P
k:want pay	]LFTL6+
k:want please	EKV<>E_
k:want renew	T0tFQ=%
k:want send	;9YHAbM
k:want tell	:_T6OFN
k:want we	VT[NQ=*
k:want week	?VYMDL=
k:want year	2d<S]Z,
k:want you	FaaADCA
k:we after	^C]L+EP
k:we already	M.RHm;6
k:we amount	HYUHX7D
k:we apply	[?B;>@b
k:we before	]Cb-;LR
k:we bill	M"O0jSA
k:we born	=EFCECg
k:we by	j3d34C^
k:we can	aMR</aF
k:we cancel	gL8QFGJ
k:we confirm	#TC'tQ;
k:we contract	VeM=@DB
k:we cut	W<>RT:S
k:we dated	GDIR[<V
k:we day	QGRCR?Y
k:we debit	A#S.p=]
k:we deliver	>AWAHSa
k:we discount	fZ?H:PC
k:we dunning	aXAU2T.
k:we ends	]GGa3JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	E1a3[Nb
k:we goeson	IDoADN=
k:we guarantee	JJQHaB>
k:we instalment	Cb<6PJT
k:we insurance	5bZ.YU;
k:we itself	Q9SIaJ/
k:we lateby	OPK8RKT
k:we leave	cV*"MVM
k:we money	d9Q^VG"
k:we month	W=i2OIH
k:we must	i<f8%OH
k:we new	^IG-ATZ
k:we not	deOA<G:
k:we notice	5Da9N:a
k:we offer	WU<0RRM
k:we owed	K9Fai99
k:we paid	R3M[S7B
k:we pay	7-:~CLJ
k:we period	dEVG?M?
k:we permit	QeCEQF6
k:we please	iBO>=KN
k:we premium	Y5<[PBU
k:we price	3ZWCI_O
k:we received	a9A>a9Y
k:we refund	I2Ed?TR
k:we renew	."~E>6a
k:we rent	BPiYAN<
k:we send	<+W{<Q@
k:we starts	MK;L6aX
k:we subscri	OY:QGa?
k:we tell	8HaSFLZ
k:we thanks	K];WMNE
k:we trial	M_JABW3
k:we unless	Q?h=9AW
k:we want	QFDUU[?
k:we week	OUT8QQC
k:we within	ZIK]GQ@
k:we year	DGaKJBX
k:we you	JN:YZTL
k:week	@P]FIQP
k:week after	M>KVV?T
k:week already	63dD@S^
k:week amount	C>CiQA3
k:week before	PPc;J4F
k:week bill	F?ZJUJR
k:week by	PHTJ>TQ
k:week contract	HU_KFN=
k:week ends	C_P8RMF
k:week from	aaPL7KE
k:week goeson	WXUNEM:
k:week if	HJJ@MTa
k:week instalment	RIM_>F=
k:week lateby	RbJ?5T)
k:week money	HNQKUX;
k:week month	X<NJBN_
k:week must	5aHDU_8
k:week new	G>Q?fJI
k:week notice	=CUDMEX
k:week owed	9>FVS=X
k:week pay	A-QeQ=O
k:week premium	SX?GKHT
k:week price	E8TG<aP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU_
k:week subscri	L2cF4IZ
k:week tell	DLYI4PZ
k:week year	A?]YHMT
k:within	V9HVJUV
k:within after	B_XMFN9
k:within apply	W=ZB<;Y
k:within before	?<B>B^_
k:within bill	AFV5Rg6
k:within by	I=Pb1>T
k:within can	K>[NGa@
k:within dated	aG=U>NL
k:within ends	JZYEOL:
k:within if	P]OWNJ4
k:within lateby	aEREFJN
k:within month	aAAQaM7
k:within pay	KJQaAN@
k:within rent	DSSHJ[>
k:within we	T.c?8A[
k:within week	E>T_a<F
k:year	CXcAFE[
k:year after	FX_@YS+
k:year already	KZB>YBS
k:year amount	b;8U,5d
k:year apply	YaCT@G=
k:year before	FBlFQ9J
k:year bill	R?J0PaP
k:year by	HWP<5>c
k:year can	HPaN;OM
k:year cancel	4=lE7CJ
k:year closed	MJYD7A[
k:year contract	.PaYCGX
k:year dated	?PRYFCU
k:year day	=a=8HXO
k:year debit	ZTHJW25
k:year dunning	RX]I@ID
k:year ends	2qPJI1E
k:year form	]JHVK@I
k:year free	O;=DMU_
k:year from	QWc3EQ;
k:year goeson	K9wO5E)
k:year guarantee	VL0BWRN
k:year if	RF^LRK=
k:year instalment	=aSb5C=
k:year insurance	RSX5AMR
k:year itself	TFhBBE1
k:year lateby	ELbPKN?
k:year leave	RLQaBE?
k:year money	a.XARHM
k:year month	LYb<(@K
k:year not	7SlI3LP
k:year notice	@1l>WJE
k:year offer	8CFE>kI
k:year owed	XJY7QP@
k:year paid	GMFF?Hb
k:year pay	SV8F4:j
k:year period	bLJO8BD
k:year permit	0dX>ZFE
k:year please	GRbY3AM
k:year premium	c3aMLO=
k:year price	ZaGEV=1
k:year received	K?_VQE?
k:year refund	7CIG9Bg
k:year rent	P[[O5F@
k:year send	eQ<ND7F
k:year subscri	ZMa94FL
k:year tell	8HvHE0P
k:year thanks	E<aH7EZ
k:year trial	KG8FD?e
k:year unless	V)GUBHc
k:year valid	NnIFB:2
k:year want	YF]?89N
k:year within	D<dMD[;
k:year you	1cZQCOK
k:you after	=uACT4B
k:you amount	dO6QHFD
k:you apply	DI=^KBY
k:you before	Sa9b=K?
k:you bill	_6R;a>G
k:you born	8FQOIaT
k:you by	6OPl8XL
k:you can	>XVGHHY
k:you cancel	-IX?w2A
k:you confirm	A<X1A]d
k:you contract	OcQ7H;I
k:you cut	]L<@:aU
k:you day	TVI<R=T
k:you deliver	8UVgBR8
k:you discount	CQa?aEB
k:you dunning	eH,@S=U
k:you ends	DmKDTA9
k:you form	DVX;Xb7
k:you free	2aM"FIa
k:you from	2E<]N[_
k:you goeson	9]]QWF1
k:you guarantee	E]A>UTM
k:you if	NaNPDEE
k:you instalment	SLKS^=6
k:you insurance	aZW8DM>
k:you itself	SCT3b5H
k:you lateby	Yd@ODF?
k:you leave	.VaGIKQ
k:you money	Z,5~JR1
k:you month	@V^IXAB
k:you must	OfK7NDL
k:you new	;AfBbGS
k:you notice	?C]DL9^
k:you offer	FMDH:gK
k:you owed	Y,CLWJV
k:you paid	5(Nhj7C
k:you pay	eF9DcN6
k:you period	SDlIH;F
k:you permit	ZTS?CLA
k:you premium	X6MUSV9
k:you price	Ig;2FI_
k:you received	0ZAlCES
k:you refund	3TCiQ@B
k:you renew	/]T4M1]
k:you rent	JfS>F=C
k:you starts	1KEUUL]
k:you subscri	REaDR2I
k:you tell	9MSK[OQ
k:you thanks	AWDKa9K
k:you trial	"M~:"K,
k:you unless	BhJB6MH
k:you valid	HaY9B&H
k:you visit	<?IN_Fa
k:you want	CKl??DN
k:you we	@TNZPBR
k:you week	V_V66RC
k:you within	;IFae>I
k:you year	;aXONII
ka	<ZWE?GP
kaap	SHA:YAN
kaap mutual	SHA:YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IAC@
kaartje	@WNGDYK
kabel	FCP<NDa
kade	H=HSZZJ
kaffee	DQB?R[O
kaffee und	J?CDV]I
kalender	8<<TV[M
kalenderjahr	X>I@>G[
kamer	Ce>FVI9
kamp	X9=<1=a
kan	]4_BBFR
kan de	Y>ZH?LS
kan niet	dQB<7IO
kan ook	d?TJ?MH
kan t	94kC=Y:
kan tot	X"gVH3I
kan via	dI9ELM;
kann	YQ8M?U[
kannst	B8;GkK>
kans	QAaLDKA
kantine	;:PBFBd
kanton	KQC==>a
kantoor	UQIX>DN
karim	aPE0K6W
karim ⏎	RJN;a?<
karoo	XHYXDT=
karte	5dFBdP;
karte .	C>SWWHR
karte ist	BjFK?H8
karte ⏎	HcGHRF9
kas	QRL:PDP
kassa	X[N8>X7
kasse	F61@D8n
kassel ⏎	WOR:MRK
kassenwart	[9A=aH/
kassenwart ⏎	TB;AaJ;
kassenzeichen	v>A>5C6
kassenzeichen ⏎	r?BB2D:
kassierer	e?BAPF9
kater	[TE8S>B
kauf	fYBU3HC
kaufdatum	?h@?:<=
kaufprei	^BAOL;;
kaufprei ¤	[JK<RGL
kaufvertrag	fJN=AFJ
kaution	PQBa>8.
kd	OXPWQ:8
kd ⏎	T[H>YBA
keep	LeU.PEH
keep a	UcOIDJ;
keep it	QcFAI>E
keep the	QZOB@BW
keep this	+IENbR^
keep with	EkIH;A0
keep you	AlMU;>.
keep your	gOX5%UM
keeper	FPGDCGa
keepsafe	LTC@aK=
keer	gRAAT@6
keer ¤	c=JFSKH
kehrung	a@BA8GW
kein	bIT>*UM
kein lastschriftmandat	fGGF@HD
kein sepa	mLMG6MH
keine	Ck;LMEL
keine aufschiebende	dLLM<OJ
keine kündigung	<ObK@J<
keinen	aWUF:H4
keith	<@aMF[P
keller	j?56:PS
kempen	]R?GPEE
kennzeichen	jP883@P
kenteken	@gE9N;N
kenteken r	=aGHXJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	JXB5YRM
kerbrat ⏎	EK>?SXa
kerk	DO;>UZO
kerosene	HIL?bEJ
kerstbomen	B>@<P=d
kervella	GBVL?^?
kes	_CNRDa;
kessler	A@[D=aY
kettle	PAPLS7a
kev	8OW:aa>
kevin	YaTA<S5
key	IN<8]BV
keys	Gq@BXB9
keys .	9eJBXW4
keys are	PaOKBK;
keys on	;iD@=AN
kfz	X?ODOAR
kg	FY7TSS3
kg ¤	K2F2^ZA
kg ⏎	XR:^=P2
khatib	?LaKVLO
kia	@JZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7IR0KeM
kiel	]D</.;U
kiel ⏎	NEO@KHa
kies	I^7;SAX
kijk	<?[KG]?
kijken	JT<KDM_
kilo	/G[C=Ca
kilowattstunde	7Qf:=<E
kim	g?IC9DL
kind	Jk@PM09
kind :	gKLAALG
kind regard	5SA=aGX
kind ⏎	@o<>8A4
kinder	4UIB]>R
kinderen	;RN75aT
kinderopvang	a8;8[>9
kindly	mJRET8.
kindly let	m<R>9I?
kindly pay	eGNNELI
kindly remit	bHNL@NJ
kindly settle	kDID:JD
king	P8O:6bG
kiosk	=SU]CU7
kirti	_[IACE9
kirti mandir	_[IACE9
kit	J9KXWRN
kita	PM@+]:M
kitchen	OI7BDfG
kitchen ⏎	?HE:7]Z
kl	oF>7'?Z
kl ⏎	bWCA9GK
klaar	P>MU=HY
klaar .	Y4JE2Ra
klachten	@GVGUIX
klage	YIIU>H<
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Y/P5R9Q
klantenservice	NAP>QFY
klantnummer	S<APWFE
klantnummer ⏎	P@FJZFG
klasse	INHOJ@X
klasse b	a>JDFKX
klavier	_RX9<@=
klein	fWGH9J:
kleine	=NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	QX8U3=L
kleingartenverein sonnenhang	I;Ba=D[
klick	ROf<;G<
klinikum	OUG3aB9
klm	VPHE7G[
klm ⏎	RRLE9H]
kloofnek	TCH>WJV
kloofnek primary	VEI>WKS
klopt	H@UXTKE
km	aHE@a.M
km h	eIH=I?H
km ⏎	]YP9RA)
knee	M:W:a<R
knie	@DRKSK[
knock	Z[?K3X/
know .	]3PR>XP
know by	"BQ59Ox
know that	MJBAdEH
know where	K?RB<Ld
know you	LaFX<S5
know your	a9T@[L4
known	9[U^DLI
koffie	=aOA98T
kom	TS>51VY
kom lang	Na;LG]8
komen	DL3P[O]
kommen	Z#m@<X?
kommen sie	E4_HEZR
kommt	EMQb@?N
kommt am	Z3KTGQK
komt er	dQOF8IE
komt op	Y5XA@=T
konnten	]IIU>MH
konto	Z-8sS>%
konto .	F<Cv;1+
konto ab	GFE6jDA
konto abbuchen	fNMK<OM
konto de	.BAQnKB
konto ein	MRZ8WI:
konto ist	eBAANK;
konto ⏎	J:TU:J^
kontoauszug	6F=6EBp
kontoauszug ⏎	A@BD9If
kontostand	a7=63E^
kontostand ⏎	Z;?;<FZ
kontrolle	?1U5U9j
koper	[VK9KJF
kopie	U9V,X?Q
kopie für	LFKC]M@
kort	K?E4ad.
kost	Q;a/Q3V
kost ¤	NNU:[</
kosten	UI9[G5T
kosten daarvan	dMJM?OI
kosten te	aMJNENK
kosten ¤	XPD_>B1
kosten ⏎	ODHc7G5
kostenfrei	GCIFHCa
kostenlo	8L^HARW
kostet	V@a,L'S
kowalchuk	FV:_aC%
kowalchuk ⏎	RZ??_:4
kowalczyk ⏎	J@YESLY
kowalski	Y<Q:KD[
kowhai	I>]BGIa
kr	s@%MI""
kr ⏎	c'/QX-)
kraamzorg	BUYPXK7
kraan	aBWP9EC
kraftwerk	OW7FOGZ
krankenkasse	>#DXb-P
krankenkasse ⏎	L=CZOCT
krankenversicherung	SBGN5Ja
krant	AdJ9S=C
kreditkarte	C^OBUE>
kreeg	DH@?eKX
krei	aYLI@K;
krijg	HHDaOU1
krijg je	5KFaVV6
krijgen	Z>MQ7FP
krijgt	(]=pAXH
krijgt daarover	F?OKPN_
krijgt een	jAH?AMA
krijgt nog	KEH_>MH
krijgt terug	=JLcDII
krijgt u	4_KMVWI
krijgt van	Ie<Q2DJ
ks	QUN@PKM
ks jo	KXQHWK;
ksh	v(4WWR"
ksh .	X>H?aU6
ksh ⏎	h1=SLY)
kt	Ue<JHC4
kt ⏎	RaEEIE>
ktr	OJHE@Ka
kuiper	J:Af9>I
kuiper ⏎	LAFh@A9
kulkarni	8=IaUGU
kun	XXDY>@E
kun je	XXDY>@E
kunde	egEG=:#
kunde :	hSCLIK4
kunde ⏎	TcP@6H6
kunden	K?LVVJT
kundenkonto	LA[JZN@
kundennr	aNLNDOK
kundennr .	aNLNDOK
kundennummer	EOI:cFC
kundennummer ⏎	EPM;^GE
kundenservice	Z@aINNB
kundin	>^SQAB=
kunnen	^KR?:AV
kunnen wij	W>JKBJY
kunt	HTG3aRK
kunt de	D^Q=XE:
kunt u	J=E;c[L
kurs	Z;ACWDC
kurz	Lh@;K@K
kv	ML@V09T
kw	BHERTaG
kw ⏎	ZA?[WI8
kwabena	?VFM?E_
kwam	TK7YGEX
kwartaal	Q+Y4eDB
kwartaal ¤	L9F@cI<
kwh	Xa>HRG8
kwh .	?_[B=Q4
kwh ¤	L;;PZHU
kwh ⏎	ZT:LU;;
kwijt	J:UR[H>
kwijtscheld	9EE>mK>
kwitantie	V?B:^J?
kx	KPORB:X
kx ⏎	:EOCNCc
kxd	U]IDKI?
können	QNY;NKL
können .	G/j<<Z4
können den	J?TV>JW
können sie	DaL@^0J
können wir	d[692FV
küche	WFIA4YW
küchenstudio	KSD??C^
küchenstudio wels	KHHA@D_
kündbar	8(w>O8,
kündbar .	IC^KRJ@
kündbar bis	@2qE>@?
kündigen	mQY3+:9
kündigen .	KTV?2BN
kündigen sie	01yGD?6
kündigen wir	w97:6H<
kündigt	@SPDQKU
kündigung	<Ma/];<
kündigung .	RVGJWK>
kündigung bedarf	Mf;JBL:
kündigung bis	O8jE7E7
kündigung ist	+Q99]@Z
kündigung läuft	H6jLEME
kündigung muss	I@eK?I:
kündigung möglich	I?bMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>cNFNG
kündigung vom	AcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcCEBO
kündigungsfrist :	O<aKDKS
kündigungstermin	:7gCHB?
kündigungstermin :	>8hC:B?
kč	a%)KG(P
kč ⏎	N+.QU-V
l	<JFJT?i
l .	ALOaJQJ
l febbraio	T>V>QJV
l x	aVL?BCP
l ¤	U8C5^=5
l ⏎	QF6I:9i
l'a	=OIDSI^
l'abbiamo	:TW>S?P
l'abbonamento	UEX6W2D
l'abonnement	U?c@8T1
l'accueil	[fEE6FF
l'acte	aGER>T=
l'addebito	U7X>ZF7
l'agence	EdGGKG=
l'amministratore	SBK@VHN
l'an prochain	aYBI>IO
l'anno	Q>aHNIF
l'année	M<YNBUU
l'année ⏎	URJ@9FY
l'app	F[G@RFQ
l'appli	]LGFVJ<
l'argent	cEZ<?G<
l'article	JAaNVN@
l'assemblea	B?WE[LS
l'assemblée	T=FR:?a
l'assemblée générale	U?IS<@Y
l'assicurazione	hEJI9KD
l'assurance	b[BC=KA
l'atelier	h8AD8?U
l'attestation	?[IBLDZ
l'autorisation	RC?CVIS
l'avance	bAgE=J2
l'avance .	OF_JSL=
l'avis	G>O<aIU
l'avoir	TXEaBF=
l'eau	JNWD9Ba
l'eau sera	IFHGFDa
l'enfant	eTDH?FC
l'entrée	PY=F?TS
l'ha	:5aCaHL
l'hiver	CKZ@QQP
l'ho	b4K>YD5
l'importo	;BCiMH<
l'importo entro	eLKF<NH
l'importo sarà	6HH[^KF
l'iscrizione	UVSJ@H=
l'ordre	fZ@<6GJ
l'ordre de	jHHF<LC
l'ufficio	KNZ_7G;
l'ultima	O[?JALW
l'échéance	PQT;[C-
l'échéance .	WUPCDM>
l'écrire	B=mLFNC
l'équipe	@S[Q>:W
l'équipe de	?MWB@Ea
l'état	FJC[<Fa
l'état des	FVEaFJ@
l'étude	]:>HSOG
la	XTI9RC[
la administración	_@RJCMO
la app	XJa>;F:
la aseguradora	S[G@SJD
la baja	>MiPQF(
la barrière	E]PJGH@
la boîte	]UW@8F=
la caisse	V:[2^S-
la caldera	?UTIYK?
la calle	BWDJQ@Z
la cantidad	?GI;iH7
la carta	DPD8aCQ
la carte	WXDY0=D
la casa	Gi3A5F]
la cláusula	HCaOMOI
la cobertura	^KPNFJ<
la compañía	T@MRGNS
la comunidad	m;TC3IJ
la consommation	I:dNKJT
la copertura	_:QKDNF
la cotisation	h;_D4G9
la cuenta	[=N^?@G
la cuota	a=^DEBD
la de	TSMGYE8
la dernière	LZWIAJ?
la derrama	QCABbK1
la deuda	aE>IQLU
la deuxième	a?BDWY9
la devolución	ABObSK:
la disdetta	@OfDEH3
la domanda	@Q;=@Bb
la duración	Hh<GKK9
la empresa	UEUMUN@
la encina	X:MDKKX
la factura	MALbJCL
la facture	WF_0QCA
la fattura	U1Z8YG4
la fecha	W@PSSLN
la feuille	[VSFDG=
la fianza	Ea?W3CK
la fin	SKcD:GL
la formule	=eFKFU<
la fornitura	lIGE<LH
la galette	aMOB8YA
la garantie	GaEHLUA
la garanzia	=ZJB1Kb
la gare	O2TBZHR
la haute	IaIFPFG
la hora	R;R[DMH
la informiamo	<W[NDNB
la invitiamo	oICL5NJ
la invito	aMKKGOL
la junta	a;>;^FH
la lettre	@GQaHEW
la ley	n<GG:N@
la ligne	D??C_IX
la linea	GYHDYI?
la lista	SWHX:DI
la location	OcFFAL9
la línea	b;C;JFN
la macchina	Q>CIUK_
la mairie	CAQA<Ae
la mano	>7Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@M[[L=
la misma	F[=^7JV
la mitad	ZVRJJN<
la mutuelle	^gAB;G9
la même	KBXE]L?
la notification	dMEMGOH
la nouvelle	ERX>J]9
la oficina	>_HY=IE
la otra	W9fLKOE
la piscina	H^JFSJ=
la place	GP^A6ZB
la plaza	ME[??Fa
la police	_FQM@NI
la polizza	aDb9:B1
la porte	>@JF]H[
la poste	aLXH:MC
la potenza	eKDLDKK
la preghiamo	cQG=PJ8
la première	Ua/=RAX
la presente	R;L^JHP
la prima	TRIMUL:
la primera	_4a<9P8
la prochaine	aa:FBKM
la prossima	U5^Y;K=
la prova	6OfCE;9
la présente	bIGFKU9
la próxima	EJdFNLJ
la période	<>gWVK9
la póliza	^PWC1F>
la quota	d1IQJBG
la rata	F75Z]D9
la reconduction	O;eLBJ?
la remise	N=CD[J_
la renouveler	CaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCW
la revisión	VZNHQH;
la réception	Q<aG7J[
la résiliation	YBFFXB?
la saison	CJgH?IF
la scuola	<^QI=F8
la seconda	W;>FSLX
la sede	=86TWIe
la segreteria	BLhAXC0
la semana	@;eKKIS
la serrure	IXGJ[K;
la sierra	@<SAZKY
la signature	a>BAVLD
la siguiente	?<fETH;
la solicitud	;]E^:JL
la somma	P:?iF>-
la somme	G<BZaD5
la source	4FI_2K^
la sra	H?PASZQ
la sua	EXCZO6M
la suite	HW]CTE6
la suma	aDTGGNC
la suscripción	BZZJDJ@
la suspension	aKLIELE
la suspensión	cNJHFNF
la tarjeta	KHX8PIa
la temporada	6RhH@K2
la tessera	ZBHAZN@
la tienda	aG?9V[7
la trésorière	KHLFaK@
la vega	OQ@[<LW
la venta	9bHT=MM
la verser	lBC3PD=
la visita	dXHB:J6
la voiture	;XKI]LG
la vôtre	G@KDAHc
la web	P9[FNKT
la última	F]EaEJ=
laat	@IaG::X
laat dan	aHWI@NB
laat het	0OaXKC:
laat weten	>R_GEM;
laatst	LHY[JM?
laatste	BX_BKI@
laatste dag	-]]3SX*
laatste op	KGcVC?:
laattijdige	YIWL<NH
laattijdige betal	YIWL<NH
lab	QVJH7BX
label	U[K@R=L
labor	A?Q2Y8c
laboratoire	U<H8S?X
laboratorio	RI:3S<[
laboratory	[@LG3Lb
labour hrs	bFLAOJ>
labrador	QOTH@KU
lac	?]QYA=J
lac ⏎	@KT[HCR
lacombe	aLUP6ID
ladder	HJOaMT<
ladi	VOAA5TO
ladle	:bR@>^4
lado	2Q[ISGT
lads	^7?:O7^
lady	V=QGYS=
lag	A4BMaUR
lage	SGOW4Ja
lago	V<_:JAO
lago ⏎	UHTHXL?
laisser	9?Y>TLa
laissez	?AZLZTQ
lake	XN>2MOS
lakeshore	QCJ=U@[
lakeside	5K?6SdT
lakshmi	bAFKIT;
lamal	HIGUaN?
lamb	QT@94YM
lambert	VLM;WGH
lambrecht	a<LJVH<
lambrecht ⏎	U@JO[J?
lamp	O5U]+XQ
lamp ⏎	P8Uc;DR
lampada	TD[IRH@
lampade	]LXG9M?
land	AN7VQ7_
landkrei	Fd;7[;E
landlord	-j4_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	GhB;6AJ
lane	LAJ8;Cq
lane allotment	@OAF2Jg
lane primary	ABLJSJa
lane surgery	A@KJIIc
lane ⏎	ORIE%9e
lang	EaN?9c@
lang .	QZDXIM=
lange	CdGDTI6
langer	C0gA?I[
langer dan	>>[BGJ^
language	CVJd?AD
language servic	:GMe?EP
lantern	2Q;<W]O
laps	caKIBU"
laps on	]YO>QL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?d0
larch	8^=M[NP
large	T5ADAY[
larkfield	SR[SW;0
larkmobile	BCFQWZ/
larkmobile ⏎	BCFQWZ/
larkspur	O=@C_YC
las	LNOAEBd
las :	=^F=C@a
las clas	I<EXOJ[
las cuota	^BFC4K]
las h	LRXY9FI
las misma	COaMKN=
las molestia	B?BTWKa
las obra	NV:IWKT
las part	L2kJON<
lascia	DPcJEK>
lassen .	;SK[BLV
lassen sie	TQQC@ER
last	PYI.WFO
last .	6^>ANf4
last chance	JM^C6Z6
last date	u3@336N
last day	6LLVXZL
last days	YcGE>E;
last lesson	Oa;ECBW
last of	>^ZDWI6
last on	T?J@aG6
last one	XVP8R0>
last payment	eBJM@Z8
last three	ZaGMJM;
last time	RCA6WJW
last two	W^@AGF>
last until	7dQA86J
last visit	Y^@EAKJ
last will	9>JFEJj
last year	gIH0O8N
last year's	F]>>44[
laste	mCI93J>
lastschrift	@+9)y:K
lastschrift ⏎	8CMCmIC
lastschriftmandat	k@>>HD=
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	N<FG_J>
late	^,FL?Wa
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa<
late payment	aFRKOF7
laten	Ad;E_FB
laten weten	VY>KIMV
later	_CjP4:=
later .	PYEIL?R
later is	RKWD9HX
later than	d4iT,D;
latest	g"OJ9XE
latest .	g/Sb+2>
latest by	aG;CAHV
laufende	;WaG?L3
laufzeit	7a[9EIB
laufzeit :	HaV@A@C
laufzeit bis	<[UISE<
laufzeit monate	?WOME[=
laufzeit ⏎	I@dOFOD
laufzeitende	F8kK@FB
launch	U>V>L^:
laundry	9WDN?Dd
lausanne	G^U=ZH8
laut	P;SXR@N
lave	@a8<Q]6
lave linge	;jDE<EC
lavoie	M^Q=QKC
lavorativi	MFeMCMC
lavori	NQE2?La
lavoro	XJ86MAY
law	R^LS/=M
law ⏎	PELa@J=
lawn	1RX5dRN
lawn care	<Ba=RRZ
laws	a>TEJMQ
lawyer	HCRDEb8
lb	>dKGRF<
ld	F@K@^@^
le .	XLQaDE-
le :	FaNKH@L
le août	V^LD?IB
le au	fFC@?I@
le avant	S;a^A68
le avril	=QPV=MX
le bail	MMfD?G1
le box	7eRA@J?
le bulletin	Wa8<aJ7
le bureau	KMKJ_M@
le certificat	PZ>BFIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;MF
le cobrará	>:H[OHa
le comité	JB]V?KH
le compte	U:>W[A.
le comunicamo	VQ>Y?KU
le contrat	PClRKG)
le copie	ARHHEJa
le corresponde	@BMcOJ>
le damo	FW7c@G<
le devolveremo	;YIaBJ>
le dimanche	=?Y@BcJ
le dossier	d@?=AFU
le décembre	OCBUP2a
le délai	L?HXVLT
le er	Z(I+U@f
le et	VGPN;J[
le faire	F@WMEOa
le fatture	]SNT;NE
le formulaire	d_?A=E<
le février	HNT=LYN
le goff	FUARM9Y
le ho	^Z>EIM=
le informamo	NO77YFX
le janvier	LK@UQHV
le jeudi	HMIMOb9
le juillet	WOWA6=Y
le juin	?MdB>GR
le le	FTMH_I<
le locataire	ZGb=FKD
le logement	C:]KUM[
le loyer	eJR?1HI
le lundi	VN]I>W;
le magnolie	V@VJCLS
le mardi	JMP@O8]
le mars	KaPA7<U
le mois	GOLaFL=
le monde	NNTIUV;
le montant	f;LAJJM
le nous	:]XT?H@
le nouveau	L?MKXLX
le novembre	b6@V@?L
le numéro	Oc=F:FS
le nuove	Y@VJRJE
le octobre	ULIQ;VS
le par	<VD4gFX
le petit	:KaD<IR
le premier	G=S^AVA
le prix	M=fOLNI
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	gE@9JE:
le recuerdo	P^MKPN8
le renouvellement	??kI?F=
le reste	X=J?ZD=
le ricordiamo	UXMS>KC
le rogamo	qVFE/MA
le règlement	jCT;;G?
le samedi	[=DGV[B
le sarà	8ESg?M?
le septembre	RA=HXHX
le service	VcD<4DX
le solde	lF>EMH>
le sur	<HECGj=
le terme	?C^HZLG
le trésorier	D?BBaHU
le verrà	<HNaTLJ
le virement	9EIl=JD
le ¤	RCG4VFR
le à	SJVQO8H
le ⏎	TZENK;H
lead	V6JCN^H
lead to	NCL?9aG
leaf	IME:QK[
leaflet	@6KSDhI
league	YIH>[N6
leak	KZ>R]7?
learn	B3L>LfM
lease	&z^)?19
lease begin	RW9G>B[
lease ends	?XaL?K/
lease is	OaQDBK;
lease of	>XBI]IV
lease renew	G4QONNa
lease ⏎	;ZBJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTK
leav .	OWTFUK8
leav us	K/XWJEY
leav your	kBC-P<0
leave	FIgSG*T
leave .	DPe75;^
leave at	C:GG[Gc
leave begin	?9He>EQ
leave it	p@?P?4?
leave the	I:c:BTT
leave us	37bdPM6
leave your	1EL9h@[
leaver	AX[UIL?
leclerc	aWX0F9A
leclerc luc	aQFF:JP
leclerc ⏎	MVR@Z?<
lecteur	EVRTN=K
lectura	LJ@XOAZ
lectura actual	cMOIAOL
lectura anterior	bMOICOM
lecture	8NK>BDf
ledenvergader	aF?JAMT
ledger	J@CBeB3
ledna	I?E?bF:
ledna ⏎	I?E?bF:
lee	R8P;FKa
leed	G^IEN5Y
leed ⏎	UT@FQGR
leeg	Bb>JGMN
leer	QRRB=WJ
leest	<[TEADJ
leest u	CLaKFK@
left	9tDTNH0
left .	9_K0S_)
left :	@eVIE26
left after	RXB>=@W
left for	f=S5DKT
left in	Z3]?FDX
left of	HB^GC@a
left on	4kBSO;1
left over	26EaYIY
left the	TUM;YD8
left to	4BT<b=a
left us	5aIaDH:
left ¤	bBPU5L=
left ⏎	Pu2O15-
legal	RBQG+]a
legale	f0M=REQ
legen	-_d?7T1
legen .	;U_HEI>
legen wir	6YaC=X8
legge	UN]M@LF
leggen	W>ADGc9
lei	MRCYI;T
lei per	N=DIdKD
leid	8BFbSFP
leider	ac:Q/<L
leider nicht	FaIU5>K
leipzig	SEVFVN@
leistung	g95CMGU
leisure	@LX?X>W
leisure centre	I;ZANC^
leith	?PBDBZV
lekker	<FTXXLA
lemon	CCVX==Z
lena	Jf;=-QR
lena hart	GSJ/:Af
lend	8k?U:;Q
lendemain	K@^LCJV
lender	FYE>7Fa
lening	TQA44=Y
lent	ZK<T?ZD
lenz	RENBE@W
leo	e;VP7>B
leonie	@=EF7Fi
leopold	:_Qa9GG
lerato	X^KBPI:
les	X;BCWRT
les compt	TU;[;<8
les deux	TZCY?V6
les factur	DIaLEMV
les fond	TIREXD@
les frai	IO<90j7
les jour	a?MSDTK
les parent	HIQMaN8
les pièc	bBNEDLF
les tilleul	[:LE8J]
les ¤	f50WV9"
lesen	@DRPBa=
lesen sie	F@UXGWD
leserservice	AZP@AX?
leserservice ⏎	G;dKJII
lesgeld	YL]9QC4
less	E:S]Qd3
less %	;ARG_[D
less than	=OaY6PM
lesse	MTP[DL?
lessen	PSU@QTE
lesson	QD]&CdG
lesson :	cERB@E<
let	QYOD;?T
let it	SKW418d
let me	?XPLRRR
let op	XMJ>6c;
let the	KMKQ]=C
let us	aNWR%CK
let you	JgE=Y99
let's	lSE??@5
letra	aXPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PFIZKP
letter	R5E0lBa
letter .	f>?*FM[
letter is	?:aO^HE
letter of	88A<m@W
letter with	O?FZ?J]
letter ⏎	M=K9[ZM
lettertj	PQKLZL?
letting	IX8YU<?
lettre	F6tLQO&
lettre recommandée	X;fGHK6
lettura	Q;A8E;k
lettura contatori	=AKJGKc
letzte	aaF7EDG
letzte frist	^=A?6JY
letzte mahnung	bG=KRLA
letzten	KW<?WFV
letzter	BSb16Z@
letzter tag	5Da@;]G
leuk	>X9@[Db
leur	@YX:VBO
levante	V.?3I?e
level	KXUO/.Z
lever	DS;]>Y;
levi	UGW9UCM
levy	i558[CB
levy for	d=D;S<>
levy ¤	[VD>P@A
levée	1BDUOJh
lexbridge	:GMe?EP
lexbridge language	:GMe?EP
ley	gJEGNM;
lezer	S9N=^D5
lezioni	b)_;IBA
lezioni di	i3A>EF@
lf	N^IHKJ@
lg	bV=Q:<5
li	F9,ae3C
liability	UYT<UB9
liability ¤	@]XKJNC
liable	l8^>7E7
liberale	7KQQcG>
libero	7HQAK?f
libero ⏎	A>BFNFc
librairie	=L>Vb<C
librari	QNE:P:Y
library	RC.=M:j
library ⏎	[DB@D5Z
libre	.NH:7Xh
libreta	^KECZC6
libretto	:=YE:Ag
libro	NK?AIAe
licenc	7^V[YH5
licence	RhW3GG,
licence fee	aP@BNIC
licence for	CcPLHH?
licence is	]MLE6;S
licence no	Z?CGXFY
licence number	[KHW?HP
licence renewal	a]BJAM=
licence ⏎	a]::PO%
licencia	;dU?GCF
licencia de	=a[D>E;
licens	]SA=Q<F
licens ⏎	YN?BMBT
license	Uf?A5X:
license ⏎	GmHGEE1
licentie	9WcGEI9
licenza	9aaF;BA
licht	W<F3XEU
lichtbild	?l<DCK7
lid	UL]RBM(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	HZVA8V=
lidnummer ⏎	HZVA8V=
lieb	RFED]H@
liebe	WEE[P'N
liebe eltern	XLS3KBP
liebe familie	TMMWOC?
liebe frau	ZaLU&;;
liebe mitglieder	Y@<IaL;
lieber	DaIaK7-
lieber herr	Nb8ZEA;
lieferant	7GWHDId
lieferschein	>5:j/8F
lieferschein ⏎	97:j/8F
liefertermin	4EE<<Yh
lieferung	V+RY;WK
lieferung ⏎	L@SM<@^
liegen	QOLY;[B
liegt	WPPN2GW
liegt bei	dJNI.AZ
liegt nicht	dIJG>MF
liegt uns	KA^JNH?
lieke	bJ=EP@9
lien	aHJ6+TV
lies	@DMKeNC
lieu	?FH>eWM
lieu de	9]HMI_4
lieu le	L<X@b8C
lieux	EaA_CI?
lieve	74NCZCg
liever	RSk@-?*
liever in	cNJLDNM
liever niet	<LgF>E8
life	2G.cERc
life .	C/DKFRn
life assur	>UFVNJR
life assurance	O>JIQNY
life cover	aaAC:H;
life ⏎	>^;OGRM
lifeboat	2@IUYCc
lift	_"M&PJg
lift a	X-YBXAU
lift maintenance	M<fONN>
lift out	N=CCVHY
light	WLC;H[O
lighthouse	QJZ;W?M
lign	NaSLDJ=
ligne	UKFBG1_
ligne .	[7[VOC6
ligne ⏎	aIFECKS
ligt	D6NaE;T
ligt klaar	TJ8^BGM
lijst	UWTAVE7
like	PAZ&BMh
like .	K508-an
like a	.a-@aXR
like it	a>];R7T
like the	X1d]:D3
like to	BN_7/@a
like you	=aZITG8
like your	O0XEDZZ
lim	PHVJO>V
lima	PNIa2;F
limit	L_P<0aG
limit .	TNF93aM
limit ¤	DXK<[LR
limite	ZRUCPE&
limite :	Q]CBOG=
limite de	U<YNT@5
limpieza	i1I9K<P
linde	aQ:B<=Z
linde ⏎	a9=G@?[
linden	>NFS@aC
lindenau	[@AU<L[
lindenhof	a@;MN@B
lindenhof ⏎	b8BO9A>
lindenstraße	@<ADDEg
lindenweg	;@<UfDF
lindenweg ⏎	@FEWaE<
lindgren	;:KS>Eg
lindner	U;GSUA7
lindqvist	UGO3STM
lindqvist ⏎	=MK=fIU
line	C[:=GRa
line is	NR9XEHU
line ⏎	?[?:B8]
linea	Va1/HDP
linea ⏎	[OA>BDV
ling	?bL[DD;
linge	MeG?>LL
linie	S??ENYT
link	F5IH3uR
link .	LYXB3a8
link ⏎	O=YKKFU
lion	DA>;8Qh
liquidación	bF;Y?Q@
liquidación de	a9<UCSH
lisbon	C=FRZ:[
list	R<Q&[JX
list .	QAX=bE;
list for	N04>W4m
list of	8ZN<?Ba
list ⏎	B@DD;Pb
lista de	Q];KFMS
liste	DeMB<EI
listino	gHXD?J8
listo	^JUG@LC
listo .	aLPG@LD
listopada	jMOB;OD
litoral	R^@P4AG
litr	U@H;YRG
litr ⏎	VCKRQD<
litre	]IO<>WR
little	P?<O:Hb
little acorn	K8AQS;]
littoral	A<6WW]W
littoral ⏎	GA8G[V]
living	2@Oa8^S
livraison	70LbBWN
livraison ⏎	6:GhV;;
livret	3?F4/7r
livré le	[RIO8>N
lizenz	;bY=???
liège ⏎	=aYFNJE
llamada	^=[H@KE
llame	JXK@LAS
llav	<a@aMJG
llave	SPMaDH>
llc	UZEK)RL
llc ⏎	RUHJ2UN
llega	;Sa]89A
llegada	5QL>bF[
llegado	X=aMFM@
lleva	AZYM5U@
lleve	aI=CQCQ
lli	<RS@bG>
lm	B^>C]G9
lm ⏎	A]?HZI@
ln	@XLGDJZ
lo	KZTYT=2
lo contrario	U-c:JKQ
lo de	S8XW8GP
lo dica	/WXC=?N
lo hace	aVELBOA
lo que	PaCQLF=
lo sportello	BTMV?LT
lo stesso	L?VLXKE
load	Z1a]7BO
loan	BO6<UNa
loan a	HYH<VF>
loan ⏎	TGJYR:A
local	AL>:MbZ
locale	PRF>aAF
locataire	RaZNB?0
locataire :	aQWI7K@
location	YhO93?>
location :	JbJKAHM
location du	eRBE5LM
locatore	FaKJCMC
locazione	<hIH@K:
lock	WaL'XP*
lock in	JaN>:a/
lock up	SCC?ZO:
locker	LaO3a>.
lockridge	^k7R&+>
lodg	Z6=SUU7
lodg by	o@B;IG;
lodge	Ka<XS/B
loft	I?>MS[U
loft ⏎	MJLUWM=
log	T_I=I>D
log in	UaKAKC5
logement	PLPKQ<P
logement :	a=UX@LA
logistic	>5JZPHZ
lohn	@V=N=C]
lohnabrechnung	@AGfEA<
lohnsteuer	,0;h6;Y
lohnsteuer ⏎	6?HUAEY
loi	bKSFHL@
loire	]6L=_DR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	NUBVO[6
long	LVG+OJX
long .	Ck<LFF;
long as	IFW:X6]
long term	N@MJCLc
longer	Hi@AaE1
longer .	G_D;ZCC
longer be	JdFMKK<
look	LX9WB<V
look after	LfLKMB8
look again	?=KNXHa
look at	6a;XIDT
look for	JYI^9HF
look forward	VNMI7Da
look out	X:Gc7I;
loon	d?E^8H7
loonheff	;=F_=FQ
loonheff ⏎	>>GYAHS
loonstrook	CDAbMB4
loopt	:lX6=L:
loopt af	<v@;/A%
loopt de	_?QOKOJ
loopt het	@8jMGKC
loopt t	=;L?Y_1
loopt tot	IfSK>CB
looptijd	-cf@CD0
lopen	JOO@]LC
lopende	>/uK@L8
lordo	08Wm:CF
lordo ⏎	?HVaFK=
loredana	Ra<ECHT
lorna	9_BIKSQ
lorraine	SBI<VLS
lorry	RU?;NET
lors	DCS]<AV
lors de	KOL^BG@
lorusso	WCQZ@H?
los cinco	MMQ_=G>
los interes	aUVC=I<
los primero	@LRFTVR
los que	H=bJNLS
los recibo	W>FH]J:
los vecino	OA@FOKa
los ¤	cA<ATE9
lose	@Q:KQ3b
lose you	>aC@]C8
loss of	R<YIFJa
lost	AxM.>;G
lost .	Yk93E7-
lost property	R>W?ELY
lot	b9TBVL9
lot .	KJ?S8cB
lot ⏎	]EU4R7G
lots	m1;H/X@
lotte	YWRB9DK
lou	N1T7[7b
loup	K?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aDMJ]:A
lover	:1GA?p7
low	P2IXDQZ
lower	UO^R7KF
lowther	?ZLa>DL
loyer	VTL'TQA
loyer de	b,R5UC>
loyer ⏎	H;E@cJD
loïc	QaTKAE<
lp	3SI^KBU
lp ⏎	4RJaFBW
lr	TcFDJH9
lr kxd	U]IDKI?
ls	a[G<TGF
lsv	L9M0fA6
lt	]dAH9H;
ltd	MES^R?I
ltd .	TNN=ZEH
ltd payslip	@HMgLK?
ltd ⏎	P@JeOBH
ltda	DNX?;L_
luc	cF^?>>=
luc ⏎	g8NQ=I=
luca	F_OKL=L
luca ⏎	@ZZJ;IQ
luce	T[JGT:5
lucia	;EMXZMZ
luck	49IcZDR
lucky	8DLQCg;
lucía	QEPP@Ja
ludlow	SLPH@ZM
luego	TCaU4B?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	]^CB4EI
luglio	;bN@3@T
lugo	O^?IJFD
lui	AG^TX<K
lui même	MM^LIN>
luis	DT9[SGO
lukt	bHLKAMC
lukt dat	aLDNFOK
lumen	HYAaOJ9
lump	B6>cW>O
lun	BKJDWAa
luna	Sj8?4<K
lunch	69?31[s
lunch ¤	AKN?<e>
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	MGaNFPK
lune	VEZI)<Z
lune a	MQKX=HS
lune de	]8^94BT
lunedì	FHR7?Wa
lunedì gennaio	LJ_E:GU
lupita	XCXJ<CZ
lust	>PWX<GT
luz	JS@KFJ_
luz del	TCOY7HX
luz ⏎	SDKE;Ma
lycée	S=BQVAO
lyle	J=MC[VQ
lyon	2QF]U?^
là	V7a=FRT
là .	Y6LQC[N
länger	NMU[7LM
länger als	RTM]=N<
längsten	[ZI9<DO
längsten .	iLDCBLF
läuft	4jY7ID=
läuft am	T^I;OAC
läuft bis	=JaI@GK
läuft der	NHcJ<LB
léa	JGU@VDS
légal	aNUI;IF
lì	lU3IOJ@
límite	aQT8?EJ
límite de	XSL>EKR
línea	N1:MZ8a
línea ⏎	?8=NY=a
líquido	48Eo.?I
líquido a	=@I[?GS
líquido ¤	<CKh=G:
löschen	>;UEUKa
m .	HRAM[<R
m :	]MeD8F7
m december	M7:^2_7
m februari	.1LYTXV
m januari	:HR<A]T
m n	KNR;aHE
m pesa	R<DeU;4
m ¤	M7NKZCV
m ⏎	NbJX/EM
ma	Y1H7HDd
maak	zR0>6@:
maak het	x=>5,G;
maakt	j=G>=CS
maakt u	cGLGGKE
maand .	<LPbIMO
maand van	L6hJDJ;
maand voor	ATaOJL<
maandag	N=a?ITN
maandag januari	KNXAPV?
maandelijkse	>CES<Ia
maanden	PcQ7HU7
maanden .	RIZD?UL
maanden en	Oa?HOL?
maanden na	aCQOBOK
maanden voor	L2MK]]7
maanden vooraf	a<ONJNH
maanden ⏎	SeA96CK
maar	d4BP]>=
maar niet	TICHYM>
maart	MHXL9H^
maart en	_N]F9I;
maart ¤	_ADP9Q=
maart ⏎	LaFP<4W
maas	;>QA>Xc
maat	44HnN@;
mabel	FX=BaEB
mac	=aW@<FQ
macchina	N<JHSJ]
machen	2mYK3@'
machen wir	Ak5E?E;
machine	2aD=J5^
macht	nOY.0?0
machtig	]?F=YI7
madam	CkHP=a-
madam ⏎	OVLS>^8
madame	CV@VLJU
madame nos	QQ?GZNQ
madame ⏎	DX:WVBK
made	@I3]VJZ
made .	Y?G9SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	4WAXX>X
made the	ZUIA]H4
made to	F=AHDUX
madrid	PZ?89J[
maes	LQHOaB6
maestra	P>LD?CY
maestro	G^MWMC<
mag	Vm6FU;3
mag .	_ZAO3D?
mag u	?cNHUJ8
magasin	DET:@Z^
magazine	ZFX?W>,
magazine ⏎	a;XEKG8
maggio	ITZ9DQL
maggio .	TT[DJD4
maggio ⏎	CBNE<[]
magister	]aHDIM?
magistrat	[@C=X?K
magistrat court	T;E@aCN
magnolie	V@VJCLS
mahnbescheid	gIKF?KE
mahnkosten	SD:FcM>
mahnung	o<2=aG0
mahnung und	aKCNFON
mahnung vom	IGAAdJ@
mahnung ⏎	uFDF3I9
mahnungen	hJFHBMF
mai	GOJG@O^
mai .	HKP>QI[
mai ¤	OHF[IE>
mai ⏎	8aDB@OO
mail	EXaiAF+
mail .	QF[WR?@
mail a	SSJPaK6
mail by	;?GbQCI
mail genügt	ABeMIMG
mail it	U>D^7DG
mail to	e,R7NBb
mail you	2IKf5I_
mail ⏎	P^;aS9*
mailbox	ScDX@E:
mailtje	UPVI@HG
main	RHO4GL_
main d'œuvre	[YHDGS8
main in	J@IMKId
main ⏎	CEFDGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	k2ZL%6Q
maintenance bill	aLONEPG
maintenant	>aNJNE:
mairie	IMKBQ3b
mairie de	LRJHU9T
mais	aFU?I=O
maison	WE?Q3eC
majoration	KHH<T_A
majoration de	YIJ?XKB
make	mO@>AFH
make a	PdAAI>8
make check	kNOE?OE
make it	a;HT:RH
make model	GcNKHN>
make payment	cKOK@LG
make sure	cOL;QA2
make your	f?GC<DW
make ¤	UAHTVB=
maken	P26c:<^
maken .	[>L6QDW
maker	0^J9Qa7
making	ESI>;bH
mal	RB]VUC&
malabar	?XC=CJV
maladie	ESONaG<
malati	WDCWRL<
male	Q?MT7Hc
malerbetrieb	TCIVUD<
malgré	gA?F9KR
malgré nos	_CDJ@MU
mama	d86W17P
mamani	ZTSN1CH
mamani ⏎	^AHTEL=
mamá	V=VI:IU
man	^*NJ%S]
man .	a@FCB>[
manage	gOH@;GD
management	WSE=NKS
management ⏎	a[<L4U<
manager	<OSJPTY
manager ⏎	KRZUQM9
manca	PVS;KBN
mancano	o;7F@G=
mancanza	OQ[H8MQ
mancanza di	G=fNGOJ
mancato	_<]I<MD
manda	W9H[AFQ
mandamo	Z=BXWI:
mandar	U]F8AMS
mandat	U9G,aLB
mandate	8HA4iBQ
mandi	RGUZ:KD
mandiamo	XTRK?KH
mandir	gWE?AB2
mandir college	_[IACE9
mando	NK_M1Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ;XA:
manon	K?aZA@?
manor	Y;KDB[G
manque	h()W":Y
manque encore	bCDD;IU
manque toujour	lAADAJ?
manteaux	GHHCVc:
mantenimiento	WN[@NF4
mantenimiento de	O<YJVKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGc
manufacturer's	ASGCDa?
manutenzione	?T_E;RI
many	BID'URc
many thank	Q=OBXDN
map	?TQLDLV
maple	^VS2ENE
maple harbour	WUDC=VQ
mar	UT816Nb
mar :	;VDG=H]
mar ¤	QHMSVE@
mar ⏎	Re30EPG
marca	LUU5QDO
march	KaQ<1Ua
march !	EX;894a
march .	Daa=?TH
march :	JA=5M=h
march ;	HDYV8=a
march and	;SaJFh6
march at	Y8dG-5U
march for	>E[GCTQ
march if	X4UHD?b
march is	6K@:iAM
march or	HH?9?@h
march so	XEOY;DL
march the	LV@W<Y:
march to	VV=25TV
march unles	^d<9?A0
march will	ZGDXGX:
march ¤	Y9I[MG3
march ⏎	CgE.@Da
marchetti	TRE;ZAI
marchetti ⏎	OMG?]HI
marché	37W8]8f
marco	KPEM:D_
marco ⏎	BUFA7Id
marcu	TEQDE6a
marcu ⏎	DT[F[H5
mardi	KAZ8>-g
mardi janvier	P3]A8<b
margaret	Tf0Ba'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZX@5
marguerite	HPF:eF?
maria	DWB:[<T
marina	BJX=-]]
marina ⏎	_EEJ?E[
marine	8^FQ9G_
marisol	Li=J;JJ
marisol ochoa	;hCAGAJ
marisol's	R[J]D;?
marisol's cake	O[J]H;?
maritime	Sa==<BV
mark	>WRW6BY
market	HUXTQU6
market ⏎	a>E;>UC
markt ⏎	XMK;J<X
marktgemeinde	PQMN9EZ
marktgemeinde st	VVVE@KM
marktplatz	=;LTNX]
marktplatz ⏎	H9AGSKd
marli	[MDSFI@
marlo	U@Y>NAS
marri	1AATABn
marriage	J5H6]Ab
mars	JIVR25Y
mars .	MRa?GAH
mars au	?PJBACa
mars et	UEaXM?1
mars h	X@SEBKU
mars kr	L4:i1=5
mars ¤	MIL^8EH
mars à	XGZK?IJ
mars ⏎	SHJ>Q9Z
marsh ⏎	GSZX:BL
mart	S+Pg6PD
mart de	)BP^E>c
marta	]V<NL9J
martedì	^KI/GNR
martedì e	XREGTL@
martedì gennaio	TRUAQ=D
martin	4K_X6=c
martine	QaEVEK>
mary	OJHa@EI
marzo	@JO<DBo
marzo .	6XU3aMB
marzo al	QFWJ>I[
marzo de	7VMJF6b
marzo e	;ELL=Ja
marzo si	b>WLCME
marzo ¤	X:Qa4DN
marzo ⏎	AL?DWYW
maschinell	J9YaJIL
maschinell erstellt	J9YaJIL
mascota	I^RDQF<
mason	gLNA>KE
massage	0hC>?^0
massimo	WPaG>K=
master	]:T@TA6
mastercard	E4I9p@3
mat	@G@YYNX
mat .	>L>[aAT
match	Q-AaTDJ
mate	SE8;NXZ
mateo	Y^K5G>C
material	QC=OIWU
material .	YSNX>G>
material ¤	RGMR8?]
maternity	=U@m0?;
maternity pay	84Hj;CO
math	9;9L)]m
math :	=EMBEIe
math tuition	TGL[6H?
mathematic	R?LaBEO
matin	9?OWa<R
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	IgHM6@>
matricola ⏎	Q^GHEG@
matricule	WINEUL=
matrícula	fh8G3M&
matrícula del	YP@ZBLC
matteo	X?V<HEW
matter	^)P9VYH
matthia	UcCYBG5
mattina	CRDY6>Y
mattres	;MDMYNW
matur	8bZc5;&
matur on	0dTa=@+
maturity	7b]]A<8
maturity .	VQ[SEH7
maturity date	6aPZ;EM
maturity ⏎	UMTFWM?
matériel	bOLG<IH
maule	JAG>VE[
maureen	OaTaD5'
max	@XDEOXT
maximum	MAFFCLa
may	OVF><Ld
may .	HhP6ALF
may and	6:[@^YX
may ask	B[RY>BN
may be	_P?+*T]
may cancel	J;dMDLJ
may concern	A:LHGMl
may end	3[PGGGO
may follow	iFMJ:KD
may have	JaFARNF
may i	X^LDEH:
may lead	dIMI@GD
may need	?ED=>aU
may not	WaFC:@M
may pay	^FMF>DU
may so	9CUYEC^
may take	V^EX@J9
may we	a:KTW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wc
mayo	B?Z:Z@^
mayo .	HSJI_K<
mayo de	LBa@SBT
mayor	IAC6LVc
mazda	^>=FYT9
mazout	WDE?UG>
maître	cJ<@Q?E
mb	JY@FPYA
mc	jKQB>KA
md	CIEIRGa
mdm	MVTTD:M
mdm lim	LJa[EI@
me	~;P"CL>
me .	TUW=0AT
me a	ELa<H>W
me before	a6UD=YO
me by	q(Q*ATA
me know	3VSJHZM
me la	^^E:8D=
me le	S?XFCFX
me li	cB=GUF@
me lo	mMH;6>6
me the	KR?C^?H
me ¤	l>K?9E@
meal	V7?HOXX
mean	hgA<1,F
meanwhile	Y?GZ=DR
measure	:8@W9U[
mechelen	@;Pa_J9
med	9a6#k,J
med .	[H9/a7L
mededel	v-208>V
mededel .	gB>LFNH
media	B8>B=Vf
mediante	IKXY;MO
medical	HZ;2IN_
medical aid	XAL9RLU
medical center	e?JHIJE
medical scheme	[2SLHBX
medical ⏎	?>LAa]@
medicare	K9DSO6g
medicin	APNH?Ma
medico	_a;AFDG
medien	J;H>?C_
mediodía	ASTI@MX
mee	E3WP4If
mee .	EC:SLU^
meer	B_:-hIG
meer .	?d6>eG.
meer te	16;;nKV
meet	^#@6GFn
meet is	O?IGEL_
meet of	UGJ=:Gb
meet on	bCW?OBC
meet you	:9GEX]T
mega	HJFG@]W
mehr	3]N9eJD
mehr .	Zp8@BF-
mehr ?	ALfJAK=
mei	KZKI14^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DMaI[H>
mein	f8UFEH5
meine	VJCY<CM
meinem	aHSGG>K
meld	RPXG>AN
melden	D]B;HA[
melden sie	DaDDGLI
member	H>B_CJa
member .	g5<D3=^
member :	DHDWI=a
member are	>AH^KFP
member no	;aEG>KO
member of	X:@LVCR
member who	D7bUMEK
membership	SaU/P%B
membership .	PC[GSJ=
membership is	VMN?-Ea
membership runs	LFaMKK8
membership will	=bUIHM;
membership ¤	[D]C>I@
membership ⏎	]fCD9;H
membr	]DWH<IK
membre	bWPE:C5
membresía	X<cH8I:
memo	_ME4UCE
memorial	XCEVU;E
memory	>EJA^C^
mend	X5CU>4]
mend .	VDM[?KK
meneer	=_>WHAZ
meno	[?YIFRD
meno que	a;aLBMB
menon	;@HVCIc
menor	B[YJGK=
mensa	XL72Y8M
mensa ⏎	YYKDOK9
mensen	HV_OKN@
mensile	5cNEQA<
mensile ¤	=XYLDNK
mensual	%SYWV9S
mensual .	U^ME=KC
mensualidad	[VASNH7
mensualidad de	R@CZYL=
mensualité	QOVL=>a
mensualité :	cCE<OBB
mensuel	HH<Fa[T
menu	P<e6MML
menuiserie	U>GJNZC
menü	ETP>YAO
mer	GC<;e=D
merci	Y/?KcEA
merci !	d:X7:>a
merci .	><UAgIG
merci de	ZF>ISRE
merci pour	4CJ9jDJ
mercoledì	6NSN@Qa
mercoledì gennaio	,EN:FWg
mercredi	P=X@ADa
mercredi janvier	NDWB9Ea
meridian	>LM>[J]
merle	OYYW;H:
merlion	8_FZ:CY
merry	@AIMe>6
merten	QADZ;ER
mes .	6_Z5V3A
mes ante	K6UMELX
mes ⏎	CDaU?W=
mesa	RKL=5T_
mese	8RaNEXB
mese .	FJa4SV;
mese de	^9]JDMA
mese di	F^AH9JT
mese más	5.vLEJD
mese prima	PWEK?LY
mese salvo	EBcOKMH
mese sin	G:THU_>
mese y	F:lKDK>
mese ⏎	@OE[CaO
mesi	?VaIFY/
mesi .	SDeQ.DF
mesi dalla	W@aKINK
mesi di	I_PE=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB]G
mesi ⏎	<SX?1b@
mess	XDI:]J;
messa	f>AC3FQ
messag	a]?D8DJ
message	:JbHa6D
message .	TFVWRD3
messaggi	=aSJ?B;
messaggio	I;Ua6Y>
messe	1;E<27s
messr	WXF=TKA
met %	@JWUUJL
met .	HYP?XE;
met de	cN9N=7Q
met december	TX:OBEO
met deze	AA>TAdA
met een	IV[DOF8
met februari	BQNRW^2
met het	2BVPXUW
met inachtnem	GOaNHNF
met januari	UQQVIO9
met je	?QQMFLY
met maanden	B@iN@ME
met maart	Q@NDfH2
met mei	?eVD7OK
met ons	RFhI>L<
met uw	ESICaG=
met vriendelijke	?@ZMP[O
met ¤	^AI??a<
met één	R>dMHMB
met ⏎	TPLQ>DX
meter	[MK=O4R
meter .	]VX>VE8
meter read	X6FR*Bj
meterstand	HB88N?f
method	>T>Hg=T
method direct	(^FIqD?
metr	S[ED;CR
mettre	X.iF:CJ
mettre fin	P7eLIM=
metà	_OB?7<X
meubl	PXHK8=X
meuse	_TKM=KG
mevr	S;3JQUW
mevr .	S?7MWWI
mevrouw de	K@QBLK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Ib8@Ta6
mews	LTLB]J?
mezzo pec	EAfOLOH
mg	AN:L:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>ODF+U
mi .	35S_7?S
mi chiede	Y?QK;KW
mia	Y7=3]@O
mich	YU;G:aG
mick	6EFY?Ab
microchip	cUXC5J>
mid	;=F@YDf
midi	a]WN2B/
midi .	a_DF=H=
midland	PQUJ@]<
midnight	JR59EhF
midnight .	>GEG=Gj
midnight on	Y[:E>]:
miete	CJE'[:^
miete ⏎	<=TH<Je
mieter	>WSZDAL
mieter :	>JQaPIR
mieter ⏎	TJE@CMa
mieterin	iE@4VA7
mieterinnen	OJ@GHNa
mieterinnen und	OJ@GHNa
mietverhältni	OcP<EJ6
mietvertrag	AiLIDA6
mietvertrag für	4bL@9KP
mietzeit	SWRLEK<
mietzin	U7XCMHU
might	cYV8<?:
mij	U<B_J;8
mijn	YELD;3Y
mijnheer	O<RM]ND
mil	L=N=QK[
mila	M=HX4D_
milano	YU>NJXI
milano ⏎	XV?NKYI
mile	9Y;GH-c
mile ⏎	5MG<R;d
mileage	@UJj*CS
mileage ¤	BFKk5F:
milk	_8C@MHT
mill	QMMT5F^
mill lane	VSE=MGO
mill road	V;HJHKZ
millbrook	I[FaVB8
mille	bGK:MBN
million	<<:JHnH
milner	_AJ9M@J
mimosa	[@YFETH
min	b@A(L[N
min .	^XH<5P<
mind	aPY*N3J
mind .	S:VEDEW
mind ?	TVPJTI3
minder	<]I]CK>
mindesten	GDYSWZ8
mindestlaufzeit	=5lJTG<
mine	G[SP;9Z
mini	E-S9N_Y
minimum	aZ[/;?J
minimum payment	jGJ9AH<
minimum term	*d^:>8C
ministerio	EDNCGJc
ministry	<TC]9DU
ministry of	<RC]9DV
minorée	fIFJHF@
minsten	@6fIWHU
minuit	LdP>2FO
minuit .	>fLC7GO
minut	"C@CDL|
minut .	TTB<8QU
minut and	DCIMLKc
minut before	;<M=_CU
minut of	1BK@@Rk
minute	3U@A?bQ
minuten	6KLb7D_
minuti	6MBK7Wd
minuto	G=MVDZR
mio	W8[GQFJ
mir	rCDA+7H
mir bis	q8D7>?3
mir das	OTL>HJZ
mirador	;OSSPRQ
miramar	AC>JXK_
miramar ⏎	FC@JX>a
mis	DOOB4Ta
mise	X8DaCZB
mise en	[=<RHWI
misma	:WSc4IK
mismo	Bf?NG?U
mismo día	WaJHGN;
miss	RGH[9LW
miss .	LZMN8JW
miss a	]G@U1@a
miss the	FSJa8W9
miss you	HNC6aUN
missen	b<HC;FW
mistake	YEG>bG?
mit	7aEPhDB
mit .	]GWO.AN
mit ablauf	NY5LBGY
mit beiliegendem	nF=E=JC
mit dem	4XENb=O
mit diesem	TWLL?VF
mit einer	F3cHKUJ
mit freundlichem	B]<U5J[
mit freundlichen	[KPS@AI
mit ihrer	@FTAbKB
mit verwarnungsgeld	nEGB;J0
mitad	WSRJGa8
mitbringen	UFB96=b
mitgeben	kI>J?JB
mitgli	MaY:L<5
mitglieder	PV3VU:T
mitglieder ⏎	R86[ZBN
mitgliedschaft	3Pe@I@C
mithin	aIETCF@
mitnehmen	Be?C<DO
mits	S:aLTL:
mitteilung	84PgABJ
mittente	C9;]6@a
mittwoch	KIT@96c
mittwoch .	NATKA9^
mix	>aLAIEN
miércol	U:[C>FW
ml	ECH=j>/
ml ⏎	VGIF]E7
mlk	G;JKBT]
mlk day	G;JKBT]
mm	GTIH4:c
mm ⏎	EVLJC=Y
mme	CMH=ORc
mme solène	HGOGBJa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@X
mo	5ZNRRFJ
mo .	?:Va>CD
mo do	QVYIQK7
mo fr	MZ?HSLN
mobiel	9=JD^J[
mobil ⏎	O?YRTIB
mobile	MENEZ.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK;:G<
modalità :	;KNLaML
mode	;CK4vV'
mode :	L>JCiH3
mode de	D@G;iJA
model	>VIB/]Q
modello	fC@R3UN
modelo	_LE>IMT
modem	J5P@cY:
modifica	CAVK@M_
modo	RPP8OB[
modulo	C4PR89_
modèle	A_NXEH=
moet	_aM4JH>
moet er	XRIKRM@
moet u	Sb7SGD?
moeten	_NLB=HR
mogelijk	LS[MIO?
mogen	HPH<NZS
mogen wij	VNSK>HV
moi	l2M>A=L
moin	XKjIAQ2
moin d'un	MbAGUN?
moin de	aQJCBEQ
moira	TYNN7CN
mois	2SeDRP?
mois .	>SbJ<Y6
mois au	HQ_LEL>
mois de	BRYXOD1
mois en	R:a^ALA
mois et	QV^M?L=
mois pour	DTJT^M:
mois sur	dQEJCK?
mois à	S8dGQI<
mois ⏎	-Rf?;GN
moitié	eSG=8Y0
mokoena	aK<LT6F
molestia	H?ATUJZ
molestia .	J@BUVLV
moment .	=PRSN?U
mon	I>GD9Gn
mon compte	a8V;LG<
mon jan	U8EB@;e
monat	ISaAE/P
monat .	Q9VU=4Y
monat nach	g@>FOL=
monat vorher	E7^IBEM
monat zum	QIaMVN=
monat ⏎	:8]VYJB
monate	DGuHIE#
monate .	Q5kORF-
monate an	=RcIDDA
monate lang	LY@RVL@
monate vor	WMWL@M?
monate vorher	G0ZM^K%
monate wenn	BIkOHO;
monate ⏎	;SZHKW8
monaten	PRRXCJ9
monaten zum	QHaLGN8
monatlich	C:Nc/:]
monatlich .	_CCG=M]
monatlich ¤	PGP];JC
moncayo	MQXF@MR
monday	a8O9DQX
monday april	9QEDSLa
monday february	9GWEJTa
monday january	n'N>JAJ
monday march	[1Y<R8S
monday th	dVSH?F5
monde	MWSHTU7
money	o0EVLJ7
money .	;QCQW]J
money back	NYNI<<W
money by	z1;E:</
money for	TLNDXH>
money in	[EI3IWQ
money is	U/QQDaI
money on	iM>:98F
money order	nCD>K?=
money out	7IaEAB_
money to	W@Bb:A7
monique	N@XR=DT
monitor	XaOPG8*
monsieur nos	MAXK?NZ
mont	a=VFL?B
mont ⏎	]ATGM?:
montag	;MVB@Ea
montage	F-8-U]]
montage .	6>C<=Mj
montage ⏎	2=B;[TX
montanari	IZLDYB>
montant	V/;a];E
montant :	C@NZ^I8
montant de	bJGTDMB
montant dû	kNJC;NJ
montant sera	@HZWWN@
montant ttc	AEFDcIE
montant ¤	XACBW@4
montant ⏎	kABAFK7
montaña	8aVUIF;
monteur	<;GBR>j
month	PW_KBK7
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
month free	VP@EC^>
month from	W<bSLAF
month in	?HcGEHU
month instead	>TTWXK4
month is	]HTZML(
month notice	5b^HBH'
month of	JUe[A:)
month on	J=eG8]R
month payable	<fLJHM=
month so	AYBb=U5
month start	aKZ>AE<
month the	TWHV7IF
month to	RXER<6V
month unles	K3]NHIW
month until	MUIG]D<
month ¤	oAO6@O.
month ⏎	FCeU8UO
month's	N2N*a:^
month's notice	E3MBaC^
monthly	PICCG1o
monthly charge	UMYNRM=
monthly direct	QGB@fE1
monthly payment	YGBGL@Z
monthly premium	aL9>aG1
monthly rent	:aJLVML
monthly ¤	:E_I?IX
monto	V48O[EI
monture	G5?MaY<
monture verr	J;CJ]CA
monviso	a5@DWJG
mooi	KKB>bCC
moor	ZO8,Y7;
mora	vQ;9?H?
more	>[VQUD@
more .	La=6P6Z
more ?	W;fJEH>
more and	<a^ECF;
more than	U:_[>NI
more to	9W@RaI:
more year	CaWJCG=
morel	TEHXUK>
moreno	K?PISM^
morgen	UUYZCB8
morn .	>VGXRKP
morning	h<H>:BO
moroso	fKEI>NC
mortgage	Ma7(a0I
mortgage company	EILChI1
mortgage ⏎	OaIE:BR
morvan	KDPTVQ9
moss	?-7XQT_
most	RZJW3GP
mostra	<AEGE<f
mot	JaV>G13
mot runs	DcEJDG@
mot test	LcAE@=/
mother	N5K>EWb
mother's	N9MJIaU
mother's name	L?NNLN^
motif	?<aMKXa
motivo	=AGXUD_
motivo :	J=H]7Ia
moto	cV:R?H7
motor	_J57JYQ
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	GNGB8Ea
motor vehicle	<PKKaMY
motor ⏎	cP:=O=H
moulin	a7IQ:6W
moulin ⏎	[BOG?JX
mount	GFS@Kg1
move	3ZZ^5@W
move in	aOO>E:N
move out	HbT>VD,
move to	.SeTN<K
moved	WLHS9.]
moved in	fWI98IG
moved out	ELH]SI;
moved to	TQC;Q?_
movilidad	=cECTIF
moving	<ZbBETD
moving out	WZYE<L;
moyen	^EUGNM<
moyennant un	?EhNJOC
mq	_8NI@Z:
mq occupanti	[JLT;LH
mr	La4MQBS
mr .	6MN?=c]
mr a	?hJGZ=;
mr and	J[7SUW5
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	NU:[YG=
mr k	T[QGCI@
mr mrs	DWT5QXI
mr okafor	6/K?^Dd
mr osei	Q@?Z8K^
mr p	KPC?ZKS
mr r	DYL^QG9
mr rawcliffe	eKKA>Q@
mr s	UPFNWD6
mr t	_K?DN@P
mri	=>MEZLb
mrs	OKATaNB
mrs .	MLNGS<V
mrs a	MKG7aBP
mrs adeyemi	BLRIdL7
mrs b	^AM>REO
mrs d	V>AEQd9
mrs e	FLX>aL@
mrs f	>BRDaFQ
mrs hale	eFKD?6Z
mrs j	TYT=TT*
mrs m	cIMGFLC
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	SURKNO>
mrs winifr	9aHTaC8
ms	Dd2FV9W
ms .	RPLS?SP
ms a	nHK=:J=
ms r	@@9LLLf
much	UM;FUQL
much .	cFB:aC1
mucha	NV=ISVU
mucho	L<KE>ZU
mud	Y<I>WMO
muddy	TBM;XSS
muebl	d?71I;V
muestra	RDL@THW
mulder	R?X8?Gg
mulhearne	gY2_;0/
mulhearne ⏎	^a:T?7A
multa	aGA=TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	@]A=RHQ
municipal	kRI8H7J
municipal de	bCBB:DX
municipale	JR?<Y@N
municipalidad	dX=?F=0
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ=
municipality	[HJ<RDN
municipality of	T9L@TG[
municipalité de	@^IIWKL
municipio	8F??CGi
museo	JZ2QJ4W
museo della	O_FG?EL
museum	KeGL<<L
museum ⏎	:]AZ@EI
music	GNa<L8T
musica	9>W@ZXH
musikschule	_a@HO>'
musikschule ober	Z>YX<K>
musique	T8WK.>Z
musique des	EAE:AFd
musique du	[FGQ7E8
muss	Z&jG@W;
muss am	dEBDQM=
muss bis	]:d<=@8
muss ich	[>FLEMS
muss uns	I;cME[;
musst	aFO;9CY
must	i[V2"SF
must be	qPG/2KI
must come	;fDMEJE
must end	@ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	WMZL:5J
must pay	REOVCa8
must reach	T:c;7@P
must receive	@JaGE[G
mutua	;WS8[<L
mutual	KaWNG;;
mutual bank	PG^<<DQ
mutual insurance	IeFC<L9
mutual ⏎	EcJ=YJ6
mutualité	AAHWaL=
mutuelle des	GaGLR@L
mutuelle ⏎	X@GYJJ?
mutuo	E<O;TH^
muy	aQLP,SO
muy señor	WRXJ>OD
muy tarde	aIXM3TB
muziekschool	cI[7B?5
muziekschool de	iOT::@:
mw	Pa0L0SR
mw .	Ra0?3TU
mwst	cCC/XI?
mwst %	oEC<8ED
mwst .	LPM<ZNA
my	aVB">LS
my account	j<S69E?
my door	h@FFA@E
my last	?aFD?DU
más	h7SRBK;
más .	KIcDNIG
más iva	@XOMFNU
más tardar	e1X]"=0
más tarde	W^IM5BN
máximo	SFYT8FR
máximo de	B@UYCJZ
mängel	AeOW?A:
märz .	JOPWH@K
märz bis	F8IWTG[
märz uhr	E?JDYE^
märz und	?FaA>WP
märz ¤	h<NN8A:
märz ⏎	M/><1Zb
médecin	O>?H@W_
médiateur	F?]KIIZ
médiathèque	H=?=5>j
médical	?W<>FCa
médicaux	?bIBOIH
médico	L[M_:G2
ménage	g@S@IG<
ménage de	dFIDCID
même	WNf4J<A
même .	U]WF5I1
même durée	EKaONPI
mí	b9LFQJ<
mínima	C@HLOMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	W-3IOQP
möbelhau brandt	]=AZ;B;
möchten	CVg;6B3
möchten sie	-Ve?=C%
möglich	VQNE;FU
möglich .	a[4M3NI
möglich bis	<6cD]Z:
música	>UTFQDP
mühlbach	UGJJ@N]
müssen	6QTNR7W
müssen nicht	3;CW_Ia
müssen sie	FL_6S:G
müssen wir	Za@E=IP
müssten	di0BAI6
müssten wir	_]<FEK?
n	?hBLUDH
n .	@aESSQ?
n :	L@KaANV
n a	U8FYVEA
n b	]VJLJN?
n c	_6KQUJ=
n client	]EUY=C@
n de	HWJ;eC6
n g	M?G9]GU
n rue	_INB9KQ
n v	QQJa8U=
n º	AmF9M?H
n ⏎	KkQ6I>I
n'a	LaINFRA
n'a pas	Sc<H=UG
n'avez	DL1Pb>W
n'avez aucune	MD?XNK[
n'avez pas	oERC2H>
n'avez plus	@?JIfM=
n'avez rien	%X7PcA[
n'avon	aGH[6LD
n'en	M9cFGT9
n'est	Nc@M=;W
n'est pas	_ZGP,@Q
n'est plus	N_SJBL;
n'y	DhFF;J9
n'y a	?iBF>J9
na	LIK^SE/
na de	VVL@NQD
na het	Z8GL]LD
naam	adX0;60
naam :	QgEIEH5
naam van	WZIGLK?
naar	Y(WRDYI
naar een	aDEJXM<
naar het	VTO]=I8
naar ¤	<EdLGNI
nac	YaIG;FJ
nach	QS@7LWU
nach ablauf	X[DFCJ>
nach bekanntgabe	aA@FRL>
nach dem	SL>H.=c
nach den	7MaDMIX
nach der	:5UOSBa
nach rechnungsdatum	aNOMBOL
nachforderung	XRALTJ7
nacho	K_6DYJS
nachricht	>;nG<L;
nachrichten	CNOT@M[
nacht	IWENVX0
nacht ⏎	QUCR5[=
nachtvissen	9i?A:G?
nachzahlung	o37b43"
nachzahlung von	hJJ:?IB
nachzahlung ¤	S>=[G9<
nacimiento	;XLDVHM
nacional	?aH?@EK
nada	"@ZSwEA
nada .	>GG]aOJ
nada :	23l:bD6
nadat	hEKLBNF
nadat deze	cJILENJ
nadia	DY;7a7V
nadia ⏎	dI>EWL=
nadie	SXV:HGI
nadien	ZYHI:NO
nadine	TSRO?LM
nadège	KDFa3Z=
nagpur	O?NURNX
nail	j;V>;A?
nair	HMO?BQa
nairobi	g1DV5SB
nairobi ⏎	e9HZ:;7
nakagawa	9QOFaHI
namaste	ZdD9<68
name	2d69>Nn
name .	Re6CSV3
name :	*_@HHGa
name and	a<B?:Ae
name for	;=JDGaa
name in	8PG>>Fh
name is	Ti8JCD>
name of	V<J@YEZ
name on	aPN=9QJ
named insur	?[GaKK;
namelijk	AcJLHJ>
namen	^@BTSHB
namen het	Y@RMCNT
namur	OSQ6W?I
namur le	WA>G^MD
namur ⏎	QLO7ZAM
nandakumar	RTK^6@B
nandakumar ⏎	TUL^7A6
nant	SELYRH=
napoli	CKDDIIa
nashik	=<GaSDT
nashik ⏎	>@JaUHH
nata il	ZWGOHF3
national	F[=O5GW
national insurance	>GI_DLY
nato	PRA<6E_
nato il	PRA<6E_
natural	qQFJ+A?
nature	]=IY8IV
nc	aAH_8JC
nct	PcQIEF:
nd	^F>S:MH
nd february	N=QW:SQ
nd half	cGJ?RD=
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bDLHHEM
nd payment	YLMLTI4
ne	OYF9UFT
ne le	ZLZA=IJ
ne pas	6@XVhJE
ne pourra	Ya@EBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	BI<;aKX
ne seront	Fb@KZL9
ne sont	_VCGMF0
ne souhaitez	F;iNKBD
ne vaut	hWHI8LD
ne vous	1O9UhRO
near	E-9O23q
near you	:0>699r
nearly	5hUF(Y8
nearly over	@dWJG??
nebenkosten	[A5X<IW
nebst	bEGZ=J7
necesitamo	NVM[C?:
nederland	VXVT3GK
nederlandse	R[?JDJS
nee	waA6%?4
need	@HLJ^RO
need .	'70[_aR
need a	OF[LBaA
need by	TGBAW?V
need days	O:dMHKC
need do	3E[UKIX
need it	i<M7GBM
need not	7DBQd?R
need the	YNV>7XF
need this	KTI?<Ga
need to	1RPOc)W
need your	MKS31[U
need ⏎	Ga=X<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	UUD@5:^
neem een	UaHMIK=
neem uw	DBUL@Ha
neemt	a9=BaK9
neft	=JMcGKD
negozio	Qc8W>Q<
nehmen	3ELaeC4
nehmen wir	E>QcLE:
nei	A>AA[T]
neige	B:X:TAa
neighbor	OCPG<Cb
neighbour	L,6Q2oN
nein	_F^H=L4
neither	i<B;KDL
nel	H;iGMGR
nella	GH[?[?N
nelson	<;bX?UJ
nemen	L8aS_=1
nemmeno	Ih;J@J@
neo	hF<H/7N
neo ⏎	bVBQ>@7
nerea	aa@A<JJ
nergen	HF5B?gS
neri	JVBc:A7
neri ⏎	JEHd;B;
nessun	9RB8hW4
nessuna	@QHIXaF
nessuno	?1[@QCa
nest	iFC>7=8
net	[(<~;1)
net days	k=K1@F7
net pay	6EKi9FF
net payé	@JLR<Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	G?CTXBQ
net ⏎	e<Bc;>*
nether	eBP<<HO
netj	>RLZCJ[
neto	H=Qk0<8
nett	PLL^WK<
netto	M(:|"-I
netto .	IJRD?Ka
netto in	;DJKDI_
netto ¤	9ACq1@3
netto ⏎	K.3xB=%
nettoyage	b=MD7FM
network	5VW<QZI
neu	HYNVC^5
neue	6XL.LJa
neue jahr	bKUEBG7
neuen	=b_KD70
neuer	ARIAa;V
neuer kontostand	BECG@Kc
neuer saldo	M>E6VCV
neuf	SOE;^DB
neuter	]KFD;IU
neve	H8ZB=B_
never	X@IO8Ta
never ask	@CNd@CW
new	DMLAHcU
new addres	I=ZKVJX
new agreement	EjGMLN9
new amount	.:B]a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]IK]K0
new charg	OJJJZM<
new customer	A8RCAj:
new deal	Ll<;79E
new one	NYWEE;I
new ones	8g@H59S
new payment	b@W>ILE
new plan	C]NKXK;
new price	FA[C[=K
new purchas	gMLL9OI
new rate	K7]j1=8
new season	HaSF@Q<
new year	HA^3>gD
news	J7DgP:W
news !	3UCZXa2
news from	HTFVC6W
newsletter	=C^QBZI
next	JLY<HC_
next .	Ma;JQLD
next bill	TU?LR@3
next check	<XF?UER
next day	7LZG;AW
next door	U?<O:U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	k@A?CD>
next meet	IAGBCCg
next month	XJT9DCT
next on	KP8C]CS
next one	EEaTEQL
next payment	a-Qa7:J
next premium	^9@WPN>
next season	:<ZJ^>Y
next service	-a85H?R
next term	FaPC8EI
next test	AmEHFE1
next to	N>FVBWV
next visit	I=GC>Bh
next year	BSb?WA4
next year's	X2YJ:C_
next ⏎	4GLN@Bf
ng	WQKU@HQ
ngozi	:[C]JT3
nguyen	?iPWM@5
nguyen ⏎	F^aEJK6
ni	Gn.MUED
ni ⏎	@INcIK@
nicht	?JXHZ7W
nicht !	AMUJZI<
nicht .	'Q39h9q
nicht ?	Q9SS@VL
nicht ab	L=VC@A[
nicht an	b<EIaM;
nicht auf	[XWC>M>
nicht bis	n)a=-G"
nicht drei	ZEaMEN5
nicht ein	RR@USI=
nicht eingegangen	hFKM<NK
nicht gezahlt	YF<LYNG
nicht kündigen	JSdJIF6
nicht mehr	+aU>e@C
nicht mit	S9IGPZV
nicht möglich	bAOF;[B
nicht nötig	Q]4L8JX
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNMOB
nicht tun	3AS[KE[
nicht von	OnU<*?"
nicht vor	Y37X-Ca
nicht zu	-EOAdDZ
nicht übertragbar	>j=BAA<
nido	a;A;S<;
niemand	L67eGCV
niente	2MVaXTA
niente .	00TZO]O
niet .	L^;J1Aa
niet ?	0FdaC9F
niet af	Pl0I<JE
niet betaald	z168&HM
niet binnen	bCEGFJD
niet dan	eON<,CQ
niet door	Kb4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	ZXFU;KG
niet meer	>c82k?B
niet naar	LEFcKK8
niet nodig	1WBVXCT
niet ontvangen	iJKI:L=
niet op	fT6MKHO
niet opnieuw	M]WC7IF
niet over	6GS?bMV
niet te	">?Ve:h
niet thui	@==9;Ek
niet van	a@BHO[<
niet vanzelf	ZeCE<J>
niet verlengd	<m2HaH1
niet verlengen	>8aIOHW
niet voldaan	fDLG>JA
niet voor	IaIBUH?
niet vóór	^<_3C=F
nieuw	3b>S@S^
nieuwe	=RZCX3N
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@A;d
nieuwsbrief	<RTLFHY
night	FX>?Mb@
night .	Ua?=KOK
night before	F=GCACh
night from	GCGE=_T
night in	<RKIB]W
night of	f2E8@V@
night ⏎	KXUQU5B
niks	8SaM]?6
niks dan	D[QEVB5
niks voor	?:XZaM=
nil	"7AP~6C
nil .	47G8iHQ
nil ⏎	0MGWu:+
nimmt	a6aDF>P
nine	BTG?SA]
nine month	>QUZKIE
ninety	aE^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJT
ninguna de	E=fMLOE
ningún	2h.NSBZ
nino	TOMN;6W
nino ⏎	UNQT@=K
niño	8OG?aWQ
nl	?@IQ_QQ
no .	C]DRS=T
no :	LEUNJ;Z
no abona	QD=>dF?
no action	.>>[aBW
no card	]b2F6V3
no cash	a_G:4Q5
no change	FcG=@R@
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
no fee	J5C=S=e
no form	60ka8HK
no further	PT>Ob>0
no gap	TO]MJF?
no good	5HBBM@g
no habrá	8C:@JFl
no hace	5M?YhAK
no hacerlo	ZERK:MT
no haga	7;bBcE=
no hard	:<mGUE9
no hay	CYL?bGG
no haya	ZKWGKG;
no hemo	e9KF8KZ
no hurry	aCIY@I9
no interest	WWJA<[A
no join	:<?HDk;
no la	>^RPWH7
no later	a2lV(>;
no le	8DF[iC5
no lo	DUadPB%
no longer	FcEKc3-
no me	bUPE=E:
no money	a3DZ-WW
no more	TX46a;)
no más	c>HM7AQ
no need	0JA_Y?W
no new	9HLf;CL
no nos	SIj;7E.
no notice	5_PJaJ7
no obligation	73I>:bZ
no paga	kF@C7GU
no payment	FA<6[OZ
no podremo	=MD:=>e
no podrá	pD;G6K8
no problem	::S@[]P
no puede	R3EU@G_
no quier	<@^JG]F
no recibimo	SBRB9Ha
no refund	N^R4Z;B
no renovación	E7fLIJJ
no reply	H=cWOJD
no responda	9WTZFI@
no school	<;II@?j
no se	Hj.^Q<C
no si	T1aEVI<
no signature	P]OGXH:
no te	>AQ5VYV
no tenemo	Y_BE?IB
no tien	<8VaUCR
no tiene	M.6hQDS
no volveremo	bIHKAMH
no ⏎	P^CYP<1
nobody	<PJQ]RH
nobody has	3]WIDJR
nobody will	:a?ZWA:
noch	c_A4E:I
noch .	aCCVDM:
noch bis	+iD,aJ@
noch einmal	fPO<<ID
noch immer	X>>B8Ja
noch nicht	a8T;/DW
noch offen	S@D<YH8
noch zu	hJJC>LF
noch ¤	_4=NQ65
nodig	;a;LI=Z
nodig .	AOJRT?V
nog	sS=>M83
nog dagen	SH>L]OG
nog een	9NXCTGa
nog even	<_RJWF:
nog niet	~J8:"C.
nog open	^BL=TB8
nog steed	XZLMGM>
nog te	W:N6SFN
nog tot	R<WAQDX
nog zes	V_7K>HV
nog ¤	j;;QDD7
nog één	a=<N]NL
noi	<;ZWTHa
noi !	T@JIYHE
noi .	G9C]VJS
noir	HP[YQD?
noleggio	MBS7V:W
nom	UeQ:0I@
nom de	eIYB:EE
nom ⏎	TaRMKN@
nombre	i]C3#:U
nombre de	aXE<4D]
nominat	AJMb?LK
nomination	@I>FEAh
nominee	?_IDDMQ
non	VTIPPN:
non c'è	J7c]CF8
non ci	83eQMPV
non desidera	Y;OLXME
non deve	&,T_XVU
non devi	=6>aaX@
non ha	Pa?D<MY
non la	ERcI;EB
non le	M[AG>^A
non lo	ZFYGRE;
non occorre	;>QUaJ@
non oltre	j?QK=D8
non paga	V?C?4Za
non payment	XQ7H;Ma
non più	Q?RKZKB
non può	ZFLH:LX
non refundable	Y9VEWJJ
non risulta	nDJH5MG
non sarà	QF<PR@W
non serve	<a5bBDA
non si	Op'ZM=@
non sono	CYPATS@
non ti	<OaC?W<
non viene	X>]LFMF
non è	oG<F37X
none of	hUWE3L8
none ⏎	1[JQNYN
nonna	-dV:2=W
nonostante	hJII?NH
nooit	PaMJDA?
noon	IMW#-Xa
noon .	7]K?8XS
noon on	JPa4IaD
noon ⏎	[>K@<QU
noor ⏎	^E?LXJF
noord	VG?_H8J
noord ⏎	XKBaN?0
nor	^?9<ZGG
nord	HZKW;?Q
nordlicht	>_@T<BZ
nordlicht versicherung	EWBE:K_
nordwest	P<E9YGa
noreen	aY8W33K
noreen mulhearne	Z_KA>F8
noreen ⏎	TN=_::I
normal	>3FFNOo
normal .	KSG?MD^
normalement	M@DOBMb
normally	F7Fe9a9
norman	O@E@X>X
norte ⏎	M@Q;JF]
north	BHJBX<]
northbound	aKNJELQ
northern	_C?[(;P
northgate	:DW8?Ua
northmoor	_INDU;M
nos	H9UUO=a
nos ha	[55i2C5
nos lo	Oa>BWL=
nostra	JNCW4Ia
nostre	KPDKaLD
nostri	WS]JBL?
nostro	eLC3QD>
not	[OIGJ^?
not .	g9JA9MT
not a	%OBWWLf
not affect	BIDKFLa
not an	BQKK?aC
not attend	R>I?SDY
not be	CZ7<UXQ
not been	aSD84AW
not cover	gVVU(AH
not drive	X9GC@Li
not even	<bTJLI?
not extend	Vb>OLN:
not for	6Yo<,G#
not go	aAHU?G>
not had	aYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	WS=O2WG
not less	J?lNHM9
not make	6<LVUKa
not need	;a1SW<J
not on	JY>EART
not paid	w6:O*9,
not pay	1D>?xC@
not reach	n;GP;L>
not receiv	oKKG6EH
not renew	Dw'ITB&
not requir	W=JH_H=
not return	lFLBHB4
not send	8@FQmFK
not settl	XLLJUJ?
not take	;GJWZNV
not taken	<hFRCE5
not the	XUJZ6B1
not to	JIM:fT7
not transferable	EhKI>??
not valid	6EDDAeN
not want	K7lMCM;
not wish	R=cNIN?
not yet	aQIJADO
not you	:PMbTEB
nota	W<>i>7F
nota .	e=TF:LB
nota de	LCBZVC:
nota di	+CCoHH=
notaire	e@=N4OJ
notaire ⏎	WCER<SO
notarial	Q>L>_AG
notariskantoor	RCD9FZ[
notary	4OIY@Ta
notdienst	B[R^@L7
note	BXULT0O
note .	]7Z6:Ha
note :	K@WKAWY
note cn	9EL_WIA
note d'honorair	S5A?XIP
note de	@?D^IF[
note ⏎	FW?aFBM
noth	"GJB~Dc
noth .	%QN>cUT
noth and	@YbAJ;?
noth else	8P[FeH3
noth for	&.>:o^S
noth further	F:J<cKW
noth has	^XS]3@4
noth is	(BVJ_Cg
noth left	?8LCLJj
noth more	7Z:NcJ8
noth owing	4EM>aJY
noth to	"8ILkDe
noth we	?XWWKM<
noth will	7a6G^EK
noth you	;6VaFGZ
noth your	eQ1@:@V
notic	@fJJOLC
notic that	B[IOVJ;
notice	R:bBI@_
notice .	EBH@IAk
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
notice no	N@ZBZHH
notice of	X0XU?=_
notice on	6[]HVE<
notice period	ISVNJN<
notice that	YfL;5D@
notice to	R:HER8d
notice you	<X9BdDF
notice ⏎	hBQW'0T
noticia	UB]IHN@
notifi	I]aGAM1
notifica	]UEF>LP
notification	]TAHDZ=
notificato	m>SD6G=
notificato il	l@JF:G@
notre	WZ2"k:?
notre compte	^JF8TKE
notre faveur	[DB0[J9
notre rappel	CFFDeLC
notte	^EOC<JT
nous	WKUML3Q
nous .	?GKDcCO
nous a	bAI=IEJ
nous accuson	ADPEcN?
nous au	C4mGDML
nous avant	9>]CA>a
nous avon	CS1RLCa
nous devez	=JIKSN]
nous est	9RO@eK?
nous faire	bFD;2HX
nous l'écrire	A=kLFNE
nous la	IEMV^A9
nous le	LaP^3O-
nous les	GJFd;L<
nous n'avon	aGH[6LD
nous ne	E]L2S>W
nous parvenir	U6d>8RL
nous régler	gMEGDKI
nous somm	N:VD]=P
nous vous	GTCo17I
nouveau	>OGWSAZ
nouveau solde	@FLY1Jd
nouvel	T:JE?Gd
nouvell	4OiHNE5
nouvell de	<KiLDH8
nouvelle	2QXJ8bN
nov	b<'HNGU
nov .	W=:VIQN
nov :	cHL6OB;
nov and	]M>OOG4
nov to	U;JH=aG
nov ¤	k7G?S7%
nov ⏎	EK8KOSX
novanta	@EXKDNZ
novanta giorni	@EXKDNZ
novedad	7X]KFJC
november	hK5a>B?
november .	?U.]VX@
november :	V5GaM?L
november and	P7F]J4Z
november at	@:DHIVd
november en	bC@JXNA
november haben	f=DR:A1
november is	bMKDSC5
november ist	V??W5Ka
november to	BVLa@D@
november und	f?9C<L[
november ¤	pAI.>TA
november ⏎	RbM=J4M
novembre	d4>PS?>
novembre :	IIS>^KD
novembre au	]KXJ@MG
novembre e	WD=CWKU
novembre et	NFH<NJa
novembre ¤	V@PSJ?:
novembre ⏎	[=Q_D@7
novena	?@TLDIa
noventa	P>_MELQ
noventa días	PBbNIO>
noviembre	jJ4KP@C
noviembre .	[@G??I[
noviembre de	^?GBNIQ
noviembre y	_E9F]M9
novità	LAcNHME
now	ON>9V^J
now %	9bWCABO
now .	XYDOI=C
now :	5UC=iH=
now clos	5@W;mH;
now due	gEL;BIP
now have	LBK:YR]
now runs	HPAK<K]
now ¤	?a80Qd9
now ⏎	bCX<@GU
nowak	OKI:]GT
noé	[^UB:E7
nr	OgKT;C;
nr .	NeKS<C>
nr :	LaOXFM:
ns	:[V^PH<
ns .	@HV[VNH
nsw	RVNDRJ<
nsw ⏎	IZPFUK=
nu	PWR1<PR
nu ¤	IJFE=Gc
nudge	YVEC@FO
nuestra	QJGXI@R
nuestra consideración	SUKZ=M=
nuestra oficina	N3Na6EX
nuestro	^Ua1%=Q
nuestro :	UPOJ>OV
nueva	SUT3IJM
nuevo	?DZA^MN
nuit	V<U@H<^
nulla	"VHUpXE
nulla .	7S:OW]Y
nulla è	;9ECiIN
number	DS:6,]v
number .	=HXH0fQ
number :	5Z@78Bx
number and	J[@;9XN
number by	^WAHD?F
number ending	gYMI:HA
number of	QcH[8D3
number on	SFAa0TL
number to	;WS=@@a
number will	9TA@S]D
number ⏎	aFHL5Ac
numeri	W5b><=I
numero	MMP3OMT
numero del	@NVHCKT
numero verde	B4R=KV_
nummer	Ge<KH=Q
nummer ⏎	=SGEXHX
nummerplaat	[^@C7H?
numéro	;Nb9>?_
numéro du	IVTF?FT
nun	_:BQaB5
nunca	G>;WeJ>
nuoto	;RB=cGS
nuova	2n:QWA/
nuove	L9eFMI<
nuovi	86WD[H]
nur	:YH(Gv;
nur auf	GdBJBHC
nur bis	5LPA2bI
nur die	c[>L=LD
nur für	278Okd7
nur mit	Q=YKBCa
nur noch	6jG?=T7
nur zum	^AYNCN?
nur ¤	K:?>AeC
nuria	hZE8H=/
nurs	hjE<&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	CZ:3a7M
nursery ⏎	=Q>5]>_
nuts	ZEK>;[K
nutzungsrecht	LTB?WIM
nutzungsrecht an	6PGD[LQ
nwosu	XDD:TOV
nwosu ⏎	VGE;VBa
nº	6aLCG@^
nº ⏎	@UPMSDT
nächste	:YbL90R
nächste abbuchung	DFeNEMF
nächste hu	Ua=?;HJ
nächste wartung	<gRA:H:
nächsten	(Bh^AEV
nächster	l=SA0BJ
nächster termin	iGHI6KO
nächte	>B>Ub>S
nämlich	da8E>K7
né	W[C8*>W
né le	aSE?2FQ
néant	6BJAgLV
nómina	4?B^dCH
nómina ⏎	EEMaFJO
nötig	Fc2T4FT
nötig .	Fc2T4FT
número	7UKK+d]
número de	^GXD<MU
o	vPR;)FC
o b	E7KHGKe
o con	jT>F>KC
o en	uV?4,G2
o pec	C:iMEMB
o por	eQP;1FK
o v	iIAJ@KJ
oak	m4T=#Fi
oake	QUL]GL>
ob	EBW;:Ba
ober	YTXT7I;
obermoser ⏎	Z[6>KDL
oberwiesach	FG>JSMb
objection	kSH@;E2
objekt	O;<?_HM
objekt :	KDBEcI:
objet	@QQ@aBT
oblig	aQ9;ACU
obligation	<GG:FaS
obligation .	7;HAOT_
obligation to	D>PHHf<
obligatoria	@MPCXGW
obra	KQ9OP4_
occorre	9QUS_H7
occupanti	^HJS:LF
occupanti ⏎	[JLT;LH
ocho	P@[HBI[
ochoa	[_BJ5;I
ochoa :	eIMD<I;
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYRH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>a
october to	GWEWX=F
october ⏎	=a:B0=W
octobre	dCK[;NB
octobre .	T@WFVX>
oder	vJU)"7R
odette	GPF9e<7
odile	YNF>VBF
odile ⏎	LLD@XHT
oduya	<YQYBBV
oduya ⏎	7fW]GH7
of %	WRZR(QE
of .	VORTD8I
of :	OcEUW>.
of a	VU^J:LA
of account	F=S9gJF
of addres	I_HM[M<
of admission	DCNJLLa
of america	KaMNML=
of an	I:WMLM^
of any	F=XC8Fb
of assessment	U7GWPIT
of august	QJH[:IT
of benefit	;CN[;N[
of birth	=YJC>J_
of busines	aKBU:B?
of cancellation	YM@@ZL;
of charge	9FTXQ4[
of commencement	RNLKZO>
of completion	aLMM9IV
of contract	EcENKJC
of course	_GCJ8EV
of court	@HMaAMP
of cover	,tU:>D)
of date	1tFJRB"
of days	X<]MQOA
of dec	>GNhHC:
of december	O.9VTFY
of deposit	8EKYEZY
of each	GW8>a?N
of employment	D:K=GKl
of eur	a?H<CZ2
of expiry	8|GHDH"
of grace	aJIH@MH
of india	C<ISTLa
of insurance	InDA?G3
of interest	4a[6=GZ
of invoice	cBSH3EU
of issue	8]Q>HHa
of it	TY]JB6E
of its	OO^J?JK
of january	HEL7i4S
of job	?QIHC_L
of land	G:Ka;E_
of mail	@bYC@FD
of march	6^1TZTE
of may	8L9^U<X
of month	>7a_aI>
of motor	=QG@SF^
of mr	NYW:V<E
of my	W;F>ADe
of november	CSEaT;L
of one	V=UA4g4
of op	aXHR6H8
of order	?BKBZG_
of our	=@UT@ZY
of payment	BJOVe<@
of port	MCHOaGJ
of premium	UaID?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	=<:@KJi
of revenue	FUK^aI/
of rs	^C;Sa.1
of s	[ROX8@@
of secondary	S8F@><a
of service	T8RCPIX
of shar	a?GU<C>
of six	ONPGR[8
of social	>NLf;J:
of st	V:I6]9A
of stay	HiKLJB6
of ten	C7VG^a>
of term	@]_GHDB
of that	_RVSRI+
of them	^CY9KHP
of these	CdOVIA4
of this	MKE+LV]
of twelve	?RaaGD<
of u	G9lMIM:
of up	JON;MM[
of us	R(lbA2F
of use	9HPD@Ac
of via	a7]HAX;
of which	aYU=CGG
of work	aGK.K;T
of year	;UF?XFW
of you	aD]M.7Y
of your	D=JRhJN
of ¤	l2D=Le>
of ⏎	UQ=B<Qa
oferta	FJBGKaD
off	=CT0T{?
off %	fKVO=KH
off a	8N?6Cn5
off and	Ic4GO>H
off any	H=aHF[?
off auto	Q'dBa:1
off by	XFLAYE@
off for	UA<I3[a
off from	B>LXER_
off in	@QfH:@I
off on	JE@3V]V
off peak	@NdDQ<4
off so	[a=a0G=
off the	LOZ7]N:
off to	RJ=<a5H
off your	S.W)XgI
off ¤	<WC]>[:
off ⏎	2SJ;Rg>
offen	sB6@C;H
offen .	XS=QJ>O
offen :	kGE@:K>
offen sind	eK>GEME
offen ⏎	^FHBKI9
offence	_aHIG?C
offence .	MeGKDCD
offence :	jGIIEK=
offener	HVJB]I8
offer	G>/KAtG
offer .	=OGYF^9
offer of	I5ISD?h
offer to	hK54I-S
offer you	X^A<=9U
offert	,R@GPm<
offert .	I?CDPaM
offerta	HW7OF]<
offerte	"K52IwP
office	QGOZQ0R
office .	NiA<<:Q
office by	ZK_0I0K
office clos	a<RAPEL
office is	a@RRCBG
office notarial	OFEAaA?
office of	RJEXM>N
office on	7:J^]EJ
office or	hEMG=KD
office visit	YGO^>O;
office ⏎	PM=KQFW
officer	;-MHHka
official	6LH>]XU
offline	aa:LQL@
offre	=BU;Pi2
oficial	P<ARZGF
oficina	F[@S-=a
oficina de	LVAR8ET
oficina o	bTP=@I9
often	Q?aBZG=
og	R98^CHZ
og link	Q=9VJI]
oggetto :	HXRMTO6
oggi	Hb??<AV
ogni	L^ACT;T
ogni anno	TI@KYNa
ogni momento	M@HKRL^
ogunleye	=KJZDVP
oh	HMY<C9b
oh ⏎	P:SJVLa
ohne	dgG85JD
ohne abzug	sEK3.>Q
ohne dass	Cn5JFK:
ohne kündigung	FBmF9I:
ohne unterschrift	R@XJNMV
ohne weitere	oFAJ7LH
oil	=6BNaOQ
ojo	MTIE_L>
ok	S7CaNGH
okafor	DMH+Z8a
okafor ⏎	?OG5b=T
okonjo	8ZAIaBH
okonjo ⏎	=dGMLE=
okoro	J]FC=@P
oktober	KM<[UJJ
oktober .	M_ADUI;
oktober ¤	QDH@]MD
oktober ⏎	NYCB]C@
ola	QIIB=Gc
olave's	I<I>YDa
old	=U:WEI[
old .	IQ^LKU9
old card	L.HGAGp
old one	8=IbP:_
older	;_NFE;R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JWOHW
olive	R@?ZX>F
oliver	8@JZ8Gh
olmedo	_AHN@GQ
olmo	GO7XG=a
olmo ⏎	S=CZC@U
oltmann	CaYCTJ8
oltre	p9UG@C.
oltre il	_B[NGG;
oluwaseun	R4><YL_
om	B3e6??h
om de	S9O?cI0
om op	4>h>PF5
om u	V9ZR4BL
om uur	PRBJ)9a
oma	H/5W4:j
omaggio	JDPXUH?
omar	Y_7VDF@
ombudsman	X8R_PI4
omdat	E^D>NWR
omschrijv	CNUU^I:
on .	FNHKfAD
on :	4KKR^KV
on a	J[UBQ?M
on account	f@FCA>W
on after	T[QBQ?5
on all	;;LNBh>
on an	P^VLJM=
on and	P?NR<5c
on any	EYJCCa@
on anyth	R6CW;XT
on apr	8SM^QKK
on april	/]IcEIK
on as	]63UaFJ
on at	H@OHVQ^
on august	-]9VTDV
on by	F6SIUA_
on continue	R?aIFEB
on dec	IH7Na%S
on december	M/Fa_)T
on est	W?HVAHP
on feb	IXC6MPT
on february	KeGAM7S
on file	?Y_P,CU
on for	B8y@T6"
on friday	?S]aV>/
on from	K3WFGZa
on hold	56D95df
on it	>_70_MH
on its	)K^lX/"
on jan	RTR[NJ.
on january	;R0TiDR
on july	N5MaH<Z
on june	R_W@.PF
on last	bEXFDNF
on late	VJLO:IV
on loan	4UO97Ff
on mar	ZHS8U;O
on may	"T[H]AV
on me	Z=JGOBP
on monday	U8VBX<T
on my	eZDH2CC
on n'a	c[I?8D>
on nd	EaQKML?
on ne	N[EC;FY
on new	Ya@JJT9
on nov	KK:[MGS
on november	UL>aCDB
on october	URIM>9X
on or	U;Vi9>M
on order	JHLEGa@
on our	WPB-YSI
on repart	H3oMJMB
on sale	ZXE33c7
on sat	H1Tc63U
on saturday	8:fe)NM
on sept	ON8D[FW
on september	QQa=3=T
on st	OMaXX;(
on sunday	c7O:1J]
on th	7[^^XE>
on that	M[XX@B6
on the	cNBDQ9S
on this	9i46V:6
on thur	LAL9MGc
on thursday	Q9XUO1Y
on time	eCJG7FY
on to	E_IQ^:.
on top	_?Ra8M:
on tuesday	RAOa=7X
on until	HJWDdI6
on us	',DFTz0
on vous	TSQX>QB
on with	a9;C7Ef
on work	MTC@XCR
on you	fCOD;DN
on your	Rg1YIA3
on ¤	R5gEUE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aYhII<-
once .	2NOgLDI
once ?	gGIIIOC
once a	PS>=XDP
once it	hXF9>C9
once the	OZ]D+ZA
onder	c:a?KG7
onder vermeld	fJJC?JD
onderhoud	PSU@5AX
onderlinge	]_O94?P
one	^VQ/@b9
one .	CGXIa>S
one :	HY@DBD]
one ?	CC3@:Df
one and	IcF=C^5
one by	]>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	JOII]O<
one from	=aTCRDD
one go	bFLBQH>
one half	UUSKJR=
one in	gdQB3D-
one is	MVA]<>D
one month	a6LFAIZ
one month's	MJcITH;
one more	IaaKC;=
one of	VaCa7a.
one on	L4Z;a9S
one per	B:FC@g@
one year	>OeMQV#
one ⏎	W6D:PaJ
one's	^9Z5M:U
oneri	JHELaJK
ones	@k6,XNB
online	PT=H:Q[
online .	^W3P(XP
online at	RdKJEL>
online by	]1S;:XR
online from	MBL_HV:
online or	Tk@<1@L
online ⏎	FEEc>CV
onlinebank	<EMB?Gg
only	;S@.;zN
only .	R8T(>hV
only if	XJH?W<R
only need	4EH<>hZ
only the	N9HC[Ha
only until	=aDHFUG
only ¤	;DI7Dp2
only ⏎	?P;7RQZ
ons	HPSIM:X
ons .	WNV@8FZ
ons binnen	^>SS4Z=
ons dan	PaMTDJ;
ons een	A9VHbKA
ons genoegen	aGZI?JB
ons kantoor	aEKL=MU
ons niet	JAW[IL@
ons weten	?<aHGKO
ons ¤	[FJa:H?
ont	KJUT+P^
ont été	Q=NT3Ea
ontario	UaJT@E9
ontvangen	;K4Rj?O
ontvangen .	OY5;aFA
ontvangen dit	nIL95LC
ontvangen op	A;N1hEP
ontvangen van	7EK?kF=
ontvangen wij	ASYB?IS
ontvangen ¤	<JHlEEG
ontvangen ⏎	RK=Y78U
ontvangt	C4RrAC4
ontvangt dit	7JKgEMH
ontvangt ¤	;JEg@IH
ontvingen	T7F?YB8
onze	bHQ09XS
onze monteur	D?WLCJ[
onze reken	wBC.<F:
ook	aYROBJ+
ook .	QbBI7DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	TVIQ2OQ
oost ⏎	ZT:S6QC
op	7HCTY6i
op .	?IM;hJD
op :	B?TTOYM
op ?	D^E[GL;
op april	GCaX>CQ
op de	CMS/a2T
op december	8O07a6j
op dinsdag	@VQJRBX
op donderdag	N;ME<Hb
op een	6=NaTYO
op en	T_BA<HS
op februari	JcOIO@@
op januari	BL?S[:a
op je	B9TO^E:
op juli	:F]_=JP
op juni	BMRI?IX
op maandag	U?SIAYH
op maart	LYLT9KM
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
op vrijdag	ZYOS7F>
op vóór	?MYB>E]
op woensdag	HOM>>Ea
op zaterdag	5@MUFWa
op zondag	:GXNXNT
op ¤	CN>[ZB9
op ⏎	SDPIR2L
opa	8^<BB=Z
opdracht	Z6Q@V?:
open	^DQ74ZT
open .	oLT?;?/
open :	P?6LVFa
open again	PQSA6=]
open at	:=EKZFa
open balance	@QD:><k
open day	TVa@D9E
open for	cU?H;EJ
open on	ICV<NTQ
open the	Te;D:W.
open to	ZLJLGY=
open ¤	kDJ>=D@
open ⏎	lL[?2KF
openstaand	&GI?rH]
openstaand ¤	9MNGiLL
operation	VWOA<BT
operative	HLBV[@I
operative ⏎	PDG^AF@
opgehaald	Z7G75<a
opgemaakt	?QGHURV
opgemaakt op	N@BPCA[
opgezegd	S,RGbC2
ophalen	>VGVK?R
ophalen .	@aGNJOE
ophalen kan	9IM[;DS
opnieuw	SUf6'?F
oponerse	KBaOKOK
oponerse a	BBdOLOK
opposer	R7nNDM:
oppure	mW8K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	ALDa<G^
optician	8SN6bMN
optik	48OIaZE
option	YEMWMX;
optique	QN@SSI:
opvang	l9:8L:3
opzeg	7MbJTM=
opzegg	;Ca;cF?
opzeggen	VLb@@B#
opzeggen :	?XOLCLF
opzeggen kan	Z#fE<G8
opzegt	F2RELE_
opzegt .	D9FFPFe
opzegtermijn	QU[KB@/
opzegtermijn .	YXJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	Y>aLFL?
opération	RHMK9L^
or	uWK="SM
or a	VQLRY9F
or about	6:DaLBa
or after	*ARQ9Xl
or ask	dHHEELB
or at	U_E;NS0
or bank	^KNW?MC
or before	nDUi"/&
or by	W2S^4;R
or call	PaXF=A@
or cancel	TaUDOD7
or card	b3??3UW
or cash	fEJJ?BF
or cheque	tCKE4E@
or in	W^TG<F>
or it	Q-VB1]Y
or january	<?FBCQe
or just	H:O7f;H
or km	6BAEUAe
or leave	?<VF:La
or more	:FaIF_A
or no	dGQ@AAM
or not	GTF>DCa
or on	XVJH>?Q
or online	]c?G9M9
or pay	lKJJ;J?
or quit	PU6LFKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J?GE[
or transfer	tEF:7<;
or we	aTE?;<T
or write	JAcLJLG
or you	IXJL[L3
or you'll	=gUC<?5
or your	eYU2']'
or ¤	V:@WE_4
or ⏎	aBIJCJI
ora	P@NGG]U
orario	AC[<2?e
orchard	N==,SYV
orde	WY=>:4S
orden	OY@JLFO
order	B,9bZk<
order .	7:HJY^W
order :	JXZaI3=
order a	OhC<9T5
order by	2X>5@m<
order date	W>G4_;J
order for	FJK>c>=
order from	=>JaDY@
order of	8EJaXEI
order on	P>I4Z>^
order or	eINM?LH
order plac	:DAe4_4
order that	a?H77D]
order to	<CJZb>F
order total	UCM9R<W
order ¤	UJN;MTD
order ⏎	b,?]N/@
ordinaria	O9JL_DJ
ordinary	O0Gi0US
ordine	B0QhK=B
ordnungsamt	KOC:a>O
ordnungsamt ⏎	[HIEOF9
ordre	R:G7c?<
ordur	dMJKDNK
ore	EU3M:+n
ore .	?YRCRGO
ore :	ERGM2Bb
ore del	>fCG;KW
ore ⏎	GS+A,/i
oreste	MBK9Xa?
original	GLB6f5O
original ⏎	ILRI_L:
orla	KMUa5LS
orme	F=TT[GV
ornella	PIaBTB@
oro	GXOC[C=
oro ⏎	NXODTD?
ort	=>HZ?Aa
ortega	6MAYSGa
orthodontic	_=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	[EP[;M=
orto	=MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	]?KGPJJ
ostheim	S;E[>>9
ostheim ⏎	S;E[>>9
otal	Y_BQ;H>
other	kNO<CF?
other .	aPUGAG@
other half	g?HN?D=
other ¤	o4DLB4L
otherwise	q>v'"64
otherwise .	a7hA8D6
otherwise the	aAQ=9UO
otherwise we	@PZIKHX
otherwise we'll	V^XB;<6
otra	BFTKV=X
otro	8;}>;IG
otro año	>0wE;H5
otro seis	ALbMIG?
otter	[>GYOAQ
ottilie	O?I]CFQ
ottobre	N9GCa@X
ou	~Pa,"DH
ou en	j=C?8EU
ou par	gTN92GL
ou virement	xGA93ID
oud	8L>AETf
oud papier	9@CFWY]
oude	TIC9LaS
ouder	WBJ:O<V
ouder van	]:NELEM
ouder ⏎	a<YD;EL
oui	@VIYaU3
our	JM:M@zD
our account	u;B(O@/
our agent	=LF:Cg@
our bank	kCF5;X9
our best	FMO_NG?
our book	XRI?a:;
our client	rI>0LC>
our fees	9BBYKId
our first	?Q]NG[;
our invoice	UEI?[G8
our last	7QDGdJO
our office	J[RYQH9
our property	aFZH8KQ
our ref	YPK>ZIK
our solicitor	eFMDEKF
our standard	ElDED==
our team	W6Ea7BX
our term	e5_;/:a
our van	BAH[Fa<
our warehouse	=CKl5>?
our website	Z9AHRGY
our year	JDWO]H7
our ¤	V9ID<cA
ours	USLSHX5
out	;DLQbJV
out :	J7@U7Mf
out ?	Z<cK=@O
out and	ZQAGL[/
out at	G4M]S9P
out by	:aDWN2Q
out for	^G?]N@-
out in	7?I?VTm
out of	2K?>v5Y
out on	SOGNTH@
out or	>U[MFW?
out the	?2V8]Ff
out with	X]DOEI@
out your	N=LVCDX
out ¤	MAMC8]V
out ⏎	V8>;R?]
outback	LXTG=JV
outdoor	KFJX<^@
outpatient	<;FJWKf
outside	b*;/@]U
outside the	V@FHIWV
outstand	a">]VN"
outstand .	YFJEaM<
outstand :	b5BTG=4
outstand ¤	OIN@ZEC
ouvert	ZEPK3e*
ouvert le	<BEADl8
ouverte	[SA?:BV
ouverture de	P@DGTJY
ouvrabl	P;[KULE
oven	?a[V=O@
over .	>p>W@G7
over :	6NQg>I>
over and	I9CGHUb
over christma	aAU>:EW
over de	A8V^YBB
over for	45a^a@0
over on	EgI5R><
over op	CX=a>JH
over s	>>KQB_P
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>E<U
over to	^FY?K@K
over vóór	ZCB^<FC
over ¤	K3E3_e4
over ⏎	:PICDUY
overdraft	XMWO1BQ
overdue	bHS5Q;H
overeenkomst	A_aHIL8
overeenkomst wordt	CaMODOF
overleaf	eNVF8CI
overleaf .	aBKQBJX
overmaken	~75*<8+
overmaken ?	wA?99B9
overmaken uiterlijk	cMMICMJ
overmaken voor	fKGJAJJ
overnight	QAX@?A^
overpaid	5<CiY=<
overpayment	aDM7aI5
oversea	aGJP?IQ
overtime	P@EO6E]
overzicht	G>L2P7a
owe	a:@UNEG
owe by	bNNFDMI
owe noth	A?IBaKR
owe you	%DJ|,BK
owe ¤	xAF&LA+
owe ⏎	QFK;PLZ
owed	M.MTWBU
owed .	8JMCkI?
owed ¤	aKLG5JW
owen	KBF@5Hl
owing	Q<C6k:;
owing .	<RL>kH9
owing ¤	[EH:XD6
own	EcLA:WN
own .	=NXX]E5
owner	WUA?a9@
owner :	9dMUCCQ
owner name	EaLFWN>
owner of	JIK<_EQ
owner ⏎	_8O9UEV
oyelaran	QW>TSD@
oyelaran ⏎	MY@SUF@
où	TFYIEY@
p	KaKK=C^
p .	IW@MK@Y
p a	OaP@NG@
p m	PAa;A8^
p o	_.<X4E[
p s	VIaO<G7
p ⏎	ANNJ@Kd
pa	H<?8dBZ
pa ⏎	6NLEaEZ
paar	;<=hAZ>
pacht	f5<6U;2
paciente	a4@3QDW
paciente :	a=C9MES
pack	RRH=JOQ
package	=]Q2_a-
paco	[2OTJ<K
padr	fBDAEFV
padrón	OAMH@La
pads	A>G=cAT
pads ¤	@DN>[H[
paga	L<,PZO]
paga a	]>IF<L_
paga entro	hJLB<G@
paga hasta	dMMHCLI
paga la	>@V@XK]
paga ⏎	BCEVaH8
pagabile	g5G;L@6
pagabile fino	n:@>6C9
pagada	1^MU_?D
pagado	?I3Ya8I
pagado con	AAH_WI<
pagado en	5VKMfD9
pagado ⏎	;PJGfMA
pagamenti	ScJ@BG?
pagamento	RF=[SAB
pagamento :	aI>NHS:
pagamento a	gFFH<FD
pagamento entro	k?KA6IC
pagamento ⏎	D6=2jCY
pagando	dBADBU?
pagano	N9aFRHC
pagar	}9.+M=7
pagar .	cGLKDHF
pagar :	KLKK>O]
pagar ante	_JJ@PG:
pagar en	nE<>GHC
pagar ¤	a?N8UB9
pagare	f*R@I:D
pagare .	WBKaCH6
pagare entro	qBU9;E4
pagare in	lKLL7ML
pagare ¤	TJL=UJG
pagare ⏎	U;F7UGB
pagarlo	mO;G9J@
pagará	5X]]681
pagata	Y)2.WAZ
pagata .	TCC?YLB
pagata ⏎	Y<EBJEZ
pagate	ZEK]3K@
pagati	NJKbAB>
pagato	<MDJ_FV
pagato il	7KS=hJ@
pagato in	1USUdA6
pagato ¤	PVG9FF]
page	IHC,@<q
page .	aQJ@MIK
page of	PWHB?LZ
page ⏎	UNIE=KY
paghi	vO7<)R7
pago	a2DUa;*
pago .	VQSCSE?
pago automático	6JWIhNC
pago con	]AOGOE<
pago de	QC=:dG8
pago domiciliación	:B_K[KF
pago en	KCDbCME
pago ⏎	NU@7[G=
pagopa	eI;8ME0
pague	i60/[G&
pague en	WGHHUT>
pagó	TGKGZJ=
paid	O<AZq0A
paid .	R;NJL?Y
paid :	aRKGOJ8
paid at	]8I6Z@5
paid by	T:7GjE8
paid cash	<GOCiNH
paid december	jGJM<H4
paid for	ULHAV2T
paid in	ND:POGT
paid into	ACJi<L@
paid it	WXKNNK<
paid january	/dHZaD1
paid no	hIJGCME
paid on	F%IgY9M
paid online	^HL[FJ9
paid out	J?Yd8I@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OS
paid the	X9HAaG8
paid to	JCJYZA6
paid too	;LOb7MV
paid up	1bOEY0D
paid with	%6Uar@2
paid within	QDVM8Da
paid you	Q<BYD>Q
paid ¤	U9GJE1d
paid ⏎	IO?SQ-U
paie	<=EfN=I
paie ⏎	CILbEM@
paiement	d3?RBT@
paiement :	d9ENIA1
paiement en	jJJA;HG
paiement par	MEZE2H]
paiement prélèvement	6FFJjNH
paiement ⏎	I;Ve?@6
pain	?IQDCHe
paint	73INFeW
pair	1U@ULYM
pair of	AaKBRZ<
paix	ZKIMVN@
pakbon	88>k/<I
paket	:0Ya:e/
pakket	N9O=4Wa
palermo	L>^KAKW
palestra	GTI:L<a
palm	Z=I]>B=
pan	NKXE?@Z
pancak	7EIHGBk
panda	QP8<aB9
pane	ZBSCSD;
panel	KhWW9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	IGZb6FO
paolo	QT@Z5DB
papadaki	?WH<_BL
papel	a>U;39[
paper	KDT"VEa
paper .	LR[J:DQ
paperwork	AGcKLMS
papier	/,JOXTc
papier .	<:KYXXH
par .	<P=_^I:
par carte	hFIOGC7
par chèque	[T90RAR
par courrier	:KMU]EP
par la	CMUC_4R
par le	V^H25=T
par lettre	P5lMOM7
par mois	@SaUFS4
par périod	S<aNGNI
par recommandé	JHcNEME
par téléphone	W8bIB=U
par virement	R7;f:AO
par vos	aIIF<LT
par votre	bRE;FHA
par écrit	H5bERGO
para	QPa/=XR
para cualquier	EJMDaOI
para el	fQBE>KF
para evitar	]8aB>C9
para la	=RV=UWL
para no	h:JC9GV
para pagar	iLLH?GE
para que	H<d>+Cb
para su	7MG9]G_
para ti	BdDNGLB
parade	P@EA>Qa
parado	W@GC?J^
paragraph	GCV_EI:
paramaribo	k9<?>EP
parc	H4Q7aPR
parce	M;YCTU<
parcel	B&MPTPa
parcel ⏎	UKIUSF3
parcela	fRX<3BB
parcela :	fHMA8EM
parcella	m4GABA@
parcella n	e6IGJHG
parcheggio	aDAJMH?
pardo	@aWIEKF
parent	a7CAW-Y
parent :	];CFYIH
parent and	bKNMKN?
parent de	B@TDeG<
parent even	O:IEF@a
parent of	X8X>VFN
parent ⏎	Y8Q=[:M
pargeter	P^UOCG:
pari	2ELRa9O
pari a	5LF^aD7
parish council	>SSJJMY
parish hall	FQQ@^Y:
parish of	SVDIW<3
park	<]I3hO@
park appeal	CMOKaNG
park charge	_>E8X<1
park in	]DLKI[>
park office	SFUCYK<
park on	[9BE=9j
park permit	@e=FUDI
park servic	=HHNXKZ
park ⏎	Q^M:]:3
parkeervergunn	<cUDIF4
parken	J@I?_C8
parkeren	6fK9X?<
parkkarte	ESmMGM/
parkschein	UBIEWE9
parle	PCIXXK<
parochie	VU>:AAX
parque	@;UA@aR
parrocchia	U5GAXDS
parroquia	>VLA<A_
part	TATTE=W
part .	8VNFa<Q
part :	Y;=]<>J
part and	aaBF>?L
part nous	FaKHKNC
part of	V6R[:<V
part time	>SJg@G4
part until	QaKL?F:
part ¤	^CJ4PG<
part ⏎	JLMGH?c
parte	:PWPZ;G
parte il	C;cCYJ?
partenza	9MTVD;_
parti	IHZMR;R
participation	o9:Q4:(
participation aux	WB>[AC=
partie	aFYZEA4
partir	DDaHCTQ
partir de	OAW<SRO
partire	?]PHCLO
partire dal	?]PHCLO
partner	KGRUF?W
partner ⏎	SNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	g2_1'LS
parvenu	=DECiMA
parviendra	I>BYVLW
parzelle	Wb;0?9A
parzelle ⏎	V@?D>F[
pas	^QAD??a
pas .	KTCI)Ah
pas avant	A9fHBEX
pas besoin	[OVVBK:
pas de	afE3AM?
pas en	OLJN]O?
pas encore	lBOB5KC
pas le	^=QDIKC
pas les	eZ>EBE<
pas op	=;aKZMJ
pas payer	"BH[oKV
pas reconduit	Fn5MFM=
pas tout	Cf=NHMI
pas une	MHTa>W?
pas votre	4ZYZPK>
pas à	?;OC[J[
pas ⏎	QiH@;B3
pasa	S9cNMDE
pasa a	B9hZ@H;
pasada	aQ[B8H=
pasada esa	XR]C=I@
pasamo	cTCKBMJ
pasar	pMAC3I;
pasaremo	%gL6aF1
pasará	NB@FQL]
pascal	Z>UI^K>
pase	Wh;?9D8
pasfoto	GcHMKK@
pasje	G_8=VGF
paso	Y-QZ;?Y
pass	5oMGRN4
pass .	XA_Z5E7
pass is	6QYA0VU
pass on	GbHa=A8
pass to	Z]A:OW2
pass ⏎	;r=@77C
passa	hNKW'H:
passage	N?DLHNa
passare	bJMA<LJ
passe	KaLLH2M
passe à	?Maa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	@eCHFFF
passer	o<K7>J/
passera	>8WGBF^
passerà	CWEAC;_
passez	d_FC4@5
passi	WOP@GU9
passo	W<HD[HD
passport	a]=D;1N
passport office	A?LE?Ki
passport ⏎	>gKJVK3
passt	MA]R;;S
passé ce	LIQO?SY
passé cette	VZW?2EF
passé le	M]B@GIU
past	MqDQ":F
past due	tQB:-DG
pasti	j;FDNE8
pat	B/]8SPb
patente	Wm68+C=
path	NAS>5>f
patience	:PUC>bW
patient	VA:<^=V
patient :	KZ@2O<[
patient balance	mING9O7
patient name	>FOL:Og
patient ⏎	KEIVP@W
patientin	LLLEaM?
patio	O7UA;Za
patiënt	T6;Da@N
patiënt :	U<>IYDI
patiëntenfactuur	eGKG=KI
patrol	<[HDD;]
patron	ZHV?a@.
patron :	ZSHFOF=
patronato	EZ3>OE[
paul	<:E?I>i
pauline	Q[PPED:
pause	V3m<8<H
pavilion	HDKPFMb
paw	?[WHDG@
paws	XSJ2a<:
pay	a<>[MY7
pay .	5[8VU3Y
pay :	g@J?HCI
pay a	?X]JTJ=
pay advice	FJMaHL;
pay at	y:F6IR%
pay before	LO<2Lf-
pay by	~8B'R="
pay date	4AI_7EW
pay for	5[G=+bT
pay in	X:CR5XV
pay it	a;CSJ?H
pay monthly	aLKBBRK
pay no	]IME?XA
pay noth	MDKD;d8
pay on	[,PFV:Q
pay online	~8H7,A6
pay or	bLMIELF
pay period	?FKiFL5
pay r	AALbZE7
pay slip	?MOe?LH
pay the	HU;RaY7
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	6>HVWaI
pay us	]DKQ<MW
pay within	Z1EQJ<V
pay you	"MEq^]K
pay your	:nA:>>8
pay ¤	b5KOLHH
pay ⏎	1.NdaVG
payabl	;GWMJXa
payable	LFBrJ3>
payable .	:DOUeBJ
payable :	aVMR=NF
payable at	SDKA]F7
payable au	rCE,GK=
payable by	ARB&k8W
payable en	vFJ49J3
payable in	f[NH'@B
payable jusqu'au	[@E;NE=
payable le	VQC9TD>
payable on	TOBU"NZ
payable to	%6H~+=T
payable within	QGaVFL;
payable ¤	XaH7OD0
payable à	dKFA;LD
payable ⏎	RIUX;NQ
payant	:FV;e=U
payant ⏎	5TJJgKH
paybill	gHMG<GF
paye	97F]8F]
paye ⏎	A@Ji>I7
payee	<EHg6AT
payee :	7HMc9CX
payer	_A:9Z4G
payer :	=CJ3aJa
payer au	_HI3OL:
payer avant	GDB5b;V
payer eur	kDG:DE<
payer le	?LL=fKB
payer pour	pHJ;5JB
payer ¤	[>AMKC;
payer ⏎	O6@QaCG
payez	];L5Ba5
payg	DJMK;Ja
paying	OV8AWV@
paying the	aRL7JC@
payment	a,7cbH.
payment .	P:<He;N
payment :	^<CO^3"
payment are	RRJX9DV
payment at	QHSa>L>
payment by	K]D4O;U
payment can	bGLa<M>
payment date	GDLo+A,
payment due	t/NV6A"
payment for	rRV08B-
payment in	aJMLFNO
payment is	1E?^ZbQ
payment january	F?IK]>Z
payment method	RW@FU?<
payment must	nKLF;LB
payment of	P:1DTU]
payment on	j6DTMF)
payment plan	g==/RF/
payment receiv	R>F<cJ2
payment schedule	S9CaICO
payment term	iJN@=HI
payment thank	hLH<,MT
payment to	@S@n<>4
payment was	S:@7]Y=
payment will	.NEhWF1
payment would	BfJFE<A
payment ¤	T@<CY8U
payment ⏎	GPFaJ6M
paynow	K>K]V:6
payout	.=Ku096
paypal	*RWXl/'
paypal on	6^ITa:@
paypoint	|;E?)D<
payroll	?A:dP=R
pays	-RE[cQM
payslip	(NCu8<:
payslip ⏎	4>Ha:GQ
payé	DD/dY*O
payé en	3IN;hMa
payé ¤	DWOa;NI
payé ⏎	DELLaG=
payée	^_S7<I=
paz	NMR9WDP
paziente	ALB9f>P
pc	=b:@US<
pcc	_XNKKL<
pcn	C>IGO_N
peak	4UcFO<J
pec	BUbGCS3
pec con	Q@aOIOG
pec o	FFaOLNM
pecan	fYGA?9D
pechhulp	@aTKAKB
pedido	>9;l1<T
pedimo	VXKR5HO
pedir	9]LN2C[
pedir la	MJ[G<KS
pediste	7UIIaG@
pedrazzini	[9dH@LC
pedrazzini ⏎	O;fMFNI
peel	9NP@?]Z
peeter	JRJ9N];
peeter ⏎	Z<XAPAC
pelican	]@G:aG:
pellet	V9Ci3;3
pen	CDINGbP
pena	a<YJ?L>
penale	bUIE=KH
penalti	X^I@OF5
penalty	gCB+ZFE
penalty .	?TBF>_R
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F>9?9
penalty ¤	hBJ5ECI
penalty ⏎	bEKPC@K
pencill	aKM@;;W
pencill in	dQEFFBC
pendant les	8D]KCE_
pendant un	KUDCXY?
pendient	d@<^DG4
pendiente	Y6=,aB)
pendiente :	?JKEdKH
pendiente ¤	VGG;SJE
penhallow	=[B_@WR
peninsula	QOUTE?P
pennine	FQ?<aPN
penningmeester	d;KDGW8
penny	RaPDB9;
pensez	JcK?<EP
pensez à	TZ=BCGV
pensioen	BFHcCH>
pensioenfond	H7=X7@d
pensioenpremie	>?IVBIV
pensioenpremie ⏎	B@ITCJW
pension	%"0w8?n
pension .	WEHS=LS
pension del	?JHd@IA
pension fund	GBFiBE7
pension ¤	;IHh>D;
pension ⏎	(<Ea>@[
pensione	507^*7i
pensioner	K:F_QVC
pensionskasse	D7>i2>U
pensión	:/9dC:c
pensión ⏎	;>E^HJZ
people	DSY[3]C
people in	?<F?KcJ
per	I6]LQVR
per .	OR^GML=
per aangetekende	EBfNJOG
per altri	1UhD9@1
per brief	<8oNDMD
per chi	UU:BM^=
per child	[CaCUC;
per day	cRFA:HB
per e	PCbLEOF
per favore	XB^H:AU
per februari	B@ULXMX
per giorni	ZUSK@JH
per i	>[ECKRV
per il	d*JMM+U
per iscritto	SYVIBK7
per jaar	;UL>CB_
per januari	BREIN<a
per kwh	WcGC9X8
per la	M2Z.[=^
per lastschrift	78:7tA4
per maand	3NOVPHW
per mail	Y?MNZN?
per mesi	R>_KBTH
per month	R?YNBIY
per non	OBfB;A:
per person	>?VHJe>
per post	W?]EBKX
per posta	E@JEcNE
per share	EEHdCG?
per tutti	L@aKEM@
per un	7Yg@DS(
per week	=bG7;GW
per year	VcEBCI?
per ⏎	Q:UZDCZ
perché	gXI1J4.
perché il	a<NESF7
percibir	=@I[?GS
perde	BjFC4E8
perderá	[h9E>K1
perdita	aCWH?MF
perdu	VBTGW@H
perdue	:VRc<KD
pereira	N:Dc<GH
performance	:A@G@?j
period	8oXL.FX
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
periode ⏎	L@UVQD>
periodo	V/aASCT
periodo :	?8LNNFc
periodo de	HDNJaNE
periodo di	WYSJCM<
periodo facturado	SLNJ6N[
periodo ¤	FEGHbOD
periodo ⏎	Y=LRGGT
permanencia	,[ZK@TT
permanent	P@;THWT
permanente	V<[F<N[
permessi	<TC]?HQ
permessi ⏎	@WELBMY
permesso	8v<B=D9
permesso di	Cp@GFG4
permi	4oC<9P;
permi de	Dl?@?T3
permiso	WaC@=E;
permiso de	RaED?E=
permission	VfC@<?C
permit	PbA6B6S
permit no	A_RKFI6
permit zone	EgKJSG;
permit ⏎	;uDHBE,
permitt	L<X0[7Z
permitt .	GSG<cB9
pero	bVCCJ@@
perrin	T=HJRBX
perrot	g@HD7LX
pers	OO;[2X1
pers nr	<WDa=B:
person	@XJ:KgF
person .	MUY?FUL
person discount	G@LCeG=
person ⏎	DaHGQDA
persona	0YN70Wb
personal	>^4?IWZ
personal loan	FAG7a9a
personal ⏎	Ia7<5CZ
personalauswei	Al>KEG5
personale	BU>;T>a
personen	3dL70aJ
personen ⏎	HS?D<YW
personn	aOF=9SW
personnel	4UUP^GJ
pertanto	aJNNIOI
pervenire	YDcDCME
perçu	JK?i8F9
período	eE>X7EP
período de	RW5LUN]
pesa	O;Dc];1
peso	LO>UNAS
peso m	^INIRN>
pest	B_YKJD;
pet	OO:.aNM
pet :	WcDI>L=
pet cover	hE9FMH5
pet insurance	:]:KRMZ
pet plan	ONJ<YDS
pete	1DTb;A_
peter	2FACV@h
petersham	aLA<PEQ
petersham property	aOD?RGE
petición	S;EJWNa
petit	@K]KVFM
petit rappel	aDYGFK@
petite	_MTF=EF
petrol	_KHVAF;
pets	Ma??HW>
peut	RWZFEL9
peut vous	AbKLCLF
peut être	YRVI:R?
peux	nABD=D;
peña	17AZa;a
pf	BUKb@A8
ph	O=LMIMd
pharmacie	X=<IY8D
pharmacie du	[:A<Z>:
pharmacy	G]>MC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	S7I?TCb
phone	VHPU1WP
phone .	QTOWL8J
phone by	G;ZYAXG
phone call	G5U@aGV
phone on	YJNS<W?
phone or	YBYD>CV
phone us	=>Sc?KS
photo	RS5D5Ce
photo id	PBDZ7<]
photocard	@dFEVB4
photograph	FSCJF?]
photography	ZEH=CHZ
photography ⏎	ZEH=CHZ
physio	KQ=a:BY
physiotherapy	a4U1R<M
physiotherapy ⏎	a5U1S=G
piano	VR96M*a
piano di	ZABC<J^
piano lesson	hBEAME:
piano ⏎	SE;9aCH
piave	N3:^RBG
piazza	7N:;68k
pick	9HIiMDM
pick a	:bMCCR:
pick up	C'ClG:a
pickle	IQB<_CT
pickup	8AYGaUJ
picture	R=CaIPO
pida	__EI=a9
pide	9TKIBaY
pie	@9=RT[N
pie ⏎	8@EOWVR
pied	D>@8e;]
piera	aUD?OH:
pierde	BVAYaF9
piero	KQYI<IT
pies	;JU?@R]
pietro	M^PE<S7
pieve	J_SJ>KD
pieza	UNU?JBQ
pike	TLH<QEX
pike ⏎	MUMJYM?
pilar	J@aIWLK
pillay	USMHUN@
pin	AN9LaWC
pin ⏎	EPLEaD?
pina	cRJEH=8
pine	BNDY4WW
pink	]TDMB@I
pins	L^MTMK?
pintura	K8N7M_M
piotr	FaA?MGU
pipe	L/?OO4k
pira	@UKCTIV
piscina	4dP=[C?
piscine	:_FASBT
piso	gM@LKA6
piso .	f=LO5H8
piso º	WKNLRG?
pitch	YXYT6D7
pittet	SAWAaK=
pizza	76H:NhU
pièc	IUS<[@F
pièce	<GIW@SV
pièce d'identité	<I@YF:]
più	DZEWX<M
più .	;ZSBZLN
più tardi	J.Za@CL
pl	ETRG?Ga
pl ⏎	@UTJCN^
plaat	OWEO;?V
plaat van	JUM;?D[
plac	EFQe-h1
plac ⏎	CAIf8Q>
placa	X^L:C?G
place	D]H<@>d
place .	BZJSM:T
place :	ZLFJ=LS
place at	QAJAACd
place de	aQQD8IM
place in	Pc==99K
place of	:TFDTTY
place on	dF;;4XL
place ⏎	ATHEDHa
placement	9aEa@;:
plafond	AYbG?VA
plain	_^AH6CE
plan	WEO=N<^
plan .	g@;HFD[
plan :	gCI0ZLA
plan and	BLVE>[P
plan anual	ICaOKNM
plan before	PU;D?H]
plan by	YPZB>@9
plan carri	aSJV9HL
plan de	C5B5]?e
plan for	PNF:XBT
plan is	RDU?^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	JBJ7=Le
plan renew	S3U=MHW
plan runs	JT^MIK?
plan will	aS6DZI:
plan ¤	YUK2N<K
plann	43C&W=|
plann for	=3V<e6]
plant	PURBTL@
planta	:[HE?AZ
plaque	b[BM2=2
plas	aU:11a2
plat	aVE>>IU
plate	Va8RH0F
plate :	IbJMCLB
plateau	VW?A:IY
platz	IT^7E>E
platz ⏎	PTVC9DK
play	FlS5O-9
playhouse	IZK@T_;
plaza	@LLGBaV
plaza de	>XXFaJ?
plaza mayor	RARIC]>
plazo	UIQ/RBR
plazo :	cPHEKLA
plazo de	eHC:MMH
plazo fijo	7a_JDF9
plazo para	T?bJGNA
plazo se	h@JI:MC
plazo ⏎	B5T9O=e
plaît	a@MW?C?
plc	8eFXNFN
plc ⏎	9eFSSFL
pleas	ISKYG<Q
pleas to	ISKYG<Q
please	WQG>K<_
please !	P8Q8<Bc
please .	jBD+=4X
please accept	5aAe:DB
please apply	=iHJFG5
please be	;HTHBLe
please bring	eAU:C@M
please by	SCaK=HI
please call	CICIGIb
please check	P<T7VKW
please clear	E[N=>GX
please collect	IAHH?Gc
please disregard	>JMAjL>
please do	98YT^EV
please hand	aYHCBHB
please ignore	1=HWpL9
please keep	=LORHEa
please leave	]MFF9JX
please let	^RR,3ER
please pay	kXA/G7*
please put	Y?HIZK7
please remit	hMNDDJI
please return	Q>Y5=@W
please ring	YQDF>JT
please send	eFGL>TD
please settle	uC@G:G9
please sign	:XH=AE^
please take	=_H^@ED
please tell	9Q]ZAEI
pleasure	4I?=UCh
pleasure to	>QJBBJa
pledg	f8C5a82
pledg ¤	f=G7U;6
plein	TbEDMI8
plein droit	GaKFOJ=
plek	S_UB9?.
plenty	U:FICR^
plinara	jMOB;OD
plinara ⏎	jMOB;OD
pln	c=CDRL:
pln ⏎	c=CDRL:
plomberie	GGYI]R@
plot	XPI=Q*S
plot b	^d48M<6
plot ⏎	I<[FYGG
plouvenec	aQKKHMB
plow	aMDGAFU
pls	|A3&2/?
plug	;5AAa<h
plumb	PaG=X>3
plumb heat	jSOH9KE
plumber	_5V;>DS
plus	KR^V>L@
plus rien	.S/7fS[
plus tard	WHXX1HE
plus tax	aQNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGJ
plus ¤	VLQT9V:
plus ⏎	;cP>8S=
plusieur	dBT>@BB
plusieur fois	eDG>@BE
plätze	4g[=<;9
pm	D5I0NGu
pm .	P'J/VSa
pm on	PLW@%Ma
pm to	W<IBYAN
pm ⏎	C6<IVDb
pn	<DXf@F=
pneu	EDH?a]?
po	EQK;FPf
po box	FY>DLVZ
poche	Ga;BUT;
pocket	^TF=?BS
poder	W<Pd6@3
podremo	IMB:9>d
podrá	aNFA^A)
pohl	R?P?UGU
poi il	:aA;7;^
poi la	aVRE=I=
poi si	H*g@SFP
poi va	QFaKDK?
point .	LaTBCA<
point ⏎	N<DY[>L
poli	OTZ2@7T
poli ⏎	McU>6DA
police municipale	GKDA^E=
police ⏎	PR]L?K=
policy	[VWHJ:9
policy expiry	e;JLENJ
policy hh	DD^KVO=
policy hp	Fq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Dg26GHU
policy period	NcSBAL4
policy renew	lCO>II-
policy schedule	<oJ?7K9
policy which	?]<aNMF
policy will	YIa6GED
policy ⏎	bI7Y@>.
policyholder	N[7JLEK
polikliniek	^FDI<Ga
polisblad	<hDF>FD
polish	SAHAWD@
polisnummer	^E^C@MJ
polizia	QO>>aAI
polizia locale	QO>>aAI
polizza	RYb3A=9
polizza casa	X=c?<G;
polizza infortuni	7TWBaH=
polizza si	N>aLHMI
polizze	P]ADUM;
poll	8FIb<Kc
polo	aFGM1DT
ponant	HZJY5ES
ponant ⏎	Q[NF6LU
pons	aEGPGH@
pont	EKBAaCU
pontile	;[YDBJB
poot	_SVD<I>
pop	a@^W69L
pop in	U:]ZHIS
pop it	mMC>;=3
popcorn	:[UB;[A
popolare	5S;=XF]
popolare del	BZ=A6H_
populaire	4]DHPBV
popular	7E@@MDh
population	?T@BH@a
por	J?aTIKS
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	LTWG>MJ
por correo	>TWKJMQ
por el	bGNJUE+
por escrito	XQZAJE?
por este	Q@ULaO@
por favor	l>E7=DD
por lo	D=HaKLV
por mese	[0hJ>I?
por obra	@XMHFG]
por otro	V6hH:K;
por periodo	FAbLELF
por su	HOE;YZS
por teléfono	@OSSQGS
por transferencia	R35cIDO
por un	?FjBL;P
por ¤	8QgB?a6
porcelain	D>IJXHa
porch	aLa6A<S
porfa	k@A=:G<
porque	TYT96CP
port	PM?GRNQ
port .	@QVKDKZ
port ⏎	VGUKC:U
porta	]TQ7JV2
portail	RUKS@EO
portal	CLVT,=^
portal .	a?YB<JT
portal by	<PRKMN]
portare	B6;EQIh
porte	M:KVQ?W
porter	QfFBDX2
porti	DbAC<KW
portion	]DKOOI7
porto	XA;4/7h
portrait	ODF;XRR
portugal	PbKD>G@
porté	I?]CaJ>
pos	KACWT<P
pose	O<@:MbN
position	?1UD>Gn
posizione	?@G:PAe
possession	DsEC>C/
possibile	@HQA[a=
possibilité	NAbOKOI
possono	TBcMBN@
post	8EASQZa
post .	@"RJ[8o
post by	KJXb>I;
post it	5=IBYAg
post office	R]=_.7M
post to	@]FcA?6
post ⏎	HFV<CTa
posta	W4M?WHY
postage	=ADeA^5
postal	N:OXQHO
postale	>AJNJ>c
postbu	BOSSXX@
poste	QMPE7A_
posterior	UYaC8MF
postfach	IWH?[HK
postma	RBIMA>a
postma ⏎	QKPO2@[
postmark	p=I=;GA
posto	DSO7eU(
posto barca	M]QE<A4
posto è	DH]GXH?
poststempel	DWaJHO?
posé	b=K=?T;
pot	PFO,SLZ
potato	G9BZLVN
potenza	dJDLCKJ
potrà	^a<MCMC
pots	TC;@6Ld
pottery	?cIKU(Q
pound	a8<?V^<
pound .	bMKMMQ>
pour	R:_AAbH
pour accord	=AGJEdM
pour arrêter	R6gEGEB
pour douze	=X^NIL9
pour information	7?KIiJJ
pour la	UTNLQL<
pour le	w)FG/FQ
pour les	^=P:BKU
pour mois	7Sf?FJ;
pour ne	QYW<7D7
pour nous	P9I:PBa
pour régler	gML=AII
pour répondre	OSOBZM>
pour six	HGcNMND
pour tout	QMQ?:_<
pour toute	6[:@9h4
pour troi	N>NYYF=
pour un	M"g@SES
pour une	?UaA6RM
pour vos	/AC=fCa
pour votre	C5a5dAS
pour vous	hFZ2<R4
pour y	a;fH=H>
pour ¤	;SPMWW@
pour éviter	NBT@>^<
pourra	Yd?DAE8
pourrez	Nf6T<Z:
pourriez	XAXG=JY
poursuit	P:dIOL?
poursuite	dAEINI=
poursuivre	S@aJ<AW
pouvez	P:V3>2g
pouvez contester	ZKEOWL=
pouvez résilier	D@bHGEK
pouvez vous	_BfIDI9
pouvon	MC>XFJ[
power ⏎	M<@C[ST
pp	K:OCKaN
practical	=OEDFCb
practice	hQJ6E;D
practis	AjJIAF7
prairie	ObAXA7E
praktijk	R@QESKV
pranzo	<IGA@Ce
pratica	MX;TXW5
praxi	R:<GQ>_
praxi dr	M=@JXBZ
pre	=JG7TdA
preaviso :	@RSH[H<
preaviso de	C7kLFM@
preavviso	RKa=@EL
preavviso .	C[LD5FL
preavviso di	b?eE9L:
precedenti	VH?JTJT
precio	AD]:*aU
precio ¤	VYPIHB9
prefer	d>P;ABZ
preferisce	JLZI=KV
prefier	BGbKIFC
prefiere	GGdU@L9
prega	d=SR;IA
prega di	d=SR;IA
preghiamo	eON<KI7
preghiamo di	eQG<NJ7
pregunta	@8@G[Kb
prei	=QM-5jL
prei .	=Y?EF]S
prei :	@bQFDL?
prei ¤	?QHB@@a
prei ⏎	BGGEBa=
preise	=ZS@:[P
preisgarantie	AaU?XD1
preisgarantie bis	KZUGTF5
prelievo	8>B=aFa
premie	IcQ?D@C
premie van	OZTT8I<
premie ¤	IaPCAFA
premier	FKUWLU?
premier rappel	gMGJANH
premio	FbK@>[=
premio di	aT9D<ID
premio ¤	=k=E8JE
premis	AaT8LCM
premis :	T]FC<GL
premium	VaGAH7B
premium :	VLSMTJ3
premium for	HV9V[G8
premium is	e:P?NJ:
premium notice	eAJMENJ
premium of	l,1HWBO
premium ¤	_[OQ"?9
première	IY3JaUT
prend	LkH<H=9
prend fin	Lo;F3@6
prendra	Wf6>CF.
prendra fin	Yc9@DG.
prendre	:MO_DCL
preneur	QaNEIF?
preneur :	Ya=G;IF
prenez	?ZZHFLK
prenotazione	E3964Co
prepaid	%lALV,D
prepar	WKa80UK
prepayment	bBAAY<L
pres	M<=d<>J
prescrib	<4DB<Ci
prescription	Ed33C/R
prescription for	@kDGDA5
presence	:<NDCFk
presence of	??PIEKe
present .	=JF@aIU
present :	>HME?Hi
present cover	PTGJF[;
presenta	PP<XaM7
presentar	VL9IRMZ
presentare	I;OaAM]
presente .	jIGK9MI
presente contrato	GcKGLL:
presente ⏎	aBNIVJ<
presenza	O<GT<D_
president	FDI<FaW
president day	EKN>9aS
presidente	XN?=WDQ
presso	OMRaCB?
pressure	=9C;V=l
prestation	CR<bUH4
prestazione	jBFP3G?
prestazioni	PEPP6Ea
prestito	:PP62Bg
presto	JZ?E;UX
presto ⏎	7[CGDWY
presupuesto	1<?5BtQ
prevail	?bUEHI;
prevent	^;[GCE9
preventivo	8C0+%{3
previa	O]P>=FL
previdenza	C?NO;Cb
previou	k4EI=GZ
previou balance	aLLAKM8
previou read	jHKIEM7
prevista	:GD[1VX
prezzo	<VZI?a9
prezzo bloccato	E^QJIL@
pric	/EO9AiP
pric .	CV<EJ9d
pric are	S?[NMV@
price	0>H@-~J
price .	;d@@9[,
price :	QBPA@M^
price for	IM5>Qc6
price is	F5AXdUL
price of	B<YJ7k,
price until	?;SJWb?
price ¤	NCbN"Af
price ⏎	6FS=Y]P
prieto	L]H[<M;
prij	6QX7>i.
prij .	@V^JDF=
prij blijft	C8[LFYT
prima	OJ_9JKM
prima .	c7>TH=X
prima che	[FRGSE:
prima del	D4U=8aU
prima della	>SaKNKL
prima ¤	EeLE<CE
prima ⏎	U:PJPFZ
primaria	D?EIRI^
primary	ZD>/W4]
primary school	MRF:_DJ
primary ⏎	R:IEUBa
primavera	7OcV8GN
prime	>OJcGKL
prime annuelle	RIX;LY?
prime de	9VBYREU
primer	T1]NS?M
primer pago	aBGS=@:
primera	S>U75^P
primero	>aR:LLA
primero .	O[HGOF>
primi	<aFKaTG
primo	/aL3)[[
principal	XVU*C:S
principal and	T_R=@D=
principal ¤	N@aF=KX
principale	>SDEcMF
print	:@ZMPFb
print .	>F^FHXM
print and	Q5H^LJY
print on	TEA:XDP
print ⏎	M:YJNLY
printemp	AXa;8>N
prion	iELE7L>
prion de	kFCE6L@
prior	a3aB9AT
prior to	Z7dH?CF
prise	MQO9S;R
prise en	MJ>CSFa
pritchard	;QVLEHa
privileg	d:JDIFA
prix	GXX7Ka8
prix de	SAaICK>
priya	K[_V4CG
priya ⏎	C:aWQGQ
prize	K)OlFT4
prlv	EFLB8Md
pro	[JaGHD9
pro ⏎	YT]F;KF
probate	UBPZ4@J
probe	PFaMLNE
probeabo	>6_DCVO
proberen	c?PC4IZ
problem	::S@[aR
procedimiento	^GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFT'Zd
prochain	9VO[O4L
prochain contrôle	AgB;AD:
prochain prélèvement	<EPKXNV
prochain rendez	fJLG@MA
prochain versement	=EJaRMH
prochaine	dKL8K=K
procè	?lM2:99
procè verbal	An56?=;
product	(Q[R^>O
product :	:=dEaV<
proef	8aRAAW2
proefabonnement	CYZGFF:
prof	CQBP8;^
prof .	CRCP9;]
profesional	M_NJFK@
professional	WSG:WBN
professionnel	>FQTVKS
profile	>M9<_a<
profilo	GOf>?@9
profit	7<V^8YX
profitez	O;hH?=<
program	(^UHcBI
program ⏎	B]BTW@A
programm	=URC;CW
programme	73O=F7k
project	9XFJB]O
prolongée	UXRH7LD
promemoria	[ON=*>a
promi	I@JYA?Z
promis	c[B:H7?
promise	0i@DYUE
promo	=UPIK^<
promoción	:4NCSf;
promotion	?5>>Bl9
promptly	?SI]ZJ:
pronta	[9NCYG<
pronto	f(J6SOF
proof	DV/FK0e
proof .	T@G?KH^
proof of	2S7SRAb
propane	eCP8KS;
propane ⏎	YFK>UTA
property :	MHNU;I[
property id	<EIOfLC
property management	Bf<D=V>
property tax	B?Ga[A5
property ¤	CbLJHNC
property ⏎	XBL@EMX
propietario	R8N;RB]
propietario c	HCDJaKW
propos	LW>AAC^
proprietor	9hPH?FB
proprio	e;:FRD?
propriétaire	JIG8[Ea
propriété	JaASLE=
prorogato	?9qJAL8
prorroga	FQfFFJ:
prorroga por	X=^LRN<
prorrogable	BAfK?KC
prorrogado	M.iIMLP
prorrogado por	I:iLDN@
prosegue	26rFWF5
prospetto	a;FC3UX
prosser	T^?ZIJ6
prossima	SF^LD>I
prossima rata	UBUR@GF
prossimo addebito	?CPM_MF
protea	II?=URZ
protect	Ef<1HPI
protect .	][2CIA8
protect up	5UV@?Ca
protection	-eV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	;YBD@@a
protezione	@:JHEFe
protokoll	@A8=3:n
prova	QZXL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HGZ=[P
provider	5TBRFCa
provider :	BENGANd
provision	l.4EK<X
provvedere	kFDH>MH
prueba	=Ia4ETQ
pryce	LLC^:BR
prämie	9gKV+CM
préavi	<Xf>>@5
préavi :	EEbLDJC
préavi de	L6mKDL?
précédent	aSIY-LQ
préfecture	OZAF?AQ
préférez	@OiJ?D=
prélevé	):N/w>P
prélevé le	2=VDlC;
prélevé sur	=QJ6iK<
prélevée	8QQ7dEP
prélevée le	6AI=fHV
prélèvement	M"YFdBM
prélèvement .	NFRAZF?
prélèvement automatique	JDFEaLI
prélèvement de	^DUF:KW
prélèvement du	k?IB.Ja
prélèvement le	W>dIEJE
prélèvement à	PBCdID6
prélèvement ⏎	4@TGjME
prénom	Q_QD>R6
prépare	JdDNIM>
présent	>LHA;Gi
présentation	IHH==dC
présentation de	N<I=@e:
présenter	9bG=9]5
préstamo	@T68@=k
prévenez	:KNCRC^
prévoyance	SKI]<XE
prévu	?3VfMDK
prévu le	OGCdAHE
prêt	GT11RWT
prórroga	NSYFOF4
prórroga automática	?>ZLaMG
próxima	aUUJF?<
próxima anualidad	@VaOIPK
próximo	Q:cg0@C
próximo de	eC[C9N?
próximo pago	EIAaNLG
próximo recibo	?@cMTOI
prüfbericht	7[=<AHS
prüfen	=LL;=Eg
prüfer	?g?@SI>
prüfung	;a?a5AI
ps	N<WaLDN
pt	SBaM=VJ
pta	2;@18Yi
pte	USOVI>H
pte ltd	PQPUN@J
pty	?ITZEWM
pty ltd	?ITZEWM
public	^a:IOH;
public .	cVIC>D:
public library	HNFVd?7
publiqu	UKJ:MJY
publiqu ⏎	TKJ:NJY
publish	TLK6?B_
puebla	?]HDWHH
pued	MUE@LQS
puede	bV7LAAX
puede cancelar	b>?FFJT
puede pagar	lF@J>NH
puede venir	X<TIJLV
puerto	YYTS/<4
puerto ⏎	XNYK@B<
pues	LCHIaMA
puesto	?aCDCVC
pugh	ZRI@?YG
puis	aAQP6UJ
pulizia	p9P<;D9
pull	TR@RQE9
pullman	f@@APE8
pump	^>R<6I^
pump ⏎	M<AR;^U
pune	ESRTS@Q
punta	:MNF^HU
punti	RR?ZUF8
punto	]IO[=G5
puoi	W+aUP?9
pupil	T6O>8W_
pupil :	QCLJBLa
purchas	Ma>+R1N
purchas .	FTK:R=Z
purchas ¤	cNNL?ND
purchase	7UBS5Zg
purchase of	aaL:@C8
purchase order	;GK5?Gl
pure	>K[;UTJ
purpose	PaH:;EP
purtroppo	NZLD7LW
pusteblume	JVNB;LY
put	ZNIS>GM
put back	<XANHAW
put it	UBGaK7H
put on	c8?Y-=X
put right	GbIEG>H
put the	'SeOIXG
put you	XAW=9<a
put ¤	YaD66>B
può essere	FBQFaZ7
può pagare	eIHMCMK
può recedere	Da[EI;8
pv	VAB88Hb
px	HWJSa?3
páguese	mCJB8E=
pásate	_]:DCH?
på	S]5D]1,
père	UEU?EYL
pénalité	[CBC8F]
pénalité de	dMMI@JF
périod	O;eNFNH
périod de	N?bOJOJ
période	MDc]7DD
période :	<JPMNM]
période du	UB>dCF5
période en	BFdLHM?
pêche	>fEG>DI
póliza	SnO?=C#
póliza .	_MOD9G@
póliza :	Z?ZNBOJ
póliza de	KhG<I?7
póliza hogar	cRR?:LD
póliza se	U;WGOMD
público	DaKa=M6
pünktlich	XCFLU@;
q	0V5U[a@
q ⏎	?XDKHaP
qf	GMPCX?W
qq	ANL?JMh
qq c	JJOAMOd
qr	r5@>ADH
qr code	bKGNHML
qr einzahlungsschein	cJALIML
qty	D.>M#Dt
qty item	ZDGY5<J
qu'il	cNO</FN
qu'on	W:cIFF=
quadrimestre	ULUDE@V
quai	<BGXdR5
quai des	?CBHdV@
quai ⏎	A?P[ZG@
quail	VJJC[I<
quale	N@XH>Na
qualify	:U?WTTM
qualora	LXXLAN@
quand	a?E7E@d
quando	S<;OCYa
quando vuoi	S=6E6a^
quanto	GFGEeU8
quaranta	J[@BWMN
quartal	XA7OL>S
quartal ⏎	X=ALM@P
quarter	p"XAMC=
quarter .	V<aa;;5
quarter :	WFI9XI5
quarter ⏎	S9XFYBP
quarterly	EbTHMKA
quarterly ⏎	EXYG<W8
quatre	OQ[Y6S9
quatre ans	IYUKVK?
quatre semain	<AaaGE?
quay	<aMDYAI
quayside	K6IJU?a
que	IVPQ[;H
que a	^=GINMO
que de	H<[Y?LV
que el	GKa6aF?
que en	NHNY@XE
que figura	^?FGBOa
que hacer	I+[hL=B
que haya	Q<UCVKO
que je	a;TDPK:
que la	=Q[5NAa
que le	B5WPRZV
que lo	]7a=1CM
que me	c:OEAEB
que no	PJ^FaI(
que nos	4Ta[V<6
que se	@Z?[WAI
que su	E[:QaG>
que te	B^BK_D6
que termina	<ETM^LA
que usted	A=X^SMO
que viene	NDaLDNB
que votre	DWN>YHS
que vous	NXUZ=N>
que ya	Q=MG_M>
queda	=NY"s3<
queda en	AOP9TA^
queda por	GJL>aJG
queda sin	OO8?iK;
quedamo	E8REPIa
quedan	VPMQRG6
quedará	OT]R4F9
quedará sin	K^?U>J@
queen	@GKGAY[
quel	MfEO>B5
quel giorno	P]NCHF?
quella	Y[>CJHP
quello	S]NR7BG
quello di	XYZG7K>
queremo	MMSF@GX
queri	[4MBaD<
querida	E7D@:Ek
querido	8JGEAGf
queré	>ZTKHKD
querétaro	IW[DVJ>
quest'anno	EF^BWI:
questa	aLLRGBH
questa lettera	HR@XYNJ
question :	ZZO=:HN
question ?	BT<TaLG
questionnaire	21A=E?r
questo	a7Z:DCV
queue	ZQ?H?VP
qui	IM]MW?D
qui se	JBgOIMA
qui vous	=YBaSM=
quick	HbK7EGP
quien	Z'X:ODW
quien no	i@RI8J8
quier	BbDF?aC
quiera	RZ?LBM[
quiere	M_D=7?T
quiet	KNC>UUR
quietanza	@:>SiA8
quill	WM<=aAE
quillfeather	KZTYHK>
quilt	B@CJVFf
quimper	N9KDWE^
quince	V-P<NDa
quince días	a1SFRGD
quindi	GPDRe<>
quintanilla	cINH?DI
quinto	ONNI_I;
quinze	M=UTYH5
quinze jour	N=TTYH5
quiroga	R]M>OCD
quiroga ⏎	TXH@RF;
quispe	eNRP2E=
quispe mamani	ZPFWAL?
quit	SD4AXB]
quittance	C?F@eJC
quittance de	9BG@iKE
quitter	J=_LDJP
quittung	#8D0~@6
quittung nr	8<L>lDA
quittung ⏎	3DH=mIC
quoi	RQV<3?Y
quot	T>AP9c;
quota	[=H<[3N
quota di	XW:UWG7
quotation	"4>A.~S
quotation for	=?KEAaV
quotation q	8AIA?bV
quote	>60FOqL
quote for	?AI<9hI
quote part	NA<O[?5
québec	KWFVNS5
québec ⏎	PWGWCS6
qx	O5AG)9o
qz	PGF>QHa
r	aCB^UL1
r .	Xb?F60T
r a	W:GFCTU
r for	m2BRB>3
r in	UPJLWU1
r l	1K_]MVH
r on	a?GEUG7
r r	X8@XF=L
r to	a?]@:IG
r ¤	V;I6EXU
r ⏎	f7>FcS(
ra	INF:cV@
ra ⏎	NNGJbK7
rabi	<gBA=?K
raccolta	=gHSLA1
raccomandata	S&qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=@
rad	AX8WUET
radio	aETK07Z
radiology	O=MT9La
raffle	?4YO64g
rag	eFI5NDE
rag .	eFI5NDE
rahman	?LMRCLa
rail	5YIGAY[
railcard	;r??86O
rain	A=]RELY
rais	F9UGG8g
rais ¤	5BFGC<l
raison	>TEHaKT
ramonage	ZAE;XL6
ramonage ⏎	?YMN]ED
rang	Y^Q=IF;
rappel	hJIRG@:
rappel :	LAMD]I=
rappel de	UDW[:I>
rappel ⏎	hEODBKE
rapport	??ZB[NU
rapporto	JdP?@B9
raquett	NSD?;F]
rata	h.:PSA:
rata :	iCV7;IF
rata di	J=<cG@;
rata entro	gGEC9G@
rata ¤	aGCHRKG
rata ⏎	W<?VEDQ
rate	ZVN]5CD
rate %	L@Y/-:i
rate .	]Ha@;AR
rate :	dXC5@@I
rate amount	N=JM1Y]
rate bond	<bTLHI9
rate for	^B[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCJXCH:
rate nr	V7>SREA
rate of	IdA:9NH
rate on	HaRHFEB
rate p	:dRV;E:
rate von	d?>39@]
rate ¤	MQP_K;=
rate ⏎	dI<PG>B
rateale	fAGB;IG
raten	Y>B7VR:
raten sind	:IKCiJE
raten zu	aHLBBUF
ratenplan	n;@0CC?
ratenplan ⏎	q?D41DA
ratenvereinbarung	YFH?RHB
rather	XC[Z"EH
rather not	SVPY?I@
rather than	^ODP8;M
rating	_?TKFFY
raum	B?GGHUa
raus	BAEg1[1
ravalement	bHJICKN
ravi	YJ@FMAY
rawcliffe	fYOF"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T346
ray ⏎	cRHT7D9
raymond	IaQ56<a
rc	WT>>_C2
rc auto	aL>NTNJ
rd	a<9/>Sb
rd ⏎	V;G<5Qg
re	LFaQ^B=
re :	9IeTf6A
re ⏎	QE@AXH?
reach its	@a;G?KY
reach the	8J_0Y6a
reach us	|(Q0G8E
reach you	&O=q?[:
reach your	=>Ia[X2
read	VNA?DNa
read .	P<=^aJ5
read by	Z9AB<Ig
read on	O8ESTCZ
read the	<:VA<Xb
read ⏎	OTDA<H[
reader	"ARMhd7
reader ⏎	.NN7aVD
ready	T/GBRBa
ready .	QCL1E3g
ready for	MM_[6BJ
ready to	LAD7@Ya
real	JR>=H<e
real estate	T]K?TL9
real ⏎	^IJP@HQ
really	TKUL>a3
rear	Ia<5YY;
reason	TC7EFT^
reason for	CFMKONa
rebaja	B=EDHi8
rebate	21;vRF#
rec'd	DYA5i5)
recall	d,FI+8a
recargo	tPA>9E6
recargo del	jJHJ?KF
recaudación	lIIJ<LD
recaudación ⏎	bLMLDNJ
recedere	AYaDE;6
receipt	"+8F~CS
receipt .	8M>8Z>a
receipt for	28DCk:T
receipt no	-=KVvB%
receipt of	g6D?FDY
receipt ⏎	"HB#~6R
receiv	Y)FIr2C
receiv .	R:H_4ZV
receiv :	P@IBdH?
receiv after	o?JF<L>
receiv by	W,U0b8J
receiv dec	aDL6W=@
receiv from	"2I/o;S
receiv in	@=ISe@K
receiv jan	A>J=hII
receiv january	2VERX<^
receiv november	TZK=;JU
receiv on	I>WLbC9
receiv thank	jHN@AM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	gPE4K:0
receiv your	^7DCLAa
receiv ¤	U?HQDFX
receiv ⏎	U3CaWDF
receive	8FWa>ZS
receive it	?:[V>E_
receive the	FU@XDIX
receive your	FMa<KXW
receive ¤	N:7i7MA
recepción .	SD[IRK>
reception	dMX45@R
recesso	GNXIWT@
recevez	ANYT?U;
recevoir	9Q6N8fU
recevon	S@aB:LB
recevrez	5<?o7>M
recevrez ¤	>CFhEC9
recharge	Ch;>/WO
rechnen	a;K<=?S
rechnen ?	^?B>??U
rechnung	W1IAe;C
rechnung .	]JY>LG8
rechnung begleichen	NIK;>G^
rechnung folgt	:@RV8Ba
rechnung ist	&ABBzJ5
rechnung nr	a>?:X;:
rechnung vom	R7KUVCC
rechnung über	SSJ>GKX
rechnung ⏎	T?E4]?:
rechnungen	GXLS?KZ
rechnungsabschlus	DHDKDLa
rechnungsbetrag	[CG<S@;
rechnungsbetrag ¤	mJKA=AG
rechnungsdatum	P989bB=
rechnungsdatum .	fOPO<OM
rechnungsdatum ⏎	GI@JaLI
rechnungsnummer	aKJIRL@
recht	TK;WHJW
rechter	aJIX8L;
rechtsanwältin	YCBX@D:
rechtsbehelfsbelehrung	XEEE[M?
rechtsschutz	;CdHUM:
rechtzeitig	Yg;:PA:
reciba	FJPTaM<
reciba un	FJPTaM<
recibida	XN;VMJ;
recibido	SNDJ^B(
recibido su	aV>DMOI
recibimo	AEG7YEa
recibimo su	:LTBbK=
recibir	Y9QL1aU
recibirá	/RId3F[
recibo	II@Hj?H
recibo .	LaHDSJ8
recibo de	DHBXX<Q
recibo domiciliado	EVIAbK>
recibo se	M@LL_MB
recibo ⏎	J=<BgI6
recibí	1GQXa?C
recipient	8aFK<<L
reckon	e<H8RT8
reclamación	SCFa8J@
reclamo	UORQ8JQ
recogida	a=;T8CS
recommandé	T;YH[H9
recommandée	X;gGHK6
recommend	0m>;W<3
reconduction	/HkFXC'
reconduction .	8a:KeI8
reconduction :	?WYMEMD
reconduction de	S=aMDKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	K3h<;BX
reconduit .	W8aA?FR
reconduit pour	<3rJEJ:
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN<
reconduite	FOaNJL?
reconexión	fMLK>ND
reconnection	dFJHBGE
record	+i>NHRQ
record .	3IL[]BP
record date	?JNe@KD
record for	AaHSZM=
record show	CRM74a_
record ⏎	Hn96C@7
recordamo	S[V>KH=
recordamo que	O]YCGH8
recour	aHCW:MB
recouvrement	TA@FZDP
recouvrement ⏎	UJ@NaNJ
recover	=;C]eD5
recoveri	cFLAOCA
recoveri ⏎	aHMBPDB
recovery	]GV]8D8
recuerde	M=VH]J@
recuerdo	WaHJSM4
recupero	aCGBTI=
recurso	NW;DYGR
recycl	9KbFXYS
red	DX7VaP>
redeem	.e=.Oh1
redevance	eNS?4I7
reds	9@I@AcU
reduc	]7TFDaH
reducción	lDJE?KB
reducción del	eJLGCLF
reed	XDTBaC@
reembolso	MCUe9KD
ref	Q8IDW=a
ref .	jTHR,>8
ref :	GPN?HSa
ref ⏎	K2GUSBa
refer	eCK<RF;
reference	DA:IEKp
reference .	WUB:dA,
reference :	65C>5_o
reference to	aSFA>IR
reference ⏎	JFMGFNa
referencia	LS>U8J_
referr to	NaGMJM?
refill	8S?8a9a
reflect	R>F]TE7
reforma	[VF?LJD
refresher	Ua?G><F
refund	26@~@CH
refund .	>a83a=N
refund for	CIUaGFF
refund of	44EAbcL
refund to	:EKj:F:
refund ¤	@<DjJC=
refund ⏎	<DMcQF@
refundable	Q@MMaU3
refundable .	G;L?gC@
refundable deposit	aZJALJ@
refus	WaGAJI<
refuse	RZ[<WA,
refuse r	VLNETM>
refusé	xDH=(HA
refusée	f[9FCH7
reg	ZP=RGKG
reg .	NPE;ARZ
regalo	,y:60E7
regard	QLGLa@?
regard ⏎	:RKD]OR
regd	OaNMPM=
regd .	OaNMPM=
regel	aSOF7HG
regelen	OX<G]H9
regional medical	gIMU=N:
regionale	aGH<FJa
regione	KWQYEJ<
register	D_0AK9f
register .	aUGAJE4
register for	]aJGEC@
register in	;HNUJMd
register of	CFOKIKa
register to	DeAK>W?
register ⏎	>X>RU=U
registrar	DCOCRDb
registration	Um/2GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	eD<F[E8
registration ⏎	<^IGNFQ
registrato	8d@CVJ9
registrato il	;iCE=M@
registry	T3CAa8a
registry ⏎	TOM<ZBG
reglamento	cFLLCND
rego	cN:?X=4
regola	Ab?AUJ>
regolamento	O[GK;MR
regolare	R@LLDLZ
regolarmente	EJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	B8D<;Ej
reichen sie	E:G=>Ef
reicht	MF_EFY@
reihe	AU]=QF?
rein	iMJC:IB
rein netto	iMJC:IB
reis	4SP@N_K
reiseversicherung	S[JE>E@
reisverzeker	AY]7AZ4
reitverein	[GJCWJ;
reitverein einstellgebühr	[GJCWJ;
rejet	aJMMCMK
rejeté	nEDG6LQ
reken	W/>nW3"
reken .	6V;mDDG
reken op	THPa7IB
reken staat	aFH<ZMD
reken van	b<b;CH<
reken ⏎	L9EaUB>
rekenen	d6N<>DR
rekenen we	R>UISLP
rekenen wij	dNLJ?NN
rekeningnummer	WCC^=L?
relai	M7Jh::A
relance	nCC>IF:
relance :	aONLINE
relance ⏎	bIJICKG
relation	T9WMQTG
releas	060[p6?
releas .	A@C[fJ3
releas on	A:I[VFP
releas to	NMG^=IA
release	Q4FXA_E
relevé	*,>R]1o
relevé au	>GPAQA_
relevé de	;59OG>l
relevé du	]KLKKL@
relief	1aJcAV>
remain	kVJ"L@;
remain balance	gDLBDF@
remain in	QbDI=HF
remain our	cWGK<ND
remain unpaid	cBJJ=LD
remain ¤	_X@4B<7
remainder	UNKB@^5
remark	FcJKJFB
remboursement	RO6f9S%
remboursement de	KJNa;LE
remboursement ⏎	?]>a?LA
remboursé	)REq9U0
remboursé .	AZIIEZ@
remedio ⏎	[[W>>J@
remember	_WQ;45M
remember the	^aAE@?8
remercion	aNJ@QA9
remercion .	>]KKZNC
remercion de	iCMBDB?
remettre	m5<;*7Z
remettre au	c>FGGDU
remi	<FJaZXI
remi en	F@XDQ^G
remind	_RW;=AA
remind you	ZXW?AH8
reminder	][A7S:A
reminder .	UbPF3EM
reminder :	L@K;UJa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	>[ECdG7
reminder ⏎	i^=<3CA
remit	s@L:ED@
remit by	hLOC@MI
remitt	@?Gaa@9
remittance	<;Jm3VD
remittance advice	0INo6IC
remov	PMHMaD-
remov from	U[JGQM>
removal	]=I?<]:
remove	AiFJDF:
remplacement	HDP>SUW
remplacement de	@GGCaaJ
rendez	PVEP1<W
rendez vous	UWI82?Y
rendre	JB5N@3i
rendre le	QC@>;:d
rendu	H8GZS6W
rendu exécutoire	bHKGDLH
renew	AIa5N5a
renew .	GBU>_AJ
renew :	DPVN3BQ
renew and	YT=JXF/
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cW??;;K
renew every	VD<CBHg
renew for	*2nFS;U
renew in	NHO?6D^
renew is	Eo=L=D6
renew it	DPh<J?E
renew on	P0]46Qa
renew online	4cCC@JU
renew please	^6aMJGB
renew the	=VaK>IH
renew unles	?>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KXi9Q17
renewal .	MGlI<G1
renewal :	OlS>BC%
renewal date	*fY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HV
renewal notice	Zb;FQG+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	i?XB7A>
renouveler	?aVGAC.
renouvelle	?DWONET
renouvelle le	LKdNNOE
renouvelle pas	EaJKGMA
renouvellement	4Vb>/5D
renouvelé	NLX[9A7
renovación	"Ow:1;1
renovación :	.>rC<B8
renovación automática	4AnE;E8
renovación de	<TTFHIN
renovado	^9F97@]
renovado por	;?lIFNB
renovar	SZ6EOEZ
renovarlo	J[NB@IN
renovará	=XcJ=L;
renseignement	@JVZYNE
rent	r>8DG3T
rent .	AdN3SFH
rent :	7^BGUKQ
rent account	T6ATGHS
rent arrear	aNNJJOG
rent demand	h?KG?J@
rent for	b3C7UAG
rent is	yHI7'CK
rent of	VI@6g=&
rent receipt	?FMAVLV
rent stay	92NB?In
rent will	@=UHBHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	7KR6ZB]
renta .	?SN@<Ka
rental	YJUQV99
rental agreement	;JV9VI[
rental of	R_QEEI=
rental ⏎	h;UA=J>
rente	;T0]4D_
rentenkasse	U@FR:H[
renter	9dE><YH
renueva	4Fd?H@Q
renueva por	AFeLLL=
renueva sola	<Q_NJLI
renueva solo	8YdF4H2
renuncia	bILLENF
renuncia a	bILLENF
renvoyer	S;DK7Va
renvoyez	>]A]4]1
renvoyez le	HQ?Y?^8
renvoyez nous	?^GZ=T?
reopen	2OX;OZ^
reopen on	6VZASVN
rep	gFKL4AR
repa	Y@NBTMO
repa x	iINC8JI
repaid	P;GEUFX
repair	CRJI2Ne
repair .	<PQCEaO
reparación	EZ9W6@Y
repart	3EjWJB+
repart pour	;(zGRH5
reparti	>;LZTJR
repay	[1EJ_;D
repayment	uB6/EF8
repayment of	p?E=6D7
repeat	OVD?3OZ
replac	lLM683U
replac the	N>DEYDa
replace	EPX8A[R
replacement	WMIJK-T
reply	>=PKDgX
reply .	QS9T2VZ
reply by	0.aCA[[
reply to	NI?G^?V
report	>N56C'v
report to	AEK<FJd
report ⏎	90GA9Gs
reposición	_=RI;IV
reprend	TYBJ4>U
reprend le	UTIM;EU
reprendre	a_DB=L8
reprennent	K?RASI]
representative	=TPLJ^D
repri	JbTJBD8
reprise	S5[RR?N
repubblica	<iE?9I;
repubblica italiana	@eFC<IA
republic	HUFG4SW
requerimiento	jIKJ?ND
request	>"VEt5[
request .	H9CSYDY
request for	7BXIS?d
request to	Y;V4f=C
request ⏎	POORZM>
requiere	a^>MCNG
requir	JMOYaT1
requir .	1B=Va_E
requir to	]OJ=WDH
require	PMcGFK8
rescue	WRQ9Z<=
rescue ⏎	ST[BYC1
reserv	]/C;6R^
reserva	c:>9FAX
reservation	_4>Y3;V
reserve	B:D:Hfa
reserver	ECC?aDW
residence	=LID=E_
residencia	RR>DTCQ
resident	<Z@@5:l
resident :	OQ^AYG6
resident of	>6J?CGm
resident park	JbLKDJ>
resident permit	EdLYBK;
resident ⏎	<?CQ9Aj
resident's	OUEEXH;
residente	IfD?7IB
residenti	<aSD<HM
residential	CS8EY=_
residential home	F<I;eHK
residential lease	;a=NJL^
residentie	VFEY7I<
residue	KAAcOIB
residuo	LVBL@AZ
reso	J<OdZ>3
resolución	@OJZ]L<
resourc	@^BH=IX
respect	UQCXSD5
respect of	ZZIG@LF
respinto	nEBC2KD
responda	8WUZEI@
respondent	I;K[<=^
responsabile	]@WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRSI=Ma
responsabilità civile	EGXJ@M^
responsabilité	N_=B:W:
responsabilité civile	Q[BD<W<
responsable	>aKITKP
responsibility	QBL;OF^
responsibility .	V8RF?N]
responsible	M7WT[HI
respuesta	K9@<T?c
rest	k+@J3ER
rest by	kGKO2H=
rest ¤	X@I14<[
rest ⏎	]GJT9FB
resta	a.l>ON>
restano	j6Q7,@a
restant	c:I41?Z
restaurant	??PXNRX
restbetrag	g<=2W48
reste	RS=4e3?
reste dû	EAJ8gG=
reste en	SOND>K[
reste impayée	bKSLANK
reste ¤	hT5/LD4
reste à	a&O&[?M
restent	mRH7887
rester	Sa[C5E5
restera	R]@HWJ>
resterà	AC;DWLe
restez	JgBD8HJ
resti	Pb=LIMG
restituire	9BObGIK
restituito	Ta9HDKV
restitution	5TEm;F7
resto	qS6*=3N
restrict	kFIGBM>
restrict street	cKLLJND
restschuld	>b=35:[
restzahlung	P;J6XF@
resuelve	>B_M_NC
result	>C8J6=t
result in	aOKGFGL
result ⏎	@EN]RLN
resultado	LWAR==U
resumen	MaF:6HZ
resumen de	OWG:6H[
retail	fL>T5KJ
retail park	e>CEDQ>
retailer	?5FDA_b
retain	K@DIbKN
retainer	]@^<RG7
retard	dG>N@FP
rete	XGOC?FX
retenu	;;EQXCZ
retenue	M<?R^95
retest	RRJDG;T
retirement	*LAD1?t
retirer	CBC=EEe
retiro	VA[Z7FL
reto	=B[=[@[
retour	,?@p@IW
retrait	P3ZHRAY
retraite	?8@j+AZ
retro	XUV=5DT
retta	l7U:H;5
retta gennaio	e=?BMBA
return	CIASN<a
return .	CS@ME1c
return :	L=IMTKW
return by	[R8IM?P
return for	@FEJ]DT
return has	IFHI@Fb
return it	@8@ZUG^
return of	4RNVBGa
return this	R3_38OV
return to	3W>aV]>
return with	WGIDaK:
return ¤	pIM87C:
return ⏎	CdEE@:K
reunido	=aNKCM@
rev	V?ABZHP
revenu	==OO0Bn
revenue	R6CZHTQ
revenue custom	RMMB4L_
revenue office	QMM]<J?
revenue service	WCKO>MV
revenue ⏎	K]KTZG9
reverse	XZKGBW<
review	BNMSB5e
review .	VZIT?II
review your	EJOYYL<
revis	G>IWYHQ
revis bill	MING]J@
revisado	;KGa@EU
revisión	VNXAJU@
revista	BNaJIMA
revoke	D=EGBJf
revue	GK_FRI:
reward expir	XDN?PBK
rey	WO>?P=V
reye	[OP>Q=M
rezept	7Q<79Ad
reçu	;@MGt5?
reçu de	1@G;pH:
reçu le	aJR>PD6
reçu par	S[IX9D<
reçu votre	>X;U[K0
reçu ⏎	7IMAmK8
reçue	@7RJbDR
rg	fJLCBFH
rhône	I/TY"fP
rhône énergie	P5HI%g;
rib	AGAa[E=
ribera	=OP7aG]
rice	>FVV@@Z
riceve	OK[AVJ9
ricevere	bYDW3?:
riceverà	<TS^7FP
riceviamo	QDXAVJ@
ricevimento	aHAHNME
ricevimento della	gJBLANK
ricevuta	5&ABx9M
ricevuta .	P@J]NK?
ricevuta n	F;G?fF;
ricevuta ⏎	DDC7gC9
ricevuto	QE3Oa:N
ricevuto il	UVCWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A<
richiesta .	HBS^<HK
richiesto	CYE?OKW
richten	_CVU>K@
ricordiamo	RaHOEV6
ricordiamo che	Q[DFMW8
ricorso	fSGF=H=
ride	;XBW7ZH
ridge	N2D3^SM
ridgeway	Z?@DNQR
ridotta	g=IG=JC
ridotto	M;?A9>d
riego	QK=FFXV
rien	4^BOeCK
rien .	B]D8YQL
rien n'est	INC[@KY
rien ne	UW=AX]1
rien à	(NIPo6P
riepilogo	@>_C[MB
riesgo	YE?FXWA
rifacimento	F?XGXJV
right	aUFT?)M
right .	OBR3X?T
right to	aZF=;DL
rijbewij	GaFD@JN
rijden	a_>H:H<
rilasciata	4n@A3FH
rilasciato	4dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHKLLD
rimborsi	8V[b6I;
rimborso	9;Hw'D6
rinaldi	OS?V7GV
ring	Ha:?=ZU
ring .	5NGbFHR
ring before	Oc;8@T5
ring the	NZF?=;T
ring to	?B@AXE_
ring us	XWGAL8O
ring you	ZF999Z[
rinnova	:O]DP?N
rinnova .	=>XJaL>
rinnova da	JPbHHH0
rinnova per	A6tMGLA
rinnovata	PKT62;[
rinnovato	aGAETDR
rinnovato per	O<eLBNC
rinnovi	Rh:JAA@
rinnovo	0Pi:2JO
rinnovo automatico	=.jJNG@
rinnovo tacito	BaMLALE
rinnovo è	DaEMLND
rioolheff	YEF;VG@
riparte	C3dHTIC
riquelme	X:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL?@NF
rise	XTRMHT9
rise to	aDUFDI?
rise ⏎	7W[M[BA
riservata	WKPGCZ?
risico	MZS?SHD
risposta	90Q7CWc
risposta entro	B9H<I[]
risulta	aR6NWF,
risulta che	ObFU>L;
ritardo	dALa*E8
riva	ad;:2C8
rive	>CKZYKM
rive ⏎	BCGAeKQ
river	DMP4?@e
riverside	XU@;QDP
riviera	X>OZ@CD
rivista	CHZKWK=
rivièr	KCP:LBa
rm	@GR3cBP
rm ⏎	AIT3cEL
rn	Eh>U;?C
rn ⏎	NiAE?C<
road	DX2:NLc
road .	TZ>FUEF
road ⏎	JT@OEOU
roadside	;XRWJDF
roadside cover	AFU[=JW
roadside rescue	C^RJOI>
roam	:<YJlGC
robl	aETR<MS
roble	Y?J?NFT
roble ⏎	W?K?OFU
robo	E]SI>KK
roca	IYK>PGT
rochat	OWP>NEJ
rocío	U=GUMKU
rod	KeGMMGC
rod licence	KdGMMHD
rodari	P=H@_KF
rodari ⏎	R@I@_K:
rodrigo	WLYK9MP
rogamo	nLO95E:
rogamo que	kJEHBNE
roger	MSBbCD5
rois	EBAA;X_
rol	JDHa<DC
roll	CAsLEFC
roll on	@BeHFGN
roll over	(HjVUN'
roll ⏎	SXJYAP<
roma	==E[J;e
roma ⏎	M=@aQDH
roman	<=F<XZT
ron	E:VPVWP
rond	&OMgH9a
rond januari	<^>[IAJ
rood	a?B6YD>
roof	WE?@(ba
roof .	gES;M:@
roof ¤	}INH"Z?
roof ⏎	UVGT4^?
room	KW:DDEY
room .	IaVBGCD
room ¤	V<KZ=A@
room ⏎	@E@JeCE
rosalind	5hXAV9H
rosalinda	CbGH@@K
rosario	WVKCU>2
rosario ⏎	RVRQME8
rose	UBQ9QRQ
rosenmontag	JQVE=HV
rosenmontag .	MTNF?HX
rota	/K6IUKg
rotterdam	?<FFCaS
round	U[LSJQ2
roussel	NLCV*a1
roussel ⏎	XVL@=UA
route	C=RA,[f
route .	F<_Z>O<
route ⏎	?L<GACd
router	;eC;V=B
roux	<WY=TEU
rover	9JF_Z?I
row	LaI@X1F
row f	XWECJ;O
row k	0]<EdAE
rowan	Pa><:7Q
rowe	@aI>ILV
roy	FUWH>LU
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	MaP<S>;
rp	AaA;XCB
rp ⏎	DUH=ZGI
rr	A>Q:B<e
rs	|4=Z@L"
rs .	u;6VCD.
rs ⏎	i>XU>B9
rt	^a9XC=4
rt ⏎	[a?C:B?
ruben	TdOF:EG
rubén	Va6>BDY
rue de	LO@aT?H
rue des	=OCGPPb
rue du	YL>NISO
rueda	L^RESG8
rufen	3[OZ3BV
rufen sie	3[OZ3BV
rufnummer	NNKKWK>
rugby	EN=HaT?
ruilen	:?M;h@B
ruiz	ZVCBS:C
ruiz ⏎	U=L;Y=O
rule	eXa/72>
rule .	YUb@KE2
run	M:KVCCa
run for	UBJ3VJG
run out	EKDa-Aa
rund	8_NP>GP
rundfunk	UEK=]G<
runn	4[;aGHY
runs	GcW6M=C
runs for	NS_JKO8
runs from	]N:<Z5V
runs on	e5d>FLB
runs out	*~A7AG/
runs through	I[FJ[L=
runs to	D<c9TUU
runs until	NGcFM@K
ruolo	fHKJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	R3QP9>e
rush	PREB><[
russo	RYH@/Ia
russo vincenzo	SMOI6L^
rut	i?SBEK9
ruth	;[@TSMN
räumen	]ZNCGJ@
règle	[=D;S=P
règlement	nEI"V=/
règlement :	MGU>[I@
règlement au	lHJC6BK
règlement de	ZSN7XF>
réception	MLU=WHN
réception .	SHXH;KU
réception de	CTJAdK:
réduction	7FP=KaX
réel	QTKY5GA
réf	RQKNR@N
réf .	RQKNR@N
référenc	MLKR>MZ
référence	SEPH<L_
régie	[ITJS?;
régie des	R>NWRE=
régler	r9<(AJM
régler avant	n;J?C>5
régler cette	aMH=@IY
régler en	hDKG=JC
régler par	mID@<KF
régler pour	YEIDRH@
régler ¤	eNLK@NJ
réglez	e?4)-c;
réglé	OT=EWOE
réglé le	CVL=O@a
réglé par	2X>TgD:
réglé ¤	aDL;EEJ
réglée	@[F8jF6
réglée le	GILDcNI
régularisation	[EA^IK:
réparation	fZS;/H@
répondre à	>ELaJMW
réponse	J2?X?c[
république	?SKHFKa
république française	?SKHFKa
réseau	YKI<KC]
réservation	a<7J/;e
réservée	LKDCAg:
résidence	LOFHW:Q
résidence les	RKK;[>?
résident	If>DOHD
résiliation	C0c<I8a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	31^CNC[
résiliez	?>lH??9
résilié	r?'O]>(
résilié .	kA7@GB@
résultat	/a9V6LT
résultat :	8aBa??;
réunion	2@PFOGg
révision	?7V=S?a
río	<XZ9?aP
ríos	<QJ[?LX
rôle	aFGBOI@
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	BBM]^=5
rückstand	q?6<8HB
rückzahlung	)9?u;A:
s a	_QK3DHU
s d	bNK?RA/
s l	IQ?b>TM
s n	QTHMVI<
s p	Q0IBZSN
s r	8RXVHXH
s v	<ZBG?K[
s ¤	VNHVX(A
s ⏎	Y1BWUPF
s'achève	CbVDAJ9
s'achève le	CbVDAJ9
s'applique	>YNKWCN
s'arrête	4mJB5E2
s'arrête le	=[SIDH=
s'il	d;GU:?L
s'il vous	dETABIE
s'élève	Y>GVWE2
s'élève à	Y>GVWE2
sa	S=V@YCK
sa ⏎	WQSKXH1
sabato	JDa1IXQ
sabato febbraio	CMY>M[F
sabato gennaio	W7;@VRQ
sabe	QUVIOM>
sacchi	=<Gg5Z2
sacco	h7GP7<=
sache	eATEBI?
sack	TCEK<@a
sad	N7Y=ZDL
safe	6SGXi:;
safe .	D2IUhDC
safety	<r<1-HI
safety check	E6J@=Hg
safety record	<wB>AE(
sagen	NEc?==H
sagen sie	DAcBC>T
sagt	G3e?]C.
sagt uns	ND_NKL>
sahyadri	:VIYOAQ
sai	R:RB_J;
said	xL)=L%-
said .	T?HUYD7
said no	ja?F6G=
said you'd	Ma@CO?;
sail	LWR+NZK
sail club	OTX@OIH
saint	NCA7YNa
saint aubin	cEGFDLQ
saint aubrac	VRJFSL@
sainte	CLB>a>]
sainte anne	XKLW=JT
saisie	S?EGYII
saison	QY]@99F
saison ⏎	iOGA:JA
sala	SWK0GQQ
sala ⏎	=UKE=HW
salaire	5>D[XGS
salaire brut	AJLg>M>
salari	5B;Oa=V
salario	7NDd6BL
salario base	>BIV@GW
salario ⏎	EFMcAL:
salarisspecificatie	?CJSCIX
salarié	CaIYGG;
salary	8:<jG9[
salary on	R<IcHI5
salary ⏎	:ELZCIa
saldare	nFF:?D=
saldare entro	kJIF8HF
saldata	)YKDsKF
saldato	OBKZQK?
saldi	A>C>:j6
saldo	F/16V3y
saldo .	JcS:EH9
saldo :	E;I5bFR
saldo a	RMFS;NR
saldo anterior	JCU>PIX
saldo final	<BGB7Ii
saldo finale	<IHB<Ig
saldo iniziale	<JHD>Je
saldo ¤	U0F*W?T
saldo ⏎	@3;16;v
sale	>=GZ:y7
sale .	SHSY??@
sale el	RAX]<D9
sale of	R?Cb6@O
sale tax	B@JK^=R
sale ⏎	J6C6DbT
salida	U3=YL5R
salina	C]K?8JX
salle	>?YG?aa
salle de	PSW@>^;
salle des	K:aGAFQ
salon	UEBQ8VN
salt	0TOI1Nj
salt path	;ALG?Gh
salt road	CPK<AVZ
salud	37O[W@b
salud ⏎	<BSKZLX
saludo	KVQT[C6
saludo .	CND[]K>
saludo cordial	<BZKRNW
saludo ⏎	WU_BIJ+
salut	ZDS2^4@
saluti	Z?TAYEC
saluto	>RVY8EM
saluto ⏎	>NVJAMX
salvatore	KX?YTK>
salvo	9'X@YNa
salvo aviso	D9MNIL_
salvo disdetta	O4JLAJ^
salvo que	J4aAKAO
salón	L=BUGa/
sam	I>GL:?f
same	MGbBM8S
same .	:LDVIIb
same account	V8Cb7JS
same as	CYg<Q@,
same day	[_@<ZB/
same term	CAVKHMb
samedi	D5O<TT]
samedi janvier	C:HFZWR
samedi mars	KGaNWN?
samen	l.6IM>N
samen ¤	a<><UB>
samira	N]JJ;GN
samira ⏎	G^SNFJ>
sample	Q>HD@[P
samstag	O;?1MY[
samstag .	7AZBWOZ
samt	N:YTBFS
san	X36GKIa
san isidro	=@F]>GY
sand	H@aEWOO
sander	L9@SE@e
sandhu	;]]aBI9
sandoval	Y?GaRG9
sandra	T3]_I=1
sandrine	MSTI@LT
sanitaria	EI>FRCc
sanjay	>JCa?=Y
sankt	YY6T2?N
sanne	HWL<S:S
sanne ⏎	MXLKXG7
sans	VMO=ITG
sans autre	fCHKDNA
sans engagement	69EMJbY
sans frai	=/R3FWa
sans nouvell	;IiICF8
sans objet	2BL@nNF
sans règlement	hFIH:II
sans réponse	V8?[-N]
santa	OBAO^8I
santé	@RIOTXK
sanz	>M>YRIY
sanzione	j8HB6HP
saoirse	VG>:WUJ
saranno	DF:?WG^
sarl	O@OZYO3
sarl ⏎	OKP[LG@
sarr	WLIMVN?
sarà	ES8dE6a
sarà accreditato	7EEj=K=
sas	YC?IWLU
sat	Q=R?FCe
sat feb	M7P[8:Z
sat jan	O3AR?Ja
sat january	6CTT9Va
sat th	CTcLDF>
satisfi	OMMC^H>
saturday	L/QJMYX
saturday .	J=NG>[V
saturday december	f6CN:9M
saturday february	X4W92OZ
saturday january	5AKOXQ]
saturday march	OD]A@a<
satz	4_3U^>6
satzung	NWUFRJ:
sauer	M=D_G=:
sauer ⏎	M<F[J?<
sauf	P.aL3LO
sauf congé	F=hILK=
sauf erreur	nD?J>KC
sauf résiliation	:7DK?Eg
sauf si	C>dYFL>
sauna	MYLJW@K
save	6=B.?|5
save %	B:EFBi9
save a	L@HBMd?
save ¤	G>KCJb@
saved	=F;X^RB
saver	#fQM+9a
saver ⏎	=TZSBJR
saving	=I>P8Ye
saving account	>?MWZLQ
saving bank	UY;M3BU
saving ⏎	5];N<OY
saw	:UVRaID
say	:RhRDQ>
say no	N2nE>95
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7@FGm9
says	]:EUE&a
sb	SSLU@LR
sc	GMJ<B8j
sc ⏎	MVRD7F^
scad	[<R=UC=
scad .	[<R=UC=
scade	[aL3MD,
scade il	NZN8SK;
scadenza	[gQ.I5*
scadenza .	JW]ATC7
scadenza :	ab696>4
scadenza contratto	JaDOFOM
scadenza del	<>^K^MD
scadenza il	B^YG@K;
scadenza importo	a:FQAXC
scadenza rata	;?UEZL[
scadenza ⏎	_RG/O77
scadeva	IFJHaNI
scaduta	_Q:GUKB
scaduta il	[B@HXME
scaduto	m7FG>JB
scaduto il	f;HJBNH
scaffold	-7I=>ak
scala	ERBC6Fd
scala b	T>@I@Kb
scan	HA8Q'Th
scan is	AINJBNa
scelto	<[MI_HB
scelto il	U_FL?IG
schade	<WFZY>B
schade dass	KT7R[G3
schaden	9MCa[DJ
schaden nr	<>Gf<IQ
schalter	W@D:aAO
schedul	94EGo0V
schedul for	G;GPU<[
schedule	PfNT"1E
schedule of	QULWAA9
schedule ⏎	SlEM%B?
schein	[Z@F9GC
scheme	JJQV@PM
scheme .	EZbA;F8
scheme ⏎	EFRaV8D
schicken	:Jb7DHa
schicken sie	OW@HBM]
schicken wir	93g;<Ke
schildersbedrijf	TJMG5]H
schlichtungsstelle	IG9LeOI
schließt	E_?F>a;
schlus	4eNB8@T
schlussrechnung	SXCWAE9
schlüssel	*mOVO=-
schnee	BJQGREa
schneiden	9BQGBGe
schon	SCWYOL;
school	M;?CHJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG9
school office	f=J7YAF
school ⏎	W>I:R+_
schoolreken	aKMG@LF
schreiben	[<V@]?A
schreiben vom	M=IVbL9
schreiben wurde	S<UKRLU
schreibt	VQ[IBM=
schreinerei	WAG5V@R
schriftelijk	I0rVFL2
schriftlich	D&jJ6@Z
schriftlich bis	SB_YEN6
schrijven	+VQ-l>M
schrijven dit	B^J4UJF
schrijven we	CKSJaE<
schrijven wij	99A9QGc
schuhhau	U=:];a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD>-@D@
schuldig	aCRV9H<
schule	PT7=9Hc
schulgeld	jJACAH;
schuljahr	TRVDOF7
schutz	FaLDTE5
schuur	8UKIAKZ
schweiz	<SSJaKA
schäden	L[BX@F?
schätzen	>CCJJLb
schätzen wir	>CCJJLb
schön	NHVSX:C
schön dass	X6bCMA9
schüler	gAMK@N>
schülerin	cIRKDJC
schülerin :	cIRKDJC
sci	^K>=5>]
science	Y@F<;=a
scolaire	U^C8W@B
scolaire ⏎	QaF9WCC
scolarité	e>DBMHC
scolarité de	_FHDQI<
scolastica	g:F@MD5
scolastico	K[@JXL>
sconto	VX<8^J<
scontrino	@[DEaD@
scor	OaG8CET
scorso	BE]JZL?
scout	eHO>S<>
scout ⏎	eDIHGDB
scratch	UI6V_60
screen	@Q6SaIS
scritta	aSOL;NB
scritto	J3G8l?3
scrive	EL_CSB:
scuola	OHIBX6R
scuola dell'infanzia	R?=TCE_
scusiamo	9MLVPJ]
sdd	?JSGaKS
se abonará	:JG[:=]
se acaba	P[OIFF>
se aprobó	XFBKYM9
se carga	>BbI]MA
se cargará	OCV=ZF4
se cobra	]?a<>CN
se entenderá	>FiJENA
se entiende	Y=bMDL<
se entrega	RRJ[BH?
se exigirá	bJIJBMH
se extingue	Wh7JBJ=
se ha	d90ZJA[
se il	bEOPIJ8
se invece	C5kKEIB
se la	W]6YM=G
se le	^;1CXOL
se lo	)XEbTVP
se no	[9cK;K>
se non	GJg:"SM
se paga	a9NZMA0
se pagan	Z>CHGK[
se poursuit	J:eJQM@
se prorroga	FQfFFJ:
se puede	d_=@=H3
se queda	LYU8LCS
se renouvelle	@GSOOFU
se renovará	=XcJ=L;
se renueva	5Ha@I@R
se te	S^?A@E?
se terminant	5SJHgF4
se termine	2[a@PE-
sea	5AV8XZT
sea view	<AD@OL^
seal	=?MHa>b
search	J2B</]h
season	.Tk%]a:
season .	ZIX=YM0
season on	?NLD[=U
season park	?OZHXE<
season ticket	2Yc;e/*
season ⏎	JTFCI9^
seat	TDV6SWJ
seat and	[QYCO?<
seat for	a8[<K>V
seat ⏎	3SPDGT[
sec	QO]FR@E
sech	TYa;2DE
sech monate	ObJKFN9
sech wochen	DTd@;FJ
second	o#LV8PI
second half	_<BRXA'
second payment	pKM9=J=
second reminder	ZbJMGM7
second year	=M[UGFO
seconda	Z-8@TUZ
seconda rata	Y::CUHV
secondary	Z4E?H;Y
secret	>_?;9bH
secretario	JFLC_J<
secretary	YTL25<Y
secretaría	LJD:aAQ
secretaría de	CHCCaHQ
secrétariat	a@SP=FM
secteur	8gEB9CO
section	fMC;T3F
section ⏎	dD>@S4L
security	0^OURUC
security deposit	<YFSe@.
security ⏎	BLSE<Ac
sede	K4JLMEf
see	IU8LdP?
see it	MNDlA<5
see the	P?9OT]L
see us	LUMCW?N
see you	AXFAjM;
see your	QbG<NFM
see ⏎	CRQ@]BJ
seed	-C]gAOO
seen	IC<H;Vh
seen :	eBKE=JR
segreteria	aV[=I>&
segreteria .	fB?KIMF
seguimo	;SbKFLJ
seguir	GcE;b=%
seguito	GDbR?MT
segunda	G^L>ANJ
segundo	m=6FDV@
segundo pago	hEH>>?@
seguridad	D4@_V[3
seguridad social	>=GcRE<
seguro	SUZDFR:
seguro .	CGNKaNH
seguro de	FbTSH;,
seguro del	aULM;NE
seguro la	aK;DQI:
seguro se	]?HGWG>
seguro ⏎	Q]XB9JA
según	UPVWIF/
sehr geehrte	>LJ[TOL
sehr geehrter	XQFNG;S
sei	P8aTE8U
sei denn	WDaLIM6
sei mesi	_6M[IK>
seid	[@VAMG@
seidel	CO9UaH9
sein	u,S7E9:
sein .	h4_B)<F
seine	EaRKGM>
seine gültigkeit	IaFKGMA
seis	<U_>PM>
seis mese	;Sa?PO:
seit	MFIKDCb
seit .	HRCNH9]
seit dem	3CHZXWU
seit ⏎	ZVM?<FN
seizoen	[H[HFH?
sekretariat	H9_ZDLG
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	KW?=M]H
selbstbeteiligung	Z=RW6G>
selbstverständlich	<X^H]K5
select	E:?;:p2
select for	AEJ@Ae>
self	S6QGLJ]
self assessment	UMML:KW
self storage	^2U=aCF
sell	3W@G8^S
sell it	LREYHY;
sell the	;bF=OHQ
sell you	:TE[=?T
seller	.UBeE3a
sello	dLAH@IA
selon	@>OVWIS
sem	^?Z?DGJ
semain	BNbXIG@
semain .	Q@>FOT[
semana	C^a@I6F
semester	aI=E0AY
semestrale della	T@>GNLa
semestre	N-d4[>I
semestre ⏎	aDBCPL?
sempre	NCYDT<N
sempre .	^>KFWH=
send	R>CRO[K
send a	AbBHOSK
send an	F?SKZMR
send back	FA>]WBW
send by	KJPM9ZQ
send in	<5[=e>R
send it	O?HUDVS
send the	COUMBc>
send this	YGLM8KV
send us	T'QHN=e
send you	F8O[GSZ
senden	La95:@X
sender	KKI08_Y
sender .	Y=L4BVU
sendung	?;BYB^S
senior	D_4EART
sent	a<SEY7P
sent :	GHbFDHP
sent back	aVNK:E:
sent by	DDLgEK@
sent it	FZJPaE7
sent to	>6QSS;_
senza	_UK6KAH
senza bisogno	Al6KHM<
senza tacito	Ff=MHMC
sep	NfA8>8N
sep ⏎	KdLMJN>
sepa	C5D5vC-
sepa lastschrift	5HCHmIF
sepa lastschriftmandat	gNLM<NK
sepa mandat	[C@:ZI7
separately .	EBY@TMV
sept	AN<IY;c
september	QMUQ.1a
september .	=S_a=4O
september and	S9_?@J[
september to	N=GGWUV
september ¤	[6Fa&>F
september ⏎	@]D%N>]
septembre	RVL:XBH
septiembre	LZUA<GN
septiembre de	MaHCBHJ
ser	:IFbI@_
sera	@5O]IUa
sera coupée	OEEC?Cb
sera fermée	?DLHHBd
sera pas	;J1?^<a
sera prélevé	@OP:eL>
sera prélevée	PC_@UNF
sera reconduit	;#oE;IZ
sera remi	?JSHI^X
sera renouvelé	;<mGEKD
sera résilié	s;3;KC:
serai	MN@EQE]
serena	IYQ=XF>
serial	MiHA23H
serial ⏎	GWLF?>Z
serie	;kRC7B5
seront	K<Oa>VR
seront plus	GcAKVL:
seront prélevé	?BWEaLB
seront suspendu	RGBG?]F
serrure	BWGaVD8
serv	:MaHDEa
serv .	?;G>UCe
serve	DZF[4QP
serve più	E^SF<H:
server	F=UMXHa
servic	0dLPHB]
servic on	?hFQ9KA
servic ⏎	5_<aBPO
service	CgN=GBX
service .	N7S;F]Z
service :	APP9UTZ
service abonnement	;ScG<J:
service addres	cOOKDOA
service charg	cLOJCOE
service charge	i5=2CAY
service client	L@QF5Hg
service des	>^M]VE2
service description	_JMWBO=
service due	2n@>9E>
service is	BSZMWL;
service on	W@FS6=_
service will	JCGHjK4
service ⏎	NV?IKDR
servicekosten	hDEB8JW
servicio	?YKOR?W
servicio de	=[QKPCW
servicio público	J_Fa?N9
servizi	JZN@]G:
servizio	LXM8Y;K
servizio clienti	O@_LSMF
servono	XTKDUG9
será	GHFNOBb
será de	?VZLEMG
serán	fJDI;NG
ses	NLR=DTZ
session	f[C=F)@
session ¤	[?L<TA@
session ⏎	dBJI=DK
set	V.D:GXc
set for	W6a?HPO
set up	i@+,POS
sets	[4Bd-QA
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	L/a=J@W
settimane	CKkUF<F
settimane .	6T[_:HO
setting	[5[KMF<
settl	J77IyA"
settl .	DEPBfK;
settl by	k:>2PC6
settl on	aKJKEKF
settl the	9GHY^IB
settle	~,88@C9
settle by	dDFCPG:
settle it	o<BL:L?
settle this	dJNF>LH
settle up	o8G?=<<
settlement	Z<AbHO.
settlement administrator	SMMY;I?
settlement date	g>LFKD7
settlement ⏎	9TLaKIL
settore	CdEFSJ7
setzen	w@C2:H@
setzen ihnen	hE?HFNJ
setzt	@AdJWN<
setzt sich	@AdJWN<
seul	Zf@?AR>
seul .	Tj5JBKB
seven	LNAN;XU
seven year	L_R?<W5
severn	G9E?^Ea
sevilla	R>Q@YHA
sewer	eIKFIH>
sewerage	bCMDPL;
sex :	EDMKHLa
sex sexe	MaONOO?
sezione	aGRR:I9
señal	cWJH<LG
señor	PG^6aC?
señor nuestro	WRXJ>OD
señora ⏎	=E[Y>LV
sg	@WF<U@W
sgd	[8EKZ9@
shall	YaRa356
shall be	FLRi?>B
shall not	[^9G>HQ
shall pay	aSP:CHF
shanti	a7@AOEW
shar	B>6q"QF
shar held	DMOaDMI
shar ⏎	NGI[>TA
share	^%Kp/2*
share :	QEHYGG@
share is	VCFUNC:
share of	WCIaAD0
share ¤	rEHB3H7
sharp	Z=BFA@Y
shaw	JWIY5AX
shaz	XEQX:9O
she	>UNOOGX
she is	>eDA:FP
she'll	JI?5e:L
she's	ZVZ8L?=
shed	.bUPV9I
shed ⏎	KaP:9BP
sheet	O998=)w
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?SGTb?6
sheriff	MJM^DJ@
shift	Ia<E5UL
ship	DFeJDUK
shipp	XMHV.TF
shire	aBDZ?T7
shire of	m<GU:C9
shirt	a=FMZ@.
shoe	G0T[JTS
shop	Ri@K6R<
shop .	Og@=4a0
shop by	PbD;@O6
shop with	aaHF=G<
shop ⏎	>]?XV@E
shopp with	4GER_=Q
shopper	MRFX:RO
short	J@J[@:b
short .	aIU;ACP
short sleev	99LHEAm
shortfall	b>I;@HQ
shorthold	?]FIGMN
shorthold tenancy	?]FIGMN
shot	=jL=D<D
should	DD=oA:R
should a	KXI>_EF
should arrive	=INcBJR
should be	B6GkH+[
should have	cI?I*8Q
should the	ARW^HJ=
should we	9Y>MB=a
should you	URYN=X1
shout	<TP<L:a
shout if	<[VJNIS
show	=Q8RAbQ
show it	8cZTQH4
show on	R3Fq-;1
show that	WGMF[>L
show the	ADIGVIc
show this	8;N?Ci=
show up	:KXaUB:
show you	I6E5T[V
show your	?UJ;RPU
show ¤	K?K?HC_
shown	W;D6aKQ
showroom	AaIEJ[@
shri	MH@^QBG
shut	ZEUMG0W
shut at	_<D[6CH
shut for	aMQV@E>
shut on	P?WCEG]
si	OEcDEES
si comunica	?OTTWIG
si conclude	<cOC=FC
si el	_NOV:J9
si fa	T9[GCHO
si intende	?JbHAMX
si la	YSSG;MM
si le	6^TJXW=
si ninguna	F>eMLOE
si no	^7eC6BL
si nous	R<dB9L?
si paga	UOB9ED^
si prefiere	L:cWALC
si prega	a?VR>IA
si può	WNWA6GQ
si quiere	TdAFFK9
si rinnova	<EbDPCO
si se	X]DF?M=
si su	L=BG^LY
si te	@LV@WW5
si tiene	=7U;?Cf
si votre	J^QW@L9
si vous	9>o;GKY
si ya	eNSH7J<
si è	T88QSGa
siamo	>QO=OVP
sich	GCW8EBd
sich bitte	WJ@GELW
sich der	C7nIUH2
sich die	Y<XIDMP
sich eine	eCGM7J?
sich ihr	IZVFFK>
sich ihre	RCdL@N=
sich jeweil	ZAVLQM>
sich mit	9IJAiLD
sich nicht	7i6@.Ba
sich um	G)cIALN
sich verlängert	VE=HFLa
sich wenn	?TDKGJ[
sicher	X4F?=Ga
sichtbar	JbEI?JB
sichtbar hinter	EbEJAJB
sicurezza	;R_LWL>
side	<GBF<Hp
side .	=HDDBLg
sido	FL,OV[Y
sie am	ZF>;a@L
sie an	T_NS:H8
sie auf	^>QHOKA
sie bei	S^6HFIQ
sie bis	:;lU"e8
sie bitte	TaH>F=Q
sie brauchen	0MXOaGA
sie das	CJcDd8;
sie den	fHQ>/BW
sie die	Y2_3I[I
sie dies	fZD?9FC
sie ein	YDH<EAZ
sie erhalten	+2>p?YN
sie es	ZaM=7EN
sie für	QUT?<IU
sie ihn	cWH9;AM
sie ihre	:GJ=A_T
sie im	8[IWCXK
sie in	a?=[5@8
sie innerhalb	=DHDXNb
sie ist	VM?HODa
sie können	Z<FEKRX
sie mir	eKH3?AQ
sie mit	@[W?;Z4
sie müssen	0DJ][HU
sie nicht	"<mLb@Z
sie noch	8OB[9WZ
sie rechtzeitig	Sd?ICK=
sie sich	C^I3FCX
sie sie	C_V62Da
sie sind	82P7VCf
sie so	=C[d?JA
sie spätesten	h[A3DLD
sie uns	WKMA5H]
sie weiter	ZZKK@L=
sie ¤	m@CG?C>
siempre	KQIMaCE
siempre .	P>OVRIR
sierra	<E]ONFX
sierra ⏎	A>HB[LZ
siete	7:YJ[HW
siete días	CGbONOM
siew	@TaY<FK
sig	TEEIVS9
sig .	XCHTWH1
sig ra	LML<RWL
sign	2PTHFPd
sign .	GSaQK<H
sign and	MK@?CPe
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	[1VQRPF
sign the	>]<PNAZ
sign up	?GOAKn+
signature	K?FDLaZ
signature .	X7J<MDe
signature :	/1O]@aV
signature de	TLIKFa?
signature du	?KN?IEc
signe	MR>W?RH
signor	8WRbQ>C
signor ⏎	<a>UZO@
signora	^4YFVA>
signora bernasconi	T<KL]NB
signora ⏎	R9eKMN@
signore	6F<BgK[
signore ⏎	:M>GhNF
signé	PUN9JWH
signé le	]K=GSAS
signée	Q>BXUBL
sigu	2Wc>>>2
sigue	G<XI]KR
sigue en	K=]Z>KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKUO>
siguiente	C<kLTA@
siguiente .	M>fIBG8
siguiente :	U?QNDNW
sikkema	[AG:<>a
sile	aOJI;JW
silke	M<VVJJT
silver	CI<WAQa
silver ⏎	CQH>@]L
sim	6_S5]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Fb
simple	E8]>TWX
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
since november	VVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]PHWL)
since ⏎	J;MD?@j
sincerely	YEaEFDO
sincerely ⏎	EHbJOGR
sind	YDUL5@a
sind .	r-@7+>b
sind bis	eFM=CKP
sind december	;YYDAEG
sind eingegangen	-JKHpKG
sind innerhalb	=GSJKJa
sind januari	=5Q]@ES
sind noch	iO8?2GV
sind sie	KR^FLM@
sind wir	X=YH@JS
sind zu	^LKS=MF
sind ¤	hD=R4C=
sing	LMTD9TX
singapore	9;EK=Sk
singapore ⏎	8;GPFCg
singer	e?AB?<S
singh	:TLAAGe
single	KW0:e=K
single person	G@LCeG=
single trip	@PKIBKa
siniestro	7_M_6EJ
sinistre	JHSaN@:
sinistri	@DXb>JE
sinistro	6>OZaHC
sink	eFK<KH@
sink fund	gCK?DJ?
sino	YaDG@EE
sino al	VaGG@EE
sinon	ZIU?)_?
sinon on	M?bMGLH
sint	EW9C_6O
sinéad	SSNHZF?
siobhan	PHS^2DV
sir	OdKPB^)
sir ⏎	@ZTZNF?
sistema	CNFNaHJ
sister	EG8Za;R
sit	XPUASL,
site	=WTD+R]
site .	DQKE@N[
sitt	cVS2AV0
situación	1;=:aDk
situation	QL5EHD_
six	JCpX.PG
six .	a6Ea>RE
six mois	D0vJBH6
six month	5V_b9JJ
six semain	QOaJFM<
sixty	M/bAXIU
sixty days	Z2cGELN
sk	ZEK<MF[
ski	OTGN2TN
skiing	LPHIF@a
skikur	j;A8;?=
skip	e.f)IN)
skip the	GF]C]D<
skoda	TgCF=F6
skonto	hDF9I2?
skylark	VaJH>GW
sl	AOK@TC[
sleep	FDT1GcO
sleev	99LHEAm
sleutel	MaK5K;O
sligo	TTI@PX@
slip .	QJIH]H>
slip below	JYVE<GQ
slip by	,<W=D=q
slip ⏎	IFIQ9V[
slipp	aTB;6RH
slipper	4P@BDaa
slot	BTY56Ka
slot .	J?F@DW]
sluit	?:UE^GX
sluiten	NJT8U=R
sluiten wij	T>C:T>V
slx	MiDICF<
slx b	MiDICF<
small	OH>dFRD
smart	T2X<REY
smc	bEQICJI
smedt	LSR[>H?
smettere	EDcMFNG
smile	^9G:.?d
smit	]AD?Q@;
sms	Q1SEVTX
sms .	Y.P9QTT
smt	@7DMPDj
smt .	H9DOREc
sn	ZIDB7H^
snap	bLLATL2
snc	PVaHAJB
sneek	SaEO5UG
sneek ⏎	TaJ:<W@
so	_R=ZP5J
so .	TM?S39[
so by	7OSbD?P
so can	kAH>=A<
so could	fKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G><BV
so i	[PAY4X/
so i'm	DGGY[H?
so if	SYTAV?D
so in	I=_K[M>
so it	cY>T9A<
so it's	TNCVVD5
so jan	aAE@VF@
so lange	Q_BEFJ?
so no	6)aYH>d
so please	WV@1^=0
so that	_CZI-7W
so that's	pS?37C8
so the	;T<Sd=J
so there	<ORWD@_
so there's	9>P4]6c
so this	fRENF;4
so we	RI5S+Ra
so we're	DQBObB7
so we've	RKMQ:_:
so you	E[[.^2J
so you'll	V_CH:H<
so you're	;:R][DK
so your	ER=NC7e
so ¤	d<GQ5=V
so ⏎	aHGW9AC
sobre	l6N7GDE
soc	VUIYAI>
soccorso	IaVE=K;
soci	R>aMIN>
socia	6cD?KGS
socia :	9^YAOJE
social	<:<x1AZ
social security	<?IZ>@a
social ⏎	2E=tKA,
sociale	[)DXZ:9
society	@aDOX:D
society ⏎	;XOWT>M
società	[NRIRJ;
socio	THZQU;:
socio :	h]8@4FG
socio ⏎	E_EE_H8
société	XHPL7SW
sock	;0[6R>f
soep	G?PD4@h
sofa	T-<?BZb
sofern	G*s@;HB
sofern er	KCcMKL4
sofia	b>@CDKQ
sofort	NLT[?MD
soft	UOK=SR>
software	_;aJ:GI
soggiorno	7R==MY_
sohn	H[UKX:;
sohn ⏎	PFVSQH=
soin	XSN[6Y4
soin .	VINW<XD
soin du	?@EaBa?
soin ⏎	[LNV@MI
soir	S[GSKM@
soit	kLO=M.:
soit le	dMIKEOE
soit ¤	cACHU<5
sol	PVAU;a6
sola	VOY6@>M
sola .	FPYE8GV
solange	JSODW]0
solar	5E>O]d1
solar ⏎	8UCKeN8
sold	"B>mLdP
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Y:VCXAU
solde	I4:HU/f
solde au	7>L<BHi
solde de	cTHJ5C8
solde en	NHCaPJ9
solde précédent	IML]:NW
solde ¤	@<@?Y1e
solder	VLL]?M=
soldé	FWE8[DR
solicite	<cXB@F:
solicitor	YLAIa7:
solicitor ⏎	J>FT[AP
solicitud	?WFZ8HT
solidarity	:6DWY<^
solito	J9[X;HT
soll	9SUFaKS
sollecito	m=Q<EB?
sollecito ⏎	jIMI8NJ
sollte	fBKS6H8
solo	1^W1[QI
solo .	VaUA*E,
solo per	C@NEYTU
solution	aE[REC@
solène	=KJ8V<a
some	@QSKIBZ
somebody	:Q]KNFV
somebody else	VTL?;@X
someone	EYF5F:^
someone else	>e;>VCC
someth	*fVRAGP
somit	@g=WFH6
somm	Y4XNX=I
somm à	gMML>OI
somma	V6>hD>+
sommation	iCHJBL?
somme	d0AHa<1
somme .	bLKMAHG
somme avant	jEF>@IB
somme de	<??IkE:
somme est	cJIR7KB
somme pour	iHKH7MJ
sommer	>Q>>R7g
sommersemester	VGIY:I@
sommersemester ⏎	eJJA>KD
son	cR=OB9>
son terme	=][JDJ9
son ¤	haH7/;1
son échéance	_LJ@IMB
sonderumlage	lJI4BKA
sonnenhang	E6A[:>a
sonntag	F1W>>dO
sonntag .	?=GEI_R
sono	maD'RF"
sons	fWABAJL
sons ⏎	lPME:DE
sonst	AIZH"VU
sonst läuft	PDMDF^>
sont	WTU(BTQ
sont pas	_QGGNG3
sont payabl	?KXNKXW
sont à	X9B>4aZ
soon	MMZ8^N;
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	MCRD_G=
sooner	UQKD>ZD
soort	LcCFKH=
sorgen	F0G8g@P
sorgen sie	H7@9bCS
sorry	6IBna4M
sorry !	>NKVdR,
sorry .	NWJYL=H
sorry about	ADJaKDR
sorry for	L0?PL<b
sorry to	9WB]V<L
sorry we	h:L99BZ
sort	w7LI?;C
sort code	qBE:2?Q
sort it	p6LDGE4
sortie	FQ<O_9S
sosa	GaP;XG;
sospesa	ZB?AILa
sospesa .	eJGEGNK
sosta	PV=@K[E
sostituito	=GeKQNI
sostituzione	PHI=KRY
sotto	S29Na:K
souhaitez	>L_LHW3
souhaitez pas	C7qMJB7
soup	8;C>P=e
source	0?Ha-Ie
sous jour	J?LY?C]
souscrit	_]BF1DS
souscrit le	CZAJ?FV
southern	@PC[@ZL
soy	bUFMJ5+
sozialversicherung	W;Da;C:
sozialversicherung ⏎	@?JbGE@
spa	[[U-*KN
spa ⏎	aOI7.NS
space	F_OAYH,
space .	H?OI_HB
sparbank	PS<?5<b
spare	57TUZNZ
sparer	4GK9g?U
sparkasse	>VDa13V
sparkle	>DJ@bV?
speak	Xa@D?[4
speak to	]UEFAX9
special	M.7HMiI
special assessment	jAJ0<BU
special levy	YCJ?aE9
specialist	B<HW@Ga
spectacl	+o3:9<O
spedito	RALa8H<
spedito il	NAOa:H=
speed	W8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?O56*
sperre	H><>]Ha
sperren	lIEF6IE
sperren wir	gKHF;JH
sperrung	I>GINLa
spesa	A:@DBeR
spese	n0G+WN:
spese .	kFEB<N@
spese di	h8E<JW:
spese ⏎	WDFA]I>
spett	PIO@KTX
spett le	PIO@KTX
spielzeit	C7iK@NT
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E?bF:
split	a5Oa4E2
split it	d?THEMD
sponsor	aGJ>c?-
sport	Df=GL];
sportcentrum	T@ZGULF
sporten	JSAG^L?
spot	P]H1B?Y
spread	j,=/P];
spread it	n>C>AH:
spread the	HBKCb[8
sprechen	=W===ZY
spring	T@NELYI
spring .	D[ZD6UG
spring term	c-AKL2K
spring ⏎	P<?N6Qa
spät	RFIa=IB
später	=ZcC:F?
spätesten	fFaY#C0
spätesten .	LILd7AN
spätesten am	]I^^%@)
spätesten ⏎	]CZK>NI
sq	]Q;E?HX
sq ft	Zb>JEB7
squad	_>GFZC6
squar	NCJ=cH:
square	L?K0rC)
sr	V<EcK;C
sr .	U;GdB=G
sra	?=HKaaH
sra .	=>JKaaH
srd	d0QUM@3
srd ⏎	a=F>TH=
sri	UHC=SOS
srl	ZWIKK@C
srl ⏎	aSCTRC8
ssa	ZVJ6@AP
ssa ilaria	[ZLK>HD
ssn	@@Jd?FL
st	S=ALY@X
st .	WIEUI5M
st brigid's	=PJ?WGa
st february	A<[W[8Q
st half	_HKBTH>
st january	[LQI=EN
st march	=[YG?XA
st of	aVAA:EG
st part	bDLHHEM
st payment	ZLMLSI3
st quarter	ZIN<PM=
st wilfrid's	GGJKHKa
st ⏎	MBS9PYV
sta	YUX@3?6
staan	c.a?O>B
staan .	^8ZEHJS
staat	a1RZR:5
staat .	a?@;WMN
staat er	:FQZUKS
staat het	aGCZ?KD
staat in	THTIVN?
staat klaar	N?R>O>a
staat nog	_XJ<O@*
staat op	21[][X=
staat uiterlijk	GEGb:HB
stad	M^S;4AO
stadlbauer	]WEUCF;
stadt	T]D9P5H
stadtbücherei	HN0/H:e
stadtkasse	fBG<QI;
stadtwerke	W0KH]DH
staff	3[>SP)b
staff train	U?VQ@IX
staff ⏎	<WFb6CG
stage	aDA3]AH
stagione	B7hJUKE
stair	(C>M*Cv
stairlift	C^>B@b1
stall	@7U-Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stampa	LZPF?II
stand	IRB2W0g
stand .	Q:ND5Ch
stand :	QJFR<La
stand charg	QGJJ]N9
stand order	R4D4^>L
stand ⏎	YLB?FAX
standard	1sLJN8A
standard rate	>hKKA@:
standard time	AbLGUMC
standard variable	FdGLJEE
star	UGT>Y[5
start	>;JCRb_
start .	VNaC6@P
start :	(CLSW6a
start again	U=G9G?d
start date	AEGDaKK
start jan	9c?ETM>
start january	VWGN?9T
start march	BXX<eL-
start of	S]LD;[6
start on	Y&JFH%p
start ⏎	5eHGNBL
stat	@SQLB]M
stat of	KaMNML=
stata	S<;Q^CP
state	FRGQD=]
state pension	7>E[>Ia
statement	A(FR>4~
statement .	aBUX@L9
statement as	6EMMQLa
statement date	e6DP=ES
statement for	OQBL/@c
statement is	RINg7NB
statement no	@FTMLJ^
statement of	[KI@A=^
statement period	PBK;7Je
statement will	A:NJSBa
statement ⏎	B0AX"7~
station	8c12MNb
stationnement	J^;2R2R
stationnement ⏎	9^CBP:X
statistic	S>C=E7c
statnik	P?Ac8AQ
stato	NT@?S?X
stato ⏎	Z?HGRI?
statt	B%MJOfQ
statt .	95UUIWX
statt euro	Z88>bBA
statu	5>CFe^P
statu :	9QGVY]9
statu ⏎	SAI1WE6
stay	GZICM@X
stay .	:nEJAF0
stay as	41OUB?m
stay at	73KV8Hm
stay in	4V]UGVH
stay on	C[@5eC?
stay open	FGaJ;HO
stay the	<5WITHe
stay where	H3:UXCa
stay with	AbN?,=[
stazione	J@GFV]9
std	F3=aZ;K
std .	I9?aH<O
steady	K[GR<FQ
steed	QJfKBK6
steel	D>LbV@;
stefano	E>ZLZMK
steg	?TZKWN=
steht	M7_[MLC
steht ihnen	9@ZaQKG
steigt	5Cd<M;]
stellen	Xg:5E@E
stellen sie	Am=CAH4
stellen u	cDBNHOH
stellen wir	Q8J=TEX
stellplatz	=YmC>H)
stempel	R]>=FCL
stemvork	>VXMXK=
step	Y1EHDP]
stern	hIN:BFC
stesse	F?jMIL<
stesse condizioni	HAhMJL=
stet	TCEFBIa
steuer	J:BNNDZ
steueramt	V6>MV>I
steueramt ⏎	^@E7TB8
steuererklärung	?AID^I^
steuerklasse	BCKaIIC
steuerklasse ⏎	BCKaIIC
steuernummer	aEGRII@
steuernummer ⏎	aEHOLJA
sticht	5IOXfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGNG
still	hYB0=HQ
still be	FAGDaCI
still got	M]BE>;T
still have	[WR?UF4
still haven't	ZUFD;JT
still in	aZR>8;A
still need	<TW@:Dc
still open	pR@A1C3
still owe	VWBYCD=
still owing	jUMB6EB
still to	YEI=NZ9
still unpaid	o?GI;E=
still want	Ra7J;E]
stillschweigend	R4jIAN:
stilzwijgend	O1sK7I7
stilzwijgend verlengd	[EaM>M>
stimmen	G7OB?Ce
stitch	]:F:NDT
stock	CIBCAkF
stock last	EEMKNaD
stock ⏎	S>FTGKU
stond	=ED=hC9
stone	R^JUPB1
stop	Ma]"XU0
stop .	9RR?U]E
stop at	aY<AL=?
stop by	cNSC<;>
stop it	R1lJ?H>
stop on	Oo4,9PA
stop the	L6cL[DK
stop to	VKGG=]9
stop using	A6@I<>l
stop work	_a.D??G
stop your	J7ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:H
stopp the	U:AFQDa
stoppen	PJ]@A?N
stoppen .	Q=EJFKb
stopt	Qt64MK*
stopt op	>_FLTLA
stopt uw	Z_Q>6E8
stopt vanzelf	@n4G@WB
stopzetten	M8hEED=
stor ⏎	T]JGMR?
storage	cPQ(YD5
storage unit	QNb>RH4
storage ⏎	UE>AaAH
store	LH@JP]J
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JG
storniert	3CHFtL6
storno	+XL[eJ?
stornorechnung	%KKHlLZ
stort	i3;KI:4
storten	v6<9A=5
storten tegen	dFIFAKF
story	L?E_;CQ
str	T<@X^B9
str .	T<@X^B9
straat	FF8:7Za
straat .	J=CDA^Q
strada	B?IF?Hg
straight	;G>VhW:
straight to	9BKa[H=
strait	J_E=5GY
strak	@6MH:aX
strand	CGUEJQa
strata	a>U8XB3
strata plan	VCB<^C8
straße	T7DIRE^
street	@A93<dn
street .	A1A=UTh
street ⏎	CY;?aEH
streichen	AK@<_]8
strictly	O?K<UWT
strike	FJG^L?W
string	UWTS7<J
strip	A5C=3e[
strom	bP@6C;L
strom ⏎	h6<D=DO
strookje	A7A:MRc
stroom	QM@WI?R
stroom en	I>PUYIH
struck	Z:DBRGU
struggl	cAGGKU;
struggl ?	cDKGLG?
stub	DCLT6D_
student :	L@aGYJJ
student award	U>KOZJE
studenti	Pb@HBD>
studenti ⏎	QaAHCEA
studi	aPKE:AO
studiedag	HA>A7Di
studio	eNA6TF?
studio dentistico	WLWCNF?
studio legale	h6ED:FV
study	;[F@;DZ
stufa	^@NX@G;
stuff	>TWY=FS
stuk	II>0CiG
stunden	PH4?aCX
sturen	Ma7RR[3
stuur	ILS/99f
stuurden	DLHLcOK
stuurt	<MaM[G;
su	H?HaIKX
su abono	MeJ>WF)
su banco	_<FOQH4
su cargo	lEOG4LA
su carta	=ZZFLJC
su contrato	RJP4B<a
su cuenta	5J,eg@C
su cuota	D<WC[CU
su declaración	H>RU7C[
su deuda	SJGEZK<
su dni	8?PW7@^
su favor	(XDm1HS
su iban	aEVEFL?
su pago	U=;8aHN
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	9CD<bI[
su póliza	NUWOLH5
su recibo	T[E<OMG
su saldo	c=SA?K?
su seguro	d-Z:L>/
su servicio	<aDNRMJ
su suscripción	bAHCDG?
su tarjeta	FVOOE:V
su transferencia	KWF<aIB
su voluntad	H?]OZPK
su ⏎	7GJ_?II
sua	9U@aa-N
sua disdetta	B7GCfM@
sua richiesta	RJDf3F8
sub	AYZX6EO
subaru	MaGF<HS
sube	H;eMGa:
subito	d<KHKID
subject	J;aMZR@
subject :	M@bNaH3
subject to	R9LT:ZW
submitt	TGBD2Ab
subs	k7>,[(>
subs for	SGIEZ@A
subscriber	TVc;R:7
subscription	_4d"[6G
subscription .	:HB;iCF
subscription renew	9EiL@E:
subscription to	;XQE:@X
subscription will	a@KHXI?
subscription ¤	k;=34AV
subscription ⏎	UKZI9GQ
subsidy	>GJAkF6
succeed	9aMA_IA
successful	><IQo8C
successive	R9lJBN=
successive period	FAeOKOD
successive term	JAbOLOF
successivo	[@YERKA
such	OKHC>Jb
sud	H?aY?JU
sue	WCJSRS:
sueldo	JDEQaJ;
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FiSO?F
suffit .	?>e[DJ<
suffit de	aPVIAM>
sugli	GOQF7L^
suit	WNE8H.c
suit .	HVLB6C^
suit :	KaBWAK<
suite	FUcOZ>%
suite .	@SdH<N;
suite à	N3LaZG/
suite ⏎	7KZ?dD>
suivant	TMYS7X2
suivant :	<VUWD[8
suivante	;QkGRH6
sul	FBIcW5G
sul c	9BFDhJ>
sul conto	M1BcX>8
sul retro	[WY>8EB
sul suo	-?CjVF;
sulla	D;[aMKI
sulla carta	;*ih1E4
sulle	GQ]NIM@
sum	YGQYQJ-
sum assur	8XDVPHR
sum insur	>aZEHL=
sum of	T2HA[ZE
sum ¤	VAJK_=7
suma	Y;K:VF=
suministro	h5Q?;CS
suministro ⏎	VC^K?J>
summary	&OS(/>y
summary ⏎	4ZF:3Ce
summe	T7<Qb1(
summe eur	2AG@p9=
summe ¤	ODHC_B:
summe ⏎	[ACc*E:
summer .	RRB6aII
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7MRa
summon to	T@GD:XS
summon ⏎	;@JDKCh
sums	F>DXWBY
sun	*%ASF^j
sun jan	H;DZ4P^
sunday	Y,S@U_@
sunday february	Q>WDAXR
sunday january	Q.QO7X[
sunita	IWD=KEa
sunny	]EKJLQ;
sunny tour	eMO<@L7
sunrise	HCPFGGc
suo	9TLkX@/
suo abbonamento	9aQDNF2
suo carico	_BH8NJC
suo conto	&2CYj?P
suo contratto	XRZB:I>
suo credito	7IKb3I]
suo debito	aCC?aL=
suo favore	4GJl9LD
suo posto	EP]LIN?
suoi	K4FFcFK
super	<RJHSEa
superior	@BI>O]X
superior court	?ENGYJZ
supervisor	?]KQFHW
supper	D;>T4U_
suppli	NaGC5YK
supplier	:3VS_<Z
supply	^FJ/KJX
supply will	b>ICAEY
supply ⏎	cK@:5SC
support	'ZXm;V(
support ⏎	RBTW?DQ
sur	9@<iSZM
sur la	:X]LO^4
sur le	H<BVWGU
sur les	Q:LNR^>
sur notre	d@D7LGW
sur place	5[IEBDe
sur présentation	JIK=>e9
sur ton	@<=b[;9
sur votre	+KEsS7E
sur ⏎	aFHaD2-
surcharge	[BJ9a>2
surcharge ¤	FOLEdE?
sure	bLP;P@7
surgeon	]EM=QIE
surgery	;T=H=,o
surgery :	<TIIE?a
surgery ⏎	ZLD=8?a
surname	KWGD@TQ
surrender	9WODbJ9
survey	<'=*7ak
surveyor	F?WDEXU
sus	OQKJXR5
suscripción	SIa;8>.
suscripción se	X:UHFJ;
suspend	Y6N=Hb=
suspend .	]<WF@^;
suspende	aHYG@OE
suspendu	O6:FK[^
suspendue	jBAFIJ@
suspension	URKG?a<
suspensión	lGJF:LP
suspensión del	bHJHAMS
suspenso	aEHNENK
suya	G8XIWMY
sv	A@O^ZK9
svp	bOPEBC;
swap	>M]5[CR
swap it	7]RDEDS
sweep	He=6KY:
sweet	JWIdCC7
sweet marisol's	O[J]H;?
swept	MbM,[:6
swim	5eM<a8A
swimm	h78?>3a
swimmer	]WAH?AP
switch	)Sb;AaK
switch off	KZ[9<QE
switch to	23O2MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	a=<GIAY
syndic ⏎	ZLJV;JD
system	Y?L3_>J
szymanski	SNP[?FB
sábado	L+cGC;]
sábado de	D6cL8=a
säumniszuschlag	dBK@@GB
sé	VPb@4I2
séanc	NC@EFDd
séance	_AGD4Ia
sécurité	D[Y=XO7
séjour	OeAEF9I
séjour du	YBKS0FZ
séjour ⏎	H[FQVB6
série	?hQG=CB
sérénité	=YaGEG=
sì	LTVELT6
sì ⏎	D6fMIMN
sí	;HZCTST
söhne	0]HU[GJ
süd	AY9XRCV
süd ⏎	DWCZ8GV
t	:EFOVQ[
t .	8M<PkGQ
t a	;J_HWJJ
t e	Z@GFKLW
t m	ADQX+_Y
t ⏎	8FDY=4j
ta	LVE3q",
ta !	D_H<Z:=
ta carte	PSLK]D;
tab	^9J7SDW
tabaccheria	a>@a8G;
tabl	M>BFUXT
table	iBFA&^N
table .	@YJVHZ9
tableau	:QC@QQW
tablet	9[P@UBW
tacitamente	FRaL?L>
tacitamente .	DLaOFNG
tacite	BN_MQJ>
tacitement	LIbMRM8
tacitement .	RSXNFN?
tacitement pour	P8gOKOG
tacito	6dUH9H<
tacito rinnovo	:aYJ@JA
taco	@?XB>aO
tae	9:GEXV^
tag	>^UEIOD
tag der	JUSY@J@
tag herr	MP<YLHS
tag ⏎	;a:<QWG
tage	_+cU:KK
tage netto	bGH?8EW
tage vorher	;=aHHZM
tage zu	^FH[@IC
tage ⏎	K6^VR?R
tagen .	>[WXNH6
tagen ab	iIACCK<
tagen mit	bKQLDNF
tagen nach	eFSG>MC
tagen ohne	QJF>UKY
tagen zu	OVOE9LZ
tagliando	XS@;4BW
tags	EYHD_F9
taille	c=PU49P
take about	@XMFAYQ
take away	DaJKYW6
take five	KaHFHFI
take it	N@O&SKb
take notice	aSH@@FM
take off	^FSJ:XL
take place	N1MNCY]
take this	BIG?hZ7
take up	UTYXBE3
take us	aNLDEC@
take you	[@hP.:S
take your	QQOOC9W
take ¤	ENZ4V5R
taken	.LB?p@_
taken .	4RK?aaE
taken by	.[<Ge>T
taken from	F+IQE?l
taken off	K9GPcDG
taken on	RW[-K0U
taken out	@_C;fK5
taking	KeF6J9P
tale	_SAI=JS
tale termine	aZCLEN>
talk	Cm<./?U
talk to	MkI>BC5
taller	nRG4'5X
taller de	K>^GEC[
talon	[KLa>MA
tamarack	PLKO]A6
también	NI@]Ma:
tamm	IaD=ECN
tamm ⏎	Q[F?JGO
tan	QLK<:Va
tandartspraktijk	NCO@aG>
tandartspraktijk de	OEH@_GA
tank	T>=)UYX
tanneur ⏎	A>PFWFb
tante	RE7:15p
tanto	JTUHWM<
tanvi	UW0^P<8
tap	TQ66PQR
taquilla	DSTG7GZ
tard	XFZY.GB
tard .	j<Y6LF4
tard le	CLX_2FQ
tard ⏎	dVJD?MF
tardar	d/Ua*<9
tardar el	_5Ya/>*
tarde	]GaS"KF
tarde .	aAR;>@W
tarde del	XEPO<AU
tarde el	GDhP3U?
tardi	P+TaC@T
tardi il	>9Pa0FV
targa	aa59O?<
tari	h>HR>H;
tarief .	9ZTHXIB
tarieven	PALG^F;
tarif	:aK9NCX
tarif de	>DQH>Fa
tarifa	8Ga?_AW
tariff	KfQ?A4F
tariff ⏎	LaZL;C;
tarjeta	AcQHW7A
tarjeta :	;VTKWLE
tarjeta de	Go?CGF,
tarjeta el	F6K8[D[
tarjeta en	bE=EQLB
tarjeta ⏎	1[ROYEI
tarn	SS@T=UH
tarrant	BLKU<aK
tasa	aN^7JA1
tasa de	V@G@XJ>
tasker	AJ^TR<S
tasker ⏎	O[X=W;A
tassa	r1U>-F6
tasso	<PT:4Nb
tauschen	<AWYEN[
taux	8ZHAC.f
taux %	9SF87:i
taux légal	dMOI=JI
tax	WD:RHAa
tax %	ZWHIQH8
tax .	]SRa*?B
tax and	?=LTAJe
tax bill	RIL;GK]
tax code	;=GP;Ff
tax collector	cLMFCJC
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
tax ¤	NCHL85e
tax ⏎	q/ADA=R
taxable	EGLP;Jb
taxe	]4KC[CD
taxe d'habitation	hKME7MG
taxe de	QBSG^B7
taxe foncière	[FE>UKB
taxe sur	P?R@[B@
taxe ¤	ML@E]JI
taxe ⏎	bHQ>PIB
taxi	BAHYZC=
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe7M6(
tc	b>A?HGO
tds	:ZKa=ID
te	Y;WLTH;
te betalen	e0="]<?
te doen	&5IRf=a
te geven	RBcLCNE
te la	I<YUd=.
te laat	n?R>5J;
te lo	Wa>[)=P
te maken	dAH4MBL
te ontvangen	69@o>X8
te rekenen	^>?B>FU
te schrijven	S?MHPKV
te storten	w?@35?:
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	WFGY8I<
te voldoen	h9A*HT6
te weten	OSGJ^L>
te worden	NaGOCOD
te zeggen	;BfANC4
te zijn	OE_D;LW
tea	aXI7%CQ
tea .	eRK<AB?
tea and	:@HGEZb
tea room	AfQI=I>
teacher	:DSc7WS
team belastingen	BHHAcID
team vom	ORSJSL8
team von	a?ZEDI>
tear	+CD?p[@
tear up	08LCqE<
teatro	8XN[<FT
technician	U;aAXHC
technique	6]EZABL
tecnico	6/Z@<Od
ted	b;?:[@G
tegemoet	iLLH2JI
tegemoet .	gMLI4LI
tegen	k@E<@LG
tegen .	nDH;8G:
tegen de	>FaE_JE
tegen het	?W_OCOJ
tegen januari	eBCE;EF
tegen ⏎	I7=6a=^
teil	SIT9[F2
teil .	D>XE^J=
teilbetrag	W:B[4DL
teilen	I>Gf(=T
teilen sie	6H>YAHa
tejado	_=>>AAa
tekenen	>:fG?LU
tel	9HO;JAi
tel .	=KM:E?g
telecom	F[=;bFB
telefon	IXA@NCZ
telefonata	8]W?JFL
telefonisch	EXI=LGY
telephone	;DM_<aN
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?OMDNI
telken met	T9dKDM>
tell	4IfQK1a
tell me	X0]M7>R
tell the	1N]Y_=,
tell us	9RbQO6N
telt	E>gL=MK
temp	OU6ObBE
tempo	R7,VU9a
tempo fino	^-2OK<V
tempo indeterminato	L?<FWJ_
temporada	-XhA8DH
temporal	Bm;FEJ5
temporary	Ub>:8CA
ten	ZRSAa=3
ten instalment	W4CDcE9
ten laatste	c>aP7:2
ten laste	eCI@9MD
ten minut	HQP?GVV
ten work	FS@aACL
ten year	7e3=d5E
tenancy	'aHKi<C
tenancy agreement	;SE@AK^
tenancy at	VRTJ[I:
tenancy ends	?]DBWFK
tenancy is	7cEJaK1
tenant	JXCOL:X
tenant .	AO?BEIb
tenant :	6d<<MFT
tenant ⏎	wXD6%=E
tenant's	OaJ>YK;
tenant's copy	JaMMJNC
tendrá	aaB<5JQ
tendría	cGFL=JH
tendría que	aIHL@JJ
tenemo	RfBB:FE
tener	<^V>=KX
tenga	K@XJSCO
tengo	i]2;8F3
tennant	RMUFLY;
tennant ⏎	RMUFLY;
tenni	WIH>J[2
tenni club	V6=AN]7
tenth	b<O>AYE
tenu	<MOGD[V
tenzij	Y.UBGFZ
tenzij u	ODFF9Ha
ter	G3;RhBB
tercero	HZGEK^1
teresa	PU4]U@,
teresa ⏎	WS9]HD:
term	ab^4C::
term .	:RXOU8Q
term :	IYQ.e99
term and	=Q]F@GY
term are	lGL@>AB
term date	<9[BSDa
term due	e;>0JD/
term iii	^?JJTI>
term is	MlKFDD3
term january	LCAZ@DR
term month	FWd@IE/
term on	5Vd<;@L
term term	hOOIBMG
term to	>WRDCJO
term ¤	~<L;'A:
term ⏎	?ZP4^:Q
terme	:jb8F?%
terme :	@UXKEM>
terme de	@WUOMNI
terme le	B_UMFL?
termijn	m<j7050
termijn :	i<J8:?=
termijn van	WOX7GAI
termijn ¤	_KKR9JJ
termijnbedrag	O6MTXHB
termijnen	P?=^S?:
termijnen van	;JKYaMF
termijnen ¤	;HDbXLG
termin	R5A4N,j
termin .	=Z=FHA^
termin :	H4?7OBf
termina	0qZ?D66
termina con	HJX[@LE
termina el	5qT6E;"
termina il	@^O@FEO
terminación	EVNZQL?
terminada	2>NOiH6
terminada en	2>NOiH6
terminado	ab<?=B9
terminal	E3R?XGd
terminant	0SJSeF3
terminant par	5?JNgH=
terminat	UgR?HF+
terminat with	IPdOMMB
terminate	LaY?2DA
termination	U]T=LB<
termine	Ve]4@A3
termine :	^QMIBJ:
termine di	aMR@DIP
termine le	2[a@PE-
termine per	[7eI9K<
termine ⏎	LcJC8GE
terminen	AEH=hGC
termo	EaO=OA;
termoidraulica	9YUAVDG
terpstra	NYYHFE7
terpstra ⏎	OZUHFE9
terra	SEPa;AJ
terrace	Ia?DFaI
terrace ⏎	XaGBRD8
terre	D7PA^IY
terug	:=5nQBO
terug .	8WLn7X%
terug te	VHMQ=DG
terug ¤	<JHeCJJ
terugbetalen	cJS:EMH
teruggaaf	1AIn;G=
terza	][LD8J?
tes	7e8A;=T
tesorería	SBE>XJS
tess	7FVH?<]
tessera	?lF4C?O
tessera ⏎	DcJEQI;
tesserino	9i@F@H<
test	Ec89#Ha
test :	EcIMKKB
test due	;[@B@?O
test from	KdJNNH;
test is	?>BDC@m
test on	?<H[DE_
test ⏎	P9KDA@d
teurer	aRRDCA@
tevoren	9SdD>FH
texa	KcO?:>L
text	,IXCFca
text .	YYBP@AM
textform	Y@QLVN<
textform gekündigt	[FMNSO>
textil	6]>WIDO
th	YPJBE>V
th .	@5I)d4c
th and	1Q3YFJa
th day	.a@B>E_
th dec	hEJHD@>
th december	CE^5WSQ
th feb	LRbE9DS
th february	DRYaPU4
th january	Z8ZODKO
th march	=hcK?8,
th of	NTS2V:Q
th so	b:Ba4?:
than	cDhR)M7
than .	ZHIXIH>
than april	P=]_GI@
than days	Y@cF:JI
than december	e?EG>A[
than february	SYEK5MO
than january	S9Ra3X0
than march	Sj>DBI;
than that	WWQBMF8
than the	SZVLJJ=
than three	B:dXRKF
than you	c1I<a@F
than your	ZX[M9FB
thandeka	FeOIQK<
thandi	l:408DY
thank	M<>Es8D
thank !	WGMBWC=
thank .	daEJ>D+
thank for	>UTJWFM
thank from	4EHCoG6
thank to	>9ZA3;l
thank you	P0:HlBM
thank ¤	oGHE5?A
thank ⏎	EIKBeA?
that	SmHBS;>
that .	HmASW."
that are	GdK[DK0
that come	Nk=Q4@9
that date	g[K6,<F
that day	LmDN+1M
that has	EPRGHa;
that i	7L[9ZGW
that is	eTLJ65H
that it	a_*6/9a
that it's	ALUDaY/
that leav	W7<V6Ga
that make	SIIA?ZP
that morn	aR?Q=DQ
that one	XKV>LV;
that our	QaOB>BE
that price	9;QEDh?
that take	S4YBY>U
that the	WKLL]8H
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
that's	XGCOhD3
that's a	T?EYP>=
that's all	<2>Ck@K
that's not	E=cM[OG
that's the	QZWQ;GA
that's when	LJPFB=Z
that's ¤	Z9Ea4K0
the	OT;MUOW
the above	QX?=TFM
the account	a(BW^59
the addres	G[NX?[7
the agm	cS@OME9
the agreement	?Xp9EG9
the amount	-IS]p[=
the annual	[LV=JGN
the app	YX?YBBJ
the aquarium	RII;DIV
the arrear	;VQaYL<
the assessment	KGJOaH8
the association	Q<[JYH>
the autumn	CYQX<DS
the baby	8aJ[?V@
the back	_;;/=Oc
the balance	taA:<<+
the bank	Q9HWcJ:
the bar	[QKFG4J
the bell	G@CV[FO
the best	NQ?R=P[
the bike	I@I[DJZ
the bill	C3aMh:,
the bin	<@@UaG_
the bins	G?EG[Ia
the blue	U?TV6Aa
the board	N3GJQP]
the boiler	IFMC;Dg
the bond	?SHNP_<
the book	j=O@O=A
the bottom	<][J]J:
the box	TMaL+5T
the branch	NV[9?XD
the budget	MHJ:gK;
the build	IfFG=E:
the cake	OCV<:Ba
the cancellation	^A@JWI@
the car	<^?HZSG
the card	=]YeG;;
the case	KXD9=NY
the cash	[TGLFQ<
the certificate	TJP>QYG
the charge	l;A7T@.
the christma	A3[_L=Q
the claim	D0>N_?a
the clerk	k6Q?@GE
the club	aBX<7RE
the clubhouse	SRQU>GM
the co	L<HM_N:
the code	KKET=YQ
the coming	T:bI?HK
the committee	F8M8DAm
the company	7ZMT2<a
the concert	79VSa@Q
the content	dVT@6F<
the contract	V6dB]E?
the copper	?gH:a<+
the corn	I:EX>ZS
the cost	Z4BVaP;
the cottage	cJIV<?;
the council	,SWJUCa
the council's	]]HBIE;
the counter	SCSLN5U
the country	M_?B=]2
the county	RRG1_=F
the course	V>>>49d
the court	[5CP]=:
the cover	e?V@TE-
the credit	:aQMb9+
the crown	J>KJ_KK
the current	BajU9F'
the cut	DAF]7Ha
the date	IP=BaVD
the day	RMR;Q5W
the debt	n<F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	<pSATB.
the difference	T=DWQD9
the direct	YFP>WHG
the director	:GHgCDM
the doctor	=QJBXI]
the door	Z6=.EZ]
the draw	PKDb9N4
the driver	==Kk7EL
the due	>FPAkJ<
the earliest	Z[JLLK9
the end	TYIBO@J
the envelope	]?HAFOU
the estate	W<Ia3BB
the even	^=G<>CV
the extra	9YBTFBW
the factory	9aD?Q?S
the fee	n"[=QAE
the fence	P@CV@AY
the file	aWGAJH>
the final	1MGaWZ>
the fire	:OKW9Ea
the first	iAMaHL.
the fixed	Ga<HD@V
the flat	Ca7P1>_
the follow	BKE9>Vh
the form	=HPBUUX
the free	.Z;8[[:
the friday	iMR7:D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUOZ669
the garage	_MH=:IV
the gate	QhN?0P=
the good	F7XVCM]
the green	GXK?ZDN
the half	TQW[8?D
the hall	[3C5R:[
the harbour	6]XI<[9
the health	RZF@ZD<
the hear	b?G4HZC
the heat	8PRS?YS
the hire	J]O@]@6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPI>=
the hour	<aCZ?@F
the house	NVH@SZ>
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M?EFf
the invoice	L<I8]&R
the issue	:GP>aCO
the january	?LMfALD
the key	DWH@XJY
the keys	Mn@NGI2
the kitchen	E4T<VAc
the landlord	Ka[;/?H
the last	^aKAb9"
the late	U7FaMO8
the latest	o)aU*2<
the law	[aJG.DD
the lease	1[f=RBA
the letter	<CZKdN?
the library	V6D?:UW
the licence	RTZGVD,
the lift	/AV:3^_
the lighthouse	:L[IOEV
the line	Hk7C>C3
the link	:cC@=fD
the list	XIK5TUI
the loan	@aPCTC=
the lock	H_G<U9N
the lot	G4[8^a/
the lower	SMUI@VH
the machine	>QOJSDX
the magistrat	gHLHCI;
the mail	J<FcQB3
the main	>UYD>AV
the matter	k9F>PBB
the meet	OB=B:Ff
the meter	GAM=VF^
the minimum	Z=KHMLW
the miss	cGCV;LK
the money	bXKaBK"
the month	iE1WJQ6
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDd
the name	Qm(OX=0
the new	ACQUFEd
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:aE<
the number	agNC9L%
the office	IIgTL,M
the old	7KD^?8h
the ombudsman	Z;WWTN<
the one	OQIEX/U
the online	WVF=ACX
the open	cIXE>=F
the order	<>GZQAa
the original	7XCObGP
the other	hHPJQ)7
the owner	T[I7J@N
the pack	KOC?cI9
the paper	a<U.V^1
the parish	=TR:gAL
the pass	GcaF5C3
the pay	I7LLa>N
the payment	A<LcFAP
the penalty	eDH?PDK
the period	OQ==UIS
the person	V?MRJJ[
the phone	dYCU&5G
the place	aFUVBJ8
the plan	*cSVD=K
the plant	RCG<^>Q
the policy	b=TVRD4
the pool	ZNH@TAJ
the porch	ATD=QEV
the portal	>URAEG[
the position	GEMDLLa
the post	.;@fcQM
the premium	UGKQ;J_
the presence	??PIEKe
the present	^LWJ@M>
the price	<5_?IhE
the property	8U^=SJS
the public	S^BARO8
the rate	PIaKIT9
the receipt	<WQHQHU
the record	?OHGZJU
the red	GT@GYFT
the reference	O[C>OAR
the register	>YGB[FT
the registrar	F?LKILc
the remain	mE^3<9.
the reminder	4AQ=mGO
the renewal	A:qBW<&
the rent	U:]Y0E[
the respondent	KAK]A@Q
the rest	fGI<GDN
the reverse	_XNIEH@
the right	[7L[6I[
the road	XY:B<AR
the roof	?AIKO;i
the room	]ZC@BAF
the said	^JO<?KZ
the salt	4GIL5Qi
the same	LJUCT@T
the scaffold	:GQADPa
the scheme	RJ^O.CN
the school	g9H7[7D
the season	[=V=LKU
the second	_,RY9?N
the secretary	1cLCDGU
the sender	aAL6?>a
the service	XTYHCI9
the shed	HYXAYC3
the sheet	aXDDGC@
the shop	^U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	S^N6G=M
the slot	??YLML]
the small	_ILKPU9
the spot	Q_CCT>7
the spring	S[[;PJ2
the st	fL<N,8N
the stair	0IA87?p
the standard	=cSJAI<
the statement	]AJC_F<
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	@hIHA=@
the system	_9X@CHS
the table	[<RVGEG
the tax	Sj<)88K
the tea	UZJE:=S
the team	@TYLXV:
the tenancy	4SaIVGI
the tenant	5aa3XFM
the term	1aeB:FI
the test	hHFA<>M
the third	P7E^O@N
the three	Y_A7[7/
the till	C:I=B]a
the time	VW:95AW
the tin	O^KD:HK
the tour	_;IaC;8
the treasurer	Z?BBaE,
the truste	M>Jd;AA
the two	JM?aYCH
the unit	DEfN6MU
the usual	QI_Z;;F
the van	X4E8YRR
the vehicle	DCE?OFc
the very	Y=D=TCV
the wait	YVU8M3E
the wall	WGL?BYM
the water	PNJ@aBH
the way	N9aVJCS
the week	f=SN;QA
the whole	RJaRb9%
the windscreen	@cLH@EE
the winter	5JKB=Rc
the work	T7D59Ol
the wrong	6CX[HH[
the yard	d=K><>^
the year	a4XOEBP
the yearly	RNTF?GV
the yellow	YUL;:@X
the ¤	h,9Va00
the ⏎	P/?W,bF
theatre	4_Z?ZVC
theft	9RAV=Bb
their	OBV^8,]
their own	CaFE=FY
theke	fZ7AUC-
them	JcON?FI
them by	8VHa;EP
them for	SSSX=R:
them on	dO[438J
them to	HJGZA<[
then	ThV=A>@
then .	]RMX>7G
then and	]Z7<4OR
then be	=IPPYKS
then extend	E5lOMND
then if	We7E>F=
then it	>?b[DAI
then monthly	XCQD4Aa
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AT
then you	:^U=VGI
then ¤	Ba7>T]4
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
there's ¤	K_=.UGL
thereafter	^SPEIT0
therefore	fNDOJ99
these	E[E@A/h
they	:^XKG<T
they are	YCHIJ7^
they were	a>KF3@]
they'll	F]9RS0H
they're	aR-5C[=
thibodeau	CKL;QGb
thibodeau ⏎	JF=>@Ie
thierry	KTO@VES
thing	LD[TT4O
thing .	3APVOFa
thing we	UATMYN?
think	:VHN6bP
think of	?O?EEf=
third	UMO[:DK
third instalment	bCLGDIH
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
this email	X<]LRK?
this for	W9C>]Ca
this form	?YDCCA]
this from	FBU9jD0
this has	aZAK;EP
this in	KINYaM?
this invoice	PIMFXI?
this is	HD?HMOh
this isn't	JCJ5=][
this lease	AdGOJNB
this letter	M?@MOMa
this message	KaIFHEA
this month	]FVVFE0
this month's	aEI6TGI
this must	kJI<FK;
this notice	XI88D?c
this one	ZG^OZ:"
this order	FCM1[C^
this page	OaBC8RS
this period	4SJ_PJR
this plan	TZDH=IO
this policy	CaOMCKC
this price	60=CBt3
this receipt	99H?fXE
this slip	C:V;bRP
this statement	CHVd:NQ
this sum	l:JL;G9
this term	SECXb@1
this text	=[DLC]9
this th	4MDFEHk
this time	LUVIH4V
this to	C;Q_7C]
this up	TQH@KY:
this visa	HiEK>GB
this week	F=8;OdS
this will	=IJVZHM
this year	X<UZa)7
this year's	j5UFM>G
this ⏎	R;TE8Je
thistle	<IUVQYQ
thoma ⏎	F<NWVKS
thornbury	Q@>UG7a
those	dKDQC.L
those who	Y4QZR<C
though	Yh7?Q=0
thought	W?H[HL@
thousand	/FFXaZI
three	bYOI,c/
three days	aGL[;G9
three installment	XJNHWM@
three month	F6q;S_5
three week	]dT?645
three work	H?I^HVA
three year	5rCVG77
threlkeld	BSHBaX9
through	=jBDKa:
through .	2YVOXHN
through :	T]ED<W<
through and	^<WDHJD
through february	-eF9Ib:
through january	QUZ??WE
through march	@e?K@>N
through the	dLaJ9S7
through to	=iT?FA3
through your	8L.V_VG
through ⏎	?XF9?Q_
throw	49@3J^e
thru	EWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EO
thu	B<M<FXg
thu ⏎	H@TCIEa
thui	%=:Y@8m
thur	96KQRDg
thur jan	>3B;JAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Y
thursday january	B,W^M;^
thursday march	X:;RaR9
tick	aAK9]=?
ticket	@^D<aFH
ticket .	HO<8U=a
ticket :	C9FPiA5
ticket are	XJR?;WR
ticket de	EbHGEGD
ticket office	LUGI[K?
ticket will	[OGXTE8
ticket ¤	W7=P5^J
ticket ⏎	Q5XDK@d
tidewater	M]@8LKT
tidwell	hR?_6;)
tidwell fence	]OH_>H2
tidwell ⏎	TVIZE@@
tidy	W7?CYGY
tie	PIPZ3<U
tiempo	O?I7Q[S
tien	EgFTGJ:
tien que	:_JRO?M
tienda	PM5,Y_L
tienda de	OS?D:I_
tiendra	J@MHEU[
tiene	QF2cQ:V
tiene que	Q+:aSDY
tienen	A5OFSJf
tient	P<?]VB;
tier	AJMJd=H
tier payant	<F?=fGV
tierarztpraxi	fRG<EH;
tietjen	BRPX;WM
tietjen ⏎	FTSY<Y7
tight	]IaLHJ=
tigli	NCGaRD>
tijd	Ca0AG3b
tijd .	<aIFWHH
tijd een	GgBKHL;
tijd ⏎	>bA@AGR
tijdelijke	9f?G<IM
tijden	]ARG=LS
tijdvak	ZBJX=JO
til	3UK>Q@a
tile	WX?20UX
tiling	QGW>6aQ
till	>P@GSi:
till .	6@OP/aZ
till february	6Y??<aE
till march	NYFCZT4
till the	[PIS6S<
tilleul	?E;0CPp
tilleul ⏎	NO8407l
timbro	M<IGbLD
time	MMDGP:b
time !	ZHI[7EL
time .	FDS=QPa
time :	L2G><Fk
time ;	N:aJYMC
time ?	Y[WGBD6
time before	<SDDYB^
time for	S=O[8AX
time in	YR:EdE2
time it	4W=JaNa
time of	^?HKLSJ
time on	Sa8;_C2
time so	aZRJCL<
time to	TaQU7<=
time you	Xa@MGJ?
time ¤	dBK>XL9
time ⏎	?RH^:AW
timetable	<:SHB:j
tin	NaA79WD
tip	]MU7T=C
tip :	TEVGVL?
tipo	<dA91@a
tipo %	=@LB=Hf
tipp	cHWN;OL
tipp :	cHWN;OL
tips	7HVgEGO
tire	=AYaCV;
tischlerei	Q=FKFWT
tischlerei lena	NIK;>G^
title	Y7?M@2g
titolare	8lKH@H5
titolo	SPRPWF4
titre	L_AIV@@
titre :	I_LJUI?
titre de	LhCP?G/
titulaire	Eq9J4=8
titulaire :	FdBR@K?
titular	>cSFGAM
titular :	NaMO5FM
tl	j:A60:7
to	KQC_>NY
to %	;:HD?cW
to :	DgLRH@G
to a	YUWV1O:
to add	V7JB7]W
to agree	kQH?DL:
to all	>QJC>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAA[c
to any	OdJF7DL
to appear	T>C@OXO
to apply	TV8NO:L
to april	<"S-SLn
to ask	FWVY9?H
to attend	<AICIDi
to august	EODG<Id
to avoid	OCj3>a"
to bank	>?Jf@JK
to be	oOBM3C>
to book	,Q<?9Nl
to bring	:f<@^BH
to call	3Q=aSVP
to cancel	H?iKG:N
to carry	MRJE=CY
to certify	AJKB?Bd
to change	;JVFC6j
to check	V5Ed07W
to choose	;^>CGC^
to claim	/DT_P^J
to collect	gEFRCH>
to come	OU/SN=T
to confirm	8YU7I?]
to continue	:Z^A7Z4
to court	XBIU;HW
to customer	^@YEDJJ
to date	O8KA^DR
to days	]S_=:EG
to dec	aW=<HM=
to december	BP>RPUR
to do	3+KQsFS
to drive	MbA;4UJ
to end	N@cB8TQ
to every	R1@N=]a
to everyone	8_TCU@B
to expire	EV>LEJW
to extend	Ci?HEF7
to feb	5GVRCbL
to february	"aHOWZG
to fill	;5e[XI=
to find	WJDGL_8
to finish	JG;Ed?B
to follow	Z=Ge5;:
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV./DMa
to give	bGdI.P1
to go	YJ""BXh
to hand	YMS;_K6
to have	kaHFAI*
to hear	;VDBXHa
to hold	xB=E/-:
to inform	=XGNDYT
to it	jHS:2CM
to its	?mT<9C0
to jan	AZ=>ZYB
to january	5_4S/UZ
to july	^<RUM>F
to june	OU?LEAX
to keep	V~E9:A"
to know	D1aC@Ea
to late	kLND>IA
to leave	5So5X;)
to let	aP?IRIN
to lift	86cEaH?
to lose	>aC@]C8
to make	hT?6C;B
to mar	WT=IN?N
to march	6KT>>aX
to may	S=@QOUW
to me	q4T9N:.
to member	:6EWBIg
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
to other	iMA@<?C
to our	MP8M6]S
to pay	H:B=sP@
to pm	L5H0LBl
to prevent	^;[GCE9
to put	K][QI:@
to r	b=ZB>IE
to reach	mE3W"LK
to receive	@H@l7Z*
to remain	Mj6E@JF
to renew	SIg9?<D
to reply	J;GG>Lj
to return	dFT5SK=
to say	*ZcRWG2
to school	ZHJHH?Y
to see	^h0EM,@
to sell	?bIW@a,
to send	=;SaaZ)
to september	WFB^:PC
to show	8WZi5F5
to sign	AS[[5<K
to somebody	TH]AC?I
to someone	^=AKXFL
to st	]WC?@@M
to start	e?ND<9W
to stay	RpCK@9"
to stop	1Bq6a=<
to take	[DLLN_2
to tell	PaRVH<D
to tenant	I5Nd6IT
to that	ONB_GL6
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
to year	M7a??G]
to you	"C?~%99
to your	'4P~LD>
to ¤	Y=PLQPE
to ⏎	HWH:0Sc
tobia	@[GMa;7
toca	aVJHAE:
toch	6RaF]D4
toch liever	DNaL@J@
tochter	Qc<><a6
toda	N]LF:EM
toda la	OZRLEJ>
todavía	Wb8^5I<
today	EL8,Ig[
today .	:K=5c<[
today and	;OI>a]9
today ¤	iILJ6GN
today ⏎	QBK;3X]
todo	CKGaUOH
todo el	UBOX<?T
toe	NRMBVZ;
toegang	EMFGTCa
together with	7<=Q_T^
togliamo	W?EEZIA
toi	R:Va:@P
toitur	B@A@d[:
token	L[DLb:3
told	<IFJl5G
told .	@T@CTHa
told us	GDCZa;P
toll	I<AF][I
tollgate	NgIBAE7
tom	ZLO8%5a
tom ⏎	UZHC:FR
tomador	K[[J@K?
tomador :	O[TK@K@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUL
tommaso	?T:@YE[
ton	><LWdNG
ton compte	C8Ea[:7
tonight	P_DSO=6
tonn	DSF[V<F
too .	PL@PH_@
too little	7KOj>N?
too much	g3A9;ZY
took	>aBDS0a
took out	EbJIHJA
tool	2BBQXN_
top	]BD.?Uc
top of	W9N[8HS
top up	cXE,I/P
tope	aHZD7KM
torch	PCDCG>c
torna	/aKY>AJ
torneo di	J=CHTG]
torre	LbOA<C@
tort	kJE7CI@
tot	7_U:PDX
tot .	SEZ4U=K
tot april	NYG5WBH
tot december	=I@EfIE
tot eind	=<_LHLQ
tot en	OfVG=M5
tot februari	<?iR&aK
tot januari	T<I*U'_
tot juni	F6gWBK?
tot maart	86R<JWi
tot mei	>VIF[KM
tot u	Z>]JBM@
tot uur	EQCI0;g
tot zes	dXIJ9MG
tot zien	8FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJO*/Q
totaal	V2<7bR4
totaal ¤	T7;%^X?
totaal ⏎	T<O>^>;
total	a?CHYSH
total .	]7<8V[/
total :	SaS.P;B
total a	aAJU<JP
total amount	;[Gj6DQ
total charg	=GK8OJf
total chf	l5A6J?L
total de	H9@[VFO
total deduction	AJNgDL5
total due	C?JOe7L
total eur	J?JNZBL
total for	]MNHQI@
total ht	Y>MEEXN
total payable	W]LP@M?
total rs	Y7K:FC_
total tax	DGM>?Je
total to	TGMI)Ga
total ttc	L6D6YaF
total ¤	h<B6NUC
total à	cIIJMNI
total ⏎	[%E6e3@
totale	U:2<cW>
totale euro	b1A=LM?
totale iva	VPGG6_?
totale ¤	W+?+^V)
totale ⏎	K7EFaS1
touch	F@aWT?Q
toujour	lKBKKB0
toujour pas	iCCB>JD
tour	eJQOEE2
tour ⏎	eEKKCN0
tournoi	T7@FXFY
tous	CIUQ@WW
tous les	:CYWN[M
tout	>[EGZXK
tout est	;SCIjIC
tout moment	EAPQ^V=
tout seul	Qi@BGBD
toute	U[C9:i%
tow	gXB<62H
toward	[B;QSa)
toward the	h9APH7.
towel	^8S@AIW
tower	DSXT=RP
town	CK@I;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	NUHH59_
township	a[KF@KA
toyota	Bb<J?HQ
tr	:XD>XXT
tr ⏎	WTLKZK;
tra	@>VY<?a
trabajador	:a=dUH1
trabajador :	AUIfAK4
trabajadora	:VMT=DQ
trabajadora :	@]@^EI9
trabajo	Gi93F<W
trabajo temporal	Gg@GHK6
track	UFJ?SYC
trad	ZaFMH@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	_HG7>a7
trae	+IZ>XYX
traer	d87>E:[
traiga	Oc5P8BG
trail	QME8YY@
trailer	^WEBB;V
train	5d;NLBW
train .	=8]S^M@
train on	@;FUa<O
train ⏎	KX=:ETP
trainer :	FaJEGFH
trainieren	W4BGiH3
traitement	OHKOYF<
tram	XCW>?>^
tramite	QEIX9J[
tran	aN><;AV
transaction	O4G7CGg
transcurrido	hCLI:NA
transcurrido el	eFGK>NE
transfer	C;8hD^F
transfer .	eGN?=EW
transfer :	LMO9NI]
transfer before	FBK_6VA
transfer by	iHLB7BC
transfer it	[FIXIB@
transfer on	=;Hk9E8
transfer the	]9GA6Z7
transfer this	FDMf6B<
transfer to	PIDd'a/
transfer ⏎	2XNCeHH
transferable	EhKI>??
transferable .	EhKI>??
transferencia	fM0Z?>@
transferencia .	a?DCLLF
transferencia a	pKJE4LF
transferencia ante	>IMg@JF
transferencia o	iK@I>ON
transferencia ⏎	EZH@XLG
transitoria	Dd=MKOG
translator	eGM7?JQ
transmi	cONLBNK
transport	SYJ+P3R
transport office	N>JLZKY
transport ⏎	CZYH:IR
transporte	Fc?W@CM
tranter	C=WRQ]8
tras	=gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IYSM?HQ
trascorso	gD?LBND
traslochi	Da>C?GQ
trasporto	I8?GWYT
trasporto e	PFE@Q]=
tratamiento	aAFEMJ=
tratta	9f?D;BO
trattenute	1BEr=C0
trattenute ⏎	AIJbEJ=
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Sc::Q@:
travaux	X7MF3Q_
travaux ¤	jNMI9LE
travel	/xABQP7
travel card	;gEEWD6
travel cover	>KSH<XY
travel insurance	=gRDES4
travel ⏎	JaUEVI5
travé	E@WGKMa
tray	@;[Y??X
tre	LJ]aJB5
tre anni	B<OKXXS
tre mesi	UK]PFE1
tre settimane	A]PW8GO
treasurer	i<:Ib.)
treasurer ⏎	QKM=^K<
treasury	WGNT;LS
treat	NY:0>aI
treat as	aGLDKIB
treatment	DXU/HPV
tree	P.AJB[d
tremblay	NRW>UE=
tremblay ⏎	[WBDUJ<
trenta	aHSNDOH
trenta giorni	aHSNDOH
trente	T?UFHTS
trente jour	Y@QFHKV
treppenhau	D>EVYSK
tres mese	?SLUTWJ
tres semana	XZOCBH9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	WLBUP<H
treviño	SEN]@OD
trial	BTd.%VH
tribunal	L7Q_RBB
tributaria	PGFbOJ9
tributario	dBJDDKH
tributi	d>GR@H;
tributi ⏎	h>HS,H<
tributo	X@TFRJB
tried	nNGQ<>E
tried to	kYC@:@M
trim	h@F86;P
trimestral	8^XDBJ;
trimestrale	UR]K>OD
trimestre	TEO;aBH
trimestre .	eEUFBH>
trimestre :	hKHB<KA
trimestre ¤	TCB;]K8
trimestre ⏎	L;;5WDZ
trip	Vi684%_
trip to	fUF;?G:
trip ⏎	XJD>8>a
trocken	:CMaADJ
troi	S@aXJ9J
troi ans	VWLX;K?
troi fois	c:KWCA+
troi jour	CX@aONF
troi mois	EAoCUG.
troi rivièr	KCP:LBa
troi semain	U=VGYT8
troi séanc	L?CC8Gd
troi vallé	XXIB9HP
troi versement	aBDNEC'
troisième	fJIJ?MH
trop	Z;Nh'<0
trop perçu	<GCl9J@
trotz	nD?G=NH
trotzdem	Z;]MANG
trout	JaKLHJ?
trouver	cTKI>D?
trouverez	fTX;<G@
trova	aEBJZN@
truck	_Q97.a;
truly	FaPNFL>
trust	^d9P<D:
trust ⏎	Pc=8BAW
truste	U.Sa.6T
try	SI7A:o,
try again	_5DOO:N
try the	V5<DAf<
trámite	F;JNJCa
trámite .	;DPQPDY
trägt	T9A?HFg
trésor	jAHB>KD
trésor public	jAHB>KD
trésorier	G:X@_FI
trésorière	JEHCdJ=
tsh	L;E=IDc
tsv	EI0Wa?R
tsv grün	SZ=KSLA
ttc	O7G=^XF
ttc ¤	P6B:RaP
ttc ⏎	;8ILkNJ
tu	DeZ:EBF
tu peux	nC?D@E=
tu plan	CS[L@I>
tu tarjeta	4Q_AaF:
tu veux	@WRMWKG
tua	KF@JcQF
tube	KY>CV?U
tuck	aRL>9];
tucson	Y:EZLF?
tue	I?U@V=[
tue jan	7JVG^HQ
tues	k0U447V
tuesday	^4NL"Sa
tuesday february	=;ReHAN
tuesday from	];C9;/^
tuesday january	E3Z32<l
tuin	XMV?N=A
tuition	pC=LH4.
tuition is	cIMPII=
tuition ¤	^ENV:I=
tuition ⏎	V?J/_F9
tulsa	8GLC[D_
tun	54V_P@W
tun .	2FAaZFT
tunde	Y?GSUE<
tuned	Q=K=aB;
tuner	cBJAJJ?
tuner ⏎	bBKAKK@
tuning	wAK=5@;
tuo	?VXWD7Q
tuo profilo	>W[HDI>
tuoi	8SMFbG=
turismo	U9G<YC]
turkey	A@RUNaD
turn off	J6c9^5E
turn on	K>Ca<?]
turn up	;/^X]OP
turnhout	Z<FDYJA
turno	B=U?B?c
tus	IV?UMaL
tussen	9@NKQXX
tussen en	2>NRR;^
tutor	>4KX?Dj
tutte	C9C>7Hl
tutti	IAT3BY[
tutti i	=<MDF]V
tutto	HXF1EcG
tv	KDJ.PaS
tv .	E<MLdKE
tv licence	HG:DTaM
tv ⏎	;JSES<a
tva	a-O:6MW
tva %	[5V7:QW
tvac	ZCG?WKC
twaalf	5KaVAZ:
twaalf maanden	6LaMCZ>
tweddle	E@LJaRP
twee	XR@TS<E
twee delen	O?H[N@:
twee jaar	KY@VBIZ
twee keer	a9:GVLA
twee maanden	O1SSaGA
tweede	n+]8@;8
tweede helft	X9PDXIF
twelfth	VUE6aBL
twelve	@U^X.VB
twelve month	ILdW5<K
twelve week	Ri?H==7
twenty	@V[FVBK
twice	;>DMu7B
twice .	8<FYiLN
twint	N:AO_::
two	Gh>APMJ
two .	U9HQ@WW
two days	Q'HNMZ[
two flue	M8J6b@8
two halv	]IV:JCI
two hour	=QP?A?a
two minut	YcGGCA2
two month	D;gC_R"
two night	M9AXJ5a
two of	TK^LGI;
two part	L<I]TE>
two payment	MTHNYB;
two week	I>=KaB]
two wheeler	Q_K@RE8
two year	3x6.1QF
tx	Ud9S4DU
tx ⏎	Ia=O:La
txt	R]V:9Z;
tyne	KOJ_<IP
type	4~:='I6
type :	;aEF;XJ
type p	NeOOOO:
tyre	JFK3aUJ
tácitamente	Q?aN?OJ
técnico	6aUCRFK
téléphone	S5aBN=X
télésurveillance	CQaKRK;
télésurveillance ⏎	DRZKRL<
término	OXaE3F6
tösstalstrasse	^Y><9JQ
tú	>aL;2TY
tür	VKYEDY3
u	UDHUR>S
u .	M,ZPW6P
u a	JRE^;HC
u aan	aMHH2LZ
u b	aFSHFK?
u bent	]DE2I]L
u betaalt	^CK0TE=
u bij	RFCJ?Ia
u binnen	<QF:]HZ
u dan	>WLB;H^
u dat	WS^X(C@
u de	KaNPIC=
u dit	s<<<-U=
u een	PR@PNGa
u en	M9SKWJU
u er	7KYKZLM
u geen	[5ME6Kb
u heeft	;S<Zk?2
u het	lUM<4EP
u hoeft	+6@a[?e
u in	LVG=RAV
u is	aMKNFNK
u krijgt	1ZEr"9Q
u kunt	MWO7I>S
u mag	@FHKbOX
u met	EaINXO>
u moet	fRB1U?1
u niet	N6e<PAS
u nog	CE]XWK:
u ons	@R[EACL
u ontvangt	3:PqFF=
u op	YKL98XW
u s	^<I51Kf
u te	Y<C?XD;
u terug	:?C^[FB
u tot	aTGHRK>
u voor	HSM?_C9
u vroeg	D7V<aGN
u vóór	ANYCPZ?
u weggooien	>@IIfKB
u wel	?V@CfLA
u zelf	cb?B2E<
u zich	PbIKCM?
u ¤	o3;6'N^
u ⏎	[>@V>;V
ue	=bFEFEF
uf	f8fC7G>
uffici	<>UHEG_
ufficio	PPTV@;N
ufficio crediti	RM@EJN]
ufficio permessi	@WELBMY
ufficio tributi	c@ILEJ>
ugo	UTI<9FW
uguale	?CfNHMA
uhr	;IID.Bz
uhr .	O3RLR?^
uhr fr	LPTNWM@
uhr im	fWBA6?E
uhr in	S9N>A=a
uhr ⏎	8O4R;Hf
uit	N=[T+OY
uit dan	jJBMANH
uit dat	BCfKMM?
uit de	ENUAN<Z
uitbetaald	.<Cd5?T
uitbetal	0>>v5>6
uiterlijk	a3V]*:L
uiterlijk .	lKHH6LE
uiterlijk betalen	QHL:YJH
uiterlijk februari	cXVE-E7
uiterlijk januari	S8ag"44
uiterlijk mei	aBN@CIQ
uiterlijk op	bTEV2KD
uiterlijk ⏎	aHI;NH>
uiterste	g7[D?>5
uiterste betaaldatum	pAE9;D@
uiterste datum	FAa=XH?
uitker	<;QMcA;
uitslag	>U>=<;^
uittreksel	TA^<NEM
uittreksel uit	=MWIGLW
ulteriore	WGbK=NG
ultima	TBAD9C_
ultimo	qNF:3@@
ultimo giorno	eYP=.A7
um	UC^9E=U
um :	UJ;5LF[
um ausgleich	uCH@6I7
um die	CURJYK8
um ein	V=QJDKX
um eine	F[e?@F7
um monate	H6hINI5
um uhr	UONE@<X
um überweisung	iKL=@KC
umlage	_:@P=E?
umlage aufzug	X;BT@FB
umsatzsteuer	>@H<C;f
un	:NaUDTM
un %	NIYX;X7
un abbraccio	F2V9M@^
un abrazo	9TQ:N8b
un altro	6SeFMD3
un an	:0g<_OP
un anno	PQ^>PR%
un año	LIkQDN"
un bonifico	bD>@;KW
un caro	KVLaBG<
un chèque	OBE^KI?
un cordial	DHUT[L:
un cordiale	>NVJAMX
un coup	<SXaAG>
un courriel	UF_MIM@
un délai	MFWJ;L^
un mes	S<ZBCFW
un mese	He<CDFW
un mois	N2RNI[U
un mot	@J_JGF=
un máximo	B@UYCJZ
un nouveau	Ci=FVJC
un nuovo	F]RJCM?
un po	SBaLJMA
un préavi	N:hLIM?
un rappel	DA?ZTKW
un saldo	^YBT2K6
un saludo	PW:LaEF
un solde	SJF_1LR
un virement	UEFY=@C
una	KYZF=a9
una antelación	HFfOEOL
una mail	Z@VLFLF
una settimana	U7[EOFM
una telefonata	<TWD>HS
una vez	]7<Q?Ja
unabhängig	cDDUBN?
unas seis	RXILUM?
unbefristet	M:IJWMb
unbestimmte	L9_KWKC
unbestimmte zeit	L9_KWKC
unchang	>BQaCFV
uncle	7KC]FST
und	KiBK9QL
und .	MHC<T[J
und am	=PXTWAF
und androhung	aLBMFOM
und danach	@ZUKCNI
und das	_VH?:KS
und den	PBEH^M@
und der	]MYASI4
und die	L>a8]EI
und endet	Ga@IIXH
und frau	S?TLCOW
und geht	@P_KHLE
und ist	PFgCNGF
und mieter	OJ@GHNa
und müssen	?eUEFA2
und sie	=S]EJa;
und uhr	2NPa:BP
und verlängert	R_JI<GI
und wird	HBQ8cAP
und zwar	gKR7QA+
und ¤	eEDGJF=
und ⏎	V:D??Ed
under clause	WRIT>I?
under section	W@VGBK[
under the	SL5Ma4E
under your	G>Sa@IH
understand	d;AOM@P
une	GaNH9NS
une année	UMaF=H=
une durée	@ZOGAKR
une erreur	JGSTWG=
une fois	d6X>JHL
une majoration	dLLH@NJ
unhappy	^6KYMKH
unica	Z];6DEK
unico	5S:U8>d
unidad	ENF=Fg;
uniform	N5=3?Y_
union	IYD=DUZ
union ⏎	PHQ/MW]
unione	BaTGBH@
unique	BFQA?If
unit	aZS3OG9
unit .	eJXJ?H;
unit :	aEKBIEN
unit b	X[SCAA4
unit c	OGFBd>:
unit is	Q=aKDKO
unit stat	KbMNML=
unit ¤	U8CECXY
unit ⏎	Z]O>M@<
university	d3A@%=i
university of	jDGD0BW
university ⏎	B=M@ELh
unles	[Yp1":B
unles either	E9kNLK8
unles it	WNhA3H4
unles terminat	NBcPNNH
unles the	dEK[0:/
unles we	S6jE1:T
unles you	%j]/"JS
unles you've	WbCB7AS
unlimit	:]IFg@7
unlock	NLG1NZO
uno	bd?@1FE
unos	@?_FHIW
unpaid	r4H(<^0
unpaid .	n<CAECE
unpaid after	aFGK@HH
unpaid for	FAeOIOF
unpaid on	eFMJ@JE
unregister	UXIGSK@
uns	H<a@NFa
uns .	TZYTAK<
uns auf	8OT=WVR
uns bekannten	aONMCON
uns bis	J<i50_E
uns bitte	UDS[6IO
uns das	JYTUQL2
uns den	JSAX9FR
uns eingegangen	E=IAiL9
uns im	AXRWQM?
uns nicht	_IZC0IO
unser	UPC+RWS
unser konto	nFJ<;JE
unsere	><WEdSJ
unsere mahnung	=HDCiLF
unserem	eY4<IDI
unserem konto	nH=B<KI
unseren	aEU01E_
unserer	>O;BJ>h
unsubscribe	A?HCAh8
unten	mR8:FIF
unter	D;cNLFX
unter angabe	PKIH;N[
unter einhaltung	EEeLLO?
unterlagen	>>GC^Ma
unterricht	WKW>IBJ
unterrichtsvertrag	ZVILIL@
unterschreiben	:WTH>FY
unterschrieben	<<OIULb
unterschrift	aG[H?JM
unterschrift gültig	R@XJNMV
untersuchung	ab<;4IF
untersuchung ⏎	^d@B6J3
unterweg	G8a^BBQ
until	-iV%IaQ
until .	Pl5EH8<
until :	0bB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	TOKLR@O
until feb	H^3YGFE
until february	7jT2(bD
until it	QCU<XL[
until jan	d@EYWD5
until january	BZJ"YPL
until june	:Dg3.[]
until mar	M?LLGJe
until march	6dZ%:VP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZTS
until then	M::J]?a
until we've	kDG=;Q<
until you	DR_WB?E
until ⏎	8[3KUf7
unus	6i=a0;1
unverändert	Q;LGGD]
up	LaO9PRF
up !	RZ>A=7U
up .	C3PEnMK
up :	M?OVQ@W
up a	OL>WWAO
up again	MaXIA>G
up and	d_K?.X3
up before	_8PO=]3
up by	iX3D6T?
up for	J%Q7TRi
up from	1SCZb:9
up front	[NDRE^%
up in	JMOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f;A@<QN
up your	RMSS4=a
up ¤	[;M<]G1
up ⏎	bJV@%G[
updat	2IRJWCa
update	MCAY"a_
update your	a97:/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH6=Sa
upon	Z@I-*Zg
upper	S?R8O>^
upright	CPD6[=Y
ups	XQIRPP5
upto	aHX5IU<
ur	cJ>>2<Y
urbana	=DXAeM@
urbano	7bM^8C@
uren	/QIa_CD
urgencia	HNE@cH;
urlaub	U;OaAB:
ursina	QNVE5JY
us .	K^8YXS3
us :	f<K<=Lc
us ?	?RdJFH9
us a	B]aH*5Y
us about	ZL<BT?X
us and	:>]VWYM
us anyth	67B9QLk
us at	I<dCYHM
us before	aUO;/KN
us by	c2r360X
us days	Q;YMaMC
us for	VlQJ9/B
us have	uS=L,=*
us if	:b8Y8RL
us in	-TaGUB^
us know	1FaULIa
us no	I1]>BIb
us noth	<SGFZaB
us on	@WQZW?F
us or	X[BYFJ<
us otherwise	@NeGDKA
us since	XHaF@@;
us six	L?^ONMF
us so	J[H5[CO
us that	[.EDfAI
us the	cE87HVL
us to	L];DR=T
us two	J9aGYMS
us until	MZYD=DC
us with	gEKGAHA
us within	V;ZVRJ@
us you	438ZZMe
us your	N8DE:We
us ¤	i7PHCB5
us ⏎	,=LV:ac
usa	5iR=<BL
usa ⏎	@_VGKMA
usage	h[G?<IG
uscita	Y;O@aA9
usd	BIE3Ol.
use	K]U,0Aa
use .	9NZ<UHZ
use by	5IESYXN
use it	/j6-0D^
use the	l(X3:7b
use them	<jEAC>6
use your	]:aG=I?
use ⏎	ZSH<;@O
used	=pHSI*B
used .	;aNc<F@
used up	Xa?5P;J
used ⏎	C^ICUB?
user	F1B9_Y8
using	GCG8[5c
using it	TC=C@Da
using the	E][MCJ?
uso	O]K=RFA
ust	Y:Y3SV2
ust %	HGLCaEB
ust .	QEWF9aB
usted	H:@Vh?O
usted .	M>WW[N;
usted no	FDFObJ:
usted nos	YBBZ9J@
usted puede	cF;M<NX
usual	Q:RW:<g
usual .	Q,EOK?i
usually	J;EAE]a
usuario	TdOF:FB
ute	T[X<MC<
utente	AKPX8L]
utenza	Q@A@UET
utile	gBAD5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	:UF?5Ge
utrecht ⏎	?_IH@MZ
uur	BA?A.G}
uur .	KMOIG?Z
uur in	=BUDE]N
uur ¤	aEBS8XB
uur ⏎	=:D@LGq
uw	;LRZUGM
uw aanvraag	YG?Q7?c
uw abonnement	MLUIXL:
uw administratie	7WJHeH>
uw auto	MV?K9K[
uw bank	99LaeD<
uw betal	6WB7lB9
uw contract	Kgb97I5
uw kenmerk	[TMK=JO
uw nieuwe	S>LMEI_
uw opzegg	A.ZCaKK
uw poli	aLaA5D:
uw proefabonnement	CYZGFF:
uw reken	0K7xQ<*
uw straat	=9E>?a[
uw verzeker	WFY91DV
uw verzekeraar	cKLCFLJ
uw woning	NTSKTN@
uw zorgverzekeraar	bEJ>DEF
uwe	hDL>6GL
v	E[@JVOG
v .	IW@VWI?
v v	k>?B7Fa
v ⏎	ZTH9+]=
va	QDgEFEA
va a	X=]J@KJ
va avanti	P4mI9I7
va bene	E]PA<[3
va inviata	GEeN@NI
va pagato	h=:EQG8
vaart	BA@Ad@O
vacacion	E+XXO:[
vacanc	>UKRPAZ
vacat	KIAHeJ:
vacate	;C^CeG6
vaccination	;3>>H=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8RDWH=
vaisselle	9DHAX_=
val	N[=U7Ga
valable	?f>85aD
valable du	<aAA@WI
valable jusqu'au	DUB?CaQ
vale	:NAFi^:
vale fino	NaPH@@<
vale per	<RYLVKF
vale por	>78a4VT
vale un	Q9LF^K?
valencia	@GDWaNF
valeur	EMZH2=a
valid	0SIDEbN
valid after	?aFIAR>
valid for	@X?B?I[
valid from	@FGD[NY
valid thru	AdLKGQ7
valid till	VH:6aBW
valid to	2X3WGCN
valid until	@aUOCV1
valid with	I@MKL]I
valida	@aKC[Q6
valida fino	Ja=ETS:
valide	JaC@K@S
validez	P^=?4WH
validity	DnFJBI9
validity :	LeMNJL>
validità	8hFD6BI
validité	@kDD>F<
validité :	HdHIEJA
valido	EfL@CSF
valido dal	IaJLII?
valido fino	=hPC>V/
valle	OaZJMA=
valle del	RUTGQI@
valley	XGIN8RX
vallon	TVL=XGB
vallon ⏎	OJH?]JN
vallé	PYHU8HO
vallé ⏎	QVIV8IQ
vallée	EDH;aIT
valmont	AEHbA?S
valor	Y?OMT4?
valor de	:?L9aI[
valor ¤	O=D6_D8
valore	D<F?QHc
valt	@RQ5S<Z
valt op	9]NA=Ha
valu	F@Oa?RJ
valuation	I5FOMN]
value	;S=T"[c
value ¤	aK</37_
valuta	;&4f[6J
valuta ⏎	5;D^c@3
valve ⏎	aGMKNKF
vamo	9DNEcHI
van	GSBNaDH
van .	=/K9dQU
van :	GRU=^H8
van dalen	CQGSS];
van de	W+^:K:Z
van december	OJPZa;+
van der	PYTI@a0
van deze	d@<HTLN
van drie	LM_MIM?
van een	E9kD;[:
van euro	^RUH6L5
van februari	G9QPPBa
van het	IdN8TED
van jaar	B=bMGMU
van januari	A6Z>]QT
van je	M>S([8[
van mei	UH?HSNY
van november	]8M>XI=
van ons	DZ6^H;W
van tevoren	;PeD?FJ
van tot	NO8V34a
van twee	R@bNINF
van u	]CGJVW,
van uw	KYJ"i=1
van wyk	YCGTaJ5
van ⏎	8V8k,9G
vanaf	+FRK(Yl
vanaf april	L;@G?Kj
vanaf de	XCKL?MY
vanaf februari	CHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	3YHLATa
vanaf uur	DBDG?@e
vanaf zaterdag	?VXLJMC
vandaag	TJJH@NY
vandamme	NOPBXF>
vane	?VVDCDW
vanish	=mD<;96
vanno	FUVSWL9
vanwege	J<Z]:JQ
vanzelf	=q:4UJC
vanzelf .	U^6=GUT
vanzelf door	@6aK?IY
vanzelf op	Bf1JaL>
variabele	Ea;WWJD
variabele tarief	@a<WYJC
variable	/nJ><OB
variable rate	>iHGC?>
varifocal	F=M[[?8
vas	?VJCaE7
vas a	HEVKaJ=
vasseur	^S?VI;A
vast	JQXE<c8
vast .	E>_A:[Q
vast tot	PZOJIK=
vaste	>[PS4WL
vat	s<I<HP<
vat %	Y?Q;[A+
vat .	FIKN[X@
vat at	NSPK;H]
vat return	IDL6NI_
vat ¤	mFIGDG5
vat ⏎	mASS.Q(
vault	9_VYHL@
vaut	eX@B@X@
ve	1VaTJEJ
vecchia	Q[>J>UH
vecchio	K8^G8Gb
vece	VXCXOB.
vecina	dBD@W<7
vecino	cW:=I<L
veel	RTSIX>,
veel betaald	9IMj9LD
veel betaalde	5];=aI?
veertien	QSOKXL;
veertien dagen	OUMKYM>
veg	O>b9WIH
vega	NW;Z5K[
vehicl	CZD=1=^
vehicl ⏎	ESFC=Da
vehicle	Dw9EK;<
vehicle :	H]R8F?U
vehicle is	GeF8=>G
vehicle licence	ChMOHOA
vehicle was	gHNHGFA
vehicle ⏎	<KLSYJ]
vehículo	QbDKQ@6
veicolo	NUHQ<HT
veille	_EZGDF?
veinte	aKXCAL>
veit	^[T=;GC
veit am	WVVC@JM
vemo	9XGUOJX
ven	?HF@U<g
ven ⏎	B:=DZ@g
vence	nEZ0E5"
vence :	=YRJYJ@
vence el	lGY=6A%
vence ⏎	KTD?aCA
vencida	c=BJELR
vencimento	V3@aH@>
vencimento ⏎	_:G9LA?
vencimiento	YWJ0N5O
vencimiento .	B6aZLMS
vencimiento :	cNX2CAA
vencimiento del	>8Q?6Bh
vencimiento ¤	k;AG;J@
vencimiento ⏎	Ia?3[;>
vencía	8BJ=iJ?
vendeur	9CEfSD9
vendita	LMF67Xa
vendredi	PE[FN<Q
vendredi février	I@aHYJE
vendredi janvier	O8NLK?_
venerdì	TGNBI9W
venerdì .	>XaKYL?
venerdì gennaio	UGCFG<Y
venez	69WWBAb
vengono	=8f?aK7
venir	MGXA2Ca
vent	MYOa2I?
venta	I^RR8KI
ventanilla	aLG6PG;
vente	YCBW,UQ
verandert	6aT^>H:
verano	7JUC]TV
verbal	Al>6?=;
verbal ⏎	Hf=;ED:
verbale	T%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	GXWCSK>
verbrauch	b=?a6F4
verbraucht	AWCZYJ=
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	/_Y=>Oa
verde .	@_OKNF?
verde ⏎	=Z]DOI=
verder	GO]?[A,
vereffenen	WFGY8I<
verein	PEaEVL4
vereinbart	d=9?]D2
vereinsheim	[5?^M80
vereinskonto	mE9K>M@
verenig	Xa9J7ES
verfahren	I=O<bC7
verfallen	YdDC;D6
verfällt	0i?O6P7
verfällt am	7fLM9<7
verfügung	UAQUC[=
vergader	SENG?L[
vergeben	Zi3KGM>
vergessen	a^FFPB4
vergo	BRQU[G@
vergoedt	fGK??KG
vergunn	7cQ?VC4
verhoeven	WYDY8C=
verhuur	RTC;U?K
verhuurder	4gEAPG9
verification	EBI?DMg
verkauf	AG@[<d5
verkoop	G?MHGWX
verleng	6_a?)B3
verlengd	OHQ9V@T
verlengd .	LHW:[>C
verlengd met	O@YN>NV
verlengd tenzij	K3DGSJb
verlengen	'iX70<?
verlengen .	?TPHEFT
verliert	TeCHAL8
verliert am	GfEIFL9
verloopt	0vH=6>+
verloopt op	AaRIEI5
verloren	HXHJ<K]
verlust	=jHFFD5
verlängern	'Vd>0<D
verlängert	F>VADAb
verlängert .	U:D=TD_
verlängert sich	EK^F2ET
verlängerung	0mS<I<"
verlängerung um	IIaLCLC
vermeld	s>;5AF4
vermeld van	nFF=9IC
vermieter	AMR^9DR
vero	NUBKUX?
verplicht	T=EIAa:
verr	J;APaC?
verrechnen	KZMa?C;
verrechnen wir	KaOVFC?
verrechnet	GWMJVH:
verrà	ZN8MYBA
vers	MJ8WA<c
vers le	;7BZN?e
versa	ZCBF<J]
versamento	a=M"a>G
versammlung	]>FI;B[
versammlung vom	]BBJ<BX
versand	BaC:[W<
versare	f:>ET@/
versare entro	gFG:EHA
versare ¤	cKLH=JH
versata	Va:?NF6
versati	NTA;QDT
versato	PH<Ga;B
versato il	GaJ?VIB
versato ⏎	HDIQ^I?
verschuldigd	fEMDKK6
versement	a-1fM/5
versement .	IT?d:I:
versement :	=EIeJKI
versement de	a>?=7A]
versement ¤	f?BM"@N
versement ⏎	g@AL??*
verser	~:1#59%
verser cette	fDKG@MJ
versi	k;8:H?9
versichert	;h:?4AR
versichert .	@a=B7EW
versicherte	BaCPSD<
versicherung	aDI9O=X
versicherung ag	NWFT6HX
versicherungsbeginn	ITTKTM>
versicherungsnummer	U>DY9CR
versicherungsschein	EaFXLD2
versicherungsschutz	Tb;IKI:
versicherungsschutz mehr	Vb?LCLA
versicherungsteuer	BGCHeNF
versicherungsverein	WPRINL<
version	;MO>]8T
verslag	L8C>=>h
verso	Y=[<FKY
verspäteter	eHGA@JB
verspäteter zahlung	eHGA@JB
verspätungszuschlag	/@8<F;m
verstraete	aDUL;NI
verstuurd	URI^;I=
versé	48BqV5N
versé le	1NKnFC,
versé sur	?]?[?KD
versé ¤	ABFUC>b
versé ⏎	=FK]aH>
versée	>G?k6P7
verte	LZCZMH7
vertrag	GTS8I@Y
vertrag :	FaBHYK9
vertrag auf	W@aODOH
vertrag bis	:ZIJ@FT
vertrag endet	Ud2HLJ/
vertrag hat	QD=JIMa
vertrag verlängert	8BWI<I]
vertrag zum	LPaENJ=
vertrag ⏎	J>W=XFS
vertragsbeginn	=b@:DFZ
vertragsbeginn ⏎	?ObLTK@
vertragsende	.XaMM;"
vertragsende :	8a<QTB-
vertragsende ⏎	>LcE;A4
vertragskonto	9[;IdFB
vertragskonto ⏎	8a@JaGF
verträge	^R:KGHG
vervaldag	a=^3N75
vervaldag :	Z?K<TIA
vervaldag ⏎	>BaKdKI
vervaldatum	YQ6(S3D
vervaldatum :	c5@@GED
vervaldatum ⏎	L[D7VA9
vervallen	8N<]jC5
vervallen op	[8Ba:K>
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9(
vervalt op	LgBGNF;
vervalt ⏎	S5EYUH;
vervangen	SBWZD=D
verwacht	T5La-:]
verwachten	i=U;/CG
verwachten wij	kEI>5F:
verwaltung	aFIF>GT
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A5b>F
verwarnungsgeld :	THJG>MV
verwarnungsgeld ⏎	lGJE>L6
verwendungszweck	gI;LGNI
verwerkt	:Z?YKLX
verwerkt .	D?BYPMY
very good	>cJAZBC
very sorry	=dATOGE
verzeker	TXVL2AJ
verzekeraar	YUU@JJA
verzekerd	P_R>LD/
verzekerd .	MaMKAK@
verzekerde	>ZYFVJD
verzekerden	MaCG?KF
verzekeringen	P[a;?D,
verzekeringen ⏎	?^TEKIF
verzekeringnemer	@UaLFLJ
verzend	LEC?cJ?
verzichten	W=dIGM>
verzoek	N6B7dAA
verzoeken	eKGH>LI
verzoeken u	eKGH>LI
verzonden	TMPUC:T
verzonden ⏎	aEBJ2A[
verzugszinsen	eKGJ@NI
vessel	E^B@XCG
vessel :	?aIEdG9
vet	]KK?2<V
veterinario	^?QDPHB
veterinary	PPN0jA%
veterinary clinic	DDXEbK<
vets	R+R-V7^
vets ⏎	V9H5Q>Y
veut	WBZMEN@
veux	?aMMWKF
vez	aAXL6BV
vi	M0IMb0L
via	PFFQX@M
via de	aB:VJSL
via dei	NTJVS?C
via del	=cJKDK?
via domiciliër	.C[EhLC
via mijn	c7NA.9Q
via roma	@?F^C<a
viaggio	VU=_4C8
viaje	HdA1,aB
vic	ZZJFFF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@UFEMD_
vidange	d?GEDHP
video	B9R<?]Y
vie	:LHDBY_
vie .	@PNJFWX
vieja	8DQTVPW
viejo	FaYI9J=
viele	:Z[A=CP
viele grüße	>PYDCIU
vielen	FE7EZK^
vielen dank	HH9H[LW
viene	AMf;ZE/
vieni	Z<IIUW:
vient	ACaGYJ@
vier weken	NSVRPF:
vier wochen	J6]=ONU
vieren	<RNEA[P
viern	]BU;E@Q
viern de	^MR?HDF
vieux	]NYNF@;
view	I4C8W[X
view ⏎	_FLU;LL
vigencia	TeX:693
vigencia :	NbLD7E8
vigencia actual	FEaNHME
vigencia hasta	?aSJGD<
vigente	^IcB/A0
vigente hasta	MV_I?E:
vignette	?cTBKG8
vigor	DNH?bDH
vigor hasta	OY<E]K@
vigore	92Z@TBb
vijf jaar	E<S^XLJ
villa	QWB7VBO
village	QHD5+Cg
village hall	QQOD:>Y
ville	Fd:9MAP
ville de	H_@:NAQ
vin	6[R7*9k
vin :	?aME8KX
vincenzo	SMOI6L^
vincenzo ⏎	PNPJ7L^
vindt	?ORYQEJ
vindt plaat	CSU]=L>
vingt	>;cEAH]
vingt jour	ADcNLMG
violation	KBI@cD8
vir	FHMC<Nd
virement	a:2s*78
virement .	YEISNE:
virement avant	TIJY=>D
virement du	:LMh<MD
virer	y=A1+A3
virtual	^>[IBKC
viré	3EEq1C<
viré sur	AKIg6MD
visa	DFKEn2D
visa ending	E:a?OE]
visa expir	IhGK>GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ta:8^<*
visible	@aIPBII
visit	LdL:SAD
visit is	@J_MCCU
visit of	M?ISWBP
visit on	C<KCgY1
visit ¤	ZKOHRJ@
visit ⏎	WeMR.1:
visita	XSD+;PX
visita :	d;VDBI:
visita ⏎	HRJ?5]Q
visite	ZIQ9]67
visite annuelle	JGbOKOC
visitor	LcTC/8C
visser	YR<;CFS
visser ⏎	YAG<<FX
visto	aK<S7KP
vitali	VOKa=J:
vite	C_KIXJ;
vito	UCN>[FD
viva	W@^BTF:
vo	HLWD=F[
voce	OGUY?HP
voi	I4_YWV.
voici	Q@V=NaF
void	&]0Pd]4
void .	c>BMMLA
void after	1j>N5S1
voir	:Mf?4<[
voiture	?XKIaLF
vol	T5Z?Q]7
voldaan	"]A"~*H
voldaan .	GBJ>[EW
voldaan ⏎	1cI=]AA
voldoen	t07&DO*
voldoen .	MLLF@]I
voldoen ¤	iKIA;FK
volgen	_aEF;J6
volgende	Z'^JCRO
volgende termijn	l?<95A?
volgt	gQ=M:KN
volgt een	iGHFANB
volksbank	LB[U5>R
volkskasse	:c@W;DR
volle	aaQECH>
volledige	DHSFaMD
voller	CXR?FJW
vollständig	9K>HWFa
volta	b9UP4HS
volte	?TCcFBP
voluntad	H?]OZPK
voluntario	h>AAJH=
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	ABAIaQX
vom .	D==PY^T
vom bis	=ZB.H]O
vom ist	LDNZXI;
vom lohn	I]DRDG?
vom ⏎	U(6HY+]
von	J4=JgUW
von %	aEX?CG<
von .	>QN:ABb
von allein	Jf?LIL=
von bis	J2PRFQc
von der	b5Z2QAW
von drei	XC_LFM:
von einem	R:UKLMT
von eur	T/3S#^W
von euro	H02>[bL
von ihnen	hNT2O3%
von ihrem	C@Q)s@-
von ihrer	H>QT]G<
von sech	9=iEKHM
von selbst	5_0<O^T
von uns	M:2PREh
von vier	D<_MTIT
von zwei	S;WIRMN
von ¤	S9CiRL"
von ⏎	OKEP;E]
voor	DDT,ZR[
voor .	Q:a[-6L
voor :	/LRBmBI
voor de	AZC8[<[
voor drie	PaKGDK=
voor een	5eRAUR;
voor euro	KYSLAL;
voor februari	oKA=>F6
voor het	S5jIH<E
voor januari	j+I&P4L
voor je	INV=V=O
voor maart	Z@LXEFK
voor te	?<VZXNC
voor twee	?f>GAGI
voor u	CD]@a>O
voor uw	5W2La7c
voor ¤	(8_2Hr"
voor één	XU@MWNA
voor ⏎	JUB:^?=
voordeel	R>Ka6H8
voorhand	?PcLFL=
voorjaar	I@NI;Za
voorlopige	MHO_>KB
voorrijkosten	V@MM[J?
voorschot	k;;7PA;
voorschotten	a?GY?E;
voorstel	<c9;VYH
voortgezet	N9iMCLC
voortgezet .	A=gNJME
vooruit	;]GK9M_
vor .	SQ<<NBX
vor dem	UDOOL@N
vor der	:A[XM]9
vor ende	U?VLTNA
voranmeldung	4?G?T<f
vorau	]BaC=F?
vorau .	GLaMMNH
voraussichtlich	1FOi??V
vorauszahlung	QKH]@K?
vorauszahlungen	m7=KG8,
vorauszahlungen zur	fEK9?GB
vorauszahlungen ¤	R>AWWB3
vorauszahlungen ⏎	nHL56AF
vorbei	Be<SKDQ
vorbei .	;eA[DH<
vorgang	C?MDMLa
vorgeworfen	[FHB9JR
vorgeworfen am	[FHB9JR
vorhanden	Ia@E:DN
vorher	?CRLLG[
vorher .	5GbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	:VWJIIR
vorig	P9RU7Fa
vorig jaar	W?NXAKK
vorige	jLDA?AH
vorliegen	=1YU9WU
vorliegen .	A4QV<XW
vorliegt	E9gCLKI
vormittag	:XVEEFU
vorn	ADZEaIG
vorname	McMNNK@
vorschreibung	UHUARI@
vorst	=<YEEFc
vorstand	[.G9N:X
vos	HMIM@Jb
vos droit	RFJN=a;
vos garanti	SSLDWH=
vos soin	YVKZ6KB
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	DGL_Q<L
votiva	OOWITH@
votre	9BK[aMP
votre abonnement	KbX5>:?
votre adhésion	@?cMXM?
votre assurance	U<a;WFK
votre assureur	PQMITG@
votre badge	GbGLCM=
votre banque	hEGL@J>
votre box	MLaE=DS
votre carte	2OMaC'Z
votre charge	WQ8B]D-
votre chèque	a<BOY>.
votre coli	F;=S;aR
votre compte	"CC]o;N
votre contrat	fCJ2H8U
votre cotisation	ZKUASE8
votre demande	XS6:]GC
votre espace	WJa>NH;
votre facture	a>>RQEC
votre faveur	"BFtEG<
votre fidélité	@URAG]B
votre forfait	78]J7:Z
votre lettre	<1h@_E4
votre mutuelle	X?JRPL?
votre nom	Q?VEAIZ
votre paiement	_IF;TLA
votre part	=8YPTSZ
votre police	ND]LUN@
votre prime	@HHeC?@
votre quote	[A<a8A8
votre rue	@FQJIZY
votre règlement	aVI>MJD
votre titre	PSES?KQ
votre virement	WZG>MI;
votre échéancier	@CKAbIE
voucher	<x;QAI"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BId?9@Q
vouloir	nEBG7LB
vous	IMKc=LQ
vous .	S6TAUES
vous :	gEIH?JJ
vous a	VTQ6QH7
vous acquitter	cKJJCMJ
vous attend	9T4a=SI
vous au	T]NH?I:
vous avez	O>NS^?F
vous aviez	<=GZaH6
vous convient	?BJFCaN
vous devez	iCQ9<H@
vous disposez	aJSE=MJ
vous déménagez	J:bG[L<
vous en	UcH:CFE
vous est	2AKbT<a
vous et	U<:UMHY
vous informon	FSaMJN=
vous le	SaTICN*
vous même	iQJE2K;
vous n'avez	DL1Pb>W
vous ne	47a>R;a
vous nous	^g@:D?M
vous parviendra	I>BYVLW
vous payez	]F_E=KE
vous plaît	a@MW?C?
vous pourrez	IZ<YDaD
vous pouvez	P>c6A5X
vous prion	iELE7L>
vous préférez	@OiJ?D=
vous recevez	BPWT?V<
vous recevrez	:>?l:@N
vous remercion	iCMBDB?
vous restez	JgBD8HJ
vous sera	57=rXV5
vous seront	;<=i4HW
vous trouverez	fTX;<G@
vous y	AL_MWL7
vous êtes	+WI5adW
vous ⏎	6DT9XQ_
voyage	?S<IEJ^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a=K=K?
vragen	c@OX18J
vragen ?	;?@aPDJ
vragen u	gHL;<E@
vreni	TRL];I=
vriendelijke	C@ZMN[O
vriendelijke groet	F<X@LaV
vriendelijke groeten	AOWXTM8
vrienden	A6f@_A:
vrij	+;B956w
vrijdag	^GQLI7M
vrijdag februari	H_LLHL>
vrijdag januari	U?TAS<U
vrije	U=VC?E[
vroeg	K1M:dEG
vroom	[P9BAXK
vroom anneli	UKJZUJ:
vroom ⏎	^T=648X
vs	:YGC9Fb
vto	_TB>FC:
vto .	_TB>FC:
vu	OJNT3@^
vue	EWB>;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	L6RB3_[
vuole	JNhBH?+
vve	e;?GM?P
vystavení	q=@8%@7
vzw	PORc1C4
válida	;WFCXZ9
válida hasta	EaNFGS<
válido	LMVH?KR
válido hasta	<b_DCO-
véhicule	[J?<XQJ
vélo	HC=D;aX
vétérinaire	MVUCTG8
vétérinaire des	AYRE[I:
vía	]ERH:KU
vóór	aSPK,GQ
vóór .	l;OL7B7
vóór de	a?WE<K?
vóór december	2c[7X4E
vóór februari	G"NV2Xf
vóór januari	]:NO<VL
vóór maart	YTOR>JC
vóór of	cQ@S8H;
vôtre	HQOD=H_
vœux	X@WBLHJ
w e	_>JIAMT
w ⏎	NNaTJGB
wa	RX9AU?O
waar	J;]T>GX
waarborg	S_GD?F?
waarborgsom	UW>:T?:
waarde	CAU@II^
waarvan	H?[FTGS
waarvoor	K@EFVYQ
wachtlijst	aL?JTDF
wage	575qI,V
wage on	I<KcL@2
wagen	N6HXMSQ
wait	O[KW5W=
wait .	BP6HTUN
wait for	aC<_.5M
wait list	[aX?M50
waiv	?8AMj<D
wakefield	HH=LaIY
walk	;W;WdZ0
walk in	5VK?_TA
walk ⏎	;XFC_GJ
wall	OXK4YMB
wallet	EQ8IFe?
walt	CDC=V@b
walter	KF@T]JQ
wann	@LYEXGK
want	^GV&RMI
want a	FM=HH>e
want his	cCLGEHH
want it	]E];S>;
want the	[aJ7-QF
want to	5O_;_V<
war	CK5@k4a
war am	L;FXBGa
ward	1L@ZC6c
ward ⏎	<TH;8@f
warden	NaEE;BN
ware	K@@LOUU
warehouse	FF6j"aG
waren	a1CSP?T
warm	K^N.?7Q
warme	aECW:JV
warn	aVTCMB;
warn ⏎	aWBJFKE
warrant	bWG=DQ5
warranty	<hN8RAA
warranty card	FjHJ<B1
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMGMD
wartung	?kX<@F1
wartungsvertrag	BaY?8D=
was	:B:]iEV
was .	b6HCJHV
was approv	GN@h3DE
was cancell	aA?c%GW
was due	70BQtA;
was for	=k@DEC9
was grant	RfIN:A2
was in	[YNDBJ9
was issu	UdG?AAA
was last	JXZLEJ?
was not	^S>H?^3
was on	37YUYI_
was op	C>aKBJW
was paid	b7F(L?a
was park	aINLIND
was payable	JGN=YLZ
was renew	HF/C?Fi
was return	S?C?aJQ
was taken	@O?:O]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DM?b[
wash	3V<6RJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	W[NS8;F
wasserverband	QKM8[LG
wasserwerk	N>AFKBa
waste	JMN1d=K
waste ⏎	gFKE;IP
wastewater	YIJLSN<
wat	GB_FS<Q
watch	'a/QbKL
water	j*T0[*R
water .	a6B>]=3
water arrear	eNOC9LC
water will	@>FID@i
water ¤	dKA>LCD
water ⏎	aXF:EBK
waterschap	P?COT?P
waterschap de	aNNW9JL
watersysteemheff	XGK?REJ
wattle	AJBOa<W
wattle creek	F@MIWI_
wauter	AYWDSH:
way	UCS_O>;
way .	MH_@^7@
way and	>NHh8EG
way ⏎	E7AW<YX
ways	gRK=@DM
we accept	FACUbJ>
we af	HYHYPM@
we agre	pWL5-G5
we also	X>[^LH8
we are	JaQP1DT
we ask	wLN86D*
we call	a7F;7@d
we can	c4YE"XR
we can't	FuHC%3I
we cannot	Pe=Q/Y,
we charge	ZH>J7?a
we check	;YUG<E^
we collect	>Q6ZWb.
we confirm	59H<nFK
we could	AIDQ6dQ
we couldn't	iU>>5B9
we count	a[A=UC<
we de	[U?K6LX
we did	UWOWBD=
we do	I[S<FEU
we don't	AiQ2K7L
we expect	d?IIAJO
we get	[:?A[Z6
we give	_GI?7?Z
we got	@V;eGF@
we had	WCCGbI9
we have	U@;FoH=
we haven't	Z[G;>]1
we hear	RB_N2OE
we hebben	C5Qc]F2
we hereby	B>LKBMi
we het	=*lEQHT
we hold	PQLY*:V
we hope	1J_XP?[
we je	eEJG>BM
we keep	ZSJK0<X
we know	_MP>8ZJ
we look	];=E.?i
we mail	LBEa8HY
we may	MjOL6W"
we miss	W<I;>ZX
we must	h2hF6:'
we need	^=aA"BY
we never	^FDT6=W
we niet	bCIHYH8
we notic	FIHPWX?
we op	/[H9iBJ
we owe	3JNl3JP
we paid	eAY07JV
we pay	-7Tp19V
we receiv	U;IGLJa
we receive	YAW73Ga
we said	VPGXJE9
we schrijven	OQUAYH;
we send	<AO]=H^
we shall	]QZMR>%
we should	WHA36V[
we start	GTGaN6I
we still	P:V=6De
we take	d<T6I?W
we then	:ZSJBLY
we tried	mSA<?@M
we u	DAVNaOK
we were	AKEXaC<
we will	/A^[iAB
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[T7=2[S
we write	8_M?EBT
we wrote	^XGCQF;
we ¤	]5XFXK;
we'd	[X?CBHQ
we'd be	eP?>:X5
we'd hate	OlAA7A7
we'd like	EI;=<Lj
we'd love	MBK^IK;
we'd rather	PSFGDZ?
we'll	/1US_Pa
we'll be	:FI=[Bc
we'll cancel	eD9?=EX
we'll carry	Z6WG>?W
we'll charge	"DX3w7F
we'll collect	9VM8k@J
we'll do	=OXH]MN
we'll give	DH<<QgG
we'll have	f99S.=Z
we'll hold	?J?Y=>a
we'll keep	a3b1Y<3
we'll pay	-UBm-TK
we'll post	A;G@d?[
we'll put	UZPNDE:
we'll refund	CGIY9La
we'll renew	30p@SDJ
we'll send	D,_]COU
we'll take	5Lg*_GK
we'll try	]9>PM:P
we'll write	V0QJCLd
we're	M5;SUDb
we're chang	9.Z=;:n
we're clos	DaKZZ>-
we're in	;CM<?a]
we're sorry	JM>fRF5
we're work	?=KCFaS
we've	KDGEeTD
we've been	XhQ<9<5
we've cancell	;5FAgKU
we've got	Y6aUJBF
we've had	KG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	CXB3_UG
we've stopp	QaBH3I^
wear	Z6C3S1j
weather	KE>3]8a
weather permitt	HDH=dC?
web	N@V[<Z@
website	]_2EH9N
website .	^B<ENCa
website and	Hf<MEHH
wechseln	>WMGXLQ
wed	M1B&Y<n
wed feb	T?AC=@e
wed jan	E@T>a@X
wedd	MPALB_8
wednesday	I4XD:Ik
wednesday february	:@JKKIg
wednesday january	M4[<NJ]
weds	a@JI6@_
week .	7NJgGJS
week :	T:HYCVN
week ahead	ZJ]>T=@
week and	>[a6N?H
week at	YYANER2
week before	bFW:P2A
week end	PVK?ZB;
week for	a>>BJb7
week from	a]GKH@3
week is	GgEEDH:
week notice	LMHF8Ga
week of	?ZTJUQE
week so	OZ>Y<BR
week start	S:HI:@b
week to	NZ@O[O3
week van	?LGWUH[
week you	c>MIUN?
week ¤	NYH6VAM
week ⏎	IXMcC88
week's	V=S>TAR
weekday	ECN>ZXR
weekend	MDR8?eL
weekend .	]?H>WM@
weekly	K0ai7RC
weer	J>kNL8>
weer een	X/kE;F/
weer op	KYQSCJ<
weet	bACGPK=
weg	RUOK<7S
weg .	[a7PHF9
weg lindenhof	Y;BT@FA
wegen	9EXPX@X
wegen der	>SaYSG5
weggooien	3;SEpI:
weggooien .	7=OFmJ>
weil	TERPN?O
weil sie	L=XXCKP
weir	NU@YOGO
weiter	6BzC>IA
weiter .	5MdCDDP
weiter für	?R]JH@D
weiter jahr	Z7[F:FQ
weitere	j6[NRB*
weitere ankündigung	eHILAMK
weitere monate	@PcJBHE
weiterhin	c7d=:D9
weiß	hI:TF<>
weken	A_aRI<=
weken van	?PkLGK5
weken voor	J[THAF:
wel	DQU9]ED
wel .	XW@EQMA
welcome	;NLLXOZ
welcome .	[:[CA;S
welcome to	4[<Z6>^
weld	aNG^=E1
weld llc	dQITFI3
well	H7PaGTS
well .	G;B[E;c
well done	@@GhS:F
welli	K:F@R=c
wels	X@@@G<Y
wels ⏎	]BAC4=Z
wenden	NX>K^N@
wendy	<PGYO:S
wenn	eDU??EN
wenn das	dD=FBMP
wenn der	m;S?:I2
wenn er	S<BGLKc
wenn nicht	G9ZDGZM
wenn sie	TMSN:CT
wenn wir	QZR9VD6
wensen !	>QWLILV
went	5*]9lDW
went out	@2cN]X+
went through	<RH@iG7
went to	51U7a?]
wer	e[P7B?9
wer nicht	WVVH@HA
werd	bJRB:KT
werden	HAIJMHf
werden .	T?L:FQ]
werden am	JWSJ@NQ
werden ¤	YHOWBM@
were	T.:Pg5V
were out	Q6GKTRV
werkdag	VFC]@ND
werkdagen	[?aY4G3
werkdagen .	ZE]JCL@
werken	KHE=MBb
werken .	:aAHVNT
werkgever	7^8GLHa
werknemer	AQBR9C[
werkt	R]/CUa2
werktagen	M@YKEOZ
werte	CX[VUB8
wertstellung	HBDc:AB
weserland	CS@Y:GW
west	LaB;M=T
west ⏎	BWFCN@Z
western	S3@P=]U
wet	N@RTU@N
weten	7TWLG;V
weten of	B6ZGHI^
weten vóór	>RICAE^
weten ⏎	Y@AJ^LC
wettelijk	HCRbDL>
wettelijke	YJC_9I=
wettelijke rente	iEDGBKE
wexcombe	OV@FUDQ
wharf	UF[9LWA
wharfside	FPF@QHV
what	AGNJd4]
what happen	9J^Q^ED
what it	GS9BeH5
what the	]WC>HDM
what we	Y6U0KB]
what you	C@NIa7h
what you'll	;LPbMFP
what's	PSU?IJQ
what's left	I^RT?F:
what's new	H<_NXMN
whatever	?_a8L;E
whatever is	9lAGIG9
whatsapp	UA^=6a4
wheel	ZHCMUL6
wheeler	Q_K@RE8
when	]C?G2Z[
when :	?>GVWE_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]R
when the	PWX.LUG
when we	kKK<P?4
when you	_<?+2_b
whenever	?87SE]b
whenever you	E=9<PbX
where	2QFLSN]
where the	McP7@HC
where they	?T@CXBS
whether	<5]R29k
whether you	F?_EFH[
which	bN]IFH4
which is	_APIV=K
which mean	a_F6GAC
which must	aDKFCHO
which the	WXV>=F;
which was	=EWKaNP
which we	@DHQdJS
which would	:GLGdLX
which you	OG=>Baa
whichever	?AY@aZ@
while	AkI71^F
while the	HZUU@;K
while we	I:I?6;l
while you	DdD9:Z>
whisker	DaRJBP;
whitby	IGR;SEa
whitby ⏎	SJT=WIG
whitcomb	aOVHDMA
whitcombe	h?X3CA5
whitcombe ⏎	fCH8?D=
white	<cGJM-]
white ⏎	A^SVRG8
whitlock	<TBDaGT
whitlock ⏎	@VILaKB
who	D3YDN_a
who has	Z7aE:AS
who have	Y8_JHID
who haven't	NCYC[H<
who was	@LOYAWU
whoever	HcMDACL
whole	J>YY^Q4
whole of	JRaIaL1
whole ¤	]EFa1H>
wholesale	RTD>VW:
whom	F6XC4Gl
whom it	A:LHGMk
whose	z???/@0
why	6>K<c]Q
wichtig	CSMK[K;
wick	JEMcGDC
widerrufen	_F=JCK[
widerspruch	b;=RMG3
wie	8*[JiUL
wie besprochen	QIRY<JE
wie gewohnt	*:QDa>c
wie gewünscht	BN;G_KV
wie immer	D*XVaB,
wiebe	bQGC9CN
wieder	GEcVFEH
wieder am	@;T[FKU
wien	V4OGK:Y
wien ⏎	T=QT>GS
wife	HBG;_RT
wij betalen	;IKfFJA
wij de	n/W8)@N
wij een	[=NA3E^
wij gaan	JAGG<Ja
wij hebben	@GH1a?a
wij het	P7I7^BU
wij maken	0HKn8JH
wij niet	OM[G5ZE
wij ontvangen	rHK48I=
wij schrijven	#^I5gJA
wij stellen	a?SNGMB
wij u	OUJIYM@
wij uw	P4U:,>d
wij verlengen	>OaC9GS
wij verzoeken	eKGH>LI
wij vragen	dPU:9D:
wij zijn	8:^BA^O
wil	XVW<<:G
wil je	QaUF7E8
wilfrid's	GGJKHKa
will	6NBia=O
will .	aRNB:IN
will accept	hKJD@HJ
will be	=CKZWAa
will bring	N7Ei3@E
will call	E0USB?d
will collect	-]G2nEL
will come	/NKZIaM
will drop	R4SWZFU
will end	UZ;@WL<
will follow	J@R5gBK
will get	@GJg@E;
will go	ZCaRD>H
will have	DeHb)1G
will leave	/QH<bHT
will need	AkFJWH2
will no	UfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDH
will renew	-&e@aFT
will ring	]O<>=DY
will see	@YFd<B<
will send	L7?eAFV
will show	A9EiND6
will still	M]QG?HL
will stop	9o3=HAO
will take	TEc;GCQ
will then	M^@KUH9
will work	THAE[>V
will write	IQ:EHKa
will you	M<GMHXX
will ⏎	U=Kb=EF
willemstad	d<QJ;KO
willen	MRBF=Gb
willkommen	H_HGQF9
willow	Sa8;KLD
wilma	=UDa>DV
wilt	VS]8-GJ
wilt u	^SL:3KU
wim	QKE7aDQ
win	;@K]<bC
wind	;UaX.]<
wind up	D[YEEV9
window	OR<"]Z@
window done	LDM>aA=
windscreen .	JcMMIL@
wine	6RNK5f>
wing	7IDZRZS
winifr	8[Dc]><
winkel	I^7VKY1
winn	OAH8<cJ
winner	39DW8fQ
winter	C@VCNfK
winter .	7IIB@W^
winter storage	VVGMUC?
winter ⏎	aDKL>TN
winterthur	aNNA?>W
winterthur ⏎	^RTIDG4
wiped	,a>3XIY
wir	GJ@RMO]
wir %	hINL=GI
wir .	99^AX?T
wir ab	ePb>4K8
wir am	@_Ha:;K
wir auf	EcEFGBK
wir bestätigen	=N>>jF6
wir bis	TXJa(K@
wir bitten	f5@.I@W
wir brauchen	@IMCBEd
wir buchen	W=H3]:6
wir danken	WCB9LEa
wir das	aQCW.F;
wir den	QQN0a7N
wir die	[6X?MCW
wir ersuchen	j@EA@G?
wir fordern	aHGNHOM
wir gern	EUXA<E]
wir haben	MJF]D9P
wir ihn	JG>IFIb
wir ihnen	=aNXAZF
wir ihre	[G_6J>D
wir ihren	UQV6._2
wir in	78Id?Ga
wir kündigen	cY:H>M?
wir leider	Il9DHM:
wir mit	@BbC]K>
wir nicht	NRNa+EP
wir ohne	cHKLBMK
wir setzen	nC?>@MI
wir sind	=RTFA^T
wir uns	U9Q<L_6
wir von	A^B>_C<
wir wie	.4PBdD]
wir würden	TCNE?D^
wir ziehen	AJ81l>J
wir zum	4UJCOId
wir ¤	U?YC;GU
wir überweisen	)EJv6F=
wird	*FKacAQ
wird .	F:P>HIa
wird am	+YV3]?V
wird auf	IEIdJJ>
wird bis	7D@aCC]
wird das	U]HC=EK
wird der	EaP=>AY
wird die	PWA7-aD
wird ihnen	@8=o0D:
wird mit	8RIH]EQ
wird nicht	EWA9^>J
wird vorgeworfen	[FHB9JR
wird wie	:=>ZWEZ
wireles	?WA=]WH
wirklich	C;^aELP
wirksam	YEDWDM:
wirkung	dLLM<OJ
wish	H;cUP=P
wish for	=SR_DM=
wish to	HJhABJA
wish you	b1T;J:X
wish ⏎	;FCXKDc
wit	JZGY;6K
wit ⏎	MXDZ48N
with	QU8JLbK
with a	TO6HMaH
with any	R2QJEeB
with best	6JJaQJY
with children	FMEI=I]
with dr	EAFU7Gd
with effect	@RITZFK
with fine	dBLKCK=
with interest	N3^cBL7
with it	HrTA78%
with kind	ULP@YKB
with me	hDE>>>O
with no	Sf9O9U1
with one	<D[FIZR
with our	2^NL7k5
with payment	aAK=R=I
with thank	CIE*t5%
with the	JUEVM3V
with them	_;SE=BY
with this	=<FBRlD
with us	NcS6EHI
with you	4UDdKJM
with your	CEHaI^D
with ¤	mDSX4:'
withdraw	OEC2?Ve
withdrawal	?%bHBQi
withdrawal ⏎	=BL@ZI]
withdrawn	3-VE~O%
withdrawn .	AA[6kA?
withheld	X;EC2Fa
withhold	G@IIVFX
within	=?W]NXT
within busines	[>aOMOF
within days	KAY?QRX
within five	PF]KWN?
within six	@VJZVBN
within ten	<dGb>E9
within the	ERIS<b7
within two	?3WOQBa
within work	BDUaXK@
without	jhJ5-=@
without a	KbS:J=F
without any	L8aXBI^
without fine	h>IJAI<
without further	fCYF:J7
without insurance	AeKKANC
without it	QlM528@
without one	AiGMIH<
witnes	?BLJKJe
witte	9ASEXF]
wk	MWVJRJ>
wks	aU@4GG3
wm	IgJMCH9
wo	.>HPMNg
woche	EaL;PQP
wochen	NTZ8FWB
wochen .	BO]>[R<
wochen ab	cJILEMC
wochen nach	S:ZYTI8
wochen vor	OChIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIDLa
wochen zum	>;hK>FP
wochenende	SHMAa=K
woensdag	3>a6W<a
woensdag januari	;5T;_Da
wohnbau	^E;MKAP
wohnung	QT4PI:[
wohnung .	M=<T>Je
wollen	HO_:YD3
wolter	cQHEI/E
wolter ⏎	fPD:K<?
won	'6=p1b1
won't	>ZAFe:J
won't be	SR.6eF@
won't open	Gj<H8FK
won't pay	O]Z?;;A
won't renew	a6MKYKV
won't take	6U3>bDS
wonen	9c?E@IZ
woningsticht	N:@=N>b
wood	X@Q=)<f
woonsticht	c;C@4Ga
woonsticht de	aCNE@LT
word	>&ZP>7n
word ⏎	39XB5In
worden	_Ta6CD+
wordt	>8aVF=V
wordt de	a9aJ:M?
wordt het	A1lDVF1
wordt in	3:^h5EH
wordt je	aHTDEMH
wordt niet	<t.ATC@
wordt op	Y2ZP2CH
wordt per	V?MM=MY
wordt stilzwijgend	Y:_NDNG
wordt verlengd	>?QIAJZ
work	3UChIEW
work .	>VBQT0^
work :	AFF[DNa
work day	=XE^VG;
work days	CCRhaF1
work hour	DNE@ZF[
work in	6TIWBaD
work is	ZMK:WFU
work on	?H9a2P^
work out	W1S^;BG
work permit	FQaMMN5
work until	GTGEY?R
work with	JTB=PIW
work ¤	QLJ=YLG
work ⏎	K^>OHRF
worker	0U7aXX?
worker :	@[IX:HK
workshop	OPMA]:K
worktop	S:B:6_W
world	@JKKHGc
worldwide	>VTHKY?
worm	D<WC:Da
worri	GV[K@R@
worry	J;<8QKk
worry .	V>JCX@T
worth	7^QS9d?
worth ¤	&aTY7cI
would	mSP2<IB
would be	hZ@4=-I
would go	BfJFE<A
would have	;AM;kFQ
would like	JK@K?V]
would love	XU;EEXD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYQBR
wrap up	;TLH=VW
wren	8UJXUDY
wrist	XX?U*@T
writ	MIlQQ;>
writ about	aU?GEHF
writ by	97bHEHa
writ not	FDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	R>mI+8X
write the	kFK33KW
write to	RIi?/7N
written	N9m8YAC
written notice	<%pJ@JX
written off	JIMChM8
written on	X]DBWI:
wrong	F:BOfNF
wrote	WQDA_F5
wulp	X<BL3@W
wulp ⏎	X<BL3@W
wunsch	7MC9WRa
wurde	E(DReaF
wurde am	C9EUWAc
wurde maschinell	F:ZaKIM
wurden	I7GM1Wa
wx	=cDFVAE
wx ⏎	>aFFXAD
wyk	YCGTaJ5
während	X:<H<Wa
während der	P<>I?X]
wäre	ID9:eDY
würden	PBMX=CY
würden dann	aONMCON
x	Q@8^a>D
x m	M@K7Ja[
x ray	[IN>1Na
x ¤	c>3NSK5
x ⏎	P9:eZE,
ximena	WEP:7G^
xx	JH6T^MJ
xx ⏎	@aH[VEG
xxx	U9AVEUT
xxx xx	AFJa?JZ
xxx ⏎	aFOMNNE
xxxx	UUORQ?2
y a	^-LQYD1
y así	E9aLaKA
y despué	PWUA=IQ
y diciembre	aF<I_N<
y el	UKFD@;f
y la	Z<SEO=Q
y las	:9^ECJ]
y le	EGQaAJ=
y lo	N9PI[IQ
y los	RWNGQJ;
y mettre	X?aOKNE
y no	=CZEO:a
y nos	NVNCWK@
y que	LFNScK4
y se	KGV8N?X
y si	<#g>aSN
y solo	FU<J]a;
y te	B:MI[_>
y un	=SRaFK5
y ya	XS?BPFQ
y ⏎	5TOG]E[
ya	Y<Q-b6J
ya está	d)E6aEA
ya están	>;SJPM^
ya lo	Na@OOK<
ya no	KNS6Y>K
ya pagó	fGLK?LA
yani	T^WHDC7
yann	P@DQQ?a
yard	W:GCW-^
yd	nIBG7@;
year	HYa;G@Y
year !	^GTHA7W
year .	CTfMGJB
year :	BR6UUMS
year ;	@WWYFHK
year ?	XXTJI@:
year after	J;aNYN?
year and	QdMKEF@
year as	J_FWMK<
year at	/KmF<X)
year end	U7MUOGP
year ending	=W;39Bl
year ends	QC;D<Fa
year finish	[FRL@I=
year fixed	9fSIGH7
year from	aTSD>Q?
year guarantee	@YCCZ9L
year if	EWZKJK=
year in	Q_SBFE9
year is	XUXE:BG
year of	EBaEd5E
year old	7aaU@R+
year on	=;^[b@/
year or	=_?]KY8
year so	>a??9F[
year to	:TaE74_
year unles	A'[H?GY
year we	6h?BJQK
year with	;<NB_?[
year without	<HTXILY
year you	aJSKGL=
year ¤	EFaIf=(
year ⏎	YLY,@OQ
year's	nLP0/'M
year's cover	V6aMLL>
year's price	^SMKEA<
yearly	SOSQ@4S
yearly plan	>@[I9IZ
yellow	OTD2L7a
yes	@GU8DlI
yes .	D_MKFR=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3)RN
yet .	NUA:5=a
yilmaz	Gc>T@HM
yo	l?TK+;=
yoga	8S]C<XK
yolanda	W8NCPIX
you	?RG_UNK
you .	HZMXMQ8
you :	:Oai/7J
you ?	<YaR)X'
you a	IJ9MLI^
you about	cHEWFCJ
you accept	;>I_D^N
you after	kPMA8L8
you agre	fBM<:I[
you all	>>IZP?[
you and	X:HN]PK
you another	NjAGCB8
you any	BOiLMH;
you are	<8[IRYa
you as	CV9LSa:
you asked	NECNI3c
you at	2@>aHI_
you back	@R;[>d8
you believe	YaGKHI5
you book	-TB<RhE
you both	g?CDECP
you bought	.a9KW3U
you by	63Wv8DU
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
you disagree	R<EH?Ba
you do	ZNKJS.L
you don't	BBaaT:J
you down	MQT:MCW
you drop	p@IC<E3
you earn	FVI@3=c
you fancy	8SHX?=Z
you fly	DX?<Z5S
you for	OA6Vc=G
you from	LY><]?7
you gave	8ENYe9N
you get	V0Nh%4S
you give	9DdGNZ?
you go	4XGUa>?
you had	WGS;BR]
you have	XNQ9DRP
you haven't	NaU823S
you hold	8UOS_DK
you join	;<LD]TY
you keep	_aU51B>
you kindly	[QKR@EA
you leave	K??;.;l
you left	GZGWN@>
you let	h:RGG?I
you like	NDO0K_N
you make	cST<BFE
you may	8S[IJSU
you miss	d=IM5NQ
you move	KXL[EK:
you moved	AhBWPA.
you mr	?HI?kI3
you must	PdJ?,RK
you need	5O[PY8Q
you needn't	"#Kaa@a
you no	=XO;]FN
you now	B>J7fFX
you off	F4bQb8:
you on	;E=zF;J
you order	CKC,WeI
you overpaid	5AIgVAE
you owe	o;C"^M4
you paid	6?TTnA>
you pay	9[R=Z*b
you please	fFMFEM@
you ring	aI:>Aa3
you said	mM73T0(
you say	7QXN6_B
you see	SOHDXG8
you send	Aa>@8aU
you should	_K7Q*VC
you sign	UaG%R[6
you so	IP>>[FW
you spend	D>LFHbB
you start	;X]dD=,
you stay	VQYAW>>
you still	To78C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la<AJ
you that	@aGY5SN
you the	J9JfTCD
you think	GJ=TG<c
you this	7aFNRY=
you through	2aRQ6a+
you to	U_B5Z9D
you told	DE;TRE_
you took	5c::a<T
you turn	C=5DhAN
you two	a^DHF<5
you until	]Q=SS5:
you up	_aA@8V1
you used	Y.LaJD1
you wait	2bBa7Y>
you want	aFT6VGH
you were	r3H<YC;
you when	>9OZGAb
you will	:W<cM5L
you wish	3N_A]N:
you with	Gc:A8Aa
you within	9]T^DL6
you won't	APZLUK@
you would	AaTV;W)
you your	;WC;hE;
you ¤	<>=~(JG
you ⏎	^D/^?GN
you'd	I_PG9>Y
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
you'll pay	B^ZANC;
you'll see	B:CdRHA
you're	OPSTW8H
you're a	@TQN??X
you're all	7/AXW@W
you're away	T8AABBf
you're gett	X<bI@RE
you're happy	@INJSLW
you're in	<Kg]H=9
you're leav	CNOQ^L=
you're not	k:=AP?T
you're on	dOB1X43
you've	OaCHY3H
you've asked	E9XChD4
you've got	_S?@S<F
you've had	ajO:,5.
you've paid	c1PP6Ea
your	CaAXSJK
your %	J^LWBD;
your .	Q2@eTS"
your account	C?QtQ99
your addres	2R0T<Te
your agent	LUK^CG:
your agreement	?_a@YG*
your alarm	Ka<DXH/
your annual	VOU9XCO
your appeal	OCNG^M9
your application	WD>P8?]
your appointment	H6I90Gp
your area	CFW=Kh3
your autopay	=I@9JEd
your award	?ULb;G?
your badge	RX^MQ=1
your balance	*bFN^9>
your bank	:7Bxi="
your bill	@O?HcNK
your birthday	GNKCDcE
your boiler	2W?97=i
your bond	OG_aB@5
your book	k5Q1<?R
your breakdown	HeBJEJA
your busines	Q<TV:aT
your card	O4caV?=
your case	a3K_BFU
your certificate	JaFMUK4
your check	[=DaFD=
your cheque	a8C-[S/
your child	F1HW7;g
your child's	aDHV@AI
your claim	8+Cz-PO
your code	CaU?>Z?
your contact	AbDA@^4
your contract	?T];PLD
your course	YGJO>BQ
your cover	:fJJ@:U
your coverage	UWIJVJ@
your credit	U1P.]<]
your current	_.Wa'LZ
your daughter	bX@Q?F=
your day	Db7B8;Z
your december	]MHY8FA
your deposit	QL;YT7<
your detail	BiGTBJ9
your diary	>YUJGIW
your direct	V6?KYGQ
your doctor	BMFB:Ia
your door	Q;+ZSa/
your driv	<i:FC^3
your e	QPT5NVV
your electricity	c;HQ.A[
your employer	FG@E_DR
your employment	D_L<;IV
your energy	?iAF>?Q
your entitlement	VeFABC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	aJC9UT7
your father	W=J@SKW
your favour	BWM_BJ@
your february	_>DOCKG
your file	;7S7bCc
your final	U4DGW@T
your first	R1,<3rY
your fixed	4dK:P:M
your flight	cLHQ>;A
your fob	@PKK_H<
your for	<D[X=B^
your form	9TDLWLY
your free	+fb7"%G
your gas	aQ@9Y<K
your gift	UKU:[;M
your glass	OFMD>Ga
your half	n]A21:9
your health	KDE9R<a
your house	iBET9@A
your id	K^[@@<N
your information	@AK@ZH^
your instalment	dBW6II4
your insurance	PI;K1Dd
your insurer	UQE0TFL
your invoice	5JOWLGc
your is	OVOa6AL
your january	[EOFWA9
your landlord	8?9aWD_
your last	<LN7ZSV
your late	;]M=fL>
your lease	@Y_7KBA
your letter	+BU8m@N
your licence	kCEI.RL
your line	[RC@@GO
your list	:R>?^NJ
your loan	8TF0SZa
your locker	RTPCTT/
your medical	FEF8YGa
your membership	4TZ3I1Y
your meter	C??NEIg
your mind	^TS5H9E
your minimum	Fe=GQCC
your money	1F^ND7e
your month	+xEH-40
your monthly	S@FGh:?
your mortgage	LJA8j>E
your name	EGM,=gX
your new	Q3?1t,V
your next	W"Z9B[a
your nominat	FLNc@M<
your notice	'H]SUCS
your number	jCG2CRS
your old	D_/_"LU
your on	LJDc=N7
your order	R:EWF8W
your own	ReEP7SC
your package	;JaDVa:
your paper	E]HC<GV
your parcel	17I[K][
your passport	=a@YO8M
your pay	15HUi?G
your payment	MP75^[E
your pension	T(8iE5K
your permit	Z_=JFGB
your pet	H<<FXJc
your phone	WA=SOPH
your photo	aMBa7;8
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
your registration	]N<;;WT
your rego	@NDMaI?
your renewal	U44U[Ec
your rent	jBU>DD3
your rental	G[PWBK:
your request	0+TDg<[
your return	B:Ca4<]
your right	SbDGEKA
your road	<ENFB[Z
your roof	PaC>KTE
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
your six	HCYF;H_
your stand	N>G;^FB
your state	;=NX@J^
your statement	>INNTN[
your storage	>UbICJ9
your street	2CB;3sA
your student	;OMXEK^
your subscription	NJc2M-K
your supply	a?GE?C]
your tariff	R[;L<D]
your tax	E2@>W>j
your tenancy	3Q=8hDP
your th	HaP@TKC
your ticket	6H[aZ3C
your till	BeD?WE7
your time	4YGKUTF
your to	T>;^[S,
your travel	<X_H>RA
your trial	?7aCBa:
your two	Lf;7W;?
your until	<LZCWFR
your vehicle	lLDECAG
your visa	LPZ[DN;
your wage	LA>ZM3S
your wallet	?FG:7fP
your water	KXD>6L^
your website	Cc=[FI@
your windscreen	W_GIFT9
your work	<>_Z;E]
your year	;eLBS?;
your yearly	MNOM:@_
your ¤	5I@ag;>
your ⏎	G9MR_7S
yourself	MDN^;P^
yourselv	O9_CUDF
youssef	=]HJ>K]
yr	=a8PaK9
yusuf	Pp<MN<&
yverdon	W?RASIM
yverdon ⏎	S?SBVLM
yvonne	EN;ScC=
yıldız	k@>7FGT
yıldız ⏎	gD<9RIN
z	HDL/+8k
z ⏎	KILD9Ec
za	[&9Y"NR
zaal	NND:2?e
zahlbar	Z9ID[C'
zahlbar bis	Q2G"gI/
zahlbar in	eMNH=KI
zahlbar innerhalb	^LXL?NJ
zahlbar innert	bUGDAL=
zahlbar ohne	dMMG?KJ
zahlen	V9@SOLP
zahlen .	YAH;LBX
zahlen bis	t>A4D95
zahlen eur	THK?UJC
zahlen sie	WG;H1Y[
zahlen wir	.Q@s3IN
zahlschein	x7LR*F5
zahlt	E4IPbAR
zahlteil	bIJLCMJ
zahlteil ⏎	bIJLCMJ
zahlung	LL2FiK4
zahlung bis	[FI>T8?
zahlungsart	EFA<dK?
zahlungsart :	LGA>^L@
zahlungseingang	aBBBLHC
zahlungserinnerung	_GG?PI;
zahlungserinnerung ⏎	gILD;JF
zahlungsfrist	_@E2RB8
zahlungsfrist :	UDI@TG=
zahlungsplan	h<D:>@>
zahlungsverzug	hG>ICNK
zahlungsziel	l/=#Q5-
zahn	bITJ?NG
zahnarztpraxi	WEG<VHO
zahnarztpraxi dr	OGK@aLC
zahnreinigung ⏎	eJOJ=NJ
zanchetta oreste	O9aHWIS
zanchetta ⏎	KZYGRG:
zanon ⏎	YaK?OG9
zapłaty	m<>34;5
zaragoza ⏎	IZRG?HN
zat	]9OGTBI
zaterdag	PIQB&V[
zaterdag februari	WFTD7FY
zaterdag januari	*ON:KaU
ze	?U=WD6W
ze niet	EELd>G9
zeg	@Pa[9G/
zeg dan	BVRLGM>
zeggen	fJa59R.
zeggen wij	lC=E>K:
zegt	>:[HWLR
zehn	Y8aRLL=
zehn jahre	U<_WBND
zeichen	R?OK[K?
zeit	?D?Pd:[
zeit .	HMDJbL=
zeit vom	UYG=KKP
zeitraum	H0AVXAX
zelf	rR:#IP5
zelf over	n=>;@F?
zelle	UGM>>[D
zero	]IX0WS%
zero .	W=I=]M7
zes	OSa:KR?
zes weken	EZ_>QD;
zet	D)a>YaR
zettel	S>]T<BI
zetten	I2hHIIO
zetten we	L<dNHMF
zgraggen	YcJM->>
zgraggen ⏎	M_NB7KG
ziehen	EGG&o8=
ziehen die	>GK>cJE
ziehen wir	MIT6^D4
zieht	^GQEOK=
ziekenfond	X=?[OG8
ziekenhui	V>E[9LW
zien	M:D>Q?b
ziet	IOK=^KR
zij	D@T=BDc
zijn	Q?ID7Vc
zijn op	TJM:0Fb
zimmer	?[3=^CS
zin	>Bo@5S0
zinsen	I[IG(6]
zinssatz	4a@06Cg
zinssatz %	5a517Cg
zit	EJYQ7aJ
zit .	DXWMIN>
zit er	@aLKIK=
zit u	@DaHIY:
zn	OOKMMZ0
zn .	UTPWDH:
zo	9HG<VZY
zo ⏎	EJCU>^J
zoal	5d>5R>X
zoal u	>L=DbGQ
zolang	KQ8@5]Y
zoll	HEE=W[F
zona	KdDK5<S
zondag	?MV7L6^
zondag januari	B9^FCB_
zonder	YXVB.ML
zone	SnC>D+A
zone b	A[THXL<
zone c	@KT8?E^
zone d	CbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW>B>;X
zoon	VV<HPKQ
zorg	LZEG]K<
zorg dat	a]C9RK>
zorgt	NWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	RAB]<EB
zorgtoeslag ⏎	XBCV=GD
zorgverzekeraar	PNBIU@S
zorgverzekeraar ⏎	NGH@XDF
zou	[;DE9Ha
zr	V^RJFI>
ztl	SeGE@I8
zu	h8D=RPI
zu %	L<=>Af@
zu .	DLTU:A^
zu begleichen	lDVA9I<
zu berechnen	eJK?CK@
zu bezahlen	jJLC>K<
zu den	FBU=eG>
zu ende	=WWZBM;
zu entrichten	p7D'=U=
zu erheben	RH;FNKa
zu ihren	H@Fj2E8
zu ihrer	hKSBAL8
zu je	gJK=>IG
zu kündigen	Xb9NFOL
zu rechnung	9FF9nF;
zu spät	RFIa=IB
zu tun	=9QTaHS
zu unseren	^IH12Ea
zu zahlen	V;C)a;K
zu überweisen	iDU:FFE
zugang	K8ODEFa
zuid	UB:WUIJ
zuid ⏎	XG?Z;KP
zulassungsstelle	K;G>QLb
zuletzt	K:CFCJb
zum	L2a@9[a
zum .	WDOQ>ET
zum auf	QDKK5BZ
zum ende	J:SGJGX
zum gekündigt	;INMKKZ
zum jahreswechsel	AYNMZO@
zum kündigen	FIeNKN8
zum laufzeitende	I=eMDGC
zum möglich	Q;dT<C1
zum und	A_OLAK4
zum von	j<R5B::
zum zu	dFJ=GFC
zum ⏎	eBG8JC=
zur	9[HU@F]
zur einkommensteuer	fEK9?GB
zurück	43MgT:U
zurück .	:@TfT-H
zurück ⏎	6;?YYCZ
zurückgegeben	nIHG3LC
zusammen	f9@,^N*
zusammen ¤	Y6B:T[8
zusammen ⏎	n<C>967
zusatzbeitrag	d9?EP<8
zustellung	_EH^=I7
zustimmung	7<LBCDf
zusätzlich	>PWL[V?
zuzahlung	l=BW1@8
zwar	]DU5N>K
zwar bis	eVN:?A2
zwart	VWR[8D8
zwei monate	MJkIFL+
zwei monaten	=aMMGN?
zwei wochen	b@CNQPD
zweimal	W>Ka=LP
zweite	UKX;6GY
zweite halbjahr	RHQD;J]
zweitschrift	KHJ?_D>
zwembad	LFK8K8^
zwembad de	M[UAQ?I
zwemmen	aKMG@LF
zwischen	)UMY/;^
zwischen und	2HMa5?Z
zwolle ⏎	Y8@Z8Ca
zwölf	C2tZ9J1
zwölf monate	E2uT:K3
zzgl	=INEXaI
zzgl .	=INEXaI
zzz	2>C?pKC
zähler	OT:<ZFK
zählerstand	956BWDi
zürich	9J=WIBa
zł	a*.a&-<
zł ⏎	W+/a*/?
¤	l<E[ZV.
¤ !	846C1tM
¤ %	XbC=;D=
¤ .	}6QM3S:
¤ :	s%I0(e"
¤ ;	POUW8IS
¤ ?	LUDFRa?
¤ a	EMXO>ZJ
¤ ab	];c<9C8
¤ af	4;bDeH9
¤ after	O9D<O^N
¤ al	/VcUJK"
¤ all	TaT<;O;
¤ am	aBM8SD@
¤ and	o=F_5@3
¤ ante	{.+L53'
¤ appli	^[IF?G7
¤ april	cBSBUG4
¤ are	a^FW4@0
¤ arriv	A7GLgA4
¤ as	g?D=8DR
¤ at	e=FX/Y=
¤ au	JN=WBaQ
¤ auf	NT[HCM;
¤ avant	[@46H^7
¤ back	PN?m/6-
¤ before	dI@R7R<
¤ behind	e4AZ6B7
¤ betaald	T_@5<BV
¤ betalen	VEG>QGC
¤ bezahlt	]^TG5LF
¤ bis	n99?*P+
¤ bitte	l?CA@I;
¤ bruto	9W<a<AO
¤ by	~%;<>I3
¤ card	:;KGcBY
¤ cash	F5D8f7U
¤ chacun	OEa?ZDC
¤ charg	6bHAaD7
¤ come	T"eLU5N
¤ con	?NaKZG9
¤ cost	[HM>KHR
¤ cr	:EKmMI1
¤ credit	8ZGQYN<
¤ day	hHMDK;;
¤ de	Z0G?TXN
¤ del	QVJ@TJA
¤ deposit	V1>d+HT
¤ di	QC>]5EC
¤ die	HFFNaGB
¤ due	_B>KP=8
¤ each	pACQ"["
¤ el	9AdZOH<
¤ en	K?ZWTU"
¤ entro	WC5^9>K
¤ est	M@L4V]=
¤ excl	CMgL:M?
¤ fall	cHKEFKD
¤ feb	aOB4FZ4
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	_4EZQN5
¤ from	d1DCYGM
¤ fällig	c0?-P@J
¤ für	M3[8aW4
¤ goes	>0cnD=>
¤ has	l#:(ZZ9
¤ hasta	f;IE=>M
¤ hebben	RWE<QFQ
¤ if	Y,S0#iG
¤ im	?aLHF-X
¤ in	eC9W@N0
¤ incassokosten	aKKLHOI
¤ incl	YODGVJ<
¤ includ	YHKUXM8
¤ inkl	HYV?XE<
¤ instead	8ZPB?WX
¤ into	X;@d<B<
¤ is	v>=_%?D
¤ isn't	gFEV:IA
¤ ist	^Q>5DEV
¤ iva	@YV=TQ2
¤ january	t9H@??'
¤ je	36jk7>@
¤ jusqu'au	dKJJGHD
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8?NFaDW
¤ late	CNNLCcG
¤ le	]-^LS3,
¤ leav	.WU?b@;
¤ left	I4FLaDT
¤ less	P@JYAY?
¤ march	b9G5Ea4
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?LEa
¤ monatlich	I?VG?G[
¤ month	_U8@V>4
¤ monthly	H[_K:G6
¤ more	^OXE0Z;
¤ must	oCY;/>0
¤ niet	o766ID.
¤ no	_7DMLEO
¤ nog	eIKI=MD
¤ non	v=D:1F:
¤ not	I=Ka8X[
¤ now	K=aF9_=
¤ of	kIAH5H<
¤ off	'"D>(~"
¤ offen	q@KE5MH
¤ on	R>JKr?+
¤ ontvangen	:];?TCa
¤ op	O*SaM?J
¤ open	~;A=)D7
¤ or	T[179b0
¤ over	]>J2DSZ
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	UO]Q3ME
¤ payable	X]DMGA<
¤ payé	PWKATK?
¤ penalty	kGMK?HD
¤ per	NOZ:=LO
¤ plus	xBQG+7(
¤ por	MLWVO@=
¤ pour	^42RU0;
¤ que	K2>aa??
¤ reach	PYBDYB>
¤ receiv	5P?'b1]
¤ remain	cCEP9CF
¤ reward	R?M;O>a
¤ réglé	7aGU4=Y
¤ schuldig	^FKW;I?
¤ se	M0cXP9;
¤ sera	@B]_IK<
¤ seront	@=aH]JC
¤ should	a@H]:B6
¤ si	Q<n=<@3
¤ so	e8aI6FC
¤ still	c>IHVG:
¤ sur	IUYH2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y<
¤ that	O6E-e^*
¤ the	NCX[QG;
¤ this	d=1^1U8
¤ to	b)XRY,?
¤ too	iGLI2F;
¤ total	7PD5IIk
¤ ttc	aPRV8>7
¤ uiterlijk	bC@O:JD
¤ und	jB?AFG7
¤ until	E5A>?l2
¤ van	W7>MKFX
¤ vat	bDZI?HA
¤ voldaan	<kE;*BU
¤ voor	f:=MQ83
¤ vous	P;@k':-
¤ vóór	DILc<LJ
¤ was	D"9"gYX
¤ water	iBJH;I?
¤ when	U@Z?4UZ
¤ which	26UaaMS
¤ will	8D[vR3"
¤ wird	>NPo9B1
¤ with	Z4VbIS%
¤ within	JIKXBX=
¤ wordt	TC:h4G9
¤ y	K+ee7E1
¤ you	H:aTSJQ
¤ zahlbar	UAH4W>?
¤ zu	^:CX,=.
¤ ¤	w7?P7B:
¤ à	x@@/@96
¤ è	XaJD;LF
¤ ⏎	a:9__Q;
ª	b?E>EKU
ª rata	dEDBKF?
º	IV<(M]V
º a	CDEL]]7
º b	Z,?3NaF
º c	<JFEZL[
º de	MJWF^J8
º ⏎	:dO@<VI
à	YWI7?G[
à :	;XU?9?V
à ce	QF@XNFY
à charge	]AGWPK9
à domicile	B:YaFCT
à défaut	f:aF3G8
à déposer	F^>=<E[
à effectuer	R[?OACO
à faire	*HKWl=M
à h	E7M>@Ds
à heur	aBIGAFP
à jeun	C<PHCIb
à jour	eAQ38HK
à l'accueil	abFF6FK
à l'agence	EdGGKG=
à l'article	EBeOLOE
à l'avance	bAgE=J2
à l'ordre	fN?E>HM
à l'échéance	NM>@aC=
à l'étude	[?DKMCO
à la	ZIS3;N^
à minuit	=jOG8I3
à notre	H=V=gF4
à nous	iLS96FJ
à partir	CIIM<V_
à payer	]>48]:@
à présenter	:bA=9^6
à remettre	^8AB::^
à rendre	5E9>M=j
à régler	c;E,HOQ
à sa	NXYIGL=
à son	7^YHBHF
à tous	SBVH@HW
à tout	B@UQ^U:
à troi	CEBZZL@
à très	@UNJXV>
à une	FC^D?H]
à venir	SVWNEM<
à verser	w6;8;?3
à virer	r>B60C:
à votre	ZCOPX;7
à vous	<YKS]?E
à ¤	OEUXIa"
à échéance	?aK?;Ga
à ⏎	Y=TT:DR
área	a@XH?LS
ändern	H7M>VL^
ändert	ZBWA1E[
ändert sich	F3ZFAGa
änderung	C=PHEF_
ça	b%P7WY6
è	PG9[XCT
è a	M=J_>F]
è annullato	7E@^aJ?
è arrivata	I>VCTY;
è arrivato	KQ:PYHQ
è bloccato	NHLAP^<
è di	gh<=1I3
è dovuto	67REeTV
è già	aW<E:HY
è in	VMHWA>M
è previsto	GYER>LY
è prorogato	C>iNIN=
è rinnovato	^@AKZJD
è stata	M=<RaCQ
è stato	7TAKaBa
échue	Y@>>WG;
échue le	OK?E[H@
échéanc	kAGG;J@
échéance	O^MDM4F
échéance .	QZ:G7Ja
échéance :	^ROTH7"
échéance annuelle	GKdMBNE
échéance au	W<?QSI@
échéance du	D4aAZHW
échéance ⏎	@ML3m:,
échéancier	BBIEeG=
école	J5MEG7i
école de	R9TJ-;_
écrire	VSRU>K@
écrit	I0aCPEU
écrivez	EJXZ>UF
écrivez nous	GLZ[>V8
édition	?RT_<MI
édition du	?RT_<MI
édité	HPMH^E:
édité le	HPMH^E:
électricité	JE?4dT9
électricité du	GLL?cKA
électrique	M]@EAI[
élève	T^A<SEF
émis	LWCUTG=
émis le	KWDUTG=
émise	TaE@OF>
énergie	[GGX-a*
énergie ⏎	V5FI%g:
érabl	OUH<JE[
érabl ⏎	SSF>LFW
établi	MFKD>aC
établi le	MFKD>aC
étage	?HZAWKX
était	H:9TeB6
étant	eJGW3FA
état	TNCUQF@
état de	Y>I@TKK
étienne	I>ZZGLY
étude	iA=ILA8
étude de	iDAK8B;
étudiant	Xi6EJC3
été	W)4[S>a
été réglée	XCIGaN@
éviter	QAS@=^8
évitez	aNMIDJN
évitez des	aNMIDJN
één	iMLL@U:
één jaar	SH]V:K<
één keer	[WEIOL=
één maand	b6RJ@JS
êtes	)VN5[dX
être	VJT5KZH
ñuñoa	JNPa3@G
óptica	<S>PLa9
özdemir	KPTYOG:
özdemir ⏎	QQTZ;I:
öztürk	:^GCWAS
última	2aDNLQY
último	hTL6@LA
último día	cN^:*?A
último pago	fHMI:KI
über	0]DaF9_
über das	B_NGWG?
über den	=2aVEaH
über die	3XAaH7K
über einkommensteuer	YGF[DF:
über ¤	LaF3F-[
übergabe	SfD5@Z6
übergeben	LME^SH<
übergeben .	INF^UH<
übernimmt	aCV><KP
übertragbar	>j=BAA<
überweisen	g6/]RN"
überweisen .	aDO?[I9
überweisen ihnen	6JLjAIE
überweisen sie	~32#:V+
überweisen wir	2V=iSHA
überweist	fKFIDME
überweisung	q06a366
überweisung bis	tGK53J>
überwiesen	0==z,?3
überwiesen .	4DHl;IB
übrigen	M[N8V>D
क	b@HAACK
त	a=F@?BT
त थ	a>F@?BQ
थ	a=F@?BT
न	a=F??BU
य	a@H@ACM
ल	a@H@@BN
⏎	Q[5PNKd
⏎ %	U-JU(n-
⏎ .	JEDM>0k
⏎ :	)'33~"I
⏎ a	I_9gG=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFENGOJ
⏎ aanslag	WAG2Z?;
⏎ aanslagbiljet	gHD>FGG
⏎ aanslagnummer	[HF;OGG
⏎ aanwezig	7:A>B@k
⏎ ab	O6BBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	>lG>4U8
⏎ abgeholt	aPB<OA=
⏎ ablauf	9hMC6F0
⏎ ablesung	MAJa:HU
⏎ abn	FPYSYM@
⏎ abonado	3XGaaD4
⏎ abonnement	aaM4HA1
⏎ abonné	[La@=J9
⏎ abono	TaSU-=F
⏎ abrazo	FJOM^K>
⏎ abrechnung	=M>hJD9
⏎ abrechnungszeitraum	WFCZJK>
⏎ abschlag	SJK7[KG
⏎ abschläge	JCU]4GS
⏎ abteilung	X[BLCI@
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	S=E5[D<
⏎ account	H;J@a8]
⏎ accredito	8AHa6E[
⏎ acct	Q=E7eG=
⏎ accu	VZH=PA>
⏎ ach	<<da?LL
⏎ acompte	aFII@Q5
⏎ acquittée	'FM=wFH
⏎ acta	@ALJEMf
⏎ addebito	N5N;aCA
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	SKVITI@
⏎ administración	O@LBaHH
⏎ admission	T@KE8Ba
⏎ admit	TZDA=8M
⏎ admitt	B=LJDIe
⏎ adre	PT=F@HW
⏎ adult	CaF<C;S
⏎ advance	<@Id3Bc
⏎ afdel	?PZTZL>
⏎ afgegeven	:bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aIF@QHB
⏎ agence	FGXSaT3
⏎ agm	T7RH;?]
⏎ agreement	QMONS<I
⏎ agua	^GESOG:
⏎ ai	T?HBXFU
⏎ aktenzeichen	FAFaSD7
⏎ al	;[=WZCO
⏎ all	2L9]YNU
⏎ alla	PTAZ8BF
⏎ alle	-7?LfX[
⏎ alquiler	N;T=ZIN
⏎ already	QDGXF[9
⏎ als	M<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB<G:
⏎ alumna	QNT@TCL
⏎ alumno	_@C?QEL
⏎ am	ARF,J^Y
⏎ amende	PIIIZF?
⏎ amount	[;FLY>B
⏎ an	VX?HGSI
⏎ anbei	a>XJAJN
⏎ and	a%_&<Gj
⏎ ander	HP>C5Id
⏎ angebot	2=C<;mH
⏎ anke	NY=A3:e
⏎ anlagebetrag	4fW@<S7
⏎ anneli	R;D6TVX
⏎ anno	OaIJTH@
⏎ annual	W?KFM8a
⏎ annulée	/ILEmLH
⏎ anreise	BD@BW?_
⏎ ante	aRPG=MC
⏎ any	.OQ>HW^
⏎ anyone	S>EVB;]
⏎ anzahlung	X:B/VT4
⏎ apellido	?fHGEG8
⏎ appel	eG;<OGE
⏎ applicant	3=F];=l
⏎ application	LDCG@Va
⏎ apply	Q[JIB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<O:K
⏎ aprovechamo	G@[OYOL
⏎ aprè	TLRV9<3
⏎ arbeid	SU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4EaW?0
⏎ arriv	C=Q[A;W
⏎ arrival	F>?E5:m
⏎ arrivée	;UF=T<]
⏎ art	OaRFNI?
⏎ as	NRWV@IL
⏎ ascensor	H?IICEc
⏎ ask	>UIF>YV
⏎ assemblée	aEYJCL:
⏎ assess	U_J@DIG
⏎ assistenza	EaO@GT9
⏎ assurance	;AeJPW?
⏎ assuré	=cRBTG8
⏎ asunto	BO]>^K2
⏎ at	aI;W?QG
⏎ atención	TYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LF
⏎ attestation	2cAN1>X
⏎ attiva	LaUHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYMC]2G
⏎ aucun	Ja6F5HY
⏎ aucune	4@LYbEM
⏎ auf	>K5ZPaM
⏎ august	a;>EFHZ
⏎ augustu	LAI^<FB
⏎ aus	V;_LLK?
⏎ ausgestellt	5k;878K
⏎ auszahlung	"A1~%/&
⏎ auszug	WaTJ?M6
⏎ auto	HT^1T/K
⏎ automatische	WM]EHG?
⏎ autopay	6>H-x5-
⏎ autumn	SCBVOE8
⏎ aux	9@aIWIN
⏎ av	X<JH8Od
⏎ avis	WEVO=BS
⏎ aviso	Z1X:S>W
⏎ avoir	UEIUMB:
⏎ avviso	a8T<TB?
⏎ award	=[HDF=T
⏎ az	=aIB_K>
⏎ b	YRK(?AS
⏎ back	=D@a,9m
⏎ bail	T_IIDK;
⏎ baja	LMeD6H9
⏎ balanc	cNOEEMC
⏎ balance	WHC2a8N
⏎ bank	Y<JZQ=G
⏎ bar	F:B1h>F
⏎ base	rHFK+C8
⏎ basic	8THm)AD
⏎ be	a;L;LBM
⏎ because	@JGd]?7
⏎ bedankt	S1P?M;Y
⏎ bedrag	?Z=[];3
⏎ before	RNBa<;D
⏎ begin	CdCA>BH
⏎ beginn	JUQC%6a
⏎ beginsaldo	W8?9<;]
⏎ behandlung	JCGQaI<
⏎ bei	aL<O0:V
⏎ beitrag	H[QATE:
⏎ beitragsnummer	ZAE:[D9
⏎ beitragsrechnung	]?CCPJC
⏎ beleg	REHTSF8
⏎ benefit	;NG_NES
⏎ bent	bFGK@NU
⏎ berth	YQD:K>P
⏎ bescheid	SI?eMA(
⏎ best	?[EP<AY
⏎ besteld	:<Cp0@1
⏎ bestellt	>:<o4=7
⏎ betaal	xGG3.GC
⏎ betaald	3=;^_4C
⏎ betaaldatum	=5B]P:Y
⏎ betaalde	I9BW+Ce
⏎ betaalt	k;WA:I:
⏎ betaaltermijn	X;D/U3>
⏎ betaalwijze	2GJHnKL
⏎ betal	Z<X7QC>
⏎ betalen	M8H0a36
⏎ betrag	JM>AaS3
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	ECF_XI8
⏎ betrifft	^=RUALA
⏎ between	VWCO4?U
⏎ bev	CEGBQGd
⏎ bewaar	5VKD^CM
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	:<DahC3
⏎ bezwaar	KIT=[JH
⏎ bij	iUCE5SF
⏎ bijdrage	bYEC:AD
⏎ bill	P6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	g&J-=SP
⏎ biscuit	MGZ<V<T
⏎ bise	aII@=ET
⏎ bitte	aO<-G9_
⏎ blijft	dE;I<M]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	]GJ:OH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFW
⏎ boleta	P;F6[DP
⏎ bolletta	R7AGaD@
⏎ bond	83IaUGZ
⏎ bonifico	I>D_@;[
⏎ bonjour	@aNVE:M
⏎ bonne	<@LH/Ri
⏎ book	HX7HTg.
⏎ borrower	L>L<VEV
⏎ both	LHKb<HM
⏎ bought	Bl>605M
⏎ box	@URMC[K
⏎ bpay	fIMIAMG
⏎ brake	IDN?aJ;
⏎ branch	C7I_XSB
⏎ brest	?iKH9N9
⏎ bring	KN3EFUW
⏎ brother	f@H?;=R
⏎ brut	@HLe@L=
⏎ bruto	=?HWAHW
⏎ brutto	aAEU;<H
⏎ btw	d5E9KN4
⏎ bueno	GYID_G9
⏎ building	Cb?DRJD
⏎ bulletin	;@Fb9F^
⏎ buon	;5MPU]Q
⏎ buongiorno	<LSCaEO
⏎ bureau	?Y:WKDX
⏎ burgo	?RUKXKE
⏎ bus	L;OHFAa
⏎ buse	B@ILJGb
⏎ busines	SMIH?A[
⏎ buy	:PES;XU
⏎ by	BN@UX,_
⏎ bénéficiaire	PHDb9A:
⏎ c'est	I>=?]E]
⏎ caduca	1f<O4Y7
⏎ caducidad	9hSB:E?
⏎ caja	V8MPOIS
⏎ call	GN;>G_X
⏎ calle	?@EE:Xb
⏎ cambio	MLI7k?1
⏎ can	fQIZ,7F
⏎ can't	F6:Z;7c
⏎ canal	V@MLWMJ
⏎ cancel	4Sc>>SL
⏎ cancell	V7;@gG3
⏎ cancellation	]=<EaG:
⏎ canone	^XR1M?0
⏎ capital	EbH+RAY
⏎ car	ObA:]<)
⏎ card	HmF+a+&
⏎ cargo	[?_7KC3
⏎ cari	Y;PHRIP
⏎ carné	PgEB<F6
⏎ caro	;8c=QAV
⏎ carry	8aA>=]K
⏎ carta	>c>NQ=G
⏎ carte	2sC3P7>
⏎ case	;QPUW7W
⏎ cash	F'L8i;V
⏎ cassetta	;aVIWK>
⏎ cb	2;E@jBI
⏎ ce	?KLUSQO
⏎ cedolino	?EHfGI7
⏎ certificado	8MYBYDX
⏎ certificat	ObG>2MB
⏎ certificate	+^;6NPW
⏎ certificato	@dEIFJ>
⏎ cette	A^I[WB1
⏎ chang	GI^=MAT
⏎ change	X9M4X>S
⏎ charg	D3F_O?V
⏎ charge	O0>P[CN
⏎ chassi	JdOMHN=
⏎ che	E?UBVDW
⏎ check	GW=]N9K
⏎ cheer	==^QSSR
⏎ chequ	]AEV8@L
⏎ cheque	Z=ETN?2
⏎ cher	aMK7dJ)
⏎ chf	k18[>=2
⏎ chi	SMR:QNN
⏎ child	C>JGUG_
⏎ chèque	^?A>aB7
⏎ chère	<eCNOAT
⏎ ci	LWT;QD<
⏎ ciao	ENO5dJ?
⏎ cita	?7DBQIg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Lh:EEKG
⏎ classe	QWF@<EY
⏎ clear	p:KD4E<
⏎ clearview	[7LEG[I
⏎ client	N>LAO>b
⏎ cliente	AFWWXW.
⏎ clos	P:F<6Ik
⏎ club	1SQ?R^O
⏎ co	EnEZ9C2
⏎ coach	a2E7a:L
⏎ cobrado	.8HDrA@
⏎ code	4+940kc
⏎ codice	M[N?Fa7
⏎ col	gTDA?A:
⏎ collect	C:?Wd4F
⏎ collecte	6?F=L=j
⏎ come	DKK?eRE
⏎ comedor	XGCA>C]
⏎ commande	V:Ho1;-
⏎ comme	P>OGYIP
⏎ commencement	;jFHEF5
⏎ communication	qHE@4JB
⏎ como	^B?JRME
⏎ complet	;eFGa=;
⏎ compte	LOGT@C[
⏎ comunicazione	A@JNRD^
⏎ con	YUWLLG(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	I]THIK<
⏎ condition	B_RB9SM
⏎ condizioni	ZAYJPI@
⏎ conduttore	HbIIBL>
⏎ conferma	>HSaHX;
⏎ confermiamo	BaAFLBS
⏎ confirmation	@9KHWI_
⏎ conformément	F?gNLNC
⏎ congratulation	D??aW7N
⏎ congé	GWAe=I4
⏎ consegna	=5Eb0TN
⏎ conservez	@]OSPKB
⏎ consommation	cE?QCH<
⏎ consumer	dEM>KJ;
⏎ consumo	f@K=IG>
⏎ content	;V]PKG=
⏎ contract	JY[Z?99
⏎ contraente	KW[F=D;
⏎ contrassegno	AaKJEKC
⏎ contrat	?bMEV@C
⏎ contrato	XXK@8BP
⏎ contratto	UWY?7H?
⏎ contribuente	aBIWKK=
⏎ contributi	D<AP4?c
⏎ contributie	_NH;JBA
⏎ contribution	N<S:YBY
⏎ contributo	fCDCKGB
⏎ contribuyente	QHGQ[F8
⏎ controllo	_cC?2@:
⏎ contrôle	Zd=8:?/
⏎ copia	UQFC[:,
⏎ copie	+BN>hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIPEW
⏎ corso	Kb>8ZA1
⏎ corte	YBG<2H]
⏎ cost	ZSGIX<6
⏎ cotisation	JE5aV<G
⏎ could	mV>73L-
⏎ council	C:H5cEZ
⏎ coupon	C5@BMn7
⏎ coupure	AEJHLMb
⏎ cour	a9<3M=[
⏎ couronne	YII;SIC
⏎ course	NOG7U;X
⏎ couverture	XYBFMG<
⏎ cover	BSP3_8P
⏎ coverage	J[F8XC8
⏎ coût	LT@JA<_
⏎ credit	06ArYJ1
⏎ creditnota	MBGf7E?
⏎ cross	JDIDaBQ
⏎ crown	c@IBIKI
⏎ cuenta	SE9M^F9
⏎ cuota	a6UEP6I
⏎ current	FU_-a@J
⏎ curso	Ya=;A>C
⏎ customer	;KNMX6c
⏎ cut	>?JBW_;
⏎ código	G:SCA?e
⏎ d	7QNOX;]
⏎ da	VN;JPKC
⏎ daarna	QMeB7C:
⏎ dag	MXN>K>S
⏎ dagteken	W@EaFC:
⏎ dal	+YFHPaP
⏎ dalle	=ND@B^T
⏎ dan	Z;aFACR
⏎ danach	D_W6D5H
⏎ dank	@VJLPK[
⏎ danke	TNK9>8a
⏎ dankend	6BI>iG?
⏎ das	JM=^]U4
⏎ dat	Q^ZF:KA
⏎ data	7KEYLSa
⏎ date	CNEMR=e
⏎ dated	2JH6YGm
⏎ datum	LNK?V;Q
⏎ days	Ne>PJH:
⏎ de	LXGKI6[
⏎ deadline	H2V66YZ
⏎ debe	mD;Q7H5
⏎ debit	(<D4tBN
⏎ dec	a-CJG*c
⏎ december	ODa^KD=
⏎ decision	7FLSUDd
⏎ declan	ad>=7<E
⏎ decorrenza	CgOD<E8
⏎ deductible	>_G[?MD
⏎ deduction	IKNcTK9
⏎ defendant	YDL=YEI
⏎ dein	IFdGM=D
⏎ deine	/<LS_C[
⏎ del	H-<aI[J
⏎ delinquent	dHJADCH
⏎ deliver	TEAI_I9
⏎ delivery	V8IVN/P
⏎ den	OY:YTI<
⏎ deposit	aR;QIE>
⏎ der	SBQJN1[
⏎ dernier	SHQ9&aS
⏎ derrama	qCE;C@,
⏎ description	EDL@H[a
⏎ descrizione	^CLV8KC
⏎ descuento	SIBc6BO
⏎ desde	3YB=RTT
⏎ destinatario	Q9CZ2CZ
⏎ destino	;d@<[EA
⏎ detach	fKLHANA
⏎ deux	bKL6AH[
⏎ deuxième	EGI^?QB
⏎ devi	F3C=4nH
⏎ deze	T@T>@ZR
⏎ dhr	CG8eSHF
⏎ di	-A?GK6r
⏎ dic	[CCLOF=
⏎ dicembre	aUE<DBR
⏎ did	OESd8O>
⏎ die	KX6VI;a
⏎ dienst	FZIR9KZ
⏎ dienstag	W8M?B?Z
⏎ dinner	6fDU=>E
⏎ dirección	RX<K^NB
⏎ direct	S?LUXB-
⏎ diritti	<fGD:JC
⏎ disdetta	aDe?%A7
⏎ distinti	VIPC[K5
⏎ dit	Fa?GMZ=
⏎ dividend	6?Jb<G]
⏎ division	@^LIELV
⏎ dni	BeJFCJ=
⏎ do	R?J@MSV
⏎ dob	>VJIEJV
⏎ document	QB@:QC^
⏎ documento	2IFaHAX
⏎ does	a;@T<FQ
⏎ dog	Z]EB9BL
⏎ don	U:;QK@X
⏎ don't	MNN[1DS
⏎ done	GiF:3GD
⏎ door	A5I:G^d
⏎ dopo	F7hFQHE
⏎ dos	XZG?AW7
⏎ dossier	MH:Ma;E
⏎ dott	@STMBNU
⏎ dpto	]YB=JKA
⏎ dr	T@PR@Ba
⏎ driver	aSESF:C
⏎ drop	YDC8S?X
⏎ du	%VF?TfP
⏎ due	^:ERC=W
⏎ duplicata	XJNBQB?
⏎ duración	BVaH=I?
⏎ durata	AZT@F_7
⏎ durée	<Z[><HL
⏎ duty	YSJAQ@8
⏎ débit	I@@3eG5
⏎ début	6aQ=/>Z
⏎ décembre	HXQVQG7
⏎ déjà	PNUY=BG
⏎ délai	Z>SRLH6
⏎ délivré	EbKHGH@
⏎ délivrée	=bCE[F<
⏎ départ	VTBO7BW
⏎ dépôt	NWBV8[>
⏎ día	;ABG?Eg
⏎ e	n/3K>WK
⏎ each	4KObDB[
⏎ early	7SQ;9dL
⏎ earning	4BKr;GJ
⏎ ecco	UHCT:VV
⏎ een	RZ5BKa6
⏎ eerste	MaFa,:.
⏎ efecto	BfLI8FD
⏎ effective	BmOCSE2
⏎ eft	Y=IaGH<
⏎ eftpo	0OOLoLG
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E8NE;
⏎ ein	a[M@DD0
⏎ einbauschrank	[DH8NX=
⏎ einddatum	9q<@C?1
⏎ einde	4eB:9@Y
⏎ eindsaldo	W8?9<;]
⏎ eine	FB=H8_a
⏎ einfacher	aONMCON
⏎ eingang	HARa>IU
⏎ einkommensteuer	bCHS<KC
⏎ einladung	?@HIIJc
⏎ einzahlung	nHK;6GH
⏎ el	U=PQE6a
⏎ electricity	UaNR?BH
⏎ elle	YK<9UEW
⏎ elternbeitrag	SEC<^F?
⏎ emergency	jMIK1@G
⏎ emil	Pe?D?F:
⏎ emisión	S^JEUG4
⏎ emitida	i>JD:CB
⏎ empfangsschein	bIJLCMJ
⏎ empfänger	H7AZ6DW
⏎ emplacement	KZMMWN@
⏎ employee	.=?cREa
⏎ employer	0S@D8Bo
⏎ employment	@FL^GKP
⏎ empresa	4WEDYFZ
⏎ end	I=^F;@b
⏎ ende	1AR<F?i
⏎ ending	:WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	a>MTHKU
⏎ enfant	TTQ;WD9
⏎ engineer	>NIBPHZ
⏎ english	C;LIHLh
⏎ enjoy	?HA[QB[
⏎ enter	3^LEcTD
⏎ entrada	WQDB7Ga
⏎ entrega	PBIi+:>
⏎ entregado	P>C[O;K
⏎ entri	aKW=@CM
⏎ entro	c?55T95
⏎ entrée	K[=;F>]
⏎ equipo	EbMCJD:
⏎ er	l.N>Y4)
⏎ es	O4MK^<M
⏎ esporre	DVJD@EY
⏎ estado	9]Q<YGO
⏎ estate	W?W[:@A
⏎ este	>C?;bHa
⏎ estimada	P_>SUB=
⏎ estimado	ATOXPU<
⏎ estimat	<TCS?XR
⏎ estimate	H=K<;g;
⏎ estratto	W?P6HEV
⏎ et	Q/MFQZU
⏎ euer	b?T<<GK
⏎ eur	b"1aE/"
⏎ euro	n(,<M-P
⏎ exam	c>TAD9L
⏎ examen	RbA=8RE
⏎ exces	<a]T3C8
⏎ exigible	d<C?LC:
⏎ exp	9b:=6]5
⏎ expect	39Gg<@Z
⏎ expedición	FaEJHG@
⏎ expediente	gGLHBGG
⏎ expir	Ek,:-d"
⏎ expiration	>eBE=b9
⏎ expire	7YT>:[:
⏎ expiry	4kGFE9J
⏎ extra	jNE61=S
⏎ extract	RNUNYM9
⏎ extracto	AVEA:Jc
⏎ extrait	GGaVEMC
⏎ factura	VT:?U?B
⏎ facture	V68-b9M
⏎ factuur	bS>.N93
⏎ factuurdatum	hBEE@E?
⏎ fahrzeug	;j=ECG7
⏎ fait	MS@6TKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A55=;
⏎ fall	R56SM=^
⏎ fam	aaGA:@9
⏎ familie	M>VH[H?
⏎ famille	9ZQ?hJ;
⏎ family	QcBCT6E
⏎ fare	>5G<b;V
⏎ father's	J9NMTM_
⏎ fattura	_3:'X:7
⏎ fd	@RDMDLY
⏎ fdo	Q?K<aHL
⏎ feb	g.B8BI[
⏎ febbraio	RAF>EWX
⏎ februari	[07a;27
⏎ february	X"GKPEc
⏎ fecha	HQHWI:V
⏎ fed	CGMaJNB
⏎ fee	NFIOc/B
⏎ fees	]>N2P;T
⏎ feliz	>UTD;[=
⏎ ferie	@DKfHH8
⏎ festgesetzt	aHHZ<I?
⏎ fibra	>:;F]bF
⏎ fiche	=PHc=L=
⏎ file	<bHU<GW
⏎ fin	8aKLH7U
⏎ final	a/CTUT%
⏎ finanzamt	a:@:6DM
⏎ fine	VYG/[2:
⏎ finish	WY?B9LP
⏎ fino	:>YD@aH
⏎ fire	a3FCC@c
⏎ firma	W=YS?BW
⏎ first	N69QUZT
⏎ fitt	9XBD@_T
⏎ five	<[J_BEB
⏎ fixed	A]F7=C[
⏎ flat	]]:NDT7
⏎ flight	:NK[9B]
⏎ fond	PFE@?F^
⏎ fondo	fQC:@DO
⏎ food	IRKRV=Q
⏎ for	<GE8fZR
⏎ forderung	fIFDAK>
⏎ forfait	PT=RSFM
⏎ form	a<?OJ6S
⏎ forma	:KW9iF:
⏎ fornitura	aMNJDMM
⏎ four	bSFK=@:
⏎ fr	O00//5o
⏎ frai	aSO[%@1
⏎ franchise	T;WTYI<
⏎ frau	L9GNNMa
⏎ free	+PF:1nK
⏎ freundliche	GSXTSH:
⏎ fri	PEGER@Z
⏎ from	2ZESK4a
⏎ fuel	@IJTiH;
⏎ full	MSB8TX>
⏎ fund	BXAX,:a
⏎ further	J3@aVEY
⏎ fällig	XSC-Z<"
⏎ fälligkeit	hQR-?C9
⏎ fälligkeiten	bJIGJKD
⏎ février	PRNZ3CD
⏎ für	U@KSPIM
⏎ g	JOV;Q@U
⏎ g'day	4_U<KLG
⏎ gaat	I5bDWI?
⏎ galette	BCGDR?b
⏎ garage	WPC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	@gD:Z?7
⏎ garantiebewij	CgBE>D>
⏎ garantía	@]FUTE>
⏎ garanzia	AcA>VP>
⏎ garde	YJUT@JG
⏎ garden	;=VGN<f
⏎ gasto	gM>PFG<
⏎ gaz	N;REWTJ
⏎ geb	YaKDDJ>
⏎ gebi	<hED6G>
⏎ geboren	E]B;>=T
⏎ gebühr	baCO9?4
⏎ gebührenbescheid	kGDH8LD
⏎ geen	TLa=FR;
⏎ gegen	U@ETM_8
⏎ geht	^@COKF8
⏎ geld	c8J=8CN
⏎ geldig	4wB84.:
⏎ geleverd	Z?BN^A4
⏎ geliefert	=BDaXBF
⏎ gelieve	pBJD2HB
⏎ general	aKJEBHV
⏎ gennaio	^DJJD=W
⏎ gent	OSL@NGV
⏎ geoff	aRFADGL
⏎ gerät	EdEIECB
⏎ gesamt	i>:JHP/
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	J?VICJX
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKE[
⏎ gift	9iEQX32
⏎ give	9aC@CI^
⏎ given	?bJHFFN
⏎ già	EXPDYI?
⏎ goed	BOBQgJ8
⏎ good	0q?M3S@
⏎ got	3;E=fZK
⏎ government	HCLFSIa
⏎ graag	aFIA9BX
⏎ grab	]@E:JUR
⏎ gracia	dHP2G<?
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDA6Q
⏎ grave	WcADDI9
⏎ grazie	YYBI56c
⏎ green	^VWJ;G@
⏎ groet	b]EGJ;*
⏎ groeten	7aMGBEU
⏎ groetj	YAN@NBU
⏎ gros	9GGa8?]
⏎ ground	i?IB?I<
⏎ grund	?;D>[Ab
⏎ grundabgabenbescheid	aHHGJLA
⏎ grundprei	C_L?T@>
⏎ grundsteuer	XCCIWF9
⏎ gruß	ZOW4UB/
⏎ grüezi	AZUFTK@
⏎ gst	iHV??I9
⏎ guarantee	CcFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIAI<
⏎ gute	?H^PJDU
⏎ guten	NNJWI@Q
⏎ guthaben	--;S.2m
⏎ gutschrift	7=Gk7EB
⏎ gültig	1cH91EJ
⏎ h	a<<RS5O
⏎ ha	UM/NP:V
⏎ haben	aDLNHOJ
⏎ hai	X3fALJC
⏎ half	a6LQERD
⏎ hallo	MfCVE7=
⏎ hand	NJGb@C:
⏎ handteken	SUEBYK?
⏎ happy	B^a:[5F
⏎ hartelijke	:[VIAHG
⏎ hasta	@_9;7aC
⏎ hauptforderung	aMJMHOK
⏎ have	F;OD?Vd
⏎ he's	e@K<>CQ
⏎ hear	?>H:]F^
⏎ hebt	JZGWRM?
⏎ hecho	UAF>6b<
⏎ heizung	F@IRaJQ
⏎ held	@KMEKDc
⏎ hello	SR@E[,M
⏎ hemo	A[=ZRG:
⏎ henk	a@?KWM>
⏎ here	JaVW:I4
⏎ here's	?;P=S_Q
⏎ herr	kaG<*8E
⏎ herrn	[MFJYK7
⏎ herzlich	ATJFHIa
⏎ herzliche	?YPAZIA
⏎ het	]"NX0:d
⏎ heur	MBHj>I;
⏎ hey	YPa?IL)
⏎ hi	^NAJW;B
⏎ hierbij	<WN;=Aa
⏎ hiermit	<aM<JKH
⏎ hire	~?PC&G6
⏎ ho	ONGaEJ=
⏎ hochachtungsvoll	]@TRKL?
⏎ hoi	OTNGZC:
⏎ hola	J[K8KTF
⏎ holder	Bu@a35"
⏎ holiday	HEOf:LL
⏎ home	DY<4T>Y
⏎ honorair	aGKW5J?
⏎ honorar	OEHX7GV
⏎ hora	:=EBRKg
⏎ hospital	ETKG=K^
⏎ hot	B;HGABi
⏎ hotel	<7DW5aR
⏎ hour	=MEY]>N
⏎ hous	MFNc=LA
⏎ house	UIQXUF<
⏎ how	INV8cT=
⏎ hr	1W@]V=N
⏎ hst	dFXL>IH
⏎ huur	=M]7]>M
⏎ huurder	A^]G@H9
⏎ i'd	aKDEHID
⏎ i'll	UGI]<=L
⏎ i'm	]NLA29V
⏎ iban	a>D5NBN
⏎ ich	[52QN=Y
⏎ id	U]KUGK;
⏎ if	eKIS5?U
⏎ ihnen	^COA7JN
⏎ ihr	KWNGK,U
⏎ ihre	B[He5:V
⏎ ik	@JGALEe
⏎ il	RMJQM>O
⏎ im	T_DNV@0
⏎ immatriculation	EaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	GV;L]=@
⏎ importo	NJTVUH%
⏎ imposta	aAC;SIE
⏎ impuesto	d<?=KCM
⏎ impôt	M;FV/C_
⏎ in	>EMaL>]
⏎ incasso	Y>U<AF^
⏎ información	H<N@KD^
⏎ information	Z;MGEK]
⏎ ingang	?k<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	U>F^1EM
⏎ inh	PY]I?HF
⏎ inhaber	Bh@GC@<
⏎ inicio	[ZO?4=C
⏎ inizio	IRB>2YX
⏎ inkomstenbelast	LAI^<FB
⏎ inscription	VJ>@OBY
⏎ inspect	ESD?BDV
⏎ install	?cCG7TR
⏎ instalment	vQA(4>H
⏎ instruction	6[M8GGV
⏎ instrument	?YH>:Da
⏎ insur	7oSF,@F
⏎ insurance	a3HNNE>
⏎ int	bGIE=JD
⏎ interes	BPLA>Hb
⏎ interest	a:LQ"9d
⏎ intervention	XMHHYE>
⏎ intestatario	PTJEXD>
⏎ intérêt	=VM5D?f
⏎ inv	R@F0i>8
⏎ invoice	WMC8PSO
⏎ irpef	:@HPCE]
⏎ irpf	?AIW>FV
⏎ is	W0YX>SM
⏎ iscritto	:OV<AA_
⏎ issue	bIYX6F+
⏎ it	IDKhEHN
⏎ it'll	AaJd;A8
⏎ it's	K@;HIbY
⏎ item	@IPa>6Z
⏎ iva	j/5CBJP
⏎ j	U0PTURG
⏎ j'ai	TBM<VFQ
⏎ jahresabrechnung	XEHVKH?
⏎ jahresbetrag	RBCB]E=
⏎ jahresgebühr	JLN@aJK
⏎ jahreskarte	AgFFDJ<
⏎ jan	d%E9;Bd
⏎ januari	UJJT>2T
⏎ je	FAT^R;K
⏎ jean	UIIXGK@
⏎ jens	NOIHaJ:
⏎ job	dVAHB4A
⏎ join	EL>Z5d?
⏎ jour	<@R>^Ga
⏎ july	cHBM/FP
⏎ june	I/RSYVH
⏎ juror	:BKTFEd
⏎ just	aV59MHK
⏎ k	QQ6UZEK
⏎ kan	a?DAMJX
⏎ kantoor	PRIYUK>
⏎ kassenzeichen	n@AA=D9
⏎ kaufdatum	?h@?:<=
⏎ kaution	[[AF3E<
⏎ kd	YBPa:FC
⏎ keep	8SETMOY
⏎ keine	9a9[5AE
⏎ kennzeichen	jP@<,CM
⏎ kenteken	BhB;N<I
⏎ key	LPHVUE?
⏎ keys	BXH>[?S
⏎ kg	XXCY696
⏎ kind	PO<1X>T
⏎ kindly	j2BOHAK
⏎ kit	L=D[VGH
⏎ klant	TKCDM:U
⏎ kleine	OPRLYL<
⏎ km	CVI>e<;
⏎ konto	QI:X/@]
⏎ kontoauszug	9OH>;Ff
⏎ kopie	RGJ?WKB
⏎ kosten	ZJ=a1AQ
⏎ kr	a:G?YJ6
⏎ kunde	cZ@LHB,
⏎ kundennummer	QNF<]GF
⏎ kündbar	?0sE<?>
⏎ kündigung	H:_EP?L
⏎ kündigungsfrist	@SPIRJQ
⏎ kč	i13W"4%
⏎ l	KG@<TBa
⏎ l'abbonamento	;[SLULC
⏎ l'assemblea	GFYG]M?
⏎ l'importo	4GFl?KB
⏎ l'équipe	HR[SB;M
⏎ la	JWVHT?J
⏎ laatste	BS_KAW-
⏎ labor	CEK?TBa
⏎ labour	W@J=aB=
⏎ landlord	>e:I_F?
⏎ las	@*SFX@c
⏎ last	LSD<GUW
⏎ late	U1C1UGY
⏎ laufzeit	1bZA3T0
⏎ lave	UQCHZE@
⏎ lavoro	g@GB9IV
⏎ le	BYNm;8K
⏎ leak	CFKIfLA
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	lC2Q/7J
⏎ left	TZ=Aa:/
⏎ leider	QEUG8M]
⏎ lesgeld	]RI:SD=
⏎ less	[HFFZ:,
⏎ lesson	VAT>aB0
⏎ let	CQ?5YWQ
⏎ letter	aB<98De
⏎ lettura	Y;BC;Ce
⏎ letzte	a_/@CIN
⏎ letzter	FQ^2/[H
⏎ lever	7<E_8aF
⏎ levy	lCCATB5
⏎ licence	RcK:P62
⏎ licencia	CfWD5I:
⏎ license	O^MMIL?
⏎ lid	NZLX:A;
⏎ lidnummer	HZVA8V=
⏎ liebe	LNPQR:N
⏎ lieber	6a8dU;:
⏎ lief	=RURAFX
⏎ lieferschein	ICHM?G_
⏎ lieferung	S>Ba9EM
⏎ lien	bFLI<JW
⏎ lieve	H:RHOI]
⏎ liever	U[ZE6H9
⏎ lift	S0;7a9Z
⏎ ligne	V@?PPGS
⏎ limit	FUGFCa;
⏎ limpieza	c@BEDGU
⏎ line	TEE<O>[
⏎ linea	fL?;.BS
⏎ liquidación	j=EO5T8
⏎ livré	aTGS;=G
⏎ lo	,=UjMCR
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNGIJ=
⏎ location	]CTD@GX
⏎ logement	R]K>RI7
⏎ lohnsteuer	4=Ea=BV
⏎ loonheff	;=F_=FQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA6F8
⏎ lordo	;GJgBG:
⏎ lost	YYSR8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VY?1SU=
⏎ lugano	]RLH?MB
⏎ lugar	a=FF?KY
⏎ lunch	F@KMOGa
⏎ luz	GSSSYI=
⏎ läuft	=_MDXC5
⏎ línea	R5G<aE=
⏎ líquido	;8Ek0@J
⏎ m	PF<[:MY
⏎ ma	@4GA;Ml
⏎ maak	qEED6JG
⏎ maart	[>SNM?<
⏎ mahngebühr	hKCM=NE
⏎ mahnkosten	ZI>KXNG
⏎ mahnspesen	cIKMAMH
⏎ mahnung	mJKJ1L>
⏎ mail	TS=a?IE
⏎ main	V<HIESZ
⏎ maintenance	c@J>6IW
⏎ make	aNME>KV
⏎ malgré	nC@K@NA
⏎ manager	9LFTSKa
⏎ mano	h>CESD?
⏎ mantenimiento	=TQJYKD
⏎ many	U@NCTAO
⏎ mar	E7GJEFj
⏎ march	O@>a2SO
⏎ marcu	Z<HMF@_
⏎ margaret	hW75J<7
⏎ mars	D?Eg0<@
⏎ marzo	J8=X9Rf
⏎ material	?RKLNaU
⏎ math	=?G=>Ug
⏎ matricola	NaHB8BI
⏎ matricule	RIOFYM?
⏎ matrícula	Oe<<GS3
⏎ maturity	5bKY;DG
⏎ may	V-8S]5Z
⏎ me	i;?<9>S
⏎ mededel	g:AB4D[
⏎ medical	TWI;PIJ
⏎ medicare	KFKa<LW
⏎ mei	GVCa:AL
⏎ member	MMK^9BT
⏎ membership	s[J;"9,
⏎ mensa	e;GGFJK
⏎ mensualité	Xa=OCED
⏎ menu	eQSBA=A
⏎ merci	Y8<R[Q5
⏎ met	7CVHS]V
⏎ meter	dOEQA>L
⏎ meterstand	JH=:PB]
⏎ method	4EHJjKZ
⏎ mevr	L5ETPVW
⏎ mevrouw	<@E]WRS
⏎ mi	HKQ6E<d
⏎ miete	MZQ:5@N
⏎ mieter	8_TOMDD
⏎ mietvertrag	M^>S7F7
⏎ mietzeit	SWRLEK<
⏎ mileage	NWJW<KR
⏎ mini	=:SIZLX
⏎ minimum	iSO7DC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	OFL7a<P
⏎ mitgli	W]UA@D<
⏎ mittwoch	G=D?DGe
⏎ mme	BX9QgK5
⏎ mobile	>@G=9Gn
⏎ mode	9@L8vF0
⏎ model	EVFD7YK
⏎ moin	T9YFYJ8
⏎ mon	U:H>F<a
⏎ money	a?GLM=K
⏎ monitor	d[DG7E<
⏎ montage	L9?6WRT
⏎ montant	K9?cN7S
⏎ month	XXML4RJ
⏎ monthly	MRZN11]
⏎ monto	Q:=5_GQ
⏎ monture	J;APaC?
⏎ more	YESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Tb=A88+
⏎ mother's	N:NJJaR
⏎ motivo	.FOYZDb
⏎ motor	;q@@4[.
⏎ move	2KQT4Mc
⏎ moving	a?[NIN?
⏎ mr	FS9TGJ[
⏎ mrs	cPJOG<E
⏎ ms	>MH=W;e
⏎ must	KcE?<V3
⏎ mutuelle	cDI=IJ@
⏎ mwst	w?:=7=O
⏎ my	Y.>89<o
⏎ ménage	dHJEBIC
⏎ möchten	8^YHFM:
⏎ n	7k<?TKD
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	l@>AJC;
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	LnNNNN1
⏎ nd	o<F?G>C
⏎ ne	1SGEgXQ
⏎ net	O*<yB70
⏎ neto	HAGk0<8
⏎ netto	E*8t#3I
⏎ neu	?MYEE^<
⏎ neue	?3SFTUW
⏎ neuer	EJGKQ=a
⏎ new	T.QGFWZ
⏎ next	EVPRI:O
⏎ ni	DJNaHM>
⏎ nicht	8aUUGR<
⏎ niet	GQECb:K
⏎ nieuw	UANC7Da
⏎ nieuwe	JVUE8AX
⏎ nieuwjaarsborrel	>>SAE>c
⏎ nieuwsbrief	?TWMIJR
⏎ night	W9CL5^S
⏎ no	"U.TdSb
⏎ noch	BJR;f=L
⏎ nog	VZA.X;7
⏎ nom	8gHGCP:
⏎ nombre	<S@;?Bd
⏎ nome	NW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	9[TUVSA
⏎ nonostante	cJIIFNJ
⏎ normal	I;EM;V]
⏎ nos	KGIaL>O
⏎ not	OWMU"f1
⏎ nota	BLCaU<E
⏎ note	X,NLRPB
⏎ noth	"5=2|Ig
⏎ notice	XBSDK9a
⏎ notificato	j@JF<GB
⏎ notre	RQQBUF:
⏎ nous	GBKVR4a
⏎ nov	E3AHIQf
⏎ november	b8AR@@S
⏎ novembre	VFSAUJ@
⏎ now	N^G<WC5
⏎ nr	IcIP;HA
⏎ nu	DP=I=aa
⏎ nueva	Q<UAaEM
⏎ nuevo	C=HaA[Q
⏎ nulla	:DGBlI9
⏎ number	ZaGW4CD
⏎ nummer	5eC@OFA
⏎ numéro	GAKHNMb
⏎ nuovo	N>XICIa
⏎ nur	16A:Uq1
⏎ nº	6dB:GG[
⏎ nächste	BaQD=1O
⏎ nächster	lAUC2DF
⏎ née	Y[I?CHM
⏎ o	MaN84;W
⏎ objection	aJNKJOE
⏎ objekt	T<=?ZIN
⏎ objet	MaR<A=Z
⏎ oct	<HJU[HP
⏎ october	a:C69Jc
⏎ of	YaFIF3C
⏎ off	9WR>I6a
⏎ offen	rDC?=G3
⏎ offence	c>GOGHJ
⏎ offener	FVND]K:
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	E?OHaL[
⏎ offre	F==FFl>
⏎ oggetto	SUFRRR<
⏎ ohne	XNh@/>:
⏎ old	PG;SK=Z
⏎ omschrijv	DOQU^I:
⏎ on	lJ==EHI
⏎ onderwerp	ROWJPL<
⏎ one	NPW(FbA
⏎ online	[F@HT>R
⏎ only	a<C:9a:
⏎ ons	L=QF[JK
⏎ ontvangen	):?-|?8
⏎ onze	O=UIPIW
⏎ open	/GUB9Wq
⏎ openstaand	+GI?lH^
⏎ opgemaakt	LRE:DTW
⏎ ophalen	FGJXO@Q
⏎ opvang	cEHB>GB
⏎ opzeggen	9IiH2F=
⏎ opzegtermijn	=<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F3Q=6@i
⏎ orchard	FDLG>aW
⏎ order	/G;wCa1
⏎ ordinary	BCLaCTP
⏎ ordine	H6Kl1?1
⏎ ore	>9H_XCQ
⏎ original	[JOEWB6
⏎ otherwise	_EXJHE>
⏎ our	X2ABFgV
⏎ out	L4>6V<a
⏎ outstand	^1>SW:,
⏎ over	b?>H?a6
⏎ overdue	]EN?YI/
⏎ overtime	<AFOBH_
⏎ owing	?BLLbFO
⏎ owner	Aa@Q^>6
⏎ p	P8VUN>W
⏎ paar	?9:lIC5
⏎ pacht	Z<:?Y@<
⏎ paciente	a5A7ODX
⏎ pack	QPGX<@R
⏎ paga	0:EXmS1
⏎ pagabile	n>@=/D:
⏎ pagada	6:YEkLA
⏎ pagado	9LAXg:+
⏎ pagamento	LDCQ]68
⏎ pagar	[KJ>RE>
⏎ pagato	.MCViA6
⏎ page	<ID>@Ed
⏎ pago	T:PG]>2
⏎ pague	gFEC3QA
⏎ paid	)ORYtA5
⏎ paiement	c?JPDO6
⏎ pakbon	@;Gj5B6
⏎ paper	Z1W9Q=V
⏎ papier	G;?:;:k
⏎ par	WaIY:D8
⏎ para	R9cO9U@
⏎ parent	P9JATC^
⏎ parish	M>FHF[T
⏎ park	BDC1[Nc
⏎ part	QV=CF0V
⏎ parzelle	Mf<43=B
⏎ pas	QV^8+8S
⏎ pass	=fEAB>E
⏎ passage	^HICU<A
⏎ passenger	U2H=A=c
⏎ passport	cID4?@Q
⏎ passt	T8]R=;O
⏎ passé	TXD85YQ
⏎ past	U;U>9Fa
⏎ pasti	e=FFPF<
⏎ patient	LL>8^CX
⏎ patiënt	T;>GZBH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIXH5
⏎ pay	~1?R";M
⏎ payable	V09gB/2
⏎ paye	@@Ji@I8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	b4>b?L:
⏎ payroll	P>IJZJQ
⏎ payé	CME5q<5
⏎ paziente	@NC>d@R
⏎ pedido	H7Do-B,
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:ZH@
⏎ pensioenpremie	>?IVBIV
⏎ pension	1BHd8FS
⏎ pensioner	T?Ja;=K
⏎ pensión	C6AZB=b
⏎ period	5jMM3RY
⏎ periode	a4ROE@;
⏎ periodo	Y6HKSES
⏎ permesso	DfJHGK<
⏎ permit	Um?O5>)
⏎ personal	NaAJRCA
⏎ período	XBIY<JN
⏎ petit	FN_EYG9
⏎ phone	STSA=JV
⏎ photo	[aQ?5>K
⏎ piano	YXD;XD<
⏎ pick	:=AbYNR
⏎ pin	3YF:n88
⏎ pitch	S_UCBH<
⏎ pièc	DfJHFG@
⏎ plac	]>IAVW8
⏎ placa	]XB?IF9
⏎ plan	RMWKP8E
⏎ plann	?PTDFB]
⏎ plaque	X[DT9D4
⏎ plate	T_D?A9G
⏎ plazo	Q=R7a?@
⏎ please	MJAEN:a
⏎ plot	EgA8Y:@
⏎ plus	<<XQCSU
⏎ poi	6WC:>]Y
⏎ poli	:QX?SAX
⏎ policy	QhBMC@B
⏎ policyholder	K[9BJEP
⏎ polisblad	CaCJDII
⏎ polizia	QUEH;HW
⏎ polizza	LeKB7H>
⏎ pool	R@DCa=T
⏎ pop	W9Fa?9a
⏎ portare	;:@GCKj
⏎ porto	O=EC=Ga
⏎ pose	B>C?ScR
⏎ position	K@GSKNc
⏎ post	.WW;H>b
⏎ posto	8_KA;]=
⏎ pour	T=]9EUL
⏎ practical	?PEEGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=VJBBX
⏎ preaviso	FEcHFH?
⏎ preavviso	H6[F=Ka
⏎ precio	NHZD5TR
⏎ prei	?aG8F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	R@^C=CP
⏎ premio	NdN?D;0
⏎ premis	DcIABHK
⏎ premium	Xa--NA@
⏎ prepar	CCJD?aa
⏎ present	SDY=6ST
⏎ prestazione	iBFP5G@
⏎ presupuesto	<;A;GlD
⏎ preventivo	D4;40r3
⏎ previou	f;GNJJJ
⏎ prezzo	NIb>8QK
⏎ pric	E/TFNiE
⏎ price	;LTQ3_W
⏎ prij	@P]L?Y>
⏎ prima	T^R9EG?
⏎ prime	LXVL@SG
⏎ primer	]CD@C?X
⏎ primera	@TDMJaC
⏎ principal	aLV1CAR
⏎ print	HEa>YP;
⏎ prise	KMF<T=V
⏎ private	A^[K@GJ
⏎ prix	S_I=3[2
⏎ priya	6cCY;?E
⏎ prlv	EFLB8Md
⏎ process	QWLa=H7
⏎ prochain	?SHAR>X
⏎ prochaine	e;O<9AW
⏎ product	/ZY;aG/
⏎ promemoria	7FVF?Cf
⏎ promoción	?;DFEg>
⏎ proprietor	AbIJCLH
⏎ prospetto	UAGD:UX
⏎ prossima	NQWCM=P
⏎ prossimo	:ATaJFM
⏎ prot	TSQH=NP
⏎ protection	8bOC;X9
⏎ provider	A@NR?Mb
⏎ provision	g@EJ5HC
⏎ prämie	BiN9-DO
⏎ préavi	CVTKCL@
⏎ prélèvement	b/JSA>Z
⏎ prêt	KR@=^?F
⏎ prórroga	W>aH=F?
⏎ próxima	iUD<@?D
⏎ próximo	?8^j+AI
⏎ ps	VBa_7J0
⏎ puede	Q[QU9H5
⏎ pulizia	rAB=2G>
⏎ pupil	bCHBDFO
⏎ purchas	KfEBS?0
⏎ put	LaG<L=O
⏎ può	dG;W7DC
⏎ páguese	kHKC8G@
⏎ période	WRRa6C;
⏎ póliza	SeW@=>/
⏎ qty	Y>FT,:[
⏎ quarter	n:E<5CG
⏎ quarterly	H@Z[VG4
⏎ que	VQLUTE6
⏎ queda	JEH=aBA
⏎ queri	h<DCXG1
⏎ querido	9NQFCG_
⏎ question	JZ=ZTHA
⏎ quittung	,BG7rH@
⏎ quota	KJF7Z;W
⏎ quotation	*>E85{2
⏎ quote	.B>9NmW
⏎ r	Z@6aM;D
⏎ raccomandata	hJFKENJ
⏎ rappel	[?OVLG4
⏎ rata	a.AMOM@
⏎ rate	aVWSC4)
⏎ ratenplan	i?D2ACA
⏎ ray	ZQDd/:/
⏎ rd	M@JAUD[
⏎ re	RWZEVF<
⏎ read	SHA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>MF^
⏎ reason	LT@MNDW
⏎ recargo	kGHF:KC
⏎ receipt	6(BD~2-
⏎ receiv	G8GJk>8
⏎ rechnung	h;<JQ:&
⏎ rechnungsbetrag	^CG<RA;
⏎ rechnungsdatum	V:>9ZB?
⏎ rechtsbehelfsbelehrung	XEEE[M?
⏎ reciba	FJPTaM<
⏎ recibimo	6SG@XMW
⏎ recibo	<1>UaA]
⏎ reconduction	A<kMDKB
⏎ record	?GLb>FS
⏎ recuerde	L>YJWLG
⏎ redevance	[TZG;LD
⏎ reference	URCKWX3
⏎ referencia	NIEX>NY
⏎ refund	)BEw?>;
⏎ refuse	eKNGBM>
⏎ reg	PW?_>?5
⏎ regard	HZMaY@/
⏎ regd	OaNMPM=
⏎ register	,Z:RLGa
⏎ registration	UjBB1:@
⏎ rego	aDGFVB?
⏎ regular	@@YfHM@
⏎ reken	e<?BI>=
⏎ relance	aNMHBKM
⏎ relevé	?7<G_;_
⏎ remain	PWE0YB:
⏎ remboursement	RBGa6G<
⏎ remi	BIN_YC:
⏎ reminder	UPHETJ:
⏎ renew	UgUC67"
⏎ renewal	QaH7D;F
⏎ renouvellement	GTQIA:R
⏎ renovación	3DiABCF
⏎ renseignement	@JVZYNE
⏎ rent	aKAGG8O
⏎ rental	]C^FBO@
⏎ rente	8Y>X6:W
⏎ repa	a8C7WS<
⏎ repair	V:QC8Ra
⏎ replace	R:HCR_2
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hO
⏎ report	A*?4P1m
⏎ reprise	V@QARET
⏎ reserve	QFIGS_>
⏎ resident	DiX=O8@
⏎ respect	MSKYNK>
⏎ responsabilité	US@G@ZB
⏎ rest	[6>F32^
⏎ resta	[YC9KB?
⏎ restbetrag	a>D5W<;
⏎ reste	U0;%j>4
⏎ restzahlung	P;J6XF@
⏎ result	DJBJ:Nd
⏎ resultado	QWFS=AK
⏎ resumen	RTB:7Ia
⏎ retour	)6BgN7_
⏎ retrait	^DI?KEV
⏎ retta	n:<:I<9
⏎ return	BG7KKHh
⏎ review	;KIFCHa
⏎ reçu	9PN@n>1
⏎ ricevuta	:5C.nAP
⏎ rien	?aVBRF=
⏎ rilasciato	<e@>?AM
⏎ rimborso	:HTe>KG
⏎ rinnovo	;IfI8FA
⏎ road	;6I<]Dc
⏎ roam	:<YJlGC
⏎ rogamo	eHE<AEE
⏎ rol	JDHa<DC
⏎ roll	a7a@5PG
⏎ roof	LKUE=@]
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	T@E8A_X
⏎ rs	aFMPHKA
⏎ rue	CS?M=[Z
⏎ runs	9aLD;UO
⏎ rupe	>DOSNGa
⏎ règlement	NAU7aA<
⏎ réf	TTPU:BP
⏎ référence	SFJH=La
⏎ réglé	X<H5UA;
⏎ résiliation	Q:eL>HE
⏎ résultat	7gCB@R?
⏎ rückzahlung	);As=B=
⏎ s	M=Ma>BZ
⏎ safe	PULAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BBOAi
⏎ salaire	6HJ_5LX
⏎ salario	7RE]:CS
⏎ salary	;>EcBI[
⏎ saldo	B"5<P+~
⏎ sale	83NfHb@
⏎ salle	YMD?6VZ
⏎ saludo	YOaD6J>
⏎ salut	X3[:VAK
⏎ saluti	_;aJAJC
⏎ samen	f:=;T?:
⏎ sans	>BbY/aE
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	1<VCWXR
⏎ sauf	iICKBLF
⏎ saving	@U_GGNN
⏎ scade	;iE<]?.
⏎ scadenza	QfJ,M+0
⏎ schade	<N7_TDQ
⏎ schaden	>QBf=H@
⏎ schlussrechnung	UJJX?GD
⏎ school	[2Q9_=F
⏎ schön	R=QA[>C
⏎ se	U,aNVQ<
⏎ season	>bVFS@B
⏎ seat	ZVCR-a?
⏎ second	r=BA=6L
⏎ section	>]BIbK9
⏎ security	NIa^M?5
⏎ see	<FNLXZR
⏎ seen	a[JF>L@
⏎ segundo	m;@9GO7
⏎ seguro	ZUPP-?M
⏎ self	KEJO<N^
⏎ send	Q2DRCJZ
⏎ senior	LOLV=UR
⏎ sent	ZKaF;BC
⏎ senza	[VGKEJ@
⏎ september	_NDX4D@
⏎ serial	CtDF<:*
⏎ servic	CKG<2Ei
⏎ service	S^M:Q:E
⏎ servicio	NMRRR@J
⏎ servizio	M6]H^J8
⏎ session	G_@NJ=I
⏎ settle	qEH<5;;
⏎ settlement	e:JMJ?:
⏎ sewerage	dNNJDN>
⏎ señor	TGa;PDF
⏎ shar	=BIY>D]
⏎ sheila	OFML=N^
⏎ shop	>SHC@Db
⏎ should	EHaTS=P
⏎ show	>[<H)cF
⏎ sie	CNFeEIK
⏎ sig	aO=aA>C
⏎ sign	#TJMELg
⏎ signature	U2VaC;S
⏎ sin	>AEEK[a
⏎ since	N]LWE@D
⏎ sincerely	ELWE@H_
⏎ sind	?M^HCHO
⏎ single	MaKFXI0
⏎ sink	dINH@LC
⏎ sir	GjBHJF7
⏎ sister	M@H:d>I
⏎ site	BGPVG?a
⏎ six	e>CG9UV
⏎ sneek	Z8NU<Z:
⏎ snow	P?IFZEV
⏎ so	73=TX;i
⏎ socio	YTM:HCM
⏎ soep	LFDF9Dd
⏎ soft	YIM>VI>
⏎ sold	=W>JKUT
⏎ solde	F4;DW2f
⏎ sollte	dKPB>I@
⏎ sommation	iCHJBL?
⏎ somme	r?Q4;CC
⏎ son	m<K2*9<
⏎ sono	]5XESFB
⏎ sonst	C@WDCa=
⏎ sorry	=,AbL8c
⏎ sort	jBKD9EP
⏎ sostituzione	PKD>MDZ
⏎ sozialversicherung	@?JbGE@
⏎ special	;=IN_^;
⏎ speed	N<WG]HD
⏎ spend	9fG@7]3
⏎ spese	x@@=IE;
⏎ spett	MIP@LTX
⏎ spring	b7DRAOD
⏎ sr	SOF]KE8
⏎ sra	F5HWOaH
⏎ st	Y7COG?Y
⏎ staat	nG@;6H=
⏎ stamp	]CHM+@a
⏎ stand	Q,A/S5i
⏎ standard	DVXaAO?
⏎ start	0aJDHf5
⏎ state	M9L[FB^
⏎ statement	Y*GNJA[
⏎ station	=KGJAW_
⏎ statu	+]KJrE8
⏎ stay	=g9VSG5
⏎ steuernummer	cEHOJJ@
⏎ still	^AO2QIO
⏎ stop	a7]J:<L
⏎ stoppen	RPYKHI=
⏎ stor	SWEHZH;
⏎ storno	2YI^ZKC
⏎ stornorechnung	)KKIgL[
⏎ street	>QJJGEY
⏎ strip	G;HC7bX
⏎ strom	c@LIEKL
⏎ struggl	cDKHKG?
⏎ student	TXNLXF0
⏎ studio	_9I:TDO
⏎ su	ITKaG:F
⏎ sub	<^JFCJW
⏎ subject	K@gQ;TJ
⏎ subs	bFKHSD=
⏎ subscription	jAJ)H:J
⏎ suite	P6L]RF8
⏎ sum	BXZQV;=
⏎ summe	I:BEm3,
⏎ summer	X=BRGSM
⏎ sun	95@9W^V
⏎ sunday	QBJTVO<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bHNK>MW
⏎ swap	ABaD>EY
⏎ séjour	UAKS:FZ
⏎ t	AJOZY;M
⏎ ta	NR>Aa>9
⏎ tacito	BGaLFLL
⏎ tag	=aEC?UJ
⏎ take	V_AM@HD
⏎ taken	@SN<aBR
⏎ taller	F@LGDEa
⏎ tan	DSK?<Za
⏎ targa	_]?@>G8
⏎ tari	a?HTEI<
⏎ tarif	4WbF[D8
⏎ tarifa	=P:EaGY
⏎ tariff	IeAKIA:
⏎ tarjeta	<iG<UC1
⏎ tasa	^XI<CF:
⏎ tassa	k<BB6G;
⏎ tasso	;CG@@Ag
⏎ taux	+aM.*4m
⏎ tax	V)?RS7[
⏎ taxe	_EJ.YI7
⏎ taxpayer	j8IJOI;
⏎ te	_DIYHJ3
⏎ tel	>ZNFSIO
⏎ tell	Q_NW)=M
⏎ ten	mTC95>:
⏎ tenancy	FQFTgF*
⏎ tenant	:d7USFK
⏎ tenga	XEKVRM<
⏎ ter	4EQHgKT
⏎ term	PBU=]CG
⏎ terme	LaWBEE5
⏎ termijn	o=;5;=<
⏎ termin	O=G5]AI
⏎ termine	aYV66=G
⏎ terug	S=EKL>Z
⏎ tessera	3qM>GA3
⏎ test	6kB?>;B
⏎ text	39?[7^Z
⏎ th	XQU@6YF
⏎ thank	MDBTa@C
⏎ that	P3R4l<5
⏎ that's	TADbIJ=
⏎ the	WFIYG@X
⏎ then	aQ8:JPI
⏎ there	9OBeV9J
⏎ there's	TR9WY@<
⏎ these	5CFVA<j
⏎ they	Cj?D,<H
⏎ third	aaEF@D>
⏎ this	,TJ5_Ud
⏎ three	]E606[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC7IYU
⏎ ticket	.F4EjXC
⏎ tiene	a@G^9CD
⏎ tier	DVPC_M;
⏎ tijdvak	ZBJX=JO
⏎ time	DZTZ>=K
⏎ tip	KJ[FT@O
⏎ tipo	B^C<6C^
⏎ title	?FJH>Je
⏎ titre	UXGFUE>
⏎ titulaire	;q>N7E4
⏎ titular	?eUJ;AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	HOM9d9F
⏎ top	I/?<U6g
⏎ tot	TO:6YOR
⏎ totaal	V2<7bR4
⏎ total	P>ANfY=
⏎ totale	S</AcT@
⏎ toute	iVJF7L;
⏎ town	5JI]?<]
⏎ trabajador	BUJe@K5
⏎ trabajadora	@Z?aBG5
⏎ trade	HW@?;SY
⏎ train	SWKH?HT
⏎ trainer	FaJEGFH
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transport	VEN?^ED
⏎ trasporto	HED9aa9
⏎ tratta	9f?D;BO
⏎ trattenute	4DHl?E7
⏎ travaux	YBOH@G[
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	QHI?VBO
⏎ trip	WgC35=O
⏎ trop	5ECl<C@
⏎ trotz	cIGHDNK
⏎ try	BDJEEh:
⏎ tsh	ZBJA5H_
⏎ ttc	P<K@T6]
⏎ tu	Cna)"CC
⏎ tuesday	cML??YI
⏎ tuin	[VXG7I>
⏎ tuition	b8E(W>H
⏎ tutto	N@OIV^=
⏎ tv	W@CJ8Gd
⏎ tva	f1N>8NP
⏎ tvq	eGGCHLF
⏎ two	IJ7;WD_
⏎ type	8l?D<U6
⏎ término	AYYH@GB
⏎ u	FK@]PNP
⏎ uit	aSBE=BW
⏎ uitbetal	5@?s8@9
⏎ uiterlijk	TBIPOE@
⏎ uiterste	l8a?9>6
⏎ uittreksel	VPWJGL<
⏎ un	<BN]HKa
⏎ und	KKXA=WO
⏎ under	C>RXW>Y
⏎ une	HVTO5JV
⏎ unidad	VWIH@GO
⏎ unit	QLIBcV*
⏎ unles	kIU63?G
⏎ unser	IZG7R>V
⏎ unsere	>8[9b[6
⏎ until	8VBOJ[K
⏎ up	I[BB;MT
⏎ usage	daKH;M@
⏎ use	IM7.I_Q
⏎ usted	SQ7OU>G
⏎ uur	U:@?Q<]
⏎ uw	Y]@W=5N
⏎ vacacion	9?VcDHR
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	6m??5SE
⏎ valeur	KQJ=9>^
⏎ valid	&UEDK^B
⏎ validity	LdMMJK;
⏎ validità	EcCI?F@
⏎ valido	EnBGF>2
⏎ valor	a<P'T8>
⏎ valuation	a:HTTE6
⏎ value	3]DX<>X
⏎ van	:Z3Ma]6
⏎ vanaf	-@QFNUa
⏎ vat	bBMIN?G
⏎ vehicle	BuFFE5;
⏎ vehículo	L^G@WGD
⏎ vence	M]N9Y:2
⏎ vencimiento	Q^F+M3P
⏎ verbale	O2E<QFd
⏎ verbrauch	eB:T;G8
⏎ verbruik	ZHOQEE=
⏎ verlängerung	S_LE8F<
⏎ versamento	PSI0PHX
⏎ versement	K4<ZT:Q
⏎ versicherte	Kc@U3F?
⏎ versé	<HKaTJ@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:GE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	?a?CZHE
⏎ vervaldag	a9S6R7>
⏎ vervaldatum	TV@2O<P
⏎ vervalt	Ya?4FA;
⏎ verwaltung	aFIF>GT
⏎ verwarnungsgeld	M=E?[DL
⏎ verzekeringnemer	@UaLFLJ
⏎ verzonden	OQW]B@<
⏎ vessel	H]FCaD3
⏎ vet	8[^KHKA
⏎ veuillez	UONU>JR
⏎ vi	^:MHB;V
⏎ vidange	hELJ=JB
⏎ viele	<O]D>HU
⏎ vielen	W?GNSQC
⏎ vigencia	VaU;9<=
⏎ vin	8UKC1Hg
⏎ vir	FHMC<Nd
⏎ virement	OBIi2C<
⏎ visa	:[G9i=<
⏎ visit	M<CVS?a
⏎ visita	MQJ=>YX
⏎ visite	cHTJ<KG
⏎ void	'aBOaS8
⏎ voldaan	"=B=~<9
⏎ volgende	a-BKI1X
⏎ vom	<?DMUaK
⏎ von	G4Q4m?V
⏎ voor	IDb7a58
⏎ voorschot	eCBCHBC
⏎ voorschotten	P@HaHGC
⏎ vorauszahlungen	b@E3W><
⏎ vos	OOEN?=a
⏎ votre	H_MWH6I
⏎ voucher	JeB76BN
⏎ vous	OLPQX3K
⏎ vreni	YTOU>K?
⏎ válido	Cj?GG>8
⏎ véhicule	UWPC;CO
⏎ w	=MJBHG_
⏎ walk	SYLCM;N
⏎ want	9OL8Xb<
⏎ ware	@DIO<E_
⏎ warm	_?VG@JO
⏎ warranty	<]IG[DN
⏎ wartung	;i>DNK6
⏎ wartungsvertrag	F_VD=L5
⏎ was	M4IMc6P
⏎ wasser	dC>PEIL
⏎ wastewater	YIJLSN<
⏎ wat	UOPMN@K
⏎ water	a3I/U?Y
⏎ watersysteemheff	XGK?REJ
⏎ we	NJIWV8R
⏎ we'd	TI;R1H[
⏎ we'll	&%_c]"e
⏎ we're	O=;LVLV
⏎ we've	AD;aaHL
⏎ wed	X?GC?@_
⏎ wedd	_ZJS;?9
⏎ week	GC:JeKB
⏎ weekly	Y;GbED6
⏎ wegen	87XCQGf
⏎ welcome	E@R[AP[
⏎ well	A:cO[FI
⏎ wenn	NWWB<DK
⏎ wer	dZ>@BIJ
⏎ wertstellung	CBDc>CC
⏎ wharf	SN[K?HH
⏎ what	@RSXY;L
⏎ what's	M:aK[LL
⏎ when	;^<_F:Q
⏎ who	HY?I@DY
⏎ why	8BUAdE[
⏎ wie	5PCQfOU
⏎ wien	PEJ:WFU
⏎ wij	JW>CWKR
⏎ wilt	gFYC=F>
⏎ winter	M,@2W_U
⏎ wir	NL,JS4b
⏎ wird	<6L]]:9
⏎ with	L<ITdS<
⏎ withdrawal	[7R9H@Z
⏎ without	eN>@;IR
⏎ wo	98@>>>m
⏎ wordt	+Daac:%
⏎ work	BITBS<b
⏎ worker	?^FX:FH
⏎ would	^NOX<H@
⏎ x	C%H]Y2W
⏎ y	59VMPdM
⏎ you	WE5KYA[
⏎ you'll	:C8lC3U
⏎ you're	_LUO::R
⏎ you've	?c9QK@L
⏎ your	PYIUH-Y
⏎ za	@6??>Ok
⏎ zaal	NCF@?Da
⏎ zahlbar	]99ONH6
⏎ zahlen	iFEC@GB
⏎ zahlung	P?CDWJS
⏎ zahlungsart	EFA<dK?
⏎ zahlungsfrist	[AF:QD:
⏎ zahlungsziel	g1@,T:/
⏎ zeitraum	F7;VP@^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF19Dg
⏎ zo	=LABCXa
⏎ zoal	6lDJ?L2
⏎ zona	V_IHDJ?
⏎ zone	?aFC=ER
⏎ zu	S=CD^9F
⏎ zusammen	O;U<Ua9
⏎ zuzahlung	j>BX2@9
⏎ zwei	aXJG;JB
⏎ zwemmen	aKMG@LF
⏎ zwischen	BcGCBGK
⏎ zzgl	9INFYaI
⏎ ¤	}N+JE9)
⏎ ª	kMG9A?5
⏎ º	I9A=aA[
⏎ à	T[H;V5H
⏎ è	cTEHAJ@
⏎ échéance	WfKDC29
⏎ édité	TVQNDI@
⏎ élève	P]EBWG5
⏎ émise	R^H@MG?
⏎ établi	BFKKFaD
⏎ évitez	aNMIDJN
⏎ último	gF]>'CG
⏎ überweisung	;<?dL:M
⏎ übrigen	WMaI=LC
⏎ ⏎	HRPDDBr`,
};
